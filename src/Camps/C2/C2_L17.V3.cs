/*
 * Builds a song of four lines with a page to each, two in the theatre and two in the circus. What
 * is listed later lies over what came before: lamps come first, under the friends, and the near
 * curtain last. InTheCircus lays a dark sheet over the place, then the beam, then its pieces, so
 * these stay bright wherever they stand.
 */
namespace Kestova.Camps;

// A song in the light of the theatre, and then of the circus.
public sealed partial class C2_L17
{
    public Node V3() => Song("mei", "rag",
        ("A mask for you, a mask for me,", OnTheStage()),
        ("Who is who? One, two, three!", OnTheShoulders()),
        ("A tie, a bow, a big red nose,", ThroughTheHoop()),
        ("Dance, little clown, on your toes!", OnTheRope()));

    /// <summary>A lamp shines down there.</summary>
    static Node Beam(float x, float floor, float wide) => AsOne(
        Stretched(Cone, x, 300 + floor / 2, wide * 1.15f, (600 - floor) * 1.1f),
        Oval(x, floor, wide * 1.06f, wide * .2f, "#FFF3B870"));

    static Node NearCurtain(float x) => Stretched("scenery/velvet", x, 70, 560, 1400);

    static Node OnTheStage() => Page(Place.Theatre, Mood.Night,
        Beam(-190, -330, 620),
        Beam(430, -270, 460),
        Friend("panda", 430, Pose.Clap, 1, -290).Feels(Feeling.Surprised).Looks(-8),
        Masked(Friend("fox", -190, Pose.Hold, 1.4f, -390, "head of a frog").Looks(8), "🤖", size: 1.15f),
        NearCurtain(-860));

    // One after the other is known, from above to below.
    static Node OnTheShoulders()
    {
        // The mask is there twice: the worn one leaves at falls, and a loose one appears at that
        // moment and drops to (x, -300) in .6. It starts at x 0, so the friend must stand there.
        // The shadow comes just before it lands. CopySign turns it by its side: x = -330 gives
        // 160, x = 400 gives -160.
        static Node Was(string mask, Node friend, float falls, float x) => AsOne(
            friend.Behind(Pic(Worn(mask), 0, 0, 0).Leaves(falls), -.03f, 1.15f),
            Oval(x, -300 - .22f * friend.Height, .5f * friend.Height, 24, "#1A062670").Appears(falls + .5f),
            Pic(Worn(mask), 0, friend.Position.Y + .73f * friend.Height, .6f * friend.Height).Appears(falls).Moves(x, -300, falls, .6f).Turns(MathF.CopySign(160, -x), falls, .6f).Sounds("fx:pop", falls));
        return Page(Place.Theatre, Mood.Night,
            Beam(0, -330, 960),
            Was(Clown, Friend("mouse", 0, Pose.Cheer, .6f, 215), .3f, -330),
            Was("head of a frog", Friend("panda", 0, Pose.Cheer, .62f, -60), .7f, -560),
            Was("🤖", Friend("bear", 0, Pose.Stand, .75f, -370), 1.1f, 400),
            NearCurtain(880));
    }

    // Only where the lamp shines it is bright.
    static Node InTheCircus(float x, float floor, float wide, params IEnumerable<IPiece?> with) =>
        Page(Place.Circus, [Box(0, 0, 1960, 1120, 0, "#1E0640B0"), Beam(x, floor, wide), .. with]);

    static Node ThroughTheHoop()
    {
        // Sweep 0 draws the left half, 1 the right. The cat is listed between the two, so it
        // passes in front of the left rim and behind the right one, and seems to go through.
        static Node Half(int sweep) => Stroke($"M 0 -270 A 130 270 0 0 {sweep} 0 270", 34, "#FFD23F", "#F2643F").At(40, 40);
        return InTheCircus(40, -300, 820,
            WithTie(Friend("bear", -560, Pose.Point, 1.35f, -420)),
            Oval(40, -326, 210, 44, "#D98F4A", "#9A5A30"),
            Plank(40, -270, 26, 120),
            Half(0),
            Friend("🐈", -260, Pose.Jump, 1.2f, -200).Wears(Bow, 0).Moves(50, -130, .2f, .7f),
            Half(1),
            Friend(TheClown, 640, Pose.Laugh, 1.75f, -700));
    }

    /// <summary>
    /// The rope dips to -66 in the middle, and the mouse's feet are at -60 there, so change both
    /// together.
    /// </summary>
    static Node OnTheRope() => InTheCircus(0, -340, 980,
        Cord("#E8B36A", 20, new(-1000, 90), new(0, -66), new(1000, 90)),
        AsAClown(Friend("mouse", 0, Pose.Dance, 1.25f, -60, "☂️")).Bobs(0, 60, .3f).Bobs(0, 60, 1.3f),
        Friend("🐘", 620, Pose.Cheer, 1.5f, -560),
        Friend("jun", -620, Pose.PointUp, 1.5f, -760).Looks(8, 8));
}
