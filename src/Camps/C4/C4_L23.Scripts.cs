namespace Kestova.Camps;

/// <summary>Somebody looks better after each right answer.</summary>
public class C4_L23_V3 : C4_L17_V1
{
    /// <summary>How he looks: the first one shows until something has helped.</summary>
    public Node[] t_objs = [];

    public int t_idx;

    public override IEnumerable<string> Lacks()
    {
        if (t_objs.Length <= answerList.Length) yield return "one picture more in t_objs than there are questions";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void CorrectAnswer()
    {
        base.CorrectAnswer();
        t_objs.ShowOnly(t_idx = Math.Min(t_idx + 1, t_objs.Length - 1));
    }
}

/// <summary>
/// A talking face asks how the child is. Its mouth moves in another way with each question and after each answer. One yes is enough for the ending in bed.
/// </summary>
public class C4_L23_V4 : YesNoTapPart
{
    public Node? sick_lastObj, fine_lastObj;
    public string sick_lastStr = "", fine_lastStr = "";
    public Clip? sick_lastClip, fine_lastClip;

    /// <summary>Has a <see cref="CharAnim"/>, which gets its pictures from here.</summary>
    public Picture? mouth;

    public Sprite?[] good_sprites = [], notgood_sprites = [];
    public List<C4_L23_V4_Data> q_ng_sprites = [];
    public bool isSick;

    /// <summary>What comes of each answer: it shows instead of the question until the next one.</summary>
    public Node[] yesObjs = [], noObjs = [];

    public override IEnumerable<string> Lacks()
    {
        if (sick_lastObj is null || fine_lastObj is null) yield return "sick_lastObj and fine_lastObj for its end";
        if (mouth?.Node.Get<CharAnim>() is null) yield return "a mouth that can move";
        if (!isIgnoreQuestionList && q_ng_sprites.Count < _twoStateList.Length) yield return "pictures of the mouth in q_ng_sprites for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    /// <summary>All lines that are left, one after the other.</summary>
    public override Steps StartTutorial()
    {
        for (; _contentIndex < contentList.Length; _contentIndex++) yield return Narrate(contentList[_contentIndex], clipList.ElementAtOrDefault(_contentIndex), cut: false);
        Run(EndTutorial());
    }

    public override Steps ShowQuestions()
    {
        isCanClick = false;
        if (Statement is not { } statement)
        {
            Run(Close(isSick));
            yield break;
        }
        if (isTutorial && _contentIndex < contentList.Length && _contentIndexList.ElementAtOrDefault(_contentIndex) == _currentIndex)
        {
            Run(StartTutorial());
            yield break;
        }
        if (!isIgnoreQuestionList)
        {
            questionTransList.ShowOnly(-1);
            yesObjs.ShowOnly(-1);
            noObjs.ShowOnly(-1);
            yield return Run(Move(q_ng_sprites[_currentIndex].qSprites));
            questionTransList.ShowOnly(_currentIndex);
        }
        yield return Narrate(statement.Content, statement.ContentClip, cut: false);
        Rest();
        isCanClick = true;
    }

    // Who listens looks like the last picture.
    void Rest()
    {
        var anim = mouth!.Node.Get<CharAnim>()!;
        if (isIgnoreQuestionList || anim.charSprites.Count == 0) return;
        mouth.Sprite = anim.charSprites[^1];
        anim.charSprites.Clear();
    }

    Steps Move(Sprite?[] look)
    {
        var anim = mouth!.Node.Get<CharAnim>()!;
        anim.charSprites.Clear();
        yield return .1f;
        anim.charSprites.AddRange(look);
        yield return .1f;
        anim.isStop = false;
        anim.Run(anim.AnimSprite());
    }

    public override void YesButtonClick() => Press(true);

    public override void NoButtonClick() => Press(false);

    // Who presses while the face still speaks hasn't heard it yet.
    void Press(bool isYes)
    {
        if (!isCanClick) return;
        isCanClick = false;
        isSick |= isYes;
        Run(Judge(isYes));
    }

    Steps Judge(bool isYes)
    {
        if ((isYes ? yesObjs : noObjs).ElementAtOrDefault(_currentIndex) is { } outcome)
        {
            questionTransList.ShowOnly(-1);
            outcome.Show();
        }
        yield return Run(Move(isYes ? good_sprites : notgood_sprites));
        Run(CheckResult(Statement!.isCorrect == isYes));
    }

    Steps Close(bool isIll)
    {
        (isIll ? sick_lastObj : fine_lastObj)!.Show();
        yield return Narrate(isIll ? sick_lastStr : fine_lastStr, isIll ? sick_lastClip : fine_lastClip);
        FinishPart();
    }
}

public class C4_L23_V6 : C4_L20_V6;

/// <summary>Whoever has been found keeps what helps.</summary>
public class C4_L23_V7 : OpenedByClip
{
    protected override bool KeepsMarks => true;
}

public class C4_L23_V8 : OpenedByClip;

/// <summary>After the pages somebody says what is to be done.</summary>
public class C4_L23_V2 : OpenedQuiz
{
    public string quizStr = "";
    public Clip? quizClip;

    protected override (string, Clip?) Opening => (quizStr, quizClip);
}

/// <summary>How a mouth moves while it asks, and in the end how it rests.</summary>
public class C4_L23_V4_Data
{
    public Sprite?[] qSprites = [];
}

/// <summary>Each statement has a place of its own: of these pieces one shows at a time.</summary>
public sealed class TurnsWithStatements : Component
{
    int shown = -1;

    protected override void OnFrame()
    {
        var current = Math.Min(Node.Above<YesNoTapPart>()!._currentIndex, Node.Children.Count - 1);
        if (current != shown) Node.Children.ShowOnly(shown = current);
    }
}
