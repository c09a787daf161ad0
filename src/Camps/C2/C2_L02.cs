using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>Zarir calls letters from his tree, and the animals come.</summary>
public sealed partial class C2_L02 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Animal letters", "🐻");

    public override Place[] Places => [Place.Forest, Place.River, Place.Jungle, Place.Party, Place.Forest, Place.Forest, Place.Forest, Place.Zoo];

    public override string[] Hosts => ["zarir", "pip"];

    public override Word[] Words =>
    [
        new("ant", "ant stands"),
        new("bear", Doing("bear", Pose.Eyes)),
        new("elephant", "elephant stands"),
        new("goat", "goat eats"),
        new("tiger", Doing("🐯", Pose.Shout)),
        new("whale", "🐳", "Splash! It can swim!"),
    ];

    public override Phrase[] Phrases => ["B is for bear.", ("What letter is it?", "❓"), ("It's a G.", "blackboard G"), "It's a tiger!"];

    static readonly (string Letter, string Name, Sprite Picture, string Clue)[] animals =
    [
        ("A", "ant", "🐜", "So small!"),
        ("B", "bear", "🐻", "All brown!"),
        ("E", "elephant", "🐘", "What a long nose!"),
        ("G", "goat", "🐐", "Two long horns!"),
        ("T", "tiger", "🐯", "Orange and black!"),
        ("W", "whale", "🐳", "Splash! It can swim!"),
    ];

    // The goat makes a C of a G, and it stays green.
    static readonly (string Letter, Color Paint)[] blocks =
        [("A", "#FF5A6E"), ("B", "#FF9A3D"), ("C", "#46C768"), ("E", "#FFC93C"), ("G", "#46C768"), ("T", "#3D9BFF"), ("W", "#A06BE0"), ("Z", "#A06BE0")];

    [ModuleInitializer]
    internal static void PaintTheLetters()
    {
        foreach (var (letter, paint) in blocks) Sprite.Paint($"block {letter}", 768, canvas =>
        {
            using var font = new SKFont(SKTypeface.FromFile(Assets.Module("@expo-google-fonts/baloo-2/800ExtraBold/Baloo2_800ExtraBold.ttf")), letter == "W" ? 780 : 960);
            using var strokes = font.GetTextPath(letter);
            using var form = strokes.Simplify();
            canvas.Translate(355 - form.Bounds.MidX, 355 - form.Bounds.MidY);
            // As thick as a toy of wood.
            using var side = new SKPaint { IsAntialias = true, Color = paint.Darker(.32f) };
            const int deep = 30;
            canvas.Translate(deep * 2, deep * 1.6f);
            for (var i = 0; i < deep; i++)
            {
                canvas.DrawPath(form, side);
                canvas.Translate(-2, -1.6f);
            }
            Clay.Fill(canvas, form, paint.Lighter(.16f), paint.Darker(.04f), isWood: false);
        });
        foreach (var (name, dough) in new (string, Color)[] { ("biscuit", "#E9B574"), ("iced biscuit", "#FFC4D2") }) Sprite.Paint(name, 256, canvas =>
        {
            using var outline = new SKPathBuilder();
            for (var i = 0; i < 14; i++) outline.AddCircle(128 + 92 * MathF.Cos(i * MathF.Tau / 14), 128 + 92 * MathF.Sin(i * MathF.Tau / 14), 26);
            outline.AddCircle(128, 128, 100);
            using var form = outline.Detach().Simplify();
            Clay.Fill(canvas, form, dough.Lighter(.2f), dough.Darker(.06f), isWood: false);
        });
    }

    static Node Block(string letter, float x, float y, float size) => Pic($"block {letter}", x, y, size).Floating();

    static Node Standing(string letter, float x, float foot, float size) => Block(letter, x, foot + size * .4f, size);
}
