using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Camps;

static class Spelling
{
    /// <summary>
    /// The words of <see cref="SpellThem"/> are spelled on the ground, before whoever does it: feet stand at about -190. "Who" grows with each letter, and then the last page happens.
    /// </summary>
    public static Node OnTheGround(this Node spelling, params IReadOnlyList<(Node Place, Node Who, Node Then)> pages)
    {
        foreach (var (stage, (place, who, then)) in spelling.Children.Where(child => child.Get<SpellPart>() is not null).Zip(pages).ToArray())
        {
            var row = stage["places"];
            // No table lies before them.
            stage.Children[row.Index - 1].Destroy();
            stage["thing"].Destroy();
            foreach (var piece in new[] { place, Named("thing", who), Later(then) }) stage.Add(piece, row.Index);
            stage.Get<SpellPart>()!.alive = then;
        }
        return spelling;
    }

    /// <summary>A place whose ground lies low enough for the letters.</summary>
    public static Node Low(Place place, Mood hour, params IEnumerable<IPiece?> with) => View(new(place, hour), 1.5f, 0, 260, with);

    /// <summary>Whoever does it, with the feet on that ground.</summary>
    public static Node Who(float x, params IEnumerable<IPiece?> does) => Group("thing", x, -165, 0, 0, does);
}
