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
    public static Node Of(ChangingCards part, Place place,
        params IReadOnlyList<(string Name, Node Before, Node After, string Line, string Reply, string Who)> photos)
    {
        var quiz = ChangingPlace.OnPages(part, place, "", AskedOnPhotos(place, [.. photos.Select(p => (p.Line, p.Name))], [.. photos.Select(p => new PhotoPage(p.Before, p.Reply, p.After))]));
        // Each has a voice of its own.
        foreach (var photo in photos) part.cards.First(card => card._identifier == photo.Name)._rightaudio = Spoken(photo.Reply, photo.Who);
        return quiz;
    }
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
