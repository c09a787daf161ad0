/*
 * Builds four quizzes about jobs, and the plane that V9 flies too. In V4, V6 and V8 one picks a
 * place or a person: Zip pairs each name with a fixed x, and only the Spot whose name equals the
 * answer also gets the pieces that play out the result. V5 asks for a word, and its Half puts the
 * worker in place of the clue. Jobs are plain strings, so a misspelled one raises no error but
 * loses its result or falls into the default arm of a switch.
 */
using static Kestova.Camps.AskedCards;

namespace Kestova.Camps;

// Whoever wishes for a job does it at once, and each person is seen at work.
public sealed partial class C10_L12
{
    // Three places of work stand there.
    public Node V4()
    {
        // Each x => [...] is given the x of the right workplace, so the order of the last three
        // names decides where the result is played: "dancer" comes first, so Bear dances at -225,
        // and "pilot" comes third, so the plane starts from 715. Its two dishes lie 115 to either
        // side of the cockpit's -330, at -445 and -215 in the plane's own measure.
        return By(new C10_L12_V4(), () => AskOnPages(Place.Hills, "pip",
            Wishes(Place.Hills, Mood.Night, "Snail wants to see the moon from close up.", "astronaut", "The first astronaut who never runs.",
                AsOne(Pic("🌕", -620, 330, 260).Floating(), Friend("snail", -700, size: 1.2f)),
                x => [Group("flies", x, -60, 0, 0, Pic("🚀", 0, 0, 620).Floating(), Friend("snail", 0, size: .8f, y: 60).Meant()).Moves(-420, 270, .5f, 1.8f).Sounds("fx:whoosh", .5f), Pic("🌕", -620, 330, 260).Floating().Grows(1.5f, .5f, 1.8f), Pic("💨", x, -330, 330).Floating().Comes(.5f)],
                "chef", "astronaut", "judge"),
            Wishes(Place.Kitchen, Mood.Day, "Fox wants to wear a tall white hat.", "chef", "The chef ate the soup of the day.",
                Friend("fox", -700, Pose.Beg, 1.15f),
                x => [Friend("fox", x, Pose.Cook, 1.05f, wears: "cooks-hat").Does(Pose.Eat, 1.4f), Friend("mouse", -640, Pose.Beg, 1.4f)], "programmer", "chef", "dancer"),
            Wishes(Place.Theatre, Mood.Day, "Bear has new shoes and strong legs.", "dancer", "A big dancer needs a big floor.",
                Friend("bear", -690, Pose.Cheer, 1.15f),
                x => [Floor(x), Friend("bear", x, Pose.Dance, 1.15f, -340).Wears("🎀", 0).Bobs(0, 90, .1f).Bobs(0, 90, .9f).Floating(), Pic("🎶", x - 330, 300, 230).Floating().Comes(.2f), Friend("mouse", -690, Pose.Clap, 1.4f)], "dancer", "pilot", "judge"),
            Wishes(Place.Laboratory, Mood.Day, "Mei's robot must learn to say please.", "programmer", "Now it says: please, beep, dear programmer!",
                Friend("robot", -680, Pose.Shout, 1.15f),
                x => [Friend("mei", x, Pose.Type, 1.1f), Friend("robot", -740, Pose.Bow, 1.05f), Says("Please!", -560, 330, 400).Comes(.6f)], "judge", "chef", "programmer"),
            Wishes(Place.Library, Mood.Day, "Who was first at the pie? Owl wants to find out.", "judge", "The judge says: you'll both wash up!",
                AsOne(Friend("owl", -720, Pose.Think, 1.15f), Pic("🥧", -480, -290, 220)),
                x => [Friend("owl", x, Pose.Hold, 1.05f, -240, Gavel).Wearing("curly #F4F1EA").Meant(), Desk(x), Pic("💥", x + 190, 60, 200).Floating().Comes(.3f), Friend("fox", -760, Pose.Shoulders, .95f), Friend("zarir", -430, Pose.Shoulders, .95f)], "astronaut", "judge", "dancer"),
            Wishes(Place.Airport, Mood.Day, "Jun wants to drive above the clouds.", "pilot", "Bread or cake, madam?",
                Friend("jun", -700, Pose.Think, 1.2f),
                x => [Plane("jun", "peaked-cap", .75f, Pic("🍞", 0, 0, 130), Pic("🍰", 0, 0, 130)).At(x, 0).Moves(-240, 160, .3f, 1.8f).Sounds("fx:whoosh", .2f)], "programmer", "chef", "pilot")));

        // Spots are 430 wide and at least 465 apart, so 35 or more stays free between them, and
        // the left side is kept for the one who wishes, near x -700. The pieces from does(x) are
        // made while the page is built, not when the answer is given. Zip drops a fourth name, and
        // a name that At doesn't list gets the plane, which is how the pilot is drawn.
        static QuestionPage Wishes(Place place, Mood mood, string line, string answer, string reply, Node wishes, Func<float, IEnumerable<IPiece?>> does, params IReadOnlyList<string> three) =>
            new(line, answer, View(place, 1.25f, mood,
            [
                wishes,
                .. three.Zip([-225f, 250, 715], (job, x) => job == answer
                    ? Spot(job, x, -90, 430, 620, At(job, x), [new Instead { of = wishes }, .. does(x)])
                    : Spot(job, x, -90, 430, 620, At(job, x))),
            ]), reply);

        // Each tool is where it's needed.
        static Node At(string job, float x) => job switch
        {
            "astronaut" => AsOne(Pic("🚀", x + 20, 10, 620).Floating(), Pic("space-helmet", x - 130, -290, 230)),
            "chef" => AsOne(Pic("oven", x, -180, 440), Pic("cooks-hat", x, 150, 290).Floating()),
            "dancer" => AsOne(Floor(x), Pic("🩰", x, -190, 330).Floating()),
            "programmer" => AsOne(Table(x, -390, 420, 210), Pic("🖥️", x, -30, 310).Floating(), Pic("⌨️", x, -190, 230).Floating()),
            "judge" => AsOne(Desk(x), Pic(Gavel, x, 10, 330).Floating()),
            _ => AsOne(Pic("✈️", x, 90, 400).Floating(), Pic("peaked-cap", x, -260, 300)),
        };

        // The path counts y downwards, but At counts it upwards: the beam starts at 520 and runs
        // 880 down to -360, where the oval lies. Its foot is 460 wide, like the oval, so these
        // numbers have to change together.
        static Node Floor(float x) => AsOne(Scenic.Cut("M -90 0 L 90 0 L 230 880 L -230 880 Z", 10, "#FFF6C050", "#FFF6C018").At(x, 520), Scenic.Oval(x, -360, 460, 110, "#E5484D", "#B8323A"));

        // Later pieces lie over earlier ones, so the top covers the upper edge of the box, and a
        // judge listed before the desk stands behind it. The top juts out 25 on each side (430
        // against 380).
        static Node Desk(float x) => AsOne(Scenic.Box(x, -280, 380, 230, 18, "#B9774A", "#8A5330"), Scenic.Box(x, -160, 430, 46, 14, "#C98A55", "#94572B"), Pic("⚖️", x, -285, 150).Floating());
    }

    /// <summary>One sees who flies it, and what lies on the tray.</summary>
    static Node Plane(string pilot, Sprite hat, float size, params IReadOnlyList<Node> food) => Group("plane", 0, 0, 0, 0,
    [
        Scenic.Cut("M 330 -120 L 560 -360 L 680 -360 L 640 -60 Z", 30, "#5AA9F5", "#2B6FC2"),
        Scenic.Cut("M -640 60 Q -620 -210 -330 -230 L 380 -190 Q 640 -150 690 -60 Q 640 190 260 220 L -300 230 Q -600 220 -640 60 Z", 30, "#FFFFFF", "#C9D6EA"),
        Scenic.Oval(-330, 20, 400, 380, "#8FA6C8"),
        Group("cockpit", -330, 20, 370, 350, new Mask { Radius = 175 }, Scenic.Box(0, 0, 380, 360, 0, "#CFEBFF", "#9CCBF2"), Friend(pilot, 0, Pose.Cheer, .92f, -405, wears: hat).Meant()),
        .. new[] { 20, 190, 360 }.Select(x => Scenic.Oval(x, 60, 100, 110, "#A9D8FA", "#7FB9EA").Edged(10, "#8FA6C8")),
        Scenic.Cut("M -40 60 L 330 60 L 160 330 L -60 330 Z", 24, "#5AA9F5", "#2B6FC2"),
        // They lie on a tray before the window.
        .. food.Take(1).Select(_ => Scenic.Box(-330, -245, 480, 30, 12, "#E8B04A", "#B97F2A")),
        .. food.Select((dish, i) => dish.At(-330 + (i - (food.Count - 1) / 2f) * 230, -180).Floating()),
    ]).Sized(size);

    /// <summary>Half of a job is seen. Then whoever does it takes the place of what is left of it.</summary>
    static QuestionPage Half(Place place, Node asks, Node clue, string line, string answer, string reply, IReadOnlyList<string> words, params IReadOnlyList<IPiece?> happens) =>
        Reads(line, answer, words, Page(place, asks, clue), [new Instead { of = clue }, .. happens]) with { Reply = reply };

    /// <summary>
    /// Half takes away only the clue, and whatever is passed as asks stays. On the street the
    /// photographers and the carpet remain, while the crown gives way to Pip, who wears one. So
    /// what the worker would cover belongs in the clue. Unlike V4, V6 and V8, this comes straight
    /// from AskOnPages, without By.
    /// </summary>
    public Node V5()
    {
        // Each screen stands 118 above its plank (350 - 232 and 70 + 48), so the two have to move
        // together. The gap in the lower row leaves room for the table and then for Mei, both at x
        // 40. The question speaks of five screens, so the count must match.
        Node screens = AsOne([Scenic.Plank(40, 232, 800, 30), Scenic.Plank(-270, -48, 260, 30), Scenic.Plank(350, -48, 260, 30),
            .. new Vector2[] { new(-220, 350), new(40, 350), new(300, 350), new(-270, 70), new(350, 70) }.Select(at => Pic("🖥️", at.X, at.Y, 230))]);
        // Nothing but equal numbers ties a worker to the clue: gavel and Owl are both at x 110,
        // crown and Pip both at 180. If one moves, the other has to follow.
        return AskOnPages(Place.Museum, "dad",
            Half(Place.Space, Friend("snail", -620, size: 1.2f), AsOne(Pic("space-helmet", 100, -110, 520), Pic("🚩", 400, 40, 300)),
                "Her suit is white, and her boots are heavy.", "astronaut", "On the moon she can jump over you.", ["chef", "astronaut", "travel"],
                Friend(Astronaut, 160, Pose.Jump, 1.1f).Bobs(0, 160, .1f).Bobs(0, 160, 1)),
            Half(Place.Laboratory, AsOne(screens, Friend("robot", -700, Pose.Think, 1.1f)), AsOne(Table(40, -390, 420, 230), Pic("☕", 40, -50, 280), Pic("❄️", 170, 60, 120)),
                "She has five screens and cold tea.", "programmer", "Somebody should warm her tea.", ["programmer", "dancer", "judge"],
                Friend("mei", 40, Pose.Drink, 1.1f, holds: "☕")),
            Half(Place.Library, Friend("fox", -640, Pose.Shout, 1.05f), AsOne(Table(110, -390, 760, 260), Pic(Gavel, 110, 60, 460)),
                "Silence in court!", "judge", "Knock, knock, and it's quiet.", ["famous", "grow up", "judge"],
                Friend("owl", 110, Pose.Hold, 1.3f, holds: Gavel).Wearing("curly #F4F1EA"), Pic("💥", 380, 100, 230).Comes(.2f)),
            Half(Place.Kitchen, AsOne(Friend("pip", -680, Pose.Beg, 1.4f), Pic("boiling-pot", 320, -170, 420)), AsOne(Pic("cooks-hat", -110, -180, 400), Pic("🥕", -360, -270, 190)),
                "He chops, boils and tastes.", "chef", "And what's for dinner?", ["travel", "chef", "programmer"],
                Friend("fox", -120, Pose.Eat, 1.1f, holds: "🥄", wears: "cooks-hat")),
            // Only the toes are seen.
            Half(Place.Theatre, Friend("mouse", -680, Pose.Clap, 1.4f), AsOne([Pic("🩰", -275, -310, 230), .. SideBySide(6, 120).Select((x, i) => Scenic.Box(110 + x, 60, 126, 930, 14, i % 2 == 0 ? "#F2647A" : "#D94862", "#B5304A"))]),
                "He stands on one toe and smiles.", "dancer", "My toe says no.", ["dancer", "famous", "astronaut"],
                Friend("bear", 110, Pose.Dance, 1.2f).Wears("🎀", 0).Bobs(0, 70, .1f).Bobs(0, 70, .9f), Pic("🎶", -260, 260, 230).Comes(.2f)),
            Half(Place.Bedroom, Friend("jun", -680, Pose.Stand, .6f), AsOne(Pic("👟", -360, -280, 190), Pic("👟", -60, -230, 320), Pic("👟", 330, -160, 460)),
                "Small, bigger, tall! What is Jun going to do?", "grow up", "His shoes can't wait.", ["judge", "travel", "grow up"],
                Friend("jun", -260, Pose.Stand, .9f), Friend("jun", 220, Pose.Cheer, 1.35f, -400)),
            Half(Place.Street, AsOne(Friend("mouse", -740, Pose.TakeAPhoto, 1.3f), Friend("panda", -440, Pose.TakeAPhoto, .95f), Scenic.Oval(180, -330, 760, 150, "#E5484D", "#B8323A")), AsOne(Pic("👑", 180, -130, 360), Pic("✨", 400, 100, 230)),
                "Who's that? Quick, a photo!", "famous", "Even her socks have fans.", ["chef", "famous", "grow up"],
                Friend("pip", 180, Pose.Wave, 1.5f).Wears("👑", 0)),
            Half(Place.Airport, Friend("rabbit", -660, Pose.Wave, 1.15f), Pic("🧳", 130, -120, 560),
                "One suitcase and the whole world! What do I do?", "travel", "Send me a card.", ["travel", "programmer", "dancer"],
                Pic("🌏", 150, 20, 660), Friend("snail", 150, size: .6f, y: 330).Meant(), Pic("✈️", -300, 200, 330).Moves(280, 330, .1f, 1.8f)));
    }

    // They wait in the dark, until somebody is named and steps into the light.
    public Node V6()
    {
        // A name used here needs an arm in both Shadow and Works, for their defaults differ: an
        // unlisted one would be a chef in the dark and a programmer in the light.
        return By(new C10_L12_V6(), () => AskOnPages(Place.Theatre, "zarir",
            Behind3("I'm going to be this because I love numbers and robots.", "programmer", "My first words were zero and one.", "dancer", "programmer", "chef"),
            Behind3("I'm going to work at night, with the whole Earth under my feet.", "astronaut", "Goodnight, China! Goodnight, Africa!", "astronaut", "judge", "teacher"),
            Behind3("Everybody must be fair. That's why I want this job.", "judge", "I've even got the right voice.", "chef", "astronaut", "judge"),
            Behind3("I never sit still when there's music.", "dancer", "My chair is always empty.", "teacher", "dancer", "programmer"),
            Behind3("I know what you had for lunch, because I made it.", "chef", "Was it good? Say yes!", "chef", "astronaut", "dancer"),
            Behind3("I'm going to help children to read.", "teacher", "A, B, C … and that's only Monday.", "judge", "programmer", "teacher")));

        // The spots are 570 apart and 480 wide, which leaves 90 between them. The wide box is
        // listed first so that it lies behind the shadows. On the first page "programmer" is the
        // second name, so its shadow and StepsOut both get x -40, and the other two spots get no
        // result.
        static QuestionPage Behind3(string line, string answer, string reply, params IReadOnlyList<string> three) => new(line, answer, Page(Place.Theatre,
        [
            Scenic.Box(0, 90, 1840, 860, 30, "#C9D2FF", "#97A3DC").Edged(20, "#C0392B"),
            .. three.Zip([-610f, -40, 530], (name, x) => name == answer
                ? Spot(name, x, 0, 480, 720, Shadow(name, x), StepsOut(name, x))
                : Spot(name, x, 0, 480, 720, Shadow(name, x))),
        ]), reply);

        // What stands beside them tells who they are, for it is dark.
        static Node Shadow(string name, float x) => Group("shadow", x, -10, 640, 640,
            Dark(name switch
            {
                "programmer" => Doing(Programmer, Pose.Think),
                "judge" => Doing(Judge, Pose.PointUp, Gavel),
                "dancer" => PictureOf("dancer"),
                "astronaut" => Doing(Astronaut, Pose.Jump),
                "teacher" => Doing(Teacher, Pose.Point),
                _ => Doing(Chef, Pose.Cheer),
            }, 0, 0, 640),
            name switch
            {
                "programmer" => Dark("🖥️", 215, -150, 290),
                "astronaut" => Dark("🚀", 215, -130, 300),
                "teacher" => Dark("📚", 215, -160, 270),
                "chef" => Dark("boiling-pot", 215, -150, 290),
                _ => null,
            });

        // Person and tool both come through here and so share one colour. The x and y count from
        // the middle of the shadow's group: a tool at 215 in the spot at -610 lands at -395 on the
        // page.
        static Node Dark(Sprite look, float x, float y, float size) => Group("dark", x, y, size, size, new Picture(look) { Color = "#A9B2E0", Touchable = false });

        // The light falls on whoever speaks.
        static Node[] StepsOut(string name, float x) => [Scenic.Cut("M -70 0 L 70 0 L 330 900 L -330 900 Z", 10, "#FFF3A8B0", "#FFF3A840").At(x, 500), Scenic.Oval(x, -390, 660, 90, "#FFF3A8A0"), .. Works(name, x)];

        // Judge and teacher have their props on the left, because they answer from the right-hand
        // spot at 530; the others answer from -610 or -40. Check this before moving an answer: the
        // programmer's 0110 now stands at 390 (-40 + 430), but from 530 it would be at 960, past
        // the board's edge at 920.
        static Node[] Works(string name, float x) => name switch
        {
            "judge" => [Friend(Judge, x, Pose.PointUp, 1.15f, holds: Gavel), Pic("⚖️", x - 290, 240, 240).Comes(.3f)],
            "chef" => [Friend(Chef, x, Pose.Eat, .92f, holds: "🥄"), Pic("🍜", x + 290, 240, 240).Comes(.3f)],
            "dancer" => [Pic(Dancer, x, -20, 640).Bobs(0, 60, .1f).Bobs(0, 60, 1), Pic("🎶", x + 290, 300, 240).Comes(.3f)],
            "astronaut" => [Pic("🌏", x, -290, 330).Comes(.1f), Friend(Astronaut, x, Pose.Wave, .85f).Moves(x, -190, .2f, 1.4f), Pic("🌙", x + 330, 330, 190).Comes(.4f)],
            "teacher" => [Friend(Teacher, x, Pose.Read, 1.15f), Text("ABC", 190, x - 330, 330, 460, weight: 800).Comes(.3f)],
            _ => [Friend(Programmer, x, Pose.Hold, 1.15f, holds: "⌨️"), Text("0110", 190, x + 430, 330, 460, weight: 800).Comes(.3f)],
        };
    }

    // Whoever the suitcase belongs to has the first thing out of it at once.
    public Node V8()
    {
        // Kept in a local because its pages are moved before it is returned. The loop needs a
        // child carrying TurnsWithQuestions directly under the scene, and First throws if there is
        // none.
        var scene = By(new C10_L12_V8(), () => AskOnPages(Place.Station, "mouse",
            Lost(Place.Station, "Whose bag is this?", ["space-helmet", "🚀", "🥫"], "astronaut", "Don't forget your teddy. He floats!", "chef", "astronaut"),
            Lost(Place.Airport, "Somebody will be awake all night.", ["⌨️", "☕", "🖱️"], "programmer", "One more line, and then bed.", "programmer", "farmer"),
            Lost(Place.Theatre, "These shoes never walk.", ["🩰", "🎀", "📻"], "dancer", "They only fly.", "judge", "dancer"),
            Lost(Place.Beach, "I can smell dinner in this suitcase.", ["🥄", "🍋", "cooks-hat"], "chef", "Soup in the side pocket!", "chef", "astronaut"),
            Lost(Place.Street, "Knock, knock! And nobody opens.", [Gavel, "📕", "⚖️"], "judge", "Silence! The judge is packing.", "dancer", "judge"),
            Lost(Place.Farm, "Somebody is going to get up at five.", ["👒", "🌱", "🥚"], "farmer", "The hen is in the other bag.", "farmer", "programmer")));
        // The pictures come first, and the script turns them.
        foreach (var (i, page) in scene.Children.First(child => child.Get<TurnsWithQuestions>() is not null).Children.ToArray().Index()) scene.Add(page, i);
        // The pages now come first in the scene in their old order, page i at index i. The loop
        // walks a copy made by ToArray, since adding a page elsewhere may change the list it came
        // from.
        return scene;

        static QuestionPage Lost(Place place, string line, Sprite[] packed, string answer, string reply, params IReadOnlyList<string> two)
        {
            // The three things are 280 in size and 290 apart, centred on the suitcase's own -500.
            // Zip would drop a fourth.
            var bag = AsOne([Pic("open-suitcase", -500, 40, 760).Floating(), .. packed.Zip([-790f, -500, -210], (thing, x) => Pic(thing, x, -255, 280))]);
            // The spots begin at x 20 (220 - 200), clear of the suitcase, which reaches to about
            // -120. No Instead is passed, so the bag stays, and Unpacks can let things come out of
            // it.
            return new(line, answer, Page(place,
            [
                bag,
                .. two.Zip([220f, 680], (name, x) => name == answer
                    ? Spot(name, x, -40, 400, 620, Stands(name, x), Unpacks(name, x))
                    : Spot(name, x, -40, 400, 620, Stands(name, x))),
            ]), reply);
        }

        // Stands deals with the dancer before calling this; here a dancer would turn into the
        // programmer, like any name not listed.
        static string Who(string name) => name switch { "farmer" => Farmer, "judge" => Judge, "astronaut" => Astronaut, "chef" => Chef, _ => Programmer };

        // The dancer is a picture without a pose, so its 690 is a size on the page, while the 1.05
        // of the others is a scale.
        static Node Stands(string name, float x) => name == "dancer" ? Pic(Dancer, x, 0, 690) : Friend(Who(name), x, Pose.Stand, 1.05f);

        // What belongs to the person follows x: the judge stands second, at 680, so the bang lands
        // at 410. What comes out of the bag has a fixed place, like the teddy that starts at -480,
        // and must be moved by hand if Lost moves the suitcase. Bobs is called on the joined
        // dancer, so the wings rise along. The default arm is the farmer, not the programmer as in
        // Who.
        static Node Unpacks(string name, float x) => name switch
        {
            "astronaut" => AsOne(Friend(Astronaut, x, Pose.Jump, 1.05f), Pic("🧸", -480, 60, 330).Floating().Moves(-180, 290, .1f, 1.4f)),
            "programmer" => Friend(Programmer, x, Pose.Type, 1.1f),
            "dancer" => AsOne(Pic("🪽", x - 170, 0, 330).Mirrored(), Pic("🪽", x + 170, 0, 330), Pic(Dancer, x, 10, 700)).Bobs(0, 130, .1f).Bobs(0, 130, 1.1f),
            "chef" => AsOne(Friend(Chef, x, Pose.Eat, 1.05f, holds: "🥄"), Pic("💦", -150, -250, 300).Comes(.1f), Pic("🍜", -480, 130, 330).Comes(.1f)),
            "judge" => AsOne(Friend(Judge, x, Pose.PointUp, 1.05f, holds: Gavel), Pic("💥", x - 270, 300, 230).Comes(.2f)),
            _ => AsOne(Friend(Farmer, x, Pose.Shrug, 1.05f), Friend("🐔", -480, Pose.Cheer, .8f, -50).Comes(.1f).Meant()),
        };
    }
}
