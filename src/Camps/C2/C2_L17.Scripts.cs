namespace Kestova.Camps;

/// <summary>Whatever is found is seen from near. With the last thing it is day.</summary>
public class C2_L17_V5 : ScratchPart
{
    /// <summary>What is seen when the answer of each question is found.</summary>
    public Node[] views = [];

    /// <summary>The questions with which another place begins.</summary>
    public int[] begins = [0];

    /// <summary>Where one looks while each question is asked, and from how near.</summary>
    public Vector3[] looks = [];

    protected override void OnStart()
    {
        ShowQuestion(0);
        base.OnStart();
    }

    void ShowQuestion(int question)
    {
        this.ShowPlace(question, begins);
        Look(looks[question]);
    }

    // The room still fills the window.
    void Look(Vector3 at)
    {
        var farthest = new Vector2(World.Width, World.Height) / 2 * (at.Z - 1);
        (Node.Zoom, Node.Position) = (at.Z, Vector2.Clamp(new Vector2(-at.X, -at.Y) * at.Z, -farthest, farthest));
    }

    public override Steps ClickedRight(Node t)
    {
        t["right"].Show();
        Look(Vector3.UnitZ);
        views[questionNum].Show();
        if (questionNum == problems.Length - 1) scratch?.FadeTo(0, .5f);
        return base.ClickedRight(t);
    }

    public override void NextQuestion()
    {
        base.NextQuestion();
        if (questionNum >= problems.Length) return;
        foreach (var thing in cardTransList) thing["right"].Hide();
        foreach (var view in views) view.Hide();
        ShowQuestion(questionNum);
    }
}

/// <summary>Each word has a place of its own, which holds the letters, too. What is spelled happens there.</summary>
public class C2_L17_V6 : SerialInputQuizPart
{
    public override void NextQuestion()
    {
        base.NextQuestion();
        if (questionNum >= problems.Length || Panel is not { } panel) return;
        foreach (var (letter, holder) in cardTransList.Zip(panel["holders"].Children)) letter.Position = holder.Position;
        Show(panel, isFound: false);
    }

    public override Steps CorrectAnswer()
    {
        Close();
        var mine = Round;
        if (Panel is { } panel) Show(panel, isFound: true);
        yield return 3;
        if (mine == Round) yield return Run(base.CorrectAnswer());
    }

    static void Show(Node panel, bool isFound)
    {
        panel["waits"].Active = !isFound;
        panel["found"].Active = isFound;
    }
}

/// <summary>With each riddle one sees the sheet from nearer, and others look on. After the last one all of them dance.</summary>
public class C2_L17_V7 : IntroDragPart
{
    /// <summary>What comes nearer.</summary>
    public Node[] stage = [];

    /// <summary>Where one looks with each riddle, from the middle to the right, and from how near.</summary>
    public Vector2[] looks = [];

    /// <summary>Who looks on, riddle by riddle.</summary>
    public Node? lookers;

    /// <summary>The lamp has another colour with each riddle.</summary>
    public Node[] cloths = [];

    public Node? dancers;
    public string danceStr = "";
    public Clip? danceClip;

    public override void NextQuestion()
    {
        if (answerNum < answerTypeList.Length || dancers is null or { Active: true })
        {
            PutBack();
            base.NextQuestion();
            LookAt(sectionNo - cards.Length - 1);
            return;
        }
        dancers.Show();
        Narrate(danceStr, danceClip);
        After(3.5f, base.NextQuestion);
    }

    // Whoever has been found is a shadow again, and the thing lies on the shelf: so the last one isn't left alone.
    void PutBack()
    {
        foreach (var card in cards.Where(card => card.isCorrectlyPlaced))
        {
            card.Node.Parent?.Child("inside")?.Hide();
            card.Node.FillSlot(itemTranforms.First(home => home.Children.All(thing => thing.Get<Item>() is null)));
            card.Node.Show();
            (card.isCorrectlyPlaced, card.isDraggable) = (false, true);
        }
    }

    void LookAt(int riddle)
    {
        if (riddle < 0 || riddle >= looks.Length) return;
        cloths.ShowOnly(riddle);
        var (x, zoom) = (looks[riddle].X, looks[riddle].Y);
        var farthest = 870 * (zoom - 1);
        lookers?.Children.ShowOnly(riddle);
        foreach (var piece in stage)
        {
            piece.ScaleTo(zoom, .5f).Ease(Ease.InOut);
            piece.MoveTo(new Vector2(Math.Clamp(-x * zoom, -farthest, farthest), -30), .5f).Ease(Ease.InOut);
        }
    }
}

/// <summary>Party things are found in several places, one after the other.</summary>
public class C2_L17_V8 : TickingQuiz
{
    public string startStr = "";
    public Clip? startClip;

    /// <summary>The questions with which another place begins.</summary>
    public int[] begins = [0];

    /// <summary>Where those are for which nobody asks. They come last.</summary>
    public int[] besides = [];

    protected override void OnStart()
    {
        this.ShowPlace(0, begins, besides);
        base.OnStart();
    }

    public override void NextQuestion()
    {
        base.NextQuestion();
        if (questionNum < problems.Length) this.ShowPlace(questionNum, begins, besides);
    }

    protected override (string, Clip?) Instruction => (startStr, startClip);
}

static class SeveralPlaces
{
    /// <summary>Each place has the answers of its own questions.</summary>
    public static void ShowPlace(this CardQuizPart part, int question, int[] begins, params int[] besides)
    {
        int PlaceOf(int number) => begins.Count(first => first <= number);
        foreach (var (i, thing) in part.cardTransList.Index()) thing.Active = (i < part.problems.Length ? PlaceOf(i) : besides[i - part.problems.Length]) == PlaceOf(question);
    }
}
