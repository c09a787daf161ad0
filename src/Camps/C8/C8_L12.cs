/*
 * Holds a lesson about telephones and inventions: its lists of places, hosts, words and phrases,
 * the pictures it draws for itself, and its pages. Paint registers the pictures by name when the
 * module loads, and Words and the pages ask for them by the same constants. V1 is a story, V5 a
 * dialling task, V6 a song and V7 a conversation, and each call builds a new tree of nodes. V5
 * also joins the keys and display of a phone to a quiz part.
 */
namespace Kestova.Camps;

/// <summary>Grandma's first telephone has no games and no camera. But when Pip's own one is empty, it finds nine pizzas.</summary>
public sealed partial class C8_L12 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Ring, ring!", "☎️");

    /// <summary>
    /// The eight places match the eight hosts below by position. The fifth, seventh and eighth are
    /// where V5, V7 and V8 are set, so keep the order.
    /// </summary>
    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Museum,
        Place.Room,
        Place.Hills,
        Place.Street,
        Place.Street,
        Place.Laboratory,
        Place.Market,
    ];

    /// <summary>
    /// In step with Places: pip leads V1 and V5, grandma the song in V6, fox V7 and grandpa V8.
    /// </summary>
    public override string[] Hosts => ["pip", "grandma", "grandma", "robot", "pip", "grandma", "fox", "grandpa"];

    const string SteamTrain = "🚂", Computer = "💻", Satellite = "🛰️";

    /// <summary>
    /// The second value is an emoji or a name registered in Paint, as LongAgo and OldCamera are.
    /// </summary>
    public override Word[] Words =>
    [
        new("invention", "💡"),
        new("long ago", LongAgo),
        new("steam train", SteamTrain),
        new("camera", OldCamera),
        new("computer", Computer),
        new("satellite", Satellite),
    ];

    public override Phrase[] Phrases => [("Did people have phones long ago?", "☎️"), ("No, they wrote letters.", "✉️")];

    public override Phrase[] Tale => ["Grandma showed Pip her first telephone.", "Pip looked at it from all sides.", "\"Where are the games?\""];

    /// <summary>
    /// Paint registers a picture for each of these except Jet, which is itself the material for
    /// JetOnWheels. The values are keys, so no two may be equal.
    /// </summary>
    const string LongAgo = "long ago", SunLamp = "sun lamp", Dial = "old dial", Record = "record", OldCamera = "camera as big as a dog",
        OldTelevision = "wooden television", Telephone = "old telephone", OffTheHook = "telephone without its receiver", OldBike = "first bike", OldPlane = "first plane", FloorRobot = "floor robot", StepWatch = "watch that counts steps", FlatPhone = "phone without power", Headphones = "headphones on a head", Soup = "plate of soup", YellowCloud = "flower without glasses",
        SunLampByDay = "sun lamp by day", Compass = "compass with an N", Soot = "soot on a face", Jet = "scenery/plane", JetOnWheels = "plane on its wheels", HandBell = "hand bell", SmallPhone = "small phone", DarkCandle = "candle without a flame", DarkLamp = "lamp that is off";

    /// <summary>
    /// Dyed in the colour of the cord in Wire, so that both look like one piece. The result serves
    /// as a picture name for Pic and holds.
    /// </summary>
    static string Receiver => Dyed("📞", "#E5484D");

    /// <summary>
    /// The runtime calls this once, before other code of the module runs, so no page needs a set-up
    /// call. Lambdas that return nodes count from the centre with y upwards, and later nodes lie
    /// over earlier ones. Those that get a canvas work in 512 units from the upper left corner,
    /// with y downwards.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The glow comes before the owl and the candle, so that it lies behind them.
        Sprite.Paint(LongAgo, () =>
        [
            Box(0, 0, 590, 590, 60, "#7A5A48", "#4E3830"),
            Oval(150, -60, 340, 420, "#FFC96A50"),
            Friend("owl", -90, Pose.Read, 1.02f, -280, wears: "nightcap"),
            Pic("🕯️", 190, -130, 290),
        ]);
        // Both lamps share one drawing and differ in the glass and in what is inside it. Paths in
        // Cut count y downwards, nodes upwards: the glass has a corner at (105, -120) in its path,
        // and the bar along that edge starts at (105, 120). Each pass has its own name and
        // colours, so the lambdas don't mix them up.
        foreach (var (name, top, bottom) in new (string, Color, Color)[] { (SunLamp, "#FFF7C4", "#FFC93C"), (SunLampByDay, "#8C9CB8", "#5E6E8E") })
            Sprite.Paint(name, () =>
            [
                Oval(0, -270, 190, 50, "#5A6788", "#39435F"),
                Box(0, -150, 30, 250, 10, "#7C89A8", "#4A5675"),
                Cut("M -105 -120 L 105 -120 L 70 40 L -70 40 Z", 16, top, bottom),
                name == SunLamp ? Pic("💡", 0, 36, 120) : Oval(0, 36, 60, 76, "#D5DDEC"),
                .. new float[] { -1, 0, 1 }.Select(side => Cord("#39435F", 12, new(105 * side, 120), new(70 * side, -40))),
                Box(0, -44, 170, 26, 10, "#5A6788", "#39435F"),
                Cut("M -150 -120 L 150 -120 L 100 -200 L -100 -200 Z", 14, "#5A6788", "#39435F"),
                Pic("solar-panel", 0, 235, 240),
            ]);
        // Without its flame, and without its light.
        Sprite.Paint(DarkCandle, 512, canvas => Drawn.Part(canvas, "🕯️", "M 0 162 H 512 V 512 H 0 Z"));
        Sprite.Paint(DarkLamp, 512, canvas =>
        {
            // Both outlines are symmetrical about x = 256. The lower edge of the shade sags to
            // (264 + 2 * 300 + 264) / 4 = 282 in the middle, while the foot begins at 256, so they
            // overlap by 26 and leave no gap.
            const string shade = "M 160 40 Q 256 22 352 40 Q 364 42 368 54 L 442 244 Q 448 260 432 264 Q 256 300 80 264 Q 64 260 70 244 L 144 54 Q 148 42 160 40 Z",
                foot = "M 238 256 C 232 262 240 283 238 292 C 236 301 237 299 228 308 C 219 317 193 331 184 344 C 175 357 173 371 176 384 C 179 397 197 411 204 420 L 188 428 Q 168 428 168 448 V 452 Q 168 472 188 472 H 324 Q 344 472 344 452 V 448 Q 344 428 324 428 L 308 420 C 315 411 333 397 336 384 C 339 371 337 357 328 344 C 319 331 293 317 284 308 C 275 299 276 301 274 292 C 272 283 280 262 274 256 Z";
            Drawn.Part(canvas, "lamp", foot);
            // Comes last, because the shade has to cover the top of the foot.
            Drawn.Fill(canvas, shade, "#B9AFC2", "#8A7F9C");
        });
        // The red tip is at -100 in its path, which is 100 for nodes, so it points up to the N.
        // The hub at -40 covers the seam at 40 in the paths.
        Sprite.Paint(Compass, () =>
        [
            Oval(0, 0, 590, 590, "#FFC93C", "#D99A1E"), Oval(0, 0, 490, 490, "#FFFFFF", "#E4ECF8"),
            Text("N", 130, 0, 170, 160, weight: 800),
            Cut("M -56 40 L 56 40 L 0 -100 Z", 10, "#E5484D"), Cut("M -56 40 L 56 40 L 0 200 Z", 10, "#8C9CB8"), Oval(0, -40, 46, 46, "#39435F"),
        ]);
        // Range(3, 4) gives 3 to 6, so each spot is four ovals from half to full size, the first
        // from 65 by 55 to 130 by 110. They are translucent, so the middle gets darkest and the
        // edge stays soft.
        Sprite.Paint(Soot, () => [.. new[] { (0, 0, 130, 110), (-165, -85, 110, 60), (155, -85, 90, 60) }.SelectMany(spot => Enumerable.Range(3, 4).Select(i => Oval(spot.Item1, spot.Item2, spot.Item3 * i / 6f, spot.Item4 * i / 6f, "#2B2F4550")))]);
        // As large as they are beside whoever needs them, and all on the ground.
        Sprite.Paint(JetOnWheels, () => [Pic(Jet, 0, -170, 590)]);
        // The lower edge is at -110 - 370 / 2 = -295, and that of the small phone at -120 - 350 /
        // 2 = -295 too. Change size and offset together, or one of them floats.
        Sprite.Paint(HandBell, () => [Pic("🔔", 0, -110, 370)]);
        Sprite.Paint(SmallPhone, () => [Pic("📱", 0, -120, 350)]);
        // The plate has to come first or it would hide the rest. Both telephones contain this
        // dial, and V1 also turns it on its own.
        Sprite.Paint(Dial, () =>
        [
            Pill("plate", 0, 0, 560, 560, "#E5484D"),
            Pill("ring", 0, 0, 220, 220, "#FFF3D6"),
            .. Enumerable.Range(0, 10).Select(i =>
            {
                // The circle has twelve steps but ten holes: 0 sits at 45 degrees and 9 at 315,
                // which leaves a gap on the right.
                var angle = MathF.Tau * (i + 1.5f) / 12;
                // Holes reach from 149 to 241 off the centre, between the ring's edge at 110 and
                // the plate's at 280. Neighbours are about 101 apart, so holes wider than that
                // would overlap.
                return Pill("hole", 195 * MathF.Cos(angle), 195 * MathF.Sin(angle), 92, 92, Color.White, Text($"{i}", 56, 0, 0, 90, weight: 800));
            }),
        ]);
        // V1 shows this picture at 980 and lays a turning dial exactly over the painted one. In a
        // picture of 600 units, 270 becomes 270 * 980 / 600 = 441, and -90 becomes -147, which
        // from -20 gives -167. Moving the dial here means working those numbers out again.
        Sprite.Paint(Telephone, () =>
        [
            Cut("M -170 -70 L 170 -70 L 270 230 L -270 230 Z", 40, "#F0555A", "#B8323A"),
            Box(0, 150, 500, 84, 42, "#F0555A", "#C93A44"),
            Box(-215, 100, 120, 130, 44, "#F0555A", "#B8323A"),
            Box(215, 100, 120, 130, 44, "#F0555A", "#B8323A"),
            Pic(Dial, 0, -90, 270),
        ]);
        // Body and dial repeat those of Telephone, with two rests where the receiver lay. The
        // rests begin at 92 - 35 = 57, below the body's top edge at 70, so they don't float.
        Sprite.Paint(OffTheHook, () =>
        [
            Cut("M -170 -70 L 170 -70 L 270 230 L -270 230 Z", 40, "#F0555A", "#B8323A"),
            .. new[] { -130, 130 }.Select(x => Box(x, 92, 44, 70, 18, "#F0555A", "#B8323A")),
            Pic(Dial, 0, -90, 270),
        ]);
        // Two wooden wheels and something to sit on.
        Sprite.Paint(OldBike, () =>
        [
            Pic("🛞", -175, -130, 290), Pic("🛞", 175, -130, 290),
            Box(0, 10, 430, 44, 22, "#C08552", "#8F5C38"),
            Box(30, 60, 170, 50, 25, "#8A4B32", "#5E3020"),
            Box(-170, 70, 28, 210, 14, "#C08552", "#8F5C38"), Box(-150, 175, 150, 28, 14, "#C08552", "#8F5C38"),
        ]);
        // The posts come first so that the wings cover their ends: a post reaches up to 125, and
        // the upper wing begins at 108. Range(-5, 11) gives eleven ribs, from -250 to 250.
        Sprite.Paint(OldPlane, () =>
        [
            .. new[] { -275, -215, 215, 275 }.Select(x => Box(x, 0, 12, 250, 6, "#C08552")),
            Cord("#8F5C38", 5, new(-275, 120), new(-215, -120)), Cord("#8F5C38", 5, new(275, 120), new(215, -120)),
            .. new[] { 130, -130 }.SelectMany(y => new[] { Box(0, y, 596, 44, 22, "#FFF6E0", "#E3CFA2") }.Concat(Enumerable.Range(-5, 11).Select(i => Box(i * 50, y, 5, 34, 2, "#D9BE8A")))),
        ]);
        // The eyes at -130 and 30 have their middle at -50, where the slot is. The green pieces
        // follow the slot, so they hang in front of it.
        Sprite.Paint(FloorRobot, () =>
        [
            Box(0, -130, 560, 110, 55, "#8E9BBE", "#4A5270"), Oval(0, -84, 560, 130, "#EEF3FC", "#B9C5DE"), Oval(0, -78, 150, 34, "#5CC8FF"),
            Oval(-130, -134, 54, 54, "#24406B"), Oval(30, -134, 54, 54, "#24406B"), Box(-50, -166, 110, 26, 13, "#2C3250"),
            Box(-56, -196, 70, 70, 16, "#5CC46B"), Box(-106, -226, 170, 56, 28, "#5CC46B", "#3F9A50"), Box(-56, -180, 70, 18, 4, "#FFF6E0"),
        ]);
        // The cups come after the band and hide its ends. The middle stays open, since V8 combines
        // this with a head.
        Sprite.Paint(Headphones, () =>
        [
            Stroke("M -262 0 C -262 -190 -160 -285 0 -285 S 262 -190 262 0", 34, "#3D9BFF"),
            .. new[] { -255, 255 }.Select(x => Oval(x, -30, 90, 190, "#5FB0FF", "#2F7FDB")),
        ]);
        Sprite.Paint(YellowCloud, 512, canvas =>
        {
            using var unsharp = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(24, 24) };
            // Until Restore the drawing goes into a separate layer, and the blur is applied to the
            // whole layer when Restore puts it back.
            canvas.SaveLayer(unsharp);
            // 60 + 392 + 60 makes 512, so the flower is centred and has room for its blurred edge.
            Drawn.Put(canvas, "🌻", 60, 60, 392);
            canvas.Restore();
        });
        // The bowl's path starts at -20, which is 20 for nodes and the centre line of the rim, so
        // the rim covers the bowl's straight upper edge.
        Sprite.Paint(Soup, () =>
        [
            Oval(0, -120, 330, 60, "#D9DEEA"),
            Cut("M -280 -20 C -250 170 250 170 280 -20 Z", 14, "#FFFFFF", "#C9D3E6"),
            Oval(0, 20, 570, 120, "#FFFFFF", "#E4EAF5"), Oval(0, 16, 490, 84, "#F08A3C", "#E5702A"),
            Oval(-110, 22, 60, 24, "#7CC45A"), Oval(60, 8, 70, 26, "#FFD05A"), Oval(150, 28, 50, 20, "#7CC45A"),
        ]);
        // The dark face hides what the ready watch shows, and the number goes over it.
        Sprite.Paint(StepWatch, () => [Pic("⌚", 0, 0, 590), Flat("face", 0, 0, 270, 250, "#24305E", 60), Text("9000", 104, 0, 0, 270, color: "#7CFFB2", weight: 800)]);
        Sprite.Paint(FlatPhone, () => [Box(0, 0, 330, 590, 50, "#3B405C", "#24283E"), Box(0, 0, 280, 500, 24, "#11142A"), Pic("🪫", 0, 0, 230)]);
        // Full discs from large to small, so only a strip of each stays visible: 460 on 570 leaves
        // 55 all round. In any other order the larger ones would hide the smaller.
        Sprite.Paint(Record, () =>
        [
            Pill("record", 0, 0, 570, 570, "#2B2F45"),
            Pill("groove", 0, 0, 460, 460, "#3B405C"),
            Pill("groove", 0, 0, 350, 350, "#2B2F45"),
            Pill("label", 0, 0, 220, 220, "#FF8A3D"),
            Pill("hole", 0, 0, 36, 36, Color.White),
        ]);
        // The legs come first, because the box has to hide where they meet.
        Sprite.Paint(OldCamera, () =>
        [
            Cord("#A9704A", 26, new(-40, -60), new(-170, -290)),
            Cord("#A9704A", 26, new(0, -60), new(0, -290)),
            Cord("#A9704A", 26, new(40, -60), new(170, -290)),
            // It looks to the left, where somebody sits still.
            Flat("cloth", 130, 50, 310, 340, "#2B2F45", 90),
            Flat("box", -40, 60, 270, 270, "#C98E5C", 24),
            Box(-200, 60, 110, 170, 16, "#FFC93C", "#D99A1E"),
            Oval(-252, 60, 76, 200, "#FFD86B", "#E0A52A"),
            Oval(-260, 60, 48, 146, "#3D5F95", "#24406B"),
        ]);
        // The antennas start at 190, just under the box's top edge at 195, which covers their
        // ends. The screen ends at x 110, which leaves room for the knobs from 162 on.
        Sprite.Paint(OldTelevision, () =>
        [
            Cord("#8CA0C4", 14, new(0, 190), new(-130, 290)),
            Cord("#8CA0C4", 14, new(0, 190), new(130, 290)),
            Flat("box", 0, -20, 560, 430, "#A9704A", 40),
            Flat("screen", -70, -20, 360, 330, "#D5DAE3", 70),
            Pic("🐼", -70, -20, 230),
            Pill("knob", 200, 70, 76, 76, "#FFE0B0"),
            Pill("knob", 200, -50, 76, 76, "#FFE0B0"),
        ]);
    }

    // A pile of them on the ground, and the newest one leans on it.
    static Node Letters(float x, int count, float foot = Ground) => AsOne(
        [.. Enumerable.Range(0, count).Select(i => Box(x + i * 37 % 50 - 25, foot + 15 + i * 30, 270, 29, 6, "#FFFFFF", "#B9C6E4")), Pic("✉️", x + 20, foot + 80, 220)]);

    // The cord of the old telephone, and where it goes.
    static Node Wire(params Vector2[] points) => Cord("#E5484D", 14, points);

    /// <summary>
    /// Boxes are 40 high and 44 apart, shifted by 0, 8 and 16 in turn. The default y is half a box
    /// above the ground, so the lowest one stands on it. Running through the sequence again makes
    /// new nodes, so spread it into a list once.
    /// </summary>
    static IEnumerable<Node> Boxes(float x, int count, float y = Ground + 20) => Enumerable.Range(0, count).Select(i => Box(x + i % 3 * 8, y + i * 44, 230, 40, 8, "#F6E3BC", "#D9BE8A"));

    /// <summary>
    /// Each entry pairs what is said with its picture. Grandma orders nine pizzas, nine boxes come
    /// with the scooter, and the last picture has piles of 4 and 5, so these numbers change
    /// together. The scooter's group moves by -700, which takes it from x 1110 to 410.
    /// </summary>
    public Node V1() => Story(
        ([("pip", "Grandma, what's this? A hairdryer?")],
            Page(Place.LivingRoom,
                Friend("pip", -280, Pose.PointUp, 1.4f),
                Table(140, Ground, 360, 200), Pic(OffTheHook, 140, -22, 300), Wire(new(60, -12), new(20, 60), new(-10, 150), new(-60, 225)),
                Pic(Receiver, -125, 290, 230).Turns(-20, .6f, .4f).Turns(20, 1.2f, .4f).Turns(0, 1.8f, .4f),
                Pic("💦", -430, 250, 150),
                Friend("grandma", 590, Pose.Stand, 1.15f).Feels(Feeling.Surprised))),
        ([("grandma proud", "It's my first telephone. What an invention!")],
            Page(Place.LivingRoom,
                Friend("grandma", 200, Pose.Hold, 1.2f, holds: Telephone).Feels(Feeling.Proud),
                Friend("pip", -380, Pose.Think, 1.3f))),
        ([("pip", "Where are the games? Is it a computer?")],
            Page(Place.LivingRoom,
                Friend("pip", -220, Pose.Kneel, 1.35f).Looks(8, -6),
                Pic(Telephone, 150, -225, 300),
                Friend("grandma", 700, Pose.Listen, 1.1f))),
        ([("grandma laughs", "There are ten holes. That's all.")],
            View(Place.LivingRoom, 1.5f, 0, 60,
                Friend("grandma", -560, Pose.Laugh, 1.6f, -640),
                Table(330, -600, 1160, 210), Pic(Telephone, 330, -20, 980), Pic(Dial, 330, -167, 441).Turns(-120, .6f, 1).Turns(0, 1.8f, 1))),
        ([("pip happy", "Then it's a camera. Smile, Fox!")],
            Page(Place.LivingRoom,
                Friend("pip", -360, Pose.Eyes, 1.4f).OnFace(Pic(Telephone, 0, 0, 0), 0, .8f),
                Friend("fox", 340, Pose.Wave, 1.2f).Feels(Feeling.Happy).Feels(Feeling.Tired, 3))),
        ([("pip", "Did people have phones long ago?")],
            Page(Place.Garden,
                Wire(new(-960, -190), new(-300, -130), new(360, -60)),
                Friend("grandma", -330, Pose.Walk, 1.15f).FacingRight(),
                Friend("pip", 360, Pose.Carry, 1.35f, holds: Telephone).FacingRight())),
        // Grandpa comes along at his desk, with all his letters.
        ([("grandma", "No, they wrote letters!")],
            Page(Place.Park,
                AsOne(Friend("grandpa", -330, Pose.Write, 1.35f).Feels(Feeling.Asleep), Letters(-800, 12), Pic("💤", -40, 330, 210)).Moves(60, 0, .2f, 2.5f),
                Friend("grandma", 600, Pose.Run, 1.15f).FacingRight())),
        ([("grandpa", "Good morning. Did I sleep for long?")],
            View(Place.Park, 1.5f, 200, 60,
                Friend("grandpa", 0, Pose.Wave, 1.45f, -520).Feels(Feeling.Tired),
                Pic("🦋", -560, 210, 230).Moves(-330, 330, .3f, 2.5f), Letters(640, 14, -430), Pic("✉️", 620, 330, 230).Turned(18).Moves(640, 80, .3f, 1.2f))),
        ([("pip sad", "We're so hungry, and my own phone is dead.")],
            Page(Place.Park, Mood.Evening,
                Friend("pip", -80, Pose.Hold, 1.4f, holds: FlatPhone).Feels(Feeling.Sad),
                Friend("fox", -560, Pose.SitOnTheGround, 1.1f).Feels(Feeling.Hungry),
                Friend("bear", 440, Pose.SitOnTheGround, 1.05f).Feels(Feeling.Hungry))),
        ([("grandma", "Ring, ring … One moment.")],
            Page(Place.Park, Mood.Evening,
                Friend("fox", -560, Pose.SitOnTheGround, 1.15f).Feels(Feeling.Hungry),
                Friend("grandma", 240, Pose.Phone, 1.2f, holds: Receiver).FacingRight(),
                Stroke("M -960 400 C -700 440 -420 440 -260 340 S 40 120 92 -140", 14, "#E5484D"),
                Friend("pip", 730, Pose.Listen, 1.25f))),
        ([("grandma", "Hello! Nine pizzas to the park, please.")],
            Page(Place.Park, Mood.Evening,
                OnThePhone(Friend("grandma", -420, Pose.Phone, 1.15f, holds: Receiver)).Feels(Feeling.Surprised, 2.3f),
                AsOne([
                    Pic("🛵", 1110, -170, 620),
                    Friend("👨🏽‍🍳", 1140, Pose.Sit, .78f, -290).Meant(),
                    .. Boxes(1350, 9, -145),
                ]).Moves(-700, 0, .8f, .8f))),
        ([("pip happy", "No battery, no games, and it makes pizza!")],
            Page(Place.Park, Mood.Evening,
            [
                Friend("pip", 0, Pose.Hold, 1.5f, holds: Telephone).Feels(Feeling.Happy),
                Friend("bear", -620, Pose.Eat, 1.05f, holds: "🍕"),
                Friend("fox", 620, Pose.Eat, 1.1f, holds: "🍕"),
                .. Boxes(-330, 4), .. Boxes(320, 5),
            ])));

    /// <summary>
    /// The spoken line and Number have to agree digit for digit: "seven, double four, one, six" is
    /// "74416", and "oh" is 0. Who gives the voice for the right reply, Other for the wrong one.
    /// The answers further down follow the same order as the calls.
    /// </summary>
    public Node V5()
    {
        (string Who, string Number, string Line, string Reply, string Wrong, string Other, Node Home)[] calls =
        [
            ("grandma", "5528", "So much soup! Call Grandma: five, five, two, eight.", "Hello, Pip! Did you eat your soup?",
                "This is the zoo. Wrong number!", "zarir", Page(Place.Kitchen, Friend("pip", -620, Pose.Shrug, 1.45f).Feels(Feeling.Worried), Table(-120, Ground, 560, 170), Pic(Soup, -120, 10, 560))),
            ("bear", "3091", "Who wants cake? Call Bear: three, oh, nine, one.", "Hello! Is there any cake?",
                "Sorry, I'm a lion.", "dad", Page(Place.Garden, Friend("pip", -620, Pose.Cheer, 1.45f), Table(-120, Ground, 560, 120), Pic("🎂", -120, 0, 520))),
            ("owl", "74416", "Lunch is ready! Call Owl: seven, double four, one, six.", "It's noon, and I was asleep!",
                "Hello? You woke up my baby!", "mum", Page(Place.Forest, Plank(60, -130, 44, 460), Clock(12, 0, 60, 240, 360), Friend("pip", -600, Pose.Beckon, 1.45f), Pic("picnic", -60, -250, 520))),
            ("zarir", "20202", "Where's Zarir? Call him: two, oh, two, oh, two.", "Hello, hello, hello! I'm in a tunnel.",
                "That's my sister's number.", "grandpa", Page(Place.Station, Mood.Evening, Friend("pip", -520, Pose.Think, 1.45f).Feels(Feeling.Worried), Pic("🧳", -130, -210, 330), Pic("❓", -80, 240, 280))),
            ("👩🏻‍🚒", "66350", "Fox cooked! Quick: double six, three, five, oh.", "We're on the way. What is it this time?",
                "No fire here, only pizza.", "dad", FoxCooked()),
        ];
        // Built before the part, which needs its display; the keys are joined up once the part
        // exists.
        var phone = Phone(600);
        // tmpPhone is the label on the phone's own display, so what the part writes there appears
        // on the phone. The problems keep the order of calls.
        var part = new C8_L12_V5
        {
            tmpPhone = phone["display"].Get<Label>(),
            _tapAudio = "fx:tap",
            problems =
            [
                .. calls.Select(c => new C8_L12_V5_Problem
                {
                    _questionText = c.Line,
                    _questionAudio = Spoken(c.Line),
                    _rightText = c.Reply,
                    _rightAudio = Spoken(c.Reply, c.Who),
                    _wrongText = c.Wrong,
                    _wrongAudio = Spoken(c.Wrong, c.Other),
                    _answer = c.Number,
                }),
            ],
        };
        // The prefix keeps the display and other children from becoming keys. Each key calls the
        // same method of the part.
        foreach (var key in phone.Children.Where(n => n.Name.StartsWith("key ", StringComparison.Ordinal))) key.Calls(part.OnButtonTapped);
        // Whoever answers has the stage.
        Node[] answers =
        [
            Later(View(Place.LivingRoom, 1.4f, 0, 60, OnThePhone(Friend("grandma", -260, Pose.Phone, 1.35f, -430, Receiver)), Table(430, -430, 480, 230), Pic(Soup, 430, -90, 360))),
            Later(View(Place.Kitchen, 1.4f, 0, 60, Friend("bear", -260, Pose.Phone, 1.3f, -430).Feels(Feeling.Hungry), Table(430, -430, 480, 230), Oval(430, -176, 320, 56, "#FFFFFF", "#D3DCEB"), Oval(430, -173, 220, 32, "#EEF3FB"))),
            Later(View(Place.Forest, 1.4f, 0, 60, Friend("owl", -200, Pose.Phone, 1.5f, -430).Feels(Feeling.Tired), Pic("☀️", 460, 260, 380))),
            Later(View(Place.Cave, 1.4f, 0, 60, Friend("zarir", -200, Pose.Phone, 1.35f, -430), Pic(SteamTrain, 900, -150, 560).Moves(520, -150, .2f, 1.5f))),
            Later(View(Place.Street, 1.4f, 0, 60, Pic("🚒", 330, -60, 860).Trembles(), Friend("👩🏻‍🚒", -560, Pose.Phone, 1.15f, -430))),
        ];
        // Before the first call and after the last one.
        var booth = AsOne(Box(-360, 10, 560, 860, 30, "#E5484D", "#C2343C"), Box(-360, -30, 460, 700, 20, "#DDF1FF"), Panel("sign", -360, 378, 480, 86, Color.White, Text("TELEPHONE", 66, 0, 0, 460, color: Color.Red, weight: 800)),
            Friend("pip", -360, Pose.Phone, 1.35f, holds: "📞").FacingRight());
        // Zip pairs by position and stops at the shorter list, so a call without an answer would
        // drop out silently. Each answer is used twice: Called hands it to Brings, and the scene
        // holds it last, above the phone. Called also refers to booth, so booth has to be assigned
        // before this line.
        return On(Place.Street, Scene(part, [.. calls.Zip(answers, (c, answer) => Later(Called(c.Home, answer))), booth, phone, .. answers]));

        // He looks out of his window, and it's black in his pot.
        static Node FoxCooked() => Page(Place.Street, [Box(-340, 60, 1180, 860, 20, "#F8DDB4", "#E9C08B"), Box(-340, 90, 940, 720, 24, "#FFFFFF", "#DCE3EE"),
            Group("window", -340, 90, 880, 660, [new Mask { Radius = 14 }, Box(0, 0, 880, 660, 0, "#FFD9A0", "#8A6A5A"), Friend("fox", -190, Pose.Head, 1.25f, -480).Feels(Feeling.Scared).Meant(),
                .. new (float X, float Y, float Size)[] { (180, -60, 170), (240, 70, 230), (150, 190, 260), (310, 250, 300) }.Select(puff => Oval(puff.X, puff.Y, puff.Size, puff.Size * .8f, "#6B6472E0", "#3B3640E0").Bobs(0, 30, .2f, .8f))]),
            Pic("scenery/open pot", -150, -150, 460).Lit("#3A3540"), Box(-340, -290, 1000, 60, 16, "#D9A06C", "#A9704A")]);

        // Who is called hears nothing yet.
        Node Called(Node home, Node answer) => new Node("called") { With = { new Instead { of = booth }, home, Later("mouth", AsOne(new Brings { what = answer })) } }.Fill();
    }

    /// <summary>
    /// Times are chained by hand: the satellite's first move starts at .3 and takes 1.6, so the
    /// second starts at 1.9. Changing one means changing the other. The ringing telephone's last
    /// turn goes to 0, so it ends upright.
    /// </summary>
    public Node V6() => Song("grandma,pip",
        ("Long ago, through wind and snow,",
            Page(Place.Snow, Mood.Snow, Friend("dad", 60, Pose.RideAHorse, .96f, wears: "peaked-cap"), Pic("✉️", 302, 146, 200).Turned(-10))),
        ("a letter came, and it was slow.",
            Page(Place.Snow,
                Friend("🐎", -360, Pose.Hold, 1.1f, holds: "✉️"),
                Friend("snail", 200, Pose.Run, 1.8f).FacingRight().Walks(620, .3f))),
        ("Ring, ring, ring! What's that thing?",
            Page(Place.LivingRoom,
                Friend("grandma", -400, Pose.Ears, 1.2f).Feels(Feeling.Surprised),
                Table(300, Ground, 480, 200), Pic(Telephone, 300, 30, 400).Turns(-9, .5f, .2f).Turns(9, .8f, .2f).Turns(-9, 1.1f, .2f).Turns(0, 1.4f, .2f))),
        ("Grandma's phone began to sing!",
            Page(Place.Theatre,
                Spotlight(0),
                Pic(Telephone, 0, -90, 560).Wobbles(6, .25f), Oval(330, -395, 190, 40, "#4A5270", "#2C3250"), Box(330, -280, 20, 230, 8, "#7C89A8", "#4A5675"), Pic("🎤", 330, -60, 300).Turned(45), Pic("🎶", 0, 330, 260),
                Friend("grandma", -620, Pose.Dance, 1.1f),
                Friend("pip", 690, Pose.Dance, 1.2f))),
        ("A satellite flies round and round.",
            InSpace(Ring(), Planet("Earth", 0, 40, 640), Pic(Satellite, -640, 130, 480).Shining().Moves(0, 300, .3f, 1.6f).Moves(640, 130, 1.9f, 1.6f))),
        ("Hello! Hello! What a lovely sound!",
            Page(Place.Hills,
                Pic(Satellite, 0, 390, 260),
                Table(0, Ground, 460, 200), Pic(Telephone, 0, 30, 400).Wobbles(6, .25f),
                Friend("grandma", -690, Pose.Dance, 1.1f),
                Friend("pip", -360, Pose.Dance, 1.05f),
                Friend("fox", 380, Pose.Dance, 1),
                Friend("bear", 720, Pose.Dance, 1))));

    /// <summary>
    /// The first page has no line; each later entry gives speaker, line and picture. The toast
    /// flies in an arc: for x -330, 0 and 330 the heights are 314, 380 and 314, and the tilt x / 12
    /// is a whole-number division that gives -27, 0 and 27.
    /// </summary>
    public Node V7() => TalkInPictures(
        Page(Place.Laboratory,
        [
            Pic("funny-machine", 0, -60, 620).Wobbles(5, .15f), Friend("fox", -620, Pose.Hold, 1.1f, holds: "toast").Feels(Feeling.Happy), Friend("bear", 640, Pose.Hold, 1.05f, holds: "toast").Feels(Feeling.Happy), Friend("🐈", 280, Pose.Hold, .75f, -420, "toast"),
            .. new[] { -330, 0, 330 }.Select(x => Pic("toast", x, 380 - MathF.Abs(x) / 5, 190).Turned(x / 12)),
        ]),
        ("fox proud", "This is my new invention! It washes your face and makes toast.", Page(Place.Laboratory,
            Friend("fox", -520, Pose.Explain, 1.2f).Feels(Feeling.Proud), Pic("funny-machine", 200, -40, 800).Wobbles(3, .2f))),
        ("bear", "Did people have this long ago?", View(Place.Laboratory, 1.5f, 200, 60,
            Pic("funny-machine", -430, -100, 760), Friend("bear", 330, Pose.Think, 1.55f, -500))),
        ("fox", "No, they had water.", View(Place.Laboratory, 1.5f, -200, 60,
            Pic("funny-machine", -480, -60, 760).Wobbles(5, .15f), Friend("bear", 420, Pose.Shoulders, 1.5f, -500).Feels(Feeling.Effort), Pic("💦", 60, 190, 380).Turned(-60).Comes(.2f), Pic("💦", 330, 400, 260).Comes(.5f))),
        ("bear happy", "It's nearly right!", View(Place.Laboratory, 1.7f, 0, 100,
            Friend("bear", 0, Pose.Hold, 1.5f, -560, "🧽").Feels(Feeling.Laughs).OnFace(Pic("toast", 0, 0, 0), -.55f, .6f), Pic("🫧", -420, 190, 230), Pic("🫧", 430, 90, 260))),
        ("fox", "One moment …", View(Place.Laboratory, 1.4f, 100, 60,
            Friend("fox", -440, Pose.Hold, 1.4f, -480, "🪛").Feels(Feeling.Effort), AsOne(Pic("funny-machine", 330, -130, 740), Friend("🐈", 330, Pose.Jump, .9f, 130).Feels(Feeling.Surprised).Meant()).Trembles())),
        ("bear", "Don't change anything.", View(Place.Laboratory, 1.6f, -100, 80,
            Friend("bear", -300, Pose.Eat, 1.6f, -560, "toast").Feels(Feeling.Yummy), Friend("🐈", 430, Pose.Hold, 1.5f, -440, "🧽"))));
}
