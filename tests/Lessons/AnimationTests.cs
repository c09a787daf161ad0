/*
 * Checks widgets that change pictures, places, sizes and shades by themselves, by letting time run
 * on a test stage and reading what shows at chosen moments. Three tables carry much of the work:
 * pictures and turns are sampled by Film into a string with one entry per interval, while changes
 * is measured at given seconds. The tables are static and hold factories, so each case builds its
 * own widget for its own stage. The remaining tests play through single situations, such as
 * restarting, hiding or switching off in the middle.
 */
using Kestova.Lessons;
namespace Kestova.Tests.Lessons;

/// <summary>What the widgets that move by themselves show at which moment.</summary>
public class AnimationTests
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test and each table row, so time starts
    /// afresh and nothing from another case is on the stage.
    /// </summary>
    readonly Stage stage = new();

    // A film: what shows in the middle of each interval, one letter a picture.

    string Film(float interval, int length, Func<string> shown)
    {
        // Reading in the middle of an interval keeps clear of the frames in which pictures change.
        // With .5 the readings fall at .25, .75 and 1.25 s. A call goes on from the stage's
        // present time, so a second film joins the first without a gap.
        var film = "";
        for (var i = 0; i < length; i++)
        {
            stage.Run(interval / 2);
            film += shown() + " ";
            stage.Run(interval / 2);
        }
        return film.Trim();
    }

    /// <summary>
    /// The conversion from string gives a sprite whose name is the letter itself, and that name is
    /// what the films compare.
    /// </summary>
    static List<Sprite?> Sprites(string letters) => [.. letters.Select(l => (Sprite?)$"{l}")];

    /// <summary>
    /// "-" is the picture from before the widget's first change, and a repeated letter is one that
    /// stays. For "in its window" the readings are .3 s apart: nothing changes until .9 s, the
    /// window up to 1.8 s has room for a, b and c, and then a comes back and stays, so d is never
    /// reached.
    /// </summary>
    static readonly Dictionary<string, (Func<Component> Widget, float Interval, string Film)> pictures = new()
    {
        ["round and round"] = (() => new CharAnim { charSprites = Sprites("abc"), anim_interval = .5f }, .5f, "- a b c a b c a"),
        ["once"] = (() => new CharAnim { charSprites = Sprites("abc"), anim_interval = .5f, isOneplay = true }, .5f, "- a b c c c"),
        ["a single picture stays"] = (() => new CharAnim { charSprites = Sprites("a"), anim_interval = .5f }, .5f, "- - -"),
        ["a mouth keeps still in silence"] = (() => new AnimateMouth { charSprites = Sprites("ab"), anim_interval = .5f }, .5f, "- a a a"),
        ["in silence too"] = (() => new AnimateMouth { charSprites = Sprites("ab"), anim_interval = .5f, isLoop = true }, .5f, "- a b a b"),
        ["in its window"] = (() => new TimedCharAnim { charSprites = Sprites("abcd"), anim_start_time = .9f, anim_end_time = 1.8f }, .3f, "- - - a b c a a"),
        ["in every window"] = (() => new TimedCharAnim { charSprites = Sprites("abcd"), anim_start_time = .3f, anim_end_time = .9f, loop = true }, .3f, "- a b b c d a a b c d d"),
        ["two parts"] = (() => new TwoPartCharAnim { charSprites1 = Sprites("ab"), charSprites2 = Sprites("cd"), anim_stop_time = .6f, loopCount = [5, 2] }, .3f, "a b b b c d c d d d"),
        ["the first part only"] = (() => new TwoPartCharAnim { charSprites1 = Sprites("ab"), charSprites2 = Sprites("cd"), loopCount = [5] }, .3f, "a b b b"),
        ["each for its time"] = (() => new C_Char_Anim_Limit { sprites = ["a", "b"], intervals = [.5f, 1], isStart = true, isInit = true }, .5f, "a b b a a"),
        ["twice through"] = (() => new AnimateSpriteList { charSprites = Sprites("abc"), anim_interval = .5f, isOneplay = true, _repeatCount = 2 }, .5f, "a a b c c a b c c c"),
        ["later"] = (() => new AnimateSpriteList { charSprites = Sprites("ab"), anim_interval = .5f, initDelay = 1 }, .5f, "a a a a b b a b b"),
    };

    /// <summary>
    /// Only the names go to xUnit, which can list plain strings as separate cases; the test looks
    /// up the factory again by its name.
    /// </summary>
    public static TheoryData<string> Pictures => [.. pictures.Keys];

    [Theory, MemberData(nameof(Pictures))]
    public void A_picture_flips_through_its_sprites(string name)
    {
        var (widget, interval, film) = pictures[name];
        var picture = new Picture("-");
        stage.Add(new Node { With = { picture, widget() } });
        // The expected film also sets how long the stage runs: eight entries at .5 s make 4 s. A
        // longer string watches for longer.
        Assert.Equal(film, Film(interval, film.Split(' ').Length, () => picture.Sprite!.Name));
    }

    [Fact]
    public void Whoever_starts_an_animation_again_never_doubles_its_speed()
    {
        var picture = new Picture("-");
        // This animation is started three times: at 0 s, at .2 s by switching it off and on, and
        // at .4 s by hand on another component. Only the last may count. Its a is due at .9 s, so
        // the reading at .65 s still gives "-", where the first start would already show a.
        var anim = new CharAnim { charSprites = Sprites("abc"), anim_interval = .5f };
        stage.Add(new Node { With = { picture, anim } });
        stage.Run(.2f);
        anim.Enabled = false;
        anim.Enabled = true;
        stage.Run(.2f);
        picture.Run(anim.AnimSprite());
        Assert.Equal("- a b c a b", Film(.5f, 6, () => picture.Sprite!.Name));
        anim.isStop = true;
        // Stopping does not cut in at once: c is still there .25 s later, then the first picture
        // comes and stays.
        Assert.Equal("c a a", Film(.5f, 3, () => picture.Sprite!.Name));
        var node = new Node { With = { new AnimateGame { isUseTarget = true, isLoop = true, m_StartPos = new() { Position = new(200, 0) } } } };
        var game = stage.Add(node).Get<AnimateGame>()!;
        stage.Run(.5f);
        game.Run(game.StartMove());
        // The second start falls in the middle of the first move. On the way from 200 to 0 in one
        // second, X is 150 after a quarter and 50 after three quarters, which reads 3 and 1 when
        // divided by 50. A first move still at work would disturb this rhythm.
        Assert.Equal("3 1 3 1", Film(.5f, 4, () => $"{X(node) / 50:0}"));
        // A script may take the pictures away while it plays.
        anim.Node.Restart();
        anim.charSprites.Clear();
        // One second covers two intervals of .5 s, so the animation does come to the emptied list.
        stage.Run(1);
        Assert.Empty(stage.Complaints);
    }

    [Fact]
    public void A_mouth_moves_with_the_narration_and_closes_after_it()
    {
        var voice = new Speaker { Clip = "a long story", Loop = true };
        var mouth = new Picture("-");
        // The widget is not handed the speaker; here the two are tied only by the node above,
        // which has both the speaker and a Part.
        var face = new Node("face") { With = { mouth, new AnimateMouthMove { charSprites = Sprites("ab"), anim_interval = .5f } } };
        stage.Add(new Node { With = { voice, new Part(), face } });
        stage.Run(1);
        voice.Play();
        Assert.Equal("- a b a b", Film(.5f, 5, () => mouth.Sprite!.Name));
        // Hidden in the middle of a word, it still knows its closed mouth.
        face.Restart();
        voice.Stop();
        // The node restarts while a talking picture shows. A widget that took this picture for the
        // closed mouth would end on it, but the film must end on the "-" from before the first
        // word.
        Assert.Equal("b - - -", Film(.5f, 4, () => mouth.Sprite!.Name));
    }

    [Fact]
    public void A_bomb_burns_in_stages_and_goes_off()
    {
        var picture = new Picture("-");
        var bomb = new BombAnim { charSprites = Sprites("abcdefgh"), explodes = Sprites("xyz"), anim_interval = .3f };
        stage.Add(new Node { With = { picture, bomb } });
        string Flicker() => Film(.3f, 5, () => picture.Sprite!.Name);
        Assert.Equal("- - a b a", Flicker());
        bomb.PlayAnim(3);
        // Stage n flickers between the sprites 2n and 2n + 1: the bomb starts with a and b, and
        // stage 3 takes numbers 6 and 7, g and h. Eight sprites are therefore just enough for
        // stage 3.
        Assert.Equal("b b g h g", Flicker());
        bomb.PlayAnim(1);
        bomb.PlayExplode();
        // Stage 1 would flicker between c and d, but the explosion follows at once and has to
        // replace it, so neither letter may appear. Then x, y and z run once and z stays.
        Assert.Equal("h x y z z", Film(.5f, 5, () => picture.Sprite!.Name));
    }

    /// <summary>
    /// The number of sprites decides what SetInfo shows: none puts _identifier on the label and
    /// leaves the picture alone, one gives a still picture, and more flip at itemInterval.
    /// </summary>
    [Fact]
    public void A_tap_item_shows_its_word_its_picture_or_a_moving_one()
    {
        var (image, text) = (new Picture("-"), new Label("?"));
        var item = new TapItemIdentifier();
        stage.Add(new Node { With = { item, new Node("Image") { With = { image } }, new Node("text") { With = { text } } } });
        item.SetInfo(new() { _identifier = "cat", right_answer = "Yes, a cat!" });
        Assert.Equal(("cat", "-", "Yes, a cat!"), (text.Text, image.Sprite!.Name, item._right_str));
        item.SetInfo(new() { sprites = ["p"] });
        Assert.Equal("p", image.Sprite!.Name);
        // The second one takes over from the first, also while the item waits out of sight.
        item.SetInfo(new() { sprites = ["x", "y"], itemInterval = .3f });
        item.Node.Hide();
        item.SetInfo(new() { sprites = ["a", "b", "c"], itemInterval = .5f });
        item.Node.Show();
        // No time passes between the two calls, so p is still seen at .25 s. If the first set were
        // still playing, x or y would turn up in the next reading.
        Assert.Equal("p a b c a", Film(.5f, 5, () => image.Sprite!.Name));
        // Without a place for the pictures only the values are taken.
        var bare = stage.Add(new TapItemIdentifier());
        bare.SetInfo(new() { _identifier = "dog", sprites = ["a", "b"] });
        Assert.Equal("dog", bare._identifier);
        Assert.Empty(stage.Complaints);
    }

    // Nodes that take turns: the widget's node has the hidden children a, b and c.

    static readonly Dictionary<string, (Func<Node, Component> Widget, float Interval, string Film)> turns = new()
    {
        ["flip-book"] = (_ => new AnimateObjectList { anim_interval = .5f }, .5f, "a a b c a a b c"),
        ["flip-book twice"] = (_ => new AnimateObjectList { anim_interval = .5f, isOneplay = true, _repeatCount = 2 }, .5f, "a a b c a a b c c c"),
        ["flip-book later"] = (_ => new AnimateObjectListDelayed { anim_interval = .5f, m_DelayedTime = 1 }, .5f, "a a a a b c"),
        ["each once, then none"] = (_ => new AnimateObjectList1 { anim_interval = .5f }, .5f, "a b c . ."),
        ["each again and again"] = (_ => new AnimateObjectList1 { anim_interval = .5f, isOneplay = true }, .5f, "a b c a b"),
        ["flow"] = (n => new FlowObject { obj = [.. n.Children], flow_interval = [.5f, 1, .5f] }, .5f, "a b b c a b b"),
        ["flow once"] = (n => new FlowObject { obj = [.. n.Children], flow_interval = [.5f, 1, .5f], isOneplay = true }, .5f, "a b b c . ."),
        ["story"] = (n => new FlowSence { s_objs = [.. n.Children], t_intervals = [1, 1.5f] }, .5f, "a a b b b c c"),
        ["story in a loop"] = (n => new ActiveGB { s_objs = [.. n.Children], t_intervals = [1, .5f], Loop = true }, .5f, "a a b ac ac b ac"),
        ["story without its end"] = (n => new ActiveObject { s_objs = [.. n.Children], t_intervals = [.5f, .5f], loop = true }, .5f, "a b a b"),
        ["a single one"] = (n => new FlowSence { s_objs = [n[0]], t_intervals = [1], Loop = true }, .5f, ". . ."),
        ["appear"] = (_ => new DelayAfterChildActive(), .5f, ". . abc abc"),
        ["appear some time"] = (_ => new RandomDelayAfterChildActive { m_MinTime = 1 }, .5f, ". . abc abc"),
        ["go"] = (_ => new DelayAfterChildDisable(), .5f, "abc abc . ."),
    };

    public static TheoryData<string> Turns => [.. turns.Keys];

    /// <summary>
    /// A letter is a child that shows, "." means none, and "ac" means a and c together. In "story
    /// in a loop" a shows until 1 s and b until 1.5 s. The last child, c, has no interval of its
    /// own, so it joins the a of the next round and goes when b returns at 2.5 s.
    /// </summary>
    [Theory, MemberData(nameof(Turns))]
    public void Nodes_take_turns(string name)
    {
        var (widget, interval, film) = turns[name];
        var node = new Node { With = { "abc".Select(l => new Node($"{l}") { Active = false }) } };
        // Some factories read the node's children when they are called, so the children must be in
        // place before the widget is made, and both before the node goes on stage.
        node.With.Add(widget(node));
        stage.Add(node);
        Assert.Equal(film, Film(interval, film.Split(' ').Length, () => Shown(node)));
    }

    /// <summary>
    /// The dot keeps an empty moment countable: without it the film would have a double space in
    /// the middle, and empty moments at its end would be trimmed away.
    /// </summary>
    static string Shown(Node node) => node.Children.Any(c => c.Shown) ? string.Concat(node.Children.Where(c => c.Shown).Select(c => c.Name)) : ".";

    [Fact]
    public void A_wait_begins_anew_with_every_showing()
    {
        var node = stage.Add(new Node { With = { new DelayAfterChildActive(), new Node("a") } });
        stage.Run(.5f);
        node.Hide();
        stage.Run(.2f);
        node.Show();
        // The wait is one second. Had the .5 s before hiding been counted, a would be seen at the
        // second reading, .75 s after the new showing; it may only come at the third, at 1.25 s.
        Assert.Equal(". . a", Film(.5f, 3, () => Shown(node)));
        node.With.Add(new DelayAfterDisable());
        stage.Run(1.1f);
        Assert.False(node.Active);
    }

    [Fact]
    public void Refreshing_restarts_what_the_children_do()
    {
        var picture = new Picture("-");
        var child = new Node { With = { picture, new CharAnim { charSprites = Sprites("abcdefgh"), anim_interval = .5f } } };
        stage.Add(new Node { With = { new DelayAfterChildRefresh { m_PeriodTime = 1.5f }, child } });
        // The animation alone would reach c at 1.5 s, but that is when the child restarts. It then
        // waits its .5 s again with b still standing, which gives the second b at 1.75 s, and a
        // follows at 2 s. The restart at 3 s repeats this.
        Assert.Equal("- a b b a b b a", Film(.5f, 8, () => picture.Sprite!.Name));
    }

    // Places, sizes, turns and shades at some moments. The node stands at (100, 0); a is at (0, 0), b at (200, 0), c at (200, 300).

    static float X(Node n) => n.LocalPosition.X;
    static float Y(Node n) => n.LocalPosition.Y;
    /// <summary>
    /// Sizes and shades are given in percent so that one tolerance of .6 suits them as well as
    /// places and degrees. On a bare scale from 1 to 2 it would let a half-grown node pass.
    /// </summary>
    static float Size(Node n) => n.Scale.X * 100;
    static float Turn(Node n) => n.Rotation.Z;
    /// <summary>
    /// An opaque colour has an A of 255, and 255 / 2.55 is 100.
    /// </summary>
    static float Shade(Node n) => n.Get<Visual>()!.Color.A / 2.55f;

    /// <summary>
    /// The times count from the start of the stage and must rise, as it only runs forward. "move
    /// in" comes from 1000 to the node's own 100, with 550 halfway. X + Y turns the way through a,
    /// b and c into one number, 0, 200 and 500, so 350 is halfway from b to c.
    /// </summary>
    static readonly Dictionary<string, (Func<Node[], Component> Widget, Func<Node, float> Measure, (float Time, float Value)[] Values)> changes = new()
    {
        ["move in"] = (_ => new AnimateMoveIn { m_Axis = new(1, 0) }, X, [(0, 1000), (.5f, 550), (1, 100), (2, 100)]),
        ["move in again"] = (_ => new AnimateMoveIn { m_Axis = new(1, 0), isLoop = true, m_LoopTime = 2 }, X, [(1.5f, 100), (2.5f, 550), (3.5f, 100)]),
        ["move out"] = (_ => new AnimateMoveOut { m_Axis = new(1, 0), m_PeriodTime = 2, m_HideTime = .5f }, X, [(1.9f, 100), (2.25f, 550), (3, 1000)]),
        ["from a node"] = (p => new AnimateGame { isUseTarget = true, m_StartPos = p[1], m_DelayTime = 1 }, X, [(.9f, 100), (1.5f, 150), (2, 100), (3, 100)]),
        ["from a node again"] = (p => new AnimateGame { isUseTarget = true, m_StartPos = p[1], isLoop = true }, X, [(.5f, 150), (1.5f, 150)]),
        ["from afar"] = (_ => new AnimateGame { m_Axis = new(-1, 0) }, X, [(0, -1000), (.5f, -450), (1, 100)]),
        ["from two screens away"] = (_ => new animationToCurrent { isRight = true }, X, [(0, 3940), (1, 100)]),
        ["along points"] = (p => new AnimateMove { m_Position = p, m_PeriodTime = 1 }, n => X(n) + Y(n), [(0, 0), (.5f, 100), (1, 200), (1.5f, 350), (2, 500), (3, 500)]),
        ["shake"] = (p => new AnimateVibrate { m_Position = p }, n => X(n) + Y(n), [(0, 0), (.25f, 100), (.55f, 200), (.85f, 350), (1.15f, 500), (1.25f, 20), (1.45f, 100)]),
        ["shake and rest"] = (p => new AnimateVibrate { m_Position = p, isAnimStop = true }, n => X(n) + Y(n), [(.25f, 100), (.55f, 0), (.85f, 250), (1.15f, 0)]),
        ["fly"] = (p => new C_MovingObj { target = p[1], delay = 1, interval = 1 }, X, [(.9f, 100), (1.5f, 150), (2.1f, 200)]),
        ["fly on"] = (p => new C_RMoving_Obj { target_1 = p[1], target_2 = p[2], interval = 1 }, Y, [(1, 0), (1.5f, 150), (2.1f, 300)]),
        ["spin on the way"] = (p => new C_RMoving_Obj { target_1 = p[1], interval = 1 }, Turn, [(.5f, -45), (1.1f, -90), (2, -90)]),
        ["fade"] = (_ => new AnimateFade { m_StartAlpha = 0 }, Shade, [(0, 0), (.1f, 30), (.2f, 75), (.3f, 96), (1.1f, 100)]),
        ["zoom"] = (_ => new AnimateZoomInOut { m_EndScale = 2 }, Size, [(0, 100), (.5f, 150), (1, 200)]),
        ["pulse"] = (_ => new AnimateScaleLoop { m_EndScale = new(2, 2) }, Size, [(.5f, 150), (1, 200), (1.5f, 150), (2, 100), (2.5f, 150)]),
        ["other size"] = (_ => new C_ScalingObj { scale = new(3, 3), delay = 1, interval = 1 }, Size, [(.9f, 100), (1.5f, 200), (2, 300)]),
        ["sleep drifts"] = (p => new AnimateSleep { m_StartTransform = p[0], m_EndTransform = p[1] }, X, [(0, 0), (1, 100), (1.9f, 190), (2.1f, 10)]),
        ["sleep breathes"] = (p => new AnimateSleep { m_StartTransform = p[0], m_EndTransform = p[1], m_EndScale = 2 }, Size, [(.5f, 150), (1, 200), (1.5f, 150), (2, 100)]),
        ["sleep pales"] = (p => new AnimateSleep { m_EndAlpha = 0 }, Shade, [(0, 100), (1, 0), (2, 100), (3, 0)]),
        ["turn for ever"] = (_ => new AnimateRotate { m_Axis = new(0, 0, 1), _speed = 2 }, Turn, [(.5f, 60), (1, 120)]),
        ["turn once"] = (_ => new AnimateRotateFromTo { from = new(0, 0, 30), to = new(0, 0, 90), delayTime = 1, _time = 2 }, Turn, [(0, 30), (1, 30), (2, 60), (3, 90), (4, 90)]),
        ["clock hand from its place"] = (_ => new ClockArrowAnimation { m_Axis = new(0, 0, -1), _startAngle = 90, _endAngle = 180, _periodTime = 1 }, n => n.Rotation.X + n.Rotation.Y + n.Rotation.Z, [(0, 90), (.5f, 45), (2, 0)]),
        ["clock hand"] = (_ => new ClockArrowAnimation { m_Axis = new(0, 0, 1), _endAngle = -360, _periodTime = 4 }, Turn, [(1, -90), (4, -360), (5, -360)]),
    };

    public static TheoryData<string> Changes => [.. changes.Keys];

    [Theory, MemberData(nameof(Changes))]
    public void A_node_moves_fades_grows_and_turns(string name)
    {
        var (widget, measure, values) = changes[name];
        Node[] points = [new("a"), new("b") { Position = new(200, 0) }, new("c") { Position = new(200, 300) }];
        var node = new Node { Position = new(100, 0), With = { new Picture("-"), widget(points) } };
        // The points and the node share a parent, so their local positions have one origin and
        // reaching b means an X of 200.
        stage.Add(new Node { With = { points, node } });
        foreach (var (time, value) in values)
        {
            // One frame more or less is no matter.
            stage.Run((float)(time - stage.World.Time - World.Tick));
            var seen = new List<float>();
            for (var i = 0; i < 3; i++, stage.Frame()) seen.Add(measure(node));
            // The value may lie anywhere between the lowest and the highest reading, widened by
            // .6, so a value passed between two frames counts too.
            Assert.True(value > seen.Min() - .6f && value < seen.Max() + .6f, $"at {time} s: {string.Join(", ", seen)} in place of {value}");
        }
    }

    [Fact]
    public void What_is_switched_off_in_the_middle_leaves_no_late_steps()
    {
        var target = new Node { Position = new(500, 0) };
        Component[] widgets = [new AnimateScaleLoop { m_EndScale = new(2, 2) }, new C_MovingObj { target = target, interval = 1 }, new AnimateMoveOut { m_Axis = new(1, 0), m_PeriodTime = .2f, m_HideTime = .5f }];
        foreach (var widget in widgets)
        {
            var node = new Node { With = { widget } };
            stage.Add(new Node { With = { target, node } });
            stage.Run(.5f);
            // Something must have moved by now, or a widget that does nothing at all would pass
            // the check at the end.
            Assert.True(node.Scale.X > 1 || X(node) > 0);
            node.Restart();
            stage.Frame();
            widget.Enabled = false;
            stage.Run(3);
            // One frame runs between the restart and the switching off, so a node on its way to
            // 500 may have made a first small step. X is given room for that, the scale is not.
            // Any step left over would carry the node much farther in three seconds.
            Assert.Equal((1, true), (node.Scale.X, X(node) < 20));
        }
    }

    [Fact]
    public void Effects_on_disabling_play_while_the_node_is_still_shown()
    {
        var node = stage.Add(new Node { Position = new(100, 0), With = { new Picture("-") } });
        Component[] widgets = [new AnimateFadeOnDisable { m_EndAlpha = 0 }, new AnimateZoomInOutOnDisable { m_EndScale = 2 }, new AnimateMoveInOutOnDisable { m_Axis = new(0, 1) }];
        // The three can share a node because each changes something else: shade, size or height.
        foreach (var widget in widgets) node.Add(widget);
        stage.Run(2);
        Assert.Equal((100, 100, 0), (Shade(node), Size(node), Y(node)));
        // Only the widgets are switched off. The node stays active, which gives the effects the
        // time to run to their ends.
        foreach (var widget in widgets) widget.Enabled = false;
        stage.Run(1.1f);
        Assert.Equal((0, 200, 1000), (Shade(node), Size(node), Y(node)));
    }

    [Fact]
    public void A_cross_is_drawn_stroke_by_stroke()
    {
        var (first, second) = (new Picture("-"), new Picture("-"));
        stage.Add(new Node { With = { new XMask { x_lr = first, x_rl = second }, new Node { With = { first } }, new Node { With = { second } } } });
        stage.Run(.5f);
        // The strokes take turns: the second has to be untouched while the first still lacks its
        // last bit. In between only ranges are checked, since the exact fill depends on the frame;
        // the ends, 0 and 1, are exact.
        Assert.True(first.Filled is > .9f and < 1 && second.Filled == 0);
        stage.Run(.5f);
        Assert.True(first.Filled == 1 && second.Filled > .5f);
        stage.Run(1);
        Assert.Equal(1, second.Filled);
    }

    [Fact]
    public void A_node_is_led_from_stop_to_stop()
    {
        Node[] points = [new("a"), new("b") { Position = new(200, 0) }, new("c") { Position = new(200, 300) }];
        PosList[] way = [new() { _pos = points[1], _delay = 1, _time = 1, _scale = .5f }, new() { _pos = points[2], _time = 1, _scale = .5f }];
        var (boat, cart) = (new Node("boat"), new Node("cart"));
        var sea = stage.Add(new Node { With = { points, boat, cart, new AccordingMove { m_DelayTime = 1, m_Trans = cart, m_PosList = way }, new AnimateObjectsAlongPath { m_Object = boat, m_PosList = way } } });
        stage.Run(.5f);
        Assert.Equal((true, false), (boat.Shown, cart.Shown));
        stage.Run(1.52f);
        // Reaching a stop adds its _scale of .5 to the node that has the widgets, not to the boat
        // or the cart: the sea grows from 100 to 150 here and to 200 after the second stop.
        Near([200, 200, 150], [X(boat), X(cart), Size(sea)]);
        // The way begins anew, and what it made larger stays so.
        stage.Run(1.5f);
        // The boat is back at the height of its start, while the cart has stayed at the last stop,
        // where Y is 300.
        Near([0, 300, 200], [Y(boat), Y(cart), Size(sea)]);
    }

    /// <summary>
    /// Zip ends with the shorter list, so both lists need the same length and order, or values
    /// would go unchecked.
    /// </summary>
    static void Near(float[] expected, float[] values) => Assert.All(values.Zip(expected), v => Assert.Equal(v.Second, v.First, tolerance: 3f));

    /// <summary>
    /// Four cells of 230, three gaps of 20 and a padding of 10 on both sides make 1000; two rows of
    /// 280, one gap and the padding make 600. The square grid uses its width of 230 for the height
    /// too, and with no columns the cell keeps its 50 by 50.
    /// </summary>
    [Theory]
    [InlineData(4, false, 230, 280)]
    [InlineData(4, true, 230, 230)]
    [InlineData(0, false, 50, 50)]
    public void A_grids_cells_fill_it(int columns, bool square, float width, float height)
    {
        var grid = new Grid { Cell = new(50, 50), Padding = new(10, 10) };
        GridFitter fitter = square ? new GridLayoutSquare() : new GridLayoutCtrl { needDisableGridLayout = true };
        (fitter.xVal, fitter.yVal) = (columns, 2);
        var first = new Node("first");
        stage.Add(new Node { Size = new(1000, 600), With = { grid, fitter, first, new Node("second") } });
        stage.Run(.05f);
        Assert.Equal(new Vector2(width, height), first.Size);
        stage.Run(.1f);
        // Let go, an item can be dragged away and the others stay.
        var place = stage["second"].Position;
        first.Hide();
        stage.Frame();
        // Only the first case has let the grid go, so there the second item keeps its place. In
        // the others the grid is still at work and moves it up, and the places must differ.
        Assert.Equal(columns > 0 && !square, place == stage["second"].Position);
    }

    [Fact]
    public void What_fills_a_part_knows_its_shape_from_the_start()
    {
        var lesson = new LessonStage(new BuiltInContent([]));
        lesson.World.Screen = new(1024, 768);
        var grid = new Grid();
        var node = new Node { With = { grid, new GridLayoutSquare { xVal = 8, yVal = 1 } } }.Fill();
        lesson.Player.mainPanelTrans!.Add(new Node { With = { new Part { isUseCustomAspect = true, tabletAspectRatio = 1 }, node } }.Fill());
        lesson.Frame();
        // The aspect of 1 makes the part as high as it is wide, so eight cells across with seven
        // gaps of 20 also add up to its height. Cells measured before the part took this shape
        // would not.
        Assert.Equal(node.Height, grid.Cell.X * 8 + 7 * 20, tolerance: 1);
    }

    [Fact]
    public void No_buttons_show_while_they_are_kept_away()
    {
        var lesson = new LessonStage(new BuiltInContent([]));
        var keeper = lesson.Add(new Node { With = { new HideControlNextPanel() } });
        void Ask() => lesson.Player.ControlNextPanel(true, true, true);
        Ask();
        lesson.Run(.1f);
        Assert.False(lesson.Player.nextButtonObj!.Shown);
        // Hiding the keeper's node is enough to lift the ban; the component itself stays where it
        // is.
        keeper.Hide();
        Ask();
        lesson.Run(.1f);
        Assert.True(lesson.Player.nextButtonObj!.Shown);
    }

    [Fact]
    public void A_friend_stands_again_after_a_cheer_unless_told_to_do_something_else()
    {
        var actor = stage.Add(new Actor { Who = "fox" });
        stage.Frame();
        actor.Cheer();
        stage.Run(2);
        Assert.Equal(Pose.Stand, actor.Pose);

        actor.Cheer();
        stage.Run(.5f);
        // This pose is set .5 s into the cheer. The cheer's return to Stand, which the first half
        // of the test has seen within 2 s, must then leave it alone.
        actor.Pose = Pose.Point;
        stage.Run(2);
        Assert.Equal(Pose.Point, actor.Pose);
    }
}
