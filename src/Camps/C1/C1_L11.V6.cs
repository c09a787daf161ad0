/*
 * Sings a morning song over five pictures in which Fox and Pip meet. V6 names the singers, builds
 * the scene from the pictures and then gives its speaker a tune written as text. The pictures all
 * go through Morning, which lays a soft light behind their pieces.
 */
namespace Kestova.Camps;

// Who gets up early meets everybody.
public sealed partial class C1_L11
{
    public Node V6()
    {
        var part = new C1_L11_V6 { singers = ["fox", "pip"] };
        part.itemsList = [OverTheFence(), UpInTheTree(), AtTheRiver(), OnTheFarm(), BehindTheSunflowers()];
        var scene = Scene(part, part.itemsList);
        const string call = "C3+G4 G4 A4 G4 E4:2 C3+G4 G4 A4 G4 E4:2 F2+A4:2 G4 F4 G2+E4 D4 E4:2 F4:2 ", answer = "C3+G4 G4 A4 G4 E4:2 A2+A4 A4 B4 A4 E4:2 F2+C5:2 A4 F4 G2+G4 F4 D4:2 C3+C4+E4:4";
        // The tune has two halves, both opening with the call; only the second closes with the
        // answer. The blank at the end of the call keeps its last note apart from the first of
        // what follows. The scene must exist before its speaker can be asked for.
        scene.Need<Speaker>().Clip = $"tune@bell:{SpokenSong.Fit(12.084f, call + call)} {SpokenSong.Fit(13.6f, call + answer)}";
        return scene;
    }

    /// <summary>
    /// The light is put first in the list, so it shines behind whatever a picture brings along.
    /// </summary>
    static Node Morning(Place place, float zoom, float y, params IEnumerable<IPiece?> there) =>
        View(place, zoom, 0, y, [Pic("soft light", 0, 200, 1500), .. there]);

    // The sun gets up between them.
    static Node OverTheFence() => Morning(Place.Hills, 1.3f, 0,
        Pic("🌞", 0, -60, 520).Moves(0, 190, .1f, 2.4f),
        Oval(0, -520, 2300, 760, "#9BDD66", "#5DAE40"),
        Friend("fox", -480, Pose.Bow, 1.35f, -500).FacingRight().AtIt(),
        Friend("pip", 480, Pose.Bow, 1.45f, -500).AtIt(),
        AsOne(SideBySide(3, 700).Select(x => Pic("scenery/white fence", x, -400, 760).Floating())));

    /// <summary>
    /// The path counts y downward: its end at 40 is 40 below the middle. Pip and the squirrel stand
    /// at heights read off this bough, so they have to move with it.
    /// </summary>
    static Node UpInTheTree() => Morning(Place.Forest, 1.2f, 0,
        Stroke("M 1000 -120 C 700 -20 500 60 -60 40", 76, "#9A6A4C", "#6E4434"),
        Friend("pip", 330, Pose.Wave, 1.2f, -60).AtIt().Looks(-8, -6),
        Pic("scenery/bough", 760, 330, 820).Mirrored(),
        Friend("fox", -520, Pose.Wave, 1.5f, -700).FacingRight().AtIt().Looks(6, 8),
        Friend("🐿️", 720, Pose.Sit, .5f, 30));

    static Node AtTheRiver() => Morning(Place.River, 1.4f, 60,
        Together("fox", Pose.ShakeHands, "pip", 0, 1.7f, -500),
        Pic("scenery/reeds", -800, -330, 700),
        Friend("🐾🐸", 700, Pose.Cheer, .7f, -330));

    // The hen dances, too.
    static Node OnTheFarm() => Morning(Place.Farm, 1.3f, 0,
        Friend("fox", -480, Pose.Dance, 1.35f, -420).AtIt(),
        Friend("🐓", 190, Pose.Cheer, 1, -360).Wobbles(12, .2f).Wobbles(12, .8f).Wobbles(12, 1.4f),
        Friend("pip", 620, Pose.Clap, 1.6f, -640).AtIt().Looks(-8),
        Pic("scenery/wheat", -500, -560, 1000));

    static Node BehindTheSunflowers() => Morning(Place.Garden, 1.5f, 0,
        Together("fox", Pose.Hug, "pip", 0, 1.8f, -540),
        Pic("🌻", -770, -130, 640).Floating(),
        Pic("🌻", 790, -190, 560).Floating(),
        Friend("🐝", 560, Pose.Fly, .5f, 230).Moves(690, 120, .2f, 1.6f));
}
