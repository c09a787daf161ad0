/*
 * Builds the lake at sunset for V6, pairing five sentences with what they call out on the water.
 * ReadTheCard gets the pairs and the backdrop with the boat, and the boat's front is added after
 * it.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// At sunset the words call everybody out on the lake.
public sealed partial class C2_L18
{
    public Node V6()
    {
        // Both drawings of the boat share these numbers, so they stay in line. Grandma at 70 and
        // Jun at 340 have numbers of their own and must be moved with it.
        const float boatX = 190, boatY = -275, boat = 860;
        // Sentences are taken by position below: swan is last here, so it is read[4], though its
        // pair comes second. Inserting one shifts the indices after it.
        Word[] read = Words.Saying(
            ("park", "We have a nice park."),
            ("chess", "The bird is good at chess."),
            ("fan", "Open the fan! It's so hot!"),
            ("tea", "Here you are! Hot tea for you."),
            ("swan", "The swan has a long white neck."));
        var scene = ReadTheCard(
        [
            (read[0], Group("island", -400, 0, 420, 330, Oval(0, -125, 430, 90, "#8FD06A", "#4E9A48"), Pic("🌳", 50, 20, 300), Pic("bench", -70, -70, 190))),
            (read[4], Pic("🦢", 1200, -200, 350).Floating().Moves(815, -200, .1f, 1.4f)),
            (read[1], Group("raft", 600, 100, 260, 260, Plank(0, -100, 260, 46), Pic("chessboard", 45, -5, 180), Pic("🐦", -85, -20, 120))),
            (read[2], Group("grandma", 70, -80, 260, 400, Friend("grandma", 0, Pose.Hold, .6f, -215).Feels(Feeling.Content), Pic("🪭", -130, 20, 190).Floating().Wobbles(16, .2f).Wobbles(16, 1))),
            (read[3], Friend("jun", 340, Pose.Drink, .62f, -305, "🍵")),
        ],
            Landscape(new(Place.Hills, Mood.Evening), 1.3f, 0, 160),
            Flat("water", 0, -270, 2000, 600, "#3D6FC4"),
            Plank(-790, Ground - 25, 480, 56),
            Box(-600, Ground - 130, 34, 190, 8, "#8A5A3C", "#5E3B28"),
            Near("rowing boat", boatX, boatY, boat));
        // They sit behind its side.
        scene.Add(Near("rowing boat front", boatX, boatY, boat));
        return scene;
    }
}
