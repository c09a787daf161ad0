/*
 * Builds ready nodes from shapes, labels, pictures and buttons, so that screens needn't set each
 * part themselves. Each method returns a new node with its place, its size and its pieces; what
 * the caller passes in with comes after the method's own surface. TextButton, RoundButton and
 * PicButton get their Button from Click, and the two round ones share Round. Measures such as lip,
 * shadow and font size are shares of the button's height or size, so a button keeps its
 * proportions at any scale.
 */
namespace Kestova.Engine;

/// <summary>The house's common pieces, ready to place: x and y count from the parent's middle.</summary>
public static class Make
{
    /// <summary>A plain node that holds others.</summary>
    public static Node Group(string name, float x, float y, float width, float height, params IEnumerable<IPiece?> with) =>
        new(name) { Position = new(x, y), Size = new(width, height), With = { with } };

    /// <summary>A rounded surface.</summary>
    public static Node Panel(string name, float x, float y, float width, float height, Color color, params IEnumerable<IPiece?> with) =>
        new(name) { Position = new(x, y), Size = new(width, height), With = { new Shape { Color = color, Radius = 44, Shadow = 12 }, with } };

    /// <summary>A pill or a circle without depth.</summary>
    public static Node Pill(string name, float x, float y, float width, float height, Color color, params IEnumerable<IPiece?> with) =>
        new(name) { Position = new(x, y), Size = new(width, height), With = { new Shape { Color = color, Radius = height / 2, Terrain = Terrains.Of(name, color, width) }, with } };

    /// <summary>
    /// The picture isn't touchable, so that it doesn't take the touch from what it lies on. Without
    /// a sprite the node's name is empty.
    /// </summary>
    public static Node Pic(Sprite? sprite, float x, float y, float size, params IEnumerable<IPiece?> with) =>
        new(sprite?.Name ?? "") { Position = new(x, y), Size = new(size, size), With = { new Picture(sprite) { Touchable = false }, with } };

    /// <summary>
    /// A height of 0 or less stands for 1.7 times the font size: 68 for a size of 40.
    /// </summary>
    public static Node Text(string text, float size, float x, float y, float width, float height = 0, Color? color = null, Align align = Align.Center, int weight = 700) =>
        new("text")
        {
            Position = new(x, y),
            Size = new(width, height > 0 ? height : size * 1.7f),
            With = { new Label(text, size) { Color = color ?? Color.Ink, Align = align, Weight = weight, Touchable = false } },
        };

    /// <summary>A wide button that says what it does, perhaps with a picture before it.</summary>
    public static Node TextButton(string name, string text, float x, float y, float width, float height, Color color, Action? clicked = null, Sprite? picture = null)
    {
        // At 400 by 100 with a picture, lip is 10, side 70 and the font size 46. The words get a
        // width of 400 - 70 - 70 = 260 and a height of 80.
        var lip = height * .1f;
        var side = picture is null ? 0 : height * .7f;
        var words = Text(text, height * .46f, 0, lip / 2, width - height * .7f - side, height - lip * 2, Color.White);
        var label = words.Get<Label>()!;
        label.Wrap = false;
        // Picture and words stand in the middle together.
        var wide = Math.Min(label.Measure().X, words.Width);
        // With side 70 and words 200 wide, the words move 42 to the right and span -58 to 142. The
        // picture's middle is at -107, so it spans -142 to -72: the pair is centred, with a gap of
        // 14.
        if (side > 0) words.Position += new Vector2(side * .6f, 0);
        return new(name)
        {
            Position = new(x, y),
            Size = new(width, height),
            With =
            {
                new Shape { Color = color, Radius = height / 2, Lip = lip, Shadow = lip * .8f },
                Click(clicked),
                picture is null ? null : Pic(picture, -wide / 2 - side * .1f, lip / 2, side),
                words,
            },
        };
    }

    /// <summary>A round button with a sign.</summary>
    public static Node RoundButton(string name, string icon, float x, float y, float size, Color color, Action? clicked = null) =>
        Round(name, x, y, size, color, clicked, new Node("icon") { Position = new(0, size * .04f), Size = new(size * .5f, size * .5f), With = { new Icon(icon) { Touchable = false } } });

    /// <summary>A white round button with a picture.</summary>
    public static Node PicButton(string name, Sprite picture, float x, float y, float size, Action? clicked = null) =>
        Round(name, x, y, size, Color.White, clicked, Pic(picture, 0, size * .04f, size * .6f));

    /// <summary>
    /// For a size of 100 the radius is 50, which makes a circle, the lip 8 and the shadow 7.
    /// </summary>
    static Node Round(string name, float x, float y, float size, Color color, Action? clicked, Node face) => new(name)
    {
        Position = new(x, y),
        Size = new(size, size),
        With = { new Shape { Color = color, Radius = size / 2, Lip = size * .08f, Shadow = size * .07f }, Click(clicked), face },
    };

    static Button Click(Action? clicked)
    {
        var button = new Button();
        // Without an action the button still stands there, and listeners can be added to Clicked
        // later.
        if (clicked is not null) button.Clicked.Add(clicked);
        return button;
    }

    /// <summary>Covers its whole parent and swallows touches.</summary>
    public static Node Cover(string name, Color color, params IEnumerable<IPiece?> with) =>
        new Node(name) { With = { new Shape { Color = color }, with } }.Fill();
}
