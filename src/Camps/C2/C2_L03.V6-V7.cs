/*
 * Sets up two games with letters: V6, where a to g are written on grounds such as sand, mud or
 * snow, and V7, a memory game that pairs small letters with big ones. V6 draws on one table of
 * letters, from which Home, Plays and Sheet fetch the landscape, the performance and the ground
 * with its two colours. An extra task in front, in which the owl shows how to write, shifts its
 * lists by one against that table. V7 takes a finished memory game and changes its grid, labels
 * and cards to make room for visitors.
 */
namespace Kestova.Camps;

// Letters are written, and found in pairs.
public sealed partial class C2_L03
{
    /// <summary>
    /// The order here is the order of the tasks in V6. A new row also needs its own arm in Home,
    /// Plays and Sheet, or it gets the goat's. ThingOf takes the first match and throws for a
    /// letter that isn't listed, h for example.
    /// </summary>
    static readonly (string Letter, string Thing, Sprite Picture)[] letters =
        [("a", "apple", "🍎"), ("b", "ball", "⚽"), ("c", "cat", "🐈"), ("d", "dog", "🐕"), ("e", "egg", "🥚"), ("f", "fish", "🐟"), ("g", "goat", "🐐")];

    /// <summary>What begins with this letter, be it big or small.</summary>
    internal static Sprite ThingOf(string letter) => letters.First(l => l.Letter == letter.ToLowerInvariant()).Picture;

    /// <summary>
    /// The last arm is the goat's, and takes any other word as well.
    /// </summary>
    static Node Home(string thing) => thing switch
    {
        "apple" => Landscape(Place.Garden, 1.3f, -200, 60),
        "ball" => Landscape(Place.Playground, 1.2f, 0, 80),
        "cat" => Landscape(new(Place.LivingRoom, Mood.Evening) { Without = Furnishing.Sofa }, 1.4f, -300, 80),
        "dog" => Landscape(new(Place.Park, Mood.Rain), 1.3f, 200, 60),
        "egg" => Landscape(new(Place.Farm, Mood.Evening), 1.4f, -200, 80),
        "fish" => Landscape(Place.River, 1.3f, 0, 100),
        _ => Landscape(new(Place.Mountains, Mood.Snow), 1.3f, 100, 60),
    };

    // Each of them does something with its letter.
    static Node Plays(string thing, Sprite picture) => thing switch
    {
        "apple" => Pic(picture, 0, 420, 220).Moves(0, 270, .1f, .3f).Wobbles(14, .5f),
        "ball" => Pic(picture, 250, 0, 230).Bobs(0, 260, .2f).Bobs(0, 180, .9f).Bobs(0, 90, 1.6f),
        "cat" => Pic(picture, 120, -300, 300).Moves(20, 290, .3f, .7f).Wobbles(8, 1.2f),
        "dog" => Pic(picture, -330, 0, 240).Moves(-130, 318, .3f, .6f).Wobbles(8, 1.1f),
        "egg" => AsOne(Pic(picture, 0, 300, 230).Wobbles(14, .2f).Leaves(1), Pic("🐣", 0, 310, 290).Comes(1).Sounds("fx:pop", 1)),
        "fish" => AsOne(Pic("💦", 250, 130, 190).Comes(1.2f).Leaves(1.8f), Pic(picture, -200, -30, 260).Moves(60, 330, .2f, .5f).Moves(240, 0, .7f, .5f).Turns(360, .2f, 1)),
        _ => Pic(picture, 200, 0, 330).Moves(20, 330, .3f, .6f).Wobbles(9, 1.1f),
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
    /// The ground is 850 high around -125, so its upper edge lies at 300 and the landscape shows
    /// above it. What lies on it comes after it in the list, in the order given.
    /// </summary>
    static Node Slab(string name, Color color, params Node[] lies) => AsOne([Flat(name, 0, -125, 2000, 850, color, 0), .. lies]);

    /// <summary>
    /// There are eight tasks for seven letters: task 0 is the owl's, and task i after it belongs to
    /// letters[i - 1]. Colours and backdrops below are lined up in the same way, so a task added in
    /// one list has to be added in all of them.
    /// </summary>
    public Node V6()
    {
        static Node Page(string thing, Node ground) => AsOne(Group("far", 0, 330, 0, 0, Home(thing)), ground);
        var part = new C2_L03_V6 { obj_parent = new Node("papers").Fill() };
        // Made into an array at once, because Sheet builds new nodes at each call and the result
        // is gone through several times below, for the colours and for the pages.
        var sheets = letters.Select(l => Sheet(l.Thing)).ToArray();
        var canvas = Canvas(Color.Orange, 16);
        // The pen on the canvas looks like the one that the owl is given in ShowsHow, so both
        // names have to change together.
        canvas.Get<WritePen>()!.penPointer!.Get<Picture>()!.Sprite = "stick";
        // Place and size are the same as those of the "shown" group, so the child writes exactly
        // where the owl has written.
        part.writePen = Group("sheet", 470, -10, 820, 720, new Shape { Color = Color.Clear }, new Paper(), ToWrite("a"), canvas);
        part.data =
        [
            new()
            {
                // This is the only task with a write_obj, and "looks" takes in that of data[0]
                // alone. Another task that gets one has to be added there.
                letter = "a",
                _guide_txt = "Watch me write a small a.",
                _sound_1 = Spoken("<by=owl>Watch me write the small letter a."),
                _sound_2 = Spoken("Round, up and down! It's easy!"),
                guide_obj = Pic("🦀", -160, -330, 300, new Springy()).Bobs(0, 40, .3f),
                write_obj = Pic("🍎", 470, 700, 300).Moves(470, 330, 0, .4f).Wobbles(12, .5f),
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
        // sheets[1] is the ball's sand, and the owl writes on a slab of the same colour, so pale
        // and ink stand out as they do there. sheets[0] would bring the colours meant for jam.
        var shown = new LetterGuide { Text = "a", Pace = 22, Tint = sheets[1].Pale, Ink = sheets[1].Ink };
        return Scene(part,
            AsOne(
            [
                new TurnsWithTasks { pale = [sheets[0].Pale, .. sheets.Select(s => s.Pale)], ink = [sheets[0].Ink, .. sheets.Select(s => s.Ink)] },
                AsOne(Landscape(Place.Beach, 1.25f, 200, 330), Slab("sand", "#F2D79B"), Pic("⛱️", -560, 40, 700), Group("shown", 470, -10, 820, 720, new Node("letter") { With = { shown } }.Fill()),
                    Friend("owl", -600, Pose.Point, 1.4f, -420).FacingRight().With(new ShowsHow { sheet = shown, pen = "stick" })),
                .. letters.Zip(sheets, (l, sheet) => Later(Page(l.Thing, sheet.Ground))),
            ]),
            part.obj_parent,
            Later(new Node("looks") { With = { part.writePen, part.data.Select(d => d.guide_obj), part.data[0].write_obj } }.Fill()));
    }

    // On a ship, where letters are flags.
    public Node V7()
    {
        // Shown and spoken from one constant, so that text and voice can't drift apart.
        const string line = "Every big letter has a small one. Find them!";
        var part = new C2_L03_V7 { intro_txt = line, intro_audio = Spoken(line) };
        // Six letters make six pairs, the small letter on one side and its capital on the other.
        // The words have no picture, which leaves the cards free for "thing" below.
        var game = Large(Memory([.. "abdefg".Select(letter => new Word($"{letter}", null!, $"{char.ToUpperInvariant(letter)}", ""))], part: part), 150);
        // Twelve cards in four columns give three rows, 1200 wide and 708 high. Another number of
        // letters needs another grid.
        var grid = game["cards"].Get<Grid>()!;
        (grid.Columns, grid.Cell) = (4, new(300, 236));
        // There is room beside each letter for whoever comes to it.
        foreach (var label in game.AllBelow<Label>())
            if (label.Node is { Name: "text", Parent.Name: "face" }) label.Node.Position += new Vector2(-62, 0);
        // This has to come after Memory, which is handed the part whose cards are read here. The
        // picture starts without a sprite and stands at 64, opposite the label that was moved 62
        // to the left.
        foreach (var card in part.cardImageItems) card.Add(Later("thing", Pic(null, 64, 0, 142, new PopUp()).Wobbles(10, .4f)));
        // Moved to the right, so that the left side is free for the fox at -680.
        game["cards"].Position = new(245, 75);
        game.Add(Friend("fox", -680, Pose.Think, 1.25f, -430).FacingRight());
        return game;
    }
}
