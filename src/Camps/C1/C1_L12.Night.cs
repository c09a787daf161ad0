/*
 * Builds a game of pairs: twelve shutters in two rows, with six kinds of animal behind them. Each
 * place has two layers, a window with a sleeper and above it the card to click, and one list of
 * faces decides who is in both.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Twelve shutters of the barn. Whoever is found by name goes to sleep behind them.
public sealed partial class C1_L12
{
    public Node V3()
    {
        var part = new C1_L12_V3();
        Tell(part,
            "Find the two black cats.", "Find the two white dogs.", "Find the two pink pigs.", "Find the two grey horses.",
            "Find the two brown cows.", "Find the two green frogs.");
        string[] six = [.. figures, "frog"];
        // Each number is an index into six, which has the order of the questions. Every one must
        // occur exactly twice, or a question asks for a pair that isn't there.
        int[] faces = [0, 0, 1, 3, 5, 2, 4, 1, 4, 3, 5, 2];
        static Vector2 At(int i) => new(-675 + i % 6 * 270, i < 6 ? 225 : -115);
        // Card 1 alone has a third side: by its face it is a black cat, but "pretended" shows the
        // face of card 8, a brown cow.
        part.itemsTrans = [.. faces.Select((face, i) => Group($"card {i}", At(i).X, At(i).Y, 235, 300,
            new Shape { Color = Color.Clear },
            Shutter(),
            Later(Window("Front", $"{six[face]} sits", "#FFE9A8", "#FFC766")),
            i == 1 ? Later(Window("pretended", $"{six[faces[8]]} sits", "#FFE9A8", "#FFC766")) : null).Calls(part.ClickItem, i))];
        // The sleepers come before the cards and are 10 smaller each way, so a card hides its
        // sleeper completely.
        return Scene(part,
        [
            new Backdrop(Place.Farm, Mood.Night),
            Plank(0, 50, 1700, 780, "#B9503F"),
            Cut("M -960 40 L -820 -95 H 820 L 960 40 Z", 10, "#5B4A7E", "#40345F").At(0, 445),
            .. faces.Select((face, i) => Group("stall", At(i).X, At(i).Y, 225, 290, Window("asleep", $"{six[face]} sleeps", "#A9B8FF", "#7686D8"), Pic("💤", 60, 90, 70))),
            .. part.itemsTrans,
            Pic("scenery/wildflowers", -860, -400, 420).Floating(),
            Pic("scenery/roses", 850, -400, 380).Floating(),
            part.wrongSign_1 = WrongSign(150),
            part.wrongSign_2 = WrongSign(150),
            part.arrowObj = Later(Finger()),
        ]);

        static Node Shutter() => new Node("Back") { With =
        {
            new Shape { Color = "#7ECF8A", Bottom = "#4FA868", Radius = 26, Border = 12, BorderColor = "#FFF6E0", Shadow = 10 },
            Box(0, 92, 200, 16, 8, "#FFF6E0"),
            Box(0, -92, 200, 16, 8, "#FFF6E0"),
            Pic("🐾", 0, 0, 120),
        } }.Fill();

        static Node Window(string name, Sprite who, Color top, Color bottom) => new Node(name) { With =
        {
            new Shape { Color = top, Bottom = bottom, Radius = 26, Border = 12, BorderColor = "#FFF6E0" },
            Pic(who, 0, -5, 265),
        } }.Fill();
    }
}
