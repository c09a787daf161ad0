namespace Kestova.Engine;

/// <summary>Where something happens. <see cref="Backdrop"/> shows it.</summary>
public enum Place
{
    Meadow, Hills, Sea, Night, Snow, Room, Party, Paper,
    Street, Shop, Market, Bus, Station, Airport, SchoolYard, Classroom, Restaurant, Hospital, Museum, Laboratory, Theatre, Circus, Library, Playground, Park, Zoo,
    Kitchen, Bedroom, Bathroom, LivingRoom, Garden,
    Farm, Forest, Jungle, Desert, Mountains, River, Beach, Island, Cave, UnderSea, CampSite, ShipDeck, Castle, Space,
    Kelp, Wreck, OpenSea, DeepSea,
    FutureCity,
}

public static class PlaceKinds
{
    extension(Place place)
    {
        /// <summary>Below the waves, where whoever is there swims.</summary>
        public bool IsUnderwater => place is Place.UnderSea or Place.Kelp or Place.Wreck or Place.OpenSea or Place.DeepSea;

        /// <summary>Between walls, where lamps are lit when it gets dark.</summary>
        public bool IsIndoors => place is Place.Room or Place.LivingRoom or Place.Kitchen or Place.Bedroom or Place.Bathroom or Place.Party or Place.Shop or Place.Bus or Place.Airport or Place.Classroom
            or Place.Restaurant or Place.Hospital or Place.Museum or Place.Laboratory or Place.Theatre or Place.Library or Place.Circus;
    }
}

/// <summary>The hour and the weather; a sunny day, if nothing else is said.</summary>
[Flags]
public enum Mood { Day, Evening, Night, Rain = 4, Snow = 8 }

/// <summary>What stands about in a place and can be left out of it; the rest still tells which place it is.</summary>
[Flags]
public enum Furnishing
{
    None, Bed = 1, Sofa = 2, Bath = 4, Basin = 8, Fridge = 16, Stove = 32, Table = 64, Shelf = 128, Blackboard = 256, Tent = 512, Swing = 1024, Stall = 2048, Counter = 4096, Pond = 8192, Fire = 16384, Planets = 65536, All = 32767 | Planets,
    // Seldom: a wall without one looks bare.
    Window = 32768,
}
