/*
 * Plays the scripts on a stage whose clock the test moves, and checks subtitles, scores and nodes
 * at chosen moments. Most tests open a lesson by its key with The and work on the inherited stage.
 * Others build a small scene with Alone, which puts a second stage into own; from then on they
 * must go through Here, as Next and Drag do, because the inherited stage doesn't play that part.
 * Run passes a fixed time and so proves how long something takes, while Until waits for a
 * condition. Cards and places are mostly found by identifier, through Of.
 */
using Kestova.Camps;
using Kestova.Lessons;
using static Kestova.Lessons.Kit;

namespace Kestova.Tests;

/// <summary>What the scripts of camp 4, lessons 1 to 8, promise, and those that later lessons share with them.</summary>
public class C4_L01_L15Tests : ScriptTests
{
    /// <summary>
    /// Null until Alone fills it. xUnit makes a new instance for each test case, so no test sees
    /// the stage of another.
    /// </summary>
    LessonStage? own;

    LessonStage Here => own ?? stage;

    /// <summary>
    /// T may be a base type such as QuizPart where one test serves several scripts. The cast fails
    /// if the key opens something that isn't a T.
    /// </summary>
    T The<T>(string key) where T : Part
    {
        stage.Services.Stays = true;
        stage.Play(key);
        stage.Frame();
        return (T)stage.Player.CurrentPart!;
    }

    /// <summary>A small scene for a script whose lesson has other scenes.</summary>
    T Alone<T>(Func<Node> build) where T : Part
    {
        // The content has a single entry, "part", which is built by the given function. No frame
        // is run here, unlike in The, so the caller counts the time from the very start.
        own = new LessonStage(new BuiltInContent(new() { ["part"] = build }));
        own.Services.Stays = true;
        own.Play("part");
        return (T)own.Player.CurrentPart!;
    }

    void Next()
    {
        // Without this wait a page could be turned before its line is over. The message tells at
        // which line the script hung.
        Assert.True(Here.Until(() => Here.Player.nextButtonObj!.Shown), $"no button after \"{Here.Subtitle}\"");
        Here.Player.Next();
        Here.Frame();
    }

    void Drag(Node card, Node place)
    {
        Here.Drag(card.Middle, place.Middle);
        Here.Frame();
    }

    /// <summary>
    /// Goes by the identifier and not by the node's name; nodes without a CardIdentifier are passed
    /// over. Of several equal ones the first is taken, and if there is none First throws.
    /// </summary>
    static Node Of(IEnumerable<Node> nodes, string name) => nodes.First(n => n.Get<CardIdentifier>()?._identifier == name);

    [Theory]
    [InlineData("C4_L01_V2", 5, "ruler")]
    [InlineData("C4_L03_V1", 4, "cat in")]
    public void An_instruction_leads_from_the_telling_to_the_taps(string key, int sections, string answer)
    {
        var part = The<IntroTapPart>(key);
        for (var i = 0; i < sections; i++)
        {
            stage.Until(() => stage.Player.nextButtonObj!.Shown);
            // While page i is told, child i carries the mark. FindIndex gives the first marked
            // child, or -1 if there is none, so an old mark left on would fail the next round.
            Assert.Equal(i, part.Node.Children.Take(sections).ToList().FindIndex(c => c["right"].Active));
            Next();
        }
        // The two scripts keep the text of their instruction in fields with different names.
        Assert.Equal(part is C4_L01_V2 first ? first.clickguide : ((C4_L03_V1)part).click_guide_str, stage.Subtitle);
        stage.Tap(answer);
        // The right answer is tapped during the instruction and must bring nothing. It counts
        // after the question has been put, and the double tap there must give 100, not 200.
        Assert.Equal(0, part._score);
        stage.Until(() => stage.Subtitle == Lines[sections]);
        stage.Tap(answer);
        stage.Tap(answer);
        Assert.True(stage.Until(() => part._score > 0, 9));
        Assert.Equal(100, part._score);
    }

    [Fact]
    public void L01_V4_shows_three_pairs_and_asks_from_the_fourth_on()
    {
        var part = The<C4_L01_V4>("C4_L01_V4");
        stage.Run(.1f);
        // The cards of a pair are marked one after the other: glue at once, ruler within the next
        // two seconds.
        Assert.True(stage["glue"]["right"].Shown && !stage["ruler"]["right"].Shown);
        stage.Run(2);
        Assert.True(stage["ruler"]["right"].Shown);
        Next();
        // Going back from pair 1 leads to pair 0, so three more pages are needed to reach question
        // 3, the first one that is asked.
        stage.Player.Previous();
        Assert.Equal(0, part.questionNum);
        for (var i = 0; i < 3; i++) Next();
        Assert.Equal((3, Lines[3]), (part.questionNum, stage.Subtitle));
        // The second tap on glue must not count as the other half of the pair. Glue and pencil
        // case then complete it, for 100 points.
        foreach (var card in new[] { "glue", "glue", "pencil case" }) stage.Tap(card);
        stage.Run(1.6f);
        Assert.Equal((4, 100), (part.questionNum, part._score));
    }

    [Theory]
    [InlineData("C4_L02_V8", 50, 2)]
    [InlineData("C4_L07_V4", 100, 1)]
    public void Boards_of_numbers_name_their_cards(string key, int count, int digits)
    {
        var part = The<TwoTapPart>(key);
        stage.Run(.1f);
        // Identifiers are filled up with zeros to the given number of digits: card 7 is "07" on
        // the board of 50 and "7" on the board of 100.
        Assert.Equal(Enumerable.Range(1, count).Select(n => $"{n}".PadLeft(digits, '0')), part.cardTransList.Select(c => c.Get<CardIdentifier>()!._identifier));
        // What is seen has no leading zero. It is the text of the label or, on a card without one,
        // the last piece of the sprite's name after the slash.
        Assert.Equal(Enumerable.Range(1, count).Select(n => $"{n}"), part.cardTransList.Select(c => c[1].Below<Label>()?.Text ?? c[1].Below<Picture>()!.Sprite!.Name.Split('/')[^1]));
    }

    [Fact]
    public void L02_V8_lets_Bear_run_on_with_every_pair_and_ends_with_his_cake()
    {
        var part = The<C4_L02_V8>("C4_L02_V8");
        // Exactly one child of the runner may be active whenever this is called; Single fails if
        // two are seen at once, or none.
        Node Bear() => Assert.Single(part.Node["runner"].Children, c => c.Active);
        var from = Bear().Position.X;
        for (var i = 0; i < 10; i++)
        {
            stage.Until(() => part.canClick && part.questionNum == i);
            // The answer holds the identifiers of both cards, separated by a comma, and they are
            // tapped in that order.
            foreach (var number in part.problems[i]._answer.Split(',')) stage.Tap(Of(part.cardTransList, number));
            stage.Run(2.4f);
            // Measured from the start and not from the last stop, so small errors can't add up
            // unseen: 88 after the first pair, 880 after the tenth, within 3.
            Assert.Equal(from + 88 * (i + 1), Bear().Position.X, 3f);
        }
        stage.Until(() => stage.Subtitle == part.Node["growing"].Get<OwnGrowing>()!.LastLine);
        Assert.True(part.Node["growing"][0].Shown);
    }

    [Fact]
    public void L04_V8_lights_the_windows_where_a_letter_has_come()
    {
        var part = The<C4_L04_V8>("C4_L04_V8");
        stage.Until(() => part.canClick);
        // A wrong house first: it must stay dark, while 12 is lit a second after its tap.
        stage.Tap(Of(part.cardTransList, "20"));
        stage.Tap(Of(part.cardTransList, "12"));
        stage.Run(1);
        Assert.Equal(["12"], part.cardTransList.Where(house => house["light"].Active).Select(house => house.Name));
    }

    [Fact]
    public void L03_V2_drives_while_it_is_told_and_to_every_answer()
    {
        var part = The<C4_L03_V2>("C4_L03_V2");
        // Less than two units away counts as arrived, which leaves room for the rounding of a
        // movement.
        bool IsAt(Node place) => Vector2.Distance(part.ambulance!.WorldPosition, place.WorldPosition) < 2;
        for (var i = 0; i < 4; i++)
        {
            stage.Until(() => stage.Player.nextButtonObj!.Shown);
            stage.Run(.1f);
            Assert.True(IsAt(part.targets[i]), $"stop {i}");
            // It tells the same stop again.
            if (i == 1)
            {
                stage.Player.Refresh();
                Assert.Equal(Lines[1], stage.Subtitle);
            }
            Next();
        }
        stage.Run(.2f);
        // After the four stops it has to be back at its starting place before the first question
        // is answered.
        Assert.True(IsAt(part.initPos!));
        // A wrong word for the hill neither moves it nor scores. The right one brings it to stop 0
        // within 1.7 seconds.
        Drag(Of(part.dragItemList, "in"), Of(part.slotItemList, "hill"));
        Assert.True(IsAt(part.initPos!) && part._score == 0);
        Drag(Of(part.dragItemList, "on"), Of(part.slotItemList, "hill"));
        stage.Run(1.7f);
        Assert.True(IsAt(part.targets[0]) && part._score == 100);
        Drag(Of(part.dragItemList, "in"), Of(part.slotItemList, "bridge"));
        stage.Run(.1f);
        Assert.True(IsAt(part.targets[0]), "a miss takes it back to the last answer");
    }

    [Fact]
    public void L03_V3_marks_two_places_and_takes_the_pairs_in_any_order()
    {
        var part = The<C4_L03_V3>("C4_L03_V3");
        Node cat = Of(part.dragItemList, "cat"), dog = Of(part.dragItemList, "dog"), on = Of(part.slotItemList, "on"), under = Of(part.slotItemList, "under");
        Assert.True(stage.Until(() => cat.Parent == on));
        // Gives the first line one card with two places, which is the case to be tested. Refresh
        // then tells the line again with the new answer.
        part.problems[0]._answer = "cat,on,under";
        stage.Until(() => stage.Player.nextButtonObj!.Shown);
        stage.Player.Refresh();
        // The marks come in turn: the cat alone, the first place 1.6 seconds later, and after
        // another 1.5 seconds the second place, when the first has gone out and the cat has moved
        // over.
        stage.Until(() => cat["right"].Shown);
        Assert.False(on["right"].Shown);
        stage.Run(1.6f);
        Assert.True(on["right"].Shown && !under["right"].Shown);
        stage.Run(1.5f);
        Assert.True(!on["right"].Shown && under["right"].Shown);
        Assert.Equal(under, cat.Parent);
        for (var i = 0; i < 3; i++) Next();
        Assert.Equal(Lines[3], stage.Subtitle);
        // Where the cat stands as question 3 begins. It has to be back there when question 4
        // comes, although it was dragged to another place meanwhile.
        var home = cat.Parent;
        // "on" is a place of this question, but not the dog's, so the drop is a miss. The pairs
        // are then laid dog first, to show that their order is free.
        Drag(dog, on);
        Assert.Equal(1, part._clickWrongCount);
        Drag(dog, under);
        Drag(cat, on);
        Assert.Equal((under, on), (dog.Parent, cat.Parent));
        stage.Run(.1f);
        // Under the place just one picture may be active, that of the animal which has come.
        Assert.Equal(["dog"], under["meets"].Children.Where(c => c.Active).Select(c => c.Name));
        stage.Run(3.7f);
        Assert.Equal((4, 100, home), (part.questionNum, part._score, cat.Parent));
    }

    [Fact]
    public void L03_V5_sends_Bear_under_the_table_and_he_comes_back()
    {
        var part = The<CardQuizPart>("C4_L03_V5");
        // The views are what is seen while Bear waits. A wrong answer leaves them shown; a right
        // one puts the page of the named place over them.
        var waits = part.Node["views"];
        stage.Until(() => part.canClick);
        stage.Tap(Of(part.cardTransList, "in the box"));
        Assert.True(waits.Shown, "a wrong place calls nobody");
        stage.Until(() => part.canClick);
        stage.Tap(Of(part.cardTransList, "on the table"));
        stage.Run(.2f);
        Assert.Equal((false, true, part.cards[1]._rightdescription), (waits.Shown, part.Node["pages"]["on the table"].Shown, stage.Subtitle));
        stage.Until(() => stage.Subtitle == Lines[1]);
        // The next question is already heard while Bear is still away; he has 1.1 seconds from its
        // first word to be back.
        stage.Run(1.1f);
        Assert.Equal((true, false), (waits.Shown, part.Node["pages"]["on the table"].Shown));
    }

    [Fact]
    public void L03_V7_leaves_the_ball_of_wool_at_the_picture_and_its_thread_at_the_word()
    {
        var part = The<C4_L03_V7>("C4_L03_V7");
        stage.Until(() => part.canClick);
        var (word, picture) = (Of(part.dragItemList, "on"), Of(part.slotItemList, "on"));
        // The ball is a child of the word card, yet it must end elsewhere than the card. So the
        // card's middle is noted before the drag, to prove that the card itself goes home.
        var (ball, home) = (word.Children.First(c => c.Name.StartsWith("wool", StringComparison.Ordinal)), word.Middle);
        Drag(word, picture);
        stage.Run(1);
        Assert.Equal(home, word.Middle);
        // The point tested is ten units beside the ball's own position, and it is turned into the
        // picture's coordinates because Holds is asked of the picture.
        Assert.True(picture.Holds(picture.FromWorld(ball.WorldPosition + new Vector2(0, 10))));
        // 21 points make a thread of 20 pieces.
        Assert.Equal(21, part.ui_Line!.Points.Count);
    }

    [Fact]
    public void L03_V8_gives_half_of_the_points_for_each_of_two_cards_and_helps_after_two_misses()
    {
        var part = The<C4_L03_V8>("C4_L03_V8");
        stage.Until(() => part.questionNum == 0 && part.canClick);
        Node Card(string name) => Of(part.dragItemList, name);
        Node Place(string name) => Of(part.slotItemList, name);
        // One question takes two cards, and each brings 50, so the score goes 50, 100 and the
        // question changes after the second.
        foreach (var (card, place, points) in new[] { ("ambulance", "hill", 50), ("ball", "basket", 100) })
        {
            Drag(Card(card), Place(place));
            Assert.True(stage.Until(() => part._score == points));
        }
        stage.Until(() => part.questionNum == 1);
        Assert.Single(part.Node["fallen"].Children, apple => apple.Active);
        // Looks at both sides of the change: question 4 still has the first set of cards and
        // question 5 the second, never both. NextQuestion counts up by one, hence question - 1.
        foreach (var (question, later) in new[] { (4, false), (5, true) })
        {
            part.questionNum = question - 1;
            part.NextQuestion();
            Assert.Equal((!later, later), (part.drag_1!.Active, part.drag_2!.Active));
        }
        part.questionNum = 7;
        part.NextQuestion();
        stage.Until(() => part.canClick);
        // The second miss brings the duck over the tree; the third one leads on.
        for (var miss = 0; miss < 3; miss++)
        {
            // Checked before each miss: after none and after one the duck isn't there, after two
            // it is, and the question is still 8.
            Assert.Equal((8, miss > 1), (part.questionNum, Card("duck").Parent == Place("tree")));
            Drag(Card("mouse"), Place("basket"));
            stage.Run(.6f);
        }
        stage.Run(.2f);
        // Three misses lead on without points, so the score stays at the 100 of the first
        // question. The duck that helped must have left the tree, too.
        Assert.Equal((9, 100), (part.questionNum, part._score));
        Assert.NotEqual(Place("tree"), Card("duck").Parent);
        stage.Until(() => part.canClick);
        // Question 9 again takes two cards at 50 each: 150 after the plane, 200 after the mouse.
        Drag(Card("plane"), Place("basket top"));
        stage.Run(.6f);
        Assert.Equal(150, part._score);
        Drag(Card("mouse"), Place("basket"));
        Assert.True(stage.Until(() => part._score == 200));
    }

    [Fact]
    public void L14_V3_lets_every_mouse_that_is_found_run_away()
    {
        var part = The<C4_L14_V3>("C4_L14_V3");
        for (var page = 0; page < 3; page++) Next();
        stage.Until(() => part.isCanClick);
        stage.Tap("next to the mirror");
        stage.Run(.2f);
        // The tap shows the first of the leaving mice and no other yet.
        Assert.True(part.leaving[0].Shown && !part.leaving[1].Shown);
        var runner = part.leaving[0][0];
        var from = runner.Position;
        stage.Run(.5f);
        // More than 100 units in half a second: it is really running, not just shown.
        Assert.True(Vector2.Distance(from, runner.Position) > 100);
    }

    [Fact]
    public void L14_V6_asks_in_another_room_each_time()
    {
        var part = The<CardQuizPart>("C4_L14_V6");
        foreach (var (question, room) in new[] { "chair mirror sofa window", "chair door mirror window", "chair cheese window" }.Index())
        {
            stage.Until(() => part.canClick && part.questionNum == question);
            stage.Frame();
            var answers = part.cardTransList.Where(c => c.Shown).ToArray();
            // The names are sorted before they are joined, so the expected rooms are written in
            // alphabetical order and the order of the cards plays no part.
            Assert.Equal(room, string.Join(' ', answers.Select(c => c.Name).Order()));
            // Searched among the shown cards only, since another room may hold a card with the
            // same identifier.
            var answer = Of(answers, part.problems[question]._answer);
            stage.Tap(answer);
            stage.Run(1.1f);
            Assert.True(answer["found"].Shown);
        }
    }

    [Fact]
    public void L04_V2_lets_Fox_walk_from_house_to_house_first()
    {
        var part = The<C4_L04_V2>("C4_L04_V2");
        for (var i = 0; i < 3; i++)
        {
            // While the houses are told, the question number goes up as Fox arrives: at number 1
            // he is at house 0. Only the horizontal distance counts, up to 12 units.
            stage.Until(() => part.questionNum == i + 1);
            Assert.InRange(part.henry!.WorldPosition.X - part.t_targets[i].WorldPosition.X, -12, 12);
        }
        stage.Until(() => part.canClick);
        Assert.Equal((3, Lines[3]), (part.questionNum, stage.Subtitle));
        var (parcel, house) = (Of(part.dragItemList, "parcel"), Of(part.slotItemList, "32"));
        Drag(parcel, house);
        // The parcel ends in the hands at the house and not on the place itself, which is where it
        // was dropped.
        Assert.Equal(house["hands"], parcel.Parent);
    }

    [Theory]
    [InlineData("C4_L04_V3", 5)]
    [InlineData("C4_L04_V8", 5)]
    [InlineData("C4_L07_V5", 19)]
    public void Other_cards_come_later(string key, int from)
    {
        var part = The<QuizPart>(key);
        stage.Until(() => part.canClick);
        // The scripts name their two sets of cards differently. A script missing from this switch
        // would give two nulls, and the check below would throw.
        var (first, second) = part switch { C4_L04_V3 p => (p.sc_1, p.sc_2), C4_L04_V8 p => (p.obj_1, p.obj_2), C4_L07_V5 p => (p.obj_1, p.obj_2), _ => default };
        // Tests the last question with the old set, the first with the new one, and the one after,
        // to see that the new set stays.
        foreach (var question in new[] { from - 1, from, from + 1 })
        {
            part.questionNum = question - 1;
            part.NextQuestion();
            Assert.Equal((question < from, question >= from), (first!.Active, second!.Active));
        }
    }

    [Fact]
    public void L04_V4_counts_in_fives_and_waits_for_all_of_them()
    {
        var part = The<C4_L04_V4>("C4_L04_V4");
        Next();
        Next();
        // Any order will do, and the second 5 counts for nothing. Number n is at index n - 1. As
        // 30 is still missing, the section must not change.
        foreach (var number in new[] { 10, 5, 5, 15, 20, 25 }) stage.Tap(part.numTrans[number - 1]);
        stage.Run(1.2f);
        Assert.Equal(2, part.sectionNo);
        // Index 29 is the number 30, the last of the fives; it leads on to section 3 and all marks
        // go out.
        stage.Tap(part.numTrans[29]);
        stage.Run(1.1f);
        Assert.Equal(3, part.sectionNo);
        Assert.DoesNotContain(part.numTrans, n => n["right"].Shown);
        // A line without numbers puts them out as well.
        part.numTrans[4]["right"].Show();
        // An empty answer names no number. The mark set by hand shows that such a line clears old
        // marks as well, instead of leaving them alone.
        part.problems[3]._answer = "";
        part.PlayContent(3);
        Assert.False(part.numTrans[4]["right"].Shown);
    }

    [Theory]
    [InlineData("pip", "panda")]
    [InlineData("panda", "pip")]
    public void L06_V4_sends_the_cake_from_Pip_to_Panda(string first, string second)
    {
        var part = The<C4_L06_V4>("C4_L06_V4");
        Next();
        Next();
        stage.Run(.2f);
        // Tapping the same friend twice must not make a pair, so secondObj stays null until the
        // other one is tapped.
        stage.Tap("friends/" + first);
        stage.Tap("friends/" + first);
        Assert.Null(part.secondObj);
        stage.Tap("friends/" + second);
        // The cake is taken from Pip in both cases, which proves that it flies from Pip to Panda
        // whoever was tapped first.
        var cake = stage["friends/pip"][1]["obj"];
        Assert.True(cake.Shown);
        stage.Run(2.05f);
        Assert.True(Vector2.Distance(cake.WorldPosition, stage["friends/panda"].WorldPosition) < 30);
        // The cake has arrived, but the answer isn't counted yet. That happens in the next 1.1
        // seconds, when the cake is hidden.
        Assert.Equal(0, part.answerNum);
        stage.Run(1.1f);
        Assert.True(!cake.Shown && part.answerNum == 1);
    }

    [Fact]
    public void L06_V7_opens_the_parcel_that_was_named()
    {
        var part = The<C4_L06_V7>("C4_L06_V7");
        Assert.Equal(part.initStr, stage.Subtitle);
        stage.Until(() => part.canClick);
        stage.Tap(Of(part.cardTransList, "ball"));
        // A wrong card opens no parcel. The right one opens exactly one, and its name is compared
        // too, as any single open parcel would pass otherwise.
        Assert.DoesNotContain(part.answer_list, p => p.Shown);
        stage.Tap(Of(part.cardTransList, "hat"));
        Assert.Equal("hat", Assert.Single(part.answer_list, p => p.Shown).Name);
    }

    [Fact]
    public void L06_V8_wants_three_taps_and_then_drags()
    {
        var part = The<C4_L06_V8>("C4_L06_V8");
        foreach (var answer in new[] { "cake", "candle", "balloon" })
        {
            stage.Until(() => part.canClick);
            // During the three tapped questions there is nowhere to drop a card; the places become
            // active with question 3.
            Assert.DoesNotContain(part.slotItemList, s => s.Active);
            stage.Tap(Of(part.dragItemList, answer));
            stage.Run(3.1f);
        }
        Assert.Equal((3, 300), (part.questionNum, part._score));
        Assert.All(part.slotItemList, s => Assert.True(s.Active));
        // The right card for this question, but only tapped: from here on a tap brings nothing and
        // the score waits for the drag.
        stage.Tap(Of(part.dragItemList, "ball"));
        stage.Run(.6f);
        Assert.Equal(300, part._score);
        Drag(Of(part.dragItemList, "ball"), Of(part.slotItemList, "fox"));
        stage.Run(.6f);
        Assert.Equal(400, part._score);
    }

    [Fact]
    public void L07_V2_looks_sleepier_with_every_ten()
    {
        var part = The<C4_L07_V2>("C4_L07_V2");
        for (var i = 0; i < 5; i++)
        {
            stage.Until(() => stage.Player.nextButtonObj!.Shown);
            // The sprite's name ends with the number of pages turned so far: 0 on the first page
            // and 5 after the last.
            Assert.Equal($"zarir in bed {i}", part.zarir_img!.Sprite!.Name);
            Next();
        }
        Assert.Equal("zarir in bed 5", part.zarir_img!.Sprite!.Name);
        // Who is found goes to him and stays there.
        foreach (var number in new[] { "80", "60" })
        {
            stage.Until(() => part.isCanClick);
            stage.Tap(number);
            stage.Run(2);
            // Whoever was found has moved to the left, beyond -550, and sleeps there. The first is
            // not checked again after the second has come.
            Assert.Equal((true, true), (stage[number].Position.X < -550, stage[number]["asleep"].Shown));
        }
    }

    [Fact]
    public void L07_V8_sends_a_sheep_over_the_fence_and_takes_the_card()
    {
        var part = The<C4_L07_V8>("C4_L07_V8");
        foreach (var (i, number) in new[] { "70", "16" }.Index())
        {
            stage.Until(() => part.canClick && part.questionNum == i);
            var (sheep, card) = (part.b_anim!.Node[$"sheep {i}"], Of(part.cardTransList, number));
            stage.Tap(card);
            stage.Run(2.9f);
            // At 2.9 seconds the sheep is over the fence and the card still shown; at 3.1 the card
            // is gone. The two checks enclose the moment at which it is taken.
            Assert.True(sheep.Position.X > 400 && card.Shown, $"sheep {i} at {sheep.Position.X}");
            stage.Run(.2f);
            Assert.False(card.Shown);
        }
    }

    [Fact]
    public void L10_V8_brings_Pip_into_the_wagon_of_her_day()
    {
        var part = The<C4_L10_V8>("C4_L10_V8");
        bool IsIn(int wagon) => part.slotItemList[wagon]["right"].Shown;
        foreach (var (i, day) in new[] { "Monday", "Tuesday" }.Index())
        {
            // Waits for the question itself to be heard, not just for its number, before the day
            // is dragged.
            stage.Until(() => part.questionNum == i && stage.Subtitle == part.problems[i]._questionText);
            stage.Run(1);
            Drag(Of(part.dragItemList, day), part.slotItemList[i]);
            stage.Run(1.5f);
        }
        // Pip's mark stays in the first wagon when the second is reached, and the third, not yet
        // asked for, has none.
        Assert.Equal((true, true, false, 200), (IsIn(0), IsIn(1), IsIn(2), part._score));
    }

    // Balloons.

    [Theory]
    [InlineData("C4_L04_V7", "12 23 29 31 33 44 45 47 48", "Twelve,Twenty-three,Twenty-nine,Thirty-one,Thirty-three,Forty-four,Forty-five,Forty-seven,Forty-eight")]
    [InlineData("C4_L08_V7", "45 53 69 71 83 94 55 67 78", "Forty-Five,Fifty-Three,Sixty-Nine,Seventy-One,Eighty-Three,Ninety-Four,Fifty-Five,Sixty-Seven,Seventy-eight")]
    public void Nine_numbers_are_called_out_and_the_game_is_won(string key, string numbers, string words)
    {
        var game = The<NumberGame>(key);
        stage.Frame();
        // Numbers and words are paired by position, so both lists need the same order; Zip would
        // silently drop what is too many in one of them.
        foreach (var (i, (number, word)) in numbers.Split(' ').Zip(words.Split(',')).Index())
        {
            Assert.Equal($"SHOOT #{word}", game.aimValtxt!.Text);
            Assert.Equal($"Pop number {word.ToLowerInvariant()}!", stage.Subtitle);
            // Others may fall as well, but the wanted number must be among them, or the round
            // couldn't be won.
            Assert.Contains(game.Node.Children, c => c.Name == "enemy" && c.Below<Label>()!.Text == number);
            // A wrong number in the first round must not move the aim on, or the next round
            // wouldn't find its own word.
            if (i == 0) game.CheckScore("48");
            // The banner with the number has to be gone after about two seconds. The hit comes
            // after that.
            stage.Run(2.05f);
            Assert.False(game.aimValtxt.Node.Shown);
            game.CheckScore(number);
        }
        Assert.Equal((4600, "4600", true), (game.score, game.scoreval!.Text, game.Congrat!.Shown));
        // What still falls can't spoil it.
        for (var i = 0; i < 5; i++) game.CheckHealth();
        Assert.False(game.gameOver!.Shown);
        stage.Player.Next();
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void Who_gets_wet_four_times_tries_the_same_number_again()
    {
        var game = The<NumberGame>("C4_L04_V7");
        stage.Frame();
        // One hit first, so that the aim is at 23 and "the same number" can be told from a start
        // at 12.
        game.CheckScore("12");
        // Three hearts are lost one by one while the game goes on. With none left, the fourth drop
        // ends it.
        foreach (var left in new[] { 2, 1, 0 })
        {
            game.CheckHealth();
            Assert.Equal((left, false), (game.healthObjs.Count(h => h.Shown), game.gameOver!.Shown));
        }
        game.CheckHealth();
        Assert.True(game.gameOver!.Shown && !game.controls!.Shown && stage.Player.nextButtonObj!.Shown);
        stage.Tap("game over/again");
        // The score and hearts begin anew, but the aim stays at 23.
        Assert.Equal((0, 3, "23"), (game.score, game.healthObjs.Count(h => h.Shown), game.aimnum));
        Assert.True(!game.gameOver.Shown && game.controls.Shown && !stage.Player.nextButtonObj.Shown);
        // A balloon every two seconds, and the first one is the right one.
        int Balloons() => game.Node.Children.Count(c => c.Name == "enemy");
        // Balloons from before the end may still be there, so the new ones are counted as a
        // difference: two in 4.1 seconds.
        var before = Balloons();
        Assert.Equal("23", game.Node.Children.Last(c => c.Name == "enemy").Below<Label>()!.Text);
        stage.Run(4.1f);
        Assert.Equal(before + 2, Balloons());
    }

    [Fact]
    public void One_ball_flies_at_a_time_and_pops_what_it_meets()
    {
        var game = The<NumberGame>("C4_L04_V7");
        stage.Run(.2f);
        stage.Tap("throw");
        stage.Tap("throw");
        // The second tap comes while the first ball is flying and must not throw another.
        Assert.Single(game.Node.Children, c => c.Name == "pbullet");
        stage.Run(.8f);
        Assert.Equal((500, 1), (game.score, game.aimidx));
        // Holding the button for a second moves the thrower 440 to 500 units. Held for three more,
        // it must stop at the left edge, between -860 and -850.
        var x = game.player!.Position.X;
        stage.World.PointerDown(stage["left"].Middle);
        stage.Run(1);
        stage.World.PointerUp(stage["left"].Middle);
        Assert.InRange(x - game.player.Position.X, 440, 500);
        stage.World.PointerDown(stage["left"].Middle);
        stage.Run(3);
        Assert.InRange(game.player.Position.X, -860, -850);
    }

    // Scripts whose scenes are those of later lessons.

    static readonly (string, Sprite)[] fruit = [("a", "🍎"), ("b", "🍌"), ("c", "🍇")];

    /// <summary>
    /// The pause is what passes after the first second until the opening is spoken; hasRefresh
    /// tells whether it can be heard again.
    /// </summary>
    [Theory]
    [InlineData(typeof(C4_L13_V8), 1.5f, false)]
    [InlineData(typeof(C4_L15_V8), 5.5f, true)]
    [InlineData(typeof(C4_L17_V5), 5.5f, true)]
    public void A_closing_quiz_says_first_what_is_to_be_done(Type script, float pause, bool hasRefresh)
    {
        var part = Alone<OpenedQuiz>(() =>
        {
            // The script is known only as a Type here, so it is created by reflection and needs a
            // constructor without parameters.
            var quiz = (OpenedQuiz)Activator.CreateInstance(script)!;
            // The opening line and its clip have different names in the three base types.
            // Whichever the script derives from is filled.
            if (quiz is OpenedByClip clip) (clip.initStr, clip.initClip) = ("Listen!", Spoken("Listen!"));
            if (quiz is OpenedBy_Clip other) (other.init_str, other.init_clip) = ("Listen!", Spoken("Listen!"));
            if (quiz is OpenedByAudio audio) (audio.initStr, audio.initAudio) = ("Listen!", Spoken("Listen!"));
            return Closing(FindSeveral(quiz, fruit, ("a?", "a"), ("b?", "b")));
        });
        // A second passes before every card quiz.
        Here.Run(1 + pause - .1f);
        Assert.Equal("", Here.Subtitle);
        Here.Run(.2f);
        Assert.Equal(("Listen!", hasRefresh), (Here.Subtitle, Here.Player.refreshButtonObj!.Shown));
        // Repeating the opening must not skip or double anything: the first question still
        // follows, as number 0.
        Here.Player.Refresh();
        Here.Until(() => part.canClick);
        Assert.Equal(("a?", 0), (Here.Subtitle, part.questionNum));
        Here.Tap(part.cardTransList[0]);
        Here.Run(3.2f);
        Assert.Equal((1, part is C4_L18_V5), (part.questionNum, part.cardTransList[0]["right"].Shown));
    }

    [Fact]
    public void L19_V7_counts_each_card_once()
    {
        // Two cards share the identifier "star", and answerCount wants 2 of them, so the cards are
        // told apart below by index and not by name.
        var part = Alone<C4_L19_V7>(() => FindSeveral(new C4_L19_V7 { countStrs = ["One!", "Two!"], countClips = Spoken(["One!", "Two!"]), answerCount = [2, 1], initStr = "Count!" }, [("star", "⭐"), ("star", "⭐"), ("moon", "🌙")], ("Stars?", "star"), ("Moons?", "moon")));
        Here.Until(() => part.canClick);
        // The second tap on card 0 leaves the count at 1 and the line at "One!"; the other star
        // makes it 2.
        foreach (var (card, count, line) in new[] { (0, 1, "One!"), (0, 1, "One!"), (1, 2, "Two!") })
        {
            Here.Tap(part.cardTransList[card]);
            // The last star completes the question, after which taps may not be allowed at once.
            // The score ends the wait in that case.
            Here.Until(() => part.canClick || part._score > 0, 6);
            Assert.Equal((count, line), (part.currentCount, Here.Subtitle));
        }
        Here.Until(() => part.questionNum == 1);
        // The 100 points are for the whole question, not for each star, and the count and marks
        // are cleared for the moon.
        Assert.Equal((100, 0), (part._score, part.currentCount));
        Assert.DoesNotContain(part.cardTransList, c => c["right"].Shown);
    }

    [Fact]
    public void L12_V7_drops_a_wave_every_nine_seconds()
    {
        Word[] things = [new("cup", "☕", "", "Catch the cup!"), new("book", "📕", "", "Catch the book!"), new("ball", "⚽", "", "Catch the ball!")];
        var game = Alone<C4_L12_V7>(() => Catch(things, new C4_L12_V7()));
        Here.Run(.1f);
        // The first wave comes at once with all three things, and the book is asked for first.
        Assert.Equal(("Catch the book!", 3), (Here.Subtitle, game.obj_parent!.Children.Count));
        var ball = game.obj_parent["ball"];
        // A wrong thing gets its mark and the question stays.
        game.OnCardClick(ball);
        Assert.True(ball["wrong"].Active && game.questionNum == 0);
        game.OnCardClick(game.obj_parent["book"]);
        // The next one is caught in the next wave.
        game.OnCardClick(game.obj_parent["cup"]);
        Assert.Equal(1, game.questionNum);
        // Nine seconds later the second wave asks for the cup, with two things instead of three.
        Here.Run(9);
        Assert.Equal(("Catch the cup!", 2), (Here.Subtitle, game.obj_parent.Children.Count));
        // Puts the wanted thing where the next frame has to end the game, without waiting for its
        // fall.
        game.selObj!.WorldPosition = new(900, -101);
        Here.Frame();
        Assert.True(game.gameOver!.Shown);
        // The ground ends the game, too, and no other wave comes.
        game.OnClickReplay();
        Here.Frame();
        Assert.True(Here.Until(() => game.gameOver.Shown, 30));
        Assert.True(Here.Until(() => game.obj_parent.Children.Count == 0, 5));
        // Ten seconds without a new thing are longer than the nine between two waves, so the waves
        // have really stopped.
        Assert.False(Here.Until(() => game.obj_parent.Children.Count > 0, 10));
        game.OnClickReplay();
        Here.Frame();
        // Replay starts from the first question again, with all three things, not from where the
        // game was lost.
        Assert.Equal((0, "Catch the book!", false), (game.questionNum, Here.Subtitle, game.gameOver.Shown));
        Assert.Equal(3, game.obj_parent.Children.Count);
    }

    [Fact]
    public void L15_V4_tells_four_lines_in_six_seconds()
    {
        // The scene has one blank line without a clip, so the four lines below can't come from its
        // contentList.
        Alone<C4_L15_V4>(() => Scene(new C4_L15_V4 { contentList = [" "], clipList = [null] }, Page(Place.Bedroom)));
        // The quarter second keeps the checks clear of the moments of change: they fall at .25,
        // 1.25, 4.25 and 6.25 seconds.
        Here.Run(.25f);
        foreach (var (line, seconds) in new[] { ("Kill it.", 1), ("Okay. Don't Move", 3), ("Is it dead?", 2), ("Yes, it is dead.", 1) })
        {
            Assert.Equal(line, Here.Subtitle);
            Here.Run(seconds);
        }
    }
}
