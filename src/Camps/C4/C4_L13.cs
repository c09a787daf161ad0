using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Grandma is coming! The room and the garden are tidied, and under the leaves lies Panda, fast asleep.</summary>
public sealed partial class C4_L13 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Clean up!", "🧺");

    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Room,
        Place.Room,
        Place.Garden,
        Place.Bedroom,
        Place.Garden,
        Place.Meadow,
        Place.LivingRoom,
    ];

    public override string[] Hosts => ["pip", "fox", "pip", "mei", "mum", "mouse", "panda", "grandma"];

    public override Word[] Words =>
    [
        new("inside", "inside", "It's raining. Let's go inside!", "I'm all wet and cold. Where do I go?"),
        new("outside", "outside", "The sun is shining. Let's go outside!", "My kite wants to fly. Where do we go?"),
        new("drawer", "drawer", "Put the socks in the drawer.", "I pull it, and there are my socks."),
        new("leaves", "🍂", "There are a lot of leaves under the tree.", "Red ones and yellow ones fall on my head."),
        new("wipe", "wipe", "I wipe the table. Now it's clean.", "There is honey on the table! What do I do?"),
    ];

    public override Phrase[] Phrases => ["Put the socks in the drawer.", "Let's go outside."];

    public override Phrase[] Tale => ["Grandma is coming!", "The friends tidy the room and then the garden, and under the leaves they find Panda, fast asleep."];

    public Node V2() => TellAndAsk(Words,
    [
        // She comes in from the rain.
        Page(Place.Room,
            Doorway(180, -110, 360, 540, Mood.Rain, Pic("🌧️", 60, 190, 190)),
            Cut("M 0 0 L 120 -36 V 566 L 0 530 Z", 12, "#D08B55", "#A9683A").At(372, 150), Oval(470, -130, 26, 26, "#FFD65C", "#F2A53A"),
            Friend("pip", 60, Pose.Run, 1.05f, -380).Feels(Feeling.Happy),
            Pic("💧", -190, 60, 110).Floating().Comes(.3f), Pic("💧", 150, 90, 90).Floating().Comes(.5f)).Bare().Calm(),
        Page(Place.Garden, Friend("pip", -60, Pose.Run, 1.1f, -390).Feels(Feeling.Happy), Pic("🪁", 260, -10, 330).Wobbles(8, .5f)).Calm(),
        Page(Place.Room, Pic(Chest, 70, -125, 640), Pic("🧦", -200, 60, 210).Floating().Moves(70, -65, .4f, .7f), Pic(DrawerFront, 70, -125, 640).Floating()).Bare().Calm(),
        Page(Place.Garden, Pic("autumn tree", 260, -60, 560), Friend("fox", -40, Pose.Cheer, .8f, -390).Feels(Feeling.Laughs), Heap(60, -320, 820), Falls("🍁", -190, 60, 100)).Calm(),
        Page(Place.Kitchen,
            Table(70, -400, 760, 110, "#8FD3F5"),
            Pic(Honey, 270, -260, 230).Floating().Leaves(1.1f),
            Group("slides", -120, -285, 0, 0, Stretched("🧽", 0, 30, 330, 150), Friend("mouse", 0, Pose.Cheer, .76f, 60).Feels(Feeling.Laughs)).Moves(110, -285, .3f, .9f),
            Pic("✨", -200, -200, 200).Floating().Comes(.8f)).Bare().Calm()
    ],
    [
        // The weather has changed its mind.
        View(Place.LivingRoom, 1.3f, Mood.Rain, Friend("pip", 0, Pose.Sit, 1.4f, -400, "☕").Wears(Clothes.Pyjamas).Feels(Feeling.Content), Pic("🌧️", 330, 250, 260).Floating().Bobs(0, 40, .4f)).Calm(),
        View(Place.Hills, 1.3f, Mood.Day, Friend("pip", 0, Pose.Hold, 1.2f, -240, "🪁").Feels(Feeling.Laughs).Meant().Moves(60, 20, .3f, 1.8f), Pic("🌳", -330, -200, 400)).Calm(),
        View(Place.Bedroom, 1.3f, Mood.Evening, Pic(Chest, 0, -110, 780), Friend("mouse", 0, Pose.Cheer, .9f, -40).Floating().Bobs(0, 90, .4f), Pic(DrawerFront, 0, -110, 780).Floating()).Bare().Calm(),
        View(Place.Garden, 1.3f, Mood.Evening, Heap(0, -330, 960), Pic("autumn tree", 330, 0, 620), Friend("fox", -60, Pose.Jump, 1.1f, -370).Feels(Feeling.Laughs).Bobs(0, 120, .3f).Bobs(0, 120, 1)).Calm(),
        View(Place.Kitchen, 1.3f, Mood.Evening, Table(0, -430, 900, 160, "#8FD3F5"), Stretched("🧽", 60, -170, 460, 220).Floating(),
            Friend("mouse", 60, Pose.Sleep, 1, -90).Floating(), Pic("✨", -270, -60, 220).Floating().Comes(.5f), Pic("✨", 330, 100, 170).Floating().Comes(1)).Bare().Calm(),
    ]);

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("inside", 512, canvas =>
        {
            House(canvas, 0, 0, 512, isAtHome: true);
            ((Sprite)"🌧️").Paint(canvas, SKRect.Create(300, -14, 220, 220));
        });
        Sprite.Paint("outside", 512, canvas =>
        {
            House(canvas, 214, 120, 298, isAtHome: false);
            ((Sprite)"☀️").Paint(canvas, SKRect.Create(330, -10, 160, 160));
            Actor.Paint(canvas, SKRect.Create(-70, 96, 440, 416), "pip", Pose.Cheer);
        });
        Sprite.Paint("wipe", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 24 440 H 488 Q 508 440 508 466 Q 508 496 488 496 H 24 Q 4 496 4 466 Q 4 440 24 440 Z", "#E8B27A", "#C98E5C");
            Actor.Paint(canvas, SKRect.Create(70, -10, 480, 470), "mouse", Pose.Cheer);
            ((Sprite)"🧽").Paint(canvas, SKRect.Create(170, 262, 270, 230));
            foreach (var (x, y, size) in new[] { (0f, 280f, 150f), (110, 340, 100), (40, 170, 100) }) ((Sprite)"✨").Paint(canvas, SKRect.Create(x, y, size, size));
        });
        Sprite.Paint("drawer", 512, canvas => PaintChest(canvas, 92, "🧦"));
        Coats.Dye("old sandwich", "🥪", new(.62f, 1.25f, .5f), .06f);
        Sprite.Paint("walking sandwich", 512, canvas =>
        {
            Drawn.Line(canvas, "M 190 380 L 160 486 H 120 M 320 380 L 350 486 H 392 M 60 250 L 10 170 M 452 250 L 500 150", "#4E7D3A", 20);
            ((Sprite)"old sandwich").Paint(canvas, SKRect.Create(30, 10, 452, 452));
            foreach (var x in new[] { 206f, 306 })
            {
                Drawn.Line(canvas, FormattableString.Invariant($"M {x} 210 v .1"), "#FFFFFF", 78);
                Drawn.Line(canvas, FormattableString.Invariant($"M {x - 8} 216 v .1"), "#2B2440", 38);
            }
        });
        Sprite.Paint("wheelbarrow", 512, canvas =>
        {
            Drawn.Line(canvas, "M 150 350 L 500 200 M 360 330 L 390 466", "#8A5A3C", 26);
            Drawn.Fill(canvas, "M 30 150 H 450 L 370 340 H 130 Z", "#6CD07A", "#3B9E52");
            Drawn.Line(canvas, "M 30 150 H 450", "#A4EBAE", 22);
            Drawn.Line(canvas, "M 130 410 v .1", "#43557A", 150);
            Drawn.Line(canvas, "M 130 410 v .1", "#E6EDF6", 76);
        });
        Sprite.Paint("hole in a tree", 256, canvas =>
        {
            Drawn.Fill(canvas, "M 28 128 A 100 112 0 0 1 228 128 A 100 112 0 0 1 28 128 Z", "#C98E5C", "#A9704A");
            Drawn.Fill(canvas, "M 54 132 A 74 86 0 0 1 202 132 A 74 86 0 0 1 54 132 Z", "#4A3222", "#2E1E14");
        });
        Sprite.Paint("shed", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 40 190 H 472 V 500 H 40 Z", "#D9A06B", "#B57A49");
            for (var x = 94; x < 470; x += 54) Drawn.Line(canvas, $"M {x} 200 V 496", "#A5672F", 6);
            Drawn.Fill(canvas, "M 120 250 H 392 V 500 H 120 Z", "#5A4334", "#3E2C22");
            Drawn.Fill(canvas, "M 4 210 L 60 70 H 452 L 508 210 Z", "#6E8FD6", "#4566B0");
        });
    }

    static void House(SKCanvas canvas, float x, float y, float size, bool isAtHome)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size / 512);
        Drawn.Fill(canvas, "M 52 220 H 460 V 506 H 52 Z", "#FFF0D2", "#F4D5A4");
        Drawn.Fill(canvas, "M 4 236 L 230 44 Q 256 24 282 44 L 508 236 Q 508 268 470 262 H 42 Q 4 268 4 236 Z", "#F4766A", "#D2503F");
        Drawn.Fill(canvas, "M 106 274 H 406 V 478 H 106 Z", isAtHome ? "#FFF1A8" : "#BFE6FB", isAtHome ? "#FFD36A" : "#86C8F0");
        if (isAtHome)
        {
            canvas.Save();
            canvas.ClipRect(new(106, 240, 406, 478));
            Actor.Paint(canvas, SKRect.Create(16, 240, 480, 480), "pip", Pose.Wave);
            canvas.Restore();
        }
        else Drawn.Line(canvas, "M 256 274 V 478", "#FFFFFF", 16);
        Drawn.Line(canvas, "M 106 274 H 406 V 478 H 106 Z", "#FFFFFF", 20);
        canvas.Restore();
    }

    // So far its middle drawer is pulled out.
    static void PaintChest(SKCanvas canvas, float open, params Sprite[] inside)
    {
        Drawn.Line(canvas, "M 96 470 V 496 M 416 470 V 496", "#8A5A3C", 34);
        Drawn.Fill(canvas, "M 70 30 H 442 Q 466 30 466 54 V 476 H 46 V 54 Q 46 30 70 30 Z", "#D9A06B", "#B57A49");
        foreach (var y in new[] { 60, 350 })
        {
            Drawn.Fill(canvas, $"M 72 {y} H 440 V {y + 104} H 72 Z", "#F0C08A", "#DDA468");
            Drawn.Line(canvas, $"M 226 {y + 52} H 286", "#8A5A3C", 18);
        }
        Drawn.Fill(canvas, "M 72 182 H 440 V 320 H 72 Z", "#5A4334", "#3E2C22");
        foreach (var (i, thing) in inside.Index()) thing.Paint(canvas,
            SKRect.Create(256 - inside.Length * 62 + i * 116, 110, inside.Length == 1 ? 150 : 126, inside.Length == 1 ? 150 : 126));
        if (inside.Length > 0) PaintFront(canvas, open);
    }

    static void PaintFront(SKCanvas canvas, float open)
    {
        var (side, top) = (72 - open * .5f, 190 + open * .45f);
        Drawn.Fill(canvas, FormattableString.Invariant($"M {side} {top} H {512 - side} V {top + 126 + open * .2f} H {side} Z"), "#FFD9A6", "#E8AE6C");
        Drawn.Line(canvas, FormattableString.Invariant($"M 216 {top + 62} H 296"), "#8A5A3C", 22);
    }
}
