/*
 * Builds three scenes about the numbers from eleven to twenty: V4 counts crabs onto a seesaw, V5
 * has numbers traced while as many animals gather, and V6 hides things behind the round windows of
 * a ship. V4 fills a C2_11_V4, which finds riders by name and guests by index while it runs. V5
 * takes the ready scene from Tracing, changes its parts and then gives each page a picture for the
 * writing and one for afterwards. V6 hands named things to a MultiSelectPart. Amounts in the
 * pictures are counted out by hand, so they have to change along with the numbers.
 */
namespace Kestova.Camps;

// Crabs sit on a seesaw, and somebody looks out of a submarine.
public sealed partial class C2_L11
{
    // Octopus sits on the seesaw, too, and doesn't come down. How many crabs are as heavy as he is?
    public Node V4()
    {
        // Added up on top of the ten, these give the 11, 13, 16, 18 and 20 of the questions. Their
        // sum has to stay ten, for ten crabs wait ashore and ten places are in the pyramid.
        int[] come = [1, 2, 3, 2, 2];
        const int there = 10;
        var lines = come.Select((_, i) => $"{(i == 0 ? "The octopus is so heavy! " : "")}{Numbers.Capital(there + come.Take(i + 1).Sum())} crabs, please!");
        // The word before the space becomes the card's name. Shell and fish are there to be wrong:
        // SplitAnswer puts one of them beside up to four crabs.
        string[] ashore = ["crab 0", "crab 1", "crab 2", "crab 3", "shell", "crab 4", "crab 5", "crab 6", "crab 7", "fish", "crab 8", "crab 9"];
        var count = Text($"{there}", 84, 0, 0, 140, 140, weight: 800);
        // The first ten sit in a boat. Whoever comes now stands on the others, until the last one is at the top.
        Vector2[] pyramid = [.. new[] { 4, 3, 2, 1 }.SelectMany((row, up) => SideBySide(row, 143).Select(x => new Vector2(235 + x, -150 + up * 118)))];
        // Weigh shows riders from the first on, and the pyramid is listed from the bottom row up,
        // so nobody stands on an empty place: after six crabs the row of four is full and two
        // stand on it. The tenth, at the top, is larger and cheers. The crew is listed between the
        // boat and its front and so sits inside.
        var tank = Group("tank", 550, 250, 840, 480,
        [
            new Shape { Color = Color.Clear },
            Pic("scenery/rowing boat", -285, -115, 540),
            .. InRows(there, 5, 93, 76).Select((at, i) => Pic(TheCrab, at.X - 285, at.Y + 30, 124).Bobs(0, 20, .3f + i * .1f)),
            Pic("scenery/rowing boat front", -285, -115, 540), Text($"{there}", 140, -285, -155, 300, 160, Color.White, weight: 800),
            .. pyramid.Select((at, i) => Later("rider", Pic(i == 9 ? Doing(TheCrab, Pose.Cheer) : TheCrab, at.X, at.Y, i == 9 ? 260 : 182).With(new PopUp()))),
        ]);
        // Each crab throws him up, and he comes down with something new.
        static Node Lands(Pose does, Sprite? holds = null) => Friend(TheOctopus, -480, does, 1.25f, -35, holds);
        // Eight values go to Swims, from .5 in steps of .05 up to .85.
        static Node Arms(string face) => Octopus.Swims(-480, 112, .85f, [.. Enumerable.Range(0, 8).Select(arm => .5f + arm * .05f)]).Looking(face);
        // One for each count from 0 to 10, and Weigh picks by that count. Adding or dropping one
        // shifts all that follow.
        Node[] deeds =
        [
            Lands(Pose.Laugh).Behind(Pic("🕶️", 0, 0, 0), .25f, .8f), Lands(Pose.Hold, "🍉"), WithIceCreams(-465, 110, .66f, .4f), Lands(Pose.Hold, "🥁"),
            AsOne(Lands(Pose.Sleep), Pic("💤", -300, 330, 210)).At(70, 0), Lands(Pose.Hold, "☂️"), Arms("surprised"), Lands(Pose.Hold, "🎁"),
            AsOne(Lands(Pose.Cheer), Pic("🎈", -690, 330, 260), Pic("🎈", -270, 330, 260)), Arms("glad"), Lands(Pose.Fall),
        ];
        // From the first crab to the ninth he is thrown up and lands again at about .5, when the
        // sound comes. With the tenth he flies off to a height of 1200 and doesn't return.
        var guests = new Node("guests")
        {
            With = { deeds.Select((deed, i) => Later(i switch
        {
            0 => AsOne(deed),
            // The last one is too much.
            10 => AsOne(deed).Moves(-300, 1200, .1f, .8f).Sounds("fx:whoosh", .1f),
            _ => AsOne(deed).Bobs(0, 230, .05f, .5f).Sounds("fx:bounce", .5f),
        })) }
        };
        // It has six boards, as many as there are questions with the goodbye. The group has no
        // size of its own; the board, the guests and the tank lie around its point and turn with
        // it when Weigh tilts it.
        var seesaw = Group("seesaw", -170, -30, 0, 0,
            WithEachQuestion(new[] { "#FFB02E", "#F2647A", "#4AA8E8", "#5BB85C", "#9B6BD6", "#8FA3C8" }.Select(board => AsOne(
                Box(120, 0, 1740, 56, 28, ((Color)board).Lighter(.25f), board), AsOne(SideBySide(6, 290).Select(x => Box(120 + x, 0, 60, 56, 0, "#FFE27A")))))),
            guests,
            tank);
        // CorrectAnswer goes to the next question once tmpNumber has reached the entry in
        // numberList, so lines and entries have to go together. The last pair is the goodbye with
        // 0.
        var part = new C2_11_V4
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            before = there,
            numberList = [.. come, 0],
            count = count.Get<Label>(),
            seesaw = seesaw,
            guests = guests,
            dragItems = [.. ashore.Select(name => new Card { _identifier = name.Split(' ')[0] })],
            dragItemList = [.. ashore.Select(name => Group(name,
                0, 0, 200, 200, new Shape { Color = Color.Clear },
                Pic(name switch { "shell" => "🐚", "fish" => "🐟", _ => TheCrab }, 0, 0, 215),
                WrongSign(110)))],
            slotItems = [new() { _identifier = "tank" }],
            slotItemList = [tank],
            problems = [.. lines.Select(line => Ask(line, "crab,tank")), Ask("Twenty crabs! Goodbye, Octopus!")],
        };
        // Backdrops, carriers and boards are lists of six that go by the question, so a new
        // question needs an entry in each. The carrier stands at -170, right under the middle of
        // the seesaw. Each thing lies in its own home, which SplitAnswer places by way of
        // thing.Parent.
        return On(Place.Playground, Scene(part,
        [
            WithEachQuestion(new Backdrop[] { new(Place.Playground), new(Place.Beach), new(Place.Snow, Mood.Snow), new(Place.Desert, Mood.Evening), new(Place.Castle, Mood.Night), new(Place.Space, Mood.Night) }.Select(where => Landscape(where, 1.4f, 0, 80))),
            // In each place somebody else carries the board on the head.
            WithEachQuestion(new[] { "bear", "fox", "🐧", "🐫", "🐉", "👽" }.Select(who => Friend(who, -170, Pose.Head, who is "bear" or "fox" or "👽" ? .62f : .9f, -410).Feels(Feeling.Effort).Trembles())),
            seesaw,
            Oval(-170, -320, 140, 140, Color.White).Edged(12, "#F2647A"),
            Group("count", -170, -320, 140, 140, count),
            .. part.dragItemList.Select(thing => Group($"home of {thing.Name}", 0, 0, 200, 200, thing)),
            // There he likes it, too.
            WithEachQuestion([.. come.Select(_ => AsOne()), AsOne(
                Pic("🌙", -440, 170, 520).Shining(),
                Friend(TheOctopus, -650, Pose.Cheer, .95f, -50).Moves(-420, 110, .2f, .9f).Sounds("fx:whoosh", .2f))]),
        ]));
    }

    /// <summary>
    /// The four pages keep one order throughout: 11 crabs, 13 penguins, 15 octopuses, 20 fish. What
    /// Tracing has built is looked up and changed first, then the pictures go in.
    /// </summary>
    public Node V5()
    {
        var scene = Tracing([.. new[] { (11, "crabs"), (13, "penguins"), (15, "octopuses"), (20, "fish") }
            .Select(what => ($"{what.Item1}", new Word(what.Item2, "💦", $"{Numbers.Capital(what.Item1)} {what.Item2}!", "")))]);
        // The part sits on the scene that Tracing returns, and pen, guide and reward are reached
        // through it.
        var part = scene.Get<TracePart>()!;
        // One writes with a finger on the ground itself, and there is a lot of room for those who are counted.
        (scene["paper"].Position, scene["paper"].Size) = (new(-330, 70), new(650, 860));
        // Without colour, border and shadow the paper can't be seen, and the landscape behind it
        // shows through.
        var ground = scene["paper"].Get<Shape>()!;
        (ground.Color, ground.Bottom, ground.Border, ground.Shadow) = (Color.Clear, Color.Clear, 0, 0);
        // The host is found by its Actor and not by name; First throws if no child has one. Only X
        // is set, so the height stays as it was.
        var host = scene.Children.First(piece => piece.Get<Actor>() is not null);
        (host.Position, host.Scale) = (host.Position with { X = -800 }, host.Scale * .9f);
        (part.pen!.penColour, part.guide!.Tint) = ("#B5703A", "#FFF8EA");
        // It is moved far below the picture and not destroyed, so part.reward still points to a
        // living node.
        part.reward!.Position = new(0, -1500);

        // While the number is written they come one by one, and stand as it is written; then they play with it.
        static Vector2[] One(float x, int number = 5) => [.. SideBySide(number, 4f / (number - 1)).Select(y => new Vector2(x, -y))];
        // Places are in units of the written number, with 0 in its middle, x to the right and y
        // up; step makes them larger. The first crab, at (-.9, 2) with step 150, stands at (365,
        // 395). They come .25 apart, so the eleventh arrives at 3.3 and the twentieth fish at
        // 5.55, and each hops .4 after it has come.
        static Node Comes(Sprite who, float size, float step, params IEnumerable<Vector2> places) => AsOne(places.Select((at, i) =>
            Pic(who, 500 + at.X * step, 95 + at.Y * step, size).Comes(.8f + i * .25f).Bobs(0, 50, 1.2f + i * .25f)));
        // Here places are those of the picture itself, without a step. Starts go round in fours,
        // .1, .25, .4, .55, so that the crowd doesn't hop as one, and each hops again .9 later.
        static Node Plays(Sprite who, float size, params IEnumerable<Vector2> places) => AsOne(places.Select((at, i) =>
            Pic(who, at.X, at.Y, size).Bobs(0, 50, .1f + i % 4 * .15f).Bobs(0, 50, 1 + i % 4 * .15f)));
        // It begins at the top, since sine is 0 and cosine 1 there, and goes on clockwise. It
        // makes the ring of crabs around the fire as well as the zero of the twenty.
        static Vector2[] Round(int number, float x, float y, float wide, float high) => [.. Enumerable.Range(0, number).Select(i => new Vector2(x + wide * MathF.Sin(i * MathF.Tau / number), y + high * MathF.Cos(i * MathF.Tau / number)))];
        // The points follow the stroke of each digit. Eight of them and the five of the one make
        // 13, ten and five make 15, and ten with the ten of the zero make 20.
        Vector2[] three = [new(-.5f, 1.75f), new(.45f, 2.1f), new(1.3f, 1.4f), new(.75f, .35f), new(1.45f, -.6f), new(1.25f, -1.65f), new(.3f, -2.1f), new(-.6f, -1.7f)],
            five = [new(1.5f, 2), new(.5f, 2), new(-.45f, 2), new(-.5f, 1), new(.35f, .6f), new(1.3f, .2f), new(1.65f, -.75f), new(1.15f, -1.65f), new(.2f, -2.05f), new(-.7f, -1.7f)],
            two = [new(-2.6f, 1.4f), new(-2, 2.1f), new(-1, 2.05f), new(-.5f, 1.2f), new(-.8f, .25f), new(-1.45f, -.5f), new(-2.1f, -1.25f), new(-2.6f, -2.05f), new(-1.6f, -2.05f), new(-.6f, -2.05f)];
        // Each pair is for one number: first the picture while it is written, then the one after
        // it. Both have to hold the full amount, as with 7 + 5 + 1 penguins or 1 + 3 + 4 + 5 + 3 +
        // 1 + 3 fish. The term x * x / 1300 bends the rows of penguins to the hill: the outermost
        // of seven, 384 from the middle, stands about 113 lower.
        return scene.In(
            (AsOne(Landscape(Place.Beach, 3, 0, 920), Comes(TheCrab, 210, 150, [.. One(-.9f), .. One(.9f, 6)])),
                AsOne(Landscape(new(Place.Beach, Mood.Night), 3, 0, 920), Pic("🔥", 500, 30, 330), Plays(TheCrab, 230, [.. Round(10, 500, 20, 330, 265), new(-310, 330)]))),
            (AsOne(Landscape(Place.Snow, 3, 0, 920), Comes("🐧", 190, 150, [.. One(-1.8f), .. three])),
                AsOne(Landscape(new(Place.Snow, Mood.Evening), 1.3f, 0, 0), Oval(520, -560, 1500, 1240, "#FFFFFF", "#B9D3F0"),
                    Plays("🐧", 240, [.. SideBySide(7, 128).Concat(SideBySide(5, 160)).Select((x, i) => new Vector2(465 + x, (i < 7 ? 150 : -90) - x * x / 1300)), new(-310, 330)]))),
            (AsOne(Landscape(Place.ShipDeck, 3, 0, 920), Comes(TheOctopus, 200, 150, [.. One(-1.8f), .. five])),
                AsOne(Landscape(new(Place.ShipDeck, Mood.Evening), 1.4f, 0, 120), Plays(TheOctopus, 205, Enumerable.Range(0, 5).SelectMany(up => SideBySide(5 - up, 170).Select(x => new Vector2(490 + x, -270 + up * 145)))))),
            (AsOne(Landscape(Place.Kelp, 3, 0, 920), Comes("🐠", 150, 138, [.. two.Concat(Round(10, 1.75f, 0, 1.15f, 2.05f)).Select(at => at - new Vector2(.3f, 0))])),
                // Twenty small ones are one big fish.
                AsOne(Landscape(Place.UnderSea, 1.3f, 0, 0), Plays("🐠", 135, new[] { 1, 3, 4, 5, 3, 1, 3 }.SelectMany((high, column) => SideBySide(high, 145).Select(y => new Vector2(115 + column * 128, 60 + y)))))));
    }

    // Mouse dives to a wreck, and everybody shows her what they can do.
    public Node V6()
    {
        // Each looks out of a round window of the ship, and comes out when it is found.
        static Node Window(float x, float y, params IEnumerable<IPiece?> seen) => AsOne(
            Oval(x, y - 10, 296, 296, "#5B1E2E70"), Oval(x, y, 284, 284, "#FFDF8A", "#D98F2E"),
            Group("inside", x, y, 228, 228, [new Mask { Radius = 114 }, new Shape { Color = "#123A63", Bottom = "#2A86AE", Radius = 114 }]), AsOne(seen));
        // The second state starts with an empty window, so that whoever has come out isn't seen
        // inside any more.
        static Node Looks(string name, float x, float y, Sprite who, float size, params IEnumerable<IPiece?> does) => Playing(name, x, y, 300, 300, Window(x, y, Pic(who, x, y, size)), [Window(x, y), .. does]);
        static Node Arms(float x, float y) => Looks("octopus", x, y, TheOctopus, 235, Octopus.Swims(x, y, .56f, 0, .1f, .2f, .3f, .4f, .5f, .6f, .7f).Looking("glad").Sounds("fx:pop", .2f));
        // It doesn't swim away but grows from 235 to 330, more than the 284 of the window, and so
        // stands out over the rim.
        static Node Fish(float x, float y) => Looks("fish", x, y, "🐠", 235, Pic("🐠", x, y, 330).Wobbles(9, .2f).Wobbles(9, 1), Pic("🫧", x - 130, y + 130, 170).Comes(.5f).Sounds("fx:pop", .5f));
        static Node Crab(float x, float y) => Looks("crab", x, y, TheCrab, 235, Friend(TheCrab, x, Pose.Cheer, .68f, y - 125).Bobs(0, 50, .2f).Sounds("fx:tap", .2f));

        // Behind a number lies as much as it says.
        static Node Numbered(int number, float x, float y, Sprite what)
        {
            // At 228 it is as wide as the opening, so it hides all of the inside behind the
            // number.
            Node Lid() => AsOne(Oval(x, y, 228, 228, "#FFF3D6", "#EBC98F"), Text($"{number}", 150, x, y, 220, 180, Color.Blue, weight: 800));
            // It is named by the word, so both windows with 12 answer to "twelve". The pieces lie
            // in rows of four, twelve in three of them, and come .07 apart: the twentieth at 1.43.
            return Playing(Numbers.Word(number), x, y, 300, 300, Window(x, y, Lid()),
                Window(x, y, InRows(number, 4, 50, 50).Select((at, i) => Pic(what, x + at.X, y + at.Y, 60).Comes(.1f + i * .07f))));
        }
        // Each question has two that fit. The windows with 11 and 20 belong to none and are there
        // to be told apart from the twelves.
        Node[] things =
        [
            Numbered(12, -620, 170, "🐚"), Arms(-300, 205), Crab(20, 220), Numbered(11, 340, 205, "🐚"), Fish(660, 170),
            Numbered(20, -460, -120, "🪙"), Crab(-140, -95), Fish(180, -90), Arms(500, -105), Numbered(12, 810, -140, "🪙"),
        ];
        // Cards are made from the things in the same order and take their names, which are the
        // words the questions ask for. The lines on the hull go from bending down (ends at -235,
        // middle pulled to -320) to bending up (225 and 260), like its lower and upper edge. The
        // windows are listed after the hull, or it would cover them.
        return On(Place.Wreck, Scene(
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
            [
                AsOne(new LiesThereAgain()),
                Landscape(Place.Wreck, 1.5f, 0, -170),
                // Its planks bend as the ship does.
                Cut("M -1100 -330 Q 0 -430 1100 -330 V 300 Q 0 420 -1100 300 Z", 20, "#E58A6B", "#A9484A"),
                .. Enumerable.Range(0, 5).Select(i => Stroke($"M -1000 {-235 + i * 115} Q 0 {-320 + i * 145} 1000 {-235 + i * 115}", 7, "#8E3F4290")),
                Stroke("M -1000 -330 Q 0 -430 1000 -330", 44, "#FFD98F", "#D98F2E"),
                Pic("🪸", 880, -400, 330), Pic("🪸", 330, -440, 260),
                .. things,
                Friend("mouse", -760, Pose.Point, 1.25f, -620),
            ]));
    }
}
