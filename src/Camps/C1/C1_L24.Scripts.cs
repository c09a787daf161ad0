namespace Kestova.Camps;

/// <summary>The song of the alphabet as a film; then a board with all letters, any of which may be touched.</summary>
public class TotalAlphabetPart : SongIntroTapPart
{
    protected override int FreeSection => 1;

    protected override (string, string) Looks => ("Hi", "");
}

/// <summary>The film: the letters are sung, seven to a line, and each hops up on its beat.</summary>
public class AlphabetFilm : Component
{
    const int Row = 7;

    static readonly Melody tune = Melody.Named("schoolbell");

    /// <summary>Its music: four lines of letters, and a fifth one to say goodbye.</summary>
    public static Clip Music => tune.Music(string.Concat(Enumerable.Range(0, 5).Select(Phrase)));

    static char Phrase(int line) => tune.PhraseOf(line, 5);

    /// <summary>The letters' signs, called by their letters.</summary>
    public Node[] letters = [];

    public string voice = "mei", goodbye = "Sing with me! I like my letters!";

    Speaker? singer;

    Clip Sung(int letter) => tune.Word(voice, Phrase(letter / Row), letter % Row, letters[letter].Name);

    Clip Goodbye => tune.Line(voice, Phrase(4), goodbye);

    protected override void OnCreated() => Sounds.Current.Prepare(letters.Select((_, i) => Sung(i).Name).Append(Goodbye.Name));

    protected override void OnShown()
    {
        foreach (var letter in letters) letter.Hide();
        Run(Sing());
    }

    Steps Sing()
    {
        singer ??= Node.Add(new Speaker());
        var begin = World.Time + tune.Introduction;
        foreach (var (i, letter) in letters.Index())
        {
            yield return begin + i / Row * tune.PhraseLength + i % Row * tune.Beat - Melody.Overlap - World.Time;
            if (i % Row == 0) GameManager.instance.ShowDescText(string.Join(", ", letters.Skip(i).Take(Row).Select(l => l.Name)));
            letter.Show();
            singer.PlayOnce(Sung(i));
        }
        yield return begin + 4 * tune.PhraseLength - tune.Lead - World.Time;
        GameManager.instance.ShowDescText(goodbye);
        singer.PlayOnce(Goodbye);
    }
}

/// <summary>One more letter lies among those of the word.</summary>
public class C1_L24_V5 : ShipSpellPart
{
    // It sounds or looks like one of them.
    static readonly string[] others = ["k", "b", "e", "a"];

    public override void InitButtons()
    {
        base.InitButtons();
        probtns![0].Copy(probtns);
    }

    public override void UpdateButtons(int index)
    {
        base.UpdateButtons(index);
        if (index >= problems.Length) return;
        probtns![maxCount][0].Show();
        var (last, other) = (LetterOn(maxCount), LetterOn(World.Random.Next(maxCount + 1)));
        (last.Text, other.Text) = (other.Text, others[index]);
    }

    Label LetterOn(int button) => probtns![button][0]["text"].Get<Label>()!;
}

/// <summary>Bring the letters to their wagons, from A to Z. After M the train drives on to the next wagons, and after Z away.</summary>
public class CardDragTrainPart : CardDragPart
{
    const int M = 12, Z = 25;

    /// <summary>The train; and the wagons of M and Z with its head, from which it reckons its ways.</summary>
    public Node? train, mboxTrans, zboxTrans, headTrans;

    public Clip? trainSound;

    /// <summary>How many letters the child has brought. A is only shown.</summary>
    public int countNum;

    public List<string> m_answerList = [.. Enumerable.Range('A', 26).Select(letter => $"{(char)letter}")];

    public override Steps StartTutorial()
    {
        yield return 1;
        yield return Run(Demonstrate());
        // The first letter stays where the hand has put it.
        cursorObj!.MoveUnder(Node, keepPlace: true);
        clone_fObj!.Raised = false;
        clone_fObj.FillSlot(secondObj!);
        Run(EndTutorial());
    }

    public override Steps EndTutorial()
    {
        yield return 1;
        cursorObj?.Hide();
        canClick = true;
        Call();
    }

    void Call()
    {
        dragname = dropname = m_answerList[countNum + 1];
        // The next wagon opens.
        for (var i = 0; i < slotItemList.Length; i++) slotItemList[i].Active = i <= countNum + 1;
        Say($"{C1_L24.LineOf(countNum)} Now {dragname}!");
    }

    public override Steps ClickedRight(Node t)
    {
        t.Child("right")?.Show();
        t.ThrowStars();
        countNum++;
        if (countNum == M) Run(MoveTrain(mboxTrans!.WorldPosition.X - headTrans!.WorldPosition.X));
        if (countNum == Z) Run(MoveTrain(zboxTrans!.WorldPosition.X - headTrans!.WorldPosition.X));
        if (countNum == Z) Say(C1_L24.LineOf(Z));
        else Call();
        yield return Wait.Frame;
        // What has found its wagon stays there, and no other letter comes in.
        foreach (var card in t.Children) card.Touchable = false;
        if (t.Get<DragSlot>() is { } open) t.Remove(open);
        foreach (var letter in t.AllBelow<DragItem>()) letter.Node.Remove(letter);
    }

    Steps MoveTrain(float moveX)
    {
        Log.Info($"{moveX}");
        var sound = Node.Add(new Speaker());
        sound.PlayOnce(trainSound);
        yield return train!.MoveLocalTo(train.LocalPosition with { X = -moveX }, 5);
        sound.Stop();
        if (countNum == Z) FinishPart();
    }

    // Whoever asks hears the letter again.
    public override void Refresh() => Call();
}
