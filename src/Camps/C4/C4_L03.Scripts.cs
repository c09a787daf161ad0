namespace Kestova.Camps;

public class C4_L03_V1 : InstructedTaps
{
    public string click_guide_str = "";
    public Clip? clickguide;

    protected override (string, Clip?) Guide => (click_guide_str, clickguide);
    protected override bool Cuts => false;
}

/// <summary>Can be touched only while the child is asked.</summary>
public sealed class OpensWithQuestions : Component
{
    protected override void OnFrame() => Node.Get<Button>()!.Interactable = Node.Above<IntroTapPart>()!.isCanClick;
}

static class CloseUps
{
    /// <summary>One sees that place from close by, or the whole picture again.</summary>
    public static void Watch(this CardDragPart part, string? place)
    {
        // Whoever goes away must not take the new view along.
        foreach (var other in part.slotItemList.Where(s => s.Name != place)) other.Child("near")?.Hide();
        part.slotItemList.FirstOrDefault(s => s.Name == place)?.Child("near")?.Show();
    }

    /// <summary>Pieces of the landscape take the light of the hour.</summary>
    public static void Light(this IEnumerable<Node> landscape, Color light)
    {
        foreach (var picture in landscape.SelectMany(piece => piece.AllBelow<Picture>())) picture.Color = light;
    }
}

/// <summary>Its flakes fall slowly, each at its own speed, and begin again above.</summary>
public sealed class Snowfall : Component
{
    protected override void OnFrame()
    {
        foreach (var flake in Node.Children)
        {
            var y = flake.Position.Y - flake.Width * 4 * (float)World.Tick;
            flake.Position = new(flake.Position.X, y < -560 ? 560 : y);
        }
    }
}

/// <summary>Somebody drives from stop to stop while a line is told, and in the quiz to where each answer belongs.</summary>
public class C4_L03_V2 : CardDragPart
{
    public Node? ambulance, initPos;

    /// <summary>Its stops, first one for each line that is only told.</summary>
    public Node[] targets = [];

    /// <summary>How many questions are only told.</summary>
    public int dragNum;

    /// <summary>For each question after them, the stop to which its answer leads.</summary>
    public int[] answerIdxs = [];

    /// <summary>So long it drives there.</summary>
    public float driveSeconds;

    /// <summary>It is another hour at each stop, and the landscape takes its light.</summary>
    public Node? hours;
    public Node[] landscape = [];
    public Color[] lights = [];

    /// <summary>Words and their places come when everything is told.</summary>
    public Node? asks;

    /// <summary>Who was looked for shows with the last answer.</summary>
    public Node? found;

    /// <summary>Where the last right answer led.</summary>
    [NotStored] public Node? previousTarget;

    protected override ToldFirst ToldFirst => field ??= new(this, () => dragNum, PlayAmbulance, Ask);

    public override void StartQuiz()
    {
        _score = _clickWrongCount = 0;
        isStart = true;
        ToldFirst.Tell();
    }

    void Ask()
    {
        asks!.Show();
        ambulance!.GoTo(initPos, 0);
        questionNum = dragNum - 1;
        NextQuestion();
    }

    Steps PlayAmbulance(int stop)
    {
        questionNum = stop;
        var clip = Current?._questionAudio;
        Look(targets[stop]);
        // It is there while its line is still heard.
        ambulance!.GoTo(targets[stop], Math.Min(clip?.Length ?? 0, driveSeconds));
        yield return Narrate(Current?._questionText, clip);
    }

    protected override void TellQuestion()
    {
        Look(null);
        base.TellQuestion();
    }

    // One sees that stop from close by, without the words that wait, or the whole valley.
    void Look(Node? stop)
    {
        foreach (var target in targets) target.Child("near")?.Hide();
        stop?.Child("near")?.Show();
        asks?.Child("words")?.FadeTo(stop is null ? 1 : 0, .3f);
        var hour = questionNum % lights.Length;
        hours!.Children.ShowOnly(hour);
        landscape.Light(lights[hour]);
    }

    public override Steps ClickedRight(Node t)
    {
        t.Child("right")?.Show();
        t.Shine();
        previousTarget = targets[answerIdxs[questionNum - dragNum]];
        ambulance!.GoTo(previousTarget, driveSeconds);
        if (questionNum == problems.Length - 1) found?.Show();
        else Look(previousTarget);
        Run(CorrectAnswer());
        yield return 1;
    }

    public override Steps ClickWrong(Node t)
    {
        ambulance!.GoTo(previousTarget ?? initPos, 0);
        return base.ClickWrong(t);
    }
}

/// <summary>The first questions are only shown, with a card and its place, or two of them: "cat,on,under".</summary>
public class C4_L03_V3 : PairDrags
{
    /// <summary>How many questions are only shown.</summary>
    public int dragNum;

    /// <summary>What is marked now: a card and its places.</summary>
    [NotStored] public Node? fObj, sObj, tObj;

    protected override int OnlyShown => dragNum;

    protected override ToldFirst ToldFirst => field ??= new(this, () => dragNum, ShowIntroObjs, NextQuestion) { Leaves = _ => Unmark() };

    public override void StartQuiz()
    {
        _score = _clickWrongCount = 0;
        isStart = true;
        questionNum = -1;
        ToldFirst.Tell();
    }

    void Unmark()
    {
        dragItemList.BringBack();
        foreach (var marked in new[] { fObj, sObj, tObj })
        {
            marked?.Child("right")?.Hide();
            marked?.Child("near")?.Hide();
        }
    }

    Steps ShowIntroObjs(int number)
    {
        questionNum = number;
        var (question, names) = (problems[number], problems[number]._answer.Split(','));
        Narrate(question._questionText, question._questionAudio);
        (fObj, sObj, tObj) = (Find(dragItemList, names[0]), Find(slotItemList, names[1]), names.Length > 2 ? Find(slotItemList, names[2]) : null);
        fObj?.Child("right")?.Show();
        // A single place is seen while it is named.
        var first = tObj is null ? .6f : 1.5f;
        yield return first;
        Visit(sObj);
        yield return 1.5f;
        if (tObj is not null) sObj?.Child("right")?.Hide();
        Visit(tObj);
        yield return Math.Max(0, (question._questionAudio?.Length ?? 0) - first - 1.5f);
    }

    // It tries the place.
    void Visit(Node? place)
    {
        if (place is null) return;
        place.Child("right")?.Show();
        place.Child("near")?.Show();
        fObj?.FillSlot(place);
    }

    protected override Steps First()
    {
        Narrate(Current?._questionText, Current?._questionAudio);
        yield return 1;
    }

    protected override Steps Second()
    {
        Close();
        this.Watch(qstr[^1]);
        var mine = Round;
        yield return 2;
        this.Watch(null);
        if (mine == Round) Run(CorrectAnswer());
    }
}

/// <summary>Of its node's children the one named like the awaited answer shows, or else the first.</summary>
public sealed class TurnsWithAnswers : Component
{
    protected override void OnFrame()
    {
        if (Node.Above<CardQuizPart>() is not { questionNum: >= 0 and var question } part || question >= part.problems.Length) return;
        Node.Children.ShowOnly(Math.Max(0, Node.Children.ToList().FindIndex(c => c.Name == part.problems[question]._answer)));
    }
}

/// <summary>Stands elsewhere in each view: where the view that shows has a place with its name.</summary>
public sealed class StandsInViews : Component
{
    public Node? Views;

    Node? place;

    protected override void OnFrame()
    {
        if (Views?.Children.FirstOrDefault(view => view.Active)?.Child(Node.Name) is not { } now || now == place) return;
        (Node.Position, Node.Scale, place) = (now.Position, now.Scale, now);
    }
}

/// <summary>A place where each card meets somebody else: the child with its name, for as long as it lies here.</summary>
public sealed class Welcome : Component
{
    public Node? Meets;

    protected override void OnFrame()
    {
        var guest = Node.Children.FirstOrDefault(c => c.Get<DragItem>() is not null)?.Get<CardIdentifier>()?._identifier;
        foreach (var one in Meets?.Children ?? []) one.Active = one.Name == guest;
    }
}

/// <summary>A thread joins each card with its place, and the ball of wool stays there.</summary>
public class C4_L03_V7 : CardDragPart
{
    /// <summary>The threads, one for each card.</summary>
    public Color[] colors = [];

    /// <summary>For each question one on which somebody plays with the wool.</summary>
    public Node? pages;

    /// <summary>When everybody has their wool, they play together.</summary>
    public Node? feast;

    /// <summary>The last one.</summary>
    [NotStored] public Line? ui_Line;

    public C4_L03_V7() => dragMode = ITemDragDropMode.ReturnDragDropTrans;

    protected override void TellQuestion()
    {
        pages?.Hide();
        base.TellQuestion();
    }

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        dragt.Show();
        Close();
        dropt.Shine();
        // By then the card is home again.
        yield return Wait.Frame;
        var mark = dragt["right"];
        ui_Line = mark.Need<Line>();
        (ui_Line.Thickness, ui_Line.Color, ui_Line.Touchable) = (16, colors[Array.IndexOf(dragItemList, dragt)], false);
        mark.Show();
        var from = mark.FromWorld(dropt.Middle) - new Vector2(0, dropt.Height / 2);
        Vector2 to = new(0, mark.Height / 2), down = new(0, (from.Y - to.Y) * .6f);
        if (dragt.Children.FirstOrDefault(c => c.Name.StartsWith("wool", StringComparison.Ordinal)) is { } ball) (ball.Position, ball.Zoom) = (from, .6f);
        for (var i = 1; i <= 20; i++)
        {
            // It hangs down from the ball, and swings over to its word.
            ui_Line.Points = [.. Enumerable.Range(0, i + 1).Select(k => Curve(k / 20f))];
            yield return .03f;
        }
        // Whoever has wool wakes up for it.
        dropt["picture"]["plays"].Show();
        yield return .5f;
        pages!.Children.ShowOnly(questionNum);
        pages.Show();
        yield return 1.5f;
        Run(questionNum == problems.Length - 1 ? Feast() : CorrectAnswer());

        Steps Feast()
        {
            pages.Hide();
            feast?.Show();
            yield return 3;
            Run(CorrectAnswer());
        }

        Vector2 Curve(float t) => Vector2.Lerp(
            Vector2.Lerp(Vector2.Lerp(from, from - down, t), Vector2.Lerp(from - down, to + down, t), t),
            Vector2.Lerp(Vector2.Lerp(from - down, to + down, t), Vector2.Lerp(to + down, to, t), t), t);
    }
}

/// <summary>Each of two cards brings half of its question's points. After too many misses the first one is brought for the child, and after one more the next question comes.</summary>
public class C4_L03_V8 : PairDrags
{
    /// <summary>The cards of the first five questions, and those of the others.</summary>
    public Node? drag_1, drag_2;

    /// <summary>What takes the light of each question's hour.</summary>
    public Node[] landscape = [];

    /// <summary>They come one after the other, and again from the first.</summary>
    public Color[] lights = [];

    /// <summary>What is seen once a question is answered; each has the name of its answer.</summary>
    public Node? pages;

    /// <summary>The question is over, or will be after the next miss.</summary>
    [NotStored] public bool isgoNext;

    protected override int Points => 50;

    protected override void TellQuestion()
    {
        Sharing.TakeTurns(drag_1, drag_2, questionNum >= 5);
        landscape.Light(lights[questionNum % lights.Length]);
        isgoNext = false;
        base.TellQuestion();
    }

    protected override Steps First()
    {
        Run(CorrectAnswer());
        yield return 1;
    }

    protected override Steps Second()
    {
        Close();
        pages?.Child(problems[questionNum]._answer)?.Show();
        yield return 1;
        isgoNext = true;
        Run(CorrectAnswer());
    }

    public override Steps CorrectAnswer()
    {
        // The first half may still be counted when the second one comes.
        var (isLast, mine) = (!canClick, Round);
        if (isLast) Pass();
        yield return .5f;
        AddPoints();
        if (partType == Type.quiz) yield return 1.5f;
        if (isLast) pages?.Children.ShowOnly(-1);
        yield return 1;
        if (isLast && mine == Round) NextQuestion();
    }

    protected override void GiveUp()
    {
        if (isgoNext)
        {
            base.GiveUp();
            return;
        }
        isgoNext = canClick = true;
        if (HasFirst) return;
        if (Find(dragItemList, qstr[0]) is { } item && Find(slotItemList, qstr[1]) is { } slot) item.FillSlot(slot);
        TakeFirst();
    }
}

/// <summary>A free place lights up while the child holds something; until then nothing hides the landscape.</summary>
public sealed class LightsUp : Component
{
    protected override void OnFrame() => Node.Opacity = World.Pointer.IsDown ? 1 : 0;
}
