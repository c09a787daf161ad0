namespace Kestova.Lessons;

/// <summary>Cards with two sides: of two children that follow each other one is the back and the next one the face.</summary>
public static class Turning
{
    /// <summary>The seconds until a card is seen from its edge.</summary>
    public const float Half = .3f;

    public static Steps TurnOver(this Node card, bool isUp, int back = 0)
    {
        yield return card.TurnTo(new Vector3(0, 90, 0), Half);
        card.ShowSide(isUp, back, keepAngle: true);
        yield return card.TurnTo(Vector3.Zero, Half);
    }

    /// <summary>The same at once.</summary>
    public static void ShowSide(this Node card, bool isUp, int back = 0, bool keepAngle = false)
    {
        if (!keepAngle) card.Rotation = Vector3.Zero;
        if (card.Child(back) is { } below) below.Active = !isUp;
        if (card.Child(back + 1) is { } face) face.Active = isUp;
    }
}
