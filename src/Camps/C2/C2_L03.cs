/*
 * Teaches the letters a to g, each with one thing, and then asks for the letters and for things
 * that are thrown. PaintTheLetters registers the giant letters when the module loads, so that
 * Giant can ask for them by name. V1 makes one page for each entry of letters: OnBig and OnSmall
 * put the thing at the two letters, Then sets it moving, and Owl reacts in time with it. V8 is a
 * quiz, where each answer must be the name of a Spot in its own view.
 */
namespace Kestova.Camps;

/// <summary>Letters from a to g and their sounds, and things that fly through the air.</summary>
public sealed partial class C2_L03 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Catch the ball, bear!", "🥎");

    public override Place[] Places =>
    [
        Place.Classroom,
        Place.Playground,
        Place.Park,
        Place.LivingRoom,
        Place.Meadow,
        Place.Beach,
        Place.ShipDeck,
        Place.Playground,
    ];

    public override string[] Hosts => ["owl", "fox", "mouse"];

    public override Word[] Words =>
    [
        new("big letter", "🔠"),
        new("small letter", "🔡"),
        new("throw", Doing("jun", Pose.Throw)),
        new("catch", Doing("mei", Pose.Catch)),
        new("mouse", "🐭"),
    ];

    public override Phrase[] Phrases => [("Catch the ball, bear!", "doing/bear/Catch/⚽"), ("Big A, small a.", "blackboard A a")];

    /// <summary>
    /// Picked by distance from a: a takes the first, g the seventh. PaintTheLetters wraps around at
    /// the end, so an eighth letter would be red again.
    /// </summary>
    static readonly Color[] inks = [Color.Red, Color.Blue, Color.Orange, Color.Green, Color.Purple, "#1FA3B8", "#E0559A"];

    // As thick as a toy of wood: "toy letter A".
    [ModuleInitializer]
    internal static void PaintTheLetters() => Sprite.Paint("toy letter", 768, letter =>
    {
        const int layers = 9;
        // The letter is lowered first, so A and a both give 0, and G and g both give 6. A
        // character that sorts before a would give a negative index and throw.
        var ink = inks[(char.ToLowerInvariant(letter[0]) - 'a') % inks.Length];
        // Ten layers, from i = 0 at (22, -36) to i = 9 at (-14, 0). The last is the bright face
        // and lies on top; the nine darker ones show as the side of the letter. In the opposite
        // order they would bury the face.
        return Group("", 0, 0, 500, 500, Enumerable.Range(0, layers + 1).Select(i =>
            Layer((layers - i) * 4 - 14, (i - layers) * 4, i == layers ? ink.Lighter(.12f) : ink.Darker(.28f))));

        // Two of them are written in another way than they are printed.
        Node Layer(float x, float y, Color color) => letter switch
        {
            "a" => Stroke("M -12 -70 A 78 78 0 1 0 -11 -70 Z M 72 -68 V 84", 78, color).At(x, y),
            "f" => Stroke("M 78 -142 C 60 -200 -38 -196 -38 -96 V 84 M -96 -50 H 56", 72, color).At(x, y),
            _ => Text(letter, 440, x, y + 34, 700, 760, color, weight: 800),
        };
    });

    /// <summary>A letter so large that one can sit on it.</summary>
    static Node Giant(string letter, float x, float y, float size) => Pic($"toy letter {letter}", x, y, size);

    public Node V1()
    {
        var part = new C2_L03_V1();
        Tell(part, [.. letters.Select(l => $"Big {l.Letter.ToUpperInvariant()}, small {l.Letter}. {l.Letter}, {l.Letter}, {l.Thing}!")]);
        return Scene(part, letters.Select((l, i) =>
        {
            // Owl stands now on this side, now on that.
            var left = i % 2 == 0;
            // Places are written for even pages and shifted by 620 on odd ones. The big letter
            // stands at 40 or -580, the small one at 620 or 0, and the owl has the free side, at
            // -690 or 700.
            Node Both(params IEnumerable<Node?> there) => AsOne([Giant(l.Letter.ToUpperInvariant(), 40, -20, 1150), .. there]).At(left ? 0 : -620, 0);
            Node Small() => Giant(l.Letter, 620, -80, 900);
            // Three states: the big letter, both letters, and the thing in motion. The waits of
            // 1.1 and 1.3 add up to the 2.4 seconds that Owl counts on. Each state calls OnBig and
            // OnSmall anew, so no two share a node.
            var slides = new C2_L03_V1_S1
            {
                t_intervals = [1.1f, 1.3f],
                s_objs = [Both(OnBig(l.Thing)), Both(Small(), OnBig(l.Thing), OnSmall(l.Thing)), Both([Small(), .. Then(l.Thing)])],
            };
            return new Node("page") { With = { Home(l.Thing), slides, slides.s_objs, Owl(l.Thing, left ? -690 : 700) } }.Fill();
        }));
    }

    // Who is big lives in the big letter, and who is small in the small one.
    static Node OnBig(string thing) => thing switch
    {
        "apple" => Friend("🐜", 20, Pose.Stand, .8f, -400).Looks(0, 8),
        "ball" => Pic("⚽", 330, -290, 300),
        "cat" => Pic("cat sleeps", 90, -60, 420).Floating(),
        "dog" => Pic("🐕", 60, -250, 420),
        "egg" => Friend("🐔", 0, Pose.Sit, .55f, 305).Floating(),
        "fish" => Friend("🐸", 190, Pose.Sit, .42f, 245).Floating(),
        _ => Pic("🐐", 300, -200, 500).Mirrored(),
    };

    /// <summary>
    /// Places fit an even page, with the small letter at 620. The last case is the goat's, here as
    /// in OnBig and Then, so a thing without a case of its own would get the goat's pictures and no
    /// error.
    /// </summary>
    static Node OnSmall(string thing) => thing switch
    {
        "apple" => Pic("🍎", 590, 190, 270),
        "ball" => Pic("⚽", 700, 130, 210),
        "cat" => Pic("cat sleeps", 650, -110, 300),
        "dog" => Pic("🐕", 545, 130, 260),
        "egg" => Pic("🥚", 600, 190, 240),
        "fish" => Pic("🐟", 420, -260, 330),
        _ => AsOne(Oval(440, -330, 46, 34, "#E0559A"), Oval(500, -380, 34, 26, "#E0559A"), Oval(390, -390, 40, 30, "#E0559A")),
    };

    // The third slide comes after 2.4 seconds.
    static Node Owl(string thing, float x)
    {
        // The later moves answer what Then shows from 2.4 on. The egg breaks at 1.2 there, which
        // is 3.6 here, between the surprise at 3 and the clapping at 4.4. If one time changes, the
        // other has to follow.
        var owl = Friend("owl", x, Pose.Point, 1.2f, -430);
        return thing switch
        {
            "cat" => owl.Does(Pose.Hush, 3),
            "goat" => owl.Does(Pose.Head, 3.4f).Feels(Feeling.Scared, 3.4f),
            "apple" or "ball" => owl.Does(Pose.Clap, 3.6f).Feels(Feeling.Laughs, 3.6f),
            _ => owl.Does(Pose.Eyes, 3).Feels(Feeling.Surprised, 3).Does(Pose.Clap, 4.4f).Feels(Feeling.Laughs, 4.4f),
        };
    }

    /// <summary>
    /// Starts from the same two pictures as the state before, so nothing jumps when the motion
    /// begins. Chained moves meet end to start: the dog slides from .3 for .4 and drops from .7.
    /// The egg leaves at 1.2, just when the chick comes.
    /// </summary>
    static Node[] Then(string thing)
    {
        var (big, small) = (OnBig(thing), OnSmall(thing));
        // Later entries are drawn over earlier ones. For the goat the small picture comes first,
        // so that the goat walks in front of the ovals and not behind them.
        return thing switch
        {
            // It falls down before her feet.
            "apple" => [big, small.Moves(380, -290, .3f, .6f).Turns(-320, .3f, .6f).Wobbles(8, 1)],
            "ball" => [big.Bobs(0, 330, .2f).Bobs(0, 200, .9f), small.Bobs(0, 180, .4f).Bobs(0, 100, 1.1f)],
            "cat" => [big, small, Pic("💤", 330, 210, 240).Comes(.3f), Pic("💤", 820, 90, 150).Comes(.8f)],
            // Down it goes, as on a slide.
            "dog" => [big.Bobs(0, 60, 1.2f), small.Moves(330, -120, .3f, .4f).Turns(-30, .3f, .2f).Moves(370, -300, .7f, .3f).Turns(0, .8f, .2f).Sounds("fx:pop", 1)],
            "egg" => [big, small.Wobbles(12, .2f).Moves(380, -290, .5f, .6f).Turns(-360, .5f, .6f).Leaves(1.2f), Pic("🐣", 380, -270, 360).Floating().Comes(1.2f).Sounds("fx:pop", 1.2f)],
            "fish" => [big, small.Moves(420, 330, .3f, .5f).Turns(60, .3f, .5f).Moves(300, 350, .8f, .3f), Pic("💦", 300, 320, 260).Comes(1.1f).Sounds("fx:splash", 1.1f)],
            _ => [small, big.Moves(340, -200, .3f, .4f).Wobbles(-9, .8f).Wobbles(-9, 1.4f)],
        };
    }

    // Letters are as large as friends, and everything is thrown and caught.
    public Node V8()
    {
        static Node Letter(string letter, float x) => Spot(letter, x, -90, 460, 600, Giant(letter, x, -90, 720));
        // The giant letter is given twice, once as it waits and once at the head of what is shown
        // when it is found. Without the second one it would be gone as soon as it is tapped.
        static Node Right(string letter, float x, params IEnumerable<IPiece?> then) => Spot(letter, x, -90, 460, 600, Giant(letter, x, -90, 720), [Giant(letter, x, -90, 720), .. then]);
        static Node Who(string name, string who, float x, float size = 1.1f) => Spot(name, x, -160, 380, 560, Friend(who, x, Pose.Stand, size, NearFeet));

        // The doll, like bear, goat and drum below, stands in a view and is also named by an
        // Instead in the same question, where another figure takes its place. Both must mean the
        // same node, hence the variables.
        var doll = Thing("doll", "🪆", 720);
        Node bear = Friend("bear", -620, Pose.Wave, 1.25f, NearFeet).FacingRight(), goat = Friend("🐐", -600, Pose.Stand, 1.7f, NearFeet).FacingRight(),
            drum = Near("drum", 0, -250, 600), fox = Friend("fox", -640, Pose.Beckon, 1.2f, NearFeet).FacingRight();
        // Answers match Spot names by case too, since one view offers both b and B. Throws end on
        // time: the ball flies from .1 for .6 and leaves at .7, the moment Bear gets it.
        var quiz = AskOnPages(Place.Playground, "fox",
            new("[Big A, small a.] Where is the big letter [A]?", "A", View(Place.Garden, 1.3f, 0, 60, Letter("a", -600),
                Right("A", 30, Pic("🍎", 30, 600, 260).Moves(30, 250, .1f, .3f).Wobbles(16, .5f), Friend("🐜", 30, Pose.Cheer, .8f, NearFeet)), Letter("B", 640))),
            new("m, m, mouse! Where is she?", "mouse", View(Place.Kitchen, 1.4f, 200, 60, Who("cat", "🐱", -560),
                Spot("mouse", 60, -170, 380, 520, Friend("mouse", 60, Pose.Stand, 1.3f, NearFeet), Friend("mouse", 60, Pose.Eat, 1.4f, NearFeet, "🧀").Feels(Feeling.Yummy)), Who("dog", "🐶", 640))),
            new("[b, b, bed!] Find the small letter [b].", "b", View(Place.Bedroom, Mood.Night, 1.3f, 0, 60, Letter("d", -620), Letter("g", 20),
                Spot("b", 620, -90, 460, 600, Giant("b", 620, -90, 720), Near("wooden bed", 580, -240, 680), Giant("b", 600, -180, 480).Wobbles(4, .2f),
                    Pic("nightcap", 547, 30, 195).Comes(.1f), Pic("💤", 760, 90, 200).Comes(.3f))).Bare(Furnishing.Bed)),
            new("Kick it to Bear!", "ball", View(Place.Playground, 1.2f, 0, 60, bear, Thing("doll", "🪆", -100),
                Spot("ball", 320, -260, 380, 380, Pic("⚽", 320, -250, 360), new Instead { of = bear }, Friend("bear", -620, Pose.Catch, 1.25f, NearFeet).FacingRight().Gets("⚽", .7f),
                    Pic("⚽", 320, -250, 360).Moves(-500, 60, .1f, .6f).Turns(400, .1f, .6f).Leaves(.7f)), Thing("drum", "🥁", 740))),
            new("g, g … Throw them to the goat!", "grapes", View(Place.Mountains, 1.4f, -200, 60, goat, Thing("apple", "🍎", -60), Thing("ball", "⚽", 340),
                Spot("grapes", 740, -240, 380, 400, Pic("🍇", 740, -240, 400), new Instead { of = goat },
                    Friend("🐐", -600, Pose.Cheer, 1.7f, NearFeet).FacingRight(), Pic("🍇", 740, -240, 400).Moves(60, 330, .1f, .4f).Moves(-400, 20, .5f, .4f).Grows(.85f, .4f, .5f)))),
            new("[b, b, bear!] Where is the big letter [B]?", "B", View(Place.Hills, 1.3f, 0, 60,
                Right("B", -560, Friend("bear", -580, Pose.Cheer, .55f, 170).Floating().Feels(Feeling.Laughs)), Letter("b", 60), Letter("D", 680))),
            new QuestionPage("d, d … Woof! Who plays the drum?", "dog", View(Place.Street, 1.4f, 200, 60, drum, Who("mouse", "mouse", -640),
                Spot("dog", 640, -160, 420, 560, Friend("🐶", 640, Pose.Stand, 1.1f, NearFeet), new Instead { of = drum },
                    Friend("🐶", 0, Pose.Drum, 1.5f, NearFeet).Feels(Feeling.Laughs), Pic("💥", 380, 260, 260).Comes(.2f).Sounds("fx:drumroll", .1f)))).Or(Who("frog", "🐸", 0)),
            new("[a, a, apple!] Now find the small letter [a].", "a", View(Place.Farm, 1.2f, 0, 60, Letter("A", -620), Letter("g", 20),
                Right("a", 640, Pic("🍎", 640, 600, 260).Moves(640, 150, .1f, .3f).Wobbles(16, .5f)))),
            new("m, m … She's very small, and she likes cheese.", "mouse", View(Place.Castle, 1.5f, 0, 60, Who("frog", "🐸", -580),
                Spot("mouse", 30, -170, 380, 520, Friend("mouse", 30, Pose.Stand, 1.35f, NearFeet), Pic("🧀", 60, -190, 560), Friend("mouse", 60, Pose.Hold, 1, 20, "🔑").Feels(Feeling.Yummy)), Who("fox", "fox", 640))),
            new("It's blue and white. Throw it and catch it!", "ball", View(Place.Circus, 1.2f, 0, 60, fox, Thing("apple", "🍎", -120),
                Spot("ball", 290, -250, 380, 380, Pic("⚽", 290, -250, 360), new Instead { of = doll }, Friend("🐘", 560, Pose.Cheer, 1.6f, NearFeet), Pic("⚽", 290, -250, 320).Moves(250, 330, .1f, .4f)), doll)));
        // The balls land at -372, 90 and 552. Ball i starts at .2 + i * .3 and falls for .5, so
        // its bounce sounds at .7, 1 and 1.3. The hat follows at 1.2, while the last ball is still
        // falling.
        return WithCounter(quiz, View(Place.Playground, Mood.Evening, 1.3f, 0, 60,
                Friend("fox", -640, Pose.Laugh, 1.15f, NearFeet).FacingRight(),
                Friend("bear", 60, Pose.SitOnTheGround, 1.5f, NearFeet).Feels(Feeling.Surprised),
                AsOne(new[] { -330f, 0, 330 }.Select((x, i) => Pic("⚽", x * 1.4f + 90, 700, 240).Moves(x * 1.4f + 90, -320, .2f + i * .3f, .5f).Sounds("fx:bounce", .7f + i * .3f))),
                Pic("🎩", 60, 700, 260).Moves(60, 350, 1.2f, .4f)))
            .Ends("fox", "Catch the ball, Bear! And this one! And this one!");
    }
}
