/*
 * Builds one lesson: its data, the pictures it needs and three activities. Paint registers the
 * pictures by name before other code of the module runs, and Words, V1, V2 and V3 then refer to
 * them by name. V1 and V3 stage their night scenes with AtNight, which darkens the place and casts
 * light from a Campfire if it is handed one. V1 tells a story page by page. V2 gives each gap a
 * lambda that returns one scene before the answer and another after it. V3 asks with pictures made
 * by Photographed, then adds closing pages.
 */
namespace Kestova.Camps;

/// <summary>Something in the dark says "Who?", and all friends flee into one sleeping bag. It only wants a marshmallow.</summary>
public sealed partial class C7_L11 : Lesson
{
    public override (string Title, string Emoji) Cover => ("By the campfire", "🔥");

    public override Place[] Places =>
    [
        Place.CampSite,
        Place.Forest,
        Place.CampSite,
        Place.CampSite,
        Place.Bedroom,
        Place.CampSite,
        Place.Night,
        Place.Forest,
    ];

    public override string[] Hosts => ["panda", "pip", "owl", "jun", "mei", "fox", "mouse", "panda"];

    /// <summary>
    /// Pairs the text of a word with the name of its picture, and the two can differ: "sausage"
    /// shows the picture "sausage on a stick". V2 and V3 use the word text for answers and choices,
    /// so a word renamed here must be renamed there too.
    /// </summary>
    public override Word[] Words =>
    [
        new("campfire", Fire),
        new("sausage", Sausage),
        new("marshmallow", Marshmallow),
        new("shooting star", Star, Question: "What can you see for one second in the sky?"),
        new("noise", Noise),
        new("spark", Spark),
    ];

    public override Phrase[] Phrases => ["Don't run near the fire.", "Listen! What's that noise?"];

    /// <summary>
    /// The quotation mark opened in the first entry closes in the second, so these two belong
    /// together and must keep their order.
    /// </summary>
    public override Phrase[] Tale => ["\"Hoo!", "Hoo!\" says somebody in the dark.", "Fox jumps into Bear's sleeping bag, but it's only Owl: she wants a marshmallow."];

    /// <summary>
    /// Names under which pictures are stored and fetched, so both sides must agree to the letter.
    /// AtNight also recognises a fire by comparing a picture's name with Fire.
    /// </summary>
    const string Fire = "campfire", Sausage = "sausage on a stick", Marshmallow = "marshmallow";
    const string Star = "star with a tail", Noise = "something in the bush", Spark = "spark over a log", BurntSausage = "burnt sausage on a stick", Quilted = "one sleeping bag for all", Soft = "marshmallow without a stick";

    /// <summary>
    /// The runtime calls this by itself before other code of the module is used, so no lesson has
    /// to ask for its pictures. That requires a static method without parameters or result that
    /// isn't private.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // What comes later in a group lies over what comes earlier, so the stick goes first and
        // the sausage covers its upper end. Positions count from the middle, with y going up.
        Sprite.Paint(Sausage, 512, () => Group("", 0, 0, 560, 560,
            Stick(),
            Pic("sausage", 80, 80, 340)));
        Sprite.Paint(BurntSausage, 512, () => Group("", 0, 0, 560, 560, Stick(), InTheDark("sausage", 80, 80, 340), Pic("smoke", 170, 230, 150)));
        // The tail gets brighter towards the star.
        Sprite.Paint(Star, 512, () => Group("", 0, 0, 560, 560,
            Cut("M -270 -250 Q 40 -110 220 30 L 20 190 Q -110 20 -270 -250 Z", 0, "#FF9A3C30", "#FFC23A"),
            Cut("M -200 -180 Q 30 -40 150 60 L 70 130 Q -60 10 -200 -180 Z", 0, "#FFE9A850", "#FFF1B0"),
            Pic("⭐", 120, -100, 330)));
        Sprite.Paint(Soft, 256, () => Group("", 0, 0, 210, 210, Box(0, -20, 194, 170, 46, "#FFF6EA", "#EDBE92"), Oval(0, 56, 190, 60, "#FFFFFF", "#FFF3E2")));
        Sprite.Paint(Noise, 512, () => Group("", 0, 0, 620, 620,
            Flat("night", 0, 0, 610, 610, "#2F3F6B", 80),
            InTheDark("bush", 0, -110, 400),
            Crack(0, 170, 1)));
        Sprite.Paint(Spark, 512, () => Group("", 0, 0, 560, 560, Flat("night", 0, 0, 550, 550, "#2F3F6B", 80), Sparks(0, 0, 440)));
        // Full of down, with a warm lining that is turned over.
        Sprite.Paint(Quilted, 1024, canvas =>
        {
            // This draws straight on the canvas, where y goes down from the top left corner,
            // unlike in the groups above. The body comes first, because patches and lining lie on
            // it.
            Drawn.Fill(canvas, "M 80 150 H 944 Q 1030 480 1010 780 Q 980 1000 780 1004 H 244 Q 44 1000 14 780 Q -6 480 80 150 Z", "#5C9BF5", "#2A5DBB");
            for (var i = 0; i < 10; i++)
            {
                // The top left corner of patch i, in two rows of five. Patch 7 is in column 2 of
                // row 1: x is 66 + 360 = 426 and y is 236 + 372 = 608. Patches are 172 wide, so 8
                // units of the body show between neighbours.
                var (x, y) = (66 + i % 5 * 180, 236 + i / 5 * 372);
                Drawn.Fill(canvas, FormattableString.Invariant($"M {x} {y + 90} Q {x} {y} {x + 86} {y} Q {x + 172} {y} {x + 172} {y + 90} V {y + 260} Q {x + 172} {y + 350} {x + 86} {y + 350} Q {x} {y + 350} {x} {y + 260} Z"), "#9CCBFF", "#4A86E4");
            }
            // The lining has to come last: its lower edge dips to 310, over the upper row of
            // patches, which begins at 236.
            Drawn.Fill(canvas, "M 60 110 Q 280 20 512 90 Q 744 20 964 110 Q 1020 210 950 300 Q 740 230 512 310 Q 284 230 74 300 Q 4 210 60 110 Z", "#FFF3D6", "#FFC06A");
        });
        // The doors reach from -227 to -7 and from 7 to 227. That covers nearly all of the 460
        // wide inside and leaves a slit of 14 between them.
        Sprite.Paint("shut-wardrobe", 640, () => Wardrobe(
            Flat("door", -117, 0, 220, 500, "#D99A66", 16),
            Flat("door", 117, 0, 220, 500, "#D99A66", 16),
            Pill("knob", -34, 0, 30, 30, "#FFE08A"),
            Pill("knob", 34, 0, 30, 30, "#FFE08A")));
        Sprite.Paint("empty-wardrobe", 640, () => Wardrobe(Coats()));
        Sprite.Paint("full-wardrobe", 640, () => Wardrobe([.. Coats(), Friend("grandpa", 0, Pose.Stand, .8f, -255).Feels(Feeling.Asleep)]));
        Sprite.Paint("talking-wardrobe", 640, () => Wardrobe([.. Coats(), Friend("grandpa", 0, Pose.Mouth, .8f, -255)]));
    }

    /// <summary>
    /// Adds the parts from back to front, so the contents lie over the dark inside. They have about
    /// 230 to each side and 255 up and down.
    /// </summary>
    static Node Wardrobe(params IEnumerable<Node> inside) => Group("", 0, 0, 640, 640,
    [
        Flat("foot", -190, -290, 60, 50, "#7A4E30", 14),
        Flat("foot", 190, -290, 60, 50, "#7A4E30", 14),
        Flat("wood", 0, 0, 520, 570, "#A9704A", 30),
        Flat("inside", 0, 0, 460, 510, "#6B4632", 16),
        .. inside,
    ]);

    static Node[] Coats() => [Flat("rail", 0, 215, 450, 16, "#C9D3E6", 8), Pic("🧥", -135, 60, 260), Pic("🧥", 135, 60, 260)];

    static Node Stick() => Flat("stick", -90, -110, 28, 420, "#A9704A", 14).Turned(-45);

    static Node InTheDark(Sprite thing, float x, float y, float size) =>
        Pic(thing, x, y, size).Lit("#56608F");

    /// <summary>What one hears, as letters that shake.</summary>
    static Node Crack(float x, float y, float size) => Text("Crack!", 130 * size, x, y, 560 * size, color: "#FFC93C", weight: 800);

    static Node AtNight(params IEnumerable<IPiece?> with) => AtNight(Place.CampSite, with);

    // Whoever is near a fire has its light on the face, and all else is dark.
    static Node AtNight(Place place, params IEnumerable<IPiece?> with)
    {
        // The pieces are gone through more than once. The array makes a lazy sequence run only
        // once, so the fire that is found is the same node that is shown.
        var there = with.ToArray();
        // Takes the first piece whose picture is named Fire, as Campfire makes it. A second fire
        // would be shown but give no glow.
        var fire = there.OfType<Node>().FirstOrDefault(piece => piece.Get<Picture>()?.Sprite?.Name == Fire);
        // Without a fire the pieces go in as they are. Both branches leave out the place's own
        // fire, so one burns only where a scene has put it.
        if (fire is null) return View(new(place, Mood.Night) { Without = Furnishing.Fire }, 1.25f, 0, 45, there);
        // The order makes the light: a dark sheet over the place, a wide glow on it, then the
        // pieces, then a smaller and fainter glow over them. Both glows take their x from the
        // fire, so Campfire(230, 520) puts them at 230, but their height stays at -130 whatever
        // the size of the fire.
        return View(new(place, Mood.Night) { Without = Furnishing.Fire }, 1.25f, 0, 45,
            [Flat("dark", 0, 0, 2000, 1120, "#120A3060", 0), Pic("soft light", fire.Position.X, -130, 2100).Lit("#FF9A3C"), .. there.Select(Lit), Pic("soft light", fire.Position.X, -130, 1500).Lit("#FFA24A40")]);

        // Only nodes with an Actor are lit. Other pieces and nulls pass through unchanged and keep
        // their place in the order.
        static IPiece? Lit(IPiece? piece) => piece is Node who && who.Get<Actor>() is not null ? who.Shining() : piece;
    }

    /// <summary>
    /// A picture is placed by its middle. Raising it by .42 of its size, not by half, sinks its
    /// foot into the ground: at 700 the middle is 294 up and the lowest 56 are below Ground.
    /// </summary>
    static Node Campfire(float x = 0, float size = 430) => Pic(Fire, x, Ground + size * .42f, size);

    /// <summary>What hangs over a fire hangs on it.</summary>
    static Node Spit(float x) => AsOne(Flat("stick", x - 300, -80, 30, 430, "#A9704A", 14), Flat("stick", x + 300, -80, 30, 430, "#A9704A", 14), Flat("stick", x, 95, 720, 22, "#A9704A", 10));

    static Node Log(float x, float width = 420) => Group("log", x, Ground + 50, width, 120,
        Flat("bark", 0, 0, width, 120, "#A9704A", 56),
        Pill("rings", width / 2 - 50, 0, 84, 116, "#E0B58C"));

    // One large bag, and all who look out of its opening.
    static Node Bag(float x, float y, float size, params IReadOnlyList<string> friends) => AsOne(
    [
        .. friends.Zip(SideBySide(friends.Count, 240 * size), (who, at) => Friend(who, x + at, Pose.Head, size, y + (who == "mouse" ? 30 : -40) * size).Feels(Feeling.Scared).Floating().Meant()),
        SleepingBag(x, y, Math.Max(2, friends.Count) * 240 * size + 90, 400 * size),
    ]);

    /// <summary>
    /// Stretches the square picture, so one painting serves for two friends or four. It becomes
    /// larger than asked and moves up a little: 700 by 500 at y -210 turns into 756 by 625 at y
    /// -180. Add the friends before the bag, as Bag does, or it won't hide their bodies.
    /// </summary>
    static Node SleepingBag(float x, float y, float wide, float high) => Stretched(Quilted, x, y + high * .06f, wide * 1.08f, high * 1.25f);

    /// <summary>
    /// Layers each eye from back to front: glow, yellow disc, pupil, and a white glint up and to
    /// the left. SelectMany puts both eyes in one flat array, so a scene can spread it or join it
    /// with AsOne.
    /// </summary>
    static Node[] Eyes(float x, float y, float size = 1) => [.. SideBySide(2, 130 * size).SelectMany(at => new[]
    {
        Pic("soft light", x + at, y, 260 * size), Oval(x + at, y, 110 * size, 110 * size, "#FFE27A", "#FFB82E"), Oval(x + at, y, 52 * size, 70 * size, "#1A1030"), Oval(x + at - 12 * size, y + 18 * size, 18 * size, 18 * size, "#FFFFFF"),
    })];

    /// <summary>
    /// A page is a set of spoken lines with a picture, in the order told. On the marshmallow page i
    /// % 10 is the column and i / 10 the row: the last, i = 98, lands at x 720 and y 370, which
    /// leaves one place in the top row empty. When the friends run, each move starts as the one
    /// before ends: .1 + .4 = .5, then .9, then 1.3.
    /// </summary>
    public Node V1() => Story(
        ([("panda", "What a lovely campfire!"), ("pip", "Look, the sparks are dancing!")],
            AtNight(Log(-600), Friend("panda", -600, Pose.Sit, 1.45f, -460), Campfire(0, 700), Sparks(0, 330, 460), Friend("pip", 600, Pose.PointUp, 1.5f, -440))),
        ([("fox", "Hot sausage! Hot sausage!"), ("panda", "Don't run near the fire!")],
            AtNight(Campfire(230, 520), Friend("panda", 680, Pose.Refuse, 1.25f, -420).Feels(Feeling.Worried), Friend("fox", -760, Pose.Run, 1.6f, -480, Sausage).FacingRight().Walks(-330, .2f))),
        ([("fox", "Sorry. My sausage is ready, I think.")],
            AtNight(Campfire(-620, 420), Friend("fox", 60, Pose.Hold, 1.9f, -680, BurntSausage).Feels(Feeling.Shy), Pic("smoke", 480, 230, 400))),
        ([("pip", "A shooting star! Make a wish!")],
            AtNight(Place.Mountains, Pic(Star, -330, 470, 640).Moves(150, 290, .1f, 1.6f), Friend("pip", -480, Pose.PointUp, 1.7f, -560).FacingRight(), Friend("mouse", 720, Pose.Beg, 1.2f, -430))),
        ([("fox", "I want a hundred marshmallows. Ninety-nine is all right, too.")],
            View(Place.Night, 1.3f, 0, 40,
                // The hundredth is in his mouth.
                AsOne(Enumerable.Range(0, 99).Select(i => Pic(Soft, -40 + i % 10 * 95, -350 + i / 10 * 80, 108))),
                Friend("fox", -520, Pose.Clap, 1.5f, -400).Feels(Feeling.Yummy))),
        ([("owl", "Who! Who!"), ("mouse", "Listen! What's that noise?")],
            AtNight(Place.Forest,
                InTheDark("bush", 460, -70, 900).Turns(4, .2f, .15f).Turns(-4, .5f, .15f).Turns(4, .8f, .15f).Turns(0, 1.1f, .15f), AsOne(Eyes(460, -10, 1.1f)),
                Friend("mouse", -430, Pose.Listen, 1.9f, -520).FacingRight().Feels(Feeling.Scared))),
        ([("bear", "I'm not scared. Are you, Fox? … Fox?")],
            AtNight(
                Friend("bear", -480, Pose.Stand, 1.5f, -460).Feels(Feeling.Proud).Feels(Feeling.Surprised, 2.4f),
                Friend("fox", 430, Pose.Stand, 1.35f, -390).Feels(Feeling.Scared).Trembles(.2f).Meant(), SleepingBag(430, -210, 700, 500))),
        ([("panda", "Is there room for me?"), ("mouse", "And for me?")],
            AtNight(Bag(400, -250, 1.15f, "bear", "fox"), Friend("panda", -640, Pose.Beg, 1.35f, -440).FacingRight().Feels(Feeling.Scared), Friend("mouse", -230, Pose.Beg, 1.05f, -420).FacingRight().Feels(Feeling.Scared).Does(Pose.Jump, 2))),
        ([("owl", "Whooo?"), ("bear", "It's asking who we are!")],
            AtNight(Place.Forest, [Flat("dark", 0, 0, 2000, 1120, "#0E1430AA", 0), .. Eyes(690, 260, 1.7f), Bag(-270, -240, 1.05f, "bear", "fox", "panda", "mouse")])),
        ([("bear", "Run! Left! Right!")],
            AtNight(Place.Hills, AsOne(
                [
                    .. new[] { "bear", "fox", "panda", "mouse" }.Zip(SideBySide(4, 350), (who, at) => Friend(who, at, Pose.Run, who == "mouse" ? 1.3f : 1.15f, -400).Feels(Feeling.Scared).Meant()),
                    SleepingBag(0, -130, 1420, 210),
                ]).At(330, 0).Moves(200, 60, .1f, .4f).Moves(60, 0, .5f, .4f).Moves(-80, 60, .9f, .4f).Moves(-180, 0, 1.3f, .4f))),
        ([("owl", "Who … who … who has a marshmallow for me?")],
            AtNight(Bag(-470, -230, .74f, "bear", "fox", "panda", "mouse"), Campfire(120, 330), Friend("owl", 560, Pose.Beg, 1.7f, -560))),
        ([("fox", "You can have mine, Owl. Careful, it's hot!")],
            AtNight(Friend("fox", -430, Pose.Hold, 1.6f, -480, Marshmallow).FacingRight(), Campfire(40, 360), Friend("owl", 500, Pose.Beg, 1.6f, -480).Feels(Feeling.Hungry))),
        ([("owl", "Whoo! Whoo!")],
            AtNight(Campfire(-640, 360), Friend("fox", -330, Pose.Laugh, 1.1f), Friend("owl", 260, Pose.Hold, 1.9f, -600, Marshmallow).Feels(Feeling.Spicy), Pic("💨", 700, 230, 330).Comes(.3f))));

    // Everything goes a little wrong this evening.
    public Node V2() => MissingWords.Ask(new NamedHere(), Place.CampSite,
        new("Brr! Here is the wood. Now let's make a …", "campfire", "noise, sausage", "Ah! Now even the mice are warm.", new(Place.Snow, Mood.Evening | Mood.Snow), done => done
            ? [Friend("panda", -600, Pose.Cheer, 1.2f), Campfire(-20, 620), Friend("mouse", 370, Pose.Dance, .8f)]
            : [Friend("panda", -600, Pose.Shoulders, 1.2f).Trembles(.3f), Pic("🪵", -120, -240, 330), Pic("🪵", 130, -240, 330), Pic("🪵", 0, -80, 330), Friend("mouse", 370, Pose.Shoulders, .8f).Trembles(.3f)]),
        new("It's long and brown. Turn it, Fox! It's a …", "sausage", "spark, campfire", "Stop! Who's running off with it?", new(Place.Forest, Mood.Night), done => done
            ? [Friend("fox", -560, Pose.Shout, 1.25f).FacingRight(), Friend("🐕", -60, Pose.Run, 1.5f, holds: "sausage").FacingRight().Walks(330, .1f)]
            : [Friend("fox", -600, Pose.Clap, 1.25f).Feels(Feeling.Hungry), Spit(60), Campfire(60, 380), Pic("smoke", 60, 290, 230)]),
        new("Brown outside, soft inside, and very sticky: a …", "marshmallow", "sausage, campfire", "Bear has a new nose!", new(Place.Beach, Mood.Evening), done => done
            ? [Friend("bear", -30, Pose.Shoulders, 1.3f).Feels(Feeling.Surprised), Pic(Marshmallow, -30, 175, 190), Friend("fox", -600, Pose.Laugh, .95f)]
            : [Friend("bear", -160, Pose.Clap, 1.7f, -640).Feels(Feeling.Hungry)]),
        new("Make a wish! Blink, and it's gone. It's a …", "shooting star", "spark, marshmallow", "Mouse has caught it!", new(Place.Mountains, Mood.Night), done => done
            ? [Friend("mouse", 0, Pose.Cheer, 1), Pic("⭐", 0, 250, 300).Wobbles(8, .1f), Friend("panda", -560, Pose.Clap, 1)]
            : [Friend("panda", -200, Pose.PointUp, 1.3f).FacingRight()]),
        new("Grrr! Grrr! Is it a monster? What a …", "noise", "campfire, shooting star", "It's only Bear's tummy.", new(Place.Forest, Mood.Night), done => done
            ? [Friend("bear", -30, Pose.Knees, 1.25f).Feels(Feeling.Hungry), Text("Grrr!", 130, 330, 130, 400, color: "#FFC93C", weight: 800).Wobbles(10, .1f).Wobbles(10, .7f), Friend("fox", -600, Pose.Laugh, .95f)]
            : [Friend("fox", -560, Pose.Ears, 1.25f).Feels(Feeling.Scared), InTheDark("bush", 130, -90, 620).Wobbles(5, .2f).Wobbles(5, .9f)]),
        new("Careful, Fox! Each little light from the fire is a …", "spark", "sausage, marshmallow", "Ouch! Fox's tail needs a bath.", new(Place.CampSite, Mood.Evening) { Without = Furnishing.Fire }, done => done
            ? [Friend("fox", 0, Pose.Cheer, 1, -200).Meant().Feels(Feeling.Surprised), Pic("🪣", 0, -190, 420), Pic("💦", 330, 60, 260).Comes(.1f), Friend("panda", -580, Pose.Laugh, .95f)]
            : [Campfire(-480, 480), Friend("fox", 160, Pose.Refuse, 1.1f).Feels(Feeling.Scared)]));

    // Seen from nearer than when it was told. Nobody asks for the last two.
    static Node Photographed(string what) => what switch
    {
        "campfire" => AtNight(Friend("panda", -270, Pose.Sit, 1.2f), Campfire(150, 520)),
        "spark" => AtNight(Campfire(-220, 360), Friend("fox", 190, Pose.Shoulders, 1.3f).Feels(Feeling.Surprised), Sparks(-80, 60, 430)),
        "noise" => AtNight(Place.Forest, Friend("mouse", -240, Pose.Listen, 1.3f).FacingRight(), AsOne(InTheDark("bush", 180, -120, 520)), Crack(60, 300, 1.2f)),
        "shooting star" => AtNight(Place.Beach, Friend("owl", -170, Pose.Head, 1.3f).Feels(Feeling.Surprised), Pic(Star, 180, 240, 410)),
        "sausage" => AtNight(Place.River, Friend("fox", 0, Pose.Carry, 1.6f, -420, Sausage)),
        _ => AtNight(Place.Mountains, Friend("owl", 0, Pose.Carry, 1.6f, -420, Marshmallow)),
    };

    public Node V3()
    {
        // Pairs each of the three words with its photo. The answer must be spelled like one of
        // them, and each must have a case in Photographed, because other text falls to the last
        // case and shows the marshmallow.
        static QuestionPage Asked(string line, string answer, string reply, Node next, params string[] three) =>
            TallPhotos.Ask(Place.Night, line, answer, reply, next, [.. three.Select(what => (what, Photographed(what)))]);
        // The questions come first, and After adds pages in the same form as V1 uses. The right
        // word stands second, third, second and first among its choices, so its position gives no
        // hint.
        return AskOnPages(Place.Night, "owl",
            Asked("It jumps out of the fire, and it burns holes.", "spark", "Splash! The spark is out, and Fox is wet.", AtNight(
                Friend("bear", -400, Pose.Hold, 1.25f, holds: "🪣").FacingRight(), Pic("💦", -20, 130, 380).Comes(.2f), Friend("fox", 370, Pose.Shoulders, 1.3f).Feels(Feeling.Surprised)),
                "sausage", "spark", "shooting star"),
            Asked("What can you see for one second in the sky?", "shooting star", "Oh! This one wants to sit with us.", AtNight(Place.Beach,
                Friend("owl", -400, Pose.Wave, 1.35f).FacingRight(), Pic("⭐", 700, 560, 560).Moves(330, -120, .2f, .7f).Wobbles(8, 1)),
                "campfire", "marshmallow", "shooting star"),
            Asked("It's warm, it's bright, and we sing round it.", "campfire", "Now the whole forest is singing with us!", AtNight(
                Friend("panda", -600, Pose.PlayTheGuitar, 1.15f), Campfire(-60, 480), Friend("🦌", 350, Pose.Cheer, 1.1f), Friend("pip", 690, Pose.Sing, .9f), Pic("🎶", -60, 330, 260).Comes(.3f)),
                "sausage", "campfire", "noise"),
            Asked("You can't see it, you can only hear it.", "noise", "Crunch! It's only a hedgehog with our biscuits.", AtNight(Place.Forest,
                Friend("🦔", 360, Pose.Hold, 1.5f, holds: "🍪"), Friend("mouse", -620, Pose.Laugh, 1.2f), Friend("bear", -230, Pose.Shrug, 1.15f).Feels(Feeling.Shy)),
                "noise", "marshmallow", "sausage"))
            .After(
                ([("owl", "Rule one: don't run near the fire. Sit down with us!")], AtNight(Log(-340, 640), Friend("panda", -480, Pose.Sit, 1.3f), Friend("pip", -150, Pose.Sit, 1.3f), Campfire(350, 560))),
                ([("owl", "Rule two: keep some water nearby. A little spark can burn a hole!")],
                    AtNight(Campfire(-430, 380), Friend("fox", 150, Pose.Shoulders, 1.35f).Feels(Feeling.Surprised), Sparks(-170, 60, 430), Oval(140, -120, 90, 80, "#2B1A12", "#5A3A24").Comes(.7f), Pic("💨", 290, 20, 170).Comes(.9f), Pic("🪣", 510, -220, 280))),
                ([("owl", "I can hear something. What's that noise in the bush?")],
                    AtNight(Place.Forest, Friend("mouse", -560, Pose.Listen, 1.3f).FacingRight(), Friend("bear", -170, Pose.Mouth, 1.25f).FacingRight().Feels(Feeling.Scared), AsOne(InTheDark("bush", 480, -120, 620)).Wobbles(4, .2f).Wobbles(4, 1), Crack(480, 300, 1.6f))),
                ([("owl", "A shooting star falls, but never on my head.")], AtNight(Place.Beach, Friend("owl", -330, Pose.Head, 1.4f).Feels(Feeling.Surprised), Pic(Star, 700, 400, 560).Moves(300, 90, .1f, .8f))));
    }
}
