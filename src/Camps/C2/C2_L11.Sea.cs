using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Crabs sit on a seesaw, and somebody looks out of a submarine.
public sealed partial class C2_L11
{
    // Octopus sits on the seesaw, too, and doesn't come down. How many crabs are as heavy as he is?
    public Node V4()
    {
        int[] come = [1, 2, 3, 2, 2];
        const int there = 10;
        var lines = come.Select((_, i) => Numbers.Capital(there + come.Take(i + 1).Sum())).Select((all, i) => i switch
        {
            0 => $"The octopus is so heavy! {all} crabs, please!",
            3 => $"How many crabs do you have? {all}, please!",
            _ => $"{all} crabs, please!",
        });
        string[] ashore = ["crab 0", "crab 1", "crab 2", "crab 3", "shell", "crab 4", "crab 5", "crab 6", "crab 7", "fish", "crab 8", "crab 9"];
        var count = Text($"{there}", 100, 0, 0, 190, 190, weight: 800);
        Node Seated(int i) => Pic("🦀", -330 + i % 5 * 165, -165 + i / 5 * 118, 182).Floating();
        var tank = Group("tank", 550, 250, 840, 480,
        [
            new Shape { Color = Color.Clear },
            .. Enumerable.Range(0, there).Select(Seated),
            .. Enumerable.Range(there, come.Sum()).Select(i => Later("rider", Seated(i).With(new PopUp()))),
        ]);
        Node Octopus(Pose does) => Friend("🐙", -480, does, 1.35f, 10);
        var seesaw = Group("seesaw", -170, -80, 0, 0,
            Box(120, 0, 1740, 50, 25, "#FFD057", "#F0A030"),
            WithEachQuestion(Octopus(Pose.Cheer), Octopus(Pose.Laugh), Octopus(Pose.Wave), Octopus(Pose.Stand).Feels(Feeling.Surprised), Octopus(Pose.Cheer).Feels(Feeling.Scared), AsOne()),
            tank);
        var part = new C2_11_V4
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            before = there, numberList = [.. come, 0], count = count.Get<Label>(), seesaw = seesaw,
            dragItems = [.. ashore.Select(name => new Card { _identifier = name.Split(' ')[0] })],
            dragItemList = [.. ashore.Select(name => Group(name,
                0, 0, 200, 200, new Shape { Color = Color.Clear },
                Pic(name switch { "shell" => "🐚", "fish" => "🐟", _ => "🦀" }, 0, 0, 215),
                WrongSign(110)))],
            slotItems = [new() { _identifier = "tank" }], slotItemList = [tank],
            problems = [.. lines.Select(line => Ask(line, "crab,tank")), Ask("Twenty crabs! Goodbye, Octopus!")],
        };
        return On(Place.Playground, Scene(part,
        [
            WithEachQuestion(new[] { Mood.Day, Mood.Day, Mood.Evening, Mood.Evening, Mood.Night, Mood.Night }.Select(hour => Landscape(new(Place.Playground, hour), 1.4f, 0, 80))),
            Cut("M 0 -170 L 130 150 H -130 Z", 40, "#F2647A", "#C8405A").At(-170, -240),
            seesaw,
            Oval(-170, -80, 200, 200, Color.White).Edged(16, "#F2647A"),
            Group("count", -170, -80, 190, 190, count),
            .. part.dragItemList.Select(thing => Group($"home of {thing.Name}", 0, 0, 200, 200, thing)),
            // There he likes it, too.
            WithEachQuestion([.. come.Select(_ => AsOne()), AsOne(
                Pic("🌙", -440, 170, 520).Floating().Shining(),
                Friend("🐙", -650, Pose.Cheer, .95f, -50).Floating().Moves(-420, 110, .2f, .9f).Sounds("fx:whoosh", .2f))]),
        ]));
    }

    // Mouse dives to a wreck, and everybody comes to her window.
    public Node V6()
    {
        // Who is found sticks to the glass for a moment.
        static Node Swimmer(string name, Sprite who, float x, float y, Clip sound) => Spot(name, x, y, 330, 300,
            Pic(who, x, y, 350).Floating(), Pic(who, x, y, 350).Floating().Grows(1.9f, .1f, .25f).Sounds(sound, .3f).Grows(1, 2.2f, .4f));
        static Node Bubble(int number, float x, float y)
        {
            Node Round() => AsOne(Pic(Numbers.Picture(number), 0, 0, 190), Oval(0, 0, 310, 310, "#CDF1FF40").Edged(10, "#EAFBFF")).At(x, y);
            return Spot(Numbers.Word(number), x, y, 300, 300, Round(), Round().Grows(1.5f, .1f, 1).Leaves(1.3f), Pic("💥", x, y, 420).Comes(1.3f).Leaves(1.9f).Sounds("fx:pop", 1.3f));
        }
        Node[] things =
        [
            Swimmer("octopus", "🐙", -570, 190, "fx:pop"), Swimmer("fish", "🐠", -250, 300, "fx:pop"), Bubble(11, 60, 290), Swimmer("octopus", "🐙", 400, 260, "fx:pop"), Bubble(12, 740, 250),
            Bubble(12, -400, -60), Swimmer("fish", "🐠", 230, -60, "fx:pop"), Bubble(20, 640, -110),
            Swimmer("crab", "🦀", -110, -250, "fx:tap"), Swimmer("crab", "🦀", 380, -290, "fx:tap"),
        ];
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
                Landscape(new(Place.Wreck), 1.2f, 0, 0),
                .. things,
                Box(0, 0, 2400, 1500, 480, Color.Clear).Edged(240, "#F2B544"),
                .. new Vector2[] { new(-890, 470), new(890, 470), new(890, -470) }.Select(at => Oval(at.X, at.Y, 60, 60, "#FFE29A", "#C98524")),
                Friend("mouse", -760, Pose.Point, 1.25f, -620),
            ]));
    }
}
