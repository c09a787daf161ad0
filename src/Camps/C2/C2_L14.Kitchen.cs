using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Panda carries his basket through the world; the soup is cooked at night, and served to a long line.
public sealed partial class C2_L14
{
    // It hangs in the park by night, and shadows fall on it. The cards stand on a long table below.
    static Node Tablecloth() => Group("cloth and table", 0, 0, 0, 0,
        Cord("#B98A5E", 9, new(-1150, 190), new(-400, 158), new(400, 158), new(800, 190)),
        Cut($"M -420 -190 H 420 V 150 q -35 50 -70 0 {string.Concat(Enumerable.Repeat("t -70 0 ", 11))}Z", 20, "#FFF6F0", "#FFD0D0"),
        Box(-620, -560, 44, 130, 10, "#A9704A"),
        Box(620, -560, 44, 130, 10, "#A9704A"),
        Box(0, -500, 1400, 44, 18, "#D98F5A", "#B9773F"));

    /// <summary>Wherever Panda puts down his basket, on one side or the other, he takes one thing out.</summary>
    static Node Unpacks(Backdrop place, int side, Sprite thing, Node panda, params IEnumerable<IPiece?> with) => View(place, 1.5f, side * 200, 60,
        [
            panda.At(side * 230, panda.Position.Y),
            Pic("🧺", side * -560, -270, 620).Floating(),
            Pic(thing, side * -560, -60, 260).Floating().Moves(side * -400, 260, 0, .3f).Moves(side * 150, 0, .3f, .2f).Leaves(.5f),
            .. with,
        ]);

    static Node Panda(float size = 1.5f, float y = -480) => Friend("panda", 0, Pose.Point, size, y);

    public Node V3() => TellAndTest(Words).On(Tablecloth).In(Mood.Night).ToldOn(
        // It loses its skin.
        Unpacks(new(Place.Farm), 1, "🥔", Panda().Does(Pose.Eat, .5f).Gets("🥔", .5f),
            Enumerable.Range(0, 4).Select(i => Oval(60 + i * 20, -80, 130, 36, "#B07A45").Turned(i * 40)
                .Comes(.7f + i * .3f)
                .Moves(-60 + i * 170, -360, .8f + i * .3f, .5f))),
        // A duck swims in his tears.
        Unpacks(new(Place.River), -1, "🧅", Panda(1.8f, -640).Gets("🧅", .5f).Does(Pose.Cry, .8f),
            Pic(Sorry, 250, -90, 330).Floating().Comes(.8f),
            Flat("water", 0, -450, 2000, 240, "#63B8F5", 0).Comes(.7f),
            Pic("🦆", -720, -290, 260).Floating().Comes(.8f)),
        // A flute!
        Unpacks(new(Place.Hills, Mood.Evening), 1, "🌽", Panda(1.3f, -430).Does(Pose.Drink, .5f).Gets("🌽", .5f).Feels(Feeling.Content, .5f),
            Friend("🐥", 690, Pose.Cheer, .9f, -420),
            Pic("🎵", 520, 150, 170).Floating().Comes(.8f).Moves(700, 330, .8f, 3),
            Pic("🎶", -60, 200, 190).Floating().Comes(1.3f).Moves(-170, 380, 1.3f, 3)),
        Unpacks(new(Place.Meadow), -1, "🌿", Panda(1.9f, -700).Does(Pose.Eat, .5f).Gets("🌿", .5f).Feels(Feeling.Content, .5f).Does(Pose.Sneeze, 1.2f),
            Near("wildflowers", -800, -340, 620),
            Pic("🐝", 230, 160, 190).Floating().Moves(900, 420, 1.3f, .6f)),
        Unpacks(new(Place.CampSite, Mood.Night), 1, "pot", Panda(1.25f, -400).Does(Pose.Cheer, .5f).Wears("pot", .5f).Does(Pose.Dance, 1)),
        // It is even too hot for somebody else.
        Unpacks(new(Place.Snow), -1, "soup", Panda().Gets("soup", .5f).Feels(Feeling.Sings, .8f),
            Pic("snowman gasps", -750, -130, 560).Grows(.6f, .8f, 1.6f).Moves(-750, -250, .8f, 1.6f),
            Pic("💨", 60, 20, 230).Floating().Mirrored().Comes(.9f).Moves(330, 80, 1, .8f).Leaves(1.9f)));

    public Node V4()
    {
        (string Name, Sprite Picture, string Line)[] food =
        [
            ("potato", PictureOf("potato"), "First, a potato."),
            ("onion", PictureOf("onion"), "Now an onion."),
            ("corn", PictureOf("corn"), "It's your turn! Put the corn into the pot."),
            ("herb", PictureOf("herb"), "Now a green herb."),
            ("carrot", "🥕", "I like carrots. A carrot, please!"),
            ("tomato", "🍅", "And a red tomato."),
            ("salt", "🧂", "A little salt, and the soup is ready!"),
        ];
        var pot = Pot(430, 20, 720, [.. food.Select(f => (f.Name, f.Picture))]);
        var part = new C2_L14_V4
        {
            isTutorial = true, dragMode = ITemDragDropMode.SlotMultiItem, cookTrans = pot, cursorObj = Finger(),
            problems = [Ask("Let's make soup! Here is the pot."), .. food.Select(f => Ask(f.Line, $"{f.Name},pot"))],
        };
        PlacesFor(part, pot);
        int[] order = [2, 0, 5, 3, 6, 1, 4];
        var table = CardsToDrag(part, [.. order.Select(i => (food[i].Name, food[i].Picture))], 205, i => new(-800 + i % 3 * 235, 235 - i / 3 * 235));
        foreach (var card in part.dragItemList) card.Add(Later("right", Pic("✅", 70, -70, 80)));
        part.items = [.. food[..2].Select(f => new C2_L14_V4_Item { fObj = Array.Find(part.dragItemList, c => c.Name == f.Name), sObj = pot })];
        (part.firstObj, part.secondObj) = (part.items[0].fObj, pot);
        // Who smells the soup when it's ready?
        pot["salt"].Add(Friend("bear", 600, size: 1.2f, y: -480).Feels(Feeling.Hungry).Walks(250));
        return Scene(part,
            Landscape(new(Place.CampSite, Mood.Night), 1.3f, 100, 60),
            Pic("soft light", 430, -100, 1500).Floating(),
            Pic("campfire", 430, -330, 560).Floating().Wobbles(4, .3f),
            Panel("cupboard", -565, 5, 760, 750, "#C98E5C",
                Panel("inside", 0, 0, 706, 696, "#9A6844"),
                Box(0, 112, 706, 22, 0, "#C98E5C"),
                Box(0, -123, 706, 22, 0, "#C98E5C")),
            // Somebody small has a look from the lowest shelf.
            Friend("mouse", -445, Pose.Clap, .42f, -345).Feels(Feeling.Hungry),
            pot,
            table,
            part.cursorObj);
    }

    public Node V7()
    {
        (string Who, int Number, char Letter)[] queue =
            [("mouse", 12, 'B'), ("bear", 5, 'K'), ("owl", 20, 'A'), ("panda", 8, 'S'), ("rabbit", 15, 'F'), ("grandpa", 11, 'M')];
        const float height = 176;
        var part = new C2_L14_V7
        {
            cards = [.. Enumerable.Range(0, 46).Select(_ => new Card())],
            hereyouare = Spoken("Here you are.", "fox"),
            thanks = [.. queue.Select(q => Spoken("Thank you!", q.Who))],
            rightClip = "fx:right",
            problems = [.. queue.Select(q => q.Who.Asks($"Number {Numbers.Word(q.Number)}, letter {q.Letter}.", $"{q.Number},{q.Letter}"))],
            people = Group("people", 0, 0, 0, 0, queue.Select((q, i) =>
                Friend(q.Who, -262 + i * 215, i == 0 ? Pose.Wave : Pose.Stand, .56f / Role.Of(q.Who).Size, 90))),
            ticket = Group("ticket", -520, 205, 0, 0),
        };
        part.cardTransList = [.. part.cards.Select((_, i) =>
        {
            var isNumber = i < 20;
            var (row, column) = isNumber ? Math.DivRem(i, 10) : Math.DivRem(i - 20, 13);
            var step = isNumber ? 186 : 143;
            return Group($"card {i}", (column - (isNumber ? 4.5f : 6)) * step, -50 - row * 194, step - 14, height,
                new Shape { Color = isNumber ? Color.White : "#FFF1C9", Radius = 36, Shadow = 8 },
                RightMark(step - 14, height),
                Group("face", 0, 0, step - 14, height, Text("", 116, 0, 0, step - 14, height, weight: 800)),
                WrongSign(110));
        })];
        return Scene(part,
        [
            Landscape(new(Place.Street, Mood.Night | Mood.Snow), 1.4f, 0, 150),
            Near("fairy lights", 200, 430, 1500),
            Friend("fox", -760, Pose.Hold, .5f, 90, holds: "soup"),
            part.people,
            Panel("counter", 0, -150, 1900, 470, "#C98E5C", Panel("top", 0, 222, 1900, 40, "#E3B07C")),
            part.ticket,
            .. part.cardTransList,
        ]);
    }
}
