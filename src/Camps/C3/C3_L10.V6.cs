/*
 * Builds a conversation in pictures about Fox's missing shoes, in which Snail turns out to live in
 * one of them. TalkInPictures gets an opening picture without words, and then eight entries of
 * speaker with mood, line and picture, in the order of the talk. The shoe, the falling sand and
 * the pictures around them come from helpers shared with the other scenes of the class.
 */
namespace Kestova.Camps;

public sealed partial class C3_L10
{
    // Somebody has moved in.
    public Node V6()
    {
        // Within this method it takes the place of the class's own Snail: it stands unless told
        // otherwise, and has neither the laughing face nor the call to Meant. Moods are therefore
        // added where they are needed.
        static Node Snail(float x, float y, float size, Pose pose = Pose.Stand) => Friend("snail", x, pose, size, y);
        // What sits in a shoe is placed by the coordinates of the picture, not of the shoe: with
        // the shoe at 700, -190 the snail is at 680, -130, so both have to be moved together.
        // Order hides things: the slide is drawn after the shoes beneath it, and the last heap
        // after the sleeping snail.
        return TalkInPictures(
            View(Place.Park, Mood.Night, 1.4f, -200,
                Pic("🌕", -560, 330, 240),
                Pic(TheSand, 420, -260, 620),
                Snail(420, -180, .8f, Pose.Sleep),
                Pic("💤", 640, 60, 170),
                InSocks(Friend("fox", -420, Pose.Cheer, 1.1f, -400)),
                Shoe(-130, -370, 210)),
            ("pip happy", "Fox, can you swing?", View(Place.Park, 1.3f, 100, 60,
                Slide(760, 60, 520),
                InTheShoe(700, -190, 150, Pic("snail stands", 680, -130, 120)),
                Swing(100, 60, 900),
                Friend("pip", -160, Pose.Push, 1, -400).FacingRight().AtIt(),
                InSocks(Friend("fox", -680, Pose.Clap, 1.15f, -400)))),
            ("fox laughs", "Yes, I can! Up, up, up! Whee!", View(Place.Park, 1.7f, 0, -370,
                Cord("#8A93A6", 16, new(-230, 700), new(-150, -180)),
                Cord("#8A93A6", 16, new(330, 700), new(250, -180)),
                Box(50, -190, 480, 46, 20, "#5AA0F2", "#2F6FC4"),
                InSocks(Friend("fox", 50, Pose.Sit, 1.25f, -350)).Feels(Feeling.Laughs),
                Pic("red bird flies", -620, 200, 260),
                AsOne(Enumerable.Range(0, 7).Select(i => Pic(TheSand, 40 + i * 53 % 120, -400, 80).Moves(60 + i * 53 % 120, -640, i * .3f, .5f))))),
            ("pip surprised", "Where are your shoes?", View(Place.Park, 1.9f, 200, 300,
                Friend("pip", -480, Pose.Point, 1.5f, -560).FacingRight().Looks(8, 2),
                InSocks(Friend("fox", 400, Pose.Shrug, 1.4f, -360)))),
            ("fox happy", "They are under the slide.", View(Place.Park, 1.8f, -200,
                Shoe(60, -350, 280),
                InTheShoe(340, -350, 300, Snail(300, -320, .45f)),
                Slide(160, 160, 1500),
                InSocks(Friend("fox", -600, Pose.Point, 1.2f, -440)).FacingRight())),
            ("pip surprised", "Oh! Who is that in your shoe?", View(Place.Park, 2, 0, 400,
                InTheShoe(330, -60, 900, Snail(190, 30, 1.1f).Looks(-6, 0)),
                Friend("pip", -520, Pose.Kneel, 1.6f, -480).FacingRight().Feels(Feeling.Surprised))),
            ("snail happy", "It's me! I like my new house!", View(Place.Park, Mood.Evening, 2.2f, -200, 400,
                InTheShoe(60, -140, 1300, Snail(-140, 0, 1.5f, Pose.Cheer)),
                Pic("🌷", 620, -160, 330),
                Pic("🪟", 330, -170, 210))),
            ("fox worried", "But there is sand in it!", View(Place.Park, Mood.Evening, 1.5f, 200,
                InSocks(Friend("fox", -340, Pose.PointUp, 1.5f, -560)).FacingRight().Feels(Feeling.Surprised),
                EmptiedShoe(120, 290, 500),
                Trickles(12, new(230, 150), new(290, -130)),
                Pic(TheSand, 360, -260, 620).Grows(.4f, 0, .01f).Grows(1, .2f, 1.2f),
                Friend("snail", 360, Pose.Cheer, .7f, 60).Floating().Moves(360, -170, .3f, .5f).Feels(Feeling.Surprised))),
            ("snail tired", "I know. It's my bed!", View(Place.Park, Mood.Night, 2, 100, 300,
                Pic("🌕", -600, 300, 260),
                Snail(60, -130, 1.3f, Pose.Sleep),
                Pic(TheSand, 60, -300, 1400),
                Pic("💤", 430, 260, 200))));
    }
}
