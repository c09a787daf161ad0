/*
 * Holds two games about the wind: V3 hangs up Bear's photos, and V5 lets the child catch what has
 * blown away. V3 takes its words from the lesson's Words and pairs them by position with photos,
 * sentences and larger scenes. V5 pairs by name instead: a flying thing and the friend who lost it
 * share one string. Both use King, SailingBoat and other helpers from the rest of the class, and
 * both rely on later pieces lying over earlier ones.
 */
using static Kestova.Camps.OnTheGround;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Bear takes photos in the wind, and whoever has lost something gets it back.
public sealed partial class C2_L22
{
    /// <summary>
    /// The six rows follow the order of Words: blow, up, down, river, bridge, boat. Whoever moves a
    /// word there has to move its row here, or a photo hangs beside the wrong word. A row is the
    /// photo, a sentence, and the scene that goes with it. Times inside a scene are start and
    /// length, so the four ducks set off at .2, .4, .6 and .8. They land in turn at -270 and -40,
    /// which keeps them from lying in one line.
    /// </summary>
    public Node V3() => PhotoWall("bear", Place.Park, Words,
        (FromNear(View(new(Place.Hills), 1.5f, 200, 40,
            Pic("blowing-cloud", -110, -10, 390).Bobs(30, 0, .2f).Bobs(30, 0, 1),
            Friend("fox", 240, Pose.Fly, .72f, -330).FacingRight().Turned(-24).Wears(Clothes.Scarf).Feels(Feeling.Surprised).Floating().Wobbles(6, .2f).Wobbles(6, 1),
            Pic("🍃", 30, -260, 110).Floating().Turned(30))),
            "Now Fox blows, and the wind runs away!", View(new(Place.Hills), 1.5f, 200, 40,
                Friend("fox", -430, Pose.Shout, 1.35f, -430).FacingRight(), Pic("💨", -60, 30, 330).Floating().Mirrored().Comes(.4f), Pic("blowing-cloud", 300, 130, 620).Floating().Moves(560, 230, .6f, 1.5f))),
        // He is too late.
        (FromNear(View(new(Place.Hills), 1.7f, 0, -330,
            Friend("fox", 70, Pose.PointUp, .52f, -400).Feels(Feeling.Surprised).Looks(0, 9),
            Pic("🎩", 70, -90, 230).Floating().Moves(100, 60, .2f, 1.2f).Turns(16, .2f, 1.2f))),
            "Up, up, up! Now the moon has a hat.", View(new(Place.Hills, Mood.Night), 1.45f, 0, -200,
                Pic("🌝", 0, -30, 660).Floating(), Pic("🎩", 0, -500, 430).Floating().Moves(0, 350, .2f, .8f))),
        // There is enough for a bath.
        (FromNear(View(new(Place.Park, Mood.Rain), 1.5f, -260, 40,
            Friend("fox", -90, Pose.Shoulders, .74f, -380).Feels(Feeling.Sad),
            Friend("🦆", 285, Pose.Cheer, .5f, -190).Floating(),
            Pic("☂️", 200, -250, 400).Turned(180).Floating(),
            AsOne(SideBySide(4, 150).Select((x, i) => Pic("💧", 70 + x, 150, 125).Floating().Moves(70 + x, i % 2 * 90 - 20, .1f, .6f))))),
            "Down, down, down! Now it's raining ducks.", View(new(Place.Park, Mood.Rain), 1.4f, -260, 40,
                Friend("fox", 0, Pose.Shoulders, 1.2f, -430).Feels(Feeling.Surprised), AsOne(new[] { -640f, -330, 330, 640 }.Select((x, i) => Pic("🦆", x, 640, 330).Floating().Moves(x, -270 + i % 2 * 230, .2f + i * .2f, .7f))))),
        (FromNear(OnTheRiver(Mood.Day, Color.White, 20,
            Near("sofa", 70, -200, 620),
            Friend("🐸", 70, Pose.Read, .82f, -390).Feels(Feeling.Content),
            Stretched("scenery/sea", 0, -530, 1980, 440),
            Pic("🐟", 310, -60, 130).Floating().Bobs(0, 50, .3f))),
            "The fish want to read, too.", OnTheRiver(Mood.Evening, "#F5B8C4", 20,
                Friend("🐸", 0, Pose.Read, 1.25f, -430).Feels(Feeling.Surprised), Stretched("scenery/sea", 0, -530, 1980, 440).Lit("#F5B8C4"),
                Pic("🐟", -900, 0, 400).Floating().Mirrored().Moves(-520, 30, .2f, .8f), Pic("🐠", 900, 130, 400).Floating().Moves(520, 130, .4f, .8f))),
        (FromNear(View(new(Place.River), 1.5f, 0, 160,
            Stretched("scenery/sea", 0, -420, 1980, 500),
            Friend("fox", -60, Pose.Walk, .56f, -245).FacingRight().Moves(60, -235, .1f, 1),
            Near("stone bridge", 70, -430, 860))),
            "Baa! Three sheep go over it, too.", View(new(Place.River), 1.5f, 0, 160,
                Stretched("scenery/sea", 0, -480, 1980, 500), AsOne(SideBySide(3, 330).Select(x => Friend("🐑", x, Pose.Walk, .75f, -90).Floating())).Moves(-160, 0, .2f, 2), Near("stone bridge", 0, -330, 1500))),
        // A duck has it on a string.
        (FromNear(OnTheRiver(Mood.Evening, "#F5B8C4", 20,
            Group("boat", 170, -80, 0, 0, SailingBoat(0, 0, 470), Friend("mouse", -90, Pose.Wave, .62f, -160)).Floating().Wobbles(5, .2f, .4f),
            Stroke("M 0 0 Q 60 40 130 10", 9, "#FFF3DC").At(-110, -190),
            Friend("🦆", -170, Pose.Stand, .5f, -300),
            Stretched("scenery/sea", 0, -480, 1980, 440).Lit("#F5B8C4"))),
            "Bear wants a boat, too. Oh, it's wet!", OnTheRiver(Mood.Day, Color.White, 20,
                AsOne(SailingBoat(260, 60, 760), Friend("bear", -230, Pose.Shoulders, 1.1f, -330).Feels(Feeling.Surprised).Floating()).Moves(0, -90, .3f, 1), Stretched("scenery/sea", 0, -500, 1980, 520))));

    /// <summary>
    /// The friends keep their x between the two pictures where they stay on the spot, as Fox does
    /// at -90, so that only pose and clothes seem to change. Pip goes from -330 to -170 because her
    /// balloon lifts her, and Mouse moves from 800 to 770 to lie on her leaf.
    /// </summary>
    public Node V5()
    {
        // Puts the CaughtFor, the sad picture and the happy one into one node. The happy one goes
        // through Later, so the two do not stand there together from the beginning. The thing has
        // to be spelt exactly like the first string of its entry in the list.
        static Node Lost(string thing, Node without, Node with) => AsOne(new CaughtFor { Thing = thing }, without, Later(with));
        // Gives the losers one common look, a slight lean and a worried gaze upwards, over
        // whatever pose they came with. It changes the node it gets and hands it on.
        static Node InTheWind(Node who) => who.Turned(7).Feels(Feeling.Worried).Looks(4, 9);

        // The five names come back in the five calls of Lost below, in another order, which does
        // no harm because they are matched by name. The order of the entries is a different
        // matter: the fifth sentence begins with "Now", so it should not come first. Cloud and
        // meadow are laid down before the friends and the flowers after them, so the flowers cover
        // their feet.
        return Catch(
        [
            new("hat", "🎩", "", "The wind is blowing! Catch the king's hat!"),
            new("scarf", "🧣", "", "Fox is cold. Catch his scarf!"),
            new("umbrella", "☂️", "", "Oh no, the umbrella! Catch it!"),
            new("balloon", "🎈", "", "Catch Pip's balloon!"),
            new("leaf", "🍁", "", "Now catch the red leaf!"),
        ]).Lying(AsOne(
            Landscape(new(Place.Meadow), 1.5f, -200, 60),
            Pic("blowing-cloud", -730, 200, 440).Bobs(40, 0, 1).Bobs(40, 0, 3).Bobs(40, 0, 5),
            Lost("scarf",
                InTheWind(Friend("fox", -90, Pose.Shoulders, .72f, -350)),
                Friend("fox", -90, Pose.Dance, .72f, -350).Wears(Clothes.Scarf).Feels(Feeling.Happy)),
            // She is up and away.
            Lost("balloon",
                InTheWind(Friend("pip", 500, Pose.PointUp, .68f, -330)),
                AsOne(Pic("🎈", 560, 210, 270).Floating(), Friend("pip", 500, Pose.PointUp, .68f, -170).Feels(Feeling.Laughs).Floating()).Bobs(0, 40, .5f, .6f).Bobs(0, 40, 2, .6f)),
            Lost("hat",
                InTheWind(King(-400, Pose.Head, .74f, -430)),
                King(-400, Pose.Cheer, .74f, -430, "top hat").Feels(Feeling.Proud)),
            Lost("umbrella",
                InTheWind(Friend("🐸", 190, Pose.Shrug, .78f, -450)),
                AsOne(Pic("☂️", 190, 90, 380).Floating(), Friend("🐸", 190, Pose.Hold, .78f, -450).Feels(Feeling.Happy))),
            // It's a bed.
            Lost("leaf",
                InTheWind(Friend("mouse", 800, Pose.Beg, .72f, -420)),
                AsOne(Pic("🍁", 770, -290, 440).Floating(), Friend("mouse", 770, Pose.Sleep, .7f, -330).Floating(), Pic("💤", 880, -90, 130).Floating())),
            Near("wildflowers", -760, -430, 620).Turned(-10),
            Near("wildflowers", 560, -470, 560).Turned(-10)));
    }
}
