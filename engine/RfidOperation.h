/*
 * Holds a command and a location for an RFID tag as two plain values, which start as None and Epc
 * and are set independently of each other.
 */
#pragma once

enum class RfidCommand { None = 0, Read = 9 };
enum class RfidLocation {
    Epc = 0,
    TagIdentifier = 2,
    UserMemory = 3,
    AccessPassword = 4,
    KillPassword = 5
};

/// What the encoder does with the tag of a label.
class RfidOperation {
public:
    void SetCommand(RfidCommand newCommand) { command = newCommand; }
    void SetLocation(RfidLocation newLocation) { location = newLocation; }
    RfidCommand GetCommand() const { return command; }
    RfidLocation GetLocation() const { return location; }

private:
    RfidCommand command = RfidCommand::None;
    RfidLocation location = RfidLocation::Epc;
};
