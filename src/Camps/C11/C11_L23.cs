using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Somebody has left a campfire. Forty friends pass forty buckets, and in the end a marshmallow tells who it was.</summary>
public sealed class C11_L23 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Save the forest!", "🌲");

    public override Place[] Places =>
    [
        Place.Forest,
        Place.Park,
        Place.CampSite,
        Place.Street,
        Place.Desert,
        Place.Garden,
        Place.River,
        Place.Forest,
        Place.Hills,
    ];

    public override string[] Hosts => ["bear", "owl", "fox", "rabbit", "dad", "mei", "owl", "mouse", "fox"];

    public override Word[] Words =>
    [
        new("forest fire", ForestFire),
        new("put out", PutOut),
        new("hose", Hose),
        new("match", Match),
        new("wildlife", Wildlife),
        new("emergency", Emergency),
    ];

    public override Phrase[] Phrases => ["If you see a fire, call for help.", "You must never leave a campfire.", "Put it out with water!"];

    public override Phrase[] Tale => ["The friends smell smoke in the forest.", "Elephant's trunk and forty small buckets put the fire out."];

    const string Elephant = "🐘";

    const string ForestFire = "trees on fire", Hose = "hose", Match = "match", Wildlife = "deer, hedgehog and owl",
        Emergency = "phone with a blue light", PutOut = "bear and a bucket";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(ForestFire, () =>
        [
            Pic("smoke", 60, 190, 300),
            Pic("scenery/fir", -140, 30, 480),
            Pic("scenery/fir", 130, 10, 500),
            Pic("🔥", -190, -120, 270),
            Pic("🔥", 30, -170, 250),
            Pic("🔥", 200, -110, 290),
        ]);
        Sprite.Paint(PutOut, () =>
        [
            Friend("bear", 110, Pose.Hold, .86f, -290),
            Pic("🪣", -60, 40, 210).Turned(70),
            Pic("💧", -170, -40, 110),
            Pic("💧", -210, -110, 90),
            Pic("campfire", -170, -200, 230),
        ]);
        Sprite.Paint(Wildlife, () => [Pic("🦌", -70, 40, 560), Pic("🦔", 140, -150, 340)]);
        Sprite.Paint(Emergency, () =>
        [
            Oval(150, 150, 300, 300, "#8FD0FF88"),
            Cut("M -80 0 V -60 Q -80 -150 0 -150 Q 80 -150 80 -60 V 0 Z", 14, "#4FB4FF", "#1E6FE0").At(150, 80),
            Box(150, 70, 220, 44, 16, "#3D4457"),
            Pic("📞", -60, -80, 430),
        ]);
    }

    static Node Forest(params IEnumerable<IPiece?> with) => Page(Place.Forest, with);

    static Node ForestAt(Mood hour, params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Forest, hour), with);

    // Trees that burn: how far they are to the right, how large, and how far up the hill.
    static Node[] Fire(float x, float size, float up = 0) =>
    [
        Pic("smoke", x + size * .1f, up + size * .75f - 260, size),
        Pic("scenery/fir", x - size * .5f, up + size * .35f - 260, size * 1.3f),
        Pic("scenery/fir", x + size * .5f, up + size * .4f - 280, size * 1.4f),
        .. Flames(x, size, up),
    ];

    static Node[] Flames(float x, float size, float up = 0) =>
        [Pic("🔥", x - size * .35f, up + size * .3f - 330, size * .8f), Pic("🔥", x + size * .3f, up + size * .4f - 340, size)];

    // He has a helmet, and his hose grows in his face.
    static Node Fireman(float x, Pose pose = Pose.Stand, float size = 1.7f, float y = Ground) => Friend(Elephant, x, pose, size, y, wears: "fire hat");

    // Water flies in a bow, and splashes where it comes down.
    static Node Jet(float x, float y, float toX, float toY)
    {
        var bow = $"M 0 0 Q {Point((toX - x) / 2, -200)} {Point(toX - x, y - toY)}";
        return Group("water", x, y, 0, 0, Stroke(bow, 50, "#6CCBF7"), Stroke(bow, 18, "#E2F7FF"), Pic("💦", toX - x, toY - y + 40, 240));
    }

    public Node V1()
    {
        var tale = new C11_L23_V1 { isAutoNexts = [false, false, true, false, false, false, false, true, false, false, false, false, false] };
        return tale.Tells(
            ("bear yummy", "Mmm! Who is cooking?",
                Forest(Friend("bear", -280, Pose.Nose, 2.1f, -840), Pic("smoke", 700, 200, 420).Moves(330, 240, .3f, 2.5f))),
            ("owl surprised", "That's smoke! Somebody left a campfire!",
                Page(Place.Mountains,
                    Pic("smoke", 450, 30, 420),
                    Pic("campfire", 430, -230, 230),
                    Friend("owl", -330, Pose.Fly, 1.4f, -460))),
            ("rabbit scared", "Fire! Fire!",
                ForestAt(Mood.Evening,
                [
                    .. Fire(660, 460),
                    Friend("🦌", 430, size: 1, y: -230).Feels(Feeling.Scared).Walks(-90, .2f),
                    Friend("🦔", 600, size: .8f, y: -390).Feels(Feeling.Scared).Walks(230, .4f),
                    Friend("rabbit", 100, Pose.Run, 1.35f, -540).Walks(-620, .1f),
                ])),
            ("pip worried", "Emergency! There's a forest fire at the old oak!",
                ForestAt(Mood.Evening, [.. Fire(560, 380), Friend("pip", -300, Pose.Phone, 2.2f, -700)])),
            ("mum", "Well done, Pip! Stay away from it, we're coming!",
                Page(new Backdrop(Place.Street, Mood.Evening), Pic("🚒", 900, -40, 1000).Moves(280, -40, .2f, 1.4f), Friend("👩🏻‍🚒", -540, Pose.Phone, 1.35f, -560))),
            (Elephant, "Here we are! I carry my own hose.",
                Page(new Backdrop(Place.CampSite, Mood.Evening), Pic("🚒", 700, -60, 460), Fireman(-60, Pose.PointUp, 2, -420), Friend("mouse", -700, Pose.Cheer, 1.5f, -420))),
            ("bear effort", "Make a line! He needs water!",
                Page(new Backdrop(Place.River, Mood.Evening),
                [
                    // From the water to the fire they come nearer and nearer.
                    .. new[] { "rabbit", "panda", "mei", "fox", "bear" }.Select((who, i) =>
                        Friend(who, -780 + i * (210 + i * 45), Pose.Hold, .55f + i * .26f, -150 - i * 105, "🪣")),
                ])),
            ("mouse proud", "Mine is full, too!",
                Page(new Backdrop(Place.River, Mood.Night), Friend("mouse", 0, Pose.Hold, 2.6f, -680, "🌰"), Pic("💧", 120, 60, 100).Moves(120, -300, .5f, .7f))),
            (Elephant, "Whoosh! Put it out with water!",
                ForestAt(Mood.Night,
                [
                    .. Fire(560, 400)[..^2],
                    .. Flames(560, 400).Select(flame => flame.Grows(.1f, .8f, 2.2f)),
                    Fireman(-400, Pose.Water, 1.8f, -420),
                    Jet(-180, 240, 500, -120),
                ])),
            (Elephant, "And whose marshmallow is this?",
                ForestAt(Mood.Night, Pic("smoke", 720, 60, 420), Fireman(-380, Pose.Point, 1.8f, -420), Pic("marshmallow", 330, -60, 620))),
            ("fox shy", "Mine. I only went to get some more …",
                Page(new Backdrop(Place.CampSite, Mood.Night),
                    Friend("owl", -770, Pose.Shoulders, .85f, -200),
                    Friend("bear", -420, Pose.Head, .9f, -200),
                    Fireman(720, Pose.Stand, 1, -200),
                    Friend("fox", 130, Pose.Hold, 1.8f, -620, "marshmallow"))),
            (Elephant, "You must never leave a campfire, Fox.",
                Page(new Backdrop(Place.Mountains, Mood.Evening), Fireman(-250, Pose.Sit, 2.2f, -520), Friend("fox", 540, Pose.Eyes, 1, -330).Feels(Feeling.Sad))),
            ("fox", "I'm so sorry. I'll plant ten new trees.",
                Page(Place.Hills,
                [
                    .. SideBySide(5, 190).Select((x, i) => Pic("🌱", 330 + x, -190 + i % 2 * 60, 150).Comes(.4f + i * .4f)),
                    Friend("🐿️", 700, Pose.Hold, .9f, -400, "🌰"),
                    Friend("fox", -360, Pose.Plant, 1.6f, -420),
                ])))
            .Speaks(Elephant, with: "bear");
    }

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
                    Friend("dad", -330, Pose.Hold, 1.4f, -560, Match),
                    Pic("🕯️", 330, -130, 500),
                    Friend("jun", 750, Pose.Shoulders, 1.1f))),
            ("dad happy", "My red friend is forty metres long.",
                Page(Place.Street,
                    Pic("🚒", 620, 90, 460),
                    Stroke("M 560 40 C 900 200 300 160 200 240 S 700 400 300 430 S -500 330 -420 120", 54, Color.Red),
                    Friend("👨🏻‍🚒", -420, Pose.Hold, 1.3f, -540, Hose))),
            ("pip", "Is it an emergency? Then say your name and the place.",
                Page(new Backdrop(Place.Street, Mood.Night), Pic("smoke", 470, 330, 400), Pic("🏠", 430, -40, 600), Pic("🔥", 560, 170, 330), Friend("pip", -400, Pose.Phone, 2, -560))),
        ],
        [Friend("owl", -800, Pose.Point, .9f)],
        [
            Spot("emergency", 640, 150, 380, 380,
                AsOne(Pic("🏠", 640, 120, 360), Pic("🔥", 700, 260, 190), Pic("smoke", 640, 380, 200)),
                Pic("🏠", 640, 120, 360), Pic("💦", 690, 290, 200).Comes(1), Pic("🚒", 1200, 0, 330).Moves(330, 0, .1f, .9f)).Nearer(),
            Spot("wildlife", -360, -60, 440, 400,
                AsOne(Friend("🦌", -420, Pose.Stand, .8f, -200), Pic("scenery/bush", -330, -170, 400)),
                Oval(-340, -230, 520, 130, "#F28B93", "#E0606C"),
                Friend("🦌", -450, Pose.Hold, .85f, -230, "🥕"),
                Friend("🦔", -210, Pose.Hold, .7f, -260, "🍎")).Nearer(),
            Spot("match", 60, -240, 230, 260,
                Pic(Match, 60, -200, 300),
                Pic(Match, 60, 40, 230).Moves(60, -170, .1f, .5f).Leaves(.7f), Pic("smoke", 60, 10, 200).Comes(.7f), Pic("🪣", 60, -260, 230)).Nearer(),
            Spot("hose", 520, -230, 360, 300,
                Pic(Hose, 520, -220, 330),
                Fireman(560, Pose.Hug, 1.1f, -390), Pic(Hose, 520, -290, 220)).Nearer(),
        ],
        ("It's small, but a whole forest is afraid of it.", "match", "Never play with a match!"),
        ("Who lives here without a door or a bed?", "wildlife", "Shh! The wildlife is having dinner."),
        ("It's long and red, and water shoots out.", "hose", "The elephant's little brother."),
        ("A cut finger isn't one. A burning house is!", "emergency", "Then you must phone at once."));

    // Without the fire it's dark.
    public Node V3() => Dialogue(
        ("fox happy waves wears nightcap size 1.35 at -500 -450", "The story is over. Good night!",
            $"campfire at 20 -170 size 1.7, {Elephant} wears fire hat size 1.7 at 580 -430"),
        (Elephant, "Wait, Fox. Who's still awake?", "fox surprised"),
        ("fox shoulders at -230 -480", "Bear? No. Rabbit? No … The fire!", $"campfire at 430 -60 size 2.4, {Elephant} goes"),
        ($"{Elephant} comes at 580 -430", "Right. Put it out, and pour slowly.", "fox holds 🪣 at -500 -450, campfire at 20 -130 size 2"),
        ("fox effort holds 🪣 at -360 -450", "Pfff! Good night, fire.", "campfire becomes smoke"),
        ($"{Elephant} at 330 -450", "Perfect! … Why is it so quiet?", "fox right listens at -480 -450, campfire at -80 -180 size 1.2"),
        ("bear shy comes at 20 -470 size 1.4", "Because you've put out my marshmallow, too.",
            $"fox laughs at -500 -450, {Elephant} at 620 -430, campfire at -240 -250 size .9, marshmallow at 20 0 size .6, 💦 at 230 200 size .7"))
        .Speaks(Elephant, with: "bear").In(Mood.Evening).From(5, new(Place.CampSite, Mood.Night));

    public Node V4() => NameThem([new(Place.Forest, Mood.Rain), Place.Party, Place.Street, Place.Kitchen, new(Place.Forest, Mood.Night), Place.Bedroom],
    [
        Taught("forest fire", "Rain helps to put out a forest fire."),
        Taught("put out", "Put out the candles before you go."),
        Taught("hose", "The hose is as long as the street."),
        Taught("match", "A wet match doesn't burn."),
        Taught("wildlife", "Wildlife likes it quiet."),
        Taught("emergency", "A lost sock isn't an emergency, Bear!"),
    ],
        AsOne(Pic("scenery/fir", -70, 20, 280), Pic("scenery/fir", 70, 10, 260), Pic("🌧️", 0, 125, 230).Comes(.2f)),
        AsOne(Friend("mouse", -70, Pose.Cheer, .72f, -112), Pic("🎂", 75, -30, 180), Pic("smoke", 75, 110, 130).Comes(.3f)),
        Friend(Elephant, 0, Pose.PointUp, .72f, -112, wears: "fire hat"),
        AsOne(Pic("🪣", 0, -20, 210), Pic(Match, 0, 200, 200).Moves(0, 80, .1f, .4f), Pic("💦", 70, 130, 150).Comes(.5f)),
        AsOne(Friend("🦌", -30, Pose.Sleep, .66f, -112), Pic("💤", 70, 150, 130).Comes(.5f)),
        Friend("bear", 0, Pose.Hold, .62f, -112, "🧦").Feels(Feeling.Cries));

    public Node V5()
    {
        const string opening = "A campfire is only good if it stays small. Help me!";
        (string Name, Sprite Picture, string Line)[] things =
        [
            ("stones", "🪨", "First a ring, so that it can't run away."),
            ("wood", "🪵", "What does the fire eat? Something dry."),
            ("match", PictureOf("match"), "I need one small thing from the box."),
            ("marshmallow", "marshmallow", "Now we're hungry! Something sweet on a stick."),
            ("bucket", "🪣", "And before we sleep? The fire must go out!"),
        ];
        const float x = 130, y = -210;
        Node[] ring = [.. Enumerable.Range(0, 9).Select(i => Pic("🪨",
            x + 250 * MathF.Cos(i * MathF.Tau / 9),
            y + 70 * MathF.Sin(i * MathF.Tau / 9),
            110))];
        Node fire = Pic("campfire", x, y + 170, 440), mei = Friend("mei", 540, Pose.Clap, .85f, y);
        // With each thing somebody comes to the fire, and in the end all are asleep.
        Node[][] stages =
        [
            [],
            [mei, .. ring],
            [mei, Friend("bear", -330, Pose.Cheer, .85f, y), .. ring, Pic("🪵", x, y + 70, 250)],
            [mei, Friend("bear", -330, Pose.Stand, .85f, y), Friend("fox", 840, Pose.Clap, .85f, y), .. ring, fire],
            [
                Friend("mei", 540, Pose.Eat, .85f, y, "marshmallow"),
                Friend("bear", -330, Pose.Eat, .85f, y, "marshmallow"),
                Friend("fox", 840, Pose.Eat, .85f, y, "marshmallow"),
                .. ring,
                fire,
            ],
            [
                Friend("fox", 640, Pose.Sleep, .85f, y),
                Friend("bear", -330, Pose.Sleep, .85f, y),
                .. ring,
                Pic("🪵", x, y + 70, 240),
                Pic("smoke", x, y + 260, 330),
                Pic("💤", 640, 170, 170),
            ],
        ];
        var part = new C11_L23_V5
        {
            isGlad = true,
            problems = ["dad".Asks(opening, ""), .. things.Select(t => "dad".Asks(t.Line, t.Name))],
            answerTypeList = [.. things.Select((_, i) => (Item.ItemType)(i + 1))],
        };
        Vector2[] lying = [new(-240, -290), new(510, -290), new(-440, -290), new(850, -290), new(680, -290)];
        return On(Place.Desert, Scene(part,
        [
            Group("opening", 0, 0, 0, 0,
                Friend("dad", -330, Pose.Kneel, 1.7f, -600),
                Pic("campfire", 300, -250, 170),
                Friend("mouse", 520, Pose.Clap, 1, -330)),
            .. things.Select(_ => Later(Group("question", 0, 0, 0, 0, Friend("dad", -700, Pose.Kneel, 1.05f)))),
            Later("excercise", AsOne(
            [
                new Node("stages") { With = { new LineByLine(), stages.Select((stage, i) => i == 0 ? Stage(stage) : Later(Stage(stage))) } }.Fill(),
                Group("fireplace", x, y, 640, 420, new Shape { Color = Color.Clear }, new SlotPanel { acceptTypeList = [.. part.answerTypeList] }),
                .. things.Zip(lying, (thing, at) => (thing, at)).Select((t, i) => Thing<CampfireItem>(t.thing.Name, t.thing.Picture, i, t.at, 190)),
            ])),
        ])).In(Mood.Night);

        static Node Stage(Node[] things) => new Node("stage") { With = { things.Select(t => t.Copy()) } }.Fill();
    }

    public Node V6()
    {
        (string Told, string[] Words, Backdrop Place, Node Before, Node After)[] rules =
        [
            ("If you see a fire, call for help.", ["If", "you", "see", "a fire,", "call for help."], new(Place.Forest, Mood.Evening),
                AsOne([.. Fire(560, 380, up: 330), Friend("pip", -130, Pose.Phone, 1.2f, -220)]),
                AsOne([.. Fire(560, 380, up: 330)[1..^2], Pic("💦", 560, 230, 300), Pic("🚁", 560, 420, 330), Friend("pip", -130, Pose.Cheer, 1.2f, -220)])),
            ("You must never leave a fire.", ["You", "must", "never", "leave", "a fire."], new(Place.CampSite),
                AsOne(Pic("campfire", 560, 220, 400), Friend("fox", -130, Pose.Run, .95f, -130)),
                AsOne(Pic("campfire", 560, 220, 400), Friend("fox", 250, Pose.Hold, .95f, -130, "marshmallow").Feels(Feeling.Shy))),
            ("You must put it out.", ["You", "must", "put", "it", "out."], new(Place.CampSite, Mood.Night),
                AsOne(Pic("campfire", 480, 200, 360), Friend("bear", 0, Pose.Hold, 1, -170, "🪣")),
                AsOne(Pic("smoke", 480, 260, 400), Pic("💦", 330, 200, 200), Friend("bear", 0, Pose.Cheer, 1, -170))),
        ];
        // On them the words dry.
        static IEnumerable<Node> Lines(float from, params IEnumerable<float> heights) =>
            heights.Select(y => Cord("#F4E3C3", 8, new(from, y), new(200, y - 14), new(980, y)));

        const string opening = "Three rules, and all the words are wet! Build them again.";
        var (row, places) = BuiltSentences.Row(5, 0);
        var part = new C11_L23_V6
        {
            descriptionCount = 1,
            contentList = [opening],
            clipList = [Spoken(opening, "bear")],
            problems = [.. rules.Select(r => Ask(r.Told))],
            answer = [.. rules.Select(r => new StringArray { _subText = r.Words })],
            masks = places,
        };
        // With the last word but one people already do what the rule says.
        foreach (var rule in rules) places[^2].Add(new ComesAlive { Waits = rule.Before, Does = rule.After, Stays = false });
        string[] cards = ["a fire,", "a fire.", "call for help.", "If", "it", "leave", "must", "never", "out.", "put", "see", "You", "you"];
        var words = BuiltSentences.Cards(cards, -212, part.onBtnClick);
        part.tran_panel = Later(Group("building", 0, 0, 0, 0, row, words));
        words.Show();
        return On(Place.Garden, Scene(part,
        [
            Group("opening", 0, 0, 0, 0,
            [
                .. Lines(-150, 350, 190, 30),
                .. cards.Zip(
                    InRows(13, 5, 222, 160, 390, 140),
                    (w, at) => Panel("wet", at.X, at.Y, 218, 110, "#BFE6FF", Text(w, 42, 0, 0, 212, weight: 800)).Turned(-(at.X % 14 - 7))),
                Fireman(-480, Pose.Sit, 2, -440),
            ]),
            // Whoever shows a rule says it.
            .. rules.Select(r => Later(Group("rule", 0, 0, World.Width, World.Height,
            [
                r.Place,
                r.Before,
                Later(r.After),
                Flat("lawn", 0, -250, 1960, 620, "#8FCB6B", 0),
                .. Lines(-540, -64, -168, -272),
                Fireman(-790, size: 1.5f, y: -390).Sounds(Spoken(r.Told, "bear"), .3f),
            ]))),
            part.tran_panel,
        ]));
    }

    public Node V7() => LookFirst.ThenTap(Place.River, [],
        [],
        [
            Spot("forest fire", -750, 40, 340, 460,
                AsOne(Fire(-750, 270, up: 100)),
                Pic("scenery/fir", -860, -30, 380), Pic("scenery/fir", -640, -40, 400), Pic("🌧️", -740, 260, 330).Comes(.1f)).Nearer(1.4f, up: 120),
            Spot("emergency", -60, 10, 270, 430,
                Friend("pip", -60, Pose.Phone, .9f, -220),
                Friend("pip", -60, Pose.Cheer, .9f, -220), Pic("🚁", 1200, 400, 300).Moves(230, 380, .1f, 1.2f)).Nearer(1.35f, up: 170),
            Spot("wildlife", 750, 10, 380, 440,
                AsOne(Friend("🦌", 800, Pose.Drink, 1.1f, -190), Friend("🦔", 640, Pose.Drink, .45f, -250)),
                Friend("🦌", 810, Pose.Cheer, 1.1f, -190), Friend("🦔", 650, Pose.Wave, .55f, -250)).Nearer(1.6f, up: 70),
            Spot("put out", -350, -200, 440, 360,
                AsOne(Friend("bear", -430, Pose.Hold, .85f, -390, "🪣"), Pic("campfire", -200, -270, 240)),
                Friend("bear", -430, Pose.Cheer, .85f, -390), Pic("💦", -200, -180, 230).Leaves(.8f), Pic("🪵", -200, -320, 150), Pic("smoke", -200, -180, 260).Comes(.6f)).Nearer(),
            Spot("hose", 310, -230, 380, 330,
                AsOne(Friend("👨🏻‍🚒", 240, Pose.Kneel, .85f, -390), Pic(Hose, 430, -290, 230)),
                Friend("👨🏻‍🚒", 240, Pose.SitOnTheGround, .85f, -390).Feels(Feeling.Asleep),
                Pic(Hose, 430, -290, 230), Pic("nightcap", 425, -170, 150).Comes(.2f), Pic("💤", 530, -80, 120).Comes(.6f)).Nearer(),
        ],
        ("The trees are orange, but it isn't autumn.", "forest fire", "A forest fire! Phone first, and stay away."),
        ("Water on it, sand on it. What's Bear doing?", "put out", "Pfff! All dark."),
        ("A blue light, a phone, a quick voice.", "emergency", "Help is on its way."),
        ("Firefighters roll it up after work.", "hose", "It's as tired as they are."),
        ("They drink at the river when nobody is looking.", "wildlife", "Look, but don't touch.")).In(Mood.Evening);

    // Lies about, and can be dragged.
    static Node Thing<T>(string name, Sprite picture, int number, Vector2 at, float size) where T : Item, new() => Group(name, at.X, at.Y, size, size,
        new Shape { Color = Color.Clear },
        new T { itemType = (Item.ItemType)(number + 1) },
        Pic(picture, 0, 0, size),
        WrongSign(size * .6f));

    public Node V8()
    {
        (string Name, Sprite Picture, bool IsGood, float X, float Y, float Size)[] things =
        [
            ("wood", "🪵", false, -800, -270, 230),
            ("bucket of water", "🪣", true, -560, -290, 210),
            ("newspaper", "📰", false, -130, -310, 170),
            ("rain cloud", "🌧️", true, -700, 230, 290),
            ("hose", PictureOf("hose"), true, -330, -280, 220),
            ("wind", "blowing-cloud", false, -350, 350, 230),
            ("sand", "sand", true, 600, -290, 210),
            ("watering can", "watering-can", true, 830, -260, 220),
        ];
        string[] opening = ["My trunk is empty. What else helps to put out a fire?", "Be careful! Some of these things feed it."];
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
            Friend("🦔", 600, Pose.Wave, .65f, -260),
            Friend("🦌", 800, Pose.Stand, 1, -230),
            Friend("🐿️", -190, Pose.Hold, .65f, -240, "🌰"),
            Friend("🐇", 490, Pose.Cheer, .9f, -290),
        ];
        part.fireList =
        [
            .. new[] { 560f, 450, 340, 240, 150 }.Select((size, i) => AsOne(
            [
                Fireman(-440, i < 3 ? Pose.Stand : Pose.Laugh, 1.1f, -230),
                .. back.Take(i).Select(animal => animal.Copy()),
                Pic("smoke", 280, -130 + size * .7f, size * .8f),
                Pic("scenery/fir", 60, 0, 430),
                Pic("scenery/fir", 390, 10, 450),
                Pic("🔥", 240 - size * .42f, -240 + size * .3f, size * .7f),
                Pic("🔥", 240 + size * .4f, -240 + size * .3f, size * .75f),
                Pic("🔥", 240, -240 + size * .42f, size),
            ])),
            AsOne(
            [
                .. new[] { Color.Red, Color.Orange, Color.Yellow, Color.Green, Color.Blue, Color.Purple }.Select((color, i) =>
                    Stroke($"M {-640 + i * 36} 0 A {640 - i * 36} {640 - i * 36} 0 0 1 {640 - i * 36} 0", 38, color.Lighter(.3f)).At(180, -200)),
                Pic("scenery/fir", 60, 0, 430),
                Pic("scenery/fir", 390, 10, 450),
                .. back.Select(animal => animal.Copy()),
                Fireman(180, Pose.Wave, 1.9f, -380),
            ]),
        ];
        foreach (var fire in part.fireList.Skip(1)) fire.Hide();
        return On(Place.Forest, Scene(part,
        [
            Group("opening", 0, 0, 0, 0, [.. Fire(560, 460), Friend(Elephant, -380, size: 2, y: -420).Feels(Feeling.Worried), Pic("fire hat", -190, 183, 370).Floating()]),
            Later(Group("warning", 0, 0, 0, 0,
            [
                .. part.fireList.Take(1).Select(fire => fire.Copy()),
                .. things.Select(t => Pic(t.Picture, t.X, t.Y, t.Size)),
            ])),
            Later("excercise", AsOne(
            [
                .. part.fireList,
                Group("fireplace", 230, 0, 700, 560, new Shape { Color = Color.Clear }, new SlotPanel { acceptTypeList = [Item.ItemType.i1] }),
                .. things.Select(t => Thing<C11_L23_V8_Item>(t.Name, t.Picture, t.IsGood ? 0 : 1, new(t.X, t.Y), t.Size)),
            ])),
        ]));
    }

    public Node V9()
    {
        var quiz = new CardQuizPart().LooksFor(Place.Hills,
            [.. Trees().Select((tree, i) => tree.With(answer: i + 1)), Host()],
            [
                Reads("forest fire", -470, -195, Pic(ForestFire, -470, -150, 290),
                    Pic("scenery/fir", -540, -130, 280), Pic("scenery/fir", -400, -140, 270), Pic("🌧️", -470, 60, 250).Comes(.1f)),
                Reads("emergency", -210, -90, Friend("pip", -210, Pose.Phone, .8f, -190),
                    Friend("pip", -210, Pose.Cheer, .8f, -190), Pic("🚨", -210, 220, 170).Comes(.1f)),
                Reads("put out", 50, -195, AsOne(Friend("bear", 50, Pose.Hold, .75f, -270, "🪣"), Pic("campfire", 50, -240, 150)),
                    Friend("bear", 50, Pose.Cheer, .75f, -270), Pic("🪵", 50, -260, 110), Pic("smoke", 50, -150, 190).Comes(.1f)),
                Reads("hose", 310, -90, Pic(Hose, 310, -70, 270),
                    Fireman(330, Pose.PointUp, .8f, -190)),
                Reads("match", 570, -195, Pic(Match, 570, -170, 250),
                    Pic(Match, 570, 60, 230).Moves(570, -80, .1f, .4f), Pic("🪣", 570, -190, 220), Pic("💦", 640, -50, 160).Comes(.4f)),
                Reads("wildlife", 825, -90, AsOne(Friend("🦌", 800, Pose.Stand, .8f, -190), Pic("scenery/bush", 840, -130, 280)),
                    Friend("🦌", 780, Pose.Cheer, .8f, -190), Friend("🦔", 890, Pose.Wave, .6f, -200)),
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
            ("It's dark now, and the ashes are cold. What did Fox do?", "put out"));
        return WithCounter(quiz, quiz.Get<QuizPart>()!,
            Page(Place.Hills,
            [
                .. Trees(),
                Fireman(330, Pose.Hug, 1.9f, -420),
                Pic("scenery/fir", 30, -130, 460),
                Friend("fox", -400, Pose.Point, 1.35f, -430),
            ]))
            .Ends("fox", "Ten trees! And this one is called Elephant.");
    }

    // Those that Fox has promised.
    static IEnumerable<Node> Trees() => SideBySide(10, 160).Select((x, i) =>
        Named($"tree {i}", Big("scenery/fir", 120 + x, 40 + i * 3 % 4 * 20, 430 + i * 3 % 4 * 40)));

    // Whoever has the word at their feet acts when it is read.
    static Node Reads(string word, float x, float y, Node waits, params IEnumerable<IPiece?> does)
    {
        Node Sign() => Plank(x, y - 130, 256, 80, "#A9704A").Says(word);
        return Spot(word, x, y, 290, 340, AsOne(waits, Sign()), [.. does, Sign()]);
    }
}
