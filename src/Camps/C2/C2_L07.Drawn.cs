/*
 * Gives names to pictures that are drawn in code, so that scenes can ask for them like any other
 * sprite. Both initializers hand Sprite.Paint a name, a canvas size and a lambda that paints, and
 * the runtime calls them by itself before the module's other code needs the names. Several
 * pictures start from an existing sprite and draw over it, so there the order of strokes matters.
 * Face is shared by the worm in a bow and the worm as a rope.
 */
namespace Kestova.Camps;

/// <summary>Those who can't sleep, and those who can: "worm as a rope", "moon asleep", "owl's watch/3" or "owl's watch/asleep".</summary>
static class Sleepless
{
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("mei yawns", 512, canvas =>
        {
            // A radius of 250 on a square of 500 makes the clip a circle, and Clear then colours
            // just the inside of it.
            canvas.ClipRoundRect(new(new(6, 6, 506, 506), 250), antialias: true);
            canvas.Clear((Color)"#BFD2FF");
            Actor.Paint(canvas, new(256, -30, 256, 900), "mei", Pose.Think, feeling: Feeling.Tired);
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
            // The same path is drawn twice, 66 wide and then 50, which leaves a darker edge of 8
            // on both sides.
            Drawn.Line(canvas, bow, "#D9607F", 66);
            Drawn.Line(canvas, bow, "#F5A3B5", 50);
            Face(canvas, 376, 430);
        });
    }

    [ModuleInitializer]
    internal static void PaintTheNight()
    {
        Sprite.Paint("owl's watch", 768, (canvas, about) =>
        {
            // The canvas is 768 wide, and 768 / 1.5 = 512, so everything below is measured in
            // units of 512.
            canvas.Scale(1.5f);
            ((Sprite)C2_L07.Watch).Paint(canvas, new(0, 0, 512, 512));
            Drawn.Fill(canvas, "M 113 256 a 143 143 0 1 0 286 0 a 143 143 0 1 0 -286 0 Z", "#45298F", "#5A35AE");
            // A number after the slash gives hands, anything else gives a face. Only "asleep"
            // closes the eyes, so "awake" or an unknown word leaves them open.
            if (int.TryParse(about[0], out var hour))
            {
                // An hour is 30 degrees, and cos is subtracted because y grows downwards. For 3,
                // sin is 1 and cos about 0, so the hand ends at 330, 256. The long hand stays
                // upright, so only full hours can be shown.
                var (sin, cos) = MathF.SinCos(hour * MathF.PI / 6);
                Drawn.Line(canvas, $"M 256 256 V 150 M 256 256 L {256 + 74 * sin} {256 - 74 * cos}", "#EDE6FF", 21);
                Drawn.Line(canvas, "M 256 256 v .1", "#FFC93C", 50);
            }
            else
            {
                var eyes = about[0] == "asleep" ? "M 172 232 q 26 26 52 0 M 288 232 q 26 26 52 0" : "M 198 214 v 20 M 314 214 v 20";
                Drawn.Line(canvas, eyes, "#FFFFFF", about[0] == "asleep" ? 15 : 38);
                Drawn.Line(canvas, about[0] == "asleep" ? "M 256 316 v 8" : "M 206 300 q 50 50 100 0", "#FF9DB8", about[0] == "asleep" ? 44 : 18);
            }
        });
        Sprite.Paint("moon asleep", 768, canvas =>
        {
            // Moving comes before scaling, so the offset isn't enlarged. The moon is 512 * 1.26 =
            // 645 high and ends at about 767, just inside the canvas, with the room above left for
            // the nightcap.
            canvas.Translate(60, 122);
            canvas.Scale(1.26f);
            ((Sprite)"🌕").Paint(canvas, new(0, 0, 512, 512));
            Drawn.Line(canvas, "M 130 250 q 38 40 76 0 M 306 250 q 38 40 76 0", "#8A4B1E", 17);
            Drawn.Line(canvas, "M 256 346 v 10", "#A8562A", 46);
            Drawn.PutAround(canvas, "nightcap", 250, 60, 300);
        });
        // Its stripes are somewhere else.
        Sprite.Paint("plain zebra", 768, canvas =>
        {
            using var white = new SKPaint { ColorFilter = SKColorFilter.CreateColorMatrix([1.2f, .06f, 0, 0, 0, .06f, 1.2f, 0, 0, 0, .02f, .02f, 1.05f, 0, 0, 0, 0, 0, 1, 0]) };
            // The filter works on the layer as a whole and takes effect at Restore. It brightens:
            // a grey of .7 becomes about .88 in red and green and .76 in blue.
            canvas.SaveLayer(white);
            ((Sprite)"gray horse laughs").Paint(canvas, new(-100, -132, 868, 836));
            canvas.Restore();
        });
        Sprite.Paint("stripes on a line", 1024, canvas =>
        {
            Drawn.Line(canvas, "M 0 150 Q 512 230 1024 150", "#F6E7C8", 12);
            for (var i = 0; i < 6; i++)
            {
                // The outer stripes hang higher, to follow the sagging line: y is 163.5 for i = 0
                // and 181.5 for i = 2 and 3.
                var (x, y) = (110 + i * 160, 186 - MathF.Abs(i - 2.5f) * 9);
                Drawn.Line(canvas, $"M {x} {y} q 44 {90 + i % 2 * 30} 4 {190 + i % 3 * 40} q -30 70 0 120", "#262238", 58);
                Drawn.Line(canvas, $"M {x} {y - 26} v 54", "#FF9A3C", 22);
            }
        });
        Sprite.Paint("blown out cake", 512, canvas =>
        {
            canvas.ClipRect(new(0, 100, 512, 512));
            ((Sprite)"🎂").Paint(canvas, new(0, 0, 512, 512));
        });
        Sprite.Paint("worm yawns", 768, canvas =>
        {
            ((Sprite)"worm laughs").Paint(canvas, new(0, 0, 768, 768));
            Drawn.Fill(canvas, "M 274 520 a 46 60 0 1 0 92 0 a 46 60 0 1 0 -92 0 Z", "#5E1230", "#8A2444");
            Drawn.Fill(canvas, "M 288 556 q 32 -36 64 0 q -32 40 -64 0 Z", "#FF9DB8", "#F07A9C");
            Drawn.Fill(canvas, "M 398 470 q 26 34 0 48 q -26 -14 0 -48 Z", "#BFE6FF", "#5DB4F2");
        });
        Sprite.Paint("worm as a rope", 1024, canvas =>
        {
            canvas.Scale(2);
            Drawn.Line(canvas, "M 24 150 Q 256 560 478 140", "#D9607F", 40);
            Drawn.Line(canvas, "M 24 150 Q 256 560 478 140", "#F5A3B5", 28);
            Face(canvas, 470, 110);
        });
    }

    static void Face(SKCanvas canvas, float x, float y)
    {
        // A line of .1 is nearly nothing but its round ends, so the width of 92 is the size of the
        // head.
        Drawn.Line(canvas, $"M {x} {y} h .1", "#FFB3C3", 92);
        foreach (var side in new[] { -18, 18 }) Drawn.Line(canvas, $"M {x + side} {y - 8} v 4", Color.Ink, 15);
        Drawn.Line(canvas, $"M {x - 14} {y + 16} q 14 14 28 0", "#7A1F35", 7);
    }
}
