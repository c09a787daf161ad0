/*
 * Draws the lesson's own sprites and builds its first four scenes, from the dig in the garden to
 * the skeleton that is put together again. The sprites are registered under their names when the
 * module loads, and after that the scenes ask for them by name alone, so both sides have to spell
 * a name alike. Each scene joins lines, voices and pages, gives them to a part and puts this on a
 * stage. The places and the hosts at the top follow the order of the scenes.
 */
using static Kestova.Lessons.Pages;

namespace Kestova.Camps;

/// <summary>Pip digs for worms and finds her great-great-grandmother.</summary>
public sealed partial class C9_L10 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Pip's great-great-grandmother", "🦕");

    /// <summary>
    /// Nine entries here and nine in Hosts, for V1 to V9 in that order: the sixth are Cave and owl,
    /// and V6 plays in the cave. A scene that changes its number has to take its entry along in
    /// both arrays.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Garden,
        Place.Forest,
        Place.Museum,
        Place.Museum,
        Place.Laboratory,
        Place.Cave,
        Place.Jungle,
        Place.Library,
        Place.Beach,
    ];

    public override string[] Hosts => ["pip", "owl", "owl", "mei", "fox", "owl", "owl", "mouse", "pip"];

    const string Dinosaur = "🦕", Volcano = "🌋";

    /// <summary>
    /// V6 and V9 write these words out again as the names of their answers, V9 all seven and V6 all
    /// but the dinosaur. Nothing compares the spellings, so a word that changes here has to change
    /// there as well.
    /// </summary>
    public override Word[] Words =>
    [
        new("dinosaur", Dinosaur),
        new("claws", Claws),
        new("volcano", Volcano),
        new("fossil", Fossil),
        new("sharp", Sharp),
        new("enormous", Enormous),
        new("millions of years", Ages),
    ];

    /// <summary>
    /// The first phrase is made from a plain string, the second from a pair, which adds dinosaur, a
    /// word that its sentence doesn't contain.
    /// </summary>
    public override Phrase[] Phrases => ["It had a long neck and a small head.", ("It was longer than a bus.", "dinosaur")];

    public override Phrase[] Tale => ["Pip finds a fossil.", "\"Birds come from dinosaurs,\" says Owl.", "Bear laughs, but Pip shows him her claws.", "Owl is right."];

    /// <summary>
    /// These are names of sprites and not lines to be read, even where they sound like it. Paint
    /// draws seven of the nine under them. Claws and Feathered get no drawing there, so a new value
    /// for one of those two loses its picture.
    /// </summary>
    const string Claws = "dinosaur-foot", Fossil = "Pip's stone", Print = "three toes", Fang = "a pointed tooth", Sharp = "sharp scissors",
        Enormous = "enormous footprint", Ages = "millions of years", Feathered = "small dinosaur", Mud = "feather in the mud";

    /// <summary>
    /// Paint makes a sprite for each of these, called bone, a space and the name. V4 spells the
    /// same five in places, asked and floor, so a new name has to go there, too.
    /// </summary>
    static readonly string[] bones = ["head", "neck", "ribs", "legs", "tail"];

    /// <summary>
    /// The runtime calls a module initializer once, before other code of the module runs, so the
    /// names are there when the first scene asks for them. For that the method has to stay static,
    /// without parameters and visible in the assembly. Each picture is passed as a lambda: some
    /// give back nodes, and the others draw on a canvas of 512.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Fang, () => [Cut("M -170 200 C -60 270 130 270 190 190 C 190 -20 70 -200 -90 -290 C -30 -120 -110 60 -170 200 Z", 16, "#FFFBF0", "#E0CDA4")]);
        // One foot serves two pictures, the print in the sand and the fossil in the stone. Only
        // the colour of the ground differs, and how the canvas has been moved and scaled before
        // the call.
        static void Foot(SKCanvas canvas, Color ground)
        {
            // The round ends reach half of the width, 46, beyond the points. So the middle toe
            // goes up to 150 - 46 = 104, and its claw on the next line begins at 74 + 17 = 91,
            // which leaves 13 of ground between them. A wider pen would close that gap.
            Pressed(canvas, "M 166 300 L 112 210 M 256 268 L 256 150 M 346 300 L 400 210 M 240 392 L 272 392", 92, ground, .3f);
            Pressed(canvas, "M 76 144 L 66 126 M 256 74 L 256 56 M 436 144 L 446 126", 34, ground, .3f);
        }
        Sprite.Paint(Print, 512, canvas => Foot(canvas, "#C9A064"));
        Sprite.Paint(Fossil, 512, canvas =>
        {
            ((Sprite)"🪨").Paint(canvas, new(0, 0, 512, 512));
            // Moving comes before scaling, so 92 and 128 count in pixels of the stone and don't
            // shrink. The middle of the foot, at 256, comes to 92 + 256 * .56 = 235 across and 128
            // + 143 = 271 down. Nothing puts the canvas back, so what is drawn after Foot would be
            // moved and shrunk as well.
            canvas.Translate(92, 128);
            canvas.Scale(.56f, .56f);
            Foot(canvas, "#6E748A");
        });
        Sprite.Paint(Mud, 512, canvas =>
        {
            Slab(canvas, "#B98A5E", "#7A5133");
            // The order makes the dent. The light feather lies 7 lower, the dark one at 0, and the
            // one in the colour of mud covers them at 5. What still shows is a dark strip of 5
            // along the upper edges and a light one of 2 along the lower edges.
            foreach (var (color, down) in new (Color, int)[] { ("#EBCB9C", 7), ("#5E3D24", 0), ("#8A6040", 5) })
            {
                // SrcIn takes the colour from here and the alpha from the feather, so a picture
                // with many colours becomes a flat shape in one.
                using var print = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(color, SKBlendMode.SrcIn) };
                // The filter works on the finished layer, at the moment when Restore lays it on
                // the slab. Each SaveLayer needs its Restore, or the next feather would be drawn
                // into this one's layer.
                canvas.SaveLayer(print);
                ((Sprite)"🪶").Paint(canvas, SKRect.Create(56, 46 + down, 400, 400));
                canvas.Restore();
            }
        });
        Sprite.Paint(Sharp, () => [Pic("🍅", 130, -130, 320), Pic("✂️", -90, 70, 430), Pic("✨", -230, 210, 150)]);
        Sprite.Paint(Enormous, () => [Footprint("#C79B62"), Pic("🚗", 0, -120, 210)]);
        Sprite.Paint(Ages, () => [Pill("hill", 90, -230, 480, 230, "#8BD46A"), Pic("🌳", 200, -130, 110), Pic("⏳", -90, 20, 560)]);
        // Each pass has a variable bone of its own, so each lambda keeps its own name, even if it
        // runs after the loop.
        foreach (var bone in bones) Sprite.Paint($"bone {bone}", () => [.. Bone(bone)]);
    }

    // A rough piece of something hard, as thick as a book.
    static void Slab(SKCanvas canvas, Color light, Color dark)
    {
        using var edge = SKPath.ParseSvgPathData("M 40 250 L 76 120 L 190 46 L 330 58 L 446 130 L 480 262 L 430 396 L 300 452 L 150 440 L 66 366 Z");
        // The path has only straight edges, and this effect rounds its corners. Both paints below
        // use it, so side and top keep the same outline and fit on one another.
        using var corners = SKPathEffect.CreateCorner(46);
        using var side = new SKPaint { IsAntialias = true, PathEffect = corners, Color = dark };
        using var top = new SKPaint { IsAntialias = true, PathEffect = corners, Shader = SKShader.CreateLinearGradient(new(120, 40), new(400, 460), [light, light.Mix(dark, .55f)], SKShaderTileMode.Clamp) };
        // The side is the same outline, drawn first and 34 lower. The top then covers all but its
        // lower rim, and this rim is the thickness of the slab. Restore takes the shift back
        // before the top and the grain are drawn.
        canvas.Save();
        canvas.Translate(0, 34);
        canvas.DrawPath(edge, side);
        canvas.Restore();
        canvas.DrawPath(edge, top);
        using var grain = new SKPaint { IsAntialias = true, Color = dark.Fade(.55f) };
        // Each speck is 2.4 radians further round than the last, about 137.5 degrees, and a little
        // further out, so they spread without forming rows. Across they lie from 90 to 90 + 39 *
        // 2.6 = 191 from the middle, up and down from 80 to 166. Their radii are 4, 7 or 10 by 3
        // to 6. No chance is in it, so the slab looks the same each time.
        for (var i = 0; i < 40; i++) canvas.DrawOval(256 + MathF.Cos(i * 2.4f) * (90 + i * 2.6f), 250 + MathF.Sin(i * 2.4f) * (80 + i * 2.2f), 4 + i % 3 * 3, 3 + i % 4, grain);
    }

    // Lines pressed into the ground: the light comes from above, so there is shadow under the upper edge.
    static void Pressed(SKCanvas canvas, string lines, float width, Color ground, float depth = .4f)
    {
        using var way = SKPath.ParseSvgPathData(lines);
        using var pen = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };
        // The stroke becomes an area with the pen's width and round ends, which can be filled,
        // clipped to and outlined. Simplify joins the parts that overlap, or the shadow would
        // follow edges inside the print as well.
        using var print = pen.GetFillPath(way).Simplify();
        using var rim = new SKPaint { IsAntialias = true, Color = (Color)"#FFFFFFA0", MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 3) };
        using var floor = new SKPaint { IsAntialias = true, Color = ground };
        // Half of this stroke falls outside the print, where the clip cuts it off. For a toe with
        // width 92 and depth .3 it is 27.6 wide, 13.8 on each side of the edge. Moved down by 9.2,
        // it reaches 23 into the print at an upper edge but only 4.6 at a lower one, and the blur
        // softens both.
        using var shadow = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width * depth, Color = ground.Darker(.45f), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, width * .1f) };
        canvas.Save();
        // The rim goes first and a little to the lower right, so the floor, drawn over it, leaves
        // only a light line along the lower edges.
        canvas.Translate(3, 8);
        canvas.DrawPath(print, rim);
        // This takes back exactly what was moved above. The floor has to lie where the clip will
        // be, or a gap would open at one side.
        canvas.Translate(-3, -8);
        canvas.DrawPath(print, floor);
        // The clip has to wait until the rim is drawn, as the rim lies outside the print. From
        // here on only the print takes colour, and Restore lifts the clip together with the shift.
        canvas.ClipPath(print, antialias: true);
        canvas.Translate(width * .06f, width * .1f);
        canvas.DrawPath(print, shadow);
        canvas.Restore();
    }

    /// <summary>
    /// This one is made of nodes and belongs to the sprite Enormous, while Foot draws the pressed
    /// prints. The outer toes mirror each other, at -135 and 135, turned by 30 and -30, so change
    /// them as a pair.
    /// </summary>
    static Node Footprint(Color colour) => Group("", 0, 0, 600, 600,
        Pill("heel", 0, -170, 230, 210, colour),
        Pill("toe", -135, 50, 112, 370, colour).Turned(30),
        Pill("toe", 0, 90, 122, 420, colour),
        Pill("toe", 135, 50, 112, 370, colour).Turned(-30));

    // Somebody whose body is above the picture.
    static Node Legs(float x, float size = 3000) => Pic(Dinosaur, x, size * .43f - 390, size).Floating();

    // What the skeleton is made of, and what it wears as soon as it has that again.
    static Node[] Bone(string which)
    {
        // The corners get half of the shorter side, so the short ends are half circles: a foot of
        // 170 by 84 gets 42.
        static Node Round(float x, float y, float width, float height, float angle = 0) => Scenic.Box(x, y, width, height, Math.Min(width, height) / 2, "#FFF8E8", "#DCC59C").Turned(angle);
        static Node Leg(float x) => AsOne(Pic("🦴", x, 130, 330).Turned(45), Pic("🦴", x - 8, -100, 290).Turned(45), Round(x - 34, -245, 170, 84));
        // Each part is drawn around its own middle, because V4 places it at 0, 0 in a slot. The
        // ribs end at 190 - |i - 2| * 30, that is 130, 160, 190, 160 and 130, so the middle one is
        // the longest. The pieces of the tail shrink from 140 by 124 to 75 by 49. The tail is the
        // default arm, so a misspelled name draws a tail and raises no error.
        return which switch
        {
            "head" =>
            [
                Round(70, 50, 400, 340), Round(-110, -40, 370, 210),
                Scenic.Oval(60, 80, 140, 150, "#6B5040", "#3E2C22"), Scenic.Oval(40, 105, 40, 44, Color.White), Scenic.Oval(-235, 5, 36, 40, "#6B5040"),
                // It grins.
                Stroke("M -250 78 Q -120 150 60 84", 16, "#8A6B4E"), .. Enumerable.Range(0, 5).Select(i => Round(-205 + i * 55, -112 - (i is 0 or 4 ? -12 : 0), 38, 52)),
            ],
            "neck" => [.. Enumerable.Range(0, 5).Select(i => Round(-215 + i * 108, 215 - i * 108, 170, 130, -45))],
            "ribs" =>
            [
                .. Enumerable.Range(0, 5).Select(i => Stroke($"M {-200 + i * 100} -160 C {-270 + i * 100} -40 {-250 + i * 100} 130 {-170 + i * 92} {190 - Math.Abs(i - 2) * 30}", 46, "#FFF8E8", "#DCC59C")),
                .. Enumerable.Range(0, 5).Select(i => Round(-220 + i * 110, 180, 150, 130)),
            ],
            "legs" => [Leg(-190), Leg(190)],
            _ => [.. Enumerable.Range(0, 6).Select(i => Round(-230 + i * 92, 80 - i * 30, 140 - i * 13, 124 - i * 15, -14))],
        };
    }

    // Ferns as high as trees.
    static Node LongAgo(Backdrop place, params IEnumerable<IPiece?> with) => Page(place,
        [Pic("🌿", -800, -100, 560), Pic("🌿", 830, -80, 600), .. with]);

    /// <summary>
    /// Each of the seven sections has two lines and two pages, and at keeps its value of 2 in every
    /// call. A section with more lines may have to pass its own. Text and sound are made from the
    /// same string, so they are divided at the same places.
    /// </summary>
    public Node V1()
    {
        // One line of each section opens a page of its own.
        static C9_C10_V1_Struct Section(string who, string told, Node page, Node opens, int at = 2) => new()
        {
            _structAudio = InOneBreath(told, who),
            _structText = Lines(told),
            _structObj = page,
            _smallObj = opens,
            _show_small_Num = at,
        };
        var part = new C9_L10_V1
        {
            structs =
            [
                Section("pip", "I was looking for worms. | Tock! My beak hit something hard.",
                    View(Place.Garden, Mood.Day, 1.1f, Earth(180), Friend("pip", -60, Pose.Dig, 1.2f, -400), Pic("🪱", -560, -300, 200).Bobs(0, 60, .6f).Bobs(0, 60, 1.6f)),
                    View(Place.Garden, Mood.Day, 1.7f, Friend("pip", 0, Pose.Head, 1.45f, -520).Feels(Feeling.Surprised), Pic("🪨", 360, -330, 460), Pic("💫", 0, 340, 260).Turns(180, .2f, 2))),
                Section("pip surprised", "It was a strange stone. | Somebody left a footprint in it, with three toes!",
                    View(Place.Garden, 1.3f, 0, 60, Earth(260, 900), Pic(Fossil, 260, -120, 640), Friend("pip", -420, Pose.Kneel, 1.2f, -430)),
                    View(Place.Garden, Mood.Day, 2, Pic(Fossil, 200, 0, 960).Floating(), Friend("pip", -640, Pose.Point, 1.1f, -430).FacingRight())),
                Section("owl", "That's a fossil, Pip. | It's millions of years old!",
                    View(Place.Garden, 1.3f, 0, 60, Friend("owl", -420, Pose.Hold, 1.2f, -420, "🔍"), Pic(Fossil, 90, -230, 420), Friend("pip", 560, Pose.Listen, 1, -420)),
                    View(Place.Forest, Mood.Evening, 1.4f, 0, 40, Pic(Dinosaur, 330, 60, 900), Friend("owl", -560, Pose.Point, 1.15f, -430), Pic("⏳", -120, -230, 360).Turns(180, .8f, 1))),
                Section("bear laughs", "Look, it has feet like yours! | Was your grandmother a stone?",
                    View(Place.Garden, Mood.Day, 1.4f, Friend("bear", -560, Pose.Laugh, 1.1f, -430), Pic(Fossil, 60, -200, 480), Friend("pip", 600, Pose.Toes, 1.15f, -430).Feels(Feeling.Angry)),
                    View(Place.Garden, Mood.Day, 1.8f, Friend("bear", -600, Pose.Laugh, 1.15f, -450), Pic("🪨", 300, -60, 800).Floating(), Pic("👓", 300, 70, 380).Comes(.3f), Pic("🧣", 300, -260, 440).Floating().Comes(.7f))),
                Section("owl angry", "Don't laugh, Bear. | Birds come from dinosaurs!",
                    View(Place.Garden, Mood.Day, 1.5f, Friend("owl", -260, Pose.Refuse, 1.3f, -450), Friend("bear", 420, Pose.Mouth, 1.15f, -430)),
                    View(Place.Hills, Mood.Evening, 1.2f, 0, 20, Pic("🦖", -560, 20, 780), Pic(Feathered, 20, -180, 400).Comes(.6f), Pic("🐔", 400, -210, 320).Comes(1.1f), Friend("pip", 740, Pose.Stand, .8f).Comes(1.6f))),
                Section("pip surprised", "Me? A dinosaur? | Then look at my claws, Bear!",
                    View(Place.Garden, Mood.Day, 1.6f, Box(330, 30, 660, 860, 30, "#D99A2B", "#B97B1F"), Box(330, 30, 590, 790, 20, "#CDEBFA", "#A9D6EE"), Pic("🦖", 330, -20, 640), Friend("pip", -440, Pose.Shrug, 1.25f, -440)),
                    View(Place.Garden, Mood.Day, 1.7f, Friend("pip", -480, Pose.Toes, 1.4f, -450), Pic("🔍", 120, -30, 900).Floating(), Pic(Dyed(Claws, "#FFB03B"), 20, 70, 400), Friend("bear", 700, Pose.Mouth, 1, -430).Feels(Feeling.Surprised))),
                Section("pip shouts", "Roar! | Hmm. Peep.",
                    View(Place.Garden, Mood.Day, 2, Friend("pip", -260, Pose.Shout, 2, -760).Meant(), Pic("💥", 250, 300, 330), Friend("bear", 600, Pose.Run, 1.05f, -430).Feels(Feeling.Scared)),
                    View(Place.Garden, 1.2f, 0, 60, Pic(Fossil, -180, -90, 700), Friend("pip", -180, Pose.Shoulders, .75f, 190).Feels(Feeling.Shy).Floating(), Friend("bear", 480, Pose.Laugh, 1.2f, -430))),
            ],
            s_parent = Group("stage", 0, 0, World.Width, World.Height),
            stopedGameObject = View(Place.Garden, Mood.Day, 1.4f, Earth(260, 1000), Pic(Fossil, 280, -60, 700).Floating(), Friend("pip", -430, Pose.Dance, 1.2f, -430), Pic("✨", 640, 230, 260)),
        };
        // The view put in here repeats the first section's page without its worm, so the picture
        // doesn't jump when that section begins. Change both together. The 7 * 2 = 14 pages of the
        // sections go in through Models with stopedGameObject, so a new section gets into the
        // scene by itself.
        return On(Place.Garden, Scene(part,
            // She is at it before anybody speaks.
            View(Place.Garden, Mood.Day, 1.1f, Earth(180), Friend("pip", -60, Pose.Dig, 1.2f, -400)), part.s_parent, Models([part.stopedGameObject, .. part.structs.SelectMany(s => new[] { s._structObj, s._smallObj })])));
    }

    /// <summary>
    /// Where one thing takes the place of another, two times have to agree. Fox with his ice cream
    /// leaves at 4.2, and the crying Fox comes at 4.2; the egg leaves at 1.5, and the small
    /// dinosaur appears at 1.5. The volcano's four fires start .1 apart, and every second one stops
    /// 120 lower.
    /// </summary>
    public Node V2() => By(new C9_L10_V2
    {
        customContents =
        [
            new()
            {
                // This counts the lines of Story from 0: 0 is the one about ice cream and 7 the
                // one about those with feathers. A line put in before them shifts the number. The
                // texts are the parts of that line, and there is one delay fewer than there are
                // parts: 3 texts with 2 delays, 2 texts with 1. The sound is the whole sentence in
                // one piece.
                contentNumber = 0,
                contentTexts = ["There were no people, …", "… no cars …", "… and no ice cream."],
                delaySeconds = [1.4f, .8f],
                contentAudios = [Spoken("There were no people, no cars and no ice cream.")],
            },
            new()
            {
                contentNumber = 7,
                contentTexts = ["The enormous ones disappeared, …", "… but the small ones with feathers stayed."],
                delaySeconds = [2],
                contentAudios = [Spoken("The enormous ones disappeared, but the small ones with feathers stayed.")],
            },
        ],
    }, () => Story(
        ("There were no people, no cars and no ice cream.",
            // One after the other they are gone.
            LongAgo(new(Place.Forest, Mood.Evening), Friend("owl", -640, Pose.Point, 1.1f), Friend("mum", -200, Pose.Wave, 1).Leaves(2.2f), Pic("🚗", 240, -190, 420).Leaves(3.2f),
                Friend("fox", 620, Pose.Hold, 1.05f, holds: "🍦").Leaves(4.2f), Friend("fox", 620, Pose.Cry, 1.05f).Comes(4.2f))),
        ("The volcano was louder than a thunderstorm.",
            LongAgo(new(Place.Mountains, Mood.Night),
                Pic(Volcano, 240, -30, 1180).Turns(1, .6f, .1f).Wobbles(-1, .8f, .1f),
                AsOne(new[] { -420, -170, 200, 460 }.Select((x, i) => Pic("🔥", 240, 330, 170).Moves(240 + x, 400 - i % 2 * 120, .5f + i * .1f, .6f))),
                Friend("bear", -560, Pose.Ears, 1.05f).Feels(Feeling.Scared))),
        ("Some dinosaurs were enormous.",
            LongAgo(new(Place.Forest, Mood.Evening),
                Legs(0).Bobs(0, 60, .4f), Pic("☁️", -560, 430, 620), Pic("☁️", 600, 450, 700),
                Friend("mouse", 0, Pose.Head, .8f).Feels(Feeling.Scared))),
        ("And some were smaller than a hen!",
            LongAgo(new(Place.River),
                Friend("fox", 640, Pose.Stand, 1.1f).Feels(Feeling.Surprised),
                Pic("🐔", -330, -60, 640),
                Pic(Feathered, 480, -210, 340).Moves(200, -210, .3f, .8f),
                Pic("🍞", 350, -170, 190).Moves(70, -170, .3f, .8f))),
        ("Many of them ate leaves all day long.",
            LongAgo(new(Place.Jungle), Pic(Dinosaur, 330, 60, 930), Friend("rabbit", -420, Pose.Hold, 1.2f, holds: "🥗").Feels(Feeling.Surprised, 1.4f))),
        ("Others had sharp teeth, and they didn't like salad.",
            LongAgo(new(Place.Jungle, Mood.Evening), Pic("🦖", 360, 90, 890), Friend("rabbit", -640, Pose.Kneel, 1.05f).Feels(Feeling.Scared), Friend("owl", -420, Pose.Stand, 1.1f))),
        ("Dinosaurs laid eggs in round nests.",
            LongAgo(new(Place.Desert, Mood.Evening),
                Scenic.Oval(120, -290, 1080, 300, "#B9854F", "#8A5A3C"), Scenic.Oval(120, -255, 900, 200, "#6B4529"),
                Pic("🥚", -160, -170, 300),
                Pic("🥚", 120, -150, 300).Wobbles(10, .8f, .1f).Leaves(1.5f),
                Pic(Feathered, 120, -90, 400).Appears(1.5f),
                Pic("🥚", 400, -170, 300))),
        ("The enormous ones disappeared, but the small ones with feathers stayed.",
            LongAgo(new(Place.Beach, Mood.Evening),
                Pic("🌴", 420, 60, 860),
                Pic(Dinosaur, -380, 60, 800).Leaves(.9f),
                // Only clouds look like them now.
                Cloudy(Dinosaur, -420, 190, 760), Cloudy(Dinosaur, 130, 300, 420), AsOne(SideBySide(3, 330).Select((x, i) => InTheSand(-420 + x, 520).At(-420 + x, -290 + i % 2 * 60))).Comes(.9f),
                Pic(Feathered, -60, -230, 230).Moves(330, 250, 2.6f, 1.4f),
                Pic(Feathered, 120, -260, 210).Moves(540, 190, 2.8f, 1.4f))),
        ("Today they wake you up at five o'clock!",
            Page(
                new Backdrop(Place.Bedroom, Mood.Evening),
                Bed(330, -420, 1, Color.Blue, Friend("bear", 0, Pose.Ears, 1.1f).Feels(Feeling.Surprised)),
                Friend("pip", -440, Pose.Sing, 1.2f),
                Clock(5, 0, -760, 250, 250)))));

    /// <summary>
    /// The shape drifts 40 to the right and 60 up from .9 on, and it also comes in at .9, which is
    /// when the dinosaur in V2 leaves. These times belong together, so a later farewell there needs
    /// a later cloud here.
    /// </summary>
    static Node Cloudy(string who, float x, float y, float size)
    {
        var cloud = Pic(Dyed(who, "#FFD9E6"), x, y, size);
        // The .6 is on the picture itself, while Comes is on the node that AsOne puts around it,
        // so the two don't meet on one node.
        cloud.Opacity = .6f;
        return AsOne(cloud.Moves(x + 40, y + 60, .9f, 4)).Comes(.9f);
    }

    // Each line goes near to what it tells.
    static C9_L10_V3_Data Exhibit(string who, string told, Node[] near, params IEnumerable<IPiece?> with)
    {
        // The hall is built from the loose pieces and goes last into the group, behind the near
        // pages in the list. There has to be one near page for each line of told, and nothing here
        // compares the two numbers.
        var hall = Page(Place.Museum, with);
        hall.Lowered = true;
        return Heard<C9_L10_V3_Data>(who, told, Group("exhibit", 0, 0, World.Width, World.Height, [.. near.Select(Later), hall]));
    }

    /// <summary>
    /// Each of the three exhibits has four lines and four near pages in the same order. The long
    /// strings are joined with +, and the | at the end of the first half divides lines like any
    /// other. Without it two lines would become one, and the pages after it would no longer fit.
    /// </summary>
    public Node V3() => OnStage(new C9_L10_V3(), Place.Museum,
        Exhibit("owl", "It had a long neck and a small head. | It was longer than a bus. Longer than two buses! | "
            + "Its legs looked like trees. | And its tail went round the corner.",
            [
                View(Place.Museum, 1.8f, 0, 40, Pic(Dinosaur, 420, -190, 2000), Friend("owl", -640, Pose.PointUp, 1.1f, -420)),
                // It stands behind both of them, and still looks out.
                View(Place.Street, 1.2f, 0, 20, Pic(Dinosaur, 60, 30, 1150).Floating(), Pic("🚌", -190, -250, 490), Pic("🚌", 300, -250, 490)),
                View(Place.Forest, 1.4f, 0, 60, Pic(Dinosaur, -20, 560, 2100).Floating(), Pic("🌳", -720, 20, 900), Pic("🌳", 760, 20, 900), Friend("mouse", -330, Pose.Head, .8f, -400)),
                View(Place.Museum, Mood.Day, 1.5f, Pic(Dinosaur, -330, 260, 1900), Scenic.Box(790, 0, 460, 1100, 0, "#E9E2D4", "#C9BFAE"), Friend("fox", 560, Pose.Eyes, 1.05f, -420).Feels(Feeling.Surprised)),
            ],
            Friend("owl", -720, Pose.Point, 1.05f), Pic(Dinosaur, 170, 90, 980)),
        Exhibit("owl", "T. rex had an enormous mouth. | Its teeth were longer than bananas. | "
            + "But its arms were short. | Two claws on each hand! It couldn't clap.",
            [
                View(Place.Museum, 2, 0, 40, Pic("🦖", 330, -420, 2100), Friend("owl", -720, Pose.Head, .9f, -420).Feels(Feeling.Scared)),
                View(Place.Museum, 1.7f, 0, 40, Pic(Fang, -20, -10, 900), Pic("🍌", 460, -170, 520), Friend("owl", -660, Pose.Point, 1.05f, -420).FacingRight()),
                View(Place.Museum, 1.8f, 0, 40, Pic("🦖", 330, 60, 980), Friend("mouse", -540, Pose.Laugh, 1.2f, -420)),
                View(Place.Museum, Mood.Day, 1.2f, Pic("🦖", 330, 90, 930).Wobbles(3, .3f).Wobbles(3, 1), Friend("fox", -620, Pose.Clap, 1, -410), Friend("mouse", -260, Pose.Clap, .9f, -410)),
            ],
            Friend("owl", -760, Pose.Point, 1), Pic("🦖", 230, 100, 920)),
        Exhibit("pip", "This one was smaller than a cat. | It had feathers on its arms. | "
            + "It had sharp little claws. | And it had my nose! Hello, great-great-grandmother!",
            [
                View(Place.LivingRoom, 1.3f, 0, 40, Pic("🐈", 380, -10, 900), Pic(Feathered, -170, -220, 420), Friend("pip", -660, Pose.Point, 1, -410).FacingRight()),
                View(Place.Museum, 1.8f, 0, 40, Pic(Feathered, 330, 200, 1500).Floating(), Friend("pip", -620, Pose.Shoulders, 1.1f, -420)),
                View(Place.Museum, 2, 0, 40, Pic(Feathered, 560, 170, 1900), Friend("bear", -660, Pose.Refuse, 1, -420).Feels(Feeling.Scared)),
                // Nose to nose.
                View(Place.Museum, Mood.Day, 1.6f, Pic(Feathered, 400, -20, 1000).Floating(), Friend("pip", -330, Pose.Kneel, 1.7f, -440).FacingRight().Feels(Feeling.Happy), Pic("💕", 20, 360, 260).Comes(.6f)),
            ],
            Panel("glass", 240, -30, 900, 800, "#BFE6F5"), Pic(Feathered, 240, -40, 624), Friend("pip", -500, Pose.Hug, 1.25f).FacingRight()));

    /// <summary>
    /// The order of the steps matters: the cards and the slots are made for part first, then the
    /// skeleton is made from the slots, and the ending refers to both. The five names tie
    /// everything together, from places and asked to the sprites, so they have to be spelled alike
    /// throughout.
    /// </summary>
    public Node V4()
    {
        const string told = "The long dinosaur fell down! | I only wanted to shake hands. | Can you put it together again?";
        (string Name, float X, float Y, float Size)[] places =
        [
            ("head", -200, 300, 380),
            ("neck", 20, 215, 320),
            ("ribs", 330, 40, 500),
            ("legs", 330, -200, 440),
            ("tail", 720, 130, 460),
        ];
        // This shows where a bone belongs. It has the same sprite, size and middle as the real
        // bone that comes later, so nothing shifts when the bone is put in.
        static Node Pale(Sprite bone, float size)
        {
            var place = Pic(bone, 0, 0, size);
            place.Opacity = .55f;
            return place;
        }
        // Each bone that is back gets something to wear.
        static Node Wears(string bone) => bone switch
        {
            "head" => Pic("🕶️", 10, 50, 250),
            "neck" => Pic("🧣", 20, -10, 290),
            "ribs" => Pic("🐦", 0, -60, 190),
            "legs" => AsOne(Pic("👟", -170, -175, 190), Pic("👟", 110, -175, 190)),
            _ => Pic("🎀", 110, 50, 220),
        };
        (string Name, string Line)[] asked =
        [
            ("head", "Where does the small head go?"),
            ("neck", "The neck was longer than Dad's car."),
            ("ribs", "These ribs look like a boat."),
            ("legs", "It needs something to stand on."),
            ("tail", "And what did it wave with?"),
        ];
        var part = new C9_L10_V4
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            contentList = Lines(told),
            _clipList = InOneBreath(told, "bear worried"),
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Name},{a.Name}"))],
        };
        // They lie on the floor in no order.
        string[] floor = ["legs", "tail", "head", "ribs", "neck"];
        // Three cards lie there at once, and i % 3 gives them three spots. The fourth and fifth
        // use the first two again: the ribs come to -410, where the legs lay, and the neck to -70,
        // where the tail lay. A change of atOnce needs as many spots.
        var cards = CardsToDrag(part, [.. floor.Select(b => (b, (Sprite)$"bone {b}"))], 380, i => new(new[] { -410, -70, 725 }[i % 3], -215), atOnce: 3);
        // The list isn't set when part is made, so CardsToDrag has to run before this loop. Each
        // bone in it must have a parent, as the ! doesn't check that.
        foreach (var bone in part.dragItemList) bone.Parent!.AsThing();
        // The slot is .72 of the bone's size, but the pictures in it keep the full size: the head
        // is 380 wide in a slot of 274. The real bone waits in Later under the slot's own name,
        // and what it wears follows .5 after it.
        PlacesFor(part, [.. places.Select(p => Group(p.Name, p.X, p.Y, p.Size * .72f, p.Size * .72f,
            new Shape { Color = Color.Clear },
            Pale($"bone {p.Name}", p.Size),
            Later(p.Name, AsOne(Pic($"bone {p.Name}", 0, 0, p.Size, new PopUp()), Wears(p.Name).Comes(.5f)))))]);
        // It shakes hands with Bear at last, and loses its head.
        var whole = Group("whole", 330, 110, 0, 0,
            places.Where(p => p.Name != "head").Select(p => AsOne(Pic($"bone {p.Name}", 0, 0, p.Size), Wears(p.Name)).At(p.X - 330, p.Y - 110))).Turns(5, .3f, .3f).Turns(0, .8f, .3f);
        // The head is taken by its index, so it has to stay first in places. It was left out of
        // whole, because it falls off on its own, and it starts at -200, 300, just where its slot
        // is. The other bones are shifted by -330 and -110, as whole itself stands at 330, 110:
        // the ribs go to 0, -70 and are still seen at 330, 40.
        var (_, x, y, size) = places[0];
        // The slots are read from part, so PlacesFor has to have run. Bear is in the same node, so
        // that he goes with the skeleton when the ending takes its place, and there aren't two of
        // him.
        var skeleton = Group("skeleton", 0, 0, 0, 0, [Friend("bear", -790, Pose.Stand, 1.05f).Feels(Feeling.Shy), .. part.slotItemList]);
        // The times of the ending are one chain. The skeleton tips at .3 and comes back at .8, the
        // head begins to turn at .5 and to fly at .6, and it reaches Bear at .6 + .6 = 1.2, just
        // when his pose and his feeling change. A longer flight needs later times for Bear.
        return On(Place.Museum, Scene(part,
            View(Place.Museum, 2, 0, 275),
            skeleton,
            cards,
            Later("EndFrame",
                AsOne(new Instead { of = skeleton }, AsOne(new Instead { of = cards }), whole, Friend("bear", -740, Pose.PointUp, .9f).Does(Pose.Head, 1.2f).Feels(Feeling.Surprised, 1.2f),
                    AsOne(Pic("bone head", 0, 0, size), Wears("head")).At(x, y).Turns(-20, .5f, .6f).Moves(-730, 255, .6f, .6f)))));
    }
}
