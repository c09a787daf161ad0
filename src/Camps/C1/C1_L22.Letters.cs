using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Letters hang in a golden frame, ride by train, and stand in its smoke.
public sealed partial class C1_L22
{
    public Node V3() => Tracing([.. Words.Select(w => (
        w.Text[..1].ToUpperInvariant(),
        w with { Sentence = $"{w.Text[..1].ToUpperInvariant()} is for {w.Text}." }))]).Lying(AsOne(
            Near("velvet", -900, 130, 1000),
            Near("velvet", 900, 130, 1000).Mirrored(),
            Box(-75, 90, 1000, 880, 40, "#FFE48A", "#D9962E"),
            Box(-75, 90, 940, 830, 24, "#C98A2B", "#FFD45C"),
            Near("red banner", 650, 150, 800),
            Near("plinth", 650, -290, 460)));

    public Node V5()
    {
        var scene = SpellAndTurn([
            Taught("pig", "The pig is pink.", "Spell the word pig."),
            new("pen", "🖊️", "The pen is for the queen.", "Spell the word pen."),
        ]);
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
        ])).In(Mood.Evening);
    }

    static Node Wagon(float x, float y, Color colour) => AsOne(
        Box(x, y + 20, 186, 76, 16, colour.Lighter(.15f), colour.Darker(.15f)),
        Box(x + 98, y, 40, 14, 6, "#4A4E63"),
        Oval(x - 54, y - 34, 62, 62, "#6A6F88", Color.Ink),
        Oval(x + 54, y - 34, 62, 62, "#6A6F88", Color.Ink));
}
