using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>What people do on the phone: "speak", "video call", "hang up", "wrong number"; and who is on the other side.</summary>
static class Calls
{
    public const string Speak = "speak", VideoCall = "video call", HangUp = "hang up", WrongNumber = "wrong number", Message = "text message", Ring = "🔔";

    /// <summary>Somebody is at home, and a window shows who has answered.</summary>
    public static Node Between(Node here, Node there, params IEnumerable<IPiece?> with) => Page(Place.LivingRoom,
    [
        here,
        Panel("window", 330, 115, 1130, 650, Color.White),
        Photo(there, 330, 115, 1090),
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
        Sprite.Paint(Speak, 512, _ => Group("speak", 0, 0, 512, 512,
            Pic("🦊", -90, -60, 330),
            Pic("📱", 90, -70, 150),
            Text("A", 120, 60, 140, 130, color: "#F2647A", weight: 800),
            Text("B", 100, 150, 60, 130, color: "#3D9BFF", weight: 800),
            Text("C", 130, 170, 190, 130, color: "#57C568", weight: 800)));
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
            Drawn.Put(canvas, "💬\uFE0F", 0, 0, 512);
            Drawn.Line(canvas, "M 122 160 H 390 M 122 222 H 286", "#3D9BFF", 26);
            Drawn.Put(canvas, "❤️", 306, 186, 96);
        });
        Sprite.Paint(HangUp, 512, canvas =>
        {
            Drawn.Put(canvas, "☎️", 30, 110, 420);
            Drawn.Put(canvas, "👇🏻", 190, -6, 190);
        });
        Sprite.Paint(WrongNumber, 512, canvas =>
        {
            Drawn.Put(canvas, "📱", 60, 20, 400);
            Drawn.Put(canvas, "❌", 240, 250, 250);
        });
    }
}
