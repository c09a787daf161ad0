namespace Kestova.Camps;

/// <summary>Fifty cards, called "01" to "50".</summary>
public class C4_L02_V8 : TwoTapPart
{
    protected override int CardsNeeded => 50;

    protected override void OnCreated()
    {
        base.OnCreated();
        for (var i = 0; i < 50; i++) cards[i]._identifier = $"{i + 1:00}";
    }
}
