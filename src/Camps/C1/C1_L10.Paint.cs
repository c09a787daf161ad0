namespace Kestova.Camps;

// Whatever gets its colour looks so good that Fox eats it.
public sealed partial class C1_L10
{
    public Node V6()
    {
        (Sprite Thing, string Line, Place Place)[] wares =
        [
            ("🍅", "Paint the tomato red.", Place.Garden), ("🥒", "Paint the cucumber green.", Place.Farm), ("🍇", "Paint the grapes purple.", Place.Hills),
            ("🐟", "Paint the fish blue.", Place.Beach), ("🍎", "Paint the apple red.", Place.Forest), ("🧀", "Paint the cheese yellow.", Place.Kitchen),
            ("🍓", "Paint the strawberry red.", Place.Park), ("🥕", "Paint the carrot orange.", Place.Farm), ("🍆", "Paint the aubergine purple.", Place.Market), ("🍊", "Paint the orange orange.", Place.Garden),
        ];
        var part = new C1_L10_V6 { isWhole = true, leads = AsOne() };
        // Behind the thing that is asked for lies the next one.
        var scene = part.Picture(Place.Garden,
            [WithEachQuestion([.. wares.Select((ware, i) => Landscape(new(ware.Place), 1.2f, 0, 60)), Landscape(new(Place.Garden, Mood.Evening), 1.2f, 0, 60)]), Scenic.Box(220, -350, 1300, 440, 0, "#FFD9C2", "#F2B597"), Scenic.Plank(220, -112, 1350, 56)],
            [.. wares.Select((ware, i) => (ware.Thing, ware.Line, 100f, 150f, 620f))]);
        scene["sheet"]["veil"].Destroy();
        part.itemsTrans[0].Parent!.Add(new Node("turns") { With = { new OneThingAtATime { things = part.itemsTrans } } });
        scene.Add(WithEachQuestion(Enumerable.Range(0, 11).Select(eaten =>
            eaten == 0 ? Friend("fox", -690, Pose.Beg, 1.25f, -430).FacingRight().Feels(Feeling.Hungry)
            : Friend("fox", -690, Pose.Eat, 1.25f, -430, wares[eaten - 1].Thing).Round(eaten * .07f).Feels(Feeling.Yummy))), 1);
        return On(Place.Garden, scene);
    }
}
