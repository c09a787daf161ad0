/*
 * Plays lesson scenes on a test stage and compares the counters, subtitles and visible nodes of
 * the playing part with what should follow a tap, a drag or a press of a button. Apart from the
 * last three, the tests get their part from Open with a scene key; those three build a scene
 * themselves and have Small play it in a LessonStage of its own, so they act on small and not on
 * stage. Run, Until and Frame let time go on between the steps, and an input with no wait before
 * it is meant to fall into a reply that still runs.
 */
using Kestova.Camps;
using Kestova.Engine;
using Kestova.Lessons;
using static Kestova.Engine.Make;

namespace Kestova.Tests;

/// <summary>The scripts of lessons 9 to 12 of camp 6, and those that they share with later ones.</summary>
public class C6_L09_L12Tests : ScriptTests
{
    [Fact]
    public void L09_V4_fills_the_glass_that_was_asked_for_and_takes_nothing_while_it_pours()
    {
        var part = Open<C6_L09_V4>("C6_L09_V4");
        // Looks the glass up under the section of the moment at every call, so the same name finds
        // the new page's glass once sectionNo has gone up.
        void Pour(string juice, string into) => stage.Drag(stage[juice].Middle, part.Node[part.sectionNo][1][into].Middle);
        Pour("orange juice", "panda");
        Pour("apple juice", "pip");
        // Neither pour was the one asked for: both go into _clickWrongCount, and answerNum stays
        // 0.
        Assert.Equal((0, 2), (part.answerNum, part._clickWrongCount));
        Pour("apple juice", "bear");
        // Comes with no wait after the right pour, so it falls into the pouring. Taken as right or
        // wrong, it would make the pair (2, 2) or (1, 3).
        Pour("strawberry juice", "pip");
        Assert.Equal((1, 2), (part.answerNum, part._clickWrongCount));
        Assert.True(stage.Until(() => part.sectionNo == 1));
        // animShow is kept over the change of page: the bear's apple juice sets the first entry,
        // and pip's strawberry juice later adds the third without clearing it.
        Assert.Equal([1, 0, 0], part.animShow[..3]);
        Pour("strawberry juice", "pip");
        Assert.True(stage.Until(() => part.sectionNo == 2));
        Assert.Equal([1, 0, 1], part.animShow[..3]);
    }

    [Fact]
    public void L09_V5_guests_complain_and_urge_until_they_have_what_they_want()
    {
        var part = Open<C6_L09_V5>("C6_L09_V5");
        // The seven seconds are measured from the moment the part takes input: 6.9 stays just
        // below them, and .3 more makes 7.2, just above.
        stage.Until(() => part.canClick);
        string Face() => part.sayingCharacter!.Name;
        // Nobody moves, and after seven seconds he can't wait any longer.
        stage.Run(6.9f);
        Assert.Equal("normal", Face());
        stage.Run(.3f);
        Assert.Equal(("angry", part.hurryString[0]), (Face(), stage.Subtitle));
        // Who finds the coffee while he complains isn't urged any more.
        stage.Drag("cake", "table");
        Assert.Equal(part.wrongString[0], stage.Subtitle);
        stage.Drag("coffee", "table");
        Assert.Equal(("thank", part.rightString[0]), (Face(), stage.Subtitle));
        // Nine seconds are longer than the seven after which he urged before, so a second urging
        // would have replaced the thanks. The part also waits for the button, as questionNum is
        // still 0.
        stage.Run(9);
        Assert.Equal((part.rightString[0], true, 0), (stage.Subtitle, HasButtons, part.questionNum));
        // The old clock runs on, but a guest who got something in time isn't angry.
        stage.Player.Next();
        stage.Run(1);
        stage.Drag("lemonade", "table");
        // One second before the drag and eight after it make nine since Next, past the seven that
        // turned the first guest angry.
        stage.Run(8);
        Assert.Equal(("thank", 1), (Face(), part.questionNum));
        // Refresh puts the same question back to its start: the face is normal and the lemonade
        // stands there again, while questionNum stays 1.
        stage.Player.Refresh();
        Assert.Equal(("normal", 1, true), (Face(), part.questionNum, stage["lemonade"].Shown));
    }

    [Fact]
    public void L09_V7_counts_each_guest_once_and_tells_about_the_drink_that_is_touched()
    {
        var part = Open<C6_L09_V7>("C6_L09_V7");
        stage.Run(1.5f);
        stage.Tap("Wine");
        stage.Run(.1f);
        // isSelected is one more than the index of the touched drink in Content: 4 goes with
        // Content[3].
        Assert.Equal((part.Content[3].contentList[0], 4), (stage.Subtitle, part.isSelected));
        stage.Drag("Water", "guest 1");
        Assert.Equal(0, part.stat);
        // The second coffee follows the first at once. If it were counted too, stat would be 2;
        // the wrong drink before left it at 0.
        for (var i = 0; i < 2; i++) stage.Drag("Coffee", "guest 1");
        Assert.Equal(1, part.stat);
        Assert.True(stage.Until(() => !part.slotItemList[0].Shown && part.slotItemList[1].Shown, 5), "the next guest comes");
    }

    [Fact]
    public void L10_V4_steps_back_and_forth_through_the_questions()
    {
        var part = Open<C6_L10_V4>("C6_L10_V4");
        Pages(10);
        var quiz = part.Node.Get<C6_L10_V4_CardQuiz>()!;
        // Card 0 answers question 0 and card 3 answers question 1. The wait asks for the question
        // as well as for canClick, so that a tap can't land in the question before.
        foreach (var (card, question) in new[] { (0, 0), (3, 1) })
        {
            Assert.True(stage.Until(() => quiz.canClick && quiz.questionNum == question));
            stage.Tap(quiz.cardTransList[card]);
            Press();
        }
        // sectionNo runs ten ahead of questionNum, as many as the pages turned before the quiz, so
        // both have to move together: 2 and 12 here, 1 and 11 after Previous.
        Assert.Equal((2, 12), (quiz.questionNum, part.sectionNo));
        stage.Player.Previous();
        Assert.Equal((1, 11), (quiz.questionNum, part.sectionNo));
        stage.Player.Refresh();
        Assert.Equal((1, quiz.problems[1]._questionText), (quiz.questionNum, stage.Subtitle));
    }

    [Fact]
    public void L10_V7_hears_each_answer_once()
    {
        var part = Open<C6_L10_V7>("C6_L10_V7");
        stage.Run(1.6f);
        // A tap before canClick is set must leave no trace: yesClicked stays false, so the next
        // yes still gets its reply.
        stage.Tap("yes");
        Assert.False(part.yesClicked);
        stage.Until(() => part.canClick);
        stage.Tap("yes");
        Assert.Equal((part.yesString[0], false), (stage.Subtitle, HasButtons));
        Assert.True(stage.Until(() => HasButtons));
        stage.Tap("no");
        // This second yes comes right on top of the reply to no. If it were heard again,
        // yesString[0] would take the place of noString[0] in the subtitle.
        stage.Tap("yes");
        Assert.Equal(part.noString[0], stage.Subtitle);
        stage.Player.Next();
        // Next clears both answers, so that yes and no can be heard again in section 1, and input
        // is held back at first.
        Assert.Equal((1, false, false, false), (part.sectionNo, part.yesClicked, part.noClicked, part.canClick));
        // What the last reply still had to show belongs to the question before.
        stage.Run(5);
        Assert.False(HasButtons);
    }

    [Fact]
    public void L10_V8_listens_at_two_tables_and_all_ten_dishes_earn_a_thousand_points()
    {
        var part = Open<C6_L10_V8_CardDrag>("C6_L10_V8");
        // Problems 0 to 7 go to slot 0 while content is shown, the later ones to slot 1 with
        // content hidden.
        for (var question = 0; question < part.problems.Length; question++)
        {
            // Some problems take no card and are left with the button, so either sign ends the
            // wait.
            Assert.True(stage.Until(() => part.questionNum == question && (part.canClick || HasButtons)), $"question {question}");
            stage.Run(.5f);
            Assert.Equal(question < 8, part.Node["content"].Shown);
            if (part.problems[question]._answer == "") Press();
            else stage.Drag(stage[part.dragname].Middle, part.slotItemList[question < 8 ? 0 : 1].Middle);
        }
        stage.Run(3);
        // A thousand points for ten dishes make 100 for each. The list has a single entry, so the
        // score is also handed over just once.
        Assert.Equal([1000], stage.Services.QuizScores);
    }

    /// <summary>
    /// The last name in taps completes the answer, the names before it contain a repeat, and needs
    /// is the number of different cards. With w,w,e,t the first three taps leave
    /// problems_letterCount at 2 of 3, and t is the third.
    /// </summary>
    [Theory]
    [InlineData("C6_L11_V7", "w,w,e,t", 3)]
    [InlineData("C6_L12_V7", "tree,tree,bench", 2)]
    public void Tapping_a_card_twice_finds_no_second_one(string key, string taps, int needs)
    {
        var part = Open<SeveralCards>(key);
        Assert.True(stage.Until(() => part.letterNum > 0));
        string[] cards = taps.Split(',');
        // First finds the same node for the same identifier, so a repeated name taps one card
        // twice instead of reaching another card with that name.
        foreach (var card in cards[..^1]) stage.Tap(part.cardTransList.First(c => c.Get<CardIdentifier>()!._identifier == card));
        Assert.Equal((needs - 1, needs), (part.problems_letterCount, part.letterNum));
        stage.Tap(part.cardTransList.First(c => c.Get<CardIdentifier>()!._identifier == cards[^1]));
        Assert.True(stage.Until(() => part.questionNum == 1));
        Assert.Equal(0, part.problems_letterCount);
    }

    [Fact]
    public void L11_V4_goes_back_to_somebody_who_can_be_found_again()
    {
        var part = Open<C6_L11_V4>("C6_L11_V4");
        // Reads questionNum at every call and works only while it is below problems.Length. After
        // the loop it would run past the array, which is why last keeps the card found in the
        // final round.
        Node Asked() => part.cardTransList.First(card => card.Get<CardIdentifier>()!._identifier == part.problems[part.questionNum]._answer);
        var last = Asked();
        while (part.questionNum < part.problems.Length)
        {
            Assert.True(stage.Until(() => part.canClick));
            // They have changed places.
            stage.Run(.1f);
            // Both values are taken before the tap, because the tap moves questionNum on and Asked
            // would then look for somebody else.
            var (asked, found) = (part.questionNum, last = Asked());
            stage.Tap(found);
            Assert.True(stage.Until(() => part.questionNum > asked, 15));
        }
        Assert.False(last["text"].Shown);
        // Previous leads from beyond the last question back to it, and the text that was hidden
        // once the card had been found must be there again.
        stage.Player.Previous();
        Assert.True(stage.Until(() => part.canClick && last["text"].Shown));
    }

    [Fact]
    public void L11_V8_forgives_one_mistake_and_keeps_it_marked()
    {
        var part = Open<C6_L11_V8>("C6_L11_V8");
        // Question 0 goes by with no tap, so the first one to answer is question 1.
        Assert.True(stage.Until(() => part.questionNum == 1 && part.canClick));
        stage.Run(.5f);
        // Any shown card but the right one will do. It is kept, because the mark and the second
        // tap belong to the same node.
        var other = part.cardTransList.First(card => card.Shown && card.Get<CardIdentifier>()!._identifier != part.problems[1]._answer);
        stage.Tap(other);
        stage.Run(1.2f);
        Assert.Equal((1, true), (part.questionNum, other["wrong"].Active));
        stage.Tap(other);
        stage.Run(1.2f);
        // The second mistake ends question 1 without a right answer, so questionNum goes from 1 to
        // 2.
        Assert.Equal(2, part.questionNum);
        Assert.Equal((false, true), (part.Node["picture"][0].Active, part.Node["picture"][1].Active));
    }

    [Fact]
    public void L12_V3_tells_two_lines_at_once_and_never_goes_back_from_its_questions_to_the_examples()
    {
        var part = Open<C6_L12_V3>("C6_L12_V3");
        Assert.True(stage.Until(() => HasButtons));
        // The first line leads on without a press, so tutorNum is already 1 when the buttons come.
        Assert.Equal((1, part.tutor[1]), (part.tutorNum, stage.Subtitle));
        stage.Player.Previous();
        Assert.Equal((1, true), (part.tutorNum, HasButtons));
        Pages(3);
        Assert.Equal((0, true, false), (part.questionNum, part.firstquiz!.Shown, part.tutorTrans!.Shown));
        // Thirteen questions are answered, 0 to 11 in firstquiz and 12 in secondquiz. The right
        // card lights its letter only in the first twelve.
        foreach (var question in Enumerable.Range(0, 13))
        {
            Assert.True(stage.Until(() => part.questionNum == question && part.canClick));
            Assert.Equal((question < 12, question >= 12), (part.firstquiz.Shown, part.secondquiz!.Shown));
            // Every fourth question has a page of its own.
            stage.Frame();
            var card = part.cardTransList.First(c => c.Get<CardIdentifier>()!._identifier == part.problems[question]._answer);
            stage.Tap(card);
            stage.Run(1.2f);
            Assert.Equal(question < 12, card["letter"].Active);
        }
        stage.Until(() => part.questionNum == 13);
        stage.Player.Previous();
        Assert.Equal((12, false), (part.questionNum, part.tutorTrans.Shown));
    }

    [Fact]
    public void L12_V8_brings_fresh_houses_with_every_question()
    {
        var part = Open<C6_L12_V8>("C6_L12_V8");
        Assert.True(stage.Until(() => part.questionNum == 0 && part.canClick));
        var shop = part.dragItemList[4];
        // home is read before the drag, since shop.Middle moves with the card and afterwards gives
        // a point in the slot.
        var (home, place) = (shop.Middle, part.slotItemList[0]);
        stage.Drag(home, place.Middle);
        Assert.True((shop.Middle - place.Middle).Length() < 2);
        Assert.True(stage.Until(() => part.questionNum == 1));
        // The cinema that is asked for lies where the shop lay.
        Assert.Equal((false, true), (shop.Shown, part.dragItemList[1].Shown));
        Assert.Equal(home, part.dragItemList[1].Middle);
    }

    [Fact]
    public void Held_cards_look_held_and_are_back_before_the_next_question()
    {
        // The card has to be the first child of its home, because dragItemList is filled with h[0]
        // below.
        static Node Card(string name, float x)
        {
            var card = Group(name, 0, 0, 200, 200, new Shape(), Group("Normal", 0, 0, 10, 10), Kit.Later("Holding", Group("", 0, 0, 10, 10)), Kit.Later("Holding2", Group("", 0, 0, 10, 10)));
            return Group($"home of {name}", x, -200, 200, 200, card);
        }

        var (small, part) = Small(() =>
        {
            Node[] homes = [Card("hose", -300), Card("helmet", 300)];
            var part = new C6_L16_V4 { dragItems = [new() { _identifier = "hose" }, new() { _identifier = "helmet" }], dragItemList = [.. homes.Select(h => h[0])] };
            (part.slotItems, part.slotItemList) = ([new() { _identifier = "car" }], [Group("car", 0, 200, 300, 300, new Shape())]);
            // Nine equal problems for eight answers: the loop ends with question 8 still open, so
            // the part is playing when the score is read.
            part.problems = [.. Enumerable.Range(0, 9).Select(_ => Kit.Ask("Bring it!", "hose,car"))];
            return (part, Kit.Scene(part, [.. homes, .. part.slotItemList]));
        });
        bool Looks(int card, string look) => part.dragItemList[card][look].Active;
        Assert.True(small.Until(() => part.canClick));
        var home = part.dragItemList[0].Middle;
        small.Tap(part.dragItemList[1]);
        Assert.True(Looks(1, "Holding") && !Looks(1, "Normal"));
        // Taking up one card lets go of the other: card 1 gets its Normal look back.
        small.Tap(part.dragItemList[0]);
        Assert.True(Looks(0, "Holding") && Looks(1, "Normal") && !Looks(1, "Holding"));
        // A wrong card only goes home.
        small.Drag(part.dragItemList[1].Middle, part.slotItemList[0].Middle);
        Assert.Equal((0, 0), (part._score, part._clickWrongCount));
        for (var question = 0; question < 8; question++)
        {
            Assert.True(small.Until(() => part.questionNum == question && part.canClick));
            Assert.Equal(home, part.dragItemList[0].Middle);
            small.Drag(home, part.slotItemList[0].Middle);
            Assert.Equal(part.slotItemList[0].Middle, part.dragItemList[0].Middle);
            // Holding2 marks the eighth right card: it is off for questions 0 to 6 and on for 7.
            Assert.Equal(question >= 7, Looks(0, "Holding2"));
            // Dropped again while it is praised, it counts once.
            small.Drag(part.slotItemList[0].Middle, part.slotItemList[0].Middle + new System.Numerics.Vector2(30, 0));
        }
        Assert.True(small.Until(() => part.questionNum == 8));
        // Eight right cards at 100 each; the repeated drops in the loop would have made it more.
        Assert.Equal(800, part._score);
    }

    [Fact]
    public void A_film_offers_a_way_on_and_can_be_seen_again()
    {
        var (small, _) = Small(() =>
        {
            var part = new C6_L14_V6_video();
            return (part, Kit.Scene(part, new StageFilm { sound = "say:My surname is Longears." }));
        });
        Assert.False(small.Player.nextButtonObj!.Shown);
        Assert.True(small.Until(() => small.Player.nextButtonObj.Shown));
        small.Player.Refresh();
        // The button must be seen to go first, or one left standing would end the next wait at
        // once and prove nothing.
        Assert.False(small.Player.nextButtonObj.Shown);
        Assert.True(small.Until(() => small.Player.nextButtonObj.Shown));
        small.Player.Next();
        Assert.Equal(1, small.Services.Advanced);
    }

    [Fact]
    public void A_drag_stage_waits_for_its_start_and_tells_the_next_unit_after_each_card()
    {
        var (small, part) = Small(() =>
        {
            var part = new C6_L12_V6_CardDrag { dragMode = ITemDragDropMode.ReturnDragDropTrans };
            part.dragItems = [.. Enumerable.Range(0, 8).Select(i => new Card { _identifier = $"<{i}>" })];
            part.dragItemList = [.. part.dragItems.Select(card => Group(card._identifier, 0, 0, 150, 150, new Shape()))];
            (part.slotItems, part.slotItemList) = ([new() { _identifier = "gap" }], [Group("gap", 0, 250, 300, 200, new Shape())]);
            part.problems = [.. part.dragItems.Select(card => Kit.Ask("Put the words back.", $"{card._identifier},gap"))];
            // Nine units for eight cards: the right card for question n is followed by unit n + 1,
            // so question 7 needs unit 8.
            var told = new C6_L12_V6 { contentUnits = [.. Enumerable.Range(0, 9).Select(i => new ContentUnit { sentenceList = [$"Unit {i}."], clipList = [$"say:Unit {i}."] })] };
            // The homes stand 200 apart, from -700 to 700, and are 150 wide, so the cards don't
            // overlap and a drag takes the one that is meant.
            var scene = Kit.Scene(part, Group("content", 0, 0, 10, 10),
                Kit.Later(Group("question", 0, 0, 10, 10, Enumerable.Range(0, 8).Select(i => Group($"{i}", 0, 0, 10, 10)))),
                Kit.Later("dragItem", Group("", 0, 0, 1800, 200, part.dragItemList.Select((card, i) => Group("home", -700 + i * 200, -200, 150, 150, card)))),
                Kit.Later("slot", Group("", 0, 0, 1800, 200, part.slotItemList)));
            // told is switched off before it joins the scene, yet its units are what is heard
            // after each right card.
            told.Enabled = false;
            scene.Add(told);
            return (part, scene);
        });
        small.Run(3);
        Assert.False(part.Node["question"].Shown);
        part.setStart();
        // Question and picture differ at the end: questions 5 and 6 share picture 5, and question
        // 7 shows picture 6. The whole list of active pictures is compared, so an old one left on
        // would fail the test.
        foreach (var (question, picture) in new[] { 0, 1, 2, 3, 4, 5, 5, 6 }.Index())
        {
            Assert.True(small.Until(() => part.questionNum == question && part.canClick));
            Assert.Equal([picture], part.Node["question"].Children.Index().Where(c => c.Item.Active).Select(c => c.Index));
            // The next question's card is a wrong one here, and the remainder turns card 8 into
            // card 0 for question 7. It neither leads on nor counts as a mistake.
            small.Drag(part.dragItemList[(question + 1) % 8].Middle, part.slotItemList[0].Middle);
            Assert.Equal((question, 0), (part.questionNum, part._clickWrongCount));
            small.Drag(part.dragItemList[question].Middle, part.slotItemList[0].Middle);
            Assert.Equal($"Unit {question + 1}.", small.Subtitle);
        }
    }

    /// <summary>A part that no lesson shows yet.</summary>
    static (LessonStage Stage, T Part) Small<T>(Func<(T Part, Node Scene)> build) where T : Part
    {
        // The key is the same whatever part the scene holds; it only has to match the one given to
        // Play. build makes a new part at each call, so the part is read back from the Player to
        // get the one that really plays.
        var small = new LessonStage(new BuiltInContent(new() { ["C6_L16_V4"] = () => build().Scene }));
        small.Services.Stays = true;
        small.Play("C6_L16_V4");
        return (small, (T)small.Player.CurrentPart!);
    }
}
