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
    /// <summary>Opens a window in front of the others. An empty message keeps the window's own text; both actions may be none.</summary>
    public void AddAlertPopup(EPOPUP popup, string msg, Action? button1_clicked = null, Action? button2_clicked = null) { }

    /// <summary>The same for a window that is filled from a record.</summary>
    public void AddAlertPopup<T>(EPOPUP popup, T data, Action? button1_clicked = null, Action? button2_clicked = null) { }

    public bool IsExistInStack(EPOPUP pop) => false;

    /// <summary>Closes the window in front and shows the next.</summary>
    public void Back() { }

    public void Clear() { }
}
