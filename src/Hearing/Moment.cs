using System.Numerics;

namespace Kestova.Hearing;

partial class AcousticModel
{
    /// <summary>A hundredth of a second: how likely each state sounds like it, as a logarithm.</summary>
    public sealed class Moment
    {
        // One odd moment, such as a click, must not outweigh a whole word.
        const float Worst = 14;

        readonly AcousticModel model;
        readonly float[] near, tops, known;
        readonly float least = float.NegativeInfinity;

        public Moment(AcousticModel model, float[] feature)
        {
            this.model = model;
            near = new float[model.heights.Length];
            tops = new float[near.Length / Shapes];
            known = new float[model.phoneOf.Length];
            Array.Fill(known, float.NaN);
            for (var book = 0; book < tops.Length; book++) tops[book] = Measure(book, feature.AsSpan(book % Streams * Width, Width));
            for (var state = 0; state < model.singleStates; state++) least = Math.Max(least, Mix(state) - Worst);
        }

        public float this[int state] => float.IsNaN(known[state]) ? known[state] = Math.Max(Mix(state), least) : known[state];

        /// <summary>How near the numbers are to each shape of a stream, measured by the nearest one.</summary>
        float Measure(int book, ReadOnlySpan<float> numbers)
        {
            var shapes = near.AsSpan(book * Shapes, Shapes);
            model.heights.AsSpan(book * Shapes, Shapes).CopyTo(shapes);
            for (var number = 0; number < Width; number++)
            {
                var row = (book * Width + number) * Shapes;
                for (var i = 0; i < Shapes; i += Vector<float>.Count)
                {
                    var off = new Vector<float>(numbers[number]) - new Vector<float>(model.means, row + i);
                    (new Vector<float>(shapes[i..]) - off * off * new Vector<float>(model.scales, row + i)).CopyTo(shapes[i..]);
                }
            }
            var top = float.NegativeInfinity;
            foreach (var shape in shapes) top = Math.Max(top, shape);
            foreach (ref var shape in shapes) shape = shape < top - Worst ? 0 : MathF.Exp(shape - top);
            return top;
        }

        float Mix(int state)
        {
            var (sum, book) = (0f, model.phoneOf[state] * Streams);
            for (var stream = 0; stream < Streams; stream++)
            {
                var (shape, weight, sums) = ((book + stream) * Shapes, (state * Streams + stream) * Shapes, Vector<float>.Zero);
                for (var i = 0; i < Shapes; i += Vector<float>.Count) sums += new Vector<float>(near, shape + i) * new Vector<float>(model.weights, weight + i);
                sum += tops[book + stream] + MathF.Log(Math.Max(Vector.Sum(sums), 1e-20f));
            }
            return sum;
        }
    }
}
