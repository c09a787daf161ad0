/*
 * Builds a reading quiz of five pages, one for each of queen, train, robot, pig and sock. Every
 * page has a sentence with the answer in brackets, two wrong words taken from the other four, a
 * sentence for afterwards, and its pictures. V7 hands them all to AskOnPages with Mei as host.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Around the castle somebody comes with every word.
public sealed partial class C1_L22
{
    public Node V7()
    {
        // The ground line for those who stand. The queen with cold feet sits at foot + 110, which
        // is -290.
        const float foot = -400;
        static Backdrop Castle(Mood hour = Mood.Day) => new(Place.Castle, hour);
        // The first view of the pig's page uses this node and the second a copy, placed after the
        // pig so that the roses cover him.
        var roses = Near("roses", -200, -260, 760);
        // The first node after the zoom is the view before the answer, and the rest make up the
        // view after it. A first view of several pieces therefore has to be wrapped in AsOne, or
        // its other pieces would slip into the second.
        return AskOnPages(Place.Castle, "mei",
            ToRead("Hello? Who lives in this castle? The [queen]!", "sock, train", "The queen is waving to you.", Castle(), 1.2f,
                Friend("mei", -560, Pose.Shout, 1.15f, foot).FacingRight(),
                Friend("mei", -640, Pose.Wave, 1.05f, foot).FacingRight(), Friend(queen, 60, Pose.Wave, 1.15f, foot).Comes(.1f)),
            ToRead("Choo, choo! Who's coming? It's the [train]!", "queen, pig", "The train is going round the castle.", Castle(Mood.Evening), 1.4f,
                AsOne(Near("tracks", -60, -350, 1900), Friend("mei", -460, Pose.Listen, 1.2f, foot)),
                Near("tracks", -60, -350, 1900), Pic("🚂", 1200, -110, 640).Floating().Moves(-200, -110, .1f, 1.3f)),
            ToRead("Leaves, leaves, leaves! Call the [robot]!", "sock, queen", "Robot is sweeping the path.", new(Place.Garden, Mood.Evening), 1.3f,
                // It has snowed leaves up to her neck.
                AsOne([Friend("mei", -230, Pose.Shout, 1.35f, -440), .. InRows(18, 6, 190, 110, -230, -290).Select((at, i) => Pic(i % 2 == 0 ? "🍂" : "🍁", at.X + i % 3 * 30, at.Y - i % 3 * 30, 250).Floating())]),
                Friend("robot", -230, Pose.Sweep, 1.5f, foot), Pic("🍂", 260, -330, 190).Moves(420, -330, .2f, 1)),
            ToRead("Zzz! Who's asleep in the roses? It's a [pig]!", "robot, train", "Shh! Don't wake the pig up.", new(Place.Garden), 1.5f,
                AsOne(roses, Pic("💤", 60, 230, 260).Floating()),
                Friend(pig, -200, Pose.Stand, 1.25f, -300).Feels(Feeling.Asleep).Meant(), roses.Copy(), Pic("💤", 130, 330, 260).Floating()),
            ToRead("The queen's feet are cold. Where's her [sock]?", "pig, robot", "Oh! The sock is still wet.", Castle(), 1.3f,
                Friend(queen, -230, Pose.SitOnTheGround, 1.05f, foot + 110).Wears(Clothes.Barefoot).Feels(Feeling.Sad).Trembles(),
                Friend(queen, -620, Pose.Shrug, 1.05f, foot).Wears(Clothes.Barefoot), Cord(Color.White, 12, new(-960, 330), new(60, 290), new(960, 340)), Pic(sock, 60, 20, 560).Floating(), Pic("💧", 60, -300, 150).Comes(.4f)));
    }
}
