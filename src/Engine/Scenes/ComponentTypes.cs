using System.Reflection;

namespace Kestova.Engine;

/// <summary>The components that a scene may name, each with its library, since camps give their scripts the same names. A scene from outside reaches no other types.</summary>
public static class ComponentTypes
{
    static readonly Dictionary<string, Dictionary<string, Type>> byName = [];
    static readonly HashSet<Assembly> read = [];

    static ComponentTypes() => Register(typeof(ComponentTypes).Assembly);

    /// <summary>Makes the public components of an assembly known; others are nobody's business but their neighbours'.</summary>
    public static void Register(Assembly assembly)
    {
        lock (byName)
        {
            if (!read.Add(assembly)) return;
            foreach (var type in assembly.GetTypes().Where(t => typeof(Component).IsAssignableFrom(t) && t.IsVisible && !t.IsAbstract && t.GetConstructor(Type.EmptyTypes) is not null))
            {
                if (!byName.TryGetValue(type.Name, out var same)) byName[type.Name] = same = [];
                if (!same.TryAdd(LibraryOf(type), type)) throw new SceneException($"Two scripts of {LibraryOf(type)} are called {type.Name}: {same[LibraryOf(type)]} and {type}. Each needs a name of its own.");
            }
        }
    }

    /// <summary>Such as "C7".</summary>
    public static string LibraryOf(Type type) => type.Assembly.GetName().Name!.Split('.')[^1];

    /// <summary>A component of that name. Scenes that name no library mean any.</summary>
    public static Type? Find(string name, string? library = null)
    {
        lock (byName) return !byName.TryGetValue(name, out var same) ? null : library is null ? same.Values.First() : same.GetValueOrDefault(library);
    }
}

/// <summary>A scene that can't be written or read, with the place of the fault.</summary>
public sealed class SceneException(string message, Exception? cause = null) : Exception(message, cause);
