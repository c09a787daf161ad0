/*
 * Plays a talk by the river in six turns, with a last picture kept hidden under the name
 * "EndFrame". Speaker, line and page stand together in one list, from which V6 makes first the
 * turns of the TalkPart and then the pages of the scene, so the two can't get out of step. The
 * helpers for water, lilies and reeds keep the river alike from page to page, and the water serves
 * other stories of the class too.
 */
namespace Kestova.Camps;

// An afternoon among the water lilies, and a bee who likes Fox's nose.
public sealed partial class C1_L13
{
    /// <summary>
    /// To add a turn, add one entry to the list; nothing else counts them. Within a page the order
    /// matters: whoever is listed before Water stands in it, and whoever comes after is in front of
    /// it.
    /// </summary>
    public Node V6()
    {
        (string Who, string Line, Node Page)[] talk =
        [
            ("fox", "What does the frog say?", View(Place.River, 1.3f, 0, 110,
                Friend("fox", -520, Pose.Ask, 1.15f, -330).FacingRight(),
                Water(),
                Lily(330, -260, 900),
                Friend("🐾🐸", 330, Pose.Sit, 1.7f, -290),
                Reeds(-830))),
            ("pip happy", "Ribbit! The frog says ribbit!", View(Place.River, 1.3f, 0, 110,
                Water(),
                Lily(-430, -290, 620),
                Lily(430, -290, 760),
                Friend("🐾🐸", -430, Pose.Laugh, 1, -300),
                Friend("pip", 430, Pose.Jump, 1.25f, -230),
                Reeds(850))),
            ("fox laughs", "And what does the bee say?", View(Place.River, 1.8f, 300, 120,
                Friend("fox", 430, Pose.Laugh, 1.5f, -640),
                Pic("🌻", -370, -90, 950).Floating(),
                Friend("🐝", -330, Pose.Stand, 1.1f, 60))),
            ("pip", "Buzz! It's on your nose, Fox!", View(Place.River, 2.4f, -500, 200,
                Friend("fox", -180, Pose.Stand, 2.2f, -1000).Feels(Feeling.Surprised).Looks(0, -8).Behind(Pic("🐝", 0, 0, 0), .2f, .36f),
                Friend("pip", 680, Pose.Point, 1, -420))),
            ("fox scared", "No! No! I'm shaking my head!", View(Place.River, 1.3f, 0, 110,
                Friend("fox", -60, Pose.Ears, 1.5f, -640).Feels(Feeling.Scared).Wobbles(9, .2f).Wobbles(9, 1.2f),
                Water(),
                Friend("🐝", 470, Pose.Stand, .8f, 190),
                Lily(-640, -300, 480),
                Friend("🐾🐸", -640, Pose.Laugh, .8f, -310))),
            ("pip happy", "Wave your hand! Bye-bye, bee!", View(Place.River, Mood.Evening, 1.3f, 0, 110,
                Friend("🐝", 300, Pose.Stand, .9f, -60).Moves(500, 130, .5f, 3),
                Water(),
                Lily(-390, -280, 1000),
                Friend("fox", -560, Pose.Wave, .95f, -270).FacingRight(),
                Friend("pip", -210, Pose.Wave, .95f, -290).FacingRight(),
                Reeds(860))),
        ];
        var part = new TalkPart { talks = [.. talk.Select(said => Turn((said.Who, said.Line)))] };
        // Only lines that end in a question mark are set to keep playing, here the first and the
        // third. The choice hangs on the very last character, so a space after the mark would
        // change it.
        foreach (var (turn, said) in part.talks.Zip(talk)) turn.keepPlaying = said.Line.EndsWith('?');
        // The pages are in the order of the turns, and the closing picture has to come after them,
        // as it has no turn of its own.
        return Scene(part, [.. talk.Select(said => said.Page), Later("EndFrame", View(Place.River, Mood.Evening, 1.3f, 0, 110,
            Water(),
            Lily(0, -290, 1300),
            Friend("🐾🐸", 330, Pose.Wave, 1.2f, -310),
            Cow(-230, Pose.SitOnTheGround, 1.5f, -330).Feels(Feeling.Surprised),
            Friend("🐝", -230, Pose.Sleep, .5f, 290)))]);
    }

    /// <summary>
    /// Other stories use the same strip of water, so a change of height or colour shows there as
    /// well.
    /// </summary>
    static Node Water() => Flat("water", 0, -370, 1960, 400, "#4FB8DC", 0);

    /// <summary>
    /// Everything is reckoned from the leaf's width. A leaf 1000 wide is 240 high, has its shadow
    /// 24 lower, and carries a flower 200 wide that sits 400 to the right of the middle.
    /// </summary>
    static Node Lily(float x, float y, float width) => AsOne(
        Oval(x, y - 24, width, width * .24f, "#1E6E5C80"),
        Oval(x, y, width, width * .24f, "#7FDB7A", "#3BA85A"),
        Pic("🪷", x + width * .4f, y + 30, width * .2f));

    /// <summary>
    /// Only x can be chosen, so the reeds always rise from the same height; the pages put them near
    /// the left or right edge.
    /// </summary>
    static Node Reeds(float x) => Pic("scenery/reeds", x, -260, 520).Floating();
}
