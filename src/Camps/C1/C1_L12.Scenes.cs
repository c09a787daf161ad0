namespace Kestova.Camps;

/// <summary>Black cat, white dog, pink pig, grey horse, brown cow.</summary>
public sealed class C1_L12 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Black cat, pink pig", "🐷");

    public override Place[] Places => [Place.Farm, Place.Meadow, Place.Garden, Place.Forest, Place.Farm, Place.Beach, Place.Hills, Place.Farm];

    public override string[] Hosts => ["pip", "fox"];

    static readonly Sprite[] animals = ["black cat", "white dog", "🐖", "gray horse", "brown cow"];

    static readonly string[] names = ["black cat", "white dog", "pink pig", "grey horse", "brown cow"];

    static readonly float[] sizes = [270, 290, 290, 400, 400];

    static readonly float[] places = [-760, -440, -110, 260, 690];

    /// <summary>The five on the grass. Those who are wet have lost their colours.</summary>
    static IEnumerable<Node> Herd(Func<int, bool>? isWashed = null, float up = 0) => animals.Select((animal, i) =>
        Group(names[i],
            places[i],
            Ground + sizes[i] / 2 - 10 + (i % 2 == 0 ? up : 0),
            sizes[i],
            sizes[i],
            new Picture(animal) { IsBlank = isWashed?.Invoke(i) == true },
            new Hop()));

    static Node Frame(params IEnumerable<IPiece?> with) => new Node("frame") { With = { with } }.Fill();

    static IEnumerable<Node> Rain(int frame) => Enumerable.Range(0, 24).Select(i => Pic("💧",
        -900 + i * 211 % 1800,
        480 - (i * 137 + frame * 90) % 760,
        62));

    static Node Cloud(float size) => Pic("🌧️", 0, 350, size);

    public Node V1()
    {
        var part = new C1_L12_V1();
        Tell(part,
            ("pip", "Five friends play on the farm."),
            ("fox", "Look! A big black cloud!"),
            ("pip", "Splash! It's raining and raining!"),
            ("pip surprised", "Oh no! The black cat is white!"),
            ("fox surprised", "And the pink pig is white, too!"),
            ("pip", "All the colours are in the water!"),
            ("fox", "Don't be sad! Let's paint!"));
        Node Film(Mood mood, params IEnumerable<Node> frames) => new Node("page") { With = { new Backdrop(Place.Farm, mood), frames } }.Fill();
        part.itemsList =
        [
            Film(Mood.Day, new[] { 0, 70, 0, 70, 0 }.Select(up => Frame([.. Watchers(Pose.TakeAPhoto, Pose.Cheer), .. Herd(up: up)]))),
            Film(Mood.Day, new[] { 200, 340, 480 }.Select(size => Frame([Cloud(size), .. Watchers(Pose.Stand, Pose.PointUp), .. Herd()]))),
            Film(Mood.Rain, Enumerable.Range(0, 8).Select(i => Frame([Cloud(480), .. Watchers(Pose.Hold, Pose.Stand, "☂️"), .. Herd(), .. Rain(i)]))),
            Film(Mood.Rain,
                Enumerable.Range(0, 5).Select(i => Frame([
                    Cloud(420),
                    .. Watchers(Pose.Hold, Pose.Stand, "☂️"),
                    .. Herd(a => a == 0 && i % 2 == 0),
                    .. Rain(i),
                ]))),
            Film(Mood.Rain,
                Enumerable.Range(0, 5).Select(i => Frame([
                    Cloud(360),
                    .. Watchers(Pose.Hold, Pose.Stand, "☂️"),
                    .. Herd(a => a == 0 || a == 2 && i % 2 == 0),
                    .. Rain(i),
                ]))),
            // Fox jumps in.
            Film(Mood.Day, Enumerable.Range(0, 5).Select(i => Frame(
            [
                .. Watchers(Pose.Point, Pose.Cheer, fox: i < 2),
                .. Puddle(),
                .. Herd(a => a is 0 or 2 || a <= i + 1),
                i < 2 ? null : i < 4 ? Friend("fox", 70, Pose.Jump, .95f, Ground + 260 - i * 50) : Coloured(Friend("fox", 70, Pose.Cheer, .95f)),
            ]))),
            Film(Mood.Day, Frame(Painters(Pose.Hold)), Frame(Painters(Pose.Cheer))),
        ];
        return Scene(part, part.itemsList);

        // Both look over the fence.
        static IEnumerable<Node> Watchers(Pose pip, Pose foxes, Sprite? holds = null, bool fox = true) =>
        [
            Friend("pip", -820, pip, .85f, -110, holds),
            .. fox ? [Friend("fox", -560, foxes, .85f, -110)] : Array.Empty<Node>(),
            Group("fence", -690, -70, 0, 0,
            [
                Flat("rail", 0, 10, 560, 26, "#C98237", 0),
                .. Enumerable.Range(0, 6).Select(i => Flat("board", -250 + i * 100, 0, 66, 190, "#E8A85C", 20)),
            ]),
        ];
        static Node[] Puddle() =>
        [
            Pill("puddle", 100, -310, 1100, 150, "#8FD0FF"),
            .. new Color[] { "#3A3F52", "#FFFFFF", "#FF9CC0", "#A9B4C4", "#8A5A3C" }
                .Select((colour, i) => Pill("colour", -290 + i * 195, -318 + i % 2 * 30, 250, 80, colour)),
        ];
        static Node Coloured(Node fox)
        {
            foreach (var (x, y, colour) in new (float, float, Color)[]
            {
                (-.1f, .2f, "#FF9CC0"),
                (.1f, .3f, "#8A5A3C"),
                (.02f, .06f, "#A9B4C4"),
                (-.07f, -.14f, "#8A5A3C"),
                (.09f, -.1f, "#FF9CC0"),
                (0, -.22f, "#A9B4C4"),
            })
                fox.Add(Pill("spot", x * fox.Height, y * fox.Height, fox.Height * .11f, fox.Height * .1f, colour));
            return fox;
        }
        // All five wait for their colours, a little further away.
        static Node[] Painters(Pose pose) =>
            [
                new Node("herd") { Position = new(270, -90), Scale = new(.66f), With = { Herd(_ => true) } },
                Friend("pip", -740, pose, holds: "🖌️"),
                pose == Pose.Hold ? Coloured(Friend("fox", -430, pose, holds: "🖌️")) : Friend("fox", -430, pose),
            ];
    }

    // In two rows, from close by: cat and pig sit in front.
    static readonly (float X, float Y, float Size)[] near = [(-330, -190, 340), (-640, -35, 370), (330, -190, 350), (0, -40, 420), (640, -25, 420)];

    // Whoever stands behind is drawn first.
    static IEnumerable<Node> BackToFront(Node[] herd) => new[] { 1, 3, 4, 0, 2 }.Select(i => herd[i]);

    // Somebody in the field with a mark as the second child.
    static Node[] Touched(Action<int> clicked) => [.. near.Select((at, i) => Group(names[i], at.X, at.Y, at.Size * .8f, at.Size * .8f,
        new Shape { Color = Color.Clear },
        Pic(animals[i], 0, 0, at.Size),
        RightMark(at.Size * .8f, at.Size * .8f)).Calls(clicked, i))];

    public Node V2()
    {
        var part = new C1_L12_V2();
        Tell(part,
            "Where is the white dog?", "Where is the black cat?", "Where is the grey horse?", "Where is the brown cow?", "Where is the pink pig?",
            "Moo! I'm big and brown.",
            "Woof! I'm white like snow.",
            "Oink! I'm pink, and I like mud.",
            "I'm grey, and I run fast.",
            "Meow! I'm black like the night.",
            "I see a white dog and a grey horse.",
            "I see a black cat and a brown cow.",
            "I see a white dog and a pink pig.",
            "I see a pink pig and a grey horse.",
            "I see a black cat and a pink pig.", "I see a grey horse and a brown cow.", "I see a pink pig and a brown cow.", "I see a black cat and a white dog.");
        part.itemsList = Touched(part.ClickItem);
        return Scene(part,
        [
            new Backdrop(Place.Meadow),
            Drifting("☁️", -420, 380, 200),
            Drifting("☁️", 300, 430, 160),
            .. BackToFront(part.itemsList),
            part.wrongSign = WrongSign(170),
        ]);
    }

    public Node V3()
    {
        var part = new C1_L12_V3();
        Tell(part,
            "Find the two black cats.", "Find the two white dogs.", "Find the two pink pigs.", "Find the two grey horses.",
            "Find the two brown cows.", "Find the two green frogs.");
        Sprite[] six = [.. animals, "🐸"];
        int[] faces = [0, 0, 1, 3, 5, 2, 4, 1, 4, 3, 5, 2];
        static Node Side(string name,
            Color top, Color bottom, Sprite picture,
            float size) => new Node(name) { With =
            {
                new Shape { Color = top, Bottom = bottom, Radius = 44, Border = 12, BorderColor = Color.White, Shadow = 10 },
                Pic(picture, 0, 0, size),
            } }.Fill();
        part.itemsTrans = [.. faces.Select((face, i) => Group($"card {i}", -675 + i % 6 * 270, i < 6 ? 245 : -95, 245, 310,
            new Shape { Color = Color.Clear },
            Side("Back", Color.Green.Lighter(.2f), Color.Green, "🐾", 130),
            Later(Side("Front", "#BFE3FF", "#8FCBF5", six[face], 190)),
            i == 1 ? Later(Side("pretended", "#BFE3FF", "#8FCBF5", six[faces[8]], 190)) : null).Calls(part.ClickItem, i))];
        return Scene(part,
        [
            new Backdrop(Place.Garden),
            .. part.itemsTrans,
            part.wrongSign_1 = WrongSign(150),
            part.wrongSign_2 = WrongSign(150),
            part.arrowObj = Later(Finger()),
        ]);
    }

    public Node V4()
    {
        var part = new C1_L12_V4();
        Color[] paint = ["#3A3F52", "#FFFFFF", "#FF9CC0", "#A9B4C4", "#8A5A3C"];
        string[] sounds = ["Meow! A black cat.", "Woof! A white dog.", "Oink! A pink pig.", "Neigh! A grey horse.", "Moo! A brown cow."];
        part.itemsList = [.. animals.Select((animal, i) => Page(Place.Forest,
            Group("animal", 120, -55, 620, 620, new Picture(animal), new Hop()),
            Later(Group("splash", 120, -35, 760, 620, [new PopUp(), .. Blots(paint[i])])),
            Friend(i % 2 == 0 ? "pip" : "fox", -640, Pose.Hold, holds: "🖌️")))];
        part.contentList = [.. animals.Select(_ => "Splash! Who is it?")];
        part.clipList = [.. sounds.Select((sound, i) => Spoken(sound, i % 2 == 0 ? "pip" : "fox"))];
        return Scene(part, part.itemsList);

        static IEnumerable<Node> Blots(Color colour) => new (float X, float Y, float Size)[]
        {
            (0, 0, 430),
            (-230, 130, 190),
            (240, 110, 230),
            (-200, -150, 210),
            (210, -170, 170),
            (30, 240, 150),
            (-330, 0, 90),
            (360, -40, 80),
        }
            .Select(b => Pill("blot", b.X, b.Y, b.Size, b.Size, colour));
    }

    public Node V5()
    {
        (float X, float Y, float Size)[] places = [(-370, -50, 220), (-110, -60, 230), (150, -60, 230), (440, 20, 330), (750, -10, 330)];
        return On(Place.Farm, new C1_L12_V5().Picture(Place.Farm, [], [.. animals.Zip(names, places).Select(a =>
            (a.First, $"Paint the {a.Second.Split(' ')[1]} {a.Second.Split(' ')[0]}.", a.Third.X, a.Third.Y, a.Third.Size))]));
    }

    public Node V6()
    {
        var part = new C1_L12_V6 { clipYes = Spoken("Yes!"), clipNo = Spoken("No!") };
        Tell(part,
            "Is the cow pink?", "Is the cat black?", "Is the dog brown?", "Is the horse grey?", "Is the pig pink?", "Is the cow brown?",
            "Is the cat white?", "Is the horse black?", "Is the dog white?", "Do you see a grey horse? It's eating!");
        Node Answer(string name, Sprite sign, Color colour, float x, int number) => Group(name, x, 330, 420, 190,
            new Shape { Color = colour.Lighter(.15f), Bottom = colour, Radius = 70, Lip = 14, Shadow = 10 },
            Group("face", 0, 8, 400, 170,
                Pic(sign, -110, 0, 120),
                Text(name, 92, 60, 0, 220, 150, Color.White, weight: 800)), RightMark(420, 190)).Calls(part.ClickYesNoBtn, number);
        part.itemsList = [Answer("Yes", "👍", Color.Green, -260, 0), Answer("No", "👎", Color.Red, 260, 1)];
        // Each has a holiday.
        Node[] holiday =
        [
            Pic(animals[1], -600, 0, 330),
            Pic("🌊", -660, -120, 250),
            Pic("🌊", -500, -120, 250),
            Pic(animals[3], -40, -85, 370),
            Pic("🍦", -205, -40, 130).Turned(20),
            // Cow leans back; the seat hides her legs.
            Flat("back", 790, -60, 70, 330, "#F2C14E", 24).Turned(24),
            Pic(animals[4], 660, -50, 370).Turned(22),
            Group("deckchair", 640, -190, 0, 0,
                Flat("leg", -120, -70, 30, 170, "#B57A42", 10).Turned(28),
                Flat("leg", 120, -70, 30, 170, "#B57A42", 10).Turned(-28),
                Flat("cloth", 0, 20, 430, 120, "#3D8BE0", 40),
                Flat("stripe", -100, 20, 56, 120, Color.White, 0),
                Flat("stripe", 40, 20, 56, 120, Color.White, 0)),
            Pic("⛱️", 290, -110, 400),
            Pic(animals[0], 260, -235, 260),
            Pic(animals[2], -430, -225, 310),
            Pic("🏰", -190, -245, 220),
        ];
        return Scene(part, [new Backdrop(Place.Beach), .. holiday, .. part.itemsList, part.wrongSign = WrongSign(150)]);
    }

    public Node V7()
    {
        var part = new C1_L12_V7();
        (string Name, Sprite Picture)[] things =
        [
            (names[0], animals[0]),
            (names[1], animals[1]),
            (names[2], animals[2]),
            (names[3], animals[3]),
            (names[4], animals[4]),
            ("green frog", Doing("🐸", Pose.Jump)),
            ("blue whale", "🐳"),
            ("yellow chick", "🐥"),
            ("orange carrot", "🥕"),
            ("red strawberry", "🍓"),
            ("purple grapes", "🍇"),
            ("brown bear", Doing("bear", Pose.Wave)),
        ];
        int[] order = [8, 5, 6, 11, 10, 4, 7, 9, 2, 1, 0, 3];
        Tell(part, [.. order.Select((thing, i) => things[thing].Name switch
        {
            "purple grapes" => "Where are the purple grapes?",
            var name => i % 2 == 0 ? $"Where is the {name}?" : $"Find the {name}.",
        })]);
        // Each where it likes to be.
        (float X, float Y, float Size)[] places =
        [
            (-480, -10, 220), (-800, -225, 230), (-180, -225, 240), (570, 50, 290), (120, 20, 290), (90, -245, 200),
            (430, -205, 250), (-520, -260, 170), (660, -255, 180), (-840, 245, 150), (-680, 130, 170), (840, -60, 330),
        ];
        part.itemsList = [.. things.Select((thing, i) => Group(thing.Name,
            places[i].X, places[i].Y, places[i].Size, places[i].Size, new Shape { Color = Color.Clear },
            RightMark(places[i].Size, places[i].Size),
            Pic(thing.Picture, 0, 0, places[i].Size)).Calls(part.ClickItem, i))];
        return Scene(part,
        [
            new Backdrop(Place.Hills),
            Pic("🌳", -770, 130, 520),
            Scenic.Oval(430, -270, 460, 120, "#8FD8FF", "#4FA9EC"),
            .. part.itemsList,
            part.wrongSign = WrongSign(170),
        ]);
    }

    public Node V8()
    {
        var part = new C1_L12_V8 { isTutorial = true };
        (string Name, Sprite Picture)[] things =
        [
            ("cat", animals[0]),
            ("dog", animals[1]),
            ("pig", animals[2]),
            ("horse", animals[3]),
            ("cow", animals[4]),
            ("frog", "🐸"),
            ("whale", "🐳"),
            ("chick", "🐥"),
            ("strawberry", "🍓"),
            ("carrot", "🥕"),
        ];
        (string Name, Color Colour)[] colours =
        [
            ("yellow", Color.Yellow), ("blue", Color.Blue), ("red", Color.Red), ("grey", "#A9B4C4"), ("green", Color.Green),
            ("pink", "#FF9CC0"), ("black", "#2E3445"), ("orange", Color.Orange), ("white", Color.White), ("brown", "#8A5A3C"),
        ];
        (int Thing, int Colour)[] pairs = [(8, 2), (3, 3), (1, 8), (6, 1), (5, 4), (7, 0), (9, 7), (2, 5), (8, 2), (4, 9), (0, 6)];
        // Each bucket belongs to one of them, who are still pale.
        part.itemsList = [.. things.Select((_, i) => Group($"item {i}", 0, 0, 134, 150,
            new Shape { Color = Color.Clear },
            new DraggableItem { itemIdx = i },
            Flat("bucket", 0, -18, 112, 100, colours[pairs.First(p => p.Thing == i).Colour].Colour.Darker(.08f), 24),
            Pill("rim", 0, 30, 132, 50, "#C9D6E6"),
            Pill("paint", 0, 30, 114, 34, colours[pairs.First(p => p.Thing == i).Colour].Colour)))];
        (float X, float Y, float Size)[] places =
        [
            (-390, -70, 190), (-170, -75, 200), (60, -70, 210), (-90, 130, 250), (230, 140, 270),
            (250, -85, 180), (500, -60, 250), (705, 285, 160), (740, -75, 160), (890, -80, 160),
        ];
        part.slotsList = [.. colours.Select((_, i) =>
        {
            var thing = pairs.First(p => p.Colour == i).Thing;
            var (x, y, size) = places[thing];
            return Group($"slot {i}", x, y, size, size * .9f,
                new Shape { Color = Color.Clear },
                new InventorySlot { slotIdx = i },
                Group("pale", 0, 0, size, size, new Picture(things[thing].Picture) { IsBlank = true, Touchable = false }),
                Later(Group("filled", 0, 0, size, size, new PopUp(), Pic(things[thing].Picture, 0, 0, size).Bobs(0, 60, .1f))));
        })];
        part.problems =
        [
            Ask("Look! The strawberry is red."),
            Ask("Who is grey? It's the horse!"),
            Ask("White, white, white! Here comes the dog."),
            Ask("The whale is blue. Splash!"),
            Ask("Ribbit! The frog is green."),
            Ask("Like Pip! The chick is yellow."),
            Ask("Crunch! The carrot is orange."),
            Ask("I see a pink pig."),
            Ask("Is the strawberry blue? No, it's red!"),
            Ask("Is the cow white? No, it's brown!"),
            Ask("Meow! The cat is black."),
        ];
        (part.firstTutorialTrans, part.secondTutorialTrans) = (part.itemsList[8], part.slotsList[2]);
        var scene = Scene(part,
        [
            Friend("pip", -740, Pose.Point),
            Scattered.Behind(
                Scenic.Oval(90, -170, 1500, 500, "#A9DD7F", "#7CC763"),
                Scenic.Oval(500, -130, 380, 100, "#8FD8FF", "#4FA9EC"),
                Group("pale", 0, 0, World.Width, World.Height, Colourless.Veil([.. part.slotsList.Select(slot => slot[1])]))),
            .. part.slotsList,
            .. part.itemsList.Select((item, i) => Group($"home of item {i}", -440 + i * 7 % 10 * 139, -265, 134, 150, item)),
            part.wrongSign = WrongSign(150),
            part.arrowTrans = Finger(),
        ]);
        return On(Place.Farm, WithCounter(scene, part, Grows.Tree));
    }
}
