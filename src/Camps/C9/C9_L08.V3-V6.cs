/*
 * Builds four activities on one and many, each returned as a Node. V3 gives every question a
 * function that draws its scene twice, with false while the word is missing and with true once it
 * is found, and a null in it stands for nothing to draw. V4 asks for one of two spots on a page,
 * V5 sets a song, and V6 fills a C9_L08_V6 with eight pairs and their scenes. The other methods
 * build pieces that these share, such as swings, flocks and men with a piano. Later pieces cover
 * earlier ones, and many scenes hide legs or bodies that way.
 */
namespace Kestova.Camps;

// One stands at one side, and many stand at the other.
public sealed partial class C9_L08
{
    /// <summary>
    /// For the side that isn't asked for: Spot gets just the picture and nothing that happens
    /// afterwards. The default y of -190 suits something that stands on the ground, and V4 keeps it
    /// for its mouse.
    /// </summary>
    static Node One(string name, Sprite picture, float x, float size, float y = -190) => Spot(name, picture, x, y, size);

    /// <summary>Fox had said yes to some mice. Now there are more and more of everybody.</summary>
    public Node V3() => MissingWords.Ask(new NamedHere(), Place.LivingRoom,
        new("Fox's cake has got legs! Who is carrying it?", "mice", "geese, feet, wolves", "<by=fox>The mice took my cake!", new(Place.LivingRoom), gone => gone
            ? [Friend("fox", -560, Pose.Run, 1.1f).FacingRight().Feels(Feeling.Surprised), AsOne(Pic("🎂", 260, 60, 480), Kit.Herd("🐁", 12, 260, -380, 620, 300, 110)).Moves(100, 0, .1f, 1.5f)]
            : [Friend("fox", -560, Pose.Shrug, 1.1f), Pic("🎂", 160, 60, 560).Floating(), Kit.Herd("🐁", 12, 160, -380, 620, 300, 110)]),
        new("Fox wants to sit down, but the bench is full. Who is on it?", "geese", "men, children, mice", "The geese want the whole bench.", new(Place.Park), more =>
            [Bench(130), .. SideBySide(4, 205).Select(x => Pic("🪿", 130 + x, 30, 340)), Friend("fox", -580, more ? Pose.SitOnTheGround : Pose.Beg, 1), more ? Kit.Herd("🪿", 5, 130, -430, 900, 260, 90).Comes(.1f) : null]),
        new("Bear's blanket is too short. What's sticking out?", "feet", "mice, wolves, teeth", "Two feet, and no shoes!", new(Place.Bedroom), warm =>
            [AsOne(Friend("bear", 0, Pose.SleepInBed, 1.2f, -400)).At(-150, 0), Pic(BearSole, 270, 10, 220), Pic(BearSole, 420, 10, 220).Mirrored(),
                warm ? AsOne(Pic("woolly-hat", 270, 100, 195), Pic("woolly-hat", 420, 100, 195), Friend("mouse", 680, Pose.Laugh, .7f, -400)).Comes(.1f) : null]),
        new("The tree is laughing! Who is up there?", "children", "women, geese, men", "The children are up in the tree.", new(Place.Playground), seen =>
        [
            Pic("scenery/oak", 60, 30, 1080), Friend("fox", -640, Pose.PointUp, 1),
            // They sit on two branches. Before they are found, leaves hide all but their legs.
            Stroke("M -400 0 Q 0 50 400 0", 40, "#A87452", "#7B4F38").At(60, -60), Stroke("M -260 0 Q 0 40 260 0", 34, "#A87452", "#7B4F38").At(60, 150),
            .. new[] { ("👧🏼", -70, 50), ("👦🏽", 190, 50), ("jun", -230, -150), ("mei", 350, -150) }.SelectMany(at => new[] { Friend(at.Item1, at.Item2, Pose.Sit, .58f, at.Item3).Feels(Feeling.Laughs).Floating().Meant(), seen ? null : Pic("scenery/bush", at.Item2, at.Item3 + 190, 300) }),
        ]),
        new("Three dads and one newspaper! Who wants to read it?", "men", "feet, women, geese", "Three men, and only one newspaper.", new(Place.LivingRoom), torn =>
            [Friend("dad", -600, torn ? Pose.Fall : Pose.Pull, .95f).FacingRight().AtIt(), Friend("grandpa", -130, Pose.Read, .95f),
                Friend("👨🏻‍🦱", 310, torn ? Pose.Fall : Pose.Pull, .95f).AtIt(),
                torn ? AsOne(new[] { -600, 310 }.Select(x => Pic("💫", x, 330, 230))).Comes(.1f) : null]),
        new("One of them is seventy! Who won the race?", "women", "wolves, men, children", "The women won the race.", new(Place.Meadow), won =>
            [Friend("mum", -540, won ? Pose.Cheer : Pose.Run, 1.05f).FacingRight(), won ? Friend("grandma", -150, Pose.Hold, 1.05f, holds: "🏆") : Friend("grandma", -150, Pose.Run, 1.05f).FacingRight(),
                Friend("👩🏾", 240, won ? Pose.Cheer : Pose.Run, 1.05f).FacingRight(), AsOne(Flat("post", -905, -60, 24, 620, Color.Ink, 8), Pic("🏁", -815, 150, 220))]),
        new("Fox hears a choir in the forest. Who is singing?", "wolves", "children, mice, women", "The wolves are only shy.", new(Place.Forest, Mood.Night), shy =>
            [Pic("🌕", 60, 330, 260), .. SideBySide(4, 290).Select((x, i) => Friend("🐺", x - 10, shy ? Pose.Eyes : Pose.Sing, .85f, i % 2 == 0 ? -330 : -400)), Friend("fox", -740, shy ? Pose.Clap : Pose.Listen, .9f)]));

    /// <summary>Seen from the front, so that who sits there sits on it.</summary>
    static Node Bench(float x) => AsOne(
        Box(x - 340, -255, 40, 290, 12, "#6B7488", "#4A5265"), Box(x + 340, -255, 40, 290, 12, "#6B7488", "#4A5265"),
        AsOne(new[] { 130f, 40, -50 }.Select(y => Box(x, y, 900, 62, 20, "#58BF6C", "#35934C"))), Box(x, -130, 940, 74, 24, "#6BD07E", "#3C9F55"));

    /// <summary>
    /// The second text of a page must be the name of one of its spots. A spot takes its first
    /// picture and then, if it is the one asked for, what replaces it. The frame of the swing is
    /// repeated there outside Swing, so only the swing turns. Lifted(260) is wrapped in AsOne
    /// before it moves, because Moves names a place: the wrapper starts at 0, so 160, 60 is a shift
    /// and the men keep their own 260. Bus pairs its names with three windows, and a null leaves
    /// one empty, so mei sits alone in the middle one.
    /// </summary>
    public Node V4()
    {
        // Each looks out of a window.
        static Node Bus(float x, Pose pose, params string?[] who) => AsOne(Pic("🚌", x, -40, 900),
            AsOne(who.Zip(new[] { -170f, 58, 282 }, (one, at) => Group("window", x + at, 2, 196, 236, new Mask { Radius = 24 }, Box(0, 0, 200, 240, 0, "#8FD8FF", "#4FB4EE"), one is null ? null : Friend(one, 0, pose, .66f, -290).Meant()))));
        // Whoever is alone does the same as the others, so only the word tells who is meant.
        return AskOnPages(Place.Playground, "jun",
            new QuestionPage("Who is carrying the soup? The mice are!", "mice", View(Place.LivingRoom, 1.3f, 0, 40,
                One("mouse", "🐁", -430, 480),
                Spot("mice", 360, -170, 760, 420, Kit.Herd("🐁", 6, 360, -380, 640, 380, 120),
                    AsOne(Pic("soup", 360, 130, 640), Kit.Herd("🐁", 6, 360, -380, 640, 380, 120)).Moves(60, 0, .2f, 2))), "Mmm, soup!").Or("🪿", Doing("🐺", Pose.Stand)),
            new QuestionPage("The child is on the swing.", "child", View(Place.Playground, 1.2f, 0, 20,
                Spot("children", -360, 0, 900, 720, AsOne(Frame(-360, 800), Swing(-360, Pose.Sit, "jun", "👧🏼", "👦🏽"))),
                Spot("child", 560, 0, 480, 720, AsOne(Frame(560, 400), Swing(560, Pose.Sit, "mei")),
                    Frame(560, 400), Swing(560, Pose.Cheer, "mei").Turns(35, .1f, .5f).Turns(-35, .6f, .7f).Turns(35, 1.3f, .7f).Turns(0, 2, .5f))), "Higher, higher!").Or("🪿"),
            new QuestionPage("The wolf is singing to the moon.", "wolf", View(Place.Hills, Mood.Night, 1.3f, 0, 40,
                Pic("🌕", 0, 330, 300),
                Spot("wolves", -420, -110, 500, 600, AsOne(Friend("🐺", -320, Pose.Sing, 1), Friend("🐺", -520, Pose.Sing, 1.05f, -380))),
                Spot("wolf", 480, -110, 420, 600, Friend("🐺", 480, Pose.Sing, 1.1f), Friend("🐺", 480, Pose.Sing, 1.3f, -430), Pic("🎶", 760, 230, 260).Comes(.2f))), "Ah-ooo!").Or("🐁", Doing("jun", Pose.Sing)),
            new QuestionPage("The geese are flying south.", "geese", View(Place.Hills, Mood.Evening, 1.2f, 0, 20,
                Spot("goose", -430, 180, 780, 540, Pic("goose flies", -430, 180, 400).Mirrored()),
                Spot("geese", 370, 180, 780, 540, Flock(south: true).At(0, 105), Flock(south: true).At(-600, 0).Moves(-100, 40, .2f, 2.2f))), "Goodbye, geese!").Or(Doing("🐺", Pose.Stand), "🐁"),
            new QuestionPage("The mouse has got a biscuit.", "mouse", View(Place.Kitchen, 1.4f, 0, 40,
                Spot("mice", -360, -90, 720, 640, AsOne(new[] { -560, -160, -360 }.Select((x, i) => Friend("mouse", x, Pose.Hold, 1.3f, i < 2 ? -350 : -420, "🍪")))),
                Spot("mouse", 380, -50, 560, 720, Friend("mouse", 380, Pose.Hold, 1.8f, -420, "🍪"), Friend("mouse", 380, Pose.Eat, 1.8f, -420, "🍪").Feels(Feeling.Yummy))), "Crunch!").Or(Doing("jun", Pose.Hold, "🍎"), "🪿"),
            new QuestionPage("One goose is late. Wait for me!", "goose", View(Place.Hills, 1.2f, 0, 20,
                Spot("geese", -340, 135, 780, 540, Flock().At(-710, 60)),
                Spot("goose", 480, -190, 420, 420, Pic("🪿", 480, -190, 420), Pic("goose flies", 480, -150, 660).Floating().Moves(160, 130, .1f, 1.1f), Pic("💦", 700, 0, 230).Comes(.2f))), "Honk! Here I am!").Or("🐁", Doing("🐺", Pose.Stand)),
            new QuestionPage("The men are carrying the piano.", "men", View(Place.Street, Mood.Rain, 1.2f, 0, 40,
                Spot("man", -520, 0, 440, 780, Lifted(-520, alone: true)),
                Spot("men", 260, 0, 640, 780, Lifted(260), AsOne(Lifted(260)).Moves(160, 60, .2f, .6f).Moves(60, 0, .8f, .6f).Moves(-60, 60, 1.4f, .6f))), "Careful! One, two, and up!").Or(Doing("mum", Pose.Stand), Doing("jun", Pose.Wave)),
            new QuestionPage("The children are singing on the bus.", "children", View(Place.Street, 1.1f, 0, 20,
                Spot("child", -500, 0, 900, 760, Bus(-500, Pose.Sing, null, "mei", null)),
                Spot("children", 430, 0, 900, 760, Bus(430, Pose.Sing, "jun", "👧🏼", "👦🏽"),
                    AsOne(Bus(430, Pose.Sing, "jun", "👧🏼", "👦🏽"), Pic("🎶", 160, 400, 260)).Bobs(0, 50, .1f).Bobs(0, 50, .9f).Bobs(0, 50, 1.7f))), "La, la, la!").Or(Doing("dad", Pose.Stand), "🪿"));
    }

    /// <summary>
    /// Three geese from 170 to 570, with the middle one 150 higher, so the middle of the flock is
    /// 370, 75. At(0, 105) brings it to 370, 180 and At(-710, 60) to -340, 135, just where V4 puts
    /// its spots. Flying south, each goose is mirrored by itself, so the places stay the same and
    /// the flock faces right, the way it moves from -600 to -100.
    /// </summary>
    static Node Flock(bool south = false) => AsOne(new[] { (170, 0), (370, 150), (570, 0) }.Select(at => Pic("goose flies", at.Item1, at.Item2, 370)).Select(goose => south ? goose.Mirrored() : goose));

    // It hangs from the bar and turns around it.
    static Node Swing(float x, Pose pose, params string[] who) => Group("swing", x, 320, 0, 0,
        Flat("rope", who.Length * -105, -240, 12, 480, "#8A6A4A", 6),
        Flat("rope", who.Length * 105, -240, 12, 480, "#8A6A4A", 6),
        Flat("seat", 0, -480, who.Length * 210 + 60, 30, "#C98E5C", 15),
        AsOne(who.Zip(SideBySide(who.Length, 200), (one, at) => Friend(one, at, pose, .8f, -540))));

    /// <summary>
    /// The posts reach from -355 up to 325, the middle of the bar, and Swing hangs at 320, inside
    /// the bar, so the ropes seem tied to it however far they turn. The width has to leave room for
    /// the seat: one child has a seat of 1 * 210 + 60 = 270 in a frame of 400, and three have 690
    /// in one of 800.
    /// </summary>
    static Node Frame(float x, float wide) => AsOne(
        AsOne(new[] { -1, 1 }.Select(side => Box(x + side * wide / 2, -15, 32, 680, 14, "#F2766B", "#C9473F"))), Box(x, 325, wide + 70, 36, 16, "#F2766B", "#C9473F"));

    // Over their heads, as men do who want to show it.
    static Node Carried(float x, bool alone = false, float y = Ground) => AsOne(
        Pic("🎹", x, y + 700, 430).Wobbles(3, .3f).Wobbles(3, 1.1f),
        alone ? Friend("dad", x, Pose.WakeUp, .85f, y).Feels(Feeling.Effort).Meant()
            : AsOne(Friend("dad", x - 150, Pose.WakeUp, .85f, y).Feels(Feeling.Effort).Meant(), Friend("👨🏻‍🦱", x + 150, Pose.WakeUp, .85f, y).Feels(Feeling.Effort).Meant()));

    // So high that the piano is still seen.
    static Node Lifted(float x, bool alone = false) => Carried(0, alone).Sized(.85f).At(x, -52);

    // Jun is under the sand, but for his head and his feet.
    static Node InSand(int feet) => AsOne(
        Friend("jun", -210, Pose.Stand, 1.1f, -590).Feels(feet > 1 ? Feeling.Laughs : Feeling.Happy).Floating().Meant(),
        Pic(Sole, 190, -190, 240), feet > 1 ? Pic(Sole, 340, -190, 240).Mirrored().Comes(.1f).Wobbles(8, .8f) : null,
        Cut("M -480 130 Q -470 10 -330 0 Q -210 -20 -110 -60 Q 60 -110 200 -10 Q 300 -30 400 10 Q 560 50 620 400 L -620 400 Q -560 160 -480 130 Z", 10, "#F9E8C4", "#E6C88F").At(0, -290));

    /// <summary>
    /// What comes later in a scene follows the words of its line: the second goose at .6, then the
    /// first foot at 1.8 and the second at 2.6. If the line is sung at another pace, these have to
    /// change with it. The boxes stand after the bear, his feet and the baby, and so hide what is
    /// below, and the stars come after the boxes. The five children start 190 apart from 1100 and
    /// end 195 apart from -60. All run for .9, so they stay in a row, and every second one is 70
    /// higher to fit in.
    /// </summary>
    public Node V5() => Song("mouse",
        ("One goose, two geese! One foot, two feet!",
            Page(Place.Circus,
                Pic(Goose, -640, -130, 470),
                Pic(Goose, -240, -130, 470).Comes(.6f),
                Friend("mouse", 130, Pose.Sing, 1.3f),
                // Somebody is in the magic box.
                Friend("bear", 480, Pose.Cheer, .8f, -350).InAHole().Meant(),
                Pic(BearSole, 700, -90, 230).Comes(1.8f),
                Pic(BearSole, 850, -90, 230).Mirrored().Comes(2.6f),
                Scenic.Box(650, -270, 600, 250, 30, "#8E63DD", "#5F3BB0"),
                Pic("⭐", 500, -270, 120), Pic("⭐", 740, -270, 120))),
        ("One tooth, two teeth, and they love to eat!",
            Page(Place.Circus,
                Friend("mouse", -420, Pose.Sing, 1.5f),
                Pic("🍎", 160, -90, 480).Grows(.1f, 1.4f, 2.4f),
                Baby(620, TwoTeeth, 1.75f),
                // Somebody holds her behind it.
                Scenic.Box(620, -310, 620, 260, 30, "#8E63DD", "#5F3BB0"), Pic("⭐", 470, -300, 120), Pic("⭐", 770, -300, 120))),
        ("One mouse, two mice! Children in a crowd!",
            Page(Place.Circus,
                Friend("mouse", -700, Pose.Sing, 1.2f), Friend("mouse", -420, Pose.Dance, 1.2f).Comes(.7f),
                // They all fit in.
                AsOne(new[] { "mei", "jun", "👧🏼", "👦🏽", "👧🏾" }.Select((who, i) => Friend(who, 1100 + i * 190, Pose.Run, .85f, i % 2 == 0 ? -400 : -330).Moves(-60 + i * 195, i % 2 == 0 ? -400 : -330, .4f, .9f))))),
        ("One wolf, two wolves, and they're singing out loud!",
            Page(
                new Backdrop(Place.Circus, Mood.Night),
                Friend("🐺", -540, Pose.Sing, 1.25f),
                Friend("mouse", 0, Pose.Sing, 1.5f),
                Friend("🐺", 540, Pose.Sing, 1.25f).Comes(.8f))));

    /// <summary>
    /// Before shows the one and After the many, and Seen turns either into a full scene with its
    /// word on a panel in front. Crowds wait outside and are brought in as a group: the mice are
    /// built around 1500 and the group moves by -1500, so they end around 0. The geese go from
    /// -1500 by 1330 to -170, which leaves the car its place at 400. The car wobbles at .7, when
    /// they arrive at .1 + .6. InSand and Carried are called with one or two, so both scenes of a
    /// pair match but for the number.
    /// </summary>
    public Node V6()
    {
        // Words lie at both sides of the picture.
        static Node Seen(string word, Place place, Mood mood, params IEnumerable<IPiece?> there) => View(place, mood, 1.2f, 0, 40,
            [.. there, Panel("word", 0, -455, 460, 116, Color.White, Text(word, 74, 0, 0, 440, weight: 800))]);
        (string One, string Many, Place Place, Mood Mood, IPiece?[] Before, IPiece?[] After)[] pairs =
        [
            ("mouse", "mice", Place.Garden, Mood.Day,
                [Pic("🧀", 260, -150, 460), Pic("🐁", -260, -180, 420)],
                [Pic("🧀", 0, -60, 460), AsOne(Kit.Herd("🐁", 14, 1500, -370, 900, 330, 150)).Moves(-1500, 0, .1f, .7f)]),
            ("goose", "geese", Place.Street, Mood.Day,
                [Pic("🪿", -230, -150, 480), Pic("🚗", 280, -150, 440)],
                [AsOne(Kit.Herd("🪿", 7, -1500, -370, 760, 380, 130)).Moves(1330, 0, .1f, .7f), Pic("🚗", 400, -170, 370).Wobbles(4, .7f), Pic("💢", 400, 130, 190).Comes(.7f)]),
            ("tooth", "teeth", Place.Bedroom, Mood.Day,
                [Baby(0, OneTooth, 2.4f, -690)],
                [Baby(0, TwoTeeth, 2.5f, -710)]),
            ("foot", "feet", Place.Beach, Mood.Day,
                [InSand(1), Pic("🦀", 430, -330, 190)],
                [InSand(2), Pic("🦀", 430, -330, 190).Moves(250, 20, .3f, .5f)]),
            ("child", "children", Place.Playground, Mood.Day,
                [Friend("mei", 0, Pose.Wave, 1.15f)],
                [Friend("mei", 0, Pose.Jump, 1.05f), Friend("jun", -1200, Pose.Run, 1.05f).Moves(-360, Ground, .1f, .6f), Friend("👧🏼", 1300, Pose.Run, 1.05f).Moves(360, Ground, .1f, .6f)]),
            ("man", "men", Place.Street, Mood.Evening, [Carried(0, alone: true)], [Carried(0).Moves(90, 0, .3f, 1.5f)]),
            ("woman", "women", Place.Mountains, Mood.Day,
                [Friend("mum", 0, Pose.Climb, .95f)],
                [Friend("mum", -250, Pose.Cheer, 1.1f), Friend("grandma", 250, Pose.Cheer, 1.1f).Comes(.1f), Pic("🏆", 0, 330, 230).Comes(.5f)]),
            ("wolf", "wolves", Place.Hills, Mood.Night,
                [Friend("🐺", -130, Pose.Sing, 1.1f), Pic("🌕", 360, 300, 230)],
                [Friend("🐺", -260, Pose.Sing, 1.1f), Friend("🐺", 260, Pose.Sing, 1.1f).Comes(.1f), Pic("🌕", 0, 390, 230)]),
        ];
        // Partners don't stand side by side.
        int[] order = [5, 2, 7, 0, 3, 6, 1, 4];
        // pData and found are both in the order of pairs, as the game picks from both with the
        // number of the word at the left: pData when that is chosen, found when its partner is.
        // The right side follows order, and answer is its inverse: the child is pair 4, which
        // stands last in order, so answer[4] is 7 and data[8 + 7] is "children". In the second
        // group of three, foot, child and man stand beside men, feet and children. The last group
        // has just two, woman and wolf beside wolves and women.
        var part = new C9_L08_V6
        {
            data = [.. pairs.Select(p => p.One), .. order.Select(i => pairs[i].Many)],
            answer = [.. pairs.Select((_, i) => Array.IndexOf(order, i))],
            s_parent = Group("words", 0, -40, 2500, 1300),
            display = Group("display", 0, 0, World.Width, World.Height),
            Lm_btn = Word("#FFE08A", -390),
            Rm_btn = Word("#9FD6FF", -590),
            // One knocks outside, and many are behind the door.
            qMark = View(Place.Street, Mood.Evening, 1.2f, 0, 40,
                Box(530, 60, 960, 1200, 0, "#FFE9BE", "#F9C88C"), Box(530, -450, 960, 190, 0, "#C98E5C", "#A9704A"), Box(60, 330, 70, 560, 0, "#F3D9C0", "#D9AE8C"),
                Friend("mouse", -190, Pose.Knock, 1.15f).FacingRight(), Pic("🖼️", 330, 260, 240), ManyMice(7, 400, 330, 300), Text("?", 260, -190, 380, 200, 300, Color.White, weight: 800)),
            pData = [.. pairs.Select(p => Seen(p.One, p.Place, p.Mood, p.Before))],
            found = [.. pairs.Select(p => Seen(p.Many, p.Place, p.Mood, p.After))],
        };
        // The display fills the whole world here, so it has to come before the words, or its
        // picture would cover them. All the pictures in found join the models too, because the
        // game puts one into the display after each match. About a second after the words have
        // been said the question mark returns, unless the player has already chosen another word
        // and so changed the picture.
        return On(Place.Classroom, Scene(part, part.display, part.s_parent,
            Pages.Models([part.Lm_btn, part.Rm_btn, part.qMark, .. part.pData, .. part.found]))).Bare();

        // The two amounts differ because the columns do. In a group 2500 wide the left column goes
        // from .05 to .35, which is 750, and 750 - 390 = 360. The right one goes from .6 to .98,
        // which is 950, and 950 - 590 = 360 as well. So the words at both sides are equally wide,
        // and a change to the group or to a column needs new amounts here.
        static Node Word(Color colour, float wider)
        {
            // A dot marks who hasn't been chosen yet.
            var dot = Pill("bg", 34, 0, 22, 22, Color.Orange);
            // The x of 34 now counts from the left edge of the word and not from its middle, so
            // the dot stays by the edge when wider changes.
            dot.Anchor = new(0, .5f);
            // The dot goes in before the game makes its words from the model, so each of them has
            // its own. Choosing a word at the left hides the child called "bg", and a match hides
            // both words whole, so the dots at the right stay until then.
            var word = Sentences.WordModel(74, wider, -4, colour);
            word.Add(dot);
            return word;
        }
    }
}
