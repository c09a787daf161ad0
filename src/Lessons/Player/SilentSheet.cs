using SkiaSharp;

namespace Kestova.Lessons;

/// <summary>
/// Draws the questions of a part side by side as a child sees them who understands no word, and writes beside it what was asked and what was right.
/// Whoever finds the answers on the sheet isn't asked for any English.
/// </summary>
public sealed class SilentSheet(LessonStage stage, string part, string folder) : IDisposable
{
    const int Columns = 5, Width = 384, Height = 216, Gap = 4;

    readonly List<(SKPicture Seen, string Asked)> questions = [];
    readonly HashSet<string> asked = [];
    (SKPicture Seen, string Asked, string Where, int Slips)? latest;

    /// <summary>Somebody answers. It counts unless it is called wrong, which shows when the next answer comes.</summary>
    /// <param name="slips">So many answers were called wrong before.</param>
    public void See(string deed, int slips, Action act)
    {
        Keep(slips);
        var panel = stage.Player.mainPanelTrans!;
        var things = panel.Tree().Count(n => n.Shown && n.IsTouched() && n.Width < World.Width * .8f);
        var question = string.Join(" / ", stage.Player.Asking.Lines.Select(l => l.Line).OfType<string>().Select(RichText.Plain).TakeLast(3));
        var seen = things > 1 && question.Length > 0 ? Silent() : null;
        act();
        if (seen is null) return;
        var (at, names) = (stage.World.Pointer.Position / new Vector2(World.Width, World.Height) * 100, deed[(deed.IndexOf(' ') + 1)..].Split(" to ").Select(path => path.Split('/')[^1]));
        latest = (seen, $"\"{question}\" -> {string.Join(" to ", names)}", $"{at.X:0} % across and {at.Y:0} % up, one of {things}", slips);
    }

    SKPicture Silent()
    {
        var subtitle = stage.Player.descPanel!;
        var opacity = subtitle.Opacity;
        subtitle.Opacity = 0;
        using var recorder = new SKPictureRecorder();
        stage.World.Draw(recorder.BeginRecording(SKRect.Create(Width, Height)), Width, Height);
        subtitle.Opacity = opacity;
        return recorder.EndRecording();
    }

    void Keep(int slips)
    {
        if (latest is var (seen, question, where, before) && before == slips && asked.Add(question)) questions.Add((seen, $"{question}, {where}"));
        latest = null;
    }

    public void Dispose()
    {
        if (latest is var (_, _, _, slips)) Keep(slips);
        if (questions.Count == 0) return;
        using var surface = SKSurface.Create(new SKImageInfo(Columns * (Width + Gap), (questions.Count + Columns - 1) / Columns * (Height + Gap)));
        foreach (var (i, (seen, _)) in questions.Index())
        {
            // Each begins with an empty stage.
            using var cell = new SKAutoCanvasRestore(surface.Canvas);
            surface.Canvas.Translate(i % Columns * (Width + Gap), i / Columns * (Height + Gap));
            surface.Canvas.ClipRect(SKRect.Create(Width, Height));
            surface.Canvas.DrawPicture(seen);
            seen.Dispose();
        }
        using var image = surface.Snapshot();
        using var png = image.Encode();
        File.WriteAllBytes(Path.Combine(folder, $"{part}.png"), png.ToArray());
        File.WriteAllLines(Path.Combine(folder, $"{part}.txt"), questions.Select((q, i) => $"{i + 1}. {q.Asked}"));
    }
}
