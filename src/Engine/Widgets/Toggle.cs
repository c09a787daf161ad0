namespace Kestova.Engine;

/// <summary>On or off. It reports every change, also one made by code.</summary>
public class Toggle : Component, IClick
{
    bool isOn;

    public bool Interactable { get; set; } = true;

    /// <summary>Stands inside a field. Tab goes to the next fields first.</summary>
    public bool IsAside;

    /// <summary>At most one toggle of the same group is on; all may be off when code says so.</summary>
    public Node? Group;

    /// <summary>What shows while it is on, and while it is off.</summary>
    public Node? OnMark, OffMark;

    public Signal<bool> Changed { get; set; } = [];

    /// <summary>Played with every tap that changes it.</summary>
    public Clip? Sound;

    public bool IsOn
    {
        get => isOn;
        set
        {
            if (isOn == value) return;
            SetSilently(value);
            if (value && Group is not null)
                foreach (var other in Group.AllBelow<Toggle>())
                    if (other != this && other.Group == Group) other.IsOn = false;
            Changed.Invoke(value);
        }
    }

    public void SetSilently(bool on)
    {
        isOn = on;
        ShowMarks();
    }

    protected override void OnShown() => ShowMarks();

    void ShowMarks()
    {
        if (OnMark is not null) OnMark.Active = isOn;
        if (OffMark is not null) OffMark.Active = !isOn;
    }

    // A finger can't turn off the only chosen one of a group.
    public void OnClick(Pointer pointer)
    {
        if (!Interactable || (isOn && Group is not null)) return;
        World.Play(Sound);
        IsOn = !IsOn;
    }
}
