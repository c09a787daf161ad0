/*
 * Checks pieces of the UI on a bare Stage: a level picker, a box that follows its label, two date
 * converters and the segues between views. Each test adds its nodes to the stage, lets time pass
 * with Run or Frame, and then reads what became of them. xunit makes a new instance for each case,
 * so cases don't share the stage, but the four rounds of the segue test do.
 */
using Kestova.App;

namespace Kestova.Tests.App.UI;

/// <summary>Pieces that scenes carry without help from any screen.</summary>
public class SmallPartsTests
{
    readonly Stage stage = new();

    [Fact]
    public void A_level_picker_rests_on_one_level_and_a_box_grows_with_its_text()
    {
        var picker = new swipe();
        stage.Add(new Node("picker") { Size = new(900, 300), With = { new Shape { Color = Color.Clear }, picker, Enumerable.Range(0, 5).Select(i => Make.PicButton($"level {i}", "⭐", 0, 0, 100)) } });
        picker.WhichBtnClicked(stage["level 3"].Get<Button>()!);
        stage.Run(1);
        // Five levels lie evenly on a scale from 0 to 1, so level 3 rests at 3/4 = .75. The drag
        // to the right below goes back to level 2, at 2/4 = .5.
        Assert.Equal((.75f, 1, .8f), (picker.scroll_pos, stage["level 3"].Scale.X, stage["level 2"].Scale.X));
        stage.Drag(new Vector2(960, 540), new(1260, 540));
        stage.Run(1);
        Assert.Equal((2, .5f), (picker.btnNumber, picker.scroll_pos));

        var words = new Label("", 20);
        stage.Add(new Node("box") { With = { new HeightFitterToLabel { label = words }, new Node("words") { Size = new(200, 500), With = { words } } } });
        // No text and one line both give 60, so the box has a lowest height; the long text has to
        // wrap in the 200 wide label to reach 180.
        foreach (var (text, height) in new[] { ("", 60f), ("one", 60), ("one\ntwo\nthree", 90), (string.Join(' ', Enumerable.Repeat("wide words", 8)), 180) })
        {
            words.Text = text;
            stage.Frame();
            Assert.Equal(height, stage["box"].Height);
        }

        Assert.Equal("2024-05-01 10:20:30", DConvert.GetDateTimeFromString("2024-05-01T10:20:30.123Z"));
        // The hour is taken as written: 03:07 stays 03:07 in spite of +0800.
        Assert.Equal(new DateTime(2026, 12, 18, 3, 7, 0), DConvert.GetDateTimeFromGMTString("Fri, 18 Dec 2026 03:07:00 GMT+0800"));
    }

    [Theory]
    [InlineData(UISegue.TransitionType.swap, false, true)]
    [InlineData(UISegue.TransitionType.presentOnTop, true, true)]
    [InlineData(UISegue.TransitionType.dismiss, false, false)]
    public void Segues_lead_from_view_to_view(UISegue.TransitionType type, bool keepsSource, bool showsTarget)
    {
        foreach (var animation in new UISegue.AnimatedTransitionType?[] { null, UISegue.AnimatedTransitionType.pushLeft, UISegue.AnimatedTransitionType.pushRight, UISegue.AnimatedTransitionType.fade })
        {
            var (first, second) = (new UIView(), new UIView());
            var segue = new UISegue { transitionType = type, targetView = second, animatedTransition = animation is not null, animatedTransitionType = animation ?? default };
            Node View(UIView view) => new Node { With = { view, new Node("ViewContent").Fill() } }.Fill();
            stage.Add(new Node { With = { new UIStoryboard { initialView = first }, View(first), View(second) } }.Fill());
            first.Node["ViewContent"].Add(segue);
            stage.Run(.1f);
            Assert.Equal((true, true, false), (first.IsVisible, first.InputActive, second.IsVisible));

            segue.Perform();
            stage.Run(.1f);
            Assert.Equal(keepsSource, first.InputActive);
            // Without an animation the target may take input at once, so only animated segues are
            // held to this.
            Assert.False(second.InputActive && animation is not null);
            stage.Run(1);
            Assert.Equal((keepsSource, showsTarget, showsTarget), (first.IsVisible, second.IsVisible, second.InputActive));
            // A slide or a fade must leave no trace on the first view, or it would be shifted or
            // faint when shown again.
            Assert.Equal((Vector2.Zero, 1), (first.viewContent.Position, first.Node.Opacity));
        }
    }
}
