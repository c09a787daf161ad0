using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>A polar bear writes that his house is getting smaller. The children write back what they can do, and Fox sends half a sandwich.</summary>
public sealed class C11_L22 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Help the Earth stay cool", "🌍");

    public override Place[] Places =>
    [
        Place.Classroom,
        Place.Hills,
        Place.Street,
        Place.Street,
        Place.Snow,
        Place.Classroom,
        Place.Museum,
        Place.Sea,
        Place.Snow,
    ];

    public override string[] Hosts => ["mei", "owl", "jun", "zarir", "pip", "mei", "grandpa", "pip", "mouse"];

    public override Word[] Words =>
    [
        new("climate", Climate),
        new("temperature", Temperature),
        new("polar bear", PolarBear),
        new("solar panel", SolarPanel),
        new("windmill", Windmill),
        new("waste", Waste),
        new("public transport", PublicTransport),
    ];

    public override Phrase[] Phrases => ["If the ice melts, the polar bears will lose their home.", "We should plant more trees.", "What can I do?"];

    public override Phrase[] Tale => ["A polar bear writes a letter to the class.", "The children answer with a list of small things that they'll do."];

    const string PolarBear = "🐻‍❄️",
        Climate = "Earth with its weather",
        Temperature = "thermometer 16",
        SolarPanel = "solar-panel",
        Windmill = "windmill",
        Waste = "sandwich in a bin",
        PublicTransport = "bus, tram and train", Shirts = "shirts on a line", Robot = "robot with a patch", EmptyPlate = "empty plate";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Climate, () =>
        [
            Pic("🌍", 0, -30, 350),
            Pic("☀️", -195, 190, 190),
            Pic("🌧️", 195, 190, 200),
            Pic("❄️", -210, -190, 170),
            Pic("🍃", 215, -190, 170),
        ]);
        Sprite.Paint(Waste, () => [Pic("🥪", 0, 150, 300), Pic("recycling-bin", 0, -110, 430)]);
        Sprite.Paint(PublicTransport, () => [Pic("🚌", -130, 160, 310), Pic("🚋", 140, 20, 300), Pic("🚆", -120, -155, 310)]);
        Sprite.Paint(Shirts, () =>
        [
            Cord("#B97B4B", 14, new(-300, 170), new(0, 140), new(300, 170)),
            Pic("👕", -150, 10, 270),
            Pic("👚", 140, 10, 270),
            Pic("☀️", 0, 235, 130),
        ]);
        Sprite.Paint(Robot, () => [Pic("🤖", 0, 40, 500), Pic("patch", -110, 190, 150), Pic("🔧", 170, -170, 230)]);
        Sprite.Paint(EmptyPlate, () =>
        [
            Oval(0, 0, 590, 590, "#7FB8FF", "#4F8DE0"),
            Oval(0, 0, 400, 400, "#F4F9FF", "#E1EBF7").Edged(10, "#C6D6E8"),
            Pic("✨", 150, 150, 190),
        ]);
    }

    // The sea has come up to the snow.
    static Node Arctic(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Snow, Mood.Snow),
        [Box(0, -330, 1960, 480, 0, "#8FD6F5", "#3F9FD8"), Floe(-720, 330).At(-720, -130), Floe(760, 260).At(760, -170), .. with]);

    static Node Class(params IEnumerable<IPiece?> with) => Page(Place.Classroom, with);

    // He stands on a piece of ice that is so wide.
    static Node Floe(float x, float width) => Group("ice", x, -330, 0, 0,
        Cut(
            $"M {-width / 2:0} -30 L {-width * .4f:0} -70 H {width * .42f:0} L {width / 2:0} -20 L {width * .4f:0} 60 H {-width * .38f:0} Z",
            20, "#F4FCFF", "#A9DDF3"));

    static Node Bear(float x, Pose pose = Pose.Stand, float size = 1.3f, Sprite? holds = null) => Friend(PolarBear, x, pose, size, -290, holds);

    public Node V1()
    {
        var scene = new C11_L22_V1().Tells(
            ("dad", "A letter for your class. Brrr!",
                Class(
                    Friend("dad", -260, Pose.Hold, 1.1f, holds: "✉️", wears: "peaked-cap"),
                    Pic("❄️", -80, 150, 120),
                    Pic("❄️", -430, 60, 100),
                    Friend("mei", 440, Pose.Clap, 1.2f))),
            ("mei surprised", "It's from a polar bear!",
                new Node("page")
                {
                    With = { Panel("letter", 0, 60, 1240, 800, "#F4FCFF",
                    Pic("❄️", -500, 280, 150),
                    Pic("❄️", 510, -270, 130),
                    Pic(PolarBear, 0, 110, 420),
                    Text("Dear children,", 100, 0, -220, 1000, weight: 800)) }
                }.Fill()),
            ("🐻‍❄️", "Dear children, my house is getting smaller.",
                Arctic(Floe(0, 1500), Bear(-260, Pose.Write), Pic("igloo", 420, -180, 420).Grows(.6f, .5f, 2.5f))),
            ("🐻‍❄️", "I had a garden. Now I have a chair.",
                Arctic(Floe(0, 620), Pic("🪑", 0, -170, 340), Bear(0, Pose.Sit, 1.1f).At(0, -230), Pic("💧", 420, -330, 90))),
            ("🐻‍❄️ sad", "If the ice melts, the polar bears will lose their home.",
                Arctic(Floe(0, 900).Grows(.55f, .3f, 3.2f), Bear(0, Pose.Shoulders, 1.35f), Pic("☀️", 620, 320, 260))),
            ("🐻‍❄️ tired", "And I can't take off my coat.",
                Arctic(
                    Floe(0, 560),
                    Bear(0, Pose.Shoulders, 1.35f),
                    Pic("🪭", -300, 60, 220).Turns(20, .4f, .3f).Turns(-20, .8f, .3f).Turns(20, 1.2f, .3f),
                    Pic("🧥", 480, -330, 220))),
            ("jun sad", "What can I do? I'm so small.",
                Class(Friend("jun", -160, Pose.Shoulders, 1.35f), Friend("mei", 480, Pose.Think, 1.2f))),
            ("mouse proud", "I'm smaller! And I'll turn off my lamp.",
                Class(
                    Friend("mouse", -160, Pose.PointUp, 1.9f),
                    Pic("lamp", 420, -110, 480),
                    Pill("light", 420, 40, 460, 460, "#FFF3A055").Leaves(2))),
            ("fox happy", "I'll walk to school! Well … I'll run.",
                Page(Place.SchoolYard, Friend("fox", -700, Pose.Run, 1.25f).Walks(420, .8f), Pic("🚗", -640, -260, 260))),
            ("panda", "We should plant more trees. I'll begin at once!",
                Page(Place.Garden,
                    Friend("panda", -200, Pose.Plant, 1.3f),
                    Pic("🌱", 260, -260, 170).Comes(.8f),
                    Pic("🌱", 470, -270, 170).Comes(1.4f),
                    Pic("🌱", 680, -260, 170).Comes(2))),
            ("mei", "Dear polar bear, here's our list.",
                Class([
                    Friend("mei", -560, Pose.Write, 1.25f),
                    Box(520, -290, 1200, 130, 10, "#FFFDF2", "#F1E3BC"),
                    .. SideBySide(6, 190).Select((x, i) => Pic(new[] { "💡", "👟", "🌳", "🚌", "🚰", "♻️" }[i],
                        440 + x * .9f, -290, 96).Comes(.2f + i * .3f)),
                ])),
            ("🐻‍❄️ laughs", "Thank you! P.S. Who is Fox? He sent me half a sandwich.",
                Arctic(Floe(0, 1000), Bear(-160, Pose.Hold, 1.4f, "🥪"), Pic("✉️", 300, -300, 220))))
            .Speaks(PolarBear, with: "bear");
        // Behind the letter lies the ice.
        scene.Add(new Backdrop(Place.Snow, Mood.Snow));
        return scene;
    }

    public Node V2() => LookFirst.ThenTap(Place.Hills,
        [
            ("owl", "This windmill makes light, and it doesn't smoke.",
                Page(Place.Hills, Friend("owl", -460, Pose.Point, 1.25f), Pic(Windmill, 260, 40, 860), Pic("💡", 700, 200, 220).Comes(1.4f))),
            ("grandpa happy", "My solar panel drinks sunshine and heats my bath!",
                Page(Place.Hills,
                    Friend("grandpa", -420, Pose.Cheer, 1.2f),
                    Pic(SolarPanel, 180, -40, 560),
                    Pic("☀️", 620, 320, 260),
                    Pic("🛁", 680, -220, 330))),
            ("owl", "Weather is today. The climate is many, many years.",
                Page(Place.Hills,
                    Friend("owl", -640, Pose.Point, 1.1f),
                    Panel("today", -120, 60, 460, 470, Color.White, Pic("🌧️", 0, 0, 360)),
                    Panel("years", 480, 60, 640, 640, Color.White, Pic(Climate, 0, 0, 590)).Comes(1.6f))),
            ("owl worried", "The Earth's temperature is going up, slowly.",
                Page(Place.Hills, Friend("owl", -420, Pose.PointUp, 1.3f), Pic("🌍", 240, -60, 560), Thermometer(16, 640, 40, 620))),
        ],
        [Friend("owl", -780, Pose.Point), Pic("🏠", 130, -130, 440)],
        [
            Spot("windmill", -350, 60, 400, 620,
                Pic(Windmill, -350, 60, 620),
                Pic(Windmill, -350, 60, 620), Pic("blowing-cloud", -600, 300, 190).Comes(.1f), Pic("💡", -130, -240, 170).Comes(.6f)),
            Spot("solar panel", 130, 40, 240, 200,
                Pic(SolarPanel, 130, 40, 220),
                Pic(SolarPanel, 130, 40, 220), Pic("☀️", 130, 340, 230).Comes(.1f), Pic("🛁", 330, -290, 210).Comes(.6f)),
            Spot("climate", 530, 260, 370, 370,
                AsOne(Pill("light", 530, 260, 400, 400, "#FFFDF0D8"), Pic(Climate, 530, 260, 330)),
                Pill("light", 530, 260, 400, 400, "#FFFDF0D8"), Pic(Climate, 530, 260, 330).Turns(360, .1f, 2.5f)),
            Spot("temperature", 830, -120, 190, 470,
                AsOne(Thermometer(15, 830, -100, 500), Pic("⛄", 610, -230, 250)),
                Thermometer(16, 830, -100, 500),
                Oval(610, -335, 300, 60, "#8FD9F7", "#4FB2F2"),
                Pic("⛄", 610, -230, 250).Grows(.5f, .2f, 1.8f).Moves(610, -290, .2f, 1.8f)),
        ],
        ("The wind turns its three arms. Who is it?", "windmill", "The windmill waves at everybody."),
        ("It lies on the roof and works when the sun shines.", "solar panel", "The solar panel says: thank you, Sun!"),
        ("Today it's raining, but how is it year after year?", "climate", "Right. The climate is more than one rainy day."),
        ("It was fifteen degrees, and now it's sixteen. What went up?", "temperature", "A small change of temperature, a lot of ice."));

    public Node V3() => new C11_L22_V3 { isContinue = true }.Asks(
        [
            ("mum", "Public transport! One bus, and forty cars stay at home.",
                Page(Place.Street, Pic("🚌", 220, -60, 900), Friend("mum", -520, Pose.Wave, 1.15f))),
            ("bear proud", "No waste on my plate. Never!",
                Page(Place.Restaurant, Friend("bear", -260, Pose.Cheer, 1.3f), Pic(EmptyPlate, 420, -60, 520))),
            ("rabbit", "The sun dries my shirts for nothing.",
                Page(Place.Garden, Friend("rabbit", -520, Pose.PointUp, 1.25f), Pic(Shirts, 240, 40, 800))),
            ("jun", "I wear a jumper, and we heat a little less.",
                Page(
                    new Backdrop(Place.LivingRoom, Mood.Snow),
                    Friend("jun", -260, Pose.Shoulders, 1.4f).Dressed(shirt: "#2FA39A"),
                    Pic("jumper", 380, -40, 520))),
            ("mei", "New arm, old friend! We needn't buy another robot.",
                Page(Place.Room, Friend("mei", -420, Pose.Hold, 1.3f, holds: "🔧"), Friend("robot", 320, Pose.Wave, 1.3f))),
            ("pip", "And what can I do? I can plant a tree!",
                Page(Place.Park, Friend("pip", -60, Pose.Plant, 1.5f), Pic("🌳", 520, -20, 560))),
        ],
        [
            Friend("jun", -800, Pose.Point),
            Cord("#B97B4B", 12, new(-600, 420), new(-190, 390), new(230, 420)),
        ],
        [
            Spot("shirts on a line", -390, 340, 370, 230,
                AsOne(Pic("👕", -480, 340, 200), Pic("👚", -290, 340, 200)),
                Pic("👕", -480, 340, 200).Turns(14, .1f, .4f).Turns(-8, .6f, .4f).Turns(0, 1.1f, .3f),
                Pic("👚", -290, 340, 200).Turns(14, .2f, .4f).Turns(-8, .7f, .4f).Turns(0, 1.2f, .3f),
                Pic("☀️", -620, 330, 150).Comes(.1f)),
            Spot("jumper", "jumper", 60, 310, 230, jumper => jumper.Moves(-800, -150, .1f, .9f)),
            Spot("bus", "🚌", 560, -90, 420, bus => bus.Moves(1300, -90, .5f, 1.6f)),
            Spot("empty plate", -530, -80, 260, 500,
                Friend("bear", -530, Pose.Hold, .85f, holds: EmptyPlate),
                Friend("bear", -530, Pose.Cheer, .85f).Feels(Feeling.Laughs), Pic(EmptyPlate, -530, -190, 190).Turns(360, .1f, 1)),
            Spot("tap", -270, -140, 200, 400,
                AsOne(Pic("tap", -270, -60, 210), Pic("💧", -230, -170, 50).Moves(-230, -300, .2f, .6f)),
                Pic("tap", -270, -60, 210), Pic("🪣", -250, -260, 190).Comes(.1f)),
            Spot("small tree", -40, -260, 200, 200,
                Pic("🌱", -40, -260, 190),
                Pic("🌳", -40, -110, 470).Comes(.1f)),
            Spot("old robot", 210, -100, 230, 480,
                AsOne(Friend("robot", 210, Pose.Shoulders, .85f), Pic("patch", 210, -190, 80)),
                Friend("robot", 210, Pose.Cheer, .85f).Feels(Feeling.Happy), Pic("patch", 210, -170, 80)),
            Spot("bicycle", "🚲", 800, -270, 240, bicycle => bicycle.Moves(-1300, -270, .1f, 2.2f)),
        ],
        ("Forty people ride in it together.", "bus", "And Zarir does magic tricks for them.", "Look, the bus has room for forty."),
        ("Bear left nothing for the bin. What does he show us?", "empty plate", "He even licked it.", "His plate is empty. Not one crumb!"),
        ("The wind and the sun do the work.", "shirts on a line", "And they smell of summer.", "The shirts hang on the line until they're dry."),
        ("It's a bit cold, but we don't turn up the heating. What helps?", "jumper",
            "Grandma made it. It has one long arm.", "A warm jumper helps, and it looks nice."),
        ("He's repaired, not thrown away.", "old robot", "Bip! Thank you, Mei!", "The robot is old, but he's as good as new."),
        ("It drinks rain, cleans the air and gets taller.", "small tree", "Grow, little one!", "It's the small tree. Wait ten years!"),
        ("It needs only your legs.", "bicycle", "Ring, ring!", "It has two wheels and a bell."),
        ("Turn it off while you brush your teeth.", "tap", "A whole bucket saved!", "Drip, drip! What did you forget?"));

    public Node V4() => Dialogue(
        ("zarir drives", "I'll drive to the shop. It's so far!", "mouse"),
        ("mouse points", "It's there. I can read the price of the bananas.", "zarir drives, 🍌"),
        ("zarir thinks", "Then I'll take public transport.", "mouse, 🚏"),
        ("mouse reads", "The bus takes one minute. But it comes in twenty.", "zarir surprised"),
        ("zarir sad shoulders", "What else can I do?", "mouse thinks"),
        ("mouse runs", "Left foot, right foot, left foot … We're here!", "zarir runs, 🍌"),
        ("zarir surprised toes", "What a machine! Where can I buy it?", "mouse laughs"));

    public Node V5() => LookFirst.ThenTap(Place.Snow, [],
        [Friend("pip", -790, Pose.Point, .95f), Pic("igloo", 330, -60, 330)],
        [
            Spot("polar bear", -450, -60, 300, 540,
                Friend(PolarBear, -450, Pose.Stand, 1.05f),
                Friend(PolarBear, -450, Pose.Hold, 1.05f, holds: "✉️").Feels(Feeling.Happy)),
            Spot("climate", -60, 250, 350, 350,
                AsOne(Pill("light", -60, 250, 390, 390, "#FFFDF0D8"), Pic(Climate, -60, 250, 320)),
                Pill("light", -60, 250, 390, 390, "#FFFDF0D8"), Pic(Climate, -60, 250, 320).Turns(-360, .1f, 2.5f)),
            Spot("windmill", 720, 40, 360, 480,
                Pic(Windmill, 720, 40, 480),
                Pill("light", 330, -60, 400, 400, "#FFF3A060").Comes(.4f), Pic(Windmill, 720, 40, 480), Pic("💡", 330, 130, 130).Comes(.4f)),
            Spot("waste", -60, -210, 240, 300,
                AsOne(Pic("🥪", -60, -90, 160), Pic("recycling-bin", -60, -230, 240)),
                Pic("recycling-bin", -60, -230, 240), Pic("🥪", -60, -90, 160).Moves(-290, -180, .1f, .9f).Grows(.7f, .1f, .9f)),
            Spot("public transport", 620, -240, 600, 200,
                AsOne(Pic("🚌", 410, -285, 210), Pic("🚋", 620, -285, 200), Pic("🚆", 830, -285, 200)),
                Pic("🚌", 410, -285, 210).Moves(1200, -285, .9f, 1.4f),
                Pic("🚋", 620, -285, 200).Moves(1200, -285, .5f, 1.2f),
                Pic("🚆", 830, -285, 200).Moves(1200, -285, .1f, 1)),
        ],
        ("He's white, and his garden is made of ice.", "polar bear", "He got our letter."),
        ("Half a sandwich lies in the bin. What a pity! What is it?", "waste", "Next time make a smaller one."),
        ("Bus, tram or train: what's the word for all of them?", "public transport", "All aboard!"),
        ("It has three arms, but it never hugs you.", "windmill", "It's too busy."),
        ("It isn't one sunny day. It's thirty years of weather.", "climate", "Now you know it better than Fox."));

    public Node V6()
    {
        (string Before, string Word, string After, string Line, string Reply, (string, string)[] Wrong)[] letter =
        [
            ("Dear polar", "bear", ",", "\"Dear polar …\": how does the letter begin?", "Dear polar bear! He'll be so happy.", []),
            ("We should plant more", "trees", ".", "\"We should plant more …\" They have leaves.", "Trees! Panda has planted four.",
                [("tree", "Only one? We want a whole forest!")]),
            ("If the", "ice", "melts, you will lose your home.", "\"If the … melts, you will lose your home.\"", "Ice! Please stay, dear ice.",
                [("snow", "Snow melts, too. But he stands on something hard.")]),
            ("We go to school by", "bus", ".", "\"We go to school by …\" It's long and has lots of seats.", "By bus! Ding, ding!",
                [("train", "That's fine, too. But ours stops at every corner!")]),
            ("At night we turn off the", "light", ".", "\"At night we turn off the …\"",
                "The light! Good night, lamp.",
                [("lights", "Only one was on.")]),
            ("Come and visit us in", "winter", "!", "\"Come and visit us in …\" It's the coldest season.", "In winter! And bring your coat.", []),
        ];
        var part = new C11_L22_V6();
        part.Asks([.. letter.Select(l => new Typed(l.Line, l.Word, new Node("letter"), l.Reply, l.Wrong))]);
        part.inputpane = part.Pane();
        return On(Place.Classroom, Scene(part, Group("letter", 0, 0, World.Width, World.Height,
            Friend("mei", -740, Pose.Think, 1.05f),
            Box(195, 165, 1260, 560, 30, "#FFFDF2", "#FFF1CC").Edged(10, "#A9DDF3"),
            Pic("❄️", -435, 440, 120),
            new Node("lines") { With = { new LineByLine(), letter.Select((_, now) => now == 0 ? Written(now) : Later(Written(now))) } }.Fill(),
            part.inputpane)));

        // The letter so far; its last line waits for a word.
        Node Written(int now) => Group("written", 195, 175, 0, 0, Enumerable.Range(Math.Max(0, now - 3), Math.Min(4, now + 1)).Select((line, row) =>
            Text(
                $"{letter[line].Before} {(line == now ? Marked("____") : letter[line].Word)}"
                + $"{(char.IsLetter(letter[line].After[0]) ? " " : "")}{letter[line].After}",
                62, 0, 190 - row * 125, 1160, weight: 700)));
    }

    public Node V7() => ReadTheCard(
    [
        Taught("climate", "Penguins like a cold climate."),
        Taught("temperature", "The temperature is under ten degrees."),
        Taught("polar bear", "A polar bear has black skin."),
        Taught("solar panel", "Snow on the solar panel? Sweep it off!"),
        Taught("windmill", "The windmill is taller than ten houses."),
        Taught("waste", "It's a waste to throw away good bread."),
        Taught("public transport", "Public transport takes Grandma everywhere."),
    ]);

    public Node V8()
    {
        (string Gaps, string Word, Sprite Picture, string Line)[] words =
        [
            ("____h", "earth", "🌍", "There's only one Earth. It's our ship."),
            ("t____", "trees", "🌳", "Trees! Now there's shade on board."),
            ("____e", "waste", Waste, "No waste on this ship!"),
            ("____r", "solar", SolarPanel, "A solar ship! It sails on sunshine."),
        ];
        var part = new C11_L22_V8
        {
            RightText = "Good!",
            rightAudio = Spoken("Good!", "pip"),
            WroingText = "Try another one!",
            wrongAudio = Spoken("Try another one!", "pip"),
        };
        var scene = part.Sails("✉️", ("pip", "A ship brings our letter. But the words are broken!"), words);
        foreach (var next in scene.AllBelow<NextGap>().ToArray()) next.Node.Destroy();
        foreach (var word in words)
        {
            // Two letters that look alike are alike.
            Item.ItemType TypeOf(char letter) => (Item.ItemType)(1 + word.Word.IndexOf(letter, StringComparison.Ordinal));
            var letters = word.Gaps.Zip(word.Word).Where(c => c.First == '_').Select(c => c.Second).ToArray();
            var board = scene.AllBelow<Slot>().First(s => s.Node.Parent!.Name == word.Word).Node.Parent!;
            foreach (var (slot, letter) in board.AllBelow<Slot>().ToArray().Zip(letters))
            {
                slot.acceptedItemType = TypeOf(letter);
                slot.Node.Add(Later("letter", Text($"{letter}", 100, 0, 0, 160, 160, weight: 800)));
            }
            foreach (var item in board.AllBelow<Item>().ToArray())
            {
                var card = item.Node;
                card.Remove(item);
                card.Add(new C11_L22_V8_Item { itemType = TypeOf(card.Name[0]) });
            }
        }
        return scene;
    }

    public Node V9() => ClosingCards(Staging.SnowGlobes, Grows.Snowman,
        [
            ("climate", PictureOf("climate")),
            ("temperature", PictureOf("temperature")),
            ("polar bear", PictureOf("polar bear")),
            ("solar panel", PictureOf("solar panel")),
            ("windmill", PictureOf("windmill")),
            ("waste", PictureOf("waste")),
            ("public transport", PictureOf("public transport")),
            ("tree", "🌳"),
        ],
        ("If the ice melts, who will lose his home?", "polar bear"),
        ("I can sit next to forty people, and they all get to school.", "public transport"),
        ("It makes light out of wind.", "windmill"),
        ("It lies in the sun all day, but it isn't lazy.", "solar panel"),
        ("We should plant more of them. Birds think so, too.", "tree"),
        ("Bread that nobody eats: what's that?", "waste"),
        ("The red line goes up, and Snowman is worried.", "temperature"),
        ("Thirty years of sun, rain and snow in one place: what's that?", "climate"),
        ("He sent us a letter with frost on it.", "polar bear"),
        ("Grandpa's bath is hot, and the sun paid for it.", "solar panel")).Ends("bear", "\"Keep cool! Yours, Polar Bear.\" I'll do my best!");
}
