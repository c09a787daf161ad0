/*
 * Tells how Zarir's branch fills up and breaks, and plays the evening game in which the guests are
 * sent home from it. The curve High ties the two together: for a place x and a weight it gives the
 * height of the branch, and both the drawn bough and the guests on it are placed by it. V1 joins
 * spoken lines to a row of pages, one builder to a page, most of which drop a guest in through
 * Lands. V6 uses the same curve with one fixed weight for its bough, Zarir and the six places to
 * tap. Whoever changes a weight must give the same one to the bough and to those who stand on it.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Zarir's branch gets full, and in the evening everybody goes home from it.
public sealed partial class C2_L02
{
    public Node V1()
    {
        var part = new C2_L02_V1();
        // SkipLast leaves out the whale, which has a line of its own. That makes 1 + 5 + 2 = 8
        // lines, matching the eight pages below in number and order, so a line and its page have
        // to be added or removed together.
        Tell(part,
        [
            "Hello! I'm Zarir. I call out letters from my tree!",
            .. animals.SkipLast(1).Select(a => $"{a.Letter} is for {a.Name}."),
            "W is for whale. A whale? On my branch?",
            "Crack! Boom! Everybody falls down!",
        ]);
        return Scene(part, UpInTheTree(), AntLands(), BearLands(), ElephantLands(), GoatLands(), TigerLands(), WhaleLands(), AllOnTheGround());
    }

    /// <summary>It hangs lower, the heavier its guests are; that is how high it is there.</summary>
    static float High(float x, float heavy) => -150 - heavy * (x + 1000) * (x + 1000) / 40000;

    /// <summary>
    /// Eleven points from x = -1000 to 1000, joined by straight lines. With heavy = 1, High gives
    /// -150 at the left end, -175 in the middle and -250 at the right end. The minus before High is
    /// needed because y grows downwards in a path and upwards on the stage. Between two points the
    /// line strays from the curve by at most heavy / 4, too little to lift anybody off the bark.
    /// </summary>
    static Node Bough(float heavy, float thick) =>
        Stroke($"M {string.Join(" L ", Enumerable.Range(0, 11).Select(i => i * 200f - 1000).Select(x => Point(x, -High(x, heavy))))}", thick, "#A87350", "#7A4F36");

    /// <summary>
    /// The twigs take their height from the same heavy, so they sink together with the bough.
    /// </summary>
    static Node Branch(float heavy, float thick = 70) => AsOne(
        Bough(heavy, thick),
        Near("bough", -560, High(-560, heavy) - 60, 420),
        Near("bough", 700, High(700, heavy) - 50, 360).Mirrored());

    static Node Lands(Node guest)
    {
        // The guest must already stand where it is to land: that spot is read here, before the
        // next line lifts it by 700.
        var home = guest.Position;
        guest.Position = home + new Vector2(0, 700);
        // The fall starts at .1 and takes .4, so the sound and the bob at .5 meet the landing.
        // Change one of these times and the others have to follow. The guest itself is returned,
        // so callers can chain more onto it.
        return guest.Moves(home.X, home.Y, .1f, .4f).Sounds("fx:bounce", .5f).Bobs(home, 0, 34, .5f, .15f);
    }

    static Node InTheTree(float zoom, float x, float y, params IEnumerable<IPiece?> with) => View(new(Place.Forest), zoom, x, y, with);

    /// <summary>
    /// High runs along the middle of the stroke, so the small number added to it sets the feet on
    /// the bark: here 20, within the 45 that is half the thickness.
    /// </summary>
    static Node UpInTheTree() => InTheTree(1.6f, 200, -300,
        Near("oak", -760, 420, 2300),
        Branch(.6f, 90),
        Friend("zarir", 130, Pose.Shout, 1.15f, High(130, .6f) + 20).Does(Pose.Wave, 2.6f).Looks(4, -6),
        Near("bough", 760, 420, 900));

    /// <summary>
    /// The weight belongs to the page and is no running sum: .3 for the ant, 1 for bear and goat,
    /// 1.2 for the tiger, 1.7 for the elephant. It appears in Branch and again in High, and the two
    /// must agree.
    /// </summary>
    static Node AntLands() => InTheTree(2.4f, -300, -420,
        Branch(.3f, 120),
        Block("A", -330, 140, 510),
        Lands(Friend("🐜", 390, Pose.Wave, 1.6f, High(390, .3f) + 40)));

    /// <summary>
    /// A sitting guest is set well below the bough's middle, here by 110, so that its seat and not
    /// its feet meets the branch.
    /// </summary>
    static Node BearLands() => InTheTree(1.9f, 400, -400,
        Branch(1, 100),
        Block("B", 420, 80, 510).Turned(-9),
        Lands(Friend("bear", -260, Pose.Sit, 1.15f, High(-260, 1) - 110)).Feels(Feeling.Happy).Looks(8));

    /// <summary>
    /// The letter tips and bobs at .5, just when the elephant lands.
    /// </summary>
    static Node ElephantLands() => InTheTree(1.7f, -100, -330,
        Branch(1.7f, 100),
        Block("E", -480, 170, 460).Turned(-6).Turns(-16, .5f, .2f).Bobs(0, 60, .5f),
        Lands(Friend("🐘", 330, Pose.Cheer, 1.5f, High(330, 1.7f) + 30)));

    // Letters taste good, too.
    static Node GoatLands() => InTheTree(2.1f, 300, -400,
        Branch(1, 110),
        Block("G", 360, 90, 530).Trembles(.8f).Trembles(1.7f),
        Lands(Friend("🐐", -280, Pose.Stand, 1.45f, High(-280, 1) + 30).FacingRight()).Does(Pose.Eat, 1));

    static Node TigerLands() => InTheTree(1.8f, -300, -380,
        Branch(1.2f, 100),
        Block("T", -190, 130, 610),
        Lands(Friend("🐯", 330, Pose.Sit, 1, High(330, 1.2f) - 100)).Feels(Feeling.Proud));

    // It brings its sea along.
    static Node WhaleLands()
    {
        // It has to be a constant, because the static function below cannot capture an ordinary
        // local.
        const float heavy = 3.1f;
        static float On(float x) => High(x, heavy);
        // With this weight the branch slopes steeply: Zarir's end at -730 lies near -156, the
        // whale's at 640 near -358. The splashes come at .6 and .7, right after the whale lands at
        // .5.
        return InTheTree(1.2f, 0, 60,
            Near("oak", -1060, 330, 1700),
            Branch(heavy),
            Friend("zarir", -730, Pose.Eyes, .85f, On(-730) + 20).Feels(Feeling.Surprised),
            Friend("🐜", -500, Pose.Stand, .6f, On(-500) + 20).Feels(Feeling.Surprised),
            Friend("bear", -290, Pose.Sit, .66f, On(-290) - 64).Feels(Feeling.Surprised).Looks(8, 4),
            Friend("🐘", -20, Pose.Stand, .8f, On(-20) + 14),
            Friend("🐐", 210, Pose.Stand, .6f, On(210) + 10),
            Friend("🐯", 390, Pose.Sit, .62f, On(390) - 64).Feels(Feeling.Surprised).Looks(8, 4),
            Block("W", 350, 330, 360),
            Lands(Friend("🐳", 680, Pose.Cheer, 1.5f, On(640) + 40)),
            Pic("💦", 470, 60, 260).Floating().Comes(.6f),
            Pic("💦", 900, 230, 260).Floating().Mirrored().Comes(.7f));
    }

    static Node AllOnTheGround()
    {
        static Node Down(Node who) => Lands(who).Feels(Feeling.Surprised);
        // The ant does not fall with the others. It shares the whale's x of 130 and appears high
        // above it at .9, when the whale has already come down.
        return InTheTree(1.5f, 0, 60,
            Stroke("M -1000 -160 L -620 -60 L -560 -120 L -540 -20", 70, "#A87350", "#7A4F36"),
            Stroke("M 330 240 L 900 140", 70, "#A87350", "#7A4F36"),
            Down(Friend("🐘", -380, Pose.Sit, 1.15f, -230)),
            Down(Friend("🐯", 560, Pose.SitOnTheGround, .95f, -230)),
            Down(Friend("🐳", 130, Pose.Stand, 1.5f, -330)),
            Friend("🐜", 130, Pose.Cheer, .6f, 250).Appears(.9f),
            Down(Friend("bear", -110, Pose.SitOnTheGround, .85f, -370)),
            Down(Friend("🐐", 800, Pose.Eat, .95f, -360)),
            Down(Friend("zarir", -730, Pose.SitOnTheGround, 1.1f, -370)),
            Pic("tufts", -300, -390, 1300).Floating(),
            Pic("tufts", 620, -400, 1300).Floating());
    }

    // Zarir wants to sleep. Who is called jumps down and waves, and the branch swings up.
    public Node V6()
    {
        const float heavy = .5f;
        // Adds the 20 that lift the feet onto the bark, so Guest and Home need to know nothing of
        // the bough's thickness.
        static float On(float x) => High(x, heavy) + 20;
        static Node Evening(int question)
        {
            // Questions 0 and 1 play in the evening, 2 to 5 at night. The cast makes light a
            // Color, and the text in the other case is converted to it.
            var (mood, light) = question < 2 ? (Mood.Evening, (Color)"#FFCDB8") : (Mood.Night, "#7C84CC");
            return AsOne(
                Landscape(new(Place.Forest, mood), 1.5f, 100, -200),
                Pic("🌕", 640, 330, 230).Floating(),
                Lit(light, Near("oak", -1020, 380, 2000)),
                Lit(light, Near("bough", 700, High(700, heavy) - 50, 360)).Mirrored());
        }
        static Node Guest(string who, float x, float size, Pose pose, float up = 0) => Friend(who, x, pose, size, On(x) + up);
        // Both figures get the same place and size, so the one that waves stands exactly where the
        // first one stood. The spot's middle lies half its height above the feet: for the goat
        // about -152 + 165 = 13.
        static Node Home(string name, string who, float x, float size, float width, float height, Pose pose = Pose.Stand, float up = 0) =>
            Spot(name, x, On(x) + up + height / 2, width, height, Guest(who, x, size, pose, up), Guest(who, x, size, Pose.Wave, up).Feels(Feeling.Happy));
        // The background comes first, so the bough and the guests lie in front of it. Six evenings
        // go with six questions, which call each of the six guests once, by the name given to
        // Home.
        return new C2_L02_V6().LooksFor(Place.Forest,
            [
                WithEachQuestion(Enumerable.Range(0, 6).Select(Evening)),
                Bough(heavy, 90),
                Friend("zarir", -720, Pose.Sit, .88f, On(-720) - 95, wears: "nightcap").Feels(Feeling.Tired),
            ],
            [
                Home("elephant", "🐘", 40, 1.15f, 330, 400),
                Home("whale", "🐳", 790, .8f, 300, 260),
                Home("bear", "bear", -260, .85f, 240, 480, Pose.Sit, -90),
                Home("goat", "🐐", 320, .8f, 220, 330),
                Home("tiger", "🐯", 500, .8f, 200, 440, Pose.Sit, -90),
                Home("ant", "🐜", -490, .75f, 180, 200),
            ],
            ("My branch is so full! G, go home!", "goat"),
            ("You are so heavy! B, go home!", "bear"),
            ("My feet are wet! W, swim home!", "whale"),
            ("Who's sitting on my foot? A, go home!", "ant"),
            ("Roar! Oh, my ears! T, go home!", "tiger"),
            ("Good night, E! Thank you for coming!", "elephant"));
    }
}
