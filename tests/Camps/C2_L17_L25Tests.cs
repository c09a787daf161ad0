/*
 * Runs lesson scripts on a stage whose time the tests move themselves, and checks what is shown,
 * said and scored at each step. A test opens a script by its key, through stage.Play or the
 * inherited Play, and casts the current part to reach its fields. Run then lets a span pass, Until
 * waits for a condition and tells whether it came, and taps, drags and buttons stand for the
 * child. The order of these calls is the point: the same tap is expected to fail before a wait and
 * to count after it. The last tests use Ask and read their counts through Score.
 */
using Kestova.Camps;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>What the scripts of camp 2, lessons 17 to 25, promise: waits, tables and subtitles.</summary>
public class C2_L17_L25Tests : ScriptTests
{
    /// <summary>
    /// The flag tells whether the tick on the first right card is still shown once question 1 has
    /// begun: true where ticks stay, false where they are cleared.
    /// </summary>
    [Theory]
    [InlineData("C2_L17_V8", true)]
    [InlineData("C2_L18_V8", false)]
    [InlineData("C2_L19_V3", true)]
    [InlineData("C2_L19_V8", false)]
    [InlineData("C2_L23_V4", false)]
    public void Quizzes_say_first_what_to_do(string key, bool ticks)
    {
        stage.Services.Stays = true;
        stage.Play(key);
        stage.Run(.1f);
        var quiz = (CardQuizPart)stage.Player.CurrentPart!;
        // Both values are read while the instruction is being said, so the subtitle here is the
        // instruction and not yet the question.
        var (instruction, first) = (stage.Subtitle, quiz.GetCardTransform(quiz.cardTransList, quiz.problems[0]._answer)!);
        stage.Tap(first);
        // The clip for the same words gives the length of the instruction. The tap just before it
        // came too early, so after that whole time the score is still 0 and the subtitle
        // unchanged.
        stage.Run(((Clip)$"say:{instruction}").Length);
        Assert.Equal((instruction, 0), (stage.Subtitle, quiz._score));
        Assert.True(stage.Until(() => quiz.canClick));
        Assert.Equal(quiz.problems[0]._questionText, stage.Subtitle);
        // Two taps on the right card must give 100 and not 200, as the score is compared below.
        stage.Tap(first);
        stage.Tap(first);
        Assert.True(stage.Until(() => quiz.questionNum == 1));
        stage.Run(.1f);
        Assert.Equal((ticks, 100), (first["right"].Shown, quiz._score));
    }

    [Fact]
    public void L17_V6_shows_what_is_spelled_in_a_place_of_its_own()
    {
        stage.Services.Stays = true;
        stage.Play("C2_L17_V6");
        var quiz = (InputQuizPart)stage.Player.CurrentPart!;
        // Index pairs each word with its position, which is both the question's number and the
        // index of its page under the quiz's node.
        foreach (var (i, word) in new[] { "hat", "cap", "bow" }.Index())
        {
            Assert.True(stage.Until(() => quiz.questionNum == i && quiz.canClick));
            var page = quiz.Node[i];
            Assert.Equal((true, false), (page["waits"].Active, page["found"].Active));
            foreach (var letter in word)
            {
                Assert.True(stage.Until(() => quiz.canClick));
                // Cards are found by their one-letter names. For "hat" the taps go to h, a and t,
                // each after canClick has come back, since a tap in between could be lost.
                stage.Tap(quiz.cardTransList.First(c => c.Name == $"{letter}"));
                stage.Run(.2f);
            }
            // The page changes from "waits" to "found" only by spelling: before the first letter
            // the pair was checked as true and false.
            Assert.True(stage.Until(() => page["found"].Active));
        }
    }

    [Fact]
    public void L17_V8_goes_on_elsewhere_when_everything_is_found()
    {
        stage.Services.Stays = true;
        stage.Play("C2_L17_V8");
        var quiz = (C2_L17_V8)stage.Player.CurrentPart!;
        var things = quiz.cardTransList;
        // begins[1] is the number of the first question in the second place. If it were 3,
        // questions 0, 1 and 2 would be answered here and things[3] would have to stay inactive
        // until the last of them is done.
        var next = quiz.begins[1];
        for (var i = 0; i < next; i++)
        {
            // Both conditions are needed: canClick alone could still belong to the question
            // before.
            Assert.True(stage.Until(() => quiz.canClick && quiz.questionNum == i, 20));
            Assert.Equal((true, false), (things[i].Active, things[next].Active));
            stage.Tap(things[i]);
            stage.Run(.5f);
        }
        // The change of place is seen from both sides: the first thing of the new place becomes
        // active and the first of the old one is no longer so.
        Assert.True(stage.Until(() => things[next].Active, 20));
        Assert.False(things[0].Active);
    }

    [Fact]
    public void Who_is_asked_in_vain_shows_off_and_comes_home()
    {
        stage.Services.Stays = true;
        stage.Play("C2_L19_V5");
        Assert.True(stage.Until(() => ((QuizPart)stage.Player.CurrentPart!).canClick));
        var bee = Root["bee"]["face"];
        // The place is noted before the first tap. The second tap comes while the bee is away, so
        // a script that took its present place for home would bring it back to the wrong spot, and
        // the exact comparison at the end would show it.
        var home = bee.Position;
        stage.Tap("bee");
        stage.Run(.5f);
        Assert.NotEqual(home, bee.Position);
        // Once more, on its way.
        stage.Tap("bee");
        stage.Run(5);
        Assert.Equal(home, bee.Position);
    }

    [Fact]
    public void L20_V4_builds_one_part_of_the_house_with_every_right_tap()
    {
        Play("C2_L20_V4", says => [new(1.6f, "", says[0])]);
        for (var i = 0; i < 6; i++) Forward();
        var part = (C2_L20_V4)stage.Player.CurrentPart!;
        // Seven answers, as the ladder is needed at the start and again at the end. Each answer
        // leads to the next picture in q_sprites, apart from the last, which has none to lead to.
        string[] right = ["ladder", "wood", "wall", "door", "window", "roof", "ladder"];
        foreach (var (done, answer) in right.Index())
        {
            Assert.Same(part.q_sprites[done], part.s_img!.Sprite);
            // A wrong tap goes first. The remainder keeps it wrong in each round: at done = 5 the
            // answer is "roof" and index 0 gives "ladder", at done = 6 the answer is "ladder" and
            // index 1 gives "wood".
            stage.Tap(Root[6][right[(done + 1) % 6]]);
            stage.Tap(Root[6][answer]);
            // The second tap on the right thing must earn nothing, or the seven rounds would not
            // end at 700.
            stage.Tap(Root[6][answer]);
            stage.Run(1.1f);
        }
        // There is no further picture, so the last one stays.
        Assert.Same(part.q_sprites[6], part.s_img!.Sprite);
        Assert.Equal((700, 1), (part._score, Ends));
    }

    // The next button, as soon as it shows.
    void Forward()
    {
        // Pressing Next before the button shows would skip the wait that the script is meant to
        // keep.
        Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown));
        stage.Player.Next();
        stage.Frame();
    }

    /// <summary>
    /// A period of 0 does not mean at once: the swap is then expected after 1 second. Any other
    /// value here is taken as it is, so .5 swaps at .5.
    /// </summary>
    [Theory, InlineData(0, 1), InlineData(.5f, .5f)]
    public void A_film_gives_way_to_a_still_picture(float period, float swap)
    {
        var film = new Node("film") { With = { new Picture("🎩"), new AnimateSpriteList { anim_interval = .2f, charSprites = ["🎩", "🎈", "🎩", "🎈"] } } };
        var flight = new Node("flight") { With = { film, new Node("still"), new C2_L22_V2_animation01 { _periodTime = period } } };
        stage.Add(flight);
        foreach (var time in new[] { "first", "again" })
        {
            // The swap is caught between two looks, .05 before and .05 after it. For a swap at 1
            // these are .95 and 1.05.
            stage.Run(swap - .05f);
            Assert.True(flight[0].Active && !flight[1].Active, time);
            stage.Run(.1f);
            Assert.True(!flight[0].Active && flight[1].Active, time);
            // Restart must bring back the film and also set the waiting time to its beginning,
            // otherwise the "again" round would find the still picture too early.
            flight.Restart();
        }
    }

    [Fact]
    public void L22_V4_shows_one_picture_of_a_chapter_at_a_time()
    {
        Play("C2_L22_V4", says => [new(1.6f, "", says[0])]);
        var part = (IntroTwoPart)stage.Player.CurrentPart!;
        // Each entry holds the chapter, the index of its first line and its number of lines. The
        // lines run on through the chapters, 0 to 3, 4 to 6 and 7 to 10, while the pictures are
        // counted from 0 in each.
        foreach (var (chapter, from, count) in new[] { (0, 0, 4), (1, 4, 3), (2, 7, 4) })
        {
            for (var i = 0; i < count; i++)
            {
                Assert.Equal((part.contentList[from + i], false), (stage.Subtitle, stage.Player.nextButtonObj!.Shown));
                Assert.Equal([i], Enumerable.Range(0, count).Where(s => Root[chapter][s].Shown));
                // Between two lines there is a pause of about a second after the clip. The last
                // line of a chapter has none, because there the next button is awaited and not
                // another line.
                stage.Run(part.clipList[from + i]!.Length + (i < count - 1 ? 1.05f : .05f));
            }
            Forward();
        }
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L23_V1_goes_back_to_an_earlier_chapter()
    {
        Play("C2_L23_V1", says => [new(1.6f, "", says[0], Shown: "0", Hidden: "1"), new(4.1f, "", says[2], Buttons: true)]);
        stage.Player.Next();
        stage.Run(4.1f);
        // Going back must show the earlier chapter from its beginning: its first line and first
        // picture, with the second picture and the later chapter hidden.
        stage.Player.Previous();
        Assert.Equal((Lines[0], true, false, false), (stage.Subtitle, Root[0][0].Shown, Root[0][1].Shown, Root[1].Shown));
    }

    [Fact]
    public void L23_V2_tells_a_line_every_one_and_a_half_seconds()
    {
        Play("C2_L23_V2", says => [new(1.05f, "", says[0])]);
        var part = (C2_L23_V2)stage.Player.CurrentPart!;
        foreach (var (i, line) in part.contentList.Index())
        {
            Assert.Equal(line, stage.Subtitle);
            // Exactly one of the eight pictures is shown, the one with the line's own index.
            Assert.Equal([i], Enumerable.Range(0, 8).Where(p => Root["Main"][p].Shown));
            stage.Run(1.5f);
        }
        // The last one stays until its line is over.
        stage.Run(1.5f);
        Assert.False(Root["Main"][7].Shown);
        stage.Run(.5f);
        // The lines are followed without any press by the first statement of the yes and no
        // questions.
        Assert.Equal(part._twoStateList[0].Content, stage.Subtitle);
    }

    [Fact]
    public void L23_V3_rests_between_its_halves()
    {
        Play("C2_L23_V3", says => [new(1.05f, "", says[0])]);
        var part = (C2_L23_V3)stage.Player.CurrentPart!;
        // A button, the lines that follow it, and a rest after the last one.
        void Hear(Action? press, int from, int to)
        {
            press?.Invoke();
            for (var i = from; i <= to; i++)
            {
                Assert.True(stage.Until(() => stage.Subtitle == part.contentList[i]));
                Assert.Equal([i], Enumerable.Range(0, 7).Where(p => Root["Main"][p].Shown));
            }
            Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown));
            Assert.Equal(part.contentList[to], stage.Subtitle);
        }

        Hear(null, 0, 3);
        Hear(stage.Player.Refresh, 0, 3);
        Hear(stage.Player.Previous, 1, 3);
        Hear(stage.Player.Next, 4, 6);
        Hear(stage.Player.Refresh, 4, 6);
        Hear(stage.Player.Previous, 1, 3);
        Hear(stage.Player.Next, 4, 6);
        stage.Player.Next();
        // The first statement gets a picture of its own and the second keeps what it has, so the
        // "No" button must show the snail and then the thumb again. Both taps are right answers,
        // which makes 200.
        part._twoStateList[0].correctAnswerSprite = "🐌";
        foreach (var picture in new[] { "🐌", "👎" })
        {
            Assert.True(stage.Until(() => part.isCanClick));
            Assert.Equal(picture, part.noButton!.Node[0].Get<Picture>()!.Sprite!.Name);
            stage.Tap(picture == "🐌" ? "No" : "Yes");
        }
        Assert.Equal(200, part._score);
    }

    [Fact]
    public void L24_V3_answers_two_questions_and_reads_each_before_it_takes_taps()
    {
        Play("C2_L24_V3", says => [new(1.1f, "", says[0])]);
        var quiz = (C2_L24_V3)stage.Player.CurrentPart!;
        Node Card(string name) => quiz.GetCardTransform(quiz.cardTransList, name)!;
        // No tap has been made yet: the script itself ticks the train for question 0 and then the
        // panda for question 1. The child's own questions therefore begin at 2.
        stage.Run(2.6f);
        Assert.True(Card("train")["right"].Shown);
        stage.Run(3);
        Assert.Equal((quiz.problems[1]._questionText, true, false), (stage.Subtitle, Card("panda")["right"].Shown, Card("train")["right"].Shown));
        stage.Run(2);
        for (var question = 2; question < quiz.problems.Length; question++)
        {
            var (line, right) = (quiz.problems[question], Card(quiz.problems[question]._answer));
            Assert.True(stage.Until(() => stage.Subtitle == line._questionText));
            // Even the right card must do nothing while the question is read. The tap after the
            // clip's length plus .05 is the first that may count.
            stage.Tap(right);
            Assert.False(right["right"].Shown, "the question is still read");
            Assert.DoesNotContain(quiz.cardTransList, c => c["right"].Shown);
            stage.Run(line._questionAudio!.Length + .05f);
            stage.Tap(Card("train"));
            // The pause lets the answer to the train pass before the right card is tapped. That
            // one is tapped twice, and the total below shows that it counts once.
            stage.Run(.6f);
            stage.Tap(right);
            stage.Tap(right);
            Assert.True(right["right"].Shown);
        }
        stage.Run(2);
        Assert.Equal((600, 1), (quiz._score, Ends));
    }

    [Fact]
    public void L24_V4_says_a_statement_again()
    {
        Play("C2_L24_V4", (C2_L24_V4 its) => [new(.6f, "refresh", its._twoStateList[0].Content)]);
        var (part, again) = ((C2_L24_V4)stage.Player.CurrentPart!, stage.Player.refreshButtonObj!);
        foreach (var answer in new[] { "Yes", "No", "No", "Yes", "Yes", "No" })
        {
            Assert.False(again.Shown);
            Assert.True(stage.Until(() => again.Shown));
            Assert.False(stage.Player.nextButtonObj!.Shown);
            // Refresh takes away both the button and the chance to answer until the statement has
            // been said again, so each statement is heard twice before its answer.
            stage.Player.Refresh();
            Assert.False(part.isCanClick || again.Shown);
            Assert.True(stage.Until(() => again.Shown));
            stage.Tap(answer);
            Assert.False(again.Shown);
            stage.Run(.1f);
        }
        Assert.True(stage.Until(() => Ends == 1));
    }

    [Fact]
    public void L24_V5_writes_the_word_into_the_gap()
    {
        Play("C2_L24_V5", new Moment(.1f, "train", ""));
        var part = (C2_L24_V5)stage.Player.CurrentPart!;
        var film = part.questionImg!.Node.Get<AnimateSpriteList>()!;
        for (var i = 0; i < 10; i++)
        {
            Assert.True(stage.Until(() => part.canClick));
            // The film stands still for the first nine questions and runs at the tenth, where i <
            // 9 is false.
            Assert.Equal((i, "", i < 9), (part.questionNum, part.putText!.Text, film.isStop));
            Assert.Equal(part.problems[i]._questionText, part.extraText!.Text);
            stage.Tap(part.itemObjs.First(item => item.Shown && item.Name != part.problems[i]._answer));
            // This right answer comes straight after a wrong one and is ignored, so the gap stays
            // empty. After .35 seconds the same tap fills it, and the one after that adds nothing
            // to the 100.
            stage.Tap(part.problems[i]._answer);
            Assert.Equal("", part.putText.Text);
            stage.Run(.35f);
            stage.Tap(part.problems[i]._answer);
            stage.Tap(part.problems[i]._answer);
            Assert.Equal(part.problems[i]._answer, part.putText.Text);
            stage.Run(.55f);
        }
        Assert.Equal((1000, 1), (part._score, Ends));
    }

    /// <summary>
    /// Looked up at each use, so it follows the test that runs now. The counts begin anew with Ask:
    /// the train leaves one error behind, and the single mistake at the scales makes one again and
    /// not two.
    /// </summary>
    Kestova.Model.TestMetaData Score => stage.Services.Running!.metaData;

    [Fact]
    public void The_test_packs_weighs_and_cooks_and_the_next_picture_is_there_at_once()
    {
        var train = (C2_L25_V2)Ask("C2_L25_V0", 1, 0);
        stage.Drag("boots", "place of boots");
        stage.Run(.6f);
        // The first drag leaves card 1 where it is and counts as an error, yet the second picture
        // has come. The second drag takes the card away, and the third picture is checked with no
        // time run in between.
        Assert.True(train._relatedParent![1].Shown && train.cards[1].Node.Shown);
        Assert.Equal((5, 1), (Score.score_count, Score.error_count));
        stage.Drag(Seen("boots").Middle, stage["place of boots"].Middle);
        Assert.True(train._relatedParent[2].Shown && !train.cards[1].Node.Shown);

        var scales = (C2_L25_V3)Ask("C2_L25_V0", 2, 0);
        stage.Drag("octopus", "place of octopus");
        Assert.Equal(("15 kg", true), (scales.m_WeighTxt!.Text, scales._relatedParent![1][0][0].Shown));
        // Then the whole picture is seen again.
        stage.Run(3);
        // Beside the scales is wrong, and the last weight stays.
        stage.Drag("turtle", "crab");
        stage.Run(.6f);
        // The octopus and the turtle each move the section on by one, so a wrong answer is not
        // asked again.
        Assert.Equal(("15 kg", 1, 2), (scales.m_WeighTxt.Text, Score.error_count, scales.sectionNo));

        var soup = (C2_L25_V11)Ask("C2_L25_V0", 10, 0);
        foreach (var thing in new[] { "potato", "herb", "corn" })
        {
            stage.Drag(thing, $"place of {thing}");
            stage.Run(3);
        }
        // The children of the result are written as digits, 1 for shown, so this means that the
        // first and the third are seen and the other three are not.
        Assert.Equal("10100", string.Concat(soup.m_Result!.Children.Select(c => c.Shown ? 1 : 0)));
    }

    [Fact]
    public void The_test_catches_with_a_net_and_ticks_pets_for_good()
    {
        var garden = (C2_L25_V9)Ask("C2_L25_V0", 8, 1);
        Assert.False(garden._mouse!.Shown);
        stage.Tap(garden.CardList[3]);
        // The net and the cross are there at once, while the error is looked for after .6 seconds.
        Assert.True(garden._mouse.Shown && garden.CardList[3]["wrong"].Shown);
        stage.Run(.6f);
        Assert.Equal(1, Score.error_count);

        var pets = (C2_L25_V12)Ask("C2_L25_V0", 11, 0);
        stage.Tap(pets.CardList[0]);
        stage.Run(2.4f);
        // The tick is still shown although the test has already gone on to section 1.
        Assert.Equal((1, true), (pets.sectionNo, pets.CardList[0]["right"].Shown));
    }

    [Fact]
    public void The_test_spells_into_three_places()
    {
        var part = (C2_L25_V13)Ask("C2_L25_V0", 12, 0);
        // The dots make empty places visible: three empty ones give "..", and an h in the first
        // alone gives "h..".
        string Word() => string.Join('.', part.m_Result.Select(l => l.Text));
        void Spell(string letters)
        {
            foreach (var letter in letters) stage.Tap($"{letter}");
        }

        Spell("bed");
        Assert.Equal("b.e.d", Word());
        stage.Run(2);
        Assert.Equal(("..", 1), (Word(), part.sectionNo));
        // A wrong second letter: the first one stays until the answer is reported.
        Spell("hu");
        stage.Run(.4f);
        Assert.Equal("h..", Word());
        stage.Run(.2f);
        // The wrong second letter ends the word without a third, clears the places and moves on to
        // section 2 with one error.
        Assert.Equal(("..", 2, 1), (Word(), part.sectionNo, Score.error_count));
    }
}
