/*
 * Builds three parts of the lesson, V7 to V9, each a method that returns a tree of nodes, with
 * helpers for what recurs, such as laden animals and numbered kites. V7 and V8 give their script
 * told sections as data and questions through OnPages; V9 has questions and a closing scene. The
 * scripts find things by name or number afterwards, so in a page with spots the answer must be a
 * Spot's name. The three methods share no state, and each call builds its own nodes.
 */
using static Kestova.Camps.AnswerOnBoard;

namespace Kestova.Camps;

// With camels and by ship all over the world, and not one bowl is broken.
public sealed partial class C12_L15
{
    // Bags hang on its back, one for each thing that it carries.
    static Node Camel(float x, float size, Pose pose = Pose.Stand, params IReadOnlyList<Sprite> loads) => Laden("🐪", x, size, pose, loads);

    /// <summary>
    /// Heights and distances grow with size from the ground at -400, so a small, far camel keeps
    /// the shape of a near one. The back is 95 from x, away from the middle: at 610 with size .85
    /// it is at 690.75. An x of 0 counts as the right side. Without loads only the animal is left.
    /// </summary>
    static Node Laden(string who, float x, float size, Pose pose, params IReadOnlyList<Sprite> loads)
    {
        // Its head is on the side of the stage's middle.
        var back = x + (x < 0 ? -95 : 95) * size;
        return AsOne(Friend(who, x, pose, size, -400), AsOne(loads.Select((load, i) =>
        {
            // Spreads the bags evenly around the back. One bag gives 0; two give -.5 and .5, which
            // at size 1.5 is 78.75 to either side. Without the f in 2f, 1 / 2 would be 0 and the
            // pair would hang off centre.
            var at = back + (i - (loads.Count - 1) / 2f) * 105 * size;
            // The picture is listed before the bag and so looks out from behind it: its middle is
            // at 275 and the bag's upper edge at 190 + 62.5 = 252.5, both times size. Neighbouring
            // bags differ in colour.
            return AsOne(Pic(load, at, -400 + 275 * size, 125 * size), Box(at, -400 + 190 * size, 118 * size, 125 * size, 40 * size, i % 2 == 0 ? "#E5705A" : "#4AA3F5", i % 2 == 0 ? "#B94A3A" : "#2B6FB8"));
        })));
    }

    // It winds away to the mountains.
    static Node Road() => Cut("M -760 420 C -300 250 470 290 400 150 C 350 60 -60 70 30 -30 C 70 -70 170 -90 200 -130 L 222 -130 C 200 -80 130 -60 120 -25 C 110 40 620 40 640 170 C 660 330 330 330 260 420 Z", 16, "#F3DDAE", "#D9B679").At(0, -120);

    // Rice up to the rim, and the bowls look out of it.
    static Node RiceBox(float x, float size) => Group("rice box", x, -400, 0, 0,
        Oval(0, 330, 600, 330, "#FFFDF4", "#E6DCC2"), Pic(Bowl, -160, 450, 270), Pic(Bowl, 170, 440, 270), Pic(Bowl, 10, 540, 290).Wobbles(6, .3f),
        Oval(0, 330, 590, 180, "#FFFDF4", "#EFE6CF"), AsOne(Enumerable.Range(0, 34).Select(i => Oval(-250 + i * 97 % 500, 345 + i * 31 % 60, 30, 13, Color.White, "#D9CDAE").Turned(i * 47))),
        Plank(0, 250, 620, 120), Plank(0, 130, 620, 120), Plank(0, 10 + 30, 620, 80), Plank(-270, 155, 70, 330), Plank(270, 155, 70, 330)).Sized(size);

    // The long road runs over sand hills to the west.
    static Node Dunes(Mood hour, float zoom, params IEnumerable<IPiece?> with) => View(Place.Desert, hour, zoom, with);

    /// <summary>
    /// Four told sections, then four questions. After a wrong card the script waits and speaks only
    /// if Round is still the same, so its words can't run into the next question.
    /// </summary>
    public Node V7()
    {
        // Each tuple is one section: the speaker, the lines and the scene. Lines in one array
        // share the scene, as in the second and fourth section.
        var part = new C12_L15_V7
        {
            data = ToldScenes.Sections(
                ("mei", ["Long ago a very long road began here."], View(Place.Mountains, Mood.Evening, 1.3f, Road(), Pic("red palace", -650, 60, 620), AsOne(Friend("mei", -205, Pose.Sit, .88f, -140).Meant(), Camel(-120, 1.35f)).At(-130, 0).Moves(150, 30, .3f, 2.5f))),
                ("mei", ["Silk travelled west on it, over mountains and through deserts,", "for months and months."],
                    Dunes(Mood.Evening, 1.3f, Camel(610, .85f, Pose.Walk, "silk-scarf"), Camel(130, 1.2f, Pose.Walk, "silk-scarf"), Camel(-520, 1.7f, Pose.Walk, "silk-scarf", "silk-scarf"))),
                ("jun", ["Porcelain travelled, too, in boxes full of rice."], Lane(Mood.Day, 1.6f, Carrier(-480, Pose.Carry, 1.6f, -480), RiceBox(370, 1.15f))),
                ("jun", ["Spices, glass and stories came back from all over the world,", "and nobody asked the camels."],
                    Dunes(Mood.Night, 1.5f, Pic("🌕", 660, 330, 260), Camel(260, 2, Pose.Stand, "spices", "📖"), Friend("jun", -560, Pose.Clap, 1.5f, -470)))),
        };
        // The three animals carry the same two loads, so the bags give nothing away. The fields
        // are 560 wide around -600, 0 and 600, which leaves 40 between them. The camel is written
        // out below because its Spot needs a scene for the right answer, too.
        static Node Carries(string name, string who, float x, float size) => Spot(name, x, -150, 560, 520, Laden(who, x, size, Pose.Stand, "silk-scarf", "spices"));
        // The camel gathers what has been found: nothing in the second question, silk in the
        // third, silk and a bowl in the fourth. If the questions change places, these must change
        // with them.
        Node waits = Camel(-540, 1.5f), one = Camel(-540, 1.5f, Pose.Stand, "silk-scarf"), two = Camel(-540, 1.5f, Pose.Stand, "silk-scarf", Bowl);
        // In each page the answer is the name of the Spot that has a second scene. The last three
        // use the places -10, 380 and 760, with the right thing in the middle, on the left and on
        // the right.
        var quiz = part.OnPages(
            new("Who carried everything and never said thank you?", "camel", View(Place.Hills, Mood.Day, 1.4f,
                Carries("horse", "🐎", -600, .85f), Carries("donkey", "🫏", 0, .9f), Spot("camel", 600, -150, 560, 520, Camel(600, 1.2f, Pose.Stand, "silk-scarf", "spices"), Dunes(Mood.Evening, 1.8f, Camel(-160, 1.85f, Pose.Stand, "spices", "📖"), Says("Hmpf.", 600, 260, 480))))),
            new("What was so light that a whole dress fitted into a fist?", "silk", Dunes(Mood.Evening, 1.6f, waits,
                Other("bowl", Bowl, -10, -170, 420), Other("paper", Paper, 760, -160, 400), Spot("silk", "silk-scarf", 380, -160, 440, _ => Dunes(Mood.Evening, 1.3f, Friend("mei", -200, Pose.Wave, 1.6f, -480).FacingRight(), Pic("silk-scarf", 420, 130, 860).Wobbles(8, .2f).Wobbles(8, 1))))),
            new("What was packed in rice so that it didn't break?", "bowl", View(Place.Mountains, Mood.Evening, 1.4f, one,
                Other("silk", "silk-scarf", 380, -170, 410), Other("paper", Paper, 760, -160, 410), Spot("bowl", Bowl, -10, -170, 440, _ => View(Place.Mountains, Mood.Day, 1.8f, RiceBox(370, 1.2f), Friend("panda", -440, Pose.Cheer, 1.6f, -490))))),
            new("What made the soup at home more exciting?", "spice", Lane(Mood.Night, 1.4f, two,
                Other("silk", "silk-scarf", -10, -170, 400), Other("paper", Paper, 370, -160, 420), Spot("spice", "spices", 760, -170, 420, _ => View(Place.Kitchen, Mood.Evening, 1.7f, Friend("bear", -460, Pose.Shout, 1.6f, -480).FacingRight().Feels(Feeling.Spicy), TableEdge(-260), Pic("🍲", 360, 10, 640).Floating(), Pic("🔥", -60, 190, 330).Turned(-90).Comes(.2f))))));
        // The sections' nodes are taken from the script's own data, so it shows and hides the very
        // nodes that are on the stage.
        return On(Place.Market, Scene(part, [new Approach { Enough = 0 }, .. part.data.Select(d => d.obj), Later("Question", quiz)]));
    }

    /// <summary>
    /// A wrong card hits the ship if its round still lasts. The script compares hits with
    /// wrongMaxCount for equality, so the sixth hit closes the question and sinks the ship, a later
    /// one wouldn't do so again, and with 0 it would never sink. In the last question Pile has nine
    /// rows of six bowls and then 5, 4, 3, 2 and 1, so 69 bowls stand for the thousand.
    /// </summary>
    public Node V8()
    {
        // The ship sails here.
        static Node Shore(Mood hour, float zoom, params IEnumerable<IPiece?> with) => View(Place.Sea, hour, zoom, -400, 60 * zoom - 40, with);
        // Builds from the bottom up, with one bowl less in each row: 4 rows give 4 + 3 + 2 + 1 =
        // 10 bowls, and the top one is 330 above the lowest.
        static Node Bowls(float x, float y, int rows) => AsOne(Enumerable.Range(0, rows).SelectMany(row => SideBySide(rows - row, 170).Select(at => Pic(Bowl, x + at, y + row * 110, 190))));
        var part = new C12_L15_V8
        {
            wrongMaxCount = 6,
            shipDownAudio = Spoken(Ships.Sunk),
            data = ToldScenes.Sections(
                ("owl", ["There are a thousand bowls on this ship.", "If you're right, they'll reach the other side."],
                    View(Place.ShipDeck, Mood.Evening, 1.2f, Bowls(-560, -290, 4), Bowls(600, -290, 4), Friend("owl", 20, Pose.Hush, 1.7f, -470))),
                ("bear worried", ["I'm not even breathing."], View(Place.ShipDeck, Mood.Evening, 1.8f, Bowls(660, -300, 3), Friend("bear", -130, Pose.Carry, 1.75f, -520, Bowl).Trembles(), Pic("🪶", 430, 430, 220).Moves(90, 160, .3f, 2)))),
        };
        // Beside the ship.
        static Node Ask(Mood hour, string who, Pose pose, params IEnumerable<IPiece?> with) => Shore(hour, 1.4f, [Friend(who, -390, pose, 1.2f, -420), .. with]);
        static Node Wrong(string name, Sprite picture, float x) => Other(name, picture, x, -180, 390);
        // The crates look alike, so only the number tells them apart. It is a figure, "1,000",
        // while the Spot around it is named with the word "thousand", which is the answer.
        static Node Crate(string number, float x) => AsOne(Pic("📦", x, -200, 400), Box(x, -230, 230, 96, 20, "#FFFDF5", "#F3E3C0"), Text(number, 68, x, -230, 220, weight: 800));
        // A thousand bowls reach to the clouds.
        static Node Pile() => AsOne(
            AsOne(Enumerable.Range(0, 14).SelectMany(row => SideBySide(Math.Min(14 - row, 6), 82).Select(at => Pic(Bowl, 350 + at, -215 + row * 52, 104)))),
            Panel("number", 350, -330, 230, 96, "#FFE9A8", Text("1,000", 80, 0, 0, 220, weight: 800)));
        // Each of the first four questions uses the three places once, with the right thing at b,
        // a, c and b in turn. The crates have places of their own.
        const float a = 0, b = 390, c = 770;
        var quiz = part.OnPages(
            new("It's a hundred years long, and it has a hundred candles.", "century", Ask(Mood.Day, "mouse", Pose.Count, Wrong("minute", "⏱️", a), Wrong("day", "☀️", c), Spot("century", Century, b, -150, 410, _ => Shore(Mood.Night, 1.6f, Pic("soft light", 330, 130, 1100), Pic(Century, 420, -30, 860), Friend("mouse", -220, Pose.Mouth, 1.9f, -480))))),
            new("What was the compass used for on ships?", "finding the way", Ask(Mood.Day, "fox", Pose.Explain, Wrong("telling the time", "⏰", b), Wrong("catching fish", "🎣", c), Spot("finding the way", Way, a, -160, 410, _ => Shore(Mood.Day, 1.8f, Pic(Way, 380, 60, 780).Floating(), Friend("fox", -220, Pose.Hold, 1.45f, -480, Compass))))),
            new("Who made the silk for our sail? She ate a thousand leaves first.", "silkworm", Ask(Mood.Evening, "pip", Pose.PointUp, Wrong("spider", "🕷️", a), Wrong("sheep", "🐑", b), Spot("silkworm", Worm, c, -160, 400, _ => Shore(Mood.Evening, 1.6f, Pic(Silkworm, 330, -80, 1050).Wobbles(4, .2f), Stroke("M 560 -60 Q 200 -620 -640 -160", 12, Color.White, "#D9DFEC")))), "A silkworm never says no to lunch."),
            new("The bowls are going to Africa, Europe, everywhere!", "all over the world", Ask(Mood.Evening, "mei", Pose.Explain, Wrong("island", "🏝️", a), Wrong("house", "🏠", c), Spot("all over the world", "🌍", b, -160, 400, _ => Shore(Mood.Night, 1.4f,
                [Pic("🌍", 330, 0, 860), .. Enumerable.Range(0, 5).Select(i => Pic(Bowl, -560, 160, 220).Moves(-60 + i * 195, 130 + i * (4 - i) * 60 - 130, .1f + i * .15f, .6f))])))),
            new("Ten times a hundred bowls! Which box are they in?", "thousand", Ask(Mood.Night, "bear", Pose.Count,
                Spot("hundred", -70, -200, 380, 400, Crate("100", -70)), Spot("ten thousand", 780, -200, 380, 400, Crate("10,000", 780)),
                Spot("thousand", 350, -200, 380, 400, Crate("1,000", 350), Pic("soft light", 350, -30, 1100), Pile().Wobbles(3, .2f, .4f).Wobbles(3, 1, .4f), new Confetti())), "<by=owl>All of them are whole. You can breathe, Bear!"));
        Node[] ship = Ships.Ship(Bowl);
        // Sets a new place for the second piece only. It is picked by number, so this line depends
        // on the order in which Ships.Ship lists its pieces.
        ship[1].Position = new(-720, 20);
        // When the ship sinks, the script hides Node["Question"]["Btn"], so both names must stay.
        // The ship lies beside "Btn" and not in it, and so is still in view while it goes down.
        // The script searches below its own node for the LeakyShip, and Lacks reports when there
        // is none.
        return On(Place.Sea, Scene(part, [new Approach { Enough = 0 }, .. part.data.Select(d => d.obj), Later("Question", new Node { With = { Named("Btn", quiz), ship } }.Fill())]));
    }

    /// <summary>
    /// Paths count y downwards and the stage upwards, so the widest row, at -40 in the path, is at
    /// y + 40, where the number stands. The tail starts at y - 210, 10 above the lower tip, and is
    /// listed first, so the kite covers its end.
    /// </summary>
    static Node Numbered(string number, float x, float y, Color color) => AsOne(
        Stroke("M 0 0 Q 70 70 0 130 Q -60 190 20 260", 9, Color.White).At(x, y - 210),
        Cut("M 0 -250 L 200 -40 L 0 220 L -200 -40 Z", 16, color, color.Darker(.25f)).At(x, y),
        Text(number, 120, x, y + 40, 380, 140, Color.White, weight: 800));

    /// <summary>
    /// Ten questions, then a closing scene. The lanterns are numbered 1 to 10 through `answer`, so
    /// another question needs another lantern. They hang in a column from 420 - 76 = 344 down to
    /// 420 - 760 = -340, and are added before WithCounter takes the quiz.
    /// </summary>
    public Node V9()
    {
        // All but Panda are used twice, in a page and as the `of` of an Instead, which needs the
        // same node. Zarir and Mei are joined in `hush`, so one Instead is enough for both.
        // Panda's x of -600 is also where his bowl flies to.
        Node panda = Friend("panda", -600, Pose.Beg, 1.25f, -480), bear = Friend("bear", -430, Pose.Beg, 1.5f, -480), pip = Friend("pip", -470, Pose.Beg, 1.7f, -490), fox = Friend("fox", -430, Pose.Head, 1.55f, -480), queen = Friend("👸🏻", -530, Pose.Stand, 1.08f, -460).Dressed(shirt: "#E5534B"),
            wood = Pic("🪵", 130, -170, 430), hush = AsOne(Friend("zarir", -560, Pose.Hush, 1.4f, -470), Friend("mei", 100, Pose.Listen, 1.3f, -450)), lost = Pic("❓", 190, 60, 330).Wobbles(8, .3f);
        // Counting what Or brings, each question names one right and three wrong things. In the
        // kite question, i * i with a remainder gives places that look scattered but are the same
        // each time: i = 3 gives X -380 + 549 = 169 and Y 90 + 261 = 351. Where drops the kites
        // that are both at 350 or higher and between 400 and 850. The delays use the numbering
        // after Where, so the dropped ones leave no pauses.
        var quiz = AskOnPages(Place.Night, "pip",
            Riddle("One block of wood, a hundred pages.", "printing", "porcelain, century, compass", "Printing brought stories into every village.",
                View(Place.Shop, Mood.Evening, 1.6f, Friend("zarir", -560, Pose.Cheer, 1.5f, -470), wood), [new Instead { of = wood }, Pic(Block, 130, -150, 560).Mirrored(), .. Enumerable.Range(0, 6).Select(i => Pic(Paper, 130, -100, 300).Moves(-230 + i * 125, 210 + i % 2 * 90, .1f + i * .1f, .5f))]),
            new QuestionPage("White, blue and very afraid of Panda.", "porcelain", View(Place.Kitchen, Mood.Day, 1.6f, panda, TableEdge(-230),
                Other("drum", "🥁", -130, -60, 320), Other("pan", "🍳", 510, -60, 320), Other("compass", Compass, 820, -60, 310),
                Spot("porcelain", Bowl, 190, -60, 352, bowl => bowl.Moves(-600, 290, .1f, .6f).Wobbles(9, .8f, .4f).Wobbles(9, 1.6f, .4f), Friend("grandma", 430, Pose.Beg, 1.1f, -280).Comes(.5f), TableEdge(-230))),
                "We drink from porcelain when Grandma visits."),
            new QuestionPage("She eats leaves and spins a kilometre of thread.", "silkworm", View(Place.Garden, Mood.Evening, 2,
                Other("snail", "🐌", -560, -190, 480), Other("bee", "🐝", 690, 130, 380),
                Spot("silkworm", Worm, 130, -130, 500, _ => Pic(Silkworm, 130, -60, 860), Stroke("M -200 100 Q 100 430 330 130 T 760 -160", 14, Color.White, "#D9DFEC"), Pic("silk-scarf", 700, -170, 460).Comes(.4f))),
                "One silkworm can't make a scarf, but two hundred can.").Or("🐜"),
            Riddle("Bear has been waiting for a hundred years!", "century", "paper, fireworks, thousand", "A century is a long time to wait for cake.",
                View(Place.Party, Mood.Night, 1.5f, Pic("soft light", 190, 130, 900), bear, Pic(Century, 190, -60, 640)), new Instead { of = bear }, Friend("bear", -430, Pose.Eat, 1.5f, -480, "🍰")),
            new QuestionPage("Three zeros and a one. Which kite is it?", "thousand", View(Place.Hills, Mood.Day, 1.3f, Friend("jun", -600, Pose.PointUp, 1.5f, -470),
                Spot("ten", -100, -30, 400, 440, Numbered("10", -100, -30, Color.Red)), Spot("hundred", 760, -50, 400, 440, Numbered("100", 760, -50, Color.Green)),
                Spot("thousand", 330, 60, 420, 480, Numbered("1,000", 330, 60, Color.Blue),
                    // The whole sky is full of them, and only the counter stays free.
                    [.. Enumerable.Range(0, 70).Select(i => (X: -380f + i * i * 61 % 1310, Y: 90f + i * i * 29 % 410, Size: 70f + i * 7 % 5 * 20)).Where(at => at.Y < 350 || at.X is < 400 or > 850)
                        .Select((at, i) => Pic("🪁", 330, 60, at.Size).Moves(at.X, at.Y, .1f + i * .01f, .6f)), Numbered("1,000", 330, -50, Color.Blue)])),
                "There are a thousand kites in the sky today.").Or([Spot("one", 0, -30, 400, 440, Numbered("1", 0, -30, "#F2A93B"))]),
            Riddle("Kites fly in Kenya, Brazil and Canada now.", "all over the world", "porcelain, silkworm, printing", "Children all over the world fold paper boats.",
                View(Place.Space, Mood.Night, 1.2f, Pic("🌍", -200, -90, 780), AsOne(new[] { ("jun", -60f), ("mei", 0), ("pip", 60) }.Select(child => Group("child", -200 + 330 * MathF.Sin(child.Item2 * MathF.PI / 180), -90 + 330 * MathF.Cos(child.Item2 * MathF.PI / 180), 0, 0, Friend(child.Item1, 0, Pose.Cheer, .5f, 0).Meant(), Pic("🪁", 150, 190, 200)).Turned(-child.Item2)))), [.. Enumerable.Range(0, 4).Select(i => Pic(PaperBoat, -200, 0, 220).Moves(-430 + i * 160, -90 + i % 2 * 160, .1f + i * .15f, .6f))]),
            new QuestionPage("You can fold it, write on it and wear it.", "paper", Lane(Mood.Evening, 1.5f, pip,
                Other("compass", Compass, 360, -190, 370), Other("pot", "boiling-pot", 770, -160, 420),
                Spot("paper", Paper, -30, -160, 430, _ => Pic(PaperBoat, -20, -190, 460), new Instead { of = pip }, Friend("pip", -470, Pose.Cheer, 1.7f, -490, wears: "paper-hat"))),
                "Without paper we couldn't send Grandma a letter.").Or(Bowl),
            Riddle("It was used for finding north, or south.", "compass", "printing, fireworks, century", "<by=fox>My compass still knows the way home.",
                View(Place.Forest, Mood.Night, 1.5f, fox, lost), new Instead { of = fox }, new Instead { of = lost }, Friend("fox", -430, Pose.Run, 1.55f, -480).FacingRight(), Pic(Compass, 190, -130, 560).Floating().Turns(360, .1f, 1)),
            Riddle("First you hear a hiss, and then the sky is full of flowers.", "fireworks", "thousand, paper, silk", "Fireworks are best with a hand to hold.",
                Lane(Mood.Night, 1.3f, hush), new Instead { of = hush }, Friend("zarir", -560, Pose.Ears, 1.4f, -470), Firework(-260, 290, 620, "#FF7A9C", .1f), Firework(260, 290, 560, "#7FD8FF", .5f), Together("mei", Pose.Hug, "grandma", 130, 1.15f, -440).Comes(.2f)),
            new QuestionPage("A queen's dress, as light as air.", "silk", Lane(Mood.Day, 1.6f, queen,
                Other("block", Block, -170, -210, 320), Other("compass", Compass, 160, -210, 310), Other("bowl", Bowl, 820, -220, 310),
                Spot("silk", "silk-scarf", 490, -190, 385, scarf => scarf.Moves(200, 230, .1f, .8f).Grows(1.5f, .1f, .8f), new Instead { of = queen }, Friend("👸🏻", -530, Pose.Dance, 1.08f, -460).Dressed(shirt: "#E5534B"))),
                "Silk feels like cool water."));
        // A lantern is lit for each answer.
        for (var i = 1; i <= 10; i++) quiz.Add(Group($"lantern {i}", -905, 420 - i * 76, 0, 0, Pic("soft light", 0, 0, 200), Pic("🏮", 0, 0, 92)).With(answer: i));
        // The first rocket says "bang", and Panda throws up his arms.
        return WithCounter(quiz, Lane(Mood.Night, 1.3f,
                Firework(-560, 290, 620, "#FF7A9C"), Firework(60, 330, 560, "#FFD25E", .3f), Firework(640, 270, 620, "#7FD8FF", .6f),
                Friend("panda", -620, Pose.Head, 1.4f, -460).Feels(Feeling.Scared), Friend("mei", -60, Pose.Hold, 1.25f, -450), Friend("jun", 660, Pose.Hold, 1.25f, -450),
                Cut("M -330 0 Q 0 190 330 0 Q 300 230 0 240 Q -300 230 -330 0 Z", 20, "#B06BFF", "#7A35D6").At(300, -60), Pic(Bowl, -560, 330, 300).Moves(160, 470, .2f, .5f).Moves(300, -60, .8f, .6f)))
            .Ends("pip", "Bang! But the silk has caught the bowl. Thank you, China!");
    }
}
