namespace Kestova.Engine;

/// <summary>Where something happens. <see cref="Backdrop"/> shows it.</summary>
public enum Place
{
    Meadow, Hills, Sea, Night, Snow, Room, Party, Paper,
    Street, Shop, Market, Bus, Station, Airport, SchoolYard, Classroom, Restaurant, Hospital, Museum, Laboratory, Theatre, Circus, Library, Playground, Park, Zoo,
    Kitchen, Bedroom, Bathroom, LivingRoom, Garden,
    Farm, Forest, Jungle, Desert, Mountains, River, Beach, Island, Cave, UnderSea, CampSite, ShipDeck, Castle, Space,
}

/// <summary>The hour and the weather; a sunny day, if nothing else is said.</summary>
[Flags]
public enum Mood { Day, Evening, Night, Rain = 4, Snow = 8 }
