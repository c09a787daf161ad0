/*
 * Builds a story of six lines with a page to each, about a box of party clothes. Four pages go
 * through Unpacked, which draws the chest, whoever is in it, the front, the word and last the
 * thing that flies up. They share the time WornAt: the flying thing leaves, the word comes and the
 * friend's worn copy is timed to the same moment. The clown and balloon pages draw a chest of
 * their own, and again list its front after the friends, so that it hides their lower parts.
 */
namespace Kestova.Camps;

// The dress-up box is found on an island, sails home, and flies to the party. Everywhere a small animal has found the same thing.
public sealed partial class C2_L17
{
    public Node V2() => Story(
        ("Look in the dress-up box! I have a mask.", MaskOnTheIsland()),
        ("I have glasses for Owl.", GlassesUnderThePalms()),
        ("And a tie! Do you like the tie, Bear?", TieInTheHammock()),
        ("I have a red bow. It's for Mouse.", BowAtSea()),
        ("Ha, ha! Who is this? It's a clown!", ClownOnASpring()),
        ("We have everything. It's party time!", UnderTheBalloons()));

    // When somebody wears what has come out of the box.
    const float WornAt = 1.4f;

    /// <summary>Something flies out of the box. Whoever is in it stands behind its front.</summary>
    static Node Unpacked(Sprite thing, string word, float x, float y, float size, Node? inside = null) => AsOne(
        Pic("open chest", x, y, size),
        inside?.Does(Pose.Cheer, 1.6f),
        FrontOf(x, y, size),
        Text(word, size * .16f, x, y - size * .17f, size * .7f, size * .25f, "#FFF3D6", weight: 800).Comes(WornAt),
        Pic(thing, x, y, 180).Moves(x, y + 460, .1f, .5f).Grows(2.2f, .1f, .5f).Sounds("fx:whoosh", .1f).Leaves(WornAt));

    static Node MaskOnTheIsland() => View(Place.Island, 1.3f, 160, 60,
        Unpacked(Mask, "mask", 130, -130, 900, PartyMasked(Friend("rabbit", 130, Pose.Point, 1.1f, -270), WornAt)),
        AsOne(Pic("🦀", 0, 0, 270), Pic(Mask, 0, 62, 170)).At(-1100, -250).Moves(-640, -250, 1.2f, 1),
        SeenFromNear("🌿", 900, -360, 620));

    /// <summary>
    /// The owl stands beside the chest, so it is not handed to Unpacked: inside stays null, and the
    /// owl is listed later and lies in front.
    /// </summary>
    static Node GlassesUnderThePalms() => View(Place.Island, 1.8f, 560, -120,
        Unpacked(Glasses, "glasses", 560, -130, 560),
        AsOne(Pic("🐢", 0, 0, 330), Pic(Glasses, -104, -54, 110)).At(130, -260),
        WithGlasses(Friend("owl", -400, Pose.Point, 2, -700), WornAt));

    static Node TieInTheHammock() => View(Place.Island, 1.5f, 0, 60,
        Pic("hammock", 300, -60, 1100),
        WithTie(Friend("bear", 300, Pose.Sit, 1.1f, -290), WornAt),
        Unpacked(Tie, "tie", -480, -150, 620),
        AsOne(Pic("🦜", -480, 235, 240), Pic(Tie, -490, 190, 110)));

    // It sails home in the evening.
    static Node BowAtSea() => View(Place.ShipDeck, Mood.Evening, 1.25f, 0, 0,
        Unpacked(Bow, "bow", 200, -130, 820, WithBow(Friend("mouse", 200, Pose.Point, 1.35f, -260), WornAt)),
        Pic("seagull", -620, -120, 420),
        Pic(Bow, -715, 60, 130));

    /// <summary>
    /// Nothing flies up here, so Unpacked is not used, and the word has no Comes: it is there from
    /// the start. The spring's path runs from 230 below its middle to 10 above. At lowers that by
    /// 20, so it ends at -10, behind the panda, whose feet are at -40.
    /// </summary>
    static Node ClownOnASpring()
    {
        const float x = -100;
        return View(Place.Beach, Mood.Evening, 1.3f, -160, 40,
            Pic("open chest", x, -200, 700),
            Stroke("M -70 230 L 70 190 L -70 150 L 70 110 L -70 70 L 70 30 L -70 -10", 28, "#F4F6FF", "#8FA3C8").At(x, -20),
            Friend("panda", x, Pose.Cheer, .88f, -40).Behind(Pic(Worn(Clown), 0, 0, 0), -.03f, 1.1f),
            FrontOf(x, -200, 700),
            Text("clown", 110, x, -320, 500, 170, "#FFF3D6", weight: 800),
            AsOne(Pic("🐌", -660, -290, 260), Pic(RedNose, -750, -250, 44)),
            Friend("rabbit", 600, Pose.Fall, 1.15f, -390));
    }

    // It flies over the sea with everybody in it.
    static Node UnderTheBalloons()
    {
        // An array, because cords and balloons both go through it. Sign(x) gathers the cords at
        // the chest: from the left they end at -240, from the right at 240. i % 2 * 50 hangs the
        // balloons at 350 and 400 by turns.
        float[] balloons = [.. SideBySide(5, 200)];
        return View(Place.Sea, Mood.Night, 1.7f, 0, -360,
            Pic("🏝️", -700, -300, 260),
            Firework(-640, 200, 330, Color.Yellow, .2f),
            Firework(670, 170, 300, "#FF7FA8", .8f),
            AsOne(
            [
                .. balloons.Select(x => Cord(Color.White.Fade(.7f), 5, new(x, 290), new(MathF.Sign(x) * 240, 80))),
                .. balloons.Select((x, i) => Dyed(Balloon, x, 350 + i % 2 * 50, 260, i)),
                Pic("open chest", 0, -90, 680),
                PartyMasked(Friend("rabbit", 0, Pose.Cheer, .6f, -30)),
                WithTie(Friend("bear", -190, Pose.Wave, .62f, -150)),
                WithGlasses(Friend("owl", 190, Pose.Wave, .62f, -150)),
                WithBow(Friend("mouse", 0, Pose.Hold, .7f, -230, "🎂")),
                FrontOf(0, -90, 680),
            ]).Bobs(0, 40, .2f, 1.4f));
    }
}
