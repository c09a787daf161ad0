/*
 * Builds clocks, calendar pages and thermometers from simple nodes, and changes what they show
 * later on. The parts that move or change are children with fixed names, such as "hour", "minute",
 * "face" and "level", and the setters find them by these names. The builders call the same setters
 * for the first value, so a reading is worked out in one place. Setters return their node, so that
 * calls can be chained.
 */
using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Clocks, calendars and thermometers.
public static partial class Kit
{
    /// <summary>A clock that shows any time. Its hands are the children "hour" and "minute".</summary>
    /// <param name="fromFar">Only four of its numbers show, large enough to be read on a photo.</param>
    public static Node Clock(int hour, int minute = 0, float x = 0, float y = 0, float size = 400, bool fromFar = false)
    {
        var face = size * .84f;
        var clock = Group("clock", x, y, size, size,
            new Shape { Oval = true, Color = Color.Blue.Lighter(.25f), Bottom = Color.Blue, Shadow = size * .03f },
            new Node("face") { Size = new(face, face), With = { new Shape { Oval = true, Bottom = "#EAF1FA", Touchable = false } } });
        // A clock smaller than 240 also gets four numbers, as twelve would be too small to read.
        // Counting in steps of 3 from 3 gives 3, 6, 9 and 12.
        var (every, high) = fromFar || size < 240 ? (3, .17f) : (1, .1f);
        for (var i = every; i <= 12; i += every)
        {
            // An hour is 30 degrees, counted clockwise from the top, so sine gives x and cosine y.
            // For 3 they are 1 and 0, which is the right edge.
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 6);
            clock.Add(Text($"{i}", size * high, sin * face * .39f, cos * face * .39f, size * high * 1.6f, weight: 800).Meant());
        }
        // The hands come after the numbers and the axle after the hands, so each lies over what it
        // has to cover. A hand turns near its lower end, because its pivot is at .06 of its
        // length.
        clock.Add(Hand("hour", .22f, .05f, Color.Ink));
        clock.Add(Hand("minute", .32f, .034f, Color.Orange));
        // Like the face and the hands, the axle lets touches through, so that a tap there still
        // meets the clock itself.
        clock.Add(Pill("axle", 0, 0, size * .075f, size * .075f, Color.Ink)).Get<Shape>()!.Touchable = false;
        return clock.SetTime(hour, minute);

        Node Hand(string name, float length, float thick, Color color) => new(name)
        {
            Size = new(size * thick, size * length),
            Pivot = new(.5f, .06f),
            With = { new Shape { Color = color, Radius = size * thick / 2, Touchable = false } },
        };
    }

    /// <summary>Blue numbers on a dark screen. Its children "hour" and "minute" are the two numbers.</summary>
    public static Node DigitalClock(int hour, int minute = 0, float x = 0, float y = 0, float width = 460)
    {
        var height = width * .46f;
        var clock = Panel("clock", x, y, width, height, Color.White,
            Panel("screen", 0, 0, width * .88f, height * .76f, Color.Ink),
            Number("hour", -.24f, Align.Right), Number("colon", 0), Number("minute", .24f, Align.Left));
        (clock["colon"].Get<Label>()!.Text, clock["screen"].Get<Shape>()!.Shadow) = (":", 0);
        // The two numbers are built empty and get their text here.
        return clock.SetTime(hour, minute);

        Node Number(string name, float at, Align align = Align.Center) => Named(name, Text("", height * .62f, at * width, 0, width * .4f, height * .76f, "#7FE3F0", align, 800));
    }

    /// <summary>Sets a clock of either kind: <c>clock.SetTime(7, 30)</c>.</summary>
    public static Node SetTime(this Node clock, int hour, int minute = 0)
    {
        // A label under "hour" means a digital clock; otherwise the hands are turned. Half past
        // seven gives "7" and "30", or -(7 * 30 + 15) = -225 and -180 degrees: negative, because
        // angles grow against the clock. The hour hand moves on with the minutes, and 19 stands
        // where 7 does. Digital hours stay as given, and minutes get two digits.
        if (clock["hour"].Get<Label>() is { } hours) (hours.Text, clock["minute"].Get<Label>()!.Text) = ($"{hour}", $"{minute:00}");
        else (clock["hour"].Angle, clock["minute"].Angle) = (-(hour % 12 * 30 + minute / 2f), -minute * 6);
        return clock;
    }

    /// <summary>Colours a part of a clock's face, as a quarter past: <c>Clock(3, 15).Slice(0, 15)</c>.</summary>
    public static Node Slice(this Node clock, int from, int to, Color? color = null)
    {
        // The slice is drawn in a box of 100 by 100 with y growing downwards, hence the minus
        // before the cosine. Minute 0 is at (50, 2) and minute 15 at (98, 50).
        var (a, b) = (At(from), At(to));
        // An arc over more than 30 minutes needs the flag for the long way round. The slice goes
        // into the face, which is the clock's first child, and so stays under numbers and hands.
        // Another call adds a further slice and leaves the earlier ones.
        clock["face"].Add(new Node("slice") { With = { new Form($"M50 50 L{a.X} {a.Y} A48 48 0 {(to - from > 30 ? 1 : 0)} 1 {b.X} {b.Y} Z", color ?? "#FFE08A") { Bottom = color ?? "#FFD060", Edge = 0, Touchable = false } } }.Fill());
        return clock;

        static Vector2 At(int minute) => new(50 + 48 * MathF.Sin(minute * MathF.PI / 30), 50 - 48 * MathF.Cos(minute * MathF.PI / 30));
    }

    /// <summary>A page of a calendar: <c>CalendarPage("June", "12")</c>.</summary>
    public static Node CalendarPage(string month, string day, float x = 0, float y = 0, float size = 320) => Panel("calendar", x, y, size, size * 1.06f, Color.White,
        Heading(month, size * .36f, Color.Red, size * Math.Min(.28f, 88 / new Label(month, 100) { Weight = 800 }.Measure().X)),
        Pill("ring", -size * .25f, size * .53f, size * .07f, size * .18f, Color.SoftInk), Pill("ring", size * .25f, size * .53f, size * .07f, size * .18f, Color.SoftInk),
        Text(day, size * .46f, 0, -size * .17f, size * .9f, size * .62f, weight: 800));

    /// <summary>A thermometer from -10 to 40 degrees. Its child "level" grows with <see cref="SetDegrees"/>.</summary>
    public static Node Thermometer(int degrees, float x = 0, float y = 0, float height = 560)
    {
        var width = height * .2f;
        var glass = Panel("thermometer", x, y, width * 1.9f, height, Color.White);
        glass.Add(Pill("bulb", 0, -height * .4f, width * .8f, width * .8f, Color.Red));
        glass.Add(Pill("tube", 0, height * .03f, width * .38f, height * .84f, Color.Mist.Darker(.05f)));
        // It stands in the middle of the bulb with its pivot at the lower edge, so a change of
        // height makes it grow upwards. Its height is 0 until SetDegrees below.
        glass.Add(new Node("level") { Position = new(0, -height * .4f), Pivot = new(.5f, 0), Size = new(width * .24f, 0), With = { new Shape { Color = Color.Red, Radius = width * .12f } } });
        // The marks use the same LevelOf as the red column, less the .4 by which that starts below
        // the middle, so both always agree.
        for (var mark = -10; mark <= 40; mark += 10) glass.Add(Text($"{mark}", height * .05f, width * .58f, LevelOf(mark, height) - height * .4f, width * .7f));
        // One looks how high it stands.
        return glass.SetDegrees(degrees).Meant();
    }

    /// <summary>Shows another temperature.</summary>
    public static Node SetDegrees(this Node thermometer, int degrees)
    {
        var level = thermometer["level"];
        // Uses the present height of the thermometer, while the marks keep the height it was built
        // with.
        level.Size = level.Size with { Y = LevelOf(degrees, thermometer.Height) };
        return thermometer;
    }

    /// <summary>
    /// The length of the column from the middle of the bulb. At a height of 560, -10 degrees give
    /// .14 * 560 = 78 and 20 degrees (.14 + 30 * .0134) * 560 = 304. Nothing is cut off outside -10
    /// to 40.
    /// </summary>
    static float LevelOf(int degrees, float height) => height * (.14f + (degrees + 10) * .0134f);

    // A coloured band along the upper edge of a panel, in the panel's own roundness.
    static Node Heading(string text, float height, Color color, float? letters = null) => new Node("heading")
    {
        With =
        {
            new Mask { Radius = 44 },
            new Node("band") { AnchorMin = new(0, 1), AnchorMax = new(1, 1), Pivot = new(.5f, 1), Size = new(0, height), With = { new Shape { Color = color, Touchable = false }, new Node("words") { With = { new Label(text, letters ?? height * .56f) { Color = Color.White, Weight = 800, Touchable = false } } }.Fill(12) } },
        },
    }.Fill();

    internal static Node Flat(this Node panel, float? radius = null)
    {
        // The node must have a Shape of its own. It is changed in place and returned for use in an
        // expression; without a radius given, it keeps its own.
        var shape = panel.Get<Shape>()!;
        (shape.Shadow, shape.Radius, shape.Touchable) = (0, radius ?? shape.Radius, false);
        return panel;
    }
}
