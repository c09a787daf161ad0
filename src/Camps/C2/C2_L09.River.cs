/*
 * Builds a listening game by a river, in which the child finds the animal that a question asks
 * for. LooksFor receives the landscape, then the animals that can be found, then the questions. A
 * question and its animal are tied together only by a name such as "fish", so both places must
 * spell it alike. Each animal is made twice by a local function, once at rest and once in motion.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Whoever is found by the river shows how they go.
public sealed partial class C2_L09
{
    public Node V5()
    {
        static Node Bird(Pose pose) => Friend("🐦", -290, pose, .75f, 195);
        static Node Monkey(Pose pose) => Friend("🐒", 620, pose, .85f, 60);
        // The fish has no second pose, so only its path shows the swimming: left to -330 by .5, on
        // to -560 by .9, and back at -60 by 1.3.
        static Node Fish() => Friend("🐠", -60, Pose.Stand, .8f, -345);
        static Node Rabbit(Pose pose) => Friend("🐇", 170, pose, .9f, -60);
        static Node Dog(Pose pose) => Friend("🐕", -620, pose, 1.05f, -130).FacingRight();
        // Slowness is in the numbers: 40 units in a time of 2, where the dog covers 390 in .6.
        static Node Snail(float x) => Friend("🐌", x, Pose.Stand, .75f, -290);
        return new CardQuizPart().LooksFor(Place.River,
            [
                Landscape(new(Place.River), 1.4f, 0, 160),
                Hill(170, -210), Hill(-640, -290),
                Stroke("M 1000 20 C 800 -20 600 30 330 0", 62, "#9A6A4C", "#6E4434").At(0, 50),
                Stroke("M -1000 0 C -700 40 -500 -20 -160 10", 40, "#9A6A4C", "#6E4434").At(0, 185),
                Near("bough", -760, 350, 760), Near("crown", 900, 330, 900),
                Water(-160, "#3D9BE0C0"),
                // Snail has taken a ship.
                Stroke("M 380 0 C 520 20 740 -10 900 10", 74, "#A9744D", "#7A4E34").At(0, -300),
            ],
            [
                Playing("bird", -290, 310, 250, 250, Bird(Pose.Stand), Bird(Pose.Fly).Loops(170)),
                Playing("monkey", 620, 200, 300, 300, Monkey(Pose.Sit), Monkey(Pose.Laugh).Moves(620, 260, .1f, .6f).Wobbles(10, 1)),
                Playing("fish", -60, -250, 260, 200, Fish(), Fish().Moves(-330, -330, .1f, .4f).Moves(-560, -345, .5f, .4f).Moves(-60, -345, 1, .3f)),
                Playing("rabbit", 170, 60, 260, 250, Rabbit(Pose.Stand), Hops(Rabbit(Pose.Jump), 3, 110)),
                Playing("dog", -620, 20, 330, 300, Dog(Pose.Stand), Dog(Pose.Run).AtIt().Moves(-230, -130, .1f, .6f).Moves(-620, -130, 1, .5f)),
                // It really moves.
                Playing("snail", 640, -190, 300, 230, Snail(640), Snail(640).Moves(600, -290, .1f, 2)),
            ],
            ("Who climbs up the tree?", "monkey"),
            ("Who swims in the river?", "fish"),
            ("Who hops in the grass?", "rabbit"),
            ("Who runs and says woof?", "dog"),
            ("Who is very, very slow?", "snail"),
            ("Who flies in the sky?", "bird"));

        // The path is drawn about its own origin, 840 wide and 190 high with the flat side at 0,
        // so one shape serves both hills.
        static Node Hill(float x, float y) => Cut("M -420 0 Q -260 -190 0 -190 Q 260 -190 420 0 Z", 0, "#A6E27F", "#6DBB4C").At(x, y);
    }
}
