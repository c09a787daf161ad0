/*
 * Checks what runs by itself on the stage: the motions of an Animator with their tracks and cues,
 * the pictures of a Flipbook, and the meetings of Hitboxes. Time moves only through the stage's
 * Run and Frame, so a test can say where a thing must stand after so many seconds. Cues and
 * Entered write into told, whose order and length show when and how often they were called.
 */
namespace Kestova.Tests.Engine;

public class MotionTests
{
    readonly Stage stage = new();
    readonly List<string> told = [];

    [Fact]
    public void Animations_and_flipbooks_begin_anew_when_they_are_shown_again()
    {
        // The ball rises from 0 to 200 in two seconds and so stands at 100 after one. The
        // tolerance of 4 leaves room for the extra frame before it.
        var animator = new Animator { Motions = [new() { Name = "rise", Length = 2, Tracks = [Track.Of("ball", Moves.Y, (0, 0), (2, 200))] }] };
        var book = new Flipbook { Frames = ["🌑", "🌓", "🌕"], Interval = .5f, Loop = false };
        var node = stage.Add(new Node("toy") { With = { animator, new Picture(), book, new Node("ball") } });
        var picture = node.Get<Picture>()!;
        for (var round = 0; round < 2; round++)
        {
            stage.Frame();
            Assert.Equal("🌑", picture.Sprite?.Name);
            stage.Run(1);
            Assert.Equal(100, node["ball"].Position.Y, 4f);
            stage.Run(3);
            // Once over, the motion leaves the ball where it ended and Playing is empty; the book
            // stays on its last picture because it does not loop. Restart must undo all this for
            // the second round.
            Assert.Equal((200, "🌕", ""), (node["ball"].Position.Y, picture.Sprite?.Name, animator.Playing));
            node.Restart();
        }
    }

    [Fact]
    public void A_motion_is_started_by_name_by_part_or_by_parameter_and_calls_out_on_its_way()
    {
        var animator = new Animator
        {
            First = "-",
            Motions =
            [
                new() { Name = "wave", Length = 1, Tracks = [Track.Of("", Moves.Turn, (0, 0), (1, 90))], Cues = [new() { Time = .5f, Call = [] }] },
                new() { Name = "sleep", When = "tired", Is = 1, Loop = true, Tracks = [Track.Of("", Moves.Opacity, (0, .5f), (1, .5f))] },
            ],
        };
        animator.Motions[0].Cues[0].Call.Add(() => told.Add($"{animator.Node.Angle:0}"));
        stage.Add(animator);
        stage.Run(1);
        // First names no motion that exists, so none has begun by itself.
        Assert.Equal(0, animator.Node.Angle);
        animator.Play("wave");
        stage.Run(2);
        // Starting at .75 skips the cue at .5, which therefore stays at its one call from the
        // first play.
        animator.Play("wave", .75f);
        stage.Run(2);
        Assert.Single(told);
        // True counts as 1 here and so meets the condition of "sleep", which starts without Play.
        animator.Set("tired", true);
        stage.Run(5);
        Assert.Equal(("sleep", .5f), (animator.Playing, animator.Node.Opacity));
    }

    [Theory]
    [InlineData(.25f)]
    [InlineData(.33f)]
    [InlineData(1f)]
    public void A_loop_calls_out_in_every_round_also_at_its_ends(float length)
    {
        var animator = new Animator { Motions = [new() { Length = length, Loop = true, Cues = [new() { Time = 0 }, new() { Time = length }] }] };
        animator.Motions[0].Cues[0].Call.Add(() => told.Add("begin"));
        animator.Motions[0].Cues[1].Call.Add(() => told.Add("end"));
        stage.Add(animator);
        stage.Run(length * 3.5f);
        // Three and a half rounds hold four beginnings and three ends. At each turn the end of the
        // old round is told before the beginning of the new one.
        Assert.Equal(["begin", "end", "begin", "end", "begin", "end", "begin"], told);
    }

    [Fact]
    public void Calm_motions_move_together_and_rest_in_between()
    {
        Node Balloon() => stage.Add(new Node { With = { new Animator { Motions = [new() { Length = 4, Loop = true, IsCalm = true, Tracks = [Track.Of("", Moves.Turn, (0, -3), (2, 3), (4, -3))] }] } } });
        var first = Balloon();
        stage.Frame();
        // This one begins a frame later than the first. If each kept its own beat, the stage would
        // change in more than the 20 of 60 frames counted below, one in three.
        Balloon();
        var moved = 0;
        for (var i = 0; i < 60; i++)
        {
            var before = stage.World.Changes;
            stage.Frame();
            if (stage.World.Changes > before) moved++;
        }
        Assert.Equal(20, moved);
        stage.Run(1);
        // By now about two seconds have gone by, where the track has its peak of 3.
        Assert.Equal(3, first.Angle, .1f);
    }

    [Fact]
    public void A_hitbox_is_as_large_as_it_is_seen()
    {
        stage.Add(new Node { Zoom = .5f, Angle = 90, With = { new Node { Size = new(400, 200), With = { new Hitbox() } } } });
        var middle = stage.World.Root.Middle;
        // Halved and turned, the box is 100 wide and 200 high, so its edges lie 50 and 100 from
        // the middle. With a radius of 1, probes at 48 and 98 touch it and those at 52 and 102 do
        // not.
        Assert.Equal([1, 0, 1, 0], new Vector2[] { new(48, 0), new(52, 0), new(0, 98), new(0, 102) }.Select(way => stage.World.Overlapping(middle + way, 1).Length));
    }

    [Fact]
    public void A_hitbox_tells_once_of_each_meeting()
    {
        var basket = stage.Add(new Node("basket") { Size = new(200, 100), With = { new Hitbox() } }).Get<Hitbox>()!;
        basket.Entered.Add(other => told.Add(other.Tag));
        var apple = stage.Add(new Node("apple") { Position = new(0, 300), With = { new Hitbox { Tag = "apple", Radius = 20 }, new Falling { GravityScale = 100 } } });
        stage.Run(.5f);
        Assert.Empty(told);
        stage.Run(2);
        Assert.Equal(["apple"], told);
        // The apple has fallen right through and out below, and neither staying inside nor leaving
        // was told.
        Assert.True(apple.Position.Y < -100);

        apple.Remove(apple.Get<Falling>()!);
        // A circle at the box's corner touches it later than a box would.
        apple.Position = new(115, 65);
        stage.Frame();
        // The corner lies at (100, 50), so the circle's middle is 15 away both ways, about 21.2,
        // more than its radius of 20. At (110, 60) it is about 14.1 and counts as a new meeting.
        Assert.Single(told);
        apple.Position = new(110, 60);
        stage.Frame();
        Assert.Equal(2, told.Count);
        // The second one found is the apple's own hitbox.
        Assert.Equal(2, stage.World.Overlapping(apple.Middle, 20).Length);
    }
}
