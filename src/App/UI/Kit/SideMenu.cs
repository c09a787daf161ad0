namespace Kestova.App;

/// <summary>A panel that slides in when its node is shown, and out before it is hidden.</summary>
public class SideMenu : UIComponentBase
{
    Tween? slide;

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
        this.isOn = isOn;
        slide?.Stop();
        slide = menuTransform.MoveTo(isOn ? onPos : offPos, 1 / speed).Ease(Ease.Out).Then(() =>
        {
            OnValueChanged?.Invoke(isOn);
            if (!isOn) Node.Hide();
        });
    }

    public void Switching() => SetState(!isOn);
}
