/*
 * Builds three sets of views, each an array of finished nodes. In the first, the pages are named
 * "right" or "wrong", and the four right ones call Bathers with 1 to 4, so the same tub gains one
 * friend from page to page. The other two sets show a thing in use or a need that has been met,
 * mostly as one landscape with a few large pieces before it. Flooded scenes go through Wet, and
 * the fox's boat comes from Afloat, which the quiz pages use too.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What is small on a board is seen from near as soon as it is found.
public sealed partial class C9_L06
{
    /// <summary>
    /// Keeps the -260 in one place, so that the tub and the friends in the water, whose heights are
    /// set by hand, fit each flooded view alike.
    /// </summary>
    static Node Wet(params IEnumerable<IPiece?> with) => Flooded(-260, with);

    // Whoever is rescued next falls into the bath, where the others are.
    static Node Bathers(int count) => Wet(Pic("scenery/linden", 760, 60, 900).Floating(), Tub(-60, -140, [.. new[] { "rabbit", "panda", "mouse", "fox" }.Take(count).Select((who, i) =>
    {
        // Centres the row with 170 between neighbours: one friend sits at 0, three at -170, 0 and
        // 170, four at -255, -85, 85 and 255. The 2f matters, since whole-number division would
        // push an even row off centre.
        var x = (i - (count - 1) / 2f) * 170;
        // The last of those taken is the newcomer and starts at 420, above the tub, while the
        // others already sit at -60. With a count of 2, rabbit sits at x = -85 and panda starts
        // above x = 85.
        var friend = Friend(who, x, Pose.Cheer, who == "mouse" ? .85f : .68f, i == count - 1 ? 420 : -60).Floating().Feels(Feeling.Happy);
        // Only the newcomer moves, straight down to the -60 of the others, so the two heights must
        // change together. The fall starts at .1 and takes .6, and the splashes below come at .6
        // and .7, just as it ends.
        return i == count - 1 ? friend.Moves(x, -60, .1f, .6f) : friend;
    }), Pic("💦", -330, 190, 170).Floating().Comes(.6f), Pic("💦", 230, 200, 170).Floating().Comes(.7f)]).Sized(1.4f));

    // Each page has the name of the mark with which it comes.
    static Node[] AllEight() =>
    [
        Named("right", Bathers(1)),
        Named("wrong", Page(Place.Island, Friend("pip", 0, Pose.Dance, 1.8f, -420), Pic("🎶", 480, 260, 300).Floating())),
        Named("right", Bathers(2)),
        Named("wrong", Page(Place.Island, Friend("bear", 0, Pose.Read, 1.6f, -420), Pic("☀️", 620, 330, 300).Floating())),
        Named("wrong", Page(Place.Beach, Friend("mei", 0, Pose.Eat, 1.6f, -420, "🍦"), Pic("⛱️", -620, -40, 700))),
        Named("right", Bathers(3)),
        Named("wrong", Page(Place.River, Friend("zarir", -130, Pose.Fish, 1.5f, -420), Pic("old-boot", 560, -40, 360).Floating().Bobs(0, 70, .1f))),
        Named("right", Bathers(4)),
    ];

    // Each thing out of the bag, and who needs it.
    static Node[] Used() =>
    [
        Wet(Friend("mouse", 260, Pose.Cheer, 1.7f, -400), Pic(Lifebelt, 260, -160, 580).Floating(), Friend("pip", -560, Pose.Throw, 1.2f, -330)),
        View(new(Place.CampSite), 1.4f, 0, 40, Friend("bear", 0, Pose.Pull, 1.5f, -430).Feels(Feeling.Effort), Stroke("M -560 50 Q -280 20 0 0", 54, "#4B8FE0", "#2B62B0").At(-230, -40), Pic("🪢", -520, -65, 400).Floating().Turned(-40)),
        View(new(Place.Forest), 1.2f, 0, 20, Pic("scenery/linden", 260, 60, 1150).Floating(), Near("ladder", 130, -100, 700), Friend("rabbit", 130, Pose.Climb, 1.1f, -130).Floating()),
        View(new(Place.Forest, Mood.Night), 1.3f, 0, 40, Cut("M 0 0 L 1100 -330 L 1100 330 Z", 10, "#FFF3B060").At(430, -60), Friend("owl", -380, Pose.Hold, 1.4f, -430, "🔦").FacingRight(), Friend("🦔", 560, Pose.Cheer, 1, -400)),
        View(new(Place.Kitchen), 1.6f, 0, 60, Friend("fox", -160, Pose.PointUp, 1.6f, -440).Feels(Feeling.Cries), Pic("🩹", 420, 100, 560).Floating()),
        View(new(Place.Street, Mood.Rain), 1.3f, 0, 40, Pic("puddle", 60, -350, 900).Floating(), Friend("pip", 60, Pose.Jump, 1.5f, -330).Floating().PutsOn("rubber-boots"), Pic("💦", -480, -130, 300).Floating()),
        View(new(Place.Mountains), 1.3f, 0, 40, Friend("panda", -360, Pose.Point, 1.3f, -420).FacingRight(), Pic("🧭", 380, -40, 640).Floating()),
        View(new(Place.CampSite, Mood.Night), 1.3f, 0, 40, Pic("⛺", 130, 0, 1150), Friend("mei", 130, Pose.SleepInBed, 1, -380), Pic("💤", 480, 330, 260).Floating()),
    ];

    // Everybody with what was missing.
    static Node[] Helped() =>
    [
        Wet(Afloat("fox", Pose.Cheer, 60, -90, 1.3f, Feeling.Happy), Pic("cork", 560, -190, 330).Floating()),
        View(new(Place.Forest), 1.2f, 0, 20, Pic("scenery/linden", -130, 60, 1150).Floating(), Near("ladder", 260, -100, 700), Friend("rabbit", 260, Pose.Climb, 1.1f, -200).Floating().Feels(Feeling.Happy)),
        View(new(Place.Sea), 1.2f, 0, 20, Friend("mouse", 60, Pose.Cheer, 1.8f, -330).Floating(), Pic(Lifebelt, 60, -90, 640).Floating(), Near("swell", 60, -330, 1900)),
        View(new(Place.Street, Mood.Rain), 1.4f, 0, 40, Pic("🐈", 60, -130, 620), Pic("☂️", 80, 230, 860).Floating()),
        View(new(Place.Garden), 1.3f, 0, 40, Friend("🐘", 130, Pose.Cheer, 1.7f, -420), Pic("🧼", -560, -130, 380), Pic("🫧", 600, 200, 380).Floating(), Pic("🫧", -300, 260, 300).Floating()),
        View(new(Place.Forest, Mood.Night), 1.3f, 0, 40, Cut("M 0 0 L 1200 -360 L 1200 360 Z", 10, "#FFF3B060").At(-100, 0), Pic("🔦", -560, -60, 480).Floating(), Friend("🦉", 360, Pose.Cheer, 1.6f, -330)),
    ];
}
