/*
 * Builds six scenes as trees of nodes: a story with a tapping game, a wall of word photos, a
 * parcel to pack, sentences with gaps, a talk in pictures, and words on envelopes. The methods
 * share no changing state, and each call makes its nodes anew. Pictures are painted under a name
 * when the program loads, and the scenes reach them by that name. In V2, V4 and V7 a question and
 * its answer are tied only by equal strings, so a name has to be changed on both sides.
 */
using static Kestova.Camps.Views;

namespace Kestova.Camps;

// Amina is here: she tells about her village, packs a parcel for her grandmother, and swings.
public sealed partial class C12_L19
{
    /// <summary>
    /// These strings are keys: PaintTheVisit files a picture under the last three, and Pic or
    /// Friend asks for it by the same string. The grandmother is different, for she is a plain
    /// emoji that goes straight to Friend and needs no painting here.
    /// </summary>
    const string Grandmother = "👩🏿‍🦳", AllOfUs = "photo of the friends", UpsideDown = "letter upside down", Homework = "bitten homework";

    /// <summary>
    /// The runtime calls this by itself when the module is loaded, before other code of the
    /// assembly runs, so no scene has to ask for the pictures first. For that it must stay static,
    /// without parameters and without a result. Each picture is handed over as a function, not as
    /// finished nodes.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheVisit()
    {
        // The pieces lie from back to front: paper, sky and meadow, then the friends. The inner
        // box is 50 narrower and 70 lower than the paper and sits 10 above its middle, which
        // leaves a white edge of 25 at the left, right and top, and 45 below, as on an instant
        // photo.
        Sprite.Paint(AllOfUs, () =>
        [
            Box(0, 0, 590, 470, 16, Color.White),
            Box(0, 10, 540, 400, 8, "#A9E2FF", "#8ADB72"),
            Friend("bear", -150, Pose.Wave, .58f, -185),
            Friend("fox", 150, Pose.Cheer, .58f, -185),
            Friend("pip", 0, Pose.Cheer, .55f, -190),
        ]);
        // This one is drawn on a canvas of 512 instead of being put together from nodes, because
        // pieces have to be missing from the notebook. Goat lays the result beside the goat's
        // mouth, at a third of her size.
        Sprite.Paint(Homework, 512, canvas => Drawn.Bitten(canvas, "📓", (420, 60, 90), (330, 40, 60), (430, 180, 60)));
        // It is the letter Dear turned by half a circle, so it follows whatever is painted there.
        // The grandmother holds it in V2, and that is the joke about reading without glasses.
        Sprite.Paint(UpsideDown, () => [Pic(Dear, 0, 0, 600).Turned(180)]);
    }

    static Node Hut(float x, float y, float size) => Pic("🛖", x, y, size);

    /// <summary>It has eaten a corner of the homework.</summary>
    static Node Goat(float x, float y, float size) => AsOne(Pic("🐐", x, y, size), Pic(Homework, x - size * .32f, y - size * .15f, size * .34f).Turned(-20));

    /// <summary>
    /// The five pictures with Amina's lines come first, and they hold the answers to the four
    /// questions of the tapping game. The second string of a question must be the name of a spot:
    /// "goat" finds the Playing called "goat". The kite moves when it is tapped, but no question
    /// asks for it. In a Playing the first node after the four numbers is the picture at rest, and
    /// the nodes after it are the ones that play, so the school, the bus and the huts are given
    /// again there.
    /// </summary>
    public Node V2() => LookFirst.ThenTap(Place.Hills,
        [
            (Amina.Head, "I've lived in our village for nine years.",
                Kenya.View(1.1f, 0, 0,
                    Hut(560, 40, 620), Hut(60, -20, 400),
                    Friend("🐔", 330, Pose.Stand, .55f, -340), Friend("🐥", 520, Pose.Jump, .4f, -370),
                    Amina.Friend(-420, Pose.Explain, 1.6f, -430))),
            (Amina.Head, "We've had a goat since May, and she's eaten my homework.",
                Kenya.View(1.6f, 200, 90,
                    Goat(280, -30, 900),
                    Amina.Friend(-560, Pose.Head, 1.6f, -500).Feels(Feeling.Surprised))),
            (Amina.Head, "My school is abroad for you, but it's next door for me.",
                Kenya.View(1, 0, 0,
                    Pic("🏫", 470, 70, 860), Hut(-560, 10, 620),
                    Amina.Friend(-300, Pose.Run, 1).At(-420, -370).Walks(60, .3f))),
            (Amina.Head, "Every morning the bus waits for a zebra.",
                Kenya.View(1.3f, 0, 40,
                    Pic("🚌", -420, 20, 880).Mirrored(),
                    Friend("🦓", 900, Pose.Stand, 1.25f, -430).Moves(380, -430, .1f, 1.6f))),
            (Amina.Head, "And my grandmother can read without glasses, even your letters!",
                Kenya.View(1.5f, -200, 60,
                    Friend(Grandmother, 260, Pose.Hold, 1.45f, -410, holds: UpsideDown).Feels(Feeling.Laughs),
                    Amina.Friend(-500, Pose.Laugh, 1.2f, -410))),
        ],
        [Kenya.Land()],
        [
            Spot("kite", "🪁", -170, 330, 230, kite => kite.Moves(-60, 420, .1f, 1)),
            Playing("school", 660, 110, 560, 520,
                Pic("🏫", 660, 90, 600),
                Pic("🏫", 660, 90, 600), Amina.Friend(330, Pose.Hold, .8f, -230, "🖊️").Moves(640, -215, .1f, 1)),
            Playing("grandmother", -690, -60, 420, 560,
                AsOne(Hut(-780, 80, 520), Friend(Grandmother, -620, Pose.Stand, 1, -320)),
                Hut(-780, 80, 520),
                Friend(Grandmother, -620, Pose.Read, 1, -320),
                Friend("🐒", -380, Pose.Sit, .7f, -340).Comes(.2f), Friend("🐔", -200, Pose.Stand, .5f, -370).Comes(.4f), Friend("🐥", -60, Pose.Stand, .36f, -400).Comes(.6f)).Nearer(),
            Playing("bus", 0, -90, 500, 360,
                Pic("🚌", 0, -70, 540),
                Pic("🚌", 0, -70, 540).Trembles(), Friend("🦓", 500, Pose.Walk, 1, -430).Moves(-100, -430, .1f, 1.6f)),
            Playing("goat", 370, -260, 320, 300,
                Pic("🐐", 380, -250, 350),
                Goat(380, -250, 350).Wobbles(5, .2f)).Nearer(),
        ],
        ("Who knows Pip's handwriting?", "grandmother", "She reads it aloud to the whole village."),
        ("Who's hungry for maths?", "goat", "She likes the minus signs best."),
        ("What's never on time, because of some stripes?", "bus", "After you, dear zebra!"),
        ("Where does Amina go without a suitcase?", "school", "She only takes a pen, and hides it from the goat.")).WithAmina();

    // What each word means, as large as the stage, and again as a photo.
    static Node[] Meanings() =>
    [
        // One writes here, and the other one reads it in Kenya.
        View(Place.Room, 1.2f, 0, 20,
            Friend("pip", -480, Pose.Write, 1.4f, -420),
            Framed(Kenya.View(1.3f, 0, 0, Hut(-560, 40, 760), Amina.Friend(200, Pose.Read, 1.6f, -440)), 420, 70, 860, 680),
            Pic("💌", -230, 260, 230).Moves(-60, 330, .2f, .8f)),
        View(Place.Classroom, 1.4f, 0, 40,
            Friend("fox", -480, Pose.Write, 1.5f, -460).Feels(Feeling.Angry),
            Pic(Dear, 235, 50, 780)),
        View(Place.Snow, Mood.Snow, 1.2f, 0, 40,
            Pic(BestWishes, 260, 20, 860),
            Pic("woolly-hat", 260, 440, 330).Turned(6),
            Friend("snail", -420, size: 2, y: -400).Feels(Feeling.Content)),
        // The sun shines there, and the moon here.
        AsPage(
            Box(-480, 0, 960, 1080, 0, "#8FD8FF", "#FFF0C4"),
            Pic("pyramid", -480, -10, 900).Floating(),
            Pic("🌞", -780, 330, 250),
            Friend("👨🏻", -300, Pose.WakeUp, 1.2f, -400),
            Box(480, 0, 960, 1080, 0, "#1D2A5C", "#5A68B0"),
            Pic("🌙", 700, 280, 240),
            Friend("pip", 320, Pose.SleepInBed, .95f, -360),
            Box(0, 0, 26, 1080, 0, Color.White)),
        View(Place.Kitchen, 1.3f, 0, 40,
            Friend("bear", -340, Pose.Shoulders, 1.5f, -480).Feels(Feeling.Hungry),
            Pic(Since, 290, 170, 580),
            AsOne(Enumerable.Range(0, 10).Select(i => Oval(290 + i % 3 * 8, -370 + i * 24, 300, 60, "#FFFFFF", "#B4CCE7"))), Pic("🍰", 290, -80, 120)),
        View(Place.Party, 1.3f, 0, 40,
            Friend("pip", -360, Pose.Think, 1.6f, -430).Feels(Feeling.Sad),
            Pic("🪑", 400, -90, 640),
            Table(40, -420, 340, 190), Pic(GreyCake, 40, -100, 280)),
    ];

    /// <summary>
    /// Each entry is what happens later to the photo with the same number in Meanings, and it turns
    /// that photo round. The fourth is the clearest: there the sun shines on the uncle at the left
    /// while Pip sleeps at the right, and here the left half is night and the right half is
    /// morning. An entry that is moved here has to be moved in Meanings too.
    /// </summary>
    public Node V3()
    {
        (string Line, Node Page)[] later =
        [
            ("Now they're taking a photo, just to be sure.", View(Place.Garden, Mood.Day, 1.4f, Friend("pip", -360, Pose.TakeAPhoto, 1.4f, -400), Amina.Friend(360, Pose.Cheer, 1.3f, -400))),
            ("Somebody has written \"Dear Fox\". Now he isn't cross.", View(Place.Classroom, Mood.Day, 1.7f, Friend("fox", 0, Pose.Hold, 1.45f, -400, "💌").Feels(Feeling.Laughs), Pic("❤️", -480, 230, 260), Pic("❤️", 480, 300, 200))),
            ("The letter is warm, and now Snail has got a hat, too.", View(Place.Snow, Mood.Evening, 1.5f, Pic("🐌", 0, -60, 860), Pic("woolly-hat", -240, 330, 330))),
            ("Good morning, Pip! Good night, Uncle!", AsPage(
                Box(-480, 0, 960, 1080, 0, "#1D2A5C", "#5A68B0"), Pic("pyramid", -480, -10, 900).Floating().Lit("#8C86D8"), Pic("🌙", -780, 330, 240), Friend("👨🏻", -320, Pose.SleepInBed, .9f, -360),
                Box(480, 0, 960, 1080, 0, "#8FD8FF", "#FFF0C4"), Pic("🌞", 700, 280, 240), Friend("pip", 300, Pose.WakeUp, 1.3f, -400), Box(0, 0, 26, 1080, 0, Color.White))),
            ("He's been eating since lunch, too.", View(Place.Kitchen, Mood.Evening, 1.6f, Friend("bear", -100, Pose.Eat, 1.4f, -400, "🍯").Round(.8f), Pic("🍯", 480, -260, 330), Pic("🍯", 760, -280, 280))),
            ("Amina is back, and the cake tastes sweet again.", View(Place.Party, Mood.Day, 1.5f, Table(0, -410, 560, 190), Pic("🎂", 0, -20, 460), Friend("pip", -520, Pose.Cheer, 1.35f, -400), Amina.Friend(520, Pose.Cheer, 1.25f, -400))),
        ];
        // Zip pairs the two lists by their place and stops at the end of the shorter one, without
        // an error. Six meanings and six entries give six photos; with a seventh meaning alone
        // there would still be six. The photos have to stand in the order of Words as well, which
        // goes to the wall beside them.
        return PhotoWall("pip", Place.Room, Words, [.. Meanings().Zip(later, (told, then) => new PhotoPage(told, then.Line, then.Page))]).WithAmina();
    }

    /// <summary>
    /// The order of the ten things is a rule, since FourOnTheShelf shows four at first and two more
    /// with each question. Question 0 has envelope, stamp, hat and tea. Question 1 adds the scarf
    /// at 230, where the stamp was, and the teddy at -690, where the envelope was. Question 2 puts
    /// biscuits and photo in the places of hat and scarf, and question 3 puts frame and alarm clock
    /// in those of tea and biscuits. An entry out of order can cover another thing, or be asked for
    /// before it is there.
    /// </summary>
    public Node V4()
    {
        // The open box has a back among the scenery and a front that is added later, and these
        // three numbers keep the two exactly over each other. A thing ends at box + into: the
        // envelope at 40 + 110 = 150, the hat at 40 - 150 = -110, so they stand side by side. Its
        // first move runs from .1 to .6, and at .6 the second one takes over and lowers it from 60
        // to -60.
        const float box = 40, low = -150, wide = 820;
        // Each thing sinks in until only its top is seen.
        static Node Packed(string name, Sprite picture, float x, float y, float size, float into) =>
            Spot(name, picture, x, y, size, thing => thing.Moves(box + into, 60, .1f, .5f).Grows(.76f, .1f, .5f).Moves(box + into, -60, .6f, .4f));
        // With _isReset at its usual true, a mistake can call ResetQuestion; here ClickWrong goes
        // straight on to its base. The four replies stand in the order of the four questions
        // below: the dressed letter belongs to coat and ticket, and the picture without Snail to
        // photo and frame. A new question needs its reply at the same place.
        var scene = new TwoSelectPart { _isReset = false }.Replying(Amina.Head,
                "Now it's dressed, and it can travel on Sunday.",
                "The hat is for Kenya, and the scarf is for the plane.",
                "My grandmother will love you for ever.",
                "Snail isn't in the picture yet. She's coming!")
            .LooksFor(Place.Shop,
                [
                    Plank(0, 190, 1800, 34),
                    Pic("open-box", box, low, wide).Floating(),
                    Amina.Friend(-700, Pose.Wave, 1.05f, -440),
                    Friend("owl", 720, Pose.Stand, 1.1f, -440),
                ],
                [
                    Packed("envelope", "✉️", -690, 312, 304, 110),
                    Packed("stamp", Zebra, 230, 331, 304, 0),
                    Packed("hat", "👒", -230, 331, 304, -150),
                    Packed("tea", "🍵", 690, 331, 304, -30),
                    Packed("scarf", "🧣", 230, 331, 304, -90),
                    Other("teddy", "🧸", -690, 331, 304),
                    Packed("biscuits", "🍪", -230, 331, 304, 160),
                    Packed("photo", AllOfUs, 230, 312, 358, 60),
                    Packed("frame", "🖼️", 690, 331, 304, 190),
                    Other("alarm clock", "⏰", -230, 331, 304),
                ],
                ("Amina's letter needs a coat and a ticket.", "envelope,stamp"),
                ("One for the sun, one for the wind!", "hat,scarf"),
                ("Something to drink, and something to dip!", "tea,biscuits"),
                ("All of us, and a place on her wall!", "photo,frame"));
        // The front has to come after LooksFor has laid out the things, because later nodes are
        // drawn over earlier ones. Among the scenery it would lie behind them, and they would hang
        // before the box instead of sinking into it.
        scene.Add(Pic("front of the open box", box, low, wide).Floating());
        // TwoSelectPart.Reveal finds this node by the name "packed" and shows it only when
        // questionNum is that of the last problem, here 3. Until then it stays hidden. It is added
        // after the front of the box, so that the closed parcel lies over both halves. Snail comes
        // last, as the fourth reply has promised.
        scene.Add(Later("packed", AsOne(Pic("📦", box, -130, 760), Pic("🎀", box, 170, 300).Comes(.4f), Friend("snail", 560, size: .9f, y: -440).Comes(.8f))));
        // An Approach must already be on the scene that LooksFor gives back; without one this line
        // throws.
        scene.Get<Approach>()!.Enough = 0;
        // FourOnTheShelf looks for the TwoSelectPart on its own node in every frame, so both have
        // to hang on this same scene. It reads questionNum afresh each time, and nothing here has
        // to tell it that a question is over.
        return scene.With(new FourOnTheShelf()).Bare().WithAmina();
    }

    /// <summary>
    /// Each sheet has two sentences with the answer in square brackets, one with "for" and a length
    /// of time, one with "since" and a beginning. Led takes the picture, then the figures that are
    /// there at first, then those that take their place: grandpa wears his top hat in the first
    /// list and has lost it in the second. Text and picture have to agree. Asleep since noon and
    /// snoring for six hours makes six o'clock, and so the clock is set to 6, 0.
    /// </summary>
    public Node V5() => WrittenSheets.Of(new TwoInputFieldPart(), new HandsInTwo(), Place.Airport, hints: false,
        // He lives in his bus, and somebody in his hat.
        ("", ["<by=grandpa>I've lived here [for] five years.", "I've had this hat [since] Monday."],
            Led(View(Place.Street, 1.2f, 0, 60,
                Pic("🚌", 230, 140, 940),
                Pic("🪴", 20, 440, 170),
                Pic("🪴", 330, 440, 170)),
                [Friend("grandpa", -470, Pose.Wave, .8f, -310, wears: "top hat")],
                Friend("grandpa", -470, Pose.Head, .8f, -310).Feels(Feeling.Surprised), Pic("🎩", -250, 330, 200).Turned(24), Pic("🐦", -470, 250, 200).Bobs(0, 60, .2f)), ""),
        ("", ["Bear has been asleep [since] noon.", "He's been snoring [for] six hours."],
            Led(View(Place.Airport, 1.2f, 0, 40, Clock(6, 0, -700, 230, 290)),
                [Luggage()], Luggage().Bobs(0, 45, .1f).Bobs(0, 45, .9f)), ""),
        ("", ["<by=pip>We've been friends [since] last summer.", "We've been laughing [for] two days."],
            Led(View(Place.Park, 1.4f, 0, 60, Friend("pip", -480, Pose.Laugh, 1.6f, -490), Amina.Friend(500, Pose.Laugh, 1.4f, -490)),
                [Friend("fox", 30, Pose.Nose, 1.2f, -300).Feels(Feeling.Angry)],
                Friend("fox", 30, Pose.Laugh, 1.2f, -300).Bobs(0, 50, .1f)), ""),
        ("", ["She's been away [for] a year.", "She's missed us [since] the first day."],
            Led(View(Place.Airport, 1.5f, 0, 60, Pic("🧳", -620, -60, 460)),
                [Friend("👩🏻‍🦰", -220, Pose.Run, 1.35f, -400), Friend("jun", 380, Pose.Cheer, 1.35f, -400)],
                Together("jun", Pose.Hug, "👩🏻‍🦰", 40, 1.4f, -420), Pic("❤️", 420, 260, 180).Bobs(0, 40, .3f)), ""),
        ("", ["<by=pip>Snail has had this letter [for] three weeks.", "I've been waiting [since] May."],
            Led(View(Place.Garden, 1.3f, 0, 60, Pic("🕸️", 620, 60, 330)),
                [Postwoman(-380, -230, 1.9f), Friend("pip", 400, Pose.Think, 1.4f, -300).Feels(Feeling.Bored)],
                Friend("snail", -380, size: 1.9f, y: -230).Feels(Feeling.Proud), Friend("pip", 400, Pose.Cheer, 1.4f, -300), Pic("💌", -430, 80, 170).Moves(60, 330, .1f, .8f)), ""));

    /// <summary>
    /// The suitcases, the bear and his sign are one node, so that a single Bobs lifts them
    /// together. The sheet needs them twice, lying still and then snoring, and each call gives it a
    /// new set.
    /// </summary>
    static Node Luggage() => AsOne(
        Pic("🧳", -430, -110, 400),
        Pic("🧳", -60, -110, 400),
        Pic("🧳", 310, -110, 400),
        Friend("bear", -40, Pose.Sleep, 1.25f, 50),
        Pic("💤", 330, 330, 200));

    /// <summary>Somebody on a swing whose ropes end above the picture, so far from the middle.</summary>
    static Node Swinging(Node who, float x, float angle, float size)
    {
        // The seat hangs 820 below the point where the ropes begin. That point is at 760, above
        // the upper edge of a stage 1080 high, which lies at 540, so the seat rests at about 760 -
        // 820 = -60. The figure's own place is overwritten here, and whatever x it was made with
        // no longer counts.
        const float seat = -820;
        who.Position = new(0, seat - 150 * size);
        // The group's origin is the upper end of the ropes, so turning the group swings everything
        // below it. One rope is added before the figure and one after it, which puts the figure
        // between them. It starts at angle, is at -angle by 1.3, and from 1.4 to 2.6 it swings
        // back to where it began.
        return Group("swing", x, 760, 0, 0,
            Cord("#D9B98C", 16, new(-150 * size, 0), new(-150 * size, seat)),
            Plank(0, seat, 360 * size, 40),
            who,
            Cord("#D9B98C", 16, new(150 * size, 0), new(150 * size, seat))).Turned(angle).Turns(-angle, .1f, 1.2f).Turns(angle, 1.4f, 1.2f);
    }

    /// <summary>
    /// The first view has no words; each one after it comes with its speaker and line. What is said
    /// here is said elsewhere too: nine years is also Amina's number in V2, and her whole life
    /// comes back in V9, so these have to be changed together. In the evening picture the bear has
    /// no hat yet, because it shows the day when the balloon came down on him.
    /// </summary>
    public Node V6() => TalkInPictures(
        // He is safe now.
        View(Place.Park, Mood.Day, 1.2f,
            Friend("pip", -700, Pose.Laugh, 1.1f),
            Swinging(Friend("bear", 0, Pose.Sit, 1.15f, wears: "hard hat"), 60, 8, 1.15f),
            Amina.Friend(700, Pose.Laugh, 1.1f)),
        ("mei", "How long have you lived in Kenya, Amina?",
            View(Place.Park, Mood.Day, 1.2f,
                Swinging(Amina.Friend(0, Pose.Sit, 1.1f), 120, 14, 1.1f),
                Friend("mei", -330, Pose.Push, 1.3f, -400).AtIt())),
        (Amina.Head, "For nine years. That's my whole life!",
            View(Place.Park, 1.8f, 0, -160, Swinging(Amina.Friend(0, Pose.Sit, 1.7f), 0, 6, 1.7f))),
        ("jun", "And how long have you known Pip?",
            View(Place.Park, 1.4f, 200,
                Swinging(Amina.Friend(0, Pose.Sit, .95f), 520, 8, .95f),
                Friend("jun", -330, Pose.Ask, 1.8f, -640))),
        (Amina.Head, "I've known her since last summer. She answered my balloon.",
            View(Place.Hills, 2.3f, 0, -620,
                Pic("scenery/cloud", -620, -190, 620),
                Pic("🎈", -380, 190, 420).Moves(-300, 330, .2f, 2),
                Swinging(Amina.Friend(0, Pose.Sit, 1.35f), 260, 16, 1.35f))),
        ("pip surprised", "Your balloon? It landed on Bear's head!",
            View(Place.Garden, Mood.Evening, 1.3f, 0, 40,
                Friend("pip", -420, Pose.PointUp, 1.2f, -400),
                Friend("bear", 260, Pose.Mouth, 1.2f, -400).Feels(Feeling.Surprised),
                Pic("🎈", 260, 520, 300).Moves(260, 390, .2f, .6f))),
        (Amina.Head, "I'm sorry, Bear!",
            View(Place.Park, 1.5f, -200,
                Friend("bear", 420, Pose.Stand, 1.7f, -620).Feels(Feeling.Proud),
                Amina.Friend(-380, Pose.Beg, 1.7f, -620))),
        ("bear proud", "I've worn a hat since then.",
            View(Place.Park, 1.9f, 100, 0,
                Friend("bear", 0, Pose.Head, 2.2f, -900, wears: "hard hat"),
                Pic("🎈", 560, 330, 330).Moves(260, 470, .3f, .8f).Moves(640, 560, 1.1f, .8f)))).WithAmina();

    /// <summary>A word on an envelope. When it is found, the letter flies into the picture, and this happens there.</summary>
    static Node Posted(int row, string word, params IEnumerable<IPiece?> happens)
    {
        // The rows 0, 1 and 2 lie at 250, 15 and -220. An envelope is 205 high, which leaves 30
        // between two of them. A row 3 would be at -455 and reach below the lower edge at -540.
        var y = 250 - row * 235;
        Node Envelope() => Group("letter", 690, y, 470, 205,
            Box(0, 0, 470, 205, 22, row == 0 ? "#F2647A" : row == 1 ? "#4AA3F5" : "#57C568"),
            Box(0, 0, 444, 179, 14, "#FFFDF2", "#F6E8C6"),
            Pic(Zebra, 186, 52, 70),
            Text(word, 62, -14, -8, 350, weight: 800));
        // The word is also the name of the spot, and it has to be written exactly like the answer
        // in V7. The envelope is made twice, once to wait and once to grow when it is found, and
        // the second one comes last so that it lies over what happens.
        return Spot(word, 690, y, 470, 205, Envelope(), [.. happens, Envelope().Grows(1.1f, .1f, .3f)]);
    }

    /// <summary>
    /// Each page gives a clue, the answer and a view with three envelopes. The answer must be on
    /// exactly one of them, and only that one is given something to happen: on the first page
    /// "dear" in row 1 brings the grandmother and a heart. The right row changes from page to page,
    /// 1, 0, 2, 2, 0, 1, so the place gives nothing away. On the second page the letter with its
    /// wishes has the place and size of the one without, and so it covers it.
    /// </summary>
    public Node V7() => AskOnPages(Place.Room, "rabbit",
        new("\"My … Grandma\", wrote Jun, and then he ate lunch.", "dear",
            View(Place.Kitchen, 1.3f, 0, 40,
                Friend("jun", -430, Pose.Write, 1.55f, -470),
                Posted(0, "abroad"),
                Posted(1, "dear", Friend("grandma", 120, Pose.Cheer, 1.25f, -400).Comes(.2f), Pic("❤️", 120, 330, 150).Comes(.6f)),
                Posted(2, "since"))),
        new("It goes above your name, at the very end.", "best wishes",
            View(Place.Room, 1.5f, 0, 60,
                Friend("rabbit", -620, Pose.Think, 1.4f, -480),
                Pic(NoWishes, -60, 70, 760),
                Posted(0, "best wishes", Pic(BestWishes, -60, 70, 760)),
                Posted(1, "miss someone"),
                Posted(2, "dear"))),
        new("<by=mei>She lives far away, and I know her cat's birthday.", "pen friend",
            View(Place.Bedroom, 1.4f, 0, 60,
                Friend("mei", -560, Pose.Read, 1.6f, -500),
                Pic("🎂", 80, -170, 400),
                Posted(0, "since"),
                Posted(1, "abroad"),
                Posted(2, "pen friend", Friend("🐈", 90, Pose.Cheer, 1.05f, -20).Comes(.2f)))),
        new("<by=👩🏻‍🦰>I'm going to live there for a year. I've already packed a dictionary.", "abroad",
            View(Place.Airport, 1.4f, 0, 60,
                Pic("open-suitcase", 60, -130, 560),
                Pic("📚", 60, 60, 300),
                Friend("👩🏻‍🦰", -560, Pose.Explain, 1.5f, -480),
                Posted(0, "dear"),
                Posted(1, "pen friend"),
                Posted(2, "abroad", Pic("✈️", -700, 260, 380).Moves(420, 420, .1f, 1.6f)))),
        new("Pip waved until the train was gone. Now the house is too quiet.", "miss someone",
            View(Place.LivingRoom, Mood.Evening, 1.3f, 0, 40,
                Pic("🪑", 110, -80, 560),
                Friend("pip", -480, Pose.Think, 1.7f, -500).Feels(Feeling.Sad),
                Posted(0, "miss someone", Framed(AsPage(new Backdrop(Place.Meadow), Amina.Friend(0, Pose.Wave, 1.8f, -620)), 110, 230, 440, 330).Comes(.2f), Pic("💛", -180, 330, 150).Comes(.6f)),
                Posted(1, "since"),
                Posted(2, "best wishes"))),
        new("<by=bear>I've loved honey … my first breakfast.", "since",
            View(Place.Kitchen, 1.6f, 200, 60,
                Friend("bear", -420, Pose.Eat, 1.9f, -640, holds: "🍯"),
                Posted(0, "pen friend"),
                Posted(1, "since", Friend("bear", 120, Pose.Eat, .7f, -330, holds: "🍼").Comes(.2f)),
                Posted(2, "abroad"))));
}
