namespace Kestova.Lessons;

/// <summary>Deals the places of answers anew for each question, so that nobody finds the right one by its place or its size.</summary>
static class Dealing
{
    static readonly Area Stage = new(default, new(930, 540));

    /// <summary>So much of one thing may hide of another.</summary>
    const float Some = .05f;

    /// <summary>What covers more of an answer belongs to it.</summary>
    const float Belongs = .12f;

    const float Smallest = .65f, Largest = 1.4f;

    /// <summary>Half as large as a child wants it.</summary>
    const float Enough = 112;

    /// <summary>How wide each answer in a row is at most and at least.</summary>
    const float Wide = 460, Narrow = 230;

    /// <summary>Up to where somebody stands in their way, what is tall enough not to be hidden (wider things are landscape), and how high above the ground it still stands there.</summary>
    const float Low = -100, Tall = 150, Stands = Kit.Feet + 100;

    /// <summary>What is half as broad as this is landscape.</summary>
    const float Broad = 700;

    /// <summary>Of ten answers a habit may find so many: they bring no prize.</summary>
    const float Bearable = 6;

    /// <summary>So far apart are the places that are tried.</summary>
    const float Step = 10;

    /// <summary>So often a part is dealt anew, and each time so often page by page in view of the others.</summary>
    const int Deals = 12, Rounds = 4;

    /// <summary>So many answers are tried in every order.</summary>
    const int Few = 4;

    internal static Node Arrange(Node scene)
    {
        if (Lesson.IsClosing) FindPages(scene);
        if (scene.Below<ElsewhereUntilFound>() is null) return scene;
        var forgiven = Math.Max(1, scene.Get<QuizPart>()?.wrongMaxCount ?? 1);
        Piece[] grown = [.. Grown(scene)];
        // Always the same for a part.
        var (camp, lesson, part) = Lesson.Number;
        var dice = new Random((camp * 100 + lesson) * 10 + part);
        Hand[][] hands = [.. scene.AllBelow<ElsewhereUntilFound>().Select(page => Hands(page, grown, forgiven, dice).ToArray())];
        var chance = new Chance(hands);
        foreach (var hand in Enumerable.Range(0, Deals).Select(_ => Deal(hands, chance, dice)).MinBy(chance.Ease)!) hand.Deal();
        return scene;
    }

    // Scripts of a lesson's own have pages with answers, too.
    static void FindPages(Node scene)
    {
        if (scene.Get<QuizPart>() is not { } quiz || scene.Below<ElsewhereUntilFound>() is not null) return;
        var begins = quiz.questionNum;
        foreach (var turning in scene.AllBelow<TurnsWithQuestions>().Where(t => t.Each == 1).ToArray())
            foreach (var (i, page) in turning.Node.Children.Index())
            {
                quiz.questionNum = turning.First + i;
                Node[] answers = [.. quiz.Choices.Where(choice => choice.Parent == page)];
                var compares = quiz.problems.ElementAtOrDefault(quiz.questionNum) is { _questionText: { } line } && Kit.ComparesThem().IsMatch(line);
                if (answers.Length > 0 && !compares && answers.Where(quiz.IsAnswer).ToArray() is [var right]) page.Add(new ElsewhereUntilFound { right = right, answers = answers });
            }
        quiz.questionNum = begins;
    }

    static Hand[] Deal(Hand[][] hands, Chance chance, Random dice)
    {
        Hand[] dealt = [.. hands.Select(choice => choice[dice.Next(choice.Length)])];
        for (var round = 0; round < Rounds; round++)
            foreach (var (question, choice) in hands.Index())
                dealt[question] = choice.MinBy(hand =>
                {
                    dealt[question] = hand;
                    return chance.Ease(dealt);
                })!;
        return dealt;
    }

    // All ways to deal a page that differ for those who don't listen. The others on it have another order each time.
    static IEnumerable<Hand> Hands(ElsewhereUntilFound page, Piece[] grown, int forgiven, Random dice)
    {
        List<Spot> spots = [.. page.answers.Select(answer => new Spot(answer, page.Node))];
        Piece[] around = [.. Around(page.Node, spots), .. grown];
        Spot[][] layouts;
        // Who finds no room stays away.
        while ((layouts = [.. Layouts([.. spots], around)]).Length == 0 && spots.FindLast(spot => spot.Joins) is { } last)
        {
            last.Answer.Hide();
            spots.Remove(last);
        }
        dice.Shuffle(layouts);
        return layouts.DefaultIfEmpty([.. spots]).Select(layout => new Hand(page, layout, forgiven)).DistinctBy(hand => $"{hand.Side} {string.Join(' ', hand.FoundBy)}");
    }

    /// <summary>What somebody finds who doesn't listen.</summary>
    sealed class Chance
    {
        // From the left: how often the right answer would be first, between others, and last.
        readonly float[] sides = new float[3];
        readonly float bearable = Bearable;

        public Chance(Hand[][] hands)
        {
            foreach (var answers in hands.Select(choice => choice[0].Answers))
            {
                sides[0] += 1f / answers;
                sides[1] += 1 - 2f / answers;
                sides[2] += 1f / answers;
            }
            // Where there is no prize, a habit may find as many as chance does with two tries.
            if (!Lesson.IsClosing) bearable = 20 * sides[0] / hands.Length;
        }

        /// <summary>How well does one fare without listening?</summary>
        public float Ease(Hand[] dealt)
        {
            var ease = 0f;
            foreach (var habit in Guessing.Habits) ease += 10 * MathF.Pow(Math.Max(0, 10f * dealt.Count(hand => hand.FoundBy.Contains(habit)) / dealt.Length - bearable), 2);
            for (var side = 0; side < sides.Length; side++) ease += 2 * MathF.Abs(dealt.Count(hand => hand.Side == side) - sides[side]);
            // Three times the same is a habit.
            for (var i = 2; i < dealt.Length; i++)
                if (dealt[i].Side == dealt[i - 1].Side && dealt[i].Side == dealt[i - 2].Side) ease += 3;
            // Of four places, so is one half of the row.
            for (var i = 3; i < dealt.Length; i++)
                if (dealt[i].Half != 0 && dealt[i].Half == dealt[i - 1].Half && dealt[i].Half == dealt[i - 2].Half && dealt[i].Half == dealt[i - 3].Half) ease += 3;
            // So is always the next place, or always the one before it.
            for (var i = 3; i < dealt.Length; i++)
            {
                int Step(int to) => (dealt[to].Side - dealt[to - 1].Side + 3) % 3;
                if (Step(i) == Step(i - 1) && Step(i) == Step(i - 2)) ease += 3;
            }
            // And to and fro between two.
            for (var i = 3; i < dealt.Length; i++)
                if (dealt[i].Side == dealt[i - 2].Side && dealt[i - 1].Side == dealt[i - 3].Side) ease += 3;
            // From one side to the other, too.
            var (right, left) = (0, 0);
            for (var i = 1; i < dealt.Length; i++)
                if (dealt[i].Side > dealt[i - 1].Side) right++;
                else if (dealt[i].Side < dealt[i - 1].Side) left++;
            if (dealt.Length > 3 && (right == 0 || left == 0)) ease += 3;
            return ease;
        }
    }

    /// <summary>One way to deal a page.</summary>
    sealed class Hand(ElsewhereUntilFound page, Spot[] layout, int forgiven)
    {
        public int Answers { get; } = Math.Max(2, layout.Length);

        /// <summary>Is the right one the first from the left (0), between others, or the last (2)?</summary>
        public int Side { get; } = Before(page, layout) is var before && before == 0 ? 0 : before < layout.Length - 1 ? 1 : 2;

        /// <summary>Is it among the left ones (-1) or among the right ones (1)?</summary>
        public int Half { get; } = Math.Sign(2 * Before(page, layout) + 1 - layout.Length);

        static int Before(ElsewhereUntilFound page, Spot[] layout) => layout.OrderBy(s => MathF.Round(s.Place.Middle.X)).ThenBy(s => -s.Place.Middle.Y).TakeWhile(s => s.Answer != page.right).Count();

        public Habit[] FoundBy { get; } = [.. Guessing.Habits.Where(habit => habit.Finds(layout.Select(s => (s.Place, s.Answer == page.right)), forgiven))];

        public void Deal()
        {
            (page.answers, page.homes) = ([.. layout.Select(s => s.Answer)], [.. layout.Select(s => s.Joins || s.IsCard ? s.Place.Middle : s.Answer.Position)]);
            foreach (var spot in layout) spot.Wait();
        }
    }

    static IEnumerable<Spot[]> Layouts(Spot[] spots, Piece[] pieces)
    {
        if (spots.Any(spot => spot.Joins)) return BesideEachOther(spots, pieces);
        if (spots.Any(spot => spot.IsClear)) return [];
        Piece[] around = [.. pieces.Where(piece => !piece.IsGround(spots))];
        // Whoever stands on a table can change places with others on tables.
        var (belongings, free) = spots.Where(spot => spot.Answer.Get<HasItsPlace>() is null && !spots.Any(spot.IsPartOf) && !spots.Any(other => other.IsPartOf(spot)))
            .Select(spot => new { Spot = spot, Has = around.Where(piece => piece.BelongsTo(spot, spots)).ToArray() })
            .GroupBy(s => string.Join(' ', s.Has.Select(piece => piece.SeenFrom(s.Spot)).Order(StringComparer.Ordinal)))
            .Select(alike => Tuple.Create(alike.SelectMany(s => s.Has).ToHashSet(), alike.Select(s => s.Spot).ToArray())).MaxBy(alike => alike.Item2.Length) ?? new([], []);
        if (free.Length < 2) return [];
        Spot[] staying = [.. spots.Where(spot => !free.Any(f => f.Answer == spot.Answer))];
        // Nothing is worse than it was.
        var outside = Math.Max(Some, spots.Max(s => Outside(s.Seen)));
        var strange = around.Where(piece => !belongings.Contains(piece)).Select(piece => new { Piece = piece, Hides = Math.Max(Some, spots.Max(s => Hides(s.Seen, piece.Seen))) }).ToArray();
        var rooms = new Dictionary<(Node, float, Vector2), bool>();
        var size = MathF.Exp(spots.Average(s => MathF.Log(SizeOf(s.Place))));
        // Where there is no room for answers of one size, they are smaller, or differ a little.
        Spot[][] best = [];
        foreach (var (larger, share) in new[] { (1, 1), (.85f, 1), (.7f, 1), (.5f, 1), (1, .5f), (1f, 0f) })
        {
            Spot[][] found = [.. Orders([.. free.Select(s => s.Towards(size * larger, share))])
                .Select(order => Whole(InTheirPlaces(order)) is var inPlace && Fits(inPlace) ? inPlace : SideBySide(order) is { } row && Whole(row) is var inRow && Fits(inRow) ? inRow : null).OfType<Spot[]>()];
            if (found.Length >= free.Length) return found;
            if (found.Length > best.Length) best = found;
        }
        return best;

        Spot[] Whole(Spot[] moved) => [.. spots.Select(spot => Array.Find(moved, m => m.Answer == spot.Answer) ?? spot)];

        // Cards that lie one below the other change places, too.
        Spot[] InTheirPlaces(Spot[] order) => free.All(s => s.IsCard && MathF.Abs(s.Place.Middle.X - free[0].Place.Middle.X) < Step)
            ? [.. order.Zip(free.Select(s => Foot(s.Seen)).OrderDescending(), (spot, foot) => spot.On(foot))]
            : [.. order.Zip(free.Select(s => s.Place.Middle.X).Order(), (spot, x) => spot.At(x))];

        // Each as near to its place as there is room.
        Spot[]? SideBySide(Spot[] order)
        {
            if (belongings.Count > 0) return null;
            var (left, right) = (free.Min(s => s.Whole.Left), free.Max(s => s.Whole.Right));
            // Further to the right they leave no room for the next ones.
            var last = new float[order.Length];
            for (var i = order.Length - 1; i >= 0; i--)
            {
                if (Free(order[i], left, right).Cast<float?>().LastOrDefault() is not { } x) return null;
                (last[i], right) = (x, order[i].At(x).Whole.Left);
            }
            foreach (var (i, wish) in free.Select(s => s.Place.Middle.X).Order().Index())
            {
                order[i] = order[i].At(Free(order[i], left, float.MaxValue).TakeWhile(x => x <= last[i]).MinBy(x => MathF.Abs(x - wish)));
                left = order[i].Whole.Right;
            }
            return order;
        }

        IEnumerable<float> Free(Spot spot, float left, float right)
        {
            for (var x = MathF.Ceiling((left + spot.Place.Middle.X - spot.Whole.Left) / Step) * Step; spot.At(x).Whole.Right <= Math.Min(right, World.Width); x += Step)
                if (HasRoom(spot.At(x))) yield return x;
        }

        // The same places come again with each order.
        bool HasRoom(Spot spot)
        {
            var at = (spot.Answer, spot.Larger, spot.Place.Middle);
            return rooms.TryGetValue(at, out var room) ? room : rooms[at] = IsFree(spot);
        }

        bool IsFree(Spot spot) => Outside(spot.Seen) <= outside && staying.All(s => s.Answer == spot.Answer || Hides(spot.Whole, s.Whole) <= Some)
            && strange.All(other => !other.Piece.Blocks(spot) || Hides(spot.Seen, other.Piece.Seen) <= other.Hides);

        bool Fits(Spot[] layout) => layout.Index().All(now => HasRoom(now.Item)
            && layout[..now.Index].Index().All(other => Hides(now.Item.Whole, other.Item.Whole) <= Math.Max(Some, Hides(spots[now.Index].Whole, spots[other.Index].Whole))));
    }

    // Where nobody else stands, and as large as there is room for all.
    static IEnumerable<Spot[]> BesideEachOther(Spot[] spots, Piece[] around)
    {
        List<(float Left, float Right)> gaps = [];
        var free = Stage.Left;
        foreach (var (from, to) in around.Where(piece => (!piece.IsBehind || piece.Seen.Half is { X: < Tall * 2, Y: > Tall } && Foot(piece.Seen) < Stands) && !piece.IsGround(spots) && Foot(piece.Seen) < Low && piece.Seen.Middle.Y + piece.Seen.Half.Y > Kit.Feet + 120)
            .Select(piece => (piece.Seen.Left, piece.Seen.Right)).Append((Stage.Right, Stage.Right)).OrderBy(piece => piece.Item1))
        {
            if (from > free) gaps.Add((free, from));
            free = Math.Max(free, to + 20);
        }
        if (gaps.Count == 0) return [];
        var counts = new int[gaps.Count];
        float Share(int gap) => (gaps[gap].Right - gaps[gap].Left) / counts[gap];
        for (var i = 0; i < spots.Length; i++) counts[Enumerable.Range(0, gaps.Count).MaxBy(gap => (gaps[gap].Right - gaps[gap].Left) / (counts[gap] + 1))]++;
        int[] used = [.. Enumerable.Range(0, gaps.Count).Where(gap => counts[gap] > 0)];
        var room = used.Min(Share);
        float[] places = [.. used.SelectMany(gap => Enumerable.Range(0, counts[gap]).Select(i => gaps[gap].Left + Share(gap) * (i + .5f)))];
        return room < Narrow ? [] : Orders([.. spots.Select(spot => spot.Within(Math.Min(Wide, room * 1.06f)).OnTheGround())]).Select(order => order.Select((spot, i) => spot.At(places[i])).ToArray());
    }

    // Of many there are too many orders to try them all.
    static IEnumerable<Spot[]> Orders(Spot[] spots) =>
        spots.Length > Few ? spots.SelectMany((_, i) => new Spot[][] { [.. spots[i..], .. spots[..i]], [.. spots[..i].Reverse(), .. spots[i..].Reverse()] })
        : spots.Length < 2 ? [spots] : spots.SelectMany((first, i) => Orders([.. spots[..i], .. spots[(i + 1)..]]).Select(rest => (Spot[])[first, .. rest]));

    static float SizeOf(Area area) => Math.Max(1, 4 * area.Half.X * area.Half.Y);

    static float Hides(Area one, Area other) => one.Common(other) / Math.Min(SizeOf(one), SizeOf(other));

    static float Outside(Area area) => 1 - area.Common(Stage) / SizeOf(area);

    // All that stands on a page beside its answers, and what the player lays over it.
    static Piece[] Around(Node stage, IReadOnlyList<Spot> spots)
    {
        var first = spots.Min(s => s.Answer.Index);
        Piece[] all = [.. stage.Children.Where(c => spots.All(s => s.Answer != c))
            .SelectMany(piece => Seen(stage, piece).Select(area => new Piece(area, piece.Index < first && piece.Below<Actor>() is null)))];
        return [.. all, .. Outlook.Labels[..3].Select(label => new Piece(label, false, IsLabel: true))];
    }

    // What grows needs room until the end, and so does what a lesson lays over all its pages, if it is no page itself.
    static IEnumerable<Piece> Grown(Node scene)
    {
        var pages = scene.Children.First(child => child.AllBelow<ElsewhereUntilFound>().Any()).Index;
        return scene.AllBelow<Growing>().Where(growing => growing is not OwnGrowing and { What: not Grows.Train }).Select(growing => growing.Room)
            .Concat(scene.Children.Skip(pages + 1).Where(child => child.Get<Growing>() is null && child.Below<Backdrop>() is null).SelectMany(child => Seen(scene, child)).Where(area => area.Half.X < Broad))
            .Select(area => new Piece(area, false, IsLabel: true));
    }

    static IEnumerable<Area> Seen(Node stage, Node piece)
    {
        if (!piece.Active && piece.Get<GrownPiece>() is null) return [];
        var area = Area.Of(stage, piece);
        if (piece.Get<Mask>() is not null) return [area];
        // Pictures have clear margins, and friends are slimmer than their boxes.
        return [.. piece.All<Visual>().Where(v => v is not (Backdrop or Shape { Color.A: < 100 })).Select(v => area with { Half = area.Half * (v is Actor ? new Vector2(.85f, .95f) : new(v is Picture ? .85f : 1)) }),
            .. piece.Children.SelectMany(child => Seen(stage, child))];
    }

    /// <param name="IsBehind">Others may stand before it.</param>
    /// <param name="IsLabel">The player lays it over the page.</param>
    sealed record Piece(Area Seen, bool IsBehind, bool IsLabel = false)
    {
        const float Nearly = 25, OnTop = 45, Alike = 60, Mostly = .5f;

        /// <summary>A table, a river or a street under all of them is everybody's.</summary>
        public bool IsGround(Spot[] spots)
        {
            var (middle, half) = (Seen.Middle.X, Seen.Half.X);
            return !IsLabel && (half > Broad || half > Seen.Half.Y && spots.All(s => MathF.Abs(s.Place.Middle.X - middle) < half));
        }

        /// <summary>A table, or somebody on whom it sits. What is a little behind several of them belongs to nobody.</summary>
        public bool BelongsTo(Spot spot, Spot[] spots) => Carries(spot) || HiddenBy(spot) is var hidden && hidden > Belongs && (hidden > Mostly || spots.Count(other => HiddenBy(other) > Belongs) == 1);

        float HiddenBy(Spot spot) => !IsLabel && Blocks(spot) ? Hides(spot.Seen, Seen) : 0;

        public bool Carries(Spot spot) => !IsLabel && MathF.Abs(Seen.Middle.Y + Seen.Half.Y - Foot(spot.Seen)) < OnTop && MathF.Abs(spot.Seen.Middle.X - Seen.Middle.X) < Seen.Half.X && Seen.Half.X > spot.Seen.Half.X / 2;

        /// <summary>How large it is, and where beside the answer.</summary>
        public string SeenFrom(Spot spot) => $"{(Seen.Middle - spot.Place.Middle) / Alike:0} {Seen.Half / Alike:0}";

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

        /// <summary>Nothing happens with it that needs a place of its own.</summary>
        public bool IsCard => Answer.Child("found") is null;

        /// <summary>It lies over something that belongs to the page.</summary>
        public bool IsClear => Answer.Child("waits") is { } waits && waits.Below<Visual>() is null;

        public bool IsPartOf(Spot other) => other != this && Place.Common(other.Seen) > SizeOf(Place) / 2;

        public bool Joins => Answer.Get<Joins>() is not null;

        public Spot On(float foot) => Moved(new(0, foot - Foot(Seen)));

        public Spot At(float x) => Moved(new(x - Place.Middle.X, 0));

        Spot Moved(Vector2 by) => this with { Place = Place with { Middle = Place.Middle + by }, Seen = Seen with { Middle = Seen.Middle + by } };

        public Spot Towards(float size, float share)
        {
            if (Answer.Child("waits") is null) return this;
            var smallest = Math.Min(1, Math.Max(Smallest, Enough / Math.Max(Seen.Half.X, Seen.Half.Y)));
            return Sized(MathF.Pow(Math.Clamp(MathF.Sqrt(size / SizeOf(Place)), smallest, Largest), share));
        }

        public Spot Within(float size) => Sized(Math.Min(size / MathF.Sqrt(SizeOf(Place)), size * 1.1f / (2 * Place.Half.X)));

        public Spot OnTheGround() => Standing is > Stands and < Low && Answer.Child("waits") is not null ? Moved(new(0, Kit.Feet + 10 - Standing)) : this;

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
