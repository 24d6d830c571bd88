/*
 * Checks FileStream on a real file and on names that cannot be opened as one. The modes decide
 * whether old content stays, reads and writes return a byte count or -2, and lines are handed out
 * without their ends.
 */
#include "engine/FileStream.h"
#include "support/TestMain.h"

#include <sys/stat.h>

class FileStreamTest : public QObject {
    Q_OBJECT

    const std::string path = qgetenv("ZEKO_ROOT").toStdString() + "/file";

    std::string Contents() const {
        FileStream stream(path, FileStream::READ);
        std::string text(stream.GetFileSize(), 0);
        stream.Read(reinterpret_cast<unsigned char *>(text.data()), text.size());
        return text;
    }

private slots:
    void ModesDecideWhatStays() {
        using Row = std::pair<int, std::string>;
        // The rows share one file and run in order: APPEND makes abcabc of the first row's abc,
        // and plain WRITE then starts afresh.
        for (const auto &[modes, contents] :
             {Row{FileStream::WRITE, "abc"}, Row{FileStream::WRITE | FileStream::APPEND, "abcabc"},
              Row{FileStream::WRITE, "abc"}, Row{FileStream::WRITE | FileStream::TRUNCATE, "abc"},
              Row{FileStream::READ, "abc"}}) {
            FileStream stream(path, modes);
            const auto *text = reinterpret_cast<const unsigned char *>("abc");
            QCOMPARE(stream.Write(text, 3), modes & FileStream::WRITE ? 3 : -2);
            // Read through a second stream while the first is open, so written bytes must not wait
            // in a buffer.
            QCOMPARE(Contents(), contents);
        }
    }

    void LinesComeWithoutTheirEnds() {
        const QByteArray text = "one\r\n\nlast";
        FileStream(path, FileStream::WRITE)
            .Write(reinterpret_cast<const unsigned char *>(text.data()), text.size());
        FileStream stream(path, FileStream::READ);
        std::vector<std::string> lines;
        for (std::string line; stream.ReadLine(line);)
            lines.push_back(line);
        QCOMPARE(lines, (std::vector<std::string>{"one", "", "last"}));
        unsigned char byte = 0;
        QCOMPARE(stream.Read(&byte, 1), 0);
        // A seek still works after the end was reached. Byte 5 of the text is the line feed of the
        // blank line.
        QVERIFY(stream.Seek(5) && stream.Read(&byte, 1) == 1);
        QCOMPARE(byte, '\n');
    }

    void NothingIsReadFromWhatDidNotOpen() {
        const std::string pipe = path + ".pipe";
        QCOMPARE(mkfifo(pipe.c_str(), 0600), 0);
        // Nobody writes to the pipe, so an open that waited for a writer would hang the test.
        for (const std::string &name : {path + "/missing", std::string("/"), std::string(), pipe}) {
            FileStream stream(name, FileStream::READ);
            unsigned char byte = 0;
            std::string line;
            QVERIFY(!stream.Good() && !stream.Seek(0) && !stream.ReadLine(line));
            QCOMPARE(stream.Read(&byte, 1), -2);
            QCOMPARE(stream.GetFileSize(), 0);
        }
    }
};

ZEKO_TEST_MAIN(QCoreApplication, FileStreamTest)
#include "FileStreamTest.moc"
