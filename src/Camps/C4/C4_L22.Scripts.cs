namespace Kestova.Camps;

public class C4_L22_V2 : C4_L21_V4;

/// <summary>Each question has a picture of its own, and after a while a second line in the place of the first one.</summary>
public class C4_L22_V3 : CardQuizPart
{
    public C4_L22_V3_Data[] data = [];
    public Node[] objs = [];

    public override IEnumerable<string> Lacks()
    {
        if (data.Length < problems.Length || objs.Length < problems.Length) yield return "an entry of data and of objs for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void NextQuestion()
    {
        objs.ShowOnly(-1);
        base.NextQuestion();
    }

    protected override void TellQuestion()
    {
        objs.ShowOnly(questionNum);
        base.TellQuestion();
        Run(PQuestion());
    }

    Steps PQuestion()
    {
        var (mine, second) = (Round, data[questionNum]);
        yield return second.interval;
        if (mine == Round) Player.ShowDescText(second.extra_str);
    }

    public override Steps CurrentRefresh()
    {
        Run(PQuestion());
        return base.CurrentRefresh();
    }
}

/// <summary>
/// Knock so many times on the right door, and it opens. Doors are called by their numbers. A question's second line is what somebody says who opens,
/// and the door's child "inside" shows who that is; its child "count" counts along.
/// </summary>
public class C4_L22_V7 : Part, ILetterTaps
{
    /// <summary>After so many seconds without a knock the question comes again.</summary>
    const float Patience = 9;

    public Question[] questions = [];
    public C4_L22_V7_Data[] data = [];

    /// <summary>Knocks on the right door so far, and the present question.</summary>
    public int currentCount, qIdx;

    public override int Present => qIdx;

    public Sprite? openSprite;

    /// <summary>What the pointer looks like, and for a moment after each knock.</summary>
    public Sprite? cursorTexture, cursorTexture_1;

    public Vector2 hotSpot;

    /// <summary>Looks like this when all doors have opened.</summary>
    public Picture? flag;
    public Sprite? f_1;

    public Clip? knock_clip, right_clip;

    Node? pointer, counted;
    bool isOpening;
    double quiet;

    public override IEnumerable<string> Lacks()
    {
        if (questions.Length == 0 || data.Length < questions.Length) yield return "questions, and an entry of data for each";
        foreach (var number in data.Select(d => $"{d.answer_num}").Distinct())
            if (!Node.Tree().Any(n => n.Name == number && n.Get<Button>() is not null)) yield return $"the door \"{number}\"";
    }

    protected override void OnStart()
    {
        Buttons(false);
        pointer = PointerPicture.Over(Node, cursorTexture, hotSpot);
        Begin(PlayQuestion());
    }

    Steps PlayQuestion()
    {
        quiet = World.Time;
        var question = questions[qIdx];
        yield return Narrate(question._questionText, question._questionAudio);
        quiet = World.Time;
    }

    protected override void OnFrame()
    {
        if (!isOpening && qIdx < questions.Length && !_audioSource.IsPlaying && World.Time - quiet > Patience) Begin(PlayQuestion());
    }

    bool IsWanted(Node door) => qIdx < data.Length && door.Name == $"{data[qIdx].answer_num}";

    // Who is quick knocks as often as others.
    bool? ILetterTaps.Wants(Node tapped) => int.TryParse(tapped.Name, out _) ? IsWanted(tapped) : null;

    public void onClickBtn(Node door) => Run(PlayClickBtn(door));

    Steps PlayClickBtn(Node door)
    {
        quiet = World.Time;
        _audioSource.PlayOnce(knock_clip);
        Look(cursorTexture_1);
        yield return .3f;
        Look(cursorTexture);
        // While a door opens, others may be knocked on, but nobody counts.
        if (isOpening) yield break;
        if (!IsWanted(door))
        {
            Count(door, 0);
            if (door.Child("wrong") is { } mark) ShowWrongSign(mark);
            yield break;
        }
        Count(door, currentCount + 1);
        if (currentCount < data[qIdx].count_num) yield break;
        isOpening = true;
        pointer?.Hide();
        yield return Run(OpenDoor(door));
        if (qIdx == questions.Length) yield break;
        isOpening = false;
        pointer?.Show();
        Begin(PlayQuestion());
    }

    Steps OpenDoor(Node door)
    {
        door.Child("txt")?.Hide();
        _audioSource.PlayOnce(right_clip);
        yield return 1;
        Count(door, 0);
        if (door.Child("img")?.Get<Picture>() is { } picture) picture.Sprite = openSprite;
        door.Child("inside")?.Show();
        var question = questions[qIdx++];
        if (qIdx == questions.Length && flag is not null) flag.Sprite = f_1;
        if (question._extraAudio is not null) yield return Narrate(question._extraQuestion, question._extraAudio);
        if (qIdx < questions.Length) yield break;
        yield return 2;
        FinishPart();
    }

    void Count(Node door, int knocks)
    {
        currentCount = knocks;
        counted?.Hide();
        if (knocks == 0 || (counted = door.Child("count")) is null) return;
        if (counted.Below<Label>() is { } label) label.Text = $"{knocks}";
        counted.Restart();
    }

    void Look(Sprite? picture)
    {
        if (pointer?.Get<Picture>() is { } look && picture is not null) look.Sprite = picture;
    }

    public virtual void ShowWrongSign(Node mark) => mark.Pulse();
}

public class C4_L22_V8 : OpenedByClip;

/// <summary>When a question's second line comes, and what it says.</summary>
public class C4_L22_V3_Data
{
    public float interval;
    public string extra_str = "";
}

/// <summary>How many knocks, and on which door.</summary>
public class C4_L22_V7_Data
{
    public int count_num, answer_num;
}
