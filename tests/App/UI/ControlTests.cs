/*
 * Tries the controls that move over time or follow a finger: switch, tab, animation, wheel, pages,
 * side menu, zooming, keyboard and links. Each control is built into a stage and driven by Tap,
 * Drag or raw pointer calls. Run then lets a stretch of time pass, and positions are checked on
 * the way as well as at the end. Many tests collect events in a list called told, so they also fix
 * the order of events and the moments when none may come.
 */
using Kestova.App;

namespace Kestova.Tests.App.UI;

/// <summary>What moves by itself or under a finger.</summary>
public class ControlTests
{
    /// <summary>
    /// xUnit makes a new instance for each test, so no test sees nodes or complaints of another.
    /// </summary>
    readonly Stage stage = new();

    [Fact]
    public void A_switch_tells_where_it_arrived()
    {
        var told = new List<bool>();
        var toggle = new IOSToggle();
        toggle.OnValueChanged += told.Add;
        toggle.SetStateWithoutNotify(true);
        stage.Add(Ui.Switch(toggle, "switch", 0, 0));
        Assert.True(toggle.handle.Position.X > 0);
        // The switch is on already, so setting it on again tells nothing even after a second.
        toggle.SetState(true);
        stage.Run(1);
        Assert.Empty(told);

        stage.Tap("switch");
        Assert.Empty(told);
        stage.Run(1);
        Assert.True(toggle.handle.Position.X < 0);
        // Two quick taps from off: the first sets out for on, the second turns it back. Only the
        // arrival is told, so a second false follows and no true in between.
        stage.Tap("switch");
        stage.Tap("switch");
        stage.Run(1);
        Assert.Equal([false, false], told);

        // Whoever leaves at once has chosen all the same.
        stage.Tap("switch");
        toggle.Node.Destroy();
        Assert.Equal([false, false, true], told);
    }

    [Fact]
    public void A_tab_can_be_read_however_it_was_turned()
    {
        var toggle = new Toggle();
        stage.Add(Ui.Tab(toggle, "tab", "单词", 0, 0, 300));
        foreach (var on in new[] { true, false, true })
        {
            // Set without an event, the tab must still colour its text by the next frame.
            toggle.SetSilently(on);
            stage.Frame();
            Assert.Equal(on ? Color.White : Color.Ink, stage["tab/text"].Get<Label>()!.Color);
        }
    }

    [Fact]
    public void One_animation_takes_the_place_of_another_of_its_kind()
    {
        var node = stage.Add(Make.Group("card", 0, 0, 100, 100, new Shape()));
        var ends = 0;
        var first = UIAnimation.PositionX(node, 100, 1);
        first.OnAnimationFinished = _ => ends++;
        first.Play();
        stage.Run(.5f);
        Assert.Equal(50, node.Position.X, 1f);
        // Asking again for the same kind on the same node gives back the same object with new ends
        // and a new duration. The callback set on it stays.
        Assert.Same(first, UIAnimation.PositionX(node, 0, 200, .5f));
        first.Play();
        stage.Run(.25f);
        Assert.Equal(100, node.Position.X, 1f);
        stage.Run(.3f);
        // The finish is counted once: the first run was cut off halfway and told nothing. A
        // finished animation also leaves its node, so the lookup below finds none.
        Assert.Equal((200, 1), (node.Position.X, ends));
        Assert.Null(UIAnimation.GetAnimation(node, UIAnimation.Type.PositionX));

        // Off in two steps, back in the same manner, until it is stopped where it is.
        var swing = node.Add(new UIAnimation { id = "swing", type = UIAnimation.Type.Height, loopType = UIAnimation.LoopType.Reverse, style = UIAnimation.Style.EaseIn, duration = 1, startDelay = .5f, useCurrentFrom = true, toValue = 200 });
        UIAnimation.PlayAllById(node, "swing");
        stage.Run(1);
        // Half a second of delay, then half of the way in time. The easing is cubic: 100 + 100 x
        // 0.5³ = 112.5.
        Assert.Equal(112.5f, node.Height, 2f);
        stage.Run(1.5f);
        // The delay is kept again before the way back: out until 1.5 s, waiting until 2 s, back
        // from there. At 2.5 s half of that time is gone and 200 - 12.5 = 187.5.
        Assert.Equal(187.5f, node.Height, 3f);
        UIAnimation.StopAllById(node, "swing");
        var height = node.Height;
        // Started and stopped with no frame between, it must not jump to either end.
        swing.Play();
        swing.Stop();
        stage.Run(2);
        Assert.Equal(height, node.Height);

        stage.ExpectsErrors = true;
        // Without its shape the node has nothing to colour. Playing must complain once, naming the
        // kind and the node, and not throw.
        node.Remove(node.Get<Shape>()!);
        UIAnimation.CreateColorAnimation(node, true, Color.Red, Color.Blue, 1).Play();
        Assert.Contains("[UIAnimation] Color on \"card\"", Assert.Single(stage.Complaints));
    }

    /// <summary>
    /// A bare screen. Shake, Pulse and Twist aren't its own but come as extension methods.
    /// </summary>
    sealed class Page : IScreen;

    [Fact]
    public void Whoever_shakes_pulses_or_twists_ends_as_it_was()
    {
        var page = new Page();
        var node = stage.Add(new Node("page") { With = { page } });
        page.Shake(5, 3, 20, .1f);
        stage.Run(.1f);
        Assert.Equal(-15, node.Position.X, 1f);
        // Starts while the first shake has the page at -15. The page must still come home to 0, so
        // the displaced place may not be taken for the place of rest.
        page.Shake(0, 2, 20, .1f);
        page.Pulse(Vector2.One, 2, 1.5f, .2f);
        page.Twist(2, 10, .1f);
        stage.Run(.1f);
        Assert.Equal((1.5f, -10), (node.Scale.Y, node.Angle));
        stage.Run(1);
        Assert.Equal((0, Vector2.One, 0), (node.Position.X, node.Scale, node.Angle));
    }

    [Fact]
    public void A_wheel_has_its_value_while_it_still_turns()
    {
        var wheel = new PageSnapVertical();
        stage.Add(wheel.Build("wheel", 0, 0, 200));
        var middle = stage["wheel"].Middle;
        // The wheel has no data yet, and dragging it must do no harm.
        stage.Drag(middle, middle + new Vector2(0, 90));
        Assert.Empty(stage.Complaints);
        wheel.SetData(1, 13);
        wheel.SetSelectedValue(12);
        Assert.Equal(12, wheel.GetSelectedValue());
        // 99 isn't on the wheel, and the value stays 12.
        wheel.SetSelectedValue(99);
        Assert.Equal(12, wheel.GetSelectedValue());
        wheel.SetSelectedValue(5);

        stage.Tap(middle + new Vector2(0, -84));
        Assert.Equal(6, wheel.GetSelectedValue());
        stage.Run(.5f);
        // The value is 6 as soon as the row is tapped, while Place follows only when the wheel has
        // turned. Place counts from zero and the values from 1, so 6 sits at 5.
        Assert.Equal(5, wheel.Place);
        stage.World.PointerDown(middle);
        stage.World.PointerMove(middle + new Vector2(0, 90));
        // Held for a second after the move. The value must be right at the release and must not
        // change while the wheel settles.
        stage.Run(1);
        stage.World.PointerUp(middle + new Vector2(0, 90));
        Assert.Equal(7, wheel.GetSelectedValue());
        stage.Run(1);
        Assert.Equal(7, wheel.GetSelectedValue());
    }

    [Fact]
    public void Pages_turn_one_at_a_time_and_stop_at_the_last()
    {
        var slider = new PageSlider();
        var told = new List<string>();
        slider.OnPageChanged += page => told.Add(page.Node.Name);
        stage.Add(slider.Build("slider", 0, 0, 1000, 400));
        for (var i = 0; i < 3; i++) AddPage($"{i}");
        var middle = stage["slider"].Middle;
        Expect("+0");

        Swipe(-90);
        Expect();
        // Three pages need two turns, so the other two swipes must change and tell nothing.
        for (var i = 0; i < 4; i++) Swipe(-300);
        // The order is fixed: the old page goes inactive, the new one active, and then the change
        // is told.
        Expect("-0", "+1", "Page_1", "-1", "+2", "Page_2");
        Assert.Equal([false, false, true], slider._dotsIndicator!.Node.Children.Select(dot => dot.Get<PageDot>()!.IsActive));

        slider._scroller.ScrollToPage(0);
        // Comes while the slider is still on its way to page 0 and is ignored.
        slider._scroller.ScrollToPage(1);
        stage.Run(1);
        Expect("-2", "+0", "Page_0");

        // Held on its way and pushed on a little, a page isn't turned back.
        slider._scroller.ScrollToPage(1);
        stage.Run(.1f);
        Swipe(-30);
        Expect("-0", "+1", "Page_1");

        // Nothing turns while the page is held.
        slider._scroller._isScrolling = true;
        Swipe(-300);
        Assert.Equal(1, slider._scroller.Place);

        // A restart leads back to the first page. GetPageCount gives 2 with three pages added, so
        // don't read it as the number of pages.
        slider.Node.Restart();
        Expect("-1", "+0", "Page_0");
        Assert.Equal((0, 2), (slider._scroller.Place, slider._scroller.GetPageCount()));

        // Cleared pages tell nothing more, not even that they went inactive. A single page needs
        // no dots and can't be turned.
        slider.Clear();
        AddPage("new");
        Swipe(-300);
        Expect("+new");
        Assert.Equal(0, slider._scroller.Place);
        Assert.Null(stage.Find("dots"));

        void AddPage(string name)
        {
            var view = new PageView();
            // Listens before the page is added, because the first page becomes active on being
            // added.
            view.OnActiveStateChanged.Add(active => told.Add((active ? "+" : "-") + name));
            slider.AddPage(new Node { With = { view } });
        }

        void Swipe(float way)
        {
            stage.Drag(middle, middle + new Vector2(way, 0));
            stage.Run(1);
        }

        // Compares what was told since the last call and then empties the list. With no arguments
        // it demands silence.
        void Expect(params string[] expected)
        {
            Assert.Equal(expected, told);
            told.Clear();
        }
    }

    [Fact]
    public void A_side_menu_turns_round_on_its_way()
    {
        var told = new List<bool>();
        var panel = Make.Group("panel", 0, 0, 100, 100);
        var menu = new SideMenu { menuTransform = panel, offPos = new(100, 0), speed = 2 };
        menu.OnValueChanged += told.Add;
        var node = stage.Add(new Node("menu") { With = { menu, panel } });
        // Speed is in ways per second: 0.25 s x 2 is half the way from 100 to 0.
        stage.Run(.25f);
        Assert.Equal(50, panel.Position.X, 5f);
        menu.Switching();
        // Turned round at 50, it goes back from there: 0.1 s x 2 of 100 makes 70.
        stage.Run(.1f);
        Assert.Equal(70, panel.Position.X, 5f);
        stage.Run(1);
        Assert.False(node.Active);
        node.Show();
        stage.Run(1);
        Assert.Equal((0, true), (panel.Position.X, node.Active));
        // The first opening was broken off and is never told; only the two arrivals are.
        Assert.Equal([false, true], told);
    }

    [Fact]
    public void Two_fingers_zoom_and_one_moves()
    {
        var map = stage.Add(Make.Group("map", 0, 0, 1000, 1000, new Shape(), new PanZoom()));
        var middle = map.Middle;
        stage.Drag(middle, middle + new Vector2(50, 0));
        Assert.Equal(50, map.Position.X);
        stage.World.PointerDown(middle);
        stage.World.PointerDown(middle + new Vector2(100, 0), id: 1);
        // The distance between the fingers grows from 100 to 200, so the scale doubles.
        stage.World.PointerMove(middle + new Vector2(200, 0), id: 1);
        Assert.Equal(2, map.Scale.X, .01f);
        stage.World.PointerMove(middle + new Vector2(1900, 0), id: 1);
        // 1900 / 100 would be 19, but the scale stops at 8. Zooming leaves the position where the
        // drag put it.
        Assert.Equal((8, 50), (map.Scale.X, map.Position.X));
    }

    sealed class Keyboard : ISoftKeyboard
    {
        public int Opened;
        public bool IsVisible { get; set; }
        public string Text { get; set; } = "";

        /// <summary>
        /// Counts each opening and takes over the text of the field, as the field is read back from
        /// the keyboard afterwards.
        /// </summary>
        public void Open(InputField field) => (Opened, IsVisible, Text) = (Opened + 1, true, field.Text);

        public void Close() => IsVisible = false;
    }

    [Fact]
    public void A_keyboard_on_the_screen_opens_once_for_each_time_that_a_field_is_tapped()
    {
        var keyboard = new Keyboard();
        stage.World.Set<ISoftKeyboard>(keyboard);
        var field = new InputField { Text = "Li", Limit = 4 };
        stage.Add(Make.Group("field", 0, 0, 400, 100, field, new SeewoW1SoftKeyboardFallback()));
        stage.Run(.1f);
        Assert.Equal(0, keyboard.Opened);
        stage.Tap("field");
        stage.Run(.1f);
        keyboard.Text = "Lily!";
        stage.Frame();
        Assert.Equal("Lily", field.Text);
        (keyboard.Text, keyboard.IsVisible) = ("Lil", false);
        // The keyboard was closed from its own side with a last change. That text still reaches
        // the field, which loses focus and must not open the keyboard again by itself.
        stage.Run(.1f);
        Assert.Equal(("Lil", false, 1), (field.Text, field.HasFocus, keyboard.Opened));
        stage.Tap("field");
        stage.Run(.1f);
        Assert.Equal((true, 2), (keyboard.IsVisible, keyboard.Opened));
        stage["field"].Hide();
        Assert.False(keyboard.IsVisible);
    }

    [Theory]
    [InlineData("See http://a.example.com and http://a.example.com", "See http://a.example.com and http://a.example.com", 2)]
    [InlineData("https://english.example.com/a/very/long", "https://e....com/a/very/long", 1)]
    [InlineData("no link. here", "no link. here", 0)]
    [InlineData("<link=\"https://english.example.com/a/very/long\">Here</link>", "Here", 1)]
    [InlineData("<link=\"https://a.example.com\">https://a.example.com</link>", "https://a.example.com", 1)]
    [InlineData("It is on https://my-lessons.com/a_b.", "It is on https://my-lessons.com/a_b.", 1)]
    public void Web_addresses_become_links(string text, string shown, int links)
    {
        var label = new Label(text);
        var click = new TextProClick { textMessage = label };
        click.CheckLinks();
        // The second pass finds the links made by the first and must not wrap them again.
        click.CheckLinks();
        Assert.Equal((shown, links), (RichText.Plain(label.Text), label.Text.Split("<link=").Length - 1));
        // A full stop that ends the sentence stays in the text but out of the link's target.
        Assert.DoesNotContain(".\">", label.Text);
    }
}
