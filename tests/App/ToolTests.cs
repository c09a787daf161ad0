using Kestova.App;
using static Kestova.Tests.App.AppStage;

namespace Kestova.Tests.App;

public class ToolTests
{
    [Theory]
    [InlineData(1920, 1080, 367, "Android_Phone")]
    [InlineData(2048, 1536, 264, "Android_Pad")]
    [InlineData(2400, 1080, 400, "Android_Phone")]
    [InlineData(1280, 800, 320, "Android_Phone")]
    public void A_tablet_is_large_and_not_long(float width, float height, float dpi, string type)
    {
        _ = new World { Screen = new(width, height, dpi) };
        Assert.Equal(type, DeviceTypeChecker.GetDeviceType());
    }

    [Theory]
    [InlineData("1.0.1", true), InlineData("1.0.0-2", true), InlineData("1.10.0", true), InlineData("2", true)]
    [InlineData("1.0.0", false), InlineData("0.9.9", false), InlineData("1", false), InlineData("", false)]
    public void Only_a_newer_version_asks_for_an_upgrade(string announced, bool isNewer) => Assert.Equal(isNewer, AppManager.IsNewer(announced, "1.0.0"));

    [Theory, InlineData("{"), InlineData("""{"host":null}"""), InlineData("""{"speech":{"host":3}}""")]
    public void An_unreadable_configuration_leaves_the_app_on_its_own(string text)
    {
        var folder = Directory.CreateTempSubdirectory("kestova");
        File.WriteAllText(Path.Combine(folder.FullName, "kestova.json"), text);
        Assert.Equal(new(), AppConfig.Read(folder.FullName));
        folder.Delete(true);
    }

    [Fact]
    public void An_announced_version_asks_again_until_the_program_is_replaced()
    {
        using var stage = new AppStage().SignIn();
        DataManager.Settings.Set("latestAppVersion", "1.2.0");
        for (var time = 0; time < 2; time++)
        {
            stage.Run(2.9f);
            Assert.False(PopupManager.Instance.IsExistInStack(EPOPUP.EnforceUpgrade_Alert));
            stage.Run(.2f);
            Assert.True(PopupManager.Instance.IsExistInStack(EPOPUP.EnforceUpgrade_Alert));
            PopupManager.Instance.Back();
        }
    }

    [Fact]
    public void Tablets_and_screens_hardly_wider_than_high_get_a_home_of_their_own()
    {
        using var stage = new AppStage();
        AppScenes.Instance.Register("App_Pad", () => new Node());
        foreach (var (screen, scene) in new[] { (new Screen(1600, 1000), "App_Pad"), (new(1601, 1000), "App"), (new(1920, 1080, 230), "App_Pad") })
        {
            stage.World.Screen = screen;
            AppManager.Instance.LoadAppScene();
            stage.Frame();
            Assert.Equal(scene, AppScenes.Instance.Current);
        }
    }

    sealed class Bell : SingletonComponent<Bell>;

    [Theory, InlineData(true), InlineData(false)]
    public void A_service_may_outlive_its_scene_and_a_second_one_goes_with_all_that_hangs_on_it(bool outlives)
    {
        var stage = new Stage();
        stage.Add(AppShell.Build());
        AppScenes.Instance.Register("tower", () => new Node { With = { new Node("bell") { With = { new Bell { UnDestroy = outlives }, new Node("rope") } } } });
        AppScenes.Instance.Register("garden", () => new Node());
        Assert.False(Bell.Exists);
        Bell? first = null;
        foreach (var scene in new[] { "tower", "garden", "tower" })
        {
            AppScenes.Instance.Load(scene);
            stage.Frame();
            first ??= Bell.Instance;
            Assert.Equal(outlives || scene == "tower", Bell.Exists);
        }
        Assert.Equal(outlives, first == Bell.Instance);
        Assert.Single(stage.World.Root.Tree(), n => n.Name == "rope");
        Assert.Empty(stage.Complaints);
    }

    [Fact]
    public void The_back_key_quits_when_pressed_twice()
    {
        using var stage = new AppStage();
        stage.World.KeyDown(Key.Escape);
        stage.Run(3.1f);
        stage.World.KeyDown(Key.Escape);
        Assert.False(stage.HasQuit);
        stage.Run(1);
        stage.World.KeyDown(Key.Escape);
        Assert.True(stage.HasQuit);
    }

    [Fact]
    public void A_picture_comes_once_and_an_error_page_is_no_sound()
    {
        using var stage = new AppStage();
        var png = Convert.ToBase64String(new Sprite(SkiaSharp.SKImage.Create(new(2, 2))).Png());
        stage.Gate.Pictures["apple.png"] = Convert.FromBase64String(png);
        var pictures = new List<Sprite?>();
        var address = stage.Gate.Address + "/apple.png";
        DownloadManager.Instance.AddQueue(address, (_, picture) => pictures.Add(picture));
        stage.Wait(() => pictures.Count == 1, "the picture");
        DownloadManager.Instance.AddQueue(address, (_, picture) => pictures.Add(picture));
        Assert.Equal(2, pictures.Count);
        Assert.NotNull(pictures[0]);
        Assert.Same(pictures[0], pictures[1]);

        stage.Gate.Spoiled["song.mp3"] = _ => new("没有这首歌", 404);
        Assert.Equal((false, "没有这首歌"), stage.Do(done => DownloadManager.Instance.GetAudioClip(stage.Gate.Address + "/song.mp3", (success, error, _) => done(success, error))));
    }

    [Fact]
    public void Words_and_numbers_are_put_right()
    {
        Assert.Equal(["boxes", "churches", "babies", "boys", "women", "Children", "cats"],
            new[] { "box", "church", "baby", "boy", "woman", "Child", "cat" }.Select(Utilities.GetPluralWord));
        Assert.Equal([4, 2, 1, 8, 1, 1], new[] { "0.25", "1.5", "2", "0.125", "3.", "" }.Select(Utilities.findnum));
        Assert.Equal(["N", "NE", "E", "W", "N"],
            new[] { new Vector3(0, 1, 0), new(1, 1, 0), new(1, 0, 0), new(-1, 0, 0), new(-.01f, 1, 0) }.Select(to => Utilities.GetDirectionString(default, to)));
        Assert.Equal("""{"a":["\"x\"",1,true]}""", Utilities.ConvertToJsonString(new Dictionary<string, object> { ["a"] = new object[] { "\"x\"", 1, true } }));
        var monday = new DateTime(2024, 1, 1);
        Assert.Single(Utilities.DatesList(monday, monday.AddDays(7), 1, [DayOfWeek.Monday]));
        Assert.Equal(2, Utilities.DatesList(monday, monday, monday.AddDays(7), 1, [DayOfWeek.Monday]).Count());
    }
}
