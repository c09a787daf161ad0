/*
 * Shows input fields on the left card and scrolling lists on the right. Field makes an InputField
 * on a node of its own, Typing sets its limits and handlers, and Frame then puts that node into a
 * pill which takes over its place. WordList and Stickers fill a content node that grows with its
 * children, and View puts it behind a mask with the ScrollView that moves it.
 */
using static Kestova.Engine.Make;

namespace Kestova.Desktop;

static partial class Gallery
{
    static Node Typing()
    {
        var hello = Text("你好！", 60, 0, -300, 760, 110, Color.Orange);
        var name = Field("name", "你叫什么名字？", 250);
        name.Limit = 12;
        // The label reads markup, so typed text is escaped; otherwise a typed tag would change the
        // greeting instead of showing in it. An empty field brings the first greeting back.
        name.Changed.Add(text => hello.Get<Label>()!.Text = text == "" ? "你好！" : $"你好，{RichText.Escape(text)}！");
        var phone = Field("phone", "手机号", 130);
        (phone.DigitsOnly, phone.Limit) = (true, 11);
        var secret = Field("password", "密码", 10);
        secret.Password = true;
        secret.Text = "rabbit";
        var story = Field("story", "写一个小故事……", -150, 160);
        (story.ManyLines, story.Text) = (true, "The cat is on the mat.\n小猫坐在垫子上。");

        // Lies over the right end of the password's frame, at the same height.
        var eye = RoundButton("eye", "eye", 310, 10, 84, Color.Blue);
        eye.Get<Button>()!.Clicked.Add(() =>
        {
            secret.Password = !secret.Password;
            // The icon must change together with Password: "eye" while the text is hidden, which
            // is also how both start.
            eye["icon"].Get<Icon>()!.Name = secret.Password ? "eye" : "eye off";
        });
        return Page(
            Card("输入 · Typing", -460, 880, Frame(name), Frame(phone), Frame(secret), eye, Frame(story), hello),
            Card("列表 · Lists", 460, 880, WordList(), Stickers()));
    }

    static InputField Field(string name, string hint, float y, float height = 96)
    {
        var field = new InputField { Hint = hint, FontSize = 42 };
        // 24 less than asked for, which Frame adds again: a height of 96 gives a field of 72 in a
        // frame of 96.
        new Node(name) { Position = new(0, y), Size = new(680, height - 24) }.Add(field);
        return field;
    }

    static Node Frame(InputField field)
    {
        var node = field.Node;
        var frame = Pill(node.Name, node.Position.X, node.Position.Y, node.Size.X + 70, node.Size.Y + 24, Color.Mist, node);
        frame.Get<Shape>()!.Radius = 48;
        // Only after the frame has taken the position over. If it stayed, it would count twice,
        // and the story at -150 would end up at -300.
        node.Position = Vector2.Zero;
        return frame;
    }

    static Node WordList()
    {
        (string Picture, string English, string Chinese)[] words =
        [
            ("🍎", "apple", "苹果"), ("🍌", "banana", "香蕉"), ("🥕", "carrot", "胡萝卜"), ("🐶", "dog", "小狗"), ("🐘", "elephant", "大象"),
            ("🐟", "fish", "鱼"), ("🍇", "grapes", "葡萄"), ("🏠", "house", "房子"), ("🍦", "ice cream", "冰淇淋"), ("🦘", "kangaroo", "袋鼠"),
        ];
        // Starts without height and is fitted to its rows. Ten rows of 120 with nine gaps of 16
        // make 1344 even without padding, far more than the 420 of the view, so there is something
        // to scroll.
        var list = new Node("content") { Size = new(780, 0), With = { new Column { FitHeight = true, Spacing = new(0, 16), Padding = new(0, 16) } } };
        foreach (var (picture, english, chinese) in words)
        {
            var row = Pill(english, 0, 0, 740, 120, Color.White,
                Pic(picture, -290, 0, 92), Text(english, 50, -40, 0, 360, align: Align.Left), Text(chinese, 42, 240, 0, 200, color: Color.SoftInk, align: Align.Right));
            row.Add(new Button()).Clicked.Add(() => World.Current.Play($"say:{english}"));
            list.Add(row);
        }
        return View("words", 105, 780, 420, list, new ScrollView { Content = list });
    }

    static Node Stickers()
    {
        // The same lying down: the width is fitted, and ten pictures with their gaps take 1716
        // where 780 are seen.
        var strip = new Node("content") { Size = new(0, 200), With = { new Row { FitWidth = true, Spacing = new(24, 0), Padding = new(24, 0) } } };
        foreach (var picture in new[] { "🚂", "🚗", "🚀", "⛵", "🚁", "🚲", "🚜", "🚌", "🛴", "🎈" }) strip.Add(Pic(picture, 0, 0, 150));
        return View("stickers", -250, 780, 200, strip, new ScrollView { Content = strip, Horizontal = true, Vertical = false });
    }

    /// <summary>
    /// The content has to be the same node that the ScrollView was given: here it becomes a child,
    /// so that the mask cuts it.
    /// </summary>
    static Node View(string name, float y, float width, float height, Node content, ScrollView view) => new(name)
    {
        Position = new(0, y),
        Size = new(width, height),
        With = { new Shape { Color = Color.Mist, Radius = 40 }, new Mask { Radius = 40 }, view, content },
    };
}
