using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The beach from above, and the bottom of the sea.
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
        var tank = Group("tank", 420, 60, 960, 640,
        [
            new Shape { Color = Color.Clear },
            .. Enumerable.Range(0, there).Select(i => Swimming("", i)),
            .. ashore.Where(a => a.StartsWith("crab")).Select((name, i) => Later(Swimming(name, i + there))),
        ]);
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
        return On(Place.Beach, Scene(part,
        [
            Box(0, 0, World.Width, World.Height, 0, "#FBE7B6", "#F2D08D"),
            Cut($"{waves} L 970 560 L 970 -560 Z", 0, "#8ADCF7", "#3FA2E6"),
            Stroke(waves, 54, "#E4BE7A80").At(-30, 0),
            Stroke(waves, 26, "#FFFFFFD0"),
            .. new Vector2[] { new(120, 420), new(620, 350), new(330, -10), new(760, -170), new(160, -380), new(640, -430) }
                .Select(at => Stroke("M 0 0 q 40 -26 80 0 t 80 0", 12, "#FFFFFF60").At(at.X, at.Y)),
            // They lie on a towel in the shade.
            AsOne(SideBySide(6, 128).Select((x, i) => Box(x, 0, 130, 720, 0, i % 2 == 0 ? "#FF9FB0" : "#FFF3F0"))).At(-530, 40).Turned(-3),
            .. new[] { "#E5533F", "#FFF6E2", "#FF7A6B", "#FFF6E2", "#E5533F" }.Select((colour, ring) => Oval(-960, -590, 560 - ring * 120, 560 - ring * 120, colour)),
            tank,
            Oval(848, 60, 208, 208, "#FF7A6B", "#E5533F"),
            Oval(848, 60, 154, 154, Color.White),
            Group("count", 848, 60, 180, 180, count),
            .. part.dragItemList.Select((thing, i) => Group($"home of {thing.Name}",
                -820 + i % 4 * 195, 240 - i / 4 * 215 + i % 2 * 36, 170, 170, thing)),
        ]));

        static Node Swimming(string name, int i) => Named(name, Pic("🦀", -362 + i % 5 * 150, 235 - i / 5 * 158, 140, new PopUp()))
            .Bobs(i % 2 == 0 ? 24 : -24, 0, .5f, .4f).Bobs(i % 2 == 0 ? -20 : 20, 0, 1.5f, .4f);
    }

    public Node V6()
    {
        static Node Crab(float x, float y) => Spot("crab", x, y, 200, 190,
            Pic("🦀", x, y, 195), Pic("🦀", x, y, 195).Bobs(-90, 0, .1f, .25f).Bobs(90, 0, .7f, .25f));
        static Node Octopus(float x, float y) => Spot("octopus", x, y, 210, 210,
            Pic("🐙", x, y, 210),
            Oval(x + 40, y - 60, 220, 130, "#3B2A5A90").Comes(.1f).Grows(1.5f, .2f, 1).Leaves(1.6f),
            Pic("🐙", x, y, 210).Bobs(-30, 90, .1f));
        static Node Fish(float x, float y) => Spot("fish", x, y, 200, 180,
            Pic("🐟", x, y, 200), Pic("🐟", x, y, 200).Moves(x - 260, y + 40, .1f, .5f).Moves(x, y, .8f, .5f));
        static Node Twelve(float x, float y) => Spot("twelve", x, y, 170, 170,
            Pic(Numbers.Picture(12), x, y, 160),
            AsOne(Pic(Numbers.Picture(12), 0, 0, 130), Oval(0, 0, 215, 215, "#CDF1FF60").Edged(8, "#EAFBFF")).At(x, y).Bobs(0, 50, .1f, .8f));
        Node[] things =
        [
            Octopus(-690, 170), Octopus(90, 230), Octopus(720, 60),
            Fish(-330, 260), Fish(430, 310), Fish(-60, 10),
            Twelve(-480, -20), Twelve(340, 30), Twelve(760, 290),
            Crab(-660, -250), Crab(-200, -265), Crab(480, -255),
        ];
        // One looks out of a submarine.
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
                .. things,
                Box(0, 0, 2400, 1500, 560, Color.Clear).Edged(250, "#F2B544"),
                .. new Vector2[] { new(-840, 420), new(840, 420), new(-840, -420), new(840, -420) }.Select(at => Oval(at.X, at.Y, 60, 60, "#FFE29A", "#C98524")),
                Friend("mouse", -890, Pose.Point, .85f, -560),
            ]));
    }
}
