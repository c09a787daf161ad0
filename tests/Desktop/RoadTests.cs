using Kestova.App;
using Kestova.Camps;
using Kestova.Engine;
using Kestova.Lessons;
using Kestova.Service;
using Kestova.Tests.App;

namespace Kestova.Tests.Desktop;

/// <summary>A new family's first minutes, by taps and keys in the real window.</summary>
public sealed class RoadTests : VirtualScreen
{
    sealed class OneLesson : IContentSource
    {
        public string Version => "1";
        public IReadOnlyCollection<string> Keys => ["C1_L01_V1"];
        public byte[]? Scene(string key) => SceneFile.Write(Kit.Named(key, new C1_L01().V1()));
    }

    [Fact]
    public async Task From_the_first_film_through_a_minute_of_the_first_lesson()
    {
        if (!OperatingSystem.IsLinux()) return;
        var service = new TestService { Content = new OneLesson() };
        await service.InitializeAsync();
        File.WriteAllText(Path.Combine(Folder, "kestova.json"), $$"""{"host":"{{service.Url}}"}""");
        var kestova = Open();

        // The same screens, without a window, tell where things are.
        using var twin = new AppStage();
        AppScenes.Instance.Register("Auth", AuthScene.Build);
        AppScenes.Instance.Register("App", HomeScene.Build);
        Go("Auth", "splash_video");
        var skip = Middle("closeButton");
        Go("Auth", "privacy");
        var agree = Edge("agree_Button");
        Go("Auth", "phone_login");
        var (phone, code, send, logIn) = (Middle("phone_InputField"), Middle("sms_InputField"), Edge("sendSMS_Button"), Edge("login_Button"));
        // The pointer covers what is below and to the right of the tapped point.
        var (consent, ticked, asked) = (Middle("privacyToggle"), OnScreen(twin["privacyToggle"].FromHere(new(-19, 0))), send - new Vector2(20, 10));
        Go("Auth", "add_child_info");
        var (name, begin) = (Middle("name_InputField"), Edge("start_Button"));
        Go("App", "learn");
        GameManager.instance.ControlNextPanel(true, true, true);
        var arrow = Edge("Previous");
        // A lesson that has just come closes the menu.
        while (twin.Find("part 1") is null)
        {
            twin.Tap("MenuBtn");
            twin.Run(1);
        }
        var (menu, part, leave) = (Middle("MenuBtn"), Middle("part 1"), Edge("exitButton"));
        Go("App", "main");
        var home = Edge("startButton");
        UserController.Instance.ShowTutorialVideoAlert(null);
        twin.Run(1);
        var later = Edge("Tutorial_Video_Alert/card/button1");
        PopupManager.Instance.Back();
        DataManager.Instance.GData = new() { today_learn_minutes = 1 };
        PopupManager.Instance.AddAlertPopup(EPOPUP.ListenCamp_ExitLearn_Alert, "");
        twin.Await(() => twin["todayHoursLabel/figure"].Get<Label>()!.Text != "", "the goodbye");
        twin.Run(1);
        var goodbye = Edge("ListenCamp_ExitLearn_Alert/card/button1");

        var number = service.NewPhone();
        TapUntil(skip, agree, Color.Orange);
        TapUntil(agree, logIn, Color.Orange);
        TapUntil(consent, ticked, Color.Green);
        Type(phone, number);
        TapUntil(send, asked, Color.SoftInk);
        Assert.True(SpinWait.SpinUntil(() => Code() != "", Patience), "no text message was asked for");
        Type(code, Code());
        TapUntil(logIn, begin, Color.Orange);
        Type(name, "Lily");
        TapUntil(begin, later, Color.Blue);
        TapUntil(later, home, Color.Orange);
        Tap(home);
        Assert.True(Shows(arrow, Color.Blue), "the first part never came to its arrows");

        TapUntil(menu, leave, Color.Orange);
        Tap(part);
        Assert.True(SpinWait.SpinUntil(() => !IsNear(Pixel(leave), Color.Orange), Patience), "the menu stays open over the lesson");
        // After a look at the goodbye, a tap beside it leads back into the lesson.
        for (var end = DateTime.UtcNow.AddMinutes(5); !TellsOfAMinute(); Tap(new(20, 360)))
            Assert.True(DateTime.UtcNow < end, "the goodbye never told of a minute");
        kestova.Kill();
        Assert.DoesNotContain("Error:", kestova.StandardError.ReadToEnd());
        await service.DisposeAsync();

        bool TellsOfAMinute()
        {
            // On a busy machine the way to the goodbye takes longer than this, and there no minute passes.
            Thread.Sleep(12_000);
            TapUntil(menu, leave, Color.Orange);
            TapUntil(leave, goodbye, Color.Blue);
            return ShowsLike(twin, twin["todayHoursLabel/figure"]);
        }

        string Code()
        {
            lock (service.Inbox) return service.Inbox.GetValueOrDefault(number, "");
        }

        void Go(string scene, string screen)
        {
            AppScenes.Instance.Load(scene);
            twin.Frame();
            twin.Frame();
            ScreenManager.Instance.Show(screen);
            twin.Run(1);
        }

        Vector2 Middle(string thing) => OnScreen(twin[thing].Middle);

        // On a button's face, beside its words.
        Vector2 Edge(string thing) => OnScreen(twin[thing].FromHere(new(twin[thing].Width / 2 - 20, 0)));

        // A tap may come too early, and after it the next screen takes a moment to slide in.
        void TapUntil(Vector2 at, Vector2 sign, Color color)
        {
            for (var tries = 0; tries < 20; tries++)
            {
                Tap(at);
                for (var looks = 0; looks < 15; looks++)
                {
                    Thread.Sleep(100);
                    if (!IsNear(Pixel(sign), color)) continue;
                    Thread.Sleep(800);
                    return;
                }
            }
            Assert.Fail($"a tap at {at} never led on" + (kestova.HasExited ? ": " + kestova.StandardError.ReadToEnd() : ""));
        }
    }
}
