using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>People say that lions are brave. Jun meets one at the dentist's, behind a door.</summary>
public sealed class C9_L20 : Lesson
{
    public override (string Title, string Emoji) Cover => ("As wise as an owl", "🦉");

    public override Place[] Places =>
    [
        Place.Library,
        Place.Bedroom,
        Place.Zoo,
        Place.Forest,
        Place.Meadow,
        Place.Hospital,
        Place.Park,
        Place.Classroom,
        Place.Forest,
    ];

    public override string[] Hosts => ["owl", "jun", "jun", "owl", "bear", "jun", "mei", "owl", "owl"];

    public override Word[] Words =>
    [
        new("wise", "wise owl"),
        new("brave", Lion),
        new("gentle", Lamb),
        new("sly", "sly fox"),
        new("stubborn", Standing),
        new("quiet as a mouse", "quiet as a mouse"),
    ];

    public override Phrase[] Phrases => ["Be as brave as a lion.", "She isn't as sly as Fox."];

    public override Phrase[] Tale => ["\"Be as brave as a lion!\"", "Mum says at the dentist's.", "Then they see Lion.", "He is hiding behind the door."];

    const string Lion = "🦁", Dentist = "👩🏻‍⚕️", Donkey = "🫏", Standing = "standing-donkey", Lamb = "🐑", Ox = "🐂", Quiet = "quiet as a mouse", Sly = "sly fox",
        Stubborn = "stubborn donkey", Wise = "wise owl";

    static readonly Sprite Brave = Doing("pip", Pose.Hold, "🔦"), Gentle = Doing("bear", Pose.Hold, "🦋");

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Quiet, () => [Pic(Doing("mouse", Pose.Mouth), 0, 0, 560)]);
        Sprite.Paint(Sly, () =>
        [
            Pic("🎂", 190, -120, 260),
            Pic(Doing("fox", Pose.Think), -60, 0, 560),
        ]);
        Sprite.Paint(Stubborn, () =>
        [
            Pic(Standing, 130, 0, 430),
            Pic(Doing("jun", Pose.Pull), -150, -40, 400),
        ]);
        Sprite.Paint(Wise, () =>
        [
            Pic("📚", 0, -190, 280),
            Pic(Doing("owl", Pose.Read), 0, 70, 420),
        ]);
    }

    static Node Owl(Pose pose = Pose.Read) => Friend("owl", -560, pose, 1.15f);

    public Node V1() => By(new C9_L20_V1(), () => Story(
        ([("owl", "People say funny things about us. Listen!")],
            Page(Place.Library,
                Friend("owl", -420, Pose.Read, 1.25f),
                Friend("mouse", 120, Pose.Listen, 1.4f),
                Friend("fox", 440, Pose.Listen, 1.05f),
                Friend("bear", 770, Pose.Listen, 1.05f))),
        ([("owl proud", "\"As wise as an owl.\" That's true, of course.")],
            Page(Place.Library,
                Friend("owl", -100, Pose.Stand, 1.3f).Feels(Feeling.Proud),
                Pic("📖", -100, -90, 300).Turns(180, .1f, .1f),
                Friend("mouse", 560, Pose.Laugh, 1.7f))),
        ([("owl", "\"As busy as a bee.\""), ("🐝", "No time! Bzzz!")],
            Page(Place.Library,
                Owl(),
                Pic("🌻", 760, -190, 330),
                Pic("🌷", -20, -220, 260),
                Friend("🐝", 100, size: .9f, y: 0).Moves(640, 60, .4f, .7f).Moves(60, -60, 1.3f, .7f).Moves(600, 180, 2.2f, .7f).Moves(200, 60, 3, .7f))),
        ([("owl", "\"As stubborn as a donkey.\""), (Donkey, "I'm not stubborn, and I'm staying here!")],
            Page(Place.Farm,
                Owl(),
                Pic(Standing, 540, -110, 500),
                Friend("jun", 130, Pose.Pull, .95f).FacingRight().AtIt().Feels(Feeling.Effort))),
        ([("owl", "\"As quiet as a mouse.\""), ("mouse", "What did you say?")],
            Page(Place.Library,
                Owl(),
                Friend("mouse", 360, Pose.Drum, 1.9f),
                Pic("🥁", 360, -230, 330),
                Pic("📕", 800, 300, 150).Moves(780, -290, 2.2f, .5f))),
        ([("owl", "\"As sly as a fox.\""), ("fox shy", "Me? I only have one cake. In each hand.")],
            Page(Place.Library,
                Owl(),
                Friend("fox", 380, Pose.Shoulders, 1.25f).Feels(Feeling.Shy),
                Pic("🍰", 220, -50, 190),
                Pic("🍰", 540, -50, 190))),
        ([("owl", "\"As gentle as a lamb.\""), (Lamb, "Thank you. Your pages taste nice.")],
            Page(Place.Library,
                Owl(Pose.Head),
                Friend(Lamb, 340, size: 1.35f),
                Pic("📖", 20, -270, 260).Grows(.55f, 2.2f, 1.2f),
                Pic("📄", -120, -290, 120).Comes(2.6f))),
        ([("owl", "\"As strong as an ox.\""), (Ox, "Where do you want it?")],
            Page(Place.Library,
                Owl(Pose.PointUp),
                Friend(Ox, 360, size: 1.1f),
                Pic("🪑", 520, 270, 230),
                Pic("📚", 520, 80, 230))),
        ([("owl", "\"As slow as a snail.\""), ("snail", "I heard that … yesterday.")],
            Page(Place.Library,
                Owl(),
                Clock(4, 10, 420, 260, 260),
                Friend("snail", 620, size: 2.2f).Moves(420, Ground, .2f, 6))),
        ([("owl", "\"As hungry as a bear.\""), ("bear hungry", "Is there a page about lunch?")],
            Page(Place.Library,
                Owl(),
                Friend("bear", 380, Pose.Read, 1.25f),
                Pic("🍯", 760, -250, 220))),
        ([("owl surprised", "\"As brave as a lion.\" Where is he?")],
            EmptyChair())));

    // He sat there a moment ago.
    static Node EmptyChair()
    {
        Node[] seen =
        [
            Group("lion", 0, 0, 0, 0, Friend(Lion, 300, Pose.Sit, 1.1f, -300).Feels(Feeling.Worried)),
            Group("paws", 0, 0, 0, 0, Pic("🐾", 520, -250, 190), Pic("🐾", 760, -160, 170)),
            Group("note", 0, 0, 0, 0, LetterPaper("AT THE DENTIST'S", 300, 60, 360, 300), Pic("🐾", 760, -160, 170)),
        ];
        return Page(Place.Library,
            Owl(Pose.Shoulders),
            Pic("🪑", 300, -190, 380),
            Group("seen", 0, 0, 0, 0, [new C9_L20_V1_S2 { s_objs = seen, t_intervals = [1.2f, 1.3f] }, .. seen]));
    }

    public Node V2()
    {
        ((string, string)[] Lines, Node Page)[] pages =
        [
            ([("jun sad", "Mum, my tooth hurts."), ("mum", "Then we must see the dentist.")],
                Page(Place.Bedroom, Friend("jun", -300, Pose.Mouth, 1.25f).Feels(Feeling.Sad), Pic("🦷", -640, 200, 210))),
            ([("jun", "I'm busy today. Fox can go."), ("mum", "You're nearly as sly as he is!")],
                Page(Place.Bedroom,
                    Friend("jun", -160, Pose.Point, 1.15f).Feels(Feeling.Shy),
                    Friend("fox", -600, Pose.Stand, 1.1f).Feels(Feeling.Surprised))),
            ([("jun", "I'm not coming."), ("mum", "And as stubborn as a donkey.")],
                Page(Place.Bedroom,
                    Pic("🛏️", -520, -130, 560).Moves(-400, -130, 2.4f, 1),
                    Friend("jun", -120, Pose.Pull, 1.1f).Moves(0, Ground, 2.4f, 1).AtIt())),
            ([("jun", "Is the dentist nice?"), ("mum", "She's as gentle as a lamb.")],
                Page(Place.Street, Friend("jun", -160, Pose.Stand, 1.15f), Pic(Lamb, -600, -180, 360))),
            ([("jun worried", "Does it take long?"), ("mum", "It's as short as a song.")],
                Page(Place.Street, Friend("jun", -160, Pose.Think, 1.15f), Pic("🎵", 180, 300, 170).Comes(2), Pic("🐦", -620, 60, 230))),
            ([("jun friendly", "All right, I'm coming."), ("jun happy", "But Teddy's coming, too!")],
                Page(Place.Street, Friend("jun", -260, Pose.Stand, 1.2f).Gets("🧸", 1.8f))),
            ([("mum", "Here's the door, Jun."), ("mum", "Be as brave as a lion!")],
                Page(Place.Hospital, Pic("🚪", -560, -60, 640), Friend("jun", -130, Pose.Hold, 1.1f, holds: "🧸").Feels(Feeling.Worried))),
            ([("mum", "People are reading here."), ("mum", "Be as quiet as a mouse!")],
                Page(Place.Hospital,
                    Friend("grandpa", -740, Pose.Read, .95f),
                    Friend("jun", 140, Pose.Mouth, 1.05f),
                    Friend("mouse", -280, Pose.Stand, 1.5f).Feels(Feeling.Shy),
                    Pic("🥁", -200, -250, 180).Moves(-60, -290, 2.6f, .9f))),
            ([("mum surprised", "This chair is still warm."), ("mum", "And who lost all these golden hairs?")],
                Page(Place.Hospital,
                [
                    Pic("🪑", -120, -170, 420),
                    Friend("jun", -560, Pose.Think, 1.1f),
                    .. Enumerable.Range(0, 5).Select(i => Pic("🪶", -230 + i * 70, -190 - i % 2 * 60, 90)),
                ])),
        ];
        (Pose Still, Pose Speaks)[] mum =
        [
            (Pose.Stand, Pose.Phone), (Pose.Think, Pose.Point), (Pose.Stand, Pose.Pull), (Pose.Stand, Pose.Hold), (Pose.Stand, Pose.Dance),
            (Pose.Stand, Pose.Stand), (Pose.Stand, Pose.Point), (Pose.Stand, Pose.Mouth), (Pose.Stand, Pose.Point),
        ];
        var scene = By(new C9_L20_V2(), () => Story(pages));
        scene.Add(Turns("mother", mum.Select(m => m.Still)));
        scene.Add(Later(Turns("mouth", mum.Select(m => m.Speaks))));
        return scene;

        static Node Turns(string name, IEnumerable<Pose> poses) => Group(name, 0, 0, 0, 0,
            [new TurnsWithSections(), .. poses.Select(pose => Friend("mum", 520, pose, 1.15f, holds: pose == Pose.Hold ? Lamb : null))]);
    }

    public Node V3()
    {
        (string Ask, string Word, Sprite Picture, string Who, string Animal, Sprite Looks, string Whole, Node Page, Node Both)[] asked =
        [
            ("Grandma has an answer for everything. What is she?", "wise", Wise, "And who sits on the books?", "owl", "🦉", "Grandma is as wise as an owl.",
                Page(Place.Library, Friend("grandma", -260, Pose.PointUp, 1.4f), Pic(Wise, 460, -20, 620)),
                Page(Place.Library, Friend("grandma", -380, Pose.Read, 1.3f), Friend("owl", 380, Pose.Read, 1.4f), Pic("💡", 0, 330, 260).Comes(.5f))),
            ("Ten friends pull, and Jun stays in bed. What is he?", "stubborn", Stubborn, "Who else says no? Hee-haw!", "donkey", Standing,
                "Jun is as stubborn as a donkey today.",
                Page(Place.Bedroom, Friend("jun", 260, Pose.SleepInBed, 1.3f), Friend("bear", -460, Pose.Pull, 1.2f).AtIt()),
                Page(Place.Bedroom, Friend("jun", -380, Pose.SitOnTheGround, 1.5f).Feels(Feeling.Angry), Pic(Standing, 400, -60, 760).Wobbles(6, .5f).Wobbles(6, 1.2f))),
            ("The nurse has soft hands. What is she?", "gentle", Gentle, "Who has soft white wool?", "lamb", Lamb, "The nurse is as gentle as a lamb.",
                Page(Place.Hospital, Friend(Dentist, -260, Pose.Hold, 1.2f, holds: "🩹"), Friend("mouse", 360, Pose.SitOnTheGround, 1.7f)),
                Page(Place.Hospital, Friend(Dentist, -380, Pose.Clap, 1.3f), Pic(Lamb, 380, -80, 680), Pic("💛", 0, 260, 230).Comes(.5f))),
            ("Zarir winks, and Bear's cake is gone. What is he?", "sly", Sly, "Who has a red tail and the same idea?", "fox", "🦊", "Zarir is as sly as a fox.",
                Page(Place.Kitchen,
                    Friend("zarir", -300, Pose.Think, 1.3f),
                    Pic("🎂", -640, -220, 260),
                    Friend("bear", 460, Pose.Shoulders, 1.2f).Feels(Feeling.Surprised)),
                Page(Place.Kitchen, Friend("zarir", -480, Pose.Laugh, 1.3f), Pic("🎂", 0, -200, 420), Friend("fox", 480, Pose.Laugh, 1.3f))),
            ("Pip walks into the dark cellar. What is she?", "brave", Brave, "Who has a big golden head of hair?", "lion", Lion,
                "Pip is as brave as a lion, with a torch.",
                Page(Place.Cave, Friend("pip", 0, Pose.Hold, 1.4f, holds: "🔦")),
                Page(Place.Cave, Friend("pip", -360, Pose.Hold, 1.4f, holds: "🔦"), Friend(Lion, 380, Pose.Cheer, 1.25f, -430))),
        ];
        var part = new C9_L20_V3_Drag
        {
            dragMode = ITemDragDropMode.ReturnDragDropTrans,
            txt = [.. asked.Select(a => a.Whole)],
            sound = Spoken(asked.Select(a => a.Whole)),
            s_obj = [.. asked.Select(a => Later(Picture(a.Page, a.Both)))],
            problems = [.. asked.SelectMany(a => new[] { Ask(a.Ask, $"{a.Word},word"), Ask(a.Who, $"{a.Animal},animal") })],
            dragItems =
            [
                .. asked.Select(a => new Card { _identifier = a.Word }),
                .. asked.Select(a => new Card { _identifier = a.Animal, _sprite = a.Looks }),
            ],
            dragItemList =
            [
                .. asked.Select(a => DragCard(a.Word, 262, 120, longest: 8)),
                .. asked.Select(a => DragCard(a.Animal, 190, 190, a.Looks)),
            ],
            s_parent = Group("picture", 0, 0, 0, 0),
            s_slot = Slot("word", -60, 290),
        };
        PlacesFor(part, part.s_slot, Slot("animal", 560, 230));
        part.s_parent.Add(Picture(asked[0].Page, asked[0].Both));
        int[] words = [2, 0, 4, 1, 3], animals = [3, 2, 0, 4, 1];
        return On(Place.Zoo, Scene(part,
        [
            part.s_parent,
            Group("sentence", 0, 0, 0, 0,
                Flat("paper", 200, -70, 1260, 132, Color.White.Fade(.92f), 40),
                Text("… is as", 62, -330, -70, 260, weight: 800),
                Text("as", 62, 280, -70, 200, weight: 800),
                part.slotItemList[0],
                part.slotItemList[1]),
            Group("words", 0, 0, 0, 0, words.Select((w, i) => Home(part.dragItemList[w], 195 + (i - 2) * 284, -240))),
            Later(Group("animals", 0, 0, 0, 0, animals.Select((a, i) => Home(part.dragItemList[5 + a], 195 + (i - 2) * 240, -252)))),
            Later(Pic("👇", 560, 40, 130, new Springy())),
            Host(),
            .. part.s_obj,
        ]));

        static Node Slot(string name, float x, float width) => Group(name,
            x, -70, width, 112, new Shape { Color = "#FFE9A8", Radius = 34, Border = 6, BorderColor = Color.Yellow });

        static Node Picture(Node page, Node both) => Sentences.Framed(page, 195, 215, 670, both);
    }

    public Node V4()
    {
        (Place Place, (string Line, Node[] Seen)[] Things)[] screens =
        [
            (Place.Mountains,
            [
                ("Are donkeys stubborn?", [Pic(Standing, 0, -40, 800)]),
                ("They stop when the path is unsafe.", [Pic(Standing, -480, -80, 680), Pic("broken-bridge", 420, -170, 820)]),
                ("That isn't stubborn. That's wise!", [Pic(Standing, -340, -80, 680), Friend("owl", 420, Pose.Clap, 1.5f)]),
            ]),
            (Place.Farm,
            [
                ("Are mice quiet?", [Friend("mouse", 0, Pose.Mouth, 2.1f, -430)]),
                ("They sing all night.", [Friend("mouse", -380, Pose.Sing, 2), Friend("mouse", 380, Pose.Sing, 2), Pic("🌙", 0, 330, 260)]),
                ("Their songs are too high for our ears.", [Friend("mouse", -420, Pose.Sing, 1.8f), Friend("bear", 380, Pose.Listen, 1.35f, -430)]),
            ]),
            (Place.Desert,
            [
                ("Are lions brave?", [Friend(Lion, 0, Pose.Cheer, 1.35f, -430)]),
                ("They sleep twenty hours a day.", [Friend(Lion, 0, Pose.Sleep, 1.7f)]),
                ("In the other four they're brave.", [Friend(Lion, -160, Pose.Shout, 1.35f, -430), Pic("🕙", 560, 200, 380)]),
            ]),
            (Place.Forest,
            [
                ("Are owls wise?", [Friend("owl", 0, Pose.Read, 1.7f)]),
                ("A crow finds the cheese faster.", [Pic("🐦‍⬛", -300, -60, 620), Pic("🧀", 420, -200, 420)]),
                ("Next question, please!", [Friend("owl", 0, Pose.Hold, 1.7f, holds: "📕").Feels(Feeling.Angry)]),
            ]),
        ];
        var part = new C9_L20_V4();
        Tell(part, [.. screens.SelectMany(s => s.Things).Select(t => t.Line)]);
        // Who is spoken about stands there, and has an opinion.
        Node[] guests =
        [
            Pic(Standing, 600, -200, 310),
            Pic(Standing, 600, -200, 310).Wobbles(8, .2f),
            Pic(Standing, 600, -200, 310).Bobs(0, 60, .2f).Bobs(0, 60, .8f),
            Friend("mouse", 600, Pose.Mouth, .75f),
            Friend("mouse", 600, Pose.Sing, .75f),
            Friend("mouse", 600, Pose.Dance, .75f),
            Friend(Lion, 600, Pose.Cheer, .5f),
            Friend(Lion, 600, Pose.Sleep, .55f),
            Friend(Lion, 600, Pose.Shout, .5f),
            Friend("mouse", 600, Pose.Listen, .75f),
            AsOne(Pic("🐦‍⬛", 520, -210, 260), Pic("🧀", 720, -270, 150)),
            Friend("mouse", 600, Pose.Laugh, .75f),
        ];
        const float width = 560, height = 380;
        return On(Place.Forest, Scene(part,
        [
            .. screens.Select((screen, s) => Group("page", 0, 0, 0, 0, screen.Things.Select((thing, i) =>
            {
                var mark = RightMark(width, height);
                mark.Active = s == 0 && i == 0;
                return Panel(thing.Line,
                    (i - 1) * 600,
                    i == 1 ? 60 : 150, width, height, Color.White,
                    Photo(Page(screen.Place, thing.Seen), 0, 0, width - 26),
                    mark);
            }))),
            Friend("owl", -560, Pose.PointUp, .56f),
            Group("guests", 0, 0, 0, 0, [new TurnsWithSections(), .. guests]),
        ]));
    }

    public Node V5() => Song("bear",
        ("As wise as an owl, as busy as a bee!",
            Page(Place.Meadow,
                Friend("owl", -560, Pose.Dance, 1.15f),
                Friend("bear", 0, Pose.Sing, 1.1f),
                Friend("🐝", 560, size: .9f, y: -100))),
        ("As gentle as a lamb, that's you and me!",
            Page(Place.Meadow,
                Friend("bear", -260, Pose.Clap, 1.25f),
                Friend(Lamb, 330, size: 1.35f),
                Pic("💐", 720, -230, 260))),
        ("As quiet as a mouse when the teacher is near,",
            Page(Place.Classroom,
                Friend("owl", 560, Pose.Point, 1.15f),
                Friend("mouse", -260, Pose.Drum, 2),
                Pic("🥁", -260, -230, 330))),
        ("As stubborn as a donkey: I'm staying here!",
            Page(Place.Meadow,
                Pic(Standing, 420, -90, 560),
                Friend("bear", -120, Pose.Pull, 1.1f).FacingRight().AtIt(),
                Friend("mouse", -600, Pose.Laugh, 1.5f))));

    public Node V6() => By(new C9_L20_V6(), () => Story(
        ([(Dentist, "Good morning! Who's next, please?")],
            Page(Place.Hospital,
                Friend(Dentist, 380, Pose.Wave, 1.15f),
                Friend("jun", -420, Pose.Hold, 1.1f, holds: "🧸"),
                Friend("mum", -740, Pose.Stand, 1.05f))),
        ([("jun worried", "Mum, there's a tail behind that door!")],
            Page(Place.Hospital,
                Friend(Lion, 640, Pose.Stand, 1.1f).FacingRight(),
                Pic("🚪", 480, -60, 640),
                Friend("jun", -180, Pose.Point, 1.15f).FacingRight(),
                Friend("mum", -620, Pose.Stand, 1.05f).Feels(Feeling.Surprised))),
        ([("jun surprised", "Lion? What are you doing here?")],
            Page(Place.Hospital,
                Friend(Lion, 420, Pose.Head, 1.2f).Feels(Feeling.Scared),
                Friend("jun", -240, Pose.Stand, 1.2f))),
        ([($"{Lion} scared", "Shh! I'm a coat.")],
            Page(Place.Hospital,
                Flat("board", 400, 330, 620, 44, "#C08552", 20),
                Pic("🪝", 400, 300, 110),
                Friend(Lion, 400, Pose.Stand, 1.05f, -190),
                Pic("🧥", 640, 130, 290),
                Friend("jun", -360, Pose.Think, 1.2f))),
        ([("jun surprised", "But people say \"as brave as a lion\"!")],
            Page(Place.Hospital,
                Friend("jun", -320, Pose.Hold, 1.2f, holds: "📖"),
                Friend(Lion, 380, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Shy))),
        ([($"{Lion} shy", "People don't see me at the dentist's.")],
            Page(Place.Hospital,
                Friend(Lion, 120, Pose.Mouth, 1.35f),
                Friend("jun", -540, Pose.Listen, 1.1f),
                Pic("dentists-mirror", 700, 60, 300))),
        ([("jun friendly", "Then you're as scared as I am. Let's go together!")],
            Page(Place.Hospital,
                Together("jun", Pose.ShakeHands, Lion, 60, 1.15f),
                Friend("mum", -640, Pose.Clap, 1.05f))),
        ([(Dentist, "Open wide! Oh my, what big teeth!")],
            Page(Place.Hospital,
                Pic("armchair #8FD0F5", -330, -170, 470),
                Pic("armchair #8FD0F5", 150, -170, 470),
                Friend("jun", -330, Pose.Sit, .95f, -290),
                Friend(Lion, 150, Pose.Sit, 1, -290).Feels(Feeling.Surprised),
                Friend(Dentist, 620, Pose.Hold, 1.1f, holds: "dentists-mirror"))),
        ([($"{Lion} surprised", "Is that all? It only tickled!")],
            Page(Place.Hospital,
                Friend(Lion, 0, Pose.Laugh, 1.35f),
                Friend("jun", -520, Pose.Laugh, 1.15f),
                Friend(Dentist, 560, Pose.Clap, 1.1f))),
        ([(Dentist, "Today you were both as brave as … as Jun!")],
            Page(Place.Hospital,
                Friend(Dentist, 600, Pose.Point, 1.1f),
                Friend("jun", -20, Pose.Cheer, 1.15f),
                Pic("⭐", -20, -150, 120).Comes(.4f),
                Friend(Lion, -480, Pose.Write, 1.2f),
                Pic("⭐", -480, 330, 120).Comes(.8f)))));

    public Node V7()
    {
        const string Piano = "grand-piano #4A3B5F";
        // What is seen before somebody has come, and then.
        (string Line, Place Place, Node[] Seen, Node[] Then, float X, float Y, string Right, string[] Cards, string[] Says)[] asked =
        [
            ("The bench needs somebody as quiet as a mouse.", Place.Park,
                [Pic("bench", 400, -130, 560), Friend("grandma", -160, Pose.Read, .85f)],
                [
                    Pic("bench", 400, -130, 560),
                    Friend("grandma", -160, Pose.Read, .85f).Does(Pose.Ears, 2),
                    Friend("mouse", 400, Pose.Sit, 1, -190).Does(Pose.Drum, 2),
                    Pic("💥", 620, 160, 200).Comes(2.2f),
                ],
                420, -60, "mouse", [Lion, "mouse", "🐮"],
                ["I can be quiet.", "But I don't have to! Boom!"]),
            ("Who is as slow as a snail?", Place.Forest,
                [Pic("🌷", -60, -240, 200), Pic("🌻", 560, -210, 260), Pic("🍄", 780, -280, 150)],
                [Pic("🌷", -60, -240, 200), Pic("🌻", 560, -210, 260), Pic("🍄", 780, -280, 150), Friend("snail", 160, size: 1.3f).Moves(330, Ground, 0, 6)],
                240, -215, "snail", ["rabbit", "🐶", "snail"],
                ["I'm not slow.", "I'm looking at the flowers."]),
            ("The seesaw needs a friend as heavy as Bear.", Place.Playground,
                [Pic("seesaw", 240, -170, 640), Friend("bear", -30, Pose.Sit, .62f, -150)],
                [
                    Pic("seesaw", 240, -170, 640).Leaves(2),
                    Friend("bear", -30, Pose.Sit, .62f, -150).Does(Pose.SitOnTheGround, 2).Moves(-60, Ground, 2, .3f),
                    Friend("panda", 500, Pose.Sit, .62f, -150).Does(Pose.SitOnTheGround, 2).Moves(540, Ground, 2, .3f),
                    Flat("plank", 130, -290, 280, 40, "#C98E5C", 12).Turned(18).Comes(2),
                    Flat("plank", 350, -300, 240, 40, "#C98E5C", 12).Turned(-24).Comes(2),
                    Pic("💥", 240, -150, 230).Comes(2).Leaves(3),
                ],
                500, -20, "panda", ["panda", "pip", "mouse"],
                ["Hello up there!", "Oh. Now we're both down."]),
            ("A piano stands in the way. Who is as strong as an ox?", Place.Street,
                [Pic(Piano, 540, -130, 440)],
                [
                    Pic(Piano, 540, -130, 440).Moves(260, 190, .2f, .7f).Bobs(new Vector2(260, 190), 0, 40, 2.2f).Bobs(new Vector2(260, 190), 0, 40, 3),
                    Pic(Ox, 260, -150, 470),
                    Pic("🎵", 560, 330, 130).Comes(2.4f),
                    Pic("🎶", -20, 360, 130).Comes(3),
                ],
                150, -200, Ox, ["snail", Ox, "pip"],
                ["No problem.", "Shall I play something, too?"]),
            ("A kitten sits on a branch. Who is as gentle as a lamb?", Place.Garden,
                [Pic("🌳", 600, -60, 620), Pic("🐈", 450, -40, 180)],
                [Pic("🌳", 600, -60, 620), Friend("bear", 160, Pose.Hold, 1.1f, holds: "🐈").Feels(Feeling.Happy).Feels(Feeling.Surprised, 2.2f)],
                190, -200, "bear", ["crocodile", "zarir", "bear"],
                ["Come to me, little one.", "Ouch! Your claws aren't gentle."]),
        ];
        var part = new C9_L20_V7
        {
            s_parent = new Node("screen").Fill(),
            obj = [.. asked.Select((a, i) => Later(Named($"screen {i + 1}", Screen(a.Line, a.Place, a.Seen, a.Then, a.X, a.Y, a.Right, a.Cards, a.Says))))],
        };
        return On(Place.Park, Scene(part, [part.s_parent, .. part.obj]));

        static Node Screen(string line, Place place, Node[] seen, Node[] then, float x, float y, string right, string[] who, string[] says)
        {
            var voice = right == Ox ? "bear" : right;
            var drag = new C9_L20_V7_Drag
            {
                dragMode = ITemDragDropMode.SizeRemainOneShow,
                problems = [Ask(line, $"{right},place")],
                dragItems = [.. who.Select(w => new Card
                {
                    _identifier = w,
                    _sprite = Looks(w),
                    _description = says[0],
                    _audio = Spoken(says[0], voice),
                    _rightdescription = says[1],
                    _rightaudio = Spoken(says[1], voice),
                })],
                dragItemList = [.. who.Select(w =>
                {
                    var thing = DragCard(w, 280, 280, Looks(w));
                    thing["face"]["Image"].Fill();
                    thing["back"].Hide();
                    return thing.With(new Shape { Color = Color.Clear });
                })],
            };
            PlacesFor(drag, Group("place", x, y, 320, 320, new Shape { Color = Color.Clear }));
            var (before, after) = (Group("seen", 0, 0, 0, 0, seen), Later(Group("then", 0, 0, 0, 0, then)));
            after.Touchable = false;
            var card = drag.dragItemList[Array.IndexOf(who, right)];
            card.Add(Later("right", AsOne(new ComesAlive { Waits = before, Does = after }, new Instead { of = card["face"] })));
            var scene = Scene(drag,
                before,
                drag.slotItemList[0],
                // The ring goes with the cards when somebody has come.
                Group("cards", 0, 0, 0, 0,
                [
                    Group("ring",
                        x, y, 320, 320,
                        new Shape { Color = Color.White.Fade(.45f), Radius = 160, Border = 8, BorderColor = Color.Yellow, Touchable = false }),
                    .. drag.dragItemList.Select((card, i) => Home(card, 220 + (i - 1) * 330, 300)),
                ]),
                Friend("mei", -740, Pose.Point, .95f),
                after);
            return On(place, scene);
        }

        static Sprite Looks(string who) => who is Ox or "🐮" or "snail" ? who == "snail" ? "🐌" : who : Doing(who, Pose.Stand);
    }

    public Node V8()
    {
        (string Before, string After, string[] Words, int Right, bool IsSo, string Yes, string No, Node Page, Node Proof)[] asked =
        [
            ("A snail is as", "as a horse.", ["faster", "fast", "fastest"], 1, false, "Right. She isn't even as fast as my grandpa.",
                "Let them race, and look again!",
                Page(Place.Park, Pic("🐎", 420, -60, 620), Friend("snail", -480, size: 2.4f)),
                Page(Place.Park, Friend("snail", -480, size: 2.4f), Pic("🐎", 420, -60, 620).Moves(-1500, -60, .3f, 1.3f), Pic("🏁", -800, 330, 260))),
            ("This hippo is as", "as Dad's car.", ["heavy", "heaviest", "heavier"], 0, true, "Yes, and it needs no petrol.", "It is! Don't let it sit on you.",
                Page(Place.Street, Pic("🦛", -420, -80, 680), Pic("🚗", 460, -130, 580)),
                Page(Place.Street, Pic("🚗", 460, -130, 580), Pic("🦛", -420, -80, 680).Moves(-300, -80, .3f, 1), Pic("🌿", -760, -240, 260), Pic("⛽", 800, -130, 300).Leaves(.8f))),
            ("Bear is as", "as a mouse when he sleeps.", ["quietly", "quieter", "quiet"], 2, false, "Listen: the windows are shaking!",
                "Then who is that? Chrrr!",
                Page(Place.Bedroom, Friend("bear", -60, Pose.SleepInBed, 1.5f), Friend("mouse", 640, Pose.Ears, 1.6f)),
                Page(Place.Bedroom,
                    Friend("bear", -60, Pose.SleepInBed, 1.5f),
                    Pic("🪟", -600, 230, 420).Wobbles(10, .1f).Wobbles(10, .7f).Wobbles(10, 1.3f),
                    Pic("💤", 160, 260, 420).Bobs(0, 60, .2f).Bobs(0, 60, .9f),
                    Friend("mouse", 640, Pose.Run, 1.6f).Walks(1300, .6f))),
            ("Two kilos of feathers are as", "as two kilos of stones.", ["stubborn", "heavy", "wise"], 1, true, "Correct, but you need a bigger bag.",
                "Both are two kilos. Put them on the scales!",
                Page(Place.Market, Pic("⚖️", 0, -160, 480), Pic("🪶", -540, 40, 480), Pic("🪨", 560, -190, 300)),
                Page(Place.Market, [Pic("⚖️", 0, -100, 860), .. InRows(6, 3, 90, 100, -280, 40).Select(at => Pic("🪶", at.X, at.Y, 170)), Pic("🪨", 290, -20, 230)])),
            ("Pip hides one biscuit, Fox hides ten. She is as", "as Fox.", ["sly", "long", "cold"], 0, false,
                "She isn't as sly as Fox. And where are the ten?", "Count the biscuits again!",
                Page(Place.Kitchen,
                [
                    Friend("pip", -560, Pose.Hold, 1.25f, holds: "🍪"),
                    Friend("fox", 160, Pose.Think, 1.25f),
                    .. InRows(10, 4, 130, 120, 640, -130).Select(at => Pic("🍪", at.X, at.Y, 130)),
                ]),
                Page(Place.Kitchen,
                [
                    Friend("pip", -560, Pose.Point, 1.25f),
                    Friend("fox", 200, Pose.Shoulders, 1.25f).Feels(Feeling.Shy),
                    .. SideBySide(10, 110).Select((x, i) => Pic("🍪", 200, 0, 130).Moves(200 + x, -400 + i % 2 * 60, .2f + i * .1f, .5f)),
                ])),
        ];
        const float y = .47f;
        var part = new C9_L20_V8 { s_parent = new Node("screen").Fill() };
        part.data = [.. asked.Select(a =>
        {
            var whole = $"{a.Before} {a.Words[a.Right]} {a.After}";
            return new C9_L20_V8_Data
            {
                s_obj = Later(Group("seen", 0, 0, World.Width, World.Height,
                    Sentences.Framed(a.Page, 190, 230, 670, a.Proof),
                    Flat("paper", 215, -32, 1430, 140, Color.White.Fade(.92f), 40),
                    C9_L19.Fraction(Text(a.Before, 48, 0, 0, 0, align: Align.Right, weight: 800), .255f, y - .065f, .5f, y + .065f),
                    C9_L19.Fraction(Text(a.After, 48, 0, 0, 0, align: Align.Left, weight: 800), .7f, y - .065f, .975f, y + .065f))),
                txt = whole,
                sound = Spoken(whole),
                s_words = a.Words,
                drag_num = a.Right,
                sel_num = a.IsSo ? 0 : 1,
                right_answer = a.Yes,
                right_sound = Spoken(a.Yes),
                wrong_answer = a.No,
                wrong_sound = Spoken(a.No),
            };
        })];
        part.m_Input = Later(C9_L19.Fraction(C9_L19.WordTile(new C9_L20_V8_Idx()), 0, .22f, 1, .34f));
        part.m_yesBtn = Later(Answer("Yes", 0, -40, Color.Green));
        part.m_noBtn = Later(Answer("No", 1, 430, Color.Orange));
        var gap = C9_L19.Fraction(
            Group("Drop", 0, 0, 0, 0, new Shape { Color = "#FFE9A8", Radius = 30, Border = 6, BorderColor = Color.Yellow }),
            .51f, y - .055f, .69f, y + .055f);
        return On(Place.Classroom, Scene(part,
        [
            Host(),
            part.s_parent,
            gap,
            C9_L19.Fraction(Group("takes", 0, 0, 0, 0, new Shape { Color = Color.Clear }, new C9_L20_V8_Drag_Slot()), .5f, y - .09f, .7f, y + .09f),
            part.m_Input,
            part.m_yesBtn,
            part.m_noBtn,
            .. part.data.Select(d => d.s_obj),
        ]));

        static Node Answer(string text, int number, float x, Color colour)
        {
            var mark = RightMark(400, 140);
            return Panel(text,
                x, -240, 400, 140, colour, mark,
                Text(text, 80, 0, 0, 380, color: Color.White, weight: 800),
                new C_Btn_Sel { idx = number, r_Obj = mark },
                new Button());
        }
    }

    public Node V9()
    {
        (string Word, Sprite Picture, string Line)[] pairs =
        [
            ("busy", "🐝", "As busy as a bee!"),
            ("wise", "🦉", "As wise as an owl!"),
            ("brave", PictureOf("brave"), "As brave as a lion!"),
            ("gentle", PictureOf("gentle"), "As gentle as a lamb!"),
            ("sly", "🦊", "As sly as a fox!"),
            ("stubborn", PictureOf("stubborn"), "As stubborn as a donkey!"),
            ("quiet", "🐁", "As quiet as a mouse!"),
            ("slow", "🐌", "As slow as a snail!"),
            ("strong", Ox, "As strong as an ox!"),
            ("proud", "🦚", "As proud as a peacock!"),
        ];
        var part = new C9_L20_V9 { wrongcount = 24, counterTargetPos = Group("counter to", 621, 462, 0, 0) };
        var sets = CardSets.Lay(part, 215, 1400, pairs, [3, 0, 8, 5, 1, 9, 6, 2, 7, 4], [6, 4, 0, 9, 2, 7, 5, 8, 1, 3]);
        (part.firstObj, part.secondObj, part.cursorObj) = (part.cardTextItems[1], part.cardImageItems[2], Later(Finger()));
        return WithGrowth(On(Place.Forest, Scene(part, [Host(), .. sets, part.counterTargetPos, part.cursorObj])), Grows.Tree);
    }
}
