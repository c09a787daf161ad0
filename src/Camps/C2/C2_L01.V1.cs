/*
 * Paints the train from inside and outside and a large suitcase, and builds from them the opening
 * story and the packing that follows it. V1 has one view for each spoken line and puts the
 * suitcase after them; on the way Suitcase gives the part its places, cards and lens, which the
 * part's script needs when something is packed. The pictures are registered when the module loads
 * and fetched later by the same names. Above, Drift and InShorts also serve the snow scenes of
 * this class, so a change to them is seen there too.
 */
namespace Kestova.Camps;

// The train goes to the snow.
public sealed partial class C2_L01
{
    const string Compartment = "inside of the red train", Carriage = "red train from near", LargeSuitcase = "large suitcase";

    // The window of both.
    const string Window = "M -560 -360 V 140 Q -560 200 -500 200 H 500 Q 560 200 560 140 V -360 Q 560 -420 500 -420 H -500 Q -560 -420 -560 -360 Z";

    /// <summary>
    /// In these paintings y grows downwards, while in the scenes it grows upwards: the roof is at
    /// -540 here, but feet on the stage are at -600.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheTrain()
    {
        WholeStage.Paint(Compartment, canvas =>
        {
            // The window runs round against the direction of the wall, so it is cut out as a hole
            // and one sees the snow behind it. Keep that direction if the path is changed.
            Drawn.Fill(canvas, $"M -980 -560 H 980 V 560 H -980 Z {Window}", "#F7DDB4", "#D79A66");
            Drawn.Fill(canvas, "M -980 268 H 980 V 560 H -980 Z", "#E0566A", "#A82F4C");
            foreach (var x in Enumerable.Range(0, 7)) Drawn.Line(canvas, $"M {x * 300 - 900} 290 V 560", "#8F2542", 10);
            Drawn.Line(canvas, "M -980 268 H 980", "#FF8795", 44);
            // The same outline twice, 40 wide and then 12 on top, leaves a dark edge on both sides
            // of the light one.
            Drawn.Line(canvas, Window, "#B9683F", 40);
            Drawn.Line(canvas, Window, "#F0B47C", 12);
            Drawn.Line(canvas, "M -610 218 H 610", "#FFE0B0", 30);
        });
        WholeStage.Paint(Carriage, canvas =>
        {
            Drawn.Fill(canvas, $"M -980 -470 H 980 V 560 H -980 Z {Window}", "#F4606A", "#C22F45");
            Drawn.Fill(canvas, "M -980 -540 Q 0 -580 980 -540 V -452 H -980 Z", "#FFFFFF", "#C9DBF2");
            Drawn.Fill(canvas, "M -980 270 H 980 V 330 H -980 Z", "#FFE7B8", "#F2BE74");
            foreach (var x in new[] { -760, 760 }) Drawn.Line(canvas, $"M {x} -452 V 560", "#9E2338", 8);
            Drawn.Line(canvas, Window, "#FFF0D2", 38);
        });
        WholeStage.Paint(LargeSuitcase, canvas =>
        {
            // The handle comes first and ends at -360, below the top of the case at -390, so the
            // case covers its ends.
            Drawn.Line(canvas, "M -130 -360 V -420 Q -130 -470 -80 -470 H 80 Q 130 -470 130 -420 V -360", "#8A4A2C", 40);
            Drawn.Fill(canvas, "M -530 -390 H 530 Q 610 -390 610 -310 V 270 Q 610 350 530 350 H -530 Q -610 350 -610 270 V -310 Q -610 -390 -530 -390 Z", "#C97A48", "#9A5230");
            using var cloth = new SKPaint { IsAntialias = true, Color = (Color)"#FFDCE6" };
            canvas.DrawRoundRect(-560, -340, 1120, 640, 50, 50, cloth);
            // A stroke of hardly any length makes a dot as large as its width. These numbers can
            // have fractions, and a culture that writes them with a comma would spoil the path, so
            // they are written invariantly; the other paths insert only whole numbers.
            foreach (var dot in InRows(60, 12, 90, 118, 0, -20)) Drawn.Line(canvas, FormattableString.Invariant($"M {dot.X + (dot.Y % 236 < 118 ? 20 : -20)} {dot.Y} v .1"), "#FFFFFF", 22);
            foreach (var x in new[] { -570, 570 }) foreach (var y in new[] { -350, 310 }) Drawn.Line(canvas, $"M {x} {y} h .1", "#FFD36B", 56);
        });
    }

    static Node Drift(float x, float y, float size) => Pic("snowdrift", x, y, size);

    static Node Warm(Node pip) => pip.Wears(Clothes.Coat | Clothes.Scarf);

    public Node V1()
    {
        (string Who, string Line)[] lines =
        [
            ("pip", "All aboard! We're going to the snow!"),
            ("pip", "It's cold there. I have a coat and a scarf."),
            ("fox", "I have a cap. I have gloves, too!"),
            ("pip", "Put on your boots, Fox! Not your shoes!"),
            ("fox", "And look! I have my shorts!"),
            ("pip", "Shorts? In the snow? Oh, Fox!"),
        ];
        // Lines and clips come from one list, so they match by index, and introEndNo grows with
        // it.
        var part = new C2_L01_V1
        {
            dragMode = ITemDragDropMode.ReturnDragDropTrans,
            introEndNo = lines.Length,
            contentList = [.. lines.Select(l => l.Line)],
            clipList = [.. lines.Select(l => Spoken(l.Line, l.Who))],
            problems = [.. Words.Select(c => Ask($"Pack the {c.Text}.", $"{c.Text},{c.Text}"))],
        };
        // Six views for six lines, in the same order, so a new line needs a view as well. Suitcase
        // runs before Scene is called, so the part is complete by then.
        return Scene(part, AllAboard(), AtTheWindow(), OutOfTheWindow(), TheyFlyAway(), OnTheHill(), HeadFirst(), Later(Suitcase(part)));
    }

    static Node AllAboard() => View(Place.Station, Mood.Snow, 1.3f, 260, 0,
        Friend("fox", 900, Pose.Run, .85f, -300).Feels(Feeling.Surprised).Moves(270, -300, 0, 1.2f),
        Pic("🚂", -430, -50, 960).Floating().Trembles(.4f).Trembles(1.6f),
        Pic("scenery/small cloud", -560, 500, 300).Grows(1.8f, 0, 2.5f).Moves(-300, 560, 0, 2.5f),
        Friend("pip", 740, Pose.Shout, 1.45f, -600).Feels(Feeling.Happy).Looks(-6, 2).Sounds("tune@flute:E5+G5:0.3 - E5+G5:0.8", .4f));

    // A snowman can't believe how warm she is.
    static Node AtTheWindow() => Page(new Backdrop(Place.Snow),
        Pic("snowman", 300, 20, 460).Floating().Moves(-200, 20, 0, 1.1f).Leaves(1.1f),
        Pic("snowman gasps", -200, 20, 460).Floating().Appears(1.1f).Moves(-1100, 20, 2.6f, 2),
        WholeStage.Of(Compartment),
        Curtains(),
        Friend("pip", 400, Pose.Shoulders, 1.75f, -700).Looks(-8, 2).Wears(Clothes.Coat | Clothes.Scarf).Feels(Feeling.Happy, 1.2f));

    static Node Curtains() => AsOne(Pic("scenery/curtain", -610, 80, 720), Pic("scenery/curtain", 610, 80, 720).Mirrored());

    // The wind nearly takes it.
    Node OutOfTheWindow() => Page(new Backdrop(Place.Snow),
        WholeStage.Of(Carriage),
        Above(-190, Friend("fox", 20, Pose.Wave, 1.5f, -520, wears: TheCap).Wears(Clothes.Gloves).Feels(Feeling.Proud).Looks(-7, 4)),
        Friend("🐦", 900, Pose.Fly, .9f, -80).Feels(Feeling.Surprised).Moves(720, -20, 0, 2));

    // What flies out of the window lands on somebody.
    static Node TheyFlyAway() => Page(new Backdrop(Place.Snow),
        Pic("snowman", 250, 0, 460).Floating(),
        WholeStage.Of(Compartment),
        Curtains(),
        Pic(Shoes, -330, -300, 190).Moves(250, 230, .5f, .6f).Grows(.8f, .5f, .6f).Turns(-340, .5f, .6f),
        Fox().Wears(Clothes.Gloves | Clothes.Shoes).Feels(Feeling.Surprised).Leaves(1.1f),
        InBoots(Fox()).Wears(Clothes.Gloves).Feels(Feeling.Happy).Appears(1.1f),
        Warm(Friend("pip", 730, Pose.Point, 1.5f, -560)).Looks(-8));

    /// <summary>
    /// TheyFlyAway puts two of him on the same spot, one in shoes and one in boots. They change at
    /// 1.1, just when the shoes land, as these start at .5 and fly for .6.
    /// </summary>
    static Node Fox() => Friend("fox", -470, Pose.Stand, 1.3f, -400, wears: TheCap).Looks(8);

    /// <summary>
    /// The shorts are measured by the fox's height, so they fit him at any size: at a height of 400
    /// they are 128 large and sit 100 below his middle. The fox himself is returned, so that
    /// callers can go on dressing or turning him.
    /// </summary>
    static Node InShorts(Node fox)
    {
        InBoots(fox, .3f).Add(Pic(Shorts, 0, -.25f * fox.Height, .32f * fox.Height));
        return fox;
    }

    /// <summary>
    /// Both snowmen are at the same place and change at .8, so he seems to gasp. The drift comes
    /// last and hides the fox's boots.
    /// </summary>
    static Node OnTheHill() => View(Place.Snow, 1.5f, -240, 120,
        Pic("snowman", -560, -90, 620).Floating().Leaves(.8f),
        Pic("snowman gasps", -560, -90, 620).Floating().Comes(.8f),
        InShorts(Friend("fox", 250, Pose.Cheer, 1.2f, -300, wears: TheCap)).Wears(Clothes.Gloves).Feels(Feeling.Proud),
        Drift(250, -320, 1300));

    /// <summary>
    /// His head end is cut off at -230 and the drift lies over the cut, so he seems to be stuck in
    /// it.
    /// </summary>
    Node HeadFirst() => View(Place.Snow, Mood.Evening, 1.5f, 240, 80,
        Above(-230, InShorts(Friend("fox", -230, Pose.Stand, 1.4f, 130)).Wears(Clothes.Gloves).Turned(176)),
        Drift(-230, -250, 1300),
        Pic(TheCap, -640, -260, 230).Turned(-14),
        Warm(Friend("pip", 520, Pose.Laugh, 1.7f, -600)).Looks(-8));

    // Only what is above such a height is seen of somebody.
    static Node Above(float height, Node who)
    {
        // The mask reaches from `height` to the top of the stage. On a stage 1080 high, -230 gives
        // a middle of 155 and a mask 770 high. Whoever is in it is moved back by that middle, and
        // so stays where they were placed.
        var middle = (World.Height / 2 + height) / 2;
        return Group("above", 0, middle, World.Width, World.Height / 2 - height, new Mask(), AsOne(who).At(0, -middle)).Meant();
    }

    // Things lie all around it.
    Node Suitcase(C2_L01_V1 part)
    {
        // Eight places for seven words and the socks, taken in the order of the cards. Words[4] is
        // the first card and lies at (800, 300); the socks get the last place.
        Vector2[] lie = [new(800, 300), new(-800, 290), new(800, -175), new(-790, 65), new(810, 65), new(-810, -160), new(790, -405), new(-840, -395)];
        int[] order = [4, 0, 6, 2, 5, 1, 3];
        // Nobody packs from left to right.
        Vector2[] rows = [.. InRows(7, 4, 262, 296, 0, 30)], pockets = [rows[5], rows[1], rows[6], rows[3], rows[0], rows[4], rows[2]];
        // ClickedRight hides child 0 and shows "right", so the outline must stay first and the
        // name must stay. ToArray matters, too: PlacesFor and AsOne both go through the outlines,
        // and a lazy query would build other nodes for each of them.
        var outlines = Words.Select((c, i) => Group(c.Text, pockets[i].X, pockets[i].Y, 240, 270,
            Group("outline", 0, 0, 240, 270, new Shape { Color = Color.Clear }, ShadowOf(c.Picture, 215)),
            Later("right", Group("", 0, 0, 240, 270, new PopUp(), Stowaway(c.Text), Pic(c.Picture, 0, 0, 235))))).ToArray();
        PlacesFor(part, outlines);
        // ClickedRight moves this lens towards what was packed, so the part and the view must have
        // the same one.
        part.near = Lens.Of(1.12f);
        return View(Place.Bedroom, Mood.Evening, 1.6f, 0, 300,
            part.near,
            // Cap and scarf hang on pegs, and the boots stand on a board.
            AsOne(Peg(-800, 355), Peg(-790, 140), Plank(800, 222, 260, 34)),
            WholeStage.Of(LargeSuitcase),
            AsOne(outlines),
            // Nobody packs the socks, so the last thing isn't the only one left.
            Loose(CardsToDrag(part, order.Select(i => Words[i]).Append(new("socks", "🧦")).Pictured(), 205, i => lie[i])));

        static Node Peg(float x, float y) => AsOne(Plank(x, y, 230, 44), Oval(x, y - 5, 40, 40, "#FFE08A", "#D9962F"));
    }

    // Somebody wants to come, too.
    static Node? Stowaway(string thing) => thing switch
    {
        "boots" => Friend("mouse", -40, Pose.Stand, .6f, -20),
        "cap" => Friend(Dyed("🐦", "#F2545B"), 10, Pose.Stand, .5f, 40),
        "shorts" => Friend("🐁", 20, Pose.Stand, .5f, 30),
        _ => null,
    };

    static readonly Color[] paints = [Color.Red, Color.Orange, Color.Yellow, Color.Green, Color.Blue, Color.Purple, "#FF7FA8"];
}
