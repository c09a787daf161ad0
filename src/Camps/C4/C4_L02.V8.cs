/*
 * Plays ten rounds in which two numbers out of five are to be tapped. An entry of pairs holds the
 * words, the place and the scene of the two, and the entry of waiting at the same index says where
 * the five stand and what is behind and before them. The fifty numbers are made only once, and
 * there tells the part which of them stand where in each round, and how big. Above them a bear
 * gets one step nearer to a cake with each count.
 */
namespace Kestova.Camps;

// Whoever has a number is somewhere else with each pair, from the morning to the night: five at a time. Two are called, and do what is said then.
public sealed partial class C4_L02
{
    /// <summary>Numbers that wait in a place: how tall they are, where their feet are, and on what.</summary>
    sealed record Waiting(int[] Numbers, float Size, Vector2[] Feet, params IPiece[] On)
    {
        /// <summary>What they look out of.</summary>
        public Node[] Before { get; init; } = [];
    }

    public Node V8()
    {
        // The bear's way has eleven places, for the counts 0 to 10, from -520 to -520 + 10 * 88 =
        // 360, and the cake is 60 past the last. More pairs would need more steps and a longer
        // track.
        const float track = 368, from = -520, step = 88;
        static Node Runs(int number, float x, float y, float size, float toX, float toY) => Runner(number, x, y, size, "/runs").Moves(toX, toY, 0, .45f).Wobbles(7, .2f).Wobbles(7, .9f);
        (int One, int Other, string Line, string Told, Place Place, Mood Hour, IPiece[] Acts)[] pairs =
        [
            (12, 30, "Tap two numbers! Twelve and thirty.", "Twelve and thirty are ready.",
                Place.Park, Mood.Day, [Track(), Arch("START", -110, -345, 1060), Runner(12, -370, -90, 520).Bobs(0, 60, .4f), Runner(30, 150, -90, 520).Bobs(0, 60, .7f)]),
            (5, 50, "Where are five and fifty?", "Five is small, and fifty is big.",
                Place.Hills, Mood.Day, [Runner(50, 230, 30, 860), Runner(5, -430, -250, 260).Bobs(0, 90, .3f).Bobs(0, 90, 1)]),
            (21, 40, "Twenty-one and forty, please!", "Twenty-one is talking to forty.",
                Place.Garden, Mood.Day, [Runner(21, -340, -90, 560).Turned(6), Runner(40, 340, -90, 560).Turned(-6),
                    Says("Forty?", -130, 330, 400).Comes(.2f), Says("Yes!", 480, 310, 300).Comes(.9f)]),
            (13, 33, "Now thirteen and thirty-three!", "Thirteen and thirty-three are running side by side.",
                Place.Street, Mood.Day, [Track(), Runs(13, -560, -100, 560, -170, -100), Runs(33, -60, -100, 560, 330, -100), Pic("💨", -620, -250, 260).Comes(.3f)]),
            (44, 14, "Can you find forty-four and fourteen?", "Forty-four is fast, but look at fourteen!",
                Place.Beach, Mood.Evening, [Runs(44, -760, -60, 560, -430, -60), Runs(14, -260, -140, 560, 460, -140), Pic("💨", 40, -180, 300).Comes(.4f)]),
            (27, 8, "Twenty-seven and eight, where are you?", "Twenty-seven is waiting for eight.",
                Place.Station, Mood.Evening, [Runner(27, 430, -50, 640), Pic("⌚", 130, 120, 230), Runs(8, -900, -230, 300, -330, -230)]),
            (50, 15, "Listen: fifty and fifteen!", "Fifty and fifteen are jumping over a box.",
                Place.Playground, Mood.Evening, [Pic("📦", 0, -210, 420), Runner(50, -560, -90, 520).Moves(-260, 230, 0, .3f).Turns(-14, 0, .3f),
                    Runner(15, -200, -90, 520).Moves(330, 190, 0, .3f).Turns(12, 0, .3f)]),
            (39, 29, "Tap thirty-nine and twenty-nine.", "Thirty-nine is giving twenty-nine a drink.",
                Place.Desert, Mood.Evening, [Runner(39, -350, -50, 640), Runner(29, 350, -50, 640, "/drinks"), Pic("🥤", -70, 70, 280).Moves(60, 70, .5f, .5f)]),
            (18, 41, "Who can sing? Eighteen and forty-one!", "Eighteen and forty-one are singing.",
                Place.Theatre, Mood.Night, [AsOne(new[] { (18, -340f), (41, 340) }.Select((s, i) => Group("singer", s.Item2, -80, 0, 0,
                        Runner(s.Item1, 0, 0, 600, "/sings"), Pic("🎤", 190, 30, 210)).Wobbles(i == 0 ? 7 : -7, .2f).Wobbles(i == 0 ? 7 : -7, .9f))),
                    Pic("🎶", 10, 330, 300).Comes(.3f), Pic("🎵", 710, 290, 230).Comes(.6f)]),
            (35, 46, "The last two are thirty-five and forty-six.", "Oh no! Thirty-five and forty-six are falling over!",
                Place.Snow, Mood.Night, [Pic("banana-skin", 0, -300, 260), Runner(35, -330, -50, 600).Turns(72, 0, .35f).Moves(-420, -150, 0, .35f),
                    Runner(46, 360, -50, 600).Turns(-72, .1f, .35f).Moves(450, -150, .1f, .35f), Pic("💫", 0, 250, 330).Comes(.4f)]),
        ];
        // The third of the five is at 0, and rises is added from one to the next. With -52 over
        // 360 that is a slope of about 8.2 degrees, the same as the turn of the beam they stand
        // on, so the two have to change together. Likewise the steps grow by 70 each, as their
        // numbers do.
        static Vector2[] InARow(float y, float rises = 0, float apart = 360) => [.. Enumerable.Range(-2, 5).Select(i => new Vector2(i * apart, y + i * rises))];
        // Gives the same x as InARow does by itself, -720 to 720, so that thing i belongs to
        // number i. Heights are matched by hand: each camel's middle is 150 below the feet of its
        // rider.
        static IEnumerable<Node> Five(Func<float, int, Node> one) => Enumerable.Range(0, 5).Select(i => one(i * 360 - 720, i));
        // Centred for five heights only, as i - 2 is 0 for the third; there has to be one for each
        // number of the round.
        static Vector2[] Feet(float apart, params float[] heights) => [.. heights.Select((y, i) => new Vector2((i - 2) * apart, y))];
        static Node Case(float x, float y, int which) => AsOne(Box(x, y, 340, 92, 24, Strong[which % 5], Strong[which % 5].Darker(.2f)), Box(x - 100, y, 26, 92, 6, "#FFE3A3"), Box(x + 100, y, 26, 92, 6, "#FFE3A3"));
        // piles says how many cases lie under the top one. A 3 makes four of them, the last with
        // its middle at 3 * 92 - 345 = -69 and its top at -23, and the feet come to 3 * 92 - 296 =
        // -20. In jumps the high ones are at index 1 and 3, so at x = -360 and 360, where the
        // splashes are.
        float[] piles = [1, 3, 0, 2, 1], jumps = [-310, -130, -310, -80, -310];
        // Both numbers of the pair at the same index have to be among the five, as 12 and 30 are
        // in 20, 12, 3, 30, 13. Zip below stops at the shorter list without an error, so a new
        // round needs an entry in both.
        Waiting[] waiting =
        [
            // They play hide-and-seek.
            new([20, 12, 3, 30, 13], 430, Feet(365, -260, -160, -290, -130, -250))
                { Before = [.. Five((x, i) => Near("bush", x, new[] { -330, -240, -360, -210, -320 }[i], 400))] },
            // Who is more stands higher.
            new([5, 15, 25, 40, 50], 380, InARow(-180, 70), [.. Five((x, i) => Box(x, -430 + i * 35, 352, 500 + i * 70, 30, Skin(i * 10 + 1).Lighter(.45f), Skin(i * 10 + 1).Lighter(.1f)))]),
            new([14, 40, 12, 41, 21], 350, [new(-450, -30), new(0, 10), new(450, -30), new(-235, -330), new(235, -330)], Near("oak", -640, 60, 1300), Near("oak", 640, 60, 1300), Near("oak", 30, 0, 1750)),
            // They look out of its windows.
            new([33, 3, 30, 23, 13], 390, InARow(-215),
                [Box(0, -30, 1850, 560, 70, "#FF7C7F", "#D9404B"), .. Five((x, _) => Box(x, 0, 330, 380, 40, "#E6F6FF", "#A9DDF7"))])
                { Before = [Box(0, -240, 1850, 170, 40, "#F2646A", "#C93240"), Box(0, -165, 1850, 22, 8, "#FFE3A3"), .. new[] { -560f, 560 }.Select(x => AsOne(Oval(x, -325, 190, 190, "#43557A", "#2B3A5C"), Oval(x, -325, 80, 80, "#FFD65C", "#F2A53A")))] },
            // Two of them jump out of the sea.
            new([4, 44, 40, 24, 14], 420, Feet(360, jumps))
                { Before = [Flat("wave", 0, -480, 1960, 380, "#5CC4F0", 0), Pic("💦", -360, -170, 190), Pic("💦", 360, -170, 190)] },
            new([18, 8, 28, 7, 27], 380, Feet(362, [.. piles.Select(p => p * 92 - 296)]), [.. Five((x, i) => AsOne(Enumerable.Range(0, (int)piles[i] + 1).Select(k => Case(x + k % 2 * 14, k * 92 - 345, i + k))))]),
            // Who is more is heavier.
            new([5, 15, 25, 45, 50], 380, InARow(-145, -52),
                Cut("M 0 150 L -130 370 H 130 Z", 30, "#5AA9DC", "#3B7EB4"), Box(0, -170, 1860, 50, 25, "#FFD65C", "#F2A53A").Turned(-8.2f)),
            new([9, 29, 19, 30, 39], 340, Feet(360, -80, 0, -110, 10, -60), [.. Five((x, i) => Pic("🐫", x, new[] { -230, -150, -260, -140, -210 }[i], 370))]),
            new([41, 14, 48, 8, 18], 420, [new(-600, -335), new(0, -335), new(600, -335), new(-300, -110), new(300, -110)], Box(0, -215, 1240, 210, 24, "#E8B98A", "#B57A49")),
            new([45, 35, 16, 46, 36], 420, Feet(362, -300, -130, -280, -110, -300))
                { Before = [.. Five((x, i) => Pic("snowdrift", x, new[] { -320, -150, -300, -130, -320 }[i], 620))] },
        ];
        // Each number is drawn at this height and scaled for the round by Size / tall: 430 gives
        // about .98.
        const float tall = 440;
        static Node Waits(int number)
        {
            Node Looks(string does = "") => Runner(number, 0, 0, tall, does).Floating();
            return Later(Playing($"{number}", 0, 0, 330, tall, Looks(), Looks("/sings").Bobs(0, 50, .05f).Bobs(0, 50, .7f)));
        }
        // cardTransList[n - 1] is number n. Feet says where a number stands, but at is for his
        // middle, so .49 of his size is added: 430 tall on -260 gives about -49.
        var part = new C4_L02_V8
        {
            cards = [.. Enumerable.Range(1, 50).Select(_ => new Card())],
            cardTransList = [.. Enumerable.Range(1, 50).Select(Waits)],
            there = [.. waiting.Select(w => new C4_L02_V8.Standing { numbers = w.Numbers, at = [.. w.Feet.Select(feet => feet + new Vector2(0, w.Size * .49f))], size = w.Size / tall })],
        };
        part.rightClip = "fx:right";
        part.acts = [.. pairs.Select(p => Later(View(p.Place, p.Hour, 1.3f, 0, 40, p.Acts)))];
        part.told = [.. pairs.Select(p => Ask(p.Told))];
        // Both numbers go into one answer with two digits each, so 5 and 50 become "05,50", while
        // their nodes are called "5" and "50".
        part.problems = [.. pairs.Select(p => Ask(p.Line, $"{p.One:00},{p.Other:00}"))];
        var before = WithEachQuestion(waiting.Select(w => AsOne(w.Before)));
        // It lies over the numbers and would otherwise catch the taps meant for them.
        before.Touchable = false;
        // Each bear starts where the one before him stopped: the third runs from -344 to -256 and
        // stands still at 1.1, when his way is done.
        static Node Bear(float x, Pose pose = Pose.Stand) => Friend("bear", x, pose, .3f, track).FacingRight();
        // The order is the depth: the place with what is in On, the numbers, what is before them,
        // the track with its bear, and last the acts, which come over all of these.
        return On(Place.Meadow, WithCounter(Scene(part,
            // All of them are near enough.
            new Approach { Enough = 100 },
            WithEachQuestion(pairs.Zip(waiting, (p, w) => View(p.Place, p.Hour, 1.15f, 0, 40, w.On))).Fill(),
            AsOne(part.cardTransList),
            before,
            Box(-75, track, 1060, 30, 15, "#E58B5A"),
            Box(-75, track, 1030, 5, 2, Color.White),
            Pic("🚩", from - 30, track + 50, 100),
            Pic("🍰", from + 10 * step + 60, track + 46, 96),
            Group("runner", 0, 0, 0, 0,
            [
                Bear(from).With(0),
                .. Enumerable.Range(1, 10).Select(n => Bear(from + (n - 1) * step, Pose.Run).Moves(from + n * step, track, .1f, 1).Does(Pose.Stand, 1.1f).With(n)),
            ]),
            AsOne(part.acts)), part,
            View(Place.Party, Mood.Night, 1.3f, 0, 40,
                new Confetti(),
                // Nothing is left of it.
                Table(470, -420, 640, 170, "#FF9DB5"),
                Pic("🍽️", 470, -190, 330),
                Runner(5, 470, -60, 260),
                Runner(50, -720, -160, 480),
                Friend("bear", -140, Pose.Cheer, 1.35f, -430).Round(1).Feels(Feeling.Yummy))))
            .Ends("bear yummy", "One race, one cake! Who wants to run again?");
    }
}
