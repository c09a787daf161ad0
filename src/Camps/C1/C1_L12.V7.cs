/*
 * Builds a search on the beach: a line names somebody, and whoever is found has a seat waiting in
 * the boat. V7 derives everything from the things table, whose index is shared by itemsList,
 * aboard and the number given to ClickItem. The order array holds such indices in the order of
 * asking, and its length also divides the twelve passengers from the three who stay on land. The
 * part starts with the first shore and the first four things visible.
 */
namespace Kestova.Camps;

// Whoever is found jumps into the boat. It's never full! It sails from shore to shore, and then out to sea.
public sealed partial class C1_L12
{
    public Node V7()
    {
        var part = new C1_L12_V7();
        // How large each is on the beach, and where it sits in the boat.
        (string Name, Sprite Picture, float Large, Vector3 Sits)[] things =
        [
            (names[Cat], "black cat sits", 440, new(-290, 190, 240)),
            (names[Dog], Does("white dog", "sits"), 450, new(-150, 190, 250)),
            (names[Pig], "pig sits", 450, new(0, 190, 250)),
            (names[Horse], "gray horse sits", 560, new(200, 290, 360)),
            (names[Cow], "brown cow sits", 540, new(-70, 300, 360)),
            ("green frog", "frog sits", 400, new(140, 190, 210)),
            ("blue whale", "🐳", 520, new(800, 75, 260)),
            ("yellow chick", "🐥", 360, new(260, 190, 160)),
            ("orange carrot", "🥕", 340, new(350, 170, 150)),
            ("red strawberry", "🍓", 320, new(-85, 412, 100)),
            ("purple grapes", "🍇", 340, new(-245, 440, 120)),
            ("brown bear", Doing("bear", Pose.Wave), 560, new(-240, 270, 320)),
            // These stay on land.
            ("brown snail", "🐌", 380, default),
            ("grey mouse", "🐁", 360, default),
            ("brown hedgehog", "🦔", 380, default),
        ];
        // Indices into things, with each of 0 to 11 once: 8 is the carrot, so the first line is
        // "We need the orange carrot!" and the second, for 5, "Find the green frog." Passengers
        // must fill the front of the table, because its first order.Length rows get a seat.
        int[] order = [8, 5, 6, 11, 10, 4, 7, 9, 2, 1, 0, 3];
        Tell(part, [.. order.Select((thing, i) => i % 2 == 0 ? $"We need the {things[thing].Name}!" : $"Find the {things[thing].Name}.")]);
        part.aboard = [.. things[..order.Length].Select(thing => Pic(thing.Picture, thing.Sits.X, thing.Sits.Y, thing.Sits.Z))];
        // There is no room for a whale, so he swims along.
        part.aboard[Whale] = AsOne(part.aboard[Whale], Pic("splash", 800, -25, 230));
        // The first four.
        float[] places = [-230, 230, -690, 700];
        // The spot depends on the turn, not on the row: the carrot is asked for first and gets
        // -230, and the cow, at position 4, gets the same spot again. Any four in a row thus stand
        // apart. Half the size minus 365 puts every picture's lower edge at -365, for the carrot
        // 170 - 365 = -195; the whale floats at a height of its own.
        part.itemsList = [.. things.Select((thing, i) => Group(thing.Name,
            places[(i < order.Length ? Array.IndexOf(order, i) : i) % 4], i == Whale ? -60 : thing.Large / 2 - 365, thing.Large * .8f, thing.Large * .9f, new Shape { Color = Color.Clear },
            Later(AsOne(new PopUp(), Pic("⭐", -thing.Large * .4f, thing.Large * .35f, 110), Pic("⭐", thing.Large * .4f, thing.Large * .35f, 110))),
            Pic(thing.Picture, 0, 0, thing.Large)).Calls(part.ClickItem, i))];
        foreach (var later in order[4..]) part.itemsList[later].Hide();
        foreach (var stays in part.itemsList[order.Length..]) stays.Hide();
        part.shores =
        [
            Landscape(Place.Beach),
            Landscape(new(Place.Jungle, Mood.Evening)),
            Landscape(new(Place.Castle, Mood.Snow)),
            Landscape(new(Place.Farm, Mood.Night)),
            Landscape(new(Place.Sea, Mood.Evening)),
        ];
        part.shores.ShowOnly(0);
        // The whale is drawn before the swell, so the water covers its lower part, while the
        // others come after the strand and stand in front of it. Its picture for the voyage is
        // outside the boat's group, so its seat is not enlarged by 1.14 as the others are.
        return Scene(part,
        [
            .. part.shores,
            Stretched("scenery/sea", 0, -30, 1980, 330),
            part.boat = Group("boat", 0, 0, 0, 0,
            [
                Pic("scenery/rowing boat", 0, 30, 1000),
                // The large ones sit behind.
                .. new[] { Horse, Cow, 11, Cat, Dog, Pig, 5, 7, 8, 9, 10 }.Select(i => Later(part.aboard[i])),
                Pic("scenery/rowing boat front", 0, 30, 1000),
            ]).Sized(1.14f).Floating(),
            Later(part.aboard[Whale]),
            part.itemsList[Whale],
            Stretched("scenery/swell", 0, -150, 1980, 190),
            part.strand = Stroke("M -1000 0 Q -900 26 -780 4 T -520 2 T -230 6 T 90 0 T 400 5 T 720 2 T 1000 4", 22, "#FFFFFF", "#D9F1FF").At(0, -200),
            .. part.itemsList.Where((_, i) => i != Whale),
            part.sea = Later(AsOne(Stretched("scenery/sea", 0, -420, 1980, 400), Stretched("scenery/swell", -420, -215, 1250, 170), Stretched("scenery/swell", 560, -225, 1250, 170))),
            part.wrongSign = WrongSign(170),
        ]);
    }

    /// <summary>
    /// The whale's row in things, and so its index in itemsList and aboard. It must change if rows
    /// above it are added or removed.
    /// </summary>
    const int Whale = 6;
}
