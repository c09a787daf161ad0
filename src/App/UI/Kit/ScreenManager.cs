namespace Kestova.App;

/// <summary>Shows one of its scene's screens at a time and remembers the way back.</summary>
public sealed class ScreenManager : Component
{
    readonly List<string> backStack = [];

    /// <summary>The stack of the scene on the stage; scenes on top of it have their own.</summary>
    public static ScreenManager Instance => World.Current.The<ScreenManager>() ?? throw new InvalidOperationException("this scene has no screens");

    public string homeScreenId = "main";
    public List<IScreen> screens = [];

    /// <summary>One screen takes another's place; then the new one is shown.</summary>
    public Action<string, string>? OnSwitchingScreens;
    public Action<string>? OnShowingScreen;

    public IScreen? CurrentScreen { get; private set; }
    public string HomeScreenId => homeScreenId;
    public string CurrentScreenId => CurrentScreen?.id ?? "";
    public string PreviousScreenId => backStack.LastOrDefault("");

    /// <summary>A scene's root with its screens; the first one is home. A screen may bring a node of its own.</summary>
    public static Node Scene(params IReadOnlyList<IScreen> screens)
    {
        var manager = new ScreenManager { homeScreenId = screens[0].id, screens = [.. screens] };
        return new Node { With = { manager, screens.Select(s => s.Node ?? new Node(s.id) { With = { s } }.Fill()) } }.Fill();
    }

    protected override void OnCreated()
    {
        if (World.The<ScreenManager>() is null) World.Set(this);
        foreach (var screen in screens) screen.Node.Hide();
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
            Log.Warning("there is no screen to go back to");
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

    void Show(string screenId, bool back, bool immediate = false)
    {
        if (screens.Find(s => s.id == screenId) is not { } screen)
        {
            Log.Info($"no screen has the id \"{screenId}\"");
            return;
        }
        if (CurrentScreen is { } before)
        {
            before.Hide(back, immediate);
            if (!back) backStack.Add(before.id);
            OnSwitchingScreens?.Invoke(before.id, screenId);
        }
        CurrentScreen = screen;
        screen.Show(back, immediate);
        OnShowingScreen?.Invoke(screenId);
    }
}
