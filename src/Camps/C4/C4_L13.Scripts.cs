namespace Kestova.Camps;

/// <summary>Six questions inside; then a line leads out, and the others follow there.</summary>
public class C4_L13_V3 : IntroNextDragPart
{
    public Node? inside, outside;
    public string in_cleanup_str = "", goOutside_str = "", outside_clean_str = "";
    public Clip? in_cleanup_clip, goOutside_clip, outside_clean_clip;

    /// <summary>Each shows for three questions.</summary>
    public Node[] corners = [];

    protected override void TellQuestion()
    {
        foreach (var (i, corner) in corners.Index()) corner.Active = i == questionNum / 3;
        base.TellQuestion();
    }

    public override void NextQuestion()
    {
        if (questionNum == 5) Begin(NQ());
        else base.NextQuestion();
    }

    Steps NQ()
    {
        canClick = false;
        yield return Narrate(in_cleanup_str, in_cleanup_clip);
        Sharing.TakeTurns(inside, outside, true);
        // What is tidied there is seen at once.
        foreach (var (i, corner) in corners.Index()) corner.Active = i == 2;
        yield return Narrate(goOutside_str, goOutside_clip);
        GoOn();
    }

    void GoOn() => base.NextQuestion();

    public override Steps ClickedRight(Node t)
    {
        t.Child("right")?.Show();
        if (questionNum == problems.Length - 1)
        {
            Close();
            var mine = Round;
            yield return Narrate(outside_clean_str, outside_clean_clip);
            if (mine != Round) yield break;
        }
        Run(CorrectAnswer());
        yield return 1;
    }
}

/// <summary>One song, and the part is over.</summary>
public class C4_L13_V4 : Part
{
    public Clip? aClip;

    protected override void OnStart() => Run(PlaySong());

    Steps PlaySong()
    {
        yield return Narrate(null, aClip);
        FinishPart();
    }
}

/// <summary>Every right card is confirmed and says where it belongs. Each question has a view of its own, with one home in it.</summary>
public class C4_L13_V7 : CardDragPart
{
    public string yes_right_str = "";
    public Clip? yes_right_clip;
    public Node[] views = [];

    public C4_L13_V7() => dragMode = ITemDragDropMode.ReturnDragDropTrans;

    protected override void TellQuestion()
    {
        foreach (var (i, view) in views.Index())
        {
            view.Active = i == questionNum;
            slotItemList[i].Child("lives")!.Active = i < questionNum;
            var guest = Array.Find(dragItemList, guest => guest.Name == Guest(i))!;
            // Who has a home already rides along once more, so that there are always three.
            var turn = (i - questionNum + views.Length) % views.Length;
            guest.Active = turn < 3;
            guest.Parent!.Position = new(-270 + (turn + FewAtOnce.PlaceFor(questionNum, 3)) % 3 * 430, guest.Parent.Position.Y);
            guest.Child("right")?.Hide();
        }
        base.TellQuestion();
    }

    string Guest(int question) => problems[question]._answer.Split(',')[0];

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        Close();
        var mine = Round;
        dragt.Child("right")?.Show();
        dropt.Child("lives")!.Show();
        dragt.Hide();
        yield return Narrate(yes_right_str, yes_right_clip);
        if (mine == Round && dragt.Get<CardIdentifier>() is { } card) yield return Narrate(card._rightdescription, card._rightaudio);
        if (mine == Round) Run(CorrectAnswer());
        yield return 1;
    }
}

public class C4_L13_V8 : OpenedByClip;
