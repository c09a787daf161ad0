/*
 * Builds the weighing game on the ship's deck, where animals are dragged onto a pan to answer how
 * heavy they are. One table of animals feeds the cards, the draggable nodes and the questions, so
 * its order and names tie them together. The part is filled first, then given its animation, and
 * only then is the scene put together round its nodes.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// On Zarir's ship everybody is weighed.
public sealed partial class C2_L11
{
    public Node V3()
    {
        // Some pictures are wide and low, so they hang lower in their frames.
        (string Name, string Called, Sprite Picture, int Kilos, float Size, float Up)[] animals =
        [
            ("octopus", "octopus", "🐙", 15, 310, 0),
            ("crab", "crab", "🦀", 11, 240, 12),
            ("turtle", "turtle", "🐢", 12, 290, -5),
            ("penguin", "penguin", "🐧", 14, 290, 35),
            ("seal", "seal", "🦭", 17, 430, 0),
            ("big_fish", "big fish", "🐠", 18, 315, 5),
        ];
        var reading = Text("0 kg", 76, 0, -95, 260, 110, "#8CF0B8", weight: 800);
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
                // The drag area depends on the name alone: a base of 50 would give 220. The
                // picture has its own Size and may be larger than this area.
                var size = C2_L11_V3.GetBaseYPosition(a.Name) * 2 + 120;
                return Group(a.Name, 0, 0, size, size, new Shape { Color = Color.Clear }, Pic(a.Picture, 0, a.Up, a.Size), WrongSign(size * .6f));
            })],
            slotItems = [new() { _identifier = "scales" }], slotItemList = [pan],
            problems = [.. new[] { 1, 3, 5, 2, 0, 4 }.Select(i => Ask($"How heavy is the {animals[i].Called}?", $"{animals[i].Name},scales"))],
            _weighValue = reading.Get<Label>(),
        };
        // The track begins at 118, where the plate stands in the scene below, and settles 30 lower
        // at 88. The pan is a child of the plate and sinks with it, while the reading stays still.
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
        // One place for each animal, in the table's order: the crab gets (810, -350). Zip stops at
        // the shorter list, so an animal without a place would silently be missing.
        Vector2[] places = [new(570, -110), new(810, -350), new(570, -350), new(-330, -60), new(-340, -265), new(820, -80)];
        // Both lists for WithEachQuestion have six entries to match the six questions: the crab is
        // asked about by day, the seal last, at night.
        return On(Place.ShipDeck, Scene(part,
        [
            // It takes them until the moon comes.
            WithEachQuestion(new[] { Mood.Day, Mood.Day, Mood.Evening, Mood.Evening, Mood.Night, Mood.Night }.Select(hour => Landscape(new(Place.ShipDeck, hour), 1.7f, 0, 250))),
            // He can't believe what he reads.
            WithEachQuestion(new[] { Pose.Point, Pose.Laugh, Pose.Head, Pose.Think, Pose.Refuse, Pose.Cheer }.Select(does => Friend("zarir", -780, does, 1.3f, -440))),
            Group("scales", 170, -130, 700, 400, part._weighAnim,
                Group("neck", 0, 50, 70, 120, new Shape { Color = Color.SoftInk, Radius = 20 }),
                Group("plate", 0, 118, 620, 46, new Shape { Color = "#E4ECF7", Bottom = "#B9C8DE", Radius = 23 }, pan),
                Cut("M -190 -130 H 190 L 290 130 H -290 Z", 40, Color.Blue.Lighter(.2f), Color.Blue).At(0, -76), Box(0, -95, 300, 130, 26, Color.Ink),
                reading).Sized(1.1f),
            .. part.dragItemList.Zip(places, (animal, at) => Group($"home of {animal.Name}", at.X, at.Y, 0, 0, animal)),
        ]));
    }
}
