/*
 * Builds the nine scenes, V1 to V9, of a lesson about bees, from picture story and word cards to
 * told tales, questions, a flight game, spelling and a closing round. Paint registers the lesson's
 * own pictures by name when the module loads, and the scenes then call for them through the same
 * constants. A scene method puts together a tree of nodes and returns it; where it has a part
 * object, that object also holds the spoken lines and the very nodes that it has to steer. Several
 * scenes keep speaker, line and page together in one list called told, so that speech and pictures
 * stay in step. The scenes share no changing state; only the word list is common to V2 and V9.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>Bear wants free honey and has to work for it: one drop from each flower. In the end he pays, and buzzes in his sleep.</summary>
public sealed class C11_L15 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The secret of the bees", "🐝");

    /// <summary>
    /// Nine entries, as many as there are V methods and in the same order: the third is the Garden
    /// of V3, the fourth the Farm of V4, the fifth the Hills of V5. A scene that moves to another
    /// place needs its change here as well as in its own pages.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Meadow,
        Place.Park,
        Place.Garden,
        Place.Farm,
        Place.Hills,
        Place.Garden,
        Place.Meadow,
        Place.Forest,
        Place.Market,
    ];

    /// <summary>
    /// Runs in step with Places, one name to a scene. The owl in fourth place tells V4 and grandma
    /// in sixth place tells V6, so the order must not be shuffled.
    /// </summary>
    public override string[] Hosts => ["bear", "bear", "grandpa", "owl", "mouse", "grandma", "mouse", "bear", "bear"];

    /// <summary>
    /// Names under which Paint registers the pictures. A string turns into a Sprite by itself, so
    /// the constants can stand wherever a picture is wanted. Bee and Queen are also used as
    /// speakers in the story lines, where Speaks lends them the voices of mouse and grandma.
    /// </summary>
    const string
        Bee = "little-bee",
        Wing = "wing of a bee",
        Queen = "queen-bee",
        Nectar = "nectar",
        Beekeeper = "beekeeper",
        NetHat = "hat-with-a-net",
        Buzz = "buzz",
        Sting = "sting",
        Stripes = "stripes of a bee",
        Hive = "inside of a beehive";

    /// <summary>
    /// The runtime calls a module initializer once, before other code of the module is used, so the
    /// names are registered before a scene can ask for them. For that the method must stay static,
    /// without parameters and without a result.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // A bee with an eye that one can look into.
        Sprite.Paint(Bee, () =>
        [
            Pic("🐝", 0, 0, 600),
            Pill("eye", -215, 20, 110, 120, Color.White),
            Pill("pupil", -228, 14, 56, 68, "#24406B"),
            Pill("cheek", -190, -66, 66, 40, "#FF9FB0"),
        ]);
        // Each half of the wing is two pills on the same centre, the darker one 50 units longer
        // and higher, which leaves a rim of 25 all round. Pieces listed later lie on top, so the
        // pale pill must follow the dark one. A vein takes the angle of its half, 28 or -12, to
        // lie along it.
        Sprite.Paint(Wing, () =>
        [
            Pill("upper", 20, 90, 520, 270, "#8CCBF2").Turned(28),
            Pill("upper", 20, 90, 470, 220, "#D6F0FF").Turned(28),
            Pill("lower", -40, -130, 390, 210, "#8CCBF2").Turned(-12),
            Pill("lower", -40, -130, 340, 160, "#E6F7FF").Turned(-12),
            Flat("vein", 20, 90, 380, 10, "#8CCBF2", 5).Turned(28),
            Flat("vein", -40, -130, 270, 10, "#8CCBF2", 5).Turned(-12),
        ]);
        // The plain bee lies behind, lower and to the right, and lengthens the body. The front one
        // is the Bee picture itself, so a change to its eye or cheek shows in the queen too.
        Sprite.Paint(Queen, () =>
        [
            Pic("🐝", 95, -40, 430),
            Pic(Bee, -20, -30, 520),
            Pic("👑", -200, 165, 240).Turned(18),
        ]);
        // The drop is two pills of one colour: the narrower one sits 80 units higher and makes the
        // tip. The same colour hides the seam between them.
        Sprite.Paint(Nectar, () =>
        [
            Pic("🌸", 0, 0, 590),
            Pill("drop", 0, -10, 190, 200, "#FFB02E"),
            Pill("drop", 0, 70, 110, 120, "#FFB02E"),
            Pill("gleam", -40, 30, 44, 70, "#FFF3C9"),
        ]);
        // Paints the hat in two bands, the upper one solid and the lower one see-through. Here the
        // canvas counts from the top left corner with y going down, unlike the node pictures,
        // which count from the middle with y going up. The bands are 215 and 297 high, together
        // 512, so they meet without a gap or an overlap.
        Sprite.Paint(NetHat, 512, canvas =>
        {
            Sprite hat = "beekeepers-hat";
            // Both passes paint the hat into this same full square and only the clip differs; that
            // is what makes the two bands fit together.
            var whole = SKRect.Create(0, 0, 512, 512);
            canvas.Save();
            canvas.ClipRect(SKRect.Create(0, 0, 512, 215));
            hat.Paint(canvas, whole);
            // Takes the first clip away. Clips only ever narrow, so without this the lower band
            // would be cut against the upper one and nothing of it would be left.
            canvas.Restore();
            // One sees through the net.
            using var thin = new SKPaint { Color = new(0, 0, 0, 110) };
            // What is painted from here to Restore is gathered on a layer of its own and laid down
            // as a whole with an alpha of 110 out of 255, about 43 percent. Fading the layer
            // rather than each shape keeps overlapping parts of the hat from showing through one
            // another.
            canvas.SaveLayer(thin);
            canvas.ClipRect(SKRect.Create(0, 215, 512, 297));
            hat.Paint(canvas, whole);
            // Lays the faded layer on the canvas and drops its clip too. It has to come before the
            // lambda ends, or the net is not yet part of the picture.
            canvas.Restore();
        });
        // Grandpa's box reaches down to 640 on a canvas of 512, so whatever falls below the edge
        // is cut off. The hat is painted after him, to sit over his head, and its middle at 260 is
        // close to his at 256.
        Sprite.Paint(Beekeeper, 512, canvas =>
        {
            Actor.Paint(canvas, SKRect.Create(40, 40, 432, 600), "grandpa", Pose.Wave, clothes: "#F4F6FA");
            ((Sprite)NetHat).Paint(canvas, SKRect.Create(110, 0, 300, 300));
        });
        // The bee hums in short strokes. Six lie above it in two rows: i = 0 gives x = -150 and y
        // = 215, i = 3 gives x = -110 and y = 265, so the upper row is shifted by 40. Four more
        // stand at the sides, at heights -60 and 30. Odd and even strokes lean opposite ways,
        // which makes the zigzag.
        Sprite.Paint(Buzz, () =>
        [
            Pic("🐝", 0, -60, 440),
            .. Enumerable.Range(0, 6).Select(i => Flat("hum",
                (i % 3 - 1) * 130 + (i < 3 ? -20 : 20),
                i < 3 ? 215 : 265, 90, 20, "#3D9BFF", 10).Turned(i % 2 == 0 ? -28 : 28)),
            .. Enumerable.Range(0, 4).Select(i => Flat("hum",
                i < 2 ? -265 : 265, i % 2 * 90 - 60, 24, 80, "#3D9BFF", 12).Turned(i % 2 == 0 ? -20 : 20)),
        ]);
        // A magnified view: the bee is 1350 wide inside a round mask of 580. Moving it 440 to the
        // left and 130 up brings its tail end into the middle, since its head is on the left. The
        // red ring has a clear fill, so that only its border covers the picture.
        Sprite.Paint(Sting, () =>
        [
            Group("close", 0, 0, 580, 580, new Shape { Color = "#D6F0FF", Radius = 290 }, new Mask { Radius = 290 }, Pic("🐝", -440, 130, 1350)),
            Group("ring", 140, -5, 210, 210, new Shape { Color = Color.Clear, Radius = 105, Border = 20, BorderColor = Color.Red }),
        ]);
        // Only the dark bands are painted; the yellow between them is the shirt on which this is
        // worn as a front. Bands of 96 at a distance of 190 leave gaps of 94, so dark and yellow
        // look equally wide. The top one is a little shorter than the others.
        Sprite.Paint(Stripes, () =>
        [
            Flat("stripe", 0, 190, 560, 96, "#3B2A4A", 40),
            Flat("stripe", 0, 0, 600, 96, "#3B2A4A", 40),
            Flat("stripe", 0, -190, 600, 96, "#3B2A4A", 40),
        ]);
        // Sixteen combs in a grid of four by four: i = 0 lands at (-240, -178), i = 5 at (-80,
        // -60) and i = 15 at (240, 176). At a size of 175 and steps of 160 and 118 the squares
        // overlap, which leaves less of the wall to be seen. Its painting size is twice that of
        // the hat, as V4 spreads it over the whole stage.
        Sprite.Paint(Hive, 1024, () => Group("", 0, 0, 600, 600,
        [
            Flat("wall", 0, 0, 600, 600, "#F5A623", 0),
            .. Enumerable.Range(0, 16).Select(i => Pic("honeycomb", i % 4 * 160 - 240, i / 4 * 118 - 178, 175)),
        ]));
    }

    // Bear, as a bee that has to walk.
    static Node BeeBear(float x,
        Pose pose = Pose.Stand, float size = 1.25f, Sprite? holds = null, Feeling feeling = Feeling.None) => Group("bee bear", 0, 0, 0, 0,
        Pic(Wing, x + 190 * size, 30 * size, 190 * size).Turns(-16, .2f, .15f).Turns(0, .4f, .15f).Turns(-16, .6f, .15f).Turns(0, .8f, .15f),
        Mirrored(Pic(Wing, x - 190 * size, 30 * size, 190 * size)),
        Friend("bear", x, pose, size, holds: holds).Feels(feeling).Dressed(shirt: "#FFC93C", front: Stripes));

    /// <summary>
    /// Flips a picture left to right by turning it half round its upright axis. It changes the node
    /// that it is given and returns that same node, so hand it a new one and not one that is in use
    /// elsewhere.
    /// </summary>
    static Node Mirrored(Node piece)
    {
        // Sets the whole rotation, so a turn stored there before would be lost.
        piece.Rotation = new(0, 180, 0);
        return piece;
    }

    /// <summary>
    /// A bee that starts at (x, y) and flies once to (toX, toY). The target is a point on the page,
    /// not a distance; at is the second in which the flight starts and seconds is how long it
    /// lasts.
    /// </summary>
    static Node Flies(float x, float y, float size, float toX, float toY, float at = .2f, float seconds = 1.6f) =>
        Pic(Bee, x, y, size).Moves(toX, toY, at, seconds);

    /// <summary>
    /// Each entry joins the spoken lines to the page that is shown with them. On the page with the
    /// 24 flowers i % 12 picks the column and i / 12 the row: i = 0 stands at (-905, -110) and i =
    /// 12 at (-905, -260), in front of the first row. The lying and the sleeping bear don't come
    /// from BeeBear, which sets its wings beside an upright body; they repeat its yellow shirt and
    /// stripes, so a new costume has to be changed in those pages too.
    /// </summary>
    public Node V1() => Story(
        ([("bear happy", "Good morning! Free honey, please!")],
            Page(Place.Meadow, Friend("bear", -260, Pose.Wave, 1.35f), Pic("beehive", 380, -60, 620))),
        ([(Queen, "Free? Then work with us for one day.")],
            Page(Place.Meadow,
                Friend("bear", -520, Pose.Mouth, 1.15f).Feels(Feeling.Surprised),
                Pic("beehive", 560, -60, 620),
                Pic(Queen, 130, 60, 430).Moves(130, 90, .3f, .7f).Moves(130, 60, 1.1f, .7f))),
        ([("bear proud", "I'm ready, dear queen bee! Buzz!")],
            Page(Place.Meadow, BeeBear(-120, Pose.Cheer, 1.4f, feeling: Feeling.Proud), Pic(Queen, 560, 60, 380))),
        ([(Bee, "We fly from flower to flower. You can walk.")],
            Page(Place.Meadow,
                Pic("🌷", -700, -230, 230),
                Pic("🌻", 700, -190, 300),
                BeeBear(-260, Pose.Run, 1.2f),
                Flies(60, 150, 260, 420, 210),
                Flies(260, -20, 200, 640, 60, .5f))),
        ([("bear sad", "One drop of nectar! Is that all?")],
            Page(Place.Meadow, Pic(Nectar, 250, -60, 520), BeeBear(-240, Pose.Kneel, 1.35f, feeling: Feeling.Sad))),
        ([(Bee, "Next flower, please!")],
            Page(Place.Meadow,
            [
                .. Enumerable.Range(0, 24).Select(i => Pic(i % 3 == 0 ? "🌷" : i % 3 == 1 ? "🌻" : "🌼", i % 12 * 165 - 905, i / 12 * -150 - 110, 190)),
                Pic(Bee, 640, 210, 240),
                BeeBear(-640, Pose.Head, .95f, feeling: Feeling.Surprised),
            ])),
        ([("bear sneezes", "Achoo! How many for one spoon of honey?")],
            Page(Place.Meadow,
            [
                BeeBear(-60, Pose.Sneeze, 1.4f),
                .. Scattered.About(-60, -40, 620, 640, 30).Select((at, i) => Pill("pollen", at.X, at.Y, 30 + i % 3 * 10, 30 + i % 3 * 10, "#FFD84A")),
                Pic("🥄", 560, -60, 340),
            ])),
        ([(Bee, "About thirty thousand.")],
            Page(Place.Meadow,
                Pic(Bee, -180, 30, 520),
                Panel("sum", 430, 60, 620, 240, "#FFFDF5", Text("30,000", 120, -90, 0, 420, weight: 800), Pic("🌼", 200, 0, 170)))),
        ([("bear tired", "Thirty … thousand?")],
            Page(Place.Meadow,
                Pic("🌷", -640, -230, 240),
                Friend("bear", 0, Pose.Lie, 1.4f).Dressed(shirt: "#FFC93C", front: Stripes),
                Pic("🌼", 640, -230, 220),
                Pic(Bee, 420, 160, 220))),
        ([(Queen, "Here's your honey, Bear.")],
            Page(new Backdrop(Place.Meadow, Mood.Evening),
                Pic(Queen, -420, 60, 460),
                Pic("🍃", 60, -130, 300),
                Pill("drop", 60, -80, 70, 80, "#FFB02E"),
                Pill("gleam", 46, -64, 16, 26, Color.White),
                BeeBear(520, Pose.Kneel, 1.2f, feeling: Feeling.Happy))),
        ([("bear happy", "I'll pay for every drop. Thank you, all of you!")],
            Page(new Backdrop(Place.Meadow, Mood.Evening),
                BeeBear(-300, Pose.Hold, 1.35f, "👛"),
                Coin(50, 60, -60, 130).Comes(.6f),
                Coin(50, 220, -60, 130).Comes(1),
                Pic(Queen, 580, 60, 380))),
        ([(Queen, "Keep the wings. You're one of us.")],
            Page(new Backdrop(Place.Meadow, Mood.Night),
                Pic("🌷", -720, -230, 240),
                Pic(Wing, -190, 180, 270),
                Friend("bear", -60, Pose.Sleep, 1.4f).Dressed(shirt: "#FFC93C", front: Stripes),
                Pic("💤", 130, 90, 200).Comes(1),
                Pic("🌻", 420, -190, 300),
                Pic(Queen, 640, 130, 330)))).Speaks(Bee, with: "mouse").Speaks(Queen, with: "grandma");

    /// <summary>
    /// V2 makes its cards from this list, and V9 takes texts and pictures from it. The answers in
    /// V9 are spelled exactly like the texts here, so a word that is renamed or removed must be
    /// changed there as well.
    /// </summary>
    static readonly Word[] words =
    [
        new("beehive", "beehive", "The beehive is full of sisters.", ""),
        new("queen bee", Queen, "The queen bee never cooks.", ""),
        new("nectar", Nectar, "Nectar is flower juice.", ""),
        new("pollen", "pollen", "Pollen makes Bear sneeze.", ""),
        new("wax", "honeycomb", "The walls of wax are thin and strong.", ""),
        new("beekeeper", Beekeeper, "The beekeeper walks in slow motion.", ""),
        new("buzz", Buzz, "I can hear them buzz in the lavender.", ""),
        new("sting", Sting, "A sting is smaller than a needle.", ""),
    ];

    public Node V2() => ReadTheCard(words);

    // Grandpa among his bees.
    static Node Keeper(float x, Pose pose, float size, Sprite? holds = null) =>
        Friend("grandpa", x, pose, size, holds: holds).Dressed(shirt: "#F4F6FA", trousers: "#DDE3EE").OnFace(Pic(NetHat, 0, 0, 100), -.12f, 1.25f);

    /// <summary>
    /// Grandpa's tale in four pages, followed by five questions. One list feeds both the spoken
    /// lines and the pages, so a new entry in told extends both at once and in the right order.
    /// </summary>
    public Node V3()
    {
        var part = new C11_L15_V3();
        (string Who, string Line, Node Page)[] told =
        [
            ("grandpa happy", "Today I'm a beekeeper.", Page(Place.Garden, Keeper(-200, Pose.Wave, 1.2f), Pic("beehive", 430, -110, 500))),
            ("mei", "Why do you move so slowly?",
                Page(Place.Garden,
                    Panel("window", -480, 60, 660, 640,
                        Color.White,
                        Group("glass", 0, 0, 610, 590,
                            new Mask(),
                            Flat("room", 0, 0, 610, 590, "#FFE9CF", 0),
                            Friend("mei", -20, Pose.Think, 1.2f, -330),
                            Flat("bar", 0, 30, 610, 16, Color.White, 0),
                            Flat("bar", 0, 0, 16, 590, Color.White, 0))),
                    Keeper(180, Pose.Stand, 1.1f).Walks(330, .4f),
                    Pic("beehive", 730, -150, 400))),
            ("grandpa", "If you're quiet, they're quiet. Only scared bees sting.",
                Page(Place.Garden,
                    Keeper(-260, Pose.Mouth, 1.2f),
                    Flies(60, 120, 190, 330, 200),
                    Flies(330, -60, 170, 560, 60, .6f),
                    Pic("beehive", 640, -170, 380))),
            ("grandpa proud",
                "Look! They've built it from wax.",
                Page(Place.Garden, Keeper(-260, Pose.PointUp, 1.2f), Pic("honeycomb", 330, 30, 620))),
        ];
        // Hands over only speaker and text; the pages go into the scene below in the same order,
        // and page and line belong together by position.
        Tell(part, [.. told.Select(t => (t.Who, t.Line))]);
        // An entry gives the question, its answer and a picture, then where needed a reply and
        // wrong answers that have a hint of their own: house isn't simply wrong, it gets the
        // remark about people. The nodes that come back are the question pages of the scene.
        var asked = part.Asks(
            new("The bees' house is a … One word!", "beehive", Pic("beehive", 0, 0, 400), "", ("house", "That's right for people. And for bees?")),
            new("Grandpa wears a net. He's a …", "beekeeper", Pic(Beekeeper, 0, 0, 430), "A brave and slow beekeeper!"),
            new("The walls in there are made from …", "wax", Pic("honeycomb", 0, 0, 400)),
            new("The lady with the crown is the queen …", "bee", Pic(Queen, 0, 0, 400)),
            new("They make it, and we put it on our bread.", "honey", Pic("🍯", 0, 0, 400), "", ("jam", "That comes from fruit.")));
        // The part and the scene must hold the same pane, so it is made once, kept in the part and
        // placed from there.
        part.inputpane = part.Pane();
        // The order is four told pages, five questions, then the pane, which so lies on top. Only
        // the first page is there at the start; Later holds the other eight back. The questions
        // bring no place of their own and stand in the garden given here, each with a newly made
        // Keeper at the left.
        return On(Place.Garden, Scene(part,
        [
            .. told.Select((t, i) => i == 0 ? t.Page : Later(t.Page)),
            .. asked.Select(a => Later(Group("question", 0, 0, World.Width, World.Height, Keeper(-740, Pose.Point, .9f), a))),
            part.inputpane,
        ]));
    }

    /// <summary>
    /// Two stages in one: the owl's tale inside the hive, and after it a game of looking and
    /// tapping. The tale is a part of its own within the outer scene and holds the game as its
    /// NextObject.
    /// </summary>
    public Node V4()
    {
        // The shared background of the owl's pages. The comb is 2140 across, so it overhangs the
        // stage width of 1920 by 110 on each side. The shade comes after the comb and before the
        // figures, so that it lies over the one and not over the others.
        static Node Inside(params IEnumerable<Node> with) => Page(Place.Farm,
        [
            Pic(Hive, 0, 0, 2140),
            Flat("shade", 0, 0, 1920, 1080, "#FFE4A0A0", 0),
            .. with,
        ]);
        // Bobs up by 24 and back once. The way up ends at .8 seconds and the way down starts at
        // .9, so the two moves don't get in each other's way, and the bee ends where it began.
        static Node Sister(float x, float y, float size) => Pic(Bee, x, y, size).Moves(x, y + 24, .2f, .6f).Moves(x, y, .9f, .6f);
        (string Who, string Line, Node Page)[] told =
        [
            ("owl happy",
                "How do bees make honey? Come into the beehive!",
                Inside(Friend("owl", -260, Pose.Hold, 1, holds: "🔦"), Sister(280, 20, 430))),
            ("owl", "They fly from flower to flower and drink nectar.",
                Inside(
                    Friend("owl", -640, Pose.Point, 1),
                    Panel("door", 160, 20, 900, 640, "#BFE6FF", new Mask { Radius = 300 },
                        Pic(Nectar, -190, -90, 380),
                        Pic("🌻", 240, -130, 330),
                        Flies(330, 190, 220, -80, 90)))),
            ("owl", "At home they give it to their sisters, mouth to mouth.",
                Inside(
                    Friend("owl", -700, Pose.Stand, .95f),
                    Mirrored(Pic(Bee, -120, 30, 470)),
                    Sister(430, 30, 470),
                    Pill("drop", 160, 30, 56, 64, "#FFB02E"))),
            ("owl",
                "They fill small rooms of wax with it.",
                Inside(Pic("honeycomb", 220, 20, 760), Sister(560, 200, 300), Friend("owl", -560, Pose.Knees, 1.1f))),
            ("owl surprised", "Now they beat their wings. The water flies away!",
                Inside(Friend("owl", -560, Pose.Head, 1.1f), Pic(Buzz, 60, 0, 430), Pic(Buzz, 520, 60, 430),
                    Pic("💧", -60, 190, 90).Moves(-560, 420, .4f, 1.2f),
                    Pic("💧", 240, 190, 90).Moves(-200, 430, .8f, 1.2f),
                    Pic("💧", 460, 220, 90).Moves(140, 440, 1.2f, 1.2f))),
            ("owl yummy",
                "It's thick and sweet. Honey! They put a lid on top.",
                Inside(Friend("owl", -280, Pose.Eat, 1.3f, holds: "🍯"), Pic("honeycomb", 420, 10, 560), Sister(660, 240, 260))),
        ];
        var tale = new IntroPartNext();
        // The lines go to the inner tale and not to the outer part, as the tale is what holds the
        // pages.
        Tell(tale, [.. told.Select(t => (t.Who, t.Line))]);
        // In the figure of an eight.
        var dancer = Pic(Bee, -680, 330, 200)
            .Moves(-560, 400, .3f, .4f).Moves(-440, 330, .7f, .4f).Moves(-560, 270, 1.1f, .4f).Moves(-680, 330, 1.5f, .4f)
            .Moves(-760, 390, 1.9f, .4f).Moves(-840, 330, 2.3f, .4f).Moves(-760, 280, 2.7f, .4f).Moves(-680, 330, 3.1f, .4f);
        // The five named pictures are the choices, and an answer must be spelled like one of these
        // names. River is the answer to no question here, so one wrong choice remains even at the
        // end.
        tale.NextObject = LookFirst.ThenTap(
            new C5_L02_V3().Opens("I've found sunflowers! Look at my dance!", "mouse").Then("Her dance says: straight on, and past the river."),
            Place.Meadow, Staging.Balloons, [],
            [("dance", Doing("mouse", Pose.Dance)), ("sunflowers", "🌻"), ("bee", "🐝"), ("wings", Wing), ("river", "river")],
            Ask("How does she tell her sisters the way?", "dance").Reply("Yes! She can't draw a map."),
            Ask("What has she found?", "sunflowers").Reply("A whole field of them!"),
            Ask("Who drinks it from the flower and carries it home?", "bee").Reply("Right, in a second tummy."),
            Ask("What makes the honey thick?", "wings").Reply("Yes, they're little fans."));
        // The dance runs over the game in eight moves of .4 seconds, each starting as the one
        // before ends: .3, .7, 1.1 and so on. From (-680, 330) the bee circles to the right, is
        // back at 1.9 seconds, circles to the left and is home at 3.5. Changing one start time or
        // one length means shifting those that follow.
        tale.NextObject.Add(dancer);
        // The game here must be the node that the tale holds, not a second one built anew. It
        // waits behind Later, while the tale starts with its first page.
        return Scene(new C11_L15_V4(), Scene(tale, [.. told.Select((t, i) => i == 0 ? t.Page : Later(t.Page))]), Later(tale.NextObject));
    }

    /// <summary>
    /// Five clues, answered by picking one of five pictures. Clues and pictures stand in different
    /// orders and are matched by name: queen bee is the first clue but the third picture. Each
    /// answer therefore needs a thing with exactly the same name.
    /// </summary>
    public Node V5()
    {
        (string Line, string Answer, string Reply)[] asked =
        [
            ("She lays two thousand eggs a day, and she has a crown.", "queen bee", "The queen bee has no weekend."),
            ("It's sweet and wet, and it waits deep in the flower.", "nectar", "The bee's tongue is a straw."),
            ("It's yellow dust, and the bee carries it in small bags.", "pollen", "Pollen travels in pockets."),
            ("You hear it before you see her.", "buzz", "Bzzz! Who's there?"),
            ("Don't hit her, or you may feel this.", "sting", "Stand still, and she won't sting."),
        ];
        (string Name, Sprite Picture)[] things = [("pollen", "pollen"), ("sting", Sting), ("queen bee", Queen), ("buzz", Buzz), ("nectar", Nectar)];
        // Problems and replies are two lists that belong together by position; both are drawn from
        // asked, so clue 2 and reply 2 can't drift apart. The count of 1 fits the single start
        // group that comes before the questions in the scene.
        var part = new C11_L15_V5
        {
            introSectionCount = 1,
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer))],
            rightAudioList = Spoken(asked.Select(a => a.Reply)),
        };
        // The cards are paired with things by position in the loop below, so the order in things
        // decides which name a card gets. Zip stops at the shorter list.
        var answers = StageFor(things, Staging.Lanterns);
        foreach (var (card, thing) in answers.Cards.Zip(things)) Named(thing.Name, card).Calls(part.buttonCallBack);
        // Scenery first, host next, cards last, so the cards are in front. The part and the scene
        // share this one panel, which stays in place for all five clues.
        part.testPanel = Group("answers", 0, 0, World.Width, World.Height, [answers.Scenery, Host(), .. answers.Cards]);
        // The start and question groups are empty and have no size: the clues need no picture of
        // their own, but the part still gets one section for the start and one for each clue, six
        // in all. Whoever adds a clue to asked gets its group along with it.
        return On(Place.Hills, Scene(part,
        [
            Group("start", 0, 0, 0, 0),
            .. asked.Select((_, i) => Later(Group($"question {i + 1}", 0, 0, 0, 0))),
            part.testPanel,
        ])).In(Mood.Evening);
    }

    public Node V6()
    {
        var part = new C11_L15_V6 { isZoomIn = true };
        // The same seven spots carry blossom, apples or dry leaves, so it reads as one tree
        // through the year. The spots count from the middle of the tree, which stands at (230,
        // 40): (-190, 60) is therefore (40, 100) on the page.
        static Node Tree(Sprite hangs, float size) => Group("tree", 230, 40, 0, 0,
        [
            Pic("🌳", 0, 0, 940),
            .. new (float X, float Y)[]
            {
                (-190, 60),
                (-90, 220),
                (60, 120),
                (190, 230),
                (220, 40),
                (-30, 20),
                (100, 300),
            }.Select(at => Pic(hangs, at.X, at.Y, size)),
        ]);
        (string Who, string Line, Node Page)[] told =
        [
            ("grandma happy",
                "In spring my tree is full of flowers.",
                Page(Place.Garden, Tree("🌸", 130), Friend("grandma", -480, Pose.PointUp, 1.25f))),
            ("grandma",
                "The bee brings pollen from one flower to the next.",
                Page(Place.Garden, Tree("🌸", 130), Friend("grandma", -560, Pose.Point, 1.2f), Flies(120, 140, 240, 440, 240, .5f, 2))),
            ("grandma proud", "And the flower becomes fruit!",
                Page(Place.Garden, Tree("🍏", 90), Friend("grandma", -480, Pose.Hold, 1.25f, holds: "🍏"))),
            ("grandma worried",
                "If there are no bees, there won't be any apples.",
                Page(Place.Garden, Tree("🍂", 80), Pic("plain-bowl", -120, -250, 260), Friend("grandma", -480, Pose.Shoulders, 1.25f))),
        ];
        Tell(part, [.. told.Select(t => (t.Who, t.Line))]);
        // The questions are stored as a finished list, each already wrapped in Later. The list
        // matters, for the scene below goes through it again, and a bare Select would then run
        // Later a second time.
        part.TransList = [.. part.Asks(
            new("It's autumn. Mum picks something round and red, an …",
                "apple",
                Pic(Doing("mum", Pose.Pick), 0, 0, 430),
                "",
                ("apples", "One is enough for now.")),
            new("No bees, none of these! They're red and grow in twos.", "cherries", Pic("🍒", 0, 0, 400), "", ("cherry", "Two, please!")),
            new("And Fox won't get this for his bread.", "honey", AsOne(Pic("🍞", -110, -10, 320), Pic("🍯", 150, 0, 300))),
            new("Before the fruit there's always a white or pink …", "flower", Pic("🌸", 0, 0, 400), "", ("flowers", "Just one!"))).Select(Later)];
        part.inputpane = part.Pane();
        // This bee belongs to no page. It is in the scene from the start and is listed after the
        // pages, so it crosses in front of them, from beyond the left side towards the top,
        // between .6 and 3.6 seconds.
        part.m_Obj = Flies(-900, 330, 170, -200, 380, .6f, 3);
        // Unlike in V3, the questions share one group and one host. Group and questions are both
        // held back by Later, so showing the group alone doesn't bring out a question.
        return On(Place.Garden, Scene(part,
        [
            .. told.Select((t, i) => i == 0 ? t.Page : Later(t.Page)),
            Later(Group("answers", 0, 0, World.Width, World.Height, [Host(), .. part.TransList])),
            part.m_Obj,
            part.inputpane,
        ]));
    }

    /// <summary>
    /// A flight in twelve pages, nine of which wait for a tap on the right thing: five in the
    /// meadow, three on the way home, and the dusty bee that Bear doesn't know. The first page and
    /// the last two have no such goal.
    /// </summary>
    public Node V7()
    {
        // Part and field have to be set before told, because building the pages already runs the
        // local functions that use them; in another order it would not compile.
        var part = new C11_L15_V7();
        (string Name, Sprite Picture, float X, float Y, float Size)[] field =
        [
            ("daisy", "🌼", -690, -230, 240),
            ("sunflower", "🌻", -350, 60, 330),
            ("tulip", "🌷", -60, -230, 250),
            ("roses", "🌹", 740, -210, 290),
        ];
        // The landing point on a flower: 30 to the right of its middle and half its size up, at
        // the top edge. The daisy at (-690, -230) with size 240 gives (-660, -110). First throws
        // if no flower has the name, so a wrong one stops the scene from being built; nose is no
        // flower and can't be asked for here.
        Vector2 At(string name) => field.Where(f => f.Name == name).Select(f => new Vector2(f.X + 30, f.Y + f.Size * .5f)).First();
        (string Who, string Line, Node Page)[] told =
        [
            (Bee,
                "It's my first flight! Show me the way!",
                Page(Place.Meadow, Pic("beehive", 240, -50, 700), Pic(Bee, -160, 60, 260).Moves(-330, 160, .8f, 1))),
            (Bee, "First to the white daisy!", Field("daisy", new(900, 330), new(60, 300))),
            (Bee, "Mmm! Now up to the sunflower!", Field("sunflower", new(60, 300), At("daisy"))),
            (Bee, "So high! Down to the pink tulip!", Field("tulip", At("daisy"), At("sunflower"))),
            (Bee, "What a big soft flower!", Field("nose", At("sunflower"), At("tulip"))),
            ("rabbit surprised", "I'm not a flower. Try the roses!", Field("roses", At("tulip"), new(330, 40))),
            (Bee, "My pockets are full. Where's the river?", Home("river", new(-960, 300), new(-560, 230))),
            (Bee, "And now past the old tree.", Home("tree", new(-560, 230), new(-440, -100))),
            (Bee, "Two houses! Which is mine? Not the one with the cat!", Home("beehive", new(-440, -100), new(160, 260))),
            ("bear", "Who are you? You're all yellow!",
                Page(Place.Meadow, Pic("beehive", 480, -50, 700), Pic("🐝", 130, 60, 300), Goal(Dusty(-420, 0)))),
            (Bee, "It's me!",
                Page(Place.Meadow,
                [
                    Pic("🌸", 250, -200, 330),
                    .. Dust(-100, 220, 14),
                    Pic(Bee, -100, 160, 340).Turns(20, .3f, .15f).Turns(-20, .5f, .15f).Turns(20, .7f, .15f).Turns(0, .9f, .15f),
                    Pic("beehive", 720, -100, 440),
                ])),
            (Bee, "Look, my first apple!",
                Page(
                    new Backdrop(Place.Meadow, Mood.Evening),
                    Pic("🌳", 60, 60, 960),
                    Pic("🍎", 90, 60, 300),
                    Pic(Bee, 80, 270, 230).Moves(80, 285, .3f, .5f).Moves(80, 270, .9f, .5f))),
        ];
        Tell(part, [.. told.Select(t => (t.Who, t.Line))]);
        return Scene(part, told.Select((t, i) => i == 0 ? t.Page : Later(t.Page))).Speaks(Bee, with: "mouse");

        // Makes a node the thing to tap on its page and returns the same node, so that it can be
        // wrapped where it stands in the list. Field and Home pick it by exact name; a misspelled
        // goal raises no error but leaves a page on which no tap leads on.
        Node Goal(Node thing)
        {
            thing.Need<Button>().Clicked.Add(part.Next);
            return thing;
        }

        // The bee comes from the last flower to the present one.
        Node Field(string goal, Vector2 from, Vector2 at) => Page(Place.Meadow,
        [
            Flat("stem", -350, -190, 26, 330, "#57B04A", 12),
            Pic("🌿", -350, -280, 130),
            .. field.Select(f => f.Name == goal ? Goal(Figure(f.Picture, f.X, f.Y, f.Size)) : Figure(f.Picture, f.X, f.Y, f.Size)),
            Friend("rabbit", 330, Pose.Stand, 1.1f).Looks(-6, -4),
            goal == "nose" ? Goal(Group("nose", 330, 10, 300, 330, new Shape { Color = Color.Clear })) : null,
            Pic(Bee, from.X, from.Y, 190).Moves(at.X, at.Y, .1f, 1),
        ]);

        // The way home, with the cat beside the house to tell it from the beehive. The points of
        // the flight are typed by hand in told, and each from repeats the last at: the bee ends at
        // (-560, 230) on the river page and starts there on the tree page. Moving a landmark here
        // doesn't move the bee, so the numbers there must follow.
        Node Home(string goal, Vector2 from, Vector2 at) => Page(Place.Hills,
        [
            .. new (string Name, Sprite Picture, float X, float Y, float Size)[]
            {
                ("river", "river", -440, -210, 330),
                ("tree", "🌳", 80, -20, 620),
                ("house", "🏠", 430, -170, 350),
                ("beehive", "beehive", 780, -170, 350),
            }
                .Select(t => t.Name == goal ? Goal(Figure(t.Picture, t.X, t.Y, t.Size)) : Figure(t.Picture, t.X, t.Y, t.Size)),
            Pic("🐈", 330, -280, 170),
            Pic(Bee, from.X, from.Y, 190).Moves(at.X, at.Y, .1f, 1),
        ]);

        // Bee and pollen share a group, so the 26 grains count from the middle of the bee and stay
        // on it wherever it is put. The clear shape spans the group without hiding anything.
        static Node Dusty(float x, float y) => Group("dusty bee", x, y, 440, 440,
            [
                new Shape { Color = Color.Clear },
                Pic(Bee, 0, 0, 440),
                .. Scattered.About(20, -20, 360, 270, 26).Select(at => Pill("pollen", at.X, at.Y, 40, 40, "#FFD84A")),
            ]);

        // Pollen that falls from the bee onto the blossom. The factor .4 draws the grains
        // together, and 290 shifts them: one at x = -100 lands at 250, the middle of the flower.
        // They come to rest at four heights from -190 to -130 and set off .06 seconds apart, so
        // the last of 14 starts at 1.38.
        static IEnumerable<Node> Dust(float x, float y, int count) => Scattered.About(x, y, 320, 240, count)
            .Select((at, i) => Pill("pollen", at.X, at.Y, 34, 34, "#FFD84A").Moves(at.X * .4f + 290, -190 + i % 4 * 20, .6f + i * .06f, 1.4f));
    }

    /// <summary>
    /// The letters after each word are ones that the word itself doesn't contain: no e or s in
    /// buzz, no o, k or s in wax, no e or a in sting. Keep to that when a word is changed. Texts
    /// and pictures are typed anew here and don't follow the word list.
    /// </summary>
    public Node V8() => Asking.Coloured(SpellThem(
        (new("buzz", Buzz, "Buzz! They sing it all day.", "It's the bees' favourite song."), "es"),
        (new("wax", "honeycomb", "Wax! And a candle gives light.", "They build with it, and candles are made from it."), "oks"),
        (new("sting", Sting, "Sting! Ouch, ouch, ouch.", "It's small, but it hurts."), "ea")), "#FFC3DA", "#8A2B5C");

    /// <summary>
    /// Ten clues for eight words: nectar and pollen are asked for twice, the others once. Texts and
    /// pictures come from words, so an answer must be spelled as it is there, like queen bee with a
    /// space and not like the name of her picture.
    /// </summary>
    public Node V9() => ClosingWords(Staging.Market, Grows.Tree,
        [.. words.Select(w => (w.Text, w.Picture))],
        ("Fifty thousand sisters live in it.", "beehive"),
        ("All the others are her children, and she has a crown.", "queen bee"),
        ("They fly from flower to flower. What do they drink there?", "nectar"),
        ("Bear was yellow and sneezed. What was on his nose?", "pollen"),
        ("How do bees build their rooms? What do they need?", "wax"),
        ("He moves slowly, and he wears a net.", "beekeeper"),
        ("Bear does it in his sleep now.", "buzz"),
        ("If a bee is very afraid, what does she use?", "sting"),
        ("Without this yellow dust there won't be any apples.", "pollen"),
        ("Honey begins with one sweet drop. What is it?", "nectar"))
        .Ends("bear", "Apples! Thank you, sisters! Buzz, buzz!");
}
