using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using static Kestova.Camps.Felt;
using static Kestova.Lessons.Stands;
using static Kestova.Lessons.HappensWithWords;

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

    const string Found = "mouse finds a mushroom", Ears = "two white leaves", Guest = "rabbit from the sky", Pumpkin = "pumpkin from the field";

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
        Sprite.Paint(Pumpkin, () =>
        [
            Flat("stalk", 20, 190, 56, 150, "#57A84B", 24).Turned(-12),
            .. new[] { -170f, 170, -90, 90, 0 }.Select(x => Scenic.Oval(x, -40 - MathF.Abs(x) * .04f, 230, 400 - MathF.Abs(x) * .5f, "#FFAB4F", "#E0701F").Edged(5, "#D9681C")),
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
    }

    static Node Tilted(Node thing, float angle)
    {
        thing.Angle = angle;
        return thing;
    }

    // As high as Mei.
    static Node Tall(float x = 330, float size = 620) => Pic("🧺", x, -345 + size * .43f, size);

    // They fly up in turn, and fall into it from above.
    static IEnumerable<Node> Into(Sprite thing, int count, float fromX, float fromY) => Enumerable.Range(0, count).Select(i =>
        Pic(thing, fromX, fromY, 130).Floating().Comes(.2f + i * .4f).Moves(250 + i % 3 * 80, 400, .3f + i * .4f, .35f).Moves(250 + i % 3 * 80, 40, .65f + i * .4f, .35f).Leaves(1.05f + i * .4f));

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
            Page(Place.Garden, [Friend("mei", -380, Pose.Pick, 1.25f, holds: "🍒"), .. Into("🍒", 9, -180, 250), Tall()])),
        ([("bear", "I dug the potatoes. Heavy!")],
            Page(Place.Garden, [Friend("bear", -360, Pose.Dig, 1.2f), .. Into("🥔", 12, -110, -190), Tall()])),
        ([("mouse proud", "And I found a chestnut under the leaves.")],
            Page(Place.Garden,
                Friend("mouse", -360, Pose.Cheer, 1.7f).Feels(Feeling.Proud),
                Pic("🍂", -640, -290, 170),
                Pic("🍂", -120, -300, 150),
                Pic("🌰", -360, 330, 290).Moves(330, 120, 2.6f, .8f).Leaves(3.3f),
                Tall())),
        ([("jun", "I carried it to the house. Wait, why is it so light?")],
            Page(Place.Street,
                Pic("🏠", 560, 110, 1150),
                Friend("jun", -460, Pose.PointUp, 1.15f).Walks(-60),
                Pic("🧺", -340, 330, 330).Walks(60))),
        ([("jun surprised", "It's empty!")],
            Page(Place.Street,
                Friend("jun", -560, Pose.Head, 1.2f).Feels(Feeling.Surprised),
                Pic("🧺", 260, -30, 860),
                Pic(Ears, 250, 220, 260).Moves(250, 60, 2.6f, .4f))),
        ([("panda tired", "We picked the peaches, too. All of them!")],
            Page(Place.Garden,
            [
                Near("oak", -640, 130, 1000), .. InRows(7, 4, 170, 150, -640, 290).Select(at => Pic("🍑", at.X, at.Y, 120).Floating()),
                Friend("panda", -340, Pose.Stand, 1.2f).Feels(Feeling.Tired),
                .. Into("🍑", 12, -160, 0),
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
                Round(Friend("rabbit", 700, Pose.SitOnTheGround, 1.1f).Feels(Feeling.Shy)))));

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

    static Node At(Place place, params IEnumerable<IPiece?> with) => Page(place, with);

    static Node She(string who, float x, Pose pose, Sprite? holds = null, float size = 1.15f) => Friend(who, x, pose, size, -430, holds);

    // Who picked, dug, carried and found it all.
    public Node V4() => AskedPages.Of(new C8_L05_V4(), Place.Kitchen,
        ("So much fruit! Who picked it, and who dug it out?", At(Place.Market, She("grandpa", -480, Pose.Cheer), Near("fruit stall", 260, -40, 1000))),
        [
            ("cherries", "Mei picked the cherries.", At(Place.Garden, She("mei", 0, Pose.Pick, "🍒", 1.2f), Pic("🍒", 520, -180, 360)), null),
            ("peaches", "Panda and Pip picked the peaches.", At(Place.Garden, [Near("oak", 0, 90, 1100), .. InRows(6, 3, 230, 190, 0, 250).Select(at => Pic("🍑", at.X, at.Y, 170).Floating()), She("panda", -520, Pose.PointUp), She("pip", 520, Pose.Jump)]), null),
            ("pears", "Zarir picked three pears with a long stick.", At(Place.Meadow, [Near("oak", 380, 90, 1100), Friend("zarir", -330, Pose.PointUp, 1.15f, -430).FacingRight(), Pic("stick", 20, 220, 620).Floating().Wobbles(9, .2f).Wobbles(9, .9f), .. SideBySide(3, 190).Select((x, i) => Pic("🍐", 300 + x, 300, 190).Floating().Moves(300 + x, -300, .3f + i * .4f, .5f))]), null),
            ("apples", "An apple dropped on Dad.", At(Place.Garden, Near("oak", 0, 130, 1200), Friend("dad", 0, Pose.Head, .9f, -430), Pic("🍎", 0, 420, 200).Floating().Moves(0, 190, .1f, .4f).Moves(330, -320, .6f, .5f)), null),
            ("grapes", "Owl picked the grapes at night.", Page(new Backdrop(Place.Garden, Mood.Night), She("owl", -120, Pose.Pick, "🍇", 1.25f), Pic("🍇", 560, -170, 380), Pic("🌙", -640, 300, 260).Floating()), null),
            ("strawberries", "Snail picked one strawberry. It took all day.", Page(new Backdrop(Place.Garden, Mood.Evening), Pic("🌿", 330, 0, 860), Pic("🍓", 190, -60, 420).Floating().Moves(190, -210, 1.2f, .4f), Friend("snail", -260, size: 1.6f).Feels(Feeling.Effort)), null),
            ("lemon", "Fox picked a lemon. Ouch, sour!", At(Place.Garden, She("fox", -120, Pose.Pick, "🍋", 1.25f).Feels(Feeling.Sour), Pic("🍋", 560, -190, 360)), null),
            ("chestnut", "Mouse found the chestnut.", At(Place.Forest, Friend("mouse", -340, Pose.Cheer, 1.6f, -430), Pic("🌰", 280, -120, 520), Pic("🍂", 560, -280, 260)), null),
            ("potatoes", "Bear dug the potatoes.", At(Place.Farm, [She("bear", -160, Pose.Dig), .. InRows(5, 3, 190, 120, 480, -260).Select(at => Pic("🥔", at.X, at.Y, 220))]), null),
            ("carrots", "Rabbit dug the carrots and carried them home.", At(Place.Farm, She("rabbit", -60, Pose.Dig, "🥕", 1.25f).Does(Pose.Carry, 1.6f), Pic("🥕", 480, -230, 330), Pic("🥕", 720, -230, 330)), null),
            ("garlic", "Grandma dug the garlic.", At(Place.Garden, She("grandma", -160, Pose.Dig), Pic("🧄", 460, -130, 460)), null),
            ("onions", "Jun carried the onions and cried.", At(Place.Kitchen, She("jun", -200, Pose.Cry), Pic("🧅", 300, -160, 420), Pic("🧅", 600, -200, 340)), null),
            ("pumpkin", "Five friends carried the pumpkin.", At(Place.Hills, [Pic(Pumpkin, 0, 80, 820).Floating(), .. new[] { "mouse", "pip", "rabbit", "fox", "mei" }.Select((who, i) => Friend(who, -560 + i * 280, Pose.Cheer, .62f, -430))]), null),
            ("corn", "A crow picked the corn first.", At(Place.Farm, Pic("🌽", 0, -60, 760).Floating(), Pic("🐦‍⬛", 900, 330, 380).Floating().Moves(240, 260, .1f, .9f)), null),
            ("tomatoes", "Mum picked the tomatoes for soup.", At(Place.Kitchen, She("mum", -160, Pose.Cook), Pic("🍅", 480, -180, 360)), null),
            ("mushroom", "Grandpa found the mushroom under his own chair.", At(Place.Garden, She("grandpa", -400, Pose.Cheer), Pic("🪑", 280, 0, 640).Floating(), Pic("brown-mushroom", 280, -290, 260)), null),
        ],
        ("It was only one, and she was so proud. What did Snail pick?", "strawberries", "It's red and sweet."),
        ("Jun wasn't sad, but he cried. / What did he carry?", "onions", "It's round, with a thin skin."),
        ("It was as big as a car. They all carried it.", "pumpkin", "It's orange."),
        ("\"It's not a ball, it's dinner!\" What did Mouse find?", "chestnut", "It's brown."),
        ("Grandma dug this, and now the whole street can smell it.", "garlic", "It's white and strong."),
        ("Look at Fox's face! What did he pick?", "lemon", "It's yellow."),
        ("They came down by themselves. Poor Dad!", "apples", "One of them was on his head."),
        ("Two friends picked them. They're soft, like a cheek.", "peaches", "Pip was one of them."));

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
                ["🥔", "🚪"],
                "carried", "Yes, all of them at once.", "They can't walk!", Did("bear", Pose.Carry, "🧺")),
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
        // As high as a picture above a sentence.
        static Node Big(string who, float x, Pose pose, Sprite? holds = null) => Friend(who, x, pose, 1.38f, -395, holds);

        (string Line, string Answer, string Reply, Node Page)[] asked =
        [
            ("They're small and red, and they hang in pairs. Mei picked …", "the cherries", "Mei picked the cherries for the cake.",
                At(Place.Garden, Until(Big("mei", -120, Pose.PointUp), Big("mei", -120, Pose.Pick, "🍒"), Pic("🎂", 500, -180, 360)))),
            ("Everybody ran away! Grandma dug …", "the garlic", "Grandma dug the garlic and laughed.",
                At(Place.Garden, Until(Big("grandma", -200, Pose.Dig), Big("grandma", -200, Pose.Laugh), Pic("🧄", 160, -180, 330)), Big("fox", 620, Pose.Nose))),
            ("It's brown, and a tree can grow from it. Mouse found …", "a chestnut", "Mouse found a chestnut for Squirrel.",
                At(Place.Forest, Until(Friend("mouse", -260, Pose.Kneel, 1.95f, -395), Friend("mouse", -260, Pose.Hold, 1.95f, -395, "🌰")), Pic("🐿️", 360, -150, 460))),
            ("All our fruit was in it. Bear carried …", "the basket", "Bear carried the basket up the hill.",
                At(Place.Hills, Until(Big("bear", -60, Pose.Think), Big("bear", -60, Pose.Carry, "🧺")))),
            ("We make chips from them. Bear dug …", "the potatoes", "Bear dug the potatoes before lunch.",
                At(Place.Farm, Big("bear", -160, Pose.Dig), Then(Pic("🥔", 360, -200, 300), Pic("🍟", 640, -160, 340)))),
            ("They're soft, with one big stone. Panda picked …", "the peaches", "Panda picked the peaches, and Pip ate one.",
                At(Place.Garden, Until(Big("panda", -160, Pose.PointUp), Big("panda", -160, Pose.Pick, "🍑")), Until(Big("pip", 500, Pose.Stand), Big("pip", 500, Pose.Eat, "🍑")))),
            ("It has a handle, and Rabbit was in it! Jun carried …", "the basket", "Jun carried the basket with Rabbit in it.",
                At(Place.Street, Until(Big("jun", -60, Pose.Think), Big("jun", -60, Pose.Stand), Friend("rabbit", 420, Pose.Wave, 1, -280).Meant(), Pic("🧺", 420, -190, 520)))),
            ("Don't eat this before school! Owl found …", "the garlic", "Owl found the garlic with her nose.",
                Page(new Backdrop(Place.Garden, Mood.Night), Until(Big("owl", -200, Pose.Hold, "🔦"), Big("owl", -200, Pose.Nose), Pic("🧄", 330, -170, 360)))),
            ("Snail wanted red earrings. She picked …", "the cherries", "Snail picked the cherries and looked lovely.",
                At(Place.Meadow, Friend("snail", 0, size: 2), Then(Pic("🍒", -50, -20, 200).Floating(), Pic("❤️", 420, 160, 260).Floating()))),
            ("They're good with butter and salt. Hamster found …", "the potatoes", "Hamster found the potatoes from below.",
                At(Place.Farm, Friend("🐹", -100, Pose.Cheer, 1.2f, -430).InAHole(), Then(Pic("🥔", 300, -220, 280), Pic("🥔", 560, -240, 230)))),
        ];
        (string Name, Sprite Picture)[] things =
            [("the potatoes", "🥔"), ("a chestnut", "🌰"), ("the basket", "🧺"), ("the cherries", "🍒"), ("the garlic", "🧄"), ("the peaches", "🍑")];
        var book = new SentenceBook(-30);
        var pictures = WithEachQuestion(asked.Select(a => book.Picture(a.Page)));
        var part = new C8_L05_V8
        {
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Answer},gap"))],
            right_desc = [.. asked.Select(a => a.Reply)],
            right_clip = Spoken(asked.Select(a => a.Reply)),
        };
        var cards = CardsToDrag(part, things, 196, i => new((i - 2.5f) * 290, 0));
        var gap = Gap("gap", 190, 140).At(230, -100).With(things.Select(t => Later(t.Name, Pic(t.Picture, 0, 0, 130).Hops(high: 30).With(new TellsOn { pictures = pictures }))));
        PlacesFor(part, gap);
        return WithCounter(On(Place.Park, Scene(part,
            pictures,
            Panel("paper", 0, -100, 1100, 158, "#FFFDF5"),
            // What is missing ends the sentence.
            WithEachQuestion(asked.Select(a => Text(Regex.Split(a.Line, "[.!] ")[^1][..^2], 70, -200, -100, 640, weight: 800))),
            gap,
            cards.At(0, -274))), part,
            At(Place.Garden, new Confetti(), She("grandpa", -400, Pose.Hold, "🥧"), She("mei", 0, Pose.Cheer), She("bear", 380, Pose.Cheer, size: 1), She("rabbit", 720, Pose.Nose)));
    }
}
