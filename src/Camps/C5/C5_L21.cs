using System.Runtime.CompilerServices;
using static Kestova.Lessons.Drawn;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Squirrel hides her acorns so well that nobody can find them, not even she.</summary>
public sealed partial class C5_L21 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Squirrel's autumn", "🐿️");

    public override Place[] Places =>
    [
        Place.Forest,
        Place.Park,
        Place.Meadow,
        Place.Forest,
        Place.Forest,
        Place.Forest,
        Place.Mountains,
        Place.CampSite,
    ];

    public override string[] Hosts => ["owl", "rabbit", "bear", "mei", "fox", "mouse", "jun", "owl"];

    public override Word[] Words =>
    [
        new("squirrel", "🐿️", "The squirrel has a big, soft tail.", "Whose tail is as soft as a pillow?"),
        new("acorn", "acorn", "The acorn has a little hat.", "What is small and brown, with a hat?"),
        new("forest", "forest", "There are lots of trees in the forest.", "Where can you see lots of trees?"),
        new("deer", "🦌", "The deer has long legs.", "Whose legs are long and thin?"),
        new("badger", "🦡", "The badger has a black and white face.", "Whose face has stripes?"),
    ];

    public override Phrase[] Phrases => ["Let's find some acorns.", "The deer has long legs."];

    public override Phrase[] Tale => ["Squirrel hides her acorns and forgets where they are.", ("In spring there are twelve little trees.", "squirrel")];

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("hill of leaves", 512, () => Group("", 0, 0, 600, 400, Enumerable.Range(0, 16).Select(i =>
            Pic(i % 3 == 0 ? "🍁" : "🍂", i * 7 % 16 * 32 - 240, i < 8 ? -90 : i < 13 ? -10 : 70, 190).Turned(-(i * 47 % 120 - 60)))));
        Sprite.Paint("hollow tree", 512, canvas =>
        {
            Fill(canvas, "M 96 120 Q 110 330 30 500 H 482 Q 402 330 416 120 Z", "#B97B4B", "#8A5535");
            Line(canvas, "M 150 230 Q 156 350 120 460 M 362 230 Q 356 350 392 460 M 256 280 V 470", "#7A4A2C", 12);
            Fill(canvas, "M 92 110 A 164 76 0 0 1 420 110 A 164 76 0 0 1 92 110 Z", "#E2B27E", "#C98F58");
            Fill(canvas, "M 132 112 A 124 50 0 0 1 380 112 A 124 50 0 0 1 132 112 Z", "#4A2C1C", "#2E1A10");
            Fill(canvas, "M 410 250 Q 470 190 500 240 Q 470 290 410 280 Z", "#8ADB72", "#57B04A");
        });
    }

    static Backdrop Autumn => new(Place.Forest, Mood.Evening);

    static Node Speaking(Node scene) => scene.Speaks("🐿️", with: "mouse").Speaks("🦌", with: "rabbit").Speaks("🦡", with: "bear");

    public Node V2() => PhotoWall("rabbit", Place.Classroom, Words,
        (View(new(Place.Forest, Mood.Evening), 1.4f, 200, 20,
            Pic("squirrel stands", 0, -10, 940).Floating(), Pic("🐭", 700, 400, 260).Floating().Moves(310, 260, .2f, .9f), Pic("💤", 480, 330, 170).Floating().Comes(1.2f)),
            "It's raining, but her tail is an umbrella!", View(new(Place.Forest, Mood.Rain), 1.4f, 200, 20,
                Pic("squirrel stands", 0, -10, 940).Floating(), Friend("mouse", -560, Pose.Run, 1, -430).FacingRight().Moves(-330, -430, .2f, .8f))),
        (View(new(Place.Meadow), 1.4f, -200, 20,
            Pic("acorn", 280, -40, 860).Floating(), Friend("pip", -420, Pose.PointUp, 1.35f, -430, wears: "🎩")),
            "The acorn is a tree now. And my hat is up there!", View(new(Place.Meadow, Mood.Evening), 1.4f, -200, 20,
                Near("oak", 260, 0, 1150), Pic("🎩", 260, 420, 230).Floating().Wobbles(10, .4f), Friend("pip", -560, Pose.PointUp, 1.35f, -430).FacingRight().Feels(Feeling.Surprised))),
        (View(new(Place.Mountains), 1.4f, 0, 20,
        [
            .. Enumerable.Range(0, 24).Select(i => Pic(i % 4 == 0 ? "🌳" : "🌲", -880 + i % 8 * 250 + i / 8 * 90 % 180, 130 - i / 8 * 160, 380 + i / 8 * 70).Floating().Comes(i * .04f)),
            Friend("fox", 0, Pose.Head, .5f, -440).Feels(Feeling.Surprised),
        ]),
            "It's dark, and the forest has eyes!", View(new(Place.Forest, Mood.Night), 1.4f, 0, 20,
                AsOne(new[] { (-640f, 130f), (-330, 300), (360, 280), (660, 80), (-700, -200) }.Select((at, i) => Pic("👀", at.Item1, at.Item2, 230).Floating().Comes(.2f + i * .2f))),
                Friend("fox", 0, Pose.Shoulders, 1.1f, -430).Feels(Feeling.Scared).Trembles())),
        (View(new(Place.Forest), 1.4f, -100, 20,
            Friend("🦌", 60, Pose.Stand, 1.9f, -430), Friend("mouse", -900, Pose.Walk, .6f, -430).Moves(60, -430, .2f, 1.4f)),
            "Now the mouse has long legs, too!", View(new(Place.Forest, Mood.Evening), 1.4f, -100, 20,
                Friend("🦌", 60, Pose.Stand, 1.5f, -430), Friend("mouse", 30, Pose.Cheer, .6f, 170).Floating().Meant())),
        (View(new(Place.Forest, Mood.Night), 1.4f, 100, 20,
            Friend("🦡", 0, Pose.Wave, 2, -560), Pic("🌙", -700, 330, 190).Floating()),
            "Good morning! And good night, badger.", View(new(Place.Forest), 1.4f, 100, 20,
                Friend("🦡", 0, Pose.Lie, 2, -430).Feels(Feeling.Asleep), Pic("💤", 430, 160, 230).Floating().Comes(.4f), Friend("🐓", -700, Pose.Cheer, .9f, -430))));

    // A shadow that has been found wakes up.
    public Node V3()
    {
        static Node Told(string word, Backdrop place, float zoom, float x, float y, params IEnumerable<IPiece?> with) => View(place, zoom, x, y, [.. with, Sign(word, 720, 430, 84)]);
        static Node Eyes(float x, float y) => AsOne(Oval(x - 17, y, 26, 34, Color.Yellow), Oval(x + 17, y, 26, 34, Color.Yellow), Oval(x - 17, y, 10, 20, Color.Ink), Oval(x + 17, y, 10, 20, Color.Ink));
        return Shadows(Words.Retold(
            "The squirrel jumps from tree to tree.",
            "A tree sleeps in every acorn.",
            "Shh! The forest has a hundred ears.",
            "The deer can hear us. Don't move!",
            "The badger gets up when we go to bed."), riddles:
        [
            "Her tail is as large as she is. Find her shadow.",
            "It wears a little hat.",
            "Trees, trees, trees!",
            "He has branches on his head.",
            "He is round, and his legs are short.",
        ])
            .ToldOn(
                Told("squirrel", new(Place.Meadow), 1.4f, 0, -60,
                    Pic("autumn tree", -640, 0, 1100).Floating(),
                    Pic("autumn tree", 660, -40, 1100).Floating(),
                    Pic("squirrel jumps", -560, 130, 560).Floating().Moves(20, 260, .4f, 1.2f).Moves(470, 130, 2.2f, .6f)),
                Told("acorn", new(Place.Meadow, Mood.Night), 1.6f, 200, 0,
                    // It lies in the earth, and has put out one little leaf.
                    Box(0, -250, 1980, 900, 0, "#8F5F42", "#57382B"), Box(0, 200, 1980, 60, 0, "#6E9A5A"),
                    Pic("acorn", 0, -90, 640).Floating().Turned(12), Pic("🌱", 40, 250, 230).Floating().Grows(.2f, 0, .02f).Grows(1, .5f, 1),
                    Pic("💤", 330, 260, 220).Comes(.5f)),
                Told("forest", new(Place.Forest, Mood.Evening), 1.3f, -100, 0,
                    Friend("rabbit", -560, Pose.Listen, 1.5f, -330),
                    Friend("fox", -100, Pose.Listen, 1.35f, -330),
                    Friend("mouse", 330, Pose.Listen, 1.5f, -330),
                    Friend("🐇", 700, Pose.Sit, 1.1f, -240),
                    Near("bush", -640, -330, 760),
                    Near("bush", -100, -370, 760),
                    Near("bush", 430, -350, 760),
                    Near("bush", 860, -330, 640)),
                Told("deer", new(Place.Meadow), 1.7f, -200, 0,
                    Friend("🦌", 230, Pose.Stand, 2.1f, -560),
                    Friend("fox", -500, Pose.Hush, 1.3f, -440)),
                Told("badger", new(Place.Bedroom, Mood.Night), 1.3f, 200, 60,
                    Friend("jun", -430, Pose.SleepInBed, 1.25f, -430),
                    Friend("🦡", 1300, Pose.Walk, 1.5f, -430).Moves(480, -430, .1f, 1.2f).Does(Pose.Wave, 1.4f)))
            // They stand on a hill before the evening sun.
            .In(Mood.Evening).WithoutCards(Oval(0, 330, 1750, 940, "#FFF0B0", "#FF9F5E"), Oval(0, -260, 2700, 660, "#86A85C", "#557F4A"))
            .ThenUsed(
                AsOne(Pic("🐿️", 0, 0, 403), Pic("🐭", 120, 170, 120).Floating()),
                AsOne(Pic("acorn", 0, 0, 403), Pic("🌱", 20, 210, 170).Floating().Grows(.2f, 0, .02f).Grows(1, .3f, .6f)),
                AsOne(Pic("forest", 0, 0, 403), Eyes(-90, 30), Eyes(10, -30), Eyes(100, 50)),
                AsOne(Pic("🦌", 0, 0, 403), Pic("blue bird sits", -60, 190, 130).Floating()),
                AsOne(Pic("🦡", 0, 0, 403), Pic("🌙", 110, 170, 120).Floating()));
    }

    // He looks with his long legs, and she has put the map where nobody finds it.
    public Node V4() => Speaking(TalkInPictures(
        CutOpen(Mood.Evening, "#E8A24C",
            [Pic("🗺️", hiding[0], -215, 230).Floating(), .. hiding[1..].Select(x => Pic("acorn", x, -215, 170).Floating())],
            Friend("🦌", 330, Pose.Lie, 1.3f, -60),
            Friend("🐿️", -330, Pose.Lie, 1.2f, -60)),
        ("🐿️", "Deer, can you help me? I can't find my acorns.", View(Autumn, 1.5f, 0, 0,
            Friend("🦌", 560, Pose.Stand, 2.1f, -480),
            Pic("hill of leaves", -240, -280, 900).Floating(),
            Friend("🐿️", -260, Pose.Sit, 1.4f, -130))),
        ("🦌", "Of course! I have long legs and good eyes.", View(Autumn, 1.3f, -200, 60,
            Friend("🦌", 90, Pose.Wave, 1.75f, -440),
            Friend("🐿️", -620, Pose.Sit, 1, -430))),
        ("🐿️", "Great! And I have a map of the forest.", View(Autumn, 1.8f, 100, -200,
            Friend("🦌", 230, Pose.Stand, 2.5f, -820),
            Friend("🐿️", 640, Pose.Cheer, 1.1f, -270))),
        ("🦌", "A map? Good! Where is it?", View(Autumn, 2, 200, -60,
            Friend("🦌", 130, Pose.Sit, 2.1f, -800),
            Friend("🐿️", -640, Pose.Think, 1.2f, -430))),
        ("🐿️", "It's in a very good place.", View(Autumn, 2, -200, -60,
            Friend("🐿️", 40, Pose.Sit, 2.7f, -560))),
        ("🦌", "Where?", View(Autumn, 1.5f, 0, 60,
            Friend("🦌", 330, Pose.Bow, 2.2f, -440),
            Friend("🐿️", -430, Pose.Sit, 1.4f, -430))),
        ("🐿️", "With my acorns!", CutOpen(Mood.Evening, "#E8A24C",
            [Pic("🗺️", hiding[0], -215, 260).Floating().Wobbles(10, .6f), .. hiding[1..].Select(x => Pic("acorn", x, -215, 180).Floating().Wobbles(10, .8f))],
            Friend("🦌", 330, Pose.Stand, 1.1f, -60).Feels(Feeling.Surprised),
            Friend("🐿️", -330, Pose.Cheer, 1.1f, -60)))));

    // She has looked everywhere, and her heap grows from page to page.
    public Node V5()
    {
        // All are equally large, and she runs to the one in which something was.
        const float foot = -400;
        // Some things are far away, others near.
        static float Low(float x) => x switch { < 0 => -330, > 700 => -290, _ => -430 };
        static float Size(float x) => x switch { < 0 => 390, > 700 => 350, _ => 470 };
        static Node Heap(int acorns) => AsOne(Enumerable.Range(0, acorns).Select(i => Pic("acorn", -900 + i % 3 * 100, -330 + i / 3 * 110, 130).Floating()));
        static Node Other(Sprite thing, float x) => Spot(thing.Name, thing, x, Low(x) + Size(x) / 2, Size(x), t => t.Wobbles(6, .1f));
        // What lies under it is seen when it has gone; what lies in it jumps out.
        static Node Under(Sprite thing, float x, Func<Node, Node> goes, params IEnumerable<IPiece?> more) => Spot(thing.Name, x, Low(x) + Size(x) / 2, Size(x), Size(x),
            Pic(thing, x, Low(x) + Size(x) / 2, Size(x)),
            [Pic("acorn", x, Low(x) + 130, 270).Wobbles(14, .3f), Finder(x), .. more, goes(Pic(thing, x, Low(x) + Size(x) / 2, Size(x)))]);
        static Node In(Sprite thing, float x, params IEnumerable<IPiece?> more) => Spot(thing.Name, x, Low(x) + Size(x) / 2, Size(x), Size(x),
            Pic(thing, x, Low(x) + Size(x) / 2, Size(x)),
            [
                // It flies into her paws.
                Pic("acorn", x, foot + 200, 240).Floating().Moves(x - 100, foot + 560, .1f, .35f).Moves(x - 290, foot + 170, .45f, .35f).Leaves(.8f),
                Finder(x).Leaves(.8f), Friend("🐿️", x - 290, Pose.Hold, 1.05f, foot - 30, "acorn").Appears(.8f),
                Pic(thing, x, Low(x) + Size(x) / 2, Size(x)).Wobbles(7, .1f), .. more,
            ]);
        static Node Finder(float x) => Friend("🐿️", x - 290, Pose.Cheer, 1.05f, foot - 30);
        static QuestionPage Look(int found, string line, Sprite answer, Mood hour, string reply, params Node[] there)
        {
            var squirrel = Friend("🐿️", -660, Pose.Stand, 1.15f, foot - 20);
            there.First(thing => thing.Name == answer.Name)["found"].Add(new Instead { of = squirrel });
            return new(line, answer.Name, View(new(Place.Forest, hour), 1.3f, 160 - found * 70, 40, [Heap(found), squirrel, .. there]), reply);
        }
        return Speaking(AskOnPages(Place.Forest, "🐿️",
            Look(0, "Is there one under the mushroom?", "🍄", Mood.Evening, "Yes! Here is one.",
                Other("🧺", -190), Other("🪨", 760), Under("🍄", 290, cap => cap.Moves(330, 300, .1f, .5f).Turns(25, .1f, .5f))),
            Look(1, "Maybe there is one behind the stone.", "🪨", Mood.Evening, "Yes! There it is.",
                Other("🥾", 290), Other("🍄", 760), Under("🪨", -190, stone => stone.Moves(60, foot + 230, .1f, .7f).Turns(-130, .1f, .7f))),
            Look(2, "Let's look in the basket.", "🧺", Mood.Evening, "Hello, acorn!",
                Other("🪨", -190), Other("🪹", 290), In("🧺", 760)),
            Look(3, "The nest is empty. Or is it?", "🪹", Mood.Rain, "An egg? No, it's an acorn!",
                Other("🍂", -190), Other("🥾", 760), In("🪹", 290, Pic("blue bird jumps", 290, 200, 330).Floating().Moves(620, 400, .3f, .9f))),
            Look(4, "And now look under the leaves.", "🍂", Mood.Evening, "One more! Squirrel is happy.",
                Other("🧺", 290), Other("🪹", 760), Under("🍂", -190, leaves => leaves.Moves(330, 420, .1f, .9f).Turns(260, .1f, .9f))),
            Look(5, "Look in the boot!", "🥾", Mood.Night, "Yes! But whose boot is it?",
                Other("🍂", -190), Other("🍄", 760), In("🥾", 290, Friend("bear", 1300, Pose.Explain, 1.3f, foot - 30).Feels(Feeling.Surprised).Moves(680, foot - 30, .5f, .7f)))));
    }

    public Node V6()
    {
        var quiz = TapAndSee(Words.Asking(
            ("acorn", "Plant it, and a tree comes up."),
            ("badger", "Who sleeps all day under the ground?"),
            ("forest", "Fox can't count the trees here. Where is he?"),
            ("squirrel", "Who climbs up with her mouth full?"),
            ("deer", "Who has branches on his head?")), Then.FallsIn);
        quiz["box"].Below<Picture>()!.Sprite = "hollow tree";
        // Who is called by a word comes, and stays.
        Dictionary<string, Node> come = new()
        {
            ["acorn"] = Pic("🌳", -400, -60, 580),
            ["badger"] = Friend("🦡", -130, Pose.Wave, .75f, -390),
            ["forest"] = Group("forest", 470, 0, 0, 0, Pic("forest", 0, 0, 560), Friend("fox", 10, Pose.Think, .5f, -270)),
            ["squirrel"] = Friend("🐿️", 190, Pose.Cheer, .75f, -100),
            ["deer"] = Friend("🦌", 810, Pose.Stand, .95f, -390),
        };
        quiz["box"]["anim"].Add(new BringsNext { who = [.. quiz.Get<QuizPart>()!.problems.Select(q => come[q._answer])] });
        var behind = quiz["box"].Index;
        foreach (var guest in new[] { "forest", "acorn", "badger", "deer", "squirrel" }) quiz.Add(Later(come[guest].Add(new PopUp()).Node), behind++);
        quiz["box"].Sized(1.35f);
        return quiz;
    }

    public Node V7() => SpellThem((Words[3], "b"), (Words[1], "e")).AndThere(
        View(Autumn, 1.3f, 0, 40,
            Friend("🦌", 130, Pose.Jump, 1.3f, -440),
            Friend("🐿️", 740, Pose.Cheer, 1, -420),
            Friend("🐥", -560, Pose.Cheer, 1, -420)),
        View(Autumn, 1.6f, 200, 0,
            Pic("acorn", 330, -60, 760).Floating().Wobbles(8, .3f),
            Friend("🐿️", -380, Pose.Cheer, 1.7f, -440)));

    // At night somebody is awake behind every tree.
    public Node V8()
    {
        const float foot = -345;
        static Node Other(string name, Sprite look, float x, float size) => Spot(name, look, x, foot + size / 2, size, thing => thing.Wobbles(6, .1f));
        static Node Spotted(string name, Sprite look, float x, float size, params IEnumerable<IPiece?> found) => Spot(name, x, foot + size / 2, size, size, Pic(look, x, foot + size / 2, size), found);
        static Node Den() => AsOne(Oval(230, -130, 620, 560, "#A9764F", "#7A5238"), Oval(230, -170, 400, 430, "#2E1A10", "#4A2E20"));
        static Node Eyes(float x, float y) => Group("eyes", x, y, 0, 0, Oval(-34, 0, 50, 62, Color.Yellow), Oval(34, 0, 50, 62, Color.Yellow), Oval(-34, 0, 18, 38, Color.Ink), Oval(34, 0, 18, 38, Color.Ink));
        static Node There(Place place, Mood hour, float x, params IEnumerable<IPiece?> with) => View(new(place, hour), 1.25f, x, 40, with);
        return Closing(Speaking(AskOnPages(Place.CampSite, "owl",
            new("Who can look over the bushes?", "deer", There(Place.Forest, Mood.Night, 160,
                Other("squirrel", "🐿️", -330, 360),
                Spot("deer", 210, 40, 460, 640, AsOne(Friend("🦌", 210, Pose.Stand, 1.7f, -330), Near("bush", 210, -250, 640)),
                    Friend("🦌", 210, Pose.Jump, 1.3f, -330).Moves(210, -260, .1f, .4f),
                    Near("bush", 210, -250, 640)),
                Other("badger", "🦡", 720, 380))),
            new("It wears a hat, and it hangs in the tree.", "acorn", There(Place.Park, Mood.Evening, -160,
                Near("oak", 260, 80, 1150),
                Other("shoe", "👞", -330, 330),
                Spot("acorn", 220, 130, 360, 420, Pic("acorn", 220, 130, 400).Floating(),
                    Pic("badger gasps", 220, -110, 560).Appears(.2f),
                    Pic("acorn", 220, 330, 270).Floating().Moves(220, 70, .1f, .25f).Bobs(0, 60, .4f).Sounds("fx:bounce", .4f)),
                Other("soup", "🍲", 790, 330))),
            new("Good evening! Who comes out of his hole?", "badger", There(Place.Forest, Mood.Night, 0,
                Other("deer", "🦌", -350, 480),
                Spot("badger", 230, -130, 560, 520, AsOne(Den(), Eyes(230, -120)),
                    Den(),
                    Friend("🦡", 230, Pose.Wave, .9f, -345).Grows(1.7f, .1f, .6f)),
                Other("squirrel", "🐿️", 780, 350))),
            new("Trees, trees, trees! Where do the deer and the squirrel live?", "forest", There(Place.Meadow, Mood.Night, 200,
                Other("house", "🏠", -330, 380),
                Spotted("forest", "forest", 230, 660,
                    Pic("forest", 230, foot + 330, 660),
                    Eyes(60, 60).Comes(.1f), Eyes(240, -60).Comes(.3f), Eyes(420, 80).Comes(.5f), Eyes(230, 170).Comes(.7f)),
                Other("nest", "🪺", 780, 330))),
            new("Who forgets where her food is?", "squirrel", There(Place.Park, Mood.Night, -200,
                Other("badger", "🦡", -340, 400),
                Spotted("squirrel", "🐿️", 220, 560,
                [
                    Friend("🐿️", 220, Pose.Stand, 1.5f, foot).Feels(Feeling.Surprised),
                    .. new[] { -20f, 220, 460 }.Select((x, i) => Pic("❓", x, 330 - Math.Abs(x - 220) * .3f, 170).Comes(.2f + i * .3f)),
                ]),
                Other("deer", "🦌", 750, 500))),
            new("It's hot, and Badger makes it.", "soup", There(Place.Cave, Mood.Evening, 0,
                Other("acorn", "acorn", -330, 330),
                Spotted("soup", "🍲", 200, 500,
                    Friend("🦡", 200, Pose.Hold, 1.5f, foot + 90),
                    Pic("🍲", 200, -190, 480),
                    Pic("💨", 200, 60, 220).Moves(200, 330, .1f, 1.6f)),
                Other("shoe", "👞", 710, 350))),
            new("In autumn it was an acorn. Now it has two leaves!", "little tree", There(Place.Garden, Mood.Day, 160,
                Other("shoe", "👞", -330, 350),
                Spotted("little tree", "🌱", 200, 440,
                    Friend("🐿️", 480, Pose.Cheer, 1.1f, foot - 30).Comes(.3f),
                    Pic("🌱", 200, foot + 220, 440).Grows(1.5f, .1f, .8f).Moves(200, foot + 330, .1f, .8f)),
                Other("nest", "🪺", 720, 350))),
            new("Squirrel looks for food and finds Bear's …", "shoe", There(Place.Forest, Mood.Snow, 200,
                Other("soup", "🍲", -330, 370),
                Spotted("shoe", "👞", 190, 520,
                    Friend("🐿️", 210, Pose.Cheer, 1.2f, -170).Moves(210, -60, .1f, .3f),
                    Pic("👞", 190, foot + 260, 520)),
                Other("little tree", "🌱", 710, 340))),
            new("Plop! One more for Squirrel.", "acorn", There(Place.CampSite, Mood.Night, -100,
                Other("nest", "🪺", -330, 360),
                Spotted("acorn", "acorn", 190, 440,
                    Friend("🐿️", 190, Pose.Hold, 1.7f, foot - 60),
                    Pic("acorn", 190, 700, 300).Floating().Moves(190, -190, .1f, .5f).Sounds("fx:bounce", .6f)),
                Other("soup", "🍲", 710, 370))),
            new("Who has black and white stripes?", "badger", There(Place.Hills, Mood.Night, 160,
                Other("squirrel", "🐿️", -380, 360),
                Spotted("badger", "🦡", 210, 560,
                    Friend("🦓", 60, Pose.Cheer, 1.5f, foot + 60).Comes(.2f),
                    Friend("🦡", 340, Pose.Cheer, 1.3f, foot)),
                Other("deer", "🦌", 800, 440))))), Grows.Tree)
            .Ends("owl", "One acorn did all this!");
    }
}

/// <summary>Each time it shows, somebody else comes.</summary>
public sealed class BringsNext : Component
{
    public Node[] who = [];

    int next;

    protected override void OnShown()
    {
        if (next < who.Length) who[next++].Show();
    }
}
