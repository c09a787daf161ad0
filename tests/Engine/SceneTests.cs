/*
 * Builds a small scene with many kinds of field, reference and listener, and checks that it
 * survives being written and read back, or copied. Room makes the scene, SceneFile or Copy takes
 * it through the trip, and Check puts the result on the stage, compares its fields and clicks the
 * button to prove the wiring. Other tests damage the file text or the scene and expect a
 * SceneException whose message begins with the place of the fault. The static constructor
 * registers this assembly's components before the first test runs.
 */
using System.Reflection;
using System.Reflection.Emit;
using System.Text;

namespace Kestova.Tests.Engine;

public sealed class Lamp : Component
{
    public sealed class Bulb
    {
        public string Text = "";
        public Color Color = Color.Yellow;
        public Node? Stands;
        public List<float> Watts = [];
    }

    public Bulb[] Bulbs = [];
    public Sprite? Picture;
    public Clip? Sound;
    public Align Side;
    public Button? Switch;
    public Vector2 At;
    /// <summary>
    /// The three listeners below append to it, so its text records which of them ran and in what
    /// order. Were it stored, an old record would mix with the new one.
    /// </summary>
    [NotStored] public string Said = "";

    public void Say(string what) => Said += what;
    public void Point(Node at) => Said += at.Path;
    public void Light() => Said += "on";
}

public sealed class Pairs : Component
{
    public (string, string)[] Words = [];
}

public class SceneTests
{
    static SceneTests() => ComponentTypes.Register(typeof(Lamp).Assembly);

    readonly Stage stage = new();

    static Node Room()
    {
        // One object is used twice: the lamp refers to it from the room, while it lives on the
        // door. Check can thus tell a restored reference from a second, equal button.
        var button = new Button();
        var lamp = new Lamp
        {
            Bulbs = [new() { Text = "热 <b>", Watts = [40, 2.5f] }, new() { Color = "#12345678" }],
            Picture = "💡",
            Sound = "say:Hello!",
            Side = Align.Right,
            Switch = button,
            At = new(1.5f, -2),
        };
        var room = new Node("room") { Size = new(300, 200), With = { lamp, new Node("door") { Active = false, Angle = 45, With = { button, new Toggle { IsOn = true } } } } };
        // Has to wait until the tree is built, since the door is looked up through the room.
        lamp.Bulbs[0].Stands = room["door"];
        // The order counts: Light, Say and Point add "on", "!" and "room/door", which gives the
        // "on!room/door" that Check expects. They also cover a call with no argument, with a text
        // and with a node.
        button.Clicked.Add(lamp.Light);
        button.Clicked.Add(lamp.Say, "!");
        button.Clicked.Add(lamp.Point, room["door"]);
        return room;
    }

    void Check(Node room)
    {
        stage.Add(room);
        var lamp = room.Get<Lamp>()!;
        var door = room["door"];
        Assert.Equal("热 <b>", lamp.Bulbs[0].Text);
        Assert.Equal([40, 2.5f], lamp.Bulbs[0].Watts);
        Assert.Same(door, lamp.Bulbs[0].Stands);
        Assert.Equal((Color)"#12345678", lamp.Bulbs[1].Color);
        Assert.Equal(("💡", Align.Right, new Vector2(1.5f, -2)), (lamp.Picture?.Name, lamp.Side, lamp.At));
        Assert.Same(door.Get<Button>(), lamp.Switch);
        Assert.Equal((false, 45f, true), (door.Active, door.Angle, door.Get<Toggle>()!.IsOn));
        lamp.Switch!.Clicked.Invoke();
        Assert.Equal("on!room/door", lamp.Said);
    }

    [Fact]
    public void A_scene_comes_back_from_its_file_with_its_wiring() => Check(SceneFile.Read("room", SceneFile.Write(Room())));

    [Fact]
    public void A_copy_points_into_itself_and_forgets_the_listeners_of_the_running_app()
    {
        var room = Room();
        // This lambda belongs to the running program and not to the scene. Check clicks the copy's
        // button, so the test fails if the copy took the lambda along.
        room.Get<Lamp>()!.Switch!.Clicked.Add(() => Assert.Fail("a listener was copied"));
        var copy = room.Copy();
        Check(copy);
        // Still empty after the click on the copy, so the copy's listeners point at its own lamp
        // and not at this one.
        Assert.Equal("", room.Get<Lamp>()!.Said);
        copy.Get<Lamp>()!.Bulbs[0].Watts.Clear();
        Assert.Equal(2, room.Get<Lamp>()!.Bulbs[0].Watts.Count);
    }

    [Fact]
    public void A_copy_hears_only_what_it_has_wired_itself()
    {
        var card = stage.Add(new Node("card") { With = { new Button(), new Counted { Number = 1 } } });
        var copy = card.Copy();
        // Set before the copy goes on the stage, because OnCreated hands over the value that
        // Number has when it runs. A listener carried over from the card would add a 1 to what is
        // heard.
        copy.Get<Counted>()!.Number = 2;
        stage.Add(copy);
        copy.Get<Button>()!.Clicked.Invoke();
        Assert.Equal([2], copy.Get<Counted>()!.Heard);
    }

    sealed class Counted : Component
    {
        public int Number;
        [NotStored] public List<int> Heard = [];

        protected override void OnCreated() => Node.Get<Button>()!.Clicked.Add(Hear, Number);

        public void Hear(int number) => Heard.Add(number);
    }

    [Fact]
    public void Two_libraries_may_call_their_scripts_the_same()
    {
        Type Parade(string library)
        {
            // Each call makes a separate assembly in memory with a public type Parade, so the two
            // types share their full name and differ only in their assembly.
            var assembly = AssemblyBuilder.DefineDynamicAssembly(new(library), AssemblyBuilderAccess.Run);
            var type = assembly.DefineDynamicModule(library).DefineType("Parade", TypeAttributes.Public, typeof(Component)).CreateType();
            ComponentTypes.Register(assembly);
            return type;
        }
        Type[] parades = [Parade("Fixture.Spring"), Parade("Fixture.Autumn")];
        var town = new Node("town");
        foreach (var parade in parades) town.Add((Component)Activator.CreateInstance(parade)!);
        Assert.Equal(parades, SceneFile.Read("town", SceneFile.Write(town)).Components.Select(c => c.GetType()));
    }

    [Theory]
    [InlineData("\"type\":\"Lamp\"", "\"type\":\"Sofa\"", "scene room: \"/room\": there is no component Sofa")]
    [InlineData("\"Side\"", "\"Sides\"", "scene room: \"/room, Lamp\" has no field Sides")]
    [InlineData("\"call\":\"Light\"", "\"call\":\"Dim\"", "scene room: \"/room/door, Button\": Lamp has no method Dim to call")]
    [InlineData("\"call\":\"Light\"", "\"call\":\"ToString\"", "scene room: \"/room/door, Button\": Lamp has no method ToString to call")]
    [InlineData("\"Right\"", "\"Behind\"", "scene room: \"/room, Lamp\", field Side: Requested value 'Behind' was not found.")]
    [InlineData("\"children\"", "\"childr", "scene room: ")]
    public void A_damaged_scene_says_where_its_fault_is(string right, string wrong, string message)
    {
        var file = Encoding.UTF8.GetString(SceneFile.Write(Room()));
        // Without this check a pattern that no longer occurs in the file would leave it undamaged,
        // and the test would fail for a misleading reason.
        Assert.Contains(right, file);
        var error = Assert.Throws<SceneException>(() => SceneFile.Read("room", Encoding.UTF8.GetBytes(file.Replace(right, wrong))));
        Assert.StartsWith(message, error.Message);
    }

    [Fact]
    public void What_no_file_can_hold_is_named()
    {
        // Starts from a fresh room each time, so one spoiled scene can't influence the next. Only
        // the start of the message is compared, which is the place and not the reason.
        void Refuses(string place, Action<Node> spoil)
        {
            var room = Room();
            spoil(room["door"]);
            Assert.StartsWith(place, Assert.Throws<SceneException>(() => SceneFile.Write(room)).Message);
        }
        Refuses("\"room/door\", Button.Clicked: ", door => door.Get<Button>()!.Clicked.Add(() => { }));
        Refuses("\"room/door\", Node.Position: ", door => door.Position = new(float.NaN, 0));
        // Words is empty here, so the refusal can't depend on a value in it.
        Refuses("\"room/door\", Pairs.Words: ", door => door.Add(new Pairs()));
    }
}
