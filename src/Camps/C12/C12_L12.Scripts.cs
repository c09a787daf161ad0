namespace Kestova.Camps;

/// <summary>The first questions have a picture, the later ones only their words.</summary>
public class C12_L12_V2 : CardQuizPart;

/// <summary>Steps of several lines. Some are only heard, and the others want two things brought to their places, in any order: "spoon,cook,sunglasses,pilot".</summary>
public class C12_L12_V3 : LinedDrags
{
    const int Pairs = 2;

    /// <summary>How many things of this question are in their places.</summary>
    public int rightClickCount;

    public override IEnumerable<string> Lacks()
    {
        if (dragMode != ITemDragDropMode.ReturnDragDropTrans) yield return "places that tell what they got";
        foreach (var problem in bigProblems)
            if (problem._answer != "" && problem._answer.Split(',').Length != Pairs * 2) yield return $"two things and their places in \"{problem._answer}\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<C12_L12_V3_DragItem, C12_L12_V3_DragSlot>(cardList, cards, dtype);

    internal bool Wants(string thing, string place) => Big!._answer.Split(',').Chunk(2).Any(pair => pair is [var first, var second] && (first, second) == (thing, place));

    protected override void SplitAnswer()
    {
        if (Big is null) return;
        qstr = Big._answer.Split(',');
        dragname = qstr[0];
        if (qstr.Length > 1) dropname = qstr[1];
    }

    public override void NextQuestion()
    {
        rightClickCount = 0;
        base.NextQuestion();
    }

    // Every question begins with empty places.
    protected override void UpdateQuestion()
    {
        base.UpdateQuestion();
        foreach (var thing in dragItemList) thing.Show();
        foreach (var place in slotItemList)
            foreach (var thing in dragItems) place.Child(thing._identifier)?.Hide();
    }

    public override Steps CurrentQuestion()
    {
        canClick = false;
        UpdateQuestion();
        yield return Run(Narrate(Big!._questionText, Big._questionAudio));
        if (IsTold) Buttons(true);
        else canClick = true;
    }

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        dragt.Get<CardItem>()!.PutBack();
        dragt.Hide();
        dropt.Child(dragt.Name)?.Show();
        Player.PlayRightClickClip();
        if (++rightClickCount < Pairs) yield break;
        Close();
        Begin(Praise());
    }

    Steps Praise()
    {
        var mark = Node.Child("QuizPanel")?.Child(questionNum)?.Child("right");
        mark?.Show();
        // What has come of it is seen before it is talked about.
        yield return 1;
        yield return Narrate(Big!._replayText.FirstOrDefault(), Big._replayAudio.FirstOrDefault());
        mark?.Hide();
        NextQuestion();
    }

    public override Steps ClickWrong(Node t)
    {
        ShowWrongSign2(t.Child("wrong"));
        yield break;
    }
}

public sealed class C12_L12_V3_DragItem : CardItem
{
    protected override (string, string) Looks => ("image", "ondrag");
}

public sealed class C12_L12_V3_DragSlot : CardSlot
{
    protected override bool IsRight(CardDragPart part, string card, string slot) => part is C12_L12_V3 errands && errands.Wants(card, slot);
}

/// <summary>Each question has its own picture. Afterwards something else takes their place.</summary>
public class C12_L12_V4_1 : CardQuizPart
{
    public Node? next;

    public override void FinishPart()
    {
        Close();
        EndOnce(() =>
        {
            Player.ShowDescText("");
            this.HandOver(next);
        });
    }
}

/// <summary>A time of day, as a clock shows it.</summary>
public sealed class CustomTimer
{
    public float __hour, __minute;

    public float Minutes => __hour * 60 + __minute;
}

/// <summary>The right time winds its clock a little with every tap, until the hands are there.</summary>
public class C12_L12_V4 : CardQuizPart
{
    /// <summary>What each clock shows at first and in the end.</summary>
    public CustomTimer[] firstTime = [], secondTime = [];

    /// <summary>So many minutes a tap.</summary>
    public float _interval = 5;

    // The scene's own times stay as they are, so that a question can come again.
    float now;

    Node Page => Node["clocks"][questionNum];

    public override IEnumerable<string> Lacks()
    {
        if (Math.Min(firstTime.Length, secondTime.Length) < problems.Length) yield return "two times for each question";
        if (Node.Child("clocks")?.Children.Count != problems.Length) yield return "a clock for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        Node["clocks"].Children.ShowOnly(questionNum);
        Set(firstTime[questionNum].Minutes);
        base.TellQuestion();
    }

    void Set(float minutes)
    {
        now = minutes;
        Page["clock"].SetTime((int)minutes / 60, (int)minutes % 60);
    }

    public override Steps ClickedRight(Node t)
    {
        var (mine, target, card) = (Round, secondTime[questionNum].Minutes, t.Get<CardIdentifier>()!);
        Set(now + Math.Clamp(target - now, -_interval, _interval));
        t["right"].Show();
        if (now != target)
        {
            Player.PlayRightClickClip();
            yield return .5f;
            if (mine == Round) t["right"].Hide();
            yield break;
        }
        Close();
        mine = Round;
        yield return Narrate(card._rightdescription, card._rightaudio);
        if (mine == Round) Run(CorrectAnswer());
    }
}

/// <summary>Whatever is waited for is as near as the hands of its clock are to their time. Then somebody does something else.</summary>
public sealed class ComesWithTheHands : Component
{
    public Node? clock, waits, then;

    /// <summary>In minutes since midnight.</summary>
    public float from, to;

    public Vector2 starts, arrives;

    protected override void OnFrame()
    {
        var done = (-clock!["hour"].Angle * 2 - from) / (to - from);
        Node.Position = Vector2.Lerp(Node.Position, Vector2.Lerp(starts, arrives, done), .07f);
        waits!.Active = done < .99f;
        then!.Active = !waits.Active;
    }
}

/// <summary>A wrong door keeps the luggage for a moment and sends it back.</summary>
public class C12_L12_V5 : TimedReturns
{
    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItem, DragSlot_Modified>(cardList, cards, dtype);

    // It stays crossed out there, however short the reply is.
    protected override void AskAgain()
    {
        canClick = true;
        Narrate(Current!._questionText, Current._questionAudio);
    }
}

/// <summary>Of all doors the right one and a neighbour are seen, one on each side. Between them lie the right luggage and two other pieces.</summary>
public sealed class TwoDoors : OnEachQuestion<QuizPart>
{
    public Node[] doors = [], luggage = [];

    /// <summary>The other pieces of each question, two by two.</summary>
    public int[] others = [];

    protected override void SetOut(QuizPart quiz, int asked)
    {
        const float aside = 735, between = 335;
        var answer = quiz.problems[asked]._answer;
        var right = Array.FindIndex(doors, door => answer.EndsWith("," + door.Name, StringComparison.Ordinal));
        Show(doors, [right, (right + 1 + asked % 2) % doors.Length], 10, asked is 0 or 3 ? [aside, -aside] : [-aside, aside]);
        Show(luggage, [Array.FindIndex(luggage, piece => answer.StartsWith(piece[0].Name + ",", StringComparison.Ordinal)), .. others[(2 * asked)..(2 * asked + 2)]], -220,
            (asked % 3) switch { 0 => [between, 0, -between], 1 => [-between, 0, between], _ => [0, -between, between] });
    }

    static void Show(Node[] all, int[] seen, float y, float[] places)
    {
        foreach (var node in all) node.Hide();
        foreach (var (i, x) in seen.Zip(places))
        {
            all[i].Position = new(x, y);
            all[i].Show();
        }
    }
}

/// <summary>Six postcards lack two words each.</summary>
public class C12_L12_V6 : WrittenSentences;

public sealed class C_Btn_Submit1 : HandsIn;

/// <summary>A sign shows a picture, and its word only for a while: when the child has thought about it, and after a mistake.</summary>
public sealed class TurnsRound : Component
{
    const float Thinking = 10, Readable = 4;

    bool wasWrong;

    protected override void OnShown()
    {
        Node.ShowSide(false);
        Run(Tells(Thinking));
    }

    protected override void OnFrame()
    {
        var isWrong = Node.Above<WrittenSentences>()?.Node["send"].Child("wrong")?.Active == true;
        if (isWrong && !wasWrong) Run(Tells(0));
        wasWrong = isWrong;
    }

    Steps Tells(float after)
    {
        yield return after;
        yield return Run(Node.TurnOver(true));
        yield return Readable;
        yield return Run(Node.TurnOver(false));
    }
}

/// <summary>Every right card lifts a rocket. A wrong one lets it fall, and everything begins again.</summary>
public class C12_L12_V8 : CardQuizPart, ILetterTaps
{
    const float Flight = 3, Fall = 1.5f;

    /// <summary>The rocket at the beginning and after each answer.</summary>
    public Node[] obj = [];

    public override IEnumerable<string> Lacks()
    {
        if (obj.Length <= problems.Length) yield return "a stage in obj more than it has questions";
        if (Node.Child("rocket") is null || Node.Child("fall") is null) yield return "\"rocket\" and \"fall\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    bool? ILetterTaps.Wants(Node tapped) => tapped.Get<CardIdentifier>() is { } card ? card._identifier == Current?._answer : null;

    public override Steps ClickedRight(Node t)
    {
        Close();
        var (mine, card) = (Round, t.Get<CardIdentifier>()!);
        Player.PlayRightClickClip();
        t["right"].Show();
        obj.ShowOnly(questionNum + 1);
        yield return Narrate(card._rightdescription, card._rightaudio);
        if (questionNum == problems.Length - 1)
        {
            // On the moon nothing is left to fly or to float.
            Node["rocket"].Hide();
            t.Hide();
            yield return Flight;
        }
        t["right"].Hide();
        t.Hide();
        if (mine == Round) Run(CorrectAnswer());
    }

    public override Steps ClickWrong(Node t)
    {
        Close();
        var mine = Round;
        ShowWrongSign2(t["wrong"]);
        Player.PlayWrongClickClip();
        yield return .5f;
        Node["rocket"].Hide();
        Node["fall"].Show();
        foreach (var card in cardTransList) card.Opacity = 0;
        yield return Fall;
        foreach (var card in cardTransList) card.Opacity = 1;
        Node["fall"].Hide();
        obj.ShowOnly(0);
        Node["rocket"].Show();
        if (mine == Round) Ask(0);
    }
}

/// <summary>What a right answer has caused is seen without the cards. They come back with the next question.</summary>
public sealed class ClearsTheSky : OnEachQuestion<C12_L12_V8>
{
    protected override void OnFrame()
    {
        base.OnFrame();
        if (Node.Above<C12_L12_V8>() is { questionNum: >= 0 } quiz && quiz.obj.ElementAtOrDefault(quiz.questionNum + 1)?.Active == true)
            foreach (var card in quiz.cardTransList) card.Opacity = Math.Max(0, card.Opacity - .05f);
    }

    protected override void SetOut(C12_L12_V8 quiz, int asked)
    {
        foreach (var card in quiz.cardTransList) card.Opacity = 1;
    }
}

/// <summary>What can be touched stands elsewhere in each scene, and looks as it does there.</summary>
public sealed class StandsInScenes : OnEachQuestion<QuizPart>
{
    public Node[] answers = [];

    public static StandsInScenes With(Node[] answers, IEnumerable<(int Asked, string Name, Vector2 At, float Size, Node Looks)> scenes)
    {
        foreach (var (asked, name, at, size, looks) in scenes) answers.First(answer => answer.Name == name).Add(Kit.AsOne(new LooksSo { asked = asked, at = at, size = size }, looks));
        return new() { answers = answers };
    }

    protected override void SetOut(QuizPart quiz, int asked)
    {
        foreach (var answer in answers)
        {
            answer.Hide();
            foreach (var looks in answer.AllBelow<LooksSo>())
            {
                looks.Node.Active = looks.asked == asked;
                if (!looks.Node.Active) continue;
                (answer.Position, answer.Scale) = (looks.at, new(looks.size));
                answer.Show();
            }
        }
    }
}

/// <summary>An answer looks so with one question, and stands there.</summary>
public sealed class LooksSo : Component
{
    public int asked;
    public Vector2 at;
    public float size = 1;
}

/// <summary>The right word goes into its sentence.</summary>
public class C12_L12_V9 : ClosingSheet;
