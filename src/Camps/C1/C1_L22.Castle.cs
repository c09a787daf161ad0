using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Around the castle somebody comes with every word.
public sealed partial class C1_L22
{
    public Node V7()
    {
        var said = Words.Retold(
            "Pig is asleep in the garden.",
            "The queen is waving to you.",
            "Robot is sweeping the path.",
            "One sock is still wet.",
            "The train is going round the castle.");
        Node[] come =
        [
            AsOne(Friend(pig, -240, Pose.Stand, .95f, -530).Feels(Feeling.Asleep), Near("roses", -240, -370, 440)),
            Friend(queen, 195, Pose.Wave, .58f, -400),
            Friend("robot", 560, Pose.Sweep, .85f, -400),
            Group("wet sock", -640, 40, 300, 360, Pic(sock, 0, 20, 300), Pic("💧", 20, -180, 90)),
            Pic("🚂", 800, -110, 330),
        ];
        int[] asked = [1, 4, 2, 0, 3];
        var scene = ReadTheCard([.. asked.Select(i => (said[i], come[i]))],
            Landscape(new(Place.Castle, Mood.Evening), 1.5f, 300, 190),
            Near("tracks", 1180, -255, 1000),
            Near("oak", -880, 130, 1100),
            Plank(-330, -40, 34, 580),
            Cord(Color.White, 8, new(-900, 230), new(-640, 190), new(-330, 230)));
        scene["mei"].Destroy();
        return scene;
    }
}
