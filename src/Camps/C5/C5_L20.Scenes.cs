/*
 * Builds the eight screens of a snow lesson, from a picture story and a sledge tour to games of
 * finding, dressing and reading. V1 to V8 each put together a node tree of their own and pass it
 * through Snowing, which adds the falling snow and, unless told not to, the scarves. They share
 * two read-only tables: words, whose order and texts several screens rely on, and pieces, from
 * which Piece, All and Snowman make the same snowman in different states. Paint runs at module
 * load and registers the pictures that the script in V3 calls by name.
 */
using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>The snowman has a carrot for a nose, but only until the morning.</summary>
public sealed class C5_L20 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Snow day!", "⛄");

    /// <summary>
    /// Eight entries, as many as there are Hosts and methods V1 to V8. Keep the three in step when
    /// a screen is added or moved.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Snow,
        Place.Snow,
        Place.Mountains,
        Place.Snow,
        Place.Mountains,
        Place.Forest,
        Place.Snow,
        Place.Snow,
    ];

    public override string[] Hosts => ["fox", "mei", "panda", "jun", "pip", "owl", "rabbit", "fox"];

    /// <summary>
    /// The order matters: V5 and V6 retell these words by position, so their sentences and pictures
    /// have to come in the same order. The first text of each is also a key, by which V2 finds the
    /// stops of the tour and V8 names its right answers.
    /// </summary>
    static readonly Word[] words =
    [
        new("snowman", "⛄", "Let's make a snowman!", "Who has a carrot for a nose?"),
        new("snowflake", "❄️", "A snowflake falls on my nose.", "What falls from the sky in winter?"),
        new("sledge", "🛷", "We go down the hill on a sledge.", "We sit on it and go down the hill. What is it?"),
        new("ice", "🧊", "The ice is cold and hard.", "The water is very cold, and now it's hard. What is it?"),
        new("skis", "🎿", "I have two skis on my feet.", "They are long, and we have them on our feet. What are they?"),
    ];

    /// <summary>
    /// The order is relied on in three ways. The first three are the balls, which V1 and V2 treat
    /// apart with i &lt; 3; the hat is last, so that pieces[..^1] is a snowman without a hat; and
    /// later pieces are added after the ones they sit on. Each name here but the hat has its own
    /// case in Piece.
    /// </summary>
    static readonly string[] pieces = ["big ball", "ball", "head", "eyes", "nose", "buttons", "left arm", "right arm", "scarf", "hat"];

    /// <summary>
    /// The runtime calls this once when the module is loaded, so the pictures have their names
    /// before a screen asks for them. The names must stay letter for letter as V3 writes them in
    /// its script.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // What sticks to somebody who drives into a snowman.
        Sprite.Paint("snow on a tummy", () =>
        [
            Scenic.Oval(0, -90, 590, 420, Color.White, "#AFCBEA"),
            Scenic.Oval(0, 130, 450, 250, Color.White, "#BCD4EE"),
            Pill("stone", 0, 150, 34, 34, "#39435C"),
            Pill("stone", 0, 60, 34, 34, "#39435C"),
            Pill("stone", 0, -30, 34, 34, "#39435C"),
        ]);
        // In a snowman the nose sits at 50, 410. Here it is moved to 0, 0, or it would lie far
        // outside its own picture of 130 by 130.
        Sprite.Paint("carrot nose", 256, () => Group("", 0, 0, 130, 130, Nose().At(0, 0)));
        // A snowman stands on 0 and is about 560 high, so lowering him by 280 brings his middle to
        // the middle of the picture. The hat reaches 505 + 22 + 42 = 569, which becomes 289 and
        // just stays within the upper half of 580.
        Sprite.Paint("tall snowman", 512, () => Group("", 0, 0, 580, 580,
            Group("snowman", 0, -280, 0, 0, All())));
    }

    /// <summary>
    /// The position is the middle of the ball, not its foot. Piece uses this for the three balls of
    /// a snowman, and V1 also uses it for the loose balls that are rolled and dropped.
    /// </summary>
    static Node Ball(string name, float x, float y, float size) => Group(name,
        x, y, size, size, new Shape { Oval = true, Bottom = "#95B5E0", Touchable = false });

    /// <summary>A piece of a snowman who is 560 high and stands on 0.</summary>
    static Node Piece(string name)
    {
        // The group stays at 0, 0 without a size, so the dots are given in the snowman's own
        // coordinates and can be compared directly with the balls: the eyes at 436 lie on the
        // head, whose middle is 415.
        static Node Dots(string name, params IEnumerable<(float X, float Y, float Size)> dots) => Group(name,
            0, 0, 0, 0,
            dots.Select(d => Pill("stone", d.X, d.Y, d.Size, d.Size, "#39435C")));
        // The side is -1 for left and 1 for right. It sets the arm 145 to that side and chooses
        // the path; the two paths mirror each other in a width of 150, so an x of 6 in one is 144
        // in the other. Change both together.
        static Node Arm(string name, int side)
        {
            var arm = Group(name,
                side * 145, 290, 150, 100,
                new Form(
                    side > 0 ? "M 6 78 L 132 22 M 92 39 L 98 8 M 92 39 L 128 54" : "M 144 78 L 18 22 M 58 39 L 52 8 M 58 39 L 22 54",
                    "#8A5A3C") { Edge = 11, Open = true, Touchable = false });
            return arm;
        }
        // The hat is the default case, so a misspelt name gives a second hat and no error. The
        // heights overlap on purpose of the drawing: the big ball reaches 130 + 140 = 270, while
        // the ball on it begins at about 187.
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
    /// Kept apart from Piece because the picture of the carrot nose needs it too, at another place.
    /// </summary>
    static Node Nose() => Group("nose", 50, 410, 110, 44,
        new Form("M 12 22 Q 130 34 244 66 Q 120 92 12 84 Q -8 54 12 22 Z", "#FF9A3D") { Bottom = "#EE7420", Touchable = false });

    /// <summary>A snowman with these pieces. He stands on the ground.</summary>
    static Node Snowman(float x, params IEnumerable<Node> made) => Group("snowman", x, Kit.Ground, 0, 0, made);

    /// <summary>
    /// Makes new nodes each time it is enumerated, in the order of pieces. With false only the nose
    /// is left out, which is how the snowman looks in V1 after the night.
    /// </summary>
    static IEnumerable<Node> All(bool hasNose = true) => pieces.Where(p => hasNose || p != "nose").Select(Piece);

    /// <summary>
    /// Joins the snow to the hour as flags, so that a night page keeps its night. The other Snowing
    /// may set the same flag again, which changes nothing.
    /// </summary>
    static Backdrop Snowing(Place place, Mood hour = Mood.Day) => new(place, Mood.Snow | hour);

    // All have warm scarves, but for Panda, who waits for his.
    static Node Snowing(Node scene, bool isWarm = true)
    {
        // Reaches only what is already in the tree, so the call has to come after the scene is
        // complete. Adding the flag instead of assigning it keeps the hour of the backdrop.
        foreach (var place in scene.AllBelow<Backdrop>()) place.Mood |= Mood.Snow;
        // The scarf is added to whatever a friend already wears. With isWarm false the clothes
        // stay as the scene set them.
        foreach (var friend in scene.AllBelow<Actor>())
            if (isWarm) friend.Clothes |= Clothes.Scarf;
        return scene;
    }

    /// <summary>
    /// The times on a page belong together. On the second page the fox and the ball both set off at
    /// .4 for 1.9 seconds, so he seems to push it, and the ball grows from 300 × .33 = 99 to about
    /// its full 300 while its middle rises to stay on the snow. On the third page the balls are
    /// there at once, piece i comes at .4 + i × .35, so the hat at 3.55, and the nose waits until
    /// 4.6, just after the rabbit points and gets hungry at 4.4.
    /// </summary>
    public Node V1() => Snowing(Story(
        ([("fox happy", "Look! Everything is white. It's a snow day!"), ("rabbit", "Let's make a snowman!")],
            Page(Snowing(Place.Snow),
                Pic("snowy-fir", 790, 0, 470),
                Pic("snowy-fir", 560, 10, 330),
                Big("mountain-hut", -600, 10, 680),
                Friend("fox", -560, Pose.Run).Walks(-120).Does(Pose.Jump, 1.4f),
                Friend("rabbit", 1150, wears: "woolly-hat").Walks(360, 1.5f).Does(Pose.Cheer, 4.2f))),
        ([("rabbit", "We need a very big ball. Push, Fox!"), ("fox", "And a small ball on top. Hop!")],
            Page(Snowing(Place.Snow),
                Pic("igloo", -560, -70, 400),
                Friend("fox", -900, Pose.Push).AtIt().Moves(-130, Ground, .4f, 1.9f).Does(Pose.Cheer, 3.4f),
                Ball("ball", -640, Ground + 55, 300).Sized(.33f).Moves(180, Ground + 140, .4f, 1.9f).Grows(3, .4f, 1.9f),
                Friend("rabbit", 640, Pose.Clap),
                Ball("ball", 180, 700, 215).Moves(180, Ground + 355, 4, .7f).Sounds("fx:bounce", 4.6f))),
        ([("mei", "He has stones for eyes, and a hat on his head."), ("rabbit hungry", "And he has a carrot for a nose. What a nice carrot!")],
            Page(Snowing(Place.Snow),
                Pic("igloo", 370, -90, 330),
                Friend("mei", -620, Pose.Point),
                Snowman(0, pieces.Select((p, i) => i < 3 ? Piece(p) : Piece(p).Comes(p == "nose" ? 4.6f : .4f + i * .35f))),
                Friend("rabbit", 560, Pose.Stand).Does(Pose.Point, 4.4f).Feels(Feeling.Hungry, 4.4f))),
        ([("fox tired", "Good night, snowman! See you tomorrow."), ("rabbit hungry", "Good night, carrot!")],
            Page(Snowing(Place.Snow, Mood.Night),
                Pic("igloo", 370, -90, 330),
                Pic("🌕", 650, 330, 170),
                Snowman(0, All()),
                Friend("fox", -480, Pose.Wave).Walks(-1300, 2.4f),
                Friend("rabbit", 640, Pose.Wave).Feels(Feeling.Hungry, 4).Walks(300, 4.6f))),
        ([("fox scared", "Good morning! Oh no! His nose is gone!"), ("mei", "Who was here in the night?")],
            Page(Snowing(Place.Snow),
                Pic("igloo", 470, -90, 330),
                Snowman(100, All(false)),
                Friend("fox", -1200).Walks(-330).Does(Pose.Head, 2.2f).Feels(Feeling.Surprised, 2.2f),
                Pic("🐾", 330, -320, 130),
                Pic("🐾", 520, -335, 130),
                Friend("mei", 1200).Walks(690, .4f).Does(Pose.Kneel, 3.2f))),
        ([("fox", "Rabbit, where is the carrot?"), ("mei laughs", "She says nothing. Her mouth is full!")],
            Page(Snowing(Place.Snow),
                Friend("fox", -700, Pose.Point),
                Friend("mei", -380, Pose.Stand).Does(Pose.Laugh, 2.4f),
                Snowman(715, All(false)),
                Friend("rabbit", 200, Pose.Stand, 1.4f).Feels(Feeling.Chews).Looks(5, -6),
                Big("🌿", 430, -300, 130).Comes(1.2f)))));

    // The penguin comes down the hill and over the pond, and whatever the lines tell happens to him on the way.
    public Node V2()
    {
        // Tour gives the scene, its stops and the node that travels. What follows moves the stops,
        // empties them and puts its own hill and figures in, so each name in trip must be the text
        // of one of the words.
        var scene = Tour("🐧", words);
        var part = scene.Get<IntroWay>()!;
        var penguin = part.roll!;
        (string Name, Vector2 From, Vector2 To)[] trip =
        [
            ("snowman", new(-540, 20), new(-515, 20)),
            ("snowflake", new(-440, 20), new(-410, 20)),
            ("sledge", new(-254, 78), new(126, -141)),
            ("ice", new(280, -290), new(350, -290)),
            ("skis", new(600, -280), new(630, -280)),
        ];
        // Each stop goes to From, and the odd entry 2 × i + 1 of the way becomes a new halt at To.
        // Five stops write the entries 1, 3, 5, 7 and 9, so the way needs at least ten; the even
        // ones stay as Tour left them. For the sledge the two points are 380 apart across and 219
        // down, a slope of about 30 degrees, which is that of the hill and of the sledge.
        foreach (var (i, (name, from, to)) in trip.Index())
        {
            var stop = scene[name];
            // The stop remains as a place on the way, but its own contents go, because the hill
            // shows the things in its own manner.
            stop.DestroyChildren();
            stop.Position = from;
            part.rollPos[2 * i + 1]._pos = scene.Add(Group("halt", to.X, to.Y, 0, 0));
        }

        // Ties a thing to the penguin's progress instead of to the clock. A step holds the
        // penguin's x, then the x, y, turn and scale that the thing has there, so a pause of the
        // penguin is a pause for everything else too.
        Node With(Node thing, params Step[] way)
        {
            thing.Add(new InStepWith { who = penguin, way = way });
            return thing;
        }

        // The traveller becomes a bare point without picture or size. The penguin seen on the
        // screen is a friend added below it, who can change his pose.
        penguin.Remove(penguin.Get<Picture>()!);
        (penguin.Position, penguin.Size, penguin.Pivot) = (trip[0].From, default, new(.5f));
        // He leans by 22 degrees and is raised by 6 exactly from -254 to 126, the two ends of the
        // sledge ride, and is upright again by 200.
        var walks = With(Friend("penguin", 0, Pose.Clap, .74f, 0), (-330, 0, 0, 0, 1), (-254, 0, 6, -22, 1), (126, 0, 6, -22, 1), (200, 0, 0, 0, 1));
        walks.Get<Actor>()!.IsCarried = true;
        // The way is sorted by the penguin's x, and -9999 gives him a pose before the first real
        // place. He sits from -300, before the ride begins at -254, and stands at 150, after it
        // ends at 126. Move a place in trip and these numbers have to move with it.
        walks.Add(new DoesOnTheWay
        {
            Traveller = penguin,
            Way =
            [
                (-9999, Pose.Clap, Feeling.Happy), (-500, Pose.Stand, Feeling.None), (-440, Pose.PointUp, Feeling.Surprised), (-412, Pose.Stand, Feeling.Laughs),
                (-300, Pose.SitOnTheGround, Feeling.Laughs), (150, Pose.Stand, Feeling.None),
                (230, Pose.SitOnTheGround, Feeling.Cries), (540, Pose.Stand, Feeling.None), (590, Pose.Ski, Feeling.Proud),
            ],
        });
        penguin.Add(walks);
        penguin.ToFront();
        scene.Add(Pic("🧊", 500, -272, 125));
        // The flake appears high up at -440 and comes down until -418. From there its x equals the
        // penguin's x, so it travels along with him, and between -330 and -300 it shrinks to
        // nothing.
        scene.Add(With(Pic("❄️", 0, 0, 100),
            (-441, -340, 450, 0, 0), (-440, -340, 450, 0, 1.6f), (-418, -418, 262, 180, .6f), (-410, -410, 262, 180, .6f),
            (-330, -330, 262, 180, .6f), (-300, -300, 273, 180, 0)));

        // The balls pop up at -539, -533 and -527, within the penguin's first halt from -540 to
        // -515. The others follow while he walks on, from the eyes at -486 to the hat at -438. The
        // second Piece only lends its position to Popping.
        var snowman = Group("snowman", -785, 18, 0, 0, pieces.Select((p, i) => With(Piece(p), Popping(Piece(p), i < 3 ? -539 + i * 6 : -510 + i * 8))));
        snowman.Zoom = .64f;
        var sledge = Pic("🛷", 0, 0, 260).Mirrored();
        static Node Ski(float x, float y) => Group("ski", x, y, 0, 0, Scenic.Stroke("M -210 0 H 170 Q 215 0 232 -36", 22, "#FF6B4A", "#E23D3D"));
        // Who sleeps below the snow.
        static Node Den(float x, float y, float width, params Node[] inside) => Group("den", x, y, 0, 0,
        [
            Scenic.Oval(0, 0, width, width * .52f, "#B9855C", "#7A5238"),
            Scenic.Oval(0, -6, width * .9f, width * .43f, "#FFE2A6", "#E9A866"),
            .. inside,
        ]);
        // In the path of the hill y counts downwards, but for the nodes it counts upwards: the low
        // ground at 290 in the path is where the pond lies at -292. The dens come after the snow,
        // or it would cover them. The loose skis vanish between 594 and 595, once the penguin has
        // taken his skiing pose at 590.
        return Snowing(scene.Lying(Group("hill", 0, 0, 0, 0,
        [
            Pic("snowy-fir", 150, 10, 330),
            Pic("snowy-fir", 300, -30, 250),
            Pic("igloo", 660, -90, 360),
            Scenic.Cut(
                "M -1100 -40 L -480 -40 Q -430 -40 -370 -18 L 130 270 Q 165 290 230 290 L 1100 290 L 1100 700 L -1100 700 Z", 4, "#FFFFFF",
                "#D3E4F6"),
            snowman,
            Den(-690, -205, 500, Pic(Doing("bear", Pose.SleepInBed), 0, 5, 330)),
            Den(-270, -250, 330, Pic(Doing("mouse", Pose.Eat, "🧀"), 0, 6, 172)),
            Scenic.Oval(345, -292, 400, 104, "#FFFFFF", "#BBD6EE"),
            Scenic.Oval(345, -292, 370, 84, "#D8F5FF", "#8FD3F5"),
            With(Group("sledge", 0, 0, 0, 0, sledge), (-254, -249, 43, -30, 1), (126, 131, -176, -30, 1)),
            With(Group("skis", 0, 0, 0, 0, Ski(34, 26), Ski(-6, -6)), (594, 600, -290, 0, 1), (595, 600, -290, 0, 0)),
        ])));
    }

    /// <summary>
    /// Both steps keep the piece where it is and only the scale goes from 0 to 1, within 2 units of
    /// the penguin's way. Without the position the piece would leave its place in the snowman.
    /// </summary>
    static Step[] Popping(Node piece, float at) =>
        [(at, piece.Position.X, piece.Position.Y, 0, 0), (at + 2, piece.Position.X, piece.Position.Y, 0, 1)];

    // He drives into the snowman, and has everything on that was his.
    public Node V3() => Snowing(Dialogue(
        ("fox", "What do you have on your feet, Panda?", "fox at 240, tall snowman at 690 -95 size 1.4, panda skis right at -740 up 150"),
        ("panda happy skis at -480", "These are my new skis. I'm very fast!", "panda down 90"),
        ("fox runs at 330", "And can you stop, too?", "panda skis at -260 down 30"),
        ("panda scared skis at -60", "Stop? No, I can't. Why?", "panda down 30, fox surprised"),
        ("fox scared eyes at -420", "Because there is a snowman!", "panda scared skis at 320"),
        ("panda happy cheers at 560", "Oh! Now there is a snow panda.",
            "tall snowman goes, panda wears 🎩, snow on a tummy at 560 -175 size 1, carrot nose at 590 108 size .42, ❄️ at 300 190 size .5, fox laughs right")));

    // Whoever is found races down the hill, and comes back for more.
    public Node V4()
    {
        // The nodes are made once and used both as the list to choose from and as part of the
        // scene. The name each helper gives its spot is the answer: there are three snowflakes and
        // two of each other thing, and a question wants all with its name.
        Node[] things =
        [
            Falling(-500, 330), Falling(40, 390), Falling(600, 340),
            Greeting(-735, -75), Greeting(745, -75),
            Sliding(-390, 90, "rabbit"), Sliding(390, 90, "mouse"),
            Racing(0, 70, "panda"), Racing(40, -235, "penguin"),
            Melting(-330, -225), Melting(410, -225),
        ];
        // Items are made from things one by one, so a card and its node have the same index and
        // the same name. A name in Ask that no spot has would leave nothing to find.
        var part = new MultiSelectPart
        {
            itemlist = things,
            items = [.. things.Select(t => new Card { _identifier = t.Name })],
            problems =
            [
                Ask("Let's go down the hill! Find all the sledges.", "sledge"),
                Ask("Who wants to be faster? Find all the skis.", "skis"),
                Ask("There is a fish in the ice! Find all the ice.", "ice"),
                Ask("They fall and fall. Find all the snowflakes.", "snowflake"),
                Ask("Who is still here? Say hello to all the snowmen.", "snowman"),
            ],
        };
        // Listed from back to front: firs and igloo stand behind the big white hill, footprints
        // and drifts lie on it, and the things to find come last so that nothing covers them.
        return On(Place.Snow, Snowing(Scene(part,
        [
            new Backdrop(Place.Snow),
            Pic("snowy-fir", -890, 190, 430),
            Pic("snowy-fir", -640, 220, 300),
            Pic("igloo", 190, 225, 260),
            Pic("snowy-fir", 640, 230, 300),
            Pic("snowy-fir", 900, 190, 430),
            Scenic.Oval(0, -560, 2900, 1420, "#FFFFFF", "#B9D2EE"),
            .. new[] { (-560f, 60f), (-500, 30), (-570, -10), (-520, -45), (560, 50), (600, 15), (540, -20), (590, -60) }.Select(at => Scenic.Oval(at.Item1, at.Item2, 26, 14, "#A9C4E4", "#C4D8EF")),
            Drift(-560, 60, 620), Drift(240, 110, 760), Drift(-120, -60, 900), Drift(680, -70, 560), Drift(-640, -190, 700), Drift(330, -240, 980),
            .. things,
        ])));
    }

    /// <summary>
    /// The lower colour is fully transparent, so the drift fades into the hill and shows no edge.
    /// The height follows the width: 760 wide gives about 106.
    /// </summary>
    static Node Drift(float x, float y, float width) => Scenic.Oval(x, y, width, width * .14f, "#FFFFFF", "#FFFFFF00");

    static Node Shade(float x, float y, float width) => Scenic.Oval(x, y, width, 46, "#8FB2DA80", "#8FB2DA80");

    /// <summary>
    /// The first picture is the flake as it waits, the second what happens when it is found. Both
    /// start at the same place, so the change isn't seen until it turns and falls to -700, below
    /// the screen.
    /// </summary>
    static Node Falling(float x, float y) => Spot("snowflake",
        x, y, 220, 220,
        Pic("❄️", x, y, 215),
        Pic("❄️", x, y, 215).Turns(400, 0, 2.4f).Moves(x + 90, -700, .1f, 2.4f));

    /// <summary>
    /// The rider and the sledge are in one group, so a single move takes both. The sign of x sends
    /// them off on their own side: -390 goes to -1250 and 390 to 1250. An x of 0 would only slide
    /// straight down.
    /// </summary>
    static Node Sliding(float x, float y, string who) => Spot("sledge",
        x, y, 300, 240,
        AsOne(Friend(who, x + 95, Pose.Stand, .48f, y - 70).Feels(Feeling.Happy), Pic("🛷", x - 40, y - 20, 270)),
        Group("slides", x, y, 0, 0, Friend(who, 0, Pose.SitOnTheGround, .48f, -5).Feels(Feeling.Laughs), Pic("🛷", 0, -40, 270)).Moves(MathF.Sign(x) * 1250, -330, .4f, 1).Sounds("fx:whoosh", .4f),
        Again(who, x, y));

    static Node Racing(float x, float y, string who) => Spot("skis",
        x, y, 290, 270,
        AsOne(Friend(who, x + 75, Pose.Stand, .5f, y - 110), Pic("🎿", x - 65, y, 240)),
        Friend(who, x, Pose.Ski, .5f, y - 110).Moves(1250, y - 260, .5f, 1).Sounds("fx:whoosh", .5f),
        Again(who, x, y));

    /// <summary>
    /// The friend comes back at 1.8, after the slide has ended at .4 + 1 = 1.4 and the race at .5 +
    /// 1 = 1.5. Make either longer and the same friend could be seen twice.
    /// </summary>
    static Node Again(string who, float x, float y) => Friend(who, x, Pose.Cheer, .5f, y - 100).Feels(Feeling.Laughs).Comes(1.8f);

    /// <summary>
    /// When found, he lifts his hat at .1 and puts it back at 1.2. The hat is a piece of its own
    /// here, and its last move must end at 0, 505, the place that Piece gives it.
    /// </summary>
    static Node Greeting(float x, float y) => Spot("snowman",
        x, y, 280, 390,
        Half(x, y, [.. pieces.Select(Piece)]),
        Half(x, y,
        [
            .. pieces[..^1].Select(Piece),
            Piece("hat").Moves(90, 590, .1f, .4f).Turns(-20, .1f, .4f).Moves(0, 505, 1.2f, .4f).Turns(0, 1.2f, .4f),
        ]));

    /// <summary>
    /// A snowman stands on 0, so he is lowered by 195, half of the spot's height of 390, to stand
    /// on its lower edge. At .68 his 560 become about 381, which fits into the spot.
    /// </summary>
    static Node Half(float x, float y, Node[] made)
    {
        var snowman = Group("snowman", x, y - 195, 0, 0, made);
        snowman.Zoom = .68f;
        return snowman;
    }

    /// <summary>
    /// The steps overlap: the puddle comes at .3 while the ice shrinks until .7. The fish leaps at
    /// .5 for .4 seconds, and his fall begins at .9, just when the leap ends, and takes him down to
    /// the puddle.
    /// </summary>
    static Node Melting(float x, float y) => Spot("ice",
        x, y, 250, 250,
        Group("fish in ice", x, y, 0, 0, Shade(0, -104, 250), Pic("🧊", 0, 0, 250), Frozen()),
        Group("melts", x, y, 0, 0,
            Scenic.Oval(0, -75, 290, 84, "#BDEBFF", "#6CC4EE").Comes(.3f),
            Pic("🧊", 0, 0, 250).Grows(.05f, 0, .7f).Leaves(.7f),
            Pic("🐠", 0, 0, 140).Moves(0, 130, .5f, .4f).Moves(0, -50, .9f, .4f)));

    static Node Frozen()
    {
        var fish = Pic("🐠", 0, -10, 140);
        fish.Opacity = .6f;
        return fish;
    }

    /// <summary>
    /// Sentences and pages follow the order of words. On the first page the snowman has no hat,
    /// because Grandpa's flies over to him; its goal depends on the scale, as the hat's seat is 505
    /// × .86, about 434, above the ground. On the second page the numbers stand on a circle of 200
    /// around the flake's middle at 65, -95. Sine gives x and cosine y, so they start at the top
    /// and go clockwise: 1 is at 65, 105 and 2 at about 238, 5.
    /// </summary>
    public Node V5() => Snowing(TellAndAsk(words.Retold(
        ("The snowman wears Grandpa's old hat.", "Who has Grandpa's old hat?"),
        ("Every snowflake has six arms.", "It has six arms, and it can fly. What is it?"),
        ("First we pull the sledge up the hill.", "What do we pull up the hill?"),
        ("Ice is water, but Bear can dance on it.", "It was water yesterday. What is it now?"),
        ("Panda's skis are longer than Panda.", "What is longer than Panda?")), Telling.Photos)
        .ToldOn(
            Page(Place.Snow,
                Snowman(-80, pieces[..^1].Select(Piece)).Sized(.86f),
                Friend("grandpa", 290, Pose.Stand, .8f).Does(Pose.Cheer, 1.9f),
                Piece("hat").At(290, 165).Sized(.86f).Moves(-80, 89, .9f, .8f)),
            Page(Place.Snow,
            [
                Big("❄️", 65, -95, 330),
                .. Enumerable.Range(0, 6).Select(i => (i, MathF.PI / 3 * i)).Select(a =>
                    Text($"{a.i + 1}",
                        78,
                        65 + MathF.Sin(a.Item2) * 200,
                        -95 + MathF.Cos(a.Item2) * 200,
                        100, 100, Color.Orange, weight: 800).Comes(.2f + a.i * .28f)),
            ]),
            Page(Place.Snow,
                Scenic.Cut("M -1000 400 L 1000 -60 L 1000 600 L -1000 600 Z", 4, "#FFFFFF", "#D3E4F6"),
                Group("pulling", -160, -110, 0, 0,
                    Pic("🛷", -190, -75, 250).Turned(13),
                    Pic("🐭", -200, 10, 130).Turned(13),
                    Friend("rabbit", 110, Pose.Pull, .66f, -90).AtIt()).Moves(60, -60, .2f, 2.2f)),
            Page(Place.Snow,
                Scenic.Oval(70, -300, 760, 130, "#FFFFFF", "#BBD6EE"),
                Scenic.Oval(70, -300, 720, 106, "#D8F5FF", "#8FD3F5"),
                Friend("bear", 70, Pose.Dance, .72f, -300)),
            Page(Place.Snow,
                Big("🎿", 215, -110, 470),
                Friend("panda", -70, Pose.PointUp, .56f).Feels(Feeling.Surprised).Looks(8, -4))));

    /// <summary>
    /// Zip joins each retold word to the picture at the same position. It stops at the shorter
    /// list, so a forgotten picture would drop a card without an error.
    /// </summary>
    public Node V6() => Snowing(ReadTheCard(
    [
        .. words.Retold(
            "Good morning, Snowman! Nice hat!",
            "A snowflake lands on Bear's tongue.",
            "The sledge has room for three.",
            "Two ducks dance on the ice.",
            "Two skis? Snail has only one foot!").Zip<Word, Node>(
        [
            Group("snowman", -380, Ground + 165, 250, 330, Pic("⛄", 0, -20, 290), Pic("🎩", 2, 128, 120)),
            Group("snowflake", -105, Ground + 200, 260, 400,
                Friend("bear", 0, Pose.PointUp, .72f, -200).Feels(Feeling.Yummy).Looks(0, -8),
                Pic("❄️", 0, 78, 62)),
            Group("sledge", 460, Ground + 165, 330, 270,
                Pic("🐭", -75, 45, 105),
                Pic("🐰", 10, 60, 120),
                Pic("🐥", 90, 45, 100),
                Pic("🛷", 0, -50, 280)),
            Group("ice", 185,
                Ground + 75, 260, 150,
                Scenic.Oval(0, -45, 300, 80, "#E8FAFF", "#9FDCF7"),
                Pic("🦆", -65, 20, 130),
                Pic("🦆", 65, 10, 130)),
            Group("skis", 790, Ground + 110, 280, 220, Flat("ski", 0, -98, 290, 18, "#F2647A", 9), Pic("🐌", 10, -5, 190)),
        ]),
    ], Pic("igloo", 640, -60, 400), Pic("campfire", 325, -125, 140)));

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
        // This panda takes the first four things one after another. He is made before the group
        // because Dresses and Instead both have to point to this very node.
        var waits = Friend("panda", 0, Pose.Stand, 1.1f, -340).Feels(Feeling.Worried);
        // A second panda for the end, who wears from the start all that the first has been given
        // by then. If a thing is added to lacks, he needs it as well, or it would vanish at the
        // change.
        var goes = Friend("panda", 0, Pose.Ski, 1.1f, -340, wears: "woolly-hat").Wears(Clothes.Boots | Clothes.Gloves | Clothes.Scarf)
            .Feels(Feeling.Happy)
            .Moves(1250, -480, 1.3f, 1.5f)
            .Sounds("fx:whoosh", 1.3f);
        // The name is the target in each answer, as in "boots,panda". The skis are left out of the
        // dressing and must be last in lacks, since they replace the waiting panda by the one who
        // races away.
        var panda = Group("panda", 130, 0, 520, 700,
        [
            new Shape { Color = Color.Clear },
            waits,
            .. lacks[..^1].Select(l => Later(Group(l.Word, 0, 0, 0, 0, new Dresses { Who = waits, Thing = l.Word }))),
            Later(Group("skis", 0, 0, 0, 0, new Instead { of = waits }, goes)),
        ]);
        // The cards hang in alphabetical order, but the questions follow lacks: hat is the third
        // card and the fourth question. Both card lists of the part come from this one order, so
        // their indexes agree.
        string[] order = [.. lacks.Select(l => l.Word).Order()];
        var part = new GladDragPart
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            dragItems = [.. order.Select(word => new Card { _identifier = word })],
            dragItemList = [.. order.Select(word => DragCard(word, 370, 132))],
            problems = [.. lacks.Select(l => Ask($"{l.Line} Find the word {Marked(l.Word)}.", $"{l.Word},panda"))],
            replies = [.. lacks.Select(l => l.Reply)],
            replyClips = Spoken(lacks.Select(l => l.Reply)),
        };
        foreach (var card in part.dragItemList) card["face"]["text"].Get<Label>()!.FontSize = 80;
        PlacesFor(part, panda);
        // Without isWarm: false Panda would have his scarf before the child has read the word, so
        // the rabbit and the mouse put theirs on by themselves. The cards are 132 high and hang
        // 147 apart from 312 down to -276, which leaves gaps of 15 and keeps all five on the post.
        return On(Place.Snow, Snowing(Scene(part,
        [
            new Backdrop(Place.Snow),
            Scenic.Cut("M -1000 250 L 300 250 Q 420 250 560 330 L 1000 560 L 1000 700 L -1000 700 Z", 4, "#F4FAFF", "#C4DAF0"),
            Pic("snowy-fir", 560, -20, 420),
            Pic("igloo", 780, -110, 420),
            Friend("rabbit", 590, Pose.Wave, .66f, -255).Wears(Clothes.Scarf),
            Friend("mouse", 760, Pose.Wave, .7f, -265).Wears(Clothes.Scarf),
            panda,
            Scenic.Box(-610, 10, 52, 780, 20, "#C98E5C", "#8F5C33"),
            Scenic.Box(-622, 10, 10, 760, 5, "#FFFFFF40"),
            Scenic.Oval(-610, 398, 84, 38, "#FFFFFF", "#D5DFFA"),
            .. part.dragItemList.Select((card, i) => Group("nailed on", -610, 312 - i * 147, card.Width, card.Height, card)),
        ]), isWarm: false));
    }

    /// <summary>
    /// Ten questions go to eight cards, so the snowman and the sledge are asked for twice. Each
    /// answer must be the text of a card, either one of the words or one of the three added here.
    /// Ends comes after Snowing, so what it adds isn't reached by the snow and the scarves.
    /// </summary>
    public Node V8() => Snowing(ClosingCards(Staging.SnowGlobes, Grows.Snowman,
        [.. words.Select(w => (w.Text, w.Picture)), ("carrot", "🥕"), ("hat", "🎩"), ("scarf", "🧣")],
        ("Let's make a snowman! Where is he?", "snowman"),
        ("It lands on your glove, and it's gone.", "snowflake"),
        ("Three friends sit on it. Whee!", "sledge"),
        ("It's cold and hard, and it swims in juice.", "ice"),
        ("He has a carrot for a nose. Find it!", "carrot"),
        ("You need two of them, and a hill.", "skis"),
        ("It has no wheels, but it's fast.", "sledge"),
        ("Who is afraid of the sun?", "snowman"),
        ("It's long and warm, and it isn't a snake.", "scarf"),
        ("It's tall and black. Now he's ready!", "hat")))
        .Ends("fox", "Rabbit, don't eat his nose!");
}
