/*
 * Lays the things of all questions on one cloth in a shuffled grid, and gives the part these
 * things, the questions that want them by name, and a small picture for each question.
 */
namespace Kestova.Camps;

static class ManyThings
{
    /// <summary>
    /// Things lie all over the place, and each question wants some of them:
    /// <c>("What did you wear? Find two.", "👕", [("nappy", "nappy"), ("socks", "🧦")])</c>.
    /// </summary>
    public static Node Of(FindsAll part, Place place, int columns,
        params IReadOnlyList<(string Line, Sprite Seen, (string Name, Sprite Picture)[] Things)> asked)
    {
        (string Name, Sprite Picture)[] all = [.. asked.SelectMany(a => a.Things)];
        // Rows are rounded up: 13 things in 5 columns make 3 rows, so a step is 280 by 230.
        var step = new Vector2(1400f / columns, 690f / ((all.Length + columns - 1) / columns));
        // The 16 make up for the shift up and down below, so neighbours in a column touch at most.
        var size = Math.Min(step.X, step.Y) - 16;
        // What belongs together lies far apart.
        var stride = Enumerable.Range(all.Length / 3 + 1, all.Length).First(s => Enumerable.Range(2, s - 1).All(d => s % d > 0 || all.Length % d > 0));
        Vector2[] places = [.. InRows(all.Length, columns, step.X, step.Y, 210, 48)];
        part.itemObjs = [.. all.Select((thing, i) =>
        {
            // The stride shares no divisor with the count, so no two things get the same place: 12
            // things have stride 5 and take 0, 5, 10, 3 and so on.
            var at = places[i * stride % all.Length] + new Vector2(0, i % 2 * 16 - 8);
            return Group(thing.Name, at.X, at.Y, size, size,
                new Shape { Color = Color.Clear },
                Named("img", Pic(thing.Picture, 0, 0, size)),
                Later("right", AsOne(new PopUp(), Pic(thing.Picture, 0, 0, size * .62f), Pic("⭐", size * .3f, -size * .28f, size * .36f))),
                WrongSign(size * .6f));
        })];
        part.problems = [.. asked.Select(a => Ask(a.Line, string.Join(',', a.Things.Select(t => t.Name))))];
        part.pictures = [.. asked.Select((a, i) => i == 0 ? Wanted(a.Seen) : Later(Wanted(a.Seen)))];
        return On(place, Scene(part, [Host(), Flat("cloth", 210, 48, 1460, 730, "#FFF8E6", 60), .. part.pictures, .. part.itemObjs]));

        static Node Wanted(Sprite seen) => Panel("wanted", -730, 320, 200, 170, Color.White, new Springy(), Pic(seen, 0, 0, 135));
    }
}
