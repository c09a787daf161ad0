namespace Kestova.Camps;

/// <summary>
/// Each question brings a sentence with a gap, and the child drags a word into it. The gap has a hidden child called like each word that may be right there.
/// Entry q of dragItems also tells what is said after question q. Its dragMode is ReturnDragDropTrans.
/// </summary>
public class SentenceDrags : CardDragPart
{
    /// <summary>The sentences, of which copies come into s_parent.</summary>
    public Node[] question_obj = [];
    public Node? s_parent;

    /// <summary>The hint in the gap.</summary>
    public Label? placeholderText;

    const string Hint = "DRAG ANSWER HERE";

    public override IEnumerable<string> Lacks()
    {
        if (s_parent is null || question_obj.Length == 0) yield return "s_parent and question_obj for the sentences";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void NextQuestion()
    {
        base.NextQuestion();
        ShowSentence();
    }

    public override void PreviousQuestion()
    {
        base.PreviousQuestion();
        ShowSentence();
    }

    void ShowSentence()
    {
        if (Current is null || question_obj.ElementAtOrDefault(questionNum) is not { } sentence) return;
        s_parent!.DestroyChildren();
        sentence.Copy(s_parent).Show();
        placeholderText?.Text = Hint;
    }

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        Close();
        var (mine, told, word) = (Round, dragItems[questionNum], dropt.Child(dragt.Name));
        placeholderText?.Text = "";
        dragt.Hide();
        word?.Show();
        yield return Narrate(told._rightdescription, told._rightaudio);
        if (mine == Round) Run(CorrectAnswer());
        yield return 1;
        word?.Hide();
    }
}
