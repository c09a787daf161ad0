namespace Kestova.Lessons;

// Texts: are they whole, large enough, and each for itself?
public static partial class Eyes
{
    /// <summary>A line of letters on the stage that can be read.</summary>
    sealed record Line(Sight.Thing Thing, string Text, Vector2 From, Vector2 To, Vector2 Up)
    {
        public Vector2 Place(float along, float up) => Vector2.Lerp(From, To, along) + Up * up;
    }

    static IEnumerable<Flaw> ReadTexts(Sight sight)
    {
        var read = new List<Line>();
        foreach (var thing in sight.Things)
        {
            if (thing.Visual is not Label label || thing.Opacity < .5f || label.Color.A < 128) continue;
            // A digit of the score that only rolls past.
            if (thing.Node.Parent is { Name: "reel" } reel && reel.Children[^1] != thing.Node) continue;
            var flaw = default(Flaw?);
            foreach (var letters in Sight.LettersOf(label))
            {
                if (string.IsNullOrWhiteSpace(letters.Text)) continue;
                Vector2 At(float x, float y) => Vector2.Transform(letters.Corner + new Vector2(x, y), thing.ToStage);
                var line = new Line(thing, letters.Text, At(0, 0), At(letters.Extent.X, 0), At(0, letters.Extent.Y) - At(0, 0));
                var (gone, cut, by, place) = Hidden(sight, line);
                if (gone) continue;
                read.Add(line);
                var size = letters.Size * line.Up.Length() / letters.Extent.Y;
                if (cut) flaw ??= new(label.Node, $"the text \"{Short(label.Text)}\" is cut by {by}", place);
                else if (size < SmallestLetters - .5f) flaw ??= new(label.Node, $"the text \"{Short(label.Text)}\" is too small to read: {size:0} high, and {SmallestLetters} is the least");
                else if (PaperOf(line) is { } paper) flaw ??= new(label.Node, $"the text \"{Short(label.Text)}\" sticks out of {NameOf(paper)}");
            }
            if (flaw is { } found) yield return found;
        }
        foreach (var flaw in Overlaps(read)) yield return flaw;
    }

    // Can nothing of it be seen, or letters not be read? And what is to blame, and where does that stand, seen from them?
    static (bool Gone, bool Cut, string By, Vector2 Place) Hidden(Sight sight, Line line)
    {
        var (gone, cut, by, place) = (true, false, "", Vector2.Zero);
        for (var i = 0; i < line.Text.Length; i++)
        {
            if (char.IsWhiteSpace(line.Text[i])) continue;
            var (hidden, curtains) = (0, 0);
            foreach (var (x, y) in spots)
            {
                var at = line.Place((i + x) / line.Text.Length, y);
                var top = sight.At(at);
                if (at.X < 0 || at.Y < 0 || at.X >= World.Width || at.Y >= World.Height) (by, place) = ("the edge of the stage", Near(line.From));
                // Whoever writes over a number has read it.
                else if (top is not null && top.Order > line.Thing.Order && top.Node.Get<WritePen>() is null)
                {
                    (by, place) = (NameOf(top.Node), Near(line.From - top.Node.Middle));
                    if (IsMeant(top.Node)) curtains++;
                }
                else if (!line.Thing.Frame.Contains(at.X, at.Y)) (by, place) = ("its frame", Near(line.From));
                else continue;
                hidden++;
            }
            // A letter that lacks a corner can still be read, and a curtain is there to hide something.
            cut |= hidden - curtains > 1;
            gone &= hidden == spots.Length;
        }
        return (gone, cut, by, place);
    }

    // Of each letter.
    static readonly (float X, float Y)[] spots = [(.2f, .15f), (.8f, .15f), (.5f, .5f), (.2f, .85f), (.8f, .85f)];

    // The card, bubble or button on which it stands, if it doesn't stay on it.
    static Node? PaperOf(Line line)
    {
        var middle = line.Place(.5f, .5f);
        for (var node = line.Thing.Node; node is not null; node = node.Parent)
        {
            if (node.Get<Shape>() is not { Enabled: true } shape || shape.Color.A < 128 && shape.Border <= 0) continue;
            if (!node.Holds(node.FromWorld(middle))) continue;
            foreach (var (along, up) in new[] { (0f, 0f), (0, 1), (1, 0), (1, 1) })
                if (!node.Holds(node.FromWorld(line.Place(along, up)))) return node;
            return null;
        }
        return null;
    }

    static IEnumerable<Flaw> Overlaps(List<Line> lines)
    {
        for (var i = 0; i < lines.Count; i++)
            for (var j = i + 1; j < lines.Count; j++)
            {
                var (one, two) = (lines[i], lines[j]);
                if (one.Thing != two.Thing && Cross(one, two))
                    yield return new(two.Thing.Node, $"the texts \"{Short(one.Text)}\" and \"{Short(two.Text)}\" lie over each other", Near(one.From - two.From));
            }
    }

    // A line is narrow, so some of its letters are in the other one when they cross.
    static bool Cross(Line one, Line two)
    {
        if (Vector2.Distance(one.Place(.5f, .5f), two.Place(.5f, .5f)) > (one.To - one.From).Length() / 2 + (two.To - two.From).Length() / 2 + one.Up.Length() + two.Up.Length()) return false;
        return Within(one, two) || Within(two, one);
    }

    static bool Within(Line one, Line other)
    {
        var (along, up) = (other.To - other.From, other.Up);
        for (var i = 0; i < one.Text.Length; i++)
            foreach (var height in (ReadOnlySpan<float>)[.1f, .9f])
            {
                var at = one.Place((i + .5f) / one.Text.Length, height) - other.From;
                if (Vector2.Dot(at, along) / along.LengthSquared() is > 0 and < 1 && Vector2.Dot(at, up) / up.LengthSquared() is > 0 and < 1) return true;
            }
        return false;
    }
}
