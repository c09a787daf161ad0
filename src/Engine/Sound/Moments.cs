namespace Kestova.Engine;

/// <summary>Which second of a voice is heard when: so words wait, hurry, or hold a vowel.</summary>
sealed class Moments
{
    readonly List<(float Heard, float Spoken)> places = [];

    public float Seconds => places[^1].Heard;

    public void Add(float heard, float spoken) => places.Add((heard, spoken));

    /// <summary>The spoken second that is heard at this one.</summary>
    public float Source(float heard)
    {
        var next = places.FindIndex(place => place.Heard > heard);
        if (next <= 0) return next == 0 ? places[0].Spoken - places[0].Heard + heard : places[^1].Spoken + heard - places[^1].Heard;
        var (from, to) = (places[next - 1], places[next]);
        return from.Spoken + (to.Spoken - from.Spoken) * (heard - from.Heard) / (to.Heard - from.Heard);
    }
}
