namespace Kestova.Camps;

/// <summary>Things that lie on no cards, and do something when they are found.</summary>
static class Finding
{
    /// <summary>
    /// What is told and then asked for stands where it belongs, and does something each time:
    /// <c>HearAndTap(words, place).Living(Playing("bee", …), …)</c>, in the words' order.
    /// </summary>
    public static Node Living(this Node hearAndTap, params IReadOnlyList<Node> things)
    {
        var panel = hearAndTap["Panel"];
        foreach (var old in panel.Children.ToArray()) old.Destroy();
        foreach (var thing in things) panel.Add(thing.Calls(hearAndTap.Get<IntroTapPart>()!.buttonCallBack));
        things[0].Mark(true);
        return hearAndTap;
    }

    /// <summary>Goes round in a loop and comes back.</summary>
    public static Node Loops(this Node thing, float size = 130, float at = .1f)
    {
        var home = thing.Position;
        return thing
            .Moves(home.X + size, home.Y + size * .6f, at, .25f)
            .Moves(home.X, home.Y + size * 1.2f, at + .25f, .25f)
            .Moves(home.X - size, home.Y + size * .6f, at + .5f, .25f)
            .Moves(home.X, home.Y, at + .75f, .25f);
    }

    /// <summary>Whoever is touched shows what they can: it goes this way, leans that much, and comes back.</summary>
    public static Node ShowsOff(this Node scene, string name, float turn, params Vector2[] way)
    {
        var thing = scene.AllBelow<Shape>().Select(s => s.Node).First(n => n.Name == name && n.Child("wrong") is not null);
        var who = thing["face"].Child("Image") ?? thing["face"];
        foreach (var mark in new[] { "right", "wrong" }) thing[mark].Add(new ShowsOff { Who = who, Way = way, Turn = turn });
        return scene;
    }
}

/// <summary>Lies on a mark. When that shows, somebody goes this way and comes back.</summary>
public class ShowsOff : Component
{
    public Node? Who;
    public Vector2[] Way = [];
    public float Turn;

    Vector2 home;
    bool isBusy;

    protected override void OnCreated() => home = Who!.Position;

    protected override void OnShown() => ShowOff();

    protected void ShowOff()
    {
        if (isBusy) return;
        isBusy = true;
        Who!.TurnTo(Turn, .3f);
        Go(0);
    }

    void Go(int step)
    {
        if (step < Way.Length) Who!.MoveTo(home + Way[step], .28f).Then(() => Go(step + 1));
        else
        {
            Who!.TurnTo(0, .3f);
            Who.MoveTo(home, .35f).Then(() => isBusy = false);
        }
    }
}
