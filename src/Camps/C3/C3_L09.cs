/*
 * Holds the words, phrases, places and hosts of the train lesson, builds its carriage pages and
 * paints its pictures. Paint registers the pictures by name, and Wall, Seat and the word list ask
 * for them by the same names, so a name has to agree in both places. Inside shows the land through
 * the hole in the painted wall, sliding from 330 to -330 over nine seconds; a river is set higher
 * than other land.
 */
namespace Kestova.Camps;

/// <summary>Fox has the window seat, until the train goes through a tunnel.</summary>
public sealed partial class C3_L09 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The train trip", "🚞");

    public override Place[] Places => [Place.Station, Place.Mountains, Place.River, Place.Hills, Place.Hills, Place.Cave, Place.Mountains, Place.Hills];

    /// <summary>
    /// Eight hosts beside eight places, matched by position. The fourth pair, Hills and fox, is
    /// also what V4 hands to AskOnPages, so change them together.
    /// </summary>
    public override string[] Hosts => ["fox", "pip", "bear", "fox", "panda", "pip", "mouse", "fox"];

    const string Ticket = "🎫", Tunnel = "tunnel";

    public override Word[] Words =>
    [
        new("ticket", Ticket, "Here is my ticket!"),
        new("seat", seat, "This is my seat."),
        new("village", village, "I can see a village."),
        new("tunnel", Tunnel, "Oh! It's dark in the tunnel."),
        new("mountain", mountain, "I can see a mountain. It's so high!"),
    ];

    public override Phrase[] Phrases => ["Where is my seat?", "I can see a mountain."];

    public override Phrase[] Tale => ["Fox has a window seat.", "Then comes the tunnel, and it's dark.", "When it's light again, Pip sits there."];

    /// <summary>
    /// These are Sprite values so that Paint can register each picture under its Name, while pages
    /// and words use the same field.
    /// </summary>
    static readonly Sprite seat = "train seat", village = "village by the railway", mountain = "mountain by the railway";

    const string inside = "inside of the mountain train", outside = "mountain train from outside";

    /// <summary>Inside a train, seen from so near. Outside everything goes by.</summary>
    static Node Inside(Backdrop land, float zoom, float x, float y, IEnumerable<Node> passing, params IEnumerable<IPiece?> with) => new Node("page")
    {
        With = { Landscape(land, 1.5f, 330, land.Place == Place.River ? 265 : 40).Moves(-330, land.Place == Place.River ? 265 : 40, 0, 9), passing, Wall(inside, zoom, x, y), with },
    }.Fill();

    /// <summary>From outside one sees who looks out, and who looks in.</summary>
    static Node Outside(IEnumerable<Node> atTheWindow, params IEnumerable<IPiece?> with) => new Node("page")
    {
        With = { Box(0, 0, 1920, 1080, 0, "#FFE9C4", "#E8B98A"), atTheWindow, Wall(outside, 1, 0, 0), with },
    }.Fill();

    /// <summary>
    /// At zoom 1 the wall just fills the page. A shift may be at most (zoom - 1) × half the page,
    /// or the wall's edge comes into view: zoom 1.25 on a page 1080 high allows 135, and V4 uses
    /// 110.
    /// </summary>
    static Node Wall(string side, float zoom, float x, float y) => Stretched(side, x, y, World.Width * zoom, World.Height * zoom);

    static Node Seat(float x, float y = -130, float size = 640) => Pic(seat, x, y, size);

    /// <summary>
    /// Runs once as the module loads, before its other code, so the names are registered when the
    /// first page asks for them. A module initializer has to be static, without parameters and
    /// reachable from the whole module, hence internal.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // A rounded rectangle 1600 by 560 with corners of 60. Here y grows downward, unlike in the
        // pages, so 150 is the sill and -410 the top.
        const string window = "M -800 -350 V 90 Q -800 150 -740 150 H 740 Q 800 150 800 90 V -350 Q 800 -410 740 -410 H -740 Q -800 -410 -800 -350 Z";
        WholeStage.Paint(inside, canvas =>
        {
            // Wall and window are one path running in opposite directions, which makes the window
            // a hole for the land to show through. Keep the directions opposed.
            Drawn.Fill(canvas, $"M -980 -560 H 980 V 560 H -980 Z {window}", "#FFE9C4", "#E8B98A");
            Drawn.Fill(canvas, "M -980 230 H 980 V 420 H -980 Z", "#5CC2AE", "#33907F");
            Drawn.Fill(canvas, "M -980 420 H 980 V 560 H -980 Z", "#C98E5C", "#94603C");
            // Nine lines from -920 to 920, the fifth at 0, kept short of both edges of the green
            // band.
            foreach (var x in Enumerable.Range(0, 9)) Drawn.Line(canvas, $"M {x * 230 - 920} 250 V 405", "#2B7C6D", 8);
            Drawn.Line(canvas, "M -980 232 H 980", "#FFF3D6", 26);
            Drawn.Line(canvas, "M -980 420 H 980", "#2B7C6D", 14);
            Drawn.Line(canvas, window, "#C4523F", 44);
            // The narrow line over the wide one leaves a darker rim of 15 on either side.
            Drawn.Line(canvas, window, "#F28A6C", 14);
        });
        WholeStage.Paint(outside, canvas =>
        {
            Drawn.Fill(canvas, $"M -980 -560 H 980 V 560 H -980 Z {window}", "#F4606A", "#C22F45");
            Drawn.Fill(canvas, "M -980 200 H 980 V 268 H -980 Z", "#FFE7B8", "#F2BE74");
            Drawn.Line(canvas, window, "#FFF0D2", 40);
        });
        // Boxes are placed with y upward again. The legs end at -250, the lower edge of the 500
        // square, so a seat's picture stands on its own bottom edge. The cushion is last because
        // it overlaps the arms.
        Sprite.Paint(seat.Name, 768, () => Group("", 0, 0, 500, 500,
            AsOne(new[] { -110, 110 }.Select(x => Box(x, -205, 36, 90, 10, "#7C87A3", "#4A5068"))),
            Box(0, 50, 280, 370, 70, "#7DBBF7", "#3B7CCB"),
            AsOne(new[] { -70, 0, 70 }.Select(x => Box(x, 20, 12, 250, 6, "#A9D4FF80"))),
            Box(0, 180, 220, 92, 44, "#FFFFFF", "#DCE8F6"),
            AsOne(new[] { -172, 172 }.Select(x => Box(x, -70, 56, 170, 26, "#FFD76A", "#E8A030"))),
            Box(0, -120, 330, 110, 50, "#8FC8FF", "#3F82D6")));
        Sprite.Paint(village.Name, 768, () => Group("", 0, 0, 500, 500,
            Pic("scenery/oak", -190, -30, 250),
            Pic("scenery/cottage", 120, 30, 330),
            Pic("scenery/cottage", -110, -30, 340),
            Pic("scenery/cottage", 150, -110, 260),
            Near("bush", 10, -200, 170),
            Near("bush", -215, -205, 140)));
        // Body, shaded side and snow share the peak at 392, 168 and have to move together. The
        // green foot is painted last to cover their base.
        Sprite.Paint(mountain.Name, 768, canvas =>
        {
            Drawn.Fill(canvas, "M 14 690 Q 150 600 236 420 Q 330 190 392 168 Q 452 176 520 330 Q 620 590 754 690 Q 380 740 14 690 Z", "#B7A6DE", "#7583B8");
            Drawn.Fill(canvas, "M 392 168 Q 452 176 520 330 Q 560 430 610 520 Q 540 560 500 470 Q 430 330 392 168 Z", "#9C8FD0", "#6A76AE");
            Drawn.Fill(canvas, "M 296 300 Q 350 180 392 168 Q 446 176 498 284 Q 462 330 436 296 Q 408 356 380 304 Q 346 350 296 300 Z", "#FFFFFF", "#DCE8FA");
            Drawn.Fill(canvas, "M 6 700 Q 120 616 260 650 Q 420 690 560 636 Q 680 610 762 700 Q 380 760 6 700 Z", "#8FD468", "#5FAE48");
        });
        Sprite.Paint("two tickets", 512, () => Group("", 0, 0, 500, 500, Pic(Ticket, 20, 90, 430).Turned(16), Pic(Ticket, -10, -50, 430)));
        Sprite.Paint("ticket on the floor", 768, () =>
        {
            var ticket = Pic(Ticket, 0, 0, 490);
            // Squeezes the height from 490 to about 206 and leaves the width, so that the ticket
            // seems to lie flat.
            ticket.Scale = new(1, .42f);
            return Group("", 0, 0, 500, 500, ticket);
        });
    }
}
