using System.Collections;
using System.Reflection;

namespace Kestova.Lessons;

// Scripts of a lesson's own in scenes that the kit builds.
public static partial class Kit
{
    [ThreadStatic] static Part? own;

    /// <summary>
    /// Any scene of the kit, played by a script of one's own: <c>By(new C6_L21_V3(), () =&gt; TalkAndAsk(…))</c>. The script derives from the one that the kit would take.
    /// </summary>
    public static Node By(Part script, Func<Node> build)
    {
        var outer = own;
        own = script;
        try
        {
            var scene = build();
            return own is null ? scene : throw new SceneException($"this scene has no place for a {script.GetType().Name}");
        }
        finally
        {
            own = outer;
        }
    }

    /// <summary>The script that the kit takes, or the one that an author has brought, with all that the kit has set.</summary>
    static T Script<T>(T usual) where T : Part, new()
    {
        if (own is not T mine) return usual;
        own = null;
        var blank = new T();
        foreach (var field in typeof(T).GetFields(BindingFlags.Public | BindingFlags.Instance))
            if (field.GetValue(usual) is var value && !IsSame(value, field.GetValue(blank))) field.SetValue(mine, value);
        return mine;
    }

    static bool IsSame(object? a, object? b) => Equals(a, b) || a is ICollection { Count: 0 } && b is ICollection { Count: 0 };
}
