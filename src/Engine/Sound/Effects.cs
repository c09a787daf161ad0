/*
 * Paints short sounds by name, on demand. A name leads to a function in the table, which fills a
 * fresh Synth, often through Notes or the private Make, and returns the finished Wave. Nothing is
 * kept between calls, so asking twice computes the sound twice. Music fills its own Synth, since
 * it wraps and finishes at a softer level.
 */
namespace Kestova.Engine;

/// <summary>The small sounds of buttons, answers and prizes.</summary>
static class Effects
{
    static readonly Dictionary<string, Func<Wave>> effects = new()
    {
        ["right"] = () => Notes(Timbre.Bell, 0.09f, "G5", "C6", "E6"),
        // Two low wooden notes: "not quite", never a buzzer.
        ["wrong"] = () => Notes(Timbre.Marimba, 0.16f, "E4", "C4"),
        ["win"] = () => Notes(Timbre.Bell, 0.12f, "C5", "E5", "G5", "C6", "G5", "C6 E6 G6"),
        ["sad"] = () => Notes(Timbre.Flute, 0.3f, "G4", "F#4", "F4", "E4"),
        ["star"] = () => Notes(Timbre.Bell, 0.05f, "C6", "E6", "G6", "C7", "E7", "G7"),
        ["alarm"] = () => Notes(Timbre.Bell, 0.06f, [.. Enumerable.Repeat("E6", 16).Select((note, i) => i % 2 == 0 ? note : "G6")]),
        ["tap"] = () => Notes(Timbre.Wood, 0, "A5"),
        // A stopwatch, for ten seconds.
        ["ticking"] = () => Make(10, synth =>
        {
            for (var second = 0; second < 10; second++) synth.Note(second, Tune.Pitch(second % 2 == 0 ? "A5" : "F5"), Timbre.Wood, 0.5f);
        }),
        ["ding"] = () => Notes(Timbre.Bell, 0, "E6"),
        // A fist on a door.
        ["knock"] = () => Make(0.25f, synth =>
        {
            synth.Glide(0, 0.06f, 230, 110);
            synth.Note(0, Tune.Pitch("E4"), Timbre.Wood, 0.6f);
        }),
        ["click"] = () => Make(0.1f, synth => synth.Glide(0, 0.02f, 2400, 1400)),
        ["pop"] = () => Make(0.2f, synth => synth.Glide(0, 0.09f, 350, 1100)),
        ["whoosh"] = () => Make(0.6f, synth => synth.Rush(0, 0.5f, 500, 2500, 0.6f)),
        ["bounce"] = () => Make(1, synth =>
        {
            // The time to the next hop follows the height of this one, so at must grow before
            // height shrinks: hops start at 0, 0.3, 0.486 and 0.601 with heights 1, 0.62, 0.38 and
            // 0.24. The next height, 0.148, ends the loop.
            for (var (at, height) = (0f, 1f); height > 0.15f; at += 0.3f * height, height *= 0.62f)
                synth.Glide(at, 0.12f, 240, 480 + 200 * height, height);
        }),
        ["splash"] = () => Make(1, synth =>
        {
            synth.Rush(0, 0.6f, 2500, 700, 0.08f);
            for (var i = 0; i < 6; i++)
                synth.Glide(0.2f + i * 0.07f, 0.06f, 500 + i % 3 * 180, 1100 + i % 3 * 250, 0.35f - i * 0.04f);
        }),
        ["wind"] = () => Make(3.6f, synth =>
        {
            for (var i = 0; i < 3; i++)
            {
                synth.Rush(i * 0.9f, 0.9f, 350, 900, 0.9f, 0.7f + i % 2 * 0.3f);
                synth.Rush(i * 0.9f + 0.7f, 0.9f, 900, 350, 0.1f, 0.7f + i % 2 * 0.3f);
            }
        }),
        ["rain"] = () => Make(3, synth =>
        {
            synth.Rush(0, 3, 4200, 4800, 0.5f, 0.25f);
            // Remainders scatter the drops without chance, so the rain is the same each time: drop
            // 1 falls at 0.06 + 0.02 seconds and glides from 1630 to 1260. The shift is at most
            // 0.04, less than the spacing of 0.06, so drops keep their order.
            for (var i = 0; i < 46; i++)
                synth.Glide(i * 0.06f + i * 7 % 5 * 0.01f, 0.03f, 1500 + i * 37 % 9 * 130, 900 + i * 11 % 7 * 90, 0.3f + i * 5 % 4 * 0.1f);
        }),
        ["birds"] = () => Make(2.6f, synth =>
        {
            for (var i = 0; i < 9; i++)
            {
                // Whole division gives the group and the remainder the chirp within it: i = 4 is
                // the second chirp of the second group, at 0.85 + 0.16 = 1.01 seconds.
                var at = i / 3 * 0.85f + i % 3 * 0.16f;
                synth.Glide(at, 0.07f, 2300 + i % 3 * 250, 3300, 0.7f);
                synth.Glide(at + 0.07f, 0.06f, 3300, 2600, 0.5f);
            }
        }),
        ["drumroll"] = () => Make(2.4f, synth =>
        {
            for (var i = 0; i < 40; i++)
                Drum(synth, i * 0.04f, 0.25f + i * 0.01f);
            Drum(synth, 1.7f, 1.6f);
            synth.Note(1.7f, Tune.Pitch("C6"), Timbre.Bell, 0.5f);
        }),
        // Points that are counted up.
        ["roll"] = () => Make(1.2f, synth =>
        {
            // Without the f, whole division would give 0 for each i and hold the pitch at 600. So
            // it climbs to about 1149, just under an octave.
            for (var i = 0; i < 16; i++)
                synth.Note(i * 0.05f, 600 * MathF.Pow(2, i / 16f), Timbre.Wood);
        }),
        ["music"] = Music,
    };

    /// <summary>Null when there is no such effect.</summary>
    public static Wave? Make(string name) => effects.GetValueOrDefault(name)?.Invoke();

    static Wave Make(float seconds, Action<Synth> paint)
    {
        var synth = new Synth(seconds);
        paint(synth);
        return synth.Finish();
    }

    /// <summary>
    /// Notes of one chord are parted by spaces and start together. The last chord starts at
    /// (chords.Length - 1) * step, which leaves it step + 2 seconds to ring.
    /// </summary>
    static Wave Notes(Timbre timbre, float step, params string[] chords) => Make(chords.Length * step + 2, synth =>
    {
        for (var i = 0; i < chords.Length; i++)
            foreach (var note in chords[i].Split(' '))
                synth.Note(i * step, Tune.Pitch(note), timbre);
    });

    static void Drum(Synth synth, float at, float volume)
    {
        synth.Glide(at, 0.09f, 220, 150, volume);
        synth.Rush(at, 0.07f, 1800, 1200, 0.1f, volume * 0.5f);
    }

    /// <summary>Eight easy bars to play under a game, round and round.</summary>
    static Wave Music()
    {
        const float beat = 0.3f;
        string[] bars = ["C3 C4 E4 G4", "A2 C4 E4 A4", "F2 C4 F4 A4", "G2 B3 D4 G4", "C3 E4 G4 C5", "A2 C4 E4 A4", "D3 D4 F4 A4", "G2 D4 F4 B4"];
        // Exactly 8 bars of 8 beats, 19.2 seconds, with no tail as in Notes: a tail would break
        // the beat where the music starts again.
        var synth = new Synth(bars.Length * 8 * beat) { Wraps = true };
        for (var bar = 0; bar < bars.Length; bar++)
        {
            var tones = bars[bar].Split(' ').Select(Tune.Pitch).ToArray();
            // These index the bar's tones, so a bar needs four of them. 0 is left out because the
            // bass plays it.
            int[] order = [1, 2, 3, 2, 1, 3, 2, 3];
            for (var i = 0; i < order.Length; i++)
            {
                var at = (bar * 8 + i) * beat;
                synth.Note(at, tones[order[i]], Timbre.Marimba, 0.5f);
                if (i % 4 == 0)
                    synth.Note(at, tones[0], Timbre.Bass, 0.6f);
                if (i % 2 == 1)
                    synth.Rush(at, 0.05f, 6000, 7000, 0.2f, 0.05f);
            }
            synth.Note(bar * 8 * beat, tones[3] * 2, Timbre.Bell, 0.15f);
        }
        return synth.Finish(Loudness.Soft);
    }
}
