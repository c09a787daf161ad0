using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Old photos come out of a box: a town with few cars, two paper boats on a pond, and a boy with a frog on his head.</summary>
public sealed class C9_L17 : Lesson
{
    public override (string Title, string Emoji) Cover => ("When Grandpa was a boy", "👴🏻");

    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Street,
        Place.River,
        Place.Classroom,
        Place.Park,
        Place.Meadow,
        Place.Street,
        Place.Meadow,
        Place.Museum,
    ];

    public override string[] Hosts => ["grandpa", "grandpa", "grandpa", "owl", "grandpa", "mei", "robot", "grandpa", "mouse"];

    public override Word[] Words =>
    [
        new("fewer", Fewer),
        new("more", More),
        new("modern", "🚄"),
        new("skyscraper", "skyscraper"),
        new("horse and cart", "horse and cart"),
        new("bicycle bell", "bell on a handlebar"),
    ];

    public override Phrase[] Phrases => ["There were fewer cars then.", ("Our town is bigger now.", "skyscraper")];

    public override Phrase[] Tale =>
    [
        ("Grandpa and Grandma show old photos.", "👴"),
        ("Who is that boy with the muddy face and the frog on his head?", "👴"),
        ("It's Dad!", "👴"),
    ];

    const string Fewer = "street with two cars", More = "street full of cars", Bell = "bell on a handlebar", Cart = "horse and cart";
    const string Boat = "paper-boat", WindowBoat = "boat-with-a-window", PondPhoto = "photo-at-the-pond", FrogPhoto = "photo-with-a-frog";

    [ModuleInitializer]
    internal static void Paint()
    {
        static Node Road(int cars) => Group("", 0, 0, 600, 600,
        [
            Flat("sky", 0, 0, 590, 540, "#CDEEFF", 50),
            Flat("road", 0, -70, 590, 400, "#8B95A8", 50),
            Flat("line", 0, -70, 560, 14, Color.White, 0),
            .. (cars == 2 ? [new(-130, 10), new(130, -160)] : InRows(cars, 3, 180, 120, 0, -70)).Select((at, i) => Pic(
                i % 3 == 0 ? "🚗" : i % 3 == 1 ? "🚙" : "🚕", at.X, at.Y, cars == 2 ? 230 : 175)),
        ]);
        static Node Folded(bool hasWindow) => Group("", 0, 0, 600, 600,
            new Form("M50 14 L72 58 H28 Z", "#F4F7FB") { Bottom = "#D5DFEC" },
            new Form("M4 52 H96 L78 88 H22 Z", Color.White) { Bottom = "#DCE5F0" },
            hasWindow ? Pill("window", 0, -110, 120, 120, "#24406B", Pill("glass", 0, 0, 84, 84, "#8FD4FF")) : null);

        Sprite.Paint(Fewer, 512, () => Road(2));
        Sprite.Paint(More, 512, () => Road(12));
        Sprite.Paint(Bell, () =>
        [
            Flat("bar", 0, -120, 590, 60, "#8CA0C4", 30),
            Flat("grip", -230, -120, 150, 84, Color.Ink, 36),
            Pic("🛎️", 40, 60, 430),
        ]);
        Sprite.Paint(Cart, () => [Pic("wooden-cart", 130, -60, 380), Pic("🐎", -130, -20, 380)]);
        Sprite.Paint(Boat, 512, () => Folded(hasWindow: false));
        Sprite.Paint(WindowBoat, 512, () => Folded(hasWindow: true));
        Sprite.Paint(PondPhoto, 512, () => Print(
            Pic("pond", 0, -110, 430),
            Pic(Doing("👦🏻", Pose.SitOnTheGround), -140, 40, 260),
            Pic(Doing("👧🏻", Pose.SitOnTheGround), 140, 40, 260)));
        Sprite.Paint(FrogPhoto, 512, () => Print(
            Pic(Doing("👦🏻", Pose.Cheer), 0, -40, 400),
            Pill("mud", -50, 20, 70, 44, "#7A5133"),
            Pill("mud", 44, 44, 60, 40, "#7A5133"),
            Pic("🐸", 0, 175, 150)));
    }

    // Photos were brown then, and had a white edge.
    static Node Print(params IEnumerable<Node> seen) => Group("", 0, 0, 600, 600,
        Flat("edge", 0, 0, 590, 560, "#FFFDF5", 16),
        Flat("sky", 0, 0, 530, 500, "#E9D3AE", 6),
        Flat("ground", 0, -170, 530, 160, "#CFAE7C", 6),
        Group("seen", 0, 0, 530, 500, [new Mask { Radius = 6 }, .. seen]),
        Group("brown", 0, 0, 530, 500, new OldPhoto()));

    static Node Brown() => Group("brown", 0, 0, 1920, 1080, new OldPhoto());

    static Node Old(Place place, params IEnumerable<IPiece?> with) => Page(place, [.. with, Brown()]);

    /// <summary>An old photo flies out of the box to the middle.</summary>
    static Node Flying(Node page) => Group("flying", 0, -260, 900, 540,
        new ZoomMoveCenter { m_StartScale = .2f, m_PeriodTime = 1.2f },
        Flat("edge", 0, 70, 900, 530, "#FFFDF5", 16),
        Photo(page, 0, 70, 850));

    static Node AtHome(Node? photo, params IEnumerable<IPiece?> who) => Page(Place.LivingRoom,
    [
        Pic("open-box", 0, -290, 240),
        photo is null ? null : Flying(photo),
        .. who,
    ]);

    public Node V1() => Story(
        ([("jun happy", "Old photos! Where are the colours?")],
            AtHome(null,
                Friend("jun", -420, Pose.Kneel, 1.2f),
                Pic(PondPhoto, 60, -80, 230).Moves(190, 130, .5f, .8f),
                Pic(FrogPhoto, -20, -80, 230).Moves(-130, 250, 1.1f, .8f),
                Friend("grandpa", 640, Pose.Laugh, 1.05f))),
        ([("grandpa", "That's our street. There were fewer cars then.")],
            AtHome(Old(Place.Street, Pic("🚗", -300, -230, 420), Pic("🐕", 200, -260, 260), Pic("🐕", 460, -230, 260), Pic("🐩", 720, -250, 260)),
                Friend("jun", -750, Pose.Point), Friend("grandpa", 750, Pose.Point))),
        ([("mei", "Who's that with the horse and cart?"), ("grandpa", "The milkman. The horse knew every door.")],
            AtHome(Old(Place.Street, Pic("wooden-cart", 260, -170, 560), Pic("🐎", -230, -120, 620), Friend("👨🏻‍🦳", 640, Pose.Hold, 1.1f, holds: "🥛")),
                Friend("mei", -750, Pose.Point), Friend("grandpa", 750, Pose.Laugh))),
        ([("grandma happy", "Our first telephone! The whole street came to say hello.")],
            AtHome(Old(Place.LivingRoom,
                    Pic("☎️", 0, -140, 380),
                    Friend("👩🏻‍🦱", -330, Pose.Wave, 1),
                    Friend("👨🏻‍🦱", 330, Pose.Wave, 1),
                    Friend("👵🏻", -680, Pose.Wave, 1),
                    Friend("👨🏻‍🦲", 680, Pose.Wave, 1)),
                Friend("mei", -750, Pose.Clap), Friend("grandma", 750, Pose.Phone))),
        ([("jun surprised", "Where are the skyscrapers?"), ("grandpa", "There were more apple trees.")],
            AtHome(Old(Place.Hills,
            [
                .. SideBySide(4, 440).SelectMany(x => new[] { Pic("🌳", x, 0, 560), Pic("🍎", x - 90, 60, 110), Pic("🍎", x + 80, 130, 110) }),
            ]),
                Friend("jun", -750, Pose.Think), Friend("grandpa", 750, Pose.PointUp))),
        ([("grandpa proud", "My first bike! It had no brakes, but a loud bicycle bell.")],
            AtHome(Old(Place.Farm, Friend("👦🏻", -60, Pose.RideABike, 1.15f)),
                Friend("jun", -770, Pose.Ears),
                Friend("grandpa", 770, Pose.Cheer),
                Pic("🐔", 100, -60, 170).Moves(-420, 320, 2.4f, 1),
                Pic("🐔", 160, -60, 170).Moves(400, 350, 2.7f, 1),
                Pic("🐔", 60, -60, 170).Moves(560, -290, 3, 1))),
        ([("mei happy", "Grandma, you're dancing!"), ("grandma", "With a boy who stood on my feet.")],
            AtHome(Old(Place.Party, Friend("👧🏻", -190, Pose.Dance, 1.5f), Friend("👦🏻", 190, Pose.Dance, 1.5f)),
                Friend("mei", -750, Pose.Clap),
                Friend("grandma", 530, Pose.Laugh, .92f),
                Friend("grandpa", 840, Pose.Stand, .85f).Feels(Feeling.Shy).Looks(0, -8))),
        ([("mei surprised", "And who's this? A muddy face, and a frog on his head!")],
            AtHome(null, Pic(FrogPhoto, 0, 110, 620).Comes(.3f), Friend("mei", -620, Pose.Point, 1.15f), Friend("jun", 640, Pose.Laugh, 1.1f))),
        ([("grandma happy", "That boy never washed his ears.")],
            AtHome(null, Pic(FrogPhoto, 0, 110, 620), Friend("grandma", -620, Pose.Ears, 1.1f), Friend("grandpa", 640, Pose.Laugh, 1.1f))),
        ([("dad", "Children, wash your hands! And no frogs in the … oh.")],
            AtHome(null,
                Pic("🚪", 640, -60, 620),
                Friend("dad", 900, Pose.Point, 1.1f).Walks(470, .1f).Feels(Feeling.Surprised, 3.2f),
                Pic(FrogPhoto, -20, 130, 420),
                Friend("jun", -480, Pose.Hold, 1.05f, holds: "🐸"),
                Friend("mei", -760, Pose.Mouth))),
        ([("jun happy", "It's Dad!")],
            AtHome(null,
                Friend("dad", 280, Pose.Stand, 1).Feels(Feeling.Surprised),
                Pic("🐸", -420, -130, 190).Moves(0, 450, .5f, .6f).Moves(280, 385, 1.1f, .4f),
                Friend("jun", -480, Pose.Point, 1.15f),
                Friend("mei", -760, Pose.Laugh),
                Friend("grandma", 740, Pose.Laugh))));

    public Node V2()
    {
        (string Line, float X, float Y, float Zoom, Node[] Before)[] tour =
        [
            ("This was my town when I was a boy.", -20, -200, 3, [Grandpa(-700, Pose.Wave)]),
            ("On the corner a man sold hot chestnuts.", -690, -230, 3, [Grandpa(700, Pose.Point)]),
            ("Up there is my window. The ball came from there.", -330, 170, 3,
                [Grandpa(700, Pose.PointUp), Pic("⚽", 60, 60, 150).Moves(500, -290, .8f, .9f)]),
            ("The horse and cart took apples to the market.", 290, -230, 3, [Grandpa(-740, Pose.Point)]),
            ("We played in the road. There were fewer cars, and more plasters.", 640, -250, 3, [Grandpa(-740, Pose.Knees)]),
            ("That's the barber. He cut hair and told secrets.", 800, 60, 3, [Grandpa(-700, Pose.Mouth)]),
            ("And who is stealing a chestnut?", -560, -250, 3, [Grandpa(700, Pose.Think)]),
            ("It was me. I paid him last year!", 0, 0, 1.5f, [Grandpa(0, Pose.Laugh).Feels(Feeling.Shy)]),
        ];
        var part = new C9_L17_V2();
        Tell(part, [.. tour.Select(t => t.Line)]);
        return Tours.Of(part, new Backdrop(Place.Street),
            [
                Pic("sign OUR TOWN", -20, Ground + 115, 240),
                // The corner with the chestnuts, and somebody behind the pan.
                Friend("👨🏻‍🦳", -760, Pose.Cook, .42f),
                Table(-690, Ground, 190, 76),
                Pic("🌰", -720, -252, 44),
                Pic("🌰", -680, -252, 44),
                Pic("🌰", -640, -252, 44),
                Friend("👦🏻", -540, Pose.Crawl, .34f, wears: "🧢"),
                Flat("window", -330, 170, 130, 150, "#3B5A86", 10),
                Pic("💥", -330, 170, 110),
                Pic("wooden-cart", 360, -268, 160),
                Pic("🍎", 350, -215, 44),
                Pic("🍎", 390, -215, 44),
                Pic("🐎", 230, -255, 180),
                Friend("👧🏻", 570, Pose.Kick, .34f),
                Friend("👦🏻", 720, Pose.Fall, .34f),
                Flat("shop", 800, 40, 250, 240, "#F4E3C4", 12),
                Pic("💈", 710, 50, 110),
                Friend("👨🏻‍🦱", 850, Pose.Hold, .42f, -80, holds: "✂️"),
                Friend("👨🏻", 780, Pose.SitOnTheGround, .36f, -80),
                Brown(),
            ],
            tour.Select(t => ViewOf(t.X, t.Y, t.Zoom, 2)),
            tour.Select(t => Group("section", 0, 0, World.Width, World.Height, t.Before)));

        static Node Grandpa(float x, Pose pose) => Friend("grandpa", x, pose, .95f);
    }

    public Node V3()
    {
        (string Who, string Line, Node Page)[] told =
        [
            ("grandpa", "We washed our shirts in the river.",
                Old(Place.River,
                    Friend("👵🏻", -360, Pose.Kneel, 1.25f),
                    Pic("👕", -110, -250, 260).Turns(14, .4f, .4f).Turns(-14, .9f, .4f).Turns(14, 1.4f, .4f),
                    Pic("🫧", 120, -180, 200),
                    Friend("grandpa", 620, Pose.Point, 1.1f))),
            ("mei worried", "Our machine washes them, and it eats my socks.",
                Page(Place.Bathroom,
                    Pic("washing-machine", 160, -110, 540),
                    Friend("mei", -460, Pose.Hold, 1.2f, holds: "🧦"),
                    Pic("🧦", -120, -60, 170).Moves(160, -130, 1.6f, .7f).Leaves(2.3f))),
            ("grandpa", "A letter took a whole week.",
                Old(Place.Hills,
                    Pic("✉️", -700, 200, 240).Moves(-340, 200, 0, 4),
                    Pic("🐌", -660, 40, 300).Moves(-300, 40, 0, 4),
                    Friend("grandpa", 560, Pose.Think, 1.15f))),
            ("mei happy", "A message is faster than my finger!",
                Page(Place.Hills,
                    Friend("mei", -520, Pose.Phone, 1.2f),
                    Pic("💌", -360, 60, 200).Moves(1150, 260, .8f, .5f),
                    Friend("grandpa", 600, Pose.Phone, 1.1f).Feels(Feeling.Surprised, 1.4f))),
            ("grandpa", "Our town had one street lamp.",
                Page(new Backdrop(Place.Hills, Mood.Night), Pic("🏠", -420, -170, 360), Lamp(80), Friend("grandpa", 620, Pose.Point, 1.1f), Brown())),
            ("mei happy", "Our town is bigger now, and brighter than the moon.",
                Page(new Backdrop(Place.Street, Mood.Night),
                [
                    .. SideBySide(5, 330).Select(Lamp),
                    Pic("skyscraper", -260, 60, 620),
                    Pic("skyscraper", 320, 100, 700),
                    Pic("🌙", 800, 400, 130),
                    Friend("mei", -680, Pose.Cheer, 1.15f),
                ])),
            ("grandpa proud", "We had fewer toys, and we built them.",
                Old(Place.LivingRoom, Pic("wooden-cart", -240, -200, 330), Pic("🔨", 120, -260, 190), Friend("grandpa", 560, Pose.Kneel, 1.15f))),
            ("mei sad", "We've got more toys, and I can't find them.",
                Page(Place.Bedroom,
                [
                    .. InRows(12, 6, 230, 170, 200, -210).Select((at, i) => Pic(
                        new Sprite[] { "🧸", "⚽", "🚂", "🪁", "🦖", "🪀" }[i % 6],
                        at.X, at.Y, 210)),
                    Friend("mei", -600, Pose.Head, 1.15f),
                ])),
            ("grandpa", "We told stories in the evening.",
                Page(
                    new Backdrop(Place.CampSite, Mood.Evening),
                    Pic("campfire", 0, -220, 300),
                    Friend("👦🏻", -420, Pose.SitOnTheGround, 1.1f),
                    Friend("👧🏻", -680, Pose.SitOnTheGround, 1.1f),
                    Friend("👵🏻", 460, Pose.SitOnTheGround, 1.2f),
                    Brown())),
            ("mei happy", "So do we! Tell me one, Grandpa.",
                Page(
                    new Backdrop(Place.LivingRoom, Mood.Evening),
                    Pic("armchair", 140, -130, 620),
                    Friend("grandpa", 140, Pose.Sit, 1.15f, -270),
                    Friend("mei", -560, Pose.Run, 1).Walks(-130, .2f).Does(Pose.SitOnTheGround, 2),
                    Pic("📖", 420, -250, 190))),
        ];
        var part = new C9_L17_V3();
        Tell(part, [.. told.Select(t => (t.Who, t.Line))]);
        return Scene(part, told.Select(t => t.Page));

        static Node Lamp(float x) => Group("lamp",
            x, -100, 140, 500,
            Flat("post", 0, -20, 22, 450, "#3B4A66", 8),
            Pill("glow", 0, 215, 170, 170, "#FFF0A088"),
            Pill("light", 0, 215, 80, 80, "#FFE27A"));
    }

    // A sentence on paper, and the word that waits for its gap, with all that happens then.
    static Node WithGap(string gapped, float letters, float gap, float widest, params IEnumerable<Node> then)
    {
        var sentence = Gapped(gapped, letters, gap, widest);
        if (sentence.Child("gap") is not { } place) return sentence;
        var word = SentenceScenes.Found(gapped);
        return sentence.With(Later(Named("word", AsOne(
        [
            Text(word, OneSize([word], gap - 20, letters), place.Position.X, place.Position.Y, gap, color: Color.Green.Darker(.3f), weight: 800),
            .. then,
        ]))));
    }

    static Question Missing(string gapped) => Ask(SentenceScenes.Whole(gapped), gapped.Contains('[') ? SentenceScenes.Found(gapped) : "");

    static Node Key(string word, float x, float y, float width, float letters) => Panel(word, x, y, width, 112, Color.White,
        Named("text", Text(word, letters, 0, 0, width - 16, weight: 800)),
        WrongSign(90));

    public Node V4()
    {
        const float Road = -225;
        (string Word, Sprite Picture)[] words =
        [
            ("cart", Cart),
            ("more", PictureOf("more")),
            ("bell", Bell),
            ("fewer", PictureOf("fewer")),
            ("skyscraper", PictureOf("skyscraper")),
            ("modern", PictureOf("modern")),
        ];
        // The roller becomes a road for what is written.
        (string Line, Node[] Then)[] sentences =
        [
            ("There were [fewer] cars, and the street was quiet.", [Pic("🚗", 900, Road, 170).Moves(-420, Road, 0, 3), Pic("🐕", 260, Road, 140)]),
            ("Now there are [more] cars, and nobody can play there.",
                [.. Enumerable.Range(0, 9).Select(i => Pic(i % 2 == 0 ? "🚗" : "🚙", 900 + i * 160, Road, 170).Moves(i * 150 - 600, Road, 0, 2))]),
            ("The old train was slow, but this [modern] train flies.",
                [Pic("🚂", 520, Road, 170).Moves(440, Road, 0, 3), Pic("🚄", 1000, Road, 170).Moves(-1500, Road, .6f, 1.4f)]),
            ("The lift in the [skyscraper] goes to floor ninety.", [Pic("skyscraper", 480, Road - 60, 60).Grows(3.6f, .1f, 1.6f).Moves(480, Road + 20, .1f, 1.6f)]),
            ("The horse stopped, but the [cart] rolled on.", [Pic("🐎", 300, Road, 170), Pic("wooden-cart", 460, Road, 160).Moves(-480, Road, .4f, 2.4f)]),
            ("Ring the bicycle [bell], or Bear won't move!",
                [
                    Friend("bear", 60, Pose.SitOnTheGround, .3f, Road - 80).Does(Pose.Run, 1.2f).Moves(-520, Road - 80, 1.2f, 1.2f),
                    Pic(Bell, 440, Road, 160).Wobbles(14, .3f).Wobbles(14, .9f),
                ]),
        ];
        string[] told = ["Grandma's typewriter forgets words.", "Can you help it? Tap the missing ones!"];
        var part = new C9_L17_V4
        {
            tutor = told,
            tutorAudio = Spoken(told),
            items = [.. words.Select(w => new TapItem { _identifier = w.Word })],
            problems = [.. sentences.Select(s => Missing(s.Line))],
        };
        float[] at = [.. SideBySide(6, 222)];
        part.itemObjs = [.. words.Select((w, i) => Key(w.Word, 205 + at[i], -235, 210, 46).With(Pic(w.Picture, 0, 130, 150)))];
        var letter = Text("Dear ____, I have got ____ and a ____. Please send me a ____!", 62, 205, 235, 1050, 330, Color.SoftInk, weight: 800);
        return On(Place.Classroom, Scene(part,
        [
            Host(),
            // An old machine: a roller with its paper, and its keys, of which some are words later.
            Flat("paper", 205, 235, 1180, 380, "#FFFDF5", 12),
            letter,
            Flat("roller", 205, 40, 1400, 70, "#3B4A66", 34),
            Pill("knob", -520, 40, 90, 110, "#24324D"),
            Pill("knob", 930, 40, 90, 110, "#24324D"),
            Flat("machine", 205, -165, 1440, 370, "#2F8F83", 60),
            Named("keys",
                Group("", 205, -165, 0, 0,
                    InRows(30, 10, 134, 108).Select(at => Pill("key", at.X, at.Y, 92, 92, "#FFF6E0", Pill("rim", 0, 0, 66, 66, "#3B4A66"))))),
            Named("Buttons", AsOne([Flat("lid", 205, -165, 1400, 330, "#37A094", 44), .. part.itemObjs])),
            Named("Sentences", Group("", 205, 300, 0, 0, [new Instead { of = letter }, .. sentences.Select(s => Later(WithGap(s.Line, 62, 320, 1100, s.Then)))])),
        ]));
    }

    public Node V5() => By(new C9_L17_V5(), () => Dialogue(
        ($"grandpa holds {Boat}", "There was a pond behind the school.", "pond at 0 -190 size 1.5"),
        ("grandma laughs", "Your grandpa knows it well. From below!", "grandpa shy"),
        ($"grandpa proud holds {Boat}", "I was ten, and I had a boat like this one."),
        ($"grandma proud holds {Boat}", "I was nine, and mine was bigger.", $"{PondPhoto} at 110 230 size 1.2"),
        ("grandpa draws", "But mine was more modern. It had a window.", $"{WindowBoat} at -120 -160 size .7"),
        ("grandma shouts", "Mine was faster.", $"{Boat} at 60 -190 size .8"),
        ("grandpa kneels", "So I leaned forward and blew …", $"{Boat} at 200 -190, {WindowBoat} at -60 -160"),
        ("grandma laughs", "… and splash!", $"grandpa falls at -260, 💦 at -200 -120, {WindowBoat} goes, {PondPhoto} goes"),
        ("grandpa surprised sitontheground", "Then you gave me your hand.", "💦 goes, grandma kneels at grandpa"),
        ("grandma happy hug at grandpa", "And I never got it back!", $"grandpa hugback, {Boat} goes"),
        ("grandpa sneezes at -580", "Years later we had a little boy.", "grandma at 580 claps"),
        ("grandma points", "We showed him our pond.", $"{FrogPhoto} at 0 230 size 1.2"),
        ("grandpa kneels", "There were fewer boats, but more frogs.", "🐸 at 60 -220 size .5"),
        ("grandma laughs", "One frog came home on his head.", $"{FrogPhoto} goes, 🐸 at -580 165 size .5, grandpa surprised"),
        ("grandpa thinks", "Where's my old paper boat now?", "🐸 at 0 -220"),
        ("grandma mouth", "At home, in the box with my necklace.", $"{Boat} at 40 100 size .7, grandpa happy")));

    public Node V6()
    {
        (string Sentence, Node Page)[] tale =
        [
            ("Grandpa's school stood near a [pond].", Old(Place.SchoolYard, Pic("pond", 360, -260, 620), Friend("👦🏻", -420, Pose.Wave, 1.3f))),
            ("He made a paper [boat].", Old(Place.Meadow, Friend("👦🏻", 0, Pose.Hold, 1.7f, holds: Boat))),
            ("It even had a [window].", Old(Place.River, Pic(WindowBoat, 0, -40, 760))),
            ("But Grandma was quicker.", Old(Place.River, Pic(Boat, 340, -40, 560).Moves(620, -40, 0, 2), Friend("👧🏻", -380, Pose.Shout, 1.4f))),
            ("He leaned too far, and soon he was [wet].", Old(Place.River, Friend("👦🏻", 0, Pose.Fall, 1.5f), Pic("💦", 330, 60, 330))),
            ("She pulled him out with one [hand].",
                Old(Place.River, Friend("👧🏻", 330, Pose.Pull, 1.3f).AtIt(), Friend("👦🏻", -120, Pose.SitOnTheGround, 1.3f))),
            ("They had a son, and he liked mud.", Old(Place.Farm, Pill("mud", 0, -330, 1300, 220, "#7A5133"), Friend("👦🏻", 0, Pose.Jump, 1.5f))),
            ("There were [fewer] boats in his time.", Old(Place.River, Pic(Boat, 420, -60, 420), Friend("👦🏻", -380, Pose.Think, 1.4f))),
            ("A [frog] liked his hair.", Old(Place.River, Friend("👦🏻", 0, Pose.Stand, 1.5f).Feels(Feeling.Surprised), Pic("🐸", 0, 370, 330))),
            ("Dad says it was a hat.",
                Page(Place.LivingRoom, Friend("dad", -260, Pose.Point, 1.3f).Feels(Feeling.Shy), Friend("mei", 360, Pose.Laugh, 1.3f))),
        ];
        string[] words = ["window", "frog", "pond", "wet", "fewer", "boat", "hand"];
        var part = new C9_L17_V6
        {
            items = [.. words.Select(w => new TapItem { _identifier = w })],
            problems = [.. tale.Select(t => Missing(t.Sentence))],
            NumShowSmallImg = 2,
            NumhideSmallImg = 5,
            NumShowSmallImg_Son = 6,
            NumhideSmallImg_Son = 8,
        };
        float[] at = [.. SideBySide(7, 198)];
        part.itemObjs = [.. words.Select((w, i) => Key(w, 205 + at[i], -280, 186, 52))];
        part.past = Later(Pic(PondPhoto, 735, 235, 330, new PopUp()));
        part.pastSon = Later(Pic(FrogPhoto, 735, 235, 330, new PopUp()));
        return On(Place.Meadow, Scene(part,
            Host(),
            Panel("frame", 130, 190, 790, 456,
                Color.White,
                Group("pictures", 0, 0, 760, 428, [new TurnsWithQuestions(), .. tale.Select(t => Later(Photo(t.Page, 0, 0, 760)))])),
            part.past,
            part.pastSon,
            Flat("paper", 205, -125, 1400, 150, "#FFFDF5", 36),
            Named("Sentences", Group("", 205, -125, 0, 0, tale.Select(t => Later(WithGap(t.Sentence, 58, 210, 1340))))),
            Named("Buttons", AsOne(part.itemObjs))));
    }

    public Node V7()
    {
        (string Name, string First, string Second, Node Then, Node Now, float X, float Y, float Width, float Height)[] changes =
        [
            ("lamp", "Beep! This lamp burned oil.", "One moment … now it burns nothing!",
                AsOne(Flat("post", 0, -60, 20, 360, "#7A5133", 6), Pic("🏮", 0, 130, 150)),
                AsOne(
                    Flat("post", 0, -30, 20, 420, "#8CA0C4", 8),
                    Pic("solar-panel", 0, 215, 170),
                    Pill("light", 0, 130, 90, 60, "#FFE27A")),
                -800,
                -120,
                220,
                560),
            ("cart", "A horse and cart needs hay.", "This one needs a plug.",
                Pic(Cart, 0, 0, 430),
                AsOne(Pic("🚗", -30, -20, 380), Pic("🔌", 190, -50, 130)), -440, -180, 440, 330),
            ("trees", "Apple trees stood here.", "Look up! It's a skyscraper.",
                Group("", 0, -120, 0, 0, Pic("🌳", -90, 0, 320), Pic("🌳", 100, 0, 320), Pic("🍎", -90, 20, 70), Pic("🍎", 90, 50, 70)),
                AsOne(Pic("skyscraper", 0, 30, 640), Pic("🌳", 0, 330, 170)), 20, -60, 420, 620),
            ("phone", "This phone was heavier than a cat.", "Now it fits into your pocket.",
                AsOne(Pic("☎️", -20, 0, 300), Pic("🐈", 150, -50, 190)),
                Pic("📱", 0, -60, 170), 400, -180, 320, 300),
            ("robot", "This robot is old.", "No, don't change me!",
                Friend("robot", 0, Pose.Wave, 1, -205),
                Friend("robot", 0, Pose.Bow, 1, -205).Does(Pose.Cheer, 1.5f).With(Pic("bow-tie", -6, -30, 130)), 750, -140, 360, 470),
        ];
        Node[] targets = [.. changes.Select(c =>
        {
            var (then, now) = (Group("then", 0, 0, c.Width, c.Height, c.Then), Later(Group("now", 0, 0, c.Width, c.Height, new PopUp(), c.Now)));
            return Group(c.Name, c.X, c.Y, c.Width, c.Height,
                new C9_L17_V7_panel { normalPanel = then, panel = now },
                new C9_L17_V7_part(),
                Later(Group("border", 0, 0,
                    c.Width + 20, c.Height + 20,
                    new Shape { Color = Color.Clear, Radius = 50, Border = 14, BorderColor = Color.Yellow, Touchable = false },
                    new PopUp())),
                then,
                now);
        })];
        var part = new C9_L17_V7_m
        {
            targetObject = targets,
            frames = [.. changes.Select(c => new FrameModel { contentList = [c.First, c.Second], clipList = Spoken([c.First, c.Second], "robot") })],
        };
        return On(Place.Street, Scene(part, targets));
    }

    public Node V8() => By(new C9_L17_V8(), () => Song("grandpa",
        ("Ring, ring, ring, my bicycle bell!",
            Page(Place.Farm,
                Friend("grandpa", -700, Pose.RideABike, .95f).Walks(-160, 0),
                Pic("🐔", 420, -250, 230).Moves(860, 180, .8f, 1),
                Pic("🐔", 620, -250, 230).Moves(700, 360, 1.1f, 1))),
        ("Fewer cars, but I rode well!",
            Page(Place.Meadow,
                Friend("grandpa", 0, Pose.RideABike, 1).Turns(12, .6f, .5f).Turns(-8, 1.3f, .5f),
                Pic("🚗", 700, -250, 260),
                Pic("🐑", -700, -240, 260))),
        ("Clip, clop, clip, the horse and cart!",
            Page(Place.Meadow,
                Pic("wooden-cart", 300, -170, 520),
                Pic("🐎", -190, -110, 600).Turns(8, .3f, .3f).Turns(-8, .9f, .3f).Turns(8, 1.5f, .3f).Turns(0, 2.1f, .3f),
                Friend("grandpa", 320, Pose.Sit, .9f, -90))),
        ("Our town is bigger now, but we're young at heart!",
            Page(Place.Street,
                Friend("grandpa", -330, Pose.RideABike, .92f).FacingRight(),
                Friend("grandma", -1100, Pose.RideABike, .95f).FacingRight().Walks(420, .1f)))));

    public Node V9()
    {
        (string State, string Question, string[] Words, string Right, Node Page)[] gallery =
        [
            ("Here's the street with two cars.", "There were … cars then.", ["more", "fewer", "bigger"], "fewer",
                Old(Place.Street, Pic("🚗", -420, -200, 560), Pic("🚗", 460, -240, 480))),
            ("Today the whole street hoots.", "There are … cars now.", ["older", "fewer", "more"], "more",
                Page(Place.Street, InRows(10, 5, 380, 260, 0, -170).Select((at, i) => Pic(i % 2 == 0 ? "🚙" : "🚕", at.X, at.Y, 370)))),
            ("It's so high that the clouds knock at its windows.", "What is it?", ["skyscraper", "cottage", "tent"], "skyscraper",
                Page(Place.Hills, Pic("skyscraper", 0, 20, 1050))),
            ("The milkman says \"Whoa!\"", "What is he driving?", ["a tram", "a lorry", "a horse and cart"], "a horse and cart",
                Old(Place.Street, Pic("wooden-cart", 380, -110, 720), Pic("🐎", -260, -60, 800))),
            ("Ring, ring! Look out, hens!", "What is on Grandpa's handlebar?", ["a lamp", "a bicycle bell", "a frog"], "a bicycle bell",
                Old(Place.Farm, Pic(Bell, 0, 0, 900))),
            ("This train has no smoke and no noise.", "It's a very … train.", ["hungry", "old", "modern"], "modern",
                Page(Place.Hills, Pic("🚄", 0, -60, 980))),
            ("There was one street, and now there are a hundred.", "Our town is … now.", ["bigger", "smaller", "shorter"], "bigger",
                Page(Place.Hills,
                    InRows(15, 5, 370, 300, 0, -20).Select((at, i) => Pic(i % 3 == 0 ? "🏢" : i % 3 == 1 ? "🏠" : "🏬", at.X, at.Y, 340)))),
            ("There are two paper boats on the pond.", "Whose boat was faster?", ["Grandpa's", "Grandma's", "the frog's"], "Grandma's",
                Old(Place.River,
                    Pic(Boat, 440, -60, 620),
                    Friend("👧🏻", 820, Pose.Cheer, 1),
                    Pic(WindowBoat, -420, -120, 420),
                    Friend("👦🏻", -800, Pose.Kneel, 1))),
            ("Somebody has mud up to his ears.", "Who is the boy?", ["Jun", "Grandpa", "Dad"], "Dad",
                Old(Place.Farm, Pic(FrogPhoto, 0, 0, 1000))),
            ("They're walking home, and they're old.", "What are they holding?", ["boats", "hands", "phones"], "hands",
                Page(new Backdrop(Place.Park, Mood.Evening), Together("grandpa", Pose.ShakeHands, "grandma", 0, 1.6f))),
        ];
        var part = new C9_L17_V9
        {
            stateProblems =
            [
                .. gallery.Select(g => new StateQuestion
                {
                    _stateText = g.State,
                    _stateAudio = Spoken(g.State),
                    _questionText = g.Question,
                    _questionAudio = Spoken(g.Question),
                    _answer = 1 + Array.IndexOf(g.Words, g.Right),
                    matchWord = g.Words,
                }),
            ],
        };
        float[] across = [.. SideBySide(5, 232)];
        part.decorateObj = [.. gallery.Select((g, i) => Hung(g.Page, -20 + across[i % 5], 340, 200))];
        part.frame1 = Group("first room", 0, 0, 0, 0, part.decorateObj[..5]);
        part.frame2 = Later(Group("second room", 0, 0, 0, 0, part.decorateObj[5..]));
        part.picTarget = Group("light",
            -20 + across[0],
            340, 232, 145, new Shape { Color = Color.Clear, Radius = 30, Border = 12, BorderColor = Color.Yellow, Touchable = false });
        part.buttonObjs = [.. Enumerable.Range(0, 3).Select(i =>
        {
            var button = Panel($"{i + 1}", 640, 150 - i * 138, 480, 122, Color.White, Text("", 50, 0, 0, 460, weight: 800), WrongSign(90));
            return button.Calls(part.buttonCallBack);
        })];
        return WithCounter(On(Place.Museum, Scene(part,
        [
            Host(),
            part.frame1,
            part.frame2,
            part.picTarget,
            Panel("picture", -60, 10, 790, 456, "#D9A441",
                Group("large", 0, 0, 750, 422, [new TurnsWithQuestions(), .. gallery.Select(g => Later(Photo(g.Page.Copy(), 0, 0, 750)))])),
            .. part.buttonObjs,
        ])), part, Grows.Train);

        static Node Hung(Node page, float x, float y, float width) => Flat("hung",
            x, y, width + 14, width * .5625f + 14, "#D9A441", 14).With(Photo(page, 0, 0, width));
    }
}
