/*
 * Asks for six pieces of the house, one page each. The order of pieces rules everything: page i
 * asks for piece i, and the cart already carries the i pieces before it, so the first page has an
 * empty cart. V5 builds the pages through its local functions and gives them to AskOnPages.
 */
using static Kestova.Camps.OnTheGround;

namespace Kestova.Camps;

// Fox looks for the pieces of the house, and each of them has somebody in it, on it or under it.
public sealed partial class C2_L20
{
    public Node V5()
    {
        (string Name, Sprite Picture)[] pieces = [("hammer", Hammer), ("wood", Wood), ("ladder", Ladder), ("wall", Wall), ("door", Door), ("window", "🪟")];
        // A name that is not in pieces throws here, while the pages are being built.
        Sprite Look(string name) => pieces.First(piece => piece.Name == name).Picture;
        // What was found before lies on the cart.
        Node Cart(int loaded) => AsOne(
        [
            .. pieces.Take(loaded).Select((piece, i) => Pic(piece.Picture, -620 + i * 52, -130 + i % 2 * 40, 190).Turned(i * 37 % 50 - 25)),
            Friend("fox", -900, Pose.Push, .95f, -420).AtIt().FacingRight(),
            Pic("wooden-cart", -560, -260, 440),
        ]);
        // The animal comes before the piece, so it is hidden by it until the piece flies off. The
        // flight goes up from .5 and down to the cart from .9; it shrinks to 400 * .55 = 220, near
        // the 190 of the loaded pieces, and the bounce at 1.3 is the landing.
        QuestionPage Asks(int i, string line, Place place, Mood hour, string first, string second, Node there, params Node[] stays)
        {
            // Even pages are shifted by -150 and odd ones by 150.
            var (name, look) = pieces[i];
            return new(line, name, View(place, hour, 1.4f, i % 2 * 300 - 150, 60, Cart(i),
                Thing(first, Look(first), -70, 400),
                Thing(name, look, 340, 400, [there, Pic(look, 340, -220, 400).Floating().Moves(-100, 330, .5f, .4f).Moves(-480, -60, .9f, .4f).Grows(.55f, .5f, .8f).Sounds("fx:bounce", 1.3f), .. stays]),
                Thing(second, Look(second), 745, 400)));
        }
        return AskOnPages(Place.Forest, "fox",
            Asks(0, "<by=fox>Oh no, where is my hammer?", Place.Forest, Mood.Day, "window", "wood", Friend("🐿️", 350, Pose.Cry, 1.4f, NearFeet), Pic("🌰", 560, -350, 170)),
            Asks(1, "Can you see the wood?", Place.River, Mood.Day, "door", "wall", Friend("🦫", 350, Pose.Cheer, 1.4f, NearFeet)),
            Asks(2, "Find the ladder.", Place.Jungle, Mood.Day, "wood", "window", Friend("🐒", 350, Pose.Fall, 1.4f, NearFeet)),
            Asks(3, "Where is the wall? It's heavy!", Place.Farm, Mood.Evening, "hammer", "door", Friend("🐘", 350, Pose.Sit, 1.3f, NearFeet).Feels(Feeling.Surprised)),
            Asks(4, "Where is our door?", Place.Garden, Mood.Evening, "wood", "ladder", Friend("rabbit", 350, Pose.Mouth, 1.2f, NearFeet).Feels(Feeling.Surprised)),
            Asks(5, "We need the window. Find it.", Place.Forest, Mood.Night, "wall", "hammer", Friend("owl", 350, Pose.Eyes, 1.25f, NearFeet).Feels(Feeling.Surprised)));
    }
}
