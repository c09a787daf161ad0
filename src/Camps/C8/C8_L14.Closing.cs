/*
 * Builds two parts of the lesson out of one small set of scenes. V4 pairs six before-and-after
 * photos and then retells the journey in six spoken pages; V8 leads Owl through ten questions
 * after a suitcase and ends with a single map as a tent. The static helpers and the local
 * functions in V8 return nodes and keep nothing between calls, so a scene can be built as often as
 * pages need it. The landscapes come from Savanna and Falls, which find stage pictures by name, so
 * PaintAfrica must have painted them first.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// After the rain everything is different, and Owl's journey is remembered page by page.
public sealed partial class C8_L14
{
    // A ball of grass that hangs from a twig, and a bird looks out of its door.
    static Node WovenNest((int X, int Y, int Size) at) => AsOne(
        Box(at.X, at.Y + at.Size * .6f, 12, at.Size * .3f, 4, "#A98545"), Oval(at.X, at.Y, at.Size, at.Size * 1.1f, "#E5C46A", "#B58F3C"),
        AsOne(Enumerable.Range(0, 4).Select(i => Stroke($"M {-at.Size * .4f} {(i - 1.5f) * at.Size * .2f} Q 0 {(i - 1.5f) * at.Size * .2f + at.Size * .12f} {at.Size * .4f} {(i - 1.5f) * at.Size * .2f}", 6, "#C9A24A").At(at.X, at.Y))),
        Oval(at.X, at.Y - at.Size * .1f, at.Size * .66f, at.Size * .66f, "#5E4420", "#3A2912"),
        Group("door", at.X, at.Y - at.Size * .1f, at.Size * .62f, at.Size * .62f, new Mask { Radius = at.Size * .31f }, Pic(Weaver, 0, -at.Size * .2f, at.Size * .95f).Floating()));

    /// <summary>
    /// Each read asks Dyed again. The broken shells in the second egg photo of V4 are cut shapes
    /// with the same #FFF0DA written out by hand, so a new tint here has to be repeated in both of
    /// them, or the pieces no longer match the whole egg.
    /// </summary>
    static Sprite Egg => Dyed("🥚", "#FFF0DA");

    /// <summary>
    /// The birds in the nests and the big one beside the tree in V4 both take their look from here.
    /// In WovenNest the bird is .95 of the nest's size and the door .62: in a nest of 230 a bird of
    /// 218.5 sits behind an opening of 142.6. The mask's radius, 71.3, is half of that, so the door
    /// is round and cuts off the rest of the bird.
    /// </summary>
    static Sprite Weaver => Dyed("red bird", "#FF8A2B");

    // Leaves for a bed, and more of them over whoever lies in it.
    static Node Heap(float x = 0, float y = -260, Node? sleeper = null)
    {
        // Lays one row of leaves centred on x, 190 apart. Five leaves reach from -380 to 380 and
        // six from -475 to 475, so the second row falls into the gaps of the first. The 2f
        // matters: with whole-number division six leaves would reach from -380 to 570 and the bed
        // would hang to the right. Odd leaves sit 40 higher, and each is turned 67 degrees further
        // than the one before, starting at -120, so neighbours don't look alike.
        Node Leaves(float up, int count) => AsOne(Enumerable.Range(0, count).Select(i => Pic("🌿", x + (i - (count - 1) / 2f) * 190, y + up + i % 2 * 40, 400).Floating().Turned(i * 67 - 120)));
        return AsOne(Leaves(60, 5), Leaves(-50, 6), sleeper);
    }

    // What is left of a pool in summer: cracks, and a tap without water.
    static Node Dry() => AsOne(Oval(0, -250, 1640, 330, "#C99A6B", "#B98557"), Oval(0, -262, 1560, 290, "#F1D9B0", "#E3C08E"),
        Stroke("M -700 20 L -560 -30 L -430 20 L -280 -40 L -120 10 L 40 -40 L 210 10 L 380 -40 L 530 10 L 700 -20 M -560 -30 L -520 -100 M -430 20 L -470 90 M -280 -40 L -330 -120 M -120 10 L -160 120 M 40 -40 L 0 -130 M 210 10 L 250 115 M 380 -40 L 350 -120 M 530 10 L 560 80", 12, "#9C6A42").At(0, -262),
        Stroke("M 0 260 V -100 Q 0 -150 50 -150 H 100 Q 140 -150 140 -90", 54, "#E3EAF3", "#8C9DB5").At(-20, 20), Box(-20, 110, 130, 34, 17, "#E5484D"));

    /// <summary>
    /// The four places and sizes are fixed, and only height, pose and feeling change. Two things in
    /// V4 lean on them. The caption of the second pool photo says that all four are in the bath,
    /// and the drops on the dry pool page are placed by hand next to these elephants: the one at
    /// -620 has its drop at -538, the one at 650 has it at 550. Move or resize an elephant and its
    /// drop must follow.
    /// </summary>
    static Node Herd(float y, Pose pose, Feeling feels = Feeling.Happy) => AsOne(new[] { (-620f, 1.15f), (-230, .75f), (260, .9f), (650, 1.3f) }.Select(at => Friend("🐘", at.Item1, pose, at.Item2, y).Feels(feels)));

    // Planks on four posts, all of it above the water.
    static Node Pier(float x, float y) => AsOne(AsOne(SideBySide(3, 230).Select(post => Plank(x + post, y - 90, 44, 180))), Box(x, y, 600, 60, 18, "#C98E5C", "#8F5A30"));

    // The sea goes up to the sky, and the sun comes out of it on the right.
    static Node Sunrise(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Sea, Mood.Evening),
        [Pic("🌞", 420, -160, 560).Moves(420, 100, .2f, 1.4f), Stretched("scenery/sea", 0, -245, World.Width, 620), .. with]);

    /// <summary>
    /// Each photo entry holds a name, the page before, the page after, a line for each of them, and
    /// who speaks. The two pages should share a place or a shape, so that the change is what one
    /// sees: the zebra's second photo has a gray horse at the same x, and the stripes are four
    /// strokes bobbing on the puddle, each .2 behind the last. The tale entries after the photos
    /// hold only speaker, line and page, and their order is the journey's: sunrise, lion, dry pool,
    /// clouds, rain, bed.
    /// </summary>
    public Node V4() => SteppedTale.Then(new Intro_C8_L14(),
        ChangingPhotos.Of(new C8_L14_V4_quiz(), Place.Desert,
            ("tree", Savanna(Grassland, Mood.Day, Pic("bare tree", 0, 20, 960)),
                Savanna(Green, Mood.Day, [Pic("scenery/oak", 0, 130, 1150), .. new[] { (-150, 290, 230), (170, 270, 230), (-270, 10, 250), (280, 0, 250) }.Select(WovenNest),
                    Pic(Weaver, -740, -260, 380), Pic(Dyed("🧳", "#F0596B"), -590, -370, 170)]),
                "It drank the rain and grew new leaves.", "And the weaver birds moved in.", "owl"),
            ("leaves", Page(new Backdrop(Place.Jungle, Mood.Evening), Heap(-100, -230), Pic("🌿", 60, 110, 520).Floating(), Pic(Reaches, 280, 200, 760).Floating()), Page(new Backdrop(Place.Jungle, Mood.Night), Heap(0, -280, Pic(Asleep, 60, 150, 1150).Floating()), Pic("💤", 430, 330, 300)),
                "Somebody made a new bed of leaves every night.", "Good night, big friend.", "owl"),
            ("zebra", Savanna(Grassland, Mood.Day, Friend("🦓", 0, Pose.Stand, 1.9f, -410)), Savanna(Green, Mood.Rain, Oval(0, -320, 1640, 300, "#BDE4FA", "#7FC0EA"), AsOne(new[] { -560f, -400, 400, 560 }.Select((x, i) => Stroke("M -70 0 Q 0 34 70 0 M -50 34 Q 0 60 50 34", 16, "#2B3142").At(x, -300 - i % 2 * 50).Bobs(0, 12, .2f * i))),
                    Friend("gray horse", 0, Pose.Stand, 1.2f, -380)),
                "Who had stripes before the rain?", "Look, now I'm a horse!", "jun"),
            ("pool", Savanna(Rocks, Mood.Day, Dry(), AsOne(new[] { (-420f, 1.1f), (-150, .75f), (190, .8f), (430, 1.2f) }.Select(at => Friend("🐘", at.Item1, Pose.Stand, at.Item2, -270).Feels(Feeling.Sad)))), Savanna(Green, Mood.Evening, Oval(0, -260, 1800, 460, "#8AD4F8", "#3F9FE8"), Herd(-380, Pose.Cheer), Flat("wave", 0, -420, 2400, 300, "#4FA9EA", 0)),
                "Their bath was dry. Then it rained!", "Now all four are in the bath.", "owl"),
            ("lion", Savanna(Lake, Mood.Day, Dozing(30, 1.4f, -440), Pic("💤", 430, 330, 260)), Savanna(Lake, Mood.Evening, Friend(Lion, 290, Pose.Laugh, 1.4f, -420), Owl(-470, Pose.Sing, 1.5f, -410)),
                "He slept next to the lake. Then somebody sang!", "Twenty hours are over. Good evening!", "dad"),
            ("egg", Page(Place.Desert, Pic(Egg, 0, -60, 920).Floating(), Stroke("M -170 -40 L -90 36 L -20 -56 L 56 44 L 120 -34 L 180 20", 16, "#8A5B3E").At(0, 30), Oval(-150, -410, 560, 150, "#F6CB86", "#E2AC62"), Oval(170, -425, 620, 170, "#F6CB86", "#E2AC62")),
                Page(Place.Desert, Cut("M -150 0 L -90 -60 L -30 20 L 40 -60 L 90 10 L 150 -40 Q 150 130 0 140 Q -150 130 -150 0 Z", 12, "#FFF0DA", "#E9C8A0").At(-640, -320),
                    AsOne(Pic("💨", -330, -270, 300).Mirrored().Floating(), Pic(Runner, 60, -10, 820), Cut("M -120 0 L -70 40 L -20 -16 L 34 40 L 76 -8 L 120 24 Q 112 -96 0 -104 Q -112 -96 -120 0 Z", 12, "#FFF0DA", "#E9C8A0").At(62, 345)).Moves(150, 0, .1f, .9f)),
                "It lay in the hot sand. Then, crack!", "Hello, little ostrich! Wait for me!", "owl")),
        ("owl", "Good morning! The sun came up in the east.", Sunrise(Pier(-560, -330), Owl(-640, Pose.Cheer, 1.4f, -310), Plank(-120, -130, 40, 340), Pic(To("east"), -120, 120, 380).Floating())),
        ("owl", "The lion was asleep. I took off my shoes. Shh!",
            Savanna(Lake, Mood.Day, Dozing(400, 1.4f, -440), Pic("💤", 760, 330, 240), Pic(Dyed("👟", "#F59A2E"), -700, -230, 210), Pic(Dyed("👟", "#F59A2E"), -530, -300, 230), Owl(-250, Pose.Hush, 1.5f, -400).Wears(Clothes.Barefoot).Bobs(0, 24, 1))),
        ("owl", "The elephants wanted a bath. The pool was dry!",
            Savanna(Rocks, Mood.Day, Dry(), Herd(-270, Pose.Stand, Feeling.Sad), AsOne(new[] { (-538f, -52f, 50f), (550, -42, 54), (-190, -146, 36), (196, -130, 40) }.Select(at => Pic("💧", at.Item1, at.Item2, at.Item3).Floating())), Pic("💭", 90, 330, 420), Pic("🛁", 95, 350, 190).Floating())),
        ("owl", "Then big clouds came from the west.",
            Savanna(Grassland, Mood.Day, Signpost("west", -770, 330),
                AsOne(new[] { (-470f, 180f, 640f), (0, 310, 480) }.Select(at => Pic("🌧️", at.Item1, at.Item2, at.Item3).Floating().Lit("#8E9CC6"))).At(-900, 0).Moves(0, 0, .2f, 1.4f).Moves(120, 0, 1.7f, 5),
                Owl(540, Pose.Refuse, 1.7f, -430).Feels(Feeling.Surprised))),
        ("owl", "It rained! The whole grassland danced.",
            Savanna(Green, Mood.Rain, AsOne(new[] { -560f, 10, 590 }.Select(x => Oval(x, -390, 520, 90, "#BDE4FA", "#7FC0EA"))), Friend(Lion, -480, Pose.Dance, 1, -400).Turned(12), Owl(70, Pose.Dance, 1.2f, -390), Friend("🦓", 530, Pose.Dance, 1.05f, -400).Turned(-12), Downpour())),
        ("owl", "In the evening the gorilla built a bed of leaves.",
            Page(new Backdrop(Place.Jungle, Mood.Evening), Heap(60, -330), Pic(Lays, -480, -40, 900), Pic("🌿", -60, -70, 480).Floating().Turns(-16, .8f, .5f).Turns(10, 1.4f, .5f), Owl(730, Pose.Hold, 1.4f, -420, "🌿"))));

    // A hat on her head, and something blue below it.
    static Node Hatted(float x, float up = 0) => AsOne(Pic(Giraffe, x + 60, -60, 760), UnderAHat(x - 70, 270, .6f, up));

    // All over Africa after a suitcase.
    public Node V8()
    {
        // Two sets of columns for three choices. a, b and c use the whole width and serve the last
        // two questions. one, two and three are moved to the right because Owl stands on the left
        // of those pages, at -640 or -690. They are 430 apart, and a spot made by Way is 420 wide,
        // so 10 stay free between neighbours; closer columns would make the spots overlap.
        const float a = -560, b = 60, c = 640, one = -190, two = 240, three = 670;
        // On Owl, on the giraffe, in the case and all around.
        (float X, float Y)[] landed = [(-850, 300), (-850, 0), (-340, 130), (-840, -330), (-600, -280), (-370, -340), (-120, 10), (40, 60), (200, 10), (-40, -90), (120, -90), (-290, 380), (20, 360), (440, -340), (830, -330)];
        // What goes there has an arrow on it, and sets out already.
        static Node Way(string side, float x, Node with, float y, float size, float right = 0, float up = 0) =>
            Spot(side, x, -40, 420, 680, AsOne(with, Pic(To(side), x, y, size).Floating()).Moves(right, up, .6f, 7));
        // A signpost that stays where it is, since Way moves by 0 and 0 unless told otherwise. The
        // plank is centred on -190 and 400 high, so it ends at 10, and the arrow, 400 in size
        // around 110, begins at -90 and covers its top.
        static Node Post(string side, float x) => Way(side, x, Plank(x, -190, 50, 400), 110, 400);
        // The boat is mirrored only when it sails to the right, so its bow points the way it goes;
        // with 0, as for north, it stays as drawn. The arrow is added in Way and is never
        // mirrored, or east would point west. Way moves the whole group, which starts at 0, so
        // right and up are distances and not places: 70 carries boat and arrow 70 to the right
        // together.
        static Node Boat(string side, float x, float right, float up) => Way(side, x, right > 0 ? Pic("⛵", x, -130, 430).Floating().Mirrored() : Pic("⛵", x, -130, 430).Floating(), 190, 270, right, up);
        // Works like Boat, but only sideways: 40 mirrors the car and drives it to the right, -40
        // leaves it as drawn and drives it to the left. The car that goes south shows another
        // picture and moves down, so its page calls Way directly.
        static Node Car(string side, float x, float right) => Way(side, x, right > 0 ? Pic("🚙", x, -210, 400).Mirrored() : Pic("🚙", x, -210, 400), 45, 290, right);
        static Node Map() => AsOne(Stretched("scenery/sea", 0, 0, World.Width, World.Height), Pic(FromAbove, 20, 45, 940).Floating(), Near("cloud", -720, -350, 640));
        // Owl can fly there.
        static Node Goal(string side, float x, float y, Sprite there) => Spot(side, x, y, 270, 270, AsOne(Oval(x, y, 270, 270, "#FFFFFF", "#FFE9A8"), Pic(there, x, y, 215).Floating()));
        // The one in the middle hangs lower.
        static Node Land(string name, float x, Node page)
        {
            // Boards are 630 wide but only 540 apart, so side by side at one height they would
            // overlap by 90. With the middle one at -165 and the others at 215, the frames, 374
            // high, end at 22 and begin at 28. The test for 0 is exact, so the middle board has to
            // be given x 0 and nothing near it. The post below runs from -560 up to the board's
            // centre, whatever y is.
            var y = x == 0 ? -165 : 215;
            return Spot(name, x, y, 630, 354, AsOne(Plank(x, (y - 560) / 2, 50, y + 560), Box(x, y, 650, 374, 60, Color.White), Photo(page, x, y, 630)));
        }
        // A tall picture in a white frame. The frame is 596 by 800 and the photo 560 by 764, which
        // leaves a border of 18 on each side. The windows stand 620 apart, so 24 stay free between
        // two frames. The page is shown in an upright cutout, so what matters on it should be near
        // its middle.
        static Node Window(string name, float x, Node page) => Spot(name, x, 0, 580, 780, AsOne(Box(x, 0, 596, 800, 60, Color.White), Photo(page, x, 0, 560, 764)));

        // One object for both calls: By takes it together with the questions, and WithCounter
        // takes it again at the end. Two separate instances would tie the counter to a part that
        // the questions don't belong to.
        var part = new C8_L14_V8();
        // Each question has a line, the name of the right spot, a page and a reply, and Then adds
        // the page that follows. The name must be spelled like one spot on its own page. The order
        // can't be shuffled, since many lines speak of the page just seen: the camel with the tea
        // comes before the desert question, the long legs before the giraffe. The reply "Fifteen
        // maps!" counts the entries of landed. The maps fly one after another, each .04 later,
        // from .1 to .66, and are tilted between -25 and 24 degrees.
        var quiz = By(part, () => AskOnPages(Place.Meadow, "owl",
            new QuestionPage("My suitcase is gone! First we look in the north.", "north",
                Savanna(Lake, Mood.Day, Owl(-640, Pose.Head, 1.55f, -410).Feels(Feeling.Worried), Post("west", one), Post("north", two), Post("south", three)),
                "Sand, stones and a pyramid. No suitcase!")
                .Then(Page(Place.Desert, Pic("pyramid", 480, -40, 940), Pic(Camel, -690, -130, 620).Mirrored(), Owl(-170, Pose.Hold, 1.5f, -410, "🧦").Feels(Feeling.Surprised), AsOne(new[] { (150f, 200f), (290, 170), (420, 220) }.Select(at => Pic("🪨", at.Item1, -310, at.Item2))))),
            new QuestionPage("It's hot and dry there, and a camel drinks my tea.", "desert",
                Savanna(Rocks, Mood.Day, Land("waterfall", -540, Falls()),
                    Land("rainforest", 0, Page(new Backdrop(Place.Jungle, Mood.Rain), Pic("🦜", -360, 30, 720), Pic("🦜", 380, -60, 720))),
                    Land("desert", 540, Page(Place.Desert, Pic(Camel, 200, 0, 980), Pic("☕", -290, -240, 460), Stroke("M 0 0 L 175 -200", 30, "#FF5A6E").At(-250, -170)))),
                "That was my tea, Camel!")
                .Then(View(new(Place.Desert, Mood.Evening), 1.5f, 200, 60, Pic(Camel, 420, -20, 880), Pic("☕", 20, -270, 270), Stroke("M 0 0 L 140 -210", 22, "#FF5A6E").At(50, -200), Owl(-500, Pose.Shout, 1.55f, -410))),
            new QuestionPage("Now we look in the south. Which way is south?", "south", Page(Place.Sea, Map(), Goal("north", 20, 390, "pyramid"), Goal("west", -330, 30, Gorilla), Goal("east", 390, 30, LionSeen), Goal("south", 20, -275, Cataract), Owl(-710, Pose.Shrug, 1.15f, -300).Floating().Meant()), "It's only water. And a hippo!")
                .Then(Page(Place.Sea, Map(), Owl(-710, Pose.Fly, 1, -300).Floating().Moves(20, -390, .1f, .8f),
                    // They are behind the water, and look out of a cave.
                    Group("cave", 0, 0, World.Width, World.Height, Page(Place.River, WholeStage.Of(Thunder), Stroke("M -1010 0 A 1010 700 0 1 0 1010 0 A 1010 700 0 1 0 -1010 0 Z", 640, "#5F566E"),
                        AsOne(Enumerable.Range(0, 16).Select(i => Pic("🪨", MathF.Cos(i * MathF.Tau / 16) * 860, MathF.Sin(i * MathF.Tau / 16) * 500, 430 + i * 53 % 90).Floating().Turned(i * 77).Lit("#8E86A6"))), Oval(0, -560, 2100, 480, "#83799A", "#574F6B"),
                        Friend(Hippo, 330, Pose.Laugh, 1.6f, -420), Owl(-370, Pose.Shelter, 1.2f, -410))).Appears(.9f))),
            new QuestionPage("It's wet and green there, and parrots say \"Bye-bye!\"", "rainforest", Page(Place.Hills,
                    Window("desert", -620, Page(Place.Desert, Pic("pyramid", 0, -80, 700))),
                    Window("rainforest", 0, Page(new Backdrop(Place.Jungle, Mood.Rain), Downpour(), Pic("🦜", -170, -230, 480), Stroke("M 20 190 Q 220 160 430 185", 34, "#8A5B3E"), Pic("🦜", 160, 30, 460).Floating())),
                    Window("mountain", 620, Page(Place.Snow, Pic("🏔️", 0, -60, 740)))), "Bye-bye, bye-bye! That isn't a suitcase.")
                .Then(View(new(Place.Jungle, Mood.Rain), 1.4f, -200, 40, Friend("🦜", -430, Pose.Laugh, 2, -330), Owl(430, Pose.Wave, 1.5f, -410))),
            new QuestionPage("I sit down on a rock. Oh! Who has arms like that?", "gorilla",
                Page(Place.Jungle, Pic(Back, -610, -190, 600), Owl(-610, Pose.SitOnTheGround, .85f, -80).Floating().Meant().Feels(Feeling.Surprised), Pic(Arms, -610, -190, 600).Floating(),
                    Other("hippo", Hippo, -80, -170, 480), Other("zebra", "🦓", 330, -150, 470), Spot("gorilla", Gorilla, 730, -150, 500, him => him)),
                "He gave me half a leaf. He ate the bigger half.")
                .Then(View(new(Place.Jungle), 1.4f, 100, 40, Pic(Drums, 240, -20, 1050), Owl(-560, Pose.Hold, 1.2f, -400, SmallHalf), Pic(BigHalf, 190, -15, 680).Floating().Turned(80),
                    AsOne(new[] { (330f, -60f), (400, -150), (60, -190) }.Select(at => Pic(SmallHalf, at.Item1, at.Item2, 70).Floating().Moves(at.Item1, -430, .3f, 2))))),
            new QuestionPage("The sun comes up in the east. Which way is east?", "east",
                Page(new Backdrop(Place.Sea, Mood.Night), Stretched("scenery/sea", 0, -245, World.Width, 620).Lit(Light(Mood.Night)), Pier(-690, -330), Owl(-690, Pose.WakeUp, 1.2f, -310), Boat("north", one, 0, 90), Boat("west", two, -70, 0), Boat("east", three, 70, 0)),
                "Good morning, Sun! Have you seen a blue suitcase?")
                .Then(Sunrise(Owl(-330, Pose.Wave, 1.5f, -350).Floating(), Pic("🛶", -330, -330, 860), Flat("wave", 0, -480, 2400, 200, "#4FA9EA", 0))),
            new QuestionPage("He sleeps twenty hours a day. Shh! Who is it?", "lion",
                Savanna(Grassland, Mood.Day, Other("zebra", "🦓", -640, -120, 560), Other("elephant", "🐘", 660, -110, 580),
                    Spot("lion", 0, -150, 620, 520, Dozing(0, 1.15f, -420), Dozing(0, 1.15f, -420).Turns(4, .2f))),
                "He didn't take it. He was asleep!")
                // What she pulls out of his mane.
                .Then(Savanna(Grassland, Mood.Day, Dozing(390, 1.45f, -440), Pic("🦩", 250, 60, 460).Floating().Moves(-790, -150, .2f, .7f), Owl(-330, Pose.Hold, 1.5f, -410, "🪮").Feels(Feeling.Surprised), Pic("🫖", 250, 60, 250).Floating().Moves(-620, -330, .7f, .6f), Pic("🎺", 190, 190, 230).Floating().Turned(30), Pic("💤", 780, 280, 220))),
            new QuestionPage("In the evening the sun goes to the west. Let's go, too!", "west", Savanna(Rocks, Mood.Evening, Pic("🌞", -430, 370, 240).Floating(), Owl(-700, Pose.Run, 1.15f, -410),
                    Car("east", -290, 40), Car("west", 130, -40), Way("south", 530, Pic("🚘", 530, -210, 380), 45, 290, 0, -30)), "There goes the sun. Look, four long legs!")
                .Then(Savanna(Grassland, Mood.Evening, Pic("🌞", -660, 320, 240).Floating(), Pic(Legs, 330, 20, 960), AsOne(new[] { (70f, 440f, 520f), (700, 430, 600), (330, 400, 760) }.Select(at => Pic("scenery/crown", at.Item1, at.Item2, at.Item3).Floating())), Owl(-330, Pose.PointUp, 1.45f, -410).Feels(Feeling.Surprised))),
            new QuestionPage("Who has long legs, a long neck, and my suitcase?", "giraffe",
                Savanna(Grassland, Mood.Evening, Other("camel", Camel, a - 60, -190, 460),
                    Spot("giraffe", b, 20, 620, 900, Hatted(b), Hatted(b, 25)), Other("gorilla", Gorilla, c + 40, -190, 460)),
                "It was on her head all the time!")
                .Then(Savanna(Grassland, Mood.Evening, Close(240, -200, 1500, "giraffe laughs"), Pic("🧳", 250, 200, 350).Floating().Wobbles(6, .3f), Owl(-450, Pose.Fly, 1.35f, -400).Floating().Feels(Feeling.Surprised))),
            new QuestionPage("It's blue, and it has a handle. Open it, please!", "suitcase",
                Savanna(Lake, Mood.Evening, Other("cap", "🧢", a, -130, 560), Spot("suitcase", "🧳", b, -80, 640, it => it), Other("teapot", "🫖", c, -110, 540)),
                "Fifteen maps! I had a map all the time!")
                .Then(Savanna(Lake, Mood.Evening,
                    [Close(610, 20, 1200, Startled), Box(40, 10, 560, 330, 50, "#55A9F2", "#2F7FD6"), Box(40, 10, 490, 260, 34, "#CFE7FF"), Box(40, -270, 600, 230, 50, "#55A9F2", "#2F7FD6"), AsOne(SideBySide(5, 110).Select(x => Box(40 + x, -270, 22, 190, 11, "#2F7FD6"))), Box(40, -170, 170, 36, 18, "#3B4A66"), Owl(-600, Pose.Head, 1.4f, -410).Feels(Feeling.Surprised),
                        .. landed.Select((to, i) => Pic("🗺️", 40, -100, 190).Floating().Turned(i * 47 % 50 - 25).Moves(to.X, to.Y, .1f + i * .04f, .5f))]))));
        // One map is enough for a tent, and it's upside down.
        return WithCounter(quiz, part, Savanna(Lake, Mood.Evening, Owl(-360, Pose.Cheer, 1.75f, -370).Feels(Feeling.Laughs),
                AsOne(Box(-360, -200, 860, 470, 20, "#FFFFFF", "#E3ECF5"), Photo(Page(Place.Sea, Stretched("scenery/sea", 0, 0, World.Width, World.Height), Pic(FromAbove, 0, 0, 1040).Floating()), -360, -200, 820, 430).Turned(180)),
                Pic(Bends, 480, 0, 1024).Floating()))
            .Ends("owl", "Next summer I'll take one map. Just one!");
    }
}
