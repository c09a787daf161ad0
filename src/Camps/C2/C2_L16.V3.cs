/*
 * Builds a game in which a neighbour at the window is served two dishes in the order they are
 * named. V3 makes cards and guests from two tables, lets DragThem lay them out in rows, and then
 * takes the row layout off again. After that OneGuestAtATime does the placing: for each question
 * SetOut reads the answer, shows its guest and puts four dishes on the shelves. An answer reads
 * dish, guest, dish, guest, and its names must be spelled like those of the cards and guests.
 */
namespace Kestova.Camps;

// Four neighbours eat at their window, one after the other, and the dishes wait on two shelves.
public sealed partial class C2_L16
{
    public Node V3()
    {
        (string Name, Sprite Picture)[] dishes =
            [("milk", "glass of milk"), ("soup", "soup"), ("egg", Egg), ("tea", "🍵"), ("bread", "🍞"), ("rice", "🍚"), ("noodles", "🍜"), ("dumplings", TheDumpling)];
        (string Who, string First, string Second, string Line, Color Sky, Color Horizon, Sprite Light)[] guests =
        [
            ("mei", "bread", "milk", "I'm Mei. For breakfast I have bread, and then milk.", "#FF9F7A", "#FFE9B8", "🌞"),
            ("jun", "noodles", "egg", "I'm Jun. For lunch I have noodles, and then an egg.", "#5CC0FF", "#CDEFFF", "☀️"),
            ("grandpa", "soup", "rice", "I'm Grandpa. For lunch I have soup, and then rice.", "#8FDCC0", "#E2F8E4", "☀️"),
            ("grandma", "dumplings", "tea", "I'm Grandma. For dinner I have dumplings, and then tea.", "#232E6E", "#6F74C4", "🌙"),
        ];
        // Draws the dish on the guest's sill under the same name as its card. First throws if the
        // name is missing from dishes. Mei has four of these on two spots, because she is asked
        // twice: egg and rice lie where bread and milk do.
        Node Dish(string name, float x) => Later(name, Pic(dishes.First(d => d.Name == name).Picture, x, -150, 165, new PopUp()));
        var part = new C2_L16_V3 { isTutorial = true, dragMode = ITemDragDropMode.SlotMultiItem };
        var scene = DragThem(part, [.. dishes.Select(d => new Card { _identifier = d.Name, _sprite = d.Picture })],
            [.. dishes.Select(d => DragCard(d.Name, 190, 190, d.Picture))],
            [.. guests.Select(g => Group(g.Who, 0, 0, 410, 430,
            [
                new Shape { Color = Color.Clear },
                Group("room", 0, 10, 390, 450, new Mask { Radius = 60 },
                    Box(0, 0, 400, 460, 0, g.Sky, g.Horizon),
                    Pic(g.Light, 120, 150, 110),
                    Friend(g.Who, 0, size: .95f / Role.Of(g.Who).Size, y: -390).Feels(Feeling.Hungry)),
                Box(0, 10, 410, 470, 70, Color.Clear).Edged(20, Color.White),
                Plank(0, -215, 470, 50),
                Dish(g.First, -90),
                Dish(g.Second, 90),
                .. g.Who == "mei" ? [Dish("egg", -90), Dish("rice", 90)] : Array.Empty<Node>(),
            ]))]);
        // Milk is white.
        foreach (var card in part.dragItemList) card["back"].Get<Shape>()!.Color = "#A8DCFF";
        // SetOut gives places measured from the middle of the scene, so both rows must lie at zero
        // and may no longer arrange their children themselves.
        foreach (var row in new[] { scene["places"], scene["cards"] })
        {
            row.Remove(row.Get<Row>()!);
            row.Position = default;
        }
        // Index 0 puts the house behind everything that DragThem has already added.
        scene.Add(House(), 0);
        // The lists come from part, so they hold the very nodes the player drags and drops on, and
        // DragThem has to run first.
        scene.Add(new Node("turns") { With = { new OneGuestAtATime { guests = part.slotItemList, dishes = [.. part.dragItemList] } } });
        // The egg and rice question must stay first, because the nodes chosen below for the
        // pointing finger follow its answer.
        part.problems =
        [
            Ask("Look! Mei has an egg, and then rice.", "egg,mei,rice,mei"),
            .. guests.Select(g => g.Who.Asks(g.Line, $"{g.First},{g.Who},{g.Second},{g.Who}")),
        ];
        // The finger's four stops spell out the first answer: egg, Mei, rice, Mei. Mei is slot 0
        // because she heads the guests table.
        Node Of(string name) => part.dragItemList.First(c => c.Name == name);
        (part.firstObj, part.thirdObj, part.secondObj, part.forthObj) = (Of("egg"), Of("rice"), part.slotItemList[0], part.slotItemList[0]);
        part.cursorObj = scene.Add(Finger().At(-345, -90));
        return scene;
    }

    static Node House() => AsOne(
        Box(0, 0, 2000, 1120, 0, "#FFC9A0", "#F09A78"),
        Near("roses", -860, -330, 620),
        Near("bough", 760, 500, 800).Mirrored(),
        Plank(430, 45, 860, 46),
        Plank(430, -310, 860, 46));
}

/// <summary>Whoever is served looks out of a large window, and four large dishes are there to choose from.</summary>
public sealed class OneGuestAtATime : OnEachQuestion<GladTwoDragPart>
{
    /// <summary>
    /// Two places on each shelf, 160 above the planks that House draws: 45 + 160 = 205 and -310 +
    /// 160 = -150.
    /// </summary>
    static readonly Vector2[] places = [new(240, 205), new(640, 205), new(240, -150), new(640, -150)];

    public Node[] guests = [], dishes = [];

    protected override void SetOut(GladTwoDragPart quiz, int asked)
    {
        var answer = quiz.problems[asked]._answer.Split(',');
        foreach (var guest in guests)
        {
            // All guests share one spot, so just the one named in the answer may be active.
            guest.Active = guest.Name == answer[1];
            (guest.Position, guest.Scale) = (new(-430, 70), new(1.55f, 1.55f));
        }
        var right = dishes.Where(dish => answer.Contains(dish.Name)).ToArray();
        // Steps of 3 visit all eight dishes once, since 3 and 8 share no factor. For question 0
        // the walk starts milk, tea, noodles, and as egg and rice are right, milk and tea join
        // them.
        var others = Enumerable.Range(0, dishes.Length).Select(i => dishes[(i * 3 + asked) % dishes.Length]).Except(right).Take(2);
        // Mixes the four without chance, so a question looks the same each time. For question 0
        // the keys are milk 0, rice 1, egg 2 and tea 7, which puts milk and rice above, egg and
        // tea below. The 8 is the number of dishes and has to change with it.
        Node[] there = [.. right.Concat(others).OrderBy(dish => (Array.IndexOf(dishes, dish) * 5 + asked * 3) % 8)];
        foreach (var dish in dishes) dish.Parent!.Active = there.Contains(dish);
        // There is more of what has been served.
        foreach (var dish in there) dish.Show();
        foreach (var (dish, place) in there.Zip(places)) (dish.Parent!.Position, dish.Parent.Scale) = (place, new(1.5f, 1.5f));
    }
}
