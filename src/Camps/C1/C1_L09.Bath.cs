/*
 * Builds a bathtub scene in which things to be found float in the foam, each with an animal under
 * it. V4 lists them in the order of the spoken requests and ties each index to part.ClickItem;
 * InTheFoam puts one such spot together.
 */
namespace Kestova.Camps;

// Everything has fallen into the bath, and somebody else sits under each thing.
public sealed partial class C1_L09
{
    public Node V4()
    {
        var part = new C1_L09_V4();
        Tell(part,
            "Look! This is the soap.", "Brush your teeth! Where is the toothbrush?", "Comb your hair! Where is the comb?",
            "Where is the mirror?", "Where is the cup?", "Put on your clothes! Where is the T-shirt?");
        part.itemsList =
        [
            InTheFoam("soap", "🧼", 290, -5, "🐸"),
            InTheFoam("toothbrush", "🪥", 110, 180, "🐷"),
            InTheFoam("comb", PictureOf("comb"), -80, -5, "🦁"),
            InTheFoam("mirror", "🪞", -270, 180, "🐵"),
            InTheFoam("cup", "coffee-mug #4FA3FF", 660, -5, "🐮"),
            InTheFoam("T-shirt", "👕", 490, 180, "🐼"),
        ];
        foreach (var (i, item) in part.itemsList.Index()) item.Calls(part.ClickItem, i);
        // Higher things are drawn first, so that the lower row covers them. Only this sequence is
        // sorted: itemsList keeps the order of the requests, which the click index relies on.
        return Scene(part,
        [
            new Backdrop(Place.Bathroom, Mood.Evening),
            Pic("scenery/long bath", 60, -200, 2000),
            Friend("fox", -640, Pose.Stand, 1.35f, -430),
            .. part.itemsList.OrderByDescending(item => item.Position.Y),
            Pic("heap of foam", -640, -190, 700).Floating(),
            Pic("scenery/long bath front", 60, -200, 2000),
            part.arrowTrans = Later(Finger()),
            part.wrongSign = WrongSign(150),
        ]);
    }

    // Whoever comes up wears it on the head.
    static Node InTheFoam(string name, Sprite thing, float x, float y, Sprite bather)
    {
        // Pictures handed to Spot are placed with x and y, like the spot itself. The foam is added
        // as a child afterwards, so its 0, -150 is counted from the spot.
        var spot = Spot(name, x, y, 230, 200,
            Pic(thing, x, y + 20, 240).Floating(),
            Pic(bather, x, y - 190, 240).Floating().Moves(x, y + 30, .1f, .4f),
            Pic(thing, x, y, 190).Floating().Moves(x, y + 190, .1f, .4f));
        spot.Add(Pic("heap of foam", 0, -150, 360).Floating());
        return spot;
    }
}
