namespace Kestova.Camps;

/// <summary>A found word shows what it means, and so it falls into the box.</summary>
public class TurnsAndDrops : CardOneTapDrop
{
    public Card[] faces = [];

    public static Node Of(IReadOnlyList<Word> words) => By(new TurnsAndDrops { faces = [.. words.Select(CardOf)] }, () => TapAndSee(words, Then.FallsIn));

    public override Steps ClickedRight(Node t)
    {
        var picture = t.Add(Pic(faces.First(f => f._identifier == t.Get<CardIdentifier>()!._identifier)._sprite, 0, 0, 190, new PopUp()));
        t["face"].Hide();
        yield return Run(base.ClickedRight(t));
        picture.Destroy();
        t["face"].Show();
    }
}
