namespace Kestova.Camps;

/// <summary>Pictures, some with several lines.</summary>
public class C12_L11_V1 : IntroModel;

/// <summary>A channel and a time answer each question, and then the right field of the guide lights up.</summary>
public class C12_L11_V2 : TwoRightCards
{
    /// <summary>For each question its field.</summary>
    public Node[] cells = [];

    public override IEnumerable<string> Lacks()
    {
        if (cells.Length < problems.Length - intersectionNo) yield return "a field for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    /// <summary>Whoever touches a field of the guide means its channel, and then its time.</summary>
    public void ClickField(int field)
    {
        var (channel, time) = (field / 2, 2 + field % 2);
        ClickItem(_clickedItemIdx == channel ? time : channel);
    }

    protected override Steps ClickRightItem(int itemIdx)
    {
        if (_clickedItemIdx >= 0)
        {
            var cell = cells[QuizNum];
            Player.PlayRightClickClip();
            cell.Show();
            After(3.6f, cell.Hide);
        }
        return base.ClickRightItem(itemIdx);
    }
}

/// <summary>When the channel is found, only the clocks are seen, and large.</summary>
public sealed class ClocksComeNear : Component
{
    public Node[] clocks = [];
    public Vector2[] near = [];
    public float grows = 1;
    public Node? wall;

    Vector2[] far = [];
    bool isNear;

    protected override void OnStart() => far = [.. clocks.Select(clock => clock.Position)];

    protected override void OnFrame()
    {
        var part = Node.Above<C12_L11_V2>()!;
        var comes = part._clickedItemIdx >= 0 && !clocks.Contains(part.btnsList[part._clickedItemIdx]);
        if (comes == isNear) return;
        isNear = comes;
        wall!.Active = comes;
        foreach (var (i, clock) in clocks.Index())
        {
            clock.MoveTo(comes ? near[i] : far[i], .4f);
            clock.ScaleTo(comes ? grows : 1, .4f);
        }
    }
}

/// <summary>A letter that its word still lacks. Whoever touches it throws it there, as far as it is its turn.</summary>
public sealed class ThrownLetter : Component
{
    public char letter;

    protected override void OnStart() => Node.Need<Button>().Clicked.Add(Throw);

    void Throw()
    {
        var part = Node.Above<WrittenSentences>()!;
        if (!part.canClick) return;
        var (field, word) = (part.Node["sheets"][part.questionNum].Below<InputField>()!, part.wanted[0]);
        var written = word.StartsWith(field.Text, StringComparison.Ordinal) ? field.Text.Length : 0;
        var gaps = Enumerable.Range(0, word.Length).Where(C12_L11.IsGap).Where(at => at >= written).Append(word.Length).Append(word.Length).ToArray();
        if (gaps[0] == word.Length || word[gaps[0]] != letter)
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

/// <summary>Two words for each picture.</summary>
public class C12_L11_V3 : WrittenSentences;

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
