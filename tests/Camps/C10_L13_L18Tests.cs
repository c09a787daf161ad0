/*
 * Plays interactive parts of camp 10 on a simulated stage and checks what they show, count and
 * score. A test opens a part by its key, lets stage time pass until the part is ready, taps, drags
 * or types, and then compares question numbers, scores and visible nodes. The stage, Root, Ends,
 * Open and Pages come from the base class, so the steps of a test build on one another and can't
 * be reordered freely. The stroller test opens no part and builds a small stage of its own.
 */
using Kestova.Camps;
using Kestova.Engine;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>The scripts of lessons 13 to 18 of camp 10.</summary>
public class C10_L13_L18Tests : ScriptTests
{
    /// <summary>
    /// Lets stage time pass until the condition holds, 60 at most. The message is built after the
    /// wait, so it names the subtitle at which the script got stuck.
    /// </summary>
    void Await(Func<bool> what, string why = "") => Assert.True(stage.Until(what, 60), $"{why} at \"{stage.Subtitle}\"");

    void Drag(Node card, Node place)
    {
        stage.Drag(card.Middle, place.Middle);
        stage.Run(.3f);
    }

    /// <summary>
    /// Cards that aren't shown are passed over, and First throws when none is left, so call this
    /// only when the cards are dealt.
    /// </summary>
    static Node Card(CardQuizPart part, string name) => part.cardTransList.First(c => c.Shown && c.Get<CardIdentifier>()!._identifier == name);

    [Fact]
    public void L13_V5_ends_once_with_the_eighth_planet_however_fast_they_are_tapped()
    {
        var part = Open<C10_L13_V5>("C10_L13_V5");
        Await(() => part.canClick);
        Node[] planets = [.. part.cardTransList.Where(c => c.Get<CardIdentifier>()!._identifier == "planet")];
        foreach (var planet in planets.SkipLast(1))
        {
            // The second tap follows with no Run between and must add nothing: seven planets give
            // 7 and 700, not 14 and 1400. The last planet is held back so that these counts can be
            // read before the end.
            stage.Tap(planet);
            stage.Tap(planet);
        }
        Assert.Equal((7, 700, 0), (part.pro_count, part._score, Ends));
        Assert.Equal(7, Root["picture"].Children.Count(place => place["filled"].Active));
        stage.Tap(planets[^1]);
        Await(() => Ends == 1);
        // Leaves time for a second end to show up.
        stage.Run(5);
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L13_V8_lights_each_planet_twice_and_asks_only_then()
    {
        var part = Open<C10_L13_V8>("C10_L13_V8");
        for (var step = 0; step < 18; step++)
        {
            // Steps 0 and 9 light nothing, and -1 is also what FindIndex gives then. Steps 1 to 8
            // light planets 0 to 7, steps 10 to 17 light them again: step 12 gives 2.
            var lit = step switch { 0 or 9 => -1, < 9 => step - 1, _ => step - 10 };
            Await(() => part.questionNum == step && part._audioSource.IsPlaying);
            Assert.Equal(lit, Root.Children.Take(8).ToList().FindIndex(planet => planet["InputField"]["img"].Shown));
            Assert.DoesNotContain(part.cardTransList, card => card.Shown);
            Await(() => stage.Player.nextButtonObj!.Shown);
            stage.Player.Next();
        }
        Await(() => part.canClick);
        var jupiter = Card(part, "Jupiter");
        stage.Tap(jupiter);
        // What is found answers nothing else, and is no mistake either.
        stage.Tap(jupiter);
        Await(() => part.questionNum == 19 && part.canClick);
        // Step 18 is the first question, so one right answer makes 19. The pause gives the second
        // tap time to do harm, had it counted.
        stage.Run(2);
        Assert.Equal((19, 100, 0), (part.questionNum, part._score, part._clickWrongCount));
    }

    [Fact]
    public void L14_V7_puts_whoever_speaks_into_the_light()
    {
        var part = Open<C10_L14_V7>("C10_L14_V7");
        int Lit() => Root["BG"].Children.ToList().FindIndex(player => player["light"].Shown);
        Pages(9);
        // Each page has two speakers. The light must reach them in this order and be out again
        // once the button comes.
        foreach (var (first, second) in new[] { (2, 3), (3, 2), (2, 3) })
        {
            Await(() => Lit() == first);
            Await(() => Lit() == second);
            Await(() => stage.Player.nextButtonObj!.Shown);
            Assert.Equal(-1, Lit());
            stage.Player.Next();
        }
        Await(() => Ends == 1);
    }

    [Theory]
    [InlineData("C10_L14_V9", "orchestra")]
    [InlineData("C10_L15_V9", "joke")]
    public void Some_sentences_are_read_alone_and_heard_when_they_are_whole(string key, string word)
    {
        var part = Open<C10_L14_V9>(key);
        Await(() => part.canClick && part.questionNum == 0);
        var light = Root["txt"][0]["gap"]["light"];
        // The gap's light goes out within a second while the sentence stays silent; only the right
        // word starts the sound.
        Assert.Equal((true, false), (light.Shown, part._audioSource.IsPlaying));
        stage.Run(1);
        Assert.Equal((false, false), (light.Shown, part._audioSource.IsPlaying));
        stage.Tap(Card(part, word));
        Await(() => part._audioSource.IsPlaying);
        Await(() => part.questionNum == 1);
        Assert.Equal(100, part._score);
    }

    [Fact]
    public void L17_V7_keeps_a_right_word_while_the_other_one_is_looked_for()
    {
        var part = Open<C10_L17_V7>("C10_L17_V7");
        Await(() => part.questionNum == 1);
        InputField[] fields = [.. part.input_group.Select(line => line.Below<InputField>()!)];
        (fields[0].Text, fields[1].Text) = ("RICH ", "pour");
        stage.Tap(part.submit!);
        // "RICH " passes in spite of its capitals and blank, and its field is locked. "pour" is
        // wrong, so its field stays open and the question remains.
        Assert.Equal((1, false, true), (part.questionNum, fields[0].Interactable, fields[1].Interactable));
        stage.Run(2);
        fields[1].Text = "Poor";
        stage.Tap(part.submit!);
        Assert.Equal((2, "", true), (part.questionNum, fields[0].Text, fields[0].Interactable));
    }

    [Fact]
    public void L17_V9_scores_a_sentence_when_both_gaps_are_filled_and_gives_it_up_as_a_whole()
    {
        var part = Open<C10_L17_V9>("C10_L17_V9");
        Await(() => part.canClick && part.questionNum == 0);
        stage.Tap(Card(part, "hard-working"));
        // A gap has a question number of its own: the first one moves 0 to 1 without points, and
        // the 100 come with the second.
        Assert.Equal((1, 0, true), (part.questionNum, part._score, Root["btn1"].Shown));
        // The second gap's cards are dealt.
        stage.Run(.5f);
        stage.Tap(Card(part, "lazy"));
        Await(() => part.questionNum == 2 && part.canClick);
        Assert.Equal(100, part._score);
        stage.Run(.5f);
        for (var mistake = 0; mistake < 2; mistake++)
        {
            stage.Tap(part.cardTransList.First(card => card.Shown && card.Name != "sharp"));
            stage.Run(2);
        }
        // Two mistakes in the first gap take the number from 2 to 4, so the second gap is skipped
        // too and the score stays.
        Assert.Equal((4, 100, true), (part.questionNum, part._score, Root["btn"].Shown));
    }

    [Fact]
    public void L18_V5_clears_the_board_for_the_next_player()
    {
        var part = Open<C10_L18_V5>("C10_L18_V5");
        foreach (var (answer, question) in new[] { ("red target", 1), ("3", 2), ("🦆", 3), ("🎩", 4) })
        {
            Await(() => part.questionNum == question && part.canClick);
            // One value shows for each answer given so far: two at question 3.
            Assert.Equal(question - 1, part.ValueGroup.Count(value => value.Shown));
            // Its page turns.
            stage.Run(.2f);
            stage.Tap(Card(part, answer));
        }
        // After the fourth answer the script passes number 5 by itself.
        Await(() => part.questionNum == 6);
        Assert.DoesNotContain(part.ValueGroup, value => value.Shown);
        Assert.True(part.BtnGroup[0].Shown);
        Assert.Equal(400, part._score);
    }

    [Fact]
    public void L18_V8_takes_letters_in_any_order_and_each_cell_once()
    {
        var part = Open<WordPuzzle1>("C10_L18_V8");
        Await(() => part.isStart && part.canClick);
        stage.Tap(part.clues[2]);
        Assert.Equal((2, true, part.ProbelmDescription[2]), (part.selectedOrderNum, part.highlightTrans[2].Shown, stage.Subtitle));

        // Single throws unless exactly one tile bears the letter, so the same tile is dragged
        // again whenever its letter is needed.
        Node Letter(string letter) => part.dragItemList.Single(t => t.Name == letter);
        Node Cell(int number) => part.slotItemList[number];
        // The i goes into "hit" although "aim" was touched, but not where its h belongs.
        foreach (var cell in new[] { 3, 4, 4 }) Drag(Letter("i"), Cell(cell));
        // Three drops count as one letter: cell 3 refuses the i, cell 4 takes it, and the repeated
        // drop adds nothing.
        Assert.Equal((1, false, true), (part.lettercount, Cell(3)["letter"].Active, Cell(4)["letter"].Active));
        Drag(Letter("h"), Cell(3));
        Assert.True(part.highlightTrans[2].Shown);
        Drag(Letter("t"), Cell(5));
        Assert.Equal((1, true, part.Replies[1]), (part.selectedOrderNum, part.highlightTrans[1].Shown, stage.Subtitle));

        // Problems and cells are paired by index; a cell's letter is the first character of its
        // problem's answer. Cells already filled are left out, yet they are part of the 25.
        foreach (var (question, cell) in part.problems.Zip(part.slotItemList))
            if (!cell["letter"].Active) Drag(Letter(question._answer[..1]), cell);
        Assert.Equal(25, part.lettercount);
        stage.Run(2);
        Assert.Equal((false, true, 0), (Root["Grid"].Shown, Root["end"].Shown, Ends));
        Await(() => Ends == 1);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Strollers_come_back_to_where_they_started(bool turns)
    {
        Stroller mover = turns ? new C10_L20_V1_Move() : new C10_L20_V1_Move_1();
        (mover.target1, mover.target2, mover.time1) = (Make.Group("there", 500, 20, 0, 0), Make.Group("home", -300, 20, 0, 0), 2);
        var who = Make.Group("who", -300, 20, 100, 100, mover);
        var street = new Stage();
        street.World.Root.Add(Make.Group("street", 0, 0, 0, 0, mover.target1, mover.target2, who));
        street.Run(1.9f);
        // One way takes 2, so an even walk is at -300 + 800 * 0.95 = 460 after 1.9.
        Assert.InRange(who.Position.X, 440, 500);
        Assert.Equal(0, who.Rotation.Y);
        street.Run(1);
        Assert.Equal(turns ? 180 : 0, who.Rotation.Y);
        // The time is now 4.05, just past the full round of 4, so the walker is at home or barely
        // off again.
        street.Run(1.15f);
        Assert.InRange(who.Position.X, -300, -270);
        Assert.Equal(0, who.Rotation.Y);
    }
}
