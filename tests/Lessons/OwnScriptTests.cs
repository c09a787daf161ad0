/*
 * Tries out scripts that subclass a built-in part and override some of its methods. By puts such a
 * script into a scene made by Kit, and Play sets the scene on a LessonStage. The theory lets a
 * simulated child finish each scene without complaints, while two of the facts tap by hand and
 * read counters of the running part. The types have to be registered before a scene is built,
 * which the static constructor sees to.
 */
using Kestova.Lessons;
using static Kestova.Lessons.Kit;

namespace Kestova.Tests.Lessons;

/// <summary>A lesson may bring a script of its own that replaces whatever it likes, and the part still goes its way.</summary>
public class OwnScriptTests
{
    public class AsksItself : IntroInputPart
    {
        /// <summary>
        /// The base method is not called, so the override has to move the question number on by
        /// itself.
        /// </summary>
        public override void NextQuestion()
        {
            questionNum++;
            Narrate(Asked?._questionText, Asked?._questionAudio);
        }
    }

    public class TellsItFirst : YesNoTapPart
    {
        /// <summary>
        /// Say is not yielded here, so isStart turns true without waiting for the line to end.
        /// </summary>
        public override Steps EndTutorial()
        {
            yield return .5f;
            Say("Look at them!");
            isStart = true;
        }

        public override void Next()
        {
            Buttons(false);
            isStart = false;
            Node.Child("Common")?.Show();
            Run(ShowQuestions());
        }
    }

    public class TurnsAtOnce : CardPartB
    {
        public override void OnCardClick(Node t)
        {
            // Before the start no tap counts, and a second tap on the first card must not make it
            // its own partner.
            if (!_isStarted || t == selectedCard1) return;
            t.ShowSide(true);
            if (selectedCard1 is null)
            {
                selectedCard1 = t;
                return;
            }
            selectedCard2 = t;
            CheckMatch();
        }
    }

    public class ShowsItsOwnWay : TestOneTapPart2
    {
        public override void DisplayContent(int index)
        {
            Open();
            Say(contentList[index]);
        }
    }

    public class AsksInOneBreath : IntroNextSelectPart
    {
        /// <summary>
        /// Goes up with each run of CurrentQuestion, so a test can tell whether a question was
        /// asked again.
        /// </summary>
        public int asked;

        public override Steps CurrentQuestion()
        {
            asked++;
            UpdateQuestion();
            yield return Narrate(Current!._questionText[0], Current._questionAudio[0]);
            canClick = true;
        }
    }

    public class SaysGoodbye : IntroPart
    {
        public override void FinishPart() => Run(Goodbye());

        Steps Goodbye()
        {
            // The line is yielded, so EndPart has to wait until the routine goes on after it.
            yield return Say("Goodbye!");
            EndPart();
        }
    }

    static OwnScriptTests()
    {
        ComponentTypes.Register(typeof(Part).Assembly);
        ComponentTypes.Register(typeof(OwnScriptTests).Assembly);
    }

    static readonly Word[] words = [new("cat", "🐱", "It's a cat.", "Meow?"), new("dog", "🐶", "It's a dog.", "Woof?"), new("cow", "🐮", "It's a cow.", "Moo?")];

    /// <summary>
    /// These are functions and not finished nodes, because field initialisers run before the body
    /// of the static constructor: a scene built right here would come ahead of the registration.
    /// </summary>
    static readonly Dictionary<string, Func<Node>> scenes = new()
    {
        ["types"] = () => By(new AsksItself(), () => WriteTheWord(words)),
        ["yes or no"] = () => By(new TellsItFirst(), () => YesOrNo(("🐱", "It's a cat.", true, "Yes!"), ("🐶", "It's a cow.", false, "No!"))),
        ["memory"] = () => By(new TurnsAtOnce(), () => Memory(words)),
        ["test"] = () => Kit.Test(By(new ShowsItsOwnWay(), () => TestCards(words))),
        ["talk"] = () => By(new AsksInOneBreath(), () => TalkAndAsk([("fox", "I like cats.", "🐱")], [("cat", "🐱"), ("dog", "🐶")], ("What does Fox like?", "cat", "Yes!"))),
        ["story"] = () => By(new SaysGoodbye(), () => Story(("Hello!", Page(Place.Hills, Friend("fox", 0))))),
    };

    static LessonStage Play(string key, Func<Node>? build = null)
    {
        // Without a build the stage gets the whole table and nothing starts yet, as the simulated
        // child is handed the key. With a build it knows that one scene and plays it at once.
        var stage = new LessonStage(new BuiltInContent(build is null ? scenes : new() { [key] = build }));
        stage.Services.Stays = true;
        if (build is not null) stage.Play(key);
        return stage;
    }

    public static TheoryData<string> Keys => [.. scenes.Keys];

    [Theory, MemberData(nameof(Keys))]
    public void It_is_played_to_its_end(string key) => Assert.Empty(new TirelessChild(Play(key)).Finish(key).Complaints);

    [Fact]
    public void An_answered_question_is_not_told_again_after_a_wrong_answer()
    {
        var stage = Play("talk", scenes["talk"]);
        Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown));
        stage.Tap(stage.Player.nextButtonObj!);
        stage.Run(8);
        // The right answer is cat, so this is a mistake; CurrentQuestion must not run a second
        // time because of it.
        stage.Tap("dog");
        stage.Run(8);
        Assert.Equal(1, stage.World.Find<AsksInOneBreath>()!.asked);
    }

    [Fact]
    public void Three_quick_taps_on_one_wrong_letter_are_one_mistake()
    {
        var stage = Play("letters", () => TapTheLetter([new("cat", "🐱", "", ""), new("dog", "🐶", "", "")], others: "x"));
        Assert.True(stage.Until(() => stage.World.Find<InputQuizPart>() is { canClick: true }));
        for (var tap = 0; tap < 4; tap++) stage.Tap("x");
        // The first question is still open, and limit has moved by one, however many taps on x
        // came in a row.
        Assert.Equal((0, 1), (stage.World.Find<InputQuizPart>()!.questionNum, stage.World.Find<InputQuizPart>()!.limit));
    }

    /// <summary>
    /// The memory scene has no part that an IntroPart script could replace, so By must throw and
    /// name the script in its message.
    /// </summary>
    [Fact]
    public void A_script_that_no_part_of_the_scene_can_take_is_named() =>
        Assert.Contains("SaysGoodbye", Assert.Throws<SceneException>(() => By(new SaysGoodbye(), () => Memory(words))).Message);
}
