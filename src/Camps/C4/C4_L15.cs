namespace Kestova.Camps;

/// <summary>A mosquito will not let Bear sleep. It sits on the lamp, on the wall, and on Bear's nose.</summary>
public sealed class C4_L15 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A mosquito on your nose", "🦟");

    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.Garden,
        Place.Room,
        Place.Bedroom,
        Place.CampSite,
        Place.Meadow,
        Place.Paper,
        Place.Forest,
    ];

    public override string[] Hosts => ["bear", "owl", "fox", "bear", "jun", "mouse", "bear", "bear"];

    public override Word[] Words =>
    [
        new("mosquito", "mosquito", "A mosquito sings at night: zzzz!", "It bites Bear, and then it flies away."),
        new("fly", "🪰", "Buzz, buzz! The fly has red eyes.", "It's washing its hands on my cake!"),
        new("beetle", "🪲", "The beetle is green, and it shines.", "It wears a green coat and shines in the sun."),
        new("cricket", "🦗", "The cricket can jump and make music.", "It plays music with its wings."),
        new("cockroach", "🪳", "The cockroach is brown, and it can run fast.", "Turn on the light, and it runs away."),
    ];

    public override Phrase[] Phrases => ["There is a mosquito on the wall.", ("Don't move!", "✋")];

    public override Phrase[] Tale => ["A mosquito will not let Bear sleep.", ("It sits on the lamp, then on the wall, and then on Bear's nose.", "🦟")];

    static Backdrop Night() => new(Place.Bedroom, Mood.Night);

    // The night looks in between its wings.
    static Node[] OpenWindow(float x, float y) =>
    [
        Scenic.Box(x, y, 380, 400, 20, Color.White, "#D5DEEC"),
        Scenic.Box(x, y, 330, 350, 8, "#25336B", "#5566B8"),
        Pic("🌙", x + 80, y + 90, 90),
        Pic("⭐", x - 90, y + 110, 40),
        .. new[] { -1, 1 }.Select(side => Scenic.Cut($"M 0 0 L {side * 105} -34 V 394 L 0 360 Z",
            10, "#E4F5FDC0", "#A9D8F2C0").At(x + side * 178, y + 180)),
    ];

    static Node Asleep() => Friend("bear", 60, Pose.SleepInBed, 1.25f);

    public Node V1() => Story(
        ([("bear tired", "I'm so tired. Good night, lamp. Good night, bed."), ("mosquito", "Zzzz! Good evening, Bear!")],
            Page(Night(), Asleep(), Big("lamp", -700, -130, 430), Buzzing(Big("mosquito", 1100, 330, 230).Moves(240, 230, 2.6f, 1.6f), 4.4f))),
        ([("bear angry", "There is a mosquito on the lamp! I can't sleep."), ("mosquito", "I can't sleep, either. Let's sing!")],
            Page(Night(),
                Friend("bear", -380, Pose.WakeUp, 1.1f).Does(Pose.Point, 1).Does(Pose.Ears, 4.2f),
                Big("lamp", 480, -70, 560),
                Buzzing(Big("mosquito", 480, 250, 230), 4.4f),
                Big("🎶", 700, 330, 170).Comes(5))),
        ([("bear", "Now it's on the wall. Don't move!"), ("fox", "I'm not moving. But the mosquito is!")],
            Page(Night(),
                Friend("bear", -480, Pose.Hold, 1.1f, holds: "🩴").Does(Pose.Throw, 4.2f),
                Friend("fox", 560, Pose.Ears, 1.1f).Feels(Feeling.Scared),
                Big("mosquito", 60, 230, 230).Moves(-180, 360, 4.4f, .5f).Moves(250, 340, 5, .5f).Moves(40, 250, 5.6f, .5f))),
        ([("fox surprised", "Bear! There is a mosquito on your nose!"), ("bear surprised", "Where? I can't see my nose!")],
            Page(Night(),
                Friend("bear", -200, Pose.Stand, 1.35f).Looks(4, 6, 3).Does(Pose.Nose, 5.6f),
                Big("mosquito", -100, 205, 260),
                Friend("fox", 520, Pose.Point, 1.1f))),
        ([("fox", "I'm opening the window. Goodbye, mosquito!"), ("mosquito", "Goodbye! Your nose is very nice!")],
            Page(Night(),
            [
                .. OpenWindow(400, 190),
                Friend("fox", 60, Pose.Point, 1.1f).FacingRight().Does(Pose.Wave, 2),
                Friend("bear", -480, Pose.Wave, 1.1f),
                Big("mosquito", -300, 300, 190).Moves(400, 220, 3, 1.6f).Grows(.3f, 4.6f, 1),
            ])),
        ([("bear", "Now I can sleep. It's so quiet!"), ("cricket", "Hello, Bear! Do you like my violin?")],
            Page(Night(),
                Asleep(),
                Big("🦗", 640, -190, 330).Comes(3),
                Big("🎻", 840, -60, 210).Comes(3.4f),
                Big("🎵", 700, 190, 130).Comes(4),
                Big("🎶", 860, 270, 150).Comes(4.5f))))
        .Speaks("mosquito", with: "mouse").Speaks("cricket", with: "mouse");

    // It trembles while it sings.
    static Node Buzzing(Node insect, float at) => insect.Trembles(at).Trembles(at + 1.5f).Sounds("fx:whoosh", at);

    public Node V2() => TellAndAsk(Words, Telling.Photos).ToldOn(
        Taken(Pic("mosquito", 130, -60, 340).Trembles(.5f), Pic("🎤", -110, -130, 190), Figure("🎵", -60, 90, 110).Comes(.8f)),
        Taken(Pic("🍰", 60, -190, 330), Pic("🪰", 80, 10, 230).Trembles(.5f)),
        Taken(Pic("🪲", 60, -130, 360), Figure("✨", -120, 40, 130).Comes(.5f), Figure("✨", 260, 60, 150).Comes(.9f), Pic("🕶️", 60, 0, 140)),
        Taken(Pic("🦗", 20, -130, 370), Pic("🎻", 250, -20, 190).Turned(-20), Figure("🎶", -80, 100, 130).Comes(.8f)),
        Taken(Pic("lamp", -90, -130, 380), Pic("🪳", 40, -220, 230).Turned(-70).Moves(230, -220, .3f, .5f), Figure("💨", 60, -240, 130).Comes(.9f)));

    static Node Taken(params Node[] scene) => Page(Place.Garden, scene).Calm();

    // First it flies, then it sits.
    public Node V3()
    {
        (Place Place, Sprite Insect, Sprite Seat, float High, string Line)[] seats =
        [
            (Place.Kitchen, "🪰", "🍰", 190, "The fly flies round and round. Now it's sitting on the cake."),
            (Place.Garden, "🪲", "🌻", 190, "There is a beetle in the garden. Now it's sitting on the flower."),
            (Place.Bedroom, "mosquito", "lamp", 180, "There is a mosquito in the room. Now it's on the lamp."),
            (Place.Meadow, "🦗", "🍄", 110, "The cricket jumps. Now it's on the mushroom."),
            (Place.Kitchen, "🪳", "🥾", 90, "The cockroach runs and runs. Now it's sitting on the boot."),
        ];
        var part = new C4_L15_V3();
        Tell(part, [.. seats.Select(s => s.Line)]);
        Pose[] sees = [Pose.Shout, Pose.TakeAPhoto, Pose.Ears, Pose.Clap, Pose.Jump];
        return Scene(part, seats.Select((s, i) => new Node("page")
        {
            With =
            {
                Page(s.Place, Friend("fox", -600, Pose.Point), Pic(s.Seat, 230, -110, 470), Pic(s.Insect, -150, 330, 230).Moves(520, 320, 0, 1)),
                Later(Page(s.Place, Friend("fox", -600, sees[i]), Pic(s.Seat, 230, -110, 470), Big(s.Insect, 230, s.High, 270))),
            },
        }.Fill()));
    }

    // The middle page is a small play, and its four lines follow what happens.
    public Node V4()
    {
        var part = new C4_L15_V4
        {
            contentList =
            [
                "Shh! There is a mosquito on the wall.",
                "It flies. Now it's on your nose, Bear!",
                " ",
                "Now we can all sleep. Good night!",
            ],
        };
        part.clipList =
        [
            Spoken(part.contentList[0], "fox"),
            Spoken(part.contentList[1], "fox"),
            "tune@bell:-:8",
            Spoken(part.contentList[3], "bear"),
        ];
        return Scene(part,
            Page(Night(),
                Friend("bear", -520, Pose.Listen, 1.1f),
                Friend("fox", 520, Pose.Point, 1.1f).Feels(Feeling.Surprised),
                Big("mosquito", 60, 250, 230)),
            Page(
                Night(),
                Friend("bear", -200, Pose.Stand, 1.35f),
                Friend("fox", 520, Pose.Point, 1.1f),
                Big("mosquito", 330, 330, 260).Moves(-100, 205, .6f, 1)),
            Page(Night(), Friend("bear", -200, Pose.Stand, 1.35f).Sounds(Spoken("Shoo it away.", "bear"), .05f).Does(Pose.Cheer, 6).Sounds(Spoken("Is it gone?", "bear"), 4),
                Friend("fox", 900).Walks(420, .4f).Gets("🪭", 1.6f).Sounds(Spoken("Okay. Don't move!", "fox"), 1.25f).Sounds(Spoken("Yes, it is gone.", "fox"), 6),
                Big("mosquito", -100, 205, 260).Moves(-1200, 430, 3.2f, .8f).Sounds("fx:whoosh", 3.1f)),
            Page(Night(),
                Friend("bear", 230, Pose.SleepInBed, 1.15f),
                Friend("fox", -590, Pose.Lie, .8f).Appears(1.6f),
                Friend("fox", -620, Pose.Wave).Leaves(1.6f)));
    }

    public Node V5() => Dialogue(
        ("jun surprised points", "Don't move, Fox! There is a beetle on your head.", "campfire at 300 -225, fox at 670 wears 🪲"),
        ("fox scared", "Is it big? Does it bite?"),
        ("jun laughs", "No, it's asleep. It looks like a hat.", "fox surprised"),
        ("fox proud at -60", "Then it's my new hat!", "jun claps"),
        ("jun surprised points", "Now there is a fly on your ice cream!", "fox holds 🍦, 🪰 at -50 -30 size .35"),
        ("fox angry shouts", "Shoo! Nobody eats my ice cream!", "🪰 at 330 430, jun surprised"),
        ("jun thinks", "But your hat can stay?", "🪰 goes, fox holds 🍦"),
        ("fox content 🍦", "Of course! A hat doesn't eat ice cream.", "fox without 🪲, 🪲 at -60 -10 size .6 turns 180, jun laughs"))
        .From(1, new(Place.CampSite, Mood.Evening));

    public Node V6() => Shadows(Words.Saying(
        ("beetle", "The beetle is as round as a button."),
        ("mosquito", "The mosquito has very long, thin legs."),
        ("cockroach", "The cockroach has two long feelers on its head."),
        ("cricket", "The cricket has strong legs for long jumps."),
        ("fly", "The fly has big eyes and two wings.")))
        .ToldOn(
            Sees("beetle", Pose.Clap, Pic("🪲", -700, -170, 400).Moves(150, -170, .3f, 2.4f).Turns(-720, .3f, 2.4f)),
            Sees("mosquito", Pose.Think, Pic("mosquito", 150, -70, 560).Trembles(1).Trembles(2.6f)),
            Sees("cockroach", Pose.Fall, Pic("🪳", 1250, -90, 470).Moves(150, -90, .3f, .9f).Trembles(1.6f).Trembles(3.1f)),
            Sees("cricket",
                Pose.Jump,
                Pic("🦗", -420, -200, 380).Moves(-130, 170, .4f, .5f).Moves(150, -200, .9f, .5f).Moves(430, 170, 1.9f, .5f).Moves(700, -200, 2.4f, .5f)),
            Sees("fly", Pose.Shout, Pic("🪰", 150, -70, 470).Moves(500, 40, 1, .8f).Moves(-200, 20, 1.9f, .9f).Moves(150, -70, 2.9f, .7f)))
        .In(Mood.Evening).WithoutCards(
        [
            // Insects love lamps: five lanterns hang there, and below them the insects sit on petals.
            Scenic.Box(0, 432, World.Width, 8, 4, "#FFFFFFB0"),
            .. SideBySide(5, 335).SelectMany(x => new[]
            {
                Scenic.Oval(x, 232, 380, 380, "#FFF0A040"),
                Scenic.Oval(x, 232, 326, 326, "#FFFBE0", "#FFDC80"),
                Scenic.Box(x, 400, 120, 26, 10, "#E0A36B", "#B5754A"),
                Scenic.Oval(x, -250, 330, 170, "#FFE3EC", "#F6B3C8"),
            }),
        ]);

    // It does what is told about it, and Mouse does the same or runs.
    static Node Sees(string word, Pose mouse, Node insect) => Page(Place.Meadow,
        Sign(word, 150, 390, 100),
        insect,
        Friend("mouse", -730, Pose.Point, 1.2f).Does(mouse, 1.4f));

    // They sit about in the room. Whoever is found flies out of the window.
    public Node V7()
    {
        const string line = "Oh no, so many insects! Open the window, and let them out.";
        var part = new C4_L15_V7
        {
            init_str = line,
            init_clip = Spoken(line),
            introObj = Group("shut", 0, 0, 0, 0, Friend("bear", -190, Pose.Think)),
            AnimObj = Later(Group("open", 0, 0, 0, 0, Friend("bear", -190, Pose.Point), Big("💨", -550, 215, 200))),
            window = Group("window", -545, 220, 0, 0),
        };
        return On(Place.Bedroom, part.Around([part.window, part.introObj, part.AnimObj],
            [
                ("mosquito", PictureOf("mosquito"), 100, 320, 230),
                ("fly", PictureOf("fly"), 280, 90, 220),
                ("beetle", PictureOf("beetle"), -560, -220, 230),
                ("cricket", PictureOf("cricket"), 330, -230, 260),
                ("cockroach", PictureOf("cockroach"), 540, 270, 220),
                ("butterfly", "blue butterfly", 760, -110, 230),
            ],
            ("Who wants to sing in my ear all night?", "mosquito"),
            ("No violin tonight, please! Goodbye!", "cricket"),
            ("You had cake for dinner. Fly home now!", "fly"),
            ("It looks like a green button with legs.", "beetle"),
            ("It's brown, and it runs faster than I do.", "cockroach"),
            ("It's blue, and the flowers are waiting for it.", "butterfly")));
    }

    // The forest at night. Whoever is heard there does what it likes best, and the mosquito finds Bear's nose again.
    public Node V8()
    {
        const string line = "Shh! Who is in the forest tonight?";
        var bear = Friend("bear", -780, Pose.Stand, .95f);
        var nose = new Vector2(-764, Ground + bear.Height * .68f);
        static Node Bread() => Pic("🍞", -330, -250, 210);
        static Node Stone() => Pic("🪨", 20, -265, 230);
        static Node Mushroom() => Pic("🍄", 330, -230, 230);
        static Node Pot() => Pic("🍲", 800, -255, 230);
        static Node Cabin(params IPiece[] inside) => Group("cabin", 650, 110, 0, 0,
        [
            Flat("wall", 0, -50, 440, 420, "#B97B4B", 14),
            .. Enumerable.Range(0, 6).Select(i => Flat("gap", 0, -230 + i * 70, 440, 8, "#8F5C33", 4)),
            Scenic.Cut("M -290 0 L 290 0 L 0 -170 Z", 20, "#E8685A", "#B8483D").At(0, 140),
            Flat("frame", 0, -40, 240, 240, "#FFF3DC", 16),
            Flat("glass", 0, -40, 200, 200, "#3B4C86", 8),
            .. inside,
        ]);
        static Node Lamp(params Node[] light) => Group("lamp", 235, 120, 0, 0, [.. light, Pic("lamp", 0, 0, 220)]);
        var scene = Closing(new C4_L15_V8 { init_str = line, init_clip = Spoken(line) }.LooksFor(Place.Forest,
            [
                new Backdrop(Place.Forest, Mood.Night),
                Scenic.Oval(240, -300, 1420, 220, "#FFE9A84C"),
                Scenic.Oval(710, -300, 420, 130, "#FFF3D6", "#EBCB94"),
                bear,
                Flat("post", 235, -90, 26, 330, "#8F5C33", 10),
            ],
            [
                Playing("window", 650, 70, 250, 250, Cabin(), Cabin(Flat("light", 0, -40, 200, 200, "#FFE08A", 8), Pic("🦊", 0, -50, 170).Comes(.2f))),
                Playing("lamp", 235, 120, 210, 240,
                    Lamp(),
                    Lamp(Scenic.Oval(0, 20, 420, 420, "#FFE9A866"), Figure("🦋", -150, 120, 90).Comes(.3f), Figure("🦋", 150, 60, 80).Comes(.6f))),
                Playing("mosquito", -60, 250, 260, 230,
                    Pic("mosquito", -60, 250, 230),
                    Pic("mosquito", -60, 250, 230).Moves(nose.X + 70, nose.Y + 50, .1f, .8f)),
                Playing("fly", -330, -170, 230, 290,
                    AsOne(Bread(), Pic("🪰", -330, -110, 170)),
                    Bread(),
                    Pic("🪰", -330, -110, 170).Moves(-430, 30, .1f, .3f).Moves(-230, 50, .4f, .3f).Moves(-330, -110, .7f, .3f)),
                Playing("beetle", 20, -190, 240, 250,
                    AsOne(Stone(), Pic("🪲", 20, -140, 180)),
                    Stone(), Pic("🪲", 20, -140, 180).Turns(360, .1f, .8f), Figure("✨", 110, -60, 100).Comes(.3f)),
                Playing("cricket", 330, -160, 250, 280,
                    AsOne(Mushroom(), Pic("🦗", 330, -90, 200)),
                    Mushroom(), Pic("🦗", 330, -90, 200).Bobs(0, 190, .1f, .4f), Figure("🎵", 440, 20, 100).Comes(.3f)),
                Playing("cockroach", 720, -230, 370, 230,
                    AsOne(Pic("🪳", 640, -230, 180).Turned(70), Pot()),
                    Pic("🪳", 640, -230, 180).Turned(70).Bobs(170, 0, .1f, .5f), Pot()),
                Playing("nose", nose.X, nose.Y, 150, 130, AsOne(), Pic("🍯", nose.X + 120, nose.Y - 30, 150).Comes(.1f)),
            ],
            ("Zzzz! Who doesn't let Bear sleep?", "mosquito"),
            ("Buzz! It flies round my head and lands on my bread.", "fly"),
            ("Its back is green and shines like glass.", "beetle"),
            ("It's green, and it jumps higher than the grass.", "cricket"),
            ("It's long and brown, and it hides behind the soup.", "cockroach"),
            ("Bear can smell honey with it.", "nose"),
            ("It's bright, and all the insects fly to it.", "lamp"),
            ("Knock, knock! Fox looks out of it.", "window"),
            ("Chirp, chirp! Who plays for the moon?", "cricket"),
            ("Is it a green stone? No, it has legs!", "beetle")), Grows.Rocket);
        scene.Below<Growing>()!.Friends = ["pip", "bear", "fox", "rabbit", "panda"];
        // Who flies with it?
        scene["growing"]["friend"].Below<Picture>()!.Sprite = "mosquito";
        return scene.Ends("bear", "Three, two, one! Goodbye, mosquito! Sing on the moon!");
    }
}
