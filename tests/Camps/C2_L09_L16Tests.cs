/*
 * Plays lesson scripts on a test stage and checks what a child would see and hear. A test opens a
 * part by its key, lets time pass with stage.Run or waits for a condition with stage.Until, and
 * acts by taps, drags or page buttons. It then reads the part's own fields along with
 * stage.Subtitle and Ends. Input to a quiz mostly waits for canClick, often together with
 * questionNum, so that it meets the intended question. The stage, Open and Ends come from
 * ScriptTests, and many checks depend on how much time earlier lines have used up.
 */
using Kestova.Camps;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>What the scripts of camp 2, lessons 9 to 16, promise: waits, tables and subtitles.</summary>
public class C2_L09_L16Tests : ScriptTests
{
    [Fact]
    public void L09_V7_acts_out_what_is_right()
    {
        var quiz = Open<C2_L09_V7>("C2_L09_V7");
        Assert.True(stage.Until(() => quiz.canClick));
        foreach (var (word, frames) in new[] { ("fly", "owl flies"), ("run", "dog runs"), ("hop", "rabbit hops"), ("climb", "panda climbs") })
        {
            // A wrong card goes first, and the right one follows with no time between, so a miss
            // must not keep the quiz from taking the next tap.
            stage.Tap(quiz.cardTransList.First(card => card.Active && card.Name != word));
            stage.Tap(word);
            // Eight steps of .12 make .96 seconds. The name is read after each step and by its
            // beginning alone, so frames may change but must stay those of this word.
            for (var i = 0; i < 8; i++)
            {
                stage.Run(.12f);
                Assert.StartsWith(frames, quiz.char_Anim!.Node.Get<Picture>()!.Sprite!.Name);
            }
            Assert.False(quiz.GetCardTransform(quiz.cardTransList, word)!["outline"].Shown);
            Assert.True(stage.Until(() => !quiz.char_Anim!.Node.Active));
            Assert.True(stage.Until(() => quiz.canClick));
        }
    }

    [Fact]
    public void L09_V8_goes_out_into_the_garden_with_its_seventh_question()
    {
        var quiz = Open<C2_L09_V8>("C2_L09_V8");
        for (var question = 0; question < 10; question++)
        {
            // The drop node is part of the condition because the drag below finds its target by
            // name, and canClick alone doesn't show that it is there.
            Assert.True(stage.Until(() => quiz.canClick && quiz.questionNum == question && stage.Find(quiz.dropname) is not null));
            // Questions count from 0: 0 to 5 belong to the first panel, and 6, the seventh, opens
            // the second. The pair also makes sure that the two panels don't show together.
            Assert.Equal((question < 6, question >= 6), (quiz.panel_1!.Active, quiz.panel_2!.Active));
            stage.Drag(quiz.dragname, quiz.dropname);
        }
        Assert.True(stage.Until(() => stage.Services.QuizScores.Count > 0));
        // Ten right drags give one reported score of 1000; a second report would make the list
        // longer and fail.
        Assert.Equal([1000], stage.Services.QuizScores);
    }

    [Fact]
    public void L10_V4_rings_and_is_answered_a_moment_after_its_pages()
    {
        var part = Open<C2_L10_V4>("C2_L10_V4");
        // Reads Enabled and not IsPlaying, so a speaker that was switched on still counts once its
        // sound is over. That is why the question may still be "heard" beside the answer below.
        bool IsHeard(Node? source) => source!.Get<Speaker>()!.Enabled;
        stage.Run(1.6f);
        for (var page = 1; page <= 4; page++) stage.Player.Next();
        // The ring has a delay of its own: 1.7 seconds after the fourth Next it must still be off,
        // and the Until below then waits for it.
        stage.Run(1.7f);
        Assert.False(IsHeard(part.askTransform));
        Assert.True(stage.Until(() => IsHeard(part.askTransform)));
        stage.Player.Next();
        Assert.True(stage.Until(() => IsHeard(part.answerTransform)));
        Assert.True(IsHeard(part.askTransform));
        // No time passes between this step and the check, so going back has to switch off both
        // speakers at once.
        stage.Player.Previous();
        Assert.False(IsHeard(part.askTransform) || IsHeard(part.answerTransform));
        // Who leaves the page before it rings hears nothing late.
        stage.Player.Next();
        stage.Player.Previous();
        stage.Player.Previous();
        // The test went one page on and two back without a pause, so waits begun on the pages it
        // crossed could still be open. Three seconds give them time to show themselves.
        stage.Run(3);
        Assert.False(IsHeard(part.askTransform) || IsHeard(part.answerTransform));
    }

    [Fact]
    public void L10_V5_shows_the_next_friend_after_each_call()
    {
        var part = Open<C2_L10_V5>("C2_L10_V5");
        foreach (var (question, number) in part.problems.Select(p => p._answer).Index())
        {
            Assert.True(stage.Until(() => part.canClick && part.questionNum == question));
            // Kept before dialling, since the picture changes later and the checks below need the
            // friend who was called.
            var friend = part.img!.Sprite;
            // The answer is a string dialled digit by digit: "12" would press "key 1" and then
            // "key 2".
            foreach (var digit in number) stage.Tap($"key {digit}");
            // With the last digit the reply's text appears, but the friend must not change until
            // the reply's clip has ended.
            Assert.Equal((part._callResults[question].right_restxt, friend), (stage.Subtitle, part.img.Sprite));
            stage.Run(part._callResults[question].right_resAudio!.Length + .1f);
            // After the last question there may be no further sprite; ElementAtOrDefault then
            // gives null and the same friend is expected to stay.
            Assert.Equal(part.sprites.ElementAtOrDefault(question + 1) ?? friend, part.img.Sprite);
        }
        Assert.True(stage.Until(() => Ends == 1));
    }

    [Fact]
    public void L11_V3_lays_animals_on_the_pan_by_their_size()
    {
        var part = Open<C2_L11_V3>("C2_L11_V3");
        Assert.True(stage.Until(() => part.canClick));
        foreach (var (animal, kilos, height) in new[] { ("crab", "11 kg", 40), ("penguin", "14 kg", 40), ("big_fish", "18 kg", 100) })
        {
            stage.Drag(animal, "pan");
            stage.Run(.1f);
            // Position is measured from the parent, so the height means something only together
            // with the parent's name: the big fish lies at 100 above the pan's origin, the other
            // two at 40.
            Assert.Equal((kilos, new Vector2(0, height), "pan"), (part._weighValue!.Text, stage[animal].Position, stage[animal].Parent!.Name));
            Assert.True(stage.Until(() => part.canClick));
        }
    }

    [Fact]
    public void L11_V4_counts_every_crab_and_says_goodbye()
    {
        var part = Open<C2_11_V4>("C2_L11_V4");
        // A queue hands out each crab once, so a crab already in the tank isn't dragged again for
        // a later question.
        var crabs = new Queue<Node>(part.dragItemList.Where(c => c.Name.StartsWith("crab")));
        foreach (var (question, wanted) in new[] { 1, 2, 3, 2, 2 }.Index())
        {
            Assert.True(stage.Until(() => part.canClick && part.questionNum == question));
            // However quickly they come, each counts once, and no more than are wanted.
            for (var i = 0; i < wanted; i++) stage.Drag(crabs.Dequeue().Middle, stage["tank"].Middle);
            // One crab too many is offered and must not count. TryPeek leaves it in the queue for
            // the next question, and skips this step when no crab is left.
            if (crabs.TryPeek(out var next)) stage.Drag(next.Middle, stage["tank"].Middle);
            Assert.Equal(wanted, part.tmpNumber);
        }
        stage.Until(() => part.questionNum == 5);
        // The tank begins with 10, as the test below shows by going back to "10", and the
        // questions add 1 + 2 + 3 + 2 + 2 = 10, which makes 20.
        Assert.Equal((1000, "20"), (part._score, part.count!.Text));
        // Brackets the goodbye: no end 5.8 seconds after question 5 is reached, and one end at
        // 6.2.
        stage.Run(5.8f);
        Assert.Equal(0, Ends);
        stage.Run(.4f);
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L11_V4_has_crabs_enough_for_who_goes_back()
    {
        var part = Open<C2_11_V4>("C2_L11_V4");
        Assert.True(stage.Until(() => part.canClick && part.questionNum == 0));
        // Next counts the skipped question as filled: 10 + 1 = 11, then 11 + 2 = 13. Previous
        // takes the same numbers off again, and the label must follow without any time passing.
        foreach (var (press, inside) in new (Action, string)[] { (part.Next, "11"), (part.Next, "13"), (part.Previous, "11"), (part.Previous, "10") })
        {
            press();
            Assert.Equal(inside, part.count!.Text);
        }
    }

    [Fact]
    public void L12_V4_lets_the_shape_dance_and_keeps_the_marks()
    {
        var part = Open<C2_L12_V4>("C2_L12_V4");
        foreach (var (question, (things, shape)) in new[] { ("coin,clock", "circle"), ("window,picture", "square"), ("pizza,sign", "triangle"), ("red heart,chocolates", "heart"), ("letter,door", "rectangle") }.Index())
        {
            Assert.True(stage.Until(() => part.canClick && part.questionNum == question));
            foreach (var thing in things.Split(',')) stage.Tap(thing);
            stage.Run(1.6f);
            Assert.StartsWith($"happy {shape}", part.chanim!.Node.Get<Picture>()!.Sprite!.Name);
            Assert.Equal((true, part.sData[question].sDesc), (part.chanim.Node.Shown, stage.Subtitle));
            // Together with the 1.6 seconds above this is 2.4 seconds more than both clips last,
            // and the shape still dances. At 2.7 it must be gone.
            stage.Run(part.whatisit!.Length + part.sData[question].desc_audio!.Length + .8f);
            Assert.True(part.chanim.Node.Active && part.questionNum == question);
            stage.Run(.3f);
            Assert.False(part.chanim.Node.Active);
            // Marks of earlier questions stay, two for each: after the third question, index 2,
            // six cards carry one.
            Assert.Equal((question + 1) * 2, part.cardTransList.Count(card => card["right"].Active));
        }
        // Five questions give 500, so the score grows by question and not by tap, of which there
        // were ten.
        Assert.Equal((1, 500), (Ends, part._score));
    }

    [Fact]
    public void L12_V7_puts_a_tick_where_the_word_was()
    {
        var part = Open<C2_L12_V7>("C2_L12_V7");
        string[] right = ["triangle", "circle", "heart"];
        foreach (var shape in right)
        {
            // Max keeps the index at 0 or above while questionNum is still negative, where the
            // array access would throw.
            Assert.True(stage.Until(() => part.canClick && part.problems[Math.Max(0, part.questionNum)]._answer == shape));
            stage.Tap("rectangle");
            stage.Tap(shape);
        }
        // Cards lie in their own order, so they are sorted by their place in the expected list. A
        // wrongly ticked rectangle would get -1 from IndexOf, come first and fail the comparison.
        Assert.Equal(right, part.cardTransList.Where(c => c["right"].Active && !c["Text"].Active).Select(c => c.Name).OrderBy(n => Array.IndexOf(right, n)));
    }

    [Fact]
    public void L13_V3_sings_each_line_at_its_moment()
    {
        var part = Open<C2_L13_V3>("C2_L13_V3");
        // Seconds of the song already played, so that the waits can be worked out from times,
        // which count from its beginning.
        var at = 0f;
        foreach (var (i, time) in part.times.Index())
        {
            // Stops .1 before the line, and the run below ends .1 after it. With lines at 2 and 5
            // seconds, at is 2.1 after the first, and the next run is 5 - 2.1 - .1 = 2.8, ending
            // at 4.9.
            stage.Run(time - at - .1f);
            Assert.NotEqual(part.textList[i], stage.Subtitle);
            stage.Run(.2f);
            at = time + .1f;
            Assert.Equal((part.textList[i], 1), (stage.Subtitle, part.actionList.Count(a => a.Active)));
            Assert.True(part.actionList[i].Active);
            if (i != 1 || part.L_idx == 0) continue;
            // Stopped, and begun anew.
            part.Refresh();
            // The first Refresh stops the song and clears the line; the nine silent seconds show
            // that no waiting line comes through. The second begins from the start.
            Assert.Equal(("", false), (stage.Subtitle, part._audioSource.IsPlaying));
            stage.Run(9);
            Assert.Equal("", stage.Subtitle);
            part.Refresh();
            stage.Run(part.times[0] + .1f);
            Assert.Equal(part.textList[0], stage.Subtitle);
            // Brings the new run to times[1] + .1, the very moment held in at, so the loop can go
            // on as if nothing had been stopped.
            stage.Run(part.times[1] - part.times[0]);
        }
        // The loop ends .1 after the last line, so the end must come between 3.9 and 4.1 seconds
        // after that line.
        stage.Run(3.8f);
        Assert.Equal(0, Ends);
        stage.Run(.2f);
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L13_V5_acts_after_each_line_until_Grandpa_sleeps()
    {
        var part = Open<C2_L13_V5>("C2_L13_V5");
        // Waits for the next button, which stands for a page that has finished its line and its
        // act.
        void Told()
        {
            Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown));
        }

        var (mum, grandpa) = (part.objs[0], part.objs[^1]);
        var home = mum.WorldPosition;
        Told();
        Assert.Equal(mum.Get<C2_L13_V5_Move>()!.target!.WorldPosition, mum.WorldPosition);
        stage.Player.Next();
        Told();
        stage.Player.Previous();
        // Mum must be back where she began as soon as her page is opened again, before any time
        // passes, or her walk would start from its goal.
        Assert.Equal(home, mum.WorldPosition);
        stage.Player.Previous();
        Told();
        for (var i = 1; i < part.objs.Length; i++)
        {
            stage.Player.Next();
            // The last page isn't waited for, because the frames below are timed from its
            // beginning.
            if (i < part.objs.Length - 1) Told();
        }
        Assert.Equal("🐕", part.objs[4].Get<Picture>()!.Sprite!.Name);
        stage.Run(part.clips[^1]!.Length + .05f);
        // Grandpa's frames follow two seconds apart once the clip is over: frame 0 is looked for
        // at 2.05 seconds, frame 3 at 8.05. Comparing whole lists also makes sure that no two show
        // together.
        foreach (var frame in new[] { 0, 1, 2, 3 })
        {
            stage.Run(2);
            Assert.Equal([frame], Enumerable.Range(0, 4).Where(i => grandpa[i].Active));
        }
        stage.Run(.3f);
        Assert.True(grandpa.Get<C2_L13_V5_Grandfather>()!.endGrandObj!.Shown);
        Assert.Equal(0, Ends);
        stage.Run(1.8f);
        Assert.Equal(1, Ends);
    }

    /// <summary>
    /// The herb may go into either hole, so the test is played once for each, and the later checks
    /// follow the one chosen.
    /// </summary>
    [Theory, InlineData("here"), InlineData("there")]
    public void L14_V2_lets_the_herb_stay_where_it_was_planted(string hole)
    {
        var part = Open<C2_L14_V2>("C2_L14_V2");
        foreach (var (question, (plant, place)) in new[] { ("potato", "red"), ("onion", "blue"), ("herb", hole), ("corn", "yellow"), ("sunflower", "purple") }.Index())
        {
            Assert.True(stage.Until(() => part.canClick && part.questionNum == question));
            // Both holes are open during question 2, the herb's. From question 3 on the planted
            // herb is shown instead, at the mark of the hole that was used.
            Assert.Equal((question == 2, question > 2), (part.weedTarget1!.Active && part.weedTarget2!.Active, part.weedTransform!.Active));
            if (question > 2) Assert.Equal(stage[hole]["right"].WorldPosition, part.weedTransform.WorldPosition);
            var (card, target) = (Array.Find(part.dragItemList, i => i.Name == plant)!, Array.Find(part.slotItemList, s => s.Name == place)!);
            stage.Drag(card.Middle, target.Middle);
            if (question != 3) continue;
            // Who goes back finds the herb where it grows, and may plant once more.
            part.Previous();
            Assert.Equal((2, true, true), (part.questionNum, part.weedTransform.Active, stage["herb"].Shown));
            part.Next();
            stage.Drag(card.Middle, target.Middle);
        }
        Assert.True(stage.Until(() => Ends == 1));
    }

    [Fact]
    public void L14_V4_shows_two_ingredients_before_the_child_cooks()
    {
        var part = Open<C2_L14_V4>("C2_L14_V4");
        bool IsIn(string food) => part.items[0].sObj![food].Active;
        foreach (var (question, food) in new[] { (1, "potato"), (2, "onion") })
        {
            // A hidden next button means the part is still showing how it's done, and the child's
            // own drags must do nothing.
            Assert.True(stage.Until(() => part.questionNum == question && !stage.Player.nextButtonObj!.Shown));
            stage.Run(2);
            // Meanwhile nothing counts.
            stage.Drag("corn", "pot");
            Assert.True(part.questionNum == question && stage["corn"].Shown && !IsIn(food));
            Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown));
            Assert.True(IsIn(food));
            if (question == 1)
            {
                // Playing the page again has to take the potato out at once, or the child would
                // see it in the pot before it is put there.
                stage.Player.Refresh();
                Assert.False(IsIn(food));
                Assert.True(stage.Until(() => IsIn(food)));
            }
            stage.Player.Next();
        }
        // Questions 0 to 2 are passed over, as the child cooks from 3 on. The food is the answer's
        // first piece before a comma.
        foreach (var food in part.problems.Skip(3).Select(p => p._answer.Split(',')[0]))
        {
            Assert.True(stage.Until(() => part.canClick && part.dragname == food));
            stage.Drag(food, "pot");
            Assert.True(IsIn(food));
        }
        Assert.True(stage.Until(() => Ends == 1));
    }

    [Fact]
    public void L14_V7_serves_whoever_stands_first()
    {
        var part = Open<C2_L14_V7>("C2_L14_V7");
        // Numbers 1 to 20 fill indexes 0 to 19, and the letters A to Z fill 20 to 45.
        Assert.Equal("1 20 A Z", $"{part.cards[0]._identifier} {part.cards[19]._identifier} {part.cards[20]._identifier} {part.cards[45]._identifier}");
        var waiting = part.people!.Children.Select(p => p.Name).ToList();
        foreach (var (question, answer) in part.problems.Select(p => p._answer.Split(',')).Index())
        {
            Assert.True(stage.Until(() => part.canClick && part.questionNum == question));
            Node CardOf(string name) => part.GetCardTransform(part.cardTransList, name)!;
            // Neither the 1 nor the 2 is a twelve.
            foreach (var digit in answer[0].Where(_ => answer[0].Length > 1)) stage.Tap(CardOf($"{(digit == '0' ? '7' : digit)}"));
            Assert.False(part.isfirstAnswer);
            foreach (var name in answer) stage.Tap(CardOf(name));
            Assert.Equal("Here you are.", stage.Subtitle);
            stage.Run(part.hereyouare!.Length + .05f);
            Assert.Equal("Thank you!", stage.Subtitle);
            stage.Run(part.thanks[question]!.Length + .05f);
            // The guest served leaves from the front; comparing the whole list shows that the
            // others keep their order.
            waiting.RemoveAt(0);
            Assert.Equal(waiting, part.people.Children.Select(p => p.Name));
        }
    }

    [Fact]
    public void L15_V1_lets_the_weather_be_heard_after_its_line()
    {
        var part = Open<C2_L15_V1>("C2_L15_V1");
        bool IsHeard(int page) => part.Node[page].Get<Speaker>()!.IsPlaying;
        stage.Run(1.6f);
        // The two runs stop .3 before and .1 after the line's end, counted from the 1.6 seconds
        // above, so the weather must start in between.
        stage.Run(part.clipList[0]!.Length - .3f);
        Assert.False(IsHeard(0));
        stage.Run(.4f);
        Assert.True(IsHeard(0) && stage.Player.nextButtonObj!.Shown);
        // Who goes on early doesn't hear the page that is gone.
        stage.Player.Next();
        stage.Run(.3f);
        stage.Player.Next();
        // Long enough for the line of the page just left to have ended, which is when its weather
        // would have started.
        stage.Run(part.clipList[1]!.Length);
        Assert.False(IsHeard(1));
        Assert.True(stage.Until(() => IsHeard(2)));
    }

    [Theory, InlineData("C2_L15_V5"), InlineData("C2_L15_V7"), InlineData("C2_L16_V7")]
    public void Pictures_belong_to_their_questions(string key)
    {
        var part = Open<PicturedQuiz>(key);
        // A tutorial takes up question 0, so the child's answers begin at 1 while sprites keep the
        // same numbering.
        for (var question = part.isTutorial ? 1 : 0; question < part.problems.Length; question++)
        {
            Asks(part, question);
            Assert.Equal(part.sprites[question], part.img!.Sprite);
            stage.Tap(part.GetCardTransform(part.cardTransList, part.problems[question]._answer)!);
            Assert.Equal(part.sprites[question], part.img.Sprite);
        }
        Assert.True(stage.Until(() => Ends == 1));
        // There is one sprite more than there are problems: with five problems, sprites 0 to 4 go
        // with the questions and 5 is the closing picture.
        Assert.Equal(part.sprites[part.problems.Length], part.img!.Sprite);
    }

    [Fact]
    public void L16_V2_moves_the_sun_through_two_days()
    {
        var part = Open<C2_L16_V2>("C2_L16_V2");
        Node[] places = [part.morning!, part.lunch!, part.dinner!];
        stage.Run(1.6f);
        // Previous on the first page must change nothing, as the loop expects to begin at page 0.
        part.Previous();
        for (var page = 0; page < 6; page++)
        {
            // Pages 0 and 3 are mornings, where the sun must stand in place at once; on the others
            // it gets 1.1 seconds to travel. Page 4 gives 4 % 3 = 1, lunch on the second day.
            stage.Run(page % 3 == 0 ? 0 : 1.1f);
            Assert.Equal((places[page % 3].WorldPosition, page % 3 == 2 ? new Color(43, 96, 116) : new Color(96, 210, 254)), (part.sunObj!.WorldPosition, part.back!.Color));
            Assert.Equal([page], Enumerable.Range(0, 6).Where(i => Root[i].Shown));
            part.Next();
        }
        Assert.True(stage.Until(() => Ends == 1, 5));
        Assert.False(part.sunObj!.Shown);
    }

    [Fact]
    public void L16_V3_serves_two_dishes_to_each_guest()
    {
        var part = Open<C2_L16_V3>("C2_L16_V3");
        var guest = part.secondObj!;
        // Question 0 serves itself, egg before rice, with no input from the test. Both must be
        // cleared away when question 1 begins.
        Assert.True(stage.Until(() => guest["egg"].Active));
        Assert.False(guest["rice"].Active);
        Assert.True(stage.Until(() => guest["rice"].Active));
        Assert.True(stage.Until(() => part.canClick && part.questionNum == 1));
        Assert.False(guest["egg"].Active || guest["rice"].Active);
        // Index comes before Skip, so the numbers still match questionNum. An answer reads dish,
        // guest, dish.
        foreach (var (question, answer) in part.problems.Select(p => p._answer.Split(',')).Index().Skip(1))
        {
            Assert.True(stage.Until(() => part.canClick && part.questionNum == question));
            // Guest and dishes come with the question.
            stage.Run(.1f);
            var place = part.slotItemList.First(s => s.Name == answer[1]);
            foreach (var dish in new[] { answer[0], answer[2] })
            {
                // Checked before both drags, so the first dish alone earns nothing: in question 2
                // the score is 100 each time.
                Assert.Equal((question - 1) * 100, part._score);
                stage.Drag(part.dragItemList.First(d => d.Name == dish).Middle, place.Middle);
                Assert.True(place[dish].Active);
            }
        }
        Assert.True(stage.Until(() => Ends == 1));
        // Dishes stay where they were served. Children that bear no dish's name, such as marks,
        // are left out of the eight.
        Assert.Equal(8, part.slotItemList.Sum(s => s.Children.Count(c => c.Active && part.dragItemList.Any(d => d.Name == c.Name))));
    }

    [Fact]
    public void L16_V4_sings_after_its_pages_and_V5_takes_names_away()
    {
        var part = Open<C2_L16_V4>("C2_L16_V4");
        stage.Run(1.6f);
        for (var page = 0; page < 6; page++) part.Next();
        foreach (var (line, clip) in part.song_txt.Zip(part.songaudio))
        {
            Assert.Equal((line, 1), (stage.Subtitle, part.songtrans!.Children.Count(c => c.Active)));
            // The extra .02 puts the next check just inside the following line, and after the last
            // clip just past the song's end.
            stage.Run(clip!.Length + .02f);
        }
        Assert.Equal(0, Ends);
        stage.Run(2.1f);
        Assert.Equal(1, Ends);

        var names = Open<C2_L16_V5>("C2_L16_V5");
        Assert.True(stage.Until(() => names.canClick));
        var (food, place) = (names.dragItemList.First(d => d.Name == names.dragname), names.slotItemList.First(s => s.Name == names.dragname));
        stage.Drag(food.Middle, place.Middle);
        // A right drop empties the label in the first child of the place's parent and shows the
        // mark in its stead.
        Assert.Equal(("", true), (place.Parent![0].Get<Label>()!.Text, place["right1"].Shown));
    }
}
