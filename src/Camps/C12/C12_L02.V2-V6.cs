/*
 * Builds the pictures and questions of five exercises about the same six adventures, from riding a
 * camel to breaking a record. V2 asks with photos, V3 plays a talk in pictures, V4 and V5 ask for
 * a spot in a scene, and V6 asks for words; they each hand back one finished Node. The static
 * helpers draw what recurs, such as camels, snakes and igloos, and keep nothing between calls.
 * Pieces are listed from back to front, with y growing upwards, but inside path texts y grows
 * downwards. Answers are matched as text, so an answer and its spot or word must be spelt alike.
 * Whatever a reply takes away is held in a local, because the scene and its Instead must name the
 * same node.
 */
namespace Kestova.Camps;

// What Mouse has done, what she dreams of, and who has tried it, too.
public sealed partial class C12_L02
{
    // Before its hump, which is seen as a whole.
    static Node OnACamel(string who, float x, float size, float y = -410, Feeling feels = Feeling.Happy)
    {
        // The parts are placed from the group's own middle and multiplied by size, so one number
        // grows camel, saddle and rider together. With size 2 the rider sits at (-24, 108) and is
        // 640 high. The rider comes last, because the legs must lie over the two saddle boxes, and
        // those over the camel.
        var ride = Group("ride", x, y, 0, 0, Pic(LongCamel, 0, 231 * size, 520 * size),
            Box(20 * size, 118 * size, 164 * size, 168 * size, 24 * size, "#FFD257", "#E0A030"), Box(20 * size, 125 * size, 138 * size, 146 * size, 18 * size, "#E5576B", "#B93A50"), Rider(who, -12 * size, 54 * size, 320 * size, feels));
        // Left of the middle the whole ride is mirrored, and at 0 or right of it nothing is.
        // Turning the group and not its parts keeps the rider on the saddle: in V2, with x at -160
        // and size 2, the rider's offset of -24 becomes 24, so Mouse sits at -136. The side is
        // read from the x given here, not from where the ride moves later.
        ride.Scale = new(x < 0 ? -1 : 1, 1);
        return ride;
    }

    // With the legs over its side.
    static Node Rider(string who, float x, float y, float height, Feeling feels)
    {
        // The caller draws the animal, and only the friend is made here. The height is a target in
        // the units of the group around it, not a factor: the next line divides it by the friend's
        // own Height, so 640 for a friend of 800 gives a scale of .8. That replaces any scale set
        // before, so a size given to Friend here would be lost, and Height must not be 0.
        var rider = Friend(who, 0, Pose.RideAHorse, holds: "empty hands").Feels(feels);
        (rider.Scale, rider.Position) = (new(height / rider.Height), new(x, y));
        return rider;
    }

    // A hand lies on the snake.
    static Node Stroking(string who, float x, float size, float y = -430) => Friend(who, x, Pose.Hug, size, y).FacingRight();

    // Over a dune in one jump.
    static Node Leaping(string who, float x, float y, float size) => Group("leap", x, y, 0, 0,
        Pic("camel jumps", 0, 0, 1000 * size).Floating(), Rider(who, 50 * size, -185 * size, 560 * size, Feeling.Laughs).Turned(-12));

    /// <summary>A snowy peak.</summary>
    static Node Peak(float x, float top, float size) => AsOne(
        Cut("M 0 -20 L 760 1100 L -760 1100 Z", 60, "#A9B8D6", "#7C8DB4").Sized(size).At(x, top),
        // Its shady side, and ledges to stand on.
        Cut("M 0 -20 L 760 1100 H 90 L 30 760 L 160 560 L 70 380 L 130 230 Z", 30, "#8797BD", "#5F7099").Sized(size).At(x, top),
        AsOne(new[] { (-230f, 520f, 170f), (-90, 700, 210), (250, 640, 150), (-390, 860, 230), (330, 900, 220) }.Select(ledge => Box(x + ledge.Item1 * size,
            top - ledge.Item2 * size, ledge.Item3 * size, 26 * size, 10, "#EAF1FB", "#B9C7E2").Turned(ledge.Item1 < 0 ? 8 : -8))),
        Cut("M 0 -20 L 200 290 L 110 240 L 40 330 L -50 250 L -130 330 L -200 290 Z", 40, "#FFFFFF", "#DCE8F8").Sized(size).At(x, top));

    /// <summary>An igloo that is cut through: a wall at each side, and a floor between them.</summary>
    static Node OpenIgloo(float x, float y, float size, params IEnumerable<IPiece?> inside) => AsOne(
        Cut("M -650 640 V 50 A 650 650 0 0 1 650 50 V 640 Z", 30, "#FFFFFF", "#BFD6F2").Sized(size).At(x, y),
        // The joints of its blocks of snow.
        AsOne(Enumerable.Range(0, 9).Select(i => Box(x + MathF.Cos(i * MathF.PI / 8) * 590 * size, y + (MathF.Sin(i * MathF.PI / 8) * 590 - 50) * size, 14 * size, 120 * size, 0, "#AFC9EA").Turned(i * 22.5f - 90))),
        AsOne(new[] { -590, 590 }.Select(wall => Box(x + wall * size, y - 250 * size, 120 * size, 14 * size, 0, "#AFC9EA"))),
        Cut("M -530 640 V 50 A 530 530 0 0 1 530 50 V 640 Z", 16, "#B9D3F0", "#7FA6D8").Sized(size).At(x, y),
        // Its wall goes on behind her, block on block.
        Group("blocks", x, y - 400 * size, 1020 * size, 1740 * size,
            [new Mask { Radius = 510 * size },
                .. Enumerable.Range(0, 6).SelectMany(row => SideBySide(5, 250 * size).Select(at => Box(at + row % 2 * 125 * size - 60 * size, (790 - row * 155) * size, 236 * size,
                    141 * size, 26 * size, "#DCEAFA", "#A9C6E8")))]),
        // The way out, and the floor.
        Cut("M -140 190 L -140 -30 Q -130 -180 0 -190 Q 130 -180 140 -30 L 140 190 Z", 20, "#22305E", "#5B74B0").Sized(size).At(x + 310 * size, y - 130 * size),
        Box(x, y - 470 * size, 1050 * size, 310 * size, 0, "#F4F9FF", "#C3D8F0"),
        Box(x, y - 700 * size, 1500 * size, 420 * size, 60, "#F4F9FF", "#D5E4F6"),
        AsOne(inside));

    /// <summary>An igloo from inside: rings of blocks up to its roof.</summary>
    static Node InAnIgloo(params IEnumerable<IPiece?> inside) => View(Place.Snow, Mood.Night, 1,
        Box(0, 0, 2000, 1200, 0, "#9DBDE2"),
        AsOne(Enumerable.Range(0, 6).SelectMany(row => SideBySide(9, 290 - row * 18).Select(side =>
        {
            // The blocks of a row lie 290 - row * 18 apart and are shifted by a quarter of that,
            // to the left in even rows and to the right in odd ones. So row 0 moves by -72.5 and
            // row 1 by 68, and the joints of one row fall near the middle of the blocks in the
            // next. The divisor is 960 * 960, which makes a row sink by exactly 60 + row * 34 at
            // 960 from the middle: 60 in row 0 and 230 in row 5. Higher rows are therefore
            // rounder.
            var (x, bend) = (side + (row % 2 - .5f) * (145 - row * 9), (60 + row * 34) / 921600f);
            // Each row follows a parabola, and a block is turned by the slope at its own x, or the
            // row would look like steps. The slope is 2 * x * bend, and the arc tangent is changed
            // from radians to degrees. In row 0 at x = 960 that is .125, so about -7 degrees; in
            // row 5 it is about -26. Blocks are 14 narrower than their distance and 14 lower than
            // the 150 between rows, which leaves the same joint both ways. A change to one of
            // these numbers needs its partner changed, too.
            return Box(x, -150 + row * 150 - x * x * bend, 276 - row * 18, 136, 28, "#EAF3FD", "#B4CFEE").Turned(-MathF.Atan(2 * x * bend) * 180 / MathF.PI);
        }))),
        Box(0, -430, 2000, 400, 0, "#F4F9FF", "#C3D8F0"),
        AsOne(inside));

    // What is outside is seen through it.
    static Node WayOut(float x, float y, float size, params IEnumerable<IPiece?> outside) => RoundWindow(new(Place.Snow, Mood.Night), x, y, size, 110, outside);

    /// <summary>
    /// The rim is a larger oval behind the window, and it is added to the whole width, so only half
    /// of it shows at each side: WayOut's 110 gives a ring of 55. The mask's radius is half the
    /// size, which cuts the landscape and all that is put before it to the same circle. Pieces in
    /// the window are placed from its middle, not from that of the scene.
    /// </summary>
    static Node RoundWindow(Backdrop place, float x, float y, float size, float rim, params IEnumerable<IPiece?> with) => AsOne(
        Oval(x, y, size + rim, size + rim, "#FFFFFF", "#BFD6F2"),
        Group("window", x, y, size, size, [new Mask { Radius = size / 2 }, Landscape(place), .. with]));

    // Only a head fits through the door, and it lies on a pillow there.
    static Node HeadOut(Node who, float x, float y, float size) => AsOne(
        Pic("igloo", x, y, size), who.At(x + .05f * size, y - .53f * size).Meant(), Pic("pillow", x + .05f * size, y - .43f * size, 430));

    /// <summary>
    /// It lies at -400 in each scene, so callers choose only its place, size and pose. V4 and V5
    /// show it with Stand until it is found and then with Cheer at the same x and size, so that it
    /// seems to be one snake that is pleased. Whoever moves one of the two must move the other.
    /// </summary>
    static Node Snake(float x, float size, Pose pose = Pose.Stand) => Friend("🐍", x, pose, size, -400);

    /// <summary>
    /// Ten pillows in rows of four, three, two and one, from the bottom up, so that each row lies
    /// on the one before. They are 300 wide but only 200 apart, and so they overlap without gaps. y
    /// is the height of the lowest row, and the top one lies 350 * size above it: Pillows(0, -440,
    /// 1.25f) in V4 ends at -2.5, just under Mouse, who stands at 40. A new size there means a new
    /// height for her.
    /// </summary>
    static Node Pillows(float x, float y, float size) => AsOne(new[] { (4, 0f), (3, 120), (2, 240), (1, 350) }.SelectMany(row => SideBySide(row.Item1, 200 * size).Select(side => Pic("pillow", x + side, y + row.Item2 * size, 300 * size))));

    /// <summary>
    /// Each entry of done holds the words of the answer, the sentence for the end, and a page with
    /// a photo, a line and a second photo. The questions in asked reach into done by number: 0 is
    /// the camel, 1 the mountain, 2 the fish, 3 the snake, 4 the igloo and 5 the record. Changing
    /// that order would put wrong photos under the questions without any error from the compiler. A
    /// wrong choice often borrows the second photo of another page through Told, so it must not
    /// show what its question asks for.
    /// </summary>
    public Node V2()
    {
        (string Word, string Told, PhotoPage Page)[] done =
        [
            ("ride a camel", "Mouse has ridden a camel from one well to the next.",
                (View(Place.Desert, Mood.Day, 1.3f, Pic("old well", -760, -170, 440), Pic("old well", 760, -170, 440), OnACamel("mouse", -160, 2).Moves(0, -410, .2f, 2)),
                    "The camel drank the whole well, and Mouse had to walk.", View(Place.Desert, Mood.Evening, 1.4f,
                        Pic("old well", -80, -170, 480), Friend("🐪", 440, Pose.Lie, 1.7f, -430).Feels(Feeling.Content), Friend("mouse", -460, Pose.Walk, 1.3f, -430).Feels(Feeling.Tired)))),
            ("climb a mountain", "She has climbed a mountain with a rope and a cheese sandwich.",
                (View(Place.Mountains, 1.9f, 0, -300, Pic("🚩", 306, 20, 430), Peak(60, 60, 1), Stroke("M 0 0 Q -40 190 -150 300 T -260 620", 20, "#E5484D").At(40, 110), Friend("mouse", 60, Pose.Hold, 1, 40, "🥪"), Near("long cloud", -620, -240, 700), Near("long cloud", 640, -300, 700)),
                    "And then she came down again, on her sandwich!", View(Place.Snow, Mood.Day, 1.4f,
                        Cut("M 0 0 L 2000 500 V 900 H 0 Z", 20, "#FFFFFF", "#D5E4F6").At(-1000, 0), Stroke("M 0 0 L 1000 250", 26, "#B9CFEA").At(-1000, -40),
                        AsOne(Friend("mouse", 0, Pose.Cheer, 1.1f, -130).Meant().Feels(Feeling.Laughs), Pic("🥪", 0, -170, 520)).Turned(-14).At(-500, 215).Moves(200, 40, .2f, 1.5f)))),
            ("catch a fish", "She's caught a fish and thrown it back: it was too kind.",
                (View(Place.River, Mood.Day, 1.6f, Friend("mouse", -420, Pose.Fish, 1.5f, -420, "empty hands").FacingRight(), Oval(430, -300, 900, 300, "#8FD8FF", "#3F9FE2"), Pic("🐠", 50, -190, 300).Moves(430, -230, 1.4f, .8f), Pic("💦", 430, 30, 250).Comes(2.1f)),
                    "Now the fish has caught Mouse. It threw her back, too.", View(Place.River, Mood.Evening, 1.5f,
                        Flat("water", 0, -430, 1980, 500, "#4FB2F2", 0), Pic("🐠", -430, -60, 700).Mirrored(), Oval(640, -400, 900, 380, "#8BD46A", "#5DAA3F"),
                        Friend("mouse", 0, Pose.Jump, 1.2f, -100).Meant().Feels(Feeling.Surprised).Moves(330, 160, .2f, .5f).Moves(620, -290, .7f, .4f).Does(Pose.SitOnTheGround, 1.1f),
                        Pic("💦", 30, -60, 330).Comes(.3f)))),
            ("touch a snake", "She's touched a snake. It was dry and warm, not wet!",
                (View(Place.Jungle, Mood.Day, 1.4f, Snake(300, 2, Pose.Cheer), Stroking("mouse", -150, 1.5f)),
                    "The snake liked it so much that it came home with her.", View(Place.LivingRoom, Mood.Evening, 1.5f,
                        Snake(330, 1.9f, Pose.Cheer).Feels(Feeling.Content), Friend("mouse", -330, Pose.Read, 1.5f, -430).FacingRight()))),
            ("sleep in an igloo", "She has slept in an igloo under a warm blanket.",
                (InAnIgloo(WayOut(560, 60, 380), Friend("mouse", -100, Pose.SleepInBed, 1.8f, -400)),
                    "Knock, knock! A polar bear wants a blanket, too.", View(Place.Snow, Mood.Night, 1.3f,
                        HeadOut(Friend("mouse", 0, Pose.Stand, 1.1f).Feels(Feeling.Surprised), -340, 40, 1000), Friend("🐾🐻‍❄️", 520, Pose.Wave, 1.7f, -430)))),
            ("break a record", "She's broken a record: a hundred jumps in one minute.",
                (View(Place.Park, Mood.Evening, 1.5f, Oval(-260, -385, 300, 44, "#3B5A7A40"), Friend("mouse", -260, Pose.Cheer, 1.5f, -270).Floating().Bobs(0, 60, .2f).Bobs(0, 60, .9f), Box(400, -140, 40, 640, 12, "#B97B45", "#7E5330"), Panel("record", 400, 250, 420, 190, Color.White, Text("100!", 120, 0, 0, 400, weight: 800)), Pic("🏅", 400, -10, 360)),
                    "A hundred and one! She's broken it again.", View(Place.Park, Mood.Night, 1.5f,
                        Friend("mouse", -260, Pose.Jump, 1.4f, -380).Bobs(0, 90, .2f).Bobs(0, 90, .9f), Scenic.Box(400, -140, 40, 640, 12, "#B97B45", "#7E5330"),
                        Panel("record", 400, 250, 420, 190, Color.White, Text("101!", 120, 0, 0, 400, weight: 800)), Pic("🏅", 300, -10, 330),
                        Pic("🏅", 520, -10, 330)))),
        ];
        // Somebody else has only nearly done it, and half of the questions are about that.
        PhotoPage
            onAnAnthill = OnAnAnthill(),
            withARope = View(Place.Garden, Mood.Day, 1.7f, Friend("fox", -300, Pose.Kneel, 1.5f, -400).FacingRight(), RopeInTheGrass(260, -250, 800)),
            onAPig = View(Place.Farm, Mood.Day, 1.4f, Friend("zarir", 0, Pose.RideAHorse, 1.3f, -400, "🐖")),
            withAChair = (View(Place.LivingRoom, Mood.Day, 1.5f, Pic("broken-chair", 290, -170, 560), Friend("bear", -230, Pose.SitOnTheGround, 1.4f, -400).Feels(Feeling.Surprised)),
                "Now he's broken three. The floor is stronger!", View(Place.LivingRoom, Mood.Evening, 1.3f,
                    Pic("broken-chair", -620, -160, 560), Pic("broken-chair", 440, -60, 420), Pic("broken-chair", 690, -230, 440), Friend("bear", -100, Pose.SitOnTheGround, 1.6f, -420).Feels(Feeling.Shy))),
            withABoot = (View(Place.Beach, Mood.Day, 1.4f, Friend("owl", -300, Pose.Fish, 1.45f, -420, "empty hands").FacingRight().Feels(Feeling.Surprised), Pic("👢", 200, -190, 380)),
                "And now she's caught the other one, too!", View(Place.Beach, Mood.Evening, 1.4f, Pic("👢", -560, -170, 520), Pic("👢", 560, -170, 520).Mirrored(), Friend("owl", 0, Pose.Cheer, 1.7f, -420).Feels(Feeling.Laughs))),
            inABath = (View(Place.Bathroom, Mood.Night, 1.3f, PandaInTheBath(), Pic("💤", 240, 260, 240)),
                "And a duck has slept on his head.", View(Place.Bathroom, Mood.Day, 1.5f, PandaInTheBath(), Pic("duck sleeps", -150, 445, 250)));
        (string Line, string Answer, PhotoPage Right, PhotoPage Other, PhotoPage Third)[] asked =
        [
            ("Who has climbed a real mountain?", done[1].Word, done[1].Page, onAnAnthill, onAPig),
            ("Who has touched a real snake?", done[3].Word, done[3].Page, withARope, done[2].Page.Told),
            ("Who has broken a chair?", "bear", withAChair, done[5].Page.Told, inABath.Told),
            ("Who has caught a boot?", "owl", withABoot, done[2].Page.Told, onAnAnthill),
            ("Who has ridden a camel?", done[0].Word, done[0].Page, onAPig, withARope),
            ("Who has slept in a bath?", "panda", inABath, done[4].Page.Told, withAChair.Told),
        ];
        // The three names and the three photos are lists that run side by side, with the right
        // photo second in both; moving one alone would give the answer to a wrong photo. Of what
        // AskedOnPhotos returns only the first is taken, so the six rows of asked become six
        // pages. After them, pip tells all six entries of done, each with its second photo, also
        // those that no question has as its answer.
        return AskOnPages(Place.LivingRoom, "pip", [.. asked.Select(a => AskedOnPhotos(Place.LivingRoom, [("", "other"), (a.Line, a.Answer), ("", "third")], [a.Other, a.Right, a.Third])[0])])
            .After([.. done.Select(d => (new[] { ("pip", d.Told) }, d.Page.Told))]);

        // It is called once for the night and once for the morning, so each photo gets a bath and
        // a panda of its own. The panda's x of -150 is also that of the sleeping duck in the
        // second photo, which is how the duck comes to lie on the head. Move them together.
        static Node PandaInTheBath() => Bath(0, -230, 1200, Friend("panda", -150, Pose.Stand, 1.2f, -330).Feels(Feeling.Asleep).Meant());
    }

    /// <summary>
    /// The first view stands alone, and then each line brings its speaker, the words and a picture.
    /// Some speakers carry a mood after the name, as in "fox worried". Words and pictures depend on
    /// each other: Mouse says she has touched three snakes, and three are drawn both there and
    /// behind the bushes. The net is dry when the fox is proud of it, squirts once Mouse has asked
    /// about the hose, and is there twice for "Twice today!".
    /// </summary>
    public Node V3() => TalkInPictures(
        View(Place.Garden, Mood.Day, 1.2f, Friend("fox", -240, Pose.Laugh, 1.35f, -420), Friend("mouse", 330, Pose.Laugh, 1.2f, -420)),
        ("fox", "Have you ever touched a snake, Mouse?",
            View(Place.Forest, Mood.Day, 1.3f, Friend("fox", -420, Pose.Ask, 1.5f, -440), Friend("mouse", 420, Pose.Stand, 1.3f, -420))),
        ("mouse", "Yes, I have. I've touched three of them.",
            View(Place.Forest, Mood.Day, 2, Friend("mouse", -650, Pose.Hug, 1.7f, -440).FacingRight(), Snake(-270, 1.2f), Snake(160, 1.35f), Snake(590, 1.2f))),
        ("fox worried", "Have they ever bitten you?",
            View(Place.Forest, Mood.Day, 2, Friend("fox", 0, Pose.Mouth, 1.85f, -660).Feels(Feeling.Scared))),
        ("mouse laughs", "No, never! They were more frightened than I was.",
            View(Place.Forest, Mood.Day, 1.4f, Friend("mouse", -420, Pose.Laugh, 1.4f, -430), AsOne(new[] { 60, 380, 700 }.Select(x => Snake(x, 1.1f).Feels(Feeling.Scared).Trembles())), Near("bush", 200, -380, 760), Near("bush", 640, -380, 760))),
        ("fox proud", "I've already caught something, too.",
            View(Place.Garden, Mood.Day, 1.5f, Friend("fox", -480, Pose.Pull, 1.4f, -430).FacingRight().Feels(Feeling.Proud), Netted(210, 110))),
        ("mouse surprised", "Have you ever caught a garden hose before?",
            View(Place.Garden, Mood.Day, 1.8f, Friend("mouse", -560, Pose.Mouth, 1.4f, -440).FacingRight(), Netted(560, squirts: true), Friend("fox", 0, Pose.Hold, 1.1f, -430, "empty hands").Feels(Feeling.Surprised))),
        ("fox happy", "Yes, I have. Twice today!",
            View(Place.Garden, Mood.Evening, 1.3f, Oval(0, -425, 620, 100, "#8FD8FF", "#3F9FE2"), Netted(-560, squirts: true), Netted(560, squirts: true), Friend("fox", 0, Pose.Hold, 1.1f, -430, "empty hands").Feels(Feeling.Laughs),
                AsOne(new[] { (-130f, -60f), (95, -130), (-70, -230), (140, -290), (-150, -330), (20, 130) }.Select(drop => Pic("💧", drop.Item1, drop.Item2, 74))))));

    /// <summary>A long hose hangs out of a butterfly net, and its water comes down on who holds it in the middle.</summary>
    /// <param name="hand">So far above the middle of the net.</param>
    static Node Netted(float x, float hand = -119, bool squirts = false)
    {
        // Everything is placed from the middle of the net. The handle is a path, where y grows
        // downwards, so hand is negated: 110 ends it 110 above the middle, and the usual -119 ends
        // it 119 below. Both are whole numbers, so the text of the path holds no decimal mark that
        // could change with the culture. When it squirts, the handle is shorter, to end at the
        // hand of a fox at 0: for x = 560 that is 130. The jet comes down at 560 - 450 = 110. A
        // dry net passes null for water and drops.
        var net = Group("netted", x, -200, 0, 0,
            Stroke($"M -230 0 L {(squirts ? -430 : -500)} {-hand}", 34, "#A9683A"),
            InANet(0, 0, 500, AsOne(
                Lines("M -215 -130 Q -160 60 -20 70 T 160 -20 Q 130 -110 10 -80 T -90 60 Q 40 160 190 90 Q 330 10 420 190 L 1100 205", (46, "#2E8B45"), (30, "#4FC36B"), (8, "#B9F0C4")),
                Lines("M -215 -130 L -245 -200", (56, "#E0A030"), (36, "#FFD257")))),
            squirts ? Lines("M -250 -215 Q -350 -690 -450 -390", (50, "#6EC3F5"), (22, "#D6F1FF")) : null,
            squirts ? AsOne(new[] { (-560f, 400f, 60f), (-530, 490, 30), (-450, 500, 0), (-370, 430, -40) }.Select(drop => Pic("💧", drop.Item1, drop.Item2, 76).Turned(drop.Item3))) : null);
        // The handle and the jet are drawn to the left of the net, which suits a net on the right.
        // For one on the left the group is mirrored, so both still point to the middle: at x =
        // -560 the handle ends at -130, where it would otherwise end at -990, far from the fox.
        // That is why the last picture of V3 can use 560 and -560 with the same fox between them.
        net.Scale = new(x < 0 ? -1 : 1, 1);
        return net;

        // The same path is drawn once for each pair, one over the other, which gives a tube with
        // an edge and a shine. The pairs must go from thick to thin, or a thick line would hide
        // those before it. For the hose, 46 under 30 leaves an edge of 8 at each side.
        static Node Lines(string way, params (float Thick, string Colour)[] lines) => AsOne(lines.Select(line => Stroke(way, line.Thick, line.Colour)));
    }

    // It leans against whatever stands there.
    static Node Rod(float x) => AsOne(
        Stroke("M 0 0 L 210 -640", 24, "#B9772F"), Stroke("M 210 -640 Q 60 -560 70 -330", 6, "#5B6478"), Stroke("M 70 -330 V -290 Q 70 -250 40 -262 L 34 -284", 10, "#8B94AC"), Oval(75, 436, 60, 60, "#E5484D", "#A92C48")).At(x, -390);

    // Her room fills with what she has already dreamt of.
    public Node V4()
    {
        // What she was doing can wait for each dream.
        static QuestionPage Dream(string line, string dream, string reply, Node place, Node mouse, float x, Node toy, Node other, params IReadOnlyList<IPiece?> plays)
        {
            // Mouse goes in first, so the toy and the other thing are drawn over her if they
            // touch. It must be this very node that Instead names below, since she is what the
            // dream takes away.
            place.Add(mouse);
            // The spot is named by the dream, and the page below has the same text as its answer,
            // so a find counts as right only while both come from this one parameter. x places
            // just the area of 620 by 640; the toy brings its own place, and so callers give both,
            // as with 220 and Snake(200, 1.6f). Only the snake's dream has plays; the others go on
            // to a new view with Then.
            place.Add(Spot(dream, x, -80, 620, 640, toy, [new Instead { of = mouse }, .. plays]));
            // This is the wrong thing in the room, and it comes with a spot and a name of its own.
            // The name must differ from the dream, or it would be taken for the answer.
            place.Add(other);
            // The place is handed over only now, with all three pieces in it. The reply is what is
            // said once the dream has been found.
            return new(line, dream, place, reply);
        }
        // The order of the pages is part of the story: from the second on, the other thing in the
        // room is the dream of the page before, so the camel stands beside the pillows, the
        // pillows beside the fish, and so on to the igloo beside the medal. If pages change
        // places, these must follow. Or adds two more wrong choices to each page, and neither may
        // show that page's own dream: the igloo page offers a camel and a fish bowl.
        return AskOnPages(Place.Bedroom, "mouse",
            Dream("I want to ride a camel. Find my first dream!", "ride a camel", "Ouch! Its hump is hard.",
                View(Place.Bedroom, Mood.Day, 1.3f), Friend("mouse", -620, Pose.Write, 1.25f, -420), 20, Friend("🐪", 20, Pose.Stand, 1.35f, -410), Spot("bowl", 680, Pic("goldfish-bowl", 670, -140, 540)))
                .Then(View(Place.Desert, Mood.Evening, 1.4f, Pic("🌵", -640, -130, 560), Pic("camel lies", 60, 70, 1100).Floating(),
                    Friend("mouse", 160, Pose.SitOnTheGround, 1.1f, -30).Wears(Clothes.Pyjamas).Feels(Feeling.Surprised).Meant().Bobs(0, 60, .3f))).Or("igloo", "⏱️"),
            Dream("For this you need a rope, good boots and no fear of clouds.", "climb a mountain", "I'll wave to you from the top.",
                View(Place.Bedroom, Mood.Evening, 1.6f), Friend("mouse", -690, Pose.Hold, 1.25f, -420, "🪢"), 460, Pillows(480, -300, 1), Spot("camel", -200, Friend("🐪", -200, Pose.Stand, 1, -400)))
                .Then(View(Place.Mountains, Mood.Day, 1.5f, Near("long cloud", -600, 230, 620), Pillows(0, -440, 1.25f), Friend("mouse", 0, Pose.Wave, 1.15f, 40).Wears(Clothes.Boots),
                    Near("long cloud", -600, -200, 800), Near("long cloud", 620, -120, 800), Pic("flying-gull", 560, 250, 330).Mirrored())).Or("igloo", "goldfish-bowl"),
            Dream("Shh! I want to catch one with my rod.", "catch a fish", "I've caught a fish, and I've said sorry.",
                View(Place.Bedroom, Mood.Day, 1.4f), Friend("mouse", -660, Pose.Hush, 1.35f, -420), 100, Pic("goldfish-bowl", 100, -140, 560), Spot("pillows", 660, Pillows(640, -330, .74f)))
                .Then(View(Place.Bedroom, Mood.Evening, 2, Rod(-560), Friend("mouse", -60, Pose.Hold, 1.9f, -440, "🐠").Feels(Feeling.Shy), Pic("❤️", 400, 200, 300).Comes(.4f))).Or("🐪", "⏱️"),
            Dream("May I stroke something long? I've washed my paws.", "touch a snake", "I hope it's ticklish.",
                View(Place.Bedroom, Mood.Day, 1.8f), Friend("mouse", -620, Pose.Beg, 1.2f, -420), 220, Snake(200, 1.6f), Spot("bowl", 760, Pic("goldfish-bowl", 760, -190, 380)),
                Snake(200, 1.6f, Pose.Cheer).Wobbles(4, .1f).Wobbles(4, .6f), Stroking("mouse", -190, 1.6f)).Or("igloo", "🏅"),
            Dream("I want to sleep in the snow and count the flakes.", "sleep in an igloo", "One, two, three … good night.",
                View(Place.Bedroom, Mood.Evening, 1.2f), Friend("mouse", -620, Pose.Think, 1.3f, -420), 0, Pic("igloo", 0, -60, 660), Spot("snake", 680, Snake(660, 1.4f)))
                .Then(View(Place.Snow, Mood.Night, 1.3f, HeadOut(Friend("mouse", 0, Pose.Stand, 1.2f).Feels(Feeling.Asleep), 0, 40, 1040),
                    AsOne(new[] { (-690f, 60f), (-600, 330), (600, 300), (730, 20) }.Select((at, i) => Pic("❄️", at.Item1, at.Item2, 210).Comes(.2f + .3f * i))))).Or("🐪", "goldfish-bowl"),
            Dream("I want a medal, but it must be a quiet one.", "break a record", "I've broken a record! Please clap with gloves on.",
                View(Place.Bedroom, Mood.Evening, 1.5f), Friend("mouse", -680, Pose.Hush, 1.35f, -420), 420, AsOne(Pic("⏱️", 270, -210, 380), Pic("🏅", 500, -90, 580).Floating()), Spot("igloo", -240, Pic("igloo", -230, -170, 480)))
                .Then(View(Place.Theatre, Mood.Day, 1.3f, Pic("podium", -380, -270, 900), Friend("mouse", -380, Pose.Hush, 1.45f, -190).Floating().Meant(), Pic("🏅", -380, 0, 240),
                    Friend("bear", 330, Pose.Clap, 1.2f, -400).Dressed(hands: "#8E5BD0"), Friend("fox", 740, Pose.Clap, 1.1f, -400).Dressed(hands: "#8E5BD0"))).Or("🐪", "goldfish-bowl"));
    }

    // There is room for goats.
    static Node WidePeak()
    {
        // The peak is built at 0 and the group is put at 300, because the stretching below works
        // from the group's own middle. Built at 300 inside a group at 0, it would slide to 480 and
        // away from the rabbit. Its top of 60 is nearly that of the small peak of 62 in V5, whose
        // place it takes, so the mountain grows while its tip stays.
        var peak = Group("peak", 300, 60, 0, 0, Peak(0, 0, .75f));
        // Only the width is stretched, so the tip and the ledges keep their heights. The foot goes
        // from 1140 to 1824 wide, and the first ledge from 127.5 to 204.
        peak.Scale = new(1.6f, 1);
        return peak;
    }

    /// <summary>
    /// Each page names its answer twice, as the answer and as the name of a spot in its view, and
    /// the two must be the same text. The first piece of a spot is what is seen while searching,
    /// and the pieces after it are what the find turns it into. The nodes held in locals are used
    /// twice as well, in the view and in an Instead, which keeps a second pip or panda from
    /// appearing next to the first.
    /// </summary>
    public Node V5()
    {
        // The hat is joined to pip, so that both leave together when the camel is found. Then pip
        // comes back at the same -640 without it, and the hat turns up at the camel's mouth, where
        // the leaves were. A hat left outside would be seen twice.
        Node hatted = AsOne(Friend("pip", -640, Pose.PointUp, 1.1f, -410).Looks(6, -8), Pic("👒", -640, 130, 250)), quiet = Friend("pip", -660, Pose.Hush, 1.25f, -430).FacingRight();
        // He has already put both feet down.
        Node tired = Friend("panda", -400, Pose.SitOnTheGround, 1.4f, -410).Feels(Feeling.Tired);
        // Or takes names of pictures on most pages, but the fishing page needs friends who hold
        // something, so it gets whole spots. On the igloo page the igloo is drawn behind the bear
        // and again before him, 60 lower, so that he looks out of its top; a masked copy of him
        // then shows his legs in the door. The tired panda is a wrong spot of its own on the last
        // page and also what the flamingo's spot replaces.
        return AskOnPages(Place.Zoo, "pip",
            new QuestionPage("I've never ridden one. It has a hump, and it's chewing.", "ride a camel",
                View(Place.Zoo, Mood.Day, 1.2f, hatted,
                    Spot("ride a camel", 60, -30, 760, 760, AsOne(Friend("🐪", 60, Pose.Stand, 1.7f, -410), Pic("🌿", -250, -10, 170)),
                        new Instead { of = hatted }, Pic("🐪", 60, -20, 900), Pic("👒", -250, 0, 300).Turned(20).Wobbles(8, .2f).Wobbles(8, .8f), Friend("pip", -640, Pose.Head, 1.1f, -410).Feels(Feeling.Surprised)),
                    Spot("hedgehog", 720, Friend("🦔", 720, Pose.Stand, .8f, -400))), "Now it's chewing my hat!").Or("🐧", "🐢"),
            new QuestionPage("Shh! It has no legs, and I may stroke it.", "touch a snake",
                View(Place.Zoo, Mood.Day, 1.6f, quiet,
                    Spot("touch a snake", 40, -100, 700, 600, Snake(40, 1.8f), new Instead { of = quiet }, Snake(40, 1.8f, Pose.Cheer), Stroking("pip", -320, 1.25f)),
                    Spot("hedgehog", 760, Friend("🦔", 760, Pose.Stand, .9f, -400))), "It says \"sss\". That means \"thanks\".").Or("🐒", "🐢"),
            new QuestionPage("He has been waiting here for two hours with his rod.", "catch a fish",
                View(Place.Zoo, Mood.Evening, 1.4f, Oval(180, -290, 900, 330, "#8FD8FF", "#3F9FE2"),
                    Spot("catch a fish", -420, -40, 620, 700, AsOne(Friend("zarir", -420, Pose.Fish, 1.35f, -420, "empty hands").FacingRight(), Stroke("M 0 0 V 130", 6, "#5B6478").At(34, -80), Oval(34, -215, 56, 56, "#E5484D", "#A92C48")), Friend("zarir", -420, Pose.Hold, 1.35f, -420, "🐠").Feels(Feeling.Surprised), Pic("💦", 60, -60, 260).Comes(.1f)),
                    Spot("penguin", 640, Friend("🐧", 640, Pose.Sleep, 1.2f, -400))), "A fish! And it was waiting for him.")
                .Or(Spot("fox", 0, Friend("fox", 0, Pose.Hold, 1.1f, -400, "🪣")), Spot("bear", 0, AsOne(Friend("bear", 0, Pose.Hold, 1.1f, -400, "empty hands"), Stroke("M 0 0 L 100 -330", 24, "#A9683A").At(70, -200), InANet(180, 190, 190, AsOne())))),
            new QuestionPage("Rabbit has gone up where the goats live.", "climb a mountain",
                View(Place.Zoo, 1.3f, 0, -160,
                    Spot("climb a mountain", 300, -170, 640, 480, Peak(300, 62, .42f), WidePeak(),
                        Friend("rabbit", 300, Pose.Dance, .75f, 50), Friend("🐐", -60, Pose.Cheer, 1.1f, -430).FacingRight().Comes(.2f), Friend("🐐", 660, Pose.Cheer, 1.1f, -430).Comes(.4f)),
                    Other("carousel", "🎠", -560, -180, 440)), "The goats want their mountain back.").Or("🎡", "🚌"),
            new QuestionPage("The keeper has built a house of snow. Somebody is snoring in it!", "sleep in an igloo",
                View(Place.Zoo, Mood.Snow, 1.2f,
                    Spot("sleep in an igloo", -160, -20, 900, 760, Pic("igloo", -160, -30, 860), Friend("bear", -160, Pose.Stand, 1.1f, -180).Feels(Feeling.Asleep).Floating().Meant(), Pic("igloo", -160, -90, 860), Pic("💤", 130, 380, 220),
                        // His legs stand in the door.
                        Group("door", -125, -400, 186, 500, new Mask { Radius = 90 }, Friend("bear", 0, Pose.Stand, 1.1f, 15).Meant()),
                        AsOne(new[] { (-345f, 190f, 32f), (-225, 236, 12), (-95, 236, -10), (25, 190, -32), (-520f, -330f, 20f), (-640, -390, -15), (270, -390, 8) }.Select(block => Box(block.Item1, block.Item2, 130, 84, 18, "#FFFFFF", "#BFD6F2").Turned(block.Item3)))),
                    Spot("penguin", 690, Friend("🐧", 690, Pose.Stand, 1.2f, -420))), "Bear! That's the penguins' house!").Or("⛺", "🏠"),
            new QuestionPage("Nobody has ever stood on one leg for so long!", "break a record",
                View(Place.Zoo, Mood.Day, 1.5f,
                    Spot("break a record", 380, -20, 700, 840, Pic(Flamingo, 380, -20, 840),
                        new Instead { of = tired }, Friend("panda", -380, Pose.Fall, 1.3f, -380), Friend("🦩", 400, Pose.Cheer, 1.7f, -420), Pic("🏅", 400, -40, 260).Comes(.3f)),
                    Spot("panda", -400, tired)), "And the medal goes to … the flamingo!").Or("🐧", "🐘"));
    }

    // She has slept there for too long.
    static Node SnowMouse(float x) => AsOne(
        Friend("mouse", x, Pose.Stand, 1.7f, -380).Feels(Feeling.Surprised).Meant(),
        Oval(x, -350, 580, 400, "#FFFFFF", "#BFD6F2"), Oval(x, -160, 430, 300, "#FFFFFF", "#BFD6F2"),
        AsOne(new[] { -90, -180, -280, -370 }.Select(y => Oval(x, y, 44, 44, "#3A3F55"))),
        Pic("🎩", x, 320, 210));

    /// <summary>
    /// The first text of each ToRead is the answer, and it must stand among the four words exactly
    /// as written, at any place in the list. All four are of one form, such as "ridden a camel"
    /// beside "caught a fish", so that grammar alone does not give the answer away. The walking
    /// Mouse is joined to her dune and they leave together, but the pyramid is outside that piece
    /// and stays behind the camel.
    /// </summary>
    public Node V6()
    {
        // She is ready for it.
        Node climbs = Friend("mouse", -160, Pose.Hold, 1.4f, -410, "🪢"), sleepy = Friend("mouse", -160, Pose.Hold, 1.4f, -410, "pillow").Feels(Feeling.Tired), walks = AsOne(
            Cut("M -700 470 Q -220 30 60 0 Q 330 20 800 470 Z", 30, "#E8A566", "#CB8449").At(250, -130),
            Friend("mouse", -280, Pose.Walk, 1.4f, -410).Feels(Feeling.Tired));
        // Camel and Mouse are one piece, because both must make room when the others come to ask.
        // Mouse is then drawn anew at -300, between the fox at -700 and the owl at 60; a camel
        // left at 90 would stand behind the owl.
        Node alone = AsOne(Friend("🐪", 90, Pose.Stand, 1.6f, -400).FacingRight(), Friend("mouse", -560, Pose.SitOnTheGround, 1.5f, -410).Feels(Feeling.Sad));
        // The calendar has to show the day that the rabbit names in the question. It follows its
        // post to cover the top of it, and the red strip reaches from 100 to 200 above the panel's
        // middle, flush with its upper edge. The closed case belongs to this piece, too, so it is
        // gone when the open one with the toothbrush appears.
        Node packed = AsOne(Plank(-660, -230, 34, 400), Panel("calendar", -660, 110, 480, 400, Color.White, Box(0, 150, 480, 100, 20, "#F2545E", "#C9323F"), Text("Tuesday", 104, 0, -40, 450, weight: 800)),
            Pic("🧳", 230, -140, 560), Pic("✅", 230, -180, 190), Friend("mouse", -180, Pose.Cheer, 1.4f, -420));
        // The pages leave the station after the first, as each brings a view of its own. Every
        // reply starts with an Instead for what its view showed, and then come the new pieces. On
        // the mountain page the numbers in Comes set the order: the peak at .1, Mouse at .3 and
        // the cloud at .5, so that she has something to stand on.
        return AskOnPages(Place.Station, "mouse",
            ToRead("already", ["never", "already", "ever", "twice"], "<by=rabbit>It's only Tuesday, but Mouse has … packed!", "I've already packed … one toothbrush.",
                View(Place.Station, Mood.Day, 1.5f, packed), new Instead { of = packed }, Pic("open-suitcase", 0, -80, 820), Pic("🪥", 0, -110, 420), Friend("mouse", -680, Pose.Shoulders, 1.4f, -420).Comes(.1f)),
            ToRead("ever", ["twice", "already", "ever", "never"], "Nobody has … asked me about my camel.", "Now they all ask: have you ever been to the moon?",
                View(Place.Hills, Mood.Evening, 1.2f, alone),
                new Instead { of = alone }, Pic("🌕", -160, 330, 300), Friend("fox", -700, Pose.Ask, 1.15f, -410).FacingRight(), Friend("mouse", -300, Pose.Mouth, 1.2f, -410).Feels(Feeling.Surprised), Friend("owl", 60, Pose.Ask, 1.15f, -410), Friend("pip", 360, Pose.Ask, 1.05f, -410)),
            ToRead("climbed a mountain", ["climbed a mountain", "caught a fish", "broken a record", "ridden a camel"], "What have I done high up, with a rope?", "I've climbed a mountain and waved to a cloud.",
                View(Place.Hills, 1.3f, 0, -160, climbs), new Instead { of = climbs }, Peak(60, -60, 1).Comes(.1f), Friend("mouse", 60, Pose.Wave, 1.3f, -80).Comes(.3f), Pic("blowing-cloud", -500, 60, 640).Comes(.5f)),
            ToRead("slept in an igloo", ["touched a snake", "slept in an igloo", "ridden a camel", "caught a fish"], "What have I done in a white, round house?", "I've slept in an igloo. Do I look cold?",
                View(Place.Snow, Mood.Night, 1.4f, sleepy), new Instead { of = sleepy }, Pic("igloo", -560, 0, 760).Comes(.1f), SnowMouse(130)),
            ToRead("ride a camel", ["catch a fish", "sleep in an igloo", "ride a camel", "touch a snake"], "It's a slow way to cross the sand.", "I've ridden a camel, and now I walk like one.",
                View(Place.Desert, Mood.Evening, 1.3f, Pic("pyramid", -620, -60, 520), walks), new Instead { of = walks }, Friend("🐪", -480, Pose.Walk, 1.4f, -400), Friend("mouse", 130, Pose.Crawl, 1.5f, -410).FacingRight()));
    }

    // Ten and nine, for all who count.
    static Node Nineteen(float x) => AsOne(Pancakes(x, 10), Pancakes(x + 310, 9));

    /// <summary>
    /// Each pancake lies 52 above the last, and they go 0, 8 and 16 to the side in turn, which
    /// makes the pile look uneven but keeps it the same at each call. Ten of them reach from -320
    /// to 148 and nine to 96, so the two piles of Nineteen can be told apart. A height of 0 gives
    /// an empty pile, and a negative one throws in Enumerable.Range.
    /// </summary>
    static Node Pancakes(float x, int high) => AsOne(Enumerable.Range(0, high).Select(i => Pic("pancake", x + i % 3 * 8, -320 + i * 52, 330).Floating()));
}
