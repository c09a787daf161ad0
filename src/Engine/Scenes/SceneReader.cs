/*
 * Builds a tree of nodes and components from the JSON of a scene. Read parses the file and hands
 * its root to a Reader, which works in two passes. Build makes the nodes and components, files
 * each under its number and queues it with its JSON; Fill then sets the fields through Member, so
 * a reference may point to something further down the file. Records, lists and signals are made in
 * the second pass, by Value. The parsed document must stay open until both passes are over, since
 * the queue points into it.
 */
using System.Reflection;
using System.Runtime.InteropServices;
using System.Text.Json;

namespace Kestova.Engine;

public static partial class SceneFile
{
    /// <summary>Hears the name of each scene before it is built, to load what it needs.</summary>
    public static Action<string>? Reading { get; set; }

    /// <summary>Builds a scene from its file. A fault names the scene, the node and the field.</summary>
    public static Node Read(string name, ReadOnlyMemory<byte> file)
    {
        Reading?.Invoke(name);
        try
        {
            // Each child lies two levels below its parent, one for the array and one for the
            // object. The usual limit of 64 would end at about 32 nested nodes, this one at about
            // 128.
            using var document = JsonDocument.Parse(file, new() { MaxDepth = 256 });
            return new Reader().Read(document.RootElement);
        }
        catch (Exception e) when (e is SceneException or JsonException or InvalidOperationException or FormatException or KeyNotFoundException or ArgumentException)
        {
            // GetProperty throws KeyNotFoundException where a needed entry is missing, and the
            // getters throw InvalidOperationException or FormatException on a wrong kind of value.
            // Kinds not listed above pass through without the scene's name.
            throw new SceneException($"scene {name}: {e.Message}", e);
        }
    }

    sealed class Reader
    {
        /// <summary>
        /// Build fills it and the second pass only reads it, so the lists of toFill can be filled
        /// side by side.
        /// </summary>
        readonly Dictionary<int, object> byNumber = [];

        // What belongs to the scene itself, and then to each of its children.
        readonly List<List<(object Of, JsonElement Data)>> toFill = [[]];

        public Node Read(JsonElement data)
        {
            // First everything that can be referred to, then the values. Those of a camp test fill a book, and all processors read it.
            var root = Build(data, null);
            Fill(toFill[0]);
            World.Together(toFill.Skip(1), Fill);
            return root;
        }

        void Fill(List<(object Of, JsonElement Data)> things)
        {
            foreach (var (of, from) in things) FillIn(of, from, of);
        }

        Node Build(JsonElement data, Node? above)
        {
            var node = new Node(data.GetProperty("name").GetString()!);
            // Joined to its parent before anything below can fail, so that a fault can tell the
            // whole path.
            above?.Add(node);
            Know(node, data);
            if (data.TryGetProperty("components", out var components))
                foreach (var component in components.EnumerateArray())
                {
                    var name = component.GetProperty("type").GetString()!;
                    var type = ComponentTypes.Find(name, component.TryGetProperty("library", out var library) ? library.GetString() : null) ?? throw new SceneException($"{PlaceOf(node)}: there is no component {name}");
                    Know(node.Add((Component)Activator.CreateInstance(type)!), component);
                }
            if (data.TryGetProperty("children", out var children))
                foreach (var child in children.EnumerateArray())
                {
                    // Only the root has nothing above it, so each of its children opens a list and
                    // everything deeper joins the last one. A root with children A and B, where A
                    // holds C, gives three lists: root; A and C; B.
                    if (above is null) toFill.Add([]);
                    Build(child, node);
                }
            return node;
        }

        void Know(object thing, JsonElement data)
        {
            // Every node and component needs an "id", or GetProperty throws. If two share a
            // number, the later one takes it.
            byNumber[data.GetProperty("id").GetInt32()] = thing;
            toFill[^1].Add((thing, data));
        }

        // Only a fault needs to know it.
        static string PlaceOf(object owner, object? inside = null)
        {
            // A component Door on the node a/b gives "/a/b, Door", and a record Lock within it
            // "/a/b, Door, Lock".
            var place = owner is Component component ? $"{component.Node.Path}, {component.GetType().Name}" : ((Node)owner).Path;
            return inside is null || inside == owner ? $"\"/{place}\"" : $"\"/{place}, {inside.GetType().Name}\"";
        }

        /// <param name="owner">The node or component to which it belongs.</param>
        void FillIn(object of, JsonElement data, object owner)
        {
            var members = Member.Of(of.GetType());
            // Values are set in the order of the file. The Writer follows the order of Member.Of,
            // which puts signals last.
            foreach (var entry in data.EnumerateObject())
            {
                // The raw bytes spare a string for each entry. They are compared as they stand, so
                // a field name written with escapes is not found.
                var name = JsonMarshal.GetRawUtf8PropertyName(entry);
                // Build has used these entries already. In a record they are ordinary names, so
                // there they are looked up like others.
                if (of is Node or Component && IsStructure(name)) continue;
                var member = Member.Find(members, name) ?? throw new SceneException($"{PlaceOf(owner, of)} has no field {entry.Name}");
                try
                {
                    member.Set(of, Value(entry.Value, member.Type, owner));
                }
                catch (Exception e) when (e is not SceneException)
                {
                    // Reflection wraps what a setter throws, so the inner message tells more. A
                    // SceneException from deeper down names its place already and goes on
                    // unchanged.
                    throw new SceneException($"{PlaceOf(owner, of)}, field {entry.Name}: {(e.InnerException ?? e).Message}", e);
                }
            }
        }

        static bool IsStructure(ReadOnlySpan<byte> name) =>
            name.SequenceEqual("name"u8) || name.SequenceEqual("id"u8) || name.SequenceEqual("type"u8) || name.SequenceEqual("library"u8) || name.SequenceEqual("components"u8) || name.SequenceEqual("children"u8);

        object? Value(JsonElement data, Type type, object owner)
        {
            // Reflection takes null for a plain value type as its default, so null in an int field
            // gives 0.
            if (data.ValueKind == JsonValueKind.Null) return null;
            type = Nullable.GetUnderlyingType(type) ?? type;
            if (type == typeof(bool)) return data.GetBoolean();
            if (type == typeof(string)) return data.GetString();
            if (type == typeof(float)) return data.GetSingle();
            if (type == typeof(double)) return data.GetDouble();
            if (type.IsEnum) return Enum.Parse(type, data.GetString()!);
            if (type == typeof(Vector2)) return new Vector2(data[0].GetSingle(), data[1].GetSingle());
            if (type == typeof(Vector3)) return new Vector3(data[0].GetSingle(), data[1].GetSingle(), data[2].GetSingle());
            if (type == typeof(Color)) return (Color)data.GetString()!;
            if (type == typeof(Sprite)) return (Sprite?)data.GetString();
            if (type == typeof(Clip)) return (Clip?)data.GetString();
            if (Member.IsReference(type)) return Referred(data);
            if (typeof(SignalBase).IsAssignableFrom(type)) return Wire(data, type, owner);
            // The owner goes along into items and records, since a fault can only be placed by a
            // node or component.
            if (Member.Element(type) is { } element) return Member.NewList(type, [.. data.EnumerateArray().Select(item => Value(item, element, owner))]);
            // Whole numbers of all sizes come through here. ChangeType checks the range: 300 for a
            // byte overflows, and FillIn reports it with the field.
            if (type.IsPrimitive) return Convert.ChangeType(data.GetInt64(), type);
            // Fields that the data leaves out keep what the constructor gave them, which is what
            // the Writer counts on when it skips defaults.
            var record = Activator.CreateInstance(type)!;
            FillIn(record, data, owner);
            return record;
        }

        object Referred(JsonElement data) =>
            byNumber.GetValueOrDefault(data.GetInt32()) ?? throw new SceneException($"nothing has the number {data.GetInt32()}");

        SignalBase Wire(JsonElement data, Type type, object owner)
        {
            var signal = (SignalBase)Activator.CreateInstance(type)!;
            foreach (var call in data.EnumerateArray())
            {
                var target = (Component)Referred(call.GetProperty("to"));
                var name = call.GetProperty("call").GetString()!;
                // Its presence counts, not its value, and it wins over "with".
                var says = call.TryGetProperty("says", out _);
                var hasArgument = call.TryGetProperty("with", out var argument);
                // The first public void method with that name and number of parameters is taken;
                // the type of the parameter plays no part in the choice.
                var method = Method(target.GetType(), name, says || hasArgument ? 1 : 0)
                    ?? throw new SceneException($"{PlaceOf(owner)}: {target.GetType().Name} has no method {name} to call");
                var parameters = method.GetParameters();
                var shape = parameters.Length == 0 ? typeof(Action) : typeof(Action<>).MakeGenericType(parameters[0].ParameterType);
                // The second value tells what the call passes: null for "says", one fixed value
                // for "with", an empty array for a method without parameters. WriteSignal turns
                // the same three cases back into JSON.
                signal.Calls.Add(new(method.CreateDelegate(shape, target), says ? null : hasArgument ? [Value(argument, parameters[0].ParameterType, owner)] : [], true));
            }
            return signal;
        }

        // Only what the components themselves declare can be wired.
        static MethodInfo? Method(Type type, string name, int parameters) => type.GetMethods().FirstOrDefault(m =>
            m.Name == name && m.GetParameters().Length == parameters && m.ReturnType == typeof(void) && !m.IsGenericMethod && typeof(Component).IsAssignableFrom(m.DeclaringType));
    }
}
