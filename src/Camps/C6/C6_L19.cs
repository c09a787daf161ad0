/*
 * Holds a lesson about jobs: its lists of words, phrases, places and hosts, and the methods that
 * build its stories and games as trees of nodes. V1 and V2 are told page by page, V4 to V7 are
 * games, and the drawing helpers between them are shared. Sag and Feet tie the figures in V1 to
 * the bough that Tree draws. Job names are plain strings that must match exactly wherever a game
 * compares them, and many arrays are paired only by position. Paint registers two sprites before
 * the scenes ask for them by name.
 */
using static Kestova.Camps.Helpers;
using static Kestova.Camps.Houses;
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>A cat sits in a tree. Everybody wants to help, and in the end everybody else sits there.</summary>
public sealed partial class C6_L19 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Who can help?", "👷");

    /// <summary>
    /// Runs in step with Hosts, eight entries each: the second is the kitchen with grandma, which
    /// is where V2 plays. Insert or remove in both at once.
    /// </summary>
    public override Place[] Places => [Place.Park, Place.Kitchen, Place.Beach, Place.Street, Place.Laboratory, Place.Park, Place.Party, Place.Street];

    public override string[] Hosts => ["mei", "grandma", "mei", "owl", "robot", "pip", "fox", "mouse"];

    /// <summary>
    /// The first string is the key that the games use again, in doors, choices and cards. V7 asks
    /// PictureOf for these five by that key, but names the sprite itself for jobs that aren't
    /// listed here, such as "our vet".
    /// </summary>
    public override Word[] Words =>
    [
        new("lifeguard", "our lifeguard"),
        new("singer", "our singer"),
        new("scientist", "our scientist"),
        new("reporter", "our reporter"),
        new("gardener", "our gardener"),
    ];

    /// <summary>
    /// The picture is described in text, with slashes between who, pose and thing held. The pose is
    /// spelt like a member of Pose, so the compiler won't notice if that member is renamed.
    /// </summary>
    public override Phrase[] Phrases => [("Who can help my rabbit?", "doing/panda/Shrug"), ("The vet can help him.", "doing/👩🏻‍⚕️/Hold/🐇")];

    public override Phrase[] Tale => ["The cat sits in the tree and cries.", "The reporter asks questions, the singer sings, and then the builder brings a ladder."];

    /// <summary>
    /// Twin is the mechanic's own figure under a second name, so a change to Repairs changes both
    /// twins in V2. Odd and Sock are sprite names: Paint registers them and Pic looks them up, and
    /// the constants keep both sides spelt alike.
    /// </summary>
    const string Cat = "🐱", Twin = Repairs, Cousin = "👶🏻", Odd = "bike with square wheels", Sock = "striped red sock";

    /// <summary>
    /// The runtime calls this once, before other code of the module runs, so nobody needs to call
    /// it and both sprites are known in time. For that it must stay static, without parameters or
    /// result, and at least internal.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The spokes cross at (x, -150), the middle of the wheel. The hub comes last in the list
        // so that it covers the crossing.
        static Node Square(float x) => AsOne(Cord("#B9C3D6", 8, new(x - 70, -220), new(x + 70, -80)), Cord("#B9C3D6", 8, new(x - 70, -80), new(x + 70, -220)), Box(x, -150, 210, 210, 34, Color.Clear).Edged(34, "#3A4160"), Oval(x, -150, 44, 44, "#E8EEF7", "#8E9AAF"));
        // Mind the two directions of y: in the path it grows downwards, in Box and Oval upwards.
        // So the leg begins at -270 in the path, and the cuff that covers this edge lies at 250.
        // The leg is 200 wide around x 60, and the stripes are 206, which lets them reach 3 over
        // each side.
        Sprite.Paint(Sock, () =>
        [
            Cut("M -40 -270 H 160 V 40 Q 160 110 100 160 L -20 250 Q -130 310 -200 236 Q -250 160 -170 100 L -76 30 Q -40 0 -40 -60 Z", 20, "#F2545E", "#D03A4C"),
            .. new[] { 190, 90, -10 }.Select(y => Box(60, y, 206, 46, 10, "#FFF6E0", "#F2E2C0")),
            Oval(-140, -190, 150, 130, "#FFF6E0", "#F2E2C0"), Box(60, 250, 230, 56, 24, "#FFF6E0", "#F2E2C0"),
        ]);
        // The frame starts and ends at the wheels' middles, (-185, -150) and (185, -150). These
        // numbers are written out again in the cords, so a wheel that is moved leaves its frame
        // behind.
        Sprite.Paint(Odd, () =>
        [
            Square(-185), Square(185),
            Cord("#F2545E", 26, new(-185, -150), new(-95, 60), new(105, 60), new(-15, -150), new(-185, -150)), Cord("#F2545E", 26, new(-95, 60), new(-15, -150)),
            Cord("#F2545E", 26, new(185, -150), new(110, 60), new(90, 150)), Cord("#3A4160", 24, new(90, 150), new(160, 175)), Cord("#3A4160", 22, new(-95, 60), new(-110, 110)), Box(-115, 125, 130, 40, 20, "#3A4160"),
            // And a small round one for balance.
            Oval(0, -225, 90, 90, "#3A4160", "#2B2F45"), Oval(0, -225, 46, 46, "#E8EEF7", "#C9D3E6"),
        ]);
    }

    /// <summary>A thick bough comes from the trunk at the right. Each who sits on it bends it a little more.</summary>
    static Node Tree(Backdrop at, float tip, int sitting, params IEnumerable<IPiece?> with) => View(at, 1.25f, 0, tip > -900 ? 35 : -135, AsOne(
    [
        .. new[] { (-80, 500, 760), (420, 440, 900), (900, 380, 900) }.Where(c => c.Item1 > tip - 200).Select(c => Near("crown", c.Item1, c.Item2, c.Item3)),
        tip > -900 ? null : Near("crown", -700, 520, 900),
        Cut(FormattableString.Invariant($"M 900 -14 Q {(900 + tip) / 2} -10 {tip} {Sag(tip, sitting)} Q {tip - 30} {Sag(tip, sitting) + 26} {tip} {Sag(tip, sitting) + 46} Q {(900 + tip) / 2} 76 900 130 Z"), 18, "#B57C58", "#7A4E33").At(0, High),
        Cut("M 800 -800 Q 830 0 740 800 L 1100 800 L 1100 -800 Z", 24, "#A9714F", "#7A4E33"),
        Near("bough", tip + 60, High - Sag(tip, sitting) - 10, 360),
        .. with,
    ])
    // Where several sit one looks from higher up.
    .At(0, sitting == 1 && tip > -900 ? 0 : -130));

    // It reaches up to the top.
    static Node Tape(float x) => AsOne([Box(x, 70, 44, 800, 6, "#FFDE5C", "#F2B92E"), .. Enumerable.Range(0, 9).Select(i => AsOne(Box(x - 8, -300 + i * 86, 26, 6, 0, "#7A4E1E"), Text($"{i + 1}", 34, x, -262 + i * 86, 60, weight: 800)))]);

    /// <summary>
    /// Where the upper side of the bough lies without any load, with y growing upwards. Tree shifts
    /// its path up by this much, and Feet counts down from it.
    /// </summary>
    const float High = 170;

    /// <summary>
    /// How far the bough hangs down at x. It is nothing at the trunk, x 900, and grows with the
    /// square of the distance, up to 26 for each sitter at x -900. At x 0 it is a quarter of that:
    /// 6.5 for one, 45.5 for seven. Tree draws the tip with it and Feet seats people by it, so both
    /// must get the same count. Tree writes the number into its path in the invariant culture, as a
    /// decimal comma would spoil the path.
    /// </summary>
    static float Sag(float x, int sitting) => sitting * 26 * MathF.Pow((900 - x) / 1800, 2);

    /// <summary>Where somebody of this size has the feet who sits on the bough.</summary>
    static float Feet(float x, float size, int sitting) => High - Sag(x, sitting) - 135 * size;

    /// <summary>
    /// Seated for a load of 1, so she fits only a tree drawn with 1, as Below does. Her feet come
    /// to 170 - 2.9 - 91.8, about 75: the bough at x 300, less the length of her hanging legs.
    /// </summary>
    static Node Kitty(Pose pose = Pose.Sit, Feeling feels = Feeling.Scared) => Friend(Cat, 300, pose, .68f, Feet(300, .68f, 1)).Feels(feels);

    /// <summary>
    /// Size and x go to the figure and to Feet alike, or it would float above the bough or sink
    /// into it. For x 420 and a load of 7 the feet are at 170 - 12.9 - 97.2, about 60. The load
    /// must be the one given to the tree.
    /// </summary>
    static Node Sits(string who, float x, int sitting) => Helper(who, x, Pose.Sit, .72f, Feet(x, .72f, sitting));

    // All who wanted to help her.
    static Node Five() => AsOne(new[] { Knows, Writes, Sings, Plants, Swims }.Select((who, i) => Helper(who, -190 + i * 185, Pose.Sit, .58f, Feet(-190 + i * 185, .58f, 7))));

    /// <summary>
    /// A tip of -1000 lies beyond the -900 at which Tree changes its view: it looks from elsewhere,
    /// adds a crown at the left, and lowers the whole tree by 130 even for one sitter. The bough
    /// then crosses the picture and has room for all.
    /// </summary>
    static Node Crowd(Mood hour, int sitting, params IEnumerable<IPiece?> with) => Tree(new(Place.Hills, hour), -1000, sitting, with);

    /// <summary>
    /// The bough ends at x -20, so the left half stays free for somebody on the ground. With a load
    /// of 1 and this tip Tree doesn't lower its contents, and helpers can stand at their usual
    /// height.
    /// </summary>
    static Node Below(Mood hour, params IEnumerable<IPiece?> with) => Tree(new(Place.Park, hour), -20, 1, with);

    /// <summary>
    /// Each page gives the speaker, the line and the picture. The load is a weight rather than a
    /// head count: on the stage page six figures bend the bough by 7. What matters is that the tree
    /// and all on it use one number. Who sits passes his size to Feet, so that the legs hang down;
    /// who stands passes 0 and gets the bough itself. The trees with tip -230 are lowered by 130,
    /// hence Ground + 130 for those below. The cat's second jump starts at .6, when the first, .2 +
    /// .4, is over.
    /// </summary>
    public Node V1() => new C6_L19_V1().Tells(
        (Cat, "Meow! Who can help me?", Crowd(Mood.Day, 1, Friend(Cat, 120, Pose.Sit, .82f, Feet(120, .82f, 1)).Feels(Feeling.Scared), Pic("🐦", -480, 250, 260).Moves(-330, 330, .2f, 2))),
        (Writes, "Good evening! How do you feel up there?", Below(Mood.Evening, Kitty(), Helper(Writes, -380, Pose.Hold, .95f).Looks(6, -8))),
        (Sings, "Come down, my little kitty!",
            Below(Mood.Evening,
            [
                Kitty(Pose.Ears), Helper(Sings, -380, Pose.Sing, .95f),
                .. SideBySide(5, 190).Select((x, i) => Pic("🍃", 200 + x, 180, 110).Moves(160 + x * 1.3f, -300, .4f + i * .2f, 1.6f).Turns(200, .4f, 2)),
            ])),
        (Knows, "This tree is nine metres tall, and the cat is worried.",
            Below(Mood.Evening, Kitty(feels: Feeling.Worried), Tape(640), Helper(Knows, -420, Pose.Write, .95f))),
        (Swims, "Don't worry! Catch!",
            Below(Mood.Evening,
                Kitty(),
                Pic("🛟", -400, -20, 260).Moves(-40, 210, .4f, .9f).Turns(-360, .4f, .9f),
                Helper(Swims, -460, Pose.PointUp, .95f))),
        (Plants, "Careful! Those are my apples!",
            Crowd(Mood.Evening, 2,
                Friend(Cat, 420, Pose.Sit, .8f, Feet(420, .8f, 2)).Feels(Feeling.Scared),
                Sits(Swims, 80, 2),
                AsOne(new[] { (-440, 250), (250, 330), (660, 270) }.Select(at => AsOne(Pic("🍎", at.Item1, at.Item2, 170), Near("bough", at.Item1, at.Item2 + 90, 240)))),
                Helper(Plants, -440, Pose.Jump, .9f, -360).Moves(-440, -200, .3f, 1.5f).Feels(Feeling.Angry))),
        (Writes, "I must see this!",
            Crowd(Mood.Evening, 4,
                Friend(Cat, 560, Pose.Sit, .8f, Feet(560, .8f, 4)).Feels(Feeling.Surprised),
                Sits(Swims, 260, 4),
                Sits(Plants, -60, 4),
                Helper(Writes, -520, Pose.Jump, .9f, -380).Moves(-520, -220, .2f, 1.5f))),
        (Sings, "What a lovely stage!",
            Crowd(Mood.Evening, 7,
                Friend(Cat, 700, Pose.Ears, .7f, Feet(700, 0, 7)),
                Sits(Swims, 420, 7),
                Sits(Plants, 120, 7),
                Helper(Sings, -200, Pose.Sing, .7f, Feet(-200, 0, 7)),
                Sits(Writes, -500, 7),
                Sits(Knows, -790, 7))),
        (Builds, "Here is my ladder. Who needs it?",
            Tree(new(Place.Park, Mood.Night), -230, 7,
                Pic("🪜", -340, 40, 620).Turns(80, 1.6f, .7f).Moves(-250, -170, 1.6f, .7f),
                Helper(Builds, -700, Pose.Point, 1.05f, Ground + 130).Feels(Feeling.Surprised, 2),
                Five(), Friend(Cat, 740, Pose.Sit, .58f, Feet(740, .58f, 7)).Feels(Feeling.Worried))),
        ("mei", "Dinner!",
            Tree(new(Place.Park, Mood.Night), -230, 7,
                Five(), Friend(Cat, 740, Pose.Sit, .58f, Feet(740, .58f, 7)).Feels(Feeling.Surprised), Friend("mei", -620, Pose.Hold, 1.15f, Ground + 130, "🐟"))),
        // She jumps over all their heads.
        (Cat, "That's easy!",
            Tree(new(Place.Park, Mood.Night), -230, 7,
                Five(), Friend("mei", -700, Pose.Hold, 1.15f, Ground + 130, "🐟"),
                Friend(Cat, 740, Pose.Jump, .75f, Feet(740, 0, 7)).Feels(Feeling.Happy).Moves(250, 400, .2f, .4f).Moves(-300, Ground + 130, .6f, .6f))),
        (Sings, "Meow! Who can help us?",
            Tree(new(Place.Park, Mood.Night), -230, 8,
                Friend(Cat, -620, Pose.Eat, 1.2f, Ground + 130, "🐟").Feels(Feeling.Yummy),
                AsOne(new[] { Knows, Writes, Sings, Plants, Swims, Builds }.Select((who, i) => Helper(who, -190 + i * 190, i == 2 ? Pose.Shout : Pose.Sit, .58f, Feet(-190 + i * 190, i == 2 ? 0 : .58f, 8))))))).Speaks(Cat, with: "mouse");

    /// <summary>Waves roll through the kitchen, and what stood there floats along.</summary>
    static Node Flood(float high) => AsOne(
        AsOne(new (Sprite Thing, float X, float Size)[] { ("🪑", -820, 330), ("🥕", -590, 150), ("🍎", 850, 170) }
            .Select((t, i) => Pic(t.Thing, t.X, high - 500, t.Size).Turned(i * 9 - 22).Bobs(0, 36, .2f + i * .3f, .6f).Bobs(0, 36, 1.6f + i * .3f, .6f))),
        Flat("waves", 0, -540 + high / 2, 2000, high, "#5DB9F5"));

    // Two who look the same, and turn the same screw.
    static Node[] Twins(float x, Pose pose, float apart = 300, float y = Ground) =>
        [Helper(Twin, x - apart / 2, pose, .95f, y).FacingRight(), Helper(Twin, x + apart / 2, pose, .95f, y)];

    /// <summary>
    /// Flood keeps its lower edge at -540 and puts the surface at -540 + high: 250 gives -290, and
    /// 380, the lake, gives -160. It stands last on most pages so that the water covers legs and
    /// floor. When the sock is out, the flood of 300 moves down by 700, and its surface goes from
    /// -240 to -940, below the picture. The last page has no flood at all.
    /// </summary>
    public Node V2() => new C6_L19_V2().Tells(
        ("grandma", "There's a river in my kitchen! Who can help me?",
            Page(Place.Kitchen,
                Friend("grandma", -200, Pose.Shoulders, 1.1f).Dressed(shoes: "#FFD24A").Feels(Feeling.Worried),
                Pic("🫖", 360, -130, 330),
                Pic("🐟", 430, 70, 170).Moves(470, 150, .5f, .6f),
                Flood(250))),
        (Twin, "We can help you! One, two, three!", Page(Place.Kitchen, [.. Twins(-160, Pose.Bow, 660), Friend("grandma", 650, Pose.Clap), Flood(250)])),
        (Twin, "Left! No, right!",
            Page(Place.Kitchen,
            [
                AsOne(Box(0, 0, 460, 74, 20, "#C9D3E6", "#8E9AAF"), Box(-190, 0, 50, 112, 12, "#E5A24B", "#B9742A"), Box(190, 0, 50, 112, 12, "#E5A24B", "#B9742A"), Pic("💦", 20, 110, 200)).At(0, -40).Turns(12, .3f, .4f).Turns(-12, .9f, .4f).Turns(12, 1.5f, .4f),
                Helper(Twin, -300, Pose.Pull).AtIt().FacingRight(),
                Helper(Twin, 300, Pose.Pull).AtIt(),
                Flood(300),
            ])),
        ("grandma", "Hmm. It's a lake now.",
            Page(Place.Kitchen,
            [
                .. Twins(560, Pose.Shoulders, 300, -480),
                Friend("grandma", -260, Pose.Row, 1, -190).Moves(-60, -170, .4f, 2.5f),
                Pic("🦆", 240, -90, 170),
                Flood(380),
            ])),
        (Swims, "I'm coming! Sit on my back, Grandma!",
            Page(Place.Kitchen, Friend("grandma", -800, Pose.Sit, .85f, -70).Feels(Feeling.Happy).Moves(-100, -70, .3f, 2.4f), Helper(Swims, -640, Pose.Swim, 1.1f, -300).Moves(60, -300, .3f, 2.4f), Flood(330))),
        ("pip", "I can see a sock in the hole!",
            // Down on the kitchen floor.
            View(Place.UnderSea, 1, 0, 0, Landscape(Place.Kitchen, 1.6f, 0, 170),
                Oval(270, -300, 520, 150, "#7E8CA8", "#4A566E"), Oval(270, -296, 420, 110, "#2E2A38", "#15131C"),
                Box(0, 0, 2000, 1100, 0, "#4FB9F070", "#1F78D080"), Pic(Sock, 270, -150, 400),
                Pic("🍎", 640, 160, 170).Bobs(0, 40, .3f), Pic("🥕", -760, 230, 190).Turned(30).Bobs(0, 40, .5f), Pic("🐟", 700, -110, 190).Moves(480, 30, .4f, 2),
                Friend("pip", -190, Pose.Dive, 1.3f, -290), Pic("🫧", -420, 60, 230).Moves(-420, 420, .5f, 3))),
        ("pip", "Plop!",
            Page(Place.Kitchen,
                Friend("pip", -260, Pose.Pull, 1.3f).AtIt().FacingRight(),
                Pic(Sock, 100, -150, 400).Moves(80, 60, .4f, .5f),
                Flood(300).Moves(0, -700, 1.4f, 2.2f),
                Pic("🌀", 280, -390, 330).Turns(-720, .3f, 3).Grows(.2f, .3f, 3))),
        (Twin, "See? We can fix everything!",
            Page(Place.Kitchen,
            [
                .. Twins(0, Pose.Cheer, 320),
                Friend("pip", -740, Pose.Point),
                Friend("grandma", 760, Pose.Point),
                // Only the cap …
                Pic(Sock, -620, 330, 240).Moves(-150, 365, 1, .6f).Turns(-360, 1, .6f),
            ])));

    // Eight front doors. They open while their people are told, and close again for who can read.
    public Node V4()
    {
        (string Name, string Told, string Asked, string Read)[] doors =
        [
            ("lifeguard", "Number one! The lifeguard is in the bath.", "Help! The waves have my hat!", "He can read underwater."),
            ("singer", "Number two! The singer is singing with her cat.", "A song, please!", "She opens her mouth, and the glasses break."),
            ("scientist", "Number three! The scientist goes boom!", "Is this stone from the moon?", "Her coat is white, with purple spots."),
            ("reporter", "Number four! The reporter asks, \"Who? Why?\"", "There's a cow on the bus! Write about it!", "She has a pencil behind her ear."),
            ("gardener", "Number five! The gardener has too many flowers.", "Plant a tree for the baby, please!", "He smells of roses."),
            ("vet", "Number six! The vet lives with a cow.", "The parrot has a cold.", "His patients have tails."),
            ("builder", "Number seven! The builder has no roof yet.", "Fox can see the hen! Build a wall!", "He has lunch on a roof."),
            ("mechanic", "Number eight! The mechanic has a car in his room.", "My bike has three wheels, and two are square!", "His hands are black from the cars."),
        ];
        // Door numbers in the order in which they are asked, one list for each round. Each holds 0
        // to 7 once, so each door is the answer once in a round: the first call is for door 5, the
        // vet, "The parrot has a cold."
        int[] first = [5, 7, 2, 6, 4, 0, 1, 3], second = [3, 4, 5, 0, 1, 2, 7, 6];
        // By door, like the colours and the rooms: entry 3 hangs on the reporter's door. A new
        // door needs an entry in each of these arrays, or the index runs out.
        Sprite[] hints = ["towel", "🎶", "💥", "❓", "🌷", "🐾", "🧱", "⚙️"];
        // Used twice for a house, for the door with the hint and for the later one with the name,
        // so that both look like the same door.
        Color[] colours = ["#58A6FF", "#FF7FA8", "#57C568", "#FFB02E", "#9CD36A", "#B58CF5", "#F2826F", "#7C8CA8"];
        // Sixteen problems, the eight calls first and then the eight sentences to read. The answer
        // is the door's name, and the house's Group bears the same name.
        var part = new C6_L19_V4
        {
            contentOrder = [.. Enumerable.Range(0, 8)],
            problems = [.. first.Select(i => Ask(doors[i].Asked, doors[i].Name)), .. second.Select(i => Ask(doors[i].Read, doors[i].Name))],
        };
        // Ten lines: the eight introductions in door order, which contentOrder follows, and then
        // one line to lead into each round. A new introduction belongs before these two.
        Tell(part, [.. doors.Select(d => d.Told), "All the doors are open now. Who can help?", "Oh, now there are only names on the doors! Read them."]);
        // Behind each door is a room in which something is always going on.
        Node[] rooms =
        [
            Page(Place.Bathroom, Pic("🛁", 0, -210, 660), Helper(Swims, 0, Pose.Hold, 1.1f, -200).InAHole(), Pic("🦆", 250, 60, 170)),
            Page(Place.LivingRoom, Helper(Sings, -60, Pose.Sing, 1.1f), Friend("🐈", 250, Pose.Sing, .7f)),
            Page(Place.Laboratory, Helper(Knows, -60, Pose.Head, 1.1f).Feels(Feeling.Surprised), Pic("🧪", 240, -220, 300), Pic("💥", 230, 60, 300)),
            Page(Place.Room, Helper(Writes, -70, Pose.Phone, 1.1f), Pic("❓", 250, 260, 230), AsOne(Enumerable.Range(0, 7).Select(i => Pic("📰", 240 + i % 2 * 20, -300 + i * 40, 230)))),
            Page(Place.LivingRoom, [.. SideBySide(4, 200).Select((x, i) => Pic("🌷", x, 10 - i % 2 * 60, 420)), Helper(Plants, 0, size: .95f), .. SideBySide(4, 200).Select(x => Pic("🌻", x, -330, 330))]),
            Page(Place.Room, Friend("🐄", 170, Pose.Cheer, 1.05f), Helper(Heals, -110, Pose.Hold, 1.05f), Friend("🐈", 250, Pose.Sit, .6f, -400)),
            Page(Place.Hills, Mood.Rain, Scenic.Box(0, -200, 1200, 420, 0, "#E9957F", "#C96F58"), Helper(Builds, 0, Pose.Shelter, .9f)),
            Page(Place.LivingRoom, Pic("🚗", 60, -130, 700), Helper(Repairs, -110, size: 1)),
        ];
        // Constants rather than variables, because the static local function Shut uses them too,
        // and a static one can't capture a variable.
        const float width = 430, height = 660;
        // The spacing is zero here because FourDoors has it: from -702 in steps of 468 come -702,
        // -234, 234 and 702, which leaves 8 between houses 460 wide. Each room is scaled until its
        // height fills the doorway, and the mask cuts off the sides, so people in the rooms must
        // stay near x 0.
        var houses = InRows(8, 8, 0, 0, 0, 0).Select((at, i) =>
        {
            // What hangs on a door tells who lives there.
            var shut = Shut(colours[i],
                Pic(hints[i], 0, -60, 320), Pill("number", 0, 200, 130, 130, Color.White, Text($"{i + 1}", 84, 0, 0, 110, 110, weight: 800)));
            // The mark is tied to this very door through Follows, so the node in `shut` must be
            // the one that goes into the Group below. A second call of Shut would give another
            // door.
            var open = RightMark(width + 30, height + 20);
            open.Add(new Follows { before = shut });
            return Group(doors[i].Name, at.X, at.Y, width + 30, height + 20,
                new Shape { Color = Color.White, Radius = 30 },
                open, Group("img", 0, 0, width, height, new Mask { Radius = 26 }, Photo(rooms[i], 0, 0, height / World.Height * World.Width)), shut,
                Later("txt", Shut(colours[i], Panel("name", 0, 150, 390, 130, Color.White, Text(doors[i].Name, 76, 0, 0, 376, weight: 800)))),
                WrongSign(180));
        }).ToArray();
        // Both ComesOut get the same houses, one for each round. Their pages stand in door order
        // and not in the order of the questions, so `first` and `second` may be shuffled without
        // touching them. A page at the wrong place would show the wrong person.
        return On(Place.Street, Scene(part,
            Flat("house", 0, 10, 1960, 800, "#F5C9A0", 20),
            Flat("roof", 0, 425, 1980, 90, "#D9694F", 30),
            Pic("🪴", -440, 500, 110), Pic("🐈", 860, 500, 110),
            Group("Cells", 0, 0, 0, 0, [new FourDoors { First = -702, Step = 468 }, .. houses]),
            // Whoever is called comes at once.
            AsOne([new ComesOut { doors = houses, round = 0 }, .. new[]
            {
                View(Place.Sea, 1.5f, 0, 40, Helper(Swims, -100, Pose.Swim, 1.5f, -330), Pic("👒", 560, 60, 460).Moves(420, -60, .2f, 1)),
                View(Place.Theatre, 1.5f, 200, 40, Helper(Sings, -400, Pose.Sing, 1.2f), Pic("🥛", 380, -160, 560).Trembles(.2f), Pic("💥", 380, 130, 460).Comes(1)),
                View(Place.Laboratory, 1.5f, -200, 40, Helper(Knows, -480, Pose.Laugh, 1.2f, -430), Pic("🧀", 260, -130, 760), Friend("mouse", 680, Pose.Cheer, 1, -430)),
                View(Place.Street, 1.5f, 0, 40, Newspaper("MOO!", "🐄", 330, 0, 760), Helper(Writes, -500, Pose.Write, 1.15f)),
                View(Place.Garden, 1.5f, 200, 40, Pic("🌳", 260, 20, 900).Comes(.2f), Helper(Plants, -560, Pose.Water, 1.1f, -430), Friend(Cousin, 700, Pose.Cheer, 1.1f, -430)),
                View(Place.Hospital, 1.5f, -200, 40, Pic("🦜", 330, -20, 800), Pic("🧣", 300, -60, 360), Helper(Heals, -460, Pose.Sneeze, 1.25f)),
                View(Place.Farm, 1.4f, 0, 40, [Friend("fox", -600, Pose.Shrug, 1.1f, -430).Feels(Feeling.Sad), Friend("🐔", 680, Pose.Dance, 1.1f, -430), .. InRows(8, 4, 150, 110, 60, -300).Select(at => Pic("🧱", at.X, at.Y, 190)), Helper(Builds, 60, Pose.Cheer, .85f, -180).Meant()]),
                View(Place.Street, 1.5f, 200, 40, Pic(Odd, 260, -60, 860).Moves(360, -60, .2f, 1.2f), Helper(Repairs, -540, Pose.Cheer, 1.2f, -430)),
            }.Select(page => Later(AsOne(Photo(page, 0, 0, World.Width))))]),
            // And whoever is read about comes out, and shows that it's true.
            AsOne(
            [
                new ComesOut { doors = houses, round = 1 },
                .. Seen().Select(page => Later(Group("out", 0, 0, World.Width, World.Height, page, Group("stars", 0, 100, 500, 500, new Sparkling())))),
            ])));

        // One page for each door, in door order, and each shows what the door's Read sentence
        // claims: the lifeguard reads under the sea, and the scientist has purple spots. Change
        // sentence and page together.
        static Node[] Seen() =>
        [
            View(Place.UnderSea, 1.3f, 0, 40, Helper(Swims, -100, Pose.Read, 1.05f, -400).Feels(Feeling.Content), Friend("🐠", 520, Pose.Stand, 1.1f, -150).Feels(Feeling.Surprised), Pic("🫧", -520, 160, 260).Bobs(0, 70, .2f)),
            View(Place.Restaurant, Mood.Evening, 1.4f, 0, 60, [Helper(Sings, -480, Pose.Shout, 1.15f), .. SideBySide(3, 300).Select((x, i) => AsOne(Pic("🥛", 360 + x, -220, 330).Trembles(.1f), Pic("💥", 360 + x, -60, 300).Comes(.5f + i * .4f)))]),
            View(Place.Laboratory, 1.5f, 0, 60, AsOne([Helper(Knows, -300, Pose.Stand, 1.25f), .. new[] { (-345, -20), (-215, 10), (-225, -90), (-335, -110) }.Select(at => Oval(at.Item1, at.Item2, 46, 46, "#B06CF0", "#8238C8"))]), Friend("🐈", 380, Pose.Laugh, 1.2f), AsOne(new[] { (330, -190), (430, -230), (390, -130) }.Select(at => Oval(at.Item1, at.Item2, 56, 56, "#B06CF0", "#8238C8")))),
            View(Place.Street, Mood.Evening, 1.7f, 0, 80, Helper(Writes, 0, Pose.Listen, 1.9f, -960), Pic("✏️", 235, 90, 330).Comes(.2f)),
            View(Place.Garden, 1.4f, 0, 60, [Helper(Plants, 200, Pose.Run, 1.1f).Moves(-330, Ground, .1f, 1.6f), .. new[] { (620, 60), (430, 220), (760, 260) }.Select((at, i) => Pic("🐝", at.Item1, at.Item2, 260).Moves(at.Item1 - 430, at.Item2, .2f, 1.6f))]),
            View(Place.Hospital, 1.4f, 0, 60, Helper(Heals, -560, Pose.Wave, 1.15f), Friend("🐕", -130, Pose.Sit, 1.1f), Friend("🐒", 270, Pose.Wave, 1.1f), Friend("🐊", 690, Pose.Laugh, 1.1f)),
            View(Place.Street, 1.5f, 0, 40, House("🏠", 100, 1150, -970), Helper(Builds, 100, Pose.Sit, .85f, -200, "🥪").Meant(), Pic("🐦", 560, 130, 230)),
            View(Place.Street, Mood.Evening, 1.5f, -200, 40, Helper(Repairs, -540, Pose.Cheer, 1.15f, -430).Dressed(hands: "#2B2F3A"), AsOne([Pic("🚗", 300, -80, 860).Floating(), Pic("🖐🏿", 330, -200, 120).Turned(-12), Pic("🖐🏿", 470, -190, 120).Turned(14)]).Bobs(0, 60, .1f).Bobs(0, 60, .9f), Pic("❤️", 330, 330, 190).Comes(.4f)),
        ];

        // Makes a new door at each call, since the hint door and the name door of a house are
        // separate nodes. The signs are added last and so lie on the colour and the knob.
        static Node Shut(Color colour, params IReadOnlyList<Node> signs) => Group("door", 0, 0, width, height,
        [
            new Shape { Color = colour, Bottom = colour.Darker(.12f), Radius = 26, Touchable = false },
            Pill("knob", 170, -60, 44, 44, "#FFE07A"),
            .. signs,
        ]);
    }

    /// <summary>
    /// Robot tries six jobs after an opening that asks nothing. For each job the player picks the
    /// tool, and then a page shows how the work goes.
    /// </summary>
    public Node V5()
    {
        // What each job needs lies wherever he wants to work.
        const float size = 380;
        // The picture comes from Needs, while the choice is known by the job's name. So the answer
        // for the vet is "vet", not the thing that is drawn.
        static Node Tool(string job) => Pic(Needs(job), 0, 0, size);
        // Puts three tools 400 apart, shifted by 290 to one side: side 1 gives -110, 290 and 690.
        // Zip stops at the shorter list, so a fourth job would vanish without an error.
        static (string, float, float, Node)[] Lie(int side, params string[] jobs) => [.. jobs.Zip(SideBySide(3, 400)).Select(t => (t.First, side * 290 + t.Second, Ground - 20, Tool(t.First)))];
        // The middle of the stage is at 730 here, so side -1 puts him at 90 and side 1 at 1370. It
        // must be the opposite of the side given to Lie for the same question, or he stands among
        // the tools.
        static Node Robot(Pose pose, int side = -1) => Friend("robot", 730 + side * 640, pose, 1.35f).Feels(Feeling.Happy);
        // The page fills the whole width around the same 730, but what is put into it counts from
        // the page's own middle, so there a robot at 0 stands in the centre.
        static Node Works(Backdrop place, params IEnumerable<IPiece?> with) => Photo(View(place, 1.3f, 0, 60, with), 730, 0, World.Width);

        // Where one works is seen only then.
        Backdrop[] places = [new(Place.Street), new(Place.Park), new(Place.Playground), new(Place.LivingRoom), new(Place.Hills, Mood.Evening), new(Place.Meadow), new(Place.Street, Mood.Night)];
        // Kept in a variable because its problems are lengthened at the end. That has to wait
        // until Of has run, as the new list copies the one that is there by then.
        var part = new C6_L19_V5();
        // Seven steps, the opening and six jobs, and each list must keep to them: seven places,
        // and an empty set of choices followed by six. The sets are in the order of the jobs
        // below, and each contains the job that is asked: the first has "lifeguard" in the middle.
        var scene = part.Of(Place.Street,
            [
                WithEachQuestion(places.Select(place => Landscape(place, 1.1f, 0, 20))),
                Choices(size, size, [], Lie(1, "singer", "lifeguard", "reporter"), Lie(-1, "gardener", "scientist", "singer"), Lie(1, "vet", "gardener", "singer"), Lie(-1, "reporter", "lifeguard", "scientist"), Lie(1, "gardener", "reporter", "vet"), Lie(-1, "lifeguard", "scientist", "gardener")),
            ],
            ("robot", "Beep! I want a job. But which one?",
                AsOne([Friend("robot", 730, Pose.Think, 1.5f), .. new[] { "lifeguard", "gardener", "vet", "singer", "scientist", "reporter" }.Select((job, i) => AsOne(Oval(0, 0, 440, 440, "#FFFFFFB0"), Tool(job)).Sized(.75f).At(730 + (i < 3 ? -1 : 1) * (i % 3 == 1 ? 720 : 430), 300 - i % 3 * 250).Bobs(0, 30, i * .2f, .5f))])),
            ("robot", "Today I'm a lifeguard! What do I need?", "lifeguard", "Splash! Oh, sorry, fish!", "No! A lifeguard doesn't need that.",
                Robot(Pose.Stand),
                Works(new(Place.Sea),
                    Pic("splash", 0, 60, 1150), Friend("robot", 0, Pose.Cheer, 1.2f, -250).InAHole(), Pic("🛟", 0, -150, 420), Near("swell", 0, -320, 1300),
                    Pic("🐟", -300, -200, 240).Moves(-640, 230, .1f, .7f).Turns(200, .1f), Pic("🐙", 300, -200, 240).Moves(660, 200, .1f, .7f).Turns(-40, .1f), Pic("🦀", 0, 0, 200).Moves(-720, -120, .1f, .7f))),
            ("robot", "Today I'm a gardener! What do I need?", "gardener", "Oh! I'm higher than the house!", "No! A gardener doesn't need that.",
                Robot(Pose.Clap, 1),
                Works(new(Place.Hills),
                    Pic("🏠", -640, -330, 300), Pic("🌻", 100, -220, 1000), Pic("🌻", 700, -260, 620), Friend("robot", 100, Pose.Sit, .8f, -40).Feels(Feeling.Surprised), Pic("🐦", -420, 250, 200))),
            ("robot", "Today I'm a singer! What do I need?", "singer", "BEEEP! Do you like my song?", "No! A singer doesn't need that.",
                Robot(Pose.Promise),
                Works(new(Place.Theatre),
                    Friend("robot", -560, Pose.Sing, 1.3f), Friend("fox", 20, Pose.Ears, 1).Feels(Feeling.Scared), Friend("grandma", 370, Pose.Ears, 1).Feels(Feeling.Worried), Friend("mouse", 720, Pose.Ears, 1).Feels(Feeling.Sad))),
            ("robot", "Today I'm a reporter! What do I need?", "reporter", "Oh! That's a photo of my foot.", "No! A reporter doesn't need that.",
                Robot(Pose.Point, 1),
                Works(new(Place.Street, Mood.Evening), Newspaper("NEWS!", Dyed("👟", "#F2545E"), 300, 0, 760), Friend("robot", -500, Pose.Shrug, 1.3f).Feels(Feeling.Shy))),
            ("robot", "Today I'm a vet! What do I need?", "vet", "There! Now you can't bite me.", "No! A vet doesn't need that.",
                Robot(Pose.Wave),
                Works(new(Place.Hospital), Friend("robot", -560, Pose.Clap, 1.25f), Friend("🐊", 300, Pose.Sit, 1.8f).Feels(Feeling.Surprised), Pic("🩹", 230, 130, 330).Comes(.2f))),
            ("robot", "Today I'm a scientist! What do I need?", "scientist", "Boom! Hello! I'm Robot, too.", "No! A scientist doesn't need that.",
                Robot(Pose.Explain, 1),
                Works(new(Place.Laboratory, Mood.Night),
                    Pic("smoke", 0, 220, 900), Friend("robot", -620, Pose.Cheer, 1.2f).Feels(Feeling.Surprised), Friend("robot", -160, Pose.Dance, .8f), Friend("robot", 220, Pose.Wave, .95f), Friend("robot", 640, Pose.Dance, 1.15f))));
        // The last one is never asked.
        part.problems = [.. part.problems, new()];
        return scene;
    }

    // Whoever is told does something for two seconds that nobody expects.
    public Node V6()
    {
        // Each person has a name, a page for the surprise, a sentence and a page for the sentence.
        // The word in brackets is the same as the name at the front, and should be changed with
        // it.
        var scene = new C6_L19_V6().Of(
            ("Listen to the people of our town!", Page(Place.Park, Friend("pip", 0, Pose.Listen, 1.6f))),
            "Who is it? Finish the sentences!",
            ("lifeguard",
                View(Place.Sea, 1.3f, 0, 40, AsOne(Friend("🦈", -130, Pose.Cheer, 1.3f, -330), Pic("🛟", -130, -130, 420)).At(0, -300).Moves(0, 0, .4f, .6f), Near("swell", -130, -330, 900), Helper(Swims, -640, Pose.Cheer, 1.1f)),
                "The [lifeguard] is looking at the sea.",
                Page(Place.Beach, Box(-60, 200, 360, 460, 40, "#FFFFFF", "#DCE3F0"), Flat("leg", -220, -210, 46, 460, "#E3E9F1", 14), Flat("leg", 100, -210, 46, 460, "#E3E9F1", 14), Box(-60, 10, 440, 60, 24, "#F2647A", "#D4485E"),
                    Helper(Swims, -60, Pose.Sit, 1, -290).Looks(-14, -6), Then(Friend("🦈", -600, Pose.Cheer, 1, -260)), Near("swell", -600, -280, 700), Pic("🏖️", 400, -200, 420))),
            ("singer",
                View(Place.Theatre, 1.3f, 0, 60, Helper(Sings, -560, Pose.Sing, 1.25f), Friend("mouse", -60, Pose.Fly, .9f).Feels(Feeling.Surprised).Moves(180, 60, .3f, 1).Turns(-25, .3f), Pic("🎩", -60, 200, 200).Moves(330, 420, .3f, 1).Turns(-160, .3f)),
                "The [singer] is drinking tea with honey.",
                Page(Place.Theatre, Helper(Sings, -260, Pose.Drink, 1.3f, -440, "tea"), Then(Pic("🐝", 620, 330, 200).Moves(360, 130, .1f, .8f), Pic("🎶", 200, 280, 260).Comes(.3f)), Pic("🍯", 330, -180, 430))),
            ("scientist",
                View(Place.Laboratory, 1.3f, 0, 60, Friend("mouse", 0, Pose.Cheer, .5f).Grows(3, .4f, .8f), Helper(Knows, -600, Pose.Hold, 1.15f).Feels(Feeling.Surprised)),
                "The [scientist] is looking at the stars.",
                Page(Place.Hills, Mood.Night, Helper(Knows, 200, Pose.UseATelescope, 1.4f, -440), Until(Pic("🌟", -560, 330, 200), Pic("🌟", -560, 60, 640).Wobbles(9, .1f), Pic("😊", -560, 50, 230)), Pic("⭐", -250, 430, 130))),
            ("reporter",
                View(Place.Street, 1.3f, 0, 40, Helper(Writes, -560, Pose.Hold, 1.2f, holds: "🍦").FacingRight(), Friend(Cat, 170, Pose.Ask, 1.15f).Feels(Feeling.Yummy)),
                "The [reporter] is talking about the fire.",
                Page(Place.Street, Pic("🏠", 330, -40, 620), Until(Pic("🔥", 330, 280, 330), Pic("💦", 330, 280, 400), Pic("🚒", 200, -230, 560).Floating()), Helper(Writes, -430, Pose.Hold, 1.2f, -440, "🎤").Feels(Feeling.Surprised))),
            ("gardener",
                View(Place.Garden, 1.3f, 0, 60, Pic("🌷", 40, -250, 200).Grows(4, .4f, .9f).Moves(40, 20, .4f, .9f), Helper(Plants, -560, Pose.Water, 1.05f)),
                "The [gardener] is talking to his carrots.",
                Page(Place.Garden, [Helper(Plants, -380, Pose.Bow, 1.3f, -440).FacingRight(), .. SideBySide(3, 230).Select(x => Pic("🥕", 300 + x, -230, 300)), Then(Friend("rabbit", -790, Pose.Wave, 1.05f, -430))])),
            ("vet",
                View(Place.Hospital, 1.3f, 0, 60, Friend("🦒", 90, Pose.Sit, 1.38f), Helper(Heals, -420, Pose.Climb, .95f, -360)),
                "The [vet] can help the dog.",
                Page(Place.Hospital, Until(Friend("🐶", -330, Pose.Whisper, 1.4f, -420).Feels(Feeling.Scared), Friend("🐶", -330, Pose.Run, 1.3f, -420).Feels(Feeling.Scared).Moves(-580, -420, .2f, 1.5f), Pic("💨", -60, -260, 300)), Helper(Heals, 300, Pose.Hold, 1.3f, -440, "💉"))));
        // Of returns the scene and not the part, so the part is fetched from the scene to read its
        // answers.
        var part = scene.Get<C6_L19_V6>()!;
        // Sorts the draggable words by where their itemIdx stands in the list of answers, which
        // gives them in the order of the sentences. An index that isn't in the list counts as -1
        // and would come first. The array is filled at once, because the loop and NextWords both
        // need it.
        Node[] words = [.. scene.AllBelow<DraggableItem>().OrderBy(word => Array.IndexOf(part.correctAnswerList, word.itemIdx)).Select(word => word.Node)];
        foreach (var word in words)
        {
            // The word and the home around it get one size: as wide as the word already is, and
            // 170 high. A long word such as "scientist" so gets a wider home than "vet".
            word.Size = word.Parent!.Size = new(word.Width, 170);
        }
        // Two steps up from any word is the node that holds the homes. They are handed over in
        // answer order, so this has to come after the sorting, and at least one word must exist.
        words[0].Parent!.Parent!.Add(new NextWords { homes = [.. words.Select(word => word.Parent!)] });
        return scene.WithHints();
    }

    /// <summary>
    /// Fifteen pages for the fifteen cards in People, matched only by position: the sixth, with the
    /// lion, belongs to the vet, and the twelfth, with the ducks, to the police officer. A card
    /// that is added or moved there needs the same here.
    /// </summary>
    public Node V7() => People().PlayedOn(
        View(Place.Sea, 1.5f, 0, 40, Helper(Swims, -60, Pose.Swim, 1.6f, -330).Feels(Feeling.Asleep), Pic("💤", 600, 260, 330)),
        View(Place.Theatre, 1.5f, 200, 40, Helper(Sings, -430, Pose.Sing, 1.25f), Friend("🐶", 430, Pose.Sing, 1.35f, -430)),
        View(Place.Laboratory, 1.5f, -200, 40, Helper(Knows, -430, Pose.Head, 1.25f).Feels(Feeling.Surprised), Pic("🧪", 360, -160, 660), Pic("smoke", 420, 270, 460).Wobbles(6, .2f)),
        View(Place.Farm, 1.5f, 0, 40, Helper(Writes, -430, Pose.Hold, 1.25f).FacingRight(), Friend("🐔", 380, Pose.Think, 1.6f, -430).Feels(Feeling.Surprised)),
        View(Place.Garden, 1.5f, 200, 40, Helper(Plants, -480, Pose.Mouth, 1.1f).Feels(Feeling.Surprised), Friend("snail", 360, size: 1.1f, y: 10).Floating(), Pic("🥗", 340, -170, 860)),
        View(Place.Hospital, 1.5f, -200, 40, Helper(Heals, -480, Pose.Listen, 1.2f).FacingRight(), Friend("🦁", 400, Pose.Shout, 1.45f, -430)),
        View(Place.Hospital, 1.5f, 0, 40, Friend("👩🏻‍⚕️", -430, Pose.Wave, 1.2f), Friend("bear", 400, Pose.Laugh, 1.3f, -430)),
        Street([House("🏠", 330, 860), Pic("🥪", 330, 420, 260), Helper(Builds, -480, Pose.PointUp, 1.1f).FacingRight()]),
        View(Place.Street, 1.5f, 200, 40, Helper(Repairs, -430, Pose.Drink, 1.2f, -430, "tea"), Pic("garage", 400, -30, 860).Floating()),
        View(Place.Restaurant, 1.4f, -200, 60, AsOne([Friend("🤵🏻", 0, Pose.Hush, .92f), .. Enumerable.Range(0, 10).Select(i => Oval(i % 3 * 8 - 8, 238 + i * 20, 330, 50, Color.White, "#B9C9E2"))]).At(420, 0).Moves(-100, 0, .1f, 2), Friend("mouse", -640, Pose.Hush, 1, -420)),
        View(Place.Kitchen, 1.5f, 0, 40, Flat("pole", -360, 60, 40, 1200, "#FFD34D", 18), Helper(Rescues, -360, Pose.Jump, 1, 60).Moves(-360, -330, .1f, 1), Pic("🥞", 400, -160, 700)),
        View(Place.Street, 1.5f, 200, 40, [Friend("👮🏻‍♀️", -560, Pose.Refuse, 1.15f), .. SideBySide(3, 330).Select((x, i) => Pic("🦆", 330 + x, -230, 360).Floating().Moves(230 + x, -230, .2f + i * .2f, 1.5f))]),
        View(Place.Classroom, 1.5f, -200, 40, Friend("👩🏻‍🏫", -460, Pose.Write, 1.2f), Pic("👀", -460, 400, 220).Wobbles(8, .3f), Friend("mouse", 360, Pose.Hush, 1.3f, -430).Feels(Feeling.Scared)),
        View(Place.Hills, 1.4f, 0, 160, Friend("👨🏻‍✈️", -520, Pose.Wave, 1.15f), Pic("✈️", 330, 60, 900).Bobs(0, 50, .2f)),
        View(Place.Restaurant, 1.5f, 200, 40, Friend("👨🏻‍🍳", -260, Pose.Cook, 1.05f, -430), Pic("♨️", -260, 300, 250).Comes(.3f), Pic("🍲", 480, -200, 560).Floating()));

    /// <summary>
    /// Sets up the card game and then rearranges its ending. V7 puts the big pictures on it
    /// afterwards.
    /// </summary>
    static Node People()
    {
        var part = new C6_L19_V7();
        // The three short answers are for a card that both have, one that only the host has and
        // one that only the player has, in this order. The two after them are for the end, first
        // when the player loses and then when he wins. Duel also builds the nodes that the lines
        // below reach through `part`, so they can't run earlier.
        var scene = Duel(
            part,
            "My people or your people? Turn over a card!",
            ["We both have that one!", "Mine! My board is lighting up.", "Yours! Lucky you."],
            ["Hooray for me! One more game?", "You're the champion! I bow to you."],
            ("lifeguard", PictureOf("lifeguard"), "A lifeguard! He can swim in his sleep."), ("singer", PictureOf("singer"), "A singer! Her dog is singing, too."),
            ("scientist", PictureOf("scientist"), "A scientist! Careful, it's smoking."),
            ("reporter", PictureOf("reporter"), "A reporter! \"One question, please!\""), ("gardener", PictureOf("gardener"), "A gardener, and a snail in his salad."),
            ("vet", "our vet", "A vet! The lion says \"Aah\"."),
            ("doctor", "👩🏻‍⚕️", "A doctor with warm hands today."), ("builder", "our builder", "A builder! His sandwich is on the roof."),
            ("mechanic", "our mechanic", "A mechanic! Even his tea has oil in it."),
            ("waiter", "waiter", "A waiter! Ten plates, and no noise."),
            ("firefighter", "our firefighter", "A firefighter! She slides down to breakfast."),
            ("police officer", "👮🏻‍♀️", "A police officer! The ducks may go."),
            ("teacher", "👩🏻‍🏫", "A teacher! She has eyes in the back of her head."), ("pilot", "👨🏻‍✈️", "A pilot! His office has a good view."),
            ("cook", "👨🏻‍🍳", "A cook! His hat is full of steam."));
        // In the end the winner dances through the whole room.
        var end = part.resultObj!;
        // Counts on the two buttons being the last children of the ending. Only their height
        // changes; x stays as it is.
        foreach (var button in end.Children.TakeLast(2)) button.Position = button.Position with { Y = -405 };
        // Makes the friends on both endings half as big again and moves them outwards, each on his
        // own side: x 120 becomes 490, and x -300 becomes -490. One at exactly 0 would stay in the
        // middle, as his sign is 0.
        foreach (var friend in part.leftArrowObj!.Children.Concat(part.rightArrowObj!.Children)) friend.Sized(1.5f).At(MathF.Sign(friend.Position.X) * 490, friend.Position.Y - 200);
        // The figure is found by its place, so a change in the order of these children would make
        // another one dance, or fail if that one has no Actor.
        part.rightArrowObj!.Children[1].Get<Actor>()!.Pose = Pose.Dance;
        // Goes in at index 0 and so lies behind the friends, words and buttons that are there
        // already. Added at the end, the party would cover them.
        end.Add(AsOne(Landscape(new(Place.Party, Mood.Evening), 1, 0, -85), Pill("sign", 0, 275, 600, 120, Color.White)), 0);
        return scene;
    }
}
