/*
 * Builds three exercises about a lost film script, each returned as one Node. V5 turns eight
 * sentences into written sheets, V6 asks on nine pages which of three people fits a question, and
 * V7 has four missing words dragged back into their sentences. Each method lists its content as
 * tuples, hands them to a quiz builder and adds story scenes to the result with After. V6 and V7
 * also keep the part object they give to the builder, because they go on working with its contents
 * once the builder has returned. The methods don't call each other, so each can be changed alone.
 */
using static Kestova.Camps.Views;
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

// Words that were lost come back, and whoever made the film is thanked for it.
public sealed partial class C12_L21
{
    // A bird has each page, and lets it go for the right word.
    static Node Brings(Node page, IEnumerable<IPiece?> waits, params IEnumerable<IPiece?> happens) => Led(page,
        [.. waits, Pic("🐦", 520, 240, 170), Pic(TheScript, 520, 120, 130)],
        [.. happens, Pic("🐦", 520, 240, 170).Moves(1100, 330, .3f, 1), Pic(TheScript, 520, 120, 130).Moves(300, -330, .1f, .7f).Leaves(.9f)]);

    /// <summary>
    /// The list given to Brings holds what waits for the word in brackets, and the arguments after
    /// it hold what comes with the word. On the first sheet an empty chair waits, and the Director
    /// picture then takes the same place, -60, -110. The number eight is also spoken in the last
    /// reply and in the third story scene, so a sheet more or less means changing both texts. In
    /// the first story scene, i % 3 puts the five flying pages at heights -60, 90, 240, -60 and 90.
    /// </summary>
    public Node V5() => WrittenSheets.Of(new C12_L21_V5(), new C_Btn_Sel_C12_L21_V5(), Place.Garden, hints: true,
        ("", ["The [director] sits here."], Brings(View(Place.Jungle, Mood.Day, 1.4f), [Pic("directors-chair", -60, -110, 620)], Pic(Director, -60, -110, 640)), "Nobody else may!"),
        ("", ["Look into the [camera]!"], Brings(View(Place.Beach, 1.6f, 0, 60, Friend("mei", -480, Pose.Stand, 1.1f, Feet)), [Pic(FilmCamera, 260, -100, 560)], Pic(FilmCamera, 260, -100, 560).Wobbles(5, .1f), Pic("✨", -60, 60, 300).Comes(.2f)), "And don't blink."),
        ("", ["[Scene] one: a forest."],
            Brings(View(Place.Theatre, 1.3f, 0, 60, Friend("fox", -60, Pose.Cheer, 1, Feet)), [Pic("🪣", 360, -290, 230)], Pic("🌴", -520, -80, 640).Floating().Comes(.1f),
                Pic("🌴", 400, -80, 640).Floating().Comes(.4f)),
            "The trees are made of cardboard."),
        ("", ["She does the [stunt]."],
            Brings(View(Place.Jungle, Mood.Day, 1.4f, Pic("🎂", 380, -120, 540)), [Friend("rabbit", -480, Pose.PointUp, 1.05f, Feet), Rope(-315, -100)], Rope(60, -60),
                Friend("rabbit", 0, Pose.Jump, .85f, -300).Meant(), Pic("💥", 380, -130, 480).Comes(.5f)),
            "Poor cake!"),
        ("", ["She plays the [role] of the tiger."], Brings(View(Place.Jungle, Mood.Day, 1.4f), [Tiger(-120, Pose.Stand, 1.05f, Feet), Friend("mei", 260, Pose.PointUp, 1, Feet, "🖌️")], Asleep(-60, 1.5f)), "In her sleep."),
        ("", ["Have you seen this [film]?"], Brings(View(Place.Street, 1.4f, 0, 60, Friend("pip", -600, Pose.Ask, 1.2f, Feet)), [Pic("🎞️", 130, -40, 620)], Strip(180, 0, 330)), "It's short, and it snores."),
        ("", ["Not [yet]!"], Brings(View(Place.Street, 1.4f, 0, 60), [Pic("cinema", -60, -60, 640)], Pic(Yet, -380, -60, 640), Friend("fox", 260, Pose.Walk, 1.05f, Feet, "🍿").FacingRight().Comes(.1f)), "Then come tonight."),
        ("", ["The [End]"],
            Brings(View(Place.Theatre, 1.2f, 0, 60), [Screen(800, Text("Tiger: the cat\nCamera: Jun\nRoar: Bear\nThe …", 78, 0, 0, 720, 420, weight: 800)).At(-60, -30)],
                Friend("owl", -640, Pose.Bow, 1, Feet), Friend("jun", -260, Pose.Bow, 1, Feet), Friend("mei", 120, Pose.Bow, 1, Feet), Friend("bear", 500, Pose.Bow, .95f, Feet)),
            "Bravo! All eight words are back."))
        .After(
            ([("owl worried", "The wind has taken our script!")],
                View(Place.Garden, 1.4f, 0, 60,
                    [Friend("owl", -480, Pose.Run, 1.4f, Feet).FacingRight(),
                        .. Enumerable.Range(0, 5).Select(i => Pic(TheScript, 60 + i * 170, -60 + i % 3 * 150, 260).Turned(i * 17 - 30).Moves(160 + i * 180, 130 + i % 2 * 150, .3f, 3))])),
            ([("jun effort", "I've got one page, and a bird has got the others.")],
                View(Place.Garden, 1.5f, 0, 60, Near("oak", 200, 40, 1100), Friend("jun", -240, Pose.Climb, 1.1f, Feet), Pic("🐦", 620, 280, 330), Pic(TheScript, 640, 80, 260))),
            ([("mei", "We've found them all, but eight words have flown away.")],
                View(Place.Garden, 1.6f, 0, 60, Friend("mei", -420, Pose.Write, 1.4f, Feet), Pic(TheScript, 380, 30, 760).Floating(), Pill("hole", 330, 150, 240, 60, "#BFE3A8"), Pill("hole", 440, -20, 240, 60, "#BFE3A8"))));

    /// <summary>
    /// Each page offers three people, and the one spot that carries found nodes has the same name
    /// as the page's answer, such as "Owl" in both places. Keep the two alike when a page changes.
    /// The eighth page has only Jun and Owl in its view and gets Mei as its third person through
    /// Or.
    /// </summary>
    public Node V6()
    {
        // With no found nodes the shorter Spot call is used, so a wrong person gets a look and
        // nothing to play. On these pages a filled list therefore marks the right answer. Both
        // calls must keep the same place and size, or the answer's area would differ from the
        // others.
        static Node Stands(string name, float x, Node who, params IReadOnlyList<IPiece?> found) => found.Count == 0 ? Spot(name, x, -70, 440, 620, who) : Spot(name, x, -70, 440, 620, who, found);
        // Twelve bricks are shifted sideways by row: i / 4 % 2 is 0 for bricks 0 to 3, 1 for 4 to
        // 7 and 0 again for 8 to 11, which gives -17, 17 and -17. Each box is 6 smaller both ways
        // than the 128 and 72 given to InRows, which leaves room for the joints.
        static Node Wall(float x) => AsOne(InRows(12, 4, 128, 72, x, -280).Select((at, i) => Box(at.X + i / 4 % 2 * 34 - 17, at.Y, 122, 66, 10, "#D9825B", "#B0603F")));
        // This owl has empty hands. The first page needs that: its found nodes show the megaphone
        // as a picture of its own, and an owl still holding one would show it twice.
        static Node Owl(float x, Pose pose = Pose.Stand) => Friend("owl", x, pose, 1.2f, Feet);
        // The same owl with the megaphone in hand, for pages where it only waits. Inside V6 this
        // name hides the Director that V5 gives to Pic.
        static Node Director(float x) => Friend("owl", x, Pose.Hold, 1.2f, Feet, "📣");
        static Node Jun(float x) => Films("jun", x, 1.2f, Pose.Hold);
        static Node Mei(float x, Pose pose = Pose.Hold) => Friend("mei", x, pose, 1.2f, Feet, "🖌️");
        // Bear has his bucket here, so two pages draw him with Friend instead: in the storm the
        // bucket flies off as its own picture once he's found, and at night he stands without one.
        static Node Bear(float x) => Friend("bear", x, Pose.Hold, 1.15f, Feet, "🪣");
        // The storm page hangs these on all three people, so being wet doesn't tell them apart.
        // The water has to be thrown by somebody else than the two who are only soaked.
        static Node Drops(float x) => AsOne(Pic("💧", x - 210, 260, 110), Pic("💧", x + 230, 270, 110));
        static Node Rabbit(float x) => Friend("rabbit", x, Pose.Stand, 1.05f, Feet);
        // One rope node is used twice on the swinging page: it hangs in the view, and Instead
        // names it as the thing to replace. A second call to Rope would make another node, and
        // Instead would no longer point at the rope on the page.
        var rope = Rope(345, -60);
        (string Who, QuestionPage Page)[] asked =
        [
            ("jun", new("It's morning on the set. Who's waiting with the loudest voice?", "Owl", View(Place.Jungle, Mood.Day, 1.2f,
                Stands("Mei", -600, Mei(-600)),
                Stands("Owl", 0, Director(0), Owl(0, Pose.Shout).FacingRight(), Pic("📣", 300, 70, 300).Wobbles(8, .1f, .2f),
                    Pic("🍃", 330, 330, 170).Moves(700, 420, .1f, 1)),
                Stands("Rabbit", 730, Rabbit(730))))),
            ("jun", new("Who'll paint the sun before it comes up?", "Mei", View(Place.Jungle, Mood.Day, 1.8f,
                Stands("Mei", -640, Mei(-640), Mei(-640, Pose.PointUp), Pic("🌞", -270, 330, 330).Comes(.2f)), Stands("Bear", 130, Bear(130)), Stands("Jun", 710, Jun(710))))),
            ("owl", new("Who'll walk backwards with one eye closed?", "Jun", View(Place.Jungle, Mood.Day, 1.5f, Pic("🌴", 860, 60, 940),
                Stands("Owl", -640, Director(-640)), Stands("Mei", -180, Mei(-180)), Stands("Jun", 340, Jun(340), Films("jun", 340, 1.2f).Moves(600, Feet, .1f, .8f), Pic("💥", 850, 330, 240).Comes(.9f))))),
            ("owl", new("Now the storm! Who'll throw water over the wall? He's soaked, too.", "Bear", View(Place.Jungle, Mood.Rain, 2,
                Stands("Jun", -700, AsOne(Jun(-700), Drops(-700))), Stands("Owl", 690, AsOne(Friend("owl", 690, Pose.Stand, 1.2f, -300), Wall(690), Drops(690))),
                Stands("Bear", 0, AsOne(Bear(0), Drops(0)), Friend("bear", 0, Pose.Cheer, 1.1f, Feet),
                    Pic("🪣", 300, 250, 280).Turned(-70), Pic("💦", 520, 290, 380).Comes(.1f), Pic("💧", 590, 100, 130).Comes(.5f),
                    Pic("💧", 800, 60, 130).Comes(.7f))))),
            ("owl", new("Who'll swing past on a rope?", "Rabbit", View(Place.Jungle, Mood.Rain, 1.3f,
                rope, Stands("Mei", -640, Mei(-640)),
                Stands("Rabbit", 0, Rabbit(0), new Instead { of = rope },
                    Group("swing", 0, 0, 0, 0, Rope(90, -10), Friend("rabbit", 0, Pose.Jump, .85f, -270).Meant()).Turned(-20).Turns(24, .1f, 1.4f)),
                Stands("Owl", 680, Owl(680))))),
            ("owl", new("Whose brush will make the lightning?", "Mei", View(Place.Jungle, Mood.Rain, 1.9f,
                Stands("Bear", -680, Bear(-680)), Stands("Owl", -170, Owl(-170)), Stands("Mei", 650, Mei(650), Mei(650, Pose.PointUp), Pic("⚡", 270, 130, 480).Comes(.1f))))),
            ("mei", new("Listen: squelch, squelch! Who still has water in his shoes?", "Bear", View(Place.Jungle, Mood.Night, 1.4f,
                Stands("Rabbit", -660, Rabbit(-660)),
                Stands("Bear", -60,
                    Friend("bear", -60, Pose.Stand, 1.15f, Feet),
                    Friend("bear", -60, Pose.Laugh, 1.15f, Feet), Pic("🐟", 300, -290, 250).Turned(60).Moves(300, -60, .1f, .6f), Pic("👞", 300, -230, 330)),
                Stands("Owl", 680, Owl(680))))),
            ("mei", new QuestionPage("Who's shouting \"Cut!\" in her sleep?", "Owl", View(Place.Jungle, Mood.Night, 2.1f,
                Spot("Jun", -560, -230, 620, 360, Friend("jun", -560, Pose.Sleep, 1, -320)),
                Spot("Owl", 460, -200, 700, 420, AsOne(Friend("owl", 460, Pose.Sleep, 1.15f, -320), Pic("📣", 60, -190, 270)), Friend("owl", 460, Pose.Sleep, 1.15f, -320),
                    Pic("📣", 60, -190, 270).Wobbles(14, .1f, .2f), Pic("🎬", 200, 200, 480).Comes(.1f).Wobbles(14, .4f, .2f)))).Or(Spot("Mei", 0, -230, 620, 360, Friend("mei", 0, Pose.Sleep, 1, -320)))),
            ("mei", new("Who needs a lens to look for the cat?", "Jun", View(Place.Jungle, Mood.Night, 1.6f,
                Stands("Mei", -760, Mei(-760)), Stands("Owl", -340, Director(-340)), Stands("Jun", 80, Jun(80), Films("jun", 80, 1.2f), Tiger(640, Pose.Sleep, 1, Feet).Comes(.2f))))),
        ];
        // Kept in a variable because its problems are needed again after the quiz is built.
        var part = new C12_L21_V6();
        // Only the page half of each tuple goes in, so the builder learns nothing about who
        // speaks. That is added to the problems in the next step.
        var quiz = By(part, () => AskOnPages(Place.Jungle, "owl", [.. asked.Select(a => a.Page)]));
        // Zip pairs by position and stops without an error at the end of the shorter list, so the
        // problems have to be in the order of asked. The first problem, for example, gets its line
        // in Jun's voice and the third in the owl's. The text comes from the page itself, which
        // keeps the spoken and the written question the same.
        foreach (var (problem, a) in part.problems.Zip(asked)) problem._questionAudio = Spoken(a.Page.Line, a.Who);
        // In the last scene Bear's moon comes at 3.5, far later than anything else in this method,
        // because Mei's second line breaks off when she sees it. If her lines get longer or
        // shorter, that delay has to follow.
        return quiz.After(
            ([("owl proud", "The director says \"Action!\" and \"Cut!\""), ("owl tired", "And sometimes \"Please wake up!\"")],
                View(Place.Jungle, Mood.Day, 1.5f, Friend("owl", -520, Pose.Shout, 1.4f, Feet), Pic("📣", -130, 60, 400), Near("oak", 500, 80, 1150), Tiger(500, Pose.Sleep, 1, 130).Floating(), Pic("💤", 740, 420, 200))),
            ([("jun proud", "My film camera likes everything that moves."), ("jun sad", "So I haven't filmed the cat.")],
                View(Place.Jungle, Mood.Day, 1.6f, Films("jun", -420, 1.45f), Pic("🦋", 60, 60, 300).Moves(-60, 280, .3f, 3), Pic("🎂", 480, -170, 520), Tiger(480, Pose.Sleep, 1, -20))),
            ([("mei", "I paint trees, stripes and moons."), ("mei surprised", "This one is still wet. Don't … oh, Bear!")],
                View(Place.Jungle, Mood.Day, 1.5f, Friend("mei", -520, Pose.Hold, 1.35f, Feet, "🖌️"), Pic("🌙", 30, -60, 560), Friend("bear", 600, Pose.Shrug, 1.3f, Feet), Pic("🌙", 600, -130, 380).Comes(3.5f))));
    }

    /// <summary>
    /// Until takes one node for the time before the word is back, and the nodes after it for the
    /// time when it is. That is why the first and last sentences wrap their opening pair in AsOne:
    /// left bare, the second node of the pair would count as part of what comes later.
    /// </summary>
    public Node V7()
    {
        (string Sentence, Node Page, string Who, string Reply)[] asked =
        [
            ("Have you met our [tiger] yet?",
                Page(Place.Theatre, Until(AsOne(Friend("pip", -560, Pose.Ask, 1.4f), Pic("🎞️", 300, 0, 640)), Friend("pip", -560, Pose.Hush, 1.4f), Tiger(330, Pose.Sleep, 1.7f))),
                "pip", "Not yet? Then hurry, before she wakes up!"),
            ("It's the best [film] I've ever slept in!", Page(Place.Party, Until(Pic("🏆", 0, -40, 760), Pic(Cup, 0, 0, 960), Pic("🎉", 560, 100, 400).Comes(.2f))), "mouse", "That's what the cat said. Then she yawned."),
            ("The [ending] comes last, and nobody expects it!",
                Page(Place.Theatre, Until(Screen(1300, Text("?", 520, 0, 0, 800, weight: 800)), Tiger(0, Pose.Jump, 1.4f), Friend("fox", -640, Pose.Head, 1.2f), Friend("owl", 640, Pose.Head, 1.2f))),
                "owl", "Please don't tell your sister."),
            ("Rabbit does a wild [stunt]: she flies over a cake!",
                Page(Place.Jungle,
                    Until(AsOne(Friend("rabbit", -480, Pose.PointUp, 1.15f), Pic("🎂", 360, -100, 560)), Pic("🎂", 360, -150, 480), Friend("rabbit", 40, Pose.Fly, .85f, -210),
                        Pic("💥", 400, 40, 420).Comes(.6f))),
                "rabbit", "The cake did its own stunts."),
        ];
        var part = new CardDragPartShowItem();
        // This has to run before the lines below, which use the panel and the item list of the
        // same part. The exclamation mark after quizPanel only quiets the compiler; a null panel
        // would still throw.
        var words = SentenceScenes.Drags(part, Place.Street, "Please drag the words back!", asked);
        // The film goes in directly after the child called "pictures". Its place is worked out
        // from that child's index, so it stays right if something is put in front: index 2 gives
        // 3, index 4 gives 5.
        part.quizPanel!.Add(Film(), part.quizPanel["pictures"].Index + 1);
        // Each sentence line stays and loses only its child called "paper".
        foreach (var line in part.quizItemsList) line["paper"].Destroy();
        // The wall is there before the first sentence.
        words.Add(View(Place.Street, 1.3f, 0, 60, Poster("The … Who Couldn't … Up", 60), Friend("pip", -640, Pose.Point, 1.4f, Feet).FacingRight()), 0);
        // The poster's text and its size of 60 are the same as on the wall added above, so the
        // story and the exercise show one poster. Change both together.
        return words.After(
            ([("pip", "Our film begins on Friday, and the posters have holes!")],
                View(Place.Street, 1.5f, 0, 60, Poster("The … Who Couldn't … Up", 60), Friend("pip", -580, Pose.Head, 1.5f, Feet))),
            ([("panda", "The paint ate them. It was hungry paint.")],
                View(Place.Street, 1.6f, 0, 60, Friend("panda", -360, Pose.Sweep, 1.4f, Feet), Pic("🪣", 440, -130, 540), Pic("👅", 440, -40, 200).Wobbles(12, .2f))));
    }
}
