/*
 * Checks what runs over time on a Stage: routines written as iterators and started by a
 * component's Run, delayed calls, and tweens on nodes. A test starts them, moves the clock with
 * stage.Run(seconds) or stage.Frame, and compares what was noted or where nodes stand. Say stamps
 * its notes with the world's time, so one list shows both the order and the moment of events.
 */
namespace Kestova.Tests.Engine;

public class StepsTests
{
    readonly Stage stage = new();
    readonly List<string> said = [];

    sealed class Host : Component;

    void Say(string what) => said.Add($"{stage.World.Time:0.0} {what}");

    [Fact]
    public void Steps_run_to_their_first_wait_inside_the_call_and_then_on_the_clock()
    {
        var host = stage.Add(new Host());
        var ready = false;
        host.Run(Walk());
        Assert.Equal(["0.0 begin"], said);
        stage.Run(2);
        // The routine's condition reads this same variable, so it holds from the next time it is
        // looked at. Waits of .5 each put the notes before it at 0.5, 1.0 and 1.5.
        ready = true;
        stage.Run(1);
        Assert.Equal(["0.0 begin", "0.5 half", "1.0 inner", "1.5 outer", "2.0 ready"], said);

        Steps Walk()
        {
            Say("begin");
            yield return .5f;
            Say("half");
            yield return host.Run(Inner());
            Say("outer");
            // A clip that is null must neither fail nor hold the routine up for ever, or "ready"
            // would be missing.
            yield return (Clip?)null;
            yield return Wait.Until(() => ready);
            Say("ready");
        }

        Steps Inner()
        {
            yield return .5;
            Say("inner");
            yield return .5;
        }
    }

    [Fact]
    public void Steps_end_for_good_when_their_node_is_hidden_also_from_above()
    {
        var above = stage.Add(new Node("above") { With = { new Node("host") { With = { new Host() } } } });
        var host = above["host"].Get<Host>()!;
        var steps = host.Run(Count());
        // Count speaks at 0, .1 and .2, which makes three notes. Showing the node again must not
        // add a fourth.
        stage.Run(.25f);
        above.Hide();
        above.Show();
        stage.Run(1);
        Assert.True(steps.IsOver);
        Assert.Equal(3, said.Count);
        above.Hide();
        // On a hidden node the routine is over at once and doesn't even reach its first Say, so
        // the count stays at three.
        Assert.True(host.Run(Count()).IsOver);
        Assert.Equal(3, said.Count);

        Steps Count()
        {
            while (true)
            {
                Say("on");
                yield return .1f;
            }
        }
    }

    [Fact]
    public void A_routine_that_stops_itself_still_runs_to_its_next_wait()
    {
        Routine? self = null;
        var host = stage.Add(new Host());
        self = host.Run(Stop());
        stage.Run(1);
        Assert.Equal(["0.1 stopped"], said);

        Steps Stop()
        {
            // Run goes through the steps up to their first wait before it returns, and self is set
            // only after that. Without this wait self would still be null in the next line.
            yield return .1f;
            self!.Stop();
            Say("stopped");
            yield return .1f;
            Say("never");
        }
    }

    [Fact]
    public void Delayed_calls_go_on_while_hidden_and_can_be_cancelled()
    {
        var host = stage.Add(new Host());
        host.After(.5f, () => Say("call"));
        host.After(.5f, () => Say("no")).Cancel();
        // Hiding ends routines but not calls made with After, so the first one still comes.
        host.Node.Hide();
        stage.Run(1);
        Assert.Equal(["0.5 call"], said);
    }

    [Fact]
    public void The_frames_end_comes_after_rows_have_found_their_places()
    {
        // Two children of 100 without spacing take 200 around the middle of the row, so the first
        // one's centre is at -50. Looking before the row has laid them out would give another
        // number.
        var row = stage.Add(new Node { Size = new(600, 100), With = { new Host(), new Row { Spacing = Vector2.Zero } } });
        var child = row.Add(new Node { Size = new(100, 100) });
        row.Add(new Node { Size = new(100, 100) });
        row.Get<Host>()!.Run(Look());
        stage.Frame();
        Assert.Equal(["-50"], said);

        Steps Look()
        {
            yield return Wait.FrameEnd;
            said.Add($"{child.LocalPosition.X}");
        }
    }

    [Fact]
    public void Tweens_take_their_start_when_they_start_and_tell_each_step_before_the_end()
    {
        var node = stage.Add(new Node());
        var steps = new List<float>();
        node.MoveTo(new Vector2(100, 0), 1).Delay(.5f).Each(steps.Add).Then(() => Say("there"));
        // Moved after MoveTo but before the delay is over. The tween must start from 50, so half a
        // second into it the node is at 75; a start taken at the call would give 50.
        node.Position = new(50, 0);
        stage.Run(1);
        Assert.Equal(75, node.Position.X, 1f);
        node.Hide();
        stage.Run(1);
        Assert.Equal(100, node.Position.X);
        Assert.Equal(1, steps[^1]);
        Assert.Equal(["1.5 there"], said);
    }

    [Fact]
    public void The_later_tween_has_the_last_word_and_an_empty_one_still_ends()
    {
        var node = stage.Add(new Node());
        node.ScaleTo(3, 1);
        node.ScaleTo(2, 1);
        // A tween of no length must still call Then, and does so while the clock shows 0.0.
        node.FadeTo(0, 0).Then(() => Say("faded"));
        stage.Run(1);
        Assert.Equal(2, node.Scale.X);
        Assert.Equal(["0.0 faded"], said);
    }

    [Fact]
    public void A_tween_whose_target_dies_in_its_last_step_or_while_it_rests_is_over_without_a_word()
    {
        var node = stage.Add(new Node());
        var resting = node.ScaleTo(2, 1);
        resting.Paused = true;
        // The node dies inside the very step that ends the move, so Then must stay silent. The
        // paused tween gets no steps of its own, yet has to end with its node.
        node.MoveTo(new Vector2(9, 9), .1f).Each(p => { if (p == 1) node.Destroy(); }).Then(() => Say("there"));
        stage.Run(.2f);
        Assert.Empty(said);
        Assert.True(resting.IsOver);
    }

    [Fact]
    public void A_move_onto_a_node_that_goes_ends_where_it_last_stood()
    {
        var target = stage.Add(new Node { Position = new(300, 100) });
        var node = stage.Add(new Node());
        node.MoveTo(target, .5f);
        // Gone before any time has passed, so the whole move relies on the place remembered from
        // the target.
        target.Destroy();
        stage.Run(1);
        Assert.Equal(new Vector2(300, 100), node.Position);
    }

    [Fact]
    public void A_move_onto_a_node_follows_it_to_the_end()
    {
        var target = stage.Add(new Node { Position = new(100, 0) });
        var node = stage.Add(new Node());
        node.MoveTo(target, 1);
        // The target rests after .8 seconds, the follower arrives after 1. It must end at (0,
        // 300), not at (100, 0), where the target was when the move began.
        target.MoveTo(new Vector2(0, 300), .8f);
        stage.Run(1.1f);
        Assert.Equal(target.WorldPosition, node.WorldPosition);
    }
}
