/*
 * Builds a hide-and-seek of six pages, with three hiding places on each, one of them meant by two
 * spoken hints. The list hidden holds each page with its words, and the questions are made from it
 * in the same order. Hides does two things at once: it returns the area to touch, which goes into
 * the page, and it puts what comes out into found. So found is full only when hidden has been
 * built, and must be read after that.
 */
namespace Kestova.Camps;

// Whatever the other toys do, Teddy sleeps on top of the lamp and wins.
public sealed partial class C9_L13
{
    static Node Ducky(float x, float y, float size) => Pic(Duck, x, y, size);

    /// <summary>
    /// The centre is .46 of the size above Ground, so the square's lower edge lies a little below
    /// it, 25 for size 620. On Teddy's page shade and ears are placed by hand to fit that size.
    /// </summary>
    static Node Lamp(float x, float size = 560) => Pic("lamp", x, Ground + size * .46f, size);

    /// <summary>
    /// Only x can be chosen, because the green frog counts on the height: the skin lies at -66, and
    /// the feet at -56 and the frog at -60 stand on it. The skin is 60 narrower than the oval
    /// below, which leaves the golden rim.
    /// </summary>
    static Node Drum(float x) => AsOne(
        Box(x, -230, 520, 330, 40, "#E5484D", "#B92F3C"), AsOne(SideBySide(6, 92).Select(at => Stroke("M -40 0 L 0 230 L 40 0", 8, "#FFD76A").At(x + at, -110))),
        Oval(x, -75, 560, 130, "#FFD76A", "#E7A93A"), Oval(x, -66, 500, 104, "#FFFDF4", "#EFE3CB"));

    static Node Bridge(float x, float y, float width) => AsOne(
        Box(x, y, width, 60, 20, "#F0806A", "#C9503E"), Box(x, y + 90, width, 24, 10, "#FFD76A"),
        Box(x - width * .44f, y - 200, 70, 360, 14, "#E5705A", "#B9443A"), Box(x + width * .44f, y - 200, 70, 360, 14, "#E5705A", "#B9443A"));

    // One sees a wheel, a tail or two feet. Whoever is touched comes out.
    public Node V5()
    {
        List<Node> found = [];
        var part = new C9_L13_V5();

        // The four numbers are the area to touch, waits is what is seen at first, and comes is
        // what takes its place. Positions in both are those of the page.
        Node Hides(string name, float x, float y, float width, float height, Node waits, params IEnumerable<IPiece?> comes)
        {
            // The hiding place is itself part of waits, so comes has to draw it again where it
            // should stay: the car brings its table once more, and the cat an open box.
            var outside = Later(Named(name, AsOne([new Instead { of = waits }, .. comes])));
            // After a wrong reply taps can count again while this is still shown, and then they
            // have to reach the places under it.
            outside.Touchable = false;
            // Collected for the group "toys", where ClickItem looks for it by name.
            found.Add(outside);
            // Inside the group positions count from x, y, so these are taken off: the parrot's hat
            // at 330, 205 in an area at 330, 220 becomes 0, -15 and stays where it was.
            return Group($"place of {name}", x, y, width, height, [new Shape { Color = Color.Clear }]).Calls(part.ClickItem, name).With(waits.At(waits.Position.X - x, waits.Position.Y - y));
        }

        (string First, string Second, string Who, string Wrong, string Voice, Node Page)[] hidden =
        [
            ("I'm underneath the table.", "I have four wheels.", "car", "Can't you see my lights?", "jun", ByTheLamp(
                Hides("cat", -560, -190, 400, 420, AsOne(Tail(-480, -60, "#FFB650", "#F2932F"), Pic("📦", -560, -200, 400)), Pic("open-box", -560, -200, 400), Friend("🐈", -560, Pose.Cheer, .9f, -130)),
                Hides("parrot", 330, 220, 420, 260, Pic("👒", 330, 205, 330), Pic("👒", 560, 210, 300), Friend("🦜", 330, Pose.Cheer, .8f, 90)),
                Hides("car", 330, -180, 820, 400, AsOne(Headlights(150, -270), Pic("🚗", 330, -235, 440), LaidTable(330)), LaidTable(330), Headlights(-350, -225), Pic("🚗", 330, -235, 440).Moves(-160, -190, .1f, 1), Pic("💨", 480, -250, 200).Comes(.3f)))),
            ("I'm in the middle of the books.", "I have a long green tail.", "dinosaur", "I'm not a bookmark!", "bear", OnTheShelf(
                Hides("mouse", -600, -130, 300, 560, AsOne(Tail(-640, 130, "#FF9DB5", "#E5708E"), Books(-600, 2)), Books(-600, 2), Friend("mouse", -600, Pose.Eat, .8f, 140, "🧀")),
                Hides("dinosaur", 0, -100, 660, 620, AsOne(Tail(0, 130, "#6CCB3C", "#3F9A2B"), Books(0, 4)), Books(0, 4, 150), Friend(Rex, 0, Pose.Cheer, 1.3f)),
                Hides("snail", 640, -130, 300, 560, AsOne(Oval(640, 160, 230, 230, "#C98A5A", "#8A5433"), Oval(640, 160, 120, 120, "#E0A878", "#B07A50"), Books(640, 2)), Books(640, 2), Friend("🐌", 640, Pose.Wave, .9f, 140)))),
            ("I'm above the till, on a string.", "The wind is my friend.", "kite", "Look up!", "pip", Corner("#4E9C94", "#B98A9A", -700,
                Hides("monkey", -480, -60, 640, 620, AsOne(Tail(-400, -30, "#A9704A", "#7A4A2C"), Pic("📦", -480, -170, 420)), Pic("open-box", -480, -170, 420), Friend("🐒", -480, Pose.Cheer, .8f, -100)),
                Box(330, -420, 760, 330, 24, "#F2A65A", "#C9743A"), Box(330, -262, 820, 40, 16, "#FFD08A", "#E5A050"), Pic("till $5", 230, -90, 340),
                Hides("squirrel", 600, -110, 260, 300, AsOne(Tail(630, -90, "#F2843A", "#C9592A"), Pic("🧺", 600, -150, 250)), Friend("🐿️", 600, Pose.Cheer, .5f, -180).Floating(), Pic("🧺", 600, -150, 250)),
                // It plays a painting, but its tail doesn't fit in.
                Hides("kite", 330, 280, 620, 460,
                    AsOne(Frame(330, 290), Pic("🪁", 385, 260, 470)),
                    Frame(330, 290), Pic("🪁", 385, 260, 470).Moves(-60, 130, .1f, 1).Grows(1.6f, .1f, 1), Pic("💨", 560, 130, 260).Comes(.4f)))),
            ("I'm on top of the drum.", "Wind me up, and I jump!", "green frog", "Boing! Not there.", "panda", AtTheParty(
                Hides("penguin", -560, -190, 400, 420, Pic("🎁", -560, -190, 400), Pic("open-box", -560, -200, 400), Friend("🐧", -560, Pose.Cheer, .8f, -130)),
                Drum(260),
                Hides("monkey", 770, -220, 330, 380, AsOne(Tail(800, -130, "#A9704A", "#7A4A2C"), Pic("🪣", 770, -250, 320)), Friend("🐒", 770, Pose.Cheer, .7f, -260).Floating(), Pic("🪣", 770, -250, 320)),
                Hides("green frog", 260, 80, 440, 330,
                    AsOne(Oval(120, -56, 130, 50, "#5FC25A", "#479A45"), Oval(400, -56, 130, 50, "#5FC25A", "#479A45"), Pic("🎩", 260, 84, 360)),
                    Friend("🐸", 260, Pose.Jump, .8f, -60).Meant(), Pic("🎩", 620, 260, 260).Turns(60, .1f, .5f)))),
            ("Look underneath the train.", "I'm yellow, and I love your bath.", "duck", "Quack! You're cold.", "pip", ByTheLamp(
                Hides("giraffe", 100, 290, 1300, 300, Train(), Train(), Pic("🦒", 90, 400, 230)),
                // The train stands on a long table.
                Box(60, 110, 1500, 56, 14, "#D99A6C", "#A9704A"), Box(-620, -160, 60, 500, 14, "#C98558", "#94603C"), Box(740, -160, 60, 500, 14, "#C98558", "#94603C"), Rails(60, 148, 1420),
                Hides("duck", -330, -150, 560, 440, AsOne(Ducky(-290, -190, 370), Pic("🪣", -400, -255, 290)), Ducky(-330, -150, 460).Wobbles(9, .1f), Pic("🫧", -120, 0, 200).Comes(.3f)),
                Hides("frog", 420, -150, 560, 440, AsOne(Pic("🐾🐸", 440, -130, 400), Pic("🧺", 420, -230, 390)), Friend("🐾🐸", 420, Pose.Wave, 1, -330)))),
            ("I'm on top of the lamp again.", "Please don't wake me.", "teddy", "Follow the snoring!", "teddy", Moonlit(
                Lamp(330, 620),
                Hides("robot", -480, -100, 460, 560,
                    AsOne(AsOne(new[] { -610, -350 }.Select(x => AsOne(Box(x, 190, 16, 130, 6, "#C9CDE0"), Oval(x, 260, 50, 50, "#FF6B78", "#D93A5A")))), Box(-480, -140, 500, 430, 30, "#F6A04D", "#D9772B"),
                        Box(-480, 100, 540, 90, 30, "#FFC777", "#EE9A40"), Pic("⭐", -480, -140, 230), Oval(-480, 70, 60, 60, "#FFF1D0", "#D9B56A")),
                    Friend("robot", -480, Pose.Cheer, 1.05f)),
                Hides("kitten", 760, -190, 330, 420, AsOne(Tail(800, -80, "#FFB650", "#F2932F"), Pic("📦", 760, -230, 320)), Pic("open-box", 760, -230, 320), Friend("🐈", 760, Pose.Cheer, .7f, -180).Floating()),
                Hides("teddy", 330, 290, 460, 300,
                    AsOne(Oval(200, 370, 110, 110, "#C9803E"), Oval(460, 370, 110, 110, "#C9803E"),
                        Cut("M -220 110 Q -190 -110 0 -110 Q 190 -110 220 110 Z", 30, "#C99BFF", "#9A6BE0").At(330, 280)),
                    Friend("teddy", 330, Pose.Lie, 1.1f, 190).Meant(), Pic("💤", 620, 380, 230)))),
        ];
        // Both hints are in one clip, and PlayQuestion shows the second text after half of its
        // length, after 3 seconds if it lasts 6. So the two hints should take about equally long
        // to say.
        part.problems = [.. hidden.Select(h => new Question
        {
            _questionText = h.First,
            _questionAudio = Spoken($"{h.First} {h.Second}", h.Voice),
            _extraQuestion = h.Second,
            _extraAudio = Spoken("You found me!", h.Voice),
            _answer = h.Who,
            _wrongDescription = h.Wrong,
            _wrongAudio = Spoken(h.Wrong, h.Voice),
        })];
        // This group must be the first node, as the part looks in Node[0]. Those in found follow
        // the pages, so that they are painted over them.
        return On(Place.Shop, Scene(part, Group("toys", 0, 0, World.Width, World.Height, [WithEachQuestion(hidden.Select(h => h.Page)), .. found])));

        // x, y is the root, and the tip is 60 to the right and 250 higher. Callers list the tail
        // before the box or the books, which then cover its root.
        static Node Tail(float x, float y, Color color, Color bottom) => Stroke("M 0 0 C 60 -80 120 -160 60 -250", 54, color, bottom).At(x, y);

        // The cloth hangs down far enough for a roof, but not for the wheels.
        static Node LaidTable(float x) => AsOne(
            AsOne(new[] { -330, 330 }.Select(leg => Box(x + leg, -170, 36, 330, 10, "#8A5A3C", "#6A4028"))), AsOne(new[] { -390, 390 }.Select(leg => Box(x + leg, -170, 50, 440, 12, "#C98558", "#94603C"))),
            Cut("M -440 -60 H 440 L 460 180 Q 402 220 345 180 Q 287 220 230 180 Q 172 220 115 180 Q 57 220 0 180 Q -57 220 -115 180 Q -172 220 -230 180 Q -287 220 -345 180 Q -402 220 -460 180 Z", 14, "#F2849E", "#D9567A").At(x, 0),
            Box(x, 62, 900, 46, 22, "#FFB3C4", "#F2849E"), AsOne(InRows(14, 7, 122, 90, x, -50).Select(at => Oval(at.X, at.Y, 34, 34, "#FFE3EA"))));

        // Turned on its side, the light is 500 long with its middle at x - 250, so it ends at x,
        // by the car's front. The first one reaches from -350 to 150.
        static Node Headlights(float x, float y) => Stretched("light from above", x - 250, y - 20, 260, 500).Lit("#FFF2B8").Turned(-90);

        // The string ends at y + 190, just under the frame's upper edge at y + 195, so the frame
        // must be painted after it.
        static Node Frame(float x, float y) => AsOne(
            Stroke("M -150 0 L 0 -70 L 150 0", 7, "#8A5A3C").At(x, y + 190), Oval(x, y + 258, 24, 24, "#FFD76A"), Box(x, y, 470, 390, 16, "#FFD76A", "#D99A3A"), Box(x, y, 400, 320, 8, "#CBE9FF", "#8CC4F2"));

        // Four stand close together until somebody needs room.
        static Node Books(float x, int count, float gap = 0) => AsOne(
        [
            Box(x, -408, count * 140 + 2 * gap + 60, 44, 12, "#D99A6C", "#A9704A"),
            .. SideBySide(count, 140).Select((at, i) =>
            {
                // The gap parts the row in the middle: with 150, four books at -210, -70, 70 and
                // 210 go to -360, -220, 220 and 360. Where i is odd a book is 50 taller and its
                // centre 25 higher, so the lower edges all stay at -390, on the board.
                var (spine, colour, y) = (x + at + (at < 0 ? -gap : gap), Strong[(i + count) % Strong.Length], -140 + i % 2 * 25);
                // Its title stands on a label, between two golden bands.
                return AsOne(Box(spine, y, 132, 500 + i % 2 * 50, 14, colour, colour.Darker(.2f)), Box(spine, y + 190, 132, 16, 0, "#FFD76A"), Box(spine, y - 190, 132, 16, 0, "#FFD76A"),
                    Box(spine, y + 50, 92, 190, 12, "#FFF6E0"), AsOne(SideBySide(3, 34).Select((line, n) => Box(spine + line * .7f, y + 50, 10, n == 1 ? 150 : 110, 5, "#6A5440"))));
            }),
        ]);

        // The engine is larger than the wagons and its centre 20 higher, which puts all wheels on
        // one line: 240 - 165 and 220 - 145 are both 75.
        static Node Train() => AsOne(Pic("🚂", -430, 240, 330), Pic("🚃", -90, 220, 290), Pic("🚃", 230, 220, 290), Pic("🚃", 550, 220, 290));
    }
}
