namespace Kestova.Camps;

/// <summary>The big clock, which has legs and goes wherever somebody should know what time it is, and how it is set.</summary>
static class Clocks
{
    const float X = 480, Y = 55, Size = 640, Key = 114;

    /// <summary>Gives a clock arms and legs. Hands are where they are told, counted in its own size.</summary>
    public static Node WithLegs(Node clock, Vector2 left, Vector2 right)
    {
        var size = clock.Width;
        Vector2 Of(float x, float y) => new(x * size, y * size);
        Node Limb(Vector2 from, Vector2 by, Vector2 to) => Stroke($"M {Point(from.X, -from.Y)} Q {Point(by.X, -by.Y)} {Point(to.X, -to.Y)}", size * .05f, "#3F5FA8", "#2C4380");
        Node Glove(Vector2 at) => Oval(at.X, at.Y, size * .13f, size * .12f, Color.White, "#D5DDF0");
        foreach (var side in new[] { -1, 1 })
        {
            var (hip, foot, hand) = (Of(.16f * side, -.47f), Of(.2f * side, -.68f), side < 0 ? left * size : right * size);
            clock.Add(Limb(hip, (hip + foot) / 2, foot)).Index = 0;
            clock.Add(Oval(foot.X + side * size * .035f, foot.Y - size * .01f, size * .2f, size * .09f, "#FF6B5E", "#D9443F")).Index = 0;
            var shoulder = Of(.48f * side, .02f);
            clock.Add(Limb(shoulder, (shoulder + hand) / 2 + Of(.05f * side, -.06f), hand)).Index = 0;
            clock.Add(Glove(hand));
        }
        return clock;
    }

    /// <summary>The big clock at some hour, with both arms up.</summary>
    public static Node Big(int hour, float x, float y, float size) => WithLegs(Clock(hour, 0, x, y, size), new(-.62f, .2f), new(.64f, .26f));

    /// <summary>
    /// The big clock holds up a digital one. Its own numbers are tapped: first the hour, where the short hand goes, and then the minutes, where the long one goes. It takes the right side of the stage.
    /// </summary>
    public static Node[] ToSet(SetTheClock part, params IReadOnlyList<int> minutes)
    {
        part.hands = WithLegs(Clock(0, 0, X, Y, Size), new(-.6f, .42f), new(.64f, .2f));
        part.hourPanel = Pad("hours", Enumerable.Range(1, 12), "0", 30, Key, Color.White, Color.Ink, part.ClickHourItem);
        part.minutePanel = Pad("minutes", minutes, "00", 6, Key * 1.3f, Color.Orange, Color.White, part.ClickMinuteItem);
        var (hours, rest) = (Box("hour", -102), Box("minute", 102));
        (part.hourText, part.minuteText) = (hours["text"].Get<Label>(), rest["text"].Get<Label>());
        hours.Need<Button>().Clicked.Add(part.ShowHourPanel);
        rest.Need<Button>().Clicked.Add(part.ShowMinutePanel);
        return [Panel("digital clock", -130, 335, 440, 190, Color.White, hours, rest, Text(":", 110, 0, 8, 40, 150, weight: 800)), part.hands, part.hourPanel, part.minutePanel];
    }

    /// <summary>Pages to look at, and then a picture for each time that is to be set.</summary>
    public static Node LookThenSet(C5_L01_V4 part, Place place, IReadOnlyList<Node> pages, IReadOnlyList<string> lines, IReadOnlyList<Node> pictures, params IReadOnlyList<Question> questions)
    {
        (part.intermediateIntroContent, part.intermediateIntroClip) = ("Now set the clock. Touch the numbers!", Spoken("Now set the clock. Touch the numbers!"));
        part.intersectionNo = lines.Count;
        part.problems = [.. lines.Select(line => Ask(line)), .. questions];
        part.introItemsList = [.. pages];
        part.introItemsList.ShowOnly(0);
        part.quizItemsList = [.. pictures];
        part.introPanel = new Node("look") { With = { pages } }.Fill();
        part.introAnimationType = Entrance.None;
        part.quizPanel = Later(Group("set the clock", 0, 0, World.Width, World.Height, [.. pictures, .. ToSet(part, 0, 15, 30, 45)]));
        return On(place, Scene(part, part.introPanel, part.quizPanel));
    }

    /// <summary>Somebody waits on the left until the clock is right. Then it is time.</summary>
    public static Node InTime(Backdrop where, Node waits, params IEnumerable<IPiece?> does) =>
        Later(View(where, 1.25f, 160, 50, waits, Later("right", AsOne([new Instead { of = waits }, .. does]))));

    static Node Box(string name, float x) => Group(name, x, 0, 180, 150, new Shape { Color = Color.Ink, Radius = 30 }, Text("00", 112, 0, 0, 176, 140, "#7FE3F0", weight: 800));

    static Node Pad(string name, IEnumerable<int> numbers, string format, float degrees, float key, Color color, Color ink, Action<int> chosen) =>
        Later(Group(name, X, Y, 0, 0, [new PopUp(), .. numbers.Select(number =>
        {
            var (sin, cos) = MathF.SinCos(number * degrees * MathF.PI / 180);
            return Group($"{name} {number}", sin * Size * .365f, cos * Size * .365f, key, key,
                new Shape { Oval = true, Color = color, Bottom = color.Darker(.08f), Shadow = 6 }, Text(number.ToString(format), key * .6f, 0, 0, key, key, ink, weight: 800)).Calls(chosen, number);
        })]));
}
