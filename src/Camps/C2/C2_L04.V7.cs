/*
 * Draws a six-page story about a ball and the places of a ten-question quiz. V7 joins the spoken
 * lines and the pages to the part that plays them. OnTheHill, InTheWind and InTheBath each return
 * the things to tap for a run of questions, 0 to 2, 3 to 6 and 7 to 9, so a change to one run has
 * to be matched in its neighbour. HatStand links them: each place sets the king up anew, and his
 * hats follow the number of right answers, so the stack carries over from place to place.
 */
namespace Kestova.Camps;

public sealed partial class C2_L04
{
    public Node V7()
    {
        // This kind of part shows the second child of the page at index 2 after a wait of 1.5, and
        // hides it when that section ends. A page put in before the third, or a picture before its
        // ball, would make the wrong thing come late.
        var part = new C2_L04_V7();
        // Six lines in the order of the six pages: the mouse speaks of the ball third, and it
        // rolls in on the third page. PlayContent closes the description panel for an empty line.
        Tell(part,
            ("dad", "Come in, my friends! This is my castle."),
            ("pip", "I have some jam for you!"),
            ("mouse", "Look, a ball! Can we play?"),
            ("dad", "Yes, we can! Catch it, Fox!"),
            ("fox worried", "Oh no! It's in your hat!"),
            ("dad laughs", "Ha ha! The insect can play, too!"));
        // The last two numbers of Moves are a start and a length, and one step begins where
        // another ends: on the fourth page the ball flies from .1 for .8, then goes on from .9. On
        // the last page the insect's nudge at .9 takes .2, and the ball rises again at 1.1. Order
        // in a page matters too: on the fifth, insect and ball come between two hat pictures of
        // equal place and size, so that they seem to be inside the hat.
        return Scene(part,
            Page(Place.Forest, Mood.Rain,
                Home(-90, -290, 1.05f),
                Friend("mouse", 1350, Pose.Run, .85f, -310).Looks(-8).Walks(330).Does(Pose.Wave, 2.2f),
                Pic("☂️", -398, 310, 520),
                King(-640, Pose.PointUp, 1.3f, -640).Looks(8).Feels(Feeling.Proud),
                Friend("pip", 1350, Pose.Run, 1.75f, -660).Looks(-8).Walks(780).Does(Pose.Clap, 2.4f)),
            Page(Place.LivingRoom, Mood.Night | Mood.Rain,
                Built("throne", -590, -440, 1.2f),
                King(-590, Pose.Sit, 1.2f, -440).Looks(8, -5).Feels(Feeling.Surprised).Feels(Feeling.Yummy, 2.4f),
                AsOne(
                    Friend("pip", 260, Pose.Cheer, 1.35f, -560).Looks(-8, -5).Feels(Feeling.Effort),
                    AsOne(new[] { "jam", "jam 🍊", "jam 🫐" }.Select((jar, i) => Pic(jar, 252 + i % 2 * 20, 150 + i * 135, 160).Wobbles(4 + i * 3, 1.3f + i * .1f))))
                    .At(1000, 0).Moves(0, 0, .1f, 1.1f)),
            // The rain is over. The ball is the page's second child.
            Page(Place.Forest,
                Home(-330, -420, 1.75f),
                Later(Figure("⚽", 1100, -230, 380).Moves(420, -230, 0, .9f).Turns(400, 0, .9f)),
                Friend("mouse", -330, Pose.Point, 1.05f, -410).Looks(8).Feels(Feeling.Surprised).Does(Pose.Cheer, 2.4f).Feels(Feeling.Happy, 2.4f)),
            Page(Place.Hills,
            [
                Rainbow(160, -190, 720),
                Home(-330, -215, .5f),
                King(-640, Pose.PointUp, .8f, -330).Looks(8).Feels(Feeling.Happy),
                Pic("puddle", 470, -400, 700),
                Figure("⚽", -500, -300, 130).Moves(60, 380, .1f, .8f).Moves(330, 330, .9f, .3f).Grows(1.9f, .1f, 1).Turns(-500, .1f, 1.2f).Sounds("fx:bounce", .1f),
                Friend("fox", 500, Pose.Catch, 1.45f, -530).Looks(-8, -8).Does(Pose.Jump, .8f).Does(Pose.Fall, 2),
            ]),
            // There it is, beside somebody who lives there.
            Page(Place.Hills,
                AsOne(King(0, Pose.Knees, 1.2f, 0).Looks(8, 8).Feels(Feeling.Surprised)).At(-540, -310).Turned(-13),
                AsOne(Friend("fox", 1, Pose.Mouth, 1.25f, 0).Looks(-8, 8).Feels(Feeling.Worried)).At(550, -310).Turned(13),
                Pic("hat upside down", 0, -97, 820),
                Pic(LittleInsect, -115, 0, 290).Moves(-115, 120, 1, .3f),
                Figure("⚽", 300, 700, 240).Moves(115, 80, .1f, .8f).Turns(200, .1f, .9f).Sounds("fx:bounce", .9f),
                Pic("hat before the king", 0, -97, 820)),
            // It is stronger than it looks.
            Page(Place.Garden, Mood.Evening,
                King(-560, Pose.Mouth, 1.25f, -560).Looks(8).Feels(Feeling.Surprised).Does(Pose.Laugh, 1.6f).Feels(Feeling.Laughs, 1.6f),
                // Fox has had enough of balls.
                Friend("fox", 600, Pose.Mouth, .85f, -230).Looks(-8).Feels(Feeling.Surprised),
                Furniture("white fence", 600, -172, 1.1f, "#F6CDBE"),
                Pic(TheHat, 640, -320, 300).Turned(-78),
                Figure("⚽", 130, -45, 260).Bobs(0, 130, .3f, .3f).Bobs(0, 130, 1.1f, .3f).Bobs(0, 130, 1.9f, .3f).Turns(-400, .3f, 2.4f),
                Big(LittleInsect, 130, -290, 240).Bobs(0, 24, .9f, .2f).Bobs(0, 24, 1.7f, .2f)));
    }

    /// <summary>
    /// Castle and gate share one origin inside the group, so the gate stays in its wall at any
    /// size, from .5 to 1.75 on these pages.
    /// </summary>
    static Node Home(float x, float y, float size) => Group("castle", x, y, 0, 0, Built("castle", 0, 0), Built("open gate", 0, 0)).Sized(size);

    // The first hat takes the crown's place. One more comes on top with every right answer.
    static Node HatStand(float x, float y, float size, Feeling feeling, Pose pose = Pose.Stand) =>
        Group("hat stand", x, y, 0, 0,
        [
            King(0, pose, 1, 0, "tall hat 0").Feels(feeling),
            .. Enumerable.Range(2, 9).Select(i => Pic($"tall hat {i % 5}", i % 3 * 14 - 14, 590 + i * 26, 250).Wobbles(9, .1f).With(answer: i)),
        ]).Sized(size);

    // Hats come out of the chest.
    static Node[] OnTheHill()
    {
        // Each call makes a new key in the same pose, one for before the tap and one for after it,
        // so the moving key starts just where the resting one lay.
        static Node Key() => Pic(TheKey, 610, 0, 240).Turned(-45);
        static Node Hills(params Node[] with) => Hour(Place.Hills, Mood.Day, [Built("castle", 230, -190, .36f), .. with]);
        // In a Spot the first node is what waits to be tapped, and those after it are what a tap
        // brings. Changes meet at one moment: the key moves from .1 to .5 and turns until .8, when
        // it leaves, the chest opens and the hats come out. From question 1 the king belongs to
        // the scene, at the same -540, -390 where question 0 left him.
        return
        [
            .. Asked(0, 0, Hills(),
                Spot("bear", -40, Friend("bear", -40, Pose.Wave, 1.08f, -390, wears: "paper-crown")),
                Spot("fox", 480, Friend("fox", 480, Pose.Wave, 1.08f, -390, wears: "paper-crown")),
                Spot("king", -540, -80, 360, 620,
                    King(-540, Pose.Stand, 1, -390).Feels(Feeling.Proud),
                    // He shows his crown, and then the first hat takes its place.
                    King(-540, Pose.Shoulders, 1, -390).Feels(Feeling.Proud).Leaves(2.6f),
                    HatStand(-540, -390, 1, Feeling.Surprised).Appears(2.6f), Pic("👑", -540, 280, 260).Appears(2.6f).Moves(-800, 900, 2.6f, .8f).Turns(200, 2.6f, .8f))),
            .. Asked(1, 2, Hills(HatStand(-540, -390, 1, Feeling.Surprised)),
                Spot("little insect", LittleInsect, 260, -290, 210),
                Spot("jam", -90, -190, 390, 400, Pic(Jam, -90, -190, 400),
                    Friend("pip", -180, Pose.Eat, 1.15f, -330, "🍞").Dressed(hands: jam).Feels(Feeling.Yummy).Comes(.1f), Pic(Jam, -90, -190, 400).Moves(10, -230, .1f, .2f)),
                Spot("key", 610, -100, 460, 560, AsOne(Pic("chest", 610, -220, 480), Key()),
                    Pic("chest", 610, -220, 480).Leaves(.8f), Pic("open chest", 610, -220, 480).Appears(.8f),
                    AsOne([.. SideBySide(3, 110).Select((hat, i) => Pic($"tall hat {i + 1}", 610 + hat, -60 + i % 2 * 40, 190).Bobs(0, 60, .9f + i * .1f))]).Appears(.8f),
                    Key().Moves(610, -170, .1f, .4f).Turns(90, .5f, .3f).Sounds("fx:pop", .8f).Leaves(.8f))),
        ];
    }

    // The wind takes the hat up to the chimney, and there it stays for a while.
    static Node[] InTheWind()
    {
        static Node Sheep(Pose pose = Pose.Stand) => Friend("🐑", 410, pose, 1, -380);
        static Node Hat() => Pic(TheHat, 402, 130, 270);
        // The insect's flight starts and ends here at 790, 60, so it settles on its flower again.
        static Node Insect() => Pic(LittleInsect, 790, 60, 190);
        static Node Flower() => Pic("🌻", 790, -110, 680);
        // This is where Hat's flight ends: 96, 240, turned 8, and 270 wide times .85 is about 230.
        // The way back grows by 1.17, which gives about 270 again. Change one end and the other
        // has to follow, or the hat jumps.
        static Node Up() => Pic(TheHat, 96, 240, 230).Turned(8);
        // The park and the king stay for questions 3 to 6, so the two sets for the sheep's hat
        // bring an empty scene of their own and only change where the hat is.
        return
        [
            .. Asked(3, 6,
                Hour(Place.Park, Mood.Evening, HatStand(-600, -700, 1.25f, Feeling.Shy)),
                Spot("house", -20, 20, 420, 440, House(-20, "mouse", size: .72f), House(-20, "mouse", .1f, .72f)),
                Spot("insect", 790, 40, 280, 300, AsOne(Flower(), Insect()), Flower(), Insect().Moves(700, 330, .1f, .4f).Moves(860, 240, .5f, .5f).Moves(790, 60, 1, .4f))),
            .. Asked(3, 5, AsOne(),
                Spot("hat", 410, -90, 330, 520, AsOne(Sheep(), Hat()),
                    Sheep().Feels(Feeling.Surprised), AsOne(Pic("blowing-cloud", 590, 250, 280).Mirrored()).Appears(.1f).Leaves(3),
                    Hat().Moves(270, 430, .3f, .6f).Turns(40, .3f, .6f).Moves(96, 240, .9f, .6f).Turns(8, .9f, .6f).Grows(.85f, .9f, .6f))),
            .. Asked(6, 6, AsOne(),
                Spot("hat on the roof", 90, 330, 260, 240, AsOne(Sheep(), Up()),
                    Sheep().Feels(Feeling.Laughs), Up().Moves(402, 130, .1f, .6f).Turns(0, .1f, .6f).Grows(1.17f, .1f, .6f).Sounds("fx:pop", .7f))),
        ];
    }

    // Even in the bath he wears them all.
    static Node[] InTheBath()
    {
        // The king stands between the bath in the scene and this front, which has the same place
        // and width, so the front hides his legs.
        static Node[] Bath(Feeling feeling, Pose pose) => [HatStand(30, -360, .82f, feeling, pose), Pic("scenery/long bath front", 0, -230, 1320)];
        static Node Duck() => Pic("rubber-duck", -400, -40, 270);
        // With seven right answers behind him he wears the first hat and those numbered 2 to 7.
        return Asked(7, 9,
            AsOne(Hour(Place.Bathroom, Mood.Night, Pic("scenery/long bath", 0, -230, 1320))).Bare(Furnishing.Bath),
            Spot("six legs", -420, 140, 240, 230, AsOne(Duck(), Pic(LittleInsect, -420, 140, 200)),
                AsOne(Duck(), Pic(LittleInsect, -420, 140, 200), Pic("tall hat 3", -420, 250, 120).Comes(.2f)).Bobs(0, 40, .3f).Bobs(0, 40, 1)),
            Spot("towel", "towel", -800, -220, 290),
            Spot("crown", "👑", 400, 30, 350),
            Spot("king", 30, 20, 330, 320, AsOne(Bath(Feeling.Content, Pose.Stand)), Bath(Feeling.None, Pose.Sing)),
            Spot("red and sweet", 640, -230, 320, 340, Pic(Jam, 640, -240, 360),
                Friend("pip", 740, Pose.Mouth, 1.1f, -330).Dressed(hands: jam).Feels(Feeling.Shy).Comes(.1f), Pic(Jam, 640, -240, 360).Moves(560, -270, .1f, .2f)));
    }
}
