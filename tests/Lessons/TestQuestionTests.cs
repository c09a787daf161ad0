/*
 * Runs the kinds of question a camp test can hold through the same checks: an answer counts once,
 * for its own question, and a test goes on where it was left. The table kinds gives each one a
 * builder and the steps for a right, a wrong and a following answer. A test sets the scene with
 * Open, Do turns the steps into taps, drags and typing, and Score reads the running result from
 * the stage's services. Since steps take effect at the stage's present moment, the runs between
 * them decide whether a tap is early, fast or late.
 */
using Kestova.Lessons;
using static Kestova.Lessons.Kit;

namespace Kestova.Tests.Lessons;

/// <summary>Every kind of question in a camp test.</summary>
public class TestQuestionTests
{
    /// <summary>
    /// The third text is the line told about the animal, the fourth the question; the place in the
    /// list decides which question comes first.
    /// </summary>
    static readonly Word[] pets = [new("cat", "🐱", "Cats say meow.", "Who says meow?"), new("dog", "🐶", "Dogs say woof.", "Who says woof?"), new("cow", "🐮", "Cows say moo.", "Who says moo?")];

    static readonly (string, Sprite)[] numbers = [("one", "1️⃣"), ("two", "2️⃣"), ("three", "3️⃣"), ("four", "4️⃣")];

    // Each kind with its questions; what answers the first one, what doesn't, and what answers the second one.
    static readonly Dictionary<string, (Func<Node> Build, string Right, string Wrong, string Then)> kinds = new()
    {
        ["card"] = (() => TestCards(pets), "cat", "dog", "dog"),
        ["card and line"] = (() => TestCards(pets, tells: true), "cat", "dog", "dog"),
        ["thing"] = (() => TestFind(pets, Place.Farm), "cat", "cow", "dog"),
        ["two, any order"] = (() => TestOrder(numbers, true, ("", "one,three"), ("", "one,two")), "three one", "three two", "one two"),
        ["two"] = (() => TestOrder(numbers, false, ("", "one,three"), ("", "one,two")), "one three", "three", "one two"),
        ["three"] = (() => TestOrder(numbers, false, ("", "one,three,two"), ("", "one,two,three")), "one three two", "one three four", "one two three"),
        ["four"] = (() => TestSentence("I like red apples.", "I see two cats."), "I like red apples", "I like apples", "I see two cats"),
        ["five"] = (() => TestSentence("I like red and blue.", "The dog sees the cat."), "I like red and blue", "like", "The dog sees the cat"),
        ["six"] = (() => TestSentence("I like my big red car.", "We can see a big cat."), "I like my big red car", "I like my red", "We can see a big cat"),
        ["drag"] = (() => TestDrag(("", "fish", "🐟", "sea", "🌊"), ("", "bird", "🐦", "nest", "🪹")), "fish>sea/gap", "fish>nest/gap", "bird>nest/gap"),
        ["pairs"] = (() => TestPairs(("", [("🥕", "🐰"), ("🐟", "🐱")]), ("", [("🍌", "🐵"), ("🦴", "🐶")])), "cards/home_of_a/a>places/a cards/home_of_b/b>places/b", "cards/home_of_a/a>places/b", "cards/home_of_d/d>places/d cards/home_of_c/c>places/c"),
        ["write"] = (() => TestType(pets), "word=A_Cat!", "word=ca", "word=dog"),
        ["dial"] = (() => TestDial(new("mum", "123-4", "", "Hi!"), new("dad", "21", "", "Hi!")), "key_1 key_2 key_3 key_4", "key_1 key_3", "key_2 key_1"),
        ["count"] = (() => TestCount(("", "🦆", 2), ("", "🐸", 1)), "0#0 0#1", "0#0 1#0", "1#0"),
        ["yes or no"] = (() => TestYesNo(("🐱", "Cat?", true, "Yes, it is."), ("🐶", "Cat?", false, "No, a dog.")), "yes", "no", "no"),
        ["paint"] = (() => TestPaint(("frog", "🐸", "green"), ("lemon", "🍋", "yellow")), "green frog", "green lemon", "yellow lemon"),
        ["colour"] = (() => TestPaint(("frog", "🐸", "green"), ("lemon", "🍋", "yellow")), "frog green frog", "red", "yellow lemon"),
        ["mixed"] = (() => TestMixed(TestCards(pets), TestFind(pets, Place.Farm)), "cat", "dog", "cat"),
    };

    /// <summary>
    /// Only the names go to the theory; the test looks up the builder and the steps by them.
    /// </summary>
    public static TheoryData<string> Kinds => [.. kinds.Keys];

    readonly LessonStage stage;
    /// <summary>
    /// Read anew on each load, not when the content is made, so Open must set it before the stage
    /// plays.
    /// </summary>
    Func<Node> test = null!;

    public TestQuestionTests()
    {
        ComponentTypes.Register(typeof(Part).Assembly);
        stage = new(new BuiltInContent(new() { ["C1_L25_V0"] = () => test() }));
    }

    // "cat" taps it, "0#1" the second one of that name, "fish>sea" drags and "word=cat" types. What doesn't show can't be touched.
    void Do(string steps)
    {
        // Blanks part the steps and "_" stands for a blank inside one. A drag is looked for first,
        // then typing, and what is left is a tap. An empty text does nothing.
        foreach (var step in steps.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(s => s.Replace('_', ' ')))
        {
            if (step.Split('>') is [var from, var to])
            {
                // A thing that can't be found isn't dragged, so steps may be tried before the
                // question is up.
                if (stage.Find(from) is not null) stage.Drag(from, to);
            }
            else if (step.Split('=') is [var field, var text])
            {
                stage.Type(field, text);
                stage.World.KeyDown(Key.Enter);
            }
            else
            {
                var (name, number) = step.Split('#') is [var first, var second] ? (first, int.Parse(second)) : (step, 0);
                // Numbers count from 0 among the shown buttons of that name: "0#1" is the second
                // "0". If there are fewer, nothing is tapped and no error is raised.
                if (stage.World.Root.Tree().Where(n => n.Shown && n.Name == name && n.Get<Button>() is not null).ElementAtOrDefault(number) is { } thing) stage.Tap(thing);
            }
        }
    }

    /// <summary>
    /// Gives "nothing" as long as no result is running, which is how the tests see that no answer
    /// has been booked.
    /// </summary>
    string Score => stage.Services.Running is { metaData: var run } ? $"{run.score_count} right, {run.error_count} wrong" : "nothing";

    void Open(Func<Node> build)
    {
        test = build;
        stage.Play("C1_L25_V0");
    }

    [Theory, MemberData(nameof(Kinds))]
    public void An_answer_counts_once_and_for_its_own_question(string kind)
    {
        var (build, right, wrong, then) = kinds[kind];
        // Each round opens the test anew and expects the score of that round alone.
        foreach (var (steps, score) in new[]
        {
            (right, "1 right, 0 wrong"),
            (wrong, "0 right, 1 wrong"),
            // Fast and late taps: the first answer counts.
            ($"{right} {right}", "1 right, 0 wrong"),
            ($"{right} {wrong}", "1 right, 0 wrong"),
            ($"{wrong} {right}", "0 right, 1 wrong"),
        })
        {
            Open(() => Test(build()));
            stage.Run(.5f);
            // Nothing is asked yet.
            Do(right);
            // The right answer has just been given half a second after opening, too early to
            // count. Had it counted, the rounds that begin with a wrong answer would not end with
            // 0 right.
            stage.Run(1.5f);
            Do(steps);
            stage.Run(4);
            Assert.True(Score == score, $"{kind}: {Score} after \"{steps}\"");
            // Sections count from 0, so 1 is the second question: a double answer must not have
            // skipped it.
            Assert.Equal(1, stage.World.Find<TestManage>()!.sectionNo);
            Do(then);
            stage.Run(4);
            // The first digit of the expected score is the number right so far: "0 right, 1 wrong"
            // must become 1 right, "1 right, 0 wrong" must become 2.
            Assert.True(stage.Services.Running!.metaData.score_count == int.Parse(score[..1]) + 1, $"{kind}: {Score} after \"{steps}\" and then \"{then}\"");
        }
        Assert.Empty(stage.Complaints);
    }

    [Theory]
    [InlineData(ITemDragDropMode.SlotItemShowAndReturn)]
    [InlineData(ITemDragDropMode.ReturnDragDropTrans)]
    public void A_pair_that_is_found_again_is_no_second_pair(ITemDragDropMode mode)
    {
        var group = kinds["pairs"].Build();
        // The mode is set before the scene is opened, so the part starts with it.
        group.Get<TestMultiDragPart>()!.dragMode = mode;
        Open(() => Test(group));
        stage.Run(2);
        Do("cards/home_of_a/a>places/a cards/home_of_a/a>places/a");
        stage.Run(3);
        // The question has two pairs. The same one found twice is still one, so nothing is scored
        // yet.
        Assert.Equal("nothing", Score);
        Do("cards/home_of_b/b>places/b");
        // The score is booked between 1.4 and 1.6 s after the last pair.
        stage.Run(1.4f);
        Assert.Equal("nothing", Score);
        stage.Run(.2f);
        Assert.Equal("1 right, 0 wrong", Score);
    }

    [Fact]
    public void Things_that_are_dealt_again_are_judged_again()
    {
        Open(() => Test(kinds["drag"].Build()));
        stage.Run(2);
        Do("fish>sea/gap");
        stage.Run(2);
        // The right drop is already booked. After the cards are dealt again, the wrong one must be
        // booked beside it instead of being ignored as a second answer.
        stage.World.Find<TestDropPart>()!.ResetCards();
        Do("fish>nest/gap");
        stage.Run(2);
        Assert.Equal("1 right, 1 wrong", Score);
    }

    [Fact]
    public void A_test_of_all_kinds_goes_on_wherever_it_was_left()
    {
        Open(() => Test([.. kinds.Values.Select(k => k.Build())]));
        stage.Run(2);
        // The index of each group's first question in the whole test, counted from 0 and in the
        // order of kinds.
        var groups = stage.World.Find<TestManage>()!.m_TestContent.child_list.Select(g => g.index).ToArray();
        foreach (var ((_, _, _, then), first) in kinds.Values.Zip(groups))
        {
            var left = new Kestova.Model.TestData().SetLevelAndCount(1, 100);
            // Answers are numbered from 1. For a group that begins at index 2, the answers 1 to 3
            // are set as right, so the test goes on at section 3, the second question of that
            // group, which is the one the "then" steps answer.
            for (var i = 1; i <= first + 1; i++) left.UpdateOne(i, true);
            stage.Play("C1_L25_V0");
            stage.Player.LoadTest(left);
            stage.Run(2);
            Assert.Equal(first + 1, stage.World.Find<TestManage>()!.sectionNo);
            Do(then);
            stage.Run(4);
            // With a first index of 2, the three answers loaded and the new one make 4, which is
            // first + 2. The result is read from the loaded data itself, so the test must go on
            // writing into it.
            Assert.Equal((first + 2, 0), (left.metaData.score_count, left.metaData.error_count));
        }
    }
}
