namespace Kestova.Camps;

/// <summary>Whatever comes after it in its group has a hole there, as if something were missing.</summary>
public sealed class CutAway : Visual
{
    /// <summary>Counted from the group's middle, down and to the right. What runs the other way round within it stays.</summary>
    public string Form = "";

    public float Unit = 1;

    protected override void Draw(SKCanvas canvas, SKRect box, float opacity)
    {
        using var form = SKPath.ParseSvgPathData(Form);
        canvas.Scale(Unit);
        canvas.ClipPath(form, SKClipOperation.Difference, antialias: true);
        canvas.Scale(1 / Unit);
    }
}
