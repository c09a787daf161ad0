/*
 * Builds the nodes of which a growing thing consists, each piece a group that carries a GrownPiece
 * saying when and from where it comes. Of picks a property, and the property makes new nodes each
 * time it is read. Stands, Begins, Comes, Falls, Rolls and Ends fill in the GrownPiece differently
 * and all end in Piece, which centres the parts. Place in the array decides depth and the answer
 * number decides time, so the two often disagree. Box, Oval and Pic count y upwards, but the paths
 * in Cut and Stroke count it downwards: height 250 is -250 there.
 */
using static Kestova.Engine.Make;
using static Kestova.Lessons.Scenic;

namespace Kestova.Lessons;

/// <summary>
/// The pieces of all things that grow, counted from their feet. What comes first lies furthest back; the number says with which right answer a piece comes.
/// </summary>
/// <param name="friend">Who looks out of a window.</param>
sealed class Builders(string friend)
{
    /// <summary>
    /// A value without an arm of its own gives the snowman instead of an exception, so a new thing
    /// needs its line here to be seen. All the things use the answers 1 to 10 once each, but for
    /// the train, where the friend comes together with the tenth wagon.
    /// </summary>
    public Node[] Of(Grows thing) => thing switch
    {
        Grows.Rocket => Rocket,
        Grows.Cake => Cake,
        Grows.Sandcastle => Sandcastle,
        Grows.Tree => Tree,
        Grows.House => House,
        Grows.Ship => Ship,
        Grows.Train => Train,
        Grows.Robot => Robot,
        _ => Snowman,
    };

    /// <summary>
    /// The fins come third but stand before the lower body, which so covers their roots. The blue
    /// band at 250 is 22 high and hides the seam where both body halves end at 250; the golden ring
    /// at 416 does the same for the gap between 412 and 416. The friend, 84 wide, fits into the
    /// pane of 96 and must stay behind the window in this list.
    /// </summary>
    Node[] Rocket =>
    [
        Stands("launch pad", Box(0, 12, 300, 26, 13, "#AEBDD6", "#7C8DAE"), Box(-80, 12, 50, 26, 4, "#FFC93C", "#EBA92C"), Box(80, 12, 50, 26, 4, "#FFC93C", "#EBA92C")),
        Ends("fire", Cut("M -46 -40 Q -70 40 0 120 Q 70 40 46 -40 Z", 16, "#FFB43A", "#F2562E"), Cut("M -24 -40 Q -36 10 0 66 Q 36 10 24 -40 Z", 10, "#FFF2A0", "#FFC93C")),
        Comes(1, "engine", Cut("M -46 -34 L 46 -34 L 32 -82 L -32 -82 Z", 10, "#7D8CAB", "#56637F")),
        Comes(3, "fins",
            Cut("M -64 -212 Q -142 -160 -136 -44 Q -102 -84 -60 -88 Z", 12, "#F4636A", "#C93540"),
            Cut("M 64 -212 Q 142 -160 136 -44 Q 102 -84 60 -88 Z", 12, "#F4636A", "#C93540")),
        Comes(2, "lower body", Cut("M -74 -82 L 74 -82 Q 92 -170 88 -250 L -88 -250 Q -92 -170 -74 -82 Z", 10, "#F4F8FD", "#C7D4E6")),
        Comes(4, "upper body", Cut("M -88 -250 L 88 -250 Q 84 -340 58 -412 L -58 -412 Q -84 -340 -88 -250 Z", 10, "#FFFFFF", "#E6EDF6")),
        Comes(5, "nose", Cut("M -58 -416 L 58 -416 Q 40 -496 0 -552 Q -40 -496 -58 -416 Z", 14, "#FF7C7F", "#D9404B"), Box(0, 416, 132, 16, 8, "#FFC93C", "#EBA92C")),
        Comes(6, "blue band", Box(0, 250, 190, 22, 6, "#3D9BFF", "#2B7CD6")),
        Comes(7, "window", Oval(0, 332, 122, 122, "#FFD97A", "#E9A42C"), Oval(0, 332, 96, 96, "#C9EEFF", "#6CC0F4")),
        Comes(10, "friend", Head(0, 330, 84)),
        Comes(8, "star", Pic("⭐", 0, 182, 88)),
        Comes(9, "middle fin", Cut("M -12 -122 Q 0 -136 12 -122 L 15 -38 L -15 -38 Z", 8, "#FF7C7F", "#C93540")),
        Ends("clouds",
            Oval(-116, 14, 116, 82, "#FFFFFFF2", "#DCE6F2"), Oval(118, 10, 126, 90, "#FFFFFFF2", "#DCE6F2"),
            Oval(-46, -2, 116, 70, "#FFFFFF", "#E6EDF6"), Oval(56, -4, 116, 66, "#FFFFFF", "#E6EDF6")),
    ];

    /// <summary>
    /// A box is placed by its middle, so the big layer at 134, 112 high, reaches from 78 to 190,
    /// and the middle one starts at 194. The pink icing around 188 fills that gap, and the next
    /// layer, listed later, lies over its upper part. Sprinkles go round five colours, the sixth
    /// having that of the first, so Strong must hold at least five.
    /// </summary>
    Node[] Cake =>
    [
        Stands("stand", Oval(0, 12, 170, 26, "#DCE9F7", "#A9C3E0"), Box(0, 42, 30, 60, 6, "#DCE9F7", "#B7CEE8"), Oval(0, 74, 300, 40, "#F5FAFF", "#B4CCE7")),
        Falls(1, "big layer", Box(0, 134, 252, 112, 22, "#FBD59C", "#E8AE6B"), Box(0, 118, 250, 12, 6, "#FFF3DC")),
        Comes(2, "pink icing", Icing("#FF9EB8", 188, 268, (-110, 60), (-66, 44), (-22, 74), (22, 50), (66, 66), (110, 42))),
        Falls(3, "middle layer", Box(0, 240, 188, 92, 18, "#FBD59C", "#E8AE6B"), Box(0, 228, 186, 11, 6, "#FFF3DC")),
        Comes(4, "white icing", Icing("#FFFFFF", 284, 204, (-78, 48), (-39, 62), (0, 40), (39, 56), (78, 46))),
        Falls(5, "chocolate layer", Box(0, 332, 126, 84, 16, "#A9714B", "#855233"), Box(0, 322, 124, 10, 5, "#FFF3DC")),
        Comes(6, "blue icing", Icing("#B9E4FF", 372, 142, (-47, 40), (-16, 56), (16, 44), (47, 50))),
        Comes(7, "strawberries and cherries", Pic("🍓", -112, 226, 62), Pic("🍓", 112, 226, 62), Pic("🍒", -76, 312, 50), Pic("🍒", 76, 312, 50)),
        Comes(8, "sprinkles", [.. new (float X, float Y, int Turn)[]
            {
                (-92, 130, 20), (-52, 108, -30), (-10, 132, 50), (34, 106, 10), (74, 130, -40), (104, 104, 30),
                (-60, 236, 30), (-14, 222, -30), (30, 238, 20), (64, 222, -20),
            }.Select((at, i) => Box(at.X, at.Y, 22, 9, 5, Strong[i % 5]).Turned(at.Turn))]),
        Comes(9, "candles", [.. Candle(-40, 420, Color.Blue), .. Candle(0, 424, Color.Green), .. Candle(40, 420, Color.Red)]),
        Comes(10, "flames", Flame(-40, 474), Flame(0, 478), Flame(40, 474)),
        Ends("party", Pic("🎉", -150, 420, 96), Pic("🎈", 158, 330, 120).Turned(-8), Pic("⭐", -120, 320, 52), Pic("⭐", 112, 470, 56)),
    ];

    // Its drips overlap, so it has one colour.
    static Node[] Icing(Color color, float y, float width, params (float X, float Long)[] drips) =>
        [Box(0, y, width, 36, 18, color), .. drips.Select(drip => Box(drip.X, y - drip.Long / 2, 34, drip.Long, 17, color))];

    /// <summary>
    /// The two stripes sit 4 below and 16 above the candle's middle and come after the body, to lie
    /// on it. The result is an array, so that three candles can be spread into one piece and appear
    /// together.
    /// </summary>
    static Node[] Candle(float x, float y, Color color) =>
        [Box(x, y, 17, 70, 7, color.Lighter(.35f), color), .. new[] { -4, 16 }.Select(up => Box(x, y + up, 19, 7, 3, "#FFFFFFB2").Turned(24))];

    /// <summary>
    /// The path counts from the middle of the group, not from the feet of the cake. The flame's
    /// foot lies 18 below that middle: at 474 it is 456, just above the candle at 420, whose body
    /// ends at 455. So a candle and its flame must be moved together, 54 apart.
    /// </summary>
    static Node Flame(float x, float y) => Group("flame", x, y, 50, 60,
        Oval(0, 0, 50, 60, "#FFE27A66"),
        Cut("M 0 -26 Q 20 2 9 15 Q 0 21 -9 15 Q -20 2 0 -26 Z", 4, "#FFE45C", "#FF8A2B"));

    /// <summary>
    /// The keep falls third, but behind the wall: it begins at 89 and the wall reaches 165, which
    /// hides its foot. The battlements follow from these heights, too, at 170 for the wall and 344
    /// for the keep, whose top is 339. Changing a height in Sand means moving what stands on it.
    /// </summary>
    Node[] Sandcastle =>
    [
        Stands("sand", Oval(0, 10, 330, 56, "#F3D28B", "#D9A856"), Pic("🪣", 128, 46, 88)),
        Falls(3, "keep", Sand(0, 214, 112, 250)),
        Falls(1, "wall", Sand(0, 88, 236, 154)),
        Falls(2, "towers", Sand(-104, 122, 84, 226), Sand(104, 122, 84, 226)),
        Comes(4, "battlements", [
            .. new[] { -74, -24, 24, 74 }.Select(x => Box(x, 170, 28, 28, 5, "#F9DC98", "#F1CC80")),
            .. new[] { -46, 0, 46 }.Select(x => Box(x, 344, 26, 26, 5, "#F9DC98", "#F1CC80"))]),
        Comes(5, "roofs", Cut("M -152 -236 L -104 -340 L -56 -236 Z", 14, "#FBE3A8", "#E3B566"), Cut("M 56 -236 L 104 -340 L 152 -236 Z", 14, "#FBE3A8", "#E3B566")),
        Comes(6, "gate", Cut("M -34 -14 L -34 -74 Q -34 -112 0 -112 Q 34 -112 34 -74 L 34 -14 Z", 6, "#A8743A", "#7F5326")),
        Comes(7, "windows", Box(-104, 172, 24, 44, 12, "#B98544"), Box(104, 172, 24, 44, 12, "#B98544"), Box(0, 272, 28, 52, 14, "#B98544")),
        Comes(8, "shells and star", Pic("🐚", -66, 134, 54), Pic("🐚", 66, 134, 54), Pic("⭐", 0, 216, 54)),
        Comes(9, "flagpole", Box(0, 404, 9, 112, 4, "#C98E5C", "#9C6539")),
        Comes(10, "flag", Cut("M 6 -458 Q 40 -474 66 -452 Q 88 -436 106 -446 L 106 -398 Q 82 -388 62 -404 Q 38 -422 6 -406 Z", 5, "#FF7C7F", "#D9404B")),
        Ends("king", Pic("🦀", 0, 236, 150), Pic("👑", 0, 319, 78)),
        Ends("stars", Pic("⭐", -140, 330, 52), Pic("⭐", 140, 360, 52)),
    ];

    /// <summary>
    /// The y is the middle, so the keep at 214 with height 250 spans 89 to 339. Just the keep is
    /// higher than 230 and gets 10; the towers with 226 and the wall with 154 get 12.
    /// </summary>
    static Node Sand(float x, float y, float width, float height) => Box(x, y, width, height, height > 230 ? 10 : 12, "#F9DC98", "#DFAE5B");

    /// <summary>
    /// The branches start at 180, below the trunk's end at 210, and are listed before it, so the
    /// trunk covers where they begin. The upper crown comes before the left and right ones in time,
    /// yet lies in front of them. Butterflies, song and petals are pieces of their own, because
    /// each piece has one middle from which it comes; in one piece they would share it.
    /// </summary>
    Node[] Tree =>
    [
        Stands("earth", Oval(0, 8, 300, 50, "#B98A5E", "#8F6239")),
        Begins("seedling", Pic("🌱", 0, 52, 92)),
        Comes(2, "branches", Stroke("M -10 -180 Q -60 -230 -104 -254 M 10 -190 Q 60 -240 108 -262 M 0 -180 L 0 -330", 26, "#A9714B", "#8A5A3C")),
        Comes(1, "trunk", Cut("M -56 -4 Q -26 -50 -28 -210 L 28 -210 Q 26 -50 56 -4 Q 0 -22 -56 -4 Z", 10, "#B47B52", "#86553A")),
        Comes(4, "left crown", Crown(-84, 300, 210, 186)),
        Comes(5, "right crown", Crown(84, 306, 210, 186)),
        Comes(3, "upper crown", Crown(0, 410, 236, 220)),
        Comes(6, "blossoms on the left", Pic("🌸", -130, 320, 62), Pic("🌸", -66, 262, 56), Pic("🌸", -92, 362, 50)),
        Comes(7, "blossoms on the right", Pic("🌸", 132, 330, 62), Pic("🌸", 64, 268, 56), Pic("🌸", 98, 376, 50)),
        Comes(8, "blossoms in the middle", Pic("🌸", -38, 452, 62), Pic("🌸", 44, 418, 56), Pic("🌸", 4, 500, 50), Pic("🌸", -6, 352, 54)),
        Comes(9, "nest", Pic("🪺", 102, 222, 88)),
        Comes(10, "bird", Pic("🐦", -82, 548, 92)),
        Ends("one butterfly", Pic("🦋", 150, 500, 70)),
        Ends("another butterfly", Pic("🦋", -160, 430, 60)),
        Ends("song", Pic("🎶", -150, 600, 64)),
        Ends("petals", Pic("🌸", -150, 130, 34), Pic("🌸", 140, 90, 34), Pic("🌸", 90, 150, 28)),
    ];

    /// <summary>
    /// The picture is drawn 8 percent larger than asked: 210 by 186 becomes about 227 by 201.
    /// </summary>
    static Node[] Crown(float x, float y, float width, float height) =>
        [Stretched("scenery/crown", x, y, width * 1.08f, height * 1.08f)];

    /// <summary>
    /// The light doesn't change the windows, but lays lit ones over them at answer 10. Its places
    /// and sizes repeat those of answers 5, 6 and 8, so a window that is moved must be moved in
    /// both. The friend is listed after the light, or the lit pane at -66 would cover the head.
    /// </summary>
    Node[] House =>
    [
        Stands("floor", Oval(0, 6, 330, 40, "#C9B08A", "#A58A62"), Box(0, 12, 272, 24, 6, "#B9C3D4", "#93A0B8")),
        Comes(7, "chimney", Box(78, 420, 44, 120, 6, "#D97A5B", "#B55A3F"), Box(78, 478, 58, 18, 6, "#F3EDE2")),
        Ends("smoke", Oval(86, 514, 50, 40, "#FFFFFFE5"), Oval(112, 556, 66, 52, "#FFFFFFBF"), Oval(150, 602, 84, 62, "#FFFFFF8C")),
        Falls(1, "ground floor", Box(0, 96, 250, 146, 8, "#FFE9C4", "#F6CF92")),
        Falls(2, "upper floor", Box(0, 234, 250, 140, 8, "#FFF3DA", "#FBDDA9"), Box(0, 168, 262, 12, 6, "#E5A662")),
        Falls(3, "roof", Cut("M -150 -304 L 0 -452 L 150 -304 Z", 26, "#FF8A66", "#D95A45")),
        Comes(4, "door", Cut("M -34 -24 L -34 -104 Q -34 -134 0 -134 Q 34 -134 34 -104 L 34 -24 Z", 8, "#57C568", "#3B9E52"), Oval(20, 74, 11, 11, "#FFE28F")),
        Comes(5, "upper windows", [.. Window(-66, 236, 74, 82), .. Window(66, 236, 74, 82)]),
        Comes(6, "lower windows", [.. Window(-84, 94, 62, 74), .. Window(84, 94, 62, 74)]),
        Comes(8, "round window", Oval(0, 362, 66, 66, "#FFFFFF", "#E3EAF3"), Oval(0, 362, 50, 50, "#BFE6FB", "#86C8F0")),
        Comes(9, "flowers", Pic("🌷", -136, 40, 74), Pic("🌻", 138, 50, 88), Pic("🌷", -104, 34, 60)),
        Comes(10, "light", [
            .. Window(-66, 236, 74, 82, true), .. Window(66, 236, 74, 82, true),
            .. Window(-84, 94, 62, 74, true), .. Window(84, 94, 62, 74, true), Oval(0, 362, 50, 50, "#FFF1A8", "#FFCF5A")]),
        Ends("friend", Head(-66, 230, 64)),
        Ends("heart", Pic("💛", -10, 292, 46)),
    ];

    /// <summary>
    /// The pane is 16 smaller than the frame, which leaves a rim of 8: 74 by 82 holds a pane of 58
    /// by 66. The bars are as long as the pane and come last, to lie over it.
    /// </summary>
    static Node[] Window(float x, float y, float width, float height, bool isLit = false) =>
    [
        Box(x, y, width, height, 10, "#FFFFFF", "#E3EAF3"),
        isLit ? Box(x, y, width - 16, height - 16, 5, "#FFF1A8", "#FFCF5A") : Box(x, y, width - 16, height - 16, 5, "#BFE6FB", "#86C8F0"),
        Box(x, y, 6, height - 16, 0, "#FFFFFF"),
        Box(x, y, width - 16, 6, 0, "#FFFFFF"),
    ];

    /// <summary>
    /// Water is first and waves are last, so that the whole ship floats between them. Cabin and
    /// friend stand before the hull, though they come later: the cabin starts at 102 and the hull
    /// reaches 112, so the hull hides their lower edges.
    /// </summary>
    Node[] Ship =>
    [
        Stands("water", Oval(0, 16, 340, 70, "#A9E2FF", "#4FB2F2")),
        Begins("buoy",
            Oval(-146, 26, 62, 52, "#F4636A", "#C93540").Turned(-7), Cut("M -19 -18 L -9 -74 L 9 -74 L 19 -18 Z", 6, "#FFFFFF", "#E3EAF3").At(-146, 26).Turned(-7),
            Oval(-146, 114, 24, 24, "#FFD34D", "#F0A52A").Turned(-7)),
        Comes(4, "mast", Box(-14, 300, 16, 380, 8, "#C98E5C", "#9C6539")),
        Comes(5, "white sail", Cut("M 8 -176 L 8 -456 Q 150 -330 146 -176 Z", 12, "#FFFFFF", "#FFE9C2")),
        Comes(6, "red sail", Cut("M -36 -196 L -36 -420 Q -134 -310 -136 -196 Z", 12, "#FF9C8F", "#EC5E63")),
        Comes(7, "flag", Cut("M -8 -520 Q 22 -532 44 -516 Q 60 -506 74 -510 L 74 -470 Q 56 -464 40 -476 Q 20 -488 -8 -478 Z", 5, "#FFD34D", "#F0A52A")),
        Comes(3, "cabin",
            Box(-78, 142, 104, 80, 10, "#FFF6E4", "#F1DDB8"), Box(-78, 184, 120, 16, 8, "#3D9BFF"),
            Oval(-100, 142, 32, 32, "#86C8F0").Edged(6, "#FFC93C"), Oval(-56, 142, 32, 32, "#86C8F0").Edged(6, "#FFC93C")),
        Comes(10, "friend", Head(70, 150, 108)),
        Falls(1, "hull", Cut("M -150 -112 L 160 -112 Q 150 -20 96 -14 L -90 -14 Q -140 -20 -150 -112 Z", 12, "#4FA6FF", "#2467B8")),
        Comes(2, "white rail", Box(4, 100, 318, 18, 9, "#FFFFFF", "#E3EAF3")),
        Comes(8, "anchor", Pic("⚓", 104, 56, 62)),
        Comes(9, "lifebuoys", Pic("🛟", -92, 54, 66), Pic("🛟", 6, 54, 66)),
        Ends("dolphin", Pic("🐬", 150, 20, 96)),
        Ends("song", Pic("🎶", -140, 500, 60), Pic("⭐", 130, 480, 52)),
        Stands("waves",
            Cut("M -168 -6 Q -140 -26 -112 -6 Q -84 14 -56 -6 Q -28 -26 0 -6 Q 28 14 56 -6 Q 84 -26 112 -6 Q 140 14 168 -6 L 160 10 L -160 10 Z", 8, "#8FD3FA", "#5DBBF4"),
            Box(-70, -4, 60, 7, 4, "#FFFFFFB2"), Box(78, -8, 70, 7, 4, "#FFFFFFB2")),
    ];

    /// <summary>
    /// Here order and answers agree up to the hat, so each of these pieces lies in front of the
    /// earlier ones. Eyes, carrot, buttons and arms need that, since they begin on the balls.
    /// </summary>
    Node[] Snowman =>
    [
        Stands("snow", Oval(0, 8, 320, 48, "#FFFFFF", "#D4E4F5")),
        Falls(1, "big ball", Ball(130, 270)),
        Falls(2, "ball", Ball(290, 200)),
        Falls(3, "head", Ball(415, 150)),
        Comes(4, "eyes", Oval(-26, 436, 18, 18, "#39435C"), Oval(26, 436, 18, 18, "#39435C")),
        Comes(5, "carrot", Cut("M 2 -420 Q 50 -414 92 -400 Q 46 -390 4 -396 Q -6 -408 2 -420 Z", 3, "#FF9A3D", "#EE7420")),
        Comes(6, "buttons", [.. new[] { 330, 285, 240 }.Select(y => Oval(0, y, 20, 20, "#39435C"))]),
        Comes(7, "left arm", Stroke("M -86 -300 L -148 -356 M -122 -332 L -128 -366 M -122 -332 L -156 -328", 11, "#8A5A3C")),
        Comes(8, "right arm", Stroke("M 86 -300 L 148 -356 M 122 -332 L 128 -366 M 122 -332 L 156 -328", 11, "#8A5A3C")),
        Comes(9, "scarf", Box(0, 350, 148, 40, 20, "#E5484D"), Box(42, 306, 40, 96, 14, "#C9363C")),
        Comes(10, "hat", Box(0, 530, 104, 84, 14, "#2B2533"), Box(0, 504, 104, 20, 2, "#E5305F"), Box(0, 486, 164, 22, 11, "#221D2A")),
        Ends("smile", Stroke("M -24 -392 Q 0 -374 24 -392", 7, "#39435C")),
        Ends("snowflakes", Pic("❄️", -140, 470, 52), Pic("❄️", 140, 520, 60), Pic("🐦", 118, 396, 70)),
    ];

    /// <summary>
    /// Arms and antenna are listed before what they are fixed to: the arms begin at 88, inside the
    /// body that reaches 98, and the antenna at 436, below the head's top at 447. The lights take
    /// Strong 2 to 4.
    /// </summary>
    Node[] Robot =>
    [
        Stands("rug", Oval(0, 8, 320, 48, "#FFD97A", "#E9A42C"), Oval(0, 10, 240, 32, "#FF9C8F", "#EC5E63")),
        Begins("tools", Pic("🧰", 0, 66, 130)),
        Comes(6, "left arm", Stroke("M -88 -246 Q -150 -250 -146 -320", 30, "#B9C3D4", "#8494B2"), Oval(-146, 330, 46, 46, "#FF9C8F", "#EC5E63")),
        Comes(7, "right arm", Stroke("M 88 -246 Q 150 -240 142 -160", 30, "#B9C3D4", "#8494B2"), Oval(142, 152, 46, 46, "#FF9C8F", "#EC5E63")),
        Falls(1, "legs", [.. new[] { -46, 46 }.SelectMany(x => new[] { Box(x, 70, 40, 100, 12, "#B9C3D4", "#8494B2"), Box(x * 1.15f, 26, 84, 40, 18, "#FF9C8F", "#EC5E63") })]),
        Falls(2, "body", Box(0, 298, 56, 40, 8, "#B9C3D4", "#8494B2"), Box(0, 200, 196, 180, 38, "#8FD3FA", "#3D9BFF")),
        Comes(8, "antenna", Box(0, 466, 10, 60, 4, "#8494B2"), Oval(0, 500, 36, 36, "#FF9C8F", "#E5484D")),
        Falls(3, "head", Box(0, 376, 178, 142, 44, "#FFF6DC", "#FFD979")),
        Comes(4, "eyes", [.. new[] { -40, 40 }.SelectMany(x => new[] { Oval(x, 390, 52, 52, Color.White, "#DDEBFA"), Oval(x, 388, 26, 30, "#39435C"), Oval(x + 6, 396, 9, 9, Color.White) })]),
        Comes(5, "mouth", Stroke("M -36 -340 Q 0 -314 36 -340", 11, "#39435C")),
        Comes(9, "heart", Pic("❤️", 0, 224, 84)),
        Comes(10, "lights", [.. new[] { -52, 0, 52 }.Select((x, i) => Oval(x, 146, 30, 30, Strong[i + 2].Lighter(.2f), Strong[i + 2]))]),
        Ends("song", Pic("🎶", -150, 480, 70), Pic("🎵", 150, 440, 60)),
    ];

    /// <summary>
    /// The y is the middle. Ball(130, 270) reaches 265 and Ball(290, 200) begins at 190, so they
    /// overlap by 75 and leave no gap.
    /// </summary>
    static Node Ball(float y, float size) => Oval(0, y, size, size, "#FFFFFF", "#AFCBEA");

    // The engine looks to the left, and every answer travels in a wagon of its own.
    Node[] Train =>
    [
        Stands("rails", Box(800, -7, 1920, 16, 0, "#8D6B4F", "#6D4F38"), Box(800, 3, 1920, 8, 0, "#C9D3E3", "#8C9AB3")),
        Stands("cab", Box(52, 92, 100, 150, 12, "#E5484D", "#C2303B"), Box(52, 172, 124, 20, 10, "#3F4A63"), Box(52, 118, 62, 62, 10, "#E9F8FF", "#BFE5FA")),
        Comes(10, "friend", Head(52, 118, 70)),
        Stands("engine",
            Box(-46, 76, 130, 92, 40, "#57C568", "#3C9B50"), Box(-72, 140, 30, 56, 6, "#3F4A63"), Box(-72, 170, 50, 18, 8, "#FFC93C"),
            Oval(-108, 78, 30, 48, "#FFE27A", "#FFC93C"), Box(0, 34, 220, 22, 8, "#3F4A63")),
        Stands("wheels", [.. Wheel(-74, 26, 52), .. Wheel(-14, 26, 52), .. Wheel(62, 34, 68)]),
        .. Enumerable.Range(0, 10).Select(n => Rolls(n + 1, $"wagon {n + 1}", Wagon(202 + n * 150, Strong[n % 5]))),
    ];

    /// <summary>
    /// The load comes first, so the wagon's body, up to 75, covers the lower part of its place,
    /// which begins at 45. The small box at x - 72 is the link to what rolls ahead: wagons are 150
    /// apart, and it reaches the white rim of the one before, which ends at x - 82.
    /// </summary>
    static Node[] Wagon(float x, Color color) =>
    [
        Group("load", x, 104, 118, 118, new Picture { Touchable = false }),
        Box(x - 72, 30, 24, 8, 3, "#3F4A63"),
        Box(x, 50, 128, 50, 12, color, color.Darker(.14f)),
        Box(x, 68, 136, 12, 6, "#FFFFFFD9"),
        .. Wheel(x - 34, 18, 36),
        .. Wheel(x + 34, 18, 36),
    ];

    /// <summary>
    /// The hub comes second, to lie on the tyre, and is .45 of its size: 16.2 for a wheel of 36.
    /// </summary>
    static Node[] Wheel(float x, float y, float size) => [Oval(x, y, size, size, "#4A5570", "#2E3750"), Oval(x, y, size * .45f, size * .45f, "#FFD56A", "#E5A52F")];

    /// <summary>
    /// It reads the friend, so it can't be static like the other helpers. Rocket, house, ship and
    /// train use it.
    /// </summary>
    Node Head(float x, float y, float size) => Pic(Role.Of(friend).Portrait, x, y, size);

    // How pieces come.

    static Node Stands(string name, params Node[] of) => Piece(name, new(), of);

    /// <summary>It shows that something will grow, until the first piece does.</summary>
    static Node Begins(string name, params Node[] of) => Piece(name, new() { IsSeed = true }, of);

    /// <summary>
    /// Without From, the piece keeps the default start. Unlike Stands and Begins, it goes through
    /// Kit.Later.
    /// </summary>
    static Node Comes(int answer, string name, params Node[] of) => Kit.Later(Piece(name, new() { Answer = answer }, of));

    /// <summary>
    /// Like Comes, but with a From of 160 on y.
    /// </summary>
    static Node Falls(int answer, string name, params Node[] of) => Kit.Later(Piece(name, new() { Answer = answer, From = new(0, 160) }, of));

    /// <summary>
    /// The start is 1500 to the right, on the side away from the engine.
    /// </summary>
    static Node Rolls(int answer, string name, params Node[] of) => Kit.Later(Piece(name, new() { Answer = answer, From = new(1500, 0) }, of));

    /// <summary>
    /// Several pieces may share End, as the tree's last four do, while numbers tell the others
    /// apart.
    /// </summary>
    static Node Ends(string name, params Node[] of) => Kit.Later(Piece(name, new() { Answer = GrownPiece.End }, of));

    // Its node lies in its own middle, from where it pops up.
    static Node Piece(string name, GrownPiece piece, Node[] of)
    {
        // The corners around all parts, still counted from the feet. The two towers give -146, 9
        // and 146, 235, hence the middle 0, 122.
        var (from, to) = Bounds(of);
        var middle = (from + to) / 2;
        // This moves the given nodes themselves, so a node must be new and belong to one piece; a
        // second pass would shift it again. The towers go from -104, 122 and 104, 122 to -104, 0
        // and 104, 0.
        foreach (var node in of) node.Position -= middle;
        // The group stands at the middle that was taken off, so the parts are seen where they were
        // written.
        return Group(name, middle.X, middle.Y, to.X - from.X, to.Y - from.Y, [piece, .. of]);
    }
}
