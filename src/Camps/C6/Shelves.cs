namespace Kestova.Camps;

/// <summary>What people do in a library: "borrow", "bring back"; books with a dragon and a moon; and shelves that fall over.</summary>
static class Shelves
{
    public const string QuietSign = "quiet sign", Library = "library", Borrow = "borrow", BringBack = "bring back", Comic = "comic", LibraryCard = "🪪", DragonBook = "dragon book", MoonBook = "moon book", Cookbook = "cookbook", Atlas = "atlas";

    public static Sprite Whisper => Doing("fox", Pose.Whisper, with: "mouse");

    /// <summary>A shelf full of books that stands on the ground.</summary>
    public static Node Bookshelf(float x, float height = 640, float y = Ground) => new("shelf")
    {
        Position = new(x, y),
        Size = new(250, height),
        Pivot = new(.5f, 0),
        With =
        {
            new Shape { Color = "#B97B4B", Bottom = "#9A6238", Radius = 16, Touchable = false }, new Surface { Material = Material.Timber },
            Enumerable.Range(0, (int)(height / 150)).SelectMany(row => new[]
            {
                Flat("board", 0, height / 2 - 84 - row * 150, 218, 128, "#7A4A2C", 8),
                Group("books",
                    0, height / 2 - 90 - row * 150, 0, 0,
                    Enumerable.Range(0, 6).Select(i => Book(i, row))),
            }),
        },
    };

    // It lies there, and one sees its pages.
    static Node Lying(float x, float y, int i) => Group("lying", x, y, 250, 64, Box(0, 0, 250, 64, 12, colours[i % colours.Length]), Box(16, 0, 226, 38, 4, "#FFF9EA", "#E3CFA8"));

    // Some are a little lower than the others.
    static Node Book(int i, int row) => Flat("book", i * 34 - 85, (i + row) % 3 * -6, 30, 112 - (i + row) % 3 * 12, colours[(i * 3 + row) % colours.Length], 5);

    static readonly Color[] colours = ["#F2647A", "#3D9BFF", "#FFC93C", "#57C568", "#9B6BD6"];

    [ModuleInitializer]
    internal static void Paint()
    {
        // A book leaves through the door, and comes home to its shelf.
        Sprite.Paint(Borrow, 512, () => Group("", 0, 0, 500, 500, Near("open door", 110, 5, 480), Friend("mouse", -70, Pose.Carry, 1.05f, -240, "📕").FacingRight()));
        Sprite.Paint(BringBack, 512, () => Group("", 0, 0, 500, 500, Bookshelf(125, 470, -240), Flat("gap", 125, 18, 218, 128, "#FFE9A8", 8), Pic("📕", 90, 18, 170), Friend("mouse", -125, Pose.Push, .95f, -240).FacingRight().AtIt()));
        // A finger at her beak says it without words.
        Sprite.Paint(QuietSign, 512, () => Group("", 0, 0, 500, 500, Oval(0, 0, 490, 490, "#3D9BFF", "#2B7BD6"), Oval(0, 0, 420, 420, "#FFFDF5"), Group("", 0, 0, 410, 410, new Mask { Radius = 205 }, Friend("owl", 0, Pose.Hush, 1.05f, -330))));
        Sprite.Paint("empty shelf", 512, () => Group("", 0, 0, 500, 500,
            Box(0, 0, 460, 440, 20, "#B97B4B", "#9A6238"), Box(0, 108, 400, 170, 10, "#7A4A2C", "#8A5836"), Box(0, -98, 400, 170, 10, "#7A4A2C", "#8A5836"), Pic("📕", -120, -110, 130)));
        // The sixth mistake is too much for a pile of books.
        for (var mistakes = 0; mistakes < 6; mistakes++)
        {
            var leans = mistakes;
            Sprite.Paint($"leaning pile {leans}", 512, () => Group("", 0, 0, 500, 500, Enumerable.Range(0, 6).Select(i => leans == 5
                ? Lying(i % 3 * 130 - 130, i / 3 * 66 - 200, i).Turned(i * 37 % 30 - 15)
                : Lying(i * i * leans * 1.4f - leans * 12 + i % 2 * 16 - 20, i * 68 - 200, i).Turned(-leans * i * .9f))));
        }
        foreach (var (name, cover, colour) in new[] { (DragonBook, "🐲", "#E5484D"), (MoonBook, "🌙", "#4B5FB5"), (Cookbook, "🍲", "#FF9A3D"), (Atlas, "🌍", "#3FA796") })
            Sprite.Paint(name, 512, () => Group("", 0, 0, 500, 500, Box(14, -10, 360, 460, 20, "#FFF6E0"), Box(0, 0, 360, 460, 24, colour), Box(-160, 0, 36, 460, 10, "#00000030"), Pic(cover, 20, 30, 260)));
    }
}
