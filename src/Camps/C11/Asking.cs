namespace Kestova.Camps;

/// <summary>What questions are asked about, and written with, in this camp.</summary>
static class Asking
{
    /// <summary>Cards of chocolate, or the keys of a keyboard: letters to drag in colours of their own.</summary>
    public static Node Coloured(this Node spelling, Color card, Color letter)
    {
        foreach (var back in spelling.AllBelow<Shape>())
            if (back.Node is { Name: "back", Parent: { } parent } && parent.Child("face") is not null) back.Color = card;
        foreach (var label in spelling.AllBelow<Label>())
            if (label.Node is { Name: "text", Parent.Name: "face" }) label.Color = letter;
        return spelling;
    }

    /// <summary>A riddle whose answer is read among two other words: <c>Reads("hose", "match, wildlife", "It's long and red.", "…", Page(…), Pic("💦", 0, 0, 500))</c>.</summary>
    public static QuestionPage Reads(string word, string others, string line, string told, Node page, params IReadOnlyList<IPiece?> happens)
    {
        List<string> words = [.. others.Split(", ")];
        words.Insert(word.Length % 3, word);
        return ToRead(word, words, line, told, page, happens);
    }

    /// <summary>The same where somebody waits on the page who lacks the word.</summary>
    public static QuestionPage Lacks(string word, string others, string line, string told, Node page, Node waits, params IReadOnlyList<IPiece?> then)
    {
        page.Add(waits);
        return Reads(word, others, line, told, page, [new Instead { of = waits }, .. then]);
    }
}
