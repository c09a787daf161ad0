/*
 * Builds two activities: tracing the letter v, and a shopping trip with a list. V2 gives Tracing
 * three words and then three pairs of scenes in the same order, where the second scene of a pair
 * shows what the traced thing has brought about. V3 keeps name, picture, line and page of each
 * thing in one array and derives the spoken lines, the rows of the list and the pages from it, so
 * that one index fits all three.
 */
namespace Kestova.Camps;

// What brings a letter, and a shopping list that fills a basket.
public sealed partial class C3_L18
{
    /// <summary>
    /// The words and the pairs handed to In belong together by position: van with the fox, vet with
    /// the dog, vegetable with the caterpillar. A new word needs a pair at the same place.
    /// </summary>
    public Node V2()
    {
        // The landscape goes in first and so lies behind whatever is passed. Sharing it keeps the
        // street still between the two scenes of the vet.
        static Node Street(params IEnumerable<IPiece?> with) => AsOne([Landscape(Place.Street, 1.5f, -300, 230), .. with]);
        // The table stands at -400 and is 284 high, so its top is at -116, which is where the
        // hungry caterpillar stands. Change the table and his y has to change with it.
        static Node Hungry(Node caterpillar) => AsOne(Landscape(Place.Farm, 1.5f, -300, 60), Table(660, -400, 520, 284), caterpillar);
        return Tracing(
            ("v", new("van", "level van", "v, v, van!", "")),
            ("v", new("vet", Doing("👩🏻‍⚕️", Pose.Hold, "🐕"), "v, v, vet!", "")),
            ("V", Taught("vegetable", "v, v, vegetable!"))).In(
                // He has waited for it, and rides on its roof.
                (Street(Friend("fox", 660, Pose.Think, .9f, -390), Pic("🧳", 860, -310, 190)), AsOne(Landscape(Place.Street, 1.5f, -300, 300), Friend("fox", 660, Pose.Cheer, .55f, 150).Floating())),
                (Street(Friend("🐕", 660, Pose.Lie, 1.3f, -380).Feels(Feeling.Sick), Pic("🩹", 610, -190, 120)), Street(Pic("💗", 650, 420, 170).Comes(.8f), Pic("scenery/plinth", 660, -205, 400))),
                (Hungry(Friend("🐛", 660, Pose.Stand, 1, -116).Feels(Feeling.Hungry)), Hungry(Friend("🐛", 660, Pose.Cheer, .55f, 290).Floating().Feels(Feeling.Yummy))));
    }

    // Each thing on Pip's list gets a tick, and is in her basket in the end.
    public Node V3()
    {
        (string Name, Sprite Picture, string Line, Node Page)[] list =
        [
            ("cabbage", PictureOf("cabbage"), "We need a cabbage. Here it is! Tick!", View(Place.Market, 1.4f, -200,
                Friend("pip", -260, Pose.Cheer, .9f, -400).Feels(Feeling.Effort),
                Pic(Giant, -260, 250, 560).Wobbles(6, .4f, .4f).Wobbles(6, 1.5f, .4f))),
            ("peas", PictureOf("peas"), "Where are the peas? They are in the box.", View(Place.Market, 1.7f, 200, 40,
                Friend("pip", -560, Pose.Eyes, 1.5f, -500).Looks(8, 4),
                Pic(Peas, -70, 30, 300).Turned(-20),
                Pic(Peas, 170, 40, 300).Turned(20),
                Friend("🐁", 50, Pose.Wave, .8f, 40).Floating(),
                Pic("📦", 50, -180, 520))),
            // It's right before her nose.
            ("pepper", PictureOf("pepper"), "I can see a green pepper.", View(Place.Market, 1.6f, 300,
                Friend("pip", -480, Pose.UseATelescope, 1.5f, -480).FacingRight(),
                Pic(Pepper, 240, -60, 620))),
            ("carrots", "🥕", "Now the carrots. Crunch, crunch!", View(Place.Market, Mood.Day, 1.6f,
                Friend("rabbit", 200, Pose.Eat, 1.5f, -420, "🥕").Feels(Feeling.Chews),
                Friend("pip", -560, Pose.Head, 1.2f, -420).Feels(Feeling.Surprised).Looks(8, 0),
                AsOne(SideBySide(5, 170).Select((x, i) => Pic("🥕", x - 40, -310, 220).Turned(i * 37 % 60 - 30))))),
            // One of them has feet.
            ("mushrooms", PictureOf("mushroom"), "The mushrooms are on the table.", View(Place.Market, 1.6f, -300,
                Table(-80, -450, 1240, 260),
                Pic(PictureOf("mushroom"), -400, -20, 360),
                Friend("🐁", -75, Pose.Stand, 1.5f, -195).Behind(Pic(PictureOf("mushroom"), 0, 0, 0), -.5f, 1),
                Pic(PictureOf("mushroom"), 240, -20, 360))),
            // Only her eyes are seen.
            ("soup", "🍲", "We have all our vegetables. Now we can make soup!", View(Place.Market, Mood.Evening, 1.6f,
                Pic("🧺", -170, -190, 900),
                Pic("🥦", -400, 40, 300),
                Pic(Pepper, 70, 30, 300),
                Friend("pip", -170, Pose.Stand, 1.2f, -330),
                Pic(Giant, -400, -80, 330),
                Pic("🥕", 60, -90, 280),
                Pic(PictureOf("mushroom"), -250, -110, 210),
                Pic(Peas, -90, -120, 230),
                // Its rim is before them, and its handle behind.
                AsOne(new CutAway { Form = "M -960 -600 H 960 V 130 H -960 Z" }, Pic("🧺", -170, -190, 900)))),
        ];
        // The array above must be complete by now, since lines, rows and pages are all taken from
        // it in its order.
        var part = new C3_L18_V3();
        Tell(part, [.. list.Select(l => ("pip", l.Line))]);
        // Rows are 128 apart and 124 high, so 4 stays free between them. Six rows run from 320
        // down to -320 and fit the panel, which reaches from 400 to -400; a seventh at -448 would
        // hang out below. The tick waits in a node named "right" inside its row.
        part.itemsList = [.. list.Select((l, i) => Group(l.Name,
            0, 320 - i * 128, 240, 124,
            Pic(l.Picture, -40, 0, 124),
            Later("right", Pic("✅", 66, 0, 104, new Springy()))))];
        // The panel comes after the pages and lies over them. At x 800 and 270 wide it covers
        // everything from 665 to 935, so what matters on a page has to stay left of that.
        return On(Place.Market, Scene(part,
            new Node("market") { With = { new PagesOfLines(), list.Select(l => l.Page) } }.Fill(),
            Panel("list", 800, 0, 270, 800, "#FFFBF0", part.itemsList)));
    }
}
