/*
 * Builds a weighing game in six places, where one of three waiting animals has to be laid on the
 * scales. V3 describes animals and stops in two tables and turns them into cards, nodes and Stop
 * entries for a C2_L11_V3. That part sets the scales and animals out in SplitAnswer and, on a
 * right answer, shows the weight, plays the motion and moves animal and view on to their second
 * state. The link between the tables is the animal's name and the order of the questions.
 */
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

// Zarir travels round the world with his scales, and each animal is heavy in its own way.
public sealed partial class C2_L11
{
    public Node V3()
    {
        // The defaults fit most of the stops; the snowman and the sleeper in the desert show that
        // only pose and feelings need to differ.
        static Node Zarir(float x, Pose does, float size = 1.3f, float y = -420) => Friend("zarir", x, does, size, y);

        // How each of them waits, and what it does on the pan, where feet stand at 0.
        (string Name, string Called, Sprite Picture, int Kilos, float Size, Node Weighed)[] animals =
        [
            ("octopus", "octopus", TheOctopus, 15, 370, Octopus.Swims(0, 150, 1, .8f).Looking("glad")),
            ("crab", "crab", TheCrab, 11, 400, Pic(TheCrab, 0, 160, 430).Bobs(0, 60, .1f).Moves(-440, 110, 1.9f, .35f)),
            ("turtle", "turtle", "🐢", 12, 400, AsOne(Friend("🐢", 0, Pose.Sleep, 1.25f, -75), Pic("💤", 190, 260, 190).Comes(.4f))),
            ("penguin", "penguin", "🐧", 14, 480, Friend("🐧", 0, Pose.Cheer, 1.1f, 0).Bobs(0, 90, .1f).Bobs(0, 60, .8f)),
            ("seal", "seal", "🦭", 17, 430, Friend("🦭", 0, Pose.Hold, 1.2f, -60, "🏀")),
            ("big_fish", "big fish", "🐠", 18, 520, Pic("🐠", 0, 210, 560).Wobbles(8, .3f).Wobbles(8, 1)),
        ];

        // Where he asks, what comes of it there, where his scales stand, and who waits beside them.
        (Node View, float X, (string Name, float X, float Y)[] Waiting)[] stops =
        [
            (View(Place.Beach, 1.3f, 0, 60, Until(Zarir(-740, Pose.Point).FacingRight(), Zarir(-740, Pose.Laugh).Does(Pose.Jump, 2.2f).Feels(Feeling.Surprised, 2.2f))),
                -270, [("octopus", 115, -180), ("crab", 425, -190), ("turtle", 750, -225)]),
            (View(Place.Snow, 1.4f, 200, 60, Until(Zarir(730, Pose.Point), AsOne(
                    Zarir(750, Pose.Cheer, y: -300).Feels(Feeling.Surprised).InAHole(),
                    Oval(750, -300, 480, 360, "#FFFFFF", "#B9D3F0"), Oval(750, -145, 350, 240, "#FFFFFF", "#C6DCF5"),
                    Oval(740, -110, 34, 34, Color.Ink), Oval(740, -185, 34, 34, Color.Ink)))),
                270, [("seal", -730, -215), ("penguin", -410, -120), ("crab", -140, -190)]),
            (View(Place.UnderSea, 1.3f, -200, 60, Until(Diver(Pose.Point).FacingRight(), AsOne(Diver(Pose.Cheer).Feels(Feeling.Surprised), Oval(-710, -200, 500, 500, "#FFFFFF30", "#BDEBFF50").Edged(12, Color.White)).Moves(0, 170, .2f, 1.4f))),
                -270, [("octopus", 170, -180), ("big_fish", 560, 130), ("turtle", 740, -225)]),
            (View(Place.Desert, Mood.Evening, 1.4f, 0, 60, Until(Zarir(740, Pose.Head), Zarir(740, Pose.Stand).Feels(Feeling.Asleep))),
                270, [("penguin", -750, -120), ("turtle", -460, -225), ("octopus", -150, -180)]),
            (View(Place.ShipDeck, Mood.Evening, 1.6f, 0, 200, Until(Zarir(-740, Pose.Think), Zarir(-740, Pose.Cheer).Feels(Feeling.Surprised).Bobs(0, 150, .2f).Bobs(0, 80, .9f))),
                -270, [("crab", 120, -190), ("octopus", 430, -180), ("seal", 745, -215)]),
            (View(Place.Theatre, 1.2f, 0, 60, Until(Zarir(780, Pose.Beckon), Zarir(780, Pose.Clap).Feels(Feeling.Laughs))),
                325, [("penguin", -760, -120), ("turtle", -480, -225), ("seal", -110, -215)]),
        ];
        // The mask is fixed to him here, so that he wears it both before and after the weighing.
        static Node Diver(Pose does) => Friend("zarir", -720, does, .8f, -400).Behind(Pic("🤿", 0, 0, 0), 0, .8f);

        // The child at i belongs to question i, because DragItem_Right moves on
        // views.Children[questionNum]. Stops, views and problems have to keep the same order.
        var views = WithEachQuestion(stops.Select(stop => stop.View));
        var reading = Text("0 kg", 66, 0, -25, 240, 90, "#8CF0B8", weight: 800);
        // It hangs in the plate, so what lies on it goes down with the plate.
        var pan = Group("pan", 0, 44, 480, 300, new Shape { Color = Color.Clear });
        // The questions take the animals in the order 1, 3, 5, 2, 0, 4: crab, penguin, big fish,
        // turtle, octopus, seal. Each has to be among those waiting at the stop of the same index,
        // or nobody there could answer. The description has to start with a whole number and a
        // space, as DragItem_Right parses it: "15 kg" gives 15 and shakes the picture, "14 kg"
        // doesn't. The weighed animal is lowered by its base height and 25 more, 125 for the
        // octopus and 65 for the crab, because UpdatePanel has raised its card by that base
        // height.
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
            dragItemList = [.. animals.Select(a => Group(a.Name, 0, 0, a.Size * .9f, a.Size * .8f,
                new Shape { Color = Color.Clear },
                Group("animal", 0, 0, 0, 0, Until(Pic(a.Picture, 0, 0, a.Size), AsOne(a.Weighed).At(0, -C2_L11_V3.GetBaseYPosition(a.Name) - 25))),
                WrongSign(a.Size * .5f)))],
            slotItems = [new() { _identifier = "scales" }],
            slotItemList = [pan],
            problems = [.. new[] { 1, 3, 5, 2, 0, 4 }.Select(i => Ask($"How heavy is the {animals[i].Called}?", $"{animals[i].Name},scales"))],
            _weighValue = reading.Get<Label>(),
            views = views,
            stops = [.. stops.Select(stop => new C2_L11_V3.Stop { X = stop.X, Names = [.. stop.Waiting.Select(w => w.Name)], Places = [.. stop.Waiting.Select(w => new Vector2(w.X, w.Y))] })],
        };
        // The scene below puts it on the "scales" group, so it has to be there before Scene is
        // called. Through its Node, SplitAnswer moves the scales to the X of the stop, and
        // DragItem_Right tips them over.
        part._weighAnim = new Animator
        {
            First = "-",
            Motions = [new()
            {
                // DragItem_Right plays it by this very name, and the track finds the "plate" by
                // name, too. The plate starts at 118, where the group stands, swings through 78,
                // 100 and 84, and comes to rest at 88, 30 lower.
                Name = "C2_L11_V3_down",
                Length = .9f,
                Tracks = [Track.Of("plate", Moves.Y, (0, 118), (.2f, 78), (.4f, 100), (.6f, 84), (.9f, 88))],
            }],
        };
        // OnStart remembers the parent of each animal as its home, so each needs one of its own.
        // SplitAnswer puts the home at place minus the animal's own position: with the octopus at
        // (0, 100) and its place at (115, -180), the home goes to (115, -280). Homes whose animal
        // isn't named at the stop are hidden.
        return On(Place.Beach, Scene(part,
        [
            views,
            Group("scales", 0, -265, 500, 300, part._weighAnim,
                Group("neck", 0, 50, 70, 120, new Shape { Color = Color.SoftInk, Radius = 20 }),
                Group("plate", 0, 118, 480, 46, new Shape { Color = "#E4ECF7", Bottom = "#B9C8DE", Radius = 23 }, pan),
                Cut("M -170 -75 H 170 L 230 75 H -230 Z", 34, Color.Blue.Lighter(.2f), Color.Blue).At(0, -22), Box(0, -25, 250, 100, 22, Color.Ink),
                reading).Sized(1.1f),
            .. part.dragItemList.Select(animal => Group($"home of {animal.Name}", 0, 0, 0, 0, animal)),
        ]));
    }
}
