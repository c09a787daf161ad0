namespace Kestova.Camps;

/// <summary>Pip and Fox cook soup from their garden, and the whole street stands in a line.</summary>
public sealed class C2_L14 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Soup for everyone", "🍲");

    public override Place[] Places => [Place.Garden, Place.Garden, Place.Kitchen, Place.Kitchen, Place.Street, Place.Market, Place.Street, Place.Restaurant];

    public override string[] Hosts => ["fox", "pip", "panda", "pip"];

    static readonly Word[] words =
    [
        new("potato", "🥔", "It's a potato.", "It's brown, and it grows in the ground."),
        new("onion", "🧅", "I have an onion.", "Oh, my eyes! What is it?"),
        new("corn", "🌽", "Corn is yellow.", "It's long and yellow. What is it?"),
        new("herb", "🌿", "It's a green herb.", "It's small and green. It smells good!"),
        new("pot", "pot", "The pot is big.", "Where do we cook the soup?"),
        new("soup", "🍲", "The soup is hot.", "It's hot, and it's for everyone!"),
    ];

    /// <summary>The pot, with what swims in it; each thing waits under its name.</summary>
    static Node Pot(float x, float y, float size, params IReadOnlyList<(string Name, Sprite Picture)> inside) => Group("pot", x, y, size, size,
    [
        new Shape { Color = Color.Clear }, Pic("pot", 0, 0, size),
        .. inside.Select((thing, i) => Later(thing.Name, Pic(thing.Picture, (i - (inside.Count - 1) / 2f) * size * .62f / inside.Count, size * (i % 2 == 0 ? .17f : .13f), size * .2f, new PopUp()))),
    ]);

    static Node Falls(Sprite thing, float x, float at) => Pic(thing, x, 430, 170).Comes(at).Moves(x * .4f, 40, at, .8f).Leaves(at + .8f).Sounds("fx:splash", at + .7f);

    public Node V1() => Story(
        ([("fox", "Look at my garden! I have potatoes, corn and onions."), ("pip", "I'm hungry, Fox. Let's cook soup!")],
            Page(Place.Garden, Friend("fox", -560, Pose.Point), Big("🌽", -190, -200, 230), Big("🥔", 40, -250, 190), Big("🧅", 250, -240, 200), Friend("pip", 1150).Walks(620))),
        ([("pip", "I have a pot. It's a very big pot!")],
            Page(Place.Kitchen, Friend("pip", -620, Pose.Cheer), Big("pot", 60, -60, 600), Friend("fox", 650, Pose.Think))),
        ([("fox", "I have an onion. Oh, my eyes!"), ("pip", "My eyes, too!")],
            Page(Place.Kitchen, Table(0, Ground, 620, 230), Pic("🧅", -150, -40, 200), Pic("🧅", 40, -40, 200), Pic("🥔", 210, -50, 170), Friend("fox", -560, Pose.Hold, holds: "🧅").Does(Pose.Eyes, 2), Friend("pip", 560, Pose.Point).Does(Pose.Eyes, 4))),
        ([("fox", "One potato, two potatoes, corn and a herb!"), ("pip", "Splash! Into the pot!")],
            Page(Place.Kitchen, Friend("fox", -640, Pose.Cheer), Friend("pip", 640, Pose.Cheer), Falls("🥔", -160, .6f), Falls("🥔", 60, 1.5f), Falls("🌽", 180, 2.4f), Falls("🌿", -60, 3.3f), Big("pot", 0, -130, 520))),
        ([("bear", "Mmm! What is that? It smells so good!"), ("mouse", "It's soup! Stand in line, Bear!")],
            Page(Place.Street, Big("🍲", -700, -170, 330), Friend("bear", 1150).Walks(40), Friend("mouse", -1100).Walks(-350), Friend("panda", 1500).Walks(420), Friend("rabbit", 1900).Walks(770))),
        ([("fox", "Here you are! Soup for everyone!"), ("bear", "Thank you, Fox! Thank you, Pip!")],
            Page(Place.Street, Friend("fox", -700, Pose.Hold, holds: "🍲"), Friend("pip", -360, Pose.Cheer), Friend("bear", 40, Pose.Hold, .92f, holds: "🥣"), Friend("panda", 430, Pose.Hold, .92f, holds: "🥣"), Friend("mouse", 740, Pose.Hold, holds: "🥣"))));

    /// <summary>A hole in the ground with a flag, or with none.</summary>
    static Node Hole(string name, float x, Color? flag, params IEnumerable<Node> plants) => Group(name, x, 80, 270, 420,
    [
        new Shape { Color = Color.Clear },
        flag is { } colour ? Group("flag", 70, 30, 120, 260, Pill("pole", -50, 0, 12, 260, "#8A6A4A"), Group("cloth", 12, 88, 110, 84, new Form("M0 0 L100 50 L0 100 Z", colour) { Edge = 8 })) : null,
        Group("earth", 0, -120, 260, 110, new Shape { Oval = true, Color = "#A9714A", Bottom = "#7D5235" }, Group("hole", 0, 10, 150, 46, new Shape { Oval = true, Color = "#553621" })),
        .. plants,
    ]);

    public Node V2()
    {
        (string Name, Sprite Picture, string Where, string Line)[] plants =
        [
            ("potato", "🥔", "red", "Plant the potato at the red flag."), ("onion", "🧅", "blue", "Plant the onion at the blue flag."), ("herb", "🌿", "here there", "Plant the herb. Here, or there?"),
            ("corn", "🌽", "yellow", "Plant the corn at the yellow flag."), ("sunflower", "🌻", "purple", "Plant the sunflower at the purple flag."),
        ];
        Node Grown(int plant) => Later(plants[plant].Name, Pic(plants[plant].Picture, 0, -10, 230, new PopUp()));
        Node Sprout() => Later("right", Pic("🌱", 0, -40, 170, new PopUp()));
        float[] places = [.. SideBySide(6, 300)];
        var part = new C2_L14_V2
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            weedTransform = Later(Pic("🌿", 0, 0, 240)), weedTarget1 = Later(Group("arrow", places[2], 260, 150, 150, new Springy(), Pic("👇", 0, 0, 150))), weedTarget2 = Later(Group("arrow", places[4], 260, 150, 150, new Springy(), Pic("👇", 0, 0, 150))),
            problems = [.. plants.Select(p => Ask(p.Line, $"{p.Name},{p.Where}"))],
        };
        PlacesFor(part, Hole("yellow", places[0], Color.Yellow, Grown(3)), Hole("red", places[1], Color.Red, Grown(0)), Hole("here", places[2], null, Sprout()), Hole("purple", places[3], Color.Purple, Grown(4)), Hole("there", places[4], null, Sprout()), Hole("blue", places[5], Color.Blue, Grown(1)));
        var ready = CardsToDrag(part, [.. new[] { 2, 0, 4, 1, 3 }.Select(i => (plants[i].Name, plants[i].Picture))], 195, i => new(-520 + i * 260, -240));
        return Scene(part, [new Backdrop(Place.Garden), Panel("bed", 0, -50, 1850, 190, "#94633F"), .. part.slotItemList, part.weedTarget1, part.weedTarget2, part.weedTransform, ready]);
    }

    public Node V3() => TellAndTest(words);

    public Node V4()
    {
        (string Name, Sprite Picture, string Line)[] food =
        [
            ("potato", "🥔", "First, a potato."), ("onion", "🧅", "Now an onion."), ("corn", "🌽", "It's your turn! Put the corn into the pot."), ("herb", "🌿", "Now a green herb."),
            ("carrot", "🥕", "I like carrots. A carrot, please!"), ("tomato", "🍅", "And a red tomato."), ("salt", "🧂", "A little salt, and the soup is ready!"),
        ];
        var pot = Pot(430, 20, 720, [.. food.Select(f => (f.Name, f.Picture))]);
        var part = new C2_L14_V4
        {
            isTutorial = true, dragMode = ITemDragDropMode.SlotMultiItem, cookTrans = pot, cursorObj = Finger(),
            problems = [Ask("Let's cook soup! Here is the pot."), .. food.Select(f => Ask(f.Line, $"{f.Name},pot"))],
        };
        PlacesFor(part, pot);
        int[] order = [2, 0, 5, 3, 6, 1, 4];
        var table = CardsToDrag(part, [.. order.Select(i => (food[i].Name, food[i].Picture))], 205, i => new(-800 + i % 3 * 235, 235 - i / 3 * 235));
        foreach (var card in part.dragItemList) card.Add(Later("right", Pic("✅", 70, -70, 80)));
        part.items = [.. food[..2].Select(f => new C2_L14_V4_Item { fObj = Array.Find(part.dragItemList, c => c.Name == f.Name), sObj = pot })];
        (part.firstObj, part.secondObj) = (part.items[0].fObj, pot);
        return Scene(part, new Backdrop(Place.Kitchen), Panel("table", -565, 0, 760, 760, "#FFD3DA"), pot, table, part.cursorObj);
    }

    public Node V5() => Dialogue(
        ("bear", "What's in the pot, Pip?", "pot"),
        ("pip", "Soup! I have corn, herbs and an onion.", "🌽"),
        ("mouse", "Do you like onions, Bear?", "🧅"),
        ("bear", "Yes, I do. But they don't like my eyes!", "😭"),
        ("pip", "Here you are, Mouse.", "🥣"),
        ("mouse", "Thank you! Is it hot?", "🥵"),
        ("pip", "Yes! Wait a little.", "⏳"),
        ("bear", "My bowl is empty. Can I have the pot?", "😋"),
        ("pip", "Oh, Bear!", "🐻"));

    // At the market stall everything has its place.
    public Node V6() => HearAndTap(words, Place.Farm);

    public Node V7()
    {
        (string Who, int Number, char Letter)[] queue = [("mouse", 12, 'B'), ("bear", 5, 'K'), ("owl", 20, 'A'), ("panda", 8, 'S'), ("rabbit", 15, 'F'), ("grandpa", 11, 'M')];
        const float width = 143, height = 100;
        var part = new C2_L14_V7
        {
            cards = [.. Enumerable.Range(0, 46).Select(_ => new Card())],
            hereyouare = Spoken("Here you are.", "fox"),
            thanks = [.. queue.Select(q => Spoken("Thank you!", q.Who))],
            rightClip = "fx:right",
            problems = [.. queue.Select(q => q.Who.Asks($"Number {Numbers.Word(q.Number)}, letter {q.Letter}.", $"{q.Number},{q.Letter}"))],
            people = Group("people", 0, 0, 0, 0, queue.Select((q, i) => Friend(q.Who, -330 + i * 225, i == 0 ? Pose.Wave : Pose.Stand, .56f / Role.Of(q.Who).Size, 90))),
        };
        part.cardTransList = [.. part.cards.Select((_, i) =>
        {
            var (row, column) = i < 20 ? Math.DivRem(i, 10) : (2 + (i - 20) / 13, (i - 20) % 13);
            var step = row < 2 ? 1840f / 12 : 1840f / 13;
            return Group($"card {i}", (column - (row < 2 ? 4.5f : 6)) * step, 20 - row * 112, width - (row < 2 ? 0 : 10), height,
                new Shape { Color = row < 2 ? Color.White : "#FFF1C9", Radius = 30, Shadow = 8 },
                RightMark(width, height),
                Group("face", 0, 0, width, height, Text("", 76, 0, 0, width, height, weight: 800)),
                WrongSign(80));
        })];
        return Scene(part, [new Backdrop(Place.Street), Friend("fox", -720, Pose.Hold, .6f, 90, holds: "🍲"), part.people, .. part.cardTransList]);
    }

    public Node V8() => ClosingCards([.. words.Select(w => (w.Text, w.Picture))],
        ("It's yellow, and it's in the soup.", "corn"),
        ("Oh, my eyes! It's an …", "onion"),
        ("We cook the soup in a …", "pot"),
        ("It's brown, and it isn't an onion.", "potato"),
        ("Here you are! It's hot!", "soup"),
        ("It's green, and it smells good.", "herb"),
        ("I have an onion. Find it!", "onion"),
        ("Everyone stands in a line. What do they want?", "soup"),
        ("Find the potato.", "potato"),
        ("The soup is ready. It is in the …", "pot"));
}
