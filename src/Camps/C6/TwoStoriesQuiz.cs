namespace Kestova.Camps;

/// <summary>
/// A small story, and five questions about it; then another one with its own five. Each is answered by dragging a word to its place, which has the word's number.
/// Child q of a panel is the place of its question q: "now" shows while it is asked, and "right" when it is answered.
/// </summary>
public abstract class TwoStoriesQuiz : QuizPart
{
    const int Each = 5;

    /// <summary>The stories, with a picture for each line, and the places and words that belong to them.</summary>
    public Node? introPanel1, quizPanel1, introPanel2, quizPanel2;

    /// <summary>The lines of the two stories.</summary>
    public FrameModel[] frames = [];

    /// <summary>For each question the number of its word.</summary>
    public int[] correctAnswerList = [];

    DragDropPart Drags => field ??= Node.Need<DragDropPart>();

    Node? Place => (questionNum < Each ? quizPanel1 : quizPanel2)?.Child(questionNum % Each);

    public override IEnumerable<string> Lacks()
    {
        if (introPanel1 is null || introPanel2 is null || quizPanel1 is null || quizPanel2 is null || frames.Length != 2) yield return "two stories, each with its panel";
        if (problems.Length != 2 * Each || correctAnswerList.Length != problems.Length) yield return "ten questions with their words";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void StartQuiz()
    {
        (_score, _clickWrongCount, questionNum) = (0, 0, -1);
        isStart = true;
        Begin(PlayIntro(0));
    }

    public Steps PlayIntro(int num)
    {
        Close();
        Drags.canDrag = false;
        var (story, quiz) = num == 0 ? (introPanel1!, quizPanel1!) : (introPanel2!, quizPanel2!);
        if (num > 0) quizPanel1!.Hide();
        story.Show();
        yield return Run(Narrate(frames[num].contentList, frames[num].clipList, each: story.Children.ShowOnly));
        story.Hide();
        quiz.Show();
        base.NextQuestion();
    }

    public override void NextQuestion()
    {
        Place?.Child("now")?.Hide();
        if (questionNum == Each - 1) Begin(PlayIntro(1));
        else base.NextQuestion();
    }

    protected override void TellQuestion()
    {
        Drags.canDrag = false;
        Place?.Child("now")?.Show();
        Begin(AskThenDrag());
    }

    Steps AskThenDrag()
    {
        yield return Narrate(Current!._questionText, Current._questionAudio);
        Drags.canDrag = true;
    }

    public override void CheckDroppedItem(int itemIdx, int slotIdx, Action<bool> callback)
    {
        if (!Drags.canDrag) return;
        var isRight = slotIdx == itemIdx && itemIdx == correctAnswerList[questionNum];
        if (isRight)
        {
            Drags.draggedItem?.Hide();
            Drags.canDrag = false;
            Begin(DragRightItem());
        }
        callback(isRight);
        if (!isRight) DragWrong();
    }

    Steps DragRightItem()
    {
        Close();
        _audioSource.Stop();
        _score += 100;
        Player.Counter?.Show(_score);
        Place?.Child("now")?.Hide();
        Place.Mark(true);
        yield return 1;
        NextQuestion();
    }

    void DragWrong()
    {
        Narrate(Current!._wrongDescription, Current._wrongAudio);
        WrongAnswer();
    }
}

public class C6_L17_V8 : TwoStoriesQuiz;

public class C6_L18_V8 : TwoStoriesQuiz;
