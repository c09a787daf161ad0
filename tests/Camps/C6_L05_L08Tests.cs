/*
 * Plays the scripts of lessons 5 to 8 of camp 6 and, on stages of its own, the building blocks
 * that tell steps, share a clip and move things. The script tests open a part, wait with Until or
 * Says, and answer by Tap or Put. The last three tests use Steps to build a small scene from data
 * given in the test, so that lines, clips and delays are known exactly. These run on their own
 * stage, not on the inherited one.
 */
using Kestova.Camps;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>The scripts of lessons 5 to 8 of camp 6, and what they share with later ones.</summary>
public class C6_L05_L08Tests : ScriptTests
{
    /// <summary>
    /// Looks up both nodes by name when it is called, so a card that has moved is taken from where
    /// it lies now.
    /// </summary>
    void Put(string card, string place) => stage.Drag(stage[card].Middle, stage[place].Middle);

    /// <summary>
    /// Lets time run until the line is the subtitle, for at most atMost seconds, and returns false
    /// if it never came. It doesn't fail by itself, so the result has to be asserted.
    /// </summary>
    bool Says(string? line, float atMost = 20) => stage.Until(() => stage.Subtitle == line, atMost);

    [Fact]
    public void L05_V8_brings_the_words_of_a_sentence_one_after_the_other_and_shows_what_is_said_then()
    {
        var part = Open<C6_L05_V8>("C6_L05_V8");
        Assert.True(stage.Until(() => part.questionNum == 0 && part.canClick));
        // Asks whether some board of that name is visible, so hidden boards with the same word
        // don't disturb the answer.
        bool IsThere(string word) => part.cardTransList.Any(board => board.Name == word && board.Shown);
        Assert.False(IsThere("are"));
        foreach (var word in new[] { "These boots", "are", "too big" })
        {
            // The next word must appear within 2 seconds of the tap on the one before. "are" was
            // checked to be missing at the start.
            Assert.True(stage.Until(() => IsThere(word), 2));
            stage.Tap(word);
        }
        Assert.True(Says(part.rightText[0]));
        Assert.True(part.picturePanel![0].Child("then")!.Shown);
    }

    [Fact]
    public void L06_V3_the_quiz_begins_behind_the_last_section_and_previous_leads_back_before()
    {
        var part = Open<C6_L06_V3>("C6_L06_V3");
        Pages(1);
        stage.Until(() => stage.Player.nextButtonObj!.Shown);
        Assert.Equal((false, true), (Root[0].Shown, Root[1].Shown));
        stage.Player.Previous();
        Assert.Equal((true, false), (Root[0].Shown, Root[1].Shown));
        // Previous has led back to the first section, so these six pages pass the second one again
        // before the quiz begins.
        Pages(6);
        Assert.True(Says(part.problems[0]._questionText));
        Assert.Equal((0, true, false), (part.questionNum, Root["button_group"].Shown, stage.Player.nextButtonObj!.Shown));
    }

    [Fact]
    public void L06_V4_a_second_drop_during_the_reply_counts_nothing_and_the_fifth_question_has_a_page_of_its_own()
    {
        var part = Open<C6_L06_V4>("C6_L06_V4");
        foreach (var (question, (sign, place)) in new[] { ("open", "baker's door"), ("closed", "toy shop"), ("full", "tree"), ("empty", "fountain") }.Index())
        {
            Assert.True(stage.Until(() => part.questionNum == question && part.canClick));
            Assert.Equal((true, false), (Root[0].Shown, Root[1].Shown));
            // The next signs come.
            stage.Run(.2f);
            // The first drop answers and the second falls into the reply. The score of 400 after
            // four questions shows that the repeated drops neither add nor cost anything.
            Put(sign, place);
            stage.Run(.2f);
            Put(sign, place);
            Assert.True(stage[place]["right"].Shown);
        }
        Assert.True(stage.Until(() => part.questionNum == 4));
        Assert.Equal((400, false, true), (part._score, Root[0].Shown, Root[1].Shown));
    }

    [Fact]
    public void L06_V5_covers_the_words_when_they_are_told_again_and_uncovers_what_is_found()
    {
        var part = Open<C6_L06_V5>("C6_L06_V5");
        Pages(7);
        // At this point the telling has begun again: the fridge is already covered and the cups
        // aren't yet. Five more pages lead to the quiz.
        Assert.Equal((true, false), (stage["fridge"]["textback"].Shown, stage["cups"]["textback"].Shown));
        Pages(5);
        Assert.True(stage.Until(() => part.questionNum == 0 && part.canClick));
        Assert.Equal((false, true), (stage.Player.nextButtonObj!.Shown, stage["fridge"]["textback"].Shown));
        // The lens goes back to the whole kitchen first.
        stage.Run(.7f);
        stage.Tap("fridge");
        Assert.False(stage["fridge"]["textback"].Shown);
    }

    [Fact]
    public void L06_V7_words_are_heard_and_not_read_and_sentences_begin_with_is_or_are()
    {
        var part = Open<C6_L06_V7>("C6_L06_V7");
        Pages(6);
        foreach (var (question, word) in new[] { "noisy", "open", "full", "quiet", "closed", "empty" }.Index())
        {
            Assert.True(stage.Until(() => part.questionNum == question && part.canClick));
            // The word to be found must not stand in the subtitle, or the child could read the
            // answer instead of hearing it.
            Assert.DoesNotContain(word, stage.Subtitle);
            // The words change places with the question.
            stage.Run(.1f);
            // The way through the panel and its buttons makes sure that the button is tapped and
            // not another node with that word.
            stage.Tap(stage["word_panel"]["buttons"][word]);
        }
        Assert.True(stage.Until(() => part.nextquiz!.Shown));
        // The second quiz is a part of its own inside the first, with its own canClick, question
        // number and score.
        var next = part.nextquiz!.Get<C6_L06_V7_twocardpart>()!;
        stage.Until(() => next.canClick);
        Node Card(string word) => part.nextquiz![word];
        // Empty can't begin a sentence, so this is a mistake, and isfirstAnswer keeps note of it.
        stage.Tap(Card("empty"));
        Assert.False(next.isfirstAnswer);
        stage.Run(3);
        stage.Tap(Card("is"));
        // Tapping are after is costs nothing. The third tap completes the sentence, and the
        // question still brings its 100 points.
        stage.Tap(Card("are"));
        stage.Tap(Card("empty"));
        Assert.True(Says(next.problems[0]._extraQuestion));
        Assert.True(stage.Until(() => next.questionNum == 1));
        Assert.Equal(100, next._score);
    }

    [Fact]
    public void L07_V4_tells_what_is_left_and_ends_with_the_fourth_thing()
    {
        var part = Open<C6_L07_V4_Quiz>("C6_L07_V4");
        (string Thing, string Left)[] basket =
            [("kite", part.data[1].txt[0]), ("notebook", part.data[2].txt[0]), ("ice cream", part.data[3].txt[0]), ("balloon", "")];
        foreach (var (question, (thing, left)) in basket.Index())
        {
            Assert.True(stage.Until(() => part.questionNum == question && part.canClick));
            stage.Tap(Seen(thing));
            if (left != "") Assert.True(Says(left));
        }
        Assert.True(stage.Until(() => Ends == 1));
    }

    [Fact]
    public void L07_V8_tells_two_pages_by_itself_waits_for_the_whole_question_and_forgives_one_mistake()
    {
        var part = Open<C6_L07_V8>("C6_L07_V8");
        Assert.True(stage.Until(() => part.questionNum == 1));
        // Reads questionNum at every call, so the search is always in the panel of the current
        // question. The same name may give another node a moment later.
        Node Offer(string thing) => Root["ButtonPanel"][part.questionNum][thing];
        // The question isn't finished yet, so this tap must change neither number nor score.
        stage.Tap(Offer("crown"));
        stage.Run(1);
        Assert.Equal((1, 0), (part.questionNum, part._score));
        Assert.True(stage.Until(() => part.canClick));
        stage.Tap(Offer("boot"));
        stage.Run(.5f);
        // The first mistake leaves the question open and the part listening; the second one moves
        // on to question 2 without points.
        Assert.Equal((1, true), (part.questionNum, part.canClick));
        stage.Tap(Offer("boot"));
        stage.Run(.5f);
        Assert.Equal(2, part.questionNum);
        foreach (var thing in new[] { "ice cream", "coconut", "$15", "hats" })
        {
            Assert.True(stage.Until(() => part.canClick));
            stage.Tap(Offer(thing));
            stage.Run(.1f);
        }
        // Four answers from question 2 on would lead to 6. One page in between is told without a
        // tap, which makes it 7.
        Assert.True(stage.Until(() => part.questionNum == 7));
        Assert.Equal(400, part._score);
    }

    [Fact]
    public void L08_V4_stays_with_an_answer_until_the_child_goes_on()
    {
        var part = Open<C6_L08_V4>("C6_L08_V4");
        Asks(part, 0);
        stage.Tap("jam");
        Assert.Equal(part.cards[7]._wrongdescription, stage.Subtitle);
        stage.Tap("butter");
        Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown));
        Assert.Equal((0, 100), (part.questionNum, part._score));
        // Even after 5 seconds the part doesn't go on by itself. The points are already given, but
        // the number changes only with Next.
        stage.Run(5);
        stage.Player.Next();
        Assert.Equal((1, false, true), (part.questionNum, part.data[0].Shown, part.data[1].Shown));
    }

    [Fact]
    public void L08_V7_each_customer_wants_three_things_in_their_order()
    {
        var part = Open<introDrag3Answerpart>("C6_L08_V7");
        Pages(2);
        Assert.True(Says(part.contentList[2]));
        // The spoon is wanted second, so bringing it first counts nothing. The second given before
        // the next drop lets it return.
        Put("spoon", "place of spoon");
        Assert.Equal(0, part.answerNum);
        stage.Run(1);
        foreach (var thing in new[] { "honey", "spoon", "pillow" }) Put(thing, $"place of {thing}");
        Assert.Equal(3, part.answerNum);
        Assert.True(Says(part.contentList[3]));
        // The third thing completes the first customer, whose exercise is replaced by that of the
        // second.
        Assert.Equal((false, true), (stage.Player.CurrentPart!.Node["excercise"][0].Shown, stage.Player.CurrentPart.Node["excercise"][1].Shown));
    }

    /// <summary>
    /// Plays a script made by the caller on a new stage whose content holds nothing but this
    /// script. The four objects are given to the caller's function for use in its data and also
    /// become the children of the scene, so Node[2] is object 2. The caller has to go on with the
    /// returned stage.
    /// </summary>
    LessonStage Steps(Func<Node[], Part> script)
    {
        var own = new LessonStage(new BuiltInContent(new()
        {
            ["part"] = () =>
            {
                Node[] objects = [.. Enumerable.Range(0, 4).Select(i => Kit.Later(new Node($"object {i}")))];
                return Kit.Scene(script(objects), objects);
            },
        }));
        own.Services.Stays = true;
        own.Play("part");
        return own;
    }

    /// <summary>
    /// Makes one step with a single line and a clip of that same line, so text and sound have the
    /// same length.
    /// </summary>
    static IntrodataJ Told(Node thing, string line, bool isStory = false) =>
        new() { s_obj = thing, txt = [line], sound = [Kit.Spoken(line)], storyMode = isStory };

    [Fact]
    public void Steps_light_up_while_they_are_told_stories_go_on_alone_and_the_last_object_stays()
    {
        var own = Steps(objects => new Intro_C6_L11
        {
            Cdelay = 3,
            data = [Told(objects[0], "One."), Told(objects[1], "Two.", isStory: true), Told(objects[2], "Three."), Told(objects[3], "Never.")],
        });
        bool Lit(int step) => own.Player.CurrentPart!.Node[step].Shown;
        own.Frame();
        // One frame is enough for the first line and its object, but the button must wait until
        // the line is over.
        Assert.Equal(("One.", true, false), (own.Subtitle, Lit(0), own.Player.nextButtonObj!.Shown));
        Assert.True(own.Until(() => own.Player.nextButtonObj!.Shown));
        // A step's object is visible only while it is told; the last object, checked below, is the
        // exception.
        Assert.False(Lit(0));
        own.Player.Next();
        Assert.True(own.Until(() => own.Subtitle == "Three."));
        Assert.False(Lit(1));
        own.Until(() => own.Player.nextButtonObj!.Shown);
        own.Player.Next();
        own.Run(3);
        Assert.Equal(("Three.", true, false), (own.Subtitle, Lit(3), own.Player.nextButtonObj!.Shown));
    }

    [Fact]
    public void One_clip_for_several_lines_is_shared_even_if_nobody_says_how()
    {
        var clip = Kit.Spoken("The tins are red, and the jars are blue, and nobody knows why.");
        // Two lines and one clip, with no times given for the change. The first line must then
        // hold for the first half of the clip and the second for the rest.
        var own = Steps(objects => new C6_L08_V2
        {
            data = [new() { s_obj = objects[0], txt = ["The tins are red,", "and the jars are blue."], sound = [clip], onesound = true }],
        });
        // This head start puts the checks below just past the middle and just past the end of the
        // clip.
        own.Run(.2f);
        Assert.Equal("The tins are red,", own.Subtitle);
        own.Run(clip.Length / 2);
        Assert.Equal(("and the jars are blue.", false), (own.Subtitle, own.Player.nextButtonObj!.Shown));
        own.Run(clip.Length / 2);
        Assert.True(own.Player.nextButtonObj!.Shown);
    }

    [Fact]
    public void Things_come_and_move_in_their_own_time_and_begin_anew_when_they_are_shown_again()
    {
        Node[] Children(int count) => [.. Enumerable.Range(0, count).Select(i => Kit.Later(new Node($"{i}")))];
        var (row, walker, places) = (new Node("row"), new Node("walker"), Children(3));
        // The places lie at x = 0, 100 and 200, so a walker strictly between 101 and 199 is on its
        // second stretch.
        for (var i = 0; i < 3; i++) places[i].Position = new(i * 100, 0);
        row.With.Add([.. Children(3), new delayDisplay { waitTime = [1, 1, 1], audioStr = "Look!", audioWaitTime = .5f }]);
        walker.With.Add([.. Children(2), new Anim_SCRIPT { m_Position = places, m_PeriodTime = 1 }]);
        var own = Steps(objects => new C6_L08_V2 { data = [new() { s_obj = objects[0] }] });
        var scene = own.Player.CurrentPart!.Node;
        // The things join a scene that is already playing, and their own delays run from here.
        foreach (var node in places.Append(row).Append(walker)) scene.Add(node);
        // Joins the names of the active children, so "1" means that child 1 is there and the
        // others aren't.
        string Shown(Node parent) => string.Concat(parent.Children.Where(c => c.Active).Select(c => c.Name));
        // The second round must give the same results as the first, which it can only do if
        // showing the things again starts their clocks anew.
        for (var time = 0; time < 2; time++)
        {
            own.Run(1.2f);
            // With a wait of 1 second per child, 1.2 seconds fall into the time of child 1. The
            // line came at .5 and is still there.
            Assert.Equal(("1", "Look!"), (Shown(row), own.Subtitle));
            Assert.InRange(walker.LocalPosition.X, 101, 199);
            own.Run(3);
            Assert.Equal(("2", "0"), (Shown(row), Shown(walker)));
            row.Hide();
            walker.Hide();
            // The children are hidden by hand as well, so nothing left over from the first round
            // can pass for the result of the second.
            foreach (var child in row.Children.Concat(walker.Children)) child.Hide();
            row.Show();
            walker.Show();
        }
    }
}
