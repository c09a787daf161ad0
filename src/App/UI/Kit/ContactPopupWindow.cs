/*
 * Offers a contact card as a picture to save and its account name to copy. The constructor draws
 * the card once on a separate stage; OnCreated shows that sprite, and SaveCard writes the same one
 * to a file.
 */
using Kestova.Lessons;
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Kestova's card, to keep as a picture or to look for its name.</summary>
public sealed class ContactPopupWindow : PopupWindow
{
    static readonly Vector2 cardSize = new(960, 540);

    /// <summary>
    /// A missing or empty setting falls back to the fixed name. Field initialisers run before the
    /// constructor's body, so DrawCard can already use it.
    /// </summary>
    readonly string contact = DataManager.Instance.CONFIG.customer_service is { Length: > 0 } name ? name : "Kestova英语";
    readonly Sprite cardSprite;

    public ContactPopupWindow() => cardSprite = DrawCard();

    protected override void OnCreated() => Node.Add(Panel("card", 0, 0, 1080, 840, Color.White,
        Group("cardSprite", 0, 90, cardSize.X, cardSize.Y, new Picture(cardSprite)),
        TextButton("copyButton", "复制公众号", -250, -310, 420, 116, Color.Blue, () => CopyTextToClipboard(contact)),
        TextButton("saveButton", "保存名片", 250, -310, 420, 116, Color.Orange, SaveCard),
        RoundButton("closeButton", "close", 530, 410, 90, Color.SoftInk, OnClose)));

    // On a stage of its own, so that the file shows just what the window does.
    Sprite DrawCard()
    {
        // Remembered before the second stage exists, so that the app's own world can be made
        // current again once the picture is taken.
        var here = World;
        var stage = new Stage();
        stage.Add(Scenery.Build(Lessons.Kit.Friend("🦁", -580, Pose.Wave, 1.2f, -420)));
        stage.Add(Panel("card", 300, 0, 1080, 600, Color.White,
            Text("Kestova英语", 150, 0, 130, 1000),
            Text("有问题？我们来帮您！", 72, 0, -40, 1000, color: Color.SoftInk),
            Text($"微信公众号：{RichText.Escape(contact)}", 72, 0, -170, 1000, color: Color.Orange)));
        var card = new Sprite(stage.World.Picture((int)cardSize.X, (int)cardSize.Y));
        here.MakeCurrent();
        return card;
    }

    public void CopyTextToClipboard(string str)
    {
        World.Desk.Clipboard = str;
        UIManager.Instance.ShowToast(MESSAGES.copiedTextToClipboard);
        Back();
    }

    public void SaveCard() => World.Desk.SaveFile("kestova_contact.png", cardSprite.Png(), saved =>
    {
        // Without a saved file the window stays open and shows no message, so the user can try
        // again.
        if (!saved) return;
        UIManager.Instance.ShowToast(MESSAGES.savedCardToGallery);
        Back();
    });
}
