using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Letters hang in a golden frame, ride by train, and stand in its smoke.
public sealed partial class C1_L22
{
    // Whoever belongs to a letter stands on the plinth, and Pig has put a sock on each of them.
    public Node V3() => Tracing([.. Words.Select(w => (
        w.Text[..1].ToUpperInvariant(),
        w with { Sentence = $"{w.Text[..1].ToUpperInvariant()} is for {w.Text}.", Picture = $"{w.Text} with a sock"! }))]).Lying(AsOne(
            Near("velvet", -900, 130, 1000),
            Near("velvet", 900, 130, 1000).Mirrored(),
            Box(-75, 90, 1000, 880, 40, "#FFE48A", "#D9962E"),
            Box(-75, 90, 940, 830, 24, "#C98A2B", "#FFD45C"),
            Box(650, 110, 500, 860, 250, "#6B5AA8", "#3B2F6B"),
            Near("plinth", 650, -205, 520)));

    [ModuleInitializer]
    internal static void PaintSocks()
    {
        Sprite.Paint("pig with a sock", () => [.. InASock(pig, 0, -15, .62f)]);
        Sprite.Paint("queen with a sock", () => [Friend(queen, 0, Pose.Shrug, .85f, -250), Pic(sock, 10, 175, 170).Turned(160)]);
        Sprite.Paint("robot with a sock", () => [Friend("robot", 0, Pose.Shrug, .85f, -250).AtIt(), Pic(sock, 0, 185, 150).Turned(180)]);
        Sprite.Paint("sock with a sock", () => [Pic(sock, -60, -20, 440), Pic("🐁", 90, -170, 190)]);
        Sprite.Paint("train with a sock", () => [Pic("🚂", 0, -60, 400), Pic(sock, -100, 150, 190).Turned(180)]);
    }

    /// <summary>He sleeps there, up to his chin.</summary>
    static IEnumerable<Node> InASock(Sprite who, float x, float y, float size) =>
        [Pic(who, x - 30 * size, y + 345 * size, 330 * size).Floating(), Pic(sock, x, y - 70 * size, 760 * size).Floating()];

    public Node V5()
    {
        static (Word, string[]) Spelled(Word word) => (word, [$"You wrote {Marked(word.Text)}!", "Touch the cloud."]);
        var scene = SpellAndTurn(new CharacterPart(),
            Spelled(new("pig", "pig with a sock", "The pig is pink.", "Spell the word pig.")),
            Spelled(new("pen", "🖊️", "The pen is for the queen.", "Spell the word pen.")));
        var (card, letters) = (scene["card"], scene["letters"]);
        (card.Get<Shape>()!.Color, card.Get<Shape>()!.Shadow) = (Color.Clear, 0);
        scene[0].Destroy();
        scene["mei"].Destroy();
        return scene.Lying(AsOne(
        [
            Near("tracks", 0, -300, 1960),
            .. SideBySide(3, 150).Select((x, i) => Near("small cloud", -560 + x, 90 + i * 60, 170 + i * 60)),
            Stretched("scenery/cloud", card.Position.X, card.Position.Y, 1240, 500),
            .. SideBySide(5, 196).Select((x, i) => Wagon(letters.Position.X + x, -235, Strong[i])),
            Friend("robot", -480, Pose.Wave, .5f, -90),
            Pic("🚂", -560, -130, 440),
            // Who has been spelled comes along.
            WithEachQuestion(AsOne(), AsOne(Friend(pig, letters.Position.X + 570, Pose.SitOnTheGround, .55f, -180).Floating(), Wagon(letters.Position.X + 588, -235, Color.Orange))),
        ])).In(Mood.Evening);
    }

    static Node Wagon(float x, float y, Color colour) => AsOne(
        Box(x, y + 20, 186, 76, 16, colour.Lighter(.15f), colour.Darker(.15f)),
        Box(x + 98, y, 40, 14, 6, "#4A4E63"),
        Oval(x - 54, y - 34, 62, 62, "#6A6F88", Color.Ink),
        Oval(x + 54, y - 34, 62, 62, "#6A6F88", Color.Ink));
}
