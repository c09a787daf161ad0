using static Kestova.Engine.Make;

namespace Kestova.Desktop;

static partial class Gallery
{
    const int Across = 12, Down = 6;

    /// <summary>All pictures that are called by a name of ours, sheet by sheet.</summary>
    static Node Names(int sheet = 0)
    {
        var sheets = Assets.Drawings.Chunk(Across * Down).ToArray();
        var page = Page();
        Turn(0);
        return page;

        void Turn(int by)
        {
            sheet = Math.Clamp(sheet + by, 0, sheets.Length - 1);
            page.DestroyChildren();
            page.Add(Group("names", 0, 60, 1840, 770, [new Grid { Columns = Across, Cell = new(145, 120), Spacing = new(8, 10) }, .. sheets[sheet].Select(Named)]));
            page.Add(RoundButton("earlier", "back", -150, -390, 84, Color.Blue, () => Turn(-1)));
            page.Add(Text($"{sheet + 1} / {sheets.Length}", 44, 0, -390, 200, weight: 800));
            page.Add(RoundButton("later", "next", 150, -390, 84, Color.Blue, () => Turn(1)));
        }
    }

    static Node Named(string name)
    {
        var label = Text(name, 21, 0, -44, 138, 28);
        (label.Get<Label>()!.Wrap, label.Get<Label>()!.MinSize) = (false, 12);
        return Panel(name, 0, 0, 145, 120, "#F4FAFF", Pic(name, 0, 14, 84), label).Plain();
    }
}
