using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;
using static Kestova.Lessons.SentenceStages;

namespace Kestova.Camps;

// The suitcase fills until Bear has to sit on it, and sentences from the rainforest come true.
public sealed partial class C12_L06
{
    const string CaseFront = "front of the open suitcase";

    [ModuleInitializer]
    internal static void PaintTheCase() => Sprite.Paint(CaseFront, 512, canvas =>
    {
        canvas.ClipRect(new(0, 376, 512, 512));
        Drawn.Put(canvas, "open-suitcase", 0, 0, 512);
    });

    public Node V2()
    {
        // Each pair comes from a room of its own, and lies before the case on a bed, a table or the lawn.
        static Node Top(Color color) => Box(0, -350, 2000, 440, 0, color, color.Darker(.12f));
        (string Line, string Reply, Node Place, (string Name, Sprite Picture)[] Things, string[] Asked)[] packed =
        [
            ("First the boots, then the hat!", "Good! No wet feet, and no red nose.", AsOne(Landscape(new(Place.Bedroom), 1.3f, 0, 160), Duvet(0, -370, 2040, 480, Color.Blue)),
                [("hat", Hat), ("frog", "🐸"), ("boots", "🥾"), ("teddy", "🧸")], ["boots", "hat"]),
            ("We need the torch after we've packed the water.", "Good! Now we can drink in the dark.", AsOne(Landscape(new(Place.Kitchen), 1.4f, 0, 160), Top("#E3B07C")),
                [("torch", "🔦"), ("cake", "🎂"), ("kettle", "kettle"), ("water", "bottle")], ["water", "torch"]),
            ("Have you packed the compass? It comes before the rope.", "Good! Now we can't get lost.", AsOne(Landscape(new(Place.LivingRoom), 1.3f, 0, 160), Duvet(0, -370, 2040, 480, "#F28B6B")),
                [("rope", "🪢"), ("clock", "⏰"), ("guitar", "🎸"), ("compass", "🧭")], ["compass", "rope"]),
            ("Pack the binoculars, but pack the map first.", "Good! Both of them show far places.", AsOne(Landscape(new(Place.Library), 1.5f, 0, 160), Top("#B97F56")),
                [("binoculars", "binoculars"), ("map", "🗺️"), ("letter", "💌"), ("umbrella", "☂️")], ["map", "binoculars"]),
            ("The tent goes in last, and the blanket goes under it.", "Good! But now the case won't close.", Landscape(new(Place.Garden, Mood.Evening), 1.5f, 0, 220),
                [("tent", "⛺"), ("blanket", "blanket"), ("ladder", "🪜"), ("wheelbarrow", "🪴")], ["blanket", "tent"]),
        ];
        string[] order = [.. packed.SelectMany(p => p.Asked)];
        // On their way they are glad about it.
        Node[] useful =
        [
            View(Place.River, 1.5f, Mood.Rain, Pic("puddle", -60, -390, 900), Friend("pip", -60, Pose.Jump, 1.5f, -380, wears: Hat), Pic("💦", 480, -190, 360).Floating(), Pic("🥾", -560, -250, 330)),
            View(Place.Cave, 1.3f, Mood.Day, Pic("soft light", 330, 60, 1100).Floating(), Pic("🔦", 600, -60, 430).Floating(), Friend("bear", -260, Pose.Drink, 1.35f, -400, "bottle")),
            View(Place.Jungle, 1.4f, Mood.Day, Cord(Color.Blue, 22, new Vector2(-460, -120), new Vector2(60, -230), new Vector2(500, -120)), Friend("fox", -460, Pose.Hold, 1.3f, -400, "🧭"), Friend("pip", 500, Pose.Run, 1.3f, -400)),
            View(Place.Mountains, 1.2f, Mood.Day, Friend("mei", -420, Pose.Hold, 1.3f, -400, "🗺️"), Friend("jun", 360, Pose.Hold, 1.3f, -400, "binoculars")),
            View(Place.Garden, 1.6f, Mood.Evening, Case(10, 280, -60, 980), Friend("bear", -520, Pose.Push, 1.25f, -400).AtIt()),
        ];
        float[] places = [-725, -260, 260, 725];
        const float x = 0, floor = -205, large = 340, wide = 1150, middle = 330, packedSize = .165f;
        // What was packed stays where it lies, each thing in a place of its own.
        static Vector2 Lying(int number, float x, float y, float wide) => new(x + (number % 5 - 2) * wide * .148f, y - wide * (number < 5 ? .03f : .175f));
        Node Case(int full, float x = x, float y = middle, float wide = wide) => AsOne(
        [
            Pic("open-suitcase", x, y, wide).Floating(),
            .. order.Take(full).Select((name, i) => (Picture: packed.SelectMany(p => p.Things).First(t => t.Name == name).Picture, At: Lying(i, x, y, wide)))
                .Select(thing => Pic(thing.Picture, thing.At.X, thing.At.Y, wide * packedSize).Floating()),
        ]);
        Node Thing((string Name, Sprite Picture) thing, float at)
        {
            var number = Array.IndexOf(order, thing.Name);
            if (number < 0) return Spot(thing.Name, thing.Picture, at, floor, large, it => it);
            var lies = Lying(number, x, middle, wide);
            return Spot(thing.Name, at, floor, large, large, Pic(thing.Picture, at, floor, large),
                Pic(thing.Picture, at, floor, large).Floating().Moves(lies.X, 330, .05f, .35f).Grows(wide * packedSize / large, .4f, .25f).Moves(lies.X, lies.Y, .4f, .25f));
        }
        Node[][] spots =
        [
            .. packed.Select((p, i) => p.Things.Select((thing, n) => Thing(thing, places[(n + i) % 4])).ToArray()),
            [
                Spot("frog", x, 300, 320, 320, Pic("🐸", x, 300, 320).Floating(), Pic("🐸", x, 300, 320).Floating().Moves(-330, 330, .05f, .3f).Moves(-440, -270, .35f, .3f)),
                Spot("bear", 720, -50, 400, 700, Friend("bear", 720, Pose.Stand, 1.25f, -400), Pic("🧳", x, 5, 360).Floating(), Friend("bear", x, Pose.Sit, .85f, 10).Floating().Feels(Feeling.Proud).Comes(.2f)),
                Spot("fox", -760, -50, 330, 640, Friend("fox", -760, Pose.Eat, 1.1f, -400, "🥪")),
            ],
        ];
        foreach (var (i, page) in useful.Index()) spots[i].First(spot => spot.Name == packed[i].Asked[1])["found"].Add(new ComesAlive { Does = page, Stays = false });
        const string last = "Bear, sit on the case! But first let the frog out.", closed = "Good! Bear is the best lock.", stop = "Stop! Listen to the order again.";
        Node[] pages =
        [
            .. packed.Select((p, i) => AsOne([p.Place, Case(i * 2), .. spots[i]])),
            AsOne([Landscape(new(Place.Airport), 1.2f, 0, 40), Table(x, -430, 900, 265), Later("full", Case(10, x, 186, 780)), .. spots[5]]),
        ];
        // When Bear sits on it, it is closed.
        var full = pages[5]["full"];
        full.Show();
        spots[5][1]["found"].Add(new Instead { of = full });
        Node Number(string name, int number) => Later(name, Group("", x, -95, 0, 0, Oval(0, 0, 130, 130, "#FFD65C", "#F2A53A"), Text($"{number}", 100, 0, 4, 130, weight: 800)));
        var quiz = new C12_L06_V2_CardQuiz
        {
            problems = [.. packed.Select(p => Ask(p.Line)), Ask(last)],
            ansList = [.. packed.Select(p => new Answers { _answer = p.Asked }), new Answers { _answer = ["frog", "bear"] }],
            replies = [.. packed.Select(p => p.Reply), closed],
            wrongString = stop,
            wrongClip = Spoken(stop),
            cards = [.. spots.SelectMany(s => s).Select(s => new Card { _identifier = s.Name })],
            cardTransList = [.. spots.SelectMany(s => s)],
        };
        quiz.backgroundTrans = Later(WithEachQuestion(pages));
        var first = new C12_L06_V2();
        (string Who, string Line, Node Page)[] told =
        [
            ("owl", "Before an expedition an explorer packs in the right order.",
                View(new(Place.Bedroom), 1.5f, 0, 60, Friend("owl", -440, Pose.Point, 1.5f, -460, wears: Hat), Pic("open-suitcase", 330, -110, 780))),
            ("fox proud", "Have you packed the compass? I've packed nine sandwiches.",
                View(new(Place.Kitchen), 1.3f, 0, 40,
                [
                    Friend("fox", -520, Pose.Cheer, 1.45f, -440),
                    Pic("open-suitcase", 260, -130, 900),
                    .. InRows(9, 5, 130, 100, 260, -80).Select((at, i) => Pic("🥪", at.X, at.Y, 210).Turned(i * 23 % 30 - 15).Floating()),
                    Pic(CaseFront, 260, -130, 900).Floating(),
                ])),
        ];
        first.frames = [.. told.Select(t => new FrameModel { contentList = [t.Line], clipList = [Spoken(t.Line, t.Who)] })];
        // Its pages are its first children.
        return On(Place.Airport, Scene(quiz,
        [
            .. told.Select((t, i) => i == 0 ? t.Page : Later(t.Page)),
            new Approach { Enough = 0 },
            quiz.backgroundTrans,
            Number("down", 1),
            Number("up", 2),
            WithEachQuestion(useful.Select(page => AsOne(Later(page))).Append(AsOne())),
        ]).Follows(first));
    }

    public Node V9()
    {
        static Backdrop Jungle(Mood hour = Mood.Day) => new(Place.Jungle, hour);
        const float feet = -270;
        Node[] Team(Pose pose) => [.. new[] { "owl", "pip", "bear" }.Zip(SideBySide(3, 380), (who, x) => Friend(who, x + 215, pose, 1, feet))];
        static Node Follower() => Peeping(880, -40, 400);
        (string Sentence, Node Page, Node Then)[] asked =
        [
            ("We'll be back in a month. It's a long [expedition]!",
                AboveWords(new(Place.Street, Mood.Evening), [Follower(), .. Team(Pose.Wave)]),
                AboveWords(new(Place.Mountains), [Follower(), .. Team(Pose.Run)])),
            ("Who is in my bag? We've discovered a new [frog]!",
                AboveWords(new(Place.Airport), Pic("🧳", 215, -60, 520), Friend("bear", -180, Pose.Think, 1.15f, feet)),
                AboveWords(new(Place.Airport), Pic("🧳", 215, -100, 440), Friend("🐾🐸", 215, Pose.Cheer, .9f, 80), Friend("bear", -180, Pose.Mouth, 1.15f, feet).Feels(Feeling.Surprised))),
            ("Which way is north? Ask the [compass]!",
                AboveWords(Jungle(), Follower(), Friend("pip", -60, Pose.Point, 1.15f, feet).FacingRight(), Friend("fox", 480, Pose.Point, 1.15f, feet)),
                AboveWords(Jungle(), Friend("pip", -60, Pose.Head, 1.15f, feet), Friend("fox", 480, Pose.Shrug, 1.15f, feet), Pic("🧭", 215, -90, 330).Floating().Comes(.1f).Wobbles(20, .4f))),
            ("A red dot? Give me the [binoculars].",
                AboveWords(new(Place.Hills), Follower(), Friend("fox", -60, Pose.PointUp, 1.2f, feet).FacingRight(), Pic("🦜", 600, 130, 80).Floating()),
                AboveWords(new(Place.Hills), Friend("fox", -60, Pose.UseATelescope, 1.2f, feet).FacingRight(), Pic("🦜", 600, 130, 80).Floating().Grows(7, .1f, .8f).Moves(520, 60, .1f, .8f))),
            ("It's been here since Monday. It's a [sloth].",
                AboveWords(Jungle(), Bough(330, right: true), Sloth(60, 350, 660, "smiles")),
                AboveWords(Jungle(), Bough(330, right: true), Sloth(60, 350, 660, "waves"), Pic("🐦", 115, 70, 170).Floating().Comes(.4f))),
            ("It's on no map. She's a great [explorer]!",
                AboveWords(new(Place.Cave), Friend("pip", 60, Pose.Hold, 1.25f, feet, "🔦", Hat)),
                AboveWords(new(Place.Cave), Friend("pip", 60, Pose.Cheer, 1.25f, feet, wears: Hat), Friend("🦇", 700, Pose.Cheer, .8f, -40).Comes(.3f), Pic("💎", 520, -190, 300).Comes(.1f))),
            ("Spots in the water! It must be a [jaguar].",
                AboveWords(new(Place.River), Pic("🐆", 215, -20, 560).Floating(), Flat("water", 0, -360, 1960, 560, "#4FB2F2", 0)),
                AboveWords(new(Place.River), Pic("🐆", 215, 10, 600).Floating().Bobs(0, 60, .2f), Flat("water", 0, -360, 1960, 560, "#4FB2F2", 0), Pic("💦", -130, -30, 260).Floating().Comes(.2f), Pic("💦", 580, -30, 260).Floating().Comes(.3f))),
            ("It slides on its tummy. What a happy [otter]!",
                AboveWords(new(Place.River), Oval(560, -330, 1300, 760, "#8ADB72", "#4FA862"), Friend("🦦", 480, Pose.Lie, 1.2f, 20)),
                AboveWords(new(Place.River), Oval(560, -330, 1300, 760, "#8ADB72", "#4FA862"), Friend("🦦", 480, Pose.Lie, 1.2f, 20).Turns(24, .1f, .2f).Moves(60, -130, .1f, .7f), Pic("💦", 330, -130, 280).Floating().Comes(.8f))),
            ("Look under every leaf! What will we [discover]?",
                AboveWords(Jungle(), Follower(), Friend("mei", -130, Pose.Kneel, 1.2f, feet).FacingRight(), Pic("🍃", 480, -90, 480).Floating()),
                AboveWords(Jungle(), Friend("mei", -130, Pose.Cheer, 1.2f, feet), Pic("🐸", 480, -110, 360), Pic("🍃", 480, -90, 480).Floating().Moves(560, 330, .1f, .5f))),
            ("Nobody has ever seen it. It's [unknown].",
                AboveWords(Jungle(Mood.Evening), Pic(Unknown, 215, 10, 560)),
                AboveWords(Jungle(Mood.Evening), Pic(Furball, 215, 10, 620).Comes(.1f).Wobbles(6, .5f))),
        ];
        string[] words = [.. asked.Select(a => SentenceScenes.Found(a.Sentence)).Order()];
        var part = new C12_L06_V9
        {
            onlyRightAudio = true,
            bigProblems = [.. asked.Select(a => new BigQuestion
            {
                _questionText = [a.Sentence.Replace($"[{SentenceScenes.Found(a.Sentence)}]", "___", StringComparison.Ordinal)],
                _questionAudio = [Spoken(SentenceScenes.Heard(a.Sentence))],
                _replayText = [SentenceScenes.Whole(a.Sentence)],
                _replayAudio = [Spoken(SentenceScenes.Whole(a.Sentence))],
            })],
        };
        var scene = On(Place.Jungle, Scene(part,
            Named("QuizPanel", new Node { With = { asked.Select(a => Later(new Node("question") { With =
            {
                a.Page,
                Later(a.Then),
                // What the sentence says stays until the next one comes. The word itself stands on its button.
                Later("right", Group("", 0, 0, 0, 0, new ComesAlive { Waits = a.Page, Does = a.Then }, Named("text", Text(SentenceScenes.Found(a.Sentence), 40, 0, 2000, 400)))),
            } }.Fill())) } }.Fill()),
            Named("ButtonPanel", Group("", 215, -281, 0, 0, words.Select(word =>
                Panel(word, 0, 0, 436, 140, "#FFF6E0", RightMark(436, 140), Named("text", Text(word, 66, 0, 0, 410, weight: 800)), WrongSign(100)))))));
        Closing(scene, Grows.Tree);
        scene["growing"].At(-800, -400).Zoom = .9f;
        return scene
            .Ends("mouse", "Smile! I've discovered some unknown animals!")
            .Farewell(([("mouse happy", "One, two, three … eight. Now we know you!")],
                View(new(Place.Jungle, Mood.Evening), 1.3f, 0, 40,
                [
                    Pic(Furball, 0, 190, 760).Floating().Bobs(0, 30, .3f).Bobs(0, 30, 1.2f),
                    .. team.Zip(SideBySide(7, 245), (who, at) => Friend(who, at, Pose.Cheer, .78f, -400)),
                ])));
    }
}
