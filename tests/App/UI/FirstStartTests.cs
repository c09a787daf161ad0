/*
 * Plays the way from the splash film through privacy, phone login and the child's details to the
 * home screen, and the side roads of passwords and several children. Open starts the Auth scene
 * with nobody signed in, while other tests sign in first and then sign out or open the parents'
 * view. Some jump to one form through ScreenManager. Time passes only as the stage is run, so
 * countdowns can be checked to the second, and stage.Gate counts requests or makes them fail. The
 * last theory needs no server and tests the password form alone.
 */
using Kestova.App;

namespace Kestova.Tests.App.UI;

/// <summary>What a family does before its first lesson, on the real screens.</summary>
public class FirstStartTests
{
    static AppStage Open()
    {
        var stage = new AppStage();
        AppScenes.Instance.Register("Auth", AuthScene.Build);
        AppScenes.Instance.Load("Auth");
        stage.WaitFor("splash_video");
        stage.Run(1);
        return stage;
    }

    /// <summary>
    /// Half a second lets a screen finish coming in before the tap, and the frame after it lets the
    /// labels show the result. Countdown checks have to reckon with both.
    /// </summary>
    static void TapOn(AppStage stage, string button)
    {
        stage.Run(.5f);
        stage.Tap(button);
        stage.Frame();
    }

    /// <summary>
    /// This label is also the countdown: it shows MESSAGES.GetSMS when a message can be asked for
    /// and the seconds left when not.
    /// </summary>
    static string SendButton(AppStage stage) => stage["sendSMS_Button"].Below<Label>()!.Text;

    [Fact]
    public void From_the_film_to_the_home_screen()
    {
        using var stage = Open();
        TapOn(stage, "closeButton");
        Assert.Equal("privacy", stage.Screen);
        // Refusing isn't final: the privacy screen can be closed and opened again, and then agreed
        // to.
        TapOn(stage, "notAgree_Button");
        TapOn(stage, "closeButton");
        TapOn(stage, "agree_Button");

        // Consent is checked before the number. With the toggle off the toast asks for consent,
        // and once it is on both buttons complain about the empty number.
        TapOn(stage, "sendSMS_Button");
        Assert.Equal(MESSAGES.CheckOffPrivacyRule, UIManager.Instance.toastView.Text);
        TapOn(stage, "privacyToggle");
        TapOn(stage, "login_Button");
        Assert.Equal(MESSAGES.InputPhone, UIManager.Instance.toastView.Text);
        TapOn(stage, "sendSMS_Button");
        Assert.Equal(MESSAGES.InputPhone, UIManager.Instance.toastView.Text);
        // Six digits are no phone number, so no request goes out and the countdown doesn't start.
        stage.Type("phone_InputField", "111111");
        TapOn(stage, "sendSMS_Button");
        Assert.Equal((MESSAGES.GetSMS, 0), (SendButton(stage), stage.Gate.Count("sendSms")));
        stage.World.KeyDown(Key.A, control: true);
        // The later space goes in first, so that it doesn't shift the place of the earlier one:
        // 12345678901 becomes 1234567 8901 and then 123 4567 8901. A number typed with such gaps
        // must be accepted.
        stage.World.TypeText(stage.Phone.Insert(7, " ").Insert(3, " "));
        TapOn(stage, "sendSMS_Button");
        Assert.Equal("重新获取(59)", SendButton(stage));
        stage.Wait(() => stage.Gate.Count("sendSms") == 1, "a text message");
        stage.Settle();
        stage.Type("sms_InputField", "0");
        TapOn(stage, "login_Button");
        stage.Wait(() => UIManager.Instance.toastView.Text != "", "bad news of a wrong code");
        stage.Tap("sms_InputField");
        stage.World.KeyDown(Key.A, control: true);
        stage.World.TypeText(stage.Code);
        // Enter is pressed again on each check until the login is under way. The extra Enter after
        // the loop must not start a second one: the count of loginWithPhone is still one at the
        // end, which also shows that the wrong code didn't get that far.
        stage.Wait(() =>
        {
            stage.World.KeyDown(Key.Enter);
            return stage.IsBusy || stage.Gate.Count("loginWithPhone") > 0;
        }, "the code");
        stage.World.KeyDown(Key.Enter);

        stage.WaitFor("add_child_info");
        stage.World.KeyDown(Key.Enter);
        Assert.Equal((1, ""), (stage.Gate.Count("loginWithPhone"), UIManager.Instance.toastView.Text));
        TapOn(stage, "start_Button");
        // Without a name the form shows an error, which is gone again after 3.6 seconds.
        Assert.NotNull(stage.Find("errMsg_Object"));
        stage.Run(3.6f);
        Assert.Null(stage.Find("errMsg_Object"));
        // The tag in the name must reach the profile as it was typed.
        stage.Type("name_InputField", "小<b>苹果");
        TapOn(stage, "female_Toggle");
        TapOn(stage, "start_Button");
        stage.WaitFor("main");
        var child = UserController.Instance.GetCurrentUser().profile;
        // Whoever leaves the date alone gets the first day of this month five years ago: in March
        // 2026 that is 2021-03-01.
        Assert.Equal(("小<b>苹果", $"{DateTime.Today.Year - 5}-{DateTime.Today.Month:00}-01"), (child.name, child.birthday));
    }

    [Theory]
    [InlineData("phone_login", "phone_InputField sms_InputField sendSMS_Button login_Button privacyToggle idPanel_Button")]
    [InlineData("id_login", "phone_InputField password_InputField eye login_Button privacyToggle smsPanel_Button forgetPanel_Button back_Button")]
    [InlineData("new_password", "password_InputField confirm_InputField eye eye complete_Button back_Button")]
    [InlineData("add_child_info", "name_InputField male_Toggle female_Toggle year_Snap month_Snap start_Button")]
    public void The_keyboard_alone_reaches_every_control_of_a_form(string screen, string controls)
    {
        using var stage = Open();
        ScreenManager.Instance.Show(screen);
        stage.Run(1);
        // Each step presses Tab and notes who has the focus. ToArray runs the steps once, here,
        // since a lazy query would press Tab again whenever it is read.
        var reached = controls.Split(' ').Select(_ =>
        {
            stage.World.KeyDown(Key.Tab);
            var node = ((Component)stage.World.Focus!).Node;
            // Where the focus is on an inner node called text, the control is its parent.
            return node.Name == "text" ? node.Parent!.Name : node.Name;
        }).ToArray();
        Assert.Equal(controls.Split(' '), reached);
        // One more Tab goes round to the start, which is an input field on all four forms.
        stage.World.KeyDown(Key.Tab);
        Assert.IsType<InputField>(stage.World.Focus);
    }

    [Fact]
    public void Keys_do_what_a_finger_does()
    {
        using var stage = Open();
        ScreenManager.Instance.Show("add_child_info");
        stage.Run(1);
        // By the Tab order of the theory above, the third Tab reaches female_Toggle and Enter
        // switches it on. The next one reaches the year, where two Ups lead from five years ago to
        // seven. Two more pass the month to start_Button, and Space presses it, which brings the
        // error because no name was typed.
        Press(Key.Tab, Key.Tab, Key.Tab, Key.Enter, Key.Tab, Key.Up, Key.Up, Key.Tab, Key.Tab, Key.Space);
        Assert.True(stage["female_Toggle"].Get<Toggle>()!.IsOn);
        Assert.Equal(DateTime.Today.Year - 7, stage["year_Snap"].Get<PageSnapVertical>()!.GetSelectedValue());
        Assert.NotNull(stage.Find("errMsg_Object"));

        void Press(params Key[] keys)
        {
            foreach (var key in keys) stage.World.KeyDown(key);
        }
    }

    [Fact]
    public void A_text_message_leaves_the_way_back_free()
    {
        using var stage = Open();
        ScreenManager.Instance.Show("forget_password");
        stage.Run(1);
        MessageNotice.Show("123456");
        stage.Run(1);
        // The notice is still up when back_Button is tapped, and it must not catch the tap.
        stage.Tap("back_Button");
        Assert.Equal("id_login", stage.Screen);
    }

    [Fact]
    public void A_code_proves_only_the_number_that_it_went_to()
    {
        using var stage = Open();
        ScreenManager.Instance.Show("forget_password");
        stage.Run(1);
        stage.Type("phone_InputField", stage.Phone);
        TapOn(stage, "sendSMS_Button");
        stage.Wait(() => stage.Gate.Count("sendSms") == 1, "a text message");
        stage.Type("sms_InputField", stage.Code);
        // The code is right, but the number changes after it was sent. The screen must stay, and
        // the button is ready to send to the new number.
        stage.Type("phone_InputField", "9");
        TapOn(stage, "next_Button");
        Assert.Equal("forget_password", stage.Screen);
        Assert.Equal(MESSAGES.GetSMS, SendButton(stage));
    }

    [Fact]
    public void A_forgotten_password_is_set_anew()
    {
        using var stage = new AppStage().SignIn();
        AppScenes.Instance.Register("Auth", AuthScene.Build);
        AppStage.User.OnClickedSignOutButton();
        // Older messages to this phone are thrown away, so that the code read below belongs to
        // this reset. The lock keeps others from using the inbox meanwhile.
        lock (AppStage.Service.Inbox) AppStage.Service.Inbox.Remove(stage.Phone);
        stage.WaitFor("phone_login");
        // The number is typed once, whatever way is tried.
        stage.Run(.5f);
        stage.Type("phone_InputField", stage.Phone);
        TapOn(stage, "idPanel_Button");
        TapOn(stage, "forgetPanel_Button");
        stage.Run(.5f);
        TapOn(stage, "sendSMS_Button");
        stage.Type("sms_InputField", stage.Code);
        stage.Wait(() =>
        {
            stage.Tap("next_Button");
            return stage.Screen == "new_password";
        }, "the code");
        stage.Run(.5f);
        stage.Type("password_InputField", "apple pie");
        stage.Type("confirm_InputField", "apple pie");
        stage.Tap("complete_Button");
        stage.WaitFor("id_login");
        // Signing in with the new password proves that the server took it, not only the form.
        AppStage.User.PasswordLogin(stage.Phone, "apple pie");
        stage.WaitFor("main");
    }

    [Fact]
    public void A_switch_between_children_that_fails_never_mixes_them_up()
    {
        using var stage = new AppStage().SignIn();
        stage.Do(done => AppStage.Server.CreateSecondaryAccount("Elizabeth Alexandra", "Liz", stage.Phone, Model.Gender.male, "2021-01-01", done));
        AppStage.User.LoadAccountList(_ => AppStage.User.ShowParentSettingView());
        stage.WaitFor("parent_mode");
        TapOn(stage, "changeAccountToggle");
        TapOn(stage, "subAccountToggle");
        // The second child is chosen, but its login fails. Saving the child's details afterwards
        // must not write them into the wrong account, so both names have to be unchanged and in
        // their order.
        stage.Gate.Spoiled["loginWithUserID"] = _ => new("", 500);
        TapOn(stage, "changeAccountButton");
        stage.Settle();
        TapOn(stage, "childInfoToggle");
        TapOn(stage, "saveChildInfoButton");
        stage.Settle();
        Assert.Equal(["小苹果", "Elizabeth Alexandra"], AppStage.User.GetAccountList().Select(a => a.name));
    }

    [Fact]
    public void Nobody_learns_in_the_name_of_a_brother_or_sister()
    {
        using var stage = new AppStage().SignIn();
        AppScenes.Instance.Register("Auth", AuthScene.Build);
        stage.Do(done => AppStage.Server.CreateSecondaryAccount("小石头", "小石头", stage.Phone, Model.Gender.male, "2021-01-01", done));
        AppStage.User.OnClickedSignOutButton();
        stage.WaitFor("phone_login");
        // Another family was here in the meantime.
        DataManager.Settings.Set("ActiveAccountPhone", "13900000000");
        AppStage.User.PhoneLogin(stage.Phone, stage.AskForCode());
        stage.WaitFor("select_account");
        TapOn(stage, "loginButton");
        stage.Settle();
        Assert.Equal(("select_account", -1), (stage.Screen, AppStage.User.GetCurrentAccountIndex()));
        TapOn(stage, "mainAccountToggle");
        TapOn(stage, "loginButton");
        stage.WaitFor("main");
        Assert.Equal("小苹果", AppStage.User.GetAvatarProfile().name);
    }

    [Fact]
    public void Who_is_asked_for_a_child_can_still_sign_in_with_another_phone()
    {
        using var stage = Open();
        ScreenManager.Instance.Show("select_account");
        TapOn(stage, "backButton");
        Assert.Equal("phone_login", stage.Screen);
    }

    [Fact]
    public void A_message_can_be_asked_for_once_a_minute_even_if_it_was_never_sent()
    {
        using var stage = Open();
        ScreenManager.Instance.Show("forget_password");
        stage.Run(1);
        stage.Gate.Spoiled["sendSms"] = _ => new("", 500);
        stage.Type("phone_InputField", stage.Phone);
        stage.Tap("sendSMS_Button");
        stage.Run(10);
        TapOn(stage, "sendSMS_Button");
        // The wait of 10 seconds and the half second in TapOn leave about 49.5 of 60, shown as 49.
        // The second tap hasn't started the minute again, though the first request failed. Another
        // 50 seconds go past its end.
        Assert.Equal("重新获取(49)", SendButton(stage));
        stage.Run(50);
        Assert.Equal(MESSAGES.GetSMS, SendButton(stage));

        // A corrected number doesn't wait for the mistyped one.
        stage.Tap("sendSMS_Button");
        stage.Run(1);
        stage.Type("phone_InputField", "1");
        stage.Frame();
        Assert.Equal(MESSAGES.GetSMS, SendButton(stage));
    }

    /// <summary>
    /// Spaces around a password don't count. Eight spaces are nothing, and seven digits with a
    /// space are one too few. A confirmation that is too short is reported before one that differs.
    /// In the last case the second entry matches once its leading space is gone.
    /// </summary>
    [Theory]
    [InlineData("        ", "        ", MESSAGES.NewPassword)]
    [InlineData("1234567 ", "1234567 ", MESSAGES.NewPassword)]
    [InlineData("12345678", "1234567", MESSAGES.ConfirmPassword)]
    [InlineData("12345678", "12345679", MESSAGES.WrongPassword)]
    [InlineData("12345678", " 12345678", "")]
    public void A_new_password_is_checked_as_it_is_sent(string first, string second, string said)
    {
        var stage = new Stage();
        stage.Add(AppShell.Build());
        var screen = stage.Add(new AnyPassword());
        stage.Type("password_InputField", first);
        stage.Type("confirm_InputField", second);
        stage.Tap("complete_Button");
        Assert.Equal(said, UIManager.Instance.toastView.Text);
        // Chosen stays empty unless the form accepts the password and hands it to Change.
        Assert.Equal(said == "" ? "12345678" : "", screen.Chosen);
    }

    /// <summary>
    /// The smallest screen that can show the shared form: it only notes what Change receives, where
    /// a real one would go on to the server.
    /// </summary>
    sealed class AnyPassword : PasswordScreen
    {
        public string Chosen = "";

        protected override void OnCreated() => Node.Add(Form(0));

        protected override void Change(string password) => Chosen = password;
    }
}
