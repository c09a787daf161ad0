namespace Kestova.Camps;

/// <summary>Questions are spoken, and their answers are built from words.</summary>
public class C11_L24_V6 : SentenceInPlaces
{
    /// <summary>For each sentence what is said when it is whole.</summary>
    public Question[] replies = [];

    /// <summary>What has come of the last sentence is still on the stage.</summary>
    [NotStored] public bool isReplying;

    public override int Present => isReplying ? sectionNo - 1 : sectionNo;

    // The last word leads on, and first one sees what has come of it.
    protected override void Ask() => Run(Reply(() =>
    {
        isReplying = false;
        masks.ShowOnly(-1);
        PlayContent(sectionNo);
    }));

    // The last one stays until the part is over.
    protected override void End() => Run(Reply(EndPart));

    public override void onBtnClick(Node trans)
    {
        if (!isReplying) base.onBtnClick(trans);
    }

    Steps Reply(Action then)
    {
        if (replies.ElementAtOrDefault(sectionNo - 1 - descriptionCount) is { } reply)
        {
            isReplying = true;
            foreach (var (i, word) in answer[sectionNo - 1 - descriptionCount]._subText.Index()) masks.Write(i, word);
            yield return Narrate(reply._questionText!, reply._questionAudio);
        }
        then();
    }

    public override void PlayContent(int order)
    {
        if (order < descriptionCount) base.PlayContent(order);
        else if (problems.ElementAtOrDefault(order - descriptionCount) is { } question) Narrate(question._questionText, question._questionAudio);
    }
}

/// <summary>Its second child takes the place of the first when all words of a sentence are found.</summary>
public sealed class OnceWhole : Component
{
    protected override void OnFrame()
    {
        if (Node.Above<C11_L24_V6>() is { isReplying: true }) Node.Children.ShowOnly(1);
    }
}

/// <summary>Each question has a picture of its own.</summary>
public class C11_L24_V7 : IntroInputPart
{
    public override void NextQuestion()
    {
        Node.Child(contentList.Length + questionNum)?.Hide();
        questionNum++;
        sectionNo = contentList.Length + questionNum;
        if (Asked is null) return;
        Section?.Show();
        inputpane?.Show();
        this.AsksAnew();
    }

    /// <summary>When the word is written the paper is taken away, and one comes near to what has happened.</summary>
    public override Steps ExtraQuestion(int n)
    {
        inputpane?.Hide();
        foreach (var paper in Section!.Children.Skip(1)) paper.Hide();
        var picture = Section.Children[0];
        var (size, at) = (picture.Scale, picture.Position);
        Count(1, 1.2f, .4f, near => (picture.Scale, picture.Position) = (size * near, at * near - new Vector2(0, 530 * (near - 1))));
        return base.ExtraQuestion(n);
    }
}

/// <summary>A picture goes on as soon as its word is written.</summary>
public sealed class GoesOnOnceTyped : Component
{
    public IntroInputPart? part;

    protected override void OnFrame()
    {
        if (part?.Questionproblems.ElementAtOrDefault(part.questionNum) is not { } question || !question._answer.Equals(part.inputText, StringComparison.OrdinalIgnoreCase)) return;
        foreach (var then in Node.AllBelow<Consequence>().Where(then => !then.Node.Active).ToArray()) then.Node.Show();
    }
}
