/*
 * Builds three exercises about what signs tell people to do and not to do. V1 tells six signs one
 * by one and then asks which one a scene needs, V2 has the child find words in pictures, and V3
 * plays with pictures and words in a house front. In V1 and V2 a question and its picture meet
 * through plain text: the answer must equal the name of a card or Spot, letter for letter. The
 * painted sprites are set up when the module loads, and later code asks for them by name. Nodes
 * that change after an answer are built once and shared between the scene and the effect that
 * replaces them.
 */
using static Kestova.Camps.RoadSigns;

namespace Kestova.Camps;

/// <summary>Wherever Bear goes on Sunday, a sign says no. The last ones lead him to his own birthday party.</summary>
public sealed partial class C6_L13 : Lesson
{
    public override (string Title, string Emoji) Cover => ("You must, you mustn't", "🚫");

    /// <summary>
    /// Eight entries, as in Hosts, so add or remove in both lists together.
    /// </summary>
    public override Place[] Places => [Place.Street, Place.Playground, Place.Classroom, Place.Park, Place.Museum, Place.Theatre, Place.Farm, Place.Park];

    public override string[] Hosts => ["owl", "pip", "panda", "bear", "fox", "jun", "rabbit", "snail"];

    /// <summary>
    /// V2 asks for each of these five words once, using the same text as its answer, so a word
    /// changed here must change there too.
    /// </summary>
    public override Word[] Words =>
    [
        new("must", Must),
        new("mustn't", Mustnt),
        new("sign", Board),
        new("litter", Litter),
        new("cross the road", Cross),
    ];

    /// <summary>
    /// The second half is a picture path, not text to read: it says "mustnt" without the apostrophe
    /// that the word itself carries.
    /// </summary>
    public override Phrase[] Phrases => [("You must wait here.", "must/⏳"), ("You mustn't run.", "mustnt/doing/jun/Run")];

    public override Phrase[] Tale => ["The park is full of signs.", "Bear mustn't sing, mustn't swim and mustn't sleep, so he reads signs all day."];

    /// <summary>
    /// Dog and Baby are handed to Friend where others give a name such as "fox", so an emoji works
    /// as a character too.
    /// </summary>
    const string Guard = "💂🏻‍♂️", Duck = "🦆", Dog = "🐶", Baby = "👶🏻";

    // It says what one may see there: "park board 🪿".
    const string Board = "park board";

    // White, with a strap under its chin.
    [ModuleInitializer]
    internal static void PaintHelmet() => Sprite.Paint("head in a helmet", 512, canvas =>
    {
        // The face comes first, because everything after it is laid on top. In these paths y grows
        // downwards: the arc is 336 wide, twice its radius of 168, so it is a clean half ellipse
        // that ends at y 320 + 180 = 500, inside the 512 canvas.
        Drawn.Fill(canvas, "M 88 262 H 424 V 320 A 168 180 0 0 1 88 320 Z", "#FFFFFF", "#EAF2FD");
        // The strap runs 40 inside the face: its lowest point is 320 + 140 = 460, against 500 for
        // the chin. Its ends start at y 262, where the rim covers them.
        Drawn.Line(canvas, "M 128 262 V 320 A 128 140 0 0 0 384 320 V 262", "#1F5FB8", 18);
        Drawn.Line(canvas, "M 204 316 V 340 M 308 316 V 340", "#1F5FB8", 36);
        // The curve passes halfway to its control point, so the smile dips to y 413 and not to
        // 430.
        Drawn.Line(canvas, "M 212 396 Q 256 430 300 396", "#1F5FB8", 20);
        // At 40 thick the rim spans y 242 to 282 and hides the face's flat upper edge.
        Drawn.Line(canvas, "M 60 262 H 452", "#1F5FB8", 40);
        // Has to follow the rim: the shell ends at y 262 and covers the rim's upper half, which
        // leaves a band of 20 to be seen. Its top is at 236 - 216 = 20.
        Drawn.Fill(canvas, "M 50 236 A 206 216 0 0 1 462 236 Q 462 262 436 262 H 76 Q 50 262 50 236 Z", "#FFFFFF", "#EAF2FD");
        // The ribs come last, or the shell would cover them.
        Drawn.Line(canvas, "M 256 76 V 196 M 164 104 Q 126 146 122 196 M 348 104 Q 386 146 390 196", "#1F5FB8", 34);
    });

    /// <summary>
    /// The runtime calls this when the module loads, before a lesson can ask for a board. Here y
    /// grows upwards and later pieces cover earlier ones: the post reaches up to -20, behind a
    /// board whose lower edge is at -105. With nothing after the name the board shows a tree, a
    /// duck and a blank strip; otherwise it shows the one picture that was named.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintBoard() => Sprite.Paint(Board, 512, about => Group("", 0, 0, 600, 600,
        Box(0, -160, 54, 280, 12, "#B9763B", "#8B5A3C"), Box(0, 90, 560, 390, 40, "#FFFFFF", "#E3E9F1"), Box(0, 90, 510, 340, 26, "#4DB673", "#2F8F57"),
        about == "" ? AsOne(Pic("🌳", -110, 95, 270), Pic("🦆", 130, 130, 170), Box(130, 10, 190, 26, 10, "#FFFFFF")) : Pic(about, 0, 95, 300)));

    /// <summary>
    /// V1 uses each of these twice, on a post while it is told and on a card when it is asked. The
    /// helmet's text must equal the name painted in PaintHelmet.
    /// </summary>
    static readonly Sprite NoIceCream = MustntDo("🍦"), NoDogs = MustntDo("🐕"), NoSwimming = MustntDo("🏊🏻"), Quiet = MustDo(Hush), Helmet = MustDo("head in a helmet");

    // Eyes and teeth look out of the river.
    static Node InTheWater(float x) => AsOne(
        Oval(x, -310, 820, 230, "#8AD4F8", "#3F9FE8"), Friend(Teeth.Crocodile, x, Pose.Mouth, 1.25f, -380).InAHole(230).Feels(Feeling.Hungry),
        Cut("M -330 0 Q -240 -30 -160 0 T 0 0 T 160 0 T 330 0 Q 300 80 0 86 Q -300 80 -330 0 Z", 6, "#6FC0F2", "#3F9FE8").At(x, -310));

    // Each sign is told where it stands, and somebody does what it says.
    public Node V1()
    {
        (string Name, Sprite Sign, string Told, Node Page, string Asked, Node Waits, Node Found)[] signs =
        [
            ("stop", Stop, "You must stop here.",
                Page(Place.Street, Post(Stop, -60), Friend("pip", -420, Pose.Stand, 1.2f).Looks(8), Pic("🚗", 1200, -220, 420).Moves(-1250, -220, 1, 3)),
                "Careful, Pip! Here comes a train. Which sign is it?", Friend("pip", 380, Pose.Walk, 1, -430), AsOne(Pic("🚂", -480, -30, 360).Mirrored().Floating().Grows(1.4f, .3f, 2.5f).Moves(-330, -10, .3f, 2.5f), Friend("pip", 380, Pose.Refuse, 1, -430).Feels(Feeling.Surprised))),
            ("no ice cream", NoIceCream, "You mustn't eat ice cream in this shop.",
                Page(Place.Shop, Post(NoIceCream, -60), Friend("fox", 420, Pose.Hold, 1.15f, holds: "🍦").Feels(Feeling.Sad)),
                "Fox wants to buy an ice cream and eat it in the bookshop.", Friend("fox", 0, Pose.Wave, .9f, -430), Friend("fox", 0, Pose.Mouth, .9f, -430).Feels(Feeling.Chews).Round(.5f)),
            ("no dogs", NoDogs, "Dogs mustn't come in. Poor Woof!",
                // She is in the shop, and he sees her through the window.
                View(Place.Street, 1.4f, 0, 40, Box(-420, 60, 1100, 900, 10, "#F6B9A8", "#E39E8C"),
                    Box(-480, 50, 760, 640, 20, Color.White), Group("window", -480, 50, 710, 590, new Mask { Radius = 14 }, Landscape(Place.Shop, .7f, 0, 40), Friend("mei", 0, Pose.Hold, .95f, -330, "🍎")),
                    Post(NoDogs, 130, 380), Friend(Dog, 560, Pose.SitOnTheGround, 1.35f, -430).Feels(Feeling.Sad)),
                "Woof can't go into this shop with Mei. Why not?", Friend("mei", 0, Pose.Shrug, 1, -430), AsOne(Friend(Dog, 0, Pose.SitOnTheGround, 1.05f, -430).Feels(Feeling.Happy), Friend("🐈", 420, Pose.SitOnTheGround, 1, -430))),
            ("quiet", Quiet, "You must be quiet. Someone is asleep.",
                Page(Place.Hospital, Post(Quiet, -60), Friend(Baby, 460, Pose.SleepInBed, 1.3f), Friend("owl", -460, Pose.Mouth, 1.15f)),
                "I want to sing, but the babies are asleep.", Friend("owl", 0, Pose.Wave, 1, -430),
                AsOne(Friend(Baby, -500, Pose.SleepInBed, .95f, -430), Friend(Baby, 500, Pose.SleepInBed, .95f, -430), Friend("owl", 0, Pose.Hush, 1, -430))),
            ("no swimming", NoSwimming, "You mustn't swim with the crocodile!",
                Page(Place.River,
                    Post(NoSwimming, -60),
                    Friend("bear", -460, Pose.Stand, 1.1f, wears: "🥽").Feels(Feeling.Scared),
                    InTheWater(430)),
                "Somebody with a lot of teeth lives in the river.", Friend("bear", 0, Pose.Wave, .88f, -430), AsOne(InTheWater(100), Friend("bear", -520, Pose.Head, .88f, -430, wears: "🥽").Feels(Feeling.Scared))),
            ("helmet", Helmet, "You must wear a helmet here.",
                Page(Place.Mountains,
                    Post(Helmet, -60),
                    Friend("mei", -430, Pose.Stand, 1.2f, wears: "builders-helmet").Feels(Feeling.Proud),
                    Pic("🪨", 330, 620, 120).Moves(380, -290, .8f, .7f),
                    Pic("🪨", 560, 620, 90).Moves(600, -300, 1.6f, .7f)),
                "Stones are falling from the mountain. What keeps your head safe?", Friend("mei", 0, Pose.Wave, .95f, -430),
                AsOne(Friend("mei", 0, Pose.Cheer, 1, -430, wears: "builders-helmet"), Pic("🪨", 0, 600, 150).Moves(20, 190, .1f, .4f).Moves(420, -360, .5f, .6f))),
        ];
        // Indexes into signs, in the order of the questions, so that they don't follow the order
        // of telling: no ice cream, stop, helmet, no swimming, quiet, no dogs. Each sign has to
        // appear once, and the scenes in questionTrans repeat this order by hand.
        int[] order = [1, 0, 5, 4, 3, 2];
        // Texts, audio and the pages in the scene all come from signs in its own order, so the
        // sixth sentence goes with the sixth page. Adding a sign adjusts the count by itself, but
        // not order or the scenes.
        var part = new C6_L13_V1 { MaxTutorSize = signs.Length, tutor = [.. signs.Select(s => s.Told)], tutorAudio = Spoken(signs.Select(s => s.Told)) };
        // The name is what a question's answer is compared with, and cardTransList keeps the same
        // order as these cards.
        part.cards = [.. signs.Select(s => new Card { _identifier = s.Name })];
        // They hang on a line over whoever needs them.
        part.cardTransList = [.. signs.Select(s => Group(s.Name, 0, 300, 330, 330, new Shape { Color = Color.Clear },
            Box(0, 160, 14, 60, 6, "#9AA8C4", "#7583A3"), Pic(s.Sign, 0, 0, 310),
            Later("right", AsOne(new PopUp(), new Sparkling(), new ComesAlive { Waits = s.Waits, Does = s.Found, Stays = false })),
            WrongSign(200)))];
        // Each question has its place, and three signs hang there.
        Node Seen(Place place, int sign, params IEnumerable<IPiece?> with) => View(place, 1.4f, 0, 40, [.. with, signs[sign].Waits, Later(signs[sign].Found), Box(0, 486, 2000, 16, 8, "#9AA8C4", "#7583A3")]);
        // The scenes follow order: signs 1, 0, 5, 4, 3, 2. Seen places the very Waits and Found
        // nodes that the cards' ComesAlive holds; fresh copies would leave the figure in the scene
        // untouched. In beside, read as sign indexes, no pair holds its own question's answer:
        // question 0 wants sign 1 and lists 3 and 2, which makes three signs for three places.
        part.questionTrans = Later(Group("signs", 0, 0, 0, 0,
            WithEachQuestion(
                Seen(Place.Library, 1),
                Seen(Place.Mountains, 0, Group("tunnel", -620, 25, 1300, 600, new Mask(), Oval(0, -265, 1300, 1100, "#7DBE68", "#58984C"), Oval(140, -215, 760, 800, "#B9A58C", "#94816A"), Oval(140, -245, 630, 690, "#2A2F42")), AsOne(SideBySide(14, 150).Select(x => Box(x, -245, 60, 90, 8, "#8A5A3C", "#6E4630"))), Box(0, -225, 2400, 18, 6, "#C3CDDC"), Box(0, -275, 2400, 18, 6, "#C3CDDC")),
                Seen(Place.Mountains, 5),
                Seen(Place.Meadow, 4), Seen(Place.Hospital, 3).Bare(Furnishing.Bed), Seen(Place.Street, 2)),
            Group("three", 0, 0, 0, 0, [new FewAtOnce { cards = part.cardTransList, beside = ["3,2", "3,5", "0,3", "1,2", "0,5", "0,4"], places = [new(-560, 300), new(0, 300), new(560, 300)] }, .. part.cardTransList])));
        // Here order takes effect: question 0 gets signs[1], the ice cream line, with "no ice
        // cream" as its answer.
        part.problems = [.. order.Select(i => Ask(signs[i].Asked, signs[i].Name))];
        // The six told pages stand first, in the order of tutor, and the question scenes come
        // after them as one last child.
        return On(Place.Street, Scene(part, [.. signs.Select(s => s.Page), part.questionTrans]));
    }

    // Who finds a word reads it there, and sees somebody do it.
    public Node V2()
    {
        // Kept in variables because each is placed in a page and also named in an Instead, which
        // needs the same node to know whom to replace.
        Node foot = Friend("fox", 640, Pose.Kick, 1.15f, -430), thinks = Friend("bear", -620, Pose.Think, 1.2f, -430);
        // The panel grows with its text by 34 a letter: "must" gets 110 + 4 * 34 = 246, "cross the
        // road" gets 586.
        static Node Word(string text, float x, float y = 330) => Panel("word", x, y, 110 + text.Length * 34, 120, Color.Yellow, new Springy(), Text(text, 72, 0, 0, 700, weight: 800));
        // Fixes everything but x, so that the signs of a page differ in nothing but their picture
        // and place.
        static Node Sign(Sprite sign, float x) => Post(sign, x, 430, -430, 330);
        // Stripes get wider and thicker towards the viewer: the farthest is 384 by 30 at y -130,
        // the nearest 576 by 46 at y -386. They stay within the road, which spans -435 to -105.
        static Node Stripes(float x) => AsOne(Enumerable.Range(0, 5).Select(i => Flat("stripe", x, -130 - i * 64, 480 * (.8f + i * .1f), 30 + i * 4, Color.White, 6)));
        // In a Spot the first node is what waits there, and the rest appears when it is found;
        // that is why the right sign is passed twice on the last two pages, once for each state.
        // Timed moves are chained so that one starts as the other ends: the litter rises from .1
        // for .6, and at .7 it drops towards the bin, which stands at the same x of 520.
        return By(new nextButtonCardQuizPart(), () => AskOnPages(Place.Playground, "owl",
            new("A banana skin on the path! What do we call that?", "litter", View(Place.Playground, 1.5f, 200, 40,
                Spot("bin", 520, -150, 420, 520, Pic("🗑️", 520, -150, 520).Floating()),
                Spot("sign", -600, -80, 400, 640, Pic(Board, -600, -90, 600)),
                Spot("litter", 0, -250, 760, 400,
                    AsOne(Pic("banana-skin", -270, -330, 270), Pic("🥫", -60, -230, 230).Turned(80), Pic("old-boot", 110, -330, 300),
                        Pic("📰", 290, -220, 230).Turned(-14)),
                    Pic(Litter, 0, -220, 480).Floating().Moves(520, 330, .1f, .6f).Moves(520, -80, .7f, .4f).Grows(.1f, .8f, .3f),
                    Friend("panda", 0, Pose.Throw, 1.15f, -430, "🥫").FacingRight(), Word("litter", 480, 250))),
                "Yes. It must go into the bin."),
            new("It stands on one leg and talks without a mouth.", "sign", View(Place.Park, 1.5f, -200, 40,
                Spot("litter", -740, -250, 360, 380, Pic(Litter, -740, -250, 360).Floating()),
                Spot("sign", 20, -60, 560, 760, Pic(Board, 20, -60, 780),
                    Pic(Board, 20, -60, 780), Box(20, 57, 663, 442, 34, "#4DB673", "#2F8F57"), Text("Don't feed\nthe ducks!", 120, 20, 57, 640, 420, color: Color.White, weight: 800),
                    Friend("mouse", -500, Pose.Point, 1.1f, -430).FacingRight(), Word("sign", -560, 190)),
                Spot("bird", 640, -120, 360, 620, Pic("🦩", 640, -130, 600).Floating())),
                "Read it, and you'll know what to do."),
            new("Look left, look right, and look left again. Why?", "cross the road", View(Place.Street, 1.4f, 0, 100,
                Flat("road", 0, -270, 2600, 330, "#8D97AB", 0),
                Spot("litter", -640, -210, 460, 440, Pic(Litter, -640, -210, 440)),
                Spot("cross the road", 60, -40, 620, 720, Friend("grandma", 60, Pose.Eyes, .95f, -430), Stripes(60), Friend("grandma", -40, Pose.Walk, 1.1f, -440).Moves(-10, -170, .2f, 2).Grows(.72f, .2f, 2),
                    Friend("pip", 240, Pose.Walk, .95f, -440).Moves(200, -170, .2f, 2).Grows(.72f, .2f, 2), Word("cross the road", -520, 130)),
                Spot("sign", 680, -60, 340, 620, Pic(Board, 680, -60, 560))),
                "<by=grandma>Now you can go. Hold my hand!"),
            new QuestionPage("Red ring, red bar! What little word is that?", "mustn't", View(Place.Garden, 1.5f, 200, 40,
                foot, AsOne(SideBySide(3, 110).Select(x => Pic("🌷", 370 + x, -330, 190))),
                Spot("must", -560, -20, 460, 800, Sign(Must, -560)),
                Spot("mustn't", 60, -20, 460, 800, Sign(Mustnt, 60), Sign(Mustnt, 60), new Instead { of = foot }, Friend("fox", 640, Pose.Head, 1.15f, -430).Feels(Feeling.Surprised), Word("mustn't", 60, -260))),
                "You mustn't do it, not even on tiptoe.").Or(Spot("stop", 0, -20, 460, 800, Sign(Stop, 0))),
            new QuestionPage("Blue and round! And what little word is this?", "must", View(Place.Hills, 1.4f, -200, 40,
                thinks,
                Spot("must", -60, -20, 460, 800, Sign(Must, -60), Sign(Must, -60), new Instead { of = thinks }, Friend("bear", -620, Pose.Walk, 1.2f, -430).FacingRight().Moves(-480, -430, .1f, 1.6f), Word("must", -60, -260)),
                Spot("mustn't", 560, -20, 460, 800, Sign(Mustnt, 560))),
                "You must do it. It's easy!").Or(Spot("stop", 0, -20, 460, 800, Sign(Stop, 0)))));
    }

    // Whatever is found behind the windows, Bear and his friends do it.
    public Node V3()
    {
        // Made before the house, since Of fills it and the lines below read its cards and
        // problems.
        var part = new C6_L13_V3();
        // The numbers in the second list run from 0 to 11 and each occurs once, so a new row needs
        // a free number. The words in the first list and in the closing pairs all occur among
        // these twelve.
        var house = On(Place.Street, PicturesAndWords.Of(part,
            [
                ("Two feet and a red bar. You mustn't walk here!", MustntDo("👣"), "mustn't"),
                ("A blue sign with two feet. You must walk here.", MustDo("👣"), "must"),
                ("A banana skin, a can and an old boot: litter!", Litter, "litter"),
            ],
            [
                (10, "must", Must, "Blue sign! Do it, please!"),
                (2, "sleep", Doing("panda", Pose.SleepInBed), "Zzz! The moon is looking in."),
                (9, "sign", Board, "It hangs on a post. Bear is reading it slowly."),
                (6, "eat", Doing("bear", Pose.Eat, "🥟"), "Open your mouth! Here comes a dumpling."),
                (0, "run", Doing("rabbit", Pose.Run), "Your legs are fast, and your hat is flying."),
                (8, "litter", Litter, "It's on the grass, and nobody wants it."),
                (7, "cross the road", Cross, "From this side to that side, on white stripes."),
                (5, "wait", "🚏", "The bus isn't here. We're looking at the clock."),
                (1, "sing", Doing("mei", Pose.Sing), "La, la, la! A bird can do it, too."),
                (11, "mustn't", Mustnt, "Red ring! Don't do it!"),
                (4, "stop", Stop, "The light is red. Your feet stand still."),
                (3, "swim", Doing("jun", Pose.Swim), "Arms, legs, and a lot of water."),
            ],
            ("run", "Not on the stairs! You'll fall."),
            ("swim", "A duck does it on the pond."),
            ("litter", "Pick it up!"),
            ("cross the road", "Take my hand, here we go!"),
            ("eat", "We do it at the table, with chopsticks."),
            ("wait", "Be patient. One more minute.")));
        // Has to come after Of. Zip pairs pages and problems by position and stops at the shorter
        // list, so OnSunday must keep the order of the problems. Trailing question marks are cut
        // before the picture is looked up: "run?" would find "run".
        house.Add(HappensNow(part.cardTransList, OnSunday().Zip(part.problems, (page, asked) => page.With(PicturesAndWords.SignOf(asked._answer.TrimEnd('?'))))));
        // Goes in at position 0, behind what the house already holds. The 45 bricks form five rows
        // of nine; i / 9 % 2 shifts even rows by -45 and odd rows by +45, so brick 8 moves left
        // and brick 9, the first of the next row, moves right. Roof and pavement come last and
        // cover the wall's edges.
        house.Add(Group("wall", 0, 0, 0, 0,
            [
                Flat("bricks", 0, -40, 1960, 960, "#F2A98C", 0),
                .. InRows(45, 9, 230, 190, 0, 60).Select((at, i) => Flat("brick", at.X + i / 9 % 2 * 90 - 45, at.Y, 120, 40, "#E3927A", 8).Earthen()),
                Flat("roof", 0, 465, 1960, 70, "#C65A50", 0),
                Flat("pavement", 0, -460, 1960, 180, "#DCE3EC", 0),
            ]), 0);
        return house;
    }
}
