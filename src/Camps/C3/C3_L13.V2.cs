/*
 * Gives the word activity two sets of pictures, handed to TellAndAsk as two lists beside the
 * words. Each list has five views in one order: stripes, spots, horn, shell, fence. A view is
 * found by its place alone, so a change of order must be made in both lists and in the words.
 */
namespace Kestova.Camps;

public sealed partial class C3_L13
{
    /// <summary>
    /// Some views hang on matching times. The balloon flies from 0.2 for 0.9 seconds, so at 1.1 it
    /// reaches the horn, and its leaving, the pop and 💥 all use that 1.1; change one and change
    /// all. In the second list the remainder i % 2 makes the four spots alternate between sizes 150
    /// and 110, and each starts 0.2 after the one before.
    /// </summary>
    public Node V2() => TellAndAsk(Words,
    [
        View(Place.Street, 1.2f, 0, 40, Pic("crossing", 70, -430, 1000), Friend("🦓", 90, Pose.Stand, 1.3f)),
        View(Place.Snow, 1.3f, -100, 40, Friend("🐆", 160, Pose.Sit, 1.25f),
            Pic("⛄", -150, -170, 380), BrownSpot(-170, -250, 46), BrownSpot(-100, -215, 40), BrownSpot(-205, -180, 36), BrownSpot(-120, -290, 38)),
        View(Place.Meadow, 1.4f, 100, 40,
            Pic("🦏", 100, -110, 580),
            Pic("🎈", -330, 20, 200).Moves(-110, 90, .2f, .9f).Leaves(1.1f).Sounds("fx:pop", 1.1f),
            Pic("💥", -75, 90, 190).Comes(1.1f).Leaves(1.7f)),
        View(Place.Beach, 1.3f, 0, 40, Friend("🐌", 125, Pose.Stand, 1.05f).FacingRight(), Friend("mouse", -150, Pose.Listen, .8f).Feels(Feeling.Surprised)),
        View(Place.Garden, 1.3f, 200, 40, Friend("🐇", 60, Pose.Stand, 1.1f, -300).Floating().Moves(60, -190, .5f, .5f), Fence(65, 640, 380))
    ],
    [
        // Everybody has lent what is his.
        View(Place.Snow, Mood.Day, 1.3f, Friend("🦓", 0, Pose.Cheer, 1.3f, -400), Friend("🐧", -330, Pose.Stand, 1, -400).Dressed("#FFFFFF", front: "crossing")),
        View(Place.Meadow, Mood.Day, 1.3f, [Friend("🐆", 40, Pose.Stand, 1.75f, -410), .. SideBySide(4, 190).Select((x, i) => BrownSpot(x - 400, 760 - i % 2 * 160, 150 - i % 2 * 40).Moves(x - 500, -330 + i % 2 * 90, .2f + i * .2f, .5f).Turns(360, .2f + i * .2f, .5f))]),
        View(Place.Party, Mood.Day, 1.3f, Pic("🦏", 60, -90, 760), Pic("🍩", -250, 700, 220).Moves(-205, 150, .3f, .7f), Pic("🍩", -260, 900, 220).Moves(-215, 230, 1, .6f)),
        View(Place.Garden, Mood.Rain, 1.3f, Friend("🐌", 60, Pose.Stand, 1.35f, -400), Friend("mouse", -290, Pose.Run, .9f, -400).Feels(Feeling.Laughs).Moves(60, -400, .5f, .8f).Leaves(1.4f)),
        View(Place.Meadow, Mood.Evening, 1.3f, Friend("🐇", 0, Pose.Stand, 1.15f, -270).Floating().Moves(0, -125, .3f, .4f), Fence(0, 820, 430)),
    ]);
}
