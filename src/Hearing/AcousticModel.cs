using System.Buffers.Binary;
using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;

namespace Kestova.Hearing;

/// <summary>
/// How the phones of English sound, learned from many speakers. Each passes through three states, and each state mixes 128 shapes that its phone owns.
/// </summary>
sealed partial class AcousticModel
{
    public const int States = 3;
    const int Streams = 3, Shapes = 128, Width = Cepstra.Kept;

    readonly int singleStates;       // those of phones without neighbours come first
    readonly int[] phoneOf;          // [state]
    readonly float[] weights;        // [state][stream][shape]
    readonly float[] means, scales;  // [phone][stream][number][shape]
    readonly float[] heights;        // [phone][stream][shape]
    readonly ushort[] sequences;
    readonly int[] alone;
    readonly Dictionary<int, int> between;

    public string[] Phones { get; }
    public int Silence { get; }

    /// <summary>What may be heard between two words: nothing, a hum, a breath, a knock.</summary>
    public int[] Pauses { get; }

    /// <summary>Logarithms of staying in a state and of leaving it, [phone][state].</summary>
    public (float Stay, float Go)[][] Moves { get; }

    /// <summary>Reads "mdef", "sendump", "means", "variances" and "transition_matrices". The first two describe their own form.</summary>
    public AcousticModel(string folder)
    {
        byte[] Read(string name) => File.ReadAllBytes(Path.Combine(folder, name));
        var definitions = Read("mdef");
        int Int(int at) => BinaryPrimitives.ReadInt32LittleEndian(definitions.AsSpan(at));

        var head = 12 + Int(8);
        var (phones, triples, count, rows, tree) = (Int(head), Int(head + 4), Int(head + 16), Int(head + 24), Int(head + 32));
        (singleStates, Silence) = (Int(head + 12), Int(head + 36));
        var at = head + 40;
        Phones = new string[phones];
        for (var i = 0; i < phones; i++)
        {
            var end = Array.IndexOf(definitions, (byte)0, at);
            Phones[i] = Encoding.ASCII.GetString(definitions, at, end - at);
            at = end + 1;
        }
        Pauses = [Silence, .. new[] { "M", "+SPN+", "+NSN+" }.Select(murmur => Array.IndexOf(Phones, murmur))];
        at = (at + 3) / 4 * 4 + tree * 8;
        sequences = MemoryMarshal.Cast<byte, ushort>(definitions.AsSpan(at + triples * 12 + 4, rows * States * 2)).ToArray();
        alone = new int[phones];
        between = new(triples);
        phoneOf = new int[count];
        for (var i = 0; i < triples; i++, at += 12)
        {
            var row = Int(at);
            var about = definitions.AsSpan(at + 8, 4);
            if (i < phones) alone[i] = row;
            else between[Key(about[1], about[2], about[3], (Place)about[0])] = row;
            foreach (var state in sequences.AsSpan(row * States, States)) phoneOf[state] = i < phones ? i : about[1];
        }
        weights = ReadWeights(Read("sendump"), count);
        (means, scales, heights) = ReadShapes(Numbers(Read("means"), 7), Numbers(Read("variances"), 7));
        Moves = ReadMoves(Numbers(Read("transition_matrices"), 4));
    }

    /// <summary>The states of a phone between two others, or of the phone alone where those are unknown.</summary>
    public ReadOnlySpan<ushort> StatesOf(int phone, int before = -1, int after = -1, Place place = Place.Inside) =>
        sequences.AsSpan(States * (before >= 0 && between.TryGetValue(Key(phone, before, after, place), out var row) ? row : alone[phone]), States);

    static int Key(int phone, int before, int after, Place place) => ((phone << 8 | before) << 8 | after) << 8 | (int)place;

    // A text, a mark of the byte order, the sizes, the numbers and a checksum.
    static float[] Numbers(byte[] file, int sizes)
    {
        var start = file.AsSpan().IndexOf("endhdr\n"u8) + 7 + 4 + sizes * 4;
        return MemoryMarshal.Cast<byte, float>(file.AsSpan(start, file.Length - start - 4)).ToArray();
    }

    // Stored as [stream][shape][state], in steps of 1024 of a logarithm with the base 1.0001.
    static float[] ReadWeights(byte[] file, int states)
    {
        var values = Enumerable.Range(0, 256).Select(i => (float)Math.Pow(1.0001, -1024 * i)).ToArray();
        var start = file.Length - Streams * Shapes * states;
        var weights = new float[Streams * Shapes * states];
        for (var shape = 0; shape < Streams * Shapes; shape++)
            for (var state = 0; state < states; state++)
                weights[state * Streams * Shapes + shape] = values[file[start + shape * states + state]];
        return weights;
    }

    // Stored as [phone][stream][shape][number]; the other way round many shapes are measured at once.
    static (float[] Means, float[] Scales, float[] Heights) ReadShapes(float[] middles, float[] variances)
    {
        var (means, scales, heights) = (new float[middles.Length], new float[middles.Length], new float[middles.Length / Width]);
        for (var i = 0; i < middles.Length; i++)
        {
            var (shape, number) = (i / Width, i % Width);
            var to = (shape / Shapes * Width + number) * Shapes + shape % Shapes;
            var variance = Math.Max(variances[i], 1e-4f);
            (means[to], scales[to]) = (middles[i], 0.5f / variance);
            heights[shape] -= 0.5f * MathF.Log(2 * MathF.PI * variance);
        }
        return (means, scales, heights);
    }

    // Stored as counts [phone][from][to]. A state is never skipped.
    (float, float)[][] ReadMoves(float[] counts) => [.. Phones.Select((_, phone) => Enumerable.Range(0, States).Select(state =>
    {
        var row = counts.AsSpan((phone * States + state) * (States + 1), States + 1);
        var stay = row[state] / (row[state] + row[state + 1]);
        return (MathF.Log(stay), MathF.Log(1 - stay));
    }).ToArray())];
}

/// <summary>Where in its word a phone stands.</summary>
enum Place { Inside, First, Last, Only }
