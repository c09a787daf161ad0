/*
 * Plays parts of lesson 9: stories, pointing, a song, a card game and a quiz with two taps.
 * Theories take a part's key with its times or answers, so the checks themselves stay free of
 * them. Expected answers stand in tables, except in the card game, where they are read from the
 * running part.
 */
using Kestova.Camps;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>What the scripts of camp 1, lessons 9 to 15, promise: waits, tables and subtitles.</summary>
public class C1NoonTests : ScriptTests
{
    [Fact]
    public void L09_V1_opens_with_a_cover() => Play("C1_L09_V1",
        new(1.4f, "", "", Shown: "0"),
        new(.2f, "", "Good morning, Fox! Wake up!", Shown: "1", Hidden: "0"),
        new(3, "next", "Good morning, Pip. Oh no! Look at my hair!", Shown: "2", Hidden: "1"),
        new(1, "previous previous", "Good morning, Fox! Wake up!", Shown: "1", Hidden: "0 2"));

    [Fact]
    public void L09_V3_chooses_its_pictures_by_a_table()
    {
        int[] pictures = [3, 1, 2, 3, 1, 3, 1, 2, 3, 0, 2, 1, 3];
        Play("C1_L09_V3", new Moment(1.6f, "", "Fox looks in the mirror. His teeth are yellow!"));
        foreach (var picture in pictures)
        {
            // The picture must be right straight after Next, without a wait. The thirteenth Next
            // leaves the last section and ends the part.
            Assert.Equal([picture], Enumerable.Range(0, 4).Where(i => Root[i].Shown));
            stage.Player.Next();
        }
        Assert.Equal(1, Ends);
    }

    [Theory, InlineData("C1_L09_V4", .6f, .5f), InlineData("C1_L09_V5", 2, .7f)]
    public void An_arrow_points_before_the_child_touches(string key, float arrow, float pause)
    {
        Play(key, new Moment(1.6f, "", "Look! This is " + (key == "C1_L09_V4" ? "the soap." : "my hair.")));
        // This cast has to hold for both keys, so the part of C1_L09_V5 must be a C1_L09_V4 too.
        var part = (C1_L09_V4)stage.Player.CurrentPart!;
        stage.Tap(part.itemsList[0]);
        // The tap before this is too early and must not bring the arrow. The checks stand .25
        // seconds before and .05 after its time: .35 and .65 for C1_L09_V4, 1.75 and 2.05 for
        // C1_L09_V5.
        stage.Run(arrow - .25f);
        Assert.False(part.itemsList[0][0].Shown);
        stage.Run(.3f);
        Assert.True(part.itemsList[0][0].Shown && stage.Player.nextButtonObj!.Shown);
        stage.Player.Next();
        for (var i = 1; i < part.itemsList.Length; i++)
        {
            // The thing before is wrong now, and the second tap on the right one must not skip a
            // section: sectionNo stays at i until the pause is over.
            stage.Tap(part.itemsList[i - 1]);
            stage.Tap(part.itemsList[i]);
            stage.Tap(part.itemsList[i]);
            stage.Run(pause - .1f);
            Assert.Equal(i, part.sectionNo);
            stage.Run(.2f);
        }
        Assert.Equal(1, Ends);
    }

    // Captions with the moment, from the song's beginning, at which they come.
    [Theory]
    [InlineData("C1_L09_V6", 1.8f, "3.1 Here we go 'round the mulberry bush,|14.4 This is the way we wash our hands,|26 This is the way we wash our face,|37.7 This is the way we brush our teeth,|48.8 This is the way we comb our hair,|60.3 This is the way we put on our clothes,|68.8 so early in the morning.")]
    public void Songs_keep_time_and_end_with_their_tune(string key, float begins, string captions)
    {
        stage.Services.Stays = true;
        stage.Play(key);
        stage.Run(begins);
        var at = 0f;
        foreach (var caption in captions.Split('|'))
        {
            var (moment, line) = (float.Parse(caption.Split(' ')[0]), caption[(caption.IndexOf(' ') + 1)..]);
            // Moments count from the song's start, so only the difference is run: 3.1 seconds,
            // then 14.4 - 3.1 = 11.3.
            stage.Run(moment - at);
            Assert.Equal(line, stage.Subtitle);
            at = moment;
        }
        Assert.Equal(0, Ends);
        stage.Run(8);
        Assert.Equal(1, Ends);
    }

    [Theory, InlineData("C1_L09_V7")]
    public void Cards_score_for_whoever_wished_for_them(string key)
    {
        stage.Services.Stays = true;
        stage.Play(key);
        stage.Run(1.6f);
        var game = (CardGetGame)stage.Player.CurrentPart!;
        foreach (var again in new[] { false, true })
        {
            var (zarir, you) = (0, 0);
            for (var card = 0; card < 7; card++)
            {
                // The order of the cards is read from the game, so the result is reckoned from its
                // own lists. A picture in both lists scores for both, one in neither for nobody.
                var picture = game.cardIdxList[card];
                if (game.zarirIdxList.Contains(picture)) zarir++;
                if (game.youIdxList.Contains(picture)) you++;
                stage.Tap($"card {card}");
                Assert.Equal(game.contentList[picture], stage.Subtitle);
                // Neither a card that is turned nor another one counts while the words are said.
                stage.Tap($"card {card}");
                stage.Tap("card 14");
                Assert.Equal(card + 1, game.sectionNo);
                stage.Until(() => game._canClickItem || game._isResult);
            }
            Assert.Equal(zarir > you ? "ZARIR WINS" : you > zarir ? "YOU WIN" : "IT'S A TIE!", game.resultText!.Text);
            Assert.Equal((zarir > you, you > zarir), (game.leftArrowObj!.Active, game.rightArrowObj!.Active));
            stage.Run(.5f);
            // The first round asks for another game, which must not end the part; the second goes
            // on and ends it.
            stage.Tap(again ? "go on" : "again");
            Assert.Equal(again ? 1 : 0, Ends);
        }
    }

    // Two taps answer each question: the one of the first row, then the one of the second.
    [Theory]
    [InlineData("C1_L09_V8", "1,2 4,12 2,15 0,1 2,8 1,3 3,9 3,0 4,6 2,11")]
    public void Two_step_quizzes_go_by_their_tables(string key, string answers)
    {
        stage.Play(key);
        var quiz = (TwoStepQuiz)stage.Player.CurrentPart!;
        Assert.True(stage.Until(() => quiz is { canClick: true, questionNum: 1 }));
        // Which row is tapped first depends on the part; in C1_L09_V8 it is the bottom one. "4,12"
        // is then bottom item 4 and top item 12.
        var (firsts, seconds) = key == "C1_L09_V8" ? (quiz.bottomItemsList, quiz.topItemsList) : (quiz.topItemsList, quiz.bottomItemsList);
        foreach (var answer in answers.Split(' '))
        {
            var (first, second) = (firsts[int.Parse(answer.Split(',')[0])], seconds[int.Parse(answer.Split(',')[1])]);
            stage.Tap(second);
            Assert.False(second[0].Shown, "the first tap comes first");
            stage.Tap(first);
            // Takes the lowest item that isn't the answer: item 0, or item 1 when the answer is 0,
            // as in "3,0". The mistake costs no points.
            stage.Tap(seconds.First(s => s != second));
            Assert.True(first[0].Shown, "it stays after a wrong second tap");
            stage.Run(.6f);
            stage.Tap(second);
            stage.Tap(second);
            Assert.True(second[0].Shown, stage.Subtitle);
            stage.Run(3.2f);
        }
        Assert.Equal([1000], stage.Services.QuizScores);
    }
}
