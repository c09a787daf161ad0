using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Lessons;

/// <summary>Pictures of somebody in the middle of a deed, for words and cards: "doing/mei/Climb", and perhaps with what, and with whom.</summary>
static class Doing
{
    const int Side = 512;

    public static Sprite Picture(string who, Pose pose, Sprite? holds, string? with) => $"doing/{who}/{pose}/{holds}/{with}".TrimEnd('/');

#pragma warning disable CA2255
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint() => Sprite.Paint("doing", Side, (canvas, about) =>
    {
        string? About(int i) => about.ElementAtOrDefault(i) is { Length: > 0 } name ? name : null;
        Frame(canvas, new(12, 12, Side - 12, Side - 12), Enum.Parse<Pose>(about[1]), about[0], About(2), About(3));
    });

    // As large as it fits, with all that belongs to it.
    static void Frame(SKCanvas canvas, SKRect box, Pose pose, string who, Sprite? holds, string? with)
    {
        using var recorder = new SKPictureRecorder();
        var record = recorder.BeginRecording(SKRect.Create(-9999, -9999, 19998, 19998), useRTree: true);
        record.Scale(2);
        if (Deeds.Together(pose) is var (answer, apart))
        {
            with ??= who == "fox" ? "bear" : "fox";
            var (one, other) = (Role.Of(who).Size, Role.Of(with).Size);
            Actor.Paint(record, Box(other, -apart * (one + other) / 2), new() { Who = with, Pose = answer, Meets = who, FacesRight = true });
            Actor.Paint(record, Box(one, 0), new() { Who = who, Pose = pose, Holds = holds, Meets = with });
        }
        else Actor.Paint(record, Box(1, 0), new() { Who = who, Pose = pose, Holds = holds });
        using var picture = recorder.EndRecording();
        var all = picture.CullRect;
        var scale = Math.Min(box.Width / all.Width, box.Height / all.Height);
        canvas.Translate(box.MidX, box.MidY);
        canvas.Scale(scale);
        canvas.DrawPicture(picture, -all.MidX, -all.MidY);

        static SKRect Box(float size, float x) => SKRect.Create(x, -Actor.Tall * size, 1, Actor.Tall * size);
    }
}
