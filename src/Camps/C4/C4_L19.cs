using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>Grandma's big doll opens, and there is a small doll in it, and another, and another. In the last one there is a tiny sweet.</summary>
public sealed class C4_L19 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The doll in the doll", "🪆");

    public override Place[] Places => [Place.LivingRoom, Place.Room, Place.Garden, Place.Street, Place.Zoo, Place.Snow, Place.Night, Place.Snow];

    public override string[] Hosts => ["grandma", "mei", "fox", "jun", "mei", "grandma", "owl", "mouse"];

    public override Word[] Words =>
    [
        new("big", "big elephant", "The elephant is big.", "He is grey, and he has a long nose. Who is so big?"),
        new("tiny", "tiny ant", "The ant is tiny.", "I can hardly see it. Who is so tiny?"),
        new("long", "long snake", "The snake is long.", "It has no legs. Who is so long?"),
        new("short", "short caterpillar", "The caterpillar is short.", "It's green, and it has a lot of feet. Who is so short?"),
        new("tall", "tall giraffe", "The giraffe is tall.", "She can look over the house. Who is so tall?"),
    ];

    public override Phrase[] Phrases => ["The giraffe is tall.", "How many tiny stars are there?"];

    public override Phrase[] Tale => ["Grandma's big doll opens.", "There is a small doll in it, and another, and another.", "In the last one there is a tiny sweet."];

    static Node Inner(float outer, Node doll) => doll.At(0, Dolls.Within(outer));

    // It rises out of the one around it.
    static Node Rising(float outer, float at) => Inner(outer, Dolls.Doll(0, 0, outer * .6f)).Moves(0, outer * .16f, at, .6f);

    public Node V1() => Story(
        ([("grandma", "Look, Mei! This is my big doll."), ("mei", "She is so pretty! What is in it?")],
            Page(Place.LivingRoom,
                Friend("grandma", -620, Pose.Point),
                Dolls.Doll(0, -40, 620).Turns(5, 3.4f, .2f).Turns(-5, 3.7f, .2f).Turns(5, 4, .2f).Turns(0, 4.3f, .2f),
                Friend("mei", 1150).Walks(560, .3f).Does(Pose.Cheer, 3))),
        ([("grandma", "Let's open it!"), ("mei", "Oh! There is a small doll in the big doll!")],
            Page(Place.LivingRoom,
                Friend("grandma", -680, Pose.Cheer),
                Dolls.Doll(-80, -40, 620, Rising(620, 1.6f)).Opens(1),
                Friend("mei", 740, Pose.Think).Does(Pose.Cheer, 2.4f))),
        ([("mei", "And there is another one! And another one!"), ("grandma", "How many dolls are there? Let's count!")],
            Page(Place.LivingRoom,
            [
                .. new[] { (560f, -560f), (420, -130), (310, 190), (220, 430) }.Select((d, i) =>
                    Dolls.Doll(d.Item2, Ground + 40 + d.Item1 * .44f, d.Item1).Comes(.2f + i * .9f).Sounds("fx:pop", .2f + i * .9f)),
                Friend("mei", 760, Pose.Cheer),
            ])),
        ([("mei", "This one is tiny! I can't open it."), ("mouse", "I can! I have tiny fingers.")],
            Page(Place.LivingRoom,
                Friend("mei", -520, Pose.Think, 1.1f),
                Table(160, Ground, 560, 200),
                Dolls.Doll(160, -85, 130, Inner(130, Pic("🍬", 0, 0, 60)).Moves(0, 46, 5.4f, .4f)).Opens(5),
                Friend("mouse", 1150, size: 1.2f).Walks(570, 2.4f).Does(Pose.Point, 4.6f))),
        ([("mouse", "There is a sweet in it!"), ("mei", "Oh, it's tiny! It's as small as an ant.")],
            Page(Place.LivingRoom,
                Friend("mouse", -420, Pose.Point, 1.4f),
                Big("🍬", 30, 0, 90).Comes(.5f).Turns(360, .8f, 1.2f),
                Friend("mei", 480, Pose.Think, 1.2f))),
        ([("mei", "You can have it, Mouse."), ("mouse", "Thank you! To you it's tiny. To me it's very, very big!")],
            Page(Place.LivingRoom,
                new Confetti(),
                Friend("mei", -560, Pose.Wave),
                Big("🍬", 400, -130, 430).Comes(2.6f),
                Friend("mouse", 100, Pose.Stand, 1.3f).Does(Pose.Cheer, 3))));

    // There is only one doll on the table at a time, between toys that can't be opened.
    public Node V2()
    {
        (string Name, float Size, string Line)[] dolls =
        [
            ("big doll", 560, "Which toy can we open? Tap the big doll!"),
            ("small doll", 400, "There is a small doll in it! Open that one, too."),
            ("smaller doll", 290, "And another one! Is there a doll in it?"),
            ("tiny doll", 200, "This doll is tiny! Can you open it?"), ("sweet", 150, "No more dolls! But what is this tiny thing? Tap it!"),
        ];
        var part = new C4_L19_V2 { introSectionCount = 2, answerList = [.. dolls.Select(d => d.Name)], rightAudio = "fx:right" };
        Tell(part,
        [
            "Look at my toys! The giraffe is tall.",
            "The snake is long.",
            "And this doll is big. Listen! What is in it?",
            .. dolls.Select(d => d.Line),
        ]);
        const float table = -170, middle = 120;
        Node Toy(string name, Sprite picture, float x, float y, float size) => Findable(name, picture, x, y, size).Calls(part.buttonCallBack);
        Node Item(int i)
        {
            var (name, size, _) = dolls[i];
            Node[] look = name == "sweet" ?
            [
                Pic("🍬", 0, 0, 100),
                Later("right", Group("", 0, 0, 300, 300, new Sparkling(), new PopUp(), Pic("🍬", 0, 60, 300))),
            ]
                :
                [
                    Dolls.Doll(0, 0, size, Inner(size, i + 2 < dolls.Length ? Dolls.Doll(0, 0, size * .6f) : Pic("🍬", 0, 0, 70))),
                    Later("right", Group("", 0, 0, size, size, new Sparkling(), new Lid())),
                ];
            var doll = Group(name, middle, table + Math.Max(size * .44f, 110), size, size, [new Shape { Color = Color.Clear }, .. look, WrongSign(size * .6f)]);
            return i == 0 ? doll : Later(doll);
        }
        // All toys stand there from the beginning.
        return On(Place.Room, Scene(part,
            Group("page", 0, 0, World.Width, World.Height, Figure("✨", -330, 330, 190).Comes(1.6f)),
            Group("page", 0, 0, World.Width, World.Height, Figure("✨", 620, 100, 190).Comes(.8f)),
            Group("page", 0, 0,
                World.Width, World.Height,
                Dolls.Doll(middle, table + 560 * .44f, 560)
                    .Turns(6, 1.6f, .2f).Turns(-6, 1.9f, .2f).Turns(6, 2.2f, .2f).Turns(0, 2.5f, .2f).Sounds("fx:roll", 1.6f)),
            Later(Group("dolls", 0, 0, World.Width, World.Height, dolls.Select((_, i) => Item(i)))),
            Group("toys", 0, 0,
                World.Width, World.Height,
                Host(),
                Table(170, Ground, 1420, 190),
                Toy("giraffe", "🦒", -330, 50, 460),
                Toy("snake", "long snake", 630, -80, 400))));
    }

    public Node V3() => Dialogue(
        ("fox happy holds left", "Grandma, is this scarf for me?", "red house at 0 30 size 2.1, endless scarf at -1010 -140 size 2, grandma 🧶"),
        ("grandma happy 🧶", "Try it on! Is it long?"),
        ("fox surprised right",
            "It's too long! Where are my feet?", "endless scarf goes, wound up scarf at -580 -60 size 1.2, grandma laughs"),
        ("grandma pointup", "Then it's for her. She is tall!",
            "red house becomes giraffe behind the house, wound up scarf goes, fox surprised dances"),
        ("fox surprised points", "And this tiny hat?", "🎩 at -356 30 size .2, grandma 🧶"),
        ("grandma happy points", "It's for the ant. Her head is cold.", "🎩 goes, ant with a hat at -60 -60 size 1.25, fox surprised"),
        ("fox worried shoulders", "And where is my scarf?", "ant with a hat goes"),
        ("grandma laughs 🧶", "It's coming! Please wait.", "red house goes, sheep in a shawl at 70 -130 size 1.5, fox surprised"))
        .In(Mood.Snow);

    public Node V4()
    {
        string[][] pages =
        [
            ["This is the giraffe.", "The giraffe is tall.", "She can look into our window.", "Good morning, Giraffe!"],
            ["This is the snake.", "The snake is long. Very long!", "Here is her head. But where is her tail?"],
            ["The elephant is big.", "The ant is tiny.", "Can you see her? She is on his nose!", "Achoo! Where is the ant now?"],
            ["The caterpillar is short.", "But he has a lot of feet.", "He needs a lot of socks!", "One, two, three, four, five, six!"],
        ];
        var part = new C4_L19_V4 { data = [.. pages.Select(lines => new C4_L19_V4_Data { strs = lines, audioClips = Spoken(lines) })] };
        // When a sentence of a page begins.
        float On(int page, int line) => part.data[page].audioClips.Take(line).Sum(clip => clip!.Length) + .2f;
        return Scene(part,
            Page(Place.Street,
            [
                .. Window(),
                Figure("🦒", -500, -90, 520).Mirrored().Grows(1.6f, On(0, 1), 1).Moves(-420, 60, On(0, 1), 1).Moves(-180, 60, On(0, 2), 1),
            ]),
            Page(Place.Garden,
                Figure("long snake", -1500, 20, 1500).Moves(120, 20, On(1, 0), On(1, 2) + .6f),
                Friend("jun", -560, Pose.Think, .9f).Does(Pose.Cheer, On(1, 1))),
            Page(Place.Jungle,
                Figure("elephant stands", 130, -18, 776).Leaves(On(2, 3)),
                Figure("elephant sprays", 130, -18, 776).Appears(On(2, 3)),
                Figure("🐜", -196, -60, 80).Comes(On(2, 1))
                    .Moves(-1100, 400, On(2, 3) + .2f, .8f).Turns(700, On(2, 3) + .2f, .8f).Sounds("fx:whoosh", On(2, 3) + .2f),
                Big("💨", -440, -70, 230).Comes(On(2, 3) + .2f)),
            Page(Place.Meadow,
            [
                Big("🐛", 0, -110, 560),
                Flat("washing line", 0, 345, 1920, 9, Color.White, 0),
                .. SideBySide(6, 270).Select((x, i) => Figure("🧦", x, 250, 190).Comes(On(3, 3) + i * .38f).Sounds("fx:pop", On(3, 3) + i * .38f)),
            ]));
    }

    // High up in a house somebody is at home.
    static Node[] Window() =>
    [
        Flat("wall", 560, 0, 800, 1080, "#FFD9B0", 0), Flat("frame", 430, 250, 400, 400, Color.White, 20),
        Group("window", 430, 250, 360, 360, new Mask(), new Shape { Color = "#BFE9FF", Bottom = "#8FD4FF" }, Friend("jun", 1, Pose.Wave, 1, -440)),
        Flat("sill", 430, 40, 460, 36, "#C98E5C", 14),
    ];

    public Node V5()
    {
        const string line = "We are at the zoo. Who is big, and who is tiny?";
        Word[] seats = [Words[1], Words[4], Words[0], Words[3], Words[2]];
        var scene = StagedIn(Staging.Bus, () => FindSeveral(new C4_L19_V5 { initStr = line, initAudio = Spoken(line) },
            [.. seats.Select(w => (w.Text, w.Text == "big" ? "🐘" : w.Text == "tall" ? "🦒" : w.Picture))],
            [.. new[] { 4, 1, 2, 0, 3 }.Select(i => (Words[i].Question, Words[i].Text))]));
        // One fills his window, and the other one's head is over the roof.
        foreach (var (who, size, up) in new[] { ("big", 1.3f, 0f), ("tall", 1.9f, 80) })
        {
            var passenger = scene.Get<CardQuizPart>()!.cardTransList.First(c => c.Name == who)["face"]["Image"];
            (passenger.Scale, passenger.Position) = (new(size), passenger.Position + new Vector2(0, up));
        }
        return scene;
    }

    // It is cold, and Grandma has made something for everybody.
    public Node V6()
    {
        (string Thing,
            Sprite Picture, float Share, string Who, Sprite Animal, float Size, Vector2 Place, float Wears, Sprite? Worn, string Asked,
            string Reply, string Voice)[] gifts =
        [
            ("long scarf", "long scarf", 1, "giraffe", "🦒", 620, new(-157, 30), 300, "scarf on a long neck",
                "The giraffe has a long neck. Give her the long scarf!", "A long scarf for my long neck! Thank you!", "rabbit"),
            ("tiny hat", "🎩", .42f, "mouse", "🐁", 230, new(-54, -90), 190, null,
                "The mouse is tiny. Which hat is for her?", "Oh! What a pretty tiny hat!", "mouse"),
            ("short scarf", "short scarf", 1, "penguin", "🐧", 520, new(0, -80), 300, "scarf on a short neck",
                "The penguin has a short neck. Give him the short scarf!", "It's short, and it's warm. Thank you!", "panda"),
            ("big hat", "🎩", 1, "elephant", "🐘", 460, new(-88, 124), 220, null,
                "And the elephant is cold, too. Which hat is big?", "Now I'm big, and my hat is big!", "bear"),
        ];
        var types = Enum.GetValues<Item.ItemType>();
        var part = new C4_L19_V6 { introSectionCount = 1, answerTypeList = [.. gifts.Select((_, i) => types[i + 1])] };
        Tell(part,
        [
            ("grandma", "Brrr! It's cold! I have something for everybody."),
            ("grandma", "Look! This scarf is long, and that one is short."),
            .. gifts.Select(g => ("grandma", g.Asked)),
        ]);
        part.introContentList = [.. gifts.Select((g, i) => new ContentList_C4_L19_V6
        {
            description = g.Reply,
            audio = Spoken(g.Reply, g.Voice),
            identifier = types[i + 1],
        })];
        part.cards = [.. gifts.Select((g, i) => new Node(g.Thing)
        {
            Size = new(250, 250),
            With =
            {
                new Shape { Color = Color.Clear },
                new Node("look")
                {
                    Size = Vector2.Zero,
                    AnchorMin = new(.5f - g.Share / 2, .5f - g.Share / 2),
                    AnchorMax = new(.5f + g.Share / 2, .5f + g.Share / 2),
                    With = { new Picture(g.Picture) { Touchable = false } },
                },
                WrongSign(150),
            },
        }.Add(new Item { itemType = types[i + 1] }))];
        part.itemTranforms = [.. part.cards.Select((c, i) => Home(c.Node, -435 + i * 290 + 60, -235))];
        part.target_objs = [.. gifts.Select((g, i) =>
        {
            var place = Group("place", g.Place.X, g.Place.Y, g.Wears, g.Wears, new Shape { Color = Color.Clear });
            place.Add(new Slot { acceptedItemType = types[i + 1] });
            // A scarf goes round the neck.
            Node[] worn = g.Worn is null ? [] : [Pic(g.Worn, g.Place.X, g.Place.Y, g.Wears, new Instead { of = part.cards[i].Node["look"] })];
            return Later(Group(g.Who, 60, 200, 620, 620,
                Pic(g.Animal, 0, g.Size * .47f - 280, g.Size),
                place,
                Later("then", AsOne([.. worn, Figure("❤️", 330, 120, 190, new Springy())]))));
        })];
        return On(Place.Snow, Scene(part,
            Page(Place.Snow, Friend("grandma", -560, Pose.Wave, 1.1f), Big("🧶", -200, -250, 190), Big("🎁", 300, -120, 430).Comes(2.4f)),
            Page(Place.Snow,
                Friend("grandma", -680, Pose.Point),
                Big("long scarf", 20, 200, 620).Comes(1),
                Big("short scarf", 20, -130, 620).Comes(2.6f)),
            Later(Group("excercise", 0, 0, World.Width, World.Height,
            [
                Friend("grandma", -760, Pose.Point, .9f),
                .. part.target_objs,
                .. part.itemTranforms,
            ]))));
    }

    // In the night sky hang large things and small ones.
    public Node V7()
    {
        (string Name, Sprite Picture, float Size, (float X, float Y)[] Places)[] lights =
        [
            ("tiny star", "⭐", 84, [(-840, 250), (-330, 420), (230, 330), (20, 190), (560, -70)]),
            ("big star", "⭐", 230, [(-600, 320), (-60, 410), (350, 80)]),
            ("tiny planet", "🪐", 96, [(-640, 40), (410, 390), (570, 230), (-50, -70)]), ("big planet", "🪐", 270, [(-300, 130), (800, 130)]),
        ];
        const string line = "Look at the sky! Let's count.";
        var part = new C4_L19_V7
        {
            initStr = line,
            initClip = Spoken(line),
            countStrs = ["One!", "Two!", "Three!", "Four!", "Five!"],
            countClips = Spoken(["One!", "Two!", "Three!", "Four!", "Five!"]),
            answerCount = [5, 3, 4, 2],
            problems =
            [
                Ask("How many tiny stars are there? Tap them all!", "tiny star"),
                Ask("And how many big stars are there?", "big star"),
                Ask("How many tiny planets can you see?", "tiny planet"),
                Ask("Now tap the big planets!", "big planet"),
            ],
        };
        part.cards = [.. lights.SelectMany(l => l.Places.Select(_ => new Card { _identifier = l.Name }))];
        part.cardTransList = [.. lights.SelectMany(l => l.Places.Select(at =>
        {
            var size = Math.Max(150, l.Size);
            return Group(l.Name,
                at.X, at.Y, size, size, new Shape { Color = Color.Clear },
                RightMark(l.Size + 20, l.Size + 20),
                Pic(l.Picture, 0, 0, l.Size),
                WrongSign(size * .6f));
        }))];
        return On(Place.Night, Scene(part, [Friend("owl", -790, Pose.UseATelescope, .72f), .. part.cardTransList]));
    }

    // They all play in the snow.
    public Node V8()
    {
        const string line = "Now I know everything about big and tiny things. And you?";
        static Node Leaf() => Pic("🍃", -130, -300, 170);
        var quiz = new C4_L19_V8 { initStr = line, initClip = Spoken(line) }.LooksFor(Place.Snow,
            [
                new Backdrop(Place.Snow) { IsCalm = true },
                Host(),
                Pic("🌲", 130, 60, 620),
                Pic("🌲", 850, 20, 560),
            ],
            [
                Playing("long", 480, 190, 480, 130,
                    Pic("long snake", 480, 190, 480),
                    Pic("long snake", 480, 190, 480).Bobs(0, -120, .1f, .3f).Bobs(0, -120, .8f, .3f)),
                Playing("tall", -170, 90, 300, 480,
                    Pic("🦒", -170, 60, 540),
                    Pic("🦒", -170, 60, 540).Turns(14, .1f, .4f).Turns(0, 1, .3f),
                    Pic("🌿", -290, 330, 110).Comes(.4f)),
                Playing("big", 470, -140, 400, 330,
                    Pic("🐘", 470, -130, 400),
                    Pic("elephant sprays", 470, -122, 408),
                    Pic("💦", 330, 60, 170).Comes(.3f),
                    Pic("💦", 450, 110, 190).Comes(.6f)),
                Playing("tiny", 190, -240, 200, 200,
                    Pic("tiny ant", 190, -240, 210),
                    Pic("tiny ant", 190, -240, 210).Bobs(-80, 0, .1f, .6f), Pic("🍃", 160, -150, 80).Bobs(-80, 0, .1f, .6f)),
                Playing("short", -130, -270, 200, 150,
                    AsOne(Leaf(), Pic("🐛", -130, -250, 130)),
                    Leaf(), Pic("🐛", -130, -250, 130).Leaves(.5f), Pic("🦋", -130, -230, 170).Comes(.5f).Moves(-20, 60, .6f, .9f)),
                Playing("doll", 790, -230, 200, 230,
                    Dolls.Doll(790, -230, 220),
                    Dolls.Doll(790, -230, 220, Dolls.Doll(0, Dolls.Within(220), 130)).Opens(.1f)),
                Playing("sweet", 850, 120, 150, 150, Pic("🍬", 850, 120, 130), Pic("🍬", 850, 120, 130).Moves(-600, -100, .1f, .9f)),
                Playing("scarf", 640, -50, 160, 160, Pic("🧣", 650, -40, 150), Pic("🧣", 650, -40, 150).Turns(360, .1f, .8f).Grows(1.3f, .1f, .5f)),
            ],
            ("She eats breakfast from the top of the tree.", "tall"),
            ("He washes his back with his nose.", "big"),
            ("I can only see her through the glass.", "tiny"),
            ("Is it a rope? No, it has two eyes!", "long"),
            ("He is short now. Soon he can fly!", "short"),
            ("She has a smaller one in her tummy.", "doll"),
            ("It's in shiny paper, and Mouse wants it.", "sweet"),
            ("It's warm, and it goes round and round my neck.", "scarf"),
            ("She can carry a leaf over her head.", "tiny"),
            ("She has no feet, and her tail is far away.", "long"));
        var scene = Closing(quiz, Grows.Snowman);
        scene.Below<Growing>()!.Friends[1] = "mei";
        return scene
            .Ends("mei", "A big ball, a small ball and a tiny nose!")
            .Farewell(([("mouse yummy", "A tiny nose? Mmm! It's a carrot!")], Page(Place.Snow,
                Friend("mei", -620, Pose.Head).Feels(Feeling.Surprised),
                Pic("⛄", -40, -60, 600, Scenic.Oval(36, 83, 108, 44, "#EFEBF4")),
                Friend("mouse", 480, Pose.Eat, 1.3f, holds: "🥕"))));
    }

    [ModuleInitializer]
    internal static void Paint()
    {
        // It comes from behind the house, and has no other end.
        Sprite.Paint("endless scarf", 512, canvas => Knitted(canvas, "M 0 250 H 476", 84));
        Sprite.Paint("wound up scarf", 512, canvas =>
        {
            for (var i = 4; i >= 0; i--) Knitted(canvas,
                $"M {96 + i % 2 * 14} {140 + i * 62} Q 256 {196 + i * 62} {416 - i % 2 * 14} {140 + i * 62}", 74);
        });
        Sprite.Paint("scarf on a long neck", 512, canvas =>
        {
            Knitted(canvas, "M 190 330 Q 150 400 168 490", 54);
            for (var i = 0; i < 6; i++) Knitted(canvas, $"M {166 + i * 3} {64 + i * 52} Q 256 {100 + i * 52} {336 + i * 5} {64 + i * 52}", 50);
        });
        Sprite.Paint("scarf on a short neck", 512, canvas =>
        {
            Knitted(canvas, "M 330 280 V 400", 62);
            Knitted(canvas, "M 96 220 Q 256 320 416 220", 66);
        });
        Sprite.Paint("red house", 512, canvas => ((Sprite)"🏠").Paint(canvas, SKRect.Create(96, 192, 320, 320)));
        Sprite.Paint("giraffe behind the house", 512, canvas =>
        {
            ((Sprite)"🦒").Paint(canvas, SKRect.Create(110, 0, 420, 420));
            ((Sprite)"scarf on a long neck").Paint(canvas, SKRect.Create(98, 78, 200, 200));
            ((Sprite)"red house").Paint(canvas, new(0, 0, 512, 512));
        });
        Sprite.Paint("ant with a hat", 512, canvas =>
        {
            ((Sprite)"tiny ant").Paint(canvas, new(0, 0, 512, 512));
            ((Sprite)"🎩").Paint(canvas, SKRect.Create(96, 84, 90, 90));
        });
        // Grandma still knits at the other end of the wool.
        Sprite.Paint("sheep in a shawl", 512, canvas =>
        {
            Drawn.Line(canvas, "M 230 330 Q 330 470 400 380 T 512 330", "#E5484D", 9);
            ((Sprite)"🐑").Paint(canvas, SKRect.Create(0, 110, 390, 390));
            Drawn.Fill(canvas, "M 96 250 Q 200 214 320 262 L 214 420 Z", "#C39BFF", "#7D55E0");
            for (var x = 130; x < 310; x += 34) Drawn.Line(canvas, $"M {x} 262 L {(x + 430) * .36f + 26:0} 372", "#E9DBFF", 5);
        });
    }

    static void Knitted(SKCanvas canvas, string way, float wide)
    {
        Drawn.Line(canvas, way, "#C2303A", wide);
        Drawn.Line(canvas, way, "#F25F62", wide * .82f);
        Drawn.Line(canvas, way, "#FFD5C9", wide * .1f);
    }
}
