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
        // Each pair comes from a place of its own: a bed, a kitchen shelf, a washing line, a bookcase, and the bank where the boat waits.
        static Node Top(Color color) => Box(0, -350, 2000, 440, 0, color, color.Darker(.12f));
        (string Line, string Reply, Vector3 Case, Node Place, (string Name, Sprite Picture)[] Things, Vector3[] At, string[] Asked)[] packed =
        [
            ("First the boots, then the hat!", "Good! No wet feet, and no red nose.", new(0, 190, 760),
                AsOne(Landscape(new(Place.Bedroom), 1.3f, 0, 160), Duvet(0, -370, 2040, 480, Color.Blue)),
                [("hat", Hat), ("frog", "🐸"), ("boots", "🥾"), ("teddy", "🧸")], [new(-725, -205, 330), new(-275, -205, 330), new(275, -205, 330), new(725, -205, 330)], ["boots", "hat"]),
            ("We need the torch after we've packed the water.", "Good! Now we can drink in the dark.", new(-430, 160, 820),
                AsOne(Landscape(new(Place.Kitchen), 1.4f, 0, 160), Top("#E3B07C"), Scenic.Plank(480, 110, 880, 36)),
                [("torch", "🔦"), ("cake", "🎂"), ("kettle", "kettle"), ("water", "bottle")], [new(270, 250, 310), new(690, -160, 330), new(270, -160, 330), new(690, 280, 310)], ["water", "torch"]),
            ("Have you packed the compass? It comes before the rope.", "Good! Now we can't get lost.", new(0, -100, 620),
                AsOne(Landscape(new(Place.Garden), 1.3f, 0, 160), Cord("#F7F1E3", 14, new Vector2(-1000, 440), new Vector2(0, 400), new Vector2(1000, 440)),
                    AsOne(new[] { -760, -350, 350, 760 }.Select(peg => Box(peg, 405, 26, 84, 8, "#F2B872", "#C98742")))),
                [("rope", "🪢"), ("clock", "⏰"), ("compass", "🧭"), ("guitar", "🎸")], [new(-760, 245, 310), new(-350, 245, 300), new(350, 245, 310), new(760, 245, 310)], ["compass", "rope"]),
            ("Pack the binoculars, but pack the map first.", "Good! Both of them show far places.", new(490, 160, 820),
                AsOne(Landscape(new(Place.Library, Mood.Evening), 1.5f, 0, 160), Top("#B97F56"), Shelves(-430, 40, 880, 780, 2)),
                [("binoculars", "binoculars"), ("map", "🗺️"), ("letter", "💌"), ("umbrella", "☂️")], [new(-630, 225, 310), new(-230, -165, 310), new(-230, 225, 310), new(-630, -165, 310)], ["map", "binoculars"]),
            ("The tent goes in last, and the blanket goes under it.", "Good! But now the case won't close.", new(-150, 265, 560),
                AsOne(Landscape(new(Place.River, Mood.Evening), 1.2f, 0, 160), Flat("water", 0, -200, 1960, 640, "#4FB2F2", 0), Pic("scenery/rowing boat", -150, -30, 1150).Floating()),
                [("tent", "⛺"), ("blanket", "blanket"), ("ladder", "🪜"), ("flower", "🪴")], [new(640, -80, 600), new(-310, -215, 310), new(-750, -190, 330), new(110, -215, 300)], ["blanket", "tent"]),
        ];
        string[] order = [.. packed.SelectMany(p => p.Asked)];
        // On their way they are glad about it.
        Node[] useful =
        [
            View(Place.River, 1.5f, Mood.Day, Pic("☀️", 600, 330, 330).Floating(), Oval(80, -360, 1100, 170, "#8FD8FF", "#3F9FE2"),
                Friend("pip", 80, Pose.Stand, 1.5f, -350, wears: Hat).Feels(Feeling.Proud), Boots(80, -350, 1.5f), Pic("💦", 500, -190, 330).Floating(), Pic("💦", -340, -190, 330).Floating()),
            View(Place.Cave, 1.3f, Mood.Night, Pic("soft light", 330, 60, 1100).Floating(), Pic("🔦", 600, -60, 430).Floating(), Friend("bear", -260, Pose.Drink, 1.35f, -400, "bottle")),
            View(Place.Jungle, 1.4f, Mood.Day, Cord(Color.Blue, 22, new Vector2(-460, -120), new Vector2(60, -230), new Vector2(500, -120)), Friend("fox", -460, Pose.Hold, 1.3f, -400, "🧭"), Friend("pip", 500, Pose.Run, 1.3f, -400)),
            View(Place.Mountains, 1.2f, Mood.Day, Friend("mei", -420, Pose.Hold, 1.3f, -400, "🗺️"), Friend("jun", 360, Pose.Hold, 1.3f, -400, "binoculars")),
            View(Place.River, 1.6f, Mood.Evening, Case(10, new(280, -60, 980)), Friend("bear", -520, Pose.Push, 1.25f, -400).AtIt()),
        ];
        const float x = 0, packedSize = .15f;
        // What was packed stays where it lies, each thing in a place of its own.
        static Vector2 Lying(int number, Vector3 at) => new(at.X + (number % 5 - 2) * at.Z * .118f, at.Y - at.Z * (number < 5 ? .05f : .17f));
        Node Case(int full, Vector3 at) => AsOne(
        [
            Pic("open-suitcase", at.X, at.Y, at.Z).Floating(),
            .. order.Take(full).Select((name, i) => (Picture: packed.SelectMany(p => p.Things).First(t => t.Name == name).Picture, At: Lying(i, at)))
                .Select(thing => Pic(thing.Picture, thing.At.X, thing.At.Y, at.Z * packedSize).Floating()),
        ]);
        Node Thing((string Name, Sprite Picture) thing, Vector3 at, Vector3 into)
        {
            var number = Array.IndexOf(order, thing.Name);
            if (number < 0) return Spot(thing.Name, thing.Picture, at.X, at.Y, at.Z, it => it);
            var lies = Lying(number, into);
            return Spot(thing.Name, at.X, at.Y, at.Z, at.Z, Pic(thing.Picture, at.X, at.Y, at.Z),
                Pic(thing.Picture, at.X, at.Y, at.Z).Floating().Moves(lies.X, into.Y + 100, .05f, .35f).Grows(into.Z * packedSize / at.Z, .4f, .25f).Moves(lies.X, lies.Y, .4f, .25f));
        }
        var table = new Vector3(x, 186, 780);
        var locked = AsOne(
            Pic("🥾", -330, 30, 170).Turned(-70).Floating(), Pic("🪢", 340, 20, 170).Floating(), Pic(Hat, 210, 90, 190).Floating(),
            Box(x, 45, 690, 120, 34, "#8A5A48", "#6B4136"), Pic(CaseFront, table.X, table.Y, table.Z).Floating());
        Node[][] spots =
        [
            .. packed.Select(p => p.Things.Zip(p.At, (thing, at) => Thing(thing, at, p.Case)).ToArray()),
            [
                Spot("frog", x, 320, 320, 320, Pic("🐸", x, 285, 300).Floating(), Pic("🐸", x, 285, 300).Floating().Moves(-330, 380, .3f, .6f).Moves(-440, -270, .9f, .4f)),
                Spot("bear", 720, -50, 400, 700, Friend("bear", 720, Pose.Stand, 1.25f, -400), locked, Friend("bear", x, Pose.Sit, 1, -90).Floating().Feels(Feeling.Proud).Comes(.2f)),
                Spot("fox", -760, -50, 330, 640, Friend("fox", -760, Pose.Eat, 1.1f, -400, "🥪")),
            ],
        ];
        foreach (var (i, page) in useful.Index()) spots[i].First(spot => spot.Name == packed[i].Asked[1])["found"].Add(new ComesAlive { Does = page, Stays = false });
        const string last = "Bear, sit on the case! But first let the frog out.", closed = "Good! Bear is the best lock.", stop = "Stop! Listen to the order again.";
        Node[] pages =
        [
            .. packed[..4].Select((p, i) => AsOne([p.Place, Case(i * 2, p.Case), .. spots[i]])),
            AsOne([packed[4].Place, Case(8, packed[4].Case), Pic("scenery/rowing boat front", -150, -30, 1150).Floating(), Oval(0, -500, 2700, 780, "#8ADB72", "#4FA862"), .. spots[4]]),
            AsOne([Landscape(new(Place.Airport), 1.2f, 0, 40), Table(x, -430, 900, 265), Later("full", Case(10, table)), .. spots[5]]),
        ];
        // When Bear sits on it, it is closed.
        var full = pages[5]["full"];
        full.Show();
        spots[5][1]["found"].Add(new Instead { of = full });
        // On the handle of the case.
        Node Number(string name, int number) => Later(name, Group("", 0, 0, 0, 0,
            new MovesWithQuestions { At = [.. packed.Select(p => (Vector2?)new Vector2(p.Case.X, p.Case.Y - p.Case.Z * .363f)), null] },
            Oval(0, 0, 130, 130, "#FFD65C", "#F2A53A"), Text($"{number}", 100, 0, 4, 130, weight: 800)));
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
        static Node Follower() => Peeping(805, -110, 300);
        (string Sentence, Node Page, Node Then)[] asked =
        [
            ("We'll be back in a month. It's a long [expedition]!",
                AboveWords(new(Place.Street, Mood.Evening), [Follower(), .. Team(Pose.Wave)]),
                AboveWords(new(Place.Mountains), [Follower(), .. Team(Pose.Run)])),
            ("Who is in my bag? We've discovered a new [frog]!",
                AboveWords(new(Place.Airport), Pic("open-suitcase", 300, 30, 640), Pic("🐸", 300, 10, 330).Floating(), Pic(CaseFront, 300, 30, 640).Floating(), Friend("bear", -230, Pose.Think, 1.15f, feet)),
                AboveWords(new(Place.Airport), Pic("open-suitcase", 300, 30, 640), Friend("🐾🐸", 300, Pose.Cheer, 1, -60).Floating().Bobs(0, 60, .2f), Pic(CaseFront, 300, 30, 640).Floating(), Friend("bear", -230, Pose.Mouth, 1.15f, feet).Feels(Feeling.Surprised))),
            ("Which way is north? Ask the [compass]!",
                AboveWords(Jungle(), Follower(), Friend("pip", -60, Pose.Point, 1.15f, feet).FacingRight(), Friend("fox", 480, Pose.Hold, 1.15f, feet, "🧭")),
                AboveWords(Jungle(), Peeping(715, 0, 460), Friend("pip", -130, Pose.Point, 1.15f, feet).FacingRight(), Friend("fox", 300, Pose.Hold, 1, feet, "🧭").Feels(Feeling.Proud))),
            ("A red dot? Give me the [binoculars].",
                AboveWords(new(Place.Hills), Follower(), Friend("fox", -60, Pose.PointUp, 1.1f, feet).FacingRight(), Pic("🦜", 600, 130, 80).Floating()),
                AboveWords(new(Place.Hills), ThroughBinoculars(-60, 1.1f, feet), Pic("🦜", 600, 130, 80).Floating().Grows(7, .1f, .8f).Moves(520, 60, .1f, .8f))),
            ("It's been here since Monday. It's a [sloth].",
                AboveWords(Jungle(), Bough(280, right: true), Sloth(60, 300, 620, "smiles")),
                AboveWords(Jungle(), Bough(280, right: true), Sloth(60, 300, 620, "waves"), Pic("🐦", 115, 40, 160).Floating().Comes(.4f))),
            ("This cave is on no map. She's a great [explorer]!",
                AboveWords(new(Place.Cave), Friend("pip", 60, Pose.Hold, 1.25f, feet, "🔦", Hat)),
                AboveWords(new(Place.Cave), Friend("pip", 60, Pose.Cheer, 1.25f, feet, wears: Hat), Friend("🦇", 700, Pose.Cheer, .8f, -40).Comes(.3f), Pic("💎", 520, -190, 300).Comes(.1f))),
            ("Spots in the water! It must be a [jaguar].",
                AboveWords(new(Place.River), Pic("🐆", 215, -20, 560).Floating(), Flat("water", 0, -360, 1960, 560, "#4FB2F2", 0)),
                AboveWords(new(Place.River), Pic("🐆", 215, 10, 600).Floating().Bobs(0, 60, .2f), Flat("water", 0, -360, 1960, 560, "#4FB2F2", 0), Pic("💦", -130, -30, 260).Floating().Comes(.2f), Pic("💦", 580, -30, 260).Floating().Comes(.3f))),
            ("It has wet fur and a long tail. What a happy [otter]!",
                AboveWords(new(Place.River), Oval(560, -330, 1300, 760, "#8ADB72", "#4FA862"), Friend("🦦", 480, Pose.Lie, 1.2f, 20)),
                AboveWords(new(Place.River), Oval(560, -330, 1300, 760, "#8ADB72", "#4FA862"), Friend("🦦", 480, Pose.Lie, 1.2f, 20).Turns(24, .1f, .2f).Moves(60, -130, .1f, .7f), Pic("💦", 330, -130, 280).Floating().Comes(.8f))),
            ("Look under every leaf! What will we [discover]?",
                AboveWords(Jungle(), Follower(), Friend("mei", -130, Pose.Kneel, 1.2f, feet).FacingRight(), Pic("🍃", 390, -90, 480).Floating()),
                AboveWords(Jungle(), Friend("mei", -130, Pose.Cheer, 1.2f, feet), Pic("🐸", 390, -110, 360), Pic("🍃", 390, -90, 480).Floating().Moves(770, 120, .1f, .5f).Grows(.6f, .1f, .5f))),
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
                    Pic(Furball, 0, 130, 740).Floating().Bobs(0, 30, .3f).Bobs(0, 30, 1.2f),
                    .. team.Zip(SideBySide(7, 245), (who, at) => Friend(who, at, Pose.Cheer, .78f, -400)),
                ])));
    }
}
