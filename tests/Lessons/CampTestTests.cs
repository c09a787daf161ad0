/*
 * Runs a camp test of twenty questions through answering, leaving, continuing and replaying, and
 * compares the questions asked and the counts kept. Open loads a camp's test, Answer sends results
 * until enough are given or the run is saved, and Replay loads the kept run again and answers it.
 * Camps 1 and 3 share one scene, but camp 3 mixes the order within each group. Test and Kept look
 * up the present test and run at each use, so a test that needs an older run must hold on to it
 * before opening again.
 */
using Kestova.Lessons;
using Kestova.Model;

namespace Kestova.Tests.Lessons;

/// <summary>A camp test of two groups with ten questions each: which are asked, and what they count.</summary>
public class CampTestTests
{
    readonly LessonStage stage;

    public CampTestTests()
    {
        ComponentTypes.Register(typeof(Part).Assembly);
        static Node Group(string intro) => Kit.TestGroup(new TestPart { contentList = new string[10], isIntro = true, IntroContentList = [intro], IntroClipList = [$"say:{intro}"] });
        Node Build() => Kit.Test(Group("First animals."), Group("And now the sky."));
        // Build is passed on uncalled, so each loading can make fresh nodes. Other camps have no
        // test, which some cases below rely on.
        stage = new(new BuiltInContent(new() { ["C1_L25_V0"] = Build, ["C3_L25_V0"] = Build }));
    }

    TestManage Test => stage.World.Find<TestManage>()!;
    TestData Kept => stage.Services.Running!;

    void Open(int camp)
    {
        stage.Services.Position = new() { level_id = camp, cur_lesson_id = LearnData.TestLesson, cur_part_id = 0 };
        stage.Player.LoadAssetBundle();
        stage.Until(() => !stage.Player.IsLoading);
    }

    // Answers up to so many questions and returns their numbers, counted from 1.
    List<int> Answer(Func<int, bool> isRight, int count = 20)
    {
        var asked = new List<int>();
        // A run is added to Tests when it ends, so a change in the count tells the loop that no
        // question is left.
        var ends = stage.Services.Tests.Count;
        while (asked.Count < count && stage.Services.Tests.Count == ends)
        {
            // The number is read before the answer is sent, since the answer moves the test on.
            asked.Add(Test.sectionNo + 1);
            Test.SendResult(isRight(asked[^1]));
            stage.Frame();
        }
        return asked;
    }

    void Load(TestData old, int from, bool all)
    {
        stage.Player.LoadTest(old, from, all);
        stage.Until(() => !stage.Player.IsLoading);
    }

    List<int> Replay(int from, bool all, Func<int, bool> isRight)
    {
        Load(Kept, from, all);
        // With all false only questions answered wrongly are asked, from the given number on. The
        // headline must already name the first of them.
        Assert.Equal($"Question: <b>{Test.sectionNo + 1}</b>", stage.Player.questionText!.Text);
        return Answer(isRight);
    }

    static string Score(TestData run) => $"{run.metaData.score_count} right, {run.metaData.error_count} wrong, next {run.metaData.questionIndex}";

    [Fact]
    public void Questions_come_in_order_and_a_run_can_be_left_and_continued()
    {
        Open(1);
        Assert.Equal(Enumerable.Range(1, 3), Answer(q => q != 2, 3));
        Assert.Equal("Question: <b>4</b>Error:<b>1</b>Score:<b>2</b>", stage.Player.questionText!.Text + stage.Player.errorText!.Text + stage.Player.scoreText!.Text);
        var left = Kept;
        stage.Player.EndTest();
        // This answer comes after the test has ended and must not change the saved counts.
        Test.SendResult(true);
        Assert.Equal("2 right, 1 wrong, next 4", Score(Assert.Single(stage.Services.Tests)));
        Open(1);
        stage.Player.LoadTest(left);
        // Three questions are done, so 17 remain, from 4 to 20; with the two right answers from
        // before they make 19.
        Assert.Equal(Enumerable.Range(4, 17), Answer(_ => true));
        Assert.Equal("19 right, 1 wrong, next 21", Score(left));
    }

    [Fact]
    public void Random_groups_ask_each_question_once_also_when_continued()
    {
        Open(3);
        var asked = Answer(_ => true, 14);
        // The run is left after 14 questions, four into the second group, so continuing must bring
        // just the six still open there.
        var left = Kept;
        Open(3);
        stage.Player.LoadTest(left);
        asked.AddRange(Answer(_ => true));
        Assert.Equal(Enumerable.Range(1, 10), asked.Take(10).Order());
        Assert.Equal(Enumerable.Range(11, 10), asked.Skip(10).Order());
        Assert.NotEqual(Enumerable.Range(1, 20), asked);
        Assert.Equal("20 right, 0 wrong, next 21", Score(left));
    }

    [Fact]
    public void An_answer_from_another_group_counts_and_the_test_goes_on_there()
    {
        Open(3);
        // Index 14 is question 15, in the second group, while the first is still the current one.
        // The run then ends with the second group: ten answers, and next stands at 11.
        Test.LoadQuestion(14);
        Assert.Equal(15, Answer(_ => true)[0]);
        Assert.Contains("Question from child 1 being answered while in child 0", Assert.Single(stage.Complaints));
        Assert.Equal("10 right, 0 wrong, next 11", Score(Kept));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void A_replay_counts_each_question_once(int camp)
    {
        Open(camp);
        Answer(q => q is not (3 or 7 or 9));
        // Of the wrong answers 3, 7 and 9 only the last two lie from 5 on. 7 is put right and 9
        // stays wrong, which leaves 3 and 9. The full replay then mends 9 and spoils 20, so the
        // counts come out the same with 3 and 20 wrong.
        Assert.Equal([7, 9], Replay(5, all: false, q => q == 7).Order());
        Assert.Equal("18 right, 2 wrong, next 21", Score(Kept));
        Assert.Equal(Enumerable.Range(5, 16), Replay(5, all: true, q => q != 20));
        Assert.Equal("18 right, 2 wrong, next 21", Score(Kept));
        Assert.Equal([3, 20], Replay(1, all: false, _ => true));
        var nothingToAsk = false;
        GameManager.OnTestCompleted += (_, asked) => nothingToAsk = !asked;
        // With no wrong answer left, loading completes at once and reports that nothing was asked.
        Load(Kept, 1, all: false);
        Assert.True(nothingToAsk);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void Only_who_comes_to_the_end_of_a_replay_is_praised(int camp)
    {
        Open(camp);
        var praised = 0;
        GameManager.OnTestCompleted += (_, _) => praised++;
        Answer(_ => true);
        Assert.Equal(1, praised);
        Load(Kept, 5, all: true);
        Answer(_ => true, 3);
        // Ending the replay after three questions saves no praise for it; only the full replay
        // below adds the second.
        stage.Player.EndTest();
        Assert.Equal(1, praised);
        Replay(5, all: true, _ => true);
        Assert.Equal(2, praised);
    }

    [Fact]
    public void An_answer_is_booked_once_and_on_its_own_question()
    {
        Open(1);
        stage.Run(2);
        var part = stage.World.Find<TestPart>()!;
        part.Run(part.NextStep(false, .5f));
        // Both steps are begun on the first question. The wrong answer is booked after .5 s, and
        // the right one, due at 1 s, must be dropped and not land on question 2.
        part.Run(part.NextStep(true, 1));
        stage.Run(1.2f);
        Assert.Equal("0 right, 1 wrong, next 2", Score(Kept));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void A_group_is_introduced_once_whatever_it_asks_first(int camp)
    {
        Open(camp);
        var heard = new List<string>();
        for (var question = 0; question < 20; question++)
        {
            // The first group comes after a moment's quiet.
            stage.Run(question == 0 ? 1.6f : .1f);
            // The questions have no text of their own, so a subtitle at this moment can only be an
            // introduction. The three seconds that follow let it end before the next look.
            if (stage.Subtitle != "") heard.Add($"{question}: {stage.Subtitle}");
            stage.Run(3);
            Test.SendResult(true);
        }
        Assert.Equal(["0: First animals.", "10: And now the sky."], heard);
    }

    [Fact]
    public void An_early_answer_leads_on_to_the_next_question()
    {
        Open(1);
        Test.SendResult(true);
        stage.Run(4);
        Assert.Equal(1, stage.World.Find<TestPart>()!.sectionNo);
    }

    [Fact]
    public void Only_a_test_that_is_asked_is_saved_and_only_once()
    {
        Open(1);
        Answer(_ => true);
        stage.Player.EndTest();
        // This camp has no test yet.
        Open(2);
        // Camp 2 loads no test, so ending here has nothing to save and the count stays at one.
        stage.Player.EndTest();
        Assert.Single(stage.Services.Tests);
    }

    [Fact]
    public void A_replay_that_does_not_load_is_forgotten()
    {
        Open(1);
        Answer(_ => false, 5);
        var old = Kept;
        stage.Services.Position.level_id = 2;
        // The camp has no test, so this replay cannot begin. If it were still pending, opening
        // camp 1 would go on counting in the old run.
        Load(old, 1, all: false);
        Open(1);
        Answer(_ => true, 1);
        Assert.NotSame(old, Kept);
    }

    [Fact]
    public void Chance_decides_where_the_right_cards_are()
    {
        static string Places(int seed)
        {
            var stage = new LessonStage(new BuiltInContent(new() { ["test"] = () => Kit.Test(Kit.TestCards([.. "abcd".Select(l => new Word($"{l}", "🍎", "", $"{l}?"))])) }), seed);
            stage.Play("test");
            stage.Run(2);
            // Sorting by the middle gives the cards from left to right, and their one-letter names
            // make each position in the string a place on the table.
            return string.Concat(stage["cards"].Children.OrderBy(c => c.Middle.X).Select(c => c.Name));
        }

        var orders = Enumerable.Range(1, 12).Select(Places).ToList();
        Assert.Equal(orders[0], Places(1));
        // The seeds are fixed, so the outcome is the same at each run: one seed repeats its order,
        // and over twelve seeds each place has seen at least three different cards.
        Assert.All(Enumerable.Range(0, 4), place => Assert.True(orders.Select(o => o[place]).Distinct().Count() > 2));
    }
}
