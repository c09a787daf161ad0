namespace Kestova.Lessons;

/// <summary>Lies on a field to type in. A friend on the stage reads each letter that is right, and after a mistake the hint tells one more.</summary>
public sealed class ReadsAlong : Component
{
    /// <summary>The first letter is told from the beginning.</summary>
    public bool Begins;

    // The word that is asked for, the hint that tells of it, and the field's own.
    string word = "", told = "", own = "";
    int length;

    InputField Field => Node.Get<InputField>()!;

    protected override void OnStart() => Field.Changed.Add(Read);

    protected override void OnFrame()
    {
        var wanted = Node.Above<Part>()?.Expects(Field) ?? "";
        if (wanted == word) return;
        word = wanted;
        if (Field.Hint == told) Field.Hint = own;
        if (Begins && word != "" && char.IsLetter(word[0])) Tell(1);
    }

    void Tell(int letters)
    {
        if (Field.Hint != told) own = Field.Hint;
        Field.Hint = told = word[..letters] + string.Concat(Enumerable.Repeat(" _", word.Length - letters));
    }

    internal void TellMore()
    {
        if (word.Length < 2 || Field.Text.Equals(word, StringComparison.OrdinalIgnoreCase)) return;
        var known = Field.Hint.Zip(word).TakeWhile(pair => pair.First == pair.Second).Count();
        Tell(Math.Min(known + 1, word.Length - 1));
    }

    void Read(string typed)
    {
        var isNext = typed.Length == length + 1 && word.StartsWith(typed, StringComparison.OrdinalIgnoreCase);
        length = typed.Length;
        if (!isNext || Node.Above<Part>() is not { } part) return;
        if (part.Node.AllBelow<Actor>(hidden: false).MaxBy(a => a.Node.Height * a.Node.Scale.Y) is { } friend)
        {
            Springy.Spring(friend.Node, from: .95f);
            // Nobody speaks into somebody's line, and the last letter is followed by one.
            if (!part._audioSource.IsPlaying && length < word.Length) Node.Need<Speaker>().PlayOnce($"say@{friend.Who}:{typed[^1..].ToUpperInvariant()}");
        }
        else if (part.Node.AllBelow<Picture>(hidden: false).Where(p => p.Sprite is not null).MaxBy(p => p.Node.Height) is { } thing) Springy.Spring(thing.Node, from: .92f);
    }
}

/// <summary>Lies on a wrong sign: whoever has made a mistake is told a letter more.</summary>
public sealed class TellsALetter : Component
{
    protected override void OnShown()
    {
        foreach (var field in Node.Above<Part>()?.Node.AllBelow<ReadsAlong>(hidden: false).ToArray() ?? []) field.TellMore();
    }
}
