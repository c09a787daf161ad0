using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>Bear makes a fruit salad for ten friends, and he has to taste everything.</summary>
public sealed class C4_L11 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Cherries for everyone", "🍒");

    public override Place[] Places => [Place.Kitchen, Place.Market, Place.Kitchen, Place.Garden, Place.Shop, Place.Beach, Place.Garden, Place.Market];

    public override string[] Hosts => ["bear", "rabbit", "bear", "bear", "fox", "mouse", "panda", "bear"];

    public override Word[] Words =>
    [
        new("cherry", "🍒", "Cherries are small, red and round.", "They are small and red, and they hang in twos. What are they?"),
        new("strawberry", "🍓", "This strawberry is red and sweet.", "It's red, and it has little yellow dots. What is it?"),
        new("pineapple", "🍍", "A pineapple has a green hat.", "It's yellow, and it has a green hat. What is it?"),
        new("kiwi", "🥝", "A kiwi is brown outside and green inside.", "It's brown outside and green inside. What is it?"),
        new("watermelon", "🍉", "The watermelon is red inside, and it's very big!", "It's green outside and red inside. What is it?"),
        new("coconut", "🥥", "Listen! There is sweet water in a coconut.", "It's hard and brown, and there is water in it. What is it?"),
    ];

    public override Phrase[] Phrases => ["Put three cherries in the bowl.", "How many kiwis are there?"];

    public override Phrase[] Tale => ["Bear makes a fruit salad for ten friends.",  "He has to taste everything, and then there is one cherry left."];

    // The bowl gets emptier on every page.
    public Node V1() => Story(
        ([("bear", "Ten friends are coming! I'm making a fruit salad."), ("bear", "I have a lot of cherries.")],
            Page(Place.Kitchen,
                Table(230, Ground, 900, 200),
                Friend("bear", -560, Pose.Clap, 1.1f),
                Big("salad/9", 230, 30, 430),
                Big("🍒", -90, -70, 160).Comes(2.6f),
                Big("🍍", 560, -40, 210))),
        ([("bear yummy", "Are the strawberries sweet? I have to taste one. Mmm!"), ("fox", "Bear! That was four!")],
            Page(Place.Kitchen,
                Table(60, Ground, 620, 200),
                Friend("bear", -480, Pose.Eat, 1.15f, holds: "🍓").Feels(Feeling.Yummy),
                Emptier(60, 30, 9, 8, 7, 6),
                Friend("fox", 1200).Walks(650, 2.6f).Does(Pose.Point, 4.2f))),
        ([("bear yummy", "Is the pineapple good? Yes! And the kiwi? Yes, yes!")],
            Page(Place.Kitchen,
                Table(200, Ground, 620, 200),
                Friend("bear", -380, Pose.Eat, 1.2f, holds: "🍍").Feels(Feeling.Yummy).Gets("🥝", 2.4f),
                Emptier(200, 30, 6, 5, 3, 1))),
        ([("rabbit", "Hello, Bear! Here we are. We are so hungry!"), ("bear shy", "Oh! Hello … The salad is … very small.")],
            Page(Place.Garden,
                Friend("bear", -620, Pose.Stand, 1.05f).Feels(Feeling.Shy),
                Big("salad/1", -250, -230, 260),
                Friend("rabbit", 1100, size: .9f).Walks(130).Does(Pose.Wave, 1.4f),
                Friend("mouse", 1250, size: .9f).Walks(400).Does(Pose.Jump, 1.8f),
                Friend("panda", 1400, size: .9f).Walks(760, .2f).Does(Pose.Wave, 2))),
        ([("fox", "There is one cherry in the bowl. One!"), ("bear sad", "Sorry. I had to taste everything.")],
            Page(Place.Garden,
                Big("salad/1", 90, -110, 520),
                Friend("bear", -560, Pose.Think, 1.05f).Feels(Feeling.Shy),
                Friend("fox", 640, Pose.Point, 1.05f).Feels(Feeling.Surprised))),
        ([("rabbit", "We have a watermelon and a coconut!"), ("bear", "Hooray! But this time, you taste it!")],
            Page(Place.Garden,
                new Confetti(),
                Big("🍉", -60, -130, 400),
                Big("🥥", 290, -200, 250),
                Friend("bear", -620, Pose.Dance, 1.05f),
                Friend("rabbit", 660, Pose.Jump, 1.05f))));

    static Node Emptier(float x, float y, params IReadOnlyList<int> fruit) => Group("bowl", x, y, 0, 0, fruit.Select((count, i) =>
    {
        var bowl = Pic($"salad/{count}", 0, 0, 430);
        if (i > 0) bowl.Appears(i * .9f).Sounds("fx:pop", i * .9f);
        return i < fruit.Count - 1 ? bowl.Leaves((i + 1) * .9f) : bowl;
    }));

    public Node V2() => TellAndAsk(Words.Asking(
        ("strawberry", "It has a hundred yellow dots. Who can count them?"),
        ("pineapple", "Ouch! It's sharp outside and sweet inside."),
        ("kiwi", "It has a brown coat, as soft as a mouse."),
        ("watermelon", "It's so big that Bear can sit on it."),
        ("coconut", "It's as hard as a stone. Bear wants to drink it!"),
        ("cherry", "I can hang two of them on my ear!")), Telling.Photos).ToldOn(
            Told(Friend("mouse", 230, Pose.Dance, 1.1f), Pic("🍒", -70, -240, 190)),
            Told(Friend("owl", -120, Pose.Eat, .8f, holds: "🍓").Feels(Feeling.Yummy), Big("🍓", 200, -170, 300)),
            Told(Big("🍍", -70, -110, 440), Friend("fox", 270, Pose.Clap, .7f, wears: "pineapple hat")),
            Told(Pic("whole kiwi", -90, -190, 290), Pic("🥝", 220, -190, 290)),
            Told(Big("🍉", -60, -120, 430), Friend("panda", 260, Pose.Cheer, .62f).Feels(Feeling.Surprised)),
            Told(Big("🥥", -90, -160, 360), Friend("rabbit", 230, Pose.Listen, .8f), Figure("💧", 60, 40, 90).Comes(1)));

    static Node Told(params Node[] scene) => Page(Place.Market, scene).Calm();

    static readonly (string Name, Sprite Picture)[] salad =
        [
            ("big pineapple", "🍍"),
            ("big watermelon", "🍉"),
            ("big coconut", "🥥"),
            ("big melon", "🍈"),
            ("small cherry", "one cherry"),
            ("small strawberry", "🍓"),
            ("small kiwi", "🥝"),
            ("small blueberries", "🫐"),
        ];

    // Big fruit for one, small fruit for the other.
    public Node V3()
    {
        string[] lines = ["These are big: a pineapple, a watermelon, a coconut and a melon.", "These are small: a cherry, a strawberry, a kiwi and blueberries."];
        var part = new C4_L11_V3 { dragMode = ITemDragDropMode.SlotMultiItem, intro_strs = lines, intro_audios = Spoken(lines) };
        part.objs = [.. salad.Select((f, i) => Group(f.Name,
            -340 + i % 4 * 360, i < 4 ? 215 : -190, 320, i < 4 ? 320 : 190,
            RightMark(320, i < 4 ? 320 : 190),
            Pic(f.Picture, 0, 0, i < 4 ? 320 : 150)))];
        part.intro = Group("intro", 0, 0, 0, 0,
        [
            Friend("bear", -760, Pose.Point),
            Table(200, Ground, 1460, 60),
            Flat("shelf", 200, 40, 1460, 34, "#C98E5C", 12),
            .. part.objs,
        ]);
        part.dragItems = [.. salad.Select(f => new Card { _identifier = f.Name.Split(' ')[0], _sprite = f.Picture })];
        part.dragItemList = [.. salad.Select((f, i) => LooseThings.Loose(f.Name, f.Picture, i < 4 ? 215 : 140))];
        var (bear, mouse) = (Friend("bear", -760, Pose.Wave, .9f, -130), Friend("mouse", 800, Pose.Wave, 1.1f, -130));
        PlacesFor(part,
            Fruit.Bowl("bear", -310, 170, 480, "orange", salad).Pleasing(bear),
            Fruit.Bowl("mouse", 380, 170, 480, "blue", [.. salad[4..], .. salad[..4]]).Pleasing(mouse));
        part.problems =
        [
            Ask("I like big fruit! Put all four in my bowl.", "big,bear"),
            "mouse".Asks("I'm small, and I like small fruit. Four, please!", "small,mouse"),
            Ask("I'm still hungry. Now give me the small fruit, too!", "small,bear"),
        ];
        part.quiz = Later(Group("quiz", 0, 0, 0, 0,
            bear,
            mouse,
            Table(35, Ground, 1250, 276),
            Group("bowls", 0, 0, 0, 0, part.slotItemList),
            Group("fruit", 0, 0, 0, 0, part.dragItemList.Select((card, i) => card.Stands((i * 3 % 8 - 3.5f) * 220, -270)))));
        return On(Place.Kitchen, Scene(part, part.intro, part.quiz));
    }

    public Node V4()
    {
        (string Name, Sprite Picture, int Lie, int Wanted, string Line)[] fruit =
            [
                ("cherry", "one cherry", 4, 3, "Put three cherries in the bowl."),
                ("kiwi", PictureOf("kiwi"), 3, 2, "Now two kiwis, please."),
                ("strawberry", PictureOf("strawberry"), 4, 4, "Four strawberries! I like them so much."),
                ("coconut", PictureOf("coconut"), 1, 1, "And one coconut. Only one!"),
            ];
        (string Name, string Kind, Sprite Picture)[] things =
            [.. fruit.SelectMany(f => Enumerable.Range(1, f.Lie).Select(n => ($"{f.Name} {n}", f.Name, f.Picture)))];
        var part = new C4_L11_V4
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            fruit_counts = [.. fruit.Select(f => f.Wanted)],
            problems = [.. fruit.Select(f => Ask(f.Line, $"{f.Name},bowl"))],
        };
        part.dragItems = [.. things.Select(t => new Card { _identifier = t.Kind, _sprite = t.Picture })];
        part.dragItemList = [.. things.Select(t => LooseThings.Loose(t.Name, t.Picture, 165))];
        var cook = Friend("bear", -770, Pose.Point, 1);
        PlacesFor(part, Fruit.Bowl("bowl", 140, 265, 460, "violet", [.. things.Select(t => (t.Name, t.Picture))]).Pleasing(cook));
        var scene = On(Place.Garden, Scene(part, cook, Table(140, Ground, 640, 381), part.slotItemList[0],
            Group("fruit", 0, 0, 0, 0,
                part.dragItemList.Select((card, i) => card.Stands((i * 5 % 12 % 6 - 2.5f) * 215 + 120, i * 5 % 12 < 6 ? -120 : -285)))));
        Node Counted(Sprite picture, int count) => Page(Place.Garden,
        [
            Friend("bear", -640, Pose.Point, 1.1f),
            .. SideBySide(count, count > 3 ? 285 : 330).Select((x, i) =>
                Big(picture, 280 + x, 60, count > 3 ? 260 : 300).Comes(.4f + i * .7f).Sounds("fx:pop", .4f + i * .7f)),
        ]);
        return AfterStory(scene,
            ("How many cherries are there? One, two, three!", Counted("one cherry", 3)),
            ("How many kiwis are there? One, two!", Counted("🥝", 2)),
            ("And how many strawberries? One, two, three, four!", Counted("🍓", 4)));
    }

    public Node V5() => Dialogue(
        ("fox hungry comes", "Good morning! Do you have cherries?"),
        ("🐷 proud", "Yes, I do. How many do you want?"),
        ("fox happy jumps", "A hundred, please!", "🐷 surprised"),
        ("🐷 effort pushes at a hundred cherries", "A hundred! Where is your bag?", "a hundred cherries at 130 45 size 1.3, fox surprised"),
        ("fox yummy cheers at -440", "Here it is!", "a hundred cherries at -60 30 size .7, full cheeks at -440 45 size .95, 🐷 surprised"),
        ("🐷 happy 🍍", "And how many pineapples?", "a hundred cherries goes, full cheeks goes, fox yummy"),
        ("fox worried eats 🍍", "Only one. Ouch, it's biting me back!", "🐷 surprised"),
        ("🐷 laughs", "Don't eat the hat, Fox!", "fox surprised stands wears pineapple hat"))
        .Behind(
            Pic("shop counter", 100, -230, 620),
            Pic("🧺", -60, -90, 190),
            Pic("🍓", -60, -35, 90),
            Pic("🧺", 260, -90, 190),
            Pic("🍐", 260, -35, 90));

    // A fruit stall on the beach: all fruit gets its name, and somebody eats it.
    public Node V6() => NameThem(Words, housed: false).OnceNamed(Cupboards(6, 306, "#D9A06B"),
        Pic(Doing("mouse", Pose.Eat, "🍒"), 0, 20, 300),
        Pic(Doing("owl", Pose.Eat, "🍓"), 0, 20, 300),
        Pic(Doing("fox", Pose.Eat, "🍍"), 0, 20, 300),
        Pic(Doing("rabbit", Pose.Eat, "🥝"), 0, 20, 300),
        Pic(Doing("panda", Pose.Eat, "🍉"), 0, 20, 300),
        Pic(Doing("bear", Pose.Eat, "🥥"), 0, 20, 300));

    // Everything looks like something else.
    public Node V7() => Shadows(Words.Saying(
        ("pineapple", "The pineapple looks like a little palm tree."),
        ("watermelon", "This piece of watermelon is smiling at me."),
        ("cherry", "Two cherries go hand in hand."),
        ("kiwi", "I can see a little sun in the kiwi."),
        ("strawberry", "A strawberry looks like a red heart.")))
        .ToldOn(
            Alike("🍍", Big("🌴", 330, -60, 520).Comes(1)),
            Alike("smiling watermelon", Friend("fox", 350, Pose.Laugh, 1.1f)),
            Alike("🍒", Friend("mouse", 220, Pose.Dance, 1.1f), Friend("mouse", 440, Pose.Dance, 1.1f)),
            Alike("🥝", Big("🌞", 330, 60, 420).Comes(1)),
            Alike("🍓", Big("❤️", 330, -80, 400).Comes(1)));

    static Node Alike(Sprite fruit, params Node[] likeness) => Page(Place.Garden,
    [
        Friend("panda", -640, Pose.Point),
        Big(fruit, -190, -110, 420),
        .. likeness,
    ]);

    // The friends wait behind a long table. Each gets the fruit that the line tells about, and Bear tastes.
    public Node V8()
    {
        const string line = "My friends want fruit salad. Can you help me?";
        const float top = -110;
        string[] who = ["fox", "mouse", "panda", "rabbit", "pip", "owl"];
        var guests = who.Zip(
            SideBySide(6, 238),
            (w, x) => Friend(w, x + 220, Pose.Stand, w is "mouse" ? 1.35f : w is "pip" ? 1.1f : .9f, -265)).ToArray();
        var bear = Friend("bear", -790, Pose.Wave, .85f);
        Node Fruit(string name, Sprite picture, float x, float size, Node eats, Pose does, Sprite? holds = null, Sprite? wears = null) => Spot(name,
            x, top + size / 2, size, size, Pic(picture, x, top + size / 2, size),
            Pic(picture, x, top + size / 2, size).Moves(eats.Position.X, 40, .1f, .4f).Leaves(.5f)).GoesTo(eats, does, holds, wears, Feeling.Yummy);
        static Node Bowl(int pieces) => Pic($"salad/{pieces}", -480, top + 85, 250);
        var quiz = new C4_L11_V8 { init_str = line, init_audio = Spoken(line) }.LooksFor(Place.Market,
            [new Backdrop(Place.Market) { IsCalm = true }, bear, .. guests],
            [
                Fruit("melon", "🍈", -290, 160, bear, Pose.Eat, "🍈"),
                Fruit("cherry", PictureOf("cherry"), -120, 150, guests[1], Pose.Dance, wears: "🍒"),
                Fruit("pineapple", PictureOf("pineapple"), 40, 200, guests[4], Pose.Cheer, wears: "pineapple hat"),
                Fruit("kiwi", PictureOf("kiwi"), 200, 140, guests[3], Pose.Eat, "🥝"),
                Fruit("watermelon", PictureOf("watermelon"), 385, 220, guests[2], Pose.Hold, "🍉"),
                Fruit("strawberry", PictureOf("strawberry"), 555, 140, guests[5], Pose.Eat, "🍓"),
                Fruit("coconut", PictureOf("coconut"), 705, 150, guests[0], Pose.Drink, "🥥"),
                Fruit("blueberries", "🫐", 855, 165, bear, Pose.Eat, "🫐"),
                Spot("bowl", -480, top + 60, 230, 170, Bowl(0), Bowl(9)),
                Spot("bear", -790, -120, 280, 440, AsOne(), AsOne()).GoesTo(bear, Pose.Dance),
            ],
            ("Fox is shaking it. Glug, glug, glug!", "coconut"),
            ("Mouse wears them on her head. Two, please!", "cherry"),
            ("Panda can't carry it alone.", "watermelon"),
            ("Rabbit wants a little brown ball. It's green inside!", "kiwi"),
            ("Pip wants the fruit with long green hair.", "pineapple"),
            ("Owl loves red hearts with yellow dots.", "strawberry"),
            ("It's green outside, and it's green inside, too.", "melon"),
            ("They are blue and very small. Bear takes ten!", "blueberries"),
            ("Everything goes in here, and then we eat.", "bowl"),
            ("Who says: I have to taste everything first?", "bear"));
        quiz.Add(Group("table", 200, 0, 0, 0,
            Flat("cloth", 0, (top + Ground) / 2 - 10, 1560, top - Ground, "#FF8F8F", 0),
            Group("stripes", 0,
                (top + Ground) / 2 - 10,
                0, 0,
                SideBySide(13, 120).Select(x => Flat("stripe", x, 0, 60, top - Ground, Color.White, 0))),
            Flat("top", 0, top - 12, 1600, 34, "#C98E5C", 12)));
        return Closing(quiz, Grows.Ship).Ends("bear", "Come on board! I'm not tasting anything today. … Nearly nothing!");
    }

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("whole kiwi", 512, canvas =>
        {
            Drawn.Fill(canvas,
                "M 256 60 C 420 60 470 190 470 280 C 470 400 380 460 256 460 C 132 460 42 400 42 280 C 42 190 92 60 256 60 Z", "#B98A56",
                "#7A5330");
            Drawn.Fill(canvas, "M 236 62 h 40 l -10 26 h -20 Z", "#5B3B20", "#5B3B20");
            for (var i = 0; i < 26; i++)
                Drawn.Line(canvas, FormattableString.Invariant($"M {110 + i * 67 % 300} {150 + i * 43 % 240} l 8 14"), "#5B3B2066", 6);
        });
        // A bowl with so many pieces of fruit.
        Sprite.Paint("salad", 512, (canvas, about) =>
        {
            Sprite[] fruit = ["one cherry", "🍓", "🥝", "🍍", "🍓", "🍒", "🍓", "🍊", "🍓"];
            (float X, float Y)[] places = [(200, 190), (110, 180), (300, 180), (180, 90), (20, 200), (380, 190), (90, 110), (290, 100), (230, 130)];
            for (var i = int.Parse(about[0], System.Globalization.CultureInfo.InvariantCulture) - 1; i >= 0; i--)
                fruit[i].Paint(canvas, SKRect.Create(places[i].X, places[i].Y, 130, i == 3 ? 170 : 130));
            Drawn.Fill(canvas, "M 10 270 H 502 Q 490 480 330 500 H 182 Q 22 480 10 270 Z", "#FFB75E", "#E8743B");
            Drawn.Line(canvas, "M 22 276 H 490", "#FFE0B0", 22);
        });
        Sprite.Paint("a hundred cherries", 512, canvas =>
        {
            for (var row = 0; row < 10; row++)
                for (var i = 0; i <= row; i++)
                    ((Sprite)"one cherry").Paint(canvas, SKRect.Create(256 - row * 22 + i * 44 - 40, 20 + row * 42, 84, 84));
        });
        Sprite.Paint("full cheeks", 512, canvas =>
        {
            foreach (var x in new[] { 120f, 392 })
            {
                Drawn.Fill(canvas,
                    FormattableString.Invariant($"M {x - 96} 256 A 96 96 0 0 1 {x + 96} 256 A 96 96 0 0 1 {x - 96} 256 Z"),
                    "#FFB05C", "#F0762E");
                Drawn.Fill(canvas,
                    FormattableString.Invariant($"M {x - 40} 270 A 40 30 0 0 1 {x + 40} 270 A 40 30 0 0 1 {x - 40} 270 Z"),
                    "#FF8A6B", "#FF7A6B");
            }
        });
        Sprite.Paint("pineapple hat", 512, canvas =>
        {
            for (var i = -3; i <= 3; i++)
            {
                canvas.Save();
                canvas.RotateDegrees(i * 24, 256, 440);
                Drawn.Fill(canvas, "M 216 450 Q 200 250 256 90 Q 312 250 296 450 Z", i % 2 == 0 ? "#5FCB6B" : "#86DD7A", "#2F9E5B");
                canvas.Restore();
            }
        });
        Sprite.Paint("smiling watermelon", 512, canvas =>
        {
            ((Sprite)"🍉").Paint(canvas, new(0, 0, 512, 512));
            foreach (var x in new[] { 216f, 316 })
            {
                Drawn.Line(canvas, FormattableString.Invariant($"M {x} 220 v 12"), "#FFFFFF", 54);
                Drawn.Line(canvas, FormattableString.Invariant($"M {x} 226 v 8"), "#3A2A20", 28);
            }
            Drawn.Line(canvas, "M 206 300 Q 266 360 326 300", "#FFFFFF", 16);
        });
    }
}
