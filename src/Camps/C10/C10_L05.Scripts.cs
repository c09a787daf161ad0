namespace Kestova.Camps;

public class C10_L05_V1 : IntroModel;

/// <summary>Each thing is seen from close by when it has been put away, and the door opens after the last one.</summary>
public class C10_L05_V4 : introDrag7Answerpart
{
    /// <summary>The things as they lie in their places.</summary>
    public Node[] found = [];
    public Node? lens;

    public Node? opens;
    public string openText = "";
    public Clip? openAudio;

    protected override Steps correctPlay(int answer)
    {
        var thing = found[curItemIndex];
        // All that is in this cupboard is seen above the line.
        lens!.Position = thing.Parent!.Position + new Vector2(thing.Position.X * .4f, -45);
        Section!.Touchable = false;
        lens.Show();
        yield return Run(base.correctPlay(answer));
        lens.Hide();
        yield return .7f;
        Section.Touchable = true;
        if (answerNum < answerTypeList.Length) yield break;
        opens!.Show();
        yield return Narrate(openText, openAudio);
    }
}

/// <summary>
/// A story in four scenes, its first children: a door, the lock that wants a number, a key to be found, and a button to be pressed before the time is over.
/// Whoever errs at the lock or with the key begins again. The last scene's third child is the good ending, and its fourth the other one.
/// </summary>
public class C10_L05_V7 : CardQuizPart, ILetterTaps
{
    const int Scenes = 4;
    const float Seconds = 5;
    const string Key = "11", Button = "12";

    static readonly int[] pwd = [3, 1, 5, 8, 0, 4, 1];

    /// <summary>The number that opens the door.</summary>
    public static string Code => string.Concat(pwd);

    /// <summary>Shows what is typed.</summary>
    public Label? display;

    /// <summary>There the number is written. It is seen once more while somebody speaks of it.</summary>
    public Node? ceiling;

    /// <summary>The right key in its hole.</summary>
    public Node? unlocks;

    /// <summary>Counts the last seconds.</summary>
    public Node? countdown;

    /// <summary>So many digits are right already.</summary>
    [NotStored] public int pwdId;

    /// <summary>The button was pressed in time.</summary>
    [NotStored] public bool isFinish;

    protected override string[] Signs => [];

    public override IEnumerable<string> Lacks()
    {
        if (Node.Children.Count < Scenes || Node[0].Child("no") is null || Node[3].Children.Count < 4)
            yield return "four scenes, a wrong sign called \"no\" in the first one, and both endings in the last one";
        if (problems.Length < Scenes + 1) yield return "a question for each scene, and one for the good ending";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion() => Begin(playContent(questionNum));

    public Steps playContent(int order)
    {
        if (order < Scenes) Node.Children.Take(Scenes).ShowOnly(order);
        switch (order)
        {
            case 0:
                canClick = false;
                Player.ShowDescText("");
                Node[0].Zoom = .2f;
                yield return Node[0].ScaleTo(1, 2);
                NextQuestion();
                break;
            case 1:
                canClick = false;
                ceiling?.Hide();
                foreach (var line in problems[..2])
                {
                    yield return Narrate(line._questionText, line._questionAudio);
                    if (line == problems[0]) ceiling?.Show();
                    yield return Narrate(line._extraQuestion, line._extraAudio);
                    ceiling?.Hide();
                }
                canClick = true;
                break;
            case 3:
                unlocks!.Show();
                yield return Narrate(problems[2]._extraQuestion, problems[2]._extraAudio);
                unlocks.Hide();
                yield return Narrate(Current!._questionText, Current._questionAudio);
                countdown!.Show();
                yield return Seconds;
                Close();
                yield return Run(End(3, Current._wrongDescription, Current._wrongAudio));
                break;
            case 4:
                isFinish = true;
                Close();
                yield return Run(End(2, Current!._questionText, Current._questionAudio));
                break;
            default:
                Narrate(Current!._questionText, Current._questionAudio);
                break;
        }
    }

    Steps End(int ending, string? line, Clip? clip)
    {
        Node[3].Children.Take(Scenes).ShowOnly(ending);
        yield return Narrate(line, clip);
        FinishPart();
    }

    public override void OnCardClick(CardIdentifier card)
    {
        if (!canClick) return;
        currentCard = card;
        if (questionNum == 1) Enter(card);
        else if (card._identifier == (questionNum == 2 ? Key : Button)) NextQuestion();
        else if (questionNum == 2) BeginAgain();
    }

    bool? ILetterTaps.Wants(Node tapped) => questionNum == 1 && tapped.Get<CardIdentifier>() is { } key ? key._identifier == $"{pwd[pwdId]}" : null;

    void Enter(CardIdentifier key)
    {
        key.Node[1].Show();
        if (key._identifier != $"{pwd[pwdId]}")
        {
            BeginAgain();
            return;
        }
        pwdId++;
        display?.Text = Code[..pwdId];
        if (pwdId == pwd.Length) NextQuestion();
    }

    /// <summary>Takes back what is typed.</summary>
    public void Clear()
    {
        foreach (var card in cardTransList) card.Child("lit")?.Hide();
        pwdId = 0;
        display?.Text = "";
    }

    void BeginAgain()
    {
        questionNum = -1;
        NextQuestion();
        ShowWrongSign(Node[0]["no"]);
    }

    public override void ShowWrongSign(Node? wrongSign)
    {
        Clear();
        wrongSign.Flash(this, 3);
    }
}

/// <summary>Each question has a panel, a child of the first one, that lights up while a reply is heard. Who errs may try again at once.</summary>
public class C10_L05_V8 : CardsWithReplies
{
    Node? Light => Node[0].Child(questionNum)?.Child("right");

    protected override void TellQuestion()
    {
        Node[0].Children.Take(problems.Length).ShowOnly(questionNum);
        base.TellQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        Light?.Show();
        return base.ClickedRight(t);
    }

    public override Steps ClickWrong(Node t)
    {
        ShowWrongSign2(t["wrong"]);
        Begin(Answer(Light));
        yield break;
    }

    Steps Answer(Node? light)
    {
        var mine = Round;
        light?.Show();
        yield return Reply(false);
        if (mine == Round) light?.Hide();
    }
}

public class C10_L05_V9 : GapCards;

/// <summary>While a word is spelled, one of these is there for each letter that lies in its place.</summary>
public sealed class ShinesWithLetters : Component
{
    protected override void OnFrame()
    {
        foreach (var (place, thing) in Node.Above<SpellPart>()!.Node["places"].Children.Zip(Node.Children))
            thing.Active = place.Name.Length == 1 || place.Below<CardItem>() is not null;
    }
}

/// <summary>A board that tips over, so that one sees who is behind it.</summary>
public sealed class FallsOver : Component
{
    protected override void OnShown()
    {
        Node.Rotation = default;
        After(.7f, () => Node.TurnTo(new Vector3(62, 0, 0), .4f).Ease(Ease.In));
    }
}
