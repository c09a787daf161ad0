/*
 * Holds the lesson's words, its painted sprites, the small movements its animals share, and the
 * parts V1, V2, V3, V6 and V7. Paint registers the sprites by name when the module loads, and the
 * parts later ask for them by those names. Dances, Leaps, Rocks and Shakes take a node, add timed
 * steps to it and give it back, so the parts can nest them inside their pages. Two tables, band
 * and homes, feed V3 and V7; their rows are matched by position with the lists beside them, so
 * order matters there.
 */
namespace Kestova.Camps;

/// <summary>Octopus shakes hands with everybody in the sea.</summary>
public sealed partial class C5_L08 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Under the sea", "🐙");

    /// <summary>
    /// Eight entries, as many as there are parts from V1 to V8. The parts also name places in their
    /// own calls, so a change here doesn't alter those: V4 asks for the island itself.
    /// </summary>
    public override Place[] Places =>
    [
        Place.UnderSea,
        Place.OpenSea,
        Place.Wreck,
        Place.Island,
        Place.DeepSea,
        Place.UnderSea,
        Place.OpenSea,
        Place.Kelp,
    ];

    public override string[] Hosts => ["mei", "jun", "pip", "fox"];

    /// <summary>
    /// V2 gives one pair of pictures for each word, in this order, so a word can't be moved or
    /// added here alone. V5 looks its rooms up by the text and replaces the two sentences with its
    /// own.
    /// </summary>
    public override Word[] Words =>
    [
        new("shark", "shark", "The shark is brushing all its teeth.", "Who needs a very big toothbrush?"),
        new("dolphin", "dolphin", "The dolphin is swimming through the hoop.", "Who is swimming through the hoop?"),
        new("jellyfish", "jellyfish", "It looks like an umbrella, but it's a jellyfish.", "Who looks like an umbrella?"),
        new("squid", "squid", "The squid is making a black cloud.", "Who is making a black cloud?"),
        new("shrimp", "shrimp", "The shrimp is riding on a turtle.", "Who is small and riding on a turtle?"),
        new("seal", "seal", "The seal is catching a fish.", "Who wants to eat the fish?"),
    ];

    public override Phrase[] Phrases => ["The octopus has eight arms.", ("It has no legs.", "jellyfish")];

    public override Phrase[] Tale => ["Octopus wants to shake hands with everybody.", "It takes all day, because he has eight."];

    /// <summary>
    /// The runtime calls this by itself when the module is loaded, before other code in it is used,
    /// so the names are known by the time a part asks for them. It must stay static, without
    /// parameters and without a result.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Ink spreads in the water: dark in its middle, and without an edge.
        Sprite.Paint("ink", 256, canvas =>
        {
            // The last colour is fully clear and is reached at 126, which is also the circle's
            // radius. With a larger circle or a smaller gradient radius nothing more would show,
            // but a smaller circle would cut the ink off with a visible rim.
            using var ink = new SKPaint
            {
                IsAntialias = true,
                Shader = SKShader.CreateRadialGradient(new(128, 128), 126,
                    [(Color)"#241C4AF0", (Color)"#33296BD0", (Color)"#4A49A000"], [0, .5f, 1], SKShaderTileMode.Clamp),
            };
            canvas.DrawCircle(128, 128, 126, ink);
        });
        // It breaks, and stands in its own foam.
        Sprite.Paint("high waves", () =>
        [
            Cut("M -270 160 C -190 130 -220 -170 0 -180 C 130 -185 205 -120 190 -40 C 145 -100 60 -100 30 -30 C 0 50 90 130 270 160 Z", 8, "#5CCBF5", "#1F7FD6"),
            Stroke("M -180 120 C -145 20 -140 -110 0 -136", 12, "#A5E6FC"),
            Stroke("M -105 126 C -85 40 -95 -50 -15 -82", 10, "#A5E6FC"),
            .. Foam((-60, 180, 60), (0, 188, 80), (65, 176, 95), (125, 145, 105), (172, 95, 105), (190, 35, 80), (238, 0, 34), (250, 90, 26)),
            .. Foam(Enumerable.Range(0, 12).Select(i => (i * 46 - 253f, -160f, i % 3 * 18 + 56f))),
        ]);
        // The sea is there already.
        Sprite.Paint("sailing boat", 512, canvas =>
        {
            // The clip must be set before the boat is painted. It keeps the upper 396 of 512 rows
            // and drops the lowest 116, with the water of the emoji.
            canvas.ClipRect(new(0, 0, 512, 396));
            ((Sprite)"⛵").Paint(canvas, new(0, 0, 512, 512));
        });
        // Body, zigzag and lid are painted in this order, each over the one before. As y grows
        // downward in paths, the lid at -250 is at the top.
        Sprite.Paint("wide jar", () =>
        [
            Cut("M -190 -200 Q -330 -60 -290 80 Q -250 240 -130 260 L 130 260 Q 250 240 290 80 Q 330 -60 190 -200 Z", 6, "#5CB4E6", "#2C62B4"),
            Stroke("M -262 20 L -196 80 L -131 20 L -65 80 L 0 20 L 65 80 L 131 20 L 196 80 L 262 20", 22, "#FFE9BF"),
            Cut("M -215 -250 H 215 Q 240 -250 240 -220 Q 240 -190 215 -190 H -215 Q -240 -190 -240 -220 Q -240 -250 -215 -250 Z", 6, "#8CD2F5", "#3D7FCB"),
        ]);
        // The side of the ice and its upper face share the corners at -290 and 290, both at -20,
        // so they meet without a gap. Move one and the other has to follow.
        Sprite.Paint("ice floe", () =>
        [
            Cut("M -290 -20 L -240 120 L -130 70 L -10 160 L 110 84 L 220 130 L 290 -20 Z", 6, "#9AD4F4", "#4E9FDC"),
            Cut("M -290 -20 L -190 -74 L -70 -50 L 60 -80 L 190 -50 L 290 -20 L 180 34 L 40 10 L -110 44 Z", 6, Color.White, "#D5EDFB"),
            Stroke("M 30 -60 L 0 -24 L 36 4 L 10 60", 12, "#5FB2E8"),
        ]);
        // Not everybody has a bed of its own.
        Sprite.Paint("shark on the sofa", () => [Pic("scenery/sofa", 0, -90, 600), Pic("shark sleeps", 10, 20, 520)]);
        // Here the furniture comes last, so that the bed covers the dolphin's lower half. With the
        // sofa it is the other way round, as the shark lies on top.
        Sprite.Paint("dolphin in bed", () => [Pic(Doing("🐬", Pose.Hold, "📖"), 110, -25, 460), Pic("scenery/bed", 0, -110, 590)]);
        // The turn of -70 sets the sleeping seal nearly upright, and the bath is painted over it.
        Sprite.Paint("seal in the bath", () => [Pic("seal sleeps", 10, -5, 480).Turned(-70), Pic("scenery/bath", 0, -90, 590)]);
    }

    /// <summary>
    /// V1 both shows this line and measures how long it takes to say, so the two must use one text.
    /// It has to name eight numbers, as the length is divided by eight.
    /// </summary>
    const string Counting = "One, two, three, four, five, six, seven, eight!";

    /// <summary>
    /// Takes single bubbles or a whole sequence, and the high waves use both. Bubbles are drawn in
    /// the order given, so later ones cover earlier ones.
    /// </summary>
    static IEnumerable<Node> Foam(params IEnumerable<(float X, float Y, float Size)> bubbles) => bubbles.Select(b => Oval(b.X, b.Y, b.Size, b.Size, Color.White, "#C4E9FB"));

    // Up and down, as everything does in the water.
    static Node Floats(Sprite picture, float x, float y, float size) => Big(picture, x, y, size)
        .Moves(x, y + 36, .3f, 1.2f)
        .Moves(x, y, 1.5f, 1.2f)
        .Moves(x, y + 36, 2.7f, 1.2f)
        .Moves(x, y, 3.9f, 1.2f);

    /// <summary>
    /// Eight steps, .45 apart and .4 long, so there is a short rest between them. Even steps go up
    /// by 45 and lean to 9, odd ones come back to y and lean to -9. Started at .1, the last step
    /// begins at 3.25 and ends at 3.65, back at its own height but still leaning.
    /// </summary>
    static Node Dances(Sprite who, float x, float y, float size, float from) => Enumerable.Range(0, 8)
        .Select(i => (Time: from + i * .45f, IsUp: i % 2 == 0))
        .Aggregate(Pic(who, x, y, size), (node, step) => node.Moves(x, y + (step.IsUp ? 45 : 0), step.Time, .4f).Turns(step.IsUp ? 9 : -9, step.Time, .4f));

    // Over and over, in a circle.
    static Node Leaps(Sprite who, float x, float y, float size) => Enumerable.Range(1, 8)
        .Aggregate(Pic(who, x, y, size), (node, i) => node.Moves(x + MathF.Sin(i * MathF.PI / 2) * 70, y + (1 - MathF.Cos(i * MathF.PI / 2)) * 45, i * .45f - .45f, .45f).Turns(i * 90, i * .45f - .45f, .45f));

    /// <summary>
    /// Turns to either side in steps .4 apart, and the last turn goes to 0 so that the animal ends
    /// upright. From 2 with six times: -7, 7, -7, 7, -7, 0, finished at 4.35. With 0 times the node
    /// comes back unchanged.
    /// </summary>
    static Node Rocks(Node who, float from, int times) => Enumerable.Range(0, times)
        .Aggregate(who, (node, i) => node.Turns(i == times - 1 ? 0 : i % 2 == 0 ? -7 : 7, from + i * .4f, .35f));

    /// <summary>Reaches out to the right with its seventh or eighth arm, and shakes.</summary>
    static Node Shakes(Node octopus, int arm, float at)
    {
        // The arm is found by its name inside the octopus, and grows a little while it reaches
        // out.
        var hand = octopus[$"arm {arm}"].Grows(1.25f, at, .3f);
        // Swings 7 to each side of a middle angle: 365 and 351 for arm 8, 390 and 376 for arm 7.
        // Any other number would get the angles of arm 7. The last swing ends 2.75 after the
        // start.
        for (var i = 0; i < 8; i++) hand.Turns((arm == 8 ? 358 : 383) + (i % 2 == 0 ? 7 : -7), at + i * .35f, .3f);
        // Gives back the whole octopus, not the arm. V1 can therefore shake with arm 7 and then
        // arm 8 in nested calls, and a Moves added afterwards moves all of him.
        return octopus;
    }

    /// <summary>
    /// Times within a page are set to fit one another by hand. On the first page the shark has
    /// arrived at 1.6, holds out its fin at 1.7, Octopus shakes from 1.9 and the shark rocks from
    /// 2. Whoever changes one arrival has to shift what follows it.
    /// </summary>
    public Node V1()
    {
        // One eighth of the spoken line. The voice must be the one that Speaks gives to Octopus
        // below, or the arms would follow the length of another recording.
        var beat = Spoken(Counting, "jun").Length / 8;
        // One time for each arm, a little after each beat begins. If the line took 4 seconds, beat
        // would be .5 and the arms would go up at .15, .65 and so on to 3.65. The shark laughs at
        // the last of them.
        float[] lifts = [.. Enumerable.Range(0, 8).Select(i => .15f + i * beat)];
        // The emoji before a line is the key by which Speaks finds its voice, so a new speaker
        // needs an entry at the end of the chain.
        return Story(
            ([("🐙", "Hello, Shark! I'm Octopus. Let's shake hands!"), ("🦈", "Nice to meet you, Octopus!")],
                Page(Place.UnderSea,
                    Shakes(Octopus.Swims(-620, -20, .95f, .6f), 8, 1.9f).Moves(-170, -20, 1.4f, .8f),
                    Rocks(Friend("🦈", 1300, size: 1.35f, y: -310).Moves(330, -310, 0, 1.6f).Does(Pose.Hold, 1.7f), 2, 6))),
            ([("🐙", Counting), ("🦈", "Oh! You have eight arms!")],
                Page(Place.UnderSea,
                    Octopus.Swims(-180, -20, 1.1f, lifts),
                    Rocks(Friend("🦈", 480, Pose.Point, 1.3f, -310).Does(Pose.Laugh, lifts[^1]), .3f, 10))),
            ([("🐬", "Can I shake hands with you, too?"), ("🦐", "And me! I'm next!")],
                Page(Place.OpenSea,
                    Rocks(Friend("🦭", 1300, size: 1.1f, y: -180).Moves(680, -160, 1, 1.4f).Does(Pose.Laugh, 2.4f), 2.4f, 6),
                    Shakes(Shakes(Octopus.Swims(-430, -20, 1).Looking("glad"), 7, 1.3f), 8, 3.6f),
                    Friend("🐬", 1200, Pose.Jump, 1.25f, -240).Moves(500, 80, 0, .8f).Moves(90, -260, .8f, .6f).Does(Pose.Hold, 1.4f),
                    Friend("🦐", 1200, size: .85f, y: -340).Moves(400, -340, 2.4f, 1.4f).Does(Pose.Dance, 3.9f))),
            ([("🦑", "I'm Squid. I have ten arms!"), ("🐙", "Ten? Oh dear! That's a lot of hands!")],
                Page(Place.Wreck,
                    Octopus.Swims(-300, -20, 1, .5f, .7f, .9f, 1.1f, 1.3f, 1.5f, 1.7f, 1.9f).Looking("surprised"),
                    Friend("🦑", 1200, size: 1.35f, y: -310).Moves(330, -310, 0, 1.4f).Does(Pose.Dance, 1.5f))),
            ([("🪼", "I'm sorry. My arms can sting!"), ("🐙", "Then let's dance!")],
                Page(Place.Kelp,
                    Octopus.Swims(-330, -20, 1, 2.8f, 3, 3.2f, 3.4f, 3.6f, 3.8f, 4, 4.2f).Looking("glad")
                        .Moves(-330, 70, 3, .5f)
                        .Moves(-330, -20, 3.6f, .5f)
                        .Moves(-330, 70, 4.2f, .5f),
                    Friend("🪼", 330, size: 1.3f, y: -280).Feels(Feeling.Worried).Feels(Feeling.None, 2.8f).Does(Pose.Dance, 2.8f).Moves(330, -180, 3, .5f).Moves(330, -300, 3.6f, .5f).Moves(330, -180, 4.2f, .5f),
                    Big("🎵", 0, 330, 150).Comes(3),
                    Big("🎶", 640, 310, 150).Comes(3.5f))),
            ([("🐙", "Good night, everybody! I have eight tired arms."), ("🦀", "And what about me?")],
                Page(Place.DeepSea,
                    Shakes(Octopus.Swims(-250, -60, 1.05f).Looking("tired"), 8, 4.3f).Turns(-14, 1, 2),
                    Rocks(Friend("🦀", 1250, size: 1).Moves(340, Ground, 2.6f, 1.6f).Does(Pose.Hold, 4.2f), 4.3f, 4))))
            .Speaks("🐙", with: "jun")
            .Speaks("🦈", with: "bear")
            .Speaks("🐬", with: "mei")
            .Speaks("🦐", with: "mouse")
            .Speaks("🦑", with: "zarir")
            .Speaks("🪼", with: "owl")
            .Speaks("🦀", with: "pip");
    }

    // Whoever gets an instrument plays it.
    static readonly (string Who, Sprite Instrument, float X, float Y, float Size)[] band =
    [
        ("🦈", "🥁", -640, 150, 520), ("🐬", "🎺", 590, 150, 520), ("🪼", "🔔", -300, 320, 350), ("🦑", "🎸", 160, 190, 470), ("🦐", "🎻", -190, -40, 350),
    ];

    /// <summary>
    /// Each row belongs to the word at the same position in Words: a first picture, a second
    /// sentence and a picture for that. Things listed later lie over earlier ones. The hoop is
    /// therefore cut into two mirrored halves, one listed before the dolphin and one after it, so
    /// that the dolphin goes through and not past. The same trick is used for the three fish.
    /// </summary>
    public Node V2() => PhotoWall("jun", Place.UnderSea, Words,
        (View(Place.UnderSea, 1.5f, 0, 0,
            Rocks(Pic("shark laughs", 160, 0, 960), .3f, 6),
            Enumerable.Range(0, 6).Aggregate(Pic("🪥", -60, 120, 420).Mirrored().Turned(-40), (brush, i) => brush.Moves(i % 2 == 0 ? 30 : -60, 120, .3f + i * .4f, .35f)),
            Pic("🫧", -430, 260, 260).Comes(.8f), Pic("🫧", 600, 330, 200).Comes(1.2f)),
            "Now its teeth shine like stars!", View(Place.OpenSea, 1.5f, 0, 0,
                Pic("shark laughs", 60, 0, 1000), Pic("✨", -330, 260, 300).Comes(.3f), Pic("✨", -560, -130, 260).Comes(.6f), Octopus.Swims(640, 60, .6f).Looking("glad"), Pic("🕶️", 640, 92, 190))),
        (View(Place.OpenSea, 1.4f, 200, 0,
            Stroke("M 0 -330 C 190 -330 190 330 0 330", 54, "#FFD34E", "#F09A2E").At(0, 30),
            Pic("dolphin swims", 900, 20, 900).Moves(20, 20, .2f, 1.4f),
            // It is nearer than the dolphin.
            Stroke("M 0 -330 C -190 -330 -190 330 0 330", 54, "#FFE27A", "#F5B13C").At(0, 30)),
            "Three little fish can do it, too!", View(Place.OpenSea, 1.4f, 200, 0,
                Stroke("M 0 -330 C 190 -330 190 330 0 330", 54, "#FFD34E", "#F09A2E").At(0, 30),
                AsOne(SideBySide(3, 330).Select((x, i) => Pic(i == 1 ? "🐠" : "🐟", x, 30 + i % 2 * 60, 330))).At(900, 0).Moves(0, 0, .2f, 1.6f),
                Stroke("M 0 -330 C -190 -330 -190 330 0 330", 54, "#FFE27A", "#F5B13C").At(0, 30))),
        (View(Place.Kelp, 1.5f, -200, 0, Pic("jellyfish laughs", -215, 20, 860).Bobs(0, 60, .2f, .8f), Umbrella(215, 0, 560)),
            "The shrimp thinks it's an umbrella, too!", View(Place.Kelp, 1.5f, -200, 0,
                Pic("jellyfish laughs", 0, 130, 860).Bobs(0, 40, .2f, .8f), Pic("shrimp laughs", 430, -260, 430).Moves(60, -260, .2f, 1))),
        (View(Place.Wreck, 1.4f, 100, 0,
        [
            .. new[] { (330f, 0f, 620f), (480, 130, 520), (500, -160, 520), (660, 0, 460), (260, 180, 400), (330, -200, 400) }.Select((c, i) => Pic("ink", c.Item1, c.Item2, c.Item3).Comes(.3f + i * .15f)),
            Pic("squid swims", 130, 0, 860).Moves(-300, 20, .2f, 1),
        ]),
            "Hello? I can only see eyes!", View(Place.Wreck, 1.4f, 100, 0,
                AsOne(new[] { (-500f, 130f), (0, 200), (500, 100), (-250, -160), (300, -200) }.Select(at => Pic("ink", at.Item1, at.Item2, 800))),
                Pic("👀", -330, 100, 330).Comes(.3f), Pic("👀", 260, 160, 260).Comes(.6f), Pic("👀", 430, -160, 200).Comes(.9f))),
        (View(Place.UnderSea, 1.6f, -100, 0, AsOne(Pic("shrimp laughs", 110, 175, 430), Pic("turtle swims", 0, -60, 980).Floating()).At(700, 0).Moves(0, 0, .1f, 1.5f)),
            "And now the turtle is riding on a whale!", View(Place.OpenSea, 1.4f, -100, 0,
                AsOne(Pic("shrimp laughs", 130, 340, 230), Pic("turtle swims", 60, 200, 560), Pic("🐋", 0, -190, 1050)).At(500, 0).Moves(0, 0, .1f, 1.6f))),
        (View(Place.Snow, Mood.Snow, 1.3f, 0, 60, Flat("water", 0, -330, 2400, 620, "#4F9FD8", 0), Pic("ice floe", 60, -190, 1150),
            Friend("🦭", 60, Pose.Cheer, 1.4f, -220).Meant().Gets("🐠", 1.4f), Pic("🐠", -700, 300, 330).Moves(-60, 100, .2f, 1.2f).Leaves(1.4f)),
            "Clap, clap! One more fish, please!", View(Place.Snow, Mood.Evening, 1.3f, 0, 60,
                Flat("water", 0, -330, 2400, 620, "#4F9FD8", 0), Pic("ice floe", 60, -190, 1150), Friend("🦭", 60, Pose.Clap, 1.5f, -220).Meant(),
                AsOne(new[] { -560f, 600 }.Select((x, i) => Pic("🐠", x, 260, 330).Comes(.3f + i * .3f))))));

    /// <summary>
    /// First each animal is given its instrument, then a scene tells something about it. The
    /// instruments, the riddles, the rows of band and the scenes in ToldOn all run in the order
    /// shark, dolphin, jellyfish, squid, shrimp, and nothing but their position ties them together.
    /// </summary>
    public Node V3()
    {
        // Kept in an array because the same nodes are needed again at the end, where the playing
        // animals take their places.
        Node[] waiting = [.. band.Select(b => Pic(Doing(b.Who, Pose.Point), b.X, b.Y, b.Size * .9f))];
        // The goals take x and y from band, so they lie on the waiting animals, at .7 of the size
        // in the table against .9 for the picture. The saxophone has no riddle and no animal, and
        // is there only as a wrong choice.
        var scene = Shadows(
        [
            new("drum", "🥁", "The shark's fin looks like a sail.", ""),
            new("trumpet", "🎺", "The dolphin comes up to say hello.", ""),
            new("bell", "🔔", "Don't touch the jellyfish. It can sting!", ""),
            new("guitar", "🎸", "The squid swims backwards. Look out!", ""),
            new("violin", "🎻", "The shrimp hides in the sand.", ""),
        ],
        riddles:
        [
            "Give the shark the drum!",
            "Give the dolphin the trumpet!",
            "Give the jellyfish the bell!",
            "Give the squid the guitar!",
            "Give the shrimp the violin!",
        ],
        besides: ["🎷"])
        .InAScene("Let's make music! Who plays what?", (0, -241, .78f), [.. band.Select(b => (b.X, b.Y, b.Size * .7f))], [.. waiting, Plank(0, -332, 1860, 26)])
        .ToldOn(
            AtSea("shark",
                Big("sailing boat", 480, 280, 330).Moves(640, 280, .5f, 3),
                // Only its fin is above the water.
                Big("shark swims", 620, 62, 760).Moves(-60, 62, .5f, 3)),
            AtSea("dolphin",
                Friend("pip", 600, Pose.Row, .8f, 110),
                Big("dolphin leaps", 0, -260, 520).Moves(200, 170, .6f, .7f)),
            Page(Place.Kelp,
                Floats("jellyfish swims", -150, 90, 620),
                Friend("🦀", 700, size: .7f).Moves(230, Ground, .5f, 1.1f).Feels(Feeling.Scared, 1.7f).Moves(680, Ground, 1.9f, .4f),
                Big("⚡", 90, -130, 190).Comes(1.6f).Leaves(2.6f),
                Sign("jellyfish", 600, 300, 90)),
            Page(Place.OpenSea,
                Big("scenery/coral garden", -720, -190, 480),
                Big("🐠", -580, 60, 260).Moves(-760, 180, 1.2f, .3f),
                Big("squid swims", 620, -140, 600).Moves(-330, 20, .6f, 1.3f),
                Big("💥", -560, 130, 230).Comes(1.8f).Leaves(2.6f),
                Sign("squid", 500, 330, 90)),
            Page(Place.UnderSea,
                Big("shrimp gasps", 0, 30, 760).Moves(0, -425, 1, 1.4f),
                Oval(0, -420, 1100, 340, "#FBF1DC", "#E6D3AE"),
                Big("🐚", 420, -250, 130),
                Big("🐠", 1200, 20, 440).Moves(-1200, 40, .8f, 3.6f),
                Sign("shrimp", 480, 300, 90)));
        // Instead is given the very node that waits, and i picks the same row of band, so each
        // player replaces its own waiting picture.
        return scene.ThenUsed([.. waiting.Select((who, i) => Plays(i).With(new Instead { of = who }))]);
    }

    /// <summary>
    /// Shows the animal of row i with its instrument, and a note beside its head.
    /// </summary>
    static Node Plays(int i)
    {
        // The place is left out, since the group is built round 0, 0. Only the size is needed: at
        // 520 the note sits about 198 to the right and 208 up.
        var (who, instrument, _, _, size) = band[i];
        // Rocks from -5 to 5 and back within .9. The first and last angles are equal, so the loop
        // has no jump.
        return Group("playing", 0, 0, 0, 0, Pic(Doing(who, Pose.Hold, instrument), 0, 0, size), Pic(i % 2 == 0 ? "🎵" : "🎶", size * .38f, size * .4f, 100), new Animator
        {
            Motions = [new() { Length = .9f, Loop = true, Tracks = [Track.Of("", Moves.Turn, (0, -5), (.45f, 5), (.9f, -5))] }],
        });
    }

    /// <summary>
    /// The sky comes before the animals so that they swim in front of it. With waves at 190,
    /// AboveTheSea makes a strip centred on 365 and 350 high, up to the edge at 540. The backdrop
    /// inside is moved down by the same 365, so it stays in the middle of the page and the mask
    /// shows just its upper part.
    /// </summary>
    static Node AtSea(string word, params IEnumerable<Node> with) => Page(Place.UnderSea, [.. AboveTheSea(190), .. with, Sign(word, -330, 430, 90)]);

    // The sky down to the waves, so that the sea is seen from its side.
    static Node[] AboveTheSea(float waves, Place shore = Place.Sea) =>
    [
        Group("sky", 0, (540 + waves) / 2, 1920, 540 - waves, new Mask(), Group("air", 0, -(540 + waves) / 2, 1920, 1080, new Backdrop(shore))),
        .. new[] { (34, "#4FB9EE"), (16, "#E9FAFF") }.Select((wave, i) => Stroke($"M -1000 {i * -14} q 50 -34 100 0 {string.Concat(Enumerable.Repeat("t 100 0 ", 19))}", wave.Item1, wave.Item2).At(0, waves)),
    ];

    // Where they live, and where they are then.
    static readonly (string Name, Sprite Picture, string Home, Sprite Look, float Size, float X, float Y, float Aside, float Above, string Line)[] homes =
    [
        ("dolphin", "dolphin leaps", "waves", "high waves", 460, -330, 375, 100, -10, "The dolphin plays in the waves."),
        ("octopus", "octopus faces us", "cave", "scenery/sea cave", 600, -30, 60, 0, -70, "The octopus lives in a cave."),
        ("shrimp", "shrimp laughs", "coral", "scenery/coral garden", 640, -620, 70, 0, 10, "The shrimp lives in the coral."),
        ("seal", "seal sleeps", "ice", "ice floe", 540, 330, 330, 0, 90, "The seal sleeps on the ice."),
        ("shark", "shark swims", "ship", "scenery/old ship", 780, 600, 80, -200, -90, "The shark swims round the old ship."),
    ];

    /// <summary>
    /// Builds new nodes at each reading. The sand is an oval with its top at -110, wider than the
    /// page, so its ends aren't seen. V7 sets the waiting animals down on it at -225.
    /// </summary>
    static Node[] WideSea => [.. AboveTheSea(320), Oval(0, -440, 2800, 660, "#F6E9C9", "#CDB787")];

    // Each home is first seen from near.
    static Node AtHome(int i)
    {
        var home = homes[i];
        // True for the dolphin at 375 and the seal at 330. The other three have a y of 80 or less
        // and get no sky.
        var isAtTheTop = home.Y > 200;
        // Waves stand on the sea, and ice lies in it.
        var (near, sea) = home.Home == "waves" ? (1.95f, -270) : (1.6f, -40);
        // Aside and Above are the offsets V7 uses on the map, enlarged here by near, so the animal
        // stops at the same spot of its home. For the shark with near at 1.6 that is 60 - 320 =
        // -260 across and -144 - 40 = -184 up.
        return Page(isAtTheTop ? Place.OpenSea : home.Name == "octopus" ? Place.Kelp : Place.UnderSea,
        [
            .. isAtTheTop ? AboveTheSea(sea, home.Home == "ice" ? Place.Snow : Place.Sea) : [],
            Pic(home.Look, 60, -40, home.Size * near),
            Big(home.Picture, 1300, 0, 320 * near).Moves(60 + home.Aside * near, home.Above * near - 40, .2f, 1.4f),
        ]);
    }

    /// <summary>Octopus waits on the left. As soon as a word is read, its owner swims in.</summary>
    // Whoever is called looks out of the corals already.
    static QuestionPage Calls(string line, string others, string told, Place place, params IReadOnlyList<IPiece?> comes)
    {
        // The word in brackets decides how Octopus is dressed and where the camera looks. Guest
        // treats whatever it doesn't list as the seal.
        var word = SentenceScenes.Found(line);
        // Eyes first, corals over them, so that they bob up from behind. Both are one node because
        // they have to go together.
        var hides = AsOne(
            // Only eyes can be seen, and the line tells whose they are.
            Pic("👀", 60, 60, 330).Bobs(0, 70, .4f, .7f).Bobs(0, 70, 2, .7f),
            Pic("scenery/coral garden", 60, -250, 900));
        // A longer word moves the view further right: "seal" gives -100, "jellyfish" gives 100.
        // Instead comes before the arriving pieces and takes away eyes and corals, which would
        // otherwise stay in the picture with their owner.
        return ToRead(line, others, told, View(place, 1.4f, word.Length * 40 - 260, 0, Guest(word), hides), [new Instead { of = hides }, .. comes]);
    }

    // Each guest gets another host: shy, upside down, swinging along, in a hat, with a magnifying glass or with something on his ears.
    static Node Guest(string word) => word switch
    {
        "shark" => AsOne(Octopus.Swims(-660, -110, .85f).Looking("surprised"), Pic("scenery/coral garden", -680, -330, 620)),
        "dolphin" => Octopus.Swims(-560, 200, .8f, .2f, .4f, .6f).Looking("glad").Turned(180),
        "jellyfish" => Octopus.Swims(-620, -120, .85f).Looking("glad").Moves(-620, 130, .2f, .7f).Moves(-620, -120, 1, .7f).Moves(-620, 130, 1.8f, .7f),
        "squid" => AsOne(Octopus.Swims(-620, -90, .9f, .1f, .2f, .3f, .4f, .5f, .6f, .7f, .8f).Looking("glad"), Pic("🎩", -620, 150, 230)),
        "shrimp" => AsOne(Octopus.Swims(-640, -60, .9f).Looking("surprised"), Pic("🔍", -430, -70, 400).Floating()),
        _ => AsOne(Octopus.Swims(-620, -60, .9f).Looking("tired"), Pic("🎧", -620, 80, 330)),
    };

    /// <summary>
    /// Each line has its word in brackets, and the two others offered must be different from it.
    /// The pieces that follow are placed near x = 50, where the eyes were. For the shark the corals
    /// are added again, as it stays half hidden.
    /// </summary>
    public Node V6() => AskOnPages(Place.UnderSea, "jun",
        Calls("Somebody with big teeth is hiding. Is that the [shark]?", "shrimp, squid", "The shark is shy. Say hello!", Place.UnderSea,
            Pic("shark faces us", 60, 160, 760).Bobs(0, -80, .2f, .8f), Pic("scenery/coral garden", 40, -280, 820)),
        Calls("Somebody blue wants to jump! Come out, [dolphin]!", "jellyfish, seal", "The dolphin knows all its friends.", Place.OpenSea,
            Pic("dolphin leaps", -230, 130, 480).Comes(.1f), Pic("dolphin dances", 330, 130, 480).Comes(.3f), Pic("dolphin laughs", 50, -60, 620).Comes(.5f)),
        Calls("Up and down goes somebody pink! Hello, [jellyfish]!", "shark, dolphin", "The jellyfish never gets tired.", Place.Kelp,
            Pic("jellyfish faces us", 50, -130, 720).Moves(50, 180, .1f, .7f).Moves(50, -130, .9f, .7f).Moves(50, 180, 1.7f, .7f)),
        Calls("Somebody with ten arms lives here. Where are you, [squid]?", "seal, shrimp", "The squid has three hearts. Really!", Place.Wreck, Pic("squid laughs", 50, -30, 820),
            Pic("❤️", -260, 260, 200).Comes(.2f), Pic("❤️", -130, 400, 200).Comes(.4f), Pic("❤️", 330, 300, 200).Comes(.6f)),
        Calls("Somebody very small lives here. Good morning, [shrimp]!", "squid, shark", "The shrimp cleans the big fish.", Place.UnderSea,
            Pic("🐠", -30, 0, 620).Mirrored(), Pic("shrimp laughs", 360, 60, 480), Pic("🧽", 200, 60, 200).Wobbles(20, .1f).Wobbles(20, .6f)),
        Calls("Clap, clap! Somebody grey is here. Hello, [seal]!", "dolphin, jellyfish", "The seal sings, but not very well.", Place.OpenSea,
            Pic(Doing("🦭", Pose.Hold, "🎤"), 50, -30, 820).Floating(), Pic("🎵", -330, 260, 200).Comes(.2f), Pic("🎶", 360, 330, 200).Comes(.4f)));

    /// <summary>
    /// Shows the five homes one by one, then asks for the animals to be dragged there on a map of
    /// the whole sea.
    /// </summary>
    public Node V7()
    {
        // Kept in a variable because its list of things is changed further down. isOneVSOne stays
        // on, so thing n belongs to place n.
        var part = new C5_L08_V7().Then("It's late! Bring them home.");
        // Animals and goals both come from homes, so their numbers agree, and the turtle must stay
        // last to leave them so. The questions go in another order: shrimp, dolphin, shark, seal,
        // octopus. A new home needs its index in that list too, or nobody asks for it.
        var scene = LookFirst.ThenDrag(part, Place.OpenSea,
        [.. homes.Select((h, i) => ("jun", h.Line, AtHome(i)))],
        [.. homes.Select(h => (h.Name, h.Picture)), ("turtle", "turtle swims")],
        WideSea,
        [.. homes.Select(h => LookFirst.Goal(h.Name,
            h.X, h.Y, 390, 370,
            Pic(h.Look, 0, 0, h.Size),
            Pic(h.Picture, h.Aside, h.Above, 390, new Springy())))],
        [.. new[] { 2, 0, 4, 3, 1 }.Select(i => Ask(
            $"The {homes[i].Name} wants to go to the {homes[i].Home}.",
            homes[i].Name,
            $"Not there! Look for the {homes[i].Home}."))]);
        // They wait on the sand themselves, large and without cards. Nobody asks for the turtle, so that the last one isn't alone.
        foreach (var (i, animal) in part.dragItemsList.Index())
        {
            // Six things, 318 apart, from -795 to 795. With another number of animals the row
            // would no longer be centred.
            animal.Parent!.Position = new(i * 318 - 795, -225);
            // The animal and its parent each have a shape, and both are made clear.
            foreach (var card in new[] { animal, animal.Parent! }) (card.Get<Shape>()!.Color, card.Get<Shape>()!.Shadow) = (Color.Clear, 0);
            // The first child is the picture. At 390 it is as large as the one shown in the goal.
            animal.Children[0].Size = new(390);
        }
        return scene;
    }
}
