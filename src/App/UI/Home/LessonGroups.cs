namespace Kestova.App;

/// <summary>A camp's 24 lessons in three groups: the camp's sign, a tab for each group, and a card for each lesson of the one that shows.</summary>
public sealed class LessonGroups
{
    const int Size = 8;

    readonly CampSign sign = new();
    readonly Toggle[] tabs = [new(), new(), new()];

    public LessonCellItem[] Cards { get; } = [.. Enumerable.Range(0, Size).Select(_ => new LessonCellItem())];

    /// <summary>The first lesson that shows.</summary>
    public int First { get; private set; } = 1;

    /// <param name="x">Where the tab in the middle stands.</param>
    /// <param name="changed">Another group shows.</param>
    /// <param name="chosen">Told which card was tapped, 1 to 8.</param>
    public void Build(Node screen, float x, Action changed, Action<int> chosen)
    {
        screen.Add(sign.Build(-595));
        for (var i = 0; i < tabs.Length; i++)
        {
            var (first, last) = (i * Size + 1, (i + 1) * Size);
            screen.Add(Ui.Tab(tabs[i], $"lesson{first}To{last}Toggle", $"{first} - {last}", x + 270 * (i - 1), 440, 250, 104));
            tabs[i].Group = screen;
            tabs[i].Changed.Add(isOn =>
            {
                if (!isOn) return;
                First = first;
                changed();
            });
        }
        for (var i = 0; i < Size; i++)
        {
            var number = i + 1;
            screen.Add(Cards[i].Build($"lesson {number}", (i % 4 - 1.5f) * 440, i < 4 ? 142 : -276, () => chosen(number)));
        }
    }

    /// <summary>Shows the group with this lesson.</summary>
    public void Open(int camp, int lesson = 1)
    {
        sign.Show(camp);
        foreach (var tab in tabs) tab.SetSilently(false);
        tabs[Math.Clamp((lesson - 1) / Size, 0, tabs.Length - 1)].IsOn = true;
    }
}
