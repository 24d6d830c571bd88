/*
 * Packs bytes into an LZ4 block as Base64 text and back. The text does not say how long its
 * content is, so Unpack sizes its buffer from the caller's limit and the size of the block.
 */
#include "engine/Lz4Text.h"

#include <QByteArray>

#include <lz4.h>

#include <algorithm>
#include <memory>

/// No LZ4 block grows by more.
static constexpr std::size_t LargestRatio = 255;

std::string Lz4Text::Pack(const std::vector<unsigned char> &bytes) {
    if (bytes.empty() || bytes.size() > LZ4_MAX_INPUT_SIZE)
        return {};
    const int size = static_cast<int>(bytes.size());
    QByteArray block(LZ4_compressBound(size), Qt::Uninitialized);
    block.truncate(LZ4_compress_default(reinterpret_cast<const char *>(bytes.data()), block.data(),
                                        size, static_cast<int>(block.size())));
    return block.toBase64().toStdString();
}

std::vector<unsigned char> Lz4Text::Unpack(std::string_view text, std::size_t limit) {
    const QByteArray block =
        QByteArray::fromBase64Encoding(
            QByteArray::fromRawData(text.data(), static_cast<qsizetype>(text.size())),
            QByteArray::AbortOnBase64DecodingErrors)
            .decoded;
    if (block.isEmpty())
        return {};
    // A block of 10 bytes yields at most 2550, so a large limit does not reserve memory that the
    // block cannot fill.
    const auto capacity = std::min<std::size_t>(limit, block.size() * LargestRatio);
    const auto bytes = std::make_unique_for_overwrite<unsigned char[]>(capacity);
    const int count = LZ4_decompress_safe_partial(
        block.data(), reinterpret_cast<char *>(bytes.get()), static_cast<int>(block.size()),
        static_cast<int>(capacity), static_cast<int>(capacity));
    // A broken block gives a negative count, which becomes an empty result.
    return {bytes.get(), bytes.get() + std::max(count, 0)};
}
