using System.Runtime.CompilerServices;
using static Kestova.Lessons.SentenceStages;

namespace Kestova.Camps;

/// <summary>Bear runs into the lake in his coat. He needs a towel, the sun and a hug, and then all are wet.</summary>
public sealed partial class C7_L24 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What do you need?", "🧳");

    public override Place[] Places =>
    [
        Place.Beach,
        Place.LivingRoom,
        Place.Restaurant,
        Place.Street,
        Place.Street,
        Place.Farm,
        Place.Airport,
        Place.Snow,
    ];

    public override string[] Hosts => ["panda", "owl", "bear", "pip", "mei", "fox", "rabbit", "mouse"];

    public override Word[] Words =>
    [
        new("need", Need),
        new("towel", Towel),
        new("warm clothes", Clothes),
        new("stethoscope", Stethoscope),
        new("oven", Oven),
    ];

    public override Phrase[] Phrases => ["He's cold. He needs warm clothes.", ("A farmer needs a tractor.", "🚜")];

    public override Phrase[] Tale => ["Bear jumps into the lake and forgets to take his clothes off.", "What does he need now?"];

    const string
        Need = "snail with an empty hand",
        Clothes = "coat, scarf and gloves",
        Towel = "towel",
        Stethoscope = "🩺",
        Oven = "oven",
        Fan = "a fan that blows",
        Doctor = "👩🏻‍⚕️", BakerHead = "👨🏻‍🍳", FarmerHead = "👨🏻‍🌾", Peg = "peg", Blanket = "red blanket", Wheel = "wheel of a car";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Need, 512, () => Group("", 0, 0, 560, 560,
            Pic("💭", 90, 130, 300),
            Text("?", 190, 90, 160, 200, color: Color.Orange, weight: 800),
            Pic("🐌", -90, -130, 300),
            Pic("🫴🏻", 150, -170, 180)));
        Sprite.Paint(Clothes, 512, () => Group("", 0, 0, 560, 560, Pic("🧥", -30, 20, 470), Pic("🧣", -30, 130, 230), Pic("🧤", 170, -170, 220)));
        Sprite.Paint(Fan, 512, () => Group("", 0, 0, 560, 560,
        [
            Flat("foot", 0, -240, 260, 50, "#5B6E91", 25),
            Flat("pole", 0, -140, 40, 200, "#5B6E91", 10),
            Pill("cage", 0, 70, 390, 390, "#5B6E91"),
            Pill("air", 0, 70, 350, 350, "#E4F4FF"),
            .. Enumerable.Range(0, 3).Select(i => Group("blade", 0, 70, 0, 0, Pill("blade", 0, 90, 110, 150, "#3D9BFF")).Turned(i * 120)),
            Pill("middle", 0, 70, 80, 80, Color.Orange),
        ]));
        Sprite.Paint(Blanket, 512, () => Group("", 0, 0, 560, 560, Duvet(0, 0, 500, 400, Color.Red)));
        Sprite.Paint(Wheel, 512, () => Group("", 0, 0, 560, 560, Scenic.Oval(0, 0, 520, 520, "#3B3F58", "#23263A"), Scenic.Oval(0, 0, 300, 300, "#C9D3E4", "#8FA3BC"), Scenic.Oval(0, 0, 90, 90, "#5B6E91")));
        Sprite.Paint(Peg, 128, () => Flat("peg", 0, 0, 34, 120, "#E0A878", 10));
    }

    static Node Line(float y) => Flat("line", 0, y, 2000, 10, "#8A5A3C", 0);

    // Whoever is wet hangs by the sleeves.
    static Node[] Hung(string who, float x, float size = .9f, float top = 300)
    {
        var friend = Friend(who, x, Pose.Cheer, size, -170);
        return [friend.Floating(), .. SideBySide(2, 170 * size).Select(side => Pic(Peg, x + side, top, 90)), Pic("💧", x + 30, -300, 60)];
    }

    // His coat is as brown as a tent.
    static Node InHisCoat(float x, Pose pose, float size = 1.15f, float y = Ground) =>
        Friend("bear", x, pose, size, y).Dressed("#F04B52", "#3D6FD9", shoes: "#3B4A66");

    // Water from side to side.
    static Node InTheLake(params IEnumerable<IPiece?> there) => View(new(Place.River), 1.5f, 0, 130, [Flat("water", 0, -330, 2000, 500, "#3D9BFF", 0), .. there, Flat("wave", 0, -430, 2000, 330, "#3D9BFF", 60)]);

    public Node V1() => Story(
        ([("bear happy", "A lake! I'm coming!")],
            Page(Place.River,
                Pic("🌞", 480, 330, 230).Floating(),
                InHisCoat(620, Pose.Run, 1.2f).Walks(-60, .2f),
                Friend("panda", -560, Pose.Stand, 1.05f).Feels(Feeling.Surprised, 1))),
        ([("panda scared", "Bear! Stop! You're still wearing your …")],
            Page(Place.River,
                Friend("panda", 540, Pose.Shout, 1.15f),
                Pic("💦", -640, -60, 330).Floating().Comes(1),
                InHisCoat(-160, Pose.Jump, 1.05f, -280))),
        ([("bear happy", "The water is lovely!"), ("panda", "You need swimming trunks, Bear!")],
            // Only his head and his back look out.
            InTheLake(InHisCoat(-160, Pose.Swim, 1.6f, -440), Flat("wave", 0, -370, 2000, 460, "#3D9BFF", 60), Pic("🐟", 620, 60, 230).Floating().Bobs(0, 60, .3f))),
        ([("bear surprised", "Why? … Oh.")],
            InTheLake(
                Scenic.Oval(0, -250, 1000, 190, "#F04B52", "#C2303C"),
                InHisCoat(0, Pose.Hold, 1.25f, -540).Feels(Feeling.Surprised).Looks(0, 8).Floating(),
                Pic("🐟", 330, -130, 190).Floating())),
        ([("bear", "Brrr!")],
            Page(Place.River,
                InHisCoat(0, Pose.Shoulders, 1.3f).Feels(Feeling.Worried),
                Pic("🐟", 150, -90, 170),
                Pic("💧", -190, -60, 90),
                Pic("💧", 250, 60, 90),
                Pic("puddle", 0, -370, 460))),
        ([("mei worried", "He's cold. He needs warm clothes.")],
            View(Place.River, 1.3f, Mood.Day,
                InHisCoat(160, Pose.Shoulders, 1.2f).Feels(Feeling.Worried).Trembles(),
                Friend("mei", -480, Pose.Point, 1.2f).FacingRight())),
        ([("rabbit", "He can have mine!")],
            View(Place.River, 1.6f, Mood.Day,
                InHisCoat(-330, Pose.Shrug, 1.25f).Meant(),
                // It is made for a rabbit: his head is too large for it.
                AsOne(Pic("jumper", -330, 130, 500).Floating()).Turns(4, .3f, .2f).Turns(-4, .7f, .2f).Turns(0, 1.1f, .2f),
                Friend("rabbit", 420, Pose.Clap, 1.3f))),
        ([("jun", "He needs a towel, too.")],
            View(Place.Park, 1.3f, Mood.Day,
                Pic("puddle", -330, -350, 760), InHisCoat(-330, Pose.Shoulders, 1.2f).Feels(Feeling.Worried), Friend("jun", 400, Pose.Point, 1.15f))),
        ([("mouse", "Take mine!")],
            View(Place.Park, 1.7f, Mood.Day,
                InHisCoat(330, Pose.Shrug, 1.45f, -480), Friend("mouse", -430, Pose.Carry, 1.1f, holds: Towel).FacingRight())),
        ([("fox happy", "He needs an oven!"), ("owl", "No, Fox. A bear is not a cake.")],
            Page(Place.River,
                Friend("fox", -620, Pose.Push, 1.1f).AtIt().FacingRight(),
                Pic(Oven, -290, -150, 420),
                InHisCoat(170, Pose.Mouth, 1.1f).Feels(Feeling.Scared),
                Friend("owl", 640, Pose.PointUp, 1.1f))),
        ([("mei", "He needs sun and wind.")],
            Page(Place.River,
            [
                Line(330),
                .. SideBySide(9, 80).Select(x => Pic(Peg, x, 320, 100)),
                InHisCoat(0, Pose.Cheer, 1.05f, -290).Turns(5, .3f, .6f).Turns(-5, 1.2f, .6f).Turns(4, 2.1f, .6f),
                Pic("💨", -480, 60, 230),
                Friend("mei", -700, Pose.Point, 1),
                Pic("🌞", 620, 190, 230),
            ])),
        ([("panda", "And he needs a hug!")],
            Page(Place.River,
                Together("panda", Pose.Hug, "bear", 0, 1.2f),
                Friend("mouse", -440, Pose.Hug, 1.2f),
                Friend("fox", 480, Pose.Hug, 1),
                Pic("💦", -230, -300, 190),
                Pic("💦", 260, -300, 190))),
        ([("mei", "What do we need? Towels!")],
            Page(Place.River,
            [
                Line(310),
                .. new[] { "fox", "panda", "bear", "rabbit", "mei" }.SelectMany((who, i) => Hung(who, -700 + i * 350, .8f)),
            ])),
        ([("bear happy", "I'm dry! I'm warm! Thank you! And now …")],
            Page(Place.River,
                InHisCoat(200, Pose.Run, 1.2f).Walks(-480, 1.2f),
                Friend("panda", 660, Pose.Head, 1.1f).Feels(Feeling.Surprised),
                Pic("💦", -620, -240, 430).Comes(3.4f))));

    static Node InTrunks(float x, float size) =>
        AsOne(Friend("jun", x, Pose.Shoulders, size).Wears(Lessons.Clothes.Bathing | Lessons.Clothes.Shorts).Dressed("#F7C8A8").Feels(Feeling.Worried), Pic("🤿", x, 330, 210).Floating());

    static readonly (string Name, Sprite Picture)[] needs =
        [("doctor", Doctor), ("warm clothes", PictureOf("warm clothes")), ("fan", Fan), ("time", "⏳"), ("food", "🍲"), ("money", "💰"), ("towel", PictureOf("towel")), ("water", "🚰")];

    public Node V2()
    {
        // What the things say, in their order; then the window before and after.
        (string Line, string Answer, string[] Replies, Node Now, Node Then)[] asked =
        [
            ("Jun stands in the snow in his swimming things.", "warm clothes",
                [
                    "He isn't ill yet!",
                    "He's cold. He needs warm clothes. Now he's a happy ball!",
                    "More wind? Brrr!",
                    "An hour? He's nearly an icicle!",
                    "He can't chew. His teeth say click-click.",
                    "Coins are cold, too.",
                    "That's a very small coat.",
                    "Snow is water, and he has enough!",
                ],
                Page(new Backdrop(Place.Snow, Mood.Snow), InTrunks(0, 1.35f)),
                Page(
                    new Backdrop(Place.Snow, Mood.Snow),
                    Friend("jun", 0, Pose.Cheer, 1.2f, wears: "woolly-hat").Round(1).PutsOn("🧥", "🧣"))),
            ("Fox's tummy talks louder than the radio.", "food",
                [
                    "Fox isn't ill, he's Fox!",
                    "You can't eat a scarf.",
                    "It blows the smell of soup to him. Poor Fox!",
                    "He can't wait one minute.",
                    "He needs food. One plate, two plates … good!",
                    "It's hard, and it tastes of iron.",
                    "That's for after the soup.",
                    "Now his tummy talks and gurgles.",
                ],
                Page(Place.Kitchen, Friend("fox", 0, Pose.Shoulders, 1.4f).Feels(Feeling.Hungry), Pic("📻", 420, -210, 330)),
                Page(Place.Kitchen, Friend("fox", 0, Pose.Eat, 1.4f, holds: "🍲"), Pic("🍽️", 500, -240, 260), Pic("🍽️", 520, -180, 260))),
            ("Rabbit comes out of the rain. Drip, drop!", "towel",
                [
                    "For wet ears? No.",
                    "First she must be dry.",
                    "Help! Her ears are flying off!",
                    "Yes, but it takes all night.",
                    "The carrot gets wet, too.",
                    "You can't dry ears with coins.",
                    "She needs a towel. Now she looks like a dandelion!",
                    "Even more? Oh no!",
                ],
                Page(
                    new Backdrop(Place.Garden, Mood.Rain),
                    Friend("rabbit", 0, Pose.Shoulders, 1.45f).Feels(Feeling.Sad),
                    Pic("💧", -200, 160, 130),
                    Pic("💧", 230, 90, 130)),
                Page(Place.LivingRoom, Friend("rabbit", 0, Pose.Hold, 1.45f, holds: Towel), Pic("✨", -260, 260, 200), Pic("✨", 260, 260, 200))),
            ("Panda is hot, his nose is red, and he coughs.", "doctor",
                [
                    "He needs a doctor. Say \"Aaah\", Panda!",
                    "He's hot already.",
                    "That's too cold for his nose.",
                    "Yes, but somebody must look at him first.",
                    "He doesn't want any. Not even cake!",
                    "You can't buy a new nose.",
                    "A handkerchief is enough.",
                    "That's good, but it doesn't stop the cough.",
                ],
                Page(Place.Bedroom, Friend("panda", 0, Pose.Sneeze, 1.35f).Feels(Feeling.Sick), Pic("🌡️", 480, 60, 330)),
                Page(Place.Bedroom, Friend("panda", -260, Pose.Mouth, 1.3f), Friend(Doctor, 330, Pose.Hold, 1.15f, holds: Stethoscope))),
            ("Mum cooks for twenty people in July.", "fan",
                [
                    "She's just hot.",
                    "A coat? In July?",
                    "She needs a fan. Whoosh! The salad flies, too.",
                    "An hour? She's nearly soup!",
                    "There's food everywhere!",
                    "Paper money makes a little wind … but no.",
                    "It's in the soup.",
                    "The pot is full, thank you.",
                ],
                Page(Place.Kitchen, Friend("mum", 60, Pose.Cook, 1.15f).Feels(Feeling.Tired), Pic("🌞", -560, 260, 260), Pic("💧", 190, 260, 90)),
                Page(Place.Kitchen,
                    Pic(Fan, -420, -110, 520),
                    Pic("💨", -60, 60, 260),
                    Friend("mum", 260, Pose.Cheer, 1.1f),
                    Pic("🥬", 60, 330, 170),
                    Pic("🍅", 260, 380, 130))),
            ("Snail wants to visit the sea. It's over the hill.", "time",
                [
                    "She's slow, not ill.",
                    "They are too heavy for her house.",
                    "It blows her back!",
                    "She needs time. See you next summer!",
                    "There's salad all the way.",
                    "No bus stops for a snail.",
                    "First she must get there.",
                    "The sea is full of it.",
                ],
                Page(Place.Hills, Friend("snail", -260, size: 2.3f), Pic("🏖️", 430, 130, 260)),
                Page(Place.Beach, Pic("⛱️", 330, 60, 620), Friend("snail", 100, size: 2.2f), Pic("⏳", -560, -40, 640))),
            ("Zarir wants the big hat in the shop window.", "money",
                [
                    "He isn't ill. He just wants a hat.",
                    "He has a coat. He wants that hat!",
                    "The hat flies down the street.",
                    "The shop is open, but his purse is empty.",
                    "The shop doesn't take sandwiches.",
                    "He needs money. Now he needs a bigger head!",
                    "That isn't a hat, Zarir!",
                    "Hats don't like it.",
                ],
                Page(Place.Street,
                    Scenic.Box(330, 60, 680, 700, 24, "#B97B4B", "#8A5A3C"), Scenic.Box(330, 50, 590, 590, 14, "#DDF3FF", "#A9D8F5"), AsOne(Scenic.Awning(330, 400, 720, 6, Color.Red)),
                    Scenic.Box(330, -170, 360, 150, 20, "#F2C9D8", "#DB9DB4"), Pic("🎩", 330, 60, 420).Floating(), Panel("price", 330, -170, 230, 100, Color.White, Text("$90", 76, 0, 0, 220, weight: 800)),
                    Friend("zarir", -360, Pose.Point, 1.35f).FacingRight()),
                Page(Place.Street, Friend("zarir", 0, Pose.Cheer, 1.15f), Pic("🎩", 0, 230, 520))),
            ("The sunflower hangs its head.", "water",
                [
                    "\"Say Aaah, flower!\" No.",
                    "A scarf for a flower? Pretty, but no.",
                    "Now it's drier than before.",
                    "It can't wait.",
                    "It can't eat a sandwich.",
                    "Flowers have no pockets.",
                    "It isn't wet. That's the problem!",
                    "It needs water. Look, it stands up!",
                ],
                Page(Place.Garden, Pic("🌻", 60, -160, 640).Turned(-75), Pic("🌞", -560, 240, 280)),
                Page(Place.Garden, Pic("🌻", 0, 0, 800), Pic("💧", -330, -60, 150), Pic("💧", 330, -60, 150))),
        ];
        // The scenes fill the stage, and whoever needs something stands left of the things.
        const float size = 290, width = 2110, x = -95;
        var part = new C7_L24_V2
        {
            rightAudio = "fx:right",
            data = [.. asked.Select(a => Replies.Of<C7_L24_V2_Data>(needs.Select(n => n.Name), a.Replies))],
        };
        Node[] after = [.. asked.Select(a => Later(Photo(a.Then, x, 0, width)))];
        Node[] things = [.. needs.Select((n, i) => Findable(n.Name, n.Picture, 0, 0, size))];
        // What has come is seen in the window.
        foreach (var (question, then) in asked.Zip(after)) things.First(t => t.Name == question.Answer)["right"].Add(new Follows { then = then });
        part.img = Group("views", 0, 0, 0, 0, asked.Select((a, i) => Group("view", 0, 0, 0, 0, Photo(a.Now, x, 0, width), after[i])));
        part.img.Children.ShowOnly(0);
        return ToldThenTapped.Of(part, Place.LivingRoom,
            [
                ("owl", "Everybody needs something.",
                    Page(Place.LivingRoom,
                        Friend("owl", -640, Pose.Point, 1.1f),
                        Friend("mouse", -200, Pose.Hold, 1.5f, holds: "🧀"),
                        Friend("bear", 220, Pose.Hold, 1.05f, holds: "🍯"),
                        Friend("snail", 620, size: 1.5f))),
                ("owl", "Look out of the window and help them!",
                    Page(Place.LivingRoom,
                        Panel("window", 260, 80, 900, 620, "#8A5A3C",
                            Photo(Page(Place.Street, Friend("panda", -300, Pose.Wave, 1.2f), Friend("fox", 300, Pose.Wave, 1.2f)), 0, 0, 850)),
                        Friend("owl", -560, Pose.Eyes, 1.2f))),
            ],
            [
                part.img,
                // The things stand on shelves.
                AsOne([Scenic.Box(775, 0, 350, 1040, 24, "#FFF1DC", "#F2D3A4"), .. new[] { 185f, -135, -455 }.Select(y => Scenic.Plank(775, y, 350, 28, "#C98E5C"))]),
                AsOne(new ThreeAtOnce { Part = part, Right = [.. asked.Select(a => Array.FindIndex(needs, n => n.Name == a.Answer))], Things = things, Places = [new(770, 330), new(770, 10), new(770, -310)] }),
                .. things,
            ],
            [.. asked.Select(a => (a.Line, a.Answer))]);
    }

    // It rings with the line, and whenever the child likes.
    static Node Bell(float x, float y = 250)
    {
        var ring = new C7_L24_Clock_Ring { ring_clip = "fx:ding" };
        var bell = Group("bell", x, y, 230, 230, new Picture("🛎️"), ring).Sounds("fx:ding", 0).Grows(1.2f, 0, .15f).Grows(1, .2f, .2f);
        bell.Need<Button>().Clicked.Add(ring.ClockRing);
        return bell;
    }

    public Node V3() => Song("bear,fox", "captain",
        ("Ding! What do you need? I need a spoon,",
            Page(Place.Restaurant, Friend("bear", -200, Pose.Sing, 1.15f), Pic("🍲", 280, -200, 330), Bell(640))),
        ("Ding! And a towel, and I need it soon!",
            Page(Place.Restaurant,
                Friend("fox", 0, Pose.Shoulders, 1.2f).Feels(Feeling.Surprised),
                Pic("🍲", 0, 330, 240).Turned(170),
                Pic("🥕", -90, 140, 80),
                Pic("💦", 190, 60, 170),
                Bell(640))),
        ("Ding! He's cold! He needs warm clothes,",
            Page(
                new Backdrop(Place.Snow, Mood.Snow),
                Friend("jun", 0, Pose.Shoulders, 1.25f).Feels(Feeling.Worried),
                Friend("mei", -520, Pose.Carry, 1.1f, holds: "🧥"),
                Bell(640))),
        ("A hat for his ears and a scarf for his nose.",
            Page(
                new Backdrop(Place.Snow, Mood.Snow),
                Friend("jun", 0, Pose.Stand, 1.2f, wears: "woolly-hat"),
                Pic("🧣", 0, 20, 380),
                Friend("mei", -560, Pose.Clap, 1.1f))),
        ("Ding! A farmer needs a tractor and sun,",
            Page(Place.Farm,
                Pic("🚜", 120, -110, 660).Moves(-120, -110, 0, 4),
                Pic("🐮", 190, 160, 230).Moves(-50, 160, 0, 4),
                Pic("🌞", -560, 300, 220),
                Bell(720))),
        ("And I need you, for we need fun! Ding!",
            Page(Place.Restaurant,
                Friend("bear", -620, Pose.Dance, 1.05f),
                Friend("fox", -240, Pose.Dance, 1.05f),
                Friend("mei", 160, Pose.Dance, 1.1f),
                Friend("jun", 520, Pose.Dance, 1.1f),
                Bell(-430, 300),
                Bell(-20, 300),
                Bell(350, 300))));

    // The whole family sits in it.
    static Node Car(float x, float y = -120, float size = 760) => Group("car", x, y, 0, 0,
        Pic("🚙", 0, 0, size),
        Pic("👨🏻", -.02f * size, .12f * size, .15f * size),
        Pic("👩🏻", .12f * size, .12f * size, .15f * size),
        Pic("👧🏻", .26f * size, .11f * size, .13f * size));

    public Node V4()
    {
        const string inside = "Click! Who wants a hot bath?";
        var part = new C7_L24_V4 { rightAudio = "fx:right", f_str = inside, a_clip = Spoken(inside, "mum") };
        var asked = OnTheWay();
        // What is needed is taken from its place.
        foreach (var thing in asked.SelectMany(page => page.Spots)) thing["waits"].Name = "img";
        var scene = ToldThenTapped.OnPages(part, Place.Street, "mum", asked,
        ([("dad happy", "To the sea! We have everything.")],
            Page(Place.Street,
            [
                Car(360),
                Pic("🏠", -560, 0, 620),
                .. new Sprite[] { "🧳", "⛱️", "🥪", "☂️" }.Select((thing, i) => Pic(thing, -760 + i * 190, -290, 180)),
            ])),
        ([("mei worried", "It's raining … in here!")],
            Page(new Backdrop(Place.Street, Mood.Rain), Car(0, -20, 1250),
                Pic("💧", -130, 330, 130).Floating().Moves(-130, 190, .2f, .8f), Pic("💧", 330, 330, 130).Floating().Moves(330, 190, .6f, .8f))),
        ([("dad surprised", "Bang? What's that?")],
            // It lies on its nose, and a wheel rolls on without it.
            Page(Place.Hills, Car(300, -10, 1150).Turned(13), Pic("💨", 130, -330, 260).Floating(), Pic(Wheel, -330, -240, 340).Moves(-660, -240, .3f, 3).Turns(400, .3f, 3))),
        ([("jun hungry", "Where are the sandwiches?")],
            Page(Place.Hills, Friend("jun", -300, Pose.Shoulders, 1.2f), Pic("🧺", 300, -200, 360), Pic("🕸️", 300, 60, 190))),
        ([("mum shy", "At home, on the table.")],
            Page(Place.Kitchen, Table(0, Ground, 1000, 330), Pic("🐈", -130, 110, 420), Pic("🥪", 250, 60, 240))),
        ([("dad", "This way!")],
            Page(Place.Hills,
                Friend("dad", -300, Pose.Point, 1.02f).Looks(-8),
                Friend("mum", 260, Pose.Think, 1),
                Pic("🐄", 720, -100, 420))),
        ([("mum", "No, this way!")],
            Page(Place.Hills,
                Friend("dad", -460, Pose.Think, 1),
                Friend("mum", 20, Pose.Point, 1.02f).FacingRight(),
                Pic("🐄", 330, -80, 420),
                Signpost(700, Ground, "sea", "home"))),
        ([("pip worried", "It's dark. I can't see my own feet.")],
            Page(
                new Backdrop(Place.Hills, Mood.Night),
                Flat("dark", 0, 0, 2000, 1100, "#0B1233B0", 0),
                Pill("eye", -60, 60, 90, 110, Color.White),
                Pill("eye", 70, 60, 90, 110, Color.White),
                Pill("pupil", -50, 50, 40, 50, Color.Ink),
                Pill("pupil", 60, 50, 40, 50, Color.Ink))),
        ([("mum", "Is there a blanket?")],
            Page(
                new Backdrop(Place.Hills, Mood.Night),
                Friend("mum", -200, Pose.Shoulders, 1.15f),
                Pic("❄️", 280, 230, 230),
                Friend("dad", 420, Pose.Shoulders, 1.1f).Feels(Feeling.Shy))),
        ([("jun happy", "A house! What a nice little house!")],
            View(Place.Street, 1, Mood.Night, Pic("🏠", 420, 0, 640), Friend("jun", -330, Pose.Point, 1.2f).FacingRight())),
        ([("mei surprised", "It's our house!")],
            FrontDoor(Friend("mei", -480, Pose.Mouth, 1.3f))),
        ([("dad happy", "Who needs the sea?")],
            Page(Place.Bathroom,
                Friend("dad", -230, Pose.Cheer, .85f, -270),
                Friend("mum", 20, Pose.Cheer, .85f, -270),
                Friend("mei", 250, Pose.Cheer, .9f, -230),
                Pic("🛁", 0, -170, 950),
                Pic("🛟", -600, -210, 280),
                Pic("rubber-duck", 620, -230, 230))));
        part.finale = part.contentList.Length - 1;
        return scene;
    }

    public Node V6()
    {
        string[] words = ["stethoscope", "oven", "tractor", "warm clothes", "towel", "needs"];
        static Node Seen(Place place, params IEnumerable<IPiece?> there) => AboveWords(new(place), there);
        // Each sentence has its picture before and after.
        (string Sentence, string Reply, Node Now, Node Then)[] asked =
        [
            ("The doctor listens with a …", "It hears every sandwich in Fox.",
                Seen(Place.Hospital, Friend(Doctor, -480, Pose.Listen, 1.05f).FacingRight(), Friend("fox", 60, Pose.Stand, 1.15f)),
                Seen(Place.Hospital, Friend(Doctor, -560, Pose.Hold, 1, holds: Stethoscope), Friend("fox", -100, Pose.Laugh, 1.15f), Scenic.Oval(400, 160, 440, 380, "#FFFFFF", "#DDE5F3"), Scenic.Oval(140, 0, 70, 56, "#FFFFFF"), Pic("🥪", 400, 160, 260).Floating().Wobbles(8, .2f))),
            ("The baker's cake is in the …", "Don't open the door yet!",
                Seen(Place.Kitchen, Friend(BakerHead, -480, Pose.Point, .95f).FacingRight(), Pic(Oven, 130, -80, 560), Pic("🧁", 130, -120, 200).Floating()),
                Seen(Place.Kitchen, Friend(BakerHead, -560, Pose.Refuse, .95f), Pic(Oven, 130, -80, 560), Pic("🎂", 130, -60, 300).Floating().Grows(1.7f, .1f, 1.2f))),
            ("The farmer is strong. He has a …", "It has the strength of a hundred horses.",
                Seen(Place.Farm, Friend(FarmerHead, -480, Pose.Shoulders, .95f), Pic("puddle", 160, -320, 620), Pic("🚗", 160, -200, 480)),
                Seen(Place.Farm, Pic("🚗", 330, -190, 430).Moves(260, -190, .1f, 1.2f), Scenic.Stroke("M 0 0 Q 110 50 260 10", 14, "#5B4636").At(-160, -190), Pic("🚜", -400, -80, 600).Trembles(), Pic(FarmerHead, -367, 40, 130).Floating(),
                    // They gallop out of its chimney.
                    AsOne(Enumerable.Range(0, 5).Select(i => AsOne(Scenic.Oval(-480 + i * 205, 210 + i % 2 * 50, 270, 190, "#F1F4FAD8", "#C9D2E2D8"), Pic("🐎", -480 + i * 205, 225 + i % 2 * 50, 200).Floating().Bobs(0, 30, i * .15f)).Comes(.1f + i * .15f))))),
            ("The diver is cold. He needs …", "Two coats and hot soup, please.",
                Seen(Place.Sea, Diver(-200, 1.05f), Pic("🧊", 330, -180, 360)),
                Seen(Place.Sea, Friend("👨🏻‍🦱", -200, Pose.Eat, 1, holds: "🍲", wears: "woolly-hat").Round(1).PutsOn("🧥", "🧣"), Friend("🐧", 330, Pose.Laugh, 1))),
            ("The swimming teacher dries her hair with a …", "Hers is yellow, with ducks.",
                Seen(Place.Beach, Friend("👩🏻‍🦱", -200, Pose.Head, 1.05f), Pic("💧", -440, 130, 150).Floating(), Pic("💧", 60, 130, 150).Floating()),
                Seen(Place.Beach, Friend("👩🏻‍🦱", -400, Pose.Laugh, 1.05f), Scenic.Box(250, 60, 560, 520, 30, "#FFE27A", "#FFC93C"), AsOne(InRows(6, 3, 170, 220, 250, 60).Select(at => Pic("rubber-duck", at.X, at.Y, 160).Floating().Wobbles(8, .2f))))),
            ("Everybody … a friend.", "And these four have three friends each.",
                Seen(Place.Meadow, Friend("panda", -660, Pose.Shrug, .95f), Friend("bear", -260, Pose.Think, .95f), Friend("fox", 130, Pose.Shrug, .95f), Friend("rabbit", 500, Pose.Think, .95f)),
                Seen(Place.Meadow, Together("panda", Pose.Hug, "bear", -400, 1.05f), Together("fox", Pose.Hug, "rabbit", 260, 1.05f), Pic("❤️", -60, 300, 200).Floating().Grows(1.3f, .1f, .5f))),
        ];
        const float width = 430, height = 116;
        Vector2[] places = [new(755, 400), new(755, 262), new(755, 124)];
        var types = Enum.GetValues<Item.ItemType>()[1..];
        Item[] cards = [.. words.Select((word, i) => DragCard(word, 390, height).Add(new Item { itemType = types[i] }))];
        var part = new C7_L24_V6
        {
            introSectionCount = 4,
            isGlad = true,
            cards = cards,
            answerTypeList = [.. cards.Select(c => c.itemType)],
            itemTranforms = [.. cards.Select((c, i) => Home(c.Node, places[i % 3].X, places[i % 3].Y))],
            r_strs = [.. asked.Select(a => a.Reply)],
            r_clips = Spoken(asked.Select(a => a.Reply)),
        };
        part.target_objs = [.. asked.Select((a, i) => Later(Group($"sentence {i + 1}", 0, 0, 0, 0,
            a.Now,
            Later("then", AsOne(new Instead { of = a.Now }, a.Then)),
            Panel("paper", -20, -290, 1860, 136, "#FFF6E0",
                Text(a.Sentence, 62, -230, 0, 1330, 120, weight: 800),
                Gap("gap", width, height).At(690, 0).With(new Slot { acceptedItemType = types[i] })))))];
        (string Line, Node Page)[] told =
        [
            ("The doctor puts something cold on Fox's tummy. \"Hee hee!\"",
                Page(Place.Hospital, Friend(Doctor, -330, Pose.Hold, 1.1f, holds: Stethoscope), Friend("fox", 280, Pose.Laugh, 1.2f))),
            ("The baker looks through a glass door. His cake grows a hat.",
                Page(Place.Kitchen,
                    Pic(Oven, 300, -60, 640),
                    Pic("🧁", 300, -110, 230).Grows(1.6f, .4f, 3),
                    Friend(BakerHead, -400, Pose.Eyes, .92f))),
            ("The farmer pulls a car out of the mud.",
                Page(Place.Farm,
                    Pic("puddle", 560, -330, 560),
                    Pic("🚗", 560, -210, 400).Moves(420, -190, .4f, 4),
                    Pic("🚜", -260, -90, 620).Moves(-420, -90, .4f, 4),
                    Pic(FarmerHead, -227, 30, 130).Floating().Moves(-387, 30, .4f, 4))),
            ("The diver comes out of the icy sea. Brrr!",
                Page(Place.Sea, Diver(0, 1.2f), Pic("🧊", -520, -190, 330), Pic("🧊", 540, -210, 280))),
            ("The swimming teacher has wet hair all day.",
                Page(Place.Beach,
                    Friend("👩🏻‍🦱", 0, Pose.Shoulders, 1.1f),
                    Pic("💦", -230, 200, 190),
                    Pic("puddle", 0, -380, 430),
                    Friend("mouse", -560, Pose.Swim, 1.3f))),
        ];
        Tell(part, [.. told.Select(t => t.Line), .. asked.Select(a => a.Sentence)]);
        return On(Place.Farm,
            Scene(part, [.. told.Select(t => t.Page), Later(Group("excercise", 0, 0, 0, 0,
            [.. part.target_objs, AsOne(new ThreeAtOnce { Part = part, Right = [.. Enumerable.Range(0, words.Length)], Things = [.. cards.Select(c => c.Node)], Frames = part.itemTranforms, Places = places }), .. part.itemTranforms]))]));
    }

    static Node Diver(float x, float size) => Group("diver", x, 0, 0, 0,
        Friend("👨🏻‍🦱", 0, Pose.Shoulders, size * .9f).Dressed("#3D7BC8", "#2B5C9E", shoes: "#FFC93C").Feels(Feeling.Worried),
        Pic("🤿", 0, 370 * size * .62f + 20, 170 * size),
        Pic("❄️", 260, 200, 140));
}
