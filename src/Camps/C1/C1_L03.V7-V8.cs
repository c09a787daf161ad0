/*
 * Builds two playable scenes for a lesson on face and body: a counting game with number buttons,
 * and a yes/no quiz about a ringed part of the body. V7 and V8 each create their part first, then
 * the scene around it, then the buttons, which call back into that part. The picture methods carry
 * their own timing: From and Until tie a node to the count reached, and C1_L03_V7.Answered marks
 * the right answer. A node is there only for its span, so a child who is seen before being counted
 * is listed twice: plain until n, numbered from n.
 */
namespace Kestova.Camps;

// Children are counted wherever they play, and a ladybird walks over Jun in the snow.
public sealed partial class C1_L03
{
    /// <summary>
    /// Friend takes the emoji itself as the child's identity, so the same constant in two pictures
    /// is the same child. Each is a base emoji plus a skin tone modifier, two code points that must
    /// stay together. The first three are girls and the others boys, which decides who may be
    /// counted in a picture.
    /// </summary>
    const string Ann = "👧🏻", Lily = "👧🏽", Zuri = "👧🏿", Ben = "👦🏻", Sami = "👦🏽", Kofi = "👦🏿", Tom = "👦🏼";

    /// <summary>
    /// The part must exist before the scene, which is built around it, and the scene before the
    /// buttons, which are added to it and wired to the part's click method.
    /// </summary>
    public Node V7()
    {
        // Five is the number of buttons, so the clips, both sprite lists and the row of buttons
        // below have to keep the same length. The slice of Counting.Numbers throws if that holds
        // fewer than five.
        var part = new C1_L03_V7
        {
            clipButtonList = Spoken(Counting.Numbers[..5]),
            clipQuestionList = Spoken(C1_L03_V7.Questions),
            clipYes = Spoken("Yes!"),
            clipNo = Spoken("No."),
            buttonNormalSprites = [.. Enumerable.Repeat<Sprite>("🔵", 5)],
            buttonPressedSprites = [.. Enumerable.Repeat<Sprite>("🟡", 5)],
        };
        // These nine pictures belong by position to the nine lines told below. Moving or adding a
        // picture means doing the same with its line.
        var scene = Scene(part,
            OnThePlayground(), RoundTheHole(), OutOfTheHole(), OnTheNumber(), ReadyToCount(), AtSchool(), InThePark(), AtTheBeach(), OnTheSledge());
        // The click passes the zero-based index while the label shows one more: the button marked
        // 3 calls ClickNumberButton with 2. The digit is a text of its own over the blue picture,
        // so it isn't part of the button sprites.
        part.buttonParent = scene.Add(Group("numbers", 0, 430, 1100, 170, SideBySide(5, 200).Select((x, i) =>
            Group($"number {i + 1}", x, 0, 150, 150, new Picture("🔵"), Text($"{i + 1}", 92, 0, 4, 140, 140, Color.White, weight: 800)).Calls(part.ClickNumberButton, i))));
        // The first four lines count the girls aloud, the fifth asks whether the child is ready,
        // and the last four go with the pictures to count. There the highest number on a chest is
        // the answer: 2 at school, 4 in the park, 1 at the beach, 5 on the sledge. Uninvited
        // animals fill the numbers above it up to five, so that each count brings somebody.
        Tell(part,
            "Look! Girls! Let's count.", "One, two, three.", "Three girls! Hello, girls!", "This is number three.",
            "Now you! Are you ready?", "Look at the children.", "Here are more children.", "They are at the beach.",
            "Brr! They're in the snow.");
        return On(Place.Snow, scene);
    }

    /// <summary>Whoever is counted has a number on the chest.</summary>
    static Node Numbered(int number, Node child, float high = 150) => From(number, OnBody(child, 0, high, Badge(number)));

    /// <summary>
    /// Apart from Numbered, because the snowball at the end of the sledge ride needs the numbers
    /// without a child attached to them.
    /// </summary>
    static Node Badge(int number) => Group("number", 0, 0, 130, 130, new PopUp(), Oval(0, 0, 130, 130, "#FFD23F", "#F5A623"), Text($"{number}", 100, 0, 4, 130, 130, Color.White, weight: 800));

    /// <summary>Who isn't asked for, but would like to be counted: until the answer is right.</summary>
    static Node Uninvited(int number, string who, float x, float size, string dressed = "🎀") =>
        From(number, Friend(who, x, Pose.Cheer, size, -430, wears: dressed).With(Group("no number", 0, -80, 130, 130, new PopUp(), Oval(0, 0, 130, 130, "#DDE3EE", "#AEB8CC"), Pic("❌", 0, 0, 90))).Bobs(0, 60, 0), C1_L03_V7.Answered);

    /// <summary>
    /// Nobody has a number yet and no node waits for a count: the three girls are only shown here,
    /// and counted in the next picture.
    /// </summary>
    static Node OnThePlayground() => View(Place.Playground, Mood.Day, 1.3f, 100, 60,
        Friend(Ann, -670, Pose.Sit, .95f, -290),
        Friend(Lily, -20, Pose.SitOnTheGround, 1.2f, -330),
        Friend(Zuri, 560, Pose.Kick, 1.1f, -290),
        Near("wildflowers", 860, -430, 700));

    // One after the other they come to see who lives there.
    static Node RoundTheHole() => View(Place.Playground, Mood.Day, 1.7f, 200, 140,
        Numbered(1, Friend(Ann, -560, Pose.Stand, 1.2f, -330).FacingRight().Bobs(0, 90, 0)),
        Numbered(2, Friend(Zuri, 560, Pose.Stand, 1.2f, -330).Bobs(0, 90, 0)),
        Numbered(3, Friend(Lily, 0, Pose.Stand, .9f, -130).Bobs(0, 60, 0)),
        Pic("🕳️", 0, -270, 560).Floating(),
        From(3, Friend("🐾🐹", 0, Pose.Cheer, .9f, -310)));

    // And that is what the hamster sees.
    static Node OutOfTheHole() => View(Place.Playground, Mood.Day, 1.8f, 0, -420,
        Friend(Ann, -560, Pose.Wave, 1.5f, -680).FacingRight().Turned(-9),
        Friend(Zuri, 560, Pose.Wave, 1.5f, -680).Turned(9),
        Friend(Lily, 0, Pose.Stand, 1.5f, -740).Feels(Feeling.Laughs),
        Cut("M -970 -550 H 970 V 550 H -970 Z M 940 0 A 940 570 0 1 0 -940 0 A 940 570 0 1 0 940 0 Z", 0, "#8A5A3A", "#5E3A24"),
        Friend("🪱", 830, Pose.Wave, .5f, -500).Meant());

    static Node OnTheNumber() => View(Place.Playground, Mood.Evening, 1.4f, 200, 40,
        ClayLetters.Clay("3/sits/glad/#FF8A3D", 0, -400, 760),
        Friend(Lily, 790, Pose.Cheer, .75f, -280),
        Friend(Ann, -480, Pose.Push, 1.1f, -380).AtIt().FacingRight(),
        Friend(Zuri, 430, Pose.Push, 1.1f, -380).AtIt());

    /// <summary>
    /// No child may stand here, since the counting starts only with the next picture.
    /// </summary>
    static Node ReadyToCount() => View(Place.Playground, Mood.Evening, 1.7f, -300, 60,
        Friend("mei", 560, Pose.Clap, 1.2f, -400),
        Friend("fox", -180, Pose.Point, 1.7f, -720).Feels(Feeling.Happy));

    // He only wants to read.
    static Node AtSchool() => View(Place.SchoolYard, Mood.Day, 1.25f, 0, 40,
        Until(1, Friend(Sami, 60, Pose.Read, 1.05f, -330)),
        From(1, Friend(Sami, 60, Pose.Read, 1.05f, -330).Feels(Feeling.Surprised).Trembles(), 2),
        From(2, Friend(Sami, 60, Pose.Ears, 1.05f, -330).Feels(Feeling.Scared), C1_L03_V7.Answered),
        From(C1_L03_V7.Answered, Friend(Sami, 60, Pose.PlayTheGuitar, 1.15f, -360).Feels(Feeling.Laughs)),
        Until(1, Friend(Ann, -520, Pose.Wave, 1.2f, -430).FacingRight()),
        Until(2, Friend(Zuri, 560, Pose.Stand, 1.2f, -430)),
        Pic("scenery/bush", -560, -350, 680).Floating(),
        Pic("scenery/bush", 600, -350, 680).Floating(),
        Numbered(1, Friend(Ann, -620, Pose.PlayTheTrumpet, 1.25f, -400).FacingRight()),
        Numbered(2, Friend(Zuri, 520, Pose.Drum, 1.25f, -400)),
        Uninvited(3, "🐈", -230, .8f),
        Uninvited(4, "🐖", 250, .55f),
        Uninvited(5, "🐔", 850, .55f),
        From(C1_L03_V7.Answered, Friend("🐕", -240, Pose.Cheer, .75f, -400)));

    // Four boys are as heavy as one girl. Almost.
    static Node InThePark()
    {
        // The order is the order of counting: the index gives the seat on the plank, and the index
        // plus one the number on the chest.
        string[] boys = [Ben, Sami, Kofi, Tom];
        // One turn for each load from nobody to all four, so this needs one entry more than there
        // are boys. It tips from -5 to 4 and is level with three.
        float[] turns = [-5, -4, -2, 0, 4];
        // Seats are measured from the middle of the seesaw: -1020, -785, -550 and -315.
        float At(int boy) => -1020 + boy * 235;
        // The whole seesaw is built anew for each load, because its riders must tilt with it.
        // Plank(2) holds Ben and Sami, turned by -2, and gives way to Plank(3) at the count of
        // three. The last one has no such end and stays after the answer, but without Lily, who is
        // shown flying from then on.
        Node Plank(int on) => From(on, Group("seesaw", 250, -240, 0, 0,
        [
            Scenic.Plank(-260, 0, 1640, 46, "#F0584A"),
            .. boys[..on].Select((who, i) => Numbered(i + 1, Friend(who, At(i), Pose.Sit, .85f, -90), 200)),
            From(0, Friend(Lily, 450, Pose.Sit, .95f, -90).Feels(on > 2 ? Feeling.Surprised : Feeling.Happy), C1_L03_V7.Answered),
        ]).Turned(turns[on]), on < 4 ? on + 1 : int.MaxValue);
        // A waiting boy stands exactly where he will sit. The seesaw lies at 250, -240, so his
        // seat at At(i), -90 comes to 250 + At(i), -330 in the view. Whoever moves the seesaw has
        // to move these two numbers as well.
        return View(Place.Park, Mood.Evening, 1.2f, 0, 40,
        [
            .. boys.Select((who, i) => Until(i + 1, Friend(who, 250 + At(i), Pose.Wave, .85f, -330))),
            Cut("M 0 -90 L 110 130 L -110 130 Z", 20, "#3E8FE0", "#2B62B0").At(250, -300),
            .. Enumerable.Range(0, 5).Select(Plank),
            Uninvited(5, "🐒", 480, .75f, "🧢"),
            From(C1_L03_V7.Answered, Friend(Lily, 740, Pose.Fly, 1, -40).Feels(Feeling.Laughs).Floating().Bobs(0, 60, .1f)),
            From(C1_L03_V7.Answered, Friend("🐕", 470, Pose.Cheer, .75f, -420)),
        ]);
    }

    // What she sits on is no island.
    static Node AtTheBeach() => View(Place.Beach, Mood.Day, 1.3f, -270, 40,
        Until(C1_L03_V7.Answered, AsOne(Friend(Kofi, -760, Pose.Cheer, .62f, 20).InAHole(), Friend(Ben, -550, Pose.Cheer, .62f, 20).InAHole())),
        From(C1_L03_V7.Answered, AsOne(
        [
            Stroke("M 20 10 Q -250 -420 -600 -270", 60, "#BDE8FF", "#4FA9E8"),
            .. new Vector2[] { new(-880, 250), new(-655, 330), new(-440, 180) }.Select(at => Pic("💧", at.X, at.Y, 130)),
            Friend(Kofi, -760, Pose.Head, .62f, 20).InAHole().Feels(Feeling.Surprised),
            Friend(Ben, -550, Pose.Head, .62f, 20).InAHole().Feels(Feeling.Laughs),
        ])),
        Pic("scenery/rowing boat front", -650, 20, 600),
        Stretched("scenery/swell", -650, -95, 760, 130),
        Group("sea", 140, 60, 1000, 540, new Mask(),
            Until(1, Oval(0, -210, 600, 260, "#4A78E0", "#2F55B8")),
            From(1, Pic("🐳", 0, -190, 740))),
        Until(1, Friend(Lily, 170, Pose.SitOnTheGround, .72f, -40).Meant()),
        Numbered(1, Friend(Lily, 170, Pose.SitOnTheGround, .72f, -20).Feels(Feeling.Laughs).Bobs(0, 40, 0).Meant(), 75),
        Stretched("scenery/swell", 140, -220, 1000, 130),
        Friend(Sami, 790, Pose.Dig, .95f, -330),
        Near("dune grass", -920, -220, 440),
        Uninvited(2, "🦀", -640, .8f),
        Uninvited(3, "🦭", -300, .7f),
        Uninvited(4, "🐙", 50, .75f),
        Uninvited(5, "🐧", 370, .7f),
        From(C1_L03_V7.Answered, Friend("🐕", -330, Pose.Cheer, .8f, -390)));

    // A snowball rolls down behind them, and takes them all along.
    static Node OnTheSledge()
    {
        // Seating order and counting order in one: the index gives the place on the sledge, the
        // number and later the angle on the snowball.
        string[] riders = [Ann, Sami, Zuri, Ben, Lily];
        // The ride ends and the snowball has them at the same moment, so both halves of the
        // picture must use this one value, or they would overlap or leave a gap.
        const int caught = C1_L03_V7.Answered;
        // The middle lies half the size above -300, so a ball of any size touches the ground
        // there: with size 230 it is at -185, and its lower edge at -300. The spots are fractions
        // of the size and grow along.
        static Node Ball(float x, float size) => Group("snowball", x, size / 2 - 300, size, size,
        [
            Oval(0, 0, size, size, "#FFFFFF", "#B4CDEE"),
            .. new[] { (-.2f, .25f), (.18f, .3f), (-.05f, -.05f), (.3f, -.02f), (-.32f, -.1f), (.1f, -.3f) }.Select(at => Oval(at.Item1 * size, at.Item2 * size, size * .16f, size * .09f, "#D5E3F6", "#F4F9FF")),
        ]);
        // The ball behind them grows with each count, from 230 at one to 750 at five, each
        // replacing the one before. Once caught, riders and numbers sit in wrappers centred on the
        // ball, so that turning a wrapper by 76, 38, 0, -38 or -76 fans them out around it. Riders
        // come before the ball in the list and numbers after it, which keeps the numbers
        // uncovered.
        return View(Place.Snow, Mood.Night, 1.3f, 100, 60,
        [
            .. Enumerable.Range(1, 5).Select(i => From(i, Ball(-880 + i * 60, 100 + i * 130), i < 5 ? i + 1 : caught)),
            Until(caught, AsOne(
            [
                .. riders.Zip(SideBySide(5, 270)).SelectMany((r, i) => new[]
                {
                    Until(i + 1, Friend(r.First, r.Second, Pose.Sit, .95f, -260).Wears(Clothes.Scarf)),
                    Numbered(i + 1, Friend(r.First, r.Second, Pose.Sit, .95f, -260).Wears(Clothes.Scarf).Feels(Feeling.Surprised), 180),
                }),
                AsOne(
                    Box(0, 0, 1480, 130, 50, "#F0584A", "#B93327"),
                    Stroke("M -760 90 H 700 Q 850 90 850 -30 Q 840 -90 780 -80", 34, "#B97B4B", "#7E4A2C")).At(0, -280),
            ]).Turned(-6)),
            // Trees fly past.
            AsOne([.. Enumerable.Range(0, 5).Select(i => Near("fir snow", 700 + i * 1500, -400 - i % 2 * 40, 480))]).Moves(-8600, 0, 0, 14),
            From(caught, AsOne(
            [
                .. riders.Select((who, i) => AsOne(Friend(who, 0, Pose.Cheer, .95f, 50).Wears(Clothes.Scarf).Feels(Feeling.Laughs)).At(0, -190).Turned(76 - i * 38)),
                Ball(0, 570).At(0, -190),
                .. riders.Select((_, i) => AsOne(Badge(i + 1).At(0, 205)).At(0, -190).Turned(76 - i * 38)),
            ])),
            From(caught, Friend("🐕", 720, Pose.Jump, .85f, -400)),
        ]);
    }

    /// <summary>
    /// Each row says whether the answer is yes, and which pose Mei shows at the end. The pose
    /// follows what is ringed, not what is asked: for "Is this his mouth?" with the ring on the
    /// eyes, the answer is no and she shows her eyes. Changing a ring therefore means changing pose
    /// and answer too.
    /// </summary>
    public Node V8()
    {
        (string Line, bool Yes, Pose Shows, Node Picture)[] questions =
        [
            ("Look, a ladybird! Is this his nose?", true, Pose.Nose, AtTheWindow(Mood.Day, Ringed(OnHead(Jun(1.9f), 36, 58, Ladybird(110)), -41, 71, 70, Pic("🌸", -130, -90, 200)))),
            ("Jun can see you! Is this his mouth?", false, Pose.Eyes, AtTheWindow(Mood.Day, AsOne(Ringed(Jun(1.7f).Looks(0, 1), 4, 90, 92, Pic("🕶️", -66, 0, 330)), Frost()))),
            ("Buzz! A bee! Is this his nose?", false, Pose.Ears, AtTheWindow(Mood.Day, Ringed(Jun(1.9f).Feels(Feeling.Surprised).Looks(8), 106, 87, 76, Pic("🌺", 110, 130, 170)), Pic("🐝", 700, 330, 170).Moves(330, 230, .1f, 1))),
            ("Yummy! Is this his mouth?", true, Pose.Mouth, AtTheWindow(Mood.Evening, Ringed(Jun(2.1f).Feels(Feeling.Yummy), -39, 40, 96, Pic("🍪", -10, -150, 180)), Pic("🍓", -420, -110, 230).Moves(-270, -70, .1f, 1))),
            ("Achoo! Is this his eye?", false, Pose.Nose, AtTheWindow(Mood.Evening, Ringed(Jun(1.9f).Feels(Feeling.Sneezes), -41, 71, 70, Pic("tissue", -70, -150, 230)), Pic("💨", -330, -60, 220).Comes(.4f))),
            ("Here is his hat. Is this his head?", true, Pose.Head, AtTheWindow(Mood.Evening, Ringed(Jun(1.5f), 0, 110, 290, Pic("🎩", 0, 210, 330)), Pic("🎩", 380, -210, 300).Turned(12).With(new ComesWhenAnswered { goes = true }))),
            ("He can hear you! Is this his ear?", true, Pose.Ears, AtTheWindow(Mood.Night, Ringed(Jun(2).Looks(8), 106, 87, 76, Pic("🎵", 120, 130, 170)))),
            ("Jump! Is this his knee?", true, Pose.Knees, InTheSnow(Mood.Day, 1.4f, Marked(Friend("jun", 0, Pose.Stand, 1.45f, -420), -46, 86, 90, Pic("⚽", -150, 10, 190)).Bobs(0, 110, .2f).Bobs(0, 110, 1.2f))),
            ("Brr! Is this his toe?", false, Pose.Shoulders, InTheSnow(Mood.Snow, 2, Marked(Friend("jun", 0, Pose.Stand, 1.9f, -760).Feels(Feeling.Scared).Trembles(), -70, 228, 84, Pic("🐦", -190, 60, 220)))),
            ("A snowball! Is this his shoulder?", true, Pose.Shoulders, InTheSnow(Mood.Evening, 1.4f, OnBody(Friend("jun", 0, Pose.Stand, 1.9f, -650).Feels(Feeling.Surprised), -88, 215, Ring(150, Pic("❄️", -170, 130, 200))),
                Oval(-720, 300, 130, 130, "#FFFFFF", "#CFE3F7").Moves(-285, -95, .3f, .6f).Sounds("fx:bounce", .9f))),
        ];
        // First he looks out of a window, then he stands outside.
        static Node Pictures(IEnumerable<Node> pictures) => Group("picture", 0, 0, World.Width, World.Height, Group("rings", 0, 0, World.Width, World.Height, pictures));
        // Zero means yes and one means no. The sprites, the two words and the index passed on a
        // click all use that order, so the first two questions give 0 and 1.
        var part = new C1_L03_V8
        {
            rightAnswerIdxList = [.. questions.Select(q => q.Yes ? 0 : 1)],
            problems = [.. questions.Select(q => Ask(q.Line))],
            buttonNormalSprites = ["🟢", "🔴"],
            buttonHighlightSprites = ["🟡", "🟡"],
        };
        // The split at seven is by position: the first seven rows are at the window and the last
        // three in the snow. A new window question must go before the split, and the seven must
        // then grow in both slices.
        var scene = Scene(part, Pictures(questions[..7].Select(q => WithMei(q.Picture, q.Shows))), Later(Pictures(questions[7..].Select(q => WithMei(q.Picture, q.Shows)))));
        // Adds the button to the scene and hands it back for wiring. The index also sets the
        // height: yes at 170, no at -120.
        Node Answer(int i, string word) => scene.Add(Later(Group(word, 740, 170 - i * 290, 270, 270,
            new Picture(part.buttonNormalSprites[i]),
            Text(word, 92, 0, 0, 250, 140, Color.White, weight: 800))));
        // The part wants the pictures of the buttons, not their nodes, so each is wired first and
        // its Picture taken afterwards. Spreading the query runs it at once, yes before no.
        part.buttons = [.. new[] { "Yes", "No" }.Select((word, i) => Answer(i, word).Calls(part.ClickYesNoButton, i).Get<Picture>()!)];
        return On(Place.Snow, WithCounter(scene, part, Grows.Snowman));
    }

    // In the end she shows the same on herself.
    static Node WithMei(Node picture, Pose shows) => AsOne(picture,
        Friend("mei", -730, Pose.Point, 1.15f).FacingRight().With(new ComesWhenAnswered { goes = true }),
        Later(Friend("mei", -730, shows, 1.15f).FacingRight().Feels(Feeling.Happy).With(new ComesWhenAnswered())));

    /// <summary>
    /// The scarf is put on here for the close-ups. Figures seen from head to foot get theirs in
    /// Marked.
    /// </summary>
    static Node Jun(float size) => CloseUp("jun", size, 0, 90).Wears(Clothes.Scarf);

    /// <summary>
    /// Ring sizes are given for a friend 500 high and grow with the actual height: 70 becomes 140
    /// at a height of 1000. That is why the nose can keep 70 in pictures with different zooms.
    /// </summary>
    static Node Ringed(Node friend, float x, float y, float size, Node then) => OnHead(friend, x, y, Ring(size * friend.Height / 500, then));

    /// <summary>
    /// Like Ringed, but placed by the body instead of the head, for knees and shoulders.
    /// </summary>
    static Node Marked(Node friend, float x, float y, float size, Node then) => OnBody(friend.Wears(Clothes.Scarf), x, y, Ring(size * friend.Height / 500, then));

    /// <summary>Around what is asked for. Then something comes that belongs there.</summary>
    static Node Ring(float size, Node then) => Group("ring", 0, 0, size, size, new Springy(),
        Box(0, 0, size + 8, size + 8, size, Color.Clear).Edged(32, Color.White),
        Box(0, 0, size, size, size, Color.Clear).Edged(20, "#2F6BFF"),
        Later(then.With(new ComesWhenAnswered(), new Springy())));

    // There is snow on its sill.
    static Node AtTheWindow(Mood hour, Node jun, params IEnumerable<Node> outside)
    {
        // Under the roof it is round.
        var corner = hour == Mood.Evening ? 340 : 26;
        // The order is from back to front. Room and mask share one radius, so Jun is cut off at
        // the window's edge, and the frame's radius is 40 larger because it reaches 50 beyond the
        // room on each side. What is passed as outside comes last and isn't masked, so a bee or a
        // strawberry can cross the frame.
        return Page(Place.Paper,
        [
            .. Wall(hour switch { Mood.Day => "#7FB6D9", Mood.Evening => "#C98AA8", _ => "#5F62A8" }),
            Pic("soft light", 0, 40, 1500),
            Box(0, 50, 860, 820, corner + 40, "#C98250", "#8F5530"),
            Group("room", 0, 50, 760, 720, new Shape { Color = "#FFE9B8", Bottom = "#FFC982", Radius = corner, Touchable = false }, new Mask { Radius = corner },
                hour == Mood.Night ? AsOne(Curtain(-330), Curtain(330).Mirrored()) : null,
                jun),
            Box(0, -350, 960, 60, 20, "#B87343", "#80492A"),
            Box(0, -314, 920, 50, 25, "#FFFFFF", "#DCEBFA"),
            .. outside,
        ]);

        // Only drawn at night, and listed before Jun so that he is in front of it.
        static Node Curtain(float x) => Pic("scenery/curtain", x, 0, 900);
    }

    // He has wiped a hole into it.
    static Node Frost() => Cut("M -400 -400 H 400 V 400 H -400 Z M 290 0 A 290 270 0 1 0 -290 0 A 290 270 0 1 0 290 0 Z", 0, "#F4FBFF", "#CFE8F8");

    /// <summary>
    /// Nine planks of 130 at steps of 134 leave thin gaps between them. The other colours are
    /// lightened from the wood, so one colour per hour is enough. The heaps of snow repeat the
    /// heights 150, 186 and 222.
    /// </summary>
    static IEnumerable<Node> Wall(Color wood) =>
    [
        .. SideBySide(9, 134).Select(y => Plank(0, y, 1990, 130, wood)),
        Oval(0, -600, 2600, 520, wood.Lighter(.85f), wood.Lighter(.55f)),
        .. SideBySide(8, 270).Select((x, i) => Oval(x, 560, 420, 150 + i % 3 * 36, "#FFFFFF", wood.Lighter(.7f))),
    ];

    /// <summary>
    /// Jun comes first in the list, so whatever flies at him is in front. Only the hour and the
    /// zoom differ between the questions.
    /// </summary>
    static Node InTheSnow(Mood hour, float zoom, Node jun, params IEnumerable<Node> with) => View(Place.Snow, hour, zoom, -150, 60, [jun, .. with]);
}
