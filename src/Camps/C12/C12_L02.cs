/*
 * Builds a lesson around "Have you ever…?" from scenes composed in code. Paint registers pictures
 * by name when the module loads, and the word list and scenes fetch them by those names. V1 tells
 * the story; V7 and V8 ask questions answered by dragging a card onto the scene; V9 asks for the
 * picture that fits a clue. V7 and V8 work alike: make the cards, add one invisible drop area,
 * then build pages whose "right" part takes the place of the cards. The private static helpers
 * return pieces of scenes, and ForOnce stops V8's answer scenes from coming back when a page is
 * opened again.
 */
using static Kestova.Camps.LinedDragScenes;

namespace Kestova.Camps;

/// <summary>By the fire everybody shows off. Only quiet Mouse has really done everything, and her rocket leaves on Friday.</summary>
public sealed partial class C12_L02 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Have you ever…?", "🐪");

    public override Place[] Places =>
    [
        Place.CampSite,
        Place.LivingRoom,
        Place.Forest,
        Place.Bedroom,
        Place.Zoo,
        Place.Station,
        Place.Airport,
        Place.ShipDeck,
        Place.Snow,
    ];

    /// <summary>
    /// Runs parallel to Places, entry by entry, so a change in one needs the same position changed
    /// in the other. The seventh pair is Airport with owl, as in V7, and the ninth is Snow with
    /// fox, as in V9.
    /// </summary>
    public override string[] Hosts => ["fox", "pip", "fox", "mouse", "pip", "mouse", "owl", "mouse", "fox"];

    /// <summary>
    /// Pairs a text with the name of a picture that Paint registers. The six activities return
    /// letter for letter as the names of spots in V9, so a reworded entry has to be reworded there
    /// too.
    /// </summary>
    public override Word[] Words =>
    [
        new("ever", Ever),
        new("already", Already),
        new("ride a camel", Ride),
        new("climb a mountain", Climb),
        new("catch a fish", Catch),
        new("touch a snake", Touch),
        new("sleep in an igloo", Igloo),
        new("break a record", Record),
    ];

    public override Phrase[] Phrases => [("Have you ever ridden a camel?", "🐪"), ("Yes, I have.", "👍"), ("No, never!", "👎"), ("I've seen a whale twice.", "🐋")];

    public override Phrase[] Tale => ["Everyone has done something exciting.", "Quiet Mouse has done it all, but nobody has ever asked her."];

    /// <summary>
    /// These are lookup keys as well as descriptions: Paint registers a picture under the constant,
    /// and Words or Pic asks for it by the same text. Two constants with equal text would stand for
    /// one picture.
    /// </summary>
    const string
        Ride = "mouse on a camel",
        Rope = "rope like a snake",
        LongCamel = "long camel",
        Flamingo = "flamingo on one leg",
        Climb = "mouse on a mountain",
        Catch = "mouse with a fish",
        Touch = "mouse and a snake",
        Igloo = "mouse in an igloo",
        Record = "mouse with a medal",
        Ever = "a whole year",
        Already = "first tick";

    /// <summary>
    /// The runtime calls a module initializer once, before other code of the module runs, so the
    /// names are registered before a lesson asks for them. It has to stay static, without
    /// parameters or a result, and at least internal.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // There is room for somebody before its hump: what lies between its legs is wider.
        Sprite.Paint(LongCamel, 1024, canvas =>
        {
            // The camel is drawn 730 high, and the 294 left over from 1024 become extra length.
            // Three strips fill the width: 0 to 407 holds the first 55.8 percent undistorted, 407
            // to 701 holds one percent pulled out to 294, and 701 to 1024 holds the rest, about
            // two percent too wide. Changing side moves the strips along with it, because their
            // positions are derived from it.
            const float side = 730, middle = .558f, thin = .01f, room = 1024 - side;
            Stretch(0, middle, 0, side * middle);
            Stretch(middle, middle + thin, side * middle, room);
            Stretch(middle, 1, side * middle + room, side * (1 - middle));

            // Shows the part of the picture between the fractions from and to in a strip that
            // starts at x. The whole picture is drawn each time, shifted left by from * whole, and
            // the clip hides what lies outside the strip.
            void Stretch(float from, float to, float x, float width)
            {
                // The width the whole picture needs so that its part fills the strip. For the thin
                // middle that is 294 / 0.01 = 29400, for the first part 407 / 0.558 = 730. Equal
                // from and to would divide by zero.
                var whole = width / (to - from);
                // Clips only ever narrow. Without this Save and the Restore below, the second
                // strip would be cut down to its overlap with the first, which is a single pixel.
                canvas.Save();
                // One pixel wider than the strip, so that neighbours overlap and no seam shows
                // between them.
                canvas.ClipRect(SKRect.Create(x, 0, width + 1, 1024));
                ((Sprite)"🐪").Paint(canvas, SKRect.Create(x - from * whole, 1024 - side, whole, side));
                canvas.Restore();
            }
        });
        Sprite.Paint(Flamingo, 1024, canvas =>
        {
            // From here on the numbers count on a 512 grid, half of the canvas size.
            canvas.Scale(2);
            // The folded leg comes first, so the bird painted afterwards covers its upper end.
            // Below y 368 it stays visible because the clips underneath leave out that corner:
            // they begin at x 232 and, further down, at x 209.
            Drawn.Line(canvas, "M 208 350 L 178 398 L 212 418", "#E8628C", 17);
            Drawn.Line(canvas, "M 206 418 L 222 436", "#F0709A", 24);
            // Without its other leg.
            foreach (var part in new[] { SKRect.Create(0, 0, 512, 368), SKRect.Create(232, 368, 280, 78), SKRect.Create(209, 446, 300, 66) })
            {
                // Each of the three areas needs a fresh clip. The first keeps the body down to y
                // 368, the other two keep only what lies right of the folded leg, which removes
                // the second leg of the emoji.
                canvas.Save();
                canvas.ClipRect(part);
                ((Sprite)"🦩").Paint(canvas, SKRect.Create(0, 0, 512, 512));
                canvas.Restore();
            }
        });
        // As green as a snake, but twisted.
        Sprite.Paint(Rope, 1024, canvas =>
        {
            // The same path feeds the tube and the measuring below, so the strands follow a
            // changed curve by themselves. It has to stay one unbroken line, as SKPathMeasure
            // starts with the first contour only.
            const string way = "M 60 600 C 130 440 220 440 290 560 S 440 690 520 560 S 670 430 760 560 S 890 640 960 500";
            Drawn.Tube(canvas, way, "#4FB25A", 92);
            using var measure = new SKPathMeasure(SKPath.ParseSvgPathData(way));
            // Starts half a step in, so the first strand doesn't sit on the rope's end. The
            // strands are 48 apart along the curve, not along x, which keeps them even in the
            // bends.
            for (var at = 24f; at < measure.Length; at += 48)
            {
                measure.GetPositionAndTangent(at, out var middle, out var along);
                // Half a strand: 24 along the rope plus 36 at right angles to it. Where the rope
                // runs straight to the right, along is (1, 0) and this gives (24, 36). Its length
                // is about 43, so the strand ends just inside the tube's half width of 46.
                var across = new SKPoint(along.X * 24 - along.Y * 36, along.Y * 24 + along.X * 36);
                Drawn.Line(canvas, $"M {Point(middle.X - across.X, middle.Y - across.Y)} L {Point(middle.X + across.X, middle.Y + across.Y)}", "#2A7A3A", 11);
            }
        });
        // The pictures from here on are made of nodes. Their positions count from the centre with
        // y upwards, unlike the canvas code above, which counts from the top left with y
        // downwards.
        Sprite.Paint(Ride, 512, () => Riding("mouse"));
        Sprite.Paint(Climb, () => [Pic("🏔️", 0, -20, 600), Friend("mouse", -70, Pose.Climb, .5f, -210)]);
        Sprite.Paint(Catch, () =>
        [
            Pill("lake", 110, -215, 370, 130, "#5DB5F2"),
            Friend("mouse", -120, Pose.Fish, 1.15f, -270, "empty hands"),
            Pic("🐟", 200, 20, 240),
        ]);
        Sprite.Paint(Touch, () => [Pic("🐍", 110, -60, 430), Stroking("mouse", -170, 1.15f, -280)]);
        Sprite.Paint(Igloo, () => [Pic("igloo", 0, 0, 590), Pic("🐭", 0, -130, 190)]);
        // The order makes the ice: a solid block, the sandwich, then the same block again in
        // nearly transparent colours, and a tilted white gleam on top. The name has no constant;
        // V9 repeats it as text on its mountain page.
        Sprite.Paint("frozen sandwich", () => [Box(0, 0, 580, 540, 70, "#8FD8FF", "#3F9FE2"), Pic("🥪", 0, 0, 480), Box(0, 0, 580, 540, 70, "#8FD8FF38", "#3F9FE250"), Box(-190, 170, 150, 40, 20, "#FFFFFFE0").Turned(35)]);
        Sprite.Paint(Record, () => [Friend("mouse", -80, Pose.Cheer, 1.25f, -290), Pic("🏅", -80, -80, 210), Pic("⏱️", 190, -150, 240)]);
        // A calendar sheet: twelve months, four to a row, below a red head. The question mark
        // comes last so that it lies over the months.
        Sprite.Paint(Ever, () =>
        [
            Flat("paper", 0, 0, 570, 590, "#FFFDF5", 40),
            Flat("top", 0, 240, 570, 110, Color.Red, 40),
            .. InRows(12, 4, 128, 135, 0, -60).Select(at => Flat("month", at.X, at.Y, 108, 112, "#CFE6FF", 20)),
            Text("?", 420, 0, -50, 300, 500, color: Color.Orange, weight: 800),
        ]);
        // A list of four lines at y 200, 65, -70 and -205. The tick stands at y 200 too, so only
        // the first line is done; moving the lines means moving the tick.
        Sprite.Paint(Already, () =>
        [
            Flat("paper", 0, 0, 480, 590, "#FFFDF5", 40),
            .. Enumerable.Range(0, 4).Select(i => Flat("line", 60, 200 - i * 135, 250, 40, "#C9B08A", 20)),
            Pic("✅", -150, 200, 130),
        ]);
    }

    /// <summary>
    /// Puts the rider into a square of 600, about the size the other word pictures fill, so that
    /// this one doesn't look smaller or larger in the word list.
    /// </summary>
    static Node Riding(string who) => Group("", 0, 0, 600, 600, OnACamel(who, 0, 1.2f, -285));

    /// <summary>
    /// A story of eleven pages, each with a speaker, a line and a view. The sixth page shows the
    /// camel and the snake with the hat before pages seven to nine tell where Mouse met them, so
    /// these pictures have to agree. On those three pages the speaker sits in a round window
    /// showing the camp fire, which tells the reader that the story is still being told there. The
    /// window goes on the side that Mouse leaves free: 740 and 750 on the right, -745 on the left.
    /// </summary>
    public Node V1() => Story(
        ([("fox proud", "I've ridden a camel! Have you ever done that?")],
            View(Place.Circus, Mood.Day, 1.3f, OnACamel("fox", 0, 2, -420))),
        ([("panda surprised", "No, never! But I've climbed a mountain.")],
            OnAnAnthill()),
        ([("zarir proud", "And I've caught a fish. It was as big as a boat!")],
            View(Place.River, Mood.Day, 1.2f, Flat("water", 0, -390, 2000, 480, "#4FB2F2", 0), Oval(-480, -440, 1100, 330, "#8BD46A", "#5DAA3F"),
                Friend("zarir", -420, Pose.Hold, 1.4f, -390), Pic("🐠", -420, -140, 400), Pic("⛵", 330, -120, 400))),
        ([("bear sick", "I've broken a record: nineteen pancakes in one hour.")],
            Page(Place.CampSite, Mood.Evening,
                Friend("bear", -420, Pose.SitOnTheGround, 1.3f),
                Nineteen(330),
                Pic("🏅", -420, -70, 190))),
        ([("owl friendly", "Mouse, you're so quiet. Have you ever done anything exciting?")],
            Page(Place.CampSite, Mood.Evening,
                Friend("owl", -460, Pose.Point, 1.4f, -400),
                Friend("mouse", 430, Pose.SitOnTheGround, 1.7f, -400).Feels(Feeling.Shy),
                Pic("🎒", 780, -270, 270))),
        ([("mouse shy", "Yes, I have. But nobody has ever asked me.")],
            // What she has brought home from everywhere.
            Page(Place.CampSite, Mood.Evening,
                Friend("🐪", 500, Pose.Stand, 1.9f, -330),
                Snake(-560, 1.5f), Pic("👒", -645, 95, 230),
                Friend("mouse", -40, Pose.Shoulders, 1.5f, -420))),
        ([("pip surprised", "You've ridden a camel through a real desert!")],
            InTheDesert().With(ByTheFire("pip", Pose.Cheer, 740, .95f))),
        ([("jun surprised", "You've touched a snake. It's wearing your hat!")],
            InTheJungle().With(ByTheFire("jun", Pose.Stand, -745, .75f))),
        ([("mei laughs", "And you've slept in an igloo, with three seals!")],
            WithSeals().With(ByTheFire("mei", Pose.Laugh, 750, .72f))),
        ([("fox shy", "Mouse … have you already been to the moon?")],
            View(Place.CampSite, Mood.Night, 1.3f, Pic("🌕", 60, 230, 520), Friend("fox", -460, Pose.PointUp, 1.3f, -410).FacingRight(), Friend("mouse", 520, Pose.SitOnTheGround, 1.5f, -410))),
        ([("mouse friendly", "Not yet. My rocket leaves on Friday.")],
            View(Place.CampSite, Mood.Night, 1.6f, -480, 56,
                Pic("cardboard-rocket", 520, 0, 860), Pic("🎒", 800, -320, 250),
                Friend("mouse", -60, Pose.Point, 1.5f, -420).FacingRight(),
                Friend("fox", -620, Pose.Head, 1.2f, -420).Feels(Feeling.Surprised))));

    /// <summary>
    /// The picture gives the joke away: Panda's mountain is an anthill. Anthill takes the height of
    /// its top, here 0, and counts its ants downwards from it, so Panda's -15 has to change along
    /// with that number.
    /// </summary>
    static Node OnAnAnthill() => View(Place.Meadow, Mood.Day, 1.2f, Anthill(0, 0), Friend("panda", 0, Pose.Cheer, .85f, -15), Friend("🐜", -690, Pose.Cheer, 1.1f, -410).FacingRight());

    // Whoever hears of it.
    static Node ByTheFire(string who, Pose pose, float x, float size) => RoundWindow(new(Place.CampSite, Mood.Evening), x, -200, 390, 30, Friend(who, 0, pose, size, -330).Meant());

    /// <summary>
    /// The pyramid stands far left because V1 lays its round window over the right side, at x 740.
    /// </summary>
    static Node InTheDesert() => View(Place.Desert, Mood.Evening, 1.4f, Pic("pyramid", -740, -60, 520), Leaping("mouse", 40, -60, 1));

    /// <summary>
    /// The hat isn't tied to the snake but placed over its head by hand, so moving or resizing the
    /// snake means moving the hat as well. Mouse stands at -280, between the snake and the round
    /// window at -745.
    /// </summary>
    static Node InTheJungle() => View(Place.Jungle, Mood.Day, 1.4f, Snake(180, 2), Stroking("mouse", -280, 1.6f), Pic("👒", 170, 290, 320));

    /// <summary>
    /// The bed inside has four places 245 apart around the middle, at about -368, -122, 122 and
    /// 368. Mouse has the first and the seals the other three, at the same x as the pillows, so
    /// pillows and sleepers have to be moved together.
    /// </summary>
    static Node WithSeals() => View(Place.Snow, Mood.Night, 1.3f, OpenIgloo(0, 60, 1.15f, InOneBed()));

    // Mouse and three seals below one blanket.
    static Node InOneBed() => AsOne(
        Box(0, -130, 1060, 420, 40, "#C98E5C", "#9A6844"),
        AsOne(SideBySide(4, 245).Select(x => Pic("pillow", x, -40, 300))),
        Friend("mouse", -368, Pose.Stand, 1.1f, -420).Feels(Feeling.Asleep).Meant(),
        AsOne(new[] { -122, 122, 368 }.Select(x => Friend("🦭", x, Pose.Laugh, .9f, -330).Meant())),
        Duvet(0, -290, 1060, 300, Color.Blue),
        Pic("💤", 300, 330, 240));

    // It is as high as a panda, and its builders still carry earth to the top.
    static Node Anthill(float x, float top) => AsOne(
        Cut("M -70 10 Q 0 -40 70 10 Q 130 60 210 190 Q 330 330 620 430 L -620 430 Q -330 330 -210 190 Q -130 60 -70 10 Z", 44, "#B8A07E", "#8C7655").At(x, top),
        AsOne(new[] { (-150f, 190f, 8f), (-20, 120, -10), (120, 220, 6), (-330, 350, -5), (-60, 320, 10), (250, 350, -8) }.Select(at => Pic("🐜", x + at.Item1, top - at.Item2, 105).Turned(at.Item3))));

    /// <summary>
    /// Everything is a share of size, so it scales as one. At size 500 the three tufts stand 150
    /// apart and 100 below the middle, and they come after the rope so that they hide part of it.
    /// </summary>
    static Node RopeInTheGrass(float x, float y, float size) => AsOne(Pic(Rope, x, y, size), AsOne(SideBySide(3, size * .3f).Select(side => Pic("tufts", x + side, y - size * .2f, size * .3f))));

    /// <summary>
    /// The fish is placed relative to the net's centre and comes first, so the meshes lie over it.
    /// Twelve strips are tilted to both sides, 24 in all. They span 1.21 times the net's width and
    /// are 1.5 times as long as it, so they reach past the edge at any tilt, and the mask cuts them
    /// off along the rim. Its radius of 0.4 is half of the height of 0.8.
    /// </summary>
    static Node InANet(float x, float y, float size, Node fish) => Group("net", x, y, 0, 0,
        fish,
        Group("meshes", 0, 0, size, size * .8f, [new Mask { Radius = size * .4f }, .. SideBySide(12, size * .11f).SelectMany(at => new[] { 40, -40 }.Select(turn => Box(at, 0, 7, size * 1.5f, 0, "#FFFFFFC0").Turned(turn)))]),
        Oval(0, 0, size, size * .8f, Color.Clear).Edged(20, "#8A5A3C"));

    public Node V7()
    {
        const string yes = "Yes, I have.", no = "No, never!", am = "Yes, I am.", friend = "friend";
        // The order counts: the rows of positions below belong to yes, no and am in this order.
        string[] replies = [yes, no, am];
        (string Who, Node Seen, Node Then, string First, string Second, string Answer, string Reply, string Help)[] asked =
        [
            ("panda", View(Place.Desert, Mood.Day, 1.3f, Pic("pyramid", -760, -60, 520), OnACamel("panda", -110, 1.85f)),
                View(Place.Desert, Mood.Evening, 1.6f, OnACamel("panda", 0, 2, feels: Feeling.Content)),
                "Panda, look where you are!",
                "Have you ever ridden a camel?",
                yes,
                "Yes, I have. It's softer than my sofa.",
                "Who's sitting on the camel? Look again!"),
            ("bear", View(Place.Snow, Mood.Night, 1.3f, HeadOut(Friend("🐧", 0, Pose.Stand, 1.15f).Feels(Feeling.Asleep), -600, -10, 660), Friend("bear", 80, Pose.Hold, 1.4f, -400, "pillow")),
                InAnIgloo(WayOut(0, 20, 640, Friend("bear", 150, Pose.Stand, 2.6f, -1100).Meant()), Friend("🐧", -640, Pose.Cheer, 1.2f, -400), Friend("🐧", 640, Pose.Cheer, 1.2f, -400)),
                "Bear is always too big for the door.",
                "Have you ever slept in an igloo, Bear?",
                no,
                "No, never! Only my nose has been inside.",
                "Can a big bear get through that small door?"),
            ("fox", View(Place.Garden, Mood.Day, 1.3f, Snake(-640, 1.4f), Friend("fox", 80, Pose.Run, 1.35f, -400).FacingRight()),
                View(Place.Garden, Mood.Evening, 1.7f, Snake(-400, 2, Pose.Cheer), Pic("🌷", 60, -200, 420), Friend("fox", 480, Pose.Shoulders, 1.6f, -420).Feels(Feeling.Shy)),
                "Fox always runs away from snakes.",
                "Have you ever touched one, Fox?",
                no,
                "No, never! Oh … is that flower for me?",
                "Can he touch it while he's running away?"),
            ("jun", View(Place.River, Mood.Day, 1.4f, Friend("jun", -480, Pose.Pull, 1.5f, -420).FacingRight(), Stroke("M 0 0 L 230 50", 34, "#A9683A").At(-300, -85), InANet(170, -130, 560, Pic("🐠", 0, -30, 390).Turned(-20)).Wobbles(5, .3f)),
                View(Place.Kitchen, Mood.Evening, 1.2f, [.. new[] { "mei", "pip", "jun", "mouse", "owl" }.Select((who, i) => Friend(who, -720 + i * 360, Pose.Clap, 1.1f, -190).Feels(Feeling.Hungry)), Box(0, -340, 1960, 420, 20, "#E5B783", "#B97B45"), Pic("goldfish-bowl", 0, -140, 470), .. new[] { -700, -400, 400, 700 }.Select(x => Pic("🍰", x, -220, 230))]),
                "The net is heavy, Jun.",
                "Have you ever caught a fish?",
                yes,
                "Yes, I have. Now it's having tea with us.",
                "What is looking out of his net?"),
            ("snail", View(Place.Mountains, Mood.Day, 1.3f, Peak(120, 360, .78f), Pic("🚩", 150, 410, 190), Friend("snail", -600, Pose.PointUp, 1.6f, -400).FacingRight()),
                View(Place.Mountains, Mood.Evening, 1.9f, Pic("🌷", 430, -90, 620), Friend("snail", -160, Pose.Cheer, 2.2f, -400).Moves(-60, -400, .1f, 3)),
                "Snail wants to see the flag close up.",
                "Have you ever been up there, Snail?",
                no,
                "No, never, but I've already passed a flower.",
                "Is she at the top or at the bottom?"),
            ("rabbit", View(Place.Park, Mood.Day, 1.3f, Pic("podium", -160, -290, 900), Friend("rabbit", -160, Pose.Cheer, 1.1f, -210).Meant(), Pic("🏅", -160, -20, 230),
                    Plank(-680, -150, 34, 520), Panel("record", -680, 160, 440, 260, Color.White, Text("New record!", 84, 0, 0, 400, weight: 800))),
                View(Place.Park, Mood.Day, 1.6f, Friend("rabbit", -260, Pose.Eat, 1.3f, -420, "🥕"), Pic("⏱️", 460, -30, 560).Wobbles(8, .1f)),
                "You've broken a record, Rabbit!",
                "Are you happy about your medal?",
                am,
                "Yes, I am. I ate a carrot in two seconds.",
                "Listen: are you happy?"),
        ];
        // dragItems and dragItemList are both made from replies, so a card and its identifier
        // stand at the same index. A card goes back to its place after use, which it must, since
        // "No, never!" is the answer three times.
        var part = new C12_L02_V7
        {
            commonAnswer = true,
            dragMode = ITemDragDropMode.ReturntoOriginalPos,
            bigProblems = [.. asked.Select(a => Asked("owl",
                [a.First, a.Second],
                $"{a.Answer},{friend}",
                (a.Who, a.Reply),
                ("owl", a.Help)))],
            dragItems = [.. replies.Select(reply => new Card { _identifier = reply })],
            dragItemList = [.. replies.Select(reply => DragCard(reply, 440, 150))],
        };
        // Reaches the label through the node names "face" and "text". If DragCard named them
        // differently, this would fail while the scene is being built.
        foreach (var card in part.dragItemList) card["face"]["text"].Get<Label>()!.FontSize = 62;
        // The invisible area covers x from -800 to 440, while the cards begin at 480, so a card in
        // its place isn't already on target. This has to come before the scene below, which takes
        // the first entry of slotItemList.
        PlacesFor(part, Group(friend, -180, 60, 1240, 700, new Shape { Color = Color.Clear }));
        // They hang in another order each time.
        int[][] rows = [[1, 2, 0, 2, 1, 0], [2, 0, 2, 1, 0, 2], [0, 1, 1, 0, 2, 1]];
        // Row by card, column by question; 0 hangs at y 105, 1 at -80 and 2 at -265. Each column
        // needs 0, 1 and 2 once, or two cards would hang on one spot. The right card hangs in the
        // middle, on top, at the bottom, at the bottom, on top and in the middle. A seventh
        // question needs a seventh number in every row, and a fourth reply needs a fourth row,
        // because Zip would silently leave its card out.
        var answers = Later("ButtonPanel", AsOne(part.dragItemList.Zip(rows, (card, row) => Home(card, 700, 105 - row[0] * 185).With(new MovesWithQuestions { At = [.. row.Select(r => (Vector2?)new Vector2(700, 105 - r * 185))] }))));
        // The pages refer to the answers node itself, so it has to exist before them. It is also
        // the last child, which keeps the cards in front of the pages and the drop area.
        return On(Place.Airport, Scene(part,
            Later("QuizPanel", AsOne(asked.Select(a => Later(Group(a.Who, 0, 0, 0, 0,
                a.Seen,
                // The rest of the story takes its place.
                Later("right", AsOne(new Instead { of = answers }, a.Then))))))),
            part.slotItemList[0],
            answers));
    }

    // There is room for more.
    static Node OneMedal(float x, float y) => AsOne(
        Scenic.Box(x, y, 860, 430, 30, "#C98E5C", "#9A6844"),
        AsOne(SideBySide(4, 195).Select(hook => Oval(x + hook, y + 120, 46, 46, "#FFE08A", "#B9772F"))),
        Pic("🏅", x - 292, y - 10, 290), Pic("pancake", x + 110, y - 60, 300));

    // It has been through all that.
    static Node Weathered(Mood hour, float x, float y, params IEnumerable<IPiece?> with) =>
        Framed(View(Place.Sea, hour, 1.2f, [.. with, Pic("sailing-ship", -160, 40, 1000), Flat("wave", 0, -420, 2000, 380, "#3F9FE2", 0)]), x, y, 560, 330);

    /// <summary>
    /// A voyage with nine stops: seven ask how many times something has happened, and the two
    /// spoken by mouse only tell something. The count can be read off the picture, such as three
    /// holes in the dune or two framed nights. Four cards are shared by all questions.
    /// </summary>
    public Node V8()
    {
        // Names the drop area and stands behind the comma in each answer, as in "twice,picture".
        // Both uses have to stay the same.
        const string picture = "picture";
        // The order is tied to the list of x positions below. With widths of 270, 270, 430 and
        // 270, the centres -465, -165, 215 and 595 leave a gap of 30 between neighbours. A new or
        // wider card means working them out again, and Zip drops a card that has no position.
        string[] answers = ["once", "twice", "three times", "never"];
        var part = new C12_L02_V8
        {
            dragMode = ITemDragDropMode.ReturntoOriginalPos,
            dragItems = [.. answers.Select(a => new Card { _identifier = a })],
            dragItemList = [.. answers.Select(a => DragCard(a, a == "three times" ? 430 : 270, 160))],
        };
        foreach (var card in part.dragItemList) card["face"]["text"].Get<Label>()!.FontSize = 72;
        // Reaches from y -170 to 510 and so ends above the cards, whose upper edge is at -225.
        PlacesFor(part, Group(picture, 0, 170, 1800, 680, new Shape { Color = Color.Clear }));
        // The ship tows them.
        var words = Later("ButtonPanel", AsOne([Stroke("M 0 0 H 1500", 12, "#B9772F").At(-700, -270), .. part.dragItemList.Zip([-465, -165, 215, 595], (card, x) => Home(card, x, -305))]));
        // It passes what is asked about, and with the right word that goes on all over the stage.
        static Node Past(string word, Node seen, Node then) => seen.With(Sea(), Later("right",
            AsOne(then, Group("stamp", 460, 380, 0, 0, Box(0, 0, 620, 170, 36, "#FFD65C", "#F2B33B"), Text(word + "!", 112, 0, 0, 580, weight: 800)).Turned(5).Comes(.1f))));
        // Covers y from -580 to -200, the strip where the words are towed. That is why the friends
        // in the asked scenes stand at about -200 to -225 instead of the usual -400: lower down
        // the water would hide them.
        static Node Sea() => Flat("wave", 0, -390, 2000, 380, "#3F9FE2", 0);
        // Two frames 930 wide around -480 and 480 leave a gap of 30 in the middle. Their lower
        // edge is at -175, just above the water of the page.
        static Node Twice(Node first, Node second) => AsOne(Framed(first, -480, 175, 930, 700), Framed(second, 480, 175, 930, 700));
        // The wave comes last, so the whale looks out of the water instead of lying on it. What is
        // passed in needs to rise above y -160 to be seen.
        static Node Whale(Mood hour, params IEnumerable<IPiece?> whale) => View(Place.Sea, hour, 1.3f, [.. whale, Flat("wave", 0, -420, 2000, 520, "#3F9FE2", 0)]);
        // The panel with the moon and the weekday is added after the sleepers and lies over them.
        // Two different days are what makes it two nights rather than one seen twice.
        static Node Night(string day, params IEnumerable<IPiece?> asleep) => InAnIgloo([.. asleep, Panel("day", 170, 380, 640, 180, Color.White, Pic("🌙", -230, 0, 140), Text(day, 104, 60, 0, 450, weight: 800))]);
        // The fish comes before the bucket, so its lower part disappears inside. The colours used
        // here return on the three fish of the answer scene, which shows that they are the same
        // ones.
        static Node InABucket(string colour, float x, float size) => AsOne(Pic(Dyed("🐠", colour), x, 130, size), Pic("🪣", x, -60, 330));
        // The position in this list matters: the ship's places and sizes below are matched to it
        // by index. Past gives the asking stops a child named "right"; the two stops spoken by
        // mouse pass a plain view without one, and the loop below treats them differently for that
        // reason.
        var scene = part.Sails(Place.Sea, "🧀", [part.slotItemList[0], words],
            new("owl", "Captain Mouse has seen a whale. How many times?", $"twice,{picture}", Past("twice", Twice(Whale(Mood.Day, Pic("🐋", 0, 60, 1000)), Whale(Mood.Night, Pic("🌕", -560, 400, 220), Pic("🐋", 0, 60, 1000).Mirrored())),
                Whale(Mood.Evening, Pic("🐋", 60, -330, 1300).Turned(50))), "Twice! What did it do?"),
            new("mouse", "I've seen a whale twice, and it winked.", "", AsOne(Whale(Mood.Evening, Pic("🐋", -260, 60, 1200), Oval(-421, 36, 124, 162, "#617CD4", "#526AC2"), Stroke("M 0 0 Q 60 50 120 0", 20, "#1E1A2E").At(-481, 40)),
                Box(640, -440, 560, 300, 20, "#B97B45", "#7E5330"), Friend("mouse", 640, Pose.Wave, 1.4f, -300, wears: "peaked-cap"))),
            new("owl", "How many times has Mouse fallen off her camel?", $"three times,{picture}", Past("three times", View(Place.Beach, 1.3f, 0, 228, Dune(), Friend("mouse", 190, Pose.SitOnTheGround, 1.2f, -215).Feels(Feeling.Surprised), Pic("💫", 190, 250, 200), Friend("🐪", 620, Pose.Cheer, 1.8f, -225)),
                View(Place.Beach, Mood.Evening, 1.3f, OnACamel("mouse", 0, 1.75f), Pic("bike-helmet", -215, 170, 290), Pic("bike-helmet", 0, 290, 290))), "Three times! Now they both wear helmets."),
            new("owl", "How many times has Bear broken the pancake record?", $"once,{picture}", Past("once", View(Place.CampSite, Mood.Evening, 1.3f, 0, 228, Friend("bear", -560, Pose.PointUp, 1.25f, -215).FacingRight().Feels(Feeling.Proud), AsOne(new[] { 60, 720 }.Select(post => Plank(post, -60, 40, 320))), OneMedal(390, 200)),
                View(Place.CampSite, Mood.Night, 1.3f, Friend("bear", -300, Pose.Eyes, 1.5f, -400).Round(.9f).Feels(Feeling.Sour), Box(440, -330, 620, 240, 20, "#B97B45", "#7E5330"), Oval(440, -190, 520, 110, "#FFFFFF", "#CBD8EA"), Pic("pancake", 440, -140, 420))), "Once! Now he can't look at a pancake."),
            new("owl", "How many times has Fox washed the deck?", $"never,{picture}", Past("never", View(Place.ShipDeck, 1.3f, 0, 228,
                    AsOne(new[] { (-780f, -120f, 300f), (-180, -170, 460), (330, -90, 380), (800, -160, 300) }.Select(mud => Oval(mud.Item1, mud.Item2, mud.Item3, mud.Item3 * .24f, "#6B4A2E", "#4E3420"))),
                    Friend("fox", -520, Pose.SitOnTheGround, 1.5f, -200).PutsOn("🕶️").Feels(Feeling.Content), Pic("🍄", -170, -80, 230), Pic("🌱", 20, -70, 260), Pic("🍄", 190, -40, 310), Pic("🪣", 640, 40, 500), Pic("🕸️", 640, 190, 390), Pic("🕷️", 640, 120, 120)),
                View(Place.ShipDeck, Mood.Evening, 1.3f, Friend("fox", -200, Pose.Sweep, 1.5f, -400).Feels(Feeling.Sour), Friend("mouse", 500, Pose.Point, 1.3f, -400, wears: "peaked-cap"))), "Never! So he's going to start today."),
            new("owl", "Pip has slept in an igloo on this trip. How many times?", $"twice,{picture}", Past("twice", Twice(
                    Night("Monday", Friend("pip", 0, Pose.SleepInBed, 1.7f, -400)),
                    Night("Tuesday", Pic("🦭", 130, -120, 900).Mirrored(), Friend("pip", -250, Pose.Lie, 1.4f, -400).Feels(Feeling.Asleep))),
                View(Place.Snow, Mood.Day, 1.3f, Friend("pip", -330, Pose.Sneeze, 1.5f, -400).Wears(Clothes.Scarf), Friend("🐧", 360, Pose.Cheer, 1.4f, -400))), "Twice! And now she's got a cold."),
            new("owl", "Zarir has caught a fish, and another, and another!", $"three times,{picture}", Past("three times", View(Place.ShipDeck, Mood.Evening, 1.3f, 0, 228,
                    Friend("zarir", -620, Pose.Cheer, 1.2f, -215), InABucket("#FF8A3D", -150, 300), InABucket("#B67BFF", 280, 340), InABucket("#4FC36B", 710, 380)),
                View(Place.ShipDeck, Mood.Evening, 1.3f, Friend("zarir", -600, Pose.Head, 1.5f, -400).Feels(Feeling.Surprised),
                    AsOne(new[] { ("#FF8A3D", -130f, -90f, 10f), ("#B67BFF", 290, 90, 0), ("#4FC36B", 720, -10, -50) }.Select(fish => Pic(Dyed("🐠", fish.Item1), fish.Item2, fish.Item3, 400).Mirrored().Turned(fish.Item4))))), "Three times! And all three want to go home."),
            new("owl", "Storms, ice, and still dry! How many times has this ship sunk?", $"never,{picture}", Past("never", View(Place.Sea, Mood.Day, 1.2f, Pic("✨", -800, 250, 260), Weathered(Mood.Night, 510, 350, Pic("⚡", 580, 220, 560)), Weathered(Mood.Day, 510, 0, Pic("iceberg", 560, -60, 620))),
                View(Place.ShipDeck, Mood.Night, 1.3f, Pic("🎈", -800, 250, 330).Comes(.2f), Pic("🎈", -180, 330, 300).Comes(.4f), Friend("fox", -500, Pose.Dance, 1.25f, -400), Friend("mouse", 60, Pose.Dance, 1.5f, -420, wears: "peaked-cap"), Friend("zarir", 610, Pose.Dance, 1.15f, -400))),
                "Never! That calls for a party."),
            new("mouse", "And it won't sink today. Well done, sailor!", "", View(Place.ShipDeck, Mood.Day, 1.3f, Pic("flying-gull", -620, 130, 400), Friend("mouse", 0, Pose.Hold, 2, -460, "🏅", "peaked-cap"), Friend("pip", 620, Pose.Clap, 1.4f, -400))));
        // It tows the words past all of that, and comes near when it is asked about itself.
        var ship = part.Node["Ship"];
        // The lane is used for the ship and for the counter's target, and the counter starts at
        // the same height further left, so they stay level when this one value changes.
        var (lane, small) = (new Vector2(-790, -250), .5f);
        ship.Scale = new(small);
        // One entry per stop, nine in each list: seven on the lane at half size, the eighth near
        // the middle at 1.7 because it asks about the ship itself, and the ninth back on the lane.
        // Adding a stop before the eighth means raising both sevens.
        ship.Add(new MovesWithQuestions { At = [.. Enumerable.Repeat<Vector2?>(lane, 7), new(-330, 120), lane], Sizes = [.. Enumerable.Repeat(small, 7), 1.7f, small], Seconds = 1 });
        (part.countStartPos!.Position, part.counterTargetPos!.Position) = (new(-1300, lane.Y), lane);
        // Runs after Sails because it looks up the pages that Sails has built. Where a page has a
        // "right" child, ship and words give way only to that child, so they stay while the
        // question is open. A page without one takes their place itself, since there is nothing to
        // drag. ForOnce goes only on the "right" children.
        foreach (var page in part.Node["QuizPanel"].Children) (page.Child("right")?.With(new ForOnce()) ?? page).With(new Instead { of = ship }, new Instead { of = words });
        return scene;
    }

    // Where she flew into the sand.
    static Node Dune() => AsOne(
        Cut("M -1000 700 L -1000 150 Q -700 -40 -300 0 Q 60 40 330 640 L 330 700 Z", 40, "#F3CF8E", "#D3A35C").At(0, 400),
        AsOne(new[] { (-760f, 60f, -14f), (-460, 130, 10), (-150, 90, -8) }.Select(hole => Pic(Silhouette(Doing("mouse", Pose.Stand), "#A9743A"), hole.Item1, hole.Item2, 400).Turned(hole.Item3))));

    // The back legs are up first, and whoever sits there slides forward.
    static Node StandingUp(string who, float x, float y, float size) => Group("camel", x, y, 0, 0,
        Pic("camel bows", 0, 0, 1000 * size).Floating(), Rider(who, 10 * size, -275 * size, 560 * size, Feeling.Surprised).Turned(12));

    /// <summary>
    /// Ten clues, each with the name of the right spot. Wrong spots often fit half of the clue: Owl
    /// fishes too, and Grandpa also reads. On the race page Mouse's 9 seconds must stay below 12,
    /// 14 and 16, or a second answer would be right. In nine pages the right spot carries further
    /// pictures after its first; the igloo page changes to a whole new view through Then instead.
    /// Ends and Farewell are added to the closed quiz before InAWindow gets it.
    /// </summary>
    public Node V9() => InAWindow(Closing(AskOnPages(Place.Snow, "fox",
        new QuestionPage("I've seen a whale twice. Where is it?", "whale",
            View(Place.UnderSea, Mood.Day, 1.2f, Spot("whale", 280, -60, 860, 640, Pic("🐳", 280, -60, 720), Pic("🐳", 280, -60, 720).Bobs(0, 90, .2f), Pic("💦", 280, 330, 330).Comes(.3f)),
                Spot("crab", -360, Friend("🐙", -360, Pose.Stand, 1, -330)))).Or("🦈", "🐬"),
        new QuestionPage("<by=mouse>I've been fishing with Grandpa all day. Where am I?", "catch a fish",
            View(Place.River, Mood.Day, 1.4f,
                Spot("owl", -480, -60, 590, 700, With("owl", -480, Pose.Fish)),
                Spot("catch a fish", 330, -60, 590, 700, With("grandpa", 330, Pose.Fish),
                    Friend("grandpa", 130, Pose.Hold, 1.15f, -410, "🐠").Feels(Feeling.Proud), Friend("mouse", 560, Pose.Cheer, 1.15f, -410)))).Or(Spot("reading", 0, -60, 590, 700, With("grandpa", 0, Pose.Read))).Or("touch a snake"),
        new QuestionPage("Hold on tight! It gets up back legs first.", "ride a camel",
            View(Place.Desert, Mood.Evening, 1.3f,
                Spot("ride a camel", 160, -40, 760, 740, Friend("🐪", 160, Pose.Lie, 1.5f, -400), StandingUp("mouse", 160, 20, 1).Wobbles(7, .1f).Wobbles(7, .7f)),
                Spot("lizard", 740, Friend("🐍", 740, Pose.Stand, .9f, -390)))).Or("🐦", "🦂"),
        new QuestionPage("Mouse has never been to the moon. Her rocket leaves on Friday!", "moon",
            View(Place.CampSite, Mood.Night, 1.5f, 480, 50, Plank(-530, -150, 34, 560), Pic("cardboard-rocket", -560, -200, 420),
                Panel("calendar", -530, 160, 290, 260, Color.White, Box(0, 95, 290, 70, 20, "#F2545E", "#C9323F"), Text("Friday", 74, 0, -25, 270, weight: 800), Oval(0, -30, 275, 130, Color.Clear).Edged(10, "#E5484D")),
                Friend("mouse", -250, Pose.PointUp, .8f, -410).FacingRight(),
                Spot("moon", 470, 190, 330, 330, Pic("🌕", 470, 190, 330), Pic("🌝", 470, 160, 500), Panel("welcome", 470, -160, 480, 130, Color.White, Text("Hello, Mouse!", 68, 0, 0, 450, weight: 800)).Comes(.3f)),
                Other("star", "⭐", -170, 200, 330), Other("comet", "☄️", 150, 200, 330), Other("planet", "🪐", 790, 200, 330))),
        new QuestionPage("Good night! The ceiling is white, and the pillow is cold.", "sleep in an igloo",
            View(Place.Snow, Mood.Night, 1.2f, Spot("sleep in an igloo", 20, -20, 800, 740, Pic("igloo", 20, -30, 760)), Spot("tent", 700, Pic("⛺", 700, -170, 420))))
            .Then(InAnIgloo(Pic("🦭", 330, -70, 960).Mirrored(), Friend("mouse", -210, Pose.Lie, 1.5f, -400).Feels(Feeling.Asleep))).Or("hammock", "⛵"),
        new QuestionPage("She's higher than the birds, and her sandwich is frozen.", "climb a mountain",
            View(Place.Mountains, 1.5f, 0, -200,
                Spot("climb a mountain", 360, -90, 760, 640, AsOne(Peak(360, 220, .55f), Gulls(.7f)), Peak(360, 0, .8f), Gulls(1), Friend("mouse", 360, Pose.Hold, 1, -15, "empty hands").Feels(Feeling.Surprised), Pic("frozen sandwich", 360, 90, 205)),
                Spot("boat", -350, AsOne(Oval(-350, -350, 500, 130, "#8FD8FF", "#3F9FE2"), Pic("⛵", -350, -180, 400).Floating())))).Or("igloo", "⛺"),
        new QuestionPage("It said \"sss\", and she said \"hello\".", "touch a snake",
            View(Place.Jungle, Mood.Day, 1.6f,
                Spot("frog", -340, Friend("🐾🐸", -340, Pose.Stand, 1.1f, -390)),
                Spot("touch a snake", 380, -80, 760, 640, Snake(380, 1.7f), Friend("mouse", 90, Pose.Wave, 1.4f, -330).Meant(), Snake(380, 1.7f, Pose.Cheer)))).Or("🦜", "🐒"),
        new QuestionPage("Nobody in the world has ever been faster.", "break a record",
            View(Place.SchoolYard, Mood.Day, 1.3f,
                Spot("fox", -320, Timed("fox", -320, 12)),
                Spot("break a record", 420, Timed("mouse", 420, 9), Friend("mouse", 420, Pose.Cheer, 1.6f, -410), Pic("🏅", 420, -150, 260).Comes(.2f), Pic("⏱️", 770, -250, 290).Comes(.3f)))).Or(Spot("rabbit", 0, Timed("rabbit", 0, 16)), Spot("bear", 0, Timed("bear", 0, 14))),
        new QuestionPage("It has a hump, and it never asks for water.", "ride a camel",
            View(Place.Zoo, Mood.Day, 1.2f,
                Spot("elephant", -300, Friend("🐘", -300, Pose.Drink, 1.1f, -400)),
                Spot("ride a camel", 440, -40, 760, 740, Friend("🐪", 440, Pose.Stand, 1.5f, -410), Pic("🐪", 440, -70, 740), Pic("🪣", 300, 270, 280).Turned(180), AsOne(new[] { (90f, 200f), (500, 240), (60, 20), (600, 100) }.Select((at, i) => Pic("💧", at.Item1, at.Item2, 100).Comes(.1f * i)))))).Or("🦒", "🦓"),
        new QuestionPage("Nineteen pancakes in an hour! Who has broken a record?", "break a record",
            View(Place.CampSite, Mood.Evening, 1.4f,
                Spot("break a record", 300, 0, 860, 800, Friend("bear", 300, Pose.Hold, 1.2f, -420, "🥞"),
                    AsOne(Enumerable.Range(0, 19).Select(i => Oval(720 + i % 3 * 8, -390 + i * 27, 340, 76, "#FFFFFF", "#B9C7E2"))),
                    Pic("pancake", 728, 170, 300), Friend("bear", 250, Pose.SitOnTheGround, 1.5f, -400).Round(.9f).Feels(Feeling.Content), Pic("🏅", 250, -60, 270).Comes(.2f)),
                Spot("plate", -400, Friend("zarir", -400, Pose.Hold, 1.2f, -410, "broken-plate").Feels(Feeling.Shy))))
            .Or(Spot("owl", 0, Friend("owl", 0, Pose.Hold, 1.1f, -410, "🥪")), Spot("panda", 0, Friend("panda", 0, Pose.Hold, 1.1f, -410, "🍜")))), Grows.Snowman)
        .Ends("fox", "I've never had such a cool friend!")
        .Farewell(([("mouse happy", "Hello, Fox! Have you ever seen the Earth from here?")],
            View(Place.Space, Mood.Day, 1.2f, Pic("🌍", 710, 160, 440), Friend("mouse", -420, Pose.Wave, 1.8f, -410), Pic("cardboard-rocket", 220, -60, 760)))));

    // Mouse and somebody else do the same.
    static Node With(string who, float x, Pose pose) => AsOne(Friend(who, x - 130, pose, 1.15f, -410, pose is Pose.Fish ? "empty hands" : null).FacingRight(), Friend("mouse", x + 150, pose, 1.15f, -410, pose is Pose.Fish ? "empty hands" : null));

    // With the seconds on the chest that somebody has needed.
    static Node Timed(string who, float x, int seconds) => AsOne(Friend(who, x, Pose.Run, who == "mouse" ? 1.5f : 1.1f, -410).FacingRight(), Panel("time", x, -235, 200, 110, Color.White, Text($"{seconds} s", 84, 0, 0, 190, weight: 800)));

    // Far below the top.
    static Node Gulls(float size) => AsOne(Pic("flying-gull", 360 - 270 * size, -230, 190 * size), Pic("flying-gull", 360 + 290 * size, -190, 190 * size).Mirrored());

    // A snowman at the beach or under the sea looks like an answer.
    static Node InAWindow(Node quiz)
    {
        // Changes the part inside the quiz that was passed in and hands the same node back. First
        // throws if nothing below it is Growing, so the quiz must have been through Closing, where
        // V9 asks for Grows.Snowman.
        var growing = quiz.AllBelow<Growing>().First();
        (growing.IsInWindow, growing.IsSmall, growing.Window) = (true, false, new(-810, 130));
        return quiz;
    }
}

/// <summary>Whoever comes back to its page doesn't find it there.</summary>
public sealed class ForOnce : Component
{
    /// <summary>
    /// When a page closes, its children are hidden with it, but only for as long as the page is.
    /// Hiding the node itself makes that last: when the page opens again, the node stays away until
    /// something shows it. Without this, V8's finished answer scene would be there at once on
    /// returning and would again push out the ship and the words.
    /// </summary>
    protected override void OnHidden() => Node.Hide();
}
