/*
 * Tells the cloud's story on one large picture, where twelve pages lie side by side and the view
 * travels from page to page. V1 keeps one row per stop and makes from it the texts, the clips, the
 * reading times and the places to look at, so these arrays must stay in step. PlaceOf says where a
 * page lies, and Look turns that into the shift and scale that bring it to the middle. The
 * speakers stand outside the picture, so they don't travel with it.
 */
namespace Kestova.Camps;

// Puff wants to look like somebody, then like everybody at once; and that is too much for a small cloud.
public sealed partial class C9_L01
{
    /// <summary>
    /// The optional values give a happy white cloud; only the flight in the rain asks for a grey
    /// one.
    /// </summary>
    static Node Cloud(string like, float x, float y, float size, string feels = "happy", bool isGrey = false) => Pic(Puff.Like(like, feels, isGrey), x, y, size).Floating();

    /// <summary>It rains on everybody there.</summary>
    static IEnumerable<Node> Drops(float from, float to, float top) => Enumerable.Range(0, 60).Select(i =>
        Pic("💧", from + i * 37 % 60 * (to - from) / 60, top, 70).Moves(from + i * 37 % 60 * (to - from) / 60 - 60, -560, i * .05f, .8f));

    // Its pages lie side by side in one large picture, and the view goes so near to one of them.
    static readonly Vector2 page = new(World.Width + 60, World.Height + 60);

    /// <summary>
    /// Rows have four pages and run to and fro, so the next page is always a neighbour: page 3 is
    /// at column 3 of row 0, page 4 right below it, page 7 at column 0. Page 5 has column 3 - 1 = 2
    /// and row -1. The minus comes before the whole-number division, which cuts towards zero, so -5
    /// / 4 is -1.
    /// </summary>
    static Vector2 PlaceOf(int number) => new Vector2(number / 4 % 2 == 0 ? number % 4 : 3 - number % 4, -number / 4) * page;

    /// <summary>
    /// The picture moves, not the eye, so the target is the opposite of the page's place.
    /// </summary>
    static NextState Look(int number, float zoom)
    {
        // The shift is multiplied by the zoom as well, because an enlarged picture also puts its
        // pages further out. Page 3 at 1.12 lies 3.36 page widths away.
        var to = PlaceOf(number) * -zoom;
        // The target is an empty node that only carries a position.
        return new() { scale = zoom, target = Group("view", to.X, to.Y, 0, 0) };
    }

    /// <summary>
    /// A bar in Line divides what is read in two steps but said in one breath. Before is the
    /// speaker in front of the picture, or null if nobody stands there.
    /// </summary>
    public Node V1()
    {
        // Who tells it stands before the picture.
        (string Who, string Line, float Zoom, Node? Before, Node Page)[] stops =
        [
            ("pip happy", "Look, Mei! A small, fluffy cloud!", 1, Friend("pip", -330, Pose.PointUp, 1.5f, -440).FacingRight(), View(Place.Hills, Mood.Day, 1.25f,
                Cloud("cloud", 130, 270, 300, "proud").Bobs(0, 40, .4f).Bobs(0, 40, 1.2f), Friend("mei", 600, Pose.Wave, 1.3f, -440), Near("tulips", -830, -420, 460))),
            ("mei", "What does it look like?", 1, Friend("mei", -470, Pose.UseATelescope, 2.1f, -760).FacingRight(), View(Place.Hills, 1.9f, 260, 120,
                Cloud("cloud", 360, 130, 620, "surprised"))),
            ("pip", "It looks like … a cloud.", 1, Friend("pip", -360, Pose.Shrug, 2, -700).FacingRight(), View(Place.Hills, 1.5f, -300, 60,
                Cloud("cloud", 420, 210, 480, "sad"))),
            ("puff", "Only a cloud?|I'm Puff! I can do better!", 1.12f, null, View(Place.Hills, 2.2f, 0, -160,
                Cloud("cloud", 0, 40, 1020, "effort").Wobbles(4, .2f).Wobbles(4, .9f))),
            ("puff", "Look! Now I have a fluffy tail!", 1, null, View(Place.Meadow, Mood.Day, 1.5f,
                Cloud("rabbit", 230, 90, 820, "proud"), Pic("🐇", -460, -240, 420), Near("wildflowers", -780, -480, 420))),
            ("puff", "I look like a rabbit!", 1.1f, null, View(Place.Meadow, 1.7f, 200, 90,
                Friend("rabbit", -400, Pose.SitOnTheGround, 1.35f, -340).Feels(Feeling.Surprised).FacingRight())),
            ("pip happy", "Can you look like a ship with pointed sails?", 1, Friend("pip", -330, Pose.Hold, 1.6f, -460, "sailing-ship"), View(Place.River, Mood.Evening, 1.35f,
                Cloud("cloud", 480, 240, 420, "surprised"))),
            ("puff", "Yes! Look at my pointed sails!", 1.05f, null, View(Place.Sea, Mood.Evening, 1.2f, 0, 90,
                Cloud("ship", 60, 100, 860, "proud"), Friend("mouse", -270, Pose.UseATelescope, .85f, 0).Meant(), Flat("wave", 0, -440, 1990, 440, "#3D9BFF", 0))),
            ("mei surprised", "And now? Ears, a sail and three legs?", 1, Friend("mei", -520, Pose.Head, 1.5f, -440).FacingRight(), View(Place.Street, Mood.Evening, 1.3f,
                Cloud("strange", 260, 60, 900).Wobbles(6, .2f).Wobbles(6, 1))),
            ("pip", "How strange! What is it?", 1, Friend("pip", -420, Pose.Think, 2, -700).FacingRight(), View(Place.Street, Mood.Evening, 1.9f, -200, 120,
                Cloud("strange", 420, 80, 940, "surprised"))),
            ("mei scared", "Now it's huge, and it's grey. Run!", 1, Friend("mei", -420, Pose.Run, 1, -440), View(Place.Hills, Mood.Rain, 1.2f,
            [
                .. Drops(-700, 800, 300),
                Cloud("cloud", 60, 400, 1350, "effort", isGrey: true).Grows(1.12f, .2f, 1.5f),
                Friend("pip", 60, Pose.Run, 1, -440), Friend("rabbit", 520, Pose.Run, 1, -440),
            ])),
            ("pip laughs", "It's small again.|It looks like my hat!", 1, null, View(Place.Hills, Mood.Evening, 1.5f, 200, 60,
                Pic("🌈", 330, -60, 1900), Friend("pip", -240, Pose.Head, 2, -760), Cloud("cloud", -240, 300, 470, "proud"), Friend("mei", 560, Pose.Laugh, 1.5f, -560))),
        ];
        // Twelve stops give fourteen lines, as two of them have a bar.
        string[][] lines = [.. stops.Select(s => s.Line.Split('|'))];
        // One clip per stop; the bar becomes a space, so it isn't spoken.
        Clip[] clips = [.. stops.Select(s => Spoken(s.Line.Replace('|', ' '), s.Who))];
        // contentList and time have an entry per line, the other three one per stop, and count
        // links the two. A clip's length is shared out by letters: "Only a cloud?" has 13 of 39,
        // so it gets a third of the time.
        var part = new C9_L01_V1
        {
            contentList = [.. lines.SelectMany(l => l)],
            clipList = clips,
            count = [.. lines.Select(l => l.Length)],
            time = [.. lines.Zip(clips, (all, clip) => all.Select(line => clip.Length * line.Length / all.Sum(l => l.Length))).SelectMany(t => t)],
            state = [.. stops.Select((s, i) => Look(i, s.Zoom))],
        };
        var rabbit = PlaceOf(5) + new Vector2(370, 50);
        // Kept in a variable because the same node is needed twice: in the scene, and as the one
        // that Instead refers to.
        var resting = Teller(Feeling.None);
        // The targets must be in the scene too. The paper reaches one page beyond the centres of
        // the outer pages, which fits three rows; a thirteenth stop would start a fourth, with its
        // centre on the paper's edge.
        return Scene(part,
        [
            .. part.state.Select(s => s.target),
            Group("Target", 0, 0, 0, 0),
            Group("BG", 0, 0, World.Width, World.Height,
                Flat("paper", page.X * 1.5f, -page.Y, page.X * 5, page.Y * 4, "#FFFDF5", 0),
                Group("pages", 0, 0, 0, 0,
                [
                    new StaysInSight(),
                    .. stops.Select((s, i) => Later(Group($"{i}", PlaceOf(i).X, PlaceOf(i).Y, World.Width, World.Height, new Mask(), s.Page))),
                ]),
                // Puff can't keep still while he says what he is.
                Named("tiff0", Cloud("rabbit", rabbit.X, rabbit.Y, 820, "proud")),
                Later("tiff", Cloud("rabbit", rabbit.X, rabbit.Y, 820).Wobbles(5, .2f).Wobbles(5, 1))),
            Group("Zap", 40, 0, 0, 0, Later("talks", AsOne(new Instead { of = resting }, Teller(Feeling.Happy))), resting),
            Later("Mask", Group("", 0, 0, 0, 0)),
        ]);

        // Each teller gets its own copies, so the feeling of one doesn't touch the other. A stop
        // without a speaker still gives an entry, which keeps the numbers equal to those of the
        // stops.
        Node Teller(Feeling feels) => Group("teller", 0, 0, 0, 0, [new TurnsWithSteps(), .. stops.Select(s => Later(AsOne(s.Before?.Copy().Feels(feels))))]);
    }
}
