/*
 * Builds a sung letter scene for the fruit lesson. C3_L05_V4 stages five friends on an evening
 * beach with five pairs of a word's picture and its line; the letters it holds are then given
 * round shapes and cords, and ActedOut adds two close-ups for each word. The order counts: the
 * letters are changed after Stage has been given its words, and the close-ups follow the order of
 * those words.
 */
namespace Kestova.Camps;

// Letters on balloons, and what somebody does with their fruit.
public sealed partial class C2_L05
{
    // Each of them has a letter on a string.
    public Node V4()
    {
        var song = new C3_L05_V4();
        // The friends take these x positions by index, so a sixth friend needs a larger count
        // here, or places[5] would throw.
        float[] places = [.. SideBySide(5, 348)];
        var scene = song.Stage("balloons", new(Place.Beach, Mood.Evening), "mei",
            [
                Friend("panda", places[0], Pose.Cheer, .66f, -390),
                Friend("mei", places[1], Pose.Cheer, .74f, -350),
                Friend("jun", places[2], Pose.Cheer, .72f, -400),
                Friend("rabbit", places[3], Pose.Cheer, .74f, -350),
                Friend("pip", places[4], Pose.Cheer, .82f, -390),
            ],
            -35,
            ["Lemon, mango, nut and pear!"],
            (Lemon, "l, l, lemon."), (Mango, "m, m, mango."), (Nut, "n, n, nut."), ("🍊", "o, o, orange."), (Pear, "p, p, pear."));
        foreach (var letter in song.a_btns.Select(b => b.Node))
        {
            // The radius is set before the cord is added, so the loop meets just the children the
            // letter came with, and each of them must carry a Shape.
            foreach (var look in letter.Children) look.Get<Shape>()!.Radius = 150;
            // Index 0 puts the cord before the letter's other children, so that it lies behind
            // them.
            letter.Add(Cord("#FFF3D6", 6, new(0, -160), new(16, -240), new(-6, -330))).Index = 0;
        }
        // The pairs go with lemon, mango, nut, orange and pear in that order: lemon has the sour
        // fox first, then Pip afloat with a lemon. A new word in Stage needs its pair at the same
        // place.
        return song.ActedOut(scene.Lying(Landscape(new(Place.Beach, Mood.Evening), 1.35f, 150, 70)),
            (Close(Place.Market, Friend("fox", -150, Pose.Shoulders, 1.05f, -470).Feels(Feeling.Sour).Trembles(.2f), Pic(CutLemon, 330, -180, 520)),
                // It floats.
                Close(Place.River, Flat("water", 0, -330, 2000, 560, "#5E8FE0"), Friend("pip", 0, Pose.Wave, .55f, -130).Feels(Feeling.Laughs).Floating(), Pic(Lemon, 0, -270, 560).Turned(90), Near("swell", 0, -430, 900))),
            (Close(Place.Jungle, Friend("🐒", -60, Pose.Eat, 1.35f, -340, Mango), Pic(Mango, 420, -190, 360)),
                Close(Place.Jungle, Mood.Night, Pic(Mango, 0, -230, 560), Friend("🐒", 0, Pose.Sleep, .9f, -60), Pic("💤", 330, 60, 170))),
            (Close(Place.Forest, Friend("bear", -230, Pose.Kick, .95f, -460).AtIt().FacingRight().Feels(Feeling.Effort), Pic(Nut, 280, -230, 500), Pic("💥", 40, -320, 230).Comes(.2f)),
                // Somebody lives there.
                Close(Place.Forest, Mood.Evening, Friend("🐛", 0, Pose.Wave, 1.1f, -190).Floating(), Pic(Nut, 0, -230, 560))),
            (Close(Place.Beach, Friend("🦭", 174, Pose.Cheer, 1, -470), Pic("🍊", 184, 75, 250).Wobbles(12, .2f)),
                Close(Place.Beach, Mood.Evening, Pic("🍊", 0, -80, 560).Floating(), Friend("rabbit", -520, Pose.Cheer, .95f, -450), Pic("🕶️", 0, -90, 420))),
            (Close(Place.Farm, Friend("🐖", -60, Pose.Eat, 1.3f, -340, Pear), Pic(Pear, 430, -170, 400)),
                // It has become a hat.
                Close(Place.Farm, Mood.Night, Friend("🐖", 0, Pose.Sit, 1, -470), Pic(Pear, -30, 30, 270).Wobbles(10, .2f))));
    }
}
