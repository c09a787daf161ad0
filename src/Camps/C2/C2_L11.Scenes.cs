namespace Kestova.Camps;

/// <summary>How heavy is the octopus? Kilos and crabs, from eleven to twenty.</summary>
public sealed class C2_L11 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The octopus on the scales", "⚖️");

    public override Place[] Places => [Place.Beach, Place.Sea, Place.Island, Place.Beach, Place.River, Place.UnderSea, Place.ShipDeck, Place.Beach];

    public override string[] Hosts => ["pip", "panda", "zarir", "pip"];

    static Node Weighed(string reading, float x, Sprite? animal, float size = 380)
    {
        var scales = Group("weighing", x, Ground, 0, 0, Scales(reading, 0, 135, 460));
        if (animal is not null) scales.Add(Figure(animal, 0, 255 + size / 2, size));
        return scales;
    }

    public Node V1() => Story(
        ([("pip", "Good morning, sea animals! How heavy are you?")],
            Page(Place.Beach, Friend("pip", -900).Walks(-520).Does(Pose.Wave, 1.6f), Weighed("0 kg", 120, null), Big("🦀", 640, -270, 190), Big("🐟", 520, -100, 180))),
        ([("pip", "The crab first. Eleven kilos!")],
            Page(Place.Beach, Friend("pip", -520, Pose.Point), Weighed("11 kg", 120, null), Big("🦀", 640, -270, 250).Moves(120, 20, .5f, 1.2f))),
        ([("pip", "And now the octopus. Oh! He is heavy! Fifteen kilos!")],
            Page(Place.Beach, Friend("pip", -520, Pose.Cheer), Weighed("15 kg", 120, "🐙"))),
        ([("pip", "Thank you, Octopus. Come down, please."), ("🐙", "No, no! I like it here!")],
            Page(Place.Beach, Friend("pip", -560, Pose.Point), Weighed("15 kg", 120, "🐙"), Says("No!", 500, 260, 330).Comes(3.2f))),
        ([("pip", "One, two, three … Come down!"), ("fox", "Pip! You are on the scales, too. Twenty kilos!")],
            Page(Place.Beach, Friend("fox", 680, Pose.Point).Comes(2.5f), Weighed("20 kg", 0, null), Big("🐙", 60, 100, 380), Friend("pip", -190, Pose.Cheer, .8f, -90))),
        ([("pip", "Look, Octopus! The water is warm today."), ("🐙", "Oh! Goodbye!")],
            Page(Place.Sea, Friend("pip", -640, Pose.Point), Big("🐙", 0, -150, 360).Moves(560, -60, 2.6f, 2).Sounds("fx:splash", 3.6f), Friend("fox", -280, Pose.Wave))));

    public Node V2() => InGroups([.. Enumerable.Range(11, 10).Select(i => new Word(Numbers.Word(i), Numbers.Picture(i), $"{Numbers.Capital(i)}. Ten and {Numbers.Word(i - 10)}!", ""))], 5);

    public Node V3()
    {
        (string Name, string Called, Sprite Picture, int Kilos)[] animals =
        [
            ("octopus", "octopus", "🐙", 20), ("crab", "crab", "🦀", 11), ("turtle", "turtle", "🐢", 13), ("penguin", "penguin", "🐧", 15), ("seal", "seal", "🦭", 17), ("big_fish", "big fish", "🐟", 18),
        ];
        var reading = Text("0 kg", 66, 0, -45, 220, 100, "#8CF0B8", weight: 800);
        var pan = Group("pan", 0, 44, 620, 300, new Shape { Color = Color.Clear });
        var part = new C2_L11_V3
        {
            dragMode = ITemDragDropMode.SizeRemainOneShow,
            dragItems = [.. animals.Select(a => new Card { _identifier = a.Name, _sprite = a.Picture, _description = $"{a.Kilos} kg", _rightdescription = $"{Numbers.Capital(a.Kilos)} kilos!", _rightaudio = Spoken($"{Numbers.Capital(a.Kilos)} kilos!") })],
            dragItemList = [.. animals.Select(a =>
            {
                var size = C2_L11_V3.GetBaseYPosition(a.Name) * 2 + 120;
                return Group(a.Name, 0, 0, size, size, new Shape { Color = Color.Clear }, Pic(a.Picture, 0, 0, size), WrongSign(size * .6f));
            })],
            slotItems = [new() { _identifier = "scales" }], slotItemList = [pan],
            problems = [.. new[] { 1, 3, 5, 2, 0, 4 }.Select(i => Ask($"How heavy is the {animals[i].Called}?", $"{animals[i].Name},scales"))],
            _weighValue = reading.Get<Label>(),
        };
        part._weighAnim = new Animator
        {
            First = "-",
            Motions = [new() { Name = "C2_L11_V3_down", Length = .9f, Tracks = [Track.Of("plate", Moves.Y, (0, 118), (.2f, 78), (.4f, 100), (.6f, 84), (.9f, 88))] }],
        };
        float[] places = [-460, -215, -15, 180, 375, 650];
        return On(Place.Island, Scene(part,
        [
            Pic("🪨", -790, -130, 360), Friend("zarir", -790, Pose.Point, .72f, -30),
            Group("scales", 60, -40, 700, 400, part._weighAnim,
                Group("neck", 0, 50, 70, 120, new Shape { Color = Color.SoftInk, Radius = 20 }),
                Group("plate", 0, 118, 620, 46, new Shape { Color = "#E4ECF7", Bottom = "#B9C8DE", Radius = 23 }, pan),
                Panel("body", 0, -45, 460, 170, Color.Blue, Group("screen", 0, 0, 270, 110, new Shape { Color = Color.Ink, Radius = 26 })),
                reading),
            .. part.dragItemList.Zip(places, (animal, x) => Group($"home of {animal.Name}", x, -305, 0, 0, animal)),
        ]));
    }

    public Node V4()
    {
        const int there = 10;
        int[] come = [1, 2, 3, 2, 2];
        var lines = come.Select((_, i) => there + come.Take(i + 1).Sum()).Select((all, i) => i switch
        {
            0 => "Ten crabs are in the water. Eleven crabs, please!",
            3 => $"How many crabs do you want now? {Numbers.Capital(all)}!",
            _ => $"{Numbers.Capital(all)} crabs, please!",
        });
        string[] ashore = [.. Enumerable.Range(0, 12).Select(i => i switch { 4 => "shell", 9 => "fish", _ => $"crab {i}" })];
        static Sprite Look(string name) => name switch { "shell" => "🐚", "fish" => "🐟", _ => "🦀" };
        var count = Text($"{there}", 110, 0, 0, 180, 170, weight: 800);
        var tank = Group("tank", 420, 60, 960, 640,
        [
            new Shape { Color = "#A6E3FF", Bottom = "#3FA2E6", Radius = 60, Border = 18, BorderColor = "#F2FBFF", Shadow = 12 },
            .. Enumerable.Range(0, there).Select(i => Swimming("", i)),
            .. ashore.Where(a => a.StartsWith("crab")).Select((name, i) => Later(Swimming(name, i + there))),
        ]);
        var part = new C2_11_V4
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            before = there, numberList = [.. come, 0], count = count.Get<Label>(),
            dragItems = [.. ashore.Select(name => new Card { _identifier = name.Split(' ')[0] })],
            dragItemList = [.. ashore.Select(name => Group(name, 0, 0, 170, 170, new Shape { Color = Color.Clear }, Pic(Look(name), 0, 0, 165), WrongSign(110)))],
            slotItems = [new() { _identifier = "tank" }], slotItemList = [tank],
            problems = [.. lines.Select(line => Ask(line, "crab,tank")), Ask("Twenty crabs! They swim and swim. Goodbye, crabs!")],
        };
        return On(Place.Beach, Scene(part,
        [
            Panel("sand", -525, 40, 830, 690, "#F9E3B0"), tank, Pill("count", 790, 60, 180, 180, Color.White, count),
            .. part.dragItemList.Select((thing, i) => Group($"home of {thing.Name}", -820 + i % 4 * 195, 240 - i / 4 * 215 + i % 2 * 36, 170, 170, thing)),
        ]));

        static Node Swimming(string name, int i) => Named(name, Pic("🦀", -400 + i % 5 * 160, 235 - i / 5 * 158, 140, new PopUp()));
    }

    public Node V5() => Tracing(
    [
        .. new (Sprite Picture, string Names)[]
        {
            ("🦀", "crabs"), ("🐟", "fish"), ("🐚", "shells"), ("🐢", "turtles"), ("🐙", "octopuses"), ("🐬", "dolphins"), ("🐧", "penguins"), ("⛵", "boats"), ("🦭", "seals"), ("🐳", "whales"),
        }.Select((what, i) => ($"{i + 11}", new Word(what.Names, what.Picture, $"{Numbers.Capital(i + 11)} {what.Names}!", ""))),
    ]);

    public Node V6() => FindAll(
    [
        new("crab", "🦀", "", "Find all the crabs."), new("octopus", "🐙", "", "Find all the octopuses."), new("fish", "🐟", "", "Find all the fish."), new("twelve", Numbers.Picture(12), "", "Find all the twelves."),
    ], Place.UnderSea);

    public Node V7() => ChooseTheWord(
    [
        new("octopus", "🐙", "", "Who has eight arms?"), new("twelve", Numbers.Picture(12), "", "Which number is it?"), new("crab", "🦀", "", "Who is red and lives in the sea?"),
        new("twenty", Numbers.Picture(20), "", "Which number is it?"), new("heavy", "🏋🏻", "", "Oh, it's so …"), new("eleven", Numbers.Picture(11), "", "Which number is it?"),
    ]);

    public Node V8() => Closing(FindSeveral(new CardQuizPart(),
        [("octopus", "🐙"), ("11", Numbers.Picture(11)), ("scales", "⚖️"), ("12", Numbers.Picture(12)), ("crab", "🦀"), ("20", Numbers.Picture(20))],
        ("Who has eight arms?", "octopus"),
        ("Find the number twelve.", "12"),
        ("How many kilos? We need the …", "scales"),
        ("Ten and one. What's the number?", "11"),
        ("It's small and red. Who is it?", "crab"),
        ("The octopus is heavy. Twenty kilos!", "20"),
        ("Find the number eleven.", "11"),
        ("Who sits on the scales and says no?", "octopus"),
        ("Ten and two. What's the number?", "12"),
        ("Ten and ten. What's the number?", "20")));
}
