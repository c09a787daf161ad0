/*
 * Paints the backdrop for one Place. Paint settles mood and region first, then runs the method
 * that Scene hands back, and afterwards lays Nearby's plants and branches and whatever Fall brings
 * over the result. The scenes take no place or weather as arguments but read the painter's shared
 * fields, so these must be set before they run. The picture reaches from -960 to 960 across and
 * from -540 to 540 upwards.
 */
namespace Kestova.Engine;

// Which place is painted how. Each leaves the middle calm, for cards and figures, and has no animals and no moon: those are the lesson's own.
sealed partial class Painter
{
    public void Paint(Place place)
    {
        // Night and Snow have no scenery of their own: Scene gives them that of Meadow and Hills,
        // and the mood added here tells them apart. The flag is added with "or", so rain that was
        // set before stays.
        switch (place)
        {
            case Place.Night: mood |= Mood.Night; break;
            case Place.Snow: mood |= Mood.Snow; break;
        }
        region = (int)place + town;
        Scene(place)();
        Mirrored();
        if (without != Furnishing.All) Nearby(place);
        if (isOutside) Fall(new(-960, -540, 960, 540), 10);
    }

    /// <summary>
    /// Nothing is painted until the caller runs what comes back. Paper gets here through the last
    /// arm, and so would a new Place without an arm, with no error.
    /// </summary>
    Action Scene(Place place) => place switch
    {
        Place.Meadow or Place.Night => Lea,
        Place.Hills or Place.Snow => Hills,
        Place.Party => Party,
        Place.Street => Street,
        Place.Shop => Shop,
        Place.Market => Market,
        Place.Bus => Bus,
        Place.Station => Station,
        Place.Airport => Airport,
        Place.SchoolYard => SchoolYard,
        Place.Classroom => Classroom,
        Place.Restaurant => Restaurant,
        Place.Hospital => Hospital,
        Place.Museum => Museum,
        Place.Laboratory => Laboratory,
        Place.Theatre => Theatre,
        Place.Circus => Circus,
        Place.Library => Library,
        Place.Playground => Playground,
        Place.Park => Park,
        Place.Zoo => Zoo,
        Place.Kitchen => Kitchen,
        Place.Bedroom => Bedroom,
        Place.Bathroom => Bathroom,
        Place.LivingRoom or Place.Room => LivingRoom,
        Place.Garden => Garden,
        Place.Farm => Farm,
        Place.Forest => Forest,
        Place.Jungle => Jungle,
        Place.Desert => Desert,
        Place.Mountains => Mountains,
        Place.River => River,
        Place.Beach or Place.Sea => Beach,
        Place.Island => Island,
        Place.Cave => Cave,
        Place.UnderSea => () => Sunken("under the sea"),
        Place.Kelp => () => Sunken("kelp"),
        Place.Wreck => () => Sunken("wreck"),
        Place.OpenSea => () => Sunken("open sea"),
        Place.DeepSea => DeepSea,
        Place.CampSite => CampSite,
        Place.ShipDeck => ShipDeck,
        Place.Castle => Castle,
        Place.Space => Space,
        Place.FutureCity => FutureCity,
        _ => Paper,
    };

    // What reaches into the picture from above and below, where nobody stands.
    void Nearby(Place place)
    {
        switch (place)
        {
            case Place.Beach or Place.Sea or Place.Island:
                Hang("palm leaves", 560);
                break;
            case Place.Garden or Place.Hills or Place.Snow or Place.Park or Place.River or Place.Playground or Place.Farm or Place.SchoolYard or Place.Zoo:
                Hang(Snows ? "bough" : There("bough", "cherry bough"), 640);
                break;
        }
        // The first arm that fits wins, so in snow nothing grows in front, whatever the place. A
        // width of 0 means nothing.
        var (near, width) = place switch
        {
            _ when Snows => ("", 0),
            Place.Street or Place.Market or Place.SchoolYard => (There("flower tub", "blue flower tub"), 250),
            Place.Forest or Place.CampSite => ("ferns", 300),
            Place.Beach or Place.Sea => ("dune grass", 280),
            Place.Meadow or Place.Night or Place.Hills or Place.Castle or Place.Mountains or Place.Farm or Place.Garden or Place.Park or Place.River or Place.Playground or Place.Zoo => (There("wildflowers", "tulips", "white tulips"), 330),
            _ => ("", 0),
        };
        // The outer edge lies 5 beyond the picture's: 330 wide gives 965 - 165 = 800 for the
        // middle, so it reaches from 635 to 965.
        if (width > 0)
            foreach (var side in new[] { -1, 1 }) Piece(near, side * (965 - width / 2), -552, width, side > 0);
    }

    /// <summary>
    /// Fills the upper left corner, 2 beyond both edges. Piece wants the foot, so the height is
    /// worked out first: at 560 wide, a picture twice as wide as high is 280 high and stands at
    /// 262. SizeOf measures the plain picture even when Piece shows the snowy one, so both need the
    /// same proportions.
    /// </summary>
    void Hang(string name, float width)
    {
        var size = SizeOf(name);
        Piece(name, width / 2 - 962, 542 - width * size.Height / size.Width, width);
    }
}
