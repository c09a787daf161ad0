using System.Runtime.CompilerServices;
using static Kestova.Camps.Felt;
using static Kestova.Lessons.Stands;

namespace Kestova.Camps;

/// <summary>Everybody fills Grandpa's basket, and it stays empty: Rabbit sits in it and tidies up. Only the garlic is left for the pie.</summary>
public sealed class C8_L05 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Grandpa's garden", "🧺");

    public override Place[] Places =>
    [
        Place.Garden,
        Place.Farm,
        Place.Forest,
        Place.Market,
        Place.Kitchen,
        Place.Hills,
        Place.Garden,
        Place.Park,
    ];

    public override string[] Hosts => ["grandpa", "grandpa", "mouse", "panda", "mum", "grandpa", "mei", "pip"];

    public override Word[] Words =>
    [
        new("picked", Picked),
        new("found", Found),
        new("carried", Carried),
        new("dug", Dug),
        new("garlic", "🧄"),
        new("chestnut", "🌰"),
    ];

    public override Phrase[] Phrases => ["We picked the peaches.", "Who dug the potatoes?"];

    public override Phrase[] Tale => ["Everybody picked fruit, but the basket was never full.", "Then Grandpa found Rabbit at the bottom of it."];

    const string Found = "mouse finds a mushroom", Ears = "two white leaves", Word = "written word", Guest = "rabbit from the sky";

    static readonly Sprite
        Picked = Doing("mei", Pose.Pick, "🍒"),
        Carried = Doing("bear", Pose.Carry, "🧺"),
        Dug = Doing("grandpa", Pose.Dig);

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Found, () =>
        [
            Pic("brown-mushroom", -170, -140, 260),
            Friend("mouse", 110, Pose.Hold, 1.35f, -290, "🔎"),
        ]);
        Sprite.Paint(Guest, () =>
        [
            Friend("rabbit", 50, Pose.PointUp, .85f, -295),
            Pic("☂️", -70, 160, 300),
        ]);
        Sprite.Paint(Ears, 512, () => Group("", 0, 0, 600, 600, new[] { -70f, 70 }.SelectMany(x => new[]
        {
            Tilted(Pill("ear", x, 0, 100, 480, "#F4F1FA"), x / -7),
            Tilted(Pill("inside", x, 10, 46, 380, "#F7B6CC"), x / -7),
        })));
        Sprite.Paint(Word, 512, about => about == "" ? null : Group("", 0, 0, 600, 600, Text(about, 170, 0, 0, 600, weight: 800)));
    }

    static Node Tilted(Node thing, float angle)
    {
        thing.Angle = angle;
        return thing;
    }

    // As high as Mei.
    static Node Tall(float x = 330, float size = 620) => Pic("🧺", x, -345 + size * .43f, size);

    static IEnumerable<Node> Into(Sprite thing, int count, float fromX, float fromY, float size = 110) => Enumerable.Range(0, count).Select(i =>
        Pic(thing, fromX + i % 3 * 70, fromY + i / 3 * 60, size).Moves(250 + i % 3 * 70, 80, .4f + i * .22f, .7f).Leaves(1.2f + i * .22f));

    static Node Round(Node rabbit)
    {
        rabbit.Scale = new(1.45f, 1);
        return rabbit;
    }

    public Node V1() => Story(
        ([("grandpa happy", "Everything is ripe! Fill this basket, and then there's pie.")],
            Page(Place.Garden,
                Friend("jun", -100, Pose.Run).Walks(-1150, 1.2f),
                Tall(),
                Friend("grandpa", -420, Pose.Cheer, 1.1f),
                Friend("mei", 700, Pose.Run).Walks(1150, 1.2f))),
        ([("mei", "I picked the cherries!")],
            Page(Place.Garden, [Friend("mei", -380, Pose.Pick, 1.25f, holds: "🍒"), .. Into("🍒", 9, -330, 330), Tall()])),
        ([("bear", "I dug the potatoes. Heavy!")],
            Page(Place.Garden, [Friend("bear", -360, Pose.Dig, 1.2f), .. Into("🥔", 12, -260, 0), Tall()])),
        ([("mouse proud", "And I found a chestnut under the leaves.")],
            Page(Place.Garden,
                Friend("mouse", -360, Pose.Cheer, 1.9f).Feels(Feeling.Proud),
                Pic("🍂", -640, -290, 170),
                Pic("🍂", -120, -300, 150),
                Pic("🌰", -360, 330, 210).Moves(330, 120, 1.4f, .8f).Leaves(2.1f),
                Tall())),
        ([("jun", "I carried it to the house. Wait, why is it so light?")],
            Page(Place.Street,
                Pic("🏠", 640, 0, 700),
                Friend("jun", -460, Pose.PointUp, 1.15f).Walks(-60),
                Pic("🧺", -340, 330, 330).Walks(60))),
        ([("jun surprised", "It's empty!")],
            Page(Place.Street,
                Friend("jun", -560, Pose.Head, 1.2f).Feels(Feeling.Surprised),
                Pill("rim", 240, 20, 900, 680, "#C98E5C"),
                Pill("inside", 240, 20, 800, 580, "#7D5235"),
                Pic(Ears, 240, -30, 600))),
        ([("panda tired", "We picked the peaches, too. All of them!")],
            Page(Place.Garden,
            [
                Pic("🪜", -640, 0, 700),
                Friend("panda", -340, Pose.Stand, 1.2f).Feels(Feeling.Tired),
                .. Into("🍑", 12, -190, 60),
                Tall(),
            ])),
        ([("grandpa surprised", "There's no hole. Where is my pie?")],
            Page(Place.Garden,
                Friend("grandpa", -220, Pose.Kneel, 1.15f).Feels(Feeling.Worried),
                Tall().Grows(1.12f, 1.2f, .25f).Grows(.95f, 1.5f, .2f).Grows(1, 1.8f, .2f))),
        ([("fox", "I found something! It's soft and warm.")],
            Page(Place.Garden,
                Round(Friend("rabbit", 330, Pose.Stand, 1, -400)).Moves(330, -110, 1.6f, .6f),
                Tall(),
                Pic(Ears, 330, 190, 210).Leaves(1.6f),
                Friend("fox", -160, Pose.Pull, 1.15f).AtIt().FacingRight())),
        ([("rabbit shy", "I tidied up in here. I ate everything but this.")],
            Page(Place.Garden,
                Tall(620, 460),
                Round(Friend("rabbit", 120, Pose.Hold, 1.2f, holds: "🧄").Feels(Feeling.Shy)),
                Friend("grandpa", -440, Pose.Stand, 1.1f).Feels(Feeling.Surprised))),
        ([("grandpa", "Wonderful! Then it's garlic pie today.")],
            Page(Place.Garden,
                Friend("mei", -740, Pose.Nose, 1.05f),
                Friend("bear", -430, Pose.Nose),
                Friend("grandpa", -60, Pose.Hold, 1.1f, holds: "🥧").Feels(Feeling.Laughs),
                Friend("fox", 300, Pose.Nose),
                Round(Friend("rabbit", 620, Pose.SitOnTheGround)).Turns(-360, 1, 2).Moves(1200, -345, 1, 2))));

    public Node V2() => NameThem(
    [
        Taught("garlic", "Garlic is small, white and very strong."),
        Taught("chestnut", "A chestnut is brown, and it shines."),
        Taught("carried", "Bear carried my boots, and me."),
        Taught("dug", "I dug a deep hole. Now it's a pond."),
        Taught("found", "Mouse found my glasses in the soup."),
        Taught("picked", "Mei picked one for me and two for herself."),
    ], tells: true, housed: false).OnceNamed(Stumps(6),
        AsOne(Pic("🧄", -60, -20, 170).Wobbles(10, .2f), Up("fox", Pose.Nose, 75, .44f)),
        AsOne(Pic("🌰", 0, -10, 210).Hops(high: 40), Pic("✨", 80, 90, 110).Comes(.5f)),
        Up("bear", Pose.Carry, holds: "rubber-boots"),
        AsOne(Pill("pond", -20, -100, 270, 46, "#6EC3F2"), Up("grandpa", Pose.Dig, 50, .46f), Pic("🦆", -90, -50, 110).Comes(.7f)),
        AsOne(Pic("soup", -80, -50, 130), Up("mouse", Pose.Hold, 50, .62f, "👓")),
        Up("mei", Pose.Pick, 20, .42f, "🍒"));

    public Node V3() => TellAndAsk(
    [
        Taught("picked", "Mei picked two cherries for her ears.", "She went up to the branch. Then she had red earrings."),
        Taught("found", "I found a mushroom with my magnifying glass.", "It was under a leaf, and now it's in my hand."),
        Taught("carried", "Bear carried the basket on his head.", "It was full, but he is strong. What did Bear do?"),
        Taught("dug", "Grandpa dug a hole for a tree.", "Look in the deep brown hole! What did Grandpa do?"),
        Taught("garlic", "Dad put garlic into the soup.", "Now nobody wants a kiss! What was in the soup?"),
        Taught("chestnut", "Squirrel had a chestnut in each cheek.", "It was on a big tree, and it isn't an apple."),
    ], Telling.Photos).ToldOn(
        Page(Place.Garden, Friend("mei", 120, Pose.Pick, .68f, holds: "🍒")),
        Page(Place.Forest, Pic("brown-mushroom", 80, -170, 340), Pic("🍂", 80, -130, 330).Moves(600, 700, .2f, 1.1f), Pic("🔎", 500, 60, 260).Moves(170, -110, .6f, 1)),
        Page(Place.Forest, Friend("bear", -600, Pose.Walk, .66f).Moves(60, Ground, .1f, 1.5f), Pic("🧺", -600, 90, 200).Moves(60, 90, .1f, 1.5f)),
        Page(Place.Garden, Friend("grandpa", 40, Pose.Dig, .74f), Pic("🌳", 290, -170, 300).Comes(.9f)),
        Page(Place.Kitchen, Friend("dad", 140, Pose.Cook, .72f), Pic("🧄", -90, 120, 130).Moves(-70, -60, .3f, .8f)),
        Page(Place.Forest, Pic("🐿️", 65, -130, 430), Pic("🌰", -160, -260, 130).Hops(high: 50), Pic("🌰", 290, -260, 130).Hops(.5f, high: 50)));

    public Node V4() => AskedGrids.Of(new C8_L05_V4(), Place.Market, "So much fruit! Who picked it, and who dug it out?",
        [
            Crate("cherries", "🍒", "Mei picked the cherries.", Helper("mei", Pose.Cheer), Pic("🍒", 110, 90, 60).Moves(110, -60, .2f, .6f)),
            Crate("peaches", "🍑", "Panda and Pip picked the peaches.", Helper("panda", Pose.Cheer, 40), Helper("pip", Pose.Cheer, 130)),
            Crate("pears", "🍐", "Zarir picked three pears with a long stick.",
                Helper("zarir", Pose.Hold, holds: "stick"), Pic("🍐", 0, 100, 60).Moves(0, -60, .2f, .6f)),
            Crate("apples", "🍎", "An apple dropped on Dad.",
                Friend("dad", 80, Pose.Head, .27f, -92), Pic("🍎", 80, 220, 70).Moves(80, 85, .1f, .4f).Moves(150, -60, .5f, .4f)),
            Crate("grapes", "🍇", "Owl picked the grapes at night.", Pic("🌙", 0, 60, 70), Helper("owl", Pose.Hold, holds: "🔦")),
            Crate("strawberries", "🍓", "Snail picked one strawberry. It took all day.", Helper("snail", Pose.Stand, 160).Moves(60, -92, .1f, 2)),
            Crate("lemon", "🍋", "Fox picked a lemon. Ouch, sour!", Helper("fox", Pose.Mouth).Feels(Feeling.Sour)),
            Crate("chestnut", PictureOf("chestnut"), "Mouse found the chestnut.", Helper("mouse", Pose.Cheer), Pic("🍂", 130, -70, 70).Rocks(20)),
            Crate("potatoes", "🥔", "Bear dug the potatoes.", Helper("bear", Pose.Dig, 100)),
            Crate("carrots", "🥕", "Rabbit dug the carrots and carried them home.", Helper("rabbit", Pose.Carry, 20, "🥕").Moves(120, -92, .2f, 1.4f)),
            Crate("garlic", PictureOf("garlic"), "Grandma dug the garlic.", Helper("grandma", Pose.Dig, 100)),
            Crate("onions", "🧅", "Jun carried the onions and cried.", Helper("jun", Pose.Cry)),
            Crate("pumpkin", "🎃", "Five friends carried the pumpkin.",
                [.. new[] { "mouse", "pip", "rabbit", "fox" }.Select((who, i) => Friend(who, -10 + i * 50, Pose.Push, .26f, -92).Moves(i * 50 - 30, -92, .2f, 1.2f))]),
            Crate("corn", "🌽", "A crow picked the corn first.", Pic("🐦‍⬛", 260, 90, 130).Moves(70, -10, .2f, .8f)),
            Crate("tomatoes", "🍅", "Mum picked the tomatoes for soup.", Friend("mum", 100, Pose.Cook, .27f, -92)),
            Crate("mushroom", "brown-mushroom", "Grandpa found the mushroom under his own chair.", Pic("🪑", 20, -20, 140), Helper("grandpa", Pose.Cheer, 110)),
        ],
        ("It was only one, and she was so proud. What did Snail pick?", "strawberries", "It's red and sweet."),
        ("Jun wasn't sad, but he cried. / What did he carry?", "onions", "It's round, with a thin skin."),
        ("It was as big as a car. They all carried it.", "pumpkin", "It's orange."),
        ("\"It's not a ball, it's dinner!\" What did Mouse find?", "chestnut", "It's brown."),
        ("Grandma dug this, and now the whole street can smell it.", "garlic", "It's white and strong."),
        ("Look at Fox's face! What did he pick?", "lemon", "It's yellow."),
        ("They came down by themselves. Poor Dad!", "apples", "One of them was on his head."),
        ("Two friends picked them. They're soft, like a cheek.", "peaches", "Pip was one of them."))
        // Everything lies in crates, on the four shelves of a stall.
        .Lying(Group("stall", 160, 89, 0, 0,
        [
            Flat("back", 0, 0, 1490, 870, "#8A5A3C", 30),
            .. InRows(16, 4, 362, 213).SelectMany((at, i) => new[]
            {
                Flat("crate", at.X, at.Y, 344, 190, Scenic.Pastels[(i + i / 4) % 5], 18),
                Flat("board", at.X, at.Y - 98, 362, 22, "#D9A068", 8),
            }),
        ]));

    static Cell Crate(string name, Sprite fruit, string line, params Node[] doing) => new(name, fruit, line, Lives: AsOne([Pic(fruit, -80, -10, 160), .. doing]));

    static Node Helper(string who, Pose pose, float x = 80, Sprite? holds = null) => Friend(who, x, pose, .31f, -92, holds);

    public Node V5()
    {
        // Somebody, or something, and a thing; and then how it was.
        (string Line, Sprite[] Seen, string Answer, string Right, string Wrong, Node Was)[] asked =
        [
            ("What did Bear do with the potatoes in the garden?", [Doing("bear", Pose.Think), "🥔"], "dug", "Yes, with a spade.", "They were under the ground.",
                Did("bear", Pose.Dig, size: .62f)),
            ("The cherries were on the tree. What did Mei do?", [Doing("mei", Pose.Think), "🍒"], "picked", "Right, one by one.", "She had long arms.",
                Did("mei", Pose.Pick, "🍒", .46f)),
            ("They were outside, and now they're in the kitchen. What did Bear do?",
                [Doing("bear", Pose.Think), "🚪"],
                "carried", "Yes, all of them at once.", "They can't walk!", Did("bear", Pose.Carry, "🥔")),
            ("The lost hat was in the pie! What did Mum do?", [Doing("mum", Pose.Think), "🥧"], "found", "She found it, and it was still warm.",
                "It isn't lost now.",
                Did("mum", Pose.Hold, "👒")),
            ("Grandpa wanted garlic from the ground. What did he do?", [Doing("grandpa", Pose.Think), "🧄"], "dug", "Yes, it was deep.", "He had a spade, too.",
                Did("grandpa", Pose.Dig, size: .62f)),
            ("Peaches hang on a tree. What did we do?", ["🌳", "🍑"], "picked", "Yes, we picked the peaches.", "Put up your hands!",
                Did("panda", Pose.Pick, "🍑", .46f)),
            ("Who dug the potatoes?", ["spade", "🥔"], "Bear", "And who cleaned the floor? Bear!", "Look for muddy feet.", Did("bear", Pose.Sweep)),
            ("Who picked the fruit for the red tea?", ["🍒", "🫖"], "Mei", "It was quite nice.", "She has cherry earrings.", Did("mei", Pose.Drink, "🍵")),
            ("Who found the hat?", ["👒", "🥧"], "Mum", "She found it with a spoon.", "She was the cook.", Did("mum", Pose.Hold, "🥄")),
            ("Whose hair smells of apple pie?", ["🥧", "💨"], "Grandpa", "Mmm!", "It was his hat.", Friend("grandpa", 0, Pose.Cheer, .74f, -260, wears: "👒")),
        ];
        // Trees and spades stand on their left.
        static Node Did(string who, Pose pose, Sprite? holds = null, float size = .74f) => Friend(who, pose is Pose.Pick or Pose.Dig ? 85 : 0, pose, size, -260, holds);

        var part = new C8_L05_V5
        {
            commonAnswer = true,
            problems =
            [
                .. asked.Select(a => AskAndReply(a.Line, a.Answer, a.Right, a.Wrong)),
            ],
        };
        // Behind the talk the same kitchen is empty but for Mum.
        var scene = Talk(part,
        [
            ("mum surprised", "Who put mud on my floor?", "🐾 at -390 -290, bear shy"),
            ("bear shy", "I dug the potatoes, and then I carried them in.", "bear carries 🥔"),
            ("mum surprised", "And who put cherries in the teapot?", "🐾 goes, 🫖 at 0 -180, mei shy"),
            ("mei laughs", "I picked them, but I didn't cook them!", "bear surprised"),
            ("mum holds 👒", "And this hat in the pie?", "🫖 goes, 🥧 at 390 -200, grandpa surprised"),
            ("grandpa happy cheers", "My hat! You found it!", "mum laughs, mei claps, bear laughs"),
        ], Later("ButtonPanel", Group("", 0, 0, World.Width, World.Height,
            Page(Place.Kitchen, Friend("mum", -730, Pose.Think, 1.05f)),
            Group("first", 0, 0, 0, 0, Buttons(("picked", PictureOf("picked")), ("dug", PictureOf("dug")), ("carried", PictureOf("carried")), ("found", PictureOf("found")))),
            Later(Group("second", 0, 0, 0, 0, Buttons(("Mei", "👧🏻"), ("Bear", "🐻"), ("Mum", "👩🏻"), ("Grandpa", "👴🏻")))))));
        scene.Add(Later(Group("QuizPanel", -290, 60, 0, 0, asked.Select(a => Later(Panel("clue", 0, 0, 440, 660, "#FFF6E0",
            Big(a.Seen[0], 0, 120, 360),
            Big(a.Seen[1], 0, -185, 230),
            RightMark(440, 660).With(Flat("light", 0, 0, 410, 630, "#DDF3D2", 34), a.Was)))))));
        return scene;

        IEnumerable<Node> Buttons(params (string Name, Sprite Picture)[] answers) =>
            answers.Zip(InRows(4, 2, 400, 340, 430, 60), (a, at) => Panel(a.Name, at.X, at.Y, 376, 318, Color.White,
                RightMark(376, 318),
                Pic(a.Picture, 0, 36, 220),
                Text(a.Name, 54, 0, -112, 350, weight: 800),
                WrongSign(180)).Calls(part.OnButtonClick));
    }

    public Node V6() => Song("grandpa",
        ("Who picked the cherries? I did, I did!",
            Page(Place.Hills,
                Pic("🌳", 360, 60, 820),
                Friend("mei", 340, Pose.Cheer, .95f, 20),
                Friend("grandpa", -560, Pose.PlayTheViolin, 1.15f),
                Pic("🍒", 160, 330, 110).Moves(120, -290, .8f, 1),
                Pic("🍒", 560, 330, 110).Moves(600, -290, 1.4f, 1))),
        ("Who dug the potatoes? I did, I did!",
            Page(Place.Hills,
                Pill("hole", 330, -330, 620, 130, "#7D5235"),
                Friend("bear", 330, Pose.Cheer, 1.15f).InAHole(),
                Friend("grandpa", -560, Pose.PlayTheViolin, 1.15f),
                Pic("🥔", 640, -260, 130),
                Pic("🥔", 730, -290, 130))),
        ("Who found the chestnut, so shiny and round?",
            Page(Place.Hills,
                Friend("grandpa", -600, Pose.PlayTheViolin, 1.15f),
                Friend("mouse", -60, Pose.Push, 1.6f).AtIt().FacingRight().Walks(420, .2f),
                Pic("🌰", 190, -210, 270).Moves(670, -210, .2f, 1.2f).Turns(-200, .2f, 1.2f))),
        ("I did! It was under a leaf on the ground.",
            Page(Place.Hills,
                Friend("grandpa", -700, Pose.PlayTheViolin, 1.1f),
                Friend("mei", -250, Pose.Kneel, 1.1f),
                Friend("bear", 160, Pose.Kneel, 1.05f),
                Friend("mouse", 600, Pose.Hold, 1.8f, holds: "🌰").Feels(Feeling.Proud),
                Pic("🍂", -440, -300, 150),
                Pic("🍁", -30, -300, 150),
                Pic("🍂", 390, -300, 150))));

    public Node V7()
    {
        (string Line, Sprite Picture)[] fruit =
        [
            ("The cherries are falling! Catch them!", "🍒"),
            ("Now the peaches, please.", "🍑"),
            ("Here comes Fox's lemon.", "🍋"),
            ("Mouse wants her chestnut.", "🌰"),
            ("Quick, before it hits Dad! Catch the apple.", "🍎"),
            ("Garlic from the sky? Catch it!", "🧄"),
            ("Only the pear is missing.", "🍐"),
            ("And who is that?", Guest),
        ];
        int[] order = [3, 0, 5, 2, 6, 1, 4];
        var ground = Group("ground", 0, -420, 0, 0);
        var (part, basket) = (new C8_L05_V7(), new Basket());
        part.items = [.. fruit.Select((f, i) => new CatchItem
        {
            _text = f.Line,
            _audio = Spoken(f.Line),
            _item = i == fruit.Length - 1 ? Later(Falls(f.Picture, 0, 380, 330)) : Falls(f.Picture,
                -720 + Array.IndexOf(order, i) * 240,
                130 + i % 3 * 110, 150),
        })];
        var scene = basket.qPart = Scene(part,
            Pic("🌳", -640, 110, 860),
            Pic("🌳", 0, 130, 860),
            Pic("🌳", 640, 110, 860),
            Friend("dad", 740, Pose.SitOnTheGround, .95f).Feels(Feeling.Asleep),
            ground,
            Group("fruit", 0, 0, 0, 0, part.items.Select(i => i._item)),
            Group("basket", 0, -225, 330, 330, [new Picture("🧺"), new Hitbox { Size = new(230, 100) }, basket,
                .. fruit.Select((f, i) => Later(Pic(f.Picture,
                    i == 7 ? 0 : -90 + i % 4 * 60, i == 7 ? 190 : 92 + i / 4 * 40, i == 7 ? 300 : 100)))]));
        return On(Place.Garden, scene);

        Node Falls(Sprite picture, float x, float y, float size) =>
            Group(picture.Name,
                x, y, size, size,
                new Picture(picture) { Touchable = false },
                new Hitbox { Tag = "item", Size = new(size * .6f, size * .6f) },
                new FallingItem { target = ground });
    }

    public Node V8()
    {
        (string Who, Sprite Seen, string Line, string Verb, string Answer, string Reply)[] asked =
        [
            ("mei", "🌳",
                "They're small and red, and they hang in pairs. Mei picked …", "picked", "the cherries",
                "Mei picked the cherries for the cake."),
            ("grandma", "spade", "Everybody ran away, because Grandma dug …", "dug", "the garlic", "Grandma dug the garlic and laughed."),
            ("mouse", "🍂", "It's brown, and a tree can grow from it. Mouse found …", "found", "a chestnut", "Mouse found a chestnut for Squirrel."),
            ("bear", "⛰️", "All our fruit was in it. Bear carried …", "carried", "the basket", "Bear carried the basket up the hill."),
            ("bear", "spade", "We make chips from them. Bear dug …", "dug", "the potatoes", "Bear dug the potatoes before lunch."),
            ("panda", "🪜", "They're soft, with one big stone. Panda picked …", "picked", "the peaches", "Panda picked the peaches, and Pip ate one."),
            ("jun", "🐰",
                "It has a handle, and Rabbit was in it! Jun carried …", "carried", "the basket",
                "Jun carried the basket with Rabbit in it."),
            ("owl", "🔦", "Don't eat this before school! Owl found …", "found", "the garlic", "Owl found the garlic with her nose."),
            ("snail", "🌿", "Snail wanted red earrings. She picked …", "picked", "the cherries", "Snail picked the cherries and looked lovely."),
            ("🐹", "🕳️", "They're good with butter and salt. Mole found …", "found", "the potatoes", "Mole found the potatoes from below."),
        ];
        (string Name, Sprite Picture)[] things =
            [("the potatoes", "🥔"), ("a chestnut", "🌰"), ("the basket", "🧺"), ("the cherries", "🍒"), ("the garlic", "🧄"), ("the peaches", "🍑")];
        Node about = Seen(-475, 240), who = Seen(-215, 320), verb = Seen(95, 300);
        var part = new C8_L05_V8
        {
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Answer},gap"))],
            right_desc = [.. asked.Select(a => a.Reply)],
            right_clip = Spoken(asked.Select(a => a.Reply)),
            question_img = about.Get<Picture>(),
            img_sprite = [.. asked.Select(a => a.Seen)],
            question_sbuject = who.Get<Picture>(),
            subject_sprite = [.. asked.Select(a => Doing(a.Who, a.Verb switch { "dug" => Pose.Dig, "found" => Pose.Kneel, "picked" => Pose.PointUp, _ => Pose.Walk }))],
            question_verb = verb.Get<Picture>(),
            verb_sprite = [.. asked.Select(a => (Sprite)$"{Word} {a.Verb}")],
        };
        var cards = CardsToDrag(part, things, 200, i => new((i - 2.5f) * 226, 0));
        var gap = Gap("gap", 290, 290).At(445, 0).With(things.Select(t => Later(t.Name, Pic(t.Picture, 0, 0, 240).Hops(high: 40))));
        PlacesFor(part, gap);
        return WithCounter(On(Place.Park, Scene(part,
            Host(),
            Group("sentence", 205, 180, 1260, 380,
                new Shape { Color = "#BDE8FF", Radius = 50, Shadow = 12, Touchable = false },
                // Whoever worked there stands in the garden, before a sign that says how.
                Flat("grass", 0, -125, 1260, 130, "#8FD07C", 50),
                Flat("post", 95, -100, 24, 130, "#A9704A", 6),
                Flat("board", 95, 0, 320, 130, "#FFF3D6", 30).Framed("#C98E5C"),
                about, who, verb, gap),
            // They lie on a blanket in the grass.
            Flat("blanket", 205, -175, 1420, 260, "#F2647A", 40),
            Flat("cloth", 205, -175, 1370, 214, "#FFD9DF", 30),
            cards.At(205, -175))), part, Grows.Cake);

        static Node Seen(float x, float size) => Group("seen", x, 0, size, size, new Picture { Touchable = false });
    }
}
