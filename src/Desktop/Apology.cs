using static Kestova.Engine.Make;

namespace Kestova.Desktop;

/// <summary>Says in a window of its own why the app can't open: most families never see a terminal.</summary>
static class Apology
{
    public static void Show(string text)
    {
        var world = new World();
        using var window = new Window(world, Options.Read([]));
        world.Root.Add(Build(text));
        window.Run();
    }

    internal static Node Build(string text) => Cover("apology", Color.Sky,
        Panel("card", 0, 0, 1400, 760, Color.White,
            Pic("📂", 0, 210, 210),
            Text(RichText.Escape(text), 48, 0, -40, 1280, 300),
            TextButton("close", "关闭", 0, -270, 400, 116, Color.Orange, () => World.Current.Desk.Quit())));
}
