using static Kestova.Engine.Make;

namespace Kestova.Lessons;

public static partial class Kit
{
    /// <summary>
    /// Things are told, and each page becomes a photo. Then three photos at a time are as high as the stage, taken a moment later, and what is found in them happens on the whole stage.
    /// </summary>
    /// <param name="told">A page for each word, on which its sentence happens between x -260 and 390, below y 156.</param>
    /// <param name="then">What comes of it. Its photo shows how it begins, from x -420 to 420. The word stands at its upper right.</param>
    /// <param name="besides">Two pages that nobody asks for. Their photos lie beside the last right one: all others have been found by then.</param>
    public static Node TellAndAsk(IReadOnlyList<Word> words, IReadOnlyList<Node>? told = null, IReadOnlyList<Node>? then = null, IReadOnlyList<Node>? besides = null)
    {
        told ??= [.. words.Select(word => Page(Lesson.Here, Standing(word.Picture, 90, -55, 450)))];
        then ??= [.. told.Select(page => FromNear(page.Copy(), 1.3f, 65))];
        // The questions come in another order than the sentences.
        Word[] asked = [.. Mixed(words, words.Count)];
        var letters = OneSize(Texts(words), 430, 100);
        Node[] photos = [.. words.Zip(then, TallPhoto)];
        Node[] others = [.. (besides ?? []).Select((page, i) => TallPhoto(words[0] with { Text = $"another {i + 1}" }, page))], all = [.. photos, .. others];
        var x = SideBySide(Math.Min(3, photos.Length), 632).ToArray();
        var part = Script(new PhotosPart
        {
            introSectionCount = words.Count - 1,
            answerList = Texts(asked),
            isButtonGroup = true,
            photos = photos,
            then = [.. words.Zip(then, (word, page) => Later(page.With(Sign(word.Text, 650, 330, letters))))],
            few = new()
            {
                cards = all,
                beside = others.Length == 0 ? [] : [.. Enumerable.Repeat("", photos.Length - 1), string.Join(',', others.Select((_, i) => photos.Length + i))],
                places = [.. x.Select(at => new Vector2(at, 20))],
            },
        });
        Tell(part, [.. words.Select(w => w.Sentence), .. Questions(asked)]);
        foreach (var photo in all) photo.Calls(part.buttonCallBack);
        var scene = On(Lesson.Here, Scene(part,
        [
            .. words.Zip(told, (word, page) => Group(word.Text, 0, 0, World.Width, World.Height, Later(Group("right", 0, 0, World.Width, World.Height, FromNear(page, 1.45f, -130), Sign(word.Text, 640, -200, letters), new Flash())))),
            Later(Group("buttons", 0, 0, World.Width, World.Height, [part.few, new HoldsAnswers(), .. all])),
            .. part.then,
        ]));
        scene[0]["right"].Show();
        return scene;
    }

    // So much nearer, with what happens on it there.
    static Node FromNear(Node page, float near, float x)
    {
        page.Scale *= near;
        page.Position = new Vector2(x, Ground) + (page.Position - new Vector2(65, Ground)) * near;
        return page;
    }

    // A photo as wide as this shows the middle of a page, or what is beside it where faces or words would be cut.
    static float MiddleOf(Node page, float width, bool isOver = false) => Crop(FacesAndWords(page, isOver), width).Middle;

    static Area[] FacesAndWords(Node page, bool isOver)
    {
        // Whoever comes or goes is seen where that ends, if the photo is taken then.
        Area Soon(Node thing, Area area) => !isOver || thing == page || thing.Parent is not { } parent ? area
            : Soon(parent, area with { Middle = area.Middle + page.FromWorld(parent.FromHere(thing.LastPlace())) - page.FromWorld(parent.FromHere(thing.Position)) });
        return [.. page.AllBelow<Actor>().Select(friend => Soon(friend.Node, Area.OfHead(page, friend))), .. page.AllBelow<Label>().SelectMany(text => Area.OfText(page, text).Select(line => Soon(text.Node, line)))];
    }

    /// <summary>Where a photo as wide as this cuts as few of them as it can, and how many.</summary>
    static (float Middle, int Cut) Crop(Area[] whole, float width) =>
        Enumerable.Range(-12, 25).Select(step => step * 30f).Where(x => MathF.Abs(x) + width / 2 <= World.Width / 2 + 15)
            .Select(x => (x, whole.Count(area => MathF.Abs(MathF.Abs(area.Middle.X - x) - width / 2) < area.Half.X))).MinBy(crop => crop.Item2 + MathF.Abs(crop.x) / 1000);

    // Taken before anything happens there.
    static Node TallPhoto(Word word, Node page)
    {
        const float width = 590, height = 740, size = .7f;
        var middle = MiddleOf(page, width / size);
        return Group(word.Text, 0, 0, width + 24, height + 24,
            new Shape { Color = Color.White, Radius = 44, Shadow = 12 },
            Group("face", 0, 0, width, height, new Mask { Radius = 32 }, new Held(), Photo(page, -middle * size, 0, World.Width * size)),
            RightMark(width, height),
            WrongSign(190));
    }
}

/// <summary>Things are told, and asked for on photos, a few at a time. What is found happens on the whole stage, before the next question comes.</summary>
public sealed class PhotosPart : IntroTapPart
{
    /// <summary>For each word its photo, and what happens when it is found.</summary>
    public Node[] photos = [], then = [];

    public FewAtOnce? few;

    public override void NextQuestion()
    {
        if (answerList.ElementAtOrDefault(answerNum) is { } answer)
        {
            foreach (var page in then) page.Hide();
            few!.SetOut([.. photos.Where(photo => photo.Name == answer)], answerNum);
        }
        base.NextQuestion();
    }

    public override Steps ClickRight(Node t)
    {
        var page = then[Array.IndexOf(photos, t)];
        page.Show();
        (page.Position, page.Zoom) = (t.Position, .7f);
        page.MoveTo(default(Vector2), .35f).Ease(Ease.Out);
        page.ScaleTo(1, .35f).Ease(Ease.Out);
        yield return Run(MarkRight(t));
        yield return 1.6f;
        CorrectAnswer();
    }
}

/// <summary>On a page that is told: when its sentence is over, it gets a white edge and is a photo.</summary>
public sealed class Flash : Component
{
    bool isHeard;
    Node? edge;

    protected override void OnShown()
    {
        isHeard = false;
        edge ??= Node.Add(Group("edge", 0, 0, World.Width - 16, World.Height - 16, new Shape { Color = Color.Clear, Border = 30, BorderColor = Color.White, Radius = 54 }));
        edge.Hide();
    }

    protected override void OnFrame()
    {
        var speaks = Node.Above<PhotosPart>()!._audioSource.IsPlaying;
        if (isHeard && !speaks)
        {
            edge!.Show();
            World.Play("fx:tap");
        }
        isHeard = speaks;
    }
}

/// <summary>On a photo: what happens on its page waits until that is opened.</summary>
public sealed class Held : Component
{
    protected override void OnStart()
    {
        foreach (var acts in Node.AllBelow<Acts>().ToArray()) acts.Node.Remove(acts);
    }
}
