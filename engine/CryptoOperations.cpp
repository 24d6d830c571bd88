/*
 * Encrypts texts with AES-256-GCM under a key that is made at first use and kept in a file below
 * the root, and installs files that only their owner may read and write. The encrypted form is the
 * Base64 of nonce, ciphertext and tag in this order, which Decrypt takes apart by the same
 * lengths. Both directions give an empty string on failure, so callers cannot tell it from an
 * empty text.
 */
#include "engine/CryptoOperations.h"

#include "common/ReplaceFile.h"
#include "common/RootPath.h"
#include "engine/FileOperation.h"

#include <QFile>

#include <openssl/evp.h>
#include <openssl/rand.h>

#include <unistd.h>

#include <memory>

// These lengths are part of the stored form: with others, existing texts could no longer be
// decrypted.
static constexpr int KeyLength = 32;
// The length that OpenSSL expects for GCM unless told otherwise, hence no call sets it.
static constexpr int NonceLength = 12;
static constexpr int TagLength = 16;

static const unsigned char *Bytes(const QByteArray &bytes, qsizetype offset = 0) {
    return reinterpret_cast<const unsigned char *>(bytes.data()) + offset;
}

static unsigned char *Bytes(QByteArray &bytes, qsizetype offset = 0) {
    return reinterpret_cast<unsigned char *>(bytes.data()) + offset;
}

static QByteArray ReadKey(const std::string &path) {
    QFile file(QString::fromStdString(path));
    return file.open(QIODevice::ReadOnly) ? file.read(KeyLength) : QByteArray();
}

/// Several processes may make the key at once: the first wins, and none sees half of it.
static void MakeKey(const std::string &path) {
    QByteArray key(KeyLength, 0);
    // The draft lies beside the key because a hard link cannot cross file systems. mkstemp lets
    // only the owner read it, which holds for the linked key too.
    std::string draft = path + "-XXXXXX";
    if (RAND_bytes(Bytes(key), KeyLength) != 1 ||
        !FileOperation::MakeDirectory(FileOperation::GetDirectory(path)))
        return;
    const int file = mkstemp(draft.data());
    if (file < 0)
        return;
    // Else a power cut could take the key from what it has already encrypted.
    const bool written = write(file, key.data(), KeyLength) == KeyLength && fsync(file) == 0;
    close(file);
    // Unlike a rename, a link fails when the name exists, so a key already in use is not replaced.
    // That error needs no handling, as Key reads whichever file won.
    std::error_code taken;
    if (written)
        std::filesystem::create_hard_link(draft, path, taken);
    // Removes only the name of the draft; a linked key keeps the data.
    unlink(draft.c_str());
}

/// Empty without a key.
static QByteArray Key() {
    static const std::string path = RootPath(std::string("/Store/Config/cipher.key"));
    QByteArray key = ReadKey(path);
    // Only a missing, unreadable or empty file leads to a new key. One of a few bytes is left as
    // it is, and the length check below refuses it.
    if (key.isEmpty()) {
        MakeKey(path);
        key = ReadKey(path);
    }
    return key.size() == KeyLength ? key : QByteArray();
}

using Context = std::unique_ptr<EVP_CIPHER_CTX, decltype(&EVP_CIPHER_CTX_free)>;
static Context NewContext() { return {EVP_CIPHER_CTX_new(), EVP_CIPHER_CTX_free}; }

std::string CryptoOperations::Encrypt(const std::string &text) const {
    const QByteArray key = Key();
    if (text.empty() || key.isEmpty())
        return {};

    const int length = static_cast<int>(text.size());
    // A text of 5 bytes takes 12 + 5 + 16 = 33 bytes, which become 44 characters of Base64.
    QByteArray result(NonceLength + length + TagLength, 0);
    const Context context = NewContext();
    int count = 0;
    // GCM must not use a nonce twice with one key, so each text gets a random one, written to the
    // front of the result and read from there. The tag can be fetched only after the final step.
    if (RAND_bytes(Bytes(result), NonceLength) != 1 ||
        !EVP_EncryptInit_ex(context.get(), EVP_aes_256_gcm(), nullptr, Bytes(key), Bytes(result)) ||
        !EVP_EncryptUpdate(context.get(), Bytes(result, NonceLength), &count,
                           reinterpret_cast<const unsigned char *>(text.data()), length) ||
        !EVP_EncryptFinal_ex(context.get(), Bytes(result, NonceLength + length), &count) ||
        !EVP_CIPHER_CTX_ctrl(context.get(), EVP_CTRL_GCM_GET_TAG, TagLength,
                             Bytes(result, NonceLength + length)))
        return {};
    return result.toBase64().toStdString();
}

std::string CryptoOperations::Decrypt(const std::string &text) const {
    QByteArray data = QByteArray::fromBase64(QByteArray::fromStdString(text));
    // Nonce and tag take 28 bytes, so data of up to 28 bytes holds no text and is refused before a
    // key is read or made.
    const int length = static_cast<int>(data.size()) - NonceLength - TagLength;
    const QByteArray key = length > 0 ? Key() : QByteArray();
    if (key.isEmpty())
        return {};

    std::string result(length, 0);
    const Context context = NewContext();
    int count = 0;
    // The final step compares the tag, so it has to be set before. Until then the decrypted bytes
    // are unproven, and they are dropped if it fails.
    if (!EVP_DecryptInit_ex(context.get(), EVP_aes_256_gcm(), nullptr, Bytes(key), Bytes(data)) ||
        !EVP_DecryptUpdate(context.get(), reinterpret_cast<unsigned char *>(result.data()), &count,
                           Bytes(data, NonceLength), length) ||
        !EVP_CIPHER_CTX_ctrl(context.get(), EVP_CTRL_GCM_SET_TAG, TagLength,
                             Bytes(data, NonceLength + length)) ||
        EVP_DecryptFinal_ex(context.get(), nullptr, &count) <= 0)
        return {};
    return result;
}

bool CryptoOperations::InstallFile(const std::string &source,
                                   const std::string &destination) const {
    const auto write = [&](QFileDevice &file) {
        // The permissions come before the content, so that others cannot read it while it is being
        // copied.
        return file.setPermissions(QFile::ReadOwner | QFile::WriteOwner) && WriteCopy(file, source);
    };
    return ReplaceFile(destination, write) && SyncFile(destination);
}
