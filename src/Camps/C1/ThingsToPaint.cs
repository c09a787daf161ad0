namespace Kestova.Camps;

/// <summary>Two large things wait for their colours: the one that is asked for, and another one. Whatever has got its colour comes near, and has the page to itself for a moment.</summary>
public sealed class ThingsToPaint : Component
{
    const float Alone = 1.3f;

    public Node[] things = [], places = [];

    /// <summary>Where each stands in its place, and where the one that was painted before looks on. Else two others stand beside it, as pale as it is.</summary>
    public Vector2[] here = [], looksOn = [];

    int asked = -1;
    double since = double.NegativeInfinity;

    protected override void OnFrame()
    {
        var now = Node.Above<IntroPart>()!.sectionNo;
        if (now != asked)
        {
            if (now > asked && asked >= 0 && asked < places.Length)
            {
                since = World.Time;
                foreach (var thing in things) thing.Active = thing == things[asked];
                if (here.Length == 0)
                {
                    things[asked].MoveTo(new Vector2(205, 90), .3f).Ease(Ease.Out);
                    things[asked].ScaleTo(1, .3f).Ease(Ease.Out);
                }
            }
            asked = now;
        }
        if (now >= places.Length || things[now].Active && places[now].Active || World.Time < since + Alone) return;
        places.ShowOnly(now);
        foreach (var (i, thing) in things.Index())
        {
            if (here.Length > 0)
            {
                thing.Active = i == now || i == now - 1;
                (thing.LocalPosition, thing.Zoom) = i == now ? (here[now], 1) : (looksOn[now], .5f);
                continue;
            }
            // Who has been there already may be asked for as well as a new one.
            var place = Array.IndexOf([now, things.Length > places.Length ? places.Length + now : (now + 1 + now % 2) % places.Length, (now + 3) % places.Length], i);
            thing.Active = place >= 0;
            if (!thing.Active) continue;
            (thing.LocalPosition, thing.Zoom) = (new(-225 + (place + now * 2 + now / 3) % 3 * 460, 45), .72f);
            thing["pale"].Show();
            thing["right"].Hide();
        }
    }
}
