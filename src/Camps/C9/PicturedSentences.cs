namespace Kestova.Camps;

/// <summary>Each question has a picture, and a sentence with a gap, in which the word of the right card appears. Found cards keep their marks.</summary>
public abstract class PicturedSentences : CardQuizPart
{
    /// <summary>Holds the present picture, and those of all questions.</summary>
    public Node? topImg;
    public Node[] objarray = [];

    /// <summary>For each question the sentence before the gap, and after it.</summary>
    public string[] txt_pro = [], txt_blem = [];

    /// <summary>Where they are written, and the answer between them.</summary>
    public Label? _pro, _blem, _proanswer;

    protected override bool KeepsMarks => true;

    public override IEnumerable<string> Lacks()
    {
        if (topImg is null || _pro is null || _blem is null || _proanswer is null) yield return "topImg, and three texts for the sentence";
        if (new[] { objarray.Length, txt_pro.Length, txt_blem.Length }.Min() < problems.Length) yield return "a picture and a sentence for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        Run(show_refresh());
        base.TellQuestion();
    }

    public virtual Steps show_refresh()
    {
        topImg!.DestroyChildren();
        objarray[questionNum].Copy(topImg).Show();
        _pro!.Text = txt_pro[questionNum];
        _blem!.Text = txt_blem[questionNum];
        _proanswer!.Text = "";
        yield break;
    }

    public override Steps ClickedRight(Node t)
    {
        _proanswer!.Text = t.Get<CardIdentifier>()?._description ?? "";
        return base.ClickedRight(t);
    }
}
