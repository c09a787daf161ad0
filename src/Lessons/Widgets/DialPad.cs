namespace Kestova.Lessons;

/// <summary>What the keys of a telephone do in every activity: ten digits, then "*" and "#". <see cref="Kit.Phone"/> builds one to look at.</summary>
/// <param name="tones">The sound of each digit; the other two keys sound like 0.</param>
/// <param name="digits">Says each digit, if there are any.</param>
public sealed class DialPad(Node[] keys, IReadOnlyList<Clip?> tones, IReadOnlyList<Clip?> digits)
{
    const string Names = "0123456789*#";

    public void Listen(Action<string> dialled)
    {
        foreach (var (key, name) in keys.Zip(Names)) key.Need<Button>().Clicked.Add(dialled, $"{name}");
    }

    public Node? Key(string name) => keys.ElementAtOrDefault(Names.IndexOf(name, StringComparison.Ordinal));

    /// <summary>Does this key come next? Null is no key.</summary>
    public bool? Wants(Node key, string number, string answer) =>
        Array.IndexOf(keys, key) is >= 0 and var at ? answer.StartsWith(Add(number, $"{Names[at]}", answer), StringComparison.Ordinal) : null;

    /// <summary>Rings freely: what is said meanwhile isn't cut.</summary>
    public void Sound(string name)
    {
        var digit = char.IsAsciiDigit(name[0]) ? name[0] - '0' : 0;
        World.Current.Play(tones.ElementAtOrDefault(digit));
        if (digits.FirstOrDefault() is not null) World.Current.Play(digits.ElementAtOrDefault(digit));
    }

    /// <summary>The number with one more key. A dash follows the third one, unless the answer is over by then, as with 999.</summary>
    public static string Add(string number, string name, string answer)
    {
        number += name;
        return number.Length == 3 && answer.Length != 3 ? number + "-" : number;
    }
}
