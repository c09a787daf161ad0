using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>Panda stays in bed. Doctor Owl asks many questions, and the best medicine is hot soup and a long sleep.</summary>
public sealed class C4_L23 : Lesson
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
        new("headache", "panda headache", "I have a headache. Be quiet, please!", "Everything is too loud for my head! What do I have?"),
        new("cough", "panda cough", "I have a cough. Cough, cough!", "I can't sing. It's always: cough, cough! What do I have?"),
        new("cold", "panda cold", "I have a cold. My nose is red.", "Achoo! My nose is red and wet. What do I have?"),
        new("fever", "panda fever", "I have a fever. I'm very hot.", "It's winter, but I'm so hot! What do I have?"),
        new("medicine", "💊", "Mum gives me my medicine with some water.", "It's small, and Mum gives it to me with some water. What is it?"),
        new("doctor", "👩🏻‍⚕️", "The doctor helps me when I'm ill.", "Who helps me when I'm ill?"),
    ];

    public override Phrase[] Phrases => ["Do you have a headache?", ("Yes, I do.", "👍"), ("No, I don't.", "👎")];

    public override Phrase[] Tale => ["Panda stays in bed.", "Doctor Owl asks many questions, and the best medicine is hot soup and a long sleep."];

    static Node[] Bed(float x, params Node[] who) =>
    [
        Flat("head", x - 400, -150, 56, 400, "#A9704A", 24),
        Flat("mattress", x, -228, 780, 80, Color.White, 30),
        Flat("pillow", x - 300, -90, 150, 210, Color.White, 60),
        .. who,
        // Feet stay behind it.
        Flat("frame", x, -300, 830, 110, "#C98E5C", 20),
        Duvet(x + 15, -200, 760, 180, "#8FD88A"),
    ];

    static Node Ill(float x, Pose pose = Pose.Sit) => Friend("panda", x, pose, .95f, -300);

    public Node V1() => Story(
        ([("pip", "Good morning, Panda! It's time for school."), ("panda", "I can't get up. I have a headache.")],
            Page(Place.Bedroom,
            [
                .. Bed(250, Ill(80)),
                Friend("pip", -1150).Walks(-520).Does(Pose.Wave, 1.7f),
                Big("⏰", 820, 60, 190).Turns(12, .3f, .2f).Turns(-12, .5f, .2f).Turns(0, .7f, .2f),
                Big("⚡", 80, 370, 120).Comes(3.2f),
            ])),
        ([("pip", "Doctor Owl! Quick! Panda is ill."), ("owl", "I'm coming! But where is my bag?")],
            Page(Place.Street, Friend("pip", -1150).Walks(-420), Friend("owl", 330, holds: "💼").Walks(560, 3).Walks(200, 4.2f))),
        ([("owl", "Do you have a fever?"), ("panda", "Yes, I do. I'm as hot as soup!")],
            Page(Place.Bedroom,
            [
                .. Bed(250, Ill(80)),
                Friend("owl", -480, holds: "🩺"),
                Big("🌡️", -230, 270, 220).Grows(1.5f, 2, 1.6f),
                Big("🥵", 80, 400, 150).Comes(3),
            ])),
        ([("owl", "Do you have a cough?"), ("panda", "Yes, I do. Cough! Cough!")],
            Page(Place.Bedroom,
            [
                .. Bed(250, Ill(80).Does(Pose.Sneeze, 3.2f)),
                Friend("owl", -420, Pose.Think).Walks(-700, 3.4f),
                Big("💨", -180, 90, 230).Comes(3.4f),
                Big("📄", -420, -170, 130).Moves(-900, 430, 3.4f, 1).Turns(-300, 3.4f, 1),
                Big("📄", -385, -195, 130).Moves(-1100, 100, 3.5f, 1).Turns(200, 3.5f, 1),
            ])),
        ([("owl", "The best medicine is hot soup and a long sleep."), ("panda", "Can I have two soups, please?")],
            Page(Place.Bedroom, [.. Bed(250, Ill(80)), Friend("owl", -480, holds: "🍲"), Friend("pip", 800, holds: "🍵", size: .9f).Gets("🍲", 4.4f)])),
        ([("panda", "I'm fine! Thank you, Doctor Owl!"), ("owl", "Achoo! Oh no. Now I have a cold!")],
            Page(Place.Bedroom,
            [
                new Confetti(),
                .. Bed(330),
                Friend("panda", -150, Pose.Cheer).Does(Pose.Wave, 4),
                Friend("pip", 750, Pose.Cheer, .9f),
                Friend("owl", -560, Pose.Wave).Does(Pose.Sneeze, 2.4f),
            ])));

    // Doctor Owl's cupboard has a door for everything.
    public Node V2()
    {
        const string guide = "Now you are the doctor! Touch the right picture.";
        int[] order = [2, 0, 5, 3, 1, 4];
        var part = new C4_L23_V2
        {
            quizStr = guide,
            quizClip = Spoken(guide),
            introSectionCount = Words.Length - 1,
            answerList = [.. order.Select(i => Words[i].Text)],
            rightAudio = "fx:right",
        };
        Tell(part, [.. Words.Select(w => ("panda", w.Sentence)), .. order.Select(i => ("panda", Words[i].Question))]);
        string[] colours = ["#FFE3A8", "#CDE9FF", "#FFD3E2", "#FFD0C2", "#DDF3C8", "#E4DAFF"];
        Node[] cards = [.. Words.Select((w, i) => Group(w.Text,
            215 + (i % 3 - 1) * 446,
            i < 3 ? 232 : -112, 424, 322,
            new Shape { Color = Color.White, Bottom = colours[i], Radius = 26 },
            RightMark(424, 322),
            Pic(w.Picture, 0, 36, 232),
            Text(w.Text, 58, 0, -120, 410, weight: 800),
            WrongSign(170)).Calls(part.buttonCallBack))];
        cards[0]["right"].Show();
        return On(Place.Hospital, Scene(part,
            Flat("foot", -330, -310, 60, 80, "#4FA79A", 10),
            Flat("foot", 760, -310, 60, 80, "#4FA79A", 10),
            Flat("cupboard", 215, 60, 1390, 710, "#7CCFC2", 34),
            Group("places", 0, 0, World.Width, World.Height, cards),
            Host()));
    }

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
        // What has helped stays in his bed.
        Func<Node>[] brought =
        [
            () => Spread(480, -190, 700, 230),
            () => Pic("🍵", 235, 0, 150),
            () => Pic("🍲", 480, -55, 190),
            () => Pic("tissue", 735, -20, 160),
            () => Pic("🧸", 250, 150, 230),
        ];
        part.t_objs = [.. Enumerable.Range(0, 6).Select(i => Group("bed", 0, 0, 0, 0,
        [
            Pic($"panda in bed {i}", 480, 60, 760, i == 0 ? null : new Springy()),
            .. brought[..i].Select(b => b()),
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
            Page(Place.Bedroom, [.. Bed(250, Ill(80)), Friend("pip", -520, Pose.Think)]),
            Page(Place.Bedroom, [.. Bed(250, Ill(80)), Friend("pip", -520, Pose.Point), Big("🧣", -430, 60, 200).Moves(82, 20, 1.2f, 1)]),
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
            ("panda headache", "Do you have a headache?", "Oh! Then be very quiet.", "Good!"),
            ("panda cough", "Do you have a cough?", "Oh! Drink some tea.", "Very good!"),
            ("panda cold", "Do you have a cold?", "Oh! Put on a scarf.", "Wonderful!"),
            ("panda fever", "Do you have a fever?", "Oh! You need a bed.", "Great!"),
            ("🍌", "Do you have a banana in your ear?", "Oh! Take it out, please.", "Me too. I mean, no!"),
        ];
        Sprite?[] talks = ["robot says a", "robot says o", "robot says a", "robot says m"];
        var part = new C4_L23_V4
        {
            isTutorial = true,
            sick_lastStr = "You are ill. Go to bed, and sleep well!", fine_lastStr = "You are fine! Let's dance!",
            good_sprites = ["robot says o", "robot is worried"], notgood_sprites = ["robot says a", "robot is glad"],
            q_ng_sprites = [.. asked.Select((_, i) => new C4_L23_V4_Data { qSprites = talks[(i % 3)..] })],
            _twoStateList = [.. asked.Select((a, i) => new TwoStates
            {
                Index = i,
                Content = a.Line,
                ContentClip = Spoken(a.Line),
                YesDescription = a.Yes,
                YesClip = Spoken(a.Yes),
                NoDescription = a.No,
                NoClip = Spoken(a.No),
            })],
            // On the screen of his computer.
            questionTransList = [.. asked.Select(a => Later(Group("picture", 340, 160, 470, 440,
                new Shape { Color = "#F4FCFF", Bottom = "#BFE9FA", Radius = 40, Border = 22, BorderColor = "#43557A" },
                new Springy(),
                a.Picture.Name == "🍌" ? Pic("👂🏻", -70, 0, 350) : null,
                a.Picture.Name == "🍌" ? Pic(a.Picture, 80, 10, 240) : Pic(a.Picture, 0, 0, 370))))],
        };
        Tell(part, "Beep! I'm Doctor Robot. Are you ill today?", "Press yes or no.");
        (part.sick_lastClip, part.fine_lastClip) = (Spoken(part.sick_lastStr), Spoken(part.fine_lastStr));
        var mouth = Pic("robot says m", -470, -92, 270, new CharAnim { anim_interval = .14f, charSprites = [.. talks] });
        part.mouth = mouth.Get<Picture>();
        var (yes, no, ear) = (
            AnswerButton("Yes", 130, -225, 380, 160, Color.Green, "👍"),
            AnswerButton("No", 560, -225, 380, 160, Color.Red, "👎"),
            RoundButton("again", "speaker", 740, 160, 150, Color.Blue));
        (part.yesButton, part.noButton, part.repeatButton) = (yes.Get<Button>(), no.Get<Button>(), ear.Get<Button>());
        part.sick_lastObj = Later(Page(
            new Backdrop(Place.Bedroom, Mood.Night),
            Big("🛌🏻", 60, -60, 620),
            Friend("robot", -620, holds: "🍲"),
            Big("💤", 40, 300, 200).Comes(1)));
        part.fine_lastObj = Later(Page(Place.Party,
            new Confetti(),
            Friend("robot", 0, Pose.Cheer, 1.2f),
            Friend("panda", -520, Pose.Cheer),
            Friend("owl", 520, Pose.Cheer),
            Big("🎵", 280, 320, 170)));
        return On(Place.Laboratory,
            Scene(part,
                Pic("🤖", -470, 70, 700),
                mouth,
                Later(Group("Common", 0, 0, World.Width, World.Height, [.. part.questionTransList, yes, no, ear])),
                part.sick_lastObj, part.fine_lastObj));
    }

    public Node V5() => Dialogue(
        ("fox sad sits wears scarf at -560 -290", "Doctor Owl, I'm ill! I can't go to school.", "⚡ at -560 330 size .35, owl 💼"),
        ("owl worried kneels at -190", "Do you have a headache?", "⚡ turns 20"),
        ("fox cries sits", "Yes, I do! And I have a cough, too.", "⚡ goes, 💨 at -330 60 size .4, owl surprised kneels"),
        ("owl points stand", "Do you have a fever?", "💨 goes"),
        ("fox scared sits", "Yes! I'm as hot as a pancake!", "wound up scarf at -560 -20 size .95, 🥞 at -560 400 size .4, owl surprised"),
        ("owl thinks", "Hm. And do you have green ears?", "🥞 goes"),
        ("fox cries sits", "Yes, I do. They are very, very green!", "owl laughs"),
        ("owl happy at 130", "Fox, you are fine. Run, the bell is ringing!",
            "mirror with a fox at -190 20 size 1.1, ⚽ at 400 -285 size .38 turns -360, wound up scarf goes, fox surprised stands"))
        .Behind(Pic("bench", -560, -215, 520));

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
        Item[] cards = [.. brought.Select((b, i) => LooseThings.Loose(b.Name, b.Picture, 205).Add(new Item { itemType = Type(i) }))];
        const float x = -560;
        // Into his hands, over his legs, onto his knees, before his eyes.
        (float Y, float Size)[] places = [(-95, 130), (-235, 330), (-170, 170), (30, 190)];
        Node Brought(int i) => i == 1 ? Spread(x, places[i].Y, 400, 230) : Pic(brought[i].Picture, i == 0 ? x + 90 : x, places[i].Y, places[i].Size);
        var panda = Friend("panda", x, Pose.Sit, y: Ground + 60);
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
            itemTranforms = [.. cards.Select((c, i) => c.Node.Stands(-200 + (i * 3 + 2) % 4 * 208, i == 2 ? -80 : -50))],
            target_objs = [.. brought.Select((_, i) => Later(Group("panda", 0, 0, 0, 0,
            [
                .. Enumerable.Range(0, i).OrderBy(n => n != 1).Select(Brought),
                Group("gap", x, -60, 420, 480, new Shape { Color = Color.Clear }).With(new Slot { acceptedItemType = Type(i) }),
                Later("then", AsOne(
                [
                    new Instead { of = cards[i].Node },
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
                .. OnSofa(x, Ground, panda),
                .. part.target_objs,
                Table(112, Ground, 850, 220),
                .. part.itemTranforms,
            ]))));
    }

    // The waiting room is full.
    public Node V7()
    {
        const string line = "Good morning! So many animals are ill today.";
        var part = new C4_L23_V7 { initStr = line, initClip = Spoken(line) };
        var spoons = Group("eight spoons", 0, 190, 0, 0, InRows(8, 4, 66, 84).Select(at => Pic("🥄", at.X, at.Y, 80)));
        var scene = part.Around([Friend("owl", -770, holds: "🩺")],
            [
                ("elephant", "🐘", -440, -190, 350),
                ("giraffe", "🦒", -90, -75, 600),
                ("penguin", "🐧", 210, -220, 260),
                ("lion", Doing("🦁", Pose.Mouth), 490, -170, 370),
                ("bat", "🦇", 430, 300, 250),
                ("octopus", "🐙", 790, -205, 310),
            ],
            ("Who has a cold and a very long nose?", "elephant"),
            ("Who has a fever and wants to sit on ice?", "penguin"),
            ("Who has a cough? Roar! Cough! Roar!", "lion"),
            ("Who needs a very, very long scarf?", "giraffe"),
            ("Who has a headache? He sleeps upside down!", "bat"),
            ("Who takes his medicine with eight arms?", "octopus"))
            // Everybody gets what helps.
            .Surprised(
                ("elephant", Pic("tissue", -110, 150, 150)),
                ("giraffe", Pic("scarf on a long neck", -150, 40, 290)),
                ("penguin", Pic("🧊", 0, -130, 190)),
                ("lion", Pic("🍵", -130, -40, 130)),
                ("bat", Pic("eye-mask", 0, 0, 120)),
                ("octopus", spoons));
        // Before them, and without a frame.
        foreach (var mark in part.cardTransList.Select(c => c["right"]))
        {
            mark.ToFront();
            foreach (var star in mark.Children.Where(c => c.Name == "⭐")) star.Hide();
            if (mark.Get<Shape>() is { } frame) (frame.Border, frame.Color) = (0, Color.Clear);
        }
        return On(Place.Hospital, scene);
    }

    public Node V8()
    {
        const string line = "I'm fine again! Do you know all this, too?";
        var quiz = StagedIn(Staging.WashingLine, () => FindSeveral(new C4_L23_V8 { initStr = line, initClip = Spoken(line) },
            [.. Words.Select(w => (w.Text, w.Picture)), ("soup", "🍲"), ("blanket", "blanket")],
            ("It comes from my mouth, and it's very loud.", "cough"),
            ("Boom, boom! Is there a drum in my head?", "headache"),
            ("Open your mouth, please, and say: ahhh!", "doctor"),
            ("Achoo! My nose looks like a tomato.", "cold"),
            ("You can cook an egg on my head!", "fever"),
            ("Carrots swim in it, and it's hot.", "soup"),
            ("It isn't sweet. Mum gives it to me with water.", "medicine"),
            ("Only my nose sticks out. I'm so warm!", "blanket"),
            ("Who asks: Do you have a headache?", "doctor"),
            ("The thermometer says forty!", "fever")));
        return Closing(quiz, Grows.Tree).Ends("panda", "No, I don't have a cough. I have a picnic!");
    }

    // Grandma has knitted for Fox and for the giraffe.
    [ModuleInitializer]
    internal static void PaintScarves()
    {
        Sprite.Paint("wound up scarf", 512, canvas =>
        {
            for (var i = 4; i >= 0; i--) C4_L19.Knitted(canvas, $"M {96 + i % 2 * 14} {140 + i * 62} Q 256 {196 + i * 62} {416 - i % 2 * 14} {140 + i * 62}", 74);
        });
        Sprite.Paint("scarf on a long neck", 512, canvas =>
        {
            C4_L19.Knitted(canvas, "M 190 330 Q 150 400 168 490", 54);
            for (var i = 0; i < 6; i++) C4_L19.Knitted(canvas, $"M {166 + i * 3} {64 + i * 52} Q 256 {100 + i * 52} {336 + i * 5} {64 + i * 52}", 50);
        });
    }

    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint("mirror with a fox", 512, canvas =>
    {
        Drawn.Line(canvas, "M 256 400 V 500", "#C98E5C", 40);
        Drawn.Fill(canvas, "M 46 216 A 210 210 0 0 1 466 216 A 210 210 0 0 1 46 216 Z", "#FFD45E", "#E0A52E");
        Drawn.Fill(canvas, "M 78 216 A 178 178 0 0 1 434 216 A 178 178 0 0 1 78 216 Z", "#F1FBFF", "#BFE4FA");
        ((Sprite)"🦊").Paint(canvas, SKRect.Create(126, 92, 260, 260));
    });
}
