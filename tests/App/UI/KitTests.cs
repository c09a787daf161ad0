using Kestova.App;

namespace Kestova.Tests.App.UI;

/// <summary>The pieces that every screen stands on.</summary>
public class KitTests
{
    readonly Stage stage = new();

    public KitTests() => stage.Add(AppShell.Build());

    sealed class Page : IScreen
    {
        public int Shown;

        public override void Initialize() => Shown++;
    }

    ScreenManager Open(params string[] ids)
    {
        AppScenes.Instance.Register("pages", () => ScreenManager.Scene([.. ids.Select(id => new Page { id = id })]));
        AppScenes.Instance.Load("pages");
        stage.Frame();
        return ScreenManager.Instance;
    }

    [Fact]
    public void Screens_remember_the_way_back()
    {
        var screens = Open("home", "x", "y");
        Assert.All(screens.screens, s => Assert.Equal(s.id == "home" ? 1 : 0, ((Page)s).Shown));

        screens.Show("x");
        screens.Show("x");
        screens.Show("nowhere");
        screens.Show("y");
        Assert.Equal(("y", "x"), (screens.CurrentScreenId, screens.PreviousScreenId));
        screens.Back();
        Assert.Equal(("x", "home"), (screens.CurrentScreenId, screens.PreviousScreenId));
        screens.Show("y");
        screens.BackTo("home");
        screens.Back();
        Assert.Equal(("home", ""), (screens.CurrentScreenId, screens.PreviousScreenId));

        screens.Show("x");
        screens.Show("y");
        screens.BackTo("nowhere");
        Assert.Equal(("home", ""), (screens.CurrentScreenId, screens.PreviousScreenId));
    }

    [Fact]
    public void Screens_slide_on_to_the_left_and_back_to_the_right_and_a_hasty_return_leaves_the_right_one()
    {
        var screens = Open("home", "x");
        screens.screens[1].showTransition = new() { animationType = IScreen.TransitionInfo.Type.Fade };
        screens.Show("x");
        stage.Run(.1f);
        Assert.True(stage["home"].Position.X < 0);
        Assert.False(stage["x"].Touchable);
        screens.Back();
        stage.Run(.1f);
        Assert.True(stage["x"].Position.X > 0 && stage["home"].Position.X < 0);
        screens.Show("x");
        stage.Run(1);
        Assert.Null(stage.Find("home"));
        Assert.Equal((0, 1, true), (stage["x"].Position.X, stage["x"].Opacity, stage["x"].Touchable));
        Assert.Equal([2, 2], screens.screens.Select(s => ((Page)s).Shown));
    }

    [Fact]
    public void A_scene_on_top_leaves_the_one_below_as_it_was()
    {
        var screens = Open("home", "x");
        AppScenes.Instance.Register("top", () => ScreenManager.Scene(new Page { id = "note" }, new Page { id = "more" }));
        AppScenes.Instance.Add("top");
        AppScenes.Instance.Add("top");
        stage.Frame();
        stage["note"].Get<Page>()!.NextScreen("more");
        Assert.Equal(("home", "pages"), (ScreenManager.Instance.CurrentScreenId, AppScenes.Instance.Current));
        AppScenes.Instance.Remove("top");
        Assert.Same(screens, ScreenManager.Instance);
        Assert.Null(stage.Find("top"));
    }

    [Fact]
    public void A_double_tap_stays_with_the_scene_that_it_was_meant_for()
    {
        var taps = 0;
        AppScenes.Instance.Register("door", () => new Node { With = { Make.TextButton("open", "", 0, 0, 400, 200, Color.Blue, () => AppScenes.Instance.Load("room")) } });
        AppScenes.Instance.Register("room", () => new Node { With = { Make.TextButton("lamp", "", 0, 0, 400, 200, Color.Blue, () => taps++) } });
        AppScenes.Instance.Load("door");
        stage.Run(.5f);
        stage.Tap("open");
        stage.Run(.2f);
        stage.Tap("lamp");
        Assert.Equal(0, taps);
        stage.Run(.2f);
        stage.Tap("lamp");
        Assert.Equal(1, taps);
    }

    [Fact]
    public void A_toast_stays_its_own_time_and_the_loading_bar_waits_for_all()
    {
        var ui = UIManager.Instance;
        ui.ShowToast("one", 3);
        stage.Run(2);
        ui.ShowToast("<b>two", 3);
        stage.Run(2);
        Assert.Equal("<b>two", ui.toastView.Text);
        stage.Run(1.1f);
        Assert.Equal("", ui.toastView.Text);

        ui.ShowToast(new string('长', 200), 3);
        stage.Frame();
        stage.Frame();
        Assert.InRange(stage["ToastView"].Width, 1000, 1400);

        ui.ShowLoadingBar("wait");
        ui.ShowLoadingBar("wait");
        ui.HideLoadingBar();
        Assert.NotNull(stage.Find("LoadingView"));
        ui.HideLoadingBar();
        ui.HideLoadingBar();
        Assert.Null(stage.Find("LoadingView"));
        ui.ShowLoadingBar("wait");
        foreach (var text in new[] { "wait", "wait.", "wait..", "wait...", "wait." })
        {
            Assert.Equal(text, ui.loadingView.msg_Text.Text);
            stage.Run(text == "wait" ? .25f : 1);
        }

        // Work goes on where its note can't be shown.
        (ui.toastView, ui.loadingView) = (null!, null!);
        ui.ShowToast("lost");
        ui.ShowLoadingBar("lost");
        Assert.Empty(stage.Complaints);
    }

    [Fact]
    public void A_new_text_message_takes_the_place_of_the_old_one()
    {
        Open("home");
        MessageNotice.Show("123456");
        stage.Run(1);
        MessageNotice.Show("654321");
        stage.Run(1);
        Assert.Equal("654321", Assert.Single(stage.World.Root.Children, n => n.Name == "Message").Children[^1].Get<Label>()!.Text);
        stage.Tap("Message");
        stage.Run(1);
        Assert.Null(stage.Find("Message"));
    }

    [Fact]
    public void A_tooltip_sits_beside_its_target()
    {
        var target = stage.Add(Make.Group("target", 100, 50, 200, 80));
        var tip = new Tooltip { origin = Tooltip.Origin.Right };
        var node = stage.Add(Tooltip.Build(tip, "tip", "Here!"));
        tip.offset = new(10, 0);
        UIManager.Instance.ShowToolTip(tip, target);
        Assert.Equal(new(210, 50), node.Position);
    }

    [Fact]
    public void Windows_wait_behind_each_other_and_each_button_closes_its_own()
    {
        var said = new List<string>();
        var popups = PopupManager.Instance;
        popups.AddAlertPopup(EPOPUP.Tutorial_Video_Alert, "", () => said.Add("no"), () =>
        {
            said.Add("yes");
            popups.AddAlertPopup(EPOPUP.Recording_Exit_Alert, "");
        });
        popups.AddAlertPopup(EPOPUP.ListenCamp_Continue_Exit_Alert, "Leave?", null, () => said.Add("stay"));
        popups.AddAlertPopup(EPOPUP.ListenCamp_Continue_Exit_Alert, "Again?", null, () => said.Add("again"));
        stage.Run(1);
        Assert.Equal("Leave?", stage["content"].Get<Label>()!.Text);

        stage.Tap("button2");
        stage.Run(1);
        stage.Tap("button2");
        stage.Run(1);
        Assert.Equal(["stay", "yes"], said);
        Assert.False(popups.IsExistInStack(EPOPUP.Tutorial_Video_Alert));
        stage.Tap("button1");
        stage.Frame();
        Assert.Null(stage.Find("shade"));
        Assert.Empty(stage.Complaints);
    }

    [Fact]
    public void A_window_comes_in_front_waits_its_turn_or_stands_alone()
    {
        var popups = PopupManager.Instance;
        popups.Insert(EPOPUP.Tutorial_Video_Alert, "first");
        popups.Add(EPOPUP.ListenCamp_Continue_Test_Alert, "last");
        popups.Add(EPOPUP.ListenCamp_Continue_Test_Alert, "once more");
        popups.Insert(EPOPUP.Recording_Exit_Alert, "in front");
        stage.Run(.3f);
        Assert.NotNull(stage.Find("Tutorial_Video_Alert"));
        stage.Run(.3f);
        Assert.Null(stage.Find("Tutorial_Video_Alert"));
        popups.ShowIndependently(EPOPUP.ListenCamp_Continue_Exit_Alert, "alone");
        popups.Hide(EPOPUP.Tutorial_Video_Alert);

        // Shown again while it still goes, a window stays.
        popups.Insert(EPOPUP.Recording_Exit_Alert, "again");
        stage.Run(1);
        foreach (var text in new[] { "alone", "in front", "first", "last" })
        {
            var window = stage.World.Root.AllBelow<AlertWindow>(hidden: false).Last();
            Assert.Equal(text, window.contentText.Text);
            stage.Tap(window.button2!.Node);
            stage.Run(1);
        }
        Assert.Null(stage.Find("shade"));
    }

    [Fact]
    public void The_contact_card_is_copied_or_kept()
    {
        var desk = new Shelf();
        stage.World.Desk = desk;
        stage.Add(new DataManager());
        Press("saveButton");
        Assert.NotNull(stage.Find("Contact_Cards_Popup"));
        desk.HasRoom = true;
        Press("saveButton");
        Assert.Equal(("kestova_contact.png", MESSAGES.savedCardToGallery), (desk.Saved, UIManager.Instance.toastView.Text));
        Press("copyButton");
        Assert.Equal(("Kestova英语", MESSAGES.copiedTextToClipboard), (desk.Clipboard, UIManager.Instance.toastView.Text));
        Assert.Null(stage.Find("Contact_Cards_Popup"));

        void Press(string button)
        {
            PopupManager.Instance.AddAlertPopup(EPOPUP.Contact_Cards_Popup, "");
            stage.Run(1);
            stage.Tap(button);
        }
    }

    sealed class Shelf : Desk
    {
        public bool HasRoom;
        public string Saved = "";

        public override void SaveFile(string name, byte[] bytes, Action<bool> done)
        {
            if (HasRoom && Sprite.Read(bytes) is not null) Saved = name;
            done(HasRoom);
        }
    }

    sealed class Updates : IUpdates
    {
        public string Asked = "";

        public void StartUpdate(string apkVersion)
        {
            Asked = apkVersion;
            DataManager.Settings.Set("downloadProgress", "0");
        }
    }

    [Fact]
    public void A_newer_version_is_fetched_and_can_be_tried_again()
    {
        using var app = new AppStage();
        var updates = new Updates();
        app.World.Set<IUpdates>(updates);
        DataManager.Instance.storeId = "0";
        DataManager.Settings.Set("latestAppVersion", "2-0-1");
        PopupManager.Instance.AddAlertPopup(EPOPUP.EnforceUpgrade_Alert, "");
        app.Run(1);
        Assert.Equal("2.0.1", app["EnforceUpgrade_Alert/card/content"].Get<Label>()!.Text);

        app.Tap("upgradeButton");
        app.Frame();
        Assert.Equal(("201", "0%"), (updates.Asked, app["value"].Get<Label>()!.Text));
        Assert.Null(app.Find("upgradeButton"));
        DataManager.Settings.Delete("downloadProgress");
        app.Frame();
        Assert.Null(app.Find("progressButton"));
        app.Tap("upgradeButton");
        DataManager.Settings.Set("downloadProgress", "100");
        app.Frame();
        Assert.Equal("100%", app["value"].Get<Label>()!.Text);
    }

    [Fact]
    public void A_switch_tells_where_it_arrived()
    {
        var told = new List<bool>();
        var toggle = new IOSToggle();
        toggle.OnValueChanged += told.Add;
        toggle.SetStateWithoutNotify(true);
        stage.Add(Ui.Switch(toggle, "switch", 0, 0));
        Assert.True(toggle.handle.Position.X > 0);
        toggle.SetState(true);
        stage.Run(1);
        Assert.Empty(told);

        stage.Tap("switch");
        Assert.Empty(told);
        stage.Run(1);
        Assert.True(toggle.handle.Position.X < 0);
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
    public void One_animation_takes_the_place_of_another_of_its_kind()
    {
        var node = stage.Add(Make.Group("card", 0, 0, 100, 100, new Shape()));
        var ends = 0;
        var first = UIAnimation.PositionX(node, 100, 1);
        first.OnAnimationFinished = _ => ends++;
        first.Play();
        stage.Run(.5f);
        Assert.Equal(50, node.Position.X, 1f);
        Assert.Same(first, UIAnimation.PositionX(node, 0, 200, .5f));
        first.Play();
        stage.Run(.25f);
        Assert.Equal(100, node.Position.X, 1f);
        stage.Run(.3f);
        Assert.Equal((200, 1), (node.Position.X, ends));
        Assert.Null(UIAnimation.GetAnimation(node, UIAnimation.Type.PositionX));

        // Off in two steps, back in the same manner, until it is stopped where it is.
        var swing = node.Add(new UIAnimation { id = "swing", type = UIAnimation.Type.Height, loopType = UIAnimation.LoopType.Reverse, style = UIAnimation.Style.EaseIn, duration = 1, startDelay = .5f, useCurrentFrom = true, toValue = 200 });
        UIAnimation.PlayAllById(node, "swing");
        stage.Run(1);
        Assert.Equal(112.5f, node.Height, 2f);
        stage.Run(1.5f);
        Assert.Equal(187.5f, node.Height, 3f);
        UIAnimation.StopAllById(node, "swing");
        var height = node.Height;
        swing.Play();
        swing.Stop();
        stage.Run(2);
        Assert.Equal(height, node.Height);

        node.Remove(node.Get<Shape>()!);
        UIAnimation.CreateColorAnimation(node, true, Color.Red, Color.Blue, 1).Play();
        Assert.Contains("[UIAnimation] Color on \"card\"", Assert.Single(stage.Complaints));
    }

    [Fact]
    public void Whoever_shakes_pulses_or_twists_ends_as_it_was()
    {
        var page = new Page();
        var node = stage.Add(new Node("page") { With = { page } });
        page.Shake(5, 3, 20, .1f);
        stage.Run(.1f);
        Assert.Equal(-15, node.Position.X, 1f);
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
        stage.Add(PageSnapVertical.Build(wheel, "wheel", 0, 0, 200));
        var middle = stage["wheel"].Middle;
        stage.Drag(middle, middle + new Vector2(0, 90));
        Assert.Empty(stage.Complaints);
        wheel.SetData(1, 13);
        wheel.SetSelectedValue(12);
        Assert.Equal(12, wheel.GetSelectedValue());
        wheel.SetSelectedValue(99);
        Assert.Equal(12, wheel.GetSelectedValue());
        wheel.SetSelectedValue(5);

        stage.Tap(middle + new Vector2(0, -84));
        Assert.Equal(6, wheel.GetSelectedValue());
        stage.Run(.5f);
        Assert.Equal(5, wheel.Place);
        stage.World.PointerDown(middle);
        stage.World.PointerMove(middle + new Vector2(0, 90));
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
        stage.Add(PageSlider.Build(slider, "slider", 0, 0, 1000, 400));
        for (var i = 0; i < 3; i++) AddPage($"{i}");
        var middle = stage["slider"].Middle;
        Expect("+0");

        Swipe(-90);
        Expect();
        for (var i = 0; i < 4; i++) Swipe(-300);
        Expect("-0", "+1", "Page_1", "-1", "+2", "Page_2");
        Assert.Equal([false, false, true], slider._dotsIndicator!.Node.Children.Select(dot => dot.Get<PageDot>()!.IsActive));

        slider._scroller.ScrollToPage(0);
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

        slider.Node.Restart();
        Expect("-1", "+0", "Page_0");
        Assert.Equal((0, 2), (slider._scroller.Place, slider._scroller.GetPageCount()));

        slider.Clear();
        AddPage("new");
        Swipe(-300);
        Expect("+new");
        Assert.Equal(0, slider._scroller.Place);
        Assert.Null(stage.Find("dots"));

        void AddPage(string name)
        {
            var view = new PageView();
            view.OnActiveStateChanged.Add(active => told.Add((active ? "+" : "-") + name));
            slider.AddPage(new Node { With = { view } });
        }

        void Swipe(float way)
        {
            stage.Drag(middle, middle + new Vector2(way, 0));
            stage.Run(1);
        }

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
        stage.Run(.25f);
        Assert.Equal(50, panel.Position.X, 5f);
        menu.Switching();
        stage.Run(.1f);
        Assert.Equal(70, panel.Position.X, 5f);
        stage.Run(1);
        Assert.False(node.Active);
        node.Show();
        stage.Run(1);
        Assert.Equal((0, true), (panel.Position.X, node.Active));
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
        stage.World.PointerMove(middle + new Vector2(200, 0), id: 1);
        Assert.Equal(2, map.Scale.X, .01f);
        stage.World.PointerMove(middle + new Vector2(1900, 0), id: 1);
        Assert.Equal((8, 50), (map.Scale.X, map.Position.X));
    }

    sealed class Keyboard : ISoftKeyboard
    {
        public int Opened;
        public bool IsVisible { get; set; }
        public string Text { get; set; } = "";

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
        click.CheckLinks();
        Assert.Equal((shown, links), (RichText.Plain(label.Text), label.Text.Split("<link=").Length - 1));
        Assert.DoesNotContain(".\">", label.Text);
    }
}
