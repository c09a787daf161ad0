/*
 * Paints the backdrops of a town, outdoors and in public rooms. Each scene works from back to
 * front, as what comes later covers what came before: the outdoor ones begin with Sky, the rooms
 * with Walls, and Circus with a single picture. Here picks one of several variants, and Has asks
 * whether a furnishing is wanted. Some scenes leave early when theirs isn't, so what must be seen
 * regardless belongs before that return. Goods, Clock, Table and Plinth are the parts that scenes
 * share or repeat.
 */
using SkiaSharp;

namespace Kestova.Engine;

// Streets and what is open to everybody.
sealed partial class Painter
{
    void Street()
    {
        Sky();
        Piece(Houses, 0, Horizon, 1920, Here(false, false, true, true));
        // Picture, goods and name are chosen as one, so that a bakery never gets the sign of a toy
        // shop.
        var (front, goods, name) = Here(("shop front", "🍎🍌🍇", "SHOP"), ("bakery", "🥖🥐🥨", "BAKERY"), ("toy shop", "🪀🎲🪁", "TOYS"), ("café", "☕🍰🧁", "CAFÉ"));
        ShopFront(front, 600, goods, name);
        Ground("road", "brick road", "rose road");
        Trees(Tree, (-560, Horizon - 6, 230), (236, Horizon - 6, 200));
        StreetLamp(-850);
    }

    void FutureCity()
    {
        Sky();
        Piece("future city", 0, Horizon, 1920);
        Ground("platform");
    }

    void Shop()
    {
        // The types are spelled out because the colours are written as strings; left to inference,
        // they would stay strings.
        var (wall, panels, lamps) = Here<(Color, Color, Color)>(("#FFC78C", "#FFF1DC", Color.Green), ("#84CDE0", "#F2FCFF", "#FF9A5C"), ("#F59E98", "#FFEBE4", "#FFD257"), ("#9BCB84", "#F8FFE8", "#F2758A"));
        Walls(wall, "#E3B98C", "stripes", panels);
        Window(0, 60, 560, 310);
        // Three cases: without shelves, two framed signs fill the wall; with shelves but no goods
        // named, two ready pictures stand there; otherwise Goods fills a shelf on either side.
        if (!Has(Furnishing.Shelf)) foreach (var x in new[] { -560, 560 }) Framed(x < 0 ? "🛍️" : "🧺", x, 130, 190, wall);
        else if (goods == "")
        {
            Stand("groceries", -700);
            Stand("toy shelf", 700);
        }
        else foreach (var x in new[] { -700, 700 }) Goods(x);
        Piece("awning", 0, 430, 1920);
        Lamp(-330, 300, lamps);
        Lamp(330, 300, lamps);
    }

    /// <summary>A shelf full of what is sold here: nothing lies beside its like.</summary>
    void Goods(float x)
    {
        // Signs are counted as text elements, since an emoji may take several chars. Each row
        // starts one sign further than a plain count would: with six goods the left shelf shows 0
        // 1 2 3, then 5 0 1 2, then 4 5 0 1. The right shelf starts two further. At least one sign
        // is needed, as the index is a remainder by their number. Boards and signs share the step
        // of 122 from row to row.
        Stand("empty shelf", x);
        // Whatever colour they have, they stand out.
        for (var i = 0; i < 3; i++) Box(x, Horizon + 20 + i * 122, 436, 80, "#FFF3DCA0", 4, "#FFE3B8A0");
        var all = new System.Globalization.StringInfo(goods);
        for (var i = 0; i < 12; i++) Pic(all.SubstringByTextElements((i + i / 4 + (x < 0 ? 0 : 2)) % all.LengthInTextElements, 1), x - 162 + i % 4 * 108, Horizon + 56 + i / 4 * 122, 106);
    }

    void Market()
    {
        Sky();
        Piece(Houses, 0, Horizon, 1920, Here(true, true, false, false));
        Ground("cobbles", "rose cobbles", "brick cobbles");
        // Without stalls the scene ends here, so houses and cobbles are all there is.
        if (!Has(Furnishing.Stall)) return;
        foreach (var (name, x) in new[] { ("fruit stall", -660), ("food stall", 660) })
        {
            Stand(name, x, Horizon + 10);
            if (Snows) Box(x, Horizon + 558, 576, 28, Color.White, 14, "#D8E6FA");
        }
    }

    void Bus()
    {
        Walls("#FFD465", "#9AA6BC", ground: "floor tiles");
        // Each landscape brings its own foot, below the window's lower edge at 40, so that the
        // fitting part of it shows behind the glass.
        var (land, foot) = Here(("town", -110f), ("countryside", -60), ("sea", -260), ("wood", -160));
        // The view comes before the bus, whose picture then lies over its edges.
        View(new(-960, 40, 960, 390), 0, () => Afar(land, 0, foot, 1920));
        Piece("bus", 0, Horizon, 1920);
        foreach (var x in new[] { -820, -560, 560, 820 }) Stand("bus seat", x);
        foreach (var x in new[] { -380, 380 }) Box(x, Horizon - 30, 18, 690, "#FFB05C", 9, Color.Orange);
    }

    void Station()
    {
        Sky();
        Piece(Houses, 0, Horizon + 30, 1920, true);
        Piece("tracks", 0, Horizon - 6, 1920);
        // At 1800 wide around -160 the train reaches from -1060 to 740: its left end runs out of
        // the picture, the right one is seen. The platform comes afterwards and so lies in front
        // of it.
        Piece(Here("train", "blue train", "green train"), -160, Horizon - 8, 1800);
        Ground("platform");
        Piece("station hall", 0, Horizon - 60, 1920);
        Box(0, 430, 12, 40, "#5F86B4", 4);
        // Clock is given the middle and works out the foot for Piece: 415 - 95 = 320. That holds
        // as long as the picture is as high as it is wide.
        Clock(0, 415, 190);
    }

    /// <summary>A clock that shows ten past ten, as in every shop window.</summary>
    void Clock(float x, float y, float size) => Piece("clock", x, y - size / 2, size);

    void Airport()
    {
        var (floor, land, foot) = Here<(Color, string, float)>(("#B9CDE6", "countryside", -60), ("#E9CFAE", "far mountains", -60), ("#B2D6CC", "sea", -340), ("#C9BFE4", "wood", -130));
        Walls("#E4EEF9", floor, ground: "floor tiles");
        View(new(-930, -140, 930, 400), 0, () =>
        {
            Afar(land, 0, foot, 1920);
            Land("#9CCB8C", 0);
            Box(0, -150, 1920, 110, "#A9B3C9", 0, "#8F9AB5");
            // Eight dashes, from -900 to 780, each 130 long with a gap of 110.
            for (var x = -900; x < 960; x += 240) Box(x, -96, 130, 9, Color.White);
            // Beside the host at the left, or it looks like a hat.
            Piece("control tower", -455, -10, 200);
            Stand("plane", 330, -104);
        });
        // Painted after the view, so that its bars stand before the plane and the tower.
        Piece("glass front", 0, Horizon, 1920);
        Box(0, 420, 520, 110, Color.Ink, 26);
        Pics("🛫🧳🛬", 0, 432, 80, 130);
        foreach (var x in new[] { -770, 770 }) Stand("waiting seats", x);
    }

    void SchoolYard()
    {
        Sky();
        Piece("countryside", 0, Horizon - 60, 1920);
        Piece(Here("school", "red school", "blue school"), 0, Horizon, 1260);
        // Clock and writing have fixed places on the front, so all the school pictures need their
        // free spots at the same height.
        Clock(0, Horizon + 412, 128);
        Write("SCHOOL", 0, Horizon + 260, 50, "#C96F50");
        Ground("yard");
        Trees(Tree, (-800, Horizon - 10, 420), (810, Horizon - 10, 380));
    }

    void Classroom()
    {
        var (wall, paper, panels) = Here<(Color, string?, Color)>(("#94D3A2", null, "#F6FFF0"), ("#B9AAF0", "stripes", "#FBF7FF"), ("#8CC0F0", null, "#EAF5FF"), ("#F7A58C", "stripes", "#FFEDE2"));
        Walls(wall, "#E0AE7B", paper, panels);
        Window(-760, 20, 300, 330);
        Sunbeam(-760, 20, 300);
        // Without the blackboard, flags, a map and drawings fill the wall that it would cover.
        if (Has(Furnishing.Blackboard)) Stand("blackboard", 40, -130);
        else
        {
            Flags();
            Framed("🗺️", -300, 140, 230, "#FFF3DC");
            Piece("drawings", 240, 150, 400);
        }
        Piece("drawings", 780, 120, 330);
        if (Has(Furnishing.Shelf)) Stand("school shelf", 795);
    }

    void Restaurant()
    {
        var (wall, panels, lamps) = Here<(Color, Color, Color)>(("#FFB68F", "#DB8474", Color.Red), ("#8CCDB0", "#5FA58C", "#FFC24A"), ("#EBA0A8", "#BC6E80", "#FFD98A"), ("#A9B4F0", "#7C84D0", "#FF9A5C"));
        Walls(wall, "#B97B5B", "paper twigs", panels);
        Window(0, 60, 560, 320);
        Framed("🍕", -480, 130, 190, panels);
        Framed("🍜", 480, 130, 190, panels);
        Lamp(-760, 320, lamps);
        Lamp(760, 320, lamps);
        // The tables come last, so leaving them out can end the scene here.
        if (!Has(Furnishing.Table)) return;
        Table(-760, "🥗🥤");
        Table(760, "🍝🥤");
    }

    void Table(float x, string dishes)
    {
        Stand("laid table", x);
        // The dishes follow the table, or it would cover them. Their height is fixed, so it has to
        // suit the table top in the picture.
        Pics(dishes, x, Horizon + 82, 112, 150);
    }

    void Hospital()
    {
        var (wall, floor, panels) = Here<(Color, Color, Color)>(("#8FD6CA", "#BFD9DF", "#F0FFFB"), ("#9CC8F5", "#C3D3EA", "#F0F7FF"), ("#FFC6A0", "#EBD3C0", "#FFF6EC"), ("#C3B2F0", "#D2C9E8", "#F8F3FF"));
        Walls(wall, floor, "stripes", panels, "floor tiles");
        Window(-60, 70, 460, 310);
        Sunbeam(-60, 70, 460);
        // Medicine, cabinet and cross share one column at -690. The first two can be left out
        // separately; the cross stays.
        if (Has(Furnishing.Shelf)) Stand("medicine", -690, 30);
        if (Has(Furnishing.Counter)) Stand("cabinet", -690);
        Stand("red cross", -690, 220);
        if (Has(Furnishing.Bed)) Stand("hospital bed", 650, Horizon - 10);
        Framed("❤️", 420, 150, 190, wall, Color.White);
    }

    void Museum()
    {
        var (wall, floor, land) = Here<(Color, Color, string)>(("#E2A08A", "#D4B594", "mountains"), ("#7FB0BE", "#C8B49C", "castle"), ("#93B583", "#D9BC96", "sea"), ("#A793CC", "#CDB3A4", "wood"));
        Walls(wall, floor, "paper twigs");
        // The gaps between the outer and inner pillars have their middle at 660, where the plinths
        // stand.
        foreach (var x in new[] { -900, -420, 420, 900 }) Stand("pillar", x);
        Box(0, 400, 1920, 40, "#FFF9F0", 0, "#E3CFB8");
        Box(0, 392, 1920, 10, "#D9C2B4", 0, "#D9C2B4");
        // The pride of the house.
        Box(8, 62, 480, 304, "#5A3A8A40", 10, "#5A3A8A40");
        // The frame is 28 wide all round: 480 - 2 * 28 = 424 for the painting, which begins at 72
        // + 28 = 100 and ends at 72 + 304 - 28 = 348. Change one of these numbers and the sky and
        // land below must follow.
        Box(0, 72, 480, 304, "#FFDD86", 10, "#D99A3C");
        Plain(new(-212, 100, 212, 348), "#7CC0F2", "#FFF0D0");
        Glow(110, 290, 110, "#FFF3B8");
        Afar(land, 0, 100, 424);
        Plinth(-660, "🗿");
        Plinth(660, "🏺");
    }

    void Plinth(float x, Sprite thing)
    {
        Glow(x, 100, 560, "#FFF6D8B0");
        Stand("plinth", x);
        Pic(thing, x, Horizon + 118, 270);
    }

    void Laboratory()
    {
        var (wall, floor, panels) = Here<(Color, Color, Color)>(("#9DB6F0", "#B9C7DE", "#EEF3FF"), ("#86CFC8", "#B5D3D4", "#ECFFFB"), ("#C0A6EA", "#CBC0E0", "#F8F2FF"), ("#F7C27C", "#E0CDB2", "#FFF6E4"));
        Walls(wall, floor, "wall tiles", panels, "floor tiles");
        Window(0, 130, 440, 270);
        if (Has(Furnishing.Shelf)) foreach (var x in new[] { -650, 650 }) Stand("vessels", x, 190, turned: x > 0);
        else foreach (var x in new[] { -470, 470 }) Framed(x < 0 ? "🚀" : "🪐", x, 150, 200, wall, Color.White);
        if (!Has(Furnishing.Counter)) return;
        Stand("chemistry", -650);
        Stand("machines", 650);
    }

    void Theatre()
    {
        Walls("#5A4A8C", "#D9A06E");
        // A cloth with stars, or painted scenery as large as the stage.
        var (set, sky, low) = Here<(string, Color, Color)>(("backcloth", "#5A4A8C", "#5A4A8C"), ("wood", "#5D8FD6", "#FFD9A8"), ("castle", "#8E6CC8", "#FFB9B0"), ("town", "#4A5BB0", "#F2A08E"));
        Plain(new(-960, Horizon, 960, 540), sky, low);
        // The backcloth fills the whole width. Other sets end at 750 on either side, behind the
        // velvet, whose middle is at 770, so the curtains have to come later.
        Piece(set, 0, Horizon - 12, set == "backcloth" ? 1920 : 1500);
        Glow(0, 40, 1300, "#FFE9D040");
        foreach (var side in new[] { -1, 1 }) Stand("velvet", side * 770, Horizon - 20, turned: side > 0);
        Stand("pelmet", 0, 316);
    }

    void Circus()
    {
        // Set before the picture is painted, because Show tints by it. Night is asked first and so
        // wins over evening.
        light = IsNight ? "#6B66B4" : IsEvening ? "#D8A8BC" : Color.White;
        Piece("circus", 0, -540, 1920);
        if (!IsNight && !IsEvening) return;
        // The show has begun: lamps under the roof shine into the ring.
        foreach (var side in new[] { -1, 1 })
        {
            // A beam starts 60 wide at 600, above the upper edge, so its lamp isn't seen, and
            // widens to 660 at -400. The curve bulges down to -460, like the near rim of a round
            // spot. The shine fades on the way from 130 to 20.
            using var beam = SKPath.ParseSvgPathData($"M {side * 860} 600 L {side * 800} 600 L {side * -330} -400 Q 0 -520 {side * 330} -400 Z");
            using var shine = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(side * 830, 600), new(0, -400), [new Color(255, 243, 200, 130), new Color(255, 243, 200, 20)], SKShaderTileMode.Clamp) };
            canvas.DrawPath(beam, shine);
        }
        Glow(0, -380, 1300, "#FFF3C86A");
    }

    void Library()
    {
        var (wall, paper, lamps, rug) = Here<(Color, string, Color, Color)>(("#FFC98C", "paper twigs", Color.Green, "#F7A98E"), ("#86BFA0", "stripes", "#FFC24A", "#FFD27A"), ("#D98C94", "paper twigs", "#FFD98A", "#A8D0F0"), ("#86A8DC", "paper stars", "#FF9A7C", "#C9E08A"));
        Walls(wall, "#C58E66", paper, wall.Darker(.2f));
        Window(0, 70, 420, 320);
        Sunbeam(0, 70, 420);
        // The right bookcase is turned to mirror the left one. Without shelves, two framed
        // pictures hang further in.
        if (Has(Furnishing.Shelf)) foreach (var x in new[] { -680, 680 }) Stand("bookcase", x, turned: x > 0);
        else foreach (var x in new[] { -540, 540 }) Framed(x < 0 ? "globe" : "feather-pen", x, 140, 210);
        Lamp(-300, 330, lamps);
        Lamp(300, 330, lamps);
        Rug(0, 1150, rug);
    }

    void Playground()
    {
        Sky();
        // One variant of the three has houses behind plain grass, the others a meadow.
        if (Here(false, true, false))
        {
            Piece(Houses, 0, Horizon - 4, 1920);
            Land(Color.Grass, lawn: Tended);
        }
        else Meadow(Tended);
        Trees(Tree, (-880, Horizon, 330), (900, Horizon, 300));
        Piece("sandpit", 0, Horizon - 140, 1120);
        // Swing stands for the slide as well: both go together.
        if (!Has(Furnishing.Swing)) return;
        Stand("swing", -600, Horizon - 20);
        Stand("slide", 650, Horizon - 20);
    }

    void Park()
    {
        Sky();
        Meadow(Here("lawn", "lawn with a path at the left", "mown lawn"));
        Trees(Tree, (-860, Horizon, 420), (-600, Horizon + 10, 260), (870, Horizon, 380));
        if (Has(Furnishing.Pond)) Piece("pond", 470, Horizon - 76, 660);
        Stand("bench", -560, Horizon - 36);
        StreetLamp(-240, Horizon - 30);
        Flowers((640, -330), (760, -300), (870, -320));
    }

    void Zoo()
    {
        Sky();
        Meadow(Tended);
        Trees(Here("palm", "birch", "linden"), (-880, Horizon + 20, 420), (890, Horizon + 20, 380));
        // Each half is 962 wide around 480, so it reaches from -1 to 961: the two overlap by 2 in
        // the middle and leave no gap at the edges.
        foreach (var x in new[] { -480, 480 }) Piece("fence", x, Horizon - 50, 962);
        Stand("zoo sign", 0, Horizon - 36);
        // Written after the sign, or the sign would cover it.
        Write("ZOO", 0, Horizon + 18, 72, "#8A4F2E");
    }
}
