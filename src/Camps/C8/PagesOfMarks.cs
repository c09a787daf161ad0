namespace Kestova.Camps;

/// <summary>Its children are pages, one for each mark. While a mark shows, its page fills the stage, and it stays until another one does or the next question comes.</summary>
public sealed class PagesOfMarks : Component
{
    public Node[] Marks = [];

    // The mark of now, and the question with which it came.
    int shown = -1, asked = -1;

    protected override void OnFrame()
    {
        var question = Node.Above<QuizPart>()!.questionNum;
        var marked = Array.FindIndex(Marks, mark => mark.Active);
        if (marked >= 0 && marked != shown) asked = question;
        shown = marked;
        if (marked < 0 && question == asked) return;
        foreach (var (i, page) in Node.Children.Index()) page.Active = i == marked;
    }
}
