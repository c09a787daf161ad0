using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>A window with a picture, a text and up to two buttons.</summary>
public class AlertWindow : PopupWindow
{
    /// <summary>What it looks like, and what its buttons say; none leaves a button out.</summary>
    public Sprite? picture;
    public string? label1, label2;

    public readonly Label contentText = new("", 48);
    public Button? button1, button2;

    /// <summary>The colour of what the window suggests.</summary>
    protected Color suggestion = Color.Orange;

    protected virtual Vector2 Size => new(900, 640);

    protected override void OnCreated()
    {
        var card = Node.Add(Panel("card", 0, 0, Size.X, Size.Y, Color.White, Content()));
        var one = label1 is null || label2 is null;
        var place = one ? 0 : Size.X / 4 - 15;
        button1 = AddButton(card, "button1", label1, -place, one ? suggestion : Color.Blue, OnButton1Clicked);
        button2 = AddButton(card, "button2", label2, place, suggestion, OnButton2Clicked);
    }

    /// <summary>What stands above the buttons.</summary>
    protected virtual IEnumerable<IPiece> Content() => [Pic(picture, 0, 160, 210), Group("content", 0, -50, Size.X - 120, 160, contentText, new TextProClick())];

    Button? AddButton(Node card, string name, string? label, float x, Color color, Action clicked) =>
        label is null ? null : card.Add(TextButton(name, label, x, -Size.Y / 2 + 110, Math.Min(400, Size.X / 2 - 60), 116, color, clicked)).Get<Button>();

    public override void SetData(string str) => contentText.Text = str;

    public override void SetData(string str, Action? button1_clicked, Action? button2_clicked)
    {
        SetData(str);
        SetData(button1_clicked, button2_clicked);
    }

    public override void SetData(Action? button1_clicked, Action? button2_clicked)
    {
        Bind(button1, button1_clicked);
        Bind(button2, button2_clicked);
    }

    // Without an action a button only closes the window.
    void Bind(Button? button, Action? clicked)
    {
        if (button is null || clicked is null) return;
        button.Clicked.Clear();
        button.Clicked.Add(() =>
        {
            clicked();
            Back();
        });
    }
}

/// <summary>Asks whether to leave a camp test.</summary>
public sealed class ListenCampContinueExitAlertWindow : AlertWindow;
