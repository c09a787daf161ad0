using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>Zarir calls letters from his tree, and the animals come.</summary>
public sealed partial class C2_L02 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Animal letters", "🐻");

    public override Place[] Places => [Place.Forest, Place.Zoo, Place.Jungle, Place.Party, Place.Forest, Place.Forest, Place.Forest, Place.Zoo];

    public override string[] Hosts => ["zarir", "pip"];

    public override Word[] Words =>
    [
        new("ant", "ant stands"),
        new("bear", Doing("bear", Pose.Eyes)),
        new("elephant", "elephant stands"),
        new("goat", "goat eats"),
        new("tiger", Doing("🐯", Pose.Shout)),
        new("whale", "🐳"),
    ];

    public override Phrase[] Phrases => ["B is for bear.", ("What letter is it?", "❓"), ("It's a G.", "blackboard G"), "It's a tiger!"];

    static readonly (string Letter, string Name, Sprite Picture)[] animals =
    [
        ("A", "ant", "🐜"),
        ("B", "bear", "🐻"),
        ("E", "elephant", "🐘"),
        ("G", "goat", "🐐"),
        ("T", "tiger", "🐯"),
        ("W", "whale", "🐳"),
    ];

    // The goat makes a C of a G, and it stays green.
    static readonly (string Letter, Color Paint)[] blocks =
        [("A", "#FF5A6E"), ("B", "#FF9A3D"), ("C", "#46C768"), ("E", "#FFC93C"), ("G", "#46C768"), ("T", "#3D9BFF"), ("W", "#A06BE0"), ("Z", "#A06BE0")];

    [ModuleInitializer]
    internal static void PaintTheLetters()
    {
        foreach (var (letter, paint) in blocks) Sprite.Paint($"block {letter}", 768, canvas =>
        {
            using var font = new SKFont(SKTypeface.FromFile(Assets.Module("@expo-google-fonts/baloo-2/800ExtraBold/Baloo2_800ExtraBold.ttf")), 960);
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
    }

    static Node Block(string letter, float x, float y, float size) => Pic($"block {letter}", x, y, size).Floating();

    // The hour's light lies on what stands near, too.
    static Node Lit(Color light, Node piece)
    {
        piece.Get<Picture>()!.Color = light;
        return piece;
    }
}
