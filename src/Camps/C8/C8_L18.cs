using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Mei laughs at old photos of Jun with noodles on his head. But the oldest one shows Grandpa, and he can't eat noodles to this day.</summary>
public sealed class C8_L18 : Lesson
{
    public override (string Title, string Emoji) Cover => ("When I was a baby", "👶");

    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Room,
        Place.Bedroom,
        Place.Garden,
        Place.River,
        Place.Garden,
        Place.Market,
        Place.Garden,
    ];

    public override string[] Hosts => ["mei", "mei", "mum", "mum", "owl", "rabbit", "grandma", "jun"];

    public override Word[] Words =>
    [
        new("could", "👍"),
        new("couldn't", "👎"),
        new("cry", "baby mei cries"),
        new("crawl", "baby jun crawls"),
        new("nappy", Nappy),
    ];

    public override Phrase[] Phrases => ["I couldn't walk, but I could cry.", "Could you swim?"];

    public override Phrase[] Tale => ["Jun looked at old photos.", "Who was the baby with the noodles on its head?", "\"That was you!\" laughed Mei."];

    const string Baby = "👶🏻", Nappy = "nappy", Noodles = "🍜", Could = "baby who could", Couldnt = "baby who couldn't";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Could, () => [Jun(0, Pose.Crawl, 1.2f, -260), Pic("✅", 190, 200, 170)]);
        Sprite.Paint(Couldnt, () =>
        [
            Pic("🚲", 110, -80, 430),
            Jun(-130, Pose.SitOnTheGround, 1.1f, -260).Feels(Feeling.Sad),
            Pic("❌", 190, 200, 170),
        ]);
        foreach (var (name, who, pose, shirt) in new[]
        {
            ("baby mei", Baby, Pose.Stand, "#FF8FB8"),
            ("baby mei cries", Baby, Pose.Cry, "#FF8FB8"),
            ("baby mei crawls", Baby, Pose.Crawl, "#FF8FB8"),
            ("baby mum", Baby, Pose.Sleep, "#F2647A"),
            ("baby dad", Baby, Pose.SitOnTheGround, "#3DAE8B"),
            ("baby grandpa", Baby, Pose.Laugh, "#A9ADB8"),
            ("baby jun", Baby, Pose.SitOnTheGround, "#FFB84A"),
            ("baby jun crawls", Baby, Pose.Crawl, "#FFB84A"),
            ("baby jun swims", Baby, Pose.Swim, "#FFB84A"),
        })
            Sprite.Paint(name, () => [Friend(who, 0, pose, 1.35f, -270).Dressed(shirt)]);
    }

    static Node Jun(float x, Pose pose = Pose.Stand, float size = 1.3f, float y = Ground, Sprite? holds = null, Sprite? wears = null) =>
        Voiced(Friend(Baby, x, pose, size, y, holds, wears).Dressed("#FFB84A"), "jun");

    static Node Voiced(Node who, string voice)
    {
        who.Get<Actor>()!.Voice = voice;
        return who;
    }

    // An old photo lies on the table, and lives.
    static Node Album(Node photo, params IEnumerable<IPiece?> around) => Page(Place.LivingRoom,
    [
        Panel("album", 150, 60, 1130, 690, "#8A5A3C"),
        Flat("paper", 150, 60, 1070, 630, "#FFF3D6", 24),
        Photo(photo, 150, 60, 960),
        .. around,
    ]);

    static Node Old(Place place, params IEnumerable<IPiece?> with) => Page(place,
    [
        .. with,
        Flat("time", 0, 0, World.Width, World.Height, "#E5BD7838", 0),
    ]);

    public Node V1() => Story(
        ([("jun", "Look at this baby! It has noodles on its head.")],
            Album(
                Old(Place.Kitchen, Jun(0, Pose.SitOnTheGround, 2, wears: Noodles), Pic("🥢", 460, -200, 330)),
                Friend("jun", -700, Pose.Laugh, 1.05f),
                Friend("mei", 800, Pose.Mouth))),
        ([("mei", "That's you! You couldn't eat with chopsticks.")],
            Album(
                Old(Place.Kitchen, Jun(0, Pose.Drum, 1.7f, wears: Noodles), Pic("🎵", 520, 240, 240)),
                Friend("mei", -720, Pose.Point, 1.05f),
                Friend("jun", 800, Pose.Shoulders).Feels(Feeling.Shy))),
        ([("mei", "But you could cry!")],
            Album(
                Old(Place.Room,
                    Jun(-160, Pose.Cry, 2),
                    Pic("🐕", 560, -200, 420).Moves(900, -200, .8f, 1),
                    Pic("☕", 380, 100, 200).Moves(380, -300, .4f, .5f)),
                Friend("mei", -720, Pose.Ears, 1.05f),
                Friend("jun", 800, Pose.Stand).Feels(Feeling.Shy))),
        ([("jun proud", "I couldn't walk, but I could cry.")],
            Album(Old(Place.Room, Jun(0, Pose.Crawl, 2.1f)), Friend("jun", -720, Pose.Bow, 1.05f), Friend("mei", 800, Pose.Laugh))),
        ([("mei", "You could crawl, too, and you were fast!")],
            Page(Place.LivingRoom,
                Jun(-700, Pose.Crawl, 1.4f).Walks(560, .2f),
                Flat("cloth", -560, -250, 560, 60, Color.White, 20).Moves(700, -250, .2f, 2.6f),
                Pic(Noodles, -640, -150, 190).Moves(620, -150, .2f, 2.6f),
                Pic("🍗", -440, -150, 170).Moves(820, -150, .2f, 2.6f))),
        ([("mum", "Stop that dinner!")],
            Page(Place.Street,
                Pic(Noodles, 330, -150, 190).Moves(800, -150, .2f, 2),
                Jun(260, Pose.Crawl, 1.4f).Walks(720, .2f),
                Friend("mum", -700, Pose.Run, 1).Walks(60, .2f),
                Friend("dad", -1150, Pose.Run, .95f).Walks(-420, .2f))),
        ([("jun", "And you? Could you swim?")],
            Page(Place.LivingRoom, Friend("jun", -330, Pose.Read, 1.2f), Friend("mei", 360, Pose.Shoulders, 1.2f).Feels(Feeling.Shy))),
        ([("mei shy", "Yes … in a bucket.")],
            Album(
                Old(Place.Bathroom, Voiced(Friend(Baby, 0, Pose.Stand, 1.65f, -230, wears: Nappy).Dressed("#FF8FB8"), "mei"), Pic("🪣", 0, -230, 640)),
                Friend("mei", -720, Pose.Eyes, 1.05f),
                Friend("jun", 800, Pose.Laugh))),
        ([("jun", "Why is there a nappy on your head?"), ("mei", "I was a cook!")],
            Album(
                Old(Place.Kitchen, Friend(Baby, 0, Pose.Cook, 1.7f, wears: Nappy).Dressed("#FF8FB8")),
                Friend("jun", -720, Pose.Laugh, 1.05f),
                Friend("mei", 800, Pose.Cheer))),
        ([("grandma", "And who is this baby?")],
            Page(Place.LivingRoom,
                Friend("grandma", -60, Pose.Hold, 1.15f, holds: "baby grandpa"),
                Friend("jun", -600, Pose.Think, 1.05f),
                Friend("mei", 600, Pose.Think, 1.05f))),
        ([("mei surprised", "Jun again! But this photo is sixty years old.")],
            Album(
                Old(Place.Kitchen, Friend(Baby, 0, Pose.SitOnTheGround, 2, wears: Noodles).Dressed("#A9ADB8")),
                Friend("mei", -720, Pose.Shoulders, 1.05f),
                Friend("jun", 800, Pose.Shoulders).Feels(Feeling.Surprised))),
        ([("grandpa", "I couldn't do it then, and I can't do it now!")],
            Page(Place.Kitchen,
                Friend("grandpa", 0, Pose.Hold, 1.15f, holds: "plain-bowl", wears: Noodles),
                Friend("jun", -560, Pose.Laugh, 1.05f),
                Friend("mei", 560, Pose.Fall, 1.05f))));

    public Node V2() => SteppedTale.Then(new C8_L18_V2(),
        GapsUnderPictures.Of(new C8_L18_V2_drag(), Place.Room, [GapsUnderPictures.Word("could"), GapsUnderPictures.Word("couldn't")],
            new("He [couldn't] eat by himself.", "couldn't", "He couldn't find his mouth.", "baby jun", "🥄",
                Where: "place Kitchen", After: AsOne(Pic("baby jun", 0, -40, 360), Pic("🥣", 0, 400, 190).Moves(-10, 120, .1f, .5f).Turns(180, .1f, .5f))),
            new("She [could] cry for three hours.", "could", "She could cry in two languages.", "baby mei cries", "💦",
                Where: "place Room", After: AsOne(
                    Pic("baby mei cries", 0, 0, 380),
                    Pic("🌊", -170, -280, 280).Moves(-170, -110, .2f, 1.4f),
                    Pic("🌊", 170, -280, 280).Moves(170, -110, .4f, 1.4f))),
            new("He [couldn't] ride a bike.", "couldn't", "His feet couldn't reach anything.", "baby jun", "🚲",
                Where: "place Park", After: AsOne(Pic("baby jun", -130, -30, 340), Pic("🚲", 60, -50, 260).Moves(170, -50, .3f, .8f).Turns(-80, .9f, .4f))),
            new("She [could] crawl under the bed.", "could", "Nobody could get her out.", "baby mei crawls", "🛏️",
                Where: "place Bedroom", After: AsOne(Pic("baby mei crawls", -210, -90, 260).Moves(30, -100, .2f, 1.2f), Pic("🛏️", 20, 30, 430))),
            new("She [could] sleep through everything.", "could", "Even thunder couldn't wake her.", "baby mum", "⏰",
                Where: "place Bedroom", After: AsOne(Pic("baby mum", 0, -70, 400), Pic("⏰", -190, 110, 150).Rocks(20, 3), Pic("⛈️", 150, 110, 200).Comes(.4f))),
            new("He [couldn't] read, so he ate the book.", "couldn't", "He couldn't wait for page two.", "baby dad", "📕",
                Where: "place Library", After: AsOne(Pic("baby dad", 0, -30, 380), Pic("📕", 190, 120, 170).Moves(20, 10, .2f, .6f).Grows(.5f, .8f, 1))),
            new("He [could] laugh without a single tooth.", "could", "He could laugh at his own toes.", "baby grandpa", "🦶🏻",
                Where: "place LivingRoom", After: AsOne(Pic("baby grandpa", -90, -10, 380).Rocks(9, 3), Pic("🦶🏻", 180, -50, 200).Rocks(24, 3))),
            new("He [couldn't] climb, but he wanted the cake.", "couldn't", "He couldn't, so he shouted for Bear.", Doing("fox", Pose.Shout), "🎂",
                Where: "place Party", After: AsOne(
                    Pic(Doing("fox", Pose.Cheer), -140, -10, 330),
                    Pic(Doing("bear", Pose.Hold, "🎂"), 420, 0, 360).Moves(140, 0, .1f, .8f)))),
        ("mei", "In this one you were two weeks old.", Old(Place.Bathroom, Jun(0, Pose.Sleep, 1.6f, -230), Pic("🛁", 0, -200, 860))),
        ("mei", "Here the soup was on the wall.",
            Old(Place.Kitchen,
                Jun(-260, Pose.Hold, 1.7f, holds: "🥄"),
                Pill("soup", 330, 200, 330, 210, "#FF9A3D"),
                Pill("drop", 260, 50, 60, 200, "#FF9A3D"),
                Pill("drop", 420, 80, 50, 130, "#FF9A3D"))),
        ("mei", "The cat was your pillow.", Old(Place.Bedroom, Pic("sleeping-cat", -330, -230, 480), Jun(160, Pose.Sleep, 1.6f))),
        ("mei", "And this was your first trip.",
            Old(Place.Street, Pic("pushchair", 100, -120, 620), Jun(130, Pose.Wave, 1.1f, -110), Friend("dad", 560, Pose.Push, 1).AtIt())));

    // A baby can't say what it needs.
    public Node V3()
    {
        (string Name, Sprite? Picture)[] things =
            [
                ("bottle", "🍼"),
                ("nappy", PictureOf("nappy")),
                ("rubber duck", "rubber-duck"),
                ("towel", "towel"),
                ("woolly hat", "woolly-hat"),
                ("ball", "⚽"),
                ("teddy", "🧸"),
            ];
        Node PlaceOf(string thing, float x, float y, float size) => LookFirst.PlaceFor(thing,
            things.First(t => t.Name == thing).Picture!,
            x, y, size);
        return LookFirst.ThenBring(new Collider_Drag4(), Place.Bedroom,
            [
                ("mum",
                    "A baby can't say what it needs. You must guess!",
                    Page(Place.Bedroom, Friend("mum", -300, Pose.Shoulders, 1.1f), Jun(330, Pose.Shout, 1.5f))),
                ("mum",
                    "At six o'clock the baby is awake, and now so are we.",
                    Page(Place.Bedroom,
                        Clock(6, 0, -760, 220, 270),
                        Jun(130, Pose.Cheer, 1.5f),
                        Friend("mum", -290, Pose.WakeUp),
                        Friend("dad", 580, Pose.WakeUp, .95f))),
                ("mum",
                    "At noon it sleeps. Quick, have lunch!",
                    Page(Place.Kitchen,
                        Jun(440, Pose.Sleep, 1.3f),
                        Friend("mum", -420, Pose.Eat, 1.05f),
                        Friend("dad", 0, Pose.Eat),
                        Clock(12, 0, -680, 220, 270))),
                ("mum",
                    "It smiled at me, and I'm not tired at all.",
                    Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("mum", -160, Pose.Sleep, 1.1f), Jun(560, Pose.Wave, 1.3f))),
                ("mum",
                    "Waaah! It's morning again, and the baby is hungry.",
                    Page(Place.Bedroom, Jun(0, Pose.Cry, 1.8f), Friend("mum", -600, Pose.Run, 1))),
            ],
            things,
            Needs("bottle", "Glug, glug. Hmm … what smells in here?", "teddy,towel,ball", Small(Pose.Cry), Small(Pose.Drink, "🍼")),
            Needs("nappy", "Clean and dry! Now it's bath time: two things, please.", "bottle,woolly hat,ball",
                AsOne(Small(Pose.Nose), Pic("💨", -330, 60, 210)),
                Small(Pose.Dance)),
            new Lacking(Jun(0, Pose.Cheer, 1, -40), Pic("🛁", 0, -40, 560))
            {
                Answers =
                [
                    new("rubber duck", PlaceOf("rubber duck", -420, 90, 220)),
                    new("towel", PlaceOf("towel", 430, 90, 230), ("mum", "Warm again! But it's cold outside.")),
                ],
                Others = ["bottle", "ball"],
            },
            Needs("woolly hat", "One ear is sticking out. Now it wants to throw something.", "towel,nappy,bottle",
                Small(Pose.Ears), Small(Pose.Cheer, wears: "woolly-hat"),
                new Backdrop(Place.Snow)),
            Needs("ball", "And again, and again! Oh, the moon is up.", "bottle,towel,nappy",
                Small(Pose.Shout), Small(Pose.Kick),
                new Backdrop(Place.Garden)),
            Needs("teddy", "Good night, you two.", "ball,rubber duck,woolly hat",
                Small(Pose.Cry), AsOne(Jun(0, Pose.SleepInBed, 1.15f, -130), Pic("🧸", 330, -20, 180)),
                new Backdrop(Place.Bedroom, Mood.Night)));

        static Node Small(Pose pose, Sprite? holds = null, Sprite? wears = null) => Jun(-30, pose, 1.15f, -130, holds, wears);

        static Lacking Needs(string thing, string reply, string others, Node before, Node after, params IPiece[] look) =>
            new([.. look, before, Friend("mum", -640, Pose.Think, .85f, -130)])
            {
                Answers = [new(thing, LookFirst.PlaceFor(thing, 330, 80, 240, before, after), ("mum", reply))],
                Others = others.Split(','),
            };
    }

    public Node V4() => SteppedTale.Then(new Intro_C8_L18_V4(),
        ChangingPlace.Of(new C8_L18_V4_quiz(), Place.LivingRoom,
            [
                Box(0, 190, 1960, 720, 0, "#E9F2FF", "#CFE0F7"),
                Box(0, -355, 1960, 370, 0, "#C98E5C", "#A9704A"),
                Flat("skirting", 0, -170, 1960, 26, "#FFFDF5", 0),
                Pic("🛋️", 40, -80, 520),
                Table(770, Ground, 300, 180),
            ],
            [
                Spot("wardrobe", -760, 60, 330, 460,
                    Wardrobe(true).At(-760, 50).Sized(.5f),
                    Wardrobe(false).At(-760, 50).Sized(.5f),
                    Pic("👗", -840, -260, 170).Comes(.1f),
                    Pic("👕", -650, -300, 160).Comes(.3f),
                    Pic("🧦", -760, -330, 110).Comes(.5f)),
                Spot("tooth", 40, 300, 300, 300,
                    AsOne(Flat("frame", 40, 300, 290, 290, "#A9704A", 24), Flat("paper", 40, 300, 240, 240, "#FFF3D6", 12), Pic(Baby, 40, 300, 210)),
                    Flat("frame", 40, 300, 290, 290, "#F0B93A", 24),
                    Flat("paper", 40, 300, 240, 240, "#FFF3D6", 12),
                    Pic(Baby, 40, 300, 210),
                    Pic("🦷", 42, 250, 40).Comes(.1f),
                    Pic("✨", 160, 400, 110).Comes(.4f)),
                Spot("tears", -430, -120, 260, 470,
                    Friend("mum", -430, Pose.Hold, .9f, holds: "🧻"),
                    Pill("puddle", -430, -335, 420, 60, "#8AD4F8"), Friend("mum", -430, Pose.Cry, .9f)),
                Spot("stands", 20, -260, 420, 190,
                    Jun(20, Pose.Lie, .95f),
                    Jun(-40, Pose.Cheer, 1), Pic("🐈", 190, -230, 240)),
                Spot("dad", 450, -110, 290, 460,
                    AsOne(Pic("armchair", 450, -150, 420), Friend("dad", 450, Pose.Sit, .8f, -290).Feels(Feeling.Asleep), Pic("💤", 590, 170, 120)),
                    Pic("armchair", 450, -150, 420), Friend("dad", 450, Pose.Dance, .85f, wears: "rubber-duck")),
                Spot("cake", 780, -60, 260, 260,
                    Pic("🎂", 780, -50, 240),
                    Pic("🎂", 780, -50, 240).Rocks(6), Pic("🖐🏻", 700, 20, 120).Moves(720, -20, .1f, .3f), Pic("🖐🏻", 870, 20, 120).Moves(840, -20, .4f, .3f)),
            ],
            ("Who could make the baby laugh?", "dad", "Quack! I can do it again.", "dad"),
            ("Something small and white was new in April.", "tooth", "It bites. Ask Dad.", "mum"),
            ("He pulled at the sofa, and up he went!", "stands", "Look, I'm as tall as the cat!", "jun"),
            ("Who cried when he walked?", "tears", "They were happy tears.", "mum"),
            ("He could crawl, and he could open doors.", "wardrobe", "I tidied up, Mummy!", "jun"),
            ("His first birthday! He couldn't wait.", "cake", "Mmm! What's a spoon?", "jun")),
        ("mum",
            "In January you could only sleep and drink.",
            Page(Place.Snow, Friend("mum", -330, Pose.Hug, 1.1f), Jun(330, Pose.Drink, 1.5f, holds: "🍼"))),
        ("mum",
            "In April you could laugh. You laughed at Dad's hat.",
            Page(Place.Garden,
                Friend("dad", -300, Pose.Dance, 1, wears: "witchs-hat"),
                Jun(300, Pose.Laugh, 1.6f),
                Pic("🐕", 740, -220, 330).Turns(-14, 1, .3f).Turns(14, 1.4f, .4f))),
        ("mum",
            "In July you could crawl. We bought knee pads.",
            Page(Place.Garden, Jun(-700, Pose.Crawl, 1.5f).Walks(-300, .3f), Friend("dad", 400, Pose.Crawl, 1).FacingRight())),
        ("mum",
            "In October you could stand. Then you couldn't.",
            Page(Place.Park,
                Jun(0, Pose.Cheer, 1.7f).Does(Pose.SitOnTheGround, 2.2f),
                Pic("🍂", -560, 200, 170).Moves(-480, -300, .2f, 3),
                Pic("🍁", 520, 300, 170).Moves(620, -320, .5f, 3))),
        ("mum",
            "In December you walked three steps to me.",
            Page(Place.LivingRoom, Jun(-420, Pose.Stand, 1.6f).Walks(40, .4f), Friend("mum", 460, Pose.Kneel, 1.1f), Pic("🎂", 800, -230, 260))),
        ("mum",
            "And I was the baby, because I cried.",
            Page(Place.LivingRoom, Friend("mum", -160, Pose.Cry, 1.15f), Jun(330, Pose.Hold, 1.5f, holds: "🧻"))));

    static Node Wardrobe(bool isFull) => Group("wardrobe", 0, 30, 0, 0,
    [
        Flat("box", 0, 0, 760, 900, "#A9704A", 30),
        Flat("inside", 0, 20, 680, 800, isFull ? "#FFF3D6" : "#5B3A26", 14),
        .. isFull ? new[] { "👗", "👕", "👖" }.Select((c, i) => Pic(c, -210 + i * 210, 120, 270)) : [],
        .. isFull ? [Pic("🧦", -150, -240, 210), Pic("🧣", 150, -240, 230)] : Array.Empty<Node>(),
    ]);

    public Node V5()
    {
        const float Lawn = -98;
        static Node Child(Color shirt, Pose pose, float x = 0) => Friend(Baby, x, pose, 1.2f, Lawn).Dressed(shirt);
        (string Line, Node[] Seen, string One, string Two, string Three)[] asked =
        [
            ("Could you cry loudly?", [Child("#FF8FB8", Pose.Cry), Pic("💦", -220, 180, 170), Pic("💦", 220, 180, 170)],
                "I believe you. My ears are still ringing!", "A quiet baby! Lucky Mum.", "Ask your neighbours!"),
            ("Could you crawl before you walked?", [Child("#FFB84A", Pose.Crawl, -160).Moves(120, Lawn, .3f, 2)],
                "Then you know every carpet.", "Straight up! Like a little tree.", "Look at your old trousers."),
            ("Could you swim at two?", [Pill("water", 0, Lawn + 30, 760, 130, "#7CC8F5"), Child("#FFB84A", Pose.Swim), Pic("🦆", 300, Lawn + 110, 170)],
                "You're half a fish!", "Me neither. I had a duck.", "Were you ever wet? There you are."),
            ("Could you say a word on your first birthday?", [Child("#58BFFF", Pose.Shout, -130), Pic("🎂", 210, Lawn + 120, 260)],
                "Was it \"cake\"?", "You kept the good ones for later.", "Somebody wrote it down, I'm sure."),
            ("Who made you laugh?", [Child("#FFB84A", Pose.Laugh), Pic("🪶", 180, 150, 150).Rocks(30, 3)],
                "They still can, I hope.", "Two people, one joke. Lovely!", "And it never laughed first."),
            ("Who slept next to your bed?", [Pic("🛏️", 0, Lawn + 150, 430), Pic("💤", 60, 330, 150)],
                "They heard every sneeze.", "What did you whisper about?", "A good, quiet friend."),
            ("Who helped you with your first steps?", [Child("#FFB84A", Pose.Walk, -60), Pic("👣", -290, Lawn + 30, 130)],
                "What strong hands!", "You fell together, didn't you?", "Did it have wheels?"),
            ("Who do you help today?", [Friend("jun", -150, Pose.Carry, .95f, Lawn), Pic("🧺", 210, Lawn + 100, 220)],
                "Now it's your turn. Great!", "That's what friends are for.", "It's happy to have you."),
        ];
        var part = new C8_L18_V5
        {
            bigProblems =
            [
                .. asked.Select(a => new BigQuestion
                {
                    _questionText = [a.Line],
                    _questionAudio = [Spoken(a.Line)],
                    _replayText = [a.One, a.Two, a.Three],
                    _replayAudio = Spoken([a.One, a.Two, a.Three]),
                }),
            ],
        };
        Node Buttons(params (string Text, Sprite Picture)[] answers) => Group("buttons", 195, -205, 0, 0, answers.Select((a, i) =>
            Panel($"{i + 1}", (i - 1) * 455, 0, 430, 210, Color.White,
                Pic(a.Picture, 0, 30, 130),
                Text(a.Text, 46, 0, -68, 410, weight: 800)).Calls(part.OnButtonClick)));
        return On(Place.Park, Scene(part,
            Landscape(new(Place.Park), 1.4f, 0, 170),
            Host(Pose.Listen),
            Later(Group("QuizPanel", 195, 0, 0, 0, asked.Select(a => Later(AsOne(a.Seen))))),
            Later(Group("ButtonPanel", 0, 0, 0, 0,
                Buttons(("yes", "👍"), ("no", "👎"), ("I don't know", Doing("jun", Pose.Think))),
                Later(Buttons(("my family", Doing("mum", Pose.Hug, with: "dad")), ("a friend", Doing("bear", Pose.Wave)), ("a toy", "🧸")))))));
    }

    public Node V6() => GapTales.Of(new C8_L18_V6(), Place.Garden,
        ("This is the story of a nappy. Don't laugh!", Page(Place.Garden, Line(), Pic(Nappy, 0, 90, 360).Turns(8, .4f, .6f).Turns(-8, 1.2f, .8f))),
        "Tell my story, too. Drag the words!",
        new("I was a clean white [nappy], and I had a dream.",
            "potato, postman",
            Page(Place.Garden, Line(), Pic(Nappy, -300, 90, 360), Pic("💭", 160, 230, 420), Pic("✈️", 170, 260, 170))),
        new("I [couldn't] fly, so I waited for the wind.",
            "could, was",
            Page(Place.Garden, Line(), Pic(Nappy, 0, 90, 360), Pic("🐌", 600, -290, 200))),
        new("Then it came, and I [could]! Over the house!",
            "couldn't, were",
            Page(Place.Street,
                Pic("blowing-cloud", -620, 200, 480),
                Pic(Nappy, -330, 40, 300).Moves(520, 340, .2f, 2.4f).Turns(200, .2f, 2.4f),
                Pic("🐦", 700, 160, 200))),
        new("A baby saw me and began to [cry]. \"Mine!\"",
            "cook, paint",
            Page(Place.Park, Jun(-160, Pose.Cry, 1.6f), Pic(Nappy, 480, 300, 230).Moves(760, 380, .3f, 2.5f))),
        new("He had to [crawl] all the way to the pond.",
            "drive, ski",
            Page(Place.River,
                Jun(-600, Pose.Crawl, 1.5f).Walks(60, .3f),
                Pic(Noodles, -420, -180, 150).Moves(220, -180, .3f, 2),
                Pic(Nappy, 620, -200, 300))),
        new("Now a duck lives in me. She says I'm just right.",
            "",
            Page(Place.River,
                Pic(Nappy, 0, -220, 620),
                Pic("🦆", 0, 30, 480),
                Pic("🥚", -470, -330, 130),
                Pic("🥚", 440, -340, 130),
                Pic("🥚", 580, -320, 130))));

    static Node Line() => Group("line", 0, 0, 0, 0,
        Flat("rope", 0, 240, 1700, 12, Color.White, 6),
        Flat("pole", -800, -40, 26, 620, "#A9704A", 10),
        Flat("pole", 800, -40, 26, 620, "#A9704A", 10));

    public Node V7()
    {
        (string Line, Sprite Seen, (string Name, Sprite Picture)[] Things)[] asked =
        [
            ("Find four things that you could do.", "👍",
                [("cry", PictureOf("cry")), ("crawl", PictureOf("crawl")), ("sleep", "baby mum"), ("laugh", "baby grandpa")]),
            ("You had no teeth. Find three things that you could eat or drink.", "😋", [("milk", "🥛"), ("porridge", "porridge"), ("banana", "🍌")]),
            ("What did you wear? Find three.", "👕", [("nappy", PictureOf("nappy")), ("socks", "🧦"), ("woolly hat", "woolly-hat")]),
            ("What was in your bed? Find two.", "🛏️", [("teddy", "🧸"), ("dummy", "dummy")]),
            ("And what couldn't you do? Find four!", "👎",
                [
                    ("drive a car", Doing("dad", Pose.Drive)),
                    ("ski", Doing("dad", Pose.Ski)),
                    ("play the violin", Doing("mum", Pose.PlayTheViolin)),
                    ("write a letter", Doing("mum", Pose.Write)),
                ]),
        ];
        return ManyThings.Of(new C8_L18_V7 { rightAudio = Spoken("Well remembered!") }, Place.Market, 6, asked);
    }

    public Node V8()
    {
        (string First, string Second)[] words = [("could", "cried"), ("couldn't", "crawled"), ("was", "drank")];
        var part = new C8_L18_V8();
        const float width = 330, height = 130;
        return WithCounter(GapsUnderPictures.Of(part, Place.Garden,
            [.. words.Select((w, i) => Group($"{i + 1}", 0, 0, width, height,
                Named("back", Side(w.First)),
                Group("face", 0, 0, 0, 0),
                Later("back1", Side(w.Second)),
                RightMark(width, height),
                Later("right1", RightMark(width, height)),
                WrongSign(100)))],
            new("The water was deep, and he [couldn't] swim.", "2", "He couldn't swim, but he could float.", "baby jun", "🌊",
                Where: "place Beach", After: AsOne(
                    Pic("baby jun", 0, 10, 300).Bobs(0, 20, .3f).Bobs(0, 20, 1.1f),
                    Pic("🛟", 0, -80, 300).Bobs(0, 20, .3f).Bobs(0, 20, 1.1f),
                    Pic("🌊", -200, -130, 180),
                    Pic("🌊", 200, -130, 180))),
            new("There was a girl in the glass! Mei [was] surprised.", "3", "She was her own best friend.", "baby mei", "🪞",
                Where: "place Bathroom", After: AsOne(Pic("baby mei", -150, -20, 330), Pic("🪞", 150, 0, 400), Pic("baby mei", 150, 20, 190).Comes(.2f))),
            new("Nobody helped, because she [could] do it alone.", "1", "Pip could open her own door.", Doing("pip", Pose.Cheer), "🐣",
                Where: "place Farm", After: AsOne(Pic("🐣", 0, -90, 260), Pic(Doing("pip", Pose.Jump), 0, -40, 260).Moves(0, 60, .2f, .4f))),
            new("It was noon, and the others slept. She [was] wide awake.", "3", "Owl was never like other owls.", Doing("owl", Pose.Stand), "☀️",
                Where: "place Forest", After: AsOne(Pic(Doing("owl", Pose.Dance), 0, 0, 380), Pic("💤", -220, 100, 130), Pic("💤", 220, 60, 130))),
            new("It was bigger than he was. He [couldn't] lift it.", "2", "He couldn't, so he slept in it.", "baby dad", "🎸",
                Where: "place Room", After: AsOne(Pic("🎸", 0, -10, 420).Turned(-40), Pic("baby dad", 30, -50, 230), Pic("💤", 150, 140, 120).Comes(.5f))),
            new("On hands and knees he [crawled] to the biscuits.", "2", "He crawled home with two in his nappy.", "baby jun crawls", "🍪",
                Where: "place Kitchen", After: AsOne(
                    Pic("baby jun crawls", 180, -40, 330).Moves(20, -40, .1f, 1.2f),
                    Pic("🍪", -200, -130, 110),
                    Pic("🍪", -230, -50, 110))),
            new("It was full a minute ago. She [drank] it all.", "3", "She drank it and looked at Jun's.", "baby mei", "🍼",
                Where: "place Bedroom", After: AsOne(
                    Pic("baby mei", -150, -20, 330),
                    Pic("🍼", 0, -60, 130).Turned(100),
                    Pic("baby jun", 170, -40, 260),
                    Pic("🍼", 200, 120, 130))),
            new("Big drops fell on the floor. He [cried] all day.", "1", "He cried, and then he sat on Teddy.", Doing("bear", Pose.Cry), "🧸",
                Where: "place Bedroom", After: AsOne(
                    Pic("🧸", 30, -150, 190),
                    Pic(Doing("bear", Pose.Sit), 0, 20, 360),
                    Pic("💧", -190, 40, 90).Moves(-190, -150, .3f, .7f))),
            new("The rabbit hole was just wide enough. He [crawled] in.", "2", "He crawled in, and Rabbit made tea.", "baby grandpa", "🕳️",
                Where: "place Meadow", After: AsOne(
                    Pic("🕳️", 0, -130, 330),
                    Pic(Doing("rabbit", Pose.Drink, "🍵"), -110, 30, 320),
                    Pic("baby grandpa", 130, -10, 260))),
            new("His moustache was white. He [drank] from the bucket.",
                "3", "He drank until the cow said stop.",
                Doing("fox", Pose.Drink),
                "🪣",
                Where: "place Farm", After: AsOne(Pic(Doing("fox", Pose.Drink), -150, 0, 330), Pic("🐄", 140, -20, 310).Rocks(10)))), part, Grows.Tree);

        static Node Side(string word) => Panel("", 0, 0, width, height, Color.White, Text(word, 64, 0, 0, width - 20, weight: 800));
    }
}
