namespace Kestova.Camps;

/// <summary>Each section's line comes in pieces, as it is spoken.</summary>
public abstract class PacedIntro : IntroPart
{
    public SeparatePhrase[] phrases = [];

    Routine? pieces;

    public override void PlayContent(int order)
    {
        base.PlayContent(order);
        pieces?.Stop();
        pieces = Run(SeparateContent());
    }

    public Steps SeparateContent() => TimedLines(phrases, () => sectionNo);

    protected override void EndSection() { }
}

/// <summary>With every section somebody or something comes, and stays.</summary>
public class C3_L16_V1 : PacedIntro
{
    public Node[] itemsList = [];

    protected override Node? Section => itemsList.ElementAtOrDefault(sectionNo);

    public override IEnumerable<string> Lacks()
    {
        if (itemsList.Length < contentList.Length) yield return "a picture in itemsList for each section";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    // Whatever moves in it begins anew.
    protected override void BeginSection()
    {
        Section?.Hide();
        base.BeginSection();
    }

    public override void Previous()
    {
        if (sectionNo > 0) Section?.Hide();
        base.Previous();
    }
}

/// <summary>First two things that belong together light up, one after the other. Then only the first one does, and the child finds the other.</summary>
public class C3_L16_V3 : QuizPart
{
    const float First = 1, Second = 1.5f;

    public Node[] itemsList = [];

    /// <summary>From this question on the child taps.</summary>
    public int intersectionNo;
    public Node? wrongSign;

    Routine? marking;

    bool IsShown => questionNum < intersectionNo;

    int[] Pair => [.. Current!._answer.Split(',').Select(int.Parse)];

    public override IEnumerable<string> Lacks() => base.Lacks().Concat(itemsList.Without("right"));

    protected override void OnFrame()
    {
        if (HasTold() && IsShown) Buttons(true);
    }

    protected override void TellQuestion()
    {
        canClick = !IsShown;
        Instruct();
        Narrate(Current!._questionText, Current._questionAudio);
        isStart = true;
    }

    void Instruct()
    {
        foreach (var item in itemsList) item["right"].Hide();
        marking?.Stop();
        marking = Run(StartInstruction());
    }

    public Steps StartInstruction()
    {
        var pair = Pair;
        yield return First;
        itemsList[pair[0]]["right"].Show();
        if (!IsShown) yield break;
        yield return Second;
        itemsList[pair[1]]["right"].Show();
    }

    public override void Previous()
    {
        Buttons(false);
        Ask(Math.Max(0, questionNum - 1));
    }

    public override void Refresh()
    {
        Buttons(false);
        if (IsShown) Ask(questionNum);
        else Narrate(null, Current?._questionAudio);
    }

    public void ClickItem(int itemIdx)
    {
        if (!canClick) return;
        if (Pair.Contains(itemIdx))
        {
            foreach (var item in Pair) itemsList[item]["right"].Show();
            Run(ClickRightItem());
            return;
        }
        wrongSign!.WorldPosition = itemsList[itemIdx].WorldPosition;
        ShowWrongSign(wrongSign);
    }

    public Steps ClickRightItem()
    {
        Close();
        var mine = Round;
        yield return Narrate(Current!._extraQuestion, Current._extraAudio);
        if (mine == Round) NextQuestion();
    }
}

/// <summary>One thing in each of two rows: "2,0".</summary>
public class C3_L16_V8 : QuizPart
{
    public Node[] itemsFirstList = [], itemsSecondList = [];
    public Node? wrongSign;

    /// <summary>One of the two is found.</summary>
    public bool isAlreadyRightClicked;

    [NotStored] public string[] answersList = [];

    protected override int? FirstDrawn => 0;

    public override void NextQuestion()
    {
        foreach (var item in itemsFirstList.Concat(itemsSecondList)) item["right"].Hide();
        foreach (var food in itemsSecondList) food.Child("face")?.Show();
        isAlreadyRightClicked = false;
        base.NextQuestion();
        answersList = Current?._answer.Split(',') ?? [];
    }

    public void ClickFirstLineItem(int itemIdx) => Judge(itemsFirstList[itemIdx], itemIdx, 0);

    public void ClickSecondLineItem(int itemIdx) => Judge(itemsSecondList[itemIdx], itemIdx, 1);

    void Judge(Node item, int itemIdx, int row)
    {
        if (!canClick) return;
        if (itemIdx != int.Parse(answersList[row]))
        {
            wrongSign!.WorldPosition = item.WorldPosition;
            WrongAnswer();
            ShowWrongSign(wrongSign);
            return;
        }
        if (item["right"].Active) return;
        item["right"].Show();
        if (isAlreadyRightClicked)
        {
            Feed(itemsFirstList[int.Parse(answersList[0])], itemsSecondList[int.Parse(answersList[1])]);
            Run(CorrectAnswer());
        }
        isAlreadyRightClicked = true;
    }

    // The food flies up, and the animal eats it.
    void Feed(Node animal, Node food)
    {
        if (food.Child("face")?.AllBelow<Picture>().FirstOrDefault()?.Sprite is not { } picture) return;
        food["face"].Hide();
        var bite = Node.Add(Pic(picture, 0, 0, 260));
        bite.WorldPosition = food.Middle;
        bite.Raised = true;
        bite.JumpTo(animal.Middle, .7f, to: .6f).Then(() =>
        {
            bite.Destroy();
            World.Play("fx:pop");
            animal.ScaleTo(1.12f, .12f).Then(() => animal.ScaleTo(1, .2f));
        });
    }
}

/// <summary>While this is there, somebody is seen in the middle of a deed.</summary>
public sealed class SeenDoing : Component
{
    public Node? deed;

    /// <summary>Who does it, and with what: they aren't seen twice.</summary>
    public Node[] idle = [];

    protected override void OnShown() => Show(true);

    protected override void OnHidden() => Show(false);

    void Show(bool does)
    {
        // Where he stands.
        deed!.Position = idle[0].Position;
        deed.Active = does;
        foreach (var one in idle) one.Opacity = does ? 0 : 1;
    }
}

/// <summary>What falls is seen as soon as it is called, side by side.</summary>
public sealed class LowRain : DropGame
{
    /// <summary>Fall in place of what has been caught first, and nobody asks for them.</summary>
    public DropGame_Data[] more = [];

    public override void OnCardClick(Node o)
    {
        var asked = questionNum;
        base.OnCardClick(o);
        if (questionNum > asked && more.ElementAtOrDefault(asked) is { } next) data.Add(next);
    }

    public override Steps GenGameQuestion()
    {
        yield return Run(base.GenGameQuestion());
        var falling = obj_parent!.Children.ToArray();
        World.Random.Shuffle(falling);
        foreach (var (x, food) in Kit.SideBySide(falling.Length, Math.Min(335, 1660f / falling.Length)).Zip(falling)) food.WorldPosition = new(World.Width / 2 + x + 50, World.Height - 190);
    }
}

/// <summary>While both have been found, one sees from close by how it tastes.</summary>
public sealed class Tastes : Component
{
    public required Node meals;

    protected override void OnFrame()
    {
        var part = Node.Above<C3_L16_V8>()!;
        meals.Active = new[] { part.itemsFirstList, part.itemsSecondList }.All(row => row.Any(item => item["right"].Active));
    }
}
