using System.Collections;

namespace Kestova.Engine;

/// <summary>
/// One thing on the stage: a name, a place, components and children in drawing order.
/// A tree is written with object initialisers: <c>new Node("card") { Size = new(200, 300), With = { new Picture("🍎"), new Node("right") { Active = false } } }</c>.
/// </summary>
public sealed partial class Node : IPiece
{
    // Both arrays are replaced, never changed, so that a loop over them survives whatever its body does.
    Node[] children = [];
    Component[] components = [];
    readonly bool isRoot;
    bool isLeaving;

    public Node(string name = "") => Name = name;

    internal Node(string name, bool root) : this(name) => Shown = isRoot = root;

    public string Name { get; set; }
    public Node? Parent { get; private set; }
    public IReadOnlyList<Node> Children => children;
    public IReadOnlyList<Component> Components => components;

    /// <summary>Children and components to add, for object initialisers.</summary>
    public Contents With => new(this);

    /// <summary>Is it gone for good? Lookups skip such a node and late steps drop it.</summary>
    public bool Destroyed { get; private set; }

    /// <summary>Its own switch. It is <see cref="Shown"/> when all its ancestors are active too.</summary>
    public bool Active
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            World.Touch();
            Settle();
        }
    } = true;

    public bool Shown { get; private set; }

    public void Show() => Active = true;
    public void Hide() => Active = false;

    /// <summary>Time stands still here and below: no frames, steps, calls or tweens go on until it is off again.</summary>
    public bool IsStill { get; set; }

    internal bool Waits
    {
        get
        {
            for (var node = this; node is not null; node = node.Parent)
                if (node.IsStill) return true;
            return false;
        }
    }

    /// <summary>Hides and shows it again, which restarts whatever begins when it is shown.</summary>
    public void Restart()
    {
        Hide();
        Show();
    }

    // Children by name and place, hidden ones included.

    /// <summary>The child of that exact name; a missing one is an error that names both.</summary>
    public Node this[string name] => Child(name) ?? throw new KeyNotFoundException($"\"{Path}\" has no child \"{name}\"");

    public Node this[int index] => Child(index) ?? throw new KeyNotFoundException($"\"{Path}\" has no child number {index}");

    public Node? Child(string name) => Array.Find(children, c => c.Name == name);

    public Node? Child(int index) => index >= 0 && index < children.Length ? children[index] : null;

    /// <summary>Its names from the top, for messages.</summary>
    public string Path => Parent is { isRoot: false } ? $"{Parent.Path}/{Name}" : Name;

    /// <summary>Its place among its siblings, which is the drawing order.</summary>
    [NotStored]
    public int Index
    {
        get => Parent is null ? 0 : Array.IndexOf(Parent.children, this);
        set
        {
            if (Parent is null) return;
            var rest = Parent.children.Where(c => c != this).ToList();
            rest.Insert(Math.Clamp(value, 0, rest.Count), this);
            Parent.children = [.. rest];
            World.Touch();
        }
    }

    public void ToFront() => Index = int.MaxValue;

    /// <summary>This node and everything below it, parents first; hidden nodes count only when asked for.</summary>
    public IEnumerable<Node> Tree(bool hidden = true)
    {
        // This is asked for many times a frame, so every node costs the same, however deep it is.
        var waiting = new Stack<Node>([this]);
        while (waiting.TryPop(out var node))
        {
            if (!hidden && !node.Shown) continue;
            yield return node;
            for (var i = node.children.Length - 1; i >= 0; i--) waiting.Push(node.children[i]);
        }
    }

    internal int Depth
    {
        get
        {
            var depth = 0;
            for (var above = Parent; above is not null; above = above.Parent) depth++;
            return depth;
        }
    }

    // Components.

    public T? Get<T>() where T : class
    {
        foreach (var component in components)
            if (component is T wanted) return wanted;
        return null;
    }

    public IEnumerable<T> All<T>() where T : class => components.OfType<T>();

    /// <summary>The component of that type on this node; it is added when there is none.</summary>
    public T Need<T>() where T : Component, new() => Get<T>() ?? Add(new T());

    /// <summary>The nearest one on this node or above it.</summary>
    public T? Above<T>() where T : class
    {
        for (var node = this; node is not null; node = node.Parent)
            if (node.Get<T>() is { } found) return found;
        return null;
    }

    /// <summary>The first one on this node or below it; hidden nodes count only when asked for.</summary>
    public T? Below<T>(bool hidden = true) where T : class => AllBelow<T>(hidden).FirstOrDefault();

    public IEnumerable<T> AllBelow<T>(bool hidden = true) where T : class
    {
        foreach (var node in Tree(hidden))
            foreach (var component in node.components)
                if (component is T wanted) yield return wanted;
    }

    // Building and taking apart.

    public T Add<T>(T component) where T : Component
    {
        if (component.Node is not null) throw new InvalidOperationException($"{component.GetType().Name} is already on \"{component.Node.Path}\"");
        component.Node = this;
        components = [.. components, component];
        World.Touch();
        if (Shown) Wake([component]);
        return component;
    }

    public Node Add(Node child, int index = int.MaxValue)
    {
        if (Destroyed) throw new InvalidOperationException($"\"{Path}\" is gone and takes no children");
        for (var above = this; above is not null; above = above.Parent)
            if (above == child) throw new InvalidOperationException($"\"{Path}\" can't hold itself");
        if (child.Destroyed || child.isLeaving) return child;
        child.Leave();
        child.Parent = this;
        children = index >= children.Length ? [.. children, child] : [.. children[..index], child, .. children[index..]];
        World.Touch();
        child.Settle();
        return child;
    }

    /// <summary>Moves it under another parent. It stays where and as large as it is on the screen when <paramref name="keepPlace"/> is set.</summary>
    public void MoveUnder(Node parent, bool keepPlace = false, int index = int.MaxValue)
    {
        var (before, size) = (ToWorld, Extent);
        parent.Add(this, index);
        if (!keepPlace) return;
        Size += size - Extent;
        TakePlace(before);
    }

    void Leave()
    {
        if (Parent is null) return;
        Parent.children = Array.FindAll(Parent.children, c => c != this);
        Parent = null;
        World.Touch();
    }

    /// <summary>Takes it off the stage for good, with everything below it.</summary>
    public void Destroy()
    {
        if (Destroyed || isLeaving || isRoot) return;
        isLeaving = true;
        Leave();
        Settle();
        var all = Tree().ToArray();
        foreach (var node in all) node.Destroyed = true;
        foreach (var node in all)
            foreach (var component in node.components) component.End();
    }

    public void Remove(Component component)
    {
        if (component.Node != this || component.Destroyed) return;
        components = Array.FindAll(components, c => c != component);
        World.Touch();
        component.End();
    }

    public void DestroyChildren()
    {
        foreach (var child in children) child.Destroy();
    }

    // Showing and hiding reaches the whole subtree inside the call: first everything is created, parents first, then told.

    void Settle()
    {
        var now = Active && !Destroyed && (isRoot || Parent is { Shown: true });
        if (now == Shown) return;
        var affected = new List<Component>();
        Mark(now, affected);
        if (now)
        {
            Wake(affected);
            return;
        }
        foreach (var component in affected) component.StopSteps();
        foreach (var component in affected)
            if (!component.Node.Shown) component.TellHidden();
    }

    void Mark(bool shown, List<Component> affected)
    {
        Shown = shown;
        affected.AddRange(components);
        foreach (var child in children)
            if (child.Active && child.Shown != shown) child.Mark(shown, affected);
    }

    static void Wake(List<Component> affected)
    {
        // The first one that hears it is hidden may show them all again: the others hear of both, too.
        foreach (var component in affected) component.TellHidden();
        foreach (var component in affected) component.Create();
        foreach (var component in affected) component.TellShown();
    }

    public override string ToString() => Path;

    /// <summary>Lets one initialiser list children and components together.</summary>
    public sealed class Contents(Node node) : IEnumerable
    {
        public void Add(IPiece? piece)
        {
            if (piece is Node child) node.Add(child);
            else if (piece is Component component) node.Add(component);
        }

        public void Add(IEnumerable<IPiece?> pieces)
        {
            foreach (var piece in pieces) Add(piece);
        }

        public IEnumerator GetEnumerator() => node.components.Cast<object>().Concat(node.children).GetEnumerator();
    }
}

/// <summary>What a node is made of: components and child nodes.</summary>
public interface IPiece;

public static class Life
{
    /// <summary>Is it there, and not destroyed?</summary>
    public static bool Alive([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] this Node? node) => node is { Destroyed: false };

    public static bool Alive([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] this Component? component) => component is { Destroyed: false };
}
