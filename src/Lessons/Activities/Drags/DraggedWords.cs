namespace Kestova.Lessons;

/// <summary>Sentences have lost a word each, and the child drags it back. Then the sentence is heard, and perhaps somebody answers.</summary>
public class DraggedWords : QuizPart
{
    /// <summary>Holds the sentences and the words, and comes when the task has been told.</summary>
    public Node? quizPanel;

    /// <summary>What the task is.</summary>
    public string firstText = "";
    public Clip? firstAudio;

    /// <summary>For each question its sentence, with a "gap", and which of the words belongs there, from 1 on.</summary>
    public Node[] quizItemsList = [];
    public int[] correctAnswerList = [];

    public Node[] dragItemsList = [];

    DragDropPart Drags => field ??= Node.Need<DragDropPart>();

    protected internal override IEnumerable<Node> Choices => dragItemsList;

    protected internal override bool IsAnswer(Node choice) => choice.Get<DraggableItem>()?.itemIdx == correctAnswerList.ElementAtOrDefault(questionNum);

    Label Answer => quizItemsList[questionNum]["gap"]["text"].Get<Label>()!;

    public override IEnumerable<string> Lacks()
    {
        if (quizPanel is null) yield return "quizPanel";
        if (Math.Min(quizItemsList.Length, correctAnswerList.Length) < problems.Length) yield return "a sentence and its word for each question";
        foreach (var lack in base.Lacks().Concat(dragItemsList.Without("text", "wrong"))) yield return lack;
    }

    protected override void OnStart()
    {
        foreach (var word in dragItemsList) word.Calls(Take);
        base.OnStart();
    }

    protected override Steps BeforeQuestions() => init();

    public Steps init()
    {
        yield return Narrate(firstText, firstAudio);
        quizPanel!.Show();
        Player.ControlDescPanel(false);
    }

    protected override void TellQuestion()
    {
        Player.ShowDescText("");
        quizItemsList.ShowOnly(questionNum);
        Answer.Text = "";
        Drags.canDrag = true;
    }

    /// <summary>A finger that only taps a word means the gap, too.</summary>
    public void Take(Node word)
    {
        Drags.draggedItem = word;
        CheckDroppedItem(word.Get<DraggableItem>()!.itemIdx, 0, _ => { });
    }

    public override void CheckDroppedItem(int itemIdx, int slotIdx, Action<bool> callback)
    {
        if (!Drags.canDrag) return;
        var isRight = itemIdx == correctAnswerList[questionNum];
        if (isRight)
        {
            Drags.draggedItem?.Hide();
            Drags.canDrag = false;
            Run(DragRightItem());
        }
        else Run(DragWrongItem(itemIdx));
        callback(isRight);
    }

    public Steps DragRightItem()
    {
        Close();
        var mine = Round;
        Answer.Text = dragItemsList[correctAnswerList[questionNum] - 1]["text"].Get<Label>()!.Text;
        quizPanel?.Child("pictures")?.Child(questionNum)?.GoesOn();
        yield return Narrate(null, Current!._questionAudio);
        if (Current._extraAudio is { } reply) yield return Narrate(Current._extraQuestion, reply);
        if (mine == Round) Run(CorrectAnswer());
    }

    public Steps DragWrongItem(int ind)
    {
        var mine = Round;
        ShowWrongSign(dragItemsList[ind - 1]["wrong"]);
        yield return 1;
        if (mine == Round) WrongAnswer();
    }
}
