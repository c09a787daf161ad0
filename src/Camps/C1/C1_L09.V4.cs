/*
 * Builds a search game for C1_L09_V4, in which each line asks for one of six things. Lines and
 * things stand in the same order, because ClickItem accepts a thing when its index equals the
 * section number. InTheFoam makes each thing with its surprise, and the part decides where it
 * lies.
 */
namespace Kestova.Camps;

// Everything has fallen into the bath, and somebody else sits under each thing. The bath runs away with all of them.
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
            InTheFoam("soap", "🧼", "🐸"),
            InTheFoam("toothbrush", Brush, "🐷"),
            InTheFoam("comb", PictureOf("comb"), "🦁"),
            InTheFoam("mirror", "🪞", "🐵"),
            InTheFoam("cup", "coffee-mug #4FA3FF", "🐮"),
            InTheFoam("T-shirt", "👕", "🐼"),
        ];
        foreach (var (i, item) in part.itemsList.Index()) item.Calls(part.ClickItem, i);
        // Section 1 shows things 1, 3 and 5; turns[1] is 2, so the toothbrush lies at 660, the
        // mirror at -200 and the T-shirt at 230.
        part.threeAt = [new(-200, 60), new(230, 60), new(660, 60)];
        return Scene(part,
        [
            OnTheWay(new(Place.Bathroom), new(Place.Garden), new(Place.Street), new(Place.Beach), new(Place.Castle, Mood.Evening), new(Place.Space)),
            Pic("scenery/long bath", 60, -200, 2000),
            Friend("fox", -640, Pose.Stand, 1.35f, -430),
            .. part.itemsList,
            Pic("heap of foam", -640, -190, 700),
            Pic("scenery/long bath front", 60, -200, 2000),
            part.arrowTrans = Later(Finger()),
            part.wrongSign = WrongSign(150),
        ]);
    }

    // Whoever comes up wears it on the head.
    static Node InTheFoam(string name, Sprite thing, Sprite bather)
    {
        // Built around 0, 0, since ShowThree sets the position later.
        var spot = Playing(name, 0, 0, 380, 330,
            Pic(thing, 0, 50, 330),
            Pic(bather, 0, -190, 400).Moves(0, 80, .1f, .4f),
            Pic(thing, 0, 0, 240).Moves(0, 265, .1f, .4f));
        // Added last, so that the first child, which the part shows and hides as the mark, stays
        // first.
        spot.Add(Pic("heap of foam", 0, -170, 520));
        return spot;
    }
}
