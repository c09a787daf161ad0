using System.Runtime.CompilerServices;
using static Kestova.Camps.Answering;
using static Kestova.Lessons.Pages;

namespace Kestova.Camps;

/// <summary>Pip digs for worms and finds her great-great-grandmother.</summary>
public sealed class C9_L10 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Pip's great-great-grandmother", "🦕");

    public override Place[] Places =>
    [
        Place.Garden,
        Place.Forest,
        Place.Museum,
        Place.Museum,
        Place.Laboratory,
        Place.Cave,
        Place.Jungle,
        Place.Library,
        Place.Beach,
    ];

    public override string[] Hosts => ["pip", "owl", "owl", "mei", "fox", "owl", "owl", "mouse", "pip"];

    public override Word[] Words =>
    [
        new("dinosaur", "🦕"),
        new("claws", Claws),
        new("volcano", "🌋"),
        new("fossil", Fossil),
        new("sharp", Sharp),
        new("enormous", Enormous),
        new("millions of years", Ages),
    ];

    public override Phrase[] Phrases => ["It had a long neck and a small head.", ("It was longer than a bus.", "dinosaur")];

    public override Phrase[] Tale => ["Pip finds a fossil.", "\"Birds come from dinosaurs,\" says Owl.", "Bear laughs, but Pip shows him her claws.", "Owl is right."];

    const string Claws = "dinosaur-foot", Fossil = "Pip's stone", Print = "three toes", Sharp = "sharp scissors",
        Enormous = "enormous footprint", Ages = "millions of years", Feathered = "small dinosaur";

    static readonly string[] bones = ["head", "neck", "ribs", "legs", "tail"];

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Print, 512, () => Footprint("#8A6A48"));
        Sprite.Paint(Fossil, 512, () =>
        {
            var foot = Footprint("#F3E8D0");
            foot.Zoom = .66f;
            return Group("", 0, 0, 600, 600, Pill("stone", 0, -12, 560, 500, "#747C92"), Pill("stone", 0, 10, 550, 480, "#A3ABBE"), foot);
        });
        Sprite.Paint(Sharp, () => [Pic("🍅", 130, -130, 320), Pic("✂️", -90, 70, 430), Pic("✨", -230, 210, 150)]);
        Sprite.Paint(Enormous, () => [Footprint("#C79B62"), Pic("🚗", 0, -120, 210)]);
        Sprite.Paint(Ages, () => [Pill("hill", 90, -230, 480, 230, "#8BD46A"), Pic("🌳", 200, -130, 110), Pic("⏳", -90, 20, 560)]);
        foreach (var bone in bones) Sprite.Paint($"bone {bone}", () => [.. Bone(bone)]);
    }

    static Node Footprint(Color colour) => Group("", 0, 0, 600, 600,
        Pill("heel", 0, -170, 230, 210, colour),
        Pill("toe", -135, 50, 112, 370, colour).Turned(30),
        Pill("toe", 0, 90, 122, 420, colour),
        Pill("toe", 135, 50, 112, 370, colour).Turned(-30));

    static Node[] Bone(string which)
    {
        Color white = "#FBF1DC", edge = "#CDB88F";
        Node Piece(float x, float y, float width, float height, float angle = 0) => Group("bone", x, y, width, height,
            new Shape { Color = white, Bottom = edge, Radius = Math.Min(width, height) / 2, Border = 7, BorderColor = "#B79F74" }).Turned(angle);
        return which switch
        {
            "head" =>
            [
                Piece(90, 30, 330, 270),
                Piece(-110, -30, 360, 170),
                Pill("eye", 60, 70, 90, 90, "#6B5B45"),
                Pill("nose", -230, 0, 34, 34, "#6B5B45"),
                Flat("mouth", -120, -62, 250, 12, "#B79F74", 6),
            ],
            "neck" => [.. Enumerable.Range(0, 6).Select(i => Piece(-220 + i * 88, 220 - i * 88, 150, 104, -45))],
            "ribs" =>
            [
                .. Enumerable.Range(0, 6).Select(i => Piece(-225 + i * 90, 10 - MathF.Abs(i - 2.5f) * -18, 44, 380 - MathF.Abs(i - 2.5f) * 60)),
                .. Enumerable.Range(0, 6).Select(i => Piece(-250 + i * 100, 190, 124, 100)),
            ],
            "legs" =>
            [
                Piece(-150, 90, 84, 380),
                Piece(150, 90, 84, 380),
                Piece(-170, -130, 84, 230, 8),
                Piece(130, -130, 84, 230, 8),
                Piece(-205, -245, 210, 84),
                Piece(95, -245, 210, 84),
            ],
            _ => [.. Enumerable.Range(0, 7).Select(i => Piece(-240 + i * 80, 70 - i * 26, 116 - i * 9, 108 - i * 12, -14))],
        };
    }

    static C9_C10_V1_Struct Section(string who, string told, int smallAt, Node small, Node page) => new()
    {
        _structAudio = InOneBreath(told, who),
        _structText = Lines(told),
        _structObj = page,
        _smallObj = small,
        _show_small_Num = smallAt,
    };

    static Node Hole(float x) => Pill("hole", x, -330, 420, 110, "#7A5133");

    public Node V1()
    {
        static Node Small(Sprite what) => Group("small", 560, 150, 400, 400,
            new Shape { Color = "#FFFDF5", Radius = 200, Border = 12, BorderColor = Color.Yellow, Touchable = false },
            Pic(what, 0, 0, 290));
        var chair = Group("small", 600, 60, 400, 600, Pic("🪑", 0, -230, 400), Friend("bear", 0, Pose.Head, .7f, -110).Feels(Feeling.Scared));
        var part = new C9_L10_V1
        {
            structs =
            [
                Section("pip", "I was looking for worms. | Tock! My beak hit something hard.", 2, Small("💫"),
                    Page(Place.Garden, Hole(80), Friend("pip", -120, Pose.Dig, 1.3f), Pic("🪱", 260, -240, 150))),
                Section("pip surprised", "It was a strange stone. | There was a foot in it!", 2, Small(Print),
                    Page(Place.Garden, Hole(160), Pic("🪨", 160, -230, 330), Friend("pip", -260, Pose.Kneel, 1.3f))),
                Section("owl", "That's a fossil, Pip. | It's millions of years old!", 2, Small("⏳"),
                    Page(Place.Garden,
                        Friend("owl", -420, Pose.Hold, 1.25f, holds: "🔍"),
                        Pic(Fossil, 60, -200, 400),
                        Friend("pip", 460, Pose.Listen, 1))),
                Section("bear laughs", "Look, it has feet like yours! | Was your grandmother a stone?", 2, Small(Fossil).With(Pic("🧣", 0, -30, 250)),
                    Page(Place.Garden,
                        Friend("bear", -420, Pose.Laugh, 1.2f),
                        Pic(Fossil, 20, -220, 330),
                        Friend("pip", 330, Pose.Stand, 1.05f).Feels(Feeling.Angry))),
                Section("owl", "Don't laugh, Bear. | Birds come from dinosaurs!", 2, Small(Feathered),
                    Page(Place.Garden, Friend("owl", -420, Pose.Read, 1.25f), Friend("bear", 60, Pose.Stand, 1.1f).Feels(Feeling.Surprised))),
                Section("pip proud", "Me? A dinosaur? | Then look at my claws, Bear!", 2, Small(Claws),
                    Page(Place.Garden,
                        Friend("pip", -380, Pose.Kick, 1.4f).Feels(Feeling.Proud),
                        Friend("bear", 120, Pose.Stand, 1.1f).Feels(Feeling.Surprised))),
                Section("pip shouts", "Roar! | Hmm. Peep.", 1, chair,
                    Page(Place.Garden, Friend("pip", -300, Pose.Shout, 1.6f))),
            ],
            s_parent = Group("stage", 0, 0, World.Width, World.Height),
            stopedGameObject = Page(Place.Garden, Hole(0), Pic(Fossil, 0, -150, 460), Pic("✨", 210, 50, 130)),
        };
        return On(Place.Garden,
            Scene(part, part.s_parent, Models([part.stopedGameObject, .. part.structs.SelectMany(s => new[] { s._structObj, s._smallObj })])));
    }

    // Ferns as high as trees, in a warm evening light.
    static Node LongAgo(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Forest, Mood.Evening),
        [Pic("🌿", -800, -100, 560), Pic("🌿", 830, -80, 600), .. with]);

    public Node V2() => By(new C9_L10_V2
    {
        customContents =
        [
            new()
            {
                contentNumber = 0,
                contentTexts = ["There were no people, …", "… no cars …", "… and no ice cream."],
                delaySeconds = [1.4f, .8f],
                contentAudios = [Spoken("There were no people, no cars and no ice cream.")],
            },
            new()
            {
                contentNumber = 7,
                contentTexts = ["The enormous ones disappeared, …", "… but the small ones with feathers stayed."],
                delaySeconds = [2],
                contentAudios = [Spoken("The enormous ones disappeared, but the small ones with feathers stayed.")],
            },
        ],
    }, () => Story(
        ("There were no people, no cars and no ice cream.",
            LongAgo(Friend("owl", -480, Pose.Point, 1.15f), Friend("fox", 240, Pose.Stand, 1.15f).Does(Pose.Fall, 2.6f).Feels(Feeling.Scared, 2.2f))),
        ("The volcano was louder than a thunderstorm.",
            LongAgo(
                Pic("🌋", 260, 60, 900).Turns(2, .6f, .1f).Wobbles(-2, .8f, .1f),
                Pic("smoke", 260, 470, 300).Comes(.6f),
                Friend("bear", -440, Pose.Ears, 1.15f))),
        ("Some dinosaurs were enormous.",
            LongAgo(
                Pic(Claws, -520, -60, 720).Moves(-520, 260, .2f, .7f).Moves(-520, -60, 1, .3f),
                Pic(Claws, 360, 260, 720).Moves(360, -60, .6f, .4f),
                Friend("mouse", -60, Pose.Head, .8f).Feels(Feeling.Scared))),
        ("And some were smaller than a hen!",
            LongAgo(
                Friend("fox", 320, Pose.Stand, 1.15f).Feels(Feeling.Surprised),
                Pic("🐔", -560, -190, 330),
                Pic(Feathered, 60, -250, 200).Moves(-320, -250, 1, 1.2f),
                Pic("🍞", 60, -130, 120).Moves(-320, -130, 1, 1.2f))),
        ("Many of them ate leaves all day long.",
            LongAgo(Pic("🦕", 330, 60, 930), Friend("rabbit", -420, Pose.Hold, 1.2f, holds: "🥗").Feels(Feeling.Surprised, 1.4f))),
        ("Others had sharp teeth, and they didn't like salad.",
            LongAgo(Pic("🦖", 360, 90, 890), Friend("rabbit", -640, Pose.Kneel, 1.05f).Feels(Feeling.Scared), Friend("owl", -420, Pose.Stand, 1.1f))),
        ("Dinosaurs laid eggs in round nests.",
            LongAgo(
                Pill("nest", 120, -300, 900, 200, "#A9704A"),
                Pic("🥚", -160, -170, 300),
                Pic("🥚", 120, -150, 300).Wobbles(10, .8f, .1f).Leaves(1.5f),
                Pic("🐣", 120, -150, 330).Appears(1.5f),
                Pic("🥚", 400, -170, 300))),
        ("The enormous ones disappeared, but the small ones with feathers stayed.",
            LongAgo(
                Pic("🌳", 420, 80, 860),
                Pic("🦕", -380, 60, 800).Leaves(2.2f),
                Pic(Feathered, -60, -230, 230).Moves(330, 250, 2.6f, 1.4f),
                Pic(Feathered, 120, -260, 210).Moves(540, 190, 2.8f, 1.4f))),
        ("Today they wake you up at five o'clock!",
            Page(
                new Backdrop(Place.Bedroom, Mood.Evening),
                Friend("bear", 330, Pose.SleepInBed, 1.2f).Feels(Feeling.Surprised, 1.6f),
                Friend("pip", -440, Pose.Sing, 1.2f),
                Clock(5, 0, -760, 250, 250)))));

    /// <summary>A golden ring around what a line is about, and what else belongs to it.</summary>
    static Node Light(float x, float y, float width, float height, params IEnumerable<Node> with) => Later(Group("light", 0, 0, 0, 0,
    [
        Group("ring",
            x, y, width, height,
            new Shape { Color = Color.Clear, Radius = Math.Min(width, height) / 2, Border = 16, BorderColor = Color.Yellow, Touchable = false },
            new PopUp()),
        .. with,
    ]));

    static C9_L10_V3_Data Exhibit(string who, string told, Node[] lights, params IEnumerable<IPiece?> with)
    {
        var hall = Page(Place.Museum, with);
        hall.Lowered = true;
        return Heard<C9_L10_V3_Data>(who, told, Group("exhibit", 0, 0, World.Width, World.Height, [.. lights, hall]));
    }

    public Node V3() => OnStage(new C9_L10_V3(), Place.Museum,
        Exhibit("owl", "It had a long neck and a small head. | It was longer than a bus. Longer than two buses! | "
            + "Its legs looked like trees. | And its tail went round the corner.",
            [
                Light(-60, 245, 400, 440),
                Light(152, 45, 1020, 840, Pic("🚌", -30, -240, 330), Pic("🚌", 330, -240, 330)),
                Light(218, -225, 600, 270, Pic("🌳", -190, -210, 260), Pic("🌳", 600, -210, 260)),
                Light(500, -70, 340, 340, Friend("fox", 820, Pose.UseATelescope, .75f)),
            ],
            Friend("owl", -720, Pose.Point, 1.05f), Pic("🦕", 170, 90, 980)),
        Exhibit("owl", "T. rex had an enormous mouth. | Its teeth were longer than bananas. | "
            + "But its arms were short. | Two claws on each hand! It couldn't clap.",
            [
                Light(20, 150, 380, 200),
                Light(20, 130, 340, 150, Pic("🍌", -440, 200, 230)),
                Light(0, 20, 380, 190),
                Light(0, 20, 380, 190, Friend("fox", -440, Pose.Clap, .8f)),
            ],
            Friend("owl", -760, Pose.Point, 1), Pic("🦖", 230, 100, 920)),
        Exhibit("pip", "This one was smaller than a cat. | It had feathers on its arms. | "
            + "It had sharp little claws. | And it had my nose! Hello, great-great-grandmother!",
            [
                Light(240, -60, 640, 640, Pic("🐈", 740, -210, 330)),
                Light(178, -180, 270, 190),
                Light(108, -150, 200, 110),
                Light(92, -42, 180, 120),
            ],
            Panel("glass", 240, -50, 800, 720, "#E9F8FF"), Pic(Feathered, 240, -60, 560), Friend("pip", -430, Pose.Hug, 1.25f).FacingRight()));

    public Node V4()
    {
        const string told = "The long dinosaur fell down! | Bear only wanted to shake hands. | Can you put it together again?";
        (string Name, float X, float Y, float Size)[] places =
        [
            ("head", -30, 405, 200),
            ("neck", 102, 322, 220),
            ("ribs", 305, 160, 320),
            ("legs", 305, 5, 280),
            ("tail", 548, 222, 300),
        ];
        (string Name, string Line)[] asked =
        [
            ("head", "Where does the small head go?"),
            ("neck", "The neck was longer than Dad's car."),
            ("ribs", "These ribs look like a boat."),
            ("legs", "It needs something to stand on."),
            ("tail", "And what did it wave with?"),
        ];
        var part = new C9_L10_V4
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            contentList = Lines(told),
            _clipList = InOneBreath(told, "mei worried"),
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Name},{a.Name}"))],
        };
        // They lie on the floor in no order.
        string[] floor = ["legs", "tail", "head", "ribs", "neck"];
        var cards = CardsToDrag(part, [.. floor.Select(b => (b, (Sprite)$"bone {b}"))], 222, i => new(-190 + i * 236, -230 + i % 2 * 14));
        PlacesFor(part, [.. places.Select(p => Group(p.Name, p.X, p.Y, p.Size * .72f, p.Size * .72f,
            new Shape { Color = Color.Clear },
            ShadowOf($"bone {p.Name}", p.Size),
            Later(p.Name, Pic($"bone {p.Name}", 0, 0, p.Size, new PopUp()))))]);
        var whole = Group("whole", 300, 190, 0, 0,
            places.Select(p => Pic($"bone {p.Name}", p.X - 300, p.Y - 190, p.Size))).Turns(9, .5f, .5f).Turns(0, 1.4f, .5f);
        var skeleton = Group("skeleton", 0, 0, 0, 0, [Friend("bear", -460, Pose.Stand, .72f).Feels(Feeling.Shy), .. part.slotItemList]);
        return On(Place.Museum, Scene(part,
            Host(),
            Flat("stand", 330, -118, 900, 26, "#C98E5C", 13),
            skeleton,
            cards,
            Later("EndFrame",
                AsOne(new Instead { of = skeleton }, whole, Friend("bear", -460, Pose.Clap, .72f).Feels(Feeling.Happy)))));
    }

    public Node V5()
    {
        const string told = "My machine goes back millions of years! | First I must pack my bag. | What was there, and what wasn't?";
        var part = new C9_L10_V5
        {
            intStr = Lines(told),
            initAudio = InOneBreath(told, "fox proud"),
            problems =
            [
                Ask("Who carried a house between the dinosaurs' feet?", "turtle"),
                Ask("Who lay in the river then and lies there today, with sharp teeth?", "crocodile"),
                Ask("What did the enormous leaf eaters find on the ground?", "fern"),
                Ask("I can't call Mum from there. What stays at home?", "phone"),
                Ask("What must I eat before I go?", "pizza"),
            ],
        };
        // What was there flies into the machine, and the rest stays here.
        static Node Packed(Sprite what, float x, float y, float size) => Pic(what, x, y, size).Moves(-790, 60, .1f, .9f).Leaves(1);
        return On(Place.Laboratory, Scene(part,
        [
            Flat("shelf", 330, 60, 860, 32, "#C98E5C", 14),
            .. part.Standing(
                (Card("turtle", "🐢", "Yes! Turtles were there, too.", "Turtles don't like my machine."),
                    Spot("turtle", -170, -215, 280, 250, Pic("🐢", -170, -220, 270), Packed("🐢", -170, -220, 270))),
                (Card("crocodile", "🐊", "Right. He looked nearly the same.", "Not him. Close the door!"),
                    Spot("crocodile", 280, -190, 440, 300, Pic("🐊", 280, -190, 420), Packed("🐊", 280, -190, 420))),
                (Card("fern", "🌿", "Yes, there was salad everywhere.", "Rabbit wants that, not me."),
                    Spot("fern", 740, -170, 330, 330, Pic("🌿", 740, -170, 330), Packed("🌿", 740, -170, 330))),
                (Card("pizza", "🍕", "No pizza for millions of years? I'm staying here!", "Hands off! That's my lunch."),
                    Spot("pizza", 550, 200, 280, 270, Pic("🍕", 550, 200, 260), Pic("🍕", 550, 200, 260).Moves(-620, 60, .1f, .9f).Leaves(1.1f))),
                (Card("phone", "📱", "Right. Nobody could answer.", "It isn't ringing."),
                    Spot("phone", 120, 190, 260, 260,
                        Pic("📱", 120, 190, 220),
                        Pic("📱", 120, 190, 220).Turns(-90, .1f, .5f), Pic("💤", 250, 320, 130).Comes(.7f)))),
            Pic("time-machine", -790, 30, 620).Wobbles(2, .5f, .1f),
            Friend("fox", -650, Pose.Point, .95f),
        ]));
    }

    public Node V6()
    {
        (string Name, Sprite Picture, string Told, string Question, string Right, string Wrong)[] words =
        [
            ("claws",
                Claws, "These claws were good for digging.", "A cat hides them in her soft feet.", "Yes. Only the mouse knows.",
                "They're at the end of a foot."),
            ("volcano", PictureOf("volcano"), "This volcano is asleep now.",
                "The mountain is hot inside. What is it?", "Right, and don't cook on it!", "It smokes, and it isn't a chimney."),
            ("fossil",
                Fossil, "A fossil was an animal once, and now it's stone.", "Pip's beak hit one.", "Tock! That's it.",
                "Think of a stone with a bone."),
            ("sharp",
                Sharp, "Sharp teeth cut, and flat teeth chew.", "Pencil, cheese knife and shark's tooth are all …", "Ouch! Right.",
                "Your finger says: careful!"),
            ("enormous",
                Enormous, "An enormous foot stood here.", "Bigger than big, bigger than huge!", "Yes! A word with a big tummy.",
                "Bear fits into that footprint."),
            ("millions of years",
                Ages, "For millions of years nobody saw this.", "How long ago did T. rex have breakfast?",
                "And he was hungry again at ten.", "Longer ago than yesterday!"),
        ];
        string[] told = ["These walls are older than everybody. Look what's in them!", .. words.Select(w => w.Told)];
        var part = new C9_L10_V6
        {
            intStr = told,
            initAudio = Spoken(told),
            problems = [.. words.Select(w => Ask(w.Question, w.Name, w.Wrong))],
        };
        // Each of them shows what it can do, first when it's introduced and again when it's found.
        Node[] there =
        [
            Playing("claws", -290, 190, 300, 320, Pic(Claws, -290, 190, 300),
                Pic("🪨", -290, 60, 190),
                Pic(Claws, -290, 230, 300).Moves(-290, 150, .1f, .2f).Moves(-290, 230, .4f, .2f).Moves(-290, 150, .7f, .2f)),
            Playing("volcano", 200, 180, 400, 350, Pic("🌋", 200, 170, 370),
                Pic("🌋", 200, 170, 370),
                Pic("smoke", 200, 370, 190).Comes(.2f)),
            Playing("fossil", 690, 190, 310, 320, Pic(Fossil, 690, 190, 290),
                Pic(Fossil, 690, 190, 290),
                Pic(Feathered, 690, 200, 290).Comes(.3f)),
            Playing("sharp", -280, -180, 300, 300, Pic(Sharp, -280, -180, 280),
                Pic("🍅", -220, -240, 170),
                Pic("✂️", -380, -90, 220).Moves(-280, -180, .1f, .25f).Moves(-350, -120, .4f, .2f).Moves(-280, -180, .7f, .25f)),
            Playing("enormous", 200, -190, 320, 310, Pic(Enormous, 200, -190, 310),
                Pic(Enormous, 200, -190, 310),
                Pic(Claws, 200, 300, 330).Moves(200, -120, .1f, .4f).Moves(200, 300, .8f, .4f).Leaves(1.2f)),
            Playing("millions of years", 680, -190, 320, 310, Pic(Ages, 680, -190, 310),
                Pic("⏳", 640, -190, 290).Turns(180, .1f, .9f),
                Pic("🌳", 810, -200, 230).Comes(.8f)),
        ];
        part.Standing([.. words.Zip(there, (w, at) => (Card(w.Name, w.Picture, w.Right, ""), at))]);
        return On(Place.Cave, Scene(part, [.. there.Select(t => Pill("glow", t.Position.X, t.Position.Y, 400, 360, "#FFE9A82E")), Host(holds: "🔦"), .. there]));
    }

    public Node V7()
    {
        (string Line, string Answer, string Right)[] asked =
        [
            ("It had a long neck and ate from the tops of the trees.", "long neck", "Yes, it didn't need a ladder."),
            ("Its head was enormous, and its arms were a joke.", "T. rex", "Right. Don't tell him!"),
            ("It was smaller than a cat, and it had feathers.", "the small one", "That's right. It ran, climbed and glided."),
            ("It roared, but it had no mouth and no teeth.", "volcano", "Yes, it wasn't even an animal."),
            ("Who has claws, feathers and a pink dress?", "Pip", "Hello! I'm the youngest dinosaur."),
        ];
        var part = new C9_L10_V7
        {
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer))],
            right_text = [.. asked.Select(a => a.Right)],
            right_audio = [.. asked.Select(a => Spoken(a.Right, a.Answer == "Pip" ? "pip" : null))],
        };
        // They stand where they belong, and no card is around them.
        return On(Place.Jungle, Scene(part,
        [
            Host(),
            .. part.Standing(
                (Card("volcano", PictureOf("volcano"), "", "Puff.", "bear"),
                    Playing("volcano", 700, 130, 440, 440, Pic("🌋", 700, 130, 470),
                    Pic("🌋", 700, 130, 470).Turns(3, .1f, .1f).Turns(-3, .3f, .1f).Turns(0, .5f, .1f),
                    Pic("🔥", 700, 340, 190).Comes(.2f),
                    Pic("smoke", 700, 440, 260).Comes(.5f))),
                (Card("long neck", "🦕", "", "I only eat leaves, sorry.", "grandpa"),
                    Playing("long neck", -130, 60, 560, 660, Pic("🦕", -190, 60, 620),
                    Pic("🦕", -190, 60, 620).Turns(-6, .1f, .4f).Turns(0, .8f, .4f),
                    Pic("🌿", -480, 420, 190).Moves(-290, 330, .2f, .5f).Leaves(1))),
                (Card("T. rex", "🦖", "", "I can't reach that with my arms.", "dad"),
                    Playing("T. rex", 370, -90, 440, 500, Pic("🦖", 370, -90, 540),
                    Pic("🦖", 370, -90, 540).Moves(370, 20, .1f, .25f).Moves(370, -90, .35f, .2f).Moves(370, 20, .7f, .25f).Moves(370, -90, .95f, .2f))),
                (Card("the small one", Feathered, "", "Not me. I'm up in the tree.", "mouse"),
                    Playing("the small one", 130, 330, 240, 240, Pic(Feathered, 130, 330, 230),
                    Pic(Feathered, 130, 330, 230).Turns(14, .1f, .2f).Moves(480, 330, .1f, .7f).Moves(130, 330, 1, .6f))),
                (Card("Pip", Doing("pip", Pose.Wave), "", "I'm too young for that!", "pip"),
                    Playing("Pip", 760, -230, 260, 290, Friend("pip", 760, Pose.Wave, .48f, -365),
                    Friend("pip", 760, Pose.Dance, .62f, -365)))),
        ]));
    }

    public Node V8()
    {
        (string Name, Sprite Picture, string Told)[] finds =
        [
            ("the egg", "🥚", "This egg is made of stone. | Fox tried to boil it."),
            ("the tooth", "🦷", "Here's a tooth. It's longer than I am!"),
            ("the feather", "🪶", "A feather lay in the mud and left its picture."),
            ("the footprint", Print, "Somebody enormous walked here. | I have breakfast in it."),
            ("the claw", Claws, "This claw was sharper than Grandma's needle."),
            ("the shell", "🐚", "This mountain was once at the bottom of the sea."),
        ];
        string[] answers = ["the feather", "the egg", "the claw", "the shell", "the tooth"];
        (string Line, string Answer)[] asked =
        [
            ("What did Fox put into hot water?", "the egg"),
            ("What is longer than the guide?", "the tooth"),
            ("What is soft, but left its picture?", "the feather"),
            ("What could open a tin?", "the claw"),
            ("What tells us about an old sea?", "the shell"),
        ];
        static Description Told(string told) => new() { _descriptionText = Lines(told), _descriptionAudio = InOneBreath(told) };
        var model = Sentences.WordModel(62, 0, -12);
        model["Txt"].Name = "BT_text";
        var part = new C9_L10_V8
        {
            descripts =
            [
                Told("Welcome to my fossil tour! | Please don't sneeze."),
                .. finds.Select(f => Told(f.Told)),
                Told("Thank you for coming! | The exit is behind the cheese."),
            ],
            problems = [.. asked.Select(a => new Question_C9_L10_V8
            {
                _questionText = a.Line,
                _questionAudio = Spoken(a.Line),
                _selecting_answers = answers,
                _answer = a.Answer,
            })],
            s_parent = Group("stage", 0, 0, World.Width, World.Height),
            ans_btn = model,
            btn_Box = new Node("answers") { AnchorMin = new(.7f, .19f), AnchorMax = new(.96f, .87f), Size = Vector2.Zero },
            mainObj = Group("board", 0, 0, World.Width, World.Height,
                Group("finds", 200, 30, 0, 0,
                    finds.Chunk(3).Select((row, r) => Group("row", 0,
                        195 - r * 370, 0, 0,
                        row.Select((find, i) => Find(find.Name, find.Picture, (i - 1) * 440)))))),
            quizObj = Group("shelf", 0, 0, World.Width, World.Height,
                Group("finds", -85, 30, 0, 0,
                    finds.Zip(InRows(6, 3, 280, 300), (find, at) => Panel("find", at.X, at.Y, 255, 275, "#FFF6E0", Pic(find.Picture, 0, 0, 200))))),
        };
        return On(Place.Library,
            Scene(part, part.s_parent, Friend("mouse", -740, Pose.Point, 1.4f), part.btn_Box, Models(part.ans_btn, part.mainObj, part.quizObj)));

        static Node Find(string name, Sprite picture, float x) => Panel(name, x, 0, 410, 345, "#FFF6E0",
            Later("mark",
                Group("", 0, 0, 434, 369,
                    new Shape { Color = Color.Clear, Radius = 56, Border = 16, BorderColor = Color.Yellow, Touchable = false },
                    new PopUp())),
            Pic(picture, 0, 34, 250),
            Text(name, 46, 0, -128, 390, weight: 800));
    }

    public Node V9()
    {
        var part = new C9_L10_V9
        {
            problems =
            [
                Ask("It was longer than two buses, and it laid eggs.", "dinosaur"),
                Ask("An eagle catches fish with them.", "claws"),
                Ask("Red, hot rock comes out at the top. What is it?", "volcano"),
                Ask("You find it when you break a stone.", "fossil"),
                Ask("Don't run with scissors! They're …", "sharp"),
                Ask("The footprint is a bath for Bear. It's …", "enormous"),
                Ask("Longer than a hundred grandmothers' lives!", "millions of years"),
            ],
        };
        Node[] there =
        [
            Spot("dinosaur", -250, 170, 380, 400, Pic("🦕", -250, 170, 420),
                Pic("🦕", -250, 170, 420), Pic("🥚", -60, 60, 110).Comes(.2f), Pic("🥚", 20, 50, 110).Comes(.5f)),
            Spot("millions of years", 200, 160, 280, 290, Pic(Ages, 200, 160, 280),
                Pic("⏳", 180, 160, 270).Turns(180, .1f, .8f), Pic("🌳", 320, 130, 190).Comes(.6f)),
            Spot("volcano", 650, 160, 400, 360, Pic("🌋", 650, 150, 400),
                Pic("🌋", 650, 150, 400), Pic("🔥", 650, 330, 150).Comes(.2f)),
            Spot("fossil", -190, -200, 260, 250, Pic(Fossil, -190, -200, 250),
                Pic(Fossil, -190, -200, 250), Pic(Feathered, -190, -170, 270).Comes(.2f)),
            Spot("sharp", 110, -190, 270, 270, Pic(Sharp, 110, -190, 260),
                Pic("🍅", 170, -250, 160), Pic("✂️", 20, -110, 200).Moves(100, -190, .1f, .3f)),
            Spot("enormous", 440, -190, 300, 290, Pic(Enormous, 440, -190, 290),
                Pic(Print, 440, -190, 300), Friend("bear", 440, Pose.Wash, .46f, -310), Pic("🫧", 530, -80, 120).Comes(.3f)),
            Spot("claws", 780, -180, 270, 290, Pic(Claws, 780, -180, 270),
                Pic("🦅", 780, -60, 290), Pic("🐟", 780, -300, 150).Moves(780, -200, .1f, .5f)),
        ];
        part.cards = [.. there.Select(t => new Card { _identifier = t.Name })];
        part.cardTransList = there;
        return WithCounter(On(Place.Beach, Scene(part,
        [
            Pill("island", 200, -20, 1420, 130, "#EBCB88"),
            Host(),
            .. there,
        ])), part, Grows.Sandcastle);
    }
}
