/*
 * Tells the first four scenes in pictures, with a picture of its own for each spoken or sung line.
 * V1 to V4 pair the lines with static methods that build one View each, and these share LitWindow
 * for looking in, NightWindow for looking out, and Branch and UpsideDown for those who hang.
 * Pieces in a View are listed from back to front, so their order decides who is covered by a
 * duvet, a bush or a window frame.
 */
namespace Kestova.Camps;

// Pip finds out who has breakfast at night, and Fox who hangs in the tree.
public sealed partial class C3_L12
{
    /// <summary>
    /// Each inner list is one scene, and each line in it holds a speaker with an optional mood, the
    /// text and its picture. All eleven pictures are built when V1 is called. Speaking wraps the
    /// whole story because bat and hedgehog speak in it.
    /// </summary>
    public Node V1() => Speaking(PictureForEachLine.Story(
        [("pip worried", "I can't sleep. It's so dark!", UpToHerBeak()), ("pip", "Is everybody asleep?", PastBear())],
        [("pip surprised", "Oh! Who is awake out there?", EyesInTheBush())],
        [("owl happy", "Good morning, Pip! Come and have breakfast!", HighPancakes()), ("pip surprised", "Breakfast? But it's night!", BeforeTheMoon())],
        [("owl", "For us it's morning. I can see in the dark!", LargestEyes()), (Bat, "I'm awake, too! I can fly all night!", CoffeeOnTheWay())],
        [(Hedgehog, "Sniff, sniff! I can smell pancakes!", UnderTheMushrooms()), ("pip laughs", "Hello, Hedgehog! You are so funny!", PancakesOnSpines())],
        [("pip tired", "I'm tired now. Good night, everybody!", HomeByAir()), ("owl", "Good night, Pip! We can sing a song for you.", UnderHerWindow())]));

    /// <summary>A wall by night, and who is behind its only window.</summary>
    static Node LitWindow(float x, float y, float width, float height, params IEnumerable<IPiece?> inside) => AsOne(
        Box(x + 60, 0, width + 800, 1200, 0, "#9A8FD0", "#5F5AA6"),
        AsOne(Enumerable.Range(0, 9).Select(i => Box(x + 60, -480 + i * 120, width + 800, 9, 0, "#6C63AE"))),
        Box(x + 60, 515, width + 920, 90, 24, "#A8566E", "#74384F"),
        Group("room", x, y, width, height, [new Mask { Radius = 24 }, Box(0, 0, width + 20, height + 20, 0, "#FFF0B8", "#FFC36B"), .. inside]),
        Group("rim", x, y, width + 60, height + 60, new Shape { Color = Color.Clear, Border = 34, BorderColor = "#F4F0FF", Radius = 40, Touchable = false }),
        Box(x, y - height / 2 - 34, width + 150, 46, 14, "#FFFFFF", "#CFC8EC"));

    /// <summary>The night outside, seen from a room, and who looks in.</summary>
    static Node NightWindow(float x, float y, float width, float height, params IEnumerable<IPiece?> outside) => AsOne(
        Window(x, y, width, height, "#E9E4FF", [Landscape(new(Place.Garden, Mood.Night), 1, 0, 60), .. outside]),
        Near("curtain", x - width / 2 - 60, y - 20, height * 1.2f), Near("curtain", x + width / 2 + 60, y - 20, height * 1.2f).Mirrored());

    /// <summary>
    /// The path is drawn round its own zero and then shifted to y. It is 62 thick, so in the middle
    /// the wood reaches about 31 above and below y; whoever sits or hangs here needs feet within
    /// that band. The dark boughs lie over both ends.
    /// </summary>
    static Node Branch(float y) => AsOne(
        Stroke("M -1000 30 C -500 -50 300 50 1000 -20", 62, "#6E5A8A", "#43386A").At(0, y),
        Dark(Near("bough", -720, y + 20, 760)),
        Dark(Near("bough", 760, y + 40, 760)).Mirrored());

    /// <summary>Hangs by its feet.</summary>
    static Node UpsideDown(string who, float x, float branch, Pose pose, float size) => Friend(who, x, pose, size, branch).Turned(180).Floating();

    /// <summary>
    /// The duvet comes last to cover both sleepers. It is 440 high around -400, so its edge is at
    /// -180, and what lies lower, such as Pip's feet at -640, stays hidden. Her eyes go right at
    /// first, then left at 1.2.
    /// </summary>
    static Node UpToHerBeak() => View(Night(Place.Bedroom), 1.6f, 260, 0,
        Pic("pillow", -60, -40, 1150).Floating(),
        Friend("pip", -60, Pose.Shoulders, 1.9f, -640, wears: "nightcap").Feels(Feeling.Worried).Looks(8, 2).Looks(-8, 2, 1.2f),
        Friend("teddy", 540, Pose.Shoulders, 1.1f, -290).Feels(Feeling.Asleep),
        Duvet(0, -400, 2060, 440, "#7C8CF0")).Bare();

    /// <summary>
    /// The mouse lies on the bear: its base is at -95, about 300 above the bear's at -400. The
    /// light comes before Pip, so it glows behind her and her candle.
    /// </summary>
    static Node PastBear() => View(Night(Place.LivingRoom), 1.4f, -100, 40,
        Friend("bear", 370, Pose.Sleep, 1.35f, -400),
        Friend("mouse", 420, Pose.Sleep, .8f, -95).Floating(),
        Pic("💤", 760, 190, 230),
        Pic("soft light", -480, 30, 900),
        Friend("pip", -560, Pose.Hold, 1.35f, -420, "🕯️", "nightcap").Looks(8, 2));

    // We sit there, too.
    static Node EyesInTheBush() => View(Night(Place.Garden), 1.5f, 200, 60,
        LitWindow(440, 100, 560, 560, Friend("pip", 0, Pose.Eyes, 1.35f, -430, wears: "nightcap").Feels(Feeling.Surprised).Looks(-8, -4)),
        Near("bush", -480, -190, 1050).Lit("#40508E"),
        Near("bush", 330, -480, 900).Lit("#303C78"),
        Pic("👀", -640, -20, 210),
        Pic("👀", -330, -150, 150).Comes(.4f),
        Pic("👀", -760, -240, 120).Comes(.8f));

    /// <summary>
    /// The pile grows by 125 a pancake, at -210, -85, 40 and 165, and every second one is 26
    /// further right, so it looks stacked by hand. The plank follows the owl and hides her feet.
    /// </summary>
    static Node HighPancakes() => View(Night(Place.Forest), 1.5f, -200, 60,
    [
        Pic("soft light", 330, 0, 1200),
        Friend("owl", -360, Pose.Beckon, 1.6f, -480).Feels(Feeling.Happy),
        Plank(420, -400, 1100, 130, "#C98E5C"),
        .. Enumerable.Range(0, 4).Select(i => Pic("🥞", 380 + i % 2 * 26, -210 + i * 125, 420)),
        Pic("☕", 760, -240, 260),
    ]);

    static Node BeforeTheMoon() => View(Night(Place.Hills), 1.4f, 200, -60,
        Pic("soft light", 160, 120, 1700),
        Pic("🌕", 160, 130, 1000),
        Friend("pip", 130, Pose.Shrug, 1.4f, -400, wears: "nightcap").Feels(Feeling.Surprised).Looks(0, 8),
        Friend("🐁", -620, Pose.Sleep, 1.3f, -380),
        Pic("tufts", 0, -420, 1900).Lit("#7E8CD8"));

    static Node LargestEyes() => View(Night(Place.Forest), 2, 300, 100,
        Pic("soft light", 0, 150, 1500),
        Friend("owl", 0, Pose.Ears, 2.3f, -1000).Feels(Feeling.Surprised).Looks(8, -5, 1),
        Dark(Near("bush", 780, -420, 620)),
        Friend("🐁", 740, Pose.Eyes, 1, -260).Feels(Feeling.Surprised),
        Dark(Near("bush", -800, -400, 620)));

    /// <summary>
    /// Bat and cup share a group and the group bobs, so the cup keeps its place below the bat. The
    /// croissant is outside and bobs on its own.
    /// </summary>
    static Node CoffeeOnTheWay() => View(Night(Place.Mountains), 1.5f, 0, -100,
        Pic("🌕", -560, 230, 480),
        Group("flight", 0, 0, 0, 0, Friend(Bat, 0, Pose.Fly, 2.1f, -380), Pic("☕", 30, -290, 220)).At(90, 60).Bobs(-60, 90, .2f, .7f).Bobs(60, 60, 1.7f, .7f),
        Pic("🥐", 690, -130, 170).Bobs(0, 60, .5f, .6f));

    /// <summary>
    /// Both bobs go 40 sideways and 0 up, so the hedgehog sniffs towards the pancake on its right
    /// without leaving the ground. The tufts come last and cover its feet.
    /// </summary>
    static Node UnderTheMushrooms() => View(Night(Place.Forest), 1.9f, -200, 260,
        Pic("🍄", -690, -60, 760),
        Pic("🍄", 760, -190, 430),
        Pic("soft light", 330, -130, 700),
        Friend(Hedgehog, -130, Pose.Stand, 1.9f, -410).FacingRight().Bobs(40, 0, .3f).Bobs(40, 0, 1),
        Pic("🥞", 470, -260, 300),
        Pic("tufts", 0, -440, 1900).Lit("#7E8CD8"));

    /// <summary>
    /// The pancakes follow the round back: the higher one is turned by -20 and the one further down
    /// the side by -50. They come after the hedgehog, or its spines would hide them.
    /// </summary>
    static Node PancakesOnSpines() => View(Night(Place.Forest), 1.5f, 200, 40,
        Friend(Hedgehog, 300, Pose.Stand, 1.9f, -400),
        Pic("🥞", 470, 130, 260).Turned(-20),
        Pic("🍓", 330, 220, 130),
        Pic("🥞", 610, -50, 230).Turned(-50),
        Friend("pip", -420, Pose.Laugh, 1.5f, -450, wears: "nightcap"));

    /// <summary>
    /// Owl, cords, Pip and basket are one group, so size, place and bobbing are set once for all of
    /// them. The basket follows Pip and hides her legs. Its top is at -320 + 215 = -105, so the
    /// cords, which end at -210, run down into it.
    /// </summary>
    static Node HomeByAir() => View(Place.Forest, Mood.Evening, 1.6f, 0, -300,
        Pic("soft light", -560, -260, 1200),
        Pic("☀️", -560, -300, 420),
        Group("flight", 0, 0, 0, 0,
            Friend("owl", 0, Pose.Fly, 1.15f, -20),
            Cord("#FFF0D0", 8, new(-62, 215), new(-150, -210)), Cord("#FFF0D0", 8, new(62, 215), new(150, -210)),
            Friend("pip", 0, Pose.Wave, .95f, -390, wears: "nightcap").Feels(Feeling.Tired),
            Pic("🧺", 0, -320, 430).Floating()).Sized(.8f).At(190, -70).Bobs(30, 30, .2f, .8f).Bobs(-30, 30, 1.9f, .8f),
        Friend(Bat, -250, Pose.Fly, .7f, 190));

    /// <summary>
    /// What is in the room counts from the window's centre: Pip's -400 means 190 - 400 = -210 in
    /// the view. The opening ends at 190 - 230 = -40, and the mask cuts off the rest of her. The
    /// lawn comes after the wall and covers its foot.
    /// </summary>
    static Node UnderHerWindow() => View(Place.Garden, Mood.Evening, 1.4f, 200, 40,
        LitWindow(420, 190, 620, 460, Pic("pillow", -60, -120, 560), Friend("pip", -60, Pose.Shoulders, 1.15f, -400, wears: "nightcap").Feels(Feeling.Asleep), Duvet(0, -180, 700, 170, "#7C8CF0")),
        Friend("owl", -560, Pose.PlayTheGuitar, 1.4f, -430),
        Flat("lawn", 500, -480, 1500, 230, "#5E9B4A", 0),
        Friend(Hedgehog, -40, Pose.Cheer, .95f, -400),
        Friend(Bat, -170, Pose.Cheer, .9f, 120),
        Pic("🎶", 40, 330, 170).Comes(.5f));

    // She walks on from picture to picture.
    public Node V2()
    {
        // Each stop holds a sentence, where the owl stands, what is there at rest and what appears
        // for the sentence. The empty AsOne() means that nothing waits there beforehand. Her stops
        // lie between -700 and -360, left of what the pictures show. AtNight is needed for the
        // forest itself, which is given without a mood.
        var scene = AtNight(Living.WalksTo("owl", 1.05f, Place.Forest, [],
            ("It's dark. It's night.", -560, AsOne(), ManyEyes()),
            ("I can see you! I'm awake.", -360, AsOne(), BehindTheMushroom()),
            ("This is the bat. It's awake, too.", -620, AsOne(), BatOnTheBranch()),
            ("It can fly in the dark.", -700, AsOne(), BatBeforeTheMoon()),
            ("The hedgehog is small, and it has a good nose.", -660, AsOne(), NoseInTheLeaves()),
            ("And Fox? He is asleep. He's having a dream!", -700, AsOne(), FoxOnTheMoss())));
        // Turns the owl towards the pictures on her right. This relies on a child named
        // "character" with an Actor below it; without the Actor the line would throw.
        scene["character"].Below<Actor>()!.FacesRight = true;
        return scene;
    }

    /// <summary>
    /// Each vector holds x, y and, as its Z, the size. The pairs of eyes come one after another, at
    /// .2, .5, .8, 1.1 and 1.4.
    /// </summary>
    static Node ManyEyes() => View(Night(Place.Forest), 1.5f, 300, 60,
    [
        Near("fir", 130, 60, 1250).Lit("#52619F"),
        Near("fir", 690, 10, 1350).Lit("#43528F"),
        .. new Vector3[] { new(130, 190, 130), new(230, -60, 110), new(640, 260, 150), new(760, 0, 120), new(560, -200, 110) }.Select((at, i) => Pic("👀", at.X, at.Y, at.Z).Comes(.2f + i * .3f)),
    ]);

    /// <summary>
    /// The order makes the hiding place: the mushroom is 620 wide around 330 and reaches 640, so it
    /// covers a part of the mouse at 560, who has to come before it.
    /// </summary>
    static Node BehindTheMushroom() => View(Night(Place.Forest), 1.7f, -200, 160,
        Pic("soft light", 440, -60, 1100),
        Friend("mouse", 560, Pose.Eyes, 1.2f, -340).Feels(Feeling.Surprised),
        Pic("🍄", 330, -140, 620),
        Pic("tufts", 420, -400, 1200).Lit("#7E8CD8"));

    /// <summary>
    /// UpsideDown turns its friend round the feet, so 420 is where they hold on and the body hangs
    /// below. That lies inside the wood, which spans roughly 409 to 471 for a branch at 440.
    /// </summary>
    static Node BatOnTheBranch() => View(Night(Place.Forest), 1.4f, 100, -100,
        Branch(440),
        UpsideDown(Bat, 260, 420, Pose.Stand, 1.7f));

    /// <summary>
    /// The moon spans -110 to 710 in x, and the bat's goals stay between -60 and 560, so it is seen
    /// against the light all the way. Each flight starts .1 after the last one ends, at 1.1 and
    /// 2.3.
    /// </summary>
    static Node BatBeforeTheMoon() => View(Night(Place.Mountains), 1.5f, 0, -100,
        Pic("soft light", 300, 130, 1500),
        Pic("🌕", 300, 130, 820),
        Friend(Bat, 300, Pose.Fly, 1.3f, -180).Moves(560, -60, .2f, .8f).Moves(-60, -40, 1.1f, 1.1f).Moves(300, -160, 2.3f, .7f));

    static Node NoseInTheLeaves() => View(Night(Place.Forest), 1.9f, 200, 260,
        Pic("🍄", 520, 30, 900),
        Friend(Hedgehog, 60, Pose.Bow, .85f, -370),
        // It's larger than its nose can say.
        Pic("🍓", -190, -230, 300),
        Pic("🍂", 300, -390, 260));

    static Node FoxOnTheMoss() => View(Night(Place.Forest), 1.5f, -300, 60,
        FoxInBed(250, 1.2f),
        Pic("cake in a cloud", 560, 270, 440).Comes(.5f));

    /// <summary>
    /// Eight lines have eight pictures. OnTheCake is passed ahead of them without a line; it shows
    /// the dream that the owl wishes Fox at the end.
    /// </summary>
    public Node V3() => TalkInPictures(OnTheCake(),
        ("owl", "Fox, why are you awake?", OverTheDuvet()),
        ("fox scared", "I'm scared, Owl. It's so dark!", OnlyACoat()),
        ("owl", "Look up! Who is awake, too?", ALightAbove()),
        ("fox happy", "The moon! Hello, moon!", MoonInTheWindow()),
        ("fox", "And where is the bat?", RightAboveHim()),
        ("owl happy", "In the tree. It's upside down!", BothUpsideDown()),
        ("fox laughs", "Ha, ha! I'm not scared now. Good night, Owl!", FeetUpTheWall()),
        ("owl", "Good night, Fox! Have a nice dream!", ACakeAboveHim()));

    static Node OverTheDuvet() => View(Night(Place.Bedroom), 1.4f, 0, 0,
        NightWindow(-150, 130, 900, 660, Friend("owl", -40, Pose.Ask, 1.5f, -560).Looks(8, -4)),
        Friend("fox", 600, Pose.Shoulders, 1.5f, -740).Feels(Feeling.Scared).Trembles(.3f).Trembles(1.4f),
        Duvet(0, -440, 2060, 400, "#5E8FE8")).Bare();

    /// <summary>
    /// The box's colour has a transparent part, so the room shows through it, only darker. It comes
    /// first and doesn't dim Fox. Coat and hat share x 640, and the hat's lower edge at 340 dips
    /// below the coat's top at 440, so together they look like somebody standing there.
    /// </summary>
    static Node OnlyACoat() => View(Night(Place.Bedroom), 1.7f, -200, 0,
        Box(0, 0, 2000, 1200, 0, "#1B235C80"),
        Dark(Pic("🧥", 640, 130, 620)),
        Dark(Pic("🎩", 640, 470, 260)),
        Pic("pillow", -130, -130, 1200),
        Friend("fox", -130, Pose.Mouth, 1.9f, -760, wears: "nightcap").Feels(Feeling.Scared).Looks(8, 3).Trembles(.3f).Trembles(1.6f),
        Duvet(0, -400, 2060, 500, "#5E8FE8")).Bare();

    // It's still behind the curtain.
    static Node ALightAbove() => View(Night(Place.Bedroom), 1.6f, 200, 0,
        Box(0, 0, 2000, 1200, 0, "#2A3680", "#5663B8"),
        Pic("soft light", 430, 480, 1500),
        Pic("🌕", 430, 620, 760),
        Friend("owl", -260, Pose.PointUp, 1.7f, -560).FacingRight().Looks(8, 8),
        Near("curtain", -830, 30, 1250),
        Near("curtain", 860, 30, 1250).Mirrored().Moves(990, 30, .4f, 1),
        Box(0, -450, 2000, 180, 0, "#F4F0FF", "#B9B2E0")).Bare();

    /// <summary>
    /// The room is in evening light now that Fox is happy, while NightWindow brings its own night
    /// garden, so it's still dark outside.
    /// </summary>
    static Node MoonInTheWindow() => View(Place.Bedroom, Mood.Evening, 1.4f, -100, 0,
        NightWindow(190, 120, 900, 700, Pic("soft light", 90, 190, 1300), Pic("🌝", 90, 190, 300)),
        Friend("fox", -560, Pose.Wave, 1.5f, -560, wears: "nightcap").Feels(Feeling.Happy).Looks(8, 4),
        Duvet(0, -470, 2060, 330, "#5E8FE8")).Bare();

    // Whoever looks at the picture knows it.
    static Node RightAboveHim() => View(Night(Place.Garden), 1.5f, -200, 60,
        LitWindow(-40, -110, 620, 520, Friend("fox", 0, Pose.Eyes, 1.25f, -450, wears: "nightcap").Looks(8, 0).Looks(-8, 0, 1.3f)),
        Dark(Near("bough", 560, 440, 900)).Mirrored(),
        UpsideDown(Bat, 110, 490, Pose.Wave, .75f));

    /// <summary>
    /// Turns takes the angle to reach, not a change. Hanging is 180, so a swing of 8 goes to 188,
    /// 172 and back to 180; plain 8 and -8 would set her upright. The starts .3, .8 and 1.5 follow
    /// without a gap.
    /// </summary>
    static Node BothUpsideDown() => View(Night(Place.Garden), 1.5f, 100, -60,
        Pic("🌕", 640, 250, 300),
        Branch(450),
        UpsideDown("owl", -330, 430, Pose.Wave, 1.25f).Turns(188, .3f, .5f).Turns(172, .8f, .7f).Turns(180, 1.5f, .5f),
        UpsideDown(Bat, 270, 430, Pose.Cheer, 1.3f));

    /// <summary>
    /// Turned round his feet at 440, Fox has his head down by the pillow. His swing is written
    /// round 180 for the same reason as the owl's on the branch.
    /// </summary>
    static Node FeetUpTheWall() => View(Place.Bedroom, Mood.Evening, 1.6f, 200, 0,
        NightWindow(-560, 190, 480, 440, Friend("owl", 0, Pose.Laugh, .9f, -350)),
        Pic("pillow", 280, -300, 1000),
        Friend("fox", 280, Pose.Laugh, 1.35f, 440).Turned(180).Floating().Turns(187, .4f, .4f).Turns(173, .8f, .6f).Turns(180, 1.4f, .4f),
        Duvet(-200, -490, 2400, 260, "#5E8FE8")).Bare();

    /// <summary>
    /// The duvet covers Fox but not the owl, who comes after it and so stands in front of the bed.
    /// </summary>
    static Node ACakeAboveHim() => View(Night(Place.Bedroom), 1.5f, 0, 0,
        Pic("pillow", -330, -120, 1050).Floating(),
        Friend("fox", -330, Pose.Shoulders, 1.5f, -620, wears: "nightcap").Feels(Feeling.Asleep),
        Duvet(0, -400, 2060, 450, "#5E8FE8"),
        Friend("owl", 640, Pose.Hush, 1.4f, -600),
        Pic("cake in a cloud", 160, 290, 470).Comes(.8f)).Bare();

    /// <summary>
    /// The cake follows Fox in the list and covers his feet, so he seems to sit in it.
    /// </summary>
    static Node OnTheCake() => View(Place.Night, 1.2f, 0, 0,
        Pic("🌝", 640, 250, 360),
        Friend("fox", 0, Pose.Cheer, 1, -140, wears: "nightcap").Feels(Feeling.Yummy).Floating(),
        Pic("🎂", 0, -340, 760),
        Friend(Bat, -560, Pose.Cheer, 1, 60));

    public Node V4() => Song(new C3_L12_V4(), "owl", "cradle",
        ("Good night, little Pip, it's dark in the sky,", InTheMoonsCradle()),
        ("The moon is awake, and the bat can fly.", RoundTheMoon()),
        ("The hedgehog goes out for a walk in the night,", WithALantern()),
        ("So close your two eyes, and dream until it's light!", CloudBed()));

    /// <summary>
    /// The cloth's corners are at -30 in a path that counts downwards, so they lie at 30 + 30 = 60,
    /// where the cords end, and at x 160 and 760, just outside the cords at 190 and 740. The cords
    /// are not in the group and hang still; at 4 degrees a corner 300 from the middle moves about
    /// 21.
    /// </summary>
    static Node InTheMoonsCradle() => View(Night(Place.Hills), 1.5f, -200, -60,
        Branch(-250),
        Friend("owl", -400, Pose.PlayTheGuitar, 1.3f, -235),
        Cord("#F6E7C8", 9, new(60, 620), new(190, 60)), Cord("#F6E7C8", 9, new(900, 620), new(740, 60)),
        Group("hammock", 460, 30, 0, 0, Friend("pip", 0, Pose.Sleep, 1, -60).Feels(Feeling.Tired).Floating(),
            Cut("M -300 -30 Q 0 170 300 -30 Q 0 290 -300 -30 Z", 6, "#FF9FC0", "#D9628E")).Turns(4, .2f, .8f).Turns(-4, 1, 1.4f).Turns(0, 2.4f, .8f));

    static Node RoundTheMoon() => View(Night(Place.Forest), 1.4f, 0, -160,
        Pic("soft light", 0, 120, 1700),
        Pic("🌝", 0, 110, 780),
        Friend(Bat, -1200, Pose.Fly, 1.3f, -100).Moves(-480, -160, .1f, .7f).Moves(430, -60, .9f, 1.3f).Moves(640, -130, 2.2f, .8f));

    /// <summary>
    /// Hedgehog and lantern both go 90 to the left, from .1 for 3, so the lantern stays 460 ahead
    /// as if it were carried. Change one move and the other has to follow.
    /// </summary>
    static Node WithALantern() => View(Night(Place.Garden), 1.7f, 260, 160,
        Pic("soft light", -310, -110, 900),
        Near("bluebells", -760, -330, 620),
        Friend(Hedgehog, 130, Pose.Stand, 1.7f, -400).Moves(40, -400, .1f, 3),
        Pic("🏮", -330, -90, 260).Moves(-420, -90, .1f, 3),
        Friend("🐌", 700, Pose.Stand, .9f, -400),
        Pic("tufts", 200, -440, 1900).Lit("#7E8CD8"));

    /// <summary>
    /// The clouds come first, two side by side and a wider one below, so Pip lies on top of them.
    /// </summary>
    static Node CloudBed() => View(Place.Night, 1.3f, 0, 0,
        Pic("🌝", 560, 280, 300),
        Near("cloud", -300, -240, 1100), Near("cloud", 390, -240, 1100), Near("cloud", 30, -360, 1500),
        Friend("pip", 20, Pose.SleepInBed, 1.2f, -110).AtIt(),
        Pic("cake in a cloud", -560, 250, 400).Comes(.8f));
}
