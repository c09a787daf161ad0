/*
 * Builds three pages about toys after dark: a house with pairs behind its shutters, a shelf on
 * which toys are put to bed, and a station from which found toys leave by train. Each method makes
 * its part first, lets it or the helpers build the nodes, and returns the scene around it. Places,
 * toys, lines and numbers are matched by their position in a list. The evening passes with the
 * question number in V8, while V6 and V7 are night throughout.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// At night: whose light is still on, who goes to bed on the shelf, and who takes the last train.
public sealed partial class C1_L07
{
    // Behind the shutters of a house live the toys, and those who play with them.
    public Node V6()
    {
        var part = new C1_L07_V6();
        // Table has to run before the house is built, because the windows are placed by the
        // shutters in itemsTrans.
        var scene = part.Table(
            ("Find the two teddies.", "🧸"),
            ("Find the two robots.", "🤖"),
            ("Find the two trains.", "🚂"),
            ("Find the two dolls.", "🪆"),
            ("Find the two kites.", "🪁"),
            ("Find the two yo-yos.", "🪀"));
        // Entry i lives behind shutter i. The twelve entries hold each of the six toys twice, once
        // alone and once with a friend, or twice with none: the teddies are 0 and 1, the robots 2
        // and 7.
        Node[] atHome =
        [
            AsOne(Pic("🧸", -30, -20, 190), Pic("💤", 90, 60, 80)), Plays("fox", "🧸"), Plays("jun", "🤖"), Pic("🪀", 0, 0, 180),
            Plays("panda", "🪁"), Plays("mei", "🪆"), Pic("🚂", 0, -15, 210), Friend("robot", 0, Pose.Dance, .42f, -125),
            Plays("bear", "🚂"), Plays("zarir", "🪀"), Pic("🪁", 0, 0, 200), Pic("🪆", 0, -10, 210),
        ];
        // Each window takes the position of its shutter, so the house follows if the table is laid
        // out differently. The mask cuts what is larger than the pane. There must be an entry in
        // atHome for every shutter, or the index runs out.
        var house = AsOne(
        [
            Box(165, 60, 1420, 900, 40, "#B5638C", "#7A3F78"),
            Box(165, 490, 1500, 70, 24, "#6A4BA8", "#4A3480"),
            .. part.itemsTrans.Select((shutter, i) => Group("window", shutter.Position.X, shutter.Position.Y, 292, 234,
                new Mask { Radius = 36 },
                Box(0, 0, 292, 234, 36, "#FFE58A", "#FFB95C"),
                atHome[i],
                Box(0, -112, 292, 16, 0, "#FFF6E0"))),
            Pic("scenery/roses", -480, -390, 330).Floating(),
            Pic("scenery/roses", 810, -380, 360).Floating(),
        ]);
        scene.Add(house);
        // Added last, the house would lie over the shutters, so it is moved to the back. This can
        // only follow Add, since the index counts among the children of the scene.
        house.Index = 0;
        return On(Place.Street, scene).In(Mood.Night);

        static Node Plays(string who, Sprite with) => Friend(who, 0, Pose.Hold, .5f, -190, with).Feels(Feeling.Happy);
    }

    public Node V7()
    {
        // Slots, toys, shadows and duvets are all reckoned from this, but the boxes behind them
        // are fixed at 250 by 240 and the places 270 apart, which limits how far it can grow.
        const float size = 215;
        var part = new C1_L07_V7 { wrongSign = WrongSign(180) };
        Tell(part, ["It's late. Put the toys on the shelf!", .. Words.Select(t => $"Good night, {t.Text}! Put it on the shelf.")]);
        // On two boards; each place has the shadow of its toy.
        Node[] places = [.. Words.Select((toy, i) => Group($"place {i + 1}",
            180 + (i < 4 ? i - 1.5f : i - 5) * 270,
            i < 4 ? 340 : 70, size, size, new Shape { Color = Color.Clear },
            ShadowOf(toy.Picture, size * .9f),
            new InventorySlot { slotIdx = i + 1 }))];
        // The group sits at 0, 0, so the positions of the places are also positions in the scene.
        // The coloured boxes below rely on that.
        part.slotParent = Group("places", 0, 0, World.Width, World.Height, places);
        // One spot on the floor for each toy, by index, so there must be at least as many spots as
        // words. From left to right they hold toys 3, 1, 5, 4, 0, 2, 6, so the floor does not give
        // away the order of the shelf.
        Vector2[] about = [new(420, -265), new(-255, -265), new(640, -215), new(-480, -215), new(200, -220), new(-25, -250), new(850, -260)];
        // Item numbers begin at 0 and slot numbers at 1, so toy i belongs in slot i + 1. Duvet and
        // sleep sign are children of the toy and go along when it is dragged.
        var items = Group("toys", 0, 0,
            World.Width, World.Height,
            Words.Select((toy, i) => Group(toy.Text,
                about[i].X,
                about[i].Y, size, size,
                new Picture(toy.Picture),
                new DraggableItem { itemIdx = i },
                Later("asleep", AsOne(Duvet(0, -size * .3f, size * 1.08f, size * .44f, Strong[i % Strong.Length]), Pic("💤", size * .42f, size * .42f, 70))))));
        // From back to front: the toys come after the slots, so that one is seen in front of the
        // shelf. The mouse stands at -45, the top of the lower plank, which is -58 plus half of
        // 26.
        return Scene(part,
        [
            new Backdrop(Place.Bedroom, Mood.Night),
            new DragDropPart(),
            Pic("soft light", 180, 200, 1900).Floating(),
            Box(180, 205, 1180, 580, 40, "#A8653C", "#7A4528"),
            .. places.Select((place, i) => Box(place.Position.X, place.Position.Y, 250, 240, 30, Pastels[i % Pastels.Length], Pastels[i % Pastels.Length].Darker(.16f))),
            Plank(180, 212, 1160, 26),
            Plank(180, -58, 1160, 26),
            Friend("🐁", 675, Pose.Sleep, .8f, -45),
            Friend("pip", -740, Pose.Point, 1.05f, wears: "nightcap").Feels(Feeling.Tired),
            part.slotParent, items, part.wrongSign,
        ]);
    }

    // Whatever is found says goodbye, and goes by train. The last one leaves at night.
    public Node V8()
    {
        // AsOne gathers the toy and whatever does adds to it, so that all of it leaves together at
        // 1.7. What a toy does should be over by then: the balloon rises from .3 for 1.2 and is
        // done at 1.5.
        static Node Goes(Sprite toy, float x, float y, float size, Func<Node, Node> does) =>
            Spot("", toy, x, y, size, thing => AsOne(does(thing)).Leaves(1.7f)).Nearer(1.45f);
        // Questions count from 0, so 0 to 3 are by day, 4 to 6 in the evening and 7 to 9 at night.
        static Mood Hour(int question) => question < 4 ? Mood.Day : question < 7 ? Mood.Evening : Mood.Night;
        var part = new C1_L07_V8();
        // Moves names a target in the scene, while Bobs names a distance, so a toy that is put
        // elsewhere needs new targets as well. The balloon goes from 330 to 390 and the mouse from
        // 125 to 185, both 60 in the same time, which keeps them together. The ten landscapes must
        // match the ten questions in number.
        return On(Place.Station, WithCounter(part.LooksFor(part.ClickItem, Friend("pip", -730, Pose.Point),
            [
                WithEachQuestion(Enumerable.Range(0, 10).Select(i => Landscape(new(Place.Station, Hour(i))))),
                Pic("bench", -310, -30, 540),
                Pic("🧳", 90, -70, 330),
                Pic("luggage-trolley", 790, -20, 440),
                Cord("#E8475B", 8, new(560, 540), new(560, 320)),
            ],
            ("I see a robot. Do you?",
                Goes(Doing("robot", Pose.Wave), 540, -50, 360, robot => robot.Bobs(0, 80, .1f).Wobbles(12, .1f).Wobbles(12, .8f))),
            ("Fox sleeps with it. It's brown.",
                Goes("🧸", -420, 50, 230, teddy => AsOne(teddy.Turns(80, .1f, .5f), Pic("💤", -350, 200, 130).Comes(.5f)))),
            ("It flies, and it has a tail.", Goes("🪁", -350, 310, 270, kite => kite.Moves(-200, 400, .1f, .5f).Moves(-420, 410, .6f, .6f))),
            ("Choo, choo! What is it?", Goes("🚂", 310, -80, 230, train => train.Moves(100, -80, .1f, 1.2f))),
            ("Mei dances with it.", Goes("🪆", -190, 50, 230, doll => doll.Bobs(0, 70, .1f).Wobbles(20, .1f).Wobbles(20, .8f))),
            ("One piece, two pieces! It's green.",
                Goes("🧩", 90, 130, 210, piece => AsOne(piece, Pic("🧩", 200, 430, 210).Moves(205, 130, .1f, .5f).Sounds("fx:pop", .6f)))),
            ("It goes up and down.", Goes("🪀", 560, 280, 200, yoyo => yoyo.Bobs(0, -150, .1f, .3f).Bobs(0, -150, .8f, .3f))),
            ("Kick it!", Goes("⚽", -80, -130, 170, ball => ball.Moves(500, 330, .1f, .5f).Moves(1200, 100, .6f, .5f).Sounds("fx:bounce", .1f))),
            ("It's red. Beep, beep!",
                Goes("🚗", 800, 140, 250, car => car.Bobs(0, 50, .1f, .15f).Bobs(0, 50, .5f, .15f).Sounds("tune@tuba:F4:0.14 F4:0.25", .1f))),
            ("Don't pop it!", Goes("🎈", 190, 330, 250, balloon => AsOne(balloon.Moves(190, 390, .3f, 1.2f), Friend("🐁", 170, Pose.Jump, .7f, 125).Moves(170, 185, .3f, 1.2f))))),
            part, Grows.Train));
    }
}
