/*
 * Builds five pages, one per animal, each showing the animal partly covered by a splash in its own
 * colour. V4 passes every animal through Hides, which returns its nodes, and then through a scene
 * method that lays them between the backdrop and the nearer pieces. Later entries in a page's list
 * are drawn in front of earlier ones. Captions and spoken sounds on the part follow the order of
 * the pages, so the three lists share one index.
 */
namespace Kestova.Camps;

// A splash of paint wherever one looks, and somebody comes out of it.
public sealed partial class C1_L12
{
    public Node V4()
    {
        var part = new C1_L12_V4();
        string[] sounds = ["Meow! A black cat.", "Woof! A white dog.", "Oink! A pink pig.", "Neigh! A grey horse.", "Moo! A brown cow."];
        part.itemsList =
        [
            OnTheRoof(Hides("black cat sits", 130, 95, 620, "#2E3445", 110, 120, 440)),
            InTheSnow(Hides(Does("white dog", "jumps"), 190, 10, 980, "#FFFFFF", 60, 60, 640)),
            InTheBath(Hides("pig laughs", 130, 100, 860, "#FF9CC0", 130, 70, 370)),
            OverTheFence(Hides("gray horse jumps", 120, 90, 860, "#A9B4C4", 10, 170, 480)),
            InTheKitchen(Hides("brown cow eats", 190, 0, 860, "#8A5A3C", 0, -100, 520)),
        ];
        part.contentList = [.. names.Select(_ => "Splash! Who is it?")];
        // Even indices speak as pip and odd ones as fox, like the friend who holds the brush on
        // that page: 0 is the roof with pip, 1 the snow with fox. The sounds must stay in the
        // order of itemsList.
        part.clipList = [.. sounds.Select((sound, i) => Spoken(sound, i % 2 == 0 ? "pip" : "fox"))];
        return Scene(part, part.itemsList);

        // Ears, a tail or legs look out of the paint, and then one sees who it is.
        static Node[] Hides(Sprite who, float x, float y, float size, Color colour, float splashX, float splashY, float splashSize)
        {
            var splash = Pic("splash of white paint", splashX, splashY, splashSize * 1.4f, new PopUp());
            splash.Get<Picture>()!.Color = colour;
            // The animal is made twice with the same place and size, once alone and once under its
            // splash, so that the two pictures line up exactly.
            return [Group("animal", x, y, size, size, new Picture(who), new Hop()), Later("splash", AsOne(Pic(who, x, y, size).Floating(), splash))];
        }
    }

    static Node OnTheRoof(Node[] cat) => Page(Place.Street, Mood.Night,
    [
        Pic("🌕", 130, 130, 860), .. cat,
        Cut("M -1000 330 V 60 L 100 -60 L 1000 70 V 330 Z", 20, "#C8566A", "#8C3A5C").At(0, -230),
        Friend("pip", -660, Pose.Hold, .95f, -400, "🖌️"),
        Box(-660, -330, 330, 250, 20, "#E08A5B", "#A8553F"),
        Box(-660, -205, 380, 50, 16, "#FFE3C2"),
    ]);

    static Node InTheSnow(Node[] dog) => Page(Place.Snow, Mood.Night,
    [
        .. dog,
        Friend("fox", -620, Pose.Hold, 1.3f, -560, "🖌️").Wears(Clothes.Scarf | Clothes.Gloves),
        Cut("M -1000 300 V 60 Q -650 -50 -250 60 T 350 70 T 1000 0 V 300 Z", 0, "#FFFFFF", "#B9CCF0").At(0, -370),
    ]);

    static Node InTheBath(Node[] pig) => Page(new Backdrop(Place.Bathroom) { Without = Furnishing.All },
    [
        .. pig,
        Pic("scenery/long bath front", 130, -200, 1250),
        Pic("🫧", -260, 40, 260),
        Pic("🫧", 560, 60, 300),
        Friend("pip", -740, Pose.Hold, 1, -390, "🖌️"),
    ]);

    /// <summary>
    /// The horse comes before both fences in the list, so they hide its lower part. At 1000 wide,
    /// they cover -980 to 20 and 10 to 1010, and overlap by 10 to leave no gap.
    /// </summary>
    static Node OverTheFence(Node[] horse) => Page(Place.Mountains, Mood.Evening,
    [
        .. horse,
        Friend("fox", -630, Pose.Hold, 1.1f, -440, "🖌️").Feels(Feeling.Surprised),
        Pic("scenery/white fence", -480, -330, 1000).Floating(),
        Pic("scenery/white fence", 510, -330, 1000).Floating(),
        Pic("scenery/wildflowers", 830, -380, 480).Floating(),
    ]);

    static Node InTheKitchen(Node[] cow) => Page(new Backdrop(Place.Kitchen) { Without = Furnishing.Table },
    [
        .. cow,
        Pic("🍫", -190, -280, 230),
        Friend("pip", -700, Pose.Hold, 1, -390, "🖌️").Feels(Feeling.Surprised),
    ]);
}
