/*
 * Builds two parts in which things and animals are matched with the line that is heard. V6 asks
 * six questions under a tree, and a page with the thing in use follows each. V7 has five animals
 * in a wagon and five homes behind bushes. Both keep their content in one table and turn its rows
 * into pages by the same code. In V7 the names in a row tie together the question, the card and
 * the home.
 */
namespace Kestova.Camps;

// Everything has its place: in the room, in the garden, and in a tree that the wind has filled.
public sealed partial class C4_L13
{
    // The wind has put everything into the tree. What is found falls down to whoever needs it.
    public Node V6()
    {
        // Makes one thing to choose, with its middle at x. Leaves and the fallen basket lie on the
        // ground at -230; the rest hang on a cord at 130.
        static Node Thing(string name, float x)
        {
            if (name == "leaves") return Spot(name, x, -230, 460, 360, Heap(x, -230, 560));
            if (name == "fallen basket") return Spot(name, x, -230, 460, 360, Pic("washing basket", x, -230, 420));
            // Whatever the switch doesn't know becomes the drawer, so a misspelt name in the table
            // shows a drawer and raises no error.
            Sprite thing = name switch { "broom" => "🧹", "socks" => "🧦", "sponge" => "🧽", "basket" => "washing basket", _ => Drawer };
            return Spot(name, x, 130, 400, 420, AsOne(Cord("#FFF3D6", 10, new(x, 180), new(x + 12, 600)), Pic(thing, x, 130, 400).Turned(x * .03f).Wobbles(4, .5f)));
        }
        // The tree goes against x by a fifth: with x at 200 it stands at 200, with x at -200 it
        // stands at 280.
        static Node UnderTheTree(float zoom, float x, params IEnumerable<IPiece?> there) => View(Place.Garden, zoom, x, 40, [Pic("autumn tree", 240 - x * .2f, 330, 2300), .. there]);
        (string Line, string[] Things, Node Asks, Node[] Then)[] asked =
        [
            ("I want to sweep. What do I need?", ["broom", "basket", "socks"], Friend("mouse", -700, Pose.Beg, 1.25f, Feet).FacingRight(),
                [Heap(560, -330, 700), Friend("mouse", -60, Pose.Sweep, 1.7f, Feet), Falls("🍁", -400, 400, 170)]),
            ("<by=pip>They sleep in the drawer. Where are they now?", ["socks", "sponge", "broom"], Friend("pip", -700, Pose.Knees, 1.15f, Feet),
                [Friend("pip", -200, Pose.Dance, 1.5f, Feet), Pic("🧦", 330, -200, 460).Bobs(0, 140, .2f).Bobs(0, 140, 1), Pic("🎶", 560, 300, 230).Comes(.3f)]),
            ("<by=fox>They were on the tree. Now they are on the ground!", ["leaves", "socks", "fallen basket"], Friend("fox", -700, Pose.PointUp, 1.1f, Feet).FacingRight(),
                [Heap(160, -300, 1100), Friend("panda", 160, Pose.Cheer, 1.35f, -380).Feels(Feeling.Laughs), Heap(160, -430, 1300), Friend("fox", -640, Pose.Fall, 1.05f, Feet).Feels(Feeling.Surprised)]),
            ("<by=bear>I want to wipe the table. What do I need?", ["sponge", "broom", "basket"], Friend("bear", -690, Pose.Shrug, 1.1f, Feet),
                [Table(200, -430, 900, 260, "#8FD3F5"), Pic("🧽", 100, -70, 330).Moves(380, -70, .2f, .6f).Moves(60, -70, .9f, .6f),
                    Friend("bear", -480, Pose.Point, 1.35f, Feet).FacingRight(), Pic("✨", 420, 130, 230).Comes(.5f)]),
            ("<by=mum>It's full of socks. Who put it in the tree?", ["drawer", "sponge", "leaves"], Friend("mum", -700, Pose.Mouth, 1, Feet).FacingRight().Feels(Feeling.Surprised),
                [Cord("#FFF3D6", 12, new(40, 60), new(30, 600)), Cord("#FFF3D6", 12, new(440, 60), new(450, 600)), Pic(Drawer, 240, 0, 780).Floating().Wobbles(4, .3f).Wobbles(4, 1.3f),
                    Pic("cat laughs", 240, 310, 430).Comes(.2f), Friend("mum", -560, Pose.Head, 1.2f, Feet).FacingRight()]),
            ("<by=pip>The washing goes into it. Where is it?", ["basket", "drawer", "sponge"], Friend("pip", -700, Pose.Hold, 1.15f, Feet, "👕"),
                [Pic("🐥", 160, 30, 430).Comes(.6f), Pic("👕", 160, 420, 360).Moves(160, 60, .2f, .4f), Pic("🧺", 160, -190, 620).Wobbles(6, .6f), Friend("pip", -480, Pose.Clap, 1.35f, Feet)]),
        ];
        float[] xs = [-230, 260, 740];
        // Things[0] is the right answer and must stay first in its row. Among gets it with i and
        // the two others, and Zip sets the names that come back at the three xs. The page's x runs
        // through -200, 0 and 200 with i % 3, and the page that follows turns the sign: for i = 0
        // it is -200, then 200.
        return AskOnPages(Place.Garden, "mouse", [.. asked.Select((a, i) =>
            new QuestionPage(a.Line, a.Things[0], UnderTheTree(1.3f, i % 3 * 200 - 200, [a.Asks, .. Among(a.Things[0], i, a.Things[1], a.Things[2]).Zip(xs, Thing)]))
                .Then(UnderTheTree(1.6f, 200 - i % 3 * 200, a.Then)))]);
    }

    // The door was open, and some animals came inside. Panda takes them home in his wagon.
    public Node V7()
    {
        // The height from which the wagon is measured: wheels at -341, box at -295, guests at
        // -135. Changed here, they all move together.
        const float wagon = -275;
        (string Who, Sprite Picture, string Home, Sprite Looks, float Size, Vector2 At, string Line, string Reply, Backdrop Bush, Pose Panda, Backdrop Where, float Zoom, float Up, Node[] There, Node[] Lives)[] guests =
        [
            ("bird", "🐦", "nest", "🪹", 620, new(260, 170), "Who lives here? It has two legs, and it can sing.", "The bird lives in the nest.",
                Place.Park, Pose.PointUp, Place.Forest, 1.05f, 0, [Pic("scenery/linden", 330, 330, 2100), Stroke("M -800 40 Q -200 -40 120 20 T 800 -40", 60, "#9A6A4C", "#6E4434").At(260, 0)],
                [Pic("🐦", 0, 150, 400).Bobs(0, 40, .3f), Pic("🐥", -330, -40, 230).Comes(.5f), Pic("🐥", 330, -50, 230).Comes(.7f)]),
            ("bee", "🐝", "flower", "🌻", 820, new(300, 130), "Who lives here? It's yellow and black, and it can fly.", "The bee lives near the flowers.",
                Place.Garden, Pose.Nose, Place.Meadow, 1.6f, 60, [Pic("scenery/wildflowers", -330, -120, 900).Floating(), Pic("scenery/wildflowers", 760, -130, 900).Mirrored().Floating()],
                [Pic("🐝", 30, 130, 420).Wobbles(12, .2f).Wobbles(12, .8f), Pic("💛", 330, 230, 190).Comes(.4f)]),
            ("spider", "🕷️", "web", "🕸️", 780, new(260, 160), "Who lives here? It has eight legs.", "The spider lives in its web.",
                new(Place.Meadow, Mood.Evening), Pose.Mouth, new(Place.Park, Mood.Evening), 1.05f, 0, [Pic("scenery/oak", -330, 260, 1500).Floating(), Pic("scenery/oak", 900, 260, 1500).Floating()],
                [Pic("🕷️", 0, 0, 420).Wobbles(10, .2f), Pic("🎵", -330, 190, 190).Comes(.4f), Pic("🎶", 330, 170, 210).Comes(.7f)]),
            ("fish", "fish in a bowl", "pond", "scenery/pond", 1350, new(300, 90), "Who lives here? It has no legs, but it can swim.", "The fish lives in the water.",
                Place.Hills, Pose.Kneel, Place.Meadow, 1.5f, 260, [Pic("scenery/reeds", 880, 130, 560)],
                [Pic("🐠", 0, 30, 270).Wobbles(10, .2f).Wobbles(10, .9f), Pic("🫧", -290, 90, 210).Comes(.4f), Pic("🪷", 390, 20, 230).Comes(.6f)]),
            ("squirrel", "🐿️", "tree", "hole in a tree", 520, new(300, 130), "Who lives here? It has a soft tail, and it likes nuts.", "The squirrel lives in the tree.",
                new(Place.Garden, Mood.Night), Pose.Wave, new(Place.Forest, Mood.Night), 1.05f, 0,
                [
                    Stroke("M 300 -700 V 700", 860, "#8C6A78", "#5E4458"),
                    AsOne(new[] { -30, 90, 520, 640 }.Select(bark => Stroke($"M {bark} -600 q 30 150 0 300 t 0 300 t 0 300 t 0 300", 16, "#4A344890"))),
                ],
                [Pic("🐿️", 0, 10, 430).Bobs(0, 24, .3f), Pic("🌰", -80, -60, 140).Comes(.6f)]),
        ];
        // He has the same place and size before the bush and in the home, so only his pose changes
        // when the home is shown.
        static Node Panda(Pose pose) => Friend("panda", -740, pose, 1.2f, -400).FacingRight();
        // Behind a bush everybody could live: only the line tells who does.
        static Node Bush(string home, Node then)
        {
            // Kept in a variable because Instead must be given the very bush that lies in the
            // group; a second Pic would be another node.
            var bush = Pic("scenery/bush", 0, 0, 960);
            // The group sits at 300, 110, but the home is drawn as a full page, so it is shifted
            // back by the same amount. If the group moves, both numbers must follow.
            return Group(home, 300, 110, 700, 560, new Shape { Color = Color.Clear }, bush, Later("lives", AsOne(new Instead { of = bush }, then.At(-300, -110))));
        }
        // A problem names the guest and the home, as in bird,nest. The first name is also on the
        // card and the loose picture, the second on the group around the bush, so they have to
        // agree.
        var part = new C4_L13_V7
        {
            yes_right_str = "Yes, that's right.",
            yes_right_clip = Spoken("Yes, that's right."),
            problems = [.. guests.Select(g => Ask(g.Line, $"{g.Who},{g.Home}"))],
        };
        part.dragItems = [.. guests.Select(g => new Card
        {
            _identifier = g.Who,
            _sprite = g.Picture,
            _rightdescription = g.Reply,
            _rightaudio = Spoken(g.Reply),
        })];
        part.dragItemList = [.. guests.Select(g => WithoutCards.Loose(g.Who, g.Picture, 315))];
        // This has to come before the views, which read slotItemList[i]. Cards, pictures, homes
        // and views run through guests in the same order, so index i means the same guest in each
        // list.
        PlacesFor(part, [.. guests.Select(g => Bush(g.Home, AsOne([Landscape(g.Where, g.Zoom, 0, g.Up), .. g.There, Panda(Pose.Clap), Pic(g.Looks, g.At.X, g.At.Y, g.Size), AsOne(g.Lives).At(g.At.X, g.At.Y)])))]);
        part.views = [.. guests.Select((g, i) => AsOne(Landscape(g.Bush, 1.2f, i * 120 - 240, 40), Panda(g.Panda), part.slotItemList[i]))];
        // The guests come after the wheels and before the box, so the side of the wagon lies over
        // them. They stand at -270, 160 and 590, and with i % 3 the fourth is at -270 again.
        return Scene(part,
            AsOne(part.views),
            Stroke("M 0 0 L -130 60", 16, "#8A5A3C").At(-500, wagon),
            AsOne(new[] { -360f, 680 }.Select(x => AsOne(Oval(x, wagon - 66, 130, 130, "#43557A", "#2B3A5C"), Oval(x, wagon - 66, 56, 56, "#FFD65C", "#F2A53A")))),
            Group("guests", 0, 0, 0, 0, part.dragItemList.Select((card, i) => card.Stands(-270 + i % 3 * 430, wagon + 140))),
            Box(165, wagon - 20, 1340, 90, 30, "#FF7C7F", "#D9404B"));
    }
}
