namespace Kestova.Camps;

static class PicturedWords
{
    /// <summary>Who can't read yet finds the words on these cards by their pictures.</summary>
    public static void Pictured(this IEnumerable<Node> cards, params IReadOnlyList<(string Text, Sprite Picture)> words)
    {
        foreach (var card in cards)
        {
            // Some get their text only when the part begins.
            if (card.Child("face") is { } face) face["text"].Get<Label>()!.Text = card.Name;
            card.WithPictures(words, .72f);
            foreach (var picture in card.AllBelow<Picture>().Select(p => p.Node).Where(n => n.Name == "picture"))
            {
                var side = picture.Parent!.Height * .82f;
                (picture.Position, picture.Size) = (new(side / 2 + 8, 0), new(side));
                var text = picture.Parent.Children.First(n => n.Get<Label>() is not null);
                (text.Position, text.Size) = (new(side / 2 + 2, 0), new(-side - 20, -12));
            }
        }
    }
}
