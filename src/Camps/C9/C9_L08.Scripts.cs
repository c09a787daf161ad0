namespace Kestova.Camps;

public class C9_L08_V6 : GapCards;

/// <summary>Ten sentences to build.</summary>
public class C9_L08_V9() : WordByWord<C9_L08_V9_Data>(100, 10)
{
    protected override Column Place(int words) => new(.7f, .9f, .24f, words * (words is 4 or 5 ? .33f / 4 : .4f / (words + 2)), .04f);
}

public sealed class C9_L08_V9_Data : WordRow;
