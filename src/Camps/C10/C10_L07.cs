/*
 * Holds a lesson about a dream of the year 2100: its cover, places, hosts, words and phrases, and
 * V methods that each return one stage of it as a tree of nodes. The stages do not call one
 * another; they meet in the small drawing methods, in the constants that name pictures and in
 * Words, which V2 tells and asks. Paint registers those pictures when the module is first used,
 * before a stage can ask for one by name. In the drawing methods later pieces lie in front of
 * earlier ones, so the order of the arguments decides what covers what.
 */
namespace Kestova.Camps;

/// <summary>Pip's bed flies to the year 2100. Robots can do everything there but one thing, and that's what Pip can do.</summary>
public sealed partial class C10_L07 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The city of tomorrow", "🌆");

    /// <summary>
    /// Nine entries, paired by position with Hosts. Index 4, the living room, is where V5 opens,
    /// and index 6, the laboratory, is where V7 sets its scene.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.FutureCity,
        Place.Kitchen,
        Place.Beach,
        Place.LivingRoom,
        Place.Hills,
        Place.Laboratory,
        Place.FutureCity,
        Place.FutureCity,
    ];

    /// <summary>
    /// As many entries as Places, in the same order, so the two lists have to grow and shrink
    /// together. Index 4 is grandpa, who opens the talk of V5, and index 6 the robot, who needs
    /// help in V7.
    /// </summary>
    public override string[] Hosts => ["pip", "owl", "robot", "pip", "grandpa", "bear", "robot", "pip", "pip"];

    /// <summary>
    /// Each word has its picture by constant, a sentence to tell and a question to ask. V2 depends
    /// on the order: it gives its pages to tell and to ask in just this one. It also names the
    /// words by their text when it pairs them with wrong pictures, so a word that moves or changes
    /// here has to do so there.
    /// </summary>
    public override Word[] Words =>
    [
        new("future", Future, "The future is all the days that aren't here yet.", "Which gate goes to all the days that aren't here yet?"),
        new("flying car", Car, "A flying car will never wait at a red light.", "It has wheels and wings. What is it?"),
        new("underwater", Underwater, "Will people live underwater? Yes, next door to the fish!", "Where will you need a snorkel in bed?"),
        new("deliver", Deliver, "Robots will deliver our post.", "The parcel is at the shop. What will the robot do?"),
        new("electric", Electric, "Electric cars don't need petrol. They need a plug.", "It has a plug and drinks no petrol. What kind of car is it?"),
        new("roof garden", Roof, "In a roof garden the tomatoes live upstairs.", "Where can you pick apples above the street?"),
    ];

    public override Phrase[] Phrases => ["Will people live underwater?", ("Robots will cook.", "🤖"), ("Cars won't need drivers.", "🚗")];

    public override Phrase[] Tale => ["Pip dreams of the year 2100.", "Robots do all the work, but none of them can tell a bedtime story."];

    /// <summary>
    /// These are the names under which Paint registers pictures. A string turns into a Sprite
    /// wherever one is wanted, so the same name serves in Words, in Pic, in a hand and on a card.
    /// Emoji and literals such as "oil-can" are given in the same way, and a misspelt literal still
    /// compiles, so use the constant where there is one.
    /// </summary>
    const string Future = "future", Car = "flying-car", Underwater = "house under the sea", Deliver = "robot with a parcel",
        Electric = "car with a plug", Roof = "garden on a roof", People = "two people", Children = "two children",
        Nothing = "empty glass", PipsFace = "Pip's face", Storybook = "storybook", UpsideDown = "storybook upside down", Thing = "car and robot", Chain = "mayor's chain", Block = "block of a tower";

    /// <summary>
    /// The runtime calls this by itself before other code of the module runs, so no stage has to.
    /// For that it must stay static, without parameters or result, and visible within the assembly.
    /// Each picture is handed over as a lambda, so its nodes are built when that lambda runs.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Pictures are drawn round 0, 0 in a square of about 590. The place is 1050 wide, but it
        // sits in a mask of 590 with round corners, which cuts off 230 on either side. The sign is
        // added outside the mask and so stays whole.
        Sprite.Paint(Future, () =>
        [
            Group("town", 0, 0, 590, 590, new Mask { Radius = 60 }, Group("place", 0, 0, 1050, 590, new Backdrop(Place.FutureCity))),
            Sign2100(0, -200, 400),
        ]);
        // One cloud goes before the car and one after it, so the car flies between them.
        Sprite.Paint(Car, () => [Pic("☁️", -150, -190, 300), Pic("scenery/flying car", 0, 20, 600), Pic("☁️", 170, -240, 240)]);
        // The sea is masked like the city above. The little house is handed to GlassHouse as its
        // inside, so the gleam of the glass lies over it, while the fish comes last and swims in
        // front.
        Sprite.Paint(Underwater, () =>
        [
            Group("sea", 0, 0, 590, 590, new Mask { Radius = 60 }, Group("place", 0, 0, 1050, 590, new Backdrop(Place.UnderSea))),
            GlassHouse(0, -70, 470, Pic("🏠", 0, -20, 300)),
            Pic("🐠", -190, 210, 130),
        ]);
        // The robot stands at -140 and mei at 175, so it has to face right to offer her the
        // parcel.
        Sprite.Paint(Deliver, () =>
        [
            Friend("robot", -140, Pose.Hold, .92f, -280, holds: "📦").FacingRight(),
            Friend("mei", 175, Pose.Cheer, .82f, -280),
        ]);
        // The cable comes first, so both its ends are hidden: it starts at 190, 10 behind the car,
        // which is 540 wide and reaches to 270, and ends at -40, -220 behind the plug, which
        // reaches to -20.
        Sprite.Paint(Electric, () => [Cable(new(190, 10), new(262, -90), new(200, -230), new(-40, -220)), Pic("🚙", 0, 70, 540), Pic("🔌", -130, -205, 220), Pic("⚡", 20, 250, 190)]);
        // The wall ends at -80, and the edge of the roof, from -100 to -40, covers its upper rim.
        // The trees come after the edge and so stand in front of it.
        Sprite.Paint(Roof,
            () => [Flat("wall", 0, -190, 540, 220, "#F2B28C", 20), .. SideBySide(3, 160).Select(x => Flat("window", x, -200, 100, 110, "#BDE8FF", 16)), Deck(0, -70, 590, 60),
                Pic("🌳", -160, 120, 340), Pic("🍅", 10, 10, 110), Pic("🌳", 170, 110, 320)]);
        Sprite.Paint(People, () => [Friend("mum", -135, Pose.Stand, .86f, -270), Friend("dad", 135, Pose.Stand, .86f, -270), Friend("mei", 0, Pose.Stand, .6f, -290)]);
        // Filling and outline share one path and one turn, so they have to change together. The
        // path is wider at its upper end; turned by 180 degrees, the glass stands on its rim. V6
        // shows it on the card for nothing.
        Sprite.Paint(Nothing, () => [Cut("M -190 -230 L 190 -230 L 140 230 L -140 230 Z", 26, "#E9F7FF").Turned(180), Stroke("M -190 -230 L 190 -230 L 140 230 L -140 230 Z", 26, "#5B93C4").Turned(180), Pic("🚫", 0, 0, 520)]);
        // With the feet at -680 and a size of 1.75 the face falls into the masked square, and the
        // mask cuts off what hangs below.
        Sprite.Paint(PipsFace, () => [Group("face", 0, 0, 590, 590, new Mask { Radius = 60 }, Friend("pip", 0, Pose.Stand, 1.75f, -680))]);
        // The green is that of the third block in Tower: Pip holds this one in V9 before the tower
        // has it.
        Sprite.Paint(Block, () => [Flat("block", 0, 0, 560, 400, "#6DBB50", 40), .. SideBySide(2, 240).Select(x => Flat("window", x, 0, 150, 190, "#EAF7FF", 20))]);
        Sprite.Paint(Storybook, () => [Pic("📕", 0, 0, 590), Pic("🐉", 10, 40, 330), Pic("⭐", 120, -130, 110)]);
        Sprite.Paint(Thing, () => [Pic("🤖", -130, 110, 340), Pic("🚗", 110, -120, 380)]);
        // Paths and positions count y in opposite directions: downwards in a path, upwards in a
        // position. The control point at 130 pulls the middle of the curve only halfway, from -230
        // to -50, which is 50 as a position. The pendant, centred at 10 with a radius of 65,
        // reaches up to 75 and so covers the lowest point of the chain.
        Sprite.Paint(Chain, () => [Stroke("M -150 -230 Q 0 130 150 -230", 34, "#FFC93C"), Oval(0, 10, 130, 130, "#FFD95E", "#E8A01E")]);
        // Refers to Storybook by name, so a change to the book shows here too. In V7 the robot
        // holds it when it has fallen asleep over the story.
        Sprite.Paint(UpsideDown, () => [Pic(Storybook, 0, 0, 590).Turned(180)]);
        Sprite.Paint(Children, () => [Friend("mei", -150, Pose.Stand, 1, -260), Friend("jun", 150, Pose.Stand, 1, -260)]);
    }

    /// <summary>Soft: it leaves its ends towards the second and the third point.</summary>
    static Node Cable(Vector2 from, Vector2 leaves, Vector2 comes, Vector2 to) => Cord("#24406B", 16, Enumerable.Range(0, 25).Select(i =>
    {
        // The f matters: with whole numbers i / 24 would be 0 for all points but the last. i runs
        // from 0 to 24, so t is exactly 0 at the first point and 1 at the last, and the cord meets
        // both ends.
        float t = i / 24f, u = 1 - t;
        // The weights of a cubic Bézier curve, which add up to 1. At t = .5 they are 1/8, 3/8, 3/8
        // and 1/8, so the cable in the picture Electric has its middle at x = (190 + 3 * 262 + 3 *
        // 200 - 40) / 8 = 192. The two middle points only pull at the curve, which need not pass
        // through them.
        return u * u * u * from + 3 * u * u * t * leaves + 3 * u * t * t * comes + t * t * t * to;
    }));

    /// <summary>Electric things get their power from it: their plug is in its side, and the cable leads to them.</summary>
    static Node ChargingPost(float x, float foot, Vector2 to)
    {
        // The plug goes on the side where the target is. With to.X equal to x it goes to the
        // right.
        var side = to.X < x ? -1 : 1;
        // Both follow from post and foot, so the post can be moved as a whole: ChargingPost(390,
        // -390, new(180, -210)) has side -1, which gives y = -180 and plug = 285.
        float y = foot + 210, plug = x + side * 105;
        // The cable leaves the plug level, since its first two points share y, and is then pulled
        // towards a point 20 below the foot, so it sags before it rises to the target. The two
        // prongs reach from 42 to 82 beside the middle of the post. The post hides them up to 55
        // and the plug from 70 on, so 15 of them shows; for that both have to be drawn after the
        // prongs.
        return AsOne(
            Cable(new(plug + side * 45, y), new(plug + side * 130, y), new(to.X - side * 40, foot - 20), to),
            Box(x + side * 62, y + 17, 40, 12, 3, "#8C97AE"),
            Box(x + side * 62, y - 17, 40, 12, 3, "#8C97AE"),
            Box(plug, y, 70, 76, 18, "#FF9F2E", "#EE7E16"),
            Box(plug + side * 42, y, 30, 36, 10, "#EE7E16"),
            Flat("post", x, foot + 170, 110, 340, "#EEF4FF", 30),
            Box(x, foot + 265, 78, 90, 16, "#5CBF4A"),
            Pic("⚡", x, foot + 265, 74));
    }

    /// <summary>
    /// Makes a new backdrop at each call, so pages do not share one.
    /// </summary>
    static Backdrop City(Mood hour = Mood.Day) => new(Place.FutureCity, hour);

    /// <summary>The same far behind whoever is near.</summary>
    static Backdrop FarCity(Mood hour) => new(Place.FutureCity, hour) { IsCalm = true };

    /// <summary>
    /// All measures hang on the width: at 400 the board is 160 high, the figures are 132 and the
    /// rim is 12. The year is a text of its own, so V2 can put 1200 and 1900 on the same board for
    /// gates to the past.
    /// </summary>
    static Node Sign2100(float x, float y, float width, string year = "2100") =>
        Panel("board", x, y, width, width * .4f, "#24406B", Text(year, width * .33f, 0, 0, width, width * .4f, Color.White, weight: 800)).Edged(width * .03f, "#FFC93C");

    /// <summary>The same on two posts.</summary>
    static Node Signpost(float x, float y, float width, float foot, string year = "2100") =>
        AsOne([.. new[] { -.36f, .36f }.Select(side => Flat("post", x + side * width, (y + foot) / 2, width * .05f, y - foot, "#8CA0C4", 8)), Sign2100(x, y, width, year)]);

    /// <summary>
    /// The tree comes first, so its apples hang in front. They get the tree's own x, y and size,
    /// which keeps them in the crown however large it is.
    /// </summary>
    static Node AppleTree(float x, float y, float size) => AsOne([Pic("🌳", x, y, size), .. Apples(x, y, size)]);

    /// <summary>
    /// Places are fractions of the tree's size, counted from its middle: with -115, 345 and 240 the
    /// first apple is at -177.4, 369 and is 40.8 large. The sequence is lazy, and each pass through
    /// it makes four new nodes, so store the result if the same apples are needed twice.
    /// </summary>
    static IEnumerable<Node> Apples(float x, float y, float size) =>
        new Vector2[] { new(-.26f, .1f), new(-.06f, .27f), new(.04f, .05f), new(.25f, .14f) }.Select(at => Pic("🍎", x + at.X * size, y + at.Y * size, size * .17f));

    /// <summary>People live in it below the sea.</summary>
    static Node GlassHouse(float x, float y, float size, params IEnumerable<IPiece?> inside) => Group("glass house", x, y, 0, 0,
    [
        Oval(0, 0, size, size, "#F3FCFF90", "#BDE8FF70"),
        .. inside,
        Gleam(new(size, size), .86f, size * .035f),
        Oval(0, -size * .44f, size * .62f, size * .13f, "#F4F7FF", "#B9C7E6"),
    ]);

    /// <summary>Whoever sits in it is behind its door. The wheel turns by itself.</summary>
    static Node FlyingCar(float x, float y, float size, params IEnumerable<Node> riders) => Group("flying car", x, y, 0, 0,
        [Pic("scenery/flying car", 0, 0, size), Pic("scenery/steering wheel", size * -.1f, size * .035f, size * .115f).Wobbles(25, .4f, .4f).Wobbles(25, 2, .4f), .. riders, Pic("scenery/flying car front", 0, 0, size)]);

    /// <summary>The edge of a flat roof.</summary>
    static Node Deck(float x, float y, float width, float height) => Flat("edge", x, y, width, height, "#C9764F", 14);

    /// <summary>High above the street: only the tops of the towers are seen behind a roof on which something grows.</summary>
    static Node OnTheRoof(Mood hour, params IEnumerable<IPiece?> there) => View(City(hour), 1.5f, 0, -260,
        [Stretched("scenery/boards", 0, -410, 1924, 262), Deck(0, -268, 1924, 44), .. there]);

    /// <summary>A house is seen from its upper windows on, and what grows on top of it.</summary>
    static Node HouseTop(Mood hour, params IEnumerable<IPiece?> there) => View(City(hour), 1.5f, 0, -260,
    [
        Flat("house", 0, -360, 1600, 420, "#F2B28C", 20),
        .. SideBySide(5, 320).Select(x => Flat("window", x, -280, 170, 130, "#BDE8FF", 16)),
        Deck(0, HouseRoof - 25, 1700, 50),
        .. there,
    ]);

    /// <summary>
    /// The height on which feet stand in HouseTop: the edge is 50 high and centred 25 lower, so its
    /// top is exactly here. Callers and Landing count from it and move along when it changes.
    /// OnTheRoof has an edge of its own with its top at -246 and does not use this.
    /// </summary>
    const float HouseRoof = -150;

    /// <summary>They stand in the earth, with their leaves up.</summary>
    static Node Carrots(float x, float y, int count) => AsOne(
        [Oval(x, y + 112, count * 190 + 80, 76, "#5B3A22"), .. SideBySide(count, 190).Select(side => Pic("🥕", x + side, y + 165, 230).Turned(45)), Flat("bed", x, y + 50, count * 190 + 100, 100, "#A9743F", 24)]);

    /// <summary>Up in the air, between the highest towers.</summary>
    static Node InTheAir(Mood hour, params IEnumerable<IPiece?> there) => View(FarCity(hour), 1.7f, 120, -370, there);

    /// <summary>
    /// What is held comes before y here but after it in Friend, so a robot that holds nothing takes
    /// y by name, as in Robot(-190, Pose.Sweep, 1, y: -340). Without y its feet are on Ground.
    /// </summary>
    static Node Robot(float x, Pose pose, float size = 1, Sprite? holds = null, float y = Ground) => Friend("robot", x, pose, size, y, holds);

    /// <summary>
    /// Still the figure called robot, only with a cap. The cap comes with zeros for place and size
    /// and leaves both to Behind. holds may be null, but it has to be written out, as V6 does.
    /// </summary>
    static Node Postman(float x, Pose pose, float size, Sprite? holds, float y) => Friend("robot", x, pose, size, y, holds).Behind(Pic("pilot's cap", 0, 0, 0), -.5f, 1.1f);

    /// <summary>
    /// Kit has to be named: a bare Flat would find this method again and call itself without end.
    /// What is passed in with becomes a child of the slab and counts from its middle, as the
    /// windows in Tower do.
    /// </summary>
    static Node Flat(string name, float x, float y, float width, float height, Color color, float radius, params IEnumerable<IPiece?> with) =>
        Kit.Flat(name, x, y, width, height, color, radius).With(with);

    /// <summary>Pip's own bed, with whoever sits or lies in it.</summary>
    static Node Bed(float x, float y, float size, params IEnumerable<Node> sleepers) => Group("bed", x, y, 0, 0,
        [Pic("scenery/wooden bed", 0, 0, 680 * size), .. sleepers, Pic("scenery/blanket", 146 * size, -8 * size, 350 * size)]);

    /// <summary>
    /// Twelve pages, each with a speaker's mood, a line and a picture. A Moves takes a target, a
    /// start and a length, and in a chain the next begins where the last ends: sleeping Pip flies
    /// in from -1300 during the first 1.6 and then drifts on slowly for 3. Whoever sits in a Bed or
    /// a FlyingCar counts from its middle, not from the page's, and is drawn before the blanket or
    /// the door. On the night page the duvet comes last, so it covers Pip and the robots from
    /// below.
    /// </summary>
    public Node V1() => Story(
        ([("pip tired", "Good night, world …")],
            View(Place.Street, Mood.Night, 1.5f, 0, -260,
                Glowing("🌕", 60, 90, 860),
                Friend("pip", -1300, Pose.SleepInBed, 1.45f, -340).Shining().Moves(-30, -250, 0, 1.6f).Moves(60, -220, 1.6f, 3).Meant(),
                Pic("✨", -640, -90, 240).Comes(1.2f))),
        ([("pip surprised", "Where am I? Is this the future?")],
            Page(City(),
                Signpost(-60, 300, 400, -200),
                Bed(-330, -200, 1.45f, Friend("pip", -200, Pose.Cheer, 1.35f, -140).Feels(Feeling.Surprised)),
                Robot(520, Pose.Hold, 1.4f, "🥞", -520).Feels(Feeling.Happy))),
        ([("robot happy", "Welcome, Pip! We robots cook, clean and deliver everything.")],
            View(City(), 1.4f, 160, 60,
                Friend("robot", -690, Pose.Cook, 1, -340, wears: "cook's cap"),
                Robot(-190, Pose.Sweep, 1, y: -340),
                Friend("pip", 250, Pose.Cheer, .95f, -340),
                Postman(640, Pose.Hold, 1, "📦", -340))),
        ([("pip surprised", "A flying car! But where's the driver?")],
            InTheAir(Mood.Day,
                FlyingCar(1500, 260, 1250).Moves(300, 10, .1f, 1.3f),
                Friend("pip", -610, Pose.UseATelescope, 1.5f, -640).FacingRight())),
        ([("robot laughs", "It's electric, and it knows the way. It only asks for music.")],
            InTheAir(Mood.Evening,
                Group("electric", 300, 10, 0, 0, FlyingCar(0, 0, 1350, Friend("pip", 200, Pose.Cheer, .82f, -110).InAHole()), Pic("⚡", -60, -120, 190), Pic("📻", -330, 70, 250).Wobbles(8, .3f).Wobbles(8, 1.2f)).Bobs(0, 50, .4f, .6f).Bobs(0, 50, 1.7f, .6f),
                Pic("🎶", -60, 300, 230).Comes(.6f).Moves(-130, 390, .7f, 1),
                Robot(-640, Pose.Explain, 1.5f, y: -640).FacingRight())),
        ([("pip happy", "And there are carrots on the roof!")],
            HouseTop(Mood.Day,
                Friend("🐄", 600, Pose.Hold, 1.05f, HouseRoof, "🥕"),
                Carrots(10, HouseRoof, 3),
                Friend("pip", -540, Pose.Cheer, 1.15f, HouseRoof))),
        ([("pip happy", "These people live underwater! The fish are looking in and waving.")],
            Page(Place.UnderSea,
                GlassHouse(0, -10, 1080,
                    Furniture("sofa", 0, -280, 1.4f),
                    Friend("mum", -205, Pose.Sit, .7f, -265),
                    Friend("pip", 0, Pose.Wave, .66f, -235),
                    Friend("dad", 205, Pose.Sit, .7f, -265)),
                AsOne(new Vector2[] { new(-660, 90), new(-620, -290), new(650, 0) }.Select((at, i) =>
                    Friend("🐠", at.X, Pose.Wave, .85f, at.Y).Feels(Feeling.Surprised).Bobs(0, 50, .2f + i * .3f).Bobs(0, 50, 1.2f + i * .3f))))),
        ([("pip tired", "What a day! Who will tell me a bedtime story?")],
            View(FarCity(Mood.Evening), 1.6f, 0, 60,
                Robot(-740, Pose.Shrug, 1.05f, y: -400),
                Robot(770, Pose.Think, 1.05f, y: -400),
                Bed(10, -230, 1.5f, Friend("pip", -200, Pose.Hold, 1.5f, -150, "🧸").Feels(Feeling.Tired)))),
        ([("robot worried", "Once upon a time there was a … a … beep.")],
            View(FarCity(Mood.Evening), 1.8f, 200, 40,
                Robot(-60, Pose.Read, 2, y: -640).Feels(Feeling.Worried),
                Pic("smoke", 60, 440, 260).Comes(1),
                Friend("pip", 690, Pose.Think, 1.4f, -640).Feels(Feeling.Bored))),
        ([("pip friendly", "You can't tell stories? Then sit down. I can!")],
            Page(City(Mood.Evening), [.. Robots(), Friend("pip", 0, Pose.Explain, 1.25f, -300)])),
        ([("pip", "… and they all lived happily ever after. Good night, robots.")],
            View(FarCity(Mood.Night), 1.3f, 0, 60,
                Glow(0, 40, 1500),
                AsOne(new[] { -450f, -760, 450, 760 }.Select((x, i) => Robot(x, Pose.Stand, i % 2 == 0 ? 1.1f : 1.25f, y: -490).Feels(Feeling.Asleep).Turned(x > 0 ? -6 : 6))),
                Friend("pip", 0, Pose.Read, 1.6f, -460),
                Duvet(0, -380, 1960, 420, "#4F7FE0"))),
        ([("mum surprised", "Pip, why is the toaster in your bed?")],
            View(Place.Bedroom, 1.3f, -260, 60,
                Bed(-160, -200, 1.7f, Friend("pip", -210, Pose.Shrug, 1.35f, -150).Feels(Feeling.Shy), Toaster(270, 265, 320)),
                Friend("mum", 640, Pose.Head, 1.4f, -460)).Bare(Furnishing.Bed)));

    /// <summary>With the ears of the robots that Pip dreamt of.</summary>
    static Node Toaster(float x, float y, float size) => Group("toaster", x, y, 0, 0,
    [
        .. new[] { -1, 1 }.SelectMany(side => new[]
        {
            Box(side * size * .42f, size * .36f, size * .04f, size * .36f, 4, "#E8336A"),
            Oval(side * size * .42f, size * .56f, size * .11f, size * .11f, "#E8336A"),
        }),
        Pic("🍞", -size * .16f, size * .36f, size * .5f),
        Pic("🍞", size * .16f, size * .36f, size * .5f),
        Box(0, 0, size, size * .62f, size * .2f, "#DCE4F2", "#9FB0CE"),
        Box(size * .52f, 0, size * .1f, size * .2f, 10, "#E5484D"),
        Oval(-size * .18f, size * .05f, size * .11f, size * .14f, Color.Ink),
        Oval(size * .18f, size * .05f, size * .11f, size * .14f, Color.Ink),
        Stroke($"M {-size * .1f:0} 0 Q 0 {size * .1f:0} {size * .1f:0} 0", size * .03f, Color.Ink).At(0, -size * .06f),
    ]);

    /// <summary>They sit round Pip.</summary>
    static IEnumerable<Node> Robots() =>
    [
        .. new[] { -500f, 500 }.Select(x => Robot(x, Pose.SitOnTheGround, .95f, y: -250).Feels(Feeling.Happy)),
        .. new[] { -770f, 770 }.Select(x => Robot(x, Pose.SitOnTheGround, 1.2f, y: -400).Feels(Feeling.Happy)),
    ];

    /// <summary>
    /// The first list tells the words and the second asks for them, both in the order of Words; the
    /// third adds two wrong pictures for the future. PhotosBeside counts through the second list
    /// and on into the third: flying car, itself 1, gets 2 and 4, and future gets 6 and 7, the
    /// gates to 1200 and 1900. No word may list its own index, or its right picture would lie there
    /// twice. Told shrinks all it is given to .69, so numbers in the first list cannot be compared
    /// with those in the second.
    /// </summary>
    public Node V2() => TellAndAsk(Words,
    [
        // A page for each day leads to the city.
        Told(City(),
            Signpost(330, 230, 400, -130),
            AsOne(new (Sprite What, float X, float Foot, float Size)[] { ("calendar January 1", -310, -420, 330), ("calendar January 2", -40, -340, 230), ("calendar January 3", 150, -280, 170), ("🎁", 305, -240, 150), ("🎁", 430, -200, 110) }
                .Select((day, i) => Pic(day.What, day.X, day.Foot + day.Size / 2, day.Size).Comes(.1f + i * .2f))),
            Friend("pip", -680, Pose.Cheer, 1.2f, -420)),
        Told(Place.Street,
            TrafficLight("red", -760, -400, 620),
            AtTheLight("bear", -390),
            AtTheLight("panda", 170),
            FlyingCar(1300, 330, 640).Moves(-100, 350, .1f, 1.5f)),
        Told(Place.UnderSea,
            ShellHouse(-590, -60, 780),
            Goggled(Friend("grandpa", -170, Pose.Wave, 1, -410)),
            ShellHouse(280, -240, 370),
            Friend("🐠", 290, Pose.Wave, .85f, -10).Floating().Bobs(0, 50, .3f).Bobs(0, 50, 1.3f)),
        Told(Place.Garden,
            Friend("mei", 220, Pose.Cheer, 1.1f, -410),
            Postman(-1100, Pose.Fly, 1, Dyed("✉️", "#E5484D"), -290).Moves(-480, -290, .1f, 1.3f),
            AsOne(new Vector2[] { new(-150, 200), new(-60, -330), new(520, -360) }.Select((at, i) => Pic(Dyed("✉️", i == 1 ? "#FFC93C" : "#E5484D"), -300, 100, 170).Turned(i * 25 - 20).Comes(1 + i * .2f).Moves(at.X, at.Y, 1 + i * .2f, .6f)))),
        Told(Place.Street, ChargingPost(390, -390, new(180, -210)), Pic("🚙", -110, -130, 720), Pic("⛽", -690, -210, 400), Pic("🕸️", -620, -90, 250), Friend("🐌", -690, Pose.Sleep, .42f, -25).Floating()),
        // One tomato wants to see the street.
        Told(City(),
            Flat("house", -330, -130, 760, 560, "#F2B28C", 20),
            AsOne(new[] { -310f, -130, 50 }.SelectMany(y => SideBySide(3, 230).Select(x => Flat("window", x - 330, y, 130, 120, "#BDE8FF", 16)))),
            Deck(-330, 160, 840, 50),
            Pic("bush", -440, 300, 330),
            AsOne(new Vector2[] { new(-520, 290), new(-430, 370), new(-360, 270) }.Select(at => Pic("🍅", at.X, at.Y, 105))),
            LookingTomato(-40, 260, 190),
            Friend("bear", 250, Pose.PointUp, .6f, -410).Looks(-6, 8)),
    ],
    [
        // It opens, and the first days fly out.
        View(City(Mood.Evening), 1.3f, 0, 60,
            Signpost(0, 330, 460, -300),
            Pic("scenery/gate", 0, -150, 760).Leaves(1),
            AsOne(Pic("scenery/open gate", 0, -150, 760), Cut("M -250 285 L -250 0 C -250 -345 250 -345 250 0 L 250 285 Z", 4, "#FFFBE6", "#FFD57A").At(0, -120)).Appears(1),
            AsOne(new[] { -330f, 0, 330 }.Select((x, i) => Pic($"calendar January {i + 1}", 0, -200, 230).Comes(1.1f + i * .15f).Moves(x, 130 - i % 2 * 330, 1.2f + i * .15f, .6f))),
            Friend("pip", -640, Pose.Think, 1.1f, -420),
            Robot(640, Pose.Shrug, 1.05f, y: -420)),
        // Its young one sleeps beside it.
        InTheAir(Mood.Evening,
            Pic("🪹", -80, -290, 1100),
            FlyingCar(-90, 60, 960).Bobs(0, 24, .2f, .9f).Bobs(0, 24, 2, .9f),
            FlyingCar(190, -150, 400).Bobs(0, 20, 1, .8f),
            Pic("💤", -330, 300, 200).Comes(.4f)),
        View(Place.UnderSea, Mood.Day, 1.2f,
            Pic("pillow", 0, 30, 820).Floating(),
            Goggled(Friend("grandpa", 0, Pose.Stand, 1.5f, -540).Feels(Feeling.Asleep)),
            Stroke("M 0 0 Q 330 120 330 -140 L 330 -900", 40, "#E8336A").At(-95, 25),
            Duvet(0, -370, 1060, 460, "#4F7FE0"),
            Pic("🫧", -400, 230, 210).Moves(-400, 310, .2f, 1.5f),
            Pic("🐳", 1300, -40, 400).Moves(720, -40, .2f, 1.4f)),
        // A scarf for a very long neck.
        View(Place.Snow, Mood.Day, 1.3f,
            Pic("scenery/shop front", -640, 40, 820),
            Friend("🦒", 440, Pose.Wave, 1.05f, -420).Feels(Feeling.Sad).Feels(Feeling.Happy, 1),
            Scarf(450, -250).Comes(1),
            Robot(-130, Pose.Hold, 1, "empty hands", -420),
            AsOne([Box(-130, -215, 640, 150, 20, "#FFC93C", "#F2A91F"), .. SideBySide(3, 210).Select(x => Box(x - 130, -215, 30, 152, 4, "#E5484D"))]).Moves(0, -115, .5f, .4f)),
        View(Place.Street, Mood.Night, 1.3f, ChargingPost(540, -400, new(290, -220)), Pic("🚙", -60, -100, 850), Friend("🐈", -30, Pose.Sleep, .75f, 125), Pic("⚡", -460, 250, 230).Comes(.8f)),
        HouseTop(Mood.Evening, AppleTree(-200, HouseRoof + 300, 620), Friend("🐒", 270, Pose.Hold, .95f, HouseRoof, "🍎")),
    ],
    [
        View(Place.Castle, Mood.Evening, 1.3f, 0, 60, Signpost(0, 330, 460, -300, "1200"), Pic("scenery/gate", 0, -150, 760)),
        View(Place.Street, Mood.Evening, 1.3f, 0, 60, Signpost(0, 330, 460, -300, "1900"), Pic("scenery/gate", 0, -150, 760)),
    ])
    // Each lies beside what could be meant, too.
    .PhotosBeside(("flying car", "2,4"), ("underwater", "0,5"), ("deliver", "1,4"), ("electric", "1,5"), ("roof garden", "0,1"), ("future", "6,7"));

    /// <summary>Words are told from nearby: all that is there is as large as on other pages.</summary>
    static Node Told(Backdrop place, params IEnumerable<IPiece?> there) => Page(place, Group("there", 155, -108, 0, 0, there).Sized(.69f));

    /// <summary>
    /// As with the cap in Postman, the goggles come with zeros for place and size, and Behind gets
    /// the numbers that put them on the swimmer.
    /// </summary>
    static Node Goggled(Node swimmer) => swimmer.Behind(Pic("🥽", 0, 0, 0), -.12f, .8f);

    /// <summary>Without wings one has to wait there.</summary>
    static Node AtTheLight(string who, float x) => Group("car", x, 0, 0, 0,
        Pic("scenery/car", 0, -250, 520), Friend(who, 40, Pose.Shrug, .62f, -290).InAHole().Looks(0, 8).Feels(Feeling.Surprised), Pic("scenery/car front", 0, -250, 520));

    /// <summary>Long enough for a giraffe.</summary>
    static Node Scarf(float x, float y) => AsOne(
        [.. Enumerable.Range(0, 5).Select(i => Box(x, y + i * 32, 130 - i * 4, 36, 16, i % 2 == 0 ? "#E5484D" : "#FFC93C")), Box(x + 50, y - 70, 46, 160, 14, "#E5484D"), Box(x + 50, y - 130, 46, 30, 6, "#FFC93C")]);

    /// <summary>Somebody has put a door and a window into it.</summary>
    static Node ShellHouse(float x, float y, float size) => Group("shell house", x, y, 0, 0,
        Pic("🐚", 0, 0, size).Mirrored(),
        Oval(size * .1f, size * .12f, size * .2f, size * .2f, "#8A6BE8"),
        Oval(size * .1f, size * .12f, size * .15f, size * .15f, "#FFE48A"),
        Pic("🚪", size * .08f, size * -.27f, size * .34f));

    /// <summary>
    /// Both whites are set to the right, at -.05 and .2 of the size, and each pupil is a further
    /// .03 right and .04 down, so the tomato looks down at the street. At 190 the whites are at
    /// -9.5 and 38 and the pupils at -3.8 and 43.7. SelectMany gives each white just before its
    /// pupil, which keeps the pupil on top. Turn and wobbles are set on the group, so the eyes go
    /// along.
    /// </summary>
    static Node LookingTomato(float x, float y, float size) => Group("tomato", x, y, 0, 0,
        Pic("🍅", 0, 0, size),
        AsOne(new[] { -.05f, .2f }.SelectMany(side => new[]
        {
            Oval(side * size, 0, size * .2f, size * .24f, Color.White),
            Oval((side + .03f) * size, size * -.04f, size * .11f, size * .14f, Color.Ink),
        }))).Turned(-14).Wobbles(9, .3f).Wobbles(9, 1.4f);

    /// <summary>
    /// Six lines but seven pictures: each line goes with the picture at its index, and the last
    /// picture shows how it ends. For the sixth, PillowWall gives ten places in five rows of two.
    /// The first six become pillows, the other four pencil lines that come at 0, .3, .6 and .9.
    /// Every second row is shifted by 40, so place 3 is at 390 + 100 + 40 = 530 and -330 + 135 =
    /// -195. The dial round STOP has ten strokes: .628 is a tenth of a circle in radians, and 36
    /// the same in degrees.
    /// </summary>
    public Node V5() => TalkInPictures(
        [
            ("grandpa", "Pip, will there be grandpas in the future?"),
            ("pip happy", "Yes! With electric shoes."),
            ("grandpa happy", "Whee! I'll deliver the newspapers myself!"),
            ("grandma worried", "Will the shoes stop, too?"),
            ("pip shy", "I didn't draw a stop button."),
            ("grandpa surprised", "Then please draw a very soft wall!"),
        ],
        View(Place.LivingRoom, 1.3f, 0, 60,
            Friend("grandpa", -420, Pose.Ask, 1.6f, -480).FacingRight(),
            Friend("pip", 420, Pose.Draw, 1.4f, -480)),
        View(Place.LivingRoom, 1.6f, -200, 60,
            Panel("paper", 200, 60, 1040, 790, "#FFFDF5", Drawing(0, 0, 1.1f)).Turned(-3),
            Friend("pip", -650, Pose.Point, 1.5f, -560)),
        Page(Place.Street,
            Friend("🐕", -1500, Pose.Jump, .85f, -400).FacingRight().Moves(-680, -400, .1f, 1.3f).Moves(-560, -400, 1.4f, 2),
            OnWheels(-1250, -340, 1.15f, Feeling.Happy, Pose.Hold, "🗞️").Moves(-80, -340, .1f, 1.2f).Moves(60, -340, 1.4f, 2),
            AsOne(new Vector2[] { new(420, 190), new(640, -40), new(800, 270) }.Select((at, i) => Pic("🗞️", 120, 60, 190).Turned(i * 40 - 30).Comes(1 + i * .2f).Moves(at.X, at.Y, 1 + i * .2f, .4f)))),
        View(Place.Street, 1.5f, 200, 40,
            Speed(330, 0),
            OnWheels(-1200, -340, 1.1f, Feeling.Surprised).Moves(430, -340, .1f, 1.2f).Moves(540, -340, 1.3f, 1.5f).Moves(1500, -340, 2.8f, 1.2f),
            Friend("grandma", -560, Pose.Ask, 1.5f, -600).FacingRight().Feels(Feeling.Surprised).Looks(8)),
        View(Place.LivingRoom, 1.6f, -200, 60,
            Panel("paper", 240, 60, 980, 790, "#FFFDF5",
                Skate(-40, -20, 4.8f),
                AsOne(Enumerable.Range(0, 10).Select(i => Box(MathF.Cos(i * .628f) * 100 + 30, MathF.Sin(i * .628f) * 100 - 30, 42, 18, 8, Color.Ink).Turned(i * 36 + 90))),
                Text("STOP", 52, 30, -30, 190, 140, Color.Red, weight: 800)).Turned(3),
            Friend("pip", -620, Pose.Shrug, 1.6f, -600).Feels(Feeling.Shy)),
        // The upper half is only a line yet.
        View(Place.Street, 1.3f, 0, 60,
            AsOne(PillowWall(390).Select((at, i) => i < 6 ? Pic("pillow", at.X, at.Y, 330) : PencilPillow(at.X, at.Y).Comes((i - 6) * .3f))),
            OnWheels(-1300, -360, 1.05f, Feeling.Surprised).Moves(-330, -360, .1f, 1.5f).Moves(-260, -360, 1.6f, 2),
            Speed(-560, -20),
            Friend("pip", 760, Pose.Hold, 1, -420, "✏️")),
        View(Place.Street, 1.3f, 0, 60,
            Friend("pip", -760, Pose.Cheer, 1, -420),
            Friend("grandma", 420, Pose.Clap, 1.05f, -420),
            Friend("grandpa", -180, Pose.Cheer, 1.25f, -370).Feels(Feeling.Laughs),
            AsOne(new Vector2[] { new(-430, -190), new(70, -180), new(-510, -340), new(-290, -300), new(-50, -310), new(170, -330) }.Select((at, i) => Pic("pillow", at.X, at.Y, 360).Turned(i * 37 % 50 - 25))),
            Group("on skates", 640, 0, 0, 0, Friend("🐕", 0, Pose.Cheer, .75f, -270), Pic("🛼", -70, -310, 190), Pic("🛼", 80, -310, 190)).Moves(770, 0, .3f, 2),
            AsOne(new Vector2[] { new(-600, 330), new(-420, 400), new(90, 370), new(250, 300), new(-560, 120), new(160, 130) }.Select((at, i) =>
                Pic("🪶", -150, 0, 130).Turned(i * 50).Moves(at.X, at.Y, 0, .6f).Moves(at.X + 40, at.Y - 90, .7f, 3)))));

    /// <summary>A wall to fall into.</summary>
    static IEnumerable<Vector2> PillowWall(float x) =>
        Enumerable.Range(0, 10).Select(i => new Vector2(x + (i % 2 * 2 - 1) * 100 + i / 2 % 2 * 40, -330 + i / 2 * 135));

    /// <summary>
    /// Four curves that end where they began, drawn as a line without a filling, so the street
    /// shows through. x and y are the middle, as for the real pillows, so both kinds fit the places
    /// of PillowWall.
    /// </summary>
    static Node PencilPillow(float x, float y) => Stroke("M -140 -60 Q 0 -30 140 -60 Q 115 0 140 60 Q 0 35 -140 60 Q -115 0 -140 -60", 12, "#E87A1E").At(x, y);

    /// <summary>Where somebody has just been.</summary>
    static Node Speed(float x, float y) => AsOne(Enumerable.Range(0, 5).Select(i => Box(x - 330 + i % 2 * 70, y + 150 - i * 95, 300 - i % 2 * 90, 16, 8, "#FFFFFFC0").Comes(.9f + i * .05f)));

    /// <summary>Grandpa in electric shoes. He leans back, but they don't.</summary>
    static Node OnWheels(float x, float y, float size, Feeling feeling, Pose pose = Pose.Cheer, Sprite? holds = null) => Group("on wheels", x, y, 0, 0,
    [
        Friend("grandpa", 0, pose, size, 30 * size, holds).Dressed(shoes: "#E8336A").Feels(feeling).FacingRight().Turned(12),
        .. SideBySide(2, 150 * size).Select(side => Pic("🛼", side + 10 * size, 45 * size, 180 * size)),
        .. SideBySide(2, 370 * size).Select(side => Pic("⚡", side, 70 * size, 120 * size).Wobbles(15, .4f, .4f).Wobbles(15, 1.2f, .4f)),
    ]);

    /// <summary>Grandpa in electric shoes, as Pip draws him.</summary>
    static Node Drawing(float x, float y, float size) => Group("drawing", x, y, 0, 0,
        Stroke("M 0 -310 C 130 -310 130 -100 0 -100 C -130 -100 -130 -310 0 -310", 14, "#F08A5D"),
        Stroke("M -95 -250 C -190 -290 -190 -150 -100 -180 M 95 -250 C 190 -290 190 -150 100 -180", 14, "#9AA6C4"),
        Stroke("M -38 -230 L -38 -212 M 38 -230 L 38 -212", 18, Color.Ink),
        Stroke("M -62 -160 Q -30 -190 0 -168 Q 30 -190 62 -160", 16, "#9AA6C4"),
        Stroke("M -34 -138 Q 0 -112 34 -138", 12, "#E5484D"),
        Stroke("M -55 -95 L -120 110 L 120 110 L 55 -95 M -85 0 L -60 30 L -30 0 L 0 30 L 30 0 L 60 30 L 85 0", 14, "#4FA64A"),
        Stroke("M -75 -40 L -210 -110 M 75 -40 L 210 -110", 14, "#4FA64A"),
        Stroke("M -60 115 L -70 190 M 60 115 L 70 190", 16, "#7A5133"),
        Skate(-90, -250, 1),
        Skate(90, -250, 1),
        Stroke("M -250 170 L -290 240 L -245 235 L -280 310 M 260 170 L 220 240 L 265 235 L 230 310", 14, "#FFB01F")).Sized(size);

    /// <summary>
    /// Drawn round 0, 0 and then scaled, so V5 can use it at 1 in the drawing of grandpa and at 4.8
    /// on the paper with the stop button. An arc that ends exactly where it starts is not drawn at
    /// all, so each wheel ends 1 beside its start and takes the long way round, which looks like a
    /// full circle.
    /// </summary>
    static Node Skate(float x, float y, float size) => Group("skate", x, y, 0, 0,
        Stroke("M -50 -55 L -5 -55 L 0 -15 Q 60 -15 60 25 L -50 25 Z", 12, "#E8336A"),
        Stroke("M -32 48 A 14 14 0 1 1 -32 49 M 52 48 A 14 14 0 1 1 52 49", 10, "#3D7BE0"),
        Stroke("M -28 -38 L -40 -12 L -24 -14 L -34 10", 7, "#FFB01F")).Sized(size);

    /// <summary>
    /// Each entry of asked is a whole riddle: who asks, the question, three cards, the right name,
    /// the reply and the pictures before and after. The arrays of part are all made from it in the
    /// same order, so index i means the same riddle in problems, objarray and cardObjarray.
    /// Pictures that use Higher stand 230 to the left, beside the cards at 725, and Nearer moves
    /// them back to 0 once the cards are gone.
    /// </summary>
    public Node V6()
    {
        var part = new C10_L07_V6();
        (string Who, string Line, (string Name, Sprite Picture)[] Cards, string Right, string Reply, Node Waits, Node Then)[] asked =
        [
            ("bear", "What can I dig with in the roof garden?",
                [("a broom", "🧹"), ("a spade", "spade"), ("a ladder", "🪜")], "a spade",
                "Good. I like digging near the clouds.",
                OnTheRoof(Mood.Day, Higher(Friend("bear", -330, Pose.Shrug, 1.15f), Oval(390, -375, 480, 90, "#6B4528"), Pic("🌳", 390, -110, 580), Pic("🍂", 40, -320, 230))),
                OnTheRoof(Mood.Day, Nearer(
                    Oval(230, -350, 820, 110, "#6B4528"),
                    Friend("bear", -190, Pose.Dig, 1.15f),
                    Pic("🕳️", 500, -320, 330).Floating(), Friend("mouse", 500, Pose.Cheer, .85f, -340, wears: "hard hat").InAHole(), Pic("rim of a hole", 500, -320, 330),
                    Pic("☁️", -800, 250, 420).Moves(-560, 250, 0, 2)))),
            ("mouse", "It's yellow, and it's very sour. What will the robot deliver to me?",
                [("cheese", "🧀"), ("a lemon", "🍋"), ("a banana", "🍌")], "a lemon",
                "Lemon tea! Cheese tea tastes horrible.",
                View(Place.Garden, 1.3f, -200, 160, Higher(Postman(330, Pose.Explain, 1.1f, null, -400), Parcel(-10), Friend("mouse", -410, Pose.Ask, 1.1f).FacingRight())),
                View(Place.Garden, 1.3f, -200, 160, Nearer(Postman(470, Pose.Clap, 1.1f, null, -400), Pic("open-box", 120, -320, 260), Pic("🍋", 120, -190, 170), Friend("mouse", -330, Pose.Drink, 1.25f, holds: "☕").Feels(Feeling.Yummy)))),
            ("panda", "I live at the very top, and I don't like stairs. Where will the flying car stop?",
                [("in the street", "place Street"), ("in the park", "place Park"), ("on the roof", Roof)], "on the roof",
                "Then I'll go down the slide.",
                View(City(), 1.3f, 0, 130, FlyingCar(-230, 170, 900, Friend("panda", 0, Pose.Shrug, .68f, -24).InAHole()).Bobs(0, 30, .2f, .8f).Bobs(0, 30, 1.8f, .8f)),
                HouseTop(Mood.Day, Landing(-430), FlyingCar(-430, 20, 760), Pic("🛝", 330, HouseRoof + 270, 580),
                    Friend("panda", 290, Pose.SitOnTheGround, .5f, 200).Feels(Feeling.Laughs).Floating().Turned(-35).Moves(410, -10, .6f, 1.3f))),
            ("owl", "It has a tail and no legs. Who will live underwater with me?",
                [("a crab", "🦀"), ("an octopus", "🐙"), ("a fish", "🐠")], "a fish",
                "It never says a word. Wonderful!",
                Page(Place.UnderSea, Submarine(-230, 0, 700, Pose.Think)),
                Page(Place.UnderSea, Submarine(-230, 0, 700, Pose.Read), Friend("🐠", 1200, Pose.Hush, 1.2f, -150).Feels(Feeling.Content).Moves(520, -150, .1f, .9f))),
            ("fox", "What will my electric bike drink?",
                [("lemonade", "lemonade"), ("nothing", Nothing), ("petrol", "⛽")], "nothing",
                "So I can have the lemonade.",
                View(Place.Park, Mood.Evening, 1.3f, -200, 160, Higher(ChargingPost(520, -400, new(300, -240)), Pic("scenery/bike", 110, -230, 540), Friend("fox", -410, Pose.Ask, 1.15f).FacingRight())),
                View(Place.Park, Mood.Evening, 1.3f, -200, 160, Nearer(ChargingPost(700, -400, new(480, -240)), Pic("scenery/bike", 280, -220, 560), Pic("💤", 280, 160, 170).Comes(.8f), Friend("fox", -330, Pose.Drink, 1.25f, holds: "lemonade").Feels(Feeling.Yummy)))),
        ];
        // Right is handed over as the answer, and the same text is compared with the card names
        // further down, so it has to be spelt exactly like one of them.
        part.problems = [.. asked.Select(a => a.Who.Asks(a.Line, a.Right))];
        // Both pictures sit in one page, with Then held back by Later, so the page opens with the
        // one that waits. The cards made next go on adding to a.Then, which is already placed
        // here.
        part.objarray = [.. asked.Select(a => Later(new Node("page") { With = { a.Waits, Later(a.Then) } }.Fill()))];
        // One group for each riddle, in the order of objarray. The cards are 244 high and 262
        // apart, which leaves 18 between them. Zip stops at three, so a fourth card would be
        // dropped without an error. The lambda also changes a.Then, so it should run once for each
        // card.
        part.cardObjarray = [.. asked.Select((a, i) => Later(Group("cards", 725, 0, 0, 0, a.Cards.Zip(SideBySide(3, -262), (c, y) =>
        {
            var card = CardNode(c.Name, 400, 244, 0, y - 20);
            // Name and picture share the face: the name goes 76 below the middle, and the next
            // step moves the picture up by 36 to make room.
            card["face"].Add(Text(c.Name, 56, 0, -76, 380, weight: 800));
            // The names "face" and "Image", like "right" in the next step, have to be those that
            // CardNode gives to the pieces of a card.
            card["face"]["Image"].Fill(34).At(0, 36);
            // The card whose name equals Right is the one that leads from Waits to Then. If no
            // name matched, no card of the riddle would bring the second picture.
            if (c.Name == a.Right) card["right"].Add(new ComesAlive { Waits = a.Waits, Does = a.Then });
            // Runs for all three cards, not just the right one, so Then takes the place of the
            // whole column.
            a.Then.Add(new Instead { of = card });
            return card;
        }))))];
        // Reads the cards back out of the groups, which therefore have to be there first. Five
        // riddles with three cards give fifteen: index 7 is the second card of the third riddle,
        // the park.
        part.cardTransList = [.. part.cardObjarray.SelectMany(set => set.Children)];
        // Goes through the same riddles and cards in the same order, so cards[k] is the data for
        // cardTransList[k]. All three cards of a riddle carry the text of the reply, but it is
        // spoken, by the one who asked, only on the right card; the others have null there.
        part.cards = [.. asked.SelectMany(a => a.Cards.Select(c => new Card
        {
            _identifier = c.Name,
            _sprite = c.Picture,
            _rightdescription = a.Reply,
            _rightaudio = c.Name == a.Right ? Spoken(a.Reply, a.Who) : null,
        }))];
        // The pages go in before the groups of cards, so the cards lie in front.
        return On(Place.FutureCity, Scene(part, [new Approach { Enough = 0 }, .. part.objarray, .. part.cardObjarray]));
    }

    /// <summary>Where a car may come down.</summary>
    static Node Landing(float x) => Flat("landing", x, HouseRoof + 6, 720, 26, "#FFC93C", 10);

    /// <summary>Through a hole in its side one sees a little of what it brings.</summary>
    static Node Parcel(float x) => AsOne(
        Pic("📦", x, -290, 300),
        Oval(x - 62, -318, 96, 96, "#FFD24A"));

    /// <summary>Owl lives in it, among books.</summary>
    static Node Submarine(float x, float y, float size, Pose pose) => Group("submarine", x, y, 0, 0,
        Box(size * .1f, size * .56f, size * .06f, size * .3f, 10, "#E8A81E"),
        Box(size * .04f, size * .69f, size * .18f, size * .06f, 10, "#E8A81E"),
        Box(size * .1f, size * .45f, size * .4f, size * .2f, 30, "#F5B92B"),
        Oval(size * -.76f, size * .12f, size * .1f, size * .3f, "#E5484D").Wobbles(20, .2f, .3f).Wobbles(20, 1, .3f),
        Oval(size * -.76f, size * -.12f, size * .1f, size * .3f, "#E5484D").Wobbles(20, .2f, .3f).Wobbles(20, 1, .3f),
        Oval(0, 0, size * 1.5f, size, "#FFD34D", "#F2A91F"),
        Oval(0, 0, size * .9f, size * .9f, "#8A5A2B"),
        InARing(View(Place.Library, 1, 0, 60, Friend("owl", 0, pose, 1.75f, -430)), size * .82f));

    /// <summary>What is seen through a round window.</summary>
    static Node InARing(Node page, float size) => Group("window", 0, 0, size, size, new Mask { Radius = size / 2 }, Photo(page, 0, 0, size * World.Width / World.Height));

    /// <summary>Beside the answers.</summary>
    static Node Higher(params IEnumerable<IPiece?> there) => Group("there", -230, 0, 0, 0, there);

    /// <summary>When the answers are gone, all moves into the middle.</summary>
    static Node Nearer(params IEnumerable<IPiece?> there) => Higher(there).Moves(0, 0, .1f, .6f);

    /// <summary>
    /// Five repairs are spread over three lists: robots has the pictures before and after, boxes
    /// the three things to choose from, and the call to Knows the question, its answer and two
    /// replies. They are joined by position alone, so a new repair goes in at the same index in all
    /// three. Zip stops at the shorter list and would drop the rest without an error.
    /// </summary>
    public Node V7()
    {
        var part = new C10_L07_V7();
        // Fixes size 1.3 and feet at -300, so wherever it draws the robot before and after a
        // repair, pose, feeling and place are what changes.
        static Node Large(Pose pose, Feeling feeling, float x = 80, Sprite? holds = null) => Robot(x, pose, 1.3f, holds, -300).Feels(feeling);
        // Each car hops at its start and again .9 later, for .4 each time. Cars with .1 and .5
        // take turns: the hops begin at .1, .5, 1.0 and 1.4.
        static Node Dances(float x, float y, float size, float at) => FlyingCar(x, y, size).Turned(-38).Bobs(0, 90, at, .4f).Bobs(0, 90, at + .9f, .4f).Wobbles(12, at, .4f);
        // Where the robot waits: left of the things, which lie at 110, 430 and 750.
        const float Aside = -460;
        // It keeps what it gets.
        (Node Waits, Node Then)[] robots =
        [
            (Page(Place.Laboratory, Large(Pose.Wave, Feeling.Worried, Aside)),
                Page(Place.Laboratory, Large(Pose.Wave, Feeling.Happy, 190).FacingRight(), Pic("📦", -290, -250, 260), Friend("owl", -290, Pose.Hold, .95f, -150, "empty hands").FacingRight().Floating(), Pic("oil-can", -120, 20, 280),
                    AsOne(new Vector2[] { new(-560, 250), new(-420, 330), new(-660, 60) }.Select((at, i) => Pic("🪶", -330, 60, 110).Turned(i * 60).Moves(at.X, at.Y, .2f, .8f))))),
            (Page(Place.Street, Mood.Evening, Large(Pose.Shrug, Feeling.Worried, Aside)),
                Page(Place.Street, Pic("💨", 330, -240, 330), Pic("💨", 620, -200, 230), Large(Pose.Run, Feeling.Happy, -60), Pic("🔋", -60, 10, 150))),
            (Page(Place.Park, Mood.Evening, FlyingCar(130, 250, 430).Bobs(0, 40, .2f, .8f), FlyingCar(640, 270, 430).Bobs(0, 40, .8f, .8f), Large(Pose.Shrug, Feeling.Worried, Aside), Pic("🔋", Aside, 10, 150)),
                Page(Place.Park, Mood.Evening, Dances(-570, 0, 620, .1f), Dances(640, 0, 620, .5f), Large(Pose.PlayTheGuitar, Feeling.Happy, 30), Pic("🎶", -200, 360, 200).Comes(.2f))),
            (View(Place.Bedroom, Mood.Night, 1.3f, -260, 60, Robot(-750, Pose.Think, 1.1f, y: -330).Feels(Feeling.Worried), Bed(-350, -200, .85f, Friend("pip", -110, Pose.Beckon, 1, -90))).Bare(Furnishing.Bed),
                // It reads until one of them sleeps.
                View(Place.Bedroom, Mood.Night, 1.3f, -260, 60,
                    Bed(300, -210, 1.35f, Friend("pip", -190, Pose.Shrug, 1.3f, -130).Feels(Feeling.Surprised)),
                    Robot(-420, Pose.Hold, 1.35f, UpsideDown, -330).Feels(Feeling.Asleep).Turned(5),
                    Pic("💤", -130, 330, 200).Comes(.6f)).Bare(Furnishing.Bed)),
            (OnTheRoof(Mood.Evening, Large(Pose.Think, Feeling.Worried, Aside)),
                OnTheRoof(Mood.Rain, Robot(-60, Pose.Shelter, 1.1f, y: -400).Feels(Feeling.Laughs), Friend("🐈", 330, Pose.Sit, .8f, -400).Feels(Feeling.Happy), Pic("oil-can", -470, -330, 200))),
        ];
        (string Name, Sprite Picture)[][] boxes =
        [
            // Each of them helps once, and only then.
            [("parasol", "☂️"), ("oil", "oil-can"), ("power", "🔋")],
            [("battery", "🔋"), ("can", "oil-can"), ("guitar", "🎸")],
            [("book", Storybook), ("old battery", "🔋"), ("music", "🎸")],
            [("song", "🎸"), ("story", Storybook), ("full can", "oil-can")],
            [("umbrella", "☂️"), ("sunglasses", "🕶️"), ("fan", "🪭")],
        ];
        // The names differ across all five boxes although the pictures recur: the battery is
        // called power, battery and old battery, and only battery is an answer. That keeps it
        // right in one box and wrong in the others. The pictures are null here because the spots
        // below draw them. Each question is followed by its answer, the reply to the right thing
        // and the reply to a wrong one.
        part.Knows([.. boxes.SelectMany(box => box).Select(t => (t.Name, (Sprite?)null))],
            ("My arm goes squeak, squeak!", "oil", "Ah! Now it's silent.", "Squeak! That didn't help."),
            ("Beep … no power! I'm electric. What do I need?", "battery", "One hundred per cent! Let's go!", "Zzz … beep … no."),
            ("The flying cars want to dance!", "music", "Beep, beep, boogie!", "They can't dance to that."),
            ("Pip wants a story. What do I need?", "story", "Once upon a time … zzz …", "There's no story in that."),
            ("It's going to rain, and I'll go rusty!", "umbrella", "I'm still dry. Thank you!", "That won't keep me dry!"));
        // The spots are 300 wide and 320 apart, so 20 stays free between two. ToArray and the
        // outer spread build the nodes at once: both steps that follow go through them, and a lazy
        // sequence would give each step nodes of its own.
        Node[][] things = [.. boxes.Select(box => box.Zip([110f, 430, 750], (t, x) => Spot(t.Name, x, -190, 300, 310, Pic(t.Picture, x, -190, 310))).ToArray())];
        // Box after box, which is also the order in which the names went to Knows: index 4 is can
        // in both.
        part.cardTransList = [.. things.SelectMany(box => box)];
        // Box and picture are paired by index. The spread runs the lambda here and once, which
        // matters because it also adds to robot.Then.
        part.boxes = [.. things.Zip(robots, (box, robot) =>
        {
            // One node for the three things, so a single Instead can name them all.
            var open = AsOne(box);
            // robot is a copy of the tuple, but its Then is the same node as in robots, so the
            // steps below get the addition too. Without it the things would still lie there after
            // the repair.
            robot.Then.Add(new Instead { of = open });
            return Later(Group("tools", 0, 0, 0, 0, open));
        })];
        // Takes the answers from part.problems, which nothing else in this method could have set
        // but the call to Knows, so that has to come first. Later is applied to robot.Then in this
        // step, while the scene below adds the same node without it, so this stays before the
        // scene.
        part.Helps([.. part.problems.Zip(robots, (asked, robot) => (asked._answer, robot.Waits, Later(robot.Then)))]);
        // The places are in the order of the questions, all under one node with
        // TurnsWithQuestions. The boxes follow them, so the things lie in front of the place.
        return On(Place.Laboratory, Scene(part,
        [
            new Approach { Enough = 0 },
            new Node("places") { With = { new TurnsWithQuestions(), robots.Select(robot => Later(new Node("place") { With = { robot.Waits, robot.Then } }.Fill())) } }.Fill(),
            .. part.boxes,
        ]));
    }
}
