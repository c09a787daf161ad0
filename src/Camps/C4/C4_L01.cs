/*
 * Holds one picture lesson: its title, places, hosts, words and phrases, a six-scene story, and
 * the drawings made for it. Paint is a module initializer, so the runtime calls it before any
 * other method of the module runs, and no lesson code has to. It hands Sprite.Paint a name and a
 * drawing routine for each picture; V1 then asks for "clean notebook" by that same string, so a
 * renamed picture must be renamed in both places. Ruler and Notebook hold the drawing that several
 * pictures share, and Dot serves the crumbs and the biscuit chips.
 */
namespace Kestova.Camps;

/// <summary>It is the first day of school, and Pip's things are all over the house.</summary>
public sealed partial class C4_L01 : Lesson
{
    public override (string Title, string Emoji) Cover => ("My school things", "🎒");

    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.Room,
        Place.SchoolYard,
        Place.Shop,
        Place.Hills,
        Place.Classroom,
        Place.Bedroom,
        Place.SchoolYard,
    ];

    /// <summary>
    /// Eight entries, as many as Places has; keep the two lengths equal when a scene is added or
    /// dropped.
    /// </summary>
    public override string[] Hosts => ["pip", "fox", "rabbit", "owl", "mouse", "owl", "fox", "pip"];

    /// <summary>
    /// These strings serve both as the pictures of Words and as props in V1, so changing one
    /// changes the word card and the story together.
    /// </summary>
    const string TheNotebook = "📓", PencilCase = "pencil case", Glue = "glue", Paintbrush = "🖌️", Sticker = "sticker";

    public override Word[] Words =>
    [
        new("notebook", TheNotebook),
        new("pencil case", PencilCase),
        new("glue", Glue),
        new("paintbrush", Paintbrush),
        new("sticker", Sticker),
    ];

    public override Phrase[] Phrases => ["This is my pencil case.", "Touch the glue and the ruler."];

    public override Phrase[] Tale => [("It is the first day of school, and Pip's schoolbag is empty.", "✏️"), ("Fox finds her things all over the house.", "✏️")];

    /// <summary>
    /// Each scene pairs its spoken lines with a picture, and the numbers inside a picture must
    /// agree with each other. In the bath scene the loose glue leaves at 3.9, the very moment Fox
    /// gets it, so there is never a second tube. In the sweeping scene the 18 red pieces run from x
    /// -700 to 150 and appear from .7 to 3.25, while Mouse sets off at .4 from -560 towards 290, so
    /// the paint grows behind the brush. Changing Mouse's path or pace means changing the pieces
    /// too.
    /// </summary>
    public Node V1() => Story(
        ([("pip", "My first day at school! But my schoolbag is empty!"), ("fox", "Don't worry, Pip! I can find your things.")],
            View(Place.Bedroom, 1.3f, 0, 40,
                // She turns it upside down, and only a feather falls out.
                Friend("pip", -520, Pose.Cheer, 1.25f, NearFeet).Does(Pose.Shrug, 2.4f).Feels(Feeling.Worried, 2.4f),
                Big("🎒", -60, -210, 440).Turns(180, 1.4f, .6f), Pic("🪶", 60, -60, 170).Comes(2.2f).Moves(240, -360, 2.4f, 1.6f),
                Friend("fox", 1150, Pose.Stand, 1.2f, NearFeet).Walks(560, 3))),
        ([("fox", "Your pencil case is in the fridge!"), ("pip", "My pencils like it cold.")],
            Page(Place.Kitchen,
                // One looks into it.
                Cut("M -500 -470 L -930 -540 L -930 640 L -500 520 Z", 30, "#FFFFFF", "#D5E3F2"), Cut("M -530 -430 L -890 -490 L -890 600 L -530 490 Z", 20, "#DCEFFA", "#B4D8EE"),
                Box(60, -50, 1150, 1060, 60, "#FFFFFF", "#D5E3F2"), Box(60, -60, 1050, 980, 30, "#E9F6FF", "#A9D3EC"),
                Box(60, -215, 1060, 30, 10, "#A9D0EA"), Box(60, 250, 1060, 30, 10, "#A9D0EA"),
                Pic("🥛", -290, -30, 330), Pic(PencilCase, 60, -20, 420).Trembles(.4f).Trembles(1.8f),
                Pic("🧀", 410, -70, 280), Pic("❄️", 180, 360, 170).Comes(.5f), Pic("❄️", -160, 380, 130).Comes(.8f),
                Friend("fox", -740, Pose.Point, 1.2f, NearFeet), Friend("pip", 790, Pose.Shoulders, 1.15f, NearFeet).Trembles(3))),
        ([("fox", "Here is the glue. It's in the bath!"), ("fox scared", "Help! My hands are sticky!")],
            View(new(Place.Bathroom) { Without = Furnishing.Bath }, 1.4f, 0, 40,
                // It swims in the foam.
                Pic(Glue, 170, 30, 330).Bobs(0, 30, .5f).Bobs(0, 30, 1.3f).Leaves(3.9f), Pic("🛁", 250, -140, 700),
                Friend("fox", -400, Pose.Point, 1.3f, NearFeet).FacingRight().Gets(Glue, 3.9f).Does(Pose.Hold, 3.9f).Feels(Feeling.Scared, 3.9f), Pic("rubber-duck", -330, 400, 210).Comes(4.4f), Pic("🪥", -190, -60, 220).Comes(4.8f))),
        ([("pip", "Panda! You are sleeping on my notebook!"), ("panda", "It's a good bed.")],
            Page(Place.LivingRoom,
                Stretched("clean notebook", 240, -190, 1260, 400).Floating(),
                Friend("panda", 120, Pose.Sleep, y: -205),
                Big("💤", 400, 250, 170).Leaves(3.5f),
                Friend("pip", -900).Walks(-480, .3f).Does(Pose.Point, 1.5f))),
        ([("mouse", "I'm sweeping the floor. This little broom is great!"), ("pip", "That's my paintbrush, Mouse, not a broom!")],
            Page(Place.Kitchen,
            [
                // The brush was still wet.
                .. Enumerable.Range(0, 18).Select(i => Flat("red line", -700 + i * 50, Ground + 8, 62, 22, Color.Red, 11).Appears(.7f + i * .15f)),
                Friend("mouse", -560, Pose.Sweep, 1.4f, holds: Paintbrush).Moves(290, Ground, .4f, 2.8f),
                Friend("pip", 700, Pose.Eyes).Feels(Feeling.Surprised).Does(Pose.Point, 3.2f),
            ])),
        ([("pip", "Notebook, glue, paintbrush! But where is my sticker?"), ("fox", "I can't see it. Can you see it?")],
            Page(Place.SchoolYard,
                Friend("pip", -700, Pose.Count, 1.15f, NearFeet),
                Big("clean notebook", -420, -290, 300), Pic("🌻", -485, -300, 90), Big(Glue, -170, -290, 240), Big(Paintbrush, 50, -290, 240),
                // He is the only one who can't see it.
                Friend("fox", 340, Pose.Think, 1.25f, NearFeet), Pic(Sticker, 525, -195, 210).Wobbles(12, .5f).Wobbles(12, 2),
                Friend("rabbit", 1150, Pose.Stand, 1.1f, NearFeet).Walks(770, 3.4f).Does(Pose.Laugh, 4.6f))));

    /// <summary>
    /// The things come last in the call because params demands it, yet they are placed between the
    /// sign and the friend. With no things, just those two remain.
    /// </summary>
    static Node Told(string word, Place place, Node friend, params Node[] thing) => View(place, 1.3f, 0, 40, [Sign(word, -100, 400, 100), .. thing, friend]);

    // Bear's pencil case, and what becomes of Rabbit's notebook.
    [ModuleInitializer]
    internal static void Paint()
    {
        // The second argument lifts the drawing. The ruler spans y 388 to 508, so 0 leaves it at
        // the bottom edge and 192 moves it to 196 to 316, centred on 256.
        Ruler("ruler with numbers", 0);
        Ruler("ruler that measures", 192);
        // Shared by the closed and the open case, so that both keep the same outline.
        const string body = "M 30 266 Q 40 216 120 212 Q 256 196 392 212 Q 472 216 482 266 Q 524 360 488 446 Q 470 496 400 498 H 112 Q 42 496 24 446 Q -12 360 30 266 Z";
        Sprite.Paint("fat pencil case", 512, canvas =>
        {
            Drawn.Fill(canvas, body, "#6CC4FF", "#2F7FD6");
            Drawn.Line(canvas, "M 48 278 Q 256 236 464 278", "#E8F4FF", 18);
            // Teeth 18 long, centred on the zip line by Zip. The invariant format matters because
            // Zip gives fractions, and a decimal comma from the user's culture would spoil the
            // path.
            for (var x = 66; x < 460; x += 26) Drawn.Line(canvas, FormattableString.Invariant($"M {x} {Zip(x) - 9} V {Zip(x) + 9}"), "#8FA9C7", 6);
            Drawn.Fill(canvas, "M 424 268 H 458 V 340 Q 441 358 424 340 Z", "#FFD23F", "#F2A93B");
            ((Sprite)"⭐").Paint(canvas, new(176, 312, 336, 472));
        });
        Sprite.Paint("open pencil case", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 36 280 Q 26 130 256 124 Q 486 130 476 280 Z", "#4A9BEA", "#2468B8");
            Drawn.Fill(canvas, body, "#6CC4FF", "#2F7FD6");
            // Comes after the body, which would otherwise cover the dark opening.
            Drawn.Fill(canvas, "M 40 280 Q 256 186 472 280 Q 256 366 40 280 Z", "#17365F", "#234B80");
            ((Sprite)"⭐").Paint(canvas, new(190, 350, 322, 482));
        });
        Sprite.Paint("ten biscuits", 512, canvas =>
        {
            // Rows of 4, 3, 2 and 1 make ten, at heights 430, 326, 222 and 118. The spacing of 122
            // is less than a biscuit's width of 144, so neighbours overlap.
            var heap = Enumerable.Range(0, 4).SelectMany(row => SideBySide(4 - row, 122).Select(x => new Vector2(256 + x, 430 - row * 104)));
            foreach (var (i, at) in heap.Index())
            {
                // Save and Restore keep the turns from adding up: biscuit 2 is turned by 94
                // degrees about its own centre, not by 47 more on top of that.
                canvas.Save();
                canvas.RotateDegrees(i * 47, at.X, at.Y);
                ((Sprite)"🍪").Paint(canvas, SKRect.Create(at.X - 72, at.Y - 72, 144, 144));
                canvas.Restore();
            }
        });
        Notebook("clean notebook", _ => { });
        // Starts from the clean notebook by name, so any change to that picture shows here as
        // well.
        Sprite.Paint("bitten notebook", 512, canvas => Drawn.Bitten(canvas, "clean notebook", (470, 150, 66), (400, 110, 50), (500, 250, 46)));
        Notebook("notebook with crumbs", canvas =>
        {
            // Scattered by remainders instead of chance, so every painting looks the same. The
            // remainder is taken before the addition, which keeps x within 70 to 441 and y within
            // 190 to 399. Crumb 5 lands at 70 + 43 = 113 and 190 + 25 = 215, with radius 5 + 1 * 3
            // = 8.
            for (var i = 0; i < 34; i++) Dot(canvas, 70 + i * 83 % 372, 190 + i * 131 % 210, 5 + i % 4 * 3, i % 3 == 0 ? "#8A5A33" : "#C98E4E");
        });
        // Each is drawn with a pencil.
        Notebook("notebook with biscuits", canvas =>
        {
            // Pushes each biscuit 14 away from the fold at x 256: one at 332 goes to 346, one at
            // 180 to 166, and one exactly on 256 stays, since Sign gives 0.
            foreach (var (x, y) in InRows(10, 5, 76, 108, 256, 290).Select(at => (at.X + Math.Sign(at.X - 256) * 14, at.Y)))
            {
                // Two arcs, because one arc that ends where it began draws nothing. The ends lie
                // slightly more than 62 apart, so the radii of 31 are stretched to fit and each
                // arc is a half circle.
                Drawn.Line(canvas,
                    FormattableString.Invariant($"M {x - 31} {y} A 31 31 0 1 1 {x + 31} {y + 3} A 31 31 0 1 1 {x - 31} {y}"),
                    "#56637F", 7);
                foreach (var (dx, dy) in new[] { (-12, -8), (10, -12), (-4, 12), (14, 8) }) Dot(canvas, x + dx, y + dy, 4, "#56637F");
            }
        });

        // Height of the zip line at x, the same curve as the path from 48 to 464 drawn above: 278
        // at both ends and 257 in the middle, at x 256. Change the two together.
        static float Zip(float x) => 278 - 21 * (1 - (x - 256) * (x - 256) / (208f * 208));
    }

    // Its numbers can be read from far.
    static void Ruler(string name, float up) => Sprite.Paint(name, 512, canvas =>
    {
        canvas.Translate(0, -up);
        Drawn.Fill(canvas, "M 4 404 Q 4 388 20 388 H 492 Q 508 388 508 404 V 492 Q 508 508 492 508 H 20 Q 4 508 4 492 Z", "#FFE08A", "#F2B84B");
        // 21 marks, 23 apart, from x 26 to 486, with the even ones longer.
        for (var i = 0; i <= 20; i++) Drawn.Line(canvas, $"M {26 + i * 23} 394 V {(i % 2 == 0 ? 428 : 412)}", "#5A4632", 5);
        using var font = new SKFont(SKTypeface.Default, 50) { Embolden = true };
        using var ink = new SKPaint { Color = new(0x5A, 0x46, 0x32), IsAntialias = true };
        // Steps of 46 are two marks, so each number stands under a long one: 3 is at 26 + 138 =
        // 164, where mark 6 is. The first and last marks carry no number.
        for (var i = 1; i < 10; i++) canvas.DrawText($"{i}", 26 + i * 46, 482, SKTextAlign.Center, font, ink);
    });

    /// <summary>
    /// A full circle as two half arcs, closed so it can be filled. Coordinates may be fractions,
    /// hence the invariant format.
    /// </summary>
    static void Dot(SKCanvas canvas, float x, float y, float radius, Color color) =>
        Drawn.Fill(canvas,
            FormattableString.Invariant($"M {x - radius} {y} A {radius} {radius} 0 0 1 {x + radius} {y} A {radius} {radius} 0 0 1 {x - radius} {y} Z"),
            color, color);

    // It lies open before us.
    static void Notebook(string name, Action<SKCanvas> on) => Sprite.Paint(name, 512, canvas =>
    {
        Drawn.Fill(canvas, "M 6 140 Q 6 120 26 120 H 486 Q 506 120 506 140 V 450 Q 506 470 486 470 H 26 Q 6 470 6 450 Z", "#7B57B5", "#4C3378");
        // The pages stop at 252 and start again at 260, so a strip of the cover shows between them
        // as the spine.
        foreach (var (from, to) in new[] { (26, 252), (260, 486) })
        {
            // All whole numbers, the middles being 139 and 373, so plain formatting brings no
            // decimal separator into the path.
            Drawn.Fill(canvas, $"M {from} 138 Q {(from + to) / 2} 118 {to} 138 V 446 Q {(from + to) / 2} 426 {from} 446 Z", "#FFFFFF", "#EDF2FA");
            // Six lines, at y 190 to 390; 430 is left out.
            for (var y = 190; y < 430; y += 40) Drawn.Line(canvas, $"M {from + 18} {y} H {to - 18}", "#CFE0F5", 4);
        }
        // Runs last, so that crumbs and pencil marks lie on top of the ruled pages.
        on(canvas);
    });
}
