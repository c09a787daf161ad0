/*
 * Makes one page that tells five short lines with a question each, and pairs them with two lists
 * of five views. Both lists keep the order of the lines: pig, queen, robot, sock, train. Position
 * alone ties a line to its views, so a line that is moved, added or removed needs the same change
 * in both lists. The queen's lines are spoken with the grandma voice.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Zarir takes photos on his trip.
public sealed partial class C1_L22
{
    /// <summary>
    /// Order within a view decides who covers whom: Zarir comes before the engine and looks out
    /// from behind it, Pig comes after and sits in front, and the snowdrift comes last and hides
    /// what stands in it. The train is one group, so its passengers stay aboard while it moves from
    /// x 900 to 60. In the last bedroom the mirrored sock starts at x -900 and stops at -220, which
    /// makes a pair with the one at 220.
    /// </summary>
    public Node V4() => TellAndAsk(Words.Retold(
        ("A pig! He's asleep in the garden.", "Who says oink?"),
        ("The queen says hello. Bow!", "Q, q! Who has a crown?"),
        ("Beep! Robot, pick it up!", "Who picks up our things?"),
        ("One sock! Where is the other?", "I put it on my foot."),
        ("Choo, choo! All aboard!", "We can all ride in it.")),
    [
        // He has a flower bed.
        View(new(Place.Garden), 1.3f, 200, 80,
            Friend(pig, 60, Pose.Stand, 1, -480).Feels(Feeling.Asleep),
            Pic("🦋", 190, 90, 100).Moves(60, 60, .4f, 1),
            Near("roses", -130, -300, 460),
            Near("wildflowers", 240, -370, 560)),
        // He bows so low that one sees only his back.
        View(new(Place.Castle), 1.2f, -60, 60,
            Friend(queen, 210, Pose.Wave, .76f, -350).Feels(Feeling.Happy),
            Friend("robot", -110, Pose.Bow, .7f, -370),
            Friend("🐁", 20, Pose.Bow, .6f, -380)),
        View(new(Place.Park), 1.4f, -200, 60,
            Friend("robot", 70, Pose.Carry, .62f, -360, "🧸").Feels(Feeling.Effort),
            Friend("🐘", 70, Pose.Sit, .62f, -40).Feels(Feeling.Surprised)),
        // Rabbit has it on her ears.
        View(new(Place.Snow), 1.3f, 200, 80,
            Friend("rabbit", 250, Pose.Shrug, .72f, -350),
            Pic(sock, 225, 60, 200).Turned(180),
            Friend("mouse", -100, Pose.Stand, .7f, -160).Feels(Feeling.Surprised),
            Pic(sock, -75, -230, 380),
            Pic("snowdrift", 60, -390, 800).Floating()),
        View(new(Place.Mountains, Mood.Evening), 1.3f, 100, 60,
            Near("tracks", 0, -330, 1960),
            Group("full train", 900, -110, 0, 0,
                Friend("zarir", -10, Pose.Wave, .4f, 60),
                Pic("🚂", 0, 0, 470),
                Pic(pig, 100, 90, 120)).Moves(60, -110, .1f, 1.6f))
    ],
    [
        // The second sock comes home.
        View(Place.Farm, 1.4f, Mood.Day, Oval(0, -400, 1000, 190, "#A3724A", "#7A5438"), Friend(pig, 0, Pose.Jump, 1.25f, -390).Feels(Feeling.Laughs),
            Pic(Dyed("💦", "#8A5A3C"), -330, -130, 300).Floating().Comes(.3f), Pic(Dyed("💦", "#8A5A3C"), 330, -130, 300).Mirrored().Floating().Comes(.5f)),
        View(Place.Street, 1.3f, Mood.Day, Friend(queen, 0, Pose.RideABike, .95f, -390).Feels(Feeling.Laughs), Pic("💨", 620, 60, 260).Floating().Comes(.5f)),
        View(Place.Bedroom, 1.3f, Mood.Evening, Friend("robot", 0, Pose.Carry, 1.1f, -400, "🧸").Feels(Feeling.Effort),
            Pic("⚽", 0, 250, 170).Floating().Moves(-330, -330, 1, .6f), Pic("🎒", 0, 390, 200).Floating().Moves(320, -330, 1.2f, .6f)).Bare(),
        View(Place.Bedroom, 1.4f, Mood.Night, Friend("bear", 0, Pose.SitOnTheGround, 1.5f, -360).Wears(Clothes.Barefoot).Feels(Feeling.Happy),
            Pic(sock, 220, -190, 420).Floating(), Pic(sock, -900, -190, 420).Mirrored().Floating().Moves(-220, -190, .4f, .7f)).Bare(),
        View(Place.Beach, 1.3f, Mood.Day, Group("all aboard", 40, -60, 0, 0, Friend("bear", -190, Pose.Cheer, .6f, 60).Floating(),
            Friend("mouse", 30, Pose.Cheer, .7f, 130).Floating(), Pic("🚂", 0, -60, 860), Pic(pig, 170, 110, 190)).Bobs(0, 40, .3f).Bobs(0, 40, 1)),
    ]).Speaks(queen, with: "grandma");
}
