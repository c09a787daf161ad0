using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Pip can't sleep, and one light is on. She helps the baker, and falls into the dough.</summary>
public sealed class C7_L21 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Who works at night?", "🌃");

    public override Place[] Places => [Place.Bedroom, Place.Market, Place.Street, Place.Park, Place.Night, Place.Street, Place.Paper, Place.Night];

    public override string[] Hosts => ["owl", "pip", "owl", "mei", "owl", "fox", "panda", "bear"];

    public override Word[] Words =>
    [
        new("baker", Baker, "His alarm clock rings at half past two.", ""),
        new("guard", Guard, "She knows every door and every key.", ""),
        new("lorry driver", Driver, "His lunch is on the seat next to him.", ""),
        new("astronomer", Astronomer, "She wants to touch Saturn's ring.", ""),
        new("start work", StartWork, "Coffee, apron, here we go!", ""),
    ];

    public override Phrase[] Phrases => ["Who works at night?", "The baker starts work at three."];

    public override Phrase[] Tale => ["Pip can't sleep and looks out of the window.", "One light is on in the street, and it smells of warm bread."];

    const string
        BakerHead = "👨🏻‍🍳", GuardHead = "👩🏻‍🦱", DriverHead = "🧔🏻‍♂️", AstronomerHead = "👩🏻‍🦰",
        Baker = "baker with bread", Guard = "guard with a torch", Driver = "lorry driver", Astronomer = "astronomer", StartWork = "the light goes on",
        TaxiDriver = "taxi driver", Postman = "postman with a letter", BreadPip = "bread like pip", Nurse = "👩🏻‍⚕️", Cap = "peaked-cap";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Baker, 512, () => Bust(AtWork(BakerHead, Pose.Hold, "🥖")));
        Sprite.Paint(Guard, 512, () => Bust(AtWork(GuardHead, Pose.Hold, "🔦")));
        Sprite.Paint(Astronomer, 512, () => Bust(Friend(AstronomerHead, 60, Pose.UseATelescope, 1, -400)));
        Sprite.Paint(Driver, 512, () => Group("", 0, 0, 560, 560, Pic("🚚", 0, -60, 540), Pic(DriverHead, -110, 130, 260)));
        Sprite.Paint(TaxiDriver, 512, () => Group("", 0, 0, 560, 560, Pic("🚕", 0, -60, 540), Pic("👨🏻‍🦳", -10, 150, 240)));
        Sprite.Paint(Postman, 512, () => Bust(Friend("👨🏻‍🦱", 0, Pose.Hold, 1.25f, -550, "✉️").Dressed("#FFC93C", "#3D5A98")));
        Sprite.Paint(StartWork,
            512,
            () => Group("", 0, 0, 560, 560,
                Pill("light", 0, 0, 540, 540, "#FFE58A"),
                Pic("shop-door-open", -40, -30, 470),
                Clock(3, 0, 170, 160, 250)));
        // Bread with her face, and with a feather of crust.
        Sprite.Paint(BreadPip, 512, () => Group("", 0, 0, 560, 560,
            Pill("crust", 0, -20, 470, 430, "#B9702E"),
            Pill("bread", 0, -4, 440, 390, "#E3A257"),
            Pill("feather", 0, 210, 60, 120, "#C98443"),
            Pill("eye", -90, 50, 50, 64, "#4B2E1E"),
            Pill("eye", 90, 50, 50, 64, "#4B2E1E"),
            Flat("beak", 0, -30, 90, 56, "#9C5A22", 28),
            Pill("cheek", -150, -40, 70, 50, "#D0803A"),
            Pill("cheek", 150, -40, 70, 50, "#D0803A")));
    }

    static Node Bust(Node who) => Group("", 0, 0, 560, 560, who);

    static Node AtWork(string who, Pose pose, Sprite? holds = null) => Worker(who, 0, pose, 1.25f, holds, who == GuardHead ? -520 : -550);

    // The guard's coat is as blue as her cap, which needs some room.
    static Node Worker(string who, float x, Pose pose, float size = 1.1f, Sprite? holds = null, float y = Ground) =>
        who == GuardHead ? Friend(who, x, pose, size * .84f, y, holds, Cap).Dressed("#3D5A98", "#2B3D66") : Friend(who, x, pose, size, y, holds);

    static Node Night(Place place, params IEnumerable<IPiece?> with) => Page(new Backdrop(place, Mood.Night), with);

    static Node Telescope(float x) => Worker(AstronomerHead, x, Pose.UseATelescope, 1.15f);

    static Node Oven(float x, float size = 520) => Pic("oven", x, Ground + size * .45f, size);

    public Node V1() => Story(
        ([("pip tired", "I can't sleep. Mei? Teddy?")],
            Night(Place.Bedroom,
                Friend("mei", 420, Pose.SleepInBed, 1.1f),
                Pic("🧸", 40, -240, 230),
                Pic("💤", 690, 120, 150),
                Friend("pip", -400, Pose.SitOnTheGround, 1.25f),
                Clock(2, 30, -640, 270, 250))),
        ([("pip surprised", "The whole street is asleep. No, one light is on!"), ("pip happy", "It smells of warm bread.")],
            Night(Place.Street,
                Pill("light", 470, 0, 560, 620, "#FFE58A70"),
                Pic("shop-door-open", 470, -90, 500),
                Pic("🥖", 470, 240, 190),
                Friend("pip", -380, Pose.Nose, 1.3f),
                Pic("💤", -60, 300, 150))),
        ([("owl happy", "I'm awake, too. Come with me!")],
            Night(Place.Hills,
                Group("flight", -420, 0, 0, 0,
                    Friend("owl", 0, Pose.Cheer, 1, -340),
                    Friend("pip", 10, Pose.Cheer, .66f, 60),
                    Pic("💨", -260, -110, 190)).Moves(360, 30, .2f, 5),
                Pic("🌙", 620, 330, 190))),
        ([(GuardHead, "Shh! I guard the museum. The dinosaurs are asleep.")],
            Night(Place.Museum,
                Friend("🦕", 540, Pose.Sleep),
                Pic("💤", 290, 60, 170),
                Worker(GuardHead, -120, Pose.Hold, 1.15f, "🔦"),
                Friend("pip", -520, Pose.Mouth, 1.1f),
                Friend("owl", -780, Pose.Stand, 1))),
        ([("pip", "Who works at night?"), (DriverHead, "I do! I bring flour for the bread.")],
            Night(Place.Street,
                Group("lorry", 760, 0, 0, 0,
                    Pic("🚚", 0, -100, 720),
                    Pic(DriverHead, -170, 60, 170),
                    Pic("flour", 150, 60, 200)).Moves(330, 0, .4f, 3),
                Friend("pip", -520, Pose.Wave, 1.2f),
                Friend("owl", -790, Pose.Stand, 1))),
        ([(AstronomerHead, "A new star! It has six legs!"), ("pip", "That's a fly.")],
            Night(Place.Hills,
                Telescope(300),
                Pic("🪰", -90, 320, 130),
                Friend("pip", -480, Pose.PointUp, 1.25f),
                Friend("owl", 740, Pose.Laugh, 1.05f))),
        ([(BakerHead, "Good morning, Pip!"), ("pip surprised", "Morning? It's three o'clock!")],
            Night(Place.Street,
                Worker(BakerHead, 260, Pose.OpenADoor, 1.15f),
                Clock(3, 0, 700, 240, 250),
                Friend("pip", -420, Pose.Stand, 1.25f))),
        ([("owl", "The baker starts work at three."), (BakerHead, "Would you like to help me?")],
            Page(Place.Kitchen,
                Oven(-620),
                Friend("owl", -220, Pose.PointUp, 1.1f),
                Worker(BakerHead, 240, Pose.Hold, 1.15f, "dough"),
                Friend("pip", 680, Pose.Jump, 1.2f))),
        ([("pip happy", "One, two, one, two!")],
            Page(Place.Kitchen,
                Oven(-620),
                Friend("pip", 120, Pose.Dance, 1.15f, -190).Moves(120, -300, .4f, 3.5f),
                Pic("dough", 120, -260, 600),
                Worker(BakerHead, 680, Pose.Clap, 1.1f))),
        ([(BakerHead, "That's a new kind of bread!")],
            Page(Place.Kitchen,
                Oven(-620),
                Pic(BreadPip, -620, -160, 230).Moves(-80, 20, .3f, 1).Grows(2.1f, .3f, 1),
                Friend("pip", 330, Pose.Mouth, 1.2f).Feels(Feeling.Surprised),
                Worker(BakerHead, 700, Pose.Laugh, 1.15f))),
        ([(GuardHead, "Mmm! Night work makes me hungry.")],
            Page(new Backdrop(Place.Street, Mood.Evening),
                Sack(-640),
                Worker(BakerHead, -640, Pose.Sit, .95f, "🥖", -330),
                Sack(-220),
                Worker(GuardHead, -220, Pose.Eat, .95f, "🥐", -330),
                Sack(220),
                Worker(DriverHead, 220, Pose.Eat, .95f, "🍞", -330),
                Sack(640),
                Worker(AstronomerHead, 640, Pose.Sit, .95f, "🥯", -330))),
        ([("mei", "Fresh bread? Where is it from, Pip?")],
            Page(Place.Bedroom,
                Friend("mei", -420, Pose.WakeUp, 1.2f),
                Pic("🍞", 380, -230, 420),
                Friend("pip", 380, Pose.Sleep, 1.2f, -150),
                Pic("💤", 640, 190, 170))))
        .Speaks(BakerHead, with: "grandpa").Speaks(GuardHead, with: "mum").Speaks(DriverHead, with: "dad").Speaks(AstronomerHead, with: "grandma");

    static Node Sack(float x) => Pic("flour", x, -240, 300);

    public Node V2() => NameThem(Words, tells: true);

    public Node V3()
    {
        (string Line, Node Page)[] told =
        [
            ("It's one o'clock. A guard walks round the museum with her torch.",
                Night(Place.Museum,
                    Clock(1, 0, -620, 250, 260),
                    Friend("🦕", 560, Pose.Sleep, .9f),
                    Worker(GuardHead, -500, Pose.Hold, 1.2f, "🔦").Walks(60, .3f))),
            ("At two the lorry driver drinks tea under a lamp.",
                Night(Place.Street,
                    Pill("light", 60, -60, 560, 760, "#FFE58A60"),
                    Clock(2, 0, -660, 250, 250),
                    Pic("🚚", 600, -130, 560),
                    Worker(DriverHead, 60, Pose.Drink, 1.2f))),
            ("The astronomer stands on a roof with her big telescope.",
                Night(Place.Hills,
                    House(0),
                    Worker(AstronomerHead, 60, Pose.UseATelescope, .66f, y: 30),
                    Pic("⭐", -420, 360, 130),
                    Pic("⭐", 560, 330, 110))),
            ("At three the baker lights his oven.",
                Night(Place.Kitchen,
                    Clock(3, 0, -660, 260, 250),
                    Oven(-230, 600),
                    Pic("🔥", -230, -120, 190).Comes(1),
                    Worker(BakerHead, 360, Pose.Point, 1.2f))),
            ("A cat walks home. Her work is done.",
                Night(Place.Street, Pic("🐈", 560, -220, 420).Moves(-300, -220, .2f, 5), Pic("🐭", 800, 60, 150))),
            ("At six the sun comes up, and the street wakes.",
                Page(new Backdrop(Place.Street, Mood.Evening),
                    Pic("🌞", -560, 60, 330).Moves(-560, 290, .3f, 3),
                    Friend("mei", -190, Pose.WakeUp, 1.1f),
                    Friend("jun", 180, Pose.WakeUp, 1.1f),
                    Friend("pip", 640, Pose.Sleep, .9f))),
        ];
        (string Line, bool IsSo, string Yes, string No, Node Page)[] asked =
        [
            ("The guard has a torch.", true, "Right. It's dark between the dinosaurs.", "Then she walks into a dinosaur!",
                Night(Place.Museum, Friend("🦕", 380, Pose.Sleep, 1.1f), Worker(GuardHead, -330, Pose.Hold, 1.3f, "🔦"))),
            ("The lorry driver drinks tea in his bath.", false, "Is there a lamp over his bath?", "Right, he sits in the street.",
                Night(Place.Street, Worker(DriverHead, -200, Pose.Drink, 1.25f), Pic("🚚", 560, -60, 700))),
            ("The astronomer is under the roof.", false, "She can't see stars from there!", "Right. She is on top of it.",
                Night(Place.Hills, House(0), Worker(AstronomerHead, 60, Pose.UseATelescope, .66f, y: 30), Pic("⭐", -560, 290, 230))),
            ("The baker is busy before the sun comes up.", true, "Yes, three hours before!", "And who makes our breakfast?",
                Night(Place.Kitchen, Oven(-420, 760), Worker(BakerHead, 360, Pose.Hold, 1.2f, "🥖"))),
            ("The cat starts work in the morning.", false, "In the morning she's on the sofa.", "Right. Mice are out at night.",
                Page(Place.LivingRoom, Pic("🛋️", 0, -60, 1000), Pic("🐈", 0, 80, 520))),
        ];
        var part = new C7_L21_V3 { introSectionCount = told.Length - 1 };
        Tell(part, [.. told.Select(t => t.Line)]);
        var scene = YesOrNo(part, told.Select(t => t.Page), [.. asked.Select(a => ((Sprite)"🌙", a.Line, a.IsSo, ""))]);
        foreach (var (i, (_, _, yes, no, page)) in asked.Index())
        {
            var state = part._twoStateList[i];
            (state.YesDescription, state.YesClip, state.NoDescription, state.NoClip) = (yes, Spoken(yes), no, Spoken(no));
            part.questionTransList[i].DestroyChildren();
            part.questionTransList[i].Size = new(780, 450);
            part.questionTransList[i].Add(Photo(page, 0, 0, 748));
        }
        return scene;
    }

    static Node House(float x) => Group("house", x, Ground, 0, 0,
        Flat("wall", 0, 130, 760, 420, "#F2D9B8", 10),
        Flat("roof", 0, 345, 880, 70, "#B3405A", 20),
        Flat("window", -190, 150, 170, 170, "#FFE58A", 14),
        Flat("door", 170, 80, 170, 300, "#8A5A3C", 14));

    public Node V4()
    {
        (string Name, Sprite Picture)[] workers =
        [
            ("baker", PictureOf("baker")),
            ("guard", PictureOf("guard")),
            ("lorry driver", PictureOf("lorry driver")),
            ("astronomer", PictureOf("astronomer")),
            ("nurse", Nurse),
        ];
        const float size = 350;
        return ToldThenTapped.Of(new C7_L21_V4 { rightAudio = "fx:right" }, Place.Park,
            [
                ("owl", "It's noon. The baker is asleep in his hat.",
                    Page(Place.Bedroom,
                        Clock(12, 0, -660, 270, 250),
                        Worker(BakerHead, -60, Pose.SleepInBed, 1.15f))),
                ("owl", "At two the guard plays football with her son.",
                    Page(Place.Park, Clock(2, 0, -680, 270, 250), Worker(GuardHead, 420, Pose.Kick, 1.15f), Friend("👦🏻", -330, Pose.Jump, 1.05f))),
                ("owl", "The lorry driver eats breakfast at four in the afternoon.",
                    Page(Place.Kitchen, Clock(4, 0, -680, 270, 250), Worker(DriverHead, 80, Pose.Eat, 1.2f, "🥣"), Pic("cornflakes", 520, -190, 330))),
                ("owl", "At six the astronomer cleans her glasses. It's cloudy!",
                    Page(
                        new Backdrop(Place.Hills, Mood.Evening),
                        Worker(AstronomerHead, -60, Pose.Hold, 1.2f, "👓").Feels(Feeling.Sad),
                        Pic("☁️", -420, 300, 400),
                        Pic("☁️", 330, 330, 460))),
                ("owl", "The nurse puts on her white shoes at eight.",
                    Night(Place.Hospital, Clock(8, 0, -680, 270, 250), Friend(Nurse, 60, Pose.Toes, 1.2f), Pic("👟", 480, -270, 210))),
                ("owl", "At ten they say good morning to each other. Everybody laughs.",
                    Night(Place.Street,
                        Worker(BakerHead, -700, Pose.Laugh, 1),
                        Worker(GuardHead, -350, Pose.Wave, 1),
                        Worker(DriverHead, 0, Pose.Laugh, 1),
                        Worker(AstronomerHead, 350, Pose.Wave, 1),
                        Friend(Nurse, 700, Pose.Laugh, 1))),
            ],
            // Who is found goes to bed.
            [.. workers.Select((w, i) => Findable(w.Name,
                w.Picture,
                SideBySide(5, 362).ElementAt(i),
                -60, size,
                Later("sel", Pic("💤", 110, 170, 150))))],
            ("Who snores at noon?", "baker"),
            ("Whose son scores a goal?", "guard"),
            ("Cornflakes at four! Who is that?", "lorry driver"),
            ("Who doesn't like clouds?", "astronomer"),
            ("White shoes and a long night in the hospital.", "nurse"));
    }

    public Node V5()
    {
        (string Name, Sprite Picture, string Reply, string[] Lines)[] riddles =
        [
            ("baker", PictureOf("baker"), "A warm roll for you!", ["My hands are white, and my oven is red.", "I start work when you dream."]),
            ("guard", PictureOf("guard"), "Click! All the doors are shut.", ["I walk and walk, but I never go far.", "I say good night to every door."]),
            ("lorry driver",
                Driver, "Honk, honk! Take one.",
                ["I sit all night, and I still see ten towns.", "There are twenty tonnes of apples behind me."]),
            ("astronomer", PictureOf("astronomer"), "Nine million and one …", ["I need a dark sky.", "I count, and I never finish."]),
            ("nurse", Nurse, "Sleep well. You're better already.", ["I walk on soft shoes.", "I bring water and a smile."]),
            ("taxi driver", TaxiDriver, "Here we are. Have a good trip!", ["\"To the station, please!\"", "My car is yellow, and it waits in the rain."]),
        ];
        var answers = StageFor([.. riddles.Select(r => (r.Name, r.Picture))], Staging.Lanterns);
        const string who = "Who is it?";
        var part = new C7_L21_V5
        {
            who_str = who,
            who_clip = Spoken(who),
            data = [.. riddles.Select(r => new C7_L21_V5_Data { strs = r.Lines, clips = Spoken(r.Lines) })],
            problems = [.. riddles.Select(r => new Question { _answer = r.Name })],
            cards = [.. riddles.Select(r => new Card
            {
                _identifier = r.Name,
                _sprite = r.Picture,
                _rightdescription = r.Reply,
                _rightaudio = Spoken(r.Reply),
            })],
            cardTransList = answers.Cards,
        };
        return On(Place.Night, Scene(part, [answers.Scenery, Host(Pose.Think), .. answers.Cards]));
    }

    public Node V6() => Song("owl", "owl",
        ("Who works at night when the street is blue?",
            Night(Place.Street,
                Friend("owl", -300, Pose.Sing, 1.25f),
                Pill("light", 420, -40, 420, 700, "#FFE58A60"),
                Friend("mouse", 420, Pose.Dance, 1.5f))),
        ("Me, says the owl, and the baker, too!",
            Night(Place.Kitchen, Friend("owl", -420, Pose.Cheer, 1.2f), Oven(40), Worker(BakerHead, 520, Pose.Hold, 1.2f, "🥖"))),
        ("The guard has a torch, and she looks behind doors.",
            Night(Place.Museum,
                Worker(GuardHead, -360, Pose.Hold, 1.2f, "🔦"),
                Flat("door", 330, -60, 330, 580, "#8A5A3C", 20),
                Pic("🧸", 560, -210, 290))),
        ("The lorry drives by, and the lorry dog snores.",
            Night(Place.Street,
                Group("lorry", 620, 0, 0, 0, Pic("🚚", 0, -80, 760), Pic("🐶", -190, 80, 190), Pic("💤", -330, 230, 150)).Moves(-240, 0, 0, 5))),
        ("Astronomers count, and they say to the moon:",
            Night(Place.Hills, Telescope(200), Pic("🌝", -480, 230, 330), Pic("⭐", 620, 330, 120), Pic("⭐", 420, 390, 80))),
        ("\"Please stand still! We start work very soon!\"",
            Night(Place.Hills, Big("🌝", -300, 80, 640), Worker(AstronomerHead, 420, Pose.Shout, 1.2f))));

    public Node V7()
    {
        (string Worker, Sprite Picture, string Time, string Line, string Reply)[] shifts =
        [
            ("baker", PictureOf("baker"), "3:00", "The baker is at work at three, before all the birds.", "The first bread is ready at five."),
            ("guard", PictureOf("guard"), "9:45", "The guard starts at a quarter to ten.", "Her torch has new batteries."),
            ("lorry driver", PictureOf("lorry driver"), "4:20", "The lorry driver leaves at twenty past four.", "No traffic, only foxes."),
            ("astronomer", PictureOf("astronomer"), "11:30", "The astronomer begins at half past eleven.", "Now it's really dark."),
            ("postman", Postman, "5:50", "The postman gets up at five. At ten to six he's at work.", "He knows every dog by name."),
            ("teacher", Doing("owl", Pose.Point), "7:10", "The teacher opens the classroom at ten past seven.", "Owl likes it quiet first."),
            ("cook", "👩🏻‍🍳", "2:15", "The cook comes at a quarter past two.", "Dinner for eighty people!"),
            ("singer", "👩🏻‍🎤", "8:00", "The singer sings at eight o'clock.", "And she sleeps till noon."),
        ];
        const float width = 400, height = 470, clock = 196;
        int[] mixed = [2, 0, 3, 1];
        float[] places = [.. SideBySide(4, width + 40)];
        var part = new C7_L21_V7 { dragMode = ITemDragDropMode.SlotMultiItem };
        part.problems = [.. shifts.Select(s => Ask(s.Line, $"{s.Time},{s.Worker}"))];
        part.dragItems = [.. shifts.Select(s => new Card { _identifier = s.Time, _sprite = $"clock {s.Time}" })];
        part.dragItemList = [.. shifts.Select(s => DragCard(s.Time, clock, clock, $"clock {s.Time}"))];
        part.slotItems = [.. shifts.Select(s => new Card { _identifier = s.Worker, _rightdescription = s.Reply, _rightaudio = Spoken(s.Reply) })];
        part.p_objs = [.. shifts.Select((s, i) => Panel(s.Worker,
            places[i % 4],
            160, width, height, Color.White,
            RightMark(width, height),
            Pic(s.Picture, 0, 80, 280)))];
        part.slotItemList = [.. shifts.Select((s, i) => Group(s.Worker,
            places[i % 4], 160, width, height,
            new Shape { Color = Color.Clear },
            Pill("free", 0, -145, 160, 160, "#E4ECF7"),
            Later(s.Time, Pic($"clock {s.Time}", 0, -145, 176, new Springy()))))];
        part.q_obs = [.. Enumerable.Range(0, 2).Select(board => Later(Page(Place.Paper,
        [
            .. part.p_objs.Skip(board * 4).Take(4),
            .. part.slotItemList.Skip(board * 4).Take(4),
            .. part.dragItemList.Skip(board * 4).Take(4).Select((card, i) => Home(card, SideBySide(4, 260).ElementAt(mixed[i]), -232)),
        ])))];
        return On(Place.Paper, Scene(part, part.q_obs));
    }

    public Node V8()
    {
        (string Name, Sprite Picture)[] workers =
        [
            ("baker", PictureOf("baker")),
            ("guard", PictureOf("guard")),
            ("lorry driver", PictureOf("lorry driver")),
            ("astronomer", PictureOf("astronomer")),
            ("nurse", Nurse),
            ("firefighter", "👩🏻‍🚒"),
            ("fisherman", Doing("grandpa", Pose.Fish)),
            ("cleaner", Doing("mum", Pose.Sweep)),
            ("pilot", "👨🏻‍✈️"),
            ("police officer", "👮🏻"),
        ];
        (string Line, string Answer, string Wrong, Node Page)[] lost =
        [
            ("Mmm! Whose are they?", "baker", "They're still warm. The baker needs them!",
                Night(Place.Bus, [Flat("tray", 0, -170, 1100, 90, "#B8C4D6", 30), .. SideBySide(4, 250).Select(x => Pic("🥐", x, -30, 290))])),
            ("Careful, that's for stars!", "astronomer", "The astronomer looks at stars with it.",
                Night(Place.Hills, Big("🔭", 0, -20, 800), Pic("⭐", 620, 330, 190))),
            ("Who must shut forty doors?", "guard", "The guard has all the keys.",
                Night(Place.Museum, InRows(8, 4, 300, 330).Select((at, i) => Pic(i % 2 == 0 ? "🔑" : "🗝️", at.X, at.Y, 310)))),
            ("Who takes the bus today?", "lorry driver", "It's a lorry, so it's the lorry driver.",
                Night(Place.Street, Pic("🚚", -160, 0, 900), Pic("flat-tyre", 560, -230, 430))),
            ("Who looks after her till morning?", "nurse", "In a hospital that's the nurse.",
                Night(Place.Hospital, Pic("🛏️", 0, -100, 900), Pic("👶🏻", -120, 90, 330), Pic("💧", 130, 130, 130))),
            ("Who has the long ladder?", "firefighter", "The firefighter brings her down.",
                Night(Place.Hills, House(0), Pic("🐈", 60, 250, 330))),
            ("Who comes home when we have breakfast?", "fisherman", "The net belongs to the fisherman.",
                Night(Place.Sea, Pic("⛵", -200, -20, 640), Pic("net", 460, 0, 480), Pic("🏮", 120, 280, 190))),
            ("Who makes it shine before nine?", "cleaner", "The cleaner does that.",
                Night(Place.Room, [Table(0, Ground, 1000, 330), .. SideBySide(7, 240).Select((x, i) => Pic("📄", x, i % 2 == 0 ? -290 : 80, 230))])),
            ("Who sits in front and flies to London?", "pilot", "The pilot flies the plane.",
                Night(Place.Space, Pic("✈️", 0, 60, 760), Pic("☁️", -480, -300, 640), Pic("☁️", 430, -330, 700))),
            ("Who stands in the middle and waves?", "police officer", "The police officer shows the cars the way.",
                Night(Place.Street, Pic("crossing", 0, -200, 900), Pic("🚗", -620, -80, 430), Pic("🚙", 620, -80, 430), Pic("🚦", 0, 250, 330))),
        ];
        const string thanks = "Yes! Thank you, and good night!";
        var part = new C7_L21_V8 { r_str = thanks, r_clip = Spoken(thanks), problems = [.. lost.Select(l => Ask(l.Line, l.Answer, l.Wrong))] };
        var photos = PhotoQuiz.Photos([.. lost.Select(l => l.Page)], 100, 70, 940);
        part.img = photos["photos"];
        var window = new Shape { Color = "#FFF6C9", Bottom = "#FFE08A", Radius = 30, Border = 8, BorderColor = "#8E2B3A" };
        var windows = Group("windows", 776, 22, 0, 0, PhotoQuiz.Cards(part, workers, window).Zip(InRows(workers.Length, 2, 186, 178), (card, at) => card.At(at.X, at.Y)));
        windows.Zoom = .84f;
        return WithCounter(On(Place.Night, Scene(part,
            [
                new Backdrop(Place.Night),
                photos,
                // From the front it's as high as a house.
                Flat("wheel", 660, -365, 80, 90, Color.Ink, 26),
                Flat("wheel", 892, -365, 80, 90, Color.Ink, 26),
                Flat("bus", 776, 18, 344, 776, "#D9434F", 60),
                windows,
            ])), part, Grows.Cake);
    }
}
