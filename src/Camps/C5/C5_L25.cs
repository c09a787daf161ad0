using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>The test of camp 5: the cuckoo has flown out of Grandpa's clock. It wants to see the world, and is in every picture until it comes home at midnight.</summary>
public sealed partial class C5_L25 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Camp 5 test", "🏆");

    public override string[] Hosts => ["owl", "pip"];

    const string Cuckoo = "🐦";

    public Node V0() => Test(
            Morning(),
            Strikes(),
            Seasons(),
            InThePark(),
            Opposites(),
            Animals(),
            Wedding(),
            Lunch(),
            Clothes(),
            Drive(),
            Read())
        .Ends(
            ("pip happy", "Good night, Cuckoo! Was the world nice?", Page(new Backdrop(Place.LivingRoom, Mood.Night),
                CuckooClock(560, 9, Bird(560, 126, .5f, Pose.Sleep)),
                Friend("pip", -430, Pose.Wave, 1.3f, -430))),
            ("grandpa tired", "Cuckoo, cuckoo, cuckoo … Oh no! It's midnight!", Page(new Backdrop(Place.Bedroom, Mood.Night),
                CuckooClock(-560, 12, Bird(-560, 126, .55f, Pose.Cheer)),
                Pic("🎶", -230, 230, 260).Wobbles(12, .3f).Wobbles(12, 1.2f),
                Friend("grandpa", 330, Pose.Ears, 1.1f, -430).Dressed("#BFD4F2", "#BFD4F2"))));

    static Node Bird(float x, float y, float size, Pose pose = Pose.Sit) => Friend(Cuckoo, x, pose, size, y).Floating();

    // Whoever is at home sits in its little door.
    static Node CuckooClock(float x, int hour, Node? atHome = null) => AsOne(
        Group("cuckoo clock", x, 20, 0, 0,
            Box(-70, -265, 12, 190, 6, "#8A5A3C"),
            Box(70, -245, 12, 150, 6, "#8A5A3C"),
            Oval(-70, -360, 52, 84, "#A5744A", "#7A4E30"),
            Oval(70, -320, 52, 84, "#A5744A", "#7A4E30"),
            Box(0, -10, 340, 400, 30, "#C98B5C", "#9A6240"),
            Group("roof", 0, 195, 520, 520, new Form("M 50 22 L 98 62 L 86 72 L 50 42 L 14 72 L 2 62 Z", "#8A4B34") { Bottom = "#6B3826", Edge = 8, Touchable = false }),
            Oval(0, 140, 120, 130, "#4A2F2A", "#2E1C1C"),
            Clock(hour, 0, 0, -60, 250)).Sized(1.15f),
        atHome);

    // What is done at that time is seen in the picture, and the cuckoo, too.
    static Node Morning()
    {
        const float floor = -480;
        var (pip, late) = (Friend("pip", -60, Pose.SleepInBed, 1.7f, floor), Friend("pip", -560, Pose.Run, 1.9f, floor).FacingRight());
        var (bear, zarir, dad) = (Friend("bear", -330, Pose.Beg, 1.6f, floor).Feels(Feeling.Hungry), Friend("zarir", -330, Pose.Hold, 1.7f, floor, "⚽"), Friend("dad", -330, Pose.Hold, 1.4f, floor, "🥚"));
        (int Hour, int Minute, string Line, Node Page)[] times =
        [
            (7, 30, "It's half past seven. Pip gets up. Tap the clock.", Page(Place.Bedroom,
                pip,
                LeadsTo(new Instead { of = pip },
                    Pic("scenery/wooden bed", 200, -200, 1150),
                    Friend("pip", -500, Pose.WakeUp, 1.9f, floor),
                    Bird(330, -230, 1.4f, Pose.Cheer)))),
            (8, 0, "It's eight o'clock. School begins.", Page(Place.SchoolYard,
                late,
                LeadsTo(new Instead { of = late },
                    Friend("pip", -560, Pose.Run, 1.9f, floor).FacingRight().Moves(-60, floor, .1f, 1),
                    Pic("🔔", 560, 280, 400).Wobbles(20, .1f).Wobbles(20, .8f),
                    Bird(560, -450, 1.4f, Pose.Wave)))),
            (12, 0, "It's noon! Let's eat lunch.", Page(Place.Garden,
                bear,
                LeadsTo(new Instead { of = bear },
                    Friend("bear", -330, Pose.Eat, 1.6f, floor, "🍜").Feels(Feeling.Yummy),
                    Bird(430, -450, 1.6f, Pose.Eat)))),
            (3, 30, "It's half past three. Zarir has his football.", Page(Place.Playground,
                zarir,
                LeadsTo(new Instead { of = zarir },
                    Friend("zarir", -330, Pose.Kick, 1.7f, floor),
                    Bird(560, -400, 1.6f, Pose.Jump)))),
            (6, 30, "It's half past six. Dad makes dinner.", Page(new Backdrop(Place.Kitchen, Mood.Evening),
                dad,
                LeadsTo(new Instead { of = dad },
                    Friend("dad", -400, Pose.Cook, 1.35f, floor),
                    Bird(560, -470, 1.5f, Pose.Cheer),
                    Pic("🥞", 530, 700, 360).Moves(530, 190, .2f, .6f)))),
            (9, 0, "", Page(Place.Night)),
        ];
        // Three large clocks hang beside each picture, and the cuckoo sits down on the right one.
        Vector2[] places = [new(380, 190), new(725, 190), new(552, -140)];
        Node Hangs(int i, Vector2 at, bool isRight)
        {
            var (hour, minute) = (times[i].Hour, times[i].Minute);
            Node Face() => Clock(hour, minute, at.X, at.Y, 325);
            return Spot($"{hour}:{minute:00}", at.X, at.Y, 330, 330, Face(), isRight ? [Face().Wobbles(14, .1f).Wobbles(14, .6f), Bird(at.X, at.Y + 130, .42f, Pose.Cheer)] : [Face()]);
        }
        const float x = -390, width = 1090;
        var group = new TestOneTapPart().LooksOn([.. times[..5].Select((t, i) => (t.Line, $"{t.Hour}:{t.Minute:00}", Page(Place.LivingRoom,
        [
            Box(552, 25, 730, 760, 40, "#FFF1D6", "#F6DDB0"),
            Framed(t.Page, x, 25, width, width * .5625f), Later("then", Framed(t.Page, x, 25, width, width * .5625f, leadsOn: true)),
            .. Among(i, i, (i + 3) % 6, (i + 4) % 6).Zip(places, (hour, at) => Hangs(hour, at, hour == i)),
        ])))]);
        return group.Opens(
            ("grandpa happy", "Good morning! This is my old clock. A cuckoo lives in it.", Page(Place.LivingRoom,
                CuckooClock(560, 7, Bird(560, 126, .5f)),
                Friend("grandpa", -430, Pose.Explain, 1.2f, -430))),
            ("🐦 happy", "I want to see the world. Bye-bye!", Page(Place.LivingRoom,
                CuckooClock(560, 7),
                Bird(500, 126, 1, Pose.Fly).Moves(60, -60, .2f, 1.2f),
                Friend("grandpa", -560, Pose.Head, 1.2f, -430).Feels(Feeling.Surprised))),
            ("pip worried", "Now nobody says what time it is! Can you help?", Page(Place.LivingRoom,
                CuckooClock(560, 7),
                Friend("pip", -430, Pose.Explain, 1.4f, -430))));
    }

    // The cuckoo hops and the bell swings with each stroke, and the right number brings the hands back for a moment.
    static Node Strikes()
    {
        const float stroke = .9f, tower = -500;
        int[] hours = [3, 5, 2, 7];
        var part = new TestOneTapPart2 { _Answers = [.. hours.Select(h => $"{h}")], isRelated = true, tapDelay = 1.6f, correctDelay = 1.8f };
        var clock = Handless(tower, -90);
        // While it strikes, hours go by.
        Mood[] goesBy = [Mood.Day, Mood.Evening, Mood.Night, Mood.Snow];
        part._relatedParent = Group("strokes", 0, 0, 0, 0, hours.Select((hour, n) =>
        {
            var (bell, bird) = (Pic("🔔", tower, 300, 250).Floating(), Bird(tower + 230, 200, .75f));
            for (var i = 0; i < hour; i++)
            {
                bell.Wobbles(22, i * stroke, .18f);
                bird.Bobs(0, 50, i * stroke, .18f);
            }
            return Later(Group($"{hour} strokes", 0, 0, 0, 0, Landscape(new(Place.Street, goesBy[n]), 1.2f, 150 - n * 100, 40), bell, bird));
        }));
        Node[] numbers = [.. Enumerable.Range(1, 12).Select(n => Card($"{n}",
            60 + (n - 1) % 4 * 232,
            300 - (n - 1) / 4 * 232,
            212, 212,
            Text($"{n}", 130, 0, 0, 200, 200, weight: 800)).WhenRight(clock, Clock(n, 0, tower, -90, 540).Floating()).Calls(part.OnCardClick))];
        var group = Asked(part, [.. hours.Select(_ => "Listen! How many times does it strike?")],
        [
            new Backdrop(Place.Street),
            part._relatedParent,
            Box(tower, -180, 640, 760, 40, "#E8C39A", "#C99468"),
            Box(tower, 190, 720, 50, 20, "#B9774F", "#9A5F3D"),
            clock,
            .. numbers,
        ]);
        part.clipList = [.. hours.Select(h => (Clip)$"tune@bell:{string.Join(' ', Enumerable.Repeat($"G5:{stroke}", h))}")];
        return group.Opens(("pip surprised", "The big clock has no hands! Cuckoo, was that you?", Page(Place.Street,
            Box(500, -260, 640, 840, 40, "#E8C39A", "#C99468"),
            Box(500, 140, 720, 50, 20, "#B9774F", "#9A5F3D"),
            Handless(500, -150),
            Bird(500, 160, .8f, Pose.Cheer),
            Box(330, 270, 24, 170, 12, Color.Ink).Turned(35),
            Box(680, 280, 18, 230, 9, Color.Orange).Turned(-35),
            Friend("pip", -430, Pose.PointUp, 1.4f, -430))));

        static Node Handless(float x, float y)
        {
            var clock = Clock(12, 0, x, y, 540).Floating();
            foreach (var hand in new[] { "hour", "minute" }) clock[hand].Hide();
            return clock;
        }
    }

    // Its seasons are photos of one tree.
    static Node Seasons()
    {
        (string Month, string Season, Sprite Tree, Mood Mood, Node Plays, Node Then)[] year =
        [
            ("January", "winter", "winter tree", Mood.Snow, Pic("⛄", 480, -160, 620), Bird(40, -420, 1.8f, Pose.Cheer)),
            ("April", "spring", "spring tree", Mood.Day, Pic("🌷", 480, -230, 480), Pic("🪺", 480, -260, 560)),
            ("July", "summer", "🌳", Mood.Day, Pic("🍉", 480, -230, 520), Pic("🕶️", 480, -60, 400)),
            ("October", "autumn", "autumn tree", Mood.Day, Pic("🍂", 480, -230, 520), Pic("🍁", 480, 520, 360).Moves(560, -120, .1f, 1.2f)),
        ];
        int[] order = [2, 0, 3, 1];
        var part = new TestTwoTapPart2 { m_Answer = [.. order.Select(i => $"{year[i].Month},{year[i].Season}")], tapDelay = 2, correctDelay = 2.1f };
        part.CardList =
        [
            .. year.Select((y, i) =>
            {
                var x = -690 + i * 460;
                return Playing(y.Month, x, 225, 380, 330, Months.Leaf(y.Month, x, 225, 360), Months.Leaf(y.Month, x, 225, 360).Wobbles(6, .1f));
            }),
            .. year.Select((y, i) => Pictured(y.Season, Page(new Backdrop(Place.Park, y.Mood), Pic(y.Tree, -330, 40, 1000).Floating(), y.Plays, LeadsTo(Bird(40, -420, 1.8f, Pose.Cheer), y.Then)),
                -690 + (i + 1) % 4 * 460, -150, 420, 330)),
        ];
        foreach (var card in part.CardList) card.Calls(part.OnCardClick);
        return Asked(part, [.. order.Select(i => $"Tap {year[i].Month}, and then its season.")], [Landscape(new(Place.Hills), 1.2f, 0, 120), .. part.CardList])
            .Opens(("panda happy", "I have photos of my tree. Do you like it, Cuckoo?", Page(Place.Park,
                Pic("scenery/oak", 430, 60, 1000),
                Friend("panda", -430, Pose.TakeAPhoto, 1.3f, -430),
                Bird(40, -400, 1.2f, Pose.Wave))));
    }

    // Everybody from the camp's lessons has come, and does what they do best.
    static Node InThePark() => new TestOneTapPart2().LooksFor(Place.Park,
            [
                Landscape(new(Place.Hills), 1.3f, 0, 250),
                Pic("scenery/oak", -60, 200, 620),
                Bird(40, 200, .5f),
                // The ice has a fence behind it.
                Box(600, 130, 640, 120, 16, "#FFFFFF", "#DCE6F2"),
                Box(600, 165, 640, 24, 6, Color.Red),
                Oval(600, -10, 700, 230, "#FFFFFF", "#BBD6EE"),
                Oval(600, -6, 660, 200, "#D8F5FF", "#8FD3F5"),
                Pic("scenery/pond", -500, -310, 760),
            ],
            [
                Playing("badminton", -650, 170, 420, 380, Pic("playing badminton", -650, 170, 400),
                    Pic("playing badminton", -650, 170, 400).Bobs(0, 60, .1f),
                    Pic("🏸", -450, 250, 140).Moves(-330, 370, .1f, .5f).Moves(-500, 260, .6f, .5f)),
                Playing("squirrel", -190, 50, 280, 320, Friend("🐿️", -190, Pose.Stand, .75f, -80).Feels(Feeling.Worried),
                    Friend("🐿️", -190, Pose.Cheer, .75f, -80),
                    Pic("acorn", -190, 420, 130).Moves(-190, 220, .1f, .4f).Bobs(new(-190, 220), 0, 60, .5f, .2f)),
                Playing("skating", 600, 170, 420, 420, Friend("mei", 600, Pose.Skate, .8f, -10),
                    Friend("mei", 600, Pose.Skate, .8f, -10).Moves(450, -10, .1f, .5f).Moves(700, -10, .6f, .8f)),
                Playing("dolphin", -500, -210, 420, 280, Pic("🐬", -500, -215, 350),
                    Pic("🐬", -500, -215, 350).Bobs(0, 200, .1f, .4f),
                    Pic("💦", -500, -260, 260).Comes(.8f).Sounds("fx:splash", .8f)),
                Playing("rose", 90, -240, 280, 290, Pic("🌹", 90, -240, 310),
                    Pic("🌹", 90, -240, 310).Wobbles(8, .1f),
                    Friend("🐝", 330, Pose.Cheer, .5f, -100).Floating().Moves(200, -190, .1f, .7f)),
                Playing("cactus", 580, -260, 500, 270, AsOne(Pic("🌵", 460, -250, 290), Friend("🦔", 710, Pose.Stand, .6f, -380)),
                    Pic("🌵", 460, -250, 290).Wobbles(6, .1f),
                    Friend("🦔", 710, Pose.Cheer, .6f, -380).Moves(610, -380, .1f, .4f),
                    Pic("❤️", 610, -90, 120).Comes(.6f)),
            ],
            ("The ball has feathers. Let's play badminton!", "badminton"),
            ("Let's smell the red rose.", "rose"),
            ("It jumps out of the water. Who is it?", "dolphin"),
            ("Careful! Hedgehog has a cactus. Find it.", "cactus"),
            ("We are on the ice. Let's go skating!", "skating"),
            ("Who can't find her acorns?", "squirrel"))
        .Opens(("mei happy", "Everybody is in the park. Look, Cuckoo is here, too!", Page(Place.Park,
            Pic("scenery/oak", 430, 60, 1000),
            Bird(430, 40, .9f, Pose.Cheer),
            Friend("mei", -330, Pose.PointUp, 1.4f, -430))));

    // All of them are photos of the cuckoo, four for each question.
    static Node Opposites()
    {
        static Node Photo(string name) => name switch
        {
            "wet" => Page(new Backdrop(Place.Meadow, Mood.Rain), Bird(0, -400, 2.1f, Pose.Stand).Feels(Feeling.Sad),
                Pic("💧", -430, 130, 260), Pic("💧", 430, 130, 260), Pic("puddle", 0, -400, 900), LeadsTo(Pic("💦", 0, 300, 400).Comes(.1f))),
            "dry" => Page(Place.Beach, Pic("☀️", 560, 240, 380), Bird(-130, -400, 2.1f, Pose.Cheer), LeadsTo(Pic("🕶️", -130, 110, 420).Floating().Comes(.1f))),
            "hard" => Page(Place.Beach, Pic("🪨", 0, -260, 800), Bird(0, 0, 1.3f).Feels(Feeling.Sad), LeadsTo(Pic("💢", 330, 260, 260).Comes(.1f))),
            "soft" => Page(Place.Bedroom, Pic("pillow", 0, -230, 1150), Bird(0, -120, 1.6f, Pose.Sleep), LeadsTo(Pic("💤", 400, 260, 300).Comes(.1f))),
            "high" => Page(Place.Hills, Pic("🌲", 0, -130, 800), Bird(0, 130, 1, Pose.Cheer), LeadsTo(Pic("☁️", -500, 260, 480).Comes(.1f))),
            "low" => Page(Place.Hills, Pic("🌲", -230, 0, 900), Bird(330, -440, 1.2f), LeadsTo(Pic("🐌", 680, -350, 260).Comes(.1f))),
            // The bus has gone, or it's still night.
            "late" => Page(Place.Street, Pic("🚌", 540, -90, 760).Mirrored(), Pic("clock 9:00", -560, 190, 300), Bird(-230, -400, 1.5f, Pose.Run).Feels(Feeling.Worried), LeadsTo(Pic("💨", 90, -230, 260).Comes(.1f))),
            _ => Page(new Backdrop(Place.Street, Mood.Night), Pic("🚏", 430, -60, 760), Pic("clock 5:00", -480, 190, 300), Bird(0, -400, 1.6f, Pose.Sleep), LeadsTo(Pic("💤", 230, 130, 300).Comes(.1f))),
        };
        return TwoOfFour(Photo, Landscape(new(Place.River), 1.2f, 0, 80),
            ("Tap two opposites: wet and dry.", ["wet", "high", "soft", "dry"], "wet", "dry"),
            ("Now hard and soft.", ["late", "soft", "hard", "wet"], "hard", "soft"),
            ("Find high and low.", ["dry", "low", "early", "high"], "high", "low"),
            ("Cuckoo comes too early, and then too late. Find both!", ["early", "hard", "late", "low"], "early", "late"))
            .Opens(("fox happy", "I took photos of Cuckoo. Find the opposites!", Page(Place.River,
                Friend("fox", -430, Pose.TakeAPhoto, 1.4f, -430),
                Bird(400, -400, 1.5f, Pose.Cheer))));
    }
}
