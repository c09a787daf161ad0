using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Bedtime at the zoo: w to z.</summary>
public sealed partial class C2_L07 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Zzz at the zoo", "💤");

    public override Place[] Places =>
    [
        Place.Zoo,
        Place.Zoo,
        Place.Zoo,
        Place.Zoo,
        Place.Zoo,
        Place.Bedroom,
        Place.Night,
        Place.Zoo,
    ];

    public override string[] Hosts => ["owl", "mei", "owl", "mei", "owl", "mei", "owl", "owl"];

    public override Word[] Words =>
    [
        new("zoo", "zoo"),
        new("wolf", Doing(Wolf, Pose.Sit)),
        new("worm", "🪱"),
        new("watch", "⌚"),
        new("yawn", "mei yawns"),
    ];

    public override Phrase[] Phrases => ["It's a wolf.", ("Good night, zebra!", "🦓"), ("Small w, small x.", "blackboard w x")];
}

/// <summary>Those who can't sleep: "mei yawns", "worm in an apple" and "worm in a bow".</summary>
static class Sleepless
{
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("mei yawns", 512, canvas =>
        {
            canvas.ClipRoundRect(new(new(6, 6, 506, 506), 250), antialias: true);
            canvas.Clear((Color)"#BFD2FF");
            Actor.Paint(canvas, new(256, -30, 256, 900), "mei", Pose.Think, feeling: Feeling.Tired);
        });
        Sprite.Paint("worm in an apple", 512, canvas =>
        {
            ((Sprite)"🍎").Paint(canvas, new(20, 60, 460, 500));
            Drawn.Fill(canvas, "M 296 330 a 62 54 0 1 0 124 0 a 62 54 0 1 0 -124 0 Z", "#5E1220", "#8A2434");
            Drawn.Line(canvas, "M 356 346 Q 350 250 400 190", "#D9607F", 74);
            Drawn.Line(canvas, "M 356 346 Q 350 250 400 190", "#F5A3B5", 60);
            Face(canvas, 404, 176);
        });
        // Who stands behind it looks out.
        Sprite.Paint("front of a box", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 60 120 L 6 190 L 40 210 L 76 150 Z M 452 120 L 506 190 L 472 210 L 436 150 Z", "#C98F52", "#A86F38");
            Drawn.Fill(canvas, "M 60 120 H 452 V 456 Q 452 468 440 468 H 72 Q 60 468 60 456 Z", "#D9A163", "#B67C42");
            Drawn.Line(canvas, "M 66 126 H 446", "#F0C48C", 10);
        });
        Sprite.Paint("worm in a bow", 512, canvas =>
        {
            const string bow = "M 256 270 C 90 90 10 200 60 300 C 100 370 190 330 256 270 C 420 90 500 200 452 300 C 412 370 320 330 256 270 " +
                "C 220 340 200 390 150 450 M 256 270 C 290 340 320 380 372 430";
            Drawn.Line(canvas, bow, "#D9607F", 66);
            Drawn.Line(canvas, bow, "#F5A3B5", 50);
            Face(canvas, 376, 430);
        });
    }

    static void Face(SkiaSharp.SKCanvas canvas, float x, float y)
    {
        Drawn.Line(canvas, $"M {x} {y} h .1", "#FFB3C3", 92);
        foreach (var side in new[] { -18, 18 }) Drawn.Line(canvas, $"M {x + side} {y - 8} v 4", Color.Ink, 15);
        Drawn.Line(canvas, $"M {x - 14} {y + 16} q 14 14 28 0", "#7A1F35", 7);
    }
}
