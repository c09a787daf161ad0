/*
 * Plays card quizzes on a test stage and checks that a tap, a skip or a repeated question changes
 * the question number and score just as it should. Most tests go through Play, which builds a
 * scene by its name in the scenes table and walks through a story of short steps, tapping by name
 * or through TapCard. The others call Open with a scene of their own and drive the stage directly.
 * The static constructor has to fill the table and register the component types before a scene is
 * built. Progress is read from the running quiz part, the end of a quiz from the counters of
 * stage.Services.
 */
using Kestova.Lessons;
using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Tests.Lessons;

/// <summary>In every family of card quizzes each tap counts once, and for its own question.</summary>
public class CardFamilyTests
{
    /// <summary>
    /// Field initialisers run before this body, so scenes and letters are already filled. Each
    /// value of Then gets a scene under its own name, which is why "FliesHome" or "FallsIn" can be
    /// played although the table below doesn't list them.
    /// </summary>
    static CardFamilyTests()
    {
        ComponentTypes.Register(typeof(Part).Assembly);
        foreach (var then in Enum.GetValues<Then>()) scenes[$"{then}"] = () => Forgiving(1, TapAndSee(letters, then));
    }

    /// <summary>
    /// The comma lists of FindSeveral, such as "a,b", name entries of this table, and stories tap
    /// the cards by the same names.
    /// </summary>
    static readonly (string, Sprite)[] things = [("a", "🍎"), ("b", "🍌"), ("c", "🍒"), ("d", "🍋"), ("e", "🥚"), ("f", "🥛")];

    /// <summary>
    /// Sets how many mistakes a question bears before the quiz moves on: with 1 the second mistake
    /// leads on. The root node of the scene has to carry the QuizPart itself, and the same node is
    /// handed back so that calls can be nested.
    /// </summary>
    static Node Forgiving(int mistakes, Node scene)
    {
        scene.Get<QuizPart>()!.wrongMaxCount = mistakes;
        return scene;
    }

    /// <summary>
    /// The first text is the right answer to the question, so these three want yes, no, yes. In
    /// "asked" the second "yes" is therefore a mistake, and the question stands until "no" is
    /// tapped.
    /// </summary>
    static readonly Word[] animals = [new("yes", "🐶", "Yes!", "Dog?"), new("no", "🐱", "No!", "Pig?"), new("yes", "🐮", "Yes!", "Cow?")];

    static readonly Word[] letters = [new("a", "🍎", "A!", "a?"), new("b", "🍌", "B!", "b?"), new("c", "🍒", "C!", "c?")];

    /// <summary>
    /// Holds functions, not nodes, so each Play builds its scene anew and no story inherits the
    /// state of another. The keys are what InlineData gives as scene.
    /// </summary>
    static readonly Dictionary<string, Func<Node>> scenes = new()
    {
        ["two"] = () => Forgiving(1, FindSeveral(things, ("1?", "a,b"), ("2?", "c,d"), ("3?", "e,a"))),
        ["three"] = () => FindSeveral(things, ("1?", "a,b,c"), ("2?", "d,e,f")),
        ["five"] = () => FindSeveral(things, ("1?", "a,b,c,d,e"), ("2?", "b,c,d,e,f")),
        ["asked"] = () => YesNo(animals),
        ["asked once"] = () => Closing(YesNo(animals)),
        ["asked plainly"] = () => YesNo(animals, []),
        ["chosen"] = () => Forgiving(1, ChooseTheWord(letters)),
        ["guessed"] = () => Forgiving(1, GuessIt(letters)),
        ["heard"] = () => Forgiving(1, HearAndGuess(("c", "🍒", "fx:pop"), ("b", "🍌", "fx:pop"), ("a", "🍎", "fx:pop"))),
        ["one for nobody"] = () => TapAndSee([.. letters, new("d", "🍋")], Then.FliesHome),
        ["searched"] = () => Forgiving(1, SearchWithTorch(letters, Place.Forest)),
        ["spelt"] = () => Forgiving(1, MissingLetter(("xb", "🍌", 'b'), ("xa", "🍎", 'a'), ("xc", "🍒", 'c'))),
        ["careful"] = () => Forgiving(1, Careful(letters, 4)),
        ["boat"] = () => Careful(letters, 0),
    };

    // Names tap, as do "!" for the right card and "?" for a wrong one; "+1.5" waits, "~" waits until taps count again, "next", "previous" and "refresh" press buttons; "=1" is the question that must stand then, "*100" the score, and "." the end.
    [Theory]
    [InlineData("two", "+2.1 a a +3 =0 b +1.6 =1 *100")]
    [InlineData("two", "+2.1 b a c d +1.6 =1 *100 d c +1.6 =2 *200 a e +1.6 .")]
    [InlineData("two", "+2.1 a next =1 b +.1 c d +1.6 =2 *100")]
    [InlineData("two", "+2.1 a b +.3 next =1 +3 =1 *0")]
    [InlineData("two", "+2.1 a b refresh c +1.6 =1 *100 c d +1.6 =2")]
    [InlineData("two", "+2.1 a previous b +2 =0 a +1.6 =1 *100")]
    [InlineData("two", "+2.1 c c c +.6 =0 c +.7 =1 +3 =1")]
    [InlineData("three", "+2.1 b c a c b f +.6 c +1.6 =1 *100 f e d f e f +1.6 .")]
    [InlineData("three", "+2.1 a b next d e previous =0 c +2 =0 a b c +1.6 =1 *100")]
    [InlineData("five", "+2.1 a a b c d +3 =0 e e f +2.5 =1 *0 b c d e f +2.5 .")]
    [InlineData("five", "+2.1 a b c d e next =1 +3 =1 b c d e previous +2 =0 a +2 =0")]
    [InlineData("asked", "+.1 yes no yes +2.5 =1 *100 yes +4 =1 no +3 =2 *200 yes +3 .")]
    [InlineData("asked", "+.1 yes next =1 +4 =1 *0 no refresh previous =0 +4 =0 yes +3 =1")]
    [InlineData("asked once", "+1.7 no yes +4 =1 *0 no +5 =2 *100 no next previous +4 .")]
    [InlineData("asked plainly", "+.1 yes yes +3.6 =1 *100 yes no +4 =1 no refresh +4 =2 *200")]
    [InlineData("one for nobody", "~ d ~ =0 ! ~ =1 ! ~ =2 ! +12 .")]
    [InlineData("boat", "~ ! ! ? ~ =1 *100 ? ! +9 =1 *100")]
    public void Each_tap_counts_once(string scene, string story) => Play(scene, story);

    // What happens with a card takes its time, and nothing that is tapped meanwhile counts.
    [Theory]
    [InlineData("FliesHome")]
    [InlineData("FallsIn")]
    [InlineData("GoesUp")]
    [InlineData("Vanishes")]
    [InlineData("TurnsOver")]
    [InlineData("guessed")]
    [InlineData("heard")]
    [InlineData("searched")]
    [InlineData("spelt")]
    [InlineData("careful")]
    public void Whatever_becomes_of_a_card_it_answers_one_question(string scene)
    {
        // Question 0 is answered once for 100, and the two taps after it are lost. In question 1
        // "next" comes .2 after the right tap: it leads one question on, not two, and the score
        // stays 100. After "previous" the same question can still earn its points, which makes
        // 200. The refresh after the last right tap must still leave exactly one end.
        Play(scene, "~ =0 ! ! ? ~ =1 *100 +3 =1 ! +.2 next =2 +10 =2 *100 previous ~ =1 ! +.1 ? ~ =2 *200 ! refresh +12 .");
        // A finger that taps twice errs once, and the second mistake leads on.
        Play(scene, "~ ? ? +2 ~ =0 ? +2 ~ =1 ! ~ =2 *100");
    }

    /// <summary>
    /// Question numbers begin at 1 in this scene, and the right words come in the order a, c, b.
    /// The b tapped during the first pause must not count for question 2. Pressing "next" straight
    /// after c forgoes its points, so the score stays 100 until c is tapped again after "previous".
    /// </summary>
    [Fact]
    public void Words_change_with_their_picture() => Play("chosen", "~ =1 a a b ~ =2 *100 +3 =2 c next =3 +9 =3 *100 previous ~ =2 c ~ =3 *200 b +9 .");

    /// <summary>
    /// Runs one story on a fresh stage, step by step, and fails at the first check that doesn't
    /// hold. For "two", "+2.1 c c c +.6 =0 c +.7 =1" means: three quick wrong taps are one mistake
    /// and question 0 stands, while another after .6 is the second mistake and leads to question 1.
    /// </summary>
    static LessonStage Play(string scene, string story)
    {
        var stage = new LessonStage(new BuiltInContent(scenes));
        stage.Services.Stays = true;
        stage.Play(scene);
        // Looked up once and read to the end of the story, so "refresh" and "previous" have to
        // work on this same part.
        var quiz = stage.World.Find<QuizPart>()!;
        var done = "";
        // Steps are parted by exactly one space, as an empty step would fail at step[0].
        foreach (var step in story.Split(' '))
        {
            // Collects the steps so far, so that a failing check tells how far the story came.
            done += $" {step}";
            if (step[0] == '+') stage.Run(float.Parse(step));
            else if (step == "~") Assert.True(stage.Until(() => quiz.canClick, 20), $"{done}: taps don't count any more");
            else if (step[0] == '=') Assert.True(quiz.questionNum == int.Parse(step[1..]), $"{done}: it is {quiz.questionNum}");
            else if (step[0] == '*') Assert.True(quiz._score == int.Parse(step[1..]), $"{done}: it is {quiz._score}");
            else if (step == ".") Assert.True(stage.Services.Advanced + stage.Services.QuizScores.Count == 1, $"{done}: no end");
            else if (step == "next") stage.Player.Next();
            else if (step == "previous") stage.Player.Previous();
            else if (step == "refresh") stage.Player.Refresh();
            else if (step is "!" or "?") TapCard(stage, quiz, isRight: step == "!");
            else stage.Tap(step);
        }
        // Even a story whose checks all held fails if the stage complained on the way.
        Assert.Empty(stage.Complaints);
        return stage;
    }

    // One that has gone already can't be tapped.
    static void TapCard(LessonStage stage, QuizPart quiz, bool isRight)
    {
        // Read anew at each tap, since the question may have changed since the last one. A story
        // can use "!" and "?" only while questionNum points at an existing problem.
        var answer = quiz.problems[quiz.questionNum]._answer;
        // The comparison reads as (card == answer) == isRight. With the answer "a", "!" takes the
        // first shown button marked "a" and "?" the first marked otherwise. If there is none,
        // nothing is tapped and the story goes on. An answer such as "a,b" equals no single card,
        // so the FindSeveral stories tap by name.
        if (stage.World.Root.Tree().FirstOrDefault(n => n.Shown && (n.Get<CardIdentifier>()?._identifier ?? n.Get<TapItemIdentifier>()?._identifier) is { } card && n.Get<Button>() is not null && card == answer == isRight) is { } node)
            stage.Tap(node);
    }

    /// <summary>What comes of the right answer is where its page has it, wherever the card waited.</summary>
    [Theory, InlineData(Then.Vanishes), InlineData(Then.TurnsOver)]
    public void A_page_lies_behind_the_right_card(Then then)
    {
        // The bone belongs to the page and not to the card to be tapped, so finding it shows that
        // the page itself has appeared.
        QuestionPage Asks(string line, string answer, string other) => new(line, answer,
            Page(Place.Farm, Spot(answer, -400, 0, 300, 300, Pic("🐶", -400, 0, 300), Named($"bone of {answer}", Pic("🦴", 500, 100, 200))), Other(other, "🐱", 300)), "Woof!");
        var stage = Open(() => TapAndSee(then, () => AskOnPages(Place.Farm, "pip", Asks("Who barks?", "dog", "cat"), Asks("Who barks now?", "puppy", "cow"))));
        foreach (var (answer, other) in new[] { ("dog", "cat"), ("puppy", "cow") })
        {
            // Cards of the next question may still be on their way, so the loop waits until the
            // wrong one exists and taps count. CurrentPart is read afresh each time round.
            Assert.True(stage.Until(() => stage.Find(other) is not null && ((QuizPart)stage.Player.CurrentPart!).canClick, 9));
            stage.Tap(other);
            stage.Run(2);
            // A wrong tap must not give the page away, even 2 later.
            Assert.Null(stage.Find($"bone of {answer}"));
            stage.Tap(answer);
            Assert.Equal("Woof!", stage.Subtitle);
            stage.Run(1);
            // Pages measure from the middle of the world and Middle from its corner, so the bone
            // drawn at (500, 100) is expected at half the world's size plus that.
            Assert.Equal(new Vector2(World.Width / 2 + 500, World.Height / 2 + 100), stage[$"bone of {answer}"].Middle);
        }
    }

    /// <summary>
    /// Counts ducks, then frogs, and shows that neither a second touch nor a thing of the wrong
    /// kind raises the counter, and that each question begins at 0.
    /// </summary>
    [Fact]
    public void Things_are_counted_once_and_anew_for_each_question()
    {
        var stage = Open(() => TouchAndCount(("duck", "🦆", 3), ("frog", "🐸", 2)));
        var quiz = stage.World.Find<CounterQuizPart>()!;
        Node[] Of(string kind) => [.. quiz.itemTransList.Where(i => i.Name == kind)];
        stage.Run(.1f);
        // Duck 0 makes 1, touched again it stays 1, a frog leaves it at 1, and duck 2 makes 2.
        foreach (var (thing, count) in new[] { (Of("duck")[0], 1), (Of("duck")[0], 1), (Of("frog")[0], 1), (Of("duck")[2], 2) })
        {
            stage.Tap(thing);
            Assert.Equal($"{count}", quiz.counterTxt!.Text);
        }
        // On the first question "previous" begins it again: the counter returns to 0 and ducks
        // touched before can be counted once more.
        stage.Player.Previous();
        Assert.Equal("0", quiz.counterTxt!.Text);
        foreach (var duck in Of("duck").Append(Of("duck")[0])) stage.Tap(duck);
        // The third duck has finished the question by now, so this frog falls into the pause. It
        // must not count for the frogs' question, which the "0" below confirms.
        stage.Tap(Of("frog")[0]);
        stage.Run(1.6f);
        Assert.Equal((1, 100, "0"), (quiz.questionNum, quiz._score, quiz.counterTxt.Text));
        foreach (var frog in Of("frog")) stage.Tap(frog);
        stage.Run(1.6f);
        Assert.Equal(1, stage.Services.Advanced);
    }

    // The numbers on the three screens, how the bear looks, and whether the buttons are there.
    [Theory]
    [InlineData("1 3 1 4", "314", "animright", true)]
    [InlineData("3 4", "300", "animwrong", true)]
    [InlineData("7 3 1 4", "000", "animwrong", true)]
    [InlineData("3 1 +25 4", "310", "animwrong", true)]
    [InlineData("3 1", "310", "stand", false)]
    [InlineData("3 1 4 4 +3 next 2 6 5", "265", "animright", true)]
    [InlineData("9 +3 refresh 3 1 4", "314", "animright", true)]
    public void A_code_has_to_be_tapped_in_time(string story, string screens, string bear, bool isOver)
    {
        // Two codes are set, so "next" leads from 314 to 265.
        var stage = Open(() => StopTheClock("314", "265"));
        var quiz = stage.World.Find<ThreeTapTimedPart>()!;
        stage.Run(2.1f);
        foreach (var step in story.Split(' '))
        {
            // A digit picks its card by position: "3" is index 2. Only the first character is
            // read, so a step can tap one card.
            if (step[0] == '+') stage.Run(float.Parse(step));
            else if (step == "next") stage.Player.Next();
            else if (step == "refresh") stage.Player.Refresh();
            else stage.Tap(quiz.cardTransList[step[0] - '1']);
        }
        // Leaves time for the outcome to show. With "3 1" nothing is decided even then, so the
        // bear still stands and the button stays hidden.
        stage.Run(4);
        // Single also demands that exactly one of the bear's pictures is active.
        Assert.Equal((screens, bear, isOver), ($"{quiz.fistTxt!.Text}{quiz.secondTxt!.Text}{quiz.thirdTxt!.Text}", quiz.character!.Children.Single(c => c.Active).Name, stage.Player.nextButtonObj!.Shown));
    }

    /// <summary>
    /// With 2 given to Careful, two misses are survived and the third ends the game.
    /// </summary>
    [Fact]
    public void The_last_miss_ends_the_game_and_it_begins_anew()
    {
        var stage = Open(() => Careful(letters, 2));
        var quiz = stage.World.Find<BombOneTapPart>()!;
        stage.Run(1.1f);
        foreach (var isOver in new[] { false, false, true })
        {
            TapCard(stage, quiz, isRight: false);
            // "Try again" is awaited between 2.9 and 3.1 after the miss, hence a look on either
            // side of that moment.
            stage.Run(2.9f);
            Assert.False(quiz._tryAgain!.Shown);
            stage.Run(.2f);
            Assert.Equal(isOver, quiz._tryAgain.Shown);
        }
        stage.Tap("try again");
        stage.Frame();
        // Looks the part up again instead of using quiz, so the check also holds for a scene that
        // was built anew.
        Assert.Equal(12, stage.World.Find<BombOneTapPart>()!._bombCount);
    }

    /// <summary>
    /// Does for a single scene what Play does for the table, but without a story: the caller gets
    /// the stage with the part already playing.
    /// </summary>
    static LessonStage Open(Func<Node> build)
    {
        var stage = new LessonStage(new BuiltInContent(new() { ["part"] = build }));
        stage.Services.Stays = true;
        stage.Play("part");
        return stage;
    }

    [Fact]
    public void Mixed_questions_come_once_each_and_their_cards_with_them()
    {
        // The order depends on the seed, so five seeds try several orders while each run stays
        // repeatable.
        for (var seed = 1; seed < 6; seed++)
        {
            // Questions 0 and 1 use the cards a to c, the added questions 2 and 3 the cards d to
            // f.
            var stage = new LessonStage(new BuiltInContent(new()
            {
                ["mixed"] = () => Forgiving(1, WithMore(FindSeveral(new TwoTapPart2(), things[..3], ("1?", "a,b"), ("2?", "b,c")), things[3..], ("3?", "d,e"), ("4?", "e,f"))),
            }), seed);
            stage.Services.Stays = true;
            stage.Play("mixed");
            stage.Run(2.1f);
            var quiz = stage.World.Find<TwoTapPart>()!;
            var asked = new List<string>();
            // Ends even if the quiz doesn't, because a question that came back would fail the
            // check on its subtitle.
            while (stage.Services.Advanced == 0)
            {
                Assert.DoesNotContain(stage.Subtitle, asked);
                asked.Add(stage.Subtitle);
                // The number is the place in the list of problems, not the turn in which it is
                // asked, so below 2 means the cards a to c. For "a,b" the wrong card chosen below
                // is c, for "e,f" it is d.
                string[] right = quiz.problems[quiz.questionNum]._answer.Split(',');
                // One of them is skipped after two mistakes, and doesn't come back either.
                if (asked.Count == 2) right = [quiz.questionNum < 2 ? "abc".Except(right.Select(r => r[0])).First().ToString() : "def".Except(right.Select(r => r[0])).First().ToString()];
                foreach (var card in right.Concat(right))
                {
                    // Only the skipped question has a single card. Its two taps need a gap, since
                    // quick ones would count as one mistake.
                    if (right.Length == 1) stage.Run(.6f);
                    stage.Tap(card);
                }
                stage.Run(1.6f);
            }
            // Three questions answered at 100 each and one skipped make 300.
            Assert.Equal((4, 300), (asked.Count, quiz._score));
        }
    }
}
