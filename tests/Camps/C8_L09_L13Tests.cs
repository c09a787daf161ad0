/*
 * Plays lessons 9 to 13 of camp 8 on a simulated stage that the class inherits from ScriptTests. A
 * test opens one part by its key, waits in stage time until the part accepts input, then taps or
 * drags nodes as a child would and compares counters, texts and shown nodes. The waits carry the
 * order: a gesture made before canClick, or during praise, is itself something the tests try out,
 * so adding or removing a wait can change what is proved. Scores and question numbers are often
 * compared as one tuple, so a failure shows both.
 */
using Kestova.Camps;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>The scripts of lessons 9 to 13 of camp 8.</summary>
public class C8_L09_L13Tests : ScriptTests
{
    /// <summary>
    /// Both nodes are looked up at the moment of the call, so a card that has moved is picked up
    /// where it lies now. A name that isn't in the lists gives null and stops the test right here.
    /// </summary>
    void Bring(CardDragPart part, string card, string place) => stage.Drag(
        Array.Find(part.dragItemList, d => d.Name == card)!.Middle, Array.Find(part.slotItemList, s => s.Name == place)!.Middle);

    [Fact]
    public void L09_V7_takes_letters_only_for_the_word_that_is_chosen()
    {
        var part = Open<C8_L09_V7>("C8_L09_V7");
        Assert.Equal(part.totalSlotCount, part.slotItemList.Length);
        Assert.True(stage.Until(() => part.canClick, 20));
        // "key" crosses the end of "suitcase".
        (string Letter, string Box)[] key = [("K", "box 1 7 1"), ("E", "box 1 7 2"), ("Y", "box 1 7 3")];
        // A box counts as filled when its child "right" is active, whichever word it was filled
        // for.
        bool IsFilled(string box) => Array.Find(part.slotItemList, s => s.Name == box)!["right"].Active;

        Bring(part, "K", "box 1 7 1");
        Assert.False(IsFilled("box 1 7 1"), "no word is chosen");
        // The child may want another word first.
        stage.Tap("1");
        // The second choice must replace the first: word 1 was tapped before, yet from here on
        // only the letters of word 3 may stay.
        stage.Tap("3");
        Bring(part, "S", "box 1 0 2");
        Assert.False(IsFilled("box 1 0 2"), "it isn't in \"key\"");
        foreach (var (letter, box) in key) Bring(part, letter, box);
        Assert.All(key, k => Assert.True(IsFilled(k.Box)));
        // Box 1 7 2 ends "suitcase", which starts at box 1 0 2, but filling it for "key" must
        // complete word 3 alone. The three counted slots are K, E and Y.
        Assert.Equal((3, true, false), (part.filledSlotCount, part.completedWords["3"], part.completedWords["1"]));
        // Its last letter lies there already when the other word is chosen.
        Assert.True(stage.Until(() => part.Node["ButtonPanel"].Shown, 20));
        stage.Tap("1");
        // Single also demands that the crossing is one slot shared by both words; two slots with
        // this name would throw.
        Assert.True(part.slotItemList.Single(s => s.Name == "box 1 7 2").Shown && IsFilled("box 1 7 2"));
    }

    [Fact]
    public void L10_V8_shows_what_happened_when_both_words_are_found()
    {
        var part = Open<C8_L10_V8>("C8_L10_V8");
        for (var question = 0; question < 6; question++)
        {
            Assert.True(stage.Until(() => part.questionNum == question && part.canClick, 20));
            // Other words take their places.
            stage.Frame();
            var picture = part.Node["answers"][question];
            // The answer holds both words with a comma between them. The check inside the loop
            // runs before each tap, so it also proves that the first word alone doesn't bring the
            // picture.
            foreach (var word in part.problems[question]._answer.Split(','))
            {
                Assert.False(picture.Active);
                stage.Tap(word);
                stage.Run(.2f);
            }
            Assert.True(picture.Active);
        }
        // Pictures of earlier questions have to stay when later ones are found.
        Assert.All(part.Node["answers"].Children.Take(6), picture => Assert.True(picture.Active));
    }

    [Fact]
    public void L11_V8_asks_yes_or_no_once_and_hears_nothing_else_then()
    {
        var part = Open<C8_L11_V8>("C8_L11_V8");
        void Tap(string card) => stage.Tap(part.GetCardTransform(part.cardTransList, card)!);
        for (var question = 0; question < 5; question++)
        {
            Asks(part, question);
            Tap(part.problems[question]._answer);
        }
        Asks(part, 5);
        // Calls the handler directly, past the stage's touch handling, to show that an ordinary
        // card adds no mistake while yes or no is asked.
        part.OnCardClick(part.cardTransList[0].Get<CardIdentifier>()!);
        Assert.Equal(0, part._clickWrongCount);
        Tap("no");
        Tap("yes");
        // The second tap came at once after the first. The subtitle must still be the reply to
        // "no", so "yes" was not heard.
        Assert.Equal(part.problems[5]._wrongDescription, stage.Subtitle);
        Assert.True(stage.Until(() => part.questionNum == 6, 20));
        Tap("no");
        Assert.Equal(part.problems[6]._extraQuestion, stage.Subtitle);
        Assert.True(stage.Until(() => part.questionNum == 7, 20));
        // Seven questions are over but the score is 600, so at 100 each one of them earned
        // nothing.
        Assert.Equal(600, part._score);
    }

    [Fact]
    public void L12_V5_begins_a_number_again_after_a_wrong_key()
    {
        var part = Open<C8_L12_V5>("C8_L12_V5");
        bool IsQuiet() => part.isStart && !part._audioSource.IsPlaying;
        // Waits for silence before each key, because a key pressed while the voice is still
        // speaking would be lost and the number would come out short.
        void Dial(string number)
        {
            foreach (var key in number)
            {
                Assert.True(stage.Until(IsQuiet, 20));
                stage.Tap($"key {key}");
            }
        }

        stage.Run(2);
        stage.Tap("key 5");
        // Two seconds after opening the part doesn't listen yet, so the 5 leaves no trace.
        Assert.Equal("", part.tmpPhone!.Text);
        Dial("55");
        Assert.Equal("55", part.tmpPhone.Text);
        Dial("8");
        // With "55" on the display, the wrong 8 clears the whole number and not just itself. That
        // is why the next Dial starts again with 5528.
        Assert.Equal(("", part.problems[0]._wrongText), (part.tmpPhone.Text, stage.Subtitle));
        Dial("5528");
        Assert.True(stage.Until(() => Root[0]["mouth"].Shown, 2));
        Assert.True(stage.Until(() => part.sectionNo == 1, 20));
        Assert.Equal("", part.tmpPhone.Text);
    }

    [Theory]
    [InlineData("C8_L12_V3", "feather", "long ago")]
    [InlineData("C8_L12_V8", "horse", "we travel")]
    public void A_thing_counts_once_in_its_place(string key, string thing, string place)
    {
        var part = Open<QuestionDrags>(key);
        Assert.True(stage.Until(() => part.questionNum == 0 && part.canClick, 20));
        // Takes the first slot that isn't the right one, so the same script fits both parts
        // whatever their places are called.
        Bring(part, thing, Array.Find(part.slotItemList, s => s.Name != place)!.Name);
        Assert.Equal(0, part.questionNum);
        stage.Run(1);
        Bring(part, thing, place);
        Assert.True(Array.Find(part.slotItemList, s => s.Name == place)![thing].Active);
        Bring(part, thing, place);
        Assert.True(stage.Until(() => part.questionNum == 1, 20));
        stage.Run(3);
        // The second drop fell into the praise for the first. Three more seconds would bring out a
        // double count, which would read 2 and 200.
        Assert.Equal((1, 100), (part.questionNum, part._score));
    }

    [Fact]
    public void L13_V8_paints_flags_and_takes_the_points_along()
    {
        var part = Open<C8_L13_V8>("C8_L13_V8");
        Assert.True(stage.Until(() => part.canClick, 20));
        // The flag is chosen by questionNum at the time of the call, so the same arguments mean
        // another flag once the part has moved on.
        void Paint(string colour, string place)
        {
            Assert.True(stage.Until(() => part.canClick, 20));
            stage.Tap(part.Node["pots"][colour]);
            stage.Tap(part.Node["firstquiz"][part.questionNum]["cloth"][place]);
            stage.Run(.5f);
        }

        stage.Tap(part.Node["firstquiz"]["Japan"]["cloth"]["circle"]);
        // A tap on the cloth before any pot was chosen counts as a mistake.
        Assert.Equal(1, part._clickWrongCount);
        Paint("red", "circle");
        Assert.True(stage.Until(() => part.questionNum == 1, 20));
        // Three mistakes: the flag of France stays white.
        for (var mistake = 0; mistake < 3; mistake++) Paint("gold", "middle");
        Assert.Equal((2, 100), (part.questionNum, part._score));
        Paint("red", "right");
        Paint("red", "right");
        // Of two equal strokes one is accepted and the other is a mistake. The count stands at 1,
        // so the three mistakes made with France were cleared for this flag.
        Assert.Equal((2, 1), (part.questionNum, part._clickWrongCount));
        Paint("green", "left");
        Assert.True(stage.Until(() => part.questionNum == 3, 20));
        Paint("black", "top");
        Paint("gold", "bottom");
        Paint("red", "middle");

        var presents = part.nextquiz!.Get<C8_L13_V8_dragquiz>()!;
        Assert.True(stage.Until(() => part.nextquiz!.Shown && presents.canClick, 20));
        // Four flags are over and France earned nothing, so 300 comes across to the second quiz,
        // and its first present makes it 400.
        Assert.Equal(300, presents._score);
        Bring(presents, "umbrella", "Japan");
        Assert.True(stage.Until(() => presents.questionNum == 1, 20));
        Assert.Equal(400, presents._score);
    }
}
