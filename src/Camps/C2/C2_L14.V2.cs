/*
 * Sets up a planting game in which cards are dragged to six holes in Fox's garden. V2 keeps one
 * table of plants, and its order decides the questions, the weather behind them and the numbers
 * used for holes and cards. Each question carries a text such as "potato,red", which ties a card's
 * name to a hole's name. The part is made first, then PlacesFor and CardsToDrag work on it, and
 * Scene lays everything out at the end.
 */
namespace Kestova.Camps;

// What grows in Fox's garden, and what comes out of it.
public sealed partial class C2_L14
{
    /// <summary>A hole in the ground with a flag, or with none.</summary>
    static Node Hole(string name, float x, Color? flag, params IEnumerable<Node> plants) => Group(name, x, 80, 270, 420,
    [
        new Shape { Color = Color.Clear },
        flag is { } colour ? Group("flag", 70, 30, 120, 260,
            Pill("pole", -50, 20, 14, 320, "#8A6A4A"),
            Group("cloth", 34, 118, 154, 118, new Form("M0 0 L100 50 L0 100 Z", colour) { Edge = 8 })) : null,
        Group("earth", 0, -120, 260, 110,
            new Shape { Oval = true, Color = "#A9714A", Bottom = "#7D5235" },
            Group("hole", 0, 10, 150, 46, new Shape { Oval = true, Color = "#553621" })),
        .. plants,
    ]);

    /// <summary>
    /// The herb has two holes, so its Where holds both names with a space between them and its
    /// question carries "herb,here there". Rows are picked by number further down, so a new row
    /// belongs at the end, or the numbers for Grown and for the cards must change with it.
    /// </summary>
    public Node V2()
    {
        (string Name, Sprite Picture, string Where, string Line)[] plants =
        [
            ("potato", PictureOf("potato"), "red", "Plant the potato by the red flag."),
            ("onion", PictureOf("onion"), "blue", "Plant the onion by the blue flag."),
            ("herb", PictureOf("herb"), "here there", "Plant the herb. Here, or there?"),
            ("corn", PictureOf("corn"), "yellow", "Plant the corn by the yellow flag."), ("sunflower", "🌻", "purple", "Plant the sunflower by the purple flag."),
        ];
        // Whoever lives in a garden comes at once.
        Node Grown(int plant, Sprite guest, float up) => Later(plants[plant].Name, AsOne(Pic(plants[plant].Picture, 0, 10, 280, new PopUp()), Pic(guest, -25, up, 130).Comes(.6f)));
        // Its name is "right" and not a plant's, and each call makes a new node, so both herb
        // holes have their own.
        Node Sprout() => Later("right", Pic("🌱", 0, -40, 170, new PopUp()));
        // The places run from -750 to 750 around the middle. Numbers 2 and 4, at -150 and 450, are
        // the herb holes, and the two arrows use the same numbers to point at them.
        float[] places = [.. SideBySide(6, 300)];
        var part = new C2_L14_V2
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            weedTransform = Later(Pic(TheHerb, 0, 0, 240)),
            weedTarget1 = Later(Group("arrow", places[2], 260, 150, 150, new Springy(), Pic("👇", 0, 0, 150))),
            weedTarget2 = Later(Group("arrow", places[4], 260, 150, 150, new Springy(), Pic("👇", 0, 0, 150))),
            problems = [.. plants.Select(p => Ask(p.Line, $"{p.Name},{p.Where}"))],
        };
        // This must come before Scene, which spreads part.slotItemList, a list the initializer
        // above leaves unset.
        PlacesFor(part,
            Hole("yellow", places[0], Color.Yellow, Grown(3, "🦋", 195)),
            Hole("red", places[1], Color.Red, Grown(0, "🐛", 145)),
            Hole("here", places[2], null, Sprout()),
            Hole("purple", places[3], Color.Purple, Grown(4, "🐝", 175)),
            Hole("there", places[4], null, Sprout()),
            Hole("blue", places[5], Color.Blue, Grown(1, "🐌", 190)));
        // The six cards stand 228 apart from -570 to 570, with the carrot fourth, at 114.
        var ready = CardsToDrag(part,
            // Nobody asks for the carrot.
            [.. new[] { 2, 0, 4 }.Select(i => (plants[i].Name, plants[i].Picture)), ("carrot", "🥕"), .. new[] { 1, 3 }.Select(i => (plants[i].Name, plants[i].Picture))],
            218,
            i => new(-570 + i * 228, -240));
        foreach (var home in ready.Children) home.AsThing();
        // Raised by 90, the earth ends at -520, and the box from -400 to -600 goes on below it.
        return Scene(part,
        [
            // It takes sun and rain.
            WithEachQuestion(
                Weather(Mood.Day, Pose.Dig, Pose.Clap),
                Weather(Mood.Rain, Pose.Head, Pose.Shelter),
                Weather(Mood.Day, Pose.Shrug, Pose.Think),
                Weather(Mood.Evening, Pose.Clap, Pose.Eat, Corn),
                Weather(Mood.Evening, Pose.Nose, Pose.Cheer)),
            Earth().At(0, 90),
            Box(0, -500, 2000, 200, 0, "#845031"),
            Friend("🐛", -850, Pose.Wave, .5f, -330),
            Plank(0, -245, 1400, 210),
            .. part.slotItemList,
            part.weedTarget1,
            part.weedTarget2,
            part.weedTransform,
            ready,
        ]);
    }

    /// <summary>
    /// Called once for each plant, in table order, so Fox shrugs at the herb with its two holes,
    /// and Pip holds corn when corn is asked for.
    /// </summary>
    static Node Weather(Mood weather, Pose fox, Pose pip, Sprite? holds = null) => AsOne(
        Landscape(new(Place.Farm, weather), 1.3f, 0, 330),
        Friend("fox", 0, fox, .93f, -90),
        Friend("pip", 600, pip, 1.1f, -50, holds));
}
