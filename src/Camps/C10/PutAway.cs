namespace Kestova.Camps;

/// <summary>A thing to put away, what is said about it, and where it is seen then: counted from the middle of its place.</summary>
sealed record Loose(string Name, Sprite Picture, string Line, float X, float Y, float Size, string Wrong = "");

static class PutAway
{
    /// <summary>Things lie about, and each is put into the place that takes it, in any order.</summary>
    /// <param name="homes">Where the things lie, and how large they are there.</param>
    public static Node Of<TItem, TSlot>(InAnyOrder<TItem, TSlot> part, Place place,
        IReadOnlyList<(string Who, string Line, Node Page)> pages,
        IReadOnlyList<IPiece> scenery,
        IReadOnlyList<(Node Place, Loose[] Things)> places,
        IReadOnlyList<Vector2> homes, float size) where TItem : ShelvedItem, new() where TSlot : SlotPanel, new()
    {
        Loose[] all = [.. places.SelectMany(p => p.Things)];
        part.isGlad = true;
        part.introSectionCount = pages.Count;
        part.contentList = [.. pages.Select(p => p.Line), ""];
        part.clipList = [.. pages.Select(p => Spoken(p.Line, p.Who)), null];
        part.answerTypeList = [.. all.Select((_, i) => (Item.ItemType)(i + 1))];
        part.replies = [.. all.Select(t => new Reply { lines = [t.Line], clips = [Spoken(t.Line)] })];
        if (part is introDrag7Answerpart answering)
            (answering.wrongText, answering.wrongText_audio) = ([.. all.Select(t => t.Wrong)], Spoken(all.Select(t => t.Wrong)));
        foreach (var (spot, things) in places)
        {
            spot.Add(new TSlot { acceptTypeList = [.. things.Select(t => (Item.ItemType)(Array.IndexOf(all, t) + 1))] });
            foreach (var thing in things) spot.Add(Later($"the {thing.Name}", Big(thing.Picture, thing.X, thing.Y, thing.Size)));
        }
        var loose = all.Zip(homes, (thing, at) => Group($"home of {thing.Name}", at.X, at.Y, size, size,
            Group(thing.Name, 0, 0, size, size,
                new Shape { Color = Color.Clear },
                new TItem { itemType = (Item.ItemType)(Array.IndexOf(all, thing) + 1) },
                Pic(thing.Picture, 0, 0, size),
                WrongSign(size * .6f))));
        return On(place, Scene(part,
        [
            .. pages.Select((p, i) => i == 0 ? p.Page : Later(p.Page)),
            Later(new Node("to put away") { With = { scenery, places.Select(p => p.Place), loose } }.Fill()),
        ]));
    }
}

/// <summary>There are more things than places: when one is put away, the next one lies there.</summary>
public sealed class AFewLieThere : Component
{
    public Node[] things = [];
    public Vector2[] places = [];

    Node[] homes = [];
    Node?[] there = [];
    int next;

    protected override void OnCreated()
    {
        homes = [.. things.Select(thing => thing.Parent!)];
        there = new Node?[places.Length];
        homes.ShowOnly(-1);
    }

    protected override void OnFrame()
    {
        for (var i = 0; i < places.Length && next < things.Length; i++)
        {
            if (there[i] is { Active: true }) continue;
            homes[next].Position = places[i];
            homes[next].Show();
            there[i] = things[next++];
        }
    }
}
