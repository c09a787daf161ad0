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
}

/// <summary>Shows one window at a time; the others wait behind it.</summary>
public sealed class PopupManager : SingletonComponent<PopupManager>
{
    // The window in front comes first.
    readonly List<AlertWindow> stack = [];

    public static Node Build()
    {
        var shade = Cover("shade", Color.Ink.Fade(.55f));
        shade.Hide();
        return new Node("Popups") { With = { new PopupManager(), shade } }.Fill();
    }

    /// <summary>Opens a window in front of the others. An empty message keeps the window's own text; both actions may be none.</summary>
    public void AddAlertPopup(EPOPUP popup, string msg, Action? button1_clicked = null, Action? button2_clicked = null) =>
        Open(popup, window => window.SetData(msg, button1_clicked, button2_clicked));

    /// <summary>The same for a window that is filled from a record.</summary>
    public void AddAlertPopup<T>(EPOPUP popup, T data, Action? button1_clicked = null, Action? button2_clicked = null) => Open(popup, window =>
    {
        window.SetData("", button1_clicked, button2_clicked);
        window.Fill(data);
    });

    public bool IsExistInStack(EPOPUP pop) => stack.Exists(w => w.PopupType == pop);

    // A second window of the same kind would only ask again: the one in front asks for attention instead.
    void Open(EPOPUP popup, Action<AlertWindow> fill)
    {
        if (stack.FirstOrDefault() is { } front) front.Node.Hide();
        if (!IsExistInStack(popup))
        {
            var window = PopupWindows.Make(popup);
            window.PopupType = popup;
            stack.Insert(0, window);
            var node = Group($"{popup}", 0, 0, 0, 0, window);
            node.Hide();
            Node.Add(node);
            fill(window);
        }
        Show();
    }

    /// <summary>Closes the window in front and shows the next.</summary>
    public void Back()
    {
        if (stack.Count > 0) Close(stack[0]);
    }

    public void Hide(EPOPUP pop)
    {
        if (stack.Count > 0 && stack[0].PopupType == pop) Back();
    }

    internal void Close(AlertWindow window)
    {
        if (!stack.Remove(window)) return;
        window.Node.Destroy();
        Show();
    }

    public void Clear()
    {
        foreach (var window in stack) window.Node.Destroy();
        stack.Clear();
        Show();
    }

    void Show()
    {
        Node["shade"].Active = stack.Count > 0;
        if (stack.Count > 0) stack[0].Node.Show();
    }
}
