/*
 * Plays small drag scenes that are built in the tests and checks scores, mistakes, lines and what
 * is shown after each drop. All go through one stage whose content has the single key "part"; Open
 * swaps the builder behind it and starts it. From there the tests press next through what is told,
 * drag by name and let time run, as answers and the steps to a new question take effect over time.
 * Some tests set fields of a part or call its methods directly to reach a state sooner.
 */
using Kestova.Lessons;
using static Kestova.Lessons.Kit;

namespace Kestova.Tests.Lessons;

/// <summary>Drag practices that are told first.</summary>
public class GuidedDragTests
{
    /// <summary>
    /// The first letters differ, so the letter of one word is a wrong answer for the others.
    /// </summary>
    static readonly Word[] words = [new("cat", "🐱", "A cat.", ""), new("dog", "🐶", "A dog.", ""), new("pig", "🐷", "A pig.", "")];

    readonly LessonStage stage;
    /// <summary>
    /// Replaced by Open before each play; the empty scene only fills the field until then.
    /// </summary>
    Func<Node> scene = () => Scene(new Part());

    public GuidedDragTests()
    {
        ComponentTypes.Register(typeof(Part).Assembly);
        // This assembly has a part of its own, Frame, which has to be known as well.
        ComponentTypes.Register(typeof(GuidedDragTests).Assembly);
        // The inner call looks up the field when the scene is played, so a builder that is set
        // later is the one used.
        stage = new(new BuiltInContent(new() { ["part"] = () => scene() }));
        stage.Services.Stays = true;
    }

    /// <summary>
    /// The builder must be set before Play, which calls it. A second Open in a test leaves the
    /// services as they are but gives a new part, so references to the former one are stale.
    /// </summary>
    T Open<T>(Func<Node> build) where T : Part
    {
        scene = build;
        stage.Play("part");
        return stage.World.Find<T>()!;
    }

    /// <summary>
    /// Waits for the button first, because a tap before it is shown wouldn't count as going on.
    /// </summary>
    void Next()
    {
        Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown));
        stage.Tap(stage.Player.nextButtonObj!);
    }

    [Fact]
    public void Each_question_shows_its_own_thing()
    {
        var part = Open<IntroDragSecondPart>(() => FirstLetters(words));
        string Targets() => string.Join(' ', part.target_objs.Where(t => t.Shown).Select(t => t.Name));
        // Three presses lead past the three words that are told. No target is there yet, and the
        // first comes within 1.1 seconds.
        for (var i = 0; i < 3; i++) Next();
        Assert.Equal("", Targets());
        stage.Run(1.1f);
        Assert.Equal("cat", Targets());
        stage.Drag("d", "cat/gap");
        stage.Drag("c", "cat/gap");
        // One wrong drop is counted but costs nothing: the right letter still gives 100, and the
        // count goes back to 0 with the next word.
        Assert.Equal((1, 100, "cat"), (part._clickWrongCount, part._score, Targets()));
        stage.Run(2.4f);
        Assert.Equal((0, "dog"), (part._clickWrongCount, Targets()));
        stage.Drag("d", "dog/gap");
        stage.Run(2.4f);
        stage.Drag("p", "pig/gap");
        stage.Run(4);
        Assert.Equal((300, 1), (part._score, stage.Services.Advanced));
    }

    [Fact]
    public void A_stage_hands_over_or_ends_the_quiz()
    {
        Node Bag() => Pack("🎒", "Let's pack.", ("ball", "🏐"), ("hat", "👒"));
        // The pauses let the first thing settle before the second is dragged, and let the part end
        // afterwards.
        void Fill()
        {
            Next();
            stage.Drag("ball", "bag");
            stage.Run(1.5f);
            stage.Drag("hat", "bag");
            stage.Run(2);
        }

        Open<Stages>(() => InStages(Bag(), Story(("There we are.", Page(Place.Beach)))));
        Fill();
        stage.Run(2);
        Assert.Equal("There we are.", stage.Subtitle);
        Next();
        Assert.Equal(1, stage.Services.Advanced);

        var quiz = Open<IntroDragPartNext>(() =>
        {
            var scene = Bag();
            // Set while the scene is built, before the part starts. The same bag then reports a
            // score as a quiz.
            scene.Get<Part>()!.partType = Part.Type.quiz;
            return scene;
        });
        // A question without a line leaves the last one standing.
        quiz.contentList[2] = null!;
        // Starts from 150 to show that the points are added to what is there: 150 and two answers
        // of 100 make 350.
        quiz._score = 150;
        Fill();
        Assert.Equal([350], stage.Services.QuizScores);
        Assert.Equal(1, stage.Services.Advanced);
    }

    // Wrong drops before each of two right ones; then what the quiz around it has scored.
    [Theory]
    [InlineData(0, 0, 100)]
    [InlineData(1, 1, 100)]
    [InlineData(2, 1, 0)]
    public void Three_wrong_drops_end_a_stage_of_a_quiz(int first, int second, int score)
    {
        var quiz = Open<QuizPart>(() =>
        {
            // Card a gets item type 1 and card b type 2. The gaps accept by the same type, and the
            // answers are listed in the order of the questions.
            Item[] cards = [.. "ab".Select((c, i) => DragCard($"{c}", 200, 200).Add(new Item { itemType = (Item.ItemType)(i + 1) }))];
            var part = new IntroDragQuizPartNext { problems = [Ask("First a."), Ask("Now b.")], answerTypeList = [.. cards.Select(c => c.itemType)], m_nextObject = Later(new Node("next")) };
            var gaps = Make.Group("gaps", 0, 200, 900, 200, [new Row(), .. cards.Select(c => Gap($"for {c.Node.Name}", 200, 200).Add(new Slot { acceptedItemType = c.itemType }).Node)]);
            return Scene(new Frame(), Scene(part, Make.Group("all", 0, 0, 1800, 800, gaps, Make.Group("homes", 0, -200, 900, 200, [new Row(), .. cards.Select(c => Home(c.Node))]))), part.m_nextObject);
        });
        stage.Run(.5f);
        Assert.Equal("First a.", stage.Subtitle);
        // Mistakes add up over both questions: 1 and 1 make two, and the quiz still gets 100; 2
        // and 1 make three, and it gets nothing.
        for (var i = 0; i < first; i++) stage.Drag("a", "for b");
        stage.Drag("a", "for a");
        for (var i = 0; i < second; i++) stage.Drag("b", "for a");
        // After the third mistake the stage may be over and card b gone, and a drag would then
        // have nothing to take.
        if (stage.Find("b") is not null) stage.Drag("b", "for b");
        stage.Run(4);
        // The next object appears either way; only the score tells the two endings apart.
        Assert.Equal((score, true), (quiz._score, stage["next"].Shown));
    }

    /// <summary>
    /// The quiz around the stage. It asks nothing itself and only shows whether the inner part
    /// reported a right answer: 100 points, half a second after the call.
    /// </summary>
    public sealed class Frame : QuizPart
    {
        public override void StartQuiz() { }

        public override Steps CorrectAnswer()
        {
            yield return .5f;
            _score += 100;
        }
    }

    [Fact]
    public void Ten_wrong_letters_sink_the_ship()
    {
        var part = Open<FillLetterDragPart>(() => MissingLetters(words));
        Next();
        string Ship() => string.Join(' ', part.StatePane.Where(s => s.Shown).Select(s => s.Name));
        // The wrong letters of the current section: type i1 is the one that fits. Asked anew for
        // each drop, since the section changes on the way.
        string[] Letters() => [.. part.Node[part.sectionNo].AllBelow<Item>(hidden: false).Where(i => i.itemType != Item.ItemType.i1).Select(i => i.Node.Name)];
        for (var i = 0; i < 9; i++)
        {
            Assert.Equal($"ship {i}", Ship());
            stage.Drag(Letters()[0], "gap");
        }
        stage.Drag("a", "gap");
        // What is dropped while the child is praised doesn't count.
        stage.Drag(Letters()[0], "gap");
        stage.Run(1.5f);
        // Nine mistakes and one right letter. The mistakes stay when the section changes, so the
        // next wrong letter is the tenth and ends the game.
        Assert.Equal(("ship 9", 2, 100), (Ship(), part.sectionNo, part._score));
        stage.Drag(Letters()[0], "gap");
        stage.Frame();
        Assert.Equal(("", true, false), (Ship(), part.m_EndPanel!.Shown, part.Node[part.sectionNo].Shown));
        stage.Tap("again");
        // The part is looked up again, since starting over may put a new one in the place of the
        // old.
        Assert.True(stage.Until(() => stage.World.Find<FillLetterDragPart>() is { sectionNo: 0, wrong_count: 0 }));
    }

    [Fact]
    public void Each_fifth_section_passes_once()
    {
        // The three words twice make sections 1 to 6 after the opening section 0, so there is one
        // left after the fifth.
        var part = Open<FillLetterDragPart>(() => MissingLetters([.. words, .. words]));
        Next();
        for (var section = 1; section < 5; section++)
        {
            Assert.Equal(section, part.sectionNo);
            // Called directly in place of a drag, as only the way from section to section matters
            // here.
            part.CorrectAnswer();
            stage.Run(1.3f);
        }
        Assert.Equal((5, "Well done! On we sail."), (part.sectionNo, stage.Subtitle));
        // Whoever is faster than the line skips no word.
        part.NextQuestion();
        // Long enough for the line to end by itself as well. If both it and the call above went
        // on, the part would be past section 6.
        stage.Run(6);
        Assert.Equal(6, part.sectionNo);
    }

    [Fact]
    public void Somebody_is_told_and_then_brought_to_the_right_place()
    {
        var part = Open<IntroNextDrag>(() => WhereIs("cat", "🐱", ("in the box", "📦"), ("on the chair", "🪑"), ("under the tree", "🌳")));
        stage.Run(1.6f);
        Assert.Equal(("Where is the cat?", true), (stage.Subtitle, stage.Find("cat") is not null));
        Next();
        Next();
        // From section 2 back to 1, and then two presses lead to the first question.
        stage.Player.Previous();
        Assert.Equal(1, part.sectionNo);
        Next();
        Next();
        // The places are sorted into the order in which the part asks for them. The search starts
        // at index 3 because the first three entries only tell where the cat is.
        foreach (var place in new[] { "in the box", "under the tree", "on the chair" }.OrderBy(p => Array.FindIndex(part.problems, 3, q => q._answer == p)))
        {
            Assert.Equal($"Put the cat {place}.", stage.Subtitle);
            // Beside all places it waits where it is.
            stage.Drag(stage["cat"].Middle, stage["cat"].Middle + new Vector2(200, 0));
            Assert.Equal(0, part._clickWrongCount);
            // A wrong place counts once and the right one doesn't clear it at once; the check for
            // 0 in the next round shows that the new question does.
            stage.Drag("cat", part.mainTrans!.Children.First(c => c.Name != place).Name);
            stage.Drag("cat", place);
            Assert.Equal((1, $"Yes! The cat is {place}.", true), (part._clickWrongCount, stage.Subtitle, part.mainTrans[place]["henry"].Shown));
            stage.Run(4);
        }
        Assert.Equal(1, stage.Services.Advanced);
    }
}
