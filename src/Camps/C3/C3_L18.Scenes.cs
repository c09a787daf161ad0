/*
 * Holds the lesson of the giant cabbage: its cover, the places and hosts, and the scenes V1 to V8
 * as trees of nodes. PaintSeeds registers drawn pictures by name when the module loads, and the
 * scenes then ask for them by that name, as they do for an emoji. V3, V4 and V5 each fill a part
 * object with lines, questions and nodes taken from one table, so the order of that table ties a
 * question to its picture and its answer. The part then shows and hides those same nodes, which is
 * why they go both into its fields and into the scene.
 */
using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Nobody can pull out the giant cabbage, until the smallest one helps.</summary>
public sealed class C3_L18 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The giant cabbage", "🥬");

    /// <summary>
    /// Eight places in the order of V1 to V8: the third is the market, where V3 plays. A scene put
    /// in between moves the rest, here and in Hosts.
    /// </summary>
    public override Place[] Places => [Place.Farm, Place.Street, Place.Market, Place.Garden, Place.Farm, Place.Garden, Place.Forest, Place.Farm];

    /// <summary>
    /// Runs in step with Places. The fourth is the panda, who also waters the seeds in V4.
    /// </summary>
    public override string[] Hosts => ["fox", "rabbit", "pip", "panda", "👨🏻‍🌾", "mouse", "bear", "rabbit"];

    /// <summary>
    /// The runtime calls this by itself before other code of the module runs, so the names are
    /// known when a scene asks for them. For that it must stay static, without parameters or
    /// result, and not private.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintSeeds()
    {
        // The brush works in the canvas's own 512 units, with y growing downwards, unlike the
        // scenes, where a greater y is higher.
        Sprite.Paint("cabbage seeds", 512, canvas =>
        {
            // Each pair is the centre of a round seed with radius 62. The circle is two half arcs,
            // since an arc that ends where it starts draws nothing: the seed at 150 goes from 88
            // to 212 and back. The centres stay more than 62 from the edges, so no seed is cut
            // off.
            foreach (var (x, y) in new[] { (150f, 170f), (300, 130), (390, 260), (250, 290), (120, 340), (330, 400) })
                Drawn.Fill(canvas,
                    FormattableString.Invariant($"M {x - 62} {y} A 62 62 0 0 1 {x + 62} {y} A 62 62 0 0 1 {x - 62} {y} Z"),
                    "#8A5A3C", "#4E3021");
        });
        Sprite.Paint("pepper seed", 512, canvas =>
        {
            Drawn.Fill(canvas,
                "M 256 60 Q 330 110 410 200 Q 470 330 360 420 Q 240 480 140 400 Q 50 300 120 190 Q 180 100 256 60 Z", "#FFF3CF", "#EBCB86");
            // Two lines start from one point near the tip. They come after the fill, which would
            // cover them.
            Drawn.Line(canvas, "M 256 130 Q 200 220 190 330 M 256 130 Q 320 220 330 320", "#D9B066", 12);
        });
        Sprite.Paint("flower seed", 512, canvas =>
        {
            // Left and right mirror each other about x 256, so the two x values of a pair add up
            // to 512, as 400 and 112 do. Keep that when the shape is changed.
            Drawn.Fill(canvas, "M 256 30 Q 400 190 390 340 Q 370 480 256 486 Q 142 480 122 340 Q 112 190 256 30 Z", "#3A4160", "#1E2333");
            // One path with three strokes: a straight one in the middle, and two bent ones that
            // mirror each other about 256.
            Drawn.Line(canvas, "M 256 92 V 440 M 204 160 Q 168 270 192 400 M 308 160 Q 344 270 320 400", "#F2F6FB", 18);
        });
        // This one is built from scene nodes, in a group of 500 by 500 with its middle at 0, 0.
        // The order is from back to front: two tilted outer leaves, the round heart, two front
        // leaves, and the veins on top.
        Sprite.Paint("giant cabbage", 512, () => Group("", 0, 0, 500, 500,
            Scenic.Oval(-120, -40, 250, 400, "#5FAE3F", "#2F7A34").Turned(24),
            Scenic.Oval(120, -40, 250, 400, "#5FAE3F", "#2F7A34").Turned(-24),
            Scenic.Oval(0, 20, 400, 420, "#DDF7A6", "#86C84A"),
            Scenic.Cut("M -190 40 Q -150 -130 -40 -150 Q -90 10 -60 190 Q -170 160 -190 40 Z", 10, "#B4E474", "#67B03F"),
            Scenic.Cut("M 190 40 Q 150 -130 40 -150 Q 90 10 60 190 Q 170 160 190 40 Z", 10, "#B4E474", "#67B03F"),
            Scenic.Stroke(
                "M 0 190 Q -10 20 0 -170 M -6 60 Q -40 10 -44 -50 M 4 60 Q 40 10 44 -50 M -92 130 Q -110 0 -70 -100 M 92 130 Q 110 0 70 -100",
                9, "#F3FFD9")));
        // A doctor for animals has one on her table.
        Sprite.Paint("vet", 512, () => Group("", 0, 0, 500, 500,
            Pic("👩🏻‍⚕️", -90, 100, 290),
            Pic("🐕", 90, 0, 270),
            Scenic.Box(0, -150, 480, 50, 20, "#FFFFFF", "#C9D6E8"),
            Scenic.Box(-180, -210, 30, 90, 10, "#AEBDD6"),
            Scenic.Box(180, -210, 30, 90, 10, "#AEBDD6")));
        // The top has two shoulders at 236 and a control point at 270 between them, which makes a
        // hollow about 17 deep, down to 253. V6 brings it in by this name.
        Sprite.Paint("mole-hill", 512, canvas =>
            Drawn.Fill(canvas, "M 20 480 Q 110 250 200 236 Q 256 270 312 236 Q 402 250 492 480 Q 256 512 20 480 Z", "#5C3F2B", "#4A3020"));
        // What is above the ground of it.
        foreach (var (name, high) in new[] { ("carrot-top", 150f), ("half-a-carrot", 250f) })
            Sprite.Paint(name, 512, canvas =>
            {
                // The clip, the shift and the turn are for the carrot alone, so the state of the
                // canvas is kept here and brought back before the earth is drawn.
                canvas.Save();
                // Nothing of the carrot is drawn below 430. The clip is set before the shift and
                // the turn, so it stays a level line on the picture.
                canvas.ClipRect(new(0, 0, 512, 430));
                // Puts the carrot's middle at 410 for a height of 150 and at 310 for 250, so the
                // second picture shows 100 more of it above the same earth.
                canvas.Translate(256, 560 - high);
                // Turning after the shift spins the carrot about its own middle; the other way
                // round it would swing about the corner of the canvas.
                canvas.RotateDegrees(-45);
                ((Sprite)"🥕").Paint(canvas, new(-250, -250, 250, 250));
                // Without this the earth would be tilted and cut off as well. It reaches up to 396
                // in the middle, and so hides the level cut at 430.
                canvas.Restore();
                Drawn.Fill(canvas, "M 40 460 Q 90 400 256 396 Q 422 400 472 460 Q 420 500 256 500 Q 92 500 40 460 Z", "#5C3F2B", "#4A3020");
            });
    }

    /// <summary>
    /// The names are used as they stand for speakers, figures and pictures. Giant must be the very
    /// name that PaintSeeds registers, and V4 also compares it with a picture's name to find an
    /// answer.
    /// </summary>
    const string Farmer = "👨🏻‍🌾", Horse = "🐎", Giant = "giant cabbage";

    // Half of it is in the ground.
    static Node Earth(float x, float size = 560) => Scenic.Oval(x, -335, size * 1.3f, 170, "#A9764C", "#8A5A3C");

    /// <summary>
    /// The earth comes second and covers the foot of the cabbage: at size 560 the cabbage reaches
    /// down to -370, and the earth rises to -250, so the lowest 120 are hidden. The result is an
    /// array, to be spread into a page. The heights don't follow the size, so another size changes
    /// how deep it sits.
    /// </summary>
    static Node[] Cabbage(float x, float size = 560) => [Figure(Giant, x, -90, size), Earth(x, size)];

    // Pulls, and leans back with each pull.
    static Node Pulling(string who, float x, float size = 1) =>
        Friend(who, x, Pose.Pull, size).AtIt().Feels(Feeling.Effort).Turns(8, .8f, .5f).Turns(0, 1.5f, .4f).Turns(10, 2.2f, .5f).Turns(0, 3, .4f);

    /// <summary>
    /// Each step pairs its spoken lines with a page, and a word after the speaker's name gives the
    /// mood. Where the cabbage comes out, figure and earth are placed apart, since the figure has
    /// to move and the earth stays. The times there hang together: the worm has dug until 2, the
    /// cabbage leaps at 3.2 with its sound, the fox points at 3.4 and the farmer cheers at 3.6.
    /// </summary>
    public Node V1() => Story(
        ([(Farmer, "Look at my cabbage! It's as big as a car!"), ("fox surprised", "Wow! Let's make a soup!")],
            Page(Place.Farm,
            [
                Friend(Farmer, -680, Pose.Point),
                .. Cabbage(300),
                Pic("🚗", -290, -230, 320),
                Friend("fox", 1250).Walks(790, 2).Does(Pose.Cheer, 4),
            ])),
        ([(Farmer, "I pull, and I pull, and I pull!"), (Farmer + " tired", "I can't pull it out!")],
            Page(Place.Farm, [.. Cabbage(180), Pulling(Farmer, -270), Friend("fox", 770, Pose.Think), Big("💦", -330, 330, 150).Comes(2.4f)])),
        ([(Horse, "I'm strong! I can pull, too!"), ("fox", "And I can help! One, two, three, pull!")],
            Page(Place.Farm, [.. Cabbage(430), Pulling("fox", -630, .95f), Pulling(Horse, -330), Pulling(Farmer, -20)])),
        ([("fox surprised", "Oh! We are all on the ground."), (Horse + " surprised", "It doesn't move!")],
            Page(Place.Farm,
            [
                .. Cabbage(560),
                Friend("fox", -700, Pose.Fall).Does(Pose.SitOnTheGround, .7f).Feels(Feeling.Surprised),
                Friend(Horse, -370, Pose.Fall).Does(Pose.SitOnTheGround, .7f).Feels(Feeling.Surprised),
                Friend(Farmer, -20, Pose.Fall).Does(Pose.SitOnTheGround, .7f).Feels(Feeling.Surprised),
            ])),
        ([("🪱", "Let me help!"), ("fox laughs", "You, little worm? You are so small!")],
            Page(Place.Farm,
                [
                    Friend("fox", -680, Pose.Kneel),
                    .. Cabbage(240),
                    Figure("🪱", -230, -420, 190).Moves(-230, -240, .3f, .8f),
                    Friend(Farmer, 780, Pose.Point),
                ])),
        ([("🪱", "I can dig! Yum, yum, the ground is soft now."), ("fox surprised", "Look! The cabbage can fly!")],
            Page(Place.Farm,
                Friend("fox", -740, Pose.Stand).Does(Pose.PointUp, 3.4f),
                Figure(Giant, 140, -90, 560)
                    .Turns(8, .4f, .3f).Turns(-8, .9f, .3f).Turns(6, 1.5f, .3f).Turns(0, 2.4f, .3f)
                    .Moves(140, 190, 3.2f, .6f).Sounds("fx:whoosh", 3.2f),
                Earth(140),
                Figure("🪱", -290, -250, 170).Moves(0, -330, .2f, .8f).Moves(280, -330, 1.2f, .8f).Moves(140, -250, 3.2f, .5f),
                Friend(Farmer, 760, Pose.Stand).Does(Pose.Cheer, 3.6f))),
        ([(Farmer, "Soup for everyone!"), ("🪱", "And a cabbage house for me!")],
            Page(Place.Farm,
                new Confetti(),
                Friend("fox", -760, Pose.Eat, holds: "soup"),
                Friend(Horse, -430, size: .9f).Feels(Feeling.Yummy),
                Friend(Farmer, 760, Pose.Eat, holds: "soup"),
                Big("🍲", -100, -200, 330),
                Figure(Giant, 350, -170, 370),
                Scenic.Oval(350, -230, 110, 130, "#5B7A34", "#3F5A24"),
                Figure("🪱", 350, -215, 100).Comes(2))))
        .Speaks(Horse, with: "bear");

    /// <summary>
    /// The second picture, "vet", is not an emoji but the one painted in PaintSeeds, found by its
    /// name. The last letter is a capital.
    /// </summary>
    public Node V2() => Tracing(
        ("v", new("van", "🚐", "v, v, van!", "")),
        ("v", new("vet", "vet", "v, v, vet!", "")),
        ("V", new("vegetable", "🥦", "v, v, vegetable!", "")));

    // Pip's list, and what she finds for it gets a tick.
    public Node V3()
    {
        (string Name, Sprite Picture, string Line)[] list =
        [
            ("cabbage", Giant, "We need a cabbage. Here it is! Tick!"),
            ("peas", "🫛", "Where are the peas? They are in the box."),
            ("pepper", "🫑", "I can see a green pepper."),
            ("carrots", "🥕", "Now the carrots. Crunch, crunch!"),
            ("mushrooms", "🍄", "The mushrooms are on the table."),
            ("soup", "🍲", "We have all our vegetables. Now we can make soup!"),
        ];
        var part = new C3_L18_V3();
        // Lines and rows both follow the table, because the part takes its section number as the
        // index of the row to tick.
        Tell(part, [.. list.Select(l => l.Line)]);
        // What has its tick lands in her basket, until only her eyes are seen.
        (Sprite Picture, float X, float Y, float Size)[] basket =
            [
                (Giant, -845, -120, 150),
                ("🫛", -660, -125, 130),
                ("🫑", -750, -110, 140),
                ("🥕", -690, -60, 125),
                ("🍄", -815, -55, 115),
                ("🥦", -750, -20, 115),
            ];
        // Made before the rows, since the tick of row i holds things[i]. The basket therefore
        // needs as many entries as the list, in the same order; the sixth, the broccoli, goes with
        // the soup.
        Node[] things = [.. basket.Select(b => Later(Pic(b.Picture, b.X, b.Y, b.Size).With(new PopUp())))];
        // Three rows in two columns: whole division makes i / 3 either 0 or 1, and so x either
        // -340 or 340. The mushrooms, i = 4, land at 340, 0. The tick lies on the box at 255 and
        // must be named "right", as the part looks for it so. When it comes, it brings its thing
        // into the basket.
        part.itemsList = [.. list.Select((l, i) => Group(l.Name,
            (i / 3 * 2 - 1) * 340, 205 - i % 3 * 205, 640, 190,
            Pic(l.Picture, -230, 0, 165),
            Text(l.Name, 70, 18, 0, 330, 120, weight: 800),
            Pill("box", 255, 0, 110, 110, Color.Mist),
            Later("right", Pic("✅", 255, 0, 130, new Springy(), new ComesAlive { Does = things[i], Stays = false }))))];
        // The order puts the things in front of Pip and the basket in front of the things, so they
        // seem to lie in it. The panel starts at x -500, which leaves Pip and the basket at -750
        // free.
        return On(Place.Market, Scene(part,
            [
                Panel("list", 195, 90, 1390, 690, "#FFFBF0", part.itemsList),
                Friend("pip", -750, Pose.Carry, 1.15f),
                .. things,
                Pic("🧺", -750, -215, 360),
            ]));
    }

    /// <summary>
    /// First three pairs of seed and plant are told, then six questions are asked about the same
    /// six pictures. The part changes over at intersectionNo, and a tapped thing is known by its
    /// index.
    /// </summary>
    public Node V4()
    {
        (Sprite Seed, Sprite Plant, string SeedLine, string PlantLine)[] pairs =
        [
            ("cabbage seeds", Giant, "These seeds are small and brown.", "Sun and water, and look! A cabbage!"),
            ("pepper seed", "🫑", "This seed is flat and yellow.", "Sun and water, and look! A pepper!"),
            ("flower seed", "🌻", "This seed is black and white.", "Sun and water, and look! A big flower!"),
        ];
        // Two told steps for a pair, so three pairs make 6, and the questions begin at number 6.
        // Step 3 divided by 2 gives group 1, item 1: the pepper as a plant.
        var part = new C3_L18_V4 { itemsCountPerPanel = 2, intersectionNo = pairs.Length * 2, _rightClickAudioClip = Spoken("Yes! Well done!") };
        // The seed lies in the earth and gets water; with the sun its plant grows out of the same place.
        const float x = 330;
        // Makes a new bed at each call, because the seed and the plant have one each. In the
        // seed's group it lies behind, in the plant's group in front, so the plant can come up
        // from behind it.
        static Node Bed() => Scenic.Box(200, -440, 1420, 270, 50, "#5C3F2B", "#4A3020");
        // The part picks by position: the pair by group, then seed 0 and plant 1 inside it, so
        // another child put between them would shift the steps. At the plant's step the seed's
        // group stays on. The plant starts with its top at -320, just under the bed's edge at
        // -305, so it is hidden until it rises to -85.
        part.introPanel = new Node("told")
        {
            With =
            {
                pairs.Select(p => Group("pair",
                    0, 0, World.Width, World.Height,
                    Group("seed", 0, 0, 0, 0, Bed(), Friend("panda", -10, Pose.Water, 1.05f, -325).AtIt(), Pic(p.Seed, x, -255, 210, new Springy())),
                    Group("plant", 0, 0, 0, 0,
                        Pic("☀️", 740, 330, 270, new Springy()),
                        Pic(p.Plant, x, -560, 480).Moves(x, -85, .3f, 1.8f).Sounds("fx:pop", 1.6f),
                        Bed()))),
            },
        }.Fill();
        // Plants take 0 to 2 and seeds 3 to 5. These indexes serve as answers and as the numbers
        // of the taps, so the order matters below.
        Sprite[] things = [.. pairs.Select(p => p.Plant), .. pairs.Select(p => p.Seed)];
        (string Line, string Answer)[] asked =
        [
            ("Where is the cabbage?", Giant),
            ("Which seed is black and white?", "flower seed"),
            ("It's a vegetable, and it begins with P.", "🫑"),
            ("The pepper begins like this. Find its flat seed.", "pepper seed"),
            ("It's tall and yellow. Bees like it!", "🌻"),
            ("Find the small brown seeds. They want to be cabbages!", "cabbage seeds"),
        ];
        // The told lines come first, seed then plant for each pair, just as the groups are built.
        // An answer is the index as text: "flower seed" becomes "5", which ClickItem parses and
        // compares. A name that isn't among the things would give -1, and no tap could match it.
        part.problems =
        [
            .. pairs.SelectMany(p => new[] { Ask(p.SeedLine), Ask(p.PlantLine) }),
            .. asked.Select(a => Ask(a.Line, $"{Array.FindIndex(things, t => t.Name == a.Answer)}")),
        ];
        // The index goes along with the tap to ClickItem, which uses it for the answer and to
        // reach the thing's "right" mark.
        part.itemsList = [.. things.Select((t, i) =>
        {
            // Plants are large and above, seeds small and below. Both rows take x from i % 3, so a
            // seed stands under its own plant: the pepper, 1, and its seed, 4, are both at 200.
            var (y, size) = i < 3 ? (155, 370) : (-210, 200);
            return Group(t.Name,
                -220 + i % 3 * 420, y, size, size, new Shape { Color = Color.Clear },
                RightMark(size, size),
                Pic(t, 0, 0, size)).Calls(part.ClickItem, i);
        })];
        // Stays away until the part changes to the questions. The brown bed is listed first, so
        // the seeds lie on it.
        part.quizPanel = Later(new Node("asked") { With = { Pill("bed", 200, -190, 1420, 310, "#9A6844"), part.itemsList } }.Fill());
        // The host is put inside the quiz panel and so comes and goes with it; during the telling
        // the panda is already there with the water.
        part.quizPanel.Add(Host(Pose.Hold, "watering-can"));
        // The sign is kept in the part and placed in the scene in one go, so that a wrong tap
        // shows this very node. It comes last, over both panels.
        return On(Place.Garden, Scene(part, part.introPanel, part.quizPanel, part.wrongSign = WrongSign(180)));
    }

    // Only the top of it is above the ground; who knows it pulls it out.
    public Node V5()
    {
        (string Name, Sprite Picture, string Line, string Ask)[] things =
        [
            ("carrot", "🥕", "A carrot is long and orange.", "I can see something green and something orange. What is it?"),
            ("cabbage", Giant, "A cabbage is round and green.", "It's big, and it's green. What is it?"),
            ("mushroom", "🍄", "A mushroom has a hat.", "Who has a red hat with white spots?"),
            ("corn", "🌽", "Corn is yellow. Yum!", "What is yellow here? Pull it out!"),
            ("peas", "🫛", "Peas are small. They live in a green house!", "Some little friends are in here. Who are they?"),
        ];
        // The order of asking, as indexes into things: mushroom, carrot, peas, cabbage, corn. Both
        // the questions and the hidden pictures are made from it, so they can't drift apart.
        int[] order = [2, 0, 4, 1, 3];
        // Five things are told, so question 5 is the first one asked. The part takes this number
        // off to find the hidden picture: question 7 gives 2, and order[2] is 4, the peas.
        var part = new C3_L18_V5 { intersectionNo = things.Length, clipRight = Spoken("Pull! Here it is!") };
        // The told lines have no answer. The others carry the thing's name, which is also the
        // identifier of its card.
        part.problems = [.. things.Select(t => Ask(t.Line)), .. order.Select(i => Ask(things[i].Ask, things[i].Name))];
        Node[] rabbits =
        [
            Friend("rabbit", 580, Pose.Eat, y: Ground - 60, holds: "🥕"),
            Friend("rabbit", 580, Pose.Jump, y: Ground - 60),
            Friend("rabbit", 580, Pose.Wave, y: Ground - 60, wears: "🎩"),
            Friend("rabbit", 580, Pose.Eat, y: Ground - 60, holds: "🌽").Feels(Feeling.Yummy),
            Friend("rabbit", 580, Pose.Knock, y: Ground - 60),
        ];
        // Thing and rabbit are joined by position, so the two arrays need the same order and
        // length.
        part.introItemsList = [.. things.Select((t, i) => Group("thing", 160, 60, 640, 640, Big(t.Picture, 0, 0, 520), rabbits[i]))];
        // Only the first is seen at the start; later the part shows the one with the number of the
        // question. The slice is a new array, but it holds the same nodes, so hiding them works on
        // the panel's own.
        foreach (var item in part.introItemsList[1..]) item.Hide();
        part.introPanel = new Node("told") { With = { part.introItemsList } }.Fill();
        // The picture is listed first and then covered by earth, box and edge. It reaches from
        // -225 to 105 and the earth up to -30, so only the upper 135 are seen. The whole thing
        // waits under the name "right", which the part shows together with the mark on the card.
        part.quizItemsList = [.. order.Select(i => Group("hidden",
            195, 240, 500, 420,
            Pic(things[i].Picture, 0, -60, 330),
            Flat("earth", 0, -130, 1340, 200, "#7A4A2C", 30),
            Flat("box", 0, -345, 1420, 460, "#D9A066", 30),
            Flat("edge", 0, -130, 1450, 34, "#B97F48", 14),
            Later("right", Group("", 0, 0, 420, 420, new PopUp(), Pic(things[i].Picture, 0, 60, 400)))))];
        // Cards and card nodes are both made in the order of things, so that a position means the
        // same card in both.
        part.cards = [.. things.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture })];
        // Five cards, 280 apart, stand about x 195, from -365 to 755, with the middle one under
        // the hidden picture. At this height they lie on the front of the box.
        part.cardTransList = [.. things.Select((t, i) => CardNode(t.Name, 250, 250, 195 + (i - 2) * 280, -165))];
        // The cards come after the hidden things, otherwise the box would cover them.
        part.quizPanel = Later(new Node("asked") { With = { part.quizItemsList, part.cardTransList } }.Fill());
        // Here the host stands beside the panels, not in one, so he is there for the telling and
        // for the questions.
        return On(Place.Farm, Scene(part, part.introPanel, part.quizPanel, Host(), part.wrongSign = WrongSign(160)));
    }

    /// <summary>
    /// Each step gives the speaker with his mood and place, the line, and what the others do. Who
    /// comes later is named in the first step already, far off: the mouse at -1000 and the bear at
    /// -1250. The two carrot pictures have the same earth in the same place, so changing one for
    /// the other seems to lift only the carrot, and changing back lets it slip down.
    /// </summary>
    public Node V6() => Dialogue(
        ("rabbit worried pulls at carrot-top", "Help! I can't pull it out!", "carrot-top at -30 -265 size 1.5, mouse at 420 -1000, bear at -1250"),
        ("bear proud cheer at -530", "I can help you. I'm strong!", "rabbit surprised at -280, 🔘 at -420 40 size .3"),
        ("rabbit effort pulls at carrot-top", "One, two, three, pull!",
            "bear effort pulls at rabbit, 🔘 at -780 -340, carrot-top becomes half-a-carrot"),
        ("bear surprised sitontheground at -700", "It doesn't move! Why?", "rabbit surprised sitontheground at -390, carrot-top becomes carrot-top"),
        ("mouse angry at 420 -400",
            "Hey! It's my carrot. I pull it down!", "mole-hill at 420 -290 size 1.5, rabbit surprised stands, bear surprised stands"),
        ("rabbit shy kneels at -330", "Oh, Mouse! Can we eat it together?", "mouse surprised, bear hungry"),
        ("mouse happy sits at 60 -140", "Yes! It's a big carrot.",
            "mole-hill goes, carrot-top goes, 🥕 at 60 -235 size 1.8 turns -45, rabbit happy chews stands at -330, bear yummy at 470"));

    // Mushrooms grow under the tree, peppers in the greenhouse, and cabbages in the bed.
    public Node V7() => TouchAndCount(("mushroom", "🍄", 5), ("pepper", "🫑", 4), ("cabbage", Giant, 3)).Standing(
        Page(Place.Garden,
            Pic("🌳", 690, 150, 760),
            Greenhouse(-110, 160),
            Scenic.Oval(-60, -290, 1000, 180, "#9A6844", "#7A4A2C")),
        new(0, 60),
        ("mushroom", 180, [(500, -120), (880, -130), (600, -270), (780, -255), (690, -130)]),
        ("pepper", 175, [(-290, 170), (-110, 240), (70, 170), (-110, 50)]),
        ("cabbage", 250, [(-350, -210), (-60, -235), (230, -210)]));

    /// <summary>
    /// The parts are placed from the group's own middle. The wall is 400 high about -30, so its top
    /// is at 170, where the roof sits, 20 wider on each side. V7 gives the peppers' places on the
    /// page itself, so whoever moves the greenhouse must move them too.
    /// </summary>
    static Node Greenhouse(float x, float y) => Group("greenhouse", x, y, 0, 0,
        Scenic.Cut("M -320 0 L 0 -130 L 320 0 Z", 20, "#DDF4FF", "#BFE6FF").At(0, 170),
        Scenic.Box(0, -30, 600, 400, 16, "#F1FBFF", "#CDEBFA").Edged(16, Color.White),
        Scenic.Box(0, -30, 12, 380, 6, Color.White),
        Scenic.Box(0, -30, 580, 12, 6, Color.White));

    // The farmer's garden. What is found comes out of the ground, and the worm helps.
    public Node V8()
    {
        // Two beds lie at -160 and two at -330. They are placed under the things below: mushroom
        // and worm share the one at 660, which reaches from 450 to 870, so a thing that moves may
        // need its bed moved.
        static Node Bed(float x, float width, float y = -160) => Scenic.Oval(x, y, width, 110, "#9A6844", "#7A4A2C");
        // The second word of a question must be the name of a thing that plays. The result is
        // kept, because a worm is still to be put into what has grown; that step looks for a
        // Growing below the quiz and fails if there is none, so it depends on the closing chosen
        // here.
        var quiz = Closing(new C3_L03_V8().LooksFor(Place.Farm,
            [Bed(-230, 480), Bed(330, 420), Bed(80, 340, -330), Bed(660, 420, -330), Host()],
            [
                Playing("cabbage", Giant,
                    -230, -10, 400,
                    cabbage => cabbage.Bobs(0, 40, 0).Moves(-230, 160, .6f, .4f),
                    Pic("🪱", -230, -130, 170).Comes(1)),
                Playing("pepper", "🫑",
                    330, -50, 280,
                    pepper => pepper.Moves(330, 130, 0, .4f).Turns(360, 0, .6f).Moves(330, -50, .9f, .4f)),
                Playing("car", "🚗",
                    770, -10, 330,
                    car => car.Moves(560, -10, 0, .6f).Moves(770, -10, 1, .6f),
                    Pic("🐰", 760, 90, 120).Comes(.1f).Moves(550, 90, .1f, .5f).Moves(760, 90, 1, .6f)),
                Playing("peas", "🫛",
                    80, -250, 250,
                    peas => peas.Wobbles(14, 0),
                    Pic("🟢", 80, -230, 70).Comes(.2f).Moves(-60, -60, .2f, .4f).Moves(-130, -300, .6f, .3f),
                    Pic("🟢", 80, -230, 70).Comes(.3f).Moves(90, 0, .3f, .4f).Moves(100, -320, .7f, .3f),
                    Pic("🟢", 80, -230, 70).Comes(.4f).Moves(220, -60, .4f, .4f).Moves(300, -300, .8f, .3f)),
                Playing("mushroom", "🍄",
                    550, -235, 230,
                    mushroom => mushroom.Bobs(0, 70, 0).Bobs(0, 70, .7f)),
                Playing("worm", "🪱",
                    800, -260, 210,
                    worm => worm.Moves(800, -120, 0, .4f).Moves(800, -330, .5f, .3f).Leaves(.8f),
                    Pic("🕳️", 800, -330, 190).Comes(.5f)),
            ],
            ("It has big green leaves all round.", "cabbage"),
            ("Open it! Little green balls jump out.", "peas"),
            ("Who can dig without hands?", "worm"),
            ("It's red, with white spots.", "mushroom"),
            ("p, p! It's much bigger than a pea.", "pepper"),
            ("You can't eat it, but you can drive it.", "car"),
            ("Where are the peas?", "peas"),
            ("Pull, pull! I can't pull it out.", "cabbage"),
            ("Find the pepper. It's green today.", "pepper"),
            ("It has a hat, and it has no head.", "mushroom")), Grows.Tree).Ends("🪱", "Hello! I live here now.");
        // He looks out of the nest.
        quiz.Below<Growing>()!.Node.Add(Pic("🪱", 102, 268, 78).With(GrownPiece.End));
        // Goes back only now, with the worm already added to the tree and marked for its end.
        return quiz;
    }
}
