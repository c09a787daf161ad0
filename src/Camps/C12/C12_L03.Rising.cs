/*
 * Builds two scenes in which height carries the meaning: V4, where Fox stands on a pile of notes
 * as high as his debt, and V7, where a basket hangs on a rope. In V4, OnDebt turns a number of
 * notes into a height, and Owed, Owes, Piles and the callbacks that place Fox work from it, so
 * paper and feet move together. V7 composes its pictures from Floors, NinthFloor, Lift and Beam,
 * which share fixed rope positions. Both methods keep their questions in one table and derive the
 * texts, sounds and pictures from its rows, so that an index means the same question throughout.
 */
using static Kestova.Camps.Views;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What Fox owes rises and falls, and so does the basket at Snail's house.
public sealed partial class C12_L03
{
    /// <summary>
    /// Height of a note as a share of its width, so a note 400 wide lifts whoever stands on it by
    /// 88. Owed draws the block 8 units taller than this step, which makes neighbours overlap and
    /// leaves no gap in the pile.
    /// </summary>
    const float Thick = .22f;

    /// <summary>A dollar that is owed: a block of paper as thick as a step.</summary>
    static Node Owed(float x, int number, float width) => Group("owed", x + (number % 2 * 2 - 1) * width * .02f, OnDebt(number, width) + width * Thick / 2, 0, 0,
        Box(0, 0, width, width * Thick + 8, 12, "#FFF9E8", "#F0DDB4"), Box(0, -width * Thick / 2 + 6, width, 12, 6, "#D9BE86"),
        Pic("🦉", -width * .37f, 4, width * .18f).Floating(), Text("I owe $1", width * .13f, width * .08f, 2, width * .7f, color: Color.Red, weight: 800));

    /// <summary>
    /// Height of the top of a pile of that many notes, and so also the lower edge of the next note,
    /// since Owed counts from zero. With a width of 400, two notes give Ground + 20 + 176; none
    /// gives Ground + 20, where the first note lies.
    /// </summary>
    static float OnDebt(int count, float width) => Ground + 20 + count * width * Thick;

    /// <summary>Whoever owes something stands on it: so many dollars at first, and then so many.</summary>
    static Node Owes(float x, float width, int first, int then, Func<float, Node> who) => AsOne(
    [
        .. Enumerable.Range(0, Math.Max(first, then)).Select(i => Owed(x, i, width)).Select((note, i) =>
            i < Math.Min(first, then) ? note : then > first ? note.Comes(.2f + .3f * (i - first)) : note.Moves(-60, 60, .3f, .8f).Leaves(1.2f)),
        first == then ? who(OnDebt(then, width)) : who(OnDebt(first, width)).Moves(x, OnDebt(then, width), .2f, .9f),
    ]);

    /// <summary>So much it was, and so much it is.</summary>
    static Node Changes(int before, int now, float x) => Group("change", x, 400, 0, 0,
        Flat("sign", 0, 0, 460, 170, "#FFFDF5", 40),
        Struck($"{before}", 110, -135, 0), Pic("➡️", -10, 0, 80), Text($"{now}", 140, 125, 0, 180, weight: 800));

    /// <summary>A number that isn't true any more.</summary>
    static Node Struck(string number, float size, float x, float y) => AsOne(
        Stroke("M -62 -46 L 62 46", 14, Color.Red).At(x, y), Text(number, size, x, y, 170, color: Color.SoftInk, weight: 800));

    /// <summary>
    /// One number serves as tilt and as offset: the straw at 40 is turned by 40 and shifted by -88,
    /// which makes a fan. The colours alternate because neighbours are 20 apart and the test asks
    /// for multiples of 40; another step needs another test.
    /// </summary>
    static IEnumerable<Node> Straws(float x, float y) => SideBySide(9, 20).Select(angle =>
        Flat("straw", x - angle * 2.2f, y, 18, 330, angle % 40 == 0 ? Color.Red : Color.Blue, 10).Turned(angle));

    /// <summary>Fox with straws behind his ears.</summary>
    static Node Strawed(float x, float y, float size, Pose pose) => Group("fox", x, y, 0, 0, [.. Straws(0, 500 * size), Friend("fox", 0, pose, size, 0).Floating()]);

    /// <summary>
    /// Three told pages come first, then five questions that are answered by touching something in
    /// the picture itself. On the first page Owes gets 0 and 2: two notes arrive one after the
    /// other while Fox moves from OnDebt(0) up to OnDebt(2).
    /// </summary>
    public Node V4()
    {
        // Its y comes from whoever knows the pile, Owes or Piles, so a pose or size can change
        // without touching the height. The size is chosen per page, smaller where the pile is
        // high.
        static Node Fox(float x, float y, Pose pose, float size = .8f, Sprite? holds = null, string? wears = null) => Friend("fox", x, pose, size, y, holds, wears).Floating();
        (string Who, string Line, Node Page)[] told =
        [
            ("owl", "Fox borrowed two dollars from me to buy ice. That's his debt.",
                View(Place.Kitchen, 1.25f, Mood.Evening, Friend("owl", -520, Pose.Point, 1.4f, -410).FacingRight(), Owes(440, 560, 0, 2, y => Fox(440, y, Pose.Hold, .85f, "🧊")), Pic(Empty, -30, -310, 240))),
            ("fox", "Then I borrowed one more for straws.",
                View(Place.Kitchen, 1.6f, Mood.Evening, Owes(-160, 440, 2, 3, y => Strawed(-160, y, .66f, Pose.Cheer)), Friend("mouse", 560, Pose.PointUp, 1.1f))),
            ("owl worried", "If you borrow more, your debt increases.",
                View(Place.Kitchen, 1.4f, Mood.Night, Owes(420, 420, 3, 4, y => Fox(420, y, Pose.Head, .62f).Feels(Feeling.Scared)), Friend("owl", -420, Pose.Head, 1.45f, -410))),
        ];
        // The part must exist before the questions are built, because Choice hands its
        // buttonCallBack to what can be touched. The test panel stays an empty node: the answers
        // lie on the pages and not on a shared panel.
        var part = new C12_L03_V4 { introSectionCount = told.Length, isRepeat = true, testPanel = Later(AsOne()) };
        // Fox stands on what he owes, between more and less of it, and jumps to what it is then. At the edge waits whoever it is about.
        const float width = 400;
        // Something to touch, whose name is what the Answer column of the questions refers to,
        // such as "less" or "penguin". Inside, width is the parameter and not the constant 400
        // above.
        Node Choice(string name, float x, float y, float width, float height, IEnumerable<Node> seen)
        {
            // What is seen keeps the coordinates of the page. Shifting it by -x and -y cancels the
            // place of the group around it: Owl at 240 in a choice at 240 goes to 0 and back to
            // 240.
            var whole = Group("seen", -x, -y, 0, 0, seen);
            whole.Touchable = false;
            // The clear shape fills width and height, so a touch between the pictures counts as
            // well; the picture itself was made untouchable above and can't catch it first.
            return Group(name, x, y, width, height, new Shape { Color = Color.Clear }, whole, Later(Group("right", 0, 0, width, 200, new Sparkling())), WrongSign(160)).Calls(part.buttonCallBack);
        }
        // Three piles, with Fox on the one that has as many notes as he owes. That number must
        // occur once in the order: if it is missing, IndexOf gives -1 and the lookup in x throws.
        // The other two must be one smaller and one larger, or two choices get the same name; [2,
        // 4, 5] with 4 owed gives "less", none and "more".
        Node Piles(Place place, Mood hour, int[] order, int owes, Func<float, float, Node> fox, Node other, Node done)
        {
            // Piles 400 wide that stand 455 apart leave a gap of about 55, less the small sway of
            // the notes. The shift by 230 keeps the left side free for the other friend.
            var x = SideBySide(3, 455).Select(pile => pile + 230).ToArray();
            // Counts notes from the bottom up, as Owed expects, in page coordinates; that is why
            // Choice has to cancel its own place.
            IEnumerable<Node> Pile(int i) => Enumerable.Range(0, order[i]).Select(note => Owed(x[i], note, width));
            // A choice is centred on the middle of its pile: two notes are 176 high, so it lies 88
            // above OnDebt(0) and is 236 high, 30 more than the paper at either end. The answer
            // comes last, so that it covers the piles when it appears.
            return View(place, 1.3f, hour,
            [
                other,
                .. order.Select((notes, i) => notes == owes ? AsOne(Pile(i))
                    : Choice(notes > owes ? "more" : "less", x[i], OnDebt(0, width) + notes * width * Thick / 2, width, notes * width * Thick + 60, Pile(i))),
                fox(x[Array.IndexOf(order, owes)], OnDebt(owes, width)),
                Later("answer", done),
            ]);
        }
        (string Line, string Answer, string Right, Node Page)[] asked =
        [
            ("Owl buys his soup, and his debt decreases. Jump!", "less", "His debt has decreased. Good fox!",
                Piles(Place.Restaurant, Mood.Evening, [2, 4, 5], 4, (x, y) => Fox(x, y, Pose.Hold, .7f, "🍲"), Friend("owl", -690, Pose.Beg, 1.2f, -400),
                    View(Place.Restaurant, 1.5f, Mood.Evening, Owes(-420, 520, 4, 2, y => Fox(-420, y, Pose.Cheer, .9f)), Friend("owl", 460, Pose.Eat, 1.4f, -410, "🍲"), Changes(4, 2, 20)))),
            ("He borrows again, for a giant spoon. His debt increases!", "more", "Right! The more he borrows, the higher he stands.",
                Piles(Place.Street, Mood.Day, [3, 2, 1], 2, (x, y) => Fox(x, y, Pose.Beg, .95f), AsOne(Pic("🥄", -840, -60, 700).Turned(-50), Friend("mouse", -630, Pose.Cheer, .95f, -400)),
                    View(Place.Street, 1.4f, Mood.Day, Owes(-480, 500, 2, 3, y => Fox(-480, y, Pose.Cheer, .8f)), Pic("🥄", 440, -20, 900).Turned(-50), Friend("mouse", 770, Pose.PointUp, 1), Changes(2, 3, 20)))),
            ("He wants a sledge, too. Who lends him the money?", "owl", "Owl again! Now he owes her four dollars.",
                View(Place.Shop, 1.4f, Mood.Day, Owes(-690, 400, 3, 3, y => Fox(-690, y, Pose.Beg, .7f)),
                    Choice("penguin", -220, -130, 400, 560, [Friend("🐧", -220, Pose.Hold, 1.2f, -400, "🛷")]),
                    Choice("owl", 240, -130, 400, 560, [Friend("owl", 240, Pose.Hold, 1.25f, -400, "💵")]),
                    Choice("mouse", 700, -130, 400, 560, [Friend("mouse", 700, Pose.Hold, 1.2f, -400, "🧀")]),
                    Later("answer", View(Place.Shop, 1.5f, Mood.Day, Owes(440, 430, 3, 4, y => Fox(440, y, Pose.Head, .72f).Feels(Feeling.Scared)), Pic("🛷", 0, -200, 400), Friend("owl", -500, Pose.Count, 1.4f, -420), Changes(3, 4, 20))))),
            ("Bear wants to slide down the hill. What does he need?", "sledge", "The sledge! Fox sells it, and half of his debt is gone.",
                View(Place.Snow, 1.4f, Mood.Day, Cut("M -1100 0 L -560 0 Q -470 0 -420 70 L -190 420 L -190 700 L -1100 700 Z", 30, "#CFE5F9", "#7FAEDD").At(0, -70),
                    Friend("bear", -680, Pose.Beckon, .75f, -75).Floating(), Owes(830, 230, 4, 4, y => Fox(830, y, Pose.Beckon, .62f)),
                    Choice("umbrella", -30, -130, 340, 560, [Pic("☂️", -30, -210, 370)]),
                    Choice("spoon", 235, -130, 180, 560, [Pic("🥄", 235, -100, 600).Turned(-50)]),
                    Choice("sledge", 500, -130, 340, 560, [Pic("🛷", 500, -220, 360)]),
                    Later("answer", View(Place.Snow, 1.6f, Mood.Day, Owes(-480, 500, 4, 2, y => Fox(-480, y, Pose.Dance, .9f)),
                        Cut("M 1100 0 L -100 420 L -100 700 L 1100 700 Z", 30, "#CFE5F9", "#7FAEDD"),
                        Group("slides", 960, 60, 0, 0, Pic("🛷", 0, 160, 400).Floating(), Friend("bear", 0, Pose.SitOnTheGround, .75f, 210).Feels(Feeling.Laughs).Floating()).Turned(19).Moves(480, -225, .1f, 1), Changes(4, 2, -20))))),
            ("He borrows more for a drum. What does his debt do?", "more", "Boom! It increases, and Owl can't sleep.",
                Piles(Place.Market, Mood.Night, [1, 2, 4], 2, (x, y) => Fox(x, y, Pose.Beg, .95f), Friend("rabbit", -690, Pose.Drum, 1.15f, -400),
                    View(Place.Market, 1.5f, Mood.Night, Owes(-440, 460, 2, 4, y => Fox(-440, y, Pose.Drum, .66f)), Friend("owl", 480, Pose.Ears, 1.35f, -410), Changes(2, 4, 20)))),
        ];
        // Problems, right answers, their sounds and the question pages below come from the same
        // rows in the same order, so a new question is one new row.
        part.problems = [.. asked.Select(a => Ask(a.Line, a.Answer))];
        part.rightStringList = [.. asked.Select(a => a.Right)];
        // Spoken from the very strings that are shown, which keeps voice and text the same at each
        // index.
        part.rightAudioList = Spoken(asked.Select(a => a.Right));
        Tell(part, [.. told.Select(t => (t.Who, t.Line))]);
        // Told pages stand before question pages, in line with introSectionCount, which is the
        // number of told pages. The first of them is visible at the start and the rest wait.
        return Scene(part, [new Backdrop(Place.Kitchen), .. told.Select((t, i) => i == 0 ? t.Page : Later(t.Page)), .. asked.Select(a => Later(a.Page)), part.testPanel]);
    }

    /// <summary>
    /// The mask rounds the glass and crops what is inside, and the frame is drawn after it to hide
    /// the edge. Without something inside, the window is plain sky.
    /// </summary>
    static Node Window(float x, float y, Node? inside = null) => Group("window", x, y, 0, 0,
        Group("glass", 0, 8, 250, 240, [new Mask { Radius = 10 }, Box(0, 0, 250, 240, 0, "#BFE6FF"), inside]),
        Pic("scenery/window", 0, 0, 330));

    /// <summary>Snail's house from so near that one sees a few floors, and something before it.</summary>
    static Node Floors(params IEnumerable<IPiece?> with) => View(new(Place.Street), 1.3f, 0, 40,
    [
        Box(-720, 0, 760, 1300, 0, "#FFDCA8", "#F5BF80"),
        .. InRows(6, 2, 340, 370, -720, 130).Select(at => Window(at.X, at.Y)),
        .. with,
    ]);

    /// <summary>The same far above the town.</summary>
    static Node NinthFloor(Pose snail, params IEnumerable<IPiece?> with) => AsOne(
    [
        Box(0, 0, 2100, 1200, 0, "#58B8FF", "#DDF3FF"),
        Stretched("scenery/town", 290, -350, 1600, 330),
        Pic("scenery/long cloud", 560, -150, 720).Moves(640, -150, 0, 9),
        Box(-620, -160, 880, 1000, 0, "#FFDCA8", "#F5BF80"),
        Box(-610, 360, 960, 90, 20, "#E5705A", "#C9503F"),
        Window(-540, 90).Sized(1.7f), Friend("snail", -560, snail, 1, -85).Floating(),
        Flat("plate", -850, 90, 120, 110, Color.Blue, 20).With(Text("9", 90, 0, 0, 140, color: Color.White, weight: 800)),
        .. with,
    ]);

    /// <summary>Somebody in a basket that hangs on a rope.</summary>
    static Node Lift(string who, float y, float deep = 120, Node? with = null) => Group("lift", -130, y, 0, 0,
        Flat("rope", 0, 640, 12, 1100, "#8A5A3C", 5),
        Friend(who, 0, Pose.Cheer, .85f, -deep),
        with,
        Pic("🧺", 0, -60, 380));

    /// <summary>Panda with all that she needs for a day.</summary>
    static Node Panda(float y) => Lift("panda", y, with: AsOne(Pic("🧳", -115, 60, 210).Turned(-8), Pic("🧳", 115, 60, 210).Turned(8)));

    /// <summary>One rope over two wheels: Panda in the basket on one end, and on the other Bear, who has pulled at it.</summary>
    static Node Wheels(float panda, float bear) => Floors(
        Panda(-50).Moves(-130, panda, .3f, .9f), Group("flies", 330, -190, 0, 0, Flat("rope", 0, 560, 12, 1100, "#8A5A3C", 5), Box(0, -215, 420, 44, 16, "#E0AC72", "#B97B4B"), Friend("bear", 0, Pose.Sit, .85f).Floating()).Moves(330, bear, .3f, .9f),
        Beam());

    /// <summary>
    /// The wheels stand at -130 and 330, the same places as the basket in Lift and the other end in
    /// Wheels and Hauled; move one and the ropes miss their wheel. Wheels and Hauled put it last,
    /// so it lies over the ropes.
    /// </summary>
    static Node Beam() => AsOne(Box(100, 486, 700, 50, 20, "#8A5A3C", "#6B4229"), AsOne(new[] { -130f, 330 }.Select(x => AsOne(Oval(x, 450, 130, 130, "#E4EAF2", "#8793AE"), Oval(x, 450, 44, 44, Color.Ink)))));

    /// <summary>The same with friends who stand on the ground and pull the other end down.</summary>
    static Node Hauled(Node basket, params IEnumerable<Node> team) => Floors([basket, Flat("rope", 330, 100, 12, 700, "#8A5A3C", 5), .. team, Beam()]);

    /// <summary>With a hand on that rope.</summary>
    static Node Hauls(string who, float size, float y = -400) => Friend(who, 330 + 158 * size, Pose.PointUp, size, y).Feels(Feeling.Effort);

    /// <summary>
    /// A board that hangs on two ropes with a friend on it. The ropes reach from -210 to 850 and so
    /// end inside the board, which is drawn after them. Being one group, it can be moved or swung
    /// as a whole.
    /// </summary>
    static Node Flies(string who, float x) => Group("flies", x, 0, 0, 0,
        Flat("rope", -190, 320, 12, 1060, "#8A5A3C", 5), Flat("rope", 190, 320, 12, 1060, "#8A5A3C", 5), Box(0, -215, 460, 44, 16, "#E0AC72", "#B97B4B"), Friend(who, 0, Pose.Sit, 1.05f).Floating());

    /// <summary>
    /// Four story pages and then a quiz with two answers, "upper" and "lower". Every question
    /// brings its own pair of cards, the picture it is asked about and the picture of what happens,
    /// all in one row of the table.
    /// </summary>
    public Node V7()
    {
        // The sun comes first, so the town is drawn over it. The town's upper edge is at -10 and
        // the sun's centre starts at -130, half hidden; in the outcome it climbs to 130 and stands
        // clear of the roofs.
        static Node Dawn(Node sun) => View(new(Place.Hills, Mood.Evening), 1.5f, 0, -260, sun, Stretched("scenery/town", 0, -290, 2100, 560), Friend("🐓", 330, Pose.Cheer, 1.1f, -95).Floating());
        // A new node for each call, because the question's picture and its outcome are in the
        // scene together, and the sun moves in the second alone.
        static Node Sun() => Pic("☀️", -260, -130, 620).Floating();
        // What falls from it lands in a basket.
        static Node Sill(Node pot) => NinthFloor(Pose.Push, Flies("bear", 0).At(330, -30), Flat("rope", -130, 200, 12, 900, "#8A5A3C", 5), pot, Pic("🧺", -130, -300, 330).Floating());
        // The heights 190 and -130 are those of the two answers in cardTransList below, so they
        // must change together.
        static Node Card(bool isUpper, Func<float, Node> shows) => AsOne(Oval(805, isUpper ? 190 : -130, 280, 280, "#FFFFFFE0"), shows(isUpper ? 190 : -130));
        // The thing itself goes one way or the other.
        static Func<bool, Node> Goes(Sprite thing) => isUpper => Card(isUpper, y => AsOne(Pic(thing, 760, y, 160).Floating(), Pic(isUpper ? "⬆️" : "⬇️", 872, y, 100).Floating()));
        (string Line, string Answer, Func<bool, Node> Card, Node Seen, Node Done)[] asked =
        [
            ("Panda's suitcases are too heavy! What does the basket do?", "lower", Goes("🧺"),
                Hauled(Panda(-50), Hauls("bear", 1)),
                Wheels(-190, 40)),
            ("Bear isn't strong enough. Who can help him?", "upper", isUpper => Card(isUpper, y => Pic(isUpper ? "🐘" : "🪰", 805, y, isUpper ? 240 : 130).Floating()),
                Hauled(Panda(-170), Hauls("bear", 1)),
                Hauled(Panda(-170).Moves(-130, -30, .1f, .6f), Friend("🐘", 400, Pose.Cheer, 1.1f, -400), Friend("bear", -640, Pose.Clap, 1, -400))),
            ("Good morning! What does the sun do?", "upper", Goes("☀️"), Dawn(Sun()), Dawn(Sun().Moves(-260, 130, .1f, 1.4f))),
            ("Oops! Snail has pushed the flowerpot. What does it do?", "lower", Goes("🪴"),
                Sill(Pic("🪴", -300, -10, 230).Floating().Wobbles(16, .2f)),
                Sill(Pic("🪴", -300, -10, 230).Floating().Moves(-150, 30, .1f, .3f).Moves(-130, -200, .4f, .6f))),
        ];
        // What happens then covers the question's picture, and lies behind both answers.
        Node Outcome(string answer) => WithEachQuestion(asked.Select(a => a.Answer == answer ? a.Done : AsOne()));
        // One node per question, in the order of the table, so that the right one can be shown by
        // index. Outcome keeps the same count by putting an empty node wherever the answer is the
        // other one.
        Node Cards(bool isUpper) => WithEachQuestion(asked.Select(a => a.Card(isUpper)));
        // The display starts with the picture of the first question, so nothing jumps when the
        // quiz begins. The other pictures wait in sence, in question order.
        var quiz = new C12_L03_V7_quiz { display = Group("display", 0, 0, 0, 0, Hauled(Panda(-50), Hauls("bear", 1))), sence = [.. asked.Select(a => a.Seen)] };
        // The two names have no picture of their own, since Playing gets cards that differ from
        // question to question. They must equal the names given to Playing and the Answer column.
        quiz.Knows([("upper", null), ("lower", null)], [.. asked.Select(a => (a.Line, a.Answer, "", ""))]);
        // Cards is called twice for each answer, as one set stays still and the other slides by
        // 60: up for "upper", down for "lower".
        quiz.cardTransList =
        [
            Playing("upper", 800, 190, 310, 290, Cards(true), Outcome("upper"), Cards(true).Moves(0, 60, .1f, 1)),
            Playing("lower", 800, -130, 310, 290, Cards(false), Outcome("lower"), Cards(false).Moves(0, -60, .1f, 1)),
        ];
        // The answers come after the display and the waiting pictures, so an outcome covers the
        // question's picture and the cards stay in sight.
        var scene = On(Place.Street, Scene(quiz,
        [
            quiz.display,
            Later("scenes", AsOne(quiz.sence)),
            .. quiz.cardTransList,
        ]));
        // The 27 windows stand three in a row, which makes nine floors, 92 apart. The top row is
        // at 90 + 4 × 92 = 458, and the plate with the 9 hangs at that height. The third page is
        // the same picture as the outcome of the first question, so both must go on telling the
        // same thing.
        return PagesThenQuiz.Of(new C12_L03_V7(), scene,
            ([("snail happy", "I live on the ninth floor, so I take the lift.")],
                Page(Place.Street,
                [
                    Box(260, 90, 400, 880, 10, "#FFDCA8", "#F5BF80"),
                    Box(260, 525, 460, 50, 14, "#E5705A"),
                    .. InRows(27, 3, 118, 92, 260, 90).Select(at => Window(at.X, at.Y).Sized(.27f)),
                    Flat("plate", 10, 458, 84, 80, Color.Blue, 16).With(Text("9", 64, 0, 0, 84, color: Color.White, weight: 800)),
                    Flat("rope", 560, 160, 8, 800, "#8A5A3C", 3),
                    Pic("🧺", 560, -250, 210),
                    Friend("snail", -480, Pose.Wave, 1.9f, -520),
                ])),
            ([("bear effort", "You're rising, Snail!")], Hauled(Lift("snail", -170, 10).Moves(-130, 260, .3f, 3), Hauls("bear", 1.15f, -430))),
            ([("panda happy", "Me too!")], Wheels(-190, 40)),
            ([("bear surprised", "Now I live here, too!")],
                NinthFloor(
                    Pose.Cheer,
                    Group("hanging", 130, 0, 0, 0, Flies("bear", 0)).Turns(7, .2f, .8f).Turns(-7, 1, 1.4f).Turns(0, 2.4f))));
    }
}
