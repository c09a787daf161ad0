namespace Kestova.Camps;

static class OldPhoto
{
    public static OneColour Brown => new() { Color = "#B58A58" };

    /// <summary>Colours come into the old photos that are seen there.</summary>
    public static void Colour(this Node there)
    {
        foreach (var photo in there.AllBelow<OneColour>(hidden: false)) photo.Node.FadeTo(0, .6f);
    }
}
