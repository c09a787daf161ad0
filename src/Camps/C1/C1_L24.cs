namespace Kestova.Camps;

/// <summary>The song of the alphabet as a film; then a board with all letters, any of which may be touched.</summary>
public class TotalAlphabetPart : SongIntroTapPart
{
    protected override int FreeSection => 1;

    protected override (string, string) Looks => ("Hi", "");
}

/// <summary>The film: letter after letter hops up and is called, on the beat of the film's tune.</summary>
public class AlphabetFilm : Component
{
    /// <summary>The letters' signs in their order; each is spoken by its name.</summary>
    public Node[] letters = [];

    /// <summary>How long the tune plays alone, and the time of each letter.</summary>
    public float opening = 2, beat = .75f;

    public string voice = "mei";

    Speaker? singer;

    protected override void OnCreated() => Sounds.Current.Prepare(letters.Select(l => Called(l).Name));

    Clip Called(Node letter) => Spoken($"{letter.Name}!", voice);

    protected override void OnShown()
    {
        foreach (var letter in letters) letter.Hide();
        Run(Sing());
    }

    Steps Sing()
    {
        var due = World.Time + opening;
        foreach (var letter in letters)
        {
            yield return due - World.Time;
            due += beat;
            letter.Show();
            (singer ??= Node.Add(new Speaker())).PlayOnce(Called(letter));
        }
    }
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
        // The next wagon opens; and the second half of the letters comes along with its wagons.
        for (var i = 0; i < slotItemList.Length; i++) slotItemList[i].Active = i <= countNum + 1;
        for (var i = M + 1; i < dragItemList.Length; i++) dragItemList[i].Active = countNum >= M;
        Say($"{dragname}!");
    }

    public override Steps ClickedRight(Node t)
    {
        t.Child("right")?.Show();
        t.ThrowStars();
        countNum++;
        if (countNum == M) Run(MoveTrain(mboxTrans!.WorldPosition.X - headTrans!.WorldPosition.X));
        if (countNum == Z) Run(MoveTrain(zboxTrans!.WorldPosition.X - headTrans!.WorldPosition.X));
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
