/*
 * Builds the scenes of a lesson about a snowman whose carrot is gone in the morning, around five
 * winter words. The scenes share one kit of builders: Piece makes a part of a snowman, the list of
 * pieces gives the order, and small helpers make skiers, sledges and spots to find. Paint gives
 * names to a few drawings first, so that scenes can ask for them by name. Each scene is put
 * together from new nodes and then handed to Snowing, which adds snow, an hour and mostly scarves
 * to what is already in the tree. Things that go with a traveller or a question are driven by
 * small components that the scenes attach.
 */
namespace Kestova.Camps;

/// <summary>The snowman has a carrot for a nose, but only until the morning.</summary>
public sealed partial class C5_L20 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Snow day!", "⛄");

    /// <summary>
    /// Eight entries, as many as there are hosts and scenes V1 to V8, so a scene that is added or
    /// taken out needs a change in both lists. The scenes choose their backdrops themselves: V4
    /// plays on Place.Meadow, though the fourth entry here is Place.Mountains.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Farm,
        Place.Mountains,
        Place.Mountains,
        Place.Mountains,
        Place.LivingRoom,
        Place.Forest,
        Place.Mountains,
        Place.Street,
    ];

    /// <summary>
    /// In the same order as the scenes: the sixth, the owl, also asks the questions in V6, and the
    /// eighth, the fox, has the last word in V8.
    /// </summary>
    public override string[] Hosts => ["fox", "mei", "panda", "jun", "pip", "owl", "rabbit", "fox"];

    /// <summary>
    /// Words and scenes take the same picture from here, so what is learned looks like what is
    /// found later.
    /// </summary>
    const string Sledge = "🛷", Ice = "🧊", TheSkis = "🎿";

    /// <summary>
    /// The order and the names matter elsewhere. V2 finds its stops by these names and sets their
    /// halts by index, and V5 gives its retold sentences and its mishaps in the same order. The two
    /// sentences in which the penguin says "my" or "I" carry his name in a tag.
    /// </summary>
    public override Word[] Words =>
    [
        new("snowman", "⛄", "Let's make a snowman!"),
        new("snowflake", "❄️", "<by=penguin>A snowflake is falling on my nose."),
        new("sledge", Sledge, "Penguin is going down the hill on a sledge."),
        new("ice", Ice, "The ice is cold and hard."),
        new("skis", TheSkis, "<by=penguin>I have two skis on my feet."),
    ];

    public override Phrase[] Phrases => ["Let's make a snowman!", ("He has a carrot for a nose.", "🥕")];

    public override Phrase[] Tale => ["The snowman has a carrot for a nose.", ("In the morning the carrot is gone, and Rabbit says nothing at all.", "snowman")];

    /// <summary>
    /// The order counts in many places. The three balls come first, because V1 and V2 treat an
    /// index below 3 as a ball, and they lie behind what is put on them. The hat comes last,
    /// because V5 and V6 leave it out by dropping the last one. V8 also ties each index to an
    /// answer.
    /// </summary>
    static readonly string[] pieces = ["big ball", "ball", "head", "eyes", "nose", "buttons", "left arm", "right arm", "scarf", "hat"];

    /// <summary>
    /// The runtime calls this before other code of the module runs, so the names exist when a scene
    /// asks for them. For that it must stay static, without parameters and without a result. V3
    /// uses the snowy tummy, the carrot nose and the tall snowman; V1 uses the full mouth.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // What sticks to somebody who drives into a snowman.
        Sprite.Paint("snow on a tummy", () =>
        [
            Oval(0, -90, 590, 420, Color.White, "#AFCBEA"),
            Oval(0, 130, 450, 250, Color.White, "#BCD4EE"),
            Pill("stone", 0, 150, 34, 34, "#39435C"),
            Pill("stone", 0, 60, 34, 34, "#39435C"),
            Pill("stone", 0, -30, 34, 34, "#39435C"),
        ]);
        // Nose places itself on a snowman's head, at 50 410. At puts it back to the middle, or it
        // would lie far outside this picture of 130 by 130.
        Sprite.Paint("carrot nose", 256, () => Group("", 0, 0, 130, 130, Nose().At(0, 0)));
        // The cheeks differ in size, 136 and 160, so the mouth looks stuffed to one side. Mouth
        // and carrot come after them and so lie on top.
        Sprite.Paint("full mouth", 512, () => Group("", 0, 0, 400, 400,
            Cheek(-100, 136),
            Cheek(80, 160),
            Oval(-10, 12, 62, 42, "#7A2E44"),
            Pic("🥕", -50, -60, 205).Turned(188)));
        // Pieces are measured upwards from the feet at 0, but a picture is measured from its
        // middle. Moved down by 280, a snowman 560 high reaches from -280 to 280 and fits into the
        // 580.
        Sprite.Paint("tall snowman", 512, () => Group("", 0, 0, 580, 580,
            Group("snowman", 0, -280, 0, 0, All())));
    }

    /// <summary>
    /// The oval is a little flatter than wide, and the blush stays inside it: a size of 160 gives
    /// 160 by 144, with a blush of 136.
    /// </summary>
    static Node Cheek(float x, float size) => AsOne(Oval(x, 0, size, size * .9f, "#FAF7FF", "#CFC2E8"), Pic("blush", x, 2, size * .85f));

    /// <summary>
    /// Size is the whole width, and x and y are the middle. The shape takes no touches itself, so a
    /// ball doesn't get in the way of what it lies on. The name lets the same ball serve as a
    /// piece, a snowball or something that rolls.
    /// </summary>
    static Node Ball(string name, float x, float y, float size) => Group(name,
        x, y, size, size, new Shape { Oval = true, Bottom = "#95B5E0", Touchable = false });

    /// <summary>A piece of a snowman who is 560 high and stands on 0.</summary>
    static Node Piece(string name)
    {
        // The group sits at 0 0 and has no size, so the dots are given in the snowman's own
        // measure, from his feet: eyes at 436 lie on the head, whose middle is at 415.
        static Node Dots(string name, params IEnumerable<(float X, float Y, float Size)> dots) => Group(name,
            0, 0, 0, 0,
            dots.Select(d => Pill("stone", d.X, d.Y, d.Size, d.Size, "#39435C")));
        // Side is -1 for left and 1 for right, and it moves the arm out by 145. The two paths are
        // mirror images in a width of 150: 6 becomes 144, and 132 becomes 18. Whoever changes one
        // must change the other in the same way. In a path y grows downwards, so the hand at 22 is
        // higher than the shoulder at 78.
        static Node Arm(string name, int side)
        {
            var arm = Group(name,
                side * 145, 290, 150, 100,
                new Form(
                    side > 0 ? "M 6 78 L 132 22 M 92 39 L 98 8 M 92 39 L 128 54" : "M 144 78 L 18 22 M 58 39 L 52 8 M 58 39 L 22 54",
                    "#8A5A3C")
                { Edge = 11, Open = true, Touchable = false });
            return arm;
        }
        // The balls overlap so that no gap shows: the big one reaches up to 270, the next begins
        // at 187.5 and ends at 392.5, and the head begins at 340. The last case has no name of its
        // own: whatever isn't listed becomes a hat, without an error, so a new piece needs its
        // case above it.
        return name switch
        {
            "big ball" => Ball(name, 0, 130, 280),
            "ball" => Ball(name, 0, 290, 205),
            "head" => Ball(name, 0, 415, 150),
            "eyes" => Dots(name, (-26, 436, 18), (26, 436, 18)),
            "nose" => Nose(),
            "buttons" => Dots(name, (0, 330, 20), (0, 285, 20), (0, 240, 20)),
            "left arm" => Arm(name, -1),
            "right arm" => Arm(name, 1),
            "scarf" => Group(name, 0, 350, 0, 0, Flat("round", 0, 0, 148, 40, "#E5484D", 20), Flat("end", 42, -44, 40, 96, "#C9363C", 14)),
            _ => Group(name,
                0, 505, 0, 0,
                Flat("crown", 0, 22, 104, 84, "#2B2533", 14),
                Flat("band", 0, -4, 104, 20, "#E5305F", 2),
                Flat("brim", 0, -22, 164, 22, "#221D2A", 11)),
        };
    }

    /// <summary>
    /// Its place is in the snowman's measure, beside the middle of the head, and its tip points to
    /// the right. Whoever wants only the carrot has to set At afterwards.
    /// </summary>
    static Node Nose() => Group("nose", 50, 410, 110, 44,
        new Form("M 12 22 Q 130 34 244 66 Q 120 92 12 84 Q -8 54 12 22 Z", "#FF9A3D") { Bottom = "#EE7420", Touchable = false });

    /// <summary>A snowman with these pieces. He stands on the ground.</summary>
    static Node Snowman(float x, params IEnumerable<Node> made) => Group("snowman", x, Kit.Ground, 0, 0, made);

    /// <summary>
    /// Nodes are made only while somebody goes through the result, and going through it twice makes
    /// two sets. Without a nose it gives the other nine pieces in the same order, as the snowman in
    /// V1 has them in the morning.
    /// </summary>
    static IEnumerable<Node> All(bool hasNose = true) => pieces.Where(p => hasNose || p != "nose").Select(Piece);

    /// <summary>
    /// For a page with an hour of its own. The other Snowing only adds to a mood and takes nothing
    /// away, so an evening set here is still there after the whole scene has gone through it.
    /// </summary>
    static Backdrop Snowing(Place place, Mood hour) => new(place, Mood.Snow | hour);

    // All have warm scarves, but for Panda, who waits for his.
    static Node Snowing(Node scene, bool isWarm = true, Mood hour = Mood.Day)
    {
        // This reaches only what is below the scene now. A backdrop or a friend that is added
        // later gets neither snow nor scarf, so call it when the tree is complete.
        foreach (var place in scene.AllBelow<Backdrop>()) place.Mood |= Mood.Snow | hour;
        foreach (var friend in scene.AllBelow<Actor>())
            if (isWarm) friend.Clothes |= Clothes.Scarf;
        // The same node comes back, changed, so a call can be wrapped round a scene as it is
        // built.
        return scene;
    }

    /// <summary>Walls of a hut, log upon log.</summary>
    static IEnumerable<Node> Logs(float x, float width) =>
        Enumerable.Range(0, 10).Select(row => Box(x, 490 - row * 110, width, 116, 50, row % 2 == 0 ? "#D08B55" : "#C47F4B", "#96572F"));

    /// <summary>Somebody is seen through it, or looks out. What is inside counts from its middle.</summary>
    static Node FrostyWindow(float x, float y, float width, float height, params IEnumerable<IPiece?> seen) =>
        Window(x, y, width, height, "#FFF3DF", [.. seen, Stretched("frost", 0, 0, width, height)]);

    /// <summary>
    /// The light colours the picture to fit the hour of its page, such as a bluish one at night.
    /// Place and size stay the same, so the yard is known again from page to page.
    /// </summary>
    static Node Barn(Color light) => Grounds.Stretched("barn snow", 700, 50, 520, 544, light);

    // All happens in one yard: its hours pass.
    public Node V1() => Snowing(Story(
        ([("fox happy", "Look! Everything is white. It's a snow day!"), ("rabbit", "Let's make a snowman!")],
            Page(Place.LivingRoom,
            [
                .. Logs(0, 2000),
                FrostyWindow(260, 75, 1060, 690,
                    new Backdrop(Place.Farm),
                    Friend("rabbit", 620, Pose.Wave, .92f, -300, wears: "woolly-hat").Walks(120, 2).Does(Pose.Cheer, 4.2f),
                    Box(-190, 0, 26, 700, 6, "#FFF3DF", "#E3BE94")),
                Pic("scenery/candles", -560, 300, 290),
                Friend("fox", -560, Pose.Point, 1.5f, -700).Feels(Feeling.Happy),
            ])),
        ([("rabbit", "We need a very big ball. Push, Fox!"), ("fox", "And a small ball on top. Hop!")],
            Page(Place.Farm,
                Friend("fox", -1000, Pose.Push, 1.15f).AtIt().Moves(-330, Ground, .4f, 1.9f).Does(Pose.Cheer, 3.4f),
                Ball("ball", -700, Ground + 70, 370).Sized(.33f).Moves(40, Ground + 175, .4f, 1.9f).Grows(3, .4f, 1.9f),
                Friend("rabbit", 620, Pose.Clap, 1.05f),
                Ball("ball", 40, 760, 260).Moves(40, Ground + 440, 4, .7f).Sounds("fx:bounce", 4.6f))),
        ([("mei", "He has stones for eyes, and a hat on his head."), ("rabbit hungry", "And he has a carrot for a nose. What a nice carrot!")],
            Page(Snowing(Place.Farm, Mood.Evening),
                SnowyPlaces.Whole("evening glow"),
                Barn("#FFC2A6"),
                Snowman(60, pieces.Select((p, i) => i < 3 ? Piece(p) : Piece(p).Comes(p switch { "nose" => 4.6f, "hat" => 2, _ => .4f + i * .3f }))).Sized(1.25f),
                Friend("mei", -600, Pose.Point, 1.5f, -640),
                Friend("rabbit", 600).Does(Pose.Point, 4.4f).Feels(Feeling.Hungry, 4.4f))),
        ([("fox tired", "Good night, snowman! See you tomorrow."), ("rabbit hungry", "Good night, carrot!")],
            Page(Snowing(Place.Farm, Mood.Night),
                SnowyPlaces.Whole("northern lights"),
                Barn("#8C9AE0"),
                Snowman(0, All()),
                Friend("fox", -480, Pose.Wave).Walks(-1300, 2.4f),
                Friend("rabbit", 640, Pose.Wave).Feels(Feeling.Hungry, 4).Walks(330, 4.6f))),
        ([("fox scared", "Good morning! Oh no! His nose is gone!"), ("mei", "Who was here in the night?")],
            Page(Place.Farm,
                SnowyPlaces.Whole("morning glow"),
                Barn("#FFE9CC"),
                Friend("rabbit", 470, Pose.Stand, .42f, -215).Feels(Feeling.Chews).Walks(1300, 2.6f),
                Snowman(40, All(false)).At(40, -690).Sized(1.9f),
                Friend("fox", -1300, Pose.Stand, 1.3f, -560).Walks(-570).Does(Pose.Head, 1.6f).Feels(Feeling.Surprised, 2.2f),
                Friend("mei", 1350, Pose.Stand, 1.3f, -520, holds: "🔍").Walks(630, 3.2f))),
        ([("fox", "Rabbit, where is the carrot?"), ("mei laughs", "She isn't saying a word. Her mouth is full!")],
            Page(Place.Cave,
                SnowyPlaces.Whole("inside the igloo"),
                Pic("🏮", 90, 350, 230),
                Friend("fox", -660, Pose.Point, .85f, -260),
                Friend("mei", -360, Pose.Stand, .85f, -290).Does(Pose.Laugh, 2.4f),
                Friend("rabbit", 370, Pose.Stand, 2.1f, -810).Looks(-6, 0).OnFace(Pic("full mouth", 0, 0, 0).Grows(1.2f, 2.4f, .4f).Wobbles(5, 2.8f).Wobbles(5, 3.6f), .26f, 1.1f)))));

    // The penguin comes down the hill and over the pond, and whatever the lines tell happens to him on the way.
    public Node V2()
    {
        // Tour brings a finished way through the five words. What follows keeps its stops and its
        // traveller but replaces the pictures, and hangs everything else on how far the traveller
        // has come.
        var scene = Tour("🐧", Words);
        var part = scene.Get<IntroWay>()!;
        // This is the node that Tour moves along. Its x is the clock of the whole scene: the steps
        // below are places on the way and not seconds, so moving a stop in the trip means moving
        // the steps that belong to it.
        var penguin = part.roll!;
        (string Name, Vector2 From, Vector2 To)[] trip =
        [
            ("snowman", new(-540, 20), new(-515, 20)),
            ("snowflake", new(-440, 20), new(-410, 20)),
            ("sledge", new(-254, 78), new(126, -141)),
            ("ice", new(280, -290), new(350, -290)),
            ("skis", new(600, -280), new(630, -280)),
        ];
        // The index must fit the order of Words, for it chooses the place to change: the sledge
        // has i = 2 and so sets entry 5 of rollPos. The entries with even numbers stay as Tour has
        // made them.
        foreach (var (i, (name, from, to)) in trip.Index())
        {
            var stop = scene[name];
            // Only the pictures inside go. The stop itself must stay, because the tour still uses
            // it.
            stop.DestroyChildren();
            stop.Position = from;
            // During a word the penguin goes on from the stop to this halt, and that short way is
            // what lets things happen while the line is spoken. Only the sledge has a long one,
            // from -254 to 126.
            part.rollPos[2 * i + 1]._pos = scene.Add(Group("halt", to.X, to.Y, 0, 0));
        }

        // Steps must be in rising order, since the first one beyond the penguin is looked for. The
        // component writes position, angle and zoom in each frame, so a value set on the thing
        // itself doesn't last; put it on a parent or into the steps. The same node comes back,
        // ready to be added.
        Node With(Node thing, params Step[] way)
        {
            thing.Add(new InStepWith { who = penguin, way = way });
            return thing;
        }

        // The tour's own picture goes, because a friend who can take poses is put in below.
        penguin.Remove(penguin.Get<Picture>()!);
        (penguin.Position, penguin.Size, penguin.Pivot) = (trip[0].From, default, new(.5f));
        // These steps are offsets from the travelling node. He leans by -22 while he rides, and
        // between two steps it is blended: at x -292, halfway from -330 to -254, he is turned by
        // -11 and raised by 3.
        var walks = With(Friend("penguin", 0, Pose.Clap, .82f, 0), (-330, 0, 0, 0, 1), (-254, 0, 6, -22, 1), (126, 0, 6, -22, 1), (200, 0, 0, 0, 1));
        walks.Get<Actor>()!.IsCarried = true;
        // It sits on the friend's own node, because it looks for the Actor there. The last stretch
        // that has begun counts: at -430 he points up, surprised. The first begins at -9999 so
        // that one is found wherever he is; with none, Last would throw.
        walks.Add(new DoesOnTheWay
        {
            Traveller = penguin,
            Way =
            [
                (-9999, Pose.Clap, Feeling.Happy), (-500, Pose.Stand, Feeling.None), (-440, Pose.PointUp, Feeling.Surprised), (-412, Pose.Stand, Feeling.Laughs),
                (-300, Pose.SitOnTheGround, Feeling.Laughs), (150, Pose.Stand, Feeling.None),
                (230, Pose.SitOnTheGround, Feeling.Cries), (540, Pose.Stand, Feeling.None), (590, Pose.Cheer, Feeling.Proud),
            ],
        });
        penguin.Add(walks);
        penguin.ToFront();
        // Between -441 and -440 the size jumps from 0 to 1.6, so the flake is suddenly there when
        // he reaches its stop. From -418 to -330 its x equals the step's place, which keeps it
        // right above him as he walks. By -300 it has melted to nothing.
        scene.Add(With(Pic("crisp snowflake", 0, 0, 165),
            (-441, -340, 450, 0, 0), (-440, -340, 450, 0, 1.6f), (-418, -418, 312, 180, 1), (-410, -410, 312, 180, 1),
            (-330, -330, 312, 180, 1), (-300, -300, 320, 180, 0)));
        // These fall past him at the same time. The first appears at height 600, is at 300 when he
        // comes to -412, and has shrunk away at 0 when he comes to -300.
        foreach (var (x, y, size) in new[] { (-85, 300, 310), (130, 400, 210), (300, 180, 250) })
            scene.Add(With(Pic("crisp snowflake", 0, 0, size),
                (-441, x, y + 300, 0, 0), (-440, x, y + 300, 0, 1), (-412, x, y, 60, 1), (-380, x, y - 60, 70, 1), (-300, x, y - 300, 120, 0)));

        // The balls pop up at -539, -533 and -527, while he is at the first stop. The others
        // follow on his way to the next one, from the eyes at -486 to the hat at -438. Each piece
        // is made twice: one is shown, and the other only tells Popping where it belongs.
        var snowman = Group("snowman", -785, 18, 0, 0, pieces.Select((p, i) => With(Piece(p), Popping(Piece(p), i < 3 ? -539 + i * 6 : -510 + i * 8))));
        // The size is set on the group, because the steps write the zoom of the pieces themselves.
        snowman.Zoom = .64f;
        // It waits at its first step until he comes, and stays at its last when he goes on. Both
        // go 380 to the right and 219 down, which is a slope of 30 degrees, so the sledge is
        // turned by -30. Change the ride, and the trip, the steps and the angle must change
        // together.
        var sledge = Pic(Sledge, 0, 0, 260).Mirrored();
        // He lands hard.
        var cracks = Group("cracks", 0, 0, 0, 0, new[] { "-170 -16 L -250 14", "-90 26 L -150 52", "120 24 L 190 58", "160 -10 L 262 -2", "30 34 L 44 66" }
            .Select(way => Stroke($"M 0 6 L {way}", 6, "#FFFFFFD9")));
        const string den = "M -870 318 V 210 C -860 50 -400 50 -385 215 C -300 246 -160 232 -30 196 L 30 236 C -80 290 -240 318 -380 318 Z";
        // The same outline is used twice: a dark one with an edge of 44 and a light one with an
        // edge of 4 over it. What still shows of the first is the wall of the den.
        static Node Hollow(float edge, Color top, Color bottom) => new() { Pivot = new(0, 1), With = { new Form(den, top) { Bottom = bottom, Edge = edge, Touchable = false } } };
        // The den and its sleeper come after the snow of the hill, or the snow would cover them.
        // The cracks show between 279 and 280, just as he reaches the ice.
        return Snowing(scene.Lying(Group("hill", 0, 0, 0, 0,
        [
            SnowyPlaces.Whole("lake at sunset"),
            With(cracks, (279, 350, -296, 0, 0), (280, 350, -296, 0, 1)),
            Cut(
                "M -1100 -40 L -480 -40 Q -430 -40 -370 -18 L 90 252 Q 190 312 330 352 Q 520 400 1100 420 L 1100 700 L -1100 700 Z", 4, "#FFEDEA",
                "#C9A6DC"),
            snowman,
            // Who sleeps below the snow.
            Hollow(44, "#B4838A", "#7C5266"),
            Hollow(4, "#FFEDBE", "#F2B475"),
            Pic(Doing("bear", Pose.SleepInBed), -628, -186, 420),
            With(Group("sledge", 0, 0, 0, 0, sledge), (-254, -249, 43, -30, 1), (126, 131, -176, -30, 1)),
            With(Skis(1.3f), (600, 600, -286, 0, 1), (630, 630, -286, 0, 1)),
        ])));
    }

    /// <summary>Two skis that point to the right. Feet stand on 0.</summary>
    static Node Skis(float size) => AsOne(Ski(22, 14), Ski(-8, -8)).Sized(size);

    /// <summary>
    /// In a path y grows downwards, so the end at -30 bends up: that is the tip, on the right. A
    /// ski for somebody who goes left has to be turned round.
    /// </summary>
    static Node Ski(float x, float y) => Stroke("M -160 0 H 125 Q 158 0 172 -30", 17, "#FF6B4A", "#E23D3D").At(x, y);

    /// <summary>
    /// The skis grow with the skier, 1.5 times his size: .6 gives .9. Both are measured from the
    /// feet at 0, so one At moves them together.
    /// </summary>
    static Node Skier(string who, float size, Sprite? wears = null) => AsOne(Skis(size * 1.5f), Friend(who, 0, Pose.Knees, size, 0, wears: wears));

    /// <summary>
    /// It grows from nothing to full size over two units of the way. Both steps hold the resting
    /// place, as the component would otherwise move the piece to 0 0.
    /// </summary>
    static Step[] Popping(Node piece, float at) =>
        [(at, piece.Position.X, piece.Position.Y, 0, 0), (at + 2, piece.Position.X, piece.Position.Y, 0, 1)];

    // He drives into the snowman, and has everything on that was his.
    public Node V3()
    {
        // The directions name things by their pictures, so the names must be those that Paint has
        // given. Panda's first places follow the slope, 35 down for 160 to the right. At the end
        // the standing snowman goes, and his hat, belly and nose appear on Panda instead.
        var talk = Dialogue(
            ("fox", "What do you have on your feet, Panda?", "fox at 330, tall snowman at 730 -75 size 1.4, panda skis right at -650 -85"),
            ("panda happy skis at -490 -120", "These are my new skis. I'm very fast!"),
            ("fox", "And can you stop, too?", "panda skis at -330 -155"),
            ("panda scared skis at -150 -195", "Stop? No, I can't. Why?", "fox surprised"),
            ("fox scared eyes at -420", "Because there is a snowman!", "panda scared skis at 350 -280"),
            ("panda happy cheers at 560 -345", "Oh! Now there is a snow panda.",
                "tall snowman goes, panda wears 🎩, snow on a tummy at 560 -175 size 1, carrot nose at 590 108 size .42, fox at -200 laughs right"))
            .Behind(SnowyPlaces.Whole("steep slope"));
        talk["fox"].ToFront();
        // Indexes count from 0, so these go with the second, fourth and sixth child, where Panda
        // speaks. A line put in before them moves the close views to the wrong moments.
        talk.Children[1].Add(Near(-300, 170, 1.35f));
        talk.Children[3].Add(Near(90, 110, 1.25f));
        talk.Children[5].Add(Near(200, 60, 1.2f));
        return Snowing(talk);
    }

    /// <summary>While its page shows, one sees this place from close by.</summary>
    static Node Near(float x, float y, float zoom) => Group("near", x, y, 0, 0, Group("eye", 0, 0, 0, 0, new ComesNear { Zoom = zoom }));

    // Whoever is found has a mishap or a surprise, and stays: in the end the hill is full.
    public Node V4()
    {
        // The flakes fall to where rabbit, penguin and mei are, so the question about snowflakes
        // must come after those about sledges and skis, which bring these three back. The array
        // holds finished nodes, and the same ones go into the part and the scene; made anew, the
        // ones that are seen would not be the ones that are asked for.
        Node[] things =
        [
            Greeting(-790, -35, "mouse"), Greeting(770, -45, "duck"),
            Sliding(-490, 85, "rabbit", HeadFirst("rabbit", -490, -45)), Sliding(450, 85, "mei", InASnowball("mei", 450, -45)),
            Racing(-110, 130, "panda", panda => panda.Moves(325, 335, .3f, 1.1f).Turns(-360, .3f, 1.1f).Grows(.62f, .3f, 1.1f)),
            Racing(130, -205, "penguin", penguin => penguin.Moves(1250, -345, .2f, .7f).Moves(-1250, -345, .9f, .01f).Moves(130, -345, 1, .9f),
                ["🐥", "🐥", "🐥"]),
            Melting(-460, -270, "🐠", 1.5f), Melting(460, -270, "🐡", 1.9f),
            Falling(-300, 370, -490, 215), Falling(70, 330, 130, -10), Falling(700, 330, 450, 260),
        ];
        // Cards and things have the same order, and each card takes its name from its thing. A
        // question finds its answers by that name, so "sledge" has two and "snowflake" has three.
        var part = new MultiSelectPart
        {
            itemlist = things,
            items = [.. things.Select(t => new Card { _identifier = t.Name })],
            problems =
            [
                Ask("Let's go down the hill! Find all the sledges.", "sledge"),
                Ask("Who wants to be faster? Find all the skis.", "skis"),
                Ask("There is a fish in the ice! Find all the ice.", "ice"),
                Ask("They're falling and falling. Find all the snowflakes.", "snowflake"),
                Ask("Who is still here? Say hello to all the snowmen.", "snowman"),
            ],
        };
        // The things come last, so that they lie in front of the hill and the frozen pond.
        return On(Place.Meadow, Snowing(Scene(part,
        [
            new Backdrop(Place.Meadow),
            SnowyPlaces.Whole("northern lights"),
            .. new[] { (-900f, 420f), (-640, 300), (610, 290), (890, 430) }.Select(fir => Grounds.Stretched("fir snow", fir.Item1, fir.Item2 / 2 - 60, fir.Item2 * .64f, fir.Item2, "#8C9AE0")),
            Pic("🌙", 330, 385, 250),
            Cut("M -1000 70 C -640 0 -420 40 -60 20 C 300 0 560 10 1000 80 L 1000 700 L -1000 700 Z", 4, "#CBD4FF", "#7D8CDD"),
            Oval(0, -305, 1330, 250, "#E2F3FF", "#B9D4FF"),
            Oval(0, -309, 1300, 228, "#D3E6FF", "#8FB0EE"),
            .. things,
        ]), hour: Mood.Night));
    }

    static Node Shade(float x, float y, float width) => Oval(x, y, width, 46, "#8FB2DA80", "#8FB2DA80");

    // It lands on somebody's head, and the sky stays full of small ones.
    static Node Falling(float x, float y, float toX, float toY) => Spot("snowflake",
        x, y, 170, 170,
        Pic("bright snowflake", x, y, 215),
        [
            .. new[] { (-70, 30), (10, -60), (80, 40) }.Select((to, i) => Pic("bright snowflake", x, y, 90).Moves(x + to.Item1, y + to.Item2, .1f, .5f).Turns(180 * (i + 1), .1f, 3)),
            Pic("bright snowflake", x, y, 215).Moves(toX, toY, .1f, 1).Grows(.7f, .1f, 1).Turns(360, .1f, 1).Sounds("fx:bounce", 1.1f).Wobbles(15, 1.2f),
        ]);

    /// <summary>
    /// The sign of x sends a sledge out on its own side: from -490 it goes to -1250. It has left
    /// after .9, and what lands begins at 1, so nobody is seen twice.
    /// </summary>
    static Node Sliding(float x, float y, string who, Node lands) => Spot("sledge",
        x, y, 300, 290,
        OnASledge(who, x, y),
        OnASledge(who, x, y).Moves(MathF.Sign(x) * 1250, -330, .2f, .7f).Sounds("fx:whoosh", .2f),
        lands);

    /// <summary>
    /// Sledge and rider are placed from the middle of the group, so one move takes both along.
    /// </summary>
    static Node OnASledge(string who, float x, float y) =>
        Group("slides", x, y, 0, 0, Pic(Sledge, 0, -75, 270), Friend(who, 0, Pose.SitOnTheGround, .54f, -85).Feels(Feeling.Happy));

    /// <summary>Falls out of the sky, and only its feet look out of the snow.</summary>
    static Node HeadFirst(string who, float x, float y) => AsOne(
        Group("above the snow", x, y + 470, 420, 1000,
            new Mask(),
            Group("dives", 0, 600, 0, 0, AsOne(Friend(who, 0, Pose.Run, .6f, -230)).Turned(180))
                .Moves(0, -470, 1, .5f).Sounds("fx:bounce", 1.5f).Trembles(1.6f).Trembles(3.2f).Trembles(4.8f)).Meant(),
        Heap(x, y).Comes(1.4f));

    /// <summary>
    /// The middle oval comes last and hides where the outer two meet. In HeadFirst the heap also
    /// covers the lower edge of the mask, which is at y - 30, so the cut through the diver can't be
    /// seen.
    /// </summary>
    static Node Heap(float x, float y) => AsOne(
        Oval(x - 75, y - 12, 150, 120, "#F4F7FF", "#AEBBF0"),
        Oval(x + 75, y - 12, 150, 120, "#F4F7FF", "#AEBBF0"),
        Oval(x, y + 10, 190, 180, Color.White, "#AEBBF0"));

    /// <summary>Comes back as a ball with a head and feet.</summary>
    static Node InASnowball(string who, float x, float y) =>
        Group("rolls", 1300, y + 90, 0, 0, Friend(who, 0, Pose.Cheer, .6f, -145).Feels(Feeling.Laughs), Ball("ball", 0, -55, 165))
            .Moves(x, y + 70, 1, 1.1f).Turns(720, 1, 1.1f);

    /// <summary>
    /// The caller says how somebody races, and its moves are places in the scene: the penguin comes
    /// back to -345, which is his y of -205 less 140. Riders trail behind at -110, -185 and -260;
    /// without riders that group is empty.
    /// </summary>
    static Node Racing(float x, float y, string who, Func<Node, Node> races, params Sprite[] riders) => Spot("skis",
        x, y, 290, 300,
        Skier(who, .54f).At(x, y - 140),
        races(AsOne(Skier(who, .54f), AsOne(riders.Select((rider, i) => Pic(rider, -110 - i * 75, 45, 100)))).At(x, y - 140)).Sounds("fx:whoosh", .2f));

    /// <summary>Who has been in there all the time?</summary>
    static Node Greeting(float x, float y, string inside) => Spot("snowman",
        x, y, 280, 390,
        Half(x, y, [.. pieces.Select(Piece)]),
        Friend(inside, x, Pose.Cheer, .56f, y - 70, wears: "🎩").Feels(Feeling.Laughs).Moves(x, y - 20, .3f, .3f),
        Half(x, y, [.. pieces.Where(p => p is "big ball" or "ball" or "buttons" or "left arm" or "right arm").Select(Piece)]),
        Half(x, y, [AsOne(Piece("head"), Piece("eyes"), Piece("nose")).Moves(-MathF.Sign(x) * 190, -330, .1f, .6f).Sounds("fx:bounce", .6f)]));

    /// <summary>
    /// The group begins 195 below the middle, half the height of the spot, and at .68 a snowman of
    /// 560 is about 381 high, so he fills it. Greeting calls this three times: for the whole one,
    /// for the body in front of the friend, and for the head that flies off.
    /// </summary>
    static Node Half(float x, float y, Node[] made)
    {
        var snowman = Group("snowman", x, y - 195, 0, 0, made);
        snowman.Zoom = .68f;
        return snowman;
    }

    /// <summary>
    /// The ice shrinks to nothing by about .7, while the fish jumps up at .5 and is down again at
    /// 1.3. It begins to grow at 1, during the fall, and how much is up to the caller.
    /// </summary>
    static Node Melting(float x, float y, Sprite fish, float grows) => Spot("ice",
        x, y, 250, 250,
        Group("fish in ice", x, y, 0, 0, Shade(0, -104, 250), Pic(Ice, 0, 0, 250), Frozen(fish)),
        Group("melts", x, y, 0, 0,
            Oval(0, -75, 290, 84, "#BDEBFF", "#6CC4EE").Comes(.3f),
            Pic(Ice, 0, 0, 250).Grows(.05f, 0, .7f).Leaves(.7f),
            Pic(fish, 0, 0, 140).Moves(0, 190, .5f, .4f).Moves(0, 10, .9f, .4f).Grows(grows, 1, .7f).Wobbles(12, 1.7f).Wobbles(12, 2.6f)));

    /// <summary>
    /// The fish is drawn over the ice, and only because it is half clear does it seem to be inside.
    /// </summary>
    static Node Frozen(Sprite sprite)
    {
        var fish = Pic(sprite, 0, -10, 140);
        fish.Opacity = .6f;
        return fish;
    }

    // When all photos hang there, one is back in the warm room. What is found there happens once more, and goes wrong.
    public Node V5() => Snowing(TellAndAsk(Words.Retold(
        ("The snowman is wearing Grandpa's old hat.", "Who has Grandpa's old hat?"),
        ("Every snowflake has six arms.", "It has six arms, and it can fly. What is it?"),
        ("First we pull the sledge up the hill.", "What do we pull up the hill?"),
        ("Ice is water, but Bear can dance on it.", "It was water yesterday. What is it now?"),
        ("Panda's skis are longer than Panda.", "What is longer than Panda?")),
    [
        Page(Place.Farm,
            SnowyPlaces.Whole("morning glow"),
            Barn("#FFE9CC"),
            Snowman(-80, pieces[..^1].Select(Piece)).Sized(.86f),
            Friend("grandpa", 290, Pose.Stand, .8f).Does(Pose.Cheer, 1.9f),
            Piece("hat").At(290, 165).Sized(.86f).Moves(-80, 89, .9f, .8f)),
        Page(Snowing(Place.Meadow, Mood.Night),
        [
            Big("bright snowflake", 65, -120, 420),
            .. Enumerable.Range(0, 6).Select(i => (i, MathF.PI / 3 * i)).Select(a =>
                Text($"{a.i + 1}",
                    78,
                    65 + MathF.Sin(a.Item2) * 200,
                    -120 + MathF.Cos(a.Item2) * 200,
                    100, 100, Color.Yellow, weight: 800).Comes(.2f + a.i * .28f)),
        ]),
        Page(Place.Mountains,
            SnowyPlaces.Whole("lake at sunset"),
            Cut("M -1000 400 L 1000 -60 L 1000 600 L -1000 600 Z", 4, "#FFEDEA", "#C9A6DC"),
            Group("pulling", -160, -110, 0, 0,
                Pic(Sledge, -190, -75, 250).Turned(13),
                Pic("🐭", -200, 10, 130).Turned(13),
                Friend("rabbit", 110, Pose.Pull, .66f, -90).AtIt()).Moves(60, -60, .2f, 2.2f)),
        Page(Snowing(Place.Meadow, Mood.Night),
            SnowyPlaces.Whole("northern lights"),
            Oval(70, -300, 780, 130, "#E2F3FF", "#B9D4FF"),
            Oval(70, -302, 740, 106, "#D3E6FF", "#8FB0EE"),
            Friend("bear", 70, Pose.Dance, .72f, -310)),
        Page(Place.Mountains,
            SnowyPlaces.Whole("steep slope"),
            Big(TheSkis, 215, -110, 490),
            Friend("panda", -70, Pose.PointUp, .56f).Feels(Feeling.Surprised).Looks(8, -4))
    ],
    [.. Mishaps()]));

    /// <summary>
    /// Gives one page for each word, in the order of Words, so a page that is moved would go with
    /// another word. V5 spreads the result into a list at once, which makes each page a single
    /// time.
    /// </summary>
    static IEnumerable<Node> Mishaps()
    {
        // He likes it warm, too.
        yield return Page(Place.LivingRoom, Mood.Evening,
            Pic("armchair", 130, -120, 860),
            Snowman(130, All()).Sized(1.2f).At(130, -330).Wobbles(4, .6f),
            Pic("☕", 330, 10, 170).Bobs(-110, 90, 1, .5f),
            Friend("grandpa", -560, Pose.Head, 1.5f, -640).Feels(Feeling.Surprised)).Calm();
        // Nine flakes fly out over half a circle, from right to left: the fifth, with i = 4, goes
        // straight up to 720. They appear at 1.8, just after the sneeze at 1.7.
        yield return Page(Place.LivingRoom, Mood.Evening,
        [
            Friend("bear", 0, Pose.Stand, 1.9f, -800).Feels(Feeling.Surprised).Looks(0, 8).Does(Pose.Sneeze, 1.7f).Feels(Feeling.Sneezes, 1.7f)
                .OnFace(Pic("crisp snowflake", 0, 0, 0), .19f, .42f),
            .. Enumerable.Range(0, 9).Select(i => MathF.PI * i / 8).Select(turn =>
                Pic("crisp snowflake", 0, 0, 230).Appears(1.8f).Moves(MathF.Cos(turn) * 1200, 20 + MathF.Sin(turn) * 700, 1.8f, .6f)),
        ]).Calm();
        // The snow rises by 600 over 2000, a slope of .3 or 16.7 degrees, and the group is turned
        // by that. Both moves keep to it: 120 to the right and 36 up, then 1960 back and 588 down.
        // Another slope needs new numbers in all three.
        yield return Page(Place.Mountains,
            SnowyPlaces.Whole("slope at dusk"),
            Cut("M -1000 420 L 1000 -180 L 1000 600 L -1000 600 Z", 4, "#DCDFFF", "#8F97E0"),
            Group("too heavy", -60, -90, 0, 0,
                Pic(Sledge, 0, -40, 560),
                Friend("🦛", 0, Pose.Sit, 1.1f, -30).Feels(Feeling.Happy),
                Friend("mouse", 430, Pose.Pull, .8f, -110).AtIt()).Turned(16.7f).Moves(60, -54, .1f, 1.1f).Moves(-1900, -642, 1.5f, 1).Sounds("fx:whoosh", 1.5f));
        yield return Page(Place.Bathroom,
            Pic("🛁", 60, -150, 900),
            Pic(Ice, -120, -75, 240),
            Pic(Ice, 240, -75, 240),
            Pic(Ice, 60, -85, 260),
            Friend("penguin", 60, Pose.Dance, .95f, 10).Feels(Feeling.Laughs),
            Friend("fox", -640, Pose.Head, 1.3f, -560).Feels(Feeling.Surprised)).Calm();
        // The group's own point is low down, with the skis 440 above it. So the turn by -80 swings
        // them over like a felled tree, and the sound comes at 2.1, when the turn of .6 that began
        // at 1.5 ends.
        yield return Page(Place.Mountains,
            SnowyPlaces.Whole("steep slope"),
            Group("too long", 160, -420, 0, 0,
                Pic(TheSkis, 0, 440, 900),
                Friend("panda", -100, Pose.Jump, .62f, 525).Feels(Feeling.Scared)).Wobbles(7, .3f, .35f).Turns(-80, 1.5f, .6f).Sounds("fx:bounce", 2.1f));
    }

    // The snow has something for everybody.
    public Node V6()
    {
        static Backdrop Snow(Mood hour) => new(Place.Snow, hour);
        // Inside V6 this hides the snowman of the class, and its parameter hides the list of
        // pieces. It gives the same size and place on each call, so a hat made alone fits the body
        // made without one and can bob by itself.
        Node Snowman(params IEnumerable<Node> pieces) => AsOne(pieces).Sized(1.15f).At(-200, -420);
        // The word in brackets is the one to be read, and the names after the sentence are the
        // wrong choices. The first picture shows how things are before, the others what comes of
        // the answer.
        return Snowing(AskOnPages(Place.Snow, "owl",
            ToRead("Two balls of snow, a carrot and a scarf! It's a [snowman].", "sledge, ice", "Good morning, Snowman! Nice hat!", new(Place.Garden, Mood.Snow | Mood.Evening), 1.3f,
                AsOne(Oval(-560, -240, 380, 380, "#FFFFFF", "#CFE0F4"), Oval(-190, -290, 280, 280, "#FFFFFF", "#CFE0F4"), Pic("🥕", 100, -290, 290), Pic("🧣", 380, -285, 290)), Snowman(All().SkipLast(1)), Snowman(Piece("hat")).Bobs(0, 120, .2f), Friend("owl", -680, Pose.Clap, 1, Feet)),
            ToRead("Bear is opening his mouth. He's catching a [snowflake]!", "skis, snowman", "Mmm! The snowflake doesn't taste of anything.", new(Place.Forest, Mood.Snow), 1.5f,
                Friend("bear", -230, Pose.PointUp, 1.35f, Feet).Feels(Feeling.Hungry),
                Friend("bear", -230, Pose.PointUp, 1.35f, Feet).Feels(Feeling.Yummy).OnFace(Pic("crisp snowflake", 0, 0, 0), .42f, .4f), Pic("crisp snowflake", 220, 260, 400).Comes(.1f)),
            ToRead("Elephant is too tired to walk. Take the [sledge]!", "snowflake, ice", "The sledge has room for three.", Snow(Mood.Evening), 1.2f,
                Friend("🐘", -230, Pose.Stand, 2.1f, Feet).Feels(Feeling.Tired),
                AsOne(Pic(Sledge, -200, -250, 760).Floating(), Friend("🐘", -200, Pose.Sit, 1.15f, -240).Feels(Feeling.Happy),
                    Friend("mouse", -480, Pose.SitOnTheGround, .8f, -210), Friend("rabbit", 80, Pose.SitOnTheGround, .75f, -210)).Sized(.82f).At(-60, 50).Moves(30, 50, .2f, 1.2f)),
            ToRead("The ducks want to swim, but the lake is hard. It's [ice]!", "skis, sledge", "Two ducks are dancing on the ice.", new(Place.Park, Mood.Snow), 1.3f,
                AsOne(Oval(-200, -380, 1300, 200, "#E8FAFF", "#9FDCF7"), Friend("duck", -430, Pose.Think, 1.1f, Feet), Friend("duck", 60, Pose.Shrug, 1.1f, Feet)),
                Oval(-200, -380, 1300, 200, "#E8FAFF", "#9FDCF7"), Friend("duck", -430, Pose.Dance, 1.15f, Feet).Feels(Feeling.Laughs), Friend("duck", 60, Pose.Dance, 1.15f, Feet).Feels(Feeling.Laughs).FacingRight()),
            ToRead("Everybody is too fast for Snail! Give her some [skis]!", "snowman, snowflake", "Two skis? Snail has only one foot!", new(Place.Mountains, Mood.Snow), 1.2f,
                Friend("snail", -230, Pose.Stand, 1.7f, Feet).Feels(Feeling.Sad),
                AsOne(Ski(0, 0).Sized(3).At(-200, -385), Friend("snail", -200, Pose.Cheer, 1.6f, -370).Floating().FacingRight()).Moves(170, 0, .2f, 1.2f))), hour: Mood.Day);
    }

    static Node FullSledge() => AsOne(Pic(Sledge, 0, -75, 300), Riders());

    /// <summary>
    /// Kept apart from the sledge, so that V8 can let them get on later. The duck comes last and
    /// sits in front, in the middle.
    /// </summary>
    static Node Riders() => AsOne(
        Friend("mouse", -95, Pose.SitOnTheGround, .4f, -70).Feels(Feeling.Happy),
        Friend("rabbit", 95, Pose.SitOnTheGround, .4f, -70).Feels(Feeling.Happy),
        Friend("duck", 0, Pose.SitOnTheGround, .4f, -75).Feels(Feeling.Laughs));

    // He has on at once what the child has read, and then he's off.
    public Node V7()
    {
        (string Word, string Line, string Reply)[] lacks =
        [
            ("boots", "Panda's feet are wet.", "Now his feet are dry."),
            ("gloves", "Brr! His hands are cold.", "His new gloves are purple."),
            ("scarf", "His neck is cold.", "That's nice and warm."),
            ("hat", "Snow is falling on his head.", "What a funny hat!"),
            ("skis", "Let's go down the hill!", "Whee! Goodbye, Panda!"),
        ];
        // They have come without scarves, but his is long enough for three.
        var (rabbit, mouse) = (Friend("rabbit", 560, Pose.Wave, .9f), Friend("mouse", 810, Pose.Wave, .95f));
        // What else happens when a thing is put on. Each word but the last needs an entry, for
        // they are looked up by name when the panda is built, and a missing one throws.
        var besides = new Dictionary<string, Node>
        {
            ["boots"] = AsOne(new[] { -190, 190 }.Select(x => Pic("💦", x, -270, 190).Comes(.4f).Leaves(2.6f))),
            ["gloves"] = AsOne(Ball("snowball", 90, -20, 90).Moves(478, 40, .6f, .3f).Grows(2.2f, .6f, .3f).Sounds("fx:bounce", .9f).Leaves(2.8f)),
            ["scarf"] = LongScarf(),
            ["hat"] = Pic("🐥", -15, 450, 130).Comes(.6f).Wobbles(14, 1).Wobbles(14, 1.8f),
        };
        // Comes without clothes, and Dresses puts them on him one by one. He isn't the one who
        // skis away.
        var waits = Friend("panda", 0, Pose.Stand, 1.1f, -340).Feels(Feeling.Worried);
        // Far below one still sees him.
        static Node Races(Node who, float x, float at) => who.Moves(x, -165, at, 1.4f).Grows(.3f, at, 1.4f).Sounds("fx:whoosh", at);
        // A second Panda, who takes the place of the first at the last answer. He must wear what
        // the first has been given by then: the hat here, the rest just below.
        var goes = Races(Skier("panda", 1.1f, "woolly-hat").At(0, -340), 230, 1.1f);
        // The friends set off after Panda, at 1.5 and 1.8, and begin to fall as they are pulled.
        // They get their scarves here by hand, because this scene goes through Snowing without
        // any.
        Node Pulled(string who, float from, float size, float to, float at) =>
            Races(AsOne(Friend(who, 0, Pose.Cheer, size, 0).Wears(Clothes.Scarf).Feels(Feeling.Laughs).Does(Pose.Fall, at)).At(from, Ground), to, at);
        goes.AllBelow<Actor>().First().Node.Wears(Clothes.Boots | Clothes.Gloves | Clothes.Scarf).Feels(Feeling.Happy);
        // The tracks begin 26 apart, at -20 and 6, and end 13 apart, at 218 and 231, so they seem
        // to run into the distance.
        var track = AsOne(new[] { 0, 26 }.Select(x => Stroke($"M {x - 20} 350 C {x + 60} 300 {x + 30} 230 {218 + x / 2} 172", 7, "#7C86D4")));
        // One state follows the other in the order of lacks. The last one also takes away what
        // stood there before, through Instead, and so needs a long scarf of its own, which goes at
        // 1.2, just after Panda has started.
        var panda = Group("panda", 60, 0, 520, 700,
        [
            new Shape { Color = Color.Clear },
            waits,
            .. lacks[..^1].Select(l => Later(Group(l.Word, 0, 0, 0, 0, new Dresses { Who = waits, Thing = l.Word }, besides[l.Word]))),
            Later(Group("skis", 0, 0, 0, 0,
            [
                .. new[] { waits, rabbit, mouse, besides["scarf"], besides["hat"] }.Select(old => Group("", 0, 0, 0, 0, new Instead { of = old })),
                track.Comes(1.6f),
                goes,
                Pulled("rabbit", 500, .9f, 130, 1.5f),
                Pulled("mouse", 750, .95f, 40, 1.8f),
                LongScarf().Leaves(1.2f),
            ])),
        ]);
        // Sorted by letter, so the cards don't give away the order of the questions: the hat comes
        // before the scarf here and after it there.
        string[] order = [.. lacks.Select(l => l.Word).Order()];
        // Two orders meet here. Cards and their nodes follow the sorted words, while questions,
        // replies and clips follow lacks. Within each of the two, the lists must keep the same
        // order.
        var part = new WantedWords
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            dragItems = [.. order.Select(word => new Card { _identifier = word })],
            dragItemList = [.. order.Select(word => DragCard(word, 370, 132))],
            problems = [.. lacks.Select(l => Wanted.AskFor(l.Word, l.Line, "panda"))],
            replies = [.. lacks.Select(l => l.Reply)],
            replyClips = Spoken(lacks.Select(l => l.Reply)),
        };
        foreach (var card in part.dragItemList) card["face"]["text"].Get<Label>()!.FontSize = 80;
        PlacesFor(part, panda);
        // One looks at what is cold.
        var outside = AsOne(SnowyPlaces.Whole("slope at dusk"), rabbit, mouse, panda);
        // Moves and scales the whole outside when its question comes. For the wet feet it goes up
        // by 80 to bring them into view. The last question sets zoom 1 and 0 0 again, so that the
        // whole slope is seen for the ride.
        Node Near(float zoom, float x, float y) => AsOne(new ComesUp { Picture = outside, Zoom = zoom, At = new(x, y) });
        // The hut, its window and the cards aren't part of what is moved, so they stay still while
        // the view comes closer. The flakes of the fourth question take seven columns in mixed
        // order, 0 3 6 2 5 1 4, and stop at 350 in the middle and 284 at the edges, like the top
        // of a head. Scarves are left out, or Panda would have his before he asks.
        return On(Place.Mountains, Snowing(Scene(part,
        [
            new Backdrop(Place.Mountains),
            outside,
            WithEachQuestion(Near(1.15f, -135, 80), Near(1.15f, -135, -5), Near(1.15f, -130, 30), AsOne(Near(1.12f, -100, 10), AsOne(Enumerable.Range(0, 14).Select(i => Pic("crisp snowflake", -130 + i * 3 % 7 * 45, 640, 100).Moves(-130 + i * 3 % 7 * 45, 350 - MathF.Abs(i * 3 % 7 - 3) * 22, .3f + i * .4f, 1.2f).Leaves(2.2f + i * .4f)))), Near(1, 0, 0)),
            .. Logs(-690, 560),
            Oval(-700, -500, 760, 200, "#DADCFF", "#9AA2EA"),
            FrostyWindow(-610, 20, 340, 600,
                Box(0, 0, 340, 600, 0, "#FFE39A", "#FFB45E"),
                Friend("bear", 0, Pose.Wave, .8f, -310).Feels(Feeling.Happy)),
            .. part.dragItemList.Select((card, i) => Group("nailed on", -610, 312 - i * 147, card.Width, card.Height, card)),
        ]), isWarm: false));
    }

    /// <summary>From Panda's neck round those of Rabbit and Mouse.</summary>
    static Node LongScarf() => AsOne(
        Stroke("M 45 5 Q 260 190 485 84 Q 620 190 749 128 L 785 250", 54, "#E5263F", "#B8142F"),
        Oval(485, -76, 170, 62, "#F0384F", "#C21A35"),
        Oval(749, -120, 170, 62, "#F0384F", "#C21A35"));
}
