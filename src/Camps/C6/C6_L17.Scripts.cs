namespace Kestova.Camps;

/// <summary>What is told on a screen: lines, with a clip for each or one for all. The next screen follows by itself, unless that is turned off.</summary>
public abstract class ScreenLines
{
    public string[] txt = [];
    public Clip?[] sound = [];
    public bool isAutoLoad = true;
}

/// <summary>Screens, each of which says itself whether the next one follows.</summary>
public abstract class ToldScreens<TScreen> : IntroModel where TScreen : ScreenLines, new()
{
    public TScreen[] screen = [];

    protected override int SectionCount => screen.Length;

    /// <summary>Plays a story, in which a question leads on to its answer.</summary>
    public Node Of(params IReadOnlyList<((string Who, string Line)[] Lines, Node Page)> pages)
    {
        var scene = By(this, () => Story(pages));
        screen = [.. frames.Select((f, i) => new TScreen
        {
            txt = f.contentList, sound = f.clipList, isAutoLoad = f.contentList[^1].EndsWith('?') && i < frames.Length - 1,
        })];
        return scene;
    }

    public override IEnumerable<string> Lacks()
    {
        if (screen.Length == 0 || Node.Children.Count < screen.Length) yield return "screens, and a child for each";
    }

    public override Steps ShowContent(int order)
    {
        var told = screen[order];
        yield return Run(Narrate(told.txt, told.sound, each: line => LineBegins(told, line)));
        if (told.isAutoLoad) Next();
        else Buttons(true);
    }

    protected virtual void LineBegins(TScreen told, int line) { }
}

public class C6_L17_V1_data : ScreenLines;

/// <summary>Each line has a picture of its own.</summary>
public class C6_L17_V1 : ToldScreens<C6_L17_V1_data>
{
    protected override void LineBegins(C6_L17_V1_data told, int line) => Section!.Children.ShowOnly(line);
}

/// <summary>Short pages, of which the first comes soon.</summary>
public class C6_L17_V2 : IntroPart
{
    protected override float Glance => .3f;
}

public class C6_L17_V3 : FamilyQuestions
{
    protected override (string, int)[] Speakers => [("me", 0), ("wife", 5)];
}

/// <summary>
/// Somebody else asks on each page, and the child drags a word there. The whole sentence follows, and the buttons lead on.
/// A wrong word is refused, and the question comes again.
/// </summary>
public class C6_L17_V5 : CardDragPart
{
    /// <summary>For each question its page, and what is said after a right answer.</summary>
    public Data[] correctData = [];

    // A refusal is heard to its end before the next one.
    bool isRefusing;

    public override IEnumerable<string> Lacks()
    {
        if (correctData.Length < problems.Length || correctData.Any(d => d.obj is null)) yield return "a page in correctData for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItem, FreeDragSlot>(cardList, cards, dtype);

    protected override void TellQuestion()
    {
        isRefusing = false;
        correctData.Select(d => d.obj).ShowOnly(questionNum);
        slotItemList.Mark(false);
        foreach (var card in dragItemList) card.Show();
        Begin(CurrentQuestion());
    }

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        if (!canClick) yield break;
        Close();
        Begin(Say(dragt, dropt));
    }

    Steps Say(Node word, Node place)
    {
        word.Hide();
        place.Mark(true);
        yield return .5f;
        var told = correctData[questionNum];
        yield return Narrate(told.txt[0], told.sound[0]);
        if (questionNum == problems.Length - 1) FinishPart();
        else Buttons(true);
    }

    public override Steps ClickWrong(Node t)
    {
        if (isRefusing) yield break;
        isRefusing = true;
        t.Child("wrong").Flash(this);
        Begin(Refuse());
    }

    Steps Refuse()
    {
        yield return Narrate(Current!._wrongDescription, Current._wrongAudio);
        isRefusing = false;
        yield return Run(CurrentQuestion());
    }

    public override void Previous() => Turn(Math.Max(0, questionNum - 1));

    public override void Refresh() => Turn(questionNum);

    void Turn(int question)
    {
        Buttons(false);
        Ask(question);
        SplitAnswer();
    }
}

public class C6_L17_V7 : FindsAll;

public class C6_L17_V6 : GapsForWords
{
    protected override int QuestionCount => Math.Min(9, base.QuestionCount);
}

/// <summary>Of the words to drag only the right one and two others lie there, one below the other, and of the same kind if there are any left.</summary>
public sealed class WordsWithPictures : Component
{
    public Node[] homes = [];

    /// <summary>They are of one kind, and all others of another.</summary>
    public string[] kin = [];

    int shown = -1;

    protected override void OnFrame()
    {
        if (Node.Above<GapQuizPart>() is not { } part || part.quizNum == shown || part.quizNum >= part.correctAnswerList.Length) return;
        shown = part.quizNum;
        var right = Array.FindIndex(homes, home => home[0].Get<DraggableItem>()!.itemIdx == part.correctAnswerList[shown]);
        // What has gone into its sentence doesn't come back.
        Node[] now = [.. homes[right..].Concat(homes[..right]).Where(home => home[0].Active).OrderBy(home => IsKin(home) == IsKin(homes[right]) ? 0 : 1).Take(3)];
        var place = Math.Min(now.Length - 1, FewAtOnce.PlaceFor(shown, 3));
        now = [.. now[1..(place + 1)], now[0], .. now[(place + 1)..]];
        foreach (var home in homes) home.Active = now.Contains(home);
        foreach (var (i, home) in now.Index()) home.Position = new(755, 290 - i * 250);

        bool IsKin(Node home) => kin.Contains(home[0].Name.ToLowerInvariant());
    }
}

public class C6_L17_V4 : PagesThenWords;

/// <summary>Whoever needs what is asked for stands there until it is found: its children are called by their answers.</summary>
public sealed class WaitsAtTheDesk : Component
{
    protected override void OnFrame()
    {
        if (Node.Above<PicturesThenWords>() is not { } part) return;
        foreach (var guest in Node.Children) guest.Active = part.Found is null && guest.Name == part.LookedFor;
    }
}

/// <summary>Pictures are asked for by day, words in the evening: of its node's children one belongs to each round.</summary>
public sealed class DayAndEvening : Component
{
    int shown = -1;

    public static Node Of(Node byDay, Node inTheEvening) => AsOne(new DayAndEvening(), byDay, Later(inTheEvening));

    protected override void OnShown() => Turn();

    protected override void OnFrame()
    {
        // What has been found is seen to its end.
        if (Node.Above<PicturesThenWords>()?.Found is null) Turn();
    }

    void Turn()
    {
        if (Node.Above<PicturesThenWords>()?.quizpart is not { } round || round == shown) return;
        shown = round;
        Node.Children.ShowOnly(Math.Min(round, 1));
    }
}

public class C6_L17_V8 : TwoStoriesQuiz;
