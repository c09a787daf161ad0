/*
 * Builds the node tree of the lesson player in code and hands its pieces to a GameManager, which
 * later shows, hides, fills and moves them. Build makes the player first, because the Add methods
 * store labels, panels and buttons in its fields and bind its methods to the buttons. The same
 * root node carries the AddressablesManager with the content that parts are loaded from. Nothing
 * is loaded here: that starts when the services or the player ask for a part.
 */
using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>The lesson player as a child sees it.</summary>
public static class LessonScene
{
    /// <summary>Where the score stands while a quiz runs, and beside it the menu.</summary>
    public static readonly Vector2 CounterPlace = new(621, 462), MenuPlace = new(864, 460);

    public const float MenuSize = 112;

    // What chats and songs are made with is compiled while the child still looks round. The first ones would wait for it.
    static readonly Task practised = Task.Run(() => (new Demo().dialogue(), new Demo().rainsong()));

    /// <summary>
    /// The order of adding is the order of drawing: the paper fills the scene and comes first, what
    /// is added later lies in front. The player bears the lack of many nodes, but Place, RaiseScore
    /// and ShowPrize use the main panel, the counter and the result's nodes without a null check,
    /// so these must be set here.
    /// </summary>
    public static Node Build(ILessonServices services, ILessonContent content)
    {
        // Reading the field makes sure that its initializer has run and the task has started.
        // Nobody waits for it, so building isn't held up.
        _ = practised;
        var player = new GameManager { Services = services };
        var scene = new Node("LessonPlayer") { With = { player, new OneTouch(), new DragGuide(), new AddressablesManager { Content = content } } }.Fill();
        player.canvas = scene;
        scene.Add(new Node("Paper") { With = { new Backdrop(Place.Paper) } }.Fill());
        // Only parts belong in here: DestroyCurrentLevelObj destroys all children of this panel.
        // What shall outlast a part is added to the scene instead.
        scene.Add(player.mainPanelTrans = new Node("MainPanel").Fill());
        scene.Add(player.friendsObj = Later(new Node("Friends") { With = { Friend("fox", -620, Pose.Think), Pic("🚧", 0, -150, 380), Friend("pip", 620, Pose.Think) } }.Fill()));
        AddSubtitle(scene, player);
        AddButtons(scene, player);
        AddResult(scene, player);
        // The counter follows the result because RaiseScore moves it to where the card lies; added
        // earlier, it would be covered.
        scene.Add(player.counterTrans = Reels());
        AddBoard(scene, player);
        // It fills the scene in front of the buttons, so it must not take the touches meant for
        // them.
        scene.Add(player.sky = new Node("Sky") { Touchable = false }.Fill());
        // The error panel and the menu are added after this cover and so stay in sight in front of
        // it.
        AddLoading(scene, player);
        scene.Add(player.errorObj = Later(Panel("Error", 0, 0, 900, 420, Color.White,
            Pic("🙈", 0, 70, 180),
            Text("这一课还没有准备好。", 56, 0, -80, 820),
            Text("点右边的箭头继续，或点右上角换一课。", 40, 0, -145, 820, color: Color.SoftInk))));
        // Whoever plays a part alone sees where it is, too.
        scene.Add(player.menuButtonObj = PicButton("MenuBtn", "📋", MenuPlace.X, MenuPlace.Y, MenuSize));
        return scene;
    }

    // Below the feet of friends who stand on the ground.
    internal const float SubtitleHeight = -473;

    /// <summary>
    /// Needs mainPanelTrans to be set already, since Yielding is given its value here and not
    /// looked up later.
    /// </summary>
    static void AddSubtitle(Node scene, GameManager player)
    {
        // 24 is also the limit below which Eyes calls letters too small for the sofa.
        player.descText = new Label("", GameManager.SubtitleSize) { Color = Color.White, MinSize = 24, Touchable = false };
        var text = new Node("text") { With = { player.descText } }.Fill(14);
        // The text stays 80 narrower than its panel. FitSubtitle makes the panel 150 wider than
        // the measured line, between 420 and 1320: a line of 600 gets a panel of 750 and has 670
        // to stand in.
        text.Size = text.Size with { X = -80 };
        // Who can't read yet touches it to hear its line again.
        var hear = new Button();
        // Asking is set only in OnCreated, so it is looked up at the touch and not while the scene
        // is built.
        hear.Clicked.Add(() => player.Asking.SayAgain());
        scene.Add(player.descPanel = Later(Pill("Subtitle", -72, SubtitleHeight, GameManager.SubtitleWidth, 104, Color.Ink.Fade(.94f), hear, new Yielding { to = player.mainPanelTrans }, text)));
        player.descPanel.Get<Shape>()!.Touchable = false;
    }

    static void AddButtons(Node scene, GameManager player)
    {
        scene.Add(player.prevButtonObj = RoundButton("Previous", "back", -834, -429, 138, Color.Blue, player.Previous));
        scene.Add(player.refreshButtonObj = RoundButton("Refresh", "refresh", 670, -435, 104, Color.Yellow, player.Refresh));
        player.refreshButtonObj["icon"].Get<Icon>()!.Color = Color.Ink;
        scene.Add(player.nextButtonObj = RoundButton("Next", "next", 834, -429, 138, Color.Green, player.Next));
        // Its arrow nods from time to time: who can't read yet sees where it goes on.
        player.nextButtonObj.Add(new Animator { Motions = [new() { Length = 6, Loop = true, IsCalm = true, Tracks = [Track.Of("icon", Moves.X, (0, 0), (.25f, 18), (.5f, 0))] }] });
        // ControlNextPanel opens them as soon as a part, or a failed load, calls for them.
        foreach (var button in new[] { player.prevButtonObj, player.refreshButtonObj, player.nextButtonObj }) button.Hide();
        player.campLabelTxt = new Label("", 44) { Weight = 800 };
        var text = new Node("text") { With = { player.campLabelTxt } }.Fill();
        text.Size = new(-44, 0);
        scene.Add(Pill("Camp", -769, 461, 286, 86, Color.White, text)).Get<Shape>()!.Shadow = 8;
    }

    /// <summary>
    /// Four windows of 62 with three gaps of 10 take 278 of the 290. Both lists of the counter are
    /// filled once per window, so the same index means the same window in each.
    /// </summary>
    static Node Reels()
    {
        var counter = new Counter();
        var reels = Group("Counter", 0, 0, 290, 90, counter, new Row { Spacing = new(10, 0) });
        for (var i = 0; i < 4; i++)
        {
            var window = Group($"window {i}", 0, 0, 62, 84, new Shape { Color = Color.Ink, Radius = 14 }, new Mask { Radius = 14 });
            // Ten digits of 84 make 840, and the window's mask lets one of them show.
            var reel = Group("reel", 0, 0, 62, 840, new Column { Spacing = Vector2.Zero });
            for (var digit = 0; digit <= 9; digit++)
                reel.Add(new Node($"{digit}") { Size = new(62, 84), With = { new Label($"{digit}", 62) { Color = Color.Yellow, AutoSize = false } } });
            counter.NumberTransList.Add(window.Add(reel));
            // Half the reel less half a digit is 420 - 42 = 378: a reel whose centre is there has
            // an end digit in the window.
            counter.NumberTargetPosList.Add(window.Add(Group("stop", 0, 378, 0, 0)));
            reels.Add(window);
        }
        return reels;
    }

    /// <summary>
    /// ShowPrize picks a prize by its index, so their order is fixed: 0 from 90 percent, 1 from 80,
    /// 2 from 70. With 85 the second shows. Below 70 none does, and the "again" group takes the
    /// place of the Continue button.
    /// </summary>
    static void AddResult(Node scene, GameManager player)
    {
        scene.Add(player.lessonQuizResultPanel = Later(Cover("Result", Color.White,
            new Backdrop(Place.Party),
            Panel("card", 0, -30, 900, 900, Color.White,
                player.lessonQuizPrizePanel = Group("prizes", 0, 0, 900, 860, Prize("太棒了！", "🏆", 3), Prize("真不错！", "🎖️", 2), Prize("继续加油！", "🏅", 1)),
                player.lessonQuizContinueBtn = TextButton("Continue", "继续", 0, -358, 380, 120, Color.Green, player.ContinueLesson),
                player.lessonQuizAgainBtn = Group("again", 0, 0, 900, 860,
                    Text("差一点点，再来一次吧！", 64, 0, 365, 860, color: Color.Orange),
                    Pic("💪", 0, -60, 260),
                    TextButton("ReplayQuiz", "再试一次", -215, -358, 390, 120, Color.Orange, player.ReplayQuiz),
                    TextButton("ReplayLesson", "重学本课", 215, -358, 390, 120, Color.Blue, player.ReplayLesson))),
            Friend("fox", -700, Pose.Cheer),
            Friend("pip", 700, Pose.Cheer))));
    }

    // The score stands between the praise and the cup.
    static Node Prize(string praise, Sprite cup, int stars)
    {
        // The card lies at -30, so the praise is centred at 342 and the cup at -28. RaiseScore
        // brings the counter to 190, where at 1.5 times its 90 it reaches from about 122 to 258.
        var prize = Group(praise, 0, 0, 900, 860, new Confetti(), Text(praise, 84, 0, 372, 860, color: Color.Orange), Pic(cup, 0, 2, 250, new Springy()));
        // Of three stars the middle one is bigger and 8 lower. Asking for three keeps a star that
        // stands alone in the middle at 110.
        foreach (var x in SideBySide(stars, 150)) prize.Add(Pic("⭐", x, x == 0 ? -208 : -200, stars == 3 && x == 0 ? 132 : 110, new Springy()));
        return prize;
    }

    // It is there for parents, so it stays small and out of the pictures' way.
    static void AddBoard(Node scene, GameManager player)
    {
        // Adds to boardObj, so it may be called only after the board has been assigned below.
        Label Line(string name, float x)
        {
            var label = new Label("", 25);
            player.boardObj!.Add(new Node(name) { Position = new(x, 0), Size = new(160, 44), With = { label } });
            return label;
        }

        player.boardObj = scene.Add(Later(Pill("Board", -375, 481, 470, 46, Color.White.Fade(.85f))));
        player.questionText = Line("question", -145);
        player.errorText = Line("error", 18);
        player.scoreText = Line("score", 150);
        player.boardObj.Get<Shape>()!.Shadow = 8;
    }

    static void AddLoading(Node scene, GameManager player)
    {
        // Made beforehand because it is used twice: as a child of the track and as the slider's
        // Bar.
        var bar = Group("bar", 0, 0, 0, 0, new Shape { Color = Color.Green, Radius = 20 });
        // The backdrop takes touches, so that they don't reach the buttons behind it while a part
        // is on its way. Expect shows this cover; Place, ShowError and Clear hide it.
        scene.Add(player.loadingPanelTrans = Later(new Node("Loading")
        {
            With =
            {
                new Backdrop(Place.Paper) { Touchable = true },
                Pic("🚀", 0, 110, 260),
                Pill("track", 0, -110, 700, 40, Color.White, bar, player.loadingSlider = new Slider { Interactable = false, Bar = bar }),
                Group("percent", 0, -190, 300, 80, player.sliderText = new Label("", 48)),
            },
        }.Fill()));
    }
}
