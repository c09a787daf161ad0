namespace Kestova.App;

/// <summary>Shows one of its scene's screens at a time and remembers the way back.</summary>
public sealed class ScreenManager : SingletonComponent<ScreenManager>
{
    readonly List<string> backStack = [];

    public string homeScreenId = "main";
    public List<IScreen> screens = [];

    /// <summary>One screen takes another's place; then the new one is shown.</summary>
    public Action<string, string>? OnSwitchingScreens;
    public Action<string>? OnShowingScreen;

    public IScreen? currentScreen { get; private set; }
    public string HomeScreenId => homeScreenId;
    public string CurrentScreenId => currentScreen?.id ?? "";
    public string PreviousScreenId => backStack.LastOrDefault("");

    /// <summary>A scene's root with its screens; the first one is home. A screen may bring a node of its own.</summary>
    public static Node Scene(params IReadOnlyList<IScreen> screens)
    {
        var manager = new ScreenManager { homeScreenId = screens[0].id, screens = [.. screens] };
        return new Node { With = { manager, screens.Select(s => s.Node ?? new Node(s.id) { With = { s } }.Fill()) } }.Fill();
    }

    // A scene on top of another has a stack of its own; the one below stays the singleton.
    protected override void OnCreated()
    {
        foreach (var screen in screens) screen.Hide(back: false, immediate: true);
        Show(homeScreenId, back: false, immediate: true);
        After(1, () =>
        {
            foreach (var screen in screens) World.Rehearse(screen.Node);
        });
    }

    public void Show(string screenId)
    {
        if (screenId != CurrentScreenId) Show(screenId, back: false);
    }

    public void Back()
    {
        if (backStack.Count == 0)
        {
            Log.Warning("[ScreenController] There is no screen on the back stack to go back to.");
            return;
        }
        var id = backStack[^1];
        backStack.RemoveAt(backStack.Count - 1);
        Show(id, back: true);
    }

    /// <summary>Back to where that screen was last shown, or home when it wasn't.</summary>
    public void BackTo(string screenId)
    {
        var at = backStack.LastIndexOf(screenId);
        backStack.RemoveRange(at + 1, backStack.Count - at - 1);
        if (at >= 0) Back();
        else Home();
    }

    public void Home()
    {
        if (CurrentScreenId == homeScreenId) return;
        Show(homeScreenId, back: true);
        backStack.Clear();
    }

    IScreen? GetScreenById(string id)
    {
        var screen = screens.Find(s => s.id == id);
        if (screen is null) Log.Info($"[ScreenTransitionController] No Screen exists with the id {id}");
        return screen;
    }

    void Show(string screenId, bool back, bool immediate = false)
    {
        if (GetScreenById(screenId) is not { } screen) return;
        if (currentScreen is { } before)
        {
            before.Hide(back, immediate);
            if (!back) backStack.Add(before.id);
            OnSwitchingScreens?.Invoke(before.id, screenId);
        }
        currentScreen = screen;
        screen.Show(back, immediate);
        OnShowingScreen?.Invoke(screenId);
    }
}
