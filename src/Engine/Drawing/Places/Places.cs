namespace Kestova.Engine;

// Which place is painted how. Each leaves the middle calm, for cards and figures, and has no animals and no moon: those are the lesson's own.
sealed partial class Painter
{
    public void Paint(Place place)
    {
        switch (place)
        {
            case Place.Night: mood |= Mood.Night; break;
            case Place.Snow: mood |= Mood.Snow; break;
        }
        Scene(place)();
        Mirrored();
        if (isOutside) Fall(new(-960, -540, 960, 540), 10);
    }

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
        _ => Paper,
    };
}
