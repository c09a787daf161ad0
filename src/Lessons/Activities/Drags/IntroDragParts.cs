namespace Kestova.Lessons;

/// <summary>A drag practice whose questions come after a second's rest, each with a thing of its own to look at.</summary>
public class IntroDragSecondPart : IntroDragPart
{
    /// <summary>One for each question; the others stay out of sight. Its child "then" shows what a right answer does.</summary>
    public Node[] target_objs = [];

    /// <summary>What was brought lies there again for the next question, so that the last thing isn't left alone.</summary>
    public bool putsBack;

    public override void CorrectAnswer()
    {
        target_objs.ElementAtOrDefault(answerNum)?.Child("then")?.Show();
        base.CorrectAnswer();
    }

    public override void NextQuestion() => Run(NQ());

    public virtual Steps NQ()
    {
        yield return 1;
        if (sectionNo + 1 < Math.Max(contentList.Length, problems.Length))
        {
            target_objs.ShowOnly(sectionNo - introSectionCount);
            if (putsBack) PutBack();
        }
        base.NextQuestion();
    }

    void PutBack()
    {
        foreach (var card in cards.Where(card => card.isCorrectlyPlaced))
        {
            card.Node.FillSlot(itemTranforms.First(frame => frame.Children.All(thing => thing.Get<Item>() is null)));
            card.Node.Show();
            (card.isCorrectlyPlaced, card.isDraggable) = (false, true);
        }
        // And nothing keeps its place.
        Item[] lying = [.. cards.Where(card => itemTranforms.Contains(card.Node.Parent))];
        var frames = lying.Select(card => card.Node.Parent!).ToArray();
        World.Random.Shuffle(frames);
        foreach (var (card, frame) in lying.Zip(frames))
        {
            card.Node.FillSlot(frame);
            // Whoever holds it just now lets it go there.
            card.startPosition = card.Node.WorldPosition;
        }
    }
}

/// <summary>A drag practice after which something else shows in its place. A section without a line of its own leaves the last one standing.</summary>
public class IntroDragPartNext : IntroDragPart
{
    public Node? m_nextObject;

    public override IEnumerable<string> Lacks()
    {
        if (m_nextObject is null && partType != Type.quiz) yield return "m_nextObject, which follows it";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        Buttons(false);
        base.OnStart();
    }

    public override void PlayContent(int order)
    {
        if (problems.Length > 0 ? problems.ElementAtOrDefault(order)?._questionAudio is not null : contentList.ElementAtOrDefault(order) is not null) base.PlayContent(order);
    }

    public override void NextQuestion()
    {
        if (sectionNo + 1 < Math.Max(contentList.Length, problems.Length))
        {
            base.NextQuestion();
            return;
        }
        _audioSource.Stop();
        sectionNo++;
        FinishPart();
    }

    public override void FinishPart()
    {
        if (partType == Type.quiz) EndQuiz(_score / 10);
        else HandOver();
    }

    protected void HandOver() => EndOnce(() => this.HandOver(m_nextObject));
}

/// <summary>A stage of a quiz that has several: it begins with its question, earns 100 points there, and is over after three wrong drops without them.</summary>
public class IntroDragQuizPartNext : IntroDragPartNext
{
    bool isDone;

    protected override void OnStart()
    {
        if (Node.Child("fScreen") is not null)
        {
            Run(PlayfScreen());
            return;
        }
        Section?.Show();
        Narrate(problems.ElementAtOrDefault(sectionNo)?._questionText, problems.ElementAtOrDefault(sectionNo)?._questionAudio);
    }

    // Wrong drops count on from question to question.
    public override void NextQuestion()
    {
        if (isDone) return;
        _audioSource.Stop();
        isCanClick = true;
        sectionNo++;
        if (sectionNo < Math.Max(contentList.Length, problems.Length))
        {
            PlayContent(sectionNo);
            return;
        }
        isDone = true;
        Run(this.ScoreSegment());
    }

    public override Steps ClickWrong(Node t)
    {
        yield return Run(base.ClickWrong(t));
        if (_clickWrongCount >= 3 && !isDone) FinishPart();
    }

    public override void FinishPart() => HandOver();
}

/// <summary>Guided taps under a name of their own.</summary>
public class LetterDragPart : IntroTapPart;

/// <summary>A drag practice that shows more quickly how it is done.</summary>
public class IntroDragPart_MultiTutorial : IntroDragPart
{
    protected override float TutorialSeconds => 4;
}

/// <summary>Vanishes in its place, whose child "inside" shows from then on.</summary>
public class PackedItem : Item
{
    public override void CheckPlacement()
    {
        base.CheckPlacement();
        if (!isCorrectlyPlaced) return;
        Node.Parent?.Child("inside")?.Show();
        Node.Hide();
    }
}

/// <summary>Several activities in one part, one after the other. Whichever shows hears the buttons.</summary>
public class Stages : Part
{
    Part? Shown => Node.Children.FirstOrDefault(c => c.Active && c.Get<Part>() is not null)?.Get<Part>();

    public override void Leaf(int by) => Shown?.Press(by);
}
