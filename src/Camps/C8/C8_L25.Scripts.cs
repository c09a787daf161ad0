namespace Kestova.Camps;

/// <summary>After the right answer its scene comes alive, large, and somebody tells how it went on.</summary>
public class C8_L25_V1 : TestOneTapPart3
{
    /// <summary>Holds a scene for each question.</summary>
    public Node? scenes;

    public override IEnumerable<string> Lacks()
    {
        if ((scenes?.Children.Count ?? 0) < contentList.Length) yield return "a scene in scenes for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void DisplayContent(int index)
    {
        scenes!.Children.ShowOnly(-1);
        base.DisplayContent(index);
    }

    public override Steps DisplayContent2(int index)
    {
        // The mark on the answer is seen first.
        yield return .6f;
        scenes!.Children.ShowOnly(index);
        yield return Run(base.DisplayContent2(index));
    }
}

/// <summary>A word is built letter by letter. Then its picture shows, and somebody tells how it went on; after a wrong letter the whole word is written.</summary>
public class C8_L25_V3 : TestOneTapPart3, ILetterTaps
{
    public string[] _Letters = [];

    /// <summary>The letter that is due.</summary>
    [NotStored] public int _letterindex;

    /// <summary>1 when the question is decided.</summary>
    [NotStored] public int _step;

    /// <summary>The word as far as it is built.</summary>
    public Label? _result;

    /// <summary>Holds for each word what is seen "then", and after a "wrong" letter.</summary>
    public Node? _rightTransform;

    /// <summary>The letters, which go when the word is built.</summary>
    public Node? _keys;

    public override IEnumerable<string> Lacks()
    {
        if (_result is null) yield return "_result for the word";
        if (_Letters.Length < contentList.Length) yield return "a word in _Letters for each question";
        if ((_rightTransform?.Children.Count ?? 0) < contentList.Length) yield return "a picture in _rightTransform for each question";
        foreach (var lack in new[] { "then", "wrong" }.SelectMany(name => (_rightTransform?.Children ?? []).Without(name)).Concat(base.Lacks())) yield return lack;
    }

    public override void DisplayContent(int index)
    {
        (_step, _letterindex, _result!.Text) = (0, 0, "");
        _rightTransform!.Children.ShowOnly(-1);
        _result.Node.Show();
        _keys?.Show();
        base.DisplayContent(index);
    }

    bool? ILetterTaps.Wants(Node tapped) => _step == 0 && tapped.Name.Length == 1 ? tapped.Name == _Letters[sectionNo][_letterindex..][..1] : null;

    public virtual void OnLetterClick(Node t)
    {
        if (_step != 0 || !IsOpen) return;
        var word = _Letters[sectionNo];
        if (t.Name != $"{word[_letterindex]}")
        {
            _step = 1;
            Run(ClickedWrong2(t));
            ShowRightObject(sectionNo, true);
            return;
        }
        _result!.Text += t.Name;
        if (++_letterindex < word.Length) return;
        _audioSource.Stop();
        _step = 1;
        ShowRightObject(sectionNo, false);
    }

    public virtual void ShowRightObject(int index, bool isWrong)
    {
        _rightTransform!.Children.ShowOnly(index);
        (_rightTransform[index]["wrong"].Active, _rightTransform[index]["then"].Active) = (isWrong, !isWrong);
        if (isWrong)
        {
            _result!.Node.Hide();
            Run(NextStep(false, wrongDelay));
            return;
        }
        _keys?.Hide();
        Run(ClickedRight(null));
        Solved();
    }
}

/// <summary>Yes or no? The right answer changes the picture, and the truth is told in either case.</summary>
public class C8_L25_V4 : TestYesNoPart
{
    public override void DisplayContent(int index)
    {
        _relatedParent?.Child(index)?.Child("then")?.Hide();
        base.DisplayContent(index);
    }

    public override Steps ClickedRight(Node? t)
    {
        Close();
        _relatedParent?.Child(sectionNo)?.Child("then")?.Show();
        Run(Mark(t));
        yield return Narrate(problems[sectionNo]._wrongDescription ?? "", problems[sectionNo]._wrongAudio);
        Run(NextStep(true, correctDelay));
    }

    Steps Mark(Node? button)
    {
        if (_isRightSound) Player.PlayRightClickClip();
        button?.Child("right")?.Show();
        yield return 1;
        // The next question has the same buttons.
        button?.Child("right")?.Hide();
    }
}

/// <summary>Each question has a place of its own, which is marked when the right card has come. Then its picture changes, and somebody tells how it went on.</summary>
public class C8_L25_V5 : TestDragPart
{
    public Node[] _slotTrasform = [];
    public string[] contentList2 = [];
    public Clip?[] clipList2 = [];

    public override void DisplayContent(int index)
    {
        _relatedParent?.Child(index)?.Child("then")?.Hide();
        // What has been used comes back.
        foreach (var (card, frame) in cards.Zip(itemTranforms))
        {
            frame.Show();
            card.Node.FillSlot(frame);
            (card.isDraggable, card.isCorrectlyPlaced) = (true, false);
        }
        base.DisplayContent(index);
    }

    public override void ClickRight(Node t)
    {
        _slotTrasform.ElementAtOrDefault(sectionNo)?.Child("right")?.Show();
        _relatedParent?.Child(sectionNo)?.Child("then")?.Show();
        // The line takes the place of the other words.
        foreach (var frame in itemTranforms) frame.Hide();
        Close();
        Run(ClickedRight(t));
        Run(GoOn());
    }

    Steps GoOn()
    {
        yield return Run(Comment(contentList2, clipList2, sectionNo));
        yield return Run(NextStep(true, correctDelay));
    }
}
