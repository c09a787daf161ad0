/*
 * Makes the films of the extra lessons with ffmpeg and keeps them in a folder. Prepare looks for
 * the finished file first, then takes the single turn and lets Make build the film in a temporary
 * folder. Make asks Voice for the sound of each line and its length, and Captions for the text
 * laid over the picture; that length sets how long the line is shown. Only a finished film is
 * moved to its name, so a file found there needs no further check.
 */
using System.Buffers.Binary;
using System.ComponentModel;
using System.Diagnostics;
using System.Globalization;

namespace Kestova.Service;

/// <summary>Films of the lessons beside the camps: a picture, its sentence and a voice. ffmpeg makes each when somebody first asks for it.</summary>
sealed class Films(string folder, ServiceOptions options)
{
    const int LineLength = 46;

    /// <summary>
    /// Taken in turn by the number of the line: the sixth line has the first colour again.
    /// </summary>
    static readonly string[] skies = ["0xBFE9FF", "0xFFE9B8", "0xCDF2C4", "0xFFD9D2", "0xE4DBFF"];
    /// <summary>
    /// Limits one run of ffmpeg. When it is over, the waiting calls in Make throw, ffmpeg is killed
    /// and Prepare logs it.
    /// </summary>
    static readonly TimeSpan patience = TimeSpan.FromMinutes(1);

    /// <summary>
    /// One film at a time, which also keeps two requests from writing the same ".part" file.
    /// </summary>
    readonly SemaphoreSlim turn = new(1);

    /// <summary>Sees to it that a known film lies in the folder.</summary>
    public async Task Prepare(string name)
    {
        var path = Path.Combine(folder, name);
        // A name that is no lesson's film ends here without an error, and nothing is made.
        if (File.Exists(path) || Extras.All.Find(e => e.Film == name) is not { } lesson) return;
        await turn.WaitAsync();
        var work = Directory.CreateTempSubdirectory("kestova-film");
        try
        {
            // Asked again, since another request may have made this film while this one waited for
            // its turn.
            if (File.Exists(path)) return;
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            await Make(lesson, work.FullName);
            // Copied beside its place first, so that half a film never has the name of a whole one.
            File.Copy(Path.Combine(work.FullName, "film.mp4"), path + ".part", true);
            File.Move(path + ".part", path);
        }
        catch (Exception e) when (e is IOException or Win32Exception or OperationCanceledException)
        {
            // Callers get no exception: they learn of a failure only by the missing file, and the
            // next request tries again.
            options.Log($"{name} can't be made: {e.Message}");
        }
        finally
        {
            work.Delete(true);
            turn.Release();
        }
    }

    async Task Make(Extra lesson, string work)
    {
        // Texts and fonts go by file names in the working folder, so that no character needs an escape.
        if (options.Font is { } font) File.Copy(font, Path.Combine(work, "font.ttf"));
        List<string> inputs = [], filters = [];
        for (var i = 0; i < lesson.Lines.Count; i++)
        {
            var (emoji, sentence) = lesson.Lines[i];
            var voice = Voice(sentence, Path.Combine(work, $"{i}.wav"));
            // One second longer than the voice. Without a voice, a sentence of 28 letters gets 1 +
            // 28 / 14 + 1 = 4.00 seconds.
            var length = ((voice ?? 1 + sentence.Length / 14.0) + 1).ToString("F2", CultureInfo.InvariantCulture);
            var picture = Pictures.Find(options.Pictures, Pictures.Name(emoji)) ?? throw new FileNotFoundException($"no picture of {emoji}");
            inputs.AddRange(["-loop", "1", "-t", length, "-i", Path.GetFullPath(picture)]);
            // Silence takes the place of a missing voice, so that line i always has its picture at
            // input 2i and its sound at 2i + 1.
            inputs.AddRange(voice is null ? ["-f", "lavfi", "-t", length, "-i", "anullsrc=r=22050:cl=mono"] : ["-i", $"{i}.wav"]);
            filters.Add($"color=c={skies[i % skies.Length]}:s=1280x720:r=15:d={length}[sky{i}]");
            filters.Add($"[{2 * i}:v]scale=380:380[picture{i}]");
            filters.Add($"[sky{i}][picture{i}]overlay=(W-w)/2:110+12*sin(2.5*t){Captions(sentence, i, work)}[v{i}]");
            // Padded to the length of its picture, so that sound and picture of the next line
            // start together.
            filters.Add($"[{2 * i + 1}:a]aresample=22050,apad=whole_dur={length}[a{i}]");
        }
        filters.Add(string.Concat(lesson.Lines.Select((_, i) => $"[v{i}][a{i}]")) + $"concat=n={lesson.Lines.Count}:v=1:a=1[v][a]");

        using var ffmpeg = Process.Start(new ProcessStartInfo("ffmpeg",
            ["-v", "error", "-nostdin", .. inputs, "-filter_complex", string.Join(';', filters), "-map", "[v]", "-map", "[a]", "-pix_fmt", "yuv420p", "-movflags", "+faststart", "film.mp4"])
        {
            WorkingDirectory = work,
            RedirectStandardError = true,
        })!;
        using var limit = new CancellationTokenSource(patience);
        try
        {
            // Read to the end before waiting for the exit: ffmpeg would stall on a full pipe that
            // nobody empties.
            var complaint = await ffmpeg.StandardError.ReadToEndAsync(limit.Token);
            await ffmpeg.WaitForExitAsync(limit.Token);
            if (ffmpeg.ExitCode != 0) throw new IOException(complaint);
        }
        finally
        {
            if (!ffmpeg.HasExited) ffmpeg.Kill();
        }
    }

    /// <summary>Writes the spoken sentence and gives its seconds, or null where nobody can speak.</summary>
    double? Voice(string sentence, string path)
    {
        using var spoken = options.Media?.Open($"say/slt/{sentence}.wav");
        if (spoken is null) return null;
        using var file = File.Create(path);
        spoken.CopyTo(file);
        file.Position = 0;
        Span<byte> header = stackalloc byte[44];
        file.ReadExactly(header);
        // Bytes 28 to 31 of a plain WAV header hold the bytes per second: 88,244 bytes at 44,100 a
        // second are 2 seconds.
        return (double)(file.Length - header.Length) / BinaryPrimitives.ReadInt32LittleEndian(header[28..]);
    }

    /// <summary>
    /// The result starts with a comma, as it is hung behind the overlay filter in Make.
    /// </summary>
    string Captions(string sentence, int number, string work)
    {
        if (options.Font is null) return "";
        var lines = new List<string> { "" };
        foreach (var word in sentence.Split(' '))
        {
            // The joining space isn't counted: 40 letters and a word of 6 still share a line.
            if (lines[^1].Length + word.Length > LineLength) lines.Add("");
            lines[^1] += lines[^1] == "" ? word : " " + word;
        }
        return string.Concat(lines.Select((line, i) =>
        {
            File.WriteAllText(Path.Combine(work, $"{number}-{i}.txt"), line);
            // Three lines start higher, at 520, 574 and 628; two stand at 560 and 614.
            return $",drawtext=fontfile=font.ttf:textfile={number}-{i}.txt:expansion=none:fontsize=46:fontcolor=0x24406B:x=(w-text_w)/2:y={(lines.Count > 2 ? 520 : 560) + 54 * i}";
        }));
    }
}
