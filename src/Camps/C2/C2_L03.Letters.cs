/*
 * Builds three scenes on the letters a to g: slides of big and small letters, a writing exercise
 * and a memory game of pairs. The table of letters feeds the first two, and a thing's name, such
 * as "apple", is the key by which the helpers choose its landscape, pictures, movements and
 * colours. Each scene method makes a part, fills its fields and hands it on together with the
 * nodes it works with. Times in the helpers are seconds that have to agree with each other, above
 * all between the slides and Owl.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Letters stand about in the world, and things live on them; then they are written, and found in pairs.
public sealed partial class C2_L03
{
    /// <summary>
    /// The order counts: an even index puts Owl on the left in V1, and V6 lines up its sheets with
    /// this table and takes the ball's colours from position 1. A new thing needs its own arm in
    /// the switches below. Without one it gets the goat's, or in Owl the arm that dog, egg and fish
    /// share.
    /// </summary>
    static readonly (string Letter, string Thing, Sprite Picture)[] letters =
        [("a", "apple", "🍎"), ("b", "ball", "⚽"), ("c", "cat", "🐈"), ("d", "dog", "🐕"), ("e", "egg", "🥚"), ("f", "fish", "🐟"), ("g", "goat", "🐐")];

    /// <summary>What begins with this letter, be it big or small.</summary>
    internal static Sprite ThingOf(string letter) => letters.First(l => l.Letter == letter.ToLowerInvariant()).Picture;

    /// <summary>
    /// Makes one page for each letter. Tell gets its lines from the same table, so that line and
    /// page go together by position; the first is "Big A, small a. a, a, apple!".
    /// </summary>
    public Node V1()
    {
        var part = new C2_L03_V1();
        Tell(part, [.. letters.Select(l => $"Big {l.Letter.ToUpperInvariant()}, small {l.Letter}. {l.Letter}, {l.Letter}, {l.Thing}!")]);
        return Scene(part, letters.Select((l, i) =>
        {
            // Owl stands now on this side, now on that.
            var left = i % 2 == 0;
            // The whole group moves, so places inside it are the same for every letter. For a, at
            // index 0, it stays at 0 and Owl stands at -690; for b, at index 1, it goes to -620
            // and Owl stands at 700.
            Node Both(params IEnumerable<Node?> there) => AsOne([Giant(l.Letter.ToUpperInvariant(), 40, -20, 1150), .. there]).At(left ? 0 : -620, 0);
            Node Small() => Giant(l.Letter, 620, -80, 900);
            // The two intervals, 1.1 and 1.3, make the 2.4 seconds that Owl's times are counted
            // with. OnBig and OnSmall build new nodes at each call, so the movements added in the
            // third slide don't touch the first two.
            var slides = new C2_L03_V1_S1
            {
                t_intervals = [1.1f, 1.3f],
                s_objs = [Both(OnBig(l.Thing)), Both(Small(), OnBig(l.Thing), OnSmall(l.Thing)), Both([Small(), .. Then(l.Thing)])],
            };
            return new Node("page") { With = { Home(l.Thing), slides, slides.s_objs, Owl(l.Thing, left ? -690 : 700) } }.Fill();
        }));
    }

    static Node Home(string thing) => thing switch
    {
        "apple" => Landscape(new(Place.Garden), 1.3f, -200, 60),
        "ball" => Landscape(new(Place.Playground), 1.2f, 0, 80),
        "cat" => Landscape(new(Place.LivingRoom, Mood.Evening) { Without = Furnishing.Sofa }, 1.4f, -300, 80),
        "dog" => Landscape(new(Place.Park, Mood.Rain), 1.3f, 200, 60),
        "egg" => Landscape(new(Place.Farm, Mood.Evening), 1.4f, -200, 80),
        "fish" => Landscape(new(Place.River), 1.3f, 0, 100),
        _ => Landscape(new(Place.Mountains, Mood.Snow), 1.3f, 100, 60),
    };

    // Who is big lives in the big letter, and who is small in the small one.
    static Node OnBig(string thing) => thing switch
    {
        "apple" => Friend("🐜", 20, Pose.Stand, .8f, -400).Looks(0, 8),
        "ball" => Pic("⚽", 330, -290, 300).Floating(),
        "cat" => Pic("cat sleeps", 90, -60, 420).Floating(),
        "dog" => Pic("🐕", 60, -250, 420),
        "egg" => Friend("🐔", 0, Pose.Sit, .55f, 305).Floating(),
        "fish" => Friend("🐸", 190, Pose.Sit, .42f, 245).Floating(),
        _ => Pic("🐐", 300, -200, 500).Mirrored(),
    };

    /// <summary>
    /// The goat has no small one of its kind. Three pink ovals stand here instead, and Then sends
    /// the big goat to (340, -200), close by them.
    /// </summary>
    static Node OnSmall(string thing) => thing switch
    {
        "apple" => Pic("🍎", 590, 190, 270).Floating(),
        "ball" => Pic("⚽", 700, 130, 210).Floating(),
        "cat" => Pic("cat sleeps", 650, -110, 300).Floating(),
        "dog" => Pic("🐕", 545, 130, 260).Floating(),
        "egg" => Pic("🥚", 600, 190, 240).Floating(),
        "fish" => Pic("🐟", 420, -260, 330).Floating(),
        _ => AsOne(Oval(440, -330, 46, 34, "#E0559A"), Oval(500, -380, 34, 26, "#E0559A"), Oval(390, -390, 40, 30, "#E0559A")),
    };

    // The third slide comes after 2.4 seconds.
    static Node Owl(string thing, float x)
    {
        var owl = Friend("owl", x, Pose.Point, 1.2f, -430);
        // These times run from the start of the page, but those in Then from the start of the
        // third slide. The apple has fallen at .3 + .6, which is 3.3 here, so the clap comes at
        // 3.6. The egg hatches at 1.2, which is 3.6, between the wide eyes at 3 and the clap at
        // 4.4.
        return thing switch
        {
            "cat" => owl.Does(Pose.Hush, 3),
            "goat" => owl.Does(Pose.Head, 3.4f).Feels(Feeling.Scared, 3.4f),
            "apple" or "ball" => owl.Does(Pose.Clap, 3.6f).Feels(Feeling.Laughs, 3.6f),
            _ => owl.Does(Pose.Eyes, 3).Feels(Feeling.Surprised, 3).Does(Pose.Clap, 4.4f).Feels(Feeling.Laughs, 4.4f),
        };
    }

    static Node[] Then(string thing)
    {
        // Both begin at the places they had in the slide before, so that nothing jumps when the
        // slides change.
        var (big, small) = (OnBig(thing), OnSmall(thing));
        // Steps join where a start and its length add up to the next start: the dog slides from .3
        // for .4, goes on at .7 for .3, and lands with the sound at 1. A change of shape takes two
        // pictures: the egg leaves at 1.2, just when the chick comes.
        return thing switch
        {
            // It falls down before her feet.
            "apple" => [big, small.Moves(380, -290, .3f, .6f).Turns(-320, .3f, .6f).Wobbles(8, 1)],
            "ball" => [big.Bobs(0, 330, .2f).Bobs(0, 200, .9f), small.Bobs(0, 180, .4f).Bobs(0, 100, 1.1f)],
            "cat" => [big, small, Pic("💤", 330, 210, 240).Floating().Comes(.3f), Pic("💤", 820, 90, 150).Floating().Comes(.8f)],
            // Down it goes, as on a slide.
            "dog" => [big.Bobs(0, 60, 1.2f), small.Moves(330, -120, .3f, .4f).Turns(-30, .3f, .2f).Moves(370, -300, .7f, .3f).Turns(0, .8f, .2f).Sounds("fx:pop", 1)],
            "egg" => [big, small.Wobbles(12, .2f).Moves(380, -290, .5f, .6f).Turns(-360, .5f, .6f).Leaves(1.2f), Pic("🐣", 380, -270, 360).Floating().Comes(1.2f).Sounds("fx:pop", 1.2f)],
            "fish" => [big, small.Moves(420, 330, .3f, .5f).Turns(60, .3f, .5f).Moves(300, 350, .8f, .3f), Pic("💦", 300, 320, 260).Floating().Comes(1.1f).Sounds("fx:splash", 1.1f)],
            _ => [small, big.Moves(340, -200, .3f, .4f).Wobbles(-9, .8f).Wobbles(-9, 1.4f)],
        };
    }

    // Each of them does something with its letter.
    static Node Plays(string thing, Sprite picture) => thing switch
    {
        "apple" => Pic(picture, 0, 420, 220).Floating().Moves(0, 270, .1f, .3f).Wobbles(14, .5f),
        "ball" => Pic(picture, 250, 0, 230).Floating().Bobs(0, 260, .2f).Bobs(0, 180, .9f).Bobs(0, 90, 1.6f),
        "cat" => Pic(picture, 120, -300, 300).Moves(20, 290, .3f, .7f).Wobbles(8, 1.2f),
        "dog" => Pic(picture, -330, 0, 240).Floating().Moves(-130, 318, .3f, .6f).Wobbles(8, 1.1f),
        "egg" => AsOne(Pic(picture, 0, 300, 230).Floating().Wobbles(14, .2f).Leaves(1), Pic("🐣", 0, 310, 290).Floating().Comes(1).Sounds("fx:pop", 1)),
        "fish" => AsOne(Pic(picture, -200, -30, 260).Floating().Moves(60, 330, .2f, .5f).Moves(240, 0, .7f, .5f).Turns(360, .2f, 1), Pic("💦", 240, -60, 230).Floating().Comes(1.2f).Leaves(1.8f)),
        _ => Pic(picture, 200, 0, 330).Floating().Moves(20, 330, .3f, .6f).Wobbles(9, 1.1f),
    };

    // The ground itself is the sheet: jam, sand, milk, mud, an egg, water and snow. Each has its colours, for what is still to be written and for what is.
    static (Node Ground, Color Pale, Color Ink) Sheet(string thing) => thing switch
    {
        "apple" => (Slab("lawn", "#7CC84E", Box(470, -10, 900, 800, 150, "#C98A4B"), Box(470, -4, 840, 740, 130, "#FFE3AC"), Box(470, -4, 760, 660, 190, "#E8405C", "#CF2D4B")), "#F58A9A", "#FFF3D0"),
        "ball" => (Slab("sand", "#F2D79B"), "#D9B26C", "#9C6630"),
        "cat" => (Slab("floor", "#D9A066", Box(430, -20, 900, 690, 330, "#FFFFFF", "#EDF3FB"), Box(40, -330, 260, 110, 55, "#FFFFFF", "#EDF3FB")), "#D3DFEF", "#B97A45"),
        "dog" => (Slab("mud", "#9A6A45"), "#BD8D64", "#4A2B18"),
        "egg" => (Slab("lawn", "#7CC84E", Oval(460, -10, 1010, 850, "#FFFFFF", "#EAF0F7"), Oval(470, -10, 790, 690, "#FFC23D", "#FFAA1F")), "#FFDD8A", "#DB4F1B"),
        "fish" => (Slab("water", "#4FB4E8"), "#A6DDF7", Color.White),
        _ => (Slab("snow", "#F4F9FF"), "#C9DCF3", "#4F86C9"),
    };

    /// <summary>
    /// The ground goes in first and the shapes follow in the order given, from the lowest up: the
    /// white of the egg, 1010 wide, comes before its yolk of 790.
    /// </summary>
    static Node Slab(string name, Color color, params Node[] lies) => AsOne([Flat(name, 0, -125, 2000, 850, color, 0), .. lies]);

    /// <summary>
    /// There are eight tasks: Owl shows how to write an a, and then the seven letters follow. The
    /// grounds and the colours go in the same order and number as part.data, so a new task needs an
    /// entry in all three.
    /// </summary>
    public Node V6()
    {
        static Node Page(string thing, Node ground) => AsOne(Group("far", 0, 330, 0, 0, Home(thing)), ground);
        var part = new C2_L03_V6 { obj_parent = new Node("papers").Fill() };
        var sheets = letters.Select(l => Sheet(l.Thing)).ToArray();
        var canvas = Canvas(Color.Orange, 16);
        // Each ! takes it for granted that the canvas has a WritePen, and this a penPointer with a
        // Picture; if one were missing, the line would throw. Owl's ShowsHow names the same stick.
        canvas.Get<WritePen>()!.penPointer!.Get<Picture>()!.Sprite = "stick";
        // Place and size are those of the group "shown" below, so that Owl's letter and the
        // child's own are written on the same spot. Change both together.
        part.writePen = Group("sheet", 470, -10, 820, 720, new Shape { Color = Color.Clear }, new Paper(), ToWrite("a"), canvas);
        part.data =
        [
            new()
            {
                letter = "a",
                _guide_txt = "Watch me write a small a.",
                _sound_1 = Spoken("Watch me write the small letter a."),
                _sound_2 = Spoken("Round, up and down! Then you can write, too."),
                guide_obj = Pic("🦀", -160, -330, 300, new Springy()).Bobs(0, 40, .3f),
                write_obj = Pic("🍎", 470, 700, 300).Floating().Moves(470, 330, 0, .4f).Wobbles(12, .5f),
            },
            .. letters.Select(l => new C2_L03_V6_Data
            {
                letter = l.Letter,
                _guide_txt = $"{l.Letter}, {l.Letter}, {l.Thing}.",
                _sound_1 = Spoken($"{l.Letter}, {l.Letter}, {l.Thing}. Now write the letter {l.Letter}."),
                _write_txt = $"Now write {l.Letter}.",
                start_time_1 = .8f,
                start_time_2 = 2.6f,
                guide_obj = Group("model", -450, -130, 500, 700, new Springy(), AsOne(Giant(l.Letter, 0, 100, 800), Plays(l.Thing, l.Picture)).Sized(1.35f)),
            }),
        ];
        // Sheet 1 is the ball's, and its sand has the colour of the beach on which Owl writes, so
        // its two tints fit here, too.
        var shown = new LetterGuide { Text = "a", Pace = 22, Tint = sheets[1].Pale, Ink = sheets[1].Ink };
        // The colours of sheet 0 stand twice, because the first two tasks are both an a; b is task
        // 2.
        return Scene(part,
            AsOne(
            [
                new TurnsWithTasks { pale = [sheets[0].Pale, .. sheets.Select(s => s.Pale)], ink = [sheets[0].Ink, .. sheets.Select(s => s.Ink)] },
                AsOne(Landscape(new(Place.Beach), 1.25f, 200, 330), Slab("sand", "#F2D79B"), Pic("⛱️", -560, 40, 700), Group("shown", 470, -10, 820, 720, new Node("letter") { With = { shown } }.Fill()),
                    Friend("owl", -600, Pose.Point, 1.4f, -420).FacingRight().With(new ShowsHow { sheet = shown, pen = "stick" })),
                .. letters.Zip(sheets, (l, sheet) => Later(Page(l.Thing, sheet.Ground))),
            ]),
            part.obj_parent,
            Later(new Node("looks") { With = { part.writePen, part.data.Select(d => d.guide_obj), part.data[0].write_obj } }.Fill()));
    }

    // On a ship, where letters are flags.
    public Node V7()
    {
        const string line = "Every big letter has a small one. Find them!";
        var part = new C2_L03_V7 { intro_txt = line, intro_audio = Spoken(line) };
        // Four pairs, each a small letter with its big one, such as "a" and "A". Memory is given
        // the part, so it has to run before the loop over part.cardImageItems below.
        var game = Large(Memory([.. "abeg".Select(letter => new Word($"{letter}", null!, $"{char.ToUpperInvariant(letter)}", ""))], part: part), 160);
        // There is room under each letter for whoever comes to it.
        foreach (var label in game.AllBelow<Label>())
            if (label.Node is { Name: "text", Parent.Name: "face" }) label.Node.Position += new Vector2(0, 66);
        // The picture stands at -68, under the text that has just been raised by 66. It has no
        // sprite yet.
        foreach (var card in part.cardImageItems) card.Add(Later("thing", Pic(null, 0, -68, 165, new PopUp()).Wobbles(10, .4f)));
        // The cards go to the right to leave the left side to the fox, who stands at -680.
        game["cards"].Position = new(230, 75);
        game.Add(Friend("fox", -680, Pose.Think, 1.25f, -430).FacingRight());
        return game;
    }
}
