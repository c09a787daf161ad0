/*
 * Draws the two friends and their car from behind out of vector shapes, and the road page they are
 * put on. FromBehind takes the seated pair from Backs, and with turned above 0 it swaps them at
 * that time for a waving pair from LooksBack; the car body follows in the list and covers their
 * lower parts. Ahead only asks which letters ways contains, so their order doesn't matter, and it
 * puts the caller's pieces last.
 */
namespace Kestova.Camps;

// The road as Fox and Pip see it: their left is the child's left.
public sealed partial class C5_L19
{
    const string Asphalt = "#98A1B5";

    /// <summary>Fox from behind, from his jumper up.</summary>
    internal static Node FoxsBack(float x, float y)
    {
        // side must be -1 or 1, as its sign mirrors the ear: the tip at x 96 goes to -96. Whole
        // numbers keep a culture's decimal comma out of the path text.
        static Node Ear(int side) => AsOne(
            Cut($"M {side * 112} -140 Q {side * 124} -290 {side * 96} -306 Q {side * 40} -270 {side * 6} -196 Z", 12, "#F28434", "#E0701E"),
            Cut($"M {side * 115} -236 Q {side * 114} -296 {side * 96} -306 Q {side * 68} -286 {side * 46} -254 Q {side * 84} -262 {side * 115} -236 Z", 8, "#5A3024"));
        static Node Cheek(int side) => Cut($"M {side * 166} -36 Q {side * 154} -74 {side * 132} -98 Q {side * 118} -56 {side * 88} -22 Q {side * 124} -42 {side * 166} -36 Z", 8, "#FFF3E4", "#F3D9C2");
        // The head follows the ears to cover their roots, and the cheeks follow the head. The
        // lower edge of a cheek runs through (166, -36) and (88, -22), as the outline of the head
        // does, so move these points together.
        return AsOne(Box(0, -10, 236, 170, 74, "#6DB4F2", "#3F7FCB"), Stroke("M -88 24 l 22 -18 l 22 18 l 22 -18 l 22 18 l 22 -18 l 22 18 l 22 -18 l 22 18", 9, "#FFF3E4"), Ear(-1), Ear(1),
            Cut("M -60 -222 Q 0 -238 60 -222 Q 132 -190 126 -110 Q 150 -76 166 -36 Q 124 -42 88 -22 L 40 -4 L 22 22 L 0 0 L -22 22 L -40 -4 L -88 -22 Q -124 -42 -166 -36 Q -150 -76 -126 -110 Q -132 -190 -60 -222 Z", 14, "#FFA050", "#E87A26"),
            Cheek(-1), Cheek(1)).At(x, y);
    }

    /// <summary>Pip from behind. She looks at him, so one sees a cheek and the tip of her beak.</summary>
    static Node PipsBack(float x, float y) => AsOne(
        Box(0, -20, 220, 190, 80, "#FF9DBB", "#E8668F"), AsOne(new[] { (-60f, 20f), (0, 38), (62, 18), (-30, -20), (34, -18) }.Select(dot => Oval(dot.Item1, dot.Item2, 17, 17, "#FFE3EC"))),
        Cut("M -84 -130 L -140 -104 L -92 -86 Z", 10, "#FFA63D", "#EF7F1A"),
        Cut("M -10 -220 Q -42 -232 -36 -252 Q -14 -252 -6 -236 Q -10 -264 6 -270 Q 20 -258 10 -236 Q 26 -250 40 -244 Q 40 -228 14 -220 Z", 10, "#FFE045", "#F5B822"),
        Oval(0, 128, 214, 204, "#FFE552", "#F5B822"), Oval(-74, 96, 46, 40, "#FF9C9C")).At(x, y);

    static Node LooksBack(string who, float x, bool right)
    {
        var friend = Friend(who, x, Pose.Wave, .9f, -160);
        // The figure has to carry an Actor: the ! only quiets the compiler, and a null here would
        // throw.
        friend.Get<Actor>()!.FacesRight = right;
        return friend;
    }

    static Node Backs() => AsOne(FoxsBack(-96, 62), PipsBack(116, 76).Sized(.9f));

    /// <summary>The toy car from behind, with whoever sits in it.</summary>
    /// <param name="turned">So late they look back and wave.</param>
    static Node FromBehind(float x, float y, float size = 1, float turned = 0) => Group("toy car", x, y, 0, 0,
        Box(-150, -150, 84, 130, 34, Color.Ink), Box(150, -150, 84, 130, 34, Color.Ink),
        turned > 0 ? AsOne(Backs().Leaves(turned), AsOne(LooksBack("fox", -100, false), LooksBack("pip", 130, true)).Appears(turned)) : Backs(),
        Box(0, -70, 400, 190, 70, "#F2647A", "#C9304A"), Box(0, -38, 400, 20, 4, "#FFD9DE"),
        Oval(-146, -84, 50, 50, "#FFD94A", "#F2A100"), Oval(146, -84, 50, 50, "#FFD94A", "#F2A100"),
        Box(0, -106, 170, 62, 14, Color.White), Pic("🐾", 0, -106, 56)).Sized(size);

    /// <summary>A road that goes on to the left, to the right, ahead, or to several sides.</summary>
    static Node Ahead(Place place, Mood mood, string ways, params IEnumerable<IPiece?> with)
    {
        // Nodes count y upwards but Cut paths count it downwards: a side road fills path y 30 to
        // 230, so its marks lie at node y -130, in the middle.
        static Node Lines(float x, float y, float width, float height) => Box(x, y, width, height, 5, "#FFF6D8");
        var light = mood.HasFlag(Mood.Night) ? "#5F6F96" : mood.HasFlag(Mood.Evening) ? "#E8C4A8" : Color.White;
        // Snow in the mood wins over the place: Place.Street has cobbles by day but a snowy lawn
        // with Mood.Snow. Places not named here, Place.Snow among them, fall to the lawn.
        var ground = mood.HasFlag(Mood.Snow) ? "lawn snow" : place switch { Place.Street or Place.Market => "cobbles", Place.Circus => "dunes", Place.River => "sea", _ => "lawn" };
        return new Node("page")
        {
            With =
        {
            Landscape(new(place, mood), 1.25f, 0, 190),
            Grounds.Stretched(ground, 0, -220, 1980, 700, light),
            // From the nearest to the farthest.
            ways.Contains('a') ? Cut("M -420 560 L -70 -110 L 70 -110 L 420 560 Z", 4, Asphalt) : Cut("M -420 560 L -236 210 L 236 210 L 420 560 Z", 4, Asphalt),
            ways.Contains('l') ? Cut("M -1000 230 L -1000 30 L 160 30 L 240 230 Z", 4, Asphalt) : null,
            ways.Contains('r') ? Cut("M 1000 230 L 1000 30 L -160 30 L -240 230 Z", 4, Asphalt) : null,
            ways.Contains('a') ? AsOne(Lines(0, 80, 8, 44), Lines(0, 10, 11, 56)) : null,
            ways.Contains('l') ? AsOne(Lines(-560, -130, 150, 15), Lines(-860, -130, 150, 15)) : null,
            ways.Contains('r') ? AsOne(Lines(560, -130, 150, 15), Lines(860, -130, 150, 15)) : null,
            with,
        }
        }.Fill();
    }
}
