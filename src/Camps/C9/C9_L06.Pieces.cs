/*
 * Builds three sets of views as arrays of nodes: pages marked "right" or "wrong", things in use,
 * and friends who have got what they lacked. The right pages tell one story through Saved, called
 * with 0 to 3: somebody is in trouble, then the tub arrives with those rescued on earlier pages.
 * So rabbit, in trouble on the first right page, waves from the tub on the second, and the order
 * of the pages must match the order of names in Saved. The remaining views are mostly a landscape
 * with its zoom and offset, followed by pieces listed from back to front.
 */
namespace Kestova.Camps;

// What is small on a board is seen from near as soon as it is found.
public sealed partial class C9_L06
{
    /// <summary>
    /// Gives each flooded view the same -260, for which the heights of tub, boat and friends are
    /// set. Saved passes its pieces through here with the tub last, so it passes in front of
    /// whoever is in trouble. The tub waits at x = 1500 and moves to 480 from second 1 to 2.2,
    /// which leaves a moment to see the trouble first. Bear sits in it at 270 even when the count
    /// is 0, and the saved follow to his left at 90, -90 and -270. Only three names are listed, so
    /// a count above 3 would add nobody.
    /// </summary>
    static Node Wet(params IEnumerable<IPiece?> with) => Flooded(-260, with);

    // Whoever is in trouble says so, and then the bath comes, with those who are saved already.
    static Node Saved(int count, params IEnumerable<IPiece?> inTrouble) => Wet([.. inTrouble, Tub(1500, -140,
        [Friend("bear", 270, Pose.Cheer, .8f, -50), .. new[] { "rabbit", "panda", "mouse" }.Take(count).Select((who, i) =>
            Friend(who, 90 - i * 180, Pose.Wave, who == "mouse" ? .85f : .7f, -50).Feels(Feeling.Happy))]).Moves(480, -140, 1, 1.2f)]);

    // Whoever it belongs to swims below.
    static Node Fin(float x, float y, float size) => Cut("M -70 90 Q -30 -70 60 -100 Q 20 0 80 90 Z", 12, "#9FB2CC", "#62748F").At(x, y).Sized(size);

    // Each page has the name of the mark with which it comes.
    static Node[] AllEight() =>
    [
        Named("right", Saved(0, Pic("broken-bridge", -130, -140, 1250), Friend("rabbit", -517, Pose.Shout, .92f, -115).Feels(Feeling.Scared))),
        Named("wrong", Page(Place.Island, Friend("pip", 0, Pose.Dance, 1.8f, -420), Pic("🎶", 480, 260, 300))),
        Named("right", Saved(1, Friend("panda", -340, Pose.Cheer, .95f, -60).Feels(Feeling.Scared), Pic("🏠", -380, -330, 950))),
        Named("wrong", Page(Place.Island, Friend("bear", 0, Pose.Read, 1.6f, -420), Pic("☀️", 620, 330, 300))),
        Named("wrong", Page(Place.Beach, Friend("mei", 0, Pose.Eat, 1.6f, -420, "🍦"), Pic("⛱️", -620, -40, 700))),
        Named("right", Saved(2, Friend("mouse", -440, Pose.Cheer, 1.4f, -250).Feels(Feeling.Scared), Pic(Slipper, -380, -20, 700))),
        Named("wrong", Page(Place.River, Friend("zarir", -130, Pose.Fish, 1.5f, -420), Pic("old-boot", 560, -40, 360).Bobs(0, 70, .1f))),
        Named("right", Saved(3, Friend("fox", -560, Pose.Shout, 1.5f, -480).Feels(Feeling.Scared), Fin(-60, -130, 2.2f).Bobs(-60, 0, .2f, .6f))),
    ];

    // Each thing out of the bag, and who needs it.
    static Node[] Used() =>
    [
        View(Place.Sea, 1.2f, 0, 20, Belted("mouse", 260, -190, 1.8f), Near("swell", 260, -390, 1300), Friend("pip", -600, Pose.Clap, 1.2f, -430)),
        View(Place.River, 1.4f, 0, 60, Pic("scenery/rowing boat", -600, -180, 760).Floating(), Hauls(Friend("zarir", 400, Pose.Pull, 1.5f, -430).Feels(Feeling.Effort), new(-260, -160)), Pic("🪢", -130, -140, 330).Turned(-42)),
        View(Place.Forest, 1.2f, 0, 20, Pic("scenery/linden", -130, 60, 1150).Floating(), Near("ladder", 260, -100, 700), Friend("bear", 260, Pose.Climb, .9f, -260).Feels(Feeling.Happy)),
        View(Place.Forest, Mood.Night, 1.3f, 0, 40, Cut("M 0 0 L 1100 -460 L 1100 420 Z", 10, "#FFF3B060").At(20, 20), Friend("owl", -380, Pose.Hold, 1.4f, -430, "🔦").FacingRight(), Friend("🦔", 560, Pose.Cheer, 1, -400)),
        View(Place.Kitchen, 1.6f, 0, 60, Friend("fox", -160, Pose.PointUp, 1.5f, -440).Feels(Feeling.Happy), Pic("🩹", 130, 385, 280).Turned(-20).Comes(.2f), Friend("bear", 560, Pose.Hold, 1.25f, -440, "first-aid-box")),
        View(Place.Street, Mood.Rain, 1.3f, 0, 40, Oval(60, -335, 1000, 190, "#8FD9F7", "#5CB8E8"),
            AsOne(Friend("pip", 60, Pose.Jump, 1.25f, -270).Feels(Feeling.Laughs), Pic("rubber-boots", 80, -150, 430).Floating()).Bobs(0, 60, .3f).Bobs(0, 60, 1),
            Pic("💦", -480, -130, 300)),
        View(Place.Mountains, 1.3f, 0, 40, Friend("panda", -360, Pose.Point, 1.3f, -420).FacingRight(), Pic("🧭", 380, -40, 640).Floating()),
        View(Place.Forest, Mood.Night | Mood.Snow, 1.3f, 0, 40, Tent(0, -60, Friend("mei", -30, Pose.SleepInBed, .75f, -290))),
    ];

    // Everybody with what was missing.
    static Node[] Helped() =>
    [
        Wet(Afloat("fox", Pose.Cheer, 60, -140, 1.15f, Feeling.Happy), Oval(210, -215, 150, 110, "#2B1A14"), Pic("cork", 230, -215, 200).Turned(-70), Friend("pip", -680, Pose.Clap, 1, -460)),
        View(Place.Forest, 1.2f, 0, 20, Pic("scenery/linden", -130, 60, 1150).Floating(), Near("ladder", 260, -100, 700), Friend("rabbit", 260, Pose.Climb, .95f, -220).Feels(Feeling.Happy)),
        View(Place.Sea, 1.2f, 0, 20, Belted("mouse", 60, -170, 1.9f), Near("swell", 60, -380, 1900)),
        View(Place.Street, Mood.Rain, 1.4f, 0, 40, Pic("☂️", 110, 120, 860).Floating(), Pic("🐈", 0, -190, 560)),
        View(Place.Garden, 1.3f, 0, 40, Friend("🐘", 130, Pose.Cheer, 1.7f, -420), Pic("🧼", -560, -130, 380), Pic("🫧", 600, 200, 380), Pic("🫧", -300, 260, 300)),
        View(Place.Forest, Mood.Night, 1.3f, 0, 40, Cut("M 0 0 L 1300 -520 L 1300 380 Z", 10, "#FFF3B070").At(-210, 60), Friend("bear", -640, Pose.Hold, 1.25f, -430, "🔦").FacingRight(), Friend("🦉", 400, Pose.Cheer, 1.6f, -330)),
    ];
}
