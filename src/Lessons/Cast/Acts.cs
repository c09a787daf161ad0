namespace Kestova.Lessons;

/// <summary>Something that happens so many seconds after a page has opened. What isn't named stays as it is.</summary>
public sealed class Act
{
    public float At, Seconds = 1;
    public Vector2? To;
    public float? Turn, Grow;
    public Pose? Pose;
    public Feeling? Feeling;
    public Vector2? Looks;
    public Sprite? Holds, Wears;
    public Clothes? Clothes;

    /// <summary>It is there from now on, or goes.</summary>
    public bool? Shows;

    /// <summary>It pops up when it comes.</summary>
    public bool Pops;

    public Clip? Sound;
}

/// <summary>What somebody, or a thing, does on a page. Whenever the page opens again, it begins anew from the same place.</summary>
public sealed class Acts : Component
{
    const float Pace = 420;

    public List<Act> acts = [];

    /// <summary>So far it goes up.</summary>
    internal float Rises => Math.Max(0, acts.Max(act => act.To?.Y) - Node.Position.Y ?? 0);

    (Vector2 Place, float Angle, Vector2 Scale, Pose Pose, Sprite? Holds, bool Right, Feeling Feeling, Vector2? Looks, Sprite? Wears, Clothes Clothes) first;
    readonly List<Tween> moves = [];

    // What goes later than this isn't there for a moment only.
    const float Moment = 5;

    double since;

    Actor? Actor => Node.Get<Actor>();

    protected override void OnCreated() => first = (Node.Position, Node.Angle, Node.Scale, Actor?.Pose ?? default, Actor?.Holds, Actor?.FacesRight ?? false, Actor?.Feeling ?? default, Actor?.Looks, Actor?.Wears, Actor?.Clothes ?? default);

    // Is it a whole page that has been there for a while, and leaves soon?
    bool IsPassing => Node.Opacity > 0 && World.Time > since + .3 && acts.Exists(a => a is { Shows: false, At: < Moment } && World.Time < since + a.At)
        && Node.AllBelow<Backdrop>(hidden: false).Any(place => place.Node.Extent is { X: >= World.Width, Y: >= World.Height });

    /// <summary>Pages that fill the stage for a moment, as those that show what has come of a right answer.</summary>
    internal static IEnumerable<Node> PassingPages(Node part) => part.AllBelow<Acts>(hidden: false).Where(acts => acts.IsPassing).Select(acts => acts.Node);

    protected override void OnShown()
    {
        since = World.Time;
        (Node.Position, Node.Angle, Node.Scale) = (first.Place, first.Angle, first.Scale);
        if (Actor is { } actor) (actor.Pose, actor.Holds, actor.FacesRight, actor.Feeling, actor.Looks, actor.Wears, actor.Clothes) =
            (first.Pose, first.Holds, first.Right, first.Feeling, first.Looks, first.Wears, first.Clothes);
        // Who comes later isn't there yet.
        Node.Opacity = acts.Find(a => a.Shows is not null)?.Shows == true ? 0 : 1;
        foreach (var act in acts) Run(Play(act));
    }

    protected override void OnHidden()
    {
        foreach (var move in moves) move.Stop();
        moves.Clear();
    }

    Steps Play(Act act)
    {
        yield return act.At;
        if (act.Shows is { } shows)
        {
            Node.Opacity = shows ? 1 : 0;
            if (act.Pops) Springy.Spring(Node);
        }
        if (Actor is { } actor)
        {
            (actor.Pose, actor.Feeling, actor.Looks) = (act.Pose ?? actor.Pose, act.Feeling ?? actor.Feeling, act.Looks ?? actor.Looks);
            (actor.Wears, actor.Clothes) = (act.Wears ?? actor.Wears, act.Clothes ?? actor.Clothes);
            if (act.Holds is not null) (actor.Holds, actor.Pose) = (act.Holds, act.Pose ?? Deeds.With(act.Holds));
        }
        if (act.Sound is not null) World.Play(act.Sound);
        var seconds = act.Seconds > 0 ? act.Seconds : Math.Max(.3f, ((act.To ?? Node.Position) - Node.Position).Length() / Pace);
        if (act.To is { } to) moves.Add(Node.MoveTo(to, seconds));
        if (act.Turn is { } angle) moves.Add(Node.TurnTo(angle, seconds));
        if (act.Grow is { } size) moves.Add(Node.ScaleTo(first.Scale * size, seconds));
    }
}

/// <summary>Directions for friends and things: <c>Friend("fox", 1150).Walks(430).Does(Pose.Wave, at: 2)</c>.</summary>
public static class Directions
{
    static Actor Acting(this Node who) => who.Get<Actor>() ?? throw new SceneException($"\"{who.Name}\" is a picture, and no friend who acts or feels: Friend(…) makes one");

    static Node Plan(this Node who, Act act)
    {
        who.Need<Acts>().acts.Add(act);
        return who;
    }

    /// <summary>Goes to a place on the same height, at a walking pace. Who stands further back on the page, that is, comes earlier in its list, passes behind the others.</summary>
    public static Node Walks(this Node who, float x, float at = 0) => who.Plan(new() { At = at, To = who.LastPlace() with { X = x }, Seconds = 0 });

    /// <summary>Flies, falls, rolls or swims there.</summary>
    public static Node Moves(this Node who, float x, float y, float at = 0, float seconds = 1) => who.Plan(new() { At = at, To = new(x, y), Seconds = seconds });

    internal static Vector2 LastPlace(this Node who) => who.Get<Acts>()?.acts.FindLast(a => a.To is not null)?.To ?? who.Position;

    public static Node Does(this Node who, Pose pose, float at) => who.Plan(new() { At = at, Pose = pose });

    /// <summary>Wears other colours than usual, and perhaps something over the shirt.</summary>
    public static Node Dressed(this Node who, Color? shirt = null, Color? trousers = null, Sprite? front = null, Color? shoes = null, Color? otherShoe = null, Color? hands = null)
    {
        var actor = who.Acting();
        (actor.Shirt, actor.Trousers, actor.Front) = (shirt ?? actor.Shirt, trousers ?? actor.Trousers, front ?? actor.Front);
        (actor.Shoes, actor.OtherShoe) = (shoes ?? actor.Shoes, otherShoe ?? actor.OtherShoe);
        actor.Hands = hands ?? actor.Hands;
        return who;
    }

    /// <summary>Has warm clothes on.</summary>
    public static Node Wears(this Node who, Clothes clothes)
    {
        who.Acting().Clothes = clothes;
        return who;
    }

    /// <summary>Wears just these from now on.</summary>
    public static Node Wears(this Node who, Clothes clothes, float at) => who.Plan(new() { At = at, Clothes = clothes });

    /// <summary>Puts on another hat.</summary>
    public static Node Wears(this Node who, Sprite hat, float at) => who.Plan(new() { At = at, Wears = hat });

    /// <summary>Pushes or pulls what stands there already.</summary>
    public static Node AtIt(this Node who)
    {
        who.Acting().IsAtThing = true;
        return who;
    }

    public static Node FacingRight(this Node who)
    {
        who.Acting().FacesRight = true;
        return who;
    }

    /// <summary>Looks out of a hole, or from behind a wall: its legs aren't seen.</summary>
    public static Node InAHole(this Node who, float deep = 110)
    {
        who.Acting().Deep = deep;
        return who;
    }

    /// <summary>So much has it eaten: 0 is nothing, and with 1 it is a ball.</summary>
    public static Node Round(this Node who, float full)
    {
        who.Acting().Full = full;
        return who;
    }

    /// <summary>Has drunk milk, or something in that colour.</summary>
    public static Node WithMoustache(this Node who, Color? colour = null)
    {
        who.Acting().Moustache = colour ?? Color.White;
        return who;
    }

    /// <summary>Laughs, cries, is shy or hungry all the time.</summary>
    public static Node Feels(this Node who, Feeling feeling)
    {
        who.Acting().Feeling = feeling;
        return who;
    }

    /// <summary>Its face changes now.</summary>
    public static Node Feels(this Node who, Feeling feeling, float at) => who.Plan(new() { At = at, Feeling = feeling });

    /// <summary>Turns its eyes, at most 8 to each side: to the left is minus, down is plus.</summary>
    public static Node Looks(this Node who, float x, float y = 0)
    {
        who.Acting().Looks = new(x, y);
        return who;
    }

    public static Node Looks(this Node who, float x, float y, float at) => who.Plan(new() { At = at, Looks = new(x, y) });

    /// <summary>Has this in its hands from now on.</summary>
    public static Node Gets(this Node who, Sprite thing, float at) => who.Plan(new() { At = at, Holds = thing });

    /// <summary>Isn't there before, and pops up now.</summary>
    public static Node Comes(this Node who, float at) => who.Plan(new() { At = at, Shows = true, Pops = true });

    /// <summary>Takes the place of another look at once, as if only clothes or a face had changed: <c>old.Leaves(2), changed.Appears(2)</c>.</summary>
    public static Node Appears(this Node who, float at) => who.Plan(new() { At = at, Shows = true });

    public static Node Leaves(this Node who, float at) => who.Plan(new() { At = at, Shows = false });

    public static Node Turns(this Node who, float angle, float at = 0, float seconds = 1) => who.Plan(new() { At = at, Turn = angle, Seconds = seconds });

    public static Node Grows(this Node who, float size, float at = 0, float seconds = 1) => who.Plan(new() { At = at, Grow = size, Seconds = seconds });

    /// <summary>Is cold, or afraid.</summary>
    public static Node Trembles(this Node who, float at = .2f)
    {
        for (var i = 0; i < 5; i++) who.Turns(who.Angle + (i == 4 ? 0 : i % 2 == 0 ? 4 : -4), at + i * .3f, .15f);
        return who;
    }

    public static Node Sounds(this Node who, Clip sound, float at) => who.Plan(new() { At = at, Sound = sound });
}
