/*
 * Draws scenes V4 to V8 as pages, each a full picture of a place with somebody busy in it. Small
 * helpers such as Desk, Bathing and Onion build the pieces that several pages repeat, mostly
 * measured from the common floor line NearFeet and scaled by a size. The scene methods put these
 * into views and pass them to TalkInPictures, AskOnPages or YesOrNo; V5, V7 and V8 add a script
 * object that runs the questions. An answer is tied to what can be tapped by its string alone, so
 * a Spot's name and the question's answer must be spelled alike.
 */
namespace Kestova.Camps;

// Everybody is busy, each on a page of their own.
public sealed partial class C4_L17
{
    // On a key, or in a bubble.
    static Node Letter(string text, float x, float y, float at) => AsOne(
        Box(x, y, Math.Max(190, text.Length * 62 + 120), 184, text.Length > 1 ? 92 : 40, Color.White, "#DCE6F5"),
        Text(text, 140, x, y + 4, 800, color: Color.Orange, weight: 800)).Comes(at);

    // The corridor that all doors lead to.
    static Node Hall(bool isDecorated = true) => AsOne(
    [
        Box(0, 180, 2300, 1030, 0, "#FFE7BF", "#F6CE9A"),
        .. SideBySide(12, 180).Select(x => Box(x, 180, 70, 1030, 0, "#FFF3DA90")),
        Box(0, -236, 2300, 198, 0, "#FFFAF0", "#EADBC6"),
        Box(0, -136, 2300, 26, 10, "#D9A878", "#B97F52"),
        .. isDecorated ? new[] { Pic("🖼️", 720, 190, 260), Pic("🪴", 760, -200, 300) } : [],
    ]);

    // What comes out of a room, as one notices it before the door.
    static Node Noticed(string what, Sprite sign, float x, int turn) => what switch
    {
        "typing" => Text("Tap!", 130, x * 1.2f, 130 - turn * 190, 400, color: Color.Blue, weight: 800).Turned(turn * 20 - 10),
        "cooking" => Pic("💨", x, -230 - turn * 40, 250),
        "having a bath" => AsOne(Oval(x, -375, 420, 90, "#9ADCFFC0", "#5DB8F0C0"), Pic(sign, x, -260 - turn * 30, 230)),
        "crying" => AsOne(Oval(x, -375, 360, 80, "#9ADCFFC0", "#5DB8F0C0"), Pic(sign, x, -290, 170)),
        _ => Pic(sign, x, 90 - turn * 170, 250),
    };

    /// <summary>
    /// The tub comes after Fox so that it covers the lower part of him, and both float so that they
    /// move together. All offsets grow with `size`: at 1.6 the tub is 672 wide, and Fox stands 32
    /// to its right with his feet 80 below its middle.
    /// </summary>
    static Node Bathing(float x, float y, float size) => AsOne(
        Friend("🐾🦊", x + 20 * size, Pose.Wave, .85f * size, y - 50 * size).Floating(),
        Pic("🛁", x, y, 420 * size).Floating());

    /// <summary>
    /// The table is always 200 high, whatever the size, so the things on it start from NearFeet +
    /// 200 and only the rest is scaled. At size 1.2 and x 60 the onion's middle is at x -12, which
    /// V6 relies on when it draws a face on it.
    /// </summary>
    static Node Onion(float x, float size) =>
        AsOne(Table(x, NearFeet, 480 * size, 200, "#FFE3A0"), Pic("🧅", x - 60 * size, NearFeet + 200 + 110 * size, 260 * size), Pic("🔪", x + 130 * size, NearFeet + 200 + 60 * size, 170 * size));

    // Keys are easily found with a long nose.
    static Node Desk(float x, string screen, float size = 1, float foot = NearFeet) => AsOne(
        Table(x, foot, 900 * size, 215 * size),
        Pic($"{screen} on the screen", x + 110 * size, foot + 425 * size, 430 * size),
        Box(x - 170 * size, foot + 227 * size, 330 * size, 34 * size, 12, "#DDE5F0", "#9AA8C0"));

    /// <summary>
    /// Three short dips of 24, at .3, .8 and 1.3, make the nose tap the keys. Pages that show him
    /// larger pass their own foot line along with the size, so that his nose still meets the desk.
    /// </summary>
    static Node Typist(float x, float size = 1.1f, float foot = NearFeet) => Friend("fox", x, Pose.Bow, size, foot).FacingRight().Feels(Feeling.Happy).Bobs(0, 24, .3f, .2f).Bobs(0, 24, .8f, .2f).Bobs(0, 24, 1.3f, .2f);

    // Fox types with his nose, until Mouse does it with her feet.
    public Node V4()
    {
        // The kitchen's own table is left out because Desk and Table bring one where a page needs
        // it.
        static Node Kitchen(float zoom, float x, params IEnumerable<IPiece?> there) => View(new(Place.Kitchen) { Without = Furnishing.Table }, zoom, x, 40, there);
        // Puts a key with the letter K on Fox's face, the joke behind "Look at Fox's nose!"
        static Node Keys(Node fox) => fox.OnFace(Panel("key", 0, 0, 100, 100, Color.White, Text("K", 70, 0, 0, 100, 100, weight: 800)), .18f, .16f);
        // One picture without words, then eight lines, each with its speaker and its own view. The
        // opening already shows cake for Fox and cheese for Mouse, which the end turns on. Heights
        // are built up by hand: on the last page the keyboard's middle is 227 above the floor and
        // it is 34 high, so its top is at 244, and Mouse at 240 stands on the keys. At x -20 she
        // is also within its width, which runs from -105 to 225. Moving the desk means moving her.
        return TalkInPictures(
            Kitchen(1.5f, 0,
                Friend("fox", -420, Pose.Eat, 1.4f, NearFeet, "🍰").Feels(Feeling.Yummy), Friend("mouse", 400, Pose.Eat, 1.4f, NearFeet, "🧀").Feels(Feeling.Yummy)),
            ("mum", "Tap, tap, tap! Owl, what is Fox doing?", Kitchen(1.2f, 0,
                Friend("mum", -700, Pose.Listen, 1.1f, NearFeet), Friend("owl", -400, Pose.Shrug, .85f, NearFeet), Typist(-60), Desk(480, "cake"))),
            ("owl", "He is typing. It's a letter to the baker.", Kitchen(1.9f, -300,
                Typist(-260, 1.7f, -600), Desk(480, "cake", 1.42f, -560))),
            ("mum", "And what is Bear doing on the floor?", Kitchen(1.3f, 300,
                Friend("mum", -560, Pose.Point, 1.2f, NearFeet).FacingRight(), Friend("bear", 260, Pose.SitOnTheGround, 1.4f, NearFeet).Feels(Feeling.Laughs), Letter("Ha, ha!", -110, 390, .4f))),
            ("owl", "He is laughing. Look at Fox's nose!", Kitchen(1.9f, -100,
                Keys(Friend("fox", 200, Pose.Shrug, 1.9f, -830).Feels(Feeling.Surprised)), Friend("owl", -560, Pose.Laugh, 1.3f, -520))),
            ("mum", "The letter says: cake, cake, cake, cake!", Kitchen(1.4f, 100,
                Pic("long letter", 230, 20, 1000), Friend("mum", -380, Pose.Point, 1.25f, NearFeet).FacingRight().Feels(Feeling.Surprised))),
            ("owl", "Oh! Is Mouse crying?", Kitchen(1.5f, 300,
                Friend("owl", -560, Pose.Mouth, 1.2f, NearFeet).FacingRight().Feels(Feeling.Surprised), Table(260, NearFeet, 700, 210), Friend("mouse", 260, Pose.Cry, 1.2f, NearFeet + 210))),
            ("mum", "What's wrong, Mouse?", Kitchen(1.8f, 100,
                Friend("mum", -420, Pose.Kneel, 1.4f, -470).FacingRight().Feels(Feeling.Worried), Friend("mouse", 330, Pose.Cry, 1.6f, -470))),
            ("mouse", "There's no cheese in his letter!", Kitchen(1.3f, -200,
                Desk(230, "cake"), Friend("mouse", -20, Pose.Jump, .9f, NearFeet + 240).Feels(Feeling.Angry), Friend("fox", -560, Pose.Head, 1.2f, NearFeet).FacingRight().Feels(Feeling.Surprised))));
    }

    // A show in which everybody lacks something. What it is lies ready.
    public Node V5()
    {
        // One constant for text and voice, so that what is read and what is heard cannot drift
        // apart.
        const string line = "Our show is starting! What does everybody need?";
        // The heights differ because the sizes do: half the size below the middle puts the lower
        // edges close together, from -424 for the microphone to -445 for the bath, so that all
        // seem to lie on one floor. A name without a case becomes an onion without any error, so a
        // misspelling shows up only in the picture.
        static Node Thing(string name, float x) => name switch
        {
            "bath" => Pic("🛁", x, -210, 470),
            "microphone" => Pic("🎤", x, -270, 308),
            "sheet" => Pic("📄", x, -275, 302),
            "keyboard" => Pic("⌨️", x, -270, 330),
            "book" => Pic("📖", x, -275, 308),
            _ => Pic("🧅", x, -275, 336),
        };
        // A thing that isn't the answer: both of its pictures are alike, so it looks the same in
        // either state. Thing is called twice to give each picture a node of its own.
        static Node Other(string name, float x) => Spot(name, x, -250, 330, 330, Thing(name, x), Thing(name, x));
        // `needs` is at once the answer and the name of the Spot that holds it, which is how a tap
        // finds its question. Exactly two `others` are read: one fewer fails, and a third would be
        // ignored. `lacks` is the friend who waits; the same node goes to Instead, so that the
        // pictures in `then` take the friend's place. Without it Jun waving and Jun writing would
        // both stand there.
        static QuestionPage Act(string asked, string reply, string needs, float zoom, float x, Node lacks, string[] others, params IEnumerable<IPiece?> then) =>
            new(asked, needs, View(Place.Theatre, zoom, x, 40, lacks, Other(others[0], 360), Other(others[1], 770), Spot(needs, -30, -250, 350, 350, Thing(needs, -30), [new Instead { of = lacks }, .. then])), reply);

        // Six acts for six things: each is needed once and lies about as a wrong choice twice,
        // never on the page where it is needed. The owl asks, except where a line starts with
        // <by=mouse>: that act is worded in the first person, so question and reply both need the
        // mark.
        return By(new C4_L17_V5 { initStr = line, initAudio = Spoken(line) }, () => AskOnPages(Place.Theatre, "owl",
            Act("Fox wants to wash his ears. What does he need?", "Now he is having a bath!", "bath", 1.2f, 0, Friend("fox", -500, Pose.Wave, 1.25f, NearFeet), ["keyboard", "book"],
                Bathing(-330, -130, 1.6f), Pic("🫧", -20, 250, 230).Comes(.4f), Pic("rubber-duck", -30, -330, 170)),
            Act("Mei wants to sing for everybody. What does she need?", "Now she is singing!", "microphone", 1.5f, 300, Friend("mei", -480, Pose.Explain, 1.25f, NearFeet), ["sheet", "onion"],
                Friend("mei", -480, Pose.Hold, 1.25f, NearFeet, "🎤").Feels(Feeling.Sings), Pic("🎶", -130, 260, 330).Comes(.2f), Pic("🎵", 130, 60, 260).Comes(.5f)),
            Act("Jun wants to write to his mum. What does he need?", "Now he is writing!", "sheet", 1.2f, -200, Friend("jun", -480, Pose.Wave, 1.3f, NearFeet), ["bath", "microphone"],
                Friend("jun", -440, Pose.Write, 1.3f, NearFeet), Letter("Dear …", -20, 330, .4f)),
            Act("<by=mouse>I want to type. What do my fingers need?", "<by=mouse>Now I'm typing!", "keyboard", 1.6f, 0, Friend("mouse", -480, Pose.Shrug, 1.6f, NearFeet), ["onion", "bath"],
                Friend("mouse", -400, Pose.Type, 1.6f, NearFeet), Letter("A", -90, 330, .3f), Letter("B", 70, 200, .6f), Letter("C", 220, 350, .9f)),
            Act("Bear wants to laugh at a funny story. What does he need?", "Now he is laughing!", "book", 1.3f, 200, Friend("bear", -480, Pose.Stand, 1.15f, NearFeet), ["microphone", "keyboard"],
                Friend("bear", -520, Pose.SitOnTheGround, 1.2f, NearFeet).Feels(Feeling.Laughs), Pic("📖", -30, -270, 400), Friend("🐧", -30, Pose.Dance, .75f, -200, wears: "🎩")),
            Act("Rabbit wants to cry on stage, but she isn't sad. What can help?", "Now she is crying, and laughing, too!", "onion", 1.5f, -300, Friend("rabbit", -480, Pose.Shrug, 1.25f, NearFeet), ["book", "sheet"],
                Friend("rabbit", -480, Pose.Hold, 1.25f, NearFeet, "🧅").Feels(Feeling.Laughs), Pic("💧", -620, 50, 90).Bobs(0, -60, .3f), Pic("💧", -370, 50, 90).Bobs(0, -60, .6f))));
    }

    // A word is read, and somebody does it.
    public Node V6()
    {
        // The word in brackets is the one to find, and the list after the sentence holds the wrong
        // ones, so it must not repeat that word. Then come the picture before the answer and the
        // pieces after it. What should remain is drawn again in the second set, as the onion and
        // its table are. Its face has fixed places, with eyes at -60 and 20 and a mouth from -65
        // to 25, so it has to be moved by hand whenever the onion is. The ten ducks come .1 apart,
        // the last at 1.
        return AskOnPages(Place.Hills, "owl",
            ToRead("Mouse has a new keyboard. She likes [typing].", "crying, having a bath", "Mouse is typing a word as long as her tail.", new(Place.Library), 1.4f, Friend("mouse", -260, Pose.Hold, 1.7f, NearFeet, "⌨️"),
                Friend("mouse", -260, Pose.Type, 1.7f, NearFeet), Text("looooooooong", 130, -60, 400, 1100, color: Color.Orange, weight: 800).Comes(.3f)),
            ToRead("Fox loves warm water. He likes [having a bath].", "laughing, typing", "Fox is having a bath with ten ducks.",
                new(Place.Bathroom), 1.4f, AsOne(Friend("fox", -560, Pose.Hold, 1.2f, NearFeet, "towel"), Pic("🛁", -60, -200, 560)),
            [
                Bathing(-240, -100, 1.8f), .. InRows(10, 5, 92, 56, -262, -16).Select((duck, i) => Pic("rubber-duck", duck.X, duck.Y, 120).Comes(.1f + i * .1f)),
            ]),
            ToRead("Bear has a funny book. He can't stop [laughing].", "writing, having a bath", "Bear is laughing, and it's only page one!", new(Place.LivingRoom), 1.4f, Friend("bear", -260, Pose.Hold, 1.3f, NearFeet, "📖"),
                Friend("bear", -300, Pose.SitOnTheGround, 1.45f, NearFeet).Feels(Feeling.Laughs), Letter("Ha!", 150, 370, .2f), Letter("Ha!", 310, 150, .5f)),
            ToRead("Jun has a new pencil. He likes [writing].", "crying, typing", "Jun is writing his name on the wall. Oh no!", new(Place.Bedroom), 1.4f, Friend("jun", -430, Pose.Hold, 1.2f, NearFeet, "✏️"),
                Text("Jun Jun Jun", 125, 130, 200, 800, color: Color.Blue, weight: 800).Comes(.1f), Text("Jun", 270, 170, 0, 640, color: Color.Red, weight: 800).Comes(.5f),
                Friend("jun", -430, Pose.Point, 1.15f, NearFeet, "✏️").FacingRight()),
            ToRead("Rabbit has an onion. She can't stop [crying].", "having a bath, laughing", "Rabbit is crying, but the onion isn't.", new(Place.Kitchen), 1.4f, AsOne(Friend("rabbit", -560, Pose.Stand, 1.2f, NearFeet), Onion(60, 1.2f)),
                Friend("rabbit", -560, Pose.Cry, 1.2f, NearFeet), Onion(60, 1.2f),
                // It smiles.
                Oval(-60, -100, 26, 36, "#5B3A29"), Oval(20, -100, 26, 36, "#5B3A29"), Stroke("M 0 0 Q 45 50 90 0", 12, "#5B3A29").At(-65, -140)));
    }

    // What comes out under the door tells who is behind it.
    public Node V7()
    {
        (string What, Sprite Sign, string Line, bool IsTrue, string Truth)[] doors =
        [
            ("sleeping", "💤", "It's very quiet. Is she sleeping?", true, "She is sleeping."),
            ("singing", "🎵\uFE0F", "I can hear music! Is she crying?", false, "She is singing."),
            ("cooking", "🍳", "That smells so good! Is he writing?", false, "He is cooking."),
            ("having a bath", "🫧", "There is water on the floor! Is he having a bath?", true, "He is having a bath."),
            ("typing", "⌨️", "Tap, tap, tap! Is she typing?", true, "She is typing."),
            ("crying", "💧", "I can see tears! Is she laughing?", false, "She is crying. It's the onion!"),
        ];
        var part = new C4_L17_V7();
        // Each page has two children in a fixed order, the closed door first and the open one
        // second, because the script shows the truth by turning to the second. Statements and
        // pages are made from the same array, so they match by position. The two signs come at .3
        // and .8, before anything is asked of the door itself. On the open page Pip's face depends
        // on whether her own guess was true, not on what the child answered: she cheers for
        // "sleeping" and is surprised by "singing".
        var scene = YesOrNo(part, [], [.. doors.Select(d => (d.Sign, d.Line, d.IsTrue, d.Truth))]).OnPages([.. doors.Select(d => AsOne(
            AsOne([Hall(), Friend("pip", -480, Pose.Listen, 1.3f).FacingRight(), Busy.Door(d.What, 60, Ground, 790), .. SideBySide(2, 300).Select((x, i) => Noticed(d.What, d.Sign, 60 + x, i).Comes(.3f + i * .5f))]),
            Later(AsOne(Hall(), Friend("pip", -480, d.IsTrue ? Pose.Cheer : Pose.Mouth, 1.3f).Feels(d.IsTrue ? Feeling.Laughs : Feeling.Surprised), Busy.Door(d.What, 60, Ground, 790, .1f)))))]);
        // Written after YesOrNo has received the part, so this is the last value the method gives
        // it.
        part.isRepeatQuestion = false;
        return scene;
    }

    // Who is meant is busy among others.
    public Node V8()
    {
        // Anything without a case becomes Fox in his bath. That is meant for "having a bath", but
        // a misspelled word would land there too. Rabbit is moved 40 to the left to make room for
        // the onion 160 to the right.
        static Node Does(string what, float x) => what switch
        {
            "typing" => Friend("mouse", x, Pose.Type, 1.4f, NearFeet),
            "writing" => Friend("jun", x, Pose.Write, 1.1f, NearFeet),
            "laughing" => Friend("bear", x, Pose.Laugh, 1.05f, NearFeet),
            "crying" => AsOne(Friend("rabbit", x - 40, Pose.Cry, 1.05f, NearFeet), Pic("🧅", x + 160, -370, 130)),
            "singing" => Friend("mei", x, Pose.Sing, 1.1f, NearFeet),
            _ => Bathing(x, -210, 1.05f),
        };
        // Somebody busy with another thing, looking the same in both states. Each page holds four
        // Spots, one Found and three of these, and none of the three may do what the question asks
        // for. Those that end in Anywhere() are given 0 as their x.
        static Node Other(string what, float x) => Spot(what, x, -160, 360, 560, Does(what, x), Does(what, x));
        // The one who is meant, on a larger Spot than the others. When `waits` is null the usual
        // picture from Does is used; a page passes its own when the friend must be larger or needs
        // something beside him, like the tears on the laughing bear. `then` is the full picture
        // after the answer, so the friend has to be drawn in it again.
        static Node Found(string what, float x, Node? waits, params IEnumerable<IPiece?> then) => Spot(what, x, -120, 420, 640, waits ?? Does(what, x), then);
        // The sheet runs from 440 to 960 and the three words from 460 to 900. Only 60 are left at
        // the end, which makes the paper "nearly full"; a fourth word would stick out.
        static Node Paper() =>
            AsOne([Box(700, -330, 520, 160, 10, "#FFFBF0", "#EFE6D2"), .. Enumerable.Range(0, 3).Select(i => Text("abc", 70, 530 + i * 150, -330, 140, color: Color.Blue, weight: 800))]);

        (string Line, string Answer, string Reply, Node Page)[] questions =
        [
            ("A, B, C! Her fingers are dancing.", "typing", "She is typing.", View(Place.Library, 1.3f, 200, 40,
                Other("laughing", 0).Anywhere(),
                Other("singing", -320), Found("typing", 190, null, Does("typing", 190), Letter("A", -60, 240, .1f), Letter("B", 190, 330, .3f), Letter("C", 420, 220, .5f)), Other("crying", 700))),
            ("He is wet, but it isn't raining.", "having a bath", "He is having a bath.", View(Place.Garden, 1.2f, -100, 40,
                Other("laughing", 0).Anywhere(), Other("typing", 0).Anywhere(),
                Other("writing", -320), Found("having a bath", 230, Bathing(230, -180, 1.2f), Friend("🐘", 690, Pose.Water, .9f, NearFeet), Bathing(230, -180, 1.2f), Pic("💦", 330, 260, 260).Comes(.2f).Sounds("fx:splash", .2f)))),
            ("Take the onion away from her!", "crying", "She isn't crying now. She's laughing!", View(new(Place.Kitchen) { Without = Furnishing.Table }, 1.4f, 200, 40,
                Other("writing", 0).Anywhere(),
                Other("singing", -320), Found("crying", 230, AsOne(Friend("rabbit", 170, Pose.Cry, 1.15f, NearFeet), Pic("🧅", 430, -330, 210)),
                    Friend("rabbit", 170, Pose.Cheer, 1.15f, NearFeet).Feels(Feeling.Laughs), Pic("🧅", 430, -330, 210).Moves(1300, 400, .2f, .9f).Turns(720, .2f, .9f)), Other("typing", 780))),
            ("His tummy is going up and down. Ho, ho!", "laughing", "He is laughing.", View(Place.LivingRoom, 1.3f, -200, 40,
                Other("typing", 0).Anywhere(),
                Other("writing", -320), Found("laughing", 210, Friend("bear", 210, Pose.Laugh, 1.15f, NearFeet),
                    Friend("bear", 210, Pose.SitOnTheGround, 1.2f, NearFeet).Feels(Feeling.Laughs).Bobs(0, 60, .1f).Bobs(0, 60, .7f), Letter("Ho, ho!", 230, 330, .2f)), Other("having a bath", 720))),
            ("His pencil is very busy.", "writing", "He is writing.", View(new(Place.Classroom) { Without = Furnishing.Blackboard }, 1.3f, 100, 40,
                Other("crying", 0).Anywhere(),
                Other("laughing", -320), Found("writing", 220, Friend("jun", 220, Pose.Write, 1.25f, NearFeet), Friend("jun", 220, Pose.Write, 1.25f, NearFeet),
                    Pic("✏️", 470, 250, 260).Turns(1080, .1f, 1.6f), Pic("💨", 610, 130, 170).Comes(.4f)), Other("having a bath", 740))),
            ("All the birds like her song!", "singing", "She is singing.", View(Place.Park, Mood.Evening, 1.3f, 0, 40,
                Other("laughing", 0).Anywhere(),
                Other("crying", -320), Found("singing", 210, null,
                    Friend("mei", 210, Pose.Sing, 1.2f, NearFeet), Friend("🐦", 490, Pose.Cheer, .6f, NearFeet), Friend("red bird", -60, Pose.Cheer, .6f, NearFeet), Pic("🎶", 470, 260, 230).Comes(.2f)), Other("typing", 780))),
            ("Is she playing the piano? Look again!", "typing", "No! She is typing a long story.", View(Place.Theatre, 1.4f, -100, 40,
                Other("singing", 0).Anywhere(), Other("laughing", 0).Anywhere(),
                Other("having a bath", -300), Found("typing", 260, Friend("mouse", 260, Pose.Type, 1.6f, NearFeet), Friend("mouse", 260, Pose.Type, 1.6f, NearFeet), Pic("long letter", 620, 100, 660).Comes(.2f)))),
            ("There is soap in his ears!", "having a bath", "He is having a bath, on a very slow bus!", View(Place.Street, 1.3f, 200, 40,
                Other("writing", 0).Anywhere(), Other("crying", 0).Anywhere(),
                Other("laughing", -330), Found("having a bath", 280, null, AsOne(Pic("🚌", 280, -190, 620), Bathing(270, 95, .9f)).Bobs(-40, 0, .1f), Pic("🐌", 790, -350, 210).Moves(700, -350, .1f, 2)))),
            ("His paper is nearly full. What is he doing?", "writing", "He is writing a very long letter.", View(Place.Hills, 1.3f, -100, 40,
                Other("laughing", 0).Anywhere(), Other("crying", 0).Anywhere(),
                Other("singing", -320), Found("writing", 220, null, Friend("jun", 220, Pose.Write, 1.15f, NearFeet), Paper(), Friend("🐑", 760, Pose.Eat, .7f, -300)))),
            ("Is he crying? Look again!", "laughing", "No, he isn't. He is laughing, and so are we!", View(Place.CampSite, Mood.Evening, 1.3f, 100, 40,
                Other("writing", 0).Anywhere(), Other("typing", 0).Anywhere(),
                Other("crying", -320), Found("laughing", 220, AsOne(Friend("bear", 220, Pose.Laugh, 1.15f, NearFeet), Pic("💧", 70, 130, 110), Pic("💧", 380, 130, 110)),
                    Friend("bear", 220, Pose.Laugh, 1.15f, NearFeet), Friend("fox", 580, Pose.Laugh, .9f, NearFeet), Friend("pip", 820, Pose.Laugh, .9f, NearFeet)))),
        ];
        // Taken from `questions` in order, because the script reads text and clip by questionNum.
        // Both must be at least as long as the list of problems, or Lacks reports them.
        var part = new C4_L17_V8 { r_answer_Str = [.. questions.Select(q => q.Reply)] };
        part.r_answer_Clip = Spoken(part.r_answer_Str);
        // Numbered from 1 for the child, while the script counts from 0: point "1" belongs to
        // questionNum 0. The shift of -75 is the same as that of the row behind them.
        part.points = [.. SideBySide(questions.Length, 96).Select((x, i) => Pill($"{i + 1}",
            -75 + x, 456, 50, 50,
            Color.White.Fade(.8f),
            Later("right", Pic("⭐", 0, 4, 84))))];
        // The reply is not handed to QuestionPage, as V5 does, because the script speaks it itself
        // once the praise is over.
        var scene = By(part, () => AskOnPages(Place.Street, "pip", [.. questions.Select(q => new QuestionPage(q.Line, q.Answer, q.Page))]));
        // The row is listed first so that the points lie on it, and they are the very nodes that
        // the script marks.
        scene.Add(Group("points", 0, 0, 0, 0, [Pill("row", -75, 456, 1000, 80, Color.Blue.Fade(.75f)), .. part.points]));
        return Closing(scene, Grows.House).Ends("pip", "Is somebody sleeping? No! Everybody is having a party!");
    }
}
