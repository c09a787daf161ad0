namespace Kestova.Camps;

/// <summary>Sections of several lines, each with its picture.</summary>
public class C12_L11_V1 : PictureForEachLine;

/// <summary>A channel and a time answer each question, in any order, and then what is on there fills the stage.</summary>
public class C12_L11_V2 : TwoRightCards
{
    const int Channels = 4;

    /// <summary>For each question what is on.</summary>
    public Node[] cells = [];

    /// <summary>For each question what is asked when only its time is still wanted, or only its channel.</summary>
    public Question[] whens = [], wheres = [];

    protected override float Rest => 2.4f;

    public override IEnumerable<string> Lacks()
    {
        if (new[] { cells.Length, whens.Length, wheres.Length }.Min() < problems.Length - intersectionNo) yield return "a picture for each question, and two further questions";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override Steps ClickRightItem(int itemIdx)
    {
        var isFirst = _clickedItemIdx < 0;
        if (!isFirst)
        {
            Player.PlayRightClickClip();
            cells.ShowOnly(QuizNum);
        }
        var answered = Run(base.ClickRightItem(itemIdx));
        if (isFirst) AskNow();
        yield return answered;
    }

    protected override void ShowQuizItem()
    {
        cells.ShowOnly(-1);
        base.ShowQuizItem();
    }

    protected override void AskNow()
    {
        if (_clickedItemIdx < 0)
        {
            base.AskNow();
            return;
        }
        var rest = (_clickedItemIdx < Channels ? whens : wheres)[QuizNum];
        Narrate(rest._questionText, rest._questionAudio);
    }
}

/// <summary>A letter that its word still lacks, or all of them. Whoever touches it throws it there, as far as it is its turn.</summary>
public sealed class ThrownLetter : Component
{
    public string letters = "";

    /// <summary>Which word of its sheet.</summary>
    public int gap;

    protected override void OnStart() => Node.Need<Button>().Clicked.Add(Throw);

    void Throw()
    {
        var part = Node.Above<WrittenSentences>()!;
        if (!part.canClick) return;
        var (field, word) = (part.Fields[gap], part.wanted[gap]);
        var written = word.StartsWith(field.Text, StringComparison.Ordinal) ? field.Text.Length : 0;
        int[] gaps = [.. Enumerable.Range(0, word.Length).Where(at => at >= written && (letters == word ? at == 0 : C12_L11.IsGap(at))), word.Length, word.Length];
        if (!word[gaps[0]..].StartsWith(letters, StringComparison.Ordinal))
        {
            Node.Pulse();
            return;
        }
        World.Play("fx:bounce");
        var home = Node.Position;
        Node.MoveTo(field.Node, .35f).Then(() =>
        {
            (Node.Position, Node.Opacity) = (home, .4f);
            field.Text = word[..gaps[1]];
        });
    }
}

/// <summary>Of two words the second one waits until the first is written.</summary>
public sealed class OneWordAtATime : Component
{
    public Node? first, second;

    /// <summary>What is said then.</summary>
    public string line = "";
    public Clip? clip;

    protected override void OnFrame()
    {
        var part = Node.Above<C12_L11_V3>()!;
        if (part.wanted.Length < 2 || part.Fields is not { Length: 2 } fields) return;
        var goesOn = fields[0].Text == part.wanted[0];
        if (goesOn && !second!.Active) part.Tell(line, clip);
        (first!.Active, second!.Active) = (!goesOn, goesOn);
        fields[1].Node.Opacity = goesOn ? 1 : 0;
    }
}

/// <summary>Two words for each picture.</summary>
public class C12_L11_V3 : WrittenSentences
{
    public void Tell(string line, Clip? clip) => Narrate(line, clip);
}

public sealed class C_Btn_Sel_C12_L11_V3 : HandsIn;

/// <summary>A word for each picture.</summary>
public class C12_L11_V4 : WrittenSentences;

public sealed class C_Btn_Sel_C12_L11_V4 : HandsIn;

/// <summary>After a long match wrong answers get a hint.</summary>
public class C12_L11_V5 : LookThenTap;

/// <summary>Who is likely to win, or to lose? Each match has two players of its own.</summary>
public class C12_L11_V6 : OwnAnswers;

public class C12_L11_V7 : WrittenSentences;

public sealed class C_Btn_Sel_C12_L11_V7 : HandsIn;

/// <summary>The right word goes into its sentence, which is then heard whole.</summary>
public class C12_L11_V8 : GapCards;

/// <summary>A wrong answer only makes its sound.</summary>
public class C12_L11_V9 : SelectQuizPart
{
    public override Steps ClickedRight(Node t)
    {
        Player.PlayRightClickClip();
        return base.ClickedRight(t);
    }

    public override Steps ClickedWrong(Node t)
    {
        canClick = false;
        var mine = Round;
        _audioSource.Stop();
        t.Child("wrong").Pulse();
        Player.PlayWrongClickClip();
        yield return .5f;
        if (mine == Round) WrongAnswer();
    }
}
