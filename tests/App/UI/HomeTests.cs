/*
 * Walks a child through the home screen, camps, lessons, quizzes and camp tests by taps, and
 * breaks connections on the way. ShortLessons stands in for the lesson content, so that one tap on
 * Next ends a part and a whole lesson takes seconds. Open gives a signed-in home screen, and
 * AtHome sets up the scene and the content, also for a stage that comes back from Restart. Tap,
 * OpenLesson, WaitForPart and Leave carry the tests from screen to screen. The Store and
 * GameManager.instance are shared statics that show what the app has remembered.
 */
using Kestova.App;
using Kestova.Lessons;
using Kestova.Model;
using static Kestova.Tests.App.AppStage;

namespace Kestova.Tests.App.UI;

/// <summary>A child's own road through the real screens, by taps: home, camp, lesson, parts, quiz, prize, and home again.</summary>
public class HomeTests
{
    static GameManager Player => GameManager.instance;

    /// <summary>
    /// Gives an empty name while there is no player or no current part, so WaitForPart can ask
    /// during loading.
    /// </summary>
    static string Part => World.Current.The<GameManager>()?.CurrentPart?.Node.Name ?? "";

    /// <summary>Parts that one arrow ends, closing quizzes that are always won, and camp tests of four questions.</summary>
    sealed class ShortLessons(Func<string, bool>? isWritten) : ILessonContent
    {
        public async Task<Node?> Load(string key, Action<float> progress)
        {
            // Gives way once, so the caller meets a load that isn't finished at once.
            await Task.Yield();
            // Null stands for a part that isn't written yet.
            if (isWritten?.Invoke(key) == false) return null;
            // Lesson 25 is the camp test. Elsewhere the last part is the quiz, which is V9 in camp
            // 9 and V8 in other camps: C9_L03_V8 is still an ordinary part, while C1_L01_V8 is a
            // quiz.
            return key.Contains("_L25_") ? CampTest(key, 4) : new Node(key) { With = { key.EndsWith(key.StartsWith("C9") ? "V9" : "V8") ? new Quiz() : new Told() } };
        }

        class Told : Part
        {
            protected override void OnStart()
            {
                Player.ShowDescText("Hello!");
                Buttons(true);
            }

            public override void Next() => FinishPart();
        }

        /// <summary>
        /// Keeps the text and the buttons of Told, but its arrow ends the lesson with a score of
        /// 95.
        /// </summary>
        sealed class Quiz : Told
        {
            public override void Next() => Player.EndLessonQuiz(95);
        }
    }

    static AppStage AtHome(AppStage stage, Func<string, bool>? isWritten = null)
    {
        AppScenes.Instance.Register("App", HomeScene.Build);
        stage.World.Set<ILessonContent>(new ShortLessons(isWritten));
        return stage;
    }

    static AppStage Open(Func<string, bool>? isWritten = null)
    {
        var stage = AtHome(new(), isWritten);
        DataManager.Settings.Set("SeeTutorial", "YES");
        stage.SignIn();
        stage.Settle();
        return stage;
    }

    /// <summary>
    /// Waits for movement and open requests before the tap, and for the requests that it causes
    /// afterwards. Where the exact time matters, stage.Tap is used directly.
    /// </summary>
    static void Tap(AppStage stage, string button)
    {
        stage.Run(.6f);
        stage.Settle();
        stage.Tap(button);
        stage.Settle();
    }

    static void WaitForPart(AppStage stage, string key) => stage.Wait(() => Part == key, key);

    /// <summary>
    /// Cards are numbered by their place on the page, so this fits only lessons 1 to 8 with the
    /// first page showing. The part's key has two digits for the lesson: camp 3, lesson 5 gives
    /// C3_L05_V1.
    /// </summary>
    static void OpenLesson(AppStage stage, int camp, int lesson)
    {
        Tap(stage, $"CAMP {camp}");
        Assert.Equal("select_lesson", stage.Screen);
        Tap(stage, $"lesson {lesson}");
        WaitForPart(stage, $"C{camp}_L{lesson:00}_V1");
    }

    /// <summary>
    /// Needs a lesson in which some time has passed, because it waits for a figure other than 0
    /// minutes.
    /// </summary>
    static void Leave(AppStage stage)
    {
        Tap(stage, "MenuBtn");
        Tap(stage, "exitButton");
        stage.Wait(() => RichText.Plain(stage["todayHoursLabel/figure"].Get<Label>()!.Text) is not ("" or "0 分钟"), "the minutes that were learned");
        Tap(stage, "button1");
        Assert.Equal("select_lesson", stage.Screen);
        // The next lesson doesn't begin with the last words of this one.
        Assert.Equal("", Player.descText!.Text);
        Tap(stage, "back_Button");
    }

    static string Start(AppStage stage) => stage["startButton/text"].Get<Label>()!.Text;

    [Fact]
    public void From_home_through_a_lesson_to_its_prize_and_back()
    {
        using var stage = Open();
        Assert.Equal((MESSAGES.startStudy, true), (Start(stage), HasMusic()));
        OpenLesson(stage, 1, 1);
        Assert.False(HasMusic());
        // Starts at 2, since OpenLesson has already reached part 1. Part 8 is the quiz, and its
        // Next ends the lesson and brings the prize.
        for (var part = 2; part <= 8; part++)
        {
            Tap(stage, "Next");
            WaitForPart(stage, $"C1_L01_V{part}");
        }
        Tap(stage, "Next");
        stage.Run(1.5f);
        Assert.True(stage["太棒了！"].Shown);
        Tap(stage, "Continue");
        WaitForPart(stage, "C1_L02_V1");
        // Gives Leave a minute of learning to find.
        stage.Run(60);
        Leave(stage);

        Assert.Equal(("main", MESSAGES.continueStudy), (stage.Screen, Start(stage)));
        stage.Run(1.5f);
        // The tooltip names camp, lesson and part: the child left lesson 2 in its first part.
        Assert.Equal("上次学到：CAMP1-02-1", stage["studyContinueTooltip"].Below<Label>()!.Text);

        User.SetBackgroundSoundMode(false);
        stage.Run(1);
        Assert.False(HasMusic());

        // Only looking at a camp doesn't move the child there.
        Tap(stage, "CAMP 7");
        Tap(stage, "back_Button");
        Tap(stage, "startButton");
        WaitForPart(stage, "C1_L02_V1");
    }

    static bool HasMusic() => World.Current.Root.Below<HomeMusic>()!.Node.Get<Speaker>()!.IsPlaying;

    [Fact]
    public void Nobody_is_led_into_a_lesson_that_is_still_to_be_written()
    {
        // Only the first lesson of camp 1 is written. Everything else loads as null.
        using var stage = Open(key => key.StartsWith("C1_L01"));
        OpenLesson(stage, 1, 1);
        Tap(stage, "MenuBtn");
        // This switch opens the locked parts, so that the quiz can be reached from part 1.
        Tap(stage, "learn_partModeToggle/switch");
        Tap(stage, "quizButton");
        WaitForPart(stage, "C1_L01_V8");
        Tap(stage, "Next");
        stage.Run(1.5f);
        // Lesson 2 would come next. As it isn't there, the child lands on the list of lessons.
        Tap(stage, "Continue");
        stage.WaitFor("select_lesson");
        foreach (var asleep in new[] { "lesson 2", "testButton" })
        {
            // Both cards give the same message, so the old toast has to go first or the second
            // check would pass on it.
            UIManager.Instance.toastView.HideToast();
            Tap(stage, asleep);
            Assert.Equal(("select_lesson", MESSAGES.stillAsleep), (stage.Screen, UIManager.Instance.toastView.Text));
        }
        Assert.Equal("lesson 1", stage["here"].Parent!.Name);
        Tap(stage, "back_Button");
        Tap(stage, "startButton");
        WaitForPart(stage, "C1_L01_V8");
    }

    [Theory, InlineData(2, 8), InlineData(9, 9)]
    public void Parts_open_in_order_and_stay_open_when_the_child_looks_back(int camp, int parts)
    {
        using var stage = Open();
        OpenLesson(stage, camp, 3);
        Tap(stage, "Next");
        WaitForPart(stage, $"C{camp}_L03_V2");
        Tap(stage, "MenuBtn");
        // The menu counts the quiz apart from the parts: an eight-part lesson has buttons up to
        // part 7, and one with nine up to part 8.
        Assert.Equal(parts == 9, stage.Find("part 8") is not null);
        // Two parts are open, so 6 of 8 or 7 of 9 are locked, the quiz among them. Taps on locked
        // ones leave the child in part 2.
        Assert.Equal(parts - 2, Locks());
        Tap(stage, "part 3");
        Tap(stage, "quizButton");
        Assert.Equal($"C{camp}_L03_V2", Part);

        // Going back to part 1 asks for getLessonURL once more, but part 2 stays open: the number
        // of locks is the same afterwards.
        var saved = stage.Gate.Count("getLessonURL");
        Tap(stage, "part 1");
        WaitForPart(stage, $"C{camp}_L03_V1");
        stage.Run(.5f);
        Assert.Null(stage.Find("learn_sideMenu"));
        Assert.Equal((saved + 1, $"CAMP {camp} 03-1"), (stage.Gate.Count("getLessonURL"), Player.campLabelTxt!.Text));
        Tap(stage, "MenuBtn");
        Assert.Equal(parts - 2, Locks());

        Tap(stage, "learn_partModeToggle/switch");
        stage.Run(.5f);
        Assert.Equal(0, Locks());
        Tap(stage, "quizButton");
        WaitForPart(stage, $"C{camp}_L03_V{parts}");

        int Locks() => stage["menu"].Tree().Count(n => n.Name == "lock" && n.Shown);
    }

    [Fact]
    public void A_camp_test_is_left_offered_again_finished_and_played_again()
    {
        using var stage = Open();
        Tap(stage, "CAMP 1");
        Tap(stage, "testButton");
        stage.Wait(() => Player.boardObj!.Shown, "the first question");
        // Questions 1 and 2 are answered before leaving, one right and one wrong, so that there is
        // something to go on with.
        Player.DoTestAnswer(1, true);
        Player.DoTestAnswer(2, false);
        Tap(stage, "MenuBtn");
        Tap(stage, "exitButton");
        Tap(stage, "button1");
        Assert.Equal("select_lesson", stage.Screen);

        Tap(stage, "testButton");
        stage.Wait(() => stage.Find("ListenCamp_Continue_Test_Alert") is not null, "the question whether to go on");
        Tap(stage, "button2");
        WaitForTest();
        Tap(stage, "MenuBtn");
        Tap(stage, "content/test");
        // Question 3 is still open, yet its cell has the colour of CORRECT. The one after it has
        // the colour of NONE.
        Assert.Equal([TEST_CELL_STATE.CORRECT, TEST_CELL_STATE.WRONG, TEST_CELL_STATE.CORRECT, TEST_CELL_STATE.NONE], Cells());
        // Whoever taps the next open question goes on with the test.
        Tap(stage, "question 3");
        stage.Wait(() => Player.boardObj!.Shown, "the next question");

        Player.DoTestAnswer(3, true);
        Player.DoTestAnswer(4, true);
        Tap(stage, "button2");
        Assert.Equal("main", stage.Screen);

        Tap(stage, "CAMP 1");
        Tap(stage, "testButton");
        // A finished test opens without the question whether to go on.
        WaitForTest();
        Tap(stage, "MenuBtn");
        Tap(stage, "content/test");
        Assert.Equal("Question: <b>4</b>", stage["questionText"].Below<Label>()!.Text);
        // The toggle leaves only the wrong answers, here question 2 alone.
        Tap(stage, "wrongToggle");
        Assert.Equal([TEST_CELL_STATE.WRONG], Cells());
        Tap(stage, "question 2");
        stage.Wait(() => Player.boardObj!.Shown, "the question that was wrong");
        Player.DoTestAnswer(2, true);
        // Three right and one wrong become four and none: a better answer replaces the old one and
        // isn't counted on top.
        Assert.Equal((4, 0), Store.testData[0].metaData is var run ? (run.score_count, run.error_count) : default);

        // When it comes, it closes the menu.
        void WaitForTest() => stage.Wait(() => Player.CurrentPart is not null, "the test");

        // Reads each cell's state back from its colour. Single throws if two states share a colour
        // or a cell has one that belongs to no state.
        TEST_CELL_STATE[] Cells() => [.. stage["questions/content"].Children.Select(c => Enum.GetValues<TEST_CELL_STATE>().Single(s => TestHistoryCellItem.GetColor(s) == c.Get<Shape>()!.Color))];
    }

    [Fact]
    public void A_place_that_could_not_be_asked_for_is_never_written_over()
    {
        using var stage = Open();
        OpenLesson(stage, 3, 5);
        using var next = AtHome(stage.Restart());
        // The restarted app talks to the same Gate, so this failure meets the next stage. The
        // child must still return to camp 3, lesson 5, and not to the beginning.
        stage.Gate.Spoiled["getLastLearnData"] = _ => new("", 500);
        next.WaitFor("main");
        next.Settle();
        Tap(next, "startButton");
        WaitForPart(next, "C3_L05_V1");
    }

    [Fact]
    public void A_card_never_keeps_the_picture_of_another_lesson()
    {
        using var stage = Open();
        // No bytes at all make a picture that can't be read. Only lesson 1 has an address, and a
        // sound picture follows later at the same one.
        stage.Gate.Pictures["apple.png"] = [];
        var lessons = Enumerable.Range(1, 9).Select(i => new LessonInfo { lesson_id = i, label = $"<b>{i}", avatar_url = i == 1 ? $"{stage.Gate.Address}/apple.png" : "" });
        stage.Gate.Spoiled["getLessonList"] = _ => new(Wire.Write(new GetLessonInfoResponse { errcode = "0", lessons = [.. lessons] }));
        Tap(stage, "CAMP 12");
        // With only nine lessons in the answer the test's button is scaled away to nothing.
        Assert.Equal(0, stage["testButton"].Scale.X);
        var picture = stage["lesson 1/lessonImage"].Get<Picture>()!;
        stage.Wait(() => stage.Gate.Count("apple.png") == 1, "a broken apple");
        stage.Gate.Pictures["apple.png"] = Utilities.CreateTexture(2, 2, Color.Red).Png();
        Tap(stage, "back_Button");
        Tap(stage, "CAMP 12");
        // An empty name means the loaded picture, while the book is the name of the one shown in
        // its place. The broken download must not keep the good one from coming.
        stage.Wait(() => picture.Sprite!.Name == "", "the apple");

        Tap(stage, "lesson9To16Toggle");
        // On the second page the first card shows lesson 9, which has no picture, so the apple
        // must give way to the book. The second card has no lesson at all, and its title is just
        // 0.
        Assert.Equal("📖", picture.Sprite!.Name);
        Assert.Equal("9. <b>9", RichText.Plain(stage["lesson 1/titleText"].Get<Label>()!.Text));
        Assert.Equal("0. ", stage["lesson 2/titleText"].Get<Label>()!.Text);
    }

    [Fact]
    public void The_lessons_open_where_the_child_is()
    {
        using var stage = Open();
        // Pages hold eight lessons and begin at 1, 9 and 17. Lesson 8 is the last of its page, and
        // 25 opens the third page because there is no fourth.
        foreach (var (lesson, first) in new[] { (8, 1), (17, 17), (25, 17), (16, 9), (9, 9) })
        {
            Store.lData = new() { level_id = 3, cur_lesson_id = lesson };
            ScreenManager.Instance.Show("select_lesson");
            stage.Settle();
            Assert.StartsWith($"{first}. ", stage["lesson 1/titleText"].Get<Label>()!.Text);
            // The last page stays open for the tap below: its third card, counted from 9, is
            // lesson 11.
            if (lesson != 9) Tap(stage, "back_Button");
        }
        Tap(stage, "lesson 3");
        WaitForPart(stage, "C3_L11_V1");
    }

    [Fact]
    public void A_card_hands_over_what_it_shows()
    {
        using var stage = Open();
        var (cell, tapped) = (new LessonCellItem(), new List<string>());
        stage.Add(cell.Build("card", 0, 0));
        cell.SetData(new() { title = "Song" }, data => tapped.Add(data.title));
        // New data replaces the old handler and doesn't join it, so one tap gives Story alone.
        // After null the card is blank and a tap does nothing.
        cell.SetData(new() { title = "Story" }, data => tapped.Add(data.title));
        stage.Tap("card");
        cell.SetData(null, data => tapped.Add(data.title));
        stage.Tap("card");
        Assert.Equal(["Story"], tapped);
        Assert.Equal("", stage["card/titleText"].Get<Label>()!.Text);
    }

    [Fact]
    public void Hints_come_and_go_while_a_parent_looks()
    {
        using var stage = Open();
        // Waits for the hints to go and come again, so that the measuring starts just as they
        // appear, not somewhere in between.
        Assert.True(stage.Until(() => !Hints()) && stage.Until(Hints));
        Lasts(5, () => !Hints());
        Lasts(5, Hints);
        Tap(stage, "CAMP 1");
        stage.Run(.6f);
        // The bare tap doesn't settle afterwards, so the hints are checked before time can bring
        // them back.
        stage.Tap("back_Button");
        Assert.False(Hints());
        Assert.True(stage.Until(Hints));
        Tap(stage, "parentModeButton");
        // This tap has led into the child's mode, where twenty seconds must pass without a hint.
        Assert.False(stage.Until(Hints, 20));

        bool Hints() => stage.Find("preferenceTooltip") is not null && stage.Find("parentClassTooltip") is not null;

        // Measures from now to the change in the stage's own time, with a tenth of a second to
        // spare. It must be called right at the start of a phase.
        void Lasts(double seconds, Func<bool> change)
        {
            var begun = stage.World.Time;
            Assert.True(stage.Until(change));
            Assert.Equal(seconds, stage.World.Time - begun, .1);
        }
    }

    [Fact]
    public void A_lesson_that_could_not_be_opened_can_be_tried_again()
    {
        using var stage = Open();
        stage.Gate.Spoiled["getLessonURL"] = stage.Gate.Spoiled["getLessonList"] = Gate.BreaksOff;
        Tap(stage, "CAMP 4");
        Assert.Equal("0. ", stage["lesson 2/titleText"].Get<Label>()!.Text);
        // Only the list recovers, and it fills without another tap. The lesson's address still
        // breaks off, which the next steps need.
        stage.Gate.Spoiled.TryRemove("getLessonList", out _);
        stage.Wait(() => stage["lesson 2/titleText"].Get<Label>()!.Text.StartsWith("2. "), "the lessons, which nobody asked for again");
        Tap(stage, "lesson 2");
        stage.Wait(() => stage.Find("lost") is not null, "a second chance");
        Assert.Equal(2, stage.Toasts.Count);
        stage.Gate.Spoiled["getLessonURL"] = _ => new("""{"errcode":"1099","errmsg":"服务很忙"}""");
        Tap(stage, "lost/again");
        stage.Wait(() => stage.Find("lost") is not null, "a third one");
        // The server's own words must still be there after five seconds, unlike a toast that
        // passes.
        stage.Run(5);
        Assert.Equal("服务很忙", stage["lost/reason"].Get<Label>()!.Text);
        stage.Gate.Spoiled.Clear();
        Tap(stage, "MenuBtn");
        // Refreshing from the menu is another way out besides lost/again, and it has to take the
        // notice away too.
        Tap(stage, "refreshButton");
        WaitForPart(stage, "C4_L02_V1");
        Assert.Null(stage.Find("lost"));
    }

    [Fact]
    public void A_look_at_the_menu_never_writes_over_settings_that_could_not_be_read()
    {
        using var stage = Open();
        User.SetListenCampLearnTextMode(false);
        stage.Wait(() => stage.Gate.Count("setAccountSettings") == 1, "the settings");
        using var next = AtHome(stage.Restart());
        stage.Gate.Spoiled["getAccountSettings"] = _ => new("", 500);
        next.WaitFor("main");
        // Only the first reading of the settings fails. From here on a write would get through, so
        // if the menu saved its defaults, the reading below would no longer give false.
        stage.Gate.Spoiled.Clear();
        OpenLesson(next, 1, 1);
        Tap(next, "MenuBtn");
        next.Run(1);
        next.Do(User.GetLearnSettings);
        Assert.False(Store.sData.GetLearnTextMode());
    }

    [Fact]
    public void Home_that_opened_without_a_connection_starts_a_lesson_when_it_is_back()
    {
        using var stage = Open();
        (Store.lData, Store.learnDataList, Store.levelStatusList) = (new(), [], []);
        stage.Gate.IsClosed = true;
        User.LoadAppScene();
        // Waits for the complaint, so that home has surely failed to learn the child's place
        // before the connection returns. The start button then leads to the very first part.
        stage.Wait(() => stage.Complaints.Exists(c => c.Contains("getLastLearnData")), "the home screen");
        stage.Gate.IsClosed = false;
        Tap(stage, "startButton");
        WaitForPart(stage, "C1_L01_V1");
    }

    [Fact]
    public void Only_who_can_read_the_numbers_leaves_the_childs_mode()
    {
        using var stage = Open();
        Tap(stage, "parentModeButton");
        Assert.Null(stage.Find("settingButton"));
        Tap(stage, "studentModeButton");
        Answer(wrong: 1);
        Assert.NotNull(stage.Find("parentAuthView"));
        Answer(wrong: 0);
        Assert.NotNull(stage.Find("settingButton"));

        // The question spells its digits as words, and a word's index in MESSAGES.numbers is its
        // digit. With wrong at 1 each key pressed is one too high. The question is read anew on
        // each call, so a changed one is answered too.
        void Answer(int wrong)
        {
            var asked = stage["questionText"].Get<Label>()!.Text.Split(' ');
            foreach (var numeral in asked) Tap(stage, $"number{MESSAGES.numbers.IndexOf(numeral, StringComparison.Ordinal) + wrong}Btn");
        }
    }
}
