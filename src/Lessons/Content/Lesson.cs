using System.Reflection;
using Kestova.Model;

namespace Kestova.Lessons;

/// <summary>
/// The scenes of one lesson. The class has the lesson's name and each public method without parameters builds a part:
/// <c>C1_L03.V2()</c> is the scene with the key C1_L03_V2.
/// </summary>
public abstract class Lesson
{
    /// <summary>What the lesson is called, and the emoji on its card.</summary>
    public virtual (string Title, string Emoji) Cover => ("", "📖");

    /// <summary>Where its parts play: part 1 in the first place, part 2 in the second, and so on from the beginning.</summary>
    public virtual Place[] Places => [Place.Meadow];

    /// <summary>What its shops have on their shelves, as emoji: "👟👢🥿". Food and toys, if it doesn't say.</summary>
    public virtual string ShopGoods => "";

    /// <summary>Who leads through the parts, in turn: stands beside the questions, asks them and is glad about the answers.</summary>
    public virtual string[] Hosts => ["fox", "pip"];

    /// <summary>The words that it teaches. Its parts, films for parents and speaking practice show them with these pictures.</summary>
    public virtual Word[] Words => [];

    /// <summary>What a child can say after it.</summary>
    public virtual Phrase[] Phrases => [];

    /// <summary>Its story in a few sentences, to be read aloud.</summary>
    public virtual Phrase[] Tale => [];

    LessonWords? summary;

    /// <summary>All that is to know of it without its scenes.</summary>
    public LessonWords Summary => summary ??= new(Numbers.Camp, Numbers.Lesson, Cover.Emoji, Cover.Title,
        [.. Words.Select(w => new LessonLine(w.Picture.Name, w.Text))], [.. Phrases.Select(p => p.In(this))], [.. Tale.Select(p => p.In(this))]);

    [ThreadStatic] static (Lesson Lesson, int Part)? building;

    // What the kit asks while it builds one of the scenes.
    internal static Place Here => building is var (lesson, part) ? lesson.Places[part % lesson.Places.Length] : Place.Meadow;
    internal static string Sold => building?.Lesson.ShopGoods ?? "";
    internal static string Host => building is var (lesson, part) ? lesson.Hosts[part % lesson.Hosts.Length] : "";
    internal static string Guest => building is var (lesson, part) && lesson.Hosts.Length > 1 ? lesson.Hosts[(part + 1) % lesson.Hosts.Length] : "pip";

    /// <summary>What the lesson's word looks like, if it is one.</summary>
    internal static Sprite? PictureOf(string word) => building?.Lesson.Words.FirstOrDefault(w => w.Text == word)?.Picture;

    /// <summary>The numbers of camp, lesson and part; a scene that belongs to no lesson has none.</summary>
    internal static (int Camp, int Lesson, int Part) Number => building is var (lesson, part) ? (lesson.Numbers.Camp, lesson.Numbers.Lesson, part + 1) : default;

    (int Camp, int Lesson) Numbers =>
        Prefix.Split('_').Select(word => int.TryParse(word.AsSpan(1), out var number) ? number : 0).ToArray() is [var camp, var lesson, ..] ? (camp, lesson) : default;

    /// <summary>The last part of a lesson is its closing quiz.</summary>
    internal static bool IsClosing => Number is var (camp, _, part) && part == (camp >= 9 ? 9 : 8);

    /// <summary>The tune of a song that names none: always the same for a lesson, and another one for its neighbours.</summary>
    internal static string Tune => Melody.All[(24 * Number.Camp + Number.Lesson) * 13 % Melody.All.Count].Name;

    /// <summary>Those of its words that nobody has said yet in the first part, while that is built.</summary>
    [ThreadStatic] internal static NewWords? NewWords;

    /// <summary>How many questions the kit has counted in the part that is being built.</summary>
    [ThreadStatic] internal static int Questions;

    /// <summary>How many signposts stand in it.</summary>
    [ThreadStatic] internal static int Signposts;

    Node Build(MethodInfo scene)
    {
        var (outer, viewer, newWords, questions, signposts) = (building, Sprite.Viewer, NewWords, Questions, Signposts);
        Questions = Signposts = 0;
        NewWords = scene.Name == "V1" ? new(Words.Select(w => w.Text)) : null;
        Sprite.Viewer = Prefix;
        building = (this, scene.Name is ['V', .. var number] && int.TryParse(number, out var part) ? Math.Max(0, part - 1) : 0);
        try
        {
            return Dealing.Arrange(Headroom.Arrange(Lively.Arrange(Grounding.Arrange(Rooms.Arrange(scene.CreateDelegate<Func<Node>>(this)())))));
        }
        finally
        {
            (building, Sprite.Viewer, NewWords, Questions, Signposts) = (outer, viewer, newWords, questions, signposts);
        }
    }

    /// <summary>Builds pieces of this scene on all processors at once.</summary>
    internal static Node[] BuildAll(Func<Node>[] pieces)
    {
        var (here, built) = (building, new Node[pieces.Length]);
        World.Together(Enumerable.Range(0, pieces.Length), i =>
        {
            var other = (building, Questions);
            (building, Questions) = (here, 0);
            try
            {
                built[i] = pieces[i]();
            }
            finally
            {
                (building, Questions) = other;
            }
        });
        return built;
    }

    /// <summary>Builds the part with that name, such as "V3".</summary>
    public Node BuildPart(string name) => Build(GetType().GetMethod(name, Type.EmptyTypes)!);

    protected virtual string Prefix => GetType().Name;

    IEnumerable<(string Key, Func<Node> Build)> Scenes => GetType().GetMethods(BindingFlags.Public | BindingFlags.Instance)
        .Where(m => m.ReturnType == typeof(Node) && m.GetParameters().Length == 0)
        .Select(m => ($"{Prefix}_{m.Name}", (Func<Node>)(() => Build(m))));

    public static IEnumerable<Lesson> In(params Assembly[] assemblies) => assemblies
        .SelectMany(a => a.GetTypes())
        .Where(t => t.IsSubclassOf(typeof(Lesson)) && !t.IsAbstract)
        .Select(t => (Lesson)Activator.CreateInstance(t)!);

    /// <summary>All scenes that these assemblies hold, by their keys.</summary>
    public static Dictionary<string, Func<Node>> All(params Assembly[] assemblies) => In(assemblies).SelectMany(l => l.Scenes).ToDictionary(s => s.Key, s => s.Build);
}

/// <summary>The lessons built into this program, through the same files that a service would send.</summary>
public sealed class BuiltInContent(Dictionary<string, Func<Node>> scenes) : ILessonContent
{
    public Task<Node?> Load(string key, Action<float> progress)
    {
        try
        {
            return Task.FromResult(Read(key));
        }
        catch (Exception e)
        {
            // The author reads it: a fault of the scene names its place, any other one its line.
            return Task.FromException<Node?>(e is SceneException ? e : new SceneException($"{e}"));
        }
    }

    public Node? Read(string key) => scenes.TryGetValue(key, out var build) ? SceneFile.Read(key, SceneFile.Write(Kit.Named(key, build()))) : null;
}
