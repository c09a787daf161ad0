/*
 * Covers the app with a card of bouncing balls while at least one request is open. Show and Hide
 * count the requests, so their calls must come in pairs; the last Hide takes the view away.
 * Meanwhile a timer that renews itself puts one to three dots behind the message.
 */
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Keeps fingers off the app while requests run. Only one that takes longer is seen.</summary>
public sealed class LoadingView : Component
{
    static readonly Color[] colors = [Color.Orange, Color.Yellow, Color.Green];

    readonly List<Node> balls = [];
    Delayed? next;
    string msgStr = "";
    int requests, dotCount;

    // Who had the keys: they stay away from the app, too.
    ITyping? typing;

    public Label msg_Text = null!;

    public Node Build()
    {
        msg_Text = new Label("", 44);
        foreach (var color in colors) balls.Add(Pill("ball", 0, 0, 44, 44, color));
        var view = Cover("LoadingView", Color.Ink.Fade(.25f), this, Panel("card", 0, 0, 460, 250, Color.White, [.. balls, Group("text", 0, -60, 420, 80, msg_Text)]));
        view.Hide();
        return view;
    }

    public void Show(string msg)
    {
        // Only the first request stores the focus: a second one would store the null set here and
        // lose it.
        if (requests++ == 0) (typing, World.Focus) = (World.Focus, null);
        (msgStr, dotCount) = (RichText.Escape(msg), 0);
        msg_Text.Text = msgStr;
        Node.Show();
        Continue(.25f);
    }

    public void Hide()
    {
        // Stops at zero, so one Hide too many can't swallow the next Show.
        requests = Math.Max(0, requests - 1);
        if (requests > 0) return;
        next?.Cancel();
        Node.Hide();
        (World.Focus, typing) = (World.Focus ?? typing, null);
    }

    void Continue(float seconds)
    {
        // One timer at a time: with two, the dots would run double.
        next?.Cancel();
        next = After(seconds, ShowMessage);
    }

    void ShowMessage()
    {
        msg_Text.Text = msgStr + GetDotSuffix(dotCount);
        dotCount = (dotCount + 1) % 3;
        Continue(1);
    }

    public string GetDotSuffix(int number) => number switch { 1 => "..", 2 => "...", _ => "." };

    protected override void OnShown()
    {
        Node.Opacity = 0;
        // A wait of under .3 seconds ends before the card begins to appear.
        Node.FadeTo(1, .15f).Delay(.3f);
    }

    /// <summary>
    /// The balls stand at x -80, 0 and 80 and bounce between y 36 and 82, each .7 radians behind
    /// the one before.
    /// </summary>
    protected override void OnFrame()
    {
        for (var i = 0; i < balls.Count; i++)
            balls[i].Position = new((i - 1) * 80, 36 + 46 * MathF.Abs(MathF.Sin((float)World.Time * 4 - i * .7f)));
    }
}
