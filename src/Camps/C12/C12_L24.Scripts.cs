namespace Kestova.Camps;

/// <summary>The speech runs by itself, line by line. In the end the buttons are there.</summary>
public class C12_L24_V1 : WholeFilm;

/// <summary>The photos are shown, one after the other.</summary>
public class C12_L24_V2 : TellsFirst;

/// <summary>A memory wants to be looked at: the right photo stays for a while.</summary>
public class C12_L24_V2_Card : C12_L20_V2
{
    protected override float Look => 3;
}

public class C12_L24_V4_Video : TellsFirst;

/// <summary>Certificates are given out in any order.</summary>
public class C12_L24_V4 : InAnyOrder;

/// <summary>Several friends are the answer.</summary>
public class C12_L24_V6 : IntroSelectMultiPart;

public class C12_L24_V7 : IntroNextSelectPart;

/// <summary>Friends ask what has been learnt, and the child taps or writes.</summary>
public class C12_L24_V8 : OwnAnswers;

/// <summary>Lies on the mark of an answer: what could be said is gone, and one sees what comes of it.</summary>
public sealed class Said : Component
{
    public Node[] Cards = [];

    protected override void OnShown()
    {
        foreach (var card in Cards) card.Opacity = 0;
    }
}
