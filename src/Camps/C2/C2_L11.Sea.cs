using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Crabs run into the waves, and somebody looks out of a submarine.
public sealed partial class C2_L11
{
    public Node V4()
    {
        const int there = 10;
        int[] come = [1, 2, 3, 2, 2];
        var lines = come.Select((_, i) => there + come.Take(i + 1).Sum()).Select((all, i) => i switch
        {
            0 => "There are ten crabs in the water. Eleven crabs, please!",
            3 => $"How many crabs do you have? {Numbers.Capital(all)}, please!",
            _ => $"{Numbers.Capital(all)} crabs, please!",
        });
        string[] ashore = [.. Enumerable.Range(0, 12).Select(i => i switch { 4 => "shell", 9 => "fish", _ => $"crab {i}" })];
        static Sprite Look(string name) => name switch { "shell" => "🐚", "fish" => "🐟", _ => "🦀" };
        var count = Text($"{there}", 88, 0, 0, 180, 170, weight: 800);
        var tank = Group("tank", 0, 180, 1900, 460,
        [
            new Shape { Color = Color.Clear },
            .. Enumerable.Range(0, there).Select(i => Swimming("", i)),
            Stretched("scenery/swell", -110, 30, 1900, 130),
            .. ashore.Where(a => a.StartsWith("crab")).Select((name, i) => Later(Swimming(name, i + there))),
            Stretched("scenery/swell", 0, -200, 2100, 130),
        ]);
        var part = new C2_11_V4
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            before = there, numberList = [.. come, 0], count = count.Get<Label>(),
            dragItems = [.. ashore.Select(name => new Card { _identifier = name.Split(' ')[0] })],
            dragItemList = [.. ashore.Select(name => Group(name,
                0, 0, 170, 170, new Shape { Color = Color.Clear },
                Pic(Look(name), 0, 0, 190),
                WrongSign(110)))],
            slotItems = [new() { _identifier = "tank" }], slotItemList = [tank],
            problems = [.. lines.Select(line => Ask(line, "crab,tank")), Ask("Twenty crabs! Goodbye, little crabs!")],
        };
        // Ten swim in the first row, and whoever comes is in the second one, up to their tummies in the waves.
        return On(Place.Beach, Scene(part,
        [
            Landscape(new(Place.Beach), 2.95f, 0, 580),
            // Somebody comes by while they are counted.
            WithEachQuestion(
                Pic("⛵", -500, 420, 170).Floating().Moves(500, 420, .5f, 9),
                Pic("🐬", -800, 200, 300).Floating().Moves(-500, 480, 1, .7f).Moves(-200, 200, 1.7f, .7f).Moves(100, 480, 2.6f, .7f).Moves(400, 200, 3.3f, .7f).Leaves(4),
                Friend("pip", 330, Pose.Swim, .5f, 360).Floating().Moves(-300, 360, .5f, 8),
                Pic("🐳", 0, 445, 200).Floating().Bobs(0, 60, 1).Bobs(0, 60, 2).Sounds("fx:splash", 1),
                Pic("🚢", 900, 430, 260).Floating().Moves(-300, 430, .5f, 9),
                Friend("🐙", 0, Pose.Cheer, .3f, 385).Floating().Bobs(0, 70, .5f).Bobs(0, 70, 1.3f)),
            tank,
            Pic("🛟", 850, 405, 250).Floating(),
            Oval(850, 405, 130, 130, Color.White),
            Group("count", 850, 405, 180, 180, count),
            .. part.dragItemList.Select((thing, i) => Group($"home of {thing.Name}",
                -830 + i % 6 * 310 + i / 6 * 150, -165 - i / 6 * 135 + i * 11 % 4 * 14, 170, 170, thing)),
        ]));

        static Node Swimming(string name, int i) => Named(name, Pic("🦀", -830 + i % 10 * (i < there ? 162 : 184), i < there ? 115 : -105, i < there ? 185 : 205, new PopUp()))
            .Bobs(0, i % 2 == 0 ? 24 : -24, .5f, .4f).Bobs(0, i % 2 == 0 ? -20 : 20, 1.5f, .4f);
    }

    public Node V6()
    {
        static Node Crab(float x, float y) => Spot("crab", x, y, 270, 230,
            Pic("🦀", x, y, 270), Pic("🦀", x, y, 270).Bobs(-90, 0, .1f, .25f).Bobs(90, 0, .7f, .25f));
        static Node Octopus(float x, float y) => Spot("octopus", x, y, 290, 290,
            Pic("🐙", x, y, 300),
            Pic("🫧", x + 150, y + 110, 200).Floating().Comes(.1f).Bobs(0, 60, .2f),
            Pic("🐙", x, y, 300).Bobs(-30, 90, .1f));
        static Node Fish(float x, float y) => Spot("fish", x, y, 280, 240,
            Pic("🐠", x, y, 280), Pic("🐠", x, y, 280).Moves(x - 200, y + 40, .1f, .5f).Moves(x, y, .8f, .5f));
        static Node Bubble(int number, float x, float y)
        {
            Node Round() => AsOne(Pic(Numbers.Picture(number), 0, 0, 150), Oval(0, 0, 250, 250, "#CDF1FF40").Edged(8, "#EAFBFF")).At(x, y);
            return Spot(Numbers.Word(number), x, y, 240, 240, Round(), Round().Moves(x, y + 900, .2f, 1.6f), Pic("💥", x, y, 150).Comes(1.2f).Leaves(1.6f));
        }
        Node[] things =
        [
            Octopus(-610, 190), Fish(-270, 270), Bubble(11, 60, 250), Octopus(400, 240), Bubble(12, 730, 230),
            Bubble(12, -420, -90), Fish(250, -60), Bubble(20, 600, -90),
            Crab(-170, -230), Crab(410, -260),
        ];
        // One looks out of a submarine.
        return On(Place.OpenSea, Scene(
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
                .. things,
                Box(0, 0, 2400, 1500, 560, Color.Clear).Edged(250, "#F2B544"),
                .. new Vector2[] { new(-840, 420), new(840, 420), new(-840, -420), new(840, -420) }.Select(at => Oval(at.X, at.Y, 60, 60, "#FFE29A", "#C98524")),
                Friend("mouse", -890, Pose.Point, .85f, -560),
            ]));
    }
}
