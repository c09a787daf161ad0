/*
 * Builds two games of finding photos: eight that hang from cords in a park at night, and five that
 * hang framed in a museum. Each game lists its photos by name and place, and LooksFor makes a
 * scene of them with the questions to ask. The second half of a question must be the name of
 * something that hangs there, or the question has no answer. Photo, Inside and Snapshot supply the
 * pictures under the same names, and Frame, Framed and Left put them behind a golden border.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Photos hang in a tree by night, and in the museum, where they don't stay in their frames.
public sealed partial class C2_L24
{
    /// <summary>
    /// One row of the table places the cord, the light and the photo together, so a photo is moved
    /// by changing its row alone. The cord ends at the top edge of the photo: the train at 255 with
    /// size 290 gets it at 255 + 145 = 400.
    /// </summary>
    public Node V3()
    {
        // The tutorial needs its three objects, which are set once the scene exists: the answers
        // to the first two questions, train and panda, and a finger. They must be set before the
        // loop below, because Except reads them to leave those two as they are.
        var part = new C2_L24_V3 { isTutorial = true };
        (string What, Sprite Leaves, float X, float Y, float Size)[] hanging =
        [
            ("train", "❄️", -370, 255, 290),
            ("soup", "💛", -45, 300, 250),
            ("clown", "🎈", 270, 240, 290),
            ("chess", "♟️", 610, 270, 270),
            ("tree house", "🍃", -250, -90, 290),
            ("panda", "🎶", 90, -75, 280),
            ("boat", "💦", 430, -110, 270),
            ("snail", "💤", 780, -70, 270),
        ];
        // A still snapshot hangs there until it is found, then the moving photo takes over. Both
        // get the same tilt, 3 or -3 by turns, so the photo doesn't jump when they change.
        var scene = part.LooksFor(Place.Park,
            [
                Landscape(new(Place.Park, Mood.Night), 1.3f, 0, 80),
                Pic("scenery/oak", 230, 80, 1700).Floating().Lit("#7C8CD0"),
                .. hanging.Select(h => Cord("#FFE9B8", 5, new(h.X + 20, 600), new(h.X, h.Y + h.Size / 2))),
                .. hanging.Select(h => Pic("soft light", h.X, h.Y, h.Size * 1.7f).Floating()),
                Friend("fox", -730, Pose.Hold, .95f, -370, "🏮").Looks(8, -5),
            ],
            [.. hanging.Select((h, i) => Hung(h.What, h.Leaves, h.X, h.Y, h.Size, i % 2 == 0 ? 3 : -3))],
            ("Where is the train?", "train"),
            ("And where is Panda?", "panda"),
            ("This is Fox. He has soup.", "soup"),
            ("Who's asleep under the sunflower?", "snail"),
            ("Find the photo of the boat.", "boat"),
            ("Who has a big red nose?", "clown"),
            ("The little bird is playing chess.", "chess"),
            ("Our tree house! It's my favourite photo.", "tree house"));
        (part.firstObj, part.secondObj, part.cursorObj) = (scene["train"], scene["panda"], scene.Add(Later(Finger())));
        // While a hand shows how it goes, all of them are seen.
        foreach (var photo in part.cardTransList.Except([part.firstObj, part.secondObj])) photo.Nearer(1.7f);
        return scene;

        // Who is found goes on with what he did, and something comes out.
        static Node Hung(string what, Sprite leaves, float x, float y, float size, float turned) => Spot(what, x, y, size, size,
            Pic(Snapshot(what), x, y, size).Turned(turned).Floating(),
            Photo(what, x, y, size, then: true).Turned(turned).Wobbles(5, .1f).Wobbles(4, .8f),
            Pic(leaves, x + size * .3f, y + size * .2f, size * .3f).Moves(x + size * .5f, y + size * .45f, .2f, 1.2f).Floating());
    }

    /// <summary>
    /// What is inside must be placed around 0, 0, as the group carries the position. For a size of
    /// 270 the gold is 340 wide and the brown 296, which leaves 22 of gold and 13 of brown on each
    /// side.
    /// </summary>
    static Node Frame(float x, float y, float size, Node inside) => Group("frame", x, y, 0, 0,
        Box(0, 0, size + 70, size + 70, 26, "#FFD25E", "#C98A1E").Shaded(10),
        Box(0, 0, size + 26, size + 26, 14, "#B87A1C", "#E0A83C"),
        inside);

    /// <summary>
    /// The photo goes to 0, 0, since Frame has already moved everything to x and y.
    /// </summary>
    static Node Framed(string what, float x, float y, float size, bool then = false) => Frame(x, y, size, Photo(what, 0, 0, size, then));

    // Whoever was in it has just gone.
    static Node Left(string what, float x, float y, float size) => Frame(x, y, size, Inside(what).At(0, 0).Sized(size / 556));

    public Node V7()
    {
        // The place to tap is size + 60, just within the outer edge of the frame at size + 70.
        static Node Hangs(string what, float x, float y, float size, params Node[] found) =>
            Spot(what, x, y, size + 60, size + 60, Framed(what, x, y, size), found).Nearer(1.45f);
        // Train, me and cat swap their photo for an empty one from Left while a larger friend
        // turns up outside it. Panda and thumb stay framed and change to how the photo goes on,
        // and the thumb is black until then.
        return new CardQuizPart().LooksFor(Place.Museum,
            [
                Landscape(new(Place.Museum, Mood.Evening), 1.15f, 0, 40),
                Pic("soft light", 60, 150, 1500).Floating(),
            ],
            [
                Hangs("train", -440, 265, 270,
                    Left("train", -440, 265, 270),
                    Group("train", -440, 250, 0, 0, Pic("🚂", 0, 0, 300), Friend("pip", 80, Pose.Cheer, .3f, 10).InAHole()).Moves(-600, 250, .2f, 1.4f).Wobbles(5, .2f).Wobbles(5, 1)),
                Hangs("panda", -600, -95, 270,
                    Framed("panda", -600, -95, 270, then: true).Wobbles(4, .1f).Wobbles(4, .8f),
                    Pic("🎶", -440, 60, 120).Moves(-370, 20, .2f, 1.3f).Floating()),
                Hangs("thumb", 60, 140, 430,
                    Framed("thumb", 60, 140, 430, then: true).Wobbles(5, .1f).Wobbles(4, .8f)),
                Hangs("me", 560, 265, 270,
                    Left("me", 560, 265, 270),
                    Friend("mei", 560, Pose.Wave, .62f, 110).Feels(Feeling.Laughs)),
                Hangs("cat", 720, -95, 270,
                    Left("cat", 720, -95, 270),
                    Friend("🐈", 720, Pose.Jump, .7f, -210).Moves(600, -370, .2f, .6f).Does(Pose.Sit, .8f)),
            ],
            ("I want the photo of the train.", "train"),
            ("Who's playing the piano? Find his photo.", "panda"),
            ("This is me, Mei! Where am I?", "me"),
            ("My cat is in my album, too. Find her!", "cat"),
            ("Ha, ha! Where is Fox's thumb?", "thumb"))
            .With(
                Friend("mouse", -180, Pose.Think, .75f).Looks(6, -8),
                Friend("fox", 320, Pose.Shoulders, .62f).Feels(Feeling.Shy));
    }
}
