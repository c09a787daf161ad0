using System.Collections;

namespace Kestova.Engine;

public sealed partial class Node
{
    /// <summary>
    /// A copy of the whole subtree with its components, their values and their wiring. References inside the subtree point into the copy,
    /// those that lead out of it stay. It stands nowhere until it is added.
    /// </summary>
    public Node Copy()
    {
        var twins = new Dictionary<object, object>(ReferenceEqualityComparer.Instance);
        var copy = CopyBare(twins);
        foreach (var (from, to) in twins.ToArray())
            if (from is Component) CopyValues(from, to, twins);
        return copy;
    }

    /// <summary>Gives a component the values and the wiring of another one of its type.</summary>
    public static void CopyValues(Component from, Component to) => CopyValues(from, to, new(ReferenceEqualityComparer.Instance) { [from] = to });

    static void CopyValues(object from, object to, Dictionary<object, object> twins)
    {
        foreach (var member in Member.Of(from.GetType())) member.Set(to, Copied(member.Get(from), twins));
    }

    /// <summary>A copy that stands under this parent at once.</summary>
    public Node Copy(Node parent) => parent.Add(Copy());

    Node CopyBare(Dictionary<object, object> twins)
    {
        var copy = new Node();
        CopyValues(this, copy, twins);
        twins[this] = copy;
        foreach (var component in components) twins[component] = copy.Add((Component)Activator.CreateInstance(component.GetType())!);
        foreach (var child in children) copy.Add(child.CopyBare(twins));
        return copy;
    }

    /// <summary>Everything of one kind that the scene's components name, such as its sounds.</summary>
    public IEnumerable<T> Values<T>() where T : class =>
        Tree().SelectMany(n => n.components).SelectMany(c => Member.Of(c.GetType()).SelectMany(m => Values<T>(m.Get(c))));

    static IEnumerable<T> Values<T>(object? value) => value switch
    {
        T found => [found],
        null or string or Node or Component or SignalBase => [],
        IList list => list.Cast<object?>().SelectMany(Values<T>),
        _ when Member.IsRecord(value.GetType()) => Member.Of(value.GetType()).SelectMany(m => Values<T>(m.Get(value))),
        _ => [],
    };

    static object? Copied(object? value, Dictionary<object, object> twins)
    {
        switch (value)
        {
            case null or string or Sprite or Clip: return value;
            case Node or Component: return twins.GetValueOrDefault(value, value);
            case SignalBase signal:
                var wired = (SignalBase)Activator.CreateInstance(signal.GetType())!;
                wired.Calls.AddRange(signal.Calls.Where(c => c.IsContent).Select(c => new SignalBase.Call(
                    c.Method.Method.CreateDelegate(c.Method.GetType(), twins.GetValueOrDefault(c.Method.Target!, c.Method.Target!)),
                    c.Fixed?.Select(a => Copied(a, twins)).ToArray(), true)));
                return wired;
            case IList list: return Member.NewList(list.GetType(), [.. list.Cast<object?>().Select(item => Copied(item, twins))]);
        }
        if (!Member.IsRecord(value.GetType())) return value;
        if (twins.TryGetValue(value, out var known)) return known;
        var copy = twins[value] = Activator.CreateInstance(value.GetType())!;
        CopyValues(value, copy, twins);
        return copy;
    }
}
