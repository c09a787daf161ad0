/*
 * Computes each sample from the input, the two inputs before it and the two outputs before it.
 * Peak, Shelf and HighPass turn a tone and a sample rate into factors by way of Shape, and Next
 * applies them. The earlier samples live in the object, so one filter serves one signal, fed in
 * order.
 */
namespace Kestova.Engine;

/// <summary>Makes some tones louder or softer than others, one sample after the other.</summary>
sealed class Filter
{
    readonly float in0, in1, in2, out1, out2;
    float input1, input2, output1, output2;

    Filter(double b0, double b1, double b2, double a0, double a1, double a2) =>
        (in0, in1, in2, out1, out2) = ((float)(b0 / a0), (float)(b1 / a0), (float)(b2 / a0), (float)(a1 / a0), (float)(a2 / a0));

    /// <summary>Lifts what lies around a tone by so many decibels.</summary>
    public static Filter Peak(float hertz, float decibels, int rate)
    {
        var (lift, middle, width) = Shape(hertz, decibels, 1, rate);
        return new(1 + width * lift, -2 * middle, 1 - width * lift, 1 + width / lift, -2 * middle, 1 - width / lift);
    }

    /// <summary>Lifts what lies above a tone.</summary>
    public static Filter Shelf(float hertz, float decibels, int rate)
    {
        var (lift, middle, width) = Shape(hertz, decibels, .707, rate);
        var (more, less, edge) = (lift + 1, lift - 1, 2 * Math.Sqrt(lift) * width);
        return new(lift * (more + less * middle + edge), -2 * lift * (less + more * middle), lift * (more + less * middle - edge),
            more - less * middle + edge, 2 * (less - more * middle), more - less * middle - edge);
    }

    /// <summary>Lets through what lies above a tone.</summary>
    public static Filter HighPass(float hertz, int rate)
    {
        // The three input factors add up to 0, so a constant input fades to nothing.
        var (_, middle, width) = Shape(hertz, 0, .5, rate);
        return new((1 + middle) / 2, -1 - middle, (1 + middle) / 2, 1 + width, -2 * middle, 1 - width);
    }

    /// <summary>
    /// Lift is the square root of the gain, hence 40 and not 20: for 6 decibels it is 1.41, and
    /// Peak reaches 1.41 * 1.41 = 2 at its tone. Hertz must lie between 0 and half the rate, where
    /// the sine is positive, or the feedback in Next grows instead of fading.
    /// </summary>
    static (double Lift, double Middle, double Width) Shape(float hertz, float decibels, double sharpness, int rate) =>
        (Math.Pow(10, decibels / 40), Math.Cos(Math.Tau * hertz / rate), Math.Sin(Math.Tau * hertz / rate) / 2 / sharpness);

    public float Next(float input)
    {
        var output = in0 * input + in1 * input1 + in2 * input2 - out1 * output1 - out2 * output2;
        (input2, input1, output2, output1) = (input1, input, output1, output);
        return output;
    }
}
