using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>The friends play the ant and the cricket. The ant's house is so quiet without him that he gets soup, a blanket and a stage.</summary>
public sealed partial class C8_L07 : Lesson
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
            Cricket(-150, Pose.Hold, .8f, "🥣", -290),
            Ant(155, Pose.Point, .95f, y: -290),
        ]);
        Sprite.Paint(Said, () =>
        [
            Friend("owl", -110, Pose.Explain, .95f, -290),
            Speaks("Thank you!", 90, 215, 350),
        ]);
        Sprite.Paint(Lazy, () =>
        [
            Pic("hammock", -40, -40, 580),
            Friend("bear", -40, Pose.Lie, .6f, -72).AtIt().Feels(Feeling.Asleep),
            Pic("spade", 235, -130, 270),
            Pic("🕸️", 215, -30, 200),
        ]);
    }

    static Node Speaks(string words, float x, float y, float width) => AsOne(
        Scenic.Cut(FormattableString.Invariant($"M {x - width * .3f} {-y + 40} L {x - width * .42f} {-y + 150} L {x - width * .08f} {-y + 50} Z"), 8, Color.White, Color.White),
        Scenic.Oval(x, y, width, width * .5f, Color.White, "#E6EEF8"),
        Text(words, width * .155f, x, y, width, weight: 800));

    static Node Tilted(Node thing, float angle)
    {
        thing.Angle = angle;
        return thing;
    }

    static Node Ant(float x, Pose pose = Pose.Stand, float size = 1.3f, Sprite? holds = null, float y = Ground) =>
        Friend("pip", x, pose, size, y, holds).Dressed("#9A5A44").OnFace(Pic(Feelers, 0, 0, 0), -.63f, .6f);

    // Who lies has the feelers in the pillow.
    static Node Cricket(float x, Pose pose = Pose.Stand, float size = 1.15f, Sprite? holds = null, float y = Ground)
    {
        var fox = Friend("fox", x, pose, size, y, holds).Dressed("#6CCB5F", "#3F8B45");
        return pose is Pose.Lie or Pose.SleepInBed ? fox : fox.OnFace(Pic(Feelers, 0, 0, 0), -.6f, .55f);
    }

    // The tale is played on a stage: a painted landscape hangs behind everybody, and Owl reads in front of it.
    static Node Stage(Backdrop painted, params IEnumerable<IPiece?> with) => Page(Place.Theatre,
    [
        Group("backcloth", 0, 90, 1440, 720, new Mask { Radius = 24 }, Landscape(painted, .8f, 0, 40)),
        .. with,
    ]);

    static Node Reader => Friend("owl", -800, Pose.Read, .95f, -420);

    static IEnumerable<Node> Snow() => Enumerable.Range(0, 12).Select(i => Pic("❄️", -620 + i * 112, 460, 70).Moves(-600 + i * 112, -290, i % 4 * .4f, 2.6f));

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
                Page(Place.Farm, Cricket(-500, Pose.Carry, 1.2f, "🌽").Feels(Feeling.Tired).Walks(0, .2f), Ant(600, Pose.Clap, 1.1f).Feels(Feeling.Surprised))),
            ("\"Well done,\" said the ant, and gave him a medal.",
                Page(Place.Farm,
                    Cricket(330, Pose.Cheer, 1.25f).Feels(Feeling.Proud),
                    Pic("🥇", 330, -110, 230).Comes(1.4f),
                    Ant(-330, Pose.Clap, 1.4f))),
            ("In autumn he slept in a pumpkin.",
                Page(
                    new Backdrop(Place.Hills, Mood.Evening),
                    Cricket(60, Pose.Stand, 1.05f, y: -240).Feels(Feeling.Asleep),
                    Pic("🎃", 60, -170, 620),
                    Pic("💤", 360, 230, 190).Comes(.4f),
                    Pic("🎃", -560, -250, 300),
                    Pic("🎃", 700, -260, 260))),
            ("In winter he was never cold again.",
                Page(Place.LivingRoom,
                [
                    Cricket(0, Pose.SleepInBed, 1.1f).Feels(Feeling.Asleep),
                    Ant(-640, Pose.Hold, 1.1f, "🥣"),
                    .. SideBySide(2, 210).Select(x => Ant(680 + x, Pose.Hush, .8f)),
                ])),
        ];
        Sentence[] asked =
        [
            new("The cricket [sang] to the tulips.",
                "worked, slept",
                Page(Place.Hills, Cricket(-260, Pose.Sing, .95f), Pic("🌷", 260, -150, 400).Rocks(12), Pic("🌷", 600, -150, 400).Rocks(-12)),
                Page(Place.Hills, [Cricket(-420, Pose.PlayTheGuitar, 1.15f), .. SideBySide(4, 250).Select((x, i) => Pic("🌷", 330 + x, -60, 620).Rocks(i % 2 * 24 - 12))])),
            new("He [worked] for five minutes.", "gave, said",
                Page(Place.Farm, Cricket(-160, Pose.Carry, .95f, "🌽").Feels(Feeling.Tired), Pic("⏱️", 420, -90, 440)),
                Page(Place.Farm, Cricket(-160, Pose.Lie, 1.15f).Feels(Feeling.Asleep), Pic("🌽", -60, 60, 430).Floating(), Ant(560, Pose.Shrug, 1.2f).Feels(Feeling.Surprised))),
            new("The ant [gave] him a medal.", "slept, said",
                Page(Place.Farm, Ant(-300, Pose.Clap, 1.05f), Cricket(260, Pose.Cheer, .95f).Feels(Feeling.Proud), Pic("🥇", 260, -150, 250)),
                Page(Place.Farm, Cricket(-300, Pose.Fall, 1.1f).Feels(Feeling.Surprised), Pic("🥇", 300, -30, 860), Ant(760, Pose.Laugh, .9f))),
            new("He [slept] until the first snow.",
                "gave, said",
                Page(new Backdrop(Place.Hills, Mood.Night), Cricket(0, Pose.Stand, .82f, y: -260).Feels(Feeling.Asleep), Pic("🎃", 0, -200, 480), Pic("💤", 300, 130, 190), Pic("❄️", -560, 130, 170), Pic("❄️", 660, 20, 150)),
                Page(new Backdrop(Place.Snow, Mood.Snow), Cricket(0, Pose.Shoulders, 1.1f, y: -200).Feels(Feeling.Scared).Meant(), Pic("🎃", 0, -170, 640), Pic("snowdrift", 0, -400, 1100), Friend("🐧", 620, Pose.Wave, .9f))),
            new("\"Come in,\" [said] the ant.", "slept, gave", Page(Place.LivingRoom, Ant(60, Pose.OpenADoor, 1.05f), Cricket(-430, Pose.Wave, .95f).FacingRight()),
                Page(Place.LivingRoom, Pic("armchair", -60, -130, 680), Cricket(-60, Pose.Eat, 1.05f, "🥣", -270).Wears(Clothes.Scarf).Feels(Feeling.Yummy), Ant(-600, Pose.Clap, 1.2f), Ant(500, Pose.Dance, .9f))),
            new("Nobody was [lazy] but Bear.", "early, green", Page(Place.Meadow, Pic(Lazy, 40, -60, 640)),
                Page(new Backdrop(Place.Meadow, Mood.Snow), Pic(Lazy, 40, -20, 840), Pic("snowdrift", 20, 40, 420).Floating(), Pic("🪺", -260, 380, 230).Floating())),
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
    ],
    [
        Page(Place.Farm, Ant(-90, Pose.Carry, .82f, "🌽").Feels(Feeling.Tired), Pic("🌽", 150, -240, 190), Pic("🌽", 260, -240, 190), Pic("🌽", 205, -120, 190)),
        Page(Place.Bathroom, Cricket(60, Pose.Sing, .72f), Pic("🚿", -90, 110, 210), Pic("🫧", 300, -100, 130).Comes(.4f), Pic("🫧", -190, -180, 150).Comes(.8f)),
        Page(Place.Bedroom, Cricket(65, Pose.SleepInBed, .85f)),
        Page(Place.Snow, Cricket(-110, Pose.Hold, .72f, "🥣").Feels(Feeling.Yummy), Ant(230, Pose.Point, .88f)),
        Page(Place.Library, Friend("owl", -70, Pose.Explain, .8f), Speaks("Thank you!", 200, 60, 330)),
        Page(Place.Garden, Pic(Lazy, 65, -110, 520))
    ],
    [
        // In winter it was the other way round.
        View(Place.Farm, 1.3f, Mood.Evening, Ant(0, Pose.Carry, 1.4f, "🌽", -400).Feels(Feeling.Effort), Pic("🌽", -330, -230, 330), Pic("🌽", 330, 900, 330).Moves(330, -230, .3f, .6f)),
        View(Place.Bathroom, 1.3f, Mood.Evening, Cricket(0, Pose.Sing, 1.2f, null, -400), Pic("🚿", -280, 260, 360).Floating(), Pic("🫧", 280, -60, 260).Floating().Moves(330, 500, .2f, 2)),
        View(Place.Garden, 1.3f, Mood.Night, Cricket(0, Pose.SitOnTheGround, 1.25f, null, -390).Feels(Feeling.Asleep), Pic("💤", 260, 260, 240).Floating().Comes(.3f), Ant(-640, Pose.Stand, 1.2f, null, -400).Moves(-400, -400, .4f, .8f)),
        View(Place.LivingRoom, 1.3f, Mood.Snow, Ant(-190, Pose.Hold, 1.4f, "🥣", -400), Cricket(200, Pose.Beg, 1.15f, null, -400).Feels(Feeling.Happy)),
        View(Place.Forest, 1.3f, Mood.Evening, Friend("owl", 0, Pose.Bow, 1.2f, -400), Speaks("Thank you!", 60, 330, 460)),
        View(Place.Bedroom, 1.3f, Mood.Day, Friend("bear", 0, Pose.SleepInBed, 1.15f, -400), Pic("⏰", 330, 100, 260).Floating().Wobbles(18, .3f).Wobbles(18, .9f)).Bare(),
    ]);

    // The year is told once more, a scene for each line. What is found then goes on.
    public Node V4()
    {
        const float foot = -410;
        static Node At(Place place, Mood hour, params IEnumerable<IPiece?> with) => View(place, 1.4f, hour, with);
        return AskedPages.Of(new C8_L07_V4(), Place.Room,
            ("Do you remember the story? Here are its pictures.", At(Place.LivingRoom, Mood.Evening, Friend("owl", 0, Pose.Read, 1.4f, foot))),
            [
                ("ant", "The ant was small and strong.", At(Place.Hills, Mood.Day, Ant(0, Pose.Cheer, 1.4f, y: foot).Feels(Feeling.Effort), Pic("🪨", 0, 330, 480).Floating().Bobs(0, 40, .2f).Bobs(0, 40, .9f)), null),
                ("corn", "She had two hundred grains of corn.",
                    At(Place.Farm, Mood.Day, [Ant(-480, Pose.Cheer, 1.5f, y: foot).Feels(Feeling.Proud), .. InRows(9, 3, 230, 210, 290, -20).Select((at, i) => Pic("🌽", at.X, at.Y, 330).Floating().Comes(i * .1f))]),
                    At(Place.LivingRoom, Mood.Day, [.. InRows(15, 5, 330, 260, 0, 60).Select(at => Pic("🌽", at.X, at.Y, 430).Floating()), Ant(0, Pose.Shrug, 1.4f, y: foot)])),
                ("guitar", "The cricket gave his guitar a name.",
                    At(Place.Meadow, Mood.Day, Cricket(-230, Pose.PlayTheGuitar, 1.3f, y: foot), Speaks("Susan!", 360, 240, 520)),
                    At(Place.Meadow, Mood.Evening, Pic("🎸", 130, 0, 840).Floating().Wobbles(6, .2f).Wobbles(6, 1), Cricket(-430, Pose.Clap, 1.2f, y: foot).FacingRight())),
                ("sun", "It was hot, and she worked.", At(Place.Farm, Mood.Day, Pic("☀️", 430, 230, 520).Floating().Grows(1.2f, .2f, 1), Ant(-230, Pose.Carry, 1.6f, "🌽", foot).Feels(Feeling.Tired), Pic("💦", 60, 260, 200).Floating().Comes(.6f)), null),
                ("leaf", "He slept under it.",
                    At(Place.Forest, Mood.Evening, Cricket(0, Pose.Lie, 1.3f, y: foot + 60).Feels(Feeling.Asleep), Pic("🍁", 190, -190, 640).Floating().Meant(), Pic("💤", -230, 230, 260).Floating().Comes(.3f)),
                    At(Place.Forest, Mood.Evening, Cricket(-160, Pose.Shoulders, 1.25f, y: foot).Feels(Feeling.Surprised), Pic("🍁", 260, 60, 560).Floating().Moves(1300, 400, .6f, 1.2f).Turns(300, .6f, 1.2f))),
                ("wind", "\"That's mine!\" said the wind.",
                    At(Place.Hills, Mood.Evening, Pic("blowing-cloud", -400, 150, 760).Floating().Wobbles(6, .2f), Cricket(400, Pose.Shoulders, 1.2f, y: foot).Feels(Feeling.Surprised), Pic("🍁", 160, 60, 240).Floating().Moves(900, 330, .4f, 1)),
                    At(Place.Hills, Mood.Evening, Pic("blowing-cloud", -60, 130, 900).Floating().Bobs(0, 50, .2f), Pic("🍁", 360, -230, 300).Floating().Turns(300, .1f, 1.6f), Pic("🎵", -430, -190, 260).Floating().Wobbles(14, .2f))),
                ("snow", "It was cold, and he sang no more.",
                    At(Place.Snow, Mood.Snow, Cricket(0, Pose.Shoulders, 1.4f, y: foot).Feels(Feeling.Sad), Pic("snowdrift", 0, -430, 900)),
                    At(Place.Street, Mood.Night, Pic("🏠", 250, 20, 780), Pic("snowdrift", 250, 325, 430).Floating(), Friend("owl", -250, Pose.Shrug, 1.1f, foot), Pic("snowdrift", -250, 275, 260).Floating())),
                ("door", "He knocked, and his feet were cold.",
                    At(Place.Snow, Mood.Night, Scenic.Box(530, 60, 1060, 1200, 0, "#FFE9C2", "#E2BF88"), Pic("🚪", 270, -30, 800).Floating().Wobbles(2, .3f, .1f).Wobbles(2, .9f, .1f), Cricket(-230, Pose.Point, 1.2f, y: foot).FacingRight().Feels(Feeling.Worried)),
                    At(Place.Snow, Mood.Night, Scenic.Box(530, 60, 1060, 1200, 0, "#FFE9C2", "#E2BF88"), Pic("scenery/open door", 260, -30, 800).Floating(), Ant(220, Pose.Wave, 1.2f, y: foot), Cricket(-230, Pose.Cheer, 1.1f, y: foot))),
                ("soup", "It was corn soup, of course.",
                    At(Place.Kitchen, Mood.Night, TableEdge(-250), Pic("🥣", 0, -70, 760), Pic("🌽", 0, 700, 330).Floating().Moves(-60, 190, .2f, .5f), Pic("smoke", 260, 260, 300).Floating().Comes(.8f)),
                    At(Place.Kitchen, Mood.Night, Cricket(-240, Pose.Eat, 1.2f, "🥄", foot).Feels(Feeling.Yummy), Pic("🥣", 230, -190, 480), Pic("🌽", 210, 40, 240).Floating().Bobs(0, 60, .2f))),
                ("blanket", "The ants gave him a warm blanket.",
                    At(Place.Bedroom, Mood.Night, Cricket(0, Pose.SleepInBed, 1.2f, y: foot), Ant(-720, Pose.Wave, .9f, y: foot), Ant(720, Pose.Hush, .9f, y: foot)).Bare(), null),
                ("stove", "The fire sang, too.",
                    At(Place.LivingRoom, Mood.Night, Scenic.Box(0, -60, 760, 720, 50, "#6A7186", "#3F4455"), Scenic.Box(0, -90, 560, 500, 40, "#2B2338"), Pic("🔥", 0, -110, 430).Floating().Bobs(0, 40, .2f).Bobs(0, 40, .8f), Pic("🎶", 300, 330, 260).Floating().Comes(.3f),
                        Ant(-780, Pose.Dance, 1.1f, y: foot), Cricket(430, Pose.Dance, .95f, y: foot)), null),
                ("moon", "The moon looked in and clapped.",
                    At(Place.Bedroom, Mood.Night, Scenic.Box(0, 90, 900, 800, 24, "#24305E", "#3A4A8C").Edged(40, "#B9713F"), Pic("🌝", -60, 130, 560).Floating(), Pic("👏🏻", 200, -140, 300).Floating().Wobbles(14, .2f).Wobbles(14, .8f)).Bare(), null),
            ],
            ("It was his bed, and then it was gone.", "leaf", "It fell from a tree."),
            ("She had two hundred of them, all yellow.", "corn", "It grows in a field."),
            ("It was white on the roof and on Owl.", "snow", "It's cold."),
            ("It was hot and yellow, and it was in a bowl.", "soup", "You need a spoon."),
            ("It has strings. He called it Susan.", "guitar", "You play it."),
            ("It took his hat, his leaf and his song.", "wind", "You can't see it."),
            ("Knock, knock! \"Who's there?\"", "door", "You open it."),
            ("It was soft, and his cold feet were under it.", "blanket", "It lay on his bed."));
    }

    static readonly string[] words = ["slept", "gave", "worked", "lazy", "sang", "said"];

    // Each word is a card, and the place for them has it, too. With the word comes what it says: one picture gives way to another.
    static Node TakeWords(PictureDrags part, float width, Node gap, Func<Node, Node> framed, params IReadOnlyList<(string Line, string Answer, Node Before, Node After)> asked)
    {
        part.problems = [.. asked.Select(a => Ask(a.Line, $"{a.Answer},gap"))];
        part.dragItems = [.. words.Select(w => new Card { _identifier = w, _rightdescription = w, _rightaudio = Spoken(w) })];
        part.dragItemList = [.. words.Select(w => DragCard(w, width, 122, longest: 6))];
        Node[] after = [.. words.Select(word => Later(Turning(asked.Select(a => a.Answer == word ? framed(a.After) : AsOne()))))];
        // What a place has second shows what it is called.
        PlacesFor(part, gap.With(AsOne(), AsOne()).With(words.Zip(after, (word, then) => Later(word, AsOne(
            new ShowsToo { Other = then },
            Scenic.Box(0, 0, gap.Width, gap.Height, 40, "#FFFFFF", "#EAF2FA"),
            Text(word, 78, 0, 0, gap.Width - 20, color: Color.Green.Darker(.3f), weight: 800))))));
        return AsOne([Turning(asked.Select(a => framed(a.Before))), .. after]);

        static Node Turning(IEnumerable<Node> pictures) => Group("pictures", 0, 0, 0, 0, [new TurnsWithQuestions(), .. pictures.Select(p => Later(p))]);
    }

    public Node V5()
    {
        var part = new C8_L07_V5 { first = -660, offers = ["gave worked lazy", "sang gave lazy", "gave lazy slept", "slept gave lazy", "lazy slept said", "sang lazy gave", "gave lazy sang", "slept gave said"] };
        var pictures = TakeWords(part, 270, Gap("gap", 430, 118).At(440, -304), page => Photo(page, 0, 146, 1500),
            ("He … until it was dark.", "worked",
                Page(Place.Garden, Friend("dad", -200, Pose.Dig, 1.1f), Pic("☀️", 600, 300, 240)),
                Page(new Backdrop(Place.Garden, Mood.Night), [Friend("dad", -420, Pose.Dig, 1.1f).Feels(Feeling.Tired), .. Planted(5)])),
            ("She … so high that the mirror cracked.", "sang",
                Page(Place.Bathroom, Friend("grandma", -260, Pose.Shout, 1.15f), Pic("🚿", -560, 250, 330), Pic("🪞", 460, 20, 560)),
                Page(Place.Bathroom, Friend("grandma", -260, Pose.Sing, 1.15f), Pic("🚿", -560, 250, 330), Pic("🪞", 460, 20, 560).Trembles(), Pic("💥", 460, 60, 330).Comes(.7f))),
            ("Jun … on page two.", "slept",
                Page(Place.Room, Friend("jun", 0, Pose.Read, 1.2f).Feels(Feeling.Asleep), Pic("💤", 400, 230, 330)),
                Page(Place.Room, Friend("jun", -40, Pose.SleepInBed, 1.3f), Pic("📖", 560, 260, 300).Turns(20, .1f))),
            ("Mei … Mouse a cake.", "gave",
                Page(Place.Party, Friend("mei", -330, Pose.Hold, 1.2f, holds: "🎂"), Friend("mouse", 360, Pose.Stand, 1.4f).Feels(Feeling.Hungry)),
                Page(Place.Party, Friend("mei", -330, Pose.Clap, 1.2f), Friend("mouse", 360, Pose.Hold, 1.4f, holds: "🎂").Feels(Feeling.Happy))),
            ("\"I have four kings,\" he …", "said",
                Page(Place.Circus, Friend("zarir", 0, Pose.Mouth, 1.15f), Friend("panda", 560, Pose.Think, 1.1f), Pic("🃏", 280, -200, 230)),
                Page(Place.Circus, [Friend("zarir", 0, Pose.Cheer, 1.1f), .. SideBySide(4, 400).Select((x, i) => Pic("🤴🏻", x, 300, 270).Comes(i * .2f))])),
            ("He was too … to move.", "lazy",
                Page(Place.Meadow, Pic(Lazy, 0, -20, 850)),
                Page(Place.Meadow, Pic(Lazy, 0, -20, 850), Pic("🪺", -330, 330, 230).Comes(.1f), Pic("🐌", -900, -280, 200).Moves(700, -280, 0, 3))),
            ("They … all night long.", "sang",
                Page(new Backdrop(Place.River, Mood.Night), [.. SideBySide(3, 480).Select(x => Friend("🐾🐸", x, Pose.Cheer, 1)), Pic("🎵", 0, 330, 260)]),
                Page(new Backdrop(Place.River, Mood.Night), SideBySide(3, 480).SelectMany((x, i) => new[] { Friend("🐾🐸", x, Pose.Cheer, 1).Hops(i * .2f), Pic("🎶", x, 300, 230).Comes(i * .2f) }))),
            ("Snail … like a log.", "slept",
                Page(Place.Bedroom, Friend("snail", -160, size: 2.1f).Feels(Feeling.Tired), Pic("🪵", 480, -260, 400).Turned(90)),
                Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("snail", -160, size: 2.1f).Feels(Feeling.Asleep), Pic("🪵", 480, -260, 400).Turned(90), Pic("💤", 330, 260, 260).Comes(.2f))));
        return On(Place.Theatre, Scene(part,
            Scenic.Box(0, 146, 1540, 884, 30, "#FFD25A", "#D9902F"),
            pictures,
            Scenic.Plank(0, -392, 1940, 310),
            part.slotItemList[0],
            Group("cards", 0, -304, 0, 0, part.dragItemList.Select((card, i) => Home(card)))));
    }

    static IEnumerable<Node> Planted(int count) => Enumerable.Range(0, count).Select(i => Pic("🌷", 20 + i * 170, -220, 240).Comes(i * .15f));

    public Node V6() => Song("fox,pip",
        ("The ant worked hard in the summer sun.",
            Page(Place.Farm,
                Pic("☀️", 600, 330, 240),
                Ant(-560, Pose.Carry, 1.4f, "🌽").Walks(300),
                Ant(-900, Pose.Carry, .8f, "🌽").Walks(-60),
                Ant(-1160, Pose.Carry, .8f, "🌽").Walks(-340))),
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
                .. Enumerable.Range(0, 2).Select(i => Ant(480 + i * 260, Pose.Dance, .85f)),
            ])));

    // Everybody sings in a costume, and the ant's stove is warm.
    public Node V7()
    {
        static Node Singer(string who, float x, float y, Pose pose = Pose.Stand, Sprite? holds = null, float size = .72f) => Friend(who, x, pose, size, y, holds).OnFace(Pic(Feelers, 0, 0, 0), -.6f, .55f);
        // How they wait outside, and how they sit by the stove.
        (string Line, string Name, Vector2 At, Node? Waits, Node Warm)[] asked =
        [
            ("It's cold, and the singers are still outside. Bring them in!", "nobody", default, null, AsOne()),
            ("The cricket sang here a minute ago. Where is he?", "cricket", new(130, -205), Cricket(0, Pose.Sing, .62f, y: -195), Cricket(-560, Pose.PlayTheGuitar, .52f, y: -170)),
            ("The ladybird gave away her scarf.", "ladybird", new(-800, -205),
                AsOne(Singer("mouse", -50, -195, Pose.Shoulders, size: .85f).Dressed("#E5383B", front: "🐞").Feels(Feeling.Worried), Pic("⛄", 110, -60, 290)),
                Singer("mouse", -340, -170, Pose.Cheer, size: .72f).Dressed("#E5383B", front: "🐞")),
            ("The bee slept on a snowball.", "bee", new(440, -205),
                AsOne(Pill("snowball", 0, -90, 300, 220, Color.White), Friend("jun", 0, Pose.Sleep, .58f, -10).Dressed(front: "🐝").Meant()),
                Singer("jun", -120, -170, Pose.Clap, size: .52f).Dressed(front: "🐝")),
            ("\"I'm not lazy, I'm frozen,\" said the beetle.", "beetle", new(-490, -205),
                AsOne(Singer("panda", 0, -190, Pose.Wave, size: .6f).Dressed(front: "🪲").Feels(Feeling.Scared), Flat("ice", 0, -5, 290, 390, "#9AD6F570", 40), Flat("gleam", -105, 40, 24, 180, "#FFFFFFC0", 12)),
                Singer("panda", 100, -170, Pose.Drink, "🥣", .52f)),
            ("The ant worked even in the snow.", "ant", new(-180, -205), Ant(0, Pose.Dig, .78f, y: -195), Ant(320, Pose.Cheer, .64f, y: -170)),
            ("And there's a butterfly with a woolly hat!", "butterfly", new(760, -205),
                AsOne(Pic("🦋", 0, 10, 400), Friend("mei", 0, Pose.Wave, .62f, -195, wears: "woolly-hat")),
                AsOne(Pic("🦋", 560, 0, 330), Friend("mei", 560, Pose.Cheer, .52f, -170))),
        ];
        var part = new C8_L07_V7 { _rightAudio = Spoken("In you come!"), _wrongAudio = Spoken("Not yet!") };
        part.items = [.. asked.Select(a => new CatchItem
        {
            _text = a.Line,
            _audio = Spoken(a.Line),
            _item = a.Waits is null ? null : Group(a.Name, a.At.X, a.At.Y, 300, 370, new Shape { Color = Color.Clear }, Group("image", 0, 0, 300, 370, a.Waits), Later("net", Pic("net", 0, 20, 420)), WrongSign(160)).Calls(part.OnTappedItem),
        })];
        part.shelter = Group("by the stove", 0, 158, 0, 0, asked.Select(a => Later(a.Warm)));
        return On(Place.Snow, Scene(part,
            new Backdrop(Place.Snow, Mood.Evening | Mood.Snow),
            // The house stands open, so that one sees how warm it is.
            Scenic.Box(0, 150, 1640, 420, 24, "#C98E5C", "#9A6242"),
            Scenic.Box(0, 155, 1560, 350, 16, "#FFEFCF", "#FFD796"),
            Scenic.Cut("M -960 -335 L -700 -480 L 700 -480 L 960 -335 Z", 30, "#D94A4A", "#A92F3D"),
            Scenic.Cut("M -800 -425 L -710 -495 L 710 -495 L 800 -425 Q 620 -440 480 -415 T 200 -430 T -80 -412 T -380 -430 T -620 -420 Z", 20, "#FFFFFF", "#DCEBFA"),
            Pic("scenery/small stove", 700, 65, 170),
            Pic("scenery/window", -230, 190, 150).Floating(),
            Pic("scenery/window", 210, 190, 150).Floating(),
            Scenic.Cut("M -970 20 Q -700 -12 -420 14 T 120 8 T 620 16 T 970 2 L 970 560 L -970 560 Z", 30, "#F6FBFF", "#C9DCF2"),
            part.shelter,
            Group("singers", 0, 0, 0, 0, [.. part.items.Select(i => i._item).OrderByDescending(i => i?.Position.Y ?? 0)])));
    }

    public Node V8()
    {
        var part = new C8_L07_V8
        {
            first = -10,
            offers = ["slept worked said", "gave lazy sang", "slept gave said", "sang slept gave", "said worked slept", "sang lazy gave", "gave sang lazy", "said slept worked", "slept sang gave", "sang gave slept"],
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
        // Snow lies before the pictures, and the words in it.
        var pictures = TakeWords(part, 268, Gap("gap", 430, 130).At(-540, -298), page => Photo(page, 0, 105, 1920),
            ("What did the ant do all summer?", "worked",
                Page(Place.Farm, Ant(-60, Pose.Stand, 1.15f), Pic("🌽", 290, -170, 330)),
                Page(Place.Farm, Ant(-60, Pose.Carry, 1.15f, "🌽"), Pic("🌽", 240, -190, 260).Comes(.2f), Pic("🌽", 330, -60, 260).Comes(.5f))),
            ("What did he do all day?", "sang",
                Page(Place.Hills, Cricket(0, Pose.Hold, 1, "🎸")),
                Page(Place.Hills, Cricket(0, Pose.PlayTheGuitar, 1), Pic("🎶", -300, 150, 180).Comes(.1f), Pic("🌷", 300, -220, 230).Hops())),
            ("What did he do in autumn?", "slept",
                Page(new Backdrop(Place.Hills, Mood.Evening), Cricket(0, Pose.Stand, 1).Feels(Feeling.Tired), Pic("🍁", 310, -190, 400)),
                Page(new Backdrop(Place.Hills, Mood.Night), Cricket(0, Pose.Lie, 1).Feels(Feeling.Asleep), Pic("🍁", 60, -220, 430), Pic("💤", 230, 230, 220).Comes(.2f))),
            ("He was hungry. What did she do with the soup?", "gave",
                Page(Place.Snow, Cricket(-230, Pose.Stand, .95f).Feels(Feeling.Hungry), Ant(230, Pose.Hold, 1.1f, "🥣")),
                Page(Place.Snow, Cricket(-230, Pose.Hold, .95f, "🥣").Feels(Feeling.Yummy), Ant(230, Pose.Clap, 1.1f))),
            ("\"You're late!\" she …", "said",
                Page(Place.Snow, Ant(-60, Pose.Shout, 1.15f), Speaks("You're late!", -400, 130, 380), Cricket(330, Pose.Stand, .95f).Feels(Feeling.Shy)),
                Page(Place.LivingRoom, Ant(210, Pose.Point, 1.1f), Cricket(-220, Pose.Wave, .95f), Speaks("You're late!", -560, 160, 380).Comes(.1f))),
            ("Why are there spiders on his spade?", "lazy",
                Page(Place.Meadow, Pic(Lazy, 0, -20, 720)),
                Page(Place.Meadow, Pic(Lazy, 0, -20, 720), Pic("🕷️", 220, 440, 150).Moves(220, 60, .1f, 1), Pic("💤", -200, 300, 200).Comes(.3f))),
            ("Nobody had a quiet night. What did they do?", "sang",
                Page(new Backdrop(Place.River, Mood.Night), SideBySide(2, 420).Select(x => Friend("🐾🐸", x, Pose.Cheer, 1))),
                Page(new Backdrop(Place.River, Mood.Night | Mood.Rain), SideBySide(2, 420).SelectMany(x => new[] { Friend("🐾🐸", x, Pose.Cheer, 1).Hops(), Pic("🎶", x, 260, 180).Comes(.2f) }))),
            ("Her hands are full of earth. What did she do?", "worked",
                Page(Place.Garden, Friend("pip", 0, Pose.Stand, 1.35f).Dressed(hands: "#7A5230").Feels(Feeling.Tired)),
                Page(Place.Garden, Friend("pip", -200, Pose.Dig, 1.3f), Pic("🌳", 260, -60, 480).Comes(.3f))),
            ("Why did nobody see her at noon?", "slept",
                Page(Place.Forest, Pic("🌳", 0, -40, 800), Friend("owl", 0, Pose.Stand, .7f, -110).Feels(Feeling.Asleep).Meant(), Pic("nightcap", 10, 255, 150), AsOne(SideBySide(4, 110).Select((x, i) => Pic("scenery/bush", x, -60 + i % 2 * 40, 260).Floating()))),
                Page(Place.Forest, Pic("🌳", 0, -20, 760), Friend("owl", 0, Pose.Stand, .75f, -110).Feels(Feeling.Asleep), Pic("💤", 230, 250, 190).Comes(.2f))),
            ("There were six pieces. What did she do with five?", "gave",
                Page(Place.Party, Friend("grandma", -130, Pose.Stand, 1), Pic("🍰", 260, -190, 260)),
                Page(Place.Party, Friend("mouse", -300, Pose.Eat, 1.05f, holds: "🍰"), Friend("grandma", 0, Pose.Clap, .95f), Friend("mei", 300, Pose.Eat, .9f, holds: "🍰"))));
        string[] guests = ["pip", "fox", "mouse", "bear", "jun", "rabbit", "panda", "mei", "grandma", "owl"];
        return WithCounter(On(Place.Snow, Scene(part,
        [
            pictures,
            Scenic.Cut("M -970 250 Q -700 205 -420 236 T 120 228 T 620 236 T 970 222 L 970 560 L -970 560 Z", 30, "#FFFFFF", "#CFE2F6"),
            part.slotItemList[0],
            // The ant's warm house has a window for everybody.
            Scenic.Box(770, 60, 330, 620, 20, "#D99E68", "#A56C49"),
            Scenic.Cut("M 560 -350 L 770 -440 L 980 -350 Z", 30, "#D94A4A", "#A92F3D"),
            Scenic.Cut("M 620 -366 L 770 -446 L 920 -366 Q 870 -374 820 -388 Q 770 -404 720 -388 Q 670 -374 620 -366 Z", 20, "#FFFFFF", "#DCEBFA"),
            .. InRows(10, 2, 150, 118, 770, 62).SelectMany((at, i) => new[]
            {
                Scenic.Box(at.X, at.Y, 136, 106, 18, "#FFF6E4", "#E8D2AE"),
                Scenic.Box(at.X, at.Y, 118, 88, 12, "#43508F", "#2E3768"),
                Named($"guest {i}", AsOne(Scenic.Box(at.X, at.Y, 118, 88, 12, "#FFF1A8", "#FFCF5A"), Pic(Role.Of(guests[i]).Head, at.X, at.Y, 104))).With(answer: i + 1),
            }),
            Group("cards", 0, -298, 0, 0, part.dragItemList.Select((card, i) => Home(card))),
        ])), part, View(new(Place.Snow, Mood.Night | Mood.Snow), 1.2f, 0, 60,
        [
            Scenic.Box(0, -90, 1640, 740, 24, "#C98E5C", "#9A6242"),
            Scenic.Box(0, 85, 1580, 340, 16, "#FFEFCF", "#FFD796"),
            Scenic.Box(0, -265, 1580, 330, 16, "#FFE3B0", "#F8C57C"),
            Pic("scenery/window", 340, 110, 150).Floating(),
            Pic("scenery/window", -280, 110, 150).Floating(),
            Scenic.Cut("M -960 -255 L -640 -470 L 640 -470 L 960 -255 Z", 30, "#D94A4A", "#A92F3D"),
            Scenic.Cut("M -760 -392 L -650 -482 L 650 -482 L 760 -392 Q 600 -420 480 -380 T 200 -400 T -80 -380 T -380 -400 T -600 -390 Z", 24, "#FFFFFF", "#DCEBFA"),
            Pic("scenery/small stove", -640, -320, 230),
            .. guests.Select((who, i) =>
            {
                var (x, y) = (i % 5 * 300 - 580, i < 5 ? -82 : -425);
                return who switch { "pip" => Ant(x, Pose.Dance, .62f, y: y), "fox" => Cricket(x, Pose.PlayTheGuitar, .5f, y: y), "owl" => Friend(who, x, Pose.Eat, .6f, y, "🥣").Wears(Clothes.Scarf), _ => Friend(who, x + (i == 5 ? 60 : 0), i % 2 == 0 ? Pose.Dance : Pose.Cheer, .52f, y) };
            }),
            Pic("🎶", -130, 250, 130).Comes(.5f),
            Pic("🎶", 480, -130, 130).Comes(1),
        ])).Ends("owl", "It's warm in here, and I'm not cold any more!");
    }
}
