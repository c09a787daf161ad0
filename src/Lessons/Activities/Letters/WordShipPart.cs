namespace Kestova.Lessons;

/// <summary>
/// Letter cards build one word after the other, each in any order. A wrong drop lets the ship lie lower, until it is lost and the child may try again.
/// Child w of "card" and of "slot" belongs to word w, and a filled place shows its "right".
/// Behind the last letter stands one more problem, which is never asked.
/// </summary>
public class WordShipPart : CardDragPart, ISpelling
{
    /// <summary>Shows the picture of the present word.</summary>
    public Picture? topImg;
    public Sprite?[] top_sprite = [];

    /// <summary>The ship, and how it looks after so many wrong drops.</summary>
    public Picture? shipImg;
    public Sprite?[] ship_sprite = [];

    /// <summary>For each word the question with which it begins, what is said then, and how it sounds when it is complete.</summary>
    public int[] word_length = [];
    public string[] question = [];
    public Clip?[] wordClips = [];

    public Clip? lostClip;

    /// <summary>Words that have begun, and wrong drops in all of them.</summary>
    [NotStored] public int wordnum, wrongnum;

    protected bool IsSunk => wrongnum >= wrongMaxCount;

    protected override int QuestionCount => problems.Length - 1;

    public override IEnumerable<string> Lacks()
    {
        foreach (var name in new[] { "card", "slot" })
            if ((Node.Child(name)?.Children.Count ?? 0) < word_length.Length) yield return $"a child \"{name}\" with a group for each word";
        if (Node.Child("gameover")?.Child("tryagain")?.Child("right") is null) yield return "\"gameover\" with its button \"tryagain\"";
        if (question.Length < word_length.Length) yield return "a line for each word";
        if (ship_sprite.Length < wrongMaxCount) yield return "a look of the ship for each mistake";
        foreach (var lack in base.Lacks().Concat(slotItemList.Without("right"))) yield return lack;
    }

    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItem, FreeDragSlot>(cardList, cards, dtype);

    /// <summary>Does this letter belong into this place, and is it still empty?</summary>
    public bool Wants(Node card, Node place) =>
        place.Child("right") is { Active: false } && card.Get<CardIdentifier>() is { _identifier: var letter }
        && place.Get<CardIdentifier>() is { _identifier: var name } && Array.Exists(problems, p => p._answer == $"{letter},{name}");

    protected override void TellQuestion()
    {
        if (wordnum >= word_length.Length || questionNum != word_length[wordnum]) return;
        if (wordnum < top_sprite.Length) topImg?.Sprite = top_sprite[wordnum];
        foreach (var name in new[] { "card", "slot" }) Node[name].Children.ShowOnly(wordnum);
        Clue(question[wordnum]);
        wordnum++;
    }

    /// <summary>Asks for the word that begins.</summary>
    protected virtual void Clue(string line) => Say(line);

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        var letter = dropt["right"];
        if (letter.Active)
        {
            dragt.Show();
            yield break;
        }
        letter.Show();
        Player.PlayRightClickClip();
        if (dropt.Parent!.Children.All(place => place.Child("right") is not { Active: false }) && wordClips.ElementAtOrDefault(wordnum - 1) is { } word)
        {
            topImg?.Node.Shine();
            Narrate(null, word);
        }
        Run(CorrectAnswer());
    }

    public override Steps ClickWrong(Node t)
    {
        if (IsSunk) yield break;
        if (t.Child("wrong") is { } sign)
        {
            WrongAnswer();
            ShowWrongSign(sign);
        }
        wrongnum++;
        if (!IsSunk)
        {
            shipImg?.Sprite = ship_sprite[wrongnum];
            yield break;
        }
        // Nothing counts any more.
        Depart();
        canClick = isStart = false;
        Node["gameover"].Show();
        Narrate("", lostClip);
    }

    public void EndOnClick() => Run(tryagain());

    public Steps tryagain()
    {
        Node["gameover"]["tryagain"]["right"].Show();
        yield return .5f;
        Player.ReplayQuiz();
    }
}
