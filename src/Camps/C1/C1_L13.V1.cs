/*
 * Builds a picture story of seven pages in which Cow tries the words of other animals and finds
 * her own when a calf sits with her. The method hands pairs of line and page to Story, then takes
 * the IntroPart out of the finished scene and gives each line a speaker. That order is needed,
 * because the lines are read back from the part. The small helpers make nodes that belong to these
 * pages, and the calf is built on the Cow helper that the class's other stories use too.
 */
namespace Kestova.Camps;

// Cow has forgotten her word, and tries what others say: on a branch as the cat does, in the pond as the duck does.
public sealed partial class C1_L13
{
    /// <summary>
    /// Each pair is one spoken line with the page it belongs to, so a page added or moved here
    /// needs the same change in the list of voices below.
    /// </summary>
    public Node V1()
    {
        var scene = Story(
            ("Good morning! What do I say?", View(Place.Farm, Mood.Evening, 1.5f, 250, -60,
                Pic("🌞", -290, 270, 300),
                Cow(170, Pose.Think, 2, -900).Feels(Feeling.Worried),
                Friend("🐓", -640, Pose.Stand, 1.1f, -330).FacingRight(),
                Pic("scenery/fence", -480, -370, 1000).Floating())),
            ("I say meow. Say meow, Cow!", View(Place.Garden, 1.6f, -200, -260,
                Branch(-330, 20),
                Friend("🐱", -330, Pose.SitOnTheGround, 1, 30).FacingRight(),
                Cow(490, Pose.Listen, 1.3f, -730))),
            ("Meow! No, I'm not a cat.", View(Place.Garden, 1.6f, 200, -260,
                Branch(330, -120).Mirrored().Turned(5),
                Cow(130, Pose.SitOnTheGround, 1.25f, -120).Feels(Feeling.Worried).Wobbles(5, .3f).Wobbles(5, 1.5f),
                Friend("🐱", -690, Pose.Ears, 1.1f, -600).Feels(Feeling.Surprised).FacingRight())),
            ("I say quack. Say quack, Cow!", View(Place.Park, 1.5f, 0, 160,
                Cow(480, Pose.Ask, 1.2f, -330),
                Water(),
                Pic("🦆", -330, -90, 640).Mirrored().Floating())),
            ("Quack! No, I'm not a duck.", View(Place.Park, 1.5f, -260, 160,
                Cow(190, Pose.Fly, 1.3f, -590).Feels(Feeling.Worried).Behind(Pic("rubber-duck", 0, 0, 0), -.55f, .4f),
                Water(),
                Pic("🦆", -520, -190, 330).Mirrored().Floating(),
                Pic("🐥", -790, -230, 190))),
            ("Listen! What does the baby cow say?", View(Place.Meadow, 1.9f, 0, 200,
                Friend("fox", -600, Pose.Listen, 1.3f, -560).FacingRight(),
                Calf(20, Pose.SitOnTheGround, .8f, -330),
                Cow(610, Pose.Listen, 1.35f, -580),
                Near("wildflowers", -880, -440, 620),
                Near("wildflowers", 120, -440, 420))),
            ("Moo! Moo! That's my word!", View(Place.Hills, 1.3f, 0, 60,
                // Nobody can stand so loud a word.
                Friend("fox", 390, Pose.Ears, .8f, 130).Turned(-50).Floating().AtIt().Feels(Feeling.Surprised),
                Pic("💨", 360, 130, 230),
                Cow(-270, Pose.Cheer, 1.7f, -700).Feels(Feeling.Happy),
                Calf(330, Pose.Cheer, .75f, -350),
                Near("wildflowers", -800, -430, 620))));
        string[] voices = ["bear", "mouse", "bear", "snail", "bear", "fox", "bear"];
        var part = scene.Get<IntroPart>()!;
        // Zip stops at the shorter list, so a line without a voice would silently get no clip.
        part.clipList = [.. part.contentList.Zip(voices, (line, who) => Spoken(line, who))];
        // The cat actors get the same voice as the cat's line above.
        foreach (var cat in scene.AllBelow<Actor>().Where(a => a.Who == "🐱")) cat.Voice = "mouse";
        return scene;
    }

    /// <summary>
    /// Dresses a Cow in other colours, so the calf also has Cow's "bear" voice. The arguments are
    /// in Cow's order, with y last.
    /// </summary>
    static Node Calf(float x, Pose pose, float size, float y) => Cow(x, pose, size, y).Dressed(shirt: "#FF8FB8", trousers: "#FFE27A").Feels(Feeling.Happy);

    // It grows from the left.
    static Node Branch(float x, float y) => Group("branch", x, y, 0, 0,
        Cut("M -800 -70 Q -200 -40 300 -30 Q 560 -40 640 0 Q 560 30 300 40 Q -200 50 -800 90 Z", 24, "#B07F55", "#7A5236"),
        Pic("scenery/bough", -480, 50, 560),
        Pic("🍃", 620, 30, 130));
}
