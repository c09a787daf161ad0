/*
 * Drives the lesson player through a LessonStage and checks that it recovers from failed loads,
 * hasty presses and unsaved progress, and that quiz results, subtitles and sounds come out right.
 * Content stands between the player and the built-in scenes, so a test can fail a load or hold it
 * back and release it later. Time moves when a test calls Run or Until, which makes the order of
 * taps, waits and checks part of what is tested.
 */
using Kestova.Lessons;
using static Kestova.Lessons.Kit;

namespace Kestova.Tests.Lessons;

/// <summary>The lesson player: whatever goes wrong on the way, the child can go on.</summary>
public class PlayerTests
{
    static readonly Word[] words = [new("cat", "🐱", "A cat.", "Cat?"), new("dog", "🐶", "A dog.", "Dog?"), new("cow", "🐮", "A cow.", "Cow?")];

    static PlayerTests() => ComponentTypes.Register(typeof(Part).Assembly);

    /// <summary>Parts 1 and 2 of a lesson, a closing quiz, and whatever a test holds back or breaks.</summary>
    sealed class Content : ILessonContent
    {
        readonly BuiltInContent scenes = new(new()
        {
            ["C1_L01_V1"] = () => Tell(words),
            ["C1_L01_V2"] = () => TapTheCard(words),
            ["quiz"] = () => TapTheCard(words, closing: true),
        });

        public Dictionary<string, TaskCompletionSource<Node?>> Held { get; } = [];
        public bool IsBroken { get; set; }

        /// <summary>
        /// A broken network goes before a held key, and a held key before the real scene. A held
        /// task stays open until Release, which lets a test choose when a load ends.
        /// </summary>
        public Task<Node?> Load(string key, Action<float> progress) =>
            IsBroken ? Task.FromException<Node?>(new IOException("no network")) : Held.TryGetValue(key, out var held) ? held.Task : scenes.Load(key, progress);

        /// <summary>
        /// A held entry can be released once, as SetResult throws on a finished task; to hold the
        /// same key again, put a new source in Held.
        /// </summary>
        public void Release(string key) => Held[key].SetResult(scenes.Read(key));
    }

    readonly Content content = new();
    readonly LessonStage stage;

    /// <summary>
    /// The test framework creates a new instance for each test case, so neither content nor stage
    /// carries anything over.
    /// </summary>
    public PlayerTests() => stage = new(content);

    /// <summary>
    /// SingleOrDefault throws when two parts are on the panel, so reading this name also proves
    /// that at most one is there.
    /// </summary>
    string OnStage => stage.Player.mainPanelTrans!.Children.SingleOrDefault()?.Name ?? "";

    void Press(Node? button)
    {
        stage.Tap(button!);
        stage.Until(() => !stage.Player.IsLoading);
    }

    /// <summary>
    /// V0 is not among the scenes, and V1 fails with an IOException. The first is left with the
    /// next button, the second with refresh once the network is back, and both lead to V1.
    /// </summary>
    [Theory]
    [InlineData("C1_L01_V0", false)]
    [InlineData("C1_L01_V1", true)]
    public void A_part_that_does_not_come_is_said_and_left_behind(string key, bool broken)
    {
        content.IsBroken = broken;
        stage.Play(key);
        Assert.True(stage.Player.errorObj!.Shown);
        Assert.False(stage.Player.loadingPanelTrans!.Shown);
        Assert.Single(stage.Complaints);
        stage.Run(3.1f);
        // The notice goes, but the child isn't left with an empty stage.
        Assert.Equal((false, true), (stage.Player.errorObj.Shown, stage.Player.friendsObj!.Shown));
        content.IsBroken = false;
        Press(broken ? stage.Player.refreshButtonObj : stage.Player.nextButtonObj);
        Assert.Equal(("C1_L01_V1", false), (OnStage, stage.Player.friendsObj.Shown));
    }

    [Fact]
    public void Of_two_parts_chosen_quickly_the_later_one_plays()
    {
        // The first load is kept waiting while the second finishes, so the older result arrives
        // last and must be dropped.
        content.Held["C1_L01_V1"] = new();
        stage.Player.LoadKey("C1_L01_V1");
        stage.Play("C1_L01_V2");
        content.Release("C1_L01_V1");
        stage.Run(.2f);
        Assert.Equal("C1_L01_V2", OnStage);
    }

    [Fact]
    public void A_part_that_is_left_on_its_way_does_not_come_and_locks_no_menu()
    {
        var menu = stage["MenuBtn"].Get<Button>()!;
        content.Held["C1_L01_V1"] = new();
        stage.Player.LoadKey("C1_L01_V1");
        Assert.False(menu.Interactable);
        // There are two ways to leave. After DestroyCurrentLevelObj the load is let through and
        // the menu must open without a part appearing; after hiding the player the menu must open
        // at once, though the load is still pending.
        stage.Player.DestroyCurrentLevelObj();
        content.Release("C1_L01_V1");
        Assert.True(stage.Until(() => menu.Interactable));
        Assert.Equal("", OnStage);
        content.Held["C1_L01_V1"] = new();
        stage.Player.LoadKey("C1_L01_V1");
        stage["LessonPlayer"].Hide();
        Assert.True(menu.Interactable);
    }

    [Fact]
    public void A_place_that_is_not_saved_is_tried_again_and_skips_nothing()
    {
        stage.Play("C1_L01_V1");
        for (var section = 0; section < words.Length; section++)
        {
            // Saving fails from the last of the three sections on, just when the part would give
            // way to the next one.
            stage.Services.Fails = section == words.Length - 1;
            Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown));
            stage.Tap(stage.Player.nextButtonObj!);
        }
        Assert.Equal("C1_L01_V1", OnStage);
        stage.Run(.5f);
        // A second press while saving still fails must not be remembered, or the later success
        // could lead past V2.
        stage.Tap(stage.Player.nextButtonObj!);
        stage.Run(.5f);
        stage.Services.Fails = false;
        Press(stage.Player.nextButtonObj);
        Assert.Equal("C1_L01_V2", OnStage);
    }

    [Fact]
    public void The_next_button_during_a_right_answer_ends_the_part_once()
    {
        stage.Services.Stays = true;
        stage.Play("C1_L01_V2");
        stage.Run(3);
        // Previous brings the buttons, which a card quiz hides.
        stage.Player.Next();
        stage.Player.Next();
        stage.Player.Previous();
        stage.Player.Next();
        // The cards are numbered from 1 and FindIndex counts from 0, hence the added one. The
        // subtitle is the question being asked, so this is the right card.
        stage.Tap($"card {Array.FindIndex(words, w => w.Question == stage.Subtitle) + 1}");
        // This press falls into the praise for the right answer. The part would end by itself too,
        // and Advanced must still be 1 after eight more seconds.
        stage.Player.Next();
        stage.Run(8);
        Assert.Equal(1, stage.Services.Advanced);
    }

    /// <summary>
    /// The prize is the index of the shown child of the prize panel, and -1 means that none is
    /// shown. The pairs 90 and 89, and 70 and 69, lie on both sides of a limit.
    /// </summary>
    [Theory]
    [InlineData(100, 0)]
    [InlineData(90, 0)]
    [InlineData(89, 1)]
    [InlineData(70, 2)]
    [InlineData(69, -1)]
    public void A_quiz_earns_its_prize(int percent, int prize)
    {
        stage.Player.EndLessonQuiz(percent);
        stage.Run(1.1f);
        Assert.Equal(prize, stage.Player.lessonQuizPrizePanel!.Children.ToList().FindIndex(p => p.Shown));
        Assert.Equal(prize >= 0, stage.Player.lessonQuizContinueBtn!.Shown);
        // The score handed to the services is ten times the percentage, so 89 becomes 890.
        Assert.Equal([percent * 10], stage.Services.QuizScores);
    }

    [Theory]
    [InlineData(10, "1000", 0)]
    [InlineData(7, "0700", 2)]
    public void Ten_questions_make_a_thousand(int right, string reading, int prize)
    {
        stage.Play("quiz");
        // With one mistake allowed, the second wrong tap below uses up the question and the quiz
        // goes on.
        stage.Player.CurrentPart!.Node.Get<CardQuizPart>()!.wrongMaxCount = 1;
        stage.Run(3);
        for (var question = 0; question < 10; question++)
        {
            var answer = Array.FindIndex(words, w => w.Question == stage.Subtitle);
            if (question < right) stage.Tap($"card {answer + 1}");
            else for (var wrong = 0; wrong < 2; wrong++)
            {
                // Picks the card after the right one and wraps round: answer 0 gives card 2, and
                // answer 2 gives (2 + 1) % 3 + 1 = card 1.
                stage.Tap($"card {(answer + 1) % 3 + 1}");
                stage.Run(1.1f);
            }
            stage.Run(question < right ? 3.1f : .2f);
        }
        // What has grown has its feast first.
        stage.Run(10);
        // Seven right answers of ten read 0700, with leading zeros, and earn the same prize as 70
        // percent.
        Assert.Equal(reading, stage.Player.Counter!.Reading);
        Assert.True(stage.Player.lessonQuizPrizePanel![prize].Shown);
    }

    [Fact]
    public void Another_part_chosen_while_the_prize_comes_plays_alone()
    {
        stage.Player.EndLessonQuiz(100);
        // Half a second in, the prize is still on its way. The new part must stop it and bring the
        // counter back to its own size and place.
        stage.Run(.5f);
        stage.Play("C1_L01_V1");
        stage.Run(2);
        Assert.False(stage.Player.lessonQuizResultPanel!.Shown);
        Assert.Equal(Vector2.One, stage.Player.counterTrans!.Scale);
        Assert.Equal(stage.Player.Counter!.startVec, stage.Player.counterTrans.LocalPosition);
    }

    /// <summary>
    /// The size is fixed where both conditions meet: part 4 on a screen of 367 dpi. Changing either
    /// one alone brings the automatic size back.
    /// </summary>
    [Theory]
    [InlineData(4, 367, false)]
    [InlineData(4, 230, true)]
    [InlineData(5, 367, true)]
    public void Some_long_subtitles_keep_one_size_on_phones(int part, float dpi, bool fits)
    {
        stage.World.Screen = new(Dpi: dpi);
        stage.Services.Position = new() { level_id = 2, cur_lesson_id = 3, cur_part_id = part };
        stage.Player.ShowDescText("Hello!");
        Assert.Equal(fits, stage.Player.descText!.AutoSize);
    }

    [Fact]
    public void Without_texts_a_part_shows_none_even_after_one_with_texts()
    {
        stage.Player.ShowDescText("Hello!");
        Assert.Equal("Hello!", stage.Subtitle);
        stage.Services.ShowsText = false;
        stage.Play("C1_L01_V1");
        stage.Run(2);
        // The text is still written into the field, but the stage shows no subtitle.
        Assert.Equal(("A cat.", ""), (stage.Player.descText!.Text, stage.Subtitle));
    }

    [Fact]
    public void A_clip_at_another_speed_leaves_nothing_behind()
    {
        // 3000 samples at 1000 a second last three seconds, and 1.5 at double speed. The speaker
        // must therefore be playing after 1.4 seconds and be gone after 1.6.
        AudioHelper.PlayOneShotWithSpeed(stage.Add(new Speaker()), Clip.FromSamples("three seconds", new float[3000], 1000), 2);
        stage.Run(1.4f);
        Assert.True(stage["TempAudio"].Get<Speaker>()!.IsPlaying);
        stage.Run(.2f);
        Assert.Null(stage.Find("TempAudio"));
    }

    [Fact]
    public void The_player_says_what_a_scene_lacks()
    {
        var scene = TapTheCard(words);
        // The card loses a child that the part needs, and as a quiz the part also needs places for
        // the counter. Lacks must list exactly these two, in this order.
        scene.Get<CardQuizPart>()!.cardTransList[0]["wrong"].Destroy();
        scene.Get<CardQuizPart>()!.partType = Part.Type.quiz;
        Assert.Equal(["countStartPos and counterTargetPos for the counter", "the child \"wrong\" of \"card 1\""], scene.Get<CardQuizPart>()!.Lacks());
    }

    [Fact]
    public void Two_hundred_parts_leave_nothing_behind()
    {
        var before = new List<WeakReference>();
        for (var i = 0; i < 200; i++)
        {
            stage.Play(i % 2 == 0 ? "C1_L01_V1" : "quiz");
            stage.Run(.1f);
            // Weak references do not keep a part alive, so after the collection a living one must
            // be held by something else. One of the two hundred may remain.
            before.Add(new(stage.Player.mainPanelTrans!.Children[0]));
        }
        stage.Play("C1_L01_V2");
        stage.Run(5);
        GC.Collect();
        Assert.InRange(before.Count(part => part.IsAlive), 0, 1);
    }
}
