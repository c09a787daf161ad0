namespace Kestova.Camps;

/// <summary>What is told instead of a section's own line: lines, each for its time, over one clip.</summary>
public sealed class C9L10V2CustomContent
{
    public const float Usual = 1.2f;

    public int contentNumber;
    public string[] contentTexts = [];
    public float[] delaySeconds = [];
    public Clip?[] contentAudios = [];
}

/// <summary>Sections, of which some have several lines.</summary>
public class C9_L10_V2 : IntroPart
{
    public C9L10V2CustomContent[] customContents = [];

    public override void PlayContent(int order)
    {
        if (Array.Find(customContents, c => c.contentNumber == order) is { } custom)
        {
            Narrate(null, custom.contentAudios.FirstOrDefault());
            Begin(PlayCustomText(custom));
            return;
        }
        Node.Child(order)?.Show();
        Begin(One(order));
    }

    Steps One(int order)
    {
        yield return Narrate(contentList[order], clipList.ElementAtOrDefault(order));
    }

    public virtual Steps PlayCustomText(C9L10V2CustomContent custom)
    {
        foreach (var (i, line) in custom.contentTexts.Index())
        {
            if (string.IsNullOrEmpty(line))
            {
                Log.Warning($"Content text is empty for index: {i}");
                continue;
            }
            Player.ShowDescText(line);
            yield return i < custom.delaySeconds.Length ? custom.delaySeconds[i] : C9L10V2CustomContent.Usual;
        }
    }
}

/// <summary>Lets its own animator know that everything has been said.</summary>
public sealed class C9_L10_V2_HasTalked : Component
{
    public void HandleEndTalked() => Node.Get<Animator>()?.Set("HasTalked", true);
}

/// <summary>A large picture for each page, whose children light up one after the other, each with its line.</summary>
public class C9_L10_V3 : OneClipPages<C9_L10_V3_Data>
{
    public override IEnumerable<string> Lacks()
    {
        if (data.Any(page => page.s_obj?.Children.Count < page.Txt.Length)) yield return "a child of its page for each line";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override Steps Tell(Node page) => Narrate(Page.Txt, [Page.sound], byLetters: true, each: line =>
    {
        if (line > 0) page[line - 1].Hide();
        page[line].Show();
    });
}

/// <summary>After a story cards are dragged to their places, in any order.</summary>
public class C9_L10_V4 : CardDragPart
{
    public string[] contentList = [];
    public Clip? _clipList;

    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItem, AnyOrderSlot>(cardList, cards, dtype);

    protected override Steps? BeforeQuestions() => Narrate(contentList, [_clipList], byLetters: true);

    // What is whole again has a moment of its own.
    public override void FinishPart()
    {
        if (Node.Child("EndFrame") is not { } end)
        {
            base.FinishPart();
            return;
        }
        Close();
        end.Show();
        After(2.5f, base.FinishPart);
    }
}

/// <summary>After a story each card answers for itself.</summary>
public class C9_L10_V5 : AnsweringCards
{
    public string[] intStr = [];
    public Clip? initAudio;

    protected override float Joy => 1.5f;

    protected override Steps? BeforeQuestions() => Narrate(intStr, [initAudio], byLetters: true);
}

/// <summary>Every question has its own praise. Wrong cards say that it wasn't they, and the question comes again.</summary>
public class C9_L10_V7 : AnsweringCards
{
    public Clip?[] right_audio = [];
    public string[] right_text = [];

    protected override bool Repeats => true;

    protected override (string? Line, Clip? Clip) Praise(CardIdentifier card) =>
        (right_text.ElementAtOrDefault(questionNum), right_audio.ElementAtOrDefault(questionNum));
}

/// <summary>Seven right answers are everything: the last one makes the thousand full.</summary>
public class C9_L10_V9 : CardQuizPart
{
    const int BeforeLast = 840;

    protected override int Points => _score == BeforeLast ? 1000 - BeforeLast : 140;

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        _audioSource.Stop();
        t.Child("right")?.Show();
        yield return 1;
        if (mine == Round) Run(CorrectAnswer());
        yield return 1;
        t.Child("right")?.Hide();
    }

    public override Steps ClickWrong(Node t)
    {
        ShowWrongSign2(t.Child("wrong"));
        WrongAnswer();
        yield break;
    }
}

public sealed class C9_L10_V3_Data : OneClipPage;
