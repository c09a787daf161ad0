/*
 * Builds a talk between Mouse and Owl about how animals move, with a page for each of its eight
 * lines and a last picture for the end. V3 keeps speaker, line and page together in one table and
 * makes from it both the turns of the TalkPart and the pages of the scene. The static methods only
 * draw. Because both lists come from the same rows, a line can be added or moved without the
 * pictures slipping.
 */
namespace Kestova.Camps;

// Owl knows how everybody goes. Only one comes from behind.
public sealed partial class C2_L09
{
    public Node V3()
    {
        (string Who, string Line, Node Page)[] talk =
        [
            ("mouse", "Owl, do fish walk?", WithABowl()),
            ("owl", "No! Fish swim.", UnderWater()),
            ("mouse", "And rabbits? Do rabbits walk?", BehindTheRabbit()),
            ("owl", "No, rabbits hop, and dogs run!", OneOverTheOther()),
            ("mouse", "I can climb! Do you climb, Owl?", UpTheSunflower()),
            ("owl", "No, I don't. I fly!", OverTheTrees()),
            ("owl", "Mouse! Who is that behind you?", BehindTheMouse()),
            ("owl", "A cat! Run, Mouse, run!", ThroughTheGrass()),
        ];
        // One turn for each row, in the same order as the pages handed to Scene below.
        var part = new TalkPart { talks = [.. talk.Select(said => Turn((said.Who, said.Line)))] };
        foreach (var turn in part.talks) turn.keepPlaying = turn.contentList[0].EndsWith('?');
        // The cat asleep comes after the eight talk pages, under a name of its own, and has no
        // line in the table.
        return Scene(part, [.. talk.Select(said => said.Page), Later("EndFrame", OnTheCat())]);
    }

    /// <summary>
    /// The bare branch is listed before Owl and the leafy bough after him, so he sits between the
    /// two.
    /// </summary>
    static Node WithABowl() => View(Place.Forest, 1.5f, 200, 0,
        Stroke("M 1000 10 C 700 -40 500 30 200 0", 64, "#9A6A4C", "#6E4434").At(0, 20),
        Friend("owl", 560, Pose.Sit, .75f, 20).Looks(-8, 6),
        Near("bough", 1000, 470, 700),
        Friend("mouse", -620, Pose.Ask, 1.5f, -560).FacingRight().Looks(8, -6),
        Pic("goldfish-bowl", -60, -160, 520));

    // He had to see for himself.
    static Node UnderWater() => Page(Place.UnderSea,
        Friend("🐠", -230, Pose.Stand, 1.9f, -330).Moves(-60, -300, .2f, 2),
        Friend("owl", 560, Pose.Cheer, 1.25f, 440).Turned(180).Feels(Feeling.Surprised),
        Pic("🫧", 300, 60, 200).Bobs(0, 90, .2f, .9f)).Calm();

    static Node BehindTheRabbit() => View(Place.Hills, 1.4f, -200, 40,
        Friend("🐇", 330, Pose.Stand, 1.7f, -430).Looks(-8),
        Friend("mouse", -480, Pose.Walk, 1.25f, -430).FacingRight().AtIt(),
        Near("wildflowers", 800, -400, 560));

    /// <summary>
    /// Rabbit hops at y 90, well above the dog at -430, who runs from -60 to 120 and so passes
    /// right under her at x 60.
    /// </summary>
    static Node OneOverTheOther() => View(Place.Meadow, 1.3f, 100, 0,
        Friend("🐕", -60, Pose.Run, 1.5f, -430).FacingRight().AtIt().Moves(120, -430, .1f, 1.8f),
        Hops(Friend("🐇", 60, Pose.Jump, .9f, 90).FacingRight(), 3, 50),
        Friend("owl", -740, Pose.PointUp, 1.2f, -480).FacingRight().Looks(8, -4),
        Pic("tufts", 500, -390, 900));

    // It gives way.
    static Node UpTheSunflower() => View(Place.Garden, Mood.Evening, 1.4f, 0, -160,
        Box(-180, -220, 50, 900, 25, "#7CC04A", "#4E8F30"),
        Pic("🌻", -180, 260, 560).Turned(14).Turns(24, .3f, .6f).Turns(12, 1.1f, .6f),
        Climbs("mouse", -180, -400, .75f),
        Friend("owl", 480, Pose.Think, 1.6f, -680).Looks(-8, -6));

    /// <summary>
    /// Mouse hangs below Owl with exactly the same two bobs. Change one of them alone and the two
    /// drift apart in the air.
    /// </summary>
    static Node OverTheTrees() => View(Place.Mountains, Mood.Evening, 1.4f, 0, -200,
        Near("cloud", -700, 330, 620), Near("small cloud", 720, -60, 460),
        Friend("owl", 0, Pose.Fly, .85f, -80).AtIt().Feels(Feeling.Laughs).Bobs(0, 50, .2f, .7f).Bobs(0, 50, 1.8f, .7f),
        Friend("mouse", 20, Pose.Cheer, .8f, -230).Feels(Feeling.Scared).Bobs(0, 50, .2f, .7f).Bobs(0, 50, 1.8f, .7f));

    // Two large eyes.
    static Node BehindTheMouse() => View(Place.Forest, Mood.Night, 1.5f, -200, 40,
        Friend("🐈", 230, Pose.Stand, 2.9f, -660).Looks(-6, 8),
        Near("bush", 700, -330, 1100), Near("bush", 60, -420, 900),
        Friend("mouse", -420, Pose.Shrug, 1.2f, -500).Feels(Feeling.Happy).Looks(-8, -4));

    /// <summary>
    /// Only Mouse changes place, from 420 to 560, so the cat falls behind. The tufts come last and
    /// hide the feet of both.
    /// </summary>
    static Node ThroughTheGrass() => View(Place.Meadow, Mood.Night, 1.3f, 0, 60,
        Friend("🐈", -420, Pose.Run, 1.5f, -330).FacingRight().AtIt().Feels(Feeling.Laughs).Wears("🧢", 0),
        Friend("mouse", 420, Pose.Run, 1.3f, -440).FacingRight().AtIt().Feels(Feeling.Scared).Moves(560, -440, .1f, 1.5f),
        Pic("tufts", -420, -330, 1000), Pic("tufts", 400, -430, 1100));

    // She only wanted to play.
    static Node OnTheCat() => View(Place.Hills, Mood.Night, 1.3f, 0, 60,
        Pic("🌙", 640, 300, 260),
        Friend("🐈", 0, Pose.Sleep, 2, -430),
        Friend("mouse", 140, Pose.Sit, .8f, -250).Feels(Feeling.Laughs),
        Friend("owl", -640, Pose.Clap, 1.1f, -430).FacingRight());
}
