namespace Kestova.Camps;

/// <summary>Many small cards with numbers, and friends who wear them.</summary>
static class NumberBoards
{
    static readonly Color[] inks = [Color.Blue, Color.Red, Color.Purple, "#2F9E5B", "#E0762B"];

    /// <summary>All numbers from one to the last, in rows. Each row of ten has its colour.</summary>
    public static Node Board(int from, int to, int columns, float width, float height, float y)
    {
        const float gap = 10;
        var rows = (to - from + columns) / columns;
        var (step, row) = ((width + gap) / columns, (height + gap) / rows);
        return Group("numbers", 0, y, width, height, InRows(to - from + 1, columns, step, row).Select((at, i) => Card(from + i, at.X, at.Y, step - gap, row - gap)));
    }

    /// <summary>Its second child shows the number.</summary>
    public static Node Card(int number, float x, float y, float width, float height)
    {
        var small = Math.Min(width, height);
        return Group($"{number}", x, y, width, height,
            new Shape { Radius = small * .3f, Shadow = 6 },
            RightMark(width, height),
            Group("face", 0, 0, width, height, Named("number", Text($"{number}", Math.Min(small * .72f, width * .5f), 0, 0, width, height, inks[(number - 1) / 10 % inks.Length], weight: 800))),
            WrongSign(small * .6f));
    }

    /// <summary>A friend with a number on the chest.</summary>
    public static Node Wearing(this Node friend, int number)
    {
        var size = Math.Max(96, friend.Height * .2f);
        friend.Add(Panel("number", 0, -friend.Height * .16f, size * 1.15f, size, Color.White, Text($"{number}", size * .72f, 0, 0, size * 1.15f, size, inks[(number - 1) / 10 % inks.Length], weight: 800))).Get<Shape>()!.Radius = size * .2f;
        return friend;
    }
}
