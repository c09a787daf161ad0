using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>A message, as a phone would show it: it comes in from below, where neither buttons nor toasts are, and stays until it is tapped, a minute has passed or the app goes on.</summary>
public sealed class MessageNotice : Component
{
    const float Left = -728, Below = -680, Seen = -414;

    public static void Show(string text, string title = "验证码", string picture = "💬")
    {
        // The code in an older one is worth nothing any more.
        World.Current.Find<MessageNotice>()?.Leave();
        var notice = new MessageNotice();
        var panel = World.Root.Add(Panel("Message", Left, Below, 424, 228, Color.White,
            notice,
            Pic(picture, -164, 72, 56),
            Text(title, 32, 36, 72, 320, color: Color.SoftInk, align: Align.Left),
            Text(RichText.Escape(text), 38, 0, -32, 372, 140, align: Align.Left)));
        panel.Add(new Button()).Clicked.Add(notice.Leave);
        panel.MoveTo(new Vector2(Left, Seen), .4f).Ease(Ease.Back);
        notice.After(60, notice.Leave);
    }

    protected override void OnCreated()
    {
        AppScenes.Instance.Loaded += Leave;
        ScreenManager.Instance.OnShowingScreen += Leave;
    }

    protected override void OnDestroyed() => AppScenes.Instance.Loaded -= Leave;

    void Leave(string where)
    {
        if (!Destroyed) Leave();
    }

    void Leave() => Node.MoveTo(new Vector2(Left, Below), .25f).Then(Node.Destroy);
}
