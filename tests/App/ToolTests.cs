/*
 * Tries the app's tools and static helpers one at a time: versions, configuration, scenes, popups,
 * downloads, work queued from threads, pointer state, JSON and words. Tests that need time or
 * input build a stage first, because the singletons and static helpers they call work on the world
 * that stage made. They then act, let frames pass with Frame or Run, and read the result from a
 * singleton, a list filled by callbacks, or the stage's Complaints. Seconds given to Run sit just
 * below and just above a limit, so changing a delay in the app means changing them here.
 */
using Kestova.App;

namespace Kestova.Tests.App;

public class ToolTests
{
    /// <summary>
    /// Size is the diagonal in pixels divided by dpi, and shape is width by height. 2048 x 1536 has
    /// a diagonal of 2560, at 264 dpi about 9.7 inches, with a shape of 1.33: a pad. The last row
    /// has a squat shape too (1.6) but measures only about 4.7 inches, so shape alone doesn't make
    /// a pad.
    /// </summary>
    [Theory]
    [InlineData(1920, 1080, 367, "Android_Phone")]
    [InlineData(2048, 1536, 264, "Android_Pad")]
    [InlineData(2400, 1080, 400, "Android_Phone")]
    [InlineData(1280, 800, 320, "Android_Phone")]
    public void A_tablet_is_large_and_not_long(float width, float height, float dpi, string type)
    {
        // The checker takes no argument. It reads the screen of the world made last, so the world
        // must be built before the call though nobody keeps it.
        _ = new World { Screen = new(width, height, dpi) };
        Assert.Equal(type, DeviceTypeChecker.GetDeviceType());
    }

    /// <summary>
    /// A suffix after a hyphen counts as newer here, unlike in semantic versioning, where it would
    /// mark a pre-release. A shorter number such as "1" is not newer than "1.0.0", and neither is
    /// an empty text, so a service that announces nothing prompts nobody.
    /// </summary>
    [Theory]
    [InlineData("1.0.1", true), InlineData("1.0.0-2", true), InlineData("1.10.0", true), InlineData("2", true)]
    [InlineData("1.0.0", false), InlineData("0.9.9", false), InlineData("1", false), InlineData("", false)]
    public void Only_a_newer_version_asks_for_an_upgrade(string announced, bool isNewer) => Assert.Equal(isNewer, AppManager.IsNewer(announced, "1.0.0"));

    /// <summary>
    /// Three ways to be unreadable: broken JSON, a null host, and a number as the speech host. The
    /// whole configuration falls back to its defaults, and the comparison with new() relies on
    /// AppConfig being equal by value.
    /// </summary>
    [Theory, InlineData("{"), InlineData("""{"host":null}"""), InlineData("""{"speech":{"host":3}}""")]
    public void An_unreadable_configuration_leaves_the_app_on_its_own(string text)
    {
        var folder = Directory.CreateTempSubdirectory("kestova");
        File.WriteAllText(Path.Combine(folder.FullName, "kestova.json"), text);
        // The stage has to exist before the read, since it collects the one complaint that is
        // expected.
        var stage = new Stage { ExpectsErrors = true };
        Assert.Equal(new(), AppConfig.Read(folder.FullName));
        Assert.Contains("kestova.json can't be read", Assert.Single(stage.Complaints));
        folder.Delete(true);
    }

    [Fact]
    public void An_announced_version_asks_again_until_the_program_is_replaced()
    {
        using var stage = new AppStage().SignIn();
        DataManager.Settings.Set("latestAppVersion", "1.2.0");
        // The prompt comes between 2.9 and 3.1 seconds. Going back only starts the wait afresh, so
        // the second round must look just like the first.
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
        // The first two screens lie on both sides of the limit: 1600 / 1000 = 1.6 still gets the
        // pad scene, 1.601 doesn't. The third is longer (1.78), but 2203 pixels of diagonal at 230
        // dpi make about 9.6 inches, so size decides.
        foreach (var (screen, scene) in new[] { (new Screen(1600, 1000), "App_Pad"), (new(1601, 1000), "App"), (new(1920, 1080, 230), "App_Pad") })
        {
            stage.World.Screen = screen;
            AppManager.Instance.LoadAppScene();
            stage.Frame();
            Assert.Equal(scene, AppScenes.Instance.Current);
        }
    }

    /// <summary>
    /// Has nothing but what the singleton base gives it, so Exists and Instance depend only on the
    /// scenes loaded below.
    /// </summary>
    sealed class Bell : SingletonComponent<Bell>;

    [Theory, InlineData(true), InlineData(false)]
    public void A_service_may_outlive_its_scene_and_a_second_one_goes_with_all_that_hangs_on_it(bool outlives)
    {
        var stage = new Stage();
        stage.Add(AppShell.Build());
        AppScenes.Instance.Register("tower", () => new Node { With = { new Node("bell") { With = { new Bell { UnDestroy = outlives }, new Node("rope") } } } });
        AppScenes.Instance.Register("garden", () => new Node());
        // Registering a scene only stores how to build it. No bell may exist until the tower is
        // loaded.
        Assert.False(Bell.Exists);
        Bell? first = null;
        foreach (var scene in new[] { "tower", "garden", "tower" })
        {
            AppScenes.Instance.Load(scene);
            stage.Frame();
            first ??= Bell.Instance;
            // With UnDestroy the bell is still there in the garden. Without it the bell goes with
            // the tower and a new one comes on the third load.
            Assert.Equal(outlives || scene == "tower", Bell.Exists);
        }
        Assert.Equal(outlives, first == Bell.Instance);
        // The second tower brings another bell node with its own rope. If the first bell survived,
        // the newcomer must vanish as a whole node; removing just the component would leave two
        // ropes.
        Assert.Single(stage.World.Root.Tree(), n => n.Name == "rope");
        Assert.Empty(stage.Complaints);
    }

    [Fact]
    public void The_back_key_quits_when_pressed_twice()
    {
        using var stage = new AppStage();
        stage.World.KeyDown(Key.Escape);
        // After 3.1 seconds the first press has lapsed, so the next one counts as a first press
        // again. The one a second later is the second of a pair and quits.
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
        stage.Gate.Pictures["apple.png"] = Utilities.CreateTexture(2, 2, Color.Red).Png();
        var pictures = new List<Sprite?>();
        var address = stage.Gate.Address + "/apple.png";
        DownloadManager.instance.AddQueue(address, (_, picture) => pictures.Add(picture));
        stage.Wait(() => pictures.Count == 1, "the picture");
        // The second request is answered inside the call: no frame runs before the count is
        // checked, and both callbacks get the same Sprite object.
        DownloadManager.instance.AddQueue(address, (_, picture) => pictures.Add(picture));
        Assert.Equal(2, pictures.Count);
        Assert.NotNull(pictures[0]);
        Assert.Same(pictures[0], pictures[1]);

        // The body of the failed answer becomes the error text, and it is not handed on as a
        // sound.
        stage.Gate.Spoiled["song.mp3"] = _ => new("没有这首歌", 404);
        Assert.Equal((false, "没有这首歌"), stage.Do(done => DownloadManager.instance.GetAudioClip(stage.Gate.Address + "/song.mp3", (success, error, _) => done(success, error))));
    }

    [Fact]
    public void No_more_than_four_pictures_are_fetched_at_once()
    {
        using var stage = new AppStage();
        for (var i = 0; i < 6; i++)
        {
            // Number 0 gets an answer at once, though no picture, and gives up its place. Numbers
            // 1 to 4 hang and keep all four places, so number 5 can't start.
            stage.Gate.Spoiled[$"{i}.png"] = i == 0 ? _ => new("no picture") : Gate.Hangs;
            DownloadManager.instance.AddQueue($"{stage.Gate.Address}/{i}.png", (_, _) => { });
        }
        // The first one ends, and so the fifth may begin.
        stage.Wait(() => stage.Gate.Count("4.png") == 1, "the fifth picture");
        // Gives a sixth request time to go out wrongly before its absence is checked.
        stage.Run(1);
        Assert.Equal(0, stage.Gate.Count("5.png"));
    }

    [Fact]
    public async Task Work_from_other_threads_comes_to_its_own_stage_in_order()
    {
        var (stage, told) = (new Stage { ExpectsErrors = true }, new List<string>());
        var work = Task.Run(async () =>
        {
            await Task.Yield();
            // "last" is queued while "first" runs, so it lands behind "second" yet still runs in
            // the same frame. The exception must not stop the actions after it.
            MainThreadDispatcher.Enqueue(() =>
            {
                told.Add("first");
                MainThreadDispatcher.Enqueue(() => told.Add("last"));
                throw new InvalidOperationException("a fault");
            });
            // A null action is passed over without a complaint; the single complaint at the end is
            // the fault thrown above.
            MainThreadDispatcher.Enqueue(null);
            MainThreadDispatcher.Enqueue(() => told.Add("second"));
        });
        // Made after the task was started, so the work still belongs to the earlier stage, and a
        // frame of this one must run none of it.
        var other = new Stage();
        await work;
        other.Frame();
        Assert.Empty(told);
        stage.Frame();
        Assert.Equal(["first", "second", "last"], told);
        Assert.Single(stage.Complaints);
    }

    sealed class Finger : Component
    {
        public readonly List<string> Told = [];

        /// <summary>
        /// Writes one entry a frame: the flags for that frame, then the X of the pointer, or "none"
        /// when nothing is pressed.
        /// </summary>
        protected override void OnFrame() =>
            Told.Add($"{(Utilities.MouseDown ? "down " : "")}{(Utilities.MouseUp ? "up " : "")}{(Utilities.MouseNone ? "none" : Utilities.MousePosition.X)}");
    }

    [Fact]
    public void A_press_and_its_end_are_seen_in_one_frame_each()
    {
        var stage = new Stage();
        var finger = stage.Add(new Finger());
        stage.Frame();
        stage.World.PointerDown(new(5, 5));
        stage.Frame();
        stage.Frame();
        stage.World.PointerUp(new(7, 5));
        stage.Frame();
        stage.Frame();
        stage.World.PointerDown(new(8, 5));
        stage.World.PointerUp(new(8, 5));
        stage.Frame();
        // A press held for two frames reads "down 5" and then "5". The frame of the release has no
        // position any more. A press and release between two frames must not get lost, so both
        // flags show in one entry.
        Assert.Equal(["none", "down 5", "5", "up none", "none", "down up none"], finger.Told);
    }

    [Fact]
    public void A_component_can_be_copied_onto_another_node()
    {
        var stage = new Stage();
        var (from, to) = (stage.Add(new Node("from") { Position = new(30, 0) }), stage.Add(new Node("to") { Position = new(-10, 5) }));
        var picture = from.Add(new Picture("🍎") { Filled = .5f, Color = Color.Red });
        var copy = Utilities.AddComponent(to, picture)!;
        Assert.Equal((picture.Sprite, .5f, Color.Red, to), (copy.Sprite, copy.Filled, copy.Color, copy.Node));
        stage.ExpectsErrors = true;
        Assert.Null(Utilities.GetCopyOf<Visual>(copy, from.Add(new Label())));
        Assert.Contains("does not match the type", Assert.Single(stage.Complaints));
        // The place of one node as seen from the other: 30 - (-10) = 40 and 0 - 5 = -5.
        Assert.Equal(new(40, -5), Utilities.SwitchToRectTransform(from, to));
    }

    [Fact]
    public void An_empty_or_broken_text_holds_an_empty_list()
    {
        Assert.Equal([1, 2], DBHandler.ReadListFromJSON<int>("""{"items":[1,2]}"""));
        // FromJSON turns null, empty and broken text alike into an empty list. ReadFromJSON is
        // stricter: null for an empty text and an exception for a broken one, so its callers must
        // be ready for both.
        foreach (var text in new[] { null, "", "{", "{}" }) Assert.Empty(DBHandler.FromJSON<int>(text));
        Assert.Null(DBHandler.ReadFromJSON<AppConfig>(""));
        Assert.Throws<System.Text.Json.JsonException>(() => DBHandler.ReadFromJSON<AppConfig>("{"));
        Assert.Null(DataManager.LoadPopupPrefabFromResource("Nothing"));
    }

    [Fact]
    public void Words_and_numbers_are_put_right()
    {
        Assert.Equal(["boxes", "churches", "babies", "boys", "women", "Children", "cats"],
            new[] { "box", "church", "baby", "boy", "woman", "Child", "cat" }.Select(Utilities.GetPluralWord));
        // The result is the denominator of the number as a fraction in lowest terms: 0.25 = 1/4
        // gives 4, 1.5 = 3/2 gives 2. Whole numbers, a bare trailing point and an empty text give
        // 1.
        Assert.Equal([4, 2, 1, 8, 1, 1], new[] { "0.25", "1.5", "2", "0.125", "3.", "" }.Select(Utilities.findnum));
        // The last direction lies a hair to the west of north, at an angle just short of a full
        // turn, and must still round to N.
        Assert.Equal(["N", "NE", "E", "W", "N"],
            new[] { new Vector3(0, 1, 0), new(1, 1, 0), new(1, 0, 0), new(-1, 0, 0), new(-.01f, 1, 0) }.Select(to => Utilities.GetDirectionString(default, to)));
        Assert.Equal("""{"a":["\"x\"",1,true]}""", Utilities.ConvertToJsonString(new Dictionary<string, object> { ["a"] = new object[] { "\"x\"", 1, true } }));
        var monday = new DateTime(2024, 1, 1);
        // Both ends of the span are Mondays. The overload with two dates counts one of them, the
        // one with three dates counts both.
        Assert.Single(Utilities.DatesList(monday, monday.AddDays(7), 1, [DayOfWeek.Monday]));
        Assert.Equal(2, Utilities.DatesList(monday, monday, monday.AddDays(7), 1, [DayOfWeek.Monday]).Count());
    }
}
