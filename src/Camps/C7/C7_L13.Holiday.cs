/*
 * Builds a lesson about germs and healthy habits from drawn scenes: two picture quizzes, a
 * yes-or-no sentence builder and a talk in a restaurant. V4 and V8 both go through Asked, which
 * turns a word such as "soap" into a still drawing by Look and into a livelier scene by Plays,
 * while Guests draws the germs that wait beside the choices. V5 reads Questions and keeps its word
 * cards, endings and pictures in step by index. V7 lays small local helpers on a table and passes
 * the scenes to TalkInPictures. The words are plain strings, so a quiz's answers, its choices and
 * the cases in Look and Plays must be spelled alike.
 */
using static Kestova.Camps.Alive;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The germs are on holiday wherever there is sugar, and with each right answer one of them has to pack.
public sealed partial class C7_L13
{
    /// <summary>An open door, and the garden behind it.</summary>
    static Node Doorway(float x) => AsOne(
        Box(x, 30, 600, 800, 24, "#B97B4B", "#8A5A3C"), Box(x, 10, 520, 720, 8, "#8FD6FF", "#DDF5FF"), Pic("☁️", x + 120, 260, 190).Floating(),
        Pic("🌳", x - 140, -20, 330), Box(x, -280, 520, 140, 6, "#8ADB70", "#57B55A"), Pic("🌷", x + 190, -210, 120));

    /// <summary>
    /// Drawn from back to front: the white handle, a smaller blue box that makes the hole in it,
    /// then the body, which hides the handle's inner end, and last the water with its surface and
    /// drop. Each measure is a share of size, corners included, so one glass serves at 200, 320 and
    /// 430 without losing its shape.
    /// </summary>
    static Node Glass(float x, float y, float size) => AsOne(
        Box(x + size * .4f, y, size * .3f, size * .5f, size * .14f, "#FFFFFF", "#C7D8EA"), Box(x + size * .38f, y, size * .16f, size * .34f, size * .08f, "#9CC9EA", "#7DB3DC"),
        Box(x, y, size * .72f, size, size * .1f, "#FFFFFF", "#C7D8EA"), Box(x, y - size * .06f, size * .6f, size * .8f, size * .07f, "#7FD3FF", "#2F8FE0"),
        Oval(x, y + size * .34f, size * .6f, size * .12f, "#D5F2FF", "#A5DEFB"), Pic("💧", x, y - size * .1f, size * .36f).Floating());

    static Node Brush(float x) => AsOne(Pic("🪥", x, -110, 330).Floating(), Box(x, -260, 190, 190, 34, "#CBEFFFC0", "#8FCDEFD0"));

    /// <summary>They lie under their parasol; one may have to go.</summary>
    static Node Guests(int all, bool packs = false) => AsOne(
    [
        Pic("⛱️", -760, -60, 560),
        .. Enumerable.Range(0, Math.Min(all, 3)).Select(i =>
        {
            // Three at most are drawn, at x -860, -755 and -650, with the middle one lower. A
            // count of zero leaves the parasol alone.
            var (x, y) = (-860 + i * 105f, i == 1 ? -300f : -230);
            // Only the last one drawn packs: index 2 for a count of 3 or more, index 1 for 2,
            // index 0 for 1. It gets a suitcase, hops aside and then leaves past the left edge,
            // the second move starting at .9, after the first (.3 plus .5) is over. The others go
            // on bobbing, each .13 later than the one before.
            return packs && i == Math.Min(all, 3) - 1 ? Little(x, y, 210, "🧳").Moves(x + 40, -60, .3f, .5f).Moves(-1300, -150, .9f, 1.2f) : Little(x, y, 190).Bobs(0, 16, i * .13f);
        }),
    ]);

    /// <summary>A door, and before it what nobody wears inside; a week of stars hangs on it.</summary>
    static Node Shoes(float x) => AsOne(
        Box(x, 0, 400, 660, 20, "#D39A68", "#A9704A"), Oval(x + 150, -20, 40, 40, "#FFE07A", "#F2B33C"),
        Box(x, 170, 330, 110, 16, "#FFFFFF", "#E4EAF4"), AsOne(SideBySide(7, 43).Select(at => Pic("⭐", x + at, 170, 44).Floating())),
        Pic("👟", x - 130, -310, 170), Pic("👟", x + 40, -320, 170), Pic("🥾", x + 190, -300, 170));

    /// <summary>
    /// The still drawing of a word, as it stands among the choices. "shoes" is no word of the quiz;
    /// it comes only from Seen in Asked. "sweets" has no case of its own and lands in the last arm,
    /// and so would any misspelt word, which shows as a lollipop instead of failing.
    /// </summary>
    static Node Look(string what, float x) => what switch
    {
        "habit" => Pic(Habit, x, -120, 430),
        "exercise" => AsOne(Friend("bear", x, Pose.Stand, .85f), Dumbbell(x - 160, -300), Dumbbell(x + 160, -300)),
        "germs" => AsOne(Little(x - 110, -190, 290), Little(x + 120, -30, 270)),
        "snack" => Pic(Snack, x, -170, 400),
        "fresh air" => Pic(FreshAir, x, 130, 620).Floating(),
        "vegetables" => AsOne(Pic("🥦", x - 100, -210, 270), Pic("🥕", x + 100, -220, 240), Pic("🌽", x, -60, 240).Floating()),
        "water" => Glass(x, -160, 320),
        "sleep" => Friend("jun", x, Pose.SleepInBed, .75f),
        "shoes" => Shoes(x),
        "soap" => Pic("🧼", x, -170, 350),
        _ => AsOne(Pic("🍭", x - 90, -130, 330), Pic("🍬", x + 110, -250, 210)),
    };

    /// <summary>
    /// The scene for the right answer, drawn at the same x as the choice. Each arm draws its thing
    /// again, larger or in motion, since the list holds the whole scene and not just additions to
    /// Look; "habit" does so by calling Look itself. The last arm serves "sweets" and takes unknown
    /// words as well, so a new word needs an arm here and in Look.
    /// </summary>
    static IEnumerable<Node> Plays(string what, float x) => what switch
    {
        "shoes" => [Shoes(x), Friend("rabbit", x + 250, Pose.Cheer, .9f), Pic("⭐", x, 330, 200).Floating().Comes(.1f).Turns(360, .1f, .8f)],
        "habit" => [Look(what, x), Pic("⭐", x, 190, 230).Floating().Comes(.1f).Turns(360, .1f, .8f)],
        "exercise" => [Friend("bear", x, Pose.Cheer, .95f).Bobs(0, 60, .1f).Bobs(0, 60, .8f), Dumbbell(x - 170, 30).Bobs(0, 60, .1f).Bobs(0, 60, .8f), Dumbbell(x + 170, 30).Bobs(0, 60, .1f).Bobs(0, 60, .8f)],
        "germs" => [Little(x - 100, -200, 220, "🧳").Moves(x - 60, 190, .1f, .6f).Moves(1300, 260, .7f, 1), Little(x + 90, -70, 200, "🧳").Moves(1300, 0, .4f, 1.2f)],
        "snack" => [Pic(Snack, x - 60, -170, 400), Friend("mouse", x + 190, Pose.Eat, .75f, holds: "🍎")],
        "fresh air" => [Pic(FreshAir, x, 140, 660).Floating(), Friend("mei", x + 60, Pose.Shoulders, .6f).Feels(Feeling.Happy), Pic("🧦", x - 100, -200, 150).Floating().Moves(x - 500, 480, .1f, 1).Turns(400, .1f, 1)],
        "vegetables" => [Friend("rabbit", x, Pose.Eat, 1, holds: "🥕"), Pic("🥦", x - 220, -240, 210), Pic("🌽", x + 220, -240, 200)],
        "water" => [Friend("mei", x - 120, Pose.Cheer, .9f), Glass(x + 90, -240, 200)],
        "sleep" => [Friend("jun", x, Pose.SleepInBed, .75f), Pic("💤", x + 130, 190, 230).Floating().Bobs(0, 40, .1f)],
        "soap" => [Friend("fox", x - 60, Pose.Jump, .9f).Feels(Feeling.Surprised), Pic("🧼", x + 100, -60, 230).Floating().Moves(x + 230, 330, .1f, .7f).Turns(360, .1f, .7f), Pic("🫧", x + 130, 60, 230).Floating()],
        _ => [Friend("fox", x, Pose.Eat, 1, holds: "🍭").Feels(Feeling.Yummy)],
    };

    /// <summary>
    /// One question page: who waits on the left, three choices, and a scene for the right one. The
    /// answer must be spelled exactly as one of the three, or no choice gets a scene. The reply may
    /// be null, as V8 passes it.
    /// </summary>
    static QuestionPage Asked(int guests, Place place, string line, string answer, string? reply, params string[] three)
    {
        // Who sneezes is there himself.
        var sneezes = line.Contains("Fox's nose");
        // Changes only the drawing: "habit" is shown as shoes at a door when the line contains
        // "Shoes" with a capital S. The choice keeps its name "habit", so the comparison with the
        // answer still holds.
        string Seen(string what) => what == "habit" && line.Contains("Shoes") ? "shoes" : what;
        // The open window is the only one.
        Backdrop here = new(place) { Without = three.Contains("fresh air") ? Furnishing.Window | Furnishing.Blackboard : Furnishing.None };
        // Kept in a variable because the same node is placed on the page and named by Instead in
        // the answer's scene; a second call would make another node. When Fox sneezes no guests
        // are drawn, and the count then only sets the view.
        var waits = sneezes ? Friend("fox", -700, Pose.Sneeze, 1.05f).FacingRight() : Guests(guests);
        // The count also varies the view from page to page: 5 gives a zoom of 1.2 + 2 * .12 = 1.44
        // and a shift of 100, 4 gives 1.32 and 0. Zip pairs the words with three places and stops
        // at the shorter list, so a fourth word would vanish silently.
        return new(line, answer, View(here, 1.2f + guests % 3 * .12f, guests % 2 * 100, 30,
        [
            waits,
            .. three.Zip(new float[] { -290, 210, 700 }, (what, x) => Spot(what, x, -110, 430, 470, Look(Seen(what), x), what == answer ? [new Instead { of = waits }, .. Plays(Seen(what), x), sneezes ? Friend("fox", -700, Pose.Wave, 1.05f) : Guests(guests, packs: true)] : [])),
        ]), reply);
    }

    /// <summary>
    /// The counts go down by hand from 5 to 1, so a question added or taken out means numbering
    /// them again. Guests draws no more than three, so the party only looks smaller from the
    /// question with 2 on.
    /// </summary>
    public Node V4() => AskOnPages(Place.SchoolYard, "owl",
        Asked(5, Place.SchoolYard, "Achoo! Who flies out of Fox's nose?", "germs", "A sneeze is a bus for germs.", "snack", "germs", "habit"),
        Asked(4, Place.Classroom, "The classroom smells of socks. What do we need?", "fresh air", "Fresh air, and the socks are gone!", "fresh air", "snack", "exercise"),
        Asked(3, Place.SchoolYard, "The bell rings for break. What's in the little box?", "snack", "An apple is a good snack for a mouse, too.", "habit", "exercise", "snack"),
        Asked(2, Place.Playground, "Stretch, hop, lift your arms! What does Bear need?", "exercise", "Up, down, up! Exercise makes him strong.", "exercise", "habit", "snack"),
        Asked(1, Place.Bathroom, "Brush your teeth, and get a star every day. What is that?", "habit", "A good habit, and another star!", "fresh air", "habit", "snack"));

    static Node Jun(Pose pose = Pose.Stand, Sprite? holds = null, float x = 0, float size = 1.15f) => Friend("jun", x, pose, size, holds: holds);

    // What becomes of Jun, who answers as the child does.
    static (string Question, string What, Place Place, Node[] Now, string Always, Node[] Then, string Never, Node[] Else)[] Questions =>
    [
        ("Do you brush your teeth?", "brush my teeth", Place.Bathroom, [Jun(Pose.Hold, "🪥")],
            "They shine like the moon!", [Jun(Pose.BrushTeeth, x: -200), Pic("🌙", 430, 130, 420), Pic("✨", 60, 200, 240)],
            "The germs are building a hotel!",
            [Pic("🦷", -330, -60, 620), Pic("🏨", -330, 300, 260), Little(150, -120, 330, "🔨"), Little(560, -160, 270, "🧱")]),
        ("Do you wash your hands?", "wash my hands", Place.Kitchen,
        [
            Jun(Pose.Cheer),
            Pic("🟤", -160, 85, 110),
            Pic("🟤", 160, 85, 110),
        ],
            "Goodbye, germs!",
            [
                Jun(Pose.Wash, x: -300),
                Pic("🫧", -60, 150, 240),
                Little(200, -200, 220, "🧳").Moves(560, -200, 0, 2),
                Little(430, -220, 180, "🧳").Moves(800, -220, 0, 2),
            ],
            "Ten germs eat from your plate!",
            [Pic("🍽️", 0, -60, 860), .. InRows(10, 5, 230, 250, 0, -50).Select(at => Little(at.X, at.Y, 200))]),
        ("Do you eat vegetables?", "eat vegetables", Place.Farm, [Jun(Pose.Hold, "🥦"), Pic("🥕", -620, -200, 260), Pic("🌽", -380, -200, 260)],
            "You can pull a tractor!", [Pic("🚜", -330, -90, 620), Jun(Pose.Pull, x: 330).AtIt().Feels(Feeling.Effort)],
            "Mouse carries you home!",
            [Friend("jun", 60, Pose.Lie, 1.15f, 10).Feels(Feeling.Tired), Friend("mouse", 0, Pose.Cheer, 1.3f), Pic("🏠", 700, -60, 460)]),
        ("Do you play outside?", "play outside", Place.Park, [Jun(Pose.Think), Pic("⚽", -480, -230, 220), Pic("🪁", 520, 180, 300)],
            "Your cheeks are two apples!",
            [Friend("jun", 0, Pose.Jump, 1.5f, -420).OnFace(Group("cheeks", 0, 0, 0, 0, Pic("🍎", -104, 4, 84), Pic("🍎", 104, 4, 84)), 0, 0)],
            "A mushroom grows on your nose!",
            [Friend("jun", 0, Pose.Shoulders, 1.5f, -420).Feels(Feeling.Surprised).OnFace(Pic("🍄", 0, 0, 0), .02f, .36f)]),
        ("Do you drink water?", "drink water", Place.Beach, [Jun(Pose.Think, x: 120), Glass(-480, -100, 430)],
            "Fresh as a fish!", [Flat("water", 0, -330, 1960, 460, "#58BFFF", 0), Jun(Pose.Swim, x: -150), Pic("🐟", 480, -170, 330)],
            "Oh dear, now you are a raisin!", [Raisin()]),
    ];

    /// <summary>
    /// The body comes first so that the wrinkles, face and cap lie on it. The wrinkles lean in
    /// mirrored pairs, 30 and -30 above, -24 and 24 below.
    /// </summary>
    static Node Raisin() => Group("raisin", 0, 0, 0, 0,
        Pill("raisin", 0, -60, 560, 640, "#6B3F5E"),
        Flat("wrinkle", -150, 140, 190, 16, "#8C5A7E", 8).Turned(30),
        Flat("wrinkle", 150, 150, 190, 16, "#8C5A7E", 8).Turned(-30),
        Flat("wrinkle", -140, -230, 190, 16, "#8C5A7E", 8).Turned(-24),
        Flat("wrinkle", 130, -240, 190, 16, "#8C5A7E", 8).Turned(24),
        Face(0, 40, 560),
        Pic("🧢", 0, 280, 360));

    /// <summary>
    /// Three lists follow the order of Questions: the offers, the pictures and the sentences asked.
    /// Reordering the questions moves them together, but adding or removing one also means changing
    /// endings.
    /// </summary>
    public Node V5()
    {
        const string opening = "What about you? Say yes or no. Then write your answer!";
        // Questions is computed on each read and builds its nodes anew, so it is read once and the
        // one list is used throughout.
        var questions = Questions;
        // "never" stands at 3, between the first ending and the rest: I, always, brush my teeth,
        // never, wash my hands, eat vegetables, play outside, drink water. The offers and the card
        // layout below rely on these indexes.
        string[] words = ["I", "always", questions[0].What, "never", .. questions.Skip(1).Select(q => q.What)];
        // For each question, the index of its ending in words; 3 is left out because it is
        // "never".
        int[] endings = [2, 4, 5, 6, 7];
        // Each question offers its own ending and the next one's, and the last takes the one
        // before: 2 with 4, 4 with 5, 5 with 6, 6 with 7, 7 with 6. The cards further down are
        // placed by turns at x 150 and 650, in the order 2, 4, 5, 6, 7, so two neighbours never
        // share a place.
        var part = new C7_L13_V5
        {
            // "I", "always", "never", and two of the endings.
            offers = [.. endings.Select((own, i) => new[] { 0, 1, 3, own, endings[i + 1 < endings.Length ? i + 1 : i - 1] })],
            quizItemsList = [.. questions.Select((q, i) =>
            {
                var now = View(new(q.Place), 1.4f, 0, 130, AsOne(q.Now).At(0, 95));
                // Both outcomes name the same now node in Follows, so that node has to be built
                // first and also be the one put in the group.
                Node After(string answer, Node[] scene) => Later(answer, AsOne(new Follows { before = now }, View(new(q.Place), 1.4f, 100, 40, scene)));
                var picture = Group("picture", 0, 0, World.Width, World.Height, now, After("yes", q.Then), After("no", q.Else));
                // The first picture is there from the start; the others are wrapped in Later.
                return i == 0 ? picture : Later(picture);
            })],
        }.Then(opening);
        const float y = -290;
        // The number is what ClickYesNoBtn receives: 0 for yes, 1 for no.
        Node YesNo(string name, float x, Color color, int number) => TextButton(name, name == "yes" ? "Yes!" : "No!", 740, x, 330, 140, color)
            .With(RightMark(330, 140)).Calls(part.ClickYesNoBtn, number);
        (part.yesBtn, part.noBtn) = (YesNo("yes", 60, Color.Green, 0), YesNo("no", -110, Color.Orange, 1));
        // Two of the endings lie there at a time.
        var cards = words.Select((word, i) => i switch
        {
            0 => WordCard(word, 170, 130, -820, y),
            1 => WordCard(word, 290, 130, -570, y),
            3 => WordCard(word, 290, 130, -260, y),
            _ => WordCard(word, 480, 130, (i == 2 ? 0 : i - 3) % 2 == 0 ? 150 : 650, y),
        }).ToArray();
        // The sentence is put together from the same What text as the card, so the two cannot
        // drift apart. This call comes before the loop below, which needs part.quizPanel to be set
        // and would fail on null.
        var scene = LookFirst.ThenTap(part, Place.Bathroom, [], [], [.. cards.Select(card => Kit.Large(card, 56))],
            [.. questions.Select(q => Ask(q.Question, $"I,always,{q.What}", q.Never).Reply(q.Always))]);
        // They lie on the picture.
        foreach (var button in new[] { part.yesBtn, part.noBtn }) part.quizPanel!.Add(button);
        return scene;
    }

    /// <summary>
    /// Each line of the talk is a speaker, the words and a picture. The speaker's name may be
    /// followed by a space and a mood, as in "fox proud", so the space in Waiter + " surprised"
    /// matters.
    /// </summary>
    public Node V7()
    {
        // The order makes the depth: those in behind are hidden below by the table, while plates,
        // bowls and germs come after it and lie on top.
        static Node Laid(float zoom, float x, Node[] behind, params Node[] on) => View(new(Place.Restaurant), zoom, x, 40, [.. behind, Box(0, -440, 2000, 330, 40, "#FFFFFF", "#DCCFEA"), .. on]).Bare();
        static Node Fox(float x, Pose pose = Pose.Stand, Sprite? holds = null, float size = 1.25f) => Friend("fox", x, pose, size, -500, holds);
        static Node Waits(float x, Pose pose = Pose.Stand, Sprite? holds = null) => Friend(Waiter, x, pose, 1.2f, -400, holds);
        // The middle rises with the size so that the bowl keeps standing on the table: 620 gives
        // -280 + 155 = -125. What is passed in with comes after the bowl, in front of it.
        static Node Bowl(float x, float size, params Node[] with) => AsOne([Pic("plain-bowl", x, -280 + size * .25f, size).Floating(), .. with]);
        // The height is fixed at -2 and does not follow the bowl. Each bowl here is 620, so
        // another size would need another height.
        static Node Soup(float x, Color light, Color dark) => Oval(x, -2, 430, 110, light, dark);
        static Node Plate(float x, float w = 620) => Oval(x, -280, w, 90, "#FFFFFF", "#C9D3E6");
        // One node for all three, so that a single Moves can lift them out of the soup together.
        static Node Greens(float x, float y) => AsOne(Pic("🥕", x - 120, y, 170).Floating(), Pic("🌽", x + 120, y, 170).Floating(), Pic("🥦", x, y + 10, 200).Floating());
        // Raised with its size like the bowl: 420 puts the middle at -122, 560 at -66.
        static Node Cake(float x, float size = 420) => Pic("🍰", x, -290 + size * .4f, size).Floating();
        // The nine strawberries at the end make a heap of 4, 3 and 2, each row 110 higher and
        // centred on the plate at x 60. The offsets are -195 to 195 for i 0 to 3, -130 to 130 for
        // 4 to 6, and -65 and 65 for 7 and 8.
        return TalkInPictures(
            Laid(1.3f, 0, [Fox(-360, Pose.Eat, "🍓"), Friend("bear", 360, Pose.Eat, 1.2f, -500, "🍰")], Plate(0, 420), Little(-60, -170, 170, "🧳").Moves(-60, 0, .5f, .5f).Moves(1200, 100, 1, 1.6f), Little(90, -180, 150, "🧳").Moves(1200, -100, 1.3f, 1.6f)),
            (Waiter, "Good evening! What would you like, Fox?", Laid(1.2f, 0, [Fox(-330), Waits(430, Pose.Bow)], Plate(-330, 420))),
            ("fox proud", "Something healthy, please.", Laid(1.7f, -200, [Fox(-60, Pose.Promise, null, 1.6f)], Plate(-60, 560))),
            (Waiter, "Very good. Vegetable soup?", Laid(1.4f, 200, [Waits(-520)], Bowl(230, 620, Soup(230, "#FFB765", "#F08A3C"), Greens(230, 50)))),
            ("fox", "Yes. But without the vegetables.", Laid(1.4f, -100, [Fox(-500, Pose.Refuse)], Bowl(260, 620, Soup(260, "#FFB765", "#F08A3C"), Greens(260, 50).Moves(0, 700, .8f, 1)))),
            (Waiter + " surprised", "That's water, sir.", Laid(1.5f, 100, [Waits(-500, Pose.Shrug)], Bowl(230, 620, Soup(230, "#9FE0FF", "#58BFFF")), Pic("💧", 230, 230, 190).Floating().Moves(230, 40, .3f, .5f).Leaves(.8f))),
            ("fox happy", "Then warm water, with a strawberry cake in it.", Laid(1.5f, -100, [Fox(-520, Pose.Cheer)], Bowl(230, 620, Soup(230, "#9FE0FF", "#58BFFF"), Pic("🍰", 230, 400, 330).Floating().Moves(230, 120, .4f, .6f)))),
            ("bear laughs", "Is cake healthy?", Laid(1.3f, 200, [Friend("bear", -430, Pose.Laugh, 1.3f, -500)], Plate(260), Cake(260, 560))),
            ("fox", "The strawberry is!", Laid(1.6f, 0, [Fox(-300, Pose.Eat, "🍓", 1.5f)], Plate(400, 520), Cake(400))),
            ("fox surprised", "Mmm! Can I have a plate of these, without the cake?", Laid(1.3f, -100, [Fox(-480, Pose.Cheer), Friend("bear", 620, Pose.Eat, 1.1f, -500, "🍰")], Plate(60, 640), AsOne(Enumerable.Range(0, 9).Select(i => Pic("🍓", 60 + (i < 4 ? i * 130 - 195 : i < 7 ? (i - 5) * 130 : i * 130 - 975), -190 + (i < 4 ? 0 : i < 7 ? 110 : 220), 170).Floating())))))
            .Speaks(Waiter, with: "dad");
    }

    /// <summary>
    /// Ten riddles, each with a different word as its answer. The shoes riddle depends on its
    /// wording, since Asked looks for "Shoes" in the line to choose the drawing.
    /// </summary>
    public Node V8()
    {
        (string Line, string Answer, Place Place, string[] Three)[] asked =
        [
            ("Carrots, peas and beans: what are they?", "vegetables", Place.Market, ["sweets", "vegetables", "soap"]),
            ("Run round the house three times!", "exercise", Place.Garden, ["exercise", "water", "snack"]),
            ("It slips out of your wet hands.", "soap", Place.Bathroom, ["water", "habit", "soap"]),
            ("They come with a sneeze and run from soap.", "germs", Place.Kitchen, ["germs", "vegetables", "sweets"]),
            ("Your body needs ten hours of it every night.", "sleep", Place.Room, ["snack", "sleep", "exercise"]),
            ("Fox wants them for breakfast, lunch and dinner.", "sweets", Place.Kitchen, ["soap", "vegetables", "sweets"]),
            ("It's between the trees and between the waves. Breathe in!", "fresh air", Place.Bedroom, ["fresh air", "sleep", "water"]),
            ("An apple and a banana at ten o'clock.", "snack", Place.Classroom, ["sweets", "snack", "habit"]),
            ("It has no sugar and no colour, and it's the best drink.", "water", Place.Restaurant, ["soap", "exercise", "water"]),
            ("Shoes off at the door, every day: what is that?", "habit", Place.LivingRoom, ["habit", "snack", "vegetables"]),
        ];
        // The count runs from 10 down to 1 by itself, whatever the length of the list. Guests
        // shows three up to the eighth question, then two, then one, so the last right answer
        // sends off the last germ.
        var quiz = AskOnPages(Place.Market, "mouse", [.. asked.Select((a, i) => Asked(asked.Length - i, a.Place, a.Line, a.Answer, null, a.Three))]);
        // The closing page sets six germs with suitcases in two rows of three: i % 3 gives x -260,
        // -70 or 120, and the whole-number i / 3 gives y -270 or -120.
        return WithCounter(quiz, Page(Place.Station,
            Pic("🚂", 560, -110, 620),
            AsOne(Enumerable.Range(0, 6).Select(i => Little(-260 + i % 3 * 190, -270 + i / 3 * 150, 170, "🧳").Bobs(0, 30, i * .2f))),
            Friend("fox", -680, Pose.Wave, 1.1f)))
            .Ends("fox", "Goodbye, germs! Please don't write.");
    }
}
