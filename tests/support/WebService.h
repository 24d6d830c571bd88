/*
 * Listens on a free port of the local host and gathers each socket's bytes until the blank line
 * after the headers, then keeps the request and sends the current status and body.
 */
#pragma once

#include <QTcpServer>
#include <QTcpSocket>

/// Answers each request alike, and keeps them.
class WebService : public QTcpServer {
public:
    WebService() {
        listen(QHostAddress::LocalHost);
        connect(this, &QTcpServer::newConnection, this, [this] {
            auto *socket = nextPendingConnection();
            connect(socket, &QTcpSocket::readyRead, this, [this, socket] {
                QByteArray &request = pending[socket];
                request += socket->readAll();
                if (!request.contains("\r\n\r\n"))
                    return;
                // The exchange empties the buffer, so the next request on this socket starts
                // afresh.
                requests += std::exchange(request, {});
                socket->write("HTTP/1.1 " + status + "\r\nContent-Length: " +
                              QByteArray::number(body.size()) + "\r\n\r\n" + body);
            });
        });
    }

    QByteArray status = "200 OK", body;
    QByteArrayList requests;

private:
    QHash<QTcpSocket *, QByteArray> pending;
};
