/*
 * Tells the story that opens the lesson and draws the two places it shares with the other
 * activities. V1 lists the pages in order, each with a spoken line and its picture. AtTheAquarium
 * and AtTheStadium put a ready background behind whatever pieces they are given, and V3, V4, V5
 * and V7 call them too, so a change here shows in all of those. The helpers keep nothing between
 * calls; the state of the cake lives only in what each page passes.
 */
namespace Kestova.Camps;

// Bear and Panda run after Fox with a cake. In each place it loses a layer.
public sealed partial class C8_L01
{
    /// <summary>The sea behind a pane, and friends in the dark hall before it.</summary>
    static Node AtTheAquarium(IEnumerable<IPiece?> swims, params IEnumerable<IPiece?> with) => Page(Place.UnderSea, [.. swims, WholeStage.Of(Hall), .. with]);

    /// <summary>
    /// The crowd goes first in the list, so friends and things stand in front of it. Its lawn
    /// reaches from -570 up to -170, which is why the friends here are given heights such as -480
    /// or -560.
    /// </summary>
    static Node AtTheStadium(params IEnumerable<IPiece?> with) => Page(Place.Park, [Crowd(), .. with]);

    // Rows of people under an evening sky, and the grass before them.
    static Node Crowd() => AsOne(
        Stretched("scenery/evening sky", 0, 420, 1960, 500),
        Stretched(People, 0, 130, 1960, 560).Lit("#C3C6EE"),
        Box(0, -150, 1960, 70, 0, "#FFFFFF", "#CBD6F2"),
        AsOne(SideBySide(7, 290).Select((x, i) => Box(x, -150, 250, 46, 12, Strong[i % 5], Strong[i % 5].Darker(.15f)))),
        Stretched("scenery/mown lawn", 0, -370, 1960, 400));

    /// <summary>
    /// Gives loose pieces, not one node, so that they join the stadium's list one by one behind
    /// each other's backs and before the crowd. The big cake is a piece of its own at 330, the same
    /// place as Bear, so whoever moves him must move it as well.
    /// </summary>
    static Node[] BallInTheCake() =>
    [
        Friend("panda", -430, Pose.Stand, 1.45f, -590).Feels(Feeling.Surprised).OnFace(Pic(Cream, 0, 0, 0), .3f, .6f),
        Friend("bear", 330, Pose.Carry, 1.45f, -560, BallCake).Feels(Feeling.Tired),
        Pic(BallCake, 330, -190, 560),
    ];

    /// <summary>
    /// Page order carries the plot. The first page already shows only the cherry, because the talk
    /// comes after the chase; then the pictures go back and count down: Cake(3) and Cake(2) at the
    /// aquarium, the ball in the cake at the stadium, Cake(1) with the cow, and the cherry again. A
    /// page moved or added must fit that count. The word after a name, as in "fox happy", belongs
    /// to the spoken line, while the face in the picture is set apart with Feels. On the last page
    /// all three change to laughing with the same 3, so they laugh together.
    /// </summary>
    public Node V1() => Story(
        ([("bear", "Fox! Where were you yesterday?")],
            Page(Place.Garden,
                Pic("scenery/open cottage", 430, 140, 1150),
                Friend("fox", 430, Pose.Wave, .95f, -400),
                Friend("panda", -170, Pose.Shoulders, 1.05f, -440).Feels(Feeling.Tired),
                Friend("bear", -600, Pose.Hold, 1.5f, -570, Cherry).FacingRight().Feels(Feeling.Worried))),
        ([("fox happy", "Yesterday I was at the aquarium.")],
            AtTheAquarium([Pic("🦈", 900, 270, 640).Moves(330, 270, 0, 2)],
                Friend("panda", 420, Pose.Run, .85f, -420).Walks(160), Friend("bear", 860, Pose.Carry, .85f, -420, Cake(3)).Walks(600),
                Friend("fox", -480, Pose.Wave, 1.7f, -740))),
        ([("panda", "We were at the aquarium, too!")],
            AtTheAquarium([Pic("🐠", -560, 260, 260)],
                AsOne(new[] { -760, -500, -240 }.Select((x, i) => Friend("🐧", x, Pose.Hold, .8f, -400 - i % 2 * 30, "🍰"))),
                Friend("panda", 130, Pose.Head, 1.35f, -560).Feels(Feeling.Surprised),
                Friend("bear", 600, Pose.Carry, 1.5f, -640, Cake(2)).Feels(Feeling.Worried))),
        ([("fox proud", "Then I was at the stadium.")],
            AtTheStadium(
                Friend("fox", 300, Pose.Dance, 1.5f, -500),
                Pic("⚽", 0, -260, 160).Floating().Moves(-480, 20, .3f, .9f).Grows(3.4f, .3f, .9f))),
        ([("bear tired", "So were we.")],
            AtTheStadium(BallInTheCake())),
        ([("fox", "After lunch I was in the countryside.")],
            View(Place.Farm, Mood.Evening, 1.2f, 0, 30,
                Stretched("haystack", 60, -290, 1250, 620),
                Friend("fox", 60, Pose.SitOnTheGround, 1.15f, -70).Feels(Feeling.Content),
                Pic("🐔", -640, -290, 300), Pic("tufts", 760, -440, 600))),
        ([("panda", "We were there, too. So was a cow!")],
            View(Place.Farm, Mood.Evening, 1.4f, -300, 40,
                Friend("bear", -640, Pose.Hold, 1.2f, -480, Cherry).Feels(Feeling.Cries),
                Friend("panda", -180, Pose.Point, 1.2f, -480).FacingRight(),
                Friend("🐄", 430, Pose.Hold, 1.7f, -500, Cake(1)))),
        ([("bear sad", "So this is your birthday cake.")],
            View(Place.Garden, 1.5f, 200, 80,
                Friend("fox", 560, Pose.Mouth, 1.3f, -560).Feels(Feeling.Surprised),
                Friend("bear", -260, Pose.Hold, 1.65f, -620, Cherry).Feels(Feeling.Sad))),
        ([("fox shy", "I was at your door! I had three cinema tickets.")],
            Page(Place.Garden, Mood.Night | Mood.Rain,
                Pic("🏠", 330, 80, 1150),
                Pic("soft light", 60, -200, 900),
                Friend("fox", -160, Pose.Hold, 1.25f, -460, Tickets).Feels(Feeling.Sad),
                Pic("🐌", -900, -330, 260).Moves(-560, -330, 0, 3))),
        ([("panda happy", "A film! When is it?")],
            View(Place.Garden, 1.7f, -200, 100,
                Friend("panda", -340, Pose.Cheer, 1.7f, -740),
                Friend("fox", 480, Pose.Hold, 1.5f, -590, Tickets))),
        ([("fox surprised", "Oh. It was yesterday.")],
            Page(Place.Street, Mood.Night,
                Pic("cinema", 520, 130, 760),
                Pic("soft light", -250, 0, 1300),
                Stretched("scenery/bench", -250, -260, 1050, 620),
                Friend("bear", -560, Pose.Sit, 1.15f, -330).Feels(Feeling.Sad).Feels(Feeling.Laughs, 3),
                Friend("fox", -250, Pose.Sit, 1.15f, -330).Feels(Feeling.Surprised).Feels(Feeling.Laughs, 3),
                Friend("panda", 60, Pose.Sit, 1.15f, -330).Feels(Feeling.Sad).Feels(Feeling.Laughs, 3))));
}
