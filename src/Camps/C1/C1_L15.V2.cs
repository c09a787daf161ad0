/*
 * Builds a search in the dark bedroom with eight things to find. One table holds a row for each
 * thing: its line, its picture, its place and the page seen in the light. V2 makes the spoken
 * lines, the touchable items and the pages from these rows, so all three share the row's index.
 * InTheLight builds the pages, hidden at first, and each item's light points to the page of its
 * own row.
 */
namespace Kestova.Camps;

// At night everything in the room is awake, and Pip's torch finds it.
public sealed partial class C1_L15
{
    public Node V2()
    {
        // Row 4, counted from zero, is the wheel. A row put in before it moves the tutorial to
        // another thing.
        var part = new C1_L15_V2 { isAnimation = true, tutorialIdx = 4 };
        (string Line, Sprite Thing, float X, float Y, float Size, Node Page)[] things =
        [
            ("This is a bed.", Bed, 570, 10, 640, InTheLight(1.7f, 300, -60,
                Friend("fox", 0, Pose.SleepInBed, 1.6f, -420).AtIt(),
                Friend("🐁", 330, Pose.Sleep, .9f, 60).Floating())),
            ("This is a basket.", Basket, -560, -200, 340, InTheLight(1.9f, 560, 330,
                Friend("🐈", 0, Pose.Cheer, 1.9f, -170),
                Pic(Basket, 0, -140, 760))),
            ("I see a shelf.", "scenery/toy shelf", -330, 70, 520, InTheLight(1.5f, -300, -30,
                Pic("scenery/toy shelf", 0, -80, 900),
                Friend("🐁", 130, Pose.Read, .9f, 185))),
            ("I see a bin.", Bin, 170, -200, 310, InTheLight(1.4f, -380, 200,
                Friend("zarir", 150, Pose.Cheer, 1.35f, -260).Feels(Feeling.Laughs),
                Pic(Bin, 150, -150, 620),
                Pic("🍌", -120, 190, 200))),
            ("This is a wheel.", Wheel, -760, 40, 340, InTheLight(1.6f, 0, 60,
                Pic(Wheel, -60, 20, 850).Floating().Turns(-900, 0, 5),
                Friend("🐁", -60, Pose.Run, 1.6f, -330))),
            ("I see a teddy.", "🧸", -190, -210, 290, InTheLight(2.6f, 0, 700,
                Pic("🧸", 60, -10, 820).Wobbles(5, .3f).Wobbles(5, 1.1f),
                Friend("🐁", 60, Pose.Sleep, 1.1f, -290))),
            ("I see a T-shirt.", "👕", 90, 215, 300, InTheLight(2, 760, -330,
                Friend("owl", 0, Pose.Hold, 1.6f, -510, "👕").Feels(Feeling.Happy))),
            ("<by=pip>And my ball is back!", "⚽", 600, -250, 220, InTheLight(1.2f, 190, 90,
                Friend("🐕", 520, Pose.Sit, 1.4f, -390).Looks(-8),
                Friend("pip", -190, Pose.Hold, 1.7f, -560, "⚽").Feels(Feeling.Happy))),
        ];
        Tell(part, [.. things.Select(t => t.Line)]);
        // Each thing can be touched over its full width and nine tenths of that in height. Its
        // light only refers to the page: the same node is put into the scene below, where it isn't
        // bound to the thing's small group.
        part.itemsList = [.. things.Select((t, i) => Group($"thing {i}", t.X, t.Y, t.Size, t.Size * .9f,
            new Shape { Color = Color.Clear },
            Pic(t.Thing, 0, 0, t.Size),
            Later(new Node("light") { With = { new ComesAlive { Does = t.Page, Stays = false } } })).Calls(part.ClickItem, i))];
        // The room starts 2000 to the right. Its cord sags to (90, 325), where the T-shirt hangs
        // at x 90. The pages come last, so that they cover the room.
        return Scene(part,
            new Backdrop(Place.Bedroom, Mood.Night) { Without = Furnishing.All },
            Group("room", 2000, 0, 1800, 800, [Cord("#C98E5C", 10, new(-1000, 380), new(90, 325), new(1000, 380)), .. part.itemsList]),
            AsOne(things.Select(t => t.Page)));
    }

    static Node InTheLight(float zoom, float x, float y, params IEnumerable<Node> there)
    {
        // The torchlight is added after everything else on the page, so its darkness lies over the
        // friends too.
        var page = Later(View(new(Place.Bedroom) { Without = Furnishing.All | Furnishing.Window }, zoom, x, y, [.. there, Stretched("torchlight in the dark", 0, 20, 2400, 1700)]));
        // The page lies above the things, and would otherwise catch touches meant for them.
        page.Touchable = false;
        return page;
    }
}
