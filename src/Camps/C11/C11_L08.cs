/*
 * Describes a lesson about experiments and builds its screens as trees of nodes. The properties
 * give the base class the cover, places, hosts, words and phrases; V1 tells the story, V2 and V8
 * let the child drag the right thing or answer into place, and V7 asks with pictures. Paint
 * registers the lesson's own sprites by name when the module loads, and the screens then ask for
 * them by the same strings. In V2 and V8 questions, answer types and scene nodes are separate
 * lists that must stay in step.
 */
namespace Kestova.Camps;

/// <summary>Experiment day: what bounces, what breaks, and what is on the ceiling afterwards.</summary>
public sealed partial class C11_L08 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What happens if…?", "⚗️");

    public override Place[] Places =>
    [
        Place.Laboratory,
        Place.Garden,
        Place.Paper,
        Place.Kitchen,
        Place.SchoolYard,
        Place.Classroom,
        Place.Castle,
        Place.Sea,
        Place.Park,
    ];

    /// <summary>
    /// Runs parallel to Places, nine entries each: index 6 pairs the castle with the mouse and
    /// index 7 the sea with pip, as V7 and V8 use them. Insert or remove in both at the same index.
    /// </summary>
    public override string[] Hosts => ["owl", "owl", "fox", "zarir", "rabbit", "owl", "mouse", "pip", "fox"];

    /// <summary>
    /// The question pages of V7 and V9 repeat these words as plain strings, so a changed spelling
    /// has to be changed there as well.
    /// </summary>
    public override Word[] Words =>
    [
        new("experiment", "⚗️"),
        new("result", Result),
        new("bounce", "🏀"),
        new("burst", Burst),
        new("burn", "🕯️"),
        new("spill", "spilt milk"),
        new("stick together", "🧲"),
    ];

    public override Phrase[] Phrases => [("What happens if you drop an egg?", "🥚"), ("If you drop an egg, it breaks.", "🍳"), "Let's try it!"];

    public override Phrase[] Tale => ["\"What happens if I shake this bottle?\" asks Fox.", "The answer is on the ceiling, on the lamp and on Bear."];

    /// <summary>
    /// Sprite names, shared by Paint and the screens. Paint draws all of them but Burst.
    /// </summary>
    const string Result = "three drawings and a tick", Bounce = "ball and its jumps", Burst = "burst-balloon",
        Broken = "broken egg", Fizz = "shaken lemonade";

    static readonly Color milk = "#FFFFFF";

    /// <summary>
    /// The runtime calls this once, before other code in the module can use its static members, so
    /// the names are known before a screen is built. It has to stay static, without parameters and
    /// without a result, and must not count on anything the program sets up later.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Result, () =>
        [
            Flat("page", 0, 0, 470, 570, "#FFFDF2", 30),
            Flat("margin", -215, 0, 40, 570, "#3D9BFF", 20),
            Pic("⚽", -90, 170, 130),
            Pic("🥚", 90, 170, 130),
            Pic("🎈", -90, 10, 140),
            Flat("line", 95, 40, 150, 16, "#9BB0D0", 8),
            Flat("line", 95, -10, 150, 16, "#9BB0D0", 8),
            Pic("✅", 20, -170, 200),
        ]);
        Sprite.Paint(Bounce, () =>
        [
            Flat("floor", 0, -250, 580, 30, "#A9704A", 15),
            Stroke("M -280 200 Q -230 200 -190 -220 Q -90 240 10 -220 Q 70 60 130 -130", 16, "#FFC93C"),
            Pic("🏀", 170, -60, 210),
        ]);
        // Drawn as one sprite, so that Fox can hold bottle, label and lemon together in V1.
        Sprite.Paint(Fizz, () => [Pic("bottle", 0, 0, 590), Oval(0, -75, 190, 190, "#FFFDF2"), Pic("🍋", 0, -75, 165)]);
        // Makes six sprites, a splash and a bubble for each colour. The loop variables are new in
        // each round, so each lambda keeps its own name and colours. V1 and V7 spell out the
        // finished names, such as "yellow splash" and "pink bubble".
        foreach (var (name, light, deep) in new[] { ("yellow", "#FFE873", "#F7A91E"), ("blue", "#BDEBFF", "#3FA4EE"), ("pink", "#FFB9DC", "#EE5A9F") })
        {
            Sprite.Paint($"{name} splash", 512, canvas =>
            {
                // Nine arms, none as long as the next one, and drops that have left them.
                var outline = "";
                for (var i = 0; i < 240; i++)
                {
                    // Dividing by 26.67 spreads 240 points over nine arms. The shift of 13 starts
                    // the outline at .49 of arm 0, almost on its tip; the last points reach arm 9,
                    // which % 9 below turns into arm 0 again, so the ends meet without a step.
                    var (angle, arm) = (i * MathF.Tau / 240, (i + 13) / 26.67f);
                    // The remainders give the arms lengths from 56 to 104: arm 3 has 3 * 31 % 50 =
                    // 43, so 99. The cosine term is 1 in the middle of an arm and 0 at its edges,
                    // where the radius is 140 for both neighbours and the length can change
                    // without a jump. The power makes the arms slimmer. At most the radius is 244,
                    // which stays inside the canvas of 512.
                    var far = 140 + (56 + (int)arm % 9 * 31 % 50) * MathF.Pow((1 + MathF.Cos((arm - (int)arm - .5f) * MathF.Tau)) / 2, 1.7f);
                    // Invariant formatting keeps the decimal point; a culture with decimal commas
                    // would spoil the path.
                    outline += FormattableString.Invariant($"{(i == 0 ? 'M' : 'L')} {256 + MathF.Cos(angle) * far:0.#} {256 + MathF.Sin(angle) * far:0.#} ");
                }
                Drawn.Fill(canvas, outline + "Z", light, deep);
                foreach (var (x, y, size) in new[] { (60, 120, 26f), (440, 70, 32), (470, 400, 24), (120, 450, 30), (300, 30, 18) }) Drawn.Fill(canvas, Drawn.Circle(x, y, size), light, deep);
                Drawn.Line(canvas, "M 176 246 Q 186 186 246 172", "#FFFFFFD0", 20);
                Drawn.Line(canvas, "M 172 284 v 4", "#FFFFFFD0", 20);
            });
            Sprite.Paint($"{name} bubble", 512, canvas =>
            {
                // Two more hex digits make only the blue bubble see-through, at 112 of 255. They
                // are joined to the strings before these become colours, and the rim below does
                // without them.
                var alpha = name == "blue" ? "70" : "";
                Drawn.Fill(canvas, Drawn.Circle(256, 256, 246), light + alpha, deep + alpha);
                // The line is 10 wide around radius 240, so it ends at 245, just inside the disc
                // of 246.
                Drawn.Line(canvas, Drawn.Circle(256, 256, 240), light, 10);
                Drawn.Line(canvas, "M 84 230 Q 100 120 210 82", "#FFFFFFD0", 28);
                Drawn.Line(canvas, "M 82 286 v 6", "#FFFFFFD0", 28);
            });
        }
        Sprite.Paint("water balloon", 512, canvas =>
        {
            // The knot is drawn first, so that the body, which begins at 92, covers its lower end
            // at 104.
            Drawn.Fill(canvas, "M 226 60 H 286 L 272 104 H 240 Z", "#5CBCF7", "#2E86DA");
            Drawn.Fill(canvas, "M 256 92 C 400 100 496 210 490 320 C 484 440 370 500 256 500 C 142 500 28 440 22 320 C 16 210 112 100 256 92 Z", "#8FD6FF", "#2E86DA");
            Drawn.Line(canvas, "M 96 300 Q 104 210 180 168", "#FFFFFFD0", 26);
        });
        Sprite.Paint("black toast", () => [Group("toast", 0, 0, 600, 600, new Picture("toast") { Color = "#4A3A36" })]);
        // Later shapes lie on earlier ones: first the white, then the yolk, and the two shells on
        // top.
        Sprite.Paint(Broken, () =>
        [
            Oval(0, -90, 540, 270, Color.White, "#D5E0EC"),
            Oval(-190, -190, 150, 90, Color.White, "#D5E0EC"),
            Oval(190, 10, 170, 110, Color.White),
            Oval(10, -60, 210, 170, "#FFC02E", "#F09A1A"),
            Cut("M -260 120 L -190 60 L -140 120 L -80 50 L -60 160 Q -170 280 -260 120 Z", 16, "#D99A66", "#B97A48"),
            Cut("M 60 160 L 110 80 L 150 150 L 210 100 L 240 190 Q 150 290 60 160 Z", 16, "#D99A66", "#B97A48"),
        ]);
    }

    // A tall glass on the table, with whatever is in it.
    static Node Glass(float level, float egg = 0, bool salty = false) => Group("glass", 190, 182, 0, 0,
    [
        Flat("water", 0, -190 + level / 2, 250, level, salty ? "#4FA9E2" : "#6FC3F5", 20),
        .. salty ? InRows(6, 3, 70, 60, 0, -120).Select(at => Oval(at.X, at.Y, 12, 12, Color.White)) : [],
        egg == 0 ? Flat("nothing", 0, 0, 1, 1, Color.Clear) : Pic("🥚", 0, egg, 150),
        Group("rim", 0, 0, 290, 430, new Shape { Color = "#FFFFFF48", Bottom = "#CFE9FF60", Radius = 44, Border = 14, BorderColor = "#D9F0FF", Touchable = false }),
        Oval(0, 208, 290, 44, "#FFFFFF90", "#CFE9FF90"),
        Box(0, -214, 270, 34, 16, "#EAF6FF", "#A9CFE8"),
        Flat("gleam", -95, 20, 18, 280, "#FFFFFFB0", 9),
    ]).Sized(1.25f);

    /// <summary>
    /// Twelve pages, each a list of spoken lines with the picture for them; only the last has two
    /// speakers. Within a page the order is from back to front, so the table has to follow whoever
    /// stands behind it. The evening begins with Bear's balloon and lasts to the end, and a page
    /// put in between should keep that.
    /// </summary>
    public Node V1() => Story(
        ([("owl happy", "Today is experiment day! Who has a question?")],
            Page(Place.Laboratory,
                Friend("bear", 760, Pose.Cheer, .8f, -190),
                Friend("rabbit", 490, Pose.Jump, .8f, -230),
                Panel("sign", 190, 425, 700, 170, "#FFF3D6", Text("Experiment day", 84, 0, 0, 660, weight: 800)).Turned(-3),
                Friend("mouse", 180, Pose.Cheer, 1.05f, -330),
                Friend("owl", -470, Pose.PointUp, 1.9f, -780).FacingRight())),
        ([("rabbit", "What happens if I drop this?")],
            Page(Place.Laboratory,
            [
                Friend("rabbit", -360, Pose.Hold, .9f, -60, holds: "🏀"),
                .. LongTable(-900, -260, -60),
                Friend("owl", 560, Pose.Stand, 1.7f, -700).Feels(Feeling.Surprised),
            ])),
        ([("owl", "It bounces. That's our first result.")],
            Page(Place.Laboratory,
                Friend("owl", -140, Pose.Head, 1.75f, -640),
                Pic("🏀", -140, 320, 220).Bobs(0, 90, .2f, .4f).Bobs(0, 90, 1.2f, .4f),
                Panel("notebook", 480, -90, 720, 720, "#FFFDF2", Pic(Bounce, 0, 60, 600)).Turned(-6))),
        ([("mouse", "What happens if you drop an egg?")],
            Page(Place.Laboratory,
            [
                Friend("owl", 620, Pose.Mouth, 1.55f, -760).Feels(Feeling.Worried).Looks(-8, 8),
                .. LongTable(-1100, 240, -20),
                Friend("mouse", -240, Pose.Push, 1.2f, 0).AtIt().FacingRight(),
                Pic("🥚", 60, 150, 300).Moves(210, 150, .5f, 1.2f),
            ])),
        ([("owl", "If you drop an egg, it breaks. Write that down!")],
            Page(Place.Laboratory,
                Friend("mouse", 620, Pose.Write, 1.4f),
                Friend("owl", -260, Pose.Stand, 2, -800).OnFace(Pic(Broken, 0, 0, 0), -.3f, .6f))),
        ([("bear effort", "And what happens if I never stop?")],
            Page(Place.Laboratory, Mood.Evening,
                Friend("rabbit", 800, Pose.Ears, .8f, -230).Feels(Feeling.Scared),
                Friend("mouse", 560, Pose.Run, .8f, -300),
                Friend("bear", -520, Pose.Mouth, 1.8f, -700).FacingRight(),
                // He blows into it.
                Pic("🎈", -130, 170, 400).Turned(-90).Grows(1.5f, .2f, 3).Moves(-30, 170, .2f, 3))),
        ([("rabbit surprised", "It bursts! Now we know.")],
            Page(Place.Laboratory, Mood.Evening,
                Friend("bear", -560, Pose.Fall, 1.15f),
                Pic(Burst, 60, 140, 700),
                Friend("rabbit", 520, Pose.SitOnTheGround, 1.5f, -420))),
        ([("fox", "What happens if I shake this bottle?")],
            Page(Place.Laboratory, Mood.Evening,
                Friend("owl", 650, Pose.Stand, .95f, -230).Feels(Feeling.Scared),
                Friend("fox", -220, Pose.Hold, 1.75f, -570, holds: Fizz),
                Pic("🫧", 140, 330, 230).Comes(1))),
        ([("owl worried", "Not in here, Fox!")],
            Page(Place.Laboratory, Mood.Evening,
                Friend("fox", -420, Pose.Carry, 1.25f, holds: Fizz).FacingRight().Moves(-120, Ground, .2f, 2),
                Pic("☂️", 560, 250, 640),
                Friend("owl", 560, Pose.PointUp, 1.35f, -420))),
        ([("fox happy", "Let's try it!")],
            Page(Place.Laboratory, Mood.Evening,
            [
                Friend("owl", 690, Pose.PointUp, .9f, -260),
                Pic("☂️", 690, 160, 420),
                Pic("yellow splash", -300, 220, 860).Floating().Grows(1.2f, .1f, .5f),
                Friend("fox", -160, Pose.Cheer, 1.55f, -520),
                .. Enumerable.Range(0, 11).Select(i => Drop(-430, 400, 70 + i % 3 * 30).Moves(-900 + i * 150, 420 - i % 4 * 120, .2f + i * .05f, .5f)),
                Pic(Fizz, -470, 260, 330).Turned(20),
            ])),
        ([("owl", "And the result, please?")],
            Page(Place.Laboratory, Mood.Evening,
            [
                Friend("fox", 560, Pose.Shoulders, 1.05f, -300).Feels(Feeling.Shy),
                Friend("owl", -330, Pose.Write, 1.6f, -560).Feels(Feeling.Angry),
                .. SideBySide(8, 240).Select((x, i) => Drop(x, 470, 60 + i % 3 * 14).Moves(x, -420, .3f * (i % 4), 1.6f)),
            ])),
        ([("fox", "It's on the ceiling, on the lamp, and on Bear."), ("bear yummy", "Again, please!")],
            Page(Place.Laboratory, Mood.Evening,
            [
                Friend("fox", -560, Pose.PointUp, 1.05f, -300),
                Friend("bear", 330, Pose.Cheer, 1.5f, -640).Feels(Feeling.Sings).OnFace(Pic("yellow splash", 0, 0, 0), -.42f, .62f),
                Pic("yellow splash", 350, -260, 330),
                // The ceiling, the lamp, and what drips from them into his mouth.
                Dripping(),
                Flat("cord", -190, 420, 14, 160, "#5A6478", 0),
                Cut("M -60 -70 H 60 L 150 70 H -150 Z", 16, "#6FA8E8", "#3D6FC0").At(-190, 290),
                Oval(-190, 215, 120, 70, "#FFF6C8"), Pic("yellow splash", -170, 320, 230),
                Drop(300, 400, 90).Moves(300, 20, .2f, .8f).Leaves(1),
                Drop(-190, 180, 80).Moves(-190, -330, .4f, .9f),
            ])));

    // It hangs from all of the ceiling and drips.
    static Node Dripping()
    {
        // Listed from right to left. The longest, 190, is the seventh and hangs at about -194,
        // right where V1 has its lamp at -190.
        float[] lengths = [60, 150, 60, 90, 50, 120, 190, 50, 130, 80, 170];
        // The path counts y downwards, the nodes count it upwards, hence + far in one and 470 -
        // far in the other. Each drip takes 60 + 26 + 64 + 26 = 176 to the left, the same step as
        // its gleam, and comes back to the height it started from. Eleven make 1936 of the 1960
        // there are; a twelfth would run past the left edge.
        return AsOne(
            Cut("M -980 -70 H 980 V 0 " + string.Concat(lengths.Select(far => FormattableString.Invariant($"h -60 q -24 4 -26 {far} a 32 32 0 0 1 -64 0 q -2 {4 - far} -26 {-far} "))) + "H -980 Z", 10, "#FFE873", "#F7A91E").At(0, 480),
            AsOne(lengths.Select((far, i) => Oval(866 - i * 176 - 14, 470 - far, 14, 34, "#FFFFFFC0"))));
    }

    // Lemonade, wherever it is.
    static Node Drop(float x, float y, float size) => Pic(Dyed(size > 200 ? "💦" : "💧", "#FFC21F"), x, y, size * 1.3f);

    /// <summary>
    /// Builds six steps in which the child drags what Owl needs next. Step s needs things[s], so
    /// the first six things follow the order of the steps, and the last two serve only as wrong
    /// choices. Look shows the state before the thing is added, which is why the water step has an
    /// empty glass.
    /// </summary>
    public Node V2()
    {
        (string Name, Sprite Picture)[] things =
        [
            ("glass", "glass"), ("water", "jug"), ("egg", "🥚"), ("salt", "🧂"), ("spoon", "🥄"), ("pencil", "✏️"), ("ruler", "📏"), ("scissors", "✂️"),
        ];
        // Fox looks on, and has an idea of his own.
        (string Line, Node Look, float Y, float Size, Node Fox)[] steps =
        [
            ("First we need a tall glass.", Oval(190, -95, 300, 50, "#00000020"), 85, 350, Fox(Pose.Think)),
            ("Now pour in some water.", Glass(0), 370, 280, Fox(Pose.Point)),
            ("Put it in gently. It mustn't break!", Glass(300), 200, 220, Fox(Pose.Ears, Feeling.Scared)),
            ("Plop! It's at the bottom. The sea is salty, so let's add some salt.", Glass(300, -110), 380, 260, Fox(Pose.Cheer, Feeling.Proud)),
            ("Mix it, but don't spill it.", Glass(300, -110, salty: true), 300, 300, Fox(Pose.Mouth, Feeling.Worried)),
            ("Look, it's floating! Write down the result.",
                AsOne(Glass(300, 90, salty: true), Panel("notebook", -190, 130, 360, 480, "#FFFDF2", Pic("glass", 0, 115, 230), Pic("🥚", 0, 155, 90))),
                30, 210, Fox(Pose.Cheer, Feeling.Happy)),
        ];
        // For each step, which of the three places from the left has the right thing.
        int[] lies = [1, 2, 0, 1, 0, 2];
        var part = new C11_L08_V2 { isGlad = true, answerTypeList = [.. steps.Select((_, i) => (Item.ItemType)(i + 1))] };
        Tell(part, "My next experiment: can an egg float?");
        // Reads contentList, so Tell has to run first. The opening line takes index 0, which puts
        // the question of step s at s + 1, while its answer type stays at s.
        part.problems = [Ask(part.contentList[0]), .. steps.Select(s => Ask(s.Line))];
        return Scene(part,
        [
            new Backdrop(Place.Garden, Mood.Evening),
            Group("hello", 0, 0, World.Width, World.Height,
                Friend("owl", -480, Pose.Point, 1.6f, -520).FacingRight(),
                Oval(420, -250, 900, 260, "#FF8FA3", "#E5637B"),
                Oval(420, -225, 780, 180, "#8FD9F7", "#4FB2F2"),
                Pic("🥚", 420, 300, 330, Pic("🥽", 0, 30, 210)).Moves(420, -120, .9f, .7f),
                Pic("💦", 680, 30, 260).Comes(1.5f)),
            .. steps.Select((step, s) => Later(Group($"step {s + 1}", 0, 0, World.Width, World.Height,
            [
                Friend("owl", -620, s == 2 ? Pose.Ears : Pose.Stand, 1.4f, -400).FacingRight(),
                step.Fox,
                .. SideBySide(3, 146).Select(y => Plank(0, y - 330, 1980, 146)),
                step.Look,
                Group("place", s == 5 ? -190 : 190, step.Y, step.Size, step.Size,
                    new Shape { Color = Color.Clear, Touchable = false },
                    LookFirst.Light(step.Size),
                    new Slot { acceptedItemType = (Item.ItemType)(s + 1) }),
                // What is needed now, and two other things.
                .. SideBySide(3, 420).Select((x, i) =>
                {
                    // Gives s at the place lies[s], and s + 1 and s + 2 at the others. In the
                    // first step lies is 1, so i = 0, 1, 2 give 2, 0, 1: egg, glass, water. The
                    // last step reaches 7, so things needs two entries more than there are steps.
                    var thing = s + (i + 3 - lies[s]) % 3;
                    // One takes salt with a spoon, too.
                    if (s == 3 && thing == 4) thing = 6;
                    // The + 1 matches the one in the slot and in answerTypeList; all three have to
                    // shift together or the right thing no longer fits.
                    return Loose(things[thing].Name, things[thing].Picture, 330).At(x, -220)
                        .Add(new Item { itemType = (Item.ItemType)(thing + 1) }).Node;
                }),
            ]))),
        ]);

        // Fox keeps one place and size, so from step to step only his pose and feeling change.
        static Node Fox(Pose pose, Feeling feeling = Feeling.None) => Friend("fox", 800, pose, 1.05f, -260).Feels(feeling);
    }

    public Node V7()
    {
        // One for each of the first five pages, and each is in the view and in that page's
        // Instead. The sixth needs none, as its Bear appears only with the answer.
        Node bear = Bear(640, Pose.Beg, 1.15f), sleepy = Bear(-560, Pose.Stand, 1.15f).Feels(Feeling.Bored), thirsty = Bear(640, Pose.Stand, 1.15f),
            proud = Bear(620, Pose.Stand, 1.2f), blows = Bear(-470, Pose.Think, 1.3f);
        // Each page has two wrong choices. The first five take one from Other in the view and one
        // from Or; the last has no Other, so Or brings both.
        return AskOnPages(new LookThenTap(), Place.Castle, "mouse",
            new QuestionPage("It goes up and down and up again.", "bounce", View(Place.Castle, Mood.Day, 1.2f, bear,
                Other("brick", "🧱", -560, -230, 340),
                Spot("bounce", 0, -150, 420, 420, Pic("🏀", 0, -190, 420), Pic("🏀", 0, -190, 300).Moves(240, 330, .1f, .4f).Moves(0, -110, .5f, .4f).Leaves(.9f),
                    Friend("🤴", 0, Pose.Hold, 1, Feet, "🏀").Comes(.9f), new Instead { of = bear }, Bear(640, Pose.Head, 1.15f).Feels(Feeling.Surprised))),
                "Boing! It's bounced to the gate, and the prince wants to play, too.").Or("🥚"),
            new QuestionPage("Don't blow on it, or it'll go out!", "burn", View(Place.Castle, Mood.Night, 1.6f, sleepy,
                Spot("burn", 60, -60, 360, 660, Pic("🕯️", 60, -80, 620), Pic("soft light", 60, 30, 1300), Pic("🕯️", 60, -80, 660),
                    Pic("🦋", 800, 330, 220).Moves(230, 260, .2f, .8f), new Instead { of = sleepy }, Bear(-560, Pose.Clap, 1.15f)),
                Other("torch", "🔦", 640, -200, 400)),
                "Candles burn. Only grown-ups light them.").Or("🎈"),
            new QuestionPage("The glass is empty, the floor is white. What happened?", "spill", View(Place.Kitchen, Mood.Evening, 1.4f, thirsty,
                Other("broken", "broken-plate", -560, -240, 380),
                Spot("spill", 60, -260, 640, 330, Spilt(40, 640), Spilt(40, 640), new Instead { of = thirsty }, Friend("🐈", -240, Pose.Bow, 1, Feet).FacingRight(), Bear(560, Pose.Kneel, 1.2f).Feels(Feeling.Yummy))),
                "If you spill milk, call the cat! And Bear comes, too.").Or("🥚"),
            new QuestionPage("Five spoons are holding hands. What are they doing?", "stick together", View(Place.Restaurant, Mood.Evening, 1.5f, proud,
                Other("fork", "fork", -600, -130, 460),
                Spot("stick together", 0, 0, 560, 640, Spoons(0, 110, 380), new Instead { of = proud }, Bear(330, Pose.Cheer, 1.35f), Spoons(330, 10, 260), Pic("frying-pan", -900, 60, 330).Moves(150, 60, .2f, .5f))),
                "They're sticking together. And here comes a pan, too!").Or(Pair("breakfast", "🥚", "🥄")),
            new QuestionPage("It's pink, and it's as big as Bear's head. One more breath, and …?", "burst", View(Place.Party, Mood.Day, 1.3f, blows,
                Spot("burst", 60, 60, 520, 520, Pic("pink bubble", 60, 60, 500), Pic("pink splash", 100, 60, 820).Floating(), new Instead { of = blows },
                    Bear(-440, Pose.Head, 1.3f).Feels(Feeling.Surprised).OnFace(Pic("pink splash", 0, 0, 0), -.2f, .8f)),
                Other("ball", "⚽", 720, -220, 360)),
                "Pop! The bubble gum has burst, and Bear has a pink hat.").Or("🧲"),
            new QuestionPage("She's mixing liquids to find something out. What's Owl doing?", "experiment", View(Place.Laboratory, Mood.Evening, 1.4f,
                Spot("experiment", 60, -80, 560, 620, AsOne(Friend("owl", -120, Pose.Point, 1.2f, Feet).FacingRight(), Brew(240, -180, 430, 0)),
                    Friend("owl", -120, Pose.Cheer, 1.2f, Feet).Feels(Feeling.Surprised), Brew(240, -180, 430, 1), Bear(680, Pose.Cheer, 1.1f).Dressed(shirt: "#6FD47E", trousers: "#6EB9FF", hands: "#FFD84A"))),
                "Her experiment is alive! And Bear is green.").Or(Bubbling("wash", Pose.Wash), Bubbling("cook", Pose.Cook)));
    }

    /// <summary>
    /// Builds two steps for each of six questions: one that asks, with the cards lying still, and
    /// one in which a card can be dragged and the outcome is shown. The outcome stands in the same
    /// place as the picture before it.
    /// </summary>
    public Node V8()
    {
        // The place in this list decides the item type, from 1 to 6, whatever the order of the
        // questions. Each Answer below must be spelled as here: IndexOf gives -1 for anything
        // else, and the table in Step then throws.
        string[] answers = ["it flies", "it sinks", "it rings", "it floats", "it grows", "it burns"];
        (string Line, string Answer, Node Before, Node After)[] asked =
        [
            ("What happens if you throw a stone into the sea?", "it sinks",
                AsOne(Water(), Bear(Pose.Hold, "🪨")),
                AsOne(
                    Water(),
                    Bear(Pose.Cheer),
                    Sunk(Pic("🪨", 260, 200, 230).Moves(260, 10, 0, .7f)),
                    Pic("💦", 260, 190, 250).Comes(.4f),
                    Pic("🐠", 420, 20, 150).Moves(410, 130, .7f, .4f).Turns(50, .7f, .4f))),
            ("And if you put a rubber duck on the water?", "it floats",
                AsOne(Water(), Bear(Pose.Hold, "rubber-duck")),
                AsOne(Water(), Bear(Pose.Cheer), Friend("mouse", 260, Pose.Cheer, .7f, 130).Comes(.4f), Pic("rubber-duck", 290, 110, 360).Wobbles(8, .1f, .5f))),
            ("What happens if you let go of your party balloon?", "it flies",
                OnAnIsland(Friend("mei", -20, Pose.PointUp, .72f, 20), Pic("🎈", 120, 290, 230)),
                OnAnIsland(Friend("mei", -20, Pose.Jump, .72f, 20).Feels(Feeling.Surprised), Pic("🎈", 120, 290, 230).Moves(260, 430, 0, 1.4f))),
            ("What happens if you leave the toast on the fire?", "it burns",
                OnAnIsland(Friend("panda", -150, Pose.SitOnTheGround, .8f, 20).Feels(Feeling.Asleep), Pic("campfire", 170, 110, 260), Pic("toast", 170, 250, 200)),
                OnAnIsland(Friend("panda", -150, Pose.Head, .8f, 20).Feels(Feeling.Surprised), Pic("campfire", 170, 110, 260),
                    Pic("black toast", 170, 250, 200),
                    Pic("smoke", 200, 400, 220).Grows(1.3f, .2f, 1.5f))),
            ("What happens if you shake a bell?", "it rings",
                OnAnIsland(Friend("🐒", -150, Pose.Stand, .75f, 20), Post(), Pic("🔔", 170, 180, 340)),
                OnAnIsland(Friend("🐒", -150, Pose.Cheer, .75f, 20), Post(), Pic("🔔", 170, 180, 340).Wobbles(24, 0, .2f), Pic("🐬", 360, -160, 220).Moves(380, 150, .2f, .6f), Pic("🎶", 0, 380, 170).Comes(.2f))),
            ("And if you give a plant water and light?", "it grows",
                OnAnIsland(Friend("rabbit", -130, Pose.Water, .6f, 20), Pic("🌱", 170, 90, 180), Pic("☀️", 390, 370, 180)),
                OnAnIsland(Friend("rabbit", -130, Pose.Cheer, .6f, 20), Pic("🌻", 170, 110, 230).Grows(2, 0, 1).Moves(170, 220, 0, 1), Pic("☀️", 390, 370, 180))),
        ];
        // One opening line and two entries for each question make 13 problems, the second of each
        // pair without a line of its own. The 12 steps follow the same order, so steps[k] belongs
        // to problems[k + 1].
        var part = new C11_L08_V8
        {
            isGlad = true,
            problems = [Ask("The sea is a big laboratory! What happens here?"), .. asked.SelectMany(a => new Question[] { Ask(a.Line), new() })],
            answerTypeList = [.. asked.Select(a => TypeOf(a.Answer))],
        };
        // While one tries, it gets evening and night and day again.
        Mood[] hours = [Mood.Day, Mood.Day, Mood.Evening, Mood.Night, Mood.Evening, Mood.Day];
        // The picture before the answer is needed in both steps, so the first gets a copy and the
        // node isn't put into two groups. Both steps of a question share an hour, and hours needs
        // an entry for each question.
        Node[] steps = [.. asked.SelectMany((a, i) => new[] { Step(hours[i], Near(a.Before.Copy()), a.Answer, null), Step(hours[i], Near(a.Before), a.Answer, Near(a.After)) })];
        var scene = part.OnTheSea("🧪", steps[0], "pip");
        // The ship sails on the water, and the beach is far away.
        scene["hello"].Add(Landscape(Place.Sea, 1.8f, -700, 100), 0);
        // The first step is already in through OnTheSea, so the second goes to index 2, and
        // steps[k] always to k + 1.
        foreach (var (i, step) in steps.Skip(1).Index()) scene.Add(step, i + 2);
        // When all is tried out, everybody waves to the ship and has something left.
        var all = Later(AsOne(Landscape(new(Place.Sea, Mood.Evening), 1.8f, -700, 100),
            Friend("panda", -160, Pose.Hold, 1.05f, Feet, "black toast"), Friend("rabbit", 230, Pose.Hold, 1.05f, Feet, "🌻"), Friend("bear", 650, Pose.Cheer, 1.2f, Feet), new Confetti()));
        // Comes right after the last step, which went to index steps.Length.
        scene.Add(all, steps.Length + 1);
        // Counted from the end, so the link moves along when a question is added. It needs the
        // same object that was put into the scene.
        steps[^1].Add(new Instead { of = all });
        return scene;

        Item.ItemType TypeOf(string answer) => (Item.ItemType)(Array.IndexOf(answers, answer) + 1);

        // While it is asked, the answers lie there already.
        Node Step(Mood hour, Node before, string right, Node? after)
        {
            // Null marks the asking step: the group is then called "question", the gap gets no
            // slot and the cards can't be dragged. The words still come from right, so the same
            // cards lie in the same places in both steps.
            var answer = after is null ? null : right;
            var at = Array.IndexOf(answers, right);
            // The right one lies at another place each time.
            List<string> three = [answers[(at + 1) % 6], answers[(at + 2) % 6]];
            // The table goes by the place in answers, not by the number of the question. For "it
            // sinks", at is 1: the next two are "it rings" and "it floats", and the right one goes
            // between them. For "it burns" % 6 wraps round to the first two answers. A seventh
            // answer means changing both sixes and the table.
            three.Insert(new[] { 2, 1, 0, 2, 1, 0 }[at], right);
            // The cards are 360 wide and 376 apart, which leaves 16 between them. The gap is
            // slightly larger than a card and ends at -225, just left of the first card at -210.
            return Later(Group(answer is null ? "question" : "answer", 0, 0, World.Width, World.Height,
            [
            Landscape(new(Place.Sea, hour), 1.8f, -700, 100),
            before,
            after is null ? null! : Later("right", after).With(new Instead { of = before }),
            Gap("place", 370, 130).At(-410, -325).With(answer is null ? null : new Slot { acceptedItemType = TypeOf(answer) }),
            .. three.Select((text, i) =>
                Home(
                    DragCard(text, 360, 122, longest: 10).Add(new Item { itemType = TypeOf(text), isDraggable = answer is not null }).Node,
                    -30 + i * 376, -325)),
            ]));
        }

        // It happens right before us, and the ship looks on.
        static Node Near(Node picture) => Group("near", 168, -195, 0, 0, picture).Sized(1.6f);

        // The beam reaches from 150 to 360, so it covers the bell's middle at 170 and meets the
        // post at its right end.
        static Node Post() => AsOne(Box(345, 190, 26, 360, 10, "#B97B4B", "#8A5A3C"), Box(255, 360, 210, 26, 10, "#B97B4B", "#8A5A3C"));

        // Changes the node it is given and hands the same one back. The stone is drawn in front of
        // the water, so it is the faintness that makes it look sunk.
        static Node Sunk(Node stone)
        {
            stone.Opacity = .45f;
            return stone;
        }

        // Its surface is at 115, so the stone starts above it at 200 and ends below it at 10.
        static Node Water() => Flat("water", 0, -10, 1960, 250, "#5DB5F2B0", 0);

        // Hides the Bear of the class within V8. The boat comes after him and covers his lower
        // half, so he sits in it.
        static Node Bear(Pose pose, Sprite? holds = null) => AsOne(Friend("bear", -110, pose, .78f, 50, holds), Pic("🛶", -110, 70, 430));

        // The two ovals both end at 90 on top, but the darker one reaches 20 lower and shows as
        // the shore. What is passed in comes last and so stands in front of sand, palm and grass.
        static Node OnAnIsland(params IEnumerable<Node> with) => AsOne([Water(), Oval(40, 5, 760, 170, "#D9B06C", "#C2934F"), Oval(40, 15, 740, 150, "#FBE9BC", "#EBC884"), Pic("scenery/palm", -270, 190, 400), Pic("scenery/dune grass", 370, 60, 170), .. with]);
    }
}
