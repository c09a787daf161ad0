/*
 * Holds what the parts about the five animals share, their pictures, names, sizes and places, and
 * builds four of those parts. V1 is a story told in short films, V5 a painting to colour, V7 a
 * search on the hills and V8 a game of bringing paint to pale things. Herd, Frame, Rain and Cloud
 * draw the frames of the story. The shared lists go by one index for each animal, and the larger
 * games use longer lists of things that begin with the same five.
 */
namespace Kestova.Camps;

/// <summary>Black cat, white dog, pink pig, grey horse, brown cow.</summary>
public sealed partial class C1_L12 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Black cat, pink pig", "🐷");

    public override Place[] Places => [Place.Farm, Place.Meadow, Place.Garden, Place.Forest, Place.Farm, Place.Beach, Place.Hills, Place.Farm];

    public override string[] Hosts => ["pip", "fox"];

    /// <summary>
    /// These are picture names, so the pig is an emoji and the horse is spelled "gray".
    /// </summary>
    static readonly Sprite[] animals = ["black cat", "white dog", "🐖", "gray horse", "brown cow"];

    /// <summary>
    /// This is the text that is said and shown, with "grey", so it can't stand in for the picture
    /// lists. V5 splits each name at the space and needs exactly two words.
    /// </summary>
    static readonly string[] names = ["black cat", "white dog", "pink pig", "grey horse", "brown cow"];

    /// <summary>Each has a picture for all that it does: "pig sits".</summary>
    static readonly string[] figures = ["black cat", "white dog", "pig", "gray horse", "brown cow"];

    /// <summary>
    /// Half of the size goes into the height of the centre, so that large and small stand on one
    /// line. The cat with 270 has its centre 125 above Ground, the cow with 400 has it 190 above,
    /// and both reach 10 below Ground.
    /// </summary>
    static readonly float[] sizes = [270, 290, 290, 400, 400];

    /// <summary>
    /// Centres from left to right for Herd. Several methods below have a local list of the same
    /// name, which hides this one.
    /// </summary>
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

    /// <summary>
    /// Null is allowed among the pieces, so a frame can leave somebody out without a list of its
    /// own.
    /// </summary>
    static Node Frame(params IEnumerable<IPiece?> with) => new Node("frame") { With = { with } }.Fill();

    /// <summary>
    /// The products scatter 24 drops without chance, so a frame looks the same each time. x doesn't
    /// depend on the frame and stays between -900 and 899. Each frame takes a drop 90 further down,
    /// and the modulo brings it back to the top before it gets below -279: drop 0 is at 480, then
    /// 390, then 300.
    /// </summary>
    static IEnumerable<Node> Rain(int frame) => Enumerable.Range(0, 24).Select(i => Pic("💧",
        -900 + i * 211 % 1800,
        480 - (i * 137 + frame * 90) % 760,
        62));

    /// <summary>
    /// Only the size varies: the cloud grows from 200 to 480 and shrinks to 420 and 360 as the
    /// story goes on.
    /// </summary>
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
        // Each frame is a whole picture with everybody in it, and the frames of a film lie on one
        // another over a single backdrop.
        Node Film(Mood mood, params IEnumerable<Node> frames) => new Node("page") { With = { new Backdrop(Place.Farm, mood), frames } }.Fill();
        // Seven films for the seven lines, in the same order. In the fourth the cat is blank in
        // frames 0, 2 and 4, so it flickers and ends pale; with an even number of frames it would
        // end coloured. In the fifth the cat stays pale and the pig flickers. In the sixth the
        // cat, dog and pig are pale from the start, the horse follows in frame 2 and the cow in
        // frame 3, while the fox leaves the fence, jumps and comes out with spots.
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
        // The five colours are those of the animals, in their order. They lie 195 apart, from -290
        // to 490, which puts their middle at 100, just as the puddle's.
        static Node[] Puddle() =>
        [
            Pill("puddle", 100, -310, 1100, 150, "#8FD0FF"),
            .. new Color[] { "#3A3F52", "#FFFFFF", "#FF9CC0", "#A9B4C4", "#8A5A3C" }
                .Select((colour, i) => Pill("colour", -290 + i * 195, -318 + i % 2 * 30, 250, 80, colour)),
        ];
        // Adds the spots to the very node it is given and returns it, so it must get a fresh fox
        // each time.
        static Node Coloured(Node fox)
        {
            // The positions are parts of the fox's height, so the spots fit at any scale. At a
            // height of 300 the first one is at -30, 60 and measures 33 by 30.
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

    // A painting in a museum. Whoever gets a colour comes alive in it.
    public Node V5()
    {
        (float X, float Y, float Size)[] places = [(-230, 270, 290), (-330, 0, 320), (20, -5, 330), (350, 50, 440), (710, 50, 440)];
        // Figures, names and places are joined by index, and Zip stops at the shortest, so an
        // animal missing in one list drops out silently. The name is turned round for the
        // sentence: "black cat" becomes "Paint the cat black."
        return On(Place.Museum, new C1_L12_V5().Picture(Place.Beach, [Pic("🌳", -230, 90, 480)], [.. figures.Zip(names, places).Select(a =>
            ((Sprite)$"{a.First} sits", $"Paint the {a.Second.Split(' ')[1]} {a.Second.Split(' ')[0]}.", a.Third.X, a.Third.Y, a.Third.Size))]));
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
        // The questions go through this list, not through things, so the five known animals don't
        // all come first. It has to name each of the twelve exactly once.
        int[] order = [8, 5, 6, 11, 10, 4, 7, 9, 2, 1, 0, 3];
        // Even questions ask where, odd ones say find: question 3 is thing 11, so it reads "Find
        // the brown bear." The grapes have a line of their own because they need "are".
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
        // The button hands on the index in things, not the number of the question. The clear shape
        // is as large as the picture, so the whole square can be clicked.
        part.itemsList = [.. things.Select((thing, i) => Group(thing.Name,
            places[i].X, places[i].Y, places[i].Size, places[i].Size, new Shape { Color = Color.Clear },
            RightMark(places[i].Size, places[i].Size),
            Pic(thing.Picture, 0, 0, places[i].Size)).Calls(part.ClickItem, i))];
        // Tree and pond come before the things and fit their places: the strawberry and the grapes
        // hang in the tree, the whale lies in the pond.
        return Scene(part,
        [
            new Backdrop(Place.Hills),
            Pic("🌳", -770, 130, 520),
            Scenic.Oval(430, -270, 460, 120, "#8FD8FF", "#4FA9EC"),
            .. part.itemsList,
            part.wrongSign = WrongSign(170),
        ]);
    }

    /// <summary>
    /// Buckets are numbered by thing, but slots by colour, and pairs is the only link between the
    /// two. The strawberry's bucket is item 8, and the strawberry itself is slot 2, for red. Each
    /// thing and each colour must occur in pairs, since First throws when it finds nothing.
    /// </summary>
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
        // The slot for a colour stands where the thing of that colour has its place: colour 2
        // finds thing 8, at 705, 285. The pale picture must stay the first child and the coloured
        // one the second, because the scene below picks the second by its index.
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
        // One sentence for each entry of pairs, in the same order. The strawberry comes twice, so
        // there are eleven sentences for ten things.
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
        // The veil gets the coloured picture of each slot. The buckets are mixed by i * 7 % 10,
        // which gives every one a different place: bucket 1 goes to place 7, bucket 2 to place 4.
        // At 139 apart and 134 wide they don't touch.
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
        // The counter is put round the finished scene, and the farm goes behind both.
        return On(Place.Farm, WithCounter(scene, part, Grows.Tree));
    }
}
