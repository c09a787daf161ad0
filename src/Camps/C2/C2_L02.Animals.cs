/*
 * Stages the lesson's animals in four activities: a word hunt in the zoo, a torch search in the
 * night jungle, a song with a small world for each line of its verse, and a closing quiz on a bus.
 * V2 and V3 let By join a part to a ready-made game and then rearrange or complete its nodes,
 * while V4 and V8 put their trees together from small builders. The animals' names are the keys
 * that hold this together: nodes, places and answers are matched by them, so a name must be
 * spelled alike wherever it occurs. The bus is drawn under the key ZooBus from a module
 * initializer, so the drawing is handed over before V8 asks for it.
 */
using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The animals at the zoo, at night, at a dance and in their bus.
public sealed partial class C2_L02
{
    public Node V2()
    {
        // The article hangs on the letter: ant and elephant get "an", the other four "a". An
        // animal with I, O or U would need its letter added to this test.
        var scene = By(new C2_L02_V2(), () => TapAndSee(
            [.. animals.Select(a => new Word(a.Name,
                a.Picture,
                $"It's {(a.Letter is "A" or "E" ? "an" : "a")} {a.Name}!",
                $"{FindTheWord(a.Name)}."))],
            Then.FliesHome));
        // ToArray copies the matches first, because destroying children while walking through the
        // same list would disturb the walk. Just the scene's direct children are looked at, not
        // what lies deeper.
        foreach (var old in scene.Children.Where(piece => piece.Name == "house" || piece.Get<Actor>() is not null).ToArray()) old.Destroy();
        // These six calls cover the six names in animals. Lives finds its nodes by name, so a new
        // animal needs a call of its own here, or it keeps the look and place that TapAndSee gave
        // it.
        Lives("elephant", "🐘", -480, 90, 1);
        Lives("bear", "bear", 60, 90, .64f);
        Lives("whale", "🐳", 640, 60, .85f);
        Lives("ant", "🐜", -740, -140, .7f);
        Lives("goat", "🐐", -220, -150, .72f);
        Lives("tiger", "🐯", 350, -150, .6f);
        // Zip pairs the cards with the x positions in list order and stops at the shorter list, so
        // a seventh card would stay where it was. The 6 has to grow with the animals.
        foreach (var (card, x) in scene.Get<CardQuizPart>()!.cardTransList.Zip(SideBySide(6, 270))) card.Position = new(x, -325);
        scene.Get<C2_L02_V2>()!.near = scene.Add(Lens.Of(1.35f, 130));
        return scene.Lying(AsOne(
            Landscape(new(Place.Zoo), 1.6f, 0, 420),
            Near("pond", 640, 60, 760),
            Near("oak", -900, 260, 900)));

        // Its name stands at its feet.
        void Lives(string name, string who, float x, float y, float size)
        {
            // TapAndSee's own node is kept and dressed anew, so whatever the game has tied to it
            // goes on working. Its shape turns clear and loses its shadow, and the new figure
            // takes over the look.
            var home = scene[$"picture of {name}"];
            (home.Position, home.Get<Shape>()!.Color, home.Get<Shape>()!.Shadow) = (new(x, y), Color.Clear, 0);
            // Takes away the last child, so this has to come before the two Adds below, or it
            // would hit one of the new pieces.
            home.Children[^1].Destroy();
            home.Add(Friend(who, 0, Pose.Stand, size, 0), 0);
            home.Add(Box(0, -100, 22, 90, 9, "#B97C48", "#8F5C33"));
            // The place moves along with the picture, 45 lower: the elephant's picture at (-480,
            // 90) puts its place at (-480, 45).
            scene[$"place of {name}"].Position = new(x, y - 45);
        }
    }

    // They play hide and seek in the dark. The torch comes near to whom it finds.
    public Node V3()
    {
        // Five animals hide; the whale is left out. Placed finds them by the names given to
        // Taught, so both lists must name the same ones.
        var scene = By(new C2_L02_V3(), () => SearchWithTorch(
        [
            Taught("bear", "It's a bear! Hello, Bear!", "b, b … Who is it?"),
            Taught("goat", "It's a goat! Hello, Goat!", "g, g … Who is it?"),
            Taught("ant", "It's an ant! It's so small!", "a, a … Who is it?"),
            Taught("elephant", "It's an elephant! It can't hide!", "e, e … Who is it?"),
            Taught("tiger", "It's a tiger! Roar!", "t, t … Who is it?"),
        ], Place.Jungle)).Placed(
            ("bear", -720, -90, 500),
            ("goat", -420, -70, 380),
            ("ant", -125, -220, 490),
            ("elephant", 250, 10, 700),
            ("tiger", 770, -110, 500));
        // The lens becomes part of the scene and is also handed to the ScratchPart that
        // SearchWithTorch brought along, so this can run once the scene exists and not before.
        scene.Get<ScratchPart>()!.right = scene.Add(Lens.Of(1.6f));
        return scene.Lying(AsOne(
            Landscape(new(Place.Jungle, Mood.Night), 1.25f, 0, 60),
            Lit("#5A66A8", Near("palm leaves", -860, 330, 760)),
            Lit("#5A66A8", Near("palm leaves", 860, 370, 760)).Mirrored()));
    }

    public Node V4()
    {
        (int Animal, string Line, Func<Node> World)[] verse =
        [
            (0, "A is for ant, hop, hop, hop!", AntHops),
            (1, "B is for bear, clap, clap, clap!", BearClaps),
            (2, "E is for elephant, stamp!", ElephantStamps),
            (4, "T is for tiger, jump, jump!", TigerJumps),
        ];
        // The verse is sung twice, so the sheet gets eight lines for four worlds.
        var song = new SongSheet("mei", "parrot", [.. verse.Concat(verse).Select(v => v.Line)], hasEcho: false, isShort: true);
        // The first line needs no time of change, so times starts with the beginning of the second
        // line.
        var part = new C2_L02_V4 { times = [.. song.Lines.Skip(1).Select(l => l.At)], song = song.Music, movingObj = new Node("singer").Fill() };
        // One entry for each line of the verse, not of the whole song. The voice comes from
        // song.Lines[i] with i from 0 to 3, which is the first round.
        part.data = [.. verse.Select((v, i) => new C2_L02_V4_Data
        {
            guideTxt = v.Line,
            movingObj = Group($"line {i + 1}", 0, 0, World.Width, World.Height, v.World().Sounds(song.Lines[i].Voice, 0)),
        })];
        return Scene(part, part.movingObj, Later(new Node("lines") { With = { part.data.Select(d => d.movingObj) } }.Fill()));
    }

    // On the third beat and the two after it.
    static Node ThreeTimes(Node who, float up, float seconds) => Enumerable.Range(0, 3).Aggregate(who, (w, beat) => w.Bobs(0, up, 1.5f + beat * .5f, seconds));

    /// <summary>
    /// ThreeTimes folds three bobs onto the same node, starting at 1.5, 2 and 2.5, so the ant hops
    /// with the three "hop"s of its line.
    /// </summary>
    static Node AntHops() => View(new(Place.Garden), 2.6f, 200, -200,
        Block("A", -480, 120, 460),
        Pic("🍄", 330, -250, 640).Floating(),
        ThreeTimes(Friend("🐜", 330, Pose.Cheer, 1.1f, -40), 130, .22f),
        Pic("tufts", 0, -390, 2000).Floating(),
        Near("wildflowers", 860, -370, 900));

    /// <summary>
    /// The bear claps through its pose and needs no ThreeTimes.
    /// </summary>
    static Node BearClaps() => View(new(Place.River, Mood.Evening), 1.5f, -200, 40,
        Block("B", 490, 110, 480),
        Friend("bear", -270, Pose.Clap, 1.5f, -460).Looks(6),
        Pic("🍯", -700, -240, 300).Floating(),
        Friend("🐝", 120, Pose.Fly, .6f, 260));

    // Whatever stands there jumps, too.
    static Node ElephantStamps() => View(new(Place.Kitchen), 1.3f, 0, 60,
    [
        Block("E", -560, 110, 460),
        ThreeTimes(Friend("🐘", 180, Pose.Cheer, 1.9f, -380), 70, .2f),
        .. new[] { (-760f, -300f, "🍎"), (-480, -320, "🍲"), (700, -290, "🥛"), (850, -320, "🧁") }
            .Select((thing, i) => ThreeTimes(Pic(thing.Item3, thing.Item1, thing.Item2, 170), 130 + i * 40, .14f)),
    ]).Bare();

    /// <summary>
    /// The feathers sink while the tiger jumps: each starts at .5 and takes 3 to drift 60 to the
    /// right and 200 down, the first from (-60, 230) to (0, 30).
    /// </summary>
    static Node TigerJumps() => View(new(Place.Bedroom, Mood.Night), 1.4f, 100, 100,
    [
        Block("T", -590, 120, 460),
        Near("wooden bed", 280, -260, 1100),
        ThreeTimes(Friend("🐯", 280, Pose.Jump, 1.05f, -150), 130, .22f),
        .. new[] { (-60f, 230f), (600, 300), (760, 60) }.Select((at, i) => Pic("🪶", at.Item1, at.Item2, 110).Floating().Moves(at.Item1 + 60, at.Item2 - 200, .5f, 3)),
    ]).Bare();

    /// <summary>
    /// Key under which the drawing is stored and fetched; PaintTheBus and V8 must share it.
    /// </summary>
    const string ZooBus = "open zoo bus";

    /// <summary>
    /// The runtime calls this by itself, once, before other code of the module is used. For that it
    /// has to stay static, without parameters and without a result.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheBus() => WholeStage.Paint(ZooBus, canvas =>
    {
        // Used twice, as holes in the body and as their frames, so both stay in step. The panes
        // run the opposite way round to the body's outline, which keeps them open under either
        // usual fill rule. In these paths y grows downwards, unlike on the stage.
        const string windows = "M -410 -110 V 120 H -130 V -110 Z M -80 -110 V 120 H 200 V -110 Z M 250 -110 V 120 H 530 V -110 Z M 600 -110 V 120 H 880 V -110 Z";
        Drawn.Fill(canvas, $"M -430 -160 H 860 Q 930 -160 930 -90 V 250 H -470 V -120 Q -470 -160 -430 -160 Z {windows}", "#F4505C", "#C42A3E");
        Drawn.Line(canvas, windows, "#FFF0D2", 18);
        Drawn.Line(canvas, "M -470 190 H 930", "#FFD98A", 16);
        foreach (var x in new[] { -230, 660 })
        {
            // A line of length .1 is a dot as wide as its stroke: a tyre of 170, then a hub of 80
            // on top of it.
            Drawn.Line(canvas, $"M {x} 260 v .1", "#3B3F5C", 170);
            Drawn.Line(canvas, $"M {x} 260 v .1", "#E6ECF8", 80);
        }
        Drawn.Line(canvas, "M 920 200 v .1", "#FFE98A", 44);
    });

    // Not everybody fits into it.
    public Node V8()
    {
        // Who has been found is dressed up from then on.
        static Node Rides(string name, string who, float x, float y, float size, float width, float height, Sprite? hat, params Node[] with) =>
            Spot(name, x, y + height / 2, width, height, Aboard(who, x, y, size, Pose.Wave), [Aboard(who, x, y, size, Pose.Cheer, hat).Bobs(0, 40, .1f, .3f), .. with]).Nearer(1.5f);
        // From below one sees only who sits on the roof.
        static Node Aboard(string who, float x, float y, float size, Pose pose, Sprite? hat = null) => Friend(who, x, pose, size, y, wears: hat).InAHole(y < 0 ? 130 : 0);
        // Ten backgrounds go with the ten questions: five by day, three in the evening, two at
        // night. A rider's y is where its feet are, and half the height is added to find the
        // middle of its spot: the elephant at 130 with height 340 gives 300. Riders with y below 0
        // sit inside and get a hole of 130, those on the roof 0. The questions must use the names
        // given to Rides.
        var scene = new CardQuizPart().LooksFor(Place.Zoo,
            [
                WithEachQuestion(Enumerable.Range(0, 10).Select(i => Landscape(new(Place.Zoo, i < 5 ? Mood.Day : i < 8 ? Mood.Evening : Mood.Night), 1.3f, 0, 100))),
                Host(),
                Box(230, -30, 1360, 330, 20, "#8CC4EC", "#5E93C8"),
                Aboard("zarir", 740, -240, .68f, Pose.Wave),
            ],
            [
                Rides("elephant", "🐘", 180, 130, .9f, 400, 340, "cook's cap"),
                Rides("goat", "🐐", -260, 150, .72f, 260, 260, "king's crown"),
                Rides("ant", "🐜", 740, 150, .78f, 260, 210, null, Pic("🌺", 800, 330, 110).Floating()),
                Rides("bear", "bear", -270, -240, .72f, 260, 360, "beret"),
                Rides("tiger", "🐯", 60, -240, .72f, 260, 360, "spy's hat"),
                Rides("whale", "🐳", 390, -120, .62f, 260, 220, null, Pic("💦", 390, 130, 260).Floating().Comes(.2f).Leaves(1.8f)),
            ],
            ("He's brown, and his letter is B.", "bear"),
            ("It's black, and it has six legs.", "ant"),
            ("Who eats Zarir's letter?", "goat"),
            ("Big ears, big feet, a long nose!", "elephant"),
            ("Splash! The bus is full of water!", "whale"),
            ("T is for …?", "tiger"),
            ("W! Who lives in the sea?", "whale"),
            ("A is for …?", "ant"),
            ("E! Who is too big for the bus?", "elephant"),
            ("It's orange and black. Roar!", "tiger"));
        // The whale's water, half see-through. It shares the whale's x of 390, the middle of the
        // third window, which runs from 250 to 530.
        scene.Add(Box(390, -80, 290, 110, 0, ((Color)"#3D9BFF").Fade(.5f)));
        // The bus comes after riders and water, so that its body covers them and they show through
        // the windows.
        scene.Add(WholeStage.Of(ZooBus));
        return Closing(scene, Grows.Tree);
    }
}
