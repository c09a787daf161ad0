namespace Kestova.Camps;

/// <summary>Each question has its picture, and a reply to the right card and to all others. Nothing is scored.</summary>
public abstract class CardsWithReplies : CardQuizPart
{
    const int BorderFrom = 4;

    /// <summary>Are the replies given? Otherwise a border shows from the fifth question on.</summary>
    public bool isRightAnswer;

    public Picture? topImg;
    public Sprite?[] question_sprite = [];

    /// <summary>For each question what is said after the right card, and after another one.</summary>
    public string[] rightText = [], wrongText = [];
    public Clip?[] rightText_audio = [], wrongText_audio = [];

    public override IEnumerable<string> Lacks()
    {
        if (isRightAnswer && new[] { rightText.Length, rightText_audio.Length, wrongText.Length, wrongText_audio.Length }.Min() < problems.Length)
            yield return "replies for each question";
        if (topImg is not null && question_sprite.Length < problems.Length) yield return "a picture in question_sprite for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        if (!isRightAnswer && questionNum >= BorderFrom) Node.Child(0)?.Child("border")?.Show();
        topImg?.Sprite = question_sprite[questionNum];
        base.TellQuestion();
    }

    protected Wait Reply(bool isRight) => !isRightAnswer ? 0
        : isRight ? Narrate(rightText[questionNum], rightText_audio[questionNum]) : Narrate(wrongText[questionNum], wrongText_audio[questionNum]);

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t["right"].Show();
        yield return Reply(true);
        // Without a reply the mark has to be seen as well.
        yield return .5f;
        t["right"].Hide();
        if (mine == Round) NextQuestion();
    }
}

/// <summary>A wrong card leads on as well, after its reply.</summary>
public class C8_L16_V5 : CardsWithReplies
{
    public override Steps ClickWrong(Node t)
    {
        Close();
        var mine = Round;
        ShowWrongSign2(t.Child("wrong"));
        yield return 1;
        yield return Reply(false);
        yield return .5f;
        if (mine == Round) NextQuestion();
    }
}

/// <summary>After a wrong card the question is asked again.</summary>
public class C8_L19_V3 : CardsWithReplies
{
    public override Steps ClickWrong(Node t)
    {
        Close();
        var mine = Round;
        Node?[] signs = [t["wrong"], t.Child("wrong1")];
        foreach (var sign in signs) sign?.Show();
        yield return 1;
        yield return Reply(false);
        yield return .5f;
        foreach (var sign in signs) sign?.Hide();
        if (mine == Round) Ask(questionNum);
    }
}

/// <summary>Who errs tries again at once. There are two cards, and from the seventh question on two others.</summary>
public class C8_L21_V5 : CardsWithReplies
{
    const int SecondPair = 6;

    protected override void TellQuestion()
    {
        for (var i = 0; i < 4; i++) cardTransList[i].Active = i >= 2 == questionNum >= SecondPair;
        base.TellQuestion();
    }

    public override Steps ClickWrong(Node t)
    {
        var mine = Round;
        yield return 1;
        if (mine != Round || !isRightAnswer) yield break;
        t["wrong"].Show();
        yield return Narrate(null, wrongText_audio[questionNum]);
        t["wrong"].Hide();
    }
}

/// <summary>
/// Two questions belong together, and the first card keeps its mark until the second is found. Then "des" tells about both, and "highlight" shows them:
/// each has a child for every pair.
/// </summary>
public class C8_L21_V3 : CardQuizPart
{
    /// <summary>The first card of the present pair.</summary>
    [NotStored] public Node? verb;

    bool IsFirst => questionNum % 2 == 0;

    public override IEnumerable<string> Lacks()
    {
        foreach (var name in new[] { "des", "highlight" })
            if ((Node.Child(name)?.Children.Count ?? 0) < problems.Length / 2) yield return $"a child \"{name}\" with one for each pair of questions";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    // The first question stays written while the second is heard.
    protected override void TellQuestion()
    {
        if (IsFirst)
        {
            base.TellQuestion();
            return;
        }
        Narrate(null, Current!._questionAudio);
        if (Current._extraAudio is not null) Run(ExtraQuestion());
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t["right"].Show();
        if (IsFirst)
        {
            verb = t;
            Run(CorrectAnswer());
            yield break;
        }
        if (t.Get<CardIdentifier>()?._audio is { } word) yield return Narrate(null, word);
        else Player.PlayRightClickClip();
        Node[] about = [Node["des"][questionNum / 2], Node["highlight"][questionNum / 2]];
        foreach (var shown in about) shown.Show();
        yield return 4;
        foreach (var shown in (Node?[])[.. about, t["right"], verb?["right"]]) shown?.Hide();
        if (mine == Round) Run(CorrectAnswer());
    }

    public override Steps ClickWrong(Node t)
    {
        ShowWrongSign(t.Child("wrong"));
        if (t.Get<CardIdentifier>()?._wrongaudio is { } told) yield return Narrate(null, told);
    }
}

static class PicturesWithReplies
{
    const float Middle = 195;

    /// <summary>Each question has its picture above the cards, and two replies.</summary>
    public static Node Of(CardsWithReplies part, Place place,
        IReadOnlyList<(string Name, Sprite Picture)> cards,
        params IReadOnlyList<(Sprite Seen, string Line, string Answer, string Right, string Wrong)> asked)
    {
        var size = Math.Min(230, 1410f / cards.Count - 20);
        var seen = Pic(asked[0].Seen, 0, 0, 430);
        (part.isRightAnswer, part.topImg) = (true, seen.Get<Picture>());
        part.question_sprite = [.. asked.Select(a => a.Seen)];
        part.problems = [.. asked.Select(a => Ask(a.Line, a.Answer))];
        (part.rightText, part.rightText_audio) = ([.. asked.Select(a => a.Right)], Spoken(asked.Select(a => a.Right)));
        (part.wrongText, part.wrongText_audio) = ([.. asked.Select(a => a.Wrong)], Spoken(asked.Select(a => a.Wrong)));
        part.cards = [.. cards.Select(c => new Card { _identifier = c.Name, _sprite = c.Picture })];
        part.cardTransList = [.. cards.Zip(SideBySide(cards.Count, size + 20), (c, x) => CardNode(c.Name, size, size, Middle + x, -225))];
        return On(place, Scene(part,
        [
            Host(),
            Panel("frame", Middle, 160, 500, 480, Color.White, seen),
            .. part.cardTransList,
        ]));
    }
}
