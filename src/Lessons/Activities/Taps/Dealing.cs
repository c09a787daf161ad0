namespace Kestova.Lessons;

/// <summary>Deals the places of answers anew for each question, so that nobody finds the right one by its place or its size.</summary>
static class Dealing
{
    /// <summary>So much of one thing may hide of another.</summary>
    const float Some = .05f;

    /// <summary>What covers more of an answer belongs to it.</summary>
    const float Belongs = .12f;

    const float Smallest = .65f, Largest = 1.4f;

    /// <summary>Half as large as a small finger wants it.</summary>
    const float Enough = 150;

    /// <summary>How far a row of answers may reach, how wide each of them is at most, up to where somebody stands in their way, what is tall enough not to be hidden (wider things are landscape), and how high above the ground it still stands there.</summary>
    const float Edge = 930, Wide = 420, Low = -100, Tall = 150, Stands = Kit.Feet + 100;

    /// <summary>Something grows at the left of a closing quiz.</summary>
    const float Grown = -540;

    /// <summary>After so many questions each side has had its turn.</summary>
    const int Rarest = 4;

    /// <summary>One mistake is forgiven, so who doesn't listen begins somewhere and takes the next one then.</summary>
    const int Tries = 2;

    /// <summary>From the middle, from the left, from the right.</summary>
    static readonly Func<Spot, float>[] Habits = [spot => MathF.Abs(spot.Place.Middle.X), spot => spot.Place.Middle.X, spot => -spot.Place.Middle.X];

    internal static Node Arrange(Node scene)
    {
        var (dealt, found) = (new List<int>(), Habits.ToDictionary(habit => habit, _ => 0));
        var from = scene.Get<QuizPart>()?.partType == Part.Type.quiz ? Grown : -Edge;
        foreach (var page in scene.AllBelow<ElsewhereUntilFound>().ToArray()) Deal(page, from, dealt, found);
        return scene;
    }

    static void Deal(ElsewhereUntilFound page, float from, List<int> dealt, Dictionary<Func<Spot, float>, int> found)
    {
        var stage = page.Node;
        Spot[] spots = [.. page.answers.Select(answer => new Spot(answer, stage))];
        var chosen = Layouts(spots, Around(stage, spots), from).MinBy(Cost) ?? spots;
        dealt.Add(SideOf(chosen));
        foreach (var habit in Habits.Where(habit => IsFoundBy(habit, chosen))) found[habit]++;
        page.homes = [.. spots.Select(s => s.Answer.Position)];
        foreach (var spot in chosen) spot.Wait();

        float Cost(Spot[] layout)
        {
            var side = SideOf(layout);
            // Three times the same is a habit, and so is a side where it never is.
            var isDue = dealt.Count >= Rarest && !dealt.TakeLast(Rarest).Contains(side);
            return (dealt is [.., var last, var latest] && last == side && latest == side ? 1000 : 0) - (isDue ? 500 : 0)
                + Habits.Sum(habit => IsFoundBy(habit, layout) ? MathF.Pow(2, found[habit]) : 0) + Chance(dealt.Count, layout);
        }

        int SideOf(Spot[] layout)
        {
            Spot[] row = [.. layout.OrderBy(s => s.Place.Middle.X)];
            return row[0].Answer == page.right ? -1 : row[^1].Answer == page.right ? 1 : 0;
        }

        bool IsFoundBy(Func<Spot, float> habit, Spot[] layout) => layout.OrderBy(habit).Take(Math.Min(Tries, layout.Length - 1)).Any(s => s.Answer == page.right);
    }

    // Always the same for a part.
    static float Chance(int question, Spot[] layout)
    {
        var (camp, lesson, part) = Lesson.Number;
        return new[] { camp, lesson, part, question }.Concat(layout.Select(s => (int)s.Place.Middle.X)).Aggregate(17, (mixed, number) => (mixed * 31 + number + 2000) * 97 % 1_000_003) % 997 / 2000f;
    }

    static IEnumerable<Spot[]> Layouts(Spot[] spots, Piece[] around, float from)
    {
        if (Array.Exists(spots, spot => spot.Answer.Get<Joins>() is not null)) return BesideEachOther(spots, around, from);
        Spot[] free = [.. spots.Where(spot => spot.Answer.Get<HasItsPlace>() is null && !around.Any(piece => piece.Carries(spot) || piece.Blocks(spot) && Hides(spot.Seen, piece.Seen) > Belongs))];
        if (free.Length == 0) return [];
        var size = MathF.Exp(spots.Average(s => MathF.Log(SizeOf(s.Place))));
        // Where there is no room for answers of one size, they differ a little.
        return new[] { 1, .5f, 0 }.Select(share => Orders([.. free.Select(s => s.Towards(size, share))])
            .Select(order => new[] { InTheirPlaces(order), SideBySide(order) }.Select(Whole).FirstOrDefault(Fits)).OfType<Spot[]>().ToArray()).MaxBy(layouts => Math.Min(free.Length, layouts.Length))!;

        Spot[] Whole(Spot[] moved) => [.. spots.Select(spot => Array.Find(moved, m => m.Answer == spot.Answer) ?? spot)];

        Spot[] InTheirPlaces(Spot[] order) => [.. order.Zip(free.Select(s => s.Place.Middle.X).Order(), (spot, x) => spot.At(x))];

        // As far apart as there is room.
        Spot[] SideBySide(Spot[] order)
        {
            var (left, right) = (free.Min(s => s.Seen.Middle.X - s.Seen.Half.X), free.Max(s => s.Seen.Middle.X + s.Seen.Half.X));
            var gap = (right - left - order.Sum(s => 2 * s.Seen.Half.X)) / Math.Max(1, order.Length - 1);
            return [.. order.Select((spot, i) => spot.At(left + order[..i].Sum(s => 2 * s.Seen.Half.X + gap) + spot.Seen.Half.X + spot.Place.Middle.X - spot.Seen.Middle.X))];
        }

        bool Fits(Spot[] layout) => layout.Index().All(now =>
        {
            var (i, spot) = now;
            return Outside(spot.Seen) <= Outside(spots[i].Seen) + Some
                && around.All(piece => !piece.Blocks(spot) || Hides(spot.Seen, piece.Seen) <= Math.Max(Some, Hides(spots[i].Seen, piece.Seen)))
                && layout[..i].Index().All(other => Hides(spot.Whole, other.Item.Whole) <= Math.Max(Some, Hides(spots[i].Whole, spots[other.Index].Whole)));
        });
    }

    // Where nobody else stands, and as large as there is room for all.
    static IEnumerable<Spot[]> BesideEachOther(Spot[] spots, Piece[] around, float first)
    {
        List<(float Left, float Right)> gaps = [];
        var free = first;
        foreach (var (from, to) in around.Where(piece => (!piece.IsBehind || piece.Seen.Half is { X: < Tall * 2, Y: > Tall } && Foot(piece.Seen) < Stands) && Foot(piece.Seen) < Low && piece.Seen.Middle.Y + piece.Seen.Half.Y > Kit.Feet + 120)
            .Select(piece => (piece.Seen.Middle.X - piece.Seen.Half.X, piece.Seen.Middle.X + piece.Seen.Half.X)).Append((Edge, Edge)).OrderBy(piece => piece.Item1))
        {
            if (from > free) gaps.Add((free, from));
            free = Math.Max(free, to + 20);
        }
        if (gaps.Count == 0) gaps.Add((first, Edge));
        var counts = new int[gaps.Count];
        float Step(int gap) => (gaps[gap].Right - gaps[gap].Left) / counts[gap];
        for (var i = 0; i < spots.Length; i++) counts[Enumerable.Range(0, gaps.Count).MaxBy(gap => (gaps[gap].Right - gaps[gap].Left) / (counts[gap] + 1))]++;
        int[] used = [.. Enumerable.Range(0, gaps.Count).Where(gap => counts[gap] > 0)];
        var size = Math.Min(Wide, used.Min(Step) * 1.06f);
        float[] places = [.. used.SelectMany(gap => Enumerable.Range(0, counts[gap]).Select(i => gaps[gap].Left + Step(gap) * (i + .5f)))];
        return Orders([.. spots.Select(spot => spot.Within(size).OnTheGround())]).Select(order => order.Select((spot, i) => spot.At(places[i])).ToArray());
    }

    static IEnumerable<Spot[]> Orders(Spot[] spots) =>
        spots.Length < 2 ? [spots] : spots.SelectMany((first, i) => Orders([.. spots[..i], .. spots[(i + 1)..]]).Select(rest => (Spot[])[first, .. rest]));

    static float SizeOf(Area area) => Math.Max(1, 4 * area.Half.X * area.Half.Y);

    static float Hides(Area one, Area other) => one.Common(other) / Math.Min(SizeOf(one), SizeOf(other));

    static float Outside(Area area) => 1 - area.Common(new(default, new(930, 540))) / SizeOf(area);

    // All that stands on a page beside its answers, and what the player lays over it.
    static Piece[] Around(Node stage, Spot[] spots)
    {
        var first = spots.Min(s => s.Answer.Index);
        Piece[] all = [.. stage.Children.Where(c => !Array.Exists(spots, s => s.Answer == c))
            .SelectMany(piece => Seen(stage, piece).Select(area => new Piece(area, piece.Index < first && piece.Below<Actor>() is null)))];
        return [.. all.Where(piece => !IsGround(piece.Seen)), .. Outlook.Labels[..2].Select(label => new Piece(label, false))];

        // A table, a river or a street under all of them is everybody's.
        bool IsGround(Area area) => area.Half.X > 700 || spots.All(s => MathF.Abs(s.Place.Middle.X - area.Middle.X) < area.Half.X);
    }

    static IEnumerable<Area> Seen(Node stage, Node piece)
    {
        if (!piece.Active) return [];
        var area = Area.Of(stage, piece);
        if (piece.Get<Mask>() is not null) return [area];
        // Pictures have clear margins, and friends are slimmer than their boxes.
        return [.. piece.All<Visual>().Where(v => v is not (Backdrop or Shape { Color.A: < 100 })).Select(v => area with { Half = area.Half * (v is Actor ? new Vector2(.85f, .95f) : new(v is Picture ? .85f : 1)) }),
            .. piece.Children.SelectMany(child => Seen(stage, child))];
    }

    /// <param name="IsBehind">Others may stand before it.</param>
    readonly record struct Piece(Area Seen, bool IsBehind)
    {
        const float Nearly = 25, OnTop = 45;

        public bool Carries(Spot spot) => MathF.Abs(Seen.Middle.Y + Seen.Half.Y - Foot(spot.Seen)) < OnTop && MathF.Abs(spot.Seen.Middle.X - Seen.Middle.X) < Seen.Half.X;

        // What stands before it has its feet further down; what stands on it hasn't, and a door belongs to its house.
        public bool Blocks(Spot spot) => !IsBehind || Foot(spot.Seen) > Foot(Seen) + Nearly || spot.Seen.Common(Seen) > .9f * SizeOf(spot.Seen);
    }

    static float Foot(Area area) => area.Middle.Y - area.Half.Y;

    /// <summary>An answer, the field in which it waits, and what is seen of it there.</summary>
    sealed record Spot(Node Answer, Area Place, Area Seen, float Larger = 1)
    {
        public Spot(Node answer, Node stage) : this(answer, Area.Of(stage, answer), Dealing.Seen(stage, answer).DefaultIfEmpty(Area.Of(stage, answer)).Aggregate(Area.Around)) { }

        public Area Whole => Area.Around(Place, Seen);

        // The light of a fire falls far below it.
        float Standing => Math.Max(Foot(Seen), Foot(Place));

        public Spot At(float x)
        {
            var by = new Vector2(x - Place.Middle.X, 0);
            return this with { Place = Place with { Middle = Place.Middle + by }, Seen = Seen with { Middle = Seen.Middle + by } };
        }

        public Spot Towards(float size, float share)
        {
            if (Answer.Child("waits") is null) return this;
            var smallest = Math.Min(1, Math.Max(Smallest, Enough / Math.Max(Seen.Half.X, Seen.Half.Y)));
            return Sized(MathF.Pow(Math.Clamp(MathF.Sqrt(size / SizeOf(Place)), smallest, Largest), share));
        }

        public Spot Within(float size) => Sized(Math.Min(size / MathF.Sqrt(SizeOf(Place)), size * 1.1f / (2 * Place.Half.X)));

        public Spot OnTheGround() => Standing is > Stands and < Low && Answer.Child("waits") is not null ? Up(Kit.Feet + 10 - Standing) : this;

        Spot Up(float by) => this with { Place = Place with { Middle = Place.Middle + new Vector2(0, by) }, Seen = Seen with { Middle = Seen.Middle + new Vector2(0, by) } };

        // Its feet stay where they are.
        Spot Sized(float larger)
        {
            var foot = new Vector2(Place.Middle.X, Standing);
            Area Around(Area area) => new(foot + (area.Middle - foot) * larger, area.Half * larger);
            return new(Answer, Around(Place), Around(Seen), larger);
        }

        public void Wait()
        {
            Answer.Position = Place.Middle;
            Answer.Size *= Larger;
            if (Answer.Child("waits") is { } waits) (waits.Position, waits.Zoom) = (waits.Position * Larger, Larger);
        }
    }
}
