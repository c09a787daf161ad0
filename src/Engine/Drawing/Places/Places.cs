namespace Kestova.Engine;

// Which place is painted how. Each leaves the middle calm, for cards and figures.
sealed partial class Painter
{
    public static float GroundOf(Place place) => Ground;

    public void Paint(Place place)
    {
        switch (place)
        {
            case Place.Night: mood |= Mood.Night; break;
            case Place.Snow: mood |= Mood.Snow; break;
        }
        Scene(place)();
        if (isOutside) Fall(new(-960, -540, 960, 540), 10);
    }

    Action Scene(Place place) => place switch
    {
        Place.Meadow or Place.Night => Lea,
        Place.Hills or Place.Snow => Hills,
        Place.Street => Street,
        Place.Shop => Shop,
        Place.Classroom => Classroom,
        Place.Kitchen => Kitchen,
        Place.Bedroom => Bedroom,
        Place.LivingRoom or Place.Room => LivingRoom,
        Place.Garden => Garden,
        Place.Farm => Farm,
        Place.Forest => Forest,
        Place.Beach or Place.Sea => Beach,
        Place.Party => Party,
        _ => Paper,
    };
}
