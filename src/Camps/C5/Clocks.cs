namespace Kestova.Camps;

/// <summary>Clocks to set.</summary>
static class Clocks
{
    const float ClockX = 430, PadX = 430, PadY = -85, Key = 136;

    /// <summary>A digital clock with its two panels of numbers, and a dial that goes with it. They take the right side of the stage.</summary>
    public static Node[] ToSet(SetTheClock part, params IReadOnlyList<int> minutes)
    {
        part.hands = Clock(0, 0, -60, 250, 330);
        part.hourPanel = Pad("hours", [.. Enumerable.Range(1, 12)], "0", part.ClickHourItem);
        part.minutePanel = Pad("minutes", minutes, "00", part.ClickMinuteItem);
        var (hours, rest) = (Box("hour", -150), Box("minute", 150));
        (part.hourText, part.minuteText) = (hours["text"].Get<Label>(), rest["text"].Get<Label>());
        hours.Need<Button>().Clicked.Add(part.ShowHourPanel);
        rest.Need<Button>().Clicked.Add(part.ShowMinutePanel);
        return [part.hands, Panel("digital clock", ClockX + 60, 250, 640, 290, Color.White, hours, rest, Text(":", 150, 0, 10, 60, 200, weight: 800)), part.hourPanel, part.minutePanel];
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

    /// <summary>Somebody does something on the left, where it is done.</summary>
    public static Node Doer(Place where, string who, Pose pose, Sprite? thing) =>
        Later(Page(where, Friend(who, -620, pose, 1.05f, holds: thing).FacingRight()));

    static Node Box(string name, float x) => Group(name, x, 0, 250, 220, new Shape { Color = Color.Ink, Radius = 36 }, Text("00", 150, 0, 0, 240, 200, "#7FE3F0", weight: 800));

    static Node Pad(string name, IReadOnlyList<int> numbers, string format, Action<int> chosen)
    {
        var columns = numbers.Count > 6 ? 6 : numbers.Count;
        var rows = (numbers.Count + columns - 1) / columns;
        return Later(Panel(name, PadX, PadY, columns * (Key + 14) + 40, rows * (Key + 14) + 40, Color.Blue.Lighter(.45f), [new PopUp(), .. numbers.Zip(InRows(numbers.Count, columns, Key + 14, Key + 14), (number, at) =>
            Group($"{name} {number}", at.X, at.Y, Key, Key,
                new Shape { Radius = 36, Shadow = 6 }, Text(number.ToString(format), 80, 0, 0, Key, weight: 800)).Calls(chosen, number))]));
    }
}
