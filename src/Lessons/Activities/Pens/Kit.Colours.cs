using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Colouring with a brush that is dipped into pots.
public static partial class Kit
{
    static readonly Dictionary<string, Color> colours = new()
    {
        ["red"] = "#E5303F", ["orange"] = Color.Orange, ["yellow"] = Color.Yellow, ["green"] = Color.Green, ["blue"] = Color.Blue, ["purple"] = Color.Purple,
        ["pink"] = "#FF9CC0", ["brown"] = "#8A5A3C", ["black"] = "#2E3445", ["grey"] = "#A9B4C4", ["gold"] = "#FFB81C", ["white"] = Color.White,
    };

    /// <summary>A row of pots with paint below the stage's middle, each called by its colour. The first child of each is its wrong sign.</summary>
    public static Node[] Pots(params IReadOnlyList<string> names) => [.. SideBySide(names.Count, Math.Min(195, 1200f / names.Count)).Select((x, i) =>
        Group(names[i], 130 + x, -255, 140, 140, new Shape { Color = colours[names[i]], Radius = 70, Lip = 14, Border = 10, BorderColor = Color.White, Shadow = 8 }, WrongSign(110)))];

    /// <summary>The brush that a finger dips into them: first clean, then in each of the colours.</summary>
    public static Node Brush(params IReadOnlyList<string> names)
    {
        var brush = Group("brush", 830, -215, 170, 170, [Dipped("clean", Color.White), .. names.Select(name => Dipped(name, colours[name]))]);
        brush.Touchable = false;
        brush.Children.ShowOnly(0);
        return brush;
    }

    static Node Dipped(string name, Color colour) => Group(name, 0, 0, 170, 170,
        Pic("🖌️", 0, 0, 170),
        Group("paint", -56, -55, 52, 52, new Shape { Color = colour, Radius = 26, Border = 4, BorderColor = colour.Darker(.2f), Touchable = false }));

    /// <summary>Pale things on cards, beside the host and above the pots. The child "right" of each shows it in its colours.</summary>
    public static Node[] PaleThings(params IReadOnlyList<(string Name, Sprite Picture)> things)
    {
        var rows = things.Count switch { <= 4 => 1, <= 10 => 2, _ => 3 };
        var columns = (things.Count + rows - 1) / rows;
        var (width, height) = (Math.Min(430, 1380f / columns - 24), rows switch { 1 => 430, 2 => 305f, _ => 206 });
        var size = Math.Min(width, height) * .84f;
        var places = things.Chunk(columns).SelectMany((row, i) => SideBySide(row.Length, width + 24).Select(x => new Vector2(205 + x, rows switch { 1 => 130, 2 => 325 - i * 329, _ => 375 - i * 225 })));
        return [.. things.Zip(places, (thing, at) => Panel(thing.Name, at.X, at.Y, width, height, Color.White,
            Pale(thing.Picture, size),
            Later("right", Pic(thing.Picture, 0, 0, size)),
            WrongSign(size * .6f)))];
    }
}
