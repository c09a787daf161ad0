namespace Kestova.Camps;

public class C6_L19_V1 : IntroPart;

public class C6_L19_V2 : IntroPart;

public class C6_L19_V3 : FamilyQuestions
{
    protected override (string, int)[] Speakers => [("me", 0), ("brother", 4), ("niece", 8)];
}

/// <summary>Three helpers are seen at a time, among them the right one. With each question they work elsewhere, and who asks changes sides.</summary>
public sealed class WhereTheyWork : Component
{
    static readonly Vector2[][] places = [[new(50, -30), new(415, -85), new(780, -30)], [new(50, -75), new(415, 60), new(780, -75)], [new(50, -85), new(415, -40), new(780, 10)]];

    protected override void OnFrame()
    {
        if (Node.Above<C6_L19_V3>() is not { } part || part.answerList.ElementAtOrDefault(part.sectionNo) is not { } right) return;
        var (no, side) = (part.sectionNo, part.sectionNo % 2 == 0 ? 1 : -1);
        var helpers = Node.Children;
        var at = helpers.First(helper => helper.Name == right).Index;
        var seen = Among(at, no, (at + 1 + no % 2) % helpers.Count, (at + 3 + no % 2) % helpers.Count);
        foreach (var helper in helpers) (helper.Opacity, helper.Touchable) = (seen.Contains(helper.Index) ? 1 : 0, seen.Contains(helper.Index));
        foreach (var (i, helper) in seen.Index())
        {
            var (x, y) = (places[no / 2 % 3][i].X, places[no / 2 % 3][i].Y);
            // The water lies farther away.
            helpers[helper].Position = new(side * x, helpers[helper].Name == "lifeguard" ? 80 : y);
        }
        if (part.manName != "") part.Node[part.manName].Position = part.Node[part.manName].Position with { X = side * -780 };
    }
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

/// <summary>A page for each door is seen while its name has just been read.</summary>
public sealed class ComesOut : Component
{
    public Node[] doors = [];

    protected override void OnFrame()
    {
        var part = Node.Above<C6_L19_V4>()!;
        foreach (var (page, door) in Node.Children.Zip(doors)) page.Active = part.quizpart == 1 && part.Found == door.Name && door["img"].Active;
    }
}

/// <summary>Of the doors four are seen at a time, side by side: those that are told about, or the right one and three others.</summary>
public sealed class FourDoors : Component
{
    public float First, Step;

    protected override void OnFrame()
    {
        if (Node.Above<C6_L19_V4>() is not { } part) return;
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
