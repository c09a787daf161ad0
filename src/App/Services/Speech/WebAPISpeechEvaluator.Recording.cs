using System.Runtime.InteropServices;
using System.Text;

namespace Kestova.App;

// The last recording: in memory to be played, and as a file that the next one overwrites.
partial class WebAPISpeechEvaluator
{
    static string RecordingFile => DataManager.FileOf("speech_record.wav");

    public bool HasRecording() => _pcmBuffer.Count > 0;

    public void PlayLastRecording(Speaker audioSource)
    {
        if (!HasRecording())
        {
            Log.Warning("[WebAPI] 没有可播放的录音");
            return;
        }
        var samples = MemoryMarshal.Cast<byte, short>(CollectionsMarshal.AsSpan(_pcmBuffer)).ToArray().Select(s => s / 32768f);
        audioSource.Clip = Clip.FromSamples("recording", [.. samples], Microphone.Rate);
        audioSource.Play();
    }

    /// <summary>Leaves nothing of what a child has said.</summary>
    public void ForgetRecording()
    {
        _pcmBuffer.Clear();
        _pcmBuffer.TrimExcess();
        FileManager.Delete(RecordingFile);
    }

    void SaveRecording()
    {
        _lastRecordingPath = RecordingFile;
        try
        {
            AtomicFile.Write(_lastRecordingPath, CreateWavFile([.. _pcmBuffer], Microphone.Rate, 1, 16));
            Log.Info($"[WebAPI] 录音已保存: {_lastRecordingPath}");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // It can still be played from memory.
            Log.Warning($"{_lastRecordingPath} can't be written: {e.Message}");
        }
    }

    public static byte[] FloatToPCM16(float[] samples) =>
        MemoryMarshal.AsBytes<short>(samples.Select(s => (short)(Math.Clamp(s, -1, 1) * short.MaxValue)).ToArray()).ToArray();

    public static byte[] CreateWavFile(byte[] pcmData, int sampleRate, int channels, int bitsPerSample)
    {
        var file = new byte[44 + pcmData.Length];
        using var writer = new BinaryWriter(new MemoryStream(file), Encoding.ASCII);
        var block = channels * bitsPerSample / 8;
        writer.Write("RIFF"u8);
        writer.Write(pcmData.Length + 36);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)channels);
        writer.Write(sampleRate);
        writer.Write(sampleRate * block);
        writer.Write((short)block);
        writer.Write((short)bitsPerSample);
        writer.Write("data"u8);
        writer.Write(pcmData.Length);
        writer.Write(pcmData);
        return file;
    }

    public static string EscapeJsonString(string? s) =>
        s?.Replace("\\", "\\\\").Replace("\"", "\\\"").Replace("\n", "\\n").Replace("\r", "\\r").Replace("\t", "\\t") ?? "";
}
