/*
 * Builds the scenes V4 to V8 of the lesson: a quiz on picture pages, five questions to answer with
 * yes or no, a song, a talk in a restaurant and a last quiz. V4 and V8 make their pages with
 * Asked, which has Look draw a picture for each name on offer and adds the view that follows the
 * answer. V5 fills a C7_L13_V5 with questions, cards and buttons, and that object then handles the
 * clicks. Germs come from Little, and names such as Habit or FreshAir refer to sprites that Paint
 * registers. In a scene, what is listed later lies over what is listed earlier.
 */
namespace Kestova.Camps;

// The germs are on holiday wherever there is sugar, and with each right answer one of them has to pack.
public sealed partial class C7_L13
{
    /// <summary>An open door, and the garden behind it.</summary>
    static Node Doorway(float x) => AsOne(
        Box(x, 30, 600, 800, 24, "#B97B4B", "#8A5A3C"), Box(x, 10, 520, 720, 8, "#8FD6FF", "#DDF5FF"), Pic("☁️", x + 120, 260, 190),
        Pic("🌳", x - 140, -20, 330), Box(x, -280, 520, 140, 6, "#8ADB70", "#57B55A"), Pic("🌷", x + 190, -210, 120));

    /// <summary>
    /// Each offset is a share of size, the height of the glass, so it keeps its shape at any size.
    /// The handle comes first so that the body covers its inner end: at 440 the handle reaches from
    /// x + 110 to x + 242, and the body hides it up to x + 158. The small blue box makes the hole
    /// in the handle.
    /// </summary>
    static Node Glass(float x, float y, float size) => AsOne(
        Box(x + size * .4f, y, size * .3f, size * .5f, size * .14f, "#FFFFFF", "#C7D8EA"), Box(x + size * .38f, y, size * .16f, size * .34f, size * .08f, "#9CC9EA", "#7DB3DC"),
        Box(x, y, size * .72f, size, size * .1f, "#FFFFFF", "#C7D8EA"), Box(x, y - size * .06f, size * .6f, size * .8f, size * .07f, "#7FD3FF", "#2F8FE0"),
        Oval(x, y + size * .34f, size * .6f, size * .12f, "#D5F2FF", "#A5DEFB"), Pic("💧", x, y - size * .1f, size * .36f));

    /// <summary>A door, and before it what nobody wears inside; a week of stars hangs on it.</summary>
    static Node Shoes(float x) => AsOne(
        Box(x, 0, 400, 660, 20, "#D39A68", "#A9704A"), Oval(x + 150, -20, 40, 40, "#FFE07A", "#F2B33C"),
        Box(x, 170, 330, 110, 16, "#FFFFFF", "#E4EAF4"), AsOne(SideBySide(7, 43).Select(at => Pic("⭐", x + at, 170, 44))),
        Pic("👟", x - 130, -310, 170), Pic("👟", x + 40, -320, 170), Pic("🥾", x + 190, -300, 170)).At(0, 80);

    // What is done every day has a star for each day of the week.
    static Node EveryDay(float x, string what, Node who) => AsOne(
        Box(x, 400, 540, 180, 26, "#FFFFFF", "#E4EAF4"), Box(x, 478, 540, 30, 14, "#F2647A"),
        AsOne(SideBySide(7, 73).Select(at => AsOne(Pic(what, x + at, 424, 66), Pic("⭐", x + at, 352, 66)))), who);

    // Each as large as a third of the stage, and somebody else does it next time.
    static Node Look(string what, float x, int turn) => what switch
    {
        "habit" => turn switch
        {
            1 => EveryDay(x, "🪥", Friend("panda", x, Pose.BrushTeeth, 1.07f)),
            2 => EveryDay(x, "🪮", Friend("mei", x, Pose.Comb, 1.07f)),
            _ => EveryDay(x, "🧼", Friend("jun", x - 90, Pose.Wash, 1.07f)),
        },
        "lifts" => Lifts(x, 1.1f),
        "exercise" => turn switch { 1 => Friend("fox", x, Pose.Run, 1.2f), 2 => Friend("pip", x, Pose.Kick, 1.25f), _ => Lifts(x, 1.1f) },
        "germs" => AsOne(Little(x - 130, -110, 400), Little(x + 130, 130, 330)),
        "snack" => turn switch { 1 => Friend("mouse", x, Pose.Eat, 1.35f, holds: "🥪"), 2 => Friend("rabbit", x, Pose.Eat, 1.1f, holds: "🍎"), 3 => Pic(Snack, x, -80, 520), _ => Friend("panda", x, Pose.Eat, 1.15f, holds: "🍌") },
        "fresh air" => Pic(FreshAir, x, 60, 620),
        "vegetables" => AsOne(Pic("🥦", x - 130, -150, 370), Pic("🥕", x + 130, -180, 310), Pic("🌽", x + 10, 60, 330)),
        "water" => Glass(x - 40, -110, 440),
        "milk" => Pic("🥛", x, -110, 440),
        "juice" => Pic("🧃", x, -110, 440),
        "cocoa" => Pic("☕", x, -110, 440),
        "sleep" => Friend("jun", x - 10, Pose.SleepInBed, .72f),
        "shoes" => AsOne(Shoes(x)).Sized(.78f).At(x * .22f, Ground * .22f),
        "soap" => Pic("🧼", x, -120, 470),
        _ => AsOne(Pic("🍭", x - 100, -70, 460), Pic("🍬", x + 140, -220, 270)),
    };

    // Some germs leave, one behind the other.
    static Node Leaving(float x, float y, int many = 3, float size = 230) => AsOne(Enumerable.Range(0, many).Select(i => Little(x + i * size * 1.15f, y + i % 2 * 40, size, "🧳").Bobs(0, 40, .1f + i * .15f).Moves(1300 + i * 300, y + i % 2 * 40, 1.6f, 2.4f)));

    /// <summary>
    /// Makes one page from the names in ways, laid out from left to right in their order; answer
    /// has to be one of them. The turn only chooses who acts in "habit", "exercise" and "snack"; a
    /// number without a case of its own gets the last arm. "fresh air" is tested before "habit", so
    /// a page that offers both loses window and blackboard, and the same backdrop serves the view
    /// afterwards. The table stands only in the question view. Exactly three ways get full size;
    /// other counts get .8 and the narrower step.
    /// </summary>
    static QuestionPage Asked(int turn, Place place, float aside, string line, string answer, string reply, string[] ways, params Node[] then)
    {
        // The open window is the only one, and the week hangs where one would be.
        Backdrop Here() => new(place) { Without = ways.Contains("fresh air") ? Furnishing.Window | Furnishing.Blackboard : ways.Contains("habit") ? Furnishing.Window : Furnishing.None };
        // What one eats lies on a table.
        Node[] table = place is Place.Market or Place.Kitchen ? [Plank(0, -320, 2000, 230, "#F3CDA0"), Plank(0, -490, 2000, 120, "#C98E5C")] : [];
        // Four are a little smaller.
        var (size, step) = ways.Length == 3 ? (1, 610) : (.8f, 468);
        // The picture is drawn around x = 0 and only then shrunk and moved, so shrinking doesn't
        // push it sideways. A height y lands at y * size + Ground * (1 - size), which leaves
        // Ground where it is and keeps the feet on the floor; the centre of the Spot, -60 at full
        // size, follows the same sum. The Spot is 432 wide at .8, which leaves 36 free in a step
        // of 468. A "habit" whose line contains "door" is drawn as shoes, but its Spot is still
        // called "habit", so the answer matches.
        Node Seen(string what, float x) => Spot(what, x, Ground + (-60 - Ground) * size, 540 * size, 560 * size,
            AsOne(Look(what == "habit" && line.Contains("door") ? "shoes" : what, 0, turn)).Sized(size).At(x, Ground * (1 - size)), []);
        // Zip pairs each name with its place. "fox" gets a plain figure at 1.2 instead of a Spot,
        // because in that question he is the one asked about and not an answer; he still takes up
        // one of the four places. The view after the answer gets only the nodes in then, without
        // the table and the ways.
        return new QuestionPage(line, answer, View(Here(), 1.2f, 0, 30,
            [.. table, .. ways.Zip(SideBySide(ways.Length, step), (what, x) => what == "fox" ? Friend("fox", x, Pose.Stand, 1.2f) : Seen(what, x))]), reply)
            .Then(View(Here(), 1.45f, aside, 50, then));
    }

    /// <summary>
    /// Five pages, each with its answer among its ways. The first number of a page keeps the
    /// pictures apart: the first page has 0 because exercise with 1 would show a second running fox
    /// beside the one who stands there. On the last page the big star shrinks to .15 of 560, which
    /// is 84, about what a star of the week measures when the calendar is shown at 640 instead of
    /// 500.
    /// </summary>
    public Node V4() => AskOnPages(Place.SchoolYard, "owl",
        Asked(0, Place.SchoolYard, 160, "Who can make Fox ill?", "germs", "A sneeze is a bus for germs.", ["fox", "germs", "snack", "exercise"],
            Friend("fox", -610, Pose.Sneeze, 1.35f).FacingRight(),
            AsOne(SideBySide(3, 220).Select((x, i) => Little(270 + x, 210 + i % 2 * 40, 270)).Append(Pic("🚌", 270, -70, 640).Floating())).Moves(60, 40, .1f, .6f).Bobs(0, 30, .9f)),
        Asked(1, Place.Classroom, 160, "The classroom smells of socks. What do we need?", "fresh air", "Fresh air, and the socks are gone!", ["fresh air", "snack", "exercise"],
            Pic(FreshAir, -340, 80, 860),
            Friend("mei", 420, Pose.Shoulders, 1.35f).Feels(Feeling.Happy),
            AsOne(Enumerable.Range(0, 3).Select(i => Pic("🧦", 200 - i * 90, -200 + i * 60, 230).Moves(-330 + i * 120, 60 + i * 90, .1f + i * .3f, 1).Turns(360, .1f + i * .3f, 1)))),
        Asked(2, Place.SchoolYard, 0, "It's break. Who is eating a snack?", "snack", "An apple is a good snack for a mouse, too.", ["exercise", "germs", "snack"],
            Pic("🍎", -230, -40, 690),
            Friend("mouse", 420, Pose.Eat, 1.5f, holds: "🍎").Feels(Feeling.Yummy)),
        Asked(3, Place.Bathroom, 160, "Stretch, hop, lift your arms! What is that?", "exercise", "Up, down, up! Exercise makes him strong.", ["exercise", "habit", "germs"],
            AsOne(Lifts(0, 1.25f), Little(-270, 190, 240), Little(270, 190, 240)).Bobs(0, 70, .1f).Bobs(0, 70, .9f),
            Friend("pip", 680, Pose.Jump, 1.1f)),
        Asked(1, Place.Room, -160, "Two minutes, every morning and every evening: what is that?", "habit", "A good habit, and another star!", ["fresh air", "habit", "snack"],
            Friend("fox", -420, Pose.BrushTeeth, 1.45f),
            Pic(Habit, 300, 60, 640), Pic("⭐", 300, 40, 560).Moves(526, 146, .3f, .8f).Grows(.15f, .3f, .8f),
            Leaving(100, -260, 2)));

    /// <summary>
    /// Jun with the pose, size and place that the scenes below use most often, so that they name
    /// only what differs. Questions is worked out anew at each reading, and each reading makes new
    /// figures; V5 therefore reads it once and keeps the result.
    /// </summary>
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
            Jun(Pose.Explain).Dressed(hands: "#6B4228"),
        ],
            "Goodbye, germs!",
            [
                Jun(Pose.Wash, x: -300),
                Pic("🫧", -60, 150, 240),
                Little(200, -200, 220, "🧳").Moves(560, -200, 0, 2),
                Little(430, -220, 180, "🧳").Moves(800, -220, 0, 2),
            ],
            "Ten germs are eating from your plate!",

            [
                Box(0, -400, 2100, 480, 20, "#FFB3C1", "#F0849B"), Oval(0, -230, 1650, 340, "#FFFFFF", "#B9C9E0"), Oval(0, -215, 1300, 230, "#E9F1FA", "#FFFFFF"),
                Pic("🍕", 0, 60, 560), Little(60, 370, 230).Bobs(0, 30, .1f),
                .. new[] { -600, -330, 370, 640 }.Select((x, i) => Little(x, 20 + i % 2 * 40, 290).Bobs(0, 30, .2f + i * .1f)),
                .. SideBySide(5, 310).Select((x, i) => Little(x, -210, 310).Bobs(0, 30, .1f + i * .1f)),
            ]),
        ("Do you eat vegetables?", "eat vegetables", Place.Farm, [Jun(Pose.Hold, "🥦"), Pic("🥕", -620, -200, 260), Pic("🌽", -380, -200, 260)],
            "You can pull a tractor!", [Pic("🚜", -330, -90, 620), Jun(Pose.Pull, x: 330).AtIt().Feels(Feeling.Effort)],
            "Mouse is carrying you home!",
            [Friend("jun", 60, Pose.Lie, 1.15f, 10).Feels(Feeling.Tired), Friend("mouse", 0, Pose.Cheer, 1.3f), Pic("🏠", 700, -60, 460)]),
        ("Do you play outside?", "play outside", Place.Park, [Jun(Pose.Think), Pic("⚽", -480, -230, 220), Pic("🪁", 520, 180, 300)],
            "Your cheeks are two apples!",
            [Friend("jun", 0, Pose.Jump, 1.5f, -420).OnFace(Group("cheeks", 0, 0, 0, 0, Pic("🍎", -104, 4, 84), Pic("🍎", 104, 4, 84)), 0, 0)],
            "A mushroom is growing on your nose!",
            [Friend("jun", 0, Pose.Shoulders, 1.5f, -420).Feels(Feeling.Surprised).OnFace(Pic("🍄", 0, 0, 0), .02f, .36f)]),
        ("Do you drink water?", "drink water", Place.Beach, [Jun(Pose.Think, x: 120), Glass(-480, -100, 430)],
            "Fresh as a fish!", [Flat("water", 0, -330, 1960, 460, "#58BFFF", 0), Jun(Pose.Swim, x: -150), Pic("🐟", 480, -170, 330)],
            "Oh dear, now you are a raisin!", [Raisin()]),
    ];

    // Round, brown and full of wrinkles, but with his own hair, jumper and shoes.
    static Node Raisin()
    {
        // The raisin is built from back to front: legs and shoes, sleeves and hands, body, jumper,
        // wrinkles, face and last the hair. Skin and dark are the upper and lower colour of both
        // hands and body, so they have to change together. In the paths y grows downwards, while
        // At and the ovals count upwards: the legs end at 290 in their path, and the shoes lie at
        // -290.
        const string skin = "#A5668F", dark = "#6B3A60", line = "#532A4B", hair = "#4B3540";
        // Draws the stroke and a mirrored copy of it, so a path is written for the right side
        // only: the leg at x = 75 gets its partner at -75. The stroke is made twice, one node for
        // each side.
        static Node Both(string path, float thickness, Color color, Color? bottom = null) => AsOne(Stroke(path, thickness, color, bottom), AsOne(Stroke(path, thickness, color, bottom)).Mirrored());
        return AsOne(
            Both("M 75 190 V 290", 74, "#6C8FF0", "#4A68C8"), AsOne(new[] { -92, 92 }.Select(x => AsOne(Oval(x, -312, 150, 50, "#FFFFFF", "#D5DCEB"), Oval(x, -290, 136, 70, "#57C568", "#2F9A48")))),
            Both("M 215 60 Q 300 80 325 165", 72, "#F2B24C", "#D98F2E"), AsOne(new[] { -330, 330 }.Select(x => Oval(x, -190, 84, 84, skin, dark))),
            Cut("M 0 -255 C 90 -270 160 -235 205 -180 C 270 -130 262 -50 268 0 C 280 90 235 150 180 190 C 120 240 60 232 0 236 C -60 232 -120 240 -180 190 C -235 150 -280 90 -268 0 C -262 -50 -270 -130 -205 -180 C -160 -235 -90 -270 0 -255 Z", 0, skin, dark),
            Cut("M -266 70 Q 0 150 266 70 C 255 130 225 160 180 192 C 120 242 60 234 0 238 C -60 234 -120 242 -180 192 C -225 160 -255 130 -266 70 Z", 0, "#F2B24C", "#D98F2E"),
            Stroke("M -238 125 Q 0 200 238 125", 20, "#FFF0D0"),
            Both("M 100 -95 q 40 -26 76 -4 t 62 -6", 11, line), Both("M 130 40 q 34 22 62 2 t 56 0", 11, line), Both("M 165 -40 q 26 -16 46 0 t 44 -2", 10, line), Stroke("M -70 -108 q 36 -22 70 0 t 70 0", 11, line), Stroke("M -44 82 q 22 14 44 0 t 44 0", 10, line),
            AsOne(new[] { -88, 88 }.Select(x => AsOne(Oval(x, 28, 62, 80, "#2F1D2C"), Oval(x - 10, 46, 22, 24, Color.White), Oval(x * 1.75f, -28, 66, 40, "#E57F9C")))),
            Oval(0, -42, 54, 46, "#5B1832"), Oval(0, -54, 34, 18, "#FF7D94"),
            Cut("M -236 -120 C -220 -250 -110 -312 -10 -306 C -30 -350 10 -392 62 -366 C 30 -356 28 -330 40 -304 C 140 -296 222 -230 236 -120 Q 200 -110 176 -150 Q 140 -112 104 -156 Q 62 -116 20 -160 Q -22 -116 -64 -158 Q -104 -112 -140 -152 Q -190 -108 -236 -120 Z", 0, "#6A4C58", hair),
            Both("M 50 -290 Q 92 -240 100 -172", 7, "#7A5A68"), Both("M 110 -272 Q 160 -220 172 -168", 7, "#7A5A68"), Stroke("M 6 -296 Q 22 -240 18 -176", 7, "#7A5A68")).Sized(1.12f);
    }

    /// <summary>
    /// The player first taps yes or no, which ClickYesNoBtn remembers, and then "I", "always" or
    /// "never", and the ending. The part compares numbers of cards: after a no it adds 2 to the
    /// second one, so "never" has to stay two places behind "always" in words. After the last word
    /// it runs the outcome for yes or for no. Both are right answers, and each has its own line and
    /// picture in Questions.
    /// </summary>
    public Node V5()
    {
        // The opening is said for the whole part, before the questions. In the words below, the
        // places are 0 "I", 1 "always", 2 the first ending, 3 "never" and 4 to 7 the other
        // endings; endings lists the places of the five endings in the order of the questions.
        // Each question offers its own ending and the next one, so the first has 2 and 4. The last
        // has no next one and takes the one before: 7 and 6.
        const string opening = "What about you? Say yes or no. Then write your answer!";
        var questions = Questions;
        string[] words = ["I", "always", questions[0].What, "never", .. questions.Skip(1).Select(q => q.What)];
        int[] endings = [2, 4, 5, 6, 7];
        var part = new C7_L13_V5
        {
            // "I", "always", "never", and two of the endings.
            offers = [.. endings.Select((own, i) => new[] { 0, 1, 3, own, endings[i + 1 < endings.Length ? i + 1 : i - 1] })],
            quizItemsList = [.. questions.Select((q, i) =>
            {
                // The opening view of a question is made first because both outcomes refer to it
                // as what they follow, and the picture contains it as well. Both outcomes are
                // wrapped in Later, under "yes" and "no". The first question's picture is there
                // from the start, and the others are wrapped in Later themselves.
                var now = View(q.Place, 1.4f, 0, 130, AsOne(q.Now).At(0, 130));
                Node After(string answer, Node[] scene) => Later(answer, AsOne(new Follows { before = now }, View(q.Place, 1.4f, 100, 40, scene)));
                var picture = Group("picture", 0, 0, World.Width, World.Height, now, After("yes", q.Then), After("no", q.Else));
                return i == 0 ? picture : Later(picture);
            })],
        }.Then(opening);
        // All cards share this height, so they read as one sentence from left to right. With their
        // widths they leave gaps of 20 to 25: "I" ends at -735 and "always" begins at -715.
        // Endings have two places, 150 and 650, and take them in turn: card 2 lies at 150, 4 at
        // 650, 5 at 150. The two endings of a question are neighbours in that row, so they never
        // lie on each other. The numbers 0 and 1 of the buttons are those that the part knows as
        // Yes and No.
        const float y = -290;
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
        // The cards go in by their place in words, because offers and the check of an answer count
        // in the same order. The answer is one text with commas between its parts, so no What may
        // contain a comma. The line for "never" goes into Ask and the one for "always" into Reply.
        // The buttons are added after this call, since the loop needs part.quizPanel to be set.
        var scene = LookFirst.ThenTap(part, Place.Bathroom, [], [], [.. cards.Select(card => Kit.Large(card, 56))],
            [.. questions.Select(q => Ask(q.Question, $"I,always,{q.What}", q.Never).Reply(q.Always))]);
        // They lie on the picture.
        foreach (var button in new[] { part.yesBtn, part.noBtn }) part.quizPanel!.Add(button);
        // What is shown is the scene, not the part. The two buttons in the panel are the same
        // nodes that the part holds in yesBtn and noBtn, so it can switch them on and off.
        return scene;
    }

    /// <summary>
    /// Each line of the song has its own page. The first page ends in the poses with which the
    /// second begins: Fox and Rabbit at their toes, Bear at his knees. On the page with the fresh
    /// air the room has no window, because the picture brings one. On the last page the rightmost
    /// germ sets off first, at 1, and the others at 1.2 and 1.4, so that none runs into the one
    /// ahead; the light goes out at 2.6, while all three are still on their way.
    /// </summary>
    public Node V6() => Song("bear", "heartbeat",
        ("Up go your arms, and down goes your nose,",
            Page(Place.Playground,
                Friend("fox", -560, Pose.Cheer, 1.1f).Does(Pose.Toes, 2.2f),
                Friend("bear", 0, Pose.Cheer, 1.2f).Does(Pose.Knees, 2.2f),
                Friend("rabbit", 560, Pose.Cheer, 1.15f).Does(Pose.Toes, 2.2f))),
        ("Exercise, exercise, touch your toes!",
            Page(Place.Playground,
                Friend("fox", -560, Pose.Toes, 1.1f),
                Friend("bear", 0, Pose.Knees, 1.3f).Feels(Feeling.Effort),
                Friend("rabbit", 560, Pose.Toes, 1.15f))),
        ("Open the window, fresh air, come in!",
            Page(new Backdrop(Place.Bedroom) { Without = Furnishing.Window },
                Pic(FreshAir, -420, 80, 800),
                Friend("fox", 250, Pose.Head, 1.1f).Feels(Feeling.Surprised),
                Pic("🎩", 250, 200, 190).Moves(1100, 360, .6f, 2).Turns(300, .6f, 2),
                Friend("bear", 690, Pose.Shoulders))),
        ("A carrot for Rabbit, a wash for your chin!",
            Page(Place.Bathroom,
                Friend("rabbit", -560, Pose.Eat, 1.2f, holds: "🥕"),
                Friend("bear", 260, Pose.Wash, 1.25f),
                // A beard of foam.
                AsOne(SideBySide(3, 62).Select((x, i) => Oval(150 + x, 92 - i % 2 * 24, 96, 80, "#FFFFFF", "#D6ECFA"))),
                Pic("🫧", 330, 160, 210),
                Little(640, -270, 170, "🧳").Moves(1200, -270, .6f, 2.4f))),
        ("I always brush my teeth at night,",
            Page(Place.Bathroom, Mood.Night,
                Friend("bear", -380, Pose.BrushTeeth, 1.25f),
                Friend("fox", 380, Pose.BrushTeeth, 1.25f),
                Pic("🫧", 0, 100, 230))),
        ("And all the little germs say: \"Quick, switch off the light!\"",
            Page(Place.Bedroom, Mood.Night,
                Friend("bear", -560, Pose.SleepInBed, 1.2f),
                Little(-100, -250, 230, "🧳").Moves(1200, -250, 1.4f, 2.5f),
                Little(230, -270, 190, "🧳").Moves(1300, -270, 1.2f, 2.5f),
                Little(520, -250, 220, "🧳").Moves(1400, -250, 1, 2.5f),
                // It goes out.
                Box(500, 480, 10, 200, 4, "#3B4A66"), Pic("soft light", 500, 320, 760).Leaves(2.6f), Pic("💡", 500, 320, 200).Turned(180))));

    /// <summary>
    /// A silent picture comes first, and then each line has its speaker, its words and its scene. A
    /// mood can follow the name of the speaker, as in "fox proud". The helpers below keep table,
    /// bowl and plate in the same place from scene to scene, so that only what is talked about
    /// seems to change. Speaks gives the waiter a voice, as he is named by an emoji.
    /// </summary>
    public Node V7()
    {
        // What is in behind comes before the cloth, which covers its lower part; what is in on
        // lies on the table. The cloth reaches from -605 up to -275. Ten stripes of 105 at steps
        // of 210 leave as much white as red, and as their colour is half clear, the check is
        // darker where they cross the two bands.
        static Node Laid(float zoom, float x, Node[] behind, params Node[] on) => View(Place.Restaurant, Mood.Night, zoom, x, 40,
        [
            Pic("soft light", 780, 30, 1100), .. behind,
            // A checked cloth, and a candle for a fox who knows what is healthy.
            Box(0, -440, 2000, 330, 20, "#FFFFFF", "#F3DDE0"), AsOne(Enumerable.Range(0, 10).Select(i => Box(i * 210 - 945, -440, 105, 330, 0, "#F2647A70"))), AsOne(Enumerable.Range(0, 2).Select(i => Box(0, -330 - i * 130, 2000, 62, 0, "#F2647A70"))),
            Pic("🕯️", 840, -130, 330).Shining(), Glass(-860, -210, 190), .. on,
        ]).Bare();
        // He stands at -500, between the lower and upper edge of the cloth, so his feet are hidden
        // as long as he is passed in behind. Only the close views give him another size.
        static Node Fox(float x, Pose pose = Pose.Stand, Sprite? holds = null, float size = 1.25f) => Friend("fox", x, pose, size, -500, holds);
        // The waiter's feet are at -400, also behind the cloth but 100 higher than Fox's, so he
        // rises above the guests at the table.
        static Node Waits(float x, Pose pose = Pose.Stand, Sprite? holds = null) => Friend(Waiter, x, pose, 1.2f, -400, holds);
        // The middle of the bowl lies a quarter of its size above -280, so 620 puts it at -125.
        // What is in it is listed after it and therefore seen over it.
        static Node Bowl(float x, float size, params Node[] with) => AsOne([Pic("plain-bowl", x, -280 + size * .25f, size).Floating(), .. with]);
        // The height of -2 and the width of 430 don't follow the bowl; they fit the size of 620
        // that each bowl has here. Another size would need other numbers. The colours alone turn
        // soup into water.
        static Node Soup(float x, Color light, Color dark) => Oval(x, -2, 430, 110, light, dark);
        // It lies at -280, on the upper edge of the cloth, and only its width can be chosen. It
        // has to be listed before the food, or it would cover it.
        static Node Plate(float x, float w = 620) => Oval(x, -280, w, 90, "#FFFFFF", "#C9D3E6");
        // The group itself stands at 0, 0 and the vegetables carry their own places. Moves(0, 700)
        // in the talk therefore lifts all three by 700 and leaves them over the bowl sideways; a
        // single picture would need its full place instead.
        static Node Greens(float x, float y) => AsOne(Pic("🥕", x - 120, y, 170), Pic("🌽", x + 120, y, 170), Pic("🥦", x, y + 10, 200));
        // The middle rises by .4 of the size, so the lower edge stays near the plate whatever the
        // size: -332 at 420 and -346 at 560.
        static Node Cake(float x, float size = 420) => Pic("🍰", x, -290 + size * .4f, size).Floating();
        // The soup is told over three scenes: with vegetables, with the vegetables flying out at
        // .8, and then as plain water, so these have to stay in this order. The strawberries at
        // the end form a heap of four, three and two: the first four lie from -195 to 195 around x
        // = 60, the next three from -130 to 130, and the last two at -65 and 65, each row 110
        // higher.
        return TalkInPictures(
            Laid(1.3f, 0, [Fox(-360, Pose.Eat, "🍓"), Friend("bear", 360, Pose.Eat, 1.2f, -500, "🍰")], Plate(0, 420), Little(-60, -170, 170, "🧳").Moves(-60, 0, .5f, .5f).Moves(1200, 100, 1, 1.6f), Little(90, -180, 150, "🧳").Moves(1200, -100, 1.3f, 1.6f)),
            (Waiter, "Good evening! What would you like, Fox?", Laid(1.2f, 0, [Fox(-330), Waits(430, Pose.Bow)], Plate(-330, 420))),
            ("fox proud", "Something healthy, please.", Laid(1.7f, -200, [Fox(-60, Pose.Promise, null, 1.6f)], Plate(-60, 560))),
            (Waiter, "Very good. Vegetable soup?", Laid(1.4f, 200, [Waits(-520)], Bowl(230, 620, Soup(230, "#FFB765", "#F08A3C"), Greens(230, 50)))),
            ("fox", "Yes. But without the vegetables.", Laid(1.4f, -100, [Fox(-500, Pose.Refuse)], Bowl(260, 620, Soup(260, "#FFB765", "#F08A3C"), Greens(260, 50).Moves(0, 700, .8f, 1)))),
            (Waiter + " surprised", "That's water, sir.", Laid(1.5f, 100, [Waits(-500, Pose.Shrug)], Bowl(230, 620, Soup(230, "#9FE0FF", "#58BFFF")), Pic("💧", 230, 230, 190).Moves(230, 40, .3f, .5f).Leaves(.8f))),
            ("fox happy", "Then warm water, with a strawberry cake in it.", Laid(1.5f, -100, [Fox(-520, Pose.Cheer)], Bowl(230, 620, Soup(230, "#9FE0FF", "#58BFFF"), Pic("🍰", 230, 400, 330).Moves(230, 120, .4f, .6f)))),
            ("bear laughs", "Is cake healthy?", Laid(1.3f, 200, [Friend("bear", -430, Pose.Laugh, 1.3f, -500)], Plate(260), Cake(260, 560))),
            ("fox", "The strawberry is!", Laid(1.6f, 0, [Fox(-300, Pose.Eat, "🍓", 1.5f)], Plate(400, 520), Cake(400))),
            ("fox surprised", "Mmm! Can I have a plate of these, without the cake?",
                Laid(1.3f, -100, [Fox(-480, Pose.Cheer), Friend("bear", 620, Pose.Eat, 1.1f, -500, "🍰")], Plate(60, 640),
                    AsOne(Enumerable.Range(0, 9).Select(i => Pic("🍓", 60 + (i < 4 ? i * 130 - 195 : i < 7 ? (i - 5) * 130 : i * 130 - 975), -190 + (i < 4 ? 0 : i < 7 ? 110 : 220), 170))))))
            .Speaks(Waiter, with: "dad");
    }

    /// <summary>
    /// Ten riddles like those of V4, but each with four ways, so all pictures are drawn at .8. The
    /// quiz is wrapped in a counter together with a page at the station, and Fox has the last word
    /// there.
    /// </summary>
    public Node V8()
    {
        // Names in ways are those that Look knows. "sweets" has no case of its own but is what
        // Look draws for any other name, so a misspelt way would appear as sweets. "lifts" always
        // shows Bear with his weights, whatever the turn. In the riddle about the snack, turn 3
        // shows the lunch box instead of somebody eating, as Mouse and Elephant come only
        // afterwards. The last riddle gets its shoes through the word "door" in its line.
        var quiz = AskOnPages(Place.Market, "mouse",
            Asked(0, Place.Market, -160, "They grow on a farm, and they make you strong.", "vegetables", "Crunch! The germs don't like that.", ["sweets", "vegetables", "soap", "water"],
                Friend("rabbit", -380, Pose.Eat, 1.45f, holds: "🥕").Feels(Feeling.Yummy), Pic("🥦", 60, -170, 380), Leaving(330, -200, 2, 270)),
            Asked(1, Place.Garden, 160, "After it you're hot and tired, but you feel great!", "exercise", "The germs are out of breath.", ["exercise", "vegetables", "snack", "soap"],
                Friend("bear", -330, Pose.Run, 1.35f).FacingRight().Moves(330, Ground, .1f, 2.2f),
                Little(-780, -210, 330, mood: Frightened).Moves(-330, -210, .1f, 2.6f), Pic("💦", -640, 90, 190).Moves(-190, 90, .1f, 2.6f)),
            Asked(2, Place.Bathroom, 0, "It slips out of your wet hands.", "soap", "Whee! It's a sledge for germs.", ["water", "habit", "soap", "sweets"],
                Friend("fox", -560, Pose.Cheer, 1.3f).FacingRight().Feels(Feeling.Surprised),
                AsOne(Pic("🧼", 250, -190, 430).Floating(), Little(230, 110, 390), Pic("🫧", 600, 30, 260)).Moves(170, 70, .1f, .9f).Turned(12)),
            Asked(1, Place.Bathroom, -160, "They come with a sneeze and run from soap.", "germs", "Run, little ones! Here comes the soap!", ["germs", "lifts", "sweets", "snack"],
                Pic("🧼", -900, -60, 620).Floating().Moves(-480, -60, .1f, 1), AsOne(SideBySide(3, 330).Select((x, i) => Little(390 + x, -190 + i % 2 * 230, 340, "🧳").Bobs(30, 60, .1f + i * .2f).Bobs(30, 60, 1 + i * .2f)))),
            Asked(0, Place.Room, 160, "Your body needs ten hours of it every night.", "sleep", "Shh! Even the germ is asleep.", ["snack", "sleep", "exercise", "water"],
                Friend("jun", -120, Pose.SleepInBed, 1.4f), Pic("💤", 60, 300, 230).Bobs(0, 40, .1f), Little(590, -190, 330).Turned(70), Pic("💤", 690, 90, 190).Bobs(0, 40, .4f)),
            Asked(1, Place.Kitchen, 160, "They're sweet and sticky, and Fox wants them all day.", "sweets", "And the germs want Fox!", ["soap", "vegetables", "sweets", "water"],
                Friend("fox", -100, Pose.Eat, 1.45f, holds: "🍭").Feels(Feeling.Yummy), Little(-640, -130, 390).Bobs(60, 0, .2f), Little(480, -170, 330).Bobs(-60, 0, .4f), Little(740, 60, 290).Bobs(-60, 0, .6f)),
            Asked(0, Place.Bedroom, -160, "There's lots of it in the forest and by the sea. Breathe in!", "fresh air", "Hold on to your hat, Mei!", ["fresh air", "sleep", "water", "exercise"],
                Pic(FreshAir, -340, 80, 860), Friend("mei", 330, Pose.Head, 1.4f).Feels(Feeling.Surprised), Pic("🎩", 330, 330, 270).Moves(730, 250, .6f, 1).Turns(200, .6f, 1),
                Pic("🍃", -100, 200, 260).Moves(60, -20, .1f, 1.4f), Pic("🍃", -200, -100, 210).Moves(0, -250, .3f, 1.4f)),
            Asked(3, Place.Classroom, 0, "It's small and healthy, and you eat it at break.", "snack", "The apple for me, the banana for Elephant!", ["sweets", "habit", "snack", "water"],
                Friend("mouse", -560, Pose.Hold, .95f, holds: "🍎"), Friend("🐘", 200, Pose.Hold, 2.1f, holds: "🍌")),
            Asked(2, Place.Restaurant, 0, "It has no sugar and no colour, and it's the best drink.", "water", "No sugar? The germs are leaving.", ["milk", "juice", "water", "cocoa"],
                Friend("mei", -430, Pose.Drink, 1.45f, holds: "🥛"), Glass(0, -110, 440), Leaving(360, -200, 2, 260)),
            Asked(1, Place.LivingRoom, 160, "Take them off at the door, every day! What is that?", "habit", "A good habit! But whose are the little red ones?", ["snack", "exercise", "habit", "sleep"],
                Shoes(-420).Sized(1.15f), Friend("rabbit", 60, Pose.Shrug, 1.35f), Little(560, -120, 400), Pic("👠", 480, -340, 130), Pic("👠", 620, -340, 130)));
        // The three germs wear different hats because Little works the hat out from x + size. At
        // -380 with 260 that is 120 without its sign, then 12, and 0 is left after dividing by 6:
        // the top hat. The next two give 13 and 38, which leave 1 and 2: the straw hat and the
        // cap. Moving a germ can change its hat.
        return WithCounter(quiz, Page(Place.Station,
            Pic("🚂", 560, -110, 620),
            AsOne(Enumerable.Range(0, 3).Select(i => Little(-380 + i * 250, -200, 260, "🧳").Bobs(0, 30, i * .2f))),
            Friend("fox", -680, Pose.Wave, 1.1f)))
            .Ends("fox", "Goodbye, germs! Please don't write.");
    }
}
