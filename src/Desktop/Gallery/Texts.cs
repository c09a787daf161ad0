/*
 * Shows what labels can do, on two cards: markup, mixed scripts and links on the left, text in
 * boxes of fixed size on the right. Words and Box set the common measures, and a tapped link
 * writes its name into the line below and has a sentence spoken.
 */
using Kestova.App;
using static Kestova.Engine.Make;

namespace Kestova.Desktop;

static partial class Gallery
{
    static Node Texts()
    {
        // Made before the links because their handler writes into it.
        var said = Text("点一点蓝色的字。", 40, 0, -330, 780, color: Color.SoftInk);
        var links = Words("Tap a <link=cat><u><color=blue>cat</color></u></link> or a <link=dog><u><color=blue>dog</color></u></link>!", 56, -235, 100);
        links.Get<Label>()!.Touchable = true;
        links.Add(new TextProClick { textMessage = links.Get<Label>()! });
        // The handler gets the name from the tag: <link=cat> writes "这是 cat。" and plays "say:This
        // is a cat."
        links.Get<Label>()!.LinkClicked.Add(link =>
        {
            said.Get<Label>()!.Text = $"这是 {link}。";
            World.Current.Play($"say:This is a {link}.");
        });
        var title = Words("Kestova英语", 110, 235, 150);
        (title.Get<Label>()!.Color, title.Get<Label>()!.ShadowColor) = (Color.Orange, Color.DarkPaper.Darker());
        return Page(
            Card("文字 · Text", -460, 880,
                title,
                Words("The <b>quick</b> <color=orange>fox</color> jumps over the <color=green>lazy</color> <size=80>dog</size>.", 56, 85, 150),
                Words("This is an <color=#F2647A>apple</color>. 这是一个<color=#F2647A>苹果</color>。", 52, -45, 80),
                Words("李玥、王堃、陈沄、赵祎", 52, -135, 80),
                links, said),
            Card("大小 · Fitting", 460, 880,
                Box("Hello!", 250, 780, 110, 90, Align.Center, 800),
                Box("Where is the little rabbit?", 115, 780, 110, 90, Align.Left, 600),
                Box("The little rabbit sits under the big green tree and eats a carrot.", -45, 780, 160, 90, Align.Center, 700),
                Box("小兔子坐在大树下，一边吃胡萝卜，一边看天上的云。", -225, 380, 170, 60, Align.Right, 400, -200),
                Box("Good night, moon.", -225, 380, 170, 70, Align.Left, 500, 200),
                Text("同一个框，字会自己变小。", 36, 0, -355, 780, color: Color.SoftInk)));
    }

    static Node Words(string text, float size, float y, float height) => Text(text, size, 0, y, 780, height);

    /// <summary>
    /// The text gets 50 less in width and 16 less in height than its panel: 730 by 94 in a box of
    /// 780 by 110. The size is what it has before it is made to fit.
    /// </summary>
    static Node Box(string text, float y, float width, float height, float size, Align align, int weight, float x = 0) =>
        Panel("box", x, y, width, height, Color.Mist, Text(text, size, 0, 0, width - 50, height - 16, align: align, weight: weight)).Plain();

    /// <summary>
    /// Other cards of the gallery use this too. The panel must have a Shape, or this throws; the
    /// same node comes back, so calls can be chained.
    /// </summary>
    static Node Plain(this Node panel)
    {
        (panel.Get<Shape>()!.Shadow, panel.Get<Shape>()!.Radius) = (0, 30);
        return panel;
    }
}
