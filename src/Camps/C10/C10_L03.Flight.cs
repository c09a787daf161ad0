/*
 * Builds the lesson's sentence game about packing, in which the things packed turn into aircraft.
 * V9 pairs ten cut-up sentences with ten pictures, then adds a closing view on the beach. Sky
 * frames six of those pictures and puts its two clouds last, in front of whatever flies. Plane
 * draws the same aircraft asleep or awake: its face is placed around the plane's own centre, and
 * only then is the whole moved and sized, so the eye stays in place at any size. A null piece is
 * allowed there, and stands for the missing snore when it is awake.
 */
namespace Kestova.Camps;

// The plane sleeps, so everybody flies to the sea on what they have packed.
public sealed partial class C10_L03
{
    /// <summary>High above the sea, among clouds.</summary>
    static Node Sky(Mood hour, float aside, params IEnumerable<IPiece?> with) =>
        View(new(Place.Sea, hour), 1.9f, aside, -484, [.. with, Near("cloud", -860, -400, 760), Near("cloud", 880, -330, 700)]);

    /// <summary>A plane with a face, that many times as large.</summary>
    static Node Plane(float x, float y, float size, bool asleep) => AsOne(
        Pic("scenery/plane", 0, 0, 1000),
        Scenic.Stroke(asleep ? "M -24 0 Q 0 24 24 0" : "M -24 10 Q 0 -28 24 10", 10, "#3B2A33").At(330, 22),
        Scenic.Stroke("M -20 0 Q 4 20 24 -6", 8, "#3B2A33").At(362, -44),
        asleep ? Pic("💤", 440, 170, 170).Floating() : null).At(x, y).Sized(size);

    /// <summary>
    /// The plane frames the game: it sleeps in the first picture, flies in awake in the tenth, and
    /// sleeps again in the closing view. Between them each picture takes up the thing its sentence
    /// names, so a passport sentence needs the passport flight. The sentences have three pieces
    /// each and, having no bar, bring no piece that doesn't fit.
    /// </summary>
    public Node V9()
    {
        // One object for both calls below: Builds fills the game with it, and WithCounter takes it
        // again as its second argument.
        var part = new C10_L03_V9();
        // Pictures follow the sentences by position. For Dad's maps, i % 2 * 2 - 1 gives -1 or 1,
        // the side, and i / 2 the place along the wing: map 0 lies at (-230, 20), map 9 at (790,
        // 300), each side tilted the other way. Where Bobs is repeated, the starts lie a little
        // more than twice the last number apart, 1.7 for .8 and 1.1 for .5; keep that when
        // changing the speed. The coats start at Size / 1000, so .42, .38 and .7, and don't bob in
        // step. At sea the water comes before the flip-flops and the swells after, so they float
        // in between.
        return WithCounter(GrowingScenes.Builds(part, Place.Airport,
            [
            ("Have we got / our / tickets?",
                View(Place.Airport, 1.3f, Mood.Day, Friend("bear", -600, Pose.Think, 1.5f), Friend("panda", 380, Pose.Shoulders, 1.4f), Friend("🐔", -110, Pose.Wave, 1.5f, wears: "peaked-cap"))),
            ("Don't forget / your / passport!",
                View(Place.Airport, 1.5f, Mood.Evening, Friend("mum", -560, Pose.Hold, 1.35f, holds: "passport"), Friend("pip", 360, Pose.Run, 1.7f), Checked(-60, 480, -170))),
            ("Grandma packs / her / sun hat.",
                View(Place.Bedroom, 1.3f, Mood.Day, Friend("grandma", -560, Pose.Hold, 1.4f, holds: "👒"), Pic(Open, 60, -90, 680), Friend("mouse", 480, Pose.Cheer, 1.5f)).Bare()),
            ("Is the charger / in / your bag?",
                View(Place.Street, 1.3f, Mood.Evening, Friend("mum", -580, Pose.Phone, 1.4f).Feels(Feeling.Worried), Pic("🎒", 0, -60, 640), Pic("🪫", 440, -150, 420))),
            ("This guidebook / has / ten maps.",
                View(Place.Library, 1.3f, Mood.Day, Friend("dad", -560, Pose.Read, 1.4f), Pic(Guidebook, 60, 0, 700), Pic("🗺️", 470, -160, 380))),
            ("Did you / forget / the toothbrush?",
                View(Place.Bathroom, 1.3f, Mood.Night, Friend("fox", -480, Pose.Mouth, 1.55f), Friend("mum", 330, Pose.Point, 1.35f), Pic("🍫", -100, -210, 330))),
            ("His flip-flops / are / too big.",
                View(Place.Beach, 1.3f, Mood.Day, AsOne(Friend("jun", -420, Pose.Shrug, 1.3f, -260), Pic(FlipFlops, -420, -210, 440)), Friend("🦀", 60, Pose.Laugh, 1.3f), Friend("🐧", 420, Pose.Laugh, 1.4f))),
            ("We aren't going to / need / coats.",
                View(Place.Beach, 1.3f, Mood.Evening, Friend("fox", -560, Pose.Shrug, 1.5f), Pic("🧥", 0, -30, 700), Friend("bear", 440, Pose.Head, 1.35f).Feels(Feeling.Tired))),
            ("I'm going to / need / my snorkel.",
                View(Place.Island, 1.3f, Mood.Day, Friend("pip", -520, Pose.PointUp, 1.8f), Friend("🐠", 60, Pose.Jump, 1.3f), Friend("🐙", 430, Pose.Wave, 1.3f))),
            ("Look! / The plane / is here!",
                View(Place.Beach, 1.3f, Mood.Evening, Friend("fox", -620, Pose.PointUp, 1.5f), Friend("pip", -160, Pose.Cheer, 1.7f, wears: "👒"), Friend("dad", 340, Pose.Eat, 1.15f, holds: "🍦"))),
            ],
            View(new(Place.Hills, Mood.Day), 1.5f, 200, 60, Plane(120, 40, 1.5f, true), Friend("bear", -700, Pose.Hold, 1.2f, -420, "🎫").Feels(Feeling.Surprised), Friend("panda", -280, Pose.Hold, 1.2f, -420, "🎫").Feels(Feeling.Surprised)),
            Sky(Mood.Evening, -300, AsOne(Pic("passport", 0, -200, 760).Turned(86), Friend("pip", 0, Pose.SitOnTheGround, 1.7f, -120).Feels(Feeling.Laughs)).Bobs(0, 50, .2f, .8f).Bobs(0, 50, 1.9f, .8f), Friend("🐦", 640, Pose.Fly, 1.1f, 0).Feels(Feeling.Surprised)),
            Sky(Mood.Day, 300, AsOne(
                Scenic.Cord("#E5484D", 12, new(-270, 220), new(-150, -70)), Scenic.Cord("#E5484D", 12, new(270, 220), new(150, -70)),
                Pic("👒", 0, 290, 680), Friend("grandma", 0, Pose.Cheer, .85f, -400).Feels(Feeling.Laughs)).Bobs(-60, 30, .2f, .8f).Bobs(60, 30, 1.9f, .8f)),
            Sky(Mood.Evening, 300, AsOne(Pic("🔌", -100, 100, 1050), Friend("mum", 130, Pose.Sit, 1, -370).Feels(Feeling.Laughs)).Bobs(0, 60, .2f, .8f).Bobs(0, 60, 1.9f, .8f), Pic("⚡", -640, 160, 340).Floating()),
            Sky(Mood.Day, -300, AsOne(
            [
                // Five for each wing.
                .. Enumerable.Range(0, 10).Select(i => Pic("🗺️", (i % 2 * 2 - 1) * (230 + i / 2 * 140), 20 + i / 2 * 70, 330).Turned((i % 2 * 2 - 1) * -20).Floating()),
                Friend("dad", 0, Pose.Fly, 1.15f, -500).Feels(Feeling.Laughs),
            ]).Bobs(0, 60, .2f, .5f).Bobs(0, 60, 1.3f, .5f).Bobs(0, 60, 2.4f, .5f)),
            Sky(Mood.Night, 0, Pic("🌕", 330, 160, 620).Floating(), AsOne(Pic("🪥", 0, -190, 1100).Turned(45), Friend("fox", 60, Pose.Sit, 1.25f, -310).Feels(Feeling.Laughs)).Moves(80, 40, .2f, 2)),
            View(new(Place.Sea), 1.3f, 0, 60, Flat("water", 0, -420, 2600, 480, "#4FB1EC", 0), AsOne(Pic("🩴", -200, -230, 800).Turned(75), Friend("jun", -200, Pose.Dance, 1.25f, -220).Feels(Feeling.Laughs)).Bobs(0, 50, .2f, .7f), AsOne(Pic("🩴", 560, -230, 560).Turned(75), Friend("🐧", 560, Pose.Cheer, 1.1f, -220)).Bobs(0, 50, .5f, .7f), Near("swell", -560, -420, 1200), Near("swell", 560, -420, 1200)),
            Sky(Mood.Evening, 300, new (float X, float Y, float Size)[] { (-560, 190, 420), (440, 230, 380), (-40, 20, 700) }.Select(c => AsOne(
                Pic("🪽", c.X - c.Size * .5f, c.Y + 40, c.Size * .7f).Mirrored().Floating(), Pic("🪽", c.X + c.Size * .5f, c.Y + 40, c.Size * .7f).Floating(), Pic("🧥", c.X, c.Y, c.Size).Floating()).Bobs(0, 50, c.Size / 1000, .6f))),
            View(new(Place.UnderSea), 1.4f, 200, 60, Friend("pip", -260, Pose.Swim, 1.8f, -250).Behind(Pic("🤿", 0, 0, 0), .02f, .8f), Friend("🐠", 430, Pose.Cheer, 1.6f, -200).Wears("👒", 0)),
            View(Place.Beach, 1.4f, Mood.Evening, Plane(-900, 400, 1.5f, false).Moves(120, 10, .1f, 1.2f), Friend("fox", -700, Pose.Cheer, 1.15f, -430), Friend("pip", -300, Pose.Cheer, 1.4f, -430))), part,
            View(Place.Beach, 1.4f, Mood.Night, Pic("🌕", 60, 390, 220).Floating(), Plane(120, 0, 1.5f, true), Friend("fox", -700, Pose.Hush, 1.15f, -440), Friend("pip", -300, Pose.Hush, 1.4f, -440))).Ends("fox", "Shh! The plane wants a holiday, too.");
    }
}
