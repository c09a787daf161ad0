/*
 * Tells a story in five pairs of pictures, from the search for the island to the sight of it. V4
 * joins each speaker and line with a picture, and each picture has its own method. Most stand on
 * Deck, which lays the ship and the rail over OpenSea and adds the caller's pieces in front. Deck
 * keeps x within 960 * (zoom - 1) of the middle, so 288 either way at zoom 1.3; a zoom below 1
 * would make Math.Clamp throw, as its limits would cross. Pieces are layered in the order they are
 * listed, which decides what Flood covers.
 */
namespace Kestova.Camps;

// The ship has a hole, and Octopus has an arm for it.
public sealed partial class C3_L20
{
    /// <summary>
    /// All ten pictures are built when this runs. The water level follows the talk: its top is at
    /// -180 for the wet feet, -250 with the buckets, -90 in the bath and -230 once Octopus has
    /// come.
    /// </summary>
    public Node V4() => PictureForEachLine.Story(
        [("pip", "Captain, where is the island?", TheWrongWay()), (Captain, "I can't see it. I can only see the ocean.", OnlyTheOcean())],
        [("fox surprised", "Why are my feet wet?", AFishAtHisToe()), ("pip scared", "Look! There is a hole! Help, we're sinking!", OnTheJet())],
        [(Captain, "Everybody, take a bucket! Throw the water out!", BucketsFly()), ("bear tired", "I'm too tired. There is more and more water!", LikeInABath())],
        [("🐙", "Hello! Can I help you? I have eight arms.", ArmsEverywhere()), ("pip happy", "Yes, please! Can you stop the water?", OutOfABarrel())],
        [("🐙", "One arm in the hole … and seven arms to wave!", BelowTheShip()), (Captain, "I can see an island! Hooray!", TheIslandAtLast())]);

    // Behind the rail one sees the ship's upper rooms and a funnel.
    static Node Deck(Mood hour, float zoom, float x, float y, params IEnumerable<IPiece?> with) => OpenSea(hour, y, [
        Group("deck", Math.Clamp(x, 960 - 960 * zoom, 960 * zoom - 960), y, 0, 0,
            Pic(Ship, 730, -30, 1500).Lit(Light(hour)), Near("deck", 0, -340, 1920).Lit(Light(hour)), Pic("🛟", -720, -220, 170)).Sized(zoom), .. with]);

    /// <summary>Nothing but water, up to the horizon.</summary>
    static Node OpenSea(Mood hour, float horizon, params IEnumerable<IPiece?> with) => View(Place.ShipDeck, hour, 1.65f, 620, horizon, [Waves(hour, horizon), .. with]);

    /// <summary>
    /// The water reaches from y = -560 up to top: for -180 the middle is -370 and the height 380. A
    /// top of -560 or less leaves no height. It is half transparent, so pieces listed before it
    /// look under water and those after it stay clear.
    /// </summary>
    static Node Flood(float top) => Flat("water", 0, (top - 560) / 2, 2000, top + 560, Color.Blue.Fade(.5f), 0);

    // There is a bird on her telescope.
    static Node TheWrongWay() => Deck(Mood.Day, 1.3f, -100, 60,
        Friend("🐦", 285, Pose.Stand, .42f, 158).Meant(),
        Friend("pip", -60, Pose.UseATelescope, 1.4f, -430).FacingRight(),
        Friend(Captain, 620, Pose.Think, 1, -400).Looks(8, -2));

    // A whale looks for it, too.
    static Node OnlyTheOcean() => OpenSea(Mood.Day, 0,
        Pic(Ship, -330, 70, 1120).Floating(),
        Friend(Captain, -110, Pose.UseATelescope, .66f, 0).Floating(),
        Swell(-330, -310, 1450),
        Pic("🐳", 560, -170, 640).Bobs(0, 30, .4f, .8f).Bobs(0, 30, 2, .8f),
        Swell(560, -380, 900));

    /// <summary>
    /// The fish comes after the flood and keeps its full colour. Its three moves must not overlap:
    /// they end at 1.1, 1.7 and 2.2, and the next ones start at 1.3 and 1.8.
    /// </summary>
    static Node AFishAtHisToe() => Deck(Mood.Day, 1.8f, 300, 200,
        Friend("fox", -120, Pose.Shoulders, 1.3f, -385).Feels(Feeling.Surprised).Looks(3, 8),
        Flood(-180),
        Pic("🐠", 330, -290, 230).Moves(90, -320, .3f, .8f).Moves(130, -310, 1.3f, .4f).Moves(80, -320, 1.8f, .4f),
        Pic("rubber-duck", -620, -120, 230).Wobbles(8, .4f).Wobbles(8, 1.4f));

    // It lifts her up.
    static Node OnTheJet() => Deck(Mood.Day, 1.4f, -100, 60,
        Friend("fox", -600, Pose.PointUp, 1, -420).Feels(Feeling.Surprised),
        Friend(Captain, 680, Pose.Mouth, .95f, -420).Feels(Feeling.Scared).Looks(-8, -6),
        Oval(40, -270, 620, 190, "#3B2A3E", "#1E1628"),
        Outline.Stretched("M 34 0 H 66 Q 64 70 86 90 Q 50 110 14 90 Q 36 70 34 0 Z", 40, -80, 420, 440, "#BFE4FB"),
        Pic("splash", 40, -200, 560),
        Group("jet", 40, 0, 0, 0,
            Friend("pip", 0, Pose.Head, .85f, 60).Feels(Feeling.Scared),
            Pic("splash", 0, 60, 420)).Bobs(0, 40, .3f, .4f).Bobs(0, 40, 1.3f, .4f).Bobs(0, 40, 2.3f, .4f));

    // One catches what the other has thrown.
    static Node BucketsFly()
    {
        // Fox and Pip share pose, height and bucket, so only place and size differ.
        static Node Bails(string who, float x, float size) => Friend(who, x, Pose.Carry, size, -400, "🪣").Feels(Feeling.Effort);
        // The water flies 330 to the right and up from 60 to 330 in .7, and goes .1 after it has
        // arrived.
        static Node Splash(float x, float at) => Pic("💦", x, 60, 240).Comes(at).Moves(x + 330, 330, at, .7f).Leaves(at + .8f);
        // Each splash starts 180 to the right of its thrower. Fox's is gone at 1.3 and Pip's
        // starts at 1.4, which makes it look handed on. The fish's second move starts at 1.7, just
        // as the first ends, so that it rises and falls in one leap.
        return Deck(Mood.Rain, 1.4f, 200, 60,
            Friend(Captain, 660, Pose.Shout, 1.15f, -420),
            Bails("fox", -640, 1.1f),
            Bails("pip", -180, 1.1f),
            Splash(-460, .5f),
            Splash(0, 1.4f),
            Pic("🐠", -330, 250, 170).Turned(30).Comes(.9f).Moves(60, 370, 1, .7f).Moves(330, 100, 1.7f, .6f),
            Flood(-250));
    }

    /// <summary>
    /// Bear and the duck are listed before the flood, the bucket and the fish after it, so only the
    /// first two are seen through the water.
    /// </summary>
    static Node LikeInABath() => Deck(Mood.Rain, 1.7f, -200, 60,
        Friend("bear", -60, Pose.SitOnTheGround, 1.7f, -550).Feels(Feeling.Tired).Looks(4, 4),
        Pic("rubber-duck", -60, 400, 230).Wobbles(8, .4f).Wobbles(8, 1.6f),
        Flood(-90),
        Pic("🪣", 560, -60, 260).Turned(40).Wobbles(8, 1),
        Pic("🐠", 330, -260, 220));

    /// <summary>
    /// Octopus starts far below the picture at y = -800 and is up at 1.2. The numbers for his arms
    /// begin at 1.4, after he has arrived.
    /// </summary>
    static Node ArmsEverywhere() => Deck(Mood.Day, 1.5f, 100, 60,
        Friend("fox", -760, Pose.Eyes, .95f, -330).Feels(Feeling.Surprised).Looks(8, 0),
        Octopus.Swims(90, -800, 1.5f, 1.4f, 1.6f, 1.8f, 2, 2.2f, 2.4f).Moves(90, 20, .2f, 1),
        Flood(-230));

    // She has found a boat.
    static Node OutOfABarrel() => Deck(Mood.Day, 1.6f, -200, 60,
        Octopus.Swims(430, -30, 1).Looking("glad"),
        Friend("pip", -420, Pose.Point, 1.15f, -290).FacingRight().Feels(Feeling.Happy),
        Pic("🪣", -420, -230, 460).Floating(),
        Flood(-230));

    /// <summary>
    /// The fourth of the arm numbers is .3, well before the others, which run from 1.6 to 3.4: one
    /// arm goes first and seven follow, as the line says. The hole is a piece of its own, so it has
    /// to be moved together with the ship.
    /// </summary>
    static Node BelowTheShip() => View(Place.OpenSea, 1.2f, 0, -60,
        Pic(Ship, -60, 430, 1150),
        Oval(-215, 285, 170, 130, "#3B2A3E", "#1E1628"),
        Octopus.Swims(-60, -130, 1.25f, 1.6f, 1.9f, 2.2f, .3f, 2.5f, 2.8f, 3.1f, 3.4f).Looking("glad"),
        Pic("🐠", 680, -130, 230).Bobs(0, 30, .6f, .6f),
        Pic("🐳", -700, -230, 360).Mirrored());

    /// <summary>
    /// Seen from outside, so it uses Ocean and not Deck. Ship, captain, Pip and swell aren't
    /// grouped; whoever moves the ship must move the other three by as much.
    /// </summary>
    static Node TheIslandAtLast() => Ocean(Mood.Evening, 20,
        Pic("soft light", 480, 200, 1200),
        Pic(Island, 560, 190, 720),
        Friend("🐒", 690, Pose.Cheer, .5f, -20).Floating(),
        Pic(Ship, -370, 90, 940).Floating(),
        Friend(Captain, -520, Pose.Cheer, .6f, 30).Floating().Feels(Feeling.Happy),
        Friend("pip", -230, Pose.Cheer, .6f, 30).Floating(),
        Swell(-370, -230, 1200),
        Octopus.Swims(250, -220, .7f, .4f, .6f, .8f, 1, 1.2f, 1.4f, 1.6f).Looking("glad"),
        Swell(250, -360, 620));
}
