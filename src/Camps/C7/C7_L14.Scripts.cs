namespace Kestova.Camps;

/// <summary>Several things fit, in any order.</summary>
public class C7_L14_V3 : SeveralRight
{
    protected override Steps AllFound()
    {
        yield return Run(Reply());
        yield return .5f;
    }
}
