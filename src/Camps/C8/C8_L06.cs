using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Fox wanted to be alone and sat down on a roof. Twelve small animals live under it, and when it rolls away, he is their roof himself.</summary>
public sealed class C8_L06 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What was under the stone?", "🪨");

    public override Place[] Places =>
    [
        Place.Forest,
        Place.CampSite,
        Place.Jungle,
        Place.Garden,
        Place.Forest,
        Place.Night,
        Place.Garden,
        Place.Night,
    ];

    public override string[] Hosts => ["fox", "panda", "owl", "jun", "fox", "fox", "mei", "fox"];

    public override Word[] Words =>
    [
        new("there was", One),
        new("there were", Two),
        new("crawled", Crawled),
        new("flew away", FlewAway),
        new("ladybird", "🐞"),
        new("scorpion", "🦂"),
    ];

    public override Phrase[] Phrases => ["There was a beetle under the stone.", "There were two crickets."];

    public override Phrase[] Tale => ["Fox wanted to be alone and sat down on a stone.", "\"Excuse me,\" said twelve small voices, \"this is our roof.\""];

    const string
        One = "one under the stone",
        Two = "two under the stone",
        FlewAway = "owl over the trees",
        Clue = "clue",
        Violinist = "cricket with a violin",
        Band = "two violinists",
        Shoe = "blue shoe",
        Beetle = "black beetle",
        Butterfly = "blue butterfly",
        // The one without a face.
        Worm = "🪱\uFE0F";

    static readonly Sprite Crawled = Doing("jun", Pose.Crawl);

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Violinist, () => [Pic("🦗", 0, 20, 560), Pic("🎻", -110, -130, 300)]);
        Sprite.Paint(Band, () => [Pic(Violinist, -60, 130, 480), Pic(Violinist, 60, -130, 480)]);
        Coats.Dye(Shoe, "👟", new(.3f, .62f, 1.1f), .08f);
        Coats.Dye(Beetle, "🪲", new(.42f, .4f, .52f), .02f);
        Sprite.Paint(One, 512, () => Lifted(Pic(Beetle, 0, -180, 240)));
        Sprite.Paint(Two, 512, () => Lifted(Pic("🦗", -140, -180, 240), Pic("🦗", 130, -180, 240)));
        Sprite.Paint(FlewAway, () =>
        [
            Pic("🌲", -170, -190, 230),
            Pic("🌲", 20, -210, 200),
            Pic("🌲", 190, -180, 240),
            Pic("🦉", 20, 110, 330),
            Pic("🪶", -190, 20, 100),
        ]);
        // What is left of somebody who has just gone.
        Sprite.Paint(Clue, 512, about => about switch
        {
            "sky" => Group("", 0, 0, 600, 600,
                Flat("sky", 0, 0, 590, 590, "#9ADCFF", 60),
                Pic("☁️", -150, 130, 220),
                Pic("⛺", 60, -170, 300),
                Pill("dot", 170, 190, 44, 44, Color.Red)),
            "tracks" => Group("", 0, 0, 600, 600,
            [
                Flat("sand", 0, 0, 590, 590, "#F5D98B", 60),
                Pic("⛺", 90, 110, 320),
                .. Enumerable.Range(0, 14).Select(i => Pill("track", -250 + i * 38, -170 + i % 2 * 46, 22, 14, Color.Ink)),
            ]),
            "violins" => Group("", 0, 0, 600, 600,
                Flat("night", 0, 0, 590, 590, "#24305E", 60),
                Pic("🌙", 170, 180, 150),
                Pic("🎻", -130, -50, 330),
                Pic("🎻", 130, -90, 330)),
            "leaf" => Group("", 0, 0, 600, 600,
                Flat("grass", 0, 0, 590, 590, "#8BD46A", 60),
                Pill("back", -90, -150, 190, 150, "#2B2B3A"),
                Pill("shine", -120, -115, 50, 26, Color.White),
                Pic("🍃", 40, -30, 420),
                Pic("🐦", 190, 190, 160)),
            "lake" => Group("", 0, 0, 600, 600,
                Flat("sky", 0, 0, 590, 590, "#9ADCFF", 60),
                Flat("lake", 0, -190, 590, 200, "#3D9BFF", 60),
                Pic("🌬️", -180, 140, 190),
                Pill("wing", 120, 70, 120, 100, Color.Red),
                Pill("spot", 95, 85, 26, 26, Color.Ink),
                Pill("spot", 145, 75, 26, 26, Color.Ink),
                Pill("spot", 118, 45, 26, 26, Color.Ink)),
            _ => null,
        });
    }

    static Node Lifted(params IEnumerable<Node> below) => Group("", 0, 0, 600, 600,
    [
        Flat("earth", 0, -210, 590, 170, "#A9704A", 60),
        .. below,
        Tilted(Pic("🪨", 30, 130, 400), -16),
    ]);

    static Node Tilted(Node thing, float angle)
    {
        thing.Angle = angle;
        return thing;
    }

    static readonly Sprite[] twelve = ["🐞", Beetle, "🦗", "🦂", "🐜", "🕷️", "🐌", Worm, "🐝", "🐛", Butterfly, "🦗"];

    static Node Stone(float x = 330, float y = -160, float size = 460) => Pic("🪨", x, y, size);

    public Node V1() => Story(
        ([("fox", "Yesterday I wanted to be alone."), ("fox", "So I looked for a quiet stone.")],
            Page(Place.Forest, Stone(), Friend("fox", 330, Pose.Sit, 1.1f, -170))),
        ([("🐞", "Excuse me! You are on our roof!")],
            Page(Place.Forest,
                Friend("fox", 330, Pose.Sit, 1.1f, -170).Feels(Feeling.Surprised).Does(Pose.Fall, .9f).Moves(-260, -345, .9f, .5f),
                Stone().Rocks(6),
                Pic("🐞", 640, -290, 130).Comes(.3f))),
        ([("fox", "There was a ladybird under the stone. Sorry, madam!")],
            Page(Place.Forest,
                Stone(420, 120, 430).Turns(-18, 0, .4f),
                Pill("hole", 330, -300, 700, 130, "#8A5A3C"),
                Pic("🐞", 330, -110, 250),
                Pic("🛁", 330, -225, 330),
                Pic("🍃", 440, -200, 170).Moves(350, -190, 1, .6f),
                Friend("fox", -280, Pose.Kneel, 1.2f).Feels(Feeling.Shy))),
        ([("fox surprised", "There were two crickets with violins.")],
            Page(Place.Forest,
                Stone(420, 160, 430).Turns(-18, 0, .01f),
                Pill("hole", 330, -300, 860, 130, "#8A5A3C"),
                Pic(Violinist, 130, -170, 310).Rocks(8),
                Pic(Violinist, 500, -170, 310).Rocks(-8),
                Friend("fox", -380, Pose.Kneel, 1.2f).Feels(Feeling.Surprised))),
        ([("fox", "There was a scorpion in an apron. He had pancakes!")],
            Page(Place.Forest,
                Pill("hole", 330, -300, 860, 130, "#8A5A3C"),
                Pic("🦂", 330, -90, 430),
                Pic("apron", 300, -150, 190),
                Pic("frying-pan", 610, -170, 250),
                Friend("fox", -330, Pose.Kneel, 1.25f).Feels(Feeling.Hungry),
                Pic("pancake", 600, -110, 170).Moves(330, 330, .5f, .6f).Moves(-320, 20, 1.1f, .6f))),
        ([("fox scared", "And then there was no stone.")],
            Page(Place.Hills,
                Friend("fox", -380, Pose.Head, 1.2f).Feels(Feeling.Scared),
                Pic("pond", 440, -260, 460),
                Stone(-40, -180, 380).Moves(440, -250, .2f, 1.4f).Turns(-400, .2f, 1.4f).Leaves(1.7f),
                Pic("💦", 440, -120, 260).Comes(1.7f))),
        ([("🐞", "Our roof! And look at those clouds.")],
            Page(new Backdrop(Place.Forest, Mood.Evening),
            [
                Pic("🌧️", 900, 330, 460).Moves(330, 330, .2f, 2),
                .. twelve.Select((animal, i) => Pic(animal, -130 + i % 6 * 165, -165 - i / 6 * 130, 150)),
                Friend("fox", -560, Pose.Stand, 1.15f).Feels(Feeling.Worried),
            ])),
        ([("fox surprised", "The beetle crawled into my shoe."), ("fox surprised", "The ladybird flew away … into my ear!")],
            Page(Place.Forest,
            [
                Friend("fox", -60, Pose.Jump, 1.35f).Feels(Feeling.Surprised),
                Pic("🐞", 700, 200, 130).Moves(50, 230, .5f, 2.2f),
                Pic(Beetle, 560, -310, 130).Moves(50, -320, .2f, 1.6f),
                .. new Sprite[] { "🐜", "🐛", "🕷️", "🦗" }.Select((animal, i) =>
                    Pic(animal, -760 + i * 70, -310, 120).Moves(-110 + i % 2 * 90, -230 + i * 95, .4f + i * .3f, 1.4f)),
            ])),
        ([("fox tired", "So I was the roof.")],
            Page(new Backdrop(Place.Forest, Mood.Rain),
            [
                Flat("earth", 0, -290, 1920, 520, "#8A5A3C", 0),
                Pill("light", 0, -215, 1180, 300, "#FFE9A8"),
                Pic(Violinist, -360, -205, 210),
                Pic("🐞", -150, -215, 160),
                Pic(Beetle, 30, -225, 150),
                Pic("🦂", 210, -200, 190),
                Pic(Violinist, 400, -205, 210),
                Friend("fox", 0, Pose.Lie, 1.35f, -70),
            ])),
        ([("bear", "Poor Fox! You weren't alone for one minute.")],
            Page(new Backdrop(Place.CampSite, Mood.Night),
                Pic("campfire", 40, -210, 330),
                Friend("bear", -440, Pose.SitOnTheGround, 1.25f).Feels(Feeling.Worried),
                Friend("fox", 490, Pose.SitOnTheGround, 1.2f))),
        ([("fox happy", "No. There were thirteen of us!")],
            Page(new Backdrop(Place.CampSite, Mood.Night),
            [
                Friend("fox", 0, Pose.Cheer, 1.35f).Feels(Feeling.Happy),
                .. twelve.Select((animal, i) => Pic(animal, 0, -120, 140)
                    .Moves((i % 2 == 0 ? -1 : 1) * (290 + i / 2 % 3 * 175), 190 - i / 6 * 240 - i / 2 % 3 * 40, .3f + i * .12f, .6f)),
            ])));

    public Node V2()
    {
        (string Name, Sprite Picture)[] small = [("the ladybird", "🐞"), ("the beetle", Beetle), ("the crickets", Band), ("the scorpion", "🦂")];
        (string Line, string Answer, string Right, string Wrong)[] asked =
        [
            ("There were two of them, with one song. Who was it?", "the crickets", "Yes, one, two, and play!", "Listen to the violins."),
            ("There was somebody with pancakes and a tail like a hook.", "the scorpion", "Yes, he's the cook.", "He had an apron."),
            ("She was red with black spots, and she was sleepy.", "the ladybird", "Good morning, madam!", "Count the spots!"),
            ("He was in the shoe first. He was black and shiny.", "the beetle", "He has a nice new home.", "He has a hard back."),
        ];
        var talk = new C8_L06_V2_part1
        {
            commonAnswer = true,
            problems =
            [
                .. asked.Select(a => AskAndReply(a.Line, a.Answer, a.Right, a.Wrong)),
            ],
        };
        var first = Talk(talk,
        [
            ("panda listens", "Fox, there's music in your shoe.", $"{Shoe} at -260 -255, fox surprised"),
            ("fox surprised", "Come out, please! I want to go home.", $"{Shoe} up 190 turns 160, panda right"),
            ("🐞 comes at -270 -180 size .5", "What time is it? We danced until three!", $"{Shoe} down 190 turns 0, fox surprised, panda laughs"),
            ("fox tired goes", "All right. I can go home on one leg.", "panda waves"),
        ], Later("ButtonPanel", Group("", 0, 0, World.Width, World.Height,
        [
            Page(Place.CampSite, Friend("panda", -760, Pose.Listen), Pic(Shoe, -270, -180, 420), Pic("🎶", -90, 250, 170)),
            .. small.Zip(InRows(4, 2, 400, 340, 400, 60), (s, at) => Panel(s.Name, at.X, at.Y, 376, 318, Color.White,
                // Who it was looks out of the shoe.
                RightMark(376, 318).With(Pic(s.Picture, -290 - at.X, 50 - at.Y, 220).Hops(high: 60)),
                Pic(s.Picture, 0, 30, 230),
                Text(s.Name, 48, 0, -115, 360, weight: 800),
                WrongSign(180)).Calls(talk.OnButtonClick)),
        ])));
        var second = WhoAndWhat(small);
        var part = new C8_L06_V2 { _parts = [talk, second.Get<C8_L06_V2_part2>()!] };
        (talk.parentPart, talk.nextpart) = (part, Later(second));
        return Scene(part, first, second);
    }

    static Node WhoAndWhat((string Name, Sprite Picture)[] small)
    {
        (string Clue, string Line, string Who, string What, string Reply)[] asked =
        [
            ("sky", "Up, up, over the tent!", "the ladybird", "flew away", "The ladybird flew away to visit a star."),
            ("tracks", "It was a long way on six short legs.", "the beetle", "crawled", "The beetle crawled round the tent."),
            ("violins", "Nobody was asleep last night.", "the crickets", "played", "The crickets played all their songs."),
            ("leaf", "Shh! There was a bird.", "the beetle", "crawled", "The beetle crawled under a leaf."),
            ("lake", "The wind was strong, and it was fun.", "the ladybird", "flew away", "The ladybird flew away with the wind."),
        ];
        string[] deeds = ["played", "flew away", "crawled"];
        var seen = Group("seen", -290, 170, 470, 470, new Picture { Touchable = false });
        var part = new C8_L06_V2_part2
        {
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Who}#{a.What},who#what"))],
            right_desc = [.. asked.Select(a => a.Reply)],
            right_clip = Spoken(asked.Select(a => a.Reply)),
            question_img = seen.Get<Picture>(),
            img_sprite = [.. asked.Select(a => (Sprite)$"{Clue} {a.Clue}")],
            dragItems =
            [
                .. small[..3].Select(s => new Card { _identifier = s.Name, _sprite = s.Picture }),
                .. deeds.Select(d => new Card { _identifier = d }),
            ],
            dragItemList =
            [
                .. small[..3].Select(s => DragCard(s.Name, 220, 200, s.Picture)),
                .. deeds.Select(d => DragCard(d, 280, 130, longest: 7)),
            ],
        };
        PlacesFor(part,
            Gap("who", 300, 270).At(150, 170).With(small[..3].Select(s => Later(s.Name, Pic(s.Picture, 0, 0, 230).Hops(high: 30)))),
            Gap("what", 440, 170).At(570, 170).With(deeds.Select(d => Later(d,
                Text(d, 76, 0, 0, 420, color: Color.Green.Darker(.3f), weight: 800)))));
        float[] across = [-770, -535, -300, -5, 290, 585];
        return On(Place.CampSite, Scene(part,
        [
            Friend("panda", -760, Pose.Point, .95f, -200),
            Panel("sentence", 155, 170, 1420, 520, "#FFF3D6").Framed("#C98E5C"),
            seen,
            .. part.slotItemList,
            Group("cards", 90, -245, 0, 0, part.dragItemList.Zip(across, (card, x) => Home(card, x, 0))),
        ]));
    }

    public Node V3() => ReadTheCard(
    [
        (Taught("crawled", "Jun crawled through my tent."), Friend("jun", 500, Pose.Crawl, .8f).Moves(-90, Ground, .3f, 2.4f)),
        (Taught("flew away", "My hat flew away, and so did I."), Group("hat", 330, -40, 240, 260,
            Pic("🎩", 0, 20, 190),
            Pic("🪶", -90, -90, 110).Rocks(14)).Moves(640, 20, .2f, 1.8f)),
        (Taught("ladybird", "A ladybird can have two spots, or seven."), Pic("🐞", -420, -220, 230).Hops(high: 40)),
        (Taught("scorpion", "Under a special lamp a scorpion shines blue."), Group("scorpion", 780, -200, 280, 300,
            Pill("shine", 0, -20, 290, 290, "#4FA8FFAA").Comes(.6f),
            Pic("🦂", 0, -20, 230),
            Pic("🔦", 90, 150, 120))),
    ],
        Pic("⛺", 190, -150, 520));

    public Node V4() => AskedGrids.Of(new C8_L06_V4(), Place.Garden, "Twelve stones! What was under them?",
        [
            Below("beetle", Beetle, "There was a beetle under the stone.", Pic(Beetle, -70, -10, 180).Moves(70, -30, .2f, 1.6f)),
            Below("ant", "🐜", "There were a hundred ants.",
                [.. InRows(8, 4, 78, 90).Select((at, i) => Pic("🐜", at.X - 20, at.Y, 85).Moves(at.X + 20, at.Y, i * .1f, 1.6f))]),
            Below("spider", "🕷️", "There was a spider with eight socks.",
                [Pic("🕷️", 0, 0, 190), .. InRows(4, 2, 250, 110).Select((at, i) => Pic("🧦", at.X, at.Y, 70).Comes(.2f + i * .3f))]),
            Below("snail", "🐌", "There was a snail in her own house.", Pic("🐌", -30, -10, 200), Pic("🔑", 110, 50, 80).Wobbles(20, .3f)),
            Below("ladybird", PictureOf("ladybird"), "There was a ladybird on a leaf.", Pic("🍀", 0, -20, 230), Pic("🐞", -140, 60, 130).Moves(0, 10, .2f, 1)),
            Below("worm", Worm, "There was a worm. Which end says hello?",
                Pic(Worm, 0, 0, 190).Wobbles(12, .2f), Pic("👋", -120, -40, 70).Comes(.3f), Pic("👋", 120, 50, 70).Comes(.9f)),
            Below("cricket", "🦗", "There were two crickets. They were shy.", Pic("🦗", -70, -10, 150).Hops(), Pic("🦗", 80, 20, 150).Hops(.4f)),
            Below("scorpion", PictureOf("scorpion"), "There was a scorpion, so I closed the door.", Pic("🦂", -30, 0, 200), Pic("🚪", 300, -5, 200).Moves(100, -5, .7f, .3f)),
            Below("caterpillar", "🐛", "The caterpillar crawled up my arm.",
                Friend("jun", 40, Pose.Cheer, .38f, -112), Pic("🐛", -100, -70, 110).Moves(-30, 30, .2f, 1.6f)),
            Below("bee", "🐝", "The bee flew away with my cake.", AsOne(Pic("🐝", -50, 10, 170), Pic("🍰", 40, -60, 100)).Moves(60, 60, .3f, 1.4f)),
            Below("butterfly", Butterfly, "There were wings as blue as the sky.",
                Pic(Butterfly, 0, -20, 180).Grows(1.4f, .2f, .5f).Grows(1.1f, .8f, .4f).Grows(1.4f, 1.3f, .4f)),
            Below("mosquito", "🦟", "There was a mosquito. Ouch!", Friend("jun", -30, Pose.Nose, .38f, -112), Pic("🦟", 200, 120, 110).Moves(90, 20, .1f, .8f)),
        ],
        ("She needed eight shoes for the party.", "spider", "Count the legs!"),
        ("My sandwich was gone. They carried it away.", "ant", "They are small and strong."),
        ("My arm tickled. One day it can fly!", "caterpillar", "It eats leaves."),
        ("It doesn't have a front door. It is the house!", "snail", "It's very slow."),
        ("It carried its tail over its head. We said hello from far away.", "scorpion", "It lives in hot places."),
        ("It was long and pink, and it had no face.", "worm", "It makes good earth."),
        ("Zzz … Now I have a red spot on my nose.", "mosquito", "It's thin, and it bites."),
        ("They sing with their wings. That's true!", "cricket", "Listen in the grass."))
        // Each of them has a hollow in the lawn, and a lifted stone behind it.
        .Lying(Group("lawn", 160, 38, 0, 0,
        [
            Flat("grass", 0, 0, 1490, 790, "#8FD07C", 60),
            .. InRows(12, 4, 362, 250).SelectMany(at => new[]
            {
                Tilted(Pic("🪨", at.X + 60, at.Y + 45, 260), -14),
                Pill("hollow", at.X, at.Y - 62, 330, 110, "#A9704A"),
            }),
        ]));

    static Cell Below(string name, Sprite animal, string line, params Node[] doing) => new(name, animal, line, Lives: AsOne(doing));

    public Node V5()
    {
        const string was = "there was", were = "there were", no = "Count them: one, or more than one?";
        IEnumerable<Node> Many(Sprite thing,
            int count, int columns, float step,
            float size) => InRows(count, columns, step, step * .9f).Select(at => Pic(thing, at.X, at.Y, size));
        (string Before, string After, string Answer, string Reply, Place Where, Node[] Seen)[] doors =
        [
            ("Behind the first door", "one tired ant.", was, "There was an ant in bed.",
                Place.Bedroom, [Pic("🛏️", 0, -40, 330), Pic("🐜", -40, 40, 170), Pic("💤", 90, 130, 100).Hops(high: 20)]),
            ("In the kitchen", "four pots.", were, "There were beans in all of them.", Place.Kitchen, [.. Many("boiling-pot", 4, 4, 185, 175)]),
            ("On the stairs", "a hundred shoes.", were, "They all belonged to one centipede.", Place.LivingRoom, [.. Many("👞", 24, 8, 92, 84)]),
            ("In the bathroom", "a very clean worm.", was, "Oh! Close the door, please.",
                Place.Bathroom, [Pic(Worm, 20, 80, 200).Hops(high: 30), Pic("🛁", 0, -50, 330)]),
            ("At school", "twenty bees.", were, "They only learned the letter B.", Place.Classroom, [.. Many("🐝", 20, 7, 105, 92)]),
            ("In the shop", "one last leaf.", was, "A caterpillar wanted it.",
                Place.Shop, [Pic("🍃", -140, 0, 240), Pic("🐛", 260, -60, 210).Moves(60, -60, .3f, 2)]),
            ("At the theatre", "two crickets.",
                were, "There were flowers for them.", Place.Theatre,
                [Pic(Violinist, -180, 0, 280).Rocks(8), Pic(Violinist, 180, 0, 280).Rocks(-8), Pic("💐", 0, 150, 130).Moves(0, -120, .4f, .6f)]),
            ("At the doctor's", "a spider with a cold.",
                was, "Eight feet, and all of them cold!", Place.Hospital,
                [Pic("🕷️", -70, 0, 300), Pic("tissue", 210, -60, 170)]),
            ("And at the end", "a big blue roof.", was, "It was Fox's shoe!", Place.Forest, [Pic(Shoe, 0, 0, 340)]),
        ];
        string[] words = [were, was];
        var part = new C8_L06_V5
        {
            dragMode = ITemDragDropMode.SlotItemShowAndReturn,
            problems = [.. doors.Select(d => Ask($"{d.Before} … {d.After}", $"{d.Answer},gap", no))],
            correctData = [.. doors.Select(d => new Data { txt = [d.Reply], sound = [Spoken(d.Reply)] })],
            dragItems = [.. words.Select(w => new Card { _identifier = w })],
            dragItemList = [.. words.Select(w => DragCard(w, 430, 118, longest: 10))],
        };
        const float line = -100;
        PlacesFor(part, Group("gap", 0, line, 350, 110,
        [
            new Shape { Color = "#FFE9A8", Radius = 28, Border = 6, BorderColor = Color.Yellow },
            .. doors.Select(d => Later(Text(d.Answer, 58, 0, 0, 340, color: Color.Green.Darker(.3f), weight: 800))),
            Later("right", AsOne()),
        ]));
        return On(Place.Forest, Scene(part,
            Pic("🐞", -740, 170, 330, new Springy()),
            Friend("fox", 770, Pose.Kneel, 1.1f, -30).Feels(Feeling.Surprised),
            Flat("paper", 0, line, 1780, 146, "#FFFDF5", 40),
            Group("intro", 0, 0, 0, 0,
                Group("intro", 0, 0, 0, 0, doors.Select((d, i) => Later(Group($"door {i + 1}", 0, 0, 0, 0,
                    Flat("frame", 30, 215, 1000, 430, "#A9704A", 120),
                    Photo(Page(d.Where).Bare().Calm(), 110, 215, 720),
                    // The door stands open.
                    Tilted(Flat("leaf", -430, 215, 150, 400, "#57B04A", 50), 3),
                    Text($"{i + 1}", 110, -430, 240, 140, color: Color.White, weight: 800),
                    Group("seen", 110, 215, 0, 0, d.Seen),
                    Text(d.Before, 54, -535, line, 690, align: Align.Right, weight: 800),
                    Text(d.After, 54, 540, line, 690, align: Align.Left, weight: 800))))),
                Group("slot", 0, 0, 0, 0, doors.Select(_ => Group("open", 0, 0, 0, 0)))),
            part.slotItemList[0],
            Group("cards", 0, -255, 0, 0, part.dragItemList.Select((card, i) => Home(card, i * 500 - 250, 0)))));
    }

    public Node V6() => Song("fox",
        ("There was a stone, a nice warm stone.",
            Page(Place.Night, Stone(200, -170, 480), Friend("fox", 200, Pose.Sit, 1.1f, -170))),
        ("There was a fox, and he was alone.",
            Page(Place.Night, Pic("🌙", 560, 300, 200), Friend("fox", -60, Pose.SitOnTheGround, 1.25f).Feels(Feeling.Sad))),
        ("There were twelve friends, and they had a band!",
            Page(Place.Night,
            [
                Stone(260, 170, 460).Turns(-22, 0, .5f),
                Pill("light", 260, -290, 1060, 170, "#FFE9A8"),
                .. new Sprite[] { Violinist, "🐞", "🥁", Beetle, Violinist }.Select((one, i) => Pic(one, -150 + i * 205, -200, 210).Hops(i * .2f, high: 40)),
                Friend("fox", -620, Pose.Clap, 1.15f),
            ])),
        ("The beetle crawled right over my hand.",
            Page(Place.Night, Friend("fox", 0, Pose.Laugh, 1.45f), Pic(Beetle, -640, -300, 190).Moves(-150, -90, .2f, 1.8f))),
        ("The ladybird flew away to the moon,",
            Page(Place.Night,
                Pic("🌙", 420, 250, 420),
                Pic("🐞", -420, -240, 220).Moves(330, 210, .2f, 2.4f),
                Friend("fox", -640, Pose.PointUp, 1.15f))),
        ("but she came back for the very last tune!",
            Page(Place.Night,
                Friend("fox", 0, Pose.PlayTheViolin, 1.35f),
                Pic(Violinist, -520, -200, 300),
                Pic(Violinist, 520, -200, 300),
                Pic("🐞", 820, 420, 150).Moves(-90, 30, .2f, 1.8f))));

    public Node V7()
    {
        (string Line, Sprite Picture, Sprite? With)[] asked =
        [
            ("Look at the clouds! Where's the ladybird?", "🐞", null),
            ("The beetle can't swim. Help him!", Beetle, null),
            ("Now the bee, with the cake.", "🐝", "🍰"),
            ("There was a butterfly on the rose.", Butterfly, "🌹"),
            ("Take the scorpion, but softly.", "🦂", null),
            ("Two crickets! Catch the one with the violin.", Violinist, null),
            ("The caterpillar crawled too slowly.", "🐛", null),
            ("And the last one is … an ant with a suitcase!", "🐜", "🧳"),
        ];
        int[] order = [3, 7, 0, 5, 2, 8, 1, 6, 4];
        Vector2[] places = [.. InRows(9, 5, 238, 330, -110, 60)];
        var part = new C8_L06_V7 { _rightAudio = Spoken("Safe and dry!"), _wrongAudio = Spoken("No, somebody else first.") };
        part.items = [.. asked.Select((a, i) => new CatchItem
        {
            _text = a.Line,
            _audio = Spoken(a.Line),
            _item = NetGames.Small(part, a.Picture, places[order[i]], a.With),
        })];
        part.shelter = Group("shelter", 700, -160, 0, 0, asked.Select((a, i) => Later(Pic(a.Picture, -190 + i % 4 * 125, -40 - i / 4 * 105, 145))));
        return On(Place.Garden, Scene(part,
            Pic("🌧️", -500, 400, 330).Moves(-360, 400, 0, 20),
            Pic("☁️", 120, 420, 330).Moves(220, 420, 0, 20),
            Friend("mei", -800, Pose.Hold, .9f, holds: "net"),
            Pic("🍄", 700, 40, 700),
            part.shelter,
            Group("animals", 0, 0, 0, 0, [.. part.items.Select(i => i._item), NetGames.Small(part, "🦗", places[order[8]], "☂️")])));
    }

    public Node V8() => ClosingCards(Staging.Lanterns, Grows.House,
        [
            ("ladybird", PictureOf("ladybird")),
            ("scorpion", PictureOf("scorpion")),
            ("beetle", Beetle),
            ("cricket", "🦗"),
            ("ant", "🐜"),
            ("spider", "🕷️"),
            ("worm", Worm),
            ("bee", "🐝"),
            ("butterfly", Butterfly),
            ("snail", "🐌"),
        ],
        ("There was something red on my finger. It had black spots.", "ladybird"),
        ("There was a tail above its head, like a hook.", "scorpion"),
        ("There were eight legs on my pillow!", "spider"),
        ("It made honey, and then it flew away.", "bee"),
        ("It came out after the rain. It had no legs at all, and no house.", "worm"),
        ("First it crawled, and then it slept. Now it has wings!", "butterfly"),
        ("There were fifty in a row, all with crumbs. Who walks like that?", "ant"),
        ("It was black and hard, and now it lives in a shoe.", "beetle"),
        ("He played the violin, and his ears are on his legs.", "cricket"),
        ("It came to the party two days late.", "snail")).WhenFound(
            ("ladybird", Pic("🍀", 60, -60, 90).Hops(high: 30)),
            ("scorpion", Pic("frying-pan", 65, -50, 100).Hops(high: 30)),
            ("spider", Pic("🧦", 65, -50, 90).Hops(high: 30)),
            ("bee", Pic("🍯", 65, -50, 90).Hops(high: 30)),
            ("worm", Pic("🌧️", 55, 70, 90).Hops(high: 20)),
            ("butterfly", Pic("🌹", 65, -50, 90).Hops(high: 30)),
            ("ant", Pic("🍞", 65, -50, 90).Hops(high: 30)),
            ("beetle", Pic(Shoe, 65, -50, 100).Hops(high: 30)),
            ("cricket", Pic("🎻", -60, -50, 90).Rocks(12)),
            ("snail", Pic("🎈", 60, 60, 90).Hops(high: 30)));
}
