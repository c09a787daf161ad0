namespace Kestova.Camps;

/// <summary>
/// Four countries are visited, and then found again by their side of the map. "BG" holds the pointers and, for each side, a group with its name;
/// "region" the countries, each with a shape that grows and one that blinks; and the part itself what was seen there.
/// </summary>
public class C8_L14_V1 : MapTour
{
    const float Blink = .3f;

    /// <summary>How long the pointer stays, section by section.</summary>
    public float[] time = [];

    // In the order of the journey.
    static readonly (string Land, string Side)[] lands = [("egypt", "north"), ("congo", "west"), ("zimbabwe", "south"), ("tanzania", "east")];

    // The sides as they are told, from section 6 on: how much the country grows, how long it blinks, and when its side is named.
    static readonly (int Land, float From, float To, float Blinks, float Named)[] sides =
        [(0, .8f, 1.6f, 4.5f, 2.5f), (1, 1, 3, 4, 2.5f), (3, 1, 3, 5, 3.5f), (2, 1, 3, 5, 2.5f)];

    const int FirstSide = 6;

    Node Map => Node["BG"];

    public override IEnumerable<string> Lacks()
    {
        if (time.Length < FirstSide) yield return "a time for each of the first sections";
        foreach (var (land, side) in lands)
        {
            if (Node.Child("region")?.Child(land) is null || Node.Child($"{land}_detail") is null) yield return $"\"{land}\" and \"{land}_detail\"";
            if (Node.Child("BG")?.Child(side)?.Child($"{side}_1") is null) yield return $"\"{side}_1\" in \"{side}\"";
        }
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override Steps Move(int section)
    {
        Clear();
        Node["region"].Active = section > 1;
        if (section is 0 || section >= FirstSide + sides.Length) yield break;
        if (section < FirstSide)
        {
            var pointer = Map[section == 1 ? "pointer" : $"pointer{section - 1}"];
            pointer.Show();
            yield return time[section];
            pointer.Hide();
            if (section == 1) Node["region"].Show();
            else PopUp(Node[$"{lands[section - 2].Land}_detail"], .2f);
            yield break;
        }
        yield return Run(Find(sides[section - FirstSide]));
    }

    Steps Find((int Land, float From, float To, float Blinks, float Named) found)
    {
        var (land, side) = lands[found.Land];
        var (pointer, region) = (Map[$"pointer{found.Land + 1}"], Node["region"][land]);
        pointer.Show();
        yield return 1;
        pointer.Hide();
        region[$"{land}_1"].Show();
        region[$"{land}_1"].Scale = new(found.From);
        region[$"{land}_1"].ScaleTo(found.To, .8f);
        yield return 1;
        region[$"{land}_1"].Hide();
        region[$"{land}_2"].Show();
        var isOn = false;
        for (var left = found.Blinks; left > 0;)
        {
            isOn = !isOn;
            left -= Blink;
            yield return Blink;
            if (left < found.Named) Map[side][$"{side}_1"].Show();
            region[$"{land}_2"].Active = isOn;
        }
        region[$"{land}_2"].Hide();
        PopUp(Node[$"{land}_detail"], .4f);
    }

    void Clear()
    {
        foreach (var pointer in Map.Children.Where(c => c.Name.StartsWith("pointer", StringComparison.Ordinal))) pointer.Hide();
        foreach (var (land, side) in lands)
        {
            Map[side][$"{side}_1"].Hide();
            Node[$"{land}_detail"].Hide();
            foreach (var shape in new[] { "1", "2" }) Node["region"][land][$"{land}_{shape}"].Hide();
        }
    }

    static void PopUp(Node picture, float seconds)
    {
        picture.Show();
        picture.Scale = new(2 / 7f);
        picture.ScaleTo(1, seconds);
    }
}

/// <summary>Friends tell about their homes, and the first four names pulse. Then the quiz beside it begins.</summary>
public class C8_L14_V2 : ContentModel_12_06
{
    const int Pulsing = 4;

    protected override Action Asks => () =>
    {
        ClearContent(SectionCount - 1);
        Node.Get<C8_L14_V2_CardQuiz>()!.setStart();
    };

    public override IEnumerable<string> Lacks()
    {
        if (Node.Get<C8_L14_V2_CardQuiz>() is null || Node.Child("question") is null) yield return "a C8_L14_V2_CardQuiz beside it, with its \"question\"";
        for (var i = 1; i <= Math.Min(Pulsing, contentUnits.Length); i++)
            if (Node.Child("content")?.Child($"{i}")?.Child("name") is null) yield return $"a \"name\" in \"{i}\" of \"content\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void PlayContent(int order)
    {
        base.PlayContent(order);
        if (order < Pulsing) Run(AnimObject(order));
    }

    public Steps AnimObject(int order)
    {
        var name = Node["content"][$"{order + 1}"]["name"];
        yield return name.ScaleTo(1.4f, .5f);
        yield return name.ScaleTo(1, .5f);
    }
}

/// <summary>Waits until it is told to start. One line praises every right card, and nothing is scored.</summary>
public class C8_L14_V2_CardQuiz : CardQuizPart
{
    public Clip? _rightaudio;
    public bool canStart;

    protected override void OnStart()
    {
        if (!canStart) return;
        Node["question"].Show();
        base.OnStart();
    }

    public void setStart()
    {
        canStart = true;
        OnStart();
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t["right"].Show();
        yield return Narrate(null, _rightaudio);
        t["right"].Hide();
        if (mine == Round) NextQuestion();
    }
}

/// <summary>After each mistake the question is asked again, as often as it takes.</summary>
public class C8_L14_V8 : CardQuizPart
{
    public override Steps ClickWrong(Node t)
    {
        var mine = Round;
        yield return Run(base.ClickWrong(t));
        if (mine == Round) Ask(questionNum);
    }
}

public class C8_L14_V6 : GapTale;

public class C8_L14_V4_quiz : ChangingCards;
