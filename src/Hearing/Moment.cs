using System.Numerics;

namespace Kestova.Hearing;

partial class AcousticModel
{
    /// <summary>
    /// A hundredth of a second: how likely each state sounds like it, as a logarithm. It takes 85 KB, so one of them hears a whole recording, moment by moment.
    /// </summary>
    public sealed class Moment(AcousticModel model)
    {
        // One odd moment, such as a click, must not outweigh a whole word.
        const float Worst = 14;

        readonly float[] near = new float[model.heights.Length], tops = new float[model.heights.Length / Shapes], known = new float[model.phoneOf.Length];
        float least;

        /// <param name="isStill">Nobody speaks now.</param>
        public void Hear(float[] feature, bool isStill)
        {
            Array.Fill(known, float.NaN);
            for (var book = 0; book < tops.Length; book++) tops[book] = Measure(book, feature.AsSpan(book % Streams * Width, Width));
            least = float.NegativeInfinity;
            for (var state = 0; state < model.singleStates; state++) least = Math.Max(least, Mix(state) - Worst);
            // The model knows silence from other rooms only, and would take this one for anything else.
            if (isStill)
                foreach (var state in model.StatesOf(model.Silence)) known[state] = least + Worst;
        }

        public float this[int state] => float.IsNaN(known[state]) ? known[state] = Math.Max(Mix(state), least) : known[state];

        /// <summary>How near the numbers are to each shape of a stream, measured by the nearest one.</summary>
        float Measure(int book, ReadOnlySpan<float> numbers)
        {
            var shapes = near.AsSpan(book * Shapes, Shapes);
            var highest = new Vector<float>(float.NegativeInfinity);
            for (var i = 0; i < Shapes; i += Vector<float>.Count)
            {
                var height = new Vector<float>(model.heights, book * Shapes + i);
                for (int number = 0, at = book * Width * Shapes + i; number < Width; number++, at += Shapes)
                {
                    var off = new Vector<float>(numbers[number]) - new Vector<float>(model.means, at);
                    height -= off * off * new Vector<float>(model.scales, at);
                }
                height.CopyTo(shapes[i..]);
                highest = Vector.Max(highest, height);
            }
            var top = float.NegativeInfinity;
            for (var i = 0; i < Vector<float>.Count; i++) top = Math.Max(top, highest[i]);
            for (var i = 0; i < Shapes; i += Vector<float>.Count) Vector.Exp(new Vector<float>(shapes[i..]) - new Vector<float>(top)).CopyTo(shapes[i..]);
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
