/*
 * Plays parts of lessons 7 to 12 with wrong answers and taps out of order, to see that these
 * change nothing they shouldn't and that the right step leads on. Until lets the stage run until a
 * condition holds and fails with the current subtitle. Sees follows names down from Root and is
 * false when a step is missing or the last node isn't shown. Where a part has an introduction, its
 * pages must be turned before the question takes any tap.
 */
using Kestova.Camps;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>The scripts of lessons 7 to 12 of camp 10.</summary>
public class C10_L07_L12Tests : ScriptTests
{
    void Until(Func<bool> so, float atMost = 30) => Assert.True(stage.Until(so, atMost), $"still waits at \"{stage.Subtitle}\"");

    /// <summary>Is a child of the part to be seen?</summary>
    bool Sees(params string[] way) => way.Aggregate((Node?)Root, (node, name) => node?.Child(name)) is { Shown: true };

    [Fact]
    public void L07_V3_builds_an_answer_of_three_words_and_a_wrong_one_only_takes_a_moment()
    {
        var part = Open<C10_L07_V3>("C10_L07_V3");
        Until(() => part.curPage == 0 && part.canClick);
        var words = part.problems[0]._answer.Split(',');
        foreach (var (i, wrong) in new[] { "Cars", "won't", "swim." }.Index())
        {
            // The answer grows by one word each time and ends in " …" while words are missing:
            // after the first of three it is that word and the dots, after the third all three
            // without them.
            var (right, answer) = (words[i], string.Join(' ', words[..(i + 1)]) + (i < 2 ? " …" : ""));
            Node Card(string word) => part.cardTransList.First(c => c.Shown && c.Get<CardIdentifier>()!._identifier == word);
            stage.Tap(Card(wrong));
            // Straight after a wrong card the right one is ignored; 1.2 seconds later the same tap
            // counts.
            stage.Tap(Card(right));
            Assert.NotEqual(answer, part._proanswer!.Text);
            stage.Run(1.2f);
            stage.Tap(Card(right));
            Assert.Equal(answer, part._proanswer.Text);
        }
        Until(() => part.questionNum == 1);
        Assert.Equal((" …", 0, 0), (part._proanswer!.Text, part.curPage, part._score));
    }

    [Fact]
    public void L07_V8_shows_the_city_first_and_then_only_right_cards_lead_on()
    {
        var part = Open<C10_L7_V8>("C10_L07_V8");
        for (var section = 0; section < part.introNo; section++)
        {
            Until(() => stage.Player.nextButtonObj!.Shown);
            Assert.Equal(section, part.sectionNo);
            // Section 0 lights no detail, and each later one lights the detail before its own
            // number: section 2 lights detail 1.
            for (var detail = 0; detail < part.introNo - 1; detail++) Assert.Equal(detail == section - 1, part.Node["BG"][detail]["focus"].Active);
            stage.Player.Next();
        }
        foreach (var (wrong, right) in new[] { ("pizza", "apples"), ("Pip", "slide"), ("apples", "pizza"), ("slide", "Pip") })
        {
            Node Card(string name) => part.cardTransList.First(c => c.Get<CardIdentifier>()!._identifier == name);
            var now = part.sectionNo;
            // Six seconds without a next button show that waiting doesn't open a way past the
            // cards.
            stage.Run(6);
            Assert.False(stage.Player.nextButtonObj!.Shown);
            stage.Tap(Card(wrong));
            stage.Run(1);
            Assert.Equal(now, part.sectionNo);
            stage.Tap(Card(right));
            Until(() => part.sectionNo == now + 1);
        }
        Until(() => Ends == 1);
    }

    [Fact]
    public void L08_V8_sinks_with_the_ninth_wrong_letter_whatever_word_it_belongs_to()
    {
        var part = Open<C10_L08_V8>("C10_L08_V8");
        Until(() => part._questionNum == 0);
        void Tap(string letter) => stage.Tap(part.Node[part._questionNum]["letters"][letter]);
        void Miss(string letter)
        {
            Tap(letter);
            stage.Run(.5f);
        }
        for (var i = 0; i < 5; i++) Miss("a");
        foreach (var letter in "sew") Tap($"{letter}");
        Until(() => part._questionNum == 1);
        // Mistakes carry over from word to word: 5 here and 3 below make 8, and the ship holds
        // until the ninth.
        Assert.Equal(5, part._wrongCount);
        for (var i = 0; i < 3; i++) Miss("o");
        stage.Run(2);
        Assert.False(Sees("Ship", "buttons"));
        Tap("o");
        stage.Run(2);
        Assert.True(Sees("Ship", "buttons"));
        Assert.Equal(("You sank the ship! Please try again.", 9, 0), (stage.Subtitle, part._wrongCount, Ends));
    }

    [Fact]
    public void L09_V2_asks_until_the_right_friend_is_tapped_and_lights_whoever_speaks()
    {
        var part = Open<C10_L09_V2>("C10_L09_V2");
        for (var talk = 0; talk < part.talks.Length; talk++)
        {
            Until(() => stage.Player.nextButtonObj!.Shown);
            Assert.Equal([talk], part.talkItems.Index().Where(item => item.Item["right"].Active).Select(item => item.Index));
            stage.Player.Next();
        }
        stage.Run(.3f);
        stage.Tap(Seen(part.Node, "rabbit")!);
        Assert.Equal(part.problems[0]._replayText[0], stage.Subtitle);
        Until(() => part.canClick);
        Assert.Equal((part.problems[0]._questionText[0], 0), (stage.Subtitle, part.questionNum));
        stage.Tap(Seen(part.Node, "snail")!);
        Until(() => part.questionNum == 1, 2);

        // Goes depth first and skips inactive branches, so a friend of that name on a hidden page
        // isn't taken. A node without a "right" child is passed over as well, and null means that
        // none was found.
        static Node? Seen(Node node, string name) => !node.Active ? null : node.Name == name && node.Child("right") is not null ? node : node.Children.Select(child => Seen(child, name)).FirstOrDefault(found => found is not null);
    }

    [Fact]
    public void L09_V5_takes_each_of_several_right_answers()
    {
        foreach (var (button, isRight) in new[] { ("0", true), ("1", true), ("2", false) })
        {
            var part = Open<C10_L09_V5>("C10_L09_V5");
            // Two right answers are put in before the question is reached: buttons 0 and 1 both
            // lead on, while 2 leaves questionNum at 0.
            part.problems[0]._answer = "0,1";
            Pages(part.talks.Length);
            Until(() => part.canClick);
            stage.Tap(part.Node["ButtonPanel"][button]);
            Until(() => part.canClick);
            Assert.Equal(isRight ? 1 : 0, part.questionNum);
        }
    }

    [Fact]
    public void L09_V8_wants_the_opposite_of_the_word_that_was_taken()
    {
        var part = Open<C10_L09_V8>("C10_L09_V8");
        Pages(part.data.Length);
        var grid = part.Node["quiz"]["grid"];
        stage.Tap(grid["right"]["long"]);
        // The left side comes first: a tap on the right takes nothing while no word is chosen.
        Assert.Equal("", part._wordTapped);
        stage.Tap(grid["left"]["long"]);
        stage.Tap(grid["right"]["first"]);
        // The wrong partner leaves the word taken and the count at 9. The right partner of "long"
        // on the left is the cell that is also named "long" on the right.
        Assert.Equal(("long", 9), (part._wordTapped, part._wordCount));
        stage.Tap(grid["right"]["long"]);
        stage.Run(2.8f);
        Assert.True(Sees("quiz", "long"));
        stage.Run(.4f);
        Assert.False(Sees("quiz", "long"));
        Assert.Equal(("", 8), (part._wordTapped, part._wordCount));
    }

    [Fact]
    public void L10_V3_measures_again_after_a_wrong_number_and_counts_no_answer_twice()
    {
        var part = Open<C10_L10_V3>("C10_L10_V3");
        void Type(string number)
        {
            stage.Tap(part.Node["Inputs"][part._questionNum]["InputField"]);
            stage.World.TypeText(number);
            stage.Tap(part.Node["send"]);
        }

        stage.Run(3);
        Type("x");
        Assert.Equal(part._questionTexts[0], stage.Subtitle);
        // An x brings no verdict, so the question still stands. The field is emptied by hand so
        // that the 4 stands there alone.
        part.Node["Inputs"][0]["InputField"].Get<InputField>()!.Text = "";
        Type("4");
        Assert.Equal("Are you sure? Measure again.", stage.Subtitle);
        Until(() => stage.Subtitle == part._questionTexts[0]);
        Type("3");
        // A second send during the thanks must not count as an answer to the next question, so
        // questionNum is still 1 two seconds after the change.
        stage.Tap(part.Node["send"]);
        Assert.Equal("Thanks.", stage.Subtitle);
        Until(() => part._questionNum == 1);
        stage.Run(2);
        Assert.Equal((1, part._questionTexts[1]), (part._questionNum, stage.Subtitle));
    }

    [Fact]
    public void L11_V5_wants_the_hair_before_its_colour()
    {
        var part = Open<C10_L11_V5>("C10_L11_V5");
        Pages(3);
        var (hairs, colours) = (part.Node["Hairs"], part.Node["Colors"]);
        stage.Tap(colours["black"]);
        stage.Tap(hairs["wavy"]);
        // Black came too early and wavy is the wrong hair, so the colours stay locked.
        Assert.False(part.canTapColor);
        stage.Tap(hairs["plaits"]);
        stage.Tap(colours["green"]);
        // Green is the wrong colour, but the hair needn't be chosen again; black then locks the
        // colours for the next customer.
        Assert.Equal((true, 0), (part.canTapColor, part._questionNum));
        stage.Tap(colours["black"]);
        Assert.Equal((false, 1), (part.canTapColor, part._questionNum));
        Assert.True(part.Node["customers"][0]["hair"].Shown);
    }

    [Fact]
    public void After_a_wrong_answer_L11_V4_asks_again_and_L11_V7_goes_on()
    {
        // The number is the question expected after the mistake: 0 is the same one again, 1 the
        // next.
        foreach (var (key, wrong, next) in new[] { ("C10_L11_V4", "head", 0), ("C10_L11_V7", "3", 1) })
        {
            var part = Open<IntroNextSelectPart>(key);
            Pages(part.talks.Length);
            Until(() => part.canClick);
            stage.Tap(wrong);
            Assert.False(part.canClick);
            Until(() => part.canClick);
            Assert.Equal((next, part.problems[next]._questionText[0]), (part.questionNum, stage.Subtitle));
        }
    }

    [Fact]
    public void L12_V1_has_another_speaker_in_each_frame_also_on_the_way_back()
    {
        var part = Open<C10_L12_V1>("C10_L12_V1");
        for (var frame = 0; frame < part.frames.Length; frame++)
        {
            Until(() => stage.Player.nextButtonObj!.Shown);
            // Frame 0 has speaker1, frames 1 to 6 have speaker with its child frame - 1 active,
            // and frame 7 has me, so just one of the three is seen at a time.
            Assert.Equal((frame == 0, frame is > 0 and < 7, frame == 7), (Sees("BG", "speaker1"), Sees("BG", "speaker"), Sees("BG", "me")));
            if (frame is > 0 and < 7) Assert.Equal(frame - 1, Root["BG"]["speaker"].Children.Single(who => who.Active).Index);
            if (frame < 7) stage.Player.Next();
        }
        // Going back from frame 7 must hide its own speaker as well as bring back the earlier one.
        stage.Player.Previous();
        Assert.True(Sees("BG", "speaker") && !Sees("BG", "me"));
    }
}
