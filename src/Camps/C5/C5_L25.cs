/*
 * Runs a camp's test as a story about a cuckoo that leaves its clock, sees the world and is home
 * again on the closing pages. V0 hands the scene methods to Test in playing order and adds the
 * ending. Scenes such as Morning and Seasons build named pictures, match them with answers of the
 * same name, and put story pages in front with Opens. A right tap leads to a second picture, often
 * with the cuckoo, which Bird draws. Where Instead replaces a figure, it must be given the very
 * node that stands in the scene.
 */
namespace Kestova.Camps;

/// <summary>The test of camp 5: the cuckoo has flown out of Grandpa's clock. It wants to see the world, and is in every picture until it comes home at midnight.</summary>
public sealed partial class C5_L25 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Camp 5 test", "🏆");

    public override string[] Hosts => ["owl", "pip"];

    /// <summary>
    /// The opening of Morning writes the same sign out in "🐦 happy", so a new picture for the
    /// cuckoo has to be changed there as well.
    /// </summary>
    const string Cuckoo = "🐦";

    /// <summary>
    /// The scenes are passed as methods and not called here, so it is up to Test when each is
    /// built. On both closing pages the bird has the same x as its clock, because CuckooClock
    /// places only the clock; the bird is given in stage coordinates and has to be moved along with
    /// it.
    /// </summary>
    public Node V0() => Test(
            Morning,
            Strikes,
            Seasons,
            Everywhere,
            Opposites,
            Animals,
            Wedding,
            Lunch,
            Clothes,
            Drive,
            Read)
        .Ends(
            ("pip happy", "Good night, Cuckoo! Do you like the world?", Page(Place.LivingRoom, Mood.Night,
                CuckooClock(560, 9, Bird(560, 126, .5f, Pose.Sleep)),
                Friend("pip", -430, Pose.Wave, 1.3f, -430))),
            ("grandpa tired", "Cuckoo, cuckoo, cuckoo … Oh no! It's midnight!", Page(Place.Bedroom, Mood.Night,
                CuckooClock(-560, 12, Bird(-560, 126, .55f, Pose.Cheer)),
                Pic("🎶", -230, 230, 260).Wobbles(12, .3f).Wobbles(12, 1.2f),
                Friend("grandpa", 330, Pose.Ears, 1.1f, -430).Dressed("#BFD4F2", "#BFD4F2"))));

    /// <summary>
    /// The arguments run x, y, size, pose, while Friend takes x, pose, size, y. The cuckoos of
    /// these scenes are made here, so a change to the picture or to Floating reaches them all.
    /// </summary>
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

    // Whoever does it at that time is near, three large clocks stand beside them, and the cuckoo sits down on the right one.
    static Node Morning()
    {
        // The height of the clocks' centres and their width. Posts, clocks and the cuckoo's seat
        // are worked out from these two, so they move together.
        const float high = 150, size = 350;
        string[] frames = ["#F2647A", "#FFB52E", "#5CC96B"];
        (int Hour, int Minute, string Line, Backdrop Where, float Side, Node Waits, Node[] Then)[] times =
        [
            (7, 30, "It's half past seven. Pip is getting up. Tap the clock.", new(Place.Bedroom) { Without = Furnishing.Bed }, -1, Friend("pip", -600, Pose.SleepInBed, .85f, Feet + 30),
                [Pic("scenery/wooden bed", 430, -230, 800), Friend("pip", -640, Pose.WakeUp, 1.3f, Feet)]),
            (8, 0, "It's eight o'clock. School begins.", new(Place.SchoolYard), 1, Friend("pip", 640, Pose.Run, 1.3f, Feet),
                [Pic("🔔", 660, 60, 480).Wobbles(20, .1f).Wobbles(20, .8f), Friend("pip", 640, Pose.Run, .8f, Feet).Moves(-300, Feet, .1f, 1.2f)]),
            (12, 0, "It's noon! Let's eat lunch.", new(Place.Garden), -1, Friend("bear", -640, Pose.Beg, 1.3f, Feet).Feels(Feeling.Hungry),
                [Friend("bear", -640, Pose.Eat, 1.3f, Feet, "🍜").Feels(Feeling.Yummy), Friend("pip", 30, Pose.Eat, .72f, Feet, "🍜"), Friend("panda", 435, Pose.Eat, .58f, Feet, "🍜")]),
            (3, 30, "It's half past three. Zarir has his football.", new(Place.Playground), 1, Friend("zarir", 640, Pose.Hold, 1.3f, Feet, "⚽"),
                [Friend("zarir", 640, Pose.Kick, 1.3f, Feet), Friend("mouse", -60, Pose.Cheer, .75f, Feet).FacingRight()]),
            (6, 30, "It's half past six. Dad is making dinner.", new(Place.Kitchen, Mood.Evening) { Without = Furnishing.Stove }, -1, Friend("dad", -650, Pose.Hold, 1.1f, Feet, "🍳"),
                [Friend("dad", -650, Pose.Cook, 1.1f, Feet), Friend("pip", 430, Pose.Cheer, .72f, Feet), Pic("🥞", 130, 700, 260).Moves(60, -230, .2f, .6f)]),
            (9, 0, "", new(Place.Night), 0, AsOne(), []),
        ];
        // Here i is a row of times and place is one of the three posts. The frame's colour goes by
        // place, so it gives no hint about the right hour.
        Node Hangs(int i, int place, float x, bool isRight)
        {
            // Makes a new clock at each call, so the picture before the tap and the one after it
            // don't share a node. The oval is 34 larger than the clock and shows as a rim 17 wide.
            Node Face() => AsOne(Oval(x, high, size + 34, size + 34, frames[place]), Clock(times[i].Hour, times[i].Minute, x, high, size).Meant());
            // The name, such as "7:30", has to be written in the same format as the answer of the
            // round. Only the right clock gets the cuckoo, at y = 150 - 350 = -200.
            return Spot($"{times[i].Hour}:{times[i].Minute:00}", x, high, size, size, Face(), isRight ? [Face(), Bird(x, high - size, .5f, Pose.Cheer)] : [Face()]);
        }
        // Only the first five times are asked; 9:00 serves as a wrong choice. Round i offers the
        // times i, i + 3 and i + 4, counted round six, which are always three different ones.
        // Round 1 has 8:00, 6:30 and 9:00; round 2 has 12:00, 9:00 and 7:30. The clock whose index
        // equals i is the right one.
        var group = new TestOneTapPart().LooksOn([.. times[..5].Select((t, i) =>
        {
            // Moves the posts away from whoever waits: Side is -1 for somebody on the left and
            // adds 235, while 1 takes 235 off.
            float[] posts = [.. SideBySide(3, 400).Select(x => x - t.Side * 235)];
            // Each plank has its middle halfway between Feet and the clock's centre and is as long
            // as the distance, so it reaches from the ground to behind the clock. Instead and the
            // scene both use t.Waits, so the one who waits gives way to the figures in Then.
            return (t.Line, $"{t.Hour}:{t.Minute:00}", View(t.Where, 1.3f, 120 - i * 60, 40,
            [
                .. posts.Select(x => Plank(x, (high + Feet) / 2, 36, high - Feet, "#B97B4B")),
                t.Waits, LeadsTo([new Instead { of = t.Waits }, .. t.Then]),
                .. Among(i, i, (i + 3) % 6, (i + 4) % 6).Select((hour, place) => Hangs(hour, place, posts[place], hour == i)),
            ]));
        })]);
        // The clock keeps its place and hour on all three pages while the cuckoo leaves. First it
        // is passed to the clock as the one at home, then it flies off from beside the door, and
        // at last the clock is drawn without it.
        return group.Opens(
            ("grandpa happy", "Good morning! This is my old clock. A cuckoo lives in it.", Page(Place.LivingRoom,
                CuckooClock(560, 7, Bird(560, 126, .5f)),
                Friend("grandpa", -430, Pose.Explain, 1.2f, -430))),
            ("🐦 happy", "I want to see the world. Bye-bye!", Page(Place.LivingRoom,
                CuckooClock(560, 7),
                Bird(500, 126, 1, Pose.Fly).Moves(60, -60, .2f, 1.2f),
                Friend("grandpa", -560, Pose.Head, 1.2f, -430).Feels(Feeling.Surprised))),
            ("pip worried", "Now nobody can tell us the time! Can you help?", Page(Place.LivingRoom,
                CuckooClock(560, 7),
                Friend("pip", -430, Pose.Explain, 1.4f, -430))));
    }

    // One taps on the clock's own face. The cuckoo hops and the bell swings with each stroke, and the right number brings the hands back for a moment.
    static Node Strikes()
    {
        // One stroke's length is used for the bell, the bird and the notes of the clip, so they
        // stay in step when it changes. The clock's size and height also place the numbers one
        // taps.
        const float stroke = .9f, size = 760, up = -5;
        int[] hours = [3, 5, 2, 7];
        // The answers are the names of the tapped numbers. With isRelated goes _relatedParent,
        // which is filled below in the same order of hours.
        var part = new TestOneTapPart2 { _Answers = [.. hours.Select(h => $"{h}")], isRelated = true, tapDelay = 1.6f, correctDelay = 1.8f };
        var clock = Handless(0, up, size);
        // While it strikes, hours go by.
        Mood[] goesBy = [Mood.Day, Mood.Evening, Mood.Night, Mood.Snow];
        // One group for each hour, so child n belongs to question n. The mood is read at the same
        // n: four hours need four moods, and a fifth hour without a fifth mood would run past the
        // end of goesBy.
        part._relatedParent = Group("strokes", 0, 0, 0, 0, hours.Select((hour, n) =>
        {
            var (bell, bird) = (Pic("🔔", -690, 170, 420), Bird(690, -330, 1.2f));
            // Adds one swing and one hop per stroke, each starting a stroke after the last. For 3
            // they start at 0, .9 and 1.8, and for 7 the last one starts at 5.4.
            for (var i = 0; i < hour; i++)
            {
                bell.Wobbles(22, i * stroke, .18f);
                bird.Bobs(0, 90, i * stroke, .18f);
            }
            // The cord ends at 360 and the bell's picture reaches up to 170 + 210 = 380, so the
            // two overlap and the bell seems to hang. The landscape shifts by 130 from hour to
            // hour.
            return Later(Group($"{hour} strokes", 0, 0, 0, 0, Landscape(new(Place.Street, goesBy[n]), 1.5f, 200 - n * 130, 200), Tower(0), Cord("#8A5A3C", 14, new(-690, 640), new(-690, 360)), bell, bird));
        }));
        // Below the bell somebody hears what time it is.
        (int Hour, Node Who)[] hears =
        [
            (3, Friend("mouse", -690, Pose.Eat, .85f, -430, "🍰").Feels(Feeling.Yummy)), (5, Friend("rabbit", -690, Pose.Dance, .62f, -430).Feels(Feeling.Laughs)),
            (2, Friend("bear", -690, Pose.Ears, .65f, -430).Wears(Lessons.Clothes.Pyjamas).Feels(Feeling.Tired)), (7, Friend("panda", -690, Pose.BrushTeeth, .65f, -430).Wears(Lessons.Clothes.Pyjamas)),
        ];
        var numbers = Enumerable.Range(1, 12).Select(n =>
        {
            // Sine gives x and cosine gives y, so the angle starts at the top and runs clockwise
            // as on a clock. 3 lands at x = 760 * .328, about 249, level with the centre; 12 lands
            // straight above it.
            var (x, y) = MathF.SinCos(n * MathF.PI / 6);
            // The field is clear, so the clock's own number shows through. When it is right, a
            // clock with hands takes the place of the one without, at the same centre and size.
            // Somebody from hears joins in if the hour is theirs; for other numbers the filter
            // finds nobody.
            return Group($"{n}", x * size * .328f, up + y * size * .328f, 134, 134, new Shape { Color = Color.Clear }, RightMark(134, 134), WrongSign(100))
                .WhenRight(clock, [Clock(n, 0, 0, up, size), .. hears.Where(h => h.Hour == n).Select(h => h.Who)]).Calls(part.OnCardClick);
        });
        var group = Asked(part, [.. hours.Select(_ => "Listen! How many times does it strike?")], [new Backdrop(Place.Street), part._relatedParent, clock, .. numbers]);
        // Writes one note for each stroke, in the order of the answers. The text of the question
        // is always the same, so the bell and the cuckoo are what tells the hour.
        part.clipList = [.. hours.Select(h => (Clip)$"tune@bell:{string.Join(' ', Enumerable.Repeat($"G5:{stroke}", h))}")];
        // The two turned boxes are the hands that have come off: the short thick one for the hour
        // and the long thin one for the minutes.
        return group.Opens(("pip surprised", "The big clock has no hands! Cuckoo, was that you?", View(Place.Street, 1.4f, -200, 100,
            Tower(430), Handless(430, 30, 700),
            Bird(-60, -380, 1, Pose.Cheer),
            Box(-200, -140, 34, 230, 12, Color.Ink).Turned(35),
            Box(90, -110, 26, 300, 9, Color.Orange).Turned(-35),
            Friend("pip", -630, Pose.PointUp, 1.3f, -390))));

        static Node Tower(float x) => AsOne(Plank(x, -100, 900, 1400, "#E8C39A"), Box(x, -450, 1000, 60, 20, "#B9774F", "#9A5F3D"));
        // The hour given to Clock doesn't matter, because both hands are hidden by name. Both the
        // opening page and the question use this.
        static Node Handless(float x, float y, float size)
        {
            var clock = Clock(12, 0, x, y, size);
            foreach (var hand in new[] { "hour", "minute" }) clock[hand].Hide();
            return clock;
        }
    }

    // One tree in four seasons, side by side. The months lie in the grass before them, and the right one flies into its tree.
    static Node Seasons()
    {
        const float wide = 480, grass = -235;
        (string Month, string Season, Sprite Tree, Mood Mood, int Lies, Node Plays, Node Then)[] year =
        [
            ("January", "winter", "winter tree", Mood.Snow, 1, Pic("⛄", -120, -60, 230), Bird(110, -130, .8f, Pose.Cheer)),
            ("April", "spring", "spring tree", Mood.Day, 2, Pic("🌷", -130, -60, 200), Bird(110, -130, .8f, Pose.Wave)),
            ("July", "summer", "🌳", Mood.Day, 3, Pic("🍉", -130, -70, 190), Bird(110, -130, .8f, Pose.Eat)),
            ("October", "autumn", "autumn tree", Mood.Evening, 0, Pic("🍂", -130, -70, 210), Pic("🍁", 130, 460, 190).Moves(130, -70, .1f, 1.2f)),
        ];
        // Places in year that set the order of the questions: July, January, October, April.
        // Answers and questions are both made from this one array, so they can't drift apart.
        int[] order = [2, 0, 3, 1];
        var part = new TestTwoTapPart2 { m_Answer = [.. order.Select(i => $"{year[i].Month},{year[i].Season}")], tapDelay = 2, correctDelay = 2.1f };
        // Centres four strips round the middle of the stage: strips 0 to 3 lie at -720, -240, 240
        // and 720.
        static float X(int strip) => (strip - 1.5f) * wide;
        // ToArray matters here. The months are used twice, as cards and as what Instead replaces;
        // without it each pass would build new leaves, and Instead would point at ones that aren't
        // on the stage.
        var months = year.Select(y =>
        {
            // Leaves on odd strips are turned by 5 and those on even strips by -5, so neighbours
            // lean different ways. Each call makes a new leaf, one for before the tap and one for
            // after.
            Node Leaf() => Months.Leaf(y.Month, X(y.Lies), grass, 260).Turned(y.Lies % 2 * 10 - 5);
            return Playing(y.Month, X(y.Lies), grass, 240, 260, Leaf(), Leaf().Wobbles(6, .1f));
        }).ToArray();
        part.CardList =
        [
            // Spring comes first, and winter last.
            .. year.Select((y, i) =>
            {
                // Winter, at index 0, goes to strip 3, and spring to strip 0. Together with Lies
                // this puts each month two strips away from its own tree: January lies on strip 1,
                // April on 2. Lies must hold each of 0 to 3 once, or two leaves would cover each
                // other.
                var x = X((i + 3) % 4);
                var strip = Pictured(y.Season, Page(Place.Hills, y.Mood, Pic(y.Tree, 0, 170, 560), LeadsTo(y.Plays, y.Then)), x, 0, wide - 20, World.Height);
                // Works only because the strip has a child called "found". Once the season is
                // right, the leaf in the grass gives way to a new one, which starts at the foot of
                // this strip, not where the month lay, and rises to 260.
                strip["found"].Add(AsOne(new Instead { of = months[i] }, Months.Leaf(y.Month, x, grass, 230).Moves(x, 260, 0, .4f)));
                return strip;
            }),
            .. months,
        ];
        // Done once the list is complete, so that seasons and months alike report to the part.
        foreach (var card in part.CardList) card.Calls(part.OnCardClick);
        return Asked(part, [.. order.Select(i => $"Tap {year[i].Month}, and then its season.")], [Landscape(Place.Hills, 1.2f, 0, 120), .. part.CardList])
            .Opens(("panda happy", "I have photos of my tree. Do you like it, Cuckoo?", View(Place.Park, 1.3f, 0, 60,
                Pic("scenery/oak", 430, 90, 1000),
                Friend("panda", -430, Pose.TakeAPhoto, 1.3f, -390),
                Bird(40, -390, 1.2f, Pose.Wave))));
    }

    // Those from the camp's lessons do what they do best, each in a place of their own.
    static Node Everywhere()
    {
        // The line on which the animals and some of the cuckoos stand, so that they share one
        // ground.
        const float floor = -380;
        // Each round gives a sentence, the name of the right choice and a view with three choices.
        // Playing takes a picture for before the tap and then what is seen after it. A wrong
        // choice repeats its picture, while the right one comes alive: the shuttlecock turns into
        // a game of badminton with the cuckoo watching. The answer has to equal the name given to
        // Playing. Things outside Playing, such as the hedgehog or the ice, are scenery. The right
        // choice changes its place between rounds, and should go on doing so.
        return new TestOneTapPart2().LooksOn(
                ("The ball has feathers. Let's play badminton!", "badminton", View(Place.Park, 1.3f, 100, 60,
                    Playing("badminton", -480, -230, 340, 340, Pic("shuttlecock", -480, -230, 340),
                        Pic("playing badminton", -480, -80, 640).Bobs(0, 60, .1f), Pic("🏸", -180, 150, 200).Moves(330, 260, .1f, .6f), Bird(560, 60, .9f, Pose.Cheer).Meant()),
                    Playing("football", 80, -230, 340, 340, Pic("⚽", 80, -230, 340), Pic("⚽", 80, -230, 340)),
                    Playing("basketball", 640, -230, 340, 340, Pic("🏀", 640, -230, 340), Pic("🏀", 640, -230, 340)))),
                ("Let's smell the red rose.", "rose", View(Place.Garden, Mood.Evening, 1.6f, -200, 80,
                    Playing("sunflower", -620, -100, 420, 560, Pic("🌻", -620, -90, 600), Pic("🌻", -620, -90, 600)),
                    Playing("tulip", -110, -130, 400, 500, Pic("🌷", -110, -120, 540), Pic("🌷", -110, -120, 540)),
                    Playing("rose", 600, -110, 420, 540, Pic("🌹", 600, -100, 570), Pic("🌹", 600, -100, 570).Wobbles(5, .1f), Bird(310, floor, .9f, Pose.Hug).Feels(Feeling.Content), Pic("❤️", 330, 200, 200).Comes(.5f)))),
                ("It's jumping out of the water. Who is it?", "dolphin", View(Place.Sea, 1.5f, 160, 80,
                    Playing("turtle", -600, -100, 480, 420, Pic("🐢", -600, -50, 480), Pic("🐢", -600, -50, 480)),
                    Playing("dolphin", 20, -100, 480, 420, Pic("🐬", 20, -150, 480), Pic("🐬", 20, -150, 480).Bobs(0, 330, .1f, .5f).Bobs(0, 330, 1.1f, .5f), Bird(330, 60, .7f, Pose.Fly), Pic("💦", 20, -130, 260).Comes(.8f).Sounds("fx:splash", .8f)),
                    Playing("crab", 640, -100, 480, 420, Pic("🦀", 640, -110, 480), Pic("🦀", 640, -110, 480)), C5_L17.Sea(-190))),
                ("Careful! Hedgehog has a cactus. Find it.", "cactus", View(Place.Desert, Mood.Evening, 1.4f, -100, 60,
                    Friend("🦔", -40, Pose.Stand, 1.2f, floor),
                    Playing("cactus", -560, -60, 460, 640, Pic("🌵", -560, -60, 640), Pic("🌵", -560, -60, 640).Wobbles(5, .1f), Bird(-560, 190, .9f, Pose.Cheer).Feels(Feeling.Surprised).Bobs(0, 120, .3f, .2f)),
                    Playing("stone", 420, -190, 420, 400, Pic("🪨", 420, -200, 400), Pic("🪨", 420, -200, 400)),
                    Playing("palm", 770, 20, 320, 760, Pic("🌴", 770, 10, 800), Pic("🌴", 770, 10, 800)))),
                ("We are on the ice. Let's go skating!", "skating", View(Place.Mountains, Mood.Snow, 1.3f, 0, 60,
                    Oval(-330, -360, 1100, 220, "#D8F5FF", "#8FD3F5"),
                    Playing("skating", -330, -60, 560, 680, Friend("mei", -330, Pose.Skate, 1.25f, -350), Friend("mei", -330, Pose.Skate, 1.25f, -350).Moves(-560, -350, .1f, .6f), Bird(-60, -360, 1, Pose.Bow).Moves(-240, -360, .2f, .9f)),
                    Playing("skiing", 370, -100, 420, 560, Friend("jun", 370, Pose.Ski, 1.15f, floor), Friend("jun", 370, Pose.Ski, 1.15f, floor)),
                    Playing("snowman", 780, -140, 330, 480, Pic("⛄", 780, -140, 470), Pic("⛄", 780, -140, 470)))),
                ("Who can't find her acorns?", "squirrel", View(Place.Forest, Mood.Evening, 1.4f, 200, 60,
                    Pic("autumn tree", 300, 130, 1150).Floating(),
                    Playing("badger", -660, -130, 420, 500, Friend("🦡", -660, Pose.Stand, 1.1f, floor), Friend("🦡", -660, Pose.Stand, 1.1f, floor)),
                    Playing("deer", -160, -60, 440, 640, Friend("🦌", -160, Pose.Stand, 1.2f, floor), Friend("🦌", -160, Pose.Stand, 1.2f, floor)),
                    Playing("squirrel", 420, -130, 420, 500, Friend("🐿️", 420, Pose.Stand, 1.1f, floor),
                        Friend("🐿️", 420, Pose.Stand, 1.1f, floor).Bobs(0, 60, .4f), Bird(760, 110, .8f, Pose.Cheer), Pic("acorn", 740, 60, 200).Moves(640, -290, .1f, .4f)))))
            .Opens(("mei happy", "Cuckoo is flying all over the world. Let's fly, too!", View(Place.Park, 1.4f, -100, 60,
                Friend("mei", -430, Pose.Fly, 1.3f, -390),
                Bird(430, -60, 1.2f, Pose.Cheer).Moves(560, 20, .2f, 2))));
    }

    // All of them are photos of the cuckoo, four for each question.
    static Node Opposites()
    {
        // The last branch draws "early", and any name that isn't listed ends up there too, so a
        // new photo needs a branch of its own. What stands in LeadsTo is the small extra for a
        // right choice.
        static Node Photo(string name) => name switch
        {
            "wet" => Page(Place.Meadow, Mood.Rain, Bird(0, -400, 2.1f, Pose.Stand).Feels(Feeling.Sad),
                Pic("💧", -430, 130, 260), Pic("💧", 430, 130, 260), Pic("puddle", 0, -400, 900), LeadsTo(Pic("💦", 0, 300, 400).Comes(.1f))),
            "dry" => Page(Place.Beach, Pic("☀️", 560, 240, 380), Bird(-130, -400, 2.1f, Pose.Cheer), LeadsTo(Pic("🕶️", -130, 110, 420).Comes(.1f))),
            "hard" => Page(Place.Beach, Pic("🪨", 0, -260, 800), Bird(0, 0, 1.3f).Feels(Feeling.Sad), LeadsTo(Pic("💢", 330, 260, 260).Comes(.1f))),
            "soft" => Page(Place.Bedroom, Pic("pillow", 0, -230, 1150), Bird(0, -120, 1.6f, Pose.Sleep), LeadsTo(Pic("💤", 400, 260, 300).Comes(.1f))),
            "high" => Page(Place.Hills, Pic("🌲", 0, -130, 800), Bird(0, 130, 1, Pose.Cheer), LeadsTo(Pic("☁️", -500, 260, 480).Comes(.1f))),
            "low" => Page(Place.Hills, Pic("🌲", -230, 0, 900), Bird(330, -440, 1.2f), LeadsTo(Pic("🐌", 680, -350, 260).Comes(.1f))),
            // The bus has gone, or it's still night.
            "late" => Page(Place.Street, Pic("clock 9:00", -560, 60, 560), Bird(-60, -400, 1.5f, Pose.Run).Feels(Feeling.Worried), Pic("🚌", 660, -120, 760).Mirrored(), LeadsTo(Pic("💨", 230, -230, 300).Comes(.1f))),
            _ => Page(Place.Street, Mood.Night, Pic("clock 5:00", -560, 60, 560), Bird(80, -400, 1.7f, Pose.Sleep), Pic("🚏", 660, -60, 700), LeadsTo(Pic("💤", 330, 200, 300).Comes(.1f))),
        };
        // Photo is passed as a method because names return in later rounds: "wet" is right in the
        // first and a wrong choice in the second. Each round lists four names and then the two
        // right ones, which must be among them. The other two come from different pairs, such as
        // "high" and "soft", so that only one pair of opposites is on show.
        return TwoOfFour(Photo, Landscape(Place.River, 1.2f, 0, 80),
            ("Tap two opposites: wet and dry.", ["wet", "high", "soft", "dry"], "wet", "dry"),
            ("Now hard and soft.", ["late", "soft", "hard", "wet"], "hard", "soft"),
            ("Find high and low.", ["dry", "low", "early", "high"], "high", "low"),
            ("Cuckoo comes too early, and then too late. Find both!", ["early", "hard", "late", "low"], "early", "late"))
            .Opens(("fox happy", "I took photos of Cuckoo. Find the opposites!", Page(Place.River,
                Friend("fox", -430, Pose.TakeAPhoto, 1.4f, -430),
                Bird(400, -400, 1.5f, Pose.Cheer))));
    }
}
