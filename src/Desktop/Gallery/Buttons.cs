/*
 * Builds the gallery page on which buttons, toggles and sliders can be tried. Buttons puts three
 * cards side by side, and each card wires its controls to something visible: stars that light up,
 * marks that appear, a bear that grows. The state lives in the nodes themselves, such as the
 * opacity of a star, so it is gone when the page is built anew. Tick, Friend and Slider assemble
 * their controls from plain shapes and one component.
 */
using Kestova.App;
using static Kestova.Engine.Make;

namespace Kestova.Desktop;

static partial class Gallery
{
    static Node Buttons() => Page(ButtonCard(), ToggleCard(), SliderCard());

    static Node ButtonCard()
    {
        var stars = Group("stars", 0, 268, 480, 90, new Row { Spacing = new(6, 0) });
        for (var i = 1; i <= 5; i++) stars.Add(Pic("⭐", 0, 0, 84)).Opacity = .2f;

        void Win()
        {
            // Opacity tells what is won: below 1 the star is still open. Five presses light the
            // five stars from the first to the last; the sixth finds none open and dims them all.
            if (stars.Children.FirstOrDefault(s => s.Opacity < 1) is { } next)
            {
                next.Opacity = 1;
                // It starts small, so that the growth to full size can be seen.
                next.Zoom = .3f;
                next.ScaleTo(1, .3f).Ease(Ease.Back);
            }
            else Again();
        }

        void Again()
        {
            foreach (var star in stars.Children) star.Opacity = .2f;
        }

        var resting = TextButton("resting", "还没到哦", 0, -130, 460, 110, Color.SoftInk.Lighter());
        resting.Get<Button>()!.Interactable = false;
        return Card("按钮 · Buttons", -620, 560,
            stars,
            TextButton("star", "得一颗星", 0, 140, 460, 130, Color.Orange, Win, "🚀"),
            TextButton("again", "再来一次", 0, -5, 460, 110, Color.Green, Again),
            resting,
            RoundButton("back", "back", -150, -290, 130, Color.Blue),
            PicButton("house", "🏠", 0, -290, 130).OnWhite(),
            RoundButton("next", "next", 150, -290, 130, Color.Green));
    }

    static Node ToggleCard()
    {
        var friends = Group("friends", 0, -220, 500, 200, new Row { Spacing = new(20, 0) });
        foreach (var animal in new[] { "🐶", "🐱", "🐰" }) friends.Add(Friend(friends, animal));
        // Chosen after all three are in the group; index 1 is the cat.
        friends[1].Get<Toggle>()!.IsOn = true;
        return Card("开关 · Toggles", 0, 560,
            Line("音乐", 250, Ui.Switch(new() { isOn = true }, "switch", 0, 0)),
            Line("字幕", 130, Ui.Switch(new(), "switch", 0, 0)),
            Line("我看完了", 10, Tick()),
            Text("选一个朋友", 40, 0, -85, 480, color: Color.SoftInk),
            friends);

        static Node Line(string text, float y, Node control)
        {
            // The label is 280 wide around -90 and so ends at 50, which leaves the control at 160
            // room on its left.
            control.Position = new(160, 0);
            return Group(text, 0, y, 480, 100, Text(text, 48, -90, 0, 280, align: Align.Left), control);
        }
    }

    static Node Tick()
    {
        var on = Pill("on", 0, 0, 80, 80, Color.Green, Sign("check", Color.White, 54));
        // The same radius as the grey box beneath, so that the green mark covers it corner for
        // corner.
        on.Get<Shape>()!.Radius = 22;
        return new("tick") { Size = new(80, 80), With = { new Shape { Color = Color.Mist, Radius = 22, Border = 5, BorderColor = Color.Mist.Darker() }, on, new Toggle { OnMark = on, IsOn = true, Sound = "fx:tap" } } };
    }

    static Node Sign(string icon, Color color, float size) => new("sign") { Size = new(size, size), With = { new Icon(icon) { Color = color, Touchable = false } } };

    /// <summary>
    /// The shared group ties the three toggles into one choice. The mark stands before the picture
    /// in the list, so that the animal lies over it.
    /// </summary>
    static Node Friend(Node group, string animal)
    {
        var on = new Node("on") { With = { new Shape { Color = "#E6F8E8", Radius = 36, Border = 8, BorderColor = Color.Green, Touchable = false } } }.Fill();
        return new(animal) { Size = new(150, 170), With = { new Shape { Color = Color.Mist, Radius = 36 }, new Toggle { Group = group, OnMark = on, Sound = "fx:pop" }, on, Pic(animal, 0, 0, 116) } };
    }

    static Node SliderCard()
    {
        var bear = Pic("🐻", 0, 185, 280);
        var stars = Group("stars", 0, -160, 480, 90, new Row { Spacing = new(4, 0) });
        for (var i = 0; i < 5; i++) stars.Add(Pic("⭐", 0, 0, 80));
        return Card("滑块 · Sliders", 620, 560,
            bear,
            Slider(-30, Color.Orange, .4f, 1, .8f, size => bear.Zoom = size),
            stars,
            Slider(-270, Color.Green, 0, 5, 3, count =>
            {
                // The starting value 3 leaves stars 0 to 2 bright and dims 3 and 4.
                for (var i = 0; i < 5; i++) stars[i].Opacity = i < count ? 1 : .2f;
            }));
    }

    static Node Slider(float y, Color color, float min, float max, float value, Action<float> changed)
    {
        var bar = new Node("bar") { With = { new Shape { Color = color, Radius = 16, Touchable = false } } };
        var knob = new Node("knob") { Size = new(76, 76), With = { new Shape { Oval = true, Border = 10, BorderColor = color, Shadow = 6, Touchable = false } } };
        // Whole steps are taken from the range: 0 to 5 counts stars in whole numbers, while .4 to
        // 1 moves freely.
        var slider = new Slider { Min = min, Max = max, WholeNumbers = max > 1, Bar = bar, Knob = knob };
        // The handler is added before the value is set, so that the starting value can reach it
        // and bear and stars agree with the knob.
        slider.Changed.Add(changed);
        slider.Value = value;
        // Taller than its track, so that a small finger finds it.
        return Group("slider", 0, y, 440, 90, new Shape { Color = Color.Clear }, slider, new Node("track") { With = { new Shape { Color = Color.Mist.Darker(.08f), Radius = 16, Touchable = false }, bar } }.Fill().Flat(32), knob);
    }

    /// <summary>
    /// Stretches a node over the full width of its parent, at half height and with a fixed height.
    /// It must come after Fill, whose anchors it replaces.
    /// </summary>
    static Node Flat(this Node node, float height)
    {
        (node.AnchorMin, node.AnchorMax, node.Size) = (new(0, .5f), new(1, .5f), new(0, height));
        return node;
    }
}
