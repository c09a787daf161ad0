using static Kestova.Camps.Asking;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Panda goes out into the world, and the sofa goes with him.
public sealed partial class C11_L21
{
    static readonly Color Red = "#F2444E";

    static readonly Sprite RedShoe = Dyed("👟", Red);

    static Node Sofa(float x, float y = -250, float size = 620) => Pic("scenery/sofa", x, y, size).Floating();

    public Node V2()
    {
        static Node Trees(float left, float right) => AsOne(Pic("scenery/linden", left, 120, 900), Pic("scenery/oak", right, 130, 900));
        // It's a little taller than she is with her arms up.
        static Node Tape(float x) => AsOne(
        [
            Box(x, 40, 120, 900, 14, "#FFE27A", "#F5B93A"),
            .. Enumerable.Range(0, 17).Select(i => Box(x - 35, i * 50 - 370, i % 5 == 4 ? 70 : 40, 7, 3, "#7A4A30")),
            Text("1 m", 54, x, 440, 120, weight: 800),
        ]);
        Node panda = AsOne(Sofa(-560, -230), Friend("panda", -560, Pose.SitOnTheGround, .9f, -240)), tired = AsOne(Sofa(-590, -230), Friend("panda", -590, Pose.SitOnTheGround, .9f, -240).Feels(Feeling.Bored));
        Node apple = Other("apple", "🍎", -90, -230, 270);
        return AskOnPages(new LookThenTap(), Place.Park, "mei",
            new("Mouse does it before breakfast, arms up!", "stretch",
                View(Place.Park, 1.3f, Mood.Day, panda,
                    Spot("stretch", 40, -40, 420, 700, Friend("mouse", 40, Pose.WakeUp, 1.6f, -400), new Instead { of = panda }, Friend("mouse", 40, Pose.WakeUp, 1.6f, -400), Sofa(-560, -230), Friend("panda", -560, Pose.WakeUp, .9f, -230)),
                    Spot("diet", 580, -140, 480, 460, Friend("fox", 580, Pose.Eat, 1.1f, -400, "🥪"))),
                "And now you! Up, up, up!"),
            new("What does Grandpa do in his hammock?", "relax",
                View(Place.Park, 1.2f, Mood.Evening, Trees(-140, 830),
                    Spot("go jogging", -700, -60, 400, 660, Rabbit(-700, Pose.Run, 1, -400)),
                    Spot("relax", 340, 0, 860, 420, Hammock("grandpa", 340, -30, 1), Hammock("grandpa", 340, -30, 1).Wobbles(5, .1f, .5f), Pic("🐦", 480, 150, 190).Floating().Comes(.2f), Pic("💤", 130, 290, 190).Floating().Comes(.5f))),
                "Shh! He's busy."),
            new("Half an hour, and then the tablet sleeps. What's that?", "screen time",
                View(Place.Garden, 1.4f, Mood.Day, tired,
                    apple,
                    Spot("screen time", ScreenTime, 330, -150, 460, tablet => tablet, new Instead { of = tired }, new Instead { of = apple }, Sofa(-700, -230),
                        Pic("💤", 560, 130, 200).Floating().Comes(.2f), Friend("panda", -330, Pose.Kick, 1.2f, -400).FacingRight()),
                    Other("bed", "🛏️", 760, -180, 350)),
                "Right. Now the ball is waiting."))
            .LooksFirst(
                ([("mei", "How often should we exercise? Every day, for an hour!")],
                    View(Place.Park, 1.3f, Mood.Day, Clock(9, 0, 700, 250, 290), Friend("grandma", -680, Pose.Dance, .95f, -400), Friend("jun", 400, Pose.Run, 1.05f, -400), Friend("mei", -160, Pose.WakeUp, 1.2f, -400))),
                ([("mouse tired", "First I stretch. I'm nearly a metre long!")], View(Place.Bedroom, 1.6f, Mood.Day, Tape(330), Friend("🐌", 680, Pose.Stand, 1.1f, -400), Friend("mouse", -160, Pose.WakeUp, 1.55f, -400))),
                ([("grandpa content", "After lunch I relax. Do you hear the birds?")], View(Place.Park, 1.2f, Mood.Day, Trees(-720, 720), Hammock("grandpa", 0, -80, 1.25f), Pic("🐦", 330, 60, 190).Floating(), Pic("🎵", 470, 220, 130).Floating().Comes(1))),
                ([("mum", "Your screen time is over, Jun. The trees are waiting!")], View(Place.Park, 1.5f, Mood.Evening, Pic("scenery/oak", 440, 80, 1150), Friend("jun", 400, Pose.Climb, .9f, -380), Friend("mum", -420, Pose.Hold, 1.15f, -400, ScreenTime))));
    }

    // How Fox will look in it.
    static Node Mirror(float x, Feeling feels) => AsOne(Oval(x, 40, 420, 500, "#E0A25E", "#A9704A"),
        Group("mirror", x, 40, 360, 440, new Mask { Radius = 180 }, Box(0, 0, 360, 440, 0, "#DDF3FF", "#B5DDF2"), Friend("fox", 0, Pose.Stand, 1.05f, -520).Feels(feels)));

    public Node V7()
    {
        Node ill = Friend("fox", -420, Pose.SleepInBed, 1.15f, -400).Feels(Feeling.Tired), lazy = AsOne(Sofa(-560, -230), Friend("panda", -560, Pose.SitOnTheGround, .9f, -240));
        return AskOnPages(new LookThenTap(), Place.River, "owl",
            new("Fox was ill, but he slept and drank tea. How does he feel now?", "feel better",
                View(Place.Bedroom, 1.3f, Mood.Day, ill, Pic("tea", 20, -290, 230),
                    Spot("feel better", 300, 40, 400, 480, Mirror(300, Feeling.Happy), Mirror(300, Feeling.Laughs), new Instead { of = ill }, Friend("fox", -380, Pose.Eat, 1.25f, -400, "🍲").Feels(Feeling.Yummy)),
                    Spot("feel worse", 750, 40, 400, 480, Mirror(750, Feeling.Sick), Mirror(750, Feeling.Sick))),
                "He's hungry again. All is well!"),
            new("She puts on her shoes and runs past every bench.", "go jogging",
                View(Place.Park, 1.2f, Mood.Evening, Pic("bench", 760, -190, 520),
                    Spot("sleep", -580, -130, 640, 460, AsOne(Sofa(-580, -230), Friend("panda", -580, Pose.Sleep, .85f, -110))),
                    // One shoe is on, the other one in her hands.
                    Spot("go jogging", 110, -40, 520, 720, Rabbit(110, Pose.SitOnTheGround, 1.5f, -400, RedShoe).Dressed(otherShoe: Red), Rabbit(110, Pose.Run, 1.35f, -400).Dressed(shoes: Red).FacingRight().Moves(420, -400, .2f, 1.2f),
                        Pic("🦆", -170, -320, 190).Moves(160, -320, .3f, 1.2f), Pic("🦆", -360, -320, 170).Moves(-20, -320, .4f, 1.2f))),
                "Good morning, ducks!"),
            new("Fish on Monday, salad on Tuesday, apples every day!", "diet",
                View(Place.Kitchen, 1.5f, Mood.Day, Friend("bear", -600, Pose.Beg, 1.25f, -400), TableEdge(-190),
                    Other("tablet", ScreenTime, -150, -60, 400),
                    Spot("diet", Diet, 330, 10, 460, plate => plate.Turns(360, .1f, 1), Pic("🥕", 240, 450, 230).Floating().Moves(240, 230, .3f, .5f), Pic("🥕", 430, 450, 230).Floating().Moves(430, 240, .5f, .5f)),
                    Other("ball", "⚽", 760, -70, 300)),
                "Carrots, too, says Rabbit."),
            new("How do you live: do you sleep, eat, play and move well?", "lifestyle",
                View(Place.River, 1.3f, Mood.Day, lazy,
                    Spot("lifestyle", Lifestyle, 40, 10, 700, day => day.Turns(-360, .2f, 1.5f), new Instead { of = lazy }, Sofa(-700, -230), Friend("panda", -560, Pose.RideABike, .95f, -400).FacingRight()),
                    Table(700, -400, 460, 170), Other("boot", "👢", 590, -80, 290), Other("teapot", "🫖", 820, -90, 250)),
                "Change one small thing at a time."),
            new("Bear has found Grandpa's hammock! What is he doing there?", "relax",
                View(Place.River, 1.2f, Mood.Evening, Pic("scenery/linden", -140, 120, 900), Pic("scenery/oak", 860, 130, 900),
                    Spot("stretch", -700, -60, 380, 640, Friend("mouse", -700, Pose.WakeUp, 1.4f, -400)),
                    Spot("relax", 350, -20, 860, 420, Hammock("bear", 350, -30), Hammock(null, 350, -30).Wobbles(9, .1f, .4f), Friend("bear", 300, Pose.SitOnTheGround, 1, -400).Feels(Feeling.Surprised), Pic("💫", 300, 200, 210).Floating().Comes(.5f))),
                "Don't push him too hard."));
    }

    // He carries it up a mountain, and on every page a word helps him on.
    public Node V8()
    {
        static Node Up(float zoom, Mood hour, params IEnumerable<IPiece?> with) => View(Place.Mountains, zoom, hour, with);
        static Node Panda(float x, Pose pose, Sprite? holds = null, float size = 1.35f) => Friend("panda", x, pose, size, -400, holds);
        return AskOnPages(Place.Mountains, "grandpa",
            Lacks("stretch", "diet, screen time", "He's pushing his sofa up the mountain. Ouch, his back! What helps?", "Stretch! Up to the clouds!", Up(1.2f, Mood.Day),
                AsOne(Panda(-420, Pose.Push).AtIt().FacingRight().Feels(Feeling.Effort), Sofa(130, -190, 640).Turned(6)),
                Sofa(-640, -280, 520), Panda(-140, Pose.WakeUp, size: 1.6f), Pic("🐦", -140, 440, 150).Floating().Comes(.4f)),
            Lacks("diet", "relax, stretch", "Pizza, pizza, pizza! What must he change?", "A better diet: carrots for hungry climbers!", Up(1.5f, Mood.Day),
                AsOne(Panda(-520, Pose.Eat, "🍕"), Pic("🎒", -60, -240, 420), Pic("🍕", -130, 20, 230).Floating().Turned(-20), Pic("🍕", 30, 40, 230).Floating().Turned(25)),
                Panda(-520, Pose.Eat, "🥕"), Pic("🎒", -60, -240, 420), Pic("🥕", -130, 30, 230).Floating().Comes(.1f), Pic("🥦", 30, 40, 230).Floating().Comes(.3f), Rabbit(330, Pose.Cheer, 1.1f, -400)),
            Lacks("go jogging", "relax, diet", "The sofa is rolling away! What must he do now?", "Go jogging, Panda! Catch that sofa!", Up(1.3f, Mood.Day, Pic("💨", -60, -260, 240).Floating()),
                AsOne(Panda(-480, Pose.Head).Feels(Feeling.Surprised), Sofa(250, -210, 560).Turned(-12)),
                Sofa(250, -210, 560).Turned(-12).Moves(330, -230, .1f, .5f), Panda(-250, Pose.Run).FacingRight(), Rabbit(-680, Pose.Run, 1.1f, -400).FacingRight()),
            Lacks("screen time", "stretch, lifestyle", "An eagle! But Panda only sees his tablet. What must end?", "Screen time is over, says the eagle.", Up(1.6f, Mood.Evening),
                AsOne(Panda(-440, Pose.Read, ScreenTime), Pic("🦅", 200, 260, 460).Floating()),
                Panda(-440, Pose.Head).Feels(Feeling.Surprised), Pic(ScreenTime, 190, 10, 270).Floating().Turned(12), Pic("🦅", 200, 230, 520).Floating()),
            Lacks("feel better", "go jogging, diet", "Panda fell into a cold lake. Soup will help him …", "Fox's soup! Now he feels better.", Up(1.2f, Mood.Evening, Friend("fox", 280, Pose.Hold, 1.15f, -400, "🍲")),
                AsOne(Panda(-330, Pose.Shoulders).Feels(Feeling.Sick).Trembles(), Pic("💦", -560, 130, 190).Floating(), Pic("💦", -90, 120, 190).Floating().Mirrored(), Oval(-330, -410, 560, 70, "#8FD0F5")),
                Panda(-330, Pose.Cheer).Feels(Feeling.Yummy), Pic("❤️", -330, 420, 170).Floating().Comes(.2f)),
            Lacks("relax", "diet, go jogging", "Here's the top! What can he do on his sofa now?", "Relax, everybody! What a view.", Up(1.7f, Mood.Evening, Pic("🚩", 380, 0, 420)),
                AsOne(Sofa(-260, -230, 900), Panda(-260, Pose.Stand).Feels(Feeling.Tired)),
                Sofa(-260, -230, 900), Friend("panda", -260, Pose.Sleep, 1.3f, -150), Pic("💤", 60, 260, 220).Floating().Comes(.2f)),
            Lacks("lifestyle", "screen time, stretch", "How he eats, moves and sleeps: what's that?", "His new lifestyle: half sofa, half bicycle!", Up(1.3f, Mood.Day),
                AsOne(Sofa(-640, -250, 560), Panda(-200, Pose.Shrug), Pic("🚲", 230, -230, 460)),
                Cord("#8A5A3C", 12, new(-480, -270), new(-100, -230)), Sofa(-650, -250, 560), Friend("🐦", -650, Pose.Stand, .8f, -230), Panda(80, Pose.RideABike, size: 1.3f).FacingRight()))
            // On the boards, too, one sees what the words mean.
            .WithPictures([.. Words.Select(word => (word.Text, word.Picture))]);
    }
}
