namespace Kestova.Lessons;

/// <summary>
/// On a quiz whose answers stand about in a place. With each question one comes so near that the right one and some others are seen well.
/// In a closing quiz one sees all of the place between two questions, and what grows there.
/// </summary>
public sealed class Approach : Component
{
    const float Nearest = 2, Step = .1f, Least = 1.1f;

    /// <summary>So much of an answer is seen beside the subtitle.</summary>
    const float Seen = .8f;

    /// <summary>So long one looks on at what a right answer does, and so long it takes to put that away.</summary>
    const double Acts = 1.5, Tidying = .1;

    /// <summary>Answers that are larger are near enough.</summary>
    public float Enough = float.MaxValue;

    int asked = -1;
    double found, comes;

    protected override void OnFrame()
    {
        if (Node.Get<QuizPart>() is not { questionNum: >= 0 } quiz) return;
        // Each question may have a page of its own. When that has come, the answers on the others can't be touched.
        if (Enough == 0) foreach (var choice in quiz.Choices) choice.Touchable = choice.Shown || quiz.questionNum != asked;
        if (quiz.questionNum != asked)
        {
            if (comes == 0) comes = World.Time + Tidying;
            if (World.Time < comes) return;
            (asked, found, comes) = (quiz.questionNum, 0, 0);
            var outlook = View(quiz);
            outlook.Of(Node);
            // A finger is meant for what is seen.
            if (Enough > 0) foreach (var choice in quiz.Choices) choice.Touchable = outlook == Outlook.Whole || outlook.Shown(AreaOf(choice)) > .6f;
        }
        else if (quiz.partType == Part.Type.quiz && quiz.passedProblems.Contains(asked))
        {
            if (found == 0) found = World.Time;
            else if (found > 0 && World.Time - found > Acts)
            {
                found = -1;
                Outlook.Whole.Of(Node);
            }
        }
    }

    Outlook View(QuizPart quiz)
    {
        if (quiz.questionNum >= quiz.problems.Length) return Outlook.Whole;
        Node[] cards = [.. quiz.Choices.Where(c => c.Shown)], answers = [.. cards.Where(quiz.IsAnswer)];
        if (answers.Length == 0 || answers.All(a => 2 * Math.Max(AreaOf(a).Half.X, AreaOf(a).Half.Y) > Enough)) return Outlook.Whole;
        // What is written on them when they are found is read as well.
        Area[] right = [.. answers.Concat(Clues()).Select(AreaOf), .. answers.SelectMany(a => a.AllBelow<Label>()).SelectMany(TextOf)];
        Area[] others = [.. cards.Except(answers).Select(AreaOf)];
        (Area Head, Area Whole)[] friends = [.. Node.AllBelow<Actor>(hidden: false).Select(friend => (Area.OfHead(Node, friend), AreaOf(friend.Node)))];
        Area[] texts = [.. Node.AllBelow<Label>(hidden: false).SelectMany(TextOf)];
        var (best, view) = (0f, Outlook.Whole);
        for (var zoom = Nearest; zoom >= Least; zoom -= Step)
            for (var x = -1f; x <= 1; x += Step)
                for (var y = -1f; y <= 1; y += Step)
                {
                    var outlook = Outlook.At(new Vector2(x, y) * new Vector2(960, 540) * (1 - 1 / zoom), zoom);
                    if (Worth(outlook) is var worth && worth > best) (best, view) = (worth, outlook);
                }
        return view;

        float Worth(Outlook outlook)
        {
            if (!Array.TrueForAll(right, answer => outlook.IsClear(answer) && outlook.Shown(answer) > Seen)) return 0;
            // No word is cut, and nobody's head; nor does anybody stand there without one.
            if (Array.Exists(texts, text => outlook.Cut(text) > 0 || outlook.IsUnderLabel(text)) || Array.Exists(friends, f => outlook.Cut(f.Head) > Outlook.SomeHair || outlook.IsHeadless(f.Head, f.Whole))) return 0;
            var seen = others.Count(outlook.IsClear);
            return seen < Math.Min(2, others.Length) ? 0 : 3 * (outlook.Zoom - 1) + .3f * Math.Min(seen, 4) - 1.5f * others.Sum(outlook.Cut);
        }
    }

    // What shows with this question only belongs to it, but not a whole landscape.
    IEnumerable<Node> Clues() => Node.AllBelow<TurnsWithQuestions>(hidden: false).SelectMany(t => t.Node.AllBelow<Picture>(hidden: false)).Select(p => p.Node)
        .Where(clue => AreaOf(clue).Half.X < World.Width / 4);

    Area AreaOf(Node thing) => Area.Of(Node, thing);

    IEnumerable<Area> TextOf(Label label) => Area.OfText(Node, label);
}

public static partial class Kit
{
    // Cards in their places are large enough.
    static void Approaches(Node scene)
    {
        if (scene.Get<Approach>() is null && scene.Below<ComesAlive>() is not null && scene.Below<Found>() is null) scene.Add(new Approach());
    }
}
