using Kestova.App;
using Kestova.Desktop;
using Kestova.Lessons;

namespace Kestova.Tests.App;

/// <summary>A family's machine: the app without a window, on plain screens, before the real service behind a door that can stick.</summary>
sealed class AppStage : Stage, IDisposable
{
    // One service for all tests, as in life; each family has a phone of its own.
    static readonly Lazy<TestService> service = new(() =>
    {
        var lessons = Lesson.All(CampLibraries.All);
        var started = new TestService { Content = new AppOpening.Scenes(lessons), Media = new AppOpening.Voices(lessons) };
        started.InitializeAsync().Wait();
        AppDomain.CurrentDomain.ProcessExit += (_, _) => started.DisposeAsync().Wait();
        return started;
    });

    readonly string folder;
    string toast = "";

    public AppStage() : this(Directory.CreateTempSubdirectory("kestova").FullName, Service.NewPhone(), new(Service.Url)) { }

    AppStage(string folder, string phone, Gate gate)
    {
        (this.folder, Phone, Gate) = (folder, phone, gate);
        World.Desk = new Machine();
        Add(AppShell.Build(AppServices.Make(folder, new() { Host = gate.Address, Speech = Service.Speech })));
        World.Set<ILessonContent>(new TestContent());
        var scenes = AppScenes.Instance;
        scenes.Register("Auth", () => Screens("start", "splash_video", "privacy", "phone_login", "id_login", "add_child_info", "select_account"));
        scenes.Register("App", () => ScreenManager.Scene(new Blank("main"), new Blank("select_lesson"), new Learn()));
        scenes.Register("Share", () => Screens("share"));
        scenes.Load("Auth");
        Frame();
    }

    public static TestService Service => service.Value;

    public string Phone { get; }

    /// <summary>What the last text message to this family said.</summary>
    public string Code
    {
        get
        {
            var code = "";
            Wait(() =>
            {
                lock (Service.Inbox) return Service.Inbox.TryGetValue(Phone, out code!);
            }, "a text message");
            return code;
        }
    }

    static Node Screens(params IEnumerable<string> ids) => ScreenManager.Scene([.. ids.Select(id => new Blank(id))]);

    sealed class Blank : IScreen
    {
        public Blank(string name) => new Node(id = name).Add(this);
    }

    // What the learn screen does of importance here: it selects the child's part whenever it is shown.
    sealed class Learn : IScreen
    {
        public Learn() => new Node(id = "learn") { With = { this } }.Fill();

        protected override void OnCreated()
        {
            Node.Add(LessonScene.Build(User, World.The<ILessonContent>()!));
            User.SetListenCampEvents();
        }

        public override void Initialize()
        {
            var at = User.GetCurrentLearnData();
            User.SelectCampPart(at.IsTest ? 0 : at.cur_part_id);
            if (!at.IsTest) User.StartLearning();
        }
    }

    /// <summary>Parts that wait, and a test of three questions.</summary>
    sealed class TestContent : ILessonContent
    {
        public async Task<Node?> Load(string key, Action<float> progress)
        {
            await Task.Delay(10);
            return key.Contains("_L25_") ? CampTest(key, 3) : new Node(key) { With = { new Part() } };
        }
    }

    public static Node CampTest(string key, int questions)
    {
        var group = new Node("group") { With = { new TestPart() } };
        return new Node(key) { With = { new Part(), group, new TestManage { m_TestContent = new() { total_count = questions, child_list = [new() { count = questions, parent = group }] } } } };
    }

    sealed class Machine : Desk
    {
        public bool HasQuit;

        public void CloseWindow() => TellClosing();

        public override void Quit() => HasQuit = true;
    }

    public bool HasQuit => ((Machine)World.Desk).HasQuit;

    public void CloseWindow() => ((Machine)World.Desk).CloseWindow();

    public Gate Gate { get; }
    public static UserController User => UserController.Instance;
    public static DataManager Store => DataManager.Instance;
    public static ServerManager Server => ServerManager.Instance;
    public string Screen => ScreenManager.Instance.CurrentScreenId;

    /// <summary>Every toast so far.</summary>
    public List<string> Toasts { get; } = [];

    /// <summary>Plays on, a frame at least, until something is so.</summary>
    public void Wait(Func<bool> condition, string what)
    {
        Frame();
        this.Await(() =>
        {
            var said = UIManager.Instance.toastView.Text;
            if (said != toast && said != "") Toasts.Add(said);
            toast = said;
            return condition();
        }, what);
    }

    public void WaitFor(string screen) => Wait(() => Screen == screen, $"screen {screen}");

    public bool IsBusy => UIManager.Instance.loadingView.Node.Shown;

    /// <summary>Lets every request that shows the loading bar end.</summary>
    public void Settle() => Wait(() => !IsBusy, "an end of waiting");

    /// <summary>Does something that reports success and a message, and hands both over.</summary>
    public (bool Success, string Message) Do(Action<Action<bool, string>> call)
    {
        (bool, string)? answer = null;
        call((success, message) =>
        {
            Assert.Null(answer);
            answer = (success, message);
        });
        Wait(() => answer is not null, "an answer");
        return answer!.Value;
    }

    public string AskForCode()
    {
        var sent = false;
        User.SendSMSForLogin(Phone, success => sent = success);
        Wait(() => sent, "a text message");
        return Code;
    }

    /// <summary>A new family comes as far as its child's name.</summary>
    public AppStage Begin()
    {
        User.OnAgreePrivacyRule(true);
        User.PhoneLogin(Phone, AskForCode());
        WaitFor("add_child_info");
        return this;
    }

    public AppStage SignIn()
    {
        Begin();
        User.OnSetChildInfo("小苹果", 1, 2020, 5);
        WaitFor("main");
        return this;
    }

    /// <summary>The program was closed, or has died, and starts again on the same machine.</summary>
    public AppStage Restart()
    {
        World.MakeCurrent();
        return new(folder, Phone, Gate);
    }

    public void Dispose()
    {
        Gate.Dispose();
        if (Directory.Exists(folder)) Directory.Delete(folder, recursive: true);
    }
}
