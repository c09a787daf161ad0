/*
 * Draws doors, a lift, a small house, a flag and a few props from vector paths, and registers each
 * drawing under a text name through Sprite.Paint. Paint runs once at module load and hands each
 * name a callback, which draws through the shared helpers: Closed and Open both start from Frame,
 * and House calls Room twice. Coordinates fit a 512 by 512 canvas with y growing downwards, and
 * later shapes cover earlier ones, so the order of the calls is part of each drawing. Hall stands
 * apart: it returns the nodes of a backdrop and holds no doors itself.
 */
namespace Kestova.Camps;

/// <summary>
/// A house with many doors: "red door", "blue door" …, "open red door" …, an "open door", a "lift" and an "open lift"; a fist that knocks ("knock"), a "neighbour" at his door,
/// who lives "upstairs" and "downstairs"; and a flag, "flag down" and "flag up".
/// </summary>
static class Doors
{
    /// <summary>
    /// Each name becomes part of two sprite names, so "red" yields "red door" and "open red door";
    /// renaming an entry changes both.
    /// </summary>
    public static readonly (string Name, string Light, string Dark)[] Colours =
        [("red", "#FF7F7F", "#D94A55"), ("blue", "#7DB8FF", "#3F7FDB"), ("green", "#8FDB85", "#46A35A"), ("yellow", "#FFE07A", "#F0AE2E"),
            ("purple", "#C4A2FA", "#8A5FD6"), ("orange", "#FFB46B", "#EB7F2F"), ("white", "#FFFFFF", "#D5DEEC"), ("pink", "#FFB3D1", "#EE6FA0")];

    /// <summary>
    /// The runtime calls this by itself before other code of the module is used, which requires it
    /// to stay static, without parameters and returning nothing.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        foreach (var (name, light, dark) in Colours) Sprite.Paint($"{name} door", 512, canvas => Closed(canvas, light, dark));
        foreach (var (name, light, dark) in Colours) Sprite.Paint($"open {name} door", 512, canvas => Open(canvas, light, dark));
        Sprite.Paint("open door", 512, canvas => Open(canvas, "#B97B4B", "#8A5A3C"));
        Sprite.Paint("lift", 512, canvas => Lift(canvas, 0));
        Sprite.Paint("open lift", 512, canvas => Lift(canvas, 100));
        Sprite.Paint("knock", 512, canvas =>
        {
            Closed(canvas, "#E3B27F", "#B97B4B");
            foreach (var (way, wide) in new[] { ("M 176 150 Q 140 214 176 278", 15f), ("M 136 122 Q 84 214 136 306", 13) }) Drawn.Line(canvas, way, "#FFC93C", wide);
            ((Sprite)"✊🏻").Paint(canvas, new(176, 86, 436, 346));
        });
        Sprite.Paint("neighbour", 512, canvas =>
        {
            // The body comes after the head because its top at 356 has to cover the chin, whose
            // box reaches down to 370.
            Open(canvas, "#B97B4B", "#8A5A3C");
            ((Sprite)"👴🏻").Paint(canvas, new(136, 120, 386, 370));
            Drawn.Fill(canvas, "M 150 512 Q 150 360 260 356 Q 372 360 372 512 Z", "#7FC48E", "#4F9A66");
            ((Sprite)"👋🏻").Paint(canvas, new(330, 250, 470, 390));
        });
        Sprite.Paint("upstairs", 512, canvas => House(canvas, true));
        Sprite.Paint("downstairs", 512, canvas => House(canvas, false));
        Sprite.Paint("hanging lamp", 512, canvas =>
        {
            // The cord ends at 260, hidden under the shade that begins at 240. The shade also
            // covers the upper half of the bulb, so only the part from 340 to 384 glows below it.
            Drawn.Line(canvas, "M 256 0 V 260", "#43557A", 12);
            Drawn.Fill(canvas, "M 216 340 A 40 44 0 0 1 296 340 A 40 44 0 0 1 216 340 Z", "#FFF6C9", "#FFD45E");
            Drawn.Fill(canvas, "M 206 240 H 306 L 386 340 H 126 Z", "#FF8A7A", "#D9564F");
        });
        Sprite.Paint("white dust", 512, canvas =>
        {
            // Remainders scatter the spots without chance, so the picture is the same each time.
            // For i = 5, x is 60 + 485 % 390 = 155, y is 30 + 305 = 335 and the width is 14 + 1 *
            // 8 = 22.
            for (var i = 0; i < 30; i++) Drawn.Line(canvas, $"M {60 + i * 97 % 390} {30 + i * 61 % 440} h 1", i % 2 == 0 ? "#FFFFFF" : "#E3E8F2", 14 + i % 4 * 8);
        });
        Sprite.Paint("flag down", 512, canvas => Flag(canvas, 392));
        Sprite.Paint("flag up", 512, canvas => Flag(canvas, 44));
    }

    /// <summary>
    /// Has to be drawn first: the door or opening laid over it spans 120 to 392 and leaves a border
    /// of 24 at either side.
    /// </summary>
    static void Frame(SKCanvas canvas) => Drawn.Fill(canvas, "M 96 512 V 24 Q 96 4 116 4 H 396 Q 416 4 416 24 V 512 Z", "#FFFFFF", "#DCE4F0");

    static void Closed(SKCanvas canvas, Color light, Color dark)
    {
        Frame(canvas);
        Drawn.Fill(canvas, "M 120 512 V 28 H 392 V 512 Z", light, dark);
        // Four panels, each 92 wide, cover 150 to 242 and 270 to 362. The rows leave 236 to 284
        // free, where the knob fits with its height from 244 to 280.
        foreach (var (top, bottom) in new[] { (62, 236), (284, 470) })
            foreach (var x in new[] { 150, 270 }) Drawn.Fill(canvas,
                $"M {x + 10} {top} H {x + 82} Q {x + 92} {top} {x + 92} {top + 10} V {bottom - 10} Q {x + 92} {bottom} {x + 82} {bottom} H {x + 10} Q {x} {bottom} {x} {bottom - 10} V {top + 10} Q {x} {top} {x + 10} {top} Z", dark.Fade(.34f), dark.Fade(.2f));
        Drawn.Fill(canvas, "M 344 262 A 18 18 0 0 1 380 262 A 18 18 0 0 1 344 262 Z", "#FFE48A", "#D9982B");
    }

    // The room behind it is light, and the door stands inside at the left.
    static void Open(SKCanvas canvas, Color light, Color dark)
    {
        Frame(canvas);
        Drawn.Fill(canvas, "M 120 512 V 28 H 392 V 512 Z", "#FFF3C9", "#FFDA8F");
        Drawn.Fill(canvas, "M 120 512 V 430 H 392 V 512 Z", "#E2A56C", "#C98550");
        // The far edge runs only from 62 to 480 while the hinge side keeps its full height, which
        // makes the door seem to swing inwards.
        Drawn.Fill(canvas, "M 120 512 V 28 L 164 62 V 480 Z", light, dark);
    }

    /// <summary>
    /// The gap is how far each half slides from the middle. With 0 they meet but for a seam of 4;
    /// with 100 the left ends at 154 and the right begins at 358, baring the cabin painted before
    /// them. Beyond 180 the halves would turn inside out.
    /// </summary>
    static void Lift(SKCanvas canvas, int gap)
    {
        Drawn.Fill(canvas, "M 40 512 V 34 Q 40 6 68 6 H 444 Q 472 6 472 34 V 512 Z", "#A9B8D0", "#7486A8");
        Drawn.Fill(canvas, "M 74 512 V 108 H 438 V 512 Z", "#FFF6D6", "#FFE1A0");
        Drawn.Fill(canvas, $"M 74 512 V 108 H {254 - gap} V 512 Z M {258 + gap} 512 V 108 H 438 V 512 Z", "#E6EDF7", "#AEBDD4");
        Drawn.Line(canvas, $"M {254 - gap} 112 V 508 M {258 + gap} 112 V 508", "#8194B5", 5);
        Drawn.Fill(canvas, "M 166 24 H 346 V 92 H 166 Z", "#2B3A5C", "#1D2945");
        Drawn.Fill(canvas, "M 186 80 L 216 36 L 246 80 Z", "#8FF07F", "#57C568");
        Drawn.Fill(canvas, "M 266 36 H 326 L 296 80 Z", "#FFB46B", "#F07F3F");
    }

    // Without its front wall: two rooms, one above the other, and all of Rabbit in one of them.
    static void House(SKCanvas canvas, bool up)
    {
        Drawn.Fill(canvas, "M 0 70 L 60 4 H 452 L 512 70 Z", "#FF8A7A", "#D9564F");
        Drawn.Fill(canvas, "M 16 66 H 496 V 510 H 16 Z", "#B97B4B", "#8A5A3C");
        // The rooms cover 78 to 282 and 294 to 498, so a strip of 12 of the brown wall remains
        // between them as the ceiling.
        Room(canvas, 78, "#CFEBFF", "#A9D6F5", up);
        Room(canvas, 294, "#FFE3C4", "#FBCB98", !up);
    }

    static void Room(SKCanvas canvas, int top, string light, string dark, bool isHome)
    {
        Drawn.Fill(canvas, $"M 30 {top} H 482 V {top + 204} H 30 Z", light, dark);
        Drawn.Fill(canvas, $"M 30 {top + 180} H 482 V {top + 204} H 30 Z", "#E2A56C", "#C98550");
        ((Sprite)(top < 200 ? "🛏️" : "🛋️")).Paint(canvas, SKRect.Create(310, top + 44, 160, 160));
        // The rabbit keeps to 70 to 286, clear of the furniture that starts at 310.
        if (isHome) Doing("rabbit", Pose.Wave).Paint(canvas, SKRect.Create(70, top - 8, 216, 216));
    }

    static void Flag(SKCanvas canvas, int top)
    {
        Drawn.Fill(canvas, "M 96 480 H 216 Q 230 480 230 512 H 82 Q 82 480 96 480 Z", "#B97B4B", "#8A5A3C");
        Drawn.Line(canvas, "M 156 30 V 486", "#C3CDDD", 18);
        Drawn.Fill(canvas, "M 134 22 A 22 22 0 0 1 178 22 A 22 22 0 0 1 134 22 Z", "#FFE48A", "#E0A52E");
        // The height only chooses between two fixed shapes: 392 gives the limp cloth at the foot
        // of the pole, 44 the waving one with the carrot.
        if (top > 200) Drawn.Fill(canvas, "M 166 360 Q 230 360 214 420 Q 236 470 166 470 Z", "#FF7F8F", "#D94A55");
        else
        {
            Drawn.Fill(canvas, "M 166 44 Q 250 12 330 50 Q 420 88 500 50 V 226 Q 420 264 330 226 Q 250 188 166 220 Z", "#FF7F8F", "#E2495C");
            ((Sprite)"🥕").Paint(canvas, new(262, 66, 402, 206));
        }
    }

    /// <summary>A long hall: doors stand at its wall, and friends before it.</summary>
    public static Node[] Hall(Color wall) =>
    [
        // Striped paper above white boards.
        Box(0, 160, 1924, 800, 0, wall, wall.Darker(.05f)), .. SideBySide(13, 150).Select(x => Box(x, 160, 74, 800, 0, wall.Lighter(.4f), wall.Lighter(.25f))),
        Box(0, -128, 1924, 190, 0, "#FFFFFF", "#F1E9DD"), .. SideBySide(9, 216).Select(x => Box(x, -132, 176, 130, 14, "#F3ECE1", "#FFFFFF")), Box(0, -34, 1924, 20, 8, "#FFFFFF", "#E3D9CB"),
        Flat("floor", 0, -385, 1924, 314, "#D9A878", 0), Flat("skirting", 0, -222, 1924, 22, Color.White, 0),
        Flat("carpet", 0, -362, 1924, 150, "#D96B7A", 0), Flat("edge", 0, -292, 1924, 10, "#FFD9A0", 0),
    ];
}
