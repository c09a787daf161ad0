/*
 * Builds the playable pages of a lesson about eight words, among them "microscope", "goggles" and
 * "curious". Each public method returns one finished part: it sets out its questions with their
 * pictures, hands them to a part class or a ready builder, and gives back the scene. Where a
 * method keeps its questions in an array, the lines, answers, pictures and places to tap are all
 * drawn from that array, so their order agrees without further care. What joins them at play is
 * names and positions: a tapped node is known by its name, and a page by its place among its
 * siblings. The private helpers make scenery that several parts use.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What each thing of the box is for.
public sealed partial class C11_L01
{
    /// <summary>Clear water is in it, if anything.</summary>
    static readonly string Empty = Dyed("🧪", "#BFE8FF");

    /// <summary>A room into which one looks.</summary>
    static Node Into(Place room, float x, float y, params IEnumerable<IPiece?> who) => Framed(View(new(room), 1, 0, 0, who), x, y, 760, 560);

    /// <summary>Both rooms are in it.</summary>
    static Node House() => AsOne(Box(0, 10, 1820, 760, 20, "#F9D8B4", "#E9B184"), Cut("M -960 0 L -800 140 L 800 140 L 960 0 Z", 20, "#F0625A", "#C23B44").At(0, 372));

    /// <summary>
    /// The picture is moved along with the zoom by 60 * zoom - 60: not at all at 1, by 30 at 1.5
    /// and by 72 at 2.2. Figures are placed by eye against this, so a change here shifts every page
    /// that is built with it.
    /// </summary>
    static Node At(Place place, float zoom, Mood hour, params IEnumerable<IPiece?> with) => View(new(place, hour), zoom, 0, 60 * zoom - 60, with);

    /// <summary>What a microscope or a telescope shows.</summary>
    static Node Through(float x, float y, float size, Color behind, params IEnumerable<Node> seen) => AsOne(
        Oval(x, y, size * 1.12f, size * 1.12f, "#3B4253", "#262C3A"),
        Group("seen", x, y, size, size, [new Mask { Radius = size / 2 }, Oval(0, 0, size, size, behind), .. seen]));

    /// <summary>So thick that one sees no more than its trunk, and there is a hole in it.</summary>
    static Node OldTree() => AsOne(
        Cut("M -560 480 Q -330 400 -350 120 Q -370 -240 -460 -620 L 440 -620 Q 330 -240 330 120 Q 320 400 560 480 Q 300 470 200 430 Q 0 500 -200 430 Q -320 470 -560 480 Z", 30, "#B07A52", "#70482E"),
        AsOne(new[] { (-280, -60), (-250, 330), (250, 300), (270, -90) }.Select((at, i) => Stroke("M 0 130 Q 34 0 0 -150", 16, "#5E3A2470").At(at.Item1, at.Item2))),
        Oval(-20, 80, 560, 460, "#D9A777", "#A06D47"), Oval(-20, 76, 480, 390, "#2B1E18", "#4A3428"),
        Pic("🌿", -380, 330, 300).Floating(), Pic("🌿", 350, 420, 260).Floating().Mirrored());

    /// <summary>
    /// Gives back a node, so that it can stand right in a list of pieces. Owl wears the coat where
    /// the laboratory is the answer, in V2 and in V9.
    /// </summary>
    static Node InWhite(Node who) => who.Dressed(Color.White, front: "🥼");

    /// <summary>Looks through the telescope on its three legs.</summary>
    static Node Stargazer(string who, float x, float foot) => AsOne(Friend(who, x, Pose.Eyes, 1.3f, foot), Pic("🔭", x + 300, foot + 240, 480).Mirrored());

    /// <summary>
    /// The picture is given without a size of its own, because the last two numbers set it against
    /// the face: .9 makes it nearly as wide, where the jam in V4 takes .2. It also makes the wearer
    /// happy, so callers need not ask for that.
    /// </summary>
    static Node WithGoggles(Node who) => who.OnFace(Pic("🥽", 0, 0, 0), -.14f, .9f).Feels(Feeling.Happy);

    /// <summary>Brown paper with a ribbon round it, in the shape of what is inside.</summary>
    static Node Wrapped(float x, float foot, Vector2 size) => AsOne(
        Box(x, foot + size.Y / 2, size.X, size.Y, 24, "#E0B27C", "#B98550"),
        Box(x, foot + size.Y / 2, 34, size.Y, 4, "#F2545E", "#C9323F"),
        Box(x, foot + size.Y / 2, size.X, 34, 4, "#F2545E", "#C9323F"),
        Pic("🎀", x, foot + size.Y + 40, 190).Floating());

    /// <summary>
    /// Each parcel carries all that its question needs. Riddle is read out, Word is the name of the
    /// right card and Tag is the short hint written beside the parcel. Size shapes the paper, There
    /// is the place where the thing is used, Used is what is seen there, and Waits is who stands
    /// about the closed parcel. Because everything below is made from this one array, a new parcel
    /// needs only its entry here, a place on the table in the told picture, and a look at how many
    /// cards there are room for.
    /// </summary>
    public Node V2()
    {
        // The shape of each parcel tells something, too, and Fox can't leave any of them alone.
        static Node Fox(Pose pose, Feeling feeling = Feeling.None) => Friend("fox", -370, pose, .95f, -120).FacingRight().Feels(feeling);
        (string Riddle, string Word, string Tag, Vector2 Size, Place There, Node Used, Node Waits)[] parcels =
        [
            ("It shows us the life in one drop of water.", "microscope", "one drop of water", new(330, 400), Place.Laboratory,
                AsOne(Pic("🔬", -260, 50, 460), Through(330, 190, 460, "#CDF3FA", Pic("🦠", 0, 0, 330))),
                Fox(Pose.Listen)),
            ("You hold it in your hand, and a stamp gets big.", "magnifying glass", "a big stamp", new(330, 330), Place.Library,
                AsOne(Pic("✉️", 130, -40, 520), Friend("fox", -520, Pose.Point, 1.3f, -200), Lens(40, 190, 460, Stamp("🦋", 0, 0, 330)).Mirrored()),
                Fox(Pose.Kneel, Feeling.Surprised)),
            ("What's this long one for? It brings the moon nearer.", "telescope", "the moon", new(700, 200), Place.Night,
                AsOne(Stargazer("pip", -470, -130), Through(330, 190, 480, "#26306B", Pic("🌕", 0, 0, 430))),
                AsOne(Friend("fox", 130, Pose.Jump, .75f, 80), Friend("pip", -420, Pose.Cheer, .8f, -120))),
            ("It's as thin as a finger, and ten drops fit in.", "test tube", "thin as a finger", new(130, 430), Place.Kitchen,
                Friend("mouse", 0, Pose.Hold, 1.5f, -130, holds: "🧪"),
                Fox(Pose.Beg)),
            ("They sit on your face when something splashes.", "goggles", "for your face", new(430, 230), Place.Beach,
                AsOne(WithGoggles(Friend("pip", -60, Pose.Cheer, 1.25f, -130)), Pic("💦", 330, 200, 330)),
                AsOne(Friend("fox", 60, Pose.SitOnTheGround, .85f, 110).Feels(Feeling.Content), Friend("pip", -390, Pose.Point, .8f, -120).FacingRight())),
            ("The last parcel is a photo of a room. Owl works there.", "laboratory", "Owl's room", new(480, 90), Place.Laboratory,
                AsOne(InWhite(Friend("owl", -160, Pose.Hold, 1.35f, -130, holds: "🧪")), Pic("foaming-glass", 280, 90, 430)),
                Fox(Pose.Shrug, Feeling.Shy)),
        ];
        // The opening becomes problem 0, and introContentCount = 1 says that it is only told and
        // has no card. The six riddles follow as problems 1 to 6. Goggles are many, so their
        // praise is "Yes, goggles!" where the others get "Yes, the telescope!". The cards are
        // sorted by their word, so their order does not follow that of the riddles.
        const string opening = "I packed my things too well. What is in which parcel?";
        var part = new C11_L01_V2
        {
            introContentCount = 1,
            problems = [Ask(opening), .. parcels.Select(p => Ask(p.Riddle, p.Word))],
            cards = [.. parcels.Select(p => new Card
            {
                _identifier = p.Word,
                _rightaudio = Spoken($"Yes, {(p.Word == "goggles" ? "" : "the ")}{p.Word}!"),
            }).OrderBy(c => c._identifier)],
        };
        // Reads part.cards, so it has to come after the part is made, and entry i here shows card
        // i there. i % 3 - 1 gives -1, 0 and 1, so the cards stand at -620, 0 and 620. Card 3 gets
        // the same place as card 0, 4 as 1 and 5 as 2: the six have only three places and can't
        // all be seen together.
        part.cardTransList = [.. part.cards.Select((c, i) => WordCard(c._identifier, 590, 140, (i % 3 - 1) * 620, -285))];
        // The same nodes are given to the part, to FewAtOnce and to the group. FewAtOnce is told
        // of 3 at once, which is as many as there are places in the row; raising one number
        // without the other would lay cards upon each other.
        part.PanelTrans = Later(Group("words", 0, 0, 0, 0, [FewAtOnce.Of(part.cardTransList, atOnce: 3), .. part.cardTransList]));
        // The order of these children matters. C11_L01_V2 shows child number questionNum out of
        // the first problems.Length, here 7, so the told picture must be first and the parcels
        // must follow in the order of the riddles. The words come after them, outside that count,
        // or they would be hidden with the pages. Zip ends with the shorter list, so a seventh
        // parcel without a seventh place would be missing from the table with no error. On the
        // table each parcel has .68 of its size: 330 by 400 becomes about 224 by 272.
        return On(Place.LivingRoom, Scene(part,
        [
            Group("told", 0, 0, 0, 0,
            [
                Friend("pip", 800, Pose.Think, 1.1f),
                Table(170, -350, 1080, 270),
                .. parcels.Zip([new Vector2(-420, -380), new(640, -400), new(-40, -90), new(330, -90), new(160, -420), new(560, -90)], (p, at) => Wrapped(at.X, at.Y, p.Size * .68f)),
                Friend("grandpa", -700, Pose.Head, 1.4f, -400),
            ]),
            .. parcels.Select((p, i) => Later(Parcel(p, i))),
            part.PanelTrans,
        ]));

        // The names in here are a contract with C11_L01_V2. Its Lacks reports a page without
        // "problem", and ReadOut hides "problem" and "answer", reads the riddle, then fades
        // "problem" in while the six stars of "empty" flash in the middle of the fade. Instead
        // gets the very node p.Waits that stands beside the parcel, so that those who wait give
        // way to those who use the thing; a second figure built alike would not do. The number
        // only varies the room: 0 and 1 are by day, 2 and 3 in the evening, 4 and 5 at night.
        static Node Parcel((string Riddle, string Word, string Tag, Vector2 Size, Place There, Node Used, Node Waits) p, int number) => Group("parcel", 0, 0, 0, 0,
        [
            Landscape(new(Place.LivingRoom, number < 2 ? Mood.Day : number < 4 ? Mood.Evening : Mood.Night), 1.3f + number % 2 * .3f, number % 3 * 200 - 200, 60),
            Friend("grandpa", -760, Pose.Ask, 1.3f, -400),
            Box(0, -395, 1980, 350, 30, "#D9A06B", "#B98552"),
            AsOne(Wrapped(60, -120, p.Size), p.Waits).At(0, -100),
            Named("problem", Group("", 640, 190, 0, 0,
                Box(0, 0, 520, 260, 40, "#FFF6DC", "#FFE7B4").Shaded(10),
                Text(p.Tag, 56, 0, 56, 480, weight: 700),
                Box(0, -50, 400, 92, 30, "#FFE08A").Edged(6, Color.Yellow),
                Group("empty", 0, -50, 0, 0, SideBySide(6, 62).Select(x => Later(Pic("✨", x, 0, 70)))))),
            // What was in it takes everybody to where it is used.
            Later("answer", AsOne(
                new Instead { of = p.Waits },
                Landscape(new(p.There), 1.3f, 0, 130),
                AsOne(p.Used).At(0, -90))),
        ]);
    }

    /// <summary>
    /// Line is the question, Right what is said after the right tap, and Scene the background
    /// without the things to tap. Answer has to be written exactly like the name of one Spot in the
    /// same entry, for the name is what is compared. In a Spot the first picture is the one that
    /// waits, and those after it are what the right tap brings; Other makes a wrong thing. The
    /// raindrops fly one after another: drop i sets out at i * .12 and leaves .4 later, when its
    /// flight is over, so the sixth is gone after one second.
    /// </summary>
    public Node V3()
    {
        // Who needs what, and what it is good for.
        (string Line, string Answer, string Right, Node Scene, Node[] Spots)[] asked =
        [
            ("Saturn has rings. What shows them to Pip?", "telescope", "Yes! Saturn is very, very far away.",
                At(Place.Hills, 1.2f, Mood.Night),
                [
                    Spot("telescope", -60, -100, 400, 480, AsOne(Pic("🔭", -60, -120, 440), Friend("pip", -560, Pose.PointUp, 1.35f, -400)),
                        Stargazer("pip", -560, -400), Through(300, 170, 560, "#26306B", Pic("🪐", 0, 0, 450).Turns(10, .4f, 1))),
                    Other("goggles", "🥽", 440, -220, 300),
                    Other("magnifying glass", "🔍", 780, -200, 300),
                ]),
            ("Fox washes the dog, and the soap flies. What does he wear?", "goggles", "Right. Now the dog wants goggles, too!",
                At(Place.Bathroom, 1.4f, Mood.Day),
                [
                    Spot("goggles", 330, -150, 360, 330, AsOne(Pic("🥽", 330, -180, 340), Friend("fox", -560, Pose.Wash, 1.35f, -420).Feels(Feeling.Sour), Friend("🐕", -160, Pose.Sit, 1, -400), Pic("🫧", -330, 330, 260)),
                        WithGoggles(Friend("fox", -560, Pose.Wash, 1.35f, -420)), Friend("🐕", 0, Pose.Sit, 1.3f, -400), Pic("🥽", -20, 80, 250).Floating(), Pic("🫧", -300, 330, 260)),
                    Other("test tube", "🧪", 620, -190, 300),
                    Other("round glasses", "round glasses", 815, -250, 250),
                ]),
            ("Mouse has six drops of rain. Where does she keep them?", "test tube", "Yes, a test tube. Now nobody drinks them.",
                At(Place.Garden, 1.3f, Mood.Rain),
                [
                    Other("telescope", "🔭", -700, -170, 400),
                    Spot("test tube", 480, -120, 330, 440, AsOne([Pic(Empty, 480, -130, 400), Friend("mouse", -100, Pose.Beg, 1.6f, -420), .. SideBySide(6, 90).Select((x, i) => Pic("💧", x - 100, 330 + i % 2 * 50, 90))]),
                        [Friend("mouse", -100, Pose.Hold, 1.6f, -420, holds: Empty), .. SideBySide(6, 60).Select((x, i) => Pic("💧", x + 100, 430, 80).Moves(100, 160, i * .12f, .4f).Leaves(i * .12f + .4f))]),
                    Other("cup", "☕", 800, -230, 300),
                ]),
            ("Does anybody live in this drop of water? What shows us?", "microscope", "Oh yes! A hundred tiny animals.",
                At(Place.Laboratory, 1.4f, Mood.Day),
                [
                    Spot("microscope", 130, -90, 440, 480, AsOne(Pic("🔬", 130, -90, 480), Friend("owl", -540, Pose.Think, 1.5f, -440), Pic("💧", -250, 160, 150).Floating()),
                        Friend("owl", -540, Pose.Mouth, 1.5f, -440).Feels(Feeling.Surprised), Through(70, 130, 600, "#CDF3FA", [.. Scattered.About(0, 0, 560, 560, 40).Select((at, i) => Pic(i % 5 == 0 ? "🦐" : "🦠", at.X, at.Y, 90 + i % 3 * 16).Turned(i * 50).Turns(i * 50 + (i % 2 == 0 ? 30 : -30), .2f, .8f))])),
                    Other("goggles", "🥽", 520, -240, 300),
                    Other("magnifying glass", "🔍", 795, -210, 290),
                ]),
            ("Snail walks in the garden and looks at ants. What does she carry?", "magnifying glass", "Right! A magnifying glass fits into any bag.",
                At(Place.Garden, 1.6f, Mood.Day),
                [
                    Other("microscope", "🔬", 590, -200, 270),
                    Other("telescope", "🔭", 820, -190, 260),
                    Spot("magnifying glass", 260, -160, 360, 380, AsOne(Pic("🔍", 260, -180, 360), Friend("snail", -480, size: 2, y: -400), Pic("🐜", 20, -310, 230).Mirrored()),
                        Friend("snail", -480, size: 2, y: -400).Feels(Feeling.Surprised), Lens(100, 130, 440, Pic("🐜", 0, 0, 380))),
                ]),
        ];
        // Told first are five pages in which Owl gives the reasons, then the five questions
        // follow. The spots of all questions are poured into one list here, and with that they
        // lose the question they belong to; the next step gives it back to them. Backgrounds,
        // spots and questions all come from asked in the same order and must go on doing so.
        var scene = new C11_L01_V3().Asks(
            [
                ("owl", "Why do we need a telescope? Because the stars are far away.",
                    Page(new Backdrop(Place.Hills, Mood.Night), Stargazer("owl", -480, -400), Pic("🪐", 480, 190, 560).Floating(), Pic("⭐", 60, 400, 160))),
                ("owl", "Why do we need goggles? Because soap hurts our eyes.",
                    At(Place.Bathroom, 1.5f, Mood.Day, WithGoggles(Friend("owl", -330, Pose.Stand, 1.8f, -620)), Pic("foaming-glass", 360, -80, 640), Pic("🫧", 120, 280, 280).Moves(-120, 200, .8f, .6f))),
                ("owl", "Why do we need a test tube? Because a cup is too big.",
                    At(Place.Laboratory, 1.4f, Mood.Day, Friend("owl", -480, Pose.Hold, 1.5f, -440, holds: "🧪"), Table(360, -400, 800, 250), Friend("mouse", 330, Pose.Cheer, 1, 60), Pic("☕", 360, 30, 420))),
                ("owl", "Why do we need a microscope? Because some animals are tiny.",
                    At(Place.Laboratory, 1.6f, Mood.Evening, Friend("owl", -680, Pose.Point, 1.2f, -400), Pic("🔬", -290, -120, 460), Through(400, 70, 700, "#CDF3FA", Pic("🦠", 0, 0, 470).Turns(14, .4f, .6f).Turns(-14, 1.1f, .6f)))),
                ("owl", "Why a magnifying glass? No ant comes to my laboratory!",
                    At(Place.Laboratory, 1.3f, Mood.Day, Friend("owl", -540, Pose.Bow, 1.6f, -460), Lens(240, 30, 620, Pic("🐜", 0, 0, 520).Moves(0, 0, .1f, .1f)))),
            ],
            [.. asked.Select(a => a.Scene)], [.. asked.SelectMany(a => a.Spots)], [.. asked.Select(a => (a.Line, a.Answer, a.Right, ""))]);
        // Says for each child of the test panel to which question it belongs: first the five
        // backgrounds, then the spots. With three spots to a question the list runs 0 1 2 3 4,
        // then 0 0 0 1 1 1 and so on up to 4 4 4, 20 numbers in all. It is counted from asked, so
        // a question may have more or fewer spots. The panel exists only once Asks has built the
        // scene, so this can't be done earlier.
        scene.Get<C11_L01_V3>()!.testPanel!.Add(new SceneForEachAnswer { pages = [.. Enumerable.Range(0, asked.Length), .. asked.SelectMany((a, i) => a.Spots.Select(_ => i))] });
        return scene;
    }

    /// <summary>
    /// Every line brings its own picture, and the light goes from day to evening with the fifth of
    /// them. For a near view a figure is made larger and its feet are put lower, so that the face
    /// stays in sight: Fox stands at -420 with size 1.35, at -860 with 2 and at -1300 with 2.8.
    /// Change the two together. The jam is an oval without a size, which gets its place and width
    /// from the face it is put on. The caterpillar has no voice of its own and borrows that of the
    /// mouse.
    /// </summary>
    public Node V4() => TalkInPictures(
        At(Place.Garden, 1.3f, Mood.Evening, Friend("🐛", 60, Pose.Cheer, 1.7f, -400), Friend("fox", -560, Pose.Laugh, 1.4f, -430), Friend("owl", 660, Pose.Laugh, 1.2f, -400)),
        ("owl", "Look closely, Fox. Who lives here?",
            At(Place.Garden, 1.3f, Mood.Day, Friend("fox", -620, Pose.Stand, 1.35f, -420), Friend("🐛", 60, Pose.Stand, 1, -250), Near("bush", 0, -220, 620), Friend("owl", 560, Pose.Kneel, 1.5f, -400))),
        ("fox", "Somebody green. It's looking at me!",
            At(Place.Garden, 1.9f, Mood.Day, Friend("🐛", 420, Pose.Stand, 2, -420), Friend("fox", -420, Pose.Mouth, 2, -860).Feels(Feeling.Surprised))),
        ("owl", "It's curious, too.",
            At(Place.Garden, 1.6f, Mood.Day, Friend("🐛", -320, Pose.Stand, 1.8f, -400), Friend("owl", 460, Pose.Hush, 1.8f, -620))),
        ("fox", "May I ask it a question?",
            At(Place.Garden, 1.4f, Mood.Day, Friend("fox", -360, Pose.Ask, 1.8f, -640), Friend("owl", 480, Pose.Kneel, 1.4f, -400))),
        ("owl", "Curious people ask all day long.",
            At(Place.Garden, 1.2f, Mood.Evening, Friend("owl", 0, Pose.Explain, 1.7f, -540), Pic("❓", -460, 260, 260).Comes(.3f), Pic("❓", 440, 300, 330).Comes(.7f), Pic("❓", -640, -40, 190).Comes(1.1f))),
        ("fox", "Caterpillar, do I look clever?",
            At(Place.Garden, 1.7f, Mood.Evening, Friend("fox", -380, Pose.Think, 1.9f, -760).Feels(Feeling.Proud), Friend("🐛", 460, Pose.Stand, 1.7f, -400))),
        ("🐛", "You look delicious! There's jam on your nose.",
            At(Place.Garden, 2.2f, Mood.Evening, Friend("fox", -300, Pose.Stand, 2.8f, -1300).Feels(Feeling.Surprised).OnFace(Oval(0, 0, 0, 0, "#E2344A", "#A81830"), .13f, .2f), Friend("🐛", 560, Pose.Cheer, 1.9f, -400)))).Speaks("🐛", with: "mouse");

    /// <summary>
    /// As in V3, Answer must be the name of one Spot of its entry, but here the wrong ones are
    /// often whole scenes, as "tired" or "bedroom". The sock's second flight begins at .5, just
    /// when the first, from .1 and .4 long, has ended, so it goes up and then down in one go. The
    /// two rooms are as large as their spots, 760 by 560 at -460 and 460, and leave 160 of wall
    /// between them; move a room and its spot together.
    /// </summary>
    public Node V6()
    {
        (string Line, string Answer, Node Scene, Node[] Spots)[] asked =
        [
            ("Pip opens every box in the house. What is she?", "curious",
                At(Place.LivingRoom, 1.3f, Mood.Day),
                [
                    Spot("curious", -260, -60, 560, 620, AsOne(Friend("pip", -360, Pose.Kneel, 1.5f, -180).Turned(-16).Feels(Feeling.Surprised), Pic("open-box", -200, -180, 560)),
                        Friend("pip", -200, Pose.Run, 1.3f, 260).Turned(180), Pic("open-box", -200, -180, 560), Pic("🧦", -100, 200, 190).Moves(240, 330, .1f, .4f).Moves(330, -300, .5f, .4f)),
                    Spot("tired", 560, -100, 480, 420, Friend("🐈", 560, Pose.Sleep, 1.5f, -380)),
                ]),
            ("Fox's nose touches the leaf. What is he doing?", "look closely",
                At(Place.Forest, 1.5f, Mood.Day),
                [
                    Spot("run", -560, -40, 440, 640, Friend("rabbit", -560, Pose.Run, 1.35f, -420)),
                    Spot("look closely", 260, -80, 660, 620, AsOne(Friend("fox", 60, Pose.Kneel, 1.6f, -400).FacingRight(), Pic("branch", 430, -130, 480), Pic("🐜", 480, 0, 130)),
                        Friend("fox", 60, Pose.Kneel, 1.6f, -400).FacingRight().Feels(Feeling.Surprised), Pic("branch", 430, -130, 480), Pic("🐜", 480, 0, 130).Moves(130, 120, .1f, .6f)),
                ]),
            ("Where does Owl do her experiments?", "laboratory",
                At(Place.Street, 1.2f, Mood.Evening, House()),
                [
                    Spot("laboratory", -460, 60, 760, 560, Into(Place.Laboratory, -460, 60),
                        Into(Place.Laboratory, -460, 60, Friend("owl", -160, Pose.Cheer, 1.5f, -440), Pic("foaming-glass", 300, -120, 480))),
                    Spot("bedroom", 460, 60, 760, 560, Into(Place.Bedroom, 460, 60)),
                ]),
            ("They look like glasses, but Fox swims with them.", "goggles",
                At(Place.Beach, 1.2f, Mood.Day),
                [
                    Spot("goggles", 0, -200, 420, 360, AsOne(Pic("🥽", 0, -200, 420), Friend("fox", -600, Pose.Cheer, 1.35f, -400)), Friend("fox", -100, Pose.Swim, 1.5f, -300).PutsOn("🥽"), Flat("water", 0, -340, 1920, 480, "#4FB2F2", 0), Friend("🐠", 480, Pose.Jump, .9f, 0)),
                    Other("round glasses", "round glasses", 600, -240, 400),
                ]),
            ("Pip put a feather under it.", "microscope",
                At(Place.Library, 1.4f, Mood.Day, Friend("pip", -620, Pose.Hold, 1.4f, -420, holds: Feather)),
                [
                    Spot("microscope", 0, -80, 480, 560, Pic("🔬", 0, -80, 560), Pic("🔬", -230, -130, 430), Through(140, 150, 560, "#DDF3FF", Trees(560)).Comes(.1f)),
                    Other("cup", "☕", 640, -190, 380),
                ]),
        ];
        // introSectionCount = -1 goes with the LastSection of C11_L01_V6, which is -1 as well:
        // nothing is told before the first question. answerList holds one name for each question,
        // in the order of the lines. One sound serves for all right answers, as these questions
        // have no closing line.
        var part = new C11_L01_V6 { introSectionCount = -1, rightAudio = "fx:right", answerList = [.. asked.Select(a => a.Answer)] };
        // The lines must be as many as the answers and in the same order, as both are found by the
        // number of the question.
        Tell(part, [.. asked.Select(a => a.Line)]);
        // This scene is put together by hand, so the taps have to be joined to the part here.
        // Wrong spots are joined too, or a wrong tap would go unanswered.
        foreach (var spot in asked.SelectMany(a => a.Spots)) spot.Calls(part.buttonCallBack);
        // The backgrounds must come before the spots, because pages counts them that way: 0 to 4
        // for the backgrounds, then each question's number once for each of its spots, 0 0 1 1 2 2
        // and so on, 15 in all. Another child put between them would move all later ones to the
        // wrong question.
        return On(Place.Forest, Scene(part, new Node("scenes")
        {
            With =
            {
                new SceneForEachAnswer { pages = [.. Enumerable.Range(0, asked.Length), .. asked.SelectMany((a, i) => a.Spots.Select(_ => i))] },
                asked.Select(a => a.Scene),
                asked.SelectMany(a => a.Spots),
            },
        }.Fill()));
    }

    /// <summary>
    /// Here the words are read and not seen. Each entry names the right word, three words to choose
    /// from, the question and what is said when it is answered, then the page as it waits and last
    /// what is added to it. The right word has to be among the three, spelled alike. It stands
    /// second, third and first by turns, so no place is right twice running. The four pairs of eyes
    /// in the dark of the tree are the spider's eight, of which the last answer speaks.
    /// </summary>
    public Node V7()
    {
        // Kept in a variable because the test tube page needs this one node twice: it stands in
        // the waiting page, and Instead is told to put the Owl with the glass in its place. Two
        // calls of Friend would make two owls, and the begging one would stay.
        var begs = Friend("owl", -300, Pose.Beg, 1.5f, -440);
        // The numbers given to Comes rise within an entry, so what is added appears piece by
        // piece, as the three question marks and their asker do for "curious". The magnifying
        // glass is mirrored to turn its handle to the left, where the bear stands.
        return AskOnPages(Place.Library, "mouse",
            ToRead("microscope", ["goggles", "microscope", "curious"], "It makes a hair as thick as a tree.", "Under a microscope a hair is a tree.",
                At(Place.Laboratory, 1.4f, Mood.Day, Friend("mouse", -640, Pose.Hold, 1.7f, -440, holds: "🪡"), Pic("🔬", -60, -60, 640)), Through(-60, 80, 740, "#DDF3FF", Pic("🪵", 0, 0, 520)).Comes(.1f)),
            ToRead("magnifying glass", ["test tube", "laboratory", "magnifying glass"], "The detective holds it over the paw prints.", "No detective without a magnifying glass!",
                At(Place.Street, 1.3f, Mood.Night, Pic("🐾", 130, -330, 190), Pic("🐾", -90, -360, 170), Friend("bear", -560, Pose.Point, 1.5f, -440, wears: "spy's hat")), Lens(147, 140, 520, Pic("🐾", 0, 0, 410)).Mirrored()),
            ToRead("test tube", ["test tube", "look closely", "microscope"], "It's thin, it's made of glass, and Owl must hold it.", "A test tube can't stand alone.",
                At(Place.Laboratory, 1.2f, Mood.Evening, begs, Pic("💧", -40, 330, 130), Pic("💧", 140, 380, 130)), AsOne(new Instead { of = begs }, Friend("owl", -300, Pose.Hold, 1.5f, -440, holds: "🧪"))),
            ToRead("goggles", ["laboratory", "goggles", "magnifying glass"], "Put them on, and you look like a frog!", "In goggles we all look like frogs.",
                At(Place.River, 1.3f, Mood.Day, Friend("🐸", 220, Pose.Wave, 1.2f, -400)), WithGoggles(Friend("pip", -640, Pose.Cheer, 1.25f, -400)).Comes(.1f), WithGoggles(Friend("fox", -220, Pose.Cheer, 1.35f, -400)).Comes(.3f)),
            ToRead("laboratory", ["curious", "test tube", "laboratory"], "Where does it smell of soap and experiments?", "The laboratory smells of soap.",
                At(Place.Garden, 1.2f, Mood.Day, Friend("rabbit", -640, Pose.Nose, 1.6f, -440), Pic("🫧", -240, 130, 200), Pic("🫧", 30, 260, 260), Pic("💨", 330, 60, 330).Floating()), Framed(View(new(Place.Laboratory), 1.1f, 0, 20, Friend("owl", -260, Pose.Cheer, 1.5f, -440), Pic("foaming-glass", 330, -100, 560)), -60, 70, 900, 640).Comes(.1f), Pic("🫧", 360, 400, 200).Comes(.5f)),
            ToRead("curious", ["curious", "goggles", "test tube"], "Why, why, why? What is Pip?", "Pip is so curious: why, why, why?",
                At(Place.Kitchen, 1.4f, Mood.Day, Friend("grandpa", -640, Pose.Head, 1.4f, -430), Says("Why?", -230, 390, 330)), Friend("pip", 200, Pose.Ask, 1.5f, -430).Comes(.1f), Pic("❓", -230, 160, 220).Comes(.4f), Pic("❓", 420, 400, 200).Comes(.7f)),
            ToRead("look closely", ["microscope", "look closely", "laboratory"], "How can you count the eyes of a spider?", "Look closely! The spider has eight eyes.",
                At(Place.Forest, 1.6f, Mood.Evening, Friend("mouse", -640, Pose.Refuse, 1.6f, -420).Feels(Feeling.Scared), OldTree(), Pic("👀", -60, 60, 190).Floating(), Pic("👀", 120, 130, 150).Floating(), Pic("👀", 90, -30, 150).Floating(), Pic("👀", -230, 130, 130).Floating()), Friend("🕷️", -60, Pose.Stand, 1.9f, -330).Comes(.1f), Pic("👀", -160, 160, 110).Floating().Comes(.2f), Pic("👀", -46, 200, 110).Floating().Comes(.3f), Pic("👀", 68, 160, 110).Floating().Comes(.4f)));
    }

    /// <summary>
    /// The last round asks for all eight words in ten questions; "telescope" and "magnifying glass"
    /// come twice, each time with another line and picture.
    /// </summary>
    public Node V9()
    {
        // Here the spots stand inside the page of their question, so they come and go with it and
        // no list of page numbers is needed, as it is in V3 and V6. Each page has two of them, one
        // named like the answer and one wrong, and the right one changes sides from page to page
        // without a fixed pattern. For "curious" seven question marks spring up from left to
        // right, 130 apart, at three heights by i % 3 and a tenth of a second after each other.
        var quiz = AskOnPages(Place.Museum, "pip",
            new("Why do we need it? Because the moon won't come down.", "telescope",
                At(Place.Hills, 1.2f, Mood.Night, Pic("🌙", 480, 280, 170),
                    Spot("telescope", -60, -110, 420, 480, AsOne(Friend("pip", -560, Pose.Beckon, 1.35f, -400), Pic("🔭", -60, -120, 440)), Stargazer("pip", -560, -400), Pic("🌝", 330, 130, 600).Floating().Comes(.1f)),
                    Other("microscope", "🔬", 560, -170, 380))),
            new("What's it for? It turns a feather into a forest.", "microscope",
                At(Place.LivingRoom, 1.4f, Mood.Day, Friend("fox", -640, Pose.Hold, 1.35f, -420, holds: Feather),
                    Other("goggles", "🥽", 620, -230, 360),
                    Spot("microscope", 60, -90, 460, 520, Pic("🔬", 60, -90, 520), Through(30, 90, 620, "#DDF3FF", Trees(620))))),
            new("The detective holds it over a footprint.", "magnifying glass",
                At(Place.Street, 1.5f, Mood.Evening, Friend("bear", -580, Pose.Point, 1.4f, -430, wears: "spy's hat"), Pic("🐾", 40, -340, 180),
                    Spot("magnifying glass", 330, -120, 380, 420, Pic("🔍", 330, -130, 420), Lens(115, 140, 520, Pic("🐾", 0, 0, 410)).Mirrored()),
                    Other("telescope", "🔭", 760, -150, 380))),
            new("Owl shakes it, and the liquid turns blue.", "test tube",
                At(Place.Laboratory, 1.4f, Mood.Day, 
                    Spot("test tube", 60, -50, 380, 620, AsOne(Friend("owl", -560, Pose.Beg, 1.45f, -440), Pic("🧪", 60, -50, 580)), Friend("owl", -300, Pose.Hold, 1.6f, -440, holds: Dyed("🧪", "#2F8CFF")).Wobbles(8, .1f), Pic("🫧", 330, 330, 230).Comes(.4f)),
                    Other("cup", "☕", 640, -190, 380))),
            new("What are these for? Your eyes stay dry behind them.", "goggles",
                At(Place.Beach, 1.2f, Mood.Day,
                    Spot("goggles", 0, -190, 440, 360, AsOne(Pic("🥽", 0, -190, 440), Friend("mouse", -620, Pose.Eyes, 1.4f, -400)), WithGoggles(Friend("mouse", -160, Pose.Cheer, 1.8f, -480)), Flat("water", 0, -300, 1920, 560, "#4FB2F2", 0), Friend("🐳", 480, Pose.Cheer, 1.1f, -300)),
                    Other("hat", "👒", 620, -210, 380))),
            new("Pip asks a hundred questions before breakfast.", "curious",
                At(Place.Kitchen, 1.5f, Mood.Day,
                    Spot("hungry", -520, -40, 480, 700, Friend("bear", -520, Pose.Eat, 1.45f, -440, holds: "🍞")),
                    Spot("curious", 240, -40, 480, 700, AsOne(Friend("pip", 240, Pose.Ask, 1.5f, -420), Pic("❓", 480, 330, 230)), [Friend("pip", 240, Pose.Jump, 1.5f, -420), .. Enumerable.Range(0, 7).Select(i => Pic("❓", -60 + i * 130, 260 + i % 3 * 90, 170).Comes(.1f + i * .1f))]))),
            new("Don't run past the flower! Go down on your knees.", "look closely",
                At(Place.Meadow, 1.4f, Mood.Day,
                    Spot("look closely", -280, -80, 660, 620, AsOne(Friend("fox", -420, Pose.Kneel, 1.55f, -400).FacingRight(), Pic("🌷", -60, -170, 400)), Friend("fox", -420, Pose.Kneel, 1.55f, -400).FacingRight().Feels(Feeling.Surprised), Pic("🌷", -60, -170, 400), Friend("🐝", -60, Pose.Cheer, .8f, 90).Comes(.1f)),
                    Spot("run", 560, -40, 440, 660, Friend("rabbit", 560, Pose.Run, 1.35f, -420)))),
            new("It's a room with white coats and lots of bottles.", "laboratory",
                At(Place.Street, 1.2f, Mood.Day, House(),
                    Spot("kitchen", -460, 60, 760, 560, Into(Place.Kitchen, -460, 60)),
                    Spot("laboratory", 460, 60, 760, 560, Into(Place.Laboratory, 460, 60, Pic("🥼", -300, 60, 480).Floating(), Pic("🥼", 240, 60, 480).Floating()), Into(Place.Laboratory, 460, 60, InWhite(Friend("owl", -160, Pose.Cheer, 1.5f, -440)), Pic("foaming-glass", 300, -120, 480))))),
            new("An ant looked through it and saw a huge eye.", "magnifying glass",
                At(Place.Garden, 1.7f, Mood.Day, Friend("🐜", -560, Pose.Stand, 1.6f, -400),
                    Spot("magnifying glass", 160, -120, 420, 440, Pic("🔍", 160, -130, 460), Lens(240, 40, 620, Eye(500))),
                    Other("test tube", "🧪", 700, -150, 400))),
            new("With it we count the craters on the moon.", "telescope",
                At(Place.Night, 1.3f, Mood.Night, Friend("grandpa", -620, Pose.Count, 1.45f, -440),
                    Other("magnifying glass", "🔍", 620, -200, 360),
                    Spot("telescope", 60, -100, 460, 500, Pic("🔭", 60, -110, 500), Through(40, 90, 640, "#1B2350", Pic("🌕", 0, 0, 600))))));
        // WithCounter needs the quiz and the part inside it. The part is looked up in the finished
        // quiz, and the ! takes for granted that AskOnPages has put a CardQuizPart there; with
        // another kind of part null would be handed on. The picture with the rocket and Pip's
        // goodbye belong together, so change them together.
        return WithCounter(quiz, quiz.Get<CardQuizPart>()!, View(new(Place.Space), 1.2f, 0, 20,
            Pic("🌍", -640, 230, 420).Floating(),
            Pic("cardboard-rocket", 420, 60, 760),
            Friend("pip", -60, Pose.Wave, 1.5f, -400, wears: "space suit's helmet"),
            Friend("fox", -520, Pose.UseATelescope, 1.25f, -400))).Ends("pip", "Goodbye! I'm going to ask the moon!");
    }
}
