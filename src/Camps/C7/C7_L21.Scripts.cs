namespace Kestova.Camps;

/// <summary>The street at night is told first; then it is true or not.</summary>
public class C7_L21_V3 : IntroYesNoPart;

public class C7_L21_V4() : ChangedByTaps("sel", atOnce: true);

public class C7_L21_V5_Data : RSData;

/// <summary>Who listens to the end may answer.</summary>
public class C7_L21_V5 : ToldQuestions<C7_L21_V5_Data>
{
    protected override bool IsQuick => false;
}

/// <summary>Each question has a picture that lights up. After four questions the next board comes.</summary>
public class C7_L21_V7 : AnsweringPlaces
{
    /// <summary>A picture for each question, with its light "right".</summary>
    public Node[] p_objs = [];

    public Node[] q_obs = [];

    /// <summary>The last board that has come.</summary>
    [NotStored] public int idx = -1;

    const int OnABoard = 4;

    public override IEnumerable<string> Lacks()
    {
        if (p_objs.Length < problems.Length) yield return "a picture in p_objs for each question";
        if (q_obs.Length * OnABoard < problems.Length) yield return $"a board in q_obs for every {OnABoard} questions";
        foreach (var lack in base.Lacks().Concat(p_objs.Without("right"))) yield return lack;
    }

    public override void NextQuestion()
    {
        base.NextQuestion();
        p_objs.Select(p => p["right"]).ShowOnly(questionNum);
        if (questionNum % OnABoard == 0) q_obs.ElementAtOrDefault(++idx)?.Show();
    }
}

/// <summary>Who is told about is seen, with the right clock and two others.</summary>
public sealed class AtWorkNow : OnEachQuestion<C7_L21_V7>
{
    public Node[] Homes = [];

    /// <summary>Whoever works is now to the left of the clock, now to the right, and what is chosen from lies on the other side.</summary>
    public static int Side(int asked) => asked % 2 == 0 ? 1 : -1;

    protected override void SetOut(C7_L21_V7 quiz, int asked)
    {
        int[] there = [.. Kit.Among(asked, asked, [.. new[] { 1, 2 }.Select(next => asked / 4 * 4 + (asked + next) % 4)])];
        for (var i = 0; i < Homes.Length; i++)
        {
            (quiz.p_objs[i].Active, quiz.slotItemList[i].Active, Homes[i].Active) = (i == asked, i == asked, there.Contains(i));
            // A clock that has been used comes back.
            if (quiz.dragItemList[i] is { Active: false } used) used.At(0, 0).Show();
            Homes[i].Position = new(Side(asked) * 735, 285 - Math.Max(0, Array.IndexOf(there, i)) * 268);
        }
    }
}

/// <summary>One try a question, and each right answer has the same reply. Whoever was found may say something first.</summary>
public class C7_L21_V8 : CardQuizPart
{
    /// <summary>Holds a picture for each question.</summary>
    public Node? img;

    public Clip? r_clip;
    public string r_str = "";

    public Reply[] replies = [];

    public override IEnumerable<string> Lacks()
    {
        if (img?.Children.Count != problems.Length) yield return "a picture in img for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        img!.Children.ShowOnly(questionNum);
        base.TellQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t["right"].Show();
        yield return Praise(t);
        if (mine == Round && replies.ElementAtOrDefault(questionNum) is { } first) yield return Narrate(first.lines[0], first.clips[0]);
        if (mine != Round) yield break;
        Run(CorrectAnswer());
        yield return Narrate(r_str, r_clip);
        yield return 1;
        t["right"].Hide();
    }

    // A second tap while the answer is told would cost the next question.
    public override Steps ClickWrong(Node t)
    {
        Close();
        var mine = Round;
        yield return Narrate(Current!._wrongDescription, Current._wrongAudio);
        if (mine == Round) WrongAnswer();
    }

    public override void WrongAnswer() => NextQuestion();
}

/// <summary>Is seen as soon as the answer has been counted.</summary>
public sealed class OnceCounted : Component
{
    int before;

    protected override void OnShown()
    {
        before = Node.Above<C7_L21_V8>()!._score;
        Node.Opacity = 0;
    }

    protected override void OnFrame()
    {
        if (Node.Above<C7_L21_V8>()!._score > before) Node.Opacity = 1;
    }
}
