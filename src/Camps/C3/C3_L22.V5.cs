/*
 * Tells a picture story in eight views: one without words, then seven that each pair a speaker and
 * mood with a spoken line. V5 hands them to TalkInPictures in the order of the story and keeps no
 * state of its own. Two things have to move along together from view to view: the bear's
 * roundness, which grows from 0 to 1, and what is left of the pie, which shrinks from whole to
 * crumbs.
 */
namespace Kestova.Camps;

// While Rabbit runs to the house, the pie gets smaller, and Bear gets rounder.
public sealed partial class C3_L22
{
    public Node V5()
    {
        // `full` goes to Round: 0 is the hungry bear and 1 the one who has eaten everything. The
        // helper cannot put anything in his paws, so the view where he eats the pie builds him
        // with Friend and rounds him by .15 itself.
        static Node Bear(float x, Pose pose, float size, float y, float full, Feeling feels) => Friend("bear", x, pose, size, y).Round(full).Feels(feels);

        // The wordless view shows the end of the story, so its .9 stands outside the rising row 0,
        // .15, .35, .6, .8, .85, 1. A view put in between needs a value between its neighbours and
        // a pie no bigger than the one before.
        return TalkInPictures(
            View(Place.Garden, Mood.Evening, 1.4f,
                Bear(120, Pose.Lie, 1.5f, -400, .9f, Feeling.Content),
                Friend("mouse", 60, Pose.Sleep, .7f, 60).Floating(),
                Friend("rabbit", -560, Pose.Laugh, 1.1f, -400).FacingRight()),
            ("bear hungry", "I'm hungry! Where is my fork?", View(Place.Garden, 1.4f, 100,
                Bear(140, Pose.Shrug, 1.3f, -330, 0, Feeling.Hungry).Looks(-6, -8),
                Table(140, -330, 1150),
                Pic(Pie, 140, -120, 390),
                Friend("rabbit", -650, Pose.Listen, 1, -400).FacingRight())),
            // Behind her back he has begun.
            ("rabbit happy", "Here you are.", View(Place.Garden, 1.5f, -200,
                Friend("bear", 480, Pose.Eat, .9f, -200, Pie).Round(.15f).Feels(Feeling.Chews),
                Table(480, -210, 820),
                Pic("most of the pie", 480, -50, 240),
                Friend("rabbit", -330, Pose.Hold, 1.5f, -480, Fork).FacingRight())),
            ("bear chews", "Thank you! And where is my plate?", View(Place.Garden, 1.6f, 200,
                Near("cottage", -640, 120, 560),
                Friend("rabbit", -480, Pose.Run, .5f, -150).AtIt(),
                Bear(190, Pose.Ask, 1.5f, -480, .35f, Feeling.Chews),
                Table(190, -420, 1250),
                Pic("half the pie", 500, -150, 400))),
            ("rabbit tired", "Here it is!", View(Place.Garden, 1.6f, -300,
                Friend("rabbit", -380, Pose.Hold, 1.35f, -450, Plate).FacingRight(),
                Pic("💦", -130, 260, 150),
                Bear(400, Pose.Mouth, 1.25f, -330, .6f, Feeling.Shy).Looks(6, 8),
                Table(400, -340, 1000),
                Pic("crumbs", 400, -110, 260))),
            ("bear chews", "Thank you! And where is the pie?", View(Place.Garden, Mood.Evening, 1.7f, 0, 40,
                Bear(0, Pose.PointUp, 1.45f, -440, .8f, Feeling.Chews).Looks(6, 10),
                Table(0, -420, 1500),
                Pic("crumbs", 0, -200, 400),
                Friend("🐦", -640, Pose.Stand, .8f, -190).Feels(Feeling.Surprised))),
            ("rabbit angry", "The pie? Look at your napkin, Bear!", View(Place.Garden, Mood.Evening, 1.8f, 260, 40,
                Friend("rabbit", -520, Pose.Point, 1.3f, -450).FacingRight().Feels(Feeling.Angry),
                Bear(330, Pose.Stand, 1.6f, -520, .85f, Feeling.Surprised).Looks(0, -10),
                Pic("napkin with a cherry", 330, -170, 520))),
            ("bear shy", "Oh! The pie is in my tummy. It was so good!", View(Place.Garden, Mood.Evening, 1.6f,
                Bear(150, Pose.SitOnTheGround, 1.5f, -420, 1, Feeling.Shy),
                Friend("mouse", -420, Pose.Eat, 1, -410, "🍒").FacingRight().Feels(Feeling.Yummy),
                Friend("rabbit", 700, Pose.Laugh, 1, -390))));
    }
}
