/*
 * Builds the circus for C1_L07_V5: seven lines, each with a still place and a film of thirteen
 * pictures. Every picture is worked out from its index i, so a movement is a formula in i and not
 * a list of positions. Tent gives six of the places the same ground and light, while the last one
 * is out in the hills. As in V1, Film and Pages make the nodes, and the part shows place and film
 * by the same section number.
 */
namespace Kestova.Camps;

// Tonight the toys are a circus, and whoever has come to look is drawn into it.
public sealed partial class C1_L07
{
    /// <summary>
    /// Gives -1 to 1, with share as the part of the way done and times as the number of full swings
    /// in it. Wave(i / 8f, 1) is 0 at i = 0, 1 at i = 2 and -1 at i = 6.
    /// </summary>
    static float Wave(float share, float times) => MathF.Sin(share * times * 2 * MathF.PI);

    /// <summary>
    /// The teddy waits at -250 for pictures 0 to 2; then the plank tips over and he rises along a
    /// quarter of a sine, from about -91 in picture 3 to 230 in picture 12. His turn, i * 30 - 360,
    /// is 0 there, so he ends upright.
    /// </summary>
    public Node V5()
    {
        // The index of the last picture, so a film has last + 1 of them. The formulas below are
        // fitted to 12, such as the doll's full circle of 12 * π / 6.
        const int last = 12;
        var part = new C1_L07_V5();
        // The coloured light is listed before the page's own pieces, so it tints the tent but not
        // those who stand in it.
        static Node Tent(float zoom, float x, float y, Color light, params IEnumerable<IPiece?> there) => View(Place.Circus, zoom, x, y, [Box(0, 0, 1960, 1120, 0, light), Pic("soft light", 150, 0, 1500), .. there]);
        (string Line, Node Place, Node Film)[] pages =
        [
            ("The yo-yo is going up and down.",
                Tent(1.2f, 0, -60, "#2A0E6A48",
                    Friend("pip", -560, Pose.PointUp, 1.6f, -520, wears: "🎩").Feels(Feeling.Happy).Looks(8, -6)),
                Film(last + 1, i => Hanging(230, 230 - 390 * MathF.Abs(MathF.Sin(i * .39f))))),
            ("The train goes choo, choo!",
                Tent(1.5f, 100, -260, "#0E2A7A48",
                    Cord("#FFE9B8", 14, Enumerable.Range(-10, 21).Select(x => new Vector2(x * 100, Rope(x * 100)))),
                    Friend("bear", -660, Pose.Eyes, 1.2f, -700).Looks(8, -8)),
                Film(last + 1, i => OnTheRope(840 - i * 80))),
            ("The kite is flying up, up, up!",
                Tent(1.7f, -200, -370, "#7A0E4A48",
                    Friend("zarir", -640, Pose.PointUp, 1, -560).Feels(Feeling.Surprised).Looks(8, -8)),
                Film(last + 1, i => AsOne(
                    Cord("#FFFFFF", 7, new(-520, -80), new(250, -190 + i * 32)),
                    Friend("🐁", 400, Pose.Jump, 1.1f, -640 + i * 32),
                    Pic(Kite, 260, -160 + i * 32, 640).Turned(8 * Wave(i / 6f, 1))))),
            ("The robot is dancing.",
                Tent(1.35f, 200, 40, "#0E5A7A48",
                    Pic("🪩", -420, 330, 300),
                    Friend("fox", -560, Pose.Dance, 1, -380).Feels(Feeling.Laughs).AtIt()),
                Film(last + 1, i => Friend("robot", 250 + 60 * Wave(i / 8f, 1), Pose.Dance, 1.5f, -440).Turned(8 * Wave(i / 4f + .25f, 1)))),
            ("The doll is turning round and round.",
                Tent(1.6f, 0, 130, "#6A1E2E48",
                    Oval(0, -330, 1300, 300, "#FFC93C", "#E8842B"),
                    Oval(0, -305, 1180, 240, "#FFF1C9", "#FFD98A"),
                    Spotlight(0, 900, foot: -300),
                    Friend("mei", -720, Pose.Dance, 1.25f, -430).Feels(Feeling.Laughs).AtIt(),
                    Friend("panda", 730, Pose.Clap, 1.2f, -430).Feels(Feeling.Happy)),
                Film(last + 1, i => Round(i * MathF.PI / 6))),
            ("The teddy is jumping.",
                Tent(1.25f, -150, 20, "#3A2A8A48",
                    Oval(80, -400, 260, 210, "#FF6F6F", "#C93B4F"),
                    Friend("🐘", -520, Pose.Laugh, 1.5f, -420)),
                Film(last + 1, i => AsOne(
                    Plank(60, -310, 1160, 44, "#FFC93C").Turned(i < 3 ? -9 : 9),
                    Pic(Teddy, 520, i < 3 ? -250 : -150 + 380 * MathF.Sin((i - 2) * MathF.PI / 20), 430).Turned(i * 30 - 360)))),
            ("And the ball is rolling away!",
                View(Place.Hills, Mood.Night, 1.25f, 0, 40,
                    Pic("🎪", -560, 60, 760).Floating(),
                    Pic("soft light", -560, -60, 900),
                    Friend("pip", -640, Pose.Run, 1.1f, -430).FacingRight().Feels(Feeling.Surprised).Moves(-420, -430, .3f, 2.4f)),
                Film(last + 1, i => AsOne(
                    Pic("⚽", -260 + i * 62, -240, 400).Turned(i * -35),
                    Friend("fox", -260 + i * 62, i % 2 == 0 ? Pose.Fall : Pose.Run, .85f, -125).FacingRight().Feels(Feeling.Surprised)))),
        ];
        Tell(part, [.. pages.Select(p => p.Line)]);
        (part.places, part.itemsTrans) = (Pages(pages.Select(p => p.Place)), [.. pages.Select(p => p.Film)]);
        foreach (var film in part.itemsTrans.Skip(1)) film.Hide();
        // ToyFilms needs places set before its first section, and the films must follow it here to
        // be seen in front.
        return Scene(part, [part.places, .. part.itemsTrans]);
    }

    /// <summary>
    /// The mouse is placed from the yo-yo's y, 150 higher, so both ride up and down together.
    /// </summary>
    static Node Hanging(float x, float y) => AsOne(
        Cord("#FFE9B8", 10, new(x, 600), new(x, y)),
        Friend("🐁", x, Pose.Cheer, 1.1f, y + 150),
        Pic(TheYoYo, x, y, 480));

    /// <summary>
    /// Lowest at the middle, -170, and about 68 at x = 1000 or -1000. The cord on the page and the
    /// train both take their height from here, so the train stays on the rope if the curve changes.
    /// </summary>
    static float Rope(float x) => -170 + x * x / 4200;

    /// <summary>
    /// The turn x / 40 is close to the rope's own slope: at 840 it is 21 degrees, and the curve
    /// rises there by .4, about 22 degrees. Change it along with Rope.
    /// </summary>
    static Node OnTheRope(float x) => Group("train", x, Rope(x) + 175, 0, 0,
        Pic(Train, 0, 0, 480),
        Pic("☂️", 150, 270, 260),
        Pic("☁️", -90, 330, 170)).Turned(x / 40);

    // Small ones run round her.
    static Node Round(float turn)
    {
        // Four dolls a quarter turn apart. A positive sine means behind: higher up and smaller,
        // 220 at the far point against 300 at the near one. Sorting puts the farthest first, so
        // nearer ones cover them. The array matters, as the result is read twice and would
        // otherwise make new nodes each time.
        var small = Enumerable.Range(0, 4).Select(i => turn + i * MathF.PI / 2 + .6f).OrderByDescending(MathF.Sin)
            .Select(at => (IsBehind: MathF.Sin(at) > 0, Doll: Pic(Doll, 430 * MathF.Cos(at), -190 + 70 * MathF.Sin(at), 260 - 40 * MathF.Sin(at)))).ToArray();
        var doll = Pic(Doll, 0, 10, 740);
        // The width follows the cosine, negative when she is mirrored. Below .6 either way it is
        // held at .6, so she never becomes a thin line.
        doll.Scale = new(MathF.Cos(turn) is var side && MathF.Abs(side) < .6f ? .6f : side, 1);
        return AsOne([.. small.Where(s => s.IsBehind).Select(s => s.Doll), doll, .. small.Where(s => !s.IsBehind).Select(s => s.Doll)]);
    }
}
