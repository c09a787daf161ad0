using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// By night the words come by boat, and whoever is on the bridge wakes up with them.
public sealed partial class C2_L18
{
    const float Arch = 363;

    static readonly Color[] hulls = ["#F2647A", "#3D9BFF", "#FFB52E", "#57C568", "#B67BFF"];

    public Node V3() => NameThem(Words, housed: false).OnceNamed(
        AsOne(
            Landscape(new(Place.River, Mood.Night), 1.3f, 0, 160),
            Flat("water", 0, -330, 2000, 560, "#3D6FC4"),
            Near("fairy lights", -480, 450, 1000),
            Near("fairy lights", 480, 450, 1000),
            AsOne(SideBySide(5, Arch).Select((x, i) => AsOne(
                Pic("soft light", x, 231, 430).Floating(),
                Cut("M -184 0 H 184 V 150 C 150 20 -150 20 -184 150 Z", 8, "#7E76A6", "#57507F").At(x, -70),
                Boat(x, hulls[i])))),
            Box(0, 25, 2000, 200, 0, "#A49CC8", "#7E76A6"),
            Box(0, 116, 2040, 34, 14, "#C9C2E6", "#A49CC8")),
        AsOne(Pic("🌳", -40, 10, 270), Friend("grandpa", 70, Pose.Wave, .44f, -115)),
        AsOne(Pic("chessboard", 30, -20, 240), Pic("🐦", -95, -40, 150).Bobs(0, 90, .1f, .3f).Bobs(0, 90, .8f, .3f)),
        AsOne(Friend("grandma", 0, Pose.Hold, .5f, -115).Feels(Feeling.Content), Pic("🪭", 0, -40, 190).Floating().Wobbles(18, .1f).Wobbles(18, .8f)),
        // It's a bath for her.
        AsOne(Friend("mouse", 0, Pose.Cheer, .55f, -50).InAHole().Feels(Feeling.Happy), Pic("🍵", 0, -45, 250), Pic("💦", 90, 90, 110).Floating().Leaves(1)),
        AsOne(Pic("🦢", 20, 10, 270).Wobbles(8, .1f), Friend("🐥", -115, Pose.Jump, .26f, -115)));

    static Node Boat(float x, Color hull) => Cut("M -176 -40 H 176 L 130 50 H -130 Z", 18, hull, hull.Darker(.2f)).At(x, -292);
}
