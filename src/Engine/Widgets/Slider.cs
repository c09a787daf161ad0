/*
 * Turns the pointer's place along the node into a value between Min and Max, and moves the bar and
 * the knob to match. A press takes hold and sets the value at once, drags follow while it is held,
 * and a release lets go. All changes pass through SetSilently, which limits the value and calls
 * Place; Value adds the report.
 */
namespace Kestova.Engine;

/// <summary>A value that is pulled along a bar.</summary>
public class Slider : Component, IPress, IDrag, IRelease
{
    float value;

    public float Min, Max = 1;
    public bool WholeNumbers;
    public bool Interactable = true;

    /// <summary>The filled part of the bar and the knob on it, both children of this node.</summary>
    public Node? Bar, Knob;

    /// <summary>Reports every change, also one made by code.</summary>
    public Signal<float> Changed { get; set; } = [];

    public Signal Taken { get; set; } = [];
    public Signal Released { get; set; } = [];

    public bool IsHeld { get; private set; }

    public float Value
    {
        get => value;
        set
        {
            var before = this.value;
            SetSilently(value);
            // Compared after rounding and limiting, so pulling on past the end reports nothing
            // new.
            if (this.value != before) Changed.Invoke(this.value);
        }
    }

    public void SetSilently(float to)
    {
        // Math.Clamp throws if its upper bound is below the lower one; with Max under Min the
        // value becomes Min.
        value = Math.Clamp(WholeNumbers ? MathF.Round(to) : to, Min, Math.Max(Min, Max));
        Place();
    }

    public void OnPress(Pointer pointer)
    {
        if (!Interactable) return;
        IsHeld = true;
        // Listeners hear Taken before the first Changed of this hold.
        Taken.Invoke();
        Follow(pointer);
    }

    public void OnRelease(Pointer pointer)
    {
        if (!IsHeld) return;
        IsHeld = false;
        Released.Invoke();
    }

    public void OnDragBegin(Pointer pointer) { }

    public void OnDrag(Pointer pointer)
    {
        if (IsHeld) Follow(pointer);
    }

    public void OnDragEnd(Pointer pointer) { }

    void Follow(Pointer pointer) => Value = Min + (Max - Min) * Math.Clamp((Node.FromWorld(pointer.Position).X - Node.Corner.X) / Node.Width, 0, 1);

    protected override void OnShown() => Place();

    /// <summary>
    /// Ends the hold without Released, and a later OnRelease then does nothing.
    /// </summary>
    protected override void OnHidden() => IsHeld = false;

    void Place()
    {
        // The value may be set before there is a node; OnShown places the parts then.
        if (Node is null) return;
        // An empty range would divide by zero, so it shows as 0.
        var share = Max > Min ? (value - Min) / (Max - Min) : 0;
        if (Bar is not null) (Bar.AnchorMin, Bar.AnchorMax, Bar.Position, Bar.Size) = (Vector2.Zero, new(share, 1), Vector2.Zero, Vector2.Zero);
        if (Knob is not null) (Knob.Anchor, Knob.Position) = (new(share, .5f), Vector2.Zero);
    }
}
