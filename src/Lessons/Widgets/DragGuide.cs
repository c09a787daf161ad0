namespace Kestova.Lessons;

/// <summary>Whoever taps what is to be dragged sees after the second time how it is done: a hand takes hold of it and shows the way.</summary>
public sealed class DragGuide : Component
{
    const int Taps = 2;
    const float Comes = .3f, Carries = 1.1f, Size = 150;

    int taps;

    protected override void OnCreated() => World.Set(this);

    public void Dragged() => taps = 0;

    public void Tapped(Node thing)
    {
        // What can be tapped, too, has had its answer.
        if (thing.Components.Any(c => c is IClick { } and not Button { Interactable: false }) || ++taps < Taps) return;
        taps = 0;
        Run(Show(thing.Middle, PlaceFor(thing)));
    }

    // Never to a place where it would be wrong.
    static Vector2 PlaceFor(Node thing)
    {
        var part = thing.Above<Part>();
        var places = part?.Node.AllBelow<Component>(hidden: false).Where(c => c is IDrop or Hitbox).Select(c => c.Node).Where(place => place != thing && place != thing.Parent).ToArray() ?? [];
        var open = places.Where(place => part!.Belongs(thing, place) != false).ToArray();
        return open.Length > 0 ? open.MinBy(place => Vector2.Distance(place.Middle, thing.Middle))!.Middle : thing.Middle + new Vector2(0, Size);
    }

    Steps Show(Vector2 from, Vector2 to)
    {
        var hand = GameManager.instance.sky!.Add(Make.Pic("👆", 0, 0, Size));
        // Its finger is at its upper end.
        var tip = new Vector2(0, -Size * .45f);
        hand.WorldPosition = from + tip;
        hand.Opacity = 0;
        hand.FadeTo(1, Comes);
        yield return Comes;
        yield return hand.ScaleTo(.85f, .15f);
        yield return hand.MoveWorldTo(to + tip, Carries).Ease(Ease.InOut);
        yield return hand.FadeTo(0, Comes);
        hand.Destroy();
    }
}
