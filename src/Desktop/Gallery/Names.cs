using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using Kestova.Lessons;
using static Kestova.Engine.Make;

namespace Kestova.Desktop;

static partial class Gallery
{
    const int Across = 10, Down = 6;

    /// <summary>All pictures that are called by a name of ours, sheet by sheet: drawings, things of the kit, and what lessons paint, with its painter.</summary>
    /// <param name="asked">Only what has one of these in its name, or is called so.</param>
    static Node Names(int sheet, string[] asked)
    {
        foreach (var camp in CampLibraries.All) RuntimeHelpers.RunModuleConstructor(camp.ManifestModule.ModuleHandle);
        IEnumerable<string>[] kinds = [Assets.Drawings, NamedThings.Examples, Sprite.Painted.Order(StringComparer.Ordinal)];
        string[] all = [.. kinds.SelectMany(names => names)];
        if (asked.Length > 0) kinds = [asked.SelectMany(word => all.Where(name => name.Contains(word, StringComparison.Ordinal)).DefaultIfEmpty(word))];
        var sheets = kinds.SelectMany(names => names.Chunk(Across * Down)).ToArray();
        var page = Page();
        Turn(0);
        return page;

        void Turn(int by)
        {
            sheet = Math.Clamp(sheet + by, 0, sheets.Length - 1);
            page.DestroyChildren();
            page.Add(Group("names", 0, 60, 1840, 770, [new Grid { Columns = Across, Cell = new(175, 120), Spacing = new(9, 10) }, .. sheets[sheet].Select(Named)]));
            page.Add(RoundButton("earlier", "back", -150, -390, 84, Color.Blue, () => Turn(-1)));
            page.Add(Text($"{sheet + 1} / {sheets.Length}", 44, 0, -390, 200, weight: 800));
            page.Add(RoundButton("later", "next", 150, -390, 84, Color.Blue, () => Turn(1)));
        }
    }

    static Node Named(string name)
    {
        var (painter, own) = name.Split('/') is [var by, var rest] ? (by, rest) : ("", name);
        // Letters can't show an emoji, but the picture does.
        var label = Text(Regex.Replace(own, "[^ -~]+", "…"), 23, 0, -44, 168, 30);
        (label.Get<Label>()!.Wrap, label.Get<Label>()!.MinSize) = (false, 14);
        // What the kit paints is everybody's.
        if (!painter.Any(char.IsDigit)) painter = "";
        return Panel(name, 0, 0, 175, 120, "#F4FAFF", Pic(name, 0, 14, 86), label, Text(painter, 16, 8, 44, 160, 20, Color.SoftInk, Align.Left)).Plain();
    }
}
