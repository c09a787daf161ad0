using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Letters hang in a golden frame, ride by train, and stand in its smoke.
public sealed partial class C1_L22
{
    // Whoever belongs to a letter stands on the plinth.
    public Node V3()
    {
        Sprite[] statues = [Doing(pig, Pose.Cheer), Doing(queen, Pose.Wave), Doing("robot", Pose.Cheer), sock, "🚂"];
        var scene = Tracing([.. Words.Zip(statues, (w, statue) => (
            w.Text[..1].ToUpperInvariant(),
            w with { Sentence = $"{w.Text[..1].ToUpperInvariant()} is for {w.Text}.", Picture = statue }))]);
        scene["reward"].Zoom = 1.15f;
        return scene.Lying(AsOne(
            Near("velvet", -900, 130, 1000),
            Near("velvet", 900, 130, 1000).Mirrored(),
            Box(-75, 90, 1000, 880, 40, "#FFE48A", "#D9962E"),
            Box(-75, 90, 940, 830, 24, "#C98A2B", "#FFD45C"),
            Box(660, 110, 500, 860, 250, "#6B5AA8", "#3B2F6B"),
            Near("plinth", 660, -235, 520)));
    }

    /// <summary>He sleeps there, up to his chin.</summary>
    static IEnumerable<Node> InASock(Sprite who, float x, float y, float size) =>
        [Pic(who, x - 30 * size, y + 345 * size, 330 * size).Floating(), Pic(sock, x, y - 70 * size, 760 * size).Floating()];

    public Node V5()
    {
        static (Word, string[]) Spelled(Word word) => (word, [$"You wrote {Marked(word.Text)}!", "Touch the cloud."]);
        var scene = SpellAndTurn(new CharacterPart(),
            Spelled(new("pig", Doing(pig, Pose.Cheer), "The pig is pink.", "Spell the word pig.")),
            Spelled(new("pen", "🖊️", "The pen is for the queen.", "Spell the word pen.")));
        var (card, letters) = (scene["card"], scene["letters"]);
        (card.Get<Shape>()!.Color, card.Get<Shape>()!.Shadow) = (Color.Clear, 0);
        card[1].Size = new(430, 430);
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
