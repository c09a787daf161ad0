namespace Kestova.Lessons;

/// <summary>Where the pictures of a quiz are.</summary>
public enum Staging
{
    /// <summary>On a board, beside nothing else.</summary>
    Board,

    /// <summary>They look out of the windows of a red bus.</summary>
    Bus,

    /// <summary>They are printed on towels.</summary>
    WashingLine,

    /// <summary>They stand on the shelves of a stall.</summary>
    Market,

    /// <summary>Boats carry them in their sails.</summary>
    Pond,

    Balloons,

    /// <summary>They lie on plates, on a blanket.</summary>
    Picnic,

    Bubbles,

    /// <summary>They stand on a small stage.</summary>
    Theatre,

    /// <summary>Paper lanterns that glow at night.</summary>
    Lanterns,

    /// <summary>Golden frames on a calm wall.</summary>
    Gallery,

    SnowGlobes,

    /// <summary>Signs hang from a station's roof, high enough for a train below them.</summary>
    Signs,

    /// <summary>They stand on golden drums, in their own light.</summary>
    Drums,
}

/// <summary>What suits a lesson where no author has chosen. It follows from the place and the numbers of lesson and part alone, so that it is always the same, and neighbours differ.</summary>
public static class Chosen
{
    /// <summary>What grows in a lesson's closing quiz. It comes again after three lessons at the earliest.</summary>
    public static Grows Growing(Place place, int camp, int lesson) => place == Place.Snow ? Grows.Snowman : GrowingAt(place)[(lesson + 4 * camp) % 7];

    static Grows[] GrowingAt(Place place) => place switch
    {
        _ when place.IsUnderwater => [Grows.Sandcastle, Grows.Ship, Grows.Cake, Grows.Sandcastle, Grows.Ship, Grows.Cake, Grows.Rocket],
        Place.ShipDeck => [Grows.Rocket, Grows.Cake, Grows.Ship, Grows.Rocket, Grows.Cake, Grows.Ship, Grows.Robot],
        Place.Beach or Place.Sea or Place.Island or Place.River => [Grows.Rocket, Grows.Cake, Grows.Sandcastle, Grows.Tree, Grows.House, Grows.Ship, Grows.Train],
        Place.Meadow or Place.Hills or Place.Night or Place.Street or Place.FutureCity or Place.SchoolYard or Place.Playground or Place.Park or Place.Zoo or Place.Garden or Place.Farm
            or Place.Forest or Place.Jungle or Place.Desert or Place.Mountains or Place.CampSite => [Grows.Rocket, Grows.Cake, Grows.Robot, Grows.Tree, Grows.House, Grows.Cake, Grows.Train],
        _ => [Grows.Rocket, Grows.Cake, Grows.Robot, Grows.Rocket, Grows.Cake, Grows.Robot, Grows.Train],
    };

    public static Staging Answers(Place place, int camp, int lesson, int part, bool isClosing)
    {
        var (one, other) = Of(place);
        // The last quiz of a lesson and of the next one never look alike; the lesson's other parts take what its last quiz doesn't.
        var group = (camp + lesson) % 2 > 0 == isClosing ? one : other;
        return group[(lesson / 2 + part) % 2];
    }

    static (Staging[] One, Staging[] Other) Of(Place place) => place switch
    {
        Place.Street or Place.FutureCity or Place.Bus or Place.Station or Place.Airport or Place.SchoolYard => ([Staging.Bus, Staging.WashingLine], [Staging.Balloons, Staging.Market]),
        Place.Shop or Place.Market or Place.Restaurant or Place.Kitchen => ([Staging.Theatre, Staging.WashingLine], [Staging.Market, Staging.Gallery]),
        Place.Theatre or Place.Circus or Place.Party => ([Staging.Theatre, Staging.Lanterns], [Staging.Balloons, Staging.Gallery]),
        Place.Bathroom or Place.Laboratory => ([Staging.WashingLine, Staging.Theatre], [Staging.Bubbles, Staging.Gallery]),
        Place.Meadow or Place.Hills or Place.Garden or Place.Farm or Place.Desert or Place.Zoo or Place.Playground => ([Staging.WashingLine, Staging.Pond], [Staging.Picnic, Staging.Balloons]),
        Place.Park or Place.River or Place.Sea or Place.Beach or Place.Island or Place.ShipDeck => ([Staging.Pond, Staging.WashingLine], [Staging.Balloons, Staging.Picnic]),
        Place.Forest or Place.Jungle or Place.CampSite or Place.Mountains => ([Staging.Lanterns, Staging.WashingLine], [Staging.Picnic, Staging.Balloons]),
        Place.Bedroom or Place.Night or Place.Space or Place.Cave => ([Staging.Lanterns, Staging.Theatre], [Staging.Bubbles, Staging.Gallery]),
        _ when place.IsUnderwater => ([Staging.Bubbles, Staging.Bubbles], [Staging.Bubbles, Staging.Bubbles]),
        Place.Snow => ([Staging.Lanterns, Staging.Bus], [Staging.SnowGlobes, Staging.Gallery]),
        _ => ([Staging.Theatre, Staging.Lanterns], [Staging.Gallery, Staging.Balloons]),
    };
}
