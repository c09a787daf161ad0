/*
 * Asks for the word that belongs in each sentence, over a picture in which several friends do
 * different things. V3 lists five pages in the order of Words and turns each into a MissingWord
 * with its answer, two other words and a function for the picture. That function gets told whether
 * the word was found: before, it shows a busy scene, and afterwards only the one who was meant,
 * seen from near by.
 */
namespace Kestova.Camps;

// The winners get their names.
public sealed partial class C3_L05
{
    /// <summary>
    /// The words offered beside the answer are things that can also be seen in the busy picture, so
    /// looking alone doesn't give the answer away. Keep the two in step when either changes.
    /// </summary>
    public Node V3()
    {
        // Three friends each do something else, so only the question tells whose word is missing.
        static Node Runs(float x) => AsOne(Friend("fox", x - 140, Pose.Run, .75f).AtIt().FacingRight(), Friend("🐌", x + 130, Pose.Stand, .55f).FacingRight());
        // Shows jumping, kicking and clapping at once, for the first three pages. It is a function
        // so that each call makes new nodes for the page that shows them.
        static IEnumerable<IPiece?> AtPlay() =>
            [Friend("rabbit", -600, Pose.Jump, .8f).AtIt(), Friend("fox", -190, Pose.Kick, .85f).AtIt(), Pic("⚽", -370, -290, 150), Friend("panda", 250, Pose.Clap, .85f), Pic("🎶", 440, 220, 180)];
        // The same for the last two pages, with running, carrying and jumping. The stone has the x
        // of the mouse, -60, and must move with her.
        static IEnumerable<IPiece?> OnTheHill() => [Runs(-560), Carrying("mouse", 1, x: -60), Pic("🪨", -60, 170, 330), Friend("rabbit", 310, Pose.Jump, .75f).AtIt()];

        (string Line, string Others, Place Place, Node Then)[] pages =
        [
            (Words[0].Question, "kick, clap", Place.Playground, AsOne(Oval(0, -100, 130, 16, Color.Ink.Fade(.16f)), Friend("rabbit", 0, Pose.Jump, .38f, -40).Floating().AtIt().Feels(Feeling.Happy))),
            (Words[1].Question, "clap, jump", Place.SchoolYard, AsOne(Friend("fox", 40, Pose.Kick, .5f, -120).AtIt(), Pic("⚽", -90, -60, 80).Moves(-400, 500, .3f, .9f))),
            (Words[2].Question, "jump, kick", Place.Theatre, Clapping("panda", 0, .1f, .5f, y: -120)),
            ("Fox and the snail are running. It's a …?", "strong, jump", Place.Park,
                AsOne(Pill("pole", 190, -15, 8, 210, "#8A93A6"), Pic("🏁", 246, 50, 120), Friend("fox", -200, Pose.Run, .38f, -120).AtIt().FacingRight().Moves(-110, -120, .2f, 1.5f), Friend("🐌", -40, Pose.Stand, .3f, -120).FacingRight().Moves(80, -120, .2f, 1.5f))),
            (Words[4].Question, "jump, race", Place.Mountains, AsOne(Carrying("mouse", .42f, -120), Pic("🪨", 0, 120, 190).Bobs(0, 60, .1f).Bobs(0, 60, .8f))),
        ];
        // Index i joins a page to its word, so the pages must stay in the order of Words. The
        // figures in Then are laid out small around 0 and enlarged here: Fox at (40, -120) comes
        // to 40 * 2.3 - 150 = -58 and -120 * 2.3 - 59 = -335. Change the position and the scale
        // only with all five pages in view.
        return MissingWords.Ask(new NamedHere(), Place.Playground, [.. pages.Select((page, i) => new MissingWord(page.Line, Words[i].Text, page.Others, Words[i].Sentence, page.Place,
            found => found ? [new Node("near") { Position = new(-150, -59), Scale = new(2.3f), With = { page.Then } }] : i < 3 ? AtPlay() : OnTheHill()))]);
    }
}
