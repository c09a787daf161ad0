/*
 * Makes up a lesson of eight scenes, V1 to V8, about weighing sea animals and counting from eleven
 * to twenty: a story, number cards, games of dragging, tracing and finding, and a closing quiz.
 * Each scene method builds a tree of nodes and returns it. In the games a part receives the very
 * nodes that are also placed in the scene, and the identifiers on its cards must match the answers
 * named in its questions.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>How heavy is the octopus? Kilos and crabs, from eleven to twenty.</summary>
public sealed class C2_L11 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The octopus on the scales", "⚖️");

    /// <summary>
    /// The entries follow the scenes V1 to V8: the third, Island, is where V3 plays, the sixth,
    /// UnderSea, is for V6, and the last, Beach, for V8.
    /// </summary>
    public override Place[] Places => [Place.Beach, Place.Sea, Place.Island, Place.Beach, Place.River, Place.UnderSea, Place.ShipDeck, Place.Beach];

    public override string[] Hosts => ["pip", "panda", "zarir", "pip"];

    /// <summary>
    /// Whatever is put on the scales shares their group and counts its position from them, so a
    /// wobble or a departure of the result takes the scales and their load together.
    /// </summary>
    static Node Weighed(string reading, float x, params IEnumerable<Node> on) => Group("weighing", x, Ground, 0, 0,
    [
        Scales(reading, 0, 135, 460),
        .. on,
    ]);

    // An arm goes from its body, over the edge of the scales, and holds on to them below.
    static Node[] Arms(float x, float y, float thick) => [.. new[] { -1, 1 }.SelectMany(side => new[] { 240f, 185, 130, 75 }.Select((edge, i) =>
    {
        // Four arms on each side make eight. Only the start follows the body; the points at the
        // edge and below it ignore x, so the arms stretch when the body is pulled away. With x = 0
        // the outermost right arm starts at 70, crosses the edge at 240 and holds on at 214; the
        // innermost goes from 28 over 75 to 49, so they don't cross.
        var (from, over, hold) = (new Vector2(x + side * (70 - i * 14), y), new Vector2(side * edge, 276), new Vector2(side * (edge - 26), 216));
        return Cord(i % 2 == 0 ? "#F7577F" : "#FF7C9C",
            thick, from,
            Vector2.Lerp(from, over, .5f) + new Vector2(side * 14, -12),
            over,
            over + new Vector2(side * 8, -34),
            hold);
    }))];

    // It sits there; or somebody pulls, and its arms get long.
    static Node[] Octopus(float x = 0, float y = 430) => [.. Arms(x, y - 95, 30), Pic("🐙", x, y, 340)];

    /// <summary>
    /// Six pages, each with its spoken lines and its picture. On the fifth, everything about the 15
    /// kg scales leaves at 2.9, the very moment when the 20 kg scales appear with Pip on them, so
    /// it looks like one pair of scales that tips. Those times must be changed together.
    /// </summary>
    public Node V1() => Story(
        ([("pip happy", "Good morning, sea animals! How heavy are you?")],
            Page(Place.Beach,
                Friend("pip", -900).Walks(-520).Does(Pose.Wave, 1.2f),
                Weighed("0 kg", 120),
                Big("🦀", 640, -270, 190).Bobs(60, 0, 1).Bobs(60, 0, 2),
                Big("🐟", 560, -80, 200).Bobs(0, 90, 1.4f),
                Big("🐙", 820, -60, 230).Wobbles(8, 1.8f))),
        ([("pip", "The crab first. Eleven kilos!")],
            Page(Place.Beach,
                Friend("pip", -520, Pose.Point),
                Weighed("11 kg", 120),
                Big("🦀", 640, -270, 250).Moves(380, -270, .1f, .5f).Moves(120, 20, .6f, .5f).Sounds("fx:bounce", 1.1f).Wobbles(9, 1.4f))),
        ([("pip surprised", "The octopus is heavy. Fifteen kilos!")],
            Page(Place.Beach,
                Friend("pip", -520, Pose.Head),
                Weighed("15 kg", 120, Octopus()).Wobbles(4, .3f).Wobbles(2, 1).Sounds("fx:bounce", .2f))),
        ([("pip", "Thank you, Octopus. Come down, please."), ("🐙", "No, no! I like it here!")],
            Page(Place.Beach,
                Friend("pip", -560, Pose.Point).Does(Pose.Think, 3),
                Weighed("15 kg", 120, Octopus()).Wobbles(5, 3.2f).Wobbles(5, 4),
                Says("No!", 560, 260, 330).Comes(2.8f))),
        ([("pip effort", "One, two, three … Come down!"), ("fox laughs", "Pip! You are on the scales, too. Twenty kilos!")],
            Page(Place.Beach,
                Friend("fox", 1200).Walks(700, 1.6f).Does(Pose.Laugh, 3.4f),
                Weighed("15 kg", 120, Octopus(-190, 520)).Wobbles(3, 1).Leaves(2.9f),
                Cord("#F7577F", 34, new(-130, 60), new(-210, -40), new(-330, -150)).Leaves(2.9f),
                Friend("pip", -500, Pose.Pull).AtIt().Feels(Feeling.Effort).Leaves(2.9f),
                Weighed("20 kg", 120, [.. Octopus(70), Friend("pip", -150, Pose.SitOnTheGround, .85f, 250).Feels(Feeling.Surprised)])
                    .Appears(2.9f).Wobbles(7, 3).Wobbles(4, 3.8f).Sounds("fx:bounce", 2.9f))),
        ([("pip happy", "Look, Octopus! The water is warm today."), ("🐙", "Oh! Goodbye!")],
            Page(Place.Sea,
                Friend("pip", -640, Pose.Point).Does(Pose.Wave, 3),
                Friend("fox", -280, Pose.Wave),
                Big("🐙", 160, -200, 360).Moves(560, 60, 2.4f, .5f).Moves(640, -60, 2.9f, .5f).Sounds("fx:splash", 3.2f),
                Pic("💦", 640, 60, 300).Comes(3.2f).Leaves(4.4f))));

    // Ten crabs and so many more. The last one has just come.
    static Node Crabs(int count) => Later(Group($"{count} crabs", 0, 0, 0, 0, Enumerable.Range(0, count).Select(i =>
    {
        // Ten to a row, 135 apart: for thirteen crabs the last has i = 12 and sits third in the
        // lower row, at (-140, -270). There are only two rows, so more than twenty would sit on
        // top of each other.
        var (x, y) = (-410 + i % 10 * 135, i < 10 ? -145 : -270);
        // The last crab starts at the far right, at 1050, and runs to its place from .1 for .9, so
        // the tap at 1 falls on its arrival.
        return i < count - 1 ? Pic("🦀", x, y, 118) : Pic("🦀", 1050, y, 118).Moves(x, y, .1f, .9f).Wobbles(10, 1.1f).Sounds("fx:tap", 1);
    })));

    public Node V2()
    {
        var scene = InGroups(
            [.. Enumerable.Range(11, 10).Select(i => new Word(
                Numbers.Word(i),
                Numbers.Picture(i),
                $"{Numbers.Capital(i)}. Ten and {Numbers.Word(i - 10)}!",
                ""))],
            5);
        // The marks are gathered into an array first, because the loop adds crowds to the same
        // scene whose children are read here. They come page by page, five to a page, so mark 7
        // belongs to 18 and brings eighteen crabs.
        Node[] marks = [.. scene.Children.SelectMany(page => page.Children).Select(number => number["right"])];
        foreach (var (i, mark) in marks.Index()) mark.Add(new Brings { Who = scene.Add(Crabs(i + 11)) });
        return scene;
    }

    /// <summary>
    /// The table's order serves the cards, the nodes and the places alike, while the questions pick
    /// from it by index: 1, 3, 5, 2, 0, 4 asks for the crab first and the seal last.
    /// </summary>
    public Node V3()
    {
        (string Name, string Called, Sprite Picture, int Kilos)[] animals =
        [
            ("octopus", "octopus", "🐙", 15),
            ("crab", "crab", "🦀", 11),
            ("turtle", "turtle", "🐢", 12),
            ("penguin", "penguin", "🐧", 14),
            ("seal", "seal", "🦭", 17),
            ("big_fish", "big fish", "🐟", 18),
        ];
        var reading = Text("0 kg", 66, 0, -45, 220, 100, "#8CF0B8", weight: 800);
        var pan = Group("pan", 0, 44, 620, 300, new Shape { Color = Color.Clear });
        var part = new C2_L11_V3
        {
            dragMode = ITemDragDropMode.SizeRemainOneShow,
            dragItems = [.. animals.Select(a => (Animal: a, Line: $"{Numbers.Capital(a.Kilos)} kilos!{(a.Name == "octopus" ? " It's so heavy!" : "")}"))
                .Select(a => new Card
            {
                _identifier = a.Animal.Name,
                _sprite = a.Animal.Picture,
                _description = $"{a.Animal.Kilos} kg",
                _rightdescription = a.Line,
                _rightaudio = Spoken(a.Line),
            })],
            dragItemList = [.. animals.Select(a =>
            {
                // The same size is used for the drag area and the picture, and the sign for a
                // wrong answer takes .6 of it.
                var size = C2_L11_V3.GetBaseYPosition(a.Name) * 2 + 120;
                return Group(a.Name, 0, 0, size, size, new Shape { Color = Color.Clear }, Pic(a.Picture, 0, 0, size), WrongSign(size * .6f));
            })],
            slotItems = [new() { _identifier = "scales" }], slotItemList = [pan],
            problems = [.. new[] { 1, 3, 5, 2, 0, 4 }.Select(i => Ask($"How heavy is the {animals[i].Called}?", $"{animals[i].Name},scales"))],
            _weighValue = reading.Get<Label>(),
        };
        // The track is named after the plate group below and starts from its height of 118. It
        // dips to 78, swings and rests at 88; the pan hangs in the plate and goes along.
        part._weighAnim = new Animator
        {
            First = "-",
            Motions = [new()
            {
                Name = "C2_L11_V3_down",
                Length = .9f,
                Tracks = [Track.Of("plate", Moves.Y, (0, 118), (.2f, 78), (.4f, 100), (.6f, 84), (.9f, 88))],
            }],
        };
        // These go with the animals by position, the octopus at -460 and the big fish at 650. Zip
        // would drop an animal that has no place here.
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
        // How many crabs each question asks for. With the ten already there they lead to 11, 13,
        // 16, 18 and 20, and their sum of ten uses up every crab on the beach.
        int[] come = [1, 2, 3, 2, 2];
        var lines = come.Select((_, i) => there + come.Take(i + 1).Sum()).Select((all, i) => i switch
        {
            0 => "Ten crabs are in the water. Eleven crabs, please!",
            3 => $"How many crabs do you have? {Numbers.Capital(all)}, please!",
            _ => $"{Numbers.Capital(all)} crabs, please!",
        });
        // Twelve things, of which ten are crabs, since 4 and 9 are the shell and the fish. The
        // number keeps node names apart; the card below keeps only the word before the space, so
        // any crab is a right answer, and the shell and the fish never are.
        string[] ashore = [.. Enumerable.Range(0, 12).Select(i => i switch { 4 => "shell", 9 => "fish", _ => $"crab {i}" })];
        static Sprite Look(string name) => name switch { "shell" => "🐚", "fish" => "🐟", _ => "🦀" };
        var count = Text($"{there}", 88, 0, 0, 180, 170, weight: 800);
        // Ten crabs swim here from the start. Each crab of the beach also has a twin here under
        // the same name, kept for later, in the places from 10 on: "crab 5" is the fifth crab, as
        // the shell is skipped, and gets place 14.
        var tank = Group("tank", 420, 60, 960, 640,
        [
            new Shape { Color = Color.Clear },
            .. Enumerable.Range(0, there).Select(i => Swimming("", i)),
            .. ashore.Where(a => a.StartsWith("crab")).Select((name, i) => Later(Swimming(name, i + there))),
        ]);
        // The closing 0 in numberList belongs to the goodbye, which asks for nothing, so that the
        // list is as long as the problems: six each.
        var part = new C2_11_V4
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            before = there, numberList = [.. come, 0], count = count.Get<Label>(),
            dragItems = [.. ashore.Select(name => new Card { _identifier = name.Split(' ')[0] })],
            dragItemList = [.. ashore.Select(name => Group(name,
                0, 0, 170, 170, new Shape { Color = Color.Clear },
                Pic(Look(name), 0, 0, 165),
                WrongSign(110)))],
            slotItems = [new() { _identifier = "tank" }], slotItemList = [tank],
            problems = [.. lines.Select(line => Ask(line, "crab,tank")), Ask("Twenty crabs! Goodbye, little crabs!")],
        };
        // The beach, seen from above: the waves come up to where the crabs sit, and a lifebelt counts them.
        const string waves = "M -10 -560 Q -110 -410 -40 -270 T -40 0 T -40 270 T -10 560";
        // The water and both strips of foam are drawn from the same line, so they keep together if
        // it changes. The things lie four to a row, every second one 36 higher: the fish, i = 9,
        // is at (-625, -154).
        return On(Place.Beach, Scene(part,
        [
            Box(0, 0, World.Width, World.Height, 0, "#FBE7B6", "#F2D08D"),
            Cut($"{waves} L 970 560 L 970 -560 Z", 0, "#8ADCF7", "#3FA2E6"),
            Stroke(waves, 54, "#E4BE7A80").At(-30, 0),
            Stroke(waves, 26, "#FFFFFFD0"),
            tank,
            Oval(848, 60, 208, 208, "#FF7A6B", "#E5533F"),
            Oval(848, 60, 154, 154, Color.White),
            Group("count", 848, 60, 180, 180, count),
            .. part.dragItemList.Select((thing, i) => Group($"home of {thing.Name}",
                -820 + i % 4 * 195, 240 - i / 4 * 215 + i % 2 * 36, 170, 170, thing)),
        ]));

        // Five to a row, from the top: place 0 is at (-362, 235) and place 19 at (238, -239). A
        // fifth row would fall out of the tank, which ends at -320. Neighbours sway in opposite
        // directions.
        static Node Swimming(string name, int i) => Named(name, Pic("🦀", -362 + i % 5 * 150, 235 - i / 5 * 158, 140, new PopUp()))
            .Bobs(i % 2 == 0 ? 24 : -24, 0, .5f, .4f).Bobs(i % 2 == 0 ? -20 : 20, 0, 1.5f, .4f);
    }

    // Beside each number there is as much of something as it says.
    public Node V5()
    {
        (Sprite Picture, string Names)[] all =
        [
            ("🦀", "crabs"),
            ("🐟", "fish"),
            ("🐚", "shells"),
            ("🐢", "turtles"),
            ("🐙", "octopuses"),
            ("🐬", "dolphins"),
            ("🐧", "penguins"),
            ("⛵", "boats"),
            ("🦭", "seals"),
            ("🐳", "whales"),
        ];
        // The position in the list gives the number, so the crabs are 11 and the whales 20. The
        // crowds below are counted in the same way and must keep this order.
        var scene = Tracing([.. all.Select((what, i) => ($"{i + 11}",
            new Word(what.Names, what.Picture, $"{Numbers.Capital(i + 11)} {what.Names}!", "")))]);
        var part = scene.Get<TracePart>()!;
        // They come one by one while the number is written, and jump when it is done.
        Node[] crowds = [.. all.Select((what, i) => Later(Panel($"{i + 11}", 650, 90, 500, 620, Color.White,
            InRows(i + 11, 5, 92, 118).Select((at, k) => Pic(what.Picture, at.X, at.Y, 88).Comes(.8f + k * .3f)))))];
        foreach (var crowd in crowds) scene.Add(crowd);
        part.reward!.Destroy();
        // The reward has just been destroyed, so the part must not go on holding it.
        part.reward = null;
        // This ties the crowds to the guide of the writing. For eleven, the last picture is due at
        // .8 + 10 × .3 = 3.8, for twenty at 6.5.
        scene.Add(new Node("counts") { With = { new CountsAlong { Guide = part.guide, Crowds = crowds } } });
        // The crowds were added after the pen and would cover it. The pen is raised first and its
        // pointer second, so the pointer ends on top.
        part.pen!.Node.ToFront();
        part.pen.penPointer!.ToFront();
        return scene;
    }

    // Crabs run sideways, octopuses make ink, fish swim off and come back, and every twelve goes up in a bubble.
    public Node V6()
    {
        // Like the other spots here, it gets a picture at rest first and then what is played when
        // it is found. The name is the answer that the questions look for.
        static Node Crab(float x, float y) => Spot("crab", x, y, 200, 190,
            Pic("🦀", x, y, 195), Pic("🦀", x, y, 195).Bobs(-90, 0, .1f, .25f).Bobs(90, 0, .7f, .25f));
        // The ink stands before the moving octopus in the list and so lies behind it; it spreads
        // and is gone at 1.6.
        static Node Octopus(float x, float y) => Spot("octopus", x, y, 210, 210,
            Pic("🐙", x, y, 210),
            Oval(x + 40, y - 60, 220, 130, "#3B2A5A90").Comes(.1f).Grows(1.5f, .2f, 1).Leaves(1.6f),
            Pic("🐙", x, y, 210).Bobs(-30, 90, .1f));
        // It swims 260 to the left, is back where it began at 1.3, and so ends just as it rested.
        static Node Fish(float x, float y) => Spot("fish", x, y, 200, 180,
            Pic("🐟", x, y, 200), Pic("🐟", x, y, 200).Moves(x - 260, y + 40, .1f, .5f).Moves(x, y, .8f, .5f));
        static Node Twelve(float x, float y) => Spot("twelve", x, y, 170, 170,
            Pic(Numbers.Picture(12), x, y, 160),
            AsOne(Pic(Numbers.Picture(12), 0, 0, 130), Oval(0, 0, 215, 215, "#CDF1FF60").Edged(8, "#EAFBFF")).At(x, y).Bobs(0, 50, .1f, .8f));
        Node[] things =
        [
            Octopus(-690, 170), Octopus(90, 230), Octopus(720, 60),
            Fish(-330, 260), Fish(430, 310), Fish(-60, 10),
            Twelve(-480, -20), Twelve(340, 30), Twelve(800, 330),
            Crab(-660, -250), Crab(-200, -265), Crab(480, -255),
        ];
        // The same array goes to the part and to the scene, and the cards are made from its names
        // in the same order. There are three of each kind, so every question has three to find.
        return On(Place.UnderSea, Scene(
            new MultiSelectPart
            {
                itemlist = things,
                items = [.. things.Select(t => new Card { _identifier = t.Name })],
                problems =
                [
                    Ask("So many arms! Find all the octopuses.", "octopus"),
                    Ask("Find all the crabs.", "crab"),
                    Ask("Ten and two! Find all the twelves.", "twelve"),
                    Ask("Blub, blub! Find all the fish.", "fish"),
                ],
            },
            things));
    }

    /// <summary>
    /// Each sentence describes its word without saying it: ten toes and one nose give eleven.
    /// </summary>
    public Node V7() => ChooseTheWord(
    [
        new("octopus", "🐙", "", "It can hold eight ice creams."),
        new("twelve", Numbers.Picture(12), "", "Ten and two. Which word is it?"),
        new("crab", "🦀", "", "Who is red and lives in the sea?"),
        new("twenty", Numbers.Picture(20), "", "Ten fish and ten fish. How many?"),
        new("heavy", "heavy stone", "", "I can't carry it! It's so …"),
        new("eleven", Numbers.Picture(11), "", "Ten toes and one nose. How many?"),
    ]);

    // The numbers are on the sails of three boats.
    public Node V8()
    {
        static Node Sails(int number, float x)
        {
            // A function and not a single node, because the boat is needed twice, once at rest and
            // once sailing, and each needs a tree of its own.
            Node Boat() => Group("boat", x, 95, 0, 0,
                Box(0, 20, 14, 290, 6, "#A9704A"),
                Pic(Numbers.Picture(number), 0, 70, 215),
                Cut("M -165 0 H 165 L 115 80 H -115 Z", 18, "#F2647A", "#C8405A").At(0, -100));
            return Playing($"{number}", x, 100, 320, 360, Boat(), Boat().Wobbles(7, .1f).Bobs(60, 0, .1f, .6f));
        }

        static Node Crab() => Pic("🦀", -380, -265, 210);
        static Node Scale(string reading) => Scales(reading, 40, -215, 330);
        static Node Octopus() => Pic("🐙", 560, -200, 300);
        // The second text of each question must be the name of a piece above; for the boats that
        // is the number in digits, such as "12". Ten questions share six pieces, so the octopus
        // and each boat are asked for twice. The penguin's 14 kg agrees with its weight in V3.
        return Closing(new CardQuizPart().LooksFor(Place.Beach, [Host()],
            [
                Sails(11, -300),
                Sails(12, 130),
                Sails(20, 560),
                Playing("crab", -380, -265, 210, 190, Crab(), Crab().Bobs(120, 0, .1f, .3f).Bobs(60, 0, .8f, .2f)),
                // Somebody tries it at once.
                Playing("scales", 40, -215, 320, 250, Scale("0 kg"), Scale("14 kg").Wobbles(4, .4f), Pic("🐧", 40, 300, 190).Moves(40, -30, .1f, .3f)),
                Playing("octopus", 560, -200, 300, 290, Octopus(), Octopus().Bobs(-40, 70, .1f).Bobs(40, 70, .8f), Pic("💦", 700, -70, 150).Comes(.2f)),
            ],
            ("Come down, please! No, no, no!", "octopus"),
            ("Twelve kilos! Where is the number?", "12"),
            ("How heavy are you? Sit on them!", "scales"),
            ("Ten and one. What's the number?", "11"),
            ("Snip, snap! It's small and red.", "crab"),
            ("Twenty kilos! Which number is it?", "20"),
            ("Eleven kilos! Find the number.", "11"),
            ("Two eyes and eight long arms!", "octopus"),
            ("Ten fish and two fish. How many?", "12"),
            ("My ten toes and your ten toes!", "20")), Grows.Sandcastle);
    }
}
