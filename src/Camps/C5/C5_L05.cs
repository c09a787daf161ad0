using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Fox falls into the pond, and is dry again for a minute.</summary>
public sealed class C5_L05 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Wet and dry", "🌧️");

    public override Place[] Places =>
    [
        Place.River,
        Place.Meadow,
        Place.Mountains,
        Place.Garden,
        Place.Desert,
        Place.Hills,
        Place.LivingRoom,
        Place.River,
    ];

    public override string[] Hosts => ["pip", "panda", "pip", "rabbit"];

    public override Word[] Words =>
    [
        new("wet", Wet, "Fox has a fish in his shoe. He's wet!", "There is water in his shoes. Is Fox wet or dry?"),
        new("dry", Dry, "No more drops! Fox is dry again.", "The sun is hot. Is Fox wet or dry now?"),
        new("hard", "🪨", "Don't kick the stone. It's hard!", "Ouch, my foot! What does the stone feel like?"),
        new("soft", "🪶", "Close your eyes. The feather is soft.", "It tickles my ear. What does the feather feel like?"),
        new("high", High, "The red bird can see our roof. It's high up.", "It can see our roof. Where is the red bird?"),
        new("low", Low, "The blue bird can see our shoes. It's low down.", "It can see our shoes. Where is the blue bird?"),
    ];

    public override Phrase[] Phrases => ["The stone is hard.", ("Is the feather hard, too?", "soft")];

    public override Phrase[] Tale => ["Fox falls into the pond.", "He sits in the sun until he is dry, and then Elephant comes and says hello."];

    const string Wet = "fox in the rain", Dry = "fox in the sun", High = "red bird on a tree", Low = "blue bird in the grass";

    [ModuleInitializer]
    internal static void Paint()
    {
        Views.Paint(Wet, "#8FA3BC", "#C9D6E6", () =>
        [
            Views.Ground("#6FA8C9"),
            Friend("fox", 0, Pose.Stand, .66f, -280).Feels(Feeling.Sad),
            Pic("🌧️", 0, 195, 250),
            Pic("💧", -150, -20, 90),
            Pic("💧", 150, -60, 90),
            Pic("💧", 190, 60, 70),
        ]);
        Views.Paint(Dry, "#5DB8F5", "#FFF0C4", () =>
        [
            Views.Ground("#FFD98A"),
            Pic("☀️", 0, 160, 260),
            Friend("fox", -10, Pose.Lie, .74f, -230),
        ]);
        Views.Paint(High, "#7CC8F8", "#E4F5FF", () => [.. Tree(), Pic("red bird", 60, 190, 190)]);
        Views.Paint(Low, "#7CC8F8", "#E4F5FF", () => [.. Tree(), Pic("🐦", -170, -150, 190)]);

        static Node[] Tree() => [Views.Ground(Views.Grass, -150), Pic("🌳", 60, -70, 400)];
    }

    // From stone to stone.
    static Node Hops(Node fox, float x, float at) => fox
        .Does(Pose.Jump, at)
        .Moves(x + 155, -60, at, .3f)
        .Moves(x + 310, -230, at + .3f, .3f)
        .Does(Pose.Cheer, at + .7f);

    public Node V1() => Story(
        ([("fox", "Look, Pip! I can walk on the stones."), ("pip", "Slowly, Fox! They are wet!")],
            Page(Place.River,
                Friend("pip", -700, Pose.Point),
                Big("🪨", -250, -300, 190),
                Big("🪨", 60, -300, 190),
                Big("🪨", 370, -300, 190),
                Hops(Hops(Friend("fox", -250, Pose.Cheer, .9f, -230), -250, 1), 60, 2.2f))),
        ([("fox", "Oh no! Help!")],
            Page(Place.River,
                Friend("pip", -700, Pose.Cheer).Feels(Feeling.Scared),
                Friend("fox", 200, Pose.Fall, .9f).Moves(200, -760, .4f, .5f).Leaves(.9f),
                Big("💦", 200, -120, 420).Comes(.8f).Sounds("fx:splash", .8f),
                Big("🐟", 560, -60, 180).Comes(1).Moves(640, 190, 1, .4f).Moves(720, -260, 1.4f, .5f))),
        ([("fox", "I'm wet. My shoes are wet, and my tail is wet, too."), ("pip", "Sit in the sun, Fox.")],
            Page(Place.River,
                Friend("pip", -560, Pose.Point),
                Friend("fox", 200, Pose.Stand, 1.1f).Feels(Feeling.Sad),
                Big("💧", -20, 130, 90),
                Big("💧", 430, 80, 90),
                Big("💧", 390, 270, 90),
                Big("☀️", 700, 330, 260).Comes(3))),
        ([("fox", "Ah! Now I'm dry and warm.")],
            Page(Place.Meadow,
                Friend("fox", 0, Pose.Lie, 1.2f).Feels(Feeling.Content),
                Big("☀️", 560, 310, 330),
                Big("🦋", -500, 100, 170).Moves(-200, 260, .5f, 2))),
        ([("🐘", "Hello, Fox! How are you?"), ("fox", "I'm dry! Please don't …")],
            Page(Place.Meadow, Friend("fox", -380, Pose.Wave, 1.1f), Friend("🐘", 1300, size: 1.35f).Moves(430, Ground, 0, 1.6f))),
        ([("🐘", "Splash! That is how elephants say hello."), ("fox", "Hello, Elephant. Now I'm wet again.")],
            Page(Place.Meadow,
                Friend("🐘", 430, Pose.Drink, 1.35f).Does(Pose.Water, .2f),
                Friend("fox", -380, Pose.Fall, 1.1f).Does(Pose.SitOnTheGround, 1.6f).Feels(Feeling.Sad),
                Pic("jet of water", -151, 136, 750).Appears(.3f).Sounds("fx:splash", .3f).Leaves(2.2f))))
        .Speaks("🐘", with: "bear");

    public Node V2()
    {
        var scene = InGroups(Words.Retold(
            "Splash! Fox falls in, and he is wet.",
            "Fox sits in the sun until he is dry.",
            "Snail can't sleep on a hard stone.",
            "Mouse can sleep on a soft feather.",
            "The red bird sits high up in the tree.",
            "The blue bird sits low, on the grass."), 2);
        // While a card is told, somebody shows it beside the cards.
        Node[] show =
        [
            Group("wet", 0, 0, 0, 0, Friend("fox", 0, Pose.Fall, .6f).Feels(Feeling.Sad), Pic("💦", -20, 90, 170)),
            Group("dry", 0, 0, 0, 0, Friend("fox", 0, Pose.SitOnTheGround, .62f).Feels(Feeling.Content), Pic("☀️", 0, 230, 200)),
            Group("hard", 0, 0, 0, 0, Pic("🪨", 0, -290, 220), Friend("snail", 0, size: .8f, y: -205).Feels(Feeling.Angry)),
            Group("soft", 0, 0, 0, 0, Pic("🪶", 0, -300, 260), Friend("mouse", 0, Pose.Sleep, .8f, -270)),
            Pic("red bird", 0, 300, 230),
            Pic("🐦", 0, -270, 230),
        ];
        foreach (var (told, shown) in scene.AllBelow<PopUp>().Select(p => p.Node).Where(n => Words.Any(w => w.Text == n.Name)).Zip(show))
        {
            var mark = told["right"];
            told["card"].Position -= new Vector2(120, 0);
            mark.Position -= new Vector2(120, 0);
            shown.Position += new Vector2(695, 0) - mark.Position;
            mark.Add(shown);
        }
        return scene;
    }

    public Node V3() => Dialogue(
        ("pip holds 🪨", "Touch this, Panda. Is it hard or soft?"),
        ("panda sitontheground", "Ouch! The stone is hard.", "🪨 at 470 -300 size .45"),
        ("pip holds 🪶 at 120", "And this? Is the feather hard, too?", "🪨 at 0 -300"),
        ("panda laughs stands", "No, it's soft. It tickles!", "🪶 at 500 60 size .4 turns 20"),
        ("pip holds 🍰 at -580", "And the cake? Is it hard or soft?", "🪶 at -130 -320 size .4, panda hungry"),
        ("panda eats 🍰", "Wait! My mouth can tell you.", "pip stands surprised"),
        ("pip surprised holds plate", "Well? What does your mouth say?", "panda chews"),
        ("panda proud", "It says: One more, please!", "pip laughs"));

    public Node V4() => TellAndAsk(Words, Telling.Photos).ToldOn(
        Page(Place.River,
            Friend("fox", 60, Pose.Stand, .8f).Feels(Feeling.Sad),
            Pic("💧", -110, 130, 100).Moves(-130, 40, .2f, 1.4f),
            Pic("💧", 210, 130, 110).Moves(235, -10, .3f, 1.4f),
            Pic("💧", 300, 90, 90).Moves(320, -190, .3f, 1.4f),
            Pic("🐟", 20, -280, 90).Moves(-60, -90, .3f, .4f).Moves(-150, -230, .7f, .4f)),
        Page(Place.Meadow,
            Friend("fox", 20, Pose.SitOnTheGround, .85f).Feels(Feeling.Content),
            Pic("☀️", 270, 40, 210).Wobbles(8, .3f)),
        Page(Place.Hills,
            Big("🪨", 240, -190, 250),
            Friend("panda", 0, Pose.Kick, .78f).AtIt().Feels(Feeling.Cries, 1),
            Pic("💥", 130, -250, 110).Comes(.8f)),
        Page(Place.Hills,
            Friend("mouse", 60, Pose.Laugh, 1.15f).Feels(Feeling.Laughs),
            Pic("🪶", 290, 60, 230).Moves(230, 30, .2f, .4f).Moves(280, 70, .6f, .4f).Moves(220, 20, 1, .4f)),
        Page(Place.Meadow,
            Pic("🌳", 200, -130, 380),
            Pic("red bird", 200, 85, 140),
            Friend("mouse", -110, Pose.PointUp, .75f).Looks(6, -6)),
        Page(Place.Meadow,
            Friend("rabbit", 160, Pose.Stand, .78f).Looks(-6, 8),
            Big("🐦", -60, -245, 150)));

    // A day at the beach, with soft sand and hard stones.
    public Node V5() => new TwoTapPart { rightClip = "fx:right" }.LooksFor(Place.Beach, [Host()],
        [
            Playing("kite", -270, 320, 220, 220, Pic("🪁", -270, 320, 210),
                Pic("🪁", -270, 320, 210).Moves(-130, 420, .1f, .5f).Moves(-330, 380, .7f, .5f)),
            Playing("plane", 320, 350, 230, 200, Pic("✈️", 320, 350, 210),
                Pic("✈️", 320, 350, 210).Moves(1150, 700, .1f, 1.4f).Sounds("fx:whoosh", .1f)),
            Playing("whale", 130, 10, 290, 240, Pic("🐳", 130, 10, 270),
                Pic("🐳", 130, 10, 270).Wobbles(8, .1f),
                Pic("💦", 130, 190, 150).Comes(.2f).Sounds("fx:splash", .2f)),
            Playing("fish", 530, -60, 190, 170, Pic("🐟", 530, -60, 170),
                Pic("🐟", 530, -60, 170).Bobs(0, 190, .1f, .4f).Sounds("fx:splash", .8f)),
            Playing("feather", -360, -230, 210, 210, Pic("🪶", -360, -230, 200),
                Pic("🪶", -360, -260, 230).Turned(-60),
                Friend("mouse", -350, Pose.Sleep, .68f, -270)),
            Playing("stone", -40, -260, 220, 180, Pic("🪨", -40, -260, 200),
                Pic("🦀", -40, -230, 140).Moves(-40, -130, .1f, .3f),
                Pic("🪨", -40, -260, 200)),
            Playing("teddy", 310, -255, 210, 200, Pic("🧸", 310, -255, 200),
                Friend("mei", 310, Pose.Hold, .66f, -345, "🧸").Feels(Feeling.Happy)),
            Playing("hammer", 640, -260, 210, 190, Pic("🔨", 640, -260, 190),
                Pic("🔨", 640, -260, 190).Turns(-50, .1f, .2f).Turns(10, .3f, .15f).Turns(-50, .6f, .2f).Turns(10, .8f, .15f).Sounds("fx:tap", .45f),
                Pic("💥", 550, -330, 100).Comes(.4f)),
        ],
        ("Find two soft things.", "feather,teddy"),
        ("They are hard, and they can't fly.", "stone,hammer"),
        ("They fly high. Find them both.", "kite,plane"),
        ("Who is wet? Find two animals.", "whale,fish"),
        ("One is for nails, and one is from a bird.", "hammer,feather"));

    public Node V6()
    {
        var said = Words.Retold(
            "Fox shakes his tail. Now Pip is wet, too!",
            "Fox is dry, but Elephant is coming!",
            "The stone is hard, but it's a good chair.",
            "A bird is looking for its soft feather.",
            "Hello up there! You are very high.",
            "Hello down there! You are very low down.");
        Node[] come =
        [
            Group("wet", -350, -200, 200, 300,
                Friend("pip", 0, Pose.Stand, .6f, -145).Feels(Feeling.Sad),
                Pic("💧", -85, 60, 70),
                Pic("💧", 85, 90, 70)),
            Group("dry", -90, -200, 300, 300, Pic("🐘", 95, -50, 200), Friend("fox", -45, Pose.Mouth, .55f, -145)),
            Group("hard", 215, -172, 200, 300, Pic("🪨", 5, -95, 230), Friend("mouse", 0, Pose.Sit, .62f, -120)),
            Group("soft", 410, -240, 180, 200, Pic("red bird", -15, 10, 150), Pic("🪶", 70, -60, 90)),
            Group("high", 640, -150, 260, 380, Pic("🌳", 0, -40, 330), Pic("red bird", 15, 140, 120)),
            Pic("🐦", 850, -270, 140),
        ];
        return ReadTheCard([.. said.Zip(come)]);
    }

    public Node V7()
    {
        Sprite[] pictures = [PictureOf("wet"), PictureOf("soft"), PictureOf("high"), "🐘", PictureOf("hard"), PictureOf("dry"), "🐁", PictureOf("low")];
        var part = new C5_L05_V7 { wrongSign_1 = WrongSign(150), wrongSign_2 = WrongSign(150) };
        part.itemsList = [.. pictures.Select((picture, i) => Group($"card {i}", -645 + i % 4 * 430, i < 4 ? 215 : -165, 330, 350,
            new Shape { Color = Color.Clear },
            Later("front",
                Group("", 0, 0, 330, 350,
                    new Shape
                    {
                        Color = Color.Purple,
                        Bottom = Color.Purple.Darker(.15f),
                        Radius = 44,
                        Shadow = 10,
                        Border = 12,
                        BorderColor = Color.White,
                    },
                    new PopUp(),
                    Pic("⭐", 0, 0, 170))),
            Named("back", Panel("", 0, 0, 330, 350, Color.White, new PopUp(), Pic(picture, 0, 0, 250)))).Calls(part.ClickItem, i))];
        (string Line, int One, int Other, string Reply)[] pairs =
        [
            ("Find wet and dry.", 0, 5, "Yes! Here Fox is wet, and here he is dry."),
            ("Find hard and soft.", 4, 1, "Yes! The stone is hard, and the feather is soft."),
            ("Find high and low.", 2, 7, "Yes! One bird is high, and one is low."),
            ("Find big and small.", 3, 6, "Yes! The elephant is big, and the mouse is small."),
        ];
        part.problems = [.. pairs.Select(p => Ask(p.Line, $"{p.One},{p.Other}", "Not quite. Turn two other cards.").Reply(p.Reply))];
        return On(Place.LivingRoom, Scene(part,
        [
            Flat("edge", 0, 0, 1850, 850, "#A9704A", 70),
            Flat("table", 0, 12, 1830, 826, "#D9A06B", 64),
            // What the cards have hidden: Fox is wet again.
            Group("picture", 0, 25, 1750, 740, new Mask { Radius = 50 }, Page(Place.Meadow,
                Friend("🐘", 380, size: 1.2f, y: -330),
                Friend("fox", -380, Pose.Dance, 1.1f, -330).Feels(Feeling.Laughs),
                Pic("💦", -60, 120, 330))),
            .. part.itemsList,
            part.wrongSign_1,
            part.wrongSign_2,
        ]));
    }

    // Elephant's pond, and who is wet or dry around it.
    public Node V8() => Closing(new CardQuizPart().LooksFor(Place.Hills,
        [
            HighGround.Grass(30),
            Pic("🌳", 110, 140, 400),
            Oval(840, -90, 330, 100, "#FFE3A0", "#E9BE68"),
            HighGround.Pond(560, -270, 720, 170),
            Host(),
        ],
        [
            Playing("rain", -300, 310, 240, 230, Pic("🌧️", -300, 310, 220),
                Pic("🌧️", -300, 310, 220).Wobbles(5, .1f),
                Pic("💧", -350, 220, 70).Moves(-350, 30, .1f, .6f),
                Pic("💧", -290, 220, 70).Moves(-290, 30, .4f, .6f),
                Pic("🐸", -290, 40, 130).Comes(.5f).Bobs(0, 60, .9f)),
            Playing("red bird", 110, 370, 150, 140, Pic("red bird", 110, 370, 130),
                Pic("red bird", 110, 370, 130).Bobs(0, 50, .1f),
                Pic("🎵", 210, 420, 90).Comes(.2f)),
            Playing("kite", 360, 330, 190, 200, Pic("🪁", 360, 320, 180), Pic("🪁", 360, 320, 180).Moves(260, 460, .1f, .6f).Moves(420, 430, .8f, .6f)),
            Playing("elephant", 520, 40, 350, 330, Pic("🐘", 520, 40, 340),
                Pic("elephant sprays", 520, 48, 348),
                Friend("fox", 230, Pose.Dance, .6f, -140).Feels(Feeling.Laughs),
                Pic("💦", 380, 100, 130).Moves(240, 130, .2f, .4f).Sounds("fx:splash", .2f)),
            Playing("cactus", 840, 50, 220, 270, Pic("🌵", 840, 40, 260),
                Pic("🌵", 840, 40, 260).Wobbles(6, .1f),
                Pic("🕶️", 840, 75, 110).Comes(.2f),
                Pic("🌺", 860, 175, 80).Comes(.5f)),
            Playing("hole", -280, -130, 260, 170, Pic("🕳️", -280, -130, 240),
                Pic("🕳️", -280, -130, 240),
                Pic("🦊", -280, -110, 140).Moves(-280, -40, .1f, .3f).Moves(-280, -90, .7f, .3f)),
            Playing("blue bird", -20, -120, 170, 150, Pic("🐦", -20, -120, 140),
                Pic("🐦", -20, -120, 140).Turns(30, .1f, .2f).Turns(0, .7f, .2f),
                Pic("🪱", -110, -165, 90).Comes(.3f)),
            Playing("feather", -130, -270, 180, 160, Pic("🪶", -130, -270, 160),
                Pic("🪶", -130, -270, 160).Moves(-210, -60, .1f, .5f).Moves(-40, 60, .6f, .5f).Moves(-180, 160, 1.1f, .5f)),
            Playing("stone", 130, -265, 180, 160, Pic("🪨", 130, -265, 170),
                Pic("🪨", 130, -265, 170).Moves(330, -60, .1f, .35f).Moves(480, -270, .45f, .3f).Leaves(.8f),
                Pic("💦", 480, -200, 170).Comes(.75f).Sounds("fx:splash", .75f)),
        ],
        ("Blow! It's so soft that it dances.", "feather"),
        ("It's hard, and in the pond it says plop.", "stone"),
        ("Who sings high up in the tree?", "red bird"),
        ("Drip, drop! Frog likes to be wet.", "rain"),
        ("It's deep, and Fox mustn't fall in.", "hole"),
        ("It's dry here, and this plant is happy.", "cactus"),
        ("Who looks for worms, low in the grass?", "blue bird"),
        ("Hold the string! It wants to fly high.", "kite"),
        ("Whose nose can wash Fox?", "elephant"),
        ("Is it soft, too? No, it's very hard!", "stone")), Grows.Ship)
        .Ends("fox", "On my ship I stay dry. Splash! Oh no!");
}
