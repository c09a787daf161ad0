using static Kestova.Camps.FirstAid;
using static Kestova.Camps.Houses;

namespace Kestova.Camps;

/// <summary>Grandpa shows how high he can jump, and then the doctor does.</summary>
public sealed class C6_L18 : Lesson
{
    public override (string Title, string Emoji) Cover => ("At the doctor's", "🩺");

    public override Place[] Places =>
        [Place.Garden, Place.Hospital, Place.Hospital, Place.Classroom, Place.Playground, Place.Hospital, Place.Bathroom, Place.Hospital];

    public override string[] Hosts => ["jun", "mouse", "grandpa", "mei", "robot", "owl", "panda", "mei"];

    public override Word[] Words =>
    [
        new("thermometer", Degrees),
        new("plaster", Plaster),
        new("X-ray", XRay),
        new("crutches", Crutches),
        new("pill", Tablet),
        new("rest", Rest),
    ];

    public override Phrase[] Phrases => ["My foot hurts.", "You must stay in bed."];

    public override Phrase[] Tale => ["Grandpa shows how high he can jump.", "Now he walks on crutches, and his grandson paints flowers on them."];

    const string Elephant = "🐘";

    // A bed for whoever must stay in it; one foot is white and full of flowers.
    static Node InBed(string who, float x, params IEnumerable<Node> with) =>
        Group("bed", x, 0, 0, 0, [Friend(who, 0, Pose.SleepInBed, .95f).Feels(Feeling.Happy), .. with]);

    public Node V1() => new C6_L18_V1().Of(
        ([("jun", "Grandpa, look how high I can jump!")],
            Page(Place.Garden,
                Pic("🪣", -120, -250, 200),
                Friend("jun", -480, Pose.Jump, 1.15f).Moves(-120, -120, .3f, .6f).Moves(200, Ground, .9f, .6f),
                Friend("grandpa", 620, Pose.Clap))),
        ([("grandpa", "That's nothing. Hold my hat!")],
            Page(Place.Garden,
                Friend("grandpa", -330, Pose.Hold, 1.15f, holds: "🎩").Does(Pose.Knees, 1.6f).Feels(Feeling.Proud),
                Friend("jun", 330, Pose.Stand, 1.15f).Gets("🎩", 1.6f))),
        ([("grandpa", "Yippee!")],
            Page(Place.Garden,
                Pic("🌳", 480, 20, 760),
                Pic("fence", -150, -210, 330),
                Pic("fence", 150, -210, 330),
                Friend("grandpa", -560, Pose.Jump, .9f).Moves(0, -120, .2f, .9f).Moves(330, -140, 1.1f, .8f).Gets("🍎", 1.2f),
                Friend("jun", -800, Pose.Cheer))),
        ([("grandpa", "Ouch! My foot hurts.")],
            Page(Place.Garden,
                Pic("fence", -600, -210, 330),
                Friend("grandpa", 60, Pose.SitOnTheGround, 1.3f, holds: "🍎").Feels(Feeling.Cries),
                Pic("💫", 60, 330, 200),
                Friend("jun", 620, Pose.Run).Feels(Feeling.Worried))),
        ([(Doctor, "Don't move! First we need an X-ray.")],
            Page(Place.Hospital,
                Friend(Doctor, -330, Pose.Kneel, 1.15f),
                Friend("grandpa", 260, Pose.SitOnTheGround, 1.25f, holds: "🍎").Feels(Feeling.Worried),
                Friend("jun", 720, Pose.Stand).Feels(Feeling.Worried))),
        ([(Doctor, "Here is your foot … and here is your sock. It has a hole!")],
            Page(Place.Hospital, Friend(Doctor, -600, Pose.Point, 1.1f), Big(XRay, 20, 60, 700), Friend("grandpa", 640, Pose.Stand).Feels(Feeling.Shy))),
        ([(Doctor, "You must rest. You mustn't jump!")],
            Page(Place.Hospital,
                Friend(Doctor, -520, Pose.PointUp, 1.1f).Feels(Feeling.Angry),
                Pic("armchair", 260, -90, 660),
                Friend("grandpa", 260, Pose.Sit, 1.1f).Feels(Feeling.Sad),
                Pic(Cast, 90, -250, 230))),
        ([("grandpa", "Look, Jun! With crutches I have four legs.")],
            Page(Place.Garden,
                OnCrutches("grandpa", -260, 1.1f).Moves(60, 30, .4f, .5f).Moves(160, 0, .9f, .5f).Moves(260, 30, 1.5f, .5f).Moves(340, 0, 2, .5f),
                Friend("jun", -700, Pose.Cheer))),
        ([("jun", "And now your foot is a garden.")],
            Page(Place.LivingRoom,
                Friend("jun", -330, Pose.Hold, 1.1f, holds: "🖌️").Feels(Feeling.Proud),
                Big(Cast, 160, -10, 680),
                Pic("🌼", 60, 130, 120).Comes(.6f),
                Pic("🌷", 130, -10, 130).Comes(1.1f),
                Pic("🌻", 10, -120, 120).Comes(1.6f),
                Pic("🐝", 360, 270, 120).Comes(2.1f))),
        ([(Doctor, "Tell me, how high can you jump?"), ("grandpa", "Up to here!")],
            Page(Place.Garden,
                Friend(Doctor, -450, Pose.Think, 1.1f),
                Friend("grandpa", 330, Pose.PointUp, 1.15f, holds: Crutches).Dressed(otherShoe: Color.White),
                Pic("🌳", 800, 20, 700))),
        ([(Doctor, "That's nothing. Hold my glasses!")],
            Page(Place.Garden,
                Pic("fence", 330, -210, 330),
                Pic("fence", 620, -210, 330),
                Friend(Doctor, -700, Pose.Run, 1.1f).Moves(120, Ground, 1.2f, 1.2f).Does(Pose.Jump, 2.3f).Moves(480, 40, 2.3f, .7f),
                Friend("grandpa", -420, Pose.Hold, holds: "👓").Feels(Feeling.Surprised))),
        ([(Nurse, "You must stay in bed, both of you!")],
            Page(Place.Hospital,
                InBed("grandpa", -500, Pic(Cast, 230, 20, 210), Pic("🌷", 230, 130, 90)),
                InBed(Doctor, 530, Pic(Cast, 230, 20, 210), Pic("🌻", 230, 130, 90)),
                Friend(Nurse, 0, Pose.Shoulders, 1.05f).Feels(Feeling.Angry))));

    public Node V2()
    {
        static Node Patient(float x, Feeling feels) => Friend(Elephant, x, size: 1.9f).Feels(feels);
        static Node Helper(float x, Pose pose, Sprite? holds = null, float y = Ground) => Friend("mouse", x, pose, 1.3f, y, holds);
        return By(new C6_L18_V2(), () => Story(
            ([(Elephant, "I have a fever.")], Page(Place.Hospital, Patient(0, Feeling.Sad), Pic("🔥", 0, 330, 170))),
            ([("mouse", "Open your mouth! Where can I put my thermometer?")],
                Page(Place.Hospital, Patient(220, Feeling.Sad), Pic("🪜", -330, -40, 620), Helper(-330, Pose.Hold, Degrees, -20))),
            ([("mouse", "It's gone!")],
                Page(Place.Hospital,
                    Patient(220, Feeling.Surprised).Turns(6, .3f, .2f).Turns(0, .6f, .2f),
                    Pic(Degrees, -120, 60, 110).Moves(120, -30, .1f, .5f).Leaves(.6f),
                    Pic("🪜", -330, -40, 620),
                    Helper(-330, Pose.Head, null, -20).Feels(Feeling.Surprised))),
            ([(Elephant, "My knee hurts, too.")],
                Page(Place.Hospital, Patient(100, Feeling.Worried), Pill("spot", 10, -230, 26, 26, "#F2364D"), Helper(-560, Pose.UseATelescope))),
            ([("mouse", "Stand still!")],
                Page(Place.Hospital, Patient(100, Feeling.None), Pic(Plaster, -560, 120, 420).Moves(60, -170, .5f, 1), Helper(-640, Pose.Point))),
            ([("mouse", "And here is your pill.")],
                Page(Place.Hospital, Patient(420, Feeling.Surprised),
                    Pic("cabbage", -260, -150, 390).Moves(-60, -150, .4f, 2).Turns(-160, .4f, 2),
                    Helper(-560, Pose.Push).AtIt().Moves(-360, Ground, .4f, 2))),
            ([(Elephant, "That's a cabbage! Can I have two?")],
                Page(Place.Hospital, Patient(120, Feeling.Yummy),
                    Pic("cabbage", -330, -180, 320).Moves(-60, -40, .3f, .7f).Leaves(1),
                    Big("cabbage", 700, -200, 280).Comes(1.8f),
                    Helper(-680, Pose.Clap))),
            ([("mouse", "You must rest now. Sleep well!")],
                Page(new Backdrop(Place.Hospital, Mood.Night),
                [
                    .. SideBySide(3, 470).Select(x => Pic("🛏️", x, -200, 470)),
                    Patient(0, Feeling.None).At(0, -230),
                    Friend("mouse", -200, Pose.Sleep, .9f, 190),
                    Pic("💤", 330, 370, 170),
                ]))))
            .Speaks(Elephant, with: "panda");
    }

    public Node V3()
    {
        (string Name, Sprite Picture, float X, float Y, float Size)[] things =
        [
            ("thermometer", PictureOf("thermometer"), -330, -70, 220),
            ("tea", "tea", -70, -85, 210),
            ("X-ray", PictureOf("X-ray"), -200, 290, 300),
            ("plaster", PictureOf("plaster"), 190, 290, 220),
            ("pill", PictureOf("pill"), 500, 285, 200),
            ("crutches", PictureOf("crutches"), 230, -110, 400),
            ("bed", "🛏️", 660, -150, 480),
        ];
        return new C6_L18_V3().Of(Place.Hospital,
        [
            Flat("shelf", 350, 172, 600, 28, "#8FB4D9", 12),
            Flat("trolley", -200, -190, 520, 28, "#8FB4D9", 12),
            .. new[] { -420f, 20 }.Select(x => Flat("leg", x, -260, 20, 130, "#8FB4D9", 8)),
            PictureQuestions.Lying([.. things.Select(t => t.Name is "thermometer" or "plaster" or "pill" or "crutches" ? t with { Picture = Lies(t.Picture) } : t)]),
        ],
        (who, answer) => answer switch
        {
            "bed" => Friend(who, -700, Pose.SleepInBed, .62f),
            "crutches" => OnCrutches(who, -730, .95f),
            _ => Friend(who, -730).Gets(things.First(t => t.Name == answer).Picture, .7f),
        },
        ("grandpa", "I want to see my bones. What do I need?", "X-ray", "An X-ray! My bones smile.", "I can't see my bones there."),
        ("grandpa", "My foot mustn't touch the floor. How do I walk?", "crutches", "Crutches! Click, clack, out of my way!", "I can't walk with that!"),
        ("grandpa", "I feel hot. How hot am I?", "thermometer", "The thermometer says thirty-seven. I'm fine!", "There are no numbers on that."),
        ("grandpa", "The cat loves me too much. Look at my finger!", "plaster", "A plaster, and the cat says sorry.", "That doesn't stick to a finger."),
        ("grandpa", "The doctor says, \"You must rest.\" Where do I go?", "bed", "To bed! My book is there already.", "I can't sleep in that!"),
        ("grandma", "It's tiny, and I take it with water.", "pill", "One pill, one sip, all done.", "That's too big for my mouth!"),
        ("grandma", "My throat wants something warm with honey.", "tea", "Tea! My throat sings again.", "I can't drink that."),
        ("grandma", "Grandpa has new legs. I can hear them on the stairs!", "crutches", "Yes, his crutches wake up the whole house.", "That makes no noise."),
        ("grandma", "Panda is red and hot. What do I put under his arm?", "thermometer", "A thermometer. Don't laugh, Panda!", "That tells me nothing."),
        ("grandma", "It's a photo of Grandpa's bones!", "X-ray", "An X-ray! I hang it over the sofa.", "That isn't a photo."),
        ("jun", "Grandpa snores at noon. What does his foot need?", "bed", "Rest! A bed is good medicine.", "He can't lie on that."),
        ("jun", "My knee says \"Ouch!\" It wants a sticker.", "plaster", "A plaster with a dinosaur, please!", "That isn't a sticker."),
        ("jun", "Can I race with Grandpa? He has four legs!", "crutches", "Ready, steady, click!", "Those aren't legs."),
        ("jun", "Teddy is hot. I must write down a number.", "thermometer", "The thermometer says a hundred. Poor Teddy!", "I need a number!"),
        ("jun", "Can we see the coin in Piggy's tummy?", "X-ray", "An X-ray shows it. Piggy is rich!", "We can't look inside with that."),
        ("jun", "Grandma's medicine is as small as a pea.", "pill", "A pill! And children mustn't touch it.", "That isn't as small as a pea!"));
    }

    static readonly (string Name, Sprite Picture)[] aid =
        [
            ("thermometer", PictureOf("thermometer")), ("plaster", PictureOf("plaster")), ("X-ray", PictureOf("X-ray")), ("crutches", PictureOf("crutches")), ("pill", PictureOf("pill")), ("rest", PictureOf("rest")), ("doctor", Doctor),
            ("cough", "panda cough"),
        ];

    // Teddy sits on his bed all the time, and gets one thing after the other.
    public Node V4()
    {
        static Node Comes(params IEnumerable<IPiece?> with) => Later(Group("page", 0, 0, World.Width, World.Height, with));
        static Node Mei(Pose pose, Sprite? holds = null, Feeling feels = Feeling.None) => Friend("mei", -640, pose, 1.15f, holds: holds).Feels(feels);
        (string Line, Node Page)[] day =
        [
            ("Teddy's hospital is open today!",
                Page(Place.Classroom,
                    Panel("sign", 100, 330, 760, 130, Color.White, new Springy(), Text("TEDDY'S HOSPITAL", 76, 0, 0, 740, color: "#F2364D", weight: 800)),
                    Flat("mattress", 120, -250, 820, 110, "#8FC7FF", 36),
                    Flat("pillow", -160, -170, 240, 90, Color.White, 40),
                    Flat("head", -300, -180, 50, 330, "#A9704A", 20),
                    Pic("🧸", 100, -10, 430))),
            ("A thermometer for his fever.", Comes(Mei(Pose.Hold, Degrees), Big(Degrees, 250, -20, 220).Comes(.8f), Pic("💦", 20, 200, 120))),
            ("A plaster for his ear.", Comes(Mei(Pose.Point), Big(Plaster, 210, 150, 160))),
            ("An X-ray: there is cotton wool in him!", Comes(Mei(Pose.TakeAPhoto), Big("X-ray of teddy", 640, 40, 520).Comes(.8f))),
            ("Crutches for his thin legs.", Comes(Mei(Pose.Cheer), Big(Crutches, 350, -60, 420), Pic(Crutches, -120, -60, 420))),
            ("A pill, but it's only a button.", Comes(Mei(Pose.Laugh), Big("button", 560, 100, 260).Moves(190, -20, .9f, .6f).Grows(.4f, .9f, .6f))),
            ("Rest, Teddy! Close your eyes.", Comes(Mei(Pose.Mouth), Big("blanket", 170, -160, 430), Pic("💤", 330, 250, 180))),
            ("The doctor listens to his heart.", Comes(Mei(Pose.Ears), Friend(Doctor, 640, Pose.Listen, 1.05f), Big("❤️", 100, -60, 130))),
            ("He has a cough. It sounds like a squeak.",
                Comes(Mei(Pose.Shoulders, feels: Feeling.Worried), Pic("💨", 380, 20, 220), Friend("mouse", 700, Pose.Ears, 1.4f))),
            ("Now you are the doctor!", Comes(Mei(Pose.Bow), Big("🩺", 600, 60, 420))),
        ];
        var part = new C6_L18_V4
        {
            problems =
            [
                Ask("How hot is he?", "thermometer"), Ask("Hem, hem, squeak!", "cough"), Ask("Who has a white coat and cold hands?", "doctor"),
                Ask("Cover the little hole in his ear.", "plaster"),
                Ask("Turn off the lamp, and no visitors today.", "rest"), Ask("Look, a key is inside him!", "X-ray"),
                Ask("He wants to walk to the window.", "crutches"), Ask("Take it after lunch, with water.", "pill"),
                Ask("Shh! Bed and blanket.", "rest"), Ask("Two sticks under two arms.", "crutches"), Ask("She says, \"Say aah!\"", "doctor"),
                Ask("Red line, going up!", "thermometer"),
                Ask("Cotton wool and a key, black and white.", "X-ray"), Ask("It sticks, and it hurts a little when it comes off.", "plaster"),
                Ask("It isn't a sweet, but it's as small as one.", "pill"), Ask("Put your hand over your mouth!", "cough"),
            ],
        };
        Tell(part, [.. day.Select(d => d.Line), "The cards have only words now. Teddy can't read. Can you?"]);
        return On(Place.Classroom,
            Scene(part, Board(8), Friend("mei", -750, Pose.Wave, .75f, -90), Pic("🧸", -745, -205, 310),
                Later(PicturesThenWords.CellsOf(aid)),
                Named("pages", Group("", 0, 0, World.Width, World.Height, day.Select(d => d.Page)))))
            .Brings(null,
                ("thermometer", Pic(Degrees, -700, -185, 90)),
                ("cough", Pic("💨", -590, -150, 110)),
                ("doctor", Pic("🩺", -745, -255, 130)),
                ("plaster", Pic(Plaster, -840, -90, 80)),
                ("rest", Pic("💤", -600, -30, 110)),
                ("X-ray", Pic(XRay, -890, -270, 130)),
                ("crutches", Pic(Crutches, -580, -270, 180)),
                ("pill", Pic(Tablet, -680, -310, 70)));
    }

    public Node V5()
    {
        static Node Both(params IEnumerable<Node> of) => AsOne(of);
        return new C6_L18_V5().Of(Place.Playground,
            [
                .. new[] { -270f, 390 }.Select(x => Flat("pole", x, 30, 26, 780, "#8FB4D9", 8)),
                Flat("awning", 60, 410, 760, 100, "#E8505B", 30),
                Flat("cross", 60, 410, 64, 22, Color.White, 4),
                Flat("cross", 60, 410, 22, 64, Color.White, 4),
                Table(60, Ground, 700, 220, "#FFF3D6"),
                PictureQuestions.Lying(
                    [
                        ("X-ray", PictureOf("X-ray"), -70, 210, 270), ("crutches", PictureOf("crutches"), 220, 200, 300),
                        ("thermometer", PictureOf("thermometer"), -140, -25, 190), ("plaster", PictureOf("plaster"), 60, -30, 190), ("pill", PictureOf("pill"), 260, -35, 170),
                    ],
                    Playing("doctor", -410, -110, 230, 470, Friend(Doctor, -410, Pose.Stand, .8f),
                        Friend(Doctor, -410, Pose.Run, .8f).Moves(-640, Ground, .1f, .4f).Leaves(.5f)),
                    Playing("cough", 520, -150, 220, 400, AsOne(Friend("panda", 520, Pose.Sneeze, .7f), Pic("💨", 640, 0, 110)), Friend("panda", 520, Pose.Drink, .7f)),
                    Playing("rest", 800, -200, 290, 260, Pic("🛏️", 800, -210, 290), Pic("💤", 800, -60, 130))),
            ],
            ("robot", "Robot learns first aid. Help him!", Friend("robot", 0, Pose.Hold, holds: "first-aid-box")),
            ("Pip falls off her bike. There is a drop of blood on her knee.", "plaster",
                Both(Pic("🚲", 100, -230, 260), Friend("pip", 0, Pose.SitOnTheGround, 1.1f).Feels(Feeling.Cries)),
                Both(Friend("pip", 0, Pose.Cheer, 1.1f), Pic(Plaster, -40, -260, 80))),
            ("Rabbit is pale and tired. She wants to race, but she must …", "rest",
                Friend("rabbit", 0, Pose.Shoulders).Feels(Feeling.Tired),
                Friend("rabbit", 30, Pose.SleepInBed, .66f)),
            ("Fox's arm has a new corner. What picture do we need?", "X-ray",
                Friend("fox", 0, Pose.Shoulders).Feels(Feeling.Surprised),
                Both(Friend("fox", 0, Pose.Cheer), Pic(XRay, 60, -190, 200))),
            ("Panda's forehead is like a stove.", "thermometer",
                Both(Friend("panda", 0, Pose.Head).Feels(Feeling.Sick), Pic("🔥", 0, 370, 110)),
                Friend("panda", 0, Pose.Hold, holds: Degrees)),
            ("Bear has one good leg today.", "crutches",
                Friend("bear", 0, Pose.SitOnTheGround).Dressed(otherShoe: Color.White).Feels(Feeling.Sad),
                OnCrutches("bear", 0, .9f)),
            ("Robot says, \"I don't know!\" Who does he call?", "doctor",
                Friend("robot", 0, Pose.Phone).Feels(Feeling.Worried),
                Both(Friend(Doctor, 60, Pose.Wave, .9f), Friend("robot", -110, Pose.Clap, .8f))));
    }

    public Node V6() => new C6_L18_V6().Of(
        ("Listen, and look at Doctor Owl!", Page(Place.Hospital, Friend("owl", 0, Pose.Hold, 1.5f, holds: "🩺"))),
        "Doctor Owl writes so badly! Which word is it?",
        ("thermometer",
            Page(Place.Hospital, Friend("owl", -560, Pose.Point, 1.2f), Big(Degrees, 60, 40, 600)),
            "The [thermometer] is cold under my arm.",
            Page(Place.Hospital, Friend("panda", -60, Pose.Hold, 1.5f, -420, Degrees).Feels(Feeling.Surprised), Pic("❄️", 460, 160, 260))),
        ("plaster",
            Page(Place.Hospital, Friend("owl", -560, Pose.Point, 1.2f), Big(Plaster, 60, 40, 560)),
            "A very small [plaster] sticks on Mouse's knee.",
            Page(Place.Hospital, Friend("mouse", 0, Pose.Cheer, 2.2f, -420), Pic(Plaster, -60, -320, 110))),
        ("X-ray",
            Page(Place.Hospital, Friend("owl", -560, Pose.Point, 1.2f), Big(XRay, 60, 40, 660)),
            "On the [X-ray] we can see Dog's bone in his tummy!",
            Page(Place.Hospital, Pic("X-ray of dog", -200, 20, 760), Friend("🐶", 560, Pose.Stand, 1.3f).Feels(Feeling.Shy))),
        ("crutches",
            Page(Place.Hospital, Friend("owl", -560, Pose.Point, 1.2f), OnCrutches("grandpa", 80, 1.1f)),
            "You must walk on [crutches] for two weeks.",
            Page(Place.Garden, OnCrutches("jun", -200, 1.4f), Pic("📅", 480, 60, 460))),
        ("pill",
            Page(Place.Hospital, Friend("owl", -560, Pose.Point, 1.2f), Big(Tablet, 60, 40, 520)),
            "Take one [pill] after breakfast.",
            Page(Place.Kitchen,
                Table(0, Ground, 1400, 230, "#FFF3D6"),
                Pic("boiled-egg", -420, 40, 320),
                Pic("toast", -60, 20, 300),
                Pic(Tablet, 360, -20, 240),
                Pic("🥛", 620, 40, 300))),
        ("rest",
            Page(Place.Hospital, Friend("bear", -230, Pose.SleepInBed, 1.25f)),
            "You must stay in bed, and your foot must [rest].",
            Page(Place.Bedroom, Friend("grandpa", -60, Pose.SleepInBed, 1.5f), Pic(Cast, 330, 60, 280)))).WithHints();

    // The first-aid box has fallen off the wall. Each question has a shelf of its own.
    public Node V7()
    {
        (string Line, Node Who, (string Name, Sprite Picture)[] Right, (string Name, Sprite Picture)[] Wrong)[] shelves =
        [
            ("Find everything that the doctor needs.", Friend(Doctor, -740, Pose.Shoulders),
                [("thermometer", PictureOf("thermometer")), ("stethoscope", "🩺"), ("X-ray", PictureOf("X-ray"))], [("spoon", "🥄"), ("ball", "⚽"), ("hat", "🎩")]),
            ("Rabbit must stay in bed. What does she need there?", Friend("rabbit", -715, Pose.SleepInBed, .56f),
                [("pillow", "pillow"), ("blanket", "blanket"), ("book", "📖")], [("skates", "⛸️"), ("kite", "🪁"), ("helmet", "bike-helmet")]),
            ("My foot hurts! What is good for it?", Friend("grandpa", -760, Pose.SitOnTheGround).Feels(Feeling.Cries),
                [("crutches", PictureOf("crutches")), ("plaster", PictureOf("plaster"))], [("trumpet", "🎺"), ("drum", "🥁"), ("cactus", "🌵")]),
            ("Panda has a cough. What can he take or drink?", Friend("panda", -760, Pose.Sneeze).Feels(Feeling.Sick),
                [("tea", "tea"), ("honey", "🍯"), ("medicine", Medicine)], [("soap", "🧼"), ("glue", "glue"), ("paint", "🎨")]),
            ("What must we put back? It isn't for hospitals!", Friend("robot", -740, Pose.Think),
                [("frog", "🐸"), ("pan", "frying-pan"), ("football", "⚽")], [("pill", PictureOf("pill")), ("thermometer", PictureOf("thermometer")), ("plaster", PictureOf("plaster"))]),
            ("The friends visit Grandpa. What do they bring?", Friend("fox", -740, Pose.Wave),
                [("flowers", "💐"), ("cake", "🎂"), ("balloon", "🎈")], [("mud", "mud"), ("snake", "🐍"), ("old boot", "old-boot")]),
        ];
        const float size = 270;
        int[] mixed = [1, 4, 0, 5, 2, 3];
        var part = new C6_L18_V7 { rightAudio = "fx:right" };
        part.problems = [.. shelves.Select(s => new Question
        {
            _questionText = s.Line,
            _questionAudio = Spoken(s.Line, s.Line.StartsWith("My ", StringComparison.Ordinal) ? "grandpa" : null),
            _answer = string.Join(',', s.Right.Select(r => r.Name)),
        })];
        part.pictures = [.. shelves.Select((shelf, q) =>
        {
            (string Name, Sprite Picture)[] all = [.. shelf.Right, .. shelf.Wrong];
            Node[] things = [.. mixed.Where(i => i < all.Length).Select(i => all[i]).Zip(InRows(all.Length, 3, 420, 350, 210, 98)).Select(t =>
                Group(t.First.Name, t.Second.X, t.Second.Y, size, size, new Shape { Color = Color.Clear }, Named("img", Pic(t.First.Picture, 0, 0, size)),
                    Later("right", Pic(t.First.Picture, 0, 0, size).Moves(-590 - t.Second.X, -230 - t.Second.Y, 0, .5f).Grows(.6f, 0, .5f)), WrongSign(160)))];
            part.itemObjs = [.. part.itemObjs, .. things];
            var page = Group("shelf", 0, 0, 0, 0,
            [
                Flat("cabinet", 210, 90, 1380, 730, "#EAF4FB", 40),
                .. new[] { 118f, -232 }.Select(y => Flat("board", 210, y, 1380, 36, "#8FB4D9", 16)),
                shelf.Who,
                .. things,
            ]);
            return q == 0 ? page : Later(page);
        })];
        return On(Place.Bathroom, Scene(part, [Pic("first-aid-box", -590, -250, 210), .. part.pictures]));
    }

    public Node V8()
    {
        static Node Both(params IEnumerable<Node> of) => AsOne(of);
        static Node Animal(Sprite what, params IEnumerable<Node> with) => Both([Pic(what, 0, -30, 240), .. with]);
        const float y = -150;
        (string Word, Sprite Picture, string Line, string Hint, Node Needs, Node Has)[] patients =
        [
            ("thermometer", PictureOf("thermometer"), "Hippo feels hot. How hot is he?", "It has a red line.",
                Animal("🦛", Pic("💦", 60, 130, 100)),
                Animal("🦛", Pic(Degrees, -70, -60, 120))),
            ("plaster", PictureOf("plaster"), "Giraffe has a scratch on his long neck.", "It sticks to the skin.",
                Animal("🦒", Pill("scratch", 6, 20, 40, 12, "#F2364D")),
                Animal("🦒", Pic(Plaster, 6, 20, 80))),
            ("crutches", PictureOf("crutches"), "Flamingo's leg hurts, and she has only two.", "They go under her wings.",
                Animal("🦩", Pic("💥", 20, -120, 80)),
                Animal("🦩", Pic(Crutches, -70, -40, 200), Pic(Crutches, 80, -40, 200))),
            ("X-ray", PictureOf("X-ray"), "Is there a fish in Penguin? We must look inside!", "It's a picture in black and white.", Animal("🐧"),
                Animal("🐧", Pic("🐟", 0, -50, 100))),
            ("rest", PictureOf("rest"), "Sloth is tired. He says it slowly.", "He needs his bed.",
                Animal("🦥", Pic("🥱", 70, 130, 90)),
                Both(Pic("🛏️", 0, -100, 260), Pic("🦥", 0, 0, 170), Pic("💤", 80, 120, 90))),
            ("pill", PictureOf("pill"), "Grandma has a headache from all the click, clack.", "It's small, and she takes it with water.",
                Friend("grandma", 0, Pose.Head, .6f, y).Feels(Feeling.Sick),
                Friend("grandma", 0, Pose.Drink, .6f, y, "🥛")),
            ("doctor", Doctor, "Jun coughs and coughs. Who must see him?", "She wears a white coat.",
                Friend("jun", 0, Pose.Sneeze, .66f, y),
                Both(Friend(Doctor, -55, Pose.Listen, .55f, y), Friend("jun", 60, Pose.Stand, .55f, y))),
            ("plaster", PictureOf("plaster"), "Dad cuts onions, and his thumb.", "Put it round his thumb.",
                Both(Pic("🧅", -80, -100, 100), Friend("dad", 20, Pose.Shoulders, .55f, y).Feels(Feeling.Cries)),
                Both(Friend("dad", 0, Pose.Wave, .58f, y), Pic("👍🏻", 70, -80, 110), Pic(Plaster, 70, -50, 60))),
            ("thermometer", PictureOf("thermometer"), "Mum's cheeks are red. Is it a fever?", "It tells us how hot she is.",
                Friend("mum", 0, Pose.Nose, .6f, y).Feels(Feeling.Sick),
                Friend("mum", 0, Pose.Hold, .6f, y, Degrees)),
            ("rest", PictureOf("rest"), "Grandpa wants to jump again. No! He must …", "His foot needs a pillow.",
                Friend("grandpa", 0, Pose.Jump, .6f, y),
                Friend("grandpa", 0, Pose.SleepInBed, .5f, y)),
        ];
        int[] order = [2, 0, 4, 1, 3];
        return new C6_L18_V8().Of(Place.Hospital, Grows.Rocket, order, [.. patients.Select(p => (p.Word, p.Picture, Ask(p.Line, p.Word, p.Hint), p.Needs, p.Has))],
            [
                ("Doctor Mei has five patients.",
                    Page(Place.Hospital,
                        Friend("mei", -560, Pose.Hold, 1.2f, holds: "🩺"),
                        Pic("🦛", -180, -190, 330),
                        Pic("🦒", 130, -60, 560),
                        Pic("🦩", 400, -130, 420),
                        Pic("🐧", 630, -210, 280),
                        Pic("🦥", 830, -220, 260))),
                ("They all talk at once!",
                    Page(Place.Hospital,
                        Friend("mei", 0, Pose.Ears, 1.2f).Feels(Feeling.Scared),
                        Big("🦛", -560, -160, 420),
                        Big("🦒", 520, -40, 620),
                        Pic("🗯️", -300, 260, 220),
                        Pic("🗯️", 260, 330, 220))),
                ("Give them what they need.",
                    Page(Place.Hospital,
                        Friend("mei", -420, Pose.Point, 1.2f),
                        Big(Degrees, 40, 90, 260),
                        Big(Plaster, 330, -120, 260),
                        Big(XRay, 620, 90, 280),
                        Big(Crutches, 60, -200, 260))),
            ],
            [
                ("Grandpa is at home again.", Page(Place.Garden, Friend("grandpa", -100, Pose.Cheer, 1.2f), Pic("🏠", 560, -20, 680))),
                ("His foot is fine, and the flowers are still on it.",
                    Page(Place.Garden, Big(Cast, -60, 0, 700), Pic("🌷", -60, 120, 140), Pic("🌻", -140, -60, 130), Pic("🦋", 260, 280, 160))),
                ("But now everybody else needs help!",
                    Page(Place.Garden,
                        Friend("grandma", -680, Pose.Head).Feels(Feeling.Sick),
                        Friend("jun", -340, Pose.Sneeze),
                        Friend("dad", 60, Pose.Shoulders, .95f).Feels(Feeling.Cries),
                        Friend("mum", 450, Pose.Nose).Feels(Feeling.Sick),
                        Friend("grandpa", 800, Pose.Jump))),
            ]);
    }
}
