namespace Kestova.Lessons;

/// <summary>
/// Sentences are told, one section each, of which the first leads on by itself. Then each comes again with a gap, and the child drags its word there.
/// The last line of contentList asks for that. What is dragged has the number of its sentence.
/// </summary>
public class GapQuizPart : IntroPart
{
    /// <summary>Holds the sections; and the quiz, whose second child comes with the words.</summary>
    public Node? introPanel, quizPanel;

    /// <summary>For each question the section whose word is missing.</summary>
    public int[] correctAnswerList = [];

    /// <summary>What shows while each question is asked.</summary>
    public Node[] quizItemsList = [];

    public int quizNum;

    /// <summary>Shows the whole sentence after a right drop.</summary>
    public Label? answerText;

    /// <summary>The hint in the gap, if it has one.</summary>
    public Label? placeholderText;

    const string Hint = "DRAG ANSWER HERE";

    protected DragDropPart Drags => field ??= Node.Need<DragDropPart>();

    protected override Node? Section => introPanel?.Child(sectionNo);

    /// <summary>The last line asks for the words.</summary>
    protected override int ToldCount => contentList.Length - 1;

    protected override Action Asks => () => Run(StartQuiz());

    /// <summary>After so many right drops the part ends.</summary>
    protected virtual int QuestionCount => correctAnswerList.Length;

    public override IEnumerable<string> Lacks()
    {
        if (introPanel is null || quizPanel is null) yield return "introPanel and quizPanel";
        if (correctAnswerList.Length == 0 || quizItemsList.Length < correctAnswerList.Length) yield return "an object in quizItemsList for each of correctAnswerList";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps Init()
    {
        yield return 1.5f;
        introPanel?.Child(0).Wake();
        if (clipList.ElementAtOrDefault(0) is null) yield return 1.5f;
        else PlayContent(sectionNo);
        isStart = true;
    }

    protected override void Told()
    {
        if (sectionNo == 0) Next();
        else base.Told();
    }

    /// <summary>The sentences give way to the quiz while it is explained; then words can be dragged.</summary>
    public virtual Steps StartQuiz()
    {
        OpenQuiz();
        PlayContent(sectionNo);
        yield return clipList.ElementAtOrDefault(sectionNo);
        quizPanel!.Child(1)?.Show();
        Player.ControlDescPanel(false);
        Ask();
    }

    protected void OpenQuiz() => introPanel!.MoveLocalTo(introPanel.LocalPosition with { Y = -100 }, .1f).Then(() =>
    {
        introPanel.Hide();
        quizPanel!.Show();
    });

    protected virtual void Ask()
    {
        quizItemsList.ShowOnly(quizNum);
        // Words that have been used come back, so the last one isn't all that is left.
        foreach (var word in quizPanel!.AllBelow<DraggableItem>().Where(word => word.isRightDropped))
        {
            word.isRightDropped = false;
            word.Node.Show();
        }
        answerText?.Text = "";
        // Each sentence has a gap of its own.
        placeholderText = quizItemsList[quizNum].AllBelow<InventorySlot>().FirstOrDefault()?.Node.Child("text")?.Get<Label>();
        placeholderText?.Text = Hint;
        Drags.canDrag = true;
    }

    public override void CheckDroppedItem(int itemIdx, int slotIdx, Action<bool> callback)
    {
        if (!Drags.canDrag) return;
        var isRight = itemIdx == correctAnswerList[quizNum];
        if (isRight)
        {
            Drags.draggedItem?.Hide();
            Drags.canDrag = false;
            Run(DragRightItem());
        }
        callback(isRight);
    }

    public virtual Steps DragRightItem()
    {
        var sentence = correctAnswerList[quizNum];
        placeholderText?.Text = "";
        PlayContent(sentence);
        if (answerText is not null)
        {
            // It is written whole where its gap was, and a subtitle would hide the words.
            answerText.Text = contentList[sentence];
            Player.ControlDescPanel(false);
        }
        yield return clipList.ElementAtOrDefault(sentence);
        yield return .3f;
        NextQuiz();
    }

    public virtual void NextQuiz()
    {
        if (++quizNum >= QuestionCount)
        {
            EndPart();
            return;
        }
        Player.ControlDescPanel(false);
        _audioSource.Stop();
        Ask();
    }
}
