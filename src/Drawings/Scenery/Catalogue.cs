/*
 * Paints pictures with SkiaSharp and writes them as WebP files, each named after its row in one of
 * two tables. The rows hold only a name, a size and a delegate, so nothing is drawn until PaintAll
 * walks the first table or PaintEmoji the second. Both work in parallel and take the same path:
 * create a surface for the row, set its scale or offset, run the delegate, then pass the surface
 * to Save. The tables are only read while this happens. PaintAll empties its folder before
 * painting and PaintEmoji does not, so if both get the same folder, PaintAll must run first.
 */
using SkiaSharp;

namespace Kestova.Drawings;

/// <summary>All pieces from which the app puts its places together, with the size in which they are painted.</summary>
static class Catalogue
{
    /// <summary>
    /// The name is a key as well as a label. It becomes the file name, so it must be unique and
    /// hold only characters that a file system accepts; two rows with one name would write to the
    /// same file from different threads. The endings " snow" and " lights" also count, since
    /// PaintAll strips them before it looks the name up in the list of far pieces. Rows run in
    /// parallel, which is why painters made with "new" are created inside the delegate and not
    /// shared. Where a delegate ignores w or h, as "kelp" does, a new size in the row changes the
    /// picture's area but is not passed to the painter.
    /// </summary>
    static readonly (string Name, int Width, int Height, Action<SKCanvas, int, int> Paint)[] pieces =
    [
        ("lawn", 1920, 344, (c, w, h) => new Grounds(1).Lawn(c, w, h)),
        ("path", 900, 344, (c, w, h) => new Grounds(3).Path(c, w, h, 262)),
        ("countryside", 1920, 400, (c, w, h) => new Lands(1).Countryside(c, w, h)),
        ("lawn from above", 1600, 780, (c, w, h) => new Grounds(4).Lawn(c, w, h)),
        ("crown", 320, 280, (c, w, h) => new Plants(4).Crown(c, w, h)),
        ("lawn snow", 1920, 344, (c, w, h) => new Grounds(2).Snowfield(c, w, h)),
        ("countryside snow", 1920, 400, (c, w, h) => new Lands(1).Countryside(c, w, h, true)),
        ("mountains", 1920, 640, (c, w, h) => new Lands(1).Mountains(c, w, h, (.5f, .6f, .5f), (.24f, .94f, .22f), (.8f, .84f, .26f))),
        ("far mountains", 1920, 440, (c, w, h) => new Lands(4).Mountains(c, w, h, (.3f, .7f, .55f), (.72f, .92f, .45f), (.52f, .6f, .6f))),
        ("wood", 1920, 560, (c, w, h) => new Lands(2).Wood(c, w, h)),
        ("wood snow", 1920, 560, (c, w, h) => new Lands(2).Wood(c, w, h, true)),
        ("wheat", 1100, 200, (c, w, h) => new Lands(3).Wheat(c, w, h)),
        ("cloud bank", 1920, 300, (c, w, h) => new Skies(4).Bank(c, w, h)),
        ("sea", 1920, 500, (c, w, h) => new Waters(1).Sea(c, w, h)),
        ("swell", 512, 140, (c, w, h) => new Waters(10).Swell(c, w, h)),
        ("surf", 1920, 360, (c, w, h) => new Waters(11).Surf(c, w, h)),
        ("sunlight", 460, 250, (c, w, h) => new Waters(8).Sunlight(c, w, h)),
        ("beach", 1920, 410, (c, w, h) => new Waters(2).Beach(c, w, h)),
        ("beach snow", 1920, 410, (c, w, h) => new Waters(2).Beach(c, w, h, true)),
        ("island", 1920, 400, (c, w, h) => new Waters(3).Island(c, w, h)),
        ("island snow", 1920, 400, (c, w, h) => new Waters(3).Island(c, w, h, true)),
        ("coast", 560, 150, (c, w, h) => new Waters(4).Coast(c, w, h)),
        ("river", 1920, 190, (c, w, h) => new Waters(5).River(c, w, h)),
        ("river snow", 1920, 190, (c, w, h) => new Waters(5).River(c, w, h, true)),
        ("reeds", 260, 320, (c, w, h) => new Waters(6).Reeds(c, w, h)),
        ("bridge", 720, 300, (c, w, h) => new Waters(7).Bridge(c, w, h)),
        ("under the sea", 1920, 1080, (c, _, _) => new Depths(5).Reef(c)),
        ("kelp", 1920, 1080, (c, _, _) => new Depths(1).Kelp(c)),
        ("wreck", 1920, 1080, (c, _, _) => new Depths(2).Wreck(c)),
        ("open sea", 1920, 1080, (c, _, _) => new Depths(3).OpenSea(c)),
        ("deep sea", 1920, 1080, (c, _, _) => new Depths(4).DeepSea(c)),
        ("old ship", 1200, 860, (c, w, h) => Wrecks.Ship().Paint(c, w, h)),
        ("sea cave", 640, 560, (c, w, h) => Corals.Cave().Paint(c, w, h)),
        ("coral garden", 640, 560, (c, w, h) => Corals.Garden().Paint(c, w, h)),
        ("jungle", 1920, 560, (c, w, h) => new Jungles(1).Woods(c, w, h)),
        ("jungle floor", 1920, 350, (c, w, h) => new Jungles(2).Floor(c, w, h)),
        ("jungle leaves", 460, 1080, (c, w, h) => new Jungles(3).Frame(c, w, h)),
        ("dunes", 1920, 700, (c, w, h) => new Deserts(1).Dunes(c, w, h)),
        ("cactus", 340, 460, (c, w, h) => new Deserts(2).Cactus(c, w, h)),
        ("cave", 1920, 1080, (c, w, h) => new Caves(1).Cave(c, w, h)),
        ("crystals", 1920, 330, (c, w, h) => new Caves(2).Treasures(c, w, h)),
        ("space", 1920, 1080, (c, w, h) => new Moons(1).Space(c, w, h)),
        ("planets", 1920, 480, (c, w, h) => new Moons(2).Planets(c, w, h)),
        ("deck", 1920, 480, (c, w, h) => new Ships(1).Deck(c, w, h)),
        ("sails", 640, 790, (c, w, h) => new Ships(2).Sails(c, w, h)),
        ("oak", 520, 660, (c, w, h) => new Plants(1).Tree(c, w, h, Plants.Leaf)),
        ("linden", 520, 640, (c, w, h) => new Plants(5).Tree(c, w, h, Plants.Linden)),
        ("cherry", 520, 620, (c, w, h) => new Plants(3).Tree(c, w, h, Plants.Blossom)),
        ("oak snow", 520, 660, (c, w, h) => new Plants(1).Tree(c, w, h, Plants.Snow)),
        ("linden snow", 520, 640, (c, w, h) => new Plants(5).Tree(c, w, h, Plants.Snow)),
        ("cherry snow", 520, 620, (c, w, h) => new Plants(3).Tree(c, w, h, Plants.Snow)),
        ("fir", 460, 720, (c, w, h) => new Plants(2).FirTree(c, w, h, Plants.Fir)),
        ("fir snow", 460, 720, (c, w, h) => new Plants(2).FirTree(c, w, h, Plants.Fir, true)),
        ("palm", 600, 720, (c, w, h) => new Plants(2).PalmTree(c, w, h)),
        ("bush", 420, 240, (c, w, h) => new Plants(2).Bush(c, w, h, Plants.Leaf)),
        ("roses", 420, 240, (c, w, h) => new Plants(4).Bush(c, w, h, Plants.Leaf, "#FF8FB8")),
        ("bush snow", 420, 240, (c, w, h) => new Plants(2).Bush(c, w, h, Plants.Snow)),
        ("flowers", 340, 220, (c, w, h) => new Plants(2).Flowers(c, w, h, "#FF8FB8", "#FFFFFF", "#FFD23F")),
        ("bluebells", 340, 220, (c, w, h) => new Plants(7).Flowers(c, w, h, "#8FA8FF", "#C7A6FF", "#FFFFFF")),
        ("bough", 1000, 460, (c, w, h) => new Nearby(1).Bough(c, w, h, Plants.Leaf)),
        ("bough snow", 1000, 460, (c, w, h) => new Nearby(1).Bough(c, w, h, Plants.Snow)),
        ("cherry bough", 1000, 460, (c, w, h) => new Nearby(2).Bough(c, w, h, Plants.Linden, "#FF9FC4")),
        ("palm leaves", 900, 560, (c, w, h) => new Nearby(3).Palms(c, w, h)),
        ("wildflowers", 760, 460, (c, w, h) => new Nearby(4).Wildflowers(c, w, h)),
        ("barn", 560, 600, (c, w, h) => new Farms(1).Barn(c, w, h)),
        ("barn snow", 560, 600, (c, w, h) => new Farms(1).Barn(c, w, h, true)),
        ("cottage", 560, 640, (c, w, h) => new Farms(2).Cottage(c, w, h)),
        ("cottage snow", 560, 640, (c, w, h) => new Farms(2).Cottage(c, w, h, true)),
        ("open cottage", 560, 640, (c, w, h) => new Farms(2).Cottage(c, w, h, open: true)),
        ("cottage door", 174, 292, (c, w, h) => new Farms(7).CottageDoor(c, w, h)),
        ("fence", 800, 150, (c, w, h) => new Farms(3).Fence(c, w, h, false)),
        ("fence snow", 800, 150, (c, w, h) => new Farms(3).Fence(c, w, h, false, true)),
        ("white fence", 800, 150, (c, w, h) => new Farms(4).Fence(c, w, h, true)),
        ("white fence snow", 800, 150, (c, w, h) => new Farms(4).Fence(c, w, h, true, true)),
        ("castle", 1760, 860, (c, w, h) => new Castles(1).Front(c, w, h)),
        ("castle snow", 1760, 860, (c, w, h) => new Castles(1, true).Front(c, w, h)),
        ("stone bridge", 900, 460, (c, w, h) => new Castles(2).Bridge(c, w, h)),
        ("gate", 340, 380, (c, w, h) => new Castles(3).Gate(c, w / 2f, h - 4, 260, 340)),
        ("castle hall", 1920, 1080, (c, w, h) => new Castles(4).Hall(c, w, h)),
        ("castle window", 280, 560, (c, w, h) => new Castles(5).Window(c, w, h)),
        ("red banner", 200, 440, (c, w, h) => new Castles(6).Banner(c, w, h, "#E8657E")),
        ("blue banner", 200, 440, (c, w, h) => new Castles(7).Banner(c, w, h, "#6C86E0")),
        ("candles", 300, 340, (c, w, h) => new Castles(8).Candles(c, w, h)),
        ("archway", 340, 560, (c, w, h) => new Castles(9).Archway(c, w, h)),
        ("open gate", 340, 380, (c, w, h) => new Castles(9).Archway(c, w, h)),
        ("castle door", 264, 510, (c, w, h) => new Castles(10).Door(c, w, h)),
        ("throne", 420, 700, (c, w, h) => Halls.Throne().Paint(c, w, h)),
        ("orange tent", 480, 340, (c, w, h) => new Farms(5).Tent(c, w, h, new("#A8432F", "#DB6A33", "#FF9A4A", "#FFC27A", "#FFE7BE"))),
        ("blue tent", 480, 340, (c, w, h) => new Farms(6).Tent(c, w, h, new("#2A4F96", "#3B78CC", "#5CA6F2", "#96CCFF", "#D6ECFF"))),
        ("night sky", 1440, 560, (c, w, h) => new Hours(1).Night(c, w, h)),
        ("evening sky", 1440, 560, (c, w, h) => new Hours(2).Sunset(c, w, h)),
        ("clouded sky", 1440, 560, (c, w, h) => new Hours(3).Overcast(c, w, h, new("#6F86A6", "#93A9C2", "#BCCBDA", "#E6EDF2"))),
        ("clouded sky snow", 1440, 560, (c, w, h) => new Hours(3).Overcast(c, w, h, new("#86B6EA", "#AFD4F6", "#D8EBFB", "#FFFDF8"))),
        ("cloud", 640, 320, (c, w, h) => new Skies(1).Cloud(c, w, h)),
        ("long cloud", 640, 260, (c, w, h) => new Skies(3).Cloud(c, w, h)),
        ("small cloud", 400, 200, (c, w, h) => new Skies(6).Cloud(c, w, h)),

        ("town", 1920, 620, (c, w, h) => new Houses(1).Row(c, w, h)),
        ("town snow", 1920, 620, (c, w, h) => new Houses(1, snowy: true).Row(c, w, h)),
        ("town lights", 1920, 620, (c, w, h) => new Houses(1, lit: true).Row(c, w, h)),
        ("shop front", 640, 600, (c, w, h) => new Houses(2).ShopFront(c, w, h)),
        ("shop front snow", 640, 600, (c, w, h) => new Houses(2, snowy: true).ShopFront(c, w, h)),
        ("shop front lights", 640, 600, (c, w, h) => new Houses(2, lit: true).ShopFront(c, w, h)),
        ("road", 1920, 344, (c, w, h) => new Streets(1).Road(c, w, h)),
        ("road snow", 1920, 344, (c, w, h) => new Streets(1, snowy: true).Road(c, w, h)),
        ("school", 1260, 680, (c, w, h) => new Houses(3).School(c, w, h)),
        ("school snow", 1260, 680, (c, w, h) => new Houses(3, snowy: true).School(c, w, h)),
        ("school lights", 1260, 680, (c, w, h) => new Houses(3, lit: true).School(c, w, h)),
        ("yard", 1920, 344, (c, w, h) => new Streets(4).Yard(c, w, h)),
        ("yard snow", 1920, 344, (c, w, h) => new Streets(4, snowy: true).Yard(c, w, h)),
        ("platform", 1920, 344, (c, w, h) => new Streets(5).Platform(c, w, h)),
        ("platform snow", 1920, 344, (c, w, h) => new Streets(5, snowy: true).Platform(c, w, h)),
        ("train", 1800, 350, (c, w, h) => new Stations(1).Train(c, w, h)),
        ("train lights", 1800, 350, (c, w, h) => new Stations(1).Train(c, w, h, lit: true)),
        ("tracks", 1920, 50, (c, w, h) => new Stations(2).Tracks(c, w, h)),
        ("station hall", 1920, 800, (c, w, h) => new Stations(3).Hall(c, w, h)),
        ("clock", 260, 260, (c, w, _) => new Stations(4).Clock(c, w)),
        ("cobbles", 1920, 344, (c, w, h) => new Streets(2).Cobbles(c, w, h)),
        ("cobbles snow", 1920, 344, (c, w, h) => new Grounds(2).Snowfield(c, w, h)),
        ("blackboard", 1200, 660, (c, w, h) => Halls.Blackboard().Paint(c, w, h)),
        ("bookcase", 620, 780, (c, w, h) => Halls.Bookcase().Paint(c, w, h)),
        ("groceries", 600, 560, (c, w, h) => Halls.Groceries().Paint(c, w, h)),
        ("toy shelf", 600, 560, (c, w, h) => Halls.ToyShelf().Paint(c, w, h)),
        ("school shelf", 420, 420, (c, w, h) => Halls.SchoolShelf().Paint(c, w, h)),
        ("backcloth", 1920, 740, (c, w, h) => new Interiors(7).Backcloth(c, w, h)),
        ("hospital bed", 700, 420, (c, w, h) => Clinics.Bed().Paint(c, w, h)),
        ("cabinet", 620, 280, (c, w, h) => Clinics.Cabinet().Paint(c, w, h)),
        ("medicine", 580, 270, (c, w, h) => Clinics.Medicine().Paint(c, w, h)),
        ("red cross", 240, 290, (c, w, h) => Clinics.RedCross().Paint(c, w, h)),
        ("chemistry", 700, 500, (c, w, h) => Clinics.Chemistry().Paint(c, w, h)),
        ("machines", 700, 500, (c, w, h) => Clinics.Machines().Paint(c, w, h)),
        ("vessels", 620, 260, (c, w, h) => Clinics.Vessels().Paint(c, w, h)),
        ("velvet", 480, 880, (c, w, h) => Halls.Velvet().Paint(c, w, h)),
        ("pelmet", 1920, 330, (c, w, h) => Halls.Pelmet(c, w, h)),
        ("pillar", 220, 740, (c, w, h) => Halls.Pillar().Paint(c, w, h)),
        ("plinth", 360, 320, (c, w, h) => Halls.Plinth().Paint(c, w, h)),
        ("laid table", 480, 380, (c, w, h) => Halls.Table().Paint(c, w, h)),
        ("bench", 460, 260, (c, w, h) => Parks.Bench().Paint(c, w, h)),
        ("swing", 760, 540, (c, w, h) => Parks.Swing().Paint(c, w, h)),
        ("slide", 700, 510, (c, w, h) => Parks.Slide().Paint(c, w, h)),
        ("bus seat", 300, 440, (c, w, h) => Parks.Seat().Paint(c, w, h)),
        ("fruit stall", 800, 660, (c, w, h) => new Streets(6).Stall(c, w, h, "#5DBB63", Parks.Apples("#F2554F"), Parks.Long("#FFD84A"), Parks.Apples("#FF9A2E", null, 33), Parks.Grapes("#8A62C8"), Parks.Apples("#9CD04A"),
            Parks.Apples("#FFDE59", null, 28), Parks.Apples("#F2647A", "#4DA35A", 24), Parks.Cabbages("#5FB35C"), Parks.Apples("#FFB27A", null), Parks.Grapes("#A9D65C"))),
        ("food stall", 800, 660, (c, w, h) => new Streets(7).Stall(c, w, h, "#FF9A4A", Parks.Long("#FF8A3D", "#57B35F", thin: true), Parks.Cabbages("#8CCB6A"), Parks.Apples("#EF5347", "#4DA35A"), Parks.Long("#6DBB55"), Parks.Apples("#D9A873", null, 30, .1f),
            Parks.Cheese(), Parks.Apples("#FFF1DD", null, 25, .2f), Parks.Bread(), Parks.Cheese(), Parks.Apples("#A46CB8", "#5A8A4A"))),
        ("zoo sign", 440, 240, (c, w, h) => Parks.Sign().Paint(c, w, h)),
        ("waiting seats", 420, 300, (c, w, h) => Parks.Seats().Paint(c, w, h)),
        ("plane", 1000, 430, (c, w, h) => Parks.Plane().Paint(c, w, h)),
        ("sandpit", 1120, 130, (c, w, h) => new Streets(8).Sandpit(c, w, h)),
        ("sandpit snow", 1120, 130, (c, w, h) => new Streets(8, snowy: true).Sandpit(c, w, h)),
        ("pond", 660, 120, (c, w, h) => new Streets(9).Pond(c, w, h)),
        ("pond snow", 660, 120, (c, w, h) => new Streets(9, snowy: true).Pond(c, w, h)),
        ("drawings", 340, 170, (c, w, h) => new Interiors(1).Drawings(c, w, h)),
        ("panels", 190, 190, (c, w, _) => new Interiors(2).Panel(c, w)),
        ("bus", 1920, 740, (c, w, h) => new Interiors(3).Bus(c, w, h)),
        ("glass front", 1920, 740, (c, w, h) => new Interiors(5).GlassFront(c, w, h)),
        ("control tower", 200, 380, (c, w, h) => new Stations(5).ControlTower(c, w, h)),
        ("awning", 1920, 130, (c, w, h) => new Interiors(6).Awning(c, -8, 0, w + 16, h, "#F0685F")),
        ("circus", 1920, 1080, (c, w, h) => new Interiors(4).Circus(c, w, h)),
        ("street lamp", 160, 500, (c, w, h) => new Streets(3).Lamp(c, w, h)),
        ("street lamp snow", 160, 500, (c, w, h) => new Streets(3, snowy: true).Lamp(c, w, h)),
        ("street lamp lights", 160, 500, (c, w, h) => new Streets(3).LampLight(c, w, h)),

        ("boards", 1920, 344, (c, w, h) => Rooms.Boards(c, w, h)),
        ("floor tiles", 1920, 344, (c, w, h) => Rooms.FloorTiles(c, w, h)),
        ("paper twigs", 150, 150, (c, w, _) => Rooms.Paper(c, w, Rooms.Twig)),
        ("paper stars", 150, 150, (c, w, _) => Rooms.Paper(c, w, Rooms.Star)),
        ("wall tiles", 150, 150, (c, w, _) => Rooms.WallTiles(c, w)),
        ("corners", 480, 185, (c, w, h) => Rooms.Corners(c, w, h)),
        ("rug", 960, 190, (c, w, h) => new Rooms(1).Rug(c, w, h)),
        ("window", 460, 450, (c, w, h) => Rooms.Window().Paint(c, w, h)),
        ("curtain", 200, 520, (c, w, h) => Rooms.Curtain().Paint(c, w, h)),
        ("sunbeam", 500, 420, (c, w, h) => Rooms.Sunbeam(c, w, h)),
        ("sofa", 640, 380, (c, w, h) => Furniture.Sofa().Paint(c, w, h)),
        ("pot plant", 300, 420, (c, w, h) => Furniture.Plant().Paint(c, w, h)),
        ("shelf", 620, 520, (c, w, h) => Furniture.Shelf().Paint(c, w, h)),
        ("table lamp", 480, 460, (c, w, h) => Furniture.TableLamp().Paint(c, w, h)),
        ("table lamp lights", 480, 460, (c, w, _) => Rooms.Lights(c, (w / 2, 300, 230))),
        ("bed", 620, 460, (c, w, h) => Furniture.Bed().Paint(c, w, h)),
        ("fairy lights", 620, 240, (c, w, h) => Rooms.FairyLights(c, w, h)),
        ("fairy lights lights", 620, 240, (c, w, _) => Rooms.FairyGlow(c, w)),
        ("counter", 900, 440, (c, w, h) => Furniture.Counter().Paint(c, w, h)),
        ("stove", 330, 430, (c, w, h) => Furniture.Stove().Paint(c, w, h)),
        ("fridge", 320, 600, (c, w, h) => Furniture.Fridge().Paint(c, w, h)),
        ("open fridge", 480, 800, (c, w, h) => Furniture.Closet(isCool: true).Paint(c, w, h)),
        ("fridge door", 380, 700, (c, w, h) => Furniture.Door(isCool: true).Paint(c, w, h, 10)),
        ("open cupboard", 480, 800, (c, w, h) => Furniture.Closet(isCool: false).Paint(c, w, h)),
        ("cupboard door", 380, 700, (c, w, h) => Furniture.Door(isCool: false).Paint(c, w, h, 10)),
        ("wall board", 660, 290, (c, w, h) => Furniture.WallBoard().Paint(c, w, h)),
        ("bath", 720, 710, (c, w, h) => Furniture.Bath().Paint(c, w, h)),
        ("long bath", 1320, 460, (c, w, h) => Furniture.LongBath(false).Paint(c, w, h, 110)),
        ("long bath front", 1320, 460, (c, w, h) => Furniture.LongBath(true).Paint(c, w, h, 110)),
        ("basin", 440, 790, (c, w, h) => Furniture.Basin().Paint(c, w, h)),
        ("basin lights", 440, 790, (c, w, _) => Rooms.Lights(c, (w / 2 - 84, 98, 96), (w / 2, 98, 96), (w / 2 + 84, 98, 96))),
        ("towel", 200, 290, (c, w, h) => Furniture.Towel().Paint(c, w, h)),
        ("balloons", 380, 740, (c, w, h) => Furniture.Balloons().Paint(c, w, h)),
        ("hanging lamp", 480, 330, (c, w, h) => Furniture.HangingLamp().Paint(c, w, h)),
        ("hanging lamp lights", 480, 330, (c, w, _) => Rooms.Lights(c, (w / 2, 236, 230))),
        ("sheet", 960, 540, (c, w, h) => Rooms.Sheet(c, w, h)),

        // What friends use in their deeds.
        ("ladder", 296, 680, (c, w, h) => Gear.Ladder().Paint(c, w, h, 10)),
        ("stool", 240, 190, (c, w, h) => Gear.Stool().Paint(c, w, h, 26)),
        ("table", 410, 210, (c, w, h) => Gear.Table().Paint(c, w, h, 20)),
        ("keyboard", 200, 40, (c, w, h) => Gear.Keyboard().Paint(c, w, h, 14)),
        ("easel", 250, 470, (c, w, h) => Gear.Easel().Paint(c, w, h, 20)),
        ("small stove", 230, 190, (c, w, h) => Gear.Stove().Paint(c, w, h, 26)),
        ("open pot", 240, 150, (c, w, h) => Gear.Pot().Paint(c, w, h, 34)),
        ("open pot front", 240, 150, (c, w, h) => Gear.Pot().Before(0).Paint(c, w, h, 34)),
        ("washbasin", 270, 340, (c, w, h) => Gear.Basin().Paint(c, w, h, 26)),
        ("washbasin front", 270, 340, (c, w, h) => Gear.Basin().Before(0).Paint(c, w, h, 26)),
        ("bubble", 64, 64, (c, w, h) => Gear.Bubble().Paint(c, w, h, 1)),
        ("wooden bed", 680, 380, (c, w, h) => Gear.Bed().Paint(c, w, h, 32)),
        ("blanket", 350, 280, (c, w, h) => Gear.Blanket().Paint(c, w, h, -10)),
        ("door", 190, 490, (c, w, h) => Gear.Door().Paint(c, w, h, 8)),
        ("open door", 340, 560, (c, w, h) => Gear.OpenDoor().Paint(c, w, h, 60)),
        ("comb", 120, 56, (c, w, h) => Gear.Comb().Paint(c, w, h, 4)),
        ("watering can", 210, 170, (c, w, h) => Gear.WateringCan().Paint(c, w, h, 20)),
        ("wooden spade", 330, 80, (c, w, h) => Gear.Spade().Paint(c, w, h, h / 2)),
        ("earth", 230, 80, (c, w, h) => Gear.Earth().Paint(c, w, h, 26)),
        ("drum", 260, 210, (c, w, h) => Gear.Drum().Paint(c, w, h, 40)),
        ("small piano", 420, 230, (c, w, h) => Gear.Piano().Paint(c, w, h, 24)),
        ("telescope", 220, 80, (c, w, h) => Gear.Telescope().Paint(c, w, h, h / 2)),
        ("car", 500, 240, (c, w, h) => Rides.Car().Paint(c, w, h, 34)),
        ("car front", 500, 240, (c, w, h) => Rides.Car().Before(0).Paint(c, w, h, 34)),
        ("steering wheel", 110, 140, (c, w, h) => Rides.SteeringWheel().Paint(c, w, h, 6)),
        ("rowing boat", 440, 210, (c, w, h) => Rides.Boat().Paint(c, w, h, 10)),
        ("rowing boat front", 440, 210, (c, w, h) => Rides.Boat().Before(0).Paint(c, w, h, 10)),
        ("bike", 470, 290, (c, w, h) => Rides.Bike().Paint(c, w, h, 12)),
        ("ski", 480, 80, (c, w, h) => Rides.Ski().Paint(c, w, h, 8)),
        ("snow", 680, 130, (c, w, h) => Gear.Snow().PaintSoftly(c, w, h, 65)),
        ("grass", 660, 100, (c, w, h) => Gear.Grass().PaintSoftly(c, w, h, 50)),
        ("ice", 540, 90, (c, w, h) => Gear.Ice().PaintSoftly(c, w, h, 50)),
    ];

    /// <summary>Emoji that a lesson puts beside those pieces, and which look as they do; each in a square, with the margin that emoji have. Larger ones fill their picture.</summary>
    static readonly (string Name, int Width, int Height, Action<SKCanvas, int, int> Paint)[] emoji =
    [
        ("🌳", 470, 492, (c, w, h) => new Plants(1).Tree(c, w, h, Plants.Leaf)),
        ("spring tree", 470, 492, (c, w, h) => new Plants(3).Tree(c, w, h, Plants.Blossom)),
        ("autumn tree", 470, 492, (c, w, h) => new Plants(6).AutumnTree(c, w, h)),
        ("bare tree", 470, 492, (c, w, h) => new Plants(9).BareTree(c, w, h)),
        ("winter tree", 470, 492, (c, w, h) => new Plants(9).BareTree(c, w, h, snowy: true)),
        ("windy tree", 500, 492, (c, w, h) => new Plants(8).WindyTree(c, w, h)),
        ("🏔️", 504, 480, (c, w, h) => new Lands(5).Mountain(c, w, h, snow: .42f)),
        ("⛰️", 504, 480, (c, w, h) => new Lands(6).Mountain(c, w, h, snow: -.2f)),
        ("🗻", 504, 480, (c, w, h) => new Lands(7).Mountain(c, w, h, snow: .5f, flat: true)),
        ("🌲", 340, 492, (c, w, h) => new Plants(2).FirTree(c, w, h, Plants.Fir)),
        ("snowy-fir", 340, 492, (c, w, h) => new Plants(2).FirTree(c, w, h, Plants.Fir, true)),
        ("🌵", 350, 480, (c, w, h) => new Deserts(2).Cactus(c, w, h, true)),
        ("🌴", 480, 480, (c, w, h) => new Plants(2).PalmTree(c, w, h)),
        ("🏠", 470, 492, (c, w, h) => new Farms(2).Cottage(c, w, h)),
        ("🛝", 512, 496, (c, w, _) => Parks.Slide(hasShade: false).Paint(c, w, w)),
        ("🪜", 214, 490, (c, _, _) => Sized(c, .72f, Gear.Ladder(), 296, 680, 10)),
        ("🎹", 470, 450, (c, _, _) => Sized(c, .98f, Gear.UprightPiano(), 480, 456, 50)),
        ("house front", 1500, 870, (c, w, h) => new Houses(12).Front(c, w, h)),
        ("☁️", 500, 390, (c, w, h) => new Skies(1).Cloud(c, w, h, melts: false)),
    ];

    // What friends use in their deeds, as large as an emoji.
    static void Sized(SKCanvas canvas, float size, Clay thing, int width, int height, float front)
    {
        // Scaling has to come before painting, because a canvas transform affects only what is
        // drawn after it. PaintEmoji has already moved the canvas by then, and this scale applies
        // inside that move, so the offset itself does not shrink. The scale is not undone here,
        // which suits a canvas that serves one piece only; to draw something else on it
        // afterwards, save and restore the canvas around the call.
        canvas.Scale(size);
        // The thing gets its full size, not the size in the emoji row, and the scale does the
        // shrinking. The ladder is painted as 296 by 680 at .72, which comes to about 213 by 490
        // pixels, and its row says 214 by 490. PaintEmoji places the piece by the numbers in the
        // row, so a change to the scale or the full size needs a matching change there, or the
        // thing will sit off centre or off its base line.
        thing.Paint(canvas, width, height, front);
    }

    /// <summary>
    /// Returns only when the whole table has been painted, in no fixed order; exceptions from the
    /// pieces arrive together as an AggregateException. The folder must exist already, since
    /// writing a file does not create it. Files with the same name are overwritten and others are
    /// left alone, so the picture of a row that was renamed or removed stays behind until something
    /// else deletes it.
    /// </summary>
    public static void PaintEmoji(string folder) => Parallel.ForEach(emoji, piece =>
    {
        // Width and height of the square picture, in pixels. The sizes in the emoji table are
        // chosen against it: a piece up to this wide is placed inside the square, so a different
        // side would shift every offset computed below and call for new sizes in the rows.
        const int side = 512;
        // Only the width decides, and exactly 512 still counts as small. So "🛝", 512 wide, goes
        // into the square, while "house front", 1500 wide, gets a picture of its own size.
        var isLarge = piece.Width > side;
        // A new surface starts out fully transparent, so whatever the piece leaves unpainted stays
        // see-through, including the margin around a small one. A large piece gets exactly the
        // 1500 by 870 of its row, with no margin and no offset. The surface holds native memory,
        // and disposing of it at the end of each piece keeps that from piling up while many are
        // painted at once.
        using var surface = SKSurface.Create(isLarge ? new SKImageInfo(piece.Width, piece.Height) : new SKImageInfo(side, side));
        // Centres the piece across and then picks one of two heights. Pieces at least 400 high
        // stand 16 pixels above the lower edge: "🌳", 470 by 492, moves by 21 and 512 - 492 - 16 =
        // 4. Lower ones float near the middle, with only 80% of their height counted: "☁️", 500 by
        // 390, moves by 6 and (512 - 312) / 2 = 100. Keep the height of a small piece to 496 or
        // less, as the offset turns negative beyond that and the top moves out of the picture.
        if (!isLarge) surface.Canvas.Translate((side - piece.Width) / 2f, piece.Height < 400 ? (side - piece.Height * .8f) / 2 : side - piece.Height - 16);
        // The delegate gets the size from the row and not the side of the square, and draws from
        // its own origin, which the translation has already put in place. "🛝" passes its width for
        // the height as well and so is painted 512 by 512; its row says 496 only so that the
        // offset above becomes 512 - 496 - 16 = 0.
        piece.Paint(surface.Canvas, piece.Width, piece.Height);
        // The name is used exactly as it stands in the table, so "🌵" ends up as "🌵.webp". Whatever
        // loads the picture has to ask for the same characters, including any invisible variation
        // selector that belongs to the emoji.
        Save(surface, Path.Combine(folder, piece.Name));
    });

    // They lie so far away that they are shown out of focus: half of their size is enough, and is unpacked much quicker.
    static readonly string[] far = ["countryside", "mountains", "far mountains", "wood", "jungle", "dunes", "castle", "town", "school", "train", "cloud bank"];

    /// <summary>
    /// Rebuilds the folder from nothing, so that afterwards it holds a picture for each row and
    /// none from rows that are gone. The clearing is finished before the parallel part begins;
    /// inside the loop it could delete pictures that another thread had just written. The call
    /// blocks until the last piece is saved. If a piece throws, the old files are already deleted
    /// and the folder may be left partly filled.
    /// </summary>
    public static void PaintAll(string folder)
    {
        // Does nothing if the folder is there already, and creates missing parents too. It has to
        // come first, because listing the files of a folder that doesn't exist throws.
        Directory.CreateDirectory(folder);
        // Deletes whatever files lie directly in the folder, whether or not they were painted
        // here, so pass one that is meant for this output alone. Subfolders and their contents
        // stay. A file that is locked by another program stops the whole run with an exception
        // before anything is painted.
        foreach (var old in Directory.EnumerateFiles(folder)) File.Delete(old);
        Parallel.ForEach(pieces, piece =>
        {
            // Variants share the entry of their plain piece: "town snow" and "town lights" both
            // become "town" and are halved. After that the whole name must match, so "castle hall"
            // and "jungle floor" keep their full size although "castle" and "jungle" are listed. A
            // new far piece needs its plain name in the list, and a variant with any other ending
            // needs either its own entry or another Replace here.
            var size = far.Contains(piece.Name.Replace(" snow", "").Replace(" lights", "")) ? .5f : 1;
            // For "mountains", 1920 by 640, this makes a surface of 960 by 320. The cast cuts off
            // fractions, so an odd width or height in a halved row would lose half a pixel at the
            // right or lower edge; the far pieces all have even sizes, such as 1800 by 350 for
            // "train", which gives 900 by 175.
            using var surface = SKSurface.Create(new SKImageInfo((int)(piece.Width * size), (int)(piece.Height * size)));
            // Lets the painters work in the coordinates of the full size whatever the surface
            // measures. At .5 a point at x = 1000 lands on pixel 500, and at 1 the call changes
            // nothing. Without it a far piece would show only its upper left quarter.
            surface.Canvas.Scale(size);
            // Takes the size from the row and not that of the surface, because the canvas scale
            // already does the halving. Passing the halved size would shrink the piece twice and
            // leave it in a corner of its picture.
            piece.Paint(surface.Canvas, piece.Width, piece.Height);
            // The file name carries no hint that a piece was halved, so code that shows a far
            // piece must set its size itself and not rely on the pixel size of the picture.
            Save(surface, Path.Combine(folder, piece.Name));
        });
    }

    /// <summary>
    /// Last step for both tables, called from several threads at once; it works only on its
    /// arguments, so it needs no lock as long as each call has its own surface and file name. The
    /// surface still belongs to the caller, who disposes of it. The file is expected without an
    /// ending.
    /// </summary>
    static void Save(SKSurface surface, string file)
    {
        // Captures the surface as it is at this moment, so all painting must be done before Save
        // is called; later strokes would not reach the file.
        using var image = surface.Snapshot();
        // WebP keeps the transparency that the pieces need in order to be laid over one another,
        // which a format such as JPEG would drop. The quality runs from 0 to 100, and 88 gives up
        // a little detail for smaller files. A lower number shrinks them further but shows first
        // in soft gradients and along fine edges.
        using var packed = image.Encode(SKEncodedImageFormat.Webp, 88);
        // The ending is appended and not swapped in, so a dot inside a name would survive. It must
        // stay in step with the format chosen above. An existing file is replaced, and ToArray
        // copies the bytes out of native memory before the packed data is disposed of.
        File.WriteAllBytes(file + ".webp", packed.ToArray());
    }
}
