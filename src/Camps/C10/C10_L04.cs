using System.Runtime.CompilerServices;
using static Kestova.Camps.AskedCards;

namespace Kestova.Camps;

/// <summary>It snows, and Grandpa makes dumplings with everybody. Fox folds a pair of socks, and Dad finds them wonderful.</summary>
public sealed class C10_L04 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Let's make dumplings", "🥟");

    public override Place[] Places =>
    [
        Place.Kitchen,
        Place.Market,
        Place.Kitchen,
        Place.LivingRoom,
        Place.Kitchen,
        Place.Restaurant,
        Place.Snow,
        Place.Kitchen,
        Place.Kitchen,
    ];

    public override string[] Hosts => ["grandpa", "mei", "pip", "grandpa", "mei", "mum", "panda", "grandpa", "grandpa"];

    public override Word[] Words =>
    [
        new("recipe", Recipe),
        new("ingredient", "🥬"),
        new("dough", Dough),
        new("chop", Chop),
        new("fold", Fold),
        new("boil", Boil),
        new("taste", Taste),
    ];

    public override Phrase[] Phrases => ["First we chop the cabbage.", "Then we're going to fold the dumplings.", ("Be careful! The pot is hot.", "boil")];

    public override Phrase[] Tale => ["Grandpa shows everyone how to fold dumplings.", "Fox's look like socks, but they taste wonderful."];

    const string Recipe = "recipe", Ingredients = "ingredients", Dough = "ball-of-dough", Chop = "chop", Fold = "fold", Boil = "boil";
    const string Taste = "taste", Sock = "sock-dumpling", Mix = "mix", Roll = "roll", Mushroom = "brown-mushroom";

    [ModuleInitializer]
    internal static void Paint()
    {
        // The red one with white dots is poisonous.
        Sprite.Paint(Mushroom, () =>
        [
            Flat("leg", 0, -130, 190, 300, "#F3E3C8", 80),
            Flat("shade", 60, -130, 50, 270, "#E2CCA8", 25),
            Flat("hat", 0, 90, 540, 300, "#B07A4B", 150),
            Pill("gills", 0, -30, 500, 80, "#D9B48A"),
            Pill("light", -120, 150, 170, 80, "#CB9A6C").Turned(-20),
        ]);
        Sprite.Paint(Recipe, () =>
        [
            Flat("paper", 0, 0, 470, 590, "#FFF3D6", 26).With(new Shape { Color = Color.Clear, Radius = 26, Border = 12, BorderColor = "#D9A06B" }),
            Pic("🥟", 0, 160, 250),
            .. Enumerable.Range(1, 3).SelectMany(i => new[]
            {
                Text($"{i}.", 74, -160, 80 - i * 105, 120, color: Color.Red, weight: 800),
                Flat("line", 50, 80 - i * 105, 280, 34, "#C9B08A", 17),
            }),
        ]);
        Sprite.Paint(Ingredients, () =>
        [
            Flat("board", 0, -20, 590, 520, "#D9A06B", 60),
            Pic("cabbage", -135, 115, 260),
            Pic("🥕", 145, 115, 240),
            Pic("🥚", -130, -140, 210),
            Pic("🧂", 140, -140, 230),
        ]);
        Sprite.Paint(Dough, () =>
        [
            Pill("flour", 0, -190, 590, 170, "#DCE4F0"),
            Pill("dough", 0, -20, 440, 400, "#F2DDB4", Pill("light", -80, 90, 150, 90, "#FFF6E0")),
        ]);
        Sprite.Paint(Chop, () =>
        [
            Flat("board", 0, -170, 590, 200, "#C98E5C", 50),
            Pic("cabbage", -90, 10, 370),
            Pic("🔪", 120, 120, 360),
            Flat("slice", 170, -130, 130, 30, "#8FD468", 15),
            Flat("slice", 210, -180, 130, 30, "#6FBF52", 15),
        ]);
        Sprite.Paint(Fold, () =>
        [
            Pill("dough", -120, 0, 330, 400, "#F2DDB4", Pill("filling", -20, 0, 130, 130, "#8FB860")),
            Pic("🥟", 170, -60, 280),
            Pic("shape arrow #FF9F4A", 60, 190, 200),
        ]);
        Sprite.Paint(Boil, () => [Pic("boiling-pot", 0, 0, 600)]);
        Sprite.Paint(Taste, () => [Pic("🦊", 0, 10, 560), Pic("🥄", -170, -170, 330)]);
        Sprite.Paint(Mix, () => [Pic("🥣", 0, -60, 560), Pic("clockwise-rotation #FF9F4A", 0, 215, 220)]);
        Sprite.Paint(Roll, () => [Pill("dough", 0, -150, 590, 190, "#F2DDB4"), Pic("rolling-pin", 0, 20, 560)]);
        Sprite.Paint(Sock, () =>
        [
            Flat("edge", 90, 100, 250, 400, "#C98E45", 70),
            Flat("edge", -40, -130, 510, 250, "#C98E45", 115),
            Flat("leg", 90, 110, 220, 360, "#F5D79C", 60),
            Flat("foot", -40, -130, 480, 220, "#F5D79C", 100),
            Flat("pleat", 20, 235, 44, 110, "#DFAE62", 20),
            Flat("pleat", 90, 235, 44, 110, "#DFAE62", 20),
            Flat("pleat", 160, 235, 44, 110, "#DFAE62", 20),
            Pill("heel", 145, -135, 130, 150, "#DFAE62"),
            Pill("toe", -215, -135, 110, 160, "#DFAE62"),
        ]);
    }

    /// <summary>Snow falls outside, and they cook at a long table.</summary>
    static Node Kitchen(params IEnumerable<IPiece?> with) => Page(Place.Kitchen,
    [
        Group("window", 0, 210, 0, 0, InRows(9, 3, 95, 80).Select((at, i) => Pic("❄️", at.X, at.Y, 44).Moves(at.X + 20, at.Y - 60, i % 3 * .4f, 3))),
        .. with,
    ]);

    static Node Counter(float x, float width = 760) => Table(x, Ground, width, 250, "#E9A36B");

    public Node V1() => By(new C10_L04_V1(), () => Story(
        ([("grandpa happy", "It's snowing! Today we're going to make dumplings.")],
            Kitchen(
                Friend("grandpa", -420, Pose.Point, 1.2f, wears: "cooks-hat"),
                Friend("mei", 360, Pose.Cheer, 1.1f),
                Friend("jun", 700, Pose.Cheer, 1.1f))),
        ([("mei", "The recipe says: First we chop the cabbage.")],
            Kitchen(Friend("mei", -380, Pose.Read, 1.3f), Pic(Recipe, 120, 70, 420), Pic("cabbage", 560, -190, 330))),
        ([("grandpa", "I chop, you count. Chop, chop, chop!")],
            Kitchen(
                Counter(160),
                Pic("cabbage", 160, 20, 300),
                Friend("grandpa", -360, Pose.Hold, 1.15f, holds: "🔪", wears: "cooks-hat"),
                new DelayObjectListC10_L04 { anim_interval = [1.5f, .5f, .5f, 1], isOneplay = true }.Turns(
                    new[] { "", "1", "2", "3" }.Select(number => Text(number, 190, -60, 250, 200, color: Color.Red, weight: 800))),
                // Cabbage flies through the kitchen.
                Pic("🥬", 160, 60, 150).Moves(520, 380, .3f, .6f).Moves(760, -280, .9f, .5f),
                Pic("🥬", 160, 60, 130).Moves(-60, 400, .8f, .6f).Moves(-640, 30, 1.4f, .5f),
                Pic("🥬", 160, 60, 140).Moves(350, 430, 1.3f, .6f).Moves(560, 90, 1.9f, .4f))),
        ([("jun effort", "The dough is as soft as a pillow!")],
            Kitchen(
                Counter(-60, 900),
                Pic(Dough, -160, 60, 420).Grows(.9f, .4f, .3f).Grows(1, .8f, .3f).Grows(.9f, 1.3f, .3f).Grows(1, 1.7f, .3f),
                Friend("jun", 240, Pose.Push, 1.15f).AtIt())),
        ([("fox content", "Yes, it is …")],
            Kitchen(Friend("fox", 80, Pose.Sleep, 1.3f, -190), Counter(0, 1100), Pic(Dough, -330, 40, 380))),
        ([("grandpa friendly", "Wake up! Then we're going to fold the dumplings.")],
            Kitchen(
                Friend("grandpa", -400, Pose.Shout, 1.15f, wears: "cooks-hat"),
                Friend("fox", 330, Pose.Jump, 1.2f).Feels(Feeling.Surprised),
                Pic("flour", 700, -220, 260))),
        ([("pip proud", "Mine looks like a little moon.")],
            Kitchen(Friend("pip", -300, Pose.Cheer, 1.3f), Pic("🥟", 330, 90, 420), Pic("🌙", 720, 260, 200))),
        ([("fox shy", "Mine looks like a sock.")],
            Kitchen(Friend("fox", -300, Pose.PointUp, 1.3f), Pic(Sock, 330, 60, 460))),
        ([("mei laughs", "And here's the other one! Now you've got a pair.")],
            Kitchen(
                Friend("mei", -480, Pose.Laugh, 1.2f),
                Pic(Sock, -80, 60, 330),
                Pic(Sock, 250, 60, 330),
                Friend("fox", 680, Pose.Shoulders, 1.15f))),
        ([("grandpa worried", "Be careful! The pot is hot.")],
            Kitchen(
                Friend("grandpa", -420, Pose.Shoulders, 1.15f, wears: "cooks-hat"),
                Pic("boiling-pot", 180, -120, 500),
                new AnimateObjectListC10_L04 { anim_interval = .4f, isOneplay = true }.Turns(
                    Pic("smoke", 60, 330, 130),
                    Pic("smoke", 200, 390, 160),
                    Pic("smoke", 320, 340, 120)),
                Pic("🥟", 90, 160, 130).Moves(90, 260, .2f, .4f).Moves(90, 160, .6f, .4f).Moves(90, 260, 1, .4f).Moves(90, 160, 1.4f, .4f),
                Pic(Sock, 270, 210, 130).Moves(270, 130, .2f, .4f).Moves(270, 230, .6f, .4f).Moves(270, 130, 1, .4f).Moves(270, 230, 1.4f, .4f),
                Friend("pip", 700, Pose.Clap, 1))),
        ([("dad yummy", "Mmm! Who made this wonderful sock?")],
            Kitchen(Friend("dad", -240, Pose.Eat, 1.2f, holds: Sock), Pic("🍽️", 360, -200, 300))),
        ([("fox proud", "Me! Tomorrow I'm going to make trousers.")],
            Kitchen(Friend("fox", -200, Pose.Cheer, 1.4f, wears: "cooks-hat"), Pic(Dough, 360, -130, 330), Pic("👖", 360, 230, 260)))));

    static readonly (string Name, Sprite Picture)[] goods =
    [
        ("cabbage", "cabbage"),
        ("carrots", "🥕"),
        ("eggs", "🥚"),
        ("salt", "🧂"),
        ("mushrooms", Mushroom),
        ("flour", "flour"),
    ];

    public Node V2()
    {
        // Grandpa's list; what is bought has a tick.
        var part = new C10_L04_V2
        {
            obj = [.. Enumerable.Range(0, 6).Select(now => Group("list", -735, 250, 300, 300,
            [
                Flat("paper", 0, 0, 300, 310, "#FFF3D6", 20),
                .. Enumerable.Range(0, 6).SelectMany(i => new[]
                {
                    Text($"{i + 1}.", 38, -105, 122 - i * 49, 70, color: i == now ? Color.Red : Color.SoftInk, weight: 800),
                    i < now ? Pic("✅", 10, 122 - i * 49, 42) : Flat("line", 30,
                        122 - i * 49, 170, i == now ? 24 : 14, i == now ? Color.Red : "#C9B08A", 10),
                }),
            ]))],
        };
        return part.Finds(Place.Market,
            [
                Friend("mei", -735, Pose.Think, .8f),
                .. part.obj,
                Scenic.Box(-370, 60, 26, 800, 12, "#C98E5C"),
                Scenic.Box(890, 60, 26, 800, 12, "#C98E5C"),
                Scenic.Box(260, 395, 1330, 130, 30, "#F2647A", "#D9475F"),
                .. SideBySide(7, 190).Select(x => Flat("stripe", 260 + x, 395, 95, 130, Color.White, 0)),
                Table(260, Ground, 1330, 250, "#E9A36B"),
                Pic("🧺", -470, -250, 250),
            ],
            [
                // Everything goes home in its own way.
                Spot("cabbage", -290, 35, 215, 250, Pic("cabbage", -290, 20, 230),
                    Pic("cabbage", -290, 20, 230).Moves(-400, 260, .1f, .4f).Moves(-470, -145, .5f, .4f).Grows(1.15f, .5f, .4f).Sounds("fx:bounce", .8f)),
                Spot("carrots", -70, 35, 215, 250, Pic("🥕", -70, 20, 220),
                    Friend("rabbit", -70, Pose.Run, .8f, -90, holds: "🥕").Moves(1250, -90, .9f, 1.6f),
                    Pic("🥕", -20, -60, 110).Comes(1.4f)),
                Spot("eggs", 150, 35, 215, 250, Pic("🥚", 150, 10, 200),
                    Pic("🥚", 150, 10, 200).Wobbles(25, .1f, .25f),
                    Friend("pip", 150, Pose.Head, .5f, 95).Feels(Feeling.Worried)),
                Spot("salt", 370, 35, 215, 250, Pic("🧂", 370, 10, 210),
                    Pic("🍲", 370, -20, 220),
                    Pic("🧂", 370, 10, 190).Moves(330, 200, .1f, .4f).Turns(-140, .3f, .4f).Moves(330, 170, .8f, .2f).Moves(330, 210, 1, .2f)),
                Spot("mushrooms", 590, 35, 215, 250, Pic(Mushroom, 590, 10, 220),
                    Friend("mouse", 590, Pose.Hold, .6f, -90),
                    Pic(Mushroom, 590, 10, 220).Moves(590, 190, .1f, .4f),
                    Pic("🌧️", 590, 370, 230).Comes(.5f)),
                Spot("flour", 810, 35, 215, 250, Pic("flour", 810, 20, 240),
                    Pic("flour", 810, 20, 240).Wobbles(12, .1f),
                    Pic("☁️", 730, 180, 260).Comes(.3f),
                    Pic("☁️", 880, 240, 240).Comes(.5f),
                    Pic("⛄", 700, -220, 200).Comes(1)),
            ],
            ("Number one is a big green ball of leaves.", "cabbage", "It fills the whole basket."),
            ("Number two is long and orange.", "carrots", "Rabbit carries them for us. Most of them."),
            ("Number three comes from a hen.", "eggs", "Please don't run now!"),
            ("Number four has a hat and one leg.", "mushrooms", "They're small umbrellas."),
            ("Number five is white, and it makes a cloud.", "flour", "Now the shop looks like winter."),
            ("The last ingredient is white, too. One spoonful is enough!", "salt", "It lives in the soup, but you can't see it."))
            .Calm();
    }

    // The kitchen does what it is asked for.
    public Node V3() => new C10_L04_V3().Finds(Place.Kitchen,
        [Host()],
        [
            Spot("wash", -235, 70, 200, 260, Pic("washbasin", -235, 55, 230),
                Friend("mei", -225, Pose.Wash, .8f, -140),
                Pic("🫧", -340, 170, 150).Moves(-380, 380, .3f, 1.8f)),
            Spot("chop", 0, 60, 225, 250, Pic(Chop, 0, 60, 230),
                [
                    Friend("grandpa", 40, Pose.Hold, .82f, -150, holds: "🔪", wears: "cooks-hat"),
                    Pic(Chop, -10, 35, 190),
                    .. SideBySide(5, 44).Select((x, n) => Flat("slice", x, 70, 70, 22, "#8FD468", 11).Moves(x * 2, 330 + n % 2 * 60, .2f + n * .1f, .4f)
                        .Moves(x, 0, .6f + n * .1f, .5f)),
                ]),
            Spot("dough", 215, 60, 220, 230, Pic(Dough, 215, 50, 230),
                Friend("jun", 225, Pose.Ears, .82f, -140).Feels(Feeling.Surprised),
                Pill("dough", 305, 150, 90, 100, "#F2DDB4").Moves(310, 110, .3f, 1.4f),
                Pill("dough", 145, 150, 80, 90, "#F2DDB4").Moves(140, 115, .3f, 1.4f)),
            Spot("fold", 430, 50, 220, 220, Pic(Fold, 430, 45, 230),
                Friend("pip", 430, Pose.Cheer, .86f, -130),
                Pic("🥟", 430, 20, 160).Grows(1.2f, .2f, .3f).Grows(1, .6f, .3f)),
            Spot("boil", 650, 80, 270, 290, Pic("boiling-pot", 650, 70, 290),
                Pic("🥟", 590, 130, 110).Moves(580, 330, .1f, .4f).Moves(590, 130, .5f, .4f).Moves(580, 300, 1, .4f).Moves(590, 130, 1.4f, .4f),
                Pic("🥟", 710, 130, 110).Moves(720, 360, .3f, .4f).Moves(710, 130, .7f, .4f).Moves(720, 300, 1.2f, .4f).Moves(710, 130, 1.6f, .4f),
                Pic("boiling-pot", 650, 70, 290).Trembles(),
                Pic("smoke", 650, 330, 190).Comes(.3f)),
            Spot("taste", 860, 40, 190, 250, Group("soup", 860, 20, 0, 0, Pic("🍲", 0, 0, 190), Pic("🥄", 40, 100, 150)),
                Friend("fox", 840, Pose.Eat, .85f, -150, holds: "🥄").Feels(Feeling.Yummy)),
        ],
        ("Your hands were in the garden. What comes first?", "wash", "First we wash, and then we cook."),
        ("The cabbage is too big for a dumpling. What does Grandpa do?", "chop", "Chop, chop! Now it fits."),
        ("It's flour and water, and it sticks to Jun's fingers.", "dough", "And to his ear, too."),
        ("Put this side on that side and press.", "fold", "We fold it, and nothing can fall out."),
        ("The water is bubbling, and the lid is dancing. What is the water doing?", "boil", "Be careful! The pot is boiling."),
        ("Is there enough salt? How do we find out?", "taste", "Fox tastes it five times to be sure."))
        .With(
            // Whoever cooks stands behind it.
            Scenic.Box(290, -70, 1250, 60, 16, "#FFFFFF", "#DCE6F2"),
            Scenic.Box(290, -220, 1210, 250, 10, "#7FC4EE", "#5BA6D6"),
            Group("doors", 290, -220, 0, 0, SideBySide(4, 300).Select(x => Flat("door", x, 0, 270, 200, "#8FD0F5", 14))))
        .Bare();

    public Node V4() => TellAndAsk(
        [
            Taught("recipe", "My grandma wrote this recipe for me.", "It tells the cook what to do. What is it?"),
            new("ingredients",
                Ingredients, "We need four ingredients for the inside.", "They're on the board and not in the pot yet. What are they?"),
            Taught("dough", "Then we're going to roll the dough until it's thin.", "It's soft, white and a little sleepy. What is it?"),
            Taught("chop", "I chop slowly, and my fingers stay away.", "How do you make twenty pieces out of one carrot?"),
            Taught("fold", "We fold it in the middle, like a letter.", "You can do this with paper and make a boat."),
            Taught("boil", "Dumplings boil until they float to the top.", "What does very hot water do?"),
        ], Telling.Photos).ToldOn(
            Page(Place.LivingRoom,
                Friend("grandma", -120, Pose.Write, .85f),
                Big(Recipe, 220, -90, 400)),
            Page(Place.Kitchen,
                Table(70, Ground, 640, 170, "#E9A36B"),
                Big("cabbage", -130, -90, 200).Comes(.2f),
                Big("🥕", 20, -90, 180).Comes(.6f),
                Big("🥚", 160, -100, 150).Comes(1),
                Big("🧂", 290, -95, 170).Comes(1.4f)),
            Page(Place.Kitchen,
                Table(70, Ground, 640, 170, "#E9A36B"),
                Pic(Dough, 70, -60, 300).Grows(1.25f, .2f, 1.5f),
                Pic("rolling-pin", -60, -60, 330).Moves(190, -60, .1f, .5f).Moves(-40, -60, .6f, .5f).Moves(150, -20, 1.1f, .6f)),
            Page(Place.Kitchen,
                Friend("grandpa", 250, Pose.Stand, .8f, wears: "cooks-hat"),
                Table(40, Ground, 620, 150, "#E9A36B"),
                Pic("cabbage", -60, -90, 260),
                Pic("🔪", 110, 20, 230).Moves(110, -60, .2f, .2f).Moves(110, 20, .4f, .2f).Moves(110, -60, .8f, .2f).Moves(110, 0, 1, .2f),
                Pic("🥬", 230, -130, 120).Comes(.5f)),
            Page(Place.Kitchen,
                Friend("pip", -110, Pose.Hold, .9f, holds: "✉️"),
                Big(Fold, 200, -100, 380)),
            Page(Place.Kitchen,
                Pic("🥟", -10, 30, 140).Moves(-10, 110, .5f, .7f),
                Pic("🥟", 160, 30, 140).Moves(160, 120, .9f, .7f),
                Big("boiling-pot", 70, -140, 420)));

    public Node V5()
    {
        static Node Seen(params IEnumerable<Node> with) => Photo(
            Page(Place.Kitchen, [Flat("table", 0, -440, 1920, 300, "#E9A36B", 0), .. with]),
            0, 0, 600);
        (Node Before, Node After, string First, string Second)[] pairs =
        [
            (Seen(Pic("🥚", 0, 20, 800)), Seen(Pic("boiled-egg", 0, 20, 860)),
                "Nobody cooked this egg. It's [raw].", "Let's [boil] it for ten minutes!"),
            (Seen(Pic(Dough, 0, 20, 860)), Seen(Pic("🥟", 0, 0, 900)),
                "Touch the dough! It's warm and [soft].", "Now we [fold] it in the middle."),
            (Seen(Pic("cabbage", 0, 20, 880)),
                Seen([
                    .. InRows(24, 8, 150, 130, -60, -160).Select((at, i) => Flat("slice",
                        at.X, at.Y, 240, 80, i % 2 == 0 ? "#8FD468" : "#6FBF52", 36).Turned(-(i * 23 % 50 - 25))),
                    Pic("🔪", 640, 150, 560),
                ]),
                "A green football? No, it's a [cabbage].", "Grandpa takes his knife and [chops] it."),
            (Seen(Pic("🍲", 0, -20, 820), Pic("smoke", 0, 400, 360)), Seen(Pic("🍲", -160, -20, 820), Pic("🥄", 560, 60, 560)),
                "Be careful! The soup is [hot].", "It's cool. Now we can [taste] it."),
        ];
        string[] words = ["raw", "boil", "soft", "fold", "cabbage", "chops", "hot", "taste"];
        string[] sentences = [.. pairs.SelectMany(p => new[] { p.First, p.Second })];
        string[] mixed = [.. words.Order(StringComparer.Ordinal)];
        var part = new C10_L04_V5
        {
            problems = [.. sentences.Select((s, i) => new Question
            {
                _questionText = "",
                _questionAudio = Spoken(SentenceScenes.Heard(s)),
                _answer = words[i],
            })],
            cards = [.. mixed.Select(word =>
            {
                var whole = SentenceScenes.Whole(sentences[Array.IndexOf(words, word)]);
                return new Card { _identifier = word, _description = word, _rightdescription = whole, _rightaudio = Spoken(whole) };
            })],
            obj = [.. pairs.Select((p, i) => Group("picture", -185, 160, 624, 362, p.Before, Later(p.After)))],
            cardTransList = SentenceScenes.Cards(mixed, -215),
        };
        return On(Place.Kitchen, Scene(part,
            Host(),
            Panel("frame", -185, 160, 630, 368, Color.White),
            Group("pictures", 0, 0, 0, 0, part.obj),
            Group("txt", 0, 0, 0, 0, new[] { pairs.Select(p => p.First), pairs.Select(p => p.Second) }.Select((both, i) =>
                Panel("line", 545, 255 - i * 190, 780, 176, "#FFFDF5", both.Select(SentenceScenes.Line)))),
            Group("cards", 0, 0, 0, 0, part.cardTransList)));
    }

    public Node V6()
    {
        var part = new CardQuizPart();
        return On(Place.Restaurant, Scene(part,
        [
            Host(holds: "🍽️"),
            .. part.Lays(Staging.Gallery,
                [
                    ("recipe", PictureOf("recipe")),
                    ("ingredients", Ingredients),
                    ("dough", PictureOf("dough")),
                    ("chop", PictureOf("chop")),
                    ("fold", PictureOf("fold")),
                    ("boil", PictureOf("boil")),
                    ("taste", PictureOf("taste")),
                ],
                ("Grandpa can't read it without his glasses.", "recipe", "The old recipe has flour on every line."),
                ("Cabbage, carrot, egg and salt: what are they?", "ingredients", "Four ingredients, one dinner."),
                ("Jun pushes it, and it comes back slowly.", "dough", "It's as soft as a bed."),
                ("Knock, knock, knock goes the knife.", "chop", "Small, smaller, smallest!"),
                ("Pip is making a moon. What is she doing?", "fold", "A moon that you can eat."),
                ("Look at the pot! Big bubbles!", "boil", "It sounds like a happy frog."),
                ("Fox has a spoon in his mouth. What is he doing?", "taste", "It's wonderful, he says. And where's the rest?")),
        ])).WhenFound(
            ("recipe", Pic("👓", 0, 10, 130)),
            ("ingredients", Pic("🥣", 0, -20, 120).Bobs(0, 20, .1f)),
            ("dough", Pic("💤", 60, 60, 80).Bobs(10, 80, .2f, .6f)),
            ("chop", Pic("🥬", 0, 20, 70).Moves(-70, 90, .1f, .4f).Moves(-90, -60, .5f, .4f)),
            ("fold", Pic("🌙", 55, 60, 90).Turns(30, .1f, .5f)),
            ("boil", Pic("🐸", 0, 55, 90).Bobs(0, 95, .1f)),
            ("taste", Pic("❤️", 60, 60, 70).Moves(70, 100, .1f, .8f)));
    }

    public Node V7() => SentenceScenes.Gaps(new C10_L04_V7(), Place.Snow,
    [
        ("The water is [boiling], so the snow runs away.",
            Page(
                new Backdrop(Place.Snow, Mood.Snow),
                Pic("boiling-pot", -60, -90, 620),
                Pill("wet", -60, -400, 900, 130, "#9FD4F5"),
                Friend("panda", 620, Pose.Stand, 1.3f))),
        ("Somebody [chopped] the snowman's nose!",
            Page(Place.Snow,
            [
                Pic("⛄", -240, 20, 780),
                .. SideBySide(5, 130).Select(x => Pill("slice", 420 + x, -330, 110, 80, Color.Orange)),
                Friend("rabbit", 600, Pose.Run, 1.3f),
            ])),
        ("Bear reads the [recipe] twice.",
            Page(Place.Snow, Friend("bear", -330, Pose.Read, 1.35f), Pic(Recipe, 380, 30, 700))),
        ("This isn't a snowball. It's [dough]!",
            Page(Place.Snow, Pic(Dough, -60, -30, 640), Friend("jun", 560, Pose.Think, 1.35f))),
        ("With two tiny paws Mouse [folds] her dumpling.",
            Page(Place.Snow, Friend("mouse", -240, Pose.Hold, 2, holds: "🥟"), Pic("🥟", 480, -190, 330))),
        ("It [tastes] like winter and soup.",
            Page(
                new Backdrop(Place.Snow, Mood.Snow),
                Friend("fox", -120, Pose.Eat, 1.45f, holds: "🥄").Feels(Feeling.Yummy),
                Pic("🍲", 480, -180, 380))),
    ]);

    public Node V8()
    {
        var part = new C10_L04_V8();
        // A lamp for each step: white before, yellow now, and green when it is done.
        var lamps = Group("lamps", 150, 478, 0, 0, SideBySide(7, 104).Select((x, i) => Pill("lamp", x, 0, 78, 78, "#FFFFFFB0",
            Named("grey", Pill("", 0, 0, 78, 78, "#57C568", Pic("✔️", 0, 0, 40))),
            Named("active", Pill("", 0, 0, 92, 92, Color.Yellow, Text($"{i + 1}", 50, 0, 0, 90, weight: 800))))));
        foreach (var sign in lamps.Children.SelectMany(l => l.Children)) sign.Hide();
        const float plate = 215, top = -70;
        // On the plate lies what the last step has made of it.
        static Node Step(string name,
            float x, float y, Sprite tool, params IReadOnlyList<Node> made) => Spot(name, x, y, 220, 215, Pic(tool, x, y, 215),
        [
            Pic(tool, x, y, 215).Grows(.6f, .1f, .4f),
            Scenic.Oval(plate, top - 90, 640, 330, Color.White, "#DCE6F2"),
            Scenic.Oval(plate, top - 80, 500, 240, "#F6FAFF", "#E6EEF8"),
            .. made,
        ]);
        return part.Finds(Place.Kitchen,
            [
                lamps,
                Host(),
                Scenic.Box(plate, 168, 1480, 30, 12, "#D9A06B", "#B97C48"),
                Scenic.Box(plate, -330, 1480, 330, 40, "#E9A36B", "#C98253"),
                Scenic.Oval(plate, top - 90, 640, 330, Color.White, "#DCE6F2"),
            ],
            [
                Step("wash", -420, 285,
                    Doing("jun", Pose.Wash),
                    Pic("🤲🏻", plate, top - 90, 290),
                    Pic("🫧", plate + 130, top + 90, 190).Moves(plate + 190, top + 260, .2f, 2)),
                Step("chop", 0, 285, Chop,
                [
                    .. InRows(14, 5, 82, 60, plate, top - 60).Select((at, n) => Flat("slice",
                        at.X, at.Y + 500, 110, 36, n % 2 == 0 ? "#8FD468" : "#6FBF52", 18)
                        .Turned(-(n * 23 % 50 - 25)).Moves(at.X, at.Y, n * .06f, .5f)),
                ]),
                Step("mix", 430, 275, Mix, Pic("🥣", plate, top - 90, 300).Wobbles(14, .1f)),
                Step("roll", 850, 275, Roll,
                    Scenic.Oval(plate, top - 70, 300, 150, "#F2DDB4", "#E0C48E").Grows(1.5f, .2f, 1.4f),
                    Pic("rolling-pin", plate - 100, top - 90, 290).Moves(plate + 100, top - 90, .2f, .7f).Moves(plate - 60, top - 90, .9f, .7f)),
                Step("fold", -430, -125, Fold, [.. SideBySide(3, 160).Select((x, n) => Pic("🥟", plate + x, top - 50, 200).Comes(.2f + n * .3f))]),
                Step("boil", 700, -125, Boil,
                    Pic("🥟", plate - 60, top + 90, 130).Bobs(0, 110, .2f).Bobs(0, 110, 1),
                    Pic("🥟", plate + 70, top + 90, 130).Bobs(0, 130, .5f).Bobs(0, 130, 1.3f),
                    Pic("boiling-pot", plate, top - 80, 310)),
                Step("eat", -215, -135, Doing("bear", Pose.Eat, "🥟"),
                    Friend("bear", plate, Pose.Eat, .85f, top - 170, holds: "🥟").Feels(Feeling.Yummy),
                    Scenic.Oval(plate, top - 150, 640, 210, Color.White, "#DCE6F2"),
                    Pic("🥟", plate - 130, top - 130, 170),
                    Pic("🥟", plate + 130, top - 130, 170)),
            ],
            ("Step one: hands!", "wash", "Ten clean fingers.", "Not with those hands!"),
            ("Step two: the cabbage has to be small.", "chop", "It's raining cabbage!", "That doesn't make it small."),
            ("Step three: cabbage, egg and salt go round and round.", "mix", "Now they're friends.", "They aren't together yet."),
            ("Step four: the dough is thick, but we want it thin.", "roll", "As thin as a leaf.", "It's still as thick as a book."),
            ("Step five: a spoon of cabbage goes in. Close the door!", "fold", "Nobody can get out now.", "The door is still open!"),
            ("Step six: then they're going to have a hot bath.", "boil", "They boil, and then they float!", "The bath is still cold."),
            ("Step seven: that's the best one!", "eat", "Finished? Then we begin again.", "No, no! Listen to your tummy."))
            .Bare();
    }

    public Node V9()
    {
        var part = new C10_L04_V9();
        return WithCounter(SentenceScenes.Drags(part, Place.Kitchen, "The steam took ten words away! Please put them back.",
            ("This [recipe] has only three lines.",
                Kitchen(Pic(Recipe, -330, 0, 740), Friend("mei", 380, Pose.Point, 1.4f)),
                "mei", "But the plate has thirty dumplings!"),
            ("Salt and eggs are two [ingredients].",
                Kitchen(Counter(0, 1500), Pic("🧂", -260, 100, 400), Pic("🥚", 260, 80, 380)),
                "fox", "And love is number three, says Grandpa."),
            ("[First] we wash our hands, and after that we cook.", Kitchen(Friend("jun", 0, Pose.Wash, 1.5f)), "", ""),
            ("Flour and water make [dough].",
                Kitchen(Counter(0, 1600), Pic("flour", -480, 110, 380), Pic("💧", -60, 90, 280), Pic(Dough, 430, 90, 430)),
                "", ""),
            ("I [chop] the onion myself, and I'm already crying!",
                Kitchen(Counter(-200, 900), Pic("🧅", -330, 80, 360), Pic("🔪", -20, 120, 330), Friend("grandpa", 560, Pose.Cry, 1.3f)),
                "", ""),
            ("Jun can [fold] the dough into a moon, a boat or a sock.",
                Kitchen(Friend("jun", -500, Pose.Cheer, 1.4f), Pic("🥟", 20, 60, 360), Pic(Sock, 480, 60, 420)),
                "", ""),
            ("Be [careful]! The lid is hot.",
                Kitchen(Pic("boiling-pot", -260, -60, 640), Friend("bear", 420, Pose.Shoulders, 1.35f).Feels(Feeling.Scared)),
                "bear", "Ouch! I was nearly careful."),
            ("The water begins to [boil]. Listen to it!", Kitchen(Pic("boiling-pot", 260, -60, 640), Friend("pip", -420, Pose.Listen, 1.4f)), "", ""),
            ("Open your mouth and [taste] this.",
                Kitchen(Friend("grandpa", -420, Pose.Hold, 1.25f, holds: "🥄"), Friend("panda", 380, Pose.Eat, 1.35f)),
                "panda", "Mmm! It needs … one more try."),
            ("Twenty dumplings, and Bear is still [hungry].",
                Kitchen(Friend("bear", -380, Pose.Eat, 1.4f, holds: "🥟").Feels(Feeling.Hungry), Pic("🍽️", 400, -100, 560)),
                "", "")), part, Grows.Cake);
    }
}
