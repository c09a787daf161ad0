namespace Kestova.Camps;

/// <summary>Black cat, white dog, pink pig, gray horse, brown cow.</summary>
public sealed class C1_L12 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Black cat, pink pig", "🐷");

    public override Place[] Places => [Place.Farm, Place.Meadow, Place.Garden, Place.Forest, Place.Farm, Place.Beach, Place.Hills, Place.Paper];

    public override string[] Hosts => ["pip", "fox"];

    static readonly Sprite[] animals = ["black cat", "white dog", "🐖", "gray horse", "brown cow"];

    static readonly string[] names = ["black cat", "white dog", "pink pig", "gray horse", "brown cow"];

    static readonly float[] sizes = [270, 290, 290, 400, 400];

    static readonly float[] places = [-760, -440, -110, 260, 690];

    /// <summary>The five on the grass. Those who are wet have lost their colours.</summary>
    static IEnumerable<Node> Herd(Func<int, bool>? isWashed = null, float up = 0) => animals.Select((animal, i) =>
        Group(names[i], places[i], Ground + sizes[i] / 2 - 10 + (i % 2 == 0 ? up : 0), sizes[i], sizes[i], new Picture(animal) { IsBlank = isWashed?.Invoke(i) == true }, new Hop()));

    static Node Frame(params IEnumerable<IPiece?> with) => new Node("frame") { With = { with } }.Fill();

    static IEnumerable<Node> Rain(int frame) => Enumerable.Range(0, 24).Select(i => Pic("💧", -900 + i * 211 % 1800, 480 - (i * 137 + frame * 90) % 760, 62));

    static Node Cloud(float size) => Pic("🌧️", 0, 350, size);

    public Node V1()
    {
        var part = new C1_L12_V1();
        Tell(part,
            ("pip", "Five friends play on the farm."),
            ("fox", "Look at the sky! A big cloud!"),
            ("pip", "Splash! It rains and rains!"),
            ("pip", "Oh no! The black cat is white!"),
            ("fox", "And the pink pig? It is white, too!"),
            ("pip", "All the colours are in the water!"),
            ("fox", "Don't be sad! We have brushes. Let's paint!"));
        Node Film(Mood mood, params IEnumerable<Node> frames) => new Node("page") { With = { new Backdrop(Place.Farm, mood), frames } }.Fill();
        part.itemsList =
        [
            Film(Mood.Day, Frame(Herd()), Frame(Herd(up: 70)), Frame(Herd()), Frame(Herd(up: 70)), Frame(Herd())),
            Film(Mood.Day, Frame([Cloud(200), .. Herd()]), Frame([Cloud(340), .. Herd()]), Frame([Cloud(480), .. Herd()])),
            Film(Mood.Rain, Enumerable.Range(0, 8).Select(i => Frame([Cloud(480), .. Herd(), .. Rain(i)]))),
            Film(Mood.Rain, Enumerable.Range(0, 5).Select(i => Frame([Cloud(420), .. Herd(a => a == 0 && i % 2 == 0), .. Rain(i)]))),
            Film(Mood.Rain, Enumerable.Range(0, 5).Select(i => Frame([Cloud(360), .. Herd(a => a == 0 || a == 2 && i % 2 == 0), .. Rain(i)]))),
            Film(Mood.Day, Enumerable.Range(0, 5).Select(i => Frame([C1_L01.Rainbow(), .. Herd(a => a is 0 or 2 || a <= i)]))),
            Film(Mood.Day, Frame(Painters(Pose.Hold)), Frame(Painters(Pose.Cheer))),
        ];
        return Scene(part, part.itemsList);

        // All five wait for their colours, a little further away.
        static Node[] Painters(Pose pose) =>
            [new Node("herd") { Position = new(270, -90), Scale = new(.66f), With = { Herd(_ => true) } }, Friend("pip", -740, pose, holds: "🖌️"), Friend("fox", -430, pose, holds: "🎨")];
    }

    // Somebody in the field with a mark as the second child.
    static Node[] Touched(Action<int> clicked) => [.. Herd().Select((animal, i) => Group(names[i], animal.Position.X, animal.Position.Y, sizes[i], sizes[i], new Shape { Color = Color.Clear }, Pic(animals[i], 0, 0, sizes[i]), RightMark(sizes[i], sizes[i])).Calls(clicked, i))];

    public Node V2()
    {
        var part = new C1_L12_V2();
        Tell(part,
            "Where is the white dog?", "Where is the black cat?", "Where is the gray horse?", "Where is the brown cow?", "Where is the pink pig?",
            "Who says moo?", "Who says woof?", "Who likes to play in the mud? It is pink!", "Who is gray and fast?", "Who says meow?",
            "I see a white dog and a gray horse.", "I see a black cat and a brown cow.", "I see a white dog and a pink pig.", "I see a pink pig and a gray horse.",
            "I see a black cat and a pink pig.", "I see a gray horse and a brown cow.", "I see a pink pig and a brown cow.", "I see a black cat and a white dog.");
        part.itemsList = Touched(part.ClickItem);
        return Scene(part, [new Backdrop(Place.Meadow), Drifting("☁️", -420, 380, 200), Drifting("☁️", 300, 430, 160), .. part.itemsList, part.wrongSign = WrongSign(170)]);
    }

    public Node V3()
    {
        var part = new C1_L12_V3();
        Tell(part, "Find the two black cats.", "Find the two white dogs.", "Find the two pink pigs.", "Find the two gray horses.", "Find the two brown cows.", "Find the two green frogs.");
        Sprite[] six = [.. animals, "🐸"];
        int[] faces = [0, 0, 1, 3, 5, 2, 4, 1, 4, 3, 5, 2];
        static Node Side(string name, Color top, Color bottom, Sprite picture, float size) => new Node(name) { With = { new Shape { Color = top, Bottom = bottom, Radius = 44, Border = 12, BorderColor = Color.White, Shadow = 10 }, Pic(picture, 0, 0, size) } }.Fill();
        part.itemsTrans = [.. faces.Select((face, i) => Group($"card {i}", -675 + i % 6 * 270, i < 6 ? 245 : -95, 245, 310,
            new Shape { Color = Color.Clear },
            Side("Back", Color.Green.Lighter(.2f), Color.Green, "🐾", 130),
            Later(Side("Front", Color.White, "#EAF4FF", six[face], 190)),
            i == 1 ? Later(Side("pretended", Color.White, "#EAF4FF", six[faces[8]], 190)) : null).Calls(part.ClickItem, i))];
        return Scene(part, [new Backdrop(Place.Garden), .. part.itemsTrans, part.wrongSign_1 = WrongSign(150), part.wrongSign_2 = WrongSign(150), part.arrowObj = Later(Finger())]);
    }

    public Node V4()
    {
        var part = new C1_L12_V4();
        Color[] paint = ["#3A3F52", "#FFFFFF", "#FF9CC0", "#A9B4C4", "#8A5A3C"];
        string[] sounds = ["Meow! A black cat.", "Woof! A white dog.", "Oink! A pink pig.", "Neigh! A gray horse.", "Moo! A brown cow."];
        part.itemsList = [.. animals.Select((animal, i) => Page(Place.Forest,
            Group("animal", 120, 20, 620, 620, new Picture(animal), new Hop()),
            Later(Group("splash", 120, 20, 760, 620, [new PopUp(), .. Blots(paint[i])])),
            Friend(i % 2 == 0 ? "pip" : "fox", -640, Pose.Hold, holds: "🖌️")))];
        part.contentList = [.. animals.Select(_ => "Splash! Who is it?")];
        part.clipList = [.. sounds.Select((sound, i) => Spoken(sound, i % 2 == 0 ? "pip" : "fox"))];
        return Scene(part, part.itemsList);

        static IEnumerable<Node> Blots(Color colour) => new (float X, float Y, float Size)[] { (0, 0, 430), (-230, 130, 190), (240, 110, 230), (-200, -150, 210), (210, -170, 170), (30, 240, 150), (-330, 0, 90), (360, -40, 80) }
            .Select(b => Pill("blot", b.X, b.Y, b.Size, b.Size, colour));
    }

    public Node V5() => On(Place.Farm, new C1_L12_V5().Table([.. animals.Select((animal, i) => (animal, $"Paint the {names[i].Split(' ')[1]} {names[i].Split(' ')[0]}."))]));

    public Node V6()
    {
        var part = new C1_L12_V6 { clipYes = Spoken("Yes!"), clipNo = Spoken("No!") };
        Tell(part, "Is the cow pink?", "Is the cat black?", "Is the dog brown?", "Is the horse gray?", "Is the pig pink?", "Is the cow brown?", "Is the cat white?", "Is the horse black?", "Is the dog white?", "Do you see a gray horse?");
        Node Answer(string name, Sprite sign, Color colour, float x, int number) => Group(name, x, 330, 420, 190,
            new Shape { Color = colour.Lighter(.15f), Bottom = colour, Radius = 70, Lip = 14, Shadow = 10 },
            Group("face", 0, 8, 400, 170, Pic(sign, -110, 0, 120), Text(name, 92, 60, 0, 220, 150, Color.White, weight: 800)), RightMark(420, 190)).Calls(part.ClickYesNoBtn, number);
        part.itemsList = [Answer("Yes", "👍", Color.Green, -260, 0), Answer("No", "👎", Color.Red, 260, 1)];
        return Scene(part, [new Backdrop(Place.Beach), .. Herd(), .. part.itemsList, part.wrongSign = WrongSign(150)]);
    }

    public Node V7()
    {
        var part = new C1_L12_V7();
        (string Name, Sprite Picture)[] things =
        [
            (names[0], animals[0]), (names[1], animals[1]), (names[2], animals[2]), (names[3], animals[3]), (names[4], animals[4]), ("green frog", "🐸"),
            ("blue whale", "🐳"), ("yellow chick", "🐥"), ("orange carrot", "🥕"), ("red strawberry", "🍓"), ("purple grapes", "🍇"), ("brown bear", "🐻"),
        ];
        int[] order = [8, 5, 6, 11, 10, 4, 7, 9, 2, 1, 0, 3];
        Tell(part, [.. order.Select((thing, i) => things[thing].Name switch
        {
            "purple grapes" => "Where are the purple grapes?",
            var name => i % 2 == 0 ? $"Where is the {name}?" : $"Find the {name}.",
        })]);
        part.itemsList = [.. things.Select((thing, i) => Group(thing.Name, -750 + i * 7 % 12 % 6 * 300, i * 7 % 12 < 6 ? 220 : -200, 270, 270, new Shape { Color = Color.Clear }, RightMark(270, 270), Pic(thing.Picture, 0, 0, 250)).Calls(part.ClickItem, i))];
        return Scene(part, [new Backdrop(Place.Hills), .. LongTable(-930, 930, 98), .. part.itemsList, part.wrongSign = WrongSign(170)]);
    }

    public Node V8()
    {
        var part = new C1_L12_V8 { isTutorial = true };
        (string Name, Sprite Picture)[] things = [("cat", animals[0]), ("dog", animals[1]), ("pig", animals[2]), ("horse", animals[3]), ("cow", animals[4]), ("frog", "🐸"), ("whale", "🐳"), ("chick", "🐥"), ("strawberry", "🍓"), ("carrot", "🥕")];
        (string Name, Color Colour)[] colours =
        [
            ("yellow", Color.Yellow), ("blue", Color.Blue), ("red", Color.Red), ("gray", "#A9B4C4"), ("green", Color.Green),
            ("pink", "#FF9CC0"), ("black", "#2E3445"), ("orange", Color.Orange), ("white", Color.White), ("brown", "#8A5A3C"),
        ];
        (int Thing, int Colour)[] pairs = [(8, 2), (3, 3), (1, 8), (6, 1), (5, 4), (7, 0), (9, 7), (2, 5), (8, 2), (4, 9), (0, 6)];
        part.itemsList = [.. things.Select((thing, i) => DropQuiz.Dragged(thing.Picture, i, -774 + i * 172, -235, 158)[0])];
        part.slotsList = [.. colours.Select((colour, i) => Group($"slot {i}", -680 + i % 5 * 340, i < 5 ? 285 : 35, 240, 225,
            new Shape { Color = Color.Clear },
            new InventorySlot { slotIdx = i },
            Group("paint", 0, 0, 240, 225, Pill("drop", -85, -75, 70, 70, colour.Colour), Pill("drop", 90, 70, 80, 80, colour.Colour), Pill("drop", 80, -85, 50, 50, colour.Colour), Pill("blot", 0, 0, 205, 205, colour.Colour)),
            Later(Group("filled", 0, 0, 240, 225, new PopUp(), Pic(things[pairs.First(p => p.Colour == i).Thing].Picture, 0, 0, 170)))))];
        part.problems = [.. pairs.Select(p => Ask($"The {things[p.Thing].Name} is {colours[p.Colour].Name}."))];
        (part.firstTutorialTrans, part.secondTutorialTrans) = (part.itemsList[8], part.slotsList[2]);
        var scene = Scene(part, [.. part.slotsList, .. part.itemsList.Select(item => item.Parent!), part.wrongSign = WrongSign(150), part.arrowTrans = Finger()]);
        return On(Place.Paper, WithCounter(scene, part));
    }
}
