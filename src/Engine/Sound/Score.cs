namespace Kestova.Engine;

/// <summary>A syllable's note: its vowel begins at that second of the clip.</summary>
readonly record struct SungNote(float At, float Pitch);

/// <summary>One of the narrator's sounds ("hh", "ae", "pau" for none), and the second at which it ends.</summary>
readonly record struct Phone(string Sound, float End)
{
    public bool IsVowel => Sound is "aa" or "ae" or "ah" or "ao" or "aw" or "ax" or "ay" or "eh" or "er" or "ey" or "ih" or "iy" or "ow" or "oy" or "uh" or "uw";
}

/// <summary>How spoken words are sung: which of their moments is heard when, and how high.</summary>
sealed class Score
{
    readonly IReadOnlyList<SungNote> notes;

    public Moments Moments { get; } = new();

    public float Seconds => Moments.Seconds;

    /// <param name="seconds">Where the last sound ends.</param>
    public Score(IReadOnlyList<Phone> spoken, IReadOnlyList<SungNote> notes, float seconds)
    {
        this.notes = notes;
        float Start(int phone) => phone == 0 ? 0 : spoken[phone - 1].End;
        var sounds = Enumerable.Range(0, spoken.Count).Where(i => spoken[i].Sound != "pau").ToArray();
        var vowels = sounds.Where(i => spoken[i].IsVowel).ToArray();
        var (first, last) = (Start(sounds[0]), spoken[sounds[^1]].End);
        if (vowels.Length == 0)
        {
            Moments.Add(seconds - last + first, first);
            Moments.Add(seconds, last);
            return;
        }
        var starts = Starts(vowels.Length, seconds);
        Moments.Add(Math.Max(0, starts[0] - Start(vowels[0]) + first), first);
        for (var i = 0; i < vowels.Length; i++)
        {
            var (vowel, from, isLast) = (spoken[vowels[i]], Start(vowels[i]), i == vowels.Length - 1);
            var (length, room) = (vowel.End - from, (isLast ? seconds : starts[i + 1]) - starts[i]);
            var after = (isLast ? last : Start(vowels[i + 1])) - vowel.End;
            // Consonants keep their length unless the vowel would all but vanish.
            var end = starts[i] + room - Math.Min(after, Math.Max(after * .45f, room - length * .6f));
            Moments.Add(starts[i], from);
            Moments.Add(end, vowel.End);
        }
        Moments.Add(seconds, last);
    }

    // Words of more syllables than notes share out the last note.
    float[] Starts(int syllables, float seconds)
    {
        var (extra, last) = (syllables - notes.Count, notes[^1].At);
        return [.. Enumerable.Range(0, syllables).Select(i => i < notes.Count ? notes[i].At : last + (seconds - last) * (i - notes.Count + 1) / (extra + 1))];
    }

    public float Pitch(float second)
    {
        const float glide = .04f, early = .028f;
        var now = 0;
        while (now < notes.Count - 1 && notes[now + 1].At - early <= second) now++;
        var (from, to) = (now == 0 ? notes[0].Pitch * .97f : notes[now - 1].Pitch, notes[now].Pitch);
        var share = Math.Clamp((second - notes[now].At + early) / glide, 0, 1);
        return from + (to - from) * share * share * (3 - 2 * share);
    }
}
