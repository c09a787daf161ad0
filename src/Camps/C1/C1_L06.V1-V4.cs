/*
 * Builds the picture scenes and spoken lines of four lesson parts about Mei's family, from first
 * meeting to meals. Each public method makes a part object, fills its lists with nodes, hands the
 * spoken lines to Tell and gives the nodes to Scene, whose result it returns. The static methods
 * draw one scene or a set of scenes each, take no state from the class and build new nodes on each
 * call. Scenes and lines are tied only by their order, so moving one means moving the other. V3
 * alone wires clicks here, through the part's ClickItem.
 */
namespace Kestova.Camps;

// Pip comes to see the family; then Mei shows what each of them likes.
public sealed partial class C1_L06
{
    /// <summary>
    /// Sets up eight scenes in the order of the story. The first is written in place, with the
    /// present and the title for Grandma; the other seven come from the static methods below, in
    /// the order in which those are declared.
    /// </summary>
    public Node V1()
    {
        var part = new C1_L06_V1
        {
            itemsList =
            [
                View(Place.Garden, 1.4f, 200, 100,
                    Friend("mei", -400, Pose.Cheer, 1.05f, -330).Feels(Feeling.Happy),
                    Friend("pip", 400, Pose.Cheer, 1.05f, -330).Feels(Feeling.Happy),
                    Pic("🎁", 0, -340, 860),
                    Panel("title", 0, 400, 1100, 190, Color.White, new Springy(), Text("For you, Grandma!", 106, 0, 0, 1040, 180, weight: 800))),
                AtTheDoor(),
                MumSitsDown(),
                DadAndTheWorm(),
                PipIsWatered(),
                TheLongFish(),
                FishInTheCan(),
                BabyComes(),
            ],
        };
        Tell(part,
            ("mei", "Come in, Pip! This is my family."),
            ("mei", "This is my mum."),
            ("mei", "This is my dad."),
            ("mei", "Here is my grandma."),
            ("mei", "And here is my grandpa."),
            ("jun", "Hello! Mei is my sister!"),
            ("mei", "Look! This is our baby sister!"));
        // The part and the scene get the same nodes, so what the part does to an entry of
        // itemsList is done to the node on the stage. The list has to be filled before this call,
        // which reads it.
        return On(Place.LivingRoom, Scene(part, part.itemsList));
    }

    // Out there the sun shines, and it falls in.
    static Node AtTheDoor() => Page(Place.LivingRoom,
        Group("doorway", -330, 40, 560, 860, new Mask(),
            Group("garden", 100, 60, 1500, 900, new Backdrop(Place.Garden)),
            Near("roses", -230, -390, 420)),
        Box(-330, 40, 600, 900, 30, Color.Clear).Edged(44, "#B9713F"),
        Cut("M 0 0 H 560 L 900 190 H 120 Z", 10, "#FFF3B080", "#FFF3B020").At(-610, -390),
        Friend("pip", -330, Pose.Wave, .95f, -380).Feels(Feeling.Shy).Looks(8, -3),
        Friend("🐈", -780, Pose.Sit, .8f, -400).FacingRight(),
        Friend("mei", 480, Pose.Beckon, 1.9f, -700).Feels(Feeling.Happy).Looks(-8, 3)).Bare();

    // She doesn't look up from her book, and the cat just gets away.
    static Node MumSitsDown() => View(Place.LivingRoom, 1.5f, 300, 0,
        Furniture("sofa", -60, -330, 2.3f),
        Friend("mum", 700, Pose.Hold, 1.25f, -400, "📖").Moves(-130, -420, 0, .8f).Does(Pose.Sit, .8f),
        Friend("🐈", -130, Pose.Sleep, 1, -190).Moves(330, 60, .7f, .3f).Does(Pose.Jump, .7f).Feels(Feeling.Surprised, .7f),
        Friend("mei", 740, Pose.Laugh, 1.3f, -560)).Bare();

    // The apple beside him isn't only his.
    static Node DadAndTheWorm() => View(Place.Kitchen, 1.6f, -250, -60,
        Friend("dad", -330, Pose.Eat, 1.7f, -780, "🍎").FacingRight().Feels(Feeling.Surprised, 1).Looks(8, 0),
        Friend("🐛", 500, Pose.Wave, 1.1f, 30),
        Pic("🍎", 500, -270, 800));

    // Between all her flowers Pip looks like one.
    static Node PipIsWatered() => View(Place.Garden, 1.3f, -200, 60,
        Friend("grandma", 330, Pose.Water, 1.45f, -470).Feels(Feeling.Happy),
        Friend("pip", -290, Pose.Stand, 1, -430).InAHole(110).Feels(Feeling.Surprised).Looks(4, -8),
        Cut("M -170 0 H 170 L 130 220 H -130 Z", 16, "#E58A55", "#B85E36").At(-290, -290),
        Box(-290, -285, 380, 60, 24, "#F0A06C", "#D5743F"),
        Near("wildflowers", -720, -330, 800),
        Near("flowers", 800, -420, 560));

    // He has caught it, and the cat has smelt it.
    static Node TheLongFish() => View(Place.River, Mood.Evening, 1.2f, 0, 60,
        Friend("grandpa", 60, Pose.Carry, 1.4f, -400, "🐟").Feels(Feeling.Proud),
        Friend("🐈", 640, Pose.Jump, 1.1f, -330),
        Near("reeds", -820, -300, 640));

    // The ball has hit it, and it has found water.
    static Node FishInTheCan() => View(Place.Garden, Mood.Evening, 1.3f, 260, 30,
        Friend("jun", -560, Pose.Kick, 1.25f, -400).Does(Pose.Cheer, .5f).Feels(Feeling.Laughs),
        Pic("⚽", -200, 60, 200).Moves(60, 300, 0, .4f).Moves(800, 420, .4f, .8f).Turns(400, 0, 1),
        Friend("mei", 690, Pose.Head, 1.15f, -260).Feels(Feeling.Surprised).Looks(-6, 6),
        Pic("🐟", 200, 90, 460).Turned(-70).Bobs(0, 60, .5f),
        Pic("scenery/watering can", 160, -210, 800).Floating());

    // They all look over the sofa, and she has found Pip's foot.
    static Node BabyComes() => View(Place.LivingRoom, Mood.Evening, 1.4f, 0, 0,
        [
            .. new[] { "mum", "dad", "grandma", "grandpa" }.Select((who, i) => Friend(who, -470 + i * 250, Pose.Stand, .78f, 0).Feels(Feeling.Happy).Looks(0, 8)),
            Furniture("sofa", -110, -260, 2.3f),
            Friend("pip", 700, Pose.Stand, 1.35f, -400).Feels(Feeling.Surprised).Looks(-6, 8),
            Friend(Baby, 0, Pose.Crawl, 1.45f, -400).FacingRight().Moves(330, -400, .1f, .8f),
            Friend("mei", -760, Pose.Point, 1.3f, -470).FacingRight().Feels(Feeling.Happy),
        ]).Bare();

    public Node V2()
    {
        // The methods are named after the place or the thing, not the person, so look inside
        // before changing the order. It runs Grandma, Grandpa, Mum, Dad, Jun, baby, just as the
        // lines do.
        var part = new C1_L06_V2
        {
            itemsList =
            [
                AmongFlowers(),
                OverTheLargestFish(),
                OnTheBooks(),
                InTheAppleTree(),
                TheBallComes(),
                InTheCradle(),
            ],
        };
        // Mei speaks all six lines, even where she isn't in the picture, as in OverTheLargestFish
        // and TheBallComes. A speaker therefore needn't be one of the figures in the scene.
        Tell(part,
            ("mei", "This is my grandma. She likes flowers."),
            ("mei", "This is my grandpa. He likes fish."),
            ("mei", "This is my mum. She likes books."),
            ("mei", "This is my dad. He likes apples."),
            ("mei", "This is Jun, my brother. He likes his ball."),
            ("mei", "And this is the baby. Shh!"));
        return On(Place.Bedroom, Scene(part, part.itemsList));
    }

    // What she waters grows at once, and Mei with it.
    static Node AmongFlowers() => View(Place.Meadow, 1.5f, 0, -120,
        Friend("mei", -420, Pose.Sit, .8f, -500).Feels(Feeling.Surprised).Moves(-420, 60, .3f, .9f).Feels(Feeling.Laughs, 1.2f),
        Pic("🌻", -420, -830, 900).Moves(-420, -270, .3f, .9f),
        Friend("grandma", 260, Pose.Water, 1.35f, -440).Feels(Feeling.Happy),
        Near("wildflowers", 760, -370, 800),
        Near("bluebells", -830, -440, 520));

    // He hasn't seen it.
    static Node OverTheLargestFish() => Page(Place.OpenSea,
        Group("sky", 0, 290, World.Width, 500, new Mask(), Group("view", 0, 0, World.Width, World.Height, new Backdrop(Place.Sea))),
        Pic("scenery/rowing boat", 220, 110, 560),
        Friend("grandpa", 250, Pose.Fish, .7f, 40).Feels(Feeling.Happy),
        Pic("scenery/rowing boat front", 220, 110, 560),
        Cord("#FFFFFF", 6, new(-42, 200), new(-42, -60)),
        Pic("🪱", -42, -90, 110),
        Pic("🐠", -420, -190, 640).Mirrored());

    /// <summary>
    /// Mum's seat is the pile of books: she is at x 90 and the pile at x 120, with its middle 180
    /// below her, so the two have to be moved together. The pile is listed after her and so lies in
    /// front of her; Mei comes last and climbs in front of the pile.
    /// </summary>
    static Node OnTheBooks() => View(Place.Library, 1.2f, 0, -60,
        Friend("mum", 90, Pose.Sit, .9f, -120, "📖").Feels(Feeling.Happy),
        Pic("📚", 120, -300, 640),
        Friend("mei", -560, Pose.Climb, 1, -400));

    /// <summary>
    /// The order runs from back to front: crown, bough, apples, then Dad and Mei, so no apple hides
    /// a face. The six apples come from a list of places, and their size goes round in threes: 150
    /// + i % 3 * 30 gives 150, 180, 210 and then the same again. The brackets are there so that
    /// these can be spread in among the single nodes.
    /// </summary>
    static Node InTheAppleTree() => Page(Place.Farm,
    [
        Near("crown", 60, 160, 2100),
        Stroke("M 0 0 C 300 -60 600 20 1100 -40", 70, "#9A6A4C", "#6E4434").At(-80, -150),
        .. new Vector2[] { new(-230, 330), new(-60, 70), new(520, 340), new(680, 60), new(840, 300), new(-420, 130) }.Select((at, i) => Pic("🍎", at.X, at.Y, 150 + i % 3 * 30)),
        Friend("dad", 260, Pose.Sit, 1, -325, "🍎").Feels(Feeling.Yummy).Meant(),
        Friend("mei", -600, Pose.Hold, 1.3f, -560, "🧺").Looks(8, -8),
    ]);

    // It flies to us.
    static Node TheBallComes() => View(Place.Playground, 1.1f, 0, 40,
        Friend("jun", 420, Pose.Kick, .95f, -260).Feels(Feeling.Laughs),
        Pic("⚽", 240, -190, 130).Moves(-330, 40, .2f, .8f).Grows(6, .2f, .8f).Turns(200, .2f, .8f));

    // From above, by the light of the moon.
    static Node InTheCradle() => Page(Place.Paper,
        Grounds.Stretched("boards", 0, 0, 1960, 1300, "#7A72C4"),
        Oval(-560, -260, 760, 620, "#E88FB4", "#B0629A"),
        Box(250, -20, 800, 1240, 60, "#C98250", "#8F5530"),
        Box(250, -50, 720, 1200, 50, "#A9C4FF", "#7F98E8"),
        Pic("pillow", 250, 170, 700),
        Pic("🧸", 510, -40, 270).Turned(-14),
        Friend(Baby, 230, Pose.Stand, 2.1f, -380).Feels(Feeling.Asleep).Floating(),
        Duvet(250, -390, 740, 480, Color.Blue),
        Pic("💤", 480, 400, 170).Comes(.6f),
        Friend("mei", -520, Pose.Hush, 1.7f, -600).Turned(-8).Looks(8, 0));

    // A photo of all of them; who is found gets what she likes.
    public Node V3()
    {
        // The part is made first because the groups below bind their clicks to its ClickItem. In
        // each row of the photo, Face is the middle of the area to touch, Waits is how the person
        // looks before being found and Glad how they look afterwards. Both figures stand at the
        // same spot, so one can take the place of the other without a jump.
        var part = new C1_L06_V3 { wrongSign = WrongSign(200) };
        (string Name, string Line, Vector2 Face, Node Waits, Node Glad)[] photo =
        [
            ("Grandma", "She likes flowers. Where is Grandma?", new(-40, 40),
                Friend("grandma", -40, Pose.Sit, .9f, -310),
                AsOne(Friend("grandma", -40, Pose.Sit, .9f, -310, "💐").Feels(Feeling.Happy), Pic("🦋", -40, 250, 100))),
            ("the baby", "She drinks milk. Where is the baby?", new(-330, -230),
                Friend(Baby, -330, Pose.SitOnTheGround, 1, -400),
                Friend(Baby, -330, Pose.SitOnTheGround, 1, -400, Milk)),
            ("Dad", "He likes apples. Where is he?", new(260, 200),
                Friend("dad", 260, Pose.Stand, .85f, -185),
                Friend("dad", 260, Pose.Eat, .85f, -185, "🍎").Feels(Feeling.Yummy)),
            ("Jun", "I have a brother. Where is he?", new(-620, 120),
                Friend("jun", -620, Pose.Sit, .8f, -70),
                Friend("jun", -620, Pose.Sit, .8f, -70, "⚽").Feels(Feeling.Laughs)),
            ("Mum", "She likes books. Who is she?", new(-330, 200),
                Friend("mum", -330, Pose.Stand, .85f, -185),
                Friend("mum", -330, Pose.Hold, .85f, -185, "📖").Feels(Feeling.Happy)),
            ("Grandpa", "He likes fish. Where is Grandpa?", new(530, -40),
                Friend("grandpa", 530, Pose.Stand, 1, -370),
                Friend("grandpa", 530, Pose.Hold, 1, -370, "🐟").Feels(Feeling.Proud)),
            ("Mei", "Jun has a big sister. Find her!", new(790, 190),
                Friend("mei", 790, Pose.Sit, .8f, 30),
                Friend("mei", 790, Pose.Cheer, .8f, 30).Feels(Feeling.Laughs)),
            // Nobody asks for the guest: the last one isn't left alone.
            ("Pip", "", new(190, -220),
                Friend("pip", 190, Pose.SitOnTheGround, .85f, -400).Feels(Feeling.Happy),
                AsOne()),
        ];
        // Eight rows give seven lines, as Pip's row is the last and its line is empty. He has to
        // stay last: with a row after him, that row would lose its question and his empty one
        // would be told instead.
        Tell(part, [.. photo.SkipLast(1).Select(p => p.Line)]);
        // A group's children are placed from its middle, so the inner groups are shifted back by
        // the face, and the figures in the table can be written in scene coordinates. For Grandma
        // the outer group is at (-40, 40) and the inner one at (40, -40), so her figure at x -40
        // ends up at -40 + 40 - 40 = -40. The picture faded to nothing gives the group a face of
        // 220 by 320 without being seen. ClickItem gets the row number, from 0 for Grandma to 7
        // for Pip.
        part.itemsList = [.. photo.Select((p, i) => Group(p.Name,
            p.Face.X, p.Face.Y, 220, 320,
            new Picture("soft light") { KeepAspect = false, Color = Color.White.Fade(0) },
            Group("waits", -p.Face.X, -p.Face.Y, 0, 0, p.Waits),
            Later(Group("glad", -p.Face.X, -p.Face.Y, 0, 0, p.Glad))).Calls(part.ClickItem, i))];
        // Page i belongs to row i of the photo, and there is none for Pip, so Snapshots must keep
        // the order of the questions. White card and picture are joined before they are turned, so
        // they tilt as one: i % 2 * 4 - 2 gives -2 for even and 2 for odd pages, by turns to
        // either side.
        part.snapshots = [.. Snapshots().Select((page, i) => Later(AsOne(
            Box(0, 60, 1500, 890, 24, "#FFFFFF", "#EDE6DA").Shaded(20),
            Photo(page, 0, 90, 1400)).Turned(i % 2 * 4 - 2)))];
        // Looks a person up by the name in the photo table, so it works only once itemsList is
        // filled. The text must match exactly, as in "the baby"; a name that isn't there makes
        // First throw.
        Node Of(string name) => part.itemsList.First(item => item.Name == name);
        // People are placed by depth here, not by question: Mum and Dad come before the fence and
        // the bench and so stand behind them, while the others follow and are in front. Their
        // click numbers were fixed when the groups were made, so this order can change without
        // upsetting the answers. The flash, the snapshots and the wrong sign come last, to lie
        // over everybody.
        return On(Place.Room, Scene(part,
        [
            Page(Place.Garden,
                Near("oak", -800, 60, 1250),
                Near("linden", 900, 60, 1250)).Bare(),
            Of("Mum"), Of("Dad"),
            Furniture("white fence", -30, -146, 1.8f),
            Stroke("M -1000 30 C -800 0 -600 20 -420 60", 50, "#9A6A4C", "#6E4434").At(0, -60),
            Stroke("M 1000 30 C 900 0 800 20 640 60", 50, "#9A6A4C", "#6E4434").At(0, 40),
            Furniture("bench", -40, -260, 1.1f),
            Of("Grandma"), Of("Jun"), Of("Mei"), Of("Grandpa"), Of("the baby"), Of("Pip"),
            Near("wildflowers", -860, -400, 560),
            Near("flowers", 880, -440, 460),
            // Click! Everybody blinks.
            Flat("flash", 0, 0, 1960, 1120, Color.White, 0).Comes(.8f).Sounds("fx:tap", .8f).Leaves(1),
            .. part.snapshots,
            part.wrongSign]));
    }

    // One of each of them, in the order of the questions.
    static IEnumerable<Node> Snapshots() =>
    [
        View(Place.Garden, 1.5f, 0, 0,
            Friend("grandma", 0, Pose.Sit, 1.9f, -800, "💐").Feels(Feeling.Happy),
            Pic("🦋", 330, 330, 210).Moves(130, -60, .1f, .5f),
            Near("wildflowers", -700, -250, 900),
            Near("flowers", 740, -290, 800)),
        // The ladybird is still smaller.
        View(Place.Meadow, 1.7f, 0, 0,
            Friend(Baby, -260, Pose.Crawl, 2.6f, -500).FacingRight().Feels(Feeling.Surprised),
            Friend("🐞", 560, Pose.Wave, .8f, -420)),
        View(Place.Farm, 1.5f, 300, 0,
            Friend("dad", 0, Pose.Sit, 1.5f, -780, "🍎").Feels(Feeling.Surprised).Looks(0, -8),
            Pic("🍎", 0, 370, 240),
            Near("bough", -560, 330, 1000)),
        // He hangs from a tree by his feet.
        View(Place.Playground, 1.4f, 0, 0,
            Friend("jun", 0, Pose.Cheer, 1.4f, 480).Turned(180).Feels(Feeling.Laughs),
            Stroke("M -1000 20 C -500 -30 300 30 1000 -10", 80, "#9A6A4C", "#6E4434").At(0, 440),
            Pic("⚽", 560, -330, 330)),
        View(Place.Library, 1.6f, 0, 0,
            Friend("mum", 0, Pose.Stand, 1.9f, -760).Feels(Feeling.Surprised),
            Pic("📖", 0, -290, 1000),
            Friend("🐁", 620, Pose.Eyes, 1.2f, -420)),
        // Nose to nose.
        View(Place.River, 1.5f, 0, 0,
            Friend("grandpa", 330, Pose.Stand, 1.9f, -800).Feels(Feeling.Surprised).Looks(-8),
            Pic("🐟", -420, -60, 800).Mirrored()),
        View(Place.Hills, 1.4f, 0, 0,
            Friend("mei", 0, Pose.Cheer, 1.9f, -760).Feels(Feeling.Laughs).OnFace(Pic("🐦", 0, 0, 0), -.66f, .5f),
            Near("bough", 720, 330, 900)),
    ];

    // Nobody eats alone.
    public Node V4()
    {
        // Film i shows the eater of line i. Beside each one is somebody for company: a horse, a
        // crab, ducks, a monkey, a hen, and for the baby Grandpa, who drops off to sleep.
        var part = new C1_L06_V4
        {
            itemsList =
            [
                Meal(new(Place.Farm), 1.4f, 0, 40,
                    Friend("🐎", 470, Pose.Stand, 1.5f, -430).Looks(-8, 4),
                    Furniture("fence", 520, -420, 1.5f),
                    Friend("grandma", -340, Pose.Eat, 1.6f, -660, "🍎").FacingRight().Feels(Feeling.Yummy, 3.4f)),
                Meal(new(Place.Beach), 1.3f, 0, 0,
                    Friend("dad", -300, Pose.Hold, 1.35f, -560, "glass of orange juice").FacingRight().Does(Pose.Drink, .7f),
                    Pic("glass of orange juice", 480, -210, 700).Floating(),
                    Friend("🦀", 470, Pose.Cheer, 1, -35)),
                Meal(new(Place.River), 1.3f, 0, 60,
                    Friend("grandpa", 200, Pose.Eat, 1.5f, -600, "🍞"),
                    Friend("🦆", 230, Pose.Stand, .7f, 230),
                    Friend("🦆", -330, Pose.Bow, 1, -330).FacingRight(),
                    Friend("🦆", -680, Pose.Stand, 1.3f, -430).FacingRight()),
                Meal(new(Place.Jungle), 1.3f, 0, 0,
                    Friend("mum", -260, Pose.Eat, 1.5f, -620, "🍌").FacingRight(),
                    Stroke("M 0 0 C -300 -40 -500 30 -800 0", 60, "#9A6A4C", "#6E4434").At(1000, 10),
                    Friend("🐒", 480, Pose.Hold, 1.2f, 10, "🍌").Feels(Feeling.Yummy)),
                Meal(new(Place.CampSite, Mood.Evening), 1.3f, 0, 0,
                    Friend("jun", -260, Pose.Eat, 1.7f, -600, "🥚").FacingRight(),
                    Friend("🐔", 470, Pose.Stand, 1.6f, -430).Feels(Feeling.Surprised).Looks(-8, 3)),
                Meal(new(Place.Bedroom, Mood.Night), 1.5f, 300, 0,
                    Furniture("sofa", 250, -330, 2.3f),
                    Friend("grandpa", 480, Pose.Sit, 1.2f, -400).Feels(Feeling.Tired).Feels(Feeling.Asleep, .8f).Turns(-14, .8f, .6f),
                    Friend(Baby, -130, Pose.Hold, 1.9f, -370, Milk).FacingRight().Does(Pose.Drink, .7f),
                    Pic("pillow", -130, -330, 760).Floating(),
                    Pic("💤", 740, 440, 150).Comes(1.3f)),
            ],
        };
        // Meal doesn't wrap its films in Later, as V3 does with its snapshots, so the hiding is
        // done here: films 1 to 5 are hidden and film 0 is left to begin with. It acts on the
        // outer group of each film, so backdrop and figures go together.
        foreach (var film in part.itemsList.Skip(1)) film.Hide();
        // Six lines for six films. A new meal needs an entry in both lists at the same place, or
        // the words will tell of the wrong eater.
        Tell(part,
            ("mei", "Grandma is eating an apple."),
            ("mei", "Dad is drinking juice."),
            ("mei", "Grandpa is eating bread."),
            ("mei", "Mum is eating a banana."),
            ("mei", "Jun is eating an egg."),
            ("mei", "And the baby is drinking milk."));
        // There is no On around the scene, as there is in V1 to V3; the backdrops come from the
        // View inside each Meal.
        return Scene(part, part.itemsList);
    }

    /// <summary>
    /// The group has no size or shift of its own and serves as one handle for a whole film. The
    /// place comes as a Backdrop so that a mood can go with it, as in new(Place.Bedroom,
    /// Mood.Night), or be left out, as in new(Place.Farm). The figures are drawn in the order
    /// given, the last in front.
    /// </summary>
    static Node Meal(Backdrop place, float zoom, float x, float y, params IEnumerable<Node> there) => Group("film", 0, 0, 0, 0, View(place, zoom, x, y, there));
}
