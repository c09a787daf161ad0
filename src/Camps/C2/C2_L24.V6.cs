/*
 * Sets a spelling game with three words into Fox's bath: the water is drawn after him and hides
 * his lower half, and the foam comes last, its heights going round through -490, -516 and -542.
 */
namespace Kestova.Camps;

// Mouse sails where Fox takes his bath.
public sealed partial class C2_L24
{
    public Node V6() => SaveTheShip(
    [
        new("hat", "🎩", "", "Spell the word hat."),
        new("pet", WithPets, "", "Now spell the word pet."),
        new("sun", "🌞", "", "And spell the word sun."),
    ]).Lying(AsOne(
        Landscape(new(Place.Bathroom) { Without = Furnishing.All }, 1.4f, 0, -60),
        Friend("fox", 725, Pose.Laugh, 1.25f, -460),
        Stretched("scenery/sea", 0, -330, 2000, 580),
        Pic("rubber-duck", -250, -130, 230),
        Plank(268, 10, 500, 200, "#F4B76B"),
        AsOne(SideBySide(12, 170).Select((x, i) => Oval(x, -490 - i % 3 * 26, 280, 330, Color.White, "#DDEBFF")))));
}
