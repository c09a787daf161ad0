using SkiaSharp;

namespace Kestova.Lessons;

/// <summary>Draws a part as a row of pictures while somebody plays it: one for every line that is said, for each question that has no line. A question that is answered is drawn with what its answer does.</summary>
public sealed class Storyboard(LessonStage stage, string part, string folder) : IDisposable
{
    // By then friends have come and things have found their places.
    const double Settled = 2;

    // A right answer acts sooner, and not for long.
    const double Acts = 1.4;

    const int EveryFrames = 20;

    /// <summary>Each question gets a picture of its own beside that of its answer.</summary>
    public bool KeepsQuestions { get; init; }

    const int Width = 800, Height = 450;

    readonly HashSet<Moment> drawn = [];
    Moment now, awaited, saved;
    double since, patience;
    bool isWaiting;
    SKPicture? latest;

    // A line that comes again for another question is worth another picture; a sound is one where nothing is written.
    readonly record struct Moment(string Line, int Question, bool IsRight);

    /// <summary>To be called in every frame.</summary>
    public void Frame()
    {
        var (world, moment) = (stage.World, Look());
        // When the stars are gone, it is still the same answer.
        if (moment == now with { IsRight = false }) now = moment;
        if (moment != now)
        {
            // A short line is drawn as it was just before this one.
            Save();
            // Stars of the last answer may still fly when the next question comes.
            var isAnswer = moment == now with { IsRight = true };
            var isNew = moment.Line.Length > 0 || moment.Question != now.Question;
            (now, since, patience) = (moment, world.Time, isAnswer ? Acts : Settled);
            // Who finds several things is drawn with the last of them.
            var isMore = isAnswer && !KeepsQuestions && saved == moment with { IsRight = false };
            isWaiting = isNew && (drawn.Add(moment with { IsRight = isAnswer }) || isMore);
            if (isWaiting && isMore) pictures--;
            if (isWaiting) awaited = moment with { IsRight = false };
        }
        if (!isWaiting || world.FrameNumber % EveryFrames != 0) return;
        latest?.Dispose();
        latest = Record(world);
        if (world.Time - since >= patience) Save();
    }

    /// <summary>The part is over: its last line gets its picture.</summary>
    public void Dispose() => Save();

    Moment Look()
    {
        var sounds = Parts(stage).Select(p => p.Said).FirstOrDefault(s => s is { } said && stage.World.Time - said.Since < said.Clip.Length)?.Clip;
        return new(stage.Subtitle is { Length: > 0 } line ? line : $"{sounds}", QuestionOf(stage), HasEarned);
    }

    // Stars fly for what was found, whether it has a mark or not.
    bool HasEarned => stage.Player is { mainPanelTrans: { } panel, sky: var sky } && (sky?.Children.Count > 0 || panel.AllBelow<Sparkling>(hidden: false).Any(s => s.IsEarned));

    /// <summary>The number of the question that is asked, or -1. In a quiz of several segments the segment counts.</summary>
    public static int QuestionOf(LessonStage stage) => Parts(stage).Select(part => part.Present).LastOrDefault(n => n >= 0, -1);

    internal static IEnumerable<Part> Parts(LessonStage stage) => stage.Player.mainPanelTrans!.AllBelow<Part>(hidden: false).Where(part => part.Enabled);

    static SKPicture Record(World world)
    {
        using var recorder = new SKPictureRecorder();
        world.Draw(recorder.BeginRecording(SKRect.Create(Width, Height)), Width, Height);
        return recorder.EndRecording();
    }

    void Save()
    {
        isWaiting = false;
        if (latest is null) return;
        // Only what is kept is painted.
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height));
        surface.Canvas.DrawPicture(latest);
        using var pixels = surface.PeekPixels();
        using var png = pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, zLibLevel: 2))!;
        File.WriteAllBytes(Path.Combine(folder, $"{part} {++pictures:00}.png"), png.ToArray());
        latest.Dispose();
        (latest, saved) = (null, awaited);
    }

    int pictures;
}
