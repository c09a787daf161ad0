/*
 * Builds the tracing page and the spelling page, and paints the picture that the word pen shows
 * there. V3 gives Tracing two scenes for each letter, matched by position. V5 lets SpellAndTurn
 * make the whole game first, then clears away parts of it and lays a landscape, a cloud and a
 * train beneath, placed by the positions of the card and letters that remain.
 */
using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Letters hang in a golden frame, ride by train, and stand in its smoke.
public sealed partial class C1_L22
{
    // Beside the sheet somebody waits for what is written.
    public Node V3()
    {
        // Shared by the scenes, so that whoever waits beside the sheet stays in place when the
        // second picture of a pair follows the first.
        const float x = 675;
        static Node Outside(Place place, Mood hour, params IEnumerable<IPiece?> with) => View(place, 1.4f, hour, with);
        // A function and not a variable, because both pictures of the first pair need a cord node
        // of their own.
        Node Line() => Cord(Color.White, 12, new(-960, 190), new(x - 60, 125), new(960, 150));
        // The first letter makes both the task and the sentence: "pig" gives "P" and "P is for
        // pig." An empty word would throw here. The pairs below follow the words: pig, queen,
        // robot, sock, train.
        var scene = Tracing([.. Words.Select(w => (w.Text[..1].ToUpperInvariant(), w with { Sentence = $"{w.Text[..1].ToUpperInvariant()} is for {w.Text}." }))]).In(
            // There is somebody in the sock.
            (Outside(Place.Garden, Mood.Day, Line(), Pic(sock, x, -43, 576).Floating().Wobbles(6, .3f).Wobbles(6, 1.2f).Wobbles(6, 2.1f)),
                Outside(Place.Garden, Mood.Day, Line(), InASock(pig, x, -320, .72f, Pose.Cheer, Feeling.Happy).Bobs(0, 40, .2f).Bobs(0, 40, .9f))),
            (InTheHall(Mood.Day, 1.3f, -250, 60, Near("throne", x, 10, 900), Pic("👑", x, -30, 280).Floating(), Friend("🐁", x - 190, Pose.Bow, .9f, Feet)),
                InTheHall(Mood.Day, 1.3f, -250, 60, Near("throne", x, 10, 900), Friend(queen, x, Pose.Sit, 1, -340), Friend("🐁", x - 210, Pose.Cheer, .9f, Feet))),
            // He has tidied up all day.
            (Outside(Place.Bedroom, Mood.Night, Friend("robot", x, Pose.SitOnTheGround, 1.25f, Feet + 40).Feels(Feeling.Asleep), Pic("💤", x + 80, 330, 190).Floating()).Bare(),
                Outside(Place.Bedroom, Mood.Day, Friend("robot", x, Pose.Carry, 1.15f, Feet, "🧸").Feels(Feeling.Happy), Pic("📺", x, 310, 260).Floating().Wobbles(8, .3f).Wobbles(8, 1.1f)).Bare()),
            (Outside(Place.Snow, Mood.Snow, Friend(queen, x, Pose.SitOnTheGround, 1.1f, Feet + 60).Wears(Clothes.Barefoot).Feels(Feeling.Sad).Trembles()),
                Outside(Place.Snow, Mood.Snow, InASock(queen, x, Feet, .72f, Pose.Clap, Feeling.Happy))),
            (Outside(Place.Station, Mood.Evening, Friend(pig, x, Pose.Hold, 1.15f, Feet, "🧳").Feels(Feeling.Bored)),
                Outside(Place.Station, Mood.Evening, AsOne(Pic("🚂", x, -130, 600), Pic(pig, x + 130, 0, 160)).Moves(700, 0, 0, .01f).Moves(0, 0, .1f, 1))));
        // The reward keeps its node, which TracePart still refers to, and is only made invisible.
        scene.Get<TracePart>()!.reward!.Opacity = 0;
        return scene;
    }

    const string herName = "queen who writes her name";

    /// <summary>
    /// The pen comes last in the group, so it lies over the queen and her name.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintHerName() => Sprite.Paint(herName, 1024, () => Group("", 0, 0, 1000, 1000,
        Text("Queen", 290, 0, 330, 1000, 320, "#3F6FD8", weight: 800),
        Pic(Doing(queen, Pose.Cheer), -200, -130, 740),
        Pic("🖊️", 230, -40, 620)));

    public Node V5()
    {
        // The cloud to touch is the card itself: its own shape is made clear below, and a cloud is
        // stretched at its position.
        static (Word, string[]) Spelled(Word word) => (word, [$"You wrote {Marked(word.Text)}!", "Touch the cloud."]);
        var scene = SpellAndTurn(new CharacterPart(),
            Spelled(new("pig", Doing(pig, Pose.Cheer), "The pig is pink.", "Spell the word pig.")),
            Spelled(new("pen", herName, "The pen is for the queen.", "Spell the word pen.")));
        // Found by name before anything is removed, since both positions are read again for the
        // cloud and the wagons.
        var (card, letters) = (scene["card"], scene["letters"]);
        (card.Get<Shape>()!.Color, card.Get<Shape>()!.Shadow) = (Color.Clear, 0);
        (card[1].Size, card[1].Position) = (new(480, 480), new(0, 40));
        // This one goes by its place among the children, so nothing may be put before it until it
        // is gone.
        scene[0].Destroy();
        scene["mei"].Destroy();
        // The three small clouds grow by 60 each, to 170, 230 and 290, and climb as they do, like
        // smoke. The extra wagon is empty space at the first question and carries Pig at the
        // second.
        return scene.Lying(AsOne(
        [
            // It comes from the farm, and goes to the castle.
            WithEachQuestion(Landscape(new(Place.Farm, Mood.Evening), 1.2f, 0, 60), Landscape(new(Place.Castle, Mood.Night), 1.2f, 0, 60)),
            Near("tracks", 0, -300, 1960),
            .. SideBySide(3, 150).Select((x, i) => Near("small cloud", -560 + x, 90 + i * 60, 170 + i * 60)),
            Stretched("scenery/cloud", card.Position.X, card.Position.Y, 1400, 640),
            .. SideBySide(5, 196).Select((x, i) => Wagon(letters.Position.X + x, -235, Strong[i])),
            Friend("robot", -520, Pose.Wave, .75f, -60).Feels(Feeling.Happy).Floating(),
            Pic("🚂", -600, -82, 560),
            // Who has been spelled comes along.
            WithEachQuestion(AsOne(), AsOne(Friend(pig, letters.Position.X + 606, Pose.SitOnTheGround, .55f, -180).Floating(), Wagon(letters.Position.X + 618, -235, Color.Orange))),
        ]));
    }

    /// <summary>
    /// Wagons stand 196 apart and the body is 186 wide, which leaves a gap of 10. The coupling at x
    /// + 98 sits in the middle of that gap.
    /// </summary>
    static Node Wagon(float x, float y, Color colour) => AsOne(
        Box(x, y + 20, 186, 76, 16, colour.Lighter(.15f), colour.Darker(.15f)),
        Box(x + 98, y, 40, 14, 6, "#4A4E63"),
        Oval(x - 54, y - 34, 62, 62, "#6A6F88", Color.Ink),
        Oval(x + 54, y - 34, 62, 62, "#6A6F88", Color.Ink));
}
