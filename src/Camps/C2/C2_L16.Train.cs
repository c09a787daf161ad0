/*
 * Sets the closing quiz in a dining car whose windows show different times of day, and ends it
 * with a train that leaves with the food. V8 builds each thing to find twice, at rest and in
 * motion, from local functions that share its position. Compartment frames the windows, and
 * AfterTheTrain makes the farewell with two calls of Wagon, whose motion is timed with the engine
 * and the fox.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// In the dining car it is morning, noon and evening at once. What is found goes by toy train, and Fox jumps in after it.
public sealed partial class C2_L16
{
    /// <summary>
    /// Moving the contents by (-x, -120) cancels the group's own position, so callers give page
    /// coordinates: bread at -520 in the window at -440 lies at -80 inside it and still appears at
    /// -520. The mask cuts off what sticks out, and the frame comes last to cover the cut edge.
    /// </summary>
    static Node Compartment(float x, Color sky, Color horizon, params IEnumerable<IPiece?> with) => AsOne(
        Group("window", x, 120, 370, 560, [new Mask { Radius = 50 }, Box(0, 0, 400, 600, 0, sky, horizon), AsOne(with).At(-x, -120)]),
        Box(x, 120, 384, 574, 56, Color.Clear).Edged(18, "#FFF3D6"));

    public Node V8()
    {
        static Node Mei(Pose pose) => Friend("mei", -440, pose, .85f, -230).Feels(Feeling.Yummy).Floating();
        static Node Jun(Pose pose) => Friend("jun", -45, pose, .8f, -230).Floating();
        static Node Grandpa(Pose pose) => Friend("grandpa", 350, pose, .8f, -230).Floating();
        static Node Panda(Pose pose) => Friend("panda", -800, pose, 1, -400).Looks(2, 9);
        static Node Sticks() => Pic("🥢", 790, 310, 290).Turned(10).Floating();
        // Whatever the size, the lower edge comes out near -165, close to the window's lower edge
        // at -160.
        static Node Food(Sprite thing, float x, float size = 170) => Pic(thing, x, -165 + size * .46f, size).Floating();
        // The food is spread in last, so it stands in front of the friend.
        static Node Window(float x, Sprite light, Color sky, Color horizon, Node friend, params IEnumerable<Node> food) =>
            Compartment(x, sky, horizon, [Pic(light, x + 100, 330, 130).Floating(), friend, .. food]);
        // The friend is passed in, so the resting and the playing window differ only in what Mei
        // does.
        static Node Morning(Node mei) => Window(-440, "🌞", "#FF9F7A", "#FFE9B8", mei, Food("🍞", -520), Food("🥛", -370));
        static Node Noon(Node jun) => Window(-45, "☀️", "#3FA9F5", "#CDEBFF", jun, Food("lunch-box", -45, 250));
        static Node Evening(Node grandpa) => Window(350, "🌙", "#172554", "#4A5C9E", grandpa, Food("🐟", 350, 230));
        // For the meals a whole window is exchanged for its playing copy. Grandma's compartment
        // belongs to the background, and only her bowl can be found. With the dumpling, both times
        // of .7 go together: it leaves just as the panda gets it.
        return Closing(new CardQuizPart().LooksFor(Place.Station,
            [
                Box(140, 60, 1800, 960, 90, "#E8475B", "#A82444"),
                Box(140, -215, 1800, 40, 0, "#FFD56A", "#D99A2B"),
                Compartment(745, "#8A5AB8", "#F7A8B8", Friend("grandma", 745, Pose.Think, .95f, -330).Feels(Feeling.Hungry).Floating()),
            ],
            [
                Playing("breakfast", -440, 110, 340, 500, Morning(Mei(Pose.Clap)), Morning(Mei(Pose.Eat).Gets("🍞", .1f))),
                Playing("lunch", -45, 110, 340, 500, Noon(Jun(Pose.Stand)), Noon(Jun(Pose.Cheer).Feels(Feeling.Laughs))),
                Playing("dinner", 350, 110, 340, 500, Evening(Grandpa(Pose.Stand)), Evening(Grandpa(Pose.Eat).Gets("🐟", .1f))),
                Playing("dumpling", -800, 230, 230, 230,
                    AsOne(Panda(Pose.Stand), Dumpling(-800, 225, 210)),
                    Panda(Pose.Mouth).Does(Pose.Eat, .7f).Gets("🥟", .7f),
                    Pic(Mouth, -800, 225, 210).Bobs(0, 130, .1f).Leaves(.7f)),
                Playing("bowl", 745, -70, 250, 190, Food("🥣", 745, 235), Food("🥣", 745, 235).Bobs(0, 60, .1f).Wobbles(12, .6f)),
                // She looks for them everywhere.
                Playing("chopsticks", 790, 310, 230, 190, Sticks(), Sticks().Bobs(0, 80, .1f).Wobbles(20, .6f)),
            ],
            ("Good morning! I have bread and milk for …", "breakfast"),
            ("It's soft, and there's meat in it.", "dumpling"),
            ("It's blue, and my rice is in it.", "bowl"),
            ("I open my box at school. It's …", "lunch"),
            ("Two thin friends hold my noodles.", "chopsticks"),
            ("The moon is up. We have fish for …", "dinner"),
            ("I get up, and I'm hungry. It's …", "breakfast"),
            ("Where are my chopsticks? I can't eat!", "chopsticks"),
            ("Do you like dumplings? Take one!", "dumpling"),
            ("The sun is high in the sky. It's …", "lunch")), Grows.Train)
            .Farewell(([("fox hungry", "Wait, dinner! I'm coming, too!")], AfterTheTrain()));
    }

    /// <summary>
    /// The fox arrives at .2 + 1.6 = 1.8 and eats from 1.9, before everything departs at 2.4.
    /// </summary>
    static Node AfterTheTrain() => View(new(Place.Station, Mood.Evening), 1.3f, 0, 60,
        Friend("fox", 900, Pose.Run, .85f).Moves(300, -190, .2f, 1.6f).Does(Pose.Eat, 1.9f).Gets("🥟", 1.9f).Moves(-2000, -190, 2.4f, 3),
        Pic("🚂", -640, -160, 400).Moves(-2900, -160, 2.4f, 3).Sounds("fx:roll", 2.4f),
        Wagon(-210, "🍚"),
        Wagon(300, "🥟"));

    /// <summary>
    /// Travels 2300 in 3 seconds from 2.4, like the fox's last move, so he keeps his place at the
    /// second wagon.
    /// </summary>
    static Node Wagon(float x, Sprite food) => Group("wagon", x, -220, 0, 0,
        Pic(food, -100, 150, 190),
        Pic(food, 110, 150, 190),
        Box(0, 0, 460, 190, 26, "#F2647A", "#C8405A"),
        Oval(-130, -100, 100, 100, "#3B4A66"),
        Oval(130, -100, 100, 100, "#3B4A66")).Moves(x - 2300, -220, 2.4f, 3);
}
