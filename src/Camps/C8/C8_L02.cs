using System.Runtime.CompilerServices;
using static Kestova.Camps.Felt;
using static Kestova.Lessons.Scenic;
using static Kestova.Lessons.Stands;

namespace Kestova.Camps;

/// <summary>Panda was ill, and nine friends brought him nine soups. Then all nine of them sneeze.</summary>
public sealed class C8_L02 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A long, long day", "😴");

    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.LivingRoom,
        Place.Street,
        Place.Theatre,
        Place.Hills,
        Place.Hospital,
        Place.Night,
        Place.Park,
    ];

    public override string[] Hosts => ["mei", "panda", "panda", "zarir", "mei", "owl", "mouse", "panda"];

    public override Word[] Words =>
    [
        new("last night", LastNight),
        new("nervous", Nervous),
        new("lonely", Lonely),
        new("proud", Proud),
        new("confused", Confused),
        new("calm", Calm),
    ];

    public override Phrase[] Phrases => ["Were you nervous?", "No, I wasn't. I was tired."];

    public override Phrase[] Tale => ["Panda was ill and lonely all day.", "Then there was a knock at the door, and another, and another: soup from nine friends!"];

    const string Soup = "soup", LastNight = "last night", Nervous = "nervous rabbit", Lonely = "lonely mouse", Proud = "proud dad", Confused = "confused fox", Calm = "calm owl";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(LastNight, () =>
        [
            Flat("frame", 0, 0, 520, 560, "#A9704A", 40),
            Flat("window", 0, 0, 450, 490, "#24305E", 24),
            Pic("🌙", 60, 80, 230),
            Pic("⭐", -130, 150, 70),
            Pic("⭐", -110, -110, 60),
            Flat("bar", 0, -40, 450, 22, "#A9704A", 0),
        ]);
        Sprite.Paint(Nervous, () =>
        [
            Friend("rabbit", 40, Pose.Knees, .98f, -290).Feels(Feeling.Scared),
            Flat("curtain", -220, 0, 150, 600, "#E5484D", 20),
            Flat("fold", -250, 0, 40, 600, "#B8323A", 20),
        ]);
        Sprite.Paint(Lonely, () =>
        [
            Friend("mouse", 0, Pose.Stand, 1.15f, -290).Feels(Feeling.Sad),
            Flat("table", 0, -130, 590, 70, "#C98E5C", 20),
            .. SideBySide(5, 118).Select(x => Pic("🪑", x, -220, 140)),
        ]);
        Sprite.Paint(Proud, () =>
        [
            Friend("dad", 0, Pose.Stand, 1.05f, -360).Feels(Feeling.Proud),
            Pic("🥇", 0, -80, 190),
        ]);
        Sprite.Paint(Confused, () =>
        [
            Friend("fox", 0, Pose.Think, .95f, -270).Feels(Feeling.Surprised),
            Pic("❓", 200, 190, 170),
            Pic("👞", -215, -200, 170),
            Pic("👞", 215, -200, 170),
        ]);
        Sprite.Paint(Calm, () =>
        [
            Friend("owl", 0, Pose.Stand, .95f, -180).Feels(Feeling.Asleep),
            Pic("🛁", 0, -130, 560),
        ]);
    }

    // Soup bowls that are eaten empty, one on the other.
    static IEnumerable<Node> Bowls(float x, int count, float fallsAt = -1) => Enumerable.Range(0, count).Select(i =>
    {
        var bowl = Pic("plain-bowl", x, -280 + i * 74, 170);
        return fallsAt < 0 ? bowl : bowl.Moves(x + 90 + i * 75, -290, fallsAt + i * .08f, .7f).Turns(-150, fallsAt + i * .08f, .7f);
    });

    static Node Bed(float x, params IEnumerable<IPiece?> with) => Page(Place.Bedroom, [Friend("panda", x, Pose.SitOnTheGround, 1.15f), .. with]);

    static Node AtNight(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Bedroom, Mood.Night), with);

    public Node V1() => Story(
        ([("mei", "Good morning, Panda! Were you all right last night?")],
            Bed(260, [.. Bowls(-80, 5), .. Bowls(620, 6), Friend("mei", -560, Pose.Knock, 1.15f)])),
        ([("panda sick", "I was ill all day. I was so lonely.")],
            AtNight(
                Friend("panda", 100, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Sick),
                Clock(11, 40, -420, 230, 260),
                Pic("lamp", -620, -190, 300))),
        ([("panda scared", "Then it was dark. Knock, knock!")],
            AtNight(
                // With soup.
                ShadowOf(Doing("bear", Pose.Hold, Soup), 900).At(-430, 20).Comes(1.2f),
                Friend("panda", 480, Pose.Shoulders, 1.1f).Feels(Feeling.Scared))),
        ([("bear", "It's only me! Here's hot soup.")],
            AtNight(
                Friend("bear", -950, Pose.Hold, 1.2f, holds: Soup).Walks(-260),
                Friend("panda", 380, Pose.SitOnTheGround, 1.15f).Feels(Feeling.Happy))),
        ([("panda", "I was calm again. And then … Knock, knock, knock!")],
            AtNight(
                Friend("panda", -120, Pose.Drink, 1.15f, holds: Soup).Feels(Feeling.Content).Feels(Feeling.Surprised, 2.6f),
                Friend("bear", -560, Pose.Listen, 1.1f),
                Pic("🚪", 620, 20, 720).Turns(3, 2.6f, .1f).Turns(-3, 2.8f, .1f).Turns(3, 3, .1f).Turns(0, 3.2f, .1f))),
        ([("rabbit", "Carrot soup!"), ("fox", "Sausage soup!"), ("owl", "Mushroom soup!")],
            AtNight(
                Friend("panda", -620, Pose.SitOnTheGround, 1.1f).Feels(Feeling.Surprised),
                Friend("rabbit", -190, Pose.Hold, 1.1f, holds: Soup),
                Friend("fox", 180, Pose.Hold, 1.1f, holds: Soup),
                Friend("owl", 530, Pose.Hold, 1.1f, holds: Soup),
                Friend("mouse", 820, Pose.Hold, 1.1f, holds: Soup))),
        ([("panda surprised", "Nine friends and nine soups! I was confused.")],
            AtNight(
            [
                .. new[] { "bear", "fox", "owl", "mouse" }.Select((who, i) => Friend(who, -760 + i * 300 + (i > 1 ? 620 : 0), Pose.Beckon, .9f, -200).Floating()),
                Friend("panda", 0, Pose.SitOnTheGround, 1.2f, -230).Floating().Feels(Feeling.Surprised),
                .. SideBySide(9, 200).Select((x, i) => Pic(Soup, x, -300 - i % 2 * 60, 200).Floating().Comes(i * .15f)),
            ])),
        ([("mei", "Were you nervous?")],
            Bed(260, Friend("mei", -420, Pose.Think, 1.15f), Pic(Soup, 620, -270, 200), Pic(Soup, 800, -270, 200))),
        ([("panda proud", "No, I wasn't. I was full!")],
            Page(Place.Bedroom,
            [
                .. Bowls(560, 8),
                Pic("plain-bowl", 560, 700, 170).Moves(560, 312, .6f, .7f),
                Friend("panda", 60, Pose.Cheer, 1.25f).Feels(Feeling.Proud),
                Friend("mei", -480, Pose.Laugh, 1.1f),
            ])),
        ([("bear", "A … a … achoo!")],
            Page(Place.Bedroom,
            [
                Friend("bear", -680, Pose.Sneeze, 1.1f),
                Friend("rabbit", -330, Pose.Sneeze, 1.05f),
                Friend("fox", -10, Pose.Sneeze, 1.05f),
                .. Bowls(300, 9, fallsAt: 1.2f),
            ])),
        ([("panda", "Oh dear. Now I must make nine soups!")],
            Page(Place.Kitchen,
                Friend("panda", 120, Pose.Cook, 1.2f),
                Friend("mei", -420, Pose.Laugh, 1.1f),
                Pic("🥕", 620, -290, 170),
                Pic("🍄", 780, -290, 170))));

    public Node V2() => NameThem(
    [
        Taught("nervous", "My knees are like jelly, and my hands are wet."),
        Taught("lonely", "Ten chairs, and only one mouse."),
        Taught("proud", "This medal is for my little girl!"),
        Taught("confused", "Which foot is this for?"),
        Taught("calm", "Warm water, and no telephone."),
        Taught("last night", "The moon was round last night."),
    ], tells: true, housed: false).OnceNamed(Podiums(6),
        AsOne(Up("rabbit", Pose.Knees).Feels(Feeling.Scared).Trembles(), Pic("💧", -90, 120, 60).Moves(-100, -40, .4f, .8f)),
        AsOne(Pic("🪑", -95, -50, 120).Comes(.2f), Pic("🪑", 95, -50, 120).Comes(.5f), Up("mouse", Pose.Stand, size: .62f).Feels(Feeling.Sad)),
        AsOne(Up("dad", Pose.Cheer, size: .46f).Feels(Feeling.Proud), Pic("🥇", 90, 140, 110).Comes(.3f).Wobbles(14, .6f)),
        AsOne(Up("fox", Pose.Think).Feels(Feeling.Surprised), Pic("👞", -100, -80, 90).Hops(), Pic("👞", 100, -80, 90).Hops(.5f)),
        AsOne(Pic(Calm, 0, 0, 270), Pic("🫧", -70, 0, 90).Moves(-90, 170, .2f, 1.6f), Pic("🫧", 80, 0, 70).Moves(90, 190, .6f, 1.6f)),
        AsOne(Pic(LastNight, 0, 10, 250), Pic("🌕", -60, -60, 90).Moves(30, 60, .2f, 1.5f)));

    // Houses without gaps or names.
    static Node[] Front() => [Box(0, 40, 1960, 760, 0, "#F8DDB4", "#E9C08B"), Box(0, 450, 1960, 130, 0, "#E07A62", "#C45F4A")];

    static Node Tired(float x, float size) => Friend("panda", x, Pose.Stand, size).Feels(Feeling.Tired);

    public Node V3()
    {
        // The first one is there for who turns back.
        (string Line, string Feeling, Node Page)[] tale =
        [
            ("This is the story of one very big pot.", "",
                Page(Place.Kitchen, Friend("panda", 0, Pose.Cook, 1.3f))),
            ("Nine friends were ill, and Panda was the cook.", "busy",
                Page(Place.Kitchen, Friend("panda", 420, Pose.Cook, 1.2f), Friend("bear", -640, Pose.Sneeze, 1.05f), Friend("fox", -250, Pose.Sneeze, 1.05f))),
            ("In the morning Panda was calm. The soup was ready.", "calm",
                Page(Place.Kitchen, Pic("☀️", -90, 230, 140), Friend("panda", 380, Pose.Hold, 1.3f, holds: Soup).Feels(Feeling.Content))),
            ("Nine doors and no names! He was confused.", "confused",
                Page(Place.Street,
                [
                    .. Front(),
                    .. SideBySide(9, 206).Select(x => Pic("🚪", x, -10, 370).Floating()),
                    Friend("panda", 0, Pose.Think, .85f, -440).Feels(Feeling.Surprised).Looks(-8).Looks(8, 0, 1.2f).Looks(-8, 0, 2.2f),
                ])),
            ("There was a big dog behind door three. Panda was nervous.", "nervous",
                Page(Place.Street, AsOne(Front()), Pic("scenery/open door", 430, -20, 760).Floating(), Panel("sign", 430, 420, 130, 120, Color.White, Text("3", 110, 0, 0, 120, 115, weight: 800)),
                    Friend("🐕", 430, Pose.Laugh, 1.6f, -430).Comes(.8f), Pic("💢", 130, 200, 230).Comes(1.1f), Friend("panda", -380, Pose.Hold, 1.15f, holds: Soup).Feels(Feeling.Scared))),
            ("Everybody was asleep at lunchtime. Panda was lonely.", "lonely",
                Page(Place.Snow, Friend("panda", -280, Pose.Eat, 1.15f, holds: Soup).Feels(Feeling.Sad), Pic("⛄", 360, -60, 620))),
            ("At four o'clock the last pot was empty. He was proud!", "proud",
                Page(Place.Street,
                    Friend("panda", 0, Pose.Cheer, 1.25f).Feels(Feeling.Proud),
                    Friend("rabbit", 420, Pose.Clap),
                    Friend("fox", 730, Pose.Clap),
                    Clock(4, 0, -580, 120, 280))),
            ("His feet were as heavy as stones. He was tired.", "tired",
                Page(Place.Street, Tired(-380, 1.15f).Walks(-260, .2f), Friend("snail", 0, Pose.Run, 1.2f).Walks(640, .2f))),
            ("His bed was warm last night. He was happy.", "happy",
                Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("panda", 60, Pose.SleepInBed, 1.25f), Pic("🧸", -480, -210, 280))),
        ];
        (string Said, string Before, string Word, string[] Others, Node Face, Backdrop Where, Sprite Then)[] asked =
        [
            ("The dog was big, and it was loud.", "He was …", "nervous", ["proud", "calm"], Face(Feeling.Scared), new(Place.Street), "🐕"),
            ("Is this Owl's door or Fox's door?", "He was …", "confused", ["happy", "tired"], Face(Feeling.Surprised, Pose.Think), new(Place.Street), "🚪"),
            ("No friend, only a snowman.", "He was …", "lonely", ["proud", "calm"], Face(Feeling.Sad), new(Place.Snow), "⛄"),
            ("\"I was the best cook in town!\"", "He was …", "proud", ["lonely", "nervous"], Face(Feeling.Proud), new(Place.Kitchen), "🏅"),
            ("His legs were like stones.", "He was …", "tired", ["confused", "proud"], Face(Feeling.Tired), new(Place.Street, Mood.Evening), "🪨"),
            ("No hurry, no noise, good soup.", "He was …", "calm", ["nervous", "lonely"], Face(Feeling.Content, Pose.Hold), new(Place.Kitchen), Soup),
            ("A pillow, a blanket, a bear to hug.", "He was …", "happy", ["bored", "confused"], Face(Feeling.Happy), new(Place.Bedroom, Mood.Night), "🧸"),
        ];
        int NumberOf(string feeling) => Array.FindIndex(tale, t => t.Feeling == feeling) is >= 0 and var at ? at : tale.Length;

        var part = new C8_L02_V3
        {
            contentList = [.. tale.Select(t => t.Line), ""],
            clipList = new Clip?[C8_L02_V3.WrongClip + 1],
            correctAnswerList = [.. asked.Select(a => NumberOf(a.Word))],
        };
        for (var i = 0; i < tale.Length; i++) part.clipList[i] = Spoken(tale[i].Line);
        for (var i = 0; i < asked.Length; i++) part.clipList[C8_L02_V3.FirstQuestion + i] = Spoken($"{asked[i].Said} {asked[i].Before}");
        part.clipList[C8_L02_V3.RightClip] = Spoken("Yes, that's how he was.");
        part.clipList[C8_L02_V3.WrongClip] = Spoken("No, he wasn't. Look at his face!");
        part.quizItemsList = [.. asked.Select((a, q) => Later(Group($"question {q + 1}", 0, 0, World.Width, World.Height,
        [
            Page(a.Where).Calm(),
            a.Face,
            Panel("paper", 250, 190, 1160, 420, "#FFFDF5",
                Text(a.Said, 62, 0, 95, 1100, weight: 800),
                Text(a.Before, 70, -290, -80, 400, weight: 800)),
            Group("slot", 400, 110, 460, 150,
                new Shape { Color = Color.White, Radius = 44, Border = 8, BorderColor = Color.SoftInk.Fade(.45f) },
                new InventorySlot(),
                Later("right", AsOne(Text(a.Word, 70, 0, 0, 440, color: Color.Green.Darker(.3f), weight: 800), Pic(a.Then, 310, -10, 190).Hops()))),
            // They swim in soup.
            Pill("soup", 250, -215, 1240, 250, "#C8643C"),
            Pill("soup", 250, -210, 1180, 200, "#F2A24B"),
            .. a.Others.Append(a.Word).Order(StringComparer.Ordinal).Select((word, i) => Home(Group(word, 0, 0, 330, 130,
                new Shape { Color = Color.White, Radius = 44, Shadow = 8 },
                new DraggableItem { itemIdx = NumberOf(word) },
                Text(word, 62, 0, 0, 310, weight: 800)), 250 + (i - 1) * 365, -210)),
        ])))];
        part.introPanel = new Node("tale") { With = { tale.Select((t, i) => i == 0 ? t.Page : Later(t.Page)) } }.Fill();
        part.quizPanel = Later(new Node("quiz") { With = { part.quizItemsList } }.Fill());
        var scene = Scene(part, part.introPanel, part.quizPanel);
        scene.Add(new DragDropPart { needStayFirstPosAfterRightDrop = true });
        return On(Place.Street, scene);

        static Node Face(Feeling feeling, Pose pose = Pose.Stand) => Friend("panda", -650, pose, 1.2f, holds: pose == Pose.Hold ? Soup : null).Feels(feeling);
    }

    public Node V4() => AskedGrids.Of(new C8_L02_V4(), Place.Theatre, "Last night was our big show. Look at the faces!",
        [
            Guest("nervous", Feels("rabbit", Feeling.Scared, Pose.Knees), "Rabbit was nervous before her song.",
                Seat("rabbit", Pose.Knees, Feeling.Scared).Trembles(), Pic("🎤", 110, -40, 110)),
            Guest("confused", Feels("fox", Feeling.Surprised, Pose.Think), "Fox was confused. He was on the wrong stage!",
                Pic("🎪", 100, -30, 150).Comes(.5f), Seat("fox", Pose.Think, Feeling.Surprised), Pic("❓", -110, 70, 80).Wobbles(14, .4f)),
            Guest("proud", Feels("dad", Feeling.Proud, Pose.Clap), "Dad was proud of Mei.",
                Seat("dad", Pose.Clap, Feeling.Proud, .32f), Friend("mei", 110, Pose.Bow, .3f, -112)),
            Guest("lonely", Feels("mouse", Feeling.Sad), "Mouse was lonely in the last row.",
                Pic("🪑", -110, -50, 130).Comes(.2f), Pic("🪑", 110, -50, 130).Comes(.5f), Seat("mouse", Pose.Stand, Feeling.Sad, .48f)),
            Guest("calm", Feels("owl", Feeling.Content, Pose.Hold, "🍵"), "Owl was calm. Her tea was hot.",
                Friend("owl", -20, Pose.Drink, .38f, -112, "🍵").Feels(Feeling.Content), Pic("🫖", 90, -60, 110).Wobbles(8, .3f)),
            Guest("bored", Feels("jun", Feeling.Bored), "Jun was bored. The speech was so long!",
                Seat("jun", Pose.Stand, Feeling.Bored), Pic("💬", 110, 40, 70).Grows(2, .2f, 2)),
            Guest("tired", Feels("snail", Feeling.Tired), "Snail was tired after five stairs.",
                Pic("stairs", 70, -20, 200), Seat("snail", Pose.Stand, Feeling.Tired).Moves(-60, -112, .2f, 1.5f)),
            Guest("hungry", Feels("bear", Feeling.Hungry), "Bear was hungry. His popcorn was gone.",
                Seat("bear", Pose.Knees, Feeling.Hungry), Pic("🍿", 110, -40, 110).Turns(-170, .3f, .6f)),
            Guest("worried", Feels("mum", Feeling.Worried, Pose.Head), "Mum was worried. Where was her hat?",
                Seat("mum", Pose.Head, Feeling.Worried, .32f), Pic("👒", 60, 130, 90).Moves(130, -80, .2f, 1.2f)),
            Guest("scared", Feels("pip", Feeling.Scared, Pose.Ears), "Pip was scared of the big drum.",
                Seat("pip", Pose.Ears, Feeling.Scared, .45f).Trembles(), Pic("🥁", 100, -30, 150).Hops()),
            Guest("happy", Feels("grandma", Feeling.Happy, Pose.Hold, "💐"), "Grandma was happy about the flowers.",
                Seat("grandma", Pose.Cheer, Feeling.Happy), Pic("💐", -160, 120, 110).Moves(-100, -60, .1f, .6f), Pic("💐", 160, 120, 110).Moves(100, -60, .4f, .6f)),
            Guest("surprised", Feels("panda", Feeling.Surprised, Pose.Hold, "🎺"), "Panda was surprised. A fish was in his trumpet!",
                Friend("panda", -40, Pose.Hold, .37f, -112, "🎺").Feels(Feeling.Surprised), Pic("🐟", 0, -40, 80).Moves(120, 60, .2f, .5f).Moves(130, -80, .7f, .4f), Pic("💦", 130, -70, 80).Comes(1.1f)),
        ],
        ("Boom, boom! She was under her chair.", "scared", "She's small and yellow."),
        ("His tummy was louder than the music.", "hungry", "He likes cake, too."),
        ("All the seats next to her were empty.", "lonely", "Look in the last row."),
        ("\"That's my girl!\" Who was that?", "proud", "It was Mei's song, too."),
        ("Was this a circus or a theatre? Who was not sure?", "confused", "He's orange."),
        ("Her ears were in her mouth before the song.", "nervous", "She has long ears."),
        ("A fish? A drum? / \"More tea, please.\" Who was that?", "calm", "She has big eyes."),
        ("Row one was wet after his song. Who was it?", "surprised", "He has a trumpet."))
        // Everybody sits in a box of their own, with a golden rim.
        .Lying(Group("boxes", 160, 38, 0, 0, InRows(12, 4, 362, 250).Select(at => Group("box", at.X, at.Y, 350, 240,
            new Shape { Color = "#5B1D3A", Bottom = "#8E2F4C", Radius = 60, Border = 12, BorderColor = "#F2B640", Touchable = false }))));

    static Cell Guest(string feeling, Sprite face, string line, params Node[] doing) => new(feeling, face, line, Lives: AsOne(doing));

    static Node Seat(string who, Pose pose, Feeling feeling, float size = .37f) => Friend(who, 0, pose, size, -112).Feels(feeling);

    public Node V5() => Song("mei,panda",
        ("Were you nervous in the night?",
            Page(Place.Night, Pic("⛺", 240, -60, 680), ShadowOf("🐻", 260).At(240, -90), Friend("mei", -480, Pose.Sing, 1.15f))),
        ("No, I wasn't. There was light!",
            Page(Place.Night,
            [
                Friend("panda", 0, Pose.Dance, 1.2f),
                .. InRows(10, 5, 350, 420, 0, 180).Select((at, i) => Pill("firefly", at.X + i % 3 * 50, at.Y, 36, 36, "#FFF07A").Comes(.3f + i * .2f)),
            ])),
        ("Were you lonely by the sea?",
            Page(Place.Beach, Pic("🪨", 280, -270, 420), Friend("panda", 280, Pose.Sit, 1.05f, -190), Friend("mei", -460, Pose.Sing, 1.15f))),
        ("No! My friends were there with me.",
            Page(Place.Beach,
                Friend("panda", 0, Pose.Dance, 1.15f),
                Friend("fox", -700, Pose.Cheer),
                Friend("bear", -360, Pose.Cheer),
                Friend("rabbit", 350, Pose.Cheer),
                Friend("pip", 660, Pose.Cheer))));

    public Node V6() => Dialogue(
        ("owl listens", "How were you last night, Bear?", "bear sitontheground"),
        ("bear sick holds 🌡️", "I was hot, and I was confused."),
        ("owl holds 🔦", "Were you ill?", "bear mouth"),
        ("bear tired sleepinbed", "No, I wasn't. I was tired.", "owl surprised"),
        ("zarir tired crawls comes", "And I was in that bed first!", "bear surprised sleepinbed, owl surprised"),
        ("owl laughs", "You need a holiday, and Bear needs a map.", "bear happy holds 🗺️, zarir tired sitontheground"));

    public Node V7() => Shadows(
    [
        new("Rabbit", Nervous, "She was nervous.", ""),
        new("Dad", Proud, "He was proud.", ""),
        new("Fox", Confused, "He was confused.", ""),
        new("Owl", Calm, "She was calm.", ""),
        new("Mouse", Lonely, "She was lonely.", ""),
    ]);

    public Node V8()
    {
        (string Line, Sprite Clue, string Answer, Sprite Face, string Reply, Sprite Gets)[] asked =
        [
            ("My first day at school. My hands were wet!", "🏫", "nervous", Feels("rabbit", Feeling.Scared, Pose.Knees), "Yes. But my teacher was nice.", "🍎"),
            ("There were ten chairs at the table, and nine were empty.", "🪑", "lonely", Feels("mouse", Feeling.Sad), "Yes. Now we sit with her!", "🐥"),
            ("\"I was first! Look at my medal!\"", "🥇", "proud", Feels("dad", Feeling.Proud), "Yes, it was gold.", "🏆"),
            ("The map was upside down. Left or right?", "🗺️", "confused", Feels("fox", Feeling.Surprised, Pose.Think), "Yes. Turn it round!", "🧭"),
            ("A warm bath, a good book, no noise.", "🛁", "calm", Feels("owl", Feeling.Content, Pose.Hold, "🍵"), "Yes. Shh!", "📖"),
            ("It was midnight, and his eyes were small.", "🕛", "tired", Feels("panda", Feeling.Tired), "Yes. Good night!", "💤"),
            ("His plate was empty, and so was he.", "🍽️", "hungry", Feels("bear", Feeling.Hungry), "Yes. More noodles, please!", "🍜"),
            ("The film was three hours long. Nobody was in it!", "🎬", "bored", Feels("jun", Feeling.Bored), "Yes. Only grass and rain.", "🌧️"),
            ("What was that under the bed? Oh, a sock.", "🧦", "scared", Feels("pip", Feeling.Scared, Pose.Ears), "Yes, but only for a moment.", "🧦"),
            ("Nine friends were at the door with a cake.", "🎂", "happy", Feels("grandma", Feeling.Happy, Pose.Cheer), "Yes! Come in, come in!", "🎂"),
        ];
        const string no = "Hmm. Listen once more!";
        // The answers stand in another order than the balloons.
        int[] order = [3, 0, 4, 2, 1];
        var part = new C8_L02_V8
        {
            commonAnswer = true,
            bigProblems =
            [
                .. asked.Select((a, i) => AskAndReply(a.Line, $"{10 + i}", a.Reply, no)),
            ],
        };
        return WithCounter(On(Place.Park, Scene(part, Host(), Bank("ButtonPanel", 0), Later(Bank("ButtonPanel1", 5)))), part, Grows.Cake);

        Node Bank(string name, int first) => Group(name, 190, 0, 0, 0,
        [
            .. SideBySide(5, 268).Select((x, i) => Balloon(first + i, x)),
            .. SideBySide(5, 268).Select((x, i) => Answer(first + order[i], x)),
        ]);

        Node Balloon(int number, float x)
        {
            var full = Balloons.Full(Balloons.Colours[number % 6], 0, 0, 190, $"{number + 1}");
            return Group($"{number}", x, 255, 200, 250,
                new Shape { Color = Color.Clear },
                full,
                Later("right", Group("", 0, 0, 200, 200, new Instead { of = full }, new PopUp(), Pic(asked[number].Clue, 0, 0, 190)))).Calls(part.OnButtonClick);
        }

        Node Answer(int number, float x) => Group($"{10 + number}", x, -135, 260, 340,
            new Shape { Color = Color.Clear },
            Pill("lawn", 0, -88, 250, 60, "#5FAE4A"),
            Pic(asked[number].Face, 0, 45, 280),
            Pill("sign", 0, -125, 250, 74, Color.White, Text(asked[number].Answer, 48, 0, 0, 240, weight: 800)),
            Later(Group("right", 0, 0, 260, 340, new Sparkling(), Pic(asked[number].Gets, 70, 120, 150).Hops())),
            WrongSign(150)).Calls(part.OnButtonClick);
    }
}
