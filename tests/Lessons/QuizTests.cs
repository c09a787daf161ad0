/*
 * Plays quizzes, talks and tap lessons on a simulated stage and checks which question or section
 * stands after given taps and seconds. The quiz tests go through Play, which builds a card scene
 * from three words, puts its own problems in and lets the test alter the part. Run and Until then
 * move the stage's time on, so taps with no run between them fall on the same moment. Some tests
 * need no stage and look only at the built nodes or at the places the answers get.
 */
using Kestova.Lessons;
using static Kestova.Lessons.Kit;

namespace Kestova.Tests.Lessons;

/// <summary>Each tap counts for the question it was made for, and for no other.</summary>
public class QuizTests
{
    /// <summary>
    /// Runs once before the first test object exists, so the registration is done before a scene is
    /// built here.
    /// </summary>
    static QuizTests() => ComponentTypes.Register(typeof(Part).Assembly);

    /// <summary>
    /// The place in this list is the answer key: card 1 answers "Cat?", card 2 "Dog?" and card 3
    /// "Cow?".
    /// </summary>
    static readonly Word[] words = [new("cat", "🐱", "", "Cat?"), new("dog", "🐶", "", "Dog?"), new("cow", "🐮", "", "Cow?")];

    /// <summary>
    /// The change is applied last, after the problems are in place, so a test can replace single
    /// problems as well as set limits or flags.
    /// </summary>
    static LessonStage Play(Action<CardQuizPart> change, bool closing = false)
    {
        Node Build()
        {
            var scene = TapTheCard(words, closing);
            var part = scene.Get<CardQuizPart>()!;
            // One problem for each word in the order of the list, which is the order the stories
            // below count on.
            part.problems = [.. words.Select(w => Ask(w.Question, w.Text))];
            change(part);
            return scene;
        }

        var stage = new LessonStage(new BuiltInContent(new() { ["quiz"] = Build }));
        stage.Services.Stays = true;
        stage.Play("quiz");
        return stage;
    }

    // Steps: a number taps that card, "+1.5" waits, "refresh" and "next" press the buttons; then the question that must stand.
    [Theory]
    [InlineData("1 +1.4 Cat?")]
    [InlineData("1 +1.6 Dog?")]
    [InlineData("2 +2 Cat?")]
    // A wrong tap and at once the right one: the next question waits for its own answer.
    [InlineData("2 1 +3 Dog? 3 +1.5 Dog? 2 +1.6 Cow?")]
    // Taps on a question that is answered already.
    [InlineData("1 +.3 2 1 +.3 1 +1 Dog? +5 Dog?")]
    [InlineData("1 refresh +1 2 +2 Dog?")]
    // The buttons come back after a refresh, also when the next question has begun meanwhile.
    [InlineData("1 +1.3 refresh +2 Dog? buttons")]
    // The next button during a right answer's sequence: that answer is not booked on the question after it.
    [InlineData("1 +1 next +3 Dog?")]
    [InlineData("1 +.2 next Dog? 2 +1.6 Cow?")]
    // A script ends the part while an answer is still being scored.
    [InlineData("1 +1 end +3 Cat? 2 +3 Cat?")]
    public void Taps_belong_to_their_question(string story)
    {
        var stage = Play(_ => { });
        // Brings the first question up; the seconds in a story count from here.
        stage.Run(1.1f);
        foreach (var step in story.Split(' '))
        {
            // "+3" would also parse as the number 3, so the sign has to be ruled out or a wait
            // would tap a card. A step that matches no command is compared with the whole
            // subtitle, so questions in a story can't contain a blank.
            if (int.TryParse(step, out var card) && step[0] != '+') stage.Tap($"card {card}");
            else if (step[0] == '+') stage.Run(float.Parse(step));
            else if (step == "refresh") stage.Player.Refresh();
            else if (step == "next") stage.Player.Next();
            else if (step == "end") stage.Player.CurrentPart!.FinishPart();
            else if (step == "buttons") Assert.True(stage.Player.nextButtonObj!.Shown);
            else Assert.Equal(step, stage.Subtitle);
        }
    }

    /// <summary>
    /// Zero sets no limit: after nine wrong taps the question still stands. With a limit of 2 the
    /// second wrong tap is forgiven and the third leads on.
    /// </summary>
    [Theory]
    [InlineData(0, 9, "Cat?")]
    [InlineData(2, 2, "Cat?")]
    [InlineData(2, 3, "Dog?")]
    public void A_question_forgives_so_many_wrong_answers(int limit, int wrong, string question)
    {
        var stage = Play(part => part.wrongMaxCount = limit);
        stage.Run(1.1f);
        for (var i = 0; i < wrong; i++)
        {
            // Card 3 is wrong for the first two questions, so each round adds one wrong answer
            // wherever the quiz stands.
            stage.Tap("card 3");
            stage.Run(1.2f);
        }
        Assert.Equal(question, stage.Subtitle);
    }

    [Fact]
    public void A_question_with_its_own_wrong_line_is_asked_again()
    {
        // The third argument is the line shown after a wrong tap. Both problems are replaced, so
        // the later check on "Dog?" also begins from a line of its own.
        var stage = Play(part => (part.problems[0], part.problems[1]) = (Ask("Cat?", "cat", "No, that is a dog."), Ask("Dog?", "dog", "No, that is a cat.")));
        stage.Run(1.1f);
        stage.Tap("card 2");
        Assert.Equal("No, that is a dog.", stage.Subtitle);
        // This right tap comes while the wrong line stands and must not answer. Only the tap on
        // the same card after the question has come back leads on to "Dog?".
        stage.Tap("card 1");
        Assert.True(stage.Until(() => stage.Subtitle == "Cat?", 5));
        stage.Run(2);
        stage.Tap("card 1");
        stage.Run(1.6f);
        Assert.Equal("Dog?", stage.Subtitle);
        // Refresh says the question, so it shows the question too.
        stage.Tap("card 1");
        stage.Player.Refresh();
        Assert.Equal("Dog?", stage.Subtitle);
    }

    [Fact]
    public void A_tutorial_shows_the_first_question_and_begins_with_the_second()
    {
        var stage = Play(part =>
        {
            (part.isTutorial, part.firstObj) = (true, part.cardTransList[0]);
            part.cursorObj = part.Node.Add(new Node("cursor"));
            // What is spoken differs from what is shown: the subtitle must still be the plain
            // "Cat?".
            part.problems[0]._questionAudio = "say:Look, I tap the cat. The cat says meow. Now it is your turn!";
        });
        stage.Run(1.1f);
        Assert.Equal("Cat?", stage.Subtitle);
        stage.Tap("card 1");
        stage.Run(3);
        // The mark is on the card while the tutorial shows its answer, and must be gone by the
        // time "Dog?" stands.
        Assert.True(stage["card 1"]["right"].Shown);
        Assert.True(stage.Until(() => stage.Subtitle == "Dog?", 10));
        Assert.False(stage["card 1"]["right"].Shown);
    }

    [Fact]
    public void Sections_and_talks_step_on_as_they_are_told()
    {
        var stage = new LessonStage(new BuiltInContent(new()
        {
            ["talk"] = () => Dialogue(("bear", "Who are you?", "❓"), ("rabbit", "A rabbit.", "🐰"), ("bear", "Bye!", "👋")),
        }));
        stage.Services.Stays = true;
        stage.Play("talk");
        stage.Run(1.6f);
        Assert.Equal("Who are you?", stage.Subtitle);
        Assert.Equal((true, false), (stage["bear"].Get<Actor>()!.IsSpeaking, stage["rabbit"].Get<Actor>()!.IsSpeaking));
        // A question leads on by itself, other lines wait for the child.
        Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown));
        // The buttons first show on the second line, so the first one has passed without a press.
        Assert.Equal("A rabbit.", stage.Subtitle);
        stage.Tap(stage.Player.nextButtonObj!);
        Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown));
        stage.Tap(stage.Player.nextButtonObj!);
        // The talk ends between 1.4 and 1.6 s after the last press: nothing is reported at the
        // first check, one step at the second.
        stage.Run(1.4f);
        Assert.Equal(0, stage.Services.Advanced);
        stage.Run(.2f);
        Assert.Equal(1, stage.Services.Advanced);
    }

    [Fact]
    public void Back_from_the_last_section_is_the_one_before_it()
    {
        var stage = new LessonStage(new BuiltInContent(new() { ["tap"] = () => TellAndAsk(words) }));
        stage.Play("tap");
        var part = stage.World.Find<IntroTapPart>()!;
        // Three words give sections 0 to 2 for telling, and section 3 asks. The way goes to 2,
        // back to 1 and forward again, and touching is allowed in section 3 alone.
        foreach (var (button, section) in new[] { (stage.Player.nextButtonObj!, 1), (stage.Player.nextButtonObj!, 2), (stage.Player.prevButtonObj!, 1), (stage.Player.nextButtonObj!, 2), (stage.Player.nextButtonObj!, 3) })
        {
            Assert.True(stage.Until(() => button.Shown));
            stage.Tap(button);
            Assert.Equal((section, section == 3), (part.sectionNo, part.isCanClick));
        }
    }

    [Theory]
    [InlineData("ice,snowflake,skis,sledge,snowman")]
    [InlineData("upstairs,downstairs,home,bed")]
    [InlineData("rose,tulip,daisy,cactus,bunch of flowers")]
    public void Written_words_are_equally_large_and_never_small(string names)
    {
        Word[] told = [.. names.Split(',').Select(name => new Word(name, "🍎", $"This is {name}.", $"Where is {name}?"))];
        var signs = TellAndAsk(told).AllBelow<Label>().Where(l => told.Any(w => w.Text == l.Text)).Select(l => l.FontSize);
        // Boards are made from the same words, so signs and cards are measured apart: each set
        // needs one size between 44 and 100, but the two sizes may differ.
        var cards = Boards(told[0].Text, [.. told.Select(word => word.Text)]).SelectMany(board => board.AllBelow<Label>()).Select(word => word.FontSize);
        foreach (var sizes in new[] { signs, cards }) Assert.InRange(Assert.Single(sizes.Distinct()), 44, 100);
    }

    [Theory]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(6)]
    public void Every_word_that_is_told_is_asked_for(int count)
    {
        Word[] told = [.. Enumerable.Range(1, count).Select(i => new Word($"{i}", "🍎", $"This is {i}.", $"Where is {i}?"))];
        // Comparing the whole sorted list finds a missing word and a doubled one alike. Sorting as
        // text fits the told order because the names have one digit; "10" would come before "2".
        Assert.Equal(told.Select(w => w.Text), TellAndAsk(told).Get<IntroTapPart>()!.answerList.Order());
    }

    [Fact]
    public void What_is_found_on_one_of_three_photos_happens_on_the_whole_stage()
    {
        Word[] told = [.. Enumerable.Range(1, 6).Select(i => new Word($"{i}", "🍎", $"This is {i}.", $"Where is {i}?"))];
        var stage = new LessonStage(new BuiltInContent(new() { ["tap"] = () => TellAndAsk(told) }));
        stage.Play("tap");
        var part = stage.World.Find<PhotosPart>()!;
        // One leaf for each told word brings the part from telling to asking.
        for (var i = 0; i < told.Length; i++) part.Leaf(1);
        foreach (var answer in part.answerList)
        {
            stage.Until(() => part.isCanClick);
            stage.Run(.1f);
            Assert.True(part.photos.Count(photo => photo.Shown) == 3 && !part.then.Any(page => page.Shown));
            stage.Tap(part.photos.Single(photo => photo.Name == answer));
            stage.Run(1);
            // The pages follow the order of telling, the answers may not, so the page is looked up
            // by the word's place in told.
            var page = part.then[Array.FindIndex(told, word => word.Text == answer)];
            Assert.Equal([page], part.then.Where(p => p.Shown));
            Assert.Equal(World.Width, page.Width * page.Scale.X);
            // Lets the large page go again; the next round requires that none is shown.
            stage.Run(1.8f);
        }
    }

    [Fact]
    public void The_right_answer_stands_in_every_place_however_many_there_are_and_never_three_times_running()
    {
        for (var others = 1; others < 6; others++)
        {
            char[] wrong = [.. Enumerable.Repeat('-', others)];
            // Ten questions with the same wrong answers; each entry is the index at which the
            // right one landed. With five others, all of 0 to 5 must turn up among the ten.
            int[] places = [.. Enumerable.Range(0, 10).Select(question => Among('+', question, wrong).ToList().IndexOf('+'))];
            Assert.Equal(Enumerable.Range(0, others + 1), places.Distinct().Order());
            // Zipping the list with itself moved by one and by two gives each run of three
            // neighbours, eight of them from ten places.
            Assert.DoesNotContain(places.Zip(places[1..], places[2..]), run => run.First == run.Second && run.Second == run.Third);
        }
    }
}
