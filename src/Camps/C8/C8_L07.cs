using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>The friends play the ant and the cricket. The ant's house is so quiet without him that he gets soup, a blanket and a stage.</summary>
public sealed class C8_L07 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The ant and the cricket", "🐜");

    public override Place[] Places =>
    [
        Place.Theatre,
        Place.Hills,
        Place.Farm,
        Place.Room,
        Place.Kitchen,
        Place.Farm,
        Place.Snow,
        Place.Snow,
    ];

    public override string[] Hosts => ["owl", "owl", "mei", "owl", "mum", "fox", "pip", "mouse"];

    public override Word[] Words =>
    [
        new("worked", Worked),
        new("sang", Sang),
        new("slept", Slept),
        new("gave", Gave),
        new("said", Said),
        new("lazy", Lazy),
    ];

    public override Phrase[] Phrases => ["The ant worked all summer.", "The cricket sang all day."];

    public override Phrase[] Tale =>
    [
        "All summer the ant carried corn, and the cricket sang.",
        "In winter he was hungry.",
        "\"Come in,\" said the ant, \"and sing for us.\"",
    ];

    const string
        Feelers = "feelers",
        Worked = "the ant worked",
        Sang = "the cricket sang",
        Slept = "the cricket slept",
        Gave = "the ant gave",
        Said = "Owl said",
        Lazy = "lazy Bear";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Feelers, 512, () => Group("", 0, 0, 600, 600, new[] { -1f, 1 }.SelectMany(side => new[]
        {
            Tilted(Pill("feeler", side * 110, -90, 26, 300, "#3B2A33"), -side * 24),
            Pill("tip", side * 172, 60, 84, 84, "#3B2A33"),
        })));
        Sprite.Paint(Worked, () => [Ant(0, Pose.Carry, 1.02f, "🌽", -290)]);
        Sprite.Paint(Sang, () => [Cricket(0, Pose.Sing, .88f, y: -290)]);
        Sprite.Paint(Slept, () => [Cricket(0, Pose.SleepInBed, .95f, y: -230)]);
        Sprite.Paint(Gave, () =>
        [
            Cricket(-150, Pose.Stand, .8f, y: -290),
            Ant(155, Pose.Hold, .95f, "🥣", -290),
        ]);
        Sprite.Paint(Said, () =>
        [
            Friend("owl", -70, Pose.Read, 1.05f, -290),
            Pic("💬", 190, 200, 210),
        ]);
        Sprite.Paint(Lazy, () =>
        [
            Pic("hammock", -40, -40, 560),
            Friend("bear", -40, Pose.Lie, .58f, -70).AtIt().Feels(Feeling.Asleep),
            Pic("spade", 235, -130, 260),
            Pic("🕸️", 215, -30, 190),
        ]);
    }

    static Node Tilted(Node thing, float angle)
    {
        thing.Angle = angle;
        return thing;
    }

    static Node Ant(float x, Pose pose = Pose.Stand, float size = 1.3f, Sprite? holds = null, float y = Ground) =>
        Friend("pip", x, pose, size, y, holds).OnFace(Pic(Feelers, 0, 0, 0), -.63f, .6f);

    // Who lies has the feelers in the pillow.
    static Node Cricket(float x, Pose pose = Pose.Stand, float size = 1.15f, Sprite? holds = null, float y = Ground)
    {
        var fox = Friend("fox", x, pose, size, y, holds).Dressed("#6CCB5F", "#3F8B45");
        return pose is Pose.Lie or Pose.SleepInBed ? fox : fox.OnFace(Pic(Feelers, 0, 0, 0), -.6f, .55f);
    }

    // The tale is played on a stage, so a painted meadow hangs behind everybody.
    static Node Stage(Color sky, params IEnumerable<IPiece?> with) => Page(Place.Theatre,
    [
        Flat("painted sky", 0, 90, 1330, 640, sky, 30),
        Flat("painted grass", 0, -170, 1330, 130, sky == "#DCEBFA" ? "#F6FBFF" : "#8BD46A", 30),
        .. with,
    ]);

    static IEnumerable<Node> Snow() => Enumerable.Range(0, 12).Select(i => Pic("❄️", -620 + i * 112, 460, 70).Moves(-600 + i * 112, -290, i % 4 * .4f, 2.6f));

    static readonly Color summer = "#BFE8FF", autumn = "#FFDDB5", winter = "#DCEBFA";

    static IEnumerable<Node> LittleAnts(int count, float x, float step, Pose pose = Pose.Stand) => Enumerable.Range(0, count).Select(i => Ant(x + i * step, pose, .55f));

    public Node V1() => Story(
        ([("owl happy", "Good evening! Today Pip is an ant, and Fox is a cricket.")],
            Page(Place.Theatre,
                Friend("owl", -640, Pose.Explain, 1.2f, -430),
                Ant(-130, Pose.Wave, 1.5f, y: -430),
                Cricket(520, Pose.Wave, 1.3f, y: -430))),
        ([("owl", "The ant worked all summer.")],
            Stage(summer,
                Friend("owl", -760, Pose.Read, 1.05f),
                Pic("☀️", 480, 280, 190),
                Friend("pip", -330, Pose.Cheer, 1.05f).Feels(Feeling.Effort).Moves(230, Ground, .3f, 2.2f),
                Tilted(Pic("🌽", -330, 230, 430), -50).Moves(230, 230, .3f, 2.2f))),
        ([("owl", "The cricket sang all day.")],
            Stage(summer,
                Friend("owl", -760, Pose.Read, 1.05f),
                Cricket(-80, Pose.PlayTheGuitar, 1.2f),
                Pic("🌽", 330, -160, 330).Rocks(14),
                Pic("🌽", 560, -160, 330).Rocks(-14))),
        ([("pip angry", "You are lazy! Carry something!"), ("owl", "That's what the ant said.")],
            Stage(summer,
                Friend("owl", -760, Pose.Read, 1.05f),
                Ant(-230, Pose.Point, 1.35f).Feels(Feeling.Angry),
                Cricket(330, Pose.PlayTheGuitar, 1.2f))),
        ([("fox surprised", "Lazy? I sing for your feet!")],
            Stage(summer,
            [
                Ant(-330, Pose.Stand, 1.35f).Feels(Feeling.Surprised),
                .. LittleAnts(5, 760, 170, Pose.Walk).Select((ant, i) => ant.Moves(-60 + i * 150, Ground - 60, 0, 3.2f)),
                Cricket(360, Pose.PlayTheGuitar, 1.25f),
            ])),
        ([("owl", "In autumn he slept under a leaf.")],
            Stage(autumn,
                Friend("owl", -760, Pose.Read, 1.05f),
                Cricket(80, Pose.Lie, 1.2f).Feels(Feeling.Asleep),
                Pic("🍂", 60, -130, 470).Moves(1100, 260, 1.2f, 1).Turns(200, 1.2f, 1),
                Pic("🍁", -350, -330, 430).Moves(60, -130, 2.2f, .7f))),
        ([("owl", "Then it snowed.")],
            Stage(winter,
            [
                Friend("owl", -760, Pose.Read, 1.05f),
                Cricket(120, Pose.PlayTheGuitar, 1.15f).Feels(Feeling.Scared),
                Flat("ice", 120, -90, 560, 620, "#9AD6F5A0", 60),
                Flat("gleam", -60, 30, 40, 280, "#FFFFFFB0", 20),
                .. Snow(),
            ])),
        ([("fox hungry", "Do you have a little corn for me?")],
            Stage(winter,
                Cricket(-60, Pose.Knock, 1.3f).Feels(Feeling.Hungry),
                Pic("❄️", -520, 260, 90),
                Pic("❄️", 520, 200, 90))),
        ([("pip", "It's you, at last! It's so quiet here.")],
            Stage("#FFE9C2",
            [
                Cricket(-560, Pose.Stand, 1.1f).Feels(Feeling.Surprised),
                Ant(-230, Pose.OpenADoor, 1.3f),
                .. LittleAnts(4, 120, 170, Pose.Wave),
            ])),
        ([("pip shy", "I said \"lazy\", and I'm sorry."), ("pip happy", "Come in and sing for us!")],
            Stage("#FFE9C2", Cricket(-300, Pose.Cheer, 1.2f), Ant(260, Pose.Hold, 1.4f, "🥣"))),
        ([("owl", "So he sang, and they danced, and the whole house jumped.")],
            Page(Place.Theatre,
            [
                Group("house", 0, -40, 1200, 720,
                    Flat("wall", 0, -20, 1180, 600, "#FFE9C2", 30),
                    Flat("roof", 0, 300, 1300, 100, Color.Red, 40),
                    Cricket(-230, Pose.Sing, 1, y: -300),
                    Ant(100, Pose.Dance, 1.1f, y: -300),
                    Ant(330, Pose.Dance, .6f, y: -300),
                    Ant(480, Pose.Dance, .6f, y: -300)).Moves(0,
                    20,
                    .3f,
                    .25f).Moves(0,
                    -40,
                    .6f,
                    .2f).Moves(0,
                    20,
                    1,
                    .25f).Moves(0,
                    -40,
                    1.3f,
                    .2f).Moves(0,
                    20,
                    1.7f,
                    .25f).Moves(0,
                    -40,
                    2,
                    .2f),
                Friend("owl", -790, Pose.Read),
            ])),
        ([("owl tired", "The end. May I come in, too?")],
            Stage(winter,
                Friend("owl", 0, Pose.Read, 1.25f).Feels(Feeling.Worried),
                Pill("shade", 0, -275, 860, 360, "#BFD9EE"),
                Pill("shade", -210, -185, 350, 250, "#BFD9EE"),
                Pill("shade", 220, -195, 350, 240, "#BFD9EE"),
                Pill("snow", 0, -285, 820, 350, Color.White),
                Pill("snow", -205, -200, 320, 230, Color.White),
                Pill("snow", 215, -210, 320, 220, Color.White),
                Pill("shade", 0, 245, 270, 100, "#BFD9EE"),
                Pill("on her head", 0, 252, 250, 90, Color.White))));

    public Node V2()
    {
        (string Line, Node Page)[] year =
        [
            ("In spring the cricket sang for the flowers. They opened.",
                Page(Place.Hills,
                [
                    Cricket(-420, Pose.Sing, 1.25f),
                    .. Enumerable.Range(0, 5).Select(i => Pic("🌷", 20 + i * 180, -210, 250).Comes(.4f + i * .5f)),
                ])),
            ("In summer he worked, too. He carried one grain of corn!",
                Page(Place.Farm, Cricket(-500, Pose.Carry, 1.25f, "🌽").Feels(Feeling.Tired).Walks(60, .2f), Pic("☀️", 560, 330, 220))),
            ("\"Well done,\" said the ant, and gave him a medal.",
                Page(Place.Farm,
                    Cricket(330, Pose.Cheer, 1.25f).Feels(Feeling.Proud),
                    Pic("🥇", 330, -110, 230).Comes(1.4f),
                    Ant(-330, Pose.Clap, 1.4f))),
            ("In autumn he slept in a pumpkin.",
                Page(
                    new Backdrop(Place.Hills, Mood.Evening),
                    Cricket(60, Pose.Stand, 1.1f, y: -230).Feels(Feeling.Asleep),
                    Pic("🎃", 60, -160, 600),
                    Pic("🔔", -330, -60, 130))),
            ("In winter he was never cold again.",
                Page(Place.LivingRoom,
                [
                    Cricket(0, Pose.SleepInBed, 1.1f).Feels(Feeling.Asleep),
                    .. LittleAnts(3, -800, 170),
                    .. LittleAnts(3, 460, 170),
                ])),
        ];
        Sentence[] asked =
        [
            new("The cricket [sang] to the tulips.",
                "worked, slept",
                Page(Place.Hills, Cricket(-300, Pose.Stand, 1.5f), Pic("🌷", 220, -150, 380), Pic("🌷", 560, -150, 380))),
            new("He [worked] for five minutes.", "gave, said",
                Page(Place.Farm, Cricket(0, Pose.Carry, 1.6f, "🌽").Feels(Feeling.Tired), Pic("⏱️", 620, 210, 380))),
            new("The ant [gave] him a medal.", "slept, said",
                Page(Place.Farm, Pic("🥇", 0, 130, 560), Ant(-560, Pose.Point, 1.7f), Cricket(560, Pose.Stand, 1.4f))),
            new("He [slept] until the first snow.",
                "gave, said",
                Page(new Backdrop(Place.Hills, Mood.Night), Pic("🎃", 0, -40, 860), Pic("❄️", 600, 330, 170))),
            new("\"Come in,\" [said] the ant.", "slept, gave", Page(Place.Street, Ant(-260, Pose.OpenADoor, 1.8f), Cricket(560, Pose.Stand, 1.4f))),
            new("Nobody was [lazy] but Bear.", "early, green", Page(Place.Meadow, Pic("spade", 0, 0, 800), Pic("🕸️", 60, -60, 620))),
        ];
        var part = new C8_L07_V2
        {
            contentList = [.. year.Select(y => y.Line)],
            clipList = Spoken(year.Select(y => y.Line)),
            correctAnswerList = [.. Enumerable.Range(0, asked.Length)],
            correctTextList = [.. asked.Select(a => a.Whole)],
            correctClipList = Spoken(asked.Select(a => a.Whole)),
        };
        return GapTales.Of(part, Place.Hills, [.. year.Select(y => y.Page)], asked);
    }

    public Node V3() => TellAndAsk(
    [
        Taught("worked", "The ant worked from six to six.", "Her hands were tired in the evening."),
        Taught("sang", "The cricket sang in the shower.", "It was wet and very loud. What did the cricket do?"),
        Taught("slept", "The cricket slept in my bed.", "Zzz … Hey, that's my pillow!"),
        Taught("gave", "The ant gave him her soup.", "Now his hands are warm, and hers are empty."),
        Taught("said", "\"Thank you,\" said Owl.", "Two friendly words! What did Owl do with them?"),
        Taught("lazy", "Bear is lazy even in his dreams.", "He wants to get up, but not this week."),
    ], Telling.Photos).ToldOn(
        Page(Place.Farm, Ant(-90, Pose.Carry, .82f, "🌽").Feels(Feeling.Tired), Pic("🌽", 150, -240, 190), Pic("🌽", 260, -240, 190), Pic("🌽", 205, -120, 190)),
        Page(Place.Bathroom, Cricket(60, Pose.Sing, .72f), Pic("🚿", -90, 110, 210), Pic("🫧", 300, -100, 130).Comes(.4f), Pic("🫧", -190, -180, 150).Comes(.8f)),
        Page(Place.Bedroom, Cricket(65, Pose.SleepInBed, .85f)),
        Page(Place.Snow, Cricket(-110, Pose.Cheer, .72f).Feels(Feeling.Yummy), Ant(220, Pose.Hold, .82f, "🥣")),
        Page(Place.Library, Friend("owl", 0, Pose.Bow, .8f), Pic("💬", 250, 40, 220).Comes(.4f)),
        Page(Place.Garden, Pic(Lazy, 65, -110, 520)));

    // Owl's book lies open: summer is on its left page, winter on its right one.
    public Node V4() => AskedPlaces.Of(new C8_L07_V4(), Place.Room, "Do you remember the story? Here are its pictures.",
        [
            Host(),
            Flat("cover", 170, 45, 1570, 800, "#A9563C", 40),
            Flat("summer", -205, 150, 740, 560, "#BFE8FF", 20),
            Flat("meadow", -205, -190, 740, 270, "#8BD46A", 20),
            Flat("winter", 545, 150, 740, 560, "#34427F", 20),
            Flat("snowfield", 545, -190, 740, 270, "#F2F8FF", 20),
            Flat("wall", 640, -85, 520, 440, "#FFE9C2", 20),
            Flat("upstairs", 640, -70, 520, 20, "#C08552", 0),
            Flat("roof", 640, 150, 580, 60, "#C24A3C", 24),
            Flat("bed", 640, -35, 280, 50, "#A9704A", 16),
        ],
        [
            ("The ant was small and strong.", Playing("ant", -290, -10, 230, 210, Pic("🐜", -290, -10, 240),
                Pic("🐜", -290, -10, 240), Pic("🪨", -270, 0, 190).Moves(-270, 150, .1f, .5f))),
            ("She had two hundred grains of corn.", Playing("corn", -460, -190, 210, 260, Pic("🌽", -460, -190, 270),
                InRows(9, 3, 80, 90, -440, -160).Select((at, i) => Pic("🌽", at.X, at.Y, 150).Comes(i * .12f)))),
            ("The cricket gave his guitar a name.", Playing("guitar", -130, -200, 230, 260, Pic("🎸", -130, -200, 280),
                Cricket(-130, Pose.PlayTheGuitar, .7f, y: -320), Pic("🎶", 40, 20, 130).Comes(.4f))),
            ("It was hot, and she worked.", Playing("sun", "☀️", -450, 290, 230, sun => sun.Grows(1.35f, .1f, .5f).Turns(90, .1f, 2), Pic("💦", -180, 110, 110).Comes(.6f))),
            ("He slept under it.", Playing("leaf", 65, -180, 200, 230, Pic("🍁", 65, -180, 230),
                Pic("🦗", 65, -260, 210), Pic("🍁", 65, -160, 230), Pic("💤", 110, -20, 110).Comes(.4f))),
            ("\"That's mine!\" said the wind.", Playing("wind", 0, 240, 280, 240, Pic("blowing-cloud", 0, 240, 290),
                Pic("blowing-cloud", 0, 240, 290).Wobbles(8, .1f), Pic("🍁", -130, 180, 150).Moves(-480, 60, .1f, 1.4f).Turns(300, .1f, 1.4f))),
            ("It was cold, and he sang no more.", Playing("snow", "❄️", 270, 160, 190, snow => snow.Turns(120, 0, 2), Snowing(270, 160))),
            ("He knocked, and his nose was blue.", Playing("door", 450, -180, 150, 270, Pic("🚪", 450, -175, 270),
                Pic("🚪", 450, -175, 270).Wobbles(4, .2f).Wobbles(4, .8f), Cricket(290, Pose.Point, .5f, y: -320).Feels(Feeling.Hungry))),
            ("It was corn soup, of course.", Playing("soup", 600, -240, 140, 150, Pic("🥣", 600, -245, 140),
                Pic("🥣", 600, -245, 140), Pic("🌽", 600, 100, 110).Moves(600, -190, .1f, .5f), Pic("smoke", 600, -110, 130).Comes(.7f))),
            ("The ants gave him a warm blanket.", Playing("blanket", 640, 30, 240, 160, Duvet(640, 20, 260, 110, Color.Blue),
                Pic("🦗", 640, 85, 170), Duvet(640, 0, 260, 110, Color.Blue), Pic("🐜", 460, -10, 110).Comes(.2f), Pic("🐜", 820, -10, 110).Comes(.4f))),
            ("The fire sang, too.", Playing("stove", 800, -200, 170, 220, Stove(Pic("🔥", 800, -215, 120)),
                Stove(Pic("🔥", 800, -215, 120).Hops()), Pic("🎶", 800, -30, 120).Comes(.3f))),
            ("The moon looked in and clapped.", Playing("moon", "🌙", 790, 300, 190, moon => moon.Wobbles(14, .1f).Wobbles(14, .7f), Pic("👏🏻", 650, 270, 130).Comes(.2f))),
        ],
        ("It was his bed, and then it was gone.", "leaf", "It fell from a tree."),
        ("She had two hundred of them, all yellow.", "corn", "It grows in a field."),
        ("It was white on the roof and on Owl.", "snow", "It's cold."),
        ("It was hot and yellow, and it was in a bowl.", "soup", "You need a spoon."),
        ("It has strings. He called it Susan.", "guitar", "You play it."),
        ("It took his hat, his leaf and his song.", "wind", "You can't see it."),
        ("Knock, knock! \"Who's there?\"", "door", "You open it."),
        ("It was soft, and his cold feet were under it.", "blanket", "It lay on his bed."));

    static Node Stove(Node fire) => AsOne(Flat("stove", 800, -200, 160, 200, "#4A4F5E", 24), Flat("oven", 800, -215, 120, 130, "#2B2338", 20), fire);

    static IEnumerable<Node> Snowing(float x, float y) => Enumerable.Range(0, 6).Select(i => Pic("❄️", x - 100 + i * 40, y, 50).Moves(x - 100 + i * 40, -280, i % 3 * .3f, 1.5f));

    static readonly string[] words = ["slept", "gave", "worked", "lazy", "sang", "said"];

    // Each word is a card, and the place for them has it, too. With the word comes what it says: one picture gives way to another.
    static Node TakeWords(PictureDrags part, float width, Node gap, Func<Node, Node> framed, params IReadOnlyList<(string Line, string Answer, Node Before, Node After)> asked)
    {
        part.problems = [.. asked.Select(a => Ask(a.Line, $"{a.Answer},gap"))];
        part.dragItems = [.. words.Select(w => new Card { _identifier = w, _rightdescription = w, _rightaudio = Spoken(w) })];
        part.dragItemList = [.. words.Select(w => DragCard(w, width, 122, longest: 6))];
        PlacesFor(part, gap.With(words.Select(word => Later(word, Text(word, 78, 0, 0, gap.Width - 20, color: Color.Green.Darker(.3f), weight: 800).With(
            Turning(asked.Select(a => a.Answer == word ? framed(a.After) : AsOne())).At(-gap.Position.X, -gap.Position.Y))))));
        return Turning(asked.Select(a => framed(a.Before)));

        static Node Turning(IEnumerable<Node> pictures) => Group("pictures", 0, 0, 0, 0, [new TurnsWithQuestions(), .. pictures.Select(p => Later(p))]);
    }

    public Node V5()
    {
        var part = new C8_L07_V5();
        var pictures = TakeWords(part, 270, Gap("gap", 400, 170).At(690, 150), page => Photo(page, -40, 150, 980),
            ("He … until it was dark.", "worked",
                Page(Place.Garden, Friend("dad", -200, Pose.Dig, 1.1f), Pic("☀️", 600, 300, 240)),
                Page(new Backdrop(Place.Garden, Mood.Night), [Friend("dad", -420, Pose.Dig, 1.1f).Feels(Feeling.Tired), .. Planted(5)])),
            ("She … so high that the mirror cracked.", "sang",
                Page(Place.Bathroom, Friend("grandma", -260, Pose.Shout, 1.3f), Pic("🚿", -560, 250, 330), Pic("🪞", 460, 20, 560)),
                Page(Place.Bathroom, Friend("grandma", -260, Pose.Sing, 1.3f), Pic("🚿", -560, 250, 330), Pic("🪞", 460, 20, 560).Trembles(), Pic("💥", 460, 60, 330).Comes(.7f))),
            ("Jun … on page two.", "slept",
                Page(Place.Room, Friend("jun", 0, Pose.Read, 1.5f).Feels(Feeling.Asleep), Pic("💤", 400, 230, 330)),
                Page(Place.Room, Friend("jun", -40, Pose.SleepInBed, 1.5f), Pic("📖", 560, 260, 300).Turns(20, .1f))),
            ("Mei … Mouse a cake.", "gave",
                Page(Place.Party, Friend("mei", -330, Pose.Hold, 1.35f, holds: "🎂"), Friend("mouse", 360, Pose.Stand, 1.6f).Feels(Feeling.Hungry)),
                Page(Place.Party, Friend("mei", -330, Pose.Clap, 1.35f), Friend("mouse", 360, Pose.Hold, 1.6f, holds: "🎂").Feels(Feeling.Happy))),
            ("\"I have four kings,\" he …", "said",
                Page(Place.Circus, Friend("zarir", 0, Pose.Mouth, 1.4f), Pic("🃏", 420, -160, 270)),
                Page(Place.Circus, [Friend("zarir", 0, Pose.Cheer, 1.1f), .. SideBySide(4, 400).Select((x, i) => Pic("🤴🏻", x, 300, 270).Comes(i * .2f))])),
            ("He was too … to move.", "lazy",
                Page(Place.Meadow, Pic(Lazy, 0, -20, 850)),
                Page(Place.Meadow, Pic(Lazy, 0, -20, 850), Pic("🪺", -330, 330, 230).Comes(.1f), Pic("🐌", -900, -280, 200).Moves(700, -280, 0, 3))),
            ("They … all night long.", "sang",
                Page(new Backdrop(Place.River, Mood.Night), [.. SideBySide(3, 480).Select(x => Friend("🐾🐸", x, Pose.Cheer, 1)), Pic("🎵", 0, 330, 260)]),
                Page(new Backdrop(Place.River, Mood.Night), SideBySide(3, 480).SelectMany((x, i) => new[] { Friend("🐾🐸", x, Pose.Cheer, 1).Hops(i * .2f), Pic("🎶", x, 300, 230).Comes(i * .2f) }))),
            ("Snail … like a log.", "slept",
                Page(Place.Bedroom, Pic("🐌", 20, 30, 520), Pic("open-box", 0, -180, 660)),
                Page(new Backdrop(Place.Bedroom, Mood.Night), Pic("🪨", 20, 150, 430), Pic("open-box", 0, -180, 660), Pic("💤", 330, 260, 260).Comes(.2f))));
        return On(Place.Kitchen, Scene(part,
            Friend("mum", -740, Pose.Point, 1.05f),
            Flat("frame", -40, 150, 1016, 588, Color.White, 44),
            pictures,
            part.slotItemList[0],
            Group("cards", 0, -255, 0, 0, part.dragItemList.Select((card, i) => Home(card, (i - 2.5f) * 296, 0)))));
    }

    static IEnumerable<Node> Planted(int count) => Enumerable.Range(0, count).Select(i => Pic("🌷", 20 + i * 170, -220, 240).Comes(i * .15f));

    public Node V6() => Song("fox,pip",
        ("The ant worked hard in the summer sun.",
            Page(Place.Farm,
                Pic("☀️", 600, 330, 240),
                Ant(-560, Pose.Carry, 1.4f, "🌽").Walks(300),
                Pic("🐜", -820, -270, 190).Moves(20, -270, 0, 2),
                Pic("🐜", -1020, -270, 190).Moves(-190, -270, 0, 2))),
        ("The cricket sang, and it was fun!",
            Page(Place.Farm,
                Cricket(-300, Pose.PlayTheGuitar, 1.3f),
                Pic("🌽", 240, -190, 330).Hops(),
                Pic("🌽", 520, -190, 330).Hops(.5f))),
        ("The snow came down, the night was long.",
            Page(new Backdrop(Place.Snow, Mood.Night),
            [
                Pic("🏠", 430, -30, 720),
                Flat("window", 517, 0, 120, 120, "#FFE27A", 20),
                Cricket(-380, Pose.Stand, 1.15f).Feels(Feeling.Sad),
                .. Snow(),
            ])),
        ("She gave him soup, he gave her a song.",
            Page(Place.LivingRoom, Ant(-330, Pose.Hold, 1.45f, "🥣"), Cricket(330, Pose.Sing, 1.3f))),
        ("\"Lazy?\" she said. \"Oh no, my dear!",
            Page(Place.LivingRoom,
                Ant(-420, Pose.Point, 1.4f),
                Pic("armchair", -400, -130, 480).Moves(60, -130, .2f, .9f),
                Cricket(540, Pose.Stand, 1.25f).Feels(Feeling.Surprised))),
        ("We need a song like yours in here!\"",
            Page(Place.LivingRoom,
            [
                Cricket(0, Pose.PlayTheGuitar, 1.35f),
                Ant(-460, Pose.Dance, 1.4f),
                .. Enumerable.Range(0, 4).Select(i => Pic("🐜", 360 + i * 150, -250, 170).Hops(i * .2f)),
            ])));

    public Node V7()
    {
        (string Line, Sprite? Picture, Sprite? With)[] asked =
        [
            ("It's cold, and the singers are still outside. Bring them in!", null, null),
            ("The cricket sang here a minute ago. Where is he?", "🦗", "🎸"),
            ("The ladybird gave away her scarf.", "🐞", null),
            ("The bee slept on a snowball.", "🐝", "❄️"),
            ("\"I'm not lazy, I'm frozen,\" said the beetle.", "🪲", "🧊"),
            ("The ant worked even in the snow.", "🐜", "spade"),
            ("And there's a butterfly with a woolly hat!", "🦋", "woolly-hat"),
        ];
        int[] order = [0, 4, 1, 6, 2, 5, 3];
        Vector2[] places = [.. InRows(7, 4, 290, 300, -390, -70)];
        var part = new C8_L07_V7 { _rightAudio = Spoken("In you come!"), _wrongAudio = Spoken("Not yet. Listen again!") };
        part.items = [.. asked.Select((a, i) => new CatchItem
        {
            _text = a.Line,
            _audio = Spoken(a.Line),
            _item = a.Picture is null ? null : NetGames.Small(part, a.Picture, places[order[i]], a.With),
        })];
        part.shelter = Group("by the stove", 700, -10, 0, 0,
            asked.Select((a, i) => Later(Pic(a.Picture ?? "🔥", -130 + (i + 2) % 3 * 130, i > 3 ? -140 : 0, 130))));
        return On(Place.Snow, Scene(part,
            new Backdrop(Place.Snow, Mood.Evening | Mood.Snow),
            Group("house", 620, 30, 720, 760,
                Flat("wall", 0, -90, 660, 580, "#C98E5C", 30),
                Flat("room", 0, -110, 590, 500, "#FFE9C2", 24),
                Flat("roof", 0, 240, 780, 130, "#B8323A", 50),
                Flat("snow", 0, 310, 790, 60, Color.White, 30),
                Pic("🔥", 200, -285, 150)),
            Ant(400, Pose.Hold, .78f, "🥣", -320),
            part.shelter,
            Group("singers", 0, 0, 0, 0, [.. part.items.Select(i => i._item), NetGames.Small(part, "⛄", places[0])])));
    }

    public Node V8()
    {
        var part = new C8_L07_V8
        {
            right_clip = Spoken(
            [
                "She worked, and then she worked again.",
                "His song had a hundred verses.",
                "He slept, and the wind was rude.",
                "She gave him two bowls.",
                "\"Come in,\" she said, \"and close the door.\"",
                "\"Tomorrow,\" he says. Or next year.",
                "They sang in the rain.",
                "She worked like an ant.",
                "An owl sleeps in the daytime.",
                "She gave them to her friends.",
            ]),
        };
        // A snow globe is round, and the middle of a page lies in it.
        var pictures = TakeWords(part, 228, Gap("gap", 430, 140).At(620, 150),
            page => Group("globe", 20, 165, 606, 606, new Mask { Radius = 303 }, Photo(page, 0, 0, 1078)),
            ("What did the ant do all summer?", "worked",
                Page(Place.Farm, Ant(-60, Pose.Stand, 1.3f), Pic("🌽", 290, -150, 330), Pic("☀️", 230, 330, 200)),
                Page(Place.Farm, Ant(-60, Pose.Carry, 1.3f, "🌽"), Pic("🌽", 240, -190, 260).Comes(.2f), Pic("🌽", 330, -60, 260).Comes(.5f))),
            ("What did he do all day?", "sang",
                Page(Place.Hills, Cricket(0, Pose.Hold, 1.2f, "🎸")),
                Page(Place.Hills, Cricket(0, Pose.PlayTheGuitar, 1.2f), Pic("🎶", -300, 200, 180).Comes(.1f), Pic("🌷", 300, -220, 230).Hops())),
            ("What did he do in autumn?", "slept",
                Page(new Backdrop(Place.Hills, Mood.Evening), Cricket(0, Pose.Stand, 1.15f).Feels(Feeling.Tired), Pic("🍁", 310, -220, 280)),
                Page(new Backdrop(Place.Hills, Mood.Night), Pic("🦗", 0, -230, 430), Pic("🍁", 0, -110, 560), Pic("💤", 230, 230, 220).Comes(.2f))),
            ("He was hungry. What did she do with the soup?", "gave",
                Page(Place.Snow, Cricket(-230, Pose.Stand, .95f).Feels(Feeling.Hungry), Ant(230, Pose.Hold, 1.1f, "🥣")),
                Page(Place.Snow, Cricket(-230, Pose.Hold, .95f, "🥣").Feels(Feeling.Yummy), Ant(230, Pose.Clap, 1.1f))),
            ("\"You're late!\" she …", "said",
                Page(Place.Snow, Ant(-90, Pose.Shout, 1.25f), Pic("🚪", 290, -60, 520)),
                Page(Place.LivingRoom, Ant(210, Pose.Point, 1.1f), Cricket(-220, Pose.Wave, .95f), Pic("💬", 0, 340, 190).Comes(.1f))),
            ("Why are there spiders on his spade?", "lazy",
                Page(Place.Meadow, Pic(Lazy, 0, -20, 720)),
                Page(Place.Meadow, Pic(Lazy, 0, -20, 720), Pic("🕷️", 220, 440, 150).Moves(220, 60, .1f, 1), Pic("💤", -200, 300, 200).Comes(.3f))),
            ("Nobody had a quiet night. What did they do?", "sang",
                Page(new Backdrop(Place.River, Mood.Night), SideBySide(2, 420).Select(x => Pic("🐸", x, -100, 370))),
                Page(new Backdrop(Place.River, Mood.Night | Mood.Rain), SideBySide(2, 420).SelectMany(x => new[] { Pic("🐸", x, -100, 370).Hops(), Pic("🎶", x, 260, 180).Comes(.2f) }))),
            ("Her hands are full of earth. What did she do?", "worked",
                Page(Place.Garden, Friend("pip", 0, Pose.Stand, 1.35f).Dressed(hands: "#7A5230").Feels(Feeling.Tired)),
                Page(Place.Garden, Friend("pip", -200, Pose.Dig, 1.3f), Pic("🌳", 260, -60, 480).Comes(.3f))),
            ("Why did nobody see her at noon?", "slept",
                Page(Place.Forest, Pic("🌳", 0, -20, 760), Pic("nightcap", 0, 180, 230), Pic("☀️", 300, 330, 190)),
                Page(Place.Forest, Pic("🌳", 0, -20, 760), Friend("owl", 0, Pose.Stand, .9f, -150).Feels(Feeling.Asleep), Pic("💤", 230, 250, 190).Comes(.2f))),
            ("There were six pieces. What did she do with five?", "gave",
                Page(Place.Party, Friend("grandma", -130, Pose.Stand, 1.15f), Pic("🍰", 260, -190, 260)),
                Page(Place.Party, Friend("mouse", -300, Pose.Eat, 1.05f, holds: "🍰"), Friend("grandma", 0, Pose.Clap, .95f), Friend("mei", 300, Pose.Eat, .9f, holds: "🍰"))));
        return WithCounter(On(Place.Snow, Scene(part,
        [
            Host(),
            Flat("foot", 20, -138, 500, 80, "#A9704A", 40),
            Pill("rim", 20, 165, 640, 640, "#6FB4DF"),
            pictures,
            .. Enumerable.Range(0, 7).Select(i => Pic("❄️", -170 + i * 56, 400, 40).Moves(-170 + i * 56, -75 + i % 3 * 26, i * .7f, 4)),
            part.slotItemList[0],
            Group("cards", 205, -255, 0, 0, part.dragItemList.Select((card, i) => Home(card, (i - 2.5f) * 242, 0))),
        ])), part, Grows.Snowman);
    }
}
