/*
 * Makes a lesson of eight scenes about fruit, from a story at a stall to a quiz under the trees.
 * V1 to V8 each return a finished node tree, mostly by giving words, pictures and positions to
 * shared builders. V3 does more: it fills a C2_L05_V3 with questions, cards and nodes, and that
 * part then runs the game by finding nodes through their names and questions through their index.
 * The table called fruit feeds V3, V7 and V8, so its names serve as spoken words, card identifiers
 * and keys at once.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>At the fruit stall: l to p, and what we like.</summary>
public sealed class C2_L05 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Sour, sweet, yum!", "🍋");

    /// <summary>
    /// Eight places, as there are eight hosts and eight scenes, so an entry added to one list needs
    /// a partner in the other. The third, the garden, is also the backdrop of V3.
    /// </summary>
    public override Place[] Places => [Place.Market, Place.Market, Place.Garden, Place.Beach, Place.Classroom, Place.Park, Place.Shop, Place.Market];

    public override string[] Hosts => ["pip", "pip", "fox", "mei", "pip", "rabbit", "pip", "fox"];

    /// <summary>
    /// V3 points into this by index, 0 for the lemon up to 5 for the peach, so another order would
    /// change how many of each lie on the blanket. V8 looks up by name instead.
    /// </summary>
    static readonly (string Name, Sprite Picture)[] fruit =
    [
        ("lemon", "🍋"),
        ("mango", "🥭"),
        ("melon", "🍈"),
        ("nut", "🥜"),
        ("pear", "🍐"),
        ("peach", "🍑"),
    ];

    /// <summary>
    /// The goods are centred whatever their number: six lie from -312.5 to 312.5, four from -187.5
    /// to 187.5. With a width of 135 each, six take up exactly the 760 of the table, and a seventh
    /// would stick out.
    /// </summary>
    static Node Stall(float x, params Sprite[] goods) => Group("stall", x, -190, 760, 320,
        [
            Panel("table", 0, -60, 760, 200, "#D9985B"),
            Pill("edge", 0, 45, 800, 40, "#F2B873"),
            .. goods.Select((g, i) => Pic(g, (i - (goods.Length - 1) / 2f) * 125, 115, 135)),
        ]);

    static readonly Sprite[] all = ["🍋", "🥭", "🍈", "🥜", "🍐", "🍑"];

    /// <summary>
    /// What Fox is eating is gone from the table: first the mango, then the melon as well.
    /// </summary>
    static readonly Sprite[] noMango = ["🍋", "🍈", "🥜", "🍐", "🍑"], noMelon = ["🍋", "🥜", "🍐", "🍑"];

    /// <summary>
    /// Each page builds its friends anew, so whatever carries over has to be said again, such as
    /// the lemon that Fox holds on the fourth page and Pip on the fifth. The numbers after poses
    /// and feelings are seconds, set to go with the second line.
    /// </summary>
    public Node V1() => Story(
        ([("grandma", "Hello! Do you like fruit? Try it!"), ("fox happy", "Yes, I do! I'm so hungry!")],
            Page(Place.Market,
                Friend("grandma", 160, Pose.Wave),
                Stall(160, all),
                Friend("fox", -1150, Pose.Run).Walks(-480).Does(Pose.Clap, 2.6f).Feels(Feeling.Hungry, 2.6f),
                Friend("pip", -1450, Pose.Run).Walks(-780))),
        ([("fox yummy", "m, m, mango! It's so sweet!"), ("pip", "Do you like melons, Fox?")],
            Page(Place.Market,
                Friend("grandma", 360, Pose.Clap),
                Stall(360, noMango),
                Friend("fox", -200, Pose.Eat, 1.15f, holds: "🥭").Feels(Feeling.Yummy),
                Friend("pip", -650, Pose.Point))),
        ([("fox happy", "Yes, I do! Yum! And what is this?"), ("grandma worried", "It's a lemon. Be careful, Fox!")],
            Page(Place.Market,
                Friend("grandma", 360, Pose.Point).Does(Pose.Head, 3),
                Stall(360, noMelon),
                Friend("fox", -200, Pose.Eat, 1.15f, holds: "🍈").Gets("🍋", 2.4f),
                Friend("pip", -650, Pose.Think).Does(Pose.Eyes, 3))),
        ([("fox sour", "Ooooh! It's sour! So sour!"), ("pip laughs", "Ha ha! Look at your face!")],
            Page(Place.Market,
                Friend("fox", 100, Pose.Eat, 1.45f, holds: "🍋").Does(Pose.Shoulders, .9f).Feels(Feeling.Sour, .9f).Trembles(1).Trembles(2.6f),
                Pic("🍋", -60, -290, 130).Comes(.9f),
                Friend("pip", -560, Pose.Point).Does(Pose.Laugh, 2.6f))),
        ([("pip", "I want to try it, too!"), ("fox scared", "No, Pip! Stop!")],
            Page(Place.Market,
                Friend("pip", -160, holds: "🍋", size: 1.5f).Does(Pose.Eat, 2),
                Friend("fox", 860).Walks(430).Does(Pose.Head, 2).Feels(Feeling.Scared, 1))),
        ([("pip yummy", "Mmm! I like lemons! One more, please!"), ("fox surprised", "What? You like lemons?")],
            Page(Place.Market,
                Friend("pip", -160, Pose.Eat, 1.5f, holds: "🍋").Does(Pose.Dance, 1.6f).Feels(Feeling.Yummy),
                Friend("fox", 480, Pose.Eyes, 1.15f).Feels(Feeling.Surprised).Does(Pose.Fall, 4))));

    // Pip takes a photo of each.
    public Node V2() => TellAndAsk(
    [
        new("lemon", "🍋", "The lemon is sour.", "Fox, don't eat it! It's so sour!"),
        new("mango", "🥭", "The mango is sweet.", "m, m … It's sweet. What is it?"),
        new("nut", "🥜", "The nut is hard.", "Crack, crack! What is so hard?"),
        new("pear", "🍐", "The pear is green.", "It's green. Where is it?"),
        new("peach", "🍑", "The peach is soft.", "It's pink and soft. What is it?"),
    ], Telling.Photos).ToldOn(
        Page(Place.Market,
            Friend("fox", 60, Pose.Eat, .8f, holds: "🍋").Does(Pose.Shoulders, .5f).Feels(Feeling.Sour, .5f),
            Pic("🍋", 290, -270, 180)),
        Page(Place.Market,
            Friend("bear", 60, Pose.Eat, .76f, holds: "🥭").Feels(Feeling.Yummy),
            Pic("🥭", 290, -270, 180)),
        Page(Place.Market,
            Pic("🥜", -60, -240, 300),
            Friend("mouse", 210, Pose.Kick, 1).AtIt().Feels(Feeling.Effort),
            Pic("💥", 90, -300, 150).Comes(.5f)),
        Page(Place.Market,
            Pic("🍐", -70, -130, 430),
            // He is as green as that.
            Friend("🐸", 230, Pose.Laugh, .68f)),
        // It's a pillow.
        Page(Place.Market,
            Pic("🍑", 60, -150, 440),
            Pic("🐭", 60, 90, 170).Turned(14),
            Pic("💤", 200, 110, 120).Comes(.3f)));

    // A tree has lost its fruit in the wind, all kinds of them.
    public Node V3()
    {
        (int Fruit, int Count)[] lying = [(0, 3), (1, 2), (2, 2), (3, 4), (4, 3), (5, 2)];
        // Writes each index as often as it is counted, 0, 0, 0, 1, 1 and so on, sixteen in all.
        // Mix in C2_L05_V3 relies on that number: its steps share no factor with 16, so no two
        // fruits get the same place. With 15 fruits, a step of 3 would reach only five places.
        int[] kinds = [.. lying.SelectMany(l => Enumerable.Repeat(l.Fruit, l.Count))];
        (string Who, string Line, string Fruit)[] hungry =
        [
            ("grandma", "Grandma likes pears. Find them all!", "pear"),
            ("pip", "Pip wants lemons! Where are they?", "lemon"),
            ("bear", "Crack! Find all the nuts.", "nut"),
            ("rabbit", "Pink and soft! Find all the peaches.", "peach"),
            ("mouse", "m, m! Find all the mangoes.", "mango"),
            ("fox", "And now the last ones: the melons!", "melon"),
        ];
        // Questions and eaters come from the same list in the same order, because the part shows
        // and feeds hungry[questionNum]. Fox has to stay last, as his line speaks of the last
        // ones.
        var part = new C2_L05_V3
        {
            problems = [.. hungry.Select(h => Ask(h.Line, h.Fruit))],
            hungry = [.. hungry.Select(h => Later(Friend(h.Who, -740, Pose.Clap, h.Who == "mouse" ? 1.2f : .95f).Feels(Feeling.Hungry)))],
        };
        // Steps of 7 through 16 meet each index once, so the counts stay as they are while equal
        // fruits are spread: 0, 3, 5, 2, 4, 1, 3, 0 and so on. A length divisible by 7 would
        // repeat some and lose others.
        int[] mixed = [.. Enumerable.Range(0, kinds.Length).Select(i => kinds[i * 7 % kinds.Length])];
        // Cards and the nodes below both follow mixed, so the same index means the same fruit in
        // both. The identifier is what a tap compares with the answer.
        part.items = [.. mixed.Select(i => new Card
        {
            _identifier = fruit[i].Name,
            _sprite = fruit[i].Picture,
            _wrongdescription = $"No, that's a {fruit[i].Name}.",
            _wrongaudio = Spoken($"No, that's a {fruit[i].Name}."),
        })];
        // Two rows of eight in a zigzag: i = 0 lies at -400, 280 and i = 1 at -229, 150. A
        // seventeenth would cover the ninth. The part looks up the children "right" and "fruit" by
        // these names, and an active "right" marks a fruit as found, so it has to start hidden.
        part.itemlist = [.. mixed.Select((kind, i) => Group(fruit[kind].Name,
            -400 + i % 8 * 171,
            (i < 8 ? 215 : -120) + (i % 2 == 0 ? 65 : -65),
            160, 160, new Shape { Color = Color.Clear },
            Later(Group("right", 0, 0, 0, 0, new PopUp(), Pic("✨", 0, 0, 120).Leaves(.7f))),
            Named("fruit", Pic(fruit[kind].Picture, 0, 0, 180)),
            WrongSign(120)))];
        // The part's lists must be filled before this, as they are spread into the scene here. The
        // mouth is set along the way, at the x of the hungry friends, because found fruit flies to
        // it.
        return Scene(part,
        [
            new Backdrop(Place.Garden),
            Panel("blanket", 200, 45, 1450, 740, "#FFF9EC",
                [
                    .. SideBySide(7, 200).Select(x => Box(x, 0, 100, 740, 0, "#FF8FA366")),
                    .. SideBySide(4, 185).Select(y => Box(0, y, 1450, 92, 0, "#FF8FA366")),
                ]),
            .. part.hungry,
            .. part.itemlist,
            part.mouth = Group("mouth", -740, 60, 0, 0),
        ]);
    }

    /// <summary>
    /// The orange stands for the letter o, for which the table of fruit has nothing.
    /// </summary>
    public Node V4() => new C3_L05_V4().Stage("balloons", new(Place.Beach), "mei",
        [
            Friend("panda", -640, Pose.Cheer, .6f),
            Friend("mei", -220, Pose.Cheer, .7f),
            Friend("jun", 200, Pose.Cheer, .68f),
            Friend("rabbit", 620, Pose.Cheer, .7f),
        ],
        -35,
        ["Lemon, mango, nut and pear!"],
        ("🍋", "l, l, lemon."), ("🥭", "m, m, mango."), ("🥜", "n, n, nut."), ("🍊", "o, o, orange."), ("🍐", "p, p, pear."));

    /// <summary>
    /// One word for each letter, so the peach is left out: p already has the pear.
    /// </summary>
    public Node V5() => Tracing(
        ("l", new("lemon", "🍋", "l, l, lemon!", "")), ("m", new("mango", "🥭", "m, m, mango!", "")), ("n", new("nut", "🥜", "n, n, nut!", "")), ("o", new("orange", "🍊", "o, o, orange!", "")), ("p", new("pear", "🍐", "p, p, pear!", "")));

    /// <summary>
    /// Each entry has a speaker with mood and props, the line, and often stage directions. The
    /// directions build on earlier ones: the duck is placed at 1250, comes to 760, turns and goes
    /// in the fourth line. Whoever removes a line must move its directions elsewhere. The compiler
    /// checks none of this text.
    /// </summary>
    public Node V6() => Dialogue(
        ("rabbit 🍋", "Do you like lemons, Bear?", "bear at 340, 🧺 at -60 -240 size .8, 🦆 at 1250 -230 size .7"),
        ("bear sour", "No, I don't! Take it away!", "🦆 at 760 -230, 🍋 at 655 -165 size .3 turns 300, rabbit surprised stands"),
        ("bear happy 🍑", "Do you like peaches, Rabbit?", "🍋 goes, 🦆 turns 25"),
        ("rabbit yummy eats 🍑", "Yes, I do! They are so soft!", "🦆 goes, bear stands claps"),
        ("rabbit points", "And nuts? It's very hard.", "rabbit stands points, 🥜 at 200 -290 size .4, bear thinks"),
        ("bear happy sitontheground at 230", "Crack! Yes, I like nuts!", "🥜 goes, rabbit surprised"),
        ("rabbit worried", "Where is my melon cake?", "🧺 turns 180 up 90, crumbs at -60 -300 size .5, bear shy"),
        ("bear shy stands at 340 crumbs", "I like melon cake, too …"),
        ("rabbit laughs at bear", "Oh, Bear! It's in your tummy!", "bear shy stands, 🧺 goes, crumbs goes"));

    // The names on the shelf go into the shopping box.
    public Node V7() => TapAndSee([.. fruit.Select(f => new Word(f.Name,
        f.Picture, $"I have a {f.Name}.",
        $"Find the word {Marked(f.Name)}."))], Then.FallsIn);

    // All fruit grows on Grandma's trees, and under each somebody is hungry.
    public Node V8()
    {
        // The trees stand 235 apart and each spot is 225 wide, which leaves 10 between neighbours.
        // A wider spot would overlap the next one.
        static Node Tree(float x, string name, string who, float size, Feeling feels)
        {
            // First throws if the name isn't in the table, so a misspelt fruit fails as the scene
            // is built.
            var picture = fruit.First(f => f.Name == name).Picture;
            // The group is the friend waiting. The nodes after it show the meal from the same
            // positions, so nothing jumps; the fruit needs .05 and .35 seconds to arrive and
            // leaves at .4, as the friend gets it.
            return Playing(name, x, 20, 225, 700,
                AsOne(Friend(who, x, Pose.Eyes, size).Feels(Feeling.Hungry), Pic(picture, x, 250, 190)),
                Friend(who, x, Pose.Clap, size).Gets(picture, .4f).Does(Pose.Eat, .45f).Feels(feels, .5f),
                Pic(picture, x, 250, 190).Moves(x, -90, .05f, .35f).Leaves(.4f));
        }

        // Each answer has to match the name of a spot. The six spots serve ten questions, so four
        // of them are asked for twice.
        return Closing(new CardQuizPart().LooksFor(Place.Garden,
            [
                Group("scenery", 0, 0, 0, 0, Pic("🌳", -240, 130, 850), Pic("🌳", 650, 130, 900), Pic("🌳", 200, 150, 940)),
                Host(),
            ],
            [
                Tree(-395, "lemon", "panda", .55f, Feeling.Sour),
                Tree(-160, "mango", "mouse", .82f, Feeling.Yummy),
                Tree(75, "melon", "rabbit", .62f, Feeling.Yummy),
                Tree(310, "pear", "owl", .62f, Feeling.Yummy),
                Tree(545, "peach", "pip", .7f, Feeling.Yummy),
                Playing("nut", 810, -150, 280, 390,
                    AsOne(Friend("bear", 850, Pose.Think, .6f), Pic("🥜", 715, -280, 150)),
                    Pic("💥", 730, -300, 210).Comes(.4f),
                    Friend("bear", 850, Pose.SitOnTheGround, .6f).Moves(760, Ground, 0, .3f).Feels(Feeling.Surprised)),
            ],
            ("Panda eats it, and his face is funny.", "lemon"),
            ("Bear sits down on it. Crack!", "nut"),
            ("Do you like mangoes? Take one!", "mango"),
            ("It's green, and it's round like a ball.", "melon"),
            ("p, p … It's pink, like Pip's dress.", "peach"),
            ("It's brown. Knock, knock! So hard!", "nut"),
            ("It's green, but it isn't round.", "pear"),
            ("It's yellow and sour. Do you like it?", "lemon"),
            ("Do you like peaches? Here you are!", "peach"),
            ("p, p … It's green and sweet.", "pear")), Grows.Cake)
            .Ends("pip", "It's a fruit cake! Blow, Fox, blow!");
    }
}
