/*
 * Holds the shared cast, painted pictures and most scenes of a lesson about Fox, who sits on a
 * stone that is the roof of five small animals. Paint runs when the module loads and registers
 * drawings under the constant names, which the scenes then use like any other sprite. Small
 * builders such as Fox, FoxInOneShoe, InTheShoe, Cook and Below keep the figures alike from scene
 * to scene. V1 tells the story, V2 joins two exercises into one part, V3 asks for missing words,
 * and V6 is a song.
 */
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>Fox wanted to be alone and sat down on a roof. Five small animals live under it, and when it rolls away, he is their roof himself.</summary>
public sealed partial class C8_L06 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What was under the stone?", "🪨");

    /// <summary>
    /// The eight entries line up with the eight in Hosts. The second pair, camp site and panda,
    /// returns in V2, and the eighth, night and fox, in V8. Insert or move an entry in both lists
    /// at once.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Forest,
        Place.CampSite,
        Place.Jungle,
        Place.Garden,
        Place.Forest,
        Place.Night,
        Place.Garden,
        Place.Night,
    ];

    public override string[] Hosts => ["fox", "panda", "owl", "jun", "fox", "fox", "mei", "fox"];

    const string Ladybird = "🐞", Scorpion = "🦂";

    /// <summary>
    /// One, Two and FlewAway are names that Paint registers, while Crawled is a ready sprite. V2
    /// and V3 show the same pictures for "crawled" and "flew away", so a change here should keep
    /// them recognisable there.
    /// </summary>
    public override Word[] Words =>
    [
        new("there was", One),
        new("there were", Two),
        new("crawled", Crawled),
        new("flew away", FlewAway),
        new("ladybird", Ladybird),
        new("scorpion", Scorpion),
    ];

    /// <summary>
    /// These sentences describe the pictures One and Two, which hold one beetle and two crickets.
    /// Change the animals in Paint and the sentences together.
    /// </summary>
    public override Phrase[] Phrases => ["There was a beetle under the stone.", "There were two crickets."];

    public override Phrase[] Tale => ["Fox wanted to be alone and sat down on a stone.", "\"Excuse me,\" said five small voices, \"this is our roof.\""];

    /// <summary>
    /// Except for Butterfly and Worm, these are names under which Paint registers a picture, so
    /// each must stay unique. Worm ends in the variation selector U+FE0F, which makes it a
    /// different string from the bare emoji.
    /// </summary>
    const string
        One = "one under the stone",
        Two = "two under the stone",
        FlewAway = "kite over the trees",
        Violinist = "cricket with a violin",
        Band = "two violinists",
        Shoe = "blue shoe",
        ShoeFront = "front of the blue shoe",
        Butterfly = "blue butterfly",
        // The one without a face.
        Worm = "🪱\uFE0F",
        DarkCloud = "dark cloud",
        SingleLeaf = "leaf with a stalk",
        HalfInside = "back of a ladybird",
        Peeping = "head of a cricket",
        Swimmer = "beetle in the water",
        CaterpillarsHead = "head of a caterpillar";

    // It shines green, so nobody takes it for an ant.
    static Sprite Beetle => Dyed("🪲", "#1FA38A");

    /// <summary>
    /// Paint pairs these by index with two sets of colours. Reading this field there also means
    /// that the static fields of the class, Crawled and the table of small creatures among them,
    /// are initialized by then, before the shoe and the later pictures are registered.
    /// </summary>
    static readonly string[] Segments = ["red segment", "light segment"];

    static readonly Sprite Crawled = Doing("bear", Pose.Crawl);

    /// <summary>
    /// A module initializer runs before other code of the module uses its static members, so the
    /// names are registered before a scene asks for them. It must stay static, without parameters
    /// or result, and not private.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Violinist, () => [Pic("🦗", 0, 20, 560), Pic("🎻", -70, -150, 320), Scenic.Box(-70, -120, 360, 14, 7, "#F3E3C8", "#C9A97A").Turned(-30)]);
        // Built from the registered Violinist and not from a second drawing, so the band follows
        // the look of the single player.
        Sprite.Paint(Band, () => [Pic(Violinist, -60, 130, 480), Pic(Violinist, 60, -130, 480)]);
        // The lower edge of this shape is the water line. Its curves swing around y 385: a control
        // point at 355 lifts the middle to 370, and the mirrored one at 415 lowers the next to
        // 400.
        Sprite.Paint(Swimmer, 512, canvas => Drawn.Part(canvas, Beetle, "M 0 0 H 512 V 385 Q 448 355 384 385 T 256 385 T 128 385 T 0 385 Z"));
        // A circle and a rectangle in one path. The circle's top is at 292 - 105 = 187 and the
        // rectangle reaches down to 240, so they overlap and leave no gap between head and
        // feelers. Peeping is cut in the same way.
        Sprite.Paint(CaterpillarsHead, 512, canvas => Drawn.Part(canvas, "🐛", Drawn.Circle(119, 292, 105) + "M 0 0 V 240 H 230 V 0 Z"));
        // Takes the right-hand side from y 130 down. The cut edge bows left to x 225 at its
        // middle, (250 + 2 * 200 + 250) / 4, so that it looks round where the ladybird goes into
        // the ear.
        Sprite.Paint(HalfInside, 512, canvas => Drawn.Part(canvas, Ladybird, "M 250 130 Q 200 256 250 512 H 512 V 130 Z"));
        Sprite.Paint(Peeping, 512, canvas => Drawn.Part(canvas, "🦗", Drawn.Circle(128, 268, 122) + "M 0 0 V 230 H 250 V 0 Z"));
        Sprite.Paint(CaseFront, 512, canvas => Drawn.Part(canvas, "open-suitcase", "M 0 376 H 512 V 512 H 0 Z"));
        Sprite.Paint(InTheTea, 512, canvas =>
        {
            Drawn.Put(canvas, "tea", 0, 0, 512);
            // The clip is everything above y 210 plus the lower half of an ellipse, 2 * 142 = 284
            // wide, from x 390 back to 106. It ends at y 256, so the ladybird, drawn down to 315,
            // seems to sit behind the near rim of the cup. The tea has to be drawn first.
            Drawn.Within(canvas, "M 0 0 H 512 V 210 H 390 A 142 46 0 0 1 106 210 H 0 Z", () => Drawn.Put(canvas, Ladybird, 95, -5, 320));
        });
        // Each turn of the loop has its own light and dark, so each of the two painters keeps its
        // own colours.
        foreach (var (segment, light, dark) in new[] { (Segments[0], "#FF9A62", "#A63A1E"), (Segments[1], "#FFC98A", "#C8672F") })
            Sprite.Paint(segment, 256, canvas =>
            {
                // The light spot sits up and left of the ball's middle. It stays plain for .16 *
                // 160 = 25.6 and then darkens up to 160. The far rim is about 173 away, and Clamp
                // keeps it in the dark colour.
                using var ball = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(100, 78), 160, [(Color)light, (Color)light, (Color)dark], [0, .16f, 1], SKShaderTileMode.Clamp) };
                canvas.DrawCircle(128, 128, 116, ball);
            });
        // Painted from back to front: tongue, collar, dark opening, and then the front over them.
        // Both ellipses are two half arcs whose ends lie one diameter apart, such as 242 - 14 = 2
        // * 114; change the radius and the ends together.
        Sprite.Paint(Shoe, 512, canvas =>
        {
            Drawn.Fill(canvas, "M 196 176 Q 190 112 226 100 Q 272 100 266 166 Z", "#8CC6FF", "#4C93F0");
            Drawn.Fill(canvas, "M 14 162 A 114 44 0 0 1 242 162 A 114 44 0 0 1 14 162 Z", "#6FB1FA", "#3F83E0");
            Drawn.Fill(canvas, "M 30 166 A 98 32 0 0 1 226 166 A 98 32 0 0 1 30 166 Z", "#16305E", "#274F92");
            FrontOfTheShoe(canvas);
        });
        // The front alone, on the same 512 square as the whole shoe. InTheShoe lays it over Shoe
        // at equal place and size, so that it fits exactly and hides the lower part of whoever
        // stands between the two.
        Sprite.Paint(ShoeFront, 512, FrontOfTheShoe);
        Sprite.Paint(SingleLeaf, 512, canvas =>
        {
            // The stalk comes first because it starts at y 400, inside the blade that ends at 440,
            // and the blade then covers the join.
            Drawn.Tube(canvas, "M 256 400 Q 250 460 270 504", "#5FA844", 18);
            Drawn.Fill(canvas, "M 256 14 C 430 110 460 320 256 440 C 52 320 82 110 256 14 Z", "#A4DA6E", "#4E9A3C");
            Drawn.Line(canvas, "M 256 60 V 420 M 256 200 L 350 140 M 256 200 L 162 140 M 256 300 L 360 240 M 256 300 L 152 240", "#D3F0A0", 9);
        });
        Coats.Dye(DarkCloud, "☁️", new(.6f, .66f, .84f), 0);
        // Lifted supplies earth and stone; only the animals differ between this picture and the
        // next.
        Sprite.Paint(One, 512, () => Lifted(Pic(Beetle, 0, -180, 240)));
        Sprite.Paint(Two, 512, () => Lifted(Pic("🦗", -140, -180, 240), Pic("🦗", 130, -180, 240)));
        Sprite.Paint(FlewAway, () =>
        [
            Pic("🌲", -215, -205, 180),
            Pic("🌲", 215, -200, 190),
            Pic("🪁", 0, 60, 480),
        ]);
    }

    static void FrontOfTheShoe(SKCanvas canvas)
    {
        // The arc at the end runs along the front rim of the opening. It dips to 166 + 34 = 200,
        // just below the dark ellipse of Shoe, which ends at 198, so the front leaves the opening
        // free.
        Drawn.Fill(canvas, "M 14 164 Q 10 250 24 338 H 488 Q 504 262 420 234 Q 330 212 240 150 L 228 166 A 100 34 0 0 1 28 166 Z", "#5FA5F8", "#2F6FD2");
        Drawn.Line(canvas, "M 54 296 Q 160 296 214 226", "#A9D4FF", 20);
        Drawn.Fill(canvas, "M 490 338 Q 504 262 422 235 Q 386 274 398 338 Z", "#FFFFFF", "#D5E2F2");
        Drawn.Tube(canvas, "M 22 164 A 106 40 0 0 0 234 164", "#8CC6FF", 20);
        // Three laces, each further down the slope of the shoe: the first runs from 274,176 to
        // 250,226 and the last from 354,216 to 334,259.6. Invariant formatting is needed, since a
        // culture with decimal commas would write "259,6", which path data reads as two numbers.
        foreach (var x in new[] { 0, 40, 80 }) Drawn.Tube(canvas, FormattableString.Invariant($"M {274 + x} {176 + x * .5f} L {250 + x * 1.05f} {226 + x * .42f}"), "#FFFFFF", 18, .12f);
        Drawn.Fill(canvas, "M 16 326 Q 12 374 50 374 H 464 Q 504 372 500 332 Q 496 316 476 320 Q 250 332 38 316 Q 18 314 16 326 Z", "#FFFFFF", "#D5E2F2");
    }

    // Whoever is in it looks out of its opening.
    static Node InTheShoe(float x, float y, float size, params IEnumerable<Node> who) => AsOne([Pic(Shoe, x, y, size), .. who, Pic(ShoeFront, x, y, size).Floating()]);

    /// <summary>
    /// Order makes the scene: earth at the back, then the animals, and the tilted stone last, so
    /// that it lies over their heads.
    /// </summary>
    static Node Lifted(params IEnumerable<Node> below) => Group("", 0, 0, 600, 600,
    [
        Flat("earth", 0, -210, 590, 170, "#A9704A", 60).Earthen(),
        .. below,
        Pic("🪨", 30, 130, 400).Turned(-16),
    ]);

    /// <summary>
    /// One animal per guest, so the cricket stands twice. The order counts: V1 spaces them by
    /// index, and AroundFox pairs them with five places, which puts the ladybird first, between the
    /// ears.
    /// </summary>
    static Sprite[] Five => [Ladybird, Beetle, "🦗", "🦗", Scorpion];

    // The scorpion holds the pan in its claw, and a pancake flies.
    static Node Cook(float x, float y, float size)
    {
        // The pan's place and size follow from the cook's size, so they stay at the claw at any
        // scale. Cook(-110, -130, 600) puts the pan at -524, -88 with size 420, and the pancake at
        // -560, -22.
        var (panX, panY) = (x - .69f * size, y + .07f * size);
        // Two Bobs on one pancake toss it twice, at .3 and at 1.5. The height of 210 is fixed and
        // does not grow with the cook.
        return AsOne(Pic(Scorpion, x, y, size), Pic("frying-pan", panX, panY, .7f * size), Pic("pancake", panX - .06f * size, panY + .11f * size, .48f * size).Bobs(0, 210, .3f, .4f).Bobs(0, 210, 1.5f, .4f));
    }

    // What he wears is the shoe that the beetle finds.
    static Node Fox(float x, Pose pose, float size = 1, float y = Ground, Sprite? holds = null) => Friend("fox", x, pose, size, y, holds).Dressed(shoes: "#4C93F0");

    /// <summary>
    /// Dresses him through Fox first, so the shoe that is left keeps the colour of the lost one.
    /// Use it for moments after the beetle has crawled into the shoe, and plain Fox for those
    /// before.
    /// </summary>
    static Node FoxInOneShoe(float x, Pose pose, float size = 1, float y = Ground, Sprite? holds = null) => Fox(x, pose, size, y, holds).Wears(Clothes.OneShoe);

    // Somebody small lies in a bed of this size, below a blanket that is round.
    static Node InBed(float x, float y, float size, Node who) => AsOne(Pic("🛏️", x, y, size), who,
        Cut($"M {x - .1f * size} {-y + .2f * size} C {x - .12f * size} {-y - .1f * size} {x - .02f * size} {-y - .17f * size} {x + .12f * size} {-y - .16f * size} C {x + .3f * size} {-y - .15f * size} {x + .42f * size} {-y - .06f * size} {x + .45f * size} {-y + .2f * size} Z", 0, "#6FB6F5", "#3A7CCB"));

    static Node Stone(float x = 330, float y = -160, float size = 460) => Pic("🪨", x, y, size);

    // Fox looks down into the room below the stone, where roots hang from the ceiling and a lamp is lit.
    static Node Below(Feeling feeling, params IEnumerable<IPiece?> guests) => Page(Place.Forest,
    [
        Scenic.Box(0, 0, 2000, 1140, 0, "#7A4C33", "#4A2C1E"),
        Oval(-60, -60, 1980, 1060, "#B9794E", "#8A5436"),
        Pic("soft light", -620, 120, 1300),
        Oval(-60, -470, 1900, 420, "#6E9B4E", "#4B7238"),
        AsOne(new[] { -860f, -330, 60, 250 }.Select((x, i) => Stroke($"M {x} -560 C {x + 60} -470 {x - 50} -400 {x + 30} {-330 + i % 2 * 60}", 30 - i % 2 * 8, "#6B4028", "#8F5C3C"))),
        Cord("#5E3D29", 8, new(-620, 560), new(-620, 330)), Pic("🏮", -620, 270, 230),
        Pic("🍄", -850, -190, 330), Pic("pillow", 820, -300, 300),
        AsOne(Fox(0, Pose.Shoulders, 1.35f, -400).Feels(feeling)).At(560, 330).Turned(180).Floating().Meant(),
        .. guests,
    ]);

    /// <summary>
    /// The thirteen pictures keep a strict order of events: Fox has both shoes until the beetle
    /// crawls into one, and FoxInOneShoe takes over from there. Under the stone he is turned by 180
    /// degrees in his own group, so his foot line of -400 comes out at 330 + 400 = 730, and his
    /// head hangs into the room. Things that drift in start away from their goal: each cloud starts
    /// 600 to the right of it. The rows of animals are spaced by index, at -290, -18, 254, 526 and
    /// 798 under the clouds.
    /// </summary>
    public Node V1() => Story(
        ([("fox", "Yesterday I wanted to be alone.")],
            Page(Place.CampSite,
                Friend("bear", -600, Pose.Drum, 1.25f).Feels(Feeling.Happy), Friend("panda", 650, Pose.PlayTheTrumpet, 1.2f),
                Fox(-60, Pose.Head, 1.15f).Feels(Feeling.Tired), Pic("🎶", -290, 330, 260).Bobs(0, 50, .2f), Pic("🎵", 300, 350, 220).Bobs(0, 50, .5f)).Bare(Furnishing.Fire)),
        ([("fox", "So I looked for a quiet stone.")],
            View(Place.Forest, Mood.Day, 1.3f, Stone(0, -205, 515), Fox(0, Pose.Sit, 1.1f, -216))),
        ([(Ladybird, "Excuse me! You're on our roof!")],
            Page(Place.Forest,
                Fox(330, Pose.Sit, .98f, -170).Feels(Feeling.Surprised).Does(Pose.Fall, .9f).Moves(-260, -345, .9f, .5f),
                Stone().Rocks(6),
                Pic(Ladybird, 720, -230, 330).Comes(.3f))),
        ([("fox", "There was a ladybird under the stone. Sorry, madam!")],
            Below(Feeling.Shy, Pic(Ladybird, -220, 0, 520).Floating(), Pic("🛁", -220, -220, 560))),
        ([("fox surprised", "There were two crickets with violins.")],
            Below(Feeling.Surprised, Pic(Violinist, -440, -150, 520).Rocks(8), Pic(Violinist, 80, -150, 520).Rocks(-8), Pic("🎵", -180, 150, 190))),
        ([("fox", "There was a scorpion with a frying pan. He had pancakes!")],
            Below(Feeling.Hungry, Cook(-110, -130, 600))),
        ([("fox scared", "And then there was no stone.")],
            Page(Place.Hills,
                Fox(-380, Pose.Head, 1.2f).Feels(Feeling.Scared),
                // Their room has no ceiling now.
                Oval(340, -250, 1000, 300, "#C08A5C", "#9A6845"), Oval(340, -258, 920, 250, "#2E1B12", "#4A2E1F"), Oval(340, -290, 820, 170, "#8A5E42", "#A87450"),
                Pic("🛁", 130, -190, 270), Pic("pillow", 380, -270, 200), Pic("🎻", 560, -230, 220),
                Pic("💨", 540, 80, 200).Comes(.8f), Stone(340, -80, 360).Moves(790, 60, .1f, 1.2f).Turns(-360, .1f, 1.2f))),
        ([(Ladybird, "Our roof! And look at those clouds.")],
            Page(Place.Forest, Mood.Evening,
            [
                .. new[] { (-110, 330, 560), (790, 330, 560), (340, 280, 680) }.Select(cloud => Pic(DarkCloud, cloud.Item1 + 600, cloud.Item2, cloud.Item3).Moves(cloud.Item1, cloud.Item2, .1f, 1.4f)),
                .. Five.Select((animal, i) => Pic(animal, -290 + i * 272, -210, 300)),
                Fox(-660, Pose.Stand, 1.15f).Feels(Feeling.Worried),
            ])),
        ([("fox surprised", "The beetle crawled into my shoe.")],
            View(Place.Forest, Mood.Evening, 1.6f, 0, 80,
                FoxInOneShoe(-500, Pose.SitOnTheGround, 1.4f, -390).Feels(Feeling.Surprised).Looks(8, -6),
                InTheShoe(330, -210, 720, Pic(Beetle, 480, -20, 290).Moves(150, -30, .1f, 1.2f).Wobbles(12, 1.4f).Wobbles(12, 2)))),
        ([("fox surprised", "The ladybird flew away … into my ear!")],
            View(Place.Forest, Mood.Evening, 1.9f, -200, 120,
                FoxInOneShoe(0, Pose.Head, 1.9f, -900).Feels(Feeling.Surprised).Looks(8, 8).Meant(),
                Pic(HalfInside, 150, 135, 300).Wobbles(10, .5f).Wobbles(10, 1.2f))),
        ([("fox tired", "So I was the roof.")],
            Page(Place.Forest, Mood.Rain,
            [
                FoxInOneShoe(60, Pose.Crawl, 2.05f, -345).Feels(Feeling.Tired),
                .. Five.Select((animal, i) => Pic(animal, -130 + i * 118, -262 - i % 2 * 22, 170)),
            ])),
        ([("bear", "Poor Fox! You weren't alone for one minute.")],
            Page(Place.CampSite, Mood.Night,
                Pic("campfire", 40, -210, 330),
                Friend("bear", -440, Pose.SitOnTheGround, 1.25f).Feels(Feeling.Worried),
                FoxInOneShoe(490, Pose.SitOnTheGround, 1.2f))),
        ([("fox happy", "No. There were six of us!")],
            Page(Place.CampSite, Mood.Night,
            [
                FoxInOneShoe(0, Pose.SitOnTheGround, 1.35f).Feels(Feeling.Happy),
                .. AroundFox().Select((animal, i) => animal.Comes(i * .2f)),
            ])));

    /// <summary>
    /// Two exercises in a row: first who said or did something, then who did what. The local list
    /// small hides the static table of the same name, and its names must match the answers in asked
    /// letter for letter. Its order matters too, because WhoAndWhat takes the first three.
    /// </summary>
    public Node V2()
    {
        (string Name, Sprite Picture)[] small = [("the ladybird", Ladybird), ("the beetle", Beetle), ("the crickets", Band), ("the scorpion", Scorpion)];
        (string Line, string Answer, string Right, string Wrong, Node Home)[] asked =
        [
            ("There were two of them, with one song. Who were they?", "the crickets", "Yes, one, two, and play!", "Listen to the violins.",
                Page(Place.Theatre, Pic(Violinist, -360, -60, 680).Rocks(8), Pic(Violinist, 360, -60, 680).Rocks(-8), Pic("🎶", 0, 330, 260))),
            ("There was somebody with pancakes and a tail like a hook.", "the scorpion", "Yes, he's the cook.", "He has a frying pan.",
                Page(Place.Kitchen, Cook(200, -80, 760))),
            ("She was red with black spots, and she was sleepy.", "the ladybird", "Good morning, madam!", "Count the spots!",
                Page(Place.Garden, Pic("hammock", 0, -30, 1050), Pic(Doing(Ladybird, Pose.Sleep), 0, -20, 480).Rocks(4), Pic("💤", 250, 330, 230))),
            ("He was in the shoe first. He was green and shiny.", "the beetle", "He has a nice new home.", "He has a hard back.",
                Page(Place.Garden, InTheShoe(0, -130, 960, Pic(Beetle, -230, 110, 430)), Pic("🚪", -20, -250, 220), Pic("📫", 760, -180, 380))),
        ];
        // Made before the scene, because each button needs its OnButtonClick. The problems follow
        // the order of asked.
        var talk = new C8_L06_V2_part1
        {
            commonAnswer = true,
            problems =
            [
                .. asked.Select(a => AskAndReply(a.Line, a.Answer, a.Right, a.Wrong)),
            ],
        };
        // The eyes lie between the shoe and its front, as in InTheShoe, but are added singly so
        // that they can bob. The four panels take name, picture and word from small, and the name
        // is what the answers refer to. The four pictures in LooksFirst tell how the shoe came to
        // be full of music.
        var first = On(Place.CampSite, Scene(talk, Later("ButtonPanel", Group("", 0, 0, World.Width, World.Height,
        [
            View(Place.CampSite, Mood.Evening, 1.6f, 0, 60, Friend("panda", -810, Pose.Listen, 1)).Bare(Furnishing.Fire),
            Pic(Shoe, -170, -210, 760),
            // Who looks out of it is only told.
            Pic("👀", -330, 100, 320).Bobs(0, 30, .3f),
            Pic(ShoeFront, -170, -210, 760).Floating(),
            .. small.Zip(InRows(4, 2, 336, 352, 612, 60), (s, at) => Panel(s.Name, at.X, at.Y, 322, 338, Color.White,
                RightMark(322, 338),
                Pic(s.Picture, 0, 34, 260),
                Text(s.Name, 45, 0, -122, 310, weight: 800),
                WrongSign(180)).Calls(talk.OnButtonClick)).ChangePlaces(asked.Select(a => a.Answer)),
        ])))).LooksFirst(
            ([("panda", "Fox, there's music in your shoe.")],
                Page(Place.CampSite, Mood.Evening, Friend("panda", -620, Pose.Listen, 1.25f).FacingRight(), Pic(Shoe, 60, -250, 460), Pic("🎶", 10, 60, 260).Bobs(0, 50, .3f), FoxInOneShoe(650, Pose.Shrug, 1.2f).Feels(Feeling.Surprised))),
            ([("fox surprised", "Come out, please! I want to go home.")],
                View(Place.CampSite, Mood.Evening, 1.3f, 100, 60, FoxInOneShoe(180, Pose.Head, 1.05f, -390).Feels(Feeling.Worried), Pic(Shoe, 180, 330, 420).Turned(165).Wobbles(8, .2f).Wobbles(8, 1), Friend("panda", -480, Pose.Laugh, 1.25f, -390))),
            ([(Ladybird, "What time is it? We danced until three!")],
                View(Place.CampSite, Mood.Evening, 1.7f, -100, 80, Plank(-720, -190, 50, 330), Clock(3, 0, -720, 130, 400), InTheShoe(0, -150, 800, Pic(Ladybird, -190, 70, 360).Hops(high: 40)), Pic(Violinist, 650, -160, 420).Rocks(8)).Bare(Furnishing.Fire)),
            ([("fox tired", "All right. I can go home on one leg.")],
                Page(Place.CampSite, Mood.Night, InTheShoe(-520, -250, 420, Pic(Ladybird, -620, -130, 190)), Friend("panda", -60, Pose.Wave, 1.15f), FoxInOneShoe(300, Pose.Kick, 1.15f, holds: "empty hands").FacingRight().Feels(Feeling.Tired).Hops(high: 40).Moves(620, -345, .3f, 2)).Bare(Furnishing.Fire)));
        // A node counts as a button when it has a child called "wrong", which the sign on each
        // answer panel provides. This can run only once the panel tree exists, and another node
        // with such a child would be caught as well.
        var buttons = first["ButtonPanel"].Tree().Where(button => button.Child("wrong") is not null).ToArray();
        // Hands over the right marks of the buttons together with the homes of the animals. The
        // homes come in the order of asked, which starts with the crickets, while the buttons were
        // made in the order of small, which starts with the ladybird.
        first.Add(new Node("in the shoe") { With = { new SeenWithReply { Marks = [.. buttons.Select(button => button["right"])] }, asked.Select(a => Later(a.Home)) } }.Fill());
        var second = WhoAndWhat(small);
        // The parent can be made only after both exercises, as it lists them. For that reason the
        // first one gets its link to the parent and to its successor afterwards. WhoAndWhat must
        // return a scene that carries a C8_L06_V2_part2.
        var part = new C8_L06_V2 { _parts = [talk, second.Get<C8_L06_V2_part2>()!] };
        (talk.parentPart, talk.nextpart) = (part, Later(second));
        return Scene(part, first, second);
    }

    /// <summary>
    /// Needs at least three entries in small and uses just those, ladybird, beetle and crickets;
    /// the scorpion has no question here. Each entry in asked yields a problem, a reply and a page,
    /// all in the same order, so the lists agree by index.
    /// </summary>
    static Node WhoAndWhat((string Name, Sprite Picture)[] small)
    {
        // Whoever it was is seen only when both words are there.
        (string Line, string Who, string What, string Reply, Node Page)[] asked =
        [
            ("She was red. Up, up, into the sky!", "the ladybird", "flew away", "The ladybird flew away to visit a star.",
                Page(Place.CampSite, Pic("⛺", 0, -85, 720), Then(Pic(Ladybird, 0, 260, 480).Moves(120, 200, .2f, 2), Pic("⭐", 540, 250, 230)))),
            ("He was shiny. Six slow feet, and so much sand!", "the beetle", "crawled", "The beetle crawled all the way to the pyramids.",
                Page(Place.Desert, Until(ShoeHouse(0, -110, 700), ShoeHouse(-560, -60, 240), Pic(Beetle, -300, -100, 720).Moves(100, -100, .1f, 2.4f)))),
            ("There were two of them, with music all night.", "the crickets", "played", "The crickets played all their songs.",
                Page(Place.Night,
                    Until(Pic("⛺", 0, -85, 720),
                        Pic(Violinist, -330, -60, 640).Rocks(8), Pic(Violinist, 330, -60, 640).Rocks(-8), Pic("🎶", 0, 330, 260)))),
            ("His back was shiny. Quick, under the leaf!", "the beetle", "crawled", "The beetle crawled under a leaf.",
                Page(Place.Garden, Pic("🐦", 480, -90, 560), Stroke("M -130 -20 Q -90 220 -130 380", 28, "#3DA35D", "#23703C"), Pic(SingleLeaf, -90, 20, 620).Turned(25).Floating(),
                    Then(Pic(Beetle, -560, -210, 470).Moves(-170, -210, .1f, 1)))),
            ("She was red, and the wind was strong.", "the ladybird", "flew away", "The ladybird flew away with the wind.",
                Page(Place.River, Then(Pic("🌬️", -400, 110, 500), Pic(Ladybird, 0, 30, 560).Moves(220, 130, .1f, 1.6f).Turns(-360, .1f, 1.6f)))),
        ];
        // The door scales with the shoe: at 0, -110 with size 700 it stands at 49, -201 and
        // measures 182.
        static Node ShoeHouse(float x, float y, float size) => AsOne(Pic(Shoe, x, y, size), Pic("🚪", x + .07f * size, y - .13f * size, .26f * size));
        (string Word, Sprite Picture)[] deeds = [("played", "🎻"), ("flew away", FlewAway), ("crawled", Crawled)];
        // Who it was lies on one side of the picture, and what they did on the other.
        var pictures = WithEachQuestion(asked.Select(a => a.Page)).Fill();
        // An answer is written as who, "#", what, a comma and the two gap names, for example "the
        // ladybird#flew away,who#what", so names and deeds must contain neither sign. Cards and
        // their data both list three names and then three deeds; the split by [..3] and [3..]
        // below relies on that.
        var part = new C8_L06_V2_part2
        {
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Who}#{a.What},who#what"))],
            right_desc = [.. asked.Select(a => a.Reply)],
            right_clip = Spoken(asked.Select(a => a.Reply)),
            dragItems =
            [
                .. small[..3].Select(s => new Card { _identifier = s.Name, _sprite = s.Picture }),
                .. deeds.Select(d => new Card { _identifier = d.Word }),
            ],
            dragItemList =
            [
                .. small[..3].Select(s => DragCard(s.Name, 230, 200, s.Picture)),
                .. deeds.Select(d => Pictured(DragCard(d.Word, 230, 200, longest: 7), d.Picture)),
            ],
        };
        // The gap names repeat those in the answer text, and the hidden pieces inside carry the
        // cards' identifiers. Only the deed's text gets TellsOn, which links it to the pictures.
        // The gaps span -390 to -190 and -150 to 290, inside the sentence panel from -490 to 370.
        PlacesFor(part,
            Gap("who", 200, 108).At(-290, 452).With(small[..3].Select(s => Later(s.Name, Pic(s.Picture, 0, 0, 104).Hops(high: 14)))),
            Gap("what", 440, 108).At(70, 452).With(deeds.Select(d => Later(d.Word,
                Text(d.Word, 76, 0, 0, 420, color: Color.Green.Darker(.3f), weight: 800).With(new TellsOn { pictures = pictures })))));
        // The slots are read here, after PlacesFor has received the part, since the initializer
        // does not set them. The panel precedes the slots so that it lies behind them.
        return On(Place.CampSite, Scene(part,
        [
            pictures,
            Panel("sentence", -60, 452, 860, 130, "#FFF3D6"),
            .. part.slotItemList,
            // On both sides they change places.
            OnOneSide(part.dragItemList[..3], -830, "1,0,2", "1,2,0", "0,1,2", "2,0,1", "0,2,1"),
            OnOneSide(part.dragItemList[3..], 830, "1,0,2", "0,1,2", "1,0,2", "2,1,0", "0,1,2"),
        ]));

        // Takes three cards and one order for each of the five questions. Each order must name 0,
        // 1 and 2 once, because there are three places, at y 215, 0 and -215.
        static Node OnOneSide(Node[] cards, float x, params string[] now)
        {
            Node[] homes = [.. cards.Select(card => Home(card))];
            // What changes places is the home around each card and not the card itself, so the
            // same nodes serve as things to arrange and as children of the group.
            return Group("cards", 0, 0, 0, 0, [new AFewAtATime { things = homes, now = now, places = [new(x, 215), new(x, 0), new(x, -215)] }, .. homes]);
        }
    }

    // A card with its word below its picture.
    static Node Pictured(Node card, params IEnumerable<Sprite> pictures)
    {
        // The text stretches over the face and is then cut down to its lowest third. On a card 200
        // high it is 200 - 132 = 68 high around y -66, from -100 to -32, while the picture, 132
        // high at y 30, ends at -36.
        var text = card["face"]["text"];
        (text.AnchorMin, text.AnchorMax, text.Position, text.Size) = (Vector2.Zero, Vector2.One, new(0, -card.Height * .33f), new(-12, -card.Height * .66f));
        text.Get<Label>()!.FontSize = 42;
        // One picture is added directly, and several become one per question. The sequence is
        // walked twice, so it should give the same pictures each time.
        card["face"].Add(pictures.Count() == 1 ? Pic(pictures.Single(), 0, 30, card.Height * .66f) : WithEachQuestion(pictures.Select(picture => Pic(picture, 0, 30, card.Height * .66f))));
        return card;
    }

    public Node V3()
    {
        // Square brackets mark the word to find, and the text after the sentence lists the wrong
        // ones. Each of these words needs an entry in WithPictures. That call must come before the
        // loop, which finds the signs by their "picture" child. The loop shifts the text by 80 and
        // narrows it by 180, so its left edge moves in by 80 + 90 = 170, which is also where a
        // picture 168 wide around 86 ends.
        var scene = AskOnPages(Place.CampSite, "owl",
            ToRead("The door of the tent was too low for Jun. So he [crawled].", "flew away, played", "Jun crawled in, and the tent crawled out.", new(Place.Meadow), 1.3f,
                AsOne(Pic("⛺", 80, -15, 800), Friend("jun", -640, Pose.Think, 1.1f, Feet)), AsOne(Friend("jun", -260, Pose.Crawl, 1.2f, Feet).FacingRight(), Pic("⛺", -420, -70, 640).Floating()).Moves(120, 0, .2f, 2)),
            ToRead("There was a strong wind, and I had a big hat. It [flew away]!", "crawled, played", "My hat flew away, and so did I.", new(Place.Hills), 1.2f,
                Friend("owl", -230, Pose.Stand, 1.3f, Feet, wears: "🎩"),
                Pic("🌬️", -720, 150, 400), Friend("owl", -330, Pose.Fly, 1.1f, -340).Moves(-60, -250, .1f, 1.6f), Pic("🎩", 150, 330, 300).Turned(24).Moves(300, 370, .1f, 1.6f)),
            ToRead("<by=mei>Something red is walking up my arm. It's a [ladybird]!", "scorpion, cricket", "A ladybird can have two spots, or seven.", new(Place.Garden), 1.6f,
                Friend("mei", -230, Pose.Shoulders, 1.35f, Feet).Feels(Feeling.Surprised), Friend("mei", -60, Pose.Point, 1.5f, -530).Feels(Feeling.Laughs).Meant(), Pic(Ladybird, -300, 20, 340).Wobbles(10, .3f)),
            ToRead("Don't put your hand under that stone! There's a [scorpion].", "ladybird, cricket", "Under a special lamp a scorpion glows blue.", new(Place.Desert, Mood.Night), 1.3f,
                AsOne(Pic("🪨", 60, -200, 480), Fox(-560, Pose.Crawl, 1.1f, Feet).FacingRight()), Pic("soft light", -130, 0, 1200), Pic(Dyed(Scorpion, "#3FA9FF"), -130, -60, 760).Hops(high: 30)))
            .WithPictures([("crawled", Crawled), ("flew away", FlewAway), ("played", "🎻"), ("ladybird", Ladybird), ("scorpion", Scorpion), ("cricket", "🦗")], .7f);
        // As large as the signs are high.
        foreach (var sign in scene.AllBelow<Label>().Select(label => label.Node.Parent!).Where(sign => sign.Child("picture") is not null))
        {
            (sign["picture"].Position, sign["picture"].Size) = (new(86, 0), new(168, 168));
            (sign["text"].Position, sign["text"].Size) = (new(80, 0), new(-180, -12));
        }
        return scene;
    }

    /// <summary>
    /// Each line of the song has its own picture, and Fox wears both shoes throughout. In the band,
    /// (i - 2) * 375 spreads five players from -750 to 750 around the middle, and every second one
    /// stands 30 higher. The two crickets have null as their instrument because Violinist already
    /// includes the violin. In the last picture the ladybird flies back in from the upper right.
    /// </summary>
    public Node V6() => Song("fox",
        ("There was a stone, a nice warm stone.",
            Page(Place.Night, Stone(200, -170, 480), Fox(200, Pose.Sit, .98f, -170))),
        ("There was a fox, and he was alone.",
            View(Place.Hills, Mood.Evening, 1.2f, 0, 60, Fox(240, Pose.SitOnTheGround, 1.15f, -330).Feels(Feeling.Sad), Near("bush", -800, -430, 700))),
        ("There were five small friends, and they had a band!",
            Page(Place.Theatre, [Pic("🎶", -60, 260, 330), .. new (Sprite Who, Sprite? Plays, float X, float Y)[] { (Ladybird, "🥁", 30, -130), (Beetle, "🎺", -150, -50), (Violinist, null, 0, 0), (Violinist, null, 0, 0), (Scorpion, "🪇", -150, -20) }
                .Select((player, i) => AsOne(Pic(player.Who, 0, 0, 400), player.Plays is { } plays ? Pic(plays, player.X, player.Y, 190) : null).At((i - 2) * 375, i % 2 * 30 - 170).Hops(i * .2f, high: 30))])),
        ("The beetle crawled right over my hand.",
            View(Place.CampSite, Mood.Night, 1.5f, 0, 60, Fox(200, Pose.Point, 1.9f, -700).Feels(Feeling.Laughs).Meant(), Pic(Beetle, -330, 45, 400))),
        ("The ladybird flew away to the moon,",
            Page(Place.Night,
                Glowing("🌕", 330, 110, 760),
                Pic(Ladybird, -420, -240, 300).Moves(330, 130, .1f, 1.6f),
                Fox(-640, Pose.PointUp, 1.15f))),
        ("but she came back for the very last tune!",
            Page(Place.Hills, Mood.Evening,
                Fox(0, Pose.PlayTheViolin, 1.35f),
                Pic(Violinist, -560, -150, 440).Rocks(8),
                Pic(Violinist, 560, -150, 440).Rocks(-8),
                Pic(Ladybird, 820, 420, 260).Moves(330, 330, .1f, 1.4f))));
}
