/*
 * Builds a story of six screens, each with a sentence and one word of it drawn letter by letter.
 * V1 pairs sentences and screens in the order of telling. Each screen method makes new nodes from
 * fixed numbers and hands Written a path for its word, so that the letters climb, fall or swing as
 * the word says. The screens share no state, so one can be changed without the others. Inside a
 * screen the order of the pieces matters: a later one lies over an earlier one.
 */
namespace Kestova.Camps;

// Each word stands in its picture, and its letters do what it says.
public sealed partial class C2_L22
{
    /// <summary>
    /// The screen methods run while the arguments are gathered, so all six screens exist before
    /// Story is called. The word written in a screen has to be one that its sentence says: blow,
    /// up, down, river, bridge, boat.
    /// </summary>
    public Node V1() => Story(
        ("Blow, wind, blow!", InTheGust()),
        ("Up, up, up! The balloon is flying up.", UpInTheSky()),
        ("Down, down, down. Hello, Fox!", DownToFox()),
        ("This is a river. The frog lives in the river.", AtHomeInTheRiver()),
        ("This is a bridge. Fox is walking over the bridge.", OverTheStoneBridge()),
        ("<by=mouse>And I have a little boat!", OnAWhale()));

    /// <param name="way">Where a letter stands, and how large it is, on its way from 0 to 1.</param>
    static Node Written(string word, Func<float, Vector3> way) => AsOne(word.Select((letter, i) =>
    {
        // The first letter gets 0 and the last gets 1. For "blow" the steps are 0, 1/3, 2/3 and 1,
        // so in the gust x is -60, 100, 260 and 420 while the size grows from 110 to 190. A word
        // needs two letters or more, because a single one would divide 0 by 0 and have no place.
        var at = way(i / (word.Length - 1f));
        return AsOne(
            Oval(at.X, at.Y, at.Z, at.Z, Strong[i % Strong.Length].Lighter(.1f), Strong[i % Strong.Length]),
            Text($"{letter}", at.Z * .8f, at.X, at.Y + at.Z * .04f, at.Z, at.Z, Color.White, weight: 800));
    }));

    // Pip holds on to Fox's scarf like a flag.
    static Node InTheGust() => View(Place.Hills, 1.5f, 0, 80,
        Pic("blowing-cloud", -560, 150, 820).Bobs(50, 0, .3f, .5f).Bobs(50, 0, 1.5f, .5f).Sounds("fx:whoosh", .3f),
        Written("blow", t => new(-60 + 480 * t, 400 - 10 * t, 110 + 80 * t)),
        Friend("pip", 700, Pose.Fly, .95f, -90).FacingRight().Turned(-20).Feels(Feeling.Surprised).Wobbles(7, .3f).Wobbles(7, 1.2f),
        Friend("fox", 250, Pose.Push, 1.35f, -500).Wears(Clothes.Scarf).Feels(Feeling.Effort).AtIt().Turned(12),
        Pic("🍃", -150, -80, 170).Moves(1200, 60, .4f, 1.6f).Turns(500, .4f, 1.6f),
        Pic("🍃", -260, -260, 130).Moves(1200, -160, 1, 1.6f).Turns(500, 1, 1.6f),
        Near("wildflowers", 760, -440, 620).Turned(-14));

    // Fox is small down there.
    static Node UpInTheSky() => View(Place.Hills, 1.7f, 0, -330,
        Friend("fox", -560, Pose.PointUp, .42f, -390).Feels(Feeling.Surprised),
        Near("cloud", 640, -160, 760),
        Friend("🐦", 700, Pose.Sit, .9f, -120).Feels(Feeling.Surprised).Looks(-8, 6),
        Written("up", t => new(-440 + 190 * t, 30 + 200 * t, 230 + 60 * t)),
        Group("flight", 150, -330, 0, 0, Pic("🎈", 100, 490, 560), Friend("pip", 0, Pose.PointUp, 1.1f, -230).Feels(Feeling.Laughs)).Moves(150, -115, .2f, 2.5f),
        Near("small cloud", -760, 330, 420));

    // She hangs upside down before his nose.
    static Node DownToFox() => View(Place.Hills, Mood.Evening, 1.4f, -200, -40,
        Written("down", t => new(-800 + 230 * t, 290 - 430 * t, 170)),
        Friend("fox", -60, Pose.Cheer, 1.8f, -820).Feels(Feeling.Surprised).Looks(8, 3),
        Group("flight", 520, 700, 0, 0,
            Pic("🎈", 0, 230, 420),
            Friend("pip", 0, Pose.Wave, 1.15f, 60).Turned(180).Feels(Feeling.Happy)).Moves(520, 390, .2f, 1.6f).Wobbles(5, 2));

    // In the morning he brushes his teeth.
    static Node AtHomeInTheRiver() => View(Place.Forest, 1.3f, 0, 200,
        Near("reeds", -760, -20, 640),
        Near("reeds", 830, 40, 560),
        Pic("📫", 560, 60, 330),
        Friend("🐸", 60, Pose.BrushTeeth, 1.5f, -420).Feels(Feeling.Happy),
        Water(-60, Color.White),
        Written("river", t => new(-360 + 720 * t, -225 + 30 * MathF.Sin(t * 9), 150)),
        Pic("🐟", -620, -110, 190).Bobs(0, 90, .8f, .4f).Bobs(0, 90, 2.2f, .4f),
        Near("swell", 700, -330, 560));

    /// <summary>
    /// The letters make an arch like the bridge: the half sine is 0 at both ends and 1 in the
    /// middle, so y goes from -120 up towards -50 and back. The duck and its ducklings each go 100
    /// to the right with the same timing, so their row keeps its gaps; change both together.
    /// </summary>
    static Node OverTheStoneBridge() => View(Place.River, 1.5f, 0, 60,
        Friend("fox", -760, Pose.Walk, .68f, -80).FacingRight().Moves(-60, -15, .1f, 2).Meant(),
        Near("stone bridge", 0, -400, 1940),
        Written("bridge", t => new(-600 + 1200 * t, -120 + 70 * MathF.Sin(t * MathF.PI), 140)),
        Water(-330, Color.White),
        Friend("🦆", -480, Pose.Stand, .5f, -365).FacingRight().Moves(-380, -365, .2f, 3),
        AsOne(SideBySide(3, 105).Select(x => Friend("🐥", -750 + x, Pose.Stand, .3f, -355).FacingRight().Moves(-650 + x, -355, .2f, 3))));

    // What a large island!
    static Node OnAWhale() => Page(Place.Sea, Mood.Evening,
        Pic("🐳", 130, -130, 1150),
        Group("boat", 10, 290, 0, 0, Pic(Boat, 0, 0, 360), Friend("mouse", -40, Pose.Wave, .5f, -125)).Bobs(0, 50, .6f, .5f).Bobs(0, 50, 2, .5f),
        Written("boat", t => new(-800 + 480 * t, 190 + 40 * MathF.Sin(t * 7), 150)),
        Water(-310, "#F2B8C8"));
}
