using System.Buffers.Binary;
using NLayer;
using NVorbis;

namespace Kestova.Engine;

/// <summary>Reads WAV, Ogg and MP3, and writes WAV.</summary>
static class SoundFile
{
    /// <summary>Null when the bytes are no sound that we can read.</summary>
    public static Wave? Read(byte[] bytes) => Open(bytes, (rate, channels, seconds, read) =>
    {
        // A list that grows leaves several times as much behind, and to clear that away keeps a child waiting. Damaged files promise hours.
        var samples = new float[(int)Math.Clamp(seconds * rate * channels, 1, 1 << 24)];
        var buffer = new float[channels * 4096];
        var length = 0;
        for (int count; (count = read(buffer)) > 0; length += count)
        {
            if (length + count > samples.Length) Array.Resize(ref samples, Math.Max(length + count, samples.Length * 2));
            buffer.AsSpan(0, count).CopyTo(samples.AsSpan(length));
        }
        Array.Resize(ref samples, length);
        return length == 0 ? null : Wave.From(Stereo(samples, channels), Math.Min(channels, 2), rate);
    });

    /// <summary>Seconds, found without decoding the whole. Null when the bytes can't be read.</summary>
    public static float? Measure(byte[] bytes) => Open(bytes, (_, _, seconds, _) => (float?)seconds);

    delegate T Use<out T>(int rate, int channels, double seconds, Func<float[], int> read);

    static T? Open<T>(byte[] bytes, Use<T?> use)
    {
        try
        {
            if (bytes.AsSpan().StartsWith("RIFF"u8))
                return OpenWav(bytes, use);
            if (bytes.AsSpan().StartsWith("OggS"u8))
            {
                using var ogg = new VorbisReader(new MemoryStream(bytes));
                return use(ogg.SampleRate, ogg.Channels, ogg.TotalTime.TotalSeconds, buffer => ogg.ReadSamples(buffer, 0, buffer.Length));
            }
            if (bytes.AsSpan().StartsWith("ID3"u8) || bytes is [0xFF, >= 0xE0, ..])
            {
                using var mp3 = new MpegFile(new MemoryStream(bytes));
                return use(mp3.SampleRate, mp3.Channels, mp3.Duration.TotalSeconds, buffer => mp3.ReadSamples(buffer, 0, buffer.Length));
            }
        }
        catch (Exception)
        {
            // The decoders answer damage with exceptions of every kind.
        }
        return default;
    }

    static T? OpenWav<T>(byte[] bytes, Use<T?> use)
    {
        int format = 0, channels = 0, rate = 0, size = 0;
        for (var at = 12; at + 8 <= bytes.Length;)
        {
            var name = bytes.AsSpan(at, 4);
            // Recorders that were cut off leave a length of 0 or -1, so data may also run to the end of the file.
            var length = BinaryPrimitives.ReadUInt32LittleEndian(bytes.AsSpan(at + 4));
            var body = bytes.AsMemory(at + 8, (int)Math.Min(length, bytes.Length - at - 8));
            if (name.SequenceEqual("fmt "u8))
            {
                var head = body.Span;
                format = BinaryPrimitives.ReadUInt16LittleEndian(head);
                channels = BinaryPrimitives.ReadUInt16LittleEndian(head[2..]);
                rate = BinaryPrimitives.ReadInt32LittleEndian(head[4..]);
                size = (BinaryPrimitives.ReadUInt16LittleEndian(head[14..]) + 7) / 8;
                if (format == 0xFFFE)
                    format = BinaryPrimitives.ReadUInt16LittleEndian(head[24..]);
            }
            else if (name.SequenceEqual("data"u8))
            {
                if (length == 0)
                    body = bytes.AsMemory(at + 8);
                if (channels is 0 or > 8 || rate is < 4000 or > 400_000 || Reader(format, size) is not { } sample)
                    return default;
                var frames = body.Length / size / channels;
                var done = 0;
                return use(rate, channels, (double)frames / rate, buffer =>
                {
                    var count = Math.Min(buffer.Length, frames * channels - done);
                    for (var i = 0; i < count; i++)
                        buffer[i] = sample(body.Span[((done + i) * size)..]);
                    done += count;
                    return count;
                });
            }
            at = (int)Math.Min(int.MaxValue - 8, at + 8L + length + length % 2);
        }
        return default;
    }

    delegate float ReadSample(ReadOnlySpan<byte> bytes);

    static ReadSample? Reader(int format, int size) => (format, size) switch
    {
        (1, 1) => bytes => (bytes[0] - 128) / 128f,
        (1, 2) => bytes => BinaryPrimitives.ReadInt16LittleEndian(bytes) / 32768f,
        (1, 3) => bytes => (bytes[0] << 8 | bytes[1] << 16 | bytes[2] << 24) / 2147483648f,
        (1, 4) => bytes => BinaryPrimitives.ReadInt32LittleEndian(bytes) / 2147483648f,
        (3, 4) => bytes => Finite(BinaryPrimitives.ReadSingleLittleEndian(bytes)),
        (3, 8) => bytes => Finite((float)BinaryPrimitives.ReadDoubleLittleEndian(bytes)),
        _ => null,
    };

    /// <summary>One sample that is no number would silence everything it is mixed with.</summary>
    static float Finite(float sample) => float.IsFinite(sample) ? sample : 0;

    /// <summary>Of more than two channels the first two are kept: front left and right.</summary>
    static float[] Stereo(float[] samples, int channels) =>
        channels <= 2 ? samples : [.. samples.Where((_, i) => i % channels < 2)];

    /// <summary>16 bits, one channel.</summary>
    public static byte[] WriteWav(ReadOnlySpan<float> samples, int rate)
    {
        var file = new byte[44 + samples.Length * 2];
        var stream = new BinaryWriter(new MemoryStream(file));
        stream.Write("RIFF"u8);
        stream.Write(file.Length - 8);
        stream.Write("WAVEfmt "u8);
        stream.Write(16);
        stream.Write((short)1);
        stream.Write((short)1);
        stream.Write(rate);
        stream.Write(rate * 2);
        stream.Write((short)2);
        stream.Write((short)16);
        stream.Write("data"u8);
        stream.Write(samples.Length * 2);
        foreach (var sample in samples)
            stream.Write((short)Math.Clamp(MathF.Round(sample * 32768), short.MinValue, short.MaxValue));
        return file;
    }
}
