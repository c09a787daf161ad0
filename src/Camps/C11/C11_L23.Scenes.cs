/*
 * Builds the nine pages of a lesson about a campfire that sets the forest alight; V1 to V9 each
 * return a tree of nodes. Paint first registers composed pictures under the names held in
 * constants, and the pages fetch them by these names. Small helpers such as Forest, Fire, Jet and
 * Fireman set up what recurs. Answers are tied to questions either by equal strings, as a riddle
 * to its spot, or by equal positions in parallel lists, as a thing to its number, so both sides
 * have to change together. Scene coordinates count y upwards, path strings downwards.
 */
using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Somebody has left a campfire. Forty friends pass forty buckets, and in the end a marshmallow tells who it was.</summary>
public sealed class C11_L23 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Save the forest!", "🌲");

    /// <summary>
    /// Nine entries in the order of V1 to V9, as are the Hosts. Pages that name their own place
    /// repeat it: the fifth is the beach, and V5 is built on Place.Beach.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Forest,
        Place.Park,
        Place.CampSite,
        Place.Street,
        Place.Beach,
        Place.Classroom,
        Place.Mountains,
        Place.Forest,
        Place.Hills,
    ];

    public override string[] Hosts => ["bear", "owl", "fox", "rabbit", "dad", "mei", "owl", "mouse", "fox"];

    /// <summary>
    /// The emoji is both the figure's name and the speaker's name. His lines are spoken with the
    /// bear's voice: V1 and V3 say so through Speaks, while V6 and V8 pass "bear" to Spoken
    /// directly.
    /// </summary>
    const string Elephant = "🐘";

    /// <summary>
    /// Names of pictures, not the words that are taught: the word "put out" is shown by "bear and a
    /// bucket". Paint draws four of the six, all but Hose and Match.
    /// </summary>
    const string ForestFire = "trees on fire", Hose = "hose", Match = "match", Wildlife = "deer, hedgehog and owl",
        Emergency = "phone with a blue light", PutOut = "bear and a bucket";

    /// <summary>
    /// A module initializer runs once, before other code of the assembly is used, so these names
    /// are known when the first page asks for them. It has to stay static, without parameters and
    /// without a result.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Later pieces lie over earlier ones, so the smoke comes first and the flames last, in
        // front of the trees.
        Sprite.Paint(ForestFire, () =>
        [
            Pic("smoke", 60, 190, 300),
            Pic("scenery/fir", -140, 30, 480),
            Pic("scenery/fir", 130, 10, 500),
            Pic("🔥", -190, -120, 270),
            Pic("🔥", 30, -170, 250),
            Pic("🔥", 200, -110, 290),
        ]);
        // The bucket is tipped by 70 degrees, and the two drops lie on the way from its mouth down
        // to the campfire.
        Sprite.Paint(PutOut, () =>
        [
            Friend("bear", 110, Pose.Hold, .86f, -290),
            Pic("🪣", -60, 40, 210).Turned(70),
            Pic("💧", -170, -40, 110),
            Pic("💧", -210, -110, 90),
            Pic("campfire", -170, -200, 230),
        ]);
        Sprite.Paint(Wildlife, () =>
        [
            Box(0, -240, 590, 90, 40, "#7FCB6B"),
            Pic("🦌", -130, 20, 400),
            Pic("🦔", 130, -150, 220),
            Pic("🦉", 170, 130, 250),
        ]);
        // The lamp's path has its foot at y 0 and its top at -150, because paths count downwards.
        // At(150, 80) then sets the foot just below the upper edge of the box, which is at 70 + 22
        // = 92, so no gap shows.
        Sprite.Paint(Emergency, () =>
        [
            Oval(150, 150, 300, 300, "#8FD0FF88"),
            Cut("M -80 0 V -60 Q -80 -150 0 -150 Q 80 -150 80 -60 V 0 Z", 14, "#4FB4FF", "#1E6FE0").At(150, 80),
            Box(150, 70, 220, 44, 16, "#3D4457"),
            Pic("📞", -60, -80, 430),
        ]);
    }

    /// <summary>
    /// Takes loose pieces or one ready collection, so callers can spread the arrays from Fire and
    /// Flames among single figures.
    /// </summary>
    static Node Forest(params IEnumerable<IPiece?> with) => Page(Place.Forest, with);

    // Trees that burn: how far they are to the right, how large, and how far up the hill.
    static Node[] Fire(float x, float size, float up = 0) =>
    [
        Pic("smoke", x + size * .1f, up + size * .75f - 260, size),
        Pic("scenery/fir", x - size * .5f, up + size * .35f - 260, size * 1.3f),
        Pic("scenery/fir", x + size * .5f, up + size * .4f - 280, size * 1.4f),
        .. Flames(x, size, up),
    ];

    /// <summary>
    /// Gives exactly two flames, and Fire puts them at its end. V1 relies on both: it cuts them off
    /// with [..^2] and adds them again so that they can change size. With x 560 and size 400 they
    /// stand at (420, -210) and (680, -180), with sizes 320 and 400.
    /// </summary>
    static Node[] Flames(float x, float size, float up = 0) =>
        [Pic("🔥", x - size * .35f, up + size * .3f - 330, size * .8f), Pic("🔥", x + size * .3f, up + size * .4f - 340, size)];

    // He has a helmet, and his hose grows in his face.
    static Node Fireman(float x, Pose pose = Pose.Stand, float size = 1.7f, float y = Ground) => Friend(Elephant, x, pose, size, y, wears: "fire hat");

    // Water flies in a bow, and splashes where it comes down.
    static Node Jet(float x, float y, float toX, float toY)
    {
        // The group stands at (x, y), so the path starts at 0 0. Its y runs downwards, hence y -
        // toY, while the splash is a piece of the scene and takes toY - y. From (-180, 240) to
        // (500, -120) the bow bends at (340, -200) and ends at (680, 360), and the splash is at
        // (680, -320), a little above that end.
        var bow = $"M 0 0 Q {Point((toX - x) / 2, -200)} {Point(toX - x, y - toY)}";
        return Group("water", x, y, 0, 0, Stroke(bow, 50, "#6CCBF7"), Stroke(bow, 18, "#E2F7FF"), Pic("💦", toX - x, toY - y + 40, 240));
    }

    /// <summary>
    /// Tells the story in thirteen steps, each with a speaker and feeling, a line and a page. In
    /// the bucket line both the gaps and the sizes grow with i: the five stand at x -780, -515,
    /// -160, 285 and 820, with sizes from .55 to 1.59, which gives the depth. At the end the five
    /// seedlings come one after the other, at .4, .8 and so on up to 2, on two alternating heights.
    /// </summary>
    public Node V1()
    {
        // One flag for each step of the tale, in the same order. The two that are true belong to
        // "Fire! Fire!" and "Mine is full, too!", so a step that is added or moved needs its flag
        // added or moved as well.
        var tale = new C11_L23_V1 { isAutoNexts = [false, false, true, false, false, false, false, true, false, false, false, false, false] };
        return tale.Tells(
            ("bear yummy", "Mmm! Who is cooking?",
                Forest(Friend("bear", -280, Pose.Nose, 2.1f, -760), Pic("smoke", 700, 200, 420).Moves(330, 240, .3f, 2.5f))),
            ("owl surprised", "That's smoke! Somebody left a campfire!",
                Page(Place.Mountains,
                    Pic("smoke", 430, 190, 620),
                    Pic("campfire", 400, -190, 330),
                    Pic("scenery/bough", -620, -330, 900),
                    Friend("owl", -430, Pose.Point, 1.5f, -330))),
            ("rabbit scared", "Fire! Fire!",
                Page(new Backdrop(Place.Forest, Mood.Evening),
                [
                    .. Fire(620, 460),
                    Friend("🦌", 330, Pose.Run, 1, -200).Walks(-300, .2f),
                    Friend("🦔", 500, Pose.Run, .8f, -390).Walks(60, .4f),
                    Friend("rabbit", 100, Pose.Run, 1.5f, -460).Walks(-620, .1f),
                ])),
            ("pip worried", "Emergency! There's a forest fire at the old oak!",
                Page(new Backdrop(Place.Forest, Mood.Evening), [.. Fire(560, 380), Friend("pip", -300, Pose.Phone, 2.3f, -620)])),
            ("mum", "Well done, Pip! Stay away from it, we're coming!",
                Page(Place.Street, Pic("🚒", 900, -40, 1000).Moves(260, -40, .2f, 1.4f), Friend("👩🏻‍🚒", -560, Pose.Phone, 1.5f, -480))),
            (Elephant, "Here we are! I carry my own hose.",
                Forest(Pic("🚒", 700, -60, 460), Fireman(-60, Pose.PointUp, 2, -420), Friend("mouse", -700, Pose.Cheer, 1.5f, -420))),
            ("bear effort", "Make a line! He needs water!",
                Page(Place.River,
                [
                    // From the water to the fire they come nearer and nearer.
                    .. new[] { "rabbit", "panda", "mei", "fox", "bear" }.Select((who, i) =>
                        Friend(who, -780 + i * (220 + i * 45), Pose.Hold, .55f + i * .26f, -110 - i * 105, "🪣")),
                ])),
            ("mouse proud", "Mine is full, too!",
                Page(Place.River, Friend("mouse", 0, Pose.Hold, 2.9f, -560, "🌰"), Pic("💧", 120, 60, 100).Moves(120, -300, .5f, .7f))),
            (Elephant, "Whoosh! Put it out with water!",
                Forest(
                [
                    .. Fire(560, 400)[..^2],
                    .. Flames(560, 400).Select(flame => flame.Grows(.1f, .8f, 2.2f)),
                    Fireman(-400, Pose.Water, 1.8f, -420),
                    Jet(-180, 240, 500, -120),
                ])),
            (Elephant, "And whose marshmallow is this?",
                Forest(Pic("smoke", 720, 60, 420), Fireman(-380, Pose.Point, 1.8f, -420), Pic("marshmallow", 330, -60, 620))),
            ("fox shy", "Mine. I only went to get some more …",
                Forest(
                    Friend("owl", -770, Pose.Shoulders, .85f, -200),
                    Friend("bear", -420, Pose.Head, .9f, -200),
                    Fireman(720, Pose.Stand, 1, -200),
                    Friend("fox", 130, Pose.Hold, 1.8f, -620, "marshmallow"))),
            (Elephant, "You must never leave a campfire, Fox.",
                Forest(Fireman(-250, Pose.Sit, 2.2f, -520), Friend("fox", 540, Pose.Eyes, 1, -330).Feels(Feeling.Sad))),
            ("fox", "I'm so sorry. I'll plant ten new trees.",
                Page(new Backdrop(Place.Hills, Mood.Evening),
                [
                    .. SideBySide(5, 190).Select((x, i) => Pic("🌱", 330 + x, -190 + i % 2 * 60, 150).Comes(.4f + i * .4f)),
                    Friend("🐿️", 700, Pose.Hold, .9f, -400, "🌰"),
                    Friend("fox", -360, Pose.Plant, 1.6f, -420),
                ])))
            .Speaks(Elephant, with: "bear");
    }

    /// <summary>
    /// First come four scenes to look at, then a picture with four spots and four riddles. A riddle
    /// finds its spot by the name in its second string, not by position, so the two lists may
    /// differ in order but not in spelling. In a spot the first node is what waits there, and the
    /// rest is what takes its place. That is why the house is listed twice in "emergency": without
    /// the second one it would be gone after the tap.
    /// </summary>
    public Node V2() => LookFirst.ThenTap(Place.Park,
        [
            ("owl", "Deer, hedgehogs, beetles: wildlife needs this forest.",
                Forest(
                    Friend("owl", -620, Pose.Whisper, 1),
                    Friend("🦌", 60, Pose.Stand, 1.8f, -480),
                    Friend("🦔", 640, Pose.Wave, 1.1f, -400),
                    Pic("🪲", 420, -300, 130).Moves(300, -300, .3f, 2))),
            ("dad", "A match is for grown-ups. Children leave it in the box.",
                Page(new Backdrop(Place.LivingRoom, Mood.Evening),
                    Friend("dad", -330, Pose.Hold, 1.7f, -520, Match),
                    Pic("🕯️", 330, -130, 500),
                    Friend("jun", 750, Pose.Shoulders, 1.1f))),
            ("dad happy", "My red friend is forty metres long.",
                Page(Place.Street,
                    Pic("🚒", 620, 90, 460),
                    Stroke("M 560 40 C 900 200 300 160 200 240 S 700 400 300 430 S -500 330 -420 120", 54, Color.Red),
                    Friend("👨🏻‍🚒", -420, Pose.Hold, 1.5f, -460, Hose))),
            ("pip", "Is it an emergency? Then say your name and the place.",
                Page(new Backdrop(Place.Street, Mood.Night), Pic(Emergency, 380, 20, 700), Friend("pip", -400, Pose.Phone, 2, -560))),
        ],
        [Friend("owl", -800, Pose.Point, .9f)],
        [
            Spot("emergency", 640, 150, 380, 380,
                AsOne(Pic("🏠", 640, 120, 360), Pic("🔥", 700, 260, 190), Pic("smoke", 640, 380, 200)),
                Pic("🏠", 640, 120, 360), Pic("💦", 690, 290, 200).Comes(1), Pic("🚒", 1200, 0, 330).Moves(400, 0, .1f, .9f)),
            Spot("wildlife", -360, -60, 440, 400,
                AsOne(Friend("🦌", -420, Pose.Stand, .8f, -200), Pic("scenery/bush", -330, -170, 400)),
                Oval(-340, -230, 520, 130, "#F28B93", "#E0606C"),
                Friend("🦌", -450, Pose.Eat, .8f, -220),
                Friend("🦔", -210, Pose.Eat, .6f, -240),
                Pic("🍎", -330, -210, 90),
                Pic("🕯️", -330, -90, 130)),
            Spot("match", 60, -240, 230, 260,
                Pic(Match, 60, -220, 260),
                Pic(Match, 60, 40, 230).Moves(60, -170, .1f, .5f), Pic("smoke", 60, 10, 200).Comes(.7f), Pic("🪣", 60, -260, 230)),
            Spot("hose", 520, -230, 360, 300,
                Pic(Hose, 520, -220, 330),
                Fireman(640, Pose.Hug, .95f, -370), Pic(Hose, 410, -250, 260)),
        ],
        ("It's small, but a whole forest is afraid of it.", "match", "Never play with a match!"),
        ("Who lives here without a door or a bed?", "wildlife", "Shh! The wildlife is having dinner."),
        ("It's long and red, and water shoots out.", "hose", "The elephant's little brother."),
        ("A cut finger isn't one. A burning house is!", "emergency", "Then you must phone at once."));

    /// <summary>
    /// Each entry holds the speaker with stage directions, the line, and directions for the others.
    /// These are plain strings, so the compiler notices no misspelt figure, pose or picture. A
    /// place is given when somebody appears or moves: the fox goes to -360 -440 to pour the water,
    /// and the next entry sends him back to -560 -440.
    /// </summary>
    public Node V3() => Dialogue(
        ("fox happy waves wears nightcap at -560 -440 size 1.5", "The story is over. Good night!", "campfire at 20 -170 size 1.7"),
        ($"{Elephant} wears fire hat at 580 -430 size 1.5", "Wait, Fox. Who's still awake?", "fox surprised"),
        ("fox shoulders", "Bear? No. Rabbit? No … The fire!", "campfire at 20 -130 size 2"),
        (Elephant, "Right. Put it out, and pour slowly.", "fox holds 🪣"),
        ("fox effort holds 🪣 at -360 -440", "Pfff! Good night, fire.", "campfire becomes smoke"),
        (Elephant, "Perfect! … Why is it so quiet?", "fox listens at -560 -440"),
        ("bear shy comes at 20 -470 size 1.6",
            "Because you've put out my marshmallow, too.",
            "fox laughs, campfire becomes smoke, campfire at -240 -250 size .9, marshmallow at 20 60 size .6, 💦 at 230 300 size .7")).Speaks(Elephant, with: "bear").In(Mood.Evening);

    /// <summary>
    /// Six words, and after the fire engine six small scenes in the same order; only the position
    /// ties a scene to its word. Each plays what the sentence says: the rain, the blown-out cake,
    /// the long hose, the wet match, the sleeping animals, the bear with his sock. In the engine
    /// the wheels come before the body, which reaches down to -340 and so hides their tops at -260.
    /// </summary>
    public Node V4() => NameThem(
    [
        new("forest fire", ForestFire, "Rain is good against a forest fire.", ""),
        new("put out", PutOut, "Put out the candles before you go.", ""),
        new("hose", Hose, "The hose is as long as the street.", ""),
        new("match", Match, "A wet match doesn't burn.", ""),
        new("wildlife", Wildlife, "Wildlife likes it quiet.", ""),
        new("emergency", Emergency, "A lost sock is no emergency, Bear!", ""),
    ], tells: true, housed: false).OnceNamed(FireEngine(),
        AsOne(Pic("scenery/fir", -60, 0, 240), Pic("scenery/fir", 60, -10, 230), Pic("🌧️", 0, 150, 220).Comes(.2f)),
        AsOne(Stands.Up("mouse", Pose.Cheer, -60), Pic("🎂", 70, -50, 150), Pic("smoke", 70, 70, 120).Comes(.3f)),
        AsOne(Pic(Hose, 0, -30, 190), Jet(0, 30, 130, 60)),
        AsOne(Pic(Match, 0, -10, 220), Pic("💦", 10, 100, 170).Comes(.2f)),
        AsOne(Friend("🦌", -50, Pose.Sleep, .5f, -112), Friend("🦔", 80, Pose.Sleep, .4f, -112), Pic("💤", 60, 90, 100).Comes(.5f)),
        Stands.Up("bear", Pose.Hold, holds: "🧦").Feels(Feeling.Cries));

    // As long as the street, with a door for each word.
    static Node FireEngine() => Group("fire engine", 0, 0, 0, 0,
    [
        .. new[] { -640f, 0, 640 }.SelectMany(x => new[] { Oval(x, -390, 260, 260, "#4A4E68", "#2E3148"), Oval(x, -390, 120, 120, "#E6ECF5", "#AEB9CC") }),
        Box(0, -110, 1900, 460, 40, "#F4606B", "#C9283E"),
        Box(0, -90, 1900, 30, 0, "#FFF3D6"),
        Box(0, 122, 1910, 34, 17, "#FFE7A0", "#F2B640"),
    ]);

    /// <summary>
    /// Five things are dragged to the fireplace in a fixed order, and the scene grows with each.
    /// The lists run side by side: things, their places in lying, the answer types, and six stages,
    /// one more than the things, because the first is the empty beach.
    /// </summary>
    public Node V5()
    {
        const string opening = "A campfire is only good if it stays small. Help me!";
        (string Name, Sprite Picture, string Line)[] things =
        [
            ("stones", "🪨", "First a ring, so that it can't run away."),
            ("wood", "🪵", "What does the fire eat? Something dry."),
            ("match", Match, "I need one small thing from the box."),
            ("marshmallow", "marshmallow", "Now we're hungry! Something sweet on a stick."),
            ("bucket", "🪣", "And before we sleep? The fire must go out!"),
        ];
        // The middle of the fireplace, shared by the ring, the wood, the fire, the smoke and the
        // slot. The friends have fixed places and don't move with it.
        const float x = 170, y = 20;
        // Nine stones, 40 degrees apart, on a flat oval that looks like a circle seen from the
        // side. The first lies at (420, -40).
        Node[] ring = [.. Enumerable.Range(0, 9).Select(i => Pic("🪨",
            x + 250 * MathF.Cos(i * MathF.Tau / 9),
            y - 60 + 100 * MathF.Sin(i * MathF.Tau / 9),
            120))];
        Node fire = Pic("campfire", x, y + 100, 420), mei = Friend("mei", 640, Pose.Clap, .8f, -60);
        // With each thing somebody comes to the fire, and in the end all are asleep.
        Node[][] stages =
        [
            [],
            [mei, .. ring],
            [mei, Friend("bear", -260, Pose.Cheer, .8f, -60), .. ring, Pic("🪵", x, y, 260)],
            [mei, Friend("bear", -260, Pose.Sit, .8f, -60), Friend("fox", 850, Pose.Sit, .8f, -130), .. ring, fire],
            [
                Friend("mei", 640, Pose.Eat, .8f, -60, "marshmallow"),
                Friend("bear", -260, Pose.Eat, .8f, -60, "marshmallow"),
                Friend("fox", 850, Pose.Eat, .8f, -130, "marshmallow"),
                .. ring,
                fire,
            ],
            [
                Friend("mei", 620, Pose.Sleep, .7f, -60),
                Friend("bear", -260, Pose.Sleep, .8f, -60),
                .. ring,
                Pic("🪵", x, y, 240),
                Pic("smoke", x, y + 220, 330),
                Pic("💤", -120, 220, 150),
            ],
        ];
        // The opening goes before the five questions, so the question for things[i] is problems[i
        // + 1]. Its answer type is i + 1, the same number that Thing gives the item; if one of the
        // two sums changes, the right thing no longer fits.
        var part = new C11_L23_V5
        {
            isGlad = true,
            problems = ["dad".Asks(opening, ""), .. things.Select(t => "dad".Asks(t.Line, t.Name))],
            answerTypeList = [.. things.Select((_, i) => (Item.ItemType)(i + 1))],
        };
        // One place for each thing, all with their middle below -190, the lower edge of the slot.
        // Zip stops at the shorter list, so a thing without a place would vanish without an error.
        Vector2[] lying = [new(-120, -285), new(560, -250), new(340, -300), new(820, -290), new(-400, -265)];
        // The opening is there at once; the five question groups and the exercise wait behind
        // Later, as do all stages but the first. The clear shape gives the slot its area without
        // being seen. Its list of accepted types is a copy of the answers, so a change to one list
        // leaves the other alone.
        return On(Place.Beach, Scene(part,
        [
            Group("opening", 0, 0, 0, 0,
                Friend("dad", -330, Pose.Kneel, 1.9f, -560),
                Pic("campfire", 300, -250, 170),
                Friend("mouse", 520, Pose.Clap, 1, -330)),
            .. things.Select(_ => Later(Group("question", 0, 0, 0, 0, Friend("dad", -700, Pose.Kneel, 1.05f)))),
            Later("excercise", AsOne(
            [
                new Node("stages") { With = { new LineByLine(), stages.Select((stage, i) => i == 0 ? Stage(stage) : Later(Stage(stage))) } }.Fill(),
                Group("fireplace", x, y, 640, 420, new Shape { Color = Color.Clear }, new SlotPanel { acceptTypeList = [.. part.answerTypeList] }),
                .. things.Zip(lying, (thing, at) => (thing, at)).Select((t, i) => Thing<CampfireItem>(t.thing.Name, t.thing.Picture, i, t.at, 210)),
            ])),
        ])).In(Mood.Night);

        // Copies each node, because mei, the fire and the stones are made once but stand in
        // several stages.
        static Node Stage(Node[] things) => new Node("stage") { With = { things.Select(t => t.Copy()) } }.Fill();
    }

    /// <summary>
    /// Three rules are rebuilt from word cards. Told is the whole sentence, for the question and
    /// the voice; Words are the same sentence cut into five cards, and joined with spaces they have
    /// to give Told again. Five is also the number of places in the row.
    /// </summary>
    public Node V6()
    {
        (string Told, string[] Words, Node Page)[] rules =
        [
            ("If you see a fire, call for help.",
                ["If", "you", "see", "a fire,", "call for help."],
                Forest([.. Fire(520, 420), Friend("pip", -380, Pose.Phone, 1.6f)])),
            ("You must never leave a fire.", ["You", "must", "never", "leave", "a fire."],
                Page(Place.CampSite, Pic("campfire", 300, -120, 520), Friend("fox", -320, Pose.Run, 1.6f))),
            ("You must put it out.", ["You", "must", "put", "it", "out."], Page(Place.CampSite, Pic(PutOut, 0, 0, 1000))),
        ];
        const string opening = "Three rules, and all the words are wet! Build them again.";
        var (row, places) = BuiltSentences.Row(5, 20);
        // Questions and answers both come from rules, in the same order, so the words at one index
        // belong to the sentence at that index. The places of the row serve as masks.
        var part = new C11_L23_V6
        {
            descriptionCount = 1,
            contentList = [opening],
            clipList = [Spoken(opening, "bear")],
            problems = [.. rules.Select(r => Ask(r.Told))],
            answer = [.. rules.Select(r => new StringArray { _subText = r.Words })],
            masks = places,
        };
        // Every card that the three rules need, once each; "You" and "must" serve two rules.
        // Capitals and punctuation count, so "a fire," and "a fire." are two cards. The opening
        // lays the same cards out wet, and its 13 has to follow this list. Each is tilted by 7 - X
        // % 14 degrees: X 100 gives 5, and X -100 gives 9, as the remainder keeps its sign.
        string[] cards = ["a fire,", "a fire.", "call for help.", "If", "it", "leave", "must", "never", "out.", "put", "see", "You", "you"];
        // The cards need the part's click handler, so the part is made before them, and its panel
        // can only be set afterwards. The same panel node goes into the scene below.
        var words = BuiltSentences.Cards(cards, -190, part.onBtnClick);
        part.tran_panel = Later(Group("building", 0, 0, 0, 0, row, words));
        words.Show();
        return On(Place.Classroom, Scene(part,
        [
            Group("opening", 0, 0, 0, 0,
            [
                Fireman(-420, Pose.Sit),
                .. cards.Zip(
                    InRows(13, 4, 260, 150, 420, 80),
                    (w, at) => Panel("wet", at.X, at.Y, 240, 110, "#BFE6FF", Text(w, 42, 0, 0, 220, weight: 800)).Turned(-(at.X % 14 - 7))),
            ]),
            // Whoever shows a rule says it.
            .. rules.Select(r => Later(Group("rule", 0, 0, 0, 0,
                Panel("picture", 195, 275, 560, 330, Color.White, Photo(r.Page, 0, 0, 536)),
                Fireman(-745, size: 1.1f).Sounds(Spoken(r.Told, "bear"), .3f)))),
            part.tran_panel,
        ]));
    }

    /// <summary>
    /// The same game as V2, but with no scenes to look at first, and with five spots tied to five
    /// riddles by name. What should stay after the tap is listed again, such as the lake under the
    /// drinking animals. Fire gives an array here, so AsOne makes it the single node that waits.
    /// </summary>
    public Node V7() => LookFirst.ThenTap(Place.Mountains, [],
        [Friend("owl", -800, Pose.Point, .9f)],
        [
            Spot("forest fire", -330, 150, 440, 420,
                AsOne(Fire(-330, 260, up: 230)),
                Pic("scenery/fir", -460, 90, 330), Pic("scenery/fir", -200, 90, 350), Pic("🌧️", -330, 330, 330).Comes(.1f)),
            Spot("emergency", 210, 110, 300, 400,
                AsOne(Friend("pip", 210, Pose.Phone, .85f, -70), Pic("🚨", 330, 240, 130)),
                Friend("pip", 210, Pose.Cheer, .85f, -70), Pic("🚁", 1200, 380, 330).Moves(300, 360, .1f, 1.2f)),
            Spot("wildlife", 690, 50, 440, 400,
                AsOne(Oval(690, -110, 520, 130, "#8FD9F7", "#4FB2F2"), Friend("🦌", 780, Pose.Drink, .85f, -100), Friend("🦔", 560, Pose.Drink, .6f, -120)),
                Oval(690, -110, 520, 130, "#8FD9F7", "#4FB2F2"), Friend("🦌", 780, Pose.Cheer, .85f, -100), Friend("🦔", 560, Pose.Wave, .6f, -120), Pic("💦", 670, -50, 170).Comes(.1f)),
            Spot("put out", -230, -220, 500, 300,
                AsOne(Friend("bear", -360, Pose.Hold, .8f, -380, "🪣"), Pic("campfire", -80, -240, 240)),
                Friend("bear", -360, Pose.Cheer, .8f, -380), Pic("💦", -80, -150, 230).Leaves(.8f), Pic("🪵", -80, -310, 170), Pic("smoke", -80, -160, 260).Comes(.6f)),
            Spot("hose", 450, -240, 430, 300,
                AsOne(Friend("👨🏻‍🚒", 340, Pose.Pull, .75f, -380), Pic(Hose, 570, -270, 260)),
                Friend("👨🏻‍🚒", 340, Pose.SitOnTheGround, .75f, -380).Feels(Feeling.Asleep), Pic(Hose, 570, -270, 260), Pic("nightcap", 560, -140, 160).Comes(.2f), Pic("💤", 690, -90, 130).Comes(.6f)),
        ],
        ("The trees are orange, but it isn't autumn.", "forest fire", "A forest fire! Phone first, and stay away."),
        ("Water on it, sand on it. What's Bear doing?", "put out", "Pfff! All dark."),
        ("A blue light, a phone, a quick voice.", "emergency", "Help is on its way."),
        ("Firefighters roll it up after work.", "hose", "It's as tired as they are."),
        ("They drink at the river when nobody is looking.", "wildlife", "Look, but don't touch."));

    // Lies about, and can be dragged.
    static Node Thing<T>(string name, Sprite picture, int number, Vector2 at, float size) where T : Item, new() => Group(name, at.X, at.Y, size, size,
        new Shape { Color = Color.Clear },
        new T { itemType = (Item.ItemType)(number + 1) },
        Pic(picture, 0, 0, size),
        WrongSign(size * .6f));

    /// <summary>
    /// Eight things lie about, and only those that put a fire out belong in the slot. Five are
    /// good, which has to agree with the five answers and with the six pictures in fireList: one
    /// before the first good thing, and one more after each.
    /// </summary>
    public Node V8()
    {
        (string Name, Sprite Picture, bool IsGood, float X, float Y, float Size)[] things =
        [
            ("wood", "🪵", false, -800, -270, 230),
            ("bucket of water", "🪣", true, -560, -290, 210),
            ("newspaper", "📰", false, -600, -40, 180),
            ("rain cloud", "🌧️", true, -500, 270, 290),
            ("hose", Hose, true, -300, -270, 230),
            ("wind", "🌬️", false, 840, 250, 210),
            ("sand", "sand", true, 600, -290, 210),
            ("watering can", "watering-can", true, 830, -260, 220),
        ];
        string[] opening = ["My trunk is empty. What else is good against fire?", "Be careful! Some of these things feed it."];
        // The good things are numbered 0 and so get type 1, which the slot takes; the others get
        // type 2. The order among the good ones doesn't matter, since all five answers are the
        // same.
        var part = new C11_L23_V8
        {
            introSectionCount = 1,
            contentList = opening,
            clipList = Spoken(opening, "bear"),
            answerTypeList = [.. Enumerable.Repeat(Item.ItemType.i1, 5)],
            wrongAudio = Spoken("Oh no, that feeds it!", "bear"),
        };
        // The smaller the fire, the more of them come back.
        Node[] back =
        [
            Friend("🦔", 660, Pose.Wave, .6f, -130),
            Friend("🦌", 760, Pose.Stand, .9f, -60),
            Friend("🐿️", -280, Pose.Hold, .7f, -90, "🌰"),
            Friend("🐇", -140, Pose.Cheer, .9f, -130),
        ];
        // The fire shrinks from 560 to 150, and Take(i) lets one more animal in each time: none at
        // first, all four beside the smallest fire. The flames' heights depend on size too, so
        // they sink as they shrink and stay on the ground. The last picture has no fire, only the
        // animals, the fireman and a rainbow. The animals are copied because they stand in several
        // pictures.
        part.fireList =
        [
            .. new[] { 560f, 450, 340, 240, 150 }.Select((size, i) => AsOne(
            [
                .. back.Take(i).Select(animal => animal.Copy()),
                Pic("smoke", 280, -40 + size * .62f, size * .8f),
                Pic("🔥", 240 - size * .42f, -100 + size * .3f, size * .7f),
                Pic("🔥", 240 + size * .4f, -100 + size * .3f, size * .75f),
                Pic("🔥", 240, -100 + size * .42f, size),
            ])),
            AsOne(
            [
                .. back.Select(animal => animal.Copy()),
                Fireman(240, Pose.Water, 1.5f, -230),
                Pic("🌈", 240, 250, 900),
            ]),
        ];
        // All the pictures lie in the same spot, so only the first may be seen at the start.
        foreach (var fire in part.fireList.Skip(1)) fire.Hide();
        // The warning shows a copy of the first fire, since the node itself belongs to the
        // exercise. There the things come after the fires and the slot, so they stay in front
        // while they are dragged, and each starts outside the slot, which spans x -140 to 620 and
        // y -180 to 340.
        return On(Place.Forest, Scene(part,
        [
            Group("opening", 0, 0, 0, 0, [.. Fire(560, 460), Fireman(-380, Pose.Drink, 2, -420).Feels(Feeling.Worried)]),
            Later(Group("warning", 0, 0, 0, 0,
            [
                .. part.fireList.Take(1).Select(fire => fire.Copy()),
                .. things.Select(t => Pic(t.Picture, t.X, t.Y, t.Size)),
            ])),
            Later("excercise", AsOne(
            [
                .. part.fireList,
                Group("fireplace", 240, 80, 760, 520, new Shape { Color = Color.Clear }, new SlotPanel { acceptTypeList = [Item.ItemType.i1] }),
                .. things.Select(t => Thing<C11_L23_V8_Item>(t.Name, t.Picture, t.IsGood ? 0 : 1, new(t.X, t.Y), t.Size)),
            ])),
        ])).In(Mood.Night);
    }

    /// <summary>
    /// Ten questions about six words, and ten trees, one for each answer. A question finds its
    /// picture by the word in its second string, which has to match the first argument of a Reads;
    /// four of the words are asked for twice.
    /// </summary>
    public Node V9()
    {
        // Tree i carries answer i + 1, so the numbers run from 1 to 10. In Trees, i * 3 % 4 runs
        // 0, 3, 2, 1 and starts again, so heights of 200, 275, 250 and 225 follow each other and
        // the row looks grown, not ruled.
        var quiz = new CardQuizPart().LooksFor(Place.Hills,
            [Host(), .. Trees().Select((tree, i) => tree.With(answer: i + 1))],
            [
                Reads("forest fire", -470, -150, Pic(ForestFire, -470, -110, 260),
                    Pic("scenery/fir", -530, -90, 240), Pic("scenery/fir", -410, -100, 230), Pic("🌧️", -470, 80, 230).Comes(.1f)),
                Reads("emergency", -150, -60, Friend("pip", -150, Pose.Phone, .7f, -150),
                    Friend("pip", -150, Pose.Cheer, .7f, -150), Pic("🚨", -150, 190, 150).Comes(.1f)),
                Reads("put out", 130, -200, AsOne(Friend("bear", 70, Pose.Hold, .6f, -290, "🪣"), Pic("campfire", 220, -200, 170)),
                    Friend("bear", 70, Pose.Cheer, .6f, -290), Pic("🪵", 220, -230, 130), Pic("smoke", 220, -110, 200).Comes(.1f)),
                Reads("hose", 430, -50, Pic(Hose, 430, -40, 250),
                    Pic(Hose, 430, -40, 250), Jet(430, 30, 600, 120)),
                Reads("match", 520, -270, Pic(Match, 520, -220, 200),
                    Pic(Match, 520, -100, 180).Moves(520, -180, .1f, .4f), Pic("🪣", 520, -230, 190)),
                Reads("wildlife", 810, -130, AsOne(Friend("🦌", 790, Pose.Stand, .7f, -220), Pic("scenery/bush", 820, -160, 260)),
                    Friend("🦌", 770, Pose.Cheer, .7f, -220), Friend("🦔", 880, Pose.Wave, .5f, -230)),
            ],
            ("If you see a fire, call for help! What do you say first?", "emergency"),
            ("Foxes, deer and beetles: one word for all of them!", "wildlife"),
            ("It has a dark head and a thin body. Don't play with it!", "match"),
            ("Never leave a campfire! What must you do before you go?", "put out"),
            ("The elephant has one on his face. The firefighters roll theirs up.", "hose"),
            ("Owl saw the smoke from above. What was it?", "forest fire"),
            ("It sleeps in a small box with forty brothers.", "match"),
            ("Water runs through it, faster than through a river.", "hose"),
            ("Who came back when the trees were green again?", "wildlife"),
            ("It's dark now, and the ashes are cold. What did Fox do?", "put out")).In(Mood.Evening);
        // The counter needs the QuizPart inside the quiz; the exclamation mark only quiets the
        // compiler and checks nothing. Trees is called again for the last page, which gives it new
        // trees of its own, without answer numbers.
        return WithCounter(quiz, quiz.Get<QuizPart>()!,
            Page(Place.Hills,
            [
                .. Trees(),
                Fireman(330, Pose.Hug, 1.8f, -420),
                Pic("scenery/fir", 20, -110, 460),
                Friend("fox", -380, Pose.Cheer, 1.6f, -420),
            ]))
            .Ends("fox", "Ten trees! And this one is called Elephant.");
    }

    // Those that Fox has promised.
    static IEnumerable<Node> Trees() => SideBySide(10, 160).Select((x, i) =>
        Named($"tree {i}", Big("scenery/fir", 100 + x, 200 + i * 3 % 4 * 25, 260 + i * 3 % 4 * 30)));

    // Whoever has the word at their feet acts when it is read, and once more when it is asked for again.
    static Node Reads(string word, float x, float y, Node waits, params IEnumerable<IPiece?> does)
    {
        // A function and not a variable, because the sign stands both in the waiting picture and
        // in the one that acts, and each needs its own plank. Its lower edge, y - 170, is also
        // that of the 340 high field.
        Node Sign() => Plank(x, y - 130, 270, 80, "#A9704A").Says(word);
        return Playing(word, x, y, 290, 340, AsOne(waits, Sign()), [.. does, Sign()]);
    }
}
