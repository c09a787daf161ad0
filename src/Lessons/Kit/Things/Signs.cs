using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// What stands at the road.
public static partial class Kit
{
    /// <summary>A post with one board for each place, pointing left and right in turn. Boards are called by their words. It stands on y.</summary>
    public static Node Signpost(float x, float y, params IReadOnlyList<string> places)
    {
        var height = 240 + places.Count * 112;
        var post = new Node("signpost") { Position = new(x, y), Size = new(420, height), Pivot = new(.5f, 0), With = { Panel("post", 0, 0, 34, height, "#B97B4B").Flat(14).Wooden() } };
        foreach (var (i, place) in places.Index())
        {
            var isLeft = i % 2 == 1;
            post.Add(Group(place, isLeft ? -36 : 36, height / 2 - 70 - i * 112, 380, 96,
                new Form(isLeft ? "M34 4 H390 V96 H34 L4 50 Z" : "M6 4 H362 L392 50 L362 96 H6 Z", "#E5B07C") { Bottom = "#D2965F", Edge = 8 },
                Text(place, 52, isLeft ? 12 : -12, 0, 300, 90, weight: 800)));
        }
        return post;
    }

    /// <summary>A board on a post, with words on it: <c>Sign("ZOO", 300, Ground)</c>. It stands on y.</summary>
    public static Node Sign(string text, float x, float y, Color? color = null, float width = 380) => new("sign")
    {
        Position = new(x, y),
        Size = new(width, 420),
        Pivot = new(.5f, 0),
        With = { Panel("post", 0, -60, 30, 300, "#8796B5").Flat(14), Panel("board", 0, 120, width, 170, color ?? Color.Blue, Text(text, 80, 0, 0, width - 50, 150, Color.White, weight: 800)) },
    };

    /// <summary>A traffic light. Its children "red", "yellow" and "green" are lit one at a time, with <see cref="Shine"/>. It stands on y.</summary>
    public static Node TrafficLight(string light, float x = 0, float y = Ground, float height = 560)
    {
        var size = height * .19f;
        var post = new Node("traffic light")
        {
            Position = new(x, y),
            Size = new(size * 1.5f, height),
            Pivot = new(.5f, 0),
            With = { Panel("post", 0, -height * .3f, size * .22f, height * .42f, "#5B6E91").Flat(8), Panel("box", 0, height * .18f, size * 1.5f, height * .64f, Color.Ink) },
        };
        foreach (var (i, name) in new[] { "red", "yellow", "green" }.Index()) post.Add(Pill(name, 0, height * (.38f - i * .2f), size, size, Color.Ink));
        return post.Shine(light);
    }

    /// <summary>Lights one lamp of a traffic light and darkens the others.</summary>
    public static Node Shine(this Node trafficLight, string light)
    {
        foreach (var (name, color) in new[] { ("red", Color.Red), ("yellow", Color.Yellow), ("green", Color.Green) })
            trafficLight[name].Get<Shape>()!.Color = name == light ? color : Color.Ink.Mix(color, .22f);
        return trafficLight;
    }

    /// <summary>A flag on a pole: any country's emoji, as <c>Flag("🇯🇵", 0, Ground)</c>. It stands on y.</summary>
    public static Node Flag(Sprite country, float x, float y, float height = 520) => new("flag")
    {
        Position = new(x, y),
        Size = new(height * .7f, height),
        Pivot = new(.5f, 0),
        With = { Panel("pole", -height * .3f, 0, height * .035f, height, "#C9D5E6").Flat(height * .017f), Pill("knob", -height * .3f, height * .5f, height * .06f, height * .06f, Color.Yellow), Pic(country, height * .01f, height * .28f, height * .6f) },
    };
}
