using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>Panda stays in bed. Doctor Owl asks many questions, and the best medicine is hot soup and a long sleep.</summary>
public sealed partial class C4_L23 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Are you ill, Panda?", "🤒");

    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.Hospital,
        Place.Bedroom,
        Place.Laboratory,
        Place.SchoolYard,
        Place.LivingRoom,
        Place.Hospital,
        Place.Garden,
    ];

    public override string[] Hosts => ["pip", "owl", "panda", "robot", "owl", "panda", "owl", "panda"];

    public override Word[] Words =>
    [
        new("headache", "panda has a headache", "I have a headache. Be quiet, please!", "Everything is too loud for my head! What do I have?"),
        new("cough", "panda has a cough", "I have a cough. Cough, cough!", "I can't sing. It's always: cough, cough! What do I have?"),
        new("cold", "panda has a cold", "I have a cold. My nose is red.", "Achoo! My nose is red and wet. What do I have?"),
        new("fever", "panda has a fever", "I have a fever. I'm very hot.", "It's winter, but I'm so hot! What do I have?"),
        new("medicine", "💊", "Mum gives me my medicine with some water.", "It's small, and Mum gives it to me with some water. What is it?"),
        new("doctor", "👩🏻‍⚕️", "The doctor helps me when I'm ill.", "Who helps me when I'm ill?"),
    ];

    public override Phrase[] Phrases => ["Do you have a headache?", ("Yes, I do.", "👍"), ("No, I don't.", "👎")];

    public override Phrase[] Tale => ["Panda stays in bed.", "Doctor Owl asks many questions, and the best medicine is hot soup and a long sleep."];

    static Node InBed(float x, Node panda, float size = 1.15f) => Beds.Bed(x, Foot, size, "#8FD88A", panda);

    static Node Panda(Feeling feels, Pose pose = Pose.Stand, float size = 1.15f) => Friend("panda", 0, pose, size).Feels(feels);

    static Node Room(float zoom, float x, params IEnumerable<IPiece?> there) => View(new(Place.Bedroom) { Without = Furnishing.Bed }, zoom, x, 40, there);

    public Node V1() => Story(
        ([("pip", "Good morning, Panda! It's time for school."), ("panda", "I can't get up. I have a headache.")],
            Room(1.2f, 0,
                InBed(200, Panda(Feeling.Tired).Does(Pose.Head, 4)),
                Pic("chest-of-drawers", 780, -260, 340), Big("⏰", 780, 10, 210).Turns(12, .3f, .2f).Turns(-12, .5f, .2f).Turns(0, .7f, .2f),
                Friend("pip", -1150, Pose.Stand, 1.15f, Foot).Walks(-560).Does(Pose.Wave, 1.7f),
                Big("⚡", -80, 400, 150).Comes(4.4f), Big("⚡", 480, 400, 150).Comes(4.7f))),
        ([("pip", "Doctor Owl! Quick! Panda is ill."), ("owl", "I'm coming! But where is my bag?")],
            // She has it in her hand.
            View(new(Place.Street), 1.4f, -200, 40, Friend("pip", -1150, Pose.Stand, 1.2f, Foot).Walks(-420).Does(Pose.Beckon, 2), Friend("owl", 330, Pose.Hold, 1.25f, Foot, "💼").Feels(Feeling.Worried).Walks(620, 3).Walks(260, 4.2f))),
        ([("owl", "Do you have a fever?"), ("panda", "Yes, I do. I'm as hot as soup!")],
            Room(1.7f, -200,
                InBed(280, Fevered(Panda(Feeling.Tired, size: 1.45f)), 1.4f),
                Friend("owl", -560, Pose.Think, 1.3f, Foot).FacingRight().Feels(Feeling.Worried),
                Pic("🍲", 280, 400, 300).Floating().Comes(3.2f).Wobbles(6, 4))),
        ([("owl", "Do you have a cough?"), ("panda", "Yes, I do. Cough! Cough!")],
            Room(1.3f, 200,
                InBed(380, Panda(Feeling.Sick).Does(Pose.Sneeze, 2.8f)),
                Friend("owl", -300, Pose.Think, 1.2f, Foot).Moves(-620, Foot, 3.2f, .5f).Does(Pose.Fall, 3.2f).Feels(Feeling.Surprised, 3.2f),
                Big("💨", -30, 120, 330).Mirrored().Comes(3.2f),
                Big("📄", -300, -170, 170).Moves(-760, 330, 3.2f, 1).Turns(-300, 3.2f, 1),
                Big("📄", -260, -195, 170).Moves(-500, 430, 3.3f, 1).Turns(200, 3.3f, 1))),
        ([("owl", "The best medicine is hot soup and a long sleep."), ("panda", "Can I have two soups, please?")],
            View(new(Place.Bedroom, Mood.Evening) { Without = Furnishing.Bed }, 1.4f, 0, 40,
                InBed(100, Panda(Feeling.Hungry, Pose.Beg)),
                Friend("owl", -560, Pose.Hold, 1.2f, Foot, "🍲"), Friend("pip", 720, Pose.Hold, 1.15f, Foot, "🍵").Gets("🍲", 4.4f))),
        ([("panda", "I'm fine! Thank you, Doctor Owl!"), ("owl", "Achoo! Oh no. Now I have a cold!")],
            Room(1.3f, -200,
                new Confetti(),
                Friend("panda", -100, Pose.Cheer, 1.25f, Foot).Does(Pose.Wave, 4),
                Friend("pip", 620, Pose.Cheer, 1.1f, Foot),
                RedNosed(Friend("owl", -660, Pose.Stand, 1.25f, Foot).Does(Pose.Sneeze, 4.2f), 4.4f))));

    // A blanket that lies over somebody is wider than high.
    static Node Spread(float x, float y, float width, float height)
    {
        var blanket = Pic("blanket", x, y, width);
        blanket.Scale = new(1, height / width);
        return blanket;
    }

    public Node V3()
    {
        (string Name, Sprite Picture, string Line)[] helps =
        [
            ("blanket", "blanket", "Brr! My feet are cold. What can help?"),
            ("tea", "🍵", "I'm thirsty. I want something hot."),
            ("soup", "🍲", "I'm hungry! Is there something for my spoon?"),
            ("paper", "tissue", "Achoo! My nose is wet. What do I need?"),
            ("teddy", "🧸", "I can't sleep alone. Who comes into my bed?"),
            ("drum", "🥁", ""),
        ];
        var part = new C4_L23_V3
        {
            introSectionCount = 1,
            answerList = [.. helps[..5].Select(h => h.Name)],
            rightAudio = "fx:right",
        };
        Node[] things = [.. helps.Select((h, i) => Group(h.Name, -740 + i % 3 * 270, i < 3 ? 235 : -90, 260, 260,
            new Shape { Color = Color.Clear },
            RightMark(260, 260),
            Pic(h.Picture, 0, 0, 240),
            WrongSign(150)))];
        // What has helped stays with him, and he looks better and better.
        Func<Node>[] brought =
        [
            () => Spread(480, -290, 760, 230),
            () => AsOne(Table(70, -430, 210, 250), Pic("🍵", 70, -95, 190)),
            () => Pic("🍲", 480, -190, 250),
            () => Pic("tissue", 700, -90, 200),
            () => Pic("🧸", 720, 90, 250),
        ];
        Feeling[] feels = [Feeling.Sick, Feeling.Tired, Feeling.Hungry, Feeling.Sad, Feeling.Tired, Feeling.Happy];
        part.t_objs = [.. Enumerable.Range(0, 6).Select(i => Group("bed", 0, 0, 0, 0,
        [
            InBed(480, i < 4 ? RedNosed(Panda(feels[i], i == 0 ? Pose.Shoulders : Pose.Stand, 1)) : Panda(feels[i], i == 5 ? Pose.Hug : Pose.Stand, 1), 1),
            .. brought[..i].Select(b => b().Floating()),
            .. things[..i].Select(thing => new Instead { of = thing }),
        ]))];
        foreach (var later in part.t_objs[1..]) later.Hide();
        Tell(part,
        [
            ("pip", "Poor Panda! He is cold, and his nose is red."),
            ("pip", "A scarf can help! And what else?"),
            .. helps[..5].Select(h => ("panda", h.Line)),
        ]);
        return On(Place.Bedroom, Scene(part,
            Room(1.3f, 0, InBed(300, RedNosed(Panda(Feeling.Sick, Pose.Shoulders, 1.3f)).Trembles(.3f).Trembles(1.5f), 1.25f), Friend("pip", -600, Pose.Think, 1.15f, Foot).Feels(Feeling.Worried)),
            Room(1.3f, 0, InBed(300, RedNosed(Panda(Feeling.Happy, size: 1.3f).PutsOn("🧣")), 1.25f), Friend("pip", -600, Pose.Cheer, 1.15f, Foot)),
            Later(Group("things", 0, 0, World.Width, World.Height,
            [
                Group("bed", 0, 0, 0, 0,
                [
                    Flat("cupboard", -470, 115, 900, 760, "#B97B4B", 24),
                    Flat("back", -470, 283, 840, 364, "#F0D3AC", 12),
                    Flat("back", -470, -62, 840, 290, "#F0D3AC", 12),
                    .. part.t_objs,
                ]),
                .. things,
            ]))));
    }

    public Node V4()
    {
        (Sprite Picture, string Line, string Yes, string No)[] asked =
        [
            ("panda has a headache", "Do you have a headache?", "Oh! Then be very quiet.", "Good!"),
            ("panda has a cough", "Do you have a cough?", "Oh! Drink some tea.", "Very good!"),
            ("panda has a cold", "Do you have a cold?", "Oh! Put on a scarf.", "Wonderful!"),
            ("panda has a fever", "Do you have a fever?", "Oh! You need a bed.", "Great!"),
            ("🍌", "Do you have a banana in your ear?", "Oh! Take it out, please.", "Me too. I mean, no!"),
        ];
        Sprite?[] talks = ["robot says a", "robot says o", "robot says a", "robot says m"];
        // The patient stands beside the robot, which tries out everything itself.
        const float patient = 180;
        var robot = Pic("🤖", -470, 70, 700);
        static Node There(params IEnumerable<IPiece?> pieces) => Later("picture", AsOne(pieces));
        static Node Patient(Pose does, Sprite? holds = null) => Friend("panda", patient, does, 1.05f, Foot, holds);
        IPiece?[] Shaking() => [new Instead { of = robot }, Pic("🤖", -470, 70, 700).Trembles(.1f).Trembles(.9f)];
        var part = new C4_L23_V4
        {
            isTutorial = true,
            sick_lastStr = "You are ill. Go to bed, and sleep well!", fine_lastStr = "You are fine! Let's dance!",
            good_sprites = ["robot says o", "robot is worried"], notgood_sprites = ["robot says a", "robot is glad"],
            q_ng_sprites = [.. asked.Select((_, i) => new C4_L23_V4_Data { qSprites = talks[(i % 3)..] })],
            _twoStateList = [.. asked.Select((a, i) => TwoStates.Of(i, a.Line, a.Yes, a.No))],
            questionTransList =
            [
                .. new[] { "headache", "cough", "cold", "fever" }.Select(what => There(Sick(what, "panda", patient, 1.05f))),
                There(Friend("panda", patient, Pose.Ears, 1.05f, Foot).Feels(Feeling.Surprised), Pic("🍌", patient + 190, 150, 230).Floating().Turned(-40)),
            ],
            yesObjs =
            [
                There([.. Shaking(), Pic("🩹", -300, 270, 230).Floating().Comes(.2f), Patient(Pose.Hush)]),
                There([.. Shaking(), Pic("💨", -840, 130, 260).Floating().Comes(.1f), Pic("💨", -100, 130, 260).Floating().Mirrored().Comes(.1f), Patient(Pose.Drink, "🍵")]),
                There(Pic("🧣", -470, -300, 520).Floating().Comes(.1f), Patient(Pose.Clap).Wears(Clothes.Scarf).Feels(Feeling.Happy)),
                There([.. Shaking(), Pic("🧊", -470, 420, 230).Floating().Comes(.1f), Friend("panda", patient, Pose.SleepInBed, .8f, Foot)]),
                There(Pic("🍌", -110, 60, 230).Floating().Comes(.2f), Patient(Pose.Eat, "🍌")),
            ],
            noObjs =
            [
                There(Pic("🎩", -470, 420, 260).Floating().Comes(.1f), Patient(Pose.Dance), Pic("🎵", 520, 330, 170)),
                There([.. Shaking(), Pic("🎶", -130, 330, 200).Floating().Comes(.1f), Patient(Pose.Hold, "🎤").Feels(Feeling.Laughs)]),
                There(Pic("🕶️", -470, 120, 460).Floating().Comes(.1f), Patient(Pose.Jump)),
                There(Pic("👑", -470, 420, 260).Floating().Comes(.1f), Patient(Pose.Cheer), Pic("🎈", 480, 300, 200).Floating()),
                There([.. Shaking(), Pic("🍌", -110, 60, 260).Floating().Comes(.1f), Patient(Pose.Laugh).Feels(Feeling.Laughs)]),
            ],
        };
        Tell(part, "Beep! I'm Doctor Robot. Are you ill today?", "Press yes or no.");
        (part.sick_lastClip, part.fine_lastClip) = (Spoken(part.sick_lastStr), Spoken(part.fine_lastStr));
        var mouth = Pic("robot says m", -470, -92, 270, new CharAnim { anim_interval = .14f, charSprites = [.. talks] });
        part.mouth = mouth.Get<Picture>();
        var (yes, no, ear) = (
            AnswerButton("Yes", 740, 60, 340, 160, Color.Green, "👍"),
            AnswerButton("No", 740, -140, 340, 160, Color.Red, "👎"),
            RoundButton("again", "speaker", 740, 250, 150, Color.Blue));
        (part.yesButton, part.noButton, part.repeatButton) = (yes.Get<Button>(), no.Get<Button>(), ear.Get<Button>());
        part.sick_lastObj = Later(Page(
            new Backdrop(Place.Bedroom, Mood.Night),
            Friend("panda", 260, Pose.SleepInBed, 1.15f, Foot),
            Friend("robot", -620, holds: "🍲"),
            Big("💤", 300, 330, 200).Comes(1)));
        part.fine_lastObj = Later(Page(Place.Party,
            new Confetti(),
            Friend("robot", 0, Pose.Cheer, 1.2f),
            Friend("panda", -520, Pose.Cheer),
            Friend("owl", 520, Pose.Cheer),
            Big("🎵", 280, 320, 170)));
        return On(Place.Laboratory,
            Scene(part,
                Scenic.Box(-470, -400, 500, 420, 100, "#E3EAF4", "#A9BAD6"), Pic("🩺", -470, -310, 250).Floating(), robot,
                Later(Group("Common", 0, 0, World.Width, World.Height, [.. part.questionTransList, .. part.yesObjs, .. part.noObjs, yes, no, ear])),
                mouth,
                part.sick_lastObj, part.fine_lastObj));
    }

    // A sofa that stands there, and somebody on it.
    static Node[] OnSofa(float x, float y, params IEnumerable<Node> who) =>
    [
        Flat("back", x, y + 245, 520, 330, "#FF9C8A", 90), Flat("seat", x, y + 85, 540, 130, "#F47F6E", 40),
        .. who, Flat("arm", x - 285, y + 130, 110, 230, "#F98D7C", 54), Flat("arm", x + 285, y + 130, 110, 230, "#F98D7C", 54),
    ];

    public Node V6()
    {
        (string Name, Sprite Picture, string Line, string Reply)[] brought =
        [
            ("tea", "🍵", "I'm thirsty. Can I have some tea?", "Mmm! The tea is hot and sweet."),
            ("blanket", "blanket", "I'm cold. Where is my blanket?", "Thank you! Now I'm warm."),
            ("soup", "🍲", "Do you have some soup for me?", "Yummy! This is the best medicine."),
            ("book", "📖", "And now a story, please!", "There was a panda, and he was … so … tired."),
        ];
        static Item.ItemType Type(int i) => (Item.ItemType)(i + 1);
        Item[] cards = [.. brought.Select((b, i) => LooseThings.Loose(b.Name, b.Picture, 270).Add(new Item { itemType = Type(i) }))];
        const float x = -560;
        // Onto one arm of the sofa, from his tummy to his toes, onto the other arm, into his lap.
        (float X, float Y, float Size)[] places = [(x + 285, -60, 200), (x, -235, 470), (x - 275, -60, 220), (x, -40, 250)];
        Node Brought(int i) => i == 1 ? Spread(x, places[i].Y, places[i].Size, 230) : Pic(brought[i].Picture, places[i].X, places[i].Y, places[i].Size);
        var panda = Friend("panda", x, Pose.Sit, y: Ground + 60);
        // She waits behind the table, and then comes to him.
        var mum = Friend("mum", 358, Pose.Ask, 1.4f);
        Pose[] cares = [Pose.Explain, Pose.Promise, Pose.Clap, Pose.Hush];
        // He reads himself to sleep.
        IEnumerable<IPiece> Asleep() =>
        [
            Group("sleeping", 0, 0, 0, 0, new Instead { of = panda }, Friend("panda", x, Pose.Sit, y: Ground + 60).Feels(Feeling.Asleep, 1.8f)),
            .. new[] { 1, 0, 2, 3 }.Select(Brought),
            Big("💤", x + 230, 260, 190).Comes(1.8f),
        ];
        var part = new C4_L23_V6
        {
            introSectionCount = 1,
            cards = cards,
            answerTypeList = [.. cards.Select(c => c.itemType)],
            itemTranforms = [.. cards.Select((c, i) => c.Node.Stands(-50 + (i * 3 + 2) % 4 * 272, i == 2 ? -50 : -20))],
            target_objs = [.. brought.Select((_, i) => Later(Group("panda", 0, 0, 0, 0,
            [
                .. Enumerable.Range(0, i).OrderBy(n => n != 1).Select(Brought),
                Group("gap", x, -60, 420, 480, new Shape { Color = Color.Clear }).With(new Slot { acceptedItemType = Type(i) }),
                Later("then", AsOne(
                [
                    new Instead { of = cards[i].Node }, new Instead { of = mum }, Friend("mum", -130, cares[i], 1.12f),
                    .. i < 3 ? [Brought(i)] : Asleep(),
                ])),
            ])))],
            r_strs = [.. brought.Select(b => b.Reply)],
            r_clips = Spoken(brought.Select(b => b.Reply)),
        };
        Tell(part,
        [
            ("owl", "You can sit on the sofa today, but you can't go out."),
            ("panda", "Who can bring me something?"),
            .. brought.Select(b => ("panda", b.Line)),
        ]);
        return On(Place.LivingRoom, Scene(part,
            Page(Place.LivingRoom, Friend("owl", -480, Pose.Point), Friend("panda", 1150).Walks(330).Feels(Feeling.Sick)),
            Page(Place.LivingRoom,
            [
                .. OnSofa(330, Ground, Friend("panda", 330, Pose.Sit, y: Ground + 60)),
                Table(-440, Ground, 760, 230),
                Big("🍵", -670, -35, 190).Comes(1),
                Big("blanket", -440, -35, 190).Comes(1.4f),
                Big("🍲", -210, -35, 190).Comes(1.8f),
            ]),
            Later(Group("excercise", 0, 0, 1800, 800,
            [
                mum,
                // He sits near us.
                Group("corner", 150, 86, 0, 0, [.. OnSofa(x, Ground, panda), .. part.target_objs]).Sized(1.25f),
                Table(358, Ground, 1080, 220),
                .. part.itemTranforms,
            ]))));
    }

    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint("mirror with a fox", 512, canvas =>
    {
        Drawn.Line(canvas, "M 256 400 V 500", "#C98E5C", 40);
        Drawn.Fill(canvas, "M 46 216 A 210 210 0 0 1 466 216 A 210 210 0 0 1 46 216 Z", "#FFD45E", "#E0A52E");
        Drawn.Fill(canvas, "M 78 216 A 178 178 0 0 1 434 216 A 178 178 0 0 1 78 216 Z", "#F1FBFF", "#BFE4FA");
        ((Sprite)"🦊").Paint(canvas, SKRect.Create(86, 46, 340, 340));
    });
}
