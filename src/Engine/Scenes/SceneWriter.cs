/*
 * Turns a tree of nodes into the JSON that the Reader takes back. Write first numbers every node
 * and component, since a reference may point to something not yet written, and then a Writer walks
 * the tree. It writes names, numbers and structure itself and takes the other fields from Member,
 * leaving out those that equal a fresh object's. References become numbers from the shared table,
 * so whatever is not in the table can't be referred to. What can't be stored ends in a
 * SceneException that names the node.
 */
using System.Buffers;
using System.Collections;
using System.Globalization;
using System.Text.Json;

namespace Kestova.Engine;

/// <summary>Scenes as JSON. Only what differs from the defaults is written; nodes and components that something refers to carry a number.</summary>
public static partial class SceneFile
{
    public static byte[] Write(Node scene)
    {
        // Keys are compared by identity, so two components that call themselves equal still get a
        // number each.
        var numbers = new Dictionary<object, int>(ReferenceEqualityComparer.Instance);
        foreach (var node in scene.Tree())
        {
            // The count is read before the entry goes in, so numbers begin at 1: a first node with
            // two components takes 1, 2 and 3, and the next node 4.
            numbers[node] = numbers.Count + 1;
            foreach (var component in node.Components) numbers[component] = numbers.Count + 1;
        }
        // A guess at the size, to grow the buffer less often; ten objects begin with 2256 bytes.
        var file = new ArrayBufferWriter<byte>(numbers.Count * 200 + 256);
        // Disposing the writer flushes it, so the bytes may be taken only after this block. The
        // encoder leaves letters such as é unescaped, also in field names, whose raw bytes the
        // Reader compares.
        using (var json = new Utf8JsonWriter(file, new() { Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping }))
            new Writer(json, numbers).Write(scene);
        return file.WrittenSpan.ToArray();
    }

    sealed class Writer(Utf8JsonWriter json, Dictionary<object, int> numbers)
    {
        /// <summary>
        /// The node being written, for the messages of faults. Children move it on and nothing sets
        /// it back, so a node's own fields and components must be written before its children.
        /// </summary>
        Node place = null!;

        public void Write(Node node)
        {
            place = node;
            json.WriteStartObject();
            json.WriteString("name", node.Name);
            json.WriteNumber("id", numbers[node]);
            // The name is out already as "name", which the Reader gives to the constructor.
            foreach (var member in Member.Of(typeof(Node)))
                if (member.Name != nameof(Node.Name)) WriteMember(member, node);
            if (node.Components.Count > 0)
            {
                json.WriteStartArray("components");
                foreach (var component in node.Components) Write(component);
                json.WriteEndArray();
            }
            if (node.Children.Count > 0)
            {
                json.WriteStartArray("children");
                foreach (var child in node.Children) Write(child);
                json.WriteEndArray();
            }
            json.WriteEndObject();
        }

        void Write(Component component)
        {
            var type = component.GetType();
            var library = ComponentTypes.LibraryOf(type);
            // The Reader will have only the name and library to go by, so they must lead back to
            // this very type.
            if (ComponentTypes.Find(type.Name, library) != type) throw new SceneException($"\"{place.Path}\": a scene can only name public components that are made without parameters, and {type.Name} is none");
            // A field that can't be stored stops the writing even if it holds its default, rather
            // than getting lost unnoticed.
            if (Member.Lost(type) is { } lost) throw new SceneException($"\"{place.Path}\", {type.Name}.{lost.Name}: no scene can hold that; make it of numbers, texts, pictures, sounds, nodes, lists and plain classes, or mark it [NotStored]");
            json.WriteStartObject();
            json.WriteString("type", type.Name);
            json.WriteString("library", library);
            json.WriteNumber("id", numbers[component]);
            foreach (var member in Member.Of(type)) WriteMember(member, component);
            json.WriteEndObject();
        }

        void WriteMember(Member member, object of)
        {
            var value = member.Get(of);
            // Equals compares lists by identity, so two empty ones would seem different. An empty
            // list is still written as [] where the default holds items, or reading would bring
            // those back.
            if (value is SignalBase { Count: 0 } or ICollection { Count: 0 } && member.Usual is SignalBase { Count: 0 } or ICollection { Count: 0 }) return;
            if (Equals(value, member.Usual)) return;
            json.WritePropertyName(member.Name);
            try
            {
                WriteValue(value);
            }
            catch (Exception e) when (e is SceneException or ArgumentException)
            {
                // Records come through here again for their own fields, so the message gathers the
                // path from the outside in. The JSON writer throws ArgumentException for a float
                // that is NaN or infinite.
                throw new SceneException($"\"{place.Path}\", {of.GetType().Name}.{member.Name}: {e.Message}");
            }
        }

        void WriteValue(object? value)
        {
            // Order matters: bool, float and double are primitive and convertible too, and must be
            // caught before the case for whole numbers.
            switch (value)
            {
                case null: json.WriteNullValue(); break;
                case bool b: json.WriteBooleanValue(b); break;
                case string s: json.WriteStringValue(s); break;
                case float f: json.WriteNumberValue(f); break;
                case double d: json.WriteNumberValue(d); break;
                // Written by name, so members of an enum may change their numbers but not their
                // names.
                case Enum e: json.WriteStringValue(e.ToString()); break;
                case Vector2 v: WriteNumbers(v.X, v.Y); break;
                case Vector3 v: WriteNumbers(v.X, v.Y, v.Z); break;
                case Color c: json.WriteStringValue(c.ToString()); break;
                case Sprite { Name: "" }: throw new SceneException("a picture has no name; name an emoji, such as \"🍎\"");
                case Sprite s: json.WriteStringValue(s.Name); break;
                case Clip c: json.WriteStringValue(c.Name); break;
                case Node or Component:
                    // Happens when a field points to a node or component outside the tree being
                    // written.
                    if (!numbers.TryGetValue(value, out var id)) throw new SceneException($"{value} is not part of the scene");
                    json.WriteNumberValue(id);
                    break;
                case SignalBase signal: WriteSignal(signal); break;
                case IList list:
                    json.WriteStartArray();
                    foreach (var item in list) WriteValue(item);
                    json.WriteEndArray();
                    break;
                // A char goes this way too: 'A' becomes 65, and the Reader converts it back to the
                // type of the field.
                case IConvertible number when value.GetType().IsPrimitive: json.WriteNumberValue(number.ToInt64(CultureInfo.InvariantCulture)); break;
                default:
                    json.WriteStartObject();
                    // A record is compared with a fresh one of its own type, so {} means that all
                    // is as its constructor left it.
                    foreach (var member in Member.Of(value.GetType())) WriteMember(member, value);
                    json.WriteEndObject();
                    break;
            }
        }

        /// <summary>
        /// Vector2(1, 2) becomes [1,2], which the Reader takes apart by position.
        /// </summary>
        void WriteNumbers(params ReadOnlySpan<float> numbers)
        {
            json.WriteStartArray();
            foreach (var one in numbers) json.WriteNumberValue(one);
            json.WriteEndArray();
        }

        void WriteSignal(SignalBase signal)
        {
            json.WriteStartArray();
            foreach (var call in signal.Calls)
            {
                if (!call.IsContent) throw new SceneException("only a component's public method can be wired, no lambda");
                json.WriteStartObject();
                json.WritePropertyName("to");
                // Written like any reference, so a target outside the scene is a fault.
                WriteValue(call.Method.Target);
                json.WriteString("call", call.Method.Method.Name);
                // An empty Fixed gets neither entry, and the Reader then looks for a method
                // without parameters. A fixed null is still written as "with": null, because there
                // the presence of the entry counts.
                if (call.Fixed is { Length: 1 })
                {
                    json.WritePropertyName("with");
                    WriteValue(call.Fixed[0]);
                }
                else if (call.Fixed is null) json.WriteBoolean("says", true);
                json.WriteEndObject();
            }
            json.WriteEndArray();
        }
    }
}
