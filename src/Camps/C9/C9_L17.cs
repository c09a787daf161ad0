/*
 * Describes a lesson about the past: its words, phrases, places and hosts, the drawings it needs
 * and the scenes made from them. Paint registers the drawings under string constants when the
 * module loads, and the scenes ask for them by the same constants. Old photos get their look from
 * layers: Faded puts down the plain pieces, covers them with Brown and lays the pieces marked by
 * Bright on top. V1 is a story in which people of today stand before such photos, V2 travels over
 * an album page, and V3 sets Grandpa's memories against Mei's answers. In V2 and V3 one table
 * feeds both the lines and the pictures, so their order agrees.
 */
namespace Kestova.Camps;

/// <summary>Old photos come out of a box: a town with few cars, two paper boats on a pond, and a boy with a frog on his head. The frog is still there.</summary>
public sealed partial class C9_L17 : Lesson
{
    public override (string Title, string Emoji) Cover => ("When Grandpa was a boy", "👴🏻");

    /// <summary>
    /// The places go with Hosts by position, nine of each. The seventh is the street beside
    /// "robot", as in V7, and the ninth is the museum, as in V9. Inserting a place means inserting
    /// a host at the same index.
    /// </summary>
    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Street,
        Place.River,
        Place.Classroom,
        Place.Park,
        Place.Meadow,
        Place.Street,
        Place.Meadow,
        Place.Museum,
    ];

    public override string[] Hosts => ["grandpa", "grandpa", "grandpa", "owl", "grandpa", "mei", "robot", "grandpa", "mouse"];

    /// <summary>
    /// The second value is the key of a picture, and each of the six is registered in Paint. The
    /// pictures of "fewer" and "more" come from the same Road function, so the number and kind of
    /// cars is what tells them apart.
    /// </summary>
    public override Word[] Words =>
    [
        new("fewer", Fewer),
        new("more", More),
        new("modern", Train),
        new("skyscraper", Tower),
        new("horse and cart", Cart),
        new("bicycle bell", Bell),
    ];

    /// <summary>
    /// The literal "skyscraper" equals both the word in Words and the value of Tower, so a new name
    /// for one has to reach the others.
    /// </summary>
    public override Phrase[] Phrases => ["There were fewer cars then.", ("Our town is bigger now.", "skyscraper")];

    public override Phrase[] Tale =>
    [
        ("Grandpa and Grandma show old photos.", "👴"),
        ("Who is that boy with the muddy face and the frog on his head?", "👴"),
        ("It's Dad!", "👴"),
    ];

    /// <summary>
    /// These strings are keys: Paint registers a drawing under each, and Pic and Words look it up
    /// by the same text. Use the constants on both sides, because a literal with a slip in it would
    /// still compile.
    /// </summary>
    const string Fewer = "street with two cars", More = "street full of cars", Bell = "bell on a handlebar", Train = "white train", Tower = "skyscraper", Cart = "horse and cart";
    /// <summary>
    /// Boat and WindowBoat are two keys because V9 shows both boats in one photo and asks whose was
    /// faster, so they have to look different.
    /// </summary>
    const string Boat = "paper-boat", WindowBoat = "boat-with-a-window", Milk = "bottle of milk", PondPhoto = "photo-at-the-pond", FrogPhoto = "photo-with-a-frog";

    /// <summary>
    /// A module initialiser runs once, before other code of this module is used, so the keys are
    /// registered before a scene can ask for them. It has to stay static, without parameters or a
    /// result, and reachable inside the module. The drawings are handed over as functions and not
    /// as finished pictures.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Two cars are a case of their own: they are old cars of size 270, placed by hand. Other
        // numbers fill rows of three and take turns with three pictures by i % 3. Twelve cars make
        // four rows only 120 apart while each car is 175 in size, so the rows overlap and the road
        // looks crowded.
        static Node Road(int cars) => Group("", 0, 0, 600, 600,
        [
            Flat("sky", 0, 0, 590, 540, "#CDEEFF", 50),
            Flat("road", 0, -70, 590, 400, "#8B95A8", 50),
            Flat("line", 0, -70, 560, 14, Color.White, 0),
            .. (cars == 2 ? [new(-130, 10), new(130, -160)] : InRows(cars, 3, 180, 120, 0, -70)).Select((at, i) => Pic(
                cars == 2 ? OldCar : i % 3 == 0 ? "🚗" : i % 3 == 1 ? "🚙" : "🚕", at.X, at.Y, cars == 2 ? 270 : 175)),
        ]);
        // The darker shapes follow the white ones and cover their right halves, which makes the
        // folds. Both boats come from here, so they differ in the window alone. Without a window
        // the last child is null, so Group has to accept null among its children.
        static Node Folded(bool hasWindow) => Group("", 0, 0, 600, 600,
            new Form("M50 12 L72 60 H28 Z", Color.White),
            new Form("M50 12 L72 60 H50 Z", "#CBD8EA"),
            new Form("M4 50 Q26 62 50 62 Q74 62 96 50 L78 88 H22 Z", Color.White) { Bottom = "#E4ECF6" },
            new Form("M96 50 Q74 62 50 62 L56 88 H78 Z", "#D3DFEE") { Bottom = "#BCCCE2" },
            hasWindow ? Pill("window", 0, -110, 120, 120, "#24406B", Pill("glass", 0, 0, 84, 84, "#8FD4FF")) : null);

        Sprite.Paint(Fewer, 512, () => Road(2));
        Sprite.Paint(More, 512, () => Road(12));
        // The pieces are layered from back to front. The edge is 420 wide and the bell 390, but
        // the bell sits 6 higher, so the rim shows 9 at the top and 21 at the bottom, which gives
        // it some thickness.
        Sprite.Paint(Bell, () =>
        [
            // Round and shining, and a thumb fits on its lever.
            Flat("bar", 0, -190, 590, 60, "#8CA0C4", 30),
            Flat("grip", -210, -190, 180, 92, Color.Ink, 40),
            Flat("foot", 70, -165, 120, 110, "#5E6F93", 24),
            Flat("lever", -160, -60, 190, 50, "#5E6F93", 24).Turned(-24),
            Pill("thumb", -236, -92, 84, 84, "#F0453A"),
            Pill("edge", 70, 50, 420, 420, "#7F90B2"),
            Pill("bell", 70, 56, 390, 390, "#C9D5E8"),
            Pill("dome", 70, 66, 290, 290, "#E4ECF7"),
            Pill("light", 10, 140, 110, 64, Color.White).Turned(34),
            Pill("screw", 70, 60, 62, 62, "#7F90B2"),
        ]);
        // Here x and y are canvas units on a 1024 square, with y growing downwards, unlike the
        // pieces placed by Pic or Box. The body goes first, because the windows, the stripe and
        // the line beneath are painted over it.
        Sprite.Paint(Train, 1024, canvas =>
        {
            Drawn.Fill(canvas, "M 14 622 Q 70 470 260 420 H 764 Q 954 470 1010 622 Q 1010 650 970 650 H 54 Q 14 650 14 622 Z", "#FFFFFF", "#C3D2E8");
            // The two end windows mirror each other about x = 512: 120 becomes 904, 190 becomes
            // 834 and 280 becomes 744. A change to one side needs the same change on the other.
            Drawn.Fill(canvas, "M 120 520 Q 190 450 280 446 V 520 Z M 904 520 Q 834 450 744 446 V 520 Z", "#3B5C93", "#1E3360");
            // Five windows, 58 wide and 82 apart, run from x = 312 to 698. A sixth would reach
            // from 722 to 780 and run into the end window that starts at 744. The numbers are
            // whole, so plain interpolation is enough here.
            Drawn.Fill(canvas, string.Concat(Enumerable.Range(0, 5).Select(i => $"M {312 + i * 82} 450 h 58 v 66 h -58 Z ")), "#8FDCFF", "#3B86C9");
            Drawn.Fill(canvas, "M 24 590 H 1000 L 1008 616 H 16 Z", "#FF6B7C", "#E03A56");
            Drawn.Line(canvas, "M 80 652 H 944", "#4A587A", 14);
        });
        // Seen from its door.
        Sprite.Paint(Tower, 1024, canvas =>
        {
            Drawn.Line(canvas, "M 520 60 V 4", "#7D93B8", 12);
            // The front narrows from 400 at the ground to 190 at the roof. Its right edge, from
            // (600, 50) to (650, 1020), is also the left edge of the side face below, so the two
            // have to move together.
            Drawn.Fill(canvas, "M 250 1020 L 410 50 H 600 L 650 1020 Z", "#C9F3FF", "#3F8FE0");
            Drawn.Fill(canvas, "M 650 1020 L 600 50 L 660 90 L 830 1020 Z", "#6FB2EE", "#24559F");
            // The sky is in its glass.
            Drawn.Fill(canvas, "M 350 520 Q 360 440 430 450 Q 470 390 530 430 Q 600 430 590 500 Q 590 540 540 540 H 380 Q 350 540 350 520 Z", "#FFFFFFB0", "#FFFFFF50");
            foreach (var i in Enumerable.Range(1, 15))
            {
                // The power 1.5 crowds the floors near the roof and spreads them near the ground,
                // as they look from below. The first line is at y = 65, only 15 under the roof,
                // and the last is at about 930, some 90 above the ground.
                var (t, up) = (i / 16f, MathF.Pow(i / 16f, 1.5f));
                var y = 50 + 970 * up;
                // The three points follow the outer edges of both faces. For i = 4, up is .125 and
                // y is 171.25, so the line runs from x = 390 over 606.25 to 681.25, where it has
                // dropped by 35. That drop shrinks to 0 at the ground. Invariant keeps the decimal
                // point, since a decimal comma from the user's culture would spoil the path.
                Drawn.Line(canvas, FormattableString.Invariant($"M {410 - 160 * up} {y} L {600 + 50 * up} {y} L {660 + 170 * up} {y + 40 * (1 - up)}"), "#FFFFFF90", 4 + 6 * t);
            }
            // Each upright joins the same fraction of the roof and of the ground, so it leans with
            // the wall: for .5 it goes from x = 505 down to 450.
            foreach (var i in new[] { .25f, .5f, .75f }) Drawn.Line(canvas, FormattableString.Invariant($"M {410 + 190 * i} 50 L {250 + 400 * i} 1020"), "#FFFFFF90", 7);
            // The door is painted last because the lowest floor line and the middle upright cross
            // its place.
            Drawn.Fill(canvas, "M 385 1020 V 900 Q 385 880 405 880 H 500 Q 520 880 520 900 V 1020 Z", "#FFF1B8", "#FFC04D");
        });
        Sprite.Paint(Cart, () => [Pic("wooden-cart", 130, -60, 380), Pic("🐎", -130, -20, 380)]);
        // Each piece reaches into the one beneath, so no gap shows: the body ends at 130, the neck
        // goes from 105 to 235, and the cap starts at 215.
        Sprite.Paint(Milk, 512, () => Group("", 0, 0, 600, 600, Box(0, -70, 230, 400, 70, "#FFFFFF", "#DDE8F6").Edged(8, "#B4C6DE"), Box(0, 170, 110, 130, 24, "#FFFFFF", "#E8F0FA").Edged(8, "#B4C6DE"), Box(0, 245, 136, 60, 20, "#4F8FE8", "#2E6BC4")));
        Sprite.Paint(Boat, 512, () => Folded(hasWindow: false));
        Sprite.Paint(WindowBoat, 512, () => Folded(hasWindow: true));
        Sprite.Paint(Mud, 256, () => Group("", 0, 0, 600, 600, Pill("mud", -170, -40, 170, 110, "#7A5133"), Pill("mud", 160, 20, 150, 130, "#7A5133"), Pill("mud", 20, 190, 130, 80, "#7A5133")));
        // Print lays its brown over everything it is given, so nothing in these small photos keeps
        // its colours. Bright has no effect here, because only Faded looks for it.
        Sprite.Paint(PondPhoto, 512, () => Print(
            Pic("scenery/pond", 0, -150, 500),
            Pic(Doing("👦🏻", Pose.SitOnTheGround), -140, 40, 260),
            Pic(Doing("👧🏻", Pose.SitOnTheGround), 140, 40, 260)));
        Sprite.Paint(FrogPhoto, 512, () => Print(
            Pic(Doing("👦🏻", Pose.Cheer), 0, -40, 400),
            Pill("mud", -50, 20, 70, 44, "#7A5133"),
            Pill("mud", 44, 44, 60, 40, "#7A5133"),
            Pic("🐸", 0, 175, 150)));
    }

    // Photos were brown then, and had a white edge.
    static Node Print(params IEnumerable<Node> seen) => Group("", 0, 0, 600, 600,
        Flat("edge", 0, 0, 590, 560, "#FFFDF5", 16),
        Flat("sky", 0, 0, 530, 500, "#E9D3AE", 6),
        Flat("ground", 0, -170, 530, 160, "#CFAE7C", 6).Earthen(),
        Group("seen", 0, 0, 530, 500, [new Mask { Radius = 6 }, .. seen]),
        Group("brown", 0, 0, 530, 500, OldPhoto.Brown));

    // So near that his handlebar goes out of the picture.
    static Node Rung(float x, float y, float size) => AsOne(
        Box(x, y - size * .8f, size * .1f, size, 14, "#E5705A", "#B9443A"),
        Stroke(FormattableString.Invariant($"M {-size * .72f:0} {size * .12f:0} Q {-size * .4f:0} {-size * .03f:0} 0 0 Q {size * .4f:0} {-size * .03f:0} {size * .72f:0} {size * .12f:0}"), size * .09f, "#B9C7DE", "#7F90B2").At(x, y - size * .317f),
        AsOne(new[] { -1, 1 }.Select(side => Box(x + side * size * .7f, y - size * .43f, size * .3f, size * .14f, 24, "#4A5578", "#2E3652").Turned(side * 14))), Pic(Bell, x, y, size).Wobbles(7, .2f).Wobbles(7, 1));

    /// <summary>What an old photo is about has kept its colours.</summary>
    static Node Bright(params IEnumerable<IPiece?> kept) => Group("bright", 0, 0, 0, 0, kept);

    /// <summary>
    /// Sorts a photo into three layers. From [Bright(car), dog, frog] come dog, frog, brown, car,
    /// so a bright piece ends up in front of the others wherever it stood in the list. Only the
    /// pieces of the list itself are looked at: a Bright inside another group is browned with that
    /// group.
    /// </summary>
    static IEnumerable<IPiece?> Faded(IEnumerable<IPiece?> photo)
    {
        // The mark is nothing but the name "bright", so another node with that name would count as
        // well. A null piece doesn't match the pattern and stays with the plain ones.
        var kept = photo.ToLookup(piece => piece is Node { Name: "bright" });
        // A lookup gives an empty sequence for a key it doesn't have, so a photo without a bright
        // piece, or with nothing else, needs no special case.
        return [.. kept[false], Brown(), .. kept[true]];
    }

    // Somebody painted over them with pale colours.
    static Node Brown()
    {
        var brown = Group("brown", 0, 0, 1920, 1080, OldPhoto.Brown);
        // The opacity is set on the new group and not on OldPhoto.Brown, which Print uses as well,
        // without this change.
        brown.Opacity = .6f;
        return brown;
    }

    /// <summary>
    /// Paint writes the same two emoji out in its little photos, so a new look for the children has
    /// to be changed there too. Mud is a key like those above and is registered in Paint.
    /// </summary>
    const string Young = "👦🏻", Girl = "👧🏻", Mud = "mud in a face";

    /// <summary>
    /// Mind the order of the arguments: here y follows x, while Friend takes the pose and the size
    /// first and y after them.
    /// </summary>
    static Node Frog(float x, float y, float size = 1, Pose pose = Pose.Sit) => Friend("🐾🐸", x, pose, size, y).Floating();

    // Whoever it sits on doesn't mind.
    static Node Frogged(Node who) => who.OnFace(Pic("🐸", 0, 0, 0), who.Name == "grandpa" ? -.38f : -.62f, .5f);

    /// <summary>
    /// This is separate from MuddyBoy because V1 needs the boy without the frog: there the frog is
    /// a Bright piece of its own beside him. On his face it would turn brown with him.
    /// </summary>
    static Node Muddy(float x, Pose pose, float size, float y) => Friend(Young, x, pose, size, y).OnFace(Pic(Mud, 0, 0, 0), .12f, .8f);

    static Node MuddyBoy(float x, Pose pose, float size, float y) => Frogged(Muddy(x, pose, size, y));

    // The photo fills the stage, and those who look at it stand before it in all their colours.
    static Node Looked(Place place, IEnumerable<IPiece?> photo, params IEnumerable<IPiece?> who) => View(place, 1.2f, 0, 40,
        [.. Faded(photo), Box(0, 0, World.Width, World.Height, 0, Color.Clear).Edged(34, "#FFFDF5"), .. who]);

    /// <summary>
    /// Each scene pairs its spoken lines with one view. The first scene and the last two happen
    /// today and use View. Those between use Looked, whose second argument is the photo and gets
    /// browned, while the people after it stand in front in full colour. In the two scenes with the
    /// muddy boy the frog is placed by hand above his head, at (120, 335) and (-200, 355), so
    /// moving the boy means moving the frog too.
    /// </summary>
    public Node V1() => Story(
        ([("jun happy", "Old photos! Where are the colours?")],
            View(Place.LivingRoom, 1.3f, 0, 60,
                Pic("open-box", 0, -270, 480),
                Friend("jun", -500, Pose.Kneel, 1.4f, -400),
                Pic(PondPhoto, 0, -60, 260).Moves(230, 380, .4f, .8f),
                Group("flying", 0, -260, 400, 400, new ZoomMoveCenter { m_StartScale = .2f, m_PeriodTime = 1.2f }, Pic(FrogPhoto, 0, 80, 400)),
                Friend("grandpa", 620, Pose.Laugh, 1.25f, -400))),
        ([("grandpa", "That's our street. There were fewer cars then.")],
            Looked(Place.Street, [Bright(Pic(OldCar, -130, -150, 760)), Friend("🐕", -760, Pose.Sit, .9f, -390), Frog(-170, 104, .5f, Pose.Sleep)], Friend("grandpa", 690, Pose.Point, 1.2f, -420))),
        ([("mei", "Who's that with the horse and cart?"), ("grandpa", "The milkman. The horse knew every door.")],
            Looked(Place.Street,
                [Pic("🐎", -210, -90, 680), Pic("wooden-cart", 300, -160, 560), Man(720, Pose.Hold), Bright([.. SideBySide(3, 120).Select(x => Pic(Milk, 330 + x, 60, 230)), Pic(Milk, 650, -160, 260)])],
                Friend("mei", -720, Pose.Point, 1.15f, -420))),
        ([("grandma happy", "Our first telephone! The whole street came to say hello.")],
            Looked(Place.LivingRoom, [Man(-760, Pose.Wave, 1.05f), Friend("👩🏻‍🦱", -420, Pose.Listen, 1.15f, -400), Bright(Pic(OldPhone, 110, -110, 620))], Friend("grandma", 660, Pose.Laugh, 1.25f, -420))),
        ([("jun surprised", "Where are the skyscrapers?"), ("grandpa", "There were more apple trees.")],
            Looked(Place.Hills,
                [.. SideBySide(3, 460).Select(x => Pic("🌳", x - 60, 70, 800)),
                    Bright(SideBySide(3, 460).SelectMany(x => new[] { Pic("🍎", x - 160, 190, 140), Pic("🍎", x + 30, 250, 140), Pic("🍎", x - 50, 60, 140) }))],
                Friend("jun", -740, Pose.Think, 1.1f, -420), Friend("grandpa", 740, Pose.PointUp, 1.1f, -420))),
        ([("grandpa proud", "My first bike! It had no brakes, but a loud bicycle bell.")],
            Looked(Place.Farm,
                [Friend(Young, -200, Pose.RideABike, 1.25f, -400).FacingRight(), Friend("🐔", 420, Pose.Jump, .9f, -330).Moves(560, 60, .3f, 1.2f), Bright(Pic(Bell, -70, -50, 170).Wobbles(9, .2f).Wobbles(9, .9f))],
                Friend("jun", -760, Pose.Ears, 1.1f, -420))),
        ([("mei happy", "Grandma, you're dancing!"), ("grandma", "With a boy who stood on my feet.")],
            Looked(Place.Party, [Friend(Girl, -310, Pose.Dance, 1.35f, -400), Friend(Young, 230, Pose.Dance, 1.35f, -410),
                Bright(Pic("🎶", -40, 390, 230), Pic("💥", -80, -330, 200).Comes(.5f))], Friend("mei", -740, Pose.Clap, 1.1f, -420), Friend("grandpa", 700, Pose.Stand, 1.15f, -420).Feels(Feeling.Shy))),
        ([("mei surprised", "And who's this? A muddy face, and a frog on his head!")],
            Looked(Place.Farm, [Muddy(120, Pose.Cheer, 1.5f, -560), Bright(Pic("🐸", 120, 335, 260))], Friend("mei", -620, Pose.Point, 1.3f, -440))),
        ([("grandma happy", "That boy never washed his ears.")],
            Looked(Place.Bathroom, [Muddy(-200, Pose.Ears, 1.4f, -480), Bright(Pic("🐸", -200, 355, 240), Pic("🌱", -460, 130, 200))], Friend("grandma", 560, Pose.Laugh, 1.3f, -440))),
        ([("dad", "Children, wash your hands! And no frogs in the … oh.")],
            View(Place.LivingRoom, 1.3f, 0, 60,
                Friend("dad", 480, Pose.Point, 1.4f, -420).Feels(Feeling.Surprised, 3.2f),
                Friend("jun", -240, Pose.Hold, 1.3f, -400, "🐸").Feels(Feeling.Shy),
                Friend("mei", -640, Pose.Mouth, 1.25f, -400))),
        ([("jun happy", "It's Dad!")],
            View(Place.LivingRoom, Mood.Day, 1.4f,
                Friend("dad", 120, Pose.Shoulders, 1.15f, -440).Feels(Feeling.Surprised),
                Pic("🐸", -460, -130, 230).Moves(-170, 460, .3f, .5f).Moves(120, 415, .8f, .3f),
                Friend("jun", -480, Pose.Point, 1.3f, -440),
                Friend("grandma", 680, Pose.Laugh, 1.2f, -440))));

    // An album of the old town. One after the other its photos are seen from near, and in the end the whole page.
    public Node V2()
    {
        // A photo is 440 wide on the page, and near = 1920 / 440, about 4.36, is the zoom at which
        // it fills the stage. The height fits as well: 440 * .5625 = 247.5, and that times near is
        // 1080.
        const float wide = 440, near = 1920 / wide;
        (string Line, Node Photo, Node[] Before)[] tour =
        [
            ("This was my town when I was a boy.",
                Past(Place.Street, 1.3f, Pic("🐎", 660, -190, 460), Bright(Pic("sign OUR TOWN", 60, -110, 620), Frog(60, 130, .6f))),
                [Grandpa(-620, Pose.Wave)]),
            ("On the corner a man sold hot chestnuts.",
                Past(Place.Market, 1.4f, Man(-560, Pose.Explain, 1.15f), Pic("barbecue", 0, -190, 520),
                    Bright(AsOne(new[] { -120, -40, 40, 120 }.Select((x, i) => Pic(Chestnut, x, -140 + i % 2 * 30, 120))), Pic(BagOfChestnuts, -300, -90, 230))),
                [Grandpa(600, Pose.Beg).Feels(Feeling.Hungry), Pic("smoke", 0, 90, 280).Comes(.4f)]),
            ("Up there is my window. The ball came from there.",
                Past(Place.Street, 1.8f,
                    Box(-240, 60, 1180, 1200, 0, "#FFB3A0", "#E27E7E"),
                    AsOne(InRows(20, 4, 300, 190, -240, 60).Select((at, i) => Box(at.X + i / 4 % 2 * 90 - 45, at.Y, 110, 44, 10, "#FFC9B8"))),
                    AsOne(Box(-240, 40, 560, 640, 24, "#FFFFFF", "#DCE5F2"), Box(-240, 40, 490, 570, 12, "#9ADDFF", "#4FA5E0"),
                        Box(-600, 40, 170, 640, 16, "#5FC3A0", "#2F9277"), Box(120, 40, 170, 640, 16, "#5FC3A0", "#2F9277"), Friend(Young, -240, Pose.Head, 1.05f, -245).Feels(Feeling.Surprised)),
                    Bright(Pic("scenery/flower tub", -240, -310, 640))),
                [Grandpa(640, Pose.PointUp), Pic("⚽", 60, 130, 240).Moves(400, -300, .2f, 2.5f)]),
            ("The horse and cart took apples to the market.",
                Past(Place.Farm, 1.4f, Pic("🐎", -130, -80, 720), Pic("wooden-cart", 430, -160, 620), Bright(Pic("🍎", 350, 80, 190), Pic("🍎", 520, 80, 190), Pic("🍎", 435, 190, 190))),
                [Grandpa(-700, Pose.Point)]),
            ("We played in the road. There were fewer cars, and more plasters.",
                Past(Place.Street, 1.5f, Friend(Girl, -230, Pose.Laugh, 1.15f, Feet), Friend(Young, 480, Pose.SitOnTheGround, 1.35f, Feet).Feels(Feeling.Sad), Bright(Pic("⚽", 80, -300, 200), Pic("🩹", 390, -300, 190))),
                [Grandpa(-700, Pose.Knees)]),
            ("That's the barber. He cut hair and told secrets.",
                Past(Place.Shop, 1.5f, Pic("armchair", 420, -170, 600),
                    Friend("👨🏻", 420, Pose.Sit, .9f, -250).Feels(Feeling.Surprised), Friend("👨🏻‍🦱", -270, Pose.Point, 1.15f, Feet).FacingRight().AtIt(), Bright(Pic("✂️", 90, 50, 330), Pic("💈", 830, 60, 300))),
                [Grandpa(-730, Pose.Mouth),
                    .. SideBySide(6, 90).Select((x, i) => Cord("#3B2A33", 20, new(x, 0), new(x + 24, 30), new(x + 60, 12)).At(350, 330 - i % 2 * 70).Moves(330 + x * 1.4f, -330, .3f + i * .2f, 1.6f))]),
            ("And who is stealing a chestnut?",
                Past(Place.Market, 1.4f, Pic("barbecue", -330, -210, 440), Man(-730, Pose.Shrug, 1.15f), Friend(Young, 200, Pose.Run, 1.25f, Feet, wears: "🧢").FacingRight().Feels(Feeling.Laughs),
                    Bright(AsOne(new[] { -420, -330, -240 }.Select(x => Pic(Chestnut, x, -150, 120))), Pic(BagOfChestnuts, 420, -150, 250))),
                [Grandpa(740, Pose.Think)]),
            ("It was me. I paid him last year!", AsOne(),
                [Man(-680, Pose.Beg, 1.25f, -410).FacingRight(), Pic("🪙", 200, -300, 190).Moves(-400, -130, .5f, .8f),
                    Friend("grandpa", 680, Pose.Shoulders, 1.25f, -410).Feels(Feeling.Shy), Pic(BagOfChestnuts, 460, -110, 230)]),
        ];
        // Four photos above, and three below.
        static Vector2 Glued(int i) => i < 4 ? new((i - 1.5f) * 466, 160) : new((i - 5) * 466, -110);
        var part = new C9_L17_V2();
        // The lines keep the order of tour, and so do the views and the sections below. Stop i
        // therefore has its line, its view and its foreground at the same index.
        Tell(part, [.. tour.Select(t => t.Line)]);
        // The last stop has no photo, so SkipLast leaves it out, and its view is the whole page at
        // zoom 1. The frames are 454 wide at steps of 466, which leaves 12 between them, and the
        // rows are 270 apart for frames 261.5 high. The number of photos is fixed at seven in i <
        // 7 and in Glued. Another one would get x = 932, nearly at the edge of the stage.
        return Tours.Of(part, new Backdrop(Place.LivingRoom),
            [
                Box(0, 20, 1900, 640, 30, "#FFF3DC", "#EBD3A8").Shaded(16),
                .. tour.SkipLast(1).Select((t, i) => AsOne(Box(Glued(i).X, Glued(i).Y, wide + 14, wide * .5625f + 14, 6, "#FFFFFF"), Sharp(Photo(t.Photo, Glued(i).X, Glued(i).Y, wide)))),
            ],
            tour.Select((_, i) => i < 7 ? ViewOf(Glued(i).X, Glued(i).Y, near, 1.5f) : ViewOf(0, 0, 1, 1.5f)),
            tour.Select(t => Group("section", 0, 0, World.Width, World.Height, t.Before)));

        // Used at the seven stops with a photo, so that he keeps one size and one ground in front
        // of them. The last stop calls Friend itself and shows him larger.
        static Node Grandpa(float x, Pose pose) => Friend("grandpa", x, pose, 1.1f, Feet);

        // From near its corners would be very round.
        static Node Sharp(Node photo)
        {
            // The zoom enlarges the corners too: a radius of 10 would look like 44. The
            // exclamation mark only quiets the compiler, so a photo without a Mask would throw
            // here.
            photo.Get<Mask>()!.Radius = 0;
            return photo;
        }
    }

    public Node V3()
    {
        (string Who, string Line, Node Page)[] told =
        [
            ("grandpa", "We washed our shirts in the river.",
                Kept(AsOne(Shirt(-130, -90).Wobbles(8, .2f).Wobbles(8, 1.1f), Pic("💧", -190, -320, 90), Pic("💧", -60, -340, 90)), new(Place.River),
                    Friend(Girl, -480, Pose.Beg, 1.4f, -460).FacingRight(), Friend("🐸", 440, Pose.Laugh, 1.2f, -460), Flat("water", 0, -640, 2000, 560, "#2F9BE8E8", 0))),
            ("mei worried", "Our machine washes them, and it eats my socks.",
                View(Place.Bathroom, 1.4f, 0, 60, Pic("washing-machine", 260, -40, 800), Friend("mei", -460, Pose.Hold, 1.4f, -440, "🧦"), Pic("🧦", -60, 60, 230).Moves(260, -60, 1.2f, .6f).Leaves(1.9f))),
            ("grandpa", "A letter took a whole week.",
                Kept(
                    AsOne(Box(-300, 130, 430, 290, 20, "#FFFFFF", "#F1F4FA"), Stroke("M -200 -130 L 0 30 L 200 -130", 10, "#C9D3E2").At(-300, 130),
                        Pic("❤️", -300, 110, 130)).Wobbles(5, .4f),
                    new(Place.Hills), Friend("snail", -200, Pose.Stand, 1.7f, -420), Friend(Young, 560, Pose.Think, 1.3f, -420))),
            ("mei happy", "A message is faster than my finger!",
                View(Place.Hills, 1.3f, 0, 60, Friend("mei", -520, Pose.Phone, 1.35f, -420), Friend("grandpa", 520, Pose.Phone, 1.3f, -420).Feels(Feeling.Surprised), Pic("💌", -330, 160, 300).Moves(60, 260, .2f, 3))),
            ("grandpa", "Our town had one street lamp.",
                Kept(AsOne(Oval(60, 270, 330, 300, "#FFE27A55"), Pic("scenery/street lamp lights", 60, 0, 820)), new(Place.Hills, Mood.Night), Pic("🏠", -480, -60, 620),
                    Pic("scenery/street lamp", 60, 0, 820), Friend(Young, 520, Pose.PointUp, 1.2f, -420), Frog(60, -400, .7f))),
            ("mei happy", "Our town is bigger now, and brighter than the moon.",
                View(Place.FutureCity, Mood.Night, 1.1f, 0, 20, Pic("🌙", 330, 300, 430), Pic("🕶️", 330, 320, 300).Comes(.4f), Friend("mei", -420, Pose.Cheer, 1.35f, -420))),
            ("grandpa proud", "We had fewer toys, and we built them.",
                Seen(Place.LivingRoom, Mood.Day, Friend(Young, -480, Pose.Kneel, 1.4f, -420), Pic("🔨", -160, -260, 260), Pic("wooden-cart", 330, -120, 640), Frog(260, 20, 1))),
            ("mei sad", "We've got more toys, and I can't find them.",
                View(Place.Bedroom, 1.3f, 0, 60,
                [
                    // A heap, and only her head is above it.
                    Friend("mei", 0, Pose.Head, 1.3f, -240),
                    .. SideBySide(7, 250).Select((x, i) => Pic(Toys[i % 6], x, -90 - Math.Abs(i - 3) * 40, 330)),
                    .. SideBySide(8, 250).Select((x, i) => Pic(Toys[(i + 3) % 6], x, -270, 330)),
                ]).Bare()),
            ("grandpa", "We told stories in the evening.",
                Kept(Pic("campfire", 90, -220, 420), new(Place.CampSite, Mood.Evening), Friend(Young, -260, Pose.SitOnTheGround, 1.25f, -400), Friend(Girl, -640, Pose.SitOnTheGround, 1.25f, -400), Friend("👵🏻", 560, Pose.SitOnTheGround, 1.35f, -400))),
            ("mei happy", "So do we! Tell me one, Grandpa.",
                View(Place.LivingRoom, Mood.Evening, 1.3f, 0, 60, Pic("armchair", 260, -110, 800), Friend("grandpa", 260, Pose.Sit, 1.4f, -330), Friend("mei", -330, Pose.SitOnTheGround, 1.35f, -410), Frog(-700, -400, 1.1f))),
        ];
        var part = new C9_L17_V3();
        // Here each line carries its speaker, unlike in V2. Grandpa and Mei take turns, so the
        // rows belong together in pairs, a memory and its answer, and should be moved as pairs.
        Tell(part, [.. told.Select(t => (t.Who, t.Line))]);
        // The pages go in by the order of told, like the lines above. Kept does for one thing what
        // Faded does for a whole photo: the thing is its own argument and is laid over the brown,
        // so it needs no Bright around it.
        return Scene(part, told.Select(t => t.Page));

        // What the line is about has kept its colour.
        static Node Kept(Node thing, Backdrop place, params IEnumerable<IPiece?> with) => View(place, 1.3f, 0, 60, [.. with, Brown(), thing]);

        // The outline is drawn around (0, 0) and only then moved by At, so x and y give the middle
        // of the shirt.
        static Node Shirt(float x, float y) => AsOne(
            Cut("M -90 -170 L -230 -90 L -180 20 L -120 -10 L -120 190 L 120 190 L 120 -10 L 180 20 L 230 -90 L 90 -170 Q 0 -110 -90 -170 Z", 24, Color.White, "#E3EBF7").At(x, y));

        // Nothing follows Brown here, so the whole picture is browned, unlike in Kept.
        static Node Seen(Place place, Mood hour, params IEnumerable<IPiece?> with) => View(place, hour, 1.3f, 0, 60, [.. with, Brown()]);
    }

    /// <summary>
    /// V3 picks from these with % 6, so the array must hold at least six, and a seventh would never
    /// be seen. The front row of the heap starts three further on than the back row, which keeps
    /// equal toys from lying right behind each other.
    /// </summary>
    static readonly Sprite[] Toys = ["🧸", "⚽", "🚂", "🦖", "🪀", "🪆"];
}
