namespace Kestova.Camps;

/// <summary>What is spelled drives off, and takes its word along.</summary>
public class C3_L04_V6 : SerialInputQuizPart
{
    const float Drive = 1.1f;

    public override Steps ClickedRight(Node t)
    {
        Close();
        var (mine, homes) = (Round, Panel!.Children.Skip(1).Select(piece => (piece, piece.Position)).ToArray());
        yield return .4f;
        foreach (var (piece, home) in homes) piece.MoveTo(home - new Vector2(2100, 0), Drive).Ease(Ease.In);
        yield return Drive;
        if (mine == Round) yield return Run(base.ClickedRight(t));
        // The word may be asked for again.
        foreach (var (piece, home) in homes) piece.Position = home;
    }
}

public class C3_L04_V8 : C3_L01_V8;
