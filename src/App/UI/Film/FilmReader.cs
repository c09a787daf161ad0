/*
 * Reads film files by running ffprobe and ffmpeg as child processes. Open comes first: it measures
 * the film, decodes all its sound into memory and returns a FilmInfo. A FilmReader built with that
 * decodes the pictures from one moment onward: a background task fills a short queue, and the
 * player takes frames from it until IsOver. The starting moment is fixed for each reader, so a
 * jump needs a new one.
 */
using System.Collections.Concurrent;
using System.ComponentModel;
using System.Diagnostics;
using System.Globalization;
using System.Runtime.InteropServices;
using System.Text;
using SkiaSharp;

namespace Kestova.App;

/// <summary>What a film file holds.</summary>
sealed record FilmInfo(int Width, int Height, float Length, Clip? Sound);

/// <summary>Lets the ffmpeg program read a film, a few frames ahead of the player.</summary>
sealed class FilmReader : IDisposable
{
    public const int Rate = 30;
    const int SoundRate = 44100, Widest = 1280;

    /// <summary>
    /// At most eight frames wait here. When it is full, Add blocks the task, the pipe fills up and
    /// ffmpeg has to wait, which bounds the memory: a frame of 1280 x 720 takes 3,686,400 bytes.
    /// </summary>
    readonly BlockingCollection<SKImage> frames = new(8);
    readonly Process ffmpeg;

    public FilmReader(string path, FilmInfo film, float from)
    {
        // With -ss before -i, ffmpeg seeks in the input. The invariant culture keeps 2.5 from
        // becoming 2,5. The scale must be exactly the film's Width and Height, because Read cuts
        // the stream by that size.
        ffmpeg = Start("ffmpeg", "-ss", from.ToString("0.###", CultureInfo.InvariantCulture), "-i", path, "-an", "-vf", $"fps={Rate},scale={film.Width}:{film.Height}", "-pix_fmt", "rgba", "-f", "rawvideo", "-");
        Task.Factory.StartNew(() => Read(film), TaskCreationOptions.LongRunning);
    }

    public bool IsOver => frames.IsCompleted;

    /// <summary>
    /// Doesn't wait: false while IsOver is false means that the next frame isn't decoded yet.
    /// Dispose frees only frames still in the queue, so a taken one is the caller's to dispose of.
    /// </summary>
    public bool TryTake(out SKImage? frame) => frames.TryTake(out frame);

    void Read(FilmInfo film)
    {
        var info = new SKImageInfo(film.Width, film.Height, SKColorType.Rgba8888, SKAlphaType.Opaque);
        var bytes = new byte[info.BytesSize];
        try
        {
            // Raw video has no marks between frames, so each full buffer is one frame, and a short
            // read means the end. The pixels are copied, which lets the buffer be used again.
            while (ffmpeg.StandardOutput.BaseStream.ReadAtLeast(bytes, bytes.Length, throwOnEndOfStream: false) == bytes.Length)
                frames.Add(SKImage.FromPixelCopy(info, bytes));
            frames.CompleteAdding();
        }
        catch (Exception e) when (e is IOException or InvalidOperationException)
        {
            // The player has left.
        }
    }

    public void Dispose()
    {
        // Wakes a task blocked in Add, which then throws InvalidOperationException and so ends
        // Read. The frames left over are freed last.
        frames.CompleteAdding();
        if (!ffmpeg.HasExited) ffmpeg.Kill();
        ffmpeg.Dispose();
        while (frames.TryTake(out var frame)) frame.Dispose();
    }

    /// <summary>Measures a film and decodes its sound; null when it can't be played on this machine.</summary>
    public static FilmInfo? Open(string path)
    {
        if (!path.Contains("://") && !File.Exists(path)) return null;
        try
        {
            var said = Figures(Output("ffprobe", "-select_streams", "v:0", "-show_entries", "stream=width,height:format=duration", "-of", "default=noprint_wrappers=1", path));
            // A file without a video stream or a readable duration lacks one of these figures and
            // counts as unplayable.
            if (!said.TryGetValue("width", out var width) || !said.TryGetValue("height", out var height) || !said.TryGetValue("duration", out var length)) return null;
            // Wider films shrink and narrower ones keep their size: 1920 x 1080 has a share of 2/3
            // and becomes 1280 x 720.
            var share = Math.Min(1, Widest / width);
            var samples = MemoryMarshal.Cast<byte, float>(Output("ffmpeg", "-i", path, "-vn", "-ac", "1", "-ar", $"{SoundRate}", "-f", "f32le", "-"));
            // A film without sound gives no samples; it still plays, with Sound null.
            var sound = samples.Length == 0 ? null : Clip.FromSamples(path, samples.ToArray(), SoundRate);
            return new((int)(width * share), (int)(height * share), length, sound);
        }
        catch (Exception e) when (e is Win32Exception or IOException)
        {
            // Process.Start throws Win32Exception where the program isn't installed.
            return null;
        }
    }

    static Dictionary<string, float> Figures(byte[] lines) => Encoding.UTF8.GetString(lines).Split('\n')
        .Select(line => line.Trim().Split('=')).Where(pair => pair.Length == 2 && float.TryParse(pair[1], CultureInfo.InvariantCulture, out _))
        .ToDictionary(pair => pair[0], pair => float.Parse(pair[1], CultureInfo.InvariantCulture));

    static byte[] Output(string program, params string[] arguments)
    {
        using var process = Start(program, arguments);
        using var all = new MemoryStream();
        // Read to the end before waiting: a child with a full pipe can't exit, and each side would
        // wait for the other.
        process.StandardOutput.BaseStream.CopyTo(all);
        process.WaitForExit();
        return all.ToArray();
    }

    internal static Process Start(string program, params string[] arguments)
    {
        var start = new ProcessStartInfo(program, ["-v", "error", .. arguments]) { RedirectStandardInput = true, RedirectStandardOutput = true, UseShellExecute = false };
        // A service on this machine is never asked for through a proxy.
        start.Environment["no_proxy"] = string.Join(',', new[] { "127.0.0.1", "localhost", Environment.GetEnvironmentVariable("no_proxy") }.Where(host => !string.IsNullOrEmpty(host)));
        return Process.Start(start)!;
    }
}
