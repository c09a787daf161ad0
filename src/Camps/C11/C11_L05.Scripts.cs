namespace Kestova.Camps;

public class C11_L50_V1 : PictureTale;

/// <summary>Some answers begin with the same words. They are heard on the picture of the question, and then the next one comes.</summary>
public class C11_L05_V3 : PictureTale
{
    static readonly int[] answers = [3, 5, 7, 9];

    /// <summary>What all answers begin with.</summary>
    public Clip? yesyoumust;

    public C11_L05_V3() => m_nBackground = [0, 0, 0, 1, 1, 2, 2, 3, 3, 4, 4, 5, 5, 5, 5, 5, 5, 5, 6, 6, 7, 7, 7];

    protected override void Turn(int section)
    {
        if (!answers.Contains(section))
        {
            base.Turn(section);
            return;
        }
        Buttons(false);
        Begin(WaitNextScence(section));
    }

    Steps WaitNextScence(int section)
    {
        yield return Narrate(contentList[section], yesyoumust);
        base.Turn(section);
    }

    // There is nothing before the beginning.
    public override void Previous()
    {
        if (sectionNo > 0) base.Previous();
    }

    public override void Refresh() => Turn(sectionNo);
}

/// <summary>After some lines the answer grows out of the picture: its child 2 takes the place of child 1.</summary>
public class C11_L05_V5 : PictureTale
{
    bool HasAnswer => sectionNo is 1 or 3 or 5;

    public override IEnumerable<string> Lacks()
    {
        foreach (var picture in new[] { 1, 3, 5 })
            if (Node.Child(picture)?.Child(2) is null) yield return $"two pictures for its answer {picture}";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void Told()
    {
        if (!HasAnswer)
        {
            base.Told();
            return;
        }
        Reveal(true);
        var answer = Section![2];
        Count(.5f, 1, 1, size => answer.Zoom = size);
        ButtonsAfter(1);
    }

    void Reveal(bool isAnswered)
    {
        if (!HasAnswer) return;
        Section![1].Active = !isAnswered;
        Section[2].Active = isAnswered;
    }

    protected override void Turn(int section)
    {
        if (section < SectionCount) Reveal(false);
        base.Turn(section);
    }

    public override void Previous()
    {
        if (sectionNo > 0) base.Previous();
        else Repeat();
    }
}

/// <summary>
/// Two friends swap their lunches, one thing for another, and then the child does it. "panel1" and "panel2" hold their things, each with a light, child 0;
/// panel1Trans and panel2Trans name the things that change places.
/// </summary>
public class C11_L05_V6 : IntroDragPart
{
    // Who shows his things when, and how long each one stays the last.
    static readonly (int Section, string Panel, float[] Seconds)[] shown = [(1, "panel2", [1.2f, 2, 1.5f, 1]), (2, "panel1", [3, 2, 2.3f, 2])];

    /// <summary>Which child shows each section.</summary>
    public int[] m_nBackground = [0, 1, 0, 0, 1, 0, 1, 0, 1, 0, 1, 2];

    public List<Node> panel1Trans = [], panel2Trans = [];

    /// <summary>Was swapped last, and flies back.</summary>
    public Node? leaves;

    readonly Dictionary<Node, Vector2> homes = [];
    Routine? moving;

    protected override Node? Section => Node.Child(m_nBackground[Math.Min(sectionNo, m_nBackground.Length - 1)]);

    protected override bool IsAsking => sectionNo >= introSectionCount;

    IEnumerable<Node> Things => panel1Trans.Concat(panel2Trans);

    public override IEnumerable<string> Lacks()
    {
        if (panel1Trans.Count != panel2Trans.Count || answerTypeList.Length != 2 * problems.Length) yield return "two things for each swap";
        foreach (var name in new[] { "panel1", "panel2" })
            if (Node.Child(name) is null) yield return $"a child \"{name}\"";
    }

    protected override void OnStart()
    {
        foreach (var thing in Things) homes[thing] = thing.WorldPosition;
        foreach (var item in Things.Select(t => t.Get<Item>())) item?.isDraggable = false;
        Enter(0);
    }

    public override void Leaf(int by)
    {
        if (IsAsking)
        {
            AskAgain();
            return;
        }
        Buttons(false);
        Section?.Hide();
        Enter(Math.Max(0, sectionNo + by));
    }

    void Enter(int section)
    {
        sectionNo = section;
        Section?.Show();
        // What is swapped already stays so, wherever the child comes from.
        ResetPanel(IsAsking ? 0 : Math.Max(0, (section - 3) / 2));
        if (IsAsking)
        {
            answerNum = 0;
            foreach (var item in Things.Select(t => t.Get<Item>())) item?.isDraggable = true;
            NextQuestion();
            return;
        }
        Narrate(contentList[section], clipList[section]);
        isStart = true;
        if (shown.FirstOrDefault(s => s.Section == section) is { Panel: not null } show) moving = Run(PlayFood(Node[show.Panel], show.Seconds));
        if (section >= 4 && section % 2 == 0) moving = Run(ExchangeFood((section - 4) / 2));
    }

    /// <summary>So many pairs are swapped; all other things are at home.</summary>
    void ResetPanel(int swapped)
    {
        moving?.Stop();
        for (var pair = 0; pair < panel1Trans.Count; pair++)
        {
            var (one, other) = (panel1Trans[pair], panel2Trans[pair]);
            (one.WorldPosition, other.WorldPosition) = pair < swapped ? (homes[other], homes[one]) : (homes[one], homes[other]);
        }
        foreach (var thing in Things) thing[0].Hide();
    }

    /// <summary>One thing after the other lights up.</summary>
    Steps PlayFood(Node panel, float[] seconds)
    {
        yield return 2;
        foreach (var (thing, wait) in panel.Children.Zip(seconds))
        {
            thing[0].Show();
            yield return wait;
        }
        foreach (var thing in panel.Children) thing[0].Hide();
    }

    /// <summary>Both cross at once, one above the other, and each lies down where the other one was.</summary>
    Steps ExchangeFood(int pair)
    {
        var (one, other) = (panel1Trans[pair], panel2Trans[pair]);
        yield return Count(0, 1, .9f, way =>
        {
            var up = new Vector2(0, 130 * MathF.Sin(way * MathF.PI));
            one.WorldPosition = Vector2.Lerp(homes[one], homes[other], way) + up;
            other.WorldPosition = Vector2.Lerp(homes[other], homes[one], way) - up * .3f;
        });
    }

    public override void NextQuestion()
    {
        _audioSource.Stop();
        isCanClick = answerNum / 2 < problems.Length;
        if (!isCanClick) Run(End());
        else if (answerNum % 2 == 0) PlayContent(sectionNo);
    }

    /// <summary>A thing that was brought lies behind the one that it is swapped for, and takes its place when that has gone, too.</summary>
    public void Settle(Node thing)
    {
        var other = Things.Single(t => t != thing && isCorrectItem(t.Get<Item>()!.itemType));
        var isWhole = other.Get<Item>() is { isCorrectlyPlaced: true };
        Glide(thing, homes[other] + new Vector2(0, isWhole ? 0 : 120));
        if (isWhole) Glide(other, homes[thing]);
    }

    void Glide(Node thing, Vector2 to)
    {
        var from = thing.WorldPosition;
        Count(0, 1, .4f, way => thing.WorldPosition = Vector2.Lerp(from, to, way));
    }

    Steps End()
    {
        // Somebody likes the hat better than its new owner.
        leaves?.MoveTo(new Vector2(-430, 460), 1.6f);
        yield return Say("I've won a ladybird! Where is it?", "zarir");
        var (things, scene) = (Node["panel1"], Section);
        Count(1, 0, 1, left =>
        {
            things.Opacity = left;
            scene?.Opacity = left;
        }).Then(() =>
        {
            Player.ShowDescText("");
            EndPart();
        });
    }

    public override void PlayContent(int order)
    {
        if (problems.ElementAtOrDefault(answerNum / 2) is { } question) Narrate(question._questionText, question._questionAudio);
    }

    /// <summary>Either thing of the present pair may go first.</summary>
    public override bool isCorrectItem(Item.ItemType t) => answerTypeList.Skip(answerNum / 2 * 2).Take(2).Contains(t);
}

/// <summary>Goes to the other friend's blanket, wherever it is let go there.</summary>
public class ItemPanel : Item
{
    protected override float Reach => 50;

    public override void CheckPlacement()
    {
        if (Node.Above<C11_L05_V6>() is not { isCanClick: true } part)
        {
            PutBack();
            return;
        }
        if (part.isCorrectItem(itemType) && SlotBelow() is not null)
        {
            (isCorrectlyPlaced, isDraggable) = (true, false);
            part.Settle(Node);
            part.CorrectAnswer();
            return;
        }
        PutBack();
        Run(part.ClickWrong(Node));
    }
}

/// <summary>The line of a word goes when the next one is spelt.</summary>
public class C11_L05_V8 : LetterShip
{
    public override void PlayContent(int order)
    {
        if (problems[sectionNo]._questionAudio is null) Player.ShowDescText("");
        base.PlayContent(order);
    }
}
