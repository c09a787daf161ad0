/*
 * Taps, drags and presses buttons at awkward moments and checks that answers count once, for the
 * right question, and that the right line stands there afterwards. Most tests build a small scene,
 * open it with Play, wait until the quiz takes answers and then act with short pauses; two use a
 * scene from the shared stage of FinishTests. The pauses are part of what is tested: fractions of
 * a second fall inside the time in which a part still reacts to the last touch, and longer ones
 * let it settle. A small part without a quiz's counting shows how lines come back after a mistake.
 */
using Kestova.Lessons;
using static Kestova.Lessons.Kit;

namespace Kestova.Tests.Lessons;

/// <summary>What small fingers and impatient children do.</summary>
public class HurryTests
{
    static readonly Word[] words = [new("cat", "🐱", "", "Cat?"), new("dog", "🐶", "", "Dog?"), new("egg", "🥚", "", "Egg?"), new("cow", "🐮", "", "Cow?")];

    /// <summary>
    /// Builds a new stage for each test, so nothing of one test is left for another.
    /// </summary>
    static LessonStage Play(Func<Node> build)
    {
        ComponentTypes.Register(typeof(Part).Assembly);
        var stage = new LessonStage(new BuiltInContent(new() { ["part"] = build }));
        stage.Services.Stays = true;
        stage.Play("part");
        return stage;
    }

    /// <summary>
    /// The second tap comes .2 seconds after the first, while the first is still being answered.
    /// </summary>
    static void TapTwice(LessonStage stage, Node thing)
    {
        stage.Tap(thing);
        stage.Run(.2f);
        stage.Tap(thing);
    }

    [Fact]
    public void Two_quick_taps_are_one_answer()
    {
        var stage = Play(() => TapTheCard(words, closing: true));
        var quiz = stage.World.Find<CardQuizPart>()!;
        Assert.True(stage.Until(() => quiz.canClick));
        // The card is found through the question's answer, so the test doesn't depend on the order
        // in which the words are asked.
        var right = quiz.GetCardTransform(quiz.cardTransList, quiz.problems[0]._answer)!;
        TapTwice(stage, quiz.cardTransList.First(card => card != right));
        // Two taps on a wrong card make one mistake and leave the question where it is.
        Assert.Equal((0, 1), (quiz.questionNum, quiz._clickWrongCount));
        // After this second a tap counts again; without it the right card could fall into the
        // pause after the mistake.
        stage.Run(1);
        TapTwice(stage, right);
        Assert.True(stage.Until(() => quiz.questionNum == 1));
        // The two taps on the right card give 100 once, and the mistake isn't carried into the new
        // question.
        Assert.Equal((100, 0), (quiz._score, quiz._clickWrongCount));
    }

    [Fact]
    public void Who_goes_on_tapping_the_answer_makes_no_mistake_in_the_next_question()
    {
        var stage = Play(() => TapTheCard(words, closing: true));
        var quiz = stage.World.Find<CardQuizPart>()!;
        Assert.True(stage.Until(() => quiz.canClick));
        var right = quiz.GetCardTransform(quiz.cardTransList, quiz.problems[0]._answer)!;
        // Taps every .2 seconds until the question changes. The result of Until is ignored, since
        // it only serves as a pause that ends early when the next question comes.
        while (quiz.questionNum == 0)
        {
            stage.Tap(right);
            stage.Until(() => quiz.questionNum == 1, .2f);
        }
        // This card is now a wrong answer, as the question has just changed, and still no mistake
        // may be counted.
        stage.Tap(right);
        stage.Run(1);
        Assert.Equal((1, 100, 0), (quiz.questionNum, quiz._score, quiz._clickWrongCount));
    }

    [Fact]
    public void What_an_answer_does_ends_with_its_question()
    {
        // Each card has two pictures, one while it waits and one for when it is found. The four
        // stand 400 apart, from -600 to 600.
        var stage = Play(() => new CardQuizPart().LooksFor(Place.Park, [], [.. words.Select((word, i) => Playing(word.Text, i * 400 - 600, 0, 300, 300, Make.Pic(word.Picture, 0, 0, 300), Make.Pic("⭐", 0, 0, 300)))], [.. words.Select(word => ($"{word.Text}?", word.Text))]));
        var quiz = stage.World.Find<CardQuizPart>()!;
        var cat = quiz.cardTransList[0];
        // Some parts take its mark away before they go on, and others when the next question stands there.
        foreach (var isEarly in new[] { true, false })
        {
            // The mark is shown and the question raised by hand, so both orders can be tried:
            // hidden before the question changes, and after it. In both the card must wait again.
            cat["right"].Show();
            if (isEarly) cat["right"].Hide();
            quiz.questionNum++;
            cat["right"].Hide();
            stage.Run(.1f);
            Assert.Equal((true, false), (cat["waits"].Active, cat["found"].Active));
        }
    }

    /// <summary>
    /// Two wrong cards and then the right one, each .1 seconds after the last. The question is
    /// passed, but with two mistakes it gives no points.
    /// </summary>
    [Fact]
    public void A_mistake_counts_at_once_and_the_right_card_takes_it_back_no_more()
    {
        var stage = Play(() => TapTheCard(words, closing: true));
        var quiz = stage.World.Find<CardQuizPart>()!;
        Assert.True(stage.Until(() => quiz.canClick));
        var right = quiz.GetCardTransform(quiz.cardTransList, quiz.problems[0]._answer)!;
        foreach (var card in quiz.cardTransList.Where(card => card != right).Take(2).Append(right))
        {
            stage.Tap(card);
            stage.Run(.1f);
        }
        Assert.True(stage.Until(() => quiz.questionNum == 1));
        Assert.Equal(0, quiz._score);
    }

    [Fact]
    public void A_letter_that_comes_twice_takes_two_quick_taps()
    {
        var stage = Play(() => TapOnBoard(new LetterGridShip(), "🥚", 1, 2, ["e", "g"], (["e", "g", "g"], "🥚", "Egg!")));
        var ship = stage.World.Find<LetterGridShip>()!;
        // There are no letter buttons until the round is laid out.
        Assert.True(stage.Until(() => ship.btn_sel.Length > 0));
        // Both g's lead to the same button, which is tapped twice with no pause. All three taps
        // have to count, unlike a second tap on a card.
        foreach (var letter in "egg")
            stage.Tap(ship.btn_sel.First(button => button["text"].Get<Label>()!.Text == $"{letter}"));
        Assert.Equal((3, 0), (ship.t_idx, ship.totalWrongCount));
    }

    [Fact]
    public void The_whole_question_stands_there_again_after_a_mistake_and_is_heard_at_a_touch()
    {
        // This question has two lines, and the second is the one that must come back after a
        // mistake.
        Question two = Ask("Look at the farm!", "cat");
        (two._extraQuestion, two._extraAudio) = ("Who says meow?", Spoken("Who says meow?"));
        var stage = Play(() =>
        {
            var scene = TapTheCard(words);
            var quiz = scene.Get<CardQuizPart>()!;
            // Put before the others, so that it is asked first.
            quiz.problems = [two, .. quiz.problems];
            // Each card gets a reply of its own, which makes the order visible: the reply first,
            // then the question again.
            foreach (var card in quiz.cards) (card._wrongdescription, card._wrongaudio) = ("Not me!", "say:Not me!");
            return scene;
        });
        var quiz = stage.World.Find<CardQuizPart>()!;
        Assert.True(stage.Until(() => quiz.canClick && stage.Subtitle == "Who says meow?"));
        stage.Tap(quiz.GetCardTransform(quiz.cardTransList, "dog")!);
        Assert.True(stage.Until(() => stage.Subtitle == "Not me!", 3));
        Assert.True(stage.Until(() => stage.Subtitle == "Who says meow?", 6));

        List<string> heard = [];
        // Keeps what follows the first colon, so "say:Not me!" is noted as "Not me!". Without a
        // colon IndexOf gives -1, and the name is kept whole from 0. Listening starts here, so
        // only the touch below is heard.
        stage.World.SoundStarted += (_, clip) => heard.Add(clip.Name[(clip.Name.IndexOf(':') + 1)..]);
        stage.Tap(stage.Player.descPanel!);
        stage.Run(6);
        Assert.Equal(["Look at the farm!", "Who says meow?"], heard);
    }

    [Fact]
    public void No_button_leads_back_to_points_nor_out_of_what_is_over()
    {
        var stage = Play(() => TapTheCard(words, closing: true));
        var quiz = stage.World.Find<CardQuizPart>()!;
        Assert.True(stage.Until(() => quiz.canClick));
        stage.Tap(quiz.GetCardTransform(quiz.cardTransList, quiz.problems[0]._answer)!);
        Assert.True(stage.Until(() => quiz.questionNum == 1));
        // All three buttons are asked for, and the player itself must hold back those that don't
        // fit: previous once the question before has given points, and next and refresh once the
        // part is over.
        Offer();
        Assert.Equal((false, true), (stage.Player.prevButtonObj!.Shown, stage.Player.nextButtonObj!.Shown));
        quiz.FinishPart();
        Offer();
        Assert.False(stage.Player.nextButtonObj!.Shown || stage.Player.refreshButtonObj!.Shown);

        void Offer() => stage.Player.ControlNextPanel(true, true, true);
    }

    [Fact]
    public void The_next_question_stays_after_a_mistake_in_the_one_before()
    {
        var stage = FinishTests.Stage();
        stage.Play("demo_counting");
        Assert.True(stage.Until(() => stage.Subtitle == "How many ducks are there?"));
        stage.Run(3);
        var scene = stage.Player.CurrentPart!.Node;
        // First a wrong number and then the right one, so the ducks' line is due to come back just
        // when the apples are asked.
        foreach (var number in new[] { 5, 3 })
        {
            stage.Drag(scene.AllBelow<C_DragItem>().First(card => card.dragIdx == number).Node.Middle, scene["groups"]["ducks"]["number"].Middle);
            stage.Run(1.2f);
        }
        Assert.True(stage.Until(() => stage.Subtitle == "How many apples are there?", 10));
        // Time enough for a line that was still waiting to show itself.
        stage.Run(6);
        Assert.Equal("How many apples are there?", stage.Subtitle);
    }

    /// <summary>Right cards vanish without stars, and nobody counts: the part itself says when it asks something new.</summary>
    sealed class Uncounted : Part
    {
        public Node[] things = [];
        public int asked;

        protected override void OnStart() => Ask();

        void Ask()
        {
            // Must come before the new line is said: it marks a new question, so what was to be
            // brought back for the last one is dropped.
            Player.Asking.GoOn();
            Say($"Question {asked}?");
        }

        /// <summary>
        /// The things are right in the order of the array. A right one vanishes and the next
        /// question is asked; a wrong one only shows its sign and a reply, and nothing here says
        /// the question again.
        /// </summary>
        public void Touch(Node thing)
        {
            if (Array.IndexOf(things, thing) == asked)
            {
                asked++;
                thing.Hide();
                Ask();
                return;
            }
            thing["wrong"].Pulse();
            Say("Not that one.");
        }
    }

    [Fact]
    public void Only_a_mistake_brings_a_line_back_once_and_it_is_what_stood_there()
    {
        var stage = new LessonStage(new BuiltInContent([]));
        var part = new Uncounted();
        // The part is put straight onto the player's panel, without a scene from the content, so
        // the line can only come back through the player.
        stage.Player.mainPanelTrans!.Add(Scene(part, part.things = [.. Enumerable.Range(0, 3).Select(i => Tappable($"thing {i}", "🍎", i * 500 - 500, 0, 300, part.Touch, WrongSign(150)))]));
        // Notes the subtitle each time it changes. The condition is never true, so the whole time
        // runs, and the first entry is the line that stood there at the start.
        string[] Lines(float seconds)
        {
            List<string> lines = [];
            stage.Until(() => { if (lines.LastOrDefault() != stage.Subtitle) lines.Add(stage.Subtitle); return false; }, seconds);
            return [.. lines];
        }

        stage.Run(2);
        stage.Tap("thing 1");
        Assert.Equal(["Not that one.", "Question 0?"], Lines(6));
        // The next question comes while the reply can still be read.
        stage.Tap("thing 1");
        // Short enough that the reply is still there. The right tap then asks question 1, and
        // question 0 must not come back over it.
        stage.Run(.9f);
        stage.Tap("thing 0");
        Assert.Equal(["Question 1?"], Lines(6));
        stage.Tap("thing 2");
        Assert.Equal(["Not that one.", "Question 1?"], Lines(6));
    }

    /// <summary>
    /// The pointer goes down on a card and moves, and the question changes before it is let go.
    /// </summary>
    [Fact]
    public void What_is_held_when_the_question_changes_goes_home_and_is_no_answer()
    {
        var stage = FinishTests.Stage();
        stage.Play("demo_counting");
        Assert.True(stage.Until(() => stage.Subtitle == "How many ducks are there?"));
        stage.Run(3);
        var card = stage.Player.CurrentPart!.Node.AllBelow<C_DragItem>().First().Node;
        var home = card.Middle;
        stage.World.PointerDown(home);
        stage.World.PointerMove(home + new Vector2(0, 200));
        stage.Run(.2f);
        Assert.NotEqual(home, card.Middle);
        stage.Player.Asking.GoOn();
        // Checked without running time: the card is home as soon as the question changes.
        Assert.Equal(home, card.Middle);
        // Let go over the place for an answer, where a card that was still held would count.
        stage.World.PointerUp(stage.Player.CurrentPart.Node["groups"]["ducks"]["number"].Middle);
        stage.Run(1);
        Assert.Equal((home, 0), (card.Middle, stage.Player.HeadShakes));
    }

    [Fact]
    public void Nothing_is_touched_through_a_page_but_what_lies_under_the_subtitle_is()
    {
        var touched = new List<string>();
        Node Thing(string name, float y) => Make.Group(name, 0, y, 200, 120, new Shape());
        // "low" lies at -470, where the subtitle is, and must still be reached. "cover" is a whole
        // page that is hidden at first and lies over both once it is shown.
        var stage = Play(() => Story(("Touch them!", new Node("page") { With = { Thing("thing", 100), Thing("low", -470), Later("cover", Page(Place.Sea)) } }.Fill())));
        foreach (var name in new[] { "thing", "low" }) stage[name].Need<Button>().Clicked.Add(() => touched.Add(name));
        Assert.True(stage.Until(() => stage.Subtitle != ""));
        stage.Run(2);
        stage.Tap("thing");
        stage.Tap("low");
        stage["page"]["cover"].Show();
        stage.Run(1);
        stage.Tap("thing");
        // Each thing was touched once; the second tap on "thing" met the page that covers it.
        Assert.Equal(["thing", "low"], touched);
    }

    [Fact]
    public void Previous_leads_past_a_line_that_goes_on_by_itself()
    {
        var stage = Play(() => Dialogue(("fox", "Hello!"), ("fox", "Who is there?"), ("pip", "It's me.")));
        var talk = stage.World.Find<TalkPart>()!;
        Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown));
        stage.Player.Next();
        Assert.True(stage.Until(() => talk.sectionNo == 2 && stage.Player.nextButtonObj!.Shown));
        stage.Player.Previous();
        Assert.Equal((0, "Hello!"), (talk.sectionNo, stage.Subtitle));
    }
}
