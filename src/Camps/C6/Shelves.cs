using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>What people do in a library: "borrow", "bring back"; and shelves that fall over.</summary>
static class Shelves
{
    public const string Library = "library", Borrow = "borrow", BringBack = "bring back", Comic = "comic", LibraryCard = "🪪";

    public static Sprite Whisper => Doing("fox", Pose.Whisper, with: "mouse");

    /// <summary>A shelf full of books that stands on the ground.</summary>
    public static Node Bookshelf(float x, float height = 640, float y = Ground) => new("shelf")
    {
        Position = new(x, y),
        Size = new(250, height),
        Pivot = new(.5f, 0),
        With =
        {
            new Shape { Color = "#B97B4B", Bottom = "#9A6238", Radius = 16, Touchable = false },
            Enumerable.Range(0, (int)(height / 150)).SelectMany(row => new[]
            {
                Flat("board", 0, height / 2 - 84 - row * 150, 218, 128, "#7A4A2C", 8),
                Group("books",
                    0, height / 2 - 90 - row * 150, 0, 0,
                    Enumerable.Range(0, 6).Select(i => Book(i, row))),
            }),
        },
    };

    // Some are a little lower than the others.
    static Node Book(int i, int row) => Flat("book", i * 34 - 85, (i + row) % 3 * -6, 30, 112 - (i + row) % 3 * 12, colours[(i * 3 + row) % colours.Length], 5);

    static readonly Color[] colours = ["#F2647A", "#3D9BFF", "#FFC93C", "#57C568", "#9B6BD6"];

    /// <summary>A desk with a lamp, and somebody behind it.</summary>
    public static Node[] Desk(Node who, float x) =>
        [who, Flat("desk", x, -265, 520, 170, "#C08552", 20), Pic("lamp", x + 190, -90, 190), Pic("📚", x - 170, -110, 170)];

    [ModuleInitializer]
    internal static void Paint()
    {
        // From Owl to Mouse, or from Mouse to Owl.
        foreach (var (name, way, tip) in new[]
        {
            (Borrow, "M 150 150 Q 256 60 350 140", "M 322 96 L 392 176 L 300 186 Z"),
            (BringBack, "M 362 150 Q 256 60 162 140", "M 190 96 L 120 176 L 212 186 Z"),
        })
            Sprite.Paint(name, 512, canvas =>
            {
                Role.Of("owl").Head.Paint(canvas, SKRect.Create(0, 200, 230, 230));
                ((Sprite)"🐭").Paint(canvas, SKRect.Create(290, 210, 220, 220));
                Drawn.Line(canvas, way, name == Borrow ? "#57C568" : "#FF8A3D", 28);
                Drawn.Fill(canvas, tip, name == Borrow ? "#57C568" : "#FF8A3D", name == Borrow ? "#57C568" : "#FF8A3D");
                ((Sprite)"📕").Paint(canvas, SKRect.Create(166, 250, 180, 180));
            });
    }
}
