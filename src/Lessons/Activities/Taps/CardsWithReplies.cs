using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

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

    /// <summary>Without replies the last questions look different.</summary>
    protected virtual void ChangeLayout() => Node.Child(0)?.Child("border")?.Show();

    protected override void TellQuestion()
    {
        if (!isRightAnswer && questionNum >= BorderFrom) ChangeLayout();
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

/// <summary>After a wrong card the question is asked again.</summary>
public class AskedAgain : CardsWithReplies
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

/// <summary>Scenes for them.</summary>
public static class PicturesWithReplies
{
    const float Middle = 195, Size = 280;

    // Beside the right card there are two others.
    const int AtOnce = 3;

    /// <summary>Each question has its picture above the cards, and two replies.</summary>
    public static Node Of(CardsWithReplies part, Place place,
        IReadOnlyList<(string Name, Sprite Picture)> cards,
        params IReadOnlyList<(Sprite Seen, string Line, string Answer, string Right, string Wrong)> asked)
    {
        var seen = Pic(asked[0].Seen, 0, 0, 430);
        part.topImg = seen.Get<Picture>();
        part.question_sprite = [.. asked.Select(a => a.Seen)];
        Know(part, cards, [.. asked.Select(a => (a.Line, a.Answer, a.Right, a.Wrong))]);
        return On(place, Scene(part,
        [
            Host(),
            FewAtOnce.Of(part.cardTransList, atOnce: AtOnce),
            Panel("frame", Middle, 160, 500, 480, Color.White, seen),
            .. part.cardTransList,
        ]));
    }

    /// <summary>Each question has the whole stage: a page that waits for its answer, and another one that comes with it.</summary>
    public static Node OnPages(CardsWithReplies part, Place place,
        IReadOnlyList<(string Name, Sprite Picture)> cards,
        params IReadOnlyList<(Node Waits, Node Then, string Line, string Answer, string Right, string Wrong)> asked)
    {
        Know(part, cards, [.. asked.Select(a => (a.Line, a.Answer, a.Right, a.Wrong))]);
        part.Helps([.. asked.Select(a => (a.Answer, a.Waits, Later(a.Then)))]);
        return On(place, Scene(part,
        [
            new Node("pages") { With = { new TurnsWithQuestions(), asked.Select(a => Later(new Node("page") { With = { a.Waits, a.Then } }.Fill())) } }.Fill(),
            Host(),
            FewAtOnce.Of(part.cardTransList, atOnce: AtOnce),
            .. part.cardTransList,
        ]));
    }

    static void Know(CardsWithReplies part,
        IReadOnlyList<(string Name, Sprite Picture)> cards, IReadOnlyList<(string Line, string Answer, string Right, string Wrong)> asked)
    {
        part.isRightAnswer = true;
        part.problems = [.. asked.Select(a => Ask(a.Line, a.Answer))];
        (part.rightText, part.rightText_audio) = ([.. asked.Select(a => a.Right)], Spoken(asked.Select(a => a.Right)));
        (part.wrongText, part.wrongText_audio) = ([.. asked.Select(a => a.Wrong)], Spoken(asked.Select(a => a.Wrong)));
        part.cards = [.. cards.Select(c => new Card { _identifier = c.Name, _sprite = c.Picture })];
        part.cardTransList = [.. cards.Select((c, i) => CardNode(c.Name, Size, Size, Middle + (i % AtOnce - 1) * (Size + 50), -222))];
    }
}
