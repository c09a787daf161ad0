/*
 * Builds the nine scenes of a lesson about the body, V1 to V9, out of pages, pictures and spoken
 * lines. Story, song and quiz scenes hand their tables straight to shared builders, while V3, V4
 * and V7 fill a game component from one local table and then wrap it with its opening page and its
 * play panel. The names in those tables are the keys by which the components later match a touched
 * node to its question or partner, so a name has to be the same wherever it appears. Paint
 * registers sprites when the module loads, and the scenes then ask for them by name.
 */
using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>There's a skeleton in the room, and Jun looks for it under the bed and in the wardrobe. It laughs with his teeth.</summary>
public sealed class C11_L12 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Inside my body", "🫀");

    /// <summary>
    /// Runs parallel to Hosts and to V1 to V9: the entry at index n belongs to scene n + 1. Index
    /// 3, for instance, is the laboratory that V4 passes to On. Moving a scene means moving its
    /// entry in both lists.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.Hospital,
        Place.Hospital,
        Place.Laboratory,
        Place.Restaurant,
        Place.Bedroom,
        Place.Classroom,
        Place.Sea,
        Place.Snow,
    ];

    public override string[] Hosts => ["jun", Doctor, Doctor, "owl", "fox", "jun", "owl", "fox", "mei"];

    /// <summary>
    /// Doctor serves as host, speaker and figure name alike, and a mood can follow it after a
    /// space, as in V3. Talking is the first word of a sprite name: V4 joins it to a picture name
    /// with one space, giving "talking 🧠", so both that joining and the registration in Paint
    /// depend on it.
    /// </summary>
    const string Doctor = "👩🏻‍⚕️", Talking = "talking";

    /// <summary>
    /// Shared by Body and by the patch that V3 lays over the closed eyes. The patch stays invisible
    /// against the face because both take their colour from here.
    /// </summary>
    static readonly Color skinColour = "#F7C9A0", skinEdge = "#E0A677";

    /// <summary>
    /// The runtime calls a module initializer by itself before other code of the module is used, so
    /// no scene has to register its sprites first. It must stay static, void, without parameters
    /// and at least internal, or it won't compile. The talking sprite is a recipe: it puts eyes and
    /// a mouth over whichever picture is named, and gives null when no picture is named. Both
    /// pupils sit 10 to the right of and 10 below the centre of their whites, so the two eyes look
    /// the same way.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Whatever speaks here has eyes.
        Sprite.Paint(Talking, 512, what => what == "" ? null : Group("", 0, 0, 600, 600,
            Pic(what, 0, 0, 560),
            Oval(-62, 40, 96, 112, Color.White),
            Oval(62, 40, 96, 112, Color.White),
            Oval(-52, 30, 44, 56, Color.Ink),
            Oval(72, 30, 44, 56, Color.Ink),
            Stroke("M -50 70 Q 0 120 50 70", 16, Color.Ink)));
        // The glass is 60 smaller than the frame in width and in height, which leaves a rim of 30
        // all round. It comes after the frame because later pieces lie on top.
        Sprite.Paint("dark mirror", () =>
        [
            Flat("frame", 0, 0, 400, 590, "#C98E5C", 190),
            Flat("glass", 0, 0, 340, 530, "#CFEAF7", 170),
        ]);
    }

    /// <summary>
    /// Despite its name the mood is Evening; the song in V6 has its own room with Mood.Night. The
    /// parameter takes any sequence, so a page can mix single pieces with a spread query, as the
    /// page with the bones does.
    /// </summary>
    static Node Night(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Bedroom, Mood.Evening), with);

    /// <summary>
    /// What it shows is placed relative to the mirror, not to the stage: a skeleton at 0, -40 in
    /// Mirror(330, …) stands at 330, -30. The glass comes first in the list, so the shows lie over
    /// it.
    /// </summary>
    static Node Mirror(float x, params Node[] shows) => Group("mirror", x, 10, 0, 0, [Pic("dark mirror", 0, 0, 800), .. shows]);

    /// <summary>
    /// Each entry ties spoken lines to the page seen meanwhile, so the two move together when the
    /// order changes. Timed effects take a start and a duration: the sock falls and tips over from
    /// 1.4 for .7, both at once, and the waving skeleton's turns start at .3, .8 and 1.3 and last
    /// .3, so none overlaps the next. The twenty bones come .1 apart from .2 on, the last at 2.1.
    /// Both mirror pages put the skeleton at the same place and size, so that it doesn't jump
    /// between them.
    /// </summary>
    public Node V1() => Story(
        ([("mei", "Jun! There's a skeleton in this room!")],
            Night(Friend("mei", -260, Pose.Read, 1.4f), Friend("jun", 420, Pose.Listen, 1.3f))),
        ([("jun scared", "What? Where?")],
            Night(Pic("🛏️", 160, -200, 760), Friend("jun", 160, Pose.Jump, 1, -210), Friend("mei", -560, Pose.Read, 1.15f))),
        ([("jun", "There's only Teddy here. And a very old sandwich.")],
            Night(
                Flat("bed", 200, 210, 1300, 190, "#5B9BE8", 60),
                Flat("board", 200, 90, 1340, 90, "#C98E5C", 20),
                Flat("shadow", 200, -120, 1240, 380, "#3A284080", 30),
                Friend("jun", -520, Pose.Crawl, 1.15f),
                Pic("🔦", -250, -220, 170).Turned(-60),
                Pic("🧸", 200, -170, 280),
                Pic("🥪", 560, -240, 210),
                Pic("🪰", 640, -110, 80))),
        ([("jun worried", "Only my coat! Is it behind the curtain?")],
            Night(
                Flat("wardrobe", 240, -20, 700, 740, "#A9704A", 30),
                Flat("inside", 240, -20, 600, 650, "#5B3B28", 20),
                Pic("🧥", 240, 30, 480),
                Friend("jun", -380, Pose.OpenADoor, 1.25f))),
        ([("mei", "It has more than two hundred bones.")],
            Night([
                Friend("mei", -480, Pose.Read, 1.3f),
                .. InRows(20, 5, 190, 170, 320, 60).Select((at, i) => Pic("🦴", at.X, at.Y, 150).Comes(.2f + i * .1f)),
            ])),
        ([("jun scared", "Does it bite?")],
            Night(Friend("jun", 0, Pose.Mouth, 1.6f, -420), Pic("🛏️", 0, -330, 900), Friend("mei", -700, Pose.Laugh, 1))),
        ([("mei laughs", "Yes, but only apples. It has your teeth!")],
            Night(Friend("mei", -330, Pose.Point, 1.35f), Friend("jun", 340, Pose.Eat, 1.35f, holds: "🍎"))),
        ([("jun surprised", "My teeth? … Is it in me?")],
            Night(Friend("jun", -360, Pose.Shoulders, 1.35f).FacingRight(), Mirror(330, Pic("skeleton", 0, -40, 520).Comes(1.2f)))),
        ([("jun happy", "It's waving back!")],
            Night(
                Friend("jun", -360, Pose.Wave, 1.35f).FacingRight(),
                Mirror(330, Pic("skeleton", 0, -40, 520).Turns(8, .3f, .3f).Turns(-8, .8f, .3f).Turns(8, 1.3f, .3f)))),
        ([("mei", "Without bones you can't stand up. You'd be like this!")],
            Night(Friend("mei", -360, Pose.Hold, 1.35f, holds: "🧦"), Pic("🧦", 360, 60, 420).Moves(360, -290, 1.4f, .7f).Turns(80, 1.4f, .7f))),
        ([("jun content", "Thank you, skeleton. You've always helped me.")],
            Night(Friend("jun", 0, Pose.Shoulders, 1.55f), Pic("💛", 380, 200, 190).Comes(.8f))),
        ([("jun laughs", "Mei? There's one in your bed, too!")],
            Night(
                Friend("jun", -430, Pose.SleepInBed, 1.1f).Feels(Feeling.Laughs),
                Friend("mei", 470, Pose.SleepInBed, 1.1f).Feels(Feeling.Scared))));

    /// <summary>
    /// Serves the pages of V2 as well as the tale in V3, so a change here shows in both scenes.
    /// </summary>
    static Node Ward(params IEnumerable<IPiece?> with) => Page(Place.Hospital, with);

    /// <summary>
    /// The looking pages come first, then the cards, then the riddles, whose middle string must be
    /// the name of a card. No riddle has the tongue as its answer, so it is there only as a wrong
    /// choice. The lungs swell from .3 to 1.5 and shrink from 1.8 to 3, one slow breath. The four
    /// raindrops start .3 apart and stop at 130, on the skin, the last one at 1.8.
    /// </summary>
    public Node V2() => LookFirst.ThenTap(Place.Hospital, Staging.Photos,
        [
            (Doctor, "What does the heart do? It moves the blood round your body.",
                Ward(
                    Friend(Doctor, -440, Pose.Listen, 1.2f),
                    Pic("🫀", 260, 30, 480).Grows(1.15f, .3f, .3f).Grows(1, .7f, .3f).Grows(1.15f, 1.1f, .3f).Grows(1, 1.5f, .3f),
                    Pic("🩸", 640, 60, 200))),
            (Doctor, "What do the lungs do? They fetch air. In … and out.",
                Ward(
                    Friend(Doctor, -440, Pose.Shoulders, 1.2f),
                    Pic("🫁", 300, 40, 460).Grows(1.25f, .3f, 1.2f).Grows(1, 1.8f, 1.2f),
                    Pic("💨", 720, 200, 200))),
            (Doctor, "A muscle pulls, and the arm goes up.",
                Ward(Friend(Doctor, -440, Pose.PointUp, 1.2f), Pic("💪", 300, 30, 560).Turns(-12, .4f, .5f).Turns(0, 1.2f, .5f))),
            (Doctor, "Your skin keeps the rain out, and you in!",
                Ward([
                    Friend(Doctor, -440, Pose.Point, 1.2f),
                    Pic("skin", 300, -20, 560),
                    .. SideBySide(4, 160).Select((x, i) => Pic("💧", 300 + x, 420, 90).Moves(300 + x, 130, i * .3f, .9f)),
                ])),
        ],
        [("heart", "🫀"), ("lungs", "🫁"), ("muscle", "💪"), ("skin", "skin"), ("tongue", "👅")],
        ("Hold your breath! Who wants to work again?", "lungs", "Without air you can't sing!"),
        ("It's as big as your hand when you close it. It never sleeps.", "heart", "It moves your blood, day and night."),
        ("It fits you perfectly, and you never take it off.", "skin", "It grows when you grow."),
        ("Bear lifts a piano. What does he need?", "muscle", "Every muscle needs a good breakfast."));

    // A big friendly body, without anything in it yet.
    static Node Body(bool isAwake) => Group("body", 430, 0, 0, 0,
        Oval(-270, 20, 150, 330, skinColour, skinEdge).Turned(-32),
        Oval(270, 20, 150, 330, skinColour, skinEdge).Turned(32),
        Box(0, -80, 430, 440, 120, skinColour, skinEdge),
        Box(0, -285, 440, 130, 40, "#3D9BFF", "#2F7FE0"),
        Oval(0, 270, 400, 400, skinColour, skinEdge),
        Oval(-200, 260, 70, 100, skinColour, skinEdge),
        Oval(200, 260, 70, 100, skinColour, skinEdge),
        isAwake ? Group("eyes", 0, 265, 0, 0,
            Oval(-80, 0, 66, 78, Color.White),
            Oval(80, 0, 66, 78, Color.White),
            Oval(-76, -4, 34, 44, Color.Ink),
            Oval(84, -4, 34, 44, Color.Ink))
            : Group("eyes", 0, 265, 0, 0, Stroke("M -110 0 Q -80 30 -50 0", 12, Color.Ink), Stroke("M 50 0 Q 80 30 110 0", 12, Color.Ink)),
        Oval(-140, 190, 80, 50, "#F2A08C80"),
        Oval(140, 190, 80, 50, "#F2A08C80"),
        Oval(0, 165, 200, 110, "#9B2F3A"));

    /// <summary>
    /// Works in two shows: a told tale, then a puzzle in which six things are dragged onto the
    /// body. A thing's position in the table decides its number, index + 1, and its card, its slot
    /// and its entry in the answer list all use that number. The lungs at index 2 are therefore
    /// item type 3 everywhere, and rows may be reordered as long as all of these are still derived
    /// from the same table.
    /// </summary>
    public Node V3()
    {
        (string Who, string Line, Node Page)[] tale =
        [
            ($"{Doctor} surprised", "Oh no! Somebody has mixed everything up.",
                Ward(
                    Friend(Doctor, -360, Pose.Head, 1.25f),
                    Pic("open-suitcase", 320, -170, 560),
                    Pic("🧠", 180, 120, 190),
                    Pic("🦷", 360, 200, 150),
                    Pic("👅", 520, 90, 170),
                    Pic("🫁", 340, 20, 180))),
            ("fox", "What does this potato do?", Ward(Friend("fox", -60, Pose.Hold, 1.45f, holds: "🫀"), Pic("🥔", 520, -210, 250))),
            ($"{Doctor} scared", "Careful! It moves the blood round his body!",
                Ward(
                    Pic("🫀", -420, 200, 220).Moves(180, 260, .3f, .8f).Moves(300, -20, 1.1f, .5f),
                    Friend(Doctor, 300, Pose.Jump, 1.15f),
                    Friend("fox", -520, Pose.Throw, 1.2f))),
            ("rabbit",
                "The head is at the top. I know that one.",
                Ward(Friend("rabbit", -240, Pose.Hold, 1.45f, holds: "🗺️"), Friend("bear", 440, Pose.Head, 1.2f))),
            (Doctor,
                "Then let's put him together again.",
                Ward(Pic("spotlight", -160, 120, 400), Friend(Doctor, -560, Pose.Point, 1.15f), Body(false))),
        ];
        (string Name, Sprite Picture, string Ask, float X, float Y, float Size)[] things =
        [
            ("brain", "🧠", "Where do the ideas come from?", 430, 385, 170),
            ("heart", "🫀", "What says boom in the middle?", 405, -60, 120),
            ("lungs", "🫁", "Two balloons, please!", 430, 20, 300),
            ("tongue", "👅", "Now he can lick an ice cream.", 400, 150, 100),
            ("muscle", "💪", "And lift it!", 715, 40, 160),
            ("tooth", "🦷", "And bite!", 475, 185, 76),
        ];
        // An empty problem leads the list, so the question for thing i sits at i + 1, level with
        // its item type. With isFinish set, PlayResultAudio ends the part instead of handing over,
        // and Lacks doesn't report the missing next object. The picture on a card isn't touchable,
        // so it doesn't take the touch away from the card that carries the Item.
        var part = new C11_L12_V3_2
        {
            isGlad = true,
            isFinish = true,
            wrongAudio = "fx:wrong",
            resultText = "Thank you! Where are my trousers?",
            answerTypeList = [.. things.Select((_, i) => (Item.ItemType)(i + 1))],
            problems = [new(), .. things.Select(t => Ask(t.Ask))],
            cards = [.. things.Select((t, i) => new Node(t.Name)
            {
                Size = new(190, 190),
                With =
                {
                    new Shape { Color = Color.Clear },
                    new Node("face") { With = { new Picture(t.Picture) { Touchable = false } } }.Fill(),
                    WrongSign(110),
                },
            }.Add(new Item { itemType = (Item.ItemType)(i + 1) }))],
        };
        // Set after the initializer because it reads part.resultText, which an initializer can't
        // do with its own object. That way the voice and the shown text come from one string.
        part.resultAudio = Spoken(part.resultText, "dad");
        // Six tiles in two columns and three rows around -350, 50: the columns lie at -465 and
        // -235, the rows at 265, 50 and -165. That keeps them left of the body, whose middle is at
        // 430.
        part.itemTranforms = [.. InRows(6, 2, 230, 215, -350, 50).Select(at => Group("home",
            at.X, at.Y, 200, 190, new Shape { Color = "#FFFFFFB0", Radius = 40, Touchable = false }))];
        // Zip stops at the shorter list. The six tiles are a fixed number, so a seventh thing
        // would get a card without a tile unless that number grows too.
        foreach (var (home, card) in part.itemTranforms.Zip(part.cards)) home.Add(card.Node);
        // The lungs lie behind the heart.
        var places = things.Select((t, i) => Group($"place of {t.Name}", t.X, t.Y, t.Size, t.Size,
            new Shape { Color = "#FFFFFF50", Radius = t.Size / 2, Border = 6, BorderColor = "#FFFFFFA0", Touchable = false },
            new Slot { acceptedItemType = (Item.ItemType)(i + 1) })).OrderBy(p => p.Name == "place of heart" ? 1 : 0);
        // PlayResultAudio looks up "excercise" and then "end" by exactly these spellings, and a
        // name it can't find is passed over in silence. The "end" group opens the eyes: its skin
        // patch, 260 wide at 430, 265, covers the closed lids, which reach from -110 to 110 around
        // the same point. The query behind places runs when it is spread here; spreading it a
        // second time would build a second set of slots. The heart's place comes last in it and so
        // lies over the larger place of the lungs, where it can still be reached.
        var puzzle = Later(Scene(part,
            Group("before", 0, 0, 0, 0),
            Body(false),
            Friend(Doctor, -760, Pose.Point, 1),
            Later(Group("excercise", 0, 0, World.Width, World.Height,
            [
                .. places,
                .. part.itemTranforms,
                Later("end", Group("", 430, 265, 0, 0,
                    Oval(0, 0, 260, 100, skinColour),
                    Oval(-80, 0, 66, 78, Color.White),
                    Oval(80, 0, 66, 78, Color.White),
                    Oval(-84, -8, 34, 44, Color.Ink),
                    Oval(76, -8, 34, 44, Color.Ink))),
            ]))));
        // Needs the finished puzzle, since the intro keeps it as the object that follows.
        var look = new IntroPartNext { NextObject = puzzle };
        // Lines and pages are both taken from tale in the same order, so line n is spoken over
        // page n.
        Tell(look, [.. tale.Select(t => (t.Who, t.Line))]);
        return On(Place.Hospital, Scene(new C11_L12_V3(), Scene(look, tale.Select(t => t.Page)), puzzle));
    }

    /// <summary>
    /// Name is the key of a row: it names the touchable node and is also the answer of its problem.
    /// ClickRight searches for that match and uses the result without a null check, so the two must
    /// stay equal, and names must be unique because the first match wins. The part ends on a tap
    /// count held in the constant Taps, which is 9 like the number of rows here but isn't derived
    /// from them.
    /// </summary>
    public Node V4()
    {
        (string Name, Sprite Picture, string Tells, string Who, string Answers)[] things =
        [
            ("brain", "🧠", "I'm your brain, the captain. I never see the sea.", "fox", "Is mine at home?"),
            ("heart", "🫀", "Your heart here! I beat a hundred thousand times a day.", "rabbit", "Don't you need a holiday?"),
            ("lungs", "🫁", "We lungs catch air and give it to the blood.", "panda", "I'll hold my breath … no, I won't!"),
            ("muscle", "💪", "A muscle can only pull. For pushing I have a friend.", "bear", "I've got six hundred of you!"),
            ("blood", "🩸", "Blood is a postman. I bring food to your toes.", "mouse", "Mine are very small."),
            ("skin", "skin", "Nothing is as big as your skin. I can feel a fly!", "zarir", "Hee-hee, don't tickle!"),
            ("tongue", "👅", "Your tongue tastes, talks and pushes the food round.", "pip", "Blah, blah, blah!"),
            ("bone", "🦴", "A bone is hard, but alive. I can grow together again.", "mei", "Like Jun's arm last year."),
            ("tooth", "🦷", "A tooth is harder than a bone. Only sugar worries me.", "owl", "Then brush it!"),
        ];
        // The order of the problems doesn't matter to the taps, because ClickRight finds a problem
        // by its answer and not by its index.
        var part = new C11_L12_V4
        {
            introSectionCount = 1,
            problems = [.. things.Select(t =>
            {
                var question = t.Who.Asks(t.Answers, t.Name);
                (question._wrongDescription, question._wrongAudio) = (t.Tells, Spoken(t.Tells, t.Picture.Name));
                return question;
            })],
        };
        // One line here goes with introSectionCount = 1. PlayContent speaks only the orders below
        // that count and merely settles the asking for the rest, so a second opening line would
        // need a count of 2.
        Tell(part, ("owl", "Nine parts of you want to talk. Touch them!"));
        // Built after the part, because each thing is wired to the part's own buttonCallBack. The
        // rows lie 310 apart at 190 and -120, just like the shelves at 40 and -270. Things 240
        // high thus end at 70 and -240, 10 above the top edge of their shelf.
        part.testPanel = Later(Group("talkers", 0, 0, World.Width, World.Height,
        [
            Box(200, 45, 1480, 700, 40, "#FFF6E4", "#F3DFBF").Shaded(12),
            Flat("shelf", 200, 40, 1420, 40, "#A9704A", 12),
            Flat("shelf", 200, -270, 1420, 40, "#A9704A", 12),
            .. things.Zip(
                InRows(9, 5, 278, 310, 200, 35),
                (t, at) => Findable(t.Name, $"{Talking} {t.Picture.Name}", at.X, at.Y, 240).Calls(part.buttonCallBack)),
            Friend("owl", -750, Pose.Listen, 1.05f),
        ]));
        // The panel goes into the scene and is also held in part.testPanel, so the part can reach
        // the very node that stands on the stage. The opening page shows four talking faces that
        // are only pictures, without a callback.
        return On(Place.Laboratory, Scene(part,
            Page(Place.Laboratory,
                Friend("owl", -360, Pose.Cheer, 1.35f),
                Pic($"{Talking} 🫀", 160, 150, 290),
                Pic($"{Talking} 🧠", 480, 200, 290),
                Pic($"{Talking} 🦷", 320, -150, 270),
                Pic($"{Talking} 🦴", 660, -130, 270)),
            part.testPanel));
    }

    /// <summary>
    /// The third column is a stage direction, and a row may go without one. Directions build on
    /// earlier rows: the soup and the pepper enter in the first and leave in the fifth, where the
    /// skeleton enters that turns in the sixth. Rows can't be swapped without checking this.
    /// </summary>
    public Node V5() => Dialogue(
        ("fox spicy", "Haaah! Fff! Haaah!", "soup at 0 -230, 🌶️ at 170 -290 size .5, rabbit surprised"),
        ("rabbit worried", "You burned your tongue? Drink some cold milk.", "fox mouth, rabbit 🥛"),
        ("fox drinks content", "Ah! Without my tongue I can't tell jokes."),
        ("rabbit shy", "Then … could you wait a little with the milk?", "fox 🥛"),
        ("fox laughs", "Too late! What does a skeleton never have?", "soup goes, 🌶️ goes, skeleton at 0 -90 size 1.2, rabbit ears"),
        ("rabbit tired", "I know it. A tummy ache!", "skeleton turns 12, fox laughs"));

    public Node V6()
    {
        // The defaults stand the skeleton on the floor beside Jun. The jumping line lifts it from
        // -110 to 30, and inside the mirror the numbers count from the mirror's middle.
        static Node Bones(float x, float size = 520, float y = -110) => Pic("skeleton", x, y, size);
        static Node Room(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Bedroom, Mood.Night), with);
        // Each sung line has its own page. The line about the tree builds its page by hand, since
        // Room would put it in the bedroom.
        return Song("jun",
            ("Head and shoulders, arms and toes,", Room(Friend("jun", -320, Pose.Shoulders, 1.25f), Bones(340))),
            ("who is it that comes and goes?", Room(Friend("jun", -420, Pose.Think, 1.25f), Pic("🚪", 360, -40, 640), Bones(100, 460))),
            ("When I jump, it jumps with me,", Room(Friend("jun", -320, Pose.Jump, 1.2f), Bones(340, 520, 30))),
            ("when I climb into a tree.",
                Page(
                    new Backdrop(Place.Garden, Mood.Evening),
                    Pic("🌳", 200, 60, 900),
                    Friend("jun", -120, Pose.Climb, .95f, -260),
                    Bones(470, 380, 80))),
            ("Knock, knock, knock, I know you're there,", Room(Friend("jun", -260, Pose.Knock, 1.25f).FacingRight(), Bones(520, 480))),
            ("underneath my skin and hair!", Room(Friend("jun", -320, Pose.Comb, 1.25f), Mirror(380, Bones(0, 480, -40)))),
            ("Dance, my bones, and take a bow:", Room(Friend("jun", 0, Pose.Bow, 1.3f), Bones(-560, 460), Bones(560, 460))),
            ("I'm not scared of you, not now!", Room(Friend("jun", -160, Pose.Cheer, 1.3f), Bones(240, 540), Friend("mei", -660, Pose.Clap, 1.1f))));
    }

    /// <summary>
    /// Thing and Work are the identifiers that make a pair, so each must be unique across both
    /// columns. Whole is the sentence spoken once the pair is found.
    /// </summary>
    public Node V7()
    {
        (string Thing, Sprite Picture, string Work, string Whole)[] pairs =
        [
            ("brain", "🧠", "thinks", "The brain thinks."),
            ("heart", "🫀", "beats", "The heart beats."),
            ("lungs", "🫁", "breathe", "The lungs breathe."),
            ("muscle", "💪", "pulls", "The muscle pulls."),
            ("tongue", "👅", "tastes", "The tongue tastes."),
            ("skin", "skin", "feels", "The skin feels."),
        ];
        // Sorting mixes the right column against the left: it begins with beats and breathe, while
        // the things begin with brain and heart, so position doesn't give the partner away. The
        // sorted array feeds both the card data and the card nodes, which keeps the two in step.
        string[] works = [.. pairs.Select(p => p.Work).Order()];
        // One constant for text and clip, so that what is read and what is heard can't drift
        // apart.
        const string opening = "Does the tongue think? Does the brain taste? Help me!";
        // imageCardList and cardImageItems must run parallel, things first and works second, in
        // equal numbers: the component takes half the length, here 6, as the border between the
        // columns. Only the things carry a sentence and audio. CheckMatch therefore uses whichever
        // card of the pair has audio, and a child may begin in either column. The sixth pair found
        // equals cardMachtings.Count and finishes the part.
        var part = new C11_L12_V7
        {
            contentList = [opening],
            clipList = [Spoken(opening, "owl worried")],
            imageCardList =
            [
                .. pairs.Select(p => new Card
                {
                    _identifier = p.Thing,
                    _sprite = p.Picture,
                    _rightdescription = p.Whole,
                    _rightaudio = Spoken(p.Whole),
                }),
                .. works.Select(w => new Card { _identifier = w }),
            ],
            cardMachtings = [.. pairs.Select(p => new MatchPair { match1 = p.Thing, match2 = p.Work })],
            cardImageItems =
            [
                .. pairs.Zip(InRows(6, 3, 240, 270, -170, 140), (p, at) => CardNode(p.Thing, 220, 245, at.X, at.Y)),
                .. works.Zip(InRows(6, 2, 300, 180, 630, 140), (w, at) => WordCard(w, 280, 140, at.X, at.Y)),
            ],
        };
        // Follows the initializer because it spreads part.cardImageItems. The pane must hold those
        // same nodes and not new ones, since a clicked card is looked up in that array by
        // reference.
        part.cardpane = Later(Group("cards", 0, 0, World.Width, World.Height, [Friend("owl", -750, Pose.Think, 1.05f), .. part.cardImageItems]));
        // The owl drops the cards: card i flies to -560 + 270 · i, at a height of -270 or -210 in
        // turn. The tilt looks random but is worked out from the index, so it is the same each
        // time: -25, 6, -13, 18, -1, -20.
        return On(Place.Classroom, Scene(part,
            Page(Place.Classroom,
            [
                Friend("owl", -200, Pose.Fall, 1.25f),
                .. pairs.Select((p, i) => Panel("card",
                    60 + i * 130, 330, 190, 210, Color.White,
                    Pic(p.Picture, 0, 0, 150)).Moves(-560 + i * 270, -270 + i % 2 * 60, .2f + i * .1f, .8f).Turns(i * 31 % 50 - 25, .2f, .8f)),
            ]),
            part.cardpane));
    }

    /// <summary>
    /// Each row gives a mask, the word, its picture and the cheer. A mask is as long as its word,
    /// with the one kept letter in its true place: "____n" is four gaps and the last letter of
    /// brain.
    /// </summary>
    public Node V8() => new C11_L12_V8().Sails("🦴", ("fox", "The skeleton went swimming and lost some letters!"),
        ("____n", "brain", "🧠", "The brain is at the wheel again!"),
        ("h____", "heart", "🫀", "The heart beats the drum."),
        ("____s", "lungs", "🫁", "The lungs blow into the sail!"),
        ("b____", "blood", "🩸", "The blood runs round the ship."));

    /// <summary>
    /// The second string of each clue must be the name of a card. Ten clues share eight cards: the
    /// skeleton and the brain are each asked for twice, so those cards are still needed after their
    /// first clue.
    /// </summary>
    public Node V9() => ClosingCards(Staging.Bus, Grows.Snowman,
        [
            ("brain", "🧠"),
            ("heart", "🫀"),
            ("lungs", "🫁"),
            ("muscle", "💪"),
            ("blood", "🩸"),
            ("skin", "skin"),
            ("tongue", "👅"),
            ("skeleton", "skeleton"),
        ],
        ("It says boom, boom. If you run, it says boomboomboom.", "heart"),
        ("They get big when you breathe in.", "lungs"),
        ("Jun looked for it under the bed, but it was in him.", "skeleton"),
        ("You show it to the doctor and say \"aah\".", "tongue"),
        ("It's red, and it travels round and round.", "blood"),
        ("Two and two? Wait, it's thinking.", "brain"),
        ("Bear bends his arm. What gets hard?", "muscle"),
        ("Brr! When you're cold, it gets a hundred tiny hills.", "skin"),
        ("Without it you'd be a sock on the floor.", "skeleton"),
        ("Even when you sleep, it works: it makes your dreams.", "brain"))
        .Ends("panda", "No bones at all! How do I do it?");
}
