/*
 * Shows short messages that go by themselves, and a loading view that stays until each Show has
 * had its Hide.
 */
namespace Kestova.App;

public sealed class ToastView : Component
{
    Delayed? hiding;

    public Label msg_Text = null!;

    /// <summary>What it says, or nothing while none shows.</summary>
    public string Text => Node.Active ? msg_Text.Text : "";

    public void ShowToast(string msg, float seconds)
    {
        // Without this, the timer of an older toast would hide the new one early.
        hiding?.Cancel();
        msg_Text.Text = RichText.Escape(msg);
        Node.Restart();
        hiding = After(seconds, HideToast);
    }

    public void HideToast() => Node.Hide();
}

public sealed class LoadingView : Component
{
    int requests;

    public Label msg_Text = null!;

    public void Show(string msg)
    {
        requests++;
        msg_Text.Text = RichText.Escape(msg);
        Node.Show();
    }

    public void Hide()
    {
        // Not below zero, so a surplus Hide doesn't cancel a later Show.
        requests = Math.Max(0, requests - 1);
        if (requests == 0) Node.Hide();
    }
}
