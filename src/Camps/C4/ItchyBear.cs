using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>
/// Bear from behind: "bear behind", and with a red spot: "bear neck", "bear back" …
/// On cards each part of him fills the picture: "bear's neck" …
/// </summary>
static class ItchyBear
{
    /// <summary>Where the spots are, on a picture of 512.</summary>
    public static readonly (string Name, float X, float Y)[] Places =
    [
        ("arm", 100, 212),
        ("elbow", 380, 296),
        ("neck", 256, 274),
        ("tummy", 256, 360),
        ("leg", 208, 462),
        ("back", 256, 330),
    ];

    /// <summary>The same from the middle of a picture of that size.</summary>
    public static Vector2 On(string place, float size)
    {
        var (_, x, y) = Places.First(p => p.Name == place);
        return new Vector2(x - 256, 256 - y) * size / 512;
    }

    const string Fur = "#8F6350", Dark = "#74493A";

    // Where they are when his arms hang down.
    static readonly Dictionary<string, Vector2> hanging = new()
    {
        ["arm"] = new(140, 268),
        ["elbow"] = new(384, 300),
        ["neck"] = new(256, 274),
        ["tummy"] = new(256, 360),
        ["leg"] = new(206, 462),
        ["back"] = new(346, 400),
    };

    /// <summary>Bear himself without his clothes, with red spots there. They are his children and called like their places.</summary>
    public static Node Spotted(float x, Pose pose, float size, params IEnumerable<string> spots)
    {
        var bear = Friend("bear", x, pose, size).Dressed(Fur, Fur, shoes: Fur);
        foreach (var place in spots) bear.Add(Spot(place, At(bear, place), bear.Height * .13f));
        return bear;
    }

    /// <summary>Bear as his pictures show him, an arm raised, but he speaks and blinks. His spots are where <see cref="On"/> finds them.</summary>
    public static Node Waving(float x, params IEnumerable<string> spots)
    {
        var bear = Friend("bear", x, Pose.Wave, 1.15f).Dressed(Fur, Fur, shoes: Fur);
        bear.Get<Actor>()!.FacesRight = false;
        bear.Add(new KeepsWaving());
        var size = bear.Height * 1.024f;
        bear.Add(Scenic.Oval(0, -.19f * size, .235f * size, .16f * size, "#D9B08C", "#C99A74"));
        foreach (var place in spots) bear.Add(Spot(place, On(place, size), size * .155f));
        return bear;
    }

    /// <summary>Where that place is, from the middle of a bear that stands.</summary>
    public static Vector2 At(Node bear, string place) => new Vector2(hanging[place].X - 256, 256 - hanging[place].Y) * bear.Height / 500;

    /// <summary>As large as a plate.</summary>
    public static Node Spot(string name, Vector2 at, float size) => Group(name, at.X, at.Y, size, size,
        Scenic.Oval(0, 0, size, size, Color.White),
        Scenic.Oval(0, 0, size * .8f, size * .8f, "#FF5D5D"),
        Scenic.Oval(0, 0, size * .4f, size * .4f, "#C4183A"));

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("bear behind", 512, canvas => Bear(canvas, true));
        foreach (var (name, x, y) in Places)
            Sprite.Paint($"bear {name}", 512, canvas =>
            {
                Bear(canvas, name == "back");
                Plate(canvas, x, y, 42);
            });
        // A raised arm, a bent elbow, his neck from chin to shoulders, his round tummy, a leg with its foot, and his back.
        foreach (var (name, x, y, wide) in new[]
        {
            ("arm", 130f, 216f, 240f),
            ("elbow", 356, 300, 190),
            ("neck", 256, 246, 270),
            ("tummy", 256, 350, 250),
            ("leg", 206, 436, 170),
            ("back", 256, 290, 350),
        })
            Sprite.Paint($"bear's {name}", 512, canvas =>
            {
                InAFrame(canvas);
                canvas.Scale(512 / wide);
                canvas.Translate(wide / 2 - x, wide / 2 - y);
                Bear(canvas, name == "back");
                var place = Places.First(p => p.Name == name);
                Plate(canvas, place.X, place.Y, wide * .11f);
            });
    }

    static void InAFrame(SKCanvas canvas)
    {
        using var frame = SKPath.ParseSvgPathData("M 80 8 H 432 Q 504 8 504 80 V 432 Q 504 504 432 504 H 80 Q 8 504 8 432 V 80 Q 8 8 80 8 Z");
        canvas.ClipPath(frame, antialias: true);
        canvas.Clear((Color)"#D8F1FF");
    }

    static void Plate(SKCanvas canvas, float x, float y, float radius)
    {
        foreach (var (share, color) in new[] { (1, "#FFFFFF"), (.8f, "#FF5D5D"), (.4f, "#C4183A") }) Round(canvas, x, y, radius * share, color);
    }

    static void Round(SKCanvas canvas, float x, float y, float radius, string color) =>
        Drawn.Fill(canvas,
            FormattableString.Invariant($"M {x - radius} {y} A {radius} {radius} 0 0 1 {x + radius} {y} A {radius} {radius} 0 0 1 {x - radius} {y} Z"),
            color, color);

    // Without his clothes he wears only his fur.
    static void Bear(SKCanvas canvas, bool fromBehind)
    {
        Actor.Paint(canvas, SKRect.Create(0, 6, 512, 500), "bear", Pose.Wave, clothes: Fur);
        if (!fromBehind)
        {
            Drawn.Fill(canvas, "M 196 366 C 196 288 316 288 316 366 C 316 410 196 410 196 366 Z", "#D9B08C", "#C99A74");
            return;
        }
        Round(canvas, 168, 52, 40, Dark);
        Round(canvas, 344, 52, 40, Dark);
        Drawn.Fill(canvas, "M 132 150 C 132 10 380 10 380 150 C 380 290 132 290 132 150 Z", Fur, Dark);
        Round(canvas, 256, 384, 26, "#B98A70");
    }
}

/// <summary>Its joy is in its face alone: spots lie on its arms.</summary>
public sealed class KeepsWaving : Component
{
    protected override void OnFrame() => Node.Get<Actor>()!.Pose = Pose.Wave;
}
