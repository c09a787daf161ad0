using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Camps.Listening;

namespace Kestova.Camps;

/// <summary>Six mice dance in the living room. Cat doesn't want to eat them: she wants to dance, too.</summary>
public sealed class C4_L14 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The mouse behind the sofa", "🐭");

    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Bedroom,
        Place.Paper,
        Place.Paper,
        Place.Kitchen,
        Place.Room,
        Place.Paper,
        Place.Theatre,
    ];

    public override string[] Hosts => ["mouse", "mouse", "mouse", "mouse", "pip", "owl", "owl", "mouse"];

    static readonly Word[] words =
    [
        new("in front of", "mouse in front of",
            "The mouse is in front of the chair.", "I can see all of the mouse, and the chair is behind her. Where is she?"),
        new("next to", "mouse next to", "The mouse is next to the chair.", "There is one chair, and the mouse is at its side. Where is she?"),
        new("between", "mouse between", "The mouse is between two chairs.", "There are two chairs! Where is the mouse?"),
        new("behind", "mouse behind", "The mouse is behind the chair.", "The chair is in front of the mouse. Where is she?"),
        new("mirror", "🪞", "I see myself in the mirror.", "I look into it and see a mouse. It's me! What is it?"),
    ];

    static Node Cat(float x, Pose pose = Pose.Stand, float size = 1, float y = Ground) => Friend("🐱", x, pose, size, y);

    // No two of the mice are dressed alike, and some are bigger than others.
    static readonly (Color Shirt, Color Skirt, Sprite? Hat, Clothes Warm, float Size)[] mice =
    [
        ("#FFD24A", "#F08A24", "🎀", Clothes.None, .94f),
        ("#7CCB6B", "#3F9A54", null, Clothes.Scarf, 1.06f),
        ("#5AAEF7", "#2D6FC9", "🎩", Clothes.None, .98f),
        ("#FF8A70", "#C9414B", "🧢", Clothes.Boots, .88f),
        ("#B48BE8", "#7446B5", "👒", Clothes.None, 1.04f),
        ("#FFFDF8", "#2B9C9C", null, Clothes.Gloves | Clothes.Boots, .9f),
    ];

    static Node Little(int who, float x, Pose pose, float size = .75f, float y = Ground)
    {
        var look = mice[who % mice.Length];
        return Friend("🐭", x, pose, size * look.Size, y, wears: look.Hat).Dressed(look.Shirt, look.Skirt).Wears(look.Warm);
    }

    static Sprite Picture(int who, Pose pose) => $"mouse {who} {pose}";

    // Each part has a room of its own, with other furniture and other pictures.
    static Node[] Room(Color wall) => [.. MousePlaces.EmptyRoom(wall), .. Furnished(wall)];

    static Node[] Furnished(Color wall) =>
        wall == peach ?
        [
            .. Window(610, "#FFB3C8"),
            Furniture("shelf", -560, -10, .9f),
            .. Framed("🐟", -140, 350, 190, "#BFE6FF"),
            .. Framed("🧶", 130, 380, 150, "#FFF0B8"),
            Furniture("pot plant", -890, -10),
        ]
        : wall == mint ?
        [
            .. Window(645, "#FFD98A"),
            .. Framed("🧀", -570, 315, 170, "#FFD3DC"),
            .. Framed("🌻", -340, 380, 210, "#CFE7FF"),
            .. Framed("🍓", 250, 385, 170, "#FFF0B8"),
        ]
        : [
            Furniture("bed", 620, -10, .95f),
            Furniture("fairy lights", 620, 360),
            Furniture("pot plant", 200, -10),
            .. Framed("⛵", -30, 370, 200, "#FFF0B8"),
            .. Framed("🌙", -260, 350, 150, "#C9B6F2"),
        ];

    static Node[] Window(float x, Color curtains) =>
    [
        Pic("sunny window", x, 320, 360),
        Furniture("curtain", x - 185, 165, .75f, curtains),
        Furniture("curtain", x + 185, 165, .75f, curtains).Mirrored(),
        Scenic.Box(x, 446, 540, 16, 8, "#D9A06E"),
    ];

    static Node[] Framed(Sprite picture, float x, float y, float size, Color paper) =>
        [Scenic.Box(x, y, size, size, 18, "#C98E5C"), Scenic.Box(x, y, size - 32, size - 32, 8, paper), Pic(picture, x, y, size * .6f)];

    static Node Hall(Color wall, params IEnumerable<IPiece?> with) => Page(Place.Paper, [.. Room(wall), .. with]);

    static readonly Color peach = "#FFE2C2", mint = "#D3F0DF", sky = "#D3E6FF", lilac = "#E8DCFB";

    public Node V1() => Story(
        ([("mouse", "Nobody is at home. Come out, mice! Let's dance!")],
            Hall(peach,
            [
                Friend("mouse", 0, Pose.Dance, 1.4f),
                .. SideBySide(6, 300).Where(x => Math.Abs(x) > 160).Select((x, i) => Little(i, x, Pose.Dance).Comes(1 + i * .4f)),
            ])),
        ([("🐱 surprised", "Music? In my living room?"), ("mouse scared", "The cat! Quick, behind the sofa!")],
            Hall(peach,
                Friend("mouse", 250, Pose.Dance, .95f).Does(Pose.Run, 3.2f).Moves(-360, Ground + 135, 3.4f, .6f).Does(Pose.Ears, 4),
                Little(1, 40, Pose.Dance).Does(Pose.Run, 3).Moves(-640, Ground + 185, 3, .6f).Does(Pose.Ears, 3.6f),
                Big("coral sofa", -500, -25, 760),
                Cat(1150).Walks(640, .3f).Does(Pose.Listen, 2))),
        ([("🐱", "One mouse is next to the mirror. One is between the chairs!"), ("mouse scared", "Oh no! She can see us!")],
            Hall(peach,
                Cat(-600, Pose.Point, 1.1f),
                Big("🪞", -130, -130, 430),
                Little(4, 110, Pose.Stand, .9f).Trembles(1),
                Big("red chair", 390, -190, 330),
                Friend("mouse", 600, Pose.Ears, .9f).Trembles(1),
                Big("red chair", 810, -190, 330))),
        ([("mouse scared", "Please don't eat us!"), ("🐱 happy", "Eat you? I have my fish. I want to dance with you!")],
            Hall(peach,
                Friend("mouse", -300, Pose.Kneel, 1.5f).Does(Pose.Stand, 4.4f),
                Cat(350, Pose.Stand, 1.1f).Gets("🐟", 2).Does(Pose.Dance, 4),
                Big("🎵", 0, 270, 210).Comes(4))),
        ([("mouse", "One, two, three, and turn around!"), ("🐱 happy", "This is the best day of my life!")],
            Page(Place.Party,
            [
                new Confetti(),
                Friend("mouse", -300, Pose.Dance, 1.4f),
                Cat(300, Pose.Dance, 1.1f),
                .. new[] { -790f, -560, 0, 560, 790 }.Select((x, i) => Little(i, x, i % 2 == 0 ? Pose.Jump : Pose.Dance)),
            ])))
        .Speaks("🐱", with: "rabbit");

    // Mouse goes where her word says, and Cat watches.
    public Node V2()
    {
        (float X, float Up, float[] Chairs, Pose Cat)[] places =
            [
                (-85, -10, [0], Pose.Clap),
                (300, 0, [0], Pose.Point),
                (0, 0, [-290, 290], Pose.Jump),
                (0, 105, [0], Pose.Think),
                (-250, 0, [], Pose.Laugh),
            ];
        return On(Place.Bedroom, Story([.. words.Zip(places, (word, at) =>
        {
            var isBehind = at.Up > 0;
            var mouse = Friend("mouse", at.X, Pose.Jump, 1.15f, 620)
                .Moves(at.X, Ground + at.Up, .2f, .5f)
                .Does(Pose.Stand, .7f)
                .Does(isBehind ? Pose.Stand : Pose.Dance, 2).Sounds("fx:bounce", .7f);
            Node[] chairs = [.. at.Chairs.Select(x => Pic("red chair", x, Ground + (at.Up < 0 ? 265 : 225), 470))];
            Node[] mirror = at.Chairs.Length > 0 ? [] : [Pic("🪞", 60, -90, 520), Pic("🐭", 60, -50, 230).Comes(.8f)];
            // Only behind it she is hidden by the chair.
            return (word.Sentence, Group("page", 0, 0, World.Width, World.Height,
            [
                .. isBehind ? [mouse, .. chairs] : new[] { chairs, mirror, [mouse] }.SelectMany(n => n),
                Sign(word.Text, 0, 330, 100),
                Cat(760, at.Cat),
            ]));
        })]));
    }

    // The living room, seen from the front: who stands behind something is drawn before it.
    static Node[] Furniture => [Pic("coral sofa", -580, 72, 600), Pic("🪞", -80, 90, 470), Pic("red chair", 485, 30, 430), Pic("red chair", 805, 30, 430)];

    public Node V3()
    {
        (string Where, float X, float Y, string Line)[] hidden =
        [
            ("behind the sofa", -690, 66, "Touch the mouse behind the sofa."),
            ("in front of the sofa", -640, -190, "Now touch the mouse in front of the sofa."),
            ("next to the mirror", 225, -40, "Who is next to the mirror? Touch her!"),
            ("between the chairs", 645, -30, "One mouse is between the chairs. Touch her!"),
            ("in front of the mirror", -100, -180, "And the last one is in front of the mirror."),
        ];
        int[] order = [2, 0, 3, 4, 1];
        Node[] leaving =
        [
            .. order.Select(i => Later(Little(i + 1, hidden[i].X, Pose.Run, .95f, hidden[i].Y - 130).Moves(1250, hidden[i].Y - 130, 0, 1.5f).Sounds("fx:whoosh", .1f))),
        ];
        var part = new C4_L14_V3
        {
            cursorTexture = "🔍",
            hotSpot = new(60, 60),
            introSectionCount = 2,
            answerList = [.. order.Select(i => hidden[i].Where)],
            rightAudio = "fx:right",
            leaving = leaving,
        };
        Tell(part,
        [
            "Look! This mouse is next to the mirror.",
            "And this one is between the chairs.",
            "Now they all want to hide. Can you find them?",
            .. order.Select(i => hidden[i].Line.Replace("And the last one is", "A mouse is", StringComparison.Ordinal)),
        ]);
        // Of the one behind the sofa only the head can be touched.
        Node Mouse(int i, float up = 0) => Group(hidden[i].Where,
            hidden[i].X,
            hidden[i].Y + up,
            210, 250 - up, new Shape { Color = Color.Clear },
            RightMark(210, 250 - up),
            Pic(Picture(i + 1, i % 2 == 0 ? Pose.Dance : Pose.Jump), 0, -up, 390),
            WrongSign(110));
        return On(Place.Paper, Scene(part,
            Hall(mint, Friend("mouse", -600, Pose.Point, 1.4f), Big("🪞", 100, -90, 520), Little(2, 430, Pose.Dance, 1.1f)),
            Hall(mint,
                Friend("mouse", -600, Pose.Point, 1.4f),
                Big("red chair", -50, -130, 430),
                Little(3, 240, Pose.Dance, 1.1f),
                Big("red chair", 530, -130, 430)),
            Hall(mint,
            [
                Friend("mouse", -600, Pose.Wave, 1.4f),
                .. SideBySide(5, 230).Select((x, i) => Little(i, 260 + x, Pose.Dance, .9f).Does(Pose.Run, 1 + i * .3f).Moves(1200, Ground, 1 + i * .3f, 1.2f)),
            ]),
            Later(Group("room", 0, 0, World.Width, World.Height,
            [
                .. Room(mint),
                Mouse(0, up: 110),
                .. Furniture,
                .. Enumerable.Range(1, 4).Select(i => Mouse(i)),
                .. leaving,
            ]))));
    }

    public Node V4()
    {
        (string Name, Sprite Picture, float X, float Y, float Size, string Line)[] places =
            [
                ("door", "🚪", -780, 130, 460, "Run to the door, Cat!"),
                ("sofa", "coral sofa", -440, 60, 500, "A mouse is behind the sofa. Run!"),
                ("mirror", "🪞", -70, 240, 400, "Who is that in the mirror? Run to it!"),
                ("window", "sunny window", 250, 270, 330, "Look, a bird! Run to the window!"),
                ("bed", "🛏️", 670, 50, 560, "You are so tired, Cat. Where can you sleep?"),
            ];
        int[] order = [2, 0, 3, 1, 4];
        var targets = order.Select(i => Group($"to the {places[i].Name}", places[i].X, -350, 0, 0)).ToArray();
        var cat = Cat(-180, size: .62f, y: -350);
        // In each place somebody waits.
        Node[] waiting =
        [
            Group("cat in the mirror", 0, 0, 0, 0, new Springy(), Pic("🐱", -70, 225, 190)),
            Little(0, -690, Pose.Run, .7f, -80).Moves(-620, -260, 0, 1).Does(Pose.Laugh, 1),
            Group("bird", 0, 0, 0, 0, new Springy(), Pic("🐦", 250, 210, 150), Pic("🎵", 330, 350, 100)),
            Group("three mice", 0, 0, 0, 0, [new Springy(), .. SideBySide(3, 125).Select(x => Pic("🐭", x - 440, 130, 165))]),
            Group("all in bed", 670, 50, 480, 320,
            [
                new Springy(),
                new Instead { of = cat },
                .. InRows(6, 3, 96, 66, 95, 142).Select(at => Pic("🐭", at.X, at.Y, 112)),
                Pic(Doing("🐱", Pose.Sleep), 20, 28, 380),
                Duvet(112, 6, 290, 214, Color.Blue),
            ]),
        ];
        var part = new C4_L14_V4
        {
            introSectionCount = 1,
            answerList = [.. order.Select(i => places[i].Name)],
            rightAudio = "fx:right",
            henryObj = cat,
            targets = targets,
            waiting = waiting,
        };
        Tell(part, ["Cat runs to the door. Where are the mice?", "Now she runs to the sofa. Help her!", .. order.Select(i => places[i].Line)]);
        var three = Later(waiting[3]);
        return On(Place.Paper, Scene(part,
            Hall(sky,
                Big("🚪", -530, -60, 560),
                Cat(500, Pose.Run, 1.1f).Moves(-170, Ground, .6f, 1.6f).Does(Pose.Think, 2.2f),
                Little(0, 780, Pose.Laugh, .9f)),
            Hall(sky,
                Little(3, -540, Pose.Jump, .9f, -250).Leaves(2.4f),
                Little(4, -380, Pose.Jump, .9f, -250).Leaves(2.4f),
                Big("coral sofa", -430, -110, 600),
                Cat(760, Pose.Run, 1.1f).Moves(60, Ground, .6f, 1.6f).Does(Pose.Listen, 2.2f)),
            Later(Group("room", 0, 0, World.Width, World.Height,
            [
                .. MousePlaces.EmptyRoom(sky),
                .. Framed("⛵", -440, 400, 170, "#FFF0B8"),
                .. Framed("🌙", 670, 400, 170, "#C9B6F2"),
                three,
                .. places.Select(p => Group(p.Name, p.X, p.Y, p.Size * (p.Name == "door" ? .6f : .82f), p.Size * .9f,
                    new Shape { Color = Color.Clear },
                    RightMark(p.Size * (p.Name == "door" ? .6f : .82f), p.Size * .9f),
                    Pic(p.Picture, 0, 0, p.Size),
                    WrongSign(190))),
                .. waiting.Where(w => w != three).Select(Later),
                .. targets,
                cat,
            ]))));
    }

    // The cheese gets smaller, and Mouse gets rounder.
    public Node V5()
    {
        var talk = Dialogue(
            ("pip thinks right", "Mouse, where are you?", "mouse at 190 -150, mouse's tail at 440 -60 size .5, great cheese at 190 25 size 1.25"),
            ("mouse", "I'm behind the cheese!", "mouse's tail turns -25, pip surprised"),
            ("pip at 700", "No, you aren't.", "mouse's tail goes, cheese with a hole at 190 25 size 1.25, great cheese goes"),
            ("mouse happy", "Now I'm between two pieces of cheese.", "cheese with a hole becomes two pieces of cheese, pip surprised"),
            ("pip surprised", "And where is the cheese now?", "cheese with a hole goes, last cheese at -60 -100 size .5, mouse shy"),
            ("mouse shy", "It's behind my dress."),
            ("pip angry", "Mouse! We have only one piece for the party!", "mouse worried"),
            ("mouse proud points left", "Look! Now we have two.",
                "last cheese goes, 🧀 at 60 -70 size .45, mirror with cheese at -190 30 size 1.1, pip surprised"))
            .Behind(Table(120, Ground, 900, 200));
        for (var i = 0; i < 8; i++) talk[i].Add(new Eaten { full = i >= 4 });
        talk["EndFrame"].Add(new Eaten { full = true });
        var mouse = talk["mouse"];
        mouse.Add(Later(Group("tummy", 0,
            mouse.Height * -.19f, mouse.Height * .56f, mouse.Height * .5f,
            new Shape { Oval = true, Color = "#FFC4D6", Bottom = "#F29DB8", Touchable = false })));
        return talk;
    }

    // The party has begun. Whoever is found behind a thing dances there to the end.
    public Node V6() => new CardQuizPart().LooksFor(Place.Party,
        [Cat(-745, Pose.Dance, .7f), Pic("table", 740, -200, 420)],
        [
            Spot("door", -500, 10, 340, 480, Pic("🚪", -500, 10, 480),
                Pic("🚪", -500, 10, 480), Little(1, -400, Pose.Wave, .85f, -250)),
            Spot("mirror", -170, 160, 290, 350, Pic("🪞", -170, 160, 370),
                Pic("🪞", -170, 160, 370), Pic("🐱", -170, 170, 170).Wobbles(10, .1f)),
            Spot("window", 250, 210, 330, 330, Pic("sunny window", 250, 210, 340),
                Pic("sunny window", 250, 210, 340), Pic("🌧️", 250, 212, 170)),
            // Three pairs of ears.
            Spot("sofa", -90, -150, 480, 380, Pic("coral sofa", -90, -135, 500),
                [
                .. SideBySide(3, 125).Select((x, i) => Pic("🐭", x - 90, -65, 150).Bobs(0, 50, .1f + i * .15f)),
                Pic("coral sofa", -90, -135, 500),
            ]),
            Spot("chair", 400, -150, 250, 380, Pic("red chair", 400, -150, 390),
                Pic("red chair", 400, -150, 390), Little(4, 400, Pose.Dance, .7f, -190)),
            Spot("cheese", 740, 0, 250, 230, Pic("🧀", 740, -5, 240),
                Pic("🐭", 670, 90, 150).Bobs(0, 40, .1f), Pic("🧀", 740, -5, 240)),
        ],
        ("It's soft, and three mice can hide behind it.", "sofa"),
        ("Cat wants to see her dancing shoes. What does she need?", "mirror"),
        ("It has four legs, and we sit on it at the table.", "chair"),
        ("Run, Cat, run! How do you get out?", "door"),
        ("What do the mice eat after the dance?", "cheese"),
        ("Cat wants to see the rain. Where does she look?", "window"))
        .Answering("mouse",
            ("sofa", "Hee, hee! We are behind the sofa!"),
            ("mirror", "Look! Now we have two cats."),
            ("chair", "I can dance on the chair!"),
            ("door", "Don't go! I'm in front of the door."),
            ("cheese", "Yum, yum! I'm behind the cheese."),
            ("window", "It's raining! Let's dance in here."));

    // Each time another mouse comes.
    public Node V7()
    {
        var said = words.Saying(
            ("next to", "One mouse is dancing next to the lamp."),
            ("mirror", "The mirror makes two mice out of one."),
            ("between", "One mouse is singing between the chairs."),
            ("in front of", "One mouse is bowing in front of the curtain."),
            ("behind", "And who is laughing behind the curtain?"));
        Node[] come =
        [
            Little(0, -275, Pose.Dance, .78f),
            Group("two mice", 385, -170, 300, 350, Pic("🐭", -10, 40, 140), Little(1, 130, Pose.Wave, .75f, -175)),
            Little(2, 40, Pose.Sing, .74f),
            Little(4, 770, Pose.Bow, .75f),
            // She looks over it.
            Group("laughs", 800, -130, 200, 400, Little(5, 20, Pose.Laugh, .85f, 20), Pic("curtain", 0, 0, 430)),
        ];
        var scene = ReadTheCard([.. said.Zip(come)],
        [
            .. MousePlaces.EmptyRoom(lilac),
            .. Framed("🎻", -640, 330, 190, "#FFF0B8"),
            .. Framed("🌷", 855, 330, 130, "#CFE7FF"),
            Pic("lamp", -430, -175, 320),
            Pic("red chair", -120, -200, 300),
            Pic("red chair", 200, -200, 300),
            Pic("🪞", 385, -120, 350),
            Pic("curtain", 800, -130, 430),
        ]);
        scene.Get<CardQuizPart>()!.problems =
        [
            Heard("A mouse wants to dance {0} the lamp. Find the word!", "next to", "next to", isWritten: true),
            Heard("She wants to see herself. Bring her to the {0}!", "mirror", "mirror"),
            Heard("This mouse wants to sing {0} the chairs.", "between", "between"),
            Heard("Now bow {0} the curtain, little mouse!", "in front of", "in front of"),
            Heard("The last one wants to hide {0} the curtain.", "behind", "behind"),
        ];
        return scene;
    }

    // All stand on one stage, and whoever is found dances.
    public Node V8()
    {
        static Node Chair(float x) => Pic("red chair", x, -95, 420);
        static Node Mouse(int who, float x, float y, Pose pose = Pose.Stand) => Pic(Picture(who, pose), x, y, 335);
        static Node Dancing(int who, float x, float y) => Mouse(who, x, y, Pose.Dance).Bobs(0, 60, .1f).Bobs(0, 60, .8f);
        var scene = Closing(new CardQuizPart().LooksFor(Place.Theatre, [Host()],
            [
                Playing("behind", -350, 70, 230, 420,
                    AsOne(Mouse(1, -350, 40), Chair(-350)),
                    Mouse(1, -350, 40, Pose.Cheer).Bobs(0, 110, .1f, .5f), Chair(-350)),
                Playing("between", -115, -145, 210, 330, Mouse(0, -115, -145), Dancing(0, -115, -145)),
                Playing("mirror", 530, 20, 280, 470, Pic("🪞", 530, 20, 480),
                    Pic("🪞", 530, 20, 480), Pic("🐭", 530, 30, 200).Wobbles(10, .1f)),
                Playing("in front of", 110, -100, 250, 420,
                    AsOne(Chair(115), Mouse(4, 95, -205)),
                    Chair(115), Dancing(4, 95, -205)),
                Playing("next to", 335, -145, 210, 330, Mouse(2, 335, -145, Pose.Wave), Dancing(2, 335, -145)),
                Playing("cat", 775, -130, 200, 400, Cat(775, size: .66f, y: -330), Cat(775, Pose.Dance, .66f, -330)),
            ],
            ("One chair on her left, and one on her right!", "between"),
            ("I can only see her ears. Where is she?", "behind"),
            ("One mouse waves next to the mirror. Tap her!", "next to"),
            ("Move, Mouse! I can't see the chair.", "in front of"),
            ("I smile at it, and it smiles back.", "mirror"),
            ("Meow! May I have this dance?", "cat"),
            ("Two chairs, and one mouse in the middle!", "between"),
            ("She likes the mirror, and stands next to it.", "next to"),
            ("The chair hides her. But her ears are too big!", "behind"),
            ("Here I am! The chair is behind me.", "in front of")), Grows.Cake);
        scene.Below<Growing>()!.Friends = ["mouse", "🐱", "🐭", "🐭"];
        return scene.Ends("🐱", "Cake for six mice and one cat! And now, music!");
    }

    [ModuleInitializer]
    internal static void Paint()
    {
        foreach (var who in Enumerable.Range(0, mice.Length))
            foreach (var pose in new[] { Pose.Stand, Pose.Dance, Pose.Jump, Pose.Cheer, Pose.Wave })
                Sprite.Paint(Picture(who, pose).Name, 512, () => Group("", 0, 0, 500, 500, Little(who, 0, pose, 1.13f, -245)));
        Sprite.Paint("coral sofa", 512, canvas => ((Sprite)"scenery/sofa").Paint(canvas, SKRect.Create(-30, 184, 572, 340)));
        const string block = "M 8 150 L 90 70 H 504 V 440 H 8 Z";
        Sprite.Paint("great cheese", 512, canvas => Cheese(canvas, block));
        // Who is behind it looks out of the hole.
        Sprite.Paint("cheese with a hole", 512, canvas => Cheese(canvas, block + " M 256 130 A 116 116 0 0 0 256 362 A 116 116 0 0 0 256 130 Z"));
        Sprite.Paint("two pieces of cheese", 512,
            canvas => Cheese(canvas, "M 8 150 L 90 70 H 130 L 104 250 L 128 440 H 8 Z M 384 70 H 504 V 440 H 390 L 412 260 Z"));
        Sprite.Paint("last cheese", 512, canvas =>
        {
            ((Sprite)"crumbs").Paint(canvas, SKRect.Create(0, 230, 512, 300));
            ((Sprite)"🧀").Paint(canvas, SKRect.Create(130, 150, 270, 270));
        });
        Sprite.Paint("mirror with cheese", 512, canvas =>
        {
            ((Sprite)"🪞").Paint(canvas, new(0, 0, 512, 512));
            ((Sprite)"🧀").Paint(canvas, SKRect.Create(166, 150, 180, 180));
        });
        Sprite.Paint("curtain", 512, canvas =>
        {
            canvas.Save();
            canvas.ClipRect(new(80, 30, 432, 506));
            ((Sprite)"scenery/velvet").Paint(canvas, SKRect.Create(40, -16, 440, 807));
            canvas.Restore();
            Drawn.Line(canvas, "M 84 34 H 428", "#8A5A3C", 24);
        });
        Sprite.Paint("mouse's tail", 512,
            canvas => Drawn.Line(canvas, "M 0 400 C 160 470 300 420 300 300 C 300 200 180 200 200 290 C 220 380 440 330 470 120", "#F29DB8", 36));
    }

    static void Cheese(SKCanvas canvas, string outline)
    {
        using var path = SKPath.ParseSvgPathData(outline);
        canvas.ClipPath(path, antialias: true);
        Drawn.Fill(canvas, "M 0 0 H 512 V 512 H 0 Z", "#FFD94F", "#F7AE2B");
        Drawn.Fill(canvas, "M 0 0 H 512 V 150 H 0 Z", "#FFEB9A", "#FFE070");
        foreach (var (x, y, size) in new[] { (70f, 230f, 60f), (60, 370, 90), (200, 410, 50), (440, 220, 80), (460, 380, 60), (340, 420, 40) })
            Drawn.Line(canvas, FormattableString.Invariant($"M {x} {y} v .1"), "#E8962066", size);
    }
}

/// <summary>From this line on Mouse has a round tummy, or none.</summary>
public sealed class Eaten : Component
{
    public bool full;

    protected override void OnShown() => Node.Parent!["mouse"]["tummy"].Active = full;
}
