using System.Reflection;

namespace Kestova.Engine;

/// <summary>The components that a scene may name, each with its library, since camps give their scripts the same names: "C7/Parade". A scene from outside reaches no other types.</summary>
public static class ComponentTypes
{
    static readonly Dictionary<string, Type> byName = [];
    static readonly Dictionary<Type, string> names = [];
    static readonly HashSet<Assembly> read = [];

    static ComponentTypes() => Register(typeof(ComponentTypes).Assembly);

    /// <summary>Makes the public components of an assembly known; others are nobody's business but their neighbours'.</summary>
    public static void Register(Assembly assembly)
    {
        lock (byName)
        {
            if (!read.Add(assembly)) return;
            var library = assembly.GetName().Name!.Split('.')[^1];
            foreach (var type in assembly.GetTypes().Where(t => typeof(Component).IsAssignableFrom(t) && t.IsVisible && !t.IsAbstract && t.GetConstructor(Type.EmptyTypes) is not null))
            {
                var name = names[type] = $"{library}/{type.Name}";
                if (!byName.TryAdd(name, type)) throw new SceneException($"Two scripts are called {name}: {byName[name]} and {type}. Each needs a name of its own.");
            }
        }
    }

    public static Type? Find(string name)
    {
        lock (byName) return byName.GetValueOrDefault(name);
    }

    public static string? NameOf(Type type)
    {
        lock (byName) return names.GetValueOrDefault(type);
    }
}

/// <summary>A scene that can't be written or read, with the place of the fault.</summary>
public sealed class SceneException(string message, Exception? cause = null) : Exception(message, cause);
