/*
 * Holds the content of a lesson about a toy shop at night: its words and phrases, and pages that
 * tell, talk, tour, sing and ask about things above, underneath, on top of or in the middle of
 * others. Paint registers drawings under names, and words, phrases and pages ask for them by those
 * names, so a name has to be the same at both ends. The pages are put together from the same small
 * cast, through constants and helpers such as Dolly, Teddy and Rails, which V9 draws on as well.
 * Positions are plain numbers, so whoever sits on something shares its x and has to be moved with
 * it.
 */
namespace Kestova.Camps;

/// <summary>When the toy shop is closed, the toys play hide and seek, and the shopkeeper can't explain where she finds them in the morning.</summary>
public sealed partial class C9_L13 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Night in the toy shop", "🧸");

    /// <summary>
    /// Nine entries, as many as in Hosts. Places come up more than once because the position
    /// counts: the sixth is the shop of the tour in V6, and the seventh the circus where V7 sings.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Shop,
        Place.Shop,
        Place.LivingRoom,
        Place.Bedroom,
        Place.Room,
        Place.Shop,
        Place.Circus,
        Place.LivingRoom,
        Place.Shop,
    ];

    /// <summary>
    /// Six goods, but twelve chars, since each of these symbols takes two. Going through the string
    /// char by char would cut them in half.
    /// </summary>
    public override string ShopGoods => "🪀🎲🚗🥁🪁🧩";

    /// <summary>
    /// Goes by position like Places. The sixth is the shopkeeper, who also leads the tour in V6.
    /// </summary>
    public override string[] Hosts => ["robot", "mouse", "robot", "robot", "robot", Keeper, "robot", Keeper, "robot"];

    /// <summary>
    /// TheGlobe is also what the pages pass to Pic. The merry-go-rounds on the pages come from
    /// MerryGoRound instead, because that can take a rider.
    /// </summary>
    const string TheGlobe = "globe", TheMerryGoRound = "🎠";

    /// <summary>
    /// Each word is paired with the name of its picture. The first four names are constants shared
    /// with Paint, so a renamed drawing stays connected to its word.
    /// </summary>
    public override Word[] Words =>
    [
        new("above", Above),
        new("underneath", Below),
        new("on top of", OnTop),
        new("in the middle of", Middle),
        new("globe", TheGlobe),
        new("merry-go-round", TheMerryGoRound),
    ];

    /// <summary>
    /// The last two picture names are typed out again in Paint and have to match letter for letter,
    /// as no constant ties them together.
    /// </summary>
    public override Phrase[] Phrases => [("Where is the doll?", "🪆"), ("On top of the globe.", "doll on the globe"), ("Look underneath the train.", "eyes underneath the train")];

    public override Phrase[] Tale => ["At night the toys play hide and seek.", "In the morning the shopkeeper wonders why the teddy sits on top of the lamp."];

    /// <summary>
    /// These serve as names for Friend or Pic and also as speakers, where a mood may follow after a
    /// space, as in "{Lady} happy". The shopkeeper is one visible sign made of several joined
    /// characters, so copy it whole.
    /// </summary>
    const string Keeper = "👩🏻‍🦰", Lady = "👧🏼", Duck = "rubber-duck", Rex = "🦖";
    /// <summary>
    /// Names under which Paint registers drawings. The first four illustrate words, and WarmLight
    /// lies behind the lamp in V8.
    /// </summary>
    const string
        Above = "ball above",
        Below = "ball underneath",
        OnTop = "ball on top",
        Middle = "ball in the middle",
        WarmLight = "warm-light";

    /// <summary>
    /// The runtime calls this by itself before other code of the module is used, so the drawings
    /// are registered before any page or word asks for them. For that it has to stay static,
    /// without parameters or result, and at least internal. Each drawing is handed over as a lambda
    /// that builds new nodes when it is run.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The ribbon is a fifth of the box wide and just as high, so it fits at any size: a box of
        // 250 gets a ribbon of 50.
        static Node Gift(float x, float y, float size) => Panel("box",
            x, y, size, size,
            Color.Blue.Lighter(.15f),
            Flat("ribbon", 0, 0, size * .2f, size, "#BFE2FF", 0));
        // The light spot is measured in parts of the size, so it stays at the upper left of the
        // ball. At 190 it sits about 34 to the left and 38 up.
        static Node Ball(float x, float y, float size = 190) => Pill("ball",
            x, y, size, size, Color.Red,
            Pill("light", -size * .18f, size * .2f, size * .26f, size * .2f, "#FFB3BE"));

        // The gap is what tells "above" from "on top of". The box ends at -170 + 125 = -45 and the
        // ball begins at 185 - 95 = 90, which leaves 135 of air.
        Sprite.Paint(Above, () => [Gift(0, -170, 250), Ball(0, 185)]);
        // The globe's frame reaches up to 80 and the doll's down to 65, so the two overlap a
        // little and she doesn't hover.
        Sprite.Paint("doll on the globe", () => [Pic(TheGlobe, 0, -110, 380), Pic("🪆", 0, 180, 230)]);
        // The plank lies between the train and the eyes: the train's frame ends at -100, about the
        // middle of the plank, and that of the eyes begins at -115.
        Sprite.Paint("eyes underneath the train", () => [Pic("🚂", 0, 100, 400), Box(0, -110, 560, 26, 10, "#A9704A"), Pic("👀", 0, -200, 170)]);
        // Two see-through discs of one colour. Where the smaller lies over the larger they add up,
        // so the light is stronger in the middle and fades at the rim.
        Sprite.Paint(WarmLight, () =>
        [
            Pill("glow", 0, 0, 590, 590, "#FFE27A55"),
            Pill("light", 0, 0, 440, 440, "#FFE27A99"),
        ]);
        // The box rests exactly on the board, since both 155 - 115 and 20 + 20 make 40. The ball
        // reaches from -270 to -80 and so stays between the legs, clear of the board and of their
        // lower ends at -280.
        Sprite.Paint(Below, () =>
        [
            Flat("board", 0, 20, 520, 40, "#A9704A", 14),
            Flat("leg", -230, -130, 36, 300, "#A9704A", 10),
            Flat("leg", 230, -130, 36, 300, "#A9704A", 10),
            Gift(0, 155, 230),
            Ball(0, -175),
        ]);
        // Here they touch: the top of the box is at 30 and the bottom of the ball at 25. Moving
        // either apart would turn this into the picture for "above".
        Sprite.Paint(OnTop, () => [Gift(0, -130, 320), Ball(0, 120)]);
        // The boxes' inner edges are at 112.5 on either side and the ball reaches 97.5, so 15 stay
        // free left and right and it touches neither.
        Sprite.Paint(Middle, () =>
        [
            Gift(-205, 0, 185), Gift(205, 0, 185), Ball(0, 0, 195),
        ]);
    }

    /// <summary>
    /// Gives the doll the same face and bow wherever she appears. Size comes before y here, and y
    /// is only needed when she isn't on the ground.
    /// </summary>
    static Node Dolly(float x, Pose pose = Pose.Stand, float size = .8f, float y = Ground) => Friend(Lady, x, pose, size, y, wears: "🎀");

    /// <summary>
    /// The angle changes its sign on the way, so the -14 that the pages pass arrives at Turned as
    /// 14.
    /// </summary>
    static Node Teddy(float x, float y, float size = 220, float turned = 0) => Group("teddy", x, y, size, size, Pic("🧸", 0, 0, size)).Turned(-turned);

    /// <summary>
    /// Twelve scenes, each a list of spoken lines with the page they are spoken on. Teddy is in
    /// none of the first eight, and the ninth shows him on the lamp while the others search below,
    /// so putting him in earlier would give the ending away. Movements within a scene follow one
    /// another by their times: the doll's climb onto the globe has .2f and 1, and only then do her
    /// poses change, at 1.3f and 2.4f.
    /// </summary>
    public Node V1() => Story(
        ([($"{Keeper} happy", "Good night, toys! Sleep well.")],
            ByTheLamp(
                Friend(Keeper, -500, Pose.Wave, 1.2f, -400),
                Friend("robot", 60, size: .95f).Feels(Feeling.Asleep),
                Dolly(370, size: .95f).Feels(Feeling.Asleep),
                Pic(Duck, 590, -245, 210),
                Pic(Rex, 800, -195, 320))),
        ([("robot", "Beep! Is she gone?")],
            Moonlit(
                Friend("robot", -200, Pose.Cheer, 1.15f).Looks(-8).Looks(8, 0, 1.2f),
                Dolly(260, size: .9f).Feels(Feeling.Surprised),
                Pic(Rex, 640, -165, 380),
                Pic(Duck, -620, -235, 230))),
        ([($"{Lady} happy", "Hide and seek! Robot, switch off your eyes!")],
            ByTheLamp(
                Dolly(-360, Pose.Clap, 1.1f),
                Friend("robot", 260, Pose.Eyes, 1.15f),
                Pic(Duck, 720, -245, 210).Moves(1150, -245, 1.8f, 1.2f))),
        ([("robot", "One, two … I can count to a million!"), (Lady, "Ten is enough!")],
            AtTheParty(
                Friend("robot", -420, Pose.Eyes, 1.15f),
                Dolly(120, Pose.Run, 1.05f).Walks(700, 2.6f),
                Pic(Rex, 560, -165, 380).Moves(1250, -165, 2, 1.6f))),
        ([($"{Lady} proud", "I'm on top of the globe. Nobody looks at the North Pole!")],
            OnTheShelf(
                Pic(TheGlobe, 120, -130, 430),
                Dolly(130, Pose.Climb, .72f, -220).Moves(130, 44, .2f, 1).Does(Pose.SitOnTheGround, 1.3f).Does(Pose.Cheer, 2.4f),
                Friend("robot", -620, Pose.Eyes, .9f))),
        ([(Duck, "I'm underneath the train. Choo! … Oops.")],
            ByTheLamp(
                // Rails cross a toy bridge, and she is right under them.
                Pic("🚂", -330, 190, 360).Moves(-250, 190, 1.4f, .5f),
                Pic("🚃", 10, 175, 320),
                Pic("🚃", 320, 175, 320),
                Rails(0, 26, 1400), Bridge(0, -20, 1400),
                Pic(Duck, 0, -215, 330).Turns(-12, 1.6f, .3f))),
        ([(Rex, "I'm in the middle of the merry-go-round. Neigh!")],
            AtTheParty(MerryGoRound(0, 20, 980, Pic(Rex, 0, -90, 480).Turns(10, .6f, .5f)))),
        ([("robot proud", "Found you! Horses aren't green.")],
            Moonlit(
                MerryGoRound(380, -10, 840, Pic(Rex, 0, -90, 400)),
                Friend("robot", -560, Pose.Point, 1.2f))),
        ([("robot worried", "But where's Teddy?")],
            // Nobody looks up.
            Moonlit(
                Lamp(660, 640), Teddy(660, 270, 290, -14), Pic("💤", 850, 330, 150),
                Friend("robot", -600, Pose.Think, 1.2f),
                Pic("open-box", -270, -225, 300),
                Dolly(20, Pose.Kneel, 1.05f),
                Pic("open-box", 330, -225, 300), Pic(Duck, 330, -70, 230))),
        ([($"{Lady} scared", "The sun! Quick, back to the shelves!")],
            Page(Place.Shop,
                Pic("☀️", 0, 60, 240).Moves(0, 250, 0, 1.6f),
                Dolly(-200, Pose.Run, 1.05f).Walks(-700, .3f),
                Friend("robot", 180, Pose.Run, 1.05f).Walks(640, .3f),
                Pic(Duck, 380, 360, 210).Moves(380, -245, .6f, .7f).Turns(180, .6f, .7f))),
        ([($"{Keeper} surprised", "Good morning! Teddy? Why are you on top of the lamp?")],
            Page(Place.Shop,
                Friend(Keeper, -420, Pose.PointUp, 1.15f),
                Pic("lamp", 360, -95, 500),
                Teddy(360, 215, 270, -14))),
        ([("teddy", "Zzz … I won.")],
            Page(Place.Shop,
                Pic("lamp", 40, -95, 500),
                Teddy(40, 215, 290, -14),
                Friend(Keeper, -560, Pose.Think, 1.1f).Looks(-8).Looks(8, 0, 1.4f),
                Dolly(480, size: .9f),
                Pic(Duck, 740, -250, 200).Turned(-180))));

    /// <summary>
    /// The number of sleepers is rounded down, so they don't reach beyond the rail: a width of 1400
    /// gives 17, which take up 1360. Below 80 there would be none. The rail comes last and lies
    /// across them.
    /// </summary>
    static Node Rails(float x, float y, float width) => AsOne(
        AsOne(SideBySide((int)(width / 80), 80).Select(at => Scenic.Box(x + at, y - 8, 46, 18, 5, "#B97B4B", "#8A5A3C"))), Scenic.Box(x, y + 6, width, 16, 8, "#B9C6DE", "#7C8CAD"));

    // Folded out of one sheet, on a thread.
    static Node PaperBird(float x, float y, float size, Color color) => Group("paper bird", x, y, size, size,
        Flat("thread", 0, size * .9f, 3, size * 1.2f, "#B9A6C9", 1),
        // Wings, body, tail and beak.
        ShapeOf("triangle", size * .14f, size * .2f, size * .62f, color.Darker(.3f)).Turned(24),
        ShapeOf("triangle", -size * .1f, size * .2f, size * .62f, color.Darker(.12f)).Turned(-24),
        ShapeOf("diamond", 0, -size * .12f, size * .5f, color.Darker(.2f)).Turned(90),
        ShapeOf("triangle", size * .46f, 0, size * .34f, color.Darker(.12f)).Turned(-60),
        ShapeOf("triangle", -size * .46f, size * .06f, size * .26f, color.Darker(.34f)).Turned(70));

    /// <summary>
    /// After an opening picture without words, the duck and the dinosaur take turns through twelve
    /// lines, each with a view of its own. Where a question asks for a place, the answer's view
    /// shows it, as with the doll: first only her bow by the sofa, then she herself on the globe.
    /// The opening has Teddy on the lamp and the cat asleep, and the last view has the cat up there
    /// and Teddy falling.
    /// </summary>
    public Node V3() => By(new C9_L13_V3(), () => TalkInPictures(
        View(Place.LivingRoom, Mood.Night, 1.2f, Lamp(60, 640), Friend("teddy", 60, Pose.Lie, 1.2f, 190).Meant(), Pic("💤", 330, 400, 190), Friend("🐈", -560, Pose.Sleep, 1.2f), Ducky(620, -190, 330)),
        (Duck, "Where is the doll?", View(Place.LivingRoom, Mood.Night, 1.2f, -100, Furniture("sofa", 330, -240, 1.8f), Ducky(-460, -130, 480).Moves(-300, -130, .2f, 1), Pic("🎀", 420, 20, 130))),
        (Rex, "On top of the globe. She's on holiday.", View(Place.LivingRoom, Mood.Night, 1.5f, 100, Pic(TheGlobe, 160, -130, 560), Dolly(150, Pose.SitOnTheGround, .75f, 96).PutsOn("🕶️"), Friend(Rex, -590, Pose.Wave, 1.1f))),
        (Duck, "And the train?", View(Place.LivingRoom, Mood.Rain, 1.3f, 0, 60, Rails(100, -330, 1500), Furniture("sofa", 480, -270, 2.1f), Ducky(-420, -150, 460).Moves(-330, -150, .3f, .8f))),
        (Rex, "Underneath the bridge. It's afraid of rain.", View(Place.Playground, Mood.Rain, 1.5f, 0, 60, Pic("scenery/stone bridge", 160, -60, 1400), Pic("🚂", -120, -230, 330).Trembles(.3f).Trembles(1.4f), Friend(Rex, -690, Pose.Stand, .9f))),
        (Duck, "Who's that in the middle of the carpet?",
            View(Place.LivingRoom, Mood.Night, 1.5f, 0, 100, Oval(0, -290, 1700, 330, "#E5705A", "#C9503E"), Oval(0, -285, 1400, 260, "#FFD76A", "#F2B640"), Oval(0, -280, 1080, 190, "#5AA5E0", "#3D7FC0"),
                Friend("🐈", 30, Pose.Sleep, 1.3f, -290), Ducky(-700, -150, 260))),
        (Rex, "A cat. She's new.", View(Place.LivingRoom, Mood.Night, 1.7f, 200, Friend("🐈", 220, Pose.Sit, 1.9f, -400), Pic("🏷️", 330, -100, 230), Friend(Rex, -560, Pose.Hold, 1.1f))),
        (Duck, "Does she run on batteries?", View(Place.LivingRoom, Mood.Night, 1.7f, -200, Friend("🐈", -260, Pose.Bow, 1.7f, -400), Ducky(560, -190, 420), Pic("🔋", 330, 30, 260).Moves(120, -30, .4f, .8f))),
        (Rex, "No. She runs on mice.", View(Place.LivingRoom, Mood.Night, 1.2f, Friend("mouse", -560, Pose.Run, 1).Walks(-760, .2f), Friend("🐈", 60, Pose.Run, 1.4f).Walks(-160, .2f), Friend(Rex, 690, Pose.Laugh, 1))),
        (Duck, "What's above my head?", View(Place.LivingRoom, Mood.Night, 1.8f, 100, Furniture("sofa", 430, -190, 2.5f), Friend("🐈", 260, Pose.Wave, 1.7f, -170).Floating().Meant(), Ducky(-70, -210, 440))),
        (Rex, "Her paw.", View(Place.LivingRoom, Mood.Night, 1.3f, 0, 60, Furniture("sofa", 330, -210, 2.2f), Ducky(-240, -200, 440), Friend("🐈", 130, Pose.Bow, 1.5f, -60).Floating().Meant().Moves(60, -60, .2f, .6f), Friend(Rex, -760, Pose.Eyes, .9f))),
        (Duck, "SQUEAK!", View(Place.LivingRoom, Mood.Night, 1.4f, Ducky(-230, -190, 480).Trembles(.1f).Trembles(.9f), Pic("💥", -230, 130, 330), Friend("🐈", 430, Pose.Jump, 1.2f, -250).Feels(Feeling.Scared).Moves(500, 0, .1f, .5f).Meant())),
        (Rex, "Good! Now she's on top of the lamp.", View(Place.LivingRoom, Mood.Night, 1.3f, Lamp(180, 620), Friend("🐈", 180, Pose.Sit, 1, 150).Feels(Feeling.Scared), Friend("teddy", 600, Pose.Fall, 1), Friend(Rex, -560, Pose.Laugh, 1.2f)))));

    /// <summary>
    /// A tour of six stops through one wide shop. The things in the shop stay, the view moves from
    /// one to the next, and each stop brings its own figures through Before.
    /// </summary>
    public Node V6()
    {
        // The same object gets its sentences from Tell and is then passed on to Tours.Of.
        var part = new C9_L13_V6();
        // Six sentences, six views and six groups of figures go together by position, so a new
        // stop needs one of each in the same place. The second sentence counts forty birds, which
        // is also the number made below.
        Tell(part,
            "Welcome! My grandfather opened this shop.",
            "There are forty paper birds above you.",
            "Underneath the birds, we keep the drums. That was a mistake.",
            "On top of this tower sits a king. Don't touch …",
            "In the middle of the shop children forget the time.",
            "I love my toys. I just don't know who moves them!");
        // Kept in a variable, like the heap, because each both stands in the shop and is named by
        // a Follows at a later stop. A second call to Tower would make other nodes.
        var tower = Group("tower", 0, 0, 0, 0, Tower(590, 1, falls: false));
        // Bricks lie 100 apart from 430 to 830, every other one 66 higher, and turned by -30, -13,
        // 4, 21 and 38, so they look tumbled without any chance in it. The king lies on top near
        // the right end.
        var heap = Later(Group("heap", 0, 0, 0, 0,
            [
                .. Enumerable.Range(0, 5).Select(i => Flat("brick",
                    430 + i * 100, Ground + 50 + i % 2 * 66, 130, 92,
                    Strong(i),
                    14).Turned(-(30 - i * 17))),
                Pic("🤴", 760, Ground + 200, 150),
            ]));
        // The birds hang in four rows of ten, 72 apart, with every other row pushed 50 to the
        // right. Bird 13 is in row 1, column 3, so its x is -880 + 312 + 50 = -518 and its y 468 -
        // 72 = 396. Their colours begin again when Scenic.Strong runs out.
        return Tours.Of(part, new Backdrop(Place.Shop),
        [
            .. Enumerable.Range(0, 40).Select(i => PaperBird(-880 + i % 10 * 104 + i / 10 % 2 * 50, 468 - i / 10 * 72, 82, Scenic.Strong[i % Scenic.Strong.Length].Lighter(.25f))),
            Pic("🥁", -700, -240, 230),
            Pic("🥁", -480, -250, 190),
            MerryGoRound(-70, -70, 540),
            tower,
            heap,
        ],
        [
            ViewOf(0, 0, 1),
            ViewOf(-480, 300, 1.8f),
            ViewOf(-560, 60, 1.25f),
            ViewOf(600, 0, 1.3f),
            ViewOf(-60, -60, 1.5f),
            ViewOf(0, 0, 1),
        ],
        [
            Before(Friend(Keeper, 350, Pose.Wave, .8f)),
            Before(Friend(Keeper, 480, Pose.PointUp, 1.5f, -700).Meant()),
            Before(Friend(Keeper, 480, Pose.Ears, 1.15f).Feels(Feeling.Worried), Friend("mouse", 60, Pose.Drum, 1.15f)),
            Before([
                Friend(Keeper, -480, Pose.Head, 1.15f).Feels(Feeling.Scared),
                Friend("jun", 40, Pose.Point, 1.1f).FacingRight(),
                .. Tower(479, 1.3f, falls: true),
            ]).With(new Follows { before = tower }),
            Before(
                Friend(Keeper, -640, Pose.Clap, 1.1f),
                Friend("jun", 60, Pose.RideAHorse, 1.05f).Does(Pose.Cheer, 2.2f),
                Pic("🍦", 560, -250, 190).Turns(150, 1, 2)).With(new Follows { then = heap }),
            Before(Friend(Keeper, -380, Pose.Think, 1.15f), Friend("robot", 330, Pose.Wave, 1.05f)),
        ]);

        // A king on five bricks, until Jun touches them.
        static IEnumerable<Node> Tower(float x, float size, bool falls)
        {
            // Bricks are 0 to 4, from the bottom up, and 5 is the king. The pieces are made anew
            // each time the result is gone through.
            for (var i = 0; i < 6; i++)
            {
                // Each brick is 104 above the last and 100 high, so a thin gap shows. Size
                // multiplies the height as well, which lets the tower at 1.3f match the zoom of
                // the fourth view; change both together. The king's 255 doesn't depend on Ground
                // or on the number of bricks.
                var y = i < 5 ? (Ground + 55 + i * 104) * size : 255 * size;
                // Bricks narrow from 190 to 118. Strong is only asked for 0 to 4, as it has no
                // colour for the king's 5.
                var piece = i < 5 ? Flat("brick", x, y, (190 - i * 18) * size, 100 * size, Strong(i), 14) : Pic("🤴", x, y, 150 * size);
                // The bottom brick stays where it is and the rest fall at the same moment. Where
                // they land isn't multiplied by size: the king, at 5, comes down 360 to the right
                // of the tower, 90 above Ground and turned by -135.
                yield return falls && i > 0 ? piece.Moves(x - 190 + i * 110, Ground + 30 + i % 2 * 60, 1.9f, .7f).Turns(40 - i * 35, 1.9f, .7f) : piece;
            }
        }

        // Takes single figures as well as a list with others spread into it, which the fourth stop
        // needs for the pieces of its tower.
        static Node Before(params IEnumerable<Node> who) => Group("section", 0, 0, World.Width, World.Height, who);
        // Five colours for five bricks. It doesn't wrap round as the birds' colours do, so a sixth
        // brick would throw.
        static Color Strong(int i) => new Color[] { Color.Red, Color.Yellow, Color.Blue, Color.Green, Color.Purple }[i];
    }

    /// <summary>
    /// Each of the four lines sings of one way and has a page that shows it. Cords, seat and doll
    /// are one group, so they swing together, first to one side and then to the other, and the doll
    /// at 136 stands on the seat, whose top is at 137.
    /// </summary>
    public Node V7() => Song(Lady,
        ("Up above the books, hey-ho!",
            Page(Place.Circus,
                Pic("📚", 160, -210, 330),
                // She swings high above them.
                Group("swing", 160, 0, 0, 0, Cord("#A9704A", 12, new(-110, 640), new(-110, 130)), Cord("#A9704A", 12, new(110, 640), new(110, 130)),
                    Scenic.Box(0, 122, 280, 30, 12, "#E0A26E", "#A9704A"), Dolly(0, Pose.Cheer, .62f, 136).Meant()).Bobs(90, 20, .2f, .8f).Bobs(-90, 20, 1.2f, .8f),
                Friend("robot", -480, Pose.Clap, .9f))),
        ("Underneath the train we go!",
            Page(Place.Circus,
                Pic("🚂", -330, 190, 340),
                Pic("🚃", 0, 175, 300),
                Pic("🚃", 290, 175, 300),
                Flat("bridge", 0, 30, 1200, 40, "#A9704A", 14),
                Dolly(-260, Pose.Crawl, .9f).FacingRight(),
                Friend("robot", 260, Pose.Crawl, .9f).FacingRight())),
        ("In the middle, round and round!",
            Page(Place.Circus, MerryGoRound(0, 10, 940, Dolly(0, Pose.Dance, .85f, -350)))),
        ("On top of the lamp there isn't a sound!",
            Page(Place.Circus, Mood.Night,
                Pic("lamp", 60, -95, 500),
                Teddy(60, 215, 290, -14),
                Dolly(-440, Pose.Mouth, 1),
                Friend("robot", 540, Pose.Mouth, 1.05f))));

    /// <summary>
    /// Four questions, each answered by touching a thing on its page. The helpers give each thing
    /// its name, its area and, through found, the picture it has once it is found.
    /// </summary>
    public Node V8()
    {
        // The shopkeeper on the phone, who is in all five scenes that come before the questions.
        static Node Phoning(float x, Feeling feels = Feeling.Surprised, float size = 1) => Friend(Keeper, x, Pose.Phone, size).Feels(feels);
        // Whatever is passed as found has to bring the globe itself again, at the same place,
        // along with the doll who sits on it.
        static Node Globe(float x, params IEnumerable<IPiece?> found) => Spot("globe", x, -110, 430, 480, Pic(TheGlobe, x, -110, 480), found);
        // The area reaches from -300 to 300, so the space underneath the bridge, where the duck
        // has her picnic, belongs to the train too.
        static Node Train(float x, params IEnumerable<IPiece?> found) => Spot("train", x, 0, 430, 600, OnItsBridge(x), found);
        // Stands apart from Train so that the found picture can have the same train and bridge
        // again with the picnic underneath.
        static Node OnItsBridge(float x) => AsOne(Pic("🚂", x, 140, 300), Bridge(x, -20, 430).Sized(1));
        // One can have a picnic underneath each of them.
        static Node OnATable(string name, float x, Node thing) => Spot(name, x, 0, 430, 600, AsOne(thing, Bridge(x, -20, 430)));
        // A rider has to be given when a merry-go-round is made, so the found picture builds a
        // whole new one around the dinosaur at the same x, y and size.
        static Node Horses(float x, params IEnumerable<IPiece?> found) => Spot("merry-go-round", x, -20, 680, 700, MerryGoRound(x, -30, 700), found);
        // The lamp's area ends at 150, a little above the 110 at which Teddy lies when he is
        // found.
        static Node Bright(float x, params IEnumerable<IPiece?> found) => Spot("lamp", x, -100, 400, 500, Lamp(x, 500), found);
        // The second text of a question has to be the name of a Spot on its page, and only that
        // Spot gets a found picture. LooksFirst opens with a greeting and then gives four clues in
        // the order of the questions, so moving a question means moving its clue as well.
        return AskOnPages(new C9_L13_V8(), Place.Shop, "grandma",
            new QuestionPage("Where was the doll on Monday?", "globe", Corner("#5B8FB5", "#C99A86", 700,
                Train(-600), Globe(30, Pic(TheGlobe, 30, -110, 480), Dolly(30, Pose.SitOnTheGround, .62f, 78), Pic("🧳", 300, -260, 190).Comes(.3f)), Bright(620)), "Yes, and she had a small suitcase.")
            { Wrong = "No. Think of the whole world." },
            new QuestionPage("Somebody had a picnic. Underneath what?", "train", Corner("#D98F52", "#B77C78", -700,
                Train(-620, OnItsBridge(-620), Ducky(-680, -210, 260), Pic("🥪", -510, -280, 150).Comes(.3f)), OnATable("globe", 0, Pic(TheGlobe, 0, 145, 290)), OnATable("merry-go-round", 590, MerryGoRound(590, 165, 330))), "Right. A duck can't tidy up.")
            { Wrong = "No, it was near the rails." },
            new QuestionPage("Where did the dinosaur ride with the horses?", "merry-go-round", AtTheParty(
                Horses(-430, MerryGoRound(-430, -30, 700, AsOne(Pic(Rex, 0, -80, 360), Pic("🎟️", -165, -50, 130)).Bobs(0, 40, .1f).Bobs(0, 40, .8f))), Globe(170),
                Train(680)), "Yes! He even had a ticket.")
            { Wrong = "No, it turns and plays music." },
            new QuestionPage("What was Teddy's bed?", "lamp", Moonlit(
                Train(-600), Bright(0, Lamp(0, 500), Friend("teddy", 0, Pose.Lie, 1, 110).Meant(), Pic("💤", 250, 300, 200).Comes(.3f)), Globe(600)), "That's right. He's still warm.")
            { Wrong = "No, look higher." })
            .LooksFirst(
                ([($"{Keeper} worried", "Hello, it's me! My toys move at night.")], View(Place.Shop, 1.5f, 0, 60,
                    Phoning(-420, Feeling.Worried, 1.25f), Dolly(160, Pose.Run, .8f).Walks(330, .2f), Pic(Rex, 660, -190, 330).Moves(760, -190, .2f, 2))),
                ([(Keeper, "On Monday the doll stood on top of the globe.")], View(Place.Shop, 1.3f, 0, 40,
                    Phoning(-560), Pic(TheGlobe, 260, -130, 440), Dolly(260, Pose.Stand, .66f, 46), Pic("🧳", 620, -260, 210))),
                ([(Keeper, "On Tuesday there were breadcrumbs underneath the train.")], View(Place.Shop, 1.6f, 200, 60,
                    Phoning(-640, size: .95f), Bridge(240, 60, 1000), Pic("🚂", 60, 260, 330), Pic("🚃", 380, 240, 290), Ducky(100, -210, 330), Pic("crumbs", 430, -280, 280))),
                ([(Keeper, "Today the dinosaur was in the middle of the merry-go-round.")], View(Place.Shop, 1.3f, -100, 40,
                    Phoning(-640), MerryGoRound(260, -40, 740, Pic(Rex, 0, -120, 400)))),
                ([($"{Keeper} surprised", "And Teddy? He was up there, where it's warm and bright!")], View(Place.Shop, Mood.Evening, 1.4f, 0, 40,
                    Phoning(-560), Pic(WarmLight, 260, 200, 760), Lamp(260, 600), Friend("teddy", 260, Pose.Lie, 1.15f, 170).Meant())));
    }
}
