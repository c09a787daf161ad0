/*
 * Draws the argument about a class pet and the talk about tea and juice, one as a story in steps
 * and one as a talk in pictures. Each public method lists its lines in speaking order, with a
 * scene beside each line, and passes them to a shared builder. Private helpers draw what comes
 * back in several scenes, such as the classroom floor, the posters, the rope pullers and the
 * basket. Within a scene, later pieces cover earlier ones, so the order in a list is part of the
 * drawing. The two methods share no state.
 */
namespace Kestova.Camps;

// The class argues about pets, and flies with tea and juice.
public sealed partial class C12_L14
{
    /// <summary>Much of the floor is seen, and the chalk line that runs along it to us.</summary>
    static Node Floor(params IEnumerable<IPiece?> with) => View(Place.Classroom, 1.5f, 0, 250, [Cut("M -34 0 H 34 L 130 470 H -130 Z", 6, Color.White, "#F2F4FA").At(0, -84), .. with]);

    /// <summary>
    /// The picture is .8 of the card, so a card of 280 holds an animal of 224. In the last scene of
    /// V1 a card of 190 is put at y -95, half its height, inside its own group. Its upper edge then
    /// lies at the middle of that group, and Turned swings the card from there as if it hung on a
    /// nail.
    /// </summary>
    static Node Poster(Sprite who, float x, float y, float size) => AsOne(Box(x, y, size, size, 20, "#FFFDF5", "#FFE9B8"), Pic(who, x, y, size * .8f));

    /// <summary>Only his head and his paws look out of the box.</summary>
    static Node Boxed(float x, float y, float size, Sprite who) => AsOne(
        Pic("open-box", x, y, size).Floating(),
        Pic(who, x, y + size * .05f, size * .6f),
        Pic("front of the open box", x, y, size).Floating());

    /// <summary>They pull at one rope, and two are stronger than one.</summary>
    static Node Puller(string who, float x, float size, Feeling feels) => Friend(who, x, Pose.Pull, size, -430, "empty hands").AtIt().Feels(feels);

    /// <summary>
    /// Twelve steps, of which the tug of war holds two lines. From the bear's newspaper on, the
    /// scenes are set in the evening, so the quarrel seems to last all day. In the tug of war the
    /// pullers and the bow are one group, and Moves shifts them together; moved one by one, they
    /// would lose their grip on the rope. The scraps of homework take their height and turn from
    /// their index: scrap 1 lies at (170, -270), turned by 70.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [("owl", "We can have one class pet. Cats here, dogs there!",
            Floor(Poster("🐱", -330, 250, 280), Poster("🐶", 330, 250, 280), Friend("owl", 0, Pose.Shrug, 1, -120), Friend("rabbit", -620, Pose.Cheer, 1.25f, -440), Friend("fox", 620, Pose.Cheer, 1.25f, -440)))],
        [("rabbit happy", "I think that cats are better than dogs. They're quiet.",
            View(Place.Classroom, Mood.Day, 1.6f, Friend("rabbit", -360, Pose.Hush, 1.35f, -480), Friend("🐈", 380, Pose.Sleep, 1.7f, -380), Pic("💤", 330, 160, 260).Comes(.6f)))],
        [("fox", "I don't agree, because dogs can help people.",
            View(Place.Street, Mood.Day, 1.3f, AsOne(SideBySide(7, 290).Select(x => Cut("M -90 0 H 60 L 110 90 H -100 Z", 6, Color.White).At(x, -290))),
                Pic("🦮", -500, -110, 620).Moves(-560, -110, .2f, 1.5f), Friend("grandpa", -40, Pose.Walk, 1.3f, -400).PutsOn("🕶️").Moves(-100, -400, .2f, 1.5f), Friend("fox", 620, Pose.Explain, 1.35f, -430)))],
        [("mei friendly", "You're right about that.",
            Floor(Friend("rabbit", -640, Pose.Mouth, 1.25f, -440).Feels(Feeling.Surprised), Friend("mei", -200, Pose.Jump, 1.2f, -330).Moves(-20, -260, .2f, .8f), Friend("fox", 720, Pose.Beckon, 1.25f, -440), Pic("🦮", 370, -230, 400)))],
        [("jun angry", "But a dog ate my homework!",
            View(Place.Classroom, Mood.Day, 1.7f, Friend("jun", -400, Pose.Point, 1.6f, -520).FacingRight(), Friend("🐕", 400, Pose.Sit, 1.7f, -420).Feels(Feeling.Worried), Pic(Homework, 400, -150, 300).Turned(8), AsOne(new[] { 60f, 170, 640, 760 }.Select((x, i) => Pic(Homework, x, -310 + i % 2 * 40, 110).Turned(i * 70)))))],
        [("panda tired", "I've changed my mind four times. My feet hurt.",
            Floor(AsOne(Enumerable.Range(0, 20).Select(i => Footprint(-800 + i % 5 * 190 + i / 5 % 2 * 60, -130 - i / 5 * 78 + i % 2 * 26, i / 5 % 2 == 0))),
                Friend("panda", 460, Pose.SitOnTheGround, 1.6f, -420).Feels(Feeling.Tired).Dressed(shoes: "#F2554F"), Pic("💨", 210, -190, 190).Turned(90).Bobs(0, 40, .2f), Pic("💨", 710, -190, 190).Turned(90).Bobs(0, 40, .5f)))],
        [("bear angry", "I'm against cats. They sit on my newspaper!",
            View(Place.LivingRoom, Mood.Evening, 1.6f, Friend("bear", -350, Pose.Pull, 1.5f, -470).AtIt().FacingRight().Feels(Feeling.Angry), NearTable(-115), Newspaper(170, -240), Cut("M 0 0 L -150 210 L 230 100 Z", 12, "#FFFDF5", "#DDE1EC").At(-190, -50), Friend("🐈", 300, Pose.Sleep, 1.75f, -290)))],
        [("rabbit shouts", "Cats!", View(Place.Classroom, Mood.Evening, 1.5f, AsOne(Puller("mei", -620, 1.2f, Feeling.Effort), Puller("rabbit", -250, 1.45f, Feeling.Shouts), Puller("fox", 470, 1.35f, Feeling.Surprised), Pic("🎀", 110, -150, 210)).Moves(15, 0, .2f, .8f))),
            ("fox shouts", "Dogs!", View(Place.Classroom, Mood.Evening, 1.8f, AsOne(Puller("rabbit", -480, 1.3f, Feeling.Surprised), Puller("fox", 240, 1.45f, Feeling.Shouts), Puller("bear", 640, 1.25f, Feeling.Effort), Pic("🎀", -120, -150, 210)).Moves(-30, 0, .2f, .8f)))],
        [("mouse shy", "May I say something?",
            View(Place.Classroom, Mood.Evening, 1.2f, Friend("rabbit", -600, Pose.SitOnTheGround, 1.35f, -420).Feels(Feeling.Surprised), Friend("fox", 600, Pose.SitOnTheGround, 1.35f, -420).Feels(Feeling.Surprised), Table(0, -400, 620, 250), Friend("mouse", -90, Pose.PointUp, 1.35f, -160), Pic("📦", 180, -60, 210), Stroke("M 0 0 C 70 -70 130 60 250 0", 24, "#D9A05C", "#A9703F").At(-500, -310), Stroke("M 0 0 C -70 -70 -130 60 -250 0", 24, "#D9A05C", "#A9703F").At(480, -310)))],
        [("mouse happy", "This is Hugo. He needs a home.",
            View(Place.Classroom, Mood.Evening, 1.8f, Friend("mouse", -480, Pose.Point, 1.9f, -460).FacingRight(), Glow(300, 60, 1300), Boxed(300, -100, 860, Hugo).Bobs(0, 24, .5f)))],
        [("mei surprised", "Ooooh!",
            View(Place.Classroom, Mood.Evening, 2.3f, Friend("rabbit", -740, Pose.Ask, 1.25f, -460).FacingRight().Feels(Feeling.Surprised), Friend("mei", -340, Pose.Mouth, 1.05f, -420).Feels(Feeling.Surprised), Friend("fox", 370, Pose.Mouth, 1.2f, -420).Feels(Feeling.Surprised), Friend("bear", 740, Pose.Ask, 1.2f, -460).Feels(Feeling.Surprised), NearTable(-215), Pic(Hugo, 10, -50, 520)))],
        [("owl laughs", "Have you all changed your minds? A hamster, then!",
            View(Place.Classroom, Mood.Evening, 1.2f, Text("HUGO", 170, -60, 330, 800, color: Color.White, weight: 800), Friend("owl", -660, Pose.Laugh, 1.3f, -420).FacingRight(), Friend("rabbit", 440, Pose.Cheer, 1.1f, -400), Friend("fox", 780, Pose.Cheer, 1.1f, -400),
                Pic(Full, -90, -110, 620), AsOne(Poster("🐱", 0, -95, 190)).At(-185, -60).Turned(8), AsOne(Poster("🐶", 0, -95, 190)).At(5, -60).Turned(-8)))]);

    /// <summary>
    /// The small oval lies 58 behind the large one, so it is on the left when the walker goes
    /// right. V1 lays twenty prints in four rows of five, one row for each time the panda changed
    /// her mind, and the direction flips from row to row. Print 7 is the third in the second row:
    /// it lies at (-360, -182) and points left, with its small oval at x -302.
    /// </summary>
    static Node Footprint(float x, float y, bool goesRight) => AsOne(Oval(x, y, 74, 34, "#8F5C33"), Oval(x + (goesRight ? -58 : 58), y, 34, 28, "#8F5C33"));

    // Lines, a photo, and the fold in the middle.
    static Node Newspaper(float x, float y) => Group("newspaper", x, y, 0, 0, Cut("M -400 -90 H 400 L 540 110 H -540 Z", 8, "#FFFDF5", "#E4E7EF"), Stroke("M 0 -86 V 106", 6, "#B9BFCE"),
        AsOne(new[] { -1, 1 }.SelectMany(side => Enumerable.Range(0, 5).Select(i => Stroke($"M {side * 40} {-60 + i * 36} H {side * (370 + i * 25)}", 10, "#9AA2B5")))));

    /// <summary>
    /// Aloft gets a lean, and its sign and size do three things: they shift the view by 30 for each
    /// degree, choose the sides of the two clouds and turn the basket. With -9 the view shifts by
    /// -270 and the clouds stand at 640 and -330. The friends are listed after the two side posts
    /// and before the woven front, so the front hides their feet, and they tilt with the basket
    /// because they are in its group. A row of the weave has 17 pieces, an odd number, so flat and
    /// upright ones alternate from row to row, too.
    /// </summary>
    public Node V2()
    {
        // The fox starts with it, and the owl has it in the last two lines. Both take it from
        // here, so it can be seen as the same drink.
        const string juice = "🧃";
        // This is the colour of spilt tea, shared by the stream, the drops, the splashes and the
        // stain, so that they match. The cup itself is the picture "tea", written in quotes in the
        // scenes; the two are easy to mix up.
        const string tea = "#8A4B1E";
        // High above the hills, the basket rocks, and so does what they drink.
        static Node Aloft(float lean, Mood hour, params IEnumerable<IPiece?> with) => View(Place.Mountains, hour, 1.6f, lean * 30, -260,
            Pic("☁️", lean > 0 ? -640 : 640, 330, 420), Pic("☁️", lean > 0 ? 330 : -330, 60, 300),
            Group("basket", 0, 0, 0, 0, [Box(-900, 200, 26, 1200, 6, "#A9704A"), Box(900, 200, 26, 1200, 6, "#A9704A"), .. with,
                Box(0, -480, 2300, 520, 0, "#D9985A", "#A9703F"), AsOne(InRows(85, 17, 128, 62, 0, -390).Select((at, i) => i % 2 == 0 ? Box(at.X, at.Y, 150, 46, 20, "#F3C88E", "#DFA463") : Box(at.X, at.Y, 46, 76, 20, "#E9B474", "#CF9250"))), Box(0, -220, 2300, 56, 28, "#B97B45", "#8F582C")]).Turned(lean));
        // It isn't fastened to the owl. A scene must list it after her and give it her x, as with
        // 400 and 400 or -100 and -100; whoever moves her must move the stain as well.
        static Node Stain(float x, float y) => AsOne(Oval(x, y, 190, 110, tea), Oval(x + 60, y - 60, 40, 120, tea), Oval(x - 14, y - 76, 36, 150, tea), Oval(x - 70, y - 50, 34, 90, tea), Oval(x - 40, y + 20, 50, 20, "#D9A06A"));
        // Fourteen drops start at (0, 100) and fly apart. The multiplication and the remainder
        // come before the sum, so the heights look scattered but stay from 130 to 429. Drop 5 is
        // 90 wide, has the colour of tea and ends at (-150, 165), because 335 leaves 35. Each drop
        // starts .02 after the one before.
        Node Splashes() => AsOne(Enumerable.Range(0, 14).Select(i => Oval(0, 100, 50 + i % 3 * 20, 50 + i % 3 * 20, i % 2 == 0 ? "#FFA53D" : tea).Moves(-650 + i * 100, 130 + i * 67 % 300, .1f + i * .02f, .5f)));
        // The opening scene has no speaker and the strongest lean, -9. The stain follows the
        // story: the owl spills in her first line, and it is drawn in the two scenes after that.
        // In the fox's first line a tuple gives x, y and width of a drop, and the height is .8 of
        // the width, so 120 becomes 96.
        return TalkInPictures(
            Aloft(-9, Mood.Evening, Friend("fox", -400, Pose.Laugh, 1.45f, -430), Friend("owl", 400, Pose.Laugh, 1.6f, -430), Stain(400, -60), Splashes(), Pic("tea", -60, 130, 260).Turned(130), Pic(juice, 110, 330, 240).Turned(-120)),
            ("fox happy", "I think that juice is better than tea.",
                Aloft(-3, Mood.Day, Friend("fox", -430, Pose.Drink, 1.45f, -430, juice), Friend("owl", 480, Pose.Head, 1.45f, -430).Feels(Feeling.Surprised), Stroke("M 0 0 C 130 -250 430 -260 600 -30", 30, "#FFA53D", "#F0831E").At(-170, 215), AsOne(new[] { (430f, 235f, 120f), (340, 260, 50), (540, 270, 60), (390, 330, 40), (500, 340, 46) }.Select(at => Oval(at.Item1, at.Item2, at.Item3, at.Item3 * .8f, "#FFA53D", "#F0831E"))))),
            ("owl friendly", "I disagree. Tea is warm, and it never stains my dress.",
                Aloft(6, Mood.Day, Friend("owl", 60, Pose.Drink, 1.75f, -470, "tea"), Stroke("M 0 0 Q 90 20 110 170", 30, tea).At(-150, 30), Oval(-30, -150, 150, 60, tea), Oval(-60, -60, 50, 70, tea).Moves(-10, -170, .3f, 1.6f))),
            ("fox laughs", "You're right about … oh. Look down!",
                Aloft(-4, Mood.Day, Friend("fox", -440, Pose.Point, 1.45f, -430).FacingRight(), Friend("owl", 420, Pose.Stand, 1.65f, -430).Feels(Feeling.Surprised).Looks(0, -10), Stain(420, -60))),
            ("owl shy", "Well, perhaps I've changed my mind.",
                Aloft(3, Mood.Evening, Friend("owl", -100, Pose.Think, 1.75f, -460), Stain(-100, -70), Pic("tea", 520, -90, 330))),
            ("fox yummy", "Wait! With honey I prefer tea!",
                Aloft(-2, Mood.Evening, Friend("fox", -280, Pose.Hold, 1.35f, -325, "🍯").FacingRight(), Pic("tea", 400, -60, 400).Floating(), Stroke("M 0 0 C 130 -130 330 -160 560 60", 22, "#FFC93C", "#EFA21E").At(-190, 70))),
            ("owl happy", "Have you changed your mind, too? Let's swap!",
                Aloft(5, Mood.Evening, Friend("fox", -300, Pose.Hold, 1.3f, -290, "tea").FacingRight(), Friend("owl", 300, Pose.Hold, 1.5f, -330, juice))),
            ("fox happy", "That's fair!",
                Aloft(-5, Mood.Evening, Friend("fox", -380, Pose.Drink, 1.45f, -430, "tea"), Friend("owl", 420, Pose.Drink, 1.6f, -430, juice))));
    }
}
