/*
 * Builds one lesson on sorting rubbish and using things again: the overrides supply its words,
 * phrases, places and hosts, and V4, V5, V7, V8 and V9 each return a finished node tree for one
 * exercise or story. Paint runs when the module loads and draws the lesson's own pictures under
 * constant names; the word list and the scenes then refer to them by those names. The V methods
 * don't depend on one another and share only constants and inherited helpers. Reactions are built
 * in advance beside the question, not when the child answers. Answers are tied to things on screen
 * by plain text, so a renamed spot must be renamed wherever its answer is given.
 */
namespace Kestova.Camps;

/// <summary>Fox sorts the rubbish by colour, and Panda doesn't fit into any bin.</summary>
public sealed partial class C11_L04 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Which bin?", "♻️");

    public override Place[] Places =>
    [
        Place.Garden,
        Place.Playground,
        Place.Street,
        Place.Street,
        Place.LivingRoom,
        Place.Garden,
        Place.Classroom,
        Place.Library,
        Place.Station,
    ];

    /// <summary>
    /// Nine names, as many as Places has entries, so a change in the length of one list should be
    /// checked against the other.
    /// </summary>
    public override string[] Hosts => ["owl", "mei", "mouse", "owl", "mum", "panda", "owl", "bear", "owl"];

    /// <summary>
    /// Names of pictures that Paint doesn't draw. Cardboard is the same "open-box" that V4 and V8
    /// also write out as a literal, so a change here alone doesn't reach those scenes.
    /// </summary>
    const string Recycle = "♻️", Cardboard = "open-box";

    /// <summary>
    /// The texts on the left serve as keys elsewhere: V7 fetches a picture through
    /// PictureOf("cardboard"), and V8 sets one task for each of the seven, with the same spelling.
    /// Rename a word in those places too.
    /// </summary>
    public override Word[] Words =>
    [
        new("rubbish", Rubbish),
        new("recycle", Recycle),
        new("sort", Sort),
        new("cardboard", Cardboard),
        new("use again", UseAgain),
        new("mistake", Mistake),
        new("score", Score),
    ];

    /// <summary>
    /// Only the middle phrase is a pair of text and picture; the other two are plain text converted
    /// to Phrase.
    /// </summary>
    public override Phrase[] Phrases => ["Which bin does it go in?", ("You should put it in the paper bin.", "🗑️"), "How many mistakes are there?"];

    public override Phrase[] Tale => ["After the party the garden is full of rubbish.", "Fox sorts it by colour, and Owl has to check every bin."];

    /// <summary>
    /// Sort, Mistake and Score are names that Paint draws under; Rubbish and UseAgain only point to
    /// pictures, which Paint doesn't make. UseAgain is put together from Jar and can be const only
    /// because Jar is a constant string as well.
    /// </summary>
    const string Rubbish = "rubbish", Sort = "Owl sorts", UseAgain = $"{Jar}/flowers", Mistake = "fish among letters", Score = "test with ten ticks";
    /// <summary>
    /// Three pictures for V5. Holed shows darkness behind the hole, SeeThrough leaves it open so
    /// that a face can show through, and Tail is separate so that it can wag while the sock hangs
    /// still.
    /// </summary>
    const string Holed = "sock with a hole", SeeThrough = "hole in a sock", Tail = "tail of a mouse";

    /// <summary>
    /// The runtime calls a module initializer by itself before other code of the module is used, so
    /// the names are filled before a scene asks for them. It has to stay static, without parameters
    /// and without a result, and nothing here should call it by hand.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The outline lies in the foot of the sock, about x 96 to 268 and y 536 to 702 on the 768
        // canvas. It is used twice, to cut the knitting and to fill the dark behind it, and both
        // must have the same shape or a gap would show.
        const string hole = "M 96 618 Q 100 536 182 536 Q 268 540 266 622 Q 262 700 180 702 Q 98 698 96 618 Z";
        void Sock(SKCanvas canvas)
        {
            // The knitting is passed as an action so that it can be drawn with the hole left out;
            // whatever was painted there before stays visible.
            Drawn.Without(canvas, hole, () => Knit(canvas));
            // The loose threads begin near the edge of the hole and curl inwards, the first from
            // (118, 566) to (150, 606). They are drawn after the cut and outside it, or their
            // inner ends would be lost with the knitting.
            foreach (var thread in new[] { "M 118 566 q 34 10 32 40", "M 236 560 q -26 16 -14 44", "M 186 706 q 4 -30 -18 -38", "M 262 640 q -34 -4 -40 14" }) Drawn.Line(canvas, thread, "#8FE0A0", 9);
        }
        // Nothing is painted under the sock here, so the hole stays see-through. V5 lays this
        // picture over Mum's face.
        Sprite.Paint(SeeThrough, 768, Sock);
        Sprite.Paint(Holed, 768, canvas =>
        {
            // The dark fill has to come before the sock: painted afterwards it would cover the
            // inner ends of the threads.
            Drawn.Fill(canvas, hole, "#5A2A44", "#3B1A2E");
            Sock(canvas);
        });
        // Drawn on a canvas of its own, so V5 can turn it without turning the sock.
        Sprite.Paint(Tail, 512, canvas => Drawn.Tube(canvas, "M 480 300 Q 330 440 210 330 Q 110 220 190 130 Q 250 80 290 140", "#F58FB0", 44));
        // The bottle hovers at x -190 over the glass bin at -170, and the letter at 190 over the
        // paper bin at 170. V9 keeps the same sides, glass left and paper right, so the word's
        // picture and the quiz agree.
        Sprite.Paint(Sort, () =>
        [
            Friend("owl", 0, Pose.Shoulders, 1.1f, -190),
            Pic(Bottle, -190, 60, 150),
            Pic("✉️", 190, 60, 150),
            Shut("glass", -170, 300).At(-170, -290),
            Shut("paper", 170, 300).At(170, -290),
        ]);
        // The fish is nearly twice as large as the letters, 330 against 170, and sits between
        // them, so the one wrong thing stands out even when the picture is small.
        Sprite.Paint(Mistake, () => [AsOne(Open("paper", 0, 440, In("✉️", -110, 50, 170), In("🐟", 0, 130, 330), In("✉️", 120, 50, 170))).At(0, 120)]);
        // Ten ticks in rows of five, 82 apart and 74 wide, so neighbours don't touch. The 100 at
        // the top fits ten right answers worth ten each, the same sum that V7 asks for.
        Sprite.Paint(Score, () =>
        [
            Box(0, 0, 450, 590, 26, "#FFFFFF", "#E6EEF7"), Text("100", 150, 0, 195, 400, color: "#E8303A", weight: 800),
            .. InRows(10, 5, 82, 120, 0, -60).Select(at => Pic("✅", at.X, at.Y, 74)), Box(0, -215, 330, 18, 9, "#B9C6DA"),
        ]);
    }

    /// <summary>
    /// Draws the whole sock without its hole, from back to front: body, stripes and patches clipped
    /// to the body, rows of stitches, then the cuff. Sock cuts the hole around this call, so the
    /// method itself knows nothing of it. The numbers assume a canvas of 768.
    /// </summary>
    static void Knit(SKCanvas canvas)
    {
        // A leg from x 300 to 690 that bends into a foot towards the lower left. The same path is
        // filled and then used as the clip, so the pattern can't drift away from the shape.
        const string body = "M 300 210 H 690 V 500 Q 690 620 580 660 L 290 740 Q 110 770 64 660 Q 40 560 190 510 L 300 450 Z";
        Drawn.Fill(canvas, body, "#7FD98A", "#3FA95A");
        // Path and paint hold native memory, so both are disposed when the method ends. The single
        // paint is used again and again, and its colour must be set before each new group of
        // shapes.
        using var outline = SKPath.ParseSvgPathData(body);
        using var colour = new SKPaint { IsAntialias = true };
        // Saves the state without the clip, so that the later Restore can lift it. The two calls
        // must stay paired, or the cuff and the threads would be clipped to the body as well.
        canvas.Save();
        canvas.ClipPath(outline, antialias: true);
        // Two stripes, 50 high, at y 270 and 370. They run from x 280 to 710, wider than the leg,
        // and leave it to the clip to trim them to 300 and 690.
        foreach (var y in new[] { 270, 370 })
        {
            colour.Color = (Color)"#FFD25EE0";
            canvas.DrawRect(280, y, 430, 50, colour);
        }
        colour.Color = (Color)"#F2647AD0";
        // The patches for toe and heel are plain circles with their centres near or beyond the
        // edge of the body. This one reaches to x -110; only the clip turns it into a rounded toe.
        canvas.DrawCircle(80, 690, 190, colour);
        canvas.DrawCircle(700, 640, 120, colour);
        // 33 rows from y 216 to 760, 17 apart. A row is 32 waves of 24, which makes 768, just the
        // width of the canvas. The waves are relative steps, so the same text continues wherever
        // the last one ended; a larger canvas would need more of them.
        for (var y = 216; y < 770; y += 17) Drawn.Line(canvas, $"M 0 {y} {string.Concat(Enumerable.Range(0, 32).Select(i => $"q 12 10 24 0 "))}", "#1F5A3028", 4);
        // The clip must be gone before the cuff is drawn: the cuff lies mostly above the body,
        // which starts at y 210, and would otherwise be cut off.
        canvas.Restore();
        // The cuff reaches down to y 232, 22 below the top of the body, and so hides the seam. It
        // is also a little wider than the leg, 290 to 702.
        Drawn.Fill(canvas, "M 290 110 Q 290 90 312 90 H 680 Q 702 90 702 110 V 210 Q 702 232 680 232 H 312 Q 290 232 290 210 Z", "#7AB4FF", "#3B72D6");
        // 15 ribs from x 318 to 682. They run from y 104 to 218 and stay inside the cuff, which
        // goes from 90 to 232, so no clip is needed.
        for (var x = 318; x < 690; x += 26) Drawn.Line(canvas, $"M {x} 104 V 218", "#1F4FA850", 6);
    }

    // Each bin eats, and each in its own way.
    public Node V4()
    {
        // One size for waiting and opened bins, so a bin doesn't jump when it reacts. The static
        // functions below may read it only because it is a constant; an ordinary local couldn't be
        // used there.
        const float size = 460;
        // Builds one question scene. The string bins is split at commas without trimming, so a
        // space after a comma would become part of a name. The number stands says how many bins
        // are to the left of the one who asks, and right must be spelled like one of the bins, or
        // no bin gets a reaction.
        static Node Asks(Place place, Mood mood, string bins, int stands, string right, Node who, Node glad, IEnumerable<Node> acts, Sprite? glasses = null)
        {
            // The asker takes the gap after the bins on the left: 0 gives x -590, 1 gives -190, 2
            // gives 210 and 3 gives 610. Only x is changed; the height comes from the caller.
            var brings = who.At(-590 + stands * 400, who.Position.Y);
            return View(place, mood, 1.35f, [brings, .. bins.Split(',').Select((name, i) =>
            {
                // Bins are 400 apart, and those right of the asker move on by 590 to leave room.
                // With stands at 1 the three are at -740, 250 and 650, and the asker at -190
                // stands 550 from the left one and 440 from the next.
                var x = -740 + i * 400 + (i < stands ? 0 : 590);
                // At night they sleep.
                Node Waits() => AsOne(Shut(name, 0, size).At(0, 0), Eyes(size, mood == Mood.Night), glasses is null ? null : Pic(glasses, 0, size * .61f, size * .5f)).Sized(.86f).At(x, Feet);
                // Only the right bin gets the second picture: the asker is replaced by the glad
                // one at the same x, and the acting bin has the same scale and place as the
                // waiting one. The sort afterwards puts the right bin last in the list, because
                // false comes before true. It is stable and x is already fixed, so
                // "food,metal,paper" with food as the answer is listed as metal, paper, food but
                // looks unchanged.
                return Spot(name, x, Feet + 180, 390, 390, Waits(), name == right ? [new Instead { of = brings }, glad.At(brings.Position.X, glad.Position.Y), AsOne(acts).Sized(.86f).At(x, Feet)] : [Waits()]);
            }).OrderBy(spot => spot.Name == right)]);
        }
        // The order makes the bin look hollow: lid, then contents, then the front that hides their
        // lower part, then the eyes. The contents hang in a group at .76 of the size, about 350
        // up, so their own moves count from there. It returns an array, so a caller can spread it
        // and add more, as the comic does with its speech.
        static Node[] Opened(string kind, params IEnumerable<IPiece?> inside) => [.. Lid(kind, size), Group("inside", 0, size * .76f, 0, 0, inside), .. Front(kind, size), Eyes(size, laughs: true)];
        // Four pages introduce the bins, and five questions follow, with paper as the answer
        // twice. The answer is written twice in a question, once for the question itself and once
        // as right for Asks, and the two must agree. The sentence after the scene answers a right
        // choice, and Wrong holds the hint.
        return new C11_L04_V4().AsksOnPages(
            [
                ("owl", "Letters and cardboard go in here.", View(Place.Street, Mood.Day, 1.5f,
                    Friend("owl", -430, Pose.Throw, 1.6f, -430, "empty hands").FacingRight(), Open("paper", 340, 700, In("open-box", 130, 130, 400, -6), In("✉️", -150, 90, 280, 8), In("✉️", -420, 330, 260, -20).Moves(-130, 230, .3f, .7f)), Eyes(700).At(340, Feet))),
                ("owl", "Clink! This one likes bottles.", View(Place.Street, Mood.Evening, 1.8f,
                    Open("glass", 170, 740, In(Bottle, -190, 110, 330, 14), In(Bottle, 10, 130, 330), In(Bottle, 210, 110, 330, -12)), Eyes(740, laughs: true).At(170, Feet), Pic("🎵", 720, 330, 220), Friend("owl", -640, Pose.Listen, 1.5f, -440).FacingRight())),
                ("owl", "Worms love this one. They make earth.", View(Place.Garden, Mood.Day, 1.8f,
                    Open("food", -350, 680, In(Core, -170, 80, 270, 10), Friend("🪱", 60, Pose.Cheer, 1, -20).Floating(), Friend("🪱", 230, Pose.Wave, .8f, -10).Floating()), Eyes(680).At(-350, Feet),
                    Cut("M -330 0 Q -250 -150 -90 -190 Q 20 -230 130 -170 Q 280 -120 330 0 Z", 30, "#5E4844", "#3C2C2C").At(420, -400), AsOne(new[] { (230, -350), (320, -280), (390, -360), (470, -270), (540, -345) }.Select(at => Oval(at.Item1, at.Item2, 44, 34, "#7A625C"))), Pic("🌻", 400, 60, 560), Friend("🪱", 640, Pose.Laugh, .9f, -330))),
                ("owl", "And this one sounds like a drum.", View(Place.Street, Mood.Evening, 1.6f,
                    Friend("owl", 0, Pose.Drum, 1.5f, -330).Feels(Feeling.Sings), Shut("metal", 0, 520).At(0, -450), Eyes(520, laughs: true).At(0, -450),
                    Pic("🎵", -660, 250, 240), Pic("🎶", 660, 230, 260))),
            ],
            // A worm has a new wig.
            new("Fox has eaten a banana. Which bin does the skin go in?", "food", Asks(Place.Street, Mood.Day, "food,metal,paper", 0, "food",
                Friend("fox", 0, Pose.Shrug, 1.5f, -470), Friend("fox", 0, Pose.Laugh, 1.5f, -470),
                Opened("food", Friend("🪱", 0, Pose.Cheer, 1.25f, -50).Floating(), In("banana-skin", -40, 350, 230).Moves(-40, 275, .1f, .3f), In("💨", 250, 90, 180))),
                "Yes. You should put it in the food bin. What a lovely wig!")
            { Wrong = "It was food. Who likes old food?" },
            new("Rabbit has an old bottle. Which bin does it go in?", "glass", Asks(Place.Beach, Mood.Evening, "food,paper,glass", 3, "glass",
                Friend("rabbit", 0, Pose.Think, 1.5f, -470), Friend("rabbit", 0, Pose.Dance, 1.5f, -470),
                Opened("glass", In($"{Jar}/empty", 0, 60, 260).Moves(0, 230, .1f, .4f), In("✨", -190, 260, 170), In("🎶", 200, 280, 180)), "🕶️"),
                "Right. We recycle it, and out comes a new jar!")
            { Wrong = "You can look through it. What's it made of?" },
            // It laughs at the jokes.
            new("Pip has read her old comic ten times. Which bin?", "paper", Asks(Place.Library, Mood.Day, "metal,paper,glass", 1, "paper",
                Friend("pip", 0, Pose.Shrug, 1.7f, -470), Friend("pip", 0, Pose.Laugh, 1.7f, -470),
                [.. Opened("paper", In("comic", 0, 130, 330).Wobbles(8, .2f).Wobbles(8, .9f)), Says("Ha ha!", 250, 690, 330)], "👓"),
                "Good. You should put it in the paper bin. It can read, too!")
            { Wrong = "It has pages. What are pages made of?" },
            new("Mum's soup came in a can. Which bin is for cans?", "metal", Asks(Place.Kitchen, Mood.Day, "paper,food,metal", 2, "metal",
                Friend("mum", 0, Pose.Think, 1.33f, -470), Friend("mum", 0, Pose.Ears, 1.33f, -470).Feels(Feeling.Laughs),
                [.. Front("metal", size), Eyes(size, laughs: true), In("💥", 0, 500, 360), In(EmptyCan, 0, 440, 240).Bobs(0, 60, .2f).Bobs(0, 60, .9f), Flap("metal", size).At(0, 500).Turned(14).Moves(0, 760, .1f, .5f)]),
                "Right! You should put cans in the metal bin. Boom!")
            { Wrong = "Knock on it. Ping! It isn't glass." },
            // It leaves in her old shoes.
            new("Grandma's new shoes came in a cardboard box. Which bin?", "paper", Asks(Place.Street, Mood.Night, "glass,food,paper", 0, "paper",
                Friend("grandma", 0, Pose.Shrug, 1.33f, -470).Dressed(shoes: "#E8303A"), Friend("grandma", 0, Pose.Mouth, 1.33f, -470).Dressed(shoes: "#E8303A").Feels(Feeling.Surprised),
                [.. Opened("paper"), AsOne(Cord("#4A3A4A", 20, new(-70, -90), new(-80, -210)), Cord("#4A3A4A", 20, new(70, -90), new(80, -210)), Pic("👞", -100, -225, 170), Pic("👞", 70, -225, 170), Pic("open-box", 0, 0, 380)).At(0, 650).Bobs(-40, 70, .2f, .4f).Bobs(40, 70, 1, .4f)]),
                "Yes, cardboard is paper. Stop! Those are Grandma's shoes!")
            { Wrong = "Cardboard is paper, too." });
    }

    // It hangs from two hooks, and the moon looks in.
    static Node InTheSock(float zoom, Mood hour, float x, Node mouse, params IEnumerable<IPiece?> with) => View(Place.Bedroom, hour, zoom, AsOne(
    [
        Glow(240, 0, 1700), Box(70, 450, 34, 80, 14, "#B8C2D6", "#8796B5"), Box(520, 450, 34, 80, 14, "#B8C2D6", "#8796B5"), Cord("#8A5A3C", 13, new(70, 440), new(170, 190)), Cord("#8A5A3C", 13, new(520, 440), new(450, 190)),
        mouse.Floating(), Pic(Holed, 250, -60, 760).Floating(), Pic(Tail, -60, -210, 330).Turns(20, .2f, .4f).Turns(-12, .7f, .5f).Turns(14, 1.4f, .5f).Turns(0, 2, .4f), .. with,
    ]).At(x, 0));

    /// <summary>
    /// An opening picture without words, then five spoken lines with a picture each. The opening
    /// and the last two use InTheSock, so the bed is the same and only zoom, hour, offset and
    /// guests differ. That helper lists the mouse before the sock and the tail after it: the mouse
    /// lies inside while its tail sticks out. Its last turn brings the tail back to 0.
    /// </summary>
    public Node V5() => TalkInPictures(
        InTheSock(1.9f, Mood.Night, -180, Friend("mouse", 340, Pose.Stand, 1.15f, -40).Feels(Feeling.Asleep), Pic("💤", 0, 330, 230)),
        ("mum", "This sock has a hole. It's rubbish.",
            View(Place.Bathroom, Mood.Day, 1.6f, Cord("#FFF6E0", 13, new(-1000, 440), new(350, 380), new(1000, 430)), Friend("mum", -480, Pose.Point, 1.8f, -560).FacingRight().Feels(Feeling.Worried),
                Pic(Holed, 330, 30, 840).Floating(), Box(330, 380, 36, 110, 8, "#E5A662", "#C98E5C"), Box(480, 380, 36, 110, 8, "#E5A662", "#C98E5C"))),
        ("mouse", "Stop! You should use it again!",
            View(Place.LivingRoom, Mood.Day, 2.2f, Pic(Holed, 510, 130, 620).Turned(172), Pic("🗑️", 470, -190, 700), Friend("mouse", -370, Pose.Refuse, 1.9f, -440).FacingRight().Feels(Feeling.Angry))),
        ("mum surprised", "A sock with a hole? What for?",
            View(Place.LivingRoom, Mood.Evening, 1.5f, Friend("mum", 60, Pose.Stand, 2.7f, -1150).Feels(Feeling.Surprised), Pic(SeeThrough, 376, -60, 800).Turned(-64))),
        ("mouse content", "For my tail! Good night!",
            InTheSock(1.5f, Mood.Evening, -180, Friend("mouse", 340, Pose.Wave, 1.15f, -40))),
        ("mum laughs", "Now I know what the hole is for. Tickle, tickle!",
            InTheSock(1.7f, Mood.Night, 60, Friend("mouse", 340, Pose.Cheer, 1.15f, -40).Feels(Feeling.Laughs), Friend("mum", -640, Pose.Point, 1.6f, -500).FacingRight().Feels(Feeling.Laughs), Pic("🪶", -185, -95, 320).Turned(255).Wobbles(14, .2f).Wobbles(14, .9f).Wobbles(14, 1.6f))));

    /// <summary>
    /// A bin of ten things, five of which don't belong in it. One table drives everything: answers,
    /// pictures, clicks, the jumps and the tens. Finding the mistakes is the first task and writing
    /// down two numbers the second; with this table they are 5 mistakes and 5 times 10, a score of
    /// 50.
    /// </summary>
    public Node V7()
    {
        (string Name, Sprite Picture, bool IsMistake)[] things =
        [
            ("newspaper", "📰", false),
            ("fish", "🐟", true),
            ("letter", "✉️", false),
            ("bottle", Bottle, true),
            ("cardboard", PictureOf("cardboard"), false),
            ("banana", "banana-skin", true),
            ("paper bag", $"{Bag}/whole", false),
            ("shoe", "👟", true),
            ("comic", "comic", false),
            ("can", "🥫", true),
        ];
        // The four sentences are kept as constants because each is used twice, as text and as the
        // key for Spoken, and the two must not differ.
        const string right = "Yes, that doesn't belong here.", wrong = "No, that's paper. It can stay.";
        const string question = "How many mistakes? And ten for each right thing: what's the score?";
        const string tens = "Ten, twenty, thirty … Go on!";
        // The rim is the height of the bin's upper edge. The front of the bin, the bar on it and
        // the place where the mistakes land are reckoned from it, so moving it moves all three.
        const float size = 280, rim = 150;
        // The part comes first because the fields and buttons below are wired to its methods. The
        // answers and the total come from the table, but right_count is a plain 5 and the faces
        // are a fixed list, so both need a look when the table changes.
        var part = new C11_L04_V7
        {
            answers = [.. things.Where(t => t.IsMistake).Select(t => t.Name)],
            right_count = 5,
            total_count = things.Length,
            RightString = right,
            RightClip = Spoken(right),
            WrongString = wrong,
            WrongClip = Spoken(wrong),
            QuestionString = question,
            QuestionClip = Spoken(question),
            ScoreString = tens,
            ScoreClip = Spoken(tens),
            // He is less proud with each of them.
            faces = [.. new[] { Feeling.Proud, Feeling.Surprised, Feeling.Worried, Feeling.Shy, Feeling.Sad, Feeling.Cries }.Select((feels, i) =>
            {
                // Six foxes are made for the same spot and differ only in feeling: one for the
                // start and one for each of the five mistakes.
                var fox = Friend("fox", -520, Pose.Stand, 1.1f, -120).Floating().Feels(feels);
                // Only the proud fox is there from the start; the others are held back, or all six
                // would stand on top of each other.
                return i == 0 ? fox : Later(fox);
            })],
        };
        Tell(part,
            ("fox proud", "I sorted it again, and this time without mistakes!"),
            ("owl", "Hm. This is the paper bin. How many mistakes can you find?"));
        // Two rows of five places, one for each thing. They are stored in an array because they
        // are used twice, for the tens and for the things, and a ten must sit at the corner of its
        // own thing.
        var places = InRows(10, 5, 352, 270, 0, -150).ToArray();
        // The fields report each change to the part, and sending is a separate button, so a
        // half-written number isn't judged yet.
        var (mistakes, score) = (Number("mistakes", -250, part.onChangeMistakes), Number("score", 210, part.onChangeScore));
        // The button goes into the group stored as m_SubmitBtn together with both fields and the
        // five tens. That group is held back as a whole, so the second task appears at once. The
        // tens are numbered after the mistakes are filtered out and therefore come without gaps,
        // at 0, .4, .8, 1.2 and 1.6.
        var send = RoundButton("send", "check", 520, 0, 150, Color.Green).Calls(part.onSubmit);
        send.Add(WrongSign(130));
        // Whatever is right is worth ten.
        part.m_SubmitBtn = Later(Group("answer", 0, 0, 0, 0,
        [
            Group("board", 365, 430, 1260, 170, Box(0, 0, 1260, 176, 60, "#FFF6DC", "#FFE7B4").Shaded(10), mistakes, score, send).Sized(.68f),
            .. things.Zip(places).Where(t => !t.First.IsMistake).Select((t, i) => Group("ten", t.Second.X + 80, t.Second.Y - 70, 0, 0, Oval(0, 0, 112, 112, "#3FB45A", "#2F9A4A"), Text("10", 66, 0, 0, 110, 80, Color.White, weight: 800)).Comes(i * .4f)),
        ]));
        // One way of leaving for each mistake, in the order of the table: fish, bottle, skin,
        // shoe, can. They are picked by number, so a sixth mistake would run past the end and
        // throw, and a new order in the table would give the wrong thing the wrong jump.
        Func<Node, Node>[] leaves =
        [
            fish => fish.Wobbles(24, .1f).Wobbles(24, .5f), bottle => bottle.Turns(360, 0, .7f), skin => skin.Turns(-360, 0, .7f), shoe => shoe.Wobbles(30, 0).Wobbles(30, .4f), can => can.Turns(-720, 0, .7f),
        ];
        // Counts the mistakes while the things are laid out. It chooses both the jump and the
        // place on the rim, so the things must be walked through once and in order.
        var found = 0;
        // The list goes from back to front: foxes and owl, wheels, bin, paper inside, rim, things,
        // and last the answer board. The tilt of a thing is worked out from its place instead of
        // by chance, so it is the same each time; the remainder keeps its sign, and the angle lies
        // between -34 and 12.
        return On(Place.Classroom, Scene(part,
            [
                .. part.faces, Friend("owl", -170, Pose.Think, 1.1f, -120).Floating(),
                Oval(-640, -470, 210, 210, "#4A5062", "#2B3040"), Oval(640, -470, 210, 210, "#4A5062", "#2B3040"),
                Cut("M -940 0 L 940 0 L 900 620 Q 890 660 840 660 L -840 660 Q -890 660 -900 620 Z", 40, "#5AA7F2", "#2F74C4").At(0, rim),
                Box(0, -160, 1810, 590, 60, "#FFF0D0", "#F6DDAE"),
                Box(0, rim, 1910, 54, 27, "#7CBCF7", "#4A92DE"),
                .. things.Zip(places, (t, at) =>
                {
                    // What has gone isn't touched any more.
                    var lies = Group("lies", 0, 0, size, size, new Shape { Color = Color.Clear }, Pic(t.Picture, 0, 0, size).Turned(at.X * at.Y % 23 - 11));
                    // A thing that belongs here can be clicked too, and goes to the same handler,
                    // but has only the wrong sign to show. The handler's part knows the mistakes
                    // by name, so the group must carry the name from the table.
                    if (!t.IsMistake) return Group(t.Name, at.X, at.Y, size, size, lies, WrongSign(size)).Calls(part.btn_Click);
                    // Whatever doesn't belong there jumps out and waits on the rim.
                    var (x, y) = (70 + found * 188 - at.X, rim + 108 - at.Y);
                    // The clicked picture is replaced by a smaller copy that jumps to the rim. Its
                    // target is reckoned from the thing's own place, so at is taken off: the five
                    // land at x 70, 258, 446, 634 and 822 wherever they lay. The counter goes up
                    // only after x and y are worked out, and the cross comes at .8, just after the
                    // jump of .7.
                    return Group(t.Name, at.X, at.Y, size, size,
                        lies,
                        Later("right", AsOne(new Instead { of = lies }, leaves[found++](Pic(t.Picture, 0, 0, 190)).Moves(x, y, 0, .7f), Pic("❌", x + 60, y - 50, 90).Comes(.8f))),
                        WrongSign(size)).Calls(part.btn_Click);
                }),
                part.m_SubmitBtn,
            ]));

        // Builds a labelled field for one number. The name is both the label that the child reads
        // and the name of the group, so changing the one changes the other.
        static Node Number(string name, float x, Action<string> changed)
        {
            var field = new InputField { Hint = "…", FontSize = 84, Limit = 3 };
            // The handler is added before the field is put into a node, so the part doesn't miss a
            // change.
            field.Changed.Add(changed);
            return Group(name, x, 0, 420, 140,
                Text(name, 50, -100, 0, 240, 80, weight: 800),
                Group("line", 120, 0, 180, 130,
                    new Shape { Color = Color.White, Radius = 36, Border = 6, BorderColor = Color.Yellow },
                    new Node("word") { With = { field } }.Fill(16)));
        }
    }

    /// <summary>
    /// Seven tasks, one for each word of the lesson. The word in brackets is the one to find and is
    /// repeated as the answer; the next text lists two wrong words. The picture is a function of
    /// found, called with false for the riddle and true for the reward, and a null in its list
    /// simply means that a thing is absent in that state.
    /// </summary>
    public Node V8()
    {
        // The order puts things under the sofa: a dark gap first, then the things, then the sofa
        // with its legs and front edge over them. Whatever reaches above the gap is covered by the
        // sofa.
        static Node Sofa(params IEnumerable<IPiece?> under) => AsOne(
        [
            Box(-130, -235, 960, 290, 40, "#2E2238", "#4A3550"), .. under, Pic("scenery/sofa", -130, 150, 1250),
            Box(-580, -260, 60, 260, 20, "#8A5A3C", "#6B4428"), Box(320, -260, 60, 260, 20, "#8A5A3C", "#6B4428"), Box(-130, -95, 1000, 120, 46, "#F4A084", "#DE7D60"),
        ]);
        // One picture dyed in two colours, so that only the colour tells the piles apart. The red
        // is the same as that of the sock in Bear's hand.
        static Node Socks(params (float X, float Y, float Turn, bool Red)[] all) => AsOne(all.Select(s => Pic(Dyed("🧦", s.Red ? "#E8303A" : "#3E8BEA"), s.X, s.Y, 280).Turned(s.Turn)));
        return MissingWords.Ask(new NamedHere(), Place.LivingRoom,
            new("What's under the sofa? Find the word [rubbish].", "rubbish", "sort, score", "<by=owl>Whose rubbish is it? Good morning, Bear!", new(Place.LivingRoom, Mood.Evening) { Without = Furnishing.Sofa }, found => found
                ? [Sofa(In("🍕", -460, -280, 190)), Friend("bear", 60, Pose.Crawl, 1.5f, -400).Feels(Feeling.Shy), Pic("🥤", 470, -310, 210)]
                : [Sofa(In("🍕", -440, -270, 230, 12), In("banana-skin", -230, -290, 240), In("🥤", -10, -270, 230, -14), In(Core, 190, -280, 230, 20))]),
            new("An old bottle goes in, and a new jar comes out! Now find [recycle].", "recycle", "sort, mistake", "We can recycle glass again and again.", new(Place.Laboratory), found =>
            [
                Friend("panda", -660, found ? Pose.Cheer : Pose.Point, 1.2f).FacingRight().Wears("builders-helmet", 0),
                found ? null : In(Bottle, -30, 270, 300, 170), found ? Pic("funny-machine", -30, -95, 690).Wobbles(4, .1f, .3f).Wobbles(4, .9f, .3f) : Pic("funny-machine", -30, -95, 690),
                found ? AsOne(Pic($"{Jar}/empty", 0, 0, 330), Pic("✨", 170, 170, 160)).At(400, -250) : null,
            ]),
            new("Red to red, blue to blue! Now find [sort].", "sort", "cardboard, score", "I sort my socks by smell.", new(Place.Bedroom, Mood.Evening), found => found
                ? [Friend("bear", -60, Pose.Nose, 1.15f).Feels(Feeling.Worried), Socks((-700, -230, 0, true), (-520, -250, 12, false), (-610, -120, -14, true)), Pic("🌸", -610, 90, 220), Socks((500, -230, 0, false), (690, -250, 14, true), (600, -120, -10, false)),
                    Pic(Dyed("💨", "#8CCB5A"), 500, 90, 230), Pic(Dyed("💨", "#8CCB5A"), 720, 70, 190)]
                : [Friend("bear", -640, Pose.Hold, 1.35f, holds: Dyed("🧦", "#E8303A")), Socks((-270, -230, 0, true), (-110, -250, 12, true), (-190, -90, -14, true), (210, -230, 0, false), (380, -250, 12, false), (290, -90, -14, false))]),
            new("A box of thick, brown paper! Now find [cardboard].", "cardboard", "mistake, score", "No cat can walk past cardboard. And no bear!", new(Place.Room, Mood.Night), found =>
            [
                found ? null : Friend("🐈", -640, Pose.Sit, 1.3f),
                found ? InTheBox(-60, -110, 920, Friend("bear", -180, Pose.Cheer, 1, -260), Friend("🐈", 140, Pose.Stand, 1.1f, -130).Floating()) : Pic(Cardboard, 0, -130, 780),
            ]),
            new("The old bag gets a second job! Find the words [use again].", "use again", "mistake, score", "We can use it again. Now it's a hat!", new(Place.Kitchen, Mood.Rain), found => found
                ? [Friend("rabbit", 420, Pose.Dance, 1.2f).Behind(Pic($"{Bag}/whole", 0, 0, 0), -.6f, 1.05f)]
                : [Friend("rabbit", -600, Pose.Think, 1.3f), TableEdge(-220), Pic($"{Bag}/whole", -60, -40, 560), Pic("🥕", -340, -210, 200), Pic("🍎", 270, -210, 180), Pic("🥛", 430, -190, 200)]),
            new("A fish in the paper bin! Now find [mistake].", "mistake", "cardboard, score", "Every mistake is somebody's breakfast.", new(Place.Street, Mood.Evening), found =>
            [
                Friend("fox", -640, found ? Pose.Head : Pose.Stand, 1.3f).Feels(found ? Feeling.Surprised : Feeling.Proud),
                Open("paper", 30, 620, found ? [Friend("🐈", 0, Pose.Hold, 1.2f, -90, "🐟").Floating()] : [In("✉️", -170, 60, 250), In("🐟", 0, 130, 400), In("✉️", 180, 60, 250)]),
            ]),
            new("Ten right answers out of ten! Now find [score].", "score", "cardboard, sort", "A hundred! What a score! And what a soft test.", new(Place.Classroom, Mood.Evening), found => found
                ? [Friend("bear", 20, Pose.Stand, 1.7f, -640).Feels(Feeling.Asleep), TableEdge(-240), Stretched(Score, 20, -285, 560, 110), Pic("💤", 400, 230, 260).Comes(.2f)]
                : [Friend("bear", -640, Pose.Cheer, 1.5f).Feels(Feeling.Proud), Pic(Score, 380, 170, 560)]));
    }

    // Three things of one size stand side by side, and then one sees what comes of the right one.
    public Node V9()
    {
        // The place is -1, 0 or 1 and becomes x -590, 0 or 590. A spot is 560 wide, which leaves
        // 30 between neighbours. The contents are drawn around 0 and moved as a whole, so a caller
        // needn't know the place.
        static Node Choice(string name, int place, params IEnumerable<IPiece?> waits) => Spot(name, place * 590, -110, 560, 620, AsOne(waits).At(place * 590, 0));
        static Node Thing(string name, int place, Sprite look) => Choice(name, place, Pic(look, 0, -100, 600));
        // The bins stay the same in each choice, glass left and paper right, so the answer hangs
        // only on what is held above them. In "sort" the bottle is over glass and the newspaper
        // over paper; in "swaps" they are exchanged.
        static Node Bins(string name, int place, params IEnumerable<IPiece?> things) =>
            Choice(name, place, [Friend("owl", 0, Pose.Shrug, 1.15f, -250), .. things, Shut("glass", -145, 300), Shut("paper", 145, 300)]);
        // Needs at least three pictures, since it reads them by number and throws on fewer;
        // further ones would be ignored. The third lies in front of the gap between the other two.
        static Node Pile(string name, int place, params IReadOnlyList<Sprite> things) => Choice(name, place, [Pic(things[0], -130, -230, 300), Pic(things[1], 140, -230, 300), Pic(things[2], 0, -20, 290).Floating()]);
        static Node Wagon(string kind, float x, params IEnumerable<IPiece?> who) => Open(kind, x, 360, who).At(x, -388);
        // Used for the choice and again for the scene after it, so that the child recognises the
        // same mistake.
        static Node ShoeOnHead(float x, Pose does, float size) => Friend("fox", x, does, size, Feet).Behind(Pic("👟", 0, 0, 0), -.5f, .95f);
        // Ten pages, two of them about cardboard and two about mistakes. The second text of a page
        // is the name of the right choice and must match a spot in its picture exactly. Or adds
        // another wrong choice or a different look, and Then gives the scene that follows the
        // right answer.
        var quiz = AskOnPages(Place.Station, "bear",
            new QuestionPage("The party is over. What must we throw away?", "rubbish", Close(Place.Party, Mood.Evening,
                Pile("presents", -1, "🎁", "🎁", "🎁"), Thing("rubbish", 0, Rubbish), Pile("toys", 1, "🧸", "🚗", "⚽")), "Rubbish! Hold on to your tail, Fox!").Or(Pile("fruit", 0, "🍎", "🍐", "🍊"))
                .Then(View(Place.Party, Mood.Evening, 1.7f, Friend("owl", -620, Pose.Push, 1.5f, -430).AtIt().FacingRight(), Pic("vacuum-cleaner", -130, -120, 620), Friend("fox", 560, Pose.Run, 1.35f, -430).FacingRight().Feels(Feeling.Scared),
                    Pic("🥤", 210, -350, 170).Turned(80).Wobbles(20, .1f).Wobbles(20, .9f))),
            new QuestionPage("Glass here, paper there! Which owl is sorting?", "sort", Close(Place.Street, Mood.Evening,
                // Only one of them looks at the bins.
                Bins("sort", -1, In(Bottle, -190, 60, 230), In("📰", 190, 60, 200)),
                Bins("swaps", 0, In("📰", -190, 60, 200), In(Bottle, 190, 60, 230)),
                Bins("mixes", 1, In("📰", 215, 130, 190), In(Bottle, 130, 50, 210))), "She sorts everything. Even us: small, big, bigger!")
                .Then(View(Place.Street, Mood.Evening, 1.6f, Friend("owl", -660, Pose.Point, 1.45f, -470).FacingRight(), Friend("mouse", -210, Pose.Stand, .75f, -430), Friend("pip", 150, Pose.Stand, 1.1f, -430), Friend("bear", 630, Pose.Stand, 1.5f, -430).Feels(Feeling.Proud))),
            new QuestionPage("It's thick and brown. Mouse can build a castle out of it!", "cardboard", Close(Place.Playground,
                Thing("bottle", -1, Bottle), Thing("banana", 0, "banana-skin"), Thing("cardboard", 1, Cardboard)), "A cardboard castle! Oh no, here comes the rain!").Or("📰")
                .Then(View(Place.Playground, Mood.Rain, 1.6f,
                    Friend("mouse", -100, Pose.Head, 1.2f, -240).Feels(Feeling.Surprised),
                    Cut("M -430 0 L -410 -420 H -320 V -350 H -240 V -410 H -150 V -330 H 150 V -400 H 230 V -340 H 320 L 330 -400 H 400 L 450 0 Z", 20, "#DCBE90", "#C4A676").At(-100, -400), Cut("M -90 0 V -130 Q 0 -230 90 -130 V 0 Z", 14, "#7A4C28", "#5A3620").At(-100, -400),
                    Stroke("M 0 150 V 0 M -46 46 L 0 0 L 46 46", 20, "#7A4C28").At(-330, -100), Box(150, -160, 150, 100, 10, "#FFFFFF", "#E6EEF7"), Box(150, -145, 100, 12, 6, "#8FA3C2"), Box(150, -175, 100, 12, 6, "#8FA3C2"),
                    Cord("#8A5A3C", 12, new(-470, 0), new(-490, 260)), Cut("M 0 0 L -150 60 L 0 100 Z", 10, "#F0524A", "#C7303A").At(-488, 250), Friend("🐸", 660, Pose.Cheer, 1, -390))),
            new QuestionPage("The jam is gone. Which old jar are we using again?", "use again", Close(Place.Kitchen,
                Choice("in the bin", -1, AsOne(Open("glass", 0, 470, In($"{Jar}/empty", 0, 130, 340, 14)))), Thing("use again", 0, UseAgain), Thing("jam", 1, $"{Jar}/jam")), "We can use it again. Mmm, it still smells of jam!")
                .Then(View(Place.Kitchen, Mood.Day, 1.8f, Friend("bear", 60, Pose.Hold, 1.85f, -540, UseAgain).Feels(Feeling.Yummy).OnFace(Pic("🐝", 0, 0, 0), .12f, .3f))),
            new QuestionPage("That isn't a hat! Who has made this mistake?", "mistake", Close(Place.Bedroom,
                Choice("pip", -1, Hat(Friend("pip", 0, Pose.Stand, 1.05f, Feet))), Choice("bear", 0, Friend("bear", 0, Pose.Stand, 1.05f, Feet, wears: "🎩")), Choice("mistake", 1, ShoeOnHead(0, Pose.Stand, 1.05f))), "A mistake! But his head is dry.").Or(Choice("panda", 0, Friend("panda", 0, Pose.Stand, 1.05f, Feet, wears: "woolly-hat")))
                .Then(View(Place.Street, Mood.Rain, 1.6f, ShoeOnHead(-60, Pose.Dance, 1.25f), Friend("bear", -640, Pose.Head, 1.25f, -430).Feels(Feeling.Sad))),
            new QuestionPage("Bear, three! Fox, two! Where can you read the score?", "score", Close(Place.Park,
                Thing("ball", -1, "⚽"), Choice("score", 0, ScoreBoard("2")), Thing("shirt", 1, "t-shirt-striped")), "That's the score: three, two. Oops! Now it's three, ball!").Or("🏆")
                .Then(View(Place.Park, Mood.Day, 1.7f, ScoreBoard("").Sized(1.35f).At(140, 120), Pic("⚽", 329, 40, 260).Wobbles(20, .1f), Friend("fox", -600, Pose.Kick, 1.4f, -430, "empty hands").FacingRight().Feels(Feeling.Surprised))),
            new QuestionPage("Old cans become a new bike! Find three green arrows.", "recycle", Close(Place.Street,
                Choice("recycle", -1, Signpost(Recycle)), Choice("stop", 0, Signpost("🛑")), Choice("no bikes", 1, Signpost("🚷"))), "We recycle cans. Ring, ring! Here comes Panda!").Or(Choice("bikes", 0, Signpost("🚲")))
                .Then(View(Place.Laboratory, Mood.Day, 1.5f, In("🥫", -400, 400, 180, 20), In("🥫", -510, 270, 180, -30), Pic("funny-machine", -480, -90, 760).Wobbles(4, .1f, .3f), Friend("panda", 290, Pose.RideABike, 1.35f, -410).FacingRight(), Pic("💨", -40, -230, 200))),
            new QuestionPage("Grandpa reads it at breakfast, and then it's a hat.", "newspaper", Close(Place.Garden, TableEdge(-330),
                Choice("egg", -1, Pic("boiled-egg", 0, -90, 470)), Choice("newspaper", 0, Pic("📰", 0, -90, 490)), Choice("toast", 1, Pic("toast", 0, -90, 470))), "Mine has the weather on it: rain!").Or("📕")
                .Then(View(Place.Garden, Mood.Day, 1.7f, Hat(Friend("grandpa", -480, Pose.Laugh, 1.15f, -430)), Hat(Friend("bear", 350, Pose.Shrug, 1.2f, -430).Feels(Feeling.Surprised)), Pic("🌧️", 350, 380, 330))),
            new QuestionPage("Bear sat on Jun's rocket! What do we need for a new one?", "cardboard", Close(Place.Playground, Mood.Evening,
                Stretched("cardboard-rocket", -640, -350, 620, 190), Friend("bear", -640, Pose.SitOnTheGround, 1.2f, -295).Feels(Feeling.Worried),
                Other("can", "🥫", -110, -180, 400), Other("cardboard", Cardboard, 310, -180, 440), Other("bottle", Bottle, 730, -180, 380)), "Lots of cardboard! Three, two, one … Wheee!").Or("📰")
                .Then(View(Place.Playground, Mood.Evening, 1.5f, Pic("smoke", -60, -290, 420), Pic("💨", 320, -330, 360), AsOne(Pic("🔥", 0, -390, 280).Turned(180), Pic("cardboard-rocket", 0, 0, 660), Pic("🐻", 0, -10, 160)).At(130, 130).Bobs(0, 70, .2f, .9f), Friend("jun", -600, Pose.Cheer, 1.4f, -430))),
            new QuestionPage("Look into the bins. Where is the mistake?", "mistake", Garden(1.4f, Mood.Night,
                Choice("paper", -1, Open("paper", 0, 480, In("📰", -90, 70, 240, 10), In("✉️", 100, 60, 230, -10))), Choice("mistake", 0, Open("food", 0, 480, In(Core, -130, 50, 170, -12), Friend("bear", 20, Pose.Stand, .79f, -280).Floating())), Choice("glass", 1, Open("glass", 0, 480, In(Bottle, -90, 90, 280, 8), In(Bottle, 90, 90, 280, -8)))), "A mistake! But it's the best bed in town.").Or(Choice("metal", 0, Open("metal", 0, 480, In("🥫", -90, 80, 230, 8), In("🥫", 90, 80, 230, -8))))
                .Then(Garden(1.7f, Mood.Night, Glow(60, 60, 1600), Open("food", 60, 660, In("pillow", 0, 210, 500), BearIn(660), Duvet(0, 20, 500, 170, "#5A8FE0")), Pic("lamp", -560, -190, 420), Pic("slippers", 620, -300, 260), Pic("💤", 480, 330, 240))));
        // The quiz is wrapped with a picture of its own for the count: a train whose wagons are
        // the four bins, 350 apart. Each carries something made new from what its bin collects.
        return WithCounter(quiz, View(Place.Hills, Mood.Evening, 1.5f, Box(0, -400, 1960, 22, 8, "#8A93A8"), AsOne(
                Box(-60, -330, 1500, 24, 10, "#4A5062"), Friend("bear", -670, Pose.Wave, .85f, -310), Pic("🚂", -700, -222, 420),
                Wagon("food", -290, Friend("🪱", 0, Pose.Cheer, 1, -20).Floating()), Wagon("glass", 60, In(UseAgain, 0, 110, 300)), Wagon("paper", 410, In(EggBox, 0, 90, 290)), Wagon("metal", 760, In("🚲", 0, 120, 310))).Moves(-40, 0, .3f, 4)))
            .Ends("owl", "All aboard! Next stop: a new life!");

        // Bear's 3 is fixed and only Fox's number is passed in. After the right answer it is
        // empty, because the ball sits in its place: the digit is at (140, -60), and scaled by
        // 1.35 and moved by (140, 120) that gives about (329, 39), where the ball is put. Move or
        // scale the board and the ball must be reckoned anew.
        static Node ScoreBoard(string fox) => AsOne(
            Box(-150, -300, 36, 260, 10, "#8A93A8"), Box(150, -300, 36, 260, 10, "#8A93A8"), Box(0, 0, 540, 380, 40, "#26365E", "#16213F").Edged(16, "#F4F7FF"),
            Pic("🐻", -140, 105, 130), Pic("🦊", 140, 105, 130), Text("3", 200, -140, -60, 200, 220, "#FFD44F", weight: 800), Text(":", 160, 0, -50, 80, 200, Color.White, weight: 800), Text(fox, 200, 140, -60, 200, 220, "#FFD44F", weight: 800));
        // The same post and plate for every sign, so only the sign itself tells the choices apart.
        static Node Signpost(Sprite sign) => AsOne(Box(0, -260, 40, 300, 10, "#8A93A8"), Box(0, 40, 440, 440, 60, "#FFFFFF", "#E6EEF7").Edged(14, "#3E6FB8"), Pic(sign, 0, 40, 350));
        // Takes a finished friend of any kind and gives back the same one with the paper hat, so
        // pose, size and feeling are chosen by the caller.
        static Node Hat(Node who) => who.Behind(Pic("paper-hat", 0, 0, 0), -.52f, 1.25f);
    }
}
