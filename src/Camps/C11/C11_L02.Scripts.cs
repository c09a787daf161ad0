namespace Kestova.Camps;

/// <summary>One line is too short for a button: the next one follows by itself.</summary>
public class C11_L02_V1 : PictureTale
{
    const int Short = 4;
    const float Follows = 3;

    Delayed? fourtime;

    public C11_L02_V1() => m_nBackground = [0, 0, 1, 1, 2, 2, 3, 4, 4, 5, 6, 6, 6];

    protected override void BeginSection()
    {
        base.BeginSection();
        fourtime?.Cancel();
        if (sectionNo == Short) fourtime = After(Follows, Next);
    }

    protected override void Told()
    {
        if (sectionNo != Short) base.Told();
    }
}

public class C11_L02_V2 : PictureTale;

/// <summary>
/// Five animals with four lines each. With the third one their picture changes, from its child 0 to its child 2. After the last line comes a game without buttons.
/// </summary>
public class C11_L02_V3 : PictureTale
{
    const int Last = 20;

    public C11_L02_V3() => m_nBackground = [0, 0, 0, 0, 1, 1, 1, 1, 2, 2, 2, 2, 3, 3, 3, 3, 4, 4, 4, 4, 5];

    public override IEnumerable<string> Lacks()
    {
        foreach (var page in Node.Children.Take(5))
            if (page.Children.Count < 3) yield return "three children in each picture";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void BeginSection()
    {
        if (sectionNo == Last)
        {
            Begin(showLastScense());
            return;
        }
        Section![0].Active = sectionNo % 4 < 2;
        Section[2].Active = sectionNo % 4 >= 2;
        base.BeginSection();
    }

    /// <summary>Everybody is seen together while the last line is told.</summary>
    Steps showLastScense()
    {
        var together = Node.Child("together");
        together?.Show();
        yield return Narrate(contentList[Last], clipList[Last]);
        together?.Hide();
        Section!.Show();
        Player.ShowDescText("");
    }

    public override void Refresh()
    {
        if (sectionNo < Last) base.Refresh();
    }
}

/// <summary>Words and their pictures, without a sound. It is over when each picture has its word.</summary>
public class C11_L02_V3_7 : CardPartA
{
    protected override bool Speaks => false;

    protected override void BeginGame()
    {
        base.BeginGame();
        m_Remained = imageCardList.Length;
    }
}

/// <summary>The first picture settles down before anything is said, and then its child 0 comes.</summary>
public class C11_L02_V7 : PictureTale
{
    public override Steps Init()
    {
        yield return Wait.Frame;
        Section!.Show();
        yield return this.FadesIn(Section, 1.5f);
        Section[0].Show();
        BeginSection();
    }
}

/// <summary>The same question follows each statement, and only then it can be answered.</summary>
public class C11_L02_V8 : YesNoTapPart
{
    public string _extraString = "";
    public Clip? _extraClip;

    protected override Steps State(TwoStates statement)
    {
        yield return Narrate(_extraString == "" ? statement.Content : $"{statement.Content} {_extraString}", statement.ContentClip);
        if (_extraClip is not null) yield return Narrate(null, _extraClip);
    }
}
