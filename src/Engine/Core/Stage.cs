namespace Kestova.Engine;

/// <summary>Plays a world without window or sound, as fast as the machine can: for tests, pictures and tireless children.</summary>
public class Stage
{
    public Stage(int seed = 1, bool inside = false)
    {
        World = new World(seed, inside) { Logged = Hear };
    }

    /// <summary>Plays in a world that others have set up.</summary>
    public Stage(World world) => World = world;

    public World World { get; }

    /// <summary>Warnings and errors so far.</summary>
    public List<string> Complaints { get; } = [];

    void Hear(LogLevel level, string text)
    {
        if (level != LogLevel.Info) Complaints.Add($"{level}: {text}");
    }

    public T Add<T>(T component) where T : Component => World.Root.Add(new Node(typeof(T).Name)).Add(component);

    public Node Add(Node node)
    {
        World.MakeCurrent();
        return World.Root.Add(node);
    }

    public void Run(float seconds)
    {
        for (var frames = (int)Math.Round(seconds / World.Tick); frames > 0; frames--) World.Step();
    }

    public void Frame() => World.Step();

    /// <summary>Plays on until something is so; false when that takes too long.</summary>
    public bool Until(Func<bool> condition, float atMost = 60)
    {
        for (var end = World.Time + atMost; World.Time < end; World.Step())
            if (condition()) return true;
        return condition();
    }

    /// <summary>The shown node of that name; "cards/apple" asks for its parent too.</summary>
    public Node this[string path] => Find(path) ?? throw new KeyNotFoundException($"nothing shown is called \"{path}\"");

    public Node? Find(string path)
    {
        World.MakeCurrent();
        return World.Root.Tree().FirstOrDefault(n => n.Shown && ("/" + n.Path).EndsWith("/" + path, StringComparison.Ordinal));
    }

    public void Tap(string path) => Tap(this[path]);

    public void Tap(Node node) => Tap(node.Middle);

    public void Tap(Vector2 at)
    {
        World.PointerDown(at);
        World.Step();
        World.PointerUp(at);
        World.Step();
    }

    public void Drag(string from, string to) => Drag(this[from].Middle, this[to].Middle);

    public void Drag(Vector2 from, Vector2 to)
    {
        World.PointerDown(from);
        for (var i = 1; i <= 5; i++)
        {
            World.PointerMove(Vector2.Lerp(from, to, i / 5f));
            World.Step();
        }
        World.PointerUp(to);
        World.Step();
    }

    /// <summary>Draws along a way with one finger.</summary>
    public void Draw(params IReadOnlyList<Vector2> way)
    {
        World.PointerDown(way[0]);
        World.Step();
        foreach (var point in way)
        {
            World.PointerMove(point);
            World.Step();
        }
        World.PointerUp(way[^1]);
        World.Step();
    }

    /// <summary>Taps a field and types into it.</summary>
    public void Type(string path, string text)
    {
        Tap(path);
        World.TypeText(text);
        World.Step();
    }

    public void Save(string picture, int width = 1280, int height = 720)
    {
        using var image = World.Picture(width, height);
        File.WriteAllBytes(picture, image.Encode(SkiaSharp.SKEncodedImageFormat.Png, 100).ToArray());
    }
}
