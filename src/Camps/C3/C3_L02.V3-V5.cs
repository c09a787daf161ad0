/*
 * Holds three scenes: V3 lets four animals introduce themselves and then asks about them, V4 is a
 * search in a snowy farmyard, and V5 is a talk between Mouse and the farmer about who is in the
 * barn. V3's lists belong together by position: cow, donkey, goose and sheep come in the same
 * order in the entries and in the next two lists of pages, so a new animal has to go in at the
 * same place in all three. The last list, with pig and horse, stands apart from them. V4 goes by
 * names instead, and V5 keeps each line beside its picture.
 */
namespace Kestova.Camps;

// Mouse wants to sleep, the farm is under snow, and a cake is gone.
public sealed partial class C3_L02
{
    // Whoever says something wakes Mouse up. Only Sheep is soft.
    public Node V3() => TellAndAsk(
    [
        new("cow", "🐄", "<by=🐄>I can say moo.", "Who says moo and gives us milk?"),
        Taught("donkey", "<by=🫏>I can say hee-haw.", "Hee-haw! Whose ears are so long?"),
        Taught("goose", "<by=🪿>I can say honk.", "Honk! Who can swim and fly?"),
        new("sheep", "🐑", "<by=🐑>I can say baa.", "Baa! Whose coat is soft and white?"),
    ],
    [
        View(Place.Meadow, 1.3f, 0, 60,
            Friend("🐄", 190, Pose.Cheer, .9f, -370),
            Friend("🐁", -150, Pose.Fall, .9f, -370),
            Near("flowers", 520, -330, 300)),
        View(Place.Hills, Mood.Evening, 1.3f, 0, 60,
            Friend("🫏", 190, Pose.Cheer, .9f, -370),
            Hay(-150, -290, 400),
            Friend("🐁", -150, Pose.Fall, .9f, -280).Bobs(0, 60, .2f).Bobs(0, 60, 1)),
        View(Place.River, 1.23f, 0, 120,
            Stretched("scenery/sea", 0, -360, 1960, 420),
            Stretched("round piece/lawn", -790, -430, 820, 330),
            Friend(Goose, 190, Pose.Cheer, 1, -330),
            Pic("scenery/swell", 190, -300, 480),
            Friend("🐁", -140, Pose.Fall, .9f, -320),
            Pic("scenery/swell", -140, -270, 300)),
        View(Place.Hills, Mood.Night, 1.3f, 0, 60,
            Friend("🐑", 90, Pose.Lie, 1.05f, -370),
            Friend("🐁", 190, Pose.Sleep, .9f, -120).Floating(),
            Pic("💤", 320, 90, 110))
    ],
    [
        // Now Mouse answers them all.
        View(Place.Kitchen, Mood.Day, 1.3f, Friend("🐄", 60, Pose.Cheer, 1.25f, -400).Sounds(Spoken("Moo!", "cow"), .1f), Pic("🥛", -310, -250, 300), Friend("🐁", -310, Pose.Cheer, .8f, -90).Floating()),
        View(Place.Farm, Mood.Day, 1.3f, Friend("🫏", 60, Pose.Cheer, 1.3f, -400).Sounds(Spoken("Hee-haw!", "donkey"), .1f), Friend("🐁", 60, Pose.Dance, .7f, 230).Wobbles(9, .4f).Wobbles(9, 1)),
        View(Place.River, Mood.Rain, 1.3f, Friend(Goose, 40, Pose.Cheer, 1.35f, -400).Sounds(Spoken("Honk!", "goose"), .1f), Pic("☂️", 40, 330, 380).Moves(700, 800, .7f, .9f), Friend("🐁", -320, Pose.Fall, .9f, -400)),
        View(Place.Bathroom, Mood.Evening, 1.3f, Friend("🐑", 40, Pose.Cheer, 1.3f, -400).Sounds(Spoken("Baa!", "sheep"), .1f), Friend("🐁", -310, Pose.Cheer, .9f, -400), Pic("🫧", -250, 130, 230).Moves(-300, 420, .3f, 2)),
    ],
    [
        View(Place.Farm, Mood.Evening, 1.3f, Friend("🐖", 40, Pose.Cheer, 1.3f, -400), Friend("🐁", -310, Pose.Cheer, .8f, -400)),
        View(Place.Hills, Mood.Day, 1.3f, Friend("🐎", 40, Pose.Cheer, 1.25f, -400), Friend("🐁", -310, Pose.Dance, .8f, -400)),
    ]);

    /// <summary>
    /// Five questions, five places to touch, and each place is the answer once. They are tied
    /// together only by the name, so "tractor" in a question must be spelled just as in its
    /// Playing. The order doesn't tie them: the barn comes first among the places and last among
    /// the questions.
    /// </summary>
    public Node V4()
    {
        // In each place the name is followed by middle, width and height of its area, then the
        // resting picture, then what is played. Tractor, snowdrift, farmer and goose begin playing
        // just where they rested, so move both copies or they jump. Each time follows from the one
        // before: the push starts at .1 and takes 1.2, so the snowman comes at 1.3; the goose's
        // flights start at .1, .9 and 1.6, each as the last one ends, and bring her home at 2.4.
        // The tractor's Moves names its middle: from -215 + 520 * .45 = 19 it goes to 10.
        var yard = new CardQuizPart().LooksFor(Place.Hills,
            [
                Near("fir snow", -905, 130, 620),
                Near("pond snow", 560, -340, 560),
            ],
            [
                Spot("barn", -330, 120, 480, 560, Near("barn snow", -330, 140, 660),
                    Pic("open/barn snow", -330, 140, 660),
                    Friend("🐖", -400, Pose.Wave, .34f, -165).Floating(),
                    Friend("🐄", -300, Pose.Wave, .4f, -175).Floating().Comes(.4f),
                    Pic("💛", -150, 330, 130).Comes(.7f)),
                // It pushes the snow together until that smiles.
                Playing("tractor", 420, -30, 440, 330, AsOne(Tractor(410, -215, 520).Mirrored(), Pic("snowdrift", 690, -185, 300)),
                    Tractor(410, -215, 520).Mirrored().Moves(520, 10, .1f, 1.2f),
                    Pic("snowdrift", 690, -185, 300).Moves(800, -175, .1f, 1.2f).Grows(1.3f, .1f, 1.2f),
                    Pic("⛄", 800, -40, 340).Comes(1.3f)),
                Playing("farmer", -740, -110, 260, 480,
                    Friend(farmer, -730, Pose.Hold, .68f, -370, "🥕").Wears(Clothes.Scarf),
                    Friend(farmer, -730, Pose.Hold, .68f, -370, "🥕").Wears(Clothes.Scarf).Feels(Feeling.Laughs),
                    Friend("🐑", -540, Pose.Jump, .52f, -385).Comes(.2f),
                    Friend("🐑", -330, Pose.Jump, .36f, -385).Comes(.5f)),
                Playing("donkey", 60, -190, 300, 380, Friend("🫏", 40, Pose.Stand, .72f, -400),
                    Friend("🫏", 60, Pose.Cheer, .72f, -380),
                    Friend("🐦", -30, Pose.Sit, .26f, 40).Floating().Comes(.3f),
                    Friend("red bird", 120, Pose.Sit, .26f, 40).Floating().Comes(.6f)),
                Playing("goose", 560, -240, 280, 260, Friend(Goose, 560, Pose.Stand, .58f, -360),
                    Friend(Goose, 560, Pose.Fly, .58f, -360).Moves(330, 90, .1f, .8f).Moves(620, 60, .9f, .7f).Moves(560, -360, 1.6f, .8f)),
            ],
            ("What has big wheels?", "tractor"),
            ("Who has two wings?", "goose"),
            ("Who gives the animals their food?", "farmer"),
            ("Who has long ears?", "donkey"),
            ("Where do the animals sleep?", "barn")).In(Mood.Snow);
        // All of them are seen from the start, and near enough.
        yard.Get<Approach>()!.Enough = 1;
        // The yard is held in a variable because Enough is set by an assignment, which can't be
        // part of the chain. The "!" only quiets the compiler: with no Approach on the yard, that
        // assignment would throw and the scene wouldn't open.
        return yard;
    }

    /// <summary>
    /// A page without words comes first and shows the sleepers and the cake; seven lines follow,
    /// with Mouse and the farmer taking turns. The answer grows from picture to picture: Goose goes
    /// in, then she is only heard, Donkey looks out of the loft, then three more look out. Keep
    /// that order, or the last line explains what nobody has seen yet.
    /// </summary>
    public Node V5()
    {
        // Takes the line the barn stands on and works out the middle that Pic needs: ground -420
        // and size 1080 give -420 + 518.4, about 98. Only the page where Goose walks in passes the
        // open barn.
        static Node Barn(float x, float ground, float size, string door = "scenery/barn") => Pic(door, x, ground + size * .48f, size).Floating();

        // Some pages depend on numbers that must change together. Donkey's loft is a masked window
        // of 226 by 200 that cuts his picture of 480 down to what fits; its y of 285 suits only
        // that page's barn, with its middle at about 98, so a barn moved or resized needs a new
        // loft. At the barn's window the order counts: wall, animals, the part below the window
        // that hides their lower halves, lawn, and Mouse in front of it all.
        return TalkInPictures(
            // Nobody can eat any more.
            Page(Place.Farm, Mood.Evening,
                Inside(Mood.Evening),
                Friend("🐎", -330, Pose.Sleep, 1, -250),
                Friend("🫏", 620, Pose.Sleep, .9f, -250),
                Friend("🐄", -640, Pose.Sleep, 1, -370),
                Friend(farmer, 130, Pose.SitOnTheGround, .8f, -370).Feels(Feeling.Laughs).WithMoustache(),
                Friend("mouse", 470, Pose.Eat, .6f, -370, "🍰").Feels(Feeling.Yummy),
                Friend("🐖", 760, Pose.Sleep, .7f, -370)),
            // The child sees where she is.
            ("mouse worried", "Farmer, where is the goose?", View(Place.Hills, 1.2f, 100, 40,
                Barn(-520, -190, 560, "open/barn"),
                Friend(Goose, -520, Pose.Walk, .4f, -190).FacingRight().Moves(-430, -190, .4f, 1),
                Friend(farmer, 480, Pose.Water, .95f, -400),
                Near("roses", 60, -330, 400),
                Friend("mouse", -190, Pose.Ask, .65f, -400).Feels(Feeling.Worried))),
            (farmer, "She is in the barn.", View(Place.Hills, 1.4f, -100, 60,
                Barn(330, -330, 1000),
                Says("Honk!", 700, 250, 400).Comes(.8f),
                Friend(farmer, -480, Pose.Point, .85f, -400))),
            // From up there one sees far.
            ("mouse", "And where is the donkey?", View(Place.Farm, 1.5f, -300, 60,
                Friend("mouse", 250, Pose.UseATelescope, .5f, 190).Floating(),
                Friend(farmer, 250, Pose.Water, 1.2f, -720))),
            (farmer, "In the barn, too.", View(Place.Hills, 1.4f, -100, 60,
                Barn(330, -420, 1080),
                Group("loft", 330, 285, 226, 200, new Mask { Radius = 70 }, Pic("donkey sits", 0, -50, 480)),
                Friend(farmer, -600, Pose.Water, .8f, -330),
                Friend("mouse", -90, Pose.PointUp, .6f, -400).Feels(Feeling.Surprised).FacingRight())),
            ("mouse", "And the cow, the pig and the horse?", Page(Place.Farm,
                WholeStage.Of("barn's wall"),
                Friend("🐎", 240, Pose.Fall, .72f, -60),
                Friend("🐄", -230, Pose.Fall, .8f, -60),
                Friend("🐖", 20, Pose.Fall, .6f, 0),
                BelowTheWindow(),
                Flat("lawn", 0, -460, 1960, 250, "#7CCB6A"),
                Pic("tufts", 0, -345, 1960),
                Friend("mouse", -130, Pose.Knock, .62f, -340))),
            ($"{farmer} surprised", "All in the barn! Why?", View(Place.Farm, 1.7f, -200, 0,
                Friend(farmer, 60, Pose.Head, 1.6f, -960).Feels(Feeling.Surprised),
                Pic("scenery/watering can", -560, 60, 330).Moves(-600, -260, .2f, .5f).Turns(-60, .2f, .5f),
                Near("wildflowers", 800, -390, 700))),
            ("mouse laughs", "There is cake in the barn. It was your cake!", Page(Place.Farm,
                Inside(),
                Friend("🐎", 400, Pose.Hold, .9f, -230, "🍰"),
                Friend("🫏", -120, Pose.Hold, 1, -200, "🍰"),
                Friend("🐄", 720, Pose.Hold, .9f, -370, "🍰"),
                Friend("🐖", 130, Pose.Hold, .8f, -370, "🍰"),
                Friend(Goose, 430, Pose.Cheer, .6f, -380),
                Friend("mouse", -560, Pose.Laugh, 1, -420))))
            .Speaks(farmer, with: "grandpa");
    }

    // In front of whoever looks out of it.
    static Node BelowTheWindow() => AsOne(WholeStage.Of("below the barn's window"), Plank(0, 52, 930, 44, "#FFF3E4"));
}
