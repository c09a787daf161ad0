using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>What people do on the phone: "speak", "video call", "hang up", "wrong number"; and who is on the other side.</summary>
static class Calls
{
    public const string Speak = "speak", VideoCall = "video call", HangUp = "hang up", WrongNumber = "wrong number", Message = "text message", Ring = "🔔";

    /// <summary>On the left somebody is at home, and beside the line is whoever has answered.</summary>
    public static Node Between(Node here, Node there, params IEnumerable<IPiece?> with) => Page(Place.LivingRoom,
    [
        here,
        Group("there", 340, 0, 1240, World.Height, new Mask(), Photo(there, 0, 0, World.Width)),
        Flat("line", -280, 0, 24, World.Height, Color.White, 0),
        .. with,
    ]);

    /// <summary>A tablet with somebody on its screen.</summary>
    public static Node Tablet(float x, float y, float width, params IEnumerable<IPiece?> screen) => Panel(
        "tablet", x, y, width, width * .64f, "#2E3445",
        Group("screen",
            0, 0, width * .92f, width * .55f,
            [new Mask { Radius = 30 }, new Shape { Color = "#CDEBFF", Bottom = "#9CCBF6", Touchable = false }, .. screen]));

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Speak, 512, canvas =>
        {
            Actor.Paint(canvas, SKRect.Create(-70, 20, 560, 740), "fox", Pose.Phone, feeling: Feeling.Shouts);
            foreach (var (x, bend) in new[] { (396f, 60f), (436, 90), (476, 120) }) Drawn.Line(canvas, FormattableString.Invariant($"M {x} {250 - bend} Q {x + bend / 3} 250 {x} {250 + bend}"), "#FF8A3D", 18);
        });
        Sprite.Paint(VideoCall, 512, canvas =>
        {
            Drawn.Fill(canvas,
                "M 40 70 H 472 Q 506 70 506 104 V 408 Q 506 442 472 442 H 40 Q 6 442 6 408 V 104 Q 6 70 40 70 Z", "#3B4258",
                "#232839");
            Drawn.Fill(canvas, "M 40 98 H 472 V 414 H 40 Z", "#CDEBFF", "#9CCBF6");
            Drawn.Put(canvas, "👵🏻", 96, 112, 300);
            Drawn.Fill(canvas, "M 346 296 H 462 V 406 H 346 Z", "#FFF1A8", "#FFE07A");
            Drawn.Put(canvas, Role.Of("pip").Head, 356, 302, 98);
        });
        // The bubble without its mouth: this one was written.
        Sprite.Paint(Message, 512, canvas =>
        {
            Drawn.Fill(canvas, "M 90 40 H 422 Q 492 40 492 110 V 290 Q 492 360 422 360 H 220 L 110 470 L 130 360 H 90 Q 20 360 20 290 V 110 Q 20 40 90 40 Z", "#4FB4FF", "#2A7FE0");
            Drawn.Line(canvas, "M 100 140 H 300 M 100 220 H 250", Color.White, 32);
            Drawn.Put(canvas, "❤️", 310, 130, 150);
        });
        Sprite.Paint(HangUp, 512, canvas =>
        {
            Drawn.Put(canvas, "☎️", 20, 150, 370);
            Drawn.Put(canvas, "👋🏻", 290, 0, 220);
        });
        Sprite.Paint(WrongNumber, 512, canvas =>
        {
            // Somebody else has answered.
            Drawn.Fill(canvas, "M 130 10 H 350 Q 392 10 392 52 V 460 Q 392 502 350 502 H 130 Q 88 502 88 460 V 52 Q 88 10 130 10 Z", "#3B4258", "#232839");
            Drawn.Fill(canvas, "M 116 60 H 364 V 440 H 116 Z", "#CDEBFF", "#9CCBF6");
            Drawn.Put(canvas, "🐱", 118, 120, 244);
            Drawn.Put(canvas, "❌", 280, 270, 220);
        });
    }
}
