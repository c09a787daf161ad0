/*
 * Builds a journey in which Monkey swings from page to page, and a raft which the animals board
 * one by one. In both, one list holds everything about a line, and its order decides which line,
 * page and animal belong together. V1 gives its part pages and a guide that each have the looks
 * "stand" and "anim". V2 puts close views from Aboard over the raft, and they give way to it when
 * all lines are told. Far water is laid behind the animals and near water before them, so they
 * seem to stand in the river.
 */
namespace Kestova.Camps;

public sealed partial class C3_L07
{
    /// <summary>A vine from above to somebody's paws, or to whatever hangs on it.</summary>
    static Node Vine(float from, float x, float y) => AsOne(
        Stroke($"M {from:0} -760 Q {(from + x) / 2 + 40:0} {-y / 2 - 330:0} {x:0} {90 - y:0}", 24, "#8BB94F", "#5E8B34"),
        Pic("🍃", x - 8, y - 120, 90));

    /// <summary>He swings to the left.</summary>
    static Node Swinging(float x, float y, float size) => AsOne(Pic("monkey jumps", x, y, size), Vine(x - .36f * size, x - .3f * size, y));

    /// <summary>
    /// The y is the middle: Water(-290, 500) reaches from -540 up to -40. The picture is stretched
    /// to the given size, the colour tints it for the hour, and touches pass through to what lies
    /// behind.
    /// </summary>
    static Node Water(float y, float height, Mood hour = Mood.Day) => Group("flood", 0, y, 1920, height, new Picture("flood")
    {
        KeepAspect = false,
        Touchable = false,
        Color = hour == Mood.Evening ? "#FFC6CE" : hour == Mood.Night ? "#7C86D8" : Color.White,
    });

    /// <summary>The river reaches as far as its other bank.</summary>
    static Node Far(Mood hour = Mood.Day) => Water(-290, 500, hour);

    // Monkey swings from page to page, and always to the left.
    public Node V1()
    {
        // The guide's first place and its way per section; Looks uses the same numbers to cancel
        // them out.
        const float step = 300, right = 750, high = 215;
        // Adds the two looks on top of the view's scenery, under the names by which the part
        // switches them.
        static Node Page(Node place, Node waits, params IEnumerable<IPiece?> does)
        {
            place.Add(Named("stand", waits));
            place.Add(Later("anim", AsOne(does)));
            return place;
        }

        (string Line, Node Page, Node Monkey, Node Then)[] way =
        [
            ("I'm Monkey. I live in the jungle. I want to visit Parrot!",
                Page(View(Place.Jungle, 1.3f, -160, 60),
                    AsOne(Thought(), Pic("parrot stands", -370, 190, 600)),
                    Thought(),
                    Pic("parrot laughs", -370, 190, 600),
                    Pic("💛", -180, 250, 130).Comes(.2f)),
                Swinging(500, 30, 860),
                Swinging(500, 30, 860)),
            ("I can see a lion. Hello, Lion!",
                Page(View(Place.Jungle, 1.8f, 500, -120),
                    Pic(SittingLion, -330, -10, 1050),
                    Pic("lion waves", -330, -10, 1050).Sounds(Spoken("Roar!", "dad"), .1f).Wobbles(2, .1f),
                    Pic("💨", 130, 60, 260).Comes(.2f)),
                Hanging("waves", 480, 1150),
                Hanging("gasps", 520, 1150).Wobbles(12, .2f)),
            ("I can see a giraffe. She can eat from the trees.",
                Page(View(Place.Jungle, 1.5f, 0, -260),
                    Pic("giraffe stands", 330, -90, 1500),
                    Pic("giraffe stands talking", 330, -90, 1500).Moves(270, -90, 0, .3f),
                    Pic("🌿", -180, 180, 360).Comes(.3f).Wobbles(9, .4f).Wobbles(9, 1)),
                Leafy("monkey holds"),
                AsOne(Bough(), Pic("monkey gasps", -560, 100, 560))),
            ("There is the river. Can a hippo walk in the water? Yes, it can!",
                Page(View(Place.River, 1.4f, 0, 160, Far()),
                    Pic("hippo stands", 60, -90, 900),
                    Pic("hippo stands talking", 60, -90, 900).Moves(60, 10, 0, .3f).Moves(60, -90, .4f, .3f).Sounds("fx:splash", .6f)),
                Pic("monkey sits", 160, 10, 380),
                Pic("monkey laughs", 160, 10, 380).Moves(160, 190, 0, .3f).Moves(160, 10, .4f, .3f)),
            ("A bridge! Oh! It has teeth! Hello, Crocodile!",
                Page(View(Place.River, Mood.Evening, 1.5f, -300, 120, Far(Mood.Evening)),
                    Pic("crocodile lies", 0, 200, 1400),
                    Pic("crocodile lies", 0, 200, 1400).Wobbles(3, .1f).Sounds(Spoken("Snap!", "dad"), .1f)),
                Pic("monkey gasps", 330, 60, 460),
                Pic("monkey jumps", 330, 130, 460).Moves(250, 270, 0, .4f)),
            ("Jump! Here I am, Parrot!",
                Page(View(Place.Jungle, Mood.Evening, 1.7f, 200, -370, Near("bough", 60, -330, 2000)),
                    Pic("parrot stands", -430, 60, 720).Floating(),
                    Pic("parrot laughs", -430, 60, 720).Floating(),
                    Pic("💛", -60, 330, 170).Comes(.2f),
                    Pic("💛", -780, 260, 130).Comes(.5f)),
                Pic("monkey jumps", 330, 190, 760).Moves(230, 130, 0, 1.2f),
                Pic("monkey laughs", 130, 30, 720)),
        ];
        // The hippo is in the river up to its ears.
        way[3].Page.Add(Water(-420, 330));
        // Added after the looks, so it covers the crocodile's lower edge; its hour must be that of
        // the page.
        way[4].Page.Add(Water(-470, 260, Mood.Evening));

        // The guide turns about its own point, in section 0 about 780 from the middle of the
        // picture, so even 2 degrees move a monkey there by some 27.
        var part = new C3_L07_V1 { leftMoveAmount = step, swingAngle = 2 };
        Tell(part, [.. way.Select(w => ("rabbit", w.Line))]);
        // Each monkey is shifted against the guide's way, so that way can use plain scene
        // coordinates. In section 2 the guide is at 750 - 600 = 150 and the group at 600 - 750 =
        // -150, together 0. Until the guide arrives, the new monkey is still up to 300 too far
        // right, and so it glides in.
        Node Looks(string name, Func<int, Node> of) => Group(name, 0, 0, 0, 0, [new PagesOfLines(), .. way.Select((_, i) => Group("monkey", i * step - right, -high, 0, 0, of(i)))]);
        part.angelTransform = Group("guide", right, high, 0, 0, Looks("stand", i => way[i].Monkey), Later(Looks("anim", i => way[i].Then)));
        // Pages first and the guide last, since the part counts its sections from the first child;
        // this also draws Monkey over the page.
        return Scene(part, [.. way.Select((w, i) => i == 0 ? w.Page : Later(w.Page)), part.angelTransform]);

        // The f in the first entry makes the whole array floats. The two small circles lead from
        // the big one towards Monkey.
        static Node Thought() => AsOne(new[] { (-370f, 190f, 640f), (30, 330, 100), (130, 290, 60) }.Select(o => Oval(o.Item1, o.Item2, o.Item3, o.Item3, Color.White, "#DDF1FF").Edged(12, "#8CC8F5")));
        static Node Hanging(string does, float x, float size) => Pic($"hanging monkey/{does}", x, 130, size);
        static Node Bough() => Near("bough", -560, -180, 1300);
        // The leaf is only in the waiting look; in the other one the page shows it beside the
        // giraffe.
        static Node Leafy(string monkey) => AsOne(Bough(), Pic(monkey, -560, 100, 560), Pic("🌿", -430, 100, 260));
    }

    /// <summary>
    /// Two logs 65 apart and 72 high, so they overlap by 7 and leave no gap. The rings mark the cut
    /// end on the left: for Raft(20, -225, 1080) the edge is at -520 and their middle at -488.
    /// </summary>
    static Node Raft(float x, float y, float width) => AsOne(new[] { y, y - 65 }.SelectMany(at => new[]
    {
        Box(x, at, width, 72, 36, "#B9824F", "#8A5A38"),
        Oval(x + 32 - width / 2, at, 58, 62, "#F0CD9A", "#D9A86C"),
        Oval(x + 32 - width / 2, at, 30, 32, "#D9A86C", "#C08A50"),
    }));

    // One after the other comes aboard, and is seen from near. Then they all travel together, and whoever is named shows what it can do.
    public Node V2()
    {
        var part = new C3_L07_V2 { isAnimation = true };
        Tell(part,
            "This is the lion.",
            "This is the giraffe.",
            "This is the hippo.",
            "This is the crocodile.",
            "This is the parrot.",
            "<by=rabbit>And I'm Monkey! Can you say our names?");
        (string Who, string Does, float X, float Y, float Size)[] crew =
        [
            (SittingLion, "lion laughs", -350, 40, 580),
            ("giraffe stands", "giraffe waves", 60, 130, 800),
            ("hippo stands", "hippo laughs", 700, -140, 560),
            ("crocodile stands", "crocodile laughs", -710, -170, 560),
            ("parrot stands", "parrot flies", 765, 40, 330),
            ("monkey holds", "monkey waves", 370, 0, 480),
        ];
        // This order is the order of the lines, and ClickItem gets its number; who stands before
        // whom is settled in the raft below.
        part.itemsList = [.. crew.Select((c, i) =>
        {
            // Kept in a variable because Instead must point to this very node, whose place the
            // lively picture takes.
            var waits = Pic(c.Who, 0, 0, c.Size);
            return Group($"animal {i}", c.X, c.Y, c.Size * .6f, c.Size * .8f, new Shape { Color = Color.Clear },
                waits,
                Later("right", AsOne(new Instead { of = waits }, Pic(c.Does, 0, 0, c.Size).Bobs(0, 40, .1f).Bobs(0, 40, .8f)))).Calls(part.ClickItem, i);
        })];
        // Giraffe, lion and monkey come before the logs in the list and so stand behind them; the
        // others are in front. The two floods are 1920 wide and 1900 apart, so they overlap by 20,
        // and the left one is already in the picture while the group is still at 2000.
        var raft = Group("animals", 2000, 0, 1800, 700,
        [
            // It comes along with the water round it.
            AsOne(Far(Mood.Evening).At(-1900, -290), Far(Mood.Evening)),
            part.itemsList[1],
            part.itemsList[0],
            part.itemsList[5],
            Raft(20, -225, 1080),
            part.itemsList[2],
            part.itemsList[3],
            part.itemsList[4],
        ]);
        // The pages follow the lines, and the empty seventh comes after the sixth line, when the
        // whole raft should be seen. The pages can't be touched, so taps reach the animals below.
        return Scene(part, raft, new Backdrop(Place.River, Mood.Evening), Water(-470, 400, Mood.Evening),
            new Node("aboard") { Touchable = false, With = { new PagesOfLines(), Aboard().Select((page, i) => i == 0 ? page : Later(page)), AsOne() } }.Fill());
    }

    /// <summary>
    /// One page for each line of V2, in the same order. With one more or less, the empty page would
    /// come at the wrong time.
    /// </summary>
    static Node[] Aboard()
    {
        // The far water is first and the near water last, so all that is passed in stands between
        // them. The near one reaches up to -315 and hides most of the lower log of a raft at -270,
        // which lies from -371 to -299.
        static Node OnTheRiver(Mood hour, float x, params IEnumerable<IPiece?> with) => View(Place.River, hour, 1.4f, x, 160, [Far(hour), .. with, Water(-480, 330, hour)]);
        return
        [
            OnTheRiver(Mood.Day, 0,
                Pic("lion laughs", 60, 90, 950).Floating(),
                Raft(60, -270, 1000)),
            // There is no room for her neck.
            OnTheRiver(Mood.Day, -260,
                Pic("giraffe stands", 230, 70, 1300).Floating(),
                Pic("lion gasps", -470, -20, 540),
                Raft(60, -270, 1500),
                Near("bough", -780, 330, 700)),
            // Whoever is light goes up.
            OnTheRiver(Mood.Day, 200,
                Group("tilted", 0, 0, 0, 0,
                    Pic("giraffe gasps", -640, 180, 620),
                    Pic("lion gasps", -330, 80, 500),
                    Pic("hippo laughs", 430, 160, 900).Floating(),
                    Raft(0, -170, 1600)).Turned(-11)),
            OnTheRiver(Mood.Evening, -200,
                Pic("hippo gasps", -560, 20, 560),
                Raft(-700, -230, 900),
                Pic("💦", -160, 10, 300).Mirrored(),
                Pic("crocodile stands", 350, -20, 1100).Floating().Bobs(0, 40, .3f).Bobs(0, 40, 1)),
            OnTheRiver(Mood.Evening, 260,
                Pic("crocodile lies", 60, -30, 1500),
                Pic("parrot laughs", -237, 160, 620)),
            OnTheRiver(Mood.Evening, 0,
                Raft(-700, -250, 800),
                Pic("hippo sits", -690, 40, 620),
                Cord("#E8743B", 14, new(-380, -215), new(300, 20)),
                Pic("monkey laughs", 370, 90, 800).Floating(),
                Oval(370, -262, 640, 76, "#FFD65C", "#F2A93B"),
                Pic("💦", 760, -130, 330)),
        ];
    }
}
