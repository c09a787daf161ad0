/*
 * Builds two parts of the lesson: counting children with five number buttons, and a yes-or-no quiz
 * about Jun's face and body. V7 and V8 each fill the public fields of a script component, build a
 * scene around it and add buttons that call back into it. From then on the script runs the part
 * and finds pictures and buttons by index, so their order is a contract between both sides. The
 * smaller methods compose the pictures: Counted marks who is asked for, and Ringed and Marked put
 * a ring on Jun.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Children are counted wherever they play, and a ladybird walks over Jun in the snow.
public sealed partial class C1_L03
{
    /// <summary>
    /// The questions ask for girls, for boys or for both, so swapping a girl for a boy in a picture
    /// can change the right answer.
    /// </summary>
    const string Ann = "👧🏻", Lily = "👧🏽", Zuri = "👧🏿", Ben = "👦🏻", Sami = "👦🏽", Kofi = "👦🏿", Tom = "👦🏼";

    /// <summary>
    /// C1_L03_V7 keeps the right answers as zero-based button numbers, apart from the pictures, so
    /// Counted must hold one child more than Right. In sections 5 to 8 these are 2, 4, 1 and 5
    /// children for Right 1, 3, 0 and 4. Whoever changes a group here has to change the script,
    /// too.
    /// </summary>
    public Node V7()
    {
        // The three lists share the button number, 0 to 4, as their index. A click on the button
        // marked 4 has number 3 and speaks the entries 0 to 3 of clipButtonList.
        var part = new C1_L03_V7
        {
            clipButtonList = Spoken(Counting.Numbers[..5]),
            clipYes = Spoken("Yes!"),
            clipNo = Spoken("No."),
            buttonNormalSprites = [.. Enumerable.Repeat<Sprite>("🔵", 5)],
            buttonPressedSprites = [.. Enumerable.Repeat<Sprite>("🟡", 5)],
        };
        // The place in this list is the section number. Sections 0 and 1 share one picture: with 0
        // the hops are 0 high, with .65 they are 78, and the last values given to Bobs become .1,
        // .75 and 1.4, close to the pace at which the script counts in section 1.
        var scene = Scene(part,
            OnThePlayground(0), OnThePlayground(.65f), FromBelow(), OnTheNumber(), ReadyToCount(), AtSchool(), InThePark(), AtTheBeach(), OnTheSledge());
        // The label is i + 1, but the click hands over i, because the script looks up
        // buttonParent[number] with it. The Picture sits on the button's own group, where Press
        // swaps its sprite.
        part.buttonParent = scene.Add(Group("numbers", 0, 430, 1100, 170, SideBySide(5, 200).Select((x, i) =>
            Group($"number {i + 1}", x, 0, 150, 150, new Picture("🔵"), Text($"{i + 1}", 92, 0, 4, 140, 140, Color.White, weight: 800)).Calls(part.ClickNumberButton, i))));
        Tell(part,
            "Look! Girls! Let's count.", "One, two, three.", "Three girls! Hello, girls!", "This is number three.",
            "Now you! Are you ready?", "Look at the children.", "Here are more children.", "They are at the beach.",
            "Brr! They're in the snow.");
        return On(Place.Snow, scene);
    }

    /// <summary>Those who are asked for, in the order of counting. Whoever is counted gets a number over the head.</summary>
    static Node Counted(params IReadOnlyList<Node> children) => Group("counted", 0, 0, World.Width, World.Height,
    [
        .. children,
        Group("digits", 0, 0, World.Width, World.Height, children.Select((child, i) =>
            Later(Group("digit", child.Position.X, Math.Min(child.Position.Y + child.Height * 1.16f, 320), 130, 130,
                new PopUp(), Oval(0, 0, 130, 130, "#FFD23F", "#F5A623"), Text($"{i + 1}", 100, 0, 4, 130, 130, Color.White, weight: 800))))),
    ]);

    /// <summary>A dog wants to play with them, too, wherever they are.</summary>
    static Node Dog(float x, float y, float size, Pose pose = Pose.Cheer) => Answered(Friend("🐕", x, pose, size, y));

    /// <summary>
    /// Hidden at first. When a button lights up in the quiz, C1_L03_V8 calls
    /// ComesWhenAnswered.Below for the current picture, which finds this component at any depth and
    /// sets Active to !goes, here true.
    /// </summary>
    static Node Answered(Node thing) => Later(thing.With(new ComesWhenAnswered(), new Springy()));

    // While they are counted they hop, one after the other.
    static Node OnThePlayground(float hops) => View(new(Place.Playground, Mood.Day), 1.3f, 100, 60,
        Counted(
            Friend(Ann, -670, Pose.Sit, .95f, -290).Bobs(0, Math.Min(1, hops) * 120, .1f),
            Friend(Lily, -20, Pose.SitOnTheGround, 1.2f, -330).Bobs(0, Math.Min(1, hops) * 120, .1f + hops),
            Friend(Zuri, 560, Pose.Kick, 1.1f, -290).Bobs(0, Math.Min(1, hops) * 120, .1f + 2 * hops)),
        Near("wildflowers", 860, -430, 700));

    // They bend over us.
    static Node FromBelow() => View(new(Place.Playground, Mood.Day), 1.8f, 0, -420,
        Counted(
            Friend(Ann, -610, Pose.Wave, 1.6f, -680).FacingRight().Turned(-9),
            Friend(Zuri, 610, Pose.Wave, 1.6f, -680).Turned(9),
            Friend(Lily, 0, Pose.Stand, 1.55f, -740).Feels(Feeling.Laughs)));

    /// <summary>
    /// Nobody is asked for, so nothing is Counted. Meanwhile the script shows the button with index
    /// 2, marked 3, as pressed.
    /// </summary>
    static Node OnTheNumber() => View(new(Place.Playground, Mood.Evening), 1.4f, 200, 40,
        Text("3", 560, 20, -150, 700, 900, "#FF8A3D", weight: 800),
        Friend(Lily, 30, Pose.Sit, .55f, -20),
        Friend(Ann, -420, Pose.Push, 1, -330).AtIt().FacingRight(),
        Friend(Zuri, 440, Pose.Push, 1, -330).AtIt());

    static Node ReadyToCount() => View(new(Place.Playground, Mood.Evening), 1.7f, -300, 60,
        Friend("mei", 560, Pose.Clap, 1.2f, -400),
        Friend("fox", -180, Pose.Point, 1.7f, -720).Feels(Feeling.Happy));

    /// <summary>
    /// Sami stays outside Counted because the question is about girls. Ann and Zuri make two, which
    /// is Right 1.
    /// </summary>
    static Node AtSchool() => View(new(Place.SchoolYard, Mood.Day), 1.25f, 0, 40,
        Friend(Sami, 20, Pose.Read, .95f, -300),
        Counted(Friend(Ann, -480, Pose.Wave, 1.2f, -430).FacingRight(), Friend(Zuri, 520, Pose.Stand, 1.2f, -430)),
        Pic("scenery/bush", -500, -350, 680).Floating(),
        Pic("scenery/bush", 540, -350, 680).Floating(),
        Dog(20, -390, .8f));

    /// <summary>
    /// Lily is left out, as boys are asked for. The crown has the x of the oak and comes after Ben,
    /// so that he sits among the leaves.
    /// </summary>
    static Node InThePark() => View(new(Place.Park, Mood.Evening), 1.2f, 0, 40,
        Pic("scenery/oak", -640, 20, 900),
        Pic("scenery/bench", 90, -190, 620),
        Friend(Lily, 730, Pose.Eat, .95f, -340, holds: "🍦"),
        Counted(
            Friend(Ben, -640, Pose.Wave, .8f, -90),
            Friend(Sami, -330, Pose.Jump, .9f, -350).FacingRight(),
            Friend(Kofi, -40, Pose.Sit, .9f, -250),
            Friend(Tom, 240, Pose.Sit, .9f, -250)),
        Pic("scenery/crown", -640, -60, 380).Floating(),
        Dog(480, -390, .8f, Pose.Sit).FacingRight());

    /// <summary>
    /// The boat front and the swell follow Kofi and Ben, so the boys are seen in the boat and not
    /// before it. Lily is the only girl.
    /// </summary>
    static Node AtTheBeach() => View(new(Place.Beach, Mood.Day), 1.2f, 0, 40,
        Friend(Kofi, -560, Pose.Cheer, .62f, 20).InAHole(),
        Friend(Ben, -350, Pose.Cheer, .62f, 20).InAHole(),
        Pic("scenery/rowing boat front", -450, 20, 600).Floating(),
        Stretched("scenery/swell", -450, -95, 760, 130),
        Friend(Sami, 690, Pose.Dig, 1, -330),
        Counted(Friend(Lily, 160, Pose.SitOnTheGround, 1.4f, -390)),
        Dog(-420, -390, .9f));

    // All on one sledge, and it goes down.
    static Node OnTheSledge()
    {
        // Zip ends with the shorter list, so a sixth rider would vanish without an error unless
        // the 5 in SideBySide grows with it.
        string[] riders = [Ann, Sami, Zuri, Ben, Lily];
        // Riders and sledge are separate groups with the same turn of -6, and must be tilted
        // together. The trees stand from 700 to 700 + 4 * 1500 = 6700, so the long way to -8600
        // brings the last one to -1900.
        return View(new(Place.Snow, Mood.Snow), 1.3f, 100, 60,
            Counted([.. riders.Zip(SideBySide(5, 270), (who, x) => Friend(who, x, Pose.Sit, .95f, -270).Wears(Clothes.Scarf))]).At(0, -40).Turned(-6),
            AsOne(
                Box(0, 0, 1480, 130, 50, "#F0584A", "#B93327"),
                Stroke("M -760 90 H 700 Q 850 90 850 -30 Q 840 -90 780 -80", 34, "#B97B4B", "#7E4A2C")).At(0, -250).Turned(-6),
            // Trees fly past.
            AsOne([.. Enumerable.Range(0, 5).Select(i => Near("fir snow", 700 + i * 1500, -330 - i % 2 * 60, 620))]).Moves(-8600, 0, 0, 14),
            Dog(-760, -330, .8f, Pose.Jump).FacingRight());
    }

    /// <summary>
    /// The list is split at 7 both here and in C1_L03_V8, so a new window picture moves that border
    /// in both. Yes tells whether the ring fits the question: the spot (-41, 71) is right for the
    /// nose in the first row and wrong for the eye in the fifth.
    /// </summary>
    public Node V8()
    {
        (string Line, bool Yes, Node Picture)[] questions =
        [
            ("Look, a ladybird! Is this his nose?", true, AtTheWindow(Mood.Day, Ringed(Jun(1.9f), -41, 71, 70, Pic("🌸", -130, -90, 200)))),
            ("Jun can see you! Is this his mouth?", false, AtTheWindow(Mood.Day, AsOne(Ringed(Jun(1.7f).Looks(0, 1), 4, 90, 92, Pic("🕶️", -66, 0, 330)), Frost()))),
            ("Buzz! A bee! Is this his ear?", true, AtTheWindow(Mood.Day, Ringed(Jun(1.9f).Feels(Feeling.Surprised).Looks(8), 106, 87, 76, Pic("🌺", 20, 75, 170)), Pic("🐝", 700, 330, 170).Moves(330, 230, .1f, 1))),
            ("Yummy! Is this his mouth?", true, AtTheWindow(Mood.Evening, Ringed(Jun(2.1f).Feels(Feeling.Yummy), -39, 40, 96, Pic("🍪", -10, -150, 180)), Pic("🍓", -420, -110, 230).Moves(-270, -70, .1f, 1))),
            ("Achoo! Is this his eye?", false, AtTheWindow(Mood.Evening, Ringed(Jun(1.9f).Feels(Feeling.Sneezes), -41, 71, 70, Pic("tissue", -70, -150, 230)), Pic("💨", -330, -60, 220).Comes(.4f))),
            ("Here is his hat. Is this his head?", true, AtTheWindow(Mood.Evening, Ringed(Jun(1.5f), 0, 110, 290, Pic("🎩", 0, 210, 330)), Pic("🎩", 380, -210, 300).Floating().Turned(12).With(new ComesWhenAnswered { goes = true }))),
            ("He can hear you! Is this his nose?", false, AtTheWindow(Mood.Night, Ringed(Jun(2).Looks(8), 106, 87, 76, Pic("🎵", 60, 130, 170)))),
            ("Jump! Is this his knee?", true, InTheSnow(Mood.Day, 1.4f, Marked(Friend("jun", 0, Pose.Stand, 1.45f, -420), -46, 86, 90, Pic("⚽", -150, 10, 190)).Bobs(0, 110, .2f).Bobs(0, 110, 1.2f))),
            ("Brr! Is this his toe?", false, InTheSnow(Mood.Snow, 2, Marked(Friend("jun", 0, Pose.Stand, 1.9f, -760).Feels(Feeling.Scared).Trembles(), -70, 228, 84, Pic("🐦", -20, 80, 220)))),
            ("A snowball! Is this his shoulder?", true, InTheSnow(Mood.Evening, 1.4f, OnBody(Friend("jun", 0, Pose.Stand, 1.9f, -650).Feels(Feeling.Surprised), -88, 215, Ring(150, Pic("❄️", -70, 90, 240))),
                Oval(-720, 300, 130, 130, "#FFFFFF", "#CFE3F7").Moves(-285, -95, .3f, .6f).Sounds("fx:bounce", .9f))),
        ];
        // First he looks out of a window, then he stands outside.
        static Node Pictures(IEnumerable<Node> pictures) => Group("picture", 0, 0, World.Width, World.Height, Group("rings", 0, 0, World.Width, World.Height, pictures));
        // Yes becomes 0 and No becomes 1, the same numbers that the buttons pass to
        // ClickYesNoButton and that index both sprite lists.
        var part = new C1_L03_V8
        {
            rightAnswerIdxList = [.. questions.Select(q => q.Yes ? 0 : 1)],
            problems = [.. questions.Select(q => Ask(q.Line))],
            buttonNormalSprites = ["🟢", "🔴"],
            buttonHighlightSprites = ["🟡", "🟡"],
        };
        // These have to be the first two nodes of the scene, because the script reads them as
        // Node[0] and Node[1]. It swaps them when questionNum reaches 7, and then question 8 is
        // child 8 - 7 = 1 of the second group.
        var scene = Scene(part, Pictures(questions[..7].Select(q => q.Picture)), Later(Pictures(questions[7..].Select(q => q.Picture))));
        Node Answer(int i, string word) => scene.Add(Later(Group(word, 740, 170 - i * 290, 270, 270,
            new Picture(part.buttonNormalSprites[i]),
            Text(word, 92, 0, 0, 250, 140, Color.White, weight: 800))));
        // Answer adds each button to the scene, hidden until StartQuiz. The script keeps its
        // Picture, whose sprite it changes, and reaches the button itself through that Picture's
        // Node.
        part.buttons = [.. new[] { "Yes", "No" }.Select((word, i) => Answer(i, word).Calls(part.ClickYesNoButton, i).Get<Picture>()!)];
        scene.Add(Host());
        return On(Place.Snow, WithCounter(scene, part, Grows.Snowman));
    }

    static Node Jun(float size) => CloseUp("jun", size, 0, 90).Wears(Clothes.Scarf);

    /// <summary>
    /// The ring is measured for a friend 500 high and grows with him: 70 becomes 70 * 950 / 500 =
    /// 133 at a height of 950.
    /// </summary>
    static Node Ringed(Node friend, float x, float y, float size, Node then) => OnHead(friend, x, y, Ring(size * friend.Height / 500, then));

    /// <summary>
    /// Adds the scarf that Jun already wears in the close-ups. The shoulder question goes straight
    /// to OnBody with a fixed ring of 150.
    /// </summary>
    static Node Marked(Node friend, float x, float y, float size, Node then) => OnBody(friend.Wears(Clothes.Scarf), x, y, Ring(size * friend.Height / 500, then));

    /// <summary>Around what is asked for. Then something comes that belongs there.</summary>
    static Node Ring(float size, Node then) => Group("ring", 0, 0, size, size, new Springy(),
        Box(0, 0, size + 8, size + 8, size, Color.Clear).Edged(32, Color.White),
        Box(0, 0, size, size, size, Color.Clear).Edged(20, "#2F6BFF"),
        // She has been on Fox, and now she walks over Jun.
        Ladybird(Math.Clamp(size * .45f, 70, 130)).At(size * .4f, size * .4f),
        Answered(then.Floating()));

    // There is snow on its sill.
    static Node AtTheWindow(Mood hour, Node jun, params IEnumerable<Node> outside)
    {
        // Under the roof it is round.
        var corner = hour == Mood.Evening ? 340 : 26;
        // The mask cuts off what is in the room, but what is outside comes after it, uncut, so the
        // bee can fly in front of the frame. In the evening the corner of 340 is nearly half of
        // the room's 720, which makes the window round.
        return Page(Place.Paper,
        [
            .. Wall(hour switch { Mood.Day => "#7FB6D9", Mood.Evening => "#C98AA8", _ => "#5F62A8" }),
            Pic("soft light", 0, 40, 1500).Floating(),
            Box(0, 50, 860, 820, corner + 40, "#C98250", "#8F5530"),
            Group("room", 0, 50, 760, 720, new Shape { Color = "#FFE9B8", Bottom = "#FFC982", Radius = corner, Touchable = false }, new Mask { Radius = corner },
                hour == Mood.Night ? AsOne(Curtain(-330), Curtain(330).Mirrored()) : null,
                jun),
            Box(0, -350, 960, 60, 20, "#B87343", "#80492A"),
            Box(0, -314, 920, 50, 25, "#FFFFFF", "#DCEBFA"),
            .. outside,
        ]);

        static Node Curtain(float x) => Pic("scenery/curtain", x, 0, 900).Floating();
    }

    // He has wiped a hole into it.
    static Node Frost() => Cut("M -400 -400 H 400 V 400 H -400 Z M 290 0 A 290 270 0 1 0 -290 0 A 290 270 0 1 0 290 0 Z", 0, "#F4FBFF", "#CFE8F8");

    /// <summary>
    /// Planks 130 high at steps of 134 leave joints of 4. The snow along the top takes the heights
    /// 150, 186 and 222 in turn.
    /// </summary>
    static IEnumerable<Node> Wall(Color wood) =>
    [
        .. SideBySide(9, 134).Select(y => Plank(0, y, 1990, 130, wood)),
        Oval(0, -600, 2600, 520, wood.Lighter(.85f), wood.Lighter(.55f)),
        .. SideBySide(8, 270).Select((x, i) => Oval(x, 560, 420, 150 + i % 3 * 36, "#FFFFFF", wood.Lighter(.7f))),
    ];

    static Node InTheSnow(Mood hour, float zoom, Node jun, params IEnumerable<Node> with) => View(new(Place.Snow, hour), zoom, -150, 60, [jun, .. with]);
}
