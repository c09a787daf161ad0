/*
 * Builds two exercises, each a public method that returns a finished scene: in V2 things are
 * packed in the order a sentence asks for, in V9 a missing word is found for a sentence. Both
 * derive pages, questions and answers from a table of tuples, so the lists agree by index; V2 adds
 * a last round by hand. In a case or a basket things seem to be inside because the lower part of
 * the same picture is laid over them once more, which PaintFronts paints and Front names.
 */
using System.Globalization;
using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;
using static Kestova.Lessons.SentenceStages;

namespace Kestova.Camps;

// Each pair is packed into something else until Bear has to sit on a suitcase, and sentences from the rainforest come true.
public sealed partial class C12_L06
{
    const string Basket = "🧺";

    /// <summary>
    /// The name carries the arguments: near side/🧺/37 gives 🧺 as about[0] and 37 as about[1]. The
    /// whole thing is painted, but the clip lets only its lower part through, so it fits over the
    /// thing itself at the same place and size.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintFronts() => Sprite.Paint("near side", 512, (canvas, about) =>
    {
        // A hundredth of a picture 512 high is 5.12, so 73 cuts at 373.76 and 37 at 189.44.
        canvas.ClipRect(new(0, float.Parse(about[1], CultureInfo.InvariantCulture) * 5.12f, 512, 512));
        ((Sprite)about[0]).Paint(canvas, new(0, 0, 512, 512));
    });

    /// <summary>What hides the feet of those who are in it: all that is below so many hundredths of its height.</summary>
    static string Front(string thing, int from) => $"near side/{thing}/{from}";

    /// <summary>
    /// Shared by V2 and V9. It has to be laid after whatever is in the case, at the place and size
    /// of the case, or the edges don't meet.
    /// </summary>
    static readonly string caseFront = Front("open-suitcase", 73);

    /// <summary>
    /// Tells a short story, then asks six questions: the five rows of packed and a last one. Asked
    /// holds the order of packing, which isn't always that of the words: the sentence about the
    /// tent names it first, yet blanket stands before tent. Lies and Numbers go by the place in
    /// Asked, At by the place in Things; the third number in At and Lies is a size.
    /// </summary>
    public Node V2()
    {
        static Node Top(Color color) => Box(0, -350, 2000, 440, 0, color, color.Darker(.12f));
        static Node Number(int number, Vector2 at, float size, Color color) => Group("", at.X, at.Y, 0, 0, Oval(0, 0, size, size, color, color.Darker(.12f)), Text($"{number}", size * .78f, 0, 3, size, weight: 800));
        static Node Boat(float x, float y, float size, bool front = false) => Pic(front ? "scenery/rowing boat front" : "scenery/rowing boat", x, y, size).Floating();
        // Each pair comes from a place of its own, and goes into something of its own, where two numbers wait for it.
        (string Line, string Reply, Node Place, Node Into, Node Front, Vector3[] Lies, Vector2[] Numbers, (string Name, Sprite Picture)[] Things, Vector3[] At, string[] Asked)[] packed =
        [
            ("First the boots, then the hat!", "Good! No wet feet, and no red nose.",
                AsOne(Landscape(new(Place.Bedroom), 1.3f, 0, 160), Duvet(0, -370, 2040, 480, Color.Blue)),
                Pic("open-suitcase", 0, 170, 740).Floating(), Pic(caseFront, 0, 170, 740).Floating(), [new(-145, 120, 320), new(160, 110, 290)], [new(-178, -57), new(178, -57)],
                [("hat", Hat), ("frog", "🐸"), ("boots", Pair), ("teddy", "🧸")], [new(-725, -240, 300), new(-275, -275, 250), new(275, -275, 330), new(725, -240, 300)], ["boots", "hat"]),
            ("We need the torch after we've packed the water.", "Good! Now we can drink in the dark.",
                AsOne(Landscape(new(Place.Kitchen), 1.4f, 0, 160), Top("#E3B07C"), Scenic.Plank(480, 110, 880, 36)),
                Pic(Basket, -430, 30, 800).Floating(), Pic(Front(Basket, 37), -430, 30, 800).Floating(), [new(-590, 215, 330), new(-270, 215, 330)], [new(-560, -90), new(-300, -90)],
                [("torch", "🔦"), ("cake", "🎂"), ("kettle", "kettle"), ("water", "bottle")], [new(270, 250, 310), new(690, -160, 330), new(270, -160, 330), new(690, 280, 310)], ["water", "torch"]),
            ("Have you packed the compass? It comes before the rope.", "Good! Now we can't get lost.",
                AsOne(Landscape(new(Place.Garden), 1.3f, 0, 160), Cord("#F7F1E3", 14, new Vector2(-1000, 440), new Vector2(0, 400), new Vector2(1000, 440))),
                AsOne(), AsOne([Pic("wooden-cart", -470, -130, 800).Floating(), .. new[] { 119, 352, 648, 906 }.Select(peg => Box(peg, 385, 28, 100, 8, "#F2B872", "#C98742"))]),
                [new(-530, 215, 270), new(-250, 215, 270)], [new(-530, 45), new(-250, 45)],
                [("rope", "🪢"), ("clock", "⏰"), ("compass", "🧭"), ("guitar", "🎸")], [new(20, 250, 260), new(290, 250, 260), new(560, 250, 260), new(820, 250, 260)], ["compass", "rope"]),
            ("Pack the binoculars, but pack the map first.", "Good! Both of them show far places.",
                AsOne(Landscape(new(Place.Library, Mood.Evening), 1.5f, 0, 160), Top("#B97F56"), Shelves(-430, 40, 880, 780, 2)),
                Pic("open-box", 500, 0, 800).Floating(), Pic("front of the open box", 500, 0, 800).Floating(), [new(380, 130, 300), new(620, 130, 300)], [new(370, -150), new(630, -150)],
                [("binoculars", "binoculars"), ("map", "🗺️"), ("letter", "💌"), ("umbrella", "☂️")], [new(-630, 225, 310), new(-230, -165, 310), new(-230, 225, 310), new(-630, -165, 310)], ["map", "binoculars"]),
            ("The tent goes in last, and the blanket goes under it.", "Good! But where will Bear sit?",
                AsOne(Landscape(new(Place.River, Mood.Evening), 1.2f, 0, 160), Flat("water", 0, -200, 1960, 640, "#4FB2F2", 0), Oval(0, -500, 2700, 780, "#8ADB72", "#4FA862")),
                Boat(-150, 130, 940), AsOne(Boat(-150, 130, 940, front: true), Pic("scenery/swell", -150, -70, 900).Floating()), [new(-150, 290, 360), new(-150, 400, 390)], [new(-300, 150), new(0, 150)],
                [("tent", "⛺"), ("blanket", "blanket"), ("ladder", "🪜"), ("flower", "🪴")], [new(680, -80, 560), new(-310, -270, 270), new(-750, -190, 330), new(110, -270, 270)], ["blanket", "tent"]),
        ];
        // On their way they are glad about it.
        Node[] useful =
        [
            View(Place.River, 1.5f, Mood.Day, Pic("☀️", 600, 330, 330).Floating(), Oval(80, -360, 1100, 170, "#8FD8FF", "#3F9FE2"),
                Friend("pip", 80, Pose.Stand, 1.5f, -350, wears: Hat).Feels(Feeling.Proud), Boots(80, -350, 1.5f), Pic("💦", 500, -190, 330).Floating(), Pic("💦", -340, -190, 330).Floating()),
            View(Place.Cave, 1.3f, Mood.Night, Glow(-200, 60, 1300), Friend("bear", -330, Pose.Drink, 1.35f, -400, "bottle"), Friend("fox", 430, Pose.Hold, 1.3f, -400, "🔦")),
            View(Place.Jungle, 1.4f, Mood.Day, Cord(Color.Blue, 22, new Vector2(-460, -120), new Vector2(60, -230), new Vector2(500, -120)), Friend("fox", -460, Pose.Hold, 1.3f, -400, "🧭"), Friend("pip", 500, Pose.Run, 1.3f, -400)),
            View(Place.Mountains, 1.2f, Mood.Day, Friend("mei", -420, Pose.Hold, 1.3f, -400, "🗺️"), Friend("jun", 360, Pose.Hold, 1.3f, -400, "binoculars")),
            View(new(Place.River, Mood.Evening), 1.3f, 0, 60, Boat(270, 0, 1250), Pic("blanket", 270, 200, 460).Floating(), Pic("⛺", 270, 370, 500).Floating(), Boat(270, 0, 1250, front: true), Water(-120),
                Oval(-700, -420, 1000, 500, "#8ADB72", "#4FA862"), Friend("bear", -640, Pose.Shrug, 1.25f, -260).Feels(Feeling.Worried)),
        ];
        // Makes the card for one thing of one round. IndexOf gives -1 for a name that isn't in
        // Asked, so a name spelled differently there would turn a right thing into an Other.
        Node Thing(int round, int i)
        {
            var ((name, picture), at, asked) = (packed[round].Things[i], packed[round].At[i], Array.IndexOf(packed[round].Asked, packed[round].Things[i].Name));
            if (asked < 0) return Other(name, picture, at.X, at.Y, at.Z);
            // Goes by the order of asking, not of the table: the hat is first in Things but second
            // in Asked, so it goes to Lies[1], at (160, 110).
            var lies = packed[round].Lies[asked];
            // Crosses at a height of 400 first and drops from there, so that it comes in from
            // above and not through the side. The first move starts at .05 and takes .35, so it
            // ends at .4, when the drop begins. Grows takes a ratio: the tent goes from 560 to
            // 390, about .7.
            return Spot(name, picture, at.X, at.Y, at.Z, thing => thing.Floating().Moves(lies.X, 400, .05f, .35f).Grows(lies.Z / at.Z, .05f, .35f).Moves(lies.X, lies.Y, .4f, .25f));
        }
        const float x = 0;
        // X and Y are the place of the case and Z is its size. The open case and the front of the
        // closed one both use them, so that one follows the other without a jump.
        var table = new Vector3(x, 168, 740);
        var locked = AsOne(
            Pic("🥾", -330, 30, 170).Turned(-70).Floating(), Pic("🪢", 340, 20, 170).Floating(),
            Box(x, 45, 655, 120, 34, "#8A5A48", "#6B4136"), Pic(caseFront, table.X, table.Y, table.Z).Floating());
        // The first five rows follow packed and its Things. The order in the last row matters too,
        // since Bear is taken from it as spots[5][1]. The frog's moves join end to end, from .3 to
        // .7, to 1.1 and to 1.5: out of the case, down, and across.
        Node[][] spots =
        [
            .. packed.Select((p, round) => p.Things.Select((_, i) => Thing(round, i)).ToArray()),
            [
                Spot("frog", -150, 240, 320, 320, Pic("🐸", -150, 200, 320).Floating(), Pic("🐸", -150, 200, 320).Floating().Moves(-470, 330, .3f, .4f).Moves(-470, -290, .7f, .4f).Grows(.7f, .7f, .4f).Moves(-40, -320, 1.1f, .4f)),
                Spot("bear", 720, -50, 400, 700, Friend("bear", 720, Pose.Stand, 1.25f, -400), locked, Friend("bear", x, Pose.Sit, 1, -90).Floating().Feels(Feeling.Proud).Comes(.2f)),
                Spot("fox", -790, -50, 330, 640, Friend("fox", -790, Pose.Eat, 1.1f, -400, "🥪")),
            ],
        ];
        // The page hangs on the second thing asked for, the hat in the first round, because only
        // then is the pair complete. The rows of useful must keep the order of packed and can't
        // outnumber it; First throws if no spot has the name.
        foreach (var (i, page) in useful.Index()) spots[i].First(spot => spot.Name == packed[i].Asked[1])["found"].Add(new ComesAlive { Does = page, Stays = false });
        const string last = "Bear, sit on the case! But first let the frog out.", closed = "Good! Bear is the best lock.", stop = "Stop! Listen to the order again.";
        // When Bear sits on it, it is closed.
        Node[] open =
        [
            AsOne(Pic("open-suitcase", table.X, table.Y, table.Z).Floating(), Pic(Pair, 60, 165, 230).Floating(), Pic("🪢", 240, 170, 200).Floating()),
            Pic(caseFront, table.X, table.Y, table.Z).Floating(),
        ];
        // Both halves of the open case have to give way together, or one of them would still be
        // seen around the closed case.
        foreach (var half in open) spots[5][1]["found"].Add(new Instead { of = half });
        // Laid from back to front: place, container, things, the container's near side, numbers.
        // The cart is all front and its Into is empty, so what is packed there goes behind it. The
        // last page puts its cards between the two halves of open in the same way.
        Node[] pages =
        [
            .. packed.Select((p, i) => AsOne([p.Place, p.Into, .. spots[i], p.Front, .. p.Numbers.Select((at, n) => Number(n + 1, at, 105, "#FFF6E0"))])),
            AsOne([Landscape(new(Place.Airport), 1.2f, 0, 40), Table(x, -430, 900, 265), open[0], .. spots[5], open[1]]),
        ];
        // A larger, brighter number that lies over the pale one and moves with the questions:
        // number 0 is at (-178, -57) in the first round and at (-560, -90) in the second. The null
        // at the end is for the sixth question, whose page has no numbers.
        Node Wanted(string name, int number) => Later(name, Group("", 0, 0, 0, 0,
            new MovesWithQuestions { At = [.. packed.Select(p => (Vector2?)p.Numbers[number]), null] }, Number(number + 1, default, 150, "#FFD65C")));
        // Two sets of lists go by index. Problems, answers and replies have six entries each.
        // Cards and their spots have 23, four for each of five rounds and three for the last, both
        // flattened from spots in the same order. A name can come twice: frog is in the first
        // round and in the last.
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
        // The quiz and the scene below hold this same node. There is a page for each of the six
        // questions; useful has only five, so it gets an empty node at its end below.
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
                    Pic(caseFront, 260, -130, 900).Floating(),
                ])),
        ];
        // One frame for each row of told, in the order in which the pages become children of the
        // scene below.
        first.frames = [.. told.Select(t => new FrameModel { contentList = [t.Line], clipList = [Spoken(t.Line, t.Who)] })];
        // Its pages are its first children.
        return On(Place.Airport, Scene(quiz,
        [
            .. told.Select((t, i) => i == 0 ? t.Page : Later(t.Page)),
            new Approach { Enough = 0 },
            quiz.backgroundTrans,
            Wanted("down", 0),
            Wanted("up", 1),
            WithEachQuestion(useful.Select(page => AsOne(Later(page))).Append(AsOne())),
        ]).Follows(first));
    }

    /// <summary>
    /// V9 makes eleven of these, for 0 to 10 answers, as it has ten questions. Flowers come at 4
    /// and 7 and the parrot at 10; until then null goes to AsOne in their place.
    /// </summary>
    static Node Plant(int answers)
    {
        // Grows from 170 to 380. The middle is set .46 of the size above -395, so the foot stays
        // near the ground while the plant grows: about 7 below that line for the smallest and 15
        // for the largest.
        var size = 170 + 21 * answers;
        var top = -395 + size;
        return AsOne(
            Pic("🪴", -785, -395 + size * .46f, size).Floating(),
            answers < 4 ? null : Pic("🌺", -785 - size * .22f, top - size * .3f, size * .26f).Floating(),
            answers < 7 ? null : Pic("🌺", -785 + size * .22f, top - size * .25f, size * .26f).Floating(),
            answers < 10 ? null : Pic("🦜", -785, top + 50, 170).Floating());
    }

    /// <summary>
    /// Asks ten sentences. Each needs its answer in square brackets, since the gap, the button and
    /// the word shown at the end are all taken from there. Page goes with the question and Then
    /// with its answer.
    /// </summary>
    public Node V9()
    {
        static Backdrop Jungle(Mood hour = Mood.Day) => new(Place.Jungle, hour);
        const float feet = -270;
        // Three in a row, moved 215 to the right, away from the plant at -785. They come to -165,
        // 215 and 595, which leaves the gaps at 25 and 405 for the two rucksacks.
        Node[] Team(Pose pose) => [.. new[] { "owl", "pip", "bear" }.Zip(SideBySide(3, 380), (who, x) => Friend(who, x + 215, pose, 1, feet))];
        static Node Follower() => Peeping(805, -110, 300);
        (string Sentence, Node Page, Node Then)[] asked =
        [
            ("We'll be back in a month. It's a long [expedition]!",
                AboveWords(new(Place.Street, Mood.Evening), [Follower(), .. Team(Pose.Wave), .. new[] { 25, 405 }.Select(x => Pic("🎒", x, -185, 180))]),
                AboveWords(new(Place.Mountains), [Follower(), .. Team(Pose.Run)])),
            ("Who is in my bag? We've discovered a new [frog]!",
                AboveWords(new(Place.Airport), Pic("open-suitcase", 300, 30, 640), Pic("🐸", 300, 10, 330).Floating(), Pic(caseFront, 300, 30, 640).Floating(), Friend("bear", -230, Pose.Think, 1.15f, feet)),
                AboveWords(new(Place.Airport), Pic("open-suitcase", 300, 30, 640), Friend("🐾🐸", 300, Pose.Cheer, 1, -60).Floating().Bobs(0, 60, .2f), Pic(caseFront, 300, 30, 640).Floating(), Friend("bear", -230, Pose.Mouth, 1.15f, feet).Feels(Feeling.Surprised))),
            ("Its needle points north. It's a [compass]!",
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
                AboveWords(new(Place.River), Oval(560, -330, 1300, 760, "#8ADB72", "#4FA862"), Friend("🦦", 480, Pose.Lie, 1.2f, 20).Turns(24, .1f, .2f).Moves(60, -130, .1f, .7f), Pic("💦", -330, -190, 230).Floating().Comes(.8f))),
            ("Look under every leaf! What will we [discover]?",
                AboveWords(Jungle(), Follower(), Friend("mei", -130, Pose.Kneel, 1.2f, feet).FacingRight(), Pic(Leaf, 390, -110, 560).Floating()),
                AboveWords(Jungle(), Friend("mei", -130, Pose.Cheer, 1.2f, feet), Pic("🐸", 390, -110, 360), Pic(Leaf, 390, -110, 560).Floating().Moves(770, 120, .1f, .5f).Grows(.6f, .1f, .5f))),
            ("Nobody has ever seen it. It's [unknown].",
                AboveWords(Jungle(Mood.Evening), Pic(Unknown, 215, 10, 560)),
                AboveWords(Jungle(Mood.Evening), Pic(Furball, 215, 10, 620).Comes(.1f).Wobbles(6, .5f))),
        ];
        // Sorted by the alphabet, so the buttons don't stand in the order of the questions. Each
        // word is also the name of its button, so two sentences with the same answer would give
        // two buttons of one name.
        string[] words = [.. asked.Select(a => SentenceScenes.Found(a.Sentence)).Order()];
        // The brackets are replaced together with the word: the second sentence ends in "a new
        // ___!", and the same letters elsewhere in a sentence would stay. The questions keep the
        // order of asked.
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
        // The question nodes come in the same order as bigProblems, both from asked. In the node
        // called right, ComesAlive ties Then to its Page, and the text is put at a height of 2000,
        // far above the pictures.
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
        // With each answer a plant grows, on ground of its own.
        scene.Add(AsOne([Oval(-785, -395, 350, 90, "#8ADB72", "#4FA862"), .. Enumerable.Range(0, 11).Select(answer => Named("plant", Plant(answer)).With(answer))]));
        WithCounter(scene, part, View(new(Place.Jungle, Mood.Evening), 1.5f, 0, 60,
            Pic(Furball, 340, -10, 820), Friend("mouse", -560, Pose.TakeAPhoto, 1.45f, -420),
            Friend("pip", -70, Pose.Cheer, .9f, -420), Friend("owl", 770, Pose.Cheer, .9f, -420)));
        // Zip stops at the shorter side, so no more than seven of team stand in the last picture.
        return scene
            .Ends("mouse", "Smile! I've discovered some unknown animals!")
            .Farewell(([("mouse happy", "One, two, three … eight. Now we know you!")],
                View(new(Place.Jungle, Mood.Evening), 1.3f, 0, 40,
                [
                    Pic(Furball, 0, 200, 640).Floating().Bobs(0, 30, .3f).Bobs(0, 30, 1.2f),
                    .. team.Zip(SideBySide(7, 245), (who, at) => Friend(who, at, Pose.Cheer, .78f, -400)),
                ])));
    }
}
