using System.Runtime.CompilerServices;
using static Kestova.Lessons.Drawn;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Squirrel hides her acorns so well that nobody can find them, not even she.</summary>
public sealed class C5_L21 : Lesson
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
        Place.Garden,
        Place.CampSite,
    ];

    public override string[] Hosts => ["owl", "rabbit", "bear", "mei", "fox", "mouse", "jun", "owl"];

    public override Word[] Words =>
    [
        new("squirrel", "🐿️", "The squirrel has a big, soft tail.", "Who sleeps under her own tail?"),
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
        Sprite.Paint("acorns and a map", 512, () => Group("", 0, 0, 600, 400,
            Pic("🗺️", 0, 20, 350),
            Pic("acorn", -220, -90, 170),
            Pic("acorn", 220, -90, 170),
            Pic("acorn", -90, -120, 170),
            Pic("acorn", 90, -130, 170)));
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

    static Node Squirrel(float x, float size = 1) => Friend("🐿️", x, size: size * .85f);

    static Node Deer(float x, float size = 1) => Friend("🦌", x, size: size * 1.35f);

    static Node Badger(float x, float size = 1) => Friend("🦡", x, size: size);

    static Node Speaking(Node scene) => scene.Speaks("🐿️", with: "mouse").Speaks("🦌", with: "rabbit").Speaks("🦡", with: "bear");

    public Node V1() => Speaking(Story(
        ([("🐿️", "It's autumn! Let's find some acorns."), ("🦌", "Look! Here are twelve acorns.")],
            Page(Autumn,
            [
                Squirrel(-1150).Walks(-560),
                Deer(560),
                Big("🍂", -250, 330, 120).Moves(-420, 60, .4f, 3),
                Big("🍁", 300, 380, 110).Moves(90, 130, 1, 3),
                .. Enumerable.Range(0, 12).Select(i => Figure("acorn", -290 + i % 6 * 100, i < 6 ? -210 : -300, 95).Comes(2.4f + i * .12f)),
            ])),
        ([("🐿️", "One here, one there, and one here. Nobody can find them!")],
            Page(Autumn,
            [
                .. new[] { -420, 30, 480 }.Select(x => Pic("🕳️", x, -265, 200)),
                Squirrel(-860).Moves(-610, Ground, .2f, .7f).Moves(-160, Ground, 1.7f, .8f).Moves(290, Ground, 3.3f, .8f),
                .. new[] { -420, 30, 480 }.SelectMany(Hidden),
            ])),
        ([("🐿️", "It's winter, and I'm hungry. Where are my acorns?"), ("🦌", "Are they under the snow?")],
            Page(new Backdrop(Place.Forest, Mood.Snow),
                Squirrel(-420).Moves(-520, Ground, .4f, .7f).Moves(-250, Ground, 1.6f, .9f).Moves(-420, Ground, 3, .7f),
                Deer(480).Turns(-8, 3.6f, .4f).Turns(0, 4.8f, .4f),
                Big("❄️", 60, 330, 150).Moves(30, -250, .5f, 4))),
        ([("🐿️", "Not here! And not here! Oh, what is this?"), ("🦌", "It's Bear's old shoe.")],
            Page(new Backdrop(Place.Forest, Mood.Snow),
                Squirrel(-300)
                    .Moves(-300, Ground + 90, .3f, .25f).Moves(-300, Ground, .6f, .25f)
                    .Moves(-60, Ground + 90, 1.3f, .25f).Moves(-60, Ground, 1.6f, .25f),
                Deer(620),
                Big("💨", -560, -200, 200).Comes(.5f).Leaves(1.2f),
                Big("💨", -320, -200, 200).Comes(1.5f).Leaves(2.2f),
                Big("👞", 230, -250, 210).Comes(2.4f).Moves(230, -60, 2.5f, .4f).Moves(230, -265, 3, .4f))),
        ([("🦡", "Come in, Squirrel! I have hot soup for you."), ("🐿️", "Thank you, Badger. You are a good friend!")],
            Page(new Backdrop(Place.Cave, Mood.Snow),
                Badger(520, 1.25f),
                Table(60, Ground + 60, 480, 190, "#FF9F7A"),
                Figure("🍲", 60, -85, 230),
                Pic("💨", 60, 90, 120).Moves(60, 190, .3f, 3),
                Squirrel(-1150).Walks(-480, .6f).Walks(-330, 4))),
        ([("🐿️", "It's spring! Look, twelve little trees! Who did that?"), ("🦡", "You did, Squirrel! Those are your acorns.")],
            Page(Place.Meadow,
            [
                Big("☀️", 700, 340, 240),
                .. Enumerable.Range(0, 12).Select(i => Figure("🌳", -400 + i % 6 * 160, i < 6 ? -90 : -255, 175).Comes(.6f + i * .16f)),
                Squirrel(-720).Moves(-720, Ground + 80, 4.4f, .25f).Moves(-720, Ground, 4.7f, .25f),
                Badger(730),
            ]))));

    // An acorn falls into its hole, and a leaf lies down on it.
    static Node[] Hidden(int x, int i) =>
    [
        Figure("acorn", x, -120, 120).Comes(1 + i * 1.6f).Moves(x, -265, 1.2f + i * 1.6f, .4f).Leaves(1.6f + i * 1.6f),
        Figure("🍂", x, 60, 170).Comes(1.5f + i * 1.6f).Moves(x, -250, 1.5f + i * 1.6f, .7f),
    ];

    public Node V2() => TellAndAsk(Words, Telling.Photos).ToldOn(
        Page(Place.Park,
            Pic("🐿️", 40, -100, 500),
            Pic("🐭", 420, 500, 150).Moves(205, 0, .3f, 1.2f),
            Pic("💤", 285, 105, 100).Comes(1.8f)),
        Page(Place.Park,
            Big("acorn", 200, -90, 450),
            Friend("pip", -110, Pose.PointUp, .72f).Wears("🎩", at: 1)),
        Page(Place.Park,
        [
            .. Enumerable.Range(0, 13).Select(i => Pic(i % 3 == 0 ? "🌳" : "🌲",
                i < 5 ? -180 + i * 125 : i < 9 ? -130 + (i - 5) * 135 : -190 + (i - 9) * 170,
                i < 5 ? 10 : i < 9 ? -90 : -200, i < 5 ? 230 : i < 9 ? 260 : 290).Comes(.1f + i * .13f)),
            Friend("fox", 70, Pose.Think, .42f).Feels(Feeling.Surprised),
        ]),
        Page(Place.Park,
            Pic("🦌", 70, -80, 560),
            Friend("mouse", -700, size: .42f, y: Ground - 5).Moves(90, Ground - 5, .2f, 1.7f)),
        Page(Place.Park,
            Pic("🦡", -430, -170, 400).Moves(-50, -170, .2f, 1.3f),
            Friend("panda", 270, Pose.Point, .78f).Feels(Feeling.Surprised, 1.4f)));

    public Node V3() => Shadows(Words.Retold(
        "The squirrel jumps from tree to tree.",
        "A tree sleeps in every acorn.",
        "Shh! The forest has a hundred ears.",
        "The deer can hear us. Don't move!",
        "The badger gets up when we go to bed."))
        .ToldOn(
            Told("squirrel", Mood.Day,
                Pic("🌳", -430, 30, 700),
                Pic("🌳", 250, 30, 700),
                Big("🐿️", -380, 120, 250).Moves(-90, 330, .5f, .5f).Moves(210, 120, 1, .5f).Moves(-90, 330, 2, .5f).Moves(-380, 120, 2.5f, .5f)),
            Told("acorn", Mood.Day,
                Big("acorn", 0, 0, 640),
                Big("🌳", 0, -90, 230).Comes(1),
                Pic("💤", 130, 60, 110).Comes(1.6f)),
            Told("forest", Mood.Day,
            [
                Pic("🐰", -340, -120, 210).Moves(-340, 110, .3f, .4f),
                Pic("🦊", -60, -120, 210).Moves(-60, 110, .7f, .4f),
                Pic("🐭", 220, -120, 210).Moves(220, 110, 1.1f, .4f),
                .. new[] { -480, -200, 80, 360 }.Select(x => Pic("🌲", x, -80, 560)),
            ]),
            Told("deer", Mood.Day,
                Friend("fox", -480, Pose.Mouth).Feels(Feeling.Scared),
                Big("🦌", 130, -40, 560).Turns(5, 1, .3f)),
            Told("badger", Mood.Evening,
                Friend("jun", -380, Pose.SleepInBed),
                Big("🦡", 1200, -130, 430).Moves(270, -130, .4f, 1.6f)));

    static Node Told(string word, Mood hour, params IEnumerable<Node> with) =>
        Page(new Backdrop(Place.Meadow, hour), [.. with, Sign(word, 620, 330, 90)]);

    // What they look for lies behind them, under the leaves.
    public Node V4() => Speaking(Dialogue(
        ("🐿️ right at -330", "Deer, can you help me? I can't find my acorns.", "🦌 at 560, hill of leaves at 90 -225 size 1.1"),
        ("🦌 up 70", "Of course! I have long legs and good eyes.", "🐿️ at -600"),
        ("🐿️ up 80", "Great! And I have a map of the forest.", "🦌 down 70"),
        ("🦌", "A map? Good! Where is it?", "🐿️ down 80"),
        ("🐿️ at -450", "It's in a very good place."),
        ("🦌 right at 620", "Where?"),
        ("🐿️ left at -520", "With my acorns!", "🦌 right, hill of leaves at 330 400 size .6 turns 120, acorns and a map at 90 -225 size 1.1")));

    public Node V5()
    {
        (string Name, Sprite Thing, string Line, string Reply, float X, float Y, float Size, float AcornX, float AcornY)[] spots =
        [
            ("basket", "🧺", "Let's look in the basket.", "Hello, acorn!", -740, -200, 270, 0, 130),
            ("mushroom", "🍄", "Is there one under the mushroom?", "Yes! Here is one.", -370, -210, 270, 95, -80),
            ("boot", "🥾", "Look in the boot!", "Yes! But whose boot is it?", 370, -210, 260, 60, 130),
            ("nest", "🪹", "The nest is empty. Or is it?", "An egg? No, it's an acorn!", 40, 190, 300, 20, 70),
            ("stone", "🪨", "Maybe there is one behind the stone.", "Yes! There it is.", 730, -200, 280, -130, 60),
            ("leaves", "🍂", "And now look under the leaves.", "One more! Squirrel is happy.", 20, -230, 250, 0, -20),
        ];
        var part = new C5_L21_V5 { problems = [.. new[] { 1, 4, 0, 3, 5, 2 }.Select(i => Ask(spots[i].Line, spots[i].Name))] };
        part.cards = [.. spots.Select(s => new Card { _identifier = s.Name, _rightdescription = s.Reply, _rightaudio = Spoken(s.Reply) })];
        part.cardTransList = [.. spots.Select(s => Group(s.Name, s.X, s.Y, s.Size, s.Size, new Shape { Color = Color.Clear },
            Later("right",
                Group("",
                    s.AcornX, s.AcornY, 150, 150,
                    new Sparkling(),
                    new PopUp(),
                    Pic("acorn", 0, 0, 150))), Pic(s.Thing, 0, 0, s.Size), WrongSign(s.Size * .6f)))];
        // She waits up there for her dinner.
        var scene = Scene(part, [Pic("🌳", 40, 110, 760), Figure("🐿️", 265, 190, 210), .. part.cardTransList]);
        return On(Place.Forest, scene).In(Mood.Evening);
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
            ["acorn"] = Pic("🌳", -120, -215, 240),
            ["badger"] = Pic("🦡", 425, -270, 210),
            ["forest"] = Group("forest", 600, -200, 0, 0, Pic("🦊", 0, 60, 110), Pic("forest", 0, 0, 270)),
            ["squirrel"] = Pic("🐿️", 190, -85, 190),
            ["deer"] = Pic("🦌", 820, -215, 235),
        };
        quiz["box"]["anim"].Add(new BringsNext { who = [.. quiz.Get<QuizPart>()!.problems.Select(q => come[q._answer])] });
        foreach (var guest in come.Values) quiz.Add(Later(guest.Add(new PopUp()).Node));
        return quiz;
    }

    public Node V7() => Spell(Words[3], "b");

    // At night the whole forest is awake.
    public Node V8()
    {
        const string earth = "#7A5238";
        static Node Den() => Group("den", -240, -215, 0, 0, Oval(0, 0, 330, 250, "#A9764F", earth), Oval(0, -25, 200, 170, "#2E1A10"));
        static Node Eyes(float x, float y) => Group("eyes", x, y, 0, 0, Oval(-17, 0, 24, 30, Color.Yellow), Oval(17, 0, 24, 30, Color.Yellow));
        return Closing(new CardQuizPart().LooksFor(Place.CampSite,
            [
                HighGround.Grass(-110, 300, "#7F8FC8"),
                Pic("🌳", 60, 90, 620),
                Host(),
            ],
            [
                Playing("forest", 720, 80, 380, 330, Pic("forest", 720, 70, 400),
                    Pic("forest", 720, 70, 400),
                    Eyes(630, 70).Comes(.1f),
                    Eyes(720, 10).Comes(.3f),
                    Eyes(810, 80).Comes(.5f),
                    Eyes(710, 130).Comes(.7f)),
                Playing("badger", -240, -230, 330, 260, AsOne(Den(), Eyes(-240, -225)),
                    Den(),
                    Pic("🦡", -240, -210, 170).Grows(1.5f, .1f, .5f).Moves(-90, -200, .1f, 1.2f)),
                Playing("squirrel", -70, 170, 230, 230, Pic("🐿️", -70, 170, 210),
                    Pic("🐿️", -70, 170, 210).Moves(60, 350, .1f, .35f).Moves(170, 200, .45f, .35f)),
                Playing("acorn", 190, 60, 150, 170, Pic("acorn", 190, 60, 130),
                    Pic("acorn", 190, 60, 130).Moves(190, -210, .1f, .4f).Bobs(new(190, -210), 30, 70, .5f, .2f).Sounds("fx:bounce", .5f)),
                Playing("deer", 450, -70, 330, 330, AsOne(Pic("🦌", 450, -90, 300), Pic("bush", 440, -150, 350)),
                    Pic("🦌", 450, -90, 300).Moves(450, 60, .1f, .5f),
                    Pic("bush", 440, -150, 350)),
                Playing("soup", 800, -230, 230, 260, AsOne(Pic("🔥", 800, -300, 130), Pic("🍲", 800, -215, 180)),
                    Pic("🔥", 800, -300, 130).Grows(1.3f, .1f, .3f),
                    Pic("💨", 800, -120, 130).Moves(800, 40, .1f, 1.6f),
                    Pic("🍲", 800, -215, 180).Wobbles(8, .2f)),
                Playing("shoe", 590, -285, 190, 150, Pic("👞", 590, -285, 180),
                    Pic("🐭", 610, -250, 110).Moves(610, -170, .1f, .3f),
                    Pic("👞", 590, -285, 180)),
                Playing("little tree", 260, -290, 170, 170, Pic("🌱", 260, -285, 150),
                    Pic("🌱", 260, -285, 150).Leaves(.5f),
                    Pic("🌳", 260, -190, 330).Grows(.3f, 0, .05f).Comes(.5f).Grows(1, .55f, .6f)),
            ],
            ("Who can look over the bushes?", "deer"),
            ("It wears a hat, and it hangs in the tree.", "acorn"),
            ("Good evening! Who comes out of his hole?", "badger"),
            ("Trees, trees, trees! Where do the deer and the squirrel live?", "forest"),
            ("Who forgets where her food is?", "squirrel"),
            ("It's hot, and Badger makes it.", "soup"),
            ("In autumn it was an acorn. What is it now?", "little tree"),
            ("Squirrel looks for food and finds Bear's …", "shoe"),
            ("Plop! One more for Squirrel.", "acorn"),
            ("Who has black and white stripes?", "badger")).In(Mood.Night), Grows.Tree)
            .Ends("owl", "One acorn did all this!");
    }
}

/// <summary>What was found stays in sight.</summary>
public class C5_L21_V5 : CardQuizPart
{
    protected override bool KeepsMarks => true;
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
