/*
 * Plays scripts of camp 12 that are built on parts such as written sheets, cargo, riddles, a race
 * and pairs of cards, and checks how input is taken or refused. The tests open a script by its
 * key, turn its story pages if there are any, and use Wait to hold on until the part is ready.
 * They then act through the stage or the part itself and compare the nodes, the subtitle or the
 * part's counters. Ends is read where a script has to finish at the right moment.
 */
using Kestova.Camps;
using Kestova.Engine;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>The scripts that lessons 19 to 24 of camp 12 share.</summary>
public class C12_L19_L25Tests : ScriptTests
{
    /// <summary>
    /// The text names what failed to happen, and the subtitle added after the wait tells where the
    /// script stood by then.
    /// </summary>
    void Wait(Func<bool> until, string what, float seconds = 30) => Assert.True(stage.Until(until, seconds), $"{what} at \"{stage.Subtitle}\"");

    [Theory]
    [InlineData("C12_L20_V7", true)]
    [InlineData("C12_L19_V5", false)]
    public void Only_the_sailors_notebook_forgives_capitals(string key, bool forgives)
    {
        var part = Open<WrittenSentences>(key);
        Wait(() => part.canClick, "nothing can be written");
        HandIn(word => word.ToUpperInvariant());
        Assert.Equal(forgives, Root["sheets"][0]["right"].Active);
        if (!forgives)
        {
            Wait(() => part.canClick, "it can't be mended");
            HandIn(word => word);
        }
        // A second press doesn't count for the next sheet.
        part.Submit();
        // The extra press before this falls while the first sheet is being closed; the second
        // sheet still has to come next, with empty fields.
        Wait(() => part.questionNum == 1, "the next sheet doesn't come");
        Assert.All(Root["sheets"][1].AllBelow<InputField>(), field => Assert.Equal("", field.Text));

        void HandIn(Func<string, string> written)
        {
            foreach (var (field, word) in Root["sheets"][part.questionNum].AllBelow<InputField>().Zip(part.wanted)) field.Text = written(word);
            part.Submit();
            stage.Run(.2f);
        }
    }

    [Fact]
    public void Goods_come_on_board_in_any_order_but_only_to_their_places()
    {
        var part = Open<C12_L20_V5>("C12_L20_V5");
        Pages(4);
        Wait(() => part.isCanClick, "nothing can be loaded");
        stage.Run(.5f);
        // Taken from last to first to show that the order is free, and kept in an array since
        // loaded cards are no longer found among the shown ones.
        var cards = Root.AllBelow<TouchItem>(hidden: false).Reverse().ToArray();
        Assert.Equal(3, cards.Length);
        foreach (var card in cards)
        {
            Wait(() => part.isCanClick, "the next one can't be moved");
            // Searched for again at each turn, so only the places that are shown now are tried.
            var places = Root.AllBelow<Slot>(hidden: false).ToArray();
            var home = places.First(s => s.acceptedItemType == card.itemType).Node;
            stage.Drag(card.Node.Middle, places.First(s => s.Node != home).Node.Middle);
            stage.Run(.2f);
            Assert.True(card.Node.Shown);
            stage.Drag(card.Node.Middle, home.Middle);
            stage.Run(.2f);
            Assert.Equal((false, true), (card.Node.Shown, home["right"].Shown));
        }
        Wait(() => part.sectionNo == 5, "the second ship doesn't come");
    }

    [Fact]
    public void Mistakes_sink_the_ship_unless_a_right_answer_mends_it()
    {
        var part = Open<C12_L23_V8>("C12_L23_V8");
        var ship = Root["ship"];
        Wait(() => part.canClick, "no riddle comes");
        ship.Get<FragileShip>()!.Hit();
        Assert.False(ship[0].Active);
        stage.Tap(part.cardTransList.First(c => c.Name == "rat"));
        Wait(() => ship[0].Active, "it isn't mended");
        // Count - 1 hits after the mending: four children would mean three hits until the ship is
        // lost.
        for (var i = 1; i < ship.Children.Count; i++) ship.Get<FragileShip>()!.Hit();
        Assert.True(Root["lost"].Active);
    }

    [Fact]
    public void A_riddle_is_answered_when_it_is_nearly_over()
    {
        var part = Open<C12_L23_V8>("C12_L23_V8");
        Wait(() => stage.Subtitle == part.problems[0]._questionText, "no riddle comes");
        void Pick(string who) => stage.Tap(part.cardTransList.First(c => c.Name == who));
        // Touched while the riddle is still being told, the right answer is passed over and the
        // telling goes on. Answers count from "Who am I?" onwards.
        Pick("rat");
        Assert.Equal(part.problems[0]._questionText, stage.Subtitle);
        Wait(() => stage.Subtitle == "Who am I?", "nobody asks");
        // Not all of them are near.
        stage.Tap(part.cardTransList.First(c => c is { Touchable: true, Name: not "rat" }));
        Wait(() => stage.Subtitle == part.problems[0]._wrongDescription, "nobody says why");
        // After a wrong pick the reason is told first. The question has to be put again before the
        // next pick counts.
        Wait(() => stage.Subtitle == "Who am I?", "it isn't asked again");
        Pick("rat");
        Wait(() => part.questionNum == 1, "the next riddle doesn't come");
    }

    [Fact]
    public void The_race_leads_on_by_itself_and_is_seen_again_from_its_start()
    {
        var part = Open<C12_L23_V4>("C12_L23_V4");
        Wait(() => part.idx == 8, "they don't reach the finish", 90);
        // Called on the last page, so the whole race must run again by itself, without any press.
        part.Refresh();
        Assert.Equal(0, part.idx);
        Wait(() => part.idx == 8, "they don't run again", 90);
        // Narrow on purpose: no end at 9.3 seconds after the last page comes, and one at 9.7. The
        // count of 1 also shows that the first run, broken off by Refresh, added no end.
        stage.Run(9.3f);
        Assert.Equal((0, false), (Ends, stage.Player.nextButtonObj!.Shown));
        stage.Run(.4f);
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void Washed_letters_go_back_in_their_order()
    {
        Open<Part>("C12_L22_V4");
        Pages(5);
        var quiz = Root.Below<C12_L22_V4_inputQuiz>()!;
        Asks(quiz, 0);
        // Each pair holds the letter tapped and the text expected after it. For "hut" the u is
        // refused at first, the second h changes nothing, the t must wait for the u, and then both
        // are taken.
        foreach (var (letters, written) in new[] { ("u", ""), ("h", "h"), ("h", "h"), ("t", "h"), ("u", "hu"), ("t", "hut") })
        {
            // The pieces share one name, so the right one is found by the text on its label.
            stage.Tap(quiz.Node["sheets"][0].Tree().First(piece => piece.Name == "letters" && piece.Below<Label>()!.Text == letters));
            Assert.Equal(written, quiz.Node["sheets"][0].Below<InputField>()!.Text);
        }
    }

    [Fact]
    public void Each_try_turns_a_word_and_a_picture()
    {
        Open<introCardMatching>("C12_L22_V8");
        Pages(7);
        var game = Root.Get<CountedPairs>()!;
        for (var pair = 0; pair < 6; pair++)
        {
            Wait(() => game._isStarted, "the last pair stays near");
            // Three words lie there, and then the other three.
            Node[] there = [.. game.cardTextItems.Where(card => card.Active)];
            // The second word is the next of the three, going round at the end: for pair 2 the
            // indexes are 2 and 0, so a word whose pair was found before is touched as well.
            var (word, other) = (there[pair % 3], there[(pair + 1) % 3]);
            // The pairs list the word as match1 and its picture as match2, so the picture is found
            // through the word.
            var picture = game.cardImageItems.First(i => Says(i) == game.cardMachtings.First(m => m.match1 == Says(word)).match2);
            stage.Tap(word);
            stage.Tap(other);
            stage.Run(1);
            // Touching a second word must not replace the first. Only a picture completes the try.
            Assert.Same(word, game.selectedCard1);
            stage.Tap(picture);
            // Counts down from 5 after the first pair to 0 after the sixth, which has to end the
            // script.
            Wait(() => game.m_Remained == 5 - pair, "they are no pair");
            stage.Run(.5f);
        }
        Wait(() => Ends == 1, "it doesn't end");

        static string Says(Node card) => card.Get<CardIdentifier>()!._identifier;
    }

    [Fact]
    public void What_comes_next_lights_up_for_a_moment()
    {
        var part = Open<Collider_Drag>("C12_L05_V7");
        Pages(6);
        // An item counts as lit while it has a child named "light", so the light must be taken off
        // the node again and not merely fade.
        string[] Lit() => [.. Root.AllBelow<TouchItem>(hidden: false).Where(item => item.Node.Child("light") is not null).Select(item => item.Node.Name)];
        Assert.Equal(["carrot"], Lit());
        stage.Run(.8f);
        Assert.Empty(Lit());
        Wait(() => part.isCanClick, "nothing can be moved");
        var carrot = Root.AllBelow<TouchItem>(hidden: false).First(item => item.Node.Name == "carrot");
        // The slot itself decides by item type whether the carrot belongs there.
        stage.Drag(carrot.Node.Middle, Root.AllBelow<Slot>(hidden: false).First(slot => slot.AcceptsItem(carrot.itemType)).Node.Middle);
        // The pattern fits only a list of exactly one name, so the carrot must not light up along
        // with the spoon.
        Wait(() => Lit() is ["spoon"], "the second thing doesn't light up");
    }
}
