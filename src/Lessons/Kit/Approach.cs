using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>
/// On a quiz whose answers stand about in a place. With each question one comes so near that the right one and some others are seen well.
/// In a closing quiz one sees all of the place between two questions, and what grows there.
/// </summary>
public sealed class Approach : Component
{
    const float Nearest = 2, Step = .1f, Least = 1.2f;

    /// <summary>So long one looks on at what a right answer does.</summary>
    const double Acts = 1.5, Tidying = .1;

    // What is free of the stage between labels and lines, counted from its middle; and where the camp's label, the counter and the subtitle lie.
    static readonly Vector2 clear = new(920, 405);
    static readonly Box[] labels = [new(new(-769, 461), new(143, 43)), new(LessonScene.CounterPlace, new(145, 45)), new(new(-72, LessonScene.SubtitleHeight), new(660, 52))];

    static readonly Box stage = new(default, new(960, 540));

    int asked = -1;
    double found, comes;

    readonly record struct Box(Vector2 Middle, Vector2 Half);

    protected override void OnFrame()
    {
        if (Node.Get<QuizPart>() is not { questionNum: >= 0 } quiz) return;
        if (quiz.questionNum != asked)
        {
            // Until then what the last answer did is put away.
            if (comes == 0) comes = World.Time + Tidying;
            if (World.Time < comes) return;
            (asked, found, comes) = (quiz.questionNum, 0, 0);
            var (zoom, middle) = View(quiz);
            Lens.Look(Node, zoom, -middle * zoom);
            // A finger is meant for what is seen.
            foreach (var choice in quiz.Choices) choice.Touchable = zoom == 1 || Shown(BoxOf(choice), middle, zoom) > .6f;
        }
        else if (quiz.partType == Part.Type.quiz && quiz.passedProblems.Contains(asked))
        {
            if (found == 0) found = World.Time;
            else if (found > 0 && World.Time - found > Acts)
            {
                found = -1;
                Lens.Look(Node, 1, default);
            }
        }
    }

    (float Zoom, Vector2 Middle) View(QuizPart quiz)
    {
        if (quiz.questionNum >= quiz.problems.Length) return (1, default);
        Node[] cards = [.. quiz.Choices.Where(c => c.Shown)];
        Node[] answers = [.. cards.Where(quiz.IsAnswer)];
        if (answers.Length == 0) return (1, default);
        // What is written on them when they are found is read as well.
        Box[] right = [.. answers.Concat(Clues()).Select(BoxOf), .. answers.SelectMany(a => a.AllBelow<Label>()).SelectMany(TextOf)];
        Box[] others = [.. cards.Select(BoxOf).Except(right)];
        Box[] heads = [.. Node.AllBelow<Actor>(hidden: false).Select(a => HeadOf(BoxOf(a.Node)))];
        Box[] texts = [.. Node.AllBelow<Label>(hidden: false).SelectMany(TextOf)];
        var (best, view) = (0f, (1f, Vector2.Zero));
        for (var zoom = Nearest; zoom >= Least; zoom -= Step)
            for (var x = -1f; x <= 1; x += Step)
                for (var y = -1f; y <= 1; y += Step)
                {
                    var middle = new Vector2(x, y) * stage.Half * (1 - 1 / zoom);
                    if (Worth(middle, zoom) is var worth && worth > best) (best, view) = (worth, (zoom, middle));
                }
        return view;

        float Worth(Vector2 middle, float zoom)
        {
            if (!Array.TrueForAll(right, box => IsClear(box, middle, zoom))) return 0;
            // No word is cut, and nobody's head.
            if (Array.Exists(texts, box => Cut(box, middle, zoom) > 0) || Array.Exists(heads, box => Cut(box, middle, zoom) > .12f)) return 0;
            var seen = others.Count(box => IsClear(box, middle, zoom));
            return seen < Math.Min(2, others.Length) ? 0 : 3 * (zoom - 1) + .3f * Math.Min(seen, 4) - 1.5f * others.Sum(box => Cut(box, middle, zoom));
        }
    }

    // What shows with this question only belongs to it.
    IEnumerable<Node> Clues() => Node.AllBelow<TurnsWithQuestions>(hidden: false).SelectMany(t => t.Node.AllBelow<Picture>(hidden: false)).Select(p => p.Node);

    IEnumerable<Box> TextOf(Label label) => Sight.LettersOf(label).Select(line => BoxOf(label.Node, line.Corner, line.Extent));

    Box BoxOf(Node node) => BoxOf(node, node.Corner, node.Extent);

    Box BoxOf(Node node, Vector2 corner, Vector2 extent)
    {
        var (one, other) = (Node.FromWorld(node.FromHere(corner)), Node.FromWorld(node.FromHere(corner + extent)));
        return new((one + other) / 2, Vector2.Abs(other - one) / 2);
    }

    // With ears and hair it is half as high as the whole friend.
    static Box HeadOf(Box friend) => new(friend.Middle + new Vector2(0, friend.Half.Y * .48f), new(friend.Half.Y * .46f, friend.Half.Y * .52f));

    static bool IsClear(Box box, Vector2 middle, float zoom)
    {
        var far = (Vector2.Abs(box.Middle - middle) + box.Half) * zoom;
        return far.X <= clear.X && far.Y <= clear.Y;
    }

    // 0 for what is seen whole or not at all.
    static float Cut(Box box, Vector2 middle, float zoom) => 1 - MathF.Abs(2 * Shown(box, middle, zoom) - 1);

    // How much of it is on the stage, and not under a label?
    static float Shown(Box box, Vector2 middle, float zoom)
    {
        var seen = new Box((box.Middle - middle) * zoom, box.Half * zoom);
        return (Common(seen, stage) - labels.Sum(label => Common(seen, label))) / Math.Max(1, 4 * seen.Half.X * seen.Half.Y);
    }

    static float Common(Box one, Box other)
    {
        var size = Vector2.Max(default, Vector2.Min(one.Middle + one.Half, other.Middle + other.Half) - Vector2.Max(one.Middle - one.Half, other.Middle - other.Half));
        return size.X * size.Y;
    }
}

public static partial class Kit
{
    // Cards in their places are large enough.
    static void Approaches(Node scene)
    {
        if (scene.Get<Approach>() is null && scene.Below<ComesAlive>() is not null && scene.Below<Found>() is null) scene.Add(new Approach());
    }

    /// <summary>All of this place is seen with every question, however small things are in it.</summary>
    public static Node Whole(this Node quiz)
    {
        if (quiz.Get<Approach>() is { } approach) quiz.Remove(approach);
        return quiz;
    }
}
