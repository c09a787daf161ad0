namespace Kestova.Camps;

public class C6_L19_V1 : IntroPart;

public class C6_L19_V2 : IntroPart;

public class C6_L19_V3 : FamilyQuestions
{
    protected override (string, int)[] Speakers => [("me", 0), ("brother", 4), ("niece", 8)];
}

/// <summary>While a section is told, its cell lights up.</summary>
public class C6_L19_V4 : PicturesThenWords
{
    /// <summary>For each section the number of its cell.</summary>
    public int[] contentOrder = [];

    protected override float Watches => 3;

    protected override float WatchesWords => 3;

    protected override Node? Section => sectionNo < contentOrder.Length ? Cells[contentOrder[sectionNo]].Child("right") : null;
}

/// <summary>A page for each door is seen while it has just been found.</summary>
public sealed class ComesOut : Component
{
    public Node[] doors = [];

    /// <summary>0 when people are called, 1 when their names are read.</summary>
    public int round;

    protected override void OnFrame()
    {
        var part = Node.Above<C6_L19_V4>()!;
        foreach (var (page, door) in Node.Children.Zip(doors)) page.Active = part.quizpart == round && part.Found == door.Name && door[round == 0 ? "txt" : "img"].Active;
    }
}

/// <summary>Of the doors four are seen at a time, side by side: those that are told about, or the right one and three others.</summary>
public sealed class FourDoors : Component
{
    public float First, Step;

    (int, int) asked;

    protected override void OnFrame()
    {
        if (Node.Above<C6_L19_V4>() is not { } part) return;
        if (part.quizpart < 2 && asked != (part.quizpart, part.quizNum))
        {
            asked = (part.quizpart, part.quizNum);
            part.LookAlike();
        }
        var doors = Node.Children;
        var at = part.LookedFor is { } name ? doors.FirstOrDefault(door => door.Name == name)?.Index ?? 0 : -1;
        var place = 0;
        foreach (var door in doors)
        {
            var shows = at < 0 ? door.Index / 4 == Math.Min(part.sectionNo, 7) / 4 : (door.Index - at + 8) % 8 is 0 or 1 or 3 or 6;
            (door.Opacity, door.Touchable) = (shows ? 1 : 0, shows);
            if (shows) door.Position = door.Position with { X = First + Step * place++ };
        }
    }
}

/// <summary>The last question is never asked: it ends the part.</summary>
public class C6_L19_V5 : GuidedQuestions
{
    protected override int End => problems.Length - 1;
}

public class C6_L19_V7 : CardGetGame;

/// <summary>People ask two questions each. "Speaker" holds them, and "back" the same people as answers, without the one who asks.</summary>
public class C6_L19_V8 : QuizPart
{
    const int Each = 2;

    IReadOnlyList<Node> Pictures => Node["back"].Children;

    public override IEnumerable<string> Lacks()
    {
        if (Node["Speaker"].Children.Count * Each < problems.Length) yield return "somebody in \"Speaker\" for every two questions";
        foreach (var lack in Pictures.Without("right", "wrong").Concat(base.Lacks())) yield return lack;
    }

    protected override void OnStart()
    {
        foreach (var picture in Pictures) picture.Hears(buttonCallBack, picture);
        Run(Init());
    }

    protected override void TellQuestion()
    {
        var speaker = questionNum / Each;
        Node["Speaker"].Children.ShowOnly(speaker);
        foreach (var picture in Pictures) picture.Active = picture.Name != Node["Speaker"][speaker].Name;
        Pictures.Mark(false);
        canClick = false;
        Begin(CurrentQuestion());
    }

    public override void Refresh() => Ask(questionNum);

    public void buttonCallBack(Node t)
    {
        if (!canClick) return;
        if (t.Name == Current!._answer)
        {
            t.Mark(true);
            Run(CorrectAnswer());
            return;
        }
        t.Child("wrong").Flash(this);
        WrongAnswer();
    }
}

public class C6_L19_V6 : GapsForWords;

/// <summary>The word that is asked for lies there with the next two, one below the other. After the last one the first come back.</summary>
public sealed class NextWords : Component
{
    /// <summary>Their frames, in the order of the questions.</summary>
    public Node[] homes = [];

    int asked = -1;

    protected override void OnFrame()
    {
        if (Node.Above<GapQuizPart>() is not { } part || part.quizNum == asked || part.quizNum >= homes.Length) return;
        asked = part.quizNum;
        Node[] now = [.. homes.Concat(homes).Skip(asked).Take(3).OrderBy(home => home.Name, StringComparer.Ordinal)];
        foreach (var home in homes) home.Active = now.Contains(home);
        foreach (var (i, home) in now.Index())
        {
            home.Position = home.Position with { Y = 250 - i * 255 };
            if (home.Below<DraggableItem>() is not { } word) continue;
            word.isRightDropped = false;
            word.Node.Show();
        }
    }
}
