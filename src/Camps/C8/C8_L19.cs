/*
 * Gives the balloon lesson its words, places and hosts, paints its sprites and tells its opening
 * story. The painting runs on its own when the module loads and registers drawings under the
 * constant names, which is why the scenes can ask for a picture by name alone. V1 keeps two lists
 * in step, the places on the map and the pages of the story, and derives the counts, delays and
 * map positions from them. The small builders for fog, basket, table and lamp post return new
 * nodes at each call, and the other exercises of the class draw with them too.
 */
namespace Kestova.Camps;

/// <summary>Mei, Fox and Bear fly to Grandma through all weathers, and land in their own garden. Grandma is there already: she came by bus.</summary>
public sealed partial class C8_L19 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The balloon trip", "🎈");

    /// <summary>
    /// Eight entries, like Hosts, so lengthen or shorten the two together. V2 agrees with the
    /// second entry of both (hills, fox) and V8 with the last (garden, mei). The exercises name
    /// their own places and don't read this array, so a change here doesn't move their scenes.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Hills,
        Place.Hills,
        Place.Sea,
        Place.Street,
        Place.Island,
        Place.Night,
        Place.Park,
        Place.Garden,
    ];

    public override string[] Hosts => ["mei", "fox", "mei", "owl", "bear", "mei", "bear", "mei"];

    /// <summary>
    /// Four of the words have a thing as their picture, while "foggy" and "landed" have small
    /// scenes, painted below with a rounded frame. A picture is found by its name, so a new word
    /// needs either a known sprite or a drawing in Paint.
    /// </summary>
    public override Word[] Words =>
    [
        new("foggy", Foggy),
        new("lightning", Flash),
        new("thunder", Thunder),
        new("tornado", Tornado),
        new("blew", Wind),
        new("landed", Landed),
    ];

    /// <summary>
    /// Both sentences are also told in V1, the second with "Then" in front; change them there as
    /// well.
    /// </summary>
    public override Phrase[] Phrases => ["It was foggy in the north.", "The wind blew us to the sea."];

    public override Phrase[] Tale => ["The friends flew to Grandma in a balloon.", "The wind blew them over the sea, round a tower, and back into their own garden."];

    /// <summary>
    /// Names under which pictures are looked up. Balloon, Goat, Wind and Cloud are only used here,
    /// while the others are painted in Paint under the same constant. Use the constant for both
    /// painting and drawing: a name typed by hand would compile even if no picture answered to it.
    /// </summary>
    const string Balloon = "hot-air-balloon", Goat = "🐐", Wind = "blowing-cloud", Foggy = "foggy", Mist = "bank of mist",
        Tornado = "tornado with leaves", Thunder = "cloud with a drum", Landed = "landed balloon", Cloud = "☁️", Flash = "lightning with a face", Bolt = "bolt of lightning", FogHimself = "fog with a face", Wicker = "balloon basket", Cart = "ice cream cart", Pool = "cone full of water";

    /// <summary>
    /// The runtime calls this once, before other code in the module is used, so no scene can ask
    /// for a sprite too early. For that it has to stay static, without parameters or a result, and
    /// reachable from the whole module. Apart from registering it should do little, since it runs
    /// even if the lesson is never opened.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // For pictures that are small scenes. The mask comes first and rounds the corners of all
        // that follows; without it the fog, whose banks are 900 wide in a picture of 600, would
        // hang out at the sides.
        void Show(string name, Func<IEnumerable<Node>> things) => Sprite.Paint(name, () => [new Mask { Radius = 60 }, .. things()]);
        // A single soft patch, stretched by Fog into long banks.
        Sprite.Paint(Mist, 256, canvas =>
        {
            // The opacity falls from 94 percent in the middle to 75 at half the radius and to
            // nothing at the rim, so banks can overlap without a visible edge. The colour itself
            // stays the same, or the rim would show a tint. Clamp carries the last, clear stop on
            // into the corners, which lie outside the radius of 128.
            using var white = new SKPaint { Shader = SKShader.CreateRadialGradient(new(128, 128), 128, [(Color)"#F4F8FCF0", (Color)"#F4F8FCC0", (Color)"#F4F8FC00"], [0, .5f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawRect(0, 0, 256, 256, white);
        });
        // The order makes the fog: house and tree first, then the three lower banks over them, and
        // the lamp with its glow last.
        Show(Foggy,
            () =>
            [
                Flat("air", 0, 0, 600, 600, "#8FA6BF", 0),
                Pic("🏠", -110, -40, 440), Pic("🌳", 180, -70, 460),
                .. Fog(600, 420).Skip(2).Select(Faint),
                // Only a lamp is still seen.
                Pill("glow", 40, 60, 330, 330, "#FFD97A90"), Pic("🏮", 40, 60, 230),
            ]);
        // Each weather has a face, as the wind has.
        static IEnumerable<Node> Eyes(float x, float y, float size) => new[] { -1, 1 }.SelectMany(side => new[]
        {
            Pill("cheek", x + side * size * .42f, y - size * .16f, size * .24f, size * .16f, "#FF9DB0C0"),
            Pill("eye", x + side * size * .24f, y, size * .17f, size * .24f, "#2B2F45"),
            Pill("glint", x + side * size * .24f + size * .03f, y + size * .06f, size * .06f, size * .07f, Color.White),
        });
        // Eyes with a mouth, all in proportion to size. At 210, as on the tornado, the eyes are
        // about 50 to either side and the mouth 42 below them. The thundercloud takes only the
        // eyes, because it has a wide mouth of its own.
        static Node[] Face(float x, float y, float size) =>
            [.. Eyes(x, y, size), Group("mouth", x, y - size * .2f, size * .26f, size * .16f, new Form("M0 0 C12 110 88 110 100 0 C70 16 30 16 0 0 Z", "#A8324A"))];
        // As bright as day, and very awake.
        Sprite.Paint(Flash, () =>
        [
            .. new[] { (50, "#FFC21F"), (16, "#FFF27A") }.Select(edge => Cut("M 60 -250 L -150 30 L -30 40 L -90 250 L 150 -50 L 30 -60 L 120 -250 Z", edge.Item1, edge.Item2, edge.Item1 == 16 ? "#FFE04A" : "#FF9D1F")),
            Cut("M 50 -220 L -90 0 L -70 10 L 80 -220 Z", 8, "#FFFFFF"), .. Face(10, 24, 130),
        ]);
        // The same two lines are drawn three times, from wide to narrow: a half-clear glow of 64,
        // yellow at 36 and a white core of 16. The other way round, the glow would cover the core.
        // The side branch gets .6 of the width, so 38.4, 21.6 and 9.6, and is drawn together with
        // the trunk at each step so that the two melt into one.
        Sprite.Paint(Bolt, () =>
        [
            .. new[] { (64, "#FFE35A80"), (36, "#FFE35A"), (16, "#FFFFFF") }.SelectMany(line => new[]
            {
                Stroke("M 40 -290 L -60 -120 L 40 -90 L -50 80 L 30 100 L -30 280", line.Item1, line.Item2), Stroke("M 40 -90 L 150 20 L 120 60 L 200 150", line.Item1 * .6f, line.Item2),
            }),
        ]);
        // A long white blanket, and half asleep.
        Sprite.Paint(FogHimself, () =>
        [
            .. Enumerable.Range(0, 5).Select(i => Oval(i * 110 - 220, 30 + i % 2 * 30, 190, 170, "#E4EBF4", "#A9B9CE")), Oval(0, -30, 590, 170, "#E4EBF4", "#9FB0C8"),
            .. new[] { -1, 1 }.SelectMany(side => new[] { Pill("cheek", side * 100, -50, 56, 34, "#FF9DB0B0"), Stroke($"M {side * 60 - 26} 0 Q {side * 60} 26 {side * 60 + 26} 0", 10, "#55647A") }),
            Pill("yawn", 0, -62, 34, 40, "#8B5266"),
        ]);
        // Soft rings of wind, and what they have picked up.
        Sprite.Paint(Tornado, () =>
        [
            .. Enumerable.Range(0, 12).Select(i => Oval(MathF.Sin(i * .9f) * 22, -255 + i * 44, 80 + i * 40, 66 + i * 5, i % 2 == 0 ? "#F2F7FCE8" : "#C9D8E8E8", i % 2 == 0 ? "#B5C6DAE8" : "#92A8C2E8")),
            Pic("🍃", -190, 60, 110), Pic("🍂", 150, -60, 100), Pic("🍂", 60, 150, 120).Turned(-18), Pic("🍃", 210, 200, 100), Pic("🍃", -90, -110, 90),
            .. Face(0, 60, 210),
        ]);
        // Dark, with a mouth as wide as a drum.
        Sprite.Paint(Thunder, () =>
        [
            Pic("☁️", 0, 70, 590).Lit("#6D789E"), .. Eyes(0, 140, 250), Oval(0, 20, 200, 150, "#7A2540", "#B03A55"), Oval(0, -20, 120, 56, "#FF8C9E"),
            Flat("brow", -66, 196, 84, 18, "#2B2F45", 9).Turned(-20), Flat("brow", 66, 196, 84, 18, "#2B2F45", 9).Turned(20), Pic("🥁", -40, -190, 250), Pic("💥", 190, -120, 190),
        ]);
        // Drawn straight on a canvas of 512, where y grows downwards, unlike in the scenes. The
        // basket begins at y 180 and the space above stays clear, so whoever is placed behind it
        // looks out over the edge.
        Sprite.Paint(Wicker, 512, canvas =>
        {
            // The sides lean in, from 22 at the rim to 50 near the bottom. The weave below follows
            // that slope and has to be changed with it.
            Drawn.Fill(canvas, "M 22 180 H 490 L 462 340 Q 456 366 430 366 H 82 Q 56 366 50 340 Z", "#E9B878", "#B9793F");
            // Four bands, at y 222, 258, 294 and 330. They get shorter by a sixth of the way down
            // on either side: the first runs from 41 to 471, the last from 59 to 453. The division
            // is between whole numbers, and these heights come out even.
            for (var y = 222; y < 350; y += 36) Drawn.Line(canvas, $"M {34 + (y - 180) / 6} {y} H {478 - (y - 180) / 6}", "#8F582C", 7);
            // Ten stakes, from x 70 to 448, which draw together towards the middle by .88: 70 ends
            // at 92 and 448 at 425. The format 0 rounds to whole numbers, so no decimal comma can
            // get into the path on a system that writes one.
            for (var x = 70; x < 460; x += 42) Drawn.Line(canvas, $"M {x} 194 L {256 + (x - 256) * .88f:0} 358", "#F6D39A", 7);
            // Last, because at a width of 30 the rim reaches down to 195 and so covers the upper
            // ends of the stakes at 194.
            Drawn.Line(canvas, "M 22 180 H 490", "#FFE0AE", 30);
        });
        // The wheels come after the body and overlap its lower edge. Each is three ovals on one
        // centre, from 190 down to 46, so the large one must come first.
        Sprite.Paint(Cart, () =>
        [
            Box(0, 10, 540, 280, 40, "#FF9CC2", "#EE5F9B"), .. SideBySide(4, 130).Select(x => Flat("stripe", x, 0, 50, 250, "#FFF4F8", 0)),
            Box(0, 150, 590, 50, 25, "#FFFFFF", "#F3D3E0"), Pill("sign", 0, 10, 210, 210, "#FFF9E8"), Pic("🍨", 0, 10, 160),
            .. new[] { -170, 170 }.SelectMany(x => new[] { Oval(x, -170, 190, 190, "#7A4A6E", "#55304F"), Oval(x, -170, 130, 130, "#FFE6B8", "#F3BE6B"), Oval(x, -170, 46, 46, "#7A4A6E") }),
        ]);
        // More lake than ice cream.
        Sprite.Paint(Pool, () =>
        [
            Cut("M -190 -150 L 190 -150 L 18 270 Q 0 295 -18 270 Z", 0, "#F7CB87", "#D28F45"),
            .. new[] { -1, 1 }.SelectMany(side => new[] { 0, 1, 2 }.Select(i => Stroke($"M {side * (-165 + i * 105)} -140 L {side * (70 + i * 36)} {130 - i * 95}", 9, "#C98640"))),
            Oval(0, 160, 420, 130, "#F7D49A", "#DDA055"), Oval(0, 168, 370, 96, "#A8E6FF", "#3F9FE2"),
        ]);
        // The grass reaches below the edge of the picture and is cut off by the mask. The balloon,
        // 560 large around y 20, ends at -260, well inside the grass, so it stands on the ground
        // and doesn't hover above it.
        Show(Landed,
            () =>
            [
                Flat("sky", 0, 0, 600, 600, "#BDE8FF", 0),
                Flat("grass", 0, -230, 600, 200, "#8BD46A", 0),
                Pic(Balloon, -80, 20, 560),
                Friend("mei", 190, Pose.Cheer, .5f, -260),
            ]);
    }

    /// <summary>
    /// Five banks from top to bottom. Fog(2200, 700) puts them at heights 210, 70, -70, -210 and
    /// -350, so Take(2) gives the upper ones and Skip(2) the lower ones. The sequence is lazy and
    /// makes new nodes each time it is run through, so anything set on a bank is lost if the
    /// sequence is read again.
    /// </summary>
    static IEnumerable<Node> Fog(float width, float height) => Enumerable.Range(0, 5).Select(i =>
    {
        // The banks lie by turns left and right of the middle, by 14 percent of the width, and are
        // half as wide again as the area. For a width of 2200 that is 308 to the side and 3300
        // across, which leaves no gap at the edges.
        var bank = Pic(Mist, (i % 2 * 2 - 1) * width * .14f, height * .3f - i * height * .2f, width * 1.5f);
        // The patch is square, so only its height is pressed down, to three quarters of height.
        // With 2200 and 700 the factor is 525 / 3300, about .16. The width is a divisor and must
        // not be zero.
        bank.Scale = new(1, height * .75f / (width * 1.5f));
        return bank;
    });

    // Three friends look over the edge of their basket, which is larger when somebody gets on.
    static Node InTheBasket(string name, float lean, Pose pose, Node? guest = null)
    {
        // So near that one sees their faces; the balloon goes on above the picture.
        var balloon = Group(name, -430, -50, 0, 0, AsOne(
        Pic(Balloon, 0, 250, 1180),
        Friend("mei", -135, pose, .66f, -330),
        Friend("fox", 10, pose, .66f, -330),
        Friend("bear", 155, pose, .6f, -330),
        guest,
        Pic(Wicker, guest is null ? 0 : 75, -300, guest is null ? 560 : 720)).At(0, 110)).Turned(-lean);
        return balloon.Floating();
    }

    /// <summary>The basket from so near that every face is whole.</summary>
    static Node Nearby(params IReadOnlyList<Node> friends) => Group("basket", -300, 0, 0, 0,
    [
        .. new[] { -540, 540 }.Select(x => Flat("rope", x, 400, 22, 1100, "#8A5A3C", 4)),
        .. friends.Zip(SideBySide(friends.Count, 1040f / friends.Count), (friend, x) => friend.At(x, friend.Position.Y)),
        Pic(Wicker, 0, -350, 1240),
    ]);

    /// <summary>
    /// Stands at x 0 because Nearby spreads its friends over the basket and replaces x; y is kept.
    /// Mei is set 60 higher than the others so that her face, too, is above the wicker.
    /// </summary>
    static Node Passenger(string who, Pose pose, Feeling feeling = Feeling.None) => Friend(who, 0, pose, .95f, who == "mei" ? -350 : -410).Feels(feeling).Meant();

    /// <summary>
    /// Two separate nodes, to be spread into a list with two dots. The cake's height is a fixed -40
    /// and isn't worked out from the table, so a table of another height needs another number
    /// there.
    /// </summary>
    static IEnumerable<Node> Table4(float x) => [Table(x, Ground, 560, 220), Pic("🎂", x, -40, 230)];

    /// <summary>
    /// Places and pages are matched by index, eight of each, so a new page needs a new place at the
    /// same position. The garden comes three times, as "garden", "home" and "table", because the
    /// story starts there and its last two pages stay there; the map has nowhere to go between
    /// those.
    /// </summary>
    public Node V1()
    {
        // Between the pages the balloon flies from cloud to cloud.
        (string Name, float X, float Y)[] places =
            [("garden", -640, -250), ("north", -380, 330), ("mountains", 110, 270), ("forest", 610, 250), ("sea", 640, -110), ("tower", 180, -200), ("home", -640, -250), ("table", -640, -250)];
        ((string Who, string Line)[] Lines, Node Effect)[] told =
        [
            ([("mei", "We wanted to go to Grandma's in a balloon."), ("fox", "It's only ten minutes!")],
                Above(Place.Garden, Mood.Day, Friend("dad", 560, Pose.Wave, 1, -430), InTheBasket("balloon", 0, Pose.Wave).At(-430, -160).Moves(-430, -50, .2f, 3))),
            ([("mei", "It was foggy in the north."), ("bear", "I ate a cloud, and it was wet.")],
                Above(Place.Snow, Mood.Day,
                    [Friend("🐾🐻‍❄️", 660, Pose.Wave, 1.2f, -430), .. Fog(2100, 1000).Take(2).Select(Faint),
                        Nearby(Passenger("mei", Pose.Eyes), Passenger("fox", Pose.Stand, Feeling.Worried), Passenger("bear", Pose.Stand, Feeling.Surprised)),
                        Pic(Cloud, 400, 260, 190).Moves(20, -30, .2f, 1), .. Fog(2100, 1000).Skip(4).Select(Faint)])),
            ([("fox", "It snowed over the mountains."), ("mei", "A goat got on.")],
                Above(Place.Mountains, Mood.Snow, Pic("🏔️", 560, -170, 900), InTheBasket("balloon", 0, Pose.Stand, Pic(Goat, 850, 115, 330).Moves(330, -60, 1.2f, .8f)).At(-260, -50))),
            ([("bear", "Lightning!"), ("fox", "Thunder!"), ("mei", "And the goat wanted to get off.")],
                Above(Place.Forest, Mood.Night | Mood.Rain, Flat("flash", 0, 0, 1960, 1120, "#CFC4FFA0", 0).Shining().Leaves(1.4f), Glow(640, 80, 1500).Shining().Leaves(1.4f), Pic(Bolt, 640, 80, 980).Shining().Leaves(1.4f), Pic(Thunder, 620, 100, 640).Comes(1.4f).Wobbles(8, 1.8f).Wobbles(8, 2.4f),
                    Nearby(Passenger("mei", Pose.Stand, Feeling.Scared), Passenger("fox", Pose.Stand, Feeling.Scared), Passenger("bear", Pose.Ears, Feeling.Scared), Pic(Goat, 0, 60, 520).Wobbles(14, 1).Wobbles(14, 2).Wobbles(14, 2.6f)).Turned(4))),
            ([("mei", "Then the wind blew us to the sea.")],
                Above(Place.Sea, Mood.Day, Pic(Wind, -640, 130, 560), InTheBasket("balloon", 16, Pose.Cheer).Moves(430, 0, .2f, 2.4f))),
            ([("fox", "A little tornado blew us round a tower."), ("bear", "I saw the clock nine times.")],
                Above(Place.Hills, Mood.Day, Pic("clock-tower", 200, -60, 860), Square(225, -400), Pic(Tornado, -420, -190, 700).Wobbles(7, .2f).Wobbles(7, 1.2f).Wobbles(7, 1.9f),
                    InTheBasket("balloon", 10, Pose.Cheer).At(-430, 230).Moves(-520, 250, .2f, 1).Moves(-400, 240, 1.4f, 1))),
            ([("mei", "At last we landed. Bump!"), ("fox", "But … this is our garden!")],
                Effect([
                    new Backdrop(Place.Garden),
                    Pic(Balloon, -590, 120, 860),
                    Friend("mei", -200, Pose.Cheer, 1),
                    Friend("fox", 170, Pose.Shoulders, 1).Feels(Feeling.Surprised),
                    .. Table4(640),
                ])),
            ([("bear", "And who was there? Grandma!"), ("mei", "She came by bus.")],
                Effect([
                    new Backdrop(Place.Garden),
                    Pic("🚌", -620, 0, 520),
                    Friend("bear", -350, Pose.Hug, .95f),
                    Friend("mei", -30, Pose.Clap, 1),
                    Friend("grandma", 280, Pose.Hold, 1, holds: "🍽️"),
                    .. Table4(680),
                ])),
        ];
        // How much the map is enlarged. It is used for the scale and for the targets, which would
        // miss their clouds if the two differed.
        const float near = 2;
        // The target moves the enlarged map so that place p comes to 430, 40, to the right of the
        // basket. For the garden that is 1710, 540, and -640 * 2 + 1710 is 430. Index 3 is the
        // thunderstorm, which gets no delay and a move of .3 instead of 1.2. It is given as a bare
        // number in two spots, so both must change if a page is put in before it.
        var part = new C8_L19_V1
        {
            count = [.. told.Select(t => t.Lines.Length)],
            // Lightning doesn't wait until they are there.
            delayTime = [.. told.Select((_, i) => i == 0 ? .8f : i == 3 ? 0 : .4f)],
            state = [.. places.Select((p, i) => new NextState
            {
                scale = near,
                time = i == 3 ? .3f : 1.2f,
                target = Group($"view of {p.Name}", 430 - p.X * near, 40 - p.Y * near, 0, 0),
            })],
        };
        Tell(part, [.. told.SelectMany(t => t.Lines)]);
        // The sections are one empty node for each page and a last one with the friends eating
        // cake. Only the first six places get a cloud, since the other two would lie exactly on
        // the first. The sky is 4600 by 3400 so that its edge stays out of sight when the map is
        // moved and enlarged. The effects are named by page number, "0" to "7", and start hidden,
        // as does the second basket.
        return On(Place.Garden, Scene(part,
            // When the map has shrunk away, they are behind it with their cake.
            Group("sections", 0, 0, 0, 0,
                [.. told.Select(_ => AsOne()), AsOne([.. new[] { "bear", "mei", "fox" }.Select((who, i) => Friend(who, -620 + i * 380, Pose.Eat, 1.05f, holds: "🍰")), .. Table4(620)])]),
            Group("BG", 0, 0, World.Width, World.Height,
            [
                Flat("air", 0, 0, 4600, 3400, "#BDE8FF", 0),
                .. places.Take(6).Select(p => Pic(Cloud, p.X, p.Y, 330)),
            ]),
            Group("Intro", 0, 0, 0, 0, part.state.Select(s => s.target)),
            InTheBasket("windy", 9, Pose.Stand),
            Later(InTheBasket("windy1", 0, Pose.Stand)),
            Group("effect", 0, 0, World.Width, World.Height, told.Select((t, i) => Later($"{i}", t.Effect)))));

        // The land lies low, and most of the picture is sky.
        static Node Above(Place place, Mood hour, params IEnumerable<IPiece?> with) => Effect([Landscape(new(place, hour), 1.5f, 0, -200), .. with]);

        // Takes single pieces or one list, and keeps their order: what comes first lies behind.
        // Above relies on this when it puts its landscape in front of the list.
        static Node Effect(params IEnumerable<IPiece?> with) => new Node("effect") { With = { with } }.Fill();
    }

    /// <summary>
    /// The positions hang on the man's x: for 420 the umbrella is at 190 and the cart at 360. The
    /// cart comes last and hides his legs. An array and not one node, so callers spread it among
    /// their other pieces.
    /// </summary>
    static Node[] IceCreamMan(float x) =>
    [
        Pic("☂️", x - 230, 110, 620),
        Friend("👨🏻‍🍳", x, Pose.Hold, 1, holds: "🍦"),
        Pic(Cart, x - 60, -180, 560),
    ];

    /// <summary>
    /// Made into one node so that a single Moves carries both man and umbrella. The coordinates are
    /// around the node's own middle.
    /// </summary>
    static Node UnderHisUmbrella() => AsOne(Pic("☂️", 180, 170, 460), Friend("👨🏻‍🍳", 40, Pose.Jump, .75f, -400));

    // The paving that a tower stands on.
    static Node Square(float x, float y) => Oval(x, y, 640, 130, "#EBDDB8", "#CDB98C");

    // So high up that the town is tiny.
    static Node OverTown(params IEnumerable<IPiece?> with) => View(Place.Hills, Mood.Evening, 1.3f, 0, -130, [Near("cloud bank", 0, -420, 1900), .. with]);

    /// <summary>
    /// Changes the node it is given and returns the same one, so that it fits into a Select. The
    /// value is set and not multiplied: using it twice still leaves .7.
    /// </summary>
    static Node Faint(Node thing)
    {
        thing.Opacity = .7f;
        return thing;
    }

    /// <summary>
    /// The post and its lights are two pictures laid exactly over each other. The foot stays at
    /// -420 for any height: 860 puts the middle at 10 and 940 at 50, and half the height below that
    /// is -420 both times.
    /// </summary>
    static Node LampPost(float x, float high) => AsOne(Near("street lamp", x, high / 2 - 420, high), Near("street lamp lights", x, high / 2 - 420, high));
}
