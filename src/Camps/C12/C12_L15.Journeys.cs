/*
 * Builds three stages of the lesson: the long road with camels, the ship full of bowls, and a
 * closing round of ten riddles. V7 and V8 work alike: told sections go into part.data,
 * part.OnPages makes the quiz, and the scene is put together last from the pages in data and the
 * quiz, which starts hidden under the name Question. V9 tells nothing first; it gives its riddles
 * to AskOnPages and wraps the result in Closing. Camel and Dunes draw the road for V7. Figures
 * stand on the ground at about -400, and y grows upwards.
 */
using static Kestova.Camps.AnswerOnBoard;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// With camels and by ship all over the world, and not one bowl is broken.
public sealed partial class C12_L15
{
    // Bags hang on its back, one for each thing that it carries.
    static Node Camel(float x, float size, Pose pose = Pose.Stand, params IReadOnlyList<Sprite> loads)
    {
        // Its head is on the side of the stage's middle.
        var back = x + (x < 0 ? -95 : 95) * size;
        // The bags are listed after the camel, so they hang in front of it. With no loads the
        // inner group is empty, and the camel walks without bags.
        return AsOne(Friend("🐪", x, pose, size, -400), AsOne(loads.Select((load, i) =>
        {
            // Centres the loads on the back, 105 times the size apart. Dividing by 2f keeps the
            // half: two loads get -.5 and .5, where whole numbers would give 0 and 1 and push both
            // to one side. For two loads on a camel at -490 with size 1.25, the back is at -608.75
            // and the loads hang at about -674 and -543.
            var at = back + (i - (loads.Count - 1) / 2f) * 105 * size;
            // Heights are counted up from the ground at -400 and grow with the size, so the bags
            // stay on the back of a large camel, too. The load is listed before its bag, and its
            // lowest 40 (times the size) is hidden, so it looks out of the top.
            return AsOne(Pic(load, at, -400 + 275 * size, 125 * size).Floating(), Box(at, -400 + 190 * size, 118 * size, 125 * size, 40 * size, i % 2 == 0 ? "#E5705A" : "#4AA3F5", i % 2 == 0 ? "#B94A3A" : "#2B6FB8"));
        })));
    }

    // The long road runs over sand hills to the mountains.
    static Node Dunes(Mood hour, params IEnumerable<IPiece?> with) => Views.AsPage(
    [
        Box(0, 0, 1960, 1120, 0, hour == Mood.Evening ? "#F59A8B" : "#86CBF5", "#FFF3DC"),
        Pic("🏔️", -640, 40, 760).Floating(), Pic("🏔️", 760, 30, 700).Floating(), Pic("🏔️", 90, 90, 900).Floating(),
        Oval(-560, -330, 1900, 620, "#F4D08C", "#DDAA62"), Oval(640, -400, 1900, 660, "#F0C47A", "#D39C54"),
        Stroke("M 0 0 C 300 -190 800 60 1250 -150 S 1700 -120 2000 -60", 60, "#FFE9BC").At(-980, -300),
        .. with,
    ]);

    /// <summary>
    /// The quiz asks for what the sections have told: camels, silk, porcelain in rice, and spices.
    /// A change to a section can leave a question without its clue.
    /// </summary>
    public Node V7()
    {
        var part = new C12_L15_V7
        {
            data = ToldScenes.Sections(
                ("mei", ["Long ago a very long road began here."], Dunes(Mood.Day, Pic("🏯", -640, -20, 560), Friend("mei", 160, Pose.RideAHorse, 1.2f, -400, "🐪").Moves(330, -400, .3f, 2))),
                ("mei", ["Silk travelled west on it, over mountains and through deserts,", "for months and months."],
                    Dunes(Mood.Evening, Camel(-480, 1, Pose.Walk, "silk-scarf"), Camel(60, 1, Pose.Walk, "silk-scarf"), Camel(600, 1, Pose.Walk, "silk-scarf"))),
                ("jun", ["Porcelain travelled, too, in boxes full of rice."], Lane(Mood.Day, 1.5f, Carrier(-360, Pose.Carry, 1.3f, -400), Pic("open-box", 360, -140, 560), Pic("🍚", 360, 150, 330).Floating(), Friend("jun", 780, Pose.Beg, .95f, -400))),
                ("jun", ["Spices, glass and stories came back on them from all over the world,", "and nobody asked the camels."],
                    Lane(Mood.Day, 1.2f, Camel(200, 1.7f, Pose.Stand, "spices", "📖"), Friend("jun", -560, Pose.Clap, 1.2f, -400)))),
        };
        // The camel is packed as the quiz goes on. It waits with nothing on the silk page, carries
        // the silk on the bowl page, and has both silk and bowl on the spice page, so these
        // questions can't change places without changing the loads.
        Node waits = Camel(-490, 1.25f), one = Camel(-490, 1.25f, Pose.Stand, "silk-scarf"), two = Camel(-490, 1.25f, Pose.Stand, "silk-scarf", Bowl);
        // The camel's Spot is given an area of 640 by 620 and a node, because a Camel is a group
        // and not one picture. The other three take a Sprite and a lambda that returns the scene
        // to follow.
        var quiz = part.OnPages(
            new("Who carried everything and never said thank you?", "camel", Dunes(Mood.Day,
                Other("snail", "🐌", -620, -210, 360), Other("fish", "🐟", 640, -200, 360), Spot("camel", 0, -100, 640, 620, Camel(0, 1.5f), Dunes(Mood.Evening, Camel(-100, 1.75f, Pose.Stand, "spices", "📖"), Says("Hmpf.", 560, 260, 480))))),
            new("What was so light that a whole dress fitted into a fist?", "silk", Dunes(Mood.Day, waits,
                Other("pot", "boiling-pot", -10, -170, 400), Other("boot", "👢", 760, -190, 340), Spot("silk", "silk-scarf", 380, -170, 400, _ => Dunes(Mood.Day, Pic("silk-scarf", 330, 60, 860).Floating().Wobbles(8, .2f).Wobbles(8, 1), Friend("mei", -400, Pose.Cheer, 1.35f, -400))))),
            new("What lay in rice, so that it didn't break?", "bowl", View(Place.Mountains, 1.3f, Mood.Evening, one,
                Other("drum", "🥁", 380, -190, 360), Other("ball", "⚽", 760, -210, 300), Spot("bowl", Bowl, -10, -180, 400, _ => View(Place.Mountains, 1.6f, Mood.Day, Pic("open-box", 300, -130, 760), Pic("🍚", 300, 130, 420).Floating(), Pic(Bowl, 300, 330, 330).Floating(), Carrier(-420, Pose.Cheer, 1.1f, -400))))),
            new("What made the soup at home more exciting?", "spice", Lane(Mood.Day, 1.4f, two,
                Other("sock", "🧦", -10, -200, 340), Other("paper", Paper, 370, -170, 380), Spot("spice", "spices", 750, -180, 380, _ => View(Place.Kitchen, 1.5f, Mood.Evening, Pic("🍲", 330, -110, 700), Pic("🔥", -130, 200, 300).Floating().Comes(.2f), Friend("bear", -480, Pose.Shout, 1.35f, -400).FacingRight().Feels(Feeling.Surprised))))));
        return On(Place.Market, Scene(part, [new Approach { Enough = 0 }, .. part.data.Select(d => d.obj), Later("Question", quiz)]));
    }

    public Node V8()
    {
        // A pile with one bowl fewer in each row: four rows hold 4, 3, 2 and 1, ten bowls in all.
        // Bowls are 190 wide but only 170 apart, and rows rise by 110, so they overlap like a real
        // stack.
        static Node Bowls(float x, float y, int rows) => AsOne(Enumerable.Range(0, rows).SelectMany(row => SideBySide(rows - row, 170).Select(at => Pic(Bowl, x + at, y + row * 110, 190).Floating())));
        var part = new C12_L15_V8
        {
            wrongMaxCount = 6,
            shipDownAudio = Spoken(Ships.Sunk),
            data = ToldScenes.Sections(
                ("owl", ["There are a thousand bowls on this ship.", "If you're right, they'll reach the other side."],
                    View(Place.ShipDeck, 1.1f, Mood.Day, Bowls(-520, -290, 4), Bowls(560, -290, 4), Friend("owl", 20, Pose.Hush, 1.15f, -390))),
                ("bear worried", ["I'm not even breathing."], View(Place.ShipDeck, 1.5f, Mood.Day, Friend("bear", -60, Pose.Carry, 1.4f, -400, Bowl).Trembles(), Bowls(620, -300, 3), Pic("🪶", 330, 330, 150).Floating().Moves(130, 90, .3f, 2)))),
        };
        // Beside the ship.
        static Node Ask(Place place, Mood hour, string who, Pose pose, params IEnumerable<IPiece?> with) => AsOne([Landscape(new(place, hour), 1.2f, 0, 30), Friend(who, -400, pose, 1, -400), .. with]);
        // One height and one size for the wrong pictures, so that they stand in line on every page
        // that uses them.
        static Node Wrong(string name, Sprite picture, float x) => Other(name, picture, x, -180, 390);
        static Node Number(string number, float x) => Panel("number", x, -190, 330, 260, "#FFE9A8", Text(number, 110, 0, 0, 280, weight: 800));
        // Three columns for the choices, to the right of the friend at -400. They are 390 and 380
        // apart, just about the width of a picture, so a larger picture would run into its
        // neighbour.
        const float a = 0, b = 390, c = 770;
        // The right choice moves through the columns b, a, c, b, a. On the globe page five bowls
        // fly out in an arch around its middle at 330: x goes from -60 to 720 in steps of 195, and
        // i * (4 - i) * 60 gives the heights 0, 180, 240, 180 and 0. On the last page ten boxes of
        // 100 make the thousand.
        var quiz = part.OnPages(
            new("It's a hundred years long, and it has a hundred candles.", "century", Ask(Place.Sea, Mood.Day, "mouse", Pose.Count, Wrong("minute", "⏱️", a), Wrong("day", "☀️", c), Spot("century", Century, b, -150, 410, _ => View(Place.Sea, 1.5f, Mood.Day, Pic(Century, 330, -60, 760), Friend("mouse", -330, Pose.Mouth, 1.7f, -400))))),
            new("What was the compass used for on ships?", "finding the way", Ask(Place.Island, Mood.Day, "fox", Pose.UseATelescope, Wrong("cooking", "🍳", b), Wrong("sleeping", "🛏️", c), Spot("finding the way", "🏝️", a, -160, 410, _ => View(Place.Sea, 1.6f, Mood.Day, Pic("🏝️", 420, 40, 860).Floating(), Friend("fox", -300, Pose.Hold, 1.25f, -400, Compass))))),
            new("Who made the thread for our sail? She was hungry.", "silkworm", Ask(Place.Beach, Mood.Evening, "pip", Pose.PointUp, Wrong("spider", "🕷️", a), Wrong("sheep", "🐑", b), Spot("silkworm", Silkworm, c, -160, 400, _ => View(Place.Beach, 1.6f, Mood.Evening, Pic(Silkworm, 330, -110, 900).Wobbles(4, .2f), Stroke("M 560 -60 Q 200 -620 -640 -160", 12, Color.White, "#D9DFEC").Floating()))), "A silkworm never says no to lunch."),
            new("The bowls are going to Africa, Europe, everywhere!", "all over the world", Ask(Place.Sea, Mood.Evening, "mei", Pose.Explain, Wrong("bath", "🛁", a), Wrong("bed", "🛏️", c), Spot("all over the world", "🌍", b, -160, 400, _ => View(Place.Sea, 1.4f, Mood.Night,
                [Pic("🌍", 330, -30, 760).Floating(), .. Enumerable.Range(0, 5).Select(i => Pic(Bowl, -560, 160, 220).Floating().Moves(-60 + i * 195, 130 + i * (4 - i) * 60 - 130, .1f + i * .15f, .6f))])))),
            new("Count the bowls: ten times a hundred!", "thousand", Ask(Place.Beach, Mood.Night, "bear", Pose.Count, AsOne(InRows(10, 5, 205, 190, b, 180).Select(at => AsOne(Box(at.X, at.Y, 190, 175, 14, "#E0B27C", "#B98450"), Pic(Bowl, at.X, at.Y + 30, 120).Floating(), Text("100", 60, at.X, at.Y - 50, 180, weight: 800)))), Spot("thousand", a, -190, 300, 300, Number("1,000", a), Number("1,000", a).Grows(1.1f, .1f, .4f)), Spot("ten", b, -190, 300, 300, Number("10", b)), Spot("three", c, -190, 300, 300, Number("3", c))), "All of them are whole. You can breathe, Bear!"));
        Node[] ship = Ships.Ship(Bowl);
        // Relies on the order in which Ships.Ship returns its pieces. The second one goes to the
        // far left, beyond the friend at -400 and away from the choices.
        ship[1].Position = new(-720, 20);
        // The ship is put inside Question together with the quiz, so it is hidden during the told
        // scenes and appears with the questions.
        return On(Place.Sea, Scene(part, [new Approach { Enough = 0 }, .. part.data.Select(d => d.obj), Later("Question", new Node { With = { Named("Btn", quiz), ship } }.Fill())]));
    }

    /// <summary>
    /// The wrong words of a riddle are answers to other riddles, so the round repeats the lesson's
    /// words. None of them may be the riddle's own answer.
    /// </summary>
    public Node V9()
    {
        static Node At(Place place, float zoom, Mood hour, params IEnumerable<IPiece?> with) => View(place, zoom, hour, with);
        // Each of these is on one riddle's page and is named again by that riddle's Instead, so
        // both have to get the same node.
        Node panda = Carrier(-260, Pose.Carry, 1.25f, -400), bear = Friend("bear", -300, Pose.Beg, 1.2f, -400), pip = Friend("pip", -420, Pose.Beg, 1.2f, -400), fox = Friend("fox", -300, Pose.Head, 1.25f, -400), queen = Friend("👸🏻", -260, Pose.Stand, 1.15f, -400);
        // The children stand on the globe, 288 from its middle at (-200, -70), and lean outwards.
        // For 60 degrees sine and cosine give about (49, 74), and the turn of -60 points the feet
        // back to the middle. The twelve kites fill two rows of six: i % 6 picks the column, and
        // the whole-number i / 6 the row, at 130 or 300.
        return Closing(AskOnPages(Place.Night, "pip",
            Riddle("One block of wood, a hundred pages.", "printing", "porcelain, century", "Printing brought stories into every village.",
                At(Place.Shop, 1.3f, Mood.Day, Friend("zarir", -560, Pose.Cheer, 1.1f, -400), Pic(Block, 60, -170, 460).Floating()), [.. Enumerable.Range(0, 6).Select(i => Pic(Paper, 60, -100, 260).Floating().Moves(-330 + i * 130, 220 + i % 2 * 80, .1f + i * .1f, .5f))]),
            Riddle("White, blue and very afraid of Panda.", "porcelain", "silk, printing", "We drink from porcelain when Grandma visits.",
                At(Place.Kitchen, 1.4f, Mood.Day, panda), new Instead { of = panda }, Carrier(-420, Pose.Shrug, 1, -400), Friend("grandma", 130, Pose.Beg, 1.1f, -400).Comes(.1f)),
            Riddle("She eats leaves and spins a kilometre.", "silkworm", "compass, thousand", "One silkworm can't make a scarf, but two hundred can.",
                At(Place.Garden, 1.7f, Mood.Day, Stroke("M -1000 60 Q -760 -60 -490 -180 M -800 -30 Q -740 60 -640 90", 26, "#9A6A42"), Pic("🍃", -600, 120, 190).Floating(), Pic(Silkworm, -200, -60, 680).Floating()), Stroke("M -200 40 Q 0 330 200 130 T 460 -200", 14, Color.White, "#D9DFEC"), Pic("silk-scarf", 260, -190, 360).Floating().Comes(.4f)),
            Riddle("A cake with a hundred candles!", "century", "paper, fireworks", "A century is a long time to wait for cake.",
                At(Place.Party, 1.2f, Mood.Day, bear, Pic(Century, 200, -90, 560).Floating()), new Instead { of = bear }, Friend("bear", -300, Pose.Eat, 1.2f, -400, "🍰")),
            Riddle("Three zeros and a one.", "thousand", "century, silk", "There are a thousand kites in the sky today.",
                C12_L20.AtCourt(Mood.Day, 1.2f, Friend("jun", -500, Pose.PointUp, .85f, -400), Pic(Thousand, 90, -170, 460).Floating()), [.. Enumerable.Range(0, 12).Select(i => Pic("🪁", -60, -100, 170).Floating().Moves(-780 + i % 6 * 230, 130 + i / 6 * 170, .1f + i * .05f, .6f))]),
            Riddle("Kites fly in Kenya, Brazil and Canada now.", "all over the world", "porcelain, silkworm", "Children all over the world fold paper boats.",
                At(Place.Hills, 1.2f, Mood.Day, Pic("🌍", -200, -70, 680), AsOne(new[] { ("jun", -60f), ("mei", 0), ("pip", 60) }.Select(child => Group("child", -200 + 288 * MathF.Sin(child.Item2 * MathF.PI / 180), -70 + 288 * MathF.Cos(child.Item2 * MathF.PI / 180), 0, 0, Friend(child.Item1, 0, Pose.Cheer, .43f, 0).Meant(), Pic("🪁", 130, 190, 170).Floating()).Turned(-child.Item2)))), [.. Enumerable.Range(0, 4).Select(i => Pic(PaperBoat, -200, 0, 190).Floating().Moves(-430 + i * 160, -60 + i % 2 * 160, .1f + i * .15f, .6f))]),
            Riddle("When was this invented? About two thousand years ago, and you can fold it.", "paper", "porcelain, compass", "Without paper we couldn't read this card.",
                Lane(Mood.Day, 1.5f, pip, Pic(Paper, 130, -60, 560).Floating()), new Instead { of = pip }, Friend("pip", -420, Pose.Cheer, 1.2f, -400, wears: "paper-hat")),
            Riddle("It was used for finding north, or south.", "compass", "printing, fireworks", "My compass still knows the way home.",
                At(Place.Forest, 1.3f, Mood.Evening, fox, Pic(Compass, 200, -160, 460).Floating()), new Instead { of = fox }, Friend("fox", -300, Pose.Run, 1.25f, -400).Moves(-60, -400, .1f, 1), Pic(Compass, 200, -160, 460).Floating().Turns(360, .1f, 1)),
            Riddle("First you hear a hiss, and then the sky is full of flowers.", "fireworks", "thousand, paper", "Fireworks are best with a hand to hold.",
                Lane(Mood.Night, 1.2f, Pic("🚀", -60, -200, 300).Floating(), Friend("zarir", -560, Pose.Hush, 1.05f, -400)), Pic(Fireworks, -160, 230, 560).Floating().Comes(.1f), Pic(Fireworks, 330, 260, 400).Floating().Comes(.5f), Together("mei", Pose.Hug, "grandma", 160, .9f, -400).Comes(.2f)),
            Riddle("A queen's dress, as light as air.", "silk", "century, compass", "Silk feels like cool water.",
                C12_L20.AtCourt(Mood.Day, 1.3f, queen, Pic("🪶", 260, 160, 260).Floating().Bobs(0, 60, .2f)), new Instead { of = queen }, Friend("👸🏻", -260, Pose.Dance, 1.15f, -400), Pic("silk-scarf", 160, -60, 460).Floating().Comes(.1f))), Grows.Rocket)
            .Ends("pip", "Three, two, one … Happy New Year, all over the world!");
    }
}
