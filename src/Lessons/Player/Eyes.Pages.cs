namespace Kestova.Lessons;

/// <summary>What a picture that can be played may lack.</summary>
public enum PageFlaw { SmallAnswer, SmallText, CutHead, HiddenFace, InTheAir, EmptyStage }

// Would it be a good page of a picture book? Unless a piece is meant so, authors hear what isn't. What nearly is one is a matter of taste.
public static partial class Eyes
{
    /// <summary>So large is what a picture that is asked for shows, with the card on which it lies; its own margin is left out.</summary>
    const float SmallestPicture = 260;

    /// <summary>Among more than so many there is less room for each.</summary>
    const int Many = 8;

    const float SmallestOfMany = 150;

    /// <summary>So high is a card with a word that is asked for, and so high are letters that a child learns to read.</summary>
    const float SmallestWord = 120, TaughtLetters = 36;

    /// <summary>Who sees nothing but specks and ground sees an empty place.</summary>
    const float SmallestSight = 60, LargestSight = 1700;

    /// <summary>What reaches so much of these sizes can be seen and read.</summary>
    const float Nearly = .75f;

    /// <summary>More than these are letters and keys, which can't be larger.</summary>
    const int MostLarge = 12;

    /// <param name="part">The part's root; what lies over it are the player's own labels.</param>
    public static IEnumerable<Flaw> Look(World world, Node part)
    {
        var sight = Sight.Of(world);
        return ReadTexts(sight).Concat(ReachThings(sight)).Concat(LookAtPage(sight, part));
    }

    static IEnumerable<Flaw> LookAtPage(Sight sight, Node part)
    {
        var seen = sight.Boxes.ToArray();
        // Films for parents are read by parents.
        var flaws = MeetFriends(sight, part).Concat(FindHanging(sight, part));
        if (part.Get<HomePart>() is null) flaws = flaws.Concat(MeasureTexts(sight, part));
        if (part.Get<QuizPart>() is { } quiz) flaws = flaws.Concat(MeasureAnswers(seen, quiz));
        // In a dark room one waits for the light.
        var shows = sight.Things.Any(t => t is { Visual: Label { Text.Length: > 0 } or Picture or Actor or Shape, Opacity: >= .5f } && Largest(t.Node.Extent) is >= SmallestSight and < LargestSight && t.Node.IsIn(part));
        if (!shows) flaws = flaws.Append(new(part, "nobody and nothing is there", OfPage: PageFlaw.EmptyStage));
        return flaws.Where(flaw => !IsMeant(flaw.Node));
    }

    // Pictures that don't fly, far above the ground and with nothing beside them.
    static IEnumerable<Flaw> FindHanging(Sight sight, Node part)
    {
        if (sight.Things.LastOrDefault(IsPlace) is not { Visual: Backdrop { Place: not Place.Paper } place } behind || place.Place.IsUnderwater) yield break;
        foreach (var (things, low, high) in sight.Islands(thing => thing.Visual is Backdrop || !thing.Node.IsIn(part) || thing.Node.Width * MathF.Abs(thing.ToStage.M11) > World.Width * .75f))
            if (Largest(high - low) > SmallestSight * 2 && HeightIn(behind.Node, low) > FarGround && things.All(t => t.Visual is Picture { Sprite.Name: var name } && !Grounding.Hangs(name) && !name.Contains("cloud", StringComparison.Ordinal) && !name.Contains("flying", StringComparison.Ordinal)))
                yield return new(things.First().Node, "hangs in the air", Near(low), OfPage: PageFlaw.InTheAir, IsTaste: true);
    }

    static bool IsMeant(Node? node) => node is not null && (node.Get<Meant>() is not null || IsMeant(node.Parent));

    // What isn't asked for now may lie further away.
    static IEnumerable<Flaw> MeasureAnswers((Sight.Thing Thing, Vector2 Low, Vector2 High)[] seen, QuizPart quiz)
    {
        if (quiz.questionNum < 0 || quiz.questionNum >= quiz.problems.Length) yield break;
        Node[] choices = [.. quiz.Choices.Where(c => c is { Shown: true, Touchable: true })];
        if (choices.Length > MostLarge) yield break;
        var least = choices.Length > Many ? SmallestOfMany : SmallestPicture;
        foreach (var choice in choices.Where(quiz.IsAnswer))
        {
            var shown = seen.Where(s => s.Thing.Node.IsIn(choice)).ToLookup(s => s.Thing.Visual is Picture or Actor);
            if (shown[true].Any())
            {
                if (Largest(Extent(shown.SelectMany(s => s))) is var large && large < least)
                    yield return new(choice, $"the picture is only {large:0} large, and {least} is the least", IsOfFingers: true, OfPage: PageFlaw.SmallAnswer, IsTaste: large >= least * Nearly);
            }
            else if (shown[false].Any() && choice.Below<Label>() is not null && Extent(shown[false]).Y is var high && high < SmallestWord)
                yield return new(choice, $"the word's card is only {high:0} high, and {SmallestWord} is the least", IsOfFingers: true, OfPage: PageFlaw.SmallAnswer, IsTaste: high >= SmallestWord * Nearly);
        }
    }

    static float Largest(Vector2 size) => Math.Max(size.X, size.Y);

    static Vector2 Extent(IEnumerable<(Sight.Thing Thing, Vector2 Low, Vector2 High)> seen) => seen.Select(s => s.High).Aggregate(Vector2.Max) - seen.Select(s => s.Low).Aggregate(Vector2.Min);

    static IEnumerable<Flaw> MeasureTexts(Sight sight, Node part)
    {
        foreach (var thing in sight.Things.Where(t => t is { Visual: Label { Text.Length: > 0 }, Opacity: >= .5f } && t.Node.IsIn(part)))
            foreach (var letters in Sight.LettersOf((Label)thing.Visual))
            {
                Vector2 At(float along, float up) => Vector2.Transform(letters.Corner + letters.Extent * new Vector2(along, up), thing.ToStage);
                var size = letters.Size * Vector2.Distance(At(0, 0), At(0, 1)) / letters.Extent.Y;
                var isSeen = thing.Frame.Contains(At(.5f, .5f).X, At(.5f, .5f).Y) && (sight.At(At(.5f, .5f))?.Order ?? 0) < thing.Order;
                if (!isSeen || size > TaughtLetters - .5f) continue;
                // What stands on a note or a sign in a photo belongs to the picture.
                yield return new(thing.Node, $"the text \"{Short(letters.Text)}\" is {size:0} high, and {TaughtLetters} is the least for who learns to read", OfPage: PageFlaw.SmallText, IsTaste: size > TaughtLetters * Nearly || thing.Frame.Width < World.Width / 2);
                break;
            }
    }
}
