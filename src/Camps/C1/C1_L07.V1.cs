/*
 * Builds the scene for C1_L07_V1, where every line has a still place behind and a short film of
 * pictures in front. V1 keeps line, place and film together in one row, so that index i means the
 * same page in all three. The places go under one parent, of which ToyFilms shows the child
 * numbered sectionNo, and the films go to the part as a list. PaintTheBox runs when the module
 * loads and gives names to the pictures that the pages later ask for. Film and Pages leave just
 * their first child showing, so the scene is right before the part begins.
 */
namespace Kestova.Camps;

// A rainy afternoon: one toy after the other comes out of the box and is off through the house, and in the evening all go back.
public sealed partial class C1_L07
{
    /// <summary>
    /// These names tie a painting to its use: PaintTheBox paints under them and the pieces below
    /// ask for them, so both sides must use the same constant.
    /// </summary>
    const string ChestFront = "front of the toy box", InsideOfTheBox = "inside of the toy box", FoxPuzzle = "puzzle of Fox", Tail = "tail of Fox";

    /// <summary>
    /// The runtime calls a module initializer once, before other code of the module is used, so the
    /// names are known by the time a scene is built. It has to stay static, without parameters and
    /// at least internal.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheBox()
    {
        Sprite.Paint(ChestFront, 1024, canvas =>
        {
            // The clip has to come before the drawing, as it only limits what is drawn after it.
            // Only what lies below 490 of 1024 is kept, in its old place, so the front fits
            // exactly over an open chest of the same size.
            canvas.ClipRect(new(0, 490, 1024, 1024));
            Drawn.Put(canvas, "open chest", 0, 0, 1024);
        });
        Sprite.Paint(InsideOfTheBox, 1536, canvas =>
        {
            // Move first, then scale: the middle of the world falls on pixel 768, and half of
            // World.Width to the right of it on 768 + 768 = 1536. The square squeezes the world's
            // proportions, and InTheChest stretches them back.
            canvas.Translate(768, 768);
            canvas.Scale(1536 / World.Width, 1536 / World.Height);
            // Two side walls with nothing between them, so the room is seen through the gap. On
            // the canvas y grows downwards, unlike in the scene, so -600 is the top here.
            Drawn.Fill(canvas, "M -1000 -600 H -700 L -790 250 H -1000 Z M 1000 -600 H 700 L 790 250 H 1000 Z", "#A46A3E", "#6B3F26");
            // The floor begins at 230 and the walls end at 250, so they overlap by 20 and leave no
            // slit.
            Drawn.Fill(canvas, "M -1000 230 H 1000 V 600 H -1000 Z", "#7E4A2C", "#3A1E14");
            // The rim comes last because it covers the edges where walls and floor meet.
            Drawn.Line(canvas, "M -700 -600 L -790 236 H 790 L 700 -600", "#F0B75A", 20);
        });
        Sprite.Paint(Tail, 512, canvas =>
        {
            Drawn.Fill(canvas, "M 20 400 Q 190 440 270 260 Q 330 110 470 60 Q 520 250 400 380 Q 260 520 20 470 Z", "#FF9A45", "#E06A22");
            // The white tip starts at the same point as the tail, (470, 60), and lies over it, so
            // it must be drawn second.
            Drawn.Fill(canvas, "M 470 60 Q 520 190 456 306 L 420 262 L 384 276 L 360 214 L 318 190 Q 370 100 470 60 Z", "#FFFFFF", "#F3E3DA");
        });
        // Its last piece is missing: his nose.
        Sprite.Paint(FoxPuzzle, 1024, canvas =>
        {
            Drawn.Fill(canvas, "M 40 40 H 984 V 984 H 40 Z", "#9FE0FF", "#7CCB6B");
            Drawn.Put(canvas, "🦊", 90, 80, 850);
            // The cuts at 354 and 670 divide the square from 40 to 984 into thirds. Each knob is a
            // pair of curves that ends on its line again: from (354, 170) by way of (414, 200) to
            // (354, 230), so the straight cut goes on from there.
            const string knobs = "M 354 40 V 170 q 60 -20 60 30 t -60 30 V 500 q -60 -20 -60 30 t 60 30 V 984 M 670 40 V 170 q -60 -20 -60 30 t 60 30 V 500 q 60 -20 60 30 t -60 30 V 984 "
                + "M 40 354 H 170 q -20 60 30 60 t 30 -60 H 800 q -20 -60 30 -60 t 30 60 H 984 M 40 670 H 170 q -20 -60 30 -60 t 30 60 H 800 q -20 60 30 60 t 30 -60 H 984";
            Drawn.Line(canvas, knobs, "#7A3F1C70", 9);
            // The middle of the hole, (512, 680), is 168 below the picture's middle. On the page
            // the picture is 900 large and stands at (-100, 50), which puts the hole near (-100,
            // -98). The puzzle's film ends at (-100, -100) with turn 0, so move them together.
            Drawn.Fill(canvas, "M 354 560 H 670 V 800 H 354 Z", "#6B3F26", "#8A5A3C");
        });
    }

    /// <summary>The toy box, and who stands in it.</summary>
    static Node Chest(float x, float y, float size, params IEnumerable<Node?> inside) => Group("box", x, y, size * .6f, size * .3f,
        new Shape { Color = "#3A2418", Touchable = false },
        Pic("open chest", 0, 0, size),
        AsOne(inside),
        FrontOfTheChest(0, 0, size));

    /// <summary>
    /// Give it the centre and size of the open chest; it goes after whatever stands inside, to hide
    /// the lower part of that.
    /// </summary>
    internal static Node FrontOfTheChest(float x, float y, float size) => Stretched(ChestFront, x, y, size, size);

    /// <summary>
    /// Its group is as large as Chest's, 456 by 228 for size 760, so the box keeps its place when a
    /// film changes from closed to open.
    /// </summary>
    static Node ClosedChest(float x, float y, float size, float angle = 0) => Group("box", x, y, size * .6f, size * .3f,
        new Shape { Color = "#8A5A3C", Touchable = false },
        Pic("chest", 0, 0, size)).Turned(angle);

    /// <summary>The same when one looks out of it.</summary>
    static Node InTheChest() => Group("box", 0, 0, World.Width, World.Height,
        new Shape { Color = Color.Clear, Touchable = false },
        Stretched(InsideOfTheBox, 0, 0, World.Width, World.Height));

    /// <summary>
    /// All pictures are made at once, with picture called for 0 up to pictures - 1. The group
    /// stands at the origin, so they use the scene's own coordinates.
    /// </summary>
    static Node Film(int pictures, Func<int, Node> picture)
    {
        var film = Group("film", 0, 0, 0, 0, Enumerable.Range(0, pictures).Select(picture));
        film.Children.ShowOnly(0);
        return film;
    }

    /// <summary>
    /// The formulas make each film end well: the box tilts by -4, 0, 4 and is open only in picture
    /// 9, and the teddy's turn falls from 70 to 0 in picture 7. The night film has thirteen steps:
    /// 0 to 6 put in one toy each and so need seven words, 7 to 9 lower the fox, and 10 to 12 show
    /// the closed lid.
    /// </summary>
    public Node V1()
    {
        var part = new C1_L07_V1();
        (string Line, Node Place, Node Film)[] pages =
        [
            ("It's raining. But look, a toy box!",
                View(Place.LivingRoom, Mood.Rain, 1.35f, 250, -40,
                    AsOne(SideBySide(6, 62).Select((x, i) => Pic("💧", x - 575, 405 - i * 5 % 6 * 22, 54).Floating().Moves(x - 575, 365 - i * 5 % 6 * 22, i % 3 * .4f, 3))),
                    Friend("fox", -520, Pose.SitOnTheGround, 1.45f, -470).Feels(Feeling.Bored).Looks(-6, 4).Feels(Feeling.Surprised, 1.6f).Looks(8, -2, 1.6f),
                    Pic("soft light", 370, 90, 1200).Comes(1.9f)),
                Film(10, i => AsOne(i < 9 ? ClosedChest(370, -110, 760, i % 3 * 4 - 4) : Chest(370, -110, 760, Pic("✨", 0, 190, 230))))),
            ("I see a teddy!",
                View(Place.LivingRoom, Mood.Rain, 1.5f, 0, -200,
                    Friend("fox", -330, Pose.Eyes, 2.1f, -960).Does(Pose.Wave, 1.4f).Feels(Feeling.Happy).Looks(7, 8)),
                Film(8, i => AsOne(InTheChest(), Pic(Teddy, 330, -210 + i * 14, 620).Turned(70 - i * 10)))),
            // On the sill, where it's dry.
            ("Look! A doll!",
                View(Place.Hills, Mood.Rain, 1.5f, 0, -60,
                [
                    Friend("🐌", -420, Pose.Stand, 1.3f, -270),
                    Pic("☂️", -420, 130, 400),
                    .. WindowFrame(),
                    Friend("fox", 740, Pose.Mouth, 1.7f, -800).Feels(Feeling.Surprised).Looks(-8, -2),
                ]),
                Film(9, i => Pic(Doll, 190, -30, 480 + i * 25).Turned(i < 8 ? i % 2 * 10 - 5 : 0))),
            ("And here is a robot!",
                View(Place.LivingRoom, Mood.Rain | Mood.Evening, 1.3f, -120, 20,
                    Chest(-560, -150, 640, Friend("fox", 0, Pose.Eyes, .95f, -210).Feels(Feeling.Surprised).Looks(8, -4)),
                    Pic("soft light", 330, 60, 1500)),
                Film(9, i => Friend("robot", 300 + i % 2 * 30, i == 8 ? Pose.Wave : Pose.Stand, .6f + i * .16f, -300 - i * 35).Turned(i < 8 ? i % 2 * 10 - 5 : 0))),
            ("I see a train!",
                View(Place.Bathroom, Mood.Rain, 1.35f, -120, 90,
                    Pic("rubber-duck", -700, -260, 260),
                    Friend("fox", 1200, Pose.Crawl, 1.5f, -390).Moves(620, -390, 0, 2.5f).Feels(Feeling.Laughs)),
                Film(13, i => AsOne(
                    Pic(Teddy, 560 - i * 75, 110 + i % 2 * 14, 260),
                    Pic(Train, 520 - i * 75, -140 + i % 2 * 8, 560),
                    Pic("☁️", 420 - i * 75, 260 + i % 3 * 40, 150 + i % 3 * 50)))),
            ("Look! A yo-yo!",
                View(Place.LivingRoom, Mood.Rain, 1.25f, 120, 60,
                    Friend("fox", -330, Pose.PointUp, 1.35f, -285).Feels(Feeling.Happy).Looks(7, 6),
                    Furniture("sofa", -200, -260, 1.9f),
                    Friend("🐈", 380, Pose.Jump, 1.25f, -430)),
                Film(13, i => YoYo(-110, 425, 230 - 330 * MathF.Abs(MathF.Sin(i * .39f))))),
            ("And here is a kite!",
                View(Place.Kitchen, Mood.Rain, 1.25f, 0, -130,
                    Friend("🐁", 640, Pose.Wave, 1, -420)),
                Film(10, i => AsOne(
                    Friend("fox", -280, Pose.Fly, 1.05f, -460 + i * 22).Turned(-14).Feels(Feeling.Surprised).Looks(6, -6).Floating(),
                    Cord("#E8475B", 8, new(205, -20 + i * 22), new(440, 40 + i * 22)),
                    Pic(Kite, 480, 60 + i * 22, 620).Turned(i % 2 * 8 - 4)))),
            // It becomes his nose.
            ("I see a puzzle!",
                Page(Place.Paper,
                [
                    Grounds.Stretched("boards", 0, 0, 1960, 1300, "#EDB583"),
                    .. new[] { (1560, "#FF9FB0"), (1400, "#FFF1D8"), (1240, "#FFC0CC") }.Select(ring => Oval(-100, 20, ring.Item1, ring.Item1 * .8f, ring.Item2)),
                    Pic(FoxPuzzle, -100, 50, 900),
                    Friend("🐁", 800, Pose.Wave, 1.5f, -260),
                ]),
                Film(9, i => Pic(Puzzle, 860 - i * 120, -260 + i * 20, 430 - i * 6).Turned(88 - i * 11))),
            ("It's late. Good night, toys!",
                View(Place.LivingRoom, Mood.Night, 1.3f, 180, -30,
                    Pic("🌕", -660, 230, 130),
                    Pic("soft light", 180, -60, 1400)),
                Film(13, GoesToo)),
        ];
        Tell(part, [.. pages.Select(p => ("fox", p.Line))]);
        (part.places, part.itemsList) = (Pages(pages.Select(p => p.Place)), [.. pages.Select(p => p.Film)]);
        // Pages has already hidden the other places; the films are separate children of the scene,
        // so they need the same here.
        foreach (var film in part.itemsList.Skip(1)) film.Hide();
        // The places come first and so lie behind the films.
        return Scene(part, [part.places, .. part.itemsList]);
    }

    /// <summary>
    /// The order of the pages must be that of the lines, since ToyFilms picks a child by its
    /// section number.
    /// </summary>
    static Node Pages(IEnumerable<Node> pages)
    {
        var all = new Node("pages") { With = { pages } }.Fill();
        all.Children.ShowOnly(0);
        return all;
    }

    /// <summary>
    /// Cord and toy share x and y, so the string always ends at the yo-yo, which covers its end.
    /// </summary>
    static Node YoYo(float x, float hand, float y) => AsOne(Cord("#E8475B", 9, new(x, hand), new(x, y)), Pic(TheYoYo, x, y, 330));

    /// <summary>
    /// Loose pieces, not one node, so that a page can spread them between what is outdoors, listed
    /// before, and who is indoors, listed after.
    /// </summary>
    static IEnumerable<Node> WindowFrame() =>
    [
        Plank(0, 500, 1960, 120, "#FFF3DC"),
        Box(0, 80, 44, 800, 10, "#FFF6E6", "#EBD3B0"),
        .. new[] { -1, 1 }.Select(side => Pic("scenery/curtain", side * 850, 60, 1240)),
        Plank(0, -400, 1960, 280, "#FFF3DC"),
    ];

    // After the last toy he jumps into the box himself, and the lid is closed over his tail.
    Node GoesToo(int step) => step switch
    {
        < 7 => Chest(180, -130, 780, Pic(Words[step].Picture, step * 30 - 90, 190, 270)),
        < 10 => Chest(180, -130, 780, Friend("fox", 0, Pose.Jump, 1.1f, 60 - step * 25)),
        _ => AsOne(Pic(Tail, 560, -90, 340).Turned(-20), ClosedChest(180, -130, 780), Friend("🐈", 150, Pose.Sleep, .9f, 150)),
    };
}
