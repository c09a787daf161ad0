using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>What forms, tabs and settings are made of, ready to place: x and y count from the parent's middle.</summary>
public static class Ui
{
    /// <summary>A white card with its title on top.</summary>
    public static Node Card(string title, float x, float y, float width, float height, params IEnumerable<IPiece?> with) =>
        Panel("card", x, y, width, height, Color.White, [Text(title, 60, 0, height / 2 - 92, width - 120), .. with]);

    /// <summary>A field to type in. It gets a blue ring while it has the keys.</summary>
    public static Node Field(InputField input, string name, string hint, float x, float y, float width, params IEnumerable<IPiece?> with)
    {
        (input.Hint, input.FontSize) = (hint, 42);
        var text = new Node("text") { With = { input } }.Fill();
        text.Size = new(-84, 0);
        return Pill(name, x, y, width, 104, Color.Mist, [new FocusRing { Input = input }, text, .. with]);
    }

    /// <summary>A field for a password, with the eye that shows it.</summary>
    public static Node PasswordField(InputField input, string name, string hint, float x, float y, float width)
    {
        (input.Password, input.Limit) = (true, 16);
        var open = SignNode("eye", 46, Color.Blue);
        var shut = SignNode("eye off", 46, Color.SoftInk);
        var toggle = new Toggle { OnMark = open, OffMark = shut, IsAside = true };
        var eye = Group("eye", width / 2 - 62, 0, 100, 100, new Shape { Color = Color.Clear }, toggle, new PasswordEye { password_InputField = input, eyeToggle = toggle }, open, shut);
        var field = Field(input, name, hint, x, y, width, eye);
        (field["text"].Position, field["text"].Size) = (new(-34, 0), new(-152, 0));
        return field;
    }

    /// <summary>Words that can be tapped, for the second choice beside a button.</summary>
    public static Node TextLink(string name, string text, float x, float y, float width, Action clicked)
    {
        var link = Group(name, x, y, width, 76, new Shape { Color = Color.Clear }, new Button(), Text(text, 36, 0, 0, width, color: Color.Blue));
        link.Get<Button>()!.Clicked.Add(clicked);
        return link;
    }

    /// <summary>A box to tick.</summary>
    public static Node Tick(Toggle toggle, string name, float x, float y, float size = 60)
    {
        toggle.OnMark = Panel("on", 0, 0, size, size, Color.Green, SignNode("check", size * .7f, Color.White));
        (toggle.OnMark.Get<Shape>()!.Radius, toggle.OnMark.Get<Shape>()!.Shadow) = (size * .28f, 0);
        return Group(name, x, y, size * 1.5f, size * 1.5f, new Shape { Color = Color.Clear }, toggle,
            new Node("box") { Size = new(size, size), With = { new Shape { Color = Color.Mist, Radius = size * .28f, Border = 4, BorderColor = Color.SoftInk.Lighter(.4f), Touchable = false } } },
            toggle.OnMark);
    }

    /// <summary>A sliding switch: green and to the right when on.</summary>
    public static Node Switch(IOSToggle toggle, string name, float x, float y)
    {
        toggle.handle = new Node("knob") { Size = new(62, 62), With = { new Shape { Radius = 31, Shadow = 5, Touchable = false } } };
        toggle.toggle = Pill(name, x, y, 140, 74, toggle.offColorBg, toggle, toggle.button = new Button(), toggle.handle);
        toggle.toggleBgImage = toggle.toggle.Get<Shape>()!;
        toggle.handleOffset = 72;
        return toggle.toggle;
    }

    /// <summary>A setting in a row of its own: a picture, what it does, and its switch.</summary>
    public static Node Setting(IOSToggle toggle, string name, float y, float width, Sprite picture, string title, string words) =>
        Pill("setting", 0, y, width, 136, Color.Mist,
            Pic(picture, -width / 2 + 80, 0, 84),
            Text(title, 44, -20, 24, width - 380, 60, align: Align.Left),
            Text(words, 30, -20, -30, width - 380, 44, Color.SoftInk, Align.Left),
            Switch(toggle, name, width / 2 - 110, 0));

    /// <summary>One of several cards of which one is chosen; the chosen one has a green frame and a tick.</summary>
    public static Node Choice(Toggle toggle, string name, float x, float y, float width, float height, params IEnumerable<IPiece?> with)
    {
        var tick = Pill("tick", width / 2 - 16, height / 2 - 16, 64, 64, Color.Green, SignNode("check", 40, Color.White));
        tick.Get<Shape>()!.Touchable = false;
        toggle.OnMark = new Node("on") { With = { new Shape { Color = Color.Clear, Radius = 44, Border = 10, BorderColor = Color.Green, Touchable = false }, tick } }.Fill();
        return Panel(name, x, y, width, height, Color.Mist, [toggle, .. with, toggle.OnMark]);
    }

    /// <summary>A tab: white on blue when it is open.</summary>
    public static Node Tab(Toggle toggle, string name, string text, float x, float y, float width, float height = 96, Sprite? picture = null)
    {
        toggle.OnMark = new Node("on") { With = { new Shape { Color = Color.Blue, Radius = height / 2, Touchable = false } } }.Fill();
        var side = picture is null ? 0 : height * .75f;
        var words = Text(text, height * .4f, side * .75f, 0, width - side * 1.5f - 50, align: picture is null ? Align.Center : Align.Left);
        return Pill(name, x, y, width, height, Color.White, toggle, toggle.OnMark,
            picture is null ? null : Pic(picture, -width / 2 + height * .62f, 0, height * .6f),
            words, new ToggleTwoStateColorText { toggle = toggle, coloredTxt = words.Get<Label>()!, selectedColor = Color.White, normalColor = Color.Ink });
    }

    /// <summary>A picture with round corners, for photos: emoji have none.</summary>
    public static Node Rounded(string name, Picture picture, float radius, Vector2 at = default, float size = 0) =>
        new(name) { Position = at, Size = new(size, size), With = { new Mask { Radius = radius }, new Node("picture") { With = { picture } }.Fill() } };

    /// <summary>The round button at the upper left that leads back.</summary>
    public static Node BackButton(Action back, string name = "back_Button") => RoundButton(name, "left", -850, 440, 116, Color.Blue, back);

    /// <summary>What a scroll view moves: it grows downwards from its top.</summary>
    public static Node Scrolled(float width, Layout layout) => new("content") { Pivot = new(.5f, 1), Size = new(width, 0), With = { layout } };

    static Node SignNode(string icon, float size, Color color) =>
        new("sign") { Size = new(size, size), With = { new Icon(icon) { Color = color, Touchable = false } } };

    sealed class FocusRing : Component
    {
        public InputField Input = null!;

        protected override void OnFrame()
        {
            var shape = Node.Get<Shape>()!;
            (shape.Border, shape.BorderColor) = (Input.HasFocus ? 5 : 0, Color.Blue);
        }
    }
}
