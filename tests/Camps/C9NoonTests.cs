/*
 * Plays four parts of camp 9, from lessons 7 and 8: animals brought to their places, an answer
 * built from three words, a scored round of sentences, and pairs of words matched from left to
 * right. Each test opens its part and waits through the private Until, which turns a wait that
 * runs out into a failure. Build plays one whole sentence with a chosen number of mistakes, so the
 * scoring test needs only a table of mistakes and expected scores.
 */
using Kestova.Camps;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>The scripts of lessons 7 to 12 of camp 9.</summary>
public class C9NoonTests : ScriptTests
{
    /// <summary>
    /// The message is put together after the wait has ended, so it names the subtitle at which the
    /// part got stuck.
    /// </summary>
    void Until(Func<bool> so, float atMost = 20) => Assert.True(stage.Until(so, atMost), $"still waits at \"{stage.Subtitle}\"");

    [Fact]
    public void L07_V2_begins_when_the_child_likes_and_wants_each_animal_in_its_place()
    {
        var part = Open<C9_L07_V2>("C9_L07_V2");
        Until(() => stage.Player.nextButtonObj!.Shown, 40);
        Assert.False(part.Node["water"].Active);
        Node Animal(string who) => Array.Find(part.dragItemList, d => d.Name == who)!;
        void Bring(string who, string where) => stage.Drag(Animal(who).Middle, part.Node["places"][where].Middle);

        Bring("lion", "tree");
        // Before Next is pressed a drop counts for nothing, not even for the question number.
        Assert.Equal(0, part.questionNum);
        stage.Player.Next();
        stage.Run(.5f);
        Bring("lion", "hill");
        stage.Run(3);
        Assert.Equal(1, part.questionNum);
        Bring("lion", "tree");
        stage.Run(.5f);
        Assert.Equal(("Yawn! Wake me up tomorrow.", true), (stage.Subtitle, part.gg!.Shown));
        Until(() => part.questionNum == 2);
        Assert.Equal("hill", part.s_obj!["Txt"].Get<Label>()!.Text);
        // The lion has been used twice by now and must be there again for the next question.
        Assert.True(Animal("lion").Shown && !part.gg.Shown);
    }

    [Fact]
    public void L07_V4_builds_its_answer_from_the_three_right_words()
    {
        var part = Open<C9_L07_V4>("C9_L07_V4");
        Until(() => part.btnText.Length == 4);
        Assert.Equal("Who is tired?", stage.Subtitle);
        // Four buttons for three words. Each wrong word is tapped twice and must leave count as it
        // was; each right one makes the subtitle longer.
        foreach (var (wrong, right, subtitle) in new[] { ("Zebras", "Lions", "Lions"), ("is", "are", "Lions are"), ("wet", "tired", "Lions are tired.") })
        {
            var before = part.count;
            stage.Tap(wrong);
            stage.Tap(wrong);
            Assert.Equal(before, part.count);
            stage.Tap(right);
            Assert.Equal(subtitle, stage.Subtitle);
        }
        Until(() => part.L_idx == 1);
    }

    /// <summary>Taps the words of a sentence: right ones in their order, or wrong ones as long as there are any.</summary>
    void Build<T>(WordByWord<T> part, int mistakes) where T : WordRow
    {
        var (now, answer) = (part.L_idx, part.data[part.L_idx].answer);
        // Waits for a fresh row: nothing counted yet, all buttons alive and as many of them as the
        // answer has words. Otherwise the indexes below would point to buttons of the sentence
        // before.
        Until(() => part.count == 0 && part.btnText.All(b => b.Alive()) && part.btnText.Length == answer.Length);
        stage.Run(.6f);
        // Ends in two ways: the sentence is complete, or too many mistakes have made the part go
        // on by itself.
        while (part.L_idx == now && part.count < answer.Length)
        {
            var wrong = Enumerable.Range(0, answer.Length).Where(i => i != answer[part.count] && part.btnText[i].Alive()).ToList();
            // Every tap uses up one of the mistakes, and when no wrong button is left the right
            // one is taken. With one living button, for example, there is nothing wrong to tap.
            stage.Tap(part.btnText[mistakes-- > 0 && wrong.Count > 0 ? wrong[0] : answer[part.count]]);
            stage.Run(.6f);
        }
        Until(() => part.L_idx > now);
    }

    [Fact]
    public void L07_V9_counts_sentences_with_up_to_two_mistakes()
    {
        var part = Open<C9_L07_V9>("C9_L07_V9");
        // A sentence is worth 125. Two mistakes still earn it, as 125 becomes 250, but with three
        // the score stays at 500.
        foreach (var (mistakes, score) in new[] { (0, 125), (2, 250), (0, 375), (0, 500), (3, 500), (1, 625), (0, 750), (0, 875) })
        {
            Build(part, mistakes);
            Assert.Equal(score, part.score);
        }
        Until(() => stage.Services.QuizScores.Count > 0);
        // The reported score is 870, while the part itself stands at 875.
        Assert.Equal(870, stage.Services.QuizScores.Single());
        Assert.Equal(0, Ends);
    }

    [Fact]
    public void L08_V6_takes_a_word_at_the_left_and_then_its_partner()
    {
        var part = Open<C9_L08_V6>("C9_L08_V6");
        Until(() => part.LbtnText.Length == 8);
        stage.Run(.2f);
        stage.Tap("mice");
        // A word tapped before one at the left is chosen leaves rsel at -1.
        Assert.Equal(-1, part.rsel);
        for (var left = 0; left < 8; left++)
        {
            stage.Tap(part.LbtnText[left]);
            // Takes the neighbour of the right partner; the remainder leads from index 7 back to
            // 0.
            stage.Tap(part.RbtnText[(part.answer[left] + 1) % 8]);
            // The mistake keeps the left word chosen, so the right partner can follow without
            // choosing again.
            Assert.Equal((left, left), (part.rsel, part.count));
            stage.Tap(part.RbtnText[part.answer[left]]);
            Assert.Equal(left + 1, part.count);
        }
        Until(() => Ends == 1);
    }
}
