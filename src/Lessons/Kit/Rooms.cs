using System.Collections.Concurrent;
using System.Text.RegularExpressions;

namespace Kestova.Lessons;

/// <summary>No room shows furniture twice, and behind answers every place is calm.</summary>
public static partial class Rooms
{
    /// <summary>Smaller things lie in somebody's hand or thoughts.</summary>
    const float Small = 190;

    static readonly (Furnishing Piece, Regex Names)[] known =
    [
        // No bed stands before a sofa.
        (Furnishing.Bed | Furnishing.Sofa, Beds()), (Furnishing.Sofa, Sofas()), (Furnishing.Bath, Baths()), (Furnishing.Basin, Basins()), (Furnishing.Fridge, Fridges()), (Furnishing.Stove, Stoves()),
        (Furnishing.Table, Tables()), (Furnishing.Counter, Counters()), (Furnishing.Shelf, Shelves()), (Furnishing.Blackboard, Blackboards()), (Furnishing.Tent, Tents()), (Furnishing.Swing, Swings()), (Furnishing.Stall, Stalls()), (Furnishing.Pond, Ponds()), (Furnishing.Fire, Fires()), (Furnishing.Planets, Planets()),
    ];

    // Many things have the same names.
    static readonly ConcurrentDictionary<string, Furnishing> meant = new();

    /// <summary>Leaves furniture out of a page's or a scene's place, all of it or some: <c>Page(Place.Kitchen, …).Bare(Furnishing.Table)</c>.</summary>
    public static Node Bare(this Node page, Furnishing without = Furnishing.All)
    {
        foreach (var place in page.AllBelow<Backdrop>()) place.Without |= without;
        return page;
    }

    /// <summary>The places of a page or a scene lie softly behind what counts there.</summary>
    public static Node Calm(this Node page)
    {
        foreach (var place in page.AllBelow<Backdrop>()) place.IsCalm = true;
        return page;
    }

    /// <summary>Every place of a scene leaves out what stands before it anyway.</summary>
    internal static Node Arrange(Node scene)
    {
        foreach (var place in scene.AllBelow<Backdrop>())
        {
            var stage = place.Node.Children.Count > 0 || place.Node == scene ? place.Node : place.Node.Parent!;
            Node[] things = [stage, .. Before(stage)];
            foreach (var thing in things.Skip(1)) place.Without |= Brought(thing);
            if (place.Place == Place.Shop) place.Goods = Lesson.Sold;
            Crafts.Dress(stage, place);
            place.IsCalm |= things.Any(t => t.Get<HoldsAnswers>() is not null) || things.Count(t => IsCard(t) && IsThere(t, stage)) > 2;
        }
        return scene;
    }

    // What has a place of its own, or is seen through a window, doesn't stand here. And a fridge has shelves of its own.
    static IEnumerable<Node> Before(Node stage) =>
        stage.Children.Where(n => n.Get<Backdrop>() is null && n.Get<Mask>() is null).SelectMany(n => Brought(n) == Furnishing.None ? Before(n).Prepend(n) : [n]);

    // Cards that come after a film leave it its landscape.
    static bool IsThere(Node thing, Node stage) => thing == stage || thing.Active && IsThere(thing.Parent!, stage);

    static bool IsCard(Node thing) =>
        thing.Child("wrong") is not null && (thing.Get<Shape>() ?? thing.Child("back")?.Get<Shape>()) is { Color.A: 255 } && thing is { Width: > 100, Height: > 100 };

    // It would hide a blackboard by half.
    static bool IsBoard(Node thing) => thing.Get<Shape>() is { Color.A: 255 } && thing is { Width: > 700 and < 1600, Height: > 300 };

    static Furnishing Brought(Node thing)
    {
        if (thing.Get<Actor>() is { } actor)
            // At the scenery's own basin, for instance.
            return actor.IsAtThing ? Furnishing.None : (thing.Get<Acts>()?.acts.Select(a => a.Pose) ?? []).Append(actor.Pose).Aggregate(Furnishing.None, (all, pose) => all | Of(pose));
        if (thing.Get<LetterGuide>() is not null || IsBoard(thing)) return Furnishing.Blackboard;
        if (thing.Width is > 0 and < Small) return Furnishing.None;
        return meant.GetOrAdd($"{thing.Name} {thing.Get<Picture>()?.Sprite?.Name}", names => known.Where(k => k.Names.IsMatch(names)).Aggregate(Furnishing.None, (all, k) => all | k.Piece));
    }

    static Furnishing Of(Pose? pose) => pose switch
    {
        Pose.SleepInBed => Furnishing.Bed | Furnishing.Sofa,
        Pose.Cook => Furnishing.Stove,
        Pose.Wash => Furnishing.Basin,
        _ => Furnishing.None,
    };

    [GeneratedRegex(@"\b(bed|mattress)\b|SleepInBed|🛏️")] private static partial Regex Beds();
    [GeneratedRegex(@"\b(sofa|couch)\b|🛋️")] private static partial Regex Sofas();
    [GeneratedRegex(@"\b(bath|tub|bathtub)\b|🛁|🛀")] private static partial Regex Baths();
    [GeneratedRegex(@"\b(sink|basin|mirror)\b|🪞")] private static partial Regex Basins();
    [GeneratedRegex(@"\bfridge\b")] private static partial Regex Fridges();
    [GeneratedRegex(@"\b(stove|oven|cooker)\b")] private static partial Regex Stoves();
    [GeneratedRegex(@"\b(table|desk)\b")] private static partial Regex Tables();
    [GeneratedRegex(@"\bcounter\b")] private static partial Regex Counters();
    [GeneratedRegex(@"\b(shelf|shelves|cupboard|wardrobe)\b")] private static partial Regex Shelves();
    [GeneratedRegex(@"\b(black)?board\b")] private static partial Regex Blackboards();
    [GeneratedRegex(@"\btent\b|⛺")] private static partial Regex Tents();
    [GeneratedRegex(@"\b(swing|slide)\b|🛝")] private static partial Regex Swings();
    [GeneratedRegex(@"\bstall\b")] private static partial Regex Stalls();
    [GeneratedRegex(@"\b(pond|lake|pool)\b")] private static partial Regex Ponds();
    [GeneratedRegex(@"\b(planets?|Mercury|Venus|Earth|Mars|Jupiter|Saturn|Uranus|Neptune)\b|🪐|🌍|🌎|🌏")] private static partial Regex Planets();
    [GeneratedRegex(@"\b(camp)?fire\b|🔥")] private static partial Regex Fires();
}

/// <summary>On scenery that holds answers.</summary>
public sealed class HoldsAnswers : Component;
