namespace Kestova.Camps;

static class CloseUps
{
    /// <summary>A place from so near that what happens there fills the stage.</summary>
    public static Node Close(Place place, params IEnumerable<IPiece?> with) => Close(place, Mood.Day, with);

    public static Node Close(Place place, Mood hour, params IEnumerable<IPiece?> with) => View(new(place, hour), 1.45f, 0, 60, with);
}
