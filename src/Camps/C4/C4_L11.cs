/*
 * Builds one lesson about fruit: its word list, its sentences and seven scenes, V1 to V7, which
 * are returned as trees of nodes. Paint runs when the module loads and registers drawings under
 * names, and the scenes then ask for them by the same strings, so a name changed on one side must
 * change on the other. V3 and V4 set up drag parts step by step: cards first, then the bowls as
 * places, then what the pieces in the bowls set off, and the scene last. Words, the sprite
 * constants, salad and ten are the data the scenes share, and several of them are read by
 * position.
 */
namespace Kestova.Camps;

/// <summary>Bear makes a fruit salad for ten friends, and he has to taste everything.</summary>
public sealed partial class C4_L11 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Cherries for everyone", "🍒");

    /// <summary>
    /// Runs parallel to Hosts, with eight entries in both. Index 1, for example, is the market with
    /// the rabbit, which is the pair V2 passes to PhotoWall. Insert or move entries in both arrays
    /// together.
    /// </summary>
    public override Place[] Places => [Place.Kitchen, Place.Market, Place.Kitchen, Place.Garden, Place.Shop, Place.Beach, Place.Garden, Place.Market];

    public override string[] Hosts => ["bear", "rabbit", "bear", "bear", "fox", "mouse", "panda", "bear"];

    /// <summary>
    /// These strings serve as picture keys. The strawberry isn't an emoji but the name of a
    /// drawing, and Paint registers it with the text written out again, so the two spellings have
    /// to stay the same.
    /// </summary>
    const string Cherry = "🍒", Strawberry = "dotted strawberry", Kiwi = "🥝", Watermelon = "🍉";

    /// <summary>
    /// The first value of an entry is also its key: V2 and V7 pick words by it, and V7 builds the
    /// names of the faces from it. The order counts too, since the photos in V2 stand in it.
    /// </summary>
    public override Word[] Words =>
    [
        new("cherry", Cherry, "Cherries are small, red and round."),
        new("strawberry", Strawberry, "This strawberry is red and sweet."),
        new("pineapple", Pineapple, "A pineapple has a green hat."),
        new("kiwi", Kiwi, "A kiwi is brown outside and green inside."),
        new("watermelon", Watermelon, "The watermelon is red inside, and it's very big!"),
        new("coconut", Coconut, "Listen! There is sweet water in a coconut."),
    ];

    /// <summary>
    /// The first sentence is also the first task in V4, letter for letter. Reword both together.
    /// </summary>
    public override Phrase[] Phrases => ["Put three cherries in the bowl.", "How many kiwis are there?"];

    public override Phrase[] Tale => ["Bear makes a fruit salad for ten friends.", "He has to taste everything, and then there is one cherry left."];

    /// <summary>
    /// Paint registers its drawings under these two constants, so here one change reaches both
    /// sides.
    /// </summary>
    const string Coconut = "full coconut", Pineapple = "spiky pineapple";

    // The bowl gets emptier on every page.
    public Node V1() => Story(
        ([("bear", "Ten friends are coming! I'm making a fruit salad."), ("bear", "I have a lot of cherries.")],
            Page(Place.Kitchen,
                Table(230, Ground, 1240, 200),
                Friend("bear", -640, Pose.Clap, 1.15f),
                Big("salad/9", 560, 30, 430),
                Pic("🧺", 20, -20, 360),
                AsOne(InRows(9, 5, 74, 62, 20, 130).Select((at, i) => Pic(Cherry, at.X, at.Y, 130).Comes(.3f + i * .1f))))),
        ([("bear yummy", "Are the strawberries sweet? I have to taste one. Mmm!"), ("fox", "Bear! That's four!")],
            Page(Place.Kitchen,
                Table(60, Ground, 620, 200),
                Friend("bear", -480, Pose.Eat, 1.15f, holds: Strawberry).Feels(Feeling.Yummy),
                Emptier(60, 9, 8, 7, 6),
                Friend("fox", 1200).Walks(650, 2.6f).Does(Pose.Point, 4.2f))),
        ([("bear yummy", "Is the pineapple good? Yes! And the kiwi? Yes, yes!")],
            Page(Place.Kitchen,
                Table(200, Ground, 620, 200),
                Friend("bear", -380, Pose.Eat, 1.2f, holds: Pineapple).Feels(Feeling.Yummy).Gets(Kiwi, 2.4f),
                Emptier(200, 6, 5, 3, 1))),
        ([("rabbit", "Hello, Bear! Here we are. We are so hungry!"), ("bear shy", "Oh! Hello … The salad is … very small.")],
            View(Place.Garden, 1.3f, 0, 60,
            [
                // Five stand behind the other five.
                .. ten.Select((who, i) => Friend(who, 20 + i % 5 * 205 - i / 5 * 90, i % 3 == 0 ? Pose.Wave : i % 3 == 1 ? Pose.Beg : Pose.Stand,
                    (i < 5 ? .78f : .82f) / MathF.Sqrt(Role.Of(who).Size), i < 5 ? -190 : -440).Feels(Feeling.Hungry)),
                Friend("bear", -690, Pose.Hold, 1.2f, NearFeet, "salad/1").Feels(Feeling.Shy),
            ])),
        ([("fox", "There is one cherry in the bowl. One!"), ("bear sad", "Sorry. I have to taste everything.")],
            View(Place.Garden, 1.9f, 200, 40,
                Friend("bear", -600, Pose.Shrug, 1.3f, -500).Feels(Feeling.Shy),
                Friend("fox", 640, Pose.Point, 1.25f, -500).Feels(Feeling.Surprised),
                // One looks into it.
                Oval(20, -40, 740, 330, "#FFC98A", "#D9703A"), Oval(20, -50, 660, 260, "#C85F2C", "#A94A20"), Big("one cherry", 20, -20, 230),
                Cut("M -370 0 Q -340 300 -130 340 H 130 Q 340 300 370 0 Q 300 130 0 130 Q -300 130 -370 0 Z", 16, "#FFB75E", "#E8743B").At(20, -30))),
        ([("rabbit", "We have a watermelon and a coconut!"), ("bear", "Hooray! But this time, you taste it!")],
            View(Place.Garden, Mood.Evening, 1.3f, -200, 40,
                new Confetti(),
                Big(Watermelon, -60, -150, 540),
                Big(Coconut, 320, -260, 320),
                Friend("bear", -640, Pose.Dance, 1.2f, NearFeet),
                Friend("rabbit", 700, Pose.Jump, 1.15f, NearFeet))));

    /// <summary>
    /// V1 sets them in two rows of five by index. The first five stand behind, from x 20 to 840,
    /// and the other five in front, 90 further left, from -70 to 750. The layout counts on ten: an
    /// eleventh would land at the height of the front row.
    /// </summary>
    static readonly string[] ten = ["rabbit", "owl", "panda", "mei", "jun", "mouse", "pip", "fox", "🐷", "🦆"];

    /// <summary>
    /// Shows one picture per count in the same spot, one after the other. For 9, 8, 7, 6 the full
    /// bowl leaves at .9, the next two last .9 each, and the bowl with six appears at 2.7 and
    /// stays. Counts have to lie within what the salad painter can draw, which is nine pieces at
    /// most.
    /// </summary>
    static Node Emptier(float x, params IReadOnlyList<int> fruit) => Group("bowl", x, 30, 0, 0, fruit.Select((count, i) =>
    {
        // The part after the slash reaches the salad painter as text, and it reads the number of
        // pieces from it.
        var bowl = Pic($"salad/{count}", 0, 0, 430);
        // The first bowl is there from the start and makes no sound. The result is dropped here,
        // so this relies on both calls changing the node itself.
        if (i > 0) bowl.Appears(i * .9f).Sounds("fx:pop", i * .9f);
        // A bowl leaves at the very moment the next one appears, so there is no gap between them.
        // The last one has no successor and stays, and a single count therefore gives a still
        // picture.
        return i < fruit.Count - 1 ? bowl.Leaves((i + 1) * .9f) : bowl;
    }));

    /// <summary>
    /// V3 reads this by position: the first four are the big fruit, the last four the small, and 4
    /// is the border wherever it is sliced. The first word of a name is the kind that V3's tasks
    /// ask for, and the whole name has to be unique, because pieces in a bowl are looked up by it.
    /// </summary>
    static readonly (string Name, Sprite Picture)[] salad =
        [
            ("big pineapple", Pineapple),
            ("big watermelon", Watermelon),
            ("big coconut", Coconut),
            ("big melon", "🍈"),
            ("small cherry", "one cherry"),
            ("small strawberry", Strawberry),
            ("small kiwi", Kiwi),
            ("small blueberries", "🫐"),
        ];

    /// <summary>
    /// Hints name their word, but the photos below don't: they are a view, a line and a second
    /// view, and only their place tells which word they belong to. They stand in the order of
    /// Words, from cherry to coconut, while the hints begin with strawberry. A word moved there
    /// needs its photo moved as well.
    /// </summary>
    public Node V2() => PhotoWall("rabbit", Place.Market, Words.Asking(
        ("strawberry", "It's red, and it has so many dots! Who can count them?"),
        ("pineapple", "Ouch! It's sharp outside and sweet inside."),
        ("kiwi", "It has a brown coat, as soft as a mouse."),
        ("watermelon", "It's as big as Bear!"),
        ("coconut", "It's as hard as a stone. Bear wants to drink it!"),
        ("cherry", "<by=mouse>I can hang two of them on my ear!")),
        (View(Place.Garden, 1.5f, 0, 40, Pic(Cherry, 260, -40, 820).Floating(), Friend("mouse", -480, Pose.Dance, 1.4f, NearFeet, wears: Cherry)),
            "Stop, bird! Those are Mouse's cherries!", View(Place.Garden, 1.5f, 0, 40,
                Friend("mouse", -460, Pose.PointUp, 1.3f, -430).FacingRight().Feels(Feeling.Surprised), AsOne(Friend("🐦", 0, Pose.Fly, .9f, 30), Pic(Cherry, 0, -110, 420)).At(60, -60).Moves(340, 0, .3f, 1.5f))),
        (View(Place.Meadow, 1.4f, 200, 40, Pic(Strawberry, 230, -50, 860).Floating(), Friend("owl", -520, Pose.Eat, 1.1f, NearFeet, Strawberry).Feels(Feeling.Yummy)),
            "A hundred and one, a hundred and two … Owl is asleep.", View(Place.Meadow, Mood.Night, 1.4f, 200, 40,
                Pic(Strawberry, 230, -50, 860), Friend("owl", -480, Pose.SitOnTheGround, 1.3f, -430).Feels(Feeling.Asleep), Pic("💤", -300, 330, 230).Comes(.4f))),
        (View(Place.Island, 1.3f, -200, 40, Pic(Pineapple, 200, 10, 980).Floating(), Friend("fox", -500, Pose.Clap, 1.1f, NearFeet, wears: "pineapple hat")),
            "Ouch! Bear, that isn't a chair!", View(Place.Island, 1.3f, -200, 40,
                Pic(Pineapple, 180, -60, 680), Pic("💥", -90, -60, 300).Comes(.4f),
                Friend("bear", -420, Pose.Jump, 1.05f, NearFeet).Feels(Feeling.Cries), Friend("fox", 690, Pose.Mouth, 1, NearFeet).Feels(Feeling.Surprised))),
        (View(Place.Kitchen, 1.6f, 0, 40, Pic("whole kiwi", -380, -120, 600).Floating(), Pic(Kiwi, 370, -120, 700).Floating(), Friend("mouse", -380, Pose.Wave, .8f, 120).Floating().Meant()),
            "Good night, Mouse! The kiwi is soft and brown.", View(Place.Kitchen, Mood.Night, 1.6f, 0, 40,
                Pic("whole kiwi", 0, -200, 760), Friend("mouse", 0, Pose.Sleep, 1.2f, 60).Meant(), Pic("💤", 400, 330, 230).Comes(.4f))),
        (View(Place.Beach, 1.4f, 200, 40, Pic(Watermelon, 200, -60, 1000).Floating(), Friend("bear", -560, Pose.Head, 1.1f, NearFeet).FacingRight().Feels(Feeling.Surprised)),
            "Ahoy! The watermelon is a boat!", View(Place.Sea, 1.4f, 200, 40,
                AsOne(Friend("bear", 0, Pose.Cheer, .9f, -115).Meant().Feels(Feeling.Laughs), Pic(Watermelon, 0, -155, 620).Turned(45)).Moves(-130, 0, .3f, 2), Flat("water", 0, -560, 1980, 420, "#4FB2F2", 0))),
        (View(Place.Beach, Mood.Evening, 1.4f, -200, 40, Pic(Coconut, 260, -90, 780).Floating(), Friend("rabbit", -440, Pose.Listen, 1.15f, NearFeet).FacingRight(), Pic("💧", -130, 260, 190).Comes(1)),
            "Bonk! Oh, poor Bear!", View(Place.Island, Mood.Evening, 1.4f, -200, 40,
                Friend("bear", 0, Pose.Head, 1.1f, -430).Feels(Feeling.Surprised),
                Pic(Coconut, 0, 620, 400).Moves(0, 300, .2f, .3f).Moves(480, -260, .6f, .7f).Turns(-300, .6f, .7f), Pic("💥", -230, 260, 260).Comes(.4f))));

    // Big fruit for one, small fruit for the other.
    public Node V3()
    {
        // One array feeds both the shown text and the spoken sound, so the two can't get out of
        // step. The first line lists the first half of salad and the second line the other half.
        string[] lines = ["These are big: a pineapple, a watermelon, a coconut and a melon.", "These are small: a cherry, a strawberry, a kiwi and blueberries."];
        var part = new C4_L11_V3 { dragMode = ITemDragDropMode.SlotMultiItem, intro_strs = lines, intro_audios = Spoken(lines) };
        // Column is i % 4, so x runs -340, 20, 380, 740, and a small fruit stands right below the
        // big one four places before it. The mark gets the same size as its group, 320 by 320 for
        // big fruit and 320 by 190 for small.
        part.objs = [.. salad.Select((f, i) => Group(f.Name,
            -340 + i % 4 * 360, i < 4 ? 215 : -190, 320, i < 4 ? 320 : 190,
            RightMark(320, i < 4 ? 320 : 190),
            Pic(f.Picture, 0, i < 4 ? 0 : 8, i < 4 ? 350 : 180)))];
        // The spread hangs the very nodes of part.objs into the picture, so what the part does to
        // them shows up here.
        part.intro = Group("intro", 0, 0, 0, 0,
        [
            Friend("bear", -760, Pose.Point),
            Table(200, Ground, 1460, 60),
            Flat("shelf", 200, 40, 1460, 34, "#C98E5C", 12),
            .. part.objs,
        ]);
        // Only the kind goes into the identifier: "big pineapple" becomes "big", so one task
        // accepts any of four cards. This list and the next both come from salad in its order,
        // which keeps card and data at the same index.
        part.dragItems = [.. salad.Select(f => new Card { _identifier = f.Name.Split(' ')[0], _sprite = f.Picture })];
        part.dragItemList = [.. salad.Select((f, i) => WithoutCards.Loose(f.Name, f.Picture, i < 4 ? 330 : 155))];
        // These two are made before the bowls because the bowls need to know whom to please, and
        // the same nodes are hung into the quiz further down.
        var (bear, mouse) = (Friend("bear", -770, Pose.Wave, 1.1f), Friend("mouse", 850, Pose.Wave, 1.2f));
        // After eight kinds of fruit he is as round as a melon.
        var full = Later(Friend("bear", -770, Pose.Stand, 1.1f).Round(1).Feels(Feeling.Chews));
        // Must run before the loop below, which reads slotItemList; nothing else in this method
        // fills it. The bear's bowl goes first and becomes slot 0. Both bowls have a piece for all
        // eight fruits, but the mouse's list begins with the small ones.
        PlacesFor(part,
            Sunk(Fruit.Bowl("bear", -440, -155, 450, "orange", salad)).Pleasing(bear),
            Sunk(Fruit.Bowl("mouse", 610, -185, 380, "blue", [.. salad[4..], .. salad[..4]])).Pleasing(mouse));
        // Only the bear's pieces of small fruit carry the swap from the thin bear to the round
        // one, because he gets small fruit only in the last task. All four have it, so it doesn't
        // matter which of them goes in first.
        foreach (var (small, _) in salad[4..]) part.slotItemList[0][small].Add(AsOne(new Instead { of = bear }, new Brings { what = full }));
        // The key is a kind and the name of a bowl: "small,mouse" wants cards with the identifier
        // "small" in the bowl called "mouse". The small fruit is asked for twice, the second time
        // for the bear, and that is when he grows round.
        part.problems =
        [
            Ask("I like big fruit! Put all four in my bowl.", "big,bear"),
            "mouse".Asks("I'm small, and I like small fruit. Four, please!", "small,mouse"),
            Ask("I'm still hungry. Now give me the small fruit, too!", "small,bear"),
        ];
        // The cards are placed by index again: big ones at x -365, -65, 235 and 535 on the shelf,
        // small ones at -130, 25, 180 and 335 down on the table. Both bears are in the tree from
        // the beginning, since the swap needs the two of them.
        part.quiz = Later(Group("quiz", 0, 0, 0, 0,
            bear,
            full,
            mouse,
            Flat("shelf", 50, 60, 1240, 34, "#C98E5C", 12),
            Table(102, -440, 620, 72),
            Group("bowls", 0, 0, 0, 0, part.slotItemList),
            Group("fruit", 0, 0, 0, 0, part.dragItemList.Select((card, i) => i < 4 ? card.Stands(-365 + i * 300, 230) : card.Stands(-130 + (i - 4) * 155, -290)))));
        return On(Place.Kitchen, Scene(part, part.intro, part.quiz)).Bare();
    }

    // Only the tops of the fruit look out.
    static Node Sunk(Node bowl)
    {
        // Inactive children are the pieces of fruit that aren't in the bowl yet, so this has to
        // run before any piece is shown. They keep their x and get one of two heights. With a
        // width of 450, a piece above 45 goes to 49.5 and the others to 36, so a trace of the two
        // layers remains.
        foreach (var piece in bowl.Children.Where(piece => !piece.Active)) piece.Position = new(piece.Position.X, bowl.Width * (.08f + (piece.Position.Y > bowl.Width * .1f ? .03f : 0)));
        return bowl;
    }

    // Bear picks fruit where it grows, and each time somebody else wants some, too.
    public Node V4()
    {
        (string Name, Sprite Picture, int Lie, int Wanted, string Line)[] fruit =
            [
                ("cherry", "one cherry", 4, 3, "Put three cherries in the bowl."),
                ("kiwi", PictureOf("kiwi"), 3, 2, "Now two kiwis, please."),
                ("strawberry", PictureOf("strawberry"), 4, 4, "Four strawberries! I like them so much."),
                ("coconut", PictureOf("coconut"), 1, 1, "And one coconut. Only one!"),
            ];
        (string Name, string Kind, Sprite Picture)[] things =
            [.. fruit.SelectMany(f => Enumerable.Range(1, f.Lie).Select(n => ($"{f.Name} {n}", f.Name, f.Picture)))];
        // The counts and the tasks come from the same table, so task n goes with count n: three
        // cherries, two kiwis, four strawberries, one coconut. More may lie there than is wanted,
        // and twelve things lie there in all.
        var part = new C4_L11_V4
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            fruit_counts = [.. fruit.Select(f => f.Wanted)],
            problems = [.. fruit.Select(f => Ask(f.Line, $"{f.Name},bowl"))],
        };
        // The identifier is the kind, so any of the four cherries will do. The numbered name, such
        // as "cherry 2", goes to the node instead, because a piece in the bowl must be found by
        // it.
        part.dragItems = [.. things.Select(t => new Card { _identifier = t.Kind, _sprite = t.Picture })];
        part.dragItemList = [.. things.Select(t => WithoutCards.Loose(t.Name, t.Picture, 180))];
        // Enlarges only the picture inside the card, not the card. The coconut is recognised by
        // its full name, which works as long as just one lies there.
        foreach (var thing in part.dragItemList) thing["face"]["Image"].Scale = new(thing.Name == "coconut 1" ? 1.9f : 1.35f);
        // With full at 0 the call to Round is left out altogether, so the bear keeps his usual
        // shape.
        Node Bear(Pose pose, float full = 0) => full > 0 ? Friend("bear", -740, pose, 1.2f, NearFeet).Round(full) : Friend("bear", -740, pose, 1.2f, NearFeet);
        // One bear for each row of the fruit table, in its order, and he gets rounder from the
        // third on. The same node is used in the view of its question and in what a piece sets off
        // below, so both lists have to be ready before the loop.
        Node[] cooks = [Bear(Pose.Point), Bear(Pose.Beg), Bear(Pose.Clap, .5f), Bear(Pose.PointUp, .9f)];
        Node[] others = [Friend("🐦", 110, Pose.Stand, .7f, -330), Friend("🐷", 480, Pose.Wave, 1.2f, -190).Meant(), Friend("mouse", 480, Pose.Beg, 1.3f, -190).Meant(), Friend("🐒", 780, Pose.Sit, .8f, -330)];
        // The name "bowl" is the second half of the task keys above. The bowl gets a piece for
        // each of the twelve things, under the name of its card.
        var bowl = Sunk(Fruit.Bowl("bowl", -290, -95, 560, "violet", [.. things.Select(t => (t.Name, t.Picture))]));
        PlacesFor(part, bowl);
        foreach (var (name, kind, picture) in things)
        {
            // Finds the question a thing belongs to: "kiwi 2" has the kind "kiwi", which gives 1.
            // It can't come out as -1, because things is made from the same table.
            var turn = Array.FindIndex(fruit, f => f.Name == kind);
            // Here and below, 3 stands for the coconut, so it has to stay the last row of the
            // fruit table.
            bowl[name].Zoom = turn == 3 ? 2 : 1.5f;
            // Each piece pleases two at once, the bear of its question and the guest of its
            // question. The guest then holds the same fruit, except for the coconut, where there
            // is only one and the guest cheers with empty hands.
            bowl[name].Add(new Pleases { Who = cooks[turn], Does = turn == 3 ? Pose.Head : Pose.Clap, Feels = turn == 3 ? Feeling.Surprised : Feeling.Yummy });
            bowl[name].Add(new Pleases { Who = others[turn], Does = turn == 3 ? Pose.Cheer : Pose.Hold, Holds = turn == 3 ? null : picture, Feels = Feeling.Laughs });
        }
        // The four views follow the order of the fruit table and change with the question. The
        // bowl and the cards stand outside them, so they outlast the change and what has been
        // collected stays.
        var scene = On(Place.Garden, Scene(part,
            WithEachQuestion(
                View(Place.Garden, 1.3f, 0, 40, Pic("scenery/oak", 520, 40, 1120), others[0], cooks[0]),
                View(Place.Market, 1.5f, -200, 40, others[1], Plank(480, -270, 900, 330), Plank(480, -110, 960, 44),
                    // The strawberries lie in a box in front of the counter.
                    Box(480, -275, 900, 210, 20, "#8F5A36", "#6B4028"), Plank(480, -362, 940, 50, "#F2BE7E"), cooks[1]),
                View(Place.Farm, 1.4f, 200, 40, others[2], Near("bush", 440, -190, 900), cooks[2]),
                View(Place.Island, Mood.Evening, 1.3f, 300, 40, Pic("scenery/palm", 420, 60, 1150), others[3], cooks[3])).Fill(),
            bowl,
            Group("fruit", 0, 0, 0, 0, [new WhereItGrows
            {
                // Gives the row of the fruit table for each card: four times 0, three times 1,
                // four times 2, once 3. It must keep the order of dragItemList, which is spread in
                // right behind it.
                Kinds = [.. things.Select(t => Array.FindIndex(fruit, f => f.Name == t.Kind))],
                Asked = [[new(230, 120), new(430, 220), new(640, 170), new(800, 60)], [new(210, 0), new(440, 0), new(670, 0)], [new(170, -110), new(350, 0), new(550, -10), new(730, -110)], [new(400, 210)]],
                Others = [[new(330, -290), new(560, -290), new(790, -290)], [new(150, -260), new(370, -260), new(590, -260), new(810, -260)], [new(830, -280)], [new(90, -300), new(270, -300), new(450, -300), new(630, -300)]],
            }, .. part.dragItemList.Select(card => card.Stands(0, 0))])));
        // These pictures repeat the wanted counts by hand: three heads with a cherry, a drawing of
        // two kiwis, four places for strawberries. They don't follow the table above, so a changed
        // count must be carried over to text and picture. The coconut has no such question.
        return AfterStory(scene,
            // Each of them has one on its head.
            ("How many cherries are there? One, two, three!", View(Place.Garden, 1.4f, 0, 40,
                new[] { ("mouse", 1.75f), ("pip", 1.6f), ("🐷", 1.25f) }.Select((one, i) => Friend(one.Item1, -580 + i * 580, Pose.Hold, one.Item2, NearFeet, "one cherry").Sounds("fx:pop", .4f + i * .7f)))),
            ("How many kiwis are there? One, two!", View(Place.Kitchen, 1.7f, 200, 40,
                Friend("bear", 0, Pose.Cheer, 1.65f, NearFeet).Behind(Pic("two kiwis", 0, 0, 0), 0, .8f))),
            ("And how many strawberries? One, two, three, four!", View(Place.Forest, 1.5f, -200, 40,
                Friend("🦔", 0, Pose.Stand, 1.8f, NearFeet),
                AsOne(new Vector2[] { new(-10, 290), new(140, 205), new(265, 90), new(350, -60) }.Select((at, i) => Pic(PictureOf("strawberry"), at.X, at.Y, 190).Bobs(0, 60, .4f + i * .7f))))));
    }

    // Fox has a bag with him wherever he goes.
    public Node V5()
    {
        // Both helpers keep the two speakers at the same height in this talk and leave only place,
        // pose, size and what they hold or wear to the views.
        static Node Pig(float x, Pose pose, float size = 1.2f, Sprite? holds = null) => Friend("🐷", x, pose, size, NearFeet, holds);
        static Node Fox(float x, Pose pose, float size = 1.2f, Sprite? holds = null, Sprite? wears = null) => Friend("fox", x, pose, size, NearFeet, holds, wears);
        // The first view has no line, then fox and pig take turns. Times in a view depend on each
        // other: at "Here it is!" cherry 2 sets off at .7, flies for .4 and leaves at 1.1, just as
        // it arrives. Change one of them and the cherry vanishes too early or hangs in the air.
        return TalkInPictures(
            View(Place.Shop, Mood.Day, 1.4f, Fox(-360, Pose.Dance, wears: "pineapple hat"), Pig(380, Pose.Laugh)),
            ("fox hungry", "Good morning! Do you have cherries?", View(Place.Shop, Mood.Day, 1.2f, Fox(-480, Pose.Ask).Feels(Feeling.Hungry), Pig(480, Pose.Wave), Pic("shop counter", 480, -260, 640).Floating())),
            ("🐷 proud", "Yes, I do. How many do you want?", View(Place.Shop, 1.7f, -300, 40,
                [Pig(-420, Pose.Count, 1.5f), Plank(360, -10, 1060, 34), Plank(360, -340, 1060, 34),
                    .. InRows(6, 3, 330, 330, 360, 30).Select((at, i) => AsOne(Pic("🧺", at.X, at.Y - 60, 300), Pic(Cherry, at.X, at.Y + 50, 190).Wobbles(6, i * .1f)))])),
            ("fox happy", "A hundred, please!", View(Place.Shop, 1.5f, 300, Fox(-360, Pose.Cheer, 1.35f), Text("100", 460, 380, 60, 900, color: Color.Red, weight: 800).Comes(.4f))),
            ("🐷 effort", "A hundred! Where is your bag?", View(Place.Shop, Mood.Day, 1.3f, Pic("a hundred cherries", -180, -10, 900).Floating(), Pig(440, Pose.Push).AtIt(),
                AsOne(Enumerable.Range(0, 9).Select(i => Pic("one cherry", -60 + i * 20, 300, 150).Moves(-880 + i * 215, -380 + i % 2 * 40, .4f + i * .12f, .7f).Turns(300, .4f + i * .12f, .7f))))),
            ("fox yummy", "Here it is!", View(Place.Shop, 1.6f, -200,
            [
                Fox(-300, Pose.Stand, 1.4f).Round(1).Feels(Feeling.Yummy), Pig(620, Pose.Head, 1.1f).Feels(Feeling.Surprised),
                .. Enumerable.Range(0, 6).Select(i => Pic("one cherry", 460 - i * 60, 420 - i % 3 * 130, 150).Moves(-260, 130, .2f + i * .25f, .4f).Leaves(.6f + i * .25f)),
            ])),
            ("🐷", "And how many pineapples?", View(Place.Shop, 1.4f, 200, Pig(380, Pose.Hold, 1.3f, Pineapple), Fox(-420, Pose.SitOnTheGround, 1.3f).Round(1).Feels(Feeling.Content))),
            ("fox worried", "Only one. Ouch, it's biting me!", View(Place.Shop, 1.8f, 0, 40, Fox(-240, Pose.Eat, 1.5f, Pineapple).Feels(Feeling.Cries), Pic("💥", 130, 190, 260).Comes(1.4f))),
            ("🐷 laughs", "Don't eat the hat, Fox!", View(Place.Shop, 1.3f, -200, Fox(-400, Pose.Mouth, 1.25f, wears: "pineapple hat").Feels(Feeling.Surprised), Pig(400, Pose.Laugh, 1.25f))));
    }

    // Fruit is worn, carried, ridden, and eaten in the end.
    public Node V6()
    {
        static Node Who(string who, float x, Pose pose, float size, Sprite? holds = null, Sprite? wears = null) => Friend(who, x, pose, size, Feet, holds, wears);
        // All that one can read lies there, and the line tells which is meant.
        static Node[] Lie(Node who, params Sprite[] fruit) => [who, .. fruit.Select((one, i) => Pic(one, -290 + i * 310, -225, 300))];
        // Made before the scene and passed into it, because the loop at the end reads its
        // dragItemList. That loop counts on three words per question, one right and two wrong, at
        // heights 210, 10 and -190. It moves their parents, so the words must already hang in the
        // tree.
        var part = new NamedHere();
        // A question carries one function for both of its pictures: with found false it lays out
        // the fruit to choose from, with found true it shows the reward. The row of fruit has to
        // hold the answer and both wrong words, or a word could be read that has no picture.
        var scene = MissingWords.Ask(part, Place.Garden,
            new("It's small, red and round, and I wear one on each ear. What is it?", "cherry", "strawberry, pineapple", "Pip is wearing cherries, too!", new(Place.Garden), found => found
                ? [Who("mouse", -330, Pose.Eat, 1.5f, Cherry).Feels(Feeling.Yummy), Who("pip", 220, Pose.Dance, 1.3f, wears: Cherry)]
                : Lie(Who("mouse", -640, Pose.Ears, 1.4f), Strawberry, Cherry, Pineapple)),
            new("It's red, and it has little yellow dots. What is it?", "strawberry", "kiwi, pineapple", "A strawberry as big as Owl! Who wants to help?", new(Place.Farm), found => found
                ? [Who("owl", -400, Pose.Eat, 1.3f, Strawberry).Feels(Feeling.Yummy), Pic(Strawberry, 260, -90, 640).Floating(), Pic("❤️", -120, 200, 190).Comes(.3f)]
                : Lie(Who("owl", -640, Pose.Count, 1.2f), Pineapple, Kiwi, Strawberry)),
            new("It's yellow, and Fox wants to wear its green hat. What is it?", "pineapple", "kiwi, watermelon", "Pig wants a pineapple hat, too!", new(Place.Jungle), found =>
                found ? [Who("fox", -500, Pose.Eat, 1.1f, Pineapple, "pineapple hat"), Who("🐷", 260, Pose.Dance, 1.1f, wears: "pineapple hat")]
                : Lie(Who("fox", -640, Pose.Head, 1.1f), Pineapple, Watermelon, Kiwi)),
            new("It's brown outside and green inside. What is it?", "kiwi", "watermelon, coconut", "Rabbit is eating her kiwi. It's so sweet!", new(Place.Kitchen), found => found
                ? [Who("rabbit", -420, Pose.Eat, 1.3f, Kiwi).Feels(Feeling.Yummy), Pic(Kiwi, 240, -90, 640).Floating()]
                : Lie(Who("rabbit", -640, Pose.Ask, 1.2f), Coconut, Watermelon, Kiwi)),
            new("It's green outside and red inside. What is it?", "watermelon", "coconut, cherry", "One piece of watermelon for Panda, and one for Bear!", new(Place.Park), found => found
                ? [Who("panda", -330, Pose.Eat, 1.3f, Watermelon).Feels(Feeling.Yummy), Who("bear", 260, Pose.Eat, 1.2f, Watermelon).Feels(Feeling.Yummy)]
                : Lie(Who("panda", -640, Pose.Shrug, 1.15f), Watermelon, Coconut, Cherry)),
            new("It's hard and brown, and there is water in it. What is it?", "coconut", "cherry, strawberry", "Glug, glug! Bear is drinking from the coconut.", new(Place.Island), found => found
                ? [Who("bear", -440, Pose.Drink, 1.2f, Coconut).Feels(Feeling.Yummy), Who("🐒", 260, Pose.Cheer, 1.2f), Pic("💦", -160, 230, 200).Comes(.3f)]
                : Lie(Who("bear", -640, Pose.Listen, 1.15f).FacingRight(), Strawberry, Coconut, Cherry)));
        // The words hang beside the picture.
        foreach (var (i, word) in part.dragItemList.Index()) (word.Parent!.Position, word.Parent.Zoom) = (new(750, 210 - i % 3 * 200), 1.08f);
        return scene;
    }

    /// <summary>
    /// Scenes and Paint both get the name here, for example "kiwi asleep", so they agree on it.
    /// Only the five fruits in the table of faces in Paint have such drawings; the coconut has
    /// none.
    /// </summary>
    static Sprite Face(string fruit, bool isAwake) => $"{fruit} {(isAwake ? "awake" : "asleep")}";

    // Everything looks like something else, and in the evening the fruit sleeps until it has found its shadow.
    public Node V7()
    {
        // Sayings, riddles and the views in ToldOn are matched by position and go pineapple,
        // watermelon, cherry, kiwi, strawberry. The cards get the sleeping faces, the views the
        // ones that are awake. Banana and pear come on top and have no riddle.
        var scene = Shadows([.. Words.Saying(
            ("pineapple", "The pineapple looks like a little palm tree."),
            ("watermelon", "<by=fox>This piece of watermelon is smiling at me."),
            ("cherry", "Two cherries go hand in hand."),
            ("kiwi", "I can see a little sun in the kiwi."),
            ("strawberry", "A strawberry looks like a red heart.")).Select(word => word with { Picture = Face(word.Text, false) })], besides: ["🍌", "🍐"], riddles:
            [
                "It has long green hair. Which shadow is it?",
                "It's half a circle, and we eat it in summer.",
                "They hang in pairs. Where do they go?",
                "It's round, with a little white sun in the middle.",
                "It looks like a heart with a little hat.",
            ])
            .ToldOn(
                // One can rest in its shadow.
                View(Place.Beach, 1.4f, 200, 40, Pic(Face("pineapple", true), -330, 0, 920).Floating(), Pic("🌴", 480, 20, 900).Floating(), Friend("mouse", 60, Pose.SitOnTheGround, 1.1f, NearFeet).PutsOn("🕶️").Feels(Feeling.Content)),
                View(Place.Park, 1.5f, 0, 40, Pic(Face("watermelon", true), -260, -40, 800).Floating().Wobbles(6, .4f), Friend("fox", 480, Pose.Laugh, 1.25f, NearFeet)),
                View(Place.Garden, 1.4f, -200, 40, Pic(Face("cherry", true), -380, -60, 720).Floating(), Together("mouse", Pose.ShakeHands, "pip", 400, 1.35f, NearFeet)),
                View(Place.Hills, 1.3f, 0, 0, Pic(Face("kiwi", true), -330, 180, 560), Pic("🌞", 420, 180, 600).Comes(.8f), Friend("panda", 30, Pose.Eyes, 1.1f, NearFeet)),
                View(Place.Meadow, Mood.Evening, 1.5f, 200, 40, Pic(Face("strawberry", true), -380, -60, 700).Floating(),
                    Pic("❤️", 420, -20, 640).Comes(.6f).Wobbles(6, 1), Friend("owl", 30, Pose.Promise, 1, NearFeet).Feels(Feeling.Happy)))
            .WithoutCards(
                Landscape(new(Place.Garden, Mood.Night), 1.3f, 0, 60), Glow(0, 235, 2600),
                Box(0, 235, 1800, 400, 30, "#FFF4CF", "#FFD27A"), Plank(0, 448, 1880, 34), Plank(0, 26, 1880, 30),
                AsOne(SideBySide(4, 470).Select(x => Near("fairy lights", x, 400, 480))));
        // In the end each friend bites into one.
        var guests = scene["excercise"]["guests"];
        // Walks over a copy, since destroying a node may change the list of children it hangs in.
        // The old guests have to go before the new picture takes their place.
        foreach (var guest in guests.Children.ToArray()) guest.Destroy();
        // One friend for each of the five fruits in this scene, so a fruit that is exchanged above
        // should be exchanged here as well.
        guests.Add(View(Place.Garden, Mood.Evening, 1.3f, 0, 40,
            new Confetti(),
            Friend("panda", -700, Pose.Eat, 1.2f, NearFeet, Watermelon).Feels(Feeling.Yummy),
            Friend("mouse", -350, Pose.Dance, 1.35f, NearFeet, wears: Cherry),
            Friend("bear", 30, Pose.Eat, 1.25f, NearFeet, Kiwi).Round(.7f).Feels(Feeling.Yummy),
            Friend("owl", 390, Pose.Eat, 1.2f, NearFeet, Strawberry).Feels(Feeling.Yummy),
            Friend("fox", 710, Pose.Clap, 1.15f, NearFeet, wears: "pineapple hat")));
        // Enlarges the first child and not the shadow itself, and so counts on each shadow having
        // at least one child.
        foreach (var shadow in scene["excercise"]["shadows"].Children) shadow.Children[0].Scale = new(1.1f);
        // Takes just the five fruits with painted faces, since the rest have no drawing to wake up
        // to. With fewer than five cards the slice would throw.
        foreach (var card in scene.Get<IntroDragPart>()!.cards[..5])
        {
            var face = card.Node["face"]["Image"];
            face.Scale = new(1);
            // The name of the node has to be the word itself, because the name of the waking face
            // is built from it: "cherry" gives "cherry awake".
            card.Node.Add(new WakesInItsShadow { Awake = Face(card.Node.Name, true), Face = face.Get<Picture>() });
        }
        return scene;
    }

    /// <summary>
    /// The runtime calls this before other code of the module runs, so the names are known when the
    /// first scene asks for them. The painters are only handed over here and draw later: the
    /// strawberry faces come before the strawberry they are drawn on, and the salad needs a number
    /// that only its user gives.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("shop counter", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 20 200 H 492 V 440 H 20 Z", "#E2AE7B", "#B57A49");
            foreach (var x in new[] { 138, 256, 374 }) Drawn.Line(canvas, $"M {x} 226 V 430", "#9C6539", 6);
            // Drawn last, so that it covers the upper edge of the front at 200. The grooves begin
            // at 226, just below it.
            Drawn.Fill(canvas, "M 4 172 H 508 V 216 H 4 Z", "#F6D3A4", "#D9A06B");
        });
        Sprite.Paint("whole kiwi", 512, canvas =>
        {
            Drawn.Fill(canvas,
                "M 256 60 C 420 60 470 190 470 280 C 470 400 380 460 256 460 C 132 460 42 400 42 280 C 42 190 92 60 256 60 Z", "#B98A56",
                "#7A5330");
            Drawn.Fill(canvas, "M 236 62 h 40 l -10 26 h -20 Z", "#5B3B20", "#5B3B20");
            // Scatters 26 hairs without chance, so the drawing comes out the same each time. The
            // remainders keep x from 110 to 409 and y from 150 to 389: hair 5 has 335 % 300 = 35
            // and 215 % 240 = 215, and starts at 145, 365.
            for (var i = 0; i < 26; i++)
                Drawn.Line(canvas, FormattableString.Invariant($"M {110 + i * 67 % 300} {150 + i * 43 % 240} l 8 14"), "#5B3B2066", 6);
        });
        Sprite.Paint("two kiwis", 512, canvas =>
        {
            // The first reaches from 46 to 266 and the second begins at 246, so they overlap by 20
            // and leave 46 free on either side.
            Drawn.Put(canvas, Kiwi, 46, 140, 220);
            Drawn.Put(canvas, Kiwi, 246, 140, 220);
        });
        // It stands upright, and its leaves and its skin are sharp.
        Sprite.Paint(Pineapple, 512, canvas =>
        {
            // From the outside in, so that the inner leaves lie over the outer ones and the
            // upright one is on top. They all turn around their foot at 256, 214, which the body
            // then covers.
            foreach (var degrees in new[] { -62, 62, -40, 40, -20, 20, 0 })
            {
                canvas.Save();
                canvas.RotateDegrees(degrees, 256, 214);
                Drawn.Fill(canvas, "M 226 222 Q 212 120 256 8 Q 300 120 286 222 Z", "#8FE07E", "#2F9E5B");
                canvas.Restore();
            }
            // Used twice, once to fill the body and once as the edge that cuts off the pattern, so
            // the two can't drift apart.
            const string body = "M 256 176 C 356 176 396 250 392 340 C 388 440 330 504 256 504 C 182 504 124 440 120 340 C 116 250 156 176 256 176 Z";
            Drawn.Fill(canvas, body, "#FFE45C", "#F2A01E");
            Drawn.Within(canvas, body, () =>
            {
                // Two sets of slanting lines, 66 apart, cross to make the diamonds. They start and
                // end well outside the body, the first one at x -324, so no corner stays empty,
                // and the clipping takes away the rest.
                for (var i = -4; i <= 8; i++)
                {
                    Drawn.Line(canvas, $"M {i * 66 - 60} 160 L {i * 66 + 300} 520", "#D98A1B", 9);
                    Drawn.Line(canvas, $"M {i * 66 + 300} 160 L {i * 66 - 60} 520", "#D98A1B", 9);
                }
            });
            Drawn.Line(canvas, "M 158 300 Q 164 240 200 216", "#FFFFFFA0", 20);
        });
        // White flesh, and water that runs over.
        Sprite.Paint(Coconut, 512, canvas =>
        {
            // One outline serves for the white flesh and, made smaller, for the water in it.
            const string inside = "M 262 60 C 350 60 405 120 405 195 C 405 260 385 290 380 310 C 375 345 330 350 300 365 Q 280 380 262 398 Q 240 400 200 396 C 120 385 62 330 60 260 C 62 160 150 62 262 60 Z";
            ((Sprite)"🥥").Paint(canvas, new(0, 0, 512, 512));
            Drawn.Fill(canvas, inside, "#FFFFFF", "#EEF3F6");
            canvas.Save();
            // Shifting first and then scaling shrinks the outline towards its middle. Its left
            // edge goes from 60 to about 100 and its right edge from 405 to about 366, which
            // leaves a white rim of about 40 on both sides.
            canvas.Translate(54, 56);
            canvas.Scale(.77f);
            Drawn.Fill(canvas, inside, "#C9F2FF", "#3FB4EE");
            Drawn.Line(canvas, "M 130 190 Q 170 120 250 110", "#FFFFFFD0", 20);
            canvas.Restore();
            // Comes after Restore because its numbers are meant for the full canvas, not for the
            // smaller one of the water.
            Drawn.Fill(canvas, "M 220 330 Q 262 350 300 330 Q 300 400 284 440 Q 290 486 262 488 Q 236 486 242 440 Q 222 390 220 330 Z", "#8FDCFB", "#3FB4EE");
        });
        // Says where on the 512 canvas a face sits and how big it is; the cherry has two. Each row
        // gives two drawings, asleep and awake, so ten in all. A fruit added to V7 needs a row
        // here.
        foreach (var (name, look, size, faces) in new (string, Sprite, float, (float, float)[])[]
        {
            ("pineapple", Pineapple, 1, [(256, 340)]), ("watermelon", Watermelon, 1, [(262, 252)]), ("cherry", Cherry, .8f, [(138, 375), (373, 375)]), ("kiwi", Kiwi, .95f, [(231, 231)]), ("strawberry", Strawberry, 1.2f, [(256, 290)]),
        })
            foreach (var isAwake in new[] { false, true })
                Sprite.Paint(Face(name, isAwake).Name, 512, canvas =>
                {
                    // The fruit goes first, as the faces are drawn on top of it.
                    look.Paint(canvas, new(0, 0, 512, 512));
                    foreach (var (x, y) in faces) Look(canvas, x, y, size, isAwake);
                });
        Sprite.Paint("dotted strawberry", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 256 130 C 360 86 486 150 466 282 C 446 400 330 480 256 504 C 182 480 66 400 46 282 C 26 150 152 86 256 130 Z", "#FF6F6A", "#D4233B");
            Drawn.Line(canvas, "M 112 210 Q 130 168 176 156", "#FFFFFF90", 22);
            // Nobody can count them.
            for (var row = 0; row < 9; row++)
            {
                // Half the width of a row of dots, following the shape of the fruit: it grows from
                // 168 to 192 over the first four rows, then shrinks by 34 a row down to 22 at the
                // tip.
                var half = row < 4 ? 168 + row * 8 : 192 - (row - 3) * 34;
                // Dots stand 46 apart as long as they fit: seven in the first row, where the limit
                // is 316, and a single one in the last, where it is 24. Odd rows are moved by 18,
                // and i % 3 - 1 leans a dot left, upright or right.
                for (var i = 0; i * 46 <= half * 2 - 20; i++)
                    Drawn.Line(canvas, FormattableString.Invariant($"M {256 - half + 14 + i * 46 + row % 2 * 18} {206 + row * 32} l {i % 3 - 1} 9"), "#FFE066", 12);
            }
            Drawn.Fill(canvas, "M 256 150 Q 190 190 120 150 Q 150 110 214 106 Q 216 60 256 14 Q 296 60 298 106 Q 362 110 392 150 Q 322 190 256 150 Z", "#7EDB6E", "#36A04C");
        });
        // A bowl with so many pieces of fruit.
        Sprite.Paint("salad", 512, (canvas, about) =>
        {
            // Both arrays are read with the same index, so they need the same length. Their order
            // is the order of eating, from the back: going from 5 to 3 takes away the pineapple at
            // index 3, and from 3 to 1 the kiwi at index 2, as V1 tells it. The cherry at index 0
            // is left at the end.
            Sprite[] fruit = ["one cherry", Strawberry, Kiwi, Pineapple, Strawberry, Cherry, Strawberry, "🍊", Strawberry];
            (float X, float Y)[] places = [(200, 190), (110, 180), (300, 180), (180, 90), (20, 200), (380, 190), (90, 110), (290, 100), (230, 130)];
            // Counts down, so the first pieces lie on top, and a smaller number leaves the
            // remaining ones where they were. It takes 1 to 9: 0 gives an empty bowl, more than
            // nine runs past the arrays, and text that isn't a number throws.
            for (var i = int.Parse(about[0], System.Globalization.CultureInfo.InvariantCulture) - 1; i >= 0; i--)
                fruit[i].Paint(canvas, SKRect.Create(places[i].X, places[i].Y, 130, i == 3 ? 170 : 130));
            // Painted after the fruit, so that whatever hangs below 270 disappears in the bowl.
            Drawn.Fill(canvas, "M 10 270 H 502 Q 490 480 330 500 H 182 Q 22 480 10 270 Z", "#FFB75E", "#E8743B");
            Drawn.Line(canvas, "M 22 276 H 490", "#FFE0B0", 22);
        });
        Sprite.Paint("a hundred cherries", 512, canvas =>
        {
            // Row by row one more, 1 to 10, which makes a triangle of 55 pictures. A row starts 22
            // further left than the one above, half of the 44 between two cherries, so the pile
            // stays centred. The lowest row runs from 18 to 498 and just fits.
            for (var row = 0; row < 10; row++)
                for (var i = 0; i <= row; i++)
                    ((Sprite)"one cherry").Paint(canvas, SKRect.Create(256 - row * 22 + i * 44 - 40, 20 + row * 42, 84, 84));
        });
        Sprite.Paint("pineapple hat", 512, canvas =>
        {
            // Seven leaves from -72 to 72 degrees, turned around a point near their foot. The
            // colours alternate on both sides of the middle, because an odd negative number has
            // the remainder -1, which isn't 0 either.
            for (var i = -3; i <= 3; i++)
            {
                canvas.Save();
                canvas.RotateDegrees(i * 24, 256, 440);
                Drawn.Fill(canvas, "M 216 450 Q 200 250 256 90 Q 312 250 296 450 Z", i % 2 == 0 ? "#5FCB6B" : "#86DD7A", "#2F9E5B");
                canvas.Restore();
            }
        });

        // Draws around 0, 0 after moving the canvas to x, y, so size changes the face but not its
        // place. With .8 the eyes of a cherry sit about 37 to either side instead of 46.
        static void Look(SKCanvas canvas, float x, float y, float size, bool isAwake)
        {
            canvas.Save();
            canvas.Translate(x, y);
            canvas.Scale(size);
            foreach (var eye in new[] { -46, 46 })
            {
                if (isAwake)
                {
                    // The white has to come before the dark, narrower stroke, or it would cover
                    // the pupil.
                    Drawn.Line(canvas, $"M {eye} -34 v 12", "#FFFFFF", 52);
                    Drawn.Line(canvas, $"M {eye} -28 v 8", "#3A2A20", 28);
                }
                else Drawn.Line(canvas, $"M {eye - 24} -28 q 24 26 48 0", "#3A2A20", 11);
            }
            // Awake it is a wide curve that dips in the middle, a smile; asleep it is a short flat
            // line of 24.
            Drawn.Line(canvas, isAwake ? "M -48 40 Q 0 96 48 40" : "M -12 46 h 24", isAwake ? "#FFFFFF" : "#3A2A20", isAwake ? 16 : 11);
            canvas.Restore();
        }
    }
}
