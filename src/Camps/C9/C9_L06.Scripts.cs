namespace Kestova.Camps;

/// <summary>A card that is found keeps its mark.</summary>
public class C9_L06_V5 : CardQuizPart
{
    protected override bool KeepsMarks => true;
}

/// <summary>A page that is told, and over it a page with a quiz, which ends the part.</summary>
public class C9_L06_V6 : PageByPage
{
    public C9_L06_V6_Data[] data = [];

    /// <summary>Holds the copies of the pages.</summary>
    public Node? s_parent;

    protected Speaker aSource => _audioSource;

    protected override int PageCount => data.Length;

    public override IEnumerable<string> Lacks()
    {
        if (s_parent is null || data.Any(page => page.s_obj is null)) yield return "s_parent, and an object for each page";
        if (data.FirstOrDefault()?.sound.Length is null or 0) yield return "a clip for the first page";
    }

    public override Steps ShowContent()
    {
        var page = data[L_idx];
        Buttons(false);
        if (L_idx == 0) s_parent!.DestroyChildren();
        yield return L_idx == 0 ? 2 : 1;
        s_parent!.Brings(page.s_obj!);
        if (L_idx > 0) yield break;
        yield return Run(Narrate(page.txt, [page.sound[0]]));
        Buttons(true);
    }

    public override void Next()
    {
        if (L_idx + 1 < PageCount) base.Next();
        else Refresh();
    }

    public override void Refresh()
    {
        L_idx = 0;
        base.Refresh();
    }
}

/// <summary>A tapped card shows what comes of it, "right" or "wrong", instead of its picture "Image".</summary>
public class C9_L06_V6_quiz : CardQuizPart
{
    protected override string[] Signs => ["right", "wrong", "Image"];

    public override void NextQuestion()
    {
        Buttons(false);
        base.NextQuestion();
    }

    static void Show(Node t, string face)
    {
        foreach (var name in new[] { "right", "wrong", "Image" }) t[name].Active = name == face;
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        Show(t, "right");
        yield return Praise(t);
        if (mine == Round) Run(CorrectAnswer());
        yield return 1;
        Show(t, "Image");
    }

    public override Steps ClickWrong(Node t) => Holding(Refuse(t));

    Steps Refuse(Node t)
    {
        Show(t, "wrong");
        yield return 1;
        Show(t, "");
        yield return 1;
        if (t.Get<CardIdentifier>() is { _wrongaudio: not null } card) yield return Narrate(card._wrongdescription ?? "", card._wrongaudio);
        WrongAnswer();
        Show(t, "Image");
    }
}

/// <summary>
/// Words are built by tapping their mixed letters, "ProButtons", in order. Each finds its place in "AnsButtons", and "Main" has a picture for each word.
/// </summary>
public class C9_L06_V7 : QuizPart, IHearsWords
{
    /// <summary>The place of the letter that comes next.</summary>
    [NotStored] public int curIdx;

    [NotStored] public int maxCount;

    protected Node probtns => Node["ProButtons"];
    protected Node ansbtns => Node["AnsButtons"];

    string Word => Current!._answer;

    public override IEnumerable<string> Lacks()
    {
        foreach (var name in new[] { "ProButtons", "AnsButtons", "Main" })
            if (Node.Child(name) is null) yield return $"a child \"{name}\"";
        if (Node.Child("Main") is { } main && main.Children.Count < problems.Length) yield return "a picture in \"Main\" for each word";
        foreach (var lack in new[] { Node.Child("ProButtons")?.Child(0)?.Child(0) }.Without("text")
            .Concat(new[] { Node.Child("AnsButtons")?.Child(0)?.Child(0) }.Without("text", "mark")).Concat(base.Lacks())) yield return lack;
    }

    public override Steps Init()
    {
        InitButtons();
        UpdateButtons(0);
        StartQuiz();
        yield break;
    }

    protected override void OnFrame() => Buttons(false);

    void InitButtons()
    {
        maxCount = problems.Max(p => p._answer.Length);
        foreach (var row in new[] { probtns, ansbtns })
            for (var i = 1; i < maxCount; i++) row[0].Copy(row);
    }

    void UpdateMain(int question) => Node["Main"].Children.ShowOnly(question);

    static string SwapChars(string word, int one, int other)
    {
        var letters = word.ToCharArray();
        (letters[one], letters[other]) = (letters[other], letters[one]);
        return new(letters);
    }

    void UpdateButtons(int question)
    {
        if (question >= problems.Length) return;
        var mixed = problems[question]._answer;
        for (var i = 0; i < mixed.Length; i++) mixed = SwapChars(mixed, i, World.Random.Next(Math.Max(1, mixed.Length - 1)));
        for (var i = 0; i < maxCount; i++)
        {
            foreach (var row in new[] { probtns, ansbtns })
            {
                row[i].Active = i < mixed.Length;
                row[i][0].Show();
            }
            if (i >= mixed.Length) continue;
            Write(ansbtns[i], "");
            Write(probtns[i], $"{mixed[i]}");
            ansbtns[i][0]["mark"].Active = i == 0;
        }
    }

    static void Write(Node place, string letter) => place[0]["text"].Get<Label>()!.Text = letter;

    public void OnClickItem(Node item, string str)
    {
        Log.Info($"{str}Button Clicked!!!");
        if (canClick) Run(str == $"{Word[curIdx]}" ? ClickRight(item, str) : ClickWrong(item));
    }

    public Steps ClickRight(Node item, string str)
    {
        canClick = false;
        item.Hide();
        var place = ansbtns[curIdx];
        place[0]["mark"].Hide();
        Write(place, str);
        // Each letter is heard, and in the end the whole word.
        var isWhole = ++curIdx == Word.Length;
        var said = Narrate(null, Spoken(isWhole ? $"{Word}!" : str, voice));
        yield return .3f;
        if (isWhole)
        {
            var page = Node["Main"][questionNum];
            page["waits"].Hide();
            page["then"].Show();
            yield return said;
            yield return 1.5f;
            curIdx = 0;
            NextQuestion();
            if (questionNum >= problems.Length) yield break;
            UpdateButtons(questionNum);
            UpdateMain(questionNum);
        }
        canClick = true;
        ansbtns[curIdx][0]["mark"].Show();
    }

    static Steps ClickWrong(Node item)
    {
        item.Child("wrong")?.Show();
        yield return .3f;
        item.Child("wrong")?.Hide();
    }

    /// <summary>Button 0 begins the lesson anew, any other one this part.</summary>
    public void OnButtonClick(int n)
    {
        if (n == 0) Player.ReplayLesson();
        else Player.RepeatPart();
    }
}

/// <summary>Pairs of pictures. When one is found, the card that was turned first says its words, and the shorter ones are written.</summary>
public class CardPartB_1 : CardPartB
{
    public CardPartB_1() => isDefaultRightAudio = false;

    protected override void DisplayContent(CardIdentifier card) => _audioSource.Stop();

    public override void CheckMatch()
    {
        var (one, other) = (Identity(selectedCard1!), Identity(selectedCard2!));
        var isFound = one != other && IsPair(one.Node, other.Node);
        base.CheckMatch();
        if (!isFound) return;
        // Whoever needs something has the longer name, and gets it onto his card.
        var (needed, needy) = other._identifier.Length < one._identifier.Length ? (other, one) : (one, other);
        needy.Node.Child(1)!.Add(Make.Pic(needed._sprite!, needy.Node.Width * .26f, needy.Node.Height * -.24f, needy.Node.Height * .5f));
        Narrate(needed._identifier, one._audio);
        if (Node.Child("near")?.Child(needy._identifier) is { } page) Run(Helps(page));
    }

    static Steps Helps(Node page)
    {
        yield return .7f;
        page.Show();
        yield return 2.2f;
        page.Hide();
    }
}

/// <summary>One try for each question. Eight right ones are all that can be won.</summary>
public class C9_L06_V9 : CardQuizPart
{
    protected override int Points => 125;

    public override Steps ClickWrong(Node t)
    {
        Close();
        var mine = Round;
        ShowWrongSign(t["wrong"]);
        yield return 1;
        if (t.Get<CardIdentifier>() is { _wrongaudio: not null } card) yield return Narrate(card._wrongdescription ?? "", card._wrongaudio);
        if (mine == Round) NextQuestion();
    }
}

public sealed class C9_L06_V3_S1 : LastMeetsFirst;

public sealed class C9_L06_V6_Data : LinedPage;

public sealed class C9_L06_V7_Btn : WordButton;

/// <summary>Of those in trouble only one is there at a time, large and between two who are well.</summary>
public sealed class OneInNeed : Component
{
    public Node[] inTrouble = [], well = [];

    int shown = -1;

    protected override void OnFrame()
    {
        Node[] all = [.. inTrouble, .. well];
        // Whoever has answered is looked at first.
        if (Node.Above<SeveralTaps>() is not { } part || part.questionNum >= part.problems.Length || all.Any(card => card["right"].Active || card["wrong"].Active)) return;
        var now = Math.Min(part.currentAnswer, inTrouble.Length - 1);
        if (now == shown) return;
        shown = now;
        // Where whoever needs help is: left, right, right and in the middle.
        int[] places = [0, 2, 2, 1];
        Node[] three = [inTrouble[now], well[now], well[(now + 1) % well.Length]];
        foreach (var card in all) card.Active = three.Contains(card);
        foreach (var (i, card) in three.Index()) (card.Position, card.Zoom) = (new((i + places[now]) % 3 * 610 - 610, -20), 1.6f);
    }
}
