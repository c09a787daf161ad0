/*
 * Runs the riddles at the fence, where an animal is known by the bit of coat that shows through a
 * hole. V7 asks about grown animals in a jungle and adds five puzzles about their little ones; V8
 * asks ten yes-or-no questions and gives each a guest, a coat picture and a spoken reply, with a
 * cake of ten numbered pieces beside them. In both, several arrays on the part are filled from one
 * list of rows, so one index means the same riddle in all of them. What is wrapped in Later stays
 * unseen until it is shown.
 */
namespace Kestova.Camps;

// Whoever is behind the fence is seen through a hole, and comes out of it.
public sealed partial class C3_L13
{
    /// <summary>
    /// OutOfTheHole starts from this point as well, so the hole and the little ones move together
    /// when it changes. V8 puts its own hole elsewhere with At.
    /// </summary>
    static readonly Vector2 hole = new(0, 150);

    /// <summary>
    /// The dark inside is 44 smaller than the rim, which leaves 22 of brown on either side: a hole
    /// of 430 has 386 of dark. What is behind is placed from the middle of the hole, not of the
    /// scene.
    /// </summary>
    static Node Hole(float size, params IEnumerable<IPiece?> behind) => Pill("hole", hole.X, hole.Y, size, size, "#7A4A2C", Pill("dark", 0, 0, size - 44, size - 44, "#2B2440"), AsOne(behind));

    /// <summary>It is seen near before it runs to its mother.</summary>
    static Node OutOfTheHole(string who, float x, float y, float size) => Later(Friend(who, hole.X, Pose.Stand, size, hole.Y - 100).Floating()
        .Grows(1.1f / size, 0, .4f).Moves(hole.X + 60, -330, 0, .4f)
        .Grows(1, 2.3f, .4f).Moves(x, y, 2.3f, .4f));

    // Behind the fence are the little ones, and each runs to its mother.
    public Node V7()
    {
        (string Line, string Answer, string Wrong, Node Little)[] puzzles =
        [
            ("Black and white stripes! Who is it?", "zebra", "No. Look! The stripes are black and white.", OutOfTheHole("🦓", -510, -390, .38f)),
            ("I can see a horn! Who is it?", "rhino", "No. Who has a horn on its nose?", OutOfTheHole("🦏", 480, -390, .42f)),
            ("A green shell! Who is it?", "turtle", "No. The shell is green.", OutOfTheHole("🐢", -335, -200, .36f)),
            ("Orange, with black stripes! Who is it?", "tiger", "No. Who is orange and has stripes?", OutOfTheHole("🐅", 350, 100, .42f)),
            ("Brown spots! Who is it?", "leopard", "No. Who has brown spots?", OutOfTheHole("🐆", -370, 100, .42f)),
        ];
        const string now = "Look through the hole in the fence! Who is it?", praise = "Yes! It's her baby!";
        // The praise is repeated once for each puzzle, so r_audio has five entries that line up
        // with little.
        var part = new C3_L13_V7
        {
            puzzle_direction_str = now,
            puzzle_direction_audio = Spoken(now),
            r_str = praise,
            r_audio = Spoken(puzzles.Select(_ => praise)),
            little = [.. puzzles.Select(p => p.Little)],
        };
        // The feet stand at y, so the box is centred 200 * size above them. The leopard, with y 95
        // and size .95, gets a box of 380 by 380 around the height 285.
        static Node Waiting(string name, string who, float x, float y, float size, Pose pose, params IEnumerable<IPiece?> does) =>
            Playing(name, x, y + 200 * size, 400 * size, 400 * size, Friend(who, x, pose, size, y).Floating(), does);
        // The answers must repeat the names given to Waiting. The snail is asked for in this round
        // but has no puzzle of its own; among the pairs further down it is just the wrong half.
        var scene = part.LooksFor(Place.Jungle,
            [
                Landscape(Place.Jungle, 1.4f, 0, 100),
                Fence(0, 2100, 400).At(0, -90),
                Fence(0, 650, 760).At(0, 90),
                Hole(430, Pic("👀", 0, 0, 200).Moves(30, 0, .5f, .3f).Moves(-30, 0, 2, .3f)),
            ],
            [
                Waiting("leopard", "🐆", -620, 95, .95f, Pose.Lie,
                    Friend("🐆", -620, Pose.Lie, .95f, 95).Feels(Feeling.Yummy),
                    Pic("🍪", -380, 190, 150).Comes(.1f)),
                Waiting("tiger", "🐅", 620, 95, .95f, Pose.Lie,
                    AsOne(Friend("🐅", 370, Pose.Stand, .75f, 95).Feels(Feeling.Scared)).Trembles(.3f),
                    Friend("🐁", 830, Pose.Cheer, .6f, 95).Comes(.1f)),
                Waiting("zebra", "🦓", -700, -370, .95f, Pose.Stand,
                    Friend("🦓", -700, Pose.Jump, .95f, -370),
                    Pic("🎶", -460, 10, 170).Comes(.1f)),
                Waiting("turtle", "🐢", -330, -365, .85f, Pose.Stand,
                    Pic("🐢", -330, -250, 300).Turns(180, 0, .3f).Turns(900, .3f, 1.4f)),
                Waiting("snail", "🐌", 300, -365, .85f, Pose.Stand,
                    Pic("💨", 300, -220, 260).Comes(.2f),
                    Pic("🐌", 300, -230, 330).Moves(-1300, -230, .2f, 1)),
                Waiting("rhino", "🦏", 700, -370, .95f, Pose.Stand,
                    Friend("🦏", 700, Pose.Stand, .95f, -370),
                    Pic("🎈", 330, -90, 170).Moves(490, -10, .1f, .5f).Leaves(.65f),
                    Pic("💥", 490, -10, 240).Comes(.65f).Sounds("fx:pop", .65f)),
            ],
            ("Who has black and white stripes?", "zebra"),
            ("Who has a horn?", "rhino"),
            ("Who has a green shell?", "turtle"),
            ("Who has brown spots?", "leopard"),
            ("Who is orange, with black stripes?", "tiger"),
            ("Who has a brown shell?", "snail"),
            ("z, z! Whose name begins with Z?", "zebra"),
            ("t, t! It has stripes. Who is it?", "tiger"));
        // The spread keeps the problems already on the part and puts the five puzzles after them,
        // in the order of little and r_audio. Assigning the puzzles alone would lose the earlier
        // ones.
        part.problems = [.. part.problems, .. puzzles.Select(p => Ask(p.Line, p.Answer, p.Wrong))];
        // Two little ones press against it, and only one of them is asked for.
        (string Left, string Right)[] seen = [("🐅", "🦓"), ("🦏", "🐢"), ("🐌", "🐢"), ("🦓", "🐅"), ("🐆", "🐌")];
        // One half of the hole, cut by its own mask so that neither coat runs into the other. At
        // -98 and 98, with a width of 190, the halves reach from -193 to -3 and from 3 to 193,
        // which leaves a dark line of 6 between them.
        static Node Half(string who, float x) => Group($"middle of {who}", x, 0, 190, 390, new Mask(), Box(0, 0, 190, 390, 0, "#86C5F2"), Pic($"part of {who}", 0, 0, who == "🦏" ? 330 : 440));
        // The pairs follow the order of puzzles, and each must hold its answer: pair 0 has the
        // zebra on the right, pair 1 the rhino on the left. The outer mask, 386 wide with radius
        // 193, is just the dark of a 430 hole. The spread runs the Select here, so the holes are
        // in the scene before the next line.
        part.puzzleList = [.. seen.Select(two => Later(scene.Add(Hole(430, Group("behind it", 0, 0, 386, 386, new Mask { Radius = 193 }, Half(two.Left, -98), Half(two.Right, 98))))))];
        // Added after the holes, so a little one is drawn over them. OutOfTheHole divides by its
        // size to bring it near: 1.1 / .38 is about 2.89, so it is seen at 1.1 whatever its own
        // size, and from 2.3 on it shrinks back while it runs to its mother.
        foreach (var little in part.little) scene.Add(little);
        return scene;
    }

    // Fox takes his cake and the fence from home to home. Whoever was behind it comes in its own way, and brings a piece.
    public Node V8()
    {
        (string Who, Backdrop Home, string Line, bool IsSo, string Right, string Wrong, Node Comes)[] questions =
        [
            ("🦓", new(Place.Meadow), "Black and white stripes! Is it a zebra?", true, "Yes! It's a zebra.", "Look! It's a zebra.", View(Place.Meadow, Mood.Day, 1.5f,
                Friend("🦓", -330, Pose.Jump, 1.6f, -420).Floating().Moves(40, -290, 0, .5f),
                NearFence(0, -200, 2100, 1.6f))),
            ("🐅", new(Place.Jungle), "Orange, with black stripes! Is it a zebra?", false, "You are right. It's a tiger!", "No, it's orange. It's a tiger!", View(Place.Jungle, Mood.Day, 1.6f,
                Friend("fox", -650, Pose.Run, 1.1f, -400).Feels(Feeling.Scared),
                Friend("🐅", 200, Pose.Stand, 2.3f, -620),
                Pic("tufts", 100, -440, 1800))),
            ("🐆", new(Place.Forest), "Spots! Is it a tiger?", false, "You are right. It's a leopard!", "No, a tiger has stripes.", View(Place.Forest, Mood.Evening, 1.3f,
                Stroke("M 0 0 C -260 -70 -600 -10 -1300 -50", 90, "#9A6A4C", "#6E4434").At(960, 20),
                Friend("🐆", 230, Pose.Lie, 1.7f, 10).Floating(),
                Friend("fox", -560, Pose.PointUp, 1.1f, -400).FacingRight())),
            ("🦏", new(Place.Desert), "A horn! Is it a rhino?", true, "Yes! It has a horn on its nose.", "Look! It's a rhino.", View(Place.Desert, Mood.Day, 1.4f,
                NearFence(-760, 100, 600, 1.6f),
                NearFence(800, 100, 500, 1.6f),
                Friend("🦏", 40, Pose.Stand, 2, -450),
                Board(-440, 330, -50), Board(-250, 440, 30), Board(560, 380, 70), Pic("💥", -480, 60, 260))),
            ("🐢", new(Place.Beach), "A green shell! Is it a turtle?", true, "Yes! It's a green turtle.", "Look! It's a turtle.", View(Place.Beach, Mood.Day, 1.3f,
                AsOne(Pic("🛹", 20, -250, 800).Turned(-37), Friend("🐢", 0, Pose.Stand, 1.7f, -190).Floating(), Pic("💨", 560, -190, 300)).At(900, 0).Moves(-60, 0, 0, .6f))),
            ("🐌", new(Place.Garden, Mood.Rain), "A brown shell! Is it a turtle?", false, "You are right. It's a snail!", "No, it's a snail.", View(Place.Garden, Mood.Night, 1.4f,
                Pic("🌝", -60, 390, 200),
                Friend("🐌", 260, Pose.Stand, 1.9f, -460),
                Friend("fox", -470, Pose.Stand, 1.3f, -440).Feels(Feeling.Asleep), Pic("💤", -740, 230, 220))),
            ("🐘", new(Place.River), "A long nose! Is it a rhino?", false, "You are right. It's an elephant!", "No, it's an elephant.", View(Place.River, Mood.Day, 1.3f,
                Friend("🐘", 280, Pose.Cheer, 1.9f, -480),
                Friend("fox", -520, Pose.Shelter, 1.25f, -440).Feels(Feeling.Laughs), Pic("💦", -330, 330, 300))),
            ("🐄", new(Place.Farm), "Black and white! Is it a cow?", true, "Yes! Moo! It's a cow.", "Look! It's a cow.", View(Place.Farm, Mood.Night, 1.2f,
                Glowing("🌕", 60, -60, 700),
                Friend("🐄", -360, Pose.Jump, 1.2f, -400).Floating().Moves(40, -240, 0, .6f))),
            ("🐐", new(Place.Mountains), "Two horns! Is it a cow?", false, "You are right. It's a goat!", "No, it's a goat.", View(Place.Mountains, Mood.Day, 1.4f,
                NearFence(0, -170, 2100, 1.5f),
                Friend("🐐", 60, Pose.Hold, 1.7f, -180, "👒").Floating())),
            ("🦒", new(Place.Zoo), "Brown spots! Is it a giraffe?", true, "Yes! It has a long neck, too.", "Look! It's a giraffe.", View(Place.Zoo, Mood.Evening, 1.5f,
                Friend("🦒", 120, Pose.Stand, 2, -800).Moves(120, -560, 0, .5f),
                NearFence(0, -190, 2100, 1.6f))),
        ];
        const float size = 540;
        // One and the same object goes to the part and into the hole, so a sprite set through img
        // is what the player sees there. A second Picture would leave the hole unchanged.
        var picture = new Picture { Touchable = false };
        // Guests, problems and answer items come from the same rows and must keep the same order
        // and count. The cow has her own painted coat; for the others the name is put together, as
        // in "part of 🦓". A guest goes again at 2.6, so the moves inside its view have to end
        // sooner; the slowest here are over by .6.
        var part = new C3_L13_V8
        {
            img = picture,
            guests = [.. questions.Select(q => Later(AsOne(q.Comes).Leaves(2.6f)))],
            problems = [.. questions.Select(q => Ask(q.Line, q.IsSo ? "yes" : "no", q.Wrong))],
            r_answer_items = [.. questions.Select(q => new RA_Item
            {
                q_sprite = q.Who == "🐄" ? "cow's coat" : $"part of {q.Who}",
                r_sprite = q.Who,
                right_Answer = q.Right,
                r_clip = Spoken(q.Right),
            })],
        };
        // The guests stand last in the scene, over the buttons, so they must let touches through.
        foreach (var guest in part.guests) guest.Touchable = false;
        // The buttons are named "yes" and "no" because those are the answers given to Ask above.
        // The landscapes follow the order of the questions too. The picture in the hole is 480
        // wide, a little less than the 496 of dark around it.
        return WithCounter(On(Place.Zoo, Scene(part,
        [
            WithEachQuestion(questions.Select(q => Landscape(q.Home, 1.3f, 0, 80))),
            Fence(0, 1080, 760).At(-430, 80),
            Hole(size, new Node("seen") { With = { picture }, Size = new(size - 60, size - 60) }).At(-400, 130),
            Friend("fox", -800, Pose.Point, .72f, -390),
            Cake((piece, answer) => Named($"piece {answer}", piece).With(answer)).Sized(1.1f).At(660, -340),
            AnswerButton("yes", -485, -235, 310, 140, Color.Green, "👍").Calls(part.ButtonClick),
            AnswerButton("no", -150, -235, 310, 140, Color.Orange, "👎").Calls(part.ButtonClick),
            .. part.guests,
        ])), part, Party()).Ends("pip", "Stripes or spots? Cake for everybody!");
    }

    /// <summary>
    /// It has the colour and the round corners of the boards in Fence, so it looks like a piece
    /// knocked out of it.
    /// </summary>
    static Node Board(float x, float y, float turned) => Flat("board", x, y, 100, 330, "#D59C68", 30).Turned(turned);

    /// <summary>Its middle is where it stands.</summary>
    static Node Cake(Func<Node, int, Node> comes)
    {
        // The cream is a row of ovals 58 wide at steps of 46, so they overlap by 12. Their number
        // follows from the width, rounded down: 380 gives 8, 300 gives 6, 220 gives 4 and 140
        // gives 3.
        static Node Tier(float y, float width, Color cake, Color cream) => AsOne(
            [Box(0, y, width, 110, 26, cake, cake.Darker(.1f)), .. SideBySide((int)(width / 46), 46).Select(x => Oval(x, y + 46, 58, 50, cream))]);
        // A stripe reaches from y - 54 to y + 22, which fills the tier from its foot up to the
        // lower edge of the cream at y + 21.
        static Node Stripes(float y, int count) => AsOne(SideBySide(count, 46).Select(x => Box(x, y - 16, 20, 76, 6, "#39435C")));
        // Even spots sit at y - 2 and odd ones at y - 32, so they run in a zigzag below the cream.
        static Node Spots(float y, int count) => AsOne(SideBySide(count, 50).Select((x, i) => Oval(x, y - (i % 2 == 0 ? 2 : 32), 40, 34, "#8A5A3C")));
        // The caller decides what becomes of a piece: V8 names and numbers it, Party takes it as
        // it is. Pieces run from the bottom up, with stripes or spots right after their tier, or
        // the tier would cover them. The tiers are 110 high at steps of 106, so they overlap by 4
        // and show no gap. The plate is not handed over, so it has no number. V8 has ten questions
        // for these ten pieces; change both together.
        return AsOne(
            Oval(0, 0, 470, 70, "#FFFFFF", "#C9D3E6"),
            comes(Tier(62, 380, "#FFFFFF", "#FF9DBB"), 1),
            comes(Stripes(62, 8), 2),
            comes(Tier(168, 300, "#FFD48A", "#FFF6E4"), 3),
            comes(Spots(168, 5), 4),
            comes(Tier(274, 220, "#FFFFFF", "#FF9DBB"), 5),
            comes(Stripes(274, 4), 6),
            comes(Tier(380, 140, "#FFD48A", "#FFF6E4"), 7),
            comes(Spots(380, 2), 8),
            comes(Pic("🍓", 0, 460, 90), 9),
            comes(AsOne(Pic("🕯️", -52, 480, 110), Pic("🕯️", 52, 480, 110)), 10));
    }

    /// <summary>
    /// The ten animals from the questions in V8 are here again, so a new guest there belongs here
    /// as well. Whoever comes after the cake in the list stands before it; Fox comes earlier and
    /// looks out from behind.
    /// </summary>
    static Node Party() => View(Place.Zoo, Mood.Evening, 1.4f, 0, 90,
    [
        new Confetti(),
        Friend("🦒", -330, Pose.Cheer, 1, -150),
        Friend("🐘", 400, Pose.Cheer, 1.1f, -150),
        Friend("🐄", 690, Pose.Cheer, .8f, -160),
        Friend("🐐", -640, Pose.Cheer, .8f, -130),
        Friend("fox", 0, Pose.Cheer, .6f, 100).Floating().Comes(1),
        Cake((piece, _) => piece).Sized(1.15f).At(0, -360),
        Friend("🦓", -480, Pose.Wave, .95f, -330).FacingRight(),
        Friend("🐆", 470, Pose.Stand, .95f, -340).Feels(Feeling.Yummy),
        Friend("🐅", -765, Pose.Cheer, .85f, -360),
        Friend("🦏", 785, Pose.Cheer, .85f, -360),
        Friend("🐢", -240, Pose.Stand, .6f, -360).FacingRight(),
        Friend("🐌", 260, Pose.Stand, .6f, -360),
    ]);
}
