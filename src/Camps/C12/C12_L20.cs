/*
 * Builds the pages of one lesson about a treasure voyage and draws the pictures that stand on
 * them. Paint runs when the module is loaded and hands each drawing to Sprite.Paint under a string
 * key; the constants hold those keys, and the scenes ask for the pictures by the same strings.
 * Small helpers such as InStripes, Deck and Wheel turn a few numbers into nodes. V1 and V5 to V9
 * combine such nodes into whole pages and pass them, with sentences and right answers, to the
 * exercises. V5 and V8 then enlarge their cards through WithLargeThings before they return.
 */
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>Six hundred years ago big ships sail to Africa. They come back with a giraffe, who eats hats, sails and the emperor's flowers.</summary>
public sealed partial class C12_L20 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The ship with the giraffe", "⛵");

    /// <summary>
    /// Nine entries, as many as Hosts has, so keep the two lists equally long. The fifth, seventh
    /// and eighth are the same places that V5, V7 and V8 pass on themselves; if one changes, look
    /// at the other too.
    /// </summary>
    public override Place[] Places =>
    [
        Place.ShipDeck,
        Place.ShipDeck,
        Place.Beach,
        Place.ShipDeck,
        Place.Beach,
        Place.Market,
        Place.Room,
        Place.Beach,
        Place.Sea,
    ];

    public override string[] Hosts => ["owl", "jun", "owl", "mouse", "mei", "fox", "jun", "mei", "bear"];

    /// <summary>
    /// Paint draws nothing under this key, nor under CaptainsCap. To rename either one here alone
    /// would lose the picture, while a constant that Paint uses can change its text and take the
    /// drawing with it.
    /// </summary>
    const string Spices = "spices";

    /// <summary>
    /// The word on the left is the one the exercises use: all seven come back in square brackets in
    /// both V7 and V9. The right side is a sprite key, which may differ from the word, as with
    /// "deck" and BrightDeck.
    /// </summary>
    public override Word[] Words =>
    [
        new("sailor", Sailor),
        new("crew", Crew),
        new("voyage", Voyage),
        new("deck", BrightDeck),
        new("spices", Spices),
        new("trade", Trade),
        new("emperor", Emperor),
    ];

    /// <summary>
    /// A phrase is either text with a picture or text alone, so both forms may stand in one list.
    /// </summary>
    public override Phrase[] Phrases => [("Six hundred years ago big ships sailed from China to Africa.", Fleet), ("They came back with a giraffe.", "🦒"), "What did they trade?"];

    /// <summary>
    /// The second picture is the key "deck" written out, which isn't the same picture key as
    /// BrightDeck in Words.
    /// </summary>
    public override Phrase[] Tale => ["The crew gets a tall present for the emperor.", ("Nobody knows what giraffes eat, or where to put the neck.", "deck")];

    /// <summary>
    /// These are sprite keys and not texts to be read. They have to be constants, since PlaceOf
    /// matches Cooks, Lookout, Steers, Hatch and Hook as patterns. Some are also stems for longer
    /// keys: ClayHouse and Fleet get a number, Hatch gets "empty", Hook gets "bare", and Robe and
    /// Gown get "front of" before them. Whoever changes such a stem must let Paint and the users
    /// build the longer key in the same way.
    /// </summary>
    const string Sailor = "jun in stripes", Crew = "five striped friends", Voyage = "dotted line over the sea", BrightDeck = "ship with a bright floor", Trade = "bowl for a sack", Emperor = "owl on a throne",
        Silk = "silk", Straw = "straw", Lookout = "lookout", MouseInStripes = "mouse in stripes", Captain = "captain", Cook = "cook",
        Steers = "captain at the wheel", Cooks = "cook at the pot", OpenSack = "open sack of spices", Begins = "China with its palace", TurnsRound = "Africa with its giraffe",
        Hatch = "giraffe in a hatch", Planked = "piece of a deck", Hook = "scarf on a hook",
        Fleet = "treasure ship", Hull = "hull of the treasure ship",
        Crown = "emperor's crown", CaptainsCap = "pilot's cap", Stripes = "sailor's stripes", Robe = "long yellow robe", Gown = "long silk dress", ClayHouse = "clay house", HalfLemon = "half a lemon",
        Barrel = "wooden barrel", WaterBarrel = "barrel of water", EmptySack = "empty open sack", Passenger = "tallest passenger", Twig = "small twig", ShortScarf = "folded scarf", Rice = "bowl of rice", Beans = "heap of beans", Lemons = "heap of lemons", Bowls = "pile of bowls",
        RedSail = "red sail on its mast", Bitten = "red sail with a bite", Palace = "red palace", China = "China on the map", Africa = "Africa on the map";

    /// <summary>
    /// Makes a sailor out of any friend: the red shirt is the ground, and the Stripes picture lies
    /// on its front. Sailors in the scenes go through here, so a change of colour reaches the
    /// story, the cards and the exercises together.
    /// </summary>
    static Node InStripes(string who, float x, Pose pose = Pose.Stand, float size = 1, float y = Kit.Ground, Sprite? holds = null) =>
        Friend(who, x, pose, size, y, holds).Dressed(shirt: "#EF4B5F", trousers: "#2F5FA8", front: Stripes).Wears(Clothes.TShirt);

    /// <summary>
    /// Serves both the Captain card and the Steers picture, so the bear looks the same while he's
    /// carried and when he stands at the wheel in V5.
    /// </summary>
    static Node Skipper(float x, Pose pose, float size, float y) => Friend("bear", x, pose, size, y).Dressed(shirt: "#2F5FA8", trousers: "#F4F8FF")
        // So high that his eyes are free.
        .Behind(Pic(CaptainsCap, 0, 0, 0), -.39f, .95f);

    /// <summary>
    /// The owl with the crown already on, in the robe. Where the crown has to fly off or lie on the
    /// ground, take BareHeaded and add the crown as a picture of its own, or there would be two of
    /// them.
    /// </summary>
    internal static Node King(float x,
        Pose pose = Pose.Stand, float size = 1.2f,
        float y = Kit.Ground) => InSilk(Friend("owl", x, pose, size, y, wears: Crown), Robe);

    /// <summary>
    /// The same owl and robe as King, without the crown. The default feet are at -400 here and at
    /// Kit.Ground in King, so give y when one takes the place of the other in a scene.
    /// </summary>
    static Node BareHeaded(float x, Pose pose, float size, float y = -400) => InSilk(Friend("owl", x, pose, size, y), Robe);

    /// <summary>Such clothes reach down to the shoes.</summary>
    static Node InSilk(Node who, string clothes)
    {
        // Whatever isn't Robe gets the colour of the gown. In practice Robe and Gown are the two
        // values that fit, because the next line also needs a painted picture called "front of"
        // plus the name.
        Color cloth = clothes == Robe ? "#FFC93C" : "#F2487F";
        // Shirt and trousers take the colour of the cloth, so nothing of another colour looks out
        // beside it. The long cloth is then placed by the height of the figure: at a height of 400
        // it's 216 large and its middle lies 138 below the figure's own origin. The node that came
        // in is changed and returned; no copy is made.
        who.Dressed(shirt: cloth, trousers: cloth, front: $"front of {clothes}").Add(Pic(clothes, 0, who.Height * -.345f, who.Height * .54f));
        return who;
    }

    /// <summary>
    /// The number of the deepest ship. Paint draws one picture for each count from 0 to Leaks,
    /// which makes eleven, and V8 shows the last one on the sign for a lost game.
    /// </summary>
    const int Leaks = 10;

    /// <summary>
    /// Draws the part of the ship that lies in front of the people. It's painted alone as Hull and
    /// also at the end of PaintShip, in the same canvas units, so a Hull laid over a Fleet of equal
    /// place and size covers it exactly. Sailing and ThreeShips put the people or the load between
    /// the two.
    /// </summary>
    static void PaintHull(SKCanvas canvas)
    {
        Drawn.Fill(canvas, "M 40 640 L 190 720 H 820 L 990 600 Q 960 820 860 900 Q 512 950 180 900 Q 70 820 40 640 Z", "#C98E5C", "#8A5630");
        Drawn.Line(canvas, "M 110 770 Q 512 830 930 750", "#FFD27A", 18);
        PaintFoam(canvas);
    }

    /// <summary>
    /// The order makes the depth: masts, then sails, then the hull. The masts end at 760, below the
    /// rim at 720, so the hull has to come later to hide their feet.
    /// </summary>
    static void PaintShip(SKCanvas canvas)
    {
        Drawn.Line(canvas, "M 250 760 V 200 M 530 760 V 50 M 790 760 V 240", "#7A4E2C", 22);
        // Each sail is given by its mast, its upper edge and its width, and x must match a mast in
        // the line above. The middle one, (530, 80, 300), reaches from 380 to 680 and from about
        // 80 down to 660.
        foreach (var (x, top, wide) in new[] { (250, 230, 210), (530, 80, 300), (790, 270, 200) })
        {
            // Both sides of a sail bend to the right, by 40 and 30, as if the wind came from the
            // left. The left upper corner hangs 60 lower than the right one: for the middle sail
            // these are 380, 140 and 680, 80. All values stay whole numbers, so the path text
            // needs no care for decimal signs.
            Drawn.Fill(canvas, $"M {x - wide / 2} {top + 60} Q {x} {top - 30} {x + wide / 2} {top} Q {x + wide / 2 + 40} {(top + 660) / 2} {x + wide / 2} 660 H {x - wide / 2} Q {x - wide / 2 + 30} {(top + 660) / 2} {x - wide / 2} {top + 60} Z", "#F2605B", "#BE2F3C");
            // The seams start 110 below the upper edge and follow every 95 as long as they're
            // above 640. The middle sail gets five, at 190, 285, 380, 475 and 570; the other two
            // get four and three.
            for (var y = top + 110; y < 640; y += 95) Drawn.Line(canvas, $"M {x - wide / 2 + 16} {y} L {x + wide / 2 + 16} {y - 16}", "#FFD27A", 10);
        }
        PaintHull(canvas);
    }

    /// <summary>
    /// The foam is apart from the hull because the sinking ships need it twice: once moving with
    /// the ship, and once more at its usual height over everything.
    /// </summary>
    static void PaintFoam(SKCanvas canvas) =>
        Drawn.Fill(canvas, "M 60 900 Q 150 840 240 890 Q 340 840 430 895 Q 530 845 620 895 Q 720 840 800 890 Q 900 845 980 905 Q 900 960 512 960 Q 130 960 60 900 Z", "#FFFFFF", "#A9DEFF");

    /// <summary>Whoever is on board stands behind the rim.</summary>
    static Node Sailing(float x, float y, float size, Color light, params IEnumerable<IPiece?> aboard) =>
        AsOne(Pic(Fleet, x, y, size).Floating().Lit(light), AsOne(aboard), Pic(Hull, x, y, size).Floating().Lit(light));

    /// <summary>
    /// A module initializer runs once, before other code of this module is used, so the names are
    /// known when the first scene asks for them. It has to stay static, without parameters or
    /// result, and at least internal. Two kinds of drawing are handed over. Those made of pieces
    /// have their origin in the middle and y going up; those on a canvas start at the upper left
    /// and have y going down. Numbers can't be carried from one kind to the other unchanged.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Pictures made of pieces reach about 300 from the middle to each side. That's why feet
        // stand at -290 in them, and not at the default ground of a full page.
        Sprite.Paint(Sailor, () => [InStripes("jun", 0, Pose.Pull, 1.1f, -290), Pic("🪢", -190, 40, 210)]);
        // Five friends stand 115 apart, from -230 to 230. Those with an even number cheer at -215
        // and the two between them wave at -290, so the row goes up and down and arms don't all
        // meet at one height.
        Sprite.Paint(Crew, 512, () => Group("", 0, 0, 600, 600,
            new[] { "bear", "fox", "mei", "panda", "mouse" }.Select((who, i) => InStripes(who,
                -230 + i * 115, i % 2 == 0 ? Pose.Cheer : Pose.Wave, .62f, i % 2 == 0 ? -215 : -290))));
        // They sit on top of a head, and leave the eyes free.
        Sprite.Paint(Crown, () => [Pic("👑", 0, 120, 400)]);
        // The stripes are drawn in the units of a figure's body and then brought onto the canvas.
        // They have to fit the shirt in InStripes, so the outline below isn't free to choose.
        Sprite.Paint(Stripes, 768, canvas =>
        {
            // The scale comes first, so the shift after it counts in body units. A point x, y
            // lands at 3.2 times x + 120 and 3.2 times y + 315: the shoulder line at -296 comes to
            // about 61 and the lower edge at -102 to about 682, both inside the 768 of the canvas.
            // In the other order the shirt would lie far outside.
            canvas.Scale(3.2f);
            canvas.Translate(120, 315);
            using var body = SKPath.ParseSvgPathData("M -52 -296 C -80 -276 -93 -236 -101 -192 C -112 -132 -72 -102 0 -102 C 72 -102 112 -132 101 -192 C 93 -236 80 -276 52 -296 Z");
            // The clip has to be set before the bands are drawn, since they run from -130 to 130
            // and the body is at most 112 wide to each side.
            canvas.ClipPath(body, antialias: true);
            // Six bands, from -276 to -96 in steps of 36. Each hangs a little lower in the middle,
            // as cloth does round a belly.
            for (var y = -276; y < -90; y += 36) Drawn.Line(canvas, $"M -130 {y - 6} Q 0 {y + 14} 130 {y - 6}", "#FFFFFF", 18);
        });
        // Robe and gown share one cut and differ in their three colours. Each turn of the loop has
        // its own variables, so the painters can keep them even if they're called after the loop
        // has ended.
        foreach (var (clothes, light, dark, trim) in new[] { (Robe, "#F8C136", "#E3A01F", "#E5484D"), (Gown, "#F2487F", "#D02E62", "#FFD34F") })
        {
            Sprite.Paint(clothes, 512, canvas =>
            {
                // The cloth lies under the hem, the collar and the folds; painted later, it would
                // cover them.
                Drawn.Fill(canvas, "M 130 40 Q 256 80 382 40 Q 440 250 470 440 Q 256 500 42 440 Q 72 250 130 40 Z", light, dark);
                Drawn.Line(canvas, "M 48 425 Q 256 482 464 425", trim, 34);
                Drawn.Line(canvas, "M 134 62 Q 256 104 378 62", trim, 46);
                Drawn.Line(canvas, "M 200 130 Q 190 280 170 400 M 312 130 Q 322 280 342 400", dark, 8);
            });
            // The second picture for the same clothes, which InSilk asks for under this very name.
            // Two bands run down from the shoulders and cross at about 385, 352, so that a wrapped
            // collar shows on the chest.
            Sprite.Paint($"front of {clothes}", 768, canvas => Drawn.Line(canvas, "M 250 90 L 420 420 M 520 90 L 350 420", trim, 44));
        }
        // Three houses, with the numbers 0 to 2 at the end of their names. Houses counts its three
        // places in the same way, so a fourth place there would need a fourth set of colours here.
        foreach (var (i, (light, dark, cloth)) in new[] { ("#FFE6C0", "#F0C48E", "#E5484D"), ("#FFEBCD", "#F2CC9B", "#2FA8A0"), ("#FFDFC6", "#EFBC98", "#7D55E0") }.Index()) Sprite.Paint($"{ClayHouse} {i}", 768, canvas =>
        {
            Drawn.Fill(canvas, "M 70 740 V 190 Q 70 150 110 150 H 140 V 110 H 220 V 150 H 300 V 110 H 380 V 150 H 460 V 110 H 540 V 150 H 620 V 110 H 690 V 740 Z", light, dark);
            foreach (var x in new[] { 190, 384, 578 }) Drawn.Fill(canvas, $"M {x - 34} 330 V 260 Q {x} 205 {x + 34} 260 V 330 Z", "#7A4A35", "#4F2D22");
            Drawn.Fill(canvas, "M 300 740 V 570 Q 384 480 468 570 V 740 Z", "#7A4A35", "#4F2D22");
            // Six strips of cloth over the door, coloured and pale in turn. They're a little wider
            // below than above: the upper edge runs from 96 to 672 and the lower one from 84 to
            // 704, so the awning seems to come forward.
            for (var x = 0; x < 6; x++) Drawn.Fill(canvas, $"M {96 + x * 96} 390 H {192 + x * 96} L {204 + x * 104 - 20} 500 Q {140 + x * 102} 540 {84 + x * 102} 500 Z", x % 2 == 0 ? cloth : "#FFF6E4", x % 2 == 0 ? cloth : "#F0DFC0");
        });
        // From outside to inside: the yellow peel, the white skin, then eight pieces of fruit.
        Sprite.Paint(HalfLemon, 512, canvas =>
        {
            Drawn.Fill(canvas, "M 30 256 A 226 226 0 1 0 482 256 A 226 226 0 1 0 30 256 Z", "#FFD82E", "#F0B400");
            Drawn.Fill(canvas, "M 66 256 A 190 190 0 1 0 446 256 A 190 190 0 1 0 66 256 Z", "#FFFDE8", "#FFF6C4");
            for (var i = 0; i < 8; i++)
            {
                // Each piece is turned from the upright position about the middle, 45 degrees
                // further than the last. Without saving and restoring, the turns would add up, and
                // the fourth piece would stand at 270 degrees and not at 135.
                canvas.Save();
                canvas.RotateDegrees(i * 45, 256, 256);
                Drawn.Fill(canvas, "M 256 232 L 204 112 Q 256 74 308 112 Z", "#FFE95C", "#FFD530");
                canvas.Restore();
            }
        });
        // Small things lie low in their frame, with their middle at -90 and a size of 390. Beside
        // the giraffe on the next line, who has 715, they look as small on the cards of V5 as they
        // should.
        foreach (var (name, thing) in new[] { (Twig, "🌿"), (ShortScarf, "🧣") }) Sprite.Paint(name, () => [Pic(thing, 0, -90, 390)]);
        Sprite.Paint(Passenger, () => [Pic("🦒", 0, 10, 715)]);
        // Ten beans in rows of one, two, three and four. The list goes from the top down, so each
        // row lies in front of the one above it.
        Sprite.Paint(Beans, () => [.. new[] { (0, 60), (-75, -15), (75, -15), (-150, -95), (0, -95), (150, -95), (-200, -180), (-70, -180), (70, -180), (200, -180) }.Select(at => Pic("🫘", at.Item1, at.Item2, 240))]);
        // As with the beans, the upper lemon comes first and the two lower ones cover its foot.
        Sprite.Paint(Lemons, () => [Pic("🍋", 0, 20, 310), Pic("🍋", -115, -130, 310), Pic("🍋", 115, -130, 310)]);
        Sprite.Paint(Rice, () => [Pic("🍚", 0, -90, 400)]);
        // This pile grows the other way, from -150 up over -20 to 110, so each bowl is drawn after
        // the one it stands in.
        Sprite.Paint(Bowls, () => [.. Enumerable.Range(0, 3).Select(i => Pic("porcelain-bowl", 0, -150 + i * 130, 400))]);
        // Both barrels are the same drawing, and what one sees inside is the one difference. V5
        // can use the wooden one as an empty place and the other as a load of water.
        foreach (var (name, inside) in new[] { (Barrel, "#4F2D22"), (WaterBarrel, "#7CCBF5") }) Sprite.Paint(name, 768, canvas =>
        {
            Drawn.Fill(canvas, "M 180 60 Q 384 20 588 60 Q 690 384 588 710 Q 384 750 180 710 Q 78 384 180 60 Z", "#D59A62", "#8A5630");
            // The lines between the boards bend away from the middle, and more so the further out
            // they are. At 250 the bend is half of 250 - 385, cut to -67, so the curve is pulled
            // to 183; at 520 it's pulled to 587.
            foreach (var x in new[] { 250, 340, 430, 520 }) Drawn.Line(canvas, $"M {x} 70 Q {x + (x - 385) / 2} 384 {x} 715", "#7A4E2C", 7);
            foreach (var (y, side) in new[] { (190, 142), (570, 142) }) Drawn.Line(canvas, $"M {side} {y} Q 384 {y + 40} {768 - side} {y}", "#59606E", 40);
            // The opening comes last, since it has to cover the upper ends of the boards.
            Drawn.Fill(canvas, "M 190 66 Q 384 -10 578 66 Q 384 150 190 66 Z", inside, inside);
        });
        // China and Africa are outlines without water, so the small chart, the great route and the
        // long map on deck can each lay them over a ground of their own.
        Sprite.Paint(China, 512, canvas => Drawn.Fill(canvas,
            "M 30 200 Q 80 180 100 150 Q 130 100 175 130 Q 230 190 300 170 Q 340 150 350 110 Q 360 50 415 70 Q 475 100 485 140 Q 440 160 430 200 Q 395 220 385 250 Q 425 270 405 300 Q 440 340 425 380 Q 380 430 330 430 Q 300 440 270 410 Q 200 390 190 350 Q 120 350 90 300 Q 40 260 30 200 Z", "#A6E07C", "#5DB150"));
        Sprite.Paint(Africa, 512, canvas => Drawn.Fill(canvas,
            "M 165 55 L 290 45 Q 330 75 385 85 L 410 170 Q 430 225 490 225 Q 470 290 400 345 L 395 400 Q 360 450 335 480 Q 290 505 268 462 L 238 372 Q 250 310 215 270 L 130 262 Q 50 230 48 170 Q 80 95 165 55 Z", "#FFD97A", "#E9A63C"));
        // The chart is enlarged and a ship laid on top. Fleet is painted further down; pictures
        // here refer to one another by name and not by their order in this method.
        Sprite.Paint(Voyage, () => [Chart(0, 0).Sized(1.32f), Pic(Fleet, 40, 45, 130)]);
        // Red sails, as on the great ships of those days.
        Sprite.Paint(Fleet, 1024, PaintShip);
        // It must keep the canvas size of Fleet, 1024, or the hull would no longer fall on the
        // ship's own hull when both are shown at one size.
        Sprite.Paint(Hull, 1024, PaintHull);
        // With each mistake the harbour's own ship lies deeper in the water.
        foreach (var hits in Enumerable.Range(0, Leaks + 1)) Sprite.Paint($"{Fleet} {hits}", 1024, canvas =>
        {
            // The clip, the shift and the turn belong to the ship alone, so the state is kept here
            // and given back before the foam is drawn.
            canvas.Save();
            // Set before the shift, so the edge stays at 910 however deep the ship goes. What
            // sinks past it is cut off and can't come out again under the foam.
            canvas.ClipRect(new(0, 0, 1024, 910));
            // Each mistake takes the ship 42 down. With 10 it lies 420 lower, and with 0 it stays
            // where it is.
            canvas.Translate(0, hits * 42);
            // Two degrees against the clock for each mistake, so 20 for the last. Since the shift
            // came before, the point it turns about sinks with the ship.
            canvas.RotateDegrees(hits * -2, 512, 700);
            PaintShip(canvas);
            canvas.Restore();
            // Drawn after the state is restored, so the water keeps its height and its level while
            // the ship goes down behind it.
            PaintFoam(canvas);
        });
        // The whole sail and the bitten one have the same mast, frame and edges. So V1 can let one
        // leave and the other appear at one place, and nothing seems to change but the bite.
        foreach (var isBitten in new[] { false, true }) Sprite.Paint(isBitten ? Bitten : RedSail, 768, canvas =>
        {
            Drawn.Line(canvas, "M 390 760 V 10", "#8A5630", 34);
            Drawn.Fill(canvas, isBitten ? "M 40 90 Q 390 -10 740 40 Q 770 160 760 250 Q 690 210 650 270 Q 560 250 560 350 Q 480 400 560 470 Q 570 560 660 530 Q 700 590 750 540 L 730 640 H 60 Q 100 360 40 90 Z" : "M 40 90 Q 390 -10 740 40 Q 800 340 730 640 H 60 Q 100 360 40 90 Z", "#F2605B", "#BE2F3C");
            // Five seams, at 150, 260, 370, 480 and 590. On the bitten sail the three between 200
            // and 560 end at 540 instead of 740; otherwise they would hang in the air across the
            // bite.
            for (var y = 150; y < 620; y += 110) Drawn.Line(canvas, $"M 66 {y + 14} L {(isBitten && y is > 200 and < 560 ? 540 : 740)} {y - 16}", "#FFD27A", 14);
        });
        // Red walls under curved golden roofs.
        Sprite.Paint(Palace, 1024, canvas =>
        {
            // The palace is built from the ground up: steps, two floors of wall, columns, door and
            // windows.
            Drawn.Fill(canvas, "M 40 900 H 984 V 1010 H 40 Z", "#F4F1EA", "#CFC6B8");
            Drawn.Fill(canvas, "M 110 620 H 914 V 905 H 110 Z", "#E5514B", "#A92F38");
            Drawn.Fill(canvas, "M 250 360 H 774 V 500 H 250 Z", "#E5514B", "#B43640");
            foreach (var x in new[] { 150, 290, 700, 840 }) Drawn.Fill(canvas, $"M {x} 630 H {x + 34} V 905 H {x} Z", "#FFD27A", "#D9902B");
            Drawn.Fill(canvas, "M 410 690 Q 512 620 614 690 V 905 H 410 Z", "#6B2430", "#3F1620");
            foreach (var x in new[] { 320, 450, 580 }) Drawn.Fill(canvas, $"M {x} 400 H {x + 110} V 470 H {x} Z", "#FFE9A8", "#FFC75A");
            // The roofs follow after all walls, because they cover joints. This one hides the foot
            // of the upper floor and the tops of columns and door; the next one hides the top of
            // the upper floor.
            Drawn.Fill(canvas, "M 10 640 Q 130 620 230 480 H 794 Q 894 620 1014 640 Q 980 690 900 680 H 124 Q 44 690 10 640 Z", "#FFD34F", "#DE8F1E");
            Drawn.Fill(canvas, "M 150 390 Q 260 370 350 200 H 674 Q 764 370 874 390 Q 840 430 770 420 H 254 Q 184 430 150 390 Z", "#FFD34F", "#DE8F1E");
            Drawn.Line(canvas, "M 340 200 H 684", "#C97A1A", 26);
        });
        // A yellow board and a spark are laid over an ordinary ship, so that one sees which part
        // of it the word means.
        Sprite.Paint(BrightDeck, () =>
        [
            Pic(Fleet, 0, 30, 570),
            Box(0, -125, 470, 46, 20, "#FFE27A").Edged(8, "#F2A93B"),
            Pic("✨", 190, -60, 120),
        ]);
        // The boards are 500 wide at the back and 590 at the front, which makes the floor come
        // towards us. The text of a Cut counts y downwards as in SVG, while the place given by At
        // counts upwards.
        Sprite.Paint(Planked, () =>
        [
            AsOne(SideBySide(6, 100).Select(x => Box(x, 0, 26, 210, 12, Color.White, "#D5DDEA"))), Box(0, 105, 590, 34, 14, "#E0AC72", "#B97B4B"),
            Cut("M -250 -80 H 250 L 295 90 H -295 Z", 14, "#E0AC72", "#C08450").At(0, -170), AsOne(new[] { -125, -170, -218 }.Select(y => Box(0, y, 540, 8, 4, "#8A5A38"))),
        ]);
        // The upper arrow goes from the bowl to the sack and the lower one, turned by half a
        // circle, goes back. Trading needs both directions; with one arrow it would be a gift.
        Sprite.Paint(Trade, () =>
        [
            Pic("porcelain-bowl", -150, 0, 300).Floating(),
            Pic("sack", 150, 0, 310).Floating(),
            Arrow().Sized(1.7f).At(0, 200),
            Arrow().Sized(1.7f).Turned(180).At(0, -200),
        ]);
        Sprite.Paint(Emperor, () => [Pic("throne", 0, 0, 590), King(0, Pose.Sit, .82f, -210)]);
        Sprite.Paint(Silk, () => [Pic("cloth-rolls", 0, 0, 560)]);
        Sprite.Paint(Straw, 768, canvas =>
        {
            // Loose stalks, the nearest last.
            for (var i = 0; i < 420; i++)
            {
                // The places look like chance but are worked out from i, so the heap is the same
                // each time it's painted. The height goes from 330 to about 686. The tilt goes
                // from -.5 to .49, which the next lines turn into at most 1.3 radians to either
                // side.
                var (y, tilt) = (330 + i * .85f, i * 67 % 100 / 100f - .5f);
                // The heap is narrow above and wide below: stalks lie up to 70 from the middle at
                // the top and up to about 348 at the bottom. For i = 1 the height is 330.85, the
                // part is (31 - 50) / 50 = -.38, and x comes to about 357.
                var x = 384 + (i * 131 % 100 - 50) / 50f * (70 + (y - 330) * .78f);
                // Half a stalk, so each one is 150 long whatever its tilt.
                var (wide, high) = (75 * MathF.Cos(tilt * 2.6f), 75 * MathF.Sin(tilt * 2.6f));
                // These numbers have decimals, unlike those in the other paths. In a culture that
                // writes a decimal comma, plain interpolation would put commas into them and the
                // path would be read wrongly, so the text is made in the invariant culture.
                Drawn.Line(canvas, FormattableString.Invariant($"M {x - wide} {y - high} L {x + wide} {y + high}"), (i % 3) switch { 0 => "#FFE78F", 1 => "#F3BE4A", _ => "#C98A2B" }, 11);
            }
        });
        Sprite.Paint(Captain, () => [Skipper(0, Pose.Point, 1.05f, -290)]);
        Sprite.Paint(Cook, () => [Friend("panda", 0, Pose.Wave, 1.05f, -290)]);
        Sprite.Paint(MouseInStripes, () => [InStripes("mouse", 0, Pose.Wave, 1.6f, -280)]);
        // The two ovals are paws. They come after the wheel, so that they lie on its rim and the
        // bear seems to hold it. The wheel gets -290 as its ground, as the bear does.
        Sprite.Paint(Steers, () => [Skipper(0, Pose.Hold, 1.05f, -290), Wheel(0, -90, 330, -290), AsOne(new[] { -118, 118 }.Select(x => Oval(x, -70, 62, 56, "#B5764F", "#8F5535")))]);
        Sprite.Paint(Cooks, () => [Friend("panda", -90, Pose.Cook, .9f, -290, wears: "cooks-hat")]);
        Sprite.Paint(Begins, () => [Pic(China, 0, 0, 590), Pic(Palace, 10, 10, 330)]);
        Sprite.Paint(TurnsRound, () => [Pic(Africa, 0, 0, 590), Pic("🦒", 0, 60, 400)]);
        // One drawing for both sacks, so that the rice of V5 goes into a sack of the same shape as
        // the one full of spices.
        foreach (var isFull in new[] { false, true }) Sprite.Paint(isFull ? OpenSack : EmptySack, 768, canvas =>
        {
            canvas.Save();
            // Everything above 340 is cut off the ordinary sack, knot and all, and the dark oval
            // at 345 then closes the cut as an opening. Move one of the two heights and a gap or
            // an edge shows.
            canvas.ClipRect(new(0, 340, 768, 768));
            ((Sprite)"sack").Paint(canvas, new(0, 0, 768, 768));
            canvas.Restore();
            Drawn.Fill(canvas, "M 170 345 Q 384 270 598 345 Q 384 430 170 345 Z", "#8A5E38", "#5E3B22");
            // The heap is drawn over the opening and rises from it to 180. The empty sack leaves
            // this out.
            if (isFull) Drawn.Fill(canvas, "M 205 345 Q 270 190 384 180 Q 498 190 563 345 Q 384 405 205 345 Z", "#FFC04D", "#E8772E");
        });
        Sprite.Paint(Lookout, () => [InStripes("mouse", 0, Pose.UseATelescope, 1.6f, -280)]);
        // She stands below the deck.
        foreach (var (name, giraffe) in new[] { (Hatch, Pic("🦒", 10, 20, 560)), ($"{Hatch} empty", null) }) Sprite.Paint(name, () =>
            [Box(0, -110, 600, 90, 20, "#E0AC72", "#C98E5C"), Oval(10, -105, 330, 66, "#553B35"), giraffe, Box(0, -220, 600, 180, 0, "#B97B4B", "#7E5330"), Box(0, -140, 600, 26, 8, "#F0C48C", "#C98E5C")]);
        // The null stands for no scarf; the hook itself is the same in both. In V5 the bare one
        // shows where the scarf belongs and the other one what it looks like there.
        foreach (var (name, scarf) in new[] { (Hook, Pic("🧣", 0, -40, 420)), ($"{Hook} bare", null) }) Sprite.Paint(name, () => [Box(0, 210, 330, 60, 20, "#B97B4B", "#7E5330"), Box(0, 170, 40, 110, 18, "#FFD27A", "#D9902B"), scarf]);
    }

    /// <summary>
    /// The deck by day at the distance used most in the story. Other distances or hours go through
    /// Aboard or HighDeck, which differ in how high the planks lie: at a zoom of 1.5 that's 30 and
    /// 160.
    /// </summary>
    static Node OnDeck(params IEnumerable<IPiece?> with) => Aboard(1.55f, Mood.Day, with);

    // The same red sails as from outside.
    static Node Aboard(float zoom, Mood hour, params IEnumerable<IPiece?> with) => Deck(zoom, 60 * zoom - 60, hour, with);

    /// <summary>Where a sentence stands below, the planks begin above it.</summary>
    static Node HighDeck(float zoom, Mood hour, params IEnumerable<IPiece?> with) => Deck(zoom, 60 * zoom + 70, hour, with);

    /// <summary>
    /// The landscape and the sail get the same zoom and the same shift, or the sail would leave its
    /// mast. The shift is 960 times what the zoom has over 1, so the left edge stays on the page:
    /// at 1.5 it's -1440 + 480 = -960. The sail's middle then goes to 640 * 1.5 + 480 = 1440, so
    /// just its left part is seen. What is handed in as with isn't enlarged and lies in front. By
    /// evening and night the sail is tinted.
    /// </summary>
    static Node Deck(float zoom, float y, Mood hour, params IEnumerable<IPiece?> with) =>
        new Node("page")
        {
            With = { Landscape(new(Place.ShipDeck, hour), zoom, Aside(zoom), y), Group("sails", Aside(zoom), y, 0, 0,
            Pic(RedSail, 640, 320, 760).Lit(hour switch { Mood.Night => "#8C86D8", Mood.Evening => "#FFC4B0", _ => Color.White })).Sized(zoom), with }
        }.Fill();

    // From near one looks to the left, past the sail.
    static float Aside(float zoom) => 960 * (zoom - 1);

    // Clay houses and palms, where it's always warm.
    static Node Bazaar(float zoom, Mood hour, params IEnumerable<IPiece?> with) => View(Place.Desert, hour, zoom, [Houses(130, hour == Mood.Day ? Color.White : "#FFD0B8"), .. with]);

    /// <summary>
    /// Each house is about 613 wide as drawn and they stand 690 apart, so narrow gaps remain, and
    /// the palms at -345 and 345 stand over them. The light colours the houses and not the palms.
    /// </summary>
    static Node Houses(float y, Color light) => AsOne(
        AsOne(new[] { -690, 0, 690 }.Select((x, i) => Pic($"{ClayHouse} {i}", x, y, 760).Floating().Lit(light))),
        Pic("🌴", -345, y - 70, 520), Pic("🌴", 345, y - 70, 520).Mirrored());

    // By the light of a lantern, under a low ceiling.
    static Node BelowDeck(params IEnumerable<IPiece?> with) => new Node("page")
    {
        With =
    {
        Box(0, 100, 2000, 960, 0, "#B07A4E", "#855433"), AsOne(Enumerable.Range(0, 6).Select(i => Box(0, -110 + i * 105, 2000, 8, 0, "#6F4429"))),
        AsOne(SideBySide(4, 580).Select(x => Box(x, 130, 64, 900, 10, "#95623C", "#6B4128"))), Box(0, 490, 2000, 110, 0, "#CE9A66", "#96633A"), Box(0, 430, 2000, 14, 0, "#5E3B26"),
        Box(0, -370, 2000, 380, 0, "#D3A06C", "#A8744A"), AsOne(new[] { -255, -345, -450 }.Select(y => Box(0, y, 2000, 7, 0, "#8A5A38"))),
        Cord("#4F2D22", 8, new(-840, 440), new(-840, 360)), Pic("soft light", -840, 280, 800), Pic("🏮", -840, 280, 190),
        with,
    }
    }.Fill();

    // A rope or a scarf, along any way.
    static Node Woven(float thick, Color cloth, Color stripe, int stripes, Func<float, Vector2> way) => AsOne(
        Cord(cloth, thick, Enumerable.Range(0, 61).Select(i => way(i / 60f))),
        AsOne(Enumerable.Range(0, stripes).Select(i =>
        {
            // The first point is the middle of a stripe and the second lies a tenth of a stripe
            // further on; together they tell which way the cloth runs there. With 8 stripes the
            // first pair is taken at .0625 and .075. The way must move between the two, because a
            // length of zero can't be normalized and would give no numbers at all.
            var (at, on) = (way((i + .5f) / stripes), way((i + .6f) / stripes));
            var along = Vector2.Normalize(on - at) * thick;
            // The direction turned by a quarter, still as long as the cloth is thick.
            var across = new Vector2(-along.Y, along.X);
            // A stripe reaches .38 of the thickness to each side of the middle, so it stays inside
            // the cloth, and .16 forwards and back, so it lies aslant. At a thickness of 66 that's
            // about 25 across and 11 along.
            return Cord(stripe, thick * .18f, at - across * .38f - along * .16f, at + across * .38f + along * .16f);
        })));

    /// <summary>
    /// The post fills the space from the ground to the middle of the wheel. In the farewell of V9,
    /// with y = -190 and the ground at -400, it's 210 high with its middle at -295. So y has to be
    /// above the ground. The wheel comes last and covers the top of the post.
    /// </summary>
    static Node Wheel(float x, float y, float size, float ground = -400) => AsOne(Box(x, (y + ground) / 2, size * .16f, y - ground, 10, "#A46B40", "#7A4E2C"), Box(x, ground + 14, size * .5f, 34, 12, "#A46B40", "#7A4E2C"), Pic("ship-wheel #B97B4B", x, y, size));

    // The emperor's wall. Over its gate one sees who is tall.
    static Node Wall(float gate, float up = 0) => AsOne(
        Box(0, -180 + up, 2000, 300, 0, "#E5514B", "#A92F38"), Box(0, 30 + up, 2000, 130, 20, "#FFD34F", "#DE8F1E"),
        Box(gate, -130 + up, 760, 410, 10, "#C93F40", "#8E2530"), AsOne(new[] { -110, 110 }.Select(x => Box(gate + x, -145 + up, 210, 370, 6, "#7A2430", "#4A1620"))),
        AsOne(InRows(24, 6, 72, 84, gate, -145 + up).Select(at => Oval(at.X, at.Y, 26, 26, "#FFD34F", "#DE8F1E"))),
        Cut("M -470 130 Q -330 90 -300 0 H 300 Q 330 90 470 130 Q 440 160 400 150 H -400 Q -440 160 -470 130 Z", 10, "#FFD34F", "#DE8F1E").At(gate, 120 + up));

    /// <summary>
    /// Each entry is one page with the lines spoken on it, and the order is the order of the tale.
    /// Times within a page have to fit: in the eating scene the hat starts at 2.4, and at 2.6 the
    /// red sail leaves while the bitten one appears on the same spot. At the end the flowers go at
    /// 1.2 and the crown follows at 1.8, which is why the owl there is BareHeaded. The two speakers
    /// named by an emoji are joined to a friend by Speaks.
    /// </summary>
    public Node V1() => Story(
        ([("owl", "Six hundred years ago big ships sailed from China to Africa.")],
            Page(Place.Sea, Route(
                Pic(Palace, 600, 260, 400), Pic("🦒", -570, 50, 470),
                AsOne(Enumerable.Range(0, 3).Select(i => Pic(Fleet, 440 - i * 215, -80 - i * 70, 260).Moves(290 - i * 215, -140 - i * 20, .3f, 3)))))),
        ([("jun effort", "I'm a sailor! All hands on deck!")],
            OnDeck(
                InStripes("jun", -540, Pose.Pull, 1.2f, holds: "⚓"),
                InStripes("fox", 720, Pose.Run, 1).Walks(180, .1f),
                InStripes("mei", 970, Pose.Run, .95f).Walks(430, .1f),
                InStripes("rabbit", 1220, Pose.Run, .95f).Walks(680, .1f))),
        ([("bear", "What are we going to trade?")],
            BelowDeck(
                InStripes("bear", -380, Pose.Carry, 1.25f, -400, "porcelain-bowl"),
                Pic("open chest", 230, -230, 420), Pic(Silk, 640, -190, 430))),
        ([("mei", "Silk and porcelain for spices!")],
            View(Place.Beach, Mood.Day, 1.6f,
                Box(210, 70, 1280, 620, 30, "#3E8E6A", "#2C6E52").Edged(22, "#B97B4B"),
                Pic(Silk, -200, 200, 280), Pic("porcelain-bowl", -200, -80, 270), Cut("M -130 -28 H 30 V -80 L 140 0 L 30 80 V 28 H -130 Z", 14, Color.Yellow, Color.Orange).At(140, 60), Pic(Spices, 560, 60, 480),
                InStripes("mei", -680, Pose.Point, 1.2f, -400).FacingRight())),
        ([("🤴🏿", "Welcome! Here's a present for your emperor.")],
            Page(Place.Beach,
                Friend("🤴🏿", -520, Pose.Bow, 1, -400),
                Pic("🦒", 330, 445, 1850),
                InStripes("mouse", 770, Pose.Mouth, 1.1f))),
        ([("fox surprised", "It … doesn't stop.")],
            Page(Place.Beach,
                // One sees nothing but neck.
                Pic("🦒", 510, 245, 1500),
                Near("cloud", 480, 470, 620).Moves(510, 470, .1f, 5), Near("long cloud", 200, 400, 900).Moves(180, 400, .1f, 5),
                InStripes("fox", -380, Pose.PointUp, 1.2f).FacingRight().Turned(9).Looks(8, -9))),
        ([("jun", "Where do we put the neck?")],
            // Her horns are in the ceiling.
            BelowDeck(Giraffe("gasps", 260, 1130), Pic("💥", 260, 440, 260).Comes(.3f),
                InStripes("jun", -420, Pose.Hold, 1.1f, -400, "tape-measure").Looks(6, -9))),
        ([("panda", "What do giraffes eat?"), ("panda surprised", "My hat! And now the sail!")],
            OnDeck(
                Pic("🦒", 470, 40, 980),
                // She's eaten a piece of it already.
                Pic(RedSail, -470, 150, 780).Floating().Leaves(2.6f), Pic(Bitten, -470, 150, 780).Floating().Appears(2.6f),
                Friend("panda", -500, Pose.Hold, .8f, -400, holds: "🍜"),
                Pic("cooks-hat", -500, 135, 250).Moves(120, 165, 2.4f, .5f).Turns(-40, 2.4f, .5f))),
        ([("pip happy", "Land ahead!"), ("🦒", "Mmm.")],
            // No mast is higher than her head.
            Aboard(1.4f, Mood.Day, Pic("🏝️", -600, 150, 470), Giraffe("sits", 330, 860), InStripes("pip", 325, Pose.UseATelescope, .5f, 215).Meant())),
        ([("mouse", "Left! Now right! You're our lighthouse!")],
            InStorm(Pic("🦒", 210, 60, 850), InStripes("mouse", -360, Pose.Point, 1.2f, -290).FacingRight().Floating(),
                Pic("soft light", -70, 330, 900), Cord("#4F2D22", 7, new(45, 425), new(-70, 400)), Pic("🏮", -70, 320, 170))),
        ([("jun happy", "We're back, with a giraffe!")],
            AtCourt(Mood.Day, 1, Wall(-340, 60), Giraffe("holds", 520, 960), InStripes("jun", 60, Pose.Cheer, .9f, -400), InStripes("bear", -330, Pose.Cheer, .85f, -400), InStripes("mei", -700, Pose.Clap, .9f, -400))),
        ([("owl surprised", "What a tall present! Open the gate!")],
            // The gate is high, but not high enough.
            View(Place.Meadow, Mood.Day, 1.3f, Pic("giraffe gasps", 400, 130, 900).Floating(), Wall(400), King(-400, Pose.Head, 1.2f, -400).Looks(6, -9))),
        ([("🦒", "Mmm!"), ("owl laughs", "My flowers! Ha, ha! And there goes my crown!")],
            AtCourt(Mood.Evening, 1.2f, Pic("🦒", 300, 60, 980), Pic("💐", -50, 225, 230).Leaves(1.2f),
                BareHeaded(-420, Pose.Laugh, .95f), Pic("👑", -420, 120, 150).Moves(-50, 215, 1.8f, .8f)))).Speaks("🦒", with: "bear").Speaks("🤴🏿", with: "dad");

    // Nothing but water all around.
    static Node AtSea(Mood hour, params IEnumerable<IPiece?> with) =>
        View(Place.Sea, hour, 1.3f, [Stretched("scenery/sea", 0, -170, 2000, 760), .. with]);

    // Out at sea by night. The whole ship leans over, and only a lantern lights the waves.
    static Node InStorm(params IEnumerable<IPiece?> aboard) => new Node("page")
    {
        With =
    {
        Box(0, 0, 1980, 1120, 0, "#141A44", "#3D4A8C"),
        AsOne(new[] { (-720f, 400f, 760f), (-60, 480, 700), (680, 390, 820) }.Select(at => Near("long cloud", at.Item1, at.Item2, at.Item3).Lit("#7076A8"))), Pic("⚡", 790, 200, 300).Comes(.6f),
        Stretched("scenery/sea", 0, -250, 2000, 460).Lit("#5A6BB8"),
        Group("ship", 0, 0, 0, 0, Sailing(0, 110, 1500, "#C9C2F2", aboard)).Turned(-6),
        AsOne(Enumerable.Range(0, 34).Select(i => Cord("#BFD4FF70", 4, new(i * 331 % 1920 - 960, i * 217 % 900 - 330), new(i * 331 % 1920 - 990, i * 217 % 900 - 420)))),
        Stretched("scenery/sea", 0, -540, 2000, 330).Lit("#7C8CD8"), Near("swell", -380, -385, 800).Lit("#B9C4FF"), Near("swell", 420, -395, 900).Lit("#B9C4FF"),
        // There is just room between the rocks.
        Pic("🪨", -830, -130, 560).Lit("#9DA4D8"), Pic("🪨", 850, -130, 560).Lit("#9DA4D8"),
        Pic("🌊", -780, -270, 480).Bobs(0, 40, .2f), Pic("🌊", 800, -290, 520).Mirrored().Bobs(0, 40, .5f),
    }
    }.Fill();

    // A sea chart on two legs, with the way there and back.
    static Node Chart(float x, float y, params IEnumerable<Node> sights) => Group("chart", x, y, 0, 0,
    [
        Box(-150, -150, 26, 160, 8, "#A46B40"), Box(150, -150, 26, 160, 8, "#A46B40"),
        Box(0, 0, 430, 340, 30, "#8FD6F5", "#4FA3E0").Edged(14, "#B97B4B"),
        Pic(China, 105, 70, 200),
        Pic(Africa, -115, -45, 230),
        .. Enumerable.Range(0, 7).Select(i => Oval(120 - i * 26, 5 - i * 11 - 26 * MathF.Sin(i * .6f), 14, 14, Color.White)),
        .. sights,
    ]);

    // The whole way from above, with nothing around it.
    static Node Route(params IEnumerable<Node> sights) => Group("route", 0, 0, 0, 0,
    [
        Stretched("scenery/sea", 0, 0, 3400, 2000),
        Pic(China, 560, 190, 740),
        Pic(Africa, -560, -10, 860).Floating(),
        .. Enumerable.Range(0, 13).Select(i => Way(i / 12f)).Select(at => Oval(at.X, at.Y, 30, 30, Color.White)),
        .. sights,
    ]);

    /// <summary>
    /// The dotted way on the great map, for a part from 0 to 1. It begins at 470, -90 and ends at
    /// -180, 0. The sine pulls it down in between: half way it's at 145, -215. Route takes 13
    /// points, so it divides by 12 to reach both ends.
    /// </summary>
    static Vector2 Way(float part) => new(470 - 650 * part, -90 + 90 * part - 170 * MathF.Sin(part * MathF.PI));

    // Through one sea to the right, through the next one back, and down between them.
    static Vector2 Winding(int sea, int step) =>
        new(sea % 2 == 0 ? Math.Min(-400 + 80 * step, 320) : Math.Max(240 - 80 * step, -480), 110 - 175 * sea - 58 * Math.Max(step - 8, 0));

    // The emperor's home.
    internal static Node AtCourt(Mood mood, float zoom, params IEnumerable<IPiece?> with) =>
        View(Place.Meadow, mood, Math.Max(zoom, 1.05f), [Pic(Palace, -640, 60, 700).Floating(), Pic(Palace, 640, 60, 700).Floating(), Pic(Palace, 0, 120, 1050).Floating(), .. with]);

    /// <summary>Where a sentence stands below, the lawn begins above it.</summary>
    static Node HighCourt() => View(Place.Meadow, 1.5f, 0, 230, Pic(Palace, -640, 170, 560), Pic(Palace, 640, 170, 560), Pic(Palace, 0, 230, 760));

    /// <summary>
    /// Points to the right and lies about the origin, so that users can enlarge it, turn it by 180
    /// degrees for the way back, and put it in place last. The texts of both paths count y
    /// downwards.
    /// </summary>
    static Node Arrow() => AsOne(Stroke("M -80 20 Q -10 -40 50 0", 26, Color.Yellow, Color.Orange), Cut("M 30 -46 L 104 24 L 6 40 Z", 10, Color.Yellow, Color.Orange));

    /// <summary>
    /// First come four scenes that tell of the ships, then the twelve cards, then four loads of
    /// three places each. The first text in each place must be the key of a card; here each card is
    /// used once. A load ends with the scene that shows what it was all for. In the last one the
    /// scarf is made of several Woven pieces, and each gets a function from 0 to 1 for its way
    /// round neck, mast and mouse. The closing numbers make the cards large and spread them, with
    /// 150 to the right.
    /// </summary>
    public Node V5() => WithLargeThings(LookFirst.ThenBring(new C12_L20_V5(), Place.Beach,
        [
            ("mei",
                "Our first ship carries treasure.",
                View(Place.Beach, Mood.Day, 1.3f, ThreeShips(1, Pic("open chest", 120, 50, 250), Pic("💎", 120, 170, 170), Pic(Silk, 370, 60, 230)), Friend("mei", -640, Pose.Hold, 1.1f, -400, "📜"))),
            ("panda", "The second one carries lunch.",
                View(Place.Beach, Mood.Day, 1.6f, ThreeShips(2, Pic("🍞", 90, 50, 190), Pic("🍉", 240, 70, 210), Pic("🍌", 400, 60, 190)), Friend("panda", -620, Pose.Eat, 1.15f, -400, "🍎"))),
            ("jun",
                "The third one carries water, only water.",
                View(Place.Beach, Mood.Evening, 1.2f, ThreeShips(3, Pic("🐟", 240, 190, 150).Bobs(0, 60, .3f), AsOne(new[] { 80, 240, 400 }.Select(x => Pic(WaterBarrel, x, 50, 220)))), Friend("jun", -640, Pose.Shrug, 1.1f, -400))),
            ("🦒", "Mmm?", View(Place.Beach, Mood.Day, 1.8f, Pic(Fleet, 480, 130, 900).Floating(), Giraffe("holds", -380, 1050))),
        ],
        [
            ("bowls", Bowls),
            ("silk", Silk),
            ("vase", "vase"),
            ("rice", Rice),
            ("beans", Beans),
            ("lemons", Lemons),
            ("captain", Captain),
            ("cook", Cook),
            ("lookout", MouseInStripes),
            ("giraffe", Passenger),
            ("leaves", Twig),
            ("scarf", ShortScarf),
        ],
        Load("#FFEFCF", "Bowls in the box, silk in the chest, the vase in the straw!", "Nothing has broken. You have a sailor's hands!",
            Aboard(1.4f, Mood.Day, [InStripes("jun", -300, Pose.Hold, 1.35f).Feels(Feeling.Proud), .. Enumerable.Range(0, 7).Select(i => Pic("porcelain-bowl", 360 + i % 2 * 16, -280 + i * 96, 330))]),
            ("silk", "open chest", Silk), ("vase", Straw, "vase"), ("bowls", "open-box", Bowls)),
        Load("#D9F2D0", "Rice in the sack, beans in the barrel, lemons in the basket!", "Lemons keep the crew healthy.",
            Aboard(1.7f, Mood.Evening, [.. new[] { "fox", "mei", "bear" }.Select((who, i) => InStripes(who, -560 + i * 560, Pose.Hold, 1.25f, -400, HalfLemon).Feels(Feeling.Sour)), Pic("🍋", -280, -320, 190), Pic("🍋", 280, -320, 190)]),
            ("beans", Barrel, Beans), ("lemons", "🧺", Lemons), ("rice", EmptySack, Rice)),
        Load("#CDEBFF", "Bear steers, Panda cooks, and Mouse looks for land!", "Everybody is at work, and nobody is seasick yet.",
            Aboard(1.2f, Mood.Day, [.. new[] { Cooks, Lookout, Steers }.Select((who, i) => Pic(who, -580 + i * 580, -90, 640))]),
            ("cook", "🍳", Cooks), ("lookout", "🔭", Lookout), ("captain", "ship-wheel #B97B4B", Steers)),
        Load("#E6DCFF", "The giraffe in the hole, the leaves in the bucket, the scarf on the hook!", "It's the longest scarf in the history of the sea.",
            Aboard(1.5f, Mood.Evening, [Box(-130, 80, 70, 960, 10, "#A46B40", "#7A4E2C"), Giraffe("sits", 400, 1080), InStripes("mouse", -600, Pose.Shrug, 1.35f, -400).Feels(Feeling.Surprised),
                // Round her neck, the mast and Mouse.
                Woven(66, "#F5365C", "#FFD0DA", 30, t => new(370 - 860 * t, 20 - 270 * MathF.Sin(t * MathF.PI) - 130 * t)), Woven(74, "#F5365C", "#FFD0DA", 8, t => new(322 + 108 * t, 55 - 22 * MathF.Sin(t * MathF.PI))),
                AsOne(new[] { -292, -238 }.Select(y => Woven(60, "#F5365C", "#FFD0DA", 6, t => new(-172 + 84 * t, y + 26 * t)))), Woven(66, "#F5365C", "#FFD0DA", 9, t => new(-690 + 190 * t, -135 - 30 * MathF.Sin(t * MathF.PI)))]),
            ("giraffe", $"{Hatch} empty", Hatch), ("leaves", "🪣", "🌿"), ("scarf", $"{Hook} bare", Hook))).Speaks("🦒", with: "bear"), 1.95f, -185, 1.78f, 150);

    /// <summary>The one that is spoken of is nearest, with its load on deck.</summary>
    static Node ThreeShips(int near, params IEnumerable<IPiece?> load)
    {
        // Places for the two ships that are far off. The query below takes them out as it runs, so
        // it may run once per call. Near has to be 1, 2 or 3: with another number a third ship
        // would ask the empty queue for a place, and that throws.
        var far = new Queue<float>([-230, 780]);
        return AsOne(Enumerable.Range(1, 3).OrderBy(n => n == near).Select(n =>
        {
            // False sorts before true, so the near ship is drawn last and stands in front. With
            // near = 2, ship 1 gets -230, ship 3 gets 780, and ship 2 comes to 250 at its full
            // size. The queue isn't touched for the near one.
            var (x, y, size) = n == near ? (250f, 90f, 860f) : (far.Dequeue(), 250f, 290f);
            // The number sits on a white disc on the middle sail, and all its measures follow the
            // size, so it fits near and far ships alike. The load goes between the ship and a
            // second hull, so it stands behind the rim; far ships have none.
            return AsOne(Pic(Fleet, x, y, size).Floating(), Oval(x + size * .02f, y + size * .3f, size * .2f, size * .2f, Color.White), Text($"{n}", size * .15f, x + size * .02f, y + size * .3f, size * .2f, weight: 800),
                n == near ? AsOne(AsOne(load), Pic(Hull, x, y, size).Floating()) : null);
        }));
    }

    /// <summary>What is to be carried lies there so large, and so high.</summary>
    static Node WithLargeThings(Node scene, float size, float y, float apart, float x = 0)
    {
        // Goes through the pages whose names begin with "picture " and sets each card anew. The
        // old distance from the middle is multiplied by apart and then moved by x; the old height
        // is dropped. In V5 a card at -200 comes to 150 - 356 = -206. It reads the place it then
        // overwrites, so a second call would spread the cards again. The scene that came in is
        // changed and returned.
        foreach (var home in scene.Children.Where(page => page.Name.StartsWith("picture ", StringComparison.Ordinal)).SelectMany(page => page["cards"].Children))
            (home.Position, home.Scale) = (new(x + home.Position.X * apart, y), new(size));
        return scene;
    }

    // So high are the rooms of the ship, and below them is the quay.
    const float Room = 262;

    // Three places on a ship's floor, each with what shows where its thing belongs.
    static Lacking Load(Color wall, string line, string reply, Node then, params (string Card, Sprite Where, Sprite There)[] places) => new(
        // The ship is cut open at the quay, and each thing finds its room below the deck.
        Cut("M -980 -20 Q -900 20 -820 10 H 820 Q 900 20 980 -60 Q 960 350 760 500 H -760 Q -940 330 -980 -20 Z", 30, "#C98E5C", "#8A5630").At(60, Room + 235),
        Box(60, Room + 227, 1660, 34, 10, "#FFD27A", "#E0A25E"),
        AsOne(SideBySide(3, 480).Select(x => AsOne(Box(x + 150, Room, 460, 400, 14, wall, wall.Darker(.08f)).Edged(14, "#7A4E2C")))),
        Box(0, -265, 2000, 570, 0, "#F2D6A2", "#D9B377"), Box(0, 18, 2000, 30, 8, "#FFF0CF", "#E9C78E"), AsOne(new[] { -75, -185, -315, -460 }.Select(y => Box(0, y, 2000, 7, 0, "#CFA873"))),
        Friend("mei", -730, Pose.Point, .8f, -300))
    {
        // One speaker asks for the whole load in a single line. The places then stand at -330, 150
        // and 630, which are the middles of the three rooms above, so distance and offset must
        // change in both. Just the last place in the list carries the closing scene and the reply;
        // the others get null and no lines.
        Asks = ("mei", line),
        Answers = [.. places.Select((p, i) => new Lack(p.Card,
            PlaceOf(p, -330 + i * 480, i == places.Length - 1 ? then : null),
            i == places.Length - 1 ? [("giraffe" == p.Card ? "jun" : "mei", reply)] : []))],
    };

    // When the last thing is on board, one sees what it's all for.
    static Node PlaceOf((string Card, Sprite Where, Sprite There) place, float x, Node? then) => LookFirst.Goal(place.Card, x, Room, 380, 380,
        Pic(place.Where, 0, 0, 350),
        // Who works there takes the whole place.
        Group("there", 0, 0, 0, 0, place.There.Name is Cooks or Lookout or Steers ? Pic(place.There, 0, 10, 440) : place.There.Name is Hatch ? Pic(place.There, 0, 60, 470) : place.There.Name is Hook ? Pic(place.There, 0, 0, 350) : Pic(place.There, 0, 130, 230), then is null ? new Springy() : Group("then", -x, -Room, 0, 0, then).Comes(.4f)));

    /// <summary>
    /// Builds the questions first, then changes the finished tree: the places and sizes of the
    /// cards, the corner of the ship behind each question, and the scenes for the answers.
    /// </summary>
    public Node V6()
    {
        // Four questions, and four replies in the same order. The words after a question are keys
        // of the cards, divided by a comma without a space; each of the eight cards belongs to one
        // question. A key spelt differently in the two lists would leave a question without its
        // card.
        var scene = FindSeveral(new C12_L20_V6().Replying("fox",
            "They traded silk and porcelain.",
            "They came back with spices and a giraffe.",
            "Six hundred years ago they sailed from China to Africa.",
            "By night they had the stars, by day a compass."),
        [
            ("porcelain", "porcelain-bowl"),
            ("silk", Silk),
            ("spices", PictureOf("spices")),
            ("China", Begins),
            ("stars", "🌟"),
            ("compass", "🧭"),
            ("giraffe", Passenger),
            ("Africa", TurnsRound),
        ],
        ("What did the ships take with them to trade?", "silk,porcelain"),
        ("What did they bring home, one in sacks and one on legs?", "spices,giraffe"),
        ("Where did the voyage begin, and where did it turn round?", "China,Africa"),
        ("How did they find the way without a phone?", "stars,compass"));
        // Each question has another part of the ship, where large things stand about.
        var few = scene.Below<FewAtOnce>()!;
        // Four places at one height, with x at -350, 15, 380 and 745. They lie to the right of the
        // middle, which leaves room at the left.
        few.places = [.. Enumerable.Range(0, 4).Select(i => new Vector2(-350 + i * 365, -200))];
        // The picture on a card grows more than the card itself, 1.5 against 1.05, so it fills its
        // face better.
        foreach (var card in scene.Get<C12_L20_V6>()!.cardTransList) (card.Zoom, card["face"]["Image"].Zoom) = (1.05f, 1.5f);
        // One corner of the ship for each question, in the order of the questions above. Another
        // order would put, say, the night deck behind the question about trade.
        var corners = WithEachQuestion(
            BelowDeck(Pic(Barrel, -330, 190, 330), Pic(Barrel, 30, 190, 330), Friend("mouse", 560, Pose.SleepInBed, .8f, 0).Floating(), Box(240, 10, 1600, 40, 10, "#CE9A66", "#96633A")),
            View(Place.Beach, Mood.Evening, 1.5f, Pic(Fleet, 250, 230, 760)),
            AtSea(Mood.Day, Pic(Fleet, 200, 250, 560), Pic("🐳", 720, 160, 250), Box(0, -430, 2000, 260, 0, "#D3A06C", "#A8744A"), Box(0, -300, 2000, 30, 10, "#F0C48C", "#C98E5C")),
            Aboard(1.5f, Mood.Night));
        // It covers the page, so it must not take the touches that are meant for the cards.
        corners.Touchable = false;
        // The corners go directly after the node of few among its neighbours, and what followed
        // that node still comes after them. Adding alone would put them at the end of the list.
        few.Node.Parent!.Add(corners).Index = few.Node.Index + 1;
        // What two of them tell together is seen at once.
        var answered = new Node("answered")
        {
            With = { new[]
        {
            Bazaar(1.4f, Mood.Day, InStripes("bear", -640, Pose.Hold, 1.1f, -400, "porcelain-bowl"), InStripes("mei", -240, Pose.Hold, 1.15f, -400, Silk), Arrow().Sized(1.5f).At(90, 60), Arrow().Sized(1.5f).Turned(180).At(90, -90), Trader(480, Spices)),
            AtSea(Mood.Evening, Sailing(0, 60, 1250, Color.White, Pic("🦒", 200, 120, 800), Pic(Spices, -330, -130, 330))),
            AtSea(Mood.Day, Oval(760, -130, 900, 330, "#A6E07C", "#5DB150"), Pic(Palace, 640, 170, 620), Oval(-800, -170, 900, 330, "#FFE09A", "#E9A63C"), Pic("🦒", -680, 130, 640),
                Pic(Fleet, 260, -60, 620).Floating().Moves(-130, -60, .1f, 2.5f)),
            // Half of it is night, half of it day.
            AsOne(Aboard(1.5f, Mood.Night, InStripes("mouse", -560, Pose.UseATelescope, 1.35f, -400).Looks(0, -8), Pic("🌟", -460, 400, 190).Comes(.2f), Pic("⭐", -260, 290, 150).Comes(.4f), Pic("🌟", -110, 410, 170).Comes(.6f)),
                Group("day", 480, 0, 960, 1080, new Mask(), AsOne(AtSea(Mood.Day, Pic("☀️", 760, 380, 260), Box(480, -430, 1100, 240, 0, "#D3A06C", "#A8744A"), InStripes("bear", 480, Pose.Hold, 1.35f, -400, "🧭"))).At(-480, 0)), Box(0, 0, 22, 1100, 0, Color.White)),
        }.Select(Later) }
        }.Fill();
        // Like the corners it lies over the whole page and has to let touches through. Its four
        // scenes again follow the order of the questions. In the last one the day half is a masked
        // group whose middle is at 480; its content is moved back by -480, so the bear at 480
        // still counts from the middle of the page.
        answered.Touchable = false;
        // Added last, so the answers lie over the cards and the corners.
        scene.Add(answered);
        return scene;
    }

    /// <summary>
    /// Each sheet has a question, a sentence whose words in brackets are to be written, a view and
    /// a closing remark. Led gets the background, a first group in a list, and then a second group
    /// that shows the same people with something changed: Jun sweeps at -60 and then at -460, and
    /// muddy hoof prints have come. Figures stand at -290 here and not at -400, because the
    /// sentence needs the lower part; HighDeck and HighCourt raise the ground for the same reason.
    /// Keep feet and ground together.
    /// </summary>
    public Node V7() => WrittenSheets.Of(new C12_L20_V7(), new C_btn_submit_C12_L20_V7(), Place.Room, hints: true,
        ("Who is it, and where is he?", ["The [sailor] is sweeping the [deck]."],
            Views.Led(HighDeck(1.5f, Mood.Day), [InStripes("jun", -60, Pose.Sweep, 1.1f, -290), Pic("🪣", 330, -190, 230)],
                InStripes("jun", -460, Pose.Sweep, 1.1f, -290), Pic("💨", -120, -170, 230).Comes(.1f), Giraffe("holds", 420, 880, -290),
                    // Muddy hooves.
                    AsOne(new[] { -180, -50, 80, 210 }.SelectMany((x, i) => new[] { -17, 17 }.Select(aside => Oval(x + aside, i % 2 == 0 ? -290 : -245, 28, 40, "#5B3A22"))))), "He has missed a spot."),
        ("Who got a giraffe as a present?", ["The [emperor] loves the [giraffe]."],
            Views.Led(HighCourt(), [King(-330, Pose.Beckon, 1.1f, -290), Giraffe("stands", 330, 920, -290)],
                BareHeaded(-330, Pose.Cheer, 1.1f, -290), Giraffe("sits", 330, 880, -290),
                Pic("👑", -330, 250, 190).Moves(325, 395, .2f, .7f), Pic("❤️", 0, 200, 200).Comes(.5f)), "And the giraffe loves his hats."),
        ("What do they do in every harbour, and what's in the sack?", ["They [trade] bowls for [spices]."],
            Views.Led(View(Place.Desert, 1.5f, 0, 230, Houses(200, Color.White)), [InStripes("bear", -300, Pose.Hold, 1.05f, -290, "porcelain-bowl"), Friend("👳🏿‍♂️", 300, Pose.Hold, .95f, -290, OpenSack)],
                InStripes("bear", -380, Pose.Hold, 1.05f, -290, OpenSack).Feels(Feeling.Surprised), Friend("👳🏿‍♂️", 380, Pose.Hold, .95f, -290, "porcelain-bowl").Feels(Feeling.Happy), Pic("monkey laughs", 0, -90, 460).Comes(.2f)), "And a monkey came out of the sack!"),
        ("Who's singing, and what is long?", ["The [crew] is singing on the long [voyage]."],
            Views.Led(HighDeck(1.6f, Mood.Evening, LongMap()), [.. new[] { "bear", "fox", "mei", "rabbit" }.Select((who, i) => InStripes(who, -600 + i * 400, Pose.Sing, .85f, -290))],
                [.. new[] { "bear", "fox", "mei", "rabbit" }.Select((who, i) => InStripes(who, -800 + i * 265, Pose.Sing, .85f, -290)), Giraffe("sleeps", 610, 800, -290), Pic("💤", 440, 90, 170).Comes(.3f)]),
            "They know one song. It has ninety verses."));

    // So long is the way that its map reaches from one side of the ship to the other.
    static Node LongMap() => AsOne(
        Cord("#8A5630", 8, new(-580, 480), new(-580, 700)), Cord("#8A5630", 8, new(840, 480), new(840, 700)),
        Box(130, 365, 1400, 220, 10, "#FFF3D0", "#F3D79E").Edged(8, "#C99A5B"), Box(-580, 365, 40, 260, 18, "#C98E5C", "#8A5630"), Box(840, 365, 40, 260, 18, "#C98E5C", "#8A5630"),
        Pic(Africa, -450, 365, 190), Pic(China, 710, 365, 200),
        AsOne(Enumerable.Range(0, 20).Select(i => Oval(-330 + i * 49, 365 + 40 * MathF.Sin(i * .8f), 20, 20, "#E5484D"))), Pic(Fleet, 150, 380, 170));

    /// <summary>
    /// The scenes of the customers, the goods and the calls to Asks belong together by number and
    /// by key, so they're all kept in this one method.
    /// </summary>
    public Node V8()
    {
        // The names of the goals. Guest 0 to 3 means the same customer here, in looks and in the
        // calls to Asks below, so a new customer needs an entry in each, at the same place.
        string[] guests = ["kitchen", "palace", "Grandma's table", "giraffe"];
        // The goods on the counter, and each key is also the right answer of one customer. Asks
        // filters these keys to get the wrong ones.
        Dictionary<string, Sprite> things = new() { ["red spices"] = "🌶️", ["silk"] = Silk, ["porcelain"] = "porcelain-bowl", ["leaves"] = "🌿" };
        // One customer at a time comes to the counter, and then uses what they got.
        Node[][] looks =
        [
            [Friend("panda", 0, Pose.Stand, 1.1f, -270, wears: "cook's cap"),
                View(Place.Beach, Mood.Evening, 1.8f, InSilk(Friend("panda", 0, Pose.Wave, 1.15f, -400, wears: "cook's cap"), Gown), Pic("✨", 420, 200, 330), Pic("✨", -420, 60, 260))],
            [Friend("👸🏻", 0, Pose.Shoulders, 1, -330), View(Place.Beach, Mood.Day, 1.5f, Friend("👸🏻", 0, Pose.Stand, 1.15f, -400).Feels(Feeling.Spicy),
                    Pic("🌶️", 170, -90, 300), Pic("🍲", 0, -250, 480))],
            [Friend("grandma", 0, Pose.Stand, 1.15f, -300),
                View(Place.Sea, Mood.Day, 1.4f, Friend("grandma", -380, Pose.Cheer, 1.2f, -400).Feels(Feeling.Happy), Giraffe("stands", 680, 1080),
                    // She pours from above.
                    Box(90, -360, 380, 60, 16, "#D9A06B", "#A8744A"), Cord("#C9823A", 34, new(118, 165), new(100, 60), new(92, -180)), Pic("porcelain-bowl", 90, -190, 380), Pic("🫖", 260, 190, 330).Turned(24))],
            [Friend("mouse", 0, Pose.Stand, 1.5f, -290), View(Place.Beach, Mood.Evening, 1.4f, Pic("🌿", -190, 160, 470).Turned(-60), Pic("🦒", 190, 30, 1000).Wobbles(3, .1f), Pic("❤️", 600, 330, 260))],
        ];
        // Three scenes of the morning, the cards from things, and four customers. WithShip adds
        // the ship that shows the mistakes and the sign for a lost game, which the lines below
        // then look up by name; so they can't run before it.
        var harbour = LookFirst.ThenBring(new IntroDrag_C12_L20_V8(), Place.Beach,
            [
                ("mei happy", "Good morning, harbour! The fruit goes on the left.",
                    View(Place.Beach, Mood.Day, 1.5f,
                        Pic("🛶", 60, 60, 420), Pic(Dyed("wooden-cart", "#57C568"), -620, -210, 520),
                        Friend("mei", 600, Pose.Point, 1.25f, -400),
                        AsOne(Pic("🍌", -110, 130, 200), Pic("🍎", 0, 140, 200), Pic("🍊", 110, 130, 200), Pic("🧺", 0, 0, 400)).Sized(.8f).At(160, -240).Moves(-600, -60, 1, 1))),
                ("bear tired", "The cloth goes on the right, and I go to bed.",
                    View(Place.Beach, Mood.Evening, 1.7f, Pic("🛶", 60, 60, 420), Friend("bear", -560, Pose.WakeUp, 1.1f, -400), Pic(Dyed("wooden-cart", "#4FA3FF"), 560, -210, 520), Pic(Silk, -120, -230, 360).Moves(560, -40, .6f, 1))),
                ("mei happy", "Here she comes!",
                    Page(Place.Beach, Pic($"{Fleet} 0", -1500, 150, 740).Moves(20, 150, .1f, 1.3f).Sounds("fx:bell", .1f), Pic("🦒", 1400, 40, 940).Moves(500, 40, 1, 1.2f), Friend("mei", -700, Pose.Wave, 1.2f))),
            ],
            [.. things.Select(t => (t.Key, t.Value))],
            Asks(0, "panda", "We're dancing tonight! I need cloth for a dress.", "silk", "It's as soft as a cloud."),
            Asks(1, "rabbit", "The princess wants something that bites your tongue.", "red spices", "Mmm! Now the soup is biting back."),
            Asks(2, "grandma", "I've lost my cup. What can I drink my tea from?", "porcelain", "A bowl! Now I can drink more tea."),
            Asks(3, "mouse", "Somebody tall is hungry. She wants something green!", "leaves", "Mmm! That means: thank you.")).WithShip("🫖", y: 85, size: 400);
        // The child at place n gets the ship with n mistakes, and this replaces the teapot that
        // was given to WithShip. There may be at most Leaks + 1 children, since Paint draws the
        // numbers 0 to 10.
        foreach (var (hits, ship) in harbour["ship"].Children.Index()) ship.Get<Picture>()!.Sprite = $"{Fleet} {hits}";
        // The sign shows the deepest ship, the same picture that ends the row.
        harbour["lost"]["sign"].Below<Picture>()!.Sprite = $"{Fleet} {Leaks}";
        return WithLargeThings(harbour, 1.5f, -235, 1.5f);

        // Makes one turn at the counter. Each customer's nodes are put right into the tree, not
        // copied, so call it once for each number.
        Lacking Asks(int guest, string who, string line, string good, string reply)
        {
            // Where the customer stands and where the goal lies. The goal and the page inside it
            // both count with this number, so it stands here once.
            const float x = 260;
            // The customer was made at 0 and is now moved to the counter. The height stays as set
            // in looks, since each friend has another size: the mouse is at -290 and the princess
            // at -330.
            var waits = looks[guest][0].At(x + looks[guest][0].Position.X, looks[guest][0].Position.Y);
            // The customer comes before the boards in the list, so the counter covers the legs.
            return new([waits, Box(0, -250, 2000, 350, 0, "#F2CD97", "#DDAA6E"), Box(0, -80, 2000, 14, 0, "#FFF1D6"), Box(0, -480, 2000, 130, 0, "#B97B4B", "#8A5630"), AsOne(SideBySide(4, 397).Select(x => Oval(x + 12, -335, 270, 46, "#B98248")))])
            {
                // When the right thing arrives, Instead takes the waiting customer away and the
                // second scene from looks is shown. That scene is a whole page, but it hangs
                // inside a goal at 260, 130. The groups move it by -130 and -260, so its middle is
                // the middle of the page again. Others holds the three goods that are wrong for
                // this customer, and all but the right key are taken.
                Row = -275,
                Asks = (who, line),
                Others = [.. things.Keys.Where(g => g != good)],
                Answers = [new Lack(good,
                    LookFirst.Goal(guests[guest], x, 130, 760, 560, Group("", 0, 0, 0, 0),
                        Group("there", 0, -130, 0, 0, new Instead { of = waits }, Group("page", -x, 0, 0, 0, looks[guest][1]))),
                    (who, reply))],
            };
        }
    }

    /// <summary>
    /// Ten sentences, each with its gap in brackets, three wrong words and a page. Until takes the
    /// picture before the answer as one node, so several figures need AsOne around them; the rest
    /// is what comes after. On the voyage page the ship's three moves join without a pause: .1 + .7
    /// = .8 and .8 + .7 = 1.5, and the giraffe comes at 1.6. Its dots use Winding with i / 11 as
    /// the sea and i % 11 as the step: i = 10 is the turn at 320, -6, and i = 11 begins the second
    /// sea at 240, -65.
    /// </summary>
    public Node V9()
    {
        (string Sentence, string Others, Node Page)[] asked =
        [
            ("Six hundred years [ago] big ships left China.", "since, for, until",
                Page(Place.Sea, Friend("owl", -700, Pose.Wave, 1.05f),
                    Until(AsOne(Pic(Fleet, -220, 110, 380), Pic(Fleet, 250, 90, 700).Floating()),
                        Pic(Fleet, -220, 110, 380).Moves(-150, 110, .1f, 3), Pic(Fleet, 250, 90, 700).Floating().Moves(310, 90, .1f, 3),
                        // One of them has overslept.
                        InStripes("mouse", -420, Pose.Run, .9f).FacingRight().Walks(-60, .2f)))),
            ("They came back with a [giraffe] and her very long neck.", "sailor, emperor, crew",
                AtCourt(Mood.Day, 1,
                    InStripes("bear", -770, Pose.Cheer, .82f, -400), InStripes("mei", -510, Pose.Clap, .82f, -400), InStripes("jun", -150, Pose.Pull, .85f, -400, "empty hands"),
                    Until(AsOne(Box(290, 10, 380, 820, 20, "#F2608C", "#C93F6E"), Box(290, 10, 60, 820, 0, "#FFD34F"), Pic("🎀", 290, 390, 330)), Pic("🦒", 290, 60, 900), Pic("🎀", 205, 70, 230).Comes(.3f)))),
            ("They wanted to [trade] the silk for spices.", "sail, steer, wave",
                Bazaar(1.3f, Mood.Day,
                    Until(AsOne(InStripes("bear", -420, Pose.Hold, 1.15f, -400, Silk), Trader(200, OpenSack)),
                        InStripes("bear", -560, Pose.Hold, 1.15f, -400, OpenSack).Feels(Feeling.Happy), Trader(-80, Silk).Feels(Feeling.Surprised),
                        Giraffe("sits", 420, 980), Woven(80, "#E5484D", "#FFC75A", 8, t => new(350 + 140 * t, 25 - 30 * MathF.Sin(t * MathF.PI)))))),
            ("Jun wants to be a [sailor], so he's learning knots.", "giraffe, cook, trader",
                OnDeck(Until(AsOne(Friend("jun", -420, Pose.Think, 1.25f, -400), Thinks(Lookout, 60, 240, 560), Pic("🪢", 160, -210, 360)), InStripes("jun", -560, Pose.Head, 1.2f, -400).Feels(Feeling.Surprised),
                    Giraffe("gasps", 200, 1050), Pic("🪢", 190, -50, 330).Comes(.2f)))),
            ("The whole [crew] sang when they saw land.", "giraffe, voyage, emperor",
                Aboard(1.8f, Mood.Evening, Pic("🏝️", 130, 185, 340), Until(AsOne(new[] { "bear", "fox", "mei" }.Select((who, i) => InStripes(who, -690 + i * 285, Pose.PointUp, .88f, -400))),
                    AsOne(new[] { "bear", "fox", "mei" }.Select((who, i) => InStripes(who, -690 + i * 285, Pose.Sing, .88f, -400))),
                    Giraffe("waves", 440, 980), Pic("🎶", 120, 400, 200).Comes(.2f)))),
            ("It was a long [voyage] over three seas.", "crew, deck, giraffe",
                // Each sea has its own colour, and somebody lives in it.
                Page(Place.Sea, AsOne(new[] { (60f, "#B4F5C8"), (-130, "#FFFFFF"), (-350, "#C5B4FF") }.Select(sea => Stretched("scenery/sea", 0, sea.Item1, 2000, 330).Lit(sea.Item2))),
                    Pic("🐳", 480, 160, 210), Pic("🐙", -700, -50, 210), Pic("🐢", -720, -280, 230),
                    Oval(440, -290, 380, 120, "#FFE09A", "#E9A63C"), Pic("🌴", 540, -160, 260),
                    AsOne(Enumerable.Range(0, 31).Select(i => Winding(i / 11, i % 11)).Select(at => Oval(at.X, at.Y, 26, 26, Color.White))),
                    Until(Pic(Fleet, -560, 190, 330), Pic(Fleet, -560, 190, 330).Moves(250, 160, .1f, .7f).Moves(-420, -20, .8f, .7f).Moves(80, -190, 1.5f, .7f), Pic("🦒", 410, -110, 360).Comes(1.6f)))),
            ("There was a hole in the wooden [deck] for her neck.", "mast, anchor, bowl", Aboard(1.6f, Mood.Day, Until(ThroughTheDeck(60, "giraffe sits", 40), ThroughTheDeck(60, "giraffe laughs", 60)), InStripes("jun", -560, Pose.PointUp, .85f, -130).Floating())),
            ("These [spices] smell of cinnamon and sunshine.", "leaves, bowls, knots",
                Bazaar(1.4f, Mood.Evening,
                    Until(AsOne(Pic(Spices, 160, -90, 660), InStripes("fox", -560, Pose.Nose, 1.15f, -400)), Pic(Spices, -150, -130, 560).Turned(12),
                        InStripes("fox", -680, Pose.Head, 1.1f, -400).Feels(Feeling.Surprised), Giraffe("bows", 460, 1200), Pic("💨", -60, 160, 430).Comes(.2f)))),
            ("The [emperor] took off his crown and bowed to the giraffe.", "sailor, cook, trader",
                AtCourt(Mood.Evening, 1.2f,
                    Until(AsOne(Giraffe("stands", 350, 980, -380), BareHeaded(-420, Pose.Stand, 1.15f), Pic("👑", -420, -130, 230)), Friend("owl", -420, Pose.Bow, 1.15f, -400).Dressed(shirt: "#FFC93C", trousers: "#FFC93C"), Giraffe("bows", 330, 1100),
                        Pic("👑", -120, -250, 220)))),
            ("Giraffes eat [leaves], and sometimes hats.", "spices, bowls, knots",
                Page(Place.Beach,
                    Until(AsOne(Pic("🦒", -160, 60, 860), Friend("panda", 380, Pose.Hold, .95f, holds: "🌿", wears: "cook's cap")), Pic("🦒", -160, 60, 860), Friend("panda", 380, Pose.Hold, .95f, holds: "🌿").Feels(Feeling.Surprised),
                        Pic("cooks-hat", 380, 230, 230).Moves(-460, 225, .1f, .6f)))),
        ];
        // The sentences go in as one list that's already complete, with all ten pages built.
        // Farewell adds the page that closes the lesson, and Ends the last line. In the farewell
        // the cap is a picture of its own at 95, 330, set to sit on the head of a giraffe who
        // stands at 100 with the wheel before her; if one of them moves, move all three.
        return new C12_L20_V9().ClosesAmong(Place.Beach, Grows.Sandcastle, asked).Farewell(([("mouse", "The giraffe is our captain now. She says: Mmm!")],
            Aboard(1.6f, Mood.Day, Giraffe("holds", 100, 1000), Wheel(100, -190, 400), Pic(CaptainsCap, 95, 330, 300),
                InStripes("mouse", -560, Pose.Cheer, 1.3f, -400), InStripes("bear", 640, Pose.Cheer, 1.05f, -400))))
            .Ends("mouse", "Look! The new emperor is a crab!");
    }
}
