/*
 * Plays lessons 20 to 24 of camp 8 and the questions of its test in lesson 25. For the lessons a
 * test opens the part and works through its beginning with taps and drags; for the test Ask goes
 * straight to one kind of question, so no earlier ones have to be answered. Most scripts include
 * something a hurried child does, such as answering during the voice, tapping twice or dropping in
 * the wrong order, and check that it changes nothing. The private Drop and the local helpers read
 * the current question when called, which lets one call serve several questions.
 */
using Kestova.Camps;
using Kestova.Engine;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>The scripts of lessons 20 to 24 of camp 8, and its test.</summary>
public class C8_L20_L25Tests : ScriptTests
{
    [Fact]
    public void L20_V7_listens_to_each_riddle_before_it_takes_an_answer_and_skips_none()
    {
        var part = Open<C8_L20_V7>("C8_L20_V7");
        stage.Tap("dog");
        // The right answer came while the riddle was still being told, so it must not count.
        Assert.Equal((0, false), (part.problemNo, part.canClick));
        Assert.True(stage.Until(() => part.canClick, 30));

        stage.Tap("cat");
        // A wrong animal doesn't close the part; the next tap is taken without waiting.
        Assert.True(part.canClick);
        stage.Tap("dog");
        stage.Tap("dog");
        Assert.True(stage.Until(() => part.canClick, 30));
        // Two taps on the right animal move on by one riddle. A number of 2 would mean that the
        // second tap skipped one.
        Assert.Equal(1, part.problemNo);
        Assert.False(Root["dog"]["right"].Active);
    }

    /// <summary>
    /// Card and gap are looked up below the node of the current quiz, so the helper follows when
    /// quizNo changes.
    /// </summary>
    void Drop(C8_L21_V7 part, string card, string gap) =>
        stage.Drag(Seen(part.Node[part.quizNo]["drag"][card]).Middle, part.Node[part.quizNo]["slot"][gap].Middle);

    [Fact]
    public void L21_V7_fills_its_gaps_in_their_order_and_sinks_with_the_fifth_mistake()
    {
        var part = Open<C8_L21_V7>("C8_L21_V7");
        Assert.True(stage.Until(() => part.Node[0].Shown, 30));
        Drop(part, "when", "when");
        // The card fits this gap, but the first gap to fill is "was". The drop therefore counts as
        // a mistake: slotNo stays 0, the ship goes to 1 and one free pass is gone.
        Assert.Equal((0, 1, 4), (part.slotNo, part.shipNo, part.freePassPoint));
        foreach (var word in new[] { "was", "reading", "when", "went", "out" }) Drop(part, word, word);
        Assert.True(stage.Until(() => part.quizNo == 1, 10));

        for (var mistake = 0; mistake < 4; mistake++) Drop(part, "screamed", "monster");
        // Four mistakes are enough here because the one from the first quiz is carried over: 1 and
        // 4 make 5.
        Assert.True(Root["gameover"].Shown);
        // Goes past the drag handling to show that even a direct call with a matching card and gap
        // changes nothing once the game is over.
        part.OnDropped(part.Node[1]["drag"]["suddenly"], part.Node[1]["slot"]["suddenly"]);
        Assert.Equal((0, 5), (part.slotNo, part.shipNo));
    }

    [Fact]
    public void L22_V5_wants_the_words_of_two_people_before_it_goes_on()
    {
        var part = Open<Collider_Drag_C8_L22_V5>("C8_L22_V5");
        Assert.Equal(12, part.answerTypeList.Length);
        Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown, 20));
        stage.Player.Next();
        // Picks the node that has both the name and a TouchItem, since the name alone could lead
        // to a node which can't be dragged.
        void Bring(string word) => stage.Drag(Root["picture 1"]["cards"].Tree().First(n => n.Name == word && n.Get<TouchItem>() is not null).Middle, Root["picture 1"][word].Middle);

        Assert.True(stage.Until(() => part.isCanClick, 10));
        Bring("machine");
        stage.Run(3);
        // One of the two words is in place; after three seconds the picture must still be there,
        // waiting for the other.
        Assert.True(Root["picture 1"].Shown);
        Bring("soup");
        Assert.True(stage.Until(() => Root["picture 2"].Shown, 20));
    }

    [Fact]
    public void L22_V4_tells_every_cell_and_then_counts_each_word_once()
    {
        var part = Open<C8_L22_V4>("C8_L22_V4");
        Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown, 20));
        stage.Player.Next();
        stage.Player.Previous();
        // Going one cell on and back again has to light the first cell and put out the second.
        Assert.True(Root["grid"]["hammer"]["bg"].Active && !Root["grid"]["saw"]["bg"].Active);
        Pages(part.contentList.Length);
        Assert.False(Root["grid"].Shown);

        var quiz = part.nextquiz!.Get<C8_L22_V4_quiz>()!;
        Assert.True(stage.Until(() => quiz.canClick, 20));
        void Bring(string word, string thing)
        {
            var card = quiz.dragItemList.First(c => c.Name == word);
            // Four lie there at a time.
            Assert.True(stage.Until(() => card.Shown, 5));
            stage.Drag(card.Middle, quiz.slotItemList.First(s => s.Name == thing).Middle);
            stage.Run(.3f);
        }
        Bring("saw", "hammer");
        // A word on the wrong thing leaves problemCount at 16.
        Assert.Equal(16, quiz.problemCount);
        // Each word goes to the thing of the same name. Bring waits until the card is shown,
        // because a card may come only after earlier ones have left the table.
        foreach (var word in quiz.slotItemList.Select(s => s.Name)) Bring(word, word);
        Assert.True(stage.Until(() => Ends == 1, 5));
    }

    [Fact]
    public void L23_V7_wants_one_letter_for_each_word_and_begins_again_when_the_ship_is_lost()
    {
        var part = Open<C8_L23_V7>("C8_L23_V7");
        // Letters are searched below the card group of the current question only, as the same
        // letter may occur in several groups.
        void Bring(string letter) => stage.Drag(
            Root["card"][part.questionNum].AllBelow<DragItem>().First(c => c.Node.Name == letter).Node.Middle,
            part.slotItemList[part.questionNum].Middle);

        Assert.True(stage.Until(() => part.canClick, 20));
        Bring("r");
        Assert.True(stage.Until(() => part.questionNum == 1 && part.canClick, 20));
        Assert.True(Root["slot"][1].Shown && !Root["slot"][0].Shown);
        for (var mistake = 0; mistake < 5; mistake++)
        {
            Bring("u");
            // Four seconds after each mistake let the part finish its reply, so that all five
            // drops are counted.
            stage.Run(4);
        }
        Assert.True(Root["gameover"].Shown);
        stage.Tap("tryagain");
        stage.Run(2);
        // The part is read from the player again instead of from the variable, so the check holds
        // even if "tryagain" has put a new one in its place. Both numbers start at 0.
        Assert.Equal((0, 0), (((C8_L23_V7)stage.Player.CurrentPart!).questionNum, ((C8_L23_V7)stage.Player.CurrentPart!).wrongnum));
    }

    [Fact]
    public void L24_V5_hears_the_friend_before_the_deed_and_each_friend_once()
    {
        var part = Open<C8_L24_V5>("C8_L24_V5");
        // A voice that is still speaking blocks the next tap, so the script rests before each tap
        // that is meant to count.
        void Rest() => Assert.True(stage.Until(() => !part._audioPlaying, 20));
        // Deeds come only when a friend is chosen.
        part.TappedVerb(Root.Tree().First(n => n.Name == "won"));
        Assert.Equal("", stage.Subtitle);
        stage.Tap("0");
        stage.Run(.1f);
        stage.Tap("won");
        // The right deed was tapped a tenth of a second after the friend, and still the question
        // stands there: it was not taken as an answer.
        Assert.Equal(part.problems[0]._questionText, stage.Subtitle);
        stage.Run(3.8f);
        // Almost four seconds later the voice goes on, so the early tap didn't cut it short
        // either.
        Assert.True(part._audioPlaying);
        Rest();
        stage.Tap("grew");
        Rest();
        // The wrong deed leaves the friend chosen and nothing solved, so the child can try again
        // without tapping the friend once more.
        Assert.Equal((0, 0), (part._currentQuizNo, part._countSolved));
        stage.Tap("won");
        Rest();
        stage.Run(.1f);
        stage.Tap("0");
        // Friend 0 is solved, so another tap doesn't choose him: -1 stands for no friend chosen.
        Assert.Equal((-1, 1), (part._currentQuizNo, part._countSolved));
    }

    [Fact]
    public void L24_V8_scores_who_and_what_together()
    {
        var part = Open<C8_L24_V8>("C8_L24_V8");
        void Bring(string card, int place) => stage.Drag(part.dragItemList.First(c => c.Name == card).Middle, part.slotItemList[place].Middle);
        Assert.True(stage.Until(() => part.canClick, 20));
        Bring("Mei", 0);
        stage.Run(1);
        // The first half of the pair moves the question on and stays visible in its slot, but
        // earns nothing yet.
        Assert.Equal((1, 0, true), (part.questionNum, part._score, part.slotItemList[0]["Mei"].Shown));
        Bring("learned", 1);
        Assert.True(stage.Until(() => part.questionNum == 2, 20));
        // With the second half the pair earns 100, and the slot is emptied for the next pair.
        Assert.Equal((100, false), (part._score, part.slotItemList[0]["Mei"].Active));
    }

    [Fact]
    public void L25_shows_how_it_went_on_and_then_asks_the_next_question()
    {
        // The first number given to Ask leads to the kind of question, here 0 for C8_L25_V1 and
        // further down 2, 3 and 4 for V3, V4 and V5. The second is the question to begin with.
        var part = (C8_L25_V1)Ask("C8_L25_V0", 0, 0);
        // The pictures take their places.
        stage.Frame();
        stage.Tap("stadium");
        Assert.True(stage.Until(() => part.scenes![0].Shown, 3));
        Assert.True(stage.Until(() => part.sectionNo == 1 && part.IsOpen, 20));
        // The scene must be gone when the next question opens, or it would lie over the pictures.
        Assert.DoesNotContain(part.scenes!.Children, scene => scene.Shown);
    }

    [Fact]
    public void L25_changes_the_picture_only_after_the_right_yes_or_no()
    {
        var part = (C8_L25_V4)Ask("C8_L25_V0", 3, 0);
        stage.Tap("yes");
        Assert.True(part._relatedParent![0]["then"].Shown);
        Assert.True(stage.Until(() => part.sectionNo == 1 && part.IsOpen, 20));
        stage.Tap("yes");
        // The same "yes" at the second question leaves its picture unchanged, so the change
        // depends on the answer and not on the tap.
        Assert.False(part._relatedParent[1]["then"].Active);
    }

    [Fact]
    public void L25_asks_for_letters_in_their_order_and_lets_the_first_wrong_one_decide()
    {
        var part = (C8_L25_V3)Ask("C8_L25_V0", 2, 0);
        foreach (var letter in "went") stage.Tap($"{letter}");
        Assert.Equal("went", part._result!.Text);
        Assert.True(part._rightTransform![0].Shown && !part._rightTransform[0]["wrong"].Active);

        Assert.True(stage.Until(() => part.sectionNo == 1 && part.IsOpen, 10));
        foreach (var letter in "sew") stage.Tap($"{letter}");
        // After "s" the "e" is wrong. It isn't added to the result, and the "w" after it is no
        // longer heard.
        Assert.Equal("s", part._result.Text);
        Assert.True(part._rightTransform[1]["wrong"].Shown);
    }

    [Fact]
    public void L25_marks_the_gap_that_gets_its_word()
    {
        var part = (C8_L25_V5)Ask("C8_L25_V0", 4, 1);
        stage.Drag(Array.Find(part.cards, c => c.Node.Name == "couldn't")!.Node.Middle, part._slotTrasform[1].Middle);
        Assert.True(part._slotTrasform[1]["right"].Shown);
        // The script began at question 1, so 2 is the next one.
        Assert.True(stage.Until(() => part.sectionNo == 2 && part.IsOpen, 10));
    }

    [Theory, InlineData("C8_L17_V8"), InlineData("C8_L22_V8"), InlineData("C6_L21_V8")]
    public void A_question_that_is_only_heard_stays_unwritten_when_it_is_said_again(string key)
    {
        var part = Open<CardDragPart>(key);
        Assert.True(stage.Until(() => part.canClick));
        // Lets the first saying pass, so that the empty subtitle afterwards tells about the
        // repeated one.
        stage.Run(8);
        stage.Player.Asking.SayAgain();
        stage.Run(.5f);
        Assert.Equal("", stage.Subtitle);
    }
}
