/*
 * Builds a rescue game in the rain: eight animals are called one after the other, and the player
 * brings each into a mushroom house. V7 makes guests, windows, spoken lines and rooms from one
 * array, in the same order, because C8_L06_V7 finds the room and its sentence by the number of the
 * catch. After each catch the part shows that guest's room, tells what happened and hides the page
 * again, except for the last. LeafGuests watches catchIndex meanwhile and decides who sits on the
 * three leaves.
 */
namespace Kestova.Camps;

// It rains, and the water rises. There is a mushroom with many windows, and each of its rooms has a surprise.
public sealed partial class C8_L06
{
    /// <summary>
    /// The front of the suitcase is drawn at the same place and size as the open one, but after the
    /// six ants, so they seem to stand inside it.
    /// </summary>
    const string InTheTea = "ladybird in her tea", CaseFront = "front of the suitcase";

    public Node V7()
    {
        // Where the head is in each picture, and how large the picture is then, shows whose window it is.
        (string Line, Sprite Picture, Sprite? With, Vector2 Head, float Near, string Told, Node Room)[] asked =
        [
            ("Look at the clouds! Where's the ladybird?", Ladybird, null, new(-.25f, -.08f), 2, "There was hot tea. She jumped in!",
                Page(Place.LivingRoom, Mood.Evening, Table(0, Ground, 1300, 160), Pic(InTheTea, 0, 10, 820).Floating().Rocks(4))),
            ("The beetle can't swim. Help him!", Beetle, null, new(-.26f, -.1f), 2, "There was a bath. Oh no, more water!",
                Page(Place.Bathroom, Furniture("bath", 350, -240, 1.5f), Pic(Beetle, -480, -110, 640).Hops(), Pic("🛟", -350, -130, 330)).Bare()),
            ("Now the bee, with the cake.", "🐝", "🍰", new(-.27f, -.02f), 2, "There was a cake. Now there are crumbs.",
                Page(Place.Kitchen, Friend("🐝", -330, Pose.Stand, 1.5f).Feels(Feeling.Yummy), Table(380, Ground, 760, 180), Stretched("plate", 380, -140, 440, 190), Stretched("crumbs", 380, -134, 250, 130))),
            ("There was one red rose. Who has it now?", Butterfly, "🌹", new(0, -.04f), 2, "The rose was for the beetle!",
                Page(Place.Bedroom, Mood.Evening, Pic(Butterfly, -440, 0, 680).Floating().Bobs(0, 40, .3f), Pic(Beetle, 470, -120, 620), Pic("🌹", 60, -150, 440), Pic("💕", 300, 260, 250).Comes(.5f))),
            ("Take the scorpion, but gently.", Scorpion, null, new(-.03f, -.21f), 2.6f, "There were three balloons. Bang!",
                Page(Place.Party, Pic(Scorpion, -60, -100, 760), Pic("🎈", -640, 60, 420), Pic("🎈", 620, 40, 420), Pic("burst-balloon", 110, 250, 360).Comes(.6f))),
            ("Help the slow caterpillar!", "🐛", null, new(-.28f, -.16f), 2, "It crawled into a sleeping bag.",
                Page(Place.LivingRoom, Mood.Night, Pic("sleeping-bag", -80, -140, 1050).Floating().Turned(-50), Pic(CaterpillarsHead, 400, -75, 620).Wobbles(6, .3f)).Bare()),
            ("Two crickets! Catch the one with the violin.", Violinist, null, new(-.22f, .1f), 2, "There was a fish in his violin!",
                Page(Place.Theatre,
                    Friend("🦗", -620, Pose.Stand, 1.1f).FacingRight().Feels(Feeling.Surprised), Pic("🎻", -60, 70, 780).Turned(45),
                    Oval(-60, -80, 290, 230, "#A8E0FF", "#3A8FD0"), Pic(Dyed("🐟", "#FF9A3C"), -60, -80, 230).Wobbles(8, .3f), Pic("💦", 150, 60, 200).Comes(.5f),
                    Pic("🦗", 600, -150, 460), Pic("☂️", 510, 150, 420))),
            ("And the last one is … an ant with a suitcase!", "🐜", "🧳", default, 2, "There were six more ants in it!",
                Page(Place.Bedroom,
                [
                    Pic("open-suitcase", 300, -30, 900),
                    .. SideBySide(6, 108).Select((x, i) => Pic("🐜", 300 + x, -150, 220).Bobs(0, 40, .1f + i * .12f)),
                    Pic(CaseFront, 300, -30, 900),
                    Friend("🐜", -560, Pose.Cheer, 1.2f),
                ]).Bare()),
        ];
        // Three at a time sit on leaves, and the next one comes when a leaf is free.
        Vector2[] leaves = [new(-730, 150), new(-330, -100), new(25, 170)];
        // Made before its items, because every guest is given the part.
        var part = new C8_L06_V7 { _rightAudio = Spoken("Safe and dry!"), _wrongAudio = Spoken("No, somebody else first."), told = [.. asked.Select(a => a.Told)] };
        // Guests share leaves by i % 3. LeafGuests shows three in a row, such as 2, 3 and 4 on
        // leaves 2, 0 and 1, so no two meet; its Seen has to equal the number of leaves.
        Node Guest(int i, Sprite picture, Sprite? with) => NetGames.Small(part, picture, leaves[i % 3], with, sitsStill: true).Sized(1.98f);
        part.items = [.. asked.Select((a, i) => new CatchItem { _text = a.Line, _audio = Spoken(a.Line), _item = Guest(i, i == 1 ? Swimmer : a.Picture, a.With) })];
        // The beetle has fallen off his leaf.
        var swimmer = part.items[1]._item!;
        // Straight below his own leaf at -330, which stays empty until guest 4 comes.
        swimmer.Position = new(-330, -270);
        swimmer["image"].Add(Pic("💦", 90, 60, 90));
        // Number 8 gives him the third leaf, the one left free when only guests 6 and 7 remain. He
        // is not in items, so he is never called.
        var twin = Guest(asked.Length, "🦗", "☂️");
        // Whoever is safe looks out.
        Vector2[] windows = [new(-185, 60), new(0, 60), new(185, 60), new(-185, 245), new(0, 245), new(185, 245), new(0, 430)];
        // Moving the picture by the head's offset times its size brings the head to the middle of
        // the pane: the ladybird is 2 * 150 = 300 large and moves by 75 and 24. The 160 makes up
        // for the group's own height of -160, so each lit window covers its dark one. Zip stops
        // after seven windows; the eighth guest has none, and his room stays open at the end.
        part.shelter = Group("shelter", 680, -160, 0, 0, windows.Zip(asked, (at, a) => Later(Window(at.X, at.Y + 160, "#FFE08A", Pic(a.Picture, -a.Head.X * a.Near * Pane, -a.Head.Y * a.Near * Pane, a.Near * Pane)))));
        part.rooms = new Node("rooms") { With = { asked.Select(a => Later(a.Room)) } }.Fill();
        // The order is from back to front: the water covers the stems, the lit windows cover the
        // dark ones, and the rooms cover the whole game.
        return On(Place.Meadow, Scene(part,
            AsOne(leaves.Select((at, i) => Leaf(at.X, at.Y - 175, i % 2 == 0 ? 1 : -1))),
            Flat("water", 0, -450, 2000, 270, "#5CC4F0C0", 0),
            Stretched("🍄", 680, 98, 1000, 1130),
            Pic("🚪", 680, -250, 210),
            // Nobody is at home yet.
            AsOne(windows.Select(at => Window(680 + at.X, at.Y, "#4A5A86", Box(0, 0, 10, Pane, 0, "#B5652F"), Box(0, 0, Pane, 10, 0, "#B5652F")))),
            part.shelter,
            Group("animals", 0, 0, 0, 0, [new LeafGuests { Part = part, Twin = twin }, .. part.items.Select(i => i._item), twin]),
            part.rooms)).In(Mood.Rain);

        // In the path y grows downwards, so heights are negated; side = -1 mirrors the leaf.
        static Node Leaf(float x, float y, float side) => AsOne(
            Stroke($"M {x} {-y} C {x + 20 * side} {-y + 160} {x - 30 * side} 380 {x} 560", 28, "#6FB84C", "#4A8A34"),
            Cut($"M {x - 220 * side} {-y + 6} C {x - 130 * side} {-y - 80} {x + 100 * side} {-y - 70} {x + 245 * side} {-y - 30} C {x + 140 * side} {-y + 80} {x - 100 * side} {-y + 84} {x - 220 * side} {-y + 6} Z", 0, "#A4DA6E", "#5FA844"),
            Stroke($"M {x - 195 * side} {-y + 6} Q {x} {-y - 12} {x + 220 * side} {-y - 26}", 8, "#D3F0A0"));
    }

    const float Pane = 150;

    /// <summary>
    /// The mask cuts the enlarged picture to the round pane, leaving a frame 13 wide.
    /// </summary>
    static Node Window(float x, float y, Color light, params IEnumerable<Node> who) => Group("window", x, y, 176, 176,
        new Shape { Color = "#B5652F", Radius = 88 },
        Group("pane", 0, 0, Pane, Pane, [new Mask { Radius = Pane / 2 }, new Shape { Color = light, Radius = Pane / 2 }, .. who]));
}
