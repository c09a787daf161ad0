/*
 * Hangs eight photos in an oak by night and hands them to a C2_L24_V3 part, which asks for them
 * one by one. A single table gives each photo its name, place and size, and the cords, the lights
 * and the photos are all made from it, so they move together. The names are also the keys of the
 * questions.
 */
namespace Kestova.Camps;

// Photos hang in a tree by night, and in the museum, where they don't stay in their frames.
public sealed partial class C2_L24
{
    public Node V3()
    {
        var part = new C2_L24_V3 { isTutorial = true };
        (string What, Sprite Leaves, float X, float Y, float Size)[] hanging =
        [
            ("train", "❄️", -375, 250, 325),
            ("soup", "💛", -40, 285, 310),
            ("clown", "🎈", 290, 240, 325),
            ("chess", "♟️", 640, 275, 305),
            ("tree house", "🍃", -265, -110, 325),
            ("panda", "🎶", 80, -80, 315),
            ("boat", "💦", 420, -115, 310),
            ("snail", "💤", 765, -75, 310),
        ];
        // A cord ends at the middle of its photo's top edge: for the train, 250 + 325 / 2 = 412.5.
        // Cords and lights belong to the scenery and so lie behind the photos. The first two
        // questions must stay train and panda, as the part's tutorial points at just these two,
        // and the finger is added last to be on top.
        var scene = part.LooksFor(Place.Park,
            [
                Landscape(new(Place.Park, Mood.Night), 1.3f, 0, 80),
                Pic("scenery/oak", 230, 80, 1700).Lit("#7C8CD0"),
                .. hanging.Select(h => Cord("#FFE9B8", 5, new(h.X + 20, 600), new(h.X, h.Y + h.Size / 2))),
                .. hanging.Select(h => Pic("soft light", h.X, h.Y, h.Size * 1.7f)),
                Friend("fox", -770, Pose.Hold, .88f, -370, "🏮").Looks(8, -5),
            ],
            [.. hanging.Select((h, i) => Hung(h.What, h.Leaves, h.X, h.Y, h.Size, i % 2 == 0 ? 3 : -3))],
            ("Where is the train?", "train"),
            ("And where is Panda?", "panda"),
            ("This is me. I'm eating my soup.", "soup"),
            ("Who's asleep under the sunflower?", "snail"),
            ("Find the photo of the boat.", "boat"),
            ("Who has a big red nose?", "clown"),
            ("The little bird is playing chess.", "chess"),
            ("Our tree house! It's my favourite photo.", "tree house"));
        (part.firstObj, part.secondObj, part.cursorObj) = (scene["train"], scene["panda"], scene.Add(Later(Finger())));
        // All of them are seen from the start.
        scene.Remove(scene.Get<Approach>()!);
        return scene;

        // Who is found goes on with what he did, and something comes out.
        static Node Hung(string what, Sprite leaves, float x, float y, float size, float turned) => Playing(what, x, y, size, size,
            Pic(Snapshot(what), x, y, size).Turned(turned).Shining(),
            Photo(what, x, y, size, then: true).Turned(turned).Wobbles(5, .1f).Wobbles(4, .8f),
            Pic(leaves, x + size * .3f, y + size * .2f, size * .3f).Moves(x + size * .5f, y + size * .45f, .2f, 1.2f));
    }

    /// <summary>
    /// The gold is 35 wider than the photo on each side and the inner rim 13, so 22 of gold stay in
    /// sight whatever the size.
    /// </summary>
    static Node Frame(float x, float y, float size, Node inside) => Group("frame", x, y, 0, 0,
        Box(0, 0, size + 70, size + 70, 26, "#FFD25E", "#C98A1E").Shaded(10),
        Box(0, 0, size + 26, size + 26, 14, "#B87A1C", "#E0A83C"),
        inside);

    /// <summary>
    /// The photo sits at 0, 0 because the frame's group already carries x and y.
    /// </summary>
    static Node Framed(string what, float x, float y, float size, bool then = false) => Frame(x, y, size, Photo(what, 0, 0, size, then));
}
