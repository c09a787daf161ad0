/*
 * Builds a photo hunt through three places, with three friends or things to find in each. Every
 * spot comes from Snapped, which pairs one waiting node with the nodes seen once it is found, then
 * adds a white border that stays and a white flash that leaves. V8 hands the same spot nodes to
 * the quiz part as cards and to the landscapes as children. A question finds its spot by name and
 * its place through the Rooms list, so names, questions and rooms must be changed together.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Pip takes photos of all who are in the album: in the mountains, at the beach and under the tree house.
public sealed partial class C2_L24
{
    public Node V8()
    {
        // Each builder is called once and its nodes are shared: all must hold the very nodes that
        // hang in the places, not new copies, or the part would work on spots that are not in the
        // scene.
        Node[] mountains = [.. InTheMountains()], beach = [.. AtTheBeach()], garden = [.. UnderTheTreeHouse()], all = [.. mountains, .. beach, .. garden];
        // Cards and cardTransList both come from all, so index i means the same spot in each. The
        // second argument of Ask must be a name given to Snapped; panda is asked for twice, first
        // and last.
        var part = new CardQuizPart
        {
            cards = [.. all.Select(spot => new Card { _identifier = spot.Name })],
            cardTransList = all,
            problems =
            [
                Ask("Take a photo of Panda! He's playing the piano.", "panda"),
                Ask("Choo, choo! There is snow on it.", "train"),
                Ask("Where do I put all my photos?", "album"),
                Ask("It's me, Mei! Take a photo of me!", "me"),
                Ask("A big red nose! Is it Fox?", "clown"),
                Ask("Mouse is on the water.", "boat"),
                Ask("Peep! I win! It's my favourite game.", "chess"),
                Ask("Shh! She's asleep under a big flower.", "snail"),
                Ask("How does Elephant get up there?", "tree house"),
                Ask("Listen! It's my favourite song.", "panda"),
            ],
        };
        // Rooms has one entry for each question, and its number is the position of the place among
        // the three below. Questions 1 to 3 are in the mountains (0), 4 to 6 at the beach (1), 7
        // to 9 in the garden (2), and the last goes back to 0 for Panda. Moving a question means
        // moving its number too.
        return WithCounter(On(Place.Garden, Scene(part,
            Group("places", 0, 0, World.Width, World.Height,
                new AsksInRooms { Rooms = [0, 0, 0, 1, 1, 1, 2, 2, 2, 0] },
                AsOne([Landscape(new(Place.Mountains, Mood.Snow), 1.2f, 0, 60), Pic("scenery/stone bridge", 330, 60, 1000).Floating(), .. mountains]),
                AsOne([Landscape(new(Place.Beach, Mood.Evening), 1.2f, 0, 60), .. beach]),
                AsOne([Landscape(new(Place.Garden, Mood.Night), 1.2f, 0, 60), Pic("🌕", -300, 330, 200).Floating(), .. garden])),
            Friend("pip", -840, Pose.TakeAPhoto, .85f))), part, Grows.Cake)
            .Ends("pip", "One more photo! Smile, and blow!");
    }

    static IEnumerable<Node> InTheMountains()
    {
        // These local functions build a new node on each call, because the waiting view and the
        // found view each need one of their own. The group stands at (x, 250), and its children
        // are placed from there.
        static Node Train(float x) => Group("train", x, 250, 0, 0, Pic("🚂", 0, 0, 330), Pic("snowdrift", 70, 110, 230).Floating());
        static Node Album() => Pic(RedAlbum, 620, -235, 340).Floating();
        static Node Panda() => Friend("panda", -60, Pose.PlayThePiano, .95f).AtIt();
        return
        [
            Snapped("train", 330, 250, 330, 300, Train(330), Train(330).Moves(230, 250, .2f, 1.5f), Friend("🐧", 440, Pose.Cheer, .5f, 180)).Nearer(),
            Snapped("panda", -60, -100, 400, 480, Panda(), Panda(), Friend("🐧", -330, Pose.Dance, .7f), Pic("🎶", 170, 60, 140).Moves(230, 170, .1f, 1.2f).Floating()).Nearer(1.4f),
            Snapped("album", 620, -235, 340, 270, Album(), Album().Wobbles(9, .1f), Pic(Snapshot("panda"), 620, 200, 150).Moves(560, -200, .1f, .6f).Turns(20, .1f, .6f).Floating()).Nearer(),
        ];
    }

    static IEnumerable<Node> AtTheBeach()
    {
        static Node Boat() => Group("boat", 240, 70, 0, 0, Pic("⛵", 0, 0, 300), Friend("mouse", -58, Pose.Wave, .38f, -96));
        static Node Mei(Pose pose) => Friend("mei", -200, pose, 1.05f, -390);
        // Fox keeps one pose and place in both views, so only the clown's look goes away when he
        // is found, and he laughs.
        static Node Fox() => Friend("fox", 690, Pose.Sit, 1.05f, -390);
        return
        [
            Snapped("boat", 240, 70, 300, 280, Boat(), Friend("🐳", 240, Pose.Cheer, .9f, -200), Boat().Moves(240, 220, .1f, .5f)).Nearer(),
            Snapped("me", -200, -110, 340, 540, Mei(Pose.Wave), Mei(Pose.Jump).Feels(Feeling.Laughs)).Nearer(1.35f),
            // A crab has seen who it is.
            Snapped("clown", 690, -150, 360, 460, AsAClown(Fox()), Fox().Feels(Feeling.Laughs), Friend("🦀", 420, Pose.Cheer, .6f, -390)).Nearer(1.35f),
        ];
    }

    static IEnumerable<Node> UnderTheTreeHouse()
    {
        static Node House() => Pic(TreeHouse.Stages[6], 600, -10, 740).Floating();
        static Node Elephant(Pose pose) => Friend("🐘", 600, pose, .5f, 140);
        static Node Chess() => AsOne(Pic("scenery/stool", -190, -290, 260).Floating(), Pic("chessboard", -190, -130, 260).Floating());
        static Node Bird(Pose pose) => Friend("🐦", -390, pose, .6f, -300);
        static Node Flower() => Pic("🌻", 210, -150, 470);
        static Node Snail() => Friend("snail", 110, Pose.Sleep, .75f, -370).Feels(Feeling.Asleep);
        // Snapped takes just one waiting node, so a pair such as the flower and the snail is
        // joined by AsOne. The found nodes are passed singly, which lets the bird jump while the
        // chessboard stays still.
        return
        [
            Snapped("tree house", 600, 40, 430, 500, AsOne(House(), Elephant(Pose.Wave)), House(), Elephant(Pose.Cheer).Bobs(0, 70, .1f).Bobs(0, 70, .8f)).Nearer(1.3f),
            Snapped("chess", -270, -190, 380, 300, AsOne(Chess(), Bird(Pose.Stand)), Chess(), Bird(Pose.Jump)).Nearer(),
            Snapped("snail", 170, -180, 330, 420, AsOne(Flower(), Snail()), Flower(), Snail(), Pic("💤", -20, 20, 130).Comes(.1f).Floating()).Nearer(),
        ];
    }

    // A flash, and it is a photo.
    static Node Snapped(string name, float x, float y, float width, float height, Node waits, params Node[] found) =>
        Playing(name, x, y, width, height, waits,
    [
        .. found,
        Box(x, y, width + 60, height + 60, 20, Color.Clear).Edged(24, Color.White),
        Box(x, y, width, height, 0, Color.White).Leaves(.15f),
    ]);
}
