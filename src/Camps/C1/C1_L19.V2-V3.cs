/*
 * Builds two scenes around the letters A to E: a film that gives way to a playground, and a
 * writing exercise. V2 and V3 each make a script object, fill its lists and hang the same nodes
 * into the scene they return, so that the script can switch by number what is placed here. Both
 * keep number 0 for something else, the film or the showing of A, so letter i belongs to section i
 * + 1. Shots, near views and visitors are matched to the letters by position alone and must stay
 * in that order.
 */
using static Kestova.Lessons.ClayLetters;

namespace Kestova.Camps;

// The letters are film stars, and play outside afterwards. Then each of them has itself painted.
public sealed partial class C1_L19
{
    public Node V2()
    {
        var part = new C1_L19_V2 { moveState = 2, mainAudioSource = new Speaker() };
        Tell(part, [("pip", ""), .. letters.Select(l => (l.Voice, $"Hi! I'm {l.Letter}!"))]);
        // Has to follow Tell, which fills the lists. Go runs PlayVideo for section 0 and not
        // DisplayContent, so the film's entry only holds the place that lets letter i sit at i +
        // 1.
        part.clipList[0] = null;
        Node[] shots = [OutOfTheApple(), TheBallFlies(), TheCatLooksThrough(), TheDogHasAHouse(), OnTheShelves()];
        // Shot i goes with the line of letter i: while TheBallFlies is seen, "B! b, b, ..." is
        // heard. With fewer shots than letters, shots[i] would throw.
        var scene = SmallFilm.Cinema(part,
            [.. letters.Select((l, i) => (new[] { (l.Voice, $"{l.Letter}! {l.Letter.ToLowerInvariant()}, {l.Letter.ToLowerInvariant()}, {l.Word}!") }, shots[i]))]);
        // The audience hangs on the film and not on the scene, so it goes away with the film when
        // Go turns to the playground.
        part.rawImage = scene["film"].With(Audience());
        // High above the middle, because moveState 2 lets SmallFilm.Enter bring it in from above.
        part.rawImage.Position = new(0, 1100);
        Node[] near = [DownTheSlide(), OnTheSwing(), OnTheBough(), InTheSand(), OnTheSeesaw()];
        (string Does, float X, float Y)[] games = [("cheers/glad", 200, -10), ("sits", -620, -200), ("hangs/down", -260, 130), ("waves", -60, -330), ("sits/left", 800, -330)];
        // Equipment fills index 0 and has no "Hi", so figure 1 is A, as in the sections and in
        // ClickItem. Each group lies 145 above the spot in games and its letter 145 below the
        // group's middle: the letter stands on the spot, and the 250 by 300 area for the finger
        // lies around it.
        part.itemsList = [Equipment(), .. letters.Select((l, i) => Group($"letter {l.Letter}", games[i].X, games[i].Y + 145, 250, 300,
            new Shape { Color = Color.Clear },
            Clay($"{l.Letter}/{games[i].Does}", 0, -145, 350),
            Later("Hi", AsOne(new ComesAlive { Does = near[i], Stays = false }))).Calls(part.ClickItem, i + 1))];
        // The near views come last and are therefore drawn over the playground and its figures.
        // The panel is hidden until Go reaches section 1.
        part.mainPanel = scene.Add(Later(new Node("playground") { With = { Landscape(Place.Playground, 1.15f, 0, 40), part.itemsList, near } }.Fill()));
        // The speaker belongs to neither film nor playground, since Go switches those two on and
        // off while it has to speak.
        scene.Add(Group("voices", 0, 0, 0, 0, part.mainAudioSource));
        return scene;
    }

    // Who sits before us has long ears.
    static Node Audience() => AsOne(new[] { ("rabbit", -590f), ("bear", 640) }.Select(who =>
    {
        var head = Pic(Role.Of(who.Item1).Head, who.Item2, -350, 400);
        // Almost black, so that only the outline of the head stands before the screen.
        head.Get<Picture>()!.Color = "#1A1030";
        return head;
    }));

    static Node OutOfTheApple() => View(Place.Farm, 1.5f, 0, 0,
        Pic(Apple, 330, 0, 900),
        Friend("🐛", 330, Pose.Wave, 1, 210).Comes(1.8f),
        Clay("A/waves/right", -440, -320, 860).Wobbles(5, .5f).Wobbles(5, 1.3f));

    /// <summary>
    /// Moving, growing and turning share start and length (.4 and 1.8), so together they look like
    /// one throw towards us.
    /// </summary>
    static Node TheBallFlies() => View(Place.Playground, 1.6f, 300, 0,
        Clay("B/runs/right", -420, -300, 820).Wobbles(6, .4f),
        Pic(Ball, 260, -60, 380).Moves(420, 60, .4f, 1.8f).Grows(2, .4f, 1.8f).Turns(-200, .4f, 1.8f));

    /// <summary>
    /// The cat is listed first and the C drawn over it, so the cat looks out through the letter's
    /// opening.
    /// </summary>
    static Node TheCatLooksThrough() => View(Place.LivingRoom, 1.6f, 300, 0,
        Friend("🐈", 0, Pose.Laugh, 1.9f, -380),
        Pic("clay letter/C/cheers/down", 10, 10, 1250)).Bare();

    static Node TheDogHasAHouse() => View(Place.Garden, Mood.Evening, 1.5f, -200, 0,
        Friend("🐕", -70, Pose.Laugh, 1.35f, -290),
        Pic("clay letter/D/waves/down", 20, 10, 1250));

    // What stands on it hatches.
    static Node OnTheShelves()
    {
        // The egg leaves at the very moment the chick comes, and the chick is a little larger, so
        // no gap is seen. The two eggs hatch at 1.6 and 2.2, one after the other.
        Node Egg(float x, float y, float at) => AsOne(Pic(TheEgg, x, y, 190).Leaves(at), Pic("🐣", x, y + 10, 220).Comes(at));
        return View(Place.Kitchen, 1.6f, 300, 0,
            AsOne(
                Pic("clay letter/E/stands/down", -40, 0, 1350),
                Egg(20, 295, 1.6f),
                Egg(40, -55, 2.2f)).Sized(.88f).At(0, -40)).Bare();
    }

    static Node Equipment() => AsOne(
        Near("bough", -300, 440, 1100),
        Near("swing", -620, -60, 760),
        Near("slide", 300, -60, 760),
        Cut("M -40 0 H 40 L 0 -70 Z", 10, Color.Yellow, "#E0982F").At(670, -345),
        Box(670, -265, 460, 28, 14, "#FF7D6B", "#D94F5C").Turned(9),
        Pic(TheEgg, 520, -175, 130));

    // A look from near. It goes by itself, and the child can touch the next one.
    static Node Passing(Backdrop place, float zoom, float x, float y, params IEnumerable<IPiece?> with)
    {
        // Waits hidden until the "Hi" of its figure wakes it through ComesAlive. It covers the
        // figures, so it must not be touchable, or it would catch the taps meant for them.
        var page = Later(View(place, zoom, x, y, with)).Leaves(3.5f);
        page.Touchable = false;
        return page;
    }

    /// <summary>
    /// Letter and apple both take 1 second, but the apple starts at .4 and not at .2, so it rolls
    /// along behind.
    /// </summary>
    static Node DownTheSlide() => Passing(new(Place.Playground), 1.8f, -500, 0,
        Near("slide", -40, -40, 1750),
        Clay("A/cheers/glad", 60, -170, 600).Turned(12).Moves(330, -40, .2f, 1),
        Pic(Apple, -260, 300, 230).Moves(-70, 230, .4f, 1).Turns(-200, .4f, 1));

    // It flies towards us.
    static Node OnTheSwing() => Passing(new(Place.Playground), 1.7f, 0, -300,
        AsOne(
            Cord("#D9B98C", 16, new(-250, 900), new(-205, 230)),
            Cord("#D9B98C", 16, new(250, 900), new(205, 230)),
            Pic("clay letter/B/cheers/glad", 0, 0, 1000).Floating(),
            Box(0, -200, 560, 60, 20, "#B97B4B", "#8A5A3C"),
            Pic(Ball, 0, -310, 240)).Turned(-7).Turns(7, .2f, 1.2f).Turns(-5, 1.4f, 1.2f));

    static Node OnTheBough() => Passing(new(Place.Playground), 1.6f, 300, -200,
        Near("bough", -80, 460, 1900),
        Pic("clay letter/C/hangs/down", -20, 0, 1000).Floating(),
        Friend("🐈", -30, Pose.Sleep, .8f, -72).Floating());

    /// <summary>
    /// The mask ends at 40 - 940 / 2 = -430 and cuts off what of the D is lower. The heap of sand
    /// starts at -440 and is drawn afterwards, so it hides the cut.
    /// </summary>
    static Node InTheSand() => Passing(new(Place.Beach), 1.5f, -300, 60,
        Group("out of the sand", -260, 40, 1000, 940, new Mask(), Clay("D/cheers/glad", 0, -590, 860)),
        Cut("M 0 0 C 120 -20 180 -190 430 -200 C 680 -210 740 -20 860 0 Z", 20, "#FFE6AC", "#E3B266").At(-690, -440),
        Friend("🐕", 430, Pose.Dig, 1.4f, -400).AtIt());

    // The egg is heavier.
    static Node OnTheSeesaw() => Passing(new(Place.Playground), 1.6f, -300, 60,
        Cut("M -90 0 H 90 L 0 -170 Z", 20, Color.Yellow, "#E0982F").At(0, -400),
        AsOne(
            Box(0, 0, 1300, 60, 30, "#FF7D6B", "#D94F5C"),
            Clay("E/sits/glad", 430, -40, 620),
            Pic(TheEgg, -470, 170, 360)).At(0, -210).Turned(-11).Bobs(0, 26, .4f).Bobs(0, 26, 1.2f));

    /// <summary>
    /// Section 0 shows A and counts its strokes; in sections 1 to 5 the child writes A to E. So
    /// lines, itemsList and the pages of the scene each have six entries in this order.
    /// </summary>
    public Node V3()
    {
        var part = new C1_L19_V3 { clipOneTwoThree = Spoken("One, two, three.") };
        string[][] lines =
        [
            ["This is A.", "Look! It has three lines."],
            ["Now you write A!", "One, two, three."],
            .. letters.Skip(1).Select(l => new[] { $"This is {l.Letter}.", $"Write {l.Letter} for the {l.Word}." }),
        ];
        Tell(part, [.. lines.Select(l => string.Join(" ", l))]);
        // Made from the same pieces that Tell gets joined together, so voice and subtitle cannot
        // drift apart in their words.
        part.phrases = [.. lines.Select((l, i) => Paced(i, l))];
        // Hidden while the voice speaks of the three lines. ShowA then shows it as itemsList[0],
        // and it is written over the coloured strokes.
        var model = Later(Group("model", 0, 0, 700, 620,
            new Node("letter") { With = { new LetterGuide { Text = "A", Pace = 40, Tint = "#F2808C", Ink = Color.White } } }.Fill()));
        // Each visitor has a use for the letter's thing.
        Node[] visitors =
        [
            Friend("mouse", 740, Pose.Eat, 1.1f, -380, Apple),
            Friend("bear", 740, Pose.Throw, 1, -400, Ball),
            Friend("rabbit", 760, Pose.Hold, 1, -400, "glass of milk").Feels(Feeling.Happy),
            Friend("panda", 1150, Pose.Run, .95f, -380).AtIt().Moves(760, -380, .1f, 1.2f),
            Friend("mei", 760, Pose.Head, 1.05f, -420).Feels(Feeling.Surprised).Looks(-8, 4),
        ];
        // ShowA relies on the model being number 0. The visitors follow in the letters' order, so
        // the bear with the ball is number 2, the section in which B is written.
        part.itemsList = [model, .. visitors];
        var scene = Scene(part,
            OnTheBarn(model),
            Sitting(0, "cheers/right", new(Place.Farm), Pic(Apple, 430, 225, 280), Near("bough", 640, 400, 1100)),
            Sitting(1, "runs/right", new(Place.Playground, Mood.Evening), Pic(Ball, 430, 90, 300)),
            Sitting(2, "waves/right", new(Place.Night), Friend("🐈", 440, Pose.Sit, .85f, -240), Furniture("fence", 640, -300, 1.5f), Pic("🌙", 700, 330, 200)),
            Sitting(3, "stands/right", new(Place.Snow), Friend("🐕", 430, Pose.Sit, 1, -370)),
            Sitting(4, "sits/right", new(Place.Forest), Pic(TheEgg, 450, -55, 250), Pic("🪹", 450, -190, 420).Floating()));
        part.mouseDraw = scene.Add(Canvas(Color.Orange, 16)).Get<MouseDraw>();
        // Section 0 is only for looking. BeginSection turns the canvas on from section 1.
        part.mouseDraw!.Node.Hide();
        return On(Place.Farm, scene);

        // Takes the number of the letter, not of the section: Sitting(2, ...) is C and becomes
        // page 3, whose words are lines[3], because A has two entries there.
        Node Sitting(int i, string does, Backdrop place, Node thing, params Node[] around) =>
            part.Model(i + 1, $"{letters[i].Letter}/{does}", $"Well done! {letters[i].Letter} is for {letters[i].Word}.", place, thing, around);
    }

    // A barn is a good board.
    static Node OnTheBarn(Node model) => View(Place.Farm, 1.4f, 200, 0,
        Box(170, 90, 1100, 1100, 20, "#D9544A", "#A8372F"),
        Box(-355, 90, 50, 1100, 8, "#FFF3E4", "#E3CDB8"),
        Box(695, 90, 50, 1100, 8, "#FFF3E4", "#E3CDB8"),
        Box(170, 90, 860, 760, 16, "#C23F3A", "#9C2F2F").Edged(26, "#FFF3E4"),
        Group("door", 170, 90, 0, 0, ThreeLines(), model),
        Clay("A/waves/right", -640, -400, 760),
        Near("wildflowers", 840, -400, 460));

    /// <summary>One comes after the other, where the model will write them.</summary>
    static Node ThreeLines() => AsOne(Letters.Strokes("A").Zip([Color.Yellow, Color.Blue, Color.Green], (line, colour) => (line, colour)).Select((l, i) =>
        Cord(l.colour, 62, [.. l.line.Select(p => new Vector2(p.X, p.Y - 50) * 4.4f)]).Comes(1.2f + i * .3f)));
}
