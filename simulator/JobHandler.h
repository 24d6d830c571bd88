#pragma once

#include "simulator/LocalServer.h"
#include "simulator/PrintCycle.h"

class JobStream;

/// Takes jobs in: scripts as a property's value, single files by their path, and raw bytes from its
/// socket. Stored jobs get a folder in the job store, the others one in the spool folder.
class JobHandler {
public:
    JobHandler(Component &jobHandler, PrintCycle &cycle);
    ~JobHandler();

    /// False when the socket cannot be opened.
    bool Listen();

    /// As if the network had brought the file: printed, or stored if it is a job stream that says
    /// so.
    void Receive(const std::string &file);

private:
    class Upload;

    void Finish(const std::string &upload);
    void Accept(const std::string &file);
    void Import(const std::shared_ptr<JobStream> &stream);
    void Spool(const std::string &file);
    void PrintScript();

    Component &jobHandler;
    PrintCycle &cycle;
    LocalServer server;
    std::vector<std::unique_ptr<Upload>> uploads;
    unsigned scripts = 0, files = 0;
    QObject imports; ///< owns what is left to do for them
};
