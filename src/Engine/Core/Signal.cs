using System.Collections;
using System.Reflection;

namespace Kestova.Engine;

/// <summary>What happens when a button is tapped, an answer dropped … A call of a component's public method, perhaps with one fixed argument,
/// is part of the scene: it is stored and copied. Any other listener lives only as long as the app runs.</summary>
public abstract class SignalBase : IEnumerable
{
    internal readonly List<Call> Calls = [];

    /// <summary>A call, whether a scene holds it, and its fixed arguments; none given means that it takes what the signal says.</summary>
    internal sealed record Call(Delegate Method, object?[]? Fixed, bool IsContent)
    {
        public bool IsSame(Call other) => Method.Equals(other.Method) && (Fixed ?? []).SequenceEqual(other.Fixed ?? []);
    }

    public void Add(Action listener) => Add(listener, []);

    public void Add<T>(Action<T> listener, T argument) => Add(listener, [argument]);

    // What a running component adds is not part of the scene. The same call counts once.
    private protected void Add(Delegate listener, object?[]? arguments)
    {
        var isContent = listener.Target is Component { Begun: false } && listener.Method.IsPublic && !listener.Method.Name.Contains('<');
        var call = new Call(listener, arguments, isContent);
        if (!Calls.Exists(call.IsSame)) Calls.Add(call);
    }

    public void Clear() => Calls.Clear();

    public int Count => Calls.Count;

    private protected void Raise(object?[] said)
    {
        foreach (var call in Calls.ToArray())
        {
            var target = call.Method.Target as Component;
            if (target is { Destroyed: true }) continue;
            World.Guard(target, () =>
            {
                try
                {
                    call.Method.DynamicInvoke(call.Fixed ?? said);
                }
                catch (TargetInvocationException e)
                {
                    System.Runtime.ExceptionServices.ExceptionDispatchInfo.Throw(e.InnerException ?? e);
                }
            });
        }
    }

    IEnumerator IEnumerable.GetEnumerator() => Calls.GetEnumerator();
}

public sealed class Signal : SignalBase
{
    public void Invoke() => Raise([]);
}

/// <summary>A signal that says something, such as the text that was typed.</summary>
public class Signal<T> : SignalBase
{
    public void Add(Action<T> listener) => Add(listener, null);

    public void Invoke(T said) => Raise([said]);
}
