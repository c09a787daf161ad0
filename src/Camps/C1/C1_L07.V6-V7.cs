/*
 * Builds two night scenes: V6, a memory game in which the cards are shutters before lit rooms, and
 * V7, in which toys are dragged to their beds. Both depend on numbers that their parts hold: V6 on
 * the pairs of C1_L07_V6, and V7 on the section number, which C1_L07_V7 compares with the indices
 * of toy and place. The order of the arrays is therefore part of the game's rules. V6 lays out the
 * part's own cards first and then builds the house from their positions.
 */
namespace Kestova.Camps;

// At night: whose light is still on, and who goes to bed on the shelf.
public sealed partial class C1_L07
{
    // Behind the shutters of a house live the toys, and those who play with them.
    public Node V6()
    {
        var part = new C1_L07_V6();
        // Line n asks for pair n of C1_L07_V6.Pairs, so these go in the same order as the pairs
        // there.
        var scene = part.Table(
            ("Find the two teddies.", Teddy),
            ("Find the two robots.", Robot),
            ("Find the two trains.", Train),
            ("Find the two dolls.", Doll),
            ("Find the two kites.", Kite),
            ("Find the two yo-yos.", TheYoYo));
        // Nobody stands before the house, so its windows are large.
        scene[0].Hide();
        // Four columns and three rows: window 5 is in column 1 and row 1, at (-66, 54). This has
        // to run before the house is made, which reads these positions.
        foreach (var (i, window) in part.itemsTrans.Index())
        {
            window.Position = new(-448 + i % 4 * 382, 330 - i / 4 * 276);
            window.Zoom = 1.12f;
            window[0].Add(Shutters(Strong[(i * 3 + i / 4) % Strong.Length]));
            // The sprite is looked up before the new piece is added, so it is the card's own
            // picture that is found and shown larger.
            window[1].Add(AsOne(Box(0, 0, 292, 234, 36, "#FFE58A", "#FFB95C"), Pic(window[1].Below<Picture>()!.Sprite!, 0, 0, 215)));
        }
        // Indexed like the cards, so whoever lives here must match Pairs: the kites, pair (4, 10),
        // are with panda at 4 and alone at 10. Moving one means changing the pairs too.
        Node[] atHome =
        [
            AsOne(Pic(Teddy, -30, -20, 200), Pic("💤", 90, 60, 80)), Plays("fox", Teddy), Plays("jun", Robot), Pic(TheYoYo, 0, 0, 200),
            Plays("panda", Kite), Plays("mei", Doll), Pic(Train, 0, -15, 220), Friend("robot", 0, Pose.Dance, .42f, -125),
            Plays("bear", Train), Plays("zarir", TheYoYo), Pic(Kite, 0, 0, 210), Pic(Doll, 0, -10, 220),
        ];
        var house = AsOne(
        [
            Box(125, 60, 1640, 1000, 40, "#B5638C", "#7A3F78"),
            Box(125, 520, 1740, 70, 24, "#6A4BA8", "#4A3480"),
            .. part.itemsTrans.Select((shutter, i) => Group("window", shutter.Position.X, shutter.Position.Y, 292, 234,
                new Mask { Radius = 36 },
                Box(0, 0, 292, 234, 36, "#FFE58A", "#FFB95C"),
                atHome[i],
                Box(0, -112, 292, 16, 0, "#FFF6E0")).Sized(1.12f)),
            Pic("scenery/roses", -800, -400, 330),
            Pic("scenery/roses", 860, -420, 300),
        ]);
        scene.Add(house);
        // Added last, it would cover the shutters; as the first child it lies behind them. From
        // here on scene[0] is the house, so the earlier Hide has to stay above.
        house.Index = 0;
        return On(Place.Street, scene).In(Mood.Night);

        static Node Plays(string who, Sprite with) => Friend(who, 0, Pose.Hold, .5f, -190, with).Feels(Feeling.Happy);

        // The wings are 146 wide with centres at -75 and 75, so they reach from -148 to 148, a
        // little over the window's 292, with a gap of 4 in the middle.
        static Node Shutters(Color color) => AsOne(new[] { -1, 1 }.Select(side => AsOne(
        [
            Box(side * 75, 0, 146, 238, 16, color, color.Darker(.12f)),
            .. Enumerable.Range(0, 4).Select(i => Box(side * 75, -84 + i * 36, 104, 20, 8, color.Darker(.16f))),
            Pic("🤍", side * 75, 76, 50),
        ])));
    }

    /// <summary>
    /// Shadow and toy both take their sprite from here, so their outlines agree.
    /// </summary>
    static Sprite Whole(Word toy) => toy.Text == "robot" ? Doing("robot", Pose.Stand) : toy.Picture;

    public Node V7()
    {
        const float size = 225;
        var part = new C1_L07_V7 { wrongSign = WrongSign(180) };
        Tell(part,
            ("pip", "It's late. Put the toys on the shelf!"),
            ("pip", "The teddy is tired. Good night!"),
            ("pip", "Put the doll on the shelf."),
            ("pip", "Sleep well, robot!"),
            ("pip", "Choo, choo! Good night, train!"),
            ("pip", "Up and down! Good night, yo-yo!"),
            ("pip", "Don't fly away, kite! Good night!"),
            ("pip", "And the puzzle! Good night!"));
        // On two boards; each place has the shadow of its toy, and nobody goes to bed from left to right.
        int[] beds = [5, 2, 0, 6, 3, 1, 4];
        // Beds 0 to 3 are on the upper board and 4 to 6 on the lower one, 270 apart. The teddy has
        // bed 5 and so lies at (180, 70); the doll has bed 2, at (315, 340). Each number may be
        // there only once. Slots count from 1 to agree with the lines.
        Node[] places = [.. Words.Select((toy, i) => Group($"place {i + 1}",
            180 + (beds[i] < 4 ? beds[i] - 1.5f : beds[i] - 5) * 270,
            beds[i] < 4 ? 340 : 70, size, size, new Shape { Color = Color.Clear },
            ShadowOf(Whole(toy), size * .9f),
            new InventorySlot { slotIdx = i + 1 }))];
        // The part takes the resting point from child slotIdx - 1, so nothing else may be put
        // among the places.
        part.slotParent = Group("places", 0, 0, World.Width, World.Height, places);
        // Where toy i waits on the floor, one entry for each word. The strays use the first two
        // again, and their From is i + 2, the line after toy i has been put to bed. Their item
        // numbers start at Words.Length, so no line accepts them.
        Vector2[] about = [new(635, -270), new(-225, -270), new(420, -270), new(-440, -270), new(205, -270), new(-10, -270), new(835, -270)];
        // Each says good night in its own way.
        Node[] dreams =
        [
            Pic("🍯", -88, 30, 96).Comes(.4f), Pic(Doll, 95, -10, 110).Comes(.4f), Pic("🔋", -88, 20, 100).Comes(.4f),
            Pic("☁️", -50, 118, 100).Comes(.3f).Bobs(0, 25, .5f, .6f), Friend("🐾🐸", 0, Pose.Sleep, .32f, 60).Comes(.4f), Pic("🐦", 30, 140, 110).Comes(.4f), Pic("🦊", 0, 60, 130).Comes(.4f),
        ];
        // The part finds the blanket, the snore and the dream by the name asleep when the toy is
        // rightly dropped, so that name must stay.
        var items = Group("toys", 0, 0,
            World.Width, World.Height,
            Words.Select((toy, i) => Group(toy.Text,
                about[i].X,
                about[i].Y, size, size,
                new Picture(Whole(toy)),
                new DraggableItem { itemIdx = i },
                Later("asleep", AsOne(Duvet(0, -size * .3f, size * 1.08f, size * .44f, Strong[i % Strong.Length]), Pic("💤", size * .42f, size * .42f, 93), dreams[i])))));
        // Nobody puts these to bed, so the last toy isn't the only one left. They roll to where others have lain.
        var strays = Group("strays", 0, 0, World.Width, World.Height, new (string Name, Sprite Toy)[] { ("car", "🚗"), ("ball", "⚽") }.Select((stray, i) =>
            Group(stray.Name, about[i].X, about[i].Y, size * .85f, size * .85f, new Picture(stray.Toy), new DraggableItem { itemIdx = Words.Length + i }).With(new WithLines { From = i + 2 })));
        // The part looks for a DragDropPart in its node, so one has to be among these. The toys
        // come after shelf and places to be seen in front, and the wrong sign comes last, over
        // them all.
        return Scene(part,
        [
            new Backdrop(Place.Bedroom, Mood.Night),
            new DragDropPart(),
            Pic("soft light", 180, 200, 1900),
            Box(180, 205, 1180, 580, 40, "#A8653C", "#7A4528"),
            .. places.Select((place, i) => Box(place.Position.X, place.Position.Y, 250, 240, 30, Pastels[i % Pastels.Length], Pastels[i % Pastels.Length].Darker(.16f))),
            .. places.Select((place, i) => Duvet(place.Position.X, place.Position.Y - 90, 242, 60, Strong[i % Strong.Length])),
            Plank(180, 212, 1160, 26),
            Plank(180, -58, 1160, 26),
            Friend("🐁", 675, Pose.Sleep, .8f, -45),
            Friend("pip", -810, Pose.Point, 1.15f, -360, wears: "nightcap").Feels(Feeling.Tired),
            part.slotParent, strays, items, part.wrongSign,
        ]);
    }
}
