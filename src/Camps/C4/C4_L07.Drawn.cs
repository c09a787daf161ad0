namespace Kestova.Camps;

// Each sheep wears her number.
public sealed partial class C4_L07
{
    // Where it hangs while she does that, counted from the middle of her picture, and how it is turned.
    static readonly Dictionary<string, (float X, float Y, float Turn)> plates = new()
    {
        ["sits"] = (0, -118, 0),
        ["laughs"] = (0, -118, 0),
        ["waves"] = (14, -118, 0),
        ["gasps"] = (7, -140, 0),
        ["holds"] = (0, -155, 0),
        ["stands"] = (84, -66, 0),
        ["jumps"] = (56, -66, -24),
        ["lies"] = (90, -140, 0),
        ["sleeps"] = (84, -158, 0),
        ["bows"] = (110, -56, 0),
    };

    /// <summary>The picture of a sheep with this number. She sits, laughs, waves, gasps, holds, stands, jumps, lies, sleeps or bows, and looks to the left, or "jumps right".</summary>
    static Sprite Counted(int number, string does) => $"counted sheep {number} {does}";

    static Node Sheep(int number, string does, float x, float y, float size) => Pic(Counted(number, does), x, y, size);

    /// <summary>She stands for ten, and wears something.</summary>
    static Node Ten(float x, float y, float size, string does, Sprite hat) => AsOne(Sheep(10, does, 0, 0, size), Pic(hat, 0, size * .45f, size * .42f)).At(x, y);

    /// <summary>They lie side by side, and their numbers are on the blanket. Nobody has the number 0.</summary>
    static Node InOneBed(float x, float foot, params IReadOnlyList<(string Who, int Number)> all)
    {
        const float apart = 400;
        var wide = all.Count * apart;
        float[] places = [.. SideBySide(all.Count, apart).Select(at => x + at)];
        return AsOne(
        [
            Box(x, foot + 400, wide + 60, 560, 90, "#C98A55", "#8F5A36"),
            .. places.Select(at => Pic("pillow", at, foot + 410, apart * 1.1f)),
            .. places.Zip(all, (at, one) => (one.Number > 0 ? Friend(one.Who, at, Pose.Sit, 1.35f, foot + 190) : Friend(one.Who, at, size: .95f, y: foot)).Feels(Feeling.Asleep)),
            Duvet(x, foot + 90, wide + 120, 310, "#7A5BD6"),
            .. places.Zip(all, (at, one) => one.Number == 0 ? null : Panel("number", at, foot + 110, 210, 130, Color.White, Text($"{one.Number}", 100, 0, 0, 200, weight: 800))),
        ]);
    }

    /// <summary>Zarir's bed as he dreams of it, as wide as the stage, with others beside him and a number on its blanket.</summary>
    /// <param name="side">1 if he lies on the left, and -1 on the right.</param>
    static Node WideBed(Feeling feels, int number, int side, params IEnumerable<IPiece?> besideHim) => AsOne(
    [
        Box(0, -80, 1860, 700, 90, "#C98A55", "#8F5A36"),
        Box(0, -80, 1790, 560, 70, "#DCE9FF", "#A9C2EE"),
        Pic("pillow", -620 * side, -20, 640),
        AsOne(besideHim).At(320 * side, 0),
        Friend("zarir", -620 * side, size: 1.3f, y: -530).Feels(feels),
        Duvet(0, -390, 1900, 320, "#7A5BD6"),
        Text($"{number}", 170, 320 * side, -338, 600, color: Color.White, weight: 800),
    ]);

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("counted sheep", 512, WithNumber);
        Sprite.Paint("ten sheep", 1024, about => about.Split(' ') is not [var colour, var does] ? null
            : Group("", 0, 0, 600, 600, InRows(10, 5, 94, 84).Select((at, i) => Pic($"sheep {does}", at.X + i / 5 * 20 - 10, at.Y, 235).Lit(wool[int.Parse(colour, System.Globalization.CultureInfo.InvariantCulture)]))));
        Feeling[] tired = [Feeling.Happy, Feeling.None, Feeling.Bored, Feeling.Tired, Feeling.Tired, Feeling.Asleep];
        foreach (var (i, feels) in tired.Index()) Sprite.Paint($"zarir in bed {i}", 1024, () => Group("", 0, 0, 1000, 1000, InBed(feels, 0, -330, 1.15f)));
    }

    static Node? WithNumber(string about)
    {
        if (about.Split(' ') is not [var number, var does, ..] || !plates.TryGetValue(does, out var plate)) return null;
        var side = about.EndsWith(" right", StringComparison.Ordinal) ? -1 : 1;
        Color ink = int.Parse(number, System.Globalization.CultureInfo.InvariantCulture) / 10 % 2 == 0 ? "#2B79D9" : "#D9436E";
        return Group("", 0, 0, 512, 512,
            new Node { Size = new(512, 512), Scale = new(side, 1), With = { Pic($"sheep {does}", 0, does == "jumps" ? 10 : 80, 700) } },
            Group("plate", plate.X * side, plate.Y, 190, 122,
                new Shape { Color = Color.White, Bottom = "#FFF1D6", Radius = 34, Border = 9, BorderColor = ink },
                Text(number, number.Length > 2 ? 92 : 108, 0, 0, 190, 122, ink, weight: 800)).Turned(plate.Turn * side));
    }
}
