/*
 * Tells in five lines how a toy train grows and takes Robot, the queen and Pig along. V6 sets up
 * the part, the lines and the pages, and each static method draws one page. ItGrows alone has an
 * animator with keys; the other pages stand still or move by calls on their nodes.
 */
namespace Kestova.Camps;

// A toy train grows, and everybody comes along.
public sealed partial class C1_L22
{
    public Node V6()
    {
        var part = new C1_L22_V6 { startupAnimationType = Entrance.Growing };
        Tell(part,
            (queen, "What a small train! Oh, now it's big!"),
            ("robot", "All aboard! Come in, Queen!"),
            (pig, "Me, too! I like trains!"),
            (queen, "Robot, where is your other sock?"),
            ("robot", "Pig! My sock is not a hat!"));
        // After the bare garden the five pages stand in the order of the five lines, so the two
        // lists must change together.
        var scene = Scene(part, new Backdrop(Place.Garden), ItGrows(), AtTheCab(), HeRunsAfterIt(), OneBareFoot(), NotAHat());
        scene[0].Zoom = .08f;
        return scene.Speaks(queen, with: "grandma").Speaks(pig, with: "panda");
    }

    static Node ItGrows()
    {
        var train = Named("train", Figure(Train, 260, -250, 1050));
        // Equals the first Scale key of the motion below; otherwise the train would jump in size
        // as it starts.
        train.Zoom = .3f;
        return Group("page", 0, 0, World.Width, World.Height,
            Landscape(Place.Garden, 1.2f, 100, 40),
            train,
            Friend(queen, -600, Pose.Kneel, 1.2f, -400).FacingRight().Feels(Feeling.Surprised).Looks(8, 4).Looks(8, -8, 1.7f),
            Near("wildflowers", 820, -430, 560),
            new Animator
            {
                Enabled = false,
                Motions =
                [
                    new()
                    {
                        // The train rests until 1.1, shoots up to 1.08 while it rises from -250 to
                        // 90 by 1.7, and settles at 1 by 1.9. The queen's second look is set to
                        // 1.7 to fit. The animator starts disabled, so the motion does not run
                        // until something enables it.
                        Name = "grow",
                        Length = 4,
                        Tracks =
                        [
                            Track.Of("train", Moves.Scale, (0, .3f), (1.1f, .3f), (1.7f, 1.08f), (1.9f, 1)),
                            Track.Of("train", Moves.Y, (0, -250), (1.1f, -250), (1.7f, 90)),
                        ],
                    },
                ],
            });
    }

    // So near is the engine that one looks into its cab.
    static Node AtTheCab() => View(Place.Station, 1.3f, -200, 60,
        Pic(Train, -40, -60, 1700),
        Group("cab", 402, 138, 384, 350, new Mask { Radius = 50 },
            Box(0, 0, 384, 350, 0, "#FFE9A8", "#FFC46B"),
            Friend("robot", 0, Pose.Beckon, .95f, -430).Feels(Feeling.Happy).Looks(-8, 6)),
        Friend(queen, -560, Pose.Hold, 1.15f, -480, "🧳").FacingRight().Feels(Feeling.Happy).Looks(8, -6));

    /// <summary>
    /// The cab sits in the train's group, so the queen rides along. Its place is a share of the
    /// train's width, as in AtTheCab: 442 of 1700 there, 239 of 920 here, both .26. The sign is
    /// turned because this train is mirrored.
    /// </summary>
    static Node HeRunsAfterIt() => View(Place.Mountains, Mood.Evening, 1.2f, 0, 40,
        Near("tracks", 0, -215, 1960),
        Group("train", 380, 60, 0, 0,
            Pic(Train, 0, 0, 920).Mirrored(),
            Group("cab", -239, 107, 208, 189, new Mask { Radius = 30 },
                Box(0, 0, 208, 189, 0, "#FFE9A8", "#FFC46B"),
                Friend(queen, 0, Pose.Wave, .42f, -190).Feels(Feeling.Laughs))).Moves(440, 60, 0, 3),
        Friend(pig, -700, Pose.Run, 1.1f, -420).FacingRight().Moves(-560, -420, 0, 2.5f).Feels(Feeling.Happy),
        Near("wildflowers", -860, -430, 600));

    // On the seats of the train, with feet as large as they are.
    static Node OneBareFoot() => Page(Place.Bus,
        Friend("robot", 360, Pose.SitOnTheGround, 1.5f, -370).Feels(Feeling.Surprised).Looks(-4, 8),
        Pic(sock, 150, -240, 360).Mirrored(),
        Friend(queen, -520, Pose.Ask, 1.2f, -480).FacingRight().Looks(8, 8));

    static Node NotAHat() => View(Place.Hills, Mood.Night, 1.2f, 0, 40,
        Pic("🌕", -120, 210, 520),
        Near("tracks", 0, -350, 1960),
        Friend(pig, -120, Pose.Clap, .7f, -70).Feels(Feeling.Laughs),
        Pic(sock, -135, 375, 200).Turned(180),
        Pic(Train, -60, -120, 640),
        Friend("robot", 640, Pose.Laugh, 1.1f, -400),
        Friend(queen, -700, Pose.Laugh, 1, -400));
}
