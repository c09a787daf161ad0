/*
 * Builds a talk of six pages in the snow, where car parts come to light one after the other. V6
 * keeps speaker, line and page together in one table, makes a turn from each row, and gives the
 * pages to Scene in the same order. One more page without a line, named EndFrame, follows them.
 * Warm dresses the friends, and Drift lays snow over whatever is listed before it, which is how
 * things look half buried.
 */
namespace Kestova.Camps;

// What the snow has hidden.
public sealed partial class C1_L15
{
    /// <summary>
    /// On the fifth page the car without wheels leaves at 1.3, and the whole car comes at 1.3 with
    /// the same place and size, so it seems to get its wheels. Change both together.
    /// </summary>
    public Node V6()
    {
        (string Who, string Line, Node Page)[] talk =
        [
            ("fox effort", "What's in the basket?", View(Place.Snow, Mood.Day, 1.3f,
                Warm(Friend("pip", 640, Pose.Think, 1.05f, -380)).Looks(-8, -2),
                Warm(Friend("fox", -380, Pose.Pull, 1.35f, -440)).FacingRight().AtIt().Feels(Feeling.Effort),
                Pic(Basket, 120, -110, 620).Floating().Wobbles(6, .3f).Wobbles(6, 1.1f),
                Drift(140, -385, 1100))),
            // It has taken her along.
            ("pip surprised", "A wheel! I see a big wheel!", View(Place.Snow, Mood.Day, 1.3f,
                Warm(Friend("pip", -190, Pose.Run, .8f, 90)).FacingRight().Feels(Feeling.Surprised).Floating(),
                Pic(Wheel, -190, -150, 580).Floating().Turns(-500, 0, 5),
                Warm(Friend("fox", 480, Pose.Run, 1.2f, -400)).FacingRight().AtIt().Feels(Feeling.Scared),
                Drift(-190, -430, 1000))),
            ("fox worried", "Ouch! And what's in this box?", View(Place.Snow, Mood.Day, 1.3f,
                Pic(Wheel, -560, -60, 560).Turned(20).Floating(),
                Warm(Friend("fox", -330, Pose.SitOnTheGround, 1.35f, -420)).FacingRight().Looks(8, 3),
                Pic("📦", 420, -110, 680).Floating().Wobbles(5, .5f).Wobbles(5, 1.2f),
                Drift(430, -370, 1100),
                Friend("🐦", 420, Pose.Stand, .8f, 160).Floating())),
            ("pip surprised", "A red car! It has no wheels.", View(Place.Snow, Mood.Evening, 1.3f,
                Warm(Friend("pip", -620, Pose.Ears, 1.25f, -460)).Feels(Feeling.Surprised).Looks(8, -2),
                Friend("🐁", 60, Pose.Cheer, 1.1f, 10).Floating(),
                Pic("car without wheels", 160, -130, 1150).Floating(),
                Drift(180, -345, 1500))),
            ("fox", "Put the wheels on the car!", View(Place.Snow, Mood.Evening, 1.3f,
                Pic("car without wheels", 300, -130, 1150).Floating().Leaves(1.3f),
                Pic("scenery/car", 300, -130, 1150).Floating().Comes(1.3f),
                Drift(250, -465, 1500),
                Warm(Friend("fox", -560, Pose.Push, 1.3f, -440)).FacingRight().AtIt(),
                Warm(Friend("pip", 300, Pose.Cheer, .8f, 60)))),
            ("pip happy", "Yes! Let's build it for the robot!", View(Place.Snow, Mood.Night, 1.3f,
                Pic("soft light", 60, 40, 1500),
                Pic("robot's head", 60, 120, 420),
                Pic("scenery/car front", 0, -170, 1150).Floating(),
                Drift(0, -475, 1500),
                Warm(Friend("pip", -700, Pose.Cheer, 1.2f, -430)).FacingRight(),
                Warm(Friend("fox", 720, Pose.Clap, 1.15f, -430)).Looks(-8))),
        ];
        // Only the first word of Who names the speaker: "fox effort" becomes "fox". The second
        // word isn't used here, as the faces are set on the pages.
        var part = new TalkPart { talks = [.. talk.Select(said => Turn((said.Who.Split(' ')[0], said.Line)))] };
        // Pairs each turn with its row. Two lines end in a question mark, the one about the basket
        // and the one about the box, and what moves on those pages goes on playing.
        foreach (var (turn, said) in part.talks.Zip(talk)) turn.keepPlaying = said.Line.EndsWith('?');
        // The extra page is hidden and stands last, so the indexes of the six talking pages match
        // their turns.
        return Scene(part, [.. talk.Select(said => said.Page), Later("EndFrame", View(Place.Snow, Mood.Night, 1.3f,
            Pic("snowman", 60, 120, 560),
            Pic("scenery/car front", 0, -170, 1150).Floating(),
            Drift(0, -475, 1500)))]);
    }

    /// <summary>
    /// Adds to the friend it gets and hands it back, so more calls can follow.
    /// </summary>
    static Node Warm(Node friend) => friend.Wears(Clothes.Scarf | Clothes.Gloves);

    /// <summary>
    /// Place it after what it should bury. What is listed later, like the bird on the box, stands
    /// free of it.
    /// </summary>
    static Node Drift(float x, float y, float width) => Pic("snowdrift", x, y, width);
}
