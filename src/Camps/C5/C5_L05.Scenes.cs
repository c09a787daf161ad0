/*
 * Tells and plays the lesson about wet and dry, hard and soft, high and low. Paint runs at module
 * load and files the blue bird and four card pictures under the names that other methods use
 * later. The words array is shared: V2 and V6 pair their own sentences and pictures with it by
 * position, so its order must not change alone. V1 and V3 are acted stories, and V5, V7 and V8
 * match answers by names or card numbers written as strings.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;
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

    /// <summary>
    /// These names are keys: Paint registers a picture under each, and words and V7 look it up by
    /// the same constant.
    /// </summary>
    const string Wet = "fox in the rain", Dry = "fox in the sun", High = "red bird on a tree", Low = "blue bird in the grass";

#pragma warning disable CA2255
    /// <summary>
    /// The analyzer rule switched off here warns against module initializers in libraries. The
    /// runtime calls the method at load, so the pictures have their names before a lesson asks for
    /// them.
    /// </summary>
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint()
    {
        Sprite.Paint("blue bird", 512, canvas =>
        {
            // Four rows make red, green, blue and alpha: red is .4 of the old blue, green is half
            // the old red and .2 of the old green, blue is the old red, and alpha stays. So a red
            // of 200, 50, 50 becomes a blue of 20, 110, 200.
            using var swapped = SKColorFilter.CreateColorMatrix([0, 0, .4f, 0, 0, .5f, .2f, 0, 0, 0, 1, 0, 0, 0, 0, 0, 0, 0, 1, 0]);
            using var paint = new SKPaint { ColorFilter = swapped };
            // The bird is drawn on a layer of its own, and the colours are swapped when Restore
            // lays it down. paint must live until then, and the using sees to that.
            canvas.SaveLayer(paint);
            ((Sprite)"🐦").Paint(canvas, new(0, 0, 512, 512));
            canvas.Restore();
        });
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
        // Both cards have the same tree, and the bird makes the difference, at y 190 here and -150
        // on the next. Tree is called for each card, so the nodes aren't shared.
        Views.Paint(High, "#7CC8F8", "#E4F5FF", () => [.. Tree(), Pic("🐦", 60, 190, 190)]);
        Views.Paint(Low, "#7CC8F8", "#E4F5FF", () => [.. Tree(), Pic("blue bird", -170, -150, 190)]);

        static Node[] Tree() => [Views.Ground(Views.Grass, -150), Pic("🌳", 60, -70, 400)];
    }

    /// <summary>
    /// V2 and V6 list six sentences and six pictures in this order. The first strings are also the
    /// node names that V2 looks for.
    /// </summary>
    static readonly Word[] words =
    [
        new("wet", Wet, "Fox has a fish in his shoe. He's wet!", "There is water in his shoes. How is Fox?"),
        new("dry", Dry, "No more drops! Fox is dry again.", "The sun is hot. How is Fox now?"),
        new("hard", "🪨", "Don't kick the stone. It's hard!", "Ouch, my foot! How is the stone?"),
        new("soft", "🪶", "Close your eyes. The feather is soft.", "It tickles my ear. How is the feather?"),
        new("high", High, "The red bird can see our roof. It's high up.", "It can see our roof. Where is the red bird?"),
        new("low", Low, "The blue bird can see our shoes. It's low.", "It can see our shoes. Where is the blue bird?"),
    ];

    // From stone to stone.
    static Node Hops(Node fox, float x, float at) => fox
        .Does(Pose.Jump, at)
        .Moves(x + 155, -60, at, .3f)
        .Moves(x + 310, -230, at + .3f, .3f)
        .Does(Pose.Cheer, at + .7f);

    /// <summary>
    /// The stones lie 310 apart, and Hops lands at x + 310, so the two must stay equal. The inner
    /// call is the first hop: it leaves -250 at 1, is over -95 at 1.3 and lands on 60 at 1.6. The
    /// outer one leaves 60 at 2.2 and lands on 370 at 2.8. The elephant ends one page at 430, -20
    /// and begins the next there.
    /// </summary>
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
            Page(Place.Meadow, Friend("fox", -380, Pose.Wave, 1.1f), Figure("🐘", 1300, -20, 620).Moves(430, -20, 0, 1.6f))),
        ([("🐘", "Splash! That is how elephants say hello."), ("fox", "Hello, Elephant. Now I'm wet again.")],
            Page(Place.Meadow,
                Figure("🐘", 430, -20, 620),
                Friend("fox", -380, Pose.Fall, 1.1f).Does(Pose.SitOnTheGround, 1.6f).Feels(Feeling.Sad),
                Big("💦", 150, -90, 220).Comes(.2f).Moves(-330, 60, .3f, .5f).Grows(2.2f, .3f, .5f).Leaves(2.2f).Sounds("fx:splash", .3f))))
        .Speaks("🐘", with: "bear");

    public Node V2()
    {
        var scene = InGroups(words.Retold(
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
            Pic("🐦", 0, 300, 230),
            Pic("blue bird", 0, -270, 230),
        ];
        // Zip pairs by position and stops at the shorter side, so show needs the order in which
        // the cards are found, and a missing picture would leave a card bare without an error.
        foreach (var (told, shown) in scene.AllBelow<PopUp>().Select(p => p.Node).Where(n => words.Any(w => w.Text == n.Name)).Zip(show))
        {
            var mark = told["right"];
            told["card"].Position -= new Vector2(120, 0);
            mark.Position -= new Vector2(120, 0);
            // shown hangs in mark, so mark's place is taken off again to set it 695 to the right.
            // This comes after the shift: if it came first, the picture would stand 120 too far
            // left. The += keeps the offsets from show, such as 300 and -270, which hold one bird
            // high and one low.
            shown.Position += new Vector2(695, 0) - mark.Position;
            mark.Add(shown);
        }
        return scene;
    }

    /// <summary>
    /// A line is who speaks and how, the words, and sometimes directions for others or for things,
    /// with commas between them. These are strings, so the compiler won't catch a misspelt name or
    /// pose.
    /// </summary>
    public Node V3() => Dialogue(
        ("pip holds 🪨", "Touch this, Panda. Is it hard or soft?"),
        ("panda sitontheground", "Ouch! The stone is hard.", "🪨 at 470 -300 size .45"),
        ("pip holds 🪶 at 120", "And this? Is the feather hard, too?", "🪨 at 0 -300"),
        ("panda laughs stands", "No, it's soft. It tickles!", "🪶 at 500 60 size .4 turns 20"),
        ("pip holds 🍰 at -580", "And the cake? Is it hard or soft?", "🪶 at -130 -320 size .4, panda hungry"),
        ("panda eats 🍰", "Wait! My mouth can tell you.", "pip stands surprised"),
        ("pip surprised holds plate", "Well? What does your mouth say?", "panda chews"),
        ("panda proud", "It says: One more, please!", "pip laughs"));

    public Node V4() => TellAndAsk(words, Telling.Photos);

    /// <summary>
    /// An answer is two names from the list, joined by a comma without a space. Feather and hammer
    /// each serve two questions.
    /// </summary>
    public Node V5() => StagedIn(Staging.WashingLine, () => FindSeveral(
        [
            ("feather", "🪶"), ("stone", "🪨"), ("kite", "🪁"), ("whale", "🐳"),
            ("teddy", "🧸"), ("hammer", "🔨"), ("plane", "✈️"), ("fish", "🐟"),
        ],
        ("Find two soft things.", "feather,teddy"),
        ("They are hard, and they can't fly.", "stone,hammer"),
        ("They fly high. Find them both.", "kite,plane"),
        ("Who is wet? Find two animals.", "whale,fish"),
        ("One is for nails, and one is from a bird.", "hammer,feather")));

    public Node V6()
    {
        var said = words.Retold(
            "Fox shakes his tail. Now Pip is wet, too!",
            "Fox is dry, but Elephant is coming!",
            "The stone is hard, but it's a good chair.",
            "A bird looks for its soft feather.",
            "Hello up there! You are very high.",
            "Hello down there! You are very low.");
        // The order is that of words, because Zip joins sentence and picture by position. Places
        // inside a Group count from its own: the drops at -85 and 85 hang on both sides of Pip.
        Node[] come =
        [
            Group("wet", -350, -200, 200, 300, Friend("pip", 0, Pose.Stand, .6f, -145).Feels(Feeling.Sad), Pic("💧", -85, 60, 70), Pic("💧", 85, 90, 70)),
            Group("dry", -90, -200, 300, 300, Pic("🐘", 95, -50, 200), Friend("fox", -45, Pose.Mouth, .55f, -145)),
            Group("hard", 215, -172, 200, 300, Pic("🪨", 5, -95, 230), Friend("mouse", 0, Pose.Sit, .62f, -120)),
            Group("soft", 410, -240, 180, 200, Pic("🐦", -15, 10, 150), Pic("🪶", 70, -60, 90)),
            Group("high", 640, -150, 260, 380, Pic("🌳", 0, -40, 330), Pic("🐦", 15, 140, 120)),
            Pic("blue bird", 850, -270, 140),
        ];
        return ReadTheCard([.. said.Zip(come)]);
    }

    public Node V7()
    {
        // The index in this array is the card's number in pairs and in ClickItem, and sets its
        // place: card 5, the dry fox, is second in the lower row, at -215, -165.
        Sprite[] pictures = [Wet, "🪶", High, "🐘", "🪨", Dry, "🐁", Low];
        // part is made before its cards, because each card is tied to part.ClickItem.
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
        // The numbers become an answer such as "0,5". The four pairs use each of the eight cards
        // once, so a new order of pictures means new numbers in pairs.
        part.problems = [.. pairs.Select(p => Ask(p.Line, $"{p.One},{p.Other}", "Not quite. Turn two other cards.").Reply(p.Reply))];
        // The same card nodes are in part.itemsList and in the scene. Order is depth: the meadow
        // comes before the cards, so they cover it, and the wrong signs come after them, on top.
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

    /// <summary>
    /// Ten riddles share eight cards: stone, kite and feather answer two each, and sun answers
    /// none. An answer must be spelled like a name in the list.
    /// </summary>
    public Node V8() => ClosingCards(Staging.Pond, Grows.Ship,
        [
            ("rain", "🌧️"), ("cactus", "🌵"), ("stone", "🪨"), ("feather", "🪶"),
            ("kite", "🪁"), ("hole", "🕳️"), ("elephant", "🐘"), ("sun", "☀️"),
        ],
        ("Blow! It's so soft that it dances.", "feather"),
        ("It's hard, and in the pond it says plop.", "stone"),
        ("Hold the string! It wants to fly high.", "kite"),
        ("Drip, drop! The clouds are crying.", "rain"),
        ("It's low, and Fox must not fall in.", "hole"),
        ("It's dry here, and this plant is happy.", "cactus"),
        ("Whose nose can wash Fox?", "elephant"),
        ("Is it soft, too? No, it's very hard!", "stone"),
        ("It has a tail, but it isn't an animal.", "kite"),
        ("A bird lost it. Now Mouse has a soft bed.", "feather"));
}
