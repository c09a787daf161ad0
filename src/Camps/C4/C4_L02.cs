/*
 * Gives the lesson its cover, places, hosts, words and story, and builds two of its scenes. V5 has
 * four numbers traced and rearranges the finished scene, so that there is room for the big picture
 * of the things counted. V6 asks for six runners by their numbers, and works out beforehand where
 * each of them stands at each question. Paint makes pictures known by name, so that scenes can ask
 * for "runner" or "heaps", and Heaps paints the latter for V5.
 */
namespace Kestova.Camps;

/// <summary>Everybody wears a number for the big race, but nobody can find number thirty.</summary>
public sealed partial class C4_L02 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Numbers to fifty", "🔢");

    public override Place[] Places =>
    [
        Place.Park,
        Place.Playground,
        Place.Park,
        Place.Garden,
        Place.Playground,
        Place.Park,
        Place.Hills,
        Place.Meadow,
    ];

    public override string[] Hosts => ["owl", "mei", "rabbit", "rabbit", "pip", "owl", "bear", "mouse"];

    public override Word[] Words =>
    [
        new("twenty-one", Numbers.Picture(21)),
        new("thirty", Numbers.Picture(30)),
        new("forty", Numbers.Picture(40)),
        new("fifty", Numbers.Picture(50)),
    ];

    public override Phrase[] Phrases => [("I am number thirty-five.", "number 35"), ("What number is it?", "❓")];

    public override Phrase[] Tale => ["Everybody wears a number for the big race.", "Nobody can find number thirty, because Bear is sitting on it."];

    public Node V5()
    {
        (int Number, string Thing, string Sentence)[] pages =
            [(20, "🥕", "Twenty carrots!"), (30, "🍎", "Thirty apples!"), (40, "⭐", "Forty stars!"), (50, "🎈", "Fifty balloons!")];
        // Each heap holds ten, so 40 asks for 40 / 10 = 4 heaps. Heaps reads a single digit and
        // lays out each thing for just the number it has here, so thing and number have to change
        // together, there as well.
        var scene = Tracing([.. pages.Select(p => ($"{p.Number}",
            new Word(Numbers.Word(p.Number), $"heaps/{p.Thing}/{p.Number / 10}", p.Sentence, "")))]);
        // The number dances at the side, and there is room for fifty balloons.
        var part = scene.Get<TracePart>()!;
        // The ! marks check nothing at run time. Tracing has to have set alive and reward, with a
        // Picture and its Acts inside, or the lines below meet a null.
        var (alive, reward) = (part.alive!, part.reward!);
        // The child is taken before Add runs, so Children[0] is still the number and not the new
        // group.
        alive.Add(Group("aside", -255, 0, 0, 0, alive.Children[0]).Sized(.46f));
        (reward.Position, reward.Size) = (new(345, 130), new(1150, 1150));
        var picture = reward.Below<Picture>()!.Node;
        picture.Remove(picture.Get<Acts>()!);
        (picture.Position, picture.Size) = (default, new(1150, 1150));
        reward.Add(new RowByRow());
        // Each is counted where it comes from.
        return scene.In(new[] { Place.Hills, Place.Garden, Place.Night, Place.Party }.Select(where => (Landscape(new(where), 1.3f, 0, 40), Landscape(new(where), 1.3f, 0, 40))));
    }

    // They are getting ready all over the place. Whoever is called runs to the line.
    public Node V6()
    {
        (string Who, int Number, float Size, Pose Does, string Reply)[] runners =
        [
            ("fox", 21, .85f, Pose.Wave, "Yes! I am number twenty-one."),
            ("rabbit", 35, .9f, Pose.Stand, "That's me! I am thirty-five."),
            ("panda", 48, .85f, Pose.Stand, "Forty-eight! Hello!"),
            ("mouse", 40, .8f, Pose.PointUp, "I am small, but I am number forty!"),
            ("bear", 30, 1, Pose.Stand, "Thirty! And I can run fast."),
            ("pip", 50, .85f, Pose.Wave, "Fifty! I am the last one."),
        ];
        // What each of them can do is seen from near by.
        Dictionary<string, Node> acts = new()
        {
            ["mouse"] = View(Place.Park, Mood.Day, 1.5f,
                Friend("bear", 0, Pose.SitOnTheGround, .75f, 40).Floating().Feels(Feeling.Surprised).Wobbles(5, .4f).Wobbles(5, 1.2f), Numbered(Friend("mouse", 0, Pose.Cheer, 1.3f, -440), 40)),
            ["fox"] = View(Place.Meadow, 1.3f, 0, 40, Track(-370),
                Numbered(Friend("fox", -200, Pose.Run, 1.35f, -440).FacingRight(), 21), Pic("👟", 160, -250, 260).Moves(640, 260, .3f, .6f).Turns(-200, .3f, .6f)),
            ["pip"] = View(Place.Hills, Mood.Evening, 1.3f, 0, 40, Track(-370),
                Friend("snail", 480, size: 1.7f, y: -400).FacingRight().Feels(Feeling.Proud).Moves(560, -400, .1f, 2),
                Numbered(Friend("pip", -420, Pose.Run, 1.2f, -440).FacingRight(), 50), Pic("💦", -160, 260, 200)),
            ["rabbit"] = View(Place.Playground, Mood.Evening, 1.3f, 0, 40,
                Friend("🐘", 0, size: 1, y: -420).FacingRight(),
                // So she has come.
                AsOne(Enumerable.Range(0, 9).Select(i => Oval(-600 + i * 85, 150 - 6 * (i - 9) * (i - 9), 30, 30, Color.White).Appears(.2f + i * .05f))),
                Numbered(Friend("rabbit", -560, Pose.Cheer, .85f, -330).FacingRight(), 35).Floating().Moves(300, -40, .2f, .6f)),
            ["bear"] = View(Place.Street, Mood.Night, 1.3f, 0, 40, Track(-370),
                Numbered(Friend("bear", -330, Pose.Run, 1.35f, -440).FacingRight(), 30).Moves(-120, -440, .1f, 1.5f),
                Pic("🎂", 420, -60, 420).Moves(620, -60, .1f, 1.5f), Pic("💨", -780, -220, 280)),
            ["panda"] = View(Place.Beach, Mood.Night, 1.3f, 0, 40, Track(-370), Pic("🌝", 560, 350, 230),
                // He has eaten the other post, and now it lies on his head.
                Pic("bamboo", -540, -50, 730),
                Group("bar", -560, 340, 0, 0, Box(580, 0, 1240, 120, 30, "#FF7C7F", "#D9404B"), Text("FINISH", 92, 270, 4, 420, 120, Color.White, weight: 800)).Turns(-16, .4f, .4f),
                Numbered(Friend("panda", 40, Pose.Eat, 1.05f, -440, "bamboo").Feels(Feeling.Yummy), 48)),
        };
        // Has to come before the cards, since they and the end of Scene need the same wrapped
        // nodes. Only values of keys already there are replaced, which modern .NET allows while
        // one walks through the keys; a new key would end the loop with an exception.
        foreach (var who in acts.Keys) acts[who] = Later(acts[who]);
        // Each runner needs an entry in acts under the same name, or acts[r.Who] throws, and each
        // answer in problems is such a name. The order of problems also decides who runs off
        // first.
        var part = new C4_L02_V6
        {
            cards = [.. runners.Select(r => new Card { _identifier = r.Who, _rightdescription = r.Reply, _rightaudio = Spoken(r.Reply, r.Who) })],
            cardTransList = [.. runners.Zip(SideBySide(runners.Length, 290), (r, x) => Group(r.Who, x, -10, 290, 560,
                new Shape { Color = Color.Clear },
                Later("right", AsOne()).With(new ComesAlive { Does = acts[r.Who], Stays = false }),
                Group("runner", 0, -270, 0, 0, Numbered(Friend(r.Who, 0, r.Does, r.Size, 0), r.Number)),
                WrongSign(150)))],
            problems =
            [
                Ask("Who is number forty?", "mouse"),
                Ask("Who is number twenty-one?", "fox"),
                Ask("Number fifty, where are you?", "pip"),
                Ask("Who is number thirty-five?", "rabbit"),
                Ask("Thirty! Who is it?", "bear"),
                Ask("And who is number forty-eight?", "panda"),
            ],
        };
        // Whoever was called last is back in the row, and those before have run off. So there is more room each time, and the others change places. Three are there to the end.
        var x = SideBySide(runners.Length, 290).ToArray();
        var called = part.problems.Select(p => Array.FindIndex(runners, r => r.Who == p._answer)).ToArray();
        (Vector2? At, float Size) Stands(int who, int question)
        {
            // Questions count from 0. At 0 and 1 nobody is missing, as Take gives nothing for -1
            // and 0, and later at most three are, so the row has 6, 6, 5, 4, 3 and 3. The sort key
            // differs for each i, so there are no ties: question 0 puts them as 0, 5, 3, 1, 4, 2
            // and question 1 as 1, 4, 2, 0, 5, 3.
            var there = Enumerable.Range(0, runners.Length).Except(called.Take(Math.Min(question - 1, 3))).OrderBy(i => (i * 5 + question * 6) % 11).ToArray();
            // For those who have run off IndexOf would give -1, and ElementAt would throw.
            if (!there.Contains(who)) return (null, 1);
            var size = 1 + .045f * (runners.Length - there.Length);
            // A card has its own x inside the group that is moved, and scaling the group scales
            // that too, so x[who] * size is taken off again. The last three share 1740 at 580
            // each, in size 1 + .045 * 3 = 1.135, and are lifted by about 5.
            return (new(SideBySide(there.Length, 1740f / there.Length).ElementAt(Array.IndexOf(there, who)) - x[who] * size, 40 * (size - 1)), size);
        }
        // It gets late until all of them have run.
        return Scene(part, WithEachQuestion(runners.Select((_, i) => View(new(Place.Street, (Mood)(i / 2)), 1.1f, 0, 40, Track(-330), Arch("START", 0, -680, 1872)))).Fill(),
            AsOne(part.cardTransList.Select((card, i) => Group("place", 0, 0, 0, 0, card, new MovesWithQuestions { At = [.. called.Select((_, question) => Stands(i, question).At)], Sizes = [.. called.Select((_, question) => Stands(i, question).Size)], Seconds = .8f }))),
            AsOne(acts.Values));
    }

    /// <summary>
    /// The runtime calls this by itself, once, before other code of the module runs. For that it
    /// has to stay static, without parameters and at least internal.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        PaintTens();
        // A runner may be asked for with his number alone; the second part is then null and not an
        // exception.
        Sprite.Paint("runner", 512, (canvas, about) => PaintRunner(canvas, about[0], about.ElementAtOrDefault(1)));
        // Four, three, two and one in each heap: "heaps/🍎/3" are three of them.
        Sprite.Paint("heaps", 1024, (canvas, about) => Heaps(canvas, about[0], about[1][0] - '0'));
    }

    // Whoever gets them is there, too.
    static void Heaps(SKCanvas canvas, string thing, int heaps)
    {
        // The first case gives the tuple its types, and new(...) and the whole numbers in the
        // others take theirs from it. So Vector2 and 600f have to stay written out there.
        var (glad, at, tall) = thing switch
        {
            "🥕" => (Doing("rabbit", Pose.Cheer), new Vector2(552, 560), 600f),
            "🍎" => ("horse laughs", new(380, 850), 330),
            "⭐" => (Doing("owl", Pose.Cheer), new(512, 800), 400),
            _ => (Doing("mouse", Pose.Cheer), new(512, 870), 260),
        };
        // The canvas counts downwards. The middle oak comes last and 120 lower, so it stands in
        // front, and the middle heap of apples below is 120 lower as well.
        if (thing is "🍎") foreach (var x in new[] { 250, 774, 512 }) Drawn.PutAround(canvas, "scenery/oak", x, x is 512 ? 570 : 450, 500);
        Drawn.PutAround(canvas, glad, at.X, at.Y, tall);
        for (var i = 0; i < heaps; i++)
        {
            var (x, y, size) = thing switch
            {
                "🥕" => (310 + i * 484, 780, 420),
                "🍎" => (250 + i * 262, i is 1 ? 490 : 370, 236),
                "⭐" => (140 + i * 248, i is 0 or 3 ? 480 : 310, 270),
                _ => (i < 3 ? 180 + i * 332 : 346 + (i - 3) * 332, i < 3 ? 300 : 545, 300),
            };
            // Fifty balloons lift a mouse.
            if (thing is "🎈") Drawn.Line(canvas, $"M {x} {y + 100} L 512 790", "#FFFFFFA0", 5);
            // Heap is painted in a square of 512. The shift to its corner comes before the scale,
            // so that it isn't scaled itself, and Restore takes both back, or the next heap would
            // start from here.
            canvas.Save();
            canvas.Translate(x - size / 2, y - size / 2);
            canvas.Scale(size / 512f);
            Heap(canvas, thing is "🎈" ? Dyed("🟢", Strong[i]) : thing, 10);
            canvas.Restore();
        }
    }
}
