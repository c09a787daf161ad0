/*
 * Builds the frame that the learn screen's menus share: a shade that serves as the close button,
 * and a white card filled with what the subclass returns from Content. OnCreated sets closeButton,
 * both positions and menuTransform before it calls the base.
 */
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>A menu of the learn screen: a card that slides in from the right, and goes when one taps beside it.</summary>
public abstract class LearnSideMenu : SideMenu
{
    protected const float Width = 740, Inner = 640;

    protected LearnScreen Screen => Node.Above<LearnScreen>()!;

    protected abstract IEnumerable<IPiece> Content();

    protected override void OnCreated()
    {
        closeButton = new Button();
        Node.Add(new Node("closeButton") { With = { closeButton, Cover("shade", Color.Ink.Fade(.45f)) } }.Fill());
        (onPos, offPos) = (new(570, 0), new(570 + Width + 40, 0));
        menuTransform = Node.Add(Panel("menu", 0, 0, Width, 1040, Color.White, Content()));
        base.OnCreated();
    }

    protected static Node Setting(IOSToggle toggle, string name, Sprite picture, string text, float y) => Pill(name, 0, y, Inner, 100, Color.Mist,
        Pic(picture, -264, 0, 64), Text(text, 38, 0, 0, 420, align: Align.Left), Ui.Switch(toggle, "switch", 236, 0));

    /// <summary>
    /// A side of -1 is the left and 1 the right: centres at -165 and 165 with a width of 310 leave
    /// 20 between two halves.
    /// </summary>
    protected static Node Half(string name, string text, Sprite picture, Color color, int side, Action clicked) =>
        TextButton(name, text, side * 165, -426, 310, 116, color, clicked, picture);
}
