/*
 * Renders the app's films into MP4 files through ffmpeg. Each film plays twice, on a fresh stage
 * each time: first its mixed sound goes into a raw file, then its pictures go straight into
 * ffmpeg, which joins the two. The result is a draft that is moved to its final path only after
 * ffmpeg succeeds. MakeMissing depends on this, since it judges a film by whether its file exists.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Kestova.App;

/// <summary>Draws the app's own films into MP4 files, with the ffmpeg program.</summary>
public static class FilmMaker
{
    const int Width = 1280, Height = 720;

    /// <summary>Makes the films that are missing; it takes about as long as they last.</summary>
    public static void MakeMissing()
    {
        foreach (var film in new[] { Film.Splash, Film.Training })
            if (Utilities.GetFileLocation(film.File)["file://".Length..] is var path && !File.Exists(path)) Make(film, path);
    }

    public static void Make(Film film, string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        // The draft keeps the ending .mp4 because ffmpeg chooses the container by it.
        var (sound, draft) = (path + ".sound", path + ".new.mp4");
        try
        {
            // Blocks until the clips are ready, as the sound pass doesn't wait for them.
            Sounds.Current.Prepare(film.Sounds).Wait();
            WriteSound(film, sound);
            // Raw streams carry no header, so the sizes, rates and formats given here must match
            // what DrawFrames and WriteSound write.
            using var ffmpeg = FilmReader.Start("ffmpeg", "-y", "-f", "rawvideo", "-pix_fmt", "rgba", "-s", $"{Width}x{Height}", "-r", $"{FilmReader.Rate}", "-i", "-",
                "-f", "f32le", "-ar", $"{Mixer.Rate}", "-ac", "2", "-i", sound, "-pix_fmt", "yuv420p", "-movflags", "+faststart", draft);
            DrawFrames(film, ffmpeg);
            ffmpeg.WaitForExit();
            if (ffmpeg.ExitCode != 0) throw new IOException($"ffmpeg could not write {Path.GetFileName(path)}");
            File.Move(draft, path, overwrite: true);
        }
        finally
        {
            // File.Delete accepts a missing file, so this works at whatever step the making
            // stopped, and also after the draft was moved.
            File.Delete(sound);
            File.Delete(draft);
        }
    }

    // The scene plays alike each time: once to be heard, once to be seen.
    static void WriteSound(Film film, string path)
    {
        var stage = new Stage();
        var mixer = stage.World.Mixer = new Mixer();
        stage.Add(film.Build());
        using var file = File.Create(path);
        // Sound for a sixtieth of a second, in left and right pairs: a rate of 48000, say, gives
        // 800 pairs, or 1600 floats.
        var samples = new float[Mixer.Rate / 60 * 2];
        for (var tick = 0; tick < film.Seconds * 60; tick++)
        {
            stage.Frame();
            mixer.Read(samples);
            file.Write(MemoryMarshal.AsBytes<float>(samples));
        }
    }

    static void DrawFrames(Film film, Process ffmpeg)
    {
        var stage = new Stage();
        stage.Add(film.Build());
        using var bitmap = new SKBitmap(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        // A film of 13.5 seconds at 30 frames a second gives 405 frames.
        for (var frame = 0; frame < film.Seconds * FilmReader.Rate; frame++)
        {
            stage.Run(1f / FilmReader.Rate);
            stage.World.Draw(canvas, Width, Height);
            ffmpeg.StandardInput.BaseStream.Write(bitmap.GetPixelSpan());
        }
        // Tells ffmpeg that no more frames follow; without it WaitForExit in Make would wait
        // forever.
        ffmpeg.StandardInput.Close();
    }
}
