/*
 * Builds a talk between a panda at a passport desk and a snail, told in pictures. V4 hands
 * TalkInPictures an opening picture without words and then seven turns, each with a speaker's
 * face, a line and a view. Small local functions draw the two friends and the desk, so that they
 * stay the same from view to view while place, size and feeling change. The thought clouds come
 * from Thought, which V1 uses, too.
 */
namespace Kestova.Camps;

// A snail has everything with her, but one must know where.
public sealed partial class C3_L21
{
    /// <summary>
    /// The joke is built by nesting: the passport is shown in the suitcase, then the suitcase in
    /// the house, and then the house opens on the snail's back. The turns therefore can't change
    /// places.
    /// </summary>
    public Node V4()
    {
        const string panda = "panda";
        // The cap is fixed here, so the panda can't lose it between two views. What he holds may
        // be left out; just the search with the magnifying glass gives it.
        static Node InCap(float x, Pose pose, float size, float y, Sprite? holds = null) => Friend(panda, x, pose, size, y, holds, "🧢");
        // Friendly unless told otherwise. Some views chain another Feels behind it, and the last
        // one passes Happy instead.
        static Node Snail(float x, float size, float y, Feeling feels = Feeling.Friendly) => Friend("snail", x, Pose.Stand, size, y).Feels(feels);
        static Node Desk(float x, float y, float size) => Pic("desk with a stamp", x, y, size);

        // The side of a thought follows the snail. When she sits at -330 the cloud is at 470 with
        // its bubbles on the left, the lower one at about 123, -108; when she sits at 330 the
        // cloud is at -430 with fromRight true, and that bubble lies at -58, -140.
        return TalkInPictures(
            // She flies first class.
            View(Place.Mountains, Mood.Night, 1.7f, 0, -340,
                Pic("🌕", -640, 330, 230),
                Group("flight", 0, -60, 0, 0,
                    Friend("snail", 60, Pose.Cheer, 1.1f, 60).FacingRight().Floating(),
                    Pic("blue stamp", -30, 200, 220),
                    Pic("scenery/plane", 0, -30, 1350)).Bobs(0, 30, .2f, .8f),
                Near("cloud", 640, -380, 760),
                Near("long cloud", -560, -420, 800)),
            ("panda happy", "Hello, Snail! Where is your passport?", View(Place.Airport, 1.3f, 200, 20,
                InCap(330, Pose.Think, 1.15f, -280).Feels(Feeling.Surprised).Looks(-6, -8),
                Desk(330, -290, 740),
                Snail(-420, .62f, -400).FacingRight().Looks(8, 8))),
            ("snail friendly", "It's in my suitcase.", View(Place.Airport, 1.8f, -260, -60,
                Snail(-330, 2, -480).FacingRight(),
                Thought(470, 200, 560, false, Pic(Suitcase, 0, 0, 380), Pic(Passport, 0, -20, 150)).Comes(.4f))),
            // He looks into every corner.
            ("panda surprised", "And where is your suitcase?", View(Place.Airport, 1.5f, 300, -40,
                Desk(520, -60, 1000),
                Snail(-620, .9f, -400).FacingRight().Feels(Feeling.Surprised),
                InCap(20, Pose.Crawl, 1.5f, -440, "🔍").Feels(Feeling.Surprised))),
            ("snail friendly", "It's in my house.", View(Place.Airport, Mood.Evening, 1.8f, 260, -60,
                Snail(330, 2, -480),
                Thought(-430, 190, 600, true, Pic("🏠", 0, 10, 420), Pic(Suitcase, -20, -110, 140)).Comes(.4f))),
            ("panda worried", "Oh no! And where is your house?", View(Place.Airport, Mood.Evening, 1.3f, 0, 0,
                Desk(260, -370, 700),
                InCap(230, Pose.UseATelescope, .85f, -110).Feels(Feeling.Worried).Floating(),
                Snail(-480, .85f, -400).FacingRight().Feels(Feeling.Laughs).Looks(8, 8))),
            ("snail proud", "Here, on my back! I always have it with me.", View(Place.Airport, Mood.Evening, 1.6f, 0, -40,
                Friend("snail", 0, Pose.Stand, 2.15f, -430).Feels(Feeling.Proud),
                Group("house", 270, 30, 0, 0,
                    Pic("snail's room", 0, 0, 560)).Comes(.9f),
                InCap(-720, Pose.Mouth, 1, -430).Feels(Feeling.Surprised).Looks(8, 4))),
            ("panda laughs", "Ha, ha! Have a nice trip, Snail!", View(Place.Airport, Mood.Night, 1.5f, -200, 0,
                Snail(-330, 1.7f, -420, Feeling.Happy).FacingRight(),
                Pic("blue stamp", -475, -190, 360).Comes(.5f),
                InCap(480, Pose.Laugh, 1.4f, -470))));
    }
}
