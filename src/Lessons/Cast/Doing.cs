using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Lessons;

/// <summary>Pictures of somebody in the middle of a deed, for words and cards: "doing/mei/Climb", and perhaps with what, and with whom.</summary>
public static class Doing
{
    const int Side = 512, Edge = 12;

    internal static Sprite Picture(string who, Pose pose, Sprite? holds, string? with) => $"doing/{who}/{pose}/{holds}/{with}".TrimEnd('/');

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("doing", Side, Paint);
        // Emoji show these from the side. Here they look at the child, and stand where the emoji do.
        foreach (var pet in Formed.Pictured) Sprite.Paint(pet, Side, canvas => PaintPet(canvas, SKRect.Create(Side, Side), pet, new(Pose.Stand)));
        Sprite.Paint("sleeping-cat", Side, canvas => PaintPet(canvas, SKRect.Create(Side, Side), "🐈", new(Pose.Sleep), Pose.Sleep));
    }

    static readonly ConcurrentDictionary<(string, Pose), SKMatrix> ways = new();

    /// <summary>From an animal's own measures to its picture, whose side is 512.</summary>
    static SKMatrix WayOf(string pet, Pose pose) => ways.GetOrAdd((pet, pose), _ =>
    {
        using var picture = Record(page => Formed.In(pet).Paint(page, new(pose), null));
        var seen = Seen(picture);
        var scale = Math.Min((Side - 3 * Edge) / seen.Width, (Side - 4 * Edge) / seen.Height);
        return SKMatrix.CreateScaleTranslation(scale, scale, Side / 2 - seen.MidX * scale, Side - 2 * Edge - seen.Bottom * scale);
    });

    /// <summary>Paints an animal where its picture is, whatever it does just now.</summary>
    /// <param name="fits">The pose that fills the picture.</param>
    internal static void PaintPet(SKCanvas canvas, SKRect box, string pet, Now now, Pose fits = Pose.Stand, bool facesRight = false)
    {
        canvas.Save();
        canvas.Translate(box.Left, box.Top);
        canvas.Scale(box.Width / Side);
        if (facesRight) canvas.Scale(-1, 1, Side / 2, 0);
        canvas.Concat(WayOf(pet, fits));
        Formed.In(pet).Paint(canvas, now, null);
        canvas.Restore();
    }

    static void Paint(SKCanvas canvas, string[] about)
    {
        string? About(int i) => about.ElementAtOrDefault(i) is { Length: > 0 } name ? name : null;
        // As large as it fits, with all that belongs to it.
        using var picture = Record(page => Paint(page, Enum.Parse<Pose>(about[1]), about[0], About(2), About(3)));
        var seen = Seen(picture);
        canvas.Translate(Side / 2, Side / 2);
        canvas.Scale((Side - 2 * Edge) / Math.Max(seen.Width, seen.Height));
        canvas.DrawPicture(picture, -seen.MidX, -seen.MidY);
    }

    static void Paint(SKCanvas canvas, Pose pose, string who, Sprite? holds, string? with)
    {
        if (!Deeds.TakesTwo(pose)) new Actor { Who = who, Pose = pose, Holds = holds }.PaintOnce(canvas, Standing(1));
        else
        {
            with ??= who == "fox" ? "bear" : "fox";
            foreach (var (name, does, x) in Deeds.Together(who, pose, with))
                new Actor { Who = name, Pose = does, Meets = name == who ? with : who, FacesRight = x < 0 }.PaintOnce(canvas, Standing(Role.Of(name).Size, x));
        }
    }

    // People whose emoji show them in the middle of a deed look as the friends do.
    static readonly Dictionary<string, (string Who, Pose Pose)> emoji = new()
    {
        ["💃"] = ("👩", Pose.Dance), ["🕺"] = ("👨", Pose.Dance), ["🏊"] = ("🧒", Pose.Swim), ["🏃"] = ("🧒", Pose.Run), ["🚶"] = ("🧒", Pose.Walk), ["🚴"] = ("🧒", Pose.RideABike),
        ["🧗"] = ("🧒", Pose.Climb), ["⛷"] = ("🧒", Pose.Ski), ["🏇"] = ("🧒", Pose.RideAHorse), ["🚣"] = ("🧒", Pose.Row), ["🛌"] = ("🧒", Pose.SleepInBed), ["🧍"] = ("🧒", Pose.Stand),
    };

    internal static Action<SKCanvas>? Painter(string picture)
    {
        if (!emoji.TryGetValue(Face.Bare(picture).Split('\u200D')[0], out var deed)) return null;
        var skin = picture.EnumerateRunes().Where(Uniform.IsSkin).Select(r => $"{r}").FirstOrDefault("🏻");
        var who = deed.Who != "🧒" ? deed.Who : picture.Contains('♀') ? "👩" : picture.Contains('♂') ? "👨" : deed.Who;
        return canvas => Paint(canvas, [who + skin, $"{deed.Pose}"]);
    }

    static readonly ConcurrentDictionary<string, SKRect> rooms = new();

    /// <summary>Paints a picture of a deed at any second of it. Null for all other pictures, and for what two friends do.</summary>
    internal static Action<SKCanvas, SKRect, float>? Flipbook(string picture)
    {
        if (picture.Split('/') is not ["doing", var who, var does, .. var with] || Enum.Parse<Pose>(does) is var pose && Deeds.TakesTwo(pose)) return null;
        Sprite? holds = with is [{ Length: > 0 } thing, ..] ? thing : null;
        var first = Deeds.Of(pose);
        // As large as in the picture itself.
        var seen = rooms.GetOrAdd(picture, _ =>
        {
            using var still = Record(page => Paint(page, pose, who, holds, null));
            return Seen(still);
        });
        return (canvas, box, seconds) =>
        {
            var moment = first;
            for (; moment.Seconds > 0 && seconds > moment.Seconds && first.Next is not null; moment = moment.Next ?? first) seconds -= moment.Seconds;
            canvas.Save();
            canvas.Translate(box.MidX, box.MidY);
            canvas.Scale(box.Width / Side * (Side - 2 * Edge) / Math.Max(seen.Width, seen.Height));
            canvas.Translate(-seen.MidX, -seen.MidY);
            new Actor { Who = who, Pose = pose, Holds = holds }.PaintOnce(canvas, Standing(1), moment);
            canvas.Restore();
        };
    }

    static SKRect Standing(float size, float x = 0) => SKRect.Create(x, -Actor.Tall * size, 0, Actor.Tall * size);

    /// <summary>How much room a friend needs for all moments of a deed, counted from between its feet: as many times its own height, and y counts down.</summary>
    public static SKRect Room(string who, Pose pose)
    {
        using var picture = Record(canvas =>
        {
            for (var moment = Deeds.Of(pose); moment is not null; moment = moment.Next) new Actor { Who = who, Pose = pose }.PaintOnce(canvas, Standing(1), moment);
        });
        var seen = Seen(picture);
        return new(seen.Left / Actor.Tall, seen.Top / Actor.Tall, seen.Right / Actor.Tall, seen.Bottom / Actor.Tall);
    }

    static SKPicture Record(Action<SKCanvas> draw)
    {
        using var recorder = new SKPictureRecorder();
        draw(recorder.BeginRecording(SKRect.Create(-2000, -2000, 4000, 4000), useRTree: true));
        return recorder.EndRecording();
    }

    // The pictures in it have see-through edges, so a small copy tells where something is.
    static SKRect Seen(SKPicture picture)
    {
        const int side = 200;
        var all = picture.CullRect;
        var scale = side / Math.Max(all.Width, all.Height);
        using var small = new SKBitmap(new SKImageInfo(side, side, SKColorType.Alpha8));
        using (var canvas = new SKCanvas(small))
        {
            canvas.Scale(scale);
            canvas.DrawPicture(picture, -all.Left, -all.Top);
        }
        var (left, top, right, bottom) = (side, side, 0, 0);
        var alpha = small.GetPixelSpan();
        for (var y = 0; y < side; y++)
            for (var x = 0; x < side; x++)
                if (alpha[y * small.RowBytes + x] > 20) (left, top, right, bottom) = (Math.Min(left, x), Math.Min(top, y), Math.Max(right, x + 1), Math.Max(bottom, y + 1));
        return new(all.Left + left / scale, all.Top + top / scale, all.Left + right / scale, all.Top + bottom / scale);
    }
}
