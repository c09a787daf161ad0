using static Kestova.Engine.Make;

namespace Kestova.Lessons;

public static partial class Kit
{
    /// <summary>
    /// A friend takes photos while things are told, one on each page. Then three photos at a time are as high as the stage, taken a moment later, and what is found in them happens on the whole stage.
    /// </summary>
    /// <param name="told">A page for each word, on which its sentence happens between x -260 and 390, below y 156.</param>
    /// <param name="then">What comes of it. Its photo shows how it begins, from x -420 to 420. The word stands at its upper right.</param>
    public static Node TellAndAsk(IReadOnlyList<Word> words, IReadOnlyList<Node>? told = null, IReadOnlyList<Node>? then = null)
    {
        told ??= [.. words.Select(word => Page(Lesson.Here, Standing(word.Picture, 90, -55, 450)))];
        then ??= [.. told.Select(page => FromNear(page.Copy()))];
        // The questions come in another order than the sentences.
        Word[] asked = [.. Mixed(words, words.Count)];
        var letters = OneSize(Texts(words), 430, 100);
        Node[] photos = [.. words.Zip(then, TallPhoto)];
        var x = SideBySide(Math.Min(3, photos.Length), 632).ToArray();
        var part = Script(new PhotosPart
        {
            introSectionCount = words.Count - 1,
            answerList = Texts(asked),
            isButtonGroup = true,
            photos = photos,
            then = [.. words.Zip(then, (word, page) => Later(page.With(Sign(word.Text, 650, 330, letters))))],
            few = new() { cards = photos, places = [.. x.Select(at => new Vector2(at, 45))] },
            camera = Friend(Photographer(told), -790, Pose.TakeAPhoto, .78f),
        });
        Tell(part, [.. words.Select(w => w.Sentence), .. Questions(asked)]);
        foreach (var photo in photos) photo.Calls(part.buttonCallBack);
        var scene = On(Lesson.Here, Scene(part,
        [
            .. words.Zip(told, (word, page) => Group(word.Text, 0, 0, World.Width, World.Height, Later(Group("right", 0, 0, World.Width, World.Height, FromNear(page), Sign(word.Text, 640, -200, letters), new Flash())))),
            Later(Group("buttons", 0, 0, World.Width, World.Height, [part.few, new HoldsAnswers(), .. photos])),
            part.camera,
            .. part.then,
        ]));
        scene[0]["right"].Show();
        return scene;
    }

    static readonly string[] photographers = ["panda", "mouse", "fox", "rabbit", "owl", "pip", "bear", "jun", "mei"];

    // Nobody takes a photo of herself.
    static string Photographer(IReadOnlyList<Node> pages)
    {
        bool IsSeen(string who) => pages.Any(page => page.AllBelow<Actor>().Any(a => a.Who == who) || page.AllBelow<Picture>().Any(p => p.Sprite?.Name.Contains($"/{who}/", StringComparison.Ordinal) == true));
        var host = Host().Name;
        return photographers.Prepend(host).FirstOrDefault(who => !IsSeen(who)) ?? host;
    }

    // What is told is seen from so much nearer, between the friend with the camera and the word.
    static Node FromNear(Node page)
    {
        const float near = 1.3f;
        Vector2 around = new(65, Ground);
        page.Scale *= near;
        page.Position = around + (page.Position - around) * near;
        return page;
    }

    // A photo as wide as this shows the middle of a page, or what is beside it where faces or words would be cut.
    static float MiddleOf(Node page, float width)
    {
        Area[] whole = [.. page.AllBelow<Actor>().Select(friend => Area.OfHead(page, friend)), .. page.AllBelow<Label>().SelectMany(text => Area.OfText(page, text))];
        float Cut(float x) => whole.Count(area => MathF.Abs(MathF.Abs(area.Middle.X - x) - width / 2) < area.Half.X) + MathF.Abs(x) / 1000;
        return Enumerable.Range(-12, 25).Select(step => step * 30f).MinBy(Cut);
    }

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

    /// <summary>Who takes the photos.</summary>
    public Node? camera;

    public override void NextQuestion()
    {
        if (answerList.ElementAtOrDefault(answerNum) is { } answer)
        {
            camera!.Hide();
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

/// <summary>On a page that is told: when its sentence is over, whoever holds the camera takes a photo.</summary>
public sealed class Flash : Component
{
    bool isHeard;

    protected override void OnShown() => isHeard = false;

    protected override void OnFrame()
    {
        var part = Node.Above<PhotosPart>()!;
        var speaks = part._audioSource.IsPlaying;
        if (isHeard && !speaks)
        {
            part.camera!.Get<Actor>()!.Take(1);
            var light = part.camera.Add(Scenic.Oval(100, 330, 170, 170, Color.White));
            light.FadeTo(0, .25f).Then(light.Destroy);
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
