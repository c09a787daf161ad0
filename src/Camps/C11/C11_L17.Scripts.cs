using System.Globalization;

namespace Kestova.Camps;

/// <summary>Behind the told sections there is a picture for each question, the first one after a gap.</summary>
public class C11_L17_V2 : IntroInputPart
{
    public override void NextQuestion()
    {
        var first = contentList.Length + 1;
        Node.Child(first + questionNum)?.Hide();
        questionNum++;
        sectionNo = first + questionNum;
        if (Asked is null) return;
        Section?.Show();
        this.AsksAnew();
    }
}

/// <summary>The child counts its own heartbeats while a clock runs for a minute, and types how many there were, at rest and after skipping.</summary>
public class C11_L17_V7 : Part
{
    // The hand begins here, and each quarter of the way takes a quarter of a minute.
    const float Upright = 13, Quarter = 15;

    // These wait for a number.
    static readonly int[] typing = [4, 6];

    public string[] contentList = [];
    public Clip?[] clipList = [];

    /// <summary>Said to a number that may be true, and to any other.</summary>
    public Clip? rightclip, wrongclip;
    public string rightDesc = "", wrongDesc = "";

    public int sectionNo;

    public override int Present => sectionNo;

    public Node? clock_second, input_pane;
    public Clip? clock_clip;

    /// <summary>No child's heart beats less often in a minute, nor more often.</summary>
    [NotStored] public int[] likely = [60, 140];

    [NotStored] public string pulse_value = "";
    [NotStored] public bool isClickClock;

    Routine? minute;

    Node? Section => Node.Child(sectionNo);

    public override IEnumerable<string> Lacks()
    {
        if (clock_second is null || input_pane is null) yield return "clock_second and input_pane";
        if (Node.Children.Count < contentList.Length || !clipList.Suits(contentList)) yield return "a child and a clip for each line";
    }

    protected override void OnStart() => Run(Init());

    public virtual Steps Init()
    {
        yield return Count(0, 1, 1, Look);
        PlayContent(sectionNo);
        isStart = true;
    }

    void Look(float there) => (Node.Opacity, Node.Zoom) = (there, there);

    public virtual void PlayContent(int order) => Narrate(contentList[order], clipList.ElementAtOrDefault(order), cut: false);

    protected override void OnFrame()
    {
        if (isClickClock && !_audioSource.IsPlaying) _audioSource.PlayOnce(clock_clip);
        if (HasTold()) Buttons(true);
    }

    public override void Next()
    {
        if (sectionNo + 1 < contentList.Length)
        {
            Turn(sectionNo + 1);
            return;
        }
        _audioSource.Stop();
        Buttons(false);
        isStart = false;
        input_pane!.Hide();
        Player.ShowDescText("");
        Count(1, 0, 1, Look).Then(EndPart);
    }

    public override void Previous()
    {
        if (sectionNo <= typing[0]) Turn(Math.Max(0, sectionNo - 1));
    }

    public override void Refresh()
    {
        Buttons(false);
        PlayContent(sectionNo);
        isStart = true;
    }

    void Turn(int section)
    {
        minute?.Stop();
        isClickClock = false;
        _audioSource.Stop();
        Buttons(false);
        Section?.Hide();
        sectionNo = section;
        Section?.Show();
        PlayContent(sectionNo);
        var types = typing.Contains(sectionNo);
        input_pane!.Active = types;
        isStart = !types;
    }

    public void onClickStart()
    {
        if (!isClickClock) minute = Run(Minute());
    }

    Steps Minute()
    {
        isClickClock = true;
        _audioSource.PlayOnce(clock_clip);
        clock_second!.Angle = Upright;
        for (var quarter = 1; quarter <= 4; quarter++) yield return clock_second.TurnTo(Upright - 90 * quarter, Quarter);
        Turn(sectionNo + 1);
    }

    public void onChangeTextValue(string text) => pulse_value = text;

    public void onClickSubmit(Node sender)
    {
        if (!int.TryParse(pulse_value, CultureInfo.InvariantCulture, out var beats)) return;
        isStart = true;
        if (beats >= likely[0] && beats <= likely[1]) Narrate(rightDesc, rightclip);
        else Narrate(wrongDesc, wrongclip);
    }
}
