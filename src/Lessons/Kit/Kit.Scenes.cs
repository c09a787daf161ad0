using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Pages, figures and things to touch.
public static partial class Kit
{
    /// <summary>A page of a story with its landscape. In <see cref="Scene"/> the first one shows, the others wait.</summary>
    public static Node Page(Backdrop place, params IEnumerable<IPiece?> with) => new Node("page") { With = { place, with } }.Fill();

    /// <summary>The same at another hour or in other weather.</summary>
    public static Node Page(Place place, Mood hour, params IEnumerable<IPiece?> with) => Page(new(place, hour), with);

    /// <summary>A page whose place is seen from nearer, from above or from below. However far aside one looks, it goes no further than the place does.</summary>
    public static Node View(Backdrop place, float zoom, float x, float y, params IEnumerable<IPiece?> with)
    {
        var aside = Math.Max(0, World.Width / 2 * (zoom - 1));
        return new Node("page") { With = { Landscape(place, zoom, Math.Clamp(x, -aside, aside), y), with } }.Fill();
    }

    /// <summary>The same at another hour or in other weather.</summary>
    public static Node View(Place place, Mood hour, float zoom, float x, float y, params IEnumerable<IPiece?> with) => View(new(place, hour), zoom, x, y, with);

    /// <summary>The same from further left or right, with its ground where <see cref="Feet"/> stand.</summary>
    public static Node View(Backdrop place, float zoom, float x, params IEnumerable<IPiece?> with) => View(place, zoom, x, AtFeet(zoom), with);

    public static Node View(Place place, Mood hour, float zoom, float x, params IEnumerable<IPiece?> with) => View(new(place, hour), zoom, x, with);

    /// <summary>The same from its middle: <c>View(Place.Shop, Mood.Evening, 1.4f, Friend("fox", 0, y: Feet))</c>.</summary>
    public static Node View(Place place, Mood hour, float zoom, params IEnumerable<IPiece?> with) => View(new(place, hour), zoom, 0, AtFeet(zoom), with);

    /// <summary>A page from so near that what happens there fills the stage. Those who are on it stand at <see cref="Feet"/>: <c>Close(Place.Hills, Mood.Evening, Friend("fox", 0, Pose.Wave, 1.4f, Feet))</c>.</summary>
    public static Node Close(Place place, params IEnumerable<IPiece?> with) => Close(place, Mood.Day, with);

    public static Node Close(Place place, Mood hour, params IEnumerable<IPiece?> with) => View(place, hour, 1.4f, with);

    /// <summary>The same from further left or right.</summary>
    public static Node Close(Place place, Mood hour, float x, params IEnumerable<IPiece?> with) => View(place, hour, 1.4f, x, with);

    /// <summary>So far up a place is moved that <see cref="Feet"/> stand on its ground, but never so far that it ends above the stage's lower edge.</summary>
    internal static float AtFeet(float zoom) => Math.Min(60 * zoom - 40, World.Height / 2 * (zoom - 1));

    /// <summary>A place alone, so many times as large as the stage.</summary>
    public static Node Landscape(Backdrop place, float zoom = 1, float x = 0, float y = 0) => Group("place", x, y, World.Width * zoom, World.Height * zoom, place);

    /// <summary>A piece of the places, such as "bush", wherever a picture needs it.</summary>
    public static Node Near(string piece, float x, float y, float size) => Pic($"scenery/{piece}", x, y, size).Floating();

    /// <summary>A picture in another light, or in one dark colour.</summary>
    public static Node Lit(this Node picture, Color light)
    {
        picture.Get<Picture>()!.Color = light;
        return picture;
    }

    /// <summary>A figure that hops when it is touched.</summary>
    public static Node Figure(Sprite picture, float x, float y, float size, Hop? hop = null) => Group(picture.Name, x, y, size, size, new Picture(picture), hop ?? new Hop());

    /// <summary>A large figure that also pops up when its page shows.</summary>
    public static Node Big(Sprite picture, float x, float y, float size) => Figure(picture, x, y, size, new Springy());

    /// <summary>Where things stand side by side around the middle: <c>SideBySide(3, 200).Select(x => Pic("🦆", x, 0, 180))</c>.</summary>
    public static IEnumerable<float> SideBySide(int count, float step) => Enumerable.Range(0, count).Select(i => (i - (count - 1) / 2f) * step);

    /// <summary>Gives a piece the name by which an activity looks for it.</summary>
    public static Node Named(string name, Node node)
    {
        node.Name = name;
        return node;
    }

    /// <summary>A piece that waits, hidden, for its time.</summary>
    public static Node Later(Node node)
    {
        node.Hide();
        return node;
    }

    public static Node Later(string name, Node node) => Later(Named(name, node));

    /// <summary>What somebody says, in a bubble. Its tip points down to the left.</summary>
    public static Node Says(string words, float x, float y, float width = 520) => Panel("bubble", x, y, width, 190, Color.White, new Springy(),
        new Node("tip") { Position = new(-width * .3f, -90), Size = new(70, 70), Angle = 45, With = { new Shape { Radius = 12 } } },
        Text(words, 80, 0, 0, width - 60, 150, weight: 800));

    /// <summary>What somebody thinks of, in a cloud. It hangs to the right of their head.</summary>
    public static Node Thinks(Sprite of, float x, float y, float size = 430) => Group("thought", x, y, size, size, Pic("💭", 0, 0, size), Pic(of, 0, size * .06f, size * .5f)).Floating();

    /// <summary>A picture that drifts to and fro once its motion is on.</summary>
    public static Node Drifting(Sprite picture, float x, float y, float size) => Group("drifting", x, y, size, size, Figure(picture, 0, 0, size), new Animator
    {
        Enabled = false,
        Motions = [new() { Name = "drift", Length = 12, Loop = true, IsCalm = true, Tracks = [Track.Of(picture.Name, Moves.X, (0, 0), (6, 260), (12, 0))] }],
    });

    /// <summary>Makes anything a button that calls the part's script and hands this over: <c>Panel(…).Calls(part.ClickItem, 3)</c>.</summary>
    public static Node Calls<T>(this Node thing, Action<T> touched, T what)
    {
        thing.Need<Button>().Clicked.Add(touched, what);
        return thing;
    }

    /// <summary>The same, and it hands over itself.</summary>
    public static Node Calls(this Node thing, Action<Node> touched) => thing.Calls(touched, thing);

    /// <summary>Something to touch; it hands over itself.</summary>
    public static Node Tappable(string name, Sprite picture, float x, float y, float size, Action<Node> touched, params IEnumerable<IPiece?> with) =>
        Group(name, x, y, size, size, [new Picture(picture), .. with]).Calls(touched);

    /// <summary>Something to touch; it hands over its number.</summary>
    public static Node Tappable(Sprite picture, float x, float y, float size, Action<int> touched, int number) =>
        Group($"{picture.Name} {number}", x, y, size, size, new Picture(picture)).Calls(touched, number);

    /// <summary>Shows where the finger has tapped.</summary>
    public static Node Pin() => Later(Pic("📌", 0, 0, 130));

    /// <summary>The narrator's lines, one for each section.</summary>
    public static void Tell(IntroPart part, params string[] lines) => (part.contentList, part.clipList) = (lines, Spoken(lines, part.voice));

    /// <summary>The same for several voices, and for what their friends on the stage feel: <c>("pip", "Look!"), ("fox surprised", "What is that?")</c>.</summary>
    public static void Tell(IntroPart part, params (string Voice, string Line)[] lines) =>
        (part.contentList, part.clipList) = ([.. lines.Select(l => l.Line)], [.. lines.Select(l => Spoken(l.Line, l.Voice))]);

    /// <summary>Splits a section's subtitle into lines that follow the narrator.</summary>
    public static SeparatePhrase Paced(int section, params string[] lines) => new()
    {
        sectionIdx = section,
        content = lines,
        delay = [0, .. lines.SkipLast(1).Select(line => .5f + line.Length * .065f)],
    };
}
