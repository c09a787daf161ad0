/*
 * Checks in what order components hear that they are created, shown, started, given frames, hidden
 * and destroyed, even when a node changes in the middle of it. Keep makes Diary components that
 * write into the one list told under their own names, so the order across components can be seen.
 * Expect compares the whole list and then empties it, which means that it covers just what came
 * since the last look. Through Hear a test acts inside such a step, to hide a node or to throw.
 * Other tests follow timers, animations and Steps past the end of their owner.
 */
namespace Kestova.Tests.Engine;

/// <summary>The rules that every script relies on.</summary>
public class LifeTests
{
    readonly Stage stage = new();
    readonly List<string> told = [];

    sealed class Diary : Component
    {
        public List<string> Told = [];
        public Action<string>? Hear;
        public string Name = "";

        void Tell(string what)
        {
            // Written down before Hear is called, so the entry is there even if Hear throws or
            // changes the node.
            Told.Add(Name + what);
            Hear?.Invoke(what);
        }

        protected override void OnCreated() => Tell("created");
        protected override void OnShown() => Tell("shown");
        protected override void OnStart() => Tell("start");
        protected override void OnFrame() => Tell("frame");
        protected override void OnHidden() => Tell("hidden");
        protected override void OnDestroyed() => Tell("destroyed");
    }

    Diary Keep(string name = "", Action<string>? hear = null) => new() { Told = told, Name = name, Hear = hear };

    void Expect(params string[] what)
    {
        Assert.Equal(what, told);
        told.Clear();
    }

    [Fact]
    public void A_component_lives_through_its_steps_in_order()
    {
        var node = new Node("a") { With = { Keep("a "), new Node("b") { With = { Keep("b ") } } } };
        // Building a tree tells nothing; life begins when it joins the stage.
        Expect();
        stage.Add(node);
        // The whole tree is created before any of it is shown, parents before children. Start and
        // frame keep the same order below.
        Expect("a created", "b created", "a shown", "b shown");
        stage.Frame();
        Expect("a start", "b start", "a frame", "b frame");
        // A restart hides and shows again, but brings neither a second "created" nor a second
        // "start".
        node["b"].Restart();
        Expect("b hidden", "b shown");
        node.Hide();
        stage.Frame();
        Expect("a hidden", "b hidden");
        // The node is hidden already, so it hears only its end. A visible one would hear "hidden"
        // first, as other tests here show.
        node.Destroy();
        Expect("a destroyed", "b destroyed");
    }

    [Fact]
    public void What_comes_in_the_middle_of_a_frame_has_started_before_it_is_drawn()
    {
        var host = Keep("host ");
        stage.Add(new Node { With = { host } });
        stage.Frame();
        told.Clear();
        // The call comes due within the next frame, after the host has had its own. The newcomer
        // still starts in that frame, but must wait for the following one to get "frame".
        host.After(0, () => host.Node.Add(new Node { With = { Keep("late ") } }));
        stage.Frame();
        Expect("host frame", "late created", "late shown", "late start");
    }

    [Fact]
    public void What_stands_hidden_is_created_when_it_is_first_shown()
    {
        var node = stage.Add(new Node { Active = false, With = { Keep() } });
        stage.Frame();
        Expect();
        node.Show();
        Expect("created", "shown");
        // Hidden and shown before its first frame, it still starts just once, when that frame
        // comes.
        node.Hide();
        node.Show();
        Expect("hidden", "shown");
        stage.Frame();
        Expect("start", "frame");
    }

    [Fact]
    public void A_component_that_is_switched_off_gets_no_frames_but_its_steps_go_on()
    {
        var diary = stage.Add(Keep());
        var walked = 0;
        diary.Run(Walk());
        stage.Run(.1f);
        diary.Enabled = false;
        told.Clear();
        // Walk needs about .4 seconds for its three rounds, so most of it happens after the
        // component was switched off.
        stage.Run(1);
        Expect();
        Assert.Equal(3, walked);

        Steps Walk()
        {
            while (walked < 3)
            {
                walked++;
                yield return .2f;
            }
        }
    }

    [Fact]
    public void Hiding_itself_while_being_created_tells_no_more()
    {
        var node = new Node();
        // The node is hidden before b's turn, so a is not shown and b is not even created.
        node.Add(Keep("a ", what => { if (what == "created") node.Hide(); }));
        node.Add(Keep("b "));
        stage.Add(node);
        stage.Frame();
        Expect("a created");
    }

    [Fact]
    public void Shown_again_or_destroyed_while_being_hidden_each_hears_all_of_it_once()
    {
        // The callback reads this variable when it is called, so giving it another action below
        // changes what being hidden sets off.
        Action<Node> act = node => node.Show();
        var node = new Node();
        node.Add(Keep("a ", what => { if (what == "hidden") act(node); }));
        node.Add(Keep("b "));
        stage.Add(node);
        stage.Frame();
        told.Clear();
        node.Hide();
        stage.Frame();
        // Showing from within the hiding waits until b has heard "hidden" too. No "start" follows,
        // since both had started before.
        Expect("a hidden", "b hidden", "a shown", "b shown", "a frame", "b frame");
        act = node =>
        {
            // This destroys a node whose destruction is already under way, and then tries to add
            // it again. The steps must still come once each, and the root must stay empty.
            node.Destroy();
            stage.Add(node);
        };
        node.Destroy();
        Expect("a hidden", "b hidden", "a destroyed", "b destroyed");
        Assert.Empty(stage.World.Root.Children);
    }

    [Fact]
    public void Late_steps_bring_nothing_back()
    {
        var home = stage.Add(new Node("home") { With = { Keep(), new Node("guest") } });
        var guest = home["guest"];
        guest.Destroy();
        // A destroyed node is not taken back, and adding it is passed over without an error.
        home.Add(guest);
        Assert.Empty(home.Children);
        var diary = home.Get<Diary>()!;
        home.Remove(diary);
        told.Clear();
        // Running steps on a removed component gives back a run that is already over. Speak's body
        // must not begin, or "late" would stand in the list.
        Assert.True(diary.Run(Speak()).IsOver);
        Expect();

        Steps Speak()
        {
            told.Add("late");
            yield break;
        }
    }

    [Fact]
    public void The_destroyed_are_gone_at_once()
    {
        var node = stage.Add(new Node("box") { With = { Keep(), new Node("inside") } });
        var inside = node["inside"];
        var diary = node.Get<Diary>()!;
        diary.After(.1f, () => told.Add("late"));
        node.MoveTo(new Vector2(5, 5), 1).Then(() => told.Add("arrived"));
        told.Clear();
        node.Destroy();
        // The end of a node is the end of its children too, and searches stop finding it before
        // another frame has passed.
        Assert.False(inside.Alive());
        Assert.Null(stage.World.Find<Diary>());
        Assert.Null(stage.Find("box"));
        // Two seconds are longer than both the timer of .1 and the move of 1, so each would have
        // told by now if it had outlived the node.
        stage.Run(2);
        Expect("hidden", "destroyed");
    }

    [Fact]
    public void The_first_shown_one_is_found_also_by_its_base_type()
    {
        stage.Add(new Node("hidden") { Active = false, With = { new Button() } });
        var row = stage.Add(new Row());
        // The only button stands on a hidden node, and the search passes over those.
        Assert.Null(stage.World.Find<Button>());
        Assert.Same(row, stage.World.Find<Layout>());
    }

    [Fact]
    public void An_error_ends_only_the_step_that_made_it()
    {
        stage.ExpectsErrors = true;
        var bad = stage.Add(Keep("bad ", what => { if (what == "frame") throw new InvalidOperationException("oh"); }));
        bad.Run(Break());
        stage.Add(Keep("good "));
        told.Clear();
        stage.Frame();
        Expect("bad start", "good start", "bad frame", "good frame");
        // One complaint comes from OnFrame and one from Break, which waits a frame and then throws
        // in this same one. The good component still gets its frame.
        Assert.Equal(2, stage.Complaints.Count);

        static Steps Break()
        {
            yield return Wait.Frame;
            throw new InvalidOperationException("ah");
        }
    }
}
