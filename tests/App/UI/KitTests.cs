/*
 * Drives the app's screens, scenes, toasts, loading bar, tooltips and windows by hand on a
 * headless stage. xUnit creates the class anew for each test, so the constructor puts a fresh
 * shell on a fresh stage. The tests then call the singletons, let time pass with Frame or Run, and
 * look at the node tree and at what callbacks recorded. Nothing moves between those calls, so the
 * run times are part of what is tested.
 */
using Kestova.App;

namespace Kestova.Tests.App.UI;

/// <summary>What every screen stands on: scenes, the way back, notes and windows.</summary>
public class KitTests
{
    readonly Stage stage = new();

    public KitTests() => stage.Add(AppShell.Build());

    sealed class Page : IScreen
    {
        /// <summary>
        /// Counts calls of Initialize, which come on each showing and not once per screen.
        /// </summary>
        public int Shown;

        public override void Initialize() => Shown++;
    }

    /// <summary>
    /// Builds a scene with one Page per id and loads it. The frame must pass before the manager is
    /// read. The first id is the screen that opens; the others stay uninitialized until shown.
    /// </summary>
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

        // Showing the current screen again or an unknown id must leave the history alone. Had the
        // second "x" been recorded, Back from "y" would lead to "x" with "x" behind it, not
        // "home".
        screens.Show("x");
        screens.Show("x");
        screens.Show("nowhere");
        screens.Show("y");
        Assert.Equal(("y", "x"), (screens.CurrentScreenId, screens.PreviousScreenId));
        screens.Back();
        Assert.Equal(("x", "home"), (screens.CurrentScreenId, screens.PreviousScreenId));
        // BackTo drops what lies above its target, so "home" has nothing behind it and the further
        // Back does nothing.
        screens.Show("y");
        screens.BackTo("home");
        screens.Back();
        Assert.Equal(("home", ""), (screens.CurrentScreenId, screens.PreviousScreenId));

        screens.Show("x");
        screens.Show("y");
        // An unknown id unwinds the whole history to the first screen.
        screens.BackTo("nowhere");
        Assert.Equal(("home", ""), (screens.CurrentScreenId, screens.PreviousScreenId));
    }

    [Fact]
    public void Screens_slide_on_to_the_left_and_back_to_the_right_and_a_hasty_return_leaves_the_right_one()
    {
        var screens = Open("home", "x");
        // Only "x" gets a fade of its own; "home" still has to slide out to the left beneath it.
        screens.screens[1].showTransition = new() { animationType = IScreen.TransitionInfo.Type.Fade };
        screens.Show("x");
        stage.Run(.1f);
        Assert.True(stage["home"].Position.X < 0);
        Assert.False(stage["x"].Touchable);
        // Turns back a tenth of a second into the slide, so both screens are caught halfway: "x"
        // right of its place, "home" still left of it.
        screens.Back();
        stage.Run(.1f);
        Assert.True(stage["x"].Position.X > 0 && stage["home"].Position.X < 0);
        // Turns round once more before the return is done. The overtaken return must not remove
        // "x" or leave it shifted, faint or untouchable when it would have ended.
        screens.Show("x");
        stage.Run(1);
        Assert.Null(stage.Find("home"));
        Assert.Equal((0, 1, true), (stage["x"].Position.X, stage["x"].Opacity, stage["x"].Touchable));
        // "home" was shown on opening and by Back, "x" by two calls of Show, hence 2 and 2.
        Assert.Equal([2, 2], screens.screens.Select(s => ((Page)s).Shown));
    }

    [Fact]
    public void A_scene_on_top_leaves_the_one_below_as_it_was()
    {
        var screens = Open("home", "x");
        AppScenes.Instance.Register("top", () => ScreenManager.Scene(new Page { id = "note" }, new Page { id = "more" }));
        AppScenes.Instance.Add("top");
        // The second Add of a scene already on top adds nothing, as the single Remove below clears
        // it.
        AppScenes.Instance.Add("top");
        stage.Frame();
        // The page moves on within its own scene, while the shared Instance goes on meaning the
        // manager of the scene below.
        stage["note"].Get<Page>()!.NextScreen("more");
        Assert.Equal(("home", "pages"), (ScreenManager.Instance.CurrentScreenId, AppScenes.Instance.Current));
        AppScenes.Instance.Remove("top");
        Assert.Same(screens, ScreenManager.Instance);
        Assert.Null(stage.Find("top"));
    }

    [Fact]
    public void A_double_tap_stays_with_the_scene_that_it_was_meant_for()
    {
        // Both buttons cover the same area, so the second tap of a double tap on "open" would land
        // on "lamp". A new scene lets taps go by at first: at 0.2 seconds the tap is ignored, at
        // 0.4 it counts.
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
        // The second toast starts at 2 seconds and is due to end at 5. At 4 seconds the first
        // one's end, due at 3, must not have cleared it; at 5.1 it is gone. Its text keeps the
        // "<b>" as written.
        ui.ShowToast("one", 3);
        stage.Run(2);
        ui.ShowToast("<b>two", 3);
        stage.Run(2);
        Assert.Equal("<b>two", ui.toastView.Text);
        stage.Run(1.1f);
        Assert.Equal("", ui.toastView.Text);

        // A very long text must not widen the toast without limit.
        ui.ShowToast(new string('长', 200), 3);
        stage.Frame();
        stage.Frame();
        Assert.InRange(stage["ToastView"].Width, 1000, 1400);

        // Shows are counted, so two need two hides. The third hide is one too many and must not
        // push the count below zero, or the next Show would stay invisible.
        ui.ShowLoadingBar("wait");
        ui.ShowLoadingBar("wait");
        ui.HideLoadingBar();
        Assert.NotNull(stage.Find("LoadingView"));
        ui.HideLoadingBar();
        ui.HideLoadingBar();
        Assert.Null(stage.Find("LoadingView"));
        ui.ShowLoadingBar("wait");
        // Samples at 0, 0.25, 1.25, 2.25 and 3.25 seconds. The quarter second keeps the later
        // samples off the full seconds, and after three dots the text returns to one dot, not to
        // none.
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
        // Single fails if the old message is still there beside the new one. The text is in the
        // last child.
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
        var node = stage.Add(tip.Build("tip", "Here!"));
        // Set after Build and still effective, because the place is worked out on showing: x is
        // 100 + 200 / 2 + 10 = 210, and y stays the target's 50.
        tip.offset = new(10, 0);
        UIManager.Instance.ShowToolTip(tip, target);
        Assert.Equal(new(210, 50), node.Position);
    }

    [Fact]
    public void Windows_wait_behind_each_other_and_each_button_closes_its_own()
    {
        var said = new List<string>();
        var popups = PopupManager.Instance;
        // The second button's callback opens another window while this one is closing. Closing
        // must take away this window and not the newcomer, which button1 closes at the end.
        popups.AddAlertPopup(EPOPUP.Tutorial_Video_Alert, "", () => said.Add("no"), () =>
        {
            said.Add("yes");
            popups.AddAlertPopup(EPOPUP.Recording_Exit_Alert, "");
        });
        popups.AddAlertPopup(EPOPUP.ListenCamp_Continue_Exit_Alert, "Leave?", null, () => said.Add("stay"));
        // This kind is already open, so the request is dropped: "Leave?" stays on display and
        // "again" is never said.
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
        // Insert puts a window in front, sending the open one back to wait, while Add queues at
        // the end. "once more" is dropped because its kind is already waiting.
        popups.Insert(EPOPUP.Tutorial_Video_Alert, "first");
        popups.Add(EPOPUP.ListenCamp_Continue_Test_Alert, "last");
        popups.Add(EPOPUP.ListenCamp_Continue_Test_Alert, "once more");
        popups.Insert(EPOPUP.Recording_Exit_Alert, "in front");
        // A window that has to give way takes time to leave: still there after 0.3 seconds, gone
        // after 0.6.
        stage.Run(.3f);
        Assert.NotNull(stage.Find("Tutorial_Video_Alert"));
        stage.Run(.3f);
        Assert.Null(stage.Find("Tutorial_Video_Alert"));
        popups.ShowIndependently(EPOPUP.ListenCamp_Continue_Exit_Alert, "alone");
        // Hiding a window that only waits doesn't cancel it: "first" still gets its turn below.
        popups.Hide(EPOPUP.Tutorial_Video_Alert);

        // Shown again while it still goes, a window stays.
        popups.Insert(EPOPUP.Recording_Exit_Alert, "again");
        stage.Run(1);
        foreach (var text in new[] { "alone", "in front", "first", "last" })
        {
            // The last visible window in tree order is the one in front.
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
        // Needs the whole app, so it runs on a stage of its own instead of the shared field.
        using var app = new AppStage();
        var desk = new Shelf();
        app.World.Desk = desk;
        Press("saveButton");
        // A save that failed leaves the card open, so that the user can try again.
        Assert.NotNull(app.Find("Contact_Cards_Popup"));
        desk.HasRoom = true;
        Press("saveButton");
        Assert.Equal(("kestova_contact.png", MESSAGES.savedCardToGallery), (desk.Saved, UIManager.Instance.toastView.Text));
        Press("copyButton");
        Assert.Equal(("Kestova英语", MESSAGES.copiedTextToClipboard), (desk.Clipboard, UIManager.Instance.toastView.Text));
        Assert.Null(app.Find("Contact_Cards_Popup"));

        void Press(string button)
        {
            PopupManager.Instance.AddAlertPopup(EPOPUP.Contact_Cards_Popup, "");
            app.Run(1);
            app.Tap(button);
        }
    }

    /// <summary>
    /// Stands in for the place where files are saved. The name is noted only if the bytes can be
    /// read as a picture, so a broken file shows up as an empty Saved even though done reports
    /// success.
    /// </summary>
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
}
