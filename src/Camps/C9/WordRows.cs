namespace Kestova.Camps;

/// <summary>Rows of written words for answers that are built in steps.</summary>
static class WordRows
{
    /// <summary>A group of cards with words, perhaps with pictures above them; each calls the script by its word.</summary>
    public static Node Of(string name, float x, float y, IReadOnlyList<(string Word, Sprite? Picture)> words, int columns, float wide = 1330)
    {
        var width = Math.Min(400, wide / columns - 22);
        var hasPictures = words.Any(w => w.Picture is not null);
        var height = hasPictures ? 286 : 124f;
        // Beside pictures there is room for two lines.
        var letters = OneSize(hasPictures ? words.SelectMany(w => w.Word.Split(' ')) : words.Select(w => w.Word), width - 36, hasPictures ? 54 : 66);
        var places = InRows(words.Count, columns, width + 22, height + 16);
        return Later(Group(name, x, y, 0, 0, words.Zip(places, (word, at) => Panel(word.Word, at.X, at.Y, width, height, Color.White,
        [
            new Button(),
            new C9_L13_V9_Btn(),
            new PopUp(),
            word.Picture is null ? null : Pic(word.Picture, 0, 58, 150),
            Text(word.Word, letters, 0, hasPictures ? -68 : 0, width - 20, hasPictures ? 110 : 0, weight: 800),
            WrongSign(90),
        ]))));
    }
}
