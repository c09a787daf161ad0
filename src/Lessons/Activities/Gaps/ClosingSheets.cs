using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>
/// A quiz on a sheet. Each question has an entry in the second and one in the third child: a picture, and a sentence that lacks a word.
/// The right card writes its name there.
/// </summary>
public class ClosingSheet : CardQuizPart
{
    /// <summary>How an entry comes in.</summary>
    public const string Entrance = "text_effect_up";

    /// <summary>For each question where its answer is written, and what moves when it comes.</summary>
    public Label[] _proanswer = [];
    public Animator[] _showAnim = [];

    /// <summary>For each question what is heard after its answer, if that is wanted; otherwise the card speaks.</summary>
    public Clip?[] _rightaudio = [];
    public bool isRightanswer;

    /// <summary>From this question on sentences come in; those before it are there.</summary>
    protected virtual int FirstEntrance => 0;

    /// <summary>The marks of a card.</summary>
    protected virtual Node? RightOf(Node card) => card.Child("right");

    public override IEnumerable<string> Lacks()
    {
        if (Node.Children.Count < 3 || Node[1].Children.Count < problems.Length || Node[2].Children.Count < problems.Length) yield return "an entry for each question in its second and third child";
        if (_proanswer.Length < problems.Length) yield return "a place for each answer in _proanswer";
        if (isRightanswer && _rightaudio.Length < problems.Length) yield return "a clip for each question in _rightaudio";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        Node[1].Children.ShowOnly(questionNum);
        Node[2].Children.ShowOnly(questionNum);
        if (questionNum >= FirstEntrance && _showAnim.ElementAtOrDefault(questionNum) is { } entrance)
        {
            entrance.Enabled = true;
            entrance.Play(Entrance);
        }
        base.TellQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var (mine, mark, card) = (Round, RightOf(t), t.Get<CardIdentifier>()!);
        mark?.Show();
        _proanswer[questionNum].Text = card._identifier;
        Node[1][questionNum].GoesOn();
        if (isRightanswer) yield return Narrate(null, _rightaudio[questionNum]);
        else if (card._rightaudio is not null) yield return Narrate(card._rightdescription, card._rightaudio);
        else Player.PlayRightClickClip();
        if (mine == Round) Run(CorrectAnswer());
        yield return 1;
        mark?.Hide();
    }
}

public static class ClosingSheets
{
    /// <summary>
    /// Sentences that lack a word, each with its picture, and the words to choose from:
    /// <c>new C12_L04_V9().Closes(Place.Garden, Grows.House, ("What's in the [news] today?", Page(…)), …)</c>. The whole sentence is read out then.
    /// </summary>
    /// <param name="others">Words that belong nowhere.</param>
    public static Node Closes(this ClosingSheet part,
        Place place, Grows grows,
        IReadOnlyList<(string Sentence, Node Page)> asked,
        params IReadOnlyList<string> others)
    {
        string[] words = [.. asked.Select(a => SentenceScenes.Found(a.Sentence)).Concat(others).Distinct().OrderBy(w => w, StringComparer.OrdinalIgnoreCase)];
        var book = SentenceBook.Whole;
        var (seen, lines) = book.Written(asked);
        part.problems = [.. asked.Select(a => new Question
        {
            _questionText = "",
            _questionAudio = Spoken(SentenceScenes.Heard(a.Sentence)),
            _answer = SentenceScenes.Found(a.Sentence),
        })];
        part.cards = [.. words.Select(word => new Card { _identifier = word })];
        part.cardTransList = book.Cards(words);
        part.isRightanswer = true;
        part._rightaudio = Spoken(asked.Select(a => SentenceScenes.Whole(a.Sentence)));
        part._proanswer = [.. lines.Select(line => line["gap"]["text"].Get<Label>()!)];
        part._showAnim = [.. lines.Select(line => line.Add(new Animator
        {
            First = "-",
            Motions = [new() { Name = ClosingSheet.Entrance, Length = .4f, Tracks = [Track.Of("", Moves.Scale, (0, .6f), (.3f, 1.05f), (.4f, 1))] }],
        }))];
        return WithCounter(On(place, Scene(part,
        [
            FewAtOnce.Of(part.cardTransList),
            Group("pictures", 0, 0, 0, 0, seen),
            Group("sentences", 0, 0, 0, 0, lines),
            .. part.cardTransList,
        ])), part, grows);
    }
}
