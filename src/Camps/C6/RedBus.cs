using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>The number five, and what its passengers learn: "get on", "get off", "then", "last".</summary>
static class RedBus
{
    public const string Driver = "🐶";

    /// <summary>It stands on the ground and looks to the right, where its door is. Up to three look out of its windows: <see cref="Passenger"/>.</summary>
    public static Node Bus(float x, float size = 1, params IReadOnlyList<Node?> inside)
    {
        var bus = Group("bus", x, Ground + 290 * size, 1240, 580,
        [
            Pill("shadow", 0, -285, 1240, 36, Color.Ink.Fade(.18f)),
            .. new[] { -390, 210 }.Select(at => Pill("wheel", at, -205, 170, 170, "#3B4560")),
            Group("body", 0, 20, 1240, 450, new Shape { Color = "#F0525A", Bottom = "#CF3441", Radius = 74 }),
            Flat("stripe", 0, -70, 1240, 16, "#FFE9C2", 0),
            .. Enumerable.Range(0, 3).Select(i => Group("window", -455 + i * 285, 85, 256, 216,
                new Mask { Radius = 36 },
                new Shape { Color = "#E9F8FF", Bottom = "#BFE5FA" },
                inside.ElementAtOrDefault(i))),
            Flat("door", 402, 5, 266, 400, "#FFE9C2", 26), Flat("inside", 402, 5, 234, 370, "#FFE6AE", 18), Flat("seat", 452, -100, 110, 120, "#3D7BD9", 26), Flat("back of a seat", 492, 0, 40, 220, "#2F63B5", 18), Flat("pole", 330, 5, 14, 370, "#E8A33D", 6), Flat("step", 402, -190, 280, 26, "#FFC93C", 12),
            Flat("windscreen", 575, 90, 62, 190, "#CFEFFF", 22), Pill("lamp", 596, -100, 44, 44, "#FFF3B8"),
            .. new[] { -390, 210 }.Select(at => Pill("hub", at, -205, 74, 74, "#DCE7F5")),
            Pic("5️⃣", 402, 262, 130),
        ]);
        bus.Scale = new(size);
        return bus;
    }

    /// <summary>Somebody at a window, seen from the chest up.</summary>
    public static Node Passenger(string who, Pose pose = Pose.Stand, Feeling feeling = Feeling.None) =>
        Role.Of(who).HasFace ? Friend(who, 0, pose, .62f / MathF.Max(.8f, Role.Of(who).Size), -270).Feels(feeling) : Pic(who, 0, -20, 190);

    public static Node Asleep(this Node who)
    {
        who.Get<Actor>()!.IsAsleep = true;
        return who;
    }

    // What the words look like: x, y and size of each picture, from the upper left corner.
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("get on", 512, canvas =>
        {
            // He climbs in, and we see his back.
            Door(canvas);
            Drawn.Fill(canvas, "M 286 100 H 454 V 430 H 286 Z", "#FFF6DC", "#FFE6AE");
            Drawn.Fill(canvas, "M 296 448 Q 280 420 318 420 Q 352 424 348 448 Z", "#FFB03A", "#F08A2C");
            Drawn.Fill(canvas, "M 390 448 Q 386 420 424 420 Q 458 424 444 448 Z", "#FFB03A", "#F08A2C");
            Drawn.Fill(canvas, "M 282 290 Q 226 330 232 392 Q 262 392 300 340 Z", "#4A4470", "#2E2A50");
            Drawn.Fill(canvas, "M 458 290 Q 514 330 508 392 Q 478 392 440 340 Z", "#4A4470", "#2E2A50");
            Drawn.Fill(canvas, "M 370 150 C 470 150 470 250 456 280 C 486 360 460 436 370 436 C 280 436 254 360 284 280 C 270 250 270 150 370 150 Z", "#5A5488", "#2E2A50");
            Drawn.Fill(canvas, "M 10 260 H 110 V 200 L 216 300 L 110 400 V 340 H 10 Z", "#6FD87C", "#3FA84F");
        });
        // The door lies on the other side, and he comes to us.
        Sprite.Paint("get off", 512, canvas =>
        {
            canvas.Save();
            canvas.Scale(-1, 1, 256, 0);
            Door(canvas);
            canvas.Restore();
            ((Sprite)"🐧").Paint(canvas, SKRect.Create(170, 150, 342, 342));
            Arrow(canvas, "M 170 110 Q 320 0 430 110", 430, 110, 60, "#FF8A3D");
        });
        Sprite.Paint("then", 512, canvas =>
        {
            ((Sprite)"🦆").Paint(canvas, SKRect.Create(-20, 170, 270, 270));
            ((Sprite)"🦆").Paint(canvas, SKRect.Create(262, 170, 270, 270));
            Arrow(canvas, "M 100 150 Q 250 30 392 140", 392, 140, 60, "#3D9BFF");
        });
        Sprite.Paint("last", 512, canvas =>
        {
            ((Sprite)"🦆").Paint(canvas, SKRect.Create(-20, 90, 230, 230));
            ((Sprite)"🦆").Paint(canvas, SKRect.Create(130, 130, 230, 230));
            ((Sprite)"🦆").Paint(canvas, SKRect.Create(312, 232, 170, 170));
            Drawn.Line(canvas, "M 292 316 A 104 104 0 0 1 500 316 A 104 104 0 0 1 292 316 Z", "#FF8A3D", 20);
        });
    }

    // The open door of the bus, at the right.
    static void Door(SKCanvas canvas)
    {
        Drawn.Fill(canvas, "M 250 40 H 512 V 470 H 250 Q 220 470 220 440 V 70 Q 220 40 250 40 Z", "#F0525A", "#CF3441");
        Drawn.Fill(canvas, "M 270 84 H 470 V 440 H 270 Z", "#FFE9C2", "#FFD98A");
        Drawn.Fill(canvas, "M 286 100 H 454 V 430 H 286 Z", "#8A3040", "#5B2030");
        Drawn.Fill(canvas, "M 200 430 H 470 V 470 H 200 Z", "#FFC93C", "#F2A93B");
    }

    /// <param name="turn">Where its tip looks: 0 is right, 90 down.</param>
    static void Arrow(SKCanvas canvas, string way, float x, float y, float turn, Color color)
    {
        Drawn.Line(canvas, way, color, 26);
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(turn);
        Drawn.Fill(canvas, "M -20 -46 L 52 0 L -20 46 Z", color, color);
        canvas.Restore();
    }
}
