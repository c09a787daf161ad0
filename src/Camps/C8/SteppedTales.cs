namespace Kestova.Camps;

/// <summary>A tale step by step, with a quiz at its end. All its letters have one size, which follows from the screen.</summary>
public abstract class SizedTale(float tablet, float low, float high) : LitStepByStep<IntrodataJ>
{
    protected override void OnStart()
    {
        var size = IsTablet ? tablet : World.Screen.Height > 992 ? high : low;
        foreach (var label in Node.AllBelow<Label>()) (label.AutoSize, label.Weight, label.FontSize) = (false, 800, size);
        base.OnStart();
    }
}

public class Intro_C8_L14() : SizedTale(50, 32, 44);

public class Intro_C8_L15_V4() : SizedTale(56, 36, 48);

public class Intro_C8_L16_V4() : SizedTale(56, 36, 48);

public class Intro_C8_L17_V4 : LitStepByStep<IntrodataJ>;

public class Intro_C8_L18_V4() : SizedTale(56, 36, 48);

public class Intro_C8_L19_V4() : SizedTale(56, 36, 48);

public class Intro_C8_L20_V4() : SizedTale(56, 36, 48);

public class Intro_C8_L21_V4() : SizedTale(64, 48, 56);

public class Intro_C8_L23() : SizedTale(36, 18, 24);

public class Intro_C8_L23_V4 : LitStepByStep<IntrodataJ>;

public class Intro_C8_L24() : SizedTale(48, 24, 30);

public class Intro_C8_L24_V4 : LitStepByStep<IntrodataJ>;

/// <summary>
/// Photos that change when they are found:
/// <c>("gorilla", Page(…), Page(…), "Somebody made this every night.", "Good night, big friend.", "owl")</c>.
/// </summary>
static class ChangingPhotos
{
    const float Width = 590, Height = 740;

    public static Node Of(ChangingCards part, Place place,
        params IReadOnlyList<(string Name, Node Before, Node After, string Line, string Reply, string Who)> photos)
    {
        part.identi = [.. photos.Select(_ => "after")];
        part.identi2 = [.. photos.Select(_ => "before")];
        // The first answer isn't the first photo, and each is asked for once.
        var step = new[] { 5, 3 }.First(s => photos.Count % s != 0);
        part.problems = [.. photos.Select((_, i) => photos[(i * step + 2) % photos.Count]).Select(p => Ask(p.Line, p.Name))];
        part.cards = [.. photos.Select(p => new Card { _identifier = p.Name, _rightdescription = p.Reply, _rightaudio = Spoken(p.Reply, p.Who) })];
        part.cardTransList =
        [
            .. photos.Zip(SideBySide(3, Width + 42).Concat(Enumerable.Repeat(0f, photos.Count)).Select(x => new Vector2(x, 45)), (p, at) => Group(p.Name, at.X, at.Y, Width + 24, Height + 24,
                new Shape { Color = Color.White, Radius = 44, Shadow = 12 },
                Group("face", 0, 0, 0, 0),
                Named("before", Middle(p.Before)),
                Later("after", Middle(p.After)),
                Later("select", Group("", 0, 0, Width + 48, Height + 48,
                    new Shape { Color = Color.Clear, Radius = 56, Border = 16, BorderColor = Color.Yellow, Touchable = false },
                    new Sparkling(),
                    new PopUp())),
                WrongSign(190))),
        ];
        // Whatever has changed is seen as large as the stage while it is told.
        return On(place, Scene(part,
        [
            FewAtOnce.Of(part.cardTransList, atOnce: 3),
            .. part.cardTransList,
            new Node("pages") { With = { new PagesOfMarks { Marks = [.. part.cardTransList.Select(card => card["select"])] }, photos.Select(p => Later(p.After.Copy())) } }.Fill(),
        ]));
    }

    // As high as the stage lets them be, they show what is in the middle.
    static Node Middle(Node page) => Group("photo", 0, 0, Width, Height,
        new Mask { Radius = 32 },
        Photo(page, 0, 0, Height * World.Width / World.Height));
}

/// <summary>
/// Things of one place, each of which changes for good when it's found: <see cref="Kit.Spot(string, float, float, float, float, Node, Node, bool)"/> makes them,
/// and <c>("Then, crack!", "egg", "Hello!", "owl")</c> asks for one.
/// </summary>
static class ChangingPlace
{
    /// <summary>The same with a page for each question. Whoever replies is the same each time.</summary>
    public static Node OnPages(ChangingCards part, Place place, string replies, params IReadOnlyList<QuestionPage> pages)
    {
        var quiz = By(part, () => AskOnPages(place, replies, pages));
        part.identi = [.. pages.Select(_ => "found")];
        part.identi2 = [.. pages.Select(_ => "waits")];
        foreach (var spot in part.cardTransList) spot["right"].Name = "select";
        return quiz;
    }

    public static Node Of(ChangingCards part, Place place, IReadOnlyList<IPiece?> scenery, IReadOnlyList<Node> spots,
        params IReadOnlyList<(string Line, string Answer, string Reply, string Who)> asked)
    {
        part.identi = [.. asked.Select(_ => "found")];
        part.identi2 = [.. asked.Select(_ => "waits")];
        part.problems = [.. asked.Select(a => Ask(a.Line, a.Answer))];
        part.cards = [.. spots.Select(s => asked.First(a => a.Answer == s.Name))
            .Select(a => new Card { _identifier = a.Answer, _rightdescription = a.Reply, _rightaudio = Spoken(a.Reply, a.Who) })];
        part.cardTransList = [.. spots];
        foreach (var spot in spots) spot["right"].Name = "select";
        return On(place, Scene(part, [.. scenery, .. spots]));
    }
}
