/*
 * Builds things to read and write on as node trees, from blackboard and book to ticket and menu.
 * Most sizes follow from the width, with some fixed margins in pixels. Children are placed from
 * the middle of their parent with y upwards, and later ones cover earlier ones. Envelope reuses
 * Stamp, and what a method returns can be placed in a scene like any other node.
 */
using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// What people read and write.
public static partial class Kit
{
    /// <summary>A blackboard with chalk writing on it. Its child "text" can say something else later.</summary>
    public static Node Blackboard(string text, float x = 0, float y = 0, float width = 900, float height = 420)
    {
        var board = Panel("blackboard", x, y, width, height, "#B97B4B", new Surface { Material = Material.Timber },
            new Node("slate") { With = { new Shape { Color = "#2F7D5C", Bottom = "#2B7354", Radius = 22, Touchable = false } } }.Fill(20),
            Text(text, height * .3f, 0, 0, width - 100, height - 70, Color.White));
        // The chalks lie on the bottom edge of the frame, left of the middle. On a board of 900 by
        // 420 they stand at x -305, -225 and -145, and at y -196.
        foreach (var (i, color) in new[] { Color.White, Color.Yellow, "#FF8FB0" }.Index()) board.Add(Pill("chalk", (i - 1) * 80 - width * .25f, 14 - height / 2, 54, 14, color));
        return board;
    }

    /// <summary>An open book: a picture on the left page, words on the right one.</summary>
    public static Node BookPage(string text, Sprite picture, float x = 0, float y = 0, float width = 900)
    {
        // One page is half the width. The blue cover is 30 wider and 26 higher than both pages
        // together, so it shows 15 at the sides and 13 above and below.
        var (half, height) = (width / 2, width * .56f);
        return Panel("book", x, y, width + 30, height + 26, Color.Blue,
            Sheet(-1, Pic(picture, 0, 0, half * .74f)),
            Sheet(1, Text(text, height * .13f, 0, 0, half * .8f, height * .86f)),
            new Node("fold") { Size = new(16, height), With = { new Shape { Color = "#E8DCC0", Touchable = false } } });

        // Side is -1 for the left page and 1 for the right. At width 900 the pages are 450 wide
        // and stand at -225 and 225, so they meet in the middle, where the fold covers the seam.
        Node Sheet(int side, Node content) => Panel("page", side * half / 2, 0, half, height, "#FFFBF0", content).Flat(24);
    }

    /// <summary>A written letter.</summary>
    public static Node LetterPaper(string text, float x = 0, float y = 0, float width = 520, float height = 600) => Panel("letter", x, y, width, height, "#FFFBF0",
        new Node("edge") { With = { new Shape { Color = Color.Clear, Radius = 28, Border = 8, BorderColor = "#BFE0FA", Touchable = false } } }.Fill(20),
        Text(text, 46, 0, 0, width - 110, height - 80, align: Align.Left));

    /// <summary>An envelope with a name and a stamp.</summary>
    public static Node Envelope(string name, Sprite stamp, float x = 0, float y = 0, float width = 520) => Panel("envelope", x, y, width, width * .62f, "#FFF1D6",
        Text(name, width * .1f, -width * .08f, -width * .1f, width * .7f, width * .26f),
        Stamp(stamp, width * .36f, width * .17f, width * .2f));

    /// <summary>A picture postcard from somewhere.</summary>
    public static Node Postcard(Place place, string greeting, float x = 0, float y = 0, float width = 560)
    {
        // The 40 taken off leaves a white border of 20 around the view.
        var (inside, height) = (width - 40, width * .64f);
        // The band is measured from the bottom edge: its middle is 62 above it, whatever the
        // width. It comes after the view so that the greeting lies over the place.
        return Panel("postcard", x, y, width, height, Color.White,
            new Node("view") { Size = new(inside, height - 40), With = { new Mask { Radius = 26 }, new Node("place") { Size = new(inside, height - 40), With = { new Backdrop(place) } } } },
            Pill("band", 0, 62 - height / 2, inside * .86f, height * .19f, Color.White.Fade(.9f), Text(greeting, height * .12f, 0, 0, inside * .8f, weight: 800)));
    }

    public static Node Stamp(Sprite picture, float x = 0, float y = 0, float size = 150)
    {
        // Size is the stamp's width. The teeth fill only the outer cells of a grid of 8 by 9,
        // which makes 30 of them.
        var stamp = Group("stamp", x, y, size, size * 1.15f);
        // Its edge is a row of teeth.
        for (var i = 0; i < 8; i++)
            for (var j = 0; j < 9; j++)
                if (i is 0 or 7 || j is 0 or 8) stamp.Add(Pill("tooth", (i - 3.5f) * size * .13f, (j - 4) * size * .13f, size * .13f, size * .13f, Color.White));
        // The paper must follow the teeth, as it covers their inner halves. The grid is 1.04 of
        // the size wide and the paper .94, so the teeth stick out by .05 at the left and right.
        stamp.Add(Panel("paper", 0, 0, size * .94f, size * 1.08f, Color.White).Flat(0));
        // It is .16 of the size smaller than the paper both ways, which leaves an even white
        // border of .08.
        stamp.Add(Panel("picture", 0, 0, size * .78f, size * .92f, "#BFE3FF", Pic(picture, 0, 0, size * .7f)).Flat(size * .06f));
        return stamp;
    }

    /// <summary>The front page of a newspaper.</summary>
    public static Node Newspaper(string headline, Sprite picture, float x = 0, float y = 0, float width = 520)
    {
        var height = width * 1.24f;
        var paper = Panel("newspaper", x, y, width, height, "#FBF8F1",
            Text("THE DAILY PIP", width * .1f, 0, height * .42f, width * .9f, weight: 800),
            new Node("line") { Position = new(0, height * .36f), Size = new(width * .86f, 6), With = { new Shape { Color = Color.Ink, Touchable = false } } },
            Text(headline, width * .13f, 0, height * .21f, width * .88f, height * .26f, weight: 800),
            Panel("photo", -width * .2f, -height * .16f, width * .46f, height * .42f, "#D9E9F7", Pic(picture, 0, 0, width * .4f)).Flat(16));
        // Eight grey bars stand for the article beside the photo. The fourth and the eighth are
        // shorter, as the last line of a paragraph is.
        for (var i = 0; i < 8; i++) paper.Add(Pill("words", width * .24f, height * (.02f - i * .052f), width * (i % 4 == 3 ? .24f : .36f), 12, Color.SoftInk.Fade(.45f)));
        return paper;
    }

    /// <summary>A ticket with a corner to tear off: <c>Ticket("Museum", "🏛️", "$4")</c>.</summary>
    public static Node Ticket(string title, Sprite picture, string price, float x = 0, float y = 0, float width = 520)
    {
        var height = width * .42f;
        // The right edge in path units, where the height is 100. As the height is always .42 of
        // the width, this is about 238 at any size.
        var right = 100 * width / height;
        // The line to tear along stands at .7 of the way across, which is .2 of the width right of
        // the middle. The title ends at .16 and the price begins at .22, so changes to their
        // widths must keep clear of it.
        return Group("ticket", x, y, width, height,
            new Form($"M8 4 H{right - 8} Q{right - 3} 4 {right - 3} 10 V36 A14 14 0 0 0 {right - 3} 64 V90 Q{right - 3} 96 {right - 8} 96 H8 Q3 96 3 90 V64 A14 14 0 0 0 3 36 V10 Q3 4 8 4 Z", "#FFD978") { Bottom = "#FFC04A" },
            new Form($"M{right * .7f} 14 V90", Color.White) { Open = true, Edge = 3, Touchable = false },
            Pic(picture, -width * .32f, 0, height * .62f),
            Text(title, height * .26f, -width * .02f, 0, width * .36f, height * .8f, weight: 800),
            Text(price, height * .28f, width * .32f, 0, width * .2f, height * .8f, weight: 800));
    }

    /// <summary>A card with a heading and lines of a picture, a name and a figure: a menu, a timetable, a shopping list, a bill. Each line is called by its name.</summary>
    public static Node MenuCard(string title, float x, float y, float width, params IReadOnlyList<(Sprite Picture, string Name, string Figure)> lines)
    {
        const float row = 92;
        // The 150 are for the heading and the margins. Three lines make 150 + 276 = 426, and no
        // lines leave a card with its heading alone.
        var height = 150 + lines.Count * row;
        var card = Panel("menu", x, y, width, height, "#FFFBF0",
            Heading(title, 110, Color.Orange));
        // Lines run downwards from 170 below the top edge. On a card of three, the middles are at
        // y 43, -49 and -141, and the last row ends 26 above the bottom.
        foreach (var (i, line) in lines.Index())
            card.Add(Group(line.Name, 0, height / 2 - 170 - i * row, width - 40, row, new Shape { Color = Color.Clear },
                Pic(line.Picture, 56 - width / 2, 0, 76),
                Text(line.Name, 44, -8, 0, width - 250, row, align: Align.Left),
                Text(line.Figure, 44, width / 2 - 82, 0, 110, row, Color.Orange.Darker(), Align.Right, 800)));
        return card;
    }
}
