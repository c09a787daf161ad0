/*
 * Turns the common spelling page into a train ride with two words to spell, pig and pen. V5 lets
 * SpellAndTurn build the page, clears the card's colour, removes two children and lays in
 * landscape, smoke and wagons. Cloud and wagons take their places from the card and the letters.
 */
namespace Kestova.Camps;

// Letters stand in the smoke of a train.
public sealed partial class C1_L22
{
    const string herName = "queen who writes her name";

    /// <summary>
    /// Runs when the module is loaded, so the picture is announced under herName before V5 uses
    /// that name for the pen.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintHerName() => Sprite.Paint(herName, 1024, () => Group("", 0, 0, 1000, 1000,
        Text("Queen", 290, 0, 330, 1000, 320, "#3F6FD8", weight: 800),
        Pic(Doing(queen, Pose.Cheer), -200, -130, 740),
        Pic("🖊️", 230, -40, 620)));

    public Node V5()
    {
        static (Word, string[]) Spelled(Word word) => (word, [$"You wrote {Marked(word.Text)}!", "Touch the cloud."]);
        var scene = SpellAndTurn(new CharacterPart(),
            Spelled(new("pig", Doing(pig, Pose.Cheer), "The pig is pink.", "Spell the word pig.")),
            Spelled(new("pen", herName, "The pen is for the queen.", "Spell the word [pen].")));
        var (card, letters) = (scene["card"], scene["letters"]);
        (card.Get<Shape>()!.Color, card.Get<Shape>()!.Shadow) = (Color.Clear, 0);
        (card[1].Size, card[1].Position) = (new(480, 480), new(0, 40));
        // The first child is found by number, so nothing may be laid in front of it before this.
        scene[0].Destroy();
        scene["mei"].Destroy();
        // WithEachQuestion takes one node for each word, in order. The empty AsOne keeps Pig's
        // wagon away until his word has been spelled.
        return scene.Lying(AsOne(
        [
            // It comes from the farm, and goes to the castle.
            WithEachQuestion(Landscape(new(Place.Farm, Mood.Evening), 1.2f, 0, 60), Landscape(new(Place.Castle, Mood.Night), 1.2f, 0, 60)),
            Near("tracks", 0, -300, 1960),
            .. SideBySide(3, 150).Select((x, i) => Near("small cloud", -560 + x, 90 + i * 60, 170 + i * 60)),
            Stretched("scenery/cloud", card.Position.X, card.Position.Y, 1400, 640),
            .. SideBySide(5, 196).Select((x, i) => Wagon(letters.Position.X + x, -235, Strong[i])),
            Friend("robot", -520, Pose.Wave, .75f, -60).Feels(Feeling.Happy).Floating(),
            Pic(Train, -600, -82, 560),
            // Who has been spelled comes along.
            WithEachQuestion(AsOne(), AsOne(Friend(pig, letters.Position.X + 606, Pose.SitOnTheGround, .55f, -180).Floating(), Wagon(letters.Position.X + 618, -235, Color.Orange))),
        ]));
    }

    /// <summary>
    /// V5 sets wagons 186 wide 196 apart, and the coupling at x + 98 lies in the middle of the gap.
    /// </summary>
    static Node Wagon(float x, float y, Color colour) => AsOne(
        Box(x, y + 20, 186, 76, 16, colour.Lighter(.15f), colour.Darker(.15f)),
        Box(x + 98, y, 40, 14, 6, "#4A4E63"),
        Oval(x - 54, y - 34, 62, 62, "#6A6F88", Color.Ink),
        Oval(x + 54, y - 34, 62, 62, "#6A6F88", Color.Ink));
}
