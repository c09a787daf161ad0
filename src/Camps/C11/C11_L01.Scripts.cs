namespace Kestova.Camps;

/// <summary>Pictures fade into each other. The last line is only there to be reached: with the one before it everything is told.</summary>
public class C11_L01_V1 : PictureTale
{
    public C11_L01_V1() => m_nBackground = [0, 0, 1, 2, 2, 3, 4, 5];

    protected override int SectionCount => contentList.Length - 1;

    public override Steps Init()
    {
        yield return Wait.Frame;
        Section!.Show();
        yield return this.FadesIn(Section);
        BeginSection();
    }

    protected override void Turn(int section)
    {
        if (section != sectionNo && section < SectionCount && m_nBackground[section] == m_nBackground[sectionNo]) base.Turn(section);
        else
        {
            Buttons(false);
            isStart = false;
            Begin(Change(section));
        }
    }

    Steps Change(int section)
    {
        var before = Section!;
        yield return before.FadeTo(0, 1);
        if (section >= SectionCount)
        {
            FinishPart();
            yield break;
        }
        before.Hide();
        sectionNo = section;
        Section!.Opacity = 0;
        Section.FadeTo(1, 1);
        BeginSection();
    }
}

/// <summary>Glides from one place to another whenever it is shown.</summary>
public sealed class AnimateMove11 : Effect
{
    public Node? m_StartTransform, m_EndTransform;
    public float m_DelayTime, m_PeriodTime = 1;

    protected override void OnShown() => Begin(Move());

    Steps Move()
    {
        yield return m_DelayTime;
        if (!m_StartTransform.Alive() || !m_EndTransform.Alive()) yield break;
        (Node.LocalPosition, Node.Angle, Node.Scale) = (m_StartTransform.LocalPosition, m_StartTransform.Angle, m_StartTransform.Scale);
        Play(Node.MoveTo(m_EndTransform, m_PeriodTime));
    }
}

/// <summary>Each question is read first. Then its "problem" comes, and words can be tapped into it.</summary>
public class C11_L01_V2 : IntroInputQuizPart
{
    public override IEnumerable<string> Lacks() =>
        base.Lacks().Concat(Node.Children.Skip(introContentCount).Take(problems.Length - introContentCount).Without("problem"));

    protected override void TellQuestion()
    {
        limit = 0;
        Node.Children.Take(problems.Length).ShowOnly(questionNum);
        Begin(ReadOut(Panel!));
    }

    Steps ReadOut(Node panel)
    {
        var problem = panel["problem"];
        problem.Hide();
        panel.Child("answer")?.Hide();
        yield return Narrate(Current!._questionText, Current._questionAudio);
        Player.ShowDescText("");
        problem.Show();
        var sparks = problem.Child("empty")?.Children.Take(6).ToArray() ?? [];
        yield return Count(1, 0, .3f, left =>
        {
            problem.Opacity = 1 - left;
            foreach (var spark in sparks) spark.Active = left is > .3f and < .7f;
        });
    }
}

/// <summary>A right answer is marked while its line is told, or for a second where there is nothing to tell.</summary>
public class C11_L01_V3 : IntroTestPart
{
    public override Steps ClickRight(Node t)
    {
        isCanClick = false;
        t.Child("right")?.Show();
        if (rightAudioList.Length > 0) yield return Narrate(rightStringList[answerNum], rightAudioList[answerNum]);
        else yield return 1;
        t.Child("right")?.Hide();
        CorrectAnswer();
    }
}

/// <summary>A question may want several cards, "goggles,gloves". Each one that is found shows on the panel as "answer0", "answer1" …</summary>
public class C11_L01_V5 : IntroInputQuizPart
{
    readonly HashSet<int> found = [];

    /// <summary>How many of them are found.</summary>
    [NotStored] public int increase => found.Count;

    public override Steps Init()
    {
        questionNum = 0;
        yield return .5f;
        Panel!.Show();
        yield return this.FadesIn(Panel);
        ToldFirst.Tell();
    }

    protected override void TellQuestion()
    {
        found.Clear();
        foreach (var mark in Panel!.Children.Where(c => c.Name.StartsWith("answer", StringComparison.Ordinal))) mark.Hide();
        base.TellQuestion();
    }

    public override void OnCardClick(CardIdentifier card)
    {
        if (!canClick) return;
        currentCard = card;
        var answers = Current!._answer.Split(',');
        var at = Array.IndexOf(answers, card._identifier);
        if (at < 0)
        {
            Miss(card.Node);
            return;
        }
        Panel!.Child($"answer{at}")?.Show();
        found.Add(at);
        Run(found.Count == answers.Length ? ClickedRight(card.Node) : ShowRight(card.Node));
    }

    public Steps ShowRight(Node t)
    {
        t.Child("right")?.Show();
        yield return 1;
        t.Child("right")?.Hide();
    }
}

/// <summary>Dresses somebody when it shows.</summary>
public sealed class PutOn : Component
{
    public Node? who;
    public string thing = "";

    protected override void OnShown()
    {
        if (thing == "white coat") who!.Dressed(Color.White, front: "🥼");
        else if (thing == "gloves") who!.PutsOn("🧤");
        else C11_L01.WithGoggles(who!);
    }
}

/// <summary>Questions from the beginning, and answers that count while they are still being asked.</summary>
public class C11_L01_V6 : IntroTapPart
{
    // There is nothing to tell before.
    protected override int LastSection => -1;

    public override Steps Init()
    {
        yield return .5f;
        PlayContent(sectionNo);
        isCanClick = true;
    }
}

/// <summary>Every thing goes home to its own word, whichever the child takes first.</summary>
public class C11_L01_V8 : CardDragPart
{
    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItem, DragSlot_C11_L01_V8>(cardList, cards, dtype);
}

/// <summary>Takes the card that is called like itself.</summary>
public class DragSlot_C11_L01_V8 : CardSlot
{
    protected override bool IsRight(CardDragPart part, string card, string slot) => card == slot;
}

/// <summary>Two boxes at a time and in the end three stand there, with what belongs into them.</summary>
public sealed class BoxByBox : OnEachQuestion<CardDragPart>
{
    public Node[] boxes = [], things = [];

    protected override void SetOut(CardDragPart quiz, int asked)
    {
        for (var i = 0; i < boxes.Length; i++) boxes[i].Active = things[i].Active = Turn(i) == Turn(asked);
    }

    static int Turn(int number) => Math.Min(number / 2, 2);
}
