<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="de_DE" sourcelanguage="en_US">
<context>
    <name>AdvancedConnectionMenu</name>
    <message>
        <source>Ethernet</source>
        <translation>Ethernet</translation>
    </message>
    <message>
        <source>Wi-Fi</source>
        <translation>WLAN</translation>
    </message>
    <message>
        <source>Advanced Network Settings</source>
        <translation>Erweiterte Netzwerkeinstellungen</translation>
    </message>
</context>
<context>
    <name>AlignPrinthead</name>
    <message>
        <source>Aligning Ink Cartridges...</source>
        <translation>Tintenpatronen werden ausgerichtet …</translation>
    </message>
</context>
<context>
    <name>BluetoothPage</name>
    <message>
        <source>Bluetooth</source>
        <translation>Bluetooth</translation>
    </message>
</context>
<context>
    <name>BrightnessPage</name>
    <message>
        <source>Darker</source>
        <extracomment>these are buttons that label a slider that darkens or lightens the display</extracomment>
        <translation>Dunkler</translation>
    </message>
    <message>
        <source>Lighter</source>
        <extracomment>these are buttons that label a slider that darkens or lightens the display</extracomment>
        <translation>Heller</translation>
    </message>
    <message>
        <source>Adjust Brightness</source>
        <translation>Helligkeit</translation>
    </message>
</context>
<context>
    <name>CalibrationInProgress</name>
    <message>
        <source>Please wait</source>
        <translation>Bitte warten</translation>
    </message>
    <message>
        <source>Calibrating</source>
        <translation>Kalibrierung läuft</translation>
    </message>
</context>
<context>
    <name>CleanPrintheadPage</name>
    <message>
        <source>Run</source>
        <translation>Starten</translation>
    </message>
</context>
<context>
    <name>ConnectionMenu</name>
    <message>
        <source>Enter Printer Name</source>
        <translation>Druckernamen eingeben</translation>
    </message>
    <message>
        <source>Connection (Optional)</source>
        <translation>Verbindung (optional)</translation>
    </message>
    <message>
        <source>Connection</source>
        <translation>Verbindung</translation>
    </message>
    <message>
        <source>Only A-Z, a-z, 0-9 and -</source>
        <translation>Nur A-Z, a-z, 0-9 und -</translation>
    </message>
</context>
<context>
    <name>CutDepthSettingsSlider</name>
    <message>
        <source>Cutting Depth</source>
        <translation>Schnitttiefe</translation>
    </message>
</context>
<context>
    <name>CutSettings</name>
    <message>
        <source>Cut after the end of job</source>
        <translation>Schneidet am Ende des Auftrags</translation>
    </message>
    <message>
        <source>Cut after each label is printed</source>
        <translation>Schneidet nach jedem Etikett</translation>
    </message>
    <message>
        <source>Default for Talvo software</source>
        <translation>Der Auftrag bestimmt den Schnitt</translation>
    </message>
</context>
<context>
    <name>DateTimeEditor</name>
    <message>
        <source>Time</source>
        <translation>Uhrzeit</translation>
    </message>
    <message>
        <source>Date</source>
        <translation>Datum</translation>
    </message>
</context>
<context>
    <name>DateTimeScreen</name>
    <message>
        <source>Central Europe</source>
        <translation>Mitteleuropa</translation>
    </message>
    <message>
        <source>Egypt</source>
        <translation>Ägypten</translation>
    </message>
    <message>
        <source>Middle East</source>
        <translation>Naher Osten</translation>
    </message>
    <message>
        <source>India</source>
        <translation>Indien</translation>
    </message>
    <message>
        <source>Bangladesh</source>
        <translation>Bangladesch</translation>
    </message>
    <message>
        <source>Vietnam</source>
        <translation>Vietnam</translation>
    </message>
    <message>
        <source>China, Taiwan</source>
        <translation>China, Taiwan</translation>
    </message>
    <message>
        <source>Japan</source>
        <translation>Japan</translation>
    </message>
    <message>
        <source>Central Australia</source>
        <translation>Zentralaustralien</translation>
    </message>
    <message>
        <source>Eastern Australia</source>
        <translation>Ostaustralien</translation>
    </message>
    <message>
        <source>Solomon Islands</source>
        <translation>Salomonen</translation>
    </message>
    <message>
        <source>New Zealand</source>
        <translation>Neuseeland</translation>
    </message>
    <message>
        <source>Date</source>
        <translation>Datum</translation>
    </message>
    <message>
        <source>Time</source>
        <translation>Uhrzeit</translation>
    </message>
    <message>
        <source>24-Hour Clock</source>
        <translation>24-Stunden-Anzeige</translation>
    </message>
    <message>
        <source>Time Zone</source>
        <translation>Zeitzone</translation>
    </message>
    <message>
        <source>Daylight Saving Time</source>
        <translation>Sommerzeit</translation>
    </message>
    <message>
        <source>US Pacific</source>
        <translation>USA Westküste</translation>
    </message>
    <message>
        <source>US Mountain</source>
        <translation>USA Rocky Mountains</translation>
    </message>
    <message>
        <source>US Central</source>
        <translation>USA Mitte</translation>
    </message>
    <message>
        <source>US Eastern</source>
        <translation>USA Ostküste</translation>
    </message>
</context>
<context>
    <name>Diagnostics</name>
    <message>
        <source>System</source>
        <translation>System</translation>
    </message>
    <message>
        <source>Errors</source>
        <translation>Fehler</translation>
    </message>
    <message>
        <source>Sensors</source>
        <translation>Sensoren</translation>
    </message>
    <message>
        <source>Test</source>
        <translation>Test</translation>
    </message>
    <message>
        <source>Details</source>
        <translation>Details</translation>
    </message>
    <message>
        <source>Rfid</source>
        <translation>RFID</translation>
    </message>
    <message>
        <source>Diagnostics</source>
        <translation>Diagnose</translation>
    </message>
</context>
<context>
    <name>ErrorView</name>
    <message>
        <source>Export Data</source>
        <translation>Daten exportieren</translation>
    </message>
    <message>
        <source>Cannot export the data.
Either the data is corrupted or a UBS drive is not found.
In order to save or export the data, please insert a USB drive.</source>
        <translation>Die Daten wurden nicht exportiert.
Einen USB-Stick mit freiem Platz einstecken und erneut versuchen.
Hilft das nicht, sind die Daten beschädigt.</translation>
    </message>
    <message>
        <source>Exporting done. Please check USB drive for filename %1</source>
        <translation>Export abgeschlossen. Datei auf dem USB-Stick: %1</translation>
    </message>
    <message>
        <source>Do you want to delete the log files in the printer after exporting to USB?</source>
        <translation>Sollen die Fehlerprotokolle nach dem Export im Drucker gelöscht werden?</translation>
    </message>
</context>
<context>
    <name>ExternalHardwareSettings</name>
    <message>
        <source>Standard QWERTY</source>
        <translation>QWERTY Standard</translation>
    </message>
    <message>
        <source>Americas QWERTY</source>
        <translation>QWERTY Amerika</translation>
    </message>
    <message>
        <source>European QWERTY</source>
        <translation>QWERTY Europa</translation>
    </message>
    <message>
        <source>European QWERTZ</source>
        <translation>QWERTZ Europa</translation>
    </message>
    <message>
        <source>European AZERTY</source>
        <translation>AZERTY Europa</translation>
    </message>
    <message>
        <source>European Cyrillic</source>
        <translation>Kyrillisch</translation>
    </message>
    <message>
        <source>USB Keyboard</source>
        <translation>USB-Tastatur</translation>
    </message>
</context>
<context>
    <name>FeedToWireSettingsSlider</name>
    <message>
        <source>Feed to Wire</source>
        <translation>Vorschub zum Draht</translation>
    </message>
    <message>
        <source>Less Feed</source>
        <translation>Weniger Vorschub</translation>
    </message>
    <message>
        <source>More Feed</source>
        <translation>Mehr Vorschub</translation>
    </message>
</context>
<context>
    <name>ForgotPasswordMenu</name>
    <message>
        <source>Call Talvo Technical Support during regular business hours or consult your User&apos;s Manual for instructions on how to obtain your printer key.  Enter your printer key to proceed.</source>
        <translation>Den Druckerschlüssel erhalten Sie zu den Geschäftszeiten vom technischen Kundendienst von Talvo; siehe auch das Handbuch. Geben Sie ihn ein, um fortzufahren.</translation>
    </message>
</context>
<context>
    <name>HomeScreen</name>
    <message>
        <source>No Labels</source>
        <translation>Keine Etiketten</translation>
    </message>
    <message>
        <source>No Readable Ribbon</source>
        <translation>Kein lesbares Farbband</translation>
    </message>
    <message>
        <source>Switch the printer off and on.</source>
        <translation>Drucker aus- und wieder einschalten.</translation>
    </message>
    <message>
        <source>Wait until the printer has started.</source>
        <translation>Warten, bis der Drucker gestartet ist.</translation>
    </message>
    <message>
        <source>Maintenance</source>
        <translation>Wartung</translation>
    </message>
    <message>
        <source>Labels without ID</source>
        <translation>Etiketten ohne Kennung</translation>
    </message>
    <message>
        <source>Ribbon without ID</source>
        <translation>Farbband ohne Kennung</translation>
    </message>
</context>
<context>
    <name>InvalidBarcodeDataEnteredPopup</name>
    <message>
        <source>Invalid data entered for the barcode type. Please enter valid data and try again.</source>
        <translation>Die Daten passen nicht zum Barcode-Typ. Daten ändern und erneut versuchen.</translation>
    </message>
</context>
<context>
    <name>InvalidBarcodeDataPopup</name>
    <message>
        <source>Invalid Barcode Data</source>
        <translation>Ungültige Barcode-Daten</translation>
    </message>
</context>
<context>
    <name>JobMessages</name>
    <message>
        <source>Delete this job from the printer?</source>
        <translation>Diesen Auftrag vom Drucker löschen?</translation>
    </message>
    <message>
        <source>A job cannot be printed.</source>
        <translation>Ein Auftrag lässt sich nicht drucken.</translation>
    </message>
    <message>
        <source>Its fonts are missing. Change its fonts on the computer and send it again.</source>
        <translation>Seine Schriften fehlen. Auf dem Computer andere Schriften wählen und erneut senden.</translation>
    </message>
    <message>
        <source>It is too large. Make it smaller on the computer and send it again.</source>
        <translation>Er ist zu groß. Auf dem Computer verkleinern und erneut senden.</translation>
    </message>
    <message>
        <source>It could not be copied to the printer. Delete old jobs or plug the USB drive in again. If that does not help, its file is damaged.</source>
        <translation>Er ließ sich nicht kopieren. Alte Aufträge löschen oder USB-Stick neu einstecken. Hilft das nicht, ist die Datei beschädigt.</translation>
    </message>
    <message>
        <source>Its file cannot be read. Save it again on the computer and send it again.</source>
        <translation>Seine Datei ist nicht lesbar. Auf dem Computer neu speichern und erneut senden.</translation>
    </message>
    <message>
        <source>Delete this job from the USB drive?</source>
        <translation>Diesen Auftrag vom USB-Stick löschen?</translation>
    </message>
    <message>
        <source>Print on these labels?</source>
        <translation>Auf diese Etiketten drucken?</translation>
    </message>
    <message>
        <source>The job needs %1. Loaded: %2.</source>
        <translation>Der Auftrag braucht %1. Eingelegt: %2.</translation>
    </message>
    <message>
        <source>other labels</source>
        <translation>andere Etiketten</translation>
    </message>
    <message>
        <source>Labels without ID</source>
        <translation>Etiketten ohne Kennung</translation>
    </message>
    <message>
        <source>Print without RFID?</source>
        <translation>Ohne RFID drucken?</translation>
    </message>
    <message>
        <source>The job writes RFID tags. These labels have none, or RFID is off under Settings &gt; RFID.</source>
        <translation>Für den Auftrag fehlen RFID-Chips, oder RFID ist ausgeschaltet (Einstellungen &gt; RFID).</translation>
    </message>
    <message>
        <source>Print without writing the RFID tags?</source>
        <translation>Ohne RFID-Daten drucken?</translation>
    </message>
    <message>
        <source>These labels have RFID tags. The job does not write them.</source>
        <translation>Diese Etiketten haben RFID-Chips. Der Auftrag beschreibt sie nicht.</translation>
    </message>
    <message>
        <source>&quot;No&quot; leaves the job paused.</source>
        <translation>Bei „Nein“ bleibt der Auftrag angehalten.</translation>
    </message>
    <message>
        <source>&quot;No&quot; ends the job.</source>
        <translation>„Nein“ beendet den Auftrag.</translation>
    </message>
    <message>
        <source>&quot;No&quot; only closes the job.</source>
        <translation>Bei „Nein“ wird er nur beendet.</translation>
    </message>
    <message>
        <source>Delete all queued jobs from the printer?</source>
        <translation>Alle Aufträge der Warteschlange vom Drucker löschen?</translation>
    </message>
    <message>
        <source>&quot;No&quot; only closes them.</source>
        <translation>Bei „Nein“ werden sie nur beendet.</translation>
    </message>
</context>
<context>
    <name>JobPage</name>
    <message>
        <source>Delete this job?</source>
        <translation>Diesen Auftrag löschen?</translation>
    </message>
    <message>
        <source>Roll</source>
        <translation>Rolle</translation>
    </message>
    <message>
        <source>Copies</source>
        <translation>Kopien</translation>
    </message>
    <message>
        <source>In Queue</source>
        <translation>Eingereiht</translation>
    </message>
    <message>
        <source>Print</source>
        <translation>Drucken</translation>
    </message>
    <message>
        <source>Delete this job from the USB drive?</source>
        <translation>Diesen Auftrag vom USB-Stick löschen?</translation>
    </message>
    <message>
        <source>Total Labels</source>
        <translation>Etiketten gesamt</translation>
    </message>
    <message>
        <source>This job no longer exists</source>
        <translation>Diesen Auftrag gibt es nicht mehr</translation>
    </message>
    <message>
        <source>Open it again if there is a newer version of it.</source>
        <translation>Gibt es eine neuere Version, diese öffnen.</translation>
    </message>
    <message>
        <source>Folder</source>
        <translation>Ordner</translation>
    </message>
</context>
<context>
    <name>JobRow</name>
    <message>
        <source>Template</source>
        <translation>Vorlage</translation>
    </message>
    <message>
        <source>In Queue</source>
        <translation>Eingereiht</translation>
    </message>
</context>
<context>
    <name>JobsPage</name>
    <message>
        <source>Print</source>
        <translation>Drucken</translation>
    </message>
    <message>
        <source>Search Jobs</source>
        <translation>Aufträge suchen</translation>
    </message>
</context>
<context>
    <name>KCBottomPanel</name>
    <message>
        <source>Export Data</source>
        <translation>Daten exportieren</translation>
    </message>
</context>
<context>
    <name>KCCurrentJob</name>
    <message>
        <source>Next:</source>
        <translation>Nächstes:</translation>
    </message>
    <message>
        <source>1 label</source>
        <translation>1 Etikett</translation>
    </message>
    <message>
        <source>%1 labels</source>
        <translation>%1 Etiketten</translation>
    </message>
</context>
<context>
    <name>KCCutterDistanceCalibrator</name>
    <message>
        <source>The cutter distance is calibrated.</source>
        <translation>Der Schneidabstand ist kalibriert.</translation>
    </message>
    <message>
        <source>Load labels and close the printhead. Tap &quot;Next&quot;: the printer feeds and cuts a label to measure the distance between printhead and cutter.</source>
        <translation>Legen Sie Etiketten ein und schließen Sie den Druckkopf. Tippen Sie auf „Weiter“: Der Drucker schneidet ein Etikett ab und misst so den Abstand zwischen Druckkopf und Messer.</translation>
    </message>
    <message>
        <source>The calibration has failed. Check that labels are loaded and the printhead is closed, then tap &quot;Next&quot; to repeat it.</source>
        <translation>Die Kalibrierung ist fehlgeschlagen. Prüfen Sie, ob Etiketten eingelegt sind und der Druckkopf geschlossen ist, und tippen Sie zum Wiederholen auf „Weiter“.</translation>
    </message>
</context>
<context>
    <name>KCDisplayValues</name>
    <message>
        <source>Inches</source>
        <translation>Zoll</translation>
    </message>
    <message>
        <source>Millimeters</source>
        <translation>Millimeter</translation>
    </message>
    <message>
        <source>Manual</source>
        <translation>Von Hand</translation>
    </message>
    <message>
        <source>Automatic</source>
        <translation>Automatisch</translation>
    </message>
    <message>
        <source>DHCP</source>
        <translation>DHCP</translation>
    </message>
    <message>
        <source>Static</source>
        <translation>Fest</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>Automatisch</translation>
    </message>
</context>
<context>
    <name>KCDynamicVirtualKeyboard</name>
    <message>
        <source>Nothing entered</source>
        <translation>Nichts eingegeben</translation>
    </message>
    <message>
        <source>At least %1 characters</source>
        <translation>Mindestens %1 Zeichen</translation>
    </message>
    <message>
        <source>Not valid</source>
        <translation>Ungültig</translation>
    </message>
</context>
<context>
    <name>KCEmptyList</name>
    <message>
        <source>No entries</source>
        <translation>Keine Einträge</translation>
    </message>
</context>
<context>
    <name>KCIPAddressVirtualKeyboard</name>
    <message>
        <source>Four numbers from 0 to 255</source>
        <translation>Vier Zahlen von 0 bis 255</translation>
    </message>
</context>
<context>
    <name>KCLabelSensorCalibrator</name>
    <message>
        <source>Load the labels and close the printhead. Tap &quot;Next&quot;: the printer feeds them and measures their length.</source>
        <translation>Legen Sie die Etiketten ein und schließen Sie den Druckkopf. Tippen Sie auf „Weiter“: Der Drucker zieht sie durch und misst ihre Länge.</translation>
    </message>
    <message>
        <source>Open the printhead and pull the labels back until nothing lies under the label sensor. Close the printhead and tap &quot;Next&quot;.</source>
        <translation>Öffnen Sie den Druckkopf und ziehen Sie die Etiketten zurück, bis nichts mehr unter dem Etikettensensor liegt. Schließen Sie den Druckkopf und tippen Sie auf „Weiter“.</translation>
    </message>
    <message>
        <source>Open the printhead and peel off a label. Place the bare liner under the label sensor. Close the printhead and tap &quot;Next&quot;.</source>
        <translation>Öffnen Sie den Druckkopf und ziehen Sie ein Etikett ab. Legen Sie den leeren Träger unter den Etikettensensor. Schließen Sie den Druckkopf und tippen Sie auf „Weiter“.</translation>
    </message>
    <message>
        <source>Open the printhead and place a label under the label sensor. Close the printhead and tap &quot;Next&quot;.</source>
        <translation>Öffnen Sie den Druckkopf und legen Sie ein Etikett unter den Etikettensensor. Schließen Sie den Druckkopf und tippen Sie auf „Weiter“.</translation>
    </message>
    <message>
        <source>The label sensor is calibrated. Close the cover and tap &quot;Done&quot;: the printer measures the labels.</source>
        <translation>Der Etikettensensor ist kalibriert. Schließen Sie die Abdeckung und tippen Sie auf „Fertig“: Der Drucker misst die Etiketten.</translation>
    </message>
    <message>
        <source>Previous</source>
        <translation>Zurück</translation>
    </message>
    <message>
        <source>Calibrating</source>
        <translation>Kalibrierung läuft</translation>
    </message>
    <message>
        <source>Please wait</source>
        <translation>Bitte warten</translation>
    </message>
</context>
<context>
    <name>KCLightSensorSlider</name>
    <message>
        <source>Open the printhead to move the label sensor.</source>
        <translation>Öffnen Sie den Druckkopf, um den Etikettensensor zu verschieben.</translation>
    </message>
</context>
<context>
    <name>KCNumberPad</name>
    <message>
        <source>Enter</source>
        <translation>Enter</translation>
    </message>
</context>
<context>
    <name>KCPrintingMethodSelector</name>
    <message>
        <source>Direct Thermal</source>
        <translation>Thermodirekt</translation>
    </message>
    <message>
        <source>Thermal Transfer</source>
        <translation>Thermotransfer</translation>
    </message>
</context>
<context>
    <name>KCSettings</name>
    <message>
        <source>Back</source>
        <translation>Zurück</translation>
    </message>
    <message>
        <source>Cancel</source>
        <translation>Abbrechen</translation>
    </message>
    <message>
        <source>Done</source>
        <translation>Fertig</translation>
    </message>
    <message>
        <source>Next</source>
        <translation>Weiter</translation>
    </message>
    <message>
        <source>Tear-Off</source>
        <translation>Abreißen</translation>
    </message>
    <message>
        <source>Peel</source>
        <translation>Spenden</translation>
    </message>
    <message>
        <source>Internal Rewinder</source>
        <translation>Interner Aufwickler</translation>
    </message>
    <message>
        <source>Cutter</source>
        <translation>Schneiden</translation>
    </message>
    <message>
        <source>Continuous</source>
        <translation>Endlos</translation>
    </message>
    <message>
        <source>Notched</source>
        <translation>Kerbe</translation>
    </message>
    <message>
        <source>Gap</source>
        <translation>Lücke</translation>
    </message>
    <message>
        <source>Black Mark</source>
        <translation>Schwarzmarke</translation>
    </message>
    <message>
        <source>Internal</source>
        <translation>Intern</translation>
    </message>
    <message>
        <source>External</source>
        <translation>Extern</translation>
    </message>
    <message>
        <source>On</source>
        <translation>Ein</translation>
    </message>
    <message>
        <source>Off</source>
        <translation>Aus</translation>
    </message>
    <message>
        <source>dots</source>
        <translation>Pkt.</translation>
    </message>
    <message>
        <source>in</source>
        <translation>in</translation>
    </message>
    <message>
        <source>mm</source>
        <translation>mm</translation>
    </message>
    <message>
        <source>ms</source>
        <translation>ms</translation>
    </message>
    <message>
        <source>Label Width</source>
        <translation>Etikettenbreite</translation>
    </message>
    <message>
        <source>Label Height</source>
        <translation>Etikettenhöhe</translation>
    </message>
    <message>
        <source>ZPL Settings</source>
        <translation>ZPL-Einstellungen</translation>
    </message>
    <message>
        <source>On-Metal</source>
        <translation>Für Metall</translation>
    </message>
    <message>
        <source>Off-Metal</source>
        <translation>Nicht für Metall</translation>
    </message>
    <message>
        <source>Write-Once Tag</source>
        <translation>Einmal beschreibbar</translation>
    </message>
    <message>
        <source>For tags that can be written only once.</source>
        <translation>Für Chips, die sich nur einmal beschreiben lassen.</translation>
    </message>
</context>
<context>
    <name>KCWaitingAnimation</name>
    <message>
        <source>Please wait</source>
        <translation>Bitte warten</translation>
    </message>
</context>
<context>
    <name>KCWizardStep</name>
    <message>
        <source>Step %1: </source>
        <translation>Schritt %1: </translation>
    </message>
</context>
<context>
    <name>KQRfidReadShowInterface</name>
    <message>
        <source>Unknown</source>
        <translation>Unbekannt</translation>
    </message>
    <message>
        <source>Rfid Tag Sequence</source>
        <translation>RFID-Chip Nr.</translation>
    </message>
    <message>
        <source>EPC</source>
        <translation>EPC</translation>
    </message>
    <message>
        <source>Tag Id</source>
        <translation>TID</translation>
    </message>
    <message>
        <source>User Data</source>
        <translation>Benutzerdaten</translation>
    </message>
    <message>
        <source>Access Password</source>
        <translation>Zugriffspasswort</translation>
    </message>
    <message>
        <source>Kill Password</source>
        <translation>Kill-Passwort</translation>
    </message>
    <message>
        <source>Afi Code</source>
        <translation>AFI-Code</translation>
    </message>
</context>
<context>
    <name>LanguageSelectMenu</name>
    <message>
        <source>Language</source>
        <translation>Sprache</translation>
    </message>
</context>
<context>
    <name>Main</name>
    <message>
        <source>Printer</source>
        <translation>Drucker</translation>
    </message>
</context>
<context>
    <name>MaintenanceMessage</name>
    <message>
        <source>Print Head</source>
        <translation>Druckkopf</translation>
    </message>
    <message>
        <source>Clean Print Head</source>
        <translation>Druckkopf reinigen</translation>
    </message>
    <message>
        <source>Remove supply and ribbon.

Close the locking mechanism and insert the cleaning card into the label path until it stops against the print head and print roller.</source>
        <translation>Etiketten und Farbband herausnehmen.

Verriegelung schließen und die Reinigungskarte in den Etikettenweg schieben, bis sie an Druckkopf und Druckwalze anstößt.</translation>
    </message>
    <message>
        <source>1. Remove the ribbon cartridge.
2. Clean the print head using isopropyl alcohol and a swab.

See User&apos;s Manual for details.</source>
        <translation>1. Farbbandkassette herausnehmen.
2. Druckkopf mit Isopropylalkohol und einem Tupfer reinigen.

Siehe Handbuch.</translation>
    </message>
    <message>
        <source>Print Roller</source>
        <translation>Druckwalze</translation>
    </message>
    <message>
        <source>Clean Print Roller</source>
        <translation>Druckwalze reinigen</translation>
    </message>
    <message>
        <source>1. Wait until all motors have stopped moving.
2. Power off and unplug before performing any service.
3. Open door.
4. Inspect and clean print roller surface.

See User&apos;s Manual for details.</source>
        <translation>1. Warten, bis alle Motoren stehen.
2. Vor allen Arbeiten ausschalten und Netzstecker ziehen.
3. Abdeckung öffnen.
4. Oberfläche der Druckwalze prüfen und reinigen.

Siehe Handbuch.</translation>
    </message>
    <message>
        <source>Cutter</source>
        <translation>Messer</translation>
    </message>
    <message>
        <source>Clean Cutter</source>
        <translation>Messer reinigen</translation>
    </message>
    <message>
        <source>1. Unlatch cutter and push down away from roller.
2. Remove residue from blades with flat-edged tool, then clean with isopropyl alcohol.
3. Close cutter and printer.
4. From exit chute, swab back of blades with isopropyl alcohol.

See User&apos;s Manual for details.</source>
        <translation>1. Messer entriegeln und von der Walze weg nach unten drücken.
2. Rückstände mit einem flachen Werkzeug von den Klingen lösen, dann mit Isopropylalkohol reinigen.
3. Messer und Drucker schließen.
4. Rückseite der Klingen durch den Auswurf mit Isopropylalkohol abtupfen.

Siehe Handbuch.</translation>
    </message>
    <message>
        <source>Edge Guides</source>
        <translation>Seitenführungen</translation>
    </message>
    <message>
        <source>Clean Edge Guides</source>
        <translation>Seitenführungen reinigen</translation>
    </message>
    <message>
        <source>1. Remove supply.
2. Clean edge guides.

See User&apos;s Manual for details.</source>
        <translation>1. Etiketten herausnehmen.
2. Seitenführungen reinigen.

Siehe Handbuch.</translation>
    </message>
    <message>
        <source>Center Notch Sensor</source>
        <translation>Sensor für Mittelkerben</translation>
    </message>
    <message>
        <source>Clean Center Notch Sensor</source>
        <translation>Sensor für Mittelkerben reinigen</translation>
    </message>
    <message>
        <source>1. Remove supply.
2. Clean center notch sensor.

See User&apos;s Manual for details.</source>
        <translation>1. Etiketten herausnehmen.
2. Sensor für Mittelkerben reinigen.

Siehe Handbuch.</translation>
    </message>
    <message>
        <source>Gap Sensor</source>
        <translation>Lückensensor</translation>
    </message>
    <message>
        <source>Clean Gap Sensor</source>
        <translation>Lückensensor reinigen</translation>
    </message>
    <message>
        <source>1. Remove supply.
2. Clean gap sensor.

See User&apos;s Manual for details.</source>
        <translation>1. Etiketten herausnehmen.
2. Lückensensor reinigen.

Siehe Handbuch.</translation>
    </message>
    <message>
        <source>Label Sensor</source>
        <translation>Etikettensensor</translation>
    </message>
    <message>
        <source>Clean Label Sensor</source>
        <translation>Etikettensensor reinigen</translation>
    </message>
    <message>
        <source>1. Remove supply.
2. Clean label sensor.

See User&apos;s Manual for details.</source>
        <translation>1. Etiketten herausnehmen.
2. Etikettensensor reinigen.

Siehe Handbuch.</translation>
    </message>
    <message>
        <source>Diverter</source>
        <translation>Weiche</translation>
    </message>
    <message>
        <source>Clean Diverter</source>
        <translation>Weiche reinigen</translation>
    </message>
    <message>
        <source>1. Wait until all motors have stopped moving.
2. Power off and unplug before performing any service.
3. Open door:
    A. Inspect and clean wrapper surface
    B. Clean print head
    C. Clean roller notch
    D. Clean label sensor
    E. Check part lubrication
    F. Clean diverter

See User&apos;s Manual for details.</source>
        <translation>1. Warten, bis alle Motoren stehen.
2. Vor allen Arbeiten ausschalten und Netzstecker ziehen.
3. Abdeckung öffnen:
    A. Oberfläche des Wicklers prüfen und reinigen
    B. Druckkopf reinigen
    C. Kerbe der Walze reinigen
    D. Etikettensensor reinigen
    E. Schmierung der Teile prüfen
    F. Weiche reinigen

Siehe Handbuch.</translation>
    </message>
    <message>
        <source>Replace Print Head</source>
        <translation>Druckkopf austauschen</translation>
    </message>
    <message>
        <source>1. Remove the ribbon cartridge.
2. Pull the shaft backward and remove the print head from the system.
3. Unplug the cables.
4. Plug the cables with new print head.
5. Pull the shaft backward and install the print head to the system.

See User&apos;s Manual for details.</source>
        <translation>1. Farbbandkassette herausnehmen.
2. Welle zurückziehen und Druckkopf herausnehmen.
3. Kabel abziehen.
4. Kabel am neuen Druckkopf anstecken.
5. Welle zurückziehen und Druckkopf einsetzen.

Siehe Handbuch.</translation>
    </message>
    <message>
        <source>Replace Print Roller</source>
        <translation>Druckwalze austauschen</translation>
    </message>
    <message>
        <source>1. Loosen a bit (turn few rounds) the lock screw on the coupling.
2. Remove the cover cap on the enclosure by turning 90 degrees.
3. Unfasten 3 screws on the side wall and remove the sheet metal bracket.
4. Remove the old print roller.
5. Install with new print roller.
6. Secure the sheet metal bracket using 3 screws.
7. Place back the cover cap to the enclosure and turn 90 degrees.
8. Tighten the lock screw on the coupling side.

See User&apos;s Manual for details.</source>
        <translation>1. Feststellschraube der Kupplung um einige Umdrehungen lösen.
2. Abdeckkappe am Gehäuse um 90 Grad drehen und abnehmen.
3. 3 Schrauben an der Seitenwand lösen und Blechhalter abnehmen.
4. Alte Druckwalze herausnehmen.
5. Neue Druckwalze einsetzen.
6. Blechhalter mit 3 Schrauben befestigen.
7. Abdeckkappe wieder aufsetzen und um 90 Grad drehen.
8. Feststellschraube der Kupplung festziehen.

Siehe Handbuch.</translation>
    </message>
    <message>
        <source>Replace Cutter</source>
        <translation>Messer austauschen</translation>
    </message>
    <message>
        <source>1. Loosen mounting screw and remove cutter assembly.
2. Install new cutter assembly and tighten screw, then tap done.

See User&apos;s Manual for details.</source>
        <translation>1. Befestigungsschraube lösen und Messereinheit abnehmen.
2. Neue Messereinheit einsetzen, Schraube festziehen und „Fertig“ antippen.

Siehe Handbuch.</translation>
    </message>
    <message>
        <source>1. Unlatch cutter and push down away from roller.
2. Loosen mounting screw and remove cutter assembly.
3. Install new cutter assembly and tighten screw.

See User&apos;s Manual for details.</source>
        <translation>1. Messer entriegeln und von der Walze weg nach unten drücken.
2. Befestigungsschraube lösen und Messereinheit abnehmen.
3. Neue Messereinheit einsetzen und Schraube festziehen.

Siehe Handbuch.</translation>
    </message>
    <message>
        <source>Wiper</source>
        <translation>Wischer</translation>
    </message>
    <message>
        <source>Replace Wiper</source>
        <translation>Wischer austauschen</translation>
    </message>
    <message>
        <source>1. Wait until all motors have stopped moving.
2. Open door and replace wiper.

See User&apos;s Manual for details.</source>
        <translation>1. Warten, bis alle Motoren stehen.
2. Abdeckung öffnen und Wischer austauschen.

Siehe Handbuch.</translation>
    </message>
    <message>
        <source>Tarp</source>
        <translation>Plane</translation>
    </message>
    <message>
        <source>Replace Tarp</source>
        <translation>Plane austauschen</translation>
    </message>
    <message>
        <source>1. Wait until all motors have stopped moving.
2. Open door and replace tarp.

See User&apos;s Manual for tarp replacement procedure.</source>
        <translation>1. Warten, bis alle Motoren stehen.
2. Abdeckung öffnen und Plane austauschen.

Der Austausch der Plane ist im Handbuch beschrieben.</translation>
    </message>
</context>
<context>
    <name>MaintenancePage</name>
    <message>
        <source>Cleaning</source>
        <translation>Reinigung</translation>
    </message>
    <message>
        <source>Part Replacement</source>
        <translation>Teile austauschen</translation>
    </message>
    <message>
        <source>Clean Ink Cartridges</source>
        <translation>Tintenpatronen reinigen</translation>
    </message>
    <message>
        <source>Align Ink Cartridges</source>
        <translation>Tintenpatronen ausrichten</translation>
    </message>
    <message>
        <source>Print Test Label</source>
        <translation>Testetikett drucken</translation>
    </message>
    <message>
        <source>Maintenance</source>
        <translation>Wartung</translation>
    </message>
</context>
<context>
    <name>ManualLabelSetup</name>
    <message>
        <source>These labels are not measured yet.</source>
        <translation>Diese Etiketten sind noch nicht vermessen.</translation>
    </message>
</context>
<context>
    <name>ManualLabelSteps</name>
    <message>
        <source>New Labels</source>
        <translation>Neue Etiketten</translation>
    </message>
    <message>
        <source>Choose the type of the labels.</source>
        <translation>Wählen Sie die Art der Etiketten.</translation>
    </message>
    <message>
        <source>Open the printhead and align the label sensor with the notch, gap or mark of the labels. Close the printhead and tap &quot;Next&quot;.</source>
        <translation>Öffnen Sie den Druckkopf und richten Sie den Etikettensensor auf Kerbe, Lücke oder Marke der Etiketten aus. Schließen Sie den Druckkopf und tippen Sie auf „Weiter“.</translation>
    </message>
    <message>
        <source>Calibrate</source>
        <translation>Kalibrieren</translation>
    </message>
    <message>
        <source>Previous</source>
        <translation>Zurück</translation>
    </message>
    <message>
        <source>Calibrate Label Sensor</source>
        <translation>Etikettensensor kalibrieren</translation>
    </message>
    <message>
        <source>Choose how the labels are printed. Thermal transfer needs a ribbon.</source>
        <translation>Wählen Sie, wie die Etiketten bedruckt werden. Thermotransfer braucht ein Farbband.</translation>
    </message>
    <message>
        <source>Close the cover and tap &quot;Done&quot;: the printer measures the labels.</source>
        <translation>Schließen Sie die Abdeckung und tippen Sie auf „Fertig“: Der Drucker misst die Etiketten.</translation>
    </message>
    <message>
        <source>If it does not find their edges, calibrate the label sensor.</source>
        <translation>Findet er ihre Kanten nicht, kalibrieren Sie den Etikettensensor.</translation>
    </message>
</context>
<context>
    <name>ManualPrintQueuePage</name>
    <message>
        <source>Print Queue</source>
        <translation>Warteschlange</translation>
    </message>
</context>
<context>
    <name>MeasurementUnitsMenu</name>
    <message>
        <source>Measurement Units</source>
        <translation>Maßeinheit</translation>
    </message>
    <message>
        <source>Inches</source>
        <translation>Zoll</translation>
    </message>
    <message>
        <source>Millimeters</source>
        <translation>Millimeter</translation>
    </message>
</context>
<context>
    <name>MessageWindow</name>
    <message>
        <source>OK</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Cancel</source>
        <translation>Abbrechen</translation>
    </message>
    <message>
        <source>Confirm</source>
        <translation>Bestätigen</translation>
    </message>
    <message>
        <source>Delete</source>
        <translation>Löschen</translation>
    </message>
    <message>
        <source>Restart</source>
        <translation>Neu starten</translation>
    </message>
    <message>
        <source>Yes</source>
        <translation>Ja</translation>
    </message>
    <message>
        <source>No</source>
        <translation>Nein</translation>
    </message>
    <message>
        <source>Pause Now</source>
        <translation>Jetzt anhalten</translation>
    </message>
</context>
<context>
    <name>NetworkConfigMenu</name>
    <message>
        <source>IP Address:</source>
        <translation>IP-Adresse:</translation>
    </message>
    <message>
        <source>Subnet Mask:</source>
        <translation>Subnetzmaske:</translation>
    </message>
    <message>
        <source>Default Gateway:</source>
        <translation>Standardgateway:</translation>
    </message>
    <message>
        <source>IP Settings</source>
        <translation>IP-Einstellungen</translation>
    </message>
    <message>
        <source>IP Address</source>
        <translation>IP-Adresse</translation>
    </message>
    <message>
        <source>Subnet Mask</source>
        <translation>Subnetzmaske</translation>
    </message>
    <message>
        <source>Default Gateway</source>
        <translation>Standardgateway</translation>
    </message>
    <message>
        <source>MAC Address</source>
        <translation>MAC-Adresse</translation>
    </message>
</context>
<context>
    <name>NetworkSettings</name>
    <message>
        <source>Hostname</source>
        <translation>Hostname</translation>
    </message>
    <message>
        <source>Raw Port</source>
        <translation>Raw-Port</translation>
    </message>
    <message>
        <source>Enter Raw Port Number</source>
        <translation>Raw-Port eingeben</translation>
    </message>
    <message>
        <source>SSID</source>
        <translation>SSID</translation>
    </message>
    <message>
        <source>Security</source>
        <translation>Sicherheit</translation>
    </message>
    <message>
        <source>Password</source>
        <translation>Passwort</translation>
    </message>
    <message>
        <source>WEP Key Index</source>
        <translation>WEP-Schlüsselindex</translation>
    </message>
    <message>
        <source>Authentication</source>
        <translation>Authentifizierung</translation>
    </message>
    <message>
        <source>Username</source>
        <translation>Benutzername</translation>
    </message>
    <message>
        <source>Certificate Authority</source>
        <translation>Zertifizierungsstelle</translation>
    </message>
    <message>
        <source>Client Certificate</source>
        <translation>Clientzertifikat</translation>
    </message>
    <message>
        <source>Client Private Key</source>
        <translation>Privater Clientschlüssel</translation>
    </message>
</context>
<context>
    <name>Notifications</name>
    <message>
        <source>Manual Adjustment Suggestions</source>
        <translation>Hinweise zur Einstellung</translation>
    </message>
    <message>
        <source>Toggle on to show properties that need to be adjusted for manual parts.</source>
        <translation>Zeigt, was bei Etiketten ohne Kennung von Hand einzustellen ist.</translation>
    </message>
    <message>
        <source>Print Roller Mismatch</source>
        <translation>Falsche Druckwalze</translation>
    </message>
    <message>
        <source>Toggle on to show print roller mismatch notification.</source>
        <translation>Meldet, wenn die Druckwalze nicht passt.</translation>
    </message>
    <message>
        <source>Ribbon Width Mismatch</source>
        <translation>Falsche Farbbandbreite</translation>
    </message>
    <message>
        <source>Toggle on to show ribbon width mismatch notification.</source>
        <translation>Meldet, wenn das Farbband nicht zur Breite der Etiketten passt.</translation>
    </message>
    <message>
        <source>RFID Encoding Mismatch</source>
        <translation>RFID passt nicht</translation>
    </message>
    <message>
        <source>Toggle on to notify when there’s a mismatch between RFID actions and inlays.</source>
        <translation>Meldet, wenn Auftrag und Etiketten bei RFID nicht zusammenpassen.</translation>
    </message>
    <message>
        <source>Notifications</source>
        <translation>Hinweise</translation>
    </message>
</context>
<context>
    <name>OpenApplication</name>
    <message>
        <source>Cannot open this application</source>
        <translation>Diese Anwendung kann nicht geöffnet werden</translation>
    </message>
</context>
<context>
    <name>OtherWirelessNetwork</name>
    <message>
        <source>Other Networks</source>
        <translation>Andere Netzwerke</translation>
    </message>
</context>
<context>
    <name>PartCleaningPage</name>
    <message>
        <source>Cleaning</source>
        <translation>Reinigung</translation>
    </message>
</context>
<context>
    <name>PartReplacementPage</name>
    <message>
        <source>Parts Replacement</source>
        <translation>Teile austauschen</translation>
    </message>
</context>
<context>
    <name>PeelSetup</name>
    <message>
        <source>The labels have not been threaded yet.</source>
        <translation>Die Etiketten sind noch nicht eingefädelt.</translation>
    </message>
</context>
<context>
    <name>PeelSteps</name>
    <message>
        <source>Rewinder Setup</source>
        <translation>Aufwickler einrichten</translation>
    </message>
    <message>
        <source>Peel Module Setup</source>
        <translation>Spendeeinheit einrichten</translation>
    </message>
    <message>
        <source>The labels must run onto the rewinder. Tap &quot;Next&quot;: the printer feeds a length for threading. Tap &quot;Skip&quot; if they already do.</source>
        <translation>Die Etiketten müssen auf den Aufwickler laufen. Tippen Sie auf „Weiter“: Der Drucker schiebt ein Stück zum Einfädeln vor. Laufen sie schon richtig, tippen Sie auf „Überspringen“.</translation>
    </message>
    <message>
        <source>The labels must run through the peel module. Tap &quot;Next&quot;: the printer feeds a length for threading. Tap &quot;Skip&quot; if they already do.</source>
        <translation>Die Etiketten müssen durch die Spendeeinheit laufen. Tippen Sie auf „Weiter“: Der Drucker schiebt ein Stück zum Einfädeln vor. Laufen sie schon richtig, tippen Sie auf „Überspringen“.</translation>
    </message>
    <message>
        <source>Thread the labels around the roller and onto the rewinder. Close the cover and tap &quot;Next&quot;: the printer pulls them tight.</source>
        <translation>Führen Sie die Etiketten um die Umlenkrolle auf den Aufwickler. Schließen Sie die Abdeckung und tippen Sie auf „Weiter“: Der Drucker zieht sie straff.</translation>
    </message>
    <message>
        <source>Take the labels off this piece. Thread the liner around the peel edge and onto the rewinder. Close the cover and tap &quot;Next&quot;: the printer pulls it tight.</source>
        <translation>Ziehen Sie die Etiketten von diesem Stück ab. Führen Sie den Träger um die Spendekante auf den Aufwickler. Schließen Sie die Abdeckung und tippen Sie auf „Weiter“: Der Drucker zieht ihn straff.</translation>
    </message>
    <message>
        <source>Check that everything runs straight onto the rewinder. Tap &quot;Done&quot;, or &quot;Previous&quot; to thread it again.</source>
        <translation>Prüfen Sie, ob alles gerade auf den Aufwickler läuft. Tippen Sie auf „Fertig“ oder, um neu einzufädeln, auf „Zurück“.</translation>
    </message>
    <message>
        <source>Skip</source>
        <translation>Überspringen</translation>
    </message>
    <message>
        <source>Previous</source>
        <translation>Zurück</translation>
    </message>
</context>
<context>
    <name>PicklistField</name>
    <message>
        <source>Not in the list</source>
        <translation>Nicht in der Liste</translation>
    </message>
    <message>
        <source>Choose an answer from the list.</source>
        <translation>Eine Antwort aus der Liste wählen.</translation>
    </message>
</context>
<context>
    <name>PixelArrayView</name>
    <message>
        <source>Print</source>
        <translation>Drucken</translation>
    </message>
</context>
<context>
    <name>PopupDialog</name>
    <message>
        <source>Invalid Raw Port</source>
        <translation>Ungültiger Raw-Port</translation>
    </message>
    <message>
        <source>Restart Needed</source>
        <translation>Neustart nötig</translation>
    </message>
    <message>
        <source>Port is invalid or unavailable.</source>
        <translation>Der Port ist ungültig oder belegt.</translation>
    </message>
    <message>
        <source>Restart printer for new raw port to take effect.</source>
        <translation>Der neue Raw-Port gilt nach einem Neustart des Druckers.</translation>
    </message>
    <message>
        <source>OK</source>
        <translation>OK</translation>
    </message>
</context>
<context>
    <name>PowerSaveModeMenu</name>
    <message>
        <source>min</source>
        <extracomment>&apos;min&apos; here means minute</extracomment>
        <translation>min</translation>
    </message>
    <message>
        <source>hr</source>
        <extracomment>&apos;hr&apos; here means hour</extracomment>
        <translation>h</translation>
    </message>
    <message>
        <source>Never</source>
        <translation>Nie</translation>
    </message>
    <message>
        <source>Battery</source>
        <translation>Akku</translation>
    </message>
    <message>
        <source>AC Power</source>
        <translation>Netzbetrieb</translation>
    </message>
    <message>
        <source>Auto Dim</source>
        <translation>Anzeige abdunkeln</translation>
    </message>
    <message>
        <source>Auto Shutdown</source>
        <translation>Automatisch ausschalten</translation>
    </message>
    <message>
        <source>Power Save Mode</source>
        <translation>Energie sparen</translation>
    </message>
</context>
<context>
    <name>PrintButton</name>
    <message>
        <source>Print</source>
        <translation>Drucken</translation>
    </message>
</context>
<context>
    <name>PrintSpeedAdjustmentPage</name>
    <message>
        <source>Slower</source>
        <translation>Langsamer</translation>
    </message>
    <message>
        <source>Faster</source>
        <translation>Schneller</translation>
    </message>
    <message>
        <source>Print speed is faster than recommended.

Continuing may affect print quality.</source>
        <translation>Die Druckgeschwindigkeit ist höher als empfohlen.

Das kann die Druckqualität verschlechtern.</translation>
    </message>
</context>
<context>
    <name>PrintTestLabel</name>
    <message>
        <source>Print a test label?</source>
        <translation>Testetikett drucken?</translation>
    </message>
    <message>
        <source>The test label could not be sent to the printer.</source>
        <translation>Das Testetikett konnte nicht an den Drucker gesendet werden.</translation>
    </message>
    <message>
        <source>Print</source>
        <translation>Drucken</translation>
    </message>
</context>
<context>
    <name>PrinterAccessoryMode</name>
    <message>
        <source>Manual Next</source>
        <translation>Weiter von Hand</translation>
    </message>
    <message>
        <source>Auto Next</source>
        <translation>Weiter automatisch</translation>
    </message>
    <message>
        <source>Tear-Off Offset</source>
        <translation>Versatz beim Abreißen</translation>
    </message>
    <message>
        <source>Peel-Off Position</source>
        <translation>Spendeposition</translation>
    </message>
    <message>
        <source>Cut Offset</source>
        <translation>Versatz beim Schneiden</translation>
    </message>
    <message>
        <source>Current Operating Mode</source>
        <translation>Aktuelle Betriebsart</translation>
    </message>
    <message>
        <source>Mode Configuration</source>
        <translation>Ablauf beim Spenden</translation>
    </message>
    <message>
        <source>Backfeed Delay</source>
        <translation>Wartezeit vor Rückzug</translation>
    </message>
    <message>
        <source>Cut Automatically</source>
        <translation>Automatisch schneiden</translation>
    </message>
    <message>
        <source>Cutting Depth</source>
        <translation>Schnitttiefe</translation>
    </message>
    <message>
        <source>Cutmark Indicator</source>
        <translation>Schnittmarke</translation>
    </message>
    <message>
        <source>Confirm selecting this mode: &quot;%1&quot; ?</source>
        <translation>Diese Betriebsart wählen: „%1“?</translation>
    </message>
    <message>
        <source>Confirm Selection</source>
        <translation>Auswahl bestätigen</translation>
    </message>
    <message>
        <source>Manually feed labels using on-screen control.</source>
        <translation>Jedes Etikett am Bildschirm anfordern.</translation>
    </message>
    <message>
        <source>Automatically feed labels after peel.</source>
        <translation>Nach dem Abnehmen kommt das nächste Etikett.</translation>
    </message>
    <message>
        <source>Printer Mode Selection</source>
        <translation>Betriebsart wählen</translation>
    </message>
    <message>
        <source>Peel Mode Configuration</source>
        <translation>Ablauf beim Spenden</translation>
    </message>
    <message>
        <source>Printer Mode</source>
        <translation>Betriebsart</translation>
    </message>
</context>
<context>
    <name>PrinterAccessoryModeSettings</name>
    <message>
        <source>Print cutmark indicator between continuous labels.</source>
        <translation>Druckt eine Schnittmarke zwischen Endlosetiketten.</translation>
    </message>
</context>
<context>
    <name>PrinterConfigMenu</name>
    <message>
        <source>System Configuration</source>
        <translation>System</translation>
    </message>
</context>
<context>
    <name>PrinterMessage</name>
    <message>
        <source>Printer Fault</source>
        <translation>Druckerfehler</translation>
    </message>
    <message>
        <source>The printer cannot continue.</source>
        <translation>Der Drucker kann nicht weiterarbeiten.</translation>
    </message>
    <message>
        <source>Printhead Open</source>
        <translation>Druckkopf offen</translation>
    </message>
    <message>
        <source>Close the printhead.</source>
        <translation>Druckkopf schließen.</translation>
    </message>
    <message>
        <source>Cover Open</source>
        <translation>Abdeckung offen</translation>
    </message>
    <message>
        <source>Close the cover.</source>
        <translation>Abdeckung schließen.</translation>
    </message>
    <message>
        <source>Low Power</source>
        <translation>Zu wenig Strom</translation>
    </message>
    <message>
        <source>There is not enough power to print.</source>
        <translation>Der Strom reicht nicht zum Drucken.</translation>
    </message>
    <message>
        <source>Connect the power supply.</source>
        <translation>Netzteil anschließen.</translation>
    </message>
    <message>
        <source>Battery Too Low</source>
        <translation>Akku zu schwach</translation>
    </message>
    <message>
        <source>The battery is too low for the update.</source>
        <translation>Der Akku ist zu schwach für das Update.</translation>
    </message>
    <message>
        <source>Printhead Not Found</source>
        <translation>Druckkopf nicht erkannt</translation>
    </message>
    <message>
        <source>The printer does not recognize its printhead.</source>
        <translation>Der Drucker erkennt seinen Druckkopf nicht.</translation>
    </message>
    <message>
        <source>Switch the printer off and insert the printhead again.</source>
        <translation>Ausschalten und Druckkopf neu einsetzen.</translation>
    </message>
    <message>
        <source>Wrong Printhead</source>
        <translation>Falscher Druckkopf</translation>
    </message>
    <message>
        <source>This printhead does not fit the printer.</source>
        <translation>Dieser Druckkopf passt nicht zum Drucker.</translation>
    </message>
    <message>
        <source>Switch the printer off and insert another printhead.</source>
        <translation>Ausschalten und Druckkopf austauschen.</translation>
    </message>
    <message>
        <source>Printhead Stuck</source>
        <translation>Druckkopf klemmt</translation>
    </message>
    <message>
        <source>The printhead does not move up and down.</source>
        <translation>Der Druckkopf hebt und senkt sich nicht.</translation>
    </message>
    <message>
        <source>Rewinder Stuck</source>
        <translation>Aufwickler klemmt</translation>
    </message>
    <message>
        <source>The rewinder does not turn.</source>
        <translation>Der Aufwickler dreht sich nicht.</translation>
    </message>
    <message>
        <source>Check that the labels run straight onto the rewinder.</source>
        <translation>Etiketten gerade auf den Aufwickler legen.</translation>
    </message>
    <message>
        <source>Rewinder Full</source>
        <translation>Aufwickler voll</translation>
    </message>
    <message>
        <source>There is no more room on the rewinder.</source>
        <translation>Auf dem Aufwickler ist kein Platz mehr.</translation>
    </message>
    <message>
        <source>Take the roll off the rewinder.</source>
        <translation>Rolle vom Aufwickler nehmen.</translation>
    </message>
    <message>
        <source>Accessory Missing</source>
        <translation>Zubehör fehlt</translation>
    </message>
    <message>
        <source>Accessory Unknown</source>
        <translation>Zubehör unbekannt</translation>
    </message>
    <message>
        <source>The printer does not recognize the accessory.</source>
        <translation>Der Drucker erkennt das Zubehör nicht.</translation>
    </message>
    <message>
        <source>Take the accessory off and attach it again.</source>
        <translation>Zubehör abnehmen und wieder anbauen.</translation>
    </message>
    <message>
        <source>Labels Stuck</source>
        <translation>Etiketten klemmen</translation>
    </message>
    <message>
        <source>The labels do not move.</source>
        <translation>Die Etiketten bewegen sich nicht.</translation>
    </message>
    <message>
        <source>No Labels</source>
        <translation>Keine Etiketten</translation>
    </message>
    <message>
        <source>There are no labels in the printer.</source>
        <translation>Im Drucker sind keine Etiketten.</translation>
    </message>
    <message>
        <source>Insert labels.</source>
        <translation>Etiketten einlegen.</translation>
    </message>
    <message>
        <source>Out of Labels</source>
        <translation>Etiketten zu Ende</translation>
    </message>
    <message>
        <source>The label roll is used up.</source>
        <translation>Die Etikettenrolle ist leer.</translation>
    </message>
    <message>
        <source>Insert a new roll.</source>
        <translation>Neue Rolle einlegen.</translation>
    </message>
    <message>
        <source>Label Roll Used Up</source>
        <translation>Etikettenrolle leer</translation>
    </message>
    <message>
        <source>Labels Not Readable</source>
        <translation>Etiketten unlesbar</translation>
    </message>
    <message>
        <source>The printer cannot identify these labels.</source>
        <translation>Die Etiketten ließen sich nicht erkennen.</translation>
    </message>
    <message>
        <source>Insert the labels again or use another roll.</source>
        <translation>Etiketten neu einlegen oder austauschen.</translation>
    </message>
    <message>
        <source>Wrong Labels</source>
        <translation>Falsche Etiketten</translation>
    </message>
    <message>
        <source>These labels are made for another printer.</source>
        <translation>Diese Etiketten passen nicht zum Drucker.</translation>
    </message>
    <message>
        <source>Insert labels for this printer.</source>
        <translation>Etiketten für diesen Drucker einlegen.</translation>
    </message>
    <message>
        <source>Labels Do Not Peel</source>
        <translation>Spenden nicht möglich</translation>
    </message>
    <message>
        <source>Continuous labels cannot be peeled off.</source>
        <translation>Endlosetiketten lassen sich nicht spenden.</translation>
    </message>
    <message>
        <source>Label Not Found</source>
        <translation>Etikett nicht gefunden</translation>
    </message>
    <message>
        <source>Labels Not Loaded</source>
        <translation>Etiketten nicht geladen</translation>
    </message>
    <message>
        <source>Labels Not Measured</source>
        <translation>Etiketten nicht vermessen</translation>
    </message>
    <message>
        <source>Ribbon Stuck</source>
        <translation>Farbband klemmt</translation>
    </message>
    <message>
        <source>The ribbon does not move.</source>
        <translation>Das Farbband bewegt sich nicht.</translation>
    </message>
    <message>
        <source>No Ribbon</source>
        <translation>Kein Farbband</translation>
    </message>
    <message>
        <source>There is no ribbon in the printer.</source>
        <translation>Im Drucker ist kein Farbband.</translation>
    </message>
    <message>
        <source>Insert a ribbon.</source>
        <translation>Farbband einlegen.</translation>
    </message>
    <message>
        <source>Out of Ribbon</source>
        <translation>Farbband zu Ende</translation>
    </message>
    <message>
        <source>The ribbon is used up.</source>
        <translation>Das Farbband ist aufgebraucht.</translation>
    </message>
    <message>
        <source>Insert a new ribbon.</source>
        <translation>Neues Farbband einlegen.</translation>
    </message>
    <message>
        <source>Ribbon Reversed</source>
        <translation>Farbband falsch herum</translation>
    </message>
    <message>
        <source>Ribbon Not Needed</source>
        <translation>Farbband nicht nötig</translation>
    </message>
    <message>
        <source>These labels are printed without a ribbon.</source>
        <translation>Diese Etiketten brauchen kein Farbband.</translation>
    </message>
    <message>
        <source>Take the ribbon out.</source>
        <translation>Farbband herausnehmen.</translation>
    </message>
    <message>
        <source>Ribbon Not Readable</source>
        <translation>Farbband unlesbar</translation>
    </message>
    <message>
        <source>The printer cannot identify this ribbon.</source>
        <translation>Das Farbband ließ sich nicht erkennen.</translation>
    </message>
    <message>
        <source>Insert the ribbon again or use another one.</source>
        <translation>Farbband neu einlegen oder austauschen.</translation>
    </message>
    <message>
        <source>Ink Not Readable</source>
        <translation>Tinte unlesbar</translation>
    </message>
    <message>
        <source>Insert the cartridge again or use another one.</source>
        <translation>Patrone neu einsetzen oder austauschen.</translation>
    </message>
    <message>
        <source>RFID Tag Not Written</source>
        <translation>RFID-Chip nicht beschrieben</translation>
    </message>
    <message>
        <source>The RFID tag of a label could not be written.</source>
        <translation>Ein RFID-Chip ließ sich nicht beschreiben.</translation>
    </message>
    <message>
        <source>Discard this label. If the printer does not repeat it, print it again.</source>
        <translation>Etikett aussortieren. Wiederholt der Drucker es nicht, neu drucken.</translation>
    </message>
    <message>
        <source>Switch the printer off and on. If the error returns, contact technical support.</source>
        <translation>Aus- und einschalten. Kommt der Fehler wieder, den technischen Kundendienst rufen.</translation>
    </message>
    <message>
        <source>The printer cannot print while this is open.</source>
        <translation>So kann der Drucker nicht drucken.</translation>
    </message>
    <message>
        <source>By the printer&apos;s count this roll is empty.</source>
        <translation>Der Zähler dieser Rolle steht auf null.</translation>
    </message>
    <message>
        <source>The ribbon is the wrong way around.</source>
        <translation>Das Farbband liegt falsch herum.</translation>
    </message>
    <message>
        <source>Take the ribbon out and turn it around.</source>
        <translation>Farbband herausnehmen und umdrehen.</translation>
    </message>
    <message>
        <source>Switch the printer off, open the printhead and remove the obstruction.</source>
        <translation>Drucker ausschalten, Druckkopf öffnen und Hindernis entfernen.</translation>
    </message>
    <message>
        <source>This printer mode needs an accessory.</source>
        <translation>Diese Betriebsart braucht Zubehör.</translation>
    </message>
    <message>
        <source>Attach it or choose another mode.</source>
        <translation>Anbauen oder Betriebsart wechseln.</translation>
    </message>
    <message>
        <source>Insert the labels again and close the printhead.</source>
        <translation>Etiketten neu einlegen, Druckkopf schließen.</translation>
    </message>
    <message>
        <source>Insert other labels or choose another mode.</source>
        <translation>Etiketten oder Betriebsart wechseln.</translation>
    </message>
    <message>
        <source>The printer cannot find the start of the labels.</source>
        <translation>Der Drucker findet den Etikettenanfang nicht.</translation>
    </message>
    <message>
        <source>The printer could not measure the labels.</source>
        <translation>Die Etiketten ließen sich nicht messen.</translation>
    </message>
    <message>
        <source>Tap the labels on the home screen and set the label sensor again.</source>
        <translation>Auf der Startseite auf die Etiketten tippen und den Etikettensensor neu ausrichten.</translation>
    </message>
    <message>
        <source>Pull the ribbon tight and close the printhead.</source>
        <translation>Farbband straffen und Druckkopf schließen.</translation>
    </message>
    <message>
        <source>The printer cannot read the ink cartridge.</source>
        <translation>Die Tintenpatrone ist nicht lesbar.</translation>
    </message>
    <message>
        <source>There are no labels at the printhead.</source>
        <translation>Am Druckkopf sind keine Etiketten.</translation>
    </message>
    <message>
        <source>Insert labels and close the printhead.</source>
        <translation>Etiketten einlegen, Druckkopf schließen.</translation>
    </message>
    <message>
        <source>Network Not Set Up</source>
        <translation>Netzwerk nicht eingerichtet</translation>
    </message>
    <message>
        <source>The printer cannot use the new network settings.</source>
        <translation>Der Drucker kann die neuen Netzwerkeinstellungen nicht verwenden.</translation>
    </message>
    <message>
        <source>Check the cable and the addresses.</source>
        <translation>Kabel und Adressen prüfen.</translation>
    </message>
    <message>
        <source>Wi-Fi Not Connected</source>
        <translation>WLAN nicht verbunden</translation>
    </message>
    <message>
        <source>The printer cannot join the Wi-Fi network.</source>
        <translation>Der Drucker kommt nicht ins WLAN.</translation>
    </message>
    <message>
        <source>Label Sensor Stuck</source>
        <translation>Etikettensensor klemmt</translation>
    </message>
    <message>
        <source>The label sensor does not move freely.</source>
        <translation>Der Etikettensensor bewegt sich nicht frei.</translation>
    </message>
    <message>
        <source>Switch the printer off and clear the label sensor&apos;s path.</source>
        <translation>Drucker ausschalten und den Weg des Etikettensensors frei machen.</translation>
    </message>
    <message>
        <source>Ink Not Aligned</source>
        <translation>Tinte nicht ausgerichtet</translation>
    </message>
    <message>
        <source>The printer could not align the ink cartridges.</source>
        <translation>Das Ausrichten ist fehlgeschlagen.</translation>
    </message>
    <message>
        <source>Clean the ink cartridges, then align them again.</source>
        <translation>Tintenpatronen reinigen und noch einmal ausrichten.</translation>
    </message>
    <message>
        <source>Printer Not Ready</source>
        <translation>Drucker nicht bereit</translation>
    </message>
    <message>
        <source>The ink cartridges cannot be aligned now.</source>
        <translation>Ausrichten ist jetzt nicht möglich.</translation>
    </message>
    <message>
        <source>Insert labels, close the printer and wait until printing has ended.</source>
        <translation>Etiketten einlegen, Drucker schließen und warten, bis der Druck beendet ist.</translation>
    </message>
    <message>
        <source>Check the password, the certificates and the addresses.</source>
        <translation>Passwort, Zertifikate und Adressen prüfen.</translation>
    </message>
    <message>
        <source>Fire Overflow Latched Error</source>
        <translation>Druckkopf überlastet</translation>
    </message>
    <message>
        <source>J File Read Error</source>
        <translation>J-Datei unlesbar</translation>
    </message>
    <message>
        <source>Label Library File Read Error</source>
        <translation>Etikettenbibliothek unlesbar</translation>
    </message>
    <message>
        <source>Media Is Invalid</source>
        <translation>Etiketten ungültig</translation>
    </message>
    <message>
        <source>Platen Move Distance Calibration Error</source>
        <translation>Vorschub der Druckwalze nicht kalibriert</translation>
    </message>
    <message>
        <source>Print Job Error</source>
        <translation>Fehler im Druckauftrag</translation>
    </message>
    <message>
        <source>Substrate Media Energy Not Found</source>
        <translation>Druckenergie der Etiketten unbekannt</translation>
    </message>
    <message>
        <source>W File Read Error</source>
        <translation>W-Datei unlesbar</translation>
    </message>
    <message>
        <source>WJ File Read Error</source>
        <translation>WJ-Datei unlesbar</translation>
    </message>
</context>
<context>
    <name>PrinterPassword</name>
    <message>
        <source>Forgot Password</source>
        <translation>Passwort vergessen</translation>
    </message>
    <message>
        <source>Advanced Settings</source>
        <translation>Erweiterte Einstellungen</translation>
    </message>
    <message>
        <source>Printer Password</source>
        <translation>Druckerpasswort</translation>
    </message>
</context>
<context>
    <name>PrinterPasswordAdvancedSettings</name>
    <message>
        <source>Choose which settings you want to block access to</source>
        <translation>Nur diese Seiten schützen (keine gewählt: alle):</translation>
    </message>
</context>
<context>
    <name>PrinterQuestions</name>
    <message>
        <source>Connect this device by Bluetooth?</source>
        <translation>Dieses Gerät über Bluetooth verbinden?</translation>
    </message>
    <message>
        <source>A script needs a value</source>
        <translation>Ein Skript braucht einen Wert</translation>
    </message>
    <message>
        <source>Load Position</source>
        <translation>Ladestellung</translation>
    </message>
    <message>
        <source>The printer is still in this mode. Take your hands out of it before you tap &quot;OK&quot;: parts will move.</source>
        <translation>Der Drucker ist noch in diesem Zustand. Nehmen Sie die Hände heraus, bevor Sie auf „OK“ tippen: Es bewegen sich Teile.</translation>
    </message>
    <message>
        <source>Cleaning Mode</source>
        <translation>Reinigung läuft</translation>
    </message>
    <message>
        <source>Printer On Hold</source>
        <translation>Drucker angehalten</translation>
    </message>
    <message>
        <source>Tap &quot;OK&quot; before you type or scan the value.</source>
        <translation>Erst auf „OK“ tippen, dann eingeben oder scannen.</translation>
    </message>
</context>
<context>
    <name>PrinterState</name>
    <message>
        <source>No Connection</source>
        <translation>Keine Verbindung</translation>
    </message>
    <message>
        <source>Connecting</source>
        <translation>Verbindet …</translation>
    </message>
    <message>
        <source>Paused</source>
        <translation>Angehalten</translation>
    </message>
    <message>
        <source>Printing</source>
        <translation>Druckt</translation>
    </message>
    <message>
        <source>Ready</source>
        <translation>Bereit</translation>
    </message>
    <message>
        <source>Preparing</source>
        <translation>Wird vorbereitet</translation>
    </message>
</context>
<context>
    <name>PrintingSettingsMenu</name>
    <message>
        <source>Lighter</source>
        <translation>Heller</translation>
    </message>
    <message>
        <source>Darker</source>
        <translation>Dunkler</translation>
    </message>
    <message>
        <source>Print Adjustments</source>
        <translation>Druckeinstellungen</translation>
    </message>
</context>
<context>
    <name>ProcedurePage</name>
    <message>
        <source>The printer is not safe yet. Do not reach into it before the instructions appear here. If they do not appear, go back, pause the job and try again.</source>
        <translation>Der Drucker ist noch nicht gesichert. Greifen Sie nicht hinein, bevor hier die Anleitung erscheint. Erscheint sie nicht, gehen Sie zurück, halten Sie den Auftrag an und versuchen Sie es noch einmal.</translation>
    </message>
</context>
<context>
    <name>QueuePage</name>
    <message>
        <source>Queue</source>
        <translation>Warteschlange</translation>
    </message>
    <message>
        <source>Pause</source>
        <translation>Anhalten</translation>
    </message>
    <message>
        <source>Close Job</source>
        <translation>Beenden</translation>
    </message>
    <message>
        <source>Resume</source>
        <translation>Fortsetzen</translation>
    </message>
    <message>
        <source>Print All</source>
        <translation>Alle</translation>
    </message>
    <message>
        <source>Print One</source>
        <translation>Nächstes</translation>
    </message>
    <message>
        <source>Last Label Printed</source>
        <translation>Letztes Etikett gedruckt</translation>
    </message>
    <message>
        <source>Close this job?</source>
        <translation>Diesen Auftrag beenden?</translation>
    </message>
</context>
<context>
    <name>RfidDiagnostics</name>
    <message>
        <source>Antenna Position</source>
        <translation>Antenne</translation>
    </message>
    <message>
        <source>Read &amp; Show</source>
        <translation>Lesen und anzeigen</translation>
    </message>
    <message>
        <source>Read Power</source>
        <translation>Leseleistung</translation>
    </message>
    <message>
        <source>Write Power</source>
        <translation>Schreibleistung</translation>
    </message>
    <message>
        <source>Electronic Product Code (EPC)</source>
        <translation>Elektronischer Produktcode (EPC)</translation>
    </message>
    <message>
        <source>Tag Identifier</source>
        <translation>TID</translation>
    </message>
    <message>
        <source>User Data</source>
        <translation>Benutzerdaten</translation>
    </message>
    <message>
        <source>Access Password</source>
        <translation>Zugriffspasswort</translation>
    </message>
    <message>
        <source>Kill Password</source>
        <translation>Kill-Passwort</translation>
    </message>
    <message>
        <source>Read</source>
        <translation>Lesen</translation>
    </message>
    <message>
        <source>Write</source>
        <translation>Schreiben</translation>
    </message>
    <message>
        <source>Lock</source>
        <translation>Sperren</translation>
    </message>
    <message>
        <source>Unlock</source>
        <translation>Entsperren</translation>
    </message>
    <message>
        <source>PermaLock</source>
        <translation>Dauersperre</translation>
    </message>
    <message>
        <source>PermaUnlock</source>
        <translation>Dauerfreigabe</translation>
    </message>
    <message>
        <source>Kill Tag</source>
        <translation>Chip zerstören</translation>
    </message>
    <message>
        <source>Password: </source>
        <translation>Passwort: </translation>
    </message>
    <message>
        <source>Access Password: </source>
        <translation>Zugriffspasswort: </translation>
    </message>
    <message>
        <source>&quot;%1&quot; data from the memory: &quot;%2&quot;?</source>
        <translation>„%1“: Daten aus dem Speicher „%2“?</translation>
    </message>
    <message>
        <source>&quot;%1&quot; data: &quot;%2&quot; to the memory: &quot;%3&quot;?</source>
        <translation>%1 von „%2“ in „%3“?</translation>
    </message>
    <message>
        <source>&quot;%1&quot; the memory: &quot;%2&quot;?</source>
        <translation>Speicher „%2“: „%1“ ausführen?</translation>
    </message>
    <message>
        <source>&quot;%1&quot; will be permanently locked.

Are you sure to &quot;%2&quot; the memory: &quot;%1&quot;?</source>
        <translation>„%1“ für immer sperren („%2“)?</translation>
    </message>
    <message>
        <source>&quot;%1&quot; will be permanently writable.

Are you sure to &quot;%2&quot; the memory: &quot;%1&quot;?</source>
        <translation>„%1“ für immer freigeben („%2“)?</translation>
    </message>
    <message>
        <source>This will permanently disable the tag. Are you sure you want to kill the tag?</source>
        <translation>Der Chip wird für immer unbrauchbar. Chip wirklich zerstören?</translation>
    </message>
    <message>
        <source>Number of labels</source>
        <translation>Anzahl der Etiketten</translation>
    </message>
    <message>
        <source>Data To Read</source>
        <translation>Zu lesende Daten</translation>
    </message>
    <message>
        <source>Last Read Data</source>
        <translation>Zuletzt gelesene Daten</translation>
    </message>
    <message>
        <source>EPC</source>
        <translation>EPC</translation>
    </message>
    <message>
        <source>TagID</source>
        <translation>TID</translation>
    </message>
    <message>
        <source>Rfid Encoder State: </source>
        <translation>Zustand des RFID-Kodierers: </translation>
    </message>
    <message>
        <source>Enter even-length hex input (0-9, a-f, A-F)</source>
        <translation>Hexadezimal mit gerader Stellenzahl eingeben (0-9, a-f, A-F)</translation>
    </message>
    <message>
        <source>Enter hex input (0-9, a-f, A-F)</source>
        <translation>Hexadezimal eingeben (0-9, a-f, A-F)</translation>
    </message>
    <message>
        <source>Odd number of digits</source>
        <translation>Ungerade Stellenzahl</translation>
    </message>
    <message>
        <source>Nothing entered</source>
        <translation>Nichts eingegeben</translation>
    </message>
    <message>
        <source>Only 0-9, a-f, A-F</source>
        <translation>Nur 0-9, a-f, A-F</translation>
    </message>
    <message>
        <source>Job(s) in the queue. Complete / cancel them to continue.</source>
        <translation>Aufträge in der Warteschlange. Zum Fortfahren abschließen oder abbrechen.</translation>
    </message>
    <message>
        <source>Printer at error! Cannot &apos;Read &amp; Show&apos; the labels.</source>
        <translation>Druckerfehler! Die Etiketten können nicht gelesen werden.</translation>
    </message>
    <message>
        <source>Reading Rfid Tags</source>
        <translation>RFID-Chips werden gelesen</translation>
    </message>
</context>
<context>
    <name>RfidErrorMessage</name>
    <message>
        <source>No Error</source>
        <translation>Kein Fehler</translation>
    </message>
    <message>
        <source>Invalid command sent to module</source>
        <translation>Ungültiger Befehl an das Modul</translation>
    </message>
    <message>
        <source>Invalid packet length sent to module</source>
        <translation>Ungültige Paketlänge an das Modul</translation>
    </message>
    <message>
        <source>Command parametr(s) out of range</source>
        <translation>Befehlsparameter außerhalb des zulässigen Bereichs</translation>
    </message>
    <message>
        <source>Data receive timeout</source>
        <translation>Zeitüberschreitung beim Datenempfang</translation>
    </message>
    <message>
        <source>Invalid command parameter(s); Invalid function parameter(s)</source>
        <translation>Ungültige Befehlsparameter; ungültige Funktionsparameter</translation>
    </message>
    <message>
        <source>Programming failure</source>
        <translation>Programmierung fehlgeschlagen</translation>
    </message>
    <message>
        <source>Parameter mismatch</source>
        <translation>Parameter stimmen nicht überein</translation>
    </message>
    <message>
        <source>HW mismatch</source>
        <translation>Hardware passt nicht</translation>
    </message>
    <message>
        <source>Reserved1</source>
        <translation>Reserviert 1</translation>
    </message>
    <message>
        <source>Page programming failure</source>
        <translation>Programmierung der Speicherseite fehlgeschlagen</translation>
    </message>
    <message>
        <source>CRC mismatch in parameter</source>
        <translation>CRC des Parameters stimmt nicht</translation>
    </message>
    <message>
        <source>Device not ready or region that is being programmed is not unlocked</source>
        <translation>Gerät nicht bereit oder zu programmierender Bereich nicht entsperrt</translation>
    </message>
    <message>
        <source>Generic, non-interpreted / unexpected error</source>
        <translation>Allgemeiner, nicht näher bestimmter Fehler</translation>
    </message>
    <message>
        <source>No tag(s) found</source>
        <translation>Kein RFID-Chip gefunden</translation>
    </message>
    <message>
        <source>G2 select error</source>
        <translation>G2-Auswahlfehler</translation>
    </message>
    <message>
        <source>G2 access error</source>
        <translation>G2-Zugriffsfehler</translation>
    </message>
    <message>
        <source>G2 Read error, unspecified</source>
        <translation>G2-Lesefehler, nicht näher bestimmt</translation>
    </message>
    <message>
        <source>G2 Partially successful read</source>
        <translation>G2: nur teilweise gelesen</translation>
    </message>
    <message>
        <source>G2 Write error, unspecified</source>
        <translation>G2-Schreibfehler, nicht näher bestimmt</translation>
    </message>
    <message>
        <source>G2 Partially successful write</source>
        <translation>G2: nur teilweise geschrieben</translation>
    </message>
    <message>
        <source>G2 Tag read responded w/ error</source>
        <translation>G2: RFID-Chip meldet Fehler beim Lesen</translation>
    </message>
    <message>
        <source>Special error; Some additional debug data is returned with this error</source>
        <translation>Besonderer Fehler; es liegen zusätzliche Diagnosedaten vor</translation>
    </message>
    <message>
        <source>HW error</source>
        <translation>Hardwarefehler</translation>
    </message>
    <message>
        <source>Antenna connection error</source>
        <translation>Fehler am Antennenanschluss</translation>
    </message>
    <message>
        <source>Invalid handle passed to function</source>
        <translation>Ungültiges Handle an Funktion übergeben</translation>
    </message>
    <message>
        <source>Transport error</source>
        <translation>Übertragungsfehler</translation>
    </message>
    <message>
        <source>Transport not connected</source>
        <translation>Übertragung nicht verbunden</translation>
    </message>
    <message>
        <source>Transport timeout</source>
        <translation>Zeitüberschreitung bei der Übertragung</translation>
    </message>
    <message>
        <source>Buffer too small</source>
        <translation>Puffer zu klein</translation>
    </message>
    <message>
        <source>Packet too long</source>
        <translation>Paket zu lang</translation>
    </message>
    <message>
        <source>Data not in WORD boundary</source>
        <translation>Daten nicht an Wortgrenze ausgerichtet</translation>
    </message>
    <message>
        <source>The specified memory location does not exists or the EPC length field is not supported by the tag</source>
        <translation>Der angegebene Speicherbereich existiert nicht, oder der RFID-Chip unterstützt das EPC-Längenfeld nicht</translation>
    </message>
    <message>
        <source>The specified memory location is locked and/or permalocked and is either not writeable or not readable</source>
        <translation>Der angegebene Speicherbereich ist (dauerhaft) gesperrt und kann nicht beschrieben oder nicht gelesen werden</translation>
    </message>
    <message>
        <source>The tag has insufficient power to perform the memory-write operation</source>
        <translation>Der RFID-Chip hat nicht genug Energie für den Schreibvorgang</translation>
    </message>
    <message>
        <source>The tag does not support error-specific codes</source>
        <translation>Der RFID-Chip unterstützt keine genauen Fehlercodes</translation>
    </message>
    <message>
        <source>TCP/IP Server error</source>
        <translation>TCP/IP-Serverfehler</translation>
    </message>
    <message>
        <source>Multiple tags found</source>
        <translation>Mehrere RFID-Chips gefunden</translation>
    </message>
    <message>
        <source>Tag data validation error</source>
        <translation>Fehler bei der Prüfung der Chip-Daten</translation>
    </message>
    <message>
        <source>Previous tag still detected</source>
        <translation>Vorheriger RFID-Chip wird noch erkannt</translation>
    </message>
</context>
<context>
    <name>RfidSettings</name>
    <message>
        <source>RFID</source>
        <translation>RFID</translation>
    </message>
    <message>
        <source>Tag Offset</source>
        <translation>Chipversatz</translation>
    </message>
    <message>
        <source>Secondary Tag Offset</source>
        <translation>Zweiter Chipversatz</translation>
    </message>
    <message>
        <source>Unknown</source>
        <translation>Unbekannt</translation>
    </message>
    <message>
        <source>Bad Tag Preview</source>
        <translation>Vorschau: fehlerhafter Chip</translation>
    </message>
    <message>
        <source>OK</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>If enabled and an RFID tag error occurs, the tag will be marked as shown above.</source>
        <translation>Wenn aktiviert, wird ein Etikett mit fehlerhaftem RFID-Chip wie oben gezeigt markiert.</translation>
    </message>
    <message>
        <source>dBm</source>
        <translation>dBm</translation>
    </message>
    <message>
        <source>Front</source>
        <translation>Vorne</translation>
    </message>
    <message>
        <source>Top</source>
        <translation>Oben</translation>
    </message>
    <message>
        <source>Bottom</source>
        <translation>Unten</translation>
    </message>
    <message>
        <source>Back</source>
        <translation>Hinten</translation>
    </message>
    <message>
        <source>Retry</source>
        <translation>Anhalten und fragen</translation>
    </message>
    <message>
        <source>Release</source>
        <translation>Weiterdrucken</translation>
    </message>
    <message>
        <source>The printer will retry the current encoding data on next tag %1 time(s). After that, an error will occur and user will be prompted before the print can continue.</source>
        <translation>Der Drucker versucht es mit denselben Daten noch %1-mal auf dem nächsten Chip. Danach meldet er einen Fehler und fragt, bevor er weiterdruckt.</translation>
    </message>
    <message>
        <source>The printer will retry the current encoding data on next tag %1 time(s). After that, the printer will release the current encoding data and move on to the next page.</source>
        <translation>Der Drucker versucht es mit denselben Daten noch %1-mal auf dem nächsten Chip. Danach verwirft er die Daten und druckt das nächste Etikett.</translation>
    </message>
    <message>
        <source>Enabled</source>
        <translation>Ein</translation>
    </message>
    <message>
        <source>Disabled</source>
        <translation>Aus</translation>
    </message>
    <message>
        <source>EPC</source>
        <translation>EPC</translation>
    </message>
    <message>
        <source>TID</source>
        <translation>TID</translation>
    </message>
    <message>
        <source>EPC and TID</source>
        <translation>EPC und TID</translation>
    </message>
    <message>
        <source>None</source>
        <translation>Keine</translation>
    </message>
    <message>
        <source>Count Success</source>
        <translation>Erfolgreich</translation>
    </message>
    <message>
        <source>Count Failure</source>
        <translation>Fehlgeschlagen</translation>
    </message>
    <message>
        <source>Count Total</source>
        <translation>Gesamt</translation>
    </message>
    <message>
        <source>Antenna Position</source>
        <translation>Antenne</translation>
    </message>
    <message>
        <source>Write Power</source>
        <translation>Schreibleistung</translation>
    </message>
    <message>
        <source>Read Power</source>
        <translation>Leseleistung</translation>
    </message>
    <message>
        <source>Secondary Write Power</source>
        <translation>Zweite Schreibleistung</translation>
    </message>
    <message>
        <source>Secondary Read Power</source>
        <translation>Zweite Leseleistung</translation>
    </message>
    <message>
        <source>Maximum Label Power</source>
        <translation>Maximale Sendeleistung</translation>
    </message>
    <message>
        <source>Print-Encode-Print</source>
        <translation>Drucken-Kodieren-Drucken</translation>
    </message>
    <message>
        <source>The system starts the print job, pauses for encoding the RFID chip, and then continues printing.</source>
        <translation>Der Druck beginnt, hält zum Kodieren des RFID-Chips an und geht dann weiter.</translation>
    </message>
    <message>
        <source>Encode-Print</source>
        <translation>Kodieren-Drucken</translation>
    </message>
    <message>
        <source>The system encodes the RFID chip, then starts the print job.</source>
        <translation>Der RFID-Chip wird kodiert, dann beginnt der Druck.</translation>
    </message>
    <message>
        <source>Are you sure?</source>
        <translation>Sind Sie sicher?</translation>
    </message>
    <message>
        <source>RFID Calibration</source>
        <translation>RFID-Kalibrierung</translation>
    </message>
    <message>
        <source>Calibrates the RFID transmission power and selects the optimal antenna for reliable tag encoding.</source>
        <translation>Kalibriert die RFID-Sendeleistung und wählt die beste Antenne für zuverlässiges Kodieren.</translation>
    </message>
    <message>
        <source>Retry Settings</source>
        <translation>Wiederholungen</translation>
    </message>
    <message>
        <source>Specifies number of retries, when to retry or release and marking bad RFID tags when write errors occur.</source>
        <translation>Anzahl der Wiederholungen, Verhalten danach und Markierung fehlerhafter RFID-Chips.</translation>
    </message>
    <message>
        <source>View</source>
        <translation>Chipdaten anzeigen</translation>
    </message>
    <message>
        <source>Shows values for target RFID label in EPC, TID, User Memory, and RSSI values.</source>
        <translation>Zeigt EPC, TID, Benutzerspeicher und RSSI des RFID-Etiketts.</translation>
    </message>
    <message>
        <source>Tag Type</source>
        <translation>Chiptyp</translation>
    </message>
    <message>
        <source>Specifies the type of RFID label being used, Off-Metal (standard) or On-Metal.</source>
        <translation>Typ der RFID-Etiketten: nicht für Metall (Standard) oder für Metall.</translation>
    </message>
    <message>
        <source>Encoding Action</source>
        <translation>Kodierablauf</translation>
    </message>
    <message>
        <source>Specifies the encoding actions.</source>
        <translation>Legt fest, wann kodiert wird.</translation>
    </message>
    <message>
        <source>Antenna and Power Settings</source>
        <translation>Antenne und Leistung</translation>
    </message>
    <message>
        <source>Specifies the antenna(s) to use for encoding and the radio frequency power level used to write and read the target RFID label.</source>
        <translation>Antennen zum Kodieren und Sendeleistung zum Schreiben und Lesen der RFID-Etiketten.</translation>
    </message>
    <message>
        <source>Log Settings</source>
        <translation>Protokoll</translation>
    </message>
    <message>
        <source>Specifies RFID data to record and shows counters.</source>
        <translation>Aufgezeichnete RFID-Daten und Zähler.</translation>
    </message>
    <message>
        <source>Manual RFID Override</source>
        <translation>RFID von Hand einstellen</translation>
    </message>
    <message>
        <source>Allows user to enter a fully manual mode with manual RFID label.</source>
        <translation>RFID für Etiketten ohne Kennung ganz von Hand einstellen.</translation>
    </message>
    <message>
        <source>Reset RFID Settings</source>
        <translation>RFID-Einstellungen zurücksetzen</translation>
    </message>
    <message>
        <source>Reset RFID Settings back to default values specified by Talvo.</source>
        <translation>Setzt die RFID-Einstellungen auf die Standardwerte von Talvo zurück.</translation>
    </message>
    <message>
        <source>Specifies primary antenna for encoding the target RFID label.</source>
        <translation>Erste Antenne zum Kodieren des RFID-Etiketts.</translation>
    </message>
    <message>
        <source>Specifies radio frequency power level used to read the target RFID label.</source>
        <translation>Sendeleistung zum Lesen des RFID-Etiketts.</translation>
    </message>
    <message>
        <source>Specifies radio frequency power level used to write to the chip in the target RFID label.</source>
        <translation>Sendeleistung zum Beschreiben des Chips im RFID-Etikett.</translation>
    </message>
    <message>
        <source>Set the distance from the leading edge of the label to inlay.</source>
        <translation>Abstand von der Vorderkante des Etiketts zum Chip.</translation>
    </message>
    <message>
        <source>Secondary Antenna Position</source>
        <translation>Zweite Antenne</translation>
    </message>
    <message>
        <source>Specifies secondary antenna for encoding the target RFID label.</source>
        <translation>Zweite Antenne zum Kodieren des RFID-Etiketts.</translation>
    </message>
    <message>
        <source>Specifies secondary radio frequency power level used to read the target RFID label.</source>
        <translation>Sendeleistung der zweiten Antenne zum Lesen des RFID-Etiketts.</translation>
    </message>
    <message>
        <source>Specifies secondary radio frequency power level used to write to the chip in the target RFID label.</source>
        <translation>Sendeleistung der zweiten Antenne zum Beschreiben des Chips.</translation>
    </message>
    <message>
        <source>Set the distance from the leading edge of the label to inlay for secondary antenna.</source>
        <translation>Abstand von der Vorderkante des Etiketts zum Chip für die zweite Antenne.</translation>
    </message>
    <message>
        <source>Specifies maximum radio frequency power level used to write and read the target RFID label.</source>
        <translation>Höchste Sendeleistung zum Schreiben und Lesen des RFID-Etiketts.</translation>
    </message>
    <message>
        <source>Retry Mode</source>
        <translation>Nach der letzten Wiederholung</translation>
    </message>
    <message>
        <source>Retries</source>
        <translation>Anzahl der Wiederholungen</translation>
    </message>
    <message>
        <source>Mark Bad Tags</source>
        <translation>Fehlerhafte Chips markieren</translation>
    </message>
    <message>
        <source>Verify EPC and User Data</source>
        <translation>EPC und Benutzerdaten prüfen</translation>
    </message>
    <message>
        <source>Verify EPC and User data after writing and before printing.</source>
        <translation>Prüft EPC und Benutzerdaten nach dem Schreiben und vor dem Druck.</translation>
    </message>
    <message>
        <source>Data To Record</source>
        <translation>Aufzuzeichnende Daten</translation>
    </message>
    <message>
        <source>Counters</source>
        <translation>Zähler</translation>
    </message>
    <message>
        <source>USER</source>
        <translation>USER</translation>
    </message>
    <message>
        <source>PC</source>
        <translation>PC</translation>
    </message>
    <message>
        <source>RSSI</source>
        <translation>RSSI</translation>
    </message>
    <message>
        <source>Manual RFID Override Failure</source>
        <translation>RFID-Einstellung fehlgeschlagen</translation>
    </message>
    <message>
        <source>Cancel</source>
        <translation>Abbrechen</translation>
    </message>
    <message>
        <source>Try Again</source>
        <translation>Erneut versuchen</translation>
    </message>
    <message>
        <source>Read and Write Power</source>
        <translation>Lese- und Schreibleistung</translation>
    </message>
    <message>
        <source>Manual RFID Override Success</source>
        <translation>RFID-Einstellung erfolgreich</translation>
    </message>
    <message>
        <source>Suggest to change Read Power to </source>
        <translation>Vorschlag für die Leseleistung: </translation>
    </message>
    <message>
        <source>Suggest to change Write Power to </source>
        <translation>Vorschlag für die Schreibleistung: </translation>
    </message>
    <message>
        <source>Suggest to adjust tag offset.</source>
        <translation>Vorschlag: Chipversatz anpassen.</translation>
    </message>
    <message>
        <source>

Press try again and adjust tag offset for manual label setup. </source>
        <translation>

Versuchen Sie es mit einem anderen Chipversatz erneut. </translation>
    </message>
    <message>
        <source>

Press try again and use suggested read and write power for manual label setup. </source>
        <translation>

Versuchen Sie es mit der vorgeschlagenen Leistung erneut. </translation>
    </message>
    <message>
        <source>If Manual RFID Override Failure error persists, contact technical Support.</source>
        <translation>Wenn der Fehler bestehen bleibt, wenden Sie sich an den technischen Kundendienst.</translation>
    </message>
    <message>
        <source>Distance from the leading edge of the target RFID label to the optimal encoding position of the inlay.</source>
        <translation>Abstand von der Vorderkante des RFID-Etiketts zur besten Stelle für das Kodieren.</translation>
    </message>
    <message>
        <source>Set primary antenna for encoding the target RFID label.</source>
        <translation>Wählen Sie die Antenne zum Kodieren des RFID-Etiketts.</translation>
    </message>
    <message>
        <source>Set read and write power used to read and write to the target RFID label.</source>
        <translation>Leistung zum Lesen und Schreiben des RFID-Etiketts.</translation>
    </message>
    <message>
        <source>Manual RFID Override successful. Tap &quot;OK&quot; to return to home.</source>
        <translation>RFID ist eingestellt. Tippen Sie auf „OK“, um zurückzukehren.</translation>
    </message>
    <message>
        <source>Verify</source>
        <translation>Prüfen</translation>
    </message>
    <message>
        <source>Next</source>
        <translation>Weiter</translation>
    </message>
    <message>
        <source>Antenna cannot determine target RFID labels.

</source>
        <translation>Die Antenne erkennt die RFID-Etiketten nicht.

</translation>
    </message>
    <message>
        <source>Printhead is open.

Close printhead to proceed.</source>
        <translation>Der Druckkopf ist offen.

Schließen Sie ihn, um fortzufahren.</translation>
    </message>
    <message>
        <source>Manual RFID Override will remain enabled.

You can fine-tune tag encoding performance at any time via Settings&gt;RFID&gt;Antenna and Power Settings, where you can adjust tag offset, antenna selection, and RFID transmission power.</source>
        <translation>Die Einstellung von Hand bleibt aktiviert.

Unter Einstellungen &gt; RFID &gt; Antenne und Leistung können Sie Chipversatz, Antenne und Sendeleistung jederzeit anpassen.</translation>
    </message>
    <message>
        <source>Less</source>
        <translation>Weniger</translation>
    </message>
    <message>
        <source>More</source>
        <translation>Mehr</translation>
    </message>
    <message>
        <source>Enter New Offset (%1 to %2)</source>
        <translation>Neuer Versatz (%1 bis %2)</translation>
    </message>
    <message>
        <source>Lifetime</source>
        <translation>Seit Beginn</translation>
    </message>
    <message>
        <source>Session</source>
        <translation>Sitzung</translation>
    </message>
    <message>
        <source>Set antenna position, read power and write power for primary antenna and maximum label power. 
Secondary antenna position, read power and write power are only necessary for some labels, accessibility will be determined by RFID calibration. 

For optimal encoding, use settings set by RFID Calibration. 
Note that if antenna position is changed, other RFID settings may also need to be changed.</source>
        <translation>Hier stellen Sie Antenne, Lese- und Schreibleistung sowie die maximale Sendeleistung ein.
Eine zweite Antenne brauchen nur manche Etiketten. Ob es sie gibt, ergibt die RFID-Kalibrierung.

Am besten kodiert der Drucker mit den Werten der RFID-Kalibrierung.
Mit einer anderen Antenne müssen eventuell auch andere RFID-Einstellungen geändert werden.</translation>
    </message>
    <message>
        <source>Use the slider to select the antenna used for reading and writing to the target RFID tag. If antenna position is changed, other RFID settings may also need to be changed. 

For optimal encoding, use settings set by RFID Calibration.</source>
        <translation>Wählen Sie die Antenne zum Lesen und Schreiben des RFID-Chips. Mit einer anderen Antenne müssen eventuell auch andere RFID-Einstellungen geändert werden.

Am besten kodiert der Drucker mit den Werten der RFID-Kalibrierung.</translation>
    </message>
    <message>
        <source>Disable RFID</source>
        <translation>RFID deaktivieren</translation>
    </message>
    <message>
        <source>By disabling RFID, you will no longer be able to encode and print RFID labels.</source>
        <translation>Ohne RFID können Sie keine RFID-Etiketten mehr kodieren und drucken.</translation>
    </message>
    <message>
        <source>RFID Settings</source>
        <translation>RFID-Einstellungen</translation>
    </message>
    <message>
        <source>Use the slider to adjust the power level used to write to the target RFID tag.

For optimal encoding, use settings set by RFID Calibration.</source>
        <translation>Stellen Sie die Leistung zum Beschreiben des RFID-Chips ein.

Am besten kodiert der Drucker mit den Werten der RFID-Kalibrierung.</translation>
    </message>
    <message>
        <source>Use the slider to adjust the power level used to read the target RFID tag.

For optimal encoding, use settings set by RFID Calibration.</source>
        <translation>Stellen Sie die Leistung zum Lesen des RFID-Chips ein.

Am besten kodiert der Drucker mit den Werten der RFID-Kalibrierung.</translation>
    </message>
    <message>
        <source>Use the slider to adjust the maximum power level used to read and write to the target RFID tag.
Read and write power will not exceed this value.

For optimal encoding, use settings set by RFID Calibration.</source>
        <translation>Stellen Sie die höchste Leistung zum Lesen und Schreiben des RFID-Chips ein.
Lese- und Schreibleistung überschreiten diesen Wert nicht.

Am besten kodiert der Drucker mit den Werten der RFID-Kalibrierung.</translation>
    </message>
    <message>
        <source>Tag offset is used to set the distance from the leading edge of the label to the position where data writing to the inlay begins. Use the arrows to adjust the offset.</source>
        <translation>Der Chipversatz ist der Abstand von der Vorderkante des Etiketts zu der Stelle, an der das Beschreiben des Chips beginnt. Stellen Sie ihn mit den Pfeilen ein.</translation>
    </message>
</context>
<context>
    <name>RotateScreenPage</name>
    <message>
        <source>Normal</source>
        <translation>Normal</translation>
    </message>
    <message>
        <source>Inverted</source>
        <translation>Auf dem Kopf</translation>
    </message>
    <message>
        <source>Rotate Display</source>
        <translation>Anzeige drehen</translation>
    </message>
</context>
<context>
    <name>RunCleanPrintheads</name>
    <message>
        <source>Cleaning Ink Cartridges...</source>
        <translation>Tintenpatronen werden gereinigt …</translation>
    </message>
</context>
<context>
    <name>ScreenSettingsMenu</name>
    <message>
        <source>Adjust Brightness</source>
        <translation>Helligkeit</translation>
    </message>
    <message>
        <source>Rotate Display</source>
        <translation>Anzeige drehen</translation>
    </message>
    <message>
        <source>Display</source>
        <translation>Anzeige</translation>
    </message>
</context>
<context>
    <name>SensorProfileView</name>
    <message>
        <source>Test</source>
        <translation>Test</translation>
    </message>
</context>
<context>
    <name>SensorsInfo</name>
    <message>
        <source>Cover Open</source>
        <translation>Abdeckung offen</translation>
    </message>
    <message>
        <source>Printhead Locking Lever Sensor</source>
        <translation>Verriegelungshebel des Druckkopfs</translation>
    </message>
    <message>
        <source>Cover</source>
        <translation>Abdeckung</translation>
    </message>
    <message>
        <source>Cutter Away</source>
        <translation>Messer zurückgezogen</translation>
    </message>
    <message>
        <source>End of Roll Detected</source>
        <translation>Rollenende erkannt</translation>
    </message>
    <message>
        <source>Center Notch</source>
        <translation>Mittelkerbe</translation>
    </message>
    <message>
        <source>Printhead Pressure Upper Sensor</source>
        <translation>Druckkopfandruck, Sensor oben</translation>
    </message>
    <message>
        <source>Printhead Pressure Lower Sensor</source>
        <translation>Druckkopfandruck, Sensor unten</translation>
    </message>
    <message>
        <source>Printhead Lift</source>
        <translation>Druckkopf angehoben</translation>
    </message>
    <message>
        <source>Media Sensor</source>
        <translation>Etikettensensor</translation>
    </message>
    <message>
        <source>Media Sensor Home Position</source>
        <translation>Etikettensensor in Grundstellung</translation>
    </message>
    <message>
        <source>Label Roll Hanger Media Load Sensor</source>
        <translation>Etikettensensor am Rollenhalter</translation>
    </message>
    <message>
        <source>Wiper</source>
        <translation>Wischer</translation>
    </message>
    <message>
        <source>Ribbon Direction Sensor</source>
        <translation>Farbbandrichtung</translation>
    </message>
    <message>
        <source>Inboard Gap Sensor</source>
        <translation>Lückensensor innen</translation>
    </message>
    <message>
        <source>Inboard Notch Sensor</source>
        <translation>Kerbensensor innen</translation>
    </message>
    <message>
        <source>Outboard Gap Sensor</source>
        <translation>Lückensensor außen</translation>
    </message>
    <message>
        <source>Outboard Notch Sensor</source>
        <translation>Kerbensensor außen</translation>
    </message>
    <message>
        <source>Ribbon Motion Sensor</source>
        <translation>Farbbandbewegung</translation>
    </message>
    <message>
        <source>Edge Notch</source>
        <translation>Randkerbe</translation>
    </message>
    <message>
        <source>Leading Edge Sensor</source>
        <translation>Vorderkantensensor</translation>
    </message>
    <message>
        <source>Outboard Sensor</source>
        <translation>Sensor außen</translation>
    </message>
    <message>
        <source>Inboard Sensor</source>
        <translation>Sensor innen</translation>
    </message>
    <message>
        <source>Cutter Door Sensor</source>
        <translation>Klappe am Messer</translation>
    </message>
    <message>
        <source>Cutter Home Sensor</source>
        <translation>Messer in Grundstellung</translation>
    </message>
    <message>
        <source>Peel Door Sensor</source>
        <translation>Klappe der Spendeeinheit</translation>
    </message>
    <message>
        <source>Inernal Rewinder Sensor</source>
        <translation>Interner Aufwickler</translation>
    </message>
    <message>
        <source>Cutter</source>
        <translation>Messer</translation>
    </message>
    <message>
        <source>Ambient Temperature</source>
        <translation>Umgebungstemperatur</translation>
    </message>
    <message>
        <source>Gap</source>
        <translation>Lücke</translation>
    </message>
    <message>
        <source>Printhead Resistor</source>
        <translation>Widerstand des Druckkopfs</translation>
    </message>
    <message>
        <source>Printhead Temperature</source>
        <translation>Druckkopftemperatur</translation>
    </message>
    <message>
        <source>Printhead Temperature Slot 1</source>
        <translation>Druckkopftemperatur, Platz 1</translation>
    </message>
    <message>
        <source>Printhead Temperature Slot 2</source>
        <translation>Druckkopftemperatur, Platz 2</translation>
    </message>
    <message>
        <source>Printhead Voltage</source>
        <translation>Druckkopfspannung</translation>
    </message>
    <message>
        <source>Battery Voltage</source>
        <translation>Akkuspannung</translation>
    </message>
    <message>
        <source>ohms</source>
        <translation>Ohm</translation>
    </message>
</context>
<context>
    <name>Settings</name>
    <message>
        <source>Shallower</source>
        <translation>Flacher</translation>
    </message>
    <message>
        <source>Deeper</source>
        <translation>Tiefer</translation>
    </message>
    <message>
        <source>rows</source>
        <translation>Reihe(n)</translation>
    </message>
    <message>
        <source>Never cut the label</source>
        <translation>Schneidet nie</translation>
    </message>
    <message>
        <source>Enter Cut After Set interval (2 - 999)</source>
        <translation>Schneiden nach wie vielen Reihen? (2 - 999)</translation>
    </message>
    <message>
        <source>Enter Cut After Set interval (1 - 999)</source>
        <translation>Schneiden nach wie vielen Reihen? (1 - 999)</translation>
    </message>
    <message>
        <source>Full-Cut</source>
        <translation>Vollschnitt</translation>
    </message>
    <message>
        <source>Full-Cut at the end of print job</source>
        <translation>Vollschnitt am Ende des Auftrags</translation>
    </message>
    <message>
        <source>Full-Cut after every %1 rows</source>
        <translation>Vollschnitt nach je %1 Reihe(n)</translation>
    </message>
    <message>
        <source>Full-Cut After Defined Number of Label Rows</source>
        <translation>Vollschnitt nach fester Reihenzahl</translation>
    </message>
    <message>
        <source>Full-Cut after defined number of label rows</source>
        <translation>Vollschnitt nach fester Reihenzahl</translation>
    </message>
    <message>
        <source>Perf-Cut</source>
        <translation>Perforation</translation>
    </message>
    <message>
        <source>Perf-Cut at the end of print job</source>
        <translation>Perforation am Ende des Auftrags</translation>
    </message>
    <message>
        <source>Perf-Cut after every %1 rows</source>
        <translation>Perforation nach je %1 Reihe(n)</translation>
    </message>
    <message>
        <source>Perf-Cut After Defined Number of Label Rows</source>
        <translation>Perforation nach fester Reihenzahl</translation>
    </message>
    <message>
        <source>Perf-Cut after defined number of label rows</source>
        <translation>Perforation nach fester Reihenzahl</translation>
    </message>
    <message>
        <source>Cut after the end of job</source>
        <translation>Schneidet am Ende des Auftrags</translation>
    </message>
    <message>
        <source>Perf-Cut and Full-Cut after specific label rows combined for one job</source>
        <translation>Perforation und Vollschnitt in einem Auftrag, jeweils nach fester Reihenzahl</translation>
    </message>
    <message>
        <source> and </source>
        <translation> und </translation>
    </message>
    <message>
        <source>after</source>
        <translation>nach</translation>
    </message>
    <message>
        <source>Less Pressure</source>
        <translation>Weniger Andruck</translation>
    </message>
    <message>
        <source>More Pressure</source>
        <translation>Mehr Andruck</translation>
    </message>
    <message>
        <source>Print Test Label</source>
        <translation>Testetikett drucken</translation>
    </message>
    <message>
        <source>Are you sure?</source>
        <translation>Sind Sie sicher?</translation>
    </message>
    <message>
        <source>Resetting these values will undo any changes you have made and set print adjustment settings back to Talvo default values.</source>
        <translation>Die Druckeinstellungen werden auf die Standardwerte von Talvo zurückgesetzt. Ihre Änderungen gehen verloren.</translation>
    </message>
    <message>
        <source>Print speed is faster than recommended.

Continuing may affect encoding accuracy and print quality.</source>
        <translation>Die Druckgeschwindigkeit ist höher als empfohlen.

Das kann die RFID-Kodierung und die Druckqualität verschlechtern.</translation>
    </message>
    <message>
        <source>Printer Key</source>
        <translation>Druckerschlüssel</translation>
    </message>
    <message>
        <source>Set Printer Password</source>
        <translation>Druckerpasswort festlegen</translation>
    </message>
    <message>
        <source>Set by Software</source>
        <translation>Wie im Druckauftrag</translation>
    </message>
    <message>
        <source>End of Label</source>
        <translation>Nach jedem Etikett</translation>
    </message>
    <message>
        <source>End of Job</source>
        <translation>Am Ende des Auftrags</translation>
    </message>
    <message>
        <source>Cut After Defined Number of Label Rows</source>
        <translation>Nach fester Reihenzahl</translation>
    </message>
    <message>
        <source>Combine Perf-Cut and Full-Cut</source>
        <translation>Perforation und Vollschnitt</translation>
    </message>
    <message>
        <source>Never</source>
        <translation>Nie</translation>
    </message>
    <message>
        <source>Cut after specified number of label rows</source>
        <translation>Schneidet nach fester Reihenzahl</translation>
    </message>
    <message>
        <source>Direct Thermal</source>
        <translation>Thermodirekt</translation>
    </message>
    <message>
        <source>Thermal Transfer</source>
        <translation>Thermotransfer</translation>
    </message>
    <message>
        <source>Low</source>
        <translation>Niedrig</translation>
    </message>
    <message>
        <source>Medium</source>
        <translation>Mittel</translation>
    </message>
    <message>
        <source>High</source>
        <translation>Hoch</translation>
    </message>
    <message>
        <source>Backfeed Enabled</source>
        <translation>Rückzug ein</translation>
    </message>
    <message>
        <source>Backfeed Disabled</source>
        <translation>Rückzug aus</translation>
    </message>
    <message>
        <source>Label Sensor Position</source>
        <translation>Position des Etikettensensors</translation>
    </message>
    <message>
        <source>Label Roll Type</source>
        <translation>Etikettenart</translation>
    </message>
    <message>
        <source>Label Printing Method</source>
        <translation>Druckverfahren</translation>
    </message>
    <message>
        <source>Backfeed Mode</source>
        <translation>Rückzug</translation>
    </message>
    <message>
        <source>Enabled</source>
        <translation>Ein</translation>
    </message>
    <message>
        <source>Disabled</source>
        <translation>Aus</translation>
    </message>
    <message>
        <source>Sensor Calibration</source>
        <translation>Etikettensensor kalibrieren</translation>
    </message>
    <message>
        <source>Leading Edge Sensor Calibration</source>
        <translation>Vorderkantensensor kalibrieren</translation>
    </message>
    <message>
        <source>Cutter Distance Calibration</source>
        <translation>Schneidabstand kalibrieren</translation>
    </message>
    <message>
        <source>Leading Edge Sensor</source>
        <translation>Vorderkantensensor</translation>
    </message>
    <message>
        <source>Printhead Auto Lift</source>
        <translation>Druckkopf automatisch anheben</translation>
    </message>
    <message>
        <source>Printhead Pressure</source>
        <translation>Druckkopfandruck</translation>
    </message>
    <message>
        <source>Printhead balance to prevent ribbon wrinkle.</source>
        <translation>Verhindert Falten im Farbband.</translation>
    </message>
    <message>
        <source>Printer Mode</source>
        <translation>Betriebsart</translation>
    </message>
    <message>
        <source>Printer operating mode during label feed</source>
        <translation>Was mit dem gedruckten Etikett geschieht.</translation>
    </message>
    <message>
        <source>Adjust position of label sensor</source>
        <translation>Stellt den Etikettensensor auf die Etiketten ein.</translation>
    </message>
    <message>
        <source>Type of label roll installed into printer</source>
        <translation>Art der eingelegten Etikettenrolle.</translation>
    </message>
    <message>
        <source>Specifies printing method supported by printer.</source>
        <translation>Mit oder ohne Farbband.</translation>
    </message>
    <message>
        <source>Specifies backfeed during printing and cutting.</source>
        <translation>Ob Etiketten beim Drucken und Schneiden auch zurückgezogen werden.</translation>
    </message>
    <message>
        <source>Reset Print Adjustments</source>
        <translation>Druckeinstellungen zurücksetzen</translation>
    </message>
    <message>
        <source>Reset Print Adjustment changes back to default values specified by Talvo.</source>
        <translation>Stellt die Standardwerte von Talvo wieder her.</translation>
    </message>
    <message>
        <source>Settings</source>
        <translation>Einstellungen</translation>
    </message>
    <message>
        <source>Printing with forward and backfeed motion during printing and cutting (Standard)</source>
        <translation>Zieht die Etiketten beim Drucken und Schneiden auch zurück (üblich)</translation>
    </message>
    <message>
        <source>Printing with no backfeed motion</source>
        <translation>Druckt, ohne die Etiketten zurückzuziehen</translation>
    </message>
    <message>
        <source>Open cover door and printhead to adjust the label sensor. When sensor and label are aligned close the printhead to continue.</source>
        <translation>Öffnen Sie Abdeckung und Druckkopf, um den Etikettensensor einzustellen. Wenn Sensor und Etikett ausgerichtet sind, schließen Sie den Druckkopf.</translation>
    </message>
    <message>
        <source>Open printhead and make sure white ribbon and black label roll are loaded. Move labels from print path but leave roll installed. Close printhead and tap &quot;Next&quot; to continue.</source>
        <translation>Öffnen Sie den Druckkopf; weißes Farbband und schwarze Etikettenrolle müssen eingelegt sein. Nehmen Sie die Etiketten aus dem Druckweg, aber lassen Sie die Rolle im Drucker. Schließen Sie den Druckkopf und tippen Sie auf „Weiter“.</translation>
    </message>
    <message>
        <source>Open printhead and move labels back into print path. Make sure label edge is positioned on top of the print roller. Close printhead when you are finished and tap &quot;Next&quot;.</source>
        <translation>Öffnen Sie den Druckkopf und legen Sie die Etiketten wieder in den Druckweg. Die Etikettenkante muss oben auf der Druckwalze liegen. Schließen Sie dann den Druckkopf und tippen Sie auf „Weiter“.</translation>
    </message>
    <message>
        <source>The printer is now calibrated. Tap &quot;Verify Calibration&quot; to finish calibration.</source>
        <translation>Der Drucker ist jetzt kalibriert. Tippen Sie zum Abschluss auf „Kalibrierung prüfen“.</translation>
    </message>
    <message>
        <source>Previous</source>
        <translation>Zurück</translation>
    </message>
    <message>
        <source>Reset Default</source>
        <translation>Zurücksetzen</translation>
    </message>
    <message>
        <source>Verify Calibration</source>
        <translation>Kalibrierung prüfen</translation>
    </message>
    <message>
        <source>Calibrating Sensor</source>
        <translation>Sensor wird kalibriert</translation>
    </message>
    <message>
        <source>Reset will set the leading edge sensor calibration settings back to Talvo default values.</source>
        <translation>Die Kalibrierung des Vorderkantensensors wird auf die Standardwerte von Talvo zurückgesetzt.</translation>
    </message>
    <message>
        <source>Reset Success</source>
        <translation>Zurückgesetzt</translation>
    </message>
    <message>
        <source>Reset the leading edge sensor calibration settings back to Talvo default values succeeded.</source>
        <translation>Die Kalibrierung des Vorderkantensensors wurde auf die Standardwerte von Talvo zurückgesetzt.</translation>
    </message>
    <message>
        <source>Leading Edge Sensor Calibration Failed</source>
        <translation>Kalibrierung des Vorderkantensensors fehlgeschlagen</translation>
    </message>
    <message>
        <source>Printer failed to calibrate. Tap &quot;OK&quot; and rerun calibration steps. If calibration continues to fail, contact technical support.</source>
        <translation>Der Drucker konnte nicht kalibrieren. Tippen Sie auf „OK“ und wiederholen Sie die Schritte. Schlägt es weiter fehl, wenden Sie sich an den technischen Kundendienst.</translation>
    </message>
    <message>
        <source>By default, leading edge sensor is enabled. 

Disabling sensor can improve print registration on manual narrow continuous material and other recommended material.</source>
        <translation>Der Vorderkantensensor ist normalerweise eingeschaltet. 

Ohne ihn sitzt der Druck auf schmalem Endlosmaterial ohne Kennung und anderem empfohlenen Material oft genauer.</translation>
    </message>
    <message>
        <source>Enable or disable the printhead automatically lifting when printing.</source>
        <translation>Legt fest, ob sich der Druckkopf beim Drucken von selbst hebt.</translation>
    </message>
    <message>
        <source>Print</source>
        <translation>Drucken</translation>
    </message>
    <message>
        <source>Printhead is open.

Close printhead to proceed.</source>
        <translation>Der Druckkopf ist offen.

Schließen Sie ihn, um fortzufahren.</translation>
    </message>
    <message>
        <source>Manual label is not ready for printing. Ensure Feed / Calibrate has been performed before printing.</source>
        <translation>Diese Etiketten sind nicht eingerichtet. Auf der Startseite auf die Etiketten tippen.</translation>
    </message>
    <message>
        <source>Printer Configuration</source>
        <translation>Druckerkonfiguration</translation>
    </message>
    <message>
        <source>Device List</source>
        <translation>Geräteliste</translation>
    </message>
    <message>
        <source>Product Name: </source>
        <translation>Produktname: </translation>
    </message>
    <message>
        <source>Firmware Version: </source>
        <translation>Firmware-Version: </translation>
    </message>
    <message>
        <source>Serial Number: </source>
        <translation>Seriennummer: </translation>
    </message>
    <message>
        <source>For best print, recommended material dimensions:
4 inches wide and 8 inches long continuous label.</source>
        <translation>Empfohlenes Material für den besten Druck:
Endlosetikett, 102 mm breit und 203 mm lang.</translation>
    </message>
    <message>
        <source>Device</source>
        <translation>Gerät</translation>
    </message>
    <message>
        <source>Current print operation is not supported in Peel mode. Change to Tear-Off or Internal Rewind mode in Settings for printing.</source>
        <translation>In der Betriebsart „Spenden“ ist dieser Druck nicht möglich. Stellen Sie dafür in den Einstellungen auf Abreißen oder internen Aufwickler um.</translation>
    </message>
    <message>
        <source>Test</source>
        <translation>Test</translation>
    </message>
    <message>
        <source>Sensor toggled count: %1</source>
        <translation>Sensorwechsel: %1</translation>
    </message>
    <message>
        <source>1. Close printhead.
2. Click &quot;Test&quot;.
3. Block and unblock the sensor.
4. Observe the increase in toggled count.</source>
        <translation>1. Druckkopf schließen.
2. Auf „Test“ tippen.
3. Sensor verdecken und freigeben.
4. Beobachten, wie der Zähler steigt.</translation>
    </message>
    <message>
        <source>Pixel Array</source>
        <translation>Druckpunkte</translation>
    </message>
    <message>
        <source>For best print, recommended material dimensions:
4 inches wide and 24 inches long continuous label.</source>
        <translation>Empfohlenes Material für den besten Druck:
Endlosetikett, 102 mm breit und 610 mm lang.</translation>
    </message>
    <message>
        <source>Sensor Profile</source>
        <translation>Sensorprofil</translation>
    </message>
    <message>
        <source>Raster</source>
        <translation>Rasterzeile</translation>
    </message>
    <message>
        <source>Label detected is continuous. Use die-cut label for this test.</source>
        <translation>Es sind Endlosetiketten eingelegt. Verwenden Sie für diesen Test gestanzte Etiketten.</translation>
    </message>
    <message>
        <source>Sensor Profile Test failed.</source>
        <translation>Der Test des Sensorprofils ist fehlgeschlagen.</translation>
    </message>
    <message>
        <source>Checkerboard Test Grid</source>
        <translation>Schachbrettmuster</translation>
    </message>
    <message>
        <source>Label Taken Sensor</source>
        <translation>Entnahmesensor</translation>
    </message>
    <message>
        <source>By enabling Manual Override mode, you will be in full control with changing tag offset, antenna selection and RFID transmission power for reliable tag encoding.</source>
        <translation>Sie stellen dann Chipversatz, Antenne und RFID-Sendeleistung für zuverlässiges Kodieren ganz von Hand ein.</translation>
    </message>
    <message>
        <source>Resetting these values will undo any changes you have made and set RFID Settings back to Talvo default values.</source>
        <translation>Die RFID-Einstellungen werden auf die Standardwerte von Talvo zurückgesetzt. Ihre Änderungen gehen verloren.</translation>
    </message>
    <message>
        <source>By disabling, EPC and User data will no longer be verified after writing and before printing.

This action is not recommended.</source>
        <translation>EPC und Benutzerdaten werden dann nach dem Schreiben und vor dem Druck nicht mehr geprüft.

Das wird nicht empfohlen.</translation>
    </message>
    <message>
        <source>Open printhead and make sure ribbon and label roll are loaded. Move labels so sensor is under label and label edge is positioned on top of the print roller. Close printhead and tap &quot;Next&quot; to continue.</source>
        <translation>Öffnen Sie den Druckkopf und prüfen Sie, ob Farbband und Etikettenrolle eingelegt sind. Legen Sie die Etiketten so, dass der Sensor unter einem Etikett und die Etikettenkante auf der Druckwalze liegt. Schließen Sie den Druckkopf und tippen Sie auf „Weiter“.</translation>
    </message>
    <message>
        <source>Calibration is complete. Tap &quot;Done&quot; to return home.</source>
        <translation>Die Kalibrierung ist abgeschlossen. Tippen Sie auf „Fertig“, um zur Startseite zurückzukehren.</translation>
    </message>
    <message>
        <source>Done</source>
        <translation>Fertig</translation>
    </message>
    <message>
        <source>Next</source>
        <translation>Weiter</translation>
    </message>
    <message>
        <source>The calibration has failed. Check that labels are loaded and the printhead is closed, then start it again under Settings &gt; RFID.</source>
        <translation>Die Kalibrierung ist fehlgeschlagen. Prüfen Sie, ob Etiketten eingelegt sind und der Druckkopf geschlossen ist, und starten Sie sie unter Einstellungen &gt; RFID neu.</translation>
    </message>
</context>
<context>
    <name>SettingsButton</name>
    <message>
        <source>Settings</source>
        <translation>Einstellungen</translation>
    </message>
</context>
<context>
    <name>SettingsSettings</name>
    <message>
        <source>Network</source>
        <translation>Netzwerk</translation>
    </message>
    <message>
        <source>ips</source>
        <extracomment>&apos;ips&apos; is inches per second, &apos;mm/s&apos; is mm per second. Please give a corresponding translation in its abbreviated form</extracomment>
        <translation>in/s</translation>
    </message>
    <message>
        <source>mm/s</source>
        <translation>mm/s</translation>
    </message>
    <message>
        <source>About</source>
        <translation>Info</translation>
    </message>
    <message>
        <source>System Configuration</source>
        <translation>System</translation>
    </message>
    <message>
        <source>Print Adjustments</source>
        <translation>Druckeinstellungen</translation>
    </message>
    <message>
        <source>Print Queue</source>
        <translation>Warteschlange</translation>
    </message>
    <message>
        <source>Connection</source>
        <translation>Verbindung</translation>
    </message>
    <message>
        <source>Display</source>
        <translation>Anzeige</translation>
    </message>
    <message>
        <source>External Hardware</source>
        <translation>Externe Geräte</translation>
    </message>
    <message>
        <source>Diagnostics</source>
        <translation>Diagnose</translation>
    </message>
    <message>
        <source>Notifications</source>
        <translation>Hinweise</translation>
    </message>
    <message>
        <source>Printer Password</source>
        <translation>Druckerpasswort</translation>
    </message>
    <message>
        <source>Manage Files</source>
        <translation>Dateien verwalten</translation>
    </message>
    <message>
        <source>Language</source>
        <translation>Sprache</translation>
    </message>
    <message>
        <source>Virtual Keyboard</source>
        <translation>Bildschirmtastatur</translation>
    </message>
    <message>
        <source>Measurement Units</source>
        <translation>Maßeinheit</translation>
    </message>
    <message>
        <source>Date and Time</source>
        <translation>Datum und Uhrzeit</translation>
    </message>
    <message>
        <source>Power Save Mode</source>
        <translation>Energie sparen</translation>
    </message>
    <message>
        <source>Advance to Next Label</source>
        <translation>Nächstes Etikett</translation>
    </message>
    <message>
        <source>Apply Tension</source>
        <translation>Draht spannen</translation>
    </message>
    <message>
        <source>Storage Location</source>
        <translation>Speicherort</translation>
    </message>
    <message>
        <source>PLC Mode</source>
        <translation>SPS-Betrieb</translation>
    </message>
    <message>
        <source>Printer LED</source>
        <translation>Drucker-LED</translation>
    </message>
    <message>
        <source>Label Roll Type</source>
        <translation>Etikettenart</translation>
    </message>
    <message>
        <source>Label Sensor Position</source>
        <translation>Position des Etikettensensors</translation>
    </message>
    <message>
        <source>Print Energy</source>
        <translation>Druckenergie</translation>
    </message>
    <message>
        <source>Adjusts the print darkness.</source>
        <translation>Bestimmt, wie dunkel gedruckt wird.</translation>
    </message>
    <message>
        <source>Print Position</source>
        <translation>Druckposition</translation>
    </message>
    <message>
        <source>Adjusts registration.</source>
        <translation>Verschiebt den Druck auf dem Etikett.</translation>
    </message>
    <message>
        <source>Feed to Wire</source>
        <translation>Vorschub zum Draht</translation>
    </message>
    <message>
        <source>Adjusts the amount that the printer peels a label before applying to the wire. Increase the feed if label is not sticking to wire properly.</source>
        <translation>Bestimmt, wie weit das Etikett vor dem Anbringen gespendet wird. Mehr Vorschub hilft, wenn es schlecht am Draht haftet.</translation>
    </message>
    <message>
        <source>Wrap Count</source>
        <translation>Umwicklungen</translation>
    </message>
    <message>
        <source>Controls the number of times the printer spins around the wire when wrapping. Increase wrap count when you have a long label and a cable that is small in diameter.</source>
        <translation>Bestimmt, wie oft der Drucker um den Draht läuft. Lange Etiketten an dünnen Kabeln brauchen mehr Umwicklungen.</translation>
    </message>
    <message>
        <source>Cycles</source>
        <translation>Zyklen</translation>
    </message>
    <message>
        <source>The total number of print/apply cycles on the printer.</source>
        <translation>Wie oft der Drucker schon gedruckt und angebracht hat.</translation>
    </message>
    <message>
        <source>Cut Automatically</source>
        <translation>Automatisch schneiden</translation>
    </message>
    <message>
        <source>Specifies when to cut.</source>
        <translation>Bestimmt, wann geschnitten wird.</translation>
    </message>
    <message>
        <source>Print Speed</source>
        <translation>Druckgeschwindigkeit</translation>
    </message>
    <message>
        <source>Adjusts the print speed.</source>
        <translation>Bestimmt, wie schnell gedruckt wird.</translation>
    </message>
    <message>
        <source>QSL Scripts</source>
        <translation>QSL-Skripte</translation>
    </message>
    <message>
        <source>Settings for QSL scripts.</source>
        <translation>Einstellungen für QSL-Skripte.</translation>
    </message>
    <message>
        <source>Wire Diameter</source>
        <translation>Drahtdurchmesser</translation>
    </message>
    <message>
        <source>Specifies the measured diameter of the wire being used.</source>
        <translation>Gemessener Durchmesser des Drahts.</translation>
    </message>
    <message>
        <source>Peel</source>
        <translation>Spenden</translation>
    </message>
    <message>
        <source>Separates the label from the liner.</source>
        <translation>Löst das Etikett vom Träger.</translation>
    </message>
    <message>
        <source>Print on Demand</source>
        <translation>Einzeln drucken</translation>
    </message>
    <message>
        <source>Print labels one at a time.</source>
        <translation>Druckt ein Etikett nach dem anderen auf Abruf.</translation>
    </message>
    <message>
        <source>Force Print Preview</source>
        <translation>Immer Druckvorschau</translation>
    </message>
    <message>
        <source>Force print preview after filling template.</source>
        <translation>Zeigt ausgefüllte Vorlagen vor dem Drucken.</translation>
    </message>
    <message>
        <source>Enable Print Queue</source>
        <translation>Warteschlange verwenden</translation>
    </message>
    <message>
        <source>Allows multiple print jobs to be selected for printing.</source>
        <translation>Mehrere Druckaufträge lassen sich auswählen.</translation>
    </message>
    <message>
        <source>Remove Print Job from Queue when Closed</source>
        <translation>Aufträge beim Beenden aus der Warteschlange nehmen</translation>
    </message>
    <message>
        <source>Removes the current print job from the queue when it is closed. NOTE: This will not delete the print job from the printer.</source>
        <translation>Nimmt den Auftrag beim Beenden aus der Warteschlange. Das allein löscht ihn nicht vom Drucker.</translation>
    </message>
    <message>
        <source>Delete Print Job when Closed</source>
        <translation>Beendete Aufträge vom Drucker löschen</translation>
    </message>
    <message>
        <source>Delete the current print job from the printer when it is closed.</source>
        <translation>Löscht jeden Auftrag vom Drucker, sobald er beendet ist.</translation>
    </message>
    <message>
        <source>Prompt for Delete Confirmation</source>
        <translation>Vor dem Löschen fragen</translation>
    </message>
    <message>
        <source>Displays a confirmation dialog before deleting a job when closed, otherwise the job will be deleted without prompting.</source>
        <translation>Fragt nach, bevor ein beendeter Auftrag gelöscht wird.</translation>
    </message>
    <message>
        <source>Load Last Job</source>
        <translation>Letzten Auftrag laden</translation>
    </message>
    <message>
        <source>Loads the last print job on printer start up.</source>
        <translation>Lädt den letzten Auftrag beim Einschalten.</translation>
    </message>
    <message>
        <source>Resume Print Job at Last Label Number</source>
        <translation>Beim letzten Stand fortfahren</translation>
    </message>
    <message>
        <source>When opening a multiple-label print job, it will be resumed at the last label number that was displayed before either closing the job or shutting down printer.</source>
        <translation>Ein Auftrag mit mehreren Etiketten beginnt dort, wo er beim Beenden oder Ausschalten stand.</translation>
    </message>
    <message>
        <source>Auto Queue Job</source>
        <translation>Aufträge einreihen</translation>
    </message>
    <message>
        <source>Auto queues a print job when it is received by printer.</source>
        <translation>Stellt neue Aufträge von selbst in die Warteschlange.</translation>
    </message>
    <message>
        <source>Close Print Job when Completed</source>
        <translation>Fertige Aufträge beenden</translation>
    </message>
    <message>
        <source>Goes to next job once the label in the current job has been printed; otherwise, printing will continue from first label.</source>
        <translation>Geht nach dem letzten Etikett zum nächsten Auftrag, sonst wieder zum ersten Etikett.</translation>
    </message>
    <message>
        <source>Printer Name</source>
        <translation>Druckername</translation>
    </message>
    <message>
        <source>Bluetooth</source>
        <translation>Bluetooth</translation>
    </message>
    <message>
        <source>USB Mass Storage</source>
        <translation>USB-Massenspeicher</translation>
    </message>
    <message>
        <source>Wi-Fi Network</source>
        <translation>WLAN</translation>
    </message>
    <message>
        <source>Advanced Network Settings</source>
        <translation>Erweiterte Netzwerkeinstellungen</translation>
    </message>
    <message>
        <source>Print Orientation</source>
        <translation>Druckausrichtung</translation>
    </message>
    <message>
        <source>Mirror Print</source>
        <translation>Spiegelverkehrt drucken</translation>
    </message>
    <message>
        <source>Set Printer Password</source>
        <translation>Druckerpasswort festlegen</translation>
    </message>
    <message>
        <source>Change Printer Password</source>
        <translation>Druckerpasswort ändern</translation>
    </message>
    <message>
        <source>Not Set</source>
        <translation>Nicht festgelegt</translation>
    </message>
    <message>
        <source>Advanced Settings</source>
        <translation>Erweiterte Einstellungen</translation>
    </message>
    <message>
        <source>Wrong Labels</source>
        <translation>Falsche Etiketten</translation>
    </message>
    <message>
        <source>Toggle on to show label mismatch notification.</source>
        <translation>Meldet, wenn die Etiketten nicht zum Auftrag passen.</translation>
    </message>
    <message>
        <source>Low Battery Power</source>
        <translation>Akku schwach</translation>
    </message>
    <message>
        <source>Toggle on to show low battery power warning at 20% notification</source>
        <translation>Meldet, wenn der Akku nur noch 20 % hat.</translation>
    </message>
    <message>
        <source>Not Rotated</source>
        <translation>Nicht gedreht</translation>
    </message>
    <message>
        <source>Rotated</source>
        <translation>Gedreht</translation>
    </message>
    <message>
        <source>Personal Network</source>
        <translation>Privates Netzwerk</translation>
    </message>
    <message>
        <source>Enterprise Network</source>
        <translation>Firmennetzwerk</translation>
    </message>
    <message>
        <source>Dots</source>
        <translation>Punkte</translation>
    </message>
    <message>
        <source>Inches</source>
        <translation>Zoll</translation>
    </message>
    <message>
        <source>Millimeter</source>
        <translation>Millimeter</translation>
    </message>
</context>
<context>
    <name>SettingsWorkspaceArea</name>
    <message>
        <source>Enter Printer Password</source>
        <translation>Druckerpasswort eingeben</translation>
    </message>
    <message>
        <source>Set Printer Password</source>
        <translation>Druckerpasswort festlegen</translation>
    </message>
    <message>
        <source>Confirm New Printer Password</source>
        <translation>Neues Druckerpasswort bestätigen</translation>
    </message>
    <message>
        <source>Enter Printer Key</source>
        <translation>Druckerschlüssel eingeben</translation>
    </message>
    <message>
        <source>FORGOT PASSWORD?</source>
        <translation>Passwort vergessen?</translation>
    </message>
    <message>
        <source>Valid</source>
        <translation>Gültig</translation>
    </message>
    <message>
        <source>Invalid</source>
        <translation>Stimmt nicht</translation>
    </message>
    <message>
        <source>Between 8 and 12 characters</source>
        <translation>8 bis 12 Zeichen</translation>
    </message>
    <message>
        <source>At least one lower or upper case letter</source>
        <translation>Mindestens ein Buchstabe</translation>
    </message>
    <message>
        <source>At least one number</source>
        <translation>Mindestens eine Ziffer</translation>
    </message>
</context>
<context>
    <name>SysInfoPage</name>
    <message>
        <source>About</source>
        <translation>Info</translation>
    </message>
    <message>
        <source>Product</source>
        <translation>Produkt</translation>
    </message>
    <message>
        <source>Serial Number</source>
        <translation>Seriennummer</translation>
    </message>
    <message>
        <source>Firmware Version</source>
        <translation>Firmware-Version</translation>
    </message>
    <message>
        <source>Hostname</source>
        <translation>Hostname</translation>
    </message>
    <message>
        <source>Ethernet IP Address</source>
        <translation>Ethernet-IP-Adresse</translation>
    </message>
    <message>
        <source>Wi-Fi IP Address</source>
        <translation>WLAN-IP-Adresse</translation>
    </message>
    <message>
        <source>Bluetooth Address</source>
        <translation>Bluetooth-Adresse</translation>
    </message>
    <message>
        <source>Ethernet MAC Address</source>
        <translation>Ethernet-MAC-Adresse</translation>
    </message>
    <message>
        <source>Wi-Fi MAC Address</source>
        <translation>WLAN-MAC-Adresse</translation>
    </message>
</context>
<context>
    <name>SystemView</name>
    <message>
        <source>ON</source>
        <translation>Ein</translation>
    </message>
    <message>
        <source>OFF</source>
        <translation>Aus</translation>
    </message>
    <message>
        <source>Printer Serial Number</source>
        <translation>Seriennummer des Druckers</translation>
    </message>
    <message>
        <source>Printhead Serial Number Slot 1</source>
        <translation>Seriennummer des Druckkopfs, Platz 1</translation>
    </message>
    <message>
        <source>Printhead Serial Number Slot 2</source>
        <translation>Seriennummer des Druckkopfs, Platz 2</translation>
    </message>
    <message>
        <source>Printhead Serial Number</source>
        <translation>Seriennummer des Druckkopfs</translation>
    </message>
    <message>
        <source>Firmware Version</source>
        <translation>Firmware-Version</translation>
    </message>
    <message>
        <source>Warranty Start Date</source>
        <translation>Beginn der Garantie</translation>
    </message>
    <message>
        <source>Lifetime Cuts</source>
        <translation>Schnitte insgesamt</translation>
    </message>
    <message>
        <source>Lifetime Labels Printed</source>
        <translation>Gedruckte Etiketten insgesamt</translation>
    </message>
    <message>
        <source>Lifetime Feet Printed</source>
        <translation>Gedruckte Länge insgesamt in Fuß</translation>
    </message>
    <message>
        <source>Lifetime Print in Inches</source>
        <translation>Gedruckte Länge insgesamt in Zoll</translation>
    </message>
    <message>
        <source>Lifetime Print Jobs Count</source>
        <translation>Druckaufträge insgesamt</translation>
    </message>
    <message>
        <source>Lifetime RFID Tag Encoded</source>
        <translation>Beschriebene RFID-Chips insgesamt</translation>
    </message>
    <message>
        <source>Bluetooth Enabled</source>
        <translation>Bluetooth</translation>
    </message>
    <message>
        <source>Bluetooth MAC Address</source>
        <translation>MAC-Adresse (Bluetooth)</translation>
    </message>
    <message>
        <source>Ethernet Network</source>
        <translation>Ethernet</translation>
    </message>
    <message>
        <source>Ethernet DHCP Enabled</source>
        <translation>DHCP (Ethernet)</translation>
    </message>
    <message>
        <source>Ethernet IP Address</source>
        <translation>IP-Adresse (Ethernet)</translation>
    </message>
    <message>
        <source>Ethernet Subnet Mask</source>
        <translation>Subnetzmaske (Ethernet)</translation>
    </message>
    <message>
        <source>Ethernet Default Gateway</source>
        <translation>Standardgateway (Ethernet)</translation>
    </message>
    <message>
        <source>Ethernet MAC Address</source>
        <translation>MAC-Adresse (Ethernet)</translation>
    </message>
    <message>
        <source>Wi-Fi Network</source>
        <translation>WLAN</translation>
    </message>
    <message>
        <source>Wi-Fi DHCP Enabled</source>
        <translation>DHCP (WLAN)</translation>
    </message>
    <message>
        <source>Wi-Fi IP Address</source>
        <translation>IP-Adresse (WLAN)</translation>
    </message>
    <message>
        <source>Wi-Fi Subnet Mask</source>
        <translation>Subnetzmaske (WLAN)</translation>
    </message>
    <message>
        <source>Wi-Fi Default Gateway</source>
        <translation>Standardgateway (WLAN)</translation>
    </message>
    <message>
        <source>Wi-Fi MAC Address</source>
        <translation>MAC-Adresse (WLAN)</translation>
    </message>
    <message>
        <source>Wi-Fi SSID</source>
        <translation>SSID (WLAN)</translation>
    </message>
    <message>
        <source>Wi-Fi Security</source>
        <translation>Sicherheit (WLAN)</translation>
    </message>
</context>
<context>
    <name>TemplateFieldItem</name>
    <message>
        <source>Invalid Number of Copies</source>
        <translation>Ungültige Anzahl Kopien</translation>
    </message>
    <message>
        <source>Enter a number from 1 to 9999.</source>
        <translation>Eine Zahl von 1 bis 9999 eingeben.</translation>
    </message>
</context>
<context>
    <name>TemplateFieldsOrganizer</name>
    <message>
        <source>Number of copies: %1</source>
        <translation>Anzahl der Kopien: %1</translation>
    </message>
    <message>
        <source>Cannot print this label</source>
        <translation>Dieses Etikett kann nicht gedruckt werden</translation>
    </message>
    <message>
        <source>The printer may be full. Delete old jobs.</source>
        <translation>Vielleicht ist der Speicher voll. Alte Aufträge löschen.</translation>
    </message>
    <message>
        <source>A barcode cannot hold its text.</source>
        <translation>Ein Barcode kann seinen Text nicht aufnehmen.</translation>
    </message>
</context>
<context>
    <name>TemplatePage</name>
    <message>
        <source>Cannot open this template</source>
        <translation>Diese Vorlage kann nicht geöffnet werden</translation>
    </message>
    <message>
        <source>Its file is damaged or not a label design.</source>
        <translation>Ihre Datei ist beschädigt oder kein Etikettenentwurf.</translation>
    </message>
    <message>
        <source>Print</source>
        <translation>Drucken</translation>
    </message>
    <message>
        <source>Open this template again</source>
        <translation>Vorlage noch einmal öffnen</translation>
    </message>
    <message>
        <source>Its file is gone or has changed.</source>
        <translation>Die Datei fehlt oder hat sich geändert.</translation>
    </message>
</context>
<context>
    <name>TestPrintView</name>
    <message>
        <source>Print</source>
        <translation>Drucken</translation>
    </message>
</context>
<context>
    <name>TestStripMessage</name>
    <message>
        <source>End Of Job - Perf Cut</source>
        <translation>Auftragsende - Perforation</translation>
    </message>
    <message>
        <source>End Of Job - Full Cut</source>
        <translation>Auftragsende - Vollschnitt</translation>
    </message>
    <message>
        <source>Cut After Set - Perf Cut</source>
        <translation>Nach fester Reihenzahl - Perforation</translation>
    </message>
    <message>
        <source>Cut After Set - Full Cut</source>
        <translation>Nach fester Reihenzahl - Vollschnitt</translation>
    </message>
    <message>
        <source>Device List</source>
        <translation>Geräteliste</translation>
    </message>
    <message>
        <source>Product Name</source>
        <translation>Produktname</translation>
    </message>
    <message>
        <source>Firmware Version</source>
        <translation>Firmware-Version</translation>
    </message>
    <message>
        <source>Serial Number</source>
        <translation>Seriennummer</translation>
    </message>
    <message>
        <source>Name</source>
        <translation>Name</translation>
    </message>
    <message>
        <source>Description</source>
        <translation>Beschreibung</translation>
    </message>
    <message>
        <source>TPH</source>
        <translation>Druckkopf</translation>
    </message>
    <message>
        <source>Ethernet</source>
        <translation>Ethernet</translation>
    </message>
    <message>
        <source>Wi-FI</source>
        <translation>WLAN</translation>
    </message>
    <message>
        <source>Bluetooth</source>
        <translation>Bluetooth</translation>
    </message>
    <message>
        <source>Accessory</source>
        <translation>Zubehör</translation>
    </message>
    <message>
        <source>Support</source>
        <translation>Vorhanden</translation>
    </message>
    <message>
        <source>Not Support</source>
        <translation>Nicht vorhanden</translation>
    </message>
    <message>
        <source>Active</source>
        <translation>Aktiv</translation>
    </message>
    <message>
        <source>Not Active</source>
        <translation>Nicht aktiv</translation>
    </message>
    <message>
        <source>Unknown</source>
        <translation>Unbekannt</translation>
    </message>
    <message>
        <source>Tear Bar</source>
        <translation>Abreißkante</translation>
    </message>
    <message>
        <source>Full Cutter</source>
        <translation>Vollschnittmesser</translation>
    </message>
    <message>
        <source>Half Cutter</source>
        <translation>Teilschnittmesser</translation>
    </message>
    <message>
        <source>Perforation Cutter</source>
        <translation>Perforationsmesser</translation>
    </message>
    <message>
        <source>Peel without Label Taken Sensor</source>
        <translation>Spendeeinheit ohne Entnahmesensor</translation>
    </message>
    <message>
        <source>Peel with Label Taken Sensor</source>
        <translation>Spendeeinheit mit Entnahmesensor</translation>
    </message>
    <message>
        <source>Pixel Array</source>
        <translation>Druckpunkte</translation>
    </message>
    <message>
        <source>Printer Configuration</source>
        <translation>Druckerkonfiguration</translation>
    </message>
    <message>
        <source>Printing</source>
        <translation>Druck</translation>
    </message>
    <message>
        <source>Print Speed</source>
        <translation>Druckgeschwindigkeit</translation>
    </message>
    <message>
        <source>Print Position X</source>
        <translation>Druckposition X</translation>
    </message>
    <message>
        <source>Print Position Y</source>
        <translation>Druckposition Y</translation>
    </message>
    <message>
        <source>Backfeed Delay</source>
        <translation>Wartezeit vor Rückzug</translation>
    </message>
    <message>
        <source>Print On Demand</source>
        <translation>Einzeln drucken</translation>
    </message>
    <message>
        <source>Printhead Presssure</source>
        <translation>Druckkopfandruck</translation>
    </message>
    <message>
        <source>Printhead Auto Lift</source>
        <translation>Druckkopf automatisch anheben</translation>
    </message>
    <message>
        <source>TPH Temperature</source>
        <translation>Druckkopftemperatur</translation>
    </message>
    <message>
        <source>Energy Voltage</source>
        <translation>Druckkopfspannung</translation>
    </message>
    <message>
        <source>Labels</source>
        <translation>Etiketten</translation>
    </message>
    <message>
        <source>Label Roll Type</source>
        <translation>Etikettenart</translation>
    </message>
    <message>
        <source>Label Part Number</source>
        <translation>Etiketten-Artikelnummer</translation>
    </message>
    <message>
        <source>Ribbon</source>
        <translation>Farbband</translation>
    </message>
    <message>
        <source>Printing Method</source>
        <translation>Druckverfahren</translation>
    </message>
    <message>
        <source>Remaining</source>
        <translation>Verbleibend</translation>
    </message>
    <message>
        <source>Ribbon Type</source>
        <translation>Farbbandtyp</translation>
    </message>
    <message>
        <source>Printer Mode</source>
        <translation>Betriebsart</translation>
    </message>
    <message>
        <source>Accessory Mode</source>
        <translation>Zubehörmodus</translation>
    </message>
    <message>
        <source>Sub Mode</source>
        <translation>Ausführung</translation>
    </message>
    <message>
        <source>Offset</source>
        <translation>Versatz</translation>
    </message>
    <message>
        <source>Cut Position</source>
        <translation>Schnittposition</translation>
    </message>
    <message>
        <source>Interfaces</source>
        <translation>Schnittstellen</translation>
    </message>
    <message>
        <source>Host Name</source>
        <translation>Hostname</translation>
    </message>
    <message>
        <source>DHCP</source>
        <translation>DHCP</translation>
    </message>
    <message>
        <source>IP Address</source>
        <translation>IP-Adresse</translation>
    </message>
    <message>
        <source>Subnet Mask</source>
        <translation>Subnetzmaske</translation>
    </message>
    <message>
        <source>Gateway</source>
        <translation>Gateway</translation>
    </message>
    <message>
        <source>Mac Address</source>
        <translation>MAC-Adresse</translation>
    </message>
    <message>
        <source>Network Services</source>
        <translation>Netzwerkdienste</translation>
    </message>
    <message>
        <source>Raw Port</source>
        <translation>Raw-Port</translation>
    </message>
    <message>
        <source>Notifications</source>
        <translation>Hinweise</translation>
    </message>
    <message>
        <source>Wrong Label</source>
        <translation>Falsche Etiketten</translation>
    </message>
    <message>
        <source>Manual Adjustment</source>
        <translation>Hinweise zur Einstellung</translation>
    </message>
    <message>
        <source>Print Roller Mismatch</source>
        <translation>Falsche Druckwalze</translation>
    </message>
    <message>
        <source>Ribbon Width Mismatch</source>
        <translation>Falsche Farbbandbreite</translation>
    </message>
    <message>
        <source>Region</source>
        <translation>Region</translation>
    </message>
    <message>
        <source>Language</source>
        <translation>Sprache</translation>
    </message>
    <message>
        <source>Keyboard</source>
        <translation>Tastatur</translation>
    </message>
    <message>
        <source>Measurement Unit</source>
        <translation>Maßeinheit</translation>
    </message>
    <message>
        <source>inches</source>
        <translation>Zoll</translation>
    </message>
    <message>
        <source>millimeters</source>
        <translation>Millimeter</translation>
    </message>
    <message>
        <source>Date / Time Format</source>
        <translation>Datums- und Zeitformat</translation>
    </message>
    <message>
        <source>Time</source>
        <translation>Uhrzeit</translation>
    </message>
    <message>
        <source>Date</source>
        <translation>Datum</translation>
    </message>
    <message>
        <source>Time Zone</source>
        <translation>Zeitzone</translation>
    </message>
    <message>
        <source>Display</source>
        <translation>Anzeige</translation>
    </message>
    <message>
        <source>Brightness</source>
        <translation>Helligkeit</translation>
    </message>
    <message>
        <source>Powersave Mode</source>
        <translation>Energie sparen</translation>
    </message>
    <message>
        <source>ZPL</source>
        <translation>ZPL</translation>
    </message>
    <message>
        <source>Manual Label Width</source>
        <translation>Etikettenbreite</translation>
    </message>
    <message>
        <source>Manual Label Length</source>
        <translation>Etikettenhöhe</translation>
    </message>
    <message>
        <source>DPI</source>
        <translation>DPI</translation>
    </message>
    <message>
        <source>Storage</source>
        <translation>Speicher</translation>
    </message>
    <message>
        <source>Default Storage</source>
        <translation>Standardspeicher</translation>
    </message>
    <message>
        <source>Security</source>
        <translation>Sicherheit</translation>
    </message>
    <message>
        <source>PIN Protection</source>
        <translation>PIN-Schutz</translation>
    </message>
    <message>
        <source>Extras</source>
        <translation>Extras</translation>
    </message>
    <message>
        <source>PH Clean Interval</source>
        <translation>Druckkopf-Reinigungsintervall</translation>
    </message>
    <message>
        <source>Cutter Maintenance</source>
        <translation>Messerwartung</translation>
    </message>
    <message>
        <source>Print Info</source>
        <translation>Druckinformationen</translation>
    </message>
    <message>
        <source>Lifetime Printed</source>
        <translation>Insgesamt gedruckt</translation>
    </message>
    <message>
        <source>Lifetime Labels</source>
        <translation>Etiketten insgesamt</translation>
    </message>
    <message>
        <source>Lifetime Print Jobs</source>
        <translation>Druckaufträge insgesamt</translation>
    </message>
    <message>
        <source>Lifetime Cuts</source>
        <translation>Schnitte insgesamt</translation>
    </message>
    <message>
        <source>On</source>
        <translation>Ein</translation>
    </message>
    <message>
        <source>Off</source>
        <translation>Aus</translation>
    </message>
    <message>
        <source>Low</source>
        <translation>Niedrig</translation>
    </message>
    <message>
        <source>Medium</source>
        <translation>Mittel</translation>
    </message>
    <message>
        <source>High</source>
        <translation>Hoch</translation>
    </message>
    <message>
        <source>Edge Notched</source>
        <translation>Randkerbe</translation>
    </message>
    <message>
        <source>Center Notched</source>
        <translation>Mittelkerbe</translation>
    </message>
    <message>
        <source>Gap Sensed</source>
        <translation>Lücke</translation>
    </message>
    <message>
        <source>Offset Notched</source>
        <translation>Versetzte Kerbe</translation>
    </message>
    <message>
        <source>Notched</source>
        <translation>Kerbe</translation>
    </message>
    <message>
        <source>Continuous</source>
        <translation>Endlos</translation>
    </message>
    <message>
        <source>Striped</source>
        <translation>Schwarzmarke</translation>
    </message>
    <message>
        <source>Direct Thermal</source>
        <translation>Thermodirekt</translation>
    </message>
    <message>
        <source>Thermal Transfer</source>
        <translation>Thermotransfer</translation>
    </message>
    <message>
        <source>Cutter</source>
        <translation>Schneiden</translation>
    </message>
    <message>
        <source>Peel</source>
        <translation>Spenden</translation>
    </message>
    <message>
        <source>w/o label taken sensor</source>
        <translation>ohne Entnahmesensor</translation>
    </message>
    <message>
        <source>with label taken sensor</source>
        <translation>mit Entnahmesensor</translation>
    </message>
    <message>
        <source>Not Applicable</source>
        <translation>Nicht zutreffend</translation>
    </message>
    <message>
        <source>End Of Label</source>
        <translation>Nach jedem Etikett</translation>
    </message>
    <message>
        <source>End Of Job</source>
        <translation>Am Ende des Auftrags</translation>
    </message>
    <message>
        <source>Never</source>
        <translation>Nie</translation>
    </message>
    <message>
        <source>Use Source Option</source>
        <translation>Wie im Druckauftrag</translation>
    </message>
    <message>
        <source>Cut After Set</source>
        <translation>Nach fester Reihenzahl</translation>
    </message>
    <message>
        <source>Combine Perf + Full Cut</source>
        <translation>Perforation + Vollschnitt</translation>
    </message>
    <message>
        <source>Full Cut</source>
        <translation>Vollschnitt</translation>
    </message>
    <message>
        <source>Perf Cut</source>
        <translation>Perforation</translation>
    </message>
    <message>
        <source>External</source>
        <translation>Extern</translation>
    </message>
    <message>
        <source>Internal</source>
        <translation>Intern</translation>
    </message>
</context>
<context>
    <name>UsbPage</name>
    <message>
        <source>USB Mass Storage</source>
        <translation>USB-Massenspeicher</translation>
    </message>
</context>
<context>
    <name>WiFiMenu</name>
    <message>
        <source>Enter Password</source>
        <translation>Passwort eingeben</translation>
    </message>
    <message>
        <source>Other...</source>
        <translation>Andere …</translation>
    </message>
    <message>
        <source>Please wait</source>
        <translation>Bitte warten</translation>
    </message>
    <message>
        <source>Searching for networks</source>
        <translation>Suche nach Netzwerken</translation>
    </message>
    <message>
        <source>Wi-Fi Network</source>
        <translation>WLAN</translation>
    </message>
</context>
<context>
    <name>WireDiameterSettingsSlider</name>
    <message>
        <source>Wire Diameter</source>
        <translation>Drahtdurchmesser</translation>
    </message>
</context>
<context>
    <name>WirelessNetwork</name>
    <message>
        <source>None</source>
        <translation>Keine</translation>
    </message>
    <message>
        <source>Enter Network Name (SSID)</source>
        <translation>Netzwerknamen (SSID) eingeben</translation>
    </message>
    <message>
        <source>Enter Username</source>
        <translation>Benutzernamen eingeben</translation>
    </message>
    <message>
        <source>Enter Password</source>
        <translation>Passwort eingeben</translation>
    </message>
    <message>
        <source>No certificates found. Put them into the folder &quot;certificates&quot; on a USB drive.</source>
        <translation>Keine Zertifikate gefunden. Sie müssen auf dem USB-Stick im Ordner „certificates“ liegen.</translation>
    </message>
</context>
<context>
    <name>ZPLOffsetMoreMenuUnitsButton</name>
    <message>
        <source>ZPL Measurement Units</source>
        <translation>ZPL-Maßeinheit</translation>
    </message>
</context>
<context>
    <name>ZPLOffsetUnitsSelectionArea</name>
    <message>
        <source>ZPL Measurement Units</source>
        <translation>ZPL-Maßeinheit</translation>
    </message>
</context>
<context>
    <name>ZPLSettings</name>
    <message>
        <source>ZPL</source>
        <translation>ZPL</translation>
    </message>
    <message>
        <source>DPI</source>
        <translation>DPI</translation>
    </message>
    <message>
        <source>The DPI your ZPL documents are set to. This will not affect the printhead DPI.</source>
        <translation>Auflösung Ihrer ZPL-Dokumente. Die des Druckkopfs bleibt gleich.</translation>
    </message>
    <message>
        <source>ZPL Offset</source>
        <translation>ZPL-Versatz</translation>
    </message>
    <message>
        <source>Adjust ZPL Script Offsets</source>
        <translation>Verschiebt den Druck von ZPL-Skripten.</translation>
    </message>
    <message>
        <source>Control Prefix</source>
        <translation>Steuerpräfix</translation>
    </message>
    <message>
        <source>Format Prefix</source>
        <translation>Formatpräfix</translation>
    </message>
    <message>
        <source>Delimiter Char</source>
        <translation>Trennzeichen</translation>
    </message>
    <message>
        <source>Control Prefix (Enter any special character)</source>
        <translation>Steuerpräfix (ein Sonderzeichen)</translation>
    </message>
    <message>
        <source>Format Prefix (Enter any special character)</source>
        <translation>Formatpräfix (ein Sonderzeichen)</translation>
    </message>
    <message>
        <source>Delimiter Char (Enter any special character)</source>
        <translation>Trennzeichen (ein Sonderzeichen)</translation>
    </message>
</context>
<context>
    <name>ZPLSettingsMenu</name>
    <message>
        <source>At most %1</source>
        <translation>Höchstens %1</translation>
    </message>
    <message>
        <source>One special character</source>
        <translation>Ein Sonderzeichen</translation>
    </message>
</context>
<context>
    <name>style</name>
    <message>
        <source>Enter</source>
        <translation>Enter</translation>
    </message>
</context>
</TS>
