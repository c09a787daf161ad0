using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>Grandma is coming! The room and the garden are tidied, and under the leaves lies Panda, fast asleep.</summary>
public sealed class C4_L13 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Clean up!", "🧺");

    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Room,
        Place.Room,
        Place.Garden,
        Place.Bedroom,
        Place.Garden,
        Place.Meadow,
        Place.LivingRoom,
    ];

    public override string[] Hosts => ["pip", "fox", "pip", "mei", "mum", "mouse", "panda", "grandma"];

    public override Word[] Words =>
    [
        new("inside", "inside", "It's raining. Let's go inside!", "I'm all wet and cold. Where do I go?"),
        new("outside", "outside", "The sun is shining. Let's go outside!", "My kite wants to fly. Where do we go?"),
        new("drawer", "drawer", "Put the socks in the drawer.", "I pull it, and there are my socks."),
        new("leaves", "🍂", "There are a lot of leaves under the tree.", "Red ones and yellow ones fall on my head."),
        new("wipe", "wipe", "I wipe the table. Now it's clean.", "There is honey on the table! What do I do?"),
    ];

    public override Phrase[] Phrases => ["Put the socks in the drawer.", "Let's go outside."];

    public override Phrase[] Tale => ["Grandma is coming!", "The friends tidy the room and then the garden, and under the leaves they find Panda, fast asleep."];

    public Node V1() => Story(
        ([("mum", "Grandma is coming at four o'clock!"), ("pip surprised", "Oh no! Look at this room!")],
            Page(Place.LivingRoom,
                Friend("mum", -640, Pose.Phone),
                Friend("pip", 1100).Walks(500, .6f).Does(Pose.Head, 3.4f),
                Big("🧦", -260, -270, 170),
                Big("🧸", 0, -250, 210),
                Big("🍌", 230, -290, 150),
                Big("📕", 780, -280, 170))),
        ([("fox proud", "In go the socks, the teddy and the banana!"), ("pip", "Not the banana, Fox!")],
            Page(Place.LivingRoom,
                Big("drawer", 130, -110, 470),
                Friend("fox", -380, Pose.Throw, 1.1f, holds: "🧦").FacingRight().Gets("🧸", 1.4f).Does(Pose.Throw, 1.5f).Gets("🍌", 2.2f).Does(Pose.Throw, 2.3f),
                Into("🧦", 1.1f),
                Into("🧸", 1.9f),
                Into("🍌", 2.7f),
                Friend("pip", 660, Pose.Point).Does(Pose.Head, 3.6f))),
        ([("mouse", "And I'm wiping the table. Wheee!")],
            Page(Place.Kitchen,
                Table(0, Ground, 1250, 240),
                Group("slides", -480, -105, 0, 0,
                    Friend("mouse", 0, Pose.Cheer, 1.1f, 0),
                    Pic("🧽", 0, 70, 260)).Moves(430, -105, 1, 1.2f).Sounds("fx:whoosh", 1),
                Big("✨", -400, 10, 150).Comes(1.5f),
                Big("✨", -130, 30, 170).Comes(1.8f),
                Big("✨", 130, 10, 150).Comes(2.1f))),
        ([("pip", "Inside it's clean. Let's go outside!"), ("fox surprised", "So many leaves! I have a broom.")],
            Page(Place.Garden,
            [
                Friend("pip", -680, Pose.Run).Does(Pose.Point, 1.6f),
                Friend("fox", -260).FacingRight().Does(Pose.Sweep, 2.6f),
                .. Leaves(430),
            ])),
        ([("fox surprised", "One, two … The leaves are moving!"), ("panda", "Good morning. Is it spring?")],
            Page(Place.Garden,
            [
                Friend("fox", -560, Pose.Sweep).FacingRight().Does(Pose.Fall, 2.6f),
                Friend("panda", 430, Pose.Sleep, y: -230).Moves(430, Ground, 3, .4f).Does(Pose.WakeUp, 3.1f),
                .. Leaves(430).Select((leaf, i) => leaf.Moves(-60 + i * 160, 330, 2.8f, .6f).Leaves(3.5f)),
            ])),
        ([("grandma", "What a clean house! And who is this?"), ("panda shy", "I'm Panda. I was in the leaves.")],
            Page(Place.Garden,
                new Confetti(),
                Friend("grandma", -1150).Walks(-430).Does(Pose.Clap, 2),
                Friend("panda", 200, Pose.Bow).Does(Pose.Wave, 4),
                Big("🍂", 200, 230, 110),
                Friend("pip", 700, Pose.Dance, .9f))));

    // It flies in an arc from Fox's hand into the drawer.
    static Node Into(Sprite thing, float at) => Pic(thing, -300, 60, 190)
        .Comes(at)
        .Moves(-60, 330, at, .3f)
        .Moves(130, 0, at + .3f, .3f)
        .Sounds("fx:pop", at + .6f)
        .Leaves(at + .65f);

    static IEnumerable<Node> Leaves(float x) => Enumerable.Range(0, 7).Select(i => Big(
        i % 2 == 0 ? "🍂" : "🍁", x - 270 + i * 90, -270 + i % 3 * 70, 210));

    public Node V2() => TellAndAsk(Words, Telling.Photos).ToldOn(
        Page(Place.Room, Pic("🛋️", 80, -170, 480), Friend("pip", 60, Pose.Sit, .8f, -270), Pic("🌧️", 270, 60, 150)).Bare().Calm(),
        Page(Place.Garden, Friend("pip", -60, Pose.Run, .85f), Pic("🪁", 230, 20, 230).Trembles(.5f)).Calm(),
        Page(Place.Room, Pic("drawer", 110, -140, 430), Pic("🧦", -160, -80, 160).Moves(110, -60, .4f, .8f).Leaves(1.2f)).Bare().Calm(),
        Page(Place.Garden, [Friend("fox", -90, Pose.Sweep, .75f).FacingRight(), .. Leaves(260).Select(leaf => leaf.Sized(.8f))]).Calm(),
        Page(Place.Kitchen,
            Table(60, Ground, 560, 170),
            Friend("mouse", 60, Pose.Cheer, .65f, -180),
            Pic("🧽", 60, -140, 150),
            Figure("✨", -120, -130, 120).Comes(.5f),
            Figure("✨", 260, -110, 140).Comes(.8f)).Bare().Calm());

    // What lies about has its place inside or outside.
    public Node V3()
    {
        (string Thing, Sprite Picture, string Place, Sprite Looks, string Line)[] all =
        [
            ("socks", "🧦", "drawer", "drawer", "Put the socks in the drawer."),
            ("teddy", "🧸", "bed", "🛏️", "Where does the teddy sleep?"),
            ("peel", "🍌", "bin", "🗑️", "Ugh! Put the old banana in the bin."),
            ("toy car", "🚗", "box", "open-box", "The toy car goes into the box."),
            ("pencil", "✏️", "schoolbag", "🎒", "You need the pencil at school!"),
            ("shirt", "👕", "basket", "🧺", "Put the T-shirt in the washing basket."),
            ("leaves", PictureOf("leaves"), "wheelbarrow", "wheelbarrow", "Put the leaves in the wheelbarrow."),
            ("bike", "🚲", "shed", "shed", "It's going to rain! Put the bike in the shed."),
            ("chair", "🪑", "tree", "🌳", "Put the chair under the tree. Grandma can sit there!"),
        ];
        var part = new C4_L13_V3
        {
            dragMode = ITemDragDropMode.SlotMultiItem, problems = [.. all.Select(a => Ask(a.Line, $"{a.Thing},{a.Place}"))],
            in_cleanup_str = "Now the room is clean!", goOutside_str = "Let's go outside!", outside_clean_str = "Now the garden is clean!",
        };
        (part.in_cleanup_clip, part.goOutside_clip, part.outside_clean_clip) = (
            Spoken(part.in_cleanup_str),
            Spoken(part.goOutside_str),
            Spoken(part.outside_clean_str));
        part.dragItems = [.. all.Select(a => new Card { _identifier = a.Thing, _sprite = a.Picture })];
        part.dragItemList = [.. all.Select(a => LooseThings.Loose(a.Thing, a.Picture, 190))];
        PlacesFor(part, [.. all.Select((a, i) => i < 6
            ? Taker(a.Place, a.Looks, 280, Later(a.Thing, Big(a.Picture, 0, 80, 150))).At((i - 2.5f) * 300, 60)
            : Taker(a.Place,
                a.Looks, 380,
                Later(a.Thing, a.Thing switch
                {
                    "leaves" => Big(a.Picture, 0, 130, 200),
                    "chair" => Group("rest", 0, 0, 0, 0,
                        Big(a.Picture, 40, -90, 230),
                        Friend("grandma", 40, Pose.Sit, .5f, -205).Feels(Feeling.Content)),
                    _ => Big(a.Picture, 0, -90, 230),
                })).At(170 + (i - 7) * 450, 15))]);
        Node There(Range some, params Node[] around) => Group("there", 0, 0, World.Width, World.Height, [.. around, Group("places", 0, 0, 0, 0, part.slotItemList[some]),
            Group("things", 0, 0, 0, 0,
                part.dragItemList[some].Select((card, i) => card.Stands(
                    (i * 5 % part.dragItemList[some].Length - (part.dragItemList[some].Length - 1) / 2f) * 250,
                    -260)))]);
        part.inside = There(..6, [.. MousePlaces.EmptyRoom("#FFE9F1"), Pic("🪟", -500, 330, 230), Pic("🖼️", 0, 340, 190), Pic("🪟", 500, 330, 230)]);
        part.outside = Later(There(6..,
            Page(Place.Garden,
                // A hill before the fence: on it everything stands.
                Scenic.Oval(170, -330, 1700, 440, "#8BD27A", "#75C25F"),
                Friend("pip", -730, Pose.Point))));
        return AfterStory(Scene(part, part.inside, part.outside),
            ("Everything is on the floor! Let's clean up.",
                Page(Place.Room,
                    Friend("pip", -560, Pose.Head, 1.1f).Feels(Feeling.Worried),
                    Big("🧦", -150, -250, 190),
                    Big("🚗", 130, -270, 190),
                    Big("🧸", 420, -230, 230),
                    Big("👕", 720, -250, 200))),
            ("Everything has its place. Look, the socks!",
                Page(Place.Room,
                    Friend("pip", -560, Pose.Point, 1.1f),
                    Big("drawer", 320, -60, 520),
                    Big("🧦", -150, -250, 190).Moves(320, 0, 1, 1).Leaves(2.2f).Sounds("fx:pop", 2.2f))));
    }

    // Everybody sweeps to the beat.
    public Node V4()
    {
        string[] lines =
        [
            "Sweep, sweep, sweep the floor,",
            "Wipe the table, wipe the door,",
            "Leaves outside and socks inside,",
            "Now there is no place to hide!",
        ];
        var song = new SongSheet("mei", "stomp", lines, hasEcho: false);
        var at = song.Music.Length;
        var sung = song.Lines.Select((line, i) => Panel("line", 60, 350, 1420, 170, Color.White, Text(line.Text, 96, 0, 0, 1360, weight: 800))
            .Comes(line.At).Sounds(line.Voice, line.At).Leaves(i + 1 < lines.Length ? song.Lines[i + 1].At : at));
        return On(Place.Garden, Scene(new C4_L13_V4 { aClip = song.Music },
        [
            song.Dance,
            Friend("pip", -620, Pose.Sweep).Walks(-420, 0).Walks(-660, at / 4).Walks(-420, at / 2).Does(Pose.Dance, at * .85f),
            Wipes(Friend("mei", 90, Pose.Point, .95f, Ground + 50), Ground + 50, at).Does(Pose.Dance, at * .85f),
            Table(90, Ground, 620, 190),
            Wipes(Pic("🧽", 90, Ground + 225, 130), Ground + 225, at),
            .. Enumerable.Range(0, 9).Select(i => Flutters(i, at)),
            Friend("fox", 640, Pose.Throw, holds: "🍁").Does(Pose.Dance, at * .85f),
            .. sung,
        ]));
    }

    // To and fro over the table.
    static Node Wipes(Node what, float y, float until)
    {
        for (var i = 0; i * 1.5f < until; i++) what.Moves(i % 2 == 0 ? -70 : 250, y, i * 1.5f, 1.4f);
        return what;
    }

    // Up from Fox's hands, and slowly down again.
    static Node Flutters(int i, float until)
    {
        var leaf = Pic(i % 2 == 0 ? "🍂" : "🍁", 520 + i * 37 % 260, -300, 120);
        for (var at = i * .35f; at < until; at += 4) leaf.Moves(430 + i * 53 % 420, 240, at, .7f).Moves(520 + i * 37 % 260, -300, at + .8f, 2.4f);
        return leaf.Turns(360 * until / 4, 0, until);
    }

    public Node V5() => Dialogue(
        ("mum openadoor", "Fox, is your room clean?", "full drawer at 810 -145 size 1.1, fox surprised at 330"),
        ("fox proud points left", "Yes, it is! Look, the floor is empty."),
        ("mum happy points", "Very good! And what's in this drawer?", "fox worried at 420"),
        ("fox worried push at 470", "Nothing! Please don't pull!",
            "🧦 at 810 -60 goes, 🧸 at 810 -60 goes, 📕 at 810 -60 goes, ⚽ at 810 -60 goes, old sandwich at 810 -60 goes"),
        ("mum effort pulls at full drawer", "One, two, three!",
            "full drawer becomes drawer, fox surprised falls at -160, " +
            "🧦 comes at -560 250 size .7, 🧸 comes at -130 370 size .8, 📕 comes at 160 380 size .6, ⚽ comes at 380 320 size .6"),
        ("fox happy catches old sandwich at 60", "My sandwich! There you are!",
            "mum surprised at 440, 🧦 at 300 -310, 🧸 at 460 -290, 📕 at 610 -310, ⚽ at 760 -320"),
        ("mum surprised points at -690 right", "It's green, Fox! How old is it?", "fox shy old sandwich, walking sandwich at 60 -110 size .7 goes"),
        ("fox happy stand waves", "Look! It wants to go outside.", "mum surprised openadoor right, walking sandwich comes at -245 -210"));

    // The washing hangs between two poles, and the sponge lies on the garden table.
    public Node V6() => On(Place.Garden, new CardQuizPart().Around(
        [
            .. new[] { -290, 640 }.Select(x => Flat("pole", x, 20, 22, 640, "#A9704A", 11)),
            Scenic.Stroke("M 0 0 Q 465 90 930 0", 10, Color.White).At(-290, 325),
            Host(),
            Table(200, Ground, 290, 170),
        ],
        [
            ("broom", "🧹", -430, -150, 330),
            ("drawer", PictureOf("drawer"), -90, -165, 360),
            ("sponge", "🧽", 200, -90, 200),
            ("basket", "🧺", 470, -210, 290),
            ("socks", "🧦", 180, 180, 250),
            ("leaves", PictureOf("leaves"), 780, -210, 310),
        ],
        ("I want to sweep. What do I need?", "broom"),
        ("They sleep in the drawer. Where are they now?", "socks"),
        ("The trees don't want them. Find the leaves!", "leaves"),
        ("I want to wipe the table. Where is the sponge?", "sponge"),
        ("Who put the drawer outside? Find it!", "drawer"),
        ("The washing goes into it. Where is it?", "basket"))
        .Surprised(
            ("broom", Pic("💨", 130, -80, 160)),
            ("socks", Pic("🐭", 0, 110, 130)),
            ("leaves", Pic("🐼", 0, 90, 190)),
            ("sponge", Pic("✨", 0, 110, 170)),
            ("drawer", Pic("walking sandwich", 0, 150, 190)),
            ("basket", Pic("🐱", 0, 70, 170))));

    // The door was open, and some animals came inside.
    public Node V7()
    {
        (string Who, Sprite Picture, string Home, Sprite Looks, float X, float Y, float Size, string Line, string Reply)[] guests =
        [
            ("bird", "🐦", "nest", "🪹", 330, 250, 300, "Animals live outside! Who lives in this nest?", "The bird lives in the nest."),
            ("bee", "🐝", "flower", "🌻", 560, 50, 330, "Who likes this flower?", "The bee likes this flower."),
            ("spider", "🕷️", "web", "🕸️", 0, 250, 330, "Whose home is this?", "The spider lives in its web."),
            ("fish", "🐠", "pond", "pond", 820, -50, 330, "Who can swim here?", "The fish lives in the water."),
            ("squirrel", "🐿️", "tree", "hole in a tree", 180, -20, 200,
                "Who has a soft tail and lives in this tree?", "The squirrel lives in the tree."),
        ];
        var part = new C4_L13_V7
        {
            yes_right_str = "Yes, that's right.",
            yes_right_clip = Spoken("Yes, that's right."),
            problems = [.. guests.Select(g => Ask(g.Line, $"{g.Who},{g.Home}"))],
        };
        part.dragItems = [.. guests.Select(g => new Card
        {
            _identifier = g.Who,
            _sprite = g.Picture,
            _rightdescription = g.Reply,
            _rightaudio = Spoken(g.Reply),
        })];
        part.dragItemList = [.. guests.Select(g => LooseThings.Loose(g.Who, g.Picture, 210))];
        PlacesFor(part,
        [
            .. guests.Select((g, i) => Taker(g.Home,
                g.Looks, g.Size,
                Later("lives", Big(g.Picture, 0, 20, Math.Min(230, g.Size * .9f)))).At(g.X, g.Y)),
        ]);
        return On(Place.Meadow,
            Scene(part,
                Scenic.Oval(350, -330, 2200, 620, "#B4E58C", "#78C963"),
                Host(),
                // They all live in it, or beside it.
                Pic("🌳", 180, 250, 860),
                Group("homes", 0, 0, 0, 0, part.slotItemList),
                Group("guests", 0, 0, 0, 0, part.dragItemList.Select((card, i) => card.Stands(-360 + i * 3 % 5 * 270, -240)))));
    }

    // Grandma looks at the house without its front wall, and at the garden beside it.
    public Node V8()
    {
        const string line = "Grandma is here! She wants to know everything.";
        const float up = -16, down = Ground + 24;
        static Node Sofa() => Pic("🛋️", -270, down + 90, 300);
        static Node Jam() => Group("jam", 120,
            down, 0, 0,
            Flat("leg", -110, 50, 20, 110, "#A9704A", 6),
            Flat("leg", 110, 50, 20, 110, "#A9704A", 6),
            Flat("top", 0, 112, 300, 24, "#C98E5C", 10));
        static Node Bin() => Pic("🗑️", 250, up + 85, 170);
        static Node Heap() => Group("leaves", 530, -275, 0, 0, Pic("🍂", -70, 0, 170), Pic("🍁", 60, 10, 170), Pic("🍂", 0, 50, 170));
        var quiz = new C4_L13_V8 { initStr = line, initClip = Spoken(line) }.LooksFor(Place.Garden,
            [
                new Backdrop(Place.Garden) { IsCalm = true },
                Host(),
                Pic("🌳", 680, 40, 640),
                OpenHouse.Roof(-60, 330, 900, 120),
                OpenHouse.Rooms(1, 2, -60, -30, 800, 630),
            ],
            [
                Playing("inside", -270,
                    down + 120, 310, 260,
                    Sofa(),
                    Sofa(),
                    Friend("pip", -270, Pose.Sit, .6f, down + 30),
                    Figure("🫖", -130, down + 190, 100).Comes(.4f)),
                Playing("wipe", 120, down + 120, 330, 260,
                    AsOne(Jam(), Pic("🍓", 60, down + 150, 60), Pic("🍯", -40, down + 165, 90)),
                    Jam(),
                    Group("slides", 10,
                        down + 122, 0, 0,
                        Friend("mouse", 0, Pose.Cheer, .4f, 0),
                        Pic("🧽", 0, 26, 100)).Moves(220, down + 122, .1f, .8f),
                    Figure("✨", 40, down + 170, 90).Comes(.7f)),
                Playing("drawer", -310,
                    up + 130, 250, 260,
                    Pic("drawer", -310, up + 125, 250),
                    Pic("full drawer", -310, up + 125, 280).Wobbles(6, .1f)),
                Playing("socks", -20, up + 190, 210, 190,
                    AsOne(Flat("string", -20, up + 270, 300, 8, Color.White, 4), Pic("🧦", -20, up + 190, 170)),
                    Flat("string", -20, up + 270, 300, 8, Color.White, 4), Pic("🧦", -20, up + 190, 170).Bobs(0, -60, .1f).Wobbles(24, .1f)),
                Playing("bin", 250, up + 100, 180, 210, Bin(), Pic("🍌", 130, up + 250, 110).Moves(250, up + 130, .1f, .5f), Bin()),
                Playing("outside", 790, 280, 240, 240,
                    Pic("🪁", 790, 280, 210),
                    Pic("🪁", 790, 280, 210).Bobs(-260, 60, .1f, .6f),
                    Friend("fox", 800, Pose.Run, .6f)),
                Playing("leaves", 530, -250, 290, 240, Heap(), Heap().Bobs(0, 330, .1f, .5f).Turns(180, .1f, 1)),
                Playing("panda", 800, -270, 270, 190,
                    Friend("panda", 800, Pose.Sleep, .55f, -335),
                    Friend("panda", 800, Pose.WakeUp, .7f),
                    Figure("🍁", 800, 110, 110).Comes(.3f)),
            ],
            ("My nose is cold! Where is the warm sofa?", "inside"),
            ("My kite wants to fly. It can't do that in the house!", "outside"),
            ("The tree takes off its dress. What's on the ground?", "leaves"),
            ("It opens and closes, and it eats socks.", "drawer"),
            ("There is honey on the table. What now?", "wipe"),
            ("Goodbye, old banana! Where does it go?", "bin"),
            ("He's black and white and sleeps in the garden.", "panda"),
            ("There are two of us, and we live in shoes.", "socks"),
            ("Swish! My broom makes them fly.", "leaves"),
            ("It's raining! Where can we sit and drink tea?", "inside"));

        var scene = Closing(quiz, Grows.House).Ends("grandma", "What a clean house! … And whose sandwich is that?");
        // It waves from the garden.
        scene["growing"].Add(Pic("walking sandwich", 205, 60, 130).With(answer: GrownPiece.End));
        return scene;
    }

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("inside", 512, canvas =>
        {
            House(canvas, 0, 0, 512, isAtHome: true);
            ((Sprite)"🌧️").Paint(canvas, SKRect.Create(300, -14, 220, 220));
        });
        Sprite.Paint("outside", 512, canvas =>
        {
            House(canvas, 214, 120, 298, isAtHome: false);
            ((Sprite)"☀️").Paint(canvas, SKRect.Create(330, -10, 160, 160));
            Actor.Paint(canvas, SKRect.Create(-70, 96, 440, 416), "pip", Pose.Cheer);
        });
        Sprite.Paint("wipe", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 24 440 H 488 Q 508 440 508 466 Q 508 496 488 496 H 24 Q 4 496 4 466 Q 4 440 24 440 Z", "#E8B27A", "#C98E5C");
            Actor.Paint(canvas, SKRect.Create(70, -10, 480, 470), "mouse", Pose.Cheer);
            ((Sprite)"🧽").Paint(canvas, SKRect.Create(170, 262, 270, 230));
            foreach (var (x, y, size) in new[] { (0f, 280f, 150f), (110, 340, 100), (40, 170, 100) }) ((Sprite)"✨").Paint(canvas, SKRect.Create(x, y, size, size));
        });
        Sprite.Paint("drawer", 512, canvas => Chest(canvas, 92, "🧦"));
        Sprite.Paint("full drawer", 512, canvas => Chest(canvas, 26, "🧦", "🧸", "📕"));
        Coats.Dye("old sandwich", "🥪", new(.62f, 1.25f, .5f), .06f);
        Sprite.Paint("walking sandwich", 512, canvas =>
        {
            Drawn.Line(canvas, "M 190 380 L 160 486 H 120 M 320 380 L 350 486 H 392 M 60 250 L 10 170 M 452 250 L 500 150", "#4E7D3A", 20);
            ((Sprite)"old sandwich").Paint(canvas, SKRect.Create(30, 10, 452, 452));
            foreach (var x in new[] { 206f, 306 })
            {
                Drawn.Line(canvas, FormattableString.Invariant($"M {x} 210 v .1"), "#FFFFFF", 78);
                Drawn.Line(canvas, FormattableString.Invariant($"M {x - 8} 216 v .1"), "#2B2440", 38);
            }
        });
        Sprite.Paint("wheelbarrow", 512, canvas =>
        {
            Drawn.Line(canvas, "M 150 350 L 500 200 M 360 330 L 390 466", "#8A5A3C", 26);
            Drawn.Fill(canvas, "M 30 150 H 450 L 370 340 H 130 Z", "#6CD07A", "#3B9E52");
            Drawn.Line(canvas, "M 30 150 H 450", "#A4EBAE", 22);
            Drawn.Line(canvas, "M 130 410 v .1", "#43557A", 150);
            Drawn.Line(canvas, "M 130 410 v .1", "#E6EDF6", 76);
        });
        Sprite.Paint("hole in a tree", 256, canvas =>
        {
            Drawn.Fill(canvas, "M 28 128 A 100 112 0 0 1 228 128 A 100 112 0 0 1 28 128 Z", "#C98E5C", "#A9704A");
            Drawn.Fill(canvas, "M 54 132 A 74 86 0 0 1 202 132 A 74 86 0 0 1 54 132 Z", "#4A3222", "#2E1E14");
        });
        Sprite.Paint("shed", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 40 190 H 472 V 500 H 40 Z", "#D9A06B", "#B57A49");
            for (var x = 94; x < 470; x += 54) Drawn.Line(canvas, $"M {x} 200 V 496", "#A5672F", 6);
            Drawn.Fill(canvas, "M 120 250 H 392 V 500 H 120 Z", "#5A4334", "#3E2C22");
            Drawn.Fill(canvas, "M 4 210 L 60 70 H 452 L 508 210 Z", "#6E8FD6", "#4566B0");
        });
    }

    static void House(SKCanvas canvas, float x, float y, float size, bool isAtHome)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size / 512);
        Drawn.Fill(canvas, "M 52 220 H 460 V 506 H 52 Z", "#FFF0D2", "#F4D5A4");
        Drawn.Fill(canvas, "M 4 236 L 230 44 Q 256 24 282 44 L 508 236 Q 508 268 470 262 H 42 Q 4 268 4 236 Z", "#F4766A", "#D2503F");
        Drawn.Fill(canvas, "M 106 274 H 406 V 478 H 106 Z", isAtHome ? "#FFF1A8" : "#BFE6FB", isAtHome ? "#FFD36A" : "#86C8F0");
        if (isAtHome)
        {
            canvas.Save();
            canvas.ClipRect(new(106, 240, 406, 478));
            Actor.Paint(canvas, SKRect.Create(16, 240, 480, 480), "pip", Pose.Wave);
            canvas.Restore();
        }
        else Drawn.Line(canvas, "M 256 274 V 478", "#FFFFFF", 16);
        Drawn.Line(canvas, "M 106 274 H 406 V 478 H 106 Z", "#FFFFFF", 20);
        canvas.Restore();
    }

    // So far its middle drawer is pulled out, and that is in it.
    static void Chest(SKCanvas canvas, float open, params Sprite[] inside)
    {
        Drawn.Line(canvas, "M 96 470 V 496 M 416 470 V 496", "#8A5A3C", 34);
        Drawn.Fill(canvas, "M 70 30 H 442 Q 466 30 466 54 V 476 H 46 V 54 Q 46 30 70 30 Z", "#D9A06B", "#B57A49");
        foreach (var y in new[] { 60, 350 })
        {
            Drawn.Fill(canvas, $"M 72 {y} H 440 V {y + 104} H 72 Z", "#F0C08A", "#DDA468");
            Drawn.Line(canvas, $"M 226 {y + 52} H 286", "#8A5A3C", 18);
        }
        Drawn.Fill(canvas, "M 72 182 H 440 V 320 H 72 Z", "#5A4334", "#3E2C22");
        foreach (var (i, thing) in inside.Index()) thing.Paint(canvas,
            SKRect.Create(256 - inside.Length * 62 + i * 116, 110, inside.Length == 1 ? 150 : 126, inside.Length == 1 ? 150 : 126));
        var (side, top) = (72 - open * .5f, 190 + open * .45f);
        Drawn.Fill(canvas, FormattableString.Invariant($"M {side} {top} H {512 - side} V {top + 126 + open * .2f} H {side} Z"), "#FFD9A6", "#E8AE6C");
        Drawn.Line(canvas, FormattableString.Invariant($"M 216 {top + 62} H 296"), "#8A5A3C", 22);
    }
}
