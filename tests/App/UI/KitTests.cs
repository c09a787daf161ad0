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
        screens.Back();
        stage.Run(.1f);
        Assert.True(stage["x"].Position.X > 0 && stage["home"].Position.X < 0);
        screens.Show("x");
        stage.Run(1);
        Assert.Null(stage.Find("home"));
        Assert.Equal((0, 1), (stage["x"].Position.X, stage["x"].Opacity));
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
        Assert.NotNull(stage.Find("LoadingView"));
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

    [Fact]
    public void A_switch_tells_once_where_it_came_to_rest()
    {
        var told = new List<bool>();
        var toggle = new IOSToggle();
        toggle.OnValueChanged += told.Add;
        stage.Add(Ui.Switch(toggle, "switch", 0, 0));
        toggle.SetStateWithoutNotify(true);
        stage.Run(1);
        toggle.SetState(true);
        stage.Tap("switch");
        stage.Tap("switch");
        stage.Run(1);
        Assert.Empty(told);
        stage.Tap("switch");
        stage.Run(1);
        Assert.Equal([false], told);
    }

    [Fact]
    public void A_wheel_has_its_value_while_it_still_turns()
    {
        var wheel = new PageSnapVertical { Write = month => $"{month}" };
        stage.Add(PageSnapVertical.Build(wheel, "wheel", 0, 0, 200));
        wheel.SetData(1, 13);
        wheel.SetSelectedValue(12);
        Assert.Equal(12, wheel.GetSelectedValue());
        wheel.SetSelectedValue(99);
        Assert.Equal(12, wheel.GetSelectedValue());
        wheel.SetSelectedValue(5);

        var middle = stage["wheel"].Middle;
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
        var turned = new List<string>();
        slider.OnPageChanged += page => turned.Add(page.Name);
        stage.Add(PageSlider.Build(slider, "slider", 0, 0, 1000, 400));
        for (var i = 0; i < 3; i++) slider.AddPage(new Node());
        var middle = stage["slider"].Middle;

        stage.Drag(middle, middle - new Vector2(90, 0));
        stage.Run(1);
        Assert.Empty(turned);
        for (var i = 0; i < 4; i++)
        {
            stage.Drag(middle, middle - new Vector2(300, 0));
            stage.Run(1);
        }
        slider._scroller.ScrollToPage(2);
        slider._scroller.ScrollToPage(0);
        stage.Run(1);
        Assert.Equal(["Page_1", "Page_2", "Page_0"], turned);

        slider.Clear();
        slider.AddPage(new Node());
        stage.Drag(middle, middle - new Vector2(300, 0));
        stage.Run(1);
        Assert.Equal(0, slider._scroller.Place);
    }

    [Theory]
    [InlineData("See http://a.example.com and http://a.example.com", "See http://a.example.com and http://a.example.com")]
    [InlineData("https://english.example.com/a/very/long", "https://e....com/a/very/long")]
    [InlineData("no link. here", "no link. here")]
    [InlineData("<link=\"https://english.example.com/a/very/long\">Here</link>", "Here")]
    public void Web_addresses_become_links(string text, string shown) => Assert.Equal(shown, RichText.Plain(TextProClick.CheckLinks(text)));
}
