/*
 * Builds the eight scenes of a lesson, V1 to V8, as trees of nodes: a story, words to look at,
 * riddles, a grid, a kitchen talk with questions, a song, a catching game and sentences to
 * complete. V1, V2, V3 and V6 hand tables of text and pictures to a builder; V4, V5, V7 and V8
 * also create a part that runs the questions. Such a part finds its nodes by name or by child
 * position, so names and row order here are a contract with it. Paint has to run before a scene
 * shows one of the painted sprites.
 */
using System.Runtime.CompilerServices;
using static Kestova.Camps.Felt;

namespace Kestova.Camps;

/// <summary>Everybody fills Grandpa's basket, and it stays empty: Rabbit sits in it and tidies up. Only the garlic is left for the pie.</summary>
public sealed class C8_L05 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Grandpa's garden", "🧺");

    /// <summary>
    /// Matched by position with V1 to V8, as Hosts is: the fourth, Market, is the place V4 passes
    /// on, the sixth, Hills, is where V6 sings, and the last, Park, is where V8 stands.
    /// </summary>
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

    /// <summary>
    /// Names under which Paint registers drawings; a scene then uses the string wherever a Sprite
    /// is expected. Word is a beginning only: V8 adds the verb to it, as in "written word dug".
    /// </summary>
    const string Found = "mouse finds a mushroom", Ears = "two white leaves", Word = "written word", Guest = "rabbit from the sky";

    /// <summary>
    /// Made once and shared by V2, V3, V4 and V5, so that a verb keeps the same picture from scene
    /// to scene.
    /// </summary>
    static readonly Sprite
        Picked = Doing("mei", Pose.Pick, "🍒"),
        Carried = Doing("bear", Pose.Carry, "🧺"),
        Dug = Doing("grandpa", Pose.Dig);

#pragma warning disable CA2255
    /// <summary>
    /// The runtime calls Paint by itself before other code of the module is used, so the names are
    /// known before a scene asks for them. For that it must stay static, without parameters,
    /// returning void, and at least internal.
    /// </summary>
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint()
    {
        Sprite.Paint(Found, 512, () => Group("", 0, 0, 600, 600,
            Pic("🍄", -170, -140, 260),
            Friend("mouse", 110, Pose.Hold, 1.35f, -290, "🔎")));
        Sprite.Paint(Guest, 512, () => Group("", 0, 0, 600, 600,
            Friend("rabbit", 50, Pose.PointUp, .85f, -295),
            Pic("☂️", -70, 160, 300)));
        // Each x gives one ear, an outer pill and a narrower pink one after it, so that the pink
        // lies on top. The angle comes from x: -70 / -7 is 10 and 70 / -7 is -10, which makes the
        // two ears mirror images.
        Sprite.Paint(Ears, 512, () => Group("", 0, 0, 600, 600, new[] { -70f, 70 }.SelectMany(x => new[]
        {
            Tilted(Pill("ear", x, 0, 100, 480, "#F4F1FA"), x / -7),
            Tilted(Pill("inside", x, 10, 46, 380, "#F7B6CC"), x / -7),
        })));
        // The painter is handed the text to write. For an empty one it returns null instead of a
        // picture without a word.
        Sprite.Paint(Word, 512, about => about == "" ? null : Group("", 0, 0, 600, 600, Text(about, 170, 0, 0, 600, weight: 800)));
    }

    /// <summary>
    /// Changes the node it is given and returns that same node, so a tilt fits inside a list of
    /// children.
    /// </summary>
    static Node Tilted(Node thing, float angle)
    {
        thing.Angle = angle;
        return thing;
    }

    // As high as Mei.
    static Node Tall(float x = 330, float size = 620) => Pic("🧺", x, -345 + size * .43f, size);

    /// <summary>
    /// Lays the things out in rows of three and sends them off one by one, .22 seconds apart. Thing
    /// 4 is in column 1 of row 1: it starts at fromX + 70, fromY + 60, leaves for x 320 at 1.28,
    /// takes .7 and is gone at 2.08, just after it lands. The goals 250, 320 and 390 lie around x
    /// 330, where Tall stands by default; another x for the basket needs other goals here.
    /// </summary>
    static IEnumerable<Node> Into(Sprite thing, int count, float fromX, float fromY, float size = 110) => Enumerable.Range(0, count).Select(i =>
        Pic(thing, fromX + i % 3 * 70, fromY + i / 3 * 60, size).Moves(250 + i % 3 * 70, 80, .4f + i * .22f, .7f).Leaves(1.2f + i * .22f));

    /// <summary>
    /// Widens the rabbit to 1.45 and leaves its height alone. Scale is assigned, not multiplied, so
    /// a scale set before this call is lost.
    /// </summary>
    static Node Round(Node rabbit)
    {
        rabbit.Scale = new(1.45f, 1);
        return rabbit;
    }

    /// <summary>
    /// Each entry pairs the spoken lines with their page. Where fruit flies, Tall() comes after
    /// Into(), so the basket covers what drops into it. On the fox's page the loose ears leave at
    /// 1.6, the moment the hidden rabbit starts to rise from -400 to -110; change both times
    /// together, or there are two pairs of ears or none.
    /// </summary>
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
        new("garlic", "🧄", "Garlic is small, white and very strong.", ""),
        new("chestnut", "🌰", "A chestnut is brown, and it shines.", ""),
        new("carried", Carried, "Bear carried my boots, and me.", ""),
        new("dug", Dug, "I dug a deep hole. Now it's a pond.", ""),
        new("found", Found, "Mouse found my glasses in the soup.", ""),
        new("picked", Picked, "Mei picked one for me and two for her.", ""),
    ], tells: true);

    /// <summary>
    /// The first text of each entry contains the word and the second one avoids it, because the
    /// second is the riddle. A hint that says "dug" would give the answer away.
    /// </summary>
    public Node V3() => TellAndAsk(
    [
        new("picked", Picked, "Mei picked two cherries for her ears.", "She went up to the branch. Then she had red earrings."),
        new("found", Found, "I found a mushroom with my magnifying glass.", "It was under a leaf, and now it's in my hand."),
        new("carried", Carried, "Bear carried the basket on his head.", "It was full, but he is strong. What did Bear do?"),
        new("dug", Dug, "Grandpa dug a hole for a tree.", "Look in the deep brown hole! What did Grandpa do?"),
        new("garlic", "🧄", "Dad put garlic into the soup.", "Now nobody wants a kiss! What was in the soup?"),
        new("chestnut", "🌰", "Squirrel had a chestnut in each cheek.", "It was on a big tree, and it isn't an apple."),
    ], Telling.Photos);

    /// <summary>
    /// Sixteen things, then eight questions as text, answer and hint. An answer has to be spelled
    /// like the name of one of the things: "garlic" is thing 10, counted from 0. C8_L05_V4 lists
    /// the numbers 0 to 15 after its -1, so another thing here changes that list, too.
    /// </summary>
    public Node V4() => AskedGrids.Of(new C8_L05_V4(), Place.Market, "So much fruit! Who picked it, and who dug it out?",
        [
            new("cherries", "🍒", "Mei picked the cherries.", Picked),
            new("peaches", "🍑", "Panda and Pip picked the peaches.", Doing("panda", Pose.Pick, "🍑")),
            new("pears", "🍐", "Zarir picked three pears with a long stick.", Doing("zarir", Pose.Hold, "stick")),
            new("apples", "🍎", "An apple dropped on Dad.", Doing("dad", Pose.Head)),
            new("grapes", "🍇", "Owl picked the grapes at night.", Doing("owl", Pose.Hold, "🔦")),
            new("strawberries", "🍓", "Snail picked one strawberry. It took all day.", "🐌"),
            new("lemon", "🍋", "Fox picked a lemon. Ouch, sour!", Feels("fox", Feeling.Sour)),
            new("chestnut", "🌰", "Mouse found the chestnut.", Doing("mouse", Pose.Cheer)),
            new("potatoes", "🥔", "Bear dug the potatoes.", Doing("bear", Pose.Dig)),
            new("carrots", "🥕", "Rabbit dug the carrots and carried them home.", Doing("rabbit", Pose.Carry, "🥕")),
            new("garlic", "🧄", "Grandma dug the garlic.", Doing("grandma", Pose.Dig)),
            new("onions", "🧅", "Jun carried the onions and cried.", Doing("jun", Pose.Cry)),
            new("pumpkin", "🎃", "Five friends carried the pumpkin.", Doing("panda", Pose.Push, "🎃")),
            new("corn", "🌽", "A crow picked the corn first.", "🐦‍⬛"),
            new("tomatoes", "🍅", "Mum picked the tomatoes for soup.", Doing("mum", Pose.Cook)),
            new("mushroom", "🍄", "Grandpa found the mushroom under his own chair.", "🪑"),
        ],
        ("It was one, and she was so proud. What did Snail pick?", "strawberries", "It's red and sweet."),
        ("Jun wasn't sad, but he cried. / What did he carry?", "onions", "It's round, with a thin skin."),
        ("It was as big as a car. They all carried it.", "pumpkin", "It's orange."),
        ("\"It's not a ball, it's dinner!\" What did Mouse find?", "chestnut", "It's brown."),
        ("Grandma dug this, and now the whole street can smell it.", "garlic", "It's white and strong."),
        ("Look at Fox's face! What did he pick?", "lemon", "It's yellow."),
        ("They came down by themselves. Poor Dad!", "apples", "One of them was on his head."),
        ("Two friends picked them. They're soft, like a cheek.", "peaches", "Pip was one of them."));

    /// <summary>
    /// The order of the rows matters. The first six answers are verbs and the last four are names,
    /// and C8_L05_V5 changes from the "first" buttons to the "second" when questionNum reaches 6.
    /// One more verb question moves that border, and SecondBank must follow, or the right button
    /// isn't on the screen.
    /// </summary>
    public Node V5()
    {
        (string Line, Sprite[] Seen, string Answer, string Right, string Wrong)[] asked =
        [
            ("What did Bear do with the potatoes in the garden?", ["🐻", "🥔"], "dug", "Yes, with a spade.", "They were under the ground."),
            ("The cherries were on the tree. What did Mei do?", ["👧🏻", "🍒"], "picked", "Right, one by one.", "She had long arms."),
            ("They were outside, and now they're in the kitchen. What did Bear do?",
                ["🐻", "🚪"],
                "carried", "Yes, all of them at once.", "They can't walk!"),
            ("The lost hat was in the pie! What did Mum do?", ["👩🏻", "🥧"], "found", "She found it, and it was still warm.", "It isn't lost now."),
            ("Grandpa wanted garlic from the ground. What did he do?", ["👴🏻", "🧄"], "dug", "Yes, it was deep.", "He had a spade, too."),
            ("Peaches hang on a tree. What did we do?", ["🌳", "🍑"], "picked", "Yes, we picked the peaches.", "Put up your hands!"),
            ("Who dug the potatoes?", ["spade", "🥔"], "Bear", "And who cleaned the floor? Bear!", "Look for muddy feet."),
            ("Who picked the fruit for the red tea?", ["🍒", "🫖"], "Mei", "It was quite nice.", "She has cherry earrings."),
            ("Who found the hat?", ["👒", "🥧"], "Mum", "She found it with a spoon.", "She was the cook."),
            ("Whose hair smells of apple pie?", ["🥧", "💨"], "Grandpa", "Mmm!", "It was his hat."),
        ];
        // Created before the scene, because Buttons below ties its clicks to this very object.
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
            Group("first", 0, 0, 0, 0, Buttons(("picked", Picked), ("dug", Dug), ("carried", Carried), ("found", Found))),
            Later(Group("second", 0, 0, 0, 0, Buttons(("Mei", "👧🏻"), ("Bear", "🐻"), ("Mum", "👩🏻"), ("Grandpa", "👴🏻")))))));
        // One hidden clue per question, in the order of the questions and all on the same spot.
        // Each row needs two pictures, since Seen[0] and Seen[1] are read without a check. They
        // stand at 150 and -150 with sizes 280 and 260, which leaves 30 between them. The name
        // "QuizPanel" is the one FinishPart hides at the end.
        scene.Add(Later(Group("QuizPanel", -290, 60, 0, 0, asked.Select(a => Later(Panel("clue", 0, 0, 440, 660, "#FFF6E0",
            RightMark(440, 660),
            Big(a.Seen[0], 0, 150, 280),
            Big(a.Seen[1], 0, -150, 260)))))));
        return scene;

        // Pairs each answer with a cell of two columns. Zip ends with the shorter list, so a fifth
        // answer would silently get no button while InRows is asked for 4. The panel bears the
        // answer's name, as written in the rows above.
        IEnumerable<Node> Buttons(params (string Name, Sprite Picture)[] answers) =>
            answers.Zip(InRows(4, 2, 400, 340, 430, 60), (a, at) => Panel(a.Name, at.X, at.Y, 376, 318, Color.White,
                RightMark(376, 318),
                Pic(a.Picture, 0, 36, 220),
                Text(a.Name, 54, 0, -112, 350, weight: 800),
                WrongSign(180)).Calls(part.OnButtonClick));
    }

    /// <summary>
    /// Where the mouse pushes the chestnut, both start at .2 and both go 480 to the right, from -60
    /// to 420 and from 190 to 670, so the chestnut stays 250 ahead of her paws.
    /// </summary>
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
        // Who hangs where, from left to right: the apple is item 4, found at index 6, so it falls
        // at -720 + 6 * 240 = 720, right above Dad at 740. Its height is 130 + 4 % 3 * 110 = 240.
        // Item 7, the guest, is missing here because it gets a place of its own.
        int[] order = [3, 0, 5, 2, 6, 1, 4];
        // A mark without size: what sinks below -420 starts again from the top. FallingItem
        // compares plain Positions, so this node and the fruit need the same origin, and the
        // "fruit" group has to stay at 0, 0.
        var ground = Group("ground", 0, -420, 0, 0);
        var (part, basket) = (new C8_L05_V7(), new Basket());
        // Seven things fall from the beginning, whether they are named or not. The guest alone
        // waits behind Later until SetCatchItem shows it, so nobody sees the surprise early.
        part.items = [.. fruit.Select((f, i) => new CatchItem
        {
            _text = f.Line,
            _audio = Spoken(f.Line),
            _item = i == fruit.Length - 1 ? Later(Falls(f.Picture, 0, 380, 330)) : Falls(f.Picture,
                -720 + Array.IndexOf(order, i) * 240,
                130 + i % 3 * 110, 150),
        })];
        // The basket needs the root to report a catch, so qPart is set as soon as the scene
        // exists. Its hidden pictures are in the order of the fruit, because SetCatchItem(index)
        // shows child index - 1. They lie four to a row: number 5 is at -30, 132. The literal 7
        // stands for the last row, the guest, and moves if fruit is added.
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

        // Basket.Catch listens to the tag "item" alone, and OnCollide compares the hitbox's node
        // with _item, so the hitbox belongs on this outer node. It is 60 percent of the picture,
        // 90 for a size of 150: a thing must be well over the basket to count.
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
                "They're small and red, two and two together. Mei picked …", "picked", "the cherries",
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
        // Made before the part, which keeps their Picture components and changes the sprites with
        // each question. The same three nodes are then placed in the "sentence" group, left of the
        // gap.
        Node about = Seen(-475, 240), who = Seen(-215, 320), verb = Seen(95, 350);
        // All these lists come from the same rows and are read with the same questionNum; Lacks
        // reports those that are too short. An answer such as "the garlic,gap" joins the card's
        // name and the place where it belongs, so it must match a name in things and the name of
        // the gap.
        var part = new C8_L05_V8
        {
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Answer},gap"))],
            right_desc = [.. asked.Select(a => a.Reply)],
            right_clip = Spoken(asked.Select(a => a.Reply)),
            question_img = about.Get<Picture>(),
            img_sprite = [.. asked.Select(a => a.Seen)],
            question_sbuject = who.Get<Picture>(),
            subject_sprite = [.. asked.Select(a => Doing(a.Who, Pose.Stand))],
            question_verb = verb.Get<Picture>(),
            verb_sprite = [.. asked.Select(a => (Sprite)$"{Word} {a.Verb}")],
        };
        // Six cards around the middle: (0 - 2.5) * 226 is -565 and the last is at 565. With 200
        // for a card they reach from -665 to 665, inside the cloth of 1370. Another card needs
        // another middle than 2.5.
        var cards = CardsToDrag(part, things, 200, i => new((i - 2.5f) * 226, 0));
        var gap = Gap("gap", 290, 290).At(445, 0).With(things.Select(t => Later(t.Name, Pic(t.Picture, 0, 0, 240))));
        PlacesFor(part, gap);
        // The cards share the centre 205, -175 with blanket and cloth and come after them, so they
        // lie on top. Move the three together.
        return WithCounter(On(Place.Park, Scene(part,
            Host(),
            Group("sentence", 205, 180, 1260, 380,
                new Shape { Color = "#FFFDF5", Radius = 50, Shadow = 12, Touchable = false }, about, who, verb, gap),
            // They lie on a blanket in the grass.
            Flat("blanket", 205, -175, 1420, 260, "#F2647A", 40),
            Flat("cloth", 205, -175, 1370, 214, "#FFD9DF", 30),
            cards.At(205, -175))), part, Grows.Cake);

        static Node Seen(float x, float size) => Group("seen", x, 0, size, size, new Picture { Touchable = false });
    }
}
