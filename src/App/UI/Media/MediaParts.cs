using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>What the players of sounds and films are made of.</summary>
static class MediaParts
{
    /// <summary>The bar that shows how far it has played, and by which one jumps.</summary>
    public static Node Bar(Slider slider, string name, float x, float y, float width, Color track)
    {
        slider.Bar = new Node("bar") { With = { new Shape { Color = Color.Orange, Radius = 12, Touchable = false } } };
        slider.Knob = new Node("knob") { Size = new(48, 48), With = { new Shape { Radius = 24, Shadow = 6, Touchable = false } } };
        return Group(name, x, y, width, 64, new Shape { Color = Color.Clear }, slider,
            new Node("track") { Size = new(width, 24), With = { new Shape { Color = track, Radius = 12, Touchable = false }, slider.Bar } },
            slider.Knob);
    }

    /// <summary>Two buttons in one place, of which one shows at a time.</summary>
    public static Node Pair(Node off, Node on, float x, float y)
    {
        on.Hide();
        return Group("pair", x, y, 0, 0, off, on);
    }

    public static void Turn(Node off, Node on, bool isOn) => (off.Active, on.Active) = (!isOn, isOn);

    public static string Clock(float seconds) => $"{(int)seconds / 60}:{(int)seconds % 60:00}";

    /// <summary>Says that something didn't come, and tries again. It covers what would have shown.</summary>
    public static Node Failure(float x, float y, float width, float height, Action again)
    {
        var failed = Group("failed", x, y, width, height, new Shape { Radius = 40 },
            Pic("🛰️", 0, 130, 200),
            Text("下载没成功", 54, 0, -30, 700),
            TextButton("againButton", "再试一次", 0, -150, 420, 116, Color.Orange, again, "🔁"));
        failed.Hide();
        return failed;
    }
}
