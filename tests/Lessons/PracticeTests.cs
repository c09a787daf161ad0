/*
 * Plays practice scenes on a LessonStage as an impatient child would, with double taps, early taps
 * and needless button presses, and checks that an answer counts once and for its own question.
 * Play starts a scene, Listen moves on until a given line has been heard, and Do runs a short
 * script of taps and waits. The large theory runs through a table of activities, and the tests
 * after it look at the rules of single kinds of parts. The end of a part is read from
 * Services.Advanced, often after some extra time so that a second advance would show.
 */
using Kestova.Lessons;
using static Kestova.Lessons.Kit;

namespace Kestova.Tests.Lessons;

/// <summary>However a child taps, each answer counts once, and for the question that was asked.</summary>
public class PracticeTests
{
    static PracticeTests() => ComponentTypes.Register(typeof(Part).Assembly);

    static readonly Word[] words =
    [
        new("cat", "🐱", "A cat says meow.", "Cat?"), new("dog", "🐶", "A dog says woof.", "Dog?"), new("cow", "🐮", "A cow says moo.", "Cow?"),
    ];

    /// <summary>
    /// The questions come in this order and not in that of the words: the dog is asked for first.
    /// </summary>
    static readonly (string, string)[] oneTap = [("Dog?", "dog"), ("Cat?", "cat"), ("Cow?", "cow")];

    static readonly (Sprite, string, bool, string)[] statements = [("🐱", "A cat says meow.", true, "Meow!"), ("🐶", "A dog says moo.", false, "Woof!"), ("🐮", "A cow says moo.", true, "Moo!")];
    /// <summary>
    /// Holds the button to press for each statement above; the dog does not say moo, so the second
    /// one is No.
    /// </summary>
    static readonly (string, string)[] truths = [("A cat says meow.", "Yes"), ("A dog says moo.", "No"), ("A cow says moo.", "Yes")];

    static readonly (string, bool, string)[] doubts = [("Cat?", true, "A cat."), ("Dog?", false, "No dog."), ("Cow?", true, "A cow.")];
    static readonly (string, string)[] answers = [("Cat?", "Yes"), ("Dog?", "No"), ("Cow?", "Yes")];

    static readonly (Sprite, int, string)[] herds = [("🐱", 2, "cats"), ("🐶", 3, "dogs"), ("🐮", 1, "cows")];
    /// <summary>
    /// The answer is the number in the herd, as text, because it is also the name of the thing to
    /// tap.
    /// </summary>
    static readonly (string, string)[] counts = [("How many cats are there?", "2"), ("How many dogs are there?", "3"), ("How many cows are there?", "1")];

    /// <summary>The scene, and what is to be touched when each line has been heard.</summary>
    static readonly Dictionary<string, (Func<Node> Build, (string Line, string Right)[] Questions)> activities = new()
    {
        ["cards"] = (() => Practise(words), oneTap),
        ["after a demonstration"] = (() => Practise(words, tutorial: true), oneTap[1..]),
        ["things"] = (() => HearAndTap(words, Place.Farm), oneTap),
        ["things in a panel"] = (() => HearAndTap(words, Place.Farm, new IntroTapPart2()), oneTap),
        ["turning cards"] = (() => TurnThem(words), oneTap),
        ["words of a letter"] = (() => WordsOf(("C", words)), oneTap),
        ["a test"] = (() => TellAndTest(words), oneTap),
        ["a quick test"] = (() => TellAndTest(words, part: new IntroTestMultiPart()), oneTap),
        ["a test on one board"] = (() => TellAndTest(words, onePicture: true), oneTap),
        ["two in any order"] = (() => FindTogether(words, false, ("Dog?", "cat,dog"), ("Cat?", "cow,cat")), [("Dog?", "dog,cat"), ("Cat?", "cow,cat")]),
        ["two or three in order"] = (() => FindTogether(words, true, ("Dog?", "cat, dog"), ("Cat?", "cow,cat,dog")), [("Dog?", "cat,dog"), ("Cat?", "cow,cat,dog")]),
        ["statements"] = (() => YesOrNo(statements), truths),
        ["told statements"] = (() => YesOrNo(words[1..], statements), truths),
        ["yes or no"] = (() => AskYesOrNo(words, [], doubts), answers),
        ["yes or no after a thought"] = (() => AskYesOrNo(words, ["Think!"], doubts), answers),
        ["how many"] = (() => HowMany(false, herds), counts),
        ["counted aloud"] = (() => HowMany(true, herds), counts),
        ["numbers to find"] = (() => CountAlong(12, 1, ("🐇", "One, two.", "1,2"), ("🐇", "Twelve?", "12"), ("🐇", "Three and two?", "2,3")), [("Twelve?", "12"), ("Three and two?", "3,2")]),
    };

    public static TheoryData<string> Activities => [.. activities.Keys];

    [Theory, MemberData(nameof(Activities))]
    public void Each_answer_counts_once_and_for_its_own_question(string activity)
    {
        // Before the first question is answered, something that belongs to the second answer and
        // not to the first is tapped. For "dog,cat" followed by "cow,cat" that is cow; if nothing
        // were left over, it would be 1.
        var (build, questions) = activities[activity];
        var stage = Play(build);
        Listen(stage, questions[0].Line);
        // None of this answers anything.
        stage.Tap(questions[1].Right.Split(',').Except(questions[0].Right.Split(',')).FirstOrDefault() ?? "1");
        stage.Player.Next();
        stage.Player.Previous();
        // After the stray tap and the three buttons the first question has to be heard again,
        // which the next Listen makes sure of.
        stage.Player.Refresh();
        stage.Run(6);
        Listen(stage, questions[0].Line);
        for (var i = 0; i < questions.Length; i++)
        {
            var right = questions[i].Right.Split(',');
            // For the answer "cat,dog" the taps are cat, cat, dog, dog, cat, dog, and then the
            // pieces of the next answer. A piece that is not on the stage is passed over. The last
            // question has no next one, so nothing is added.
            var isLast = i == questions.Length - 1;
            // An eager child taps everything again, and what will be asked for next.
            foreach (var piece in right.SelectMany(p => new[] { p, p }).Concat(right).Concat(isLast ? [] : questions[i + 1].Right.Split(',')))
                if (stage.Find(piece) is { } thing) stage.Tap(thing);
            if (isLast) break;
            Listen(stage, questions[i + 1].Line);
            // The extra taps may have answered the new question too early. If they had, the
            // subtitle would have moved on within these three seconds.
            stage.Run(3);
            Assert.Equal(questions[i + 1].Line, stage.Subtitle);
        }
        Assert.True(stage.Until(() => stage.Services.Advanced > 0, 12), $"it stays at \"{stage.Subtitle}\"");
        // One advance has been seen; the extra time would bring a second one to light.
        stage.Run(8);
        Assert.Equal(1, stage.Services.Advanced);
    }

    static LessonStage Play(Func<Node> build)
    {
        var stage = new LessonStage(new BuiltInContent(new() { ["part"] = build }));
        stage.Services.Stays = true;
        stage.Play("part");
        stage.Frame();
        return stage;
    }

    /// <summary>Goes on until the line has been heard to its end.</summary>
    static void Listen(LessonStage stage, string line)
    {
        // Next is pressed as long as another line is showing, at most 20 times. When the wanted
        // line is already there, nothing is pressed.
        var next = stage.Player.nextButtonObj!;
        for (var presses = 0; presses < 20 && stage.Subtitle != line; presses++)
        {
            // If neither the button nor the line comes in time, the test fails here and names both
            // lines.
            Assert.True(stage.Until(() => next.Shown || stage.Subtitle == line, 30), $"\"{line}\" never comes after \"{stage.Subtitle}\"");
            if (stage.Subtitle != line) stage.Tap(next);
        }
        // Waits until no visible speaker of the part is playing, then checks again, since the
        // subtitle may have changed meanwhile.
        stage.Until(() => !stage.Player.CurrentPart!.Node.AllBelow<Speaker>(hidden: false).Any(s => s.IsPlaying));
        Assert.Equal(line, stage.Subtitle);
    }

    // Taps one after the other; "+2" waits; "next" and the like press the buttons.
    static void Do(LessonStage stage, string story)
    {
        // Steps must be separated by single spaces: two in a row would give an empty step, and
        // step[0] would throw.
        foreach (var step in story.Split(' '))
        {
            // float.Parse accepts the leading plus sign, so "+.4" runs for 0.4 seconds.
            if (step[0] == '+') stage.Run(float.Parse(step));
            else if (step == "next") stage.Player.Next();
            else if (step == "previous") stage.Player.Previous();
            else stage.Tap(step.Replace('_', ' '));
        }
    }

    [Theory]
    // One card tapped twice is no pair, whoever taps it.
    [InlineData(false, "dog dog dog +2 cow +2", "Dog?")]
    // The second before the first: nothing happens, and nothing is wrong.
    [InlineData(true, "dog +2 cat +2", "Dog?")]
    [InlineData(true, "dog cat dog +3", "Cat?")]
    public void An_answer_of_two_needs_both(bool inOrder, string taps, string then)
    {
        // In the third case the early dog does not count, cat opens the answer and the second dog
        // completes it, so the next question follows.
        var stage = Play(() => FindTogether(words, inOrder, ("Dog?", "cat,dog"), ("Cat?", "cow,cat")));
        Listen(stage, "Dog?");
        Do(stage, taps);
        Assert.Equal(then, stage.Subtitle);
    }

    [Theory]
    [InlineData(0, 200)]
    // Two mistakes are forgiven, the third one leads on to the next story.
    [InlineData(2, 200)]
    [InlineData(3, 100)]
    public void A_segment_counts_as_a_whole(int mistakes, int score)
    {
        // There are two segments worth 100 points each. With three mistakes the first one earns
        // nothing and 100 remains.
        var stage = Play(() => InSegments(words, [new("pig", "🐷", "A pig says oink.", "Pig?"), new("hen", "🐔", "A hen says cluck.", "Hen?")]));
        var quiz = (QuizPart)stage.Player.CurrentPart!;
        Listen(stage, "Dog?");
        for (var i = 0; i < mistakes; i++)
        {
            stage.Tap("cow");
            stage.Run(.5f);
        }
        // After the third mistake the first segment is over, so its questions are answered just in
        // the other cases.
        if (mistakes < 3)
            foreach (var (line, right) in oneTap)
            {
                Listen(stage, line);
                stage.Tap(right);
                // The second tap on the right card must neither score nor answer the next
                // question.
                stage.Tap(right);
            }
        foreach (var (line, right) in new[] { ("Hen?", "hen"), ("Pig?", "pig") })
        {
            Listen(stage, line);
            stage.Tap(right);
        }
        Assert.True(stage.Until(() => stage.Services.Advanced > 0, 10));
        stage.Run(5);
        Assert.Equal((score, 1), (quiz._score, stage.Services.Advanced));
    }

    [Fact]
    public void Memory_cards_lie_down_again_unless_they_belong_together()
    {
        // The three scenes share MemoryPart, so one course of taps serves them: plain memory,
        // memory with the words told first, and matching with hidden cards.
        foreach (var build in new[] { () => Memory(words), () => Memory(words, told: true), () => MatchThem(words, hidden: true) })
        {
            var stage = Play(build);
            var part = stage.World.Find<MemoryPart>()!;
            // A scene that begins with an introduction keeps its cards hidden, and next is pressed
            // until they appear. Other scenes leave the loop at once.
            while (stage.Player.CurrentPart is IntroCardPartB { cardpane.Shown: false })
            {
                Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown));
                stage.Tap(stage.Player.nextButtonObj!);
            }
            // Single demands that an identifier belongs to one card. A pair is the text of a word
            // and its sentence, so the two differ.
            Node Card(string name) => part.Node.AllBelow<CardIdentifier>().Single(c => c._identifier == name).Node;
            bool IsOpen(string name) => Card(name)["face"].Shown;

            // During the first look no tap counts.
            stage.Run(4);
            Assert.True(IsOpen("cat"));
            stage.Tap(Card("cat"));
            stage.Run(5);
            Assert.False(IsOpen("cat"));

            // A third card waits until the two have been judged.
            foreach (var name in new[] { "cat", "cat", "A dog says woof.", "dog" }) stage.Tap(Card(name));
            // Cat tapped twice is still one open card, and the dog sentence is the second. The dog
            // card comes third and must stay closed while those two are judged.
            stage.Run(.7f);
            Assert.Equal((true, true, false), (IsOpen("cat"), IsOpen("A dog says woof."), IsOpen("dog")));
            stage.Run(3);
            // Both cards are closed again, and the three pairs are still to be found.
            Assert.Equal((false, false, 3), (IsOpen("cat"), IsOpen("A dog says woof."), part.m_Remained));

            foreach (var word in words)
            {
                // What is found can't be found again.
                foreach (var name in new[] { word.Sentence, word.Text, word.Text, word.Sentence })
                {
                    stage.Tap(Card(name));
                    stage.Run(1);
                }
                stage.Run(1);
            }
            // The extra taps on found cards must not lower the count a second time, or it would
            // not stop at 0.
            Assert.Equal((0, 1), (part.m_Remained, stage.Services.Advanced));
        }
    }

    [Fact]
    public void Open_pairs_are_found_from_either_side_and_after_a_mistake()
    {
        var stage = Play(() => MatchThem(words));
        Node Card(string name) => stage["part"].AllBelow<CardIdentifier>().Single(c => c._identifier == name).Node;
        // Cat with the dog sentence is the mistake. Then come the cat pair from its sentence, the
        // dog pair from its word, and the cow pair, where the second tap on cow changes nothing.
        // No waiting stands between the taps.
        foreach (var name in new[] { "cat", "A dog says woof.", "A cat says meow.", "cat", "dog", "A dog says woof.", "cow", "cow", "A cow says moo." }) stage.Tap(Card(name));
        Assert.All(words, w => Assert.True(Card(w.Text)["right"].Shown));
        // The cards are right at once, but the part ends a little later.
        Assert.Equal(0, stage.Services.Advanced);
        Assert.True(stage.Until(() => stage.Services.Advanced == 1, 5));
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Sentences_are_built_word_by_word(bool grows)
    {
        var stage = Play(() => BuildSentences(grows, ("I see a cat.", "🐱"), ("I see a dog.", "🐶")));
        // Next is pressed twice before the building begins, each time after waiting for the
        // button.
        foreach (var _ in new[] { 1, 2 })
        {
            Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown));
            stage.Tap(stage.Player.nextButtonObj!);
        }
        Do(stage, "I a see see +.4");
        Assert.Equal(grows ? "I see" : "", stage.Subtitle.Trim());
        // Taps while the whole sentence is said belong to no sentence.
        Do(stage, "next a cat I see");
        Assert.Equal("I see a cat.", stage.Subtitle);
        Assert.True(stage.Until(() => stage.Subtitle == ""));
        // The sentence about the dog starts with I, so the first see must not count, and the
        // doubled dog must not end the part twice.
        Do(stage, "see I see a dog dog +6");
        Assert.Equal(1, stage.Services.Advanced);
    }

    [Fact]
    public void Who_types_hears_each_right_letter_and_is_told_one_more_after_a_mistake()
    {
        var stage = Play(() => WriteTheWord(words));
        Listen(stage, "Dog?");
        // The largest friend reads.
        stage.World.Find<Part>()!.Node.Add(AsOne(Friend("fox", -500, Pose.Stand, .4f), Friend("bear", -800, Pose.Stand, 1.5f)));
        Assert.True(stage.Until(() => !stage.World.Find<Part>()!._audioSource.IsPlaying));
        List<string> heard = [];
        // Clip names tell both who speaks and what, so this list shows the voice as well as the
        // letters.
        stage.World.SoundStarted += (_, clip) => heard.Add(clip.Name);
        var field = stage.World.Find<InputField>()!;
        // A letter is said when the text first becomes a right beginning. The wrong "di" and "dot"
        // are silent, and going back to "d" does not say D again.
        foreach (var typed in new[] { "d", "di", "d", "do", "dot" }) field.Text = typed;
        Assert.Equal(["say@bear:D", "say@bear:O"], heard);
        stage.Tap("send");
        // The first wrong word handed in uncovers one letter and the next one two. The field still
        // holds "dot" at the second tap on send.
        Assert.Equal("d _ _", field.Hint);
        Assert.True(stage.Until(() => !stage.World.Find<Part>()!._audioSource.IsPlaying));
        stage.Tap("send");
        Assert.Equal("do _", field.Hint);
        field.Text = "dog";
        Assert.True(stage.Until(() => !stage.World.Find<Part>()!._audioSource.IsPlaying));
        stage.Tap("send");
        Listen(stage, "Cat?");
        // The hint starts afresh with a new question.
        Assert.Equal("…", field.Hint);
    }

    [Fact]
    public void What_is_typed_is_judged_once_it_is_handed_in()
    {
        var stage = Play(() => WriteTheWord(words));
        Listen(stage, "Dog?");
        void Write(string text)
        {
            stage.World.Find<InputField>()!.Text = text;
            stage.Tap("send");
        }
        Write("cat");
        // The reply starts with the question of the word that was typed, not of the one that was
        // asked for.
        Assert.Equal("Cat? Listen again.", stage.Subtitle);
        // Handed in while the reply is still being given, this right word must not count: the same
        // question comes again, with an empty field.
        Write("dog");
        Listen(stage, "Dog?");
        Assert.Equal("", stage.World.Find<InputField>()!.Text);
        // Capital letters are accepted. The second tap on send after each word must not be taken
        // as an answer to the following question.
        foreach (var (word, next) in new[] { ("DOG", "Cat?"), ("cat", "Cow?") })
        {
            Write(word);
            stage.Tap("send");
            Listen(stage, next);
        }
        Write("cow");
        stage.Tap("send");
        stage.Run(8);
        Assert.Equal(1, stage.Services.Advanced);
    }

    [Fact]
    public void Free_touching_ends_when_the_child_likes_and_leads_back_as_well()
    {
        var stage = Play(() => TouchAndHear(words, Place.Farm));
        void Press(Node button)
        {
            // The half second lets the last press take effect, so a button still showing from
            // before is not taken for the new one.
            stage.Run(.5f);
            Assert.True(stage.Until(() => button.Shown));
            stage.Tap(button);
        }
        var (back, next) = (stage.Player.prevButtonObj!, stage.Player.nextButtonObj!);
        // One step back in the middle means that one next is needed to make up for it.
        foreach (var button in new[] { next, next, back, next, next }) Press(button);
        // Touching has no fixed order, and a thing touched twice speaks both times.
        foreach (var word in new[] { words[2], words[0], words[0] })
        {
            stage.Tap(word.Text);
            Assert.Equal(word.Sentence, stage.Subtitle);
            Assert.True(stage[word.Text]["right"].Shown);
        }
        // Back leads from touching to the last word told. Of the two presses that follow, the
        // first returns to touching and the second ends the part.
        Press(back);
        Assert.Equal(words[2].Sentence, stage.Subtitle);
        foreach (var button in new[] { next, next }) Press(button);
        Assert.Equal(1, stage.Services.Advanced);
    }

    [Fact]
    public void A_duel_gives_each_wanted_picture_one_point()
    {
        var stage = Play(() => Duel([.. Enumerable.Range(0, 15).Select(i => new Word($"word {i}", "🍎", "", ""))]));
        var game = stage.World.Find<CardGetGame>()!;
        foreach (var _ in new[] { "first game", "once more" })
        {
            // Copied before the first tap, because new cards take the places of taken ones during
            // the game.
            var lying = game.cardIdxList.ToArray();
            // The first seven cards decide the game. A card wanted by both players counts for
            // both, so the two scores need not add up to seven.
            var (zarir, you) = (lying[..7].Count(game.zarirIdxList.Contains), lying[..7].Count(game.youIdxList.Contains));
            for (var card = 0; card < 7; card++)
            {
                // The next one has to wait.
                stage.Tap($"card {card}");
                stage.Tap($"card {card + 1}");
                // The wait ends when a card may be clicked again or, after the seventh, when the
                // result is shown.
                Assert.True(stage.Until(() => game._canClickItem || game._isResult));
                // Another one lies there now.
                game.ClickCardItem(card);
            }
            Assert.Equal((zarir, you, true), (game._zarirScore, game._youScore, game._isResult));
            Assert.Equal(you > zarir ? "YOU WIN" : you < zarir ? "ZARIR WINS" : "IT'S A TIE!", game.resultText!.Text);
            // Starts the second game, which must give the right scores from zero, and after it a
            // third, whose cards lie face down in the last check.
            stage.Tap("again");
        }
        Assert.All(game.cardItemsParent!.Children, card => Assert.True(card["back"].Active));
    }
}
