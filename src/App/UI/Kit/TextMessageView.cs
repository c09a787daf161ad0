using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Shows a text message as a phone does: a card slides in from the right and stays until it is tapped or a minute has passed.</summary>
public sealed class TextMessageView : Component, IClick
{
    static readonly Vector2 place = new(640, 420), away = new(1400, 420);

    readonly Label to = new("", 30) { Color = Color.SoftInk, Align = Align.Left }, message = new("", 38) { Align = Align.Left };
    Delayed? leaving;

    public static Node Build(TextMessageView view)
    {
        var card = Panel("TextMessageView", away.X, away.Y, 600, 190, Color.White, view, Pic("💬", -230, 0, 90),
            new Node("to") { Position = new(60, 52), Size = new(420, 46), With = { view.to } },
            new Node("message") { Position = new(60, -22), Size = new(420, 100), With = { view.message } });
        card.Hide();
        return card;
    }

    public void Show(string phone, string text)
    {
        (to.Text, message.Text) = ($"短信 · {phone}", RichText.Escape(text));
        Node.Show();
        Node.Position = away;
        Node.MoveTo(place, .35f).Ease(Ease.Out);
        leaving?.Cancel();
        leaving = After(60, Node.Hide);
    }

    public void OnClick(Pointer pointer) => Node.Hide();
}
