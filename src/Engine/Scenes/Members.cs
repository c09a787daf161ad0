using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text;

namespace Kestova.Engine;

/// <summary>A public field or property that says what a component shows or does in a scene, and is stored with it.</summary>
sealed class Member
{
    static readonly ConcurrentDictionary<Type, Member[]> known = new();
    static readonly ConcurrentDictionary<Type, Member?> lost = new();
    static readonly ConcurrentDictionary<Type, object> plain = new();

    readonly MemberInfo info;

    // Where it lies, if its getter does nothing else than read it there: that is many times as quick as to call the getter.
    readonly FieldInfo? place;

    // As files hold it.
    readonly byte[] name;
    readonly Lazy<object?> usual;

    Member(Type owner, MemberInfo info, Type type) => (this.info, Type, place, name, usual) = (info, type, info as FieldInfo ?? PlaceOf((PropertyInfo)info), Encoding.UTF8.GetBytes(info.Name), new(() => Get(Plain(owner))));

    public string Name => info.Name;
    public Type Type { get; }

    /// <summary>What it is where no scene sets it.</summary>
    public object? Usual => usual.Value;

    static FieldInfo? PlaceOf(PropertyInfo property) =>
        property.DeclaringType!.GetField($"<{property.Name}>k__BackingField", BindingFlags.Instance | BindingFlags.NonPublic) is { } field && property.GetMethod!.IsDefined(typeof(CompilerGeneratedAttribute)) ? field : null;

    public object? Get(object of) => place is not null ? place.GetValue(of) : ((PropertyInfo)info).GetValue(of);

    public void Set(object of, object? value)
    {
        if (info is FieldInfo field) field.SetValue(of, value);
        else ((PropertyInfo)info).SetValue(of, value);
    }

    /// <summary>What a scene holds of such an object.</summary>
    public static Member[] Of(Type type) => known.GetOrAdd(type, t => [.. All(t).Where(m => IsStorable(m.Type))]);

    public static Member? Find(Member[] members, ReadOnlySpan<byte> name)
    {
        foreach (var member in members)
            if (name.SequenceEqual(member.name)) return member;
        return null;
    }

    /// <summary>A field that looks as if a scene could set it, but is of a kind that none can hold.</summary>
    public static Member? Lost(Type type) => lost.GetOrAdd(type, t => Array.Find(All(t), m => !IsStorable(m.Type)));

    static Member[] All(Type t)
    {
        const BindingFlags all = BindingFlags.Instance | BindingFlags.Public;
        var fields = t.GetFields(all).Where(f => !f.IsInitOnly).Select(f => new Member(t, f, f.FieldType));
        // Each type would compile what it inherits for itself.
        var properties = t.GetProperties(all)
            .Where(p => p.GetMethod is { IsPublic: true } && p.SetMethod is { IsPublic: true } && p.GetIndexParameters().Length == 0)
            .Select(p => new Member(t, p.DeclaringType!.GetProperty(p.Name, all | BindingFlags.DeclaredOnly)!, p.PropertyType));
        // Signals come last, so that setting the other values of a scene tells nobody.
        return [.. fields.Concat(properties)
            .Where(m => m.info.GetCustomAttribute<NotStoredAttribute>() is null)
            .OrderBy(m => typeof(SignalBase).IsAssignableFrom(m.Type))];
    }

    // A fresh object of that type.
    static object Plain(Type type) => plain.GetOrAdd(type, t => t == typeof(Node) ? new Node() : Activator.CreateInstance(t)!);

    /// <summary>What a scene can hold: simple values, places, colours, pictures, sounds, references, signals, and lists and records of these.</summary>
    static bool IsStorable(Type type)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type.IsPrimitive || type.IsEnum || type == typeof(string) || IsValue(type) || IsReference(type) || typeof(SignalBase).IsAssignableFrom(type)) return true;
        if (Element(type) is { } element) return IsStorable(element);
        return IsRecord(type);
    }

    public static bool IsValue(Type type) => type == typeof(Vector2) || type == typeof(Vector3) || type == typeof(Color) || type == typeof(Sprite) || type == typeof(Clip);

    public static bool IsReference(Type type) => type == typeof(Node) || typeof(Component).IsAssignableFrom(type);

    public static bool IsRecord(Type type) => type.IsClass && !type.IsAbstract && !typeof(Delegate).IsAssignableFrom(type)
        && (type.Namespace ?? "Kestova").StartsWith("Kestova") && type.GetConstructor(Type.EmptyTypes) is not null;

    /// <summary>What an array or list holds.</summary>
    public static Type? Element(Type type) =>
        type.IsArray ? type.GetElementType()
        : type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>) ? type.GetGenericArguments()[0]
        : null;

    public static IList NewList(Type type, IReadOnlyList<object?> items)
    {
        var list = type.IsArray ? Array.CreateInstance(type.GetElementType()!, items.Count) : (IList)Activator.CreateInstance(type)!;
        for (var i = 0; i < items.Count; i++)
        {
            if (type.IsArray) list[i] = items[i];
            else list.Add(items[i]);
        }
        return list;
    }
}

/// <summary>Belongs to a running component only, not to its scene.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class NotStoredAttribute : Attribute;
