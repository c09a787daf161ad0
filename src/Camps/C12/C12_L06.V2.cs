/*
 * Builds one activity: two told pages, then a quiz of six questions, each answered by two cards in
 * the order its sentence asks for. The texts, things and places of the first five questions stand
 * in one table, and the sixth is written out by hand. From these come the cards, then the pages
 * that hold them, and last the quiz, whose lists are read by question number and so must keep the
 * same order. The same nodes serve as cards, as parts of a page and as carriers of what happens
 * when they are found, so each is made once and then shared. The drawn fronts of containers are
 * registered beforehand and lie over the things packed into them.
 */
using System.Globalization;

namespace Kestova.Camps;

// Each pair is packed into something else until Bear has to sit on a suitcase.
public sealed partial class C12_L06
{
    /// <summary>
    /// Named once because the whole basket and its front must come from the same picture, or the
    /// two would not meet.
    /// </summary>
    const string Basket = "🧺";

    /// <summary>
    /// A module initializer runs before other code of the module, so the painter is known by the
    /// time V2 asks for a front.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintFronts() => Sprite.Paint("near side", 512, (canvas, about) =>
    {
        // Cuts off what is above the given hundredth of the 512 high canvas, so 73 leaves only
        // what is below 73 × 5.12 = 373.76. The picture itself is painted at full size, so a front
        // fits exactly over its whole picture when both get the same place and size.
        canvas.ClipRect(new(0, float.Parse(about[1], CultureInfo.InvariantCulture) * 5.12f, 512, 512));
        ((Sprite)about[0]).Paint(canvas, new(0, 0, 512, 512));
    });

    /// <summary>What hides the feet of those who are in it: all that is below so many hundredths of its height.</summary>
    static string Front(string thing, int from) => $"near side/{thing}/{from}";

    /// <summary>
    /// In the first question the case is 740 large at height 170, so its front begins at 170 + 370
    /// - 540.2 = -0.2. The boots reach down to 85 - 160 = -75, and what is below that edge
    /// disappears behind the front.
    /// </summary>
    static readonly string caseFront = Front("open-suitcase", 73);

    /// <summary>
    /// Returns the whole scene, with the told part going before the quiz. A new packing question
    /// needs a row in the table and a page in "useful" at the same index.
    /// </summary>
    public Node V2()
    {
        static Node Top(Color color) => Box(0, -350, 2000, 440, 0, color, color.Darker(.12f));
        static Node Number(int number, Vector2 at, float size, Color color) => Group("", at.X, at.Y, 0, 0, Oval(0, 0, size, size, color, color.Darker(.12f)), Text($"{number}", size * .78f, 0, 3, size, weight: 800));
        static Node Boat(float x, float y, float size, bool front = false) => Pic(front ? "scenery/rowing boat front" : "scenery/rowing boat", x, y, size);
        // Shared by the strings, the pegs and the four things of the garden question, so that a
        // thing stays under its peg when a number changes.
        int[] pegs = [60, 320, 580, 830];
        // Each pair comes from a place of its own, and goes into something of its own, where two numbers wait for it.
        (string Line, string Reply, Node Place, Node Into, Node Front, Vector3[] Lies, Vector2[] Numbers, (string Name, Sprite Picture)[] Things, Vector3[] At, string[] Asked)[] packed =
        [
            ("First the boots, then the hat!", "Good! No wet feet, and no red nose.",
                AsOne(Landscape(Place.Bedroom, 1.3f, 0, 160), Duvet(0, -370, 2040, 480, Color.Blue)),
                Pic("open-suitcase", 0, 170, 740), Pic(caseFront, 0, 170, 740), [new(-145, 85, 320), new(160, 75, 290)], [new(-178, -57), new(178, -57)],
                [("hat", Hat), ("frog", "🐸"), ("boots", Pair), ("teddy", "🧸")], [new(-725, -235, 350), new(-265, -265, 290), new(265, -265, 370), new(725, -235, 350)], ["boots", "hat"]),
            ("Pack the torch after you've packed the water.", "Good! Now we can drink in the dark.",
                AsOne(Landscape(Place.Kitchen, 1.4f, 0, 160), Top("#E3B07C"), Plank(480, 110, 880, 36)),
                Pic(Basket, -430, 30, 800).Floating(), Pic(Front(Basket, 37), -430, 30, 800).Floating(), [new(-570, 140, 330), new(-280, 190, 330)], [new(-560, -90), new(-300, -90)],
                [("torch", Lies("🔦")), ("cake", "🎂"), ("kettle", "kettle"), ("water", "bottle")], [new(270, 265, 340), new(690, -160, 330), new(270, -160, 330), new(690, 280, 310)], ["water", "torch"]),
            ("Have you packed the compass? It comes before the rope.", "Good! Now we can't get lost.",
                AsOne(Landscape(Place.Garden, 1.3f, 0, 160), Cord("#F7F1E3", 14, new Vector2(-1000, 440), new Vector2(0, 400), new Vector2(1000, 440)), AsOne(pegs.Select(peg => Cord("#C98742", 9, new Vector2(peg, 400), new Vector2(peg, 270))))),
                Pic("wooden-cart", -470, -130, 800).Floating(), AsOne([Pic(Front("wooden-cart", 23), -470, -130, 800).Floating(), .. pegs.Select(peg => Box(peg, 395, 28, 80, 8, "#F2B872", "#C98742"))]),
                [new(-530, 165, 270), new(-250, 165, 270)], [new(-530, 45), new(-250, 45)],
                [("rope", "🪢"), ("clock", "⏰"), ("compass", "🧭"), ("guitar", "🎸")], [new(pegs[0], 190, 260), new(pegs[1], 190, 260), new(pegs[2], 190, 260), new(pegs[3], 190, 260)], ["compass", "rope"]),
            ("Pack the binoculars, but pack the map first.", "Good! Both of them show what's far away.",
                AsOne(Landscape(new(Place.Library, Mood.Evening), 1.5f, 0, 160), Top("#B97F56"), Shelves(-430, 40, 880, 780, 2)),
                Pic("open-box", 500, 0, 800).Floating(), Pic("front of the open box", 500, 0, 800).Floating(), [new(380, 130, 300), new(620, 130, 300)], [new(370, -150), new(630, -150)],
                [("binoculars", Binoculars), ("map", "🗺️"), ("letter", "💌"), ("umbrella", "☂️")], [new(-630, 225, 310), new(-230, -165, 310), new(-230, 225, 310), new(-630, -165, 310)], ["map", "binoculars"]),
            ("The tent goes in last, and the blanket goes under it.", "Good! But where will Bear sit?",
                AsOne(Landscape(new(Place.River, Mood.Evening), 1.2f, 0, 160), Flat("water", 0, -200, 1960, 640, "#4FB2F2", 0), Oval(0, -500, 2700, 780, "#8ADB72", "#4FA862")),
                Boat(-150, 130, 940), AsOne(Boat(-150, 130, 940, front: true), Pic("scenery/swell", -150, -70, 900)), [new(-150, 272, 620), new(-150, 400, 390)], [new(-300, 150), new(0, 150)],
                [("tent", "⛺"), ("blanket", "blanket"), ("ladder", "🪜"), ("flower", "🪴")], [new(680, -80, 560), new(-310, -270, 270), new(-750, -190, 330), new(110, -270, 270)], ["blanket", "tent"]),
        ];
        // On their way they are glad about it.
        Node[] useful =
        [
            View(Place.River, Mood.Day, 1.5f, Pic("☀️", 330, 390, 240), Oval(0, -370, 1700, 190, "#8FD8FF", "#3F9FE2"),
                Friend("fox", 540, Pose.Shrug, .8f, -270).Behind(Pic("🔴", 0, 0, 0), .17f, .17f).Feels(Feeling.Sad), Pic("💧", 420, -230, 70), Pic("💧", 660, -230, 70),
                Friend("pip", -250, Pose.Cheer, 1.75f, -400, wears: Hat).Dressed(shoes: "#E3A43C").Feels(Feeling.Proud), Boots(-250, -400, 1.75f)),
            View(Place.Cave, Mood.Night, 1.6f, Box(0, 0, 2000, 1140, 0, "#120B2AC0"), Torchlight(330, -130, -1150, 8), Friend("bear", -400, Pose.Drink, 1.6f, -520, "bottle"), Friend("fox", 500, Pose.Hold, 1.5f, -520, "🔦")),
            View(Place.Jungle, Mood.Day, 1.4f, Friend("fox", -620, Pose.Wave, 1.3f, -400), Friend("pip", 640, Pose.Cheer, 1.4f, -400),
                // Round the waist of each.
                AsOne(new[] { (Color)"#2F6FC4", "#6FB1F2" }.Select((color, i) => Stroke("M -745 0 Q -620 50 -495 0 Q 0 190 525 -10 Q 640 40 755 -10", 40 - i * 22, color).At(0, -235))),
                Friend("bear", 20, Pose.Hold, 1.45f, -460, "🧭")),
            View(Place.Mountains, Mood.Day, 1.2f, Friend("mei", -560, Pose.Hold, 1.65f, -540, "🗺️").Looks(8, 3), Friend("jun", 100, Pose.Eyes, 1.65f, -540).Behind(Pic(Binoculars, 0, 0, 0), 0, .8f), Pic("🏔️", 680, 60, 520)),
            View(Place.River, Mood.Evening, 1.3f, 0, 60, Water(-120), Boat(270, 0, 1150), Boat(270, 0, 1150, front: true), Stretched("blanket", 270, 90, 700, 210), Pic("⛺", 270, 325, 520), Near("swell", 270, -245, 1100),
                Friend("bear", -620, Pose.Shrug, 1.6f, -580).Feels(Feeling.Worried), Undergrowth(-840, -460)),
        ];
        // Makes the card for one thing of a packing question: one that is asked for gets a second
        // look, lying in the container, and the others don't.
        Node Thing(int round, int i)
        {
            // Things and At go by the same index, but Lies goes by the order of packing. In the
            // first question the hat is thing 0 and yet second in Asked, so it starts at At[0] and
            // ends at Lies[1].
            var ((name, picture), at, asked) = (packed[round].Things[i], packed[round].At[i], Array.IndexOf(packed[round].Asked, packed[round].Things[i].Name));
            // Has to come before Lies is read, as IndexOf gives -1 for what is not asked for.
            if (asked < 0) return Other(name, picture, at.X, at.Y, at.Z);
            var lies = packed[round].Lies[asked];
            // The blanket doesn't fly: it is simply drawn again in the boat, 620 wide and only 106
            // high, so that it lies flat.
            if (name == "blanket") return Spot(name, at.X, at.Y, at.Z, at.Z, Pic(picture, at.X, at.Y, at.Z), Stretched(picture, lies.X, lies.Y, lies.Z, 106));
            // First up to 400 above its place, then down, so that it drops in from above. The
            // second move starts at .05 + .35 = .4, when the first ends. The size changes by a
            // ratio, for the boots 320 / 370, about .86.
            return Spot(name, picture, at.X, at.Y, at.Z, thing => thing.Moves(lies.X, 400, .05f, .35f).Grows(lies.Z / at.Z, .05f, .35f).Moves(lies.X, lies.Y, .4f, .25f));
        }
        // The middle of the table, the case and the sitting Bear. The boots and the rope that
        // stick out of the closed case have sideways places of their own and don't follow it.
        const float x = 0;
        // Place and size of the case, used open and closed alike, so that it doesn't jump when it
        // shuts.
        var table = new Vector3(x, 168, 740);
        // The closed case has no picture of its own: a flat lid lies on the front half. The front
        // begins at 168 + 370 - 540.2 = -2.2 and the lid reaches down to 45 - 60 = -15, so no gap
        // shows between them.
        var locked = AsOne(
            Pic("🥾", -305, 6, 150).Turned(-80), Pic("🪢", 318, 0, 130),
            Box(x, 45, 655, 120, 34, "#8A5A48", "#6B4136"), Pic(caseFront, table.X, table.Y, table.Z));
        // One row for each question. ToArray matters: the nodes are changed below and then used in
        // both pages and cards, and a lazy query would make new ones each time. Bear must stay
        // second in the last row, where he is fetched by index.
        Node[][] spots =
        [
            .. packed.Select((p, round) => p.Things.Select((_, i) => Thing(round, i)).ToArray()),
            [
                Spot("frog", -150, 160, 320, 320, Pic("🐸", -150, 130, 320), Pic("🐸", -150, 130, 320).Moves(-470, 330, .3f, .4f).Moves(-470, -290, .7f, .4f).Grows(.7f, .7f, .4f).Moves(-40, -320, 1.1f, .4f)),
                Spot("bear", 720, -50, 400, 700, Friend("bear", 720, Pose.Stand, 1.25f, -400), locked, Friend("bear", x, Pose.Sit, 1, -90).Floating().Feels(Feeling.Proud).Comes(.2f)),
                Spot("fox", -790, -50, 330, 640, Friend("fox", -790, Pose.Eat, 1.1f, -400, "🥪")),
            ],
        ];
        // Hangs on the second thing asked for, because only with it the pair is complete. First
        // throws if Asked[1] names nothing in its row.
        foreach (var (i, page) in useful.Index()) spots[i].First(spot => spot.Name == packed[i].Asked[1])["found"].Add(new ComesAlive { Does = page, Stays = false });
        const string last = "Bear, sit on the case! But first let the frog out.", closed = "Good! Bear is the best lock.", stop = "Stop! Listen to the order again.";
        // When Bear sits on it, it is closed.
        Node[] open =
        [
            AsOne(Pic("open-suitcase", table.X, table.Y, table.Z), Pic(Pair, 60, 85, 230), Pic("🪢", 240, 80, 210)),
            Pic(caseFront, table.X, table.Y, table.Z),
        ];
        // The open case is in two halves because the frog sits between them, so both have to give
        // way to the closed one.
        foreach (var half in open) spots[5][1]["found"].Add(new Instead { of = half });
        // Within a page what comes later lies nearer: place, container, things, front, numbers.
        // That is how the front can hide the feet.
        Node[] pages =
        [
            .. packed.Select((p, i) => AsOne([p.Place, p.Into, .. spots[i], p.Front, .. p.Numbers.Select((at, n) => Number(n + 1, at, 105, "#FFF6E0"))])),
            AsOne([Landscape(Place.Airport, 1.2f, 0, 40), Table(x, -430, 900, 265), open[0], .. spots[5], open[1]]),
        ];
        // The bright number lies over the plain one, 150 against 105, and marks whose turn it is.
        // The quiz shows "down" while it waits for the first card and "up" for the second. The
        // last page has no numbers, hence the null.
        Node Wanted(string name, int number) => Later(name, Group("", 0, 0, 0, 0,
            new MovesWithQuestions { At = [.. packed.Select(p => (Vector2?)p.Numbers[number]), null] }, Number(number + 1, default, 150, "#FFD65C")));
        // A wrong card brings "stop" and then the question again, but a first card already found
        // still counts. "frog" is the name of two cards: wrong in the first question, and the
        // first answer in the last.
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
        // The same node must also be a child of the scene, since both the told part, when it
        // finishes, and the quiz, with each question, show it through this field.
        quiz.backgroundTrans = Later(WithEachQuestion(pages));
        var first = new C12_L06_V2();
        (string Who, string Line, Node Page)[] told =
        [
            ("owl", "Before an expedition an explorer packs in the right order.",
                View(Place.Bedroom, 1.5f, 0, 60, Friend("owl", -460, Pose.Point, 1.8f, -560, wears: Hat), Pic("open-suitcase", 330, -110, 780))),
            ("fox proud", "Have you packed the compass? I've packed nine sandwiches.",
                View(Place.Kitchen, 1.3f, 0, 40,
                [
                    Friend("fox", -520, Pose.Cheer, 1.45f, -440),
                    Pic("open-suitcase", 260, -130, 900),
                    // Four, three and two, so the compass had to go.
                    .. new[] { 2, 3, 4 }.SelectMany((row, i) => SideBySide(row, 150).Select(x => Pic("🥪", 260 + x, -40 - i * 88, 230))),
                    Pic(caseFront, 260, -130, 900).Floating(), Pic("🧭", 790, -330, 250).Turned(-25),
                ])),
        ];
        // One frame with a single line for each told page, in the same order as the pages below.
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
}
