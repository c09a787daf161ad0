/*
 * Builds a game of names on a log, a search by torch and a song of four lines sung twice. V2 and
 * V3 let By set up a ready game round a part of their own, then look up its nodes by name or
 * component and change them. V4 fills its part itself. Names tie these scenes to their parts:
 * C2_L02_V2 gets from a place to its picture by name, and C2_L02_V3 chooses a page by the name of
 * what was found, so a name changed here must still match there.
 */
namespace Kestova.Camps;

// The animals on the river, at night and at a dance.
public sealed partial class C2_L02
{
    public Node V2()
    {
        // Nobody asks for the wolf, so the last word isn't the only one left.
        var scene = By(new C2_L02_V2(), () => TapAndSee(
            [.. animals.Select(a => new Word(a.Name,
                a.Picture,
                $"It's {(a.Letter is "A" or "E" ? "an" : "a")} {a.Name}!",
                $"{a.Clue} Find the word [{a.Name}].")), new("wolf", "🐺")],
            Then.FliesHome));
        // The ready scene's house and actors make room for the log and its riders. ToArray takes
        // the list first, because destroying pieces while walking through the scene's children
        // would change what is being walked.
        foreach (var old in scene.Children.Where(piece => piece.Name == "house" || piece.Get<Actor>() is not null).ToArray()) old.Destroy();
        Sits("ant", "🐜", -822, .62f);
        Sits("elephant", "🐘", -492, 1.06f);
        Sits("goat", "🐐", -155, .82f);
        Sits("bear", "bear", 115, .63f);
        Sits("tiger", "🐯", 385, .58f);
        // It swims behind and pushes.
        Sits("whale", Whale, 742, .86f, -50);
        // Lays the cards in a mixed row, 262 apart and 248 wide, which leaves gaps of 14. The
        // first card has place 3 and gets x 0, the second has place 0 and gets -786. Zip stops at
        // the shorter list, so the seven places must cover the six animals and the wolf; a further
        // card would stay where it was.
        foreach (var (card, x) in scene.Get<CardQuizPart>()!.cardTransList.Zip(new[] { 3, 0, 6, 4, 1, 5, 2 }.Select(place => (place - 3) * 262))) (card.Size, card.Position) = (new(248, 130), new(x, -268));
        return scene.Lying(AsOne(
            Landscape(new(Place.River, Mood.Evening), 1.3f, 0, 230),
            Flat("water", 0, -330, 1960, 560, "#5CA6E0", 0),
            Near("bough", -930, 120, 420),
            Box(-215, -35, 1560, 170, 84, "#B57F58", "#6E4530"),
            Oval(565, -35, 90, 168, "#F0CFA0", "#D9A873"),
            Oval(565, -35, 46, 92, "#D9A873", "#C08A58"),
            AsOne(SideBySide(3, 680).Select(x => Near("swell", x, -150, 760)))));

        // Its name is nailed to the log.
        void Sits(string name, string who, float x, float size, float foot = 35)
        {
            // Picture and place share x, so each name belongs below its own animal. The picture's
            // shape is made clear rather than removed, so only the animal on it shows.
            var home = scene[$"picture of {name}"];
            (home.Position, home.Get<Shape>()!.Color, home.Get<Shape>()!.Shadow) = (new(x, 190), Color.Clear, 0);
            home.Children[^1].Destroy();
            // The animal goes in at index 0 because Arrive turns and scales the picture's
            // Children[0] when the name is put in place. Its height is relative to the picture at
            // 190: a foot of 35 becomes -155.
            home.Add(Friend(who, 0, Pose.Stand, size, foot - 190), 0);
            (scene[$"place of {name}"].Size, scene[$"place of {name}"].Position) = (new(236, 122), new(x, -38));
        }
    }

    // The log has taken them to a jungle, where they play hide and seek in the dark.
    public Node V3()
    {
        var scene = By(new C2_L02_V3(), () => SearchWithTorch(
        [
            Taught("bear", "It's a bear! Hello, Bear!", "b, b … Who is it?"),
            Taught("goat", "It's a goat! Hello, Goat!", "g, g … Who is it?"),
            Taught("ant", "It's an ant! It's so small!", "a, a … Who is it?"),
            Taught("elephant", "It's an elephant! It can't hide!", "e, e … Who is it?"),
            Taught("tiger", "It's a tiger! Roar!", "t, t … Who is it?"),
        ], Place.Jungle)).Placed(
            ("bear", -700, 20, 430),
            ("goat", -400, -130, 400),
            ("ant", 10, 30, 300),
            ("elephant", 370, -150, 520),
            ("tiger", 700, 10, 430));
        var hidden = scene.AllBelow<InTheDark>().Select(dark => dark.Node.Parent!).ToArray();
        // The first animal's width is the measure for every bush and for all that leaps out, so
        // these keep the same proportions for all five.
        var wide = hidden[0].Width;
        // Ears, horns and a trunk stick out of the bushes. Whoever is found leaps out with a letter.
        foreach (var animal in hidden) animal.Add(Near("bush", 0, wide * (animal.Name switch { "goat" => -.62f, "ant" => -.5f, _ => -.36f }), wide * 1.2f).Lit("#7C93A8"));
        Node LeapsOut(string who, string letter) => AsOne(
            Pic(Doing(who, Pose.Cheer), wide * -.1f, wide * .05f, wide * 1.3f).Bobs(0, wide * .3f, 0, .25f),
            Block(letter, wide * -.08f, wide * -.3f, wide * .42f).Wobbles(12, .2f).Wobbles(12, .9f));
        scene.InTheLight(
            ("bear", LeapsOut("bear", "B")), ("goat", LeapsOut("🐐", "G")), ("ant", LeapsOut("🐜", "A")), ("elephant", LeapsOut("🐘", "E")), ("tiger", LeapsOut("🐯", "T")));
        // First always finds a node here, because hidden was gathered from the parents of the
        // InTheDark nodes.
        foreach (var animal in hidden) animal["found"].Add(new Instead { of = animal.AllBelow<InTheDark>().First().Node });
        // A page must bear the name of its animal, since ClickedRight makes active only the page
        // whose name equals that of what was found. A misspelt name would leave every page
        // inactive.
        scene.Get<ScratchPart>()!.right = scene.Add(Later(AsOne(
            Later("bear", View(Place.Jungle, Mood.Evening, 1.5f, -300, Standing("B", 470, -380, 660), Friend("bear", -230, Pose.Wave, 1.6f, -440))),
            Later("goat", View(Place.Jungle, Mood.Evening, 1.9f, 300, Standing("G", -330, -360, 700), Friend("🐐", 250, Pose.Eat, 1.8f, -400), Near("ferns", 830, -330, 500))),
            // One must look for her twice.
            Later("ant", View(Place.Jungle, Mood.Evening, 2.4f, 100, 60, Standing("A", 0, -380, 820), Friend("🐜", -45, Pose.Cheer, .4f, 285), Near("ferns", -720, -200, 800), Near("ferns", 760, -180, 900).Mirrored())),
            // A bush is as large as its foot.
            Later("elephant", View(Place.Jungle, Mood.Evening, 1.3f, -100, 60, Standing("E", -640, -360, 560), Friend("🐘", 170, Pose.Stand, 2.2f, -400), Near("bush", 30, -330, 430))),
            Later("tiger", View(Place.Jungle, Mood.Evening, 2.1f, -500, 60, Standing("T", -560, -380, 700), Friend("🐯", 230, Pose.Shout, 1.9f, -660))))));
        return scene.Lying(AsOne(
            Landscape(new(Place.Jungle, Mood.Evening), 1.25f, 0, 60),
            Near("palm leaves", -860, 330, 760).Lit("#5A66A8"),
            Near("palm leaves", 860, 370, 760).Lit("#5A66A8").Mirrored()));
    }

    public Node V4()
    {
        (int Animal, string Line, Func<Node> World)[] verse =
        [
            (0, "A is for ant, hop, hop, hop!", AntHops),
            (1, "B is for bear, clap, clap, clap!", BearClaps),
            (2, "E is for elephant, stamp, stamp, stamp!", ElephantStamps),
            (4, "T is for tiger, jump, jump, jump!", TigerJumps),
        ];
        var song = new SongSheet("mei", "parrot", [.. verse.Concat(verse).Select(v => v.Line)], hasEcho: false, isShort: true);
        var part = new C2_L02_V4 { times = [.. song.Lines.Skip(1).Select(l => l.At)], song = song.Music, movingObj = new Node("singer").Fill() };
        // Four entries serve eight lines, because InitSong takes them modulo their number: the
        // fifth line shows the first picture again, with the voice of the first line, as i only
        // runs from 0 to 3.
        part.data = [.. verse.Select((v, i) => new C2_L02_V4_Data
        {
            guideTxt = v.Line,
            movingObj = Group($"line {i + 1}", 0, 0, World.Width, World.Height, v.World().Sounds(song.Lines[i].Voice, 0)),
        })];
        // The originals are kept apart from the singer, because InitSong destroys all the singer's
        // children before each line and copies the next picture in. Kept there, they would be gone
        // before the second round.
        return Scene(part, part.movingObj, Later(new Node("lines") { With = { part.data.Select(d => d.movingObj) } }.Fill()));
    }

    // On the third beat and the two after it.
    static Node ThreeTimes(Node who, float up, float seconds) => Enumerable.Range(0, 3).Aggregate(who, (w, beat) => w.Bobs(0, up, 1.5f + beat * .5f, seconds));

    /// <summary>
    /// ThreeTimes lifts the ant by 130 at 1.5, 2 and 2.5 seconds, once for each "hop". Each bob
    /// takes .22, less than the half second between beats.
    /// </summary>
    static Node AntHops() => View(Place.Garden, 2.6f, 200, -60,
        Standing("A", -480, -330, 700),
        Pic("🍄", 330, -250, 640).Floating(),
        ThreeTimes(Friend("🐜", 330, Pose.Cheer, 1.1f, -40), 130, .22f),
        Pic("tufts", 0, -390, 2000),
        Near("wildflowers", 860, -370, 900));

    /// <summary>
    /// Unlike the other three, this view does without ThreeTimes and leaves the clapping to the
    /// bear's pose.
    /// </summary>
    static Node BearClaps() => View(Place.River, Mood.Evening, 1.5f, -200, 40,
        Standing("B", 490, -400, 680),
        Friend("bear", -270, Pose.Clap, 1.5f, -460).Looks(6),
        Pic("🍯", -700, -240, 300),
        Friend("🐝", 120, Pose.Fly, .6f, 260));

    // Whatever stands there jumps, too.
    static Node ElephantStamps() => View(Place.Kitchen, 1.3f, 0, 60,
    [
        Standing("E", -560, -300, 600).Bobs(0, 60, 1.5f, .2f),
        ThreeTimes(Friend("🐘", 180, Pose.Cheer, 1.9f, -380), 70, .2f),
        .. new[] { (-840f, -330f, "🍎"), (-240, -330, "🍲"), (700, -290, "glass of milk"), (850, -320, "🧁") }
            .Select((thing, i) => ThreeTimes(Pic(thing.Item3, thing.Item1, thing.Item2, 170), 130 + i * 40, .14f)),
    ]).Bare();

    /// <summary>
    /// The feathers set off at .5, before the first jump at 1.5, and sink for three seconds: the
    /// one at (600, 300) ends at (660, 100).
    /// </summary>
    static Node TigerJumps() => View(Place.Bedroom, Mood.Night, 1.4f, 100, 100,
    [
        Standing("T", -610, -340, 660),
        Near("wooden bed", 280, -260, 1100),
        ThreeTimes(Friend("🐯", 280, Pose.Jump, 1.05f, -150), 130, .22f),
        .. new[] { (-60f, 230f), (600, 300), (760, 60) }.Select((at, i) => Pic("🪶", at.Item1, at.Item2, 110).Moves(at.Item1 + 60, at.Item2 - 200, .5f, 3)),
    ]).Bare();
}
