namespace Kestova.App;

/// <summary>A window that waits for an answer. The <see cref="PopupManager"/> fills, shows and closes it.</summary>
public abstract class PopupWindow : Component
{
    Routine? disabling;

    /// <summary>The name of its kind, one of <see cref="EPOPUP"/>.</summary>
    public string PopupType { get; set; } = "";

    /// <summary>How long it takes to go out of sight.</summary>
    public float fDisableTime = .5f;

    /// <summary>Plays "In" and "Out".</summary>
    Animator? animator => Node.Get<Animator>();

    public virtual void SetData(string str) { }
    public virtual void SetData(string[] strList) { }
    public virtual void SetData(string str, Action? button1_clicked, Action? button2_clicked) { }
    public virtual void SetData(Action? button1_clicked, Action? button2_clicked) { }
    public virtual void SetData<T>(T data, Action? button1_clicked, Action? button2_clicked) { }

    protected virtual void OnButton1Clicked() => Back();
    protected virtual void OnButton2Clicked() => Back();
    protected virtual void OnButton3Clicked() => Back();
    protected void OnClose() => Back();

    public void Show()
    {
        disabling?.Stop();
        Node.Show();
        InitAnimations();
        PlayAnimation(true);
    }

    public void Hide()
    {
        PlayAnimation(false);
        disabling?.Stop();
        if (animator is null) Node.Hide();
        else disabling = Run(DisableTransition());
    }

    /// <summary>Closes it.</summary>
    public void Back() => PopupManager.Instance.Close(this);

    public void InitAnimations() => (Node.Zoom, Node.Rotation) = (1, Vector3.Zero);

    public void PlayAnimation(bool bStart)
    {
        Node.Touchable = bStart;
        animator?.Play(bStart ? "In" : "Out");
    }

    Steps DisableTransition()
    {
        yield return fDisableTime;
        Node.Hide();
    }
}
