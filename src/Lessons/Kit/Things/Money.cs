/*
 * Builds the money and shop things of the kit as node trees. A method works out a width or height
 * from the one size it is given and places its children by fractions of it, so a thing keeps its
 * proportions at any size. Children stand around the middle of their parent with y growing
 * upwards, while the paths of a Form count in hundredths of the height with y growing downwards.
 * Children added later lie over earlier ones, so the order of the parts matters.
 */
using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// What stands in a shop.
public static partial class Kit
{
    /// <summary>A label with its price on a string: <c>PriceTag("$3")</c>.</summary>
    public static Node PriceTag(string price, float x = 0, float y = 0, float height = 120)
    {
        // The tag widens with the number of characters: "$3" at height 120 gives 120 * (1.1 + .72)
        // = 218.4, and "$12.50" gives 391.2.
        var width = height * (1.1f + price.Length * .36f);
        // The path is drawn in units of a hundredth of the height, so a width in pixels has to be
        // multiplied by 100 / height. A tag of 218.4 by 120 is 182 units wide, and its right edge
        // stands at 176.
        return Group("price", x, y, width, height,
            new Form($"M{height * .3f * 100 / height} 4 H{width * 100 / height - 6} V96 H30 L4 66 V34 Z", Color.Yellow) { Edge = 12 },
            new Form("M20 50 C4 40 0 20 12 2", Color.SoftInk) { Edge = 4, Open = true, Touchable = false },
            Pill("hole", height * .24f - width / 2, 0, height * .16f, height * .16f, Color.White),
            Text(price, height * .62f, height * .14f, 0, width - height * .6f, height, weight: 800));
    }

    /// <summary>A coin of so many cents, a hundred being a dollar. It is called by what stands on it.</summary>
    public static Node Coin(int cents, float x = 0, float y = 0, float size = 150)
    {
        // This is both the node's name and the words on the coin: 25 gives "25¢" and 100 gives
        // "$1".
        var name = cents >= 100 ? $"${cents / 100}" : $"{cents}¢";
        // 1 and 5 are coppery, 50 and more are golden, and what is left, such as 10 and 25, is
        // silvery.
        Color metal = cents is 1 or 5 ? "#E59A62" : cents >= 50 ? "#FFCB45" : "#CBD5E4";
        return Group(name, x, y, size, size,
            new Shape { Oval = true, Color = metal, Lip = size * .07f, Shadow = size * .04f },
            new Node("rim") { Position = new(0, size * .035f), Size = new(size * .8f, size * .8f), With = { new Shape { Oval = true, Color = metal.Lighter(.35f), Bottom = metal.Lighter(.1f), Touchable = false } } },
            Text(name, size * .38f, 0, size * .035f, size * .72f, color: metal.Darker(.55f), weight: 800).Meant());
    }

    /// <summary>A banknote of so many dollars, with Pip on it.</summary>
    public static Node Note(int dollars, float x = 0, float y = 0, float width = 300)
    {
        var height = width * .5f;
        // The bounds are tried from the smallest up, so a 10 fails at 5 and stops at the blue of
        // 10. Whatever is above 50 gets the last colour.
        Color paper = dollars switch { <= 1 => "#9BD8A5", <= 5 => "#FFC59B", <= 10 => "#9DCBF6", <= 20 => "#C9B4F2", <= 50 => "#FFE08A", _ => "#FFB1C1" };
        // Panel brings its own Shape, whose corners and shadow are set again below in proportion
        // to the width.
        var note = Panel($"${dollars}", x, y, width, height, paper,
            new Node("edge") { With = { new Shape { Color = Color.Clear, Radius = width * .05f, Border = width * .014f, BorderColor = paper.Darker(.25f), Touchable = false } } }.Fill(width * .04f),
            Pill("middle", 0, 0, height * .74f, height * .74f, paper.Lighter(.5f), Pic("🐥", 0, 0, height * .62f)));
        (note.Get<Shape>()!.Radius, note.Get<Shape>()!.Shadow) = (width * .06f, width * .02f);
        // At width 300 the figures stand at -96 and 96 and are 69 wide. They begin 61.5 from the
        // middle, just clear of the round pill, which reaches 55.5.
        foreach (var side in new[] { -1, 1 }) note.Add(Text($"${dollars}", height * .3f, side * width * .32f, 0, width * .23f, color: paper.Darker(.6f), weight: 800));
        return note;
    }

    /// <summary>A till. What its child "amount" says can change: <c>till["amount"].Get&lt;Label&gt;()!.Text = "$5"</c>.</summary>
    public static Node Till(string amount, float x = 0, float y = 0, float size = 420)
    {
        // The amount is a child of the till itself and not of the screen, so till["amount"] finds
        // it directly. It shares the screen's middle and has to come after it to be seen.
        var till = Group("till", x, y, size, size * .9f,
            Panel("screen", 0, size * .34f, size * .62f, size * .22f, Color.Ink).Flat(size * .05f),
            Panel("neck", 0, size * .2f, size * .16f, size * .12f, Color.SoftInk).Flat(0),
            Panel("body", 0, -size * .06f, size * .82f, size * .44f, "#FF8F7A"),
            Panel("drawer", 0, -size * .33f, size, size * .22f, "#E8695C", Panel("handle", 0, 0, size * .3f, size * .05f, Color.White).Flat(size * .025f)),
            Named("amount", Text(amount, size * .15f, 0, size * .34f, size * .56f, size * .22f, "#8CF0B8", weight: 800)));
        (till["body"].Get<Shape>()!.Radius, till["drawer"].Get<Shape>()!.Radius) = (size * .08f, size * .05f);
        // Four columns by three rows, where i / 4 is a whole division that gives the row. Key 7 is
        // column 3 of row 1: at size 420 it stands at x 107.1 and y -23.1, and is yellow like the
        // rest of its column. The keys are added last so that they lie on the body.
        for (var i = 0; i < 12; i++)
            till.Add(Panel("key", (i % 4 - 1.5f) * size * .17f, size * (.07f - i / 4 * .125f), size * .13f, size * .09f, i % 4 == 3 ? Color.Yellow : Color.White).Flat(size * .025f));
        return till;
    }

    /// <summary>Scales with a plate on top; their child "reading" tells the weight. What lies on them stands at <c>y + size * .3f</c>.</summary>
    public static Node Scales(string reading, float x = 0, float y = 0, float size = 420) => Group("scales", x, y, size, size * .6f,
        new Form("M40 34 H126 L150 92 Q152 98 144 98 H22 Q14 98 16 92 Z", Color.Blue.Lighter(.2f)) { Bottom = Color.Blue },
        new Form("M76 14 H90 V36 H76 Z", Color.SoftInk) { Touchable = false },
        new Form("M4 4 H162 Q150 22 120 22 H46 Q16 22 4 4 Z", "#E4ECF7") { Touchable = false },
        Panel("screen", 0, -size * .09f, size * .46f, size * .2f, Color.Ink).Flat(size * .05f),
        Named("reading", Text(reading, size * .15f, 0, -size * .09f, size * .42f, size * .2f, "#8CF0B8", weight: 800)));
}
