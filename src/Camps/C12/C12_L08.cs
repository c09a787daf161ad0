using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Three guests bring dinner from three countries, and table manners that don't agree.</summary>
public sealed partial class C12_L08 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Dinner around the world", "🍛");

    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Market,
        Place.Kitchen,
        Place.Restaurant,
        Place.Garden,
        Place.Restaurant,
        Place.Castle,
        Place.Castle,
        Place.Park,
    ];

    public override string[] Hosts => ["mum", "bear", "mum", "panda", "jun", "panda", "mouse", "mouse", "mei"];

    public override Word[] Words =>
    [
        new("curry", "🍛"),
        new("taco", Taco),
        new("sushi", Sushi),
        new("pass", Pass),
        new("lay the table", Lay),
        new("table manners", Manners),
        new("slurp", Slurp),
    ];

    public override Phrase[] Phrases => ["Have you ever eaten a taco?", "Could you pass me the chopsticks, please?", "In Japan you may slurp your noodles."];

    public override Phrase[] Tale => ["Every guest brings a dish from home, and nobody knows how to eat the others'.",  ("So they teach each other.", "curry")];

    const string Priya = "👧🏾", Luis = "👦🏽", Yuki = "🧒🏻", King = "🤴🏻";

    const string Pass = "bowl from hand to hand",
    Lay = "Jun lays the table",
    Manners = "Panda with a napkin",
    Slurp = "Yuki and the long noodle",
    Cup = "cup with a crown",
        Candlestick = "candlestick", Taco = "taco from Mexico", Sushi = "rice with a fish on it", Bib = "napkin round a neck";

    static readonly Color noodle = "#F7CF72";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Taco, () =>
        [
            Cut("M -280 130 Q -270 -170 20 -190 Q 270 -170 285 110 Z", 30, "#E9A83E", "#C07F24").At(0, -40),
            // It's so full that everything looks over its rim.
            .. Enumerable.Range(0, 11).Select(i => (Angle: MathF.PI * (1 - (i + .5f) / 11), i)).SelectMany(at => new[]
            {
                Oval(MathF.Cos(at.Angle) * 235, MathF.Sin(at.Angle) * 200 - 110, 120, 110, at.i % 2 == 0 ? "#8FD65C" : "#B5E77F", "#4E9E38"),
                at.i % 3 == 1 ? Oval(MathF.Cos(at.Angle) * 205, MathF.Sin(at.Angle) * 170 - 110, 104, 100, "#FF7A62", "#D6332F") : Box(MathF.Cos(at.Angle) * 200, MathF.Sin(at.Angle) * 168 - 110, 100, 26, 12, "#FFE27A", "#F2B632").Turned(at.i * 41),
            }),
            Cut("M -285 190 Q -270 -90 0 -110 Q 270 -90 285 190 Q 0 225 -285 190 Z", 34, "#FFD374", "#E39A35").At(0, -60),
            .. new[] { (-150, -150, 60), (-40, -60, 44), (110, -130, 70), (180, -200, 40), (-210, -215, 38), (20, -190, 50) }.Select(spot => Oval(spot.Item1, spot.Item2, spot.Item3, spot.Item3 * .6f, "#D98E3360")),
        ]);
        // The slice of salmon has a tail, and lies on its rice as on a sofa.
        Sprite.Paint(Sushi, () =>
        [
            Box(0, -190, 590, 54, 20, "#C98E5C", "#8A5A3C"),
            Box(-10, -90, 430, 190, 90, "#FFFFFF", "#DADFEA"),
            .. InRows(18, 6, 68, 48, -10, -95).Select((at, i) => Oval(at.X + i * 29 % 24, at.Y, 44, 22, "#FFFFFF", "#E9ECF3").Turned(i * 53)),
            Cut("M 210 10 L 300 -70 L 290 60 Z", 16, "#FF8A4A", "#E8592A").At(0, 30),
            Cut("M -270 60 Q -270 -100 -20 -110 Q 230 -100 250 40 Q 230 70 190 30 Q -10 -30 -200 60 Q -250 90 -270 60 Z", 26, "#FFA866", "#F0642F").At(0, 20),
            .. SideBySide(4, 84).Select(x => Stroke("M 0 0 Q 30 -40 20 -86", 13, "#FFE3CC").At(x + 30, 42)),
            Oval(-200, 50, 30, 40, Color.Ink), Oval(-194, 60, 10, 12, Color.White),
        ]);
        Sprite.Paint(Bib, () => [Cut("M -200 0 L 200 0 L 130 300 L 0 370 L -130 300 Z", 30, "#FFC2D8", "#F28FB5").At(0, 170), Oval(-230, 180, 120, 80, "#FFC2D8", "#F28FB5"), Oval(230, 180, 120, 80, "#FFC2D8", "#F28FB5")]);
        Sprite.Paint(Pass, () =>
        [
            Pic("🫲🏻", 190, -110, 300),
            Pic("🫱🏾", -190, -110, 300),
            Pic("soup", 0, 60, 330),
        ]);
        Sprite.Paint(Lay, () =>
        [
            Friend("jun", 0, Pose.Hold, .95f, -200, holds: "plate"),
            Flat("table", 0, -230, 590, 130, "#B97B4B", 20),
            Pic("fork", -200, -150, 190),
            Pic("table-knife", 200, -150, 190),
        ]);
        Sprite.Paint(Manners, () =>
        [
            Friend("panda", 0, Pose.Sit, .98f, -290),
            Cut("M -80 0 L 80 0 L 50 130 L 0 165 L -50 130 Z", 14, Color.White, "#DCE6F2").At(0, 10),
            Pic("fork", -230, -60, 200),
            Pic("table-knife", 230, -60, 200),
        ]);
        Sprite.Paint(Slurp, () => [Slurping(Yuki, 0, 1.05f, -290, 190), Pic("🍜", 0, -200, 230).Floating()]);
        Sprite.Paint(Cup, () => [Pic("🏆", 0, -60, 470), Pic("👑", 0, 180, 330)]);
        Sprite.Paint(Candlestick, () =>
        [
            Oval(0, -230, 380, 90, "#E0B23C"),
            Flat("stem", 0, -70, 70, 330, "#FFCF5A", 30),
            Oval(0, 100, 230, 66, "#FFDE86"),
            Flat("holder", 0, 140, 110, 90, "#E0B23C", 16),
        ]);
    }

    static Node AtHome(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.LivingRoom, Mood.Evening), with);

    // All sit behind it, and it's so long that nobody sees its ends. One sees it a little from above.
    static Node LongTable() => AsOne(Box(0, -235, 2000, 230, 0, "#A5DAD3"), Box(0, -470, 2000, 240, 0, "#5FA8A6"), Box(0, -356, 2000, 20, 0, "#D8F3EE"));

    static Node Bowl(float x, float size = 330) => AsOne(Oval(x, -180 - size * .36f, size * .8f, size * .16f, "#2F6F6A50"), Pic("🍜", x, -180, size).Floating());

    public Node V1() => Story(
        ([("mum happy", "Welcome! What have you brought from home?")],
            AtHome(
                Pic("🚪", -700, -60, 620),
                Friend("mum", -420, Pose.Wave, 1.2f),
                Friend(Priya, 0, Pose.Hold, 1.1f, holds: "🍛"),
                Friend(Luis, 340, Pose.Hold, 1.1f, holds: Taco),
                Friend(Yuki, 680, Pose.Hold, 1.1f, holds: Sushi))),
        ([(Priya, "A curry from India. It's only a little hot!")],
            AtHome(
                Friend(Priya, -330, Pose.Hold, 1.35f, holds: "🍛"),
                Pic("🔥", -330, -30, 130).Floating().Comes(.3f),
                Friend("fox", 420, Pose.Mouth, 1.15f).Feels(Feeling.Cries),
                Pic("🔥", 420, 410, 190).Floating().Comes(.8f))),
        ([($"{Luis} proud", "Tacos from Mexico! Have you ever eaten a taco?")],
            AtHome(Friend(Luis, -300, Pose.Hold, 1.35f, holds: Taco), Friend("fox", 420, Pose.Think, 1.3f).Feels(Feeling.Hungry))),
        ([("fox surprised", "No, never! Where did the inside go?")],
            AtHome(
                Friend("fox", 0, Pose.Hold, 1.4f),
                Pic(Taco, 0, -110, 230).Turned(-180),
                Pic("🍅", -90, -330, 110),
                Pic("🥬", 40, -340, 130),
                Pic("🧀", 130, -330, 100),
                Friend(Luis, -600, Pose.Laugh, 1.1f))),
        ([(Luis, "Turn your head, not the taco!")],
            AtHome(
                Friend(Luis, -520, Pose.Eat, 1.2f, holds: Taco).Turned(14),
                Friend("fox", -130, Pose.Eat, 1.2f, holds: Taco).Turned(14),
                Friend("bear", 280, Pose.Eat, 1.1f, holds: Taco).Turned(14),
                Friend("panda", 690, Pose.Eat, 1.1f, holds: Taco).Turned(14))),
        ([(Yuki, "I've brought sushi and noodles from Japan.")],
            AtHome(Friend(Yuki, 0, Pose.Cheer, 1.45f, -330), LongTable(), Pic(Sushi, -450, -90, 640).Floating(), Pic("🍜", 470, -60, 680).Floating())),
        ([("bear happy", "Could you pass me the chopsticks, please? Thank you!")],
            View(Place.LivingRoom, 1.4f, Mood.Evening, Friend("bear", -420, Pose.Beg, 1.4f, -330).FacingRight(), Friend("panda", 420, Pose.Hold, 1.35f, -330, "🥢"), LongTable(), Bowl(-420), Bowl(420))),
        ([($"{Yuki} content", "Sluuurp!")],
            View(Place.LivingRoom, 1.8f, Mood.Evening, Slurping(Yuki, 60, 1.6f, -430, 400), LongTable(), Bowl(60, 460), Pic("lamp", -620, 130, 460).Floating().Wobbles(24, .3f, .3f))),
        ([("grandma surprised", "What table manners!")],
            AtHome(Friend("grandma", -200, Pose.Head, 1.3f), Friend(Yuki, 420, Pose.Shoulders, 1.2f).Feels(Feeling.Surprised))),
        ([($"{Yuki} friendly", "In Japan you may slurp your noodles. It means \"thank you, they're good\".")],
            AtHome(Friend(Yuki, -420, Pose.Explain, 1.3f, -330), Pic("🇯🇵", 40, 260, 230), Friend("grandma", 520, Pose.Clap, 1.2f, -310), LongTable(), Bowl(-420), Bowl(520))),
        ([("grandma happy", "Sluuuurp!")],
            View(Place.LivingRoom, 1.2f, Mood.Evening, Slurping("grandma", -600, 1.15f, -330), Slurping("bear", -200, 1.15f, -330), Slurping("fox", 220, 1.15f, -330), Slurping("panda", 620, 1.1f, -330), LongTable(), Bowl(-600, 300), Bowl(-200, 300), Bowl(220, 300), Bowl(620, 300), Pic("👒", 0, 470, 260).Floating().Moves(900, 330, .4f, 1.4f).Turns(-360, .4f, 1.4f))),
        ([("dad worried", "And who washes up? … It's the same in every country!")],
            AtHome(
            [
                Friend("dad", -330, Pose.Hold, 1.05f),
                .. Enumerable.Range(0, 7).Select(i => Pic("plate", -330 + i % 2 * 20, -150 + i * 22, 200)),
                Pic("🪑", 130, -190, 330),
                Pic("🪑", 440, -190, 330),
                Pic("🪑", 750, -190, 330),
            ])))
        .Speaks(Priya, with: "mei").Speaks(Luis, with: "jun").Speaks(Yuki, with: "pip");

    /// <summary>Guests behind a table, and things below it that they need.</summary>
    static Node Dinner(LaidTable part, Place place, string praise, Node dishes, IReadOnlyList<(string Name, string Who)> guests, IReadOnlyList<(string Name, Sprite Picture)> things,
        params IReadOnlyList<(string Line, string Answer)> asked)
    {
        float[] seats = [.. SideBySide(guests.Count, 1700f / guests.Count)];
        var step = 1600f / things.Count;
        part.dragMode = ITemDragDropMode.SlotMultiItem;
        (part.contentList, part.clipList) = ([praise], [Spoken(praise)]);
        part.problems = [.. asked.Select(a => Ask(a.Line, a.Answer))];
        part.dragItems = [.. things.Select(t => new Card { _identifier = t.Name })];
        part.dragItemList = [.. things.Select(t => Views.Loose(t.Name, t.Picture, 190))];
        // What somebody may get lies in a row before them.
        PlacesFor(part, [.. guests.Zip(seats, (guest, x) =>
        {
            string[] gets = [.. asked.SelectMany(a => a.Answer.Split(',').Skip(1).Chunk(2)).Where(pair => pair[1] == guest.Name).Select(pair => pair[0]).Distinct()];
            var size = Math.Min(150, 420f / gets.Length);
            return Group(guest.Name, x, 60, 1700f / guests.Count - 20, 460,
                [
                    new Shape { Color = Color.Clear },
                    .. gets.Zip(
                        SideBySide(gets.Length, size),
                        (thing, at) => Later(thing, thing == "big napkin" ? Pic(Bib, -318, -75, 170).Floating() : Pic(things.First(t => t.Name == thing).Picture, at, -130, size * (thing.StartsWith("big") ? 2 : thing.StartsWith("tiny") ? .95f : 1)))),
                ]);
        })]);
        Node[] seated = [.. guests.Zip(seats, (guest, x) => Group("guest", x, -46, 0, 0, Friend(guest.Who, 0, Pose.Stand, guest.Who == "mouse" ? 1.2f : .85f, -169)))];
        Node[] homes = [.. part.dragItemList.Zip(SideBySide(things.Count, step), (card, x) => Group("place", x, -255, 0, 0, card))];
        // Everybody has a mat of another colour.
        Node[] mats = [.. guests.Select((_, i) => Group("mat", 0, 0, 0, 0, Oval(0, 0, 400, 96, Strong[i % Strong.Length].Lighter(.35f), Strong[i % Strong.Length]), Oval(0, 4, 340, 74, Strong[i % Strong.Length].Lighter(.55f))))];
        return On(place, Scene(part,
        [
            Group("needed", 0, 0, 0, 0, new NeededThings { homes = homes, guests = seated, mats = mats }),
            // It gets late.
            WithEachQuestion(new[] { Mood.Day, Mood.Day, Mood.Evening, Mood.Evening, Mood.Night }.Select((hour, i) => Landscape(new(place, hour), 1.2f + i % 3 * .2f, 0, 60))),
            .. seated,
            Cloth(),
            .. mats,
            dishes,
            .. part.slotItemList,
            .. homes,
        ]));
    }

    // A cloth in checks, seen from above at a slant.
    static Node Cloth() => AsOne(
    [
        Cut("M -1000 0 L 1000 0 L 1500 480 L -1500 480 Z", 0, "#FFFBF0", "#F6E6C6").At(0, -96),
        .. Enumerable.Range(-5, 11).Select(i => Cut($"M {i * 200 - 50} 0 L {i * 200 + 50} 0 L {i * 310 + 78} 480 L {i * 310 - 78} 480 Z", 0, "#F28C8C60", "#E8707060").At(0, -96)),
        .. new[] { (-126, 30), (-215, 44), (-335, 60), (-490, 80) }.Select(stripe => Box(0, stripe.Item1, 2000, stripe.Item2, 0, "#F28C8C60", "#E8707060")),
        Box(0, -92, 2000, 16, 0, "#D9A06B"),
    ]);

    public Node V5() => Dinner(new C12_L08_V5(), Place.Garden, "Thank you! That's perfect.",
        WithEachQuestion(new Sprite[] { "🍛", "🍜", Taco, "🍝", "🍯" }.Select(dish => Pic(dish, -640, 60, 420).Floating())),
        [("Priya", Priya), ("Yuki", Yuki), ("Luis", Luis), ("Grandma", "grandma"), ("Bear", "bear")],
        [
            ("fork", "fork"),
            ("chopsticks", "🥢"),
            ("plate", "plate"),
            ("napkin", "napkin"),
            ("big spoon", "🥄"),
            ("glass", "glass"),
            ("bowl", "plain-bowl"),
            ("knife", "table-knife"),
            ("big napkin", "napkin"),
        ],
        ("Priya only needs a plate for her curry.", "1,plate,Priya"),
        ("Yuki would like a bowl and chopsticks.", "2,bowl,Yuki,chopsticks,Yuki"),
        ("Luis asks for a plate, a napkin, and one more napkin.", "3,plate,Luis,napkin,Luis,big napkin,Luis"),
        ("Grandma uses a knife and a fork, a glass and a plate.", "4,knife,Grandma,fork,Grandma,glass,Grandma,plate,Grandma"),
        ("Bear says that a spoon is enough. It's a very big spoon.", "1,big spoon,Bear")).After(
            ([("mum", "Five guests, and everybody eats with something different!")],
                Page(Place.Garden,
                    Friend("mum", -340, Pose.Read, 1.05f),
                    Pic("🍛", 130, -220, 230),
                    Pic(Sushi, 400, -220, 230),
                    Pic(Taco, 670, -220, 230))),
            ([("jun happy", "I'll lay the table. How hard can it be?")],
                Page(Place.Garden,
                [
                    // All on his head.
                    Friend("jun", 0, Pose.Head, 1.1f, -430),
                    .. Enumerable.Range(0, 9).Select(i => AsOne(Oval(0, 0, 420, 62, "#FFFFFF", "#BCCBE0"), Oval(0, 8, 300, 34, "#DCE9FA")).At(i * i * 2.2f, 212 + i * 31).Turned(-i * 1.6f).Wobbles(3, .3f + i * .05f).Wobbles(3, 1.2f + i * .05f)),
                ])));

    public Node V7() => Dinner(new C12_L08_V7(), Place.Castle, "What a beautiful table!", AsOne(),
        [("king", King), ("Panda", "panda"), ("Bear", "bear"), ("Mouse", "mouse")],
        [
            ("cheese", "🧀"),
            ("cup", Cup),
            ("chopsticks", "🥢"),
            ("honey", "🍯"),
            ("tiny fork", "fork"),
            ("cake", "🍰"),
            ("big spoon", "🥄"),
            ("noodles", "🍜"),
        ],
        ("The king only wants his crown-shaped cup.", "1,cup,king"),
        ("Could you pass Panda his noodles and the chopsticks, please?", "2,noodles,Panda,chopsticks,Panda"),
        ("Honey and the big spoon for Bear, cheese and the tiny fork for Mouse!", "4,honey,Bear,big spoon,Bear,cheese,Mouse,tiny fork,Mouse"),
        ("The cat has walked over the table! Lay it again for Panda, Bear and Mouse.",
            "6,noodles,Panda,chopsticks,Panda,honey,Bear,big spoon,Bear,cheese,Mouse,tiny fork,Mouse"),
        ("The king wants cake with his cup. Everybody else gets the same as before!",
            "8,cup,king,cake,king,noodles,Panda,chopsticks,Panda,honey,Bear,big spoon,Bear,cheese,Mouse,tiny fork,Mouse"));

    public Node V8()
    {
        (string Name, Sprite Picture)[] things =
        [
            ("egg", "🥚"),
            ("candle", "🕯️"),
            ("bread", "🍞"),
            ("teapot", "🫖"),
            ("spoon", "🥄"),
            ("chopsticks", "🥢"),
            ("butter", "🧈"),
            ("salt", "🧂"),
            ("cup", "☕"),
            ("candlestick", Candlestick),
            ("sushi", PictureOf("sushi")),
            ("bowl", "plain-bowl"),
        ];
        const string opening = "Let's put away what belongs together!";
        var part = new C12_L08_V8
        {
            intro_txt = opening,
            intro_audio = Spoken(opening),
            rightClip = "fx:right",
            replies = ["Mmm! It's still hot.", "One, two, and it's gone!", "Good night, dear butter!", "You can swim in this bowl.", "Achoo, says the egg.", "Now we can see what we're eating!"],
            cards = [.. things.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture })],
            cardTransList = [.. things.Select(t => Findable(t.Name, t.Picture, 0, 0, t.Name switch { "candlestick" => 380, "egg" => 352, _ => 312 }))],
            problems =
            [
                Ask("One is full of tea, and the other one wants some.", "teapot,cup"),
                Ask("Yuki held two of these and took one of those.", "chopsticks,sushi"),
                Ask("One is yellow and soft, and it lies down on the other.", "butter,bread"),
                Ask("They're for soup: something deep, and something with a long neck.", "bowl,spoon"),
                Ask("One came from a hen, and the other one from the sea.", "egg,salt"),
                Ask("This one cries when it's hot, and that one carries it.", "candle,candlestick"),
            ],
        };
        var places = InRows(6, 3, 460, 364, 215, 65).ToArray();
        Node[] homes = [.. part.cardTransList.Select((thing, i) => Group("place", places[i % places.Length].X, places[i % places.Length].Y, 0, 0, thing))];
        static Node Hall(float zoom, params IEnumerable<IPiece?> with) => View(Place.Castle, zoom, Mood.Night, with);
        // Each pair is seen together, and in the end all sit round the candle.
        var together = new Node("together") { With = { new[]
        {
            Hall(1.3f, Pic("🫖", -360, 130, 640).Floating().Turns(28, .1f, .5f), Friend("mouse", 360, Pose.Drink, 1.7f, -420, "☕")),
            View(Place.Restaurant, 1.6f, Mood.Evening, Friend(Yuki, -200, Pose.Eat, 1.5f, -430, Sushi), Pic("🥢", 430, 0, 560).Floating()),
            View(Place.Kitchen, 1.5f, Mood.Night, Pic("🍞", 0, -150, 900), Pic("🧈", 0, 430, 430).Floating().Moves(0, 230, .1f, .4f), Pic("💤", 430, 360, 260).Floating().Comes(.6f)),
            View(Place.Restaurant, 1.3f, Mood.Day, Friend("bear", -420, Pose.Hold, 1.3f, -420, "🥄").Feels(Feeling.Hungry), Pic("soup", 330, -130, 860), Friend("🦆", 330, Pose.Stand, .8f, 30)),
            View(Place.Kitchen, 1.7f, Mood.Day, Pic("🥚", -200, -100, 700).Trembles(), Pic("🧂", 330, 300, 460).Floating().Turns(-140, .1f, .4f), AsOne(Enumerable.Range(0, 5).Select(i => Oval(60 + i * 34, 230, 18, 18, Color.White).Moves(-60 + i * 34, -60, .4f + i * .1f, .6f)))),
            View(Place.LivingRoom, 1.2f, Mood.Night, Pic("soft light", 0, 130, 1500).Floating(), Friend("mouse", -660, Pose.Eat, 1.4f, -330, "🧀"), Friend("panda", -260, Pose.Eat, 1.05f, -330, Taco), Friend(Yuki, 300, Pose.Eat, 1.15f, -330, Sushi), Friend("bear", 700, Pose.Eat, 1.05f, -330, "🍞"), LongTable(), Pic(Candlestick, 10, -20, 330).Floating(), Pic("🕯️", 10, 230, 330).Floating()),
        }.Select(Later) } }.Fill();
        together.Touchable = false;
        return Scene(part,
        [
            Landscape(new(Place.Kitchen, Mood.Evening), 1.3f, 0, 60),
            Box(215, 75, 1500, 800, 30, "#F3D5A8", "#DDB27C"),
            Plank(215, 72, 1540, 46), Plank(215, -292, 1540, 50),
            // She can nearly reach them.
            Friend("mouse", -750, Pose.PointUp, 1.5f, -420).FacingRight(),
            FewAtOnce.Of(part.cardTransList, homes, places.Length),
            .. homes,
            together,
        ]);
    }
}
