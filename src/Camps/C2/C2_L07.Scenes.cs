/*
 * Builds the eight scenes of a bedtime lesson at the zoo, each V method returning one finished
 * Node. Small helpers make the repeated pieces (straw, the worm's rings, fence, wall), and the V
 * methods lay them out with positions and start times in seconds. Movement comes from timed calls
 * chained on the pieces, from C2_L07_V1 components hung on some pictures in V1, and from
 * C2_L07_V5, which runs the writing in V5. Questions and cards meet only through equal name
 * strings, and replies and pages only through their place in a list. Sleepless registers three
 * painted pictures when the module loads, so that the scenes can ask for them by name.
 */
using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Bedtime at the zoo: w to z.</summary>
public sealed class C2_L07 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Zzz at the zoo", "💤");

    /// <summary>
    /// Eight entries, as many as there are V methods. The fifth, Classroom, is also the place that
    /// V5 hands to Papers itself, so a change here has to be made there too.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Zoo,
        Place.Zoo,
        Place.Zoo,
        Place.Zoo,
        Place.Classroom,
        Place.Bedroom,
        Place.Night,
        Place.Zoo,
    ];

    /// <summary>
    /// It runs parallel to Places with eight names. The fifth is the owl, who also stands beside
    /// the papers in V5.
    /// </summary>
    public override string[] Hosts => ["owl", "mei", "owl", "mei", "owl", "mei", "owl", "owl"];

    /// <summary>
    /// Because with is a params collection, a page can be given loose pieces or one list in
    /// brackets. The brackets are needed where a spread such as .. Worm(...) goes in. The element
    /// type lets a piece be null.
    /// </summary>
    static Node Zoo(Mood mood, params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Zoo, mood), with);

    /// <summary>
    /// The stalks look tossed but are worked out from i, so each drawing is the same. Their left
    /// ends cycle through -34, -18 and -2, and their right ends through -44, -16, 12, -30 and -2.
    /// As 3 and 5 share no factor, no two of the seven stalks slope alike from the same height.
    /// </summary>
    static Node Straw(float x, float width) => Group("straw", x, Ground + 5, 0, 0,
        [
            Oval(0, 0, width, 110, "#FBE28A", "#D9A83F"),
            .. SideBySide(7, width / 9).Select((at, i) => Stroke(
                $"M {at - 30} {(i % 3 * 16) - 34} L {at + 34} {(i * 2 % 5 * 14) - 44}",
                9, i % 2 == 0 ? "#FFF0B0" : "#C9952F")),
        ]);

    // It yawns, and then it lies down.
    static Node Yawns(string who, float x, float at = .2f) => Friend(who, x)
        .Does(Pose.Think, at).Feels(Feeling.Tired, at)
        .Does(Pose.Sleep, at + 1.3f).Feels(Feeling.Asleep, at + 1.3f).Moves(x, Ground + 30, at + 1.3f, .2f);

    /// <summary>
    /// Lies there asleep from the start, unlike Yawns, which gets to Pose.Sleep only 1.3 seconds
    /// after its own start.
    /// </summary>
    static Node Asleep(string who, float x, float y, bool headRight)
    {
        var friend = Friend(who, x, Pose.Sleep, y: y);
        // Friend takes no direction in this call, so it is set afterwards on the Actor. The !
        // relies on Friend having put an Actor on the node.
        friend.Get<Actor>()!.FacesRight = headRight;
        return friend;
    }

    // A worm is as long as its way. It may grow along it.
    static IEnumerable<Node> Worm(IReadOnlyList<Vector2> way, float thick, float from = 0, float each = 0) => way.Select((at, i) =>
    {
        // Every third ring, beginning with ring 0, is darker, which gives the worm its stripes.
        // Here i still counts from the start of the way, because Reverse comes only after Select.
        var ring = Oval(at.X, at.Y, thick, thick, i % 3 == 0 ? "#E8839B" : "#F5A3B5", "#D9607F");
        // With each at 0 the whole worm is there at once and from is ignored. Otherwise ring i
        // appears at from + i * each: 38 rings with .5 and .05 end at .5 + 37 * .05 = 2.35.
        // Reverse then puts ring 0 last in the list, so the rings near the head lie over those
        // behind them.
        return each == 0 ? ring : ring.Appears(from + i * each);
    }).Reverse();

    /// <summary>
    /// Eyes and mouth are placed as shares of size, so the head can be made at another size without
    /// moving them by hand. At 130 the left eye runs from -39 to -18.2, and the right one mirrors
    /// it. The mouth pieces count from the mouth's own middle and aren't scaled, so the caller has
    /// to size them to the head.
    /// </summary>
    static Node WormsHead(float x, float y, float size, params IEnumerable<IPiece?> mouth) => Group("head", x, y, size, size,
        Oval(0, 0, size, size, "#FFB3C3", "#E8738F"),
        Stroke($"M {-size * .3f} {-size * .12f} q {size * .08f} {size * .08f} {size * .16f} 0", size * .05f, Color.Ink),
        Stroke($"M {size * .14f} {-size * .12f} q {size * .08f} {size * .08f} {size * .16f} 0", size * .05f, Color.Ink),
        Group("mouth", 0, -size * .2f, 0, 0, mouth));

    // Along the fence to its end, and back behind everybody.
    static readonly Vector2[] roundTheFence =
    [
        .. Enumerable.Range(0, 30).Select(i => new Vector2(-270 + i * 39, -265 + MathF.Sin(i * .55f) * 42)),
        .. Enumerable.Range(0, 8).Select(i => new Vector2(880 + MathF.Sin(i * .45f) * 50, -235 + i * 28)),
        .. Enumerable.Range(0, 46).Select(i => new Vector2(860 - i * 39, -20 + MathF.Sin(i * .5f) * 42)),
    ];

    // To and fro, like wool.
    static readonly Vector2[] blanket = [.. Enumerable.Range(0, 4).SelectMany(row => Enumerable.Range(0, 14).Select(i =>
        new Vector2(60 + (row % 2 == 0 ? 1 : -1) * (i * 34 - 221), -70 - row * 62)))];

    /// <summary>
    /// Six lines are told over six pages, and they belong together by order: the second line speaks
    /// of the wolf, and the second page shows it. Adding, dropping or moving one means doing the
    /// same to the other.
    /// </summary>
    public Node V1()
    {
        var part = new IntroPart();
        Tell(part,
            ("owl", "Look at my watch! Good night, zoo!"),
            ("owl", "It's a wolf. Good night, wolf!"),
            ("mei", "The zebra is so tired. Good night, zebra!"),
            ("mei", "Good night, lion! Good night, tiger!"),
            ("owl surprised", "And the worm? It yawns, and yawns, and yawns!"),
            ("mei happy", "Zzz! The whole zoo is asleep. Good night!"));
        // An empty group that only marks where the zebra has to go. It is made beforehand because
        // it is needed twice: as a piece on the page and as the target whose LocalPosition
        // C2_L07_V1 reads when it starts. Both must hang under the same parent, or the local
        // position would mean another spot. The zebra glides for 2.6 seconds, and the blanket
        // comes at 2.7.
        var bed = Group("in bed", 420, -95, 0, 0);
        // On the worm's page the 84 points of roundTheFence are split at 38. The first 38 rings
        // come after the owl in the list and so pass in front of her; the other 46 come before her
        // and pass behind. The front part ends at 2.35 and the back part starts at 2.4, so the
        // worm seems to grow without a break, until 2.4 + 45 * .04 = 4.2.
        return Scene(part,
            Zoo(Mood.Evening,
                Big("🌙", 760, 340, 170),
                Friend("owl", -560, Pose.Point, 1.1f).Does(Pose.Wave, 2),
                Pic("⌚", 200, 60, 320, new C2_L07_V1 { type = C2_IntroAction_Type.Scale, val = new(1.7f, 1.7f), time = 1.5f })),
            Zoo(Mood.Evening,
                Pic("🌕", 720, 330, 190, new C2_L07_V1 { type = C2_IntroAction_Type.Scale, val = new(1.35f, 1.35f), time = 2.4f, changeSprite = "🌝" }),
                Straw(230, 860),
                Yawns("🐺", 230),
                Friend("owl", -620, Pose.Wave).Does(Pose.Mouth, 1.8f),
                Big("💤", 480, 60, 190).Comes(1.9f)),
            Zoo(Mood.Evening,
                Friend("mei", -760, Pose.Wave).Does(Pose.Mouth, 3.4f),
                Pic("🛏️", 430, -130, 580),
                bed,
                Pic("🦓", -320, -110, 360, new C2_L07_V1 { type = C2_IntroAction_Type.Move, time = 2.6f, target = bed }),
                Pic("blanket", 480, -150, 330).Comes(2.7f),
                Big("💤", 720, 250, 170).Comes(3.2f)),
            Zoo(Mood.Night,
                Straw(-400, 800),
                Straw(430, 800),
                Yawns("🦁", -480, .1f),
                Yawns("🐯", 480, .5f),
                Big("💤", 0, 160, 190).Comes(2)),
            Zoo(Mood.Night,
                [
                    .. Worm([.. roundTheFence.Skip(38)], 74, 2.4f, .04f),
                    Friend("owl", -700, Pose.Think).Does(Pose.Eyes, 2).Does(Pose.Head, 3.6f),
                    .. Worm([.. roundTheFence.Take(38)], 74, .5f, .05f),
                    WormsHead(-300, -230, 190,
                        Oval(0, 0, 40, 34, "#7A1F35", "#B8405A").Grows(2.4f, .4f, 1.4f).Grows(1.6f, 2.2f, .6f).Grows(2.6f, 3, 1)),
                ]),
            Zoo(Mood.Night,
                [
                    Big("🌝", 720, 330, 230),
                    Straw(60, 1250),
                    Asleep("🐯", 50, Ground + 170, headRight: true),
                    Asleep("🐺", -120, Ground + 25, headRight: false),
                    Asleep("🦁", 260, Ground + 25, headRight: true),
                    .. Worm(blanket, 70),
                    WormsHead(-190, -50, 130, Stroke("M -18 -4 Q 0 14 18 -4", 7, "#7A1F35")),
                    Friend("mei", -760, Pose.Mouth).Does(Pose.Wave, 2.6f),
                    Big("💤", -330, 130, 190).Comes(.5f),
                    Big("💤", 420, 190, 150).Comes(1.1f),
                ]));
    }

    /// <summary>
    /// The second string of each pair becomes a Sprite. "mei yawns" is the name under which
    /// Sleepless registers its painting, so the two spellings have to stay equal.
    /// </summary>
    static readonly (string Name, Sprite Picture)[] words =
    [
        ("wolf", "🐺"),
        ("worm", "🪱"),
        ("watch", "⌚"),
        ("yawn", "mei yawns"),
        ("zebra", "🦓"),
        ("zoo", "zoo"),
    ];

    /// <summary>
    /// Leaves the zebra out, so five of the six words are asked for, in the order of the list.
    /// </summary>
    public Node V2() => NameThem([.. words.Where(w => w.Name != "zebra").Select(w => new Word(w.Name, w.Picture, "", ""))]);

    /// <summary>
    /// The rails are as long as the pickets times their step of 62, so they grow with the count: 7
    /// pickets give 434. A picket is 32 wide, which leaves gaps of 30. The rails come first so that
    /// the pickets cover them.
    /// </summary>
    static Node Fence(float x, float y, int pickets) => Group("fence", x, y, 0, 0,
        [
            Box(0, 25, pickets * 62, 18, 9, "#8A5E45"),
            Box(0, -35, pickets * 62, 18, 9, "#8A5E45"),
            .. SideBySide(pickets, 62).Select(at => Box(at, 0, 32, 150, 14, "#A87556", "#7A5240")),
        ]);

    // Some can't sleep. Whoever is found does.
    public Node V3()
    {
        // The name in each Ask has to be that of a card. The replies follow the order of the
        // cards, not of the questions: the third question is about the watch, but the third reply
        // is for the fox, the third card.
        var scene = new CardQuizPart().Around(
            [
                new Backdrop(Place.Zoo, Mood.Night),
                Pic("🌝", -120, 380, 190),
                Oval(-330, -330, 700, 540, "#3F8268", "#26543F"),
                Pic("🌳", 730, 60, 800),
                Sign("ZOO", 400, Ground, "#2F7D5C", 270),
                Friend("owl", -780, Pose.Point, .95f),
            ],
            [
                ("wolf", Doing("🐺", Pose.Shout), -330, 85, 340),
                ("zebra", "🦓", 100, -150, 360),
                ("fox", Doing("fox", Pose.SitOnTheGround), 720, 190, 290),
                ("worm", "worm in an apple", 660, -270, 190),
                ("watch", "⌚", 400, -170, 180),
            ],
            [
                Ask("w, w … He sings to the moon!", "wolf"),
                Ask("It has black and white stripes.", "zebra"),
                Ask("Tick, tock! What says that?", "watch"),
                Ask("It's long and very small.", "worm"),
                Ask("His name ends with x. Who is it?", "fox"),
            ]).Replies("Good night, wolf!", "Good night, zebra!", "Good night, Fox!", "Good night, worm!", "It's late. Go to bed!");
        // The cards exist only once Around has built them, so the sleep signs are hung on
        // afterwards, under each card's "right" node. Their place goes with the card's width: at
        // 340 it is 142.8 across and 156.4 up.
        foreach (var card in scene.Get<CardQuizPart>()!.cardTransList) card["right"].Add(Pic("💤", card.Width * .42f, card.Width * .46f, 130));
        // Added after the cards, so that the animals are behind the fence and not before it.
        scene.Add(Fence(100, -285, 7));
        return scene;
    }

    /// <summary>
    /// Borrows the stage of another lesson and fills it with four singers. The spoken lines go
    /// through w, x, y and z in order and needn't match the singers: nobody on stage is a yo-yo or
    /// a zebra.
    /// </summary>
    public Node V4() => new C3_L07_V4().Stage("owl", new(Place.Zoo, Mood.Night), "mei",
        [
            Friend("🐺", -620, Pose.Cheer, .66f),
            Friend("mei", -210, Pose.Cheer, .7f),
            Friend("owl", 210, Pose.Cheer, .72f),
            Friend("fox", 620, Pose.Cheer, .64f),
        ],
        18,
        ["Small w, small x, sing with me!", "Good night, wolf, and good night, fox!"],
        ("🐺", "w, w, wolf."), ("🦊", "x, x, fox."), ("🪀", "y, y, yo-yo."), ("🦓", "z, z, zebra."));

    /// <summary>
    /// Each paper has a letter, its word, the way to write it, a still picture and one that acts
    /// after the writing. While isTurtorial is true, C2_L07_V5 opens section 0 with ShowGuide, so w
    /// is shown first; later sections go straight to the base class.
    /// </summary>
    public Node V5()
    {
        const float x = BesideTheLetter;
        // These are functions and not nodes, because each picture is used twice. Each call makes a
        // new node, so the moves given to the acting one don't touch the still one.
        static Node Wolf() => Friend("🐺", x, Pose.Stand, .85f, -240);
        static Node Fox() => Friend("fox", x, Pose.Sleep, .8f, -240);
        static Node Yoyo() => Pic("🪀", x, 230, 300);
        static Node Zebra() => Pic("🦓", x, 60, 420);
        return new C2_L07_V5().Papers(Place.Classroom, Friend("owl", -740, Pose.Point), tries: true,
            ("w", "wolf", "Down, up, down and up.",
                Wolf(),
                Group("wolf", 0, 0, 0, 0, Pic("🌝", x + 190, 350, 170).Comes(.1f), Wolf().Does(Pose.Shout, .4f))),
            ("x", "fox", "Down this way, and down that way.", Fox(), Fox().Does(Pose.Jump, .2f).Does(Pose.Dance, 1)),
            ("y", "yo-yo", "A short line, and a long one.", Yoyo(), Yoyo().Bobs(0, -260, .1f, .4f).Bobs(0, -260, .9f, .4f).Bobs(0, -260, 1.7f, .4f)),
            ("z", "zebra", "Across, down, and across.", Zebra(), Zebra().Bobs(0, 90, .1f, .2f).Moves(-1300, 60, .6f, 1.6f)));
    }

    /// <summary>
    /// Each sentence breaks off where the word belongs. Wolf and worm both fit "It's a …", so there
    /// only the first part of the clue decides.
    /// </summary>
    public Node V6() => ChooseTheWord(
    [
        new("wolf", "🐺", "", "Awoo! Hello, moon! It's a …"),
        new("worm", "🪱", "", "No legs, no arms! It's a …"),
        new("watch", "⌚", "", "What's the time? Look at your …"),
        new("yawn", "mei yawns", "", "She is so tired! She has to …"),
    ]);

    // The moon throws shadows on the wall.
    static Node MoonlitWall() => Group("wall", 0, 0, 0, 0,
        [
            Box(0, 0, 1250, 430, 20, "#7C7AA8", "#5B5A86"),
            .. InRows(24, 6, 208, 106).Select((at, i) => Box(at.X + (i / 6 % 2 == 0 ? 0 : 12), at.Y, 184, 92, 12, "#8C8ABA")),
            Oval(0, 0, 420, 420, "#FFF6C8F0", "#FFE99AF0"),
        ]);

    /// <summary>
    /// The pages in ToldOn follow the order of the words. Times are tuned to meet: the wolf arrives
    /// at .2 + 1.7 = 1.9, just as the pop sounds, and the worm's turn ends at 1.2, when it leaves
    /// and the one in a bow comes. The numbers at the zebra's legs come at .3, .7, 1.1 and 1.5,
    /// each with its pop.
    /// </summary>
    public Node V7() => TellAndTest(
    [
        new("wolf", "🐺", "The wolf has a big nose.", "Whose shadow is it?"),
        new("worm", "🪱", "The worm has no legs.", "It's so long! What is it?"),
        new("zebra", "🦓", "The zebra has four legs.", "It has four legs. What is it?"),
        new("watch", "⌚", "My watch says tick, tock.", "It isn't an animal! What is it?"),
    ]).On(MoonlitWall).ToldOn(
        // He comes to sniff at us.
        Zoo(Mood.Night,
            Friend("🐺", 0, size: .6f, y: -230).Moves(0, -1330, .2f, 1.7f).Grows(5.6f, .2f, 1.7f).Sounds("fx:pop", 1.9f)),
        Zoo(Mood.Night,
            Friend("owl", -700, Pose.Point).Does(Pose.Clap, 2),
            Big("🪱", 100, -80, 520).Turns(360, .5f, .7f).Leaves(1.2f),
            Pic("worm in a bow", 100, -80, 560).Comes(1.2f)),
        Zoo(Mood.Night,
            [
                Friend("mei", -700, Pose.Point),
                Big("🦓", 130, 30, 620),
                .. new[] { 15, 100, 265, 350 }.Select((x, i) => Pic($"{i + 1}️⃣", x, -300, 110).Comes(.3f + i * .4f).Sounds("fx:pop", .3f + i * .4f)),
            ]),
        Zoo(Mood.Night,
            Friend("owl", -700, Pose.Listen),
            Big("⌚", 130, -90, 480).Bobs(0, 130, .8f).Bobs(0, 130, 1.6f).Bobs(0, 130, 2.4f).Bobs(0, 130, 3.2f)));

    // Good morning! Whoever is found wakes up.
    public Node V8()
    {
        static Node Zebra() => Pic("🦓", 60, -150, 330);
        // Used for the still picture and again as the last piece of the waking one, so that lion,
        // elephant and tiger rise from behind the sign. Apple is put last for the worm in the same
        // way.
        static Node Gate() => Sign("ZOO", 375, Ground + 60, "#2F7D5C", 330);
        static Node Apple() => Pic("🍎", 800, -265, 190);
        static Node Watch() => Pic("⌚", 800, 130, 210);
        // Ten questions go to six things, so wolf, zebra, watch and zoo are asked for twice. The
        // second string of each question must be the name of a Playing entry.
        return Closing(new CardQuizPart().LooksFor(Place.Zoo,
            [Host(), Group("scenery", 0, 0, 0, 0, Oval(-200, -330, 720, 620, "#8FD468", "#5FB551"), Pic("🌳", 760, 90, 760))],
            [
                Playing("wolf", -270, 50, 340, 280,
                    AsOne(Asleep("🐺", -290, -95, true).Sized(.62f), Pic("💤", -150, 130, 110)),
                    Friend("🐺", -270, Pose.WakeUp, .62f, -45).Does(Pose.Shout, .5f)),
                Playing("zebra", 60, -150, 320, 320,
                    AsOne(Zebra(), Pic("💤", 0, 50, 100)),
                    Zebra().Bobs(0, 120, .1f).Bobs(-60, 120, .8f)),
                Playing("zoo", 375, -40, 330, 190, Gate(),
                    Pic("🦁", 280, 40, 150).Moves(255, 170, .1f, .3f),
                    Pic("🐘", 400, 40, 160).Moves(385, 195, .2f, .3f),
                    Pic("🐯", 500, 40, 140).Moves(515, 165, .3f, .3f),
                    Gate()),
                Playing("yawn", 570, -200, 190, 290,
                    Friend("mei", 570, Pose.Think, .6f).Feels(Feeling.Tired),
                    Friend("mei", 570, Pose.WakeUp, .6f).Does(Pose.Cheer, 1)),
                Playing("worm", 800, -265, 190, 180, Pic("worm in an apple", 800, -265, 190),
                    Pic("🪱", 800, -190, 150).Moves(800, -120, .1f, .4f).Wobbles(20, .6f),
                    Apple()),
                Playing("watch", 800, 130, 200, 210, Watch(),
                    Watch().Wobbles(16, .1f, .1f).Wobbles(16, .5f, .1f).Wobbles(16, .9f, .1f),
                    Pic("🔔", 680, 250, 110).Comes(.1f).Wobbles(20, .3f)),
            ],
            ("z, z … Is it a horse? No!", "zebra"),
            ("Tick, tock! It has a face, but no nose.", "watch"),
            ("w, w … He has big grey ears.", "wolf"),
            ("Aaah! I'm so tired!", "yawn"),
            ("Lions, tigers and elephants live here.", "zoo"),
            ("w, w … It's in the apple!", "worm"),
            ("Good morning, wolf! Where are you?", "wolf"),
            ("Black, white, black, white! Who is it?", "zebra"),
            ("Is it time to get up? Look at it!", "watch"),
            ("Let's say hello to all the animals!", "zoo")), Grows.Tree);
    }
}

/// <summary>Those who can't sleep: "mei yawns", "worm in an apple" and "worm in a bow".</summary>
static class Sleepless
{
    /// <summary>
    /// The runtime calls this before other code of the module runs, so the names are known before a
    /// scene asks for them. For that it has to stay static, without parameters or result, and at
    /// least internal.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("mei yawns", 512, canvas =>
        {
            // A square of 500 with corners of 250 is a circle around 256, 256. The clip has to
            // come before Clear, which then colours only the circle and leaves the corners as they
            // were.
            canvas.ClipRoundRect(new(new(6, 6, 506, 506), 250), antialias: true);
            canvas.Clear((Color)"#BFD2FF");
            Actor.Paint(canvas, new(256, -30, 256, 900), "mei", Pose.Think, feeling: Feeling.Tired);
        });
        Sprite.Paint("worm in an apple", 512, canvas =>
        {
            ((Sprite)"🍎").Paint(canvas, new(20, 60, 460, 500));
            // The dark hole goes on after the apple and before the worm. Two half arcs make an
            // oval around 358, 330, and the worm's line starts inside it at 356, 346.
            Drawn.Fill(canvas, "M 296 330 a 62 54 0 1 0 124 0 a 62 54 0 1 0 -124 0 Z", "#5E1220", "#8A2434");
            // The same line is drawn twice, 74 wide and dark, then 60 wide and light, which leaves
            // a rim of 7 on both sides. The other way round the rim would cover the body.
            Drawn.Line(canvas, "M 356 346 Q 350 250 400 190", "#D9607F", 74);
            Drawn.Line(canvas, "M 356 346 Q 350 250 400 190", "#F5A3B5", 60);
            Face(canvas, 404, 176);
        });
        Sprite.Paint("worm in a bow", 512, canvas =>
        {
            // Kept in one string so that rim and body follow exactly the same way. Its second part
            // ends at 372, 430, and the face is set right there.
            const string bow = "M 256 270 C 90 90 10 200 60 300 C 100 370 190 330 256 270 C 420 90 500 200 452 300 C 412 370 320 330 256 270 " +
                "C 220 340 200 390 150 450 M 256 270 C 290 340 320 380 372 430";
            Drawn.Line(canvas, bow, "#D9607F", 66);
            Drawn.Line(canvas, bow, "#F5A3B5", 50);
            Face(canvas, 376, 430);
        });
    }

    /// <summary>
    /// Both worms get their face here, after the body, so that it covers the end of the line. Here
    /// y grows downwards: the eyes start at y - 8 and the mouth at y + 16, sagging by 7 in its
    /// middle to make a smile.
    /// </summary>
    static void Face(SkiaSharp.SKCanvas canvas, float x, float y)
    {
        // A line only .1 long with a pen 92 wide leaves just a blob, which is the head.
        Drawn.Line(canvas, $"M {x} {y} h .1", "#FFB3C3", 92);
        foreach (var side in new[] { -18, 18 }) Drawn.Line(canvas, $"M {x + side} {y - 8} v 4", Color.Ink, 15);
        Drawn.Line(canvas, $"M {x - 14} {y + 16} q 14 14 28 0", "#7A1F35", 7);
    }
}
