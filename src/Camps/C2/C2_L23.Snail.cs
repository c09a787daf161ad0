using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Snail comes by every day, and in the end she is higher up than everybody.
public sealed partial class C2_L23
{
    public Node V3()
    {
        (string Line, Node Page)[] told =
        [
            // Even a turtle passes her.
            ("I'm Snail. I'm very slow.", View(new(Place.Meadow), 1.6f, 200, 20,
                Friend("🐢", -1200, Pose.Run, 1, -190).FacingRight().Moves(1300, -190, 0, 4.6f),
                Trail(-1000, -300, -420),
                Friend("snail", -160, Pose.Stand, 1.9f, -440).FacingRight())),
            ("I see the little seed every day.", Below(new(Place.Meadow), 60,
                Friend("snail", -230, Pose.Bow, .95f, 60).FacingRight().Looks(8, -8),
                Box(110, -60, 130, 260, 60, "#3E2718", "#33200F"),
                Burrow(110, -240, 640, 330),
                Seed(110, -225, 220, Face.Asleep),
                Quilt(110, -318, 1.3f))),
            ("Good morning! Grow, little seed!", Below(new(Place.Meadow, Mood.Evening), 60,
                Friend("snail", -330, Pose.Cheer, 1, 60).FacingRight(),
                Pic("📣", -40, 190, 270).Floating().Mirrored().Wobbles(9, .3f).Wobbles(9, 1),
                Box(210, -60, 130, 260, 60, "#3E2718", "#33200F"),
                Burrow(210, -240, 640, 330),
                Seed(210, -215, 250, Face.Awake).Bobs(0, 50, .7f, .15f))),
            ("Oh, it's green! Good morning, leaf!", View(new(Place.Meadow), 2, -260, 0,
                Friend("snail", -360, Pose.Wave, 1.9f, -440).FacingRight(),
                Pic("🌱", 420, -120, 620).Floating().Wobbles(9, .4f).Wobbles(9, 1.2f))),
            ("The sun is hot today, and I'm tired.", View(new(Place.Meadow), 1.4f, 0, -60,
                Pic("🌞", 330, 170, 860).Floating(),
                Friend("snail", -420, Pose.Stand, 1.35f, -400).Feels(Feeling.Tired),
                Pic("🍦", -780, -250, 260).Turned(12),
                Pic("💦", -640, 130, 170).Floating().Comes(.6f))),
            ("What is this? It's a big sunflower!", View(new(Place.Meadow), 1.8f, 200, -40,
                Pic("🌻", 240, 40, 1150).Floating(),
                Friend("snail", -430, Pose.Eyes, .7f, -360).FacingRight().Feels(Feeling.Surprised))),
            ("It's you, my little seed! Good night.", View(new(Place.Meadow, Mood.Night), 1.5f, -200, 0,
                Pic("🌕", -640, 270, 280).Floating(),
                Stalk(640, -600, 640, -160),
                Pic("🌻", 330, 200, 760).Turned(150).Floating(),
                Friend("snail", -60, Pose.Sleep, 1.3f, -400),
                Pic("💤", -330, 60, 170).Floating().Comes(.8f))),
        ];
        var part = new C2_L23_V3 { isTutorial = true, _splitindex = 3, noBtnSprite = "👎", contentList = [.. told.Select(t => t.Line)], clipList = Spoken(told.Select(t => t.Line), "snail") };
        var scene = Kit.OnPages(YesOrNo(part, [Named("Main", Group("", 0, 0, World.Width, World.Height, told.Select(t => Later(t.Page))))],
                ("🌻", "A rabbit says good morning to the seed.", false, "It's the snail!"),
                ("🌻", "She says good morning to the leaf.", true, "Good morning, leaf!"),
                ("🌻", "It's raining, and the snail is tired.", false, "It's hot. Look at the sun!"),
                ("🌻", "She sleeps under a sunflower.", true, "Good night, Snail!")),
            Below(new(Place.Meadow), 30,
                Friend("snail", -420, Pose.Wave, 1.2f, 30).FacingRight().Looks(8, -8),
                Box(60, -80, 150, 260, 60, "#3E2718", "#33200F"),
                Burrow(60, -220, 700, 270),
                Seed(60, -215, 220, Face.Awake)),
            View(new(Place.Meadow, Mood.Evening), 1.7f, 0, 0,
                Friend("snail", -560, Pose.Bow, 1.5f, -420).FacingRight(),
                Pic("🌱", 130, -140, 560).Floating()),
            View(new(Place.Meadow), 1.4f, 0, -60,
                Pic("🌞", 60, 200, 660).Floating(),
                Friend("snail", -480, Pose.Stand, 1.3f, -400).Feels(Feeling.Tired),
                Pic("💦", -700, 130, 160).Floating()),
            View(new(Place.Meadow, Mood.Night), 1.5f, 0, 0,
                Pic("🌻", 0, 30, 960).Floating(),
                Friend("snail", -420, Pose.Sleep, 1.05f, -390),
                Pic("💤", -640, 40, 160).Floating()));
        // What the No stands for.
        Sprite[] instead = ["🐌", "🐈", "🌞", "🌳"];
        foreach (var (statement, picture) in part._twoStateList.Zip(instead)) statement.correctAnswerSprite = picture;
        return scene;
    }

    // What is found helps, and the sunflower gets taller each time.
    public Node V4()
    {
        const string line = "How does a sunflower grow? Let's see!";
        const float x = 380;
        var flower = Pic("🌻", x, -380, 840);
        (flower.Pivot, flower.Scale) = (new(.5f, 0), new(.35f));
        Node Helping(string name, float at, float y, float size, Node waits, params IEnumerable<Node> found)
        {
            var thing = Playing(name, at, y, size, size, waits, found);
            thing["right"].Add(new MakesTaller { Flower = flower });
            return thing;
        }

        static Node Sun() => Pic("🌞", -420, 290, 330).Floating();
        static Node Before(float x) => Near("small cloud", x, 190, 420);
        static Node Cloud() => Pic("🌧️", 60, 300, 330).Floating();
        static Node Leaf() => Pic("🌱", -160, -180, 330);
        return new C2_L23_V4 { initStr = line, initClip = Spoken(line) }.LooksFor(Place.Garden,
            [
                WithEachQuestion(Enumerable.Range(0, 6).Select(i => Landscape(new(Place.Garden, i < 4 ? Mood.Day : Mood.Evening), 1.4f, 100, 40))),
                Earth(x, -370).Sized(1.3f).At(x, -370),
            ],
            [
                // A bird has taken it.
                Helping("seed", -640, -150, 380, AsOne(Friend("🐦", -640, Pose.Stand, 1.2f, -390), Seed(-650, -265, 140)),
                    Friend("🐦", -640, Pose.Cheer, 1.2f, -390), Seed(-620, -200, 150, Face.Awake).Moves(x, 60, .1f, .5f).Moves(x, -350, .6f, .4f).Leaves(1)),
                Helping("sun", -420, 280, 330, AsOne(Sun(), Before(-380)), Sun().Grows(1.25f, .2f, .5f), Before(-380).Moves(-1200, 190, .1f, 1)),
                // It sleeps until somebody needs it.
                Helping("rain", 60, 290, 330, AsOne(Cloud(), Pic("💤", 230, 400, 130).Floating()), [Cloud().Moves(x, 340, .1f, .4f), .. Drops(x, 180, -280, .5f)]),
                Helping("leaf", -160, -180, 310, Leaf(), Leaf().Grows(1.3f, .1f, .4f).Wobbles(12, .5f)),
                Helping("snail", 790, -260, 300, Friend("snail", 800, Pose.Stand, .95f, -400), Friend("snail", 780, Pose.Wave, 1.05f, -400)),
                Playing("sunflower", x, -20, 400, 640, Group("tall", 0, 0, 0, 0, flower), Pic("🌻", x, 30, 840).Wobbles(6, .1f).Wobbles(6, .8f), Friend("🐝", x + 260, Pose.Cheer, .5f, 260).Floating()),
            ],
            ("First there is a little seed.", "seed"),
            ("It needs rain.", "rain"),
            ("And it needs the sun.", "sun"),
            ("It grows! Now it's small and green.", "leaf"),
            ("She is slow. She says good morning.", "snail"),
            ("Look up! It's a sunflower!", "sunflower"));
    }

    // With each right answer Snail gets one leaf higher.
    public Node V8()
    {
        const float x = -500;
        static Vector2 Step(int i) => new(x + (i % 2 == 0 ? 105 : -105), -330 + i * 72);
        static Node Climber(int i) => Named("climber", Friend("snail", Step(i).X, i == 10 ? Pose.Cheer : Pose.Stand, .48f, Step(i).Y + 20)).Floating();
        static Node Sun() => Pic("🌞", -120, 310, 260).Floating();
        static Node Cloud() => Pic("🌧️", 200, 310, 270).Floating();
        static Node Plants() => Pic(Grow, -130, -170, 330);
        static Node Flower() => Pic("🌻", 290, -40, 640);
        static Node Sleeper(Pose pose) => Friend("🐁", 170, pose, .75f, -390);
        static Node Seeds(Face face) => Seed(570, -300, 150, face);
        static Node Ant(Pose pose) => Friend("🐜", 690, pose, .42f, -375);
        static Node Rabbit() => Friend("🐇", 850, Pose.Stand, .9f, -330);
        var part = new CardQuizPart();
        return WithCounter(part.LooksFor(Place.Garden,
            [
                WithEachQuestion(Enumerable.Range(0, 10).Select(i => Landscape(new(Place.Garden, i < 5 ? Mood.Day : Mood.Evening), 1.4f, 200, 40))),
                Stalk(x, -420, 700),
                .. Enumerable.Range(0, 11).Select(i => Leaf(x + (i % 2 == 0 ? 10 : -10), Step(i).Y - 10, i % 2 == 0 ? 1 : -1)),
                AsOne(Enumerable.Range(0, 11).Select(i => Climber(i).With(answer: i))),
            ],
            [
                Playing("grandpa", -810, -150, 230, 460, Friend("grandpa", -810, Pose.Stand, .85f, -400), Friend("grandpa", -810, Pose.Wave, .85f, -400).Does(Pose.Water, 1)).Nearer(),
                Playing("snail", x, -190, 330, 420, AsOne(), Pic("💛", x + 40, 60, 130).Floating().Comes(.1f), Pic("✨", x, -100, 200).Floating().Comes(.3f)).Nearer(),
                Playing("grow", -130, -170, 310, 310, Plants(), Plants().Moves(-130, -110, .1f, .8f).Grows(1.3f, .1f, .8f)).Nearer(),
                Playing("sunflower", 290, -20, 400, 560, AsOne(Flower(), Sleeper(Pose.Sleep)), Flower().Wobbles(5, .1f, .3f), Sleeper(Pose.Cheer)).Nearer(),
                Playing("seed", 590, -290, 230, 180, AsOne(Seeds(Face.None), Ant(Pose.Push)), Seeds(Face.Awake).Bobs(0, 90, .1f), Ant(Pose.Cheer)).Nearer(),
                Playing("rabbit", 850, -190, 230, 330, Rabbit(), Rabbit().Bobs(-50, 130, .1f, .2f).Bobs(50, 130, .6f, .2f).Bobs(0, 130, 1.1f, .2f)).Nearer(),
                Playing("sun", -120, 310, 260, 260, Sun(), Sun().Grows(1.25f, .1f, .4f).Turns(180, .1f, 1.2f)),
                Playing("rain", 200, 310, 270, 260, Cloud(), [Cloud(), .. Drops(200, 200, -260)]),
            ],
            ("It's very small, and it's black and white.", "seed"),
            ("Small, tall, very tall! Look at it …", "grow"),
            ("She is slow, but she comes every day.", "snail"),
            ("It's hot, and it's high in the sky.", "sun"),
            ("Drip, drop! The garden wants to drink.", "rain"),
            ("Shh! Somebody is asleep under it.", "sunflower"),
            ("I'm not slow! Hop, hop, hop!", "rabbit"),
            ("He says: Good morning, garden!", "grandpa"),
            ("It has one long leg and yellow hair!", "sunflower"),
            ("Put it into the ground, and wait.", "seed")), part, AboveTheClouds()).Ends("snail", "I'm slow, but here I am! Hello, moon!");
    }

    static Node AboveTheClouds() => View(new(Place.Garden, Mood.Night), 1.7f, 0, -370,
        new Confetti(),
        Pic("🌕", 480, 190, 620).Floating(),
        Stalk(-260, -700, 0, -330),
        Pic("🌻", -260, -60, 840).Floating(),
        Friend("snail", -240, Pose.Cheer, 1.05f, 190).FacingRight().Floating().Bobs(0, 60, .6f).Bobs(0, 60, 1.6f),
        Near("cloud", -760, -330, 760).Lit("#AEB8F0"),
        Near("cloud", 460, -360, 900).Lit("#AEB8F0"),
        Friend("🐦", 520, Pose.Sleep, .7f, -260).Floating());
}
