/*
 * Builds a quiz in the sky where a word is dragged to the picture it fits, with a ball of wool for
 * each word. V7 makes the pictures and cards, takes both out of their rows to place them freely,
 * and then adds the questions, a page for each and a feast for the end. WithWool draws those
 * pages, and its order has to follow the questions. A word's wool is known by its number in the
 * cards array, which the pages and the feast repeat by hand.
 */
using static Kestova.Camps.Listening;

namespace Kestova.Camps;

// All cats want wool, even above the clouds.
public sealed partial class C4_L03
{
    // High above the evening's clouds baskets hang from balloons. A ball of wool lies at each word: whoever gets it keeps it, and the thread leads back to the word.
    public Node V7()
    {
        // The sleeping cat is kept in a variable because it is used twice: as a part of the
        // picture for "under", and as what Instead replaces with the cat that has woken. Both must
        // be the same node.
        Node asleep = Pic("white cat sleeps", 0, -10, 330), sheep = Later(Group("plays", 0, 55, 0, 0, new PopUp(), Pic("🐑", 0, 0, 200)));
        // Whoever gets wool is called "plays".
        (string Name, Vector2 At, Node[] Picture)[] pairs =
        [
            ("on", new(-690, 0), [Hanging("red", 300, -50, 350), Closed(0, -50, 300), Named("plays", Friend("🐈", 0, Pose.Sit, .72f, 40))]),
            ("hill", new(770, 10), [sheep]),
            ("in", new(90, 10), [Hanging("blue", 360, -50, 360), Pic("red basket inside", 0, -50, 360), Named("plays", Sitter("black cat holds", 0, -50, 360)), Pic("red basket", 0, -50, 360)]),
            ("under", new(470, -30),
            [
                Hanging("green", 190, 30, 300).At(67, 0),
                Pic("scenery/cloud", 0, -85, 500),
                asleep,
                Later(Group("plays", 0, -10, 0, 0, new Instead { of = asleep }, Pic("white cat lies", 0, 0, 330))),
                Tipped(0, -10, 330),
            ]),
            ("over", new(-300, -10), [Basket("blue", 0, -90, 270), Pic("scenery/small cloud", 0, -220, 400), Named("plays", Flying(0, 120, 260))]),
        ];
        // The order gives each word its wool: hill 0, in 1, on 2, over 3, under 4. A new order
        // also means new numbers in WithWool and new places for the cards below.
        string[] cards = ["hill", "in", "on", "over", "under"];
        // ToArray is needed: without it each pass over looks would make new cards, and the wool
        // added in the loop would be lost. The longest word, "under", has 5 letters.
        var looks = cards.Select(c => DragCard(c, 260, 100, longest: 5)).ToArray();
        foreach (var (i, card) in looks.Index())
        {
            // The thread begins behind the card.
            card.Add(Later(Group("right", 0, 0, 260, 100)), 0);
            // Index 1 puts the ball after the thread's group, which has just gone in at 0.
            card.Add(Pic($"wool {i}", 0, 66, 190), 1);
        }
        var part = new C4_L03_V7 { colors = wool };
        var scene = DragThem(part, [.. cards.Select(c => new Card { _identifier = c })], looks,
            [.. pairs.Select(p => Group(p.Name, 0, 0, 340, 250, new Shape { Color = Color.Clear }, Group("picture", 0, 0, 0, 0, p.Picture)))],
            []);
        // Everybody is somewhere in the sky, and the words lie on the clouds before them.
        var places = scene["places"];
        // The row goes before the positions are set, so that it can't line the pictures up again.
        // With the group at zero, the numbers in pairs count from the middle of the scene.
        places.Remove(places.Get<Row>()!);
        places.Position = Vector2.Zero;
        foreach (var (name, at, _) in pairs) places[name].Position = at;
        var tags = scene["cards"];
        tags.Remove(tags.Get<Row>()!);
        tags.Position = Vector2.Zero;
        // Zip goes by order, not by name: the first place belongs to "hill", the last to "under".
        // The zoom grows downwards, from .4 + 235 / 500 = .87 for "on" to .4 + 400 / 500 = 1.2 for
        // "under".
        foreach (var (tag, at, angle) in tags.Children.Zip([new Vector2(270, -272), new(-75, -312), new(-450, -235), new(-800, -310), new(785, -400)], [-6, 4, -5, 6, 5]))
        {
            // Who lies lower is nearer.
            (tag.Position, tag.Angle, tag.Zoom) = (at, angle, .4f - at.Y / 500);
        }
        // The {0} is the gap for the word. Only the first sentence asks to be written.
        part.problems =
        [
            Heard("All the cats want wool! This one is {0} the basket.", "on", "on,on", isWritten: true),
            Heard("Who is hiding {0} the basket?", "under", "under,under"),
            Heard("There's no cat here, only a green {0}!", "hill", "hill,hill"),
            Heard("I can see a head! The cat is {0} the basket.", "in", "in,in"),
            Heard("And this cat is flying {0} the basket.", "over", "over,over"),
        ];
        part.pages = scene.Add(Later(AsOne(WithWool()))).Fill();
        // Then one basket carries them all, and it hangs from their wool.
        part.feast = scene.Add(Later(Group("feast", 0, 0, 0, 0,
            new Instead { of = scene["places"] },
            new Instead { of = scene["cards"] },
            Friend("🐑", 790, Pose.Cheer, .9f, -30).Bobs(0, 30, at: .1f),
            AsOne(
            [
                .. new (float X, int Wool)[] { (-540, 0), (-290, 1), (290, 2), (540, 4) }.Select(ball => AsOne(
                    Cord(wool[ball.Wool], 10, new(ball.X * .55f, -60), new(ball.X, 400)),
                    Pic($"wool {ball.Wool}", ball.X, 410 - MathF.Abs(ball.X) * .14f, 250))),
                Cord(wool[3], 10, new(0, -90), new(0, 150)),
                Basket("red", 0, -190, 840,
                    Sitter("black cat waves", -240, -130, 430),
                    Sitter("white cat waves", 240, -130, 430)),
                Flying(0, 190, 300),
            ]).Bobs(0, 30, at: .1f))));
        // From back to front, each row of clouds is lower, larger and lighter. The hill stands
        // here, at the same x of 770 as the place for "hill", whose own picture is only the sheep.
        return scene.Lying(AsOne(
            EveningSky(0, 330),
            Clouds(-130, 620, "#FFC9C4"),
            Lit("#FFE3D0", Hill(770, -235, 480)),
            Clouds(-300, 760, "#FFDAD6"),
            Clouds(-440, 900, "#FFEDE6"))).In(Mood.Evening);
    }

    /// <summary>
    /// At zoom 1 and y 330 the sky ends at 330 - 546 = -216. The first clouds' box reaches up to
    /// -160 and hides that edge.
    /// </summary>
    static Node EveningSky(float x, float y, float zoom = 1) => Stretched("scenery/evening sky", x, y, 2808 * zoom, 1092 * zoom);

    // A row of clouds, and below it nothing else is seen.
    static Node Clouds(float y, float size, Color light) => AsOne(
    [
        Scenic.Box(0, y - 330, 1920, 600, 0, light.Fade(.9f), light),
        .. SideBySide(6, size * .55f).Select((x, i) => Lit(light, Pic(i % 2 == 0 ? "scenery/cloud" : "scenery/long cloud", x, y, size))),
    ]);

    // The thread goes down to the word from which the wool comes.
    static Node Thread(int colour, string word, Vector2 from, Vector2 to) => AsOne(
        Cord(wool[colour], 14, Enumerable.Range(0, 21).Select(i => i / 20f).Select(t => Vector2.Lerp(from, to, t) - new Vector2(0, 260 * t * (1 - t)))),
        Group("sign", to.X, to.Y, 300, 130, new Shape { Radius = 36 }, Text(word, 78, 0, 0, 280, 120, weight: 800)));

    // In the order of the questions.
    static Node[] WithWool()
    {
        // By the numbers of the cards the wool runs 2, 4, 0, 1, 3, and in each page the thread and
        // the ball must have the same one. A thread sags most in its middle, by 260 * .5 * .5 =
        // 65.
        return
        [
            Sky(-700, 200,
                Clouds(-420, 900, "#FFDAD6"),
                Hanging("red", 620, -230, 620),
                Closed(-20, -230, 560),
                Thread(2, "on", new(-40, 60), new(640, -150)),
                Friend("🐈", -20, Pose.Hold, 1.35f, -85, "wool 2")),
            Sky(900, 100,
                Clouds(-240, 1500, "#FFEDE6"),
                Thread(4, "under", new(-520, -150), new(-640, 220)),
                Pic("white cat lies", 120, 0, 800),
                Tipped(120, 0, 800),
                Pic("wool 4", -440, -190, 250),
                Lit("#FFEDE6", Pic("scenery/long cloud", 260, -400, 900), Pic("scenery/cloud", -500, -400, 640))),
            Sky(-300, 320,
                Clouds(-330, 900, "#FFC9C4"),
                Lit("#FFE3D0", Pic(TheHill, 60, -30, 2300)),
                Thread(0, "hill", new(80, 0), new(-620, -80)),
                Friend("🐑", 80, Pose.Hold, 1.6f, -230, "wool 0"),
                Grass(80, -238, 460, Mood.Evening)),
            Sky(400, 0,
                Clouds(-470, 900, "#FFDAD6"),
                Hanging("blue", 1000, -210, 760).At(-160, 0),
                Basket("red", -160, -210, 960, Sitter("black cat waves", -160, -210, 960)),
                Thread(1, "in", new(150, 40), new(680, -60)),
                Pic("wool 1", 130, 10, 230)),
            Sky(-1200, 330,
                Clouds(-330, 700, "#FFC9C4"),
                Basket("blue", 60, -195, 400),
                Thread(3, "over", new(-250, 20), new(-620, -160)),
                Flying(60, 165, 400),
                Lit("#FFDAD6", Pic("scenery/small cloud", -150, -420, 460), Pic("scenery/small cloud", 280, -430, 480)),
                Pic("wool 3", -300, 0, 190)),
        ];

        // Shifting x and y shows another part of the same sky on each page. At 1.6 it is about
        // 4493 by 1747, so with y 330 it ends at about -544, and a larger y could bare the lower
        // edge.
        static Node Sky(float x, float y, params IEnumerable<IPiece?> there) => new Node("page") { With = { EveningSky(x, y, 1.6f), there } }.Fill();
    }
}
