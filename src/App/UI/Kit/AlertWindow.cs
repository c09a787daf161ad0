using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>A window with a picture, a text and up to two buttons. Each button acts, then closes the window.</summary>
public class AlertWindow : Component
{
    Action? action1, action2;

    /// <summary>What it looks like, and what its buttons say; none leaves a button out.</summary>
    public Sprite? picture;
    public string text = "";
    public string? label1, label2;

    protected Label contentText = null!;
    protected Button? button1, button2;

    /// <summary>The colour of what the window suggests.</summary>
    protected Color suggestion = Color.Orange;

    public EPOPUP PopupType { get; internal set; }

    internal void SetData(string msg, Action? button1_clicked, Action? button2_clicked) => (text, action1, action2) = (msg == "" ? text : msg, button1_clicked, button2_clicked);

    /// <summary>Takes the record that the window shows.</summary>
    internal virtual void Fill<T>(T data) { }

    protected virtual Vector2 Size => new(900, 640);

    protected override void OnCreated()
    {
        contentText = new Label(text, 48);
        var (width, height) = (Size.X, Size.Y);
        var card = Node.Add(Panel("card", 0, 0, width, height, Color.White, Content()));
        var one = label1 is null || label2 is null;
        var place = one ? 0 : width / 4 - 15;
        if (label1 is not null) button1 = Answer(card, "button1", label1, -place, one ? suggestion : Color.Blue, () => action1?.Invoke());
        if (label2 is not null) button2 = Answer(card, "button2", label2, place, suggestion, () => action2?.Invoke());
    }

    /// <summary>What stands above the buttons.</summary>
    protected virtual IEnumerable<IPiece> Content() => [Pic(picture, 0, 160, 210), Group("content", 0, -50, Size.X - 120, 160, contentText, new TextProClick { textMessage = contentText })];

    Button Answer(Node card, string name, string label, float x, Color color, Action act) =>
        card.Add(TextButton(name, label, x, -Size.Y / 2 + 110, Math.Min(400, Size.X / 2 - 60), 116, color, () =>
        {
            act();
            Back();
        })).Get<Button>()!;

    public void Back() => PopupManager.Instance.Close(this);

    protected override void OnShown()
    {
        Node.Zoom = .6f;
        Node.ScaleTo(1, .35f).Ease(Ease.Back);
    }
}
