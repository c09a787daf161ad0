/*
 * Builds a riddle quiz about the shipwreck: ten clues, each with a page of pictures to pick from
 * and a scene that follows the right pick. V8 keeps the riddles in one table and takes from it, in
 * the same order, the question pages, the problems for the C8_L15_V8 part, the scenes and the
 * coins. Position is what ties them together: on a right click the part shows the child named
 * after the question's number, which is a coin that sets off that question's scene. The other
 * methods draw pieces of those scenes.
 */
using static Kestova.Camps.Choices;

namespace Kestova.Camps;

// How the ship sank, and what was left of it.
public sealed partial class C8_L15
{
    /// <summary>
    /// A wide strip of water with its height left to the caller. Scenes list it after the hull, the
    /// palm island or the whale, so that it covers their lower part.
    /// </summary>
    static Node Sea(float y = -430) => Flat("wave", 0, y, 2400, 540, "#4FA9EA", 0);

    /// <summary>
    /// Gives loose nodes, not a group, so the caller can spread them into a page and put the
    /// captain after them. The water sits 160 lower than the default, at -590, and leaves more of
    /// the whale showing.
    /// </summary>
    static IEnumerable<Node> Whale() => [Pic("🐋", 0, -170, 1250), Sea(-590)];

    static Node Hull(float x, float y) => AsOne(
    [
        Cut("M -720 -230 L -520 -220 L -470 -90 Q 0 -40 420 -90 Q 600 -130 760 -260 Q 720 90 470 190 L -450 190 Q -690 110 -720 -230 Z", 16, "#C98550", "#8A5633"),
        .. new[] { 40, -20 }.Select(row => Box(10, row, 1180, 10, 5, "#8A5633")),
        .. SideBySide(5, 190).SelectMany(at => new[] { Oval(at, 10, 92, 92, "#FFC93C", "#D99A1E"), Oval(at, 10, 62, 62, "#5A3A24", "#3A2417") }),
        Box(-612, 232, 250, 34, 14, "#FFC93C", "#D99A1E"), Oval(-610, 120, 90, 90, "#FFE9A8", "#F2C55A"),
    ]).Sized(.86f).At(x, y);

    // The stump stays, and the rest leans as far as the wind wants.
    static Node Broken(float x, float lean, float at) => AsOne(Box(x, -60, 44, 260, 10, "#C08552", "#8F5C38"), Mast(0, 0).At(x, 190).Sized(.72f).Turns(lean, at, .4f).Moves(x - lean * 4, 190, at, .4f));

    public Node V8()
    {
        // The three columns for pictures, kept to the right of the friend who stands near x =
        // -700. The answer changes column from one riddle to the next: b, c, a, b and so on.
        const float a = -240, b = 260, c = 730;
        // The name picks the drawing and also names the spot, so it has to be spelled exactly like
        // the riddle's answer. A name missing from the switch gives no error: it simply shows the
        // gold.
        static Node Thing(string name, float x) => name == "storm" ? Spot(name, Storm, x, 130, 440) : Standing(name, name switch
        {
            "map" => Map,
            "palm tree" => "🌴",
            "boot" => "old-boot",
            "whale" => "🐋",
            "hook" => Hook,
            "parrot" => Parrot,
            "wooden sword" => Sword,
            "box" => Shut,
            _ => Gold,
        }, x, 440);
        (string Answer, string Line, string Reply, Node Page, Node Then)[] asked =
        [
            ("map", "They didn't find the treasure, because a fly sat on this.", "Bzzz! There was no X.", View(Place.Beach, Mood.Day, 1.5f, Friend("fox", -715, Pose.Think, 1.3f, Feet), Thing("whale", a), Thing("map", b), Thing("hook", c)),
                Page(Place.Beach, Pic(Empty, 0, 0, 760), Pic("🪰", 100, -60, 300).Moves(500, 330, .2f, 1.2f))),
            ("palm tree", "They found an island. What grew there, all alone?", "One tree, and nobody to talk to.", View(Place.ShipDeck, Mood.Day, 1.5f, Captain(-690, Pose.UseATelescope, 1.2f, Feet), Thing("boot", a), Thing("parrot", b), Thing("palm tree", c)),
                Page(Place.Sea, Oval(0, -180, 900, 260, "#FFE29A", "#E3AE55"), Pic("🌴", 0, 120, 700), Sea(-500))),
            ("storm", "It broke both masts, and it didn't say sorry.", "Crack! And crack!", View(Place.ShipDeck, Mood.Day, 1.5f, Friend("panda", -715, Pose.Shrug, 1.3f, Feet).Feels(Feeling.Surprised), Thing("storm", a), Thing("gold", b), Thing("boot", c)),
                Page(Place.Sea, Mood.Rain, Broken(-260, 66, 0), Broken(260, -66, .3f), Hull(0, -90), Sea(), Pic(Storm, 680, 300, 420))),
            ("boot", "Panda lost it in a hole.", "<by=panda>Oops! Where's my boot?", View(Place.Island, Mood.Evening, 1.5f, Friend("panda", -715, Pose.Toes, 1.3f, Feet).Wears(Clothes.Barefoot), Thing("box", a), Thing("boot", b), Thing("map", c)),
                View(Place.Island, Mood.Evening, 1.5f, Friend("panda", -200, Pose.Fall, 1.2f).Feels(Feeling.Surprised), Pic("old-boot", 430, -60, 480).Turns(200, .1f, 1.2f))),
            ("whale", "His taxi has no wheels, only a tail.", "To the harbour, please!", View(Place.Beach, Mood.Evening, 1.5f, Captain(-690, Pose.Wave, 1.2f, Feet), Thing("hook", a), Thing("palm tree", b), Thing("whale", c)),
                Page(Place.Sea, Mood.Evening, [.. Whale(), Captain(-110, Pose.SitOnTheGround, .6f, 100)])),
            ("hook", "A captain's cup hangs on it.", "Careful, it's hot!", View(Place.ShipDeck, Mood.Evening, 1.5f, Captain(-690, Pose.Hold, 1.2f, Feet, "☕"), Thing("hook", a), Thing("wooden sword", b), Thing("parrot", c)),
                View(Place.ShipDeck, Mood.Evening, 1.5f, Plank(200, 360, 900, 60), Pic(Hook, 200, 190, 360), Pic("☕", 200, -10, 300), Captain(-480, Pose.PointUp, 1.2f, Feet))),
            ("parrot", "\"Polly told you so!\"", "Yes, Polly. You're always right.", View(Place.Jungle, Mood.Day, 1.5f, Captain(-690, Pose.Listen, 1.2f, Feet), Thing("map", a), Thing("parrot", b), Thing("gold", c)),
                Page(Place.Jungle, Friend("🦜", -200, Pose.Laugh, 1.4f), Captain(520, Pose.Shrug, .95f))),
            ("wooden sword", "It cuts cake, and only cake.", "<by=mouse>A big piece for me, please!", View(Place.ShipDeck, Mood.Night, 1.5f, Friend("mouse", -715, Pose.Think, 1.5f, Feet), Thing("hook", a), Thing("box", b), Thing("wooden sword", c)),
                View(Place.ShipDeck, Mood.Night, 1.5f, Pic("🎂", 330, -130, 560), Captain(-260, Pose.Hold, 1.2f, Feet, Sword), Pic("🍰", 740, -290, 230).Comes(.4f))),
            ("box", "Captain Bear thought it was a chair.", "And it was very hard.", View(Place.Island, Mood.Night, 1.5f, Captain(-690, Pose.SitOnTheGround, 1.2f, Feet).Feels(Feeling.Tired), Thing("box", a), Thing("whale", b), Thing("boot", c)),
                View(Place.Island, Mood.Night, 1.5f, Lantern(-480), Pic(Shut, 0, -200, 480), Captain(0, Pose.Sit, .88f, -210))),
            ("gold", "And what was in it? Don't put it in the sun!", "Oh no, it's chocolate soup!", View(Place.Beach, Mood.Day, 1.5f, Friend("fox", -715, Pose.Beg, 1.3f, Feet).Feels(Feeling.Hungry), Thing("palm tree", a), Thing("gold", b), Thing("parrot", c)),
                Page(Place.Beach, Pic("☀️", -520, 260, 330), Pic(Chest, 60, -80, 680), Oval(60, -350, 760, 100, "#7A4A2B", "#54301A").Comes(.5f),
                    // The coins have run together, and down the box.
                    AsOne([Oval(60, 15, 600, 190, "#9A6238", "#7A4A2B"), .. new[] { (-170, 190), (-60, 290), (70, 230), (190, 330), (290, 180) }.Select(drip => Box(drip.Item1, 0 - drip.Item2 / 2f, 54, drip.Item2, 27, "#8A5530", "#6B3F22"))]).Comes(.3f))),
        ];
        // One more to choose from, for each question. Polly sits on the rail, as high as the storm.
        string[] others = ["boot", "whale", "parrot", "hook", "box", "map", "whale", "map", "map", "boot"];
        var part = new C8_L15_V8();
        // Zip pairs by position and stops at the shorter list, so a new riddle needs its own entry
        // in others, or it gets no page while problems still counts it. The extra must not already
        // be on that page: the first shows whale, map and hook, and adds the boot.
        var quiz = By(part, () => AskOnPages(Place.Beach, "pip", [.. asked.Zip(others, (q, other) => new QuestionPage(q.Line, q.Answer, q.Page).Or(other == "parrot" ? Spot(other, Parrot, 0, 130, 440) : Thing(other, 0)))]));
        // Same order as asked, because the question's number also picks the coin. The length
        // matters too: with ten problems, Lacks looks for children "0" to "9".
        part.problems = [.. asked.Select(q => Ask(q.Line, q.Answer).Reply(q.Reply))];
        // Kept in an array because the scenes are used twice, once placed in the quiz and once
        // handed to the coins. A lazy query would call Later again on the second pass, and the
        // coins would hold pages that were never placed.
        Node[] then = [.. asked.Select(q => Later(q.Then))];
        // Each scene gets a group of the full world size. The coins then go straight onto the
        // quiz, where the part looks for them by number, in a row from x = -500 to 364.
        quiz.Add(WithEachQuestion(then.Select(page => Group("then", 0, 0, World.Width, World.Height, page))));
        // A coin for each answer, and what it tells.
        foreach (var (i, page) in then.Index()) quiz.Add(Later($"{i}", AsOne(new ComesAlive { Does = page }, Pic(Gold, -500 + i * 96, 474, 90))));
        return WithCounter(quiz, part, Page(Place.Beach, Mood.Evening, Pic(Chest, 60, -120, 600), Captain(-480, Pose.Eat, 1.1f, holds: "🍫"), Friend("fox", 560, Pose.Eat, 1.1f, holds: "🍫")))
            .Ends("bear", "Quick, eat it! It's getting soft.");
    }
}
