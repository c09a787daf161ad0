/*
 * Pairs the four lines of the song with the pictures shown for them. Chick, SaysNo and Grass come
 * from the rest of the class, and the chick is in each picture while the animals she asks change
 * around her.
 */
namespace Kestova.Camps;

// The chick's song: it begins to rain, and only one umbrella is warm.
public sealed partial class C3_L03
{


    /// <summary>
    /// The times within a picture have to fit each other. In the last one her run starts at .4 and
    /// takes 1.3, so she arrives at 1.7, cheers at 1.8 and gets her heart at 2. Cat and umbrella
    /// share a group, so one Moves takes both away.
    /// </summary>
    public Node V3() => Song(new C3_L03_V3(), "pip", "hopscotch",
        // She is right behind it.
        ("Where is my mum? Where can she be?", View(Place.Farm, 1.3f, -200, 60,
            Friend("🐔", -520, Pose.Stand, 1.7f, -240).FacingRight().Floating().Moves(500, -240, .3f, 3.2f),
            Near("fence", -560, -230, 1150),
            Near("fence", 560, -230, 1150),
            Chick(0, Pose.Think, 1.35f, -190).Looks(-8, -4).Looks(8, -4, 1.6f),
            Grass(-60, -370, 1900))),
        ("Are you my mum? No, moo, not me!", View(Place.River, 1.5f, 200, 60,
            SaysNo(Group("cow", 330, -300, 0, 0,
                Friend("🐄", 30, Pose.Stand, 2.2f, -460),
                Chick(-215, Pose.Cheer, .62f, 520).Floating().Feels(Feeling.Worried, 2)), 2),
            Near("reeds", -760, -260, 520))),
        // And the umbrella goes with her.
        ("Are you my mum? Meow, not me!", View(Place.Garden, Mood.Rain, 1.5f, -200, 100,
            Chick(-330, Pose.Wave, .85f, -380).Feels(Feeling.Sad, 1.8f),
            Pic("💧", -440, 20, 90).Comes(2.2f),
            Pic("💧", -230, 50, 110).Comes(2.4f),
            Group("cat", 0, 0, 0, 0,
                Friend("🐈", 130, Pose.Stand, 1.55f, -400).Mirrored(),
                Pic("☂️", -20, 130, 880).Floating()).Moves(1500, 0, 1.5f, 2.2f))),
        ("Cluck, cluck, little chick, come to me!", View(Place.Farm, Mood.Rain, 1.5f, -260, 100,
            Pic("🌈", -500, 260, 760).Comes(2.4f),
            Friend("🐔", 230, Pose.Cheer, 1.8f, -430),
            Chick(-900, Pose.Run, .75f, -385).Moves(-190, -385, .4f, 1.3f).Does(Pose.Cheer, 1.8f),

            Pic("💛", -190, 290, 180).Comes(2),
            Grass(0, -390, 1500))));
}
