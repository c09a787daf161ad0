/*
 * Checks the kit's ready-made things by measuring where hands and lands lie, by tapping them and
 * by comparing their pictures. xUnit makes a new instance of the class for each test and each data
 * row, so the shared stage starts empty every time. Sprites are made from a name alone, without
 * being added to that stage.
 */
using Kestova.Lessons;
using static Kestova.Lessons.Kit;

namespace Kestova.Tests.Lessons;

/// <summary>Things that emoji lack.</summary>
public class ThingTests
{
    readonly Stage stage = new();

    [Theory]
    [InlineData(3, 0, 3, 0)]
    [InlineData(7, 30, 7.5, 6)]
    [InlineData(12, 45, .75, 9)]
    public void Both_hands_of_a_clock_point_to_its_time(int hour, int minute, float hourMark, float minuteMark)
    {
        var clock = stage.Add(Clock(1, 5).SetTime(hour, minute));
        foreach (var (hand, mark) in new[] { ("hour", hourMark), ("minute", minuteMark) })
        {
            var tip = Vector2.Normalize(clock[hand].Middle - clock.Middle);
            // Atan2 gets x before y, so the angle runs clockwise from twelve and half a turn is 6
            // marks. At 7:30 the hour hand gives -4.5, which the added 12 turns into 7.5.
            Assert.Equal(mark, (MathF.Atan2(tip.X, tip.Y) * 6 / MathF.PI + 12) % 12, .01f);
        }
        Assert.Equal("07", DigitalClock(3).SetTime(4, 7)["minute"].Get<Label>()!.Text);
    }

    [Fact]
    public void Lands_lie_where_they_are_and_are_touched_within_their_borders()
    {
        var touched = new List<string>();
        var map = stage.Add(WorldMap());
        foreach (var land in map.Children) land.Calls(which => touched.Add(which.Name));
        // The last one is the middle of an ocean, though both Americas reach further east.
        foreach (var (x, y) in new[] { (1276, 783), (974, 633), (974, 819), (578, 783), (660, 458), (1451, 411), (764, 667) }) stage.Tap(new Vector2(x, y));
        // Seven taps give six names in the order of tapping, because the last one must hit no
        // land.
        Assert.Equal(["Asia", "Africa", "Europe", "North America", "South America", "Australia"], touched);

        var africa = MapOf(0, 0, 700, "Africa", "Egypt", "Kenya", "South Africa");
        Assert.True(africa["Egypt"].Position.Y > africa["Kenya"].Position.Y && africa["Kenya"].Position.Y > africa["South Africa"].Position.Y);
        Assert.Throws<SceneException>(() => MapOf(0, 0, 700, "Narnia"));
    }

    [Fact]
    public void The_kits_things_are_pictures_too_and_other_names_mean_what_they_did()
    {
        Assert.All(NamedThings.Examples, name => Assert.False(((Sprite)name).IsMissing, name));
        Assert.NotEqual(Doing("mei", Pose.Climb).Png(), Doing("mei", Pose.Dive, "harp #57C568").Png());
        Assert.NotEqual(((Sprite)"clock 7:30").Png(), ((Sprite)"clock 8:00").Png());
        Assert.Equal(new(512, 512), ((Sprite)"clock 7:30").Size);
        Assert.Equal(new(256, 256), ((Sprite)"scales #57C568").Size);
        // A known first word with a senseless rest gives a missing sprite instead of an exception.
        Assert.All(["clock soon", "coin gold", "place Narnia"], name => Assert.True(((Sprite)name).IsMissing, name));
        Assert.Same(stage.World, World.Current);
    }

    [Fact]
    public void A_scene_keeps_its_things()
    {
        Node[] things =
        [
            Clock(3, 15).Slice(0, 15), Thermometer(20), Till("$5"), Ticket("Zoo", "🦁", "$4"), Postcard(Place.Beach, "Hello!"), Signpost(0, 0, "zoo", "park"), TrafficLight("red"),
            Fridge(0, 0, "🥛"), Planet("Saturn"), ShapeOf("star"), TreasureMap(0, 0, (-400, 0, "🌴"), (400, 0, "harp")),
        ];
        foreach (var thing in things)
        {
            // The copy is made before either picture is taken, because the second call of Seen
            // destroys the thing that the first one staged.
            var kept = SceneFile.Read(thing.Name, SceneFile.Write(thing));
            Assert.Equal(Seen(thing), Seen(kept));
        }
        Assert.Empty(stage.Complaints);

        // Clears the root first, so that the picture holds this thing alone and the two byte
        // arrays can be compared.
        byte[] Seen(Node thing)
        {
            stage.World.Root.DestroyChildren();
            stage.Add(thing);
            stage.Frame();
            using var picture = stage.World.Picture(640, 360);
            return picture.Encode().ToArray();
        }
    }
}
