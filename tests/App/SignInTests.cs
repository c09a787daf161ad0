/*
 * Walks families through the forms of the app, from the phone login to the main screen, and checks
 * what is remembered, refused or wiped at a restart, a sign-out or the removal of an account.
 * AskForCode and Service.Inbox supply the codes from text messages, stage.Screen names the form
 * that is reached, and Gate.Count shows whether a request went out at all. Restart starts the app
 * again with what the one before it stored.
 */
using Kestova.App;
using static Kestova.Tests.App.AppStage;

namespace Kestova.Tests.App;

public class SignInTests
{
    [Fact]
    public void A_family_signs_in_by_message_and_is_known_at_the_next_start()
    {
        using var stage = new AppStage();
        stage.WaitFor("splash_video");
        User.OnFinishSplashVideo();
        User.OnAgreePrivacyRule(true);
        Assert.Equal("phone_login", stage.Screen);
        stage.SignIn();
        Assert.Equal("App", AppScenes.Instance.Current);

        using var next = stage.Restart();
        next.WaitFor("main");
        Assert.Equal("小苹果", User.GetAvatarProfile().name);
    }

    [Fact]
    public void A_code_fits_only_the_phone_that_it_was_sent_to()
    {
        using var stage = new AppStage();
        var (code, other) = (stage.AskForCode(), AppStage.Service.NewPhone());
        User.PhoneLogin(other, code);
        User.ChangePassword(other, "password");
        User.PhoneLogin(stage.Phone, " ");
        stage.Settle();
        Assert.Equal([MESSAGES.InputSMS], stage.Toasts);
        // Neither request went out, so the app itself knows which phone the code belongs to and
        // turns a blank one down.
        Assert.Equal(0, stage.Gate.Count("loginWithPhone") + stage.Gate.Count("changePwd"));
    }

    [Fact]
    public void A_code_stays_good_when_no_newer_one_comes()
    {
        using var stage = new AppStage();
        var code = stage.AskForCode();
        // Only the second request for a code fails. The app must not drop the first code just
        // because another was asked for.
        stage.Gate.Spoiled["sendSms"] = Gate.BreaksOff;
        User.SendSMSForLogin(stage.Phone);
        stage.Wait(() => stage.Toasts.Count == 1, "the bad news");
        User.PhoneLogin(stage.Phone, code);
        stage.WaitFor("add_child_info");
    }

    [Fact]
    public void A_new_password_signs_in_and_a_refused_one_leads_back_to_the_phone()
    {
        using var stage = new AppStage().SignIn();
        User.OnClickedSignOutButton();
        stage.WaitFor("phone_login");
        // Spaces around the code must not matter.
        Assert.True(User.CheckSMS($" {stage.AskForCode()} "));
        User.ChangePassword(stage.Phone, "secret88");
        stage.WaitFor("id_login");

        // Without such an account there is no password to try.
        User.PasswordLogin(AppStage.Service.NewPhone(), "secret88");
        stage.WaitFor("phone_login");
        Assert.False(stage.IsBusy);
        // Leads from the phone form back to the password form, where a wrong password then leaves
        // the user.
        ScreenManager.Instance.Back();

        User.PasswordLogin(stage.Phone, "wrong888");
        stage.Settle();
        Assert.Equal("id_login", stage.Screen);
        User.PasswordLogin(stage.Phone, "secret88");
        stage.WaitFor("main");
    }

    [Fact]
    public void Two_children_are_asked_for_until_one_is_chosen_and_never_meet()
    {
        using var stage = new AppStage().Begin();
        // The second child is created directly at the service while the first has no data yet, so
        // the next start asks for that data first and then for the choice.
        Assert.Equal((true, ""), stage.Do(done => Server.CreateSecondaryAccount("小石头", "小石头", stage.Phone, Model.Gender.male, "2021-01-01", done)));

        // Whoever closes the program here is asked again.
        using var again = stage.Restart();
        again.WaitFor("add_child_info");
        User.OnSetChildInfo("小苹果", 1, 2020, 5);
        again.WaitFor("select_account");

        User.SelectAccountWithIndex(1);
        User.UserIDLogin();
        again.WaitFor("main");
        Assert.Equal("小石头", User.GetAvatarProfile().name);
        User.SelectCampLevel(3);

        // What was said of one child may be answered when the other is there.
        var answers = 0;
        // Both requests are for the child at index 1 and still open when index 0 is chosen. The
        // callbacks have to come all the same, but the new name may show only in the list, not in
        // the current profile.
        User.OnChangeChildInfo("小石子", 0, 2021, 1, _ => answers++);
        User.ChangeUserMode(Model.UserMode.child, _ => answers++);
        User.SelectAccountWithIndex(0);
        // The camp 3 that was chosen above belongs to the other child.
        Assert.Equal(0, User.GetCurrentLearnData().level_id);
        again.Wait(() => answers == 2, "both answers");
        Assert.Equal(("小苹果", 0), User.GetCurrentUser().profile is var first ? (first.name, first.login_mode) : default);
        Assert.Equal(["小苹果", "小石子"], User.GetAccountList().Select(a => a.name));

        var folder = DataManager.Settings.Folder;
        foreach (var own in new[] { "wechatShare.png", "speech_record.wav" }) File.WriteAllText(Path.Combine(folder, own), "");
        User.OnClickedSignOutButton();
        again.WaitFor("phone_login");
        Assert.Empty(Directory.GetFiles(folder, "*.png").Concat(Directory.GetFiles(folder, "*.wav")));
        // An index of -1 means that no account is chosen.
        Assert.Equal(("", 0, -1), (User.GetCurrentUser().profile.phone, User.GetAccountList().Count, User.GetCurrentAccountIndex()));
    }

    [Fact]
    public void A_family_that_signs_in_after_a_failed_start_sees_nothing_of_the_one_before()
    {
        using var stage = new AppStage().SignIn();
        Assert.True(stage.Do(done => Store.SaveShareContent(0, done)).Success);
        using var next = stage.Restart();
        next.Gate.Spoiled["getLevelList"] = _ => new("", 500);
        next.WaitFor("phone_login");
        // The old family's data can still be loaded at the form. This 1 is what makes the 0 at the
        // end mean something.
        Assert.True(next.Do(User.LoadGrowthData).Success);
        Assert.Equal(1, User.GetGrowthData().today_shared);

        var (phone, isSent) = (AppStage.Service.NewPhone(), false);
        User.SendSMSForLogin(phone, success => isSent = success);
        next.Wait(() => isSent, "a text message");
        User.PhoneLogin(phone, AppStage.Service.Inbox[phone]);
        next.WaitFor("add_child_info");
        Assert.Equal(0, User.GetGrowthData().today_shared);
    }

    [Theory, InlineData("getAccountList"), InlineData("getLevelList"), InlineData("loginWithUserID")]
    public void A_start_that_fails_on_the_way_ends_at_a_form(string operation)
    {
        using var stage = new AppStage().SignIn();
        // Set before the restart, so that the new start meets the failure on its way from the
        // stored account to the main screen.
        stage.Gate.Spoiled[operation] = _ => new("", 500);
        using var next = stage.Restart();
        next.WaitFor("phone_login");
        // Gives a second toast time to come: one failure is to be told once.
        next.Settle();
        Assert.Single(next.Toasts);
    }

    [Fact]
    public void An_account_is_removed_only_with_a_token_of_its_own()
    {
        using var stage = new AppStage().SignIn();
        var folder = DataManager.Settings.Folder;
        foreach (var own in new[] { "photo.png", "speech_record.wav" }) File.WriteAllText(Path.Combine(folder, own), "");
        // Leaves a place behind that can be looked for as 3-12 in the settings file once the
        // account is gone.
        Assert.True(stage.Do(done => Store.SaveLearnData(new() { level_id = 3, cur_lesson_id = 12, cur_part_id = 5 }, done)).Success);
        var code = stage.AskForCode();
        stage.Gate.Spoiled["getToken"] = _ => new("{\"errcode\":\"9\",\"errmsg\":\"请稍后再试\"}");
        User.RemoveAccount(code);
        stage.Settle();
        Assert.Equal("请稍后再试", stage.Toasts[^1]);
        // Without a token the removal isn't even asked for.
        Assert.Equal(0, stage.Gate.Count("removeUser"));

        // It is gone, but nobody hears it: the next try finds nothing left and ends well.
        stage.Gate.Spoiled.Clear();
        stage.Gate.Spoiled["removeUser"] = Gate.BreaksOff;
        User.RemoveAccount(code);
        stage.Settle();
        Assert.Equal("main", stage.Screen);
        stage.Gate.Spoiled.Clear();
        User.RemoveAccount(stage.AskForCode());
        stage.WaitFor("phone_login");
        Assert.StartsWith("账户已注销", stage.Toasts[^1]);
        Assert.False(DataManager.Settings.Has("CUser"));
        // Reads the file itself, since Settings would only answer for the keys that it is asked
        // for.
        var kept = File.ReadAllText(Path.Combine(folder, "settings.json"));
        Assert.DoesNotContain(stage.Phone, kept);
        Assert.DoesNotContain("3-12", kept);
        Assert.Empty(Directory.GetFiles(folder, "*.png").Concat(Directory.GetFiles(folder, "*.wav")));
    }
}
