/*
 * Draws the opening story of the lesson, with a picture of its own for each spoken line. V1 lists
 * the lines in order and calls one builder for each picture; the builders share no state and only
 * return nodes, so a picture can be changed alone. What moves is timed inside its picture. Order
 * within a picture matters throughout, since later pieces cover earlier ones: that is how things
 * get into the drawer and Panda into the heap.
 */
namespace Kestova.Camps;

// From a room full of things to a garden full of leaves, and back again at four o'clock.
public sealed partial class C4_L13
{
    /// <summary>
    /// Each bracket is one scene with one or two lines, and each line brings its speaker, its text
    /// and its picture. The speaker's string may carry a mood after the name, as in "fox proud".
    /// Eleven lines, eleven pictures, none used twice.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [("mum", "Grandma is coming at four o'clock!", OnThePhone()), ("pip surprised", "Oh no! Look at this room!", TheRoom())],
        [("fox proud", "In go the socks, the teddy and the banana!", IntoTheDrawer()), ("pip", "Not the banana, Fox!", OutOfTheDrawer())],
        [("mouse", "And I'm wiping the table. Wheee!", OverTheTable())],
        [("pip", "It's clean inside. Now let's go outside!", ThroughTheDoor()), ("fox surprised", "So many leaves! I have a broom.", TooManyLeaves())],
        [("fox surprised", "One, two … The leaves are moving!", TheyMove()), ("panda", "Good morning. Is it spring?", GoodMorning())],
        [("grandma", "What a clean house! And who is this?", AtFour()), ("panda shy", "I'm Panda. I was in the leaves.", LeavesInside())]);

    // Whom she talks to is seen in a bubble.
    static Node OnThePhone() => View(Place.LivingRoom, 1.35f, 180, 60,
        Friend("mum", -470, Pose.Phone, 1.6f, -640),
        Oval(-120, 330, 60, 50, "#FFFFFF"), Oval(-40, 300, 90, 76, "#FFFFFF"),
        Box(430, 90, 900, 770, 250, "#FFFFFF"),
        Group("far away", 430, 90, 850, 720, new Mask { Radius = 230 },
            Landscape(Place.Street, .8f, 60, 60),
            Friend("grandma", 160, Pose.Phone, 1.15f, -370).Feels(Feeling.Happy),
            Pic("🎂", -50, -260, 190),
            Clock(4, 0, -220, 120, 330)));

    // Nothing is where it belongs.
    static Node TheRoom() => View(Place.LivingRoom, 1.15f, 0, 20,
        Pic("👕", -610, 190, 330).Turned(-24),
        Pic("🍌", -560, -110, 250),
        Friend("pip", 60, Pose.Head, 1.5f, -480).Feels(Feeling.Surprised),
        Pic("🧦", 40, 200, 210).Turned(-30),
        Pic("🧸", -330, -250, 360).Turned(160),
        Pic("⚽", 400, -290, 230),
        Pic("🧻", 790, -230, 240),
        Pic("📕", 620, -390, 230).Turned(14), Pic("🚗", 230, -420, 230), Pic("👟", -560, -430, 200),
        Friend("mouse", -760, Pose.SitOnTheGround, .8f, -400).Feels(Feeling.Surprised).FacingRight());

    /// <summary>
    /// A throw in two halves of .25 each: from the fox's side up to 420, 150 short of the target,
    /// then down into it. The pop comes at the landing, so the banana thrown at 1.5 lands and
    /// sounds at 2.
    /// </summary>
    static Node Flies(Sprite thing, float toX, float toY, float at, float size = 250) => Pic(thing, -330, 190, size)
        .Appears(at).Moves(toX - 150, 420, at, .25f).Moves(toX, toY, at + .25f, .25f).Sounds("fx:pop", at + .5f);

    /// <summary>
    /// The things fly between chest and front, which share place and size, and so disappear into
    /// the drawer. The fox's poses run ahead of the flights: the throw at .5 goes with the teddy at
    /// .9, the one at 1.1 with the banana at 1.5. Move a flight and its throw and Gets must move
    /// too.
    /// </summary>
    static Node IntoTheDrawer() => View(Place.LivingRoom, 1.5f, -300, 60,
        Pic(Chest, 350, 10, 900),
        Flies("🧦", 190, 90, .3f),
        Flies("🧸", 370, 110, .9f, 290),
        Flies("🍌", 540, 100, 1.5f, 260),
        Pic(DrawerFront, 350, 10, 900),
        Friend("fox", -470, Pose.Throw, 1.55f, -600, "🧦").FacingRight().Feels(Feeling.Proud).Gets("🧸", .4f).Does(Pose.Throw, .5f).Gets("🍌", 1).Does(Pose.Throw, 1.1f).Does(Pose.Clap, 1.8f));

    // It doesn't smell like a banana any more.
    static Node OutOfTheDrawer() => View(Place.LivingRoom, 1.8f, -330, 80,
        Drawers(-230, -10, 1000, ("🧦", -.2f, .09f, .27f), ("🧸", .02f, .12f, .33f)),
        Friend("fox", -790, Pose.Shrug, 1.25f, -560).FacingRight().Feels(Feeling.Shy),
        Friend("pip", 480, Pose.Hold, 1.9f, -640, "banana-skin").Feels(Feeling.Yucky),
        Pic("🪰", 190, 270, 120).Moves(260, 360, .2f, .6f).Moves(130, 390, .8f, .6f).Moves(190, 270, 1.4f, .6f),
        Pic("🪰", 500, 430, 100).Moves(400, 330, .4f, .7f).Moves(520, 420, 1.1f, .7f));

    // From the edge of the table: the honey goes where she has been.
    static Node OverTheTable()
    {
        // The honey doesn't know about the mouse; each spot merely vanishes at a set time that
        // fits the slide.
        static Node Spilt(float x, float y, float size, float until) => Pic(Honey, x, y, size).Leaves(until);
        // Sponge and mouse are one group, so a single move carries both from -900 to 100 between
        // .2 and 1.3. At an even pace the middle of the sponge is near -445 at .7 and near -80 at
        // 1.1, which covers the spots at -330 and 60 just as they go. The third, at 470, lies
        // beyond the end of the slide and stays until 3. A change of speed means new times for the
        // spots.
        return View(Place.Kitchen, 1.5f, 0, 230,
            Friend("bear", 640, Pose.Cheer, 1.25f, -330).Feels(Feeling.Surprised),
            NearTable(-86, "#8FD3F5"),
            Spilt(-330, -190, 380, .7f), Spilt(60, -260, 460, 1.1f), Spilt(470, -180, 330, 3),
            Pic("🍯", 780, -70, 290),
            Group("slides", -900, -230, 0, 0,
                Stretched("🧽", 0, 20, 560, 260),
                Friend("mouse", 0, Pose.Cheer, 1.35f, 60).Feels(Feeling.Laughs)).Moves(100, -230, .2f, 1.1f).Sounds("fx:whoosh", .2f),
            Pic("✨", -640, -120, 260).Comes(.9f), Pic("✨", -330, -250, 200).Comes(1.2f),
            Pic("🫧", -180, 90, 190).Comes(1).Moves(-260, 330, 1.2f, 2));
    }

    /// <summary>
    /// The garden is given to the doorway as its content; Pip and the mouse follow after it and so
    /// stand in the room, in front of the door.
    /// </summary>
    static Node ThroughTheDoor() => View(Place.LivingRoom, 1.3f, 260, 20,
        Doorway(250, 60, 760, 900, Mood.Day,
            Pic("autumn tree", 170, 110, 760),
            Heap(150, -310, 620),
            Falls("🍁", 60, 300, 110), Falls(Leaves, -180, 420, 110, .5f)),
        Friend("pip", 130, Pose.Run, 1.4f, -470).FacingRight().Feels(Feeling.Happy),
        Friend("mouse", -560, Pose.Hold, 1.25f, -440, "🧽").Feels(Feeling.Proud).FacingRight(),
        Pic("✨", -790, 120, 190).Comes(.4f), Pic("✨", -330, 260, 150).Comes(.8f));

    /// <summary>
    /// The heap is centred on 330 here and in TheyMove, so it seems to stay put when the next
    /// picture moves closer.
    /// </summary>
    static Node TooManyLeaves() => Page(Place.Garden,
        Pic("autumn tree", 800, 190, 1050),
        Heap(330, -60, 1350),
        Friend("fox", -690, Pose.Stand, 1, -390, "🧹").FacingRight().Feels(Feeling.Surprised),
        Falls("🍁", -180, 420, 130), Falls(Leaves, 60, 480, 130, .6f), Falls(Leaves, -420, 500, 110, 1));

    // Two ears are black, and no leaves.
    static Node TheyMove() => View(Place.Garden, 1.5f, -200, 40,
        Friend("panda", 330, Pose.Cheer, 1.2f, -420).InAHole(10).Feels(Feeling.Asleep),
        Heap(330, -120, 1500).Trembles(.3f).Trembles(1.8f),
        Friend("fox", -560, Pose.Jump, 1.5f, -560).FacingRight().Feels(Feeling.Scared),
        Falls("🍁", -60, 380, 190), Falls(Leaves, 760, 460, 190, .4f));

    /// <summary>
    /// Panda comes before the heap and so sits in it up to the middle, while the flying leaves come
    /// after it and pass in front. They start together at (200, -200) and land on an ellipse around
    /// (200, -60), 820 wide and 500 high to each side; steps of .57 take twelve of them about once
    /// round. The first ends near (1016, -110). They go on turning for .3 after they have landed.
    /// </summary>
    static Node GoodMorning() => View(Place.Garden, 1.6f, -100, 40,
        Friend("panda", 200, Pose.WakeUp, 1.9f, -620).Feels(Feeling.Tired),
        Pic("🍁", 170, 400, 230).Turned(20),
        Heap(220, -470, 1500),
        AsOne(Enumerable.Range(0, 12).Select(i => Pic(i % 2 == 0 ? Leaves : "🍁", 200, -200, 150)
            .Moves(200 + 820 * MathF.Cos(i * .57f - .1f), 500 * MathF.Sin(i * .57f - .1f) - 60, .05f, .6f).Turns(200 + i * 40, .05f, .9f))),
        Friend("fox", -620, Pose.SitOnTheGround, 1.35f, -480).FacingRight().Feels(Feeling.Surprised));

    // Whoever comes from the leaves brings some of them along.
    static Node AtFour() => View(Place.LivingRoom, 1.2f, 120, 0,
        Clock(4, 0, -610, 170, 270),
        Doorway(-160, 20, 480, 800, Mood.Day),
        Friend("grandma", -190, Pose.Hold, 1.3f, -440, "🎂").FacingRight().Feels(Feeling.Happy),
        Friend("panda", 480, Pose.Wave, 1.35f, -440).Feels(Feeling.Shy),
        Pic("🍁", 440, 190, 170), Pic(Leaves, 590, -120, 150), Pic("🍁", 380, -190, 130),
        AsOne(new[] { (160f, -430f), (300, -370), (640, -440), (790, -360), (880, -450) }.Select((at, i) => Pic(i % 2 == 0 ? Leaves : "🍁", at.Item1, at.Item2, 130))),
        Friend("mouse", -740, Pose.Head, .85f, -440).FacingRight().Feels(Feeling.Surprised));

    /// <summary>
    /// The remainders scatter the leaves without chance, so the picture is the same each time: leaf
    /// 1 starts at (37, 121) on Panda and ends at (-109, -293) on the floor. They drop one after
    /// another, .07 apart, from 1.2 on, just before the bow at 1.4; the last is down at about 2.8,
    /// when Panda is already waving.
    /// </summary>
    static Node LeavesInside() => View(Place.LivingRoom, 1.6f, -100, 40,
        Friend("grandma", -680, Pose.Laugh, 1.4f, -620).FacingRight(),
        Friend("panda", 210, Pose.Stand, 1.75f, -680).Feels(Feeling.Shy).Does(Pose.Bow, 1.4f).Does(Pose.Wave, 2.6f),
        AsOne(Enumerable.Range(0, 14).Select(i => Pic(i % 2 == 0 ? Leaves : "🍁", -60 + i * 97 % 520, 60 + i * 61 % 330, 150)
            .Moves(-260 + i * 151 % 980, -330 + i * 37 % 150, 1.2f + i * .07f, .7f).Turns(160 + i * 40, 1.2f + i * .07f, .7f))),
        Friend("fox", 770, Pose.Sweep, 1.15f, -560).Feels(Feeling.Tired));
}
