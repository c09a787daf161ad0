namespace Kestova.Camps;

/// <summary>A story without anything of its own.</summary>
public class C06_L21_V1 : IntroModel;

/// <summary>A tale, and then an exercise, the part's next child, which waits until then. Without <see cref="isQuiz"/> the tale is all.</summary>
public class C6_L21_V2_main : IntroPart
{
    public bool isQuiz;

    public override void FinishPart()
    {
        if (isQuiz) this.OpenExercise();
        else base.FinishPart();
    }
}

/// <summary>The same with a tale in frames.</summary>
public class C6_L21_V6_main : IntroModel
{
    public bool isQuiz;

    public override void FinishPart()
    {
        if (isQuiz) this.OpenExercise();
        else base.FinishPart();
    }
}

static class Exercises
{
    public static void OpenExercise(this IntroPart tale)
    {
        GameManager.instance.ShowDescText("");
        // Whatever it was telling brings no buttons any more.
        tale.isStart = false;
        tale.Node[tale.sectionNo].Show();
    }
}

/// <summary>Everything goes where it belongs, in any order, and nobody asks. Each place tells something when its thing has come.</summary>
public class C6_L21_V2 : CardDragPart
{
    /// <summary>So many things have come.</summary>
    [NotStored] public int number;

    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) =>
        Equip<DragItem, DragSlot_C6_L21_V2>(cardList, cards, dtype);

    protected override void OnFrame() => Shared.Beckon(() => dragItemList.FirstOrDefault(card => card.Shown));

    public override void StartQuiz()
    {
        _score = _clickWrongCount = 0;
        questionNum = isTutorial ? 0 : -1;
        isStart = canClick = true;
    }

    public override Steps ClickedRight(Node t)
    {
        var mine = ++number;
        t.Child("right")?.Show();
        yield return Praise(t);
        yield return 1;
        if (mine == problems.Length) EndPart();
    }
}

/// <summary>Takes the card that belongs to it. The question is what it was about, because nobody asks.</summary>
public class DragSlot_C6_L21_V2 : FreeDragSlot
{
    public override void OnDrop(CardItem item)
    {
        if (qPart is { } part && item.Node.Get<CardIdentifier>() is { } card) part.questionNum = Array.FindLastIndex(part.problems, p => p._answer.Split(',')[0] == card._identifier);
        base.OnDrop(item);
    }
}

public class C6_L21_V6 : PicturedDrag
{
    protected override float Rest => 1;
}

/// <summary>Papers lie over each other: the one that is touched comes to the top.</summary>
public class C6_L21_V6_Select : Component, IPress
{
    public void OnPress(Pointer pointer) => Node.Index = Node.Parent!.Children.Count - 1;
}

public class C6_L21_V7 : SpelledPages;

/// <summary>Lies on a letter: when that is found, the next of these comes.</summary>
public sealed class BringsNextPiece : Component
{
    public Node? pieces;

    protected override void OnShown() => pieces!.Children.FirstOrDefault(piece => !piece.Active)?.Show();
}

/// <summary>Questions are only heard. Each has a picture of its own, and every card is back for it.</summary>
public class C6_L21_V8 : CardDragPart
{
    /// <summary>What is said after each right drop.</summary>
    public string[] rightstring = [];
    public Clip?[] right_clip = [];

    Node Pictures => Node["panel"][0];

    public override IEnumerable<string> Lacks()
    {
        var pictures = Node.Child("panel")?.Child(0)?.Children.Count ?? 0;
        if (pictures < problems.Length) yield return "\"panel\" with a picture for each question";
        if (right_clip.Length < problems.Length || !right_clip.Suits(rightstring)) yield return "rightstring and right_clip for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        foreach (var question in problems) question._questionText = null;
        base.OnStart();
    }

    protected override void TellQuestion()
    {
        base.TellQuestion();
        Player.ShowDescText("");
        Pictures.Children.ShowOnly(questionNum);
        foreach (var card in dragItemList)
        {
            card.Show();
            card.Get<CardItem>()?.GotoInitPos();
        }
        foreach (var left in slotItemList[0].Children) left.Hide();
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        yield return Narrate(rightstring[questionNum], right_clip[questionNum]);
        if (mine == Round) Run(CorrectAnswer());
    }
}

/// <summary>
/// Friends talk, and then ask. An answer counts when its question is over. After a right one the buttons lead on, back, or to the same question again.
/// </summary>
public class C6_L21_V3 : IntroNextSelectPart
{
    protected override bool IsQuick => false;

    protected override void Answered(Node btn) => Buttons(true);

    public override void FinishPart()
    {
        // The last question doesn't come back.
        Player.Asking.Clear();
        base.FinishPart();
    }

    protected override void Missed() => Begin(CurrentQuestion());

    public override void Previous()
    {
        if (questionNum < 0 && sectionNo < talks.Length - 1)
        {
            base.Previous();
            return;
        }
        Buttons(false);
        if (--questionNum >= 0)
        {
            Begin(CurrentQuestion());
            return;
        }
        // Before the first question they say their last lines again.
        questionNum = -1;
        Node.Child("QuizPanel")?.Hide();
        Node.Child("ButtonPanel")?.Hide();
        base.Refresh();
    }

    public override void Refresh()
    {
        Buttons(false);
        base.Refresh();
    }
}

/// <summary>The same, and each right answer leads on by itself. The last question is never asked: what belongs to it is looked at for a second.</summary>
public class C6_L21_V4 : IntroNextSelectPart
{
    // Who presses one of these has more to look at.
    const int LastWithPause = 8;

    protected override bool IsQuick => false;

    public override Steps Init()
    {
        yield return .5f;
        Run(PlayTalk(sectionNo));
    }

    public override Steps CurrentQuestion()
    {
        UpdateQuestion();
        Player.ShowDescText("");
        // The question before doesn't come back.
        Player.Asking.Clear();
        yield return 1;
        if (questionNum < problems.Length - 1)
        {
            yield return Run(base.CurrentQuestion());
            yield break;
        }
        Node.Child("QuizPanel")?.Hide();
        Node.Child("ButtonPanel")?.Hide();
        FinishPart();
    }

    protected override void Answered(Node btn) => After(int.TryParse(btn.Name, out var number) && number <= LastWithPause ? 1 : 0, NextQuestion);

    protected override Steps ClickedWrong(Node btn)
    {
        btn.Child("wrong").Pulse();
        TryAgain();
        yield break;
    }
}

/// <summary>The same, and a wrong answer leads on as well. Its talks go on by themselves.</summary>
public abstract class C6_L21_V5_talkpart : IntroNextSelectPart
{
    protected override bool IsQuick => false;

    public override IEnumerable<string> Lacks()
    {
        if (talks.Any(t => !t.keepPlaying)) yield return "keepPlaying in each of its talks";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps Init()
    {
        yield return .5f;
        Run(PlayTalk(sectionNo));
    }

    protected override void Missed() => NextQuestion();
}

/// <summary>Some of its questions only tell something: their answer is "100".</summary>
public class C6_L21_V5 : C6_L21_V5_talkpart
{
    const string OnlyTells = "100";

    public override Steps CurrentQuestion()
    {
        yield return Run(base.CurrentQuestion());
        if (Current?._answer != OnlyTells) yield break;
        canClick = false;
        Node.Child("QuizPanel")?.Hide();
        Node.Child("ButtonPanel")?.Hide();
        NextQuestion();
    }
}

public class C6_L21_V5_2 : C6_L21_V5_talkpart;
