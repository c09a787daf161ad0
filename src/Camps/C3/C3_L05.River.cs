namespace Kestova.Camps;

// Whoever is found does it again, and better.
public sealed partial class C3_L05
{
    public Node V5()
    {
        static Node Rider(float x) => Friend("jun", x, Pose.RideABike, .56f, 108).FacingRight().AtIt();
        static Node Swimmer() => Friend("fox", 10, Pose.Swim, .85f, -240).AtIt();
        static Node Climber() => Friend("panda", 780, Pose.Climb, .7f, -190);
        static Node Runner() => Friend("mei", -640, Pose.Run, .95f, -370).FacingRight().AtIt();
        static Node Jumper() => Friend("rabbit", 200, Pose.Jump, .55f, 110).AtIt();
        static Node Carrier() => AsOne(Carrying("mouse", .62f, -375, 480), Pic("🪨", 480, 0, 270).Floating());
        return new CardQuizPart().LooksFor(Place.River,
            [
                Landscape(new(Place.River), 1.35f, -200, 100),
                Near("stone bridge", -400, -40, 900),
                Pic("🌳", 800, 60, 820),
                Friend("🐑", 200, Pose.Sleep, .5f, 0),
            ],
            [
                Spot("ride", -420, 260, 330, 330,
                    Rider(-420),
                    Rider(-420).Moves(-120, 80, .1f, .5f).Moves(-420, 108, .9f, .6f),
                    Friend("🦆", -250, Pose.Fly, .45f, 140).Moves(-100, 800, .1f, .8f)).Nearer(1.4f),
                Spot("jump", 200, 240, 230, 280,
                    Jumper(),
                    Jumper().Bobs(0, 170, .1f, .4f).Bobs(0, 170, 1, .4f)).Nearer(1.4f),
                Spot("climb", 780, 40, 260, 420,
                    Climber(),
                    Climber().Moves(780, -20, .1f, .8f),
                    Pic("🍎", 640, 240, 110).Floating().Moves(640, -330, .6f, .5f)).Nearer(1.4f),
                Spot("swim", 10, -160, 430, 200,
                    Swimmer(),
                    Swimmer().Moves(190, -240, .1f, .8f).Moves(10, -240, 1, .8f),
                    Pic("💦", -130, -40, 170).Comes(.2f).Leaves(1.4f)).Nearer(1.4f),
                Spot("run", -640, -150, 320, 400,
                    Runner(),
                    Runner().Moves(-330, -370, .1f, .6f).Moves(-640, -370, .9f, .6f),
                    Pic("💨", -820, -230, 170).Mirrored().Floating().Comes(.1f).Leaves(1.4f)).Nearer(1.4f),
                Spot("strong", 480, -130, 280, 430,
                    Carrier(),
                    Carrier(),
                    Friend("bear", 480, Pose.Sit, .5f, 560).Floating().Moves(480, 75, .1f, .5f)).Nearer(1.4f),
            ],
            ("Who can ride a bike?", "ride"),
            ("Who can run in a race?", "run"),
            ("Who is very strong?", "strong"),
            ("Who can swim?", "swim"),
            ("Who can climb?", "climb"),
            ("Who can jump?", "jump"));
    }
}
