namespace Kestova.App;

/// <summary>A panel that slides in when its node is shown, and out before it is hidden.</summary>
public class SideMenu : Component
{
    float t;
    bool switching;

    public bool isOn;
    public Node menuTransform = null!;
    public Vector2 onPos, offPos;
    public Button? closeButton;

    /// <summary>How many slides fit into a second.</summary>
    public float speed = 4;

    /// <summary>Tells the state at the end of each slide.</summary>
    public event Action<bool>? OnValueChanged;

    protected override void OnCreated()
    {
        menuTransform.Position = offPos;
        closeButton?.Clicked.Add(() => SetState(false));
    }

    protected override void OnShown() => SetState(true);

    public virtual void SetState(bool isOn)
    {
        // Turned back on its way, it goes on from where it is.
        if (switching && isOn != this.isOn) t = 1 - t;
        (this.isOn, switching) = (isOn, true);
    }

    public void Switching() => SetState(!isOn);

    protected override void OnFrame()
    {
        if (switching) Toggle(isOn);
    }

    /// <summary>One step towards the open or the closed place.</summary>
    public void Toggle(bool toggleStatus)
    {
        t += speed * (float)World.Tick;
        menuTransform.Position = Vector2.Lerp(offPos, onPos, Math.Clamp(toggleStatus ? t : 1 - t, 0, 1));
        if (t <= 1) return;
        (switching, t) = (false, 0);
        OnValueChanged?.Invoke(isOn);
        if (!isOn) Node.Hide();
    }
}
