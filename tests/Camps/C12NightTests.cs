/*
 * Plays three scripts of camp 12 on a stage and checks what sheets, cargo and ship show after
 * right and wrong input. Each test opens a part by its key, waits until the part's own flag says
 * that it takes input, acts, and then looks at the node tree under Root. The short runs between an
 * action and its check give the part time to react.
 */
using Kestova.Camps;
using Kestova.Engine;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>The scripts that lessons 19 to 24 of camp 12 share.</summary>
public class C12NightTests : ScriptTests
{
    /// <summary>
    /// The condition is run before the message is put together, so the subtitle in it is the one at
    /// which the script got stuck.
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
        Wait(() => part.questionNum == 1, "the next sheet doesn't come");
        Assert.All(Root["sheets"][1].AllBelow<InputField>(), field => Assert.Equal("", field.Text));

        void HandIn(Func<string, string> written)
        {
            // Fields and words are paired by position, and the sheet is looked up by the current
            // question, so a second call mends the same sheet.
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
        // Fixed in an array now, because a loaded card is hidden and a later search would miss it.
        var cards = Root.AllBelow<TouchItem>(hidden: false).Reverse().ToArray();
        Assert.Equal(3, cards.Length);
        foreach (var card in cards)
        {
            Wait(() => part.isCanClick, "the next one can't be moved");
            var places = Root.AllBelow<Slot>(hidden: false).ToArray();
            var home = places.First(s => s.acceptedItemType == card.itemType).Node;
            // The wrong place is tried first and must leave the card where it can be dragged
            // again.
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
        // Starts at 1, so a ship with five children, mended before, takes four more hits.
        for (var i = 1; i < ship.Children.Count; i++) ship.Get<FragileShip>()!.Hit();
        Assert.True(Root["lost"].Active);
    }
}
