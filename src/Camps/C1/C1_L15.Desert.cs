/*
 * Builds a search for ten things in the desert, each found by a riddle, while a rocket grows as
 * the counter. Packed makes every thing and its way into the luggage, and V8 then changes who
 * travels in the rocket that WithCounter has added.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The robot flies home from the desert, and takes everything along.
public sealed partial class C1_L15
{
    public Node V8()
    {
        // The second picture swells, sets off at .35 while shrinking to .05, and leaves at .7,
        // just when the .35 of flight is over. Here wide and high narrow the spot but not the
        // picture: the bed of 390 gets a spot 175.5 high.
        static Node Packed(Sprite picture, float x, float y, float size, float wide = 1, float high = 1) => Kit.Spot("", x, y, size * wide, size * high,
            Pic(picture, x, y, size),
            Pic(picture, x, y, size).Grows(1.15f, 0, .15f).Moves(-480, 0, .35f, .35f).Grows(.05f, .35f, .35f).Leaves(.7f));
        var part = new C1_L15_V8();
        // One backdrop for each riddle, so a new riddle needs the 10 raised too. The growing node
        // is looked up in this result below, so those lines must come after it.
        var scene = WithCounter(part.LooksFor(part.ClickItem, Host(),
            [
                WithEachQuestion(Enumerable.Range(0, 10).Select(i => Landscape(new(Place.Desert, i < 4 ? Mood.Day : i < 8 ? Mood.Evening : Mood.Night), 1.15f))),
                Pic("🌵", -190, 60, 520),
                // With every thing one sees more of it.
                Friend("🐪", 330, Pose.Stand, 1.1f, -190),
            ],
            ("Put the toys in it. Tidy up!", Packed("🧺", -330, -215, 250)),
            ("A car has four of them.", Packed("🛞", 330, -255, 190)),
            ("Old paper goes in here.", Packed("🗑️", 565, -250, 210)),
            ("He's brown. He sits in my bed.", Packed("🧸", 490, 135, 180)),
            ("I'm tired! I sleep in it.", Packed("🛏️", 560, 5, 390, high: .45f)),
            ("Put the books on it.", Packed("scenery/shelf", 130, 20, 380)),
            ("Head, arms, legs! Beep, beep!", Packed("our robot", 825, -60, 460, wide: .5f)),
            ("It has wheels. It's red.", Packed("🚗", 90, -250, 240)),
            ("Put it on! It's green.", Packed("👕", -190, 200, 250)),
            ("It's blue. Open it and read!", Packed("📘", -125, -265, 170))), part, Grows.Rocket);
        // The robot that they have built flies off in it.
        scene["growing"]["friend"].Below<Picture>()!.Sprite = "robot's head";
        (scene["growing"].Get<Growing>()!.Friends, scene["growing"].Get<Growing>()!.Hosts) = (["robot", "fox", "pip", "bear", "rabbit"], []);
        return On(Place.Desert, scene.Ends("pip", "Three, two, one! Bye-bye, robot!"));
    }
}
