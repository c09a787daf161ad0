using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>The windows that ask or tell something and wait for an answer.</summary>
public enum EPOPUP
{
    Tutorial_Video_Alert = 0,
    ListenCamp_Continue_Test_Alert = 1,
    ListenCamp_Continue_Exit_Alert = 2,
    ListenCamp_ExitLearn_Alert = 3,
    ListenCamp_CompleteTest_Alert = 4,
    Contact_Cards_Popup = 7,
    EnforceUpgrade_Alert = 8,
    Recording_Exit_Alert = 9,
    Damaged_Records_Alert = 10,
    No_Sound_Alert = 11,
}

/// <summary>Shows one window at a time; the others wait behind it.</summary>
public sealed class PopupManager : SingletonComponent<PopupManager>
{
    // The window in front comes first.
    readonly List<PopupWindow> m_list_popWindowStack = [];
    PopupWindow? m_currentWindow;

    public static Node Build()
    {
        var shade = Cover("shade", Color.Ink.Fade(.55f));
        shade.Hide();
        return new Node("Popups") { With = { new PopupManager(), shade } }.Fill();
    }

    /// <summary>Opens a window in front of the others. An empty message keeps the window's own text; both actions may be none.</summary>
    public void AddAlertPopup(EPOPUP popup, string msg, Action? button1_clicked = null, Action? button2_clicked = null) => Insert(popup, window =>
    {
        if (msg == "") window.SetData(button1_clicked, button2_clicked);
        else window.SetData(msg, button1_clicked, button2_clicked);
    });

    /// <summary>The same for a window that is filled from a record.</summary>
    public void AddAlertPopup<T>(EPOPUP popup, T data, Action? button1_clicked = null, Action? button2_clicked = null) => Insert(popup, window =>
    {
        if (data is null) window.SetData(button1_clicked, button2_clicked);
        else window.SetData(data, button1_clicked, button2_clicked);
    });

    public void Insert(EPOPUP popup, string msg) => Insert(popup, window => window.SetData(msg));

    public void Insert(EPOPUP popup, string[] strList) => Insert(popup, window => window.SetData(strList));

    // A second window of the same kind would only ask again: the one in front asks for attention instead.
    void Insert(EPOPUP popup, Action<PopupWindow> fill)
    {
        if (!IsExistInStack(popup))
        {
            if (Make(popup, fill) is not { } window) return;
            m_list_popWindowStack.Insert(0, window);
        }
        m_currentWindow?.Hide();
        m_currentWindow = null;
        Show();
    }

    /// <summary>Lets a window wait behind all others.</summary>
    public void Add(EPOPUP popup, string msg) => Add(popup, window => window.SetData(msg));

    public void Add(EPOPUP popup, string[] strList) => Add(popup, window => window.SetData(strList));

    void Add(EPOPUP popup, Action<PopupWindow> fill)
    {
        if (IsExistInStack(popup) || Make(popup, fill) is not { } window) return;
        m_list_popWindowStack.Add(window);
        Show();
    }

    /// <summary>Shows a window at once, whatever else is open or waits.</summary>
    public void ShowIndependently(EPOPUP popup, string msg)
    {
        Make(popup, window => window.SetData(msg))?.Show();
        Show();
    }

    public bool IsExistInStack(EPOPUP pop) => m_list_popWindowStack.Exists(w => w.PopupType == $"{pop}");

    /// <summary>A new window of that kind, still empty.</summary>
    public Node? FindWindow(EPOPUP popup) => DataManager.LoadPopupPrefabFromResource($"{popup}");

    PopupWindow? Make(EPOPUP popup, Action<PopupWindow> fill)
    {
        if (FindWindow(popup) is not { } node) return null;
        var window = Node.Add(node).Get<PopupWindow>()!;
        fill(window);
        window.PopupType = $"{popup}";
        node.Hide();
        return window;
    }

    /// <summary>Closes the window in front and shows the next.</summary>
    public void Back()
    {
        if (m_currentWindow is { } window) Close(window);
    }

    public void Hide(EPOPUP pop)
    {
        if (m_currentWindow?.PopupType == $"{pop}") Back();
    }

    /// <summary>Closes this window, also when its own button has opened another one in front of it.</summary>
    public void Close(PopupWindow window)
    {
        m_list_popWindowStack.Remove(window);
        if (m_currentWindow == window) m_currentWindow = null;
        window.Node.Destroy();
        Show();
    }

    public void Clear()
    {
        m_list_popWindowStack.Clear();
        m_currentWindow = null;
        foreach (var window in Node.AllBelow<PopupWindow>().ToList()) window.Node.Destroy();
        Show();
    }

    void Show()
    {
        Node["shade"].Active = Node.Children.Count > 1;
        if (m_currentWindow is not null || m_list_popWindowStack.Count == 0) return;
        m_currentWindow = m_list_popWindowStack[0];
        m_currentWindow.Show();
    }
}
