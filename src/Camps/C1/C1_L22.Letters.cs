using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Letters hang in a golden frame, ride by train, and stand in its smoke.
public sealed partial class C1_L22
{
    // Beside the sheet somebody waits for what is written.
    public Node V3()
    {
        const float x = 665, foot = -390;
        var scene = Tracing([.. Words.Select(w => (w.Text[..1].ToUpperInvariant(), w with { Sentence = $"{w.Text[..1].ToUpperInvariant()} is for {w.Text}." }))]).In(
            // There is somebody in the sock.
            (InTheHall("#FFD0DC", Pic(sock, x, -110, 620).Floating().Wobbles(6, .3f).Wobbles(6, 1.2f).Wobbles(6, 2.1f)),
                InTheHall("#FFD0DC", AsOne(InASock(Doing(pig, Pose.Cheer), x, -130, .8f)).Bobs(0, 60, .2f).Bobs(0, 60, .9f))),
            (InTheHall(null, Near("throne", x, -20, 800), Pic("👑", x, -70, 230).Floating(), Friend("🐁", x, Pose.Bow, .8f, foot)),
                InTheHall(null, Near("throne", x, -20, 800), Friend(queen, x, Pose.Sit, .9f, -330), Friend("🐁", x + 200, Pose.Cheer, .7f, foot))),
            // He has tidied up all day.
            (InTheHall("#A79FE0", Friend("robot", x, Pose.SitOnTheGround, 1.1f, foot + 40).Feels(Feeling.Asleep), Pic("💤", x + 60, 330, 190).Floating()),
                InTheHall("#FFF0DC", Friend("robot", x, Pose.Carry, 1.05f, foot, "🧸").Feels(Feeling.Happy), Pic("📺", x, 250, 230).Floating().Wobbles(8, .3f).Wobbles(8, 1.1f))),
            (InTheHall("#D0DCFF", Friend(queen, x, Pose.SitOnTheGround, 1, foot + 60).Wears(Clothes.Barefoot).Feels(Feeling.Sad).Trembles()),
                InTheHall("#D0DCFF", AsOne(InASock(queen, x, -130, .8f)))),
            (InTheHall("#FFE3C8", Near("tracks", 0, -380, 1960), Friend(pig, x, Pose.Hold, 1, foot, "🧳").Feels(Feeling.Bored)),
                InTheHall("#FFE3C8", Near("tracks", 0, -380, 1960), AsOne(Friend(pig, x + 90, Pose.Cheer, .6f, 20).Floating(), Pic("🚂", x, -130, 560)).Moves(700, 0, 0, .01f).Moves(0, 0, .1f, 1))));
        scene.Get<TracePart>()!.reward!.Opacity = 0;
        return scene;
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
            WithEachQuestion(AsOne(), AsOne(Friend(pig, letters.Position.X + 606, Pose.SitOnTheGround, .55f, -180).Floating(), Wagon(letters.Position.X + 618, -235, Color.Orange))),
        ])).In(Mood.Evening);
    }

    static Node Wagon(float x, float y, Color colour) => AsOne(
        Box(x, y + 20, 186, 76, 16, colour.Lighter(.15f), colour.Darker(.15f)),
        Box(x + 98, y, 40, 14, 6, "#4A4E63"),
        Oval(x - 54, y - 34, 62, 62, "#6A6F88", Color.Ink),
        Oval(x + 54, y - 34, 62, 62, "#6A6F88", Color.Ink));
}
