using System.Reflection;

namespace Kestova.Engine;

/// <summary>The components that a scene may name. A scene from outside reaches no other types.</summary>
public static class ComponentTypes
{
    static readonly Dictionary<string, Type> byName = [];
    static readonly HashSet<Assembly> read = [];

    static ComponentTypes() => Register(typeof(ComponentTypes).Assembly);

    /// <summary>Makes the public components of an assembly known by their class names; others are nobody's business but their neighbours'.</summary>
    public static void Register(Assembly assembly)
    {
        lock (byName)
        {
            if (!read.Add(assembly)) return;
            foreach (var type in assembly.GetTypes().Where(t => typeof(Component).IsAssignableFrom(t) && t.IsVisible && !t.IsAbstract && t.GetConstructor(Type.EmptyTypes) is not null))
                if (!byName.TryAdd(type.Name, type)) throw new SceneException($"Two scripts are called {type.Name}: {byName[type.Name]} and {type}. Each needs a name of its own.");
        }
    }

    public static Type? Find(string name)
    {
        lock (byName) return byName.GetValueOrDefault(name);
    }
}

/// <summary>A scene that can't be written or read, with the place of the fault.</summary>
public sealed class SceneException(string message, Exception? cause = null) : Exception(message, cause);
