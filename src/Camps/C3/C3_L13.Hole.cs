/*
 * Builds two guessing games around a hole in a fence. In V7 children first find animals by their
 * looks and then guess the little ones from a patch seen through the hole; in V8 they answer yes
 * or no about ten guests, and a cake of ten pieces goes with the questions. Both games set up
 * parallel lists for a part object, which are matched by position, so a puzzle or guest has to be
 * added in the same place everywhere. The helpers for coming out of the hole, for the cake and for
 * the party do the drawing.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Whoever is behind the fence is seen through a hole, and comes out of it.
public sealed partial class C3_L13
{
    /// <summary>
    /// The middle of the hole. The animals' starting points and the answer buttons are reckoned
    /// from it, but the fences are placed by numbers of their own.
    /// </summary>
    static readonly Vector2 hole = new(-400, 130);

    /// <summary>
    /// The dark opening is 44 smaller than the rim, which leaves 22 of wood all round: a hole of
    /// 540 opens 496 wide. What is behind is placed from the middle of the hole, not of the scene.
    /// </summary>
    static Node Hole(float size, params IEnumerable<IPiece?> behind) => Pill("hole", hole.X, hole.Y, size, size, "#7A4A2C", Pill("dark", 0, 0, size - 44, size - 44, "#2B2440"), AsOne(behind));

    /// <summary>It is seen near before it runs to its mother.</summary>
    static Node OutOfTheHole(string who, float x, float y, float size) => Later(Friend(who, hole.X, Pose.Stand, size, hole.Y - 100).Floating()
        .Grows(1.1f / size, 0, .4f).Moves(hole.X + 60, -330, 0, .4f)
        .Grows(1, 2.3f, .4f).Moves(x, y, 2.3f, .4f));

    /// <summary>It looks at the cake, and runs to fetch its spoon.</summary>
    static Node IntoTheLight(string who) => Later(Friend(who, hole.X, Pose.Stand, .5f, hole.Y - 100).Floating()
        .Grows(2, 0, .4f).Moves(200, -340, 0, .4f)
        .Moves(1400, -340, 2.2f, .6f));

    // Behind the fence are the little ones, and each runs to its mother.
    public Node V7()
    {
        (string Line, string Answer, string Wrong, Node Little)[] puzzles =
        [
            ("Black and white stripes! Who is it?", "zebra", "No. Look! The stripes are black and white.", OutOfTheHole("🦓", 320, -370, .42f)),
            ("I can see a horn! Who is it?", "rhino", "No. Who has a horn on its nose?", OutOfTheHole("🦏", 520, -180, .42f)),
            ("A green shell! Who is it?", "turtle", "No. The shell is green.", OutOfTheHole("🐢", -260, -390, .36f)),
            ("Orange, with black stripes! Who is it?", "tiger", "No. Who is orange and has stripes?", OutOfTheHole("🐅", 330, 70, .42f)),
            ("Brown spots! Who is it?", "leopard", "No. Who has brown spots?", OutOfTheHole("🐆", 530, 225, .36f)),
        ];
        // One constant is used for the text and the sound. Spoken gets the praise once for every
        // puzzle, so that its list is as long as the list of puzzles.
        const string now = "Look through the hole in the fence! Who is it?", praise = "Yes! It's her baby!";
        var part = new C3_L13_V7
        {
            puzzle_direction_str = now,
            puzzle_direction_audio = Spoken(now),
            r_str = praise,
            r_audio = Spoken(puzzles.Select(_ => praise)),
            little = [.. puzzles.Select(p => p.Little)],
        };
        // The animal stands at y, and the middle of its square is 200 * size higher, so the square
        // begins at its feet: the zebra, at -330 with .85, gets a square of 340 around -160. What
        // it does is placed in the coordinates of the scene, and often draws the animal again at
        // the same x, y and size, so change those numbers in both places.
        static Node Waiting(string name, string who, float x, float y, float size, Pose pose, params IEnumerable<IPiece?> does) =>
            Playing(name, x, y + 200 * size, 400 * size, 400 * size, Friend(who, x, pose, size, y).Floating(), does);
        // The names given to Waiting are the answers in the questions below and must match them.
        // The rhino's steps are timed to meet: the balloon flies from .1 for .5 and is at the horn
        // by .6, and at .65 it leaves just as the bang and its sound come.
        var scene = part.LooksFor(Place.Jungle,
            [
                Landscape(new(Place.Jungle), 1.4f, 0, 100),
                Fence(-480, 1000, 760).At(-480, 100),
                Hole(540, Pic("👀", 0, 0, 230).Moves(30, 0, .5f, .3f).Moves(-30, 0, 2, .3f)),
                Friend("pip", -815, Pose.Point, .9f, -390),
                Pic("🪨", 230, -20, 420),
                Stroke("M 0 0 C -160 -50 -330 -10 -600 -40", 56, "#9A6A4C", "#6E4434").At(960, 190),
            ],
            [
                Waiting("leopard", "🐆", 740, 220, .72f, Pose.Lie,
                    Friend("🐆", 740, Pose.Lie, .72f, 220).Floating().Feels(Feeling.Yummy),
                    Pic("🍪", 535, 275, 130).Floating().Comes(.1f)),
                Waiting("tiger", "🐅", 180, 80, .68f, Pose.Stand,
                    AsOne(Friend("🐅", 180, Pose.Stand, .68f, 80).Floating().Feels(Feeling.Scared)).Trembles(.3f),
                    Friend("🐁", 120, Pose.Cheer, .45f, 390).Floating().Comes(.1f)),
                Waiting("rhino", "🦏", 740, -160, .78f, Pose.Stand,
                    Friend("🦏", 740, Pose.Stand, .78f, -160).Floating(),
                    Pic("🎈", 430, 30, 150).Floating().Moves(570, 110, .1f, .5f).Leaves(.65f),
                    Pic("💥", 580, 120, 220).Floating().Comes(.65f).Sounds("fx:pop", .65f)),
                Waiting("zebra", "🦓", 130, -330, .85f, Pose.Stand,
                    Friend("🦓", 130, Pose.Jump, .85f, -330),
                    Pic("🎶", 340, 40, 170).Floating().Comes(.1f)),
                Waiting("turtle", "🐢", -420, -350, .7f, Pose.Stand,
                    Pic("🐢", -420, -250, 270).Turns(180, 0, .3f).Turns(900, .3f, 1.4f)),
                Waiting("snail", "🐌", 700, -400, .75f, Pose.Stand,
                    Pic("💨", 700, -260, 260).Floating().Comes(.2f),
                    Pic("🐌", 700, -270, 320).Moves(-1300, -270, .2f, 1)),
            ],
            ("Who has black and white stripes?", "zebra"),
            ("Who has a horn?", "rhino"),
            ("Who has a green shell?", "turtle"),
            ("Who has brown spots?", "leopard"),
            ("Who is orange, with black stripes?", "tiger"),
            ("Who has a shell and two long eyes?", "snail"),
            ("z, z! Who begins with Z?", "zebra"),
            ("t, t! It has stripes. Who is it?", "tiger"));
        // The puzzles go behind what part.problems holds once LooksFor has run, so this line can't
        // move above that call. Their order must stay that of puzzles, since little and the holes
        // are lined up with it.
        part.problems = [.. part.problems, .. puzzles.Select(p => Ask(p.Line, p.Answer, p.Wrong))];
        // The same order as puzzles: zebra, rhino, turtle, tiger, leopard. If the two differ, the
        // patch in the hole belongs to another animal than the question.
        string[] seen = ["🦓", "🦏", "🐢", "🐅", "🐆"];
        // These holes have the size and place of the one with the eyes, so whichever is shown
        // covers it exactly. The patch, 490 wide, just fits the opening of 496.
        part.puzzleList = [.. seen.Select(who => Later(scene.Add(Hole(540, Pic($"part of {who}", 0, 0, 490)))))];
        // Added after the holes, so that the little ones come out in front of them.
        foreach (var little in part.little) scene.Add(little);
        return scene;
    }

    // Each guest brings a piece of the cake, half of them stripes and half of them spots.
    public Node V8()
    {
        (string Who, string Line, bool IsSo, string Right, string Wrong)[] questions =
        [
            ("🦓", "Black and white stripes! Is it a zebra?", true, "Yes! It's a zebra.", "Look! It is a zebra."),
            ("🐅", "Orange, with black stripes! Is it a zebra?", false, "You are right. It's a tiger!", "No, it's orange. It's a tiger!"),
            ("🐆", "Spots! Is it a tiger?", false, "You are right. It's a leopard!", "No, a tiger has stripes."),
            ("🦏", "A horn! Is it a rhino?", true, "Yes! It has a horn on its nose.", "Look! It is a rhino."),
            ("🐢", "A green shell! Is it a turtle?", true, "Yes! It's a green turtle.", "Look! It is a turtle."),
            ("🐌", "A brown shell! Is it a turtle?", false, "You are right. It's a snail!", "No, it's a snail."),
            ("🐘", "A long nose! Is it a zebra?", false, "You are right. It's an elephant!", "No, it's an elephant."),
            ("🐄", "Black and white! Is it a cow?", true, "Yes! Moo! It's a cow.", "Look! It is a cow."),
            ("🐐", "A horn! Is it a snail?", false, "You are right. It's a goat!", "No, it's a goat."),
            ("🦒", "Brown spots! Is it a giraffe?", true, "Yes! It has a long neck, too.", "Look! It is a giraffe."),
        ];
        // The picture in the hole is 60 smaller than this, 480 in an opening of 496, so 8 of the
        // dark stays visible on each side.
        const float size = 540;
        // One object in two places: the part holds it as img, and the node in the hole shows it. A
        // sprite set through img is therefore seen in the hole.
        var picture = new Picture { Touchable = false };
        // Guests, problems and answers all come from questions, so they agree by position. Five
        // answers are yes and five are no, so tapping the same button all the time gets half of
        // them right. The words yes and no must equal the names of the two buttons below.
        var part = new C3_L13_V8
        {
            img = picture,
            guests = [.. questions.Select(q => IntoTheLight(q.Who))],
            problems = [.. questions.Select(q => Ask(q.Line, q.IsSo ? "yes" : "no", q.Wrong))],
            r_answer_items = [.. questions.Select(q => new RA_Item
            {
                q_sprite = q.Who == "🐄" ? "cow's coat" : $"part of {q.Who}",
                r_sprite = q.Who,
                right_Answer = q.Right,
                r_clip = Spoken(q.Right),
            })],
        };
        // The cake's pieces are named and numbered 1 to 10, one for each question, so a new guest
        // needs a new piece too. The buttons are 310 wide with their middles 335 apart, which
        // leaves a gap of 25 between them.
        return WithCounter(On(Place.Zoo, Scene(part,
        [
            Landscape(new(Place.Zoo, Mood.Evening), 1.3f, 0, 80),
            Fence(560, 1000, 330).At(560, -70),
            Fence(-430, 1080, 760).At(-430, 80),
            Hole(size, new Node("seen") { With = { picture }, Size = new(size - 60, size - 60) }),
            Friend("fox", -830, Pose.Point, .8f, -390),
            .. part.guests,
            Cake((piece, answer) => Named($"piece {answer}", piece).With(answer)).Sized(1.1f).At(660, -340),
            AnswerButton("yes", hole.X - 85, -235, 310, 140, Color.Green, "👍").Calls(part.ButtonClick),
            AnswerButton("no", hole.X + 250, -235, 310, 140, Color.Orange, "👎").Calls(part.ButtonClick),
        ])).In(Mood.Evening), part, Party()).Ends("pip", "Stripes or spots? Cake for everybody!");
    }

    /// <summary>Its middle is where it stands.</summary>
    static Node Cake(Func<Node, int, Node> comes)
    {
        // The number of cream blobs is cut down to a whole one: a width of 380 gives 380 / 46 = 8.
        // The tiers are 110 high but stand 106 apart, so they overlap by 4 and no gap shows.
        static Node Tier(float y, float width, Color cake, Color cream) => AsOne(
            [Box(0, y, width, 110, 26, cake, cake.Darker(.1f)), .. SideBySide((int)(width / 46), 46).Select(x => Oval(x, y + 46, 58, 50, cream))]);
        static Node Stripes(float y, int count) => AsOne(SideBySide(count, 46).Select(x => Box(x, y - 16, 20, 76, 6, "#39435C")));
        // Odd spots sit 30 lower than even ones, which makes a zigzag.
        static Node Spots(float y, int count) => AsOne(SideBySide(count, 50).Select((x, i) => Oval(x, y - (i % 2 == 0 ? 2 : 32), 40, 34, "#8A5A3C")));
        // The pieces go from the bottom up, and stripes or spots come after their tier so as to
        // lie on it. The caller decides through comes what happens to a piece: V8 names and
        // numbers it, while the party takes it as it is and so shows the whole cake.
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
            comes(Pic("🍓", 0, 460, 90).Floating(), 9),
            comes(AsOne(Pic("🕯️", -52, 480, 110).Floating(), Pic("🕯️", 52, 480, 110).Floating()), 10));
    }

    /// <summary>
    /// All ten guests of V8 are here, so add a new one here as well. The list runs from back to
    /// front: the big ones first, then Fox, who looks out from behind the cake, and then the front
    /// row.
    /// </summary>
    static Node Party() => View(new(Place.Zoo, Mood.Evening), 1.4f, 0, 90,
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
