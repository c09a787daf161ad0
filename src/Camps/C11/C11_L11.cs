/*
 * Builds one lesson about problems and advice as trees of nodes: word and phrase lists, named
 * pictures, and the nine views V1 to V9. The pictures are recipes stored under text names by a
 * module initializer, so a view or another recipe can draw them by name wherever a sprite is
 * expected. Small static helpers compose figures and props that several views share. V1 to V4 and
 * V6 to V8 are single expressions or nearly so, handed to builders such as Story, AskOnPages and
 * Song. V5 and V9 instead create a part object, fill its lists and wire nodes to it step by step,
 * and there the order of the statements matters.
 */
namespace Kestova.Camps;

/// <summary>Owl gives good advice all day long, and at night she can't sleep.</summary>
public sealed class C11_L11 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What should I do?", "🤔");

    /// <summary>
    /// Runs parallel to Hosts and to the views: entry n belongs to V(n+1). The third is Bedroom,
    /// and V3 passes Place.Bedroom itself, the fourth is Hospital as in V4, and so on to Forest for
    /// V9. The place is written out again in the views, so a change here needs the same change
    /// there.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Forest,
        Place.Beach,
        Place.Bedroom,
        Place.Hospital,
        Place.Street,
        Place.Island,
        Place.Garden,
        Place.Library,
        Place.Forest,
    ];

    /// <summary>
    /// Nine names in the order of Places. Where a view names its own host the two agree by hand
    /// only: the third is "mum" as in V3, the sixth "pip" as in V6, the eighth "mei" as in V8.
    /// </summary>
    public override string[] Hosts => ["owl", "bear", "mum", "rabbit", "owl", "pip", "fox", "mei", "owl"];

    /// <summary>
    /// The seven words are also the answers in other views, as plain text: V4 has each of them once
    /// in square brackets, and V3 and V6 use them as the names of Spots. Respelling a word here
    /// doesn't reach those places, so search for the text before changing it.
    /// </summary>
    public override Word[] Words =>
    [
        new("problem", Problem),
        new("advice", Doing("owl", Pose.PointUp)),
        new("homesick", Homesick),
        new("nightmare", Monster),
        new("hiccups", Hiccups),
        new("sunburn", Sunburn),
        new("apologise", Rose),
    ];

    /// <summary>
    /// The last two carry a second text with who and which pose, split by slashes. It is only a
    /// string, so the compiler won't notice a misspelt name or a renamed pose.
    /// </summary>
    public override Phrase[] Phrases => ["I've got hiccups. What should I do?", ("You should drink some water.", "doing/fox/Drink"), ("You shouldn't shout at your brother.", "doing/mei/Shout")];

    /// <summary>
    /// These lines tell the end of V1, where the friends' advice keeps the wood awake until Mouse
    /// asks about the daytime. If that story changes, they have to follow.
    /// </summary>
    public override Phrase[] Tale => ["Owl has advice for everyone.", "When Owl can't sleep, all the friends bring their own, and nobody sleeps."];

    /// <summary>
    /// Each text serves twice, as the key under which Paint stores a recipe and as the name by
    /// which it is drawn. Going through the constant keeps the two sides equal. The texts must
    /// differ from one another, since the text is all that tells two pictures apart.
    /// </summary>
    const string Problem = "Bear in the honey pot", Homesick = "Panda on his suitcase",
        Hiccups = "hopping Fox", Sunburn = "red Dad", Creamed = "cream on a face", Cup = "broken cup",
        Monster = "green monster", Water = "glass of water", Burn = "sunburn on a face", Trunks = "swimming trunks", Hiccup = "hic!", Rose = "Zarir with a rose", Milk = "warm milk", Strong = "strong Bear", Pot = "honey pot on a head", Toothache = "thick cheek", Heart = "heart on a chest",
        FullJar = "jar of biscuits", OpenJar = "open jar of biscuits", JarLid = "lid of a biscuit jar", AtTheJar = "Mouse at the jar", SpareBed = "Pip beside his bed", InScarf = "Panda in a scarf";

    /// <summary>
    /// The runtime calls this once, before other code of the module is used, so the names are known
    /// without a lesson having been created. That needs a static method with no parameters and no
    /// result, reachable inside the module. The recipes are lambdas, so their nodes come into being
    /// when a recipe is run and not while this list is read. Sunburn relies on it: through Burnt it
    /// names Burn and Trunks, which are stored further down.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // It stands on its head, and so does the honey.
        Sprite.Paint(Pot, () =>
        [
            AsOne(new (float X, float Long)[] { (-185, 90), (-115, 190), (-45, 110), (35, 230), (110, 130), (180, 180) }.Select(drip => Box(drip.X, -150 - drip.Long / 2, 60, drip.Long, 30, "#FFD552", "#F7A823"))),
            Group("pot", 0, 60, 600, 430, new Mask(), Pic("🍯", 0, -60, 600).Floating().Turned(180)),
            Box(0, -150, 460, 80, 40, "#FFE07A", "#F9B02E"),
        ]);
        // Figures are placed by their feet, and a picture here reaches about 300 to each side of
        // its middle. So -290 sets the bear just above the lower edge, and .92 replaces the larger
        // default size meant for a page.
        Sprite.Paint(Problem, () => [InPot("bear", 0, .92f, -290)]);
        // Pieces are drawn in the order of the list, later ones over earlier ones. The suitcase
        // comes before the panda so that he covers it and seems to sit on it; the other way round
        // it would hide his legs.
        Sprite.Paint(Homesick, () =>
        [
            Pic("🧳", 0, -190, 260),
            Friend("panda", 0, Pose.Sit, .82f, -190).Feels(Feeling.Cries),
            Panel("photo", 190, -60, 190, 190, Color.White, Pic("🏠", 0, 0, 150)).Turned(-10),
        ]);
        // Its head is as curly as a sheep.
        Sprite.Paint(Monster, () =>
        [
            Cut("M -80 -60 Q -60 120 -110 270 Q 0 305 110 270 Q 60 120 80 -60 Z", 20, "#B9DC7C", "#7DB04A"),
            Cut("M -50 170 Q -150 140 -200 20 L -120 0 Q -100 80 -40 100 Z M 50 170 Q 150 140 200 20 L 120 0 Q 100 80 40 100 Z", 14, "#A9D06C", "#7DB04A"),
            .. Curls(0, 110, 470, 300, 34, "#3F9A45", "#1F6E34"),
            .. Curls(0, 120, 380, 240, 22, "#58B955", "#2F8A40"),
            Oval(-84, 90, 104, 122, Color.White),
            Oval(84, 90, 104, 122, Color.White),
            Oval(-76, 78, 46, 60, Color.Ink),
            Oval(92, 78, 46, 60, Color.Ink),
            Cut("M -90 0 Q 0 110 90 0 Q 0 40 -90 0 Z", 10, "#7A2438").At(0, -20),
        ]);
        Sprite.Paint(Water, () =>
        [
            Cut("M -170 250 L 170 250 L 130 -250 L -130 -250 Z", 40, "#F4FBFF", "#CFE6F7"),
            Cut("M -142 120 L 142 120 L 114 -226 L -114 -226 Z", 30, "#7CC8F8", "#3F9BE6"),
            Oval(0, 118, 290, 50, "#A9DEFF"),
        ]);
        // The path text here counts y downwards while Oval counts it upwards. The rim at -70 in
        // the path therefore meets the two ovals at 70 and 64, and the steam, from -130 to -300,
        // rises above the cup. The darker oval is the wider one, 372 against 316, so a rim stays
        // visible around the milk.
        Sprite.Paint(Milk, () =>
        [
            Stroke("M 130 -10 Q 280 -30 262 90 Q 240 190 110 180", 46, "#DDE5F2"),
            Cut("M -200 -70 L 160 -70 L 140 230 Q 130 280 80 280 L -120 280 Q -170 280 -180 230 Z", 20, "#FFFFFF", "#DCE4F1"),
            Oval(-20, 70, 372, 92, "#EEF2F9"),
            Oval(-20, 64, 316, 62, "#FFF3D6"),
            Pic("❤️", -20, -110, 170),
            Stroke("M -90 -130 Q -140 -180 -90 -220 Q -50 -260 -90 -300 M 40 -130 Q -10 -180 40 -220 Q 80 -260 40 -300", 26, "#FFFFFFD0"),
        ]);
        // One finger is enough for him.
        Sprite.Paint(Strong, () => [Friend("bear", 90, Pose.PointUp, 1.2f, -560).Feels(Feeling.Happy), Pic("🐘", -140, 120, 300)]);
        // The jump needs room, so the fox is moved 40 to the left and the "Hic!" goes into the
        // upper right corner. At size 100 that word is drawn 240 wide, from 70 to 310.
        Sprite.Paint(Hiccups, () =>
        [
            Friend("fox", -40, Pose.Jump, .88f, -280).Feels(Feeling.Surprised),
            Hic(190, 215, 100),
        ]);
        // Uses the same Burnt as the pages do, with a smaller size and feet at -290, so a change
        // to his colours or to the marks of the glasses shows in the word picture too.
        Sprite.Paint(Sunburn, () => [Burnt(0, Pose.Shoulders, Feeling.Sad, .84f, -290), Pic("☀️", 215, 215, 160)]);
        // This is the picture for the word "apologise". V4 builds its own Zarir with the rose, so
        // the two scenes have to be changed separately.
        Sprite.Paint(Rose, () => [Friend("zarir", 0, Pose.Hold, .98f, -290, holds: "🌹").Feels(Feeling.Shy)]);
        // Too long in the sun, with glasses on: they have left their form.
        Sprite.Paint(Burn, 512, canvas =>
        {
            // Two lenses and a bridge on a canvas of 512. Each lens is two half ellipses, because
            // a single SVG arc can't close on its own start: from 72 to 184 is 112, twice the
            // radius 56, and from 204 to 324 is 120, twice 60. The bridge from 176 to 212 overlaps
            // both lenses. All three run the same way round, so the overlaps stay filled and the
            // shape has no holes.
            using var glasses = SKPath.ParseSvgPathData("M 72 318 A 56 62 0 1 1 184 318 A 56 62 0 1 1 72 318 Z M 204 318 A 60 62 0 1 1 324 318 A 60 62 0 1 1 204 318 Z M 176 296 H 212 V 314 H 176 Z");
            // The filter lays red over the pixels of the drawn sprite. Its alpha 0xB0 is 176 of
            // 255, about 69 per cent, so features still show through. SrcATop keeps the alpha of
            // what lies below, which is why transparent pixels around the skin stay transparent
            // instead of turning into a red square.
            using var red = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(new SKColor(0xF0, 0x6E, 0x58, 0xB0), SKBlendMode.SrcATop) };
            // Difference takes the glasses out of the area that can be painted, so nothing is
            // drawn there and the colour of the face below remains. The clip has to be set before
            // the skin is painted; afterwards it would change nothing.
            canvas.ClipPath(glasses, SKClipOperation.Difference, antialias: true);
            ((Sprite)"skin of a man").Paint(canvas, new(0, 0, 512, 512), red);
        });
        // Cream covers all of a head, and there is a hat on it.
        Sprite.Paint(Creamed, () =>
        [
            Oval(6, -100, 450, 412, "#D3E1F0", "#B4C8DE"), Oval(-4, -90, 420, 384, "#FFFFFF", "#C9DAEB"), Oval(-70, -70, 44, 58, Color.Ink), Oval(70, -70, 44, 58, Color.Ink), Oval(-62, -58, 14, 18, Color.White), Oval(78, -58, 14, 18, Color.White),
            Cut("M -24 -22 L 130 14 L -24 30 Q -40 4 -24 -22 Z", 14, "#FF9A3D", "#E8702A").At(6, -118),
            AsOne(SideBySide(5, 42).Select(x => Oval(x, -215 + x * x / 180, 22, 22, Color.Ink))),
            Pic("🎩", -4, 136, 310).Floating(),
        ]);
        // A starfish lay on him while he slept.
        Sprite.Paint(Trunks, () => [Star(0, 130, 130, "#FFDCC6"), Cut("M -290 60 Q 0 110 290 60 Q 300 250 180 290 L -180 290 Q -300 250 -290 60 Z", 20, "#3D9BFF", "#2368C4"), Stroke("M -280 84 Q 0 134 280 84", 22, Color.White)]);
        // The word is a picture, so Hic can place it at any size like other pictures. Its letter
        // size 250 is tied to the factor in Hic, and both must change together.
        Sprite.Paint(Hiccup, () => [Text("Hic!", 250, 0, 0, 600, color: Color.Orange, weight: 800)]);
        // So near that only half of them is seen.
        Sprite.Paint("at the window", 512, about => about.Split('/') is [var who, var pose, var feeling, .. var holds] && Enum.TryParse<Pose>(pose, out var does) && Enum.TryParse<Feeling>(feeling, out var feels)
            ? Group("", 0, 0, 600, 600, Friend(who, 0, does, who == "mouse" ? 2 : 1.3f, -540, holds: holds.Length > 0 ? holds[0] : null).Feels(feels))
            : null);
        Sprite.Paint(Heart, () => [Pic("❤️", 0, 40, 330)]);
        // The biscuits are drawn after the jar and so lie over the glass. OpenJar takes the same
        // Biscuits, which keeps them in the same spots whether the lid is on or off.
        Sprite.Paint(FullJar, () => [Pic("🫙", 0, 0, 600), Biscuits()]);
        // Cuts the lid off the closed jar. The window is 486 high around -57 and so reaches from
        // -300 to 186, hiding the top 114 of the 600. The picture inside is moved by 57 the other
        // way, which puts it back where FullJar has it. The oval at 178 covers the cut edge as the
        // open mouth.
        Sprite.Paint(OpenJar, () => [Group("glass", 0, -57, 600, 486, new Mask(), Pic("🫙", 0, 57, 600)), Oval(0, 178, 300, 44, "#E4FAFF", "#8FD8EE"), Biscuits()]);
        // Shows only the lid of the same jar, enlarged. At 900 wide and moved down by 333, the
        // strip 116 high shows what lies between 275 and 391 above the middle of the jar. At the
        // 600 of OpenJar that is about 183 to 261, just where the cut at 186 begins. If one of the
        // two is adjusted, check the other.
        Sprite.Paint(JarLid, () => [Group("lid", 0, 0, 600, 116, new Mask(), Pic("🫙", 0, -333, 900))]);
        // With his feet at -540, far below the lower edge at -300, only the upper part of the
        // panda falls within the picture. The window pictures use the same size and height, so he
        // fits among them in V5.
        Sprite.Paint(InScarf, 512, () => Group("", 0, 0, 600, 600, Friend("panda", 0, Pose.Shoulders, 1.3f, -540).Wears(Clothes.Scarf).Feels(Feeling.Effort)));
        // AtHerJar is measured for a whole page, where the jar alone is 820 wide. At .64 it
        // becomes about 525, and the shift by -50 puts the jar at about -159 and Mouse at about
        // 161, evenly to both sides of the middle.
        Sprite.Paint(AtTheJar, () => [AtHerJar().Sized(.64f).At(-50, -10)]);
        // Pip stands before his bed and not in it. The picture for his solved case in V5 has the
        // rabbit asleep instead, so bed and helper have to be readable here as an offer.
        Sprite.Paint(SpareBed, () => [Pic("🛏️", 70, -40, 440), Friend("pip", -190, Pose.Cheer, .9f, -220)]);
        // One cheek is as thick as a tomato.
        Sprite.Paint(Toothache, 512, () => Group("", 0, 0, 600, 600, Friend("fox", 0, Pose.Shoulders, 1.3f, -540).Feels(Feeling.Cries).Behind(ThickCheek(), 0, .95f)));
        // One half still has the handle, and the coffee runs over the floor.
        Sprite.Paint(Cup, () =>
        [
            Oval(0, -215, 580, 110, "#9A6440", "#7E4C2D").Meant(),
            Stroke("M -232 -40 Q -310 -30 -290 50 Q -270 110 -196 90", 34, "#6FA8EE"),
            Cut("M -236 -110 L -30 -150 L -64 -80 L -10 -30 L -50 50 L 6 110 Q -60 190 -150 170 Q -230 130 -236 -110 Z", 12, "#A9D0FF", "#5B93E0"),
            Cut("M 40 -70 L 250 -120 Q 300 60 220 150 Q 160 200 90 170 L 40 100 L 90 50 L 30 0 Z", 12, "#A9D0FF", "#5B93E0"),
            Pic("❤️", 170, -20, 100).Turned(20),
            Cut("M -20 180 L 40 160 L 20 220 Z", 8, "#A9D0FF", "#5B93E0"),
        ]);
    }

    /// <summary>
    /// Reversing makes the first points of the spread the last to be drawn, so they lie on top. The
    /// remainder of i by 3 varies the tufts: 96 by 90, 112 by 104 and 128 by 118, then again from
    /// the start. The sequence is lazy and makes new ovals each time it is run through, so spread
    /// it into a list just once.
    /// </summary>
    static IEnumerable<Node> Curls(float x, float y, float width, float height, int count, Color top, Color bottom) =>
        Spread.About(x, y, width, height, count).Reverse().Select((at, i) => Oval(at.X, at.Y, 96 + i % 3 * 16, 90 + i % 3 * 14, top, bottom));

    // The whole head is in the pot, and the honey runs down.
    static Node InPot(string who, float x, float size = 1.2f, float y = Ground, Pose pose = Pose.Cheer) =>
        Friend(who, x, pose, size, y).Behind(Pic(Pot, 0, 0, 0), -.06f, 1.66f);

    // In trunks, and red all over, wherever his head turns.
    static Node Burnt(float x, Pose pose, Feeling feeling, float size = 1.25f, float y = -420, Sprite? holds = null, Sprite? hat = null)
    {
        // Body and hands take the same red, and the trunks are laid over the front, so he looks
        // undressed but for them and the shoes. The skin of the face isn't reached by these
        // colours; the Burn picture added below does that.
        var dad = Friend("dad", x, pose, size, y, holds).Dressed("#F47A62", "#F47A62", front: Trunks, shoes: "#FFD25E", hands: "#F47A62").Feels(feeling);
        // The height is read from the finished figure, after size has taken effect. The marks
        // below are shares of it, so they keep fitting the head at .62 in V9 as well as at 1.25.
        var high = dad.Height;
        // At a height of 100 the red skin sits 27.8 up and is 64.8 wide, and a hat sits 50 up, 3
        // to the left and 48 wide. The hat follows the burn in the list and so covers it. Without
        // a hat a null goes in as the second piece. The group itself has no size; OnHead is what
        // ties it to the head.
        return dad.With(Group("burn", 0, 0, 0, 0, new OnHead(), Pic(Burn, 0, .278f * high, .648f * high), hat is null ? null : Pic(hat, -.03f * high, .5f * high, .48f * high)));
    }

    /// <summary>
    /// Ten corners, 36 degrees apart, with even ones at the full size and odd ones at half of it,
    /// make five points. For size 130 the first corner is (0, -130) and the second about (38, -53).
    /// Y is negated because path text counts downwards, so the first point shows up. The closing Z
    /// joins the tenth corner to the first.
    /// </summary>
    static Node Star(float x, float y, float size, Color color) => Cut(
        $"M {string.Join(" L ", Enumerable.Range(0, 10).Select(i => Point(MathF.Sin(i * MathF.PI / 5) * size * (i % 2 == 0 ? 1 : .5f), -MathF.Cos(i * MathF.PI / 5) * size * (i % 2 == 0 ? 1 : .5f))))} Z", 26, color).At(x, y);

    /// <summary>
    /// The swelling lies to one side of the middle and the sign of pain on the other, so just one
    /// cheek is thick. Both users, the Toothache picture and the first page of V5, lay it on the
    /// fox with the same factor .95. Each call makes new nodes for its user.
    /// </summary>
    static Node ThickCheek() => AsOne(Oval(92, -82, 160, 150, "#FFA070", "#E8603F"), Pic("💢", -190, 120, 110));

    /// <summary>
    /// Two below and one above, together from -231 to 11. That fits the belly of a jar drawn 600
    /// wide around 0; for another size, wrap the result and scale it as a whole.
    /// </summary>
    static Node Biscuits() => AsOne(Pic("🍪", -66, -154, 154), Pic("🍪", 59, -161, 154), Pic("🍪", 0, -66, 154));

    /// <summary>
    /// V5 shows this on a full page, and the AtTheJar picture shows it shrunk for a window. Moving
    /// Mouse or the jar here therefore shifts both, and the picture's own offset may have to
    /// follow.
    /// </summary>
    static Node AtHerJar() => AsOne(Pic(FullJar, -170, 20, 820), Friend("mouse", 330, Pose.Push, 1.9f, -380).AtIt());

    // Only the tips of the shoes touch the ground.
    static Node OnTiptoe(string who, float x, float size, float y) => AsOne(
        Oval(x, y, 250 * size, 34 * size, "#1E4D2650"),
        Group("up", x, y + 76 * size + 550, 1000, 1100, new Mask(), Friend(who, 0, Pose.PointUp, size, -68 * size - 550)),
        AsOne(new[] { -59, 48 }.Select(foot => Pic("white shoe", x + foot * size, y + 52 * size, 150 * size).Turned(38))));

    /// <summary>
    /// The pieces may be listed one by one or given as one collection. V1 uses the second way where
    /// it has to spread the array from InHerNest among single pieces.
    /// </summary>
    static Node Wood(params IEnumerable<IPiece?> with) => Page(Place.Forest, with);

    /// <summary>
    /// Chosen when the first argument is a Mood. The one above names no mood and leaves it to Page.
    /// </summary>
    static Node Wood(Mood mood, params IEnumerable<IPiece?> with) => Page(Place.Forest, mood, with);

    /// <summary>
    /// The factor 2.4 is 600 divided by 250: the picture is 600 wide and its letters have size 250.
    /// So size is the letter size on the page, and 170 gives a picture 408 wide with letters of
    /// 170.
    /// </summary>
    static Node Hic(float x, float y, float size = 130) => Pic(Hiccup, x, y, size * 2.4f);

    /// <summary>His suitcase lies there as a seat.</summary>
    static Node Case(float x, float width) => AsOne(
        Box(x, -400 + width * .21f, width, width * .42f, 34, "#4A9FF0", "#2765B8"), Box(x, -400 + width * .21f, width, 14, 6, "#1F4F94"),
        AsOne(new[] { -.3f, .3f }.Select(side => Box(x + side * width, -400 + width * .21f, 34, width * .42f, 8, "#F2C14E", "#C98F2B"))), Box(x, -400 + width * .3f, 60, 34, 10, "#FFE9A8"));

    // Where the trunk forks there is a nest, large enough for her.
    static Node[] InHerNest(float x, float y, float size, Pose pose, Feeling feeling) =>
    [
        Pic("🌳", x, y + 130 * size, 1250 * size),
        Friend("owl", x, pose, 1.05f * size, y - 170 * size).Feels(feeling),
        Cut("M -230 0 Q 0 50 230 0 Q 210 170 0 180 Q -210 170 -230 0 Z", 10, "#B07A48", "#7A4E2C").At(x, y - 20 * size).Sized(size),
        Stroke("M -210 30 Q 0 90 215 20 M -190 80 Q 20 130 190 70 M -130 130 Q 10 160 140 120 M -160 50 L -60 130 M 40 70 L 130 130 M -20 60 L -100 150 M 170 40 L 60 150", 12, "#E3B47C").At(x, y - 20 * size).Sized(size),
    ];

    // Owl sits behind her sign all day.
    static Node Stall(float x, float size, Pose pose = Pose.Stand, Feeling feeling = Feeling.None) => Group("stall", x, 0, 0, 0,
        Friend("owl", 0, pose, 1.55f, -360).Feels(feeling),
        Plank(0, -215, 780, 290),
        Text("Good advice", 108, 0, -165, 720, weight: 800),
        Text("free!", 96, 0, -278, 700, color: "#D9482B", weight: 800)).Sized(size);

    /// <summary>
    /// Each entry joins the spoken lines to the page shown for them, and a feeling may follow the
    /// speaker's name. Where a stall is smaller, its x appears twice because At sets both
    /// coordinates. In the phone call a mask 950 wide around 485 starts at 10, so the kitchen,
    /// built at full world size, shows in the right half only, and the white bar hides the seam. On
    /// the cake page the cream comes after Jun in the list; moved before him, it would no longer
    /// cover him.
    /// </summary>
    public Node V1() => Story(
        ([("owl", "Have you got a problem? Good advice, free!")],
            Wood(Stall(-140, 1, Pose.Wave), Friend("🦔", 560, Pose.Cheer, .85f))),
        ([("fox surprised", "I've got … hic! … hiccups. What should I do?")],
            Wood(Stall(620, .6f, Pose.Listen).At(620, -10), Friend("fox", -400, Pose.Jump, 1.3f, -380), Hic(160, 300, 170).Comes(.6f))),
        ([("owl", "You should drink some water. Slowly!")],
            Wood(
                Friend("owl", -560, Pose.Hold, 1.2f, -290, holds: "jug"),
                Friend("fox", 230, Pose.Drink, 1.45f, -420, holds: Water))),
        ([("panda cries", "I'm homesick, Owl.")],
            Wood(Mood.Evening,
                Stall(-640, .55f, Pose.Stand, Feeling.Worried).At(-640, -20),
                Case(120, 600),
                Friend("panda", 120, Pose.Sit, 1.4f, -310).Feels(Feeling.Cries),
                Thinks("🏠", 610, 190, 560))),
        ([("owl", "You should call your mum and tell her everything.")],
            Wood(Mood.Evening,
                Friend("panda", -440, Pose.Phone, 1.45f, -430).Feels(Feeling.Happy),
                Group("her side", 485, 0, 950, World.Height, new Mask(), Group("kitchen", 0, 0, World.Width, World.Height,
                    View(Place.Kitchen, Mood.Day, 1.3f, Friend("🐼", 0, Pose.Phone, 1.45f, -430).Dressed("#FF8FB8").Feels(Feeling.Happy)))),
                Box(6, 0, 18, 1100, 0, "#FFF6DF"))),
        ([("mei angry", "Jun sat on my cake! I shouted at him.")],
            Page(Place.LivingRoom,
                // He has sunk in.
                Oval(270, -400, 800, 80, "#FFFFFF", "#D5E4F3"), Box(270, -345, 680, 110, 40, "#F9D08B", "#D99A4E"), Box(270, -265, 620, 110, 40, "#FFC2D6", "#E890B0"), AsOne(SideBySide(6, 110).Select(x => Pic("🍓", 270 + x, -338, 84))),
                Friend("jun", 270, Pose.SitOnTheGround, 1.15f, -235).Feels(Feeling.Shy),
                AsOne(SideBySide(7, 92).Select((x, i) => Oval(270 + x, -202 - i % 2 * 16, 130, 84, Color.White, "#E6EDF6"))),
                Pic("🍒", 610, -330, 110),
                Friend("mei", -440, Pose.Point, 1.75f, -480).Feels(Feeling.Angry))),
        ([("owl friendly", "You shouldn't shout at your brother. Eat the cake together!")],
            Wood(
                Friend("owl", 0, Pose.Clap, 1, -330),
                Friend("mei", -560, Pose.Eat, 1.5f, -420, holds: "🍰"),
                Friend("jun", 560, Pose.Eat, 1.5f, -420, holds: "🍰"))),
        ([("owl surprised", "A good day! … But now I can't sleep.")],
            Wood(Mood.Night, [Pic("🌕", 560, 250, 460), .. InHerNest(-230, 0, 1.15f, Pose.Head, Feeling.Tired)])),
        ([("panda happy", "You should drink warm milk!")],
            Wood(Mood.Night, [.. InHerNest(-420, 0, .95f, Pose.Beg, Feeling.Tired), Friend("panda", 400, Pose.Hold, 1.5f, -410, holds: Milk)])),
        ([("rabbit happy", "No, you should dance till you're tired!")],
            Wood(Mood.Night,
                Friend("panda", 290, Pose.Dance, 1, -330),
                Friend("mouse", -30, Pose.Dance, 1.1f, -330),
                Friend("fox", -350, Pose.Dance, 1, -330),
                Friend("owl", -730, Pose.Dance, 1.3f, -420).Feels(Feeling.Surprised),
                Friend("rabbit", 690, Pose.Dance, 1.2f, -420))),
        ([("mouse tired", "Owl … don't owls sleep in the daytime?")],
            Wood(Mood.Evening,
                Pic("☀️", 100, 170, 360).Moves(100, 300, .2f, 1.5f),
                Friend("owl", 560, Pose.Head, 1.2f, -300).Feels(Feeling.Surprised),
                Friend("mouse", -360, Pose.Think, 1.9f, -420).Feels(Feeling.Tired))),
        ([("owl content", "Oh! That's the best advice of all.")],
            Wood(
            [
                Pic("☀️", -700, 230, 260),
                .. InHerNest(0, 60, 1.1f, Pose.Stand, Feeling.Asleep),
                Friend("fox", -760, Pose.SitOnTheGround, .9f, -340).Feels(Feeling.Asleep),
                Friend("panda", -380, Pose.SitOnTheGround, .9f, -360).Feels(Feeling.Asleep),
                Friend("rabbit", 380, Pose.SitOnTheGround, .9f, -360).Feels(Feeling.Asleep),
                Friend("mouse", 740, Pose.SitOnTheGround, 1, -340).Feels(Feeling.Asleep),
                Pic("💤", 300, 330, 170),
            ])));

    /// <summary>
    /// The squirt is one path drawn twice, first grey, 52 wide and 8 lower, then white, 40 wide.
    /// The grey that remains visible becomes its shaded rim. Keeping the path in a constant makes
    /// sure that the two strokes match.
    /// </summary>
    public Node V2()
    {
        // Out of the bottle and to and fro over his belly.
        const string Squirt = "M -90 236 Q 90 20 320 70 Q 420 100 520 60 Q 560 90 500 112 Q 420 130 330 110 Q 290 140 340 154 Q 430 170 510 146";
        // The same beach twice, differing only in Dad's and Mum's poses: at 0 he stands and she
        // asks, at 1 he waves and she laughs. Zoom and places are shared, so going from one to the
        // other moves nobody. The spread makes both nodes here once; a lazy sequence would build
        // new ones on each reading.
        Node[] end = [.. Enumerable.Range(0, 2).Select(i => View(Place.Beach, Mood.Day, 1.5f,
            Pic("⛱️", -640, -20, 700),
            Friend("dad", -20, i == 0 ? Pose.Stand : Pose.Wave, .96f, -420).Dressed("#F7FBFF", "#F7FBFF", front: Trunks, shoes: "#FFD25E", hands: "#F7FBFF").PutsOn("🧣").Behind(Pic(Creamed, 0, 0, 0), -.26f, 2.06f),
            Friend("jun", -480, Pose.Laugh, .95f, -420),
            Friend("mum", 650, i == 0 ? Pose.Ask : Pose.Laugh, 1.2f, -420)))];
        // The second of the two beach pictures goes in first, as a separate argument, while the
        // first belongs to the last line, Mum's question. So her question is shown with the asking
        // pose, and the laugh is kept apart from the six spoken lines. The crab and the bottle
        // have no line of their own; they explain the words by what they do.
        return TalkInPictures(end[1],
            ("jun surprised", "Dad, you're as red as a tomato!", View(Place.Beach, Mood.Day, 1.3f, Pic("⛱️", 690, 0, 500), Burnt(230, Pose.Hold, Feeling.Happy, holds: "🕶️"), Friend("jun", -420, Pose.Hold, 1.25f, -420, "🍅").Feels(Feeling.Surprised))),
            // Somebody takes him for a brother.
            ("dad worried", "Ouch! Is that sunburn?", View(Place.Beach, Mood.Day, 1.7f, Burnt(-200, Pose.Shrug, Feeling.Worried, 1.2f), Pic("🦀", 500, -200, 520).Bobs(0, 60, .4f).Bobs(0, 60, 1.2f), Pic("❤️", 500, 150, 170).Comes(.8f))),
            ("jun", "You shouldn't sleep in the sun. Take this!", View(Place.Beach, Mood.Day, 1.4f, Pic("⛱️", 470, 60, 1000), Burnt(460, Pose.SitOnTheGround, Feeling.Sad, .95f), Friend("jun", -330, Pose.Hold, 1.5f, -420, "🧴"))),
            ("dad worried", "Put it on everywhere, please. I can't move!", View(Place.Beach, Mood.Day, 1.6f, Burnt(160, Pose.Stand, Feeling.Worried, 1.2f), Friend("jun", -460, Pose.Hold, 1.15f, -420, "🧴"))),
            ("jun happy", "No problem!", View(Place.Beach, Mood.Day, 1.3f,
                Burnt(420, Pose.Cheer, Feeling.Surprised, 1.2f).OnFace(Oval(0, 0, 150, 120, Color.White, "#D5E4F3"), .12f, .17f),
                // He jumps onto the bottle.
                Pic("🧴", -330, -250, 560).Turned(-90).Floating(), Friend("jun", -400, Pose.Cheer, .95f, -125),
                Stroke(Squirt, 52, "#D5E4F3").At(0, -8).Meant(), Stroke(Squirt, 40, Color.White).Meant())),
            ("mum", "Have you seen my husband, Mr Snowman?", end[0]));
    }

    /// <summary>
    /// Three questions, with four story pages before them through LooksFirst. The story introduces
    /// what the questions take up again: the monster, the carrot and the bear in the pot.
    /// </summary>
    public Node V3()
    {
        // Kept in a variable because the page and the Instead in the right Spot must mean the very
        // same node. A second Friend call with equal values would make another rabbit, and the
        // angry one wouldn't be the one replaced.
        var angry = Friend("rabbit", -760, Pose.Stand, 1.1f, -400).Feels(Feeling.Angry);
        // The second text of a QuestionPage is the answer and must equal the name of a Spot on its
        // page, letter for letter. In a Spot the first node is what can be seen while choosing,
        // and the pieces after it are the outcome: Zarir bows, then the happy rabbit and the
        // carrot take over. In the pot question the bear is first stuck, then free, while the pot
        // flies off and Mouse falls over.
        return AskOnPages(new LookThenTap(), Place.Bedroom, "mum",
            new QuestionPage("It came at night, and it was green and huge.", "nightmare", View(Place.Bedroom, Mood.Night, 1.4f, Friend("jun", -620, Pose.SleepInBed, .8f, -380),
                // One is green, one is huge, and one is both.
                Spot("nightmare", -10, -20, 480, 720, Pic(Monster, -10, -20, 700).Wobbles(6, .4f).Wobbles(6, 1.6f)),
                Other("frog", "🐸", 310, -310, 210), Other("elephant", "🐘", 660, -90, 640)).Stays(), "And in the morning Jun ate it.")
                // Mum has stayed with him, and sleeps in his bed.
                .Then(View(Place.Bedroom, Mood.Day, 1.4f, Friend("mum", -430, Pose.SleepInBed, 1, -380), Friend("jun", 260, Pose.Eat, 1.45f, -400, holds: "🥦").Feels(Feeling.Yummy), Clock(7, 30, 700, 250, 260))),
            new("Zarir says: I'm sorry. What's he doing?", "apologise", View(Place.Garden, Mood.Day, 1.3f, angry,
                Spot("sleep", -300, -200, 400, 420, Friend("zarir", -300, Pose.SitOnTheGround, 1, -390).Feels(Feeling.Asleep)),
                Spot("apologise", 200, -120, 460, 600, Friend("zarir", 200, Pose.Bow, 1.1f, -400),
                    new Instead { of = angry }, Friend("rabbit", 380, Pose.Cheer, 1.1f, -400), Friend("zarir", 30, Pose.Hold, 1.15f, -400, "🥕").Feels(Feeling.Happy)),
                Spot("plant", 720, -130, 420, 560, Friend("zarir", 740, Pose.Water, 1, -390))), "Yes. And he's brought a new carrot."),
            new("It's sticky and sweet in there. Who can't get out?", "problem", View(Place.Kitchen, Mood.Day, 1.5f,
                Spot("eat", -620, -160, 380, 500, Friend("fox", -620, Pose.Cheer, 1, -400).Behind(Pic("📦", 0, 0, 0), -.06f, 1.4f)),
                Spot("problem", 0, -60, 480, 700,
                    InPot("bear", 0, 1.15f, -410),
                    Friend("bear", 0, Pose.Cheer, 1.3f, -410).Feels(Feeling.Yummy), Pic("🍯", 0, 190, 360).Moves(330, 430, 0, .4f).Turns(200, 0, .7f).Leaves(.9f), Friend("mouse", 410, Pose.Fall, .85f, -400).Feels(Feeling.Laughs).Comes(.3f)),
                Spot("play", 780, -230, 340, 360, Friend("panda", 780, Pose.SitOnTheGround, .85f, -390).Behind(Pic("🧺", 0, 0, 0), -.06f, 1.4f))), "Pull! One, two, three, plop!"))
            .LooksFirst(
                ([("jun scared", "I had a nightmare! A broccoli monster ate me!")],
                    Page(Place.Bedroom, Mood.Night, Pic(Monster, 260, 60, 820).Grows(1.15f, .2f, 2), Friend("jun", -480, Pose.WakeUp, 1.3f, -400).Feels(Feeling.Scared))),
                ([("mum friendly", "Tell me about it, and it'll get smaller.")],
                    Page(Place.Bedroom, Mood.Night, Pic(Monster, 480, 60, 760).Grows(.25f, .4f, 2.6f).Moves(480, -230, .4f, 2.6f), Together("mum", Pose.Hug, "jun", -260, 1.35f, -420))),
                ([("zarir shy", "I took Rabbit's carrot. I must apologise.")],
                    Page(Place.Bedroom, Mood.Evening, Friend("rabbit", 460, Pose.Shrug, 1.2f, -390).Feels(Feeling.Sad), Friend("zarir", -260, Pose.Hold, 1.4f, -410, holds: "🥕").Feels(Feeling.Shy))),
                ([("bear", "Mmpf! I've got a problem.")],
                    Page(Place.Bedroom,
                        InPot("bear", 0, 1.2f, -420),
                        Pic("🐝", 560, 240, 200).Moves(330, 330, .3f, 2),
                        Pic("🐝", -640, 100, 150).Moves(-260, 230, .6f, 2))));
    }

    // In Owl's waiting room everybody who gets the right name is helped.
    public Node V4()
    {
        // The cushions are 124 high and stacked 122 apart, so neighbours overlap by 2 and no gap
        // shows between them. Centres run from -340 to 26 in the walls of Panda's house.
        static Node Cushion(float x, float y, float width, int n)
        {
            // The walls pass n + x / 300, where x is -300 or 300, so the index runs from -1 to 4.
            // Adding 4 before the remainder turns -1 into 3 and 4 into 0. Without it -1 would stay
            // negative and the array access would throw. The left wall starts one colour earlier
            // and the right one later, so cushions side by side differ.
            Color color = new[] { "#FF9F6B", "#5BB8F0", "#FFD25E", "#F285AE" }[(n + 4) % 4];
            // The top is lightened and the foot darkened from the one colour picked above, so a
            // new colour needs one entry in the array and no second shade. The length of the array
            // and the 4s in the index must change together.
            return Box(x, y, width, 124, 52, color.Lighter(.1f), color.Darker(.12f));
        }
        // Each of the seven scenes is held in a variable since it is used twice: once inside its
        // View, and once as the node that Instead takes away. Several are joined with AsOne so
        // that figure, bubble and props vanish together.
        Node pot = InPot("bear", -300, 1.15f, -410), sad = AsOne(Case(-100, 520), Friend("panda", -100, Pose.Sit, 1.15f, -290).Feels(Feeling.Cries), Thinks("🛏️", 230, 300, 330)),
            green = AsOne(Friend("jun", -560, Pose.SleepInBed, .8f, -390), Pic("💭", 60, 170, 800), Pic(Monster, 60, 200, 440).Wobbles(6, .4f).Wobbles(6, 1.6f)), hops = AsOne(Friend("mouse", -300, Pose.Jump, 1.6f, -380).Feels(Feeling.Surprised), Hic(60, 290, 150)),
            burnt = Burnt(-300, Pose.Shoulders, Feeling.Cries, 1.2f), asks = AsOne(Friend("fox", -600, Pose.Shrug, 1.15f, -400).FacingRight().Feels(Feeling.Worried), Friend("grandma", -40, Pose.PointUp, 1.15f, -400)),
            sorry = AsOne(Friend("rabbit", -60, Pose.Stand, 1.15f, -400).Feels(Feeling.Angry), Friend("zarir", -500, Pose.Hold, 1.15f, -400, "🌹").Feels(Feeling.Shy));
        // In ToRead the word in square brackets is the answer, the next text lists the wrong
        // choices split by commas, and the third is the closing sentence. Behind the View come the
        // pieces for the outcome, beginning with Instead. The cushion house stands around Panda at
        // -200: its walls are at -500 and 100, its roof halves at -365 and -35, tilted against
        // each other by 33 degrees.
        return AskOnPages(Place.Hospital, "rabbit",
            ToRead("Bear can't get out of the honey pot. That's a [problem]!", "pancake, prize", "Every problem is smaller after breakfast.",
                View(Place.Hospital, Mood.Day, 1.4f, pot), new Instead { of = pot }, Friend("bear", -300, Pose.Eat, 1.3f, -410, "🥞").Feels(Feeling.Yummy), Pic("🍯", 230, -270, 280).Comes(.2f)),
            ToRead("Hic! Hic! Mouse has got the [hiccups].", "answer, flu", "Mouse's hiccups sound like a whistle.",
                View(Place.Hospital, Mood.Day, 1.4f, hops), new Instead { of = hops }, Friend("mouse", -300, Pose.Sing, 1.6f, -400), Pic("🎵", 60, 230, 230).Comes(.2f), Pic("🎵", -690, 130, 180).Comes(.5f)),
            ToRead("Panda misses his own bed. He's [homesick].", "hungry, seasick", "Panda isn't homesick in his cushion house.",
                View(Place.LivingRoom, Mood.Evening, 1.3f, sad).Bare(),
                new Instead { of = sad }, Friend("panda", -200, Pose.SitOnTheGround, 1, -400).Feels(Feeling.Happy),
                AsOne(new[] { -300, 300 }.SelectMany(x => Enumerable.Range(0, 4).Select(n => Cushion(x - 200, -340 + n * 122, 190, n + x / 300)))),
                Cushion(-365, 205, 480, 1).Turned(33), Cushion(-35, 205, 480, 2).Turned(-33)),
            ToRead("What should Fox do? Grandma knows. She gives him good [advice].", "marks, weather", "Grandma's advice is always warm.",
                View(Place.LivingRoom, Mood.Day, 1.4f, asks), new Instead { of = asks }, Friend("fox", -560, Pose.Drink, 1.15f, -400, "tea").Feels(Feeling.Happy), Friend("grandma", 40, Pose.Hold, 1.15f, -400, "tea").Comes(.1f), Pic("💛", -260, 290, 190).Comes(.6f)),
            ToRead("A green monster! Don't worry, it's only a [nightmare].", "nightshirt, night light", "A nightmare can't open doors.",
                View(Place.Bedroom, Mood.Night, 1.3f, green), new Instead { of = green }, Pic(Monster, -690, -120, 460).Wobbles(8, .3f).Wobbles(8, 1), Pic("🚪", -360, -20, 800).Comes(.1f), Friend("jun", 100, Pose.SleepInBed, .85f, -380)),
            ToRead("Dad fell asleep in the sun. Ouch! He's got [sunburn].", "toothache, sunglasses", "Sunburn needs shade and cream.",
                View(Place.Beach, Mood.Day, 1.3f, burnt), new Instead { of = burnt }, Pic("⛱️", -260, 40, 1000), Burnt(-300, Pose.SitOnTheGround, Feeling.Content, 1.1f), Pic("🧴", 130, -230, 360)),
            ToRead("Zarir wasn't nice to me. Now he wants to [apologise].", "argue, escape", "It's never too late to apologise.",
                View(Place.Garden, Mood.Evening, 1.4f, sorry), new Instead { of = sorry }, Together("zarir", Pose.Hug, "rabbit", -280, 1.25f, -400)));
    }

    /// <summary>
    /// Ten spoken lines with their pages come first, trouble and advice in turn, then ten windows
    /// to be matched in pairs. In homes the order carries meaning: each trouble is followed
    /// directly by whoever can help.
    /// </summary>
    public Node V5()
    {
        (string Who, string Line, Node Shows)[] told =
        [
            ("fox sad", "I've got toothache.",
                Page(Place.Shop, Friend("fox", 0, Pose.Hold, 1.5f, -420, holds: "🍭").Feels(Feeling.Cries).Behind(ThickCheek(), 0, .95f))),
            ("owl", "You should see a dentist.",
                Page(Place.Hospital,
                    Friend("owl", -740, Pose.Point, .95f, -400),
                    // He sits in her chair with his mouth open.
                    Box(330, -20, 330, 520, 70, "#7CC8F8", "#3F8FD6"), Box(330, -330, 90, 160, 20, "#C9D3EA", "#96A5C6"), Oval(330, -410, 360, 60, "#C9D3EA", "#96A5C6"),
                    Box(330, -250, 400, 90, 40, "#A9DEFF", "#4AA0E0"), Friend("fox", 330, Pose.Sit, 1.2f, -370).Feels(Feeling.Surprised),
                    Friend("👨🏻‍⚕️", -240, Pose.Point, 1.25f, -400), Pic("dentists-mirror", 170, 60, 300).Turned(-60))),
            ("rabbit tired", "I'm always tired.",
                Page(Place.Library, Mood.Night, Friend("rabbit", -160, Pose.Read, 1.35f, -410).Feels(Feeling.Tired), Clock(11, 30, 520, 190, 380))),
            ("owl", "You should go to bed earlier.",
                Page(Place.Bedroom, Mood.Evening,
                    Friend("rabbit", 60, Pose.SleepInBed, 1.45f, -320),
                    Clock(7, 30, 640, 260, 270),
                    Friend("owl", -720, Pose.Whisper, 1.2f, -380))),
            ("panda effort", "I'm too hot.",
                Page(Place.Desert, Pic("☀️", 560, 260, 420), Friend("panda", -120, Pose.Shoulders, 1.75f, -440).Wears(Clothes.Scarf).Feels(Feeling.Effort))),
            ("owl", "You should take off your scarf.",
                Page(Place.Desert,
                    Friend("panda", -380, Pose.Cheer, 1.45f, -380).Feels(Feeling.Happy),
                    Friend("🐪", 430, Pose.Stand, 1.5f, -350),
                    Pic("🧣", -200, 160, 280).Moves(350, -10, .3f, .8f),
                    Friend("owl", 780, Pose.Laugh, .8f, -300))),
            ("mouse effort", "I can't open it.",
                Page(Place.Kitchen, AtHerJar())),
            ("owl", "You should ask Bear.",
                Page(Place.Kitchen,
                    Friend("bear", -500, Pose.Hold, 1.5f, -420, holds: JarLid),
                    Pic(OpenJar, 60, -110, 600),
                    Friend("mouse", 560, Pose.Eat, 1.7f, -420, holds: "🍪").Feels(Feeling.Yummy))),
            ("jun worried", "I broke Mum's cup. What should I do now?",
                Page(Place.LivingRoom, Friend("jun", -260, Pose.Head, 1.4f, -420).Feels(Feeling.Worried), Pic(Cup, 240, -330, 260))),
            ("owl", "You should tell her at once.",
                Page(Place.LivingRoom, Together("mum", Pose.Hug, "jun", 100, 1.35f, -410), Pic(Cup, -520, -340, 240), Pic("💛", 520, 230, 190).Comes(.6f))),
        ];
        // Who has a problem calls out of one window, and who helps lives behind another.
        (string Says, string Who, Sprite Picture, Sprite Helped)[] homes =
        [
            ("I've got toothache!", "fox", Toothache, "at the window/fox/Cheer/Happy"), ("I'm a dentist.", "👨🏻‍⚕️", "at the window/👨🏻‍⚕️/Hold/Friendly/dentists-mirror", "at the window/👨🏻‍⚕️/Cheer/Happy"),
            ("I'm always tired!", "rabbit", "at the window/rabbit/Think/Tired", "at the window/pip/Wave/Happy"), ("Who needs my bed?", "pip", SpareBed, Doing("rabbit", Pose.SleepInBed)),
            ("I can't open the jar!", "mouse", AtTheJar, "at the window/mouse/Eat/Yummy/🍪"), ("I'm very strong.", "bear", Strong, Strong),
            ("I'm too hot!", "panda", InScarf, "at the window/panda/Cheer/Happy"), ("I'm cold. Who's got a scarf?", "🐪", "at the window/🐪/Stand/Sad", "at the window/🐪/Stand/Happy"),
            ("I broke Mum's cup!", "jun", "at the window/jun/Head/Worried", "at the window/jun/Laugh/Happy"), ("Tell me! I won't be angry.", "mum", "at the window/mum/Beckon/Friendly", "at the window/mum/Clap/Happy"),
        ];
        // They are constants because the static local function Shutters uses them, and such a
        // function can't capture ordinary variables. Windows, frames, sills and shutters are all
        // measured from these two.
        const float width = 292, height = 345;
        // The first three lists come from told in the same order, so line, voice and page share an
        // index. Cards are known by their sentence, which therefore must be unique among the
        // homes. Chunk cuts homes into twos to form the pairs, so an added home needs its partner
        // right after it; with an odd number the last chunk has no second entry and the access
        // throws.
        var part = new C11_L11_V5
        {
            contentList = [.. told.Select(t => t.Line)],
            clipList = [.. told.Select(t => Spoken(t.Line, t.Who))],
            m_MaskList = [.. told.Select(t => Later(t.Shows))],
            imageCardList = [.. homes.Select(h => new Card { _identifier = h.Says, _sprite = h.Picture, _audio = Spoken(h.Says, h.Who) })],
            cardMachtings = [.. homes.Chunk(2).Select(pair => new MatchPair { match1 = pair[0].Says, match2 = pair[1].Says })],
        };
        // The same ten sentences with the pictures for afterwards, so the sentence finds the
        // matching card. In "at the window/mouse/Eat/Yummy/🍪" the text after the first part is
        // split by Paint's recipe into figure, pose, feeling and an optional thing to hold. Fewer
        // than three parts, or a pose or feeling that isn't an enum name in the same capitals,
        // give null instead of a picture. Parts after the thing are ignored.
        Card[] helped = [.. homes.Select(h => new Card { _identifier = h.Says, _sprite = h.Helped })];
        // Ten windows in rows of five, 352 by 401 apart around (0, 68). The columns stand at -704,
        // -352, 0, 352 and 704, the rows at about 268 and -132. The part must exist already, since
        // each window calls its OnCardClick. Nothing here ties a window to a certain home; each
        // gets the whole list of helped cards.
        part.cardImageItems = [.. InRows(10, 5, width + 60, height + 56, 0, 68).Select((at, i) =>
            Group($"window {i}", at.X, at.Y, width, height, new Shape { Color = Color.Clear }, new Relieved { helped = helped }, Shutters(), Lit(), WrongSign(180)).Calls(part.OnCardClick))];
        // The pages are the same nodes that the part holds in m_MaskList, so whatever it does to
        // an entry shows in the scene. They come after Owl and cover her.
        part.m_InitPart = Group("told", 0, 0, World.Width, World.Height, [Friend("owl", -300, Pose.Wave, 1.5f), .. part.m_MaskList]);
        // Reads the positions of the windows three times, so cardImageItems must be filled before.
        // The order builds the house from back to front: wall, roof, dark frames 26 larger than
        // the windows, the windows, then sills over their lower edges. The cat at 176 sits halfway
        // between the columns at 0 and 352.
        part.m_CardPartB = Later(Group("house", 0, 0, World.Width, World.Height,
        [
            Box(0, 40, 1790, 960, 24, "#8D7CC4", "#6A5AA3"),
            Box(0, 505, 1860, 130, 30, "#C9584F", "#96383F"),
            .. part.cardImageItems.Select(w => Box(w.Position.X, w.Position.Y, width + 26, height + 26, 22, "#332C5C").Edged(16, "#FFF1D8")),
            .. part.cardImageItems,
            .. part.cardImageItems.Select(w => Box(w.Position.X, w.Position.Y - height / 2 - 14, width + 50, 26, 10, "#FFF1D8", "#D9B988")),
            .. new[] { -640, -230, 290, 690 }.Select(x => Pic("scenery/bush", x, -400, 400)),
            Friend("🐈", 176, Pose.Sit, .3f, -430),
        ]));
        // By now the part has its lists and both halves of the scene, so it goes into Scene
        // complete. The street gets its mood last, around everything.
        return On(Place.Street, Scene(part, part.m_InitPart, part.m_CardPartB)).In(Mood.Night);

        // The two leaves are centred at -73 and 73 and are 142 wide each, 4 less than half the
        // window, which leaves a slit in the middle. The panels turn the two greens of the leaf
        // around and so look sunk in. The heart is added last and lies across the slit.
        static Node Shutters() => new Node("back")
        {
            With =
            {
                SideBySide(2, width / 2).SelectMany(x => new[]
                {
                    Box(x, 0, width / 2 - 4, height, 12, "#58B59A", "#3B8F7A"),
                    Box(x, 70, width / 2 - 34, 110, 10, "#3B8F7A", "#4AA389"),
                    Box(x, -70, width / 2 - 34, 110, 10, "#3B8F7A", "#4AA389"),
                }),
                Pic("💛", 0, 0, 64),
            },
        }.Fill();

        // The mask has the same radius, 12, as the glowing background, so a picture can't stick
        // out at the round corners. The picture is filled with -36, larger than the window, which
        // leaves room for its bob of 24 without baring an edge. It isn't touchable, so a tap
        // reaches the window.
        static Node Lit() => Later(new Node("face")
        {
            With =
            {
                new Shape { Color = "#FFF0B0", Bottom = "#FFCF6B", Radius = 12 },
                new Mask { Radius = 12 },
                new Node("Image") { With = { new Picture { Touchable = false } } }.Fill(-36).Bobs(0, 24, .3f),
            },
        }.Fill());
    }

    /// <summary>
    /// Five questions with wrong choices added through Or. Some choices are only a figure in a
    /// pose, others are Spots with a scene of their own.
    /// </summary>
    public Node V6()
    {
        // Both are needed again as the nodes that Instead replaces. The group sad includes the
        // broken sandcastle and its flag, so the outcome clears these away along with the rabbit.
        Node worried = Friend("mouse", -680, Pose.Beg, 1.5f, -400).Feels(Feeling.Worried),
            // He stepped on her sandcastle.
            sad = AsOne(Friend("rabbit", -690, Pose.Stand, 1.2f, -400).Feels(Feeling.Sad),
                Cut("M -170 60 L -120 -30 L -60 0 L -30 -70 L 40 -40 L 70 10 L 120 -10 L 170 60 Z", 24, "#F6D08A", "#C98F48").At(-430, -340), Pic("🚩", -390, -250, 140).Turned(-50));
        // The answer text must match a Spot's name here too. In the hiccups page the numbers 1 to
        // 10 form an arch over the fox at 60: 1 stands at (-592.5, 258), 5 at (-12.5, 418) and 10
        // at (712.5, 258). They appear .2 apart, from .2 to 2, so the counting can be followed.
        return AskOnPages(new LookThenTap(), Place.Island, "pip",
            new QuestionPage("Hic! They come again and again. Hic!", "hiccups", View(Place.Island, Mood.Day, 1.4f,
                Spot("yawn", -600, -130, 440, 560, Friend("rabbit", -600, Pose.Mouth, 1, -390).Feels(Feeling.Tired), Friend("rabbit", -600, Pose.Mouth, 1, -390).Feels(Feeling.Tired)),
                Spot("hiccups", 60, -60, 480, 700, Friend("fox", 60, Pose.Jump, 1.2f, -380).Feels(Feeling.Surprised).Bobs(0, 60, .3f).Bobs(0, 60, 1.5f),
                    Friend("fox", 60, Pose.Nose, 1.25f, -410).Feels(Feeling.Effort),
                    AsOne(Enumerable.Range(1, 10).Select(n => Text($"{n}", 130, 60 + (n - 5.5f) * 145, 420 - (n - 5.5f) * (n - 5.5f) * 8, 200, color: Color.Orange, weight: 800).Comes(n * .2f))))), "Hold your breath and count to ten!").Or(Doing("mouse", Pose.Sneeze), Doing("bear", Pose.Laugh)),
            new QuestionPage("The sea is beautiful, but he wants to be at home.", "homesick", View(Place.Island, Mood.Evening, 1.5f,
                Spot("homesick", -230, -60, 560, 720, AsOne(Case(-230, 520), Friend("panda", -230, Pose.Sit, 1.15f, -290).Feels(Feeling.Cries), Thinks("🛏️", 130, 260, 420)),
                    Friend("panda", -230, Pose.Hold, 1.35f, -410, "💌").Feels(Feeling.Happy), Pic("❤️", 130, 280, 200).Comes(.4f)),
                Spot("ice cream", 680, -60, 560, 720, AsOne(Friend("fox", 600, Pose.Cry, 1, -400), Thinks("🍦", 780, 200, 340)))), "A letter from home helps.").Or(Spot("cheese", 0, -60, 560, 720, AsOne(Friend("mouse", -100, Pose.Beg, 1.3f, -400), Thinks("🧀", 170, 240, 380)))),
            new QuestionPage("He forgot his hat, but the sun didn't forget him.", "sunburn", View(Place.Beach, Mood.Day, 1.3f, Pic("☀️", -300, 350, 270),
                Spot("swim", -640, -160, 380, 500, Friend("mouse", -640, Pose.Wave, 1.1f, -400, wears: "👒")),
                Spot("sunburn", 230, -60, 480, 700, Friend("dad", 230, Pose.Wave, 1.1f, -420).Dressed("#F6C7A1", "#F6C7A1", front: Trunks, shoes: "#FFD25E", hands: "#F6C7A1"), Burnt(230, Pose.Cheer, Feeling.Friendly, 1.1f, hat: "👒"), Pic("🧴", 600, -230, 330).Comes(.4f))), "You shouldn't leave it at home again.").Or(Spot("shade", 0, -60, 480, 700, AsOne(Pic("⛱️", 0, 20, 740), Friend("fox", -20, Pose.SitOnTheGround, 1, -400)))),
            new QuestionPage("You should sit down! What is Owl giving Mouse?", "advice", View(Place.Forest, Mood.Evening, 1.4f, worried,
                Spot("advice", -120, -60, 480, 700, AsOne(Friend("owl", -120, Pose.Explain, 1.2f, -400), AsOne(Says(" ", 0, 0, 400), Pic("🪑", 0, 0, 175).Floating()).At(-60, 300)),
                    new Instead { of = worried }, Box(380, -330, 320, 150, 24, "#A9774F", "#6E4434"), Oval(380, -258, 320, 84, "#F3D3A0", "#D9AE74"), Oval(380, -258, 190, 46, "#DDB079", "#C9975C"),
                    Friend("owl", -420, Pose.Clap, 1.4f, -400), Friend("mouse", 380, Pose.Sit, 1.5f, -395).Feels(Feeling.Happy), Pic("💡", 380, 380, 220).Comes(.3f))), "Good advice! Mouse feels better.").Or(Gives("cake", "🍰"), Gives("umbrella", "☂️")),
            new QuestionPage("\"I'm sorry, it was my fault.\"", "apologise", View(Place.Beach, Mood.Evening, 1.5f, sad,
                Spot("apologise", 100, -100, 560, 620, Friend("zarir", 100, Pose.Bow, 1.2f, -400),
                    new Instead { of = sad }, Friend("rabbit", 90, Pose.Hold, 1.2f, -400, "🌹").Feels(Feeling.Happy), Pic("soft light", -460, -120, 900), Friend("zarir", -460, Pose.Cheer, 1.3f, -400).Dressed(front: Heart))), "That needs a brave heart.").Or(Zarir("dance", Pose.Dance), Zarir("run", Pose.Run)));

        // Place and size are those of the "advice" Spot, and Owl stands where she stands there, so
        // the choices differ only in what she gives. The numbers are written in both places and
        // must be kept equal.
        static Node Gives(string name, Sprite gift) => Spot(name, -120, -60, 480, 700, Friend("owl", -120, Pose.Hold, 1.4f, -400, gift));
        // Repeats the place and size of the "apologise" Spot in the same way, leaving the pose as
        // the only difference between the three choices.
        static Node Zarir(string name, Pose pose) => Spot(name, 100, -100, 560, 620, Friend("zarir", 100, pose, 1.2f, -400));
    }

    /// <summary>
    /// Eight lines that rhyme in pairs, each with its page. The moods run with them: four pages by
    /// day, two in the evening, two at night. A line added or moved must keep that order, or the
    /// night falls too early.
    /// </summary>
    public Node V7()
    {
        // It takes him till night.
        static Node Garden(Mood mood, params IEnumerable<IPiece?> with) => Page(Place.Garden, mood, with);
        // For OnTiptoe a mask cuts off what lies lower than 76 times the size above y, and tilted
        // shoes are drawn over the cut. Mouse, with size 1.25 and y -400, is cut at -305, while
        // her own feet would stand at -390. At the cottage the door comes after Mouse in the list,
        // so it is in front of her.
        return Song("fox",
            ("Hic! I've got the hiccups, hic!",
                Garden(Mood.Day, Friend("fox", -60, Pose.Jump, 1.4f, -400), Hic(-420, 310, 170), Hic(500, 300, 240))),
            ("Tell me, Doctor, tell me, quick!",
                Garden(Mood.Day, Friend("fox", -480, Pose.Run, 1.1f, -380), Hic(-720, 330, 120), Friend("👨🏻‍⚕️", 330, Pose.Listen, 1.28f, -430))),
            ("Drink some water, hold your nose,",
                Garden(Mood.Day,
                    Friend("panda", 690, Pose.Drink, 1.2f, -400, holds: Water),
                    Friend("fox", -20, Pose.Nose, 1.4f, -430),
                    Friend("owl", -560, Pose.Hold, 1.25f, -400, holds: "jug"))),
            ("stand up high upon your toes!",
                Garden(Mood.Day,
                    OnTiptoe("mouse", -580, 1.25f, -400),
                    OnTiptoe("rabbit", 600, 1, -400),
                    OnTiptoe("fox", 0, 1.3f, -400))),
            // One more, and he sits on the cherry tree.
            ("Hic! It's no good, I still hop,",
                Garden(Mood.Evening,
                    Pic("spring tree", 430, -190, 540),
                    Friend("fox", 0, Pose.Jump, .9f, -400).Moves(430, -150, .3f, .9f).Feels(Feeling.Scared),
                    Hic(-20, 290, 190),
                    Friend("owl", -330, Pose.Head, .95f, -400).Looks(8, -6).Feels(Feeling.Surprised),
                    Friend("panda", -730, Pose.PointUp, 1, -410).Looks(8, -6))),
            ("tell me, please, when will it stop?",
                Garden(Mood.Evening,
                    Friend("owl", -620, Pose.Shoulders, .95f, -230),
                    Friend("panda", 620, Pose.Shoulders, .9f, -230),
                    Friend("fox", 0, Pose.Kneel, 1.45f, -420).Feels(Feeling.Cries))),
            ("Boo! says Mouse behind the door.",
                Garden(Mood.Night,
                    Pic("scenery/open cottage", 400, 300, 1450).Floating(),
                    Friend("mouse", 480, Pose.Cheer, 1.35f, -420).Feels(Feeling.Shouts),
                    // She has pushed it open.
                    Pic("scenery/cottage door", 40, -90, 700).Floating(),
                    Friend("fox", -510, Pose.Fall, 1.15f, -300).Feels(Feeling.Scared))),
            ("Oh! I haven't got them any more!",
                Garden(Mood.Night,
                    Friend("owl", -640, Pose.Clap, .95f, -230),
                    Friend("panda", 640, Pose.Clap, .9f, -230),
                    Together("fox", Pose.Hug, "mouse", 0, 1.4f, -430))));
    }

    // Owl's stall goes to whoever has a trouble, and the child gives what helps.
    public Node V8()
    {
        (string Asks, string Gives, string Says, Place Place, Mood Hour, Sprite[] Things, string[] Names, Node Trouble, Node Then)[] calls =
        [
            ("Panda's got hiccups. Give him a glass of water!", "water", "Hic! Now the water's got hiccups, too.", Place.Theatre, Mood.Day, [Water, "🧃", "🥛"], ["water", "juice", "milk"],
                AsOne(Friend("panda", -60, Pose.Jump, 1.2f, Feet).Feels(Feeling.Surprised).Bobs(0, 60, .4f), Hic(260, 300, 150)),
                View(Place.Theatre, Mood.Day, 1.5f, Friend("panda", -300, Pose.Drink, 1.4f, holds: Water), Pic(Water, 420, -180, 420).Bobs(0, 90, .3f).Bobs(0, 90, 1.2f), Hic(420, 260, 170))),
            ("Bear's got a problem. He can see his door, but he can't open it.", "key", "No problem! But Mouse was at home all day.", Place.Street, Mood.Evening, ["🔔", "🔑", "🔦"], ["bell", "key", "torch"],
                AsOne(Box(480, 100, 800, 1000, 0, "#FFE3B3", "#F2C58A"), AsOne(Enumerable.Range(0, 9).Select(i => Box(95 + i % 2 * 14, -350 + i * 112, 70 + i % 2 * 28, 100, 12, "#FFF6E2", "#E3C08E"))),
                    Box(270, -95, 380, 610, 18, "#FFFFFF", "#DCE6F2"), Box(270, 330, 300, 150, 16, "#FFE7A0", "#FFC766").Edged(16, "#FFFFFF"), Pic("🚪", 270, -105, 580), Friend("bear", -150, Pose.Head, 1.15f, Feet).Feels(Feeling.Worried)),
                View(Place.Street, Mood.Evening, 1.5f, Pic("scenery/cottage", 250, 350, 1500).Floating(),
                    Box(550, 30, 370, 390, 14, "#FFFFFF"), Box(550, 30, 330, 350, 8, "#FFE7A0", "#FFC766"), Group("window", 550, 30, 330, 350, new Mask(), Friend("mouse", 0, Pose.Wave, .95f, -230).Feels(Feeling.Happy)), Box(550, -160, 430, 36, 10, "#FFFFFF", "#DCE6F2"),
                    Friend("bear", -420, Pose.Hold, 1.3f, holds: "🔑").Feels(Feeling.Surprised))),
            ("Fox ate Bear's lunch. What should he give him now?", "sandwich", "<by=fox>I apologise. Here's a bigger sandwich!", Place.Garden, Mood.Day, ["🧸", "⚽", "🥪"], ["teddy", "ball", "sandwich"],
                AsOne(Friend("bear", 230, Pose.Stand, 1, Feet).Feels(Feeling.Angry), Friend("fox", -210, Pose.Shoulders, 1, Feet).Feels(Feeling.Sad)),
                View(Place.Garden, Mood.Day, 1.5f, Friend("fox", -520, Pose.Bow, 1.2f), Pic("🥪", 0, -130, 620), Friend("bear", 560, Pose.Cheer, 1.25f).Feels(Feeling.Yummy))),
            ("Penguin is homesick. What's as cold as his home?", "ice", "In the ice box he isn't homesick.", Place.Island, Mood.Day, ["🐟", "🧊", "🧣"], ["fish", "ice", "scarf"],
                AsOne(Friend("🐧", -260, Pose.Stand, 1.25f, Feet).Feels(Feeling.Cries), Pic("💧", -345, -105, 90), Pic("💧", -225, -105, 90), Pic("💭", 190, 220, 620), Pic("🐧", 110, 250, 250), Pic("🐧", 290, 250, 250)),
                View(Place.Island, Mood.Day, 1.5f, Friend("🐧", 0, Pose.Cheer, 1.3f, -210),
                    AsOne(SideBySide(6, 125).Select((x, i) => Pic("🧊", x, -130 + i % 2 * 24, 190))), Box(0, -290, 880, 280, 40, "#5BB8F0", "#2C7FC4"), Box(0, -165, 920, 60, 24, "#FFFFFF", "#DCE8F5"), Pic("❄️", -250, -300, 170), Pic("🍦", 250, -300, 190))),
            ("Rabbit's having a nightmare. What can wake her up?", "alarm clock", "The nightmare is over, and it tastes good.", Place.Bedroom, Mood.Night, ["⏰", "🧸", "pillow"], ["alarm clock", "teddy", "pillow"],
                AsOne(Friend("rabbit", -60, Pose.SleepInBed, .8f, Feet), Pic("💭", 60, 210, 620), Angry(60, 250, 300).Wobbles(6, .4f)),
                View(Place.Bedroom, Mood.Day, 1.5f, Friend("rabbit", 0, Pose.Eat, 1.3f, holds: "🥕"))),
            ("Dad's got sunburn on his nose. What should he put on it?", "cream", "Cream for the nose, ice cream for the mouth!", Place.Beach, Mood.Day, ["👒", "towel", "🧴"], ["hat", "towel", "cream"],
                Burnt(0, Pose.Shoulders, Feeling.Cries, 1.1f, Feet),
                View(Place.Beach, Mood.Day, 1.3f, Pic("⛱️", 480, 20, 900), Burnt(-200, Pose.Hold, Feeling.Yummy, 1.2f, holds: "🍦").OnFace(Oval(0, 0, 150, 120, Color.White, "#D5E4F3"), .12f, .17f))),
            ("It's raining, and Mouse needs a roof. What's your advice?", "umbrella", "Good advice has room for three.", Place.Forest, Mood.Rain, ["🧥", "☂️", "👢"], ["coat", "umbrella", "boots"],
                Friend("mouse", 0, Pose.Shrug, 1.3f, Feet).Feels(Feeling.Worried),
                View(Place.Forest, Mood.Rain, 1.5f, Pic("☂️", 0, 100, 860).Floating(), Friend("owl", -270, Pose.Cheer, .8f), Friend("mouse", 0, Pose.Hold, 1.1f), Friend("panda", 270, Pose.Cheer, .8f))),
        ];
        // Turns each entry of calls into a page. Names and Things go together by index, and Gives
        // must be one of the Names, as "key" is in bell, key, torch. Three things are expected,
        // because the offsets below are counted from the middle one.
        return AskOnPages(Place.Library, "mei",
            [.. calls.Select((call, n) =>
            {
                // Even pages have the stall on the right and the trouble on the left, odd pages
                // the other way round. Multiplying both places by this sign keeps them on opposite
                // sides.
                var side = n % 2 == 0 ? 1 : -1;
                // The zoom goes through 1.3, 1.45 and 1.6 and starts again. Things stand at -300,
                // 0 and 300 from the middle of the stall; with Spots 295 wide, 5 remains between
                // them, so one tap can't fall on two. The trouble is moved only sideways, since
                // its figures already stand at Feet. A shorter Names than Things would throw here.
                return new QuestionPage(call.Asks, call.Gives,
                    View(call.Place, call.Hour, 1.3f + n % 3 * .15f,
                    [
                        Group("trouble", side * -470, 0, 0, 0, call.Trouble),
                        Plank(side * 460, -310, 900, 160),
                        Text("Good advice", 96, side * 460, -310, 800, weight: 800),
                        .. call.Things.Select((thing, i) => Spot(call.Names[i], side * 460 + (i - 1) * 300, -70, 295, 330, Pic(thing, side * 460 + (i - 1) * 300, -70, 320))),
                    ]), call.Says)
                    .Then(call.Then);
            })]);

        // Whoever eats carrots dreams of this one.
        static Node Angry(float x, float y, float size) => AsOne(Pic("🥕", 0, 0, size).Floating().Turned(45), Oval(-62, 40, 92, 110, Color.White), Oval(62, 40, 92, 110, Color.White), Oval(-52, 30, 40, 54, Color.Ink), Oval(72, 30, 40, 54, Color.Ink),
            Cut("M -80 0 Q 0 60 80 0 Q 0 110 -80 0 Z", 8, "#7A2438").At(0, -70)).At(x, y);
    }

    // Where they stand beside the stall.
    const float Feet = -390;

    // Whoever calls Owl needs one word.
    public Node V9()
    {
        // The small oval leads from the head to the large one, and the thing shares the large
        // oval's middle at (-225, 365). The places suit a figure from Who that stands at 0.
        static Node Wants(Sprite thing) => AsOne(Oval(-150, 250, 34, 28, Color.White), Oval(-225, 365, 226, 206, Color.White, "#DCE6F2"), Pic(thing, -225, 365, 180));
        // Figures stand with their feet at y 0, not on the ground of a page, because their group
        // is placed and enlarged later, by 1.5 for the need and 1.65 for the outcome. Props must
        // fit this too: Case rests on -400, so Panda's is raised by 400.
        static Node Who(string who, Pose pose, Feeling feeling = Feeling.None, Sprite? holds = null, Sprite? wears = null) =>
            Friend(who, 0, pose, who == "dad" ? .72f : .82f, 0, holds, wears).Feels(feeling);
        (string Word, string Line, Node Needs, Node Then)[] asked =
        [
            ("water", "<by=fox>Hic! Owl says: drink it upside down! So I need a glass of …",
                AsOne(Who("fox", Pose.Jump, Feeling.Surprised), Hic(135, 490, 70)), AsOne(Who("fox", Pose.Drink, holds: Water))),
            ("hat", "The sun is strong. You should wear a …",
                AsOne(Burnt(0, Pose.Head, Feeling.Cries, .72f, 0), Pic("☀️", -250, 430, 130)), Burnt(0, Pose.Cheer, Feeling.Happy, .62f, 0, hat: "👒")),
            ("home", "Panda is homesick. Where does he want to be?",
                AsOne(Case(0, 330).At(0, 400), Friend("panda", 0, Pose.Sit, .68f, 72).Feels(Feeling.Cries)),
                AsOne(Pic("🏠", -40, 190, 400), Friend("panda", 120, Pose.Cheer, .6f, 0))),
            ("milk", "Before you sleep, drink a cup of warm …",
                Who("grandpa", Pose.Stand, Feeling.Tired), Who("grandpa", Pose.Hold, Feeling.Asleep, Milk)),
            ("sorry", "<by=zarir>I stepped on your foot. What should I say?",
                AsOne(Friend("rabbit", 100, Pose.Jump, .66f, 20).Feels(Feeling.Cries), Pic("white shoe", 145, 42, 190).Grows(1.12f, .3f, .8f), Pic("🩹", 150, 40, 84), Pic("💢", 235, 130, 80), Friend("zarir", -125, Pose.Mouth, .66f, 0).Feels(Feeling.Shy)),
                AsOne(Together("zarir", Pose.Hug, "rabbit", 0, .8f, 0))),
            ("phone", "You miss Grandma, and she lives far away. Use the …",
                AsOne(Who("mei", Pose.Think, Feeling.Sad), Wants(Doing("grandma", Pose.Wave))), AsOne(Who("mei", Pose.Phone, Feeling.Laughs), Pic("💛", 190, 370, 120))),
            ("hug", "Jun had a nightmare. Mum opened her arms and gave him a …",
                AsOne(Pic(Monster, -120, 260, 330), Friend("jun", 70, Pose.WakeUp, .75f, 0).Feels(Feeling.Scared)), Together("mum", Pose.Hug, "jun", 0, .82f, 0)),
            ("help", "Bear's head is stuck, and he's alone. He should shout for …",
                InPot("bear", 0, .72f, 0),
                AsOne(Friend("bear", -60, Pose.Cheer, .85f, 0).Feels(Feeling.Yummy), Friend("mouse", 180, Pose.Carry, .8f, 0, "🍯"))),
            ("sleep", "You're tired, and it's late. Go to bed and …",
                Who("rabbit", Pose.Stand, Feeling.Tired), AsOne(Friend("rabbit", 0, Pose.SleepInBed, .62f, 10))),
            ("advice", "\"You should\" and \"you shouldn't\": what do I give you?",
                AsOne(Friend("owl", -130, Pose.Explain, .66f, 0), Friend("mouse", 120, Pose.Think, .72f, 0), AsOne(Says("You should …", 0, 0, 640)).Sized(.56f).At(20, 430)),
                AsOne(Friend("owl", -130, Pose.Clap, .78f, 0), Friend("mouse", 150, Pose.Cheer, .85f, 0), Pic("💡", 20, 440, 190))),
        ];
        // The texts are set first, since the next statement reads them back from the part to make
        // the voices. They belong to the two extra pages made at the end, the fox drinking upside
        // down and the monster that wants a hug.
        var part = new C11_L11_V9 { firstText = "It's running into my ears!", secondText = "Have you got one for me, too?" };
        (part.firstAudio, part.secondAudio) = (Spoken(part.firstText, "fox"), Spoken(part.secondText, "🥦"));
        // The words come in the order of asked, and problems, panels, places and outcomes below
        // all count on that same order. The part's letter cards and its panel are read only after
        // this call has built the scene around it.
        var scene = By(part, () => TapTheLetter([.. asked.Select(a => new Word(a.Word, Monster, "", ""))], wholeWord: true));
        // The answer goes in letter by letter, split by commas: "milk" becomes "m,i,l,k". A word
        // that has a comma of its own could not be told apart from that.
        part.problems = [.. asked.Select(a => Ask(a.Line, string.Join(',', a.Word.ToCharArray())))];
        // Whoever has got what he needs fills the stage.
        (Place, Mood)[] where =
        [
            (Place.Forest, Mood.Night), (Place.Beach, Mood.Day), (Place.Street, Mood.Evening), (Place.Bedroom, Mood.Night), (Place.Garden, Mood.Evening),
            (Place.LivingRoom, Mood.Evening), (Place.Bedroom, Mood.Night), (Place.Kitchen, Mood.Night), (Place.Room, Mood.Night), (Place.Forest, Mood.Day),
        ];
        // The list is also the counter of the loop below. Its Count is the index of the panel
        // being worked on, as long as each round adds one entry and reads Count before adding. It
        // must have as many rounds as where has places, ten.
        List<Node> wholes = [];
        // The letters glow like lanterns.
        foreach (var letter in part.cardTransList) Glows(letter);
        // They hang on one line, and the tree has room below.
        part.PanelTrans!.Remove(part.PanelTrans.Get<Grid>()!);
        // Enlarges the cards once their grid is gone. Their places now come from the LineOfLetters
        // added next.
        foreach (var letter in part.cardTransList) letter.Scale = new(1.2f);
        // Takes over the arranging from the removed grid, using the same cards that the part
        // holds. It is added behind the panels in the scene, so it doesn't disturb the pairing in
        // the loop.
        scene.Add(Group("line", 0, 0, 0, 0, new LineOfLetters { cards = part.cardTransList, middle = new(225, 212), never = ["", "c"] }));
        // Has to come before the loop, which pairs panels with guests by their position among the
        // children. Anything left in front of the panels would shift every guest by one.
        scene["owl"].Destroy();
        // Zip ends with the shorter side, so children after the tenth, such as the line of
        // letters, are left alone. The loop runs over a copy of the children.
        foreach (var (panel, guest) in scene.Children.ToArray().Zip(asked))
        {
            // Must be set first: what is added below is given in page coordinates less this
            // position. The guest, for example, goes to (-610, -650) in the panel and so stands at
            // (-420, -390) on the page.
            panel.Position = new(190, 260);
            // Clears the first two children away before anything is inserted in front. The array
            // is needed because destroying changes the collection being read.
            foreach (var plain in panel.Children.Take(2).ToArray()) plain.Destroy();
            // Gaps and answer letters are found by their names and kept as arrays, before more
            // children join the panel. The letters are needed again for WithAll at the end of the
            // round.
            Node[] gaps = [.. panel.Children.Where(c => c.Name == "gap")], letters = [.. panel.Children.Where(c => c.Name.StartsWith("answer", StringComparison.Ordinal))];
            // Dark blue glass and a pale frame instead of the warm default, so an empty place
            // looks like a lantern that isn't lit.
            foreach (var gap in gaps) Glows(gap, "#4A5BA0", "#2C376E", "#8FA0E0");
            // Light yellow, to be readable on the dark gaps. A letter without a Label would throw
            // here.
            foreach (var letter in letters) letter.Get<Label>()!.Color = "#FFE27A";
            // Two ropes with their middle at 205 and a short cord for each gap. The cord begins at
            // 90 and ends on the upper rope, so 205 is taken off before asking Rope: a gap at 205
            // gets a cord up to 120, one at 435 up to about 133. Going in at index 0, they hang
            // behind the gaps.
            panel.Add(AsOne(
            [
                Cord("#C98E5C", 9, SideBySide(9, 115).Select(x => new Vector2(205 + x, Rope(x)))),
                Cord("#C98E5C", 9, SideBySide(9, 115).Select(x => new Vector2(205 + x, -130 + x * x / 4000))),
                .. gaps.Select(gap => Cord("#C98E5C", 6, new(gap.Position.X, 90), new(gap.Position.X, Rope(gap.Position.X - 205)))),
            ]), 0);
            // Index 1 puts the guest just in front of the ropes. When the landscape is then added
            // at 0, both move up by one and the order from the back is landscape, ropes, guest,
            // then the gaps and letters. The three Add calls only work out in this sequence.
            panel.Add(Group("guest", -420 - panel.Position.X, -390 - panel.Position.Y, 0, 0, AsOne(guest.Needs).Sized(1.5f)), 1);
            // She goes to wherever it is.
            var (place, mood) = where[wholes.Count];
            // Moved back by the panel's position so that it is centred on the page. It shows the
            // same place and mood as the outcome, so the guest seems to stay where he is.
            panel.Add(Landscape(new(place, mood), 1.3f, -panel.Position.X, -panel.Position.Y), 0);
            // The zoom is 1.2, 1.4 or 1.6 by the count so far, which still is this panel's index.
            // The outcome is made for feet at 0, so its group stands at -400.
            var page = Later(View(place, mood, 1.2f + wholes.Count % 3 * .2f, Group("then", -120, -400, 0, 0, guest.Then).Sized(1.65f)));
            // Adding the wrapper raises the count, so from here on it no longer stands for this
            // panel.
            wholes.Add(AsOne(page));
            // Sits on the wrapper and not on the page that it is told to show. It watches the
            // panel and the answer letters together, so letters must be complete by now.
            wholes[^1].Add(new WithAll { shown = [panel, .. letters], then = page });
        }
        // The fox is turned by 180 degrees with his feet at 285, so he hangs from the branch. Its
        // path counts y downwards, and -316 near the middle is therefore 316 up. The line spoken
        // to it is firstText, about water running into his ears.
        part.firstObje = Later(View(Place.Forest, Mood.Night, 1.5f, Friend("fox", 0, Pose.Drink, 1.2f, 285, Water).Turned(-180).Meant(), Stroke("M -960 -290 Q -300 -345 100 -316 T 960 -370", 56, "#8A5A36"), Pic("💦", 300, -230, 260), Pic("💦", -300, -230, 260).Mirrored(), Friend("owl", -620, Pose.Head, 1.15f, -400)));
        // Shows Mum with open arms and the monster beside her, which gives secondText, spoken by
        // the broccoli, its meaning.
        part.secondObje = Later(View(Place.Bedroom, Mood.Night, 1.5f, Pic(Monster, -420, 30, 760).Wobbles(8, .3f).Wobbles(8, 1.1f), Friend("mum", 190, Pose.Cheer, 1.2f, -410)));
        // Added after the loop and before the two extra pages, so the outcomes lie over the
        // panels, and the extra pages over the outcomes.
        foreach (var page in wholes) scene.Add(page);
        scene.Add(part.firstObje);
        scene.Add(part.secondObje);

        // Height of the upper rope at x from its middle. It is lowest there, at 120, and rises to
        // about 173 at 460 to either side. The rope and the cords of the gaps both use it, so they
        // meet.
        static float Rope(float x) => 120 + x * x / 4000;

        // Repaints a node's existing Shape. The colours are nullable with the warm ones filled in
        // below, because a colour made from text isn't a constant and can't be a default value.
        static void Glows(Node lantern, Color? light = null, Color? foot = null, Color? frame = null)
        {
            // The node must have a Shape already; without one the assignment below throws. Letters
            // and gaps both pass through here.
            var glass = lantern.Get<Shape>()!;
            (glass.Color, glass.Bottom, glass.Radius, glass.Border, glass.BorderColor) = (light ?? "#FFE7A0", foot ?? "#FFB949", 56, 6, frame ?? "#E5484D");
        }

        // Has to run before the lookup of "growing", which finds the tree that the counter brings
        // into the scene.
        WithCounter(scene.In(Mood.Night), part, Grows.Tree);
        var tree = scene["growing"];
        (tree.Position, tree.Zoom, tree.Get<Growing>()!.IsSmall) = (new(620, -310), .5f, false);
        // It stands in a pot, wherever they go.
        scene.Add(AsOne(Cut("M -90 -50 L 90 -50 L 64 60 L -64 60 Z", 16, "#E8855A", "#B9552F"), Box(0, 44, 216, 40, 16, "#F49A6C", "#CF6A40")).At(620, -355));
        // Comes last, when the scene has all its pages. "owl" is only the speaker here; her figure
        // was taken out of the scene earlier.
        return scene.Ends("owl", "Good night, everybody. I mean, good morning!");
    }
}
