/*
 * Builds the slower game of C1_L09_V5 with eight things: four places on Jun's face, then four
 * pieces of washing. V5 leaves threeAt empty, so all eight are there from the beginning. Their
 * order in itemsList must be that of the lines, as the index decides which touch is right.
 */
namespace Kestova.Camps;

// Jun's face in the wheat, and washing that the animals try on.
public sealed partial class C1_L09
{
    public Node V5()
    {
        var part = new C1_L09_V5();
        Tell(part,
            "<by=jun>Look! This is my hair.", "<by=jun>Touch my nose.", "<by=jun>Touch my mouth.", "<by=jun>Touch my eyes.", "Where are the socks?",
            "Where is the T-shirt?", "Where are the trousers?", "Where is the dress?");
        // Dividing by the measured size makes the face come out at 2.3, the factor OnJun uses for
        // its places; the two numbers must stay equal.
        var jun = Friend("jun", -500, Pose.Shoulders, 2.3f / FacesFromNear.Measure("jun", 1), -740);
        Node[] face =
        [
            OnJun("hair", 170, 64, Friend("🐥", 0, Pose.Sit, .36f, 40)),
            OnJun("nose", 46, 30, Oval(0, 0, 90, 90, "#FF6B5E", "#D92F2F")),
            OnJun("mouth", 70, 30, Pic("🍓", 0, -10, 130)),
            OnJun("eyes", 150, 40, Pic("👓", 0, 0, 400)),
        ];
        // The face spots hang on Jun's head, so the scene below adds only the washing from
        // itemsList.
        jun.Add(Group("face", 0, 0, 0, 0, [new OnHead(), .. face]));
        part.itemsList =
        [
            .. face,
            Washing("🧦", 550, "🐭"), Washing("👕", 10, "🐷"), Washing("👖", 815, "🐔"), Washing("👗", 280, "🐮"),
        ];
        foreach (var (i, item) in part.itemsList.Index()) item.Calls(part.ClickItem, i);
        return Scene(part,
        [
            OnTheWay(new(Place.Farm), new(Place.Farm), new(Place.Farm), new(Place.Farm), new(Place.Farm, Mood.Evening), new(Place.Farm, Mood.Evening), new(Place.Farm, Mood.Evening), new(Place.Farm, Mood.Night)),
            Cord("#FFF6E0", 10, new(-980, 330), new(0, 250), new(500, 235), new(980, 280)),
            .. part.itemsList.Skip(face.Length),
            jun,
            Stretched("scenery/wheat", 0, -480, 1960, 380),
            part.arrowTrans = Later(Finger()),
            part.wrongSign = WrongSign(150),
        ]);
    }

    // Something funny comes wherever he was touched, and goes again.
    static Node OnJun(string part, float width, float height, Node found)
    {
        var at = FacesFromNear.MiddleOf(part) * 2.3f;
        // The first AsOne is empty because the face itself is what one sees before the touch. The
        // nose, 46 by 30, gets a spot of 105.8 by 69.
        return Spot(part, at.X, at.Y, width * 2.3f, height * 2.3f, AsOne(), AsOne(found).At(at.X, at.Y).Leaves(3.5f));
    }

    static Node Washing(Sprite cloth, float x, Sprite animal)
    {
        // A shirt is not as tall as its picture.
        var y = cloth.Name == "👕" ? 130 : 90;
        // The dance ends where it began: at 1.6 seconds cloth and animal go back to x, y and to
        // size 1, and they hang there again at 1.9.
        return Playing(cloth.Name, x, 100, 250, 320,
            AsOne(Pic(cloth, x, y, 270), Box(x, 225, 26, 70, 12, "#FF9A4A", "#E0762E")),
            // They dance in it, large, and hang it up again.
            AsOne(Pic(animal, 0, 150, 220), Pic(cloth, 0, -30, 290)).At(x, y).Moves(150, -150, .1f, .4f).Grows(1.7f, .1f, .4f).Wobbles(9, .6f).Wobbles(9, 1.1f).Moves(x, y, 1.6f, .3f).Grows(1, 1.6f, .3f));
    }
}
