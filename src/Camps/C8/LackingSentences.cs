namespace Kestova.Camps;

/// <summary>Sentences with gaps for <see cref="LookFirst.ThenBring"/>: the cards are words.</summary>
static class LackingSentences
{
    // So much higher is the paper for one more line.
    const float NextLine = 112;

    /// <summary>
    /// A sentence that lacks one word or several, at the foot of its picture:
    /// <c>Of(Page(…), "Frog [wrote] one [word].", "sofa, spoon", ("zarir", "It took him all evening."))</c>. A " / " begins its next line.
    /// </summary>
    public static Lacking Of(Node page, string sentence, string others, params IReadOnlyList<(string Who, string Line)> replies)
    {
        string[] lines = sentence.Split(" / ");
        var book = SentenceBook.Subtitled with { Foot = SentenceBook.Subtitled.Foot + NextLine * (lines.Length - 1) };
        var written = lines.Select((line, i) => Line(line, 0, book.Line - NextLine * i, 320, SentenceBook.Widest, SentenceBook.Letters)).ToArray();
        Node[] gaps = [.. written.SelectMany(line => line.Gaps)];
        var picture = book.Picture(page);
        // It goes on when the sentence is whole.
        var joy = Later(AsOne(new TellsOn { pictures = AsOne(picture) }, Pic("✨", -700, 280, 170, new PopUp()), Pic("✨", 700, 200, 170, new PopUp())));
        gaps[^1].Add(new Occupied { Full = joy });
        return new([joy.Get<TellsOn>()!.pictures!, book.Paper(), .. written.Select(line => line.Line), joy])
        {
            Answers = [.. gaps.Select((gap, i) => i < gaps.Length - 1 ? new Lack(gap.Name, gap) : new(gap.Name, gap, replies))],
            Others = others.Split(", "),
            Beside = book,
        };
    }

    /// <summary>As soon as the sentence is whole, this page takes the place of its picture.</summary>
    public static Lacking Then(this Lacking lacking, Node page)
    {
        var then = Later(lacking.Beside!.Picture(page, beside: false));
        lacking.Answers[^1].Place.Add(new Occupied { Full = then });
        return lacking with { Look = [lacking.Look[0], then, .. lacking.Look.Skip(1)] };
    }

    /// <summary>The sentence, and its gaps, each called by its word.</summary>
    public static (Node Line, Node[] Gaps) Line(string sentence, float x, float y, float gap, float widest, float letters = 64)
    {
        var line = Gapped(sentence, letters, gap, widest).At(x, y);
        Node[] gaps = [.. line.Children.Where(c => c.Name == "gap")];
        foreach (var (place, rest) in gaps.Zip(sentence.Split('[').Skip(1)))
        {
            place.Name = rest[..rest.IndexOf(']')];
            place.Position += new Vector2(x, y);
            // A card keeps its letters as large as they are.
            place.Size = new(place.Width, 110);
            place.Get<Shape>()!.Radius = 44;
        }
        return (line, gaps);
    }

    public static (string, Sprite?)[] Words(params IEnumerable<string> words) => [.. words.Select(w => (w, (Sprite?)null))];
}
