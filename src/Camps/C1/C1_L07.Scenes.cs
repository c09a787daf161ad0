namespace Kestova.Camps;

/// <summary>A rainy day with the toys.</summary>
public sealed class C1_L07 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The toy box", "🧸");

    public override Place[] Places => [Place.LivingRoom, Place.Hills, Place.Bedroom, Place.Garden, Place.Playground, Place.LivingRoom, Place.Bedroom, Place.Party];

    public override string[] Hosts => ["fox", "pip"];

    static readonly (string Name, Sprite Picture)[] toys = [("teddy", "🧸"), ("doll", "🪆"), ("robot", "🤖"), ("train", "🚂"), ("yo-yo", "🪀"), ("kite", "🪁"), ("puzzle", "🧩")];

    public Node V1()
    {
        var part = new C1_L07_V1();
        Vector2[] places = [new(-330, -235), new(330, -235), new(-540, -235), new(540, -235), new(-440, -60), new(440, -60), new(750, -235)];
        IEnumerable<Node> Out(int count) => toys.Take(count).Select((toy, i) => Pic(toy.Picture, places[i].X, places[i].Y, 200));
        static Node Box(float lid) => Group("box", 0, -230, 400, 250, new Shape { Color = "#E8A85C", Bottom = "#C98237", Radius = 26, Touchable = false }, Pic("⭐", 0, -10, 130), Lid(lid));
        static Node Lid(float open)
        {
            var lid = Panel("lid", -215, 132, 430, 50, "#B57A42");
            (lid.Pivot, lid.Angle) = (new(0, .5f), open);
            return lid;
        }
        Node Picture(int out_, Node? toy, float lid) => Group("picture", 0, 0, 0, 0, [.. Out(out_), toy, Box(lid)]);
        // It wakes up, then each toy climbs out and jumps to its place, and in the evening all go back.
        var films = new List<Node> { Group("film", 0, 0, 0, 0, new[] { 0, 0, 8, 0, 0, 12, 0, 14, 4, 18 }.Select(lid => Picture(0, null, lid))) };
        films.AddRange(toys.Select((toy, i) => Group("film", 0, 0, 0, 0,
        [
            .. Enumerable.Range(0, 7).Select(step => Picture(i, Leaning(Pic(toy.Picture, 0, -230 + step * 52, 230), step % 2 * 16 - 8), 72)),
            Picture(i, Big(toy.Picture, 0, 150, 230).Moves(places[i].X, places[i].Y, .5f, .5f).Turns(360, .5f, .5f).Sounds("fx:bounce", .9f), 72),
        ])));
        films.Add(Group("film", 0, 0, 0, 0, Enumerable.Range(0, 9).Select(step => Picture(Math.Max(0, 7 - step), null, step < 8 ? 72 : 0))));
        foreach (var film in films) film.Children.ShowOnly(0);
        foreach (var film in films.Skip(1)) film.Hide();
        part.itemsList = [.. films];
        Tell(part, [("fox", "Oh no, it's raining! But what is that? The toy box!"), .. toys.Select((t, i) => ("fox", (i % 3) switch { 0 => $"I see a {t.Name}!", 1 => $"Look! A {t.Name}!", _ => $"And here is a {t.Name}!" })), ("fox", "It's late. Good night, toys!")]);
        return Scene(part, [new Backdrop(Place.LivingRoom, Mood.Rain), Friend("fox", -810, Pose.Point, .85f), .. part.itemsList]);
    }

    static Node Leaning(Node thing, float angle)
    {
        thing.Angle = angle;
        return thing;
    }

    public Node V2()
    {
        var part = new C1_L07_V2();
        (string Who, string Toy, string Line, Place Place)[] likes =
        [
            ("mei", "doll", "I like my doll.", Place.Bedroom), ("jun", "train", "I like my train. Choo, choo!", Place.LivingRoom), ("pip", "kite", "I like my kite. It can fly!", Place.Hills),
            ("zarir", "yo-yo", "I like my yo-yo. Up and down!", Place.Playground), ("bear", "puzzle", "I like my puzzle.", Place.Classroom), ("fox", "teddy", "And I like my teddy!", Place.Bedroom),
        ];
        Tell(part, [.. likes.Select(l => (l.Who, l.Line))]);
        return Scene(part, likes.Select((l, i) =>
        {
            var toy = Big(toys.First(t => t.Name == l.Toy).Picture, 330, -110, 420);
            toy = l.Toy switch
            {
                "train" => toy.Moves(-60, -110, 1, .7f).Moves(620, -110, 1.8f, 1.2f),
                "kite" => toy.Moves(560, 260, .8f, 1.4f).Turns(-14, 2, .8f).Turns(10, 2.9f, .8f),
                "yo-yo" => toy.Moves(330, 180, .9f, .6f).Moves(330, -110, 1.5f, .5f).Moves(330, 180, 2.1f, .6f),
                _ => toy.Turns(-9, .9f, .4f).Turns(9, 1.3f, .4f).Turns(0, 1.7f, .4f),
            };
            return Page(l.Place, Friend(l.Who, -330, Pose.Point, 1.15f).Does(Pose.Cheer, 2), toy);
        }));
    }

    public Node V3()
    {
        var part = new C1_L07_V3();
        // Each looks out from somewhere before it is named.
        (string Toy, Place Place, Sprite Before)[] hidden = [("robot", Place.Bedroom, "📦"), ("teddy", Place.LivingRoom, "🛋️"), ("doll", Place.Garden, "🌳"), ("train", Place.Kitchen, "🧺"), ("kite", Place.Hills, "🌲"), ("yo-yo", Place.Playground, "🎒"), ("puzzle", Place.Room, "🎁")];
        Tell(part, [.. hidden.Select((h, i) => i == 0 ? "Who is there? It's the robot!" : i == 6 ? $"And last of all, here is the {h.Toy}!" : $"It's the {h.Toy}! Hello, {h.Toy}!")]);
        return Scene(part, hidden.Select((h, i) => Page(h.Place,
            Figure(toys.First(t => t.Name == h.Toy).Picture, 60, -170, 330).Moves(270, 0, .1f, .4f).Moves(90, -170, .7f, .3f).Moves(540, -130, 1.2f, .6f).Sounds("fx:bounce", 1.2f),
            Figure(h.Before, 60, -120, 520),
            Friend(i % 2 == 0 ? "fox" : "pip", -600, Pose.Think).Does(Pose.Cheer, 1.8f))));
    }

    public Node V4()
    {
        var part = new C1_L07_V4();
        var scene = part.Table(
            ("🪆", "Paint the doll red."), ("⭐", "Paint the star yellow."), ("🚙", "Paint the car blue."), ("🧩", "Paint the puzzle green."),
            ("🧸", "Paint the teddy orange."), ("🪀", "Paint the yo-yo purple."), ("🐳", "Paint the whale blue."), ("🏀", "Paint the ball orange."));
        (part.contentList, part.clipList) = ([.. part.contentList, .. questions], [.. part.clipList, .. Spoken(questions)]);
        part.colorPalette = scene["pots"];
        Node Answer(int number, string word, Color colour) => Group(word, -190 + number * 400, 0, 350, 140, new Shape { Color = colour, Radius = 70, Lip = 14, Shadow = 10 }, RightMark(350, 140), Text(word, 72, 0, 6, 330, 130, Color.White, weight: 800)).Calls(part.ClickYesNoBtn, number);
        part.yesNoPalette = scene.Add(Later(Group("yes or no", 205, -255, 900, 150, Answer(0, "Yes", Color.Green), Answer(1, "No", Color.Red))));
        return On(Place.Garden, scene);
    }

    static readonly string[] questions = ["Is the doll blue?", "Is the car blue?", "Is the puzzle green?", "Is the yo-yo purple?", "Is the star red?", "Is the teddy orange?", "Is the ball green?"];

    public Node V5()
    {
        var part = new C1_L07_V5();
        // Where a toy is at a moment, how far it leans and how large it is.
        static Node Film(Sprite toy, Func<float, (float X, float Y, float Angle)> at, float size = 430) => Group(toy.Name, 0, 0, 0, 0, Enumerable.Range(0, 13).Select(i =>
        {
            var (x, y, angle) = at(i / 12f);
            return Leaning(Figure(toy, x, y, size), angle);
        }));
        static float Wave(float p, float times) => MathF.Sin(p * times * 2 * MathF.PI);
        (string Line, Node Film)[] films =
        [
            ("The yo-yo goes up and down.", Film("🪀", p => (100, 60 - 230 * MathF.Abs(Wave(p, 1.5f)), 0), 330)),
            ("The train drives. Choo, choo!", Film("🚂", p => (850 - p * 1250, -140, 0))),
            ("The kite flies.", Film("🪁", p => (100 + 420 * Wave(p, .5f), -120 + p * 320, 14 * Wave(p, 2)))),
            ("The robot dances.", Film("🤖", p => (100 + 150 * Wave(p, 1), -110 + 50 * MathF.Abs(Wave(p, 2)), 14 * Wave(p, 2)))),
            ("The doll turns round and round.", Film("🪆", p => (100, -110, -360 * p))),
            ("The teddy jumps.", Film("🧸", p => (100 + p * 260, -140 + 260 * MathF.Abs(Wave(p, 1.5f)), 0))),
            ("And the ball rolls away!", Film("⚽", p => (-250 + p * 1000, -190, -900 * p), 300)),
        ];
        Tell(part, [.. films.Select(f => f.Line)]);
        part.itemsTrans = [.. films.Select(f => f.Film)];
        foreach (var film in part.itemsTrans) film.Children.ShowOnly(0);
        foreach (var film in part.itemsTrans.Skip(1)) film.Hide();
        return On(Place.Playground, Scene(part, [Host(), .. part.itemsTrans]));
    }

    public Node V6() => On(Place.LivingRoom, new C1_L07_V6().Table(("Find the two teddies.", "🧸"), ("Find the two robots.", "🤖"), ("Find the two trains.", "🚂"), ("Find the two dolls.", "🪆"), ("Find the two kites.", "🪁"), ("Find the two yo-yos.", "🪀")));

    public Node V7()
    {
        var part = new C1_L07_V7 { wrongSign = WrongSign(180) };
        Tell(part, ["Put the toys on the shelf!", .. toys.Select(t => $"Where is the {t.Name}? Put it on the shelf.")]);
        // On two boards; each place has the shadow of its toy.
        Node[] places = [.. toys.Select((toy, i) => Group($"place {i + 1}", 180 + (i < 4 ? i - 1.5f : i - 5) * 210, i < 4 ? 300 : 65, 185, 185, new Shape { Color = Color.Clear }, ShadowOf(toy.Picture, 165), new InventorySlot { slotIdx = i + 1 }))];
        part.slotParent = Group("places", 0, 0, World.Width, World.Height, places);
        int[] order = [4, 1, 6, 0, 3, 5, 2];
        var items = Group("toys", 0, 0, World.Width, World.Height, toys.Select((toy, i) => Group(toy.Name, -560 + order[i] * 215, -225, 185, 185, new Picture(toy.Picture), new DraggableItem { itemIdx = i })));
        return Scene(part, new Backdrop(Place.Bedroom, Mood.Evening), new DragDropPart(), Panel("cupboard", 180, 180, 980, 500, "#F0D3A8"), Panel("upper board", 180, 195, 920, 30, "#B57A42"), Panel("lower board", 180, -40, 920, 30, "#B57A42"), Friend("pip", -760, Pose.Point, .8f), part.slotParent, items, part.wrongSign);
    }

    public Node V8() => On(Place.Party, new C1_L07_V8().Table(
    [
        .. new (string Name, Sprite Picture)[] { toys[2], toys[0], toys[5], toys[3], toys[1], toys[6], toys[4], ("ball", "⚽"), ("car", "🚗"), ("balloon", "🎈") }.Select(t => ($"Touch the {t.Name}.", Pic(t.Picture, 0, 0, 205))),
    ]));
}
