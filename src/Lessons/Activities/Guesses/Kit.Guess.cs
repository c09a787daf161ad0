using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Games of guessing, counting, searching and hurrying.
public static partial class Kit
{
    /// <summary>Riddles: the question comes again until something answers it, and a thought becomes a picture.</summary>
    public static Node GuessIt(IReadOnlyList<Word> words)
    {
        var size = Math.Min(270, 1380f / words.Count - 30);
        Word[] asked = [.. Mixed(words, words.Count)];
        var part = Script(new GuessQuizPart { problems = [.. asked.Select(w => Ask(w.Question, w.Text))], right_audio = "fx:right", wrong_audio = "fx:wrong" });
        part.items = [.. words.Select(w => new TapItem { _identifier = w.Text, sprites = [w.Picture], right_answer = w.Sentence, right_clip = Spoken(w.Sentence) })];
        part.itemObjs = [.. words.Select((w, i) => Named(w.Text, ItemNode(w.Text, size, size, BoardMiddle.X + (i - (words.Count - 1) / 2f) * (size + 30), -135)))];
        part.resultObjs = [.. asked.Select(w => Later("answer", Pill("answer", 0, 0, 350, 350, Color.White, Big(w.Picture, 0, 0, 300))))];
        var thought = Group("thought", BoardMiddle.X - 130, 240, 460, 380,
            Pill("tail 1", -330, -30, 40, 40, Color.White), Pill("tail 2", -265, 0, 66, 66, Color.White),
            Panel("cloud", 0, 0, 440, 380, Color.White, [Pic("❓", 0, 0, 210), .. part.resultObjs]));
        return On(Lesson.Here, Scene(part, [Host(Pose.Think), thought, .. part.itemObjs]));
    }

    /// <summary>It is dark, and a torch follows the finger: find what the line asks for. What is found shines until the next question.</summary>
    public static Node SearchWithTorch(IReadOnlyList<Word> words, Place place)
    {
        Node[] things = [.. words.Select((w, i) => Thing(w.Text, w.Picture, i, words.Count, new InTheDark()))];
        var part = Script(new ScratchPart());
        part.wrong = Later(Group("wrong", 0, 0, 0, 0, new AtTheFinger(), new HeadShake()));
        part.scratch = Group("torch", 740, -160, 0, 0, Pic("🔦", 115, -115, 190));
        part.scratch.Touchable = false;
        var scene = Quiz(part, words, things, TellsItself);
        foreach (var piece in new[] { part.wrong, part.scratch, AsOne(new LightsOut()) }) scene.Add(piece);
        scene.Remove(scene.Get<Backdrop>()!);
        scene.Add(new Backdrop(place, Mood.Night));
        // In a room somebody has put the light out.
        if (HasWalls(place)) scene.Add(Flat("darkness", 0, 0, 1960, 1120, "#12163F48", 0), 0);
        return scene;
    }

    /// <summary>
    /// What the torch finds does something in its light: <c>SearchWithTorch(words, place).InTheLight(("shark", Pic("💤", 125, 125, 120)), …)</c>.
    /// It is placed from the middle of the thing.
    /// </summary>
    public static Node InTheLight(this Node search, params IReadOnlyList<(string Who, Node Does)> deeds)
    {
        var dark = search.AllBelow<InTheDark>().Select(d => d.Node.Parent!).ToDictionary(thing => thing.Name);
        foreach (var (who, does) in deeds) dark[who].Add(Later("found", AsOne(does)));
        return search;
    }

    static bool HasWalls(Place place) => place is Place.Room or Place.Kitchen or Place.Bedroom or Place.Bathroom or Place.LivingRoom or Place.Classroom or Place.Library or Place.Museum
        or Place.Shop or Place.Restaurant or Place.Hospital or Place.Laboratory or Place.Theatre;
}

/// <summary>Can hardly be seen until the light that follows the finger comes near.</summary>
public sealed class InTheDark : Component
{
    const float Reach = 500;

    static readonly Color dark = "#B4A2D2";

    Node? light;

    /// <summary>What is found needs the torch no more.</summary>
    public void GoesOnShining()
    {
        if (light is not null) return;
        Node.ThrowStars();
        light = Pic("soft light", 0, 0, Node.Width * 1.6f);
        Node.Add(light, 0);
        foreach (var picture in Node.AllBelow<Picture>()) picture.Color = Color.White;
        // And it may have been busy there all the time.
        Node.Parent?.Child("found")?.Show();
    }

    /// <summary>The light goes out, and it waits in the dark as at first.</summary>
    public void GoesOut()
    {
        light?.Destroy();
        light = null;
        Node.Parent?.Child("found")?.Hide();
    }

    protected override void OnShown() => OnFrame();

    protected override void OnFrame()
    {
        if (light is not null) return;
        var far = Vector2.Distance(World.Pointer.Position, Node.Middle) / Reach;
        foreach (var picture in Node.AllBelow<Picture>()) picture.Color = Color.White.Mix(dark, Math.Clamp(far - .5f, 0, 1));
    }
}

/// <summary>With each question all lights are out again, so that nobody finds the last one because it is still dark there.</summary>
public sealed class LightsOut : OnEachQuestion<ScratchPart>
{
    protected override void SetOut(ScratchPart quiz, int asked)
    {
        foreach (var found in quiz.Node.AllBelow<InTheDark>()) found.GoesOut();
    }
}

/// <summary>A torch that isn't needed any more when the last thing is found: it is day.</summary>
public sealed class LightAtTheEnd : ScratchPart
{
    public override Steps ClickedRight(Node t)
    {
        if (questionNum == problems.Length - 1)
        {
            Node.Get<Backdrop>()!.Mood = Mood.Day;
            Node.Child("darkness")?.FadeTo(0, .5f);
            scratch?.FadeTo(0, .5f);
        }
        return base.ClickedRight(t);
    }
}

/// <summary>Comes to where the finger is.</summary>
public sealed class AtTheFinger : Component
{
    protected override void OnShown() => Node.WorldPosition = World.Pointer.Position;
}
