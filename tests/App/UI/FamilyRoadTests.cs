/*
 * Leads one family through the whole app, from the first scene to removing the account, over a
 * real connection to a local test service. Steps go through Reach, Tap and Fill, which wait until
 * loading is over, look at the screen for flaws and only then act. Flaws in the layout are
 * gathered on the way and reported in Dispose, so one of them doesn't cut the walk short. The
 * steps build on each other: later ones need the child, the password and the session that earlier
 * ones made.
 */
using Kestova.App;
using Kestova.Lessons;

namespace Kestova.Tests.App.UI;

/// <summary>A family on the real screens, before the real service.</summary>
public sealed class FamilyRoadTests(TestService service) : IClassFixture<TestService>, IDisposable
{
    const string Phone = "13811112222";

    readonly Stage stage = new();
    readonly string folder = Directory.CreateTempSubdirectory("kestova").FullName;

    public void Dispose()
    {
        // The folder goes first, because the assertion below may throw.
        Directory.Delete(folder, recursive: true);
        Assert.True(flaws.Count == 0, string.Join("\n", flaws));
    }

    readonly HashSet<string> flaws = [];

    // A parent looks at the screen for a while. What slides through meanwhile isn't wrong, and a toast goes by itself.
    void Look()
    {
        // A toast covers the screen for a while, so this look is given up and only lets time pass.
        if (stage.Find("ToastView") is not null)
        {
            stage.Run(.5f);
            return;
        }
        HashSet<string> Seen() => [.. Eyes.Look(stage.World).Select(flaw => flaw.ToString())];
        stage.Run(.3f);
        var before = Seen();
        stage.Run(.3f);
        // Only what is wrong in both looks, 0.3 s apart, counts. Something caught in mid-slide
        // differs from one look to the next and drops out.
        flaws.UnionWith(Seen().Intersect(before));
    }

    void Reach(string screen)
    {
        // The screen's id may change before its data has come, so the loading view must be gone
        // too.
        stage.Await(() => ScreenManager.Instance.CurrentScreenId == screen && stage.Find("LoadingView") is null, screen);
        Look();
    }

    void Tap(string button)
    {
        stage.Await(() => stage.Find("LoadingView") is null && stage.Find(button) is not null, button);
        // Looks before the tap, as the tap may take this screen away.
        Look();
        stage.Tap(button);
    }

    void Fill(string field, string text)
    {
        Tap(field);
        // Selects what the field holds, so the typed text replaces it instead of being added to
        // it.
        stage.World.KeyDown(Key.A, control: true);
        stage.World.TypeText(text);
    }

    void FillInCode(string field)
    {
        stage.Await(() => service.Inbox.ContainsKey(Phone), "a text message");
        Fill(field, service.Inbox[Phone]);
        // The code is used up. Left in the inbox, it would end the wait for the next one at once.
        service.Inbox.Remove(Phone);
    }

    // The answer to "send a code" shows nothing, so a hasty tap may come too early.
    void TapUntil(string button, Func<bool> done) => stage.Await(() =>
    {
        // Taps again in each round until done holds, but only while the button is there and
        // nothing is loading.
        if (stage.Find("LoadingView") is null && stage.Find(button) is { } node) stage.Tap(node);
        return done();
    }, $"what {button} leads to");

    [Fact]
    public void A_family_comes_adds_a_child_changes_its_password_and_leaves()
    {
        // The app's own services, with a fresh folder for their data and the test service as host.
        stage.Add(AppShell.Build(AppServices.Make(folder, new() { Host = service.Url })));
        AppScenes.Instance.Load("Auth");
        stage.Await(() => AppScenes.Instance.Current == "Auth", "the first scene");
        Tap("closeButton");
        Tap("agree_Button");

        Tap("privacyToggle");
        Fill("phone_InputField", Phone);
        Tap("sendSMS_Button");
        FillInCode("sms_InputField");
        TapUntil("login_Button", () => ScreenManager.Instance.CurrentScreenId == "add_child_info");
        Fill("name_InputField", "小苹果");
        Tap("female_Toggle");
        Tap("start_Button");
        Reach("main");

        UserController.Instance.ShowParentSettingView();
        Tap("childInfoToggle");
        Fill("name_InputField", "大苹果");
        Tap("saveChildInfoButton");
        stage.Await(() => stage["mainAccount/name"].Get<Label>()!.Text == "大苹果", "the new name");

        Tap("changeAccountToggle");
        // The new name has to reach the other panel as well, not only the one where it was
        // changed.
        Assert.Equal("大苹果", stage["mainAccountAvatar/name"].Get<Label>()!.Text);
        Tap("subAccountCreationButton");
        Fill("WebPage/content/name", "小石头");
        Tap("submit");
        stage.Await(() => UIManager.Instance.toastView.Text == "添加成功！", "good news");
        Tap("subAccountToggle");
        Tap("changeAccountButton");
        // Changing the child loads the home scene again, so the profile is read only after that.
        stage.Await(() => AppScenes.Instance.Current == "App", "home");
        Assert.Equal("小石头", UserController.Instance.GetAvatarProfile().name);

        UserController.Instance.ShowParentSettingView();
        Tap("changePasswordToggle");
        Fill("password_InputField", "apple pie");
        Fill("confirm_InputField", "apple pie");
        Tap("eye");
        Assert.False(stage["password_InputField"].Below<InputField>()!.Password);
        Tap("complete_Button");
        stage.Await(() => UIManager.Instance.toastView.Text == MESSAGES.ChangedPassword, "a new password");
        // The eye had made the password readable. After the change the field must hide it again.
        Assert.True(stage["password_InputField"].Below<InputField>()!.Password);
        Tap("logoutButton");

        Reach("phone_login");
        Tap("idPanel_Button");
        Reach("id_login");
        Tap("privacyToggle");
        Fill("phone_InputField", Phone);
        Fill("password_InputField", "apple pie");
        Tap("login_Button");
        // Either screen will do, as the settings can be opened from both.
        stage.Await(() => ScreenManager.Instance.CurrentScreenId is "select_account" or "main", "the children");

        UserController.Instance.ShowParentSettingView();
        Tap("removeAccountButton");
        Reach("remove_account");
        Tap("privacyToggle");
        Tap("removeButton");
        FillInCode("smsInputField");
        // Removing the account must sign the family out and lead back to the first scene.
        TapUntil("confirmBtn", () => AppScenes.Instance.Current == "Auth");
        Reach("phone_login");
        Assert.Empty(stage.Complaints);
        // Checked last, so it covers each request of the whole walk.
        Assert.Empty(service.Faults);
    }
}
