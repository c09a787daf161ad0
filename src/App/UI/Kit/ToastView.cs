/*
 * Shows one message at a time on a node that Build makes once and leaves hidden. ShowToast fills
 * the label, restarts the node and sets the timer that ends in HideToast; OnShown plays the
 * entrance.
 */
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>A message that drops in from above, where it covers no button, and goes by itself.</summary>
public sealed class ToastView : Component
{
    /// <summary>
    /// Build puts the pivot on the top edge, so the toast's top rests here and its height extends
    /// downwards.
    /// </summary>
    static readonly Vector2 place = new(0, 520);

    Delayed? hiding;

    public Label msg_Text = null!;

    /// <summary>What it says; nothing while none shows.</summary>
    public string Text => RichText.Plain(msg_Text.Text);

    public Node Build()
    {
        msg_Text = new Label("", 42) { Color = Color.White, AutoSize = false };
        var node = Pill("ToastView", 0, 0, 400, 110, Color.Ink.Fade(.94f), this, new Row { FitWidth = true, FitHeight = true, Padding = new(56, 26) },
            new Node("text") { With = { msg_Text, new FitText { MaxWidth = 1200 } } });
        node.Get<Shape>()!.Radius = 56;
        (node.Pivot, node.Touchable, node.Active) = (new(.5f, 1), false, false);
        return node;
    }

    public void ShowToast(string msg, float seconds)
    {
        // Otherwise a 3-second toast replaced after 2 seconds would take the new one away 1 second
        // later.
        hiding?.Cancel();
        msg_Text.Text = RichText.Escape(msg);
        Node.Restart();
        hiding = After(seconds, HideToast);
    }

    public void HideToast()
    {
        msg_Text.Text = "";
        Node.Hide();
    }

    protected override void OnShown()
    {
        (Node.Position, Node.Opacity) = (place + new Vector2(0, 80), 0);
        Node.MoveTo(place, .25f).Ease(Ease.Back);
        Node.FadeTo(1, .15f);
    }
}
