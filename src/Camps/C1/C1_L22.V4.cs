/*
 * Retells the lesson's five words in five small scenes and asks about each in a second one. V4 is
 * a single expression: Retold gives each word a told line and a question, and TellAndAsk gets the
 * result with two lists of five pictures. Line, question and both pictures belong together only by
 * position, which follows the order of Words.
 */
namespace Kestova.Camps;

// Zarir takes photos on his trip.
public sealed partial class C1_L22
{
    public Node V4() => TellAndAsk(Words.Retold(
        ("A pig! He's asleep in the garden.", "Who says oink?"),
        ("The queen says hello. Bow!", "Q, q! Who has a crown?"),
        ("Beep! Robot, pick it up!", "Who picks up our things?"),
        ("One sock! Where is the other?", "I put it on my foot."),
        ("Choo, choo! All aboard!", "We can all ride in it.")),
    [
        // His bed hangs on the line.
        View(Place.Garden, 1.4f, 200, 80,
            Cord(Color.White, 12, new(-960, 120), new(60, 50), new(960, 120)),
            InASock(pig, 80, -330, .62f).Wobbles(4, .4f).Wobbles(4, 1.6f),
            Near("wildflowers", -400, -400, 560)),
        // He bows so low that one sees only his back.
        View(Place.Castle, 1.3f, -60, 60,
            Friend(queen, 220, Pose.Wave, .76f, -350).Feels(Feeling.Happy),
            Friend("robot", -130, Pose.Bow, .75f, -370),
            Friend("🐁", 30, Pose.Bow, .7f, -390)),
        // It is as large as he is.
        InTheHall(Mood.Evening, 1.4f, 200, 60,
            Pic("🧸", 230, -190, 420),
            Friend("🐁", 230, Pose.Wave, .6f, -10).Floating(),
            Friend("robot", -90, Pose.Push, .85f, -390).FacingRight().AtIt().Feels(Feeling.Effort)),
        // Rabbit has it on her ears.
        View(Place.Snow, 1.4f, 200, 80,
            Friend("rabbit", 200, Pose.Shrug, .8f, -370),
            Pic(sock, 190, 105, 230).Turned(180),
            Near("bush snow", -160, -330, 420)),
        View(Place.Mountains, Mood.Evening, 1.4f, 100, 80,
            Near("tracks", 0, -360, 1960),
            Group("full train", 900, -110, 0, 0,
                Friend("zarir", 0, Pose.Wave, .62f, -10),
                Pic(Train, 0, 0, 560),
                Pic(pig, 119, 107, 143)).Moves(40, -110, .1f, 1.6f))
    ],
    [
        View(Place.Farm, Mood.Day, 1.5f, Pic("mud", 0, -340, 1100).Floating(), Friend(pig, 0, Pose.Jump, 1.25f, -370).Feels(Feeling.Laughs),
            Pic("splash of mud", -430, -120, 330).Comes(.3f), Pic("splash of mud", 430, -120, 330).Mirrored().Comes(.5f)),
        View(Place.Street, Mood.Day, 1.4f, Friend(queen, 0, Pose.RideABike, 1, -370).Feels(Feeling.Laughs), Pic("💨", 620, 60, 260).Comes(.5f)),
        InTheHall(Mood.Evening, 1.4f, 0, 60, Friend("robot", 0, Pose.Wave, 1.1f, -390).Feels(Feeling.Happy),
            Pic("📺", 0, 330, 280).Wobbles(6, .3f).Wobbles(6, 1.4f), Pic(Train, 620, -240, 360), Pic(sock, -620, -230, 380)),
        // The second sock comes home.
        View(Place.Bedroom, Mood.Night, 1.4f, Friend("bear", 0, Pose.SitOnTheGround, 1.5f, -340).Wears(Clothes.Barefoot).Feels(Feeling.Happy),
            Pic(sock, 230, -150, 440), Pic(sock, -900, -150, 440).Mirrored().Moves(-230, -150, .4f, .7f)).Bare(),
        View(Place.Beach, Mood.Evening, 1.4f, Group("all aboard", 0, -50, 0, 0, Friend("mouse", 30, Pose.Cheer, .85f, 90).Floating(), Friend("bear", 180, Pose.SitOnTheGround, .55f, 250).Floating(),
            Pic(Train, 0, 0, 760), Pic(pig, 161, 145, 194)).Bobs(0, 40, .3f).Bobs(0, 40, 1)),
    ]).Speaks(queen, with: "grandma");
}
