/*
 * Builds a scene in which washing lies on the sand and is dragged onto a line. The table wash sets
 * one order for the spoken lines, the slots and the first items, so an index means the same
 * garment in each of them; lie adds two things that have no slot. The part object is given its
 * nodes partly before Scene is called and partly inside the argument list, whose order also
 * decides what covers what.
 */
namespace Kestova.Camps;

// Where the sun is hot a giraffe holds the line.
public sealed partial class C1_L08
{
    public Node V7()
    {
        const float line = 250;
        var part = new C1_L08_V7 { wrongSign = WrongSign(180) };
        (string Name, Sprite Picture)[] wash = [("hat", "👒"), .. clothes.Select(c => (c.Name, c.Picture))];
        // What is broad hangs as high as what is long.
        float Up(int i) => wash[i].Name switch { "hat" => 70, "T-shirt" => 50, _ => 0 };
        Tell(part, [.. wash.Select((w, i) => i == 0 ? "Everything is clean! Hang it on the line." : $"Hang up the {w.Name}.")]);
        // New nodes at each call, because a slot takes two pairs: one with WithLines, and one
        // under Later in front of the hanging garment.
        static Node Pegs() => Group("pegs", 0, 132, 140, 50, Pill("peg", -45, 0, 20, 64, Color.Red), Pill("peg", 45, 0, 20, 64, Color.Red));
        // Only the next pegs are seen.
        part.slotList = [.. wash.Select((w, i) => Group($"place {i}", -420 + i * 300, line - 140, 285, 300, new Shape { Color = Color.Clear }, new InventorySlot { slotIdx = i },
            Pegs().With(new WithLines { From = i }), Later(InTheWind(w.Picture, Up(i))), Later(Pegs())))];
        // The last two stay on the ground, one of them where the hat was.
        int[] order = [0, 3, 1, 4, 2, 5, 0];
        (string Name, Sprite Picture)[] lie = [.. wash, ("towel", "towel"), ("gloves", "🧤")];
        // The place from left to right comes from order, and odd places lie 30 lower. Item 1 has
        // place 3, so it lies at -400 + 3 * 236 = 308 and -245. Items 0 and 6 share place 0. Every
        // index of lie needs an entry in order.
        Vector2 Lying(int i) => new(-400 + order[i] * 236, -215 - order[i] % 2 * 30);
        Node Item(int i) => Group(lie[i].Name, Lying(i).X, Lying(i).Y, 270, 270, new Picture(lie[i].Picture), new DraggableItem { itemIdx = i });
        // The sun goes over the sky, and birds sit down on the line.
        static Node[] OverTheDay()
        {
            static Node Birds(int count) => AsOne(Enumerable.Range(0, count).Select(i => Friend(i == 1 ? "red bird" : "🐦", 600 - i * 290, i == 1 ? Pose.Wave : Pose.Laugh, .42f, line)));
            return
            [
                Pic("🌞", -250, 410, 210),
                AsOne(Pic("🌞", 30, 430, 220), Birds(1)),
                AsOne(Pic("🌞", 330, 420, 230), Birds(2)),
                Page(Place.Desert, Mood.Evening, Birds(3)),
                Page(Place.Desert, Mood.Evening, Pic("💨", -200, 400, 190), Pic("🍃", 0, 400, 120).Moves(900, 430, .2f, 2)),
            ];
        }
        static Node InTheWind(Sprite picture, float y)
        {
            var hangs = Pic(picture, 0, y, 300);
            // Each turn starts .7 after the one before and takes .7, so the swinging has no gaps;
            // the last begins at 13.5.
            for (var i = 0; i < 20; i++) hangs.Turns(i % 2 == 0 ? 13 : -5, .2f + i * .7f, .7f);
            return hangs;
        }
        part.firstTutorialTrans = Pic(wash[0].Picture, Lying(0).X, Lying(0).Y, 270);
        // This needs slotList to be filled. Both tutorial nodes belong to index 0: the picture
        // stands at Lying(0), where the hat that can be dragged is still wrapped in Later.
        part.secondTutorialTrans = part.slotList[0];
        part.arrowTrans = Later(Pic("👆", 20, -330, 170));
        var items = Group("clothes", 0, 0, World.Width, World.Height, lie.Select((_, i) => i == 0 ? Later(Item(0)) : i == 6 ? Item(i).With(new WithLines { From = 1 }) : Item(i)));
        return On(Place.Desert,
            Scene(part,
            [
                new DragDropPart(),
                Group("day", 0, 0, World.Width, World.Height, [new PagesOfLines(), .. OverTheDay()]),
                Pic("scenery/cactus", 1230, -30, 900),
                Pic("giraffe stands", -860, 235, 1100).Mirrored(),
                Cord("#FFFFFF", 10, new(-598, line - 18), new(-480, line), new(960, line)),
                part.pip = Friend("pip", -640, Pose.PointUp, .75f, -400),
                .. part.slotList,
                items,
                part.rider = Later(Group("flies", -640, 110, 0, 0, Friend("pip", 40, Pose.Cheer, .9f, -40).Feels(Feeling.Laughs), Pic("👖", 0, -60, 500).Turned(72).Floating()).Turned(8)),
                part.firstTutorialTrans,
                part.arrowTrans,
                part.wrongSign,
            ]));
    }
}
