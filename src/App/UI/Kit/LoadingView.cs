using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Keeps fingers off the app while requests run. Only one that takes longer is seen.</summary>
public sealed class LoadingView : Component
{
    static readonly Color[] colors = [Color.Orange, Color.Yellow, Color.Green];

    readonly List<Node> balls = [];
    int requests;

    public Label msg_Text = null!;

    public static Node Build(LoadingView loading)
    {
        loading.msg_Text = new Label("", 44);
        foreach (var color in colors) loading.balls.Add(Pill("ball", 0, 0, 44, 44, color));
        var view = Cover("LoadingView", Color.Ink.Fade(.25f), loading, Panel("card", 0, 0, 460, 250, Color.White, [.. loading.balls, Group("text", 0, -60, 420, 80, loading.msg_Text)]));
        view.Hide();
        return view;
    }

    public void Show(string msg)
    {
        requests++;
        msg_Text.Text = RichText.Escape(msg);
        Node.Show();
    }

    public void Hide()
    {
        requests = Math.Max(0, requests - 1);
        if (requests == 0) Node.Hide();
    }

    protected override void OnShown()
    {
        Node.Opacity = 0;
        Node.FadeTo(1, .15f).Delay(.3f);
    }

    protected override void OnFrame()
    {
        for (var i = 0; i < balls.Count; i++)
            balls[i].Position = new((i - 1) * 80, 36 + 46 * MathF.Abs(MathF.Sin((float)World.Time * 4 - i * .7f)));
    }
}
