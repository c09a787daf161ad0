namespace Kestova.Camps;

/// <summary>Words are told with their pictures. Then each is missing in a sentence, which is said whole when its word is there.</summary>
public abstract class GapsForWords : GapQuizPart
{
    /// <summary>For each word its sentence.</summary>
    public string[] sentences = [];
    public Clip?[] sentenceClips = [];

    /// <summary>A word and its page, and a sentence that wants it back: ("wallet", Page(…), "There's no money in Grandpa's [wallet].", Page(…)).</summary>
    public Node Of((string Line, Node Page) first, string ask, params IReadOnlyList<(string Word, Node Page, string Sentence, Node Photo)> words)
    {
        var scene = FillTheGaps(this, first, ask, [.. words.Select(w => (w.Sentence, w.Photo))]);
        scene.WithEmptyGaps();
        (sentences, sentenceClips) = (contentList[1..^1], clipList[1..^1]);
        Tell(this, [first.Line, .. words.Select(w => $"{char.ToUpperInvariant(w.Word[0])}{w.Word[1..]}."), ask]);
        foreach (var sentence in introPanel!.Children.Skip(1).ToArray()) sentence.Destroy();
        foreach (var (word, page, _, _) in words) introPanel.Add(Later(Told(word, page)));
        return scene;
    }

    static Node Told(string word, Node page) => page.With(Sign(word, 640, Ground, Color.Green, Math.Max(380, word.Length * 52)));

    public override Steps DragRightItem()
    {
        var word = correctAnswerList[quizNum] - 1;
        placeholderText?.Text = "";
        answerText?.Text = sentences[word];
        Narrate(null, sentenceClips[word]);
        Player.ControlDescPanel(false);
        yield return sentenceClips[word];
        yield return .3f;
        NextQuiz();
    }
}
