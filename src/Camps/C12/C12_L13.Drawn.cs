/*
 * Draws the stadium from outside and from within. PaintStadium works from back to front on a
 * canvas: first the far wall, then the ovals of the seats, then the near storeys, which begin at
 * the rim of the largest oval. OnTheSand stacks openings, rows and guests and puts the pieces it
 * is given last, in front of them; at night it leaves the guests out. AtTheDoors pairs its door
 * places with names by Zip, so fewer names mean fewer doors.
 */
namespace Kestova.Camps;

// The old stadium in Rome: from outside, at its doors, and from the sand in its middle.
public sealed partial class C12_L13
{
    // Three floors of doors all round. Behind them one sees the seats, and what is left of the highest wall.
    static void PaintStadium(SKCanvas canvas)
    {
        // The canvas counts y downwards. The ring is an ellipse round (512, 400), so with wide =
        // 490 it reaches from x = 22 to x = 1002.
        const float wide = 490, deep = 120, rim = 400, floor = 132;
        const int doors = 17;
        // Wall, Door and the ovals share this paint, so each sets its colour before it draws.
        using var paint = new SKPaint { IsAntialias = true };
        // The far wall stays at 170 up to i = 8, then goes down unevenly: 160, 122, 112, 74, 64,
        // 26, 16, -22.
        for (var i = 0; i < doors; i++)
        {
            // It has fallen on the right, stone by stone.
            var high = i < 9 ? 170 : 170 - (i - 8) * 24 + i % 2 * 14;
            var (from, to) = (At(i, -deep), At(i + 1, -deep));
            // The added 30 keeps the last piece above zero (-22 + 30 = 8), and the lower foot
            // disappears behind the largest oval.
            Wall(from, to, rim + 30, high + 30, Sun(i).Darker(.12f));
            // At i = 11 the wall is 112 high and still has a door; at i = 12 it is 74 and has
            // none.
            if (high > 110) Door(from, to, rim - 34, 92, "#BFE0F5");
        }
        foreach (var (size, color) in new (float, Color)[] { (1, "#E9C794"), (.86f, "#C99F69"), (.74f, "#E9C794"), (.61f, "#C99F69"), (.48f, "#F9EED2") })
        {
            paint.Color = color;
            // Large ovals come first, as each smaller one covers their middle. Its centre sinks
            // too (423.92 for .48), so more is seen of the far seats.
            canvas.DrawOval(512, rim + (1 - size) * 46, wide * size, deep * size, paint);
        }
        for (var storey = 2; storey >= 0; storey--)
            for (var i = 0; i < doors; i++)
            {
                var (from, to) = (At(i, deep), At(i + 1, deep));
                // The feet are at 532, 664 and 796, from the top storey down.
                var foot = rim + floor * (3 - storey);
                Wall(from, to, foot, floor, Sun(i));
                Wall(from, to, foot - floor + 16, 16, Sun(i).Lighter(.35f));
                Door(from, to, foot, 92, "#7A5232");
            }

        static SKPoint At(int door, float deep)
        {
            // Equal turns make narrow doors at the sides and wide ones in the middle: about 8 for
            // door 0, about 90 for door 8.
            var turn = door * MathF.PI / doors;
            return new(512 - wide * MathF.Cos(turn), deep * MathF.Sin(turn));
        }

        // The sun stands on the left.
        static Color Sun(int door) => ((Color)"#F3D6A2").Darker(MathF.Abs(door - 5) * .026f);

        void Wall(SKPoint from, SKPoint to, float foot, float high, Color color)
        {
            using var lines = new SKPathBuilder();
            // Neighbours overlap by 1.2, or smoothed edges would leave thin gaps between them.
            lines.AddPoly([new(from.X - .6f, from.Y + foot), new(to.X + .6f, to.Y + foot), new(to.X + .6f, to.Y + foot - high), new(from.X - .6f, from.Y + foot - high)]);
            using var path = lines.Detach();
            paint.Color = color;
            canvas.DrawPath(path, paint);
        }

        void Door(SKPoint from, SKPoint to, float foot, float high, Color color)
        {
            var width = (to.X - from.X) * .6f;
            paint.Color = color;
            // A fifth of the span stays free on each side. Invariant formatting keeps decimal
            // commas out of the path, which would be read as separators.
            using var path = SKPath.ParseSvgPathData(FormattableString.Invariant($"M {from.X + width / 3} {from.Y + foot} V {from.Y + foot - high + width / 2} A {width / 2} {width / 2} 0 0 1 {to.X - width / 3} {to.Y + foot - high + width / 2} V {to.Y + foot} Z"));
            canvas.DrawPath(path, paint);
        }
    }

    // It bends round whoever stands on the sand.
    static Node Row(float top, float high, Color light, Color shade) => AsOne(
        Cut(FormattableString.Invariant($"M -1000 -70 Q 0 70 1000 -70 V {high} H -1000 Z"), 6, light, shade).At(0, top),
        Cut("M -1000 -70 Q 0 70 1000 -70 V -40 Q 0 100 -1000 -40 Z", 2, "#FBEBCB").At(0, top));

    // They leave room for whoever stands in the middle.
    static Node Guests(float seat, float size, float x, params IReadOnlyList<string> who) =>
        AsOne(who.Select((guest, i) => (Who: guest, X: (i < 2 ? -1 : 1) * (i is 0 or 3 ? x : x - 370))).Select(g => Friend(g.Who, g.X, Pose.Listen, size, seat + 70 * g.X * g.X / 1000000).Floating().Meant()));

    /// <summary>On the sand, between the rows: nobody sits there at night.</summary>
    static Node OnTheSand(Mood hour, params IEnumerable<IPiece?> with) => View(Place.Hills, hour, 1,
    [
        Cut("M -1000 -250 L -520 -250 L -470 -215 L -260 -225 L -200 -160 L 20 -170 L 90 -110 L 1000 -110 V 300 H -1000 Z", 8, "#F0D5A8", "#CFA878").At(0, 190),
        .. SideBySide(9, 215).Select(x => Flat("opening", x, x < -200 ? 270 : 200, 100, 170, "#75606A", 50)),
        hour == Mood.Night ? null : Guests(25, .62f, 630, "🐱", "owl", "mum", "bear"),
        Row(110, 400, "#E9C794", "#C99F69"),
        hour == Mood.Night ? null : Guests(-200, .72f, 770, "mouse", "jun", "pip", "mei"),
        Row(-90, 400, "#DDB780", "#B98D58"),
        .. SideBySide(5, 400).Select(x => Flat("opening", x, -190 + 70 * x * x / 1000000, 110, 140, "#66525E", 55)),
        Cut("M -1000 -60 Q 0 60 1000 -60 V 400 H -1000 Z", 4, "#FBEFCF", "#EBD3A0").At(0, -250),
        .. with,
    ]);

    /// <summary>Four of its eighty doors, and who comes through them.</summary>
    static Node AtTheDoors(params IReadOnlyList<string> who) => Page(Place.Hills,
    [
        Box(0, 100, 2000, 1000, 0, "#F3D6A2", "#D9B27A"), Box(0, 420, 2000, 60, 0, "#FBEBCB", "#E3C08C"),
        .. SideBySide(4, 460).Zip(who, (x, guest) => AsOne(Flat("frame", x, -30, 390, 740, "#FBEBCB", 195), Flat("opening", x, -45, 330, 700, "#66525E", 165), Friend(guest, x, Pose.Cheer, 1, -370))),
    ]);
}
