/*
 * Builds a talk of seven lines, each with its voice and its picture, after an opening picture that
 * has no line. V4 returns it from TalkInPictures in one expression. Its two local helpers place
 * the snail and the rows of holes, and the order of the arguments is the order of the talk.
 */
namespace Kestova.Camps;

// Zarir runs and digs, and Snail finds what he runs past.
public sealed partial class C3_L23
{
    public Node V4()
    {
        // Size comes before y here, as in Friend, but without the pose between them. She faces
        // right, so where Zarir is on her left and she should look at him, the picture adds
        // Mirrored.
        static Node Snail(float x, float size, float y, Feeling feels) => Friend("snail", x, Pose.Stand, size, y).FacingRight().Feels(feels);
        // Every second hole lies higher by .3 of its size, so that the row looks dug at random.
        // For y = -300 and size 330 the three holes lie at -300, -201 and -300.
        static Node Holes(float y, float size, params float[] x) => AsOne(x.Select((at, i) => Lies(Hole, at, y + i % 2 * size * .3f, size)));

        // The coins are turned by i * 67 % 50 - 25, which gives -25, -8, 9, -24 and so on: they
        // look strewn, yet lie the same each time. In the trail behind the snail they grow from
        // 110 to 220 while y falls from -200 to -340, so the path seems to come nearer.
        return TalkInPictures(
            View(Place.Forest, Mood.Night, 1.3f,
            [
                Lies("🌕", -600, 330, 220),
                Friend("zarir", -230, Pose.SitOnTheGround, 1.15f, -330).Feels(Feeling.Happy),
                Snail(330, 1.3f, -340, Feeling.Happy).Mirrored(),
                .. SideBySide(9, 170).Select((x, i) => Lies(Coin, x, -370 + i % 3 * 36, 190).Turned(i * 67 % 50 - 25)),
            ]),
            ("zarir happy", "Follow me, Snail! I want to find the treasure!", View(Place.Forest, 1.4f, 200,
                Friend("zarir", 180, Pose.Run, 1.4f, -400, Map).AtIt().FacingRight(),
                Snail(-640, .7f, -290, Feeling.Surprised))),
            // He is far away already.
            ("snail worried", "Wait for me! I have only one foot!", View(Place.Forest, 1.7f, -300, 40,
                Friend("zarir", 400, Pose.Run, .5f, -310).FacingRight().AtIt(),
                Lies("💨", 230, -260, 110),
                Snail(-260, 2, -430, Feeling.Effort),
                Lies("💦", 100, 160, 150))),
            ("zarir effort", "No coin here, no coin there … nothing!", View(Place.Forest, Mood.Day, 1.4f,
                Holes(-60, 190, -640, -400, -160, 80),
                Holes(-300, 330, -680, -260, 130),
                Friend("🐁", -265, Pose.Shrug, 1, -200),
                Friend("zarir", 560, Pose.Dig, 1.3f, -400))),
            ("snail surprised", "Oh! What is this under my foot?", View(Place.Forest, Mood.Evening, 2, 200, 40,
                Pic("soft light", 60, -330, 900),
                Lies(Coin, 130, -300, 260),
                Snail(0, 2.1f, -330, Feeling.Surprised).Looks(4, -10),
                Lies("✨", 380, -200, 200).Comes(.5f))),
            ("zarir surprised", "It's a coin! Where did you find it?", View(Place.Forest, Mood.Evening, 1.5f, -200,
                Holes(-340, 300, -720, -420, -120),
                Friend("zarir", -300, Pose.Jump, 1.05f, -270).FacingRight().Feels(Feeling.Surprised),
                Lies(Coin, 400, -80, 620),
                Snail(800, .7f, -400, Feeling.Proud).Mirrored())),
            // Where she crept it shines, and he has dug beside it.
            ("snail proud", "On your way, Zarir. You were too fast!", View(Place.Forest, Mood.Evening, 1.5f, 100,
            [
                Friend("zarir", -640, Pose.Head, .95f, -230).Feels(Feeling.Shy),
                .. new Vector3[] { new(-420, -200, 110), new(-260, -240, 140), new(-60, -290, 180), new(180, -340, 220) }.Select(at => Lies(Coin, at.X, at.Y, at.Z)),
                Snail(480, 1.7f, -420, Feeling.Proud),
            ])),
            ("zarir laughs", "Ha, ha! Now I'll follow you!", View(Place.Forest, Mood.Night, 1.5f,
                Friend("zarir", -330, Pose.Crawl, 1.35f, -420).FacingRight(),
                Lies(Coin, -110, 160, 170),
                Lies(Coin, 130, -340, 170),
                Lies(Coin, 300, -300, 130),
                Snail(600, 1.15f, -400, Feeling.Laughs))));
    }
}
