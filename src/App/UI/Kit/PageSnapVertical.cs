using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>A wheel of numbers, for years and months, or of whatever they stand for. Its value is the one on which it will come to rest.</summary>
public sealed class PageSnapVertical : SnapStrip, IClick
{
    const int Seen = 5;
    const float Row = 84;

    readonly List<Label> rows = [];
    int nStartValue, nEndValue;

    /// <summary>How near the line a number looks chosen.</summary>
    public float height = 30;
    public Color selectedColor = Color.Ink, normalColor = Color.SoftInk;

    /// <summary>How a number is written.</summary>
    public Func<int, string> Write = number => $"{number}";

    public Node Build(string name, float x, float y, float width)
    {
        var node = Panel(name, x, y, width, Row * 3, Color.Mist, this, new Mask { Radius = 44 }, Pill("line", 0, 0, width - 20, Row, Color.White));
        node.Get<Shape>()!.Shadow = 0;
        for (var i = 0; i < Seen; i++)
        {
            rows.Add(new Label("", 46) { Touchable = false });
            node.Add(new Node("row") { Size = new(width - 20, Row), With = { rows[i] } });
        }
        return node;
    }

    protected override Vector2 Way => new(0, 1 / Row);

    protected override int Length => nEndValue - nStartValue;

    /// <summary>The numbers from the first to the one before the last.</summary>
    public void SetData(int nStart, int nEnd)
    {
        (nStartValue, nEndValue) = (nStart, nEnd);
        JumpTo(0);
    }

    public int GetSelectedValue() => nStartValue + Target;

    /// <summary>Rolls to that number, or to the nearest one that it has.</summary>
    public void SetSelectedValue(int nValue) => GoTo(nValue - nStartValue);

    /// <summary>Rolls on to where it was going before a finger took it.</summary>
    public void AutoScroll() => GoTo(Target);

    public void OnClick(Pointer pointer) => GoTo(Target - (int)MathF.Round(Node.FromWorld(pointer.Position).Y / Row));

    protected override void Arrange()
    {
        var middle = (int)MathF.Round(Place);
        for (var i = 0; i < rows.Count; i++)
        {
            var index = middle + i - Seen / 2;
            var off = index - Place;
            rows[i].Node.Position = new(0, -off * Row);
            rows[i].Text = index >= 0 && index < Length ? Write(nStartValue + index) : "";
            rows[i].Color = MathF.Abs(off) * Row < height ? selectedColor : normalColor;
            rows[i].Node.Zoom = 1 - .2f * Math.Min(1, MathF.Abs(off));
        }
    }
}
