namespace Kestova.Camps;

public class C7_L24_V2_Data : Replies;

/// <summary>Somebody needs something. When it has come, there is time to look on.</summary>
public class C7_L24_V2 : RepliesToAll<C7_L24_V2_Data>
{
    /// <summary>Holds a picture for each question.</summary>
    public Node? img;

    const float LooksOn = 7;

    public override IEnumerable<string> Lacks()
    {
        if (img?.Children.Count != answerList.Length) yield return "a picture in img for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void buttonCallBack(Node t)
    {
        if (isCanClick) _audioSource.Stop();
        base.buttonCallBack(t);
    }

    public override Steps ClickRight(Node t)
    {
        Close();
        t.Mark(true);
        Reply(t);
        yield return LooksOn;
        t.Mark(false);
        if (answerNum + 1 < answerList.Length) img!.Children.ShowOnly(answerNum + 1);
        CorrectAnswer();
    }

    public override Steps ClickWrong(Node t)
    {
        _clickWrongCount++;
        if (wrongAudio is not null) _audioSource.PlayOnce(wrongAudio);
        return base.ClickWrong(t);
    }

    // The reply says enough.
    public override void ShowWrongSign(Node? wrongSign) => wrongSign.Pulse();
}

/// <summary>Three things are there with each question, the right one among them. Cards that lie in frames are used up, so none is there again after its own question.</summary>
public sealed class ThreeAtOnce : Component
{
    public IntroTapPart? Part;

    /// <summary>Which one each question asks for.</summary>
    public int[] Right = [];

    /// <summary>What else is there.</summary>
    public int[][] Others = [];

    public Node[] Things = [];
    public Node[] Frames = [];
    public Vector2[] Places = [];

    /// <summary>With every other question they are on the other side.</summary>
    public bool ChangesSides;

    // Where the right one is, in no order that could be found.
    static readonly int[] turns = [0, 2, 2, 1, 0, 1, 2, 0];

    int seen = -1;

    protected override void OnFrame()
    {
        var asked = Frames.Length == 0 ? Part!.answerNum : Math.Max(0, Part!.sectionNo - Part.introSectionCount - 1);
        if (asked == seen || asked >= Right.Length) return;
        // What is still in a hand goes back to where it was.
        if (Frames.Length > 0 && Things.Skip(asked).Any(thing => thing.Position.Length() > 1)) return;
        seen = asked;
        foreach (var place in Frames.Length == 0 ? Things : Frames) place.Hide();
        for (var i = 0; i < Places.Length; i++)
        {
            var thing = Things[i == 0 ? Right[asked] : Others[asked][i - 1]];
            var place = Frames.Length == 0 ? thing : thing.Parent!;
            place.Position = Places[(i + turns[asked % turns.Length]) % Places.Length] * new Vector2(ChangesSides && asked % 2 > 0 ? -1 : 1, 1);
            place.Show();
        }
    }
}

/// <summary>A bell that rings when its page comes, and whenever it is touched.</summary>
public sealed class C7_L24_Clock_Ring : Component
{
    public Clip? ring_clip;

    public void ClockRing() => World.Play(ring_clip);
}

/// <summary>What was found is taken away: its child "img" goes. One of the right answers is followed by a line of its own.</summary>
public class C7_L24_V4() : ChangedByTaps("img", atOnce: true)
{
    /// <summary>The section with that answer, and the line.</summary>
    public int finale = 32;
    public string f_str = "";
    public Clip? a_clip;

    protected override Steps? Reply() => sectionNo == finale ? Finish() : base.Reply();

    Steps Finish()
    {
        yield return Narrate(f_str, a_clip);
    }
}

public class C7_L24_V5_Wrong_Data : Replies;

/// <summary>Each wrong card hears why it doesn't help. After a right answer the next picture comes.</summary>
public class C7_L24_V5 : CardQuizPart
{
    /// <summary>Holds a picture for each question.</summary>
    public Node? img;

    /// <summary>An entry for each question.</summary>
    public C7_L24_V5_Wrong_Data[] data = [];

    public override IEnumerable<string> Lacks()
    {
        if (data.Length < problems.Length || img?.Children.Count != problems.Length) yield return "an entry in data and a picture in img for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t["right"].Show();
        yield return Run(PraiseAndLookOn(t));
        if (mine != Round) yield break;
        if (questionNum + 1 < problems.Length) img!.Children.ShowOnly(questionNum + 1);
        Run(CorrectAnswer());
        yield return 1;
        t["right"].Hide();
    }

    public override Steps ClickWrong(Node t)
    {
        var (mine, card) = (Round, t.Get<CardIdentifier>()!);
        ShowWrongSign(t["wrong"]);
        if (data[questionNum].To(card._identifier) is var (line, clip)) Narrate(line, clip);
        yield return 1;
        if (mine != Round) yield break;
        if (card._wrongaudio is not null) yield return Narrate(card._wrongdescription ?? "", card._wrongaudio);
        if (mine == Round) WrongAnswer();
    }
}

/// <summary>Words are dragged into sentences, and each sentence has a reply. All are written in one size, which goes with the screen.</summary>
public class C7_L24_V6 : IntroDragSecondPart
{
    public string[] r_strs = [];
    public Clip?[] r_clips = [];

    /// <summary>Sizes are counted on a screen so wide.</summary>
    const float Canvas = 812;

    public override IEnumerable<string> Lacks()
    {
        if (r_strs.Length < answerTypeList.Length || !r_clips.Suits(r_strs)) yield return "a reply with its clip for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        base.OnStart();
        var size = (IsTablet ? 40 : World.Screen.Height > 992 ? 28 : 24) * World.Width / Canvas;
        // What is too long for its place still shrinks.
        foreach (var label in Node["excercise"].AllBelow<Label>()) label.FontSize = size;
    }

    // From the last page there is only one way: on to the sentences.
    protected override void Told()
    {
        if (sectionNo < introSectionCount) base.Told();
        else if (sectionNo == introSectionCount) Player.ControlNextPanel(false, true, false);
    }

    public override void CorrectAnswer() => Run(PCorrectAnswer());

    public Steps PCorrectAnswer()
    {
        isCanClick = false;
        var question = sectionNo - introSectionCount - 1;
        if (question >= 0)
        {
            // It happens while it is told.
            target_objs[question].Child("then")?.Show();
            yield return Narrate(r_strs[question], r_clips[question]);
        }
        base.CorrectAnswer();
    }
}

public class C7_L24_V8 : PlaceByPlace;
