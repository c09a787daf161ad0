namespace Kestova.Lessons;

/// <summary>Spell a word with letter cards, hear about it, and touch its card to see what it means.</summary>
public class CharacterPart : QuizPart, ILetterTaps
{
    /// <summary>The letter that is expected next, and its place.</summary>
    [NotStored] public string letter = "";
    [NotStored] public int letterIndex;

    /// <summary>Letters are being tapped; after the word and its lines it is the word's card that counts.</summary>
    [NotStored] public bool isLetterClick;

    /// <summary>Show the word as far as it is spelled, and its picture in the end.</summary>
    public Label? cardText;
    public Picture? cardImage;

    [NotStored] public CardIdentifier? currentLetterCard;

    /// <summary>Each has the letter on its first child, and a child "wrong".</summary>
    public Node[] letterTransList = [];

    /// <summary>The words' pictures and what is said about them, and the letters.</summary>
    public Card[] cardList = [], letterList = [];

    /// <summary>The lines after each word.</summary>
    public MQuestion[] cardQuestions = [];
    [NotStored] public int cardQuesNum;

    bool isTurned;

    string Word => Current?._answer ?? "";

    public override IEnumerable<string> Lacks()
    {
        if (cardText is null || cardImage is null) yield return "cardText and cardImage";
        if (cardList.Length < problems.Length || cardQuestions.Length < problems.Length) yield return "an entry in cardList and in cardQuestions for each word";
        foreach (var lack in base.Lacks().Concat(letterTransList.Without("wrong"))) yield return lack;
    }

    void InitilizeProperties()
    {
        (isLetterClick, isTurned) = (true, false);
        (letter, letterIndex, cardQuesNum) = ("", 0, 0);
        foreach (var card in letterTransList) card.Child("wrong")?.Hide();
        if (cardText is not null)
        {
            cardText.Text = "";
            cardText.Node.Show();
        }
        cardImage?.Node.Hide();
    }

    public override void StartQuiz()
    {
        InitilizeProperties();
        letterTransList.Equip(letterList, OnClickCharacterCard);
        foreach (var (node, card) in letterTransList.Zip(letterList))
            if (node.Child(0)?.Get<Label>() is { } label) label.Text = card._identifier;
        base.StartQuiz();
    }

    protected override void TellQuestion()
    {
        InitilizeProperties();
        letter = Word[..1];
        base.TellQuestion();
    }

    public bool? Wants(Node tapped) => isLetterClick && letterTransList.Contains(tapped) ? tapped.Get<CardIdentifier>()!._identifier == letter : null;

    public void OnClickCharacterCard(CardIdentifier letterCard)
    {
        // Behind the last letter nothing more is expected.
        if (!canClick || !isLetterClick || letterIndex >= Word.Length) return;
        currentLetterCard = letterCard;
        if (letterCard._identifier != letter)
        {
            ShowWrongSign(letterCard.Node.Child("wrong"));
            WrongAnswer();
            return;
        }
        cardText?.Text += letter;
        letter = ++letterIndex < Word.Length ? Word[letterIndex..(letterIndex + 1)] : "";
        if (letterIndex == Word.Length) Run(TellCard());
    }

    Steps TellCard()
    {
        var mine = Round;
        yield return 1;
        var lines = cardQuestions[questionNum];
        for (; mine == Round && cardQuesNum < lines._questionText.Length; cardQuesNum++)
            yield return Narrate(lines._questionText[cardQuesNum], lines._questionAudio.ElementAtOrDefault(cardQuesNum));
        if (mine == Round) isLetterClick = false;
    }

    public void OnClickCard()
    {
        if (!isStart || isLetterClick || isTurned || Current is null) return;
        isTurned = true;
        Run(TurnCard());
    }

    Steps TurnCard()
    {
        var (mine, card) = (Round, cardList[questionNum]);
        cardText?.Node.Hide();
        cardImage?.Sprite = card._sprite;
        cardImage?.Node.Show();
        yield return Narrate(card._description ?? "", card._rightaudio);
        if (mine == Round) NextQuestion();
    }
}

/// <summary>Three questions are about one character. Each right card fills one of its places, and the third one earns the points.</summary>
public class CharacterSecondPart : CardQuizPart
{
    /// <summary>The three places, the character's picture, and the pictures of all characters.</summary>
    public Label[] characters = [];
    public Picture? char_Img;
    public Sprite?[] char_sprites = [];

    /// <summary>How many right cards there were, or where the next character begins after one that was given up.</summary>
    [NotStored] public int char_Idx;

    public override IEnumerable<string> Lacks()
    {
        if (characters.Length != 3) yield return "three places in characters";
        if (char_sprites.Length * 3 < problems.Length) yield return "a picture for every three questions";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        Meet(0);
        base.OnStart();
    }

    void Meet(int character)
    {
        if (character >= char_sprites.Length) return;
        char_Img?.Sprite = char_sprites[character];
        foreach (var place in characters) place.Text = "";
    }

    public override void UpdatePanel(Node[] cardList, Card[] cards, bool isAddClick)
    {
        base.UpdatePanel(cardList, cards, isAddClick);
        cardList.WriteNames(cards);
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        characters[char_Idx++ % 3].Text = t.Get<CardIdentifier>()!._identifier;
        Run(CorrectAnswer());
        yield return 1;
    }

    public override Steps CorrectAnswer()
    {
        var mine = Round;
        if (char_Idx % 3 == 0)
        {
            AddPoints();
            // The third card wants to be seen.
            yield return 1.5f;
            if (mine != Round) yield break;
            Meet(char_Idx / 3);
        }
        yield return .5f;
        if (mine == Round) NextQuestion();
    }

    public override Steps ClickWrong(Node t)
    {
        ShowWrongSign(t.Child("wrong"));
        WAnswer();
        yield break;
    }

    /// <summary>Counts a mistake; after the last one that is forgiven the next character comes.</summary>
    public void WAnswer()
    {
        if (_clickWrongCount == wrongMaxCount) N_Question();
    }

    void N_Question()
    {
        char_Idx = char_Idx / 3 * 3 + 3;
        Meet(char_Idx / 3);
        Ask(char_Idx);
    }

    // The places go back with the questions.
    public override void PreviousQuestion()
    {
        base.PreviousQuestion();
        StepTo(questionNum);
    }

    public override void NextQuestion()
    {
        base.NextQuestion();
        StepTo(questionNum);
    }

    void StepTo(int question)
    {
        if (char_Idx / 3 != question / 3) Meet(question / 3);
        for (var i = question % 3; i < characters.Length; i++) characters[i].Text = "";
        char_Idx = question;
    }
}
