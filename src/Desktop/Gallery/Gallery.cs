/*
 * Holds the list of gallery pages and the frame around them. Open turns a key into a page number,
 * a sheet or a list of names, and Build makes the cover with its row of tabs. A page is built when
 * its tab is switched on and replaces the one before, so what was changed on a page is lost on
 * leaving it. The small helpers below give the pages a common look.
 */
using static Kestova.Engine.Make;

namespace Kestova.Desktop;

/// <summary>Everything that the engine can show, page by page: to look at, to try out, and to copy from.</summary>
static partial class Gallery
{
    /// <summary>
    /// The order gives the numbers in the keys and the order of the tabs. The names must stay last,
    /// because Open and Build find them by pages.Length - 1.
    /// </summary>
    static readonly (string Title, Sprite Picture, Func<Node> Build)[] pages =
    [
        ("按钮", "👆", Buttons),
        ("打字", "⌨️", Typing),
        ("文字", "🔤", Texts),
        ("图画", "🎨", Pictures),
        ("动画", "🎬", Motions),
        ("游戏", "🎈", Games),
        ("地方", "🏞️", Places),
        ("东西", "⏰", Things),
        ("世界", "🌍", Worlds),
        ("朋友", "🦊", Friends),
        ("动作", "🤸", Deeds),
        ("心情", "😊", Feelings),
        ("名字", "🏷️", () => Names(0, [])),
    ];

    public static int Pages => pages.Length;

    /// <summary>"gallery" opens the first page, "gallery2" the second … and "gallery-names3" the third sheet of the last one, "gallery-names tree, 🌊" whatever is called so.</summary>
    public static Node? Open(string key)
    {
        const string names = "gallery-names";
        // The longer beginnings are asked first, since "gallery-names3" also starts with "gallery"
        // and would fail there as a number.
        if (key.StartsWith(names + " ", StringComparison.Ordinal)) return Build(pages.Length - 1, asked: key[names.Length..].Split(',', StringSplitOptions.TrimEntries));
        if (key.StartsWith(names, StringComparison.Ordinal)) return Number(key[names.Length..]) is { } sheet ? Build(pages.Length - 1, sheet) : null;
        // With 13 pages "gallery13" opens the last one, and "gallery14" gives null.
        return key.StartsWith("gallery", StringComparison.Ordinal) && Number(key["gallery".Length..]) is { } page && page < pages.Length ? Build(page) : null;

        // Counts from 1 outside and from 0 inside: nothing gives 0, "3" gives 2, and "0" or "x"
        // gives null.
        static int? Number(string text) => text == "" ? 0 : int.TryParse(text, out var number) && number > 0 ? number - 1 : null;
    }

    public static Node Build(int first = 0, int sheet = 0, string[]? asked = null)
    {
        var page = Group("page", 0, -70, 1840, 860);
        var tabs = Group("tabs", 0, 450, 1840, 110, new Row { Spacing = new(8, 0) });
        for (var i = 0; i < pages.Length; i++)
        {
            // The last page gets the sheet and the names asked for, and keeps them when its tab is
            // chosen again later.
            var build = i == pages.Length - 1 ? () => Names(sheet, asked ?? []) : pages[i].Build;
            var tab = Tab(tabs, pages[i].Title, pages[i].Picture);
            tab.Changed.Add(on =>
            {
                // The tab that is left reports too; only the new one builds.
                if (!on) return;
                page.DestroyChildren();
                page.Add(build());
            });
            // Set after the handler is added, so that switching on the first tab also builds its
            // page.
            tab.IsOn = i == first;
        }
        return Cover("gallery", Color.Sky, Hill(-500, 1900, Color.LightGrass), Hill(620, 1900, Color.Grass), page, tabs).Below(Color.LightSky);
    }

    static Node Below(this Node node, Color bottom)
    {
        node.Get<Shape>()!.Bottom = bottom;
        return node;
    }

    /// <summary>
    /// With its centre at -620 and a height of 760, the top of a hill lies at -240.
    /// </summary>
    static Node Hill(float x, float width, Color color) =>
        new("hill") { Position = new(x, -620), Size = new(width, 760), With = { new Shape { Oval = true, Color = color, Touchable = false } } };

    static Toggle Tab(Node group, string title, Sprite picture)
    {
        // 13 tabs of 133 and 12 gaps of 8 take 1825 of the row's 1840; one more tab would need
        // narrower ones.
        const float width = 133;
        var on = Pill("on", 0, 0, width, 100, Color.Orange, Face(Color.White));
        var off = Pill("off", 0, 0, width, 100, Color.White, Face(Color.Ink));
        foreach (var face in new[] { on, off }) (face.Get<Shape>()!.Lip, face.Get<Shape>()!.Shadow) = (9, 8);
        var toggle = new Toggle { Group = group, OnMark = on, OffMark = off, Sound = "fx:tap" };
        group.Add(Group(title, 0, 0, width, 100, toggle, on, off));
        return toggle;

        // Called once for each pill, so that both have a picture and a text of their own.
        IEnumerable<Node> Face(Color ink) => [Pic(picture, -40, 4, 42), Text(title, 35, 24, 4, 84, color: ink)];
    }

    /// <summary>A white card with a heading.</summary>
    static Node Card(string title, float x, float width, params IEnumerable<IPiece?> with) =>
        Panel(title, x, 0, width, 840, Color.White, [Text(title, 46, 0, 362, width - 80, color: Color.SoftInk), .. with]);

    /// <summary>White buttons need a little colour on a white card.</summary>
    static Node OnWhite(this Node button)
    {
        button.Get<Shape>()!.Color = Color.Mist;
        return button;
    }

    static Node Page(params IEnumerable<IPiece?> cards) => Group("cards", 0, 0, 1840, 860, cards);
}
