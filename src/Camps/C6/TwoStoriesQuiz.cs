namespace Kestova.Camps;

/// <summary>
/// A small story, and five questions about it; then another one with its own five.
/// Each is answered by dragging a word to its place, which has the word's number.
/// Child q of a panel is the page of its question q, which shows "right" when it is answered.
/// </summary>
public abstract class TwoStoriesQuiz : QuizPart
{
    const int Each = 5;

    /// <summary>The stories, with a picture for each line, and the places and words that belong to them.</summary>
    public Node? introPanel1, quizPanel1, introPanel2, quizPanel2;

    /// <summary>The lines of the two stories.</summary>
    public FrameModel[] frames = [];

    /// <summary>For each question the number of its word.</summary>
    public int[] correctAnswerList = [];

    DragDropPart Drags => field ??= Node.Need<DragDropPart>();

    Node? Place => PlaceNumber(questionNum);

    Node? PlaceNumber(int number) => (questionNum < Each ? quizPanel1 : quizPanel2)?.Child(number % Each);

    /// <summary>Each question has a page of its own. The word is let go on it, and then something happens there.</summary>
    /// <param name="end">The last page of all.</param>
    public Node Of(Place place, IReadOnlyList<(string Word, Sprite Picture, Question Question, Node Page, Node[] Then)> asked,
        (string Line, Node Page)[] first, (string Line, Node Page)[] second, Node end)
    {
        problems = [.. asked.Select(a => a.Question)];
        correctAnswerList = [.. Enumerable.Range(0, asked.Count)];
        frames = [.. new[] { first, second }.Select(s => new FrameModel { contentList = [.. s.Select(p => p.Line)], clipList = Kit.Spoken(s.Select(p => p.Line)) })];
        (introPanel1, introPanel2) = (Told(first), Later(Told(second)));
        (quizPanel1, quizPanel2) = (Pages(0), Pages(Each));
        var scene = WithCounter(On(place, Scene(this, quizPanel1, quizPanel2, introPanel1, introPanel2)), this, end);
        scene.Add(new DragDropPart { needStayFirstPosAfterRightDrop = true });
        foreach (var quiz in new[] { quizPanel1, quizPanel2 }) quiz.Add(Kit.AsOne(new FourAnswers { homes = [.. quiz.AllBelow<DraggableItem>().Select(word => word.Node.Parent!)] }));
        return scene;

        Node Pages(int from) => Later(new Node("quiz")
        {
            With =
        {
            Enumerable.Range(from, Each).Select(i => Group($"place {i}", PageX, 0, 1560, 1080,
                new Shape { Color = Color.Clear }, new InventorySlot { slotIdx = i },
                Group("page", -PageX, 0, 0, 0, asked[i].Page), Later("right", Group("", -PageX, 0, 0, 0, [new Sparkling(), .. asked[i].Then])))),
            new[] { 2, 4, 0, 3, 1 }.Select((i, row) => Home(CardOf(from + i, asked[from + i].Word, asked[from + i].Picture), 788, 318 - row * 168)),
        }
        }.Fill());
    }

    // Beside it the words stand, one below the other.
    const float PageX = -180;

    static Node Told((string Line, Node Page)[] story) => new Node("story") { With = { story.Select((p, i) => i == 0 ? p.Page : Later(p.Page)) } }.Fill();

    static Node CardOf(int number, string word, Sprite picture) => Group(word, 0, 0, 330, 236,
        new Shape { Color = Color.White, Radius = 36, Shadow = 10 }, new DraggableItem { itemIdx = number }, Pic(picture, 0, 34, 144), Text(word, Math.Min(50, 560f / word.Length), 0, -76, 320, 70, weight: 800));

    protected override bool? Belongs(Node thing, Node place) => place.Get<InventorySlot>() is { } slot && IsRight(thing.Get<DraggableItem>()!.itemIdx, slot.slotIdx);

    bool IsRight(int word, int place) => word == place && word == correctAnswerList.ElementAtOrDefault(questionNum);

    public override IEnumerable<string> Lacks()
    {
        if (frames.Length != 2 || new[] { introPanel1, introPanel2, quizPanel1, quizPanel2 }.Contains(null)) yield return "two stories, each with its panel";
        if (problems.Length != 2 * Each || correctAnswerList.Length != problems.Length) yield return "ten questions with their words";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void StartQuiz()
    {
        (_score, _clickWrongCount, questionNum) = (0, 0, -1);
        isStart = true;
        Begin(PlayIntro(0));
    }

    public Steps PlayIntro(int num)
    {
        Close();
        Drags.canDrag = false;
        var (story, quiz) = num == 0 ? (introPanel1!, quizPanel1!) : (introPanel2!, quizPanel2!);
        if (num > 0) quizPanel1!.Hide();
        story.Show();
        yield return Run(Narrate(frames[num].contentList, frames[num].clipList, each: story.Children.ShowOnly));
        story.Hide();
        quiz.Show();
        base.NextQuestion();
    }

    public override void NextQuestion()
    {
        if (questionNum == Each - 1) Begin(PlayIntro(1));
        else base.NextQuestion();
    }

    protected override void TellQuestion()
    {
        Drags.canDrag = false;
        Place!.Parent!.Children.Take(Each).ShowOnly(questionNum % Each);
        Begin(AskThenDrag());
    }

    Steps AskThenDrag()
    {
        yield return Narrate(Current!._questionText, Current._questionAudio);
        Drags.canDrag = true;
    }

    public override void CheckDroppedItem(int itemIdx, int slotIdx, Action<bool> callback)
    {
        if (!Drags.canDrag) return;
        var isRight = IsRight(itemIdx, slotIdx);
        if (isRight)
        {
            Drags.draggedItem?.Hide();
            Drags.canDrag = false;
            Begin(DragRightItem());
        }
        callback(isRight);
        if (!isRight) DragWrong(slotIdx);
    }

    Steps DragRightItem()
    {
        Close();
        _audioSource.Stop();
        AddPoints();
        Place.Mark(true);
        yield return 2.2f;
        NextQuestion();
    }

    void DragWrong(int slotIdx)
    {
        PlaceNumber(slotIdx)?.ShakeHead();
        Narrate(Current!._wrongDescription, Current._wrongAudio);
        WrongAnswer();
    }
}

/// <summary>Of the words for a story the right one and three others lie there with each question, below one another.</summary>
public sealed class FourAnswers : OnEachQuestion<TwoStoriesQuiz>
{
    public Node[] homes = [];

    protected override void SetOut(TwoStoriesQuiz quiz, int asked)
    {
        var right = Array.FindIndex(homes, home => home.Below<DraggableItem>()!.itemIdx == asked);
        if (right < 0) return;
        var now = Kit.Among(homes[right], asked, [.. Enumerable.Range(1, 3).Select(next => homes[(right + next) % homes.Length])]);
        foreach (var home in homes) home.Hide();
        foreach (var (row, home) in now.Index())
        {
            home.Show();
            (home.Position, home.Scale) = (new(775, 318 - row * 202), new(Math.Min(1, 194 / home.Height)));
            var word = home.Below<DraggableItem>()!;
            word.isRightDropped = false;
            word.Node.Show();
        }
    }
}
