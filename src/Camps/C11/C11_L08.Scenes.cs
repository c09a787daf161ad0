/*
 * Builds the nine scenes of a lesson about experiments, in which sentences with "if" are tied to
 * what happens next. Paint runs when the assembly is loaded and registers drawings under the names
 * held in constants, so that each scene can show them like any other picture. The V methods each
 * return one node tree and don't depend on each other. In the games, a part object holds questions
 * and answers while the nodes show them; the two are matched by list position, by item number or
 * by equal text. Most changes therefore have to be made on both sides.
 */
using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Experiment day: what bounces, what breaks, and what is on the ceiling afterwards.</summary>
public sealed class C11_L08 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What happens if…?", "⚗️");

    /// <summary>
    /// Nine places by scene order, so index n - 1 belongs to scene n. V3, V5 and V6 name Bedroom,
    /// SchoolYard and Classroom again when they build their scene, and V8 is built on the sea, so
    /// these have to be changed together.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Laboratory,
        Place.Laboratory,
        Place.Bedroom,
        Place.Kitchen,
        Place.SchoolYard,
        Place.Classroom,
        Place.Laboratory,
        Place.Sea,
        Place.Park,
    ];

    /// <summary>
    /// Nine speakers in the same order as Places. V8 hands "pip" to its scene itself, which agrees
    /// with index 7 here.
    /// </summary>
    public override string[] Hosts => ["owl", "owl", "fox", "zarir", "rabbit", "owl", "mouse", "pip", "fox"];

    /// <summary>
    /// Paint draws a picture for each of these names except Burst, which is only shown. The names
    /// are also plain text: V4 writes Stick into its stage directions, where commas part the
    /// entries, so a comma in that name would cut it in two.
    /// </summary>
    const string Experiment = "Owl's green bubbles", Result = "three drawings and a tick", Bounce = "ball and its jumps", Burst = "burst-balloon",
        Spill = "spilled milk", Stick = "magnet full of spoons", Broken = "broken egg";

    /// <summary>
    /// The hex text is converted into a Color when the class is initialised, which is why these
    /// can't be const. Eight digits instead of six add the opacity as the last pair.
    /// </summary>
    static readonly Color water = "#9BD8F8C0", milk = "#FFFFFF";

    /// <summary>
    /// The runtime calls this by itself before other code of the assembly is used, so no scene has
    /// to ask for its pictures. The attribute demands a static method without parameters or result
    /// that the whole assembly can reach; making it private stops the build. Each drawing is handed
    /// over as a lambda, under the name by which the scenes look it up.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Later pieces cover earlier ones, so the liquid comes after the flask. Its corners follow
        // the slanting glass: at height -60 the left wall is at about 83 and the liquid starts at
        // 84. If the flask is reshaped, the second path has to be worked out again.
        Sprite.Paint(Experiment, () =>
        [
            Friend("owl", -130, Pose.Point, 1, -290).FacingRight(),
            Cut("M 90 60 L 250 60 L 250 -20 L 290 -250 L 50 -250 L 90 -20 Z", 24, "#D6F0FFD0"),
            Cut("M 84 -60 L 256 -60 L 284 -240 L 56 -240 Z", 20, "#57C568", "#3E9C55"),
            Oval(130, 120, 90, 90, "#8FE39A"),
            Oval(220, 180, 120, 120, "#6FD47E"),
            Oval(110, 230, 70, 70, "#A9EFB2"),
        ]);
        // The blue strip ends flush with the paper: -215 minus half of 40 is -235, which is half
        // the page width of 470. V9 speaks of three drawings and a tick, so the number of pictures
        // on the page is part of the lesson.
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
        // The floor's upper edge is at -250 + 15 = -235, and the line is 16 thick and touches down
        // at -220, so the jumps end just above it. Each arc is lower than the last, and the ball
        // is drawn where the line stops.
        Sprite.Paint(Bounce, () =>
        [
            Flat("floor", 0, -250, 580, 30, "#A9704A", 15),
            Stroke("M -280 200 Q -230 200 -190 -220 Q -90 240 10 -220 Q 70 60 130 -130", 16, "#FFC93C"),
            Pic("🏀", 170, -60, 210),
        ]);
        // Glass and milk are turned as one group. Turned singly, each would tip round its own
        // centre and the milk would slide out of the glass.
        Sprite.Paint(Spill, () =>
        [
            Flat("table", 0, -190, 590, 210, "#C98E5C", 40),
            Oval(-70, -200, 450, 150, milk, "#DCE6F2"),
            Oval(-220, -240, 180, 90, milk),
            Group("glass", 140, -60, 0, 0,
                Flat("glass", 0, 0, 210, 330, "#8CC7EE", 30),
                Flat("milk", 0, -50, 170, 200, milk, 24)).Turned(80),
        ]);
        // The magnet comes last so that it covers the ends of the four spoons, which makes them
        // seem to hang from it.
        Sprite.Paint(Stick, () =>
        [
            Pic("🥄", -180, -110, 260).Turned(50),
            Pic("🥄", -60, -170, 260).Turned(25),
            Pic("🥄", 60, -170, 260),
            Pic("🥄", 180, -110, 260).Turned(-30),
            Pic("🧲", 0, 90, 380).Turned(-135),
        ]);
        // White first, then the yolk, then the shells: in another order the white would hide the
        // rest.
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
    static Node Glass(float level, float egg = 0, bool salty = false) => Group("glass", 190, 130, 0, 0,
    [
        Flat("water", 0, -190 + level / 2, 250, level, salty ? "#7CC4EE" : "#9BD8F8", 20),
        .. salty ? InRows(6, 3, 70, 60, 0, -120).Select(at => Oval(at.X, at.Y, 12, 12, Color.White)) : [],
        egg == 0 ? Flat("nothing", 0, 0, 1, 1, Color.Clear) : Pic("🥚", 0, egg, 150),
        Group("rim", 0, 0, 280, 420, new Shape { Color = "#FFFFFF30", Radius = 26, Border = 10, BorderColor = "#8FB9D8", Touchable = false }),
        Flat("gleam", -95, 20, 18, 280, "#FFFFFFB0", 9),
    ]);

    /// <summary>
    /// Spares the story from naming the place on each page. Pieces may be given one by one or as a
    /// single list in brackets, which pages with computed rows make use of.
    /// </summary>
    static Node Lab(params IEnumerable<IPiece?> with) => Page(Place.Laboratory, with);

    /// <summary>
    /// Moves on one piece are chained by time: the ball falls from .8 for .3 seconds, so the next
    /// jump starts at 1.1, and the following ones at 1.6 and 2.1. When one length changes, all
    /// later starts have to shift. The egg works alike: its fall ends at .7, and at .8 it leaves
    /// while the broken one comes.
    /// </summary>
    public Node V1() => Story(
        ([("owl happy", "Today is experiment day! Who has a question?")],
            Lab(
                Friend("owl", -480, Pose.PointUp, 1.25f),
                Panel("sign", 140, 260, 640, 170, "#FFF3D6", Text("Experiment day", 76, 0, 0, 600, weight: 800)),
                Friend("rabbit", 40, Pose.Cheer, .95f),
                Friend("mouse", 330, Pose.Cheer, 1.1f),
                Friend("bear", 640, Pose.Cheer, .9f))),
        ([("rabbit", "What happens if I drop this?")],
            Lab(
            [
                Friend("rabbit", -420, Pose.Point, 1.3f),
                .. LongTable(-60, 420, -140),
                Pic("🏀", -260, 40, 190).Moves(-130, -290, .8f, .3f).Moves(180, 260, 1.1f, .5f).Moves(560, -280, 1.6f, .5f).Moves(760, 60, 2.1f, .5f),
            ])),
        ([("owl", "It bounces. That's our first result.")],
            Lab(Friend("owl", -330, Pose.Write, 1.4f), Pic(Bounce, 400, 30, 620))),
        ([("mouse", "What happens if you drop an egg?")],
            Lab(
            [
                .. LongTable(-200, 500, -40),
                Friend("mouse", 40, Pose.Push, 1.1f, -20).AtIt().FacingRight(),
                Pic("🥚", 300, 75, 200).Moves(440, 75, .5f, 1.2f),
                Friend("owl", -620, Pose.Stand, 1.1f).Feels(Feeling.Worried),
            ])),
        ([("owl", "If you drop an egg, it breaks. Write that down!")],
            Lab(
                Friend("owl", -330, Pose.Stand, 1.4f).OnFace(Pic(Broken, 0, 0, 0), -.3f, .6f),
                Pic("🥚", 200, 340, 170).Moves(200, -300, .2f, .5f).Leaves(.8f),
                Pic(Broken, 200, -290, 260).Comes(.8f),
                Friend("mouse", 560, Pose.Write, 1.35f))),
        ([("bear effort", "And what happens if I never stop?")],
            Lab(
                Friend("bear", -420, Pose.Mouth, 1.15f),
                Pic("🎈", 220, 30, 420).Grows(1.8f, .2f, 3),
                Friend("rabbit", 780, Pose.Ears, 1.05f).Feels(Feeling.Scared))),
        ([("rabbit surprised", "It bursts! Now we know.")],
            Lab(
                Pic(Burst, 200, 220, 520),
                Friend("rabbit", 240, Pose.SitOnTheGround, 1.3f),
                Friend("bear", -460, Pose.Fall, 1.15f),
                Flat("piece", -100, -300, 70, 40, Color.Red, 12).Turned(-20),
                Flat("piece", 560, -320, 90, 40, Color.Red, 12).Turned(30),
                Flat("piece", 760, -290, 60, 40, Color.Red, 12))),
        ([("fox", "What happens if I shake this bottle?")],
            Lab(
                Friend("fox", -100, Pose.Hold, 1.45f, holds: "🍾"),
                Friend("owl", 560, Pose.Stand, 1.15f).Feels(Feeling.Scared),
                Pic("🫧", -330, 120, 170))),
        ([("owl worried", "Not in here, Fox!")],
            Lab(Pic("☔", 330, 300, 480), Friend("owl", 330, Pose.PointUp, 1.15f), Friend("fox", -330, Pose.Jump, 1.3f))),
        ([("fox happy", "Let's try it!")],
            Lab(
            [
                Friend("fox", -60, Pose.Cheer, 1.35f),
                Pic("🍾", -60, 190, 230).Turned(30),
                .. Enumerable.Range(0, 9).Select(i => Pic("💦", -60, 240, 170).Moves(-700 + i * 175, 330 - i % 3 * 130, .2f + i * .06f, .5f)),
                Pic("☔", 620, 210, 460),
                Friend("owl", 620, Pose.PointUp, 1),
            ])),
        ([("owl", "And the result, please?")],
            Lab(
            [
                Friend("owl", -360, Pose.Write, 1.35f),
                Friend("fox", 360, Pose.Shoulders, 1.25f).Feels(Feeling.Shy),
                .. SideBySide(7, 260).Select((x, i) => Pic("💧", x, 400, 110).Moves(x, -300, .3f * (i % 4), 1.6f)),
            ])),
        ([("fox", "It's on the ceiling, on the lamp, and on Bear."), ("bear yummy", "Again, please!")],
            Lab(
            [
                Friend("fox", -420, Pose.PointUp, 1.25f),
                Friend("bear", 300, Pose.Stand, 1.25f),
                .. SideBySide(5, 330).Select(x => Oval(x, 500, 260, 130, "#FFE36E")),
                Oval(300, 300, 220, 90, "#FFE36E"),
                Oval(210, 230, 40, 130, "#FFE36E"),
                Oval(390, 210, 36, 110, "#FFE36E"),
            ])));

    /// <summary>
    /// Step s asks for things[s], so both lists must keep the same order; the sock has no step and
    /// stays as a wrong choice to the end. In Glass, the water grows from a fixed bottom: level 300
    /// puts its centre at -40 and its surface at 110. An egg height of 0 means no egg, -110 lets it
    /// lie on the bottom and 90 lets it float near the surface, so an egg can't be placed at
    /// exactly 0.
    /// </summary>
    public Node V2()
    {
        (string Name, Sprite Picture)[] things =
        [
            ("glass", "glass"), ("water", "jug"), ("egg", "🥚"), ("salt", "🧂"), ("spoon", "🥄"), ("pencil", "✏️"), ("sock", "🧦"),
        ];
        (string Line, Node Look, float Y, float Size)[] steps =
        [
            ("First we need a tall glass.", Group("nothing yet", 190, -60, 0, 0, Oval(0, 0, 300, 50, "#00000020")), 130, 340),
            ("Now pour in some water.", Glass(0), 250, 260),
            ("Put it in gently. It mustn't break!", Glass(300), 120, 150),
            ("Plop! The sea is salty, says Fox, so let's add six spoons.", Glass(300, -110), 300, 230),
            ("Mix it, but don't spill it.", Glass(300, -110, salty: true), 210, 280),
            ("Look, it can swim! Write down the result.",
                Group("result", 0, 0, 0, 0,
                    Glass(300, 90, salty: true),
                    Panel("notebook", 620, 130, 360, 440, "#FFFDF2", Pic("🌊", 0, 90, 210), Pic("🥚", 0, 160, 100))),
                30,
                210),
        ];
        // The pencils and socks of the world wait in a row, in no order.
        int[] row = [3, 0, 5, 2, 6, 1, 4];
        // The expected items are numbered 1 to 6, one for each step. Slots and items below use the
        // same index + 1, and the cast ties all of this to the numeric values of ItemType.
        var part = new C11_L08_V2 { isGlad = true, wrongAudio = "fx:wrong", answerTypeList = [.. steps.Select((_, i) => (Item.ItemType)(i + 1))] };
        // Has to come before the questions are built, because the next statement reads the opening
        // sentence back from contentList.
        Tell(part, "My next experiment: can an egg swim?");
        // Seven questions for six steps: the first is only the greeting and belongs to the "hello"
        // group. From then on, question s + 1 goes with step s.
        part.problems = [Ask(part.contentList[0]), .. steps.Select(s => Ask(s.Line))];
        // After the backdrop come the greeting and then the six steps, in the order of the
        // questions. The target frame sits over the glass at 190, except in the last step, where
        // it moves to 620 because the pencil goes to the notebook. Things with an index below s
        // are used up and left out. The others keep their place in the row since the index is
        // taken before filtering, so nothing jumps: in step 5 only sock and pencil are left, at
        // 410 and 0.
        return Scene(part,
        [
            new Backdrop(Place.Laboratory),
            Group("hello", 0, 0, World.Width, World.Height,
                Friend("owl", -300, Pose.Hold, 1.4f, holds: "🥚"),
                Friend("fox", 420, Pose.Swim, 1.2f, -250),
                Pic("🥚", 480, 260, 190).Moves(620, 260, .4f, 2)),
            .. steps.Select((step, s) => Later(Group($"step {s + 1}", 0, 0, World.Width, World.Height,
            [
                Friend("owl", -740, s == 2 ? Pose.Ears : Pose.Point, 1.05f),
                Box(205, -242, 1450, 206, 44, "#FFE6B5", "#F3C987"),
                .. LongTable(-540, 930, -95),
                step.Look,
                Group("place", s == 5 ? 620 : 190, step.Y, step.Size, step.Size,
                    new Shape { Color = "#FFFFFF40", Radius = 50, Border = 10, BorderColor = Color.Yellow, Touchable = false },
                    new Slot { acceptedItemType = (Item.ItemType)(s + 1) }),
                .. row.Index().Where(r => r.Item >= s).Select(r =>
                {
                    // Row holds indexes into things, not the things themselves. That keeps the
                    // mixed order on the table apart from the order of the steps.
                    var (name, picture) = things[r.Item];
                    // The middle of seven places is index 3, at x = 205, so they run from -410 to
                    // 820. The number on the item comes from its index in things and not from its
                    // place in the row; otherwise the slot, which wants s + 1, would accept the
                    // wrong thing. Add returns the item, and .Node leads back to the group.
                    return Group(name,
                        205 + (r.Index - 3) * 205,
                        -245, 190, 190, new Shape { Color = Color.Clear },
                        Pic(picture, 0, 0, 188),
                        WrongSign(120))
                        .Add(new Item { itemType = (Item.ItemType)(r.Item + 1) }).Node;
                }),
            ]))),
        ]);
    }

    /// <summary>
    /// Each line keeps the beginning of a sentence, the missing word, the full sentence to be read
    /// out and a picture. The word is the key between question and card, so it has to be different
    /// in each line: with a repeated one, the search by word below would give both cards the
    /// sentence of the first.
    /// </summary>
    public Node V3()
    {
        (string Left, string Word, string Said, Node Shows)[] lines =
        [
            ("If you drop a rubber ball, it", "bounces", "If you drop a rubber ball, it bounces.", Pic(Bounce, 0, 0, 270)),
            ("If a balloon meets a cactus, it", "bursts", "If a balloon meets a cactus, it bursts.",
                AsOne(Pic("🌵", 70, -20, 210), Pic("🎈", -70, 20, 190))),
            ("If you light a candle, it", "burns", "The candle burns. Happy birthday, notebook!", AsOne(Pic("🎂", 0, 0, 250))),
            ("If a plate falls on the floor, it", "breaks", "If a plate falls on the floor, it breaks.", Pic("plate", 0, 0, 240).Turned(-25)),
            ("If butter lies in the sun, it", "melts", "If butter lies in the sun, it melts.",
                AsOne(Pic("☀️", 70, 70, 150), Pic("🧈", -20, -40, 220))),
            ("If honey gets on your hand, your hand", "sticks", "If honey gets on your hand, your hand sticks.",
                AsOne(Pic("🍯", -60, 0, 200), Pic("🖐🏻", 80, 0, 180))),
        ];
        // Sorted by alphabet so that the cards don't follow the order of the questions: "breaks"
        // is fourth in the lines but second among the cards.
        string[] words = [.. lines.Select(l => l.Word).Order()];
        // A question expects the word, and a card carries the same word as its identifier. The
        // cards and their nodes are both made from words, so position i means the same card in
        // both lists. Zip stops at the shorter side: InRows gives six places here, and a seventh
        // word would need a seventh place to get its node.
        var part = new C11_L08_V3
        {
            _desc_string = "Fox spilled his milk on the notebook! Which words are missing?",
            problems = [.. lines.Select(l => Ask($"{l.Left} …", l.Word))],
            cards = [.. words.Select(w => (w, Array.Find(lines, l => l.Word == w).Said)).Select(w => new Card
            {
                _identifier = w.w, _rightdescription = w.Said, _rightaudio = Spoken(w.Said),
            })],
            cardTransList = [.. words.Zip(InRows(6, 3, 440, 142, 190, -215), (w, at) => WordCard(w, 400, 120, at.X, at.Y))],
        };
        // Set after the object is built because it reads the text from it, which an initialiser
        // can't do with its own object. The voice is named here, so this line is spoken by mei.
        part._desc_clip = Spoken(part._desc_string, "mei");
        // The panel wraps the card nodes made above, so it too has to wait for the finished
        // object. The same node goes into the scene below; a newly built one would leave the part
        // holding a panel that isn't on the stage.
        part.PanelTrans = Later(Group("words", 0, 0, 0, 0, part.cardTransList));
        // The six notebook pages and the "start" page share the same centre and size, so that one
        // can take the place of another without a jump. The answer text is empty at first and lies
        // exactly on the gap, with the same 150, -80 and 420 by 130.
        return On(Place.Bedroom, Scene(part,
        [
            .. lines.Select((line, i) => Later(Group($"line {i + 1}", 190, 165, 1400, 520,
                Notebook(),
                Group("picture", -480, 0, 300, 300, line.Shows),
                Text(line.Left, 66, 150, 90, 820, 180, weight: 800),
                Pill("gap", 150, -80, 420, 130, "#DCE6F2"),
                Later("answer", Text("", 84, 150, -80, 420, 130, Color.Green.Darker(.25f), weight: 800))))),
            Friend("fox", -750, Pose.Shoulders, 1).Feels(Feeling.Shy),
            Later("start", Group("", 190, 165, 1400, 520, Notebook(), Pic(Spill, -60, -10, 500))),
            part.PanelTrans,
        ]));

        // Makes a new notebook on each call, because each page needs nodes of its own. Nine rings
        // 150 apart span 1200 of the 1400 width and sit on the upper edge. The two pale ovals are
        // the milk that has dried on the paper.
        static Node Notebook() => Panel("notebook", 0, 0, 1400, 520, "#FFFDF2",
        [
            .. InRows(9, 9, 150, 0, 0, 250).Select(at => Flat("ring", at.X, at.Y, 22, 60, "#8CA0C4", 11)),
            Oval(470, -150, 330, 190, "#EAF2FA"),
            Oval(560, 120, 190, 120, "#EAF2FA"),
        ]);
    }

    /// <summary>
    /// Each entry has the speaker with mood, the sentence, and what changes on stage. The stage is
    /// carried on from line to line: the magnet with spoons put down in the second line is what
    /// "goes" in the third, and mum comes only in the fifth. A line moved or dropped can thus leave
    /// a later one speaking of something that isn't there.
    /// </summary>
    public Node V4() => Dialogue(
        ("zarir proud 🧲 at -420", "I'm a magician. Spoons, come to me!", "🥄 at -200 60, fox surprised at 420"),
        ("fox surprised", "They stick together! Let's try it with pans!", $"🥄 goes, {Stick} at -40 -180, zarir claps happy"),
        ("zarir", "What happens if you walk through the kitchen?", $"{Stick} goes, fox 🧲 happy"),
        ("fox effort", "Nothing. It's very … heavy …", "frying-pan at 40 60 size 1.1, fork at 270 60, pot at 180 -250, fox 🧲 at 130, zarir laughs"),
        ("mum worried comes at 640", "Where's my soup pot?", "fox shy, zarir laughs"),
        ("fox shy", "We stick together, Mum. All of us!", "mum laughs, zarir laughs"));

    /// <summary>
    /// Causes and results are listed in different orders, so that no pair lies side by side: the
    /// egg is in the first row, "it breaks" in the third. The texts are the keys as well. Those in
    /// asked have to equal a text on the left and one on the right, letter for letter.
    /// </summary>
    public Node V5()
    {
        (string Text, Sprite Picture)[] left =
        [
            ("you drop an egg", "🥚"),
            ("you kick a ball at a wall", "⚽"),
            ("a glass falls over", "🥛"),
            ("a balloon is too full", "🎈"),
            ("a magnet meets a nail", "🧲"),
        ];
        (string Text, Sprite Picture)[] right =
        [
            ("it bursts", Burst),
            ("they stick together", Stick),
            ("it breaks", Broken),
            ("the milk spills", Spill),
            ("it bounces back", Bounce),
        ];
        (string Line, string If, string Then, string Reply)[] asked =
        [
            ("Jun plays football in front of the house.", "you kick a ball at a wall", "it bounces back",
                "If you kick a ball at a wall, it bounces back."),
            ("Mouse's breakfast rolls off the table.", "you drop an egg", "it breaks", "Now it's two breakfasts."),
            ("Bear blows, and blows, and blows.", "a balloon is too full", "it bursts", "Bang! Now it has burst."),
            ("The cat walks across the breakfast table.", "a glass falls over", "the milk spills", "She wanted that!"),
            ("Dad drops his tools into one box.", "a magnet meets a nail", "they stick together", "Now they're best friends."),
        ];
        // Shared by all ten cards. With rows 145 apart, a height of 128 leaves 17 between two
        // cards.
        const float width = 690, height = 128;
        // The card is named by its text, and row i lies at 330 - i * 145, so the fifth is at -250.
        // The picture is placed from the left edge: 72 - 345 = -273, and being 112 wide it ends at
        // -217. The face with the text begins at -210, so the two don't touch; a larger picture
        // would need a narrower face.
        Node CardOf(string text, Sprite picture, float x, int i, Color colour) => Group(text, x, 330 - i * 145, width, height,
            new Shape { Color = Color.White, Bottom = colour, Radius = 40, Shadow = 8 },
            RightMark(width, height),
            Group("face", 60, 0, width - 150, height, Text(text, 54, 0, 0, width - 160, height, weight: 800)),
            Pic(picture, 72 - width / 2, 0, 112),
            WrongSign(90));
        // The two halves of an answer are joined by a comma, as in "you drop an egg,it breaks", so
        // no card text may contain one itself. The cards and their nodes both list the left side
        // before the right, and the replies and their clips follow the order of the questions.
        // Sorting one of these lists alone would pair the wrong entries.
        var part = new C11_L08_V5
        {
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.If},{a.Then}"))],
            rightTexts = [.. asked.Select(a => a.Reply)],
            _rightClips = Spoken(asked.Select(a => a.Reply)),
            cards = [.. left.Concat(right).Select(c => new Card { _identifier = c.Text })],
            cardTransList =
            [
                .. left.Select((c, i) => CardOf(c.Text, c.Picture, -420, i, "#FFE3B0")),
                .. right.Select((c, i) => CardOf(c.Text, c.Picture, 400, i, "#CFE8FF")),
            ],
        };
        // The two panels come first so that the cards lie on top of them. Their centres, -420 and
        // 400, are those of the two card columns and have to be moved together with them.
        return On(Place.SchoolYard, Scene(part,
            Panel("if", -420, 45, 760, 800, "#FFF3D6", Pill("if", 60, 400, 150, 100, Color.Orange).Says("If")),
            Panel("then", 400, 45, 760, 800, "#EAF7FF"),
            Group("cards", 0, 0, 0, 0, part.cardTransList)));
    }

    /// <summary>
    /// Shows on the board how two short sentences become one. Three pages put "If" in front and are
    /// made by Joined; the one about the colours changes the order of its halves and so calls Whole
    /// directly with other pieces and spots.
    /// </summary>
    public Node V6()
    {
        // Heights of the two rows on the board: the pieces are put together in the upper one, and
        // the full sentence appears in the lower one.
        const float first = 280, second = 60;
        // A card that can't be touched, since the scene moves it by itself. Without a colour it is
        // white, which leaves yellow for "If" and green for the full sentence.
        Node Words(string text, float x, float y, float width, Color? colour = null) =>
            Group(text,
                x, y, width, 130, new Shape { Color = colour ?? Color.White, Radius = 40, Shadow = 8, Touchable = false },
                Text(text, 64, 0, 0, width - 40, 130, weight: 800));
        // An empty group of no size that marks a position. The moving part receives nodes as its
        // goals, so even a bare point has to be a node in the scene.
        Node Spot(float x, float y) => Group("spot", x, y, 0, 0);

        // "If" goes to the front, and the second sentence to the end.
        Node Joined(string one, string other, string whole, params IEnumerable<Node> after)
        {
            // The goals are spaced by the widths of the cards. "If" at -270 ends at -205, and the
            // first sentence at 60 begins at -180; that one ends at 300, and the second, at 560,
            // begins at 320. A sentence too long for 480 therefore needs new goals as well. The
            // last two goals repeat the first two columns in the lower row.
            var moves = new C11_L08_V6_0
            {
                trans0 = Words("If", -640, 120, 130, Color.Yellow),
                trans1 = Words(one, 60, first, 480),
                trans2 = Words(other, 820, -240, 480),
                pos0 = Spot(-270, first),
                pos1 = Spot(560, first),
                pos2 = Spot(60, second),
                pos3 = Spot(-270, second),
            };
            // The "If" card is listed last so that it passes over the other two. All four goals
            // are handed on as well: only what is put into the page becomes part of the scene.
            return Whole(moves, [moves.trans1, moves.trans2, moves.trans0], [moves.pos0, moves.pos1, moves.pos2, moves.pos3], whole, 12.5f, after);
        }

        // Builds the page for both kinds of movement. The pieces and the component that moves them
        // share one group. The full sentence is added after them in the lower row and appears at
        // the given second, 12.5 or 11, so that it comes on top when the moving is over. The
        // pictures in after are drawn last.
        Node Whole(Component moves, Node[] pieces, Node[] spots, string whole, float at, IEnumerable<Node> after) => new Node("page")
        {
            With =
            {
                Board(),
                Friend("owl", -740, Pose.PointUp, 1.05f),
                spots,
                Group("pieces", 0, 0, 0, 0, [.. pieces, moves]),
                Words(whole, 195, second, 1320, "#D8F5CF").Comes(at),
                after,
            },
        }.Fill();

        // Starts with the "if" half on the left and "You get green" on the right. The goals lie
        // one row lower with the halves exchanged: 520 wide at -190 ends at 70, 700 wide at 480
        // begins at 130, so 60 stays free between them.
        var turned = new C11_L08_V6_1
        {
            trans0 = Words("You get green", 540, first, 520),
            trans1 = Words("if you mix blue and yellow", -130, first, 700),
            pos0 = Spot(-190, second),
            pos1 = Spot(480, second),
        };
        (string[] Lines, float[] Delays, Node Page)[] pages =
        [
            (["You heat ice.", "It melts.", "If you heat ice, it melts."], [.5f, 4.5f, 4],
                Joined("you heat ice,", "it melts.", "If you heat ice, it melts.",
                    Pic("🧊", 300, -250, 230).Leaves(6),
                    Pic("puddle", 300, -260, 290).Comes(6),
                    Pic("🔥", 620, -250, 190))),
            (["You forget the toast.", "It burns.", "If you forget the toast, it burns."], [.5f, 4.2f, 4],
                Joined("you forget the toast,", "it burns.",
                    "If you forget the toast, it burns.",
                    Pic("toast", 300, -250, 230),
                    Pic("smoke", 300, -170, 260).Comes(6))),
            (["You mix blue and yellow.", "You get green.", "You get green if you mix blue and yellow."], [.5f, .5f, 5.5f],
                Whole(turned, [turned.trans1, turned.trans0], [turned.pos0, turned.pos1], "You get green if you mix blue and yellow.", 11,
                [
                    Oval(180, -260, 250, 130, "#3D9BFF").Moves(330, -260, 7, 1.5f),
                    Oval(560, -260, 250, 130, "#FFC93C").Moves(400, -260, 7, 1.5f),
                    Oval(365, -260, 340, 150, "#57C568").Comes(8.5f),
                ])),
            (["Fox sings.", "Everybody runs.", "If Fox sings, everybody runs."], [.5f, 4.5f, 4],
                Joined("Fox sings,", "everybody runs.", "If Fox sings, everybody runs.",
                    Friend("fox", -330, Pose.Sing, .62f, -350),
                    Friend("bear", 260, Pose.Stand, .5f, -350).Does(Pose.Run, 6).Moves(1200, -350, 6.5f, 3),
                    Friend("mouse", 480, Pose.Stand, .7f, -350).Does(Pose.Run, 6).Moves(1300, -350, 6.5f, 3),
                    Friend("panda", 700, Pose.Stand, .5f, -350).Does(Pose.Run, 6).Moves(1400, -350, 6.5f, 3))),
        ];
        // The last of the three lines on each page is the full sentence, and that one serves as
        // the page's content and clip. The phrases, the contents and the pages all follow the same
        // order, with sectionIdx as the page number. Each page needs as many delays as lines, here
        // three, and they have to suit the times in its pictures, such as the ice that turns into
        // a puddle at 6.
        return On(Place.Classroom, Scene(new PatientLines
        {
            contentList = [.. pages.Select(p => p.Lines[^1])],
            clipList = Spoken(pages.Select(p => p.Lines[^1])),
            phrases = [.. pages.Select((p, i) => new SeparatePhrase { sectionIdx = i, content = p.Lines, delay = p.Delays })],
        }, pages.Select(p => p.Page)));
    }

    /// <summary>
    /// Six things lie on the shelf and the table, given by name, picture, position and size, and
    /// each is the answer to exactly one of the six questions. The questions come in another order
    /// than the things lie there, so going from left to right doesn't help.
    /// </summary>
    public Node V7() => Asking.Where(new(Place.Laboratory),
        [Box(225, 255, 1420, 350, 40, "#F7FBFF", "#DCE9FA").Shaded(10), Group("table", 0, 0, 0, 0, LongTable(-480, 930, 80)), Friend("mouse", -740, Pose.UseATelescope, 1.2f)],
        [
            ("bounce", Bounce, -300, 235, 290),
            ("experiment", Experiment, 60, 235, 310),
            ("burn", "🕯️", 400, 225, 270),
            ("stick together", Stick, 740, 235, 290),
            ("spill", Spill, 60, -190, 340),
            ("burst", Burst, 560, -180, 330),
        ],
        ("It's up and down and up again.", "bounce", "Boing! It bounces over the house!"),
        ("Don't blow on it, or it goes out.", "burn", "Candles burn. Only grown-ups light them."),
        ("The glass is empty, the floor is white.", "spill", "If you spill milk, call the cat!"),
        ("Ten spoons hold hands.", "stick together", "With a magnet they stick together."),
        ("It was round and red. Now it's small and loud.", "burst", "A balloon can only burst once."),
        ("Blue, yellow, and green bubbles! What's Owl doing?", "experiment", "Her experiment is alive!"));

    /// <summary>
    /// Each of the six questions takes two steps: first it is asked while the cards can't be moved,
    /// then the same picture returns with a slot, movable cards and the outcome waiting behind it.
    /// </summary>
    public Node V8()
    {
        // This order decides both the places of the cards and their item numbers, and it differs
        // from the order of the questions. The texts in asked must repeat these exactly.
        string[] answers = ["it flies", "it sinks", "it rings", "it floats", "it grows", "it gets black"];
        (string Line, string Answer, Node Before, Node After)[] asked =
        [
            ("What happens if you throw a stone into the sea?", "it sinks",
                Basin(Pic("🪨", 0, 170, 190)),
                Basin(Pic("🪨", 0, 170, 190).Moves(0, -120, 0, .9f), Pic("🫧", 70, 20, 110))),
            ("And if you put a rubber duck on the water?", "it floats",
                Basin(Pic("rubber-duck", 0, 170, 230)),
                Basin(Pic("rubber-duck", 0, 170, 230).Moves(0, 70, 0, .4f).Turns(10, .4f, .3f).Turns(-10, .7f, .3f))),
            ("What happens if you let go of your party balloon?", "it flies",
                Seen(Friend("mei", 0, Pose.PointUp, .72f, -170), Pic("🎈", -70, 130, 190)),
                Seen(Friend("mei", 0, Pose.Cheer, .72f, -170), Pic("🎈", -70, 130, 190).Moves(40, 420, 0, 1.1f))),
            ("What happens if you forget the bread in the oven?", "it gets black",
                Seen(Pic("oven", 0, 0, 350)),
                Seen(Pic("oven", 0, 0, 350), Oval(0, -20, 190, 110, "#2B2320"), Pic("smoke", 0, 160, 230))),
            ("What happens if you shake a bell?", "it rings",
                Seen(Pic("🔔", 0, 0, 320)),
                Seen(Pic("🔔", 0, 0, 320).Turns(24, 0, .2f).Turns(-24, .2f, .3f).Turns(20, .5f, .3f).Turns(0, .8f, .2f), Pic("🎶", 190, 110, 150))),
            ("And if you give a plant water and light?", "it grows",
                Seen(Pic("🌱", 0, -100, 170), Pic("☀️", -200, 120, 140), Pic("watering-can", 200, 70, 190)),
                Seen(Pic("🌻", 0, -110, 190).Grows(2, 0, 1), Pic("☀️", -200, 120, 140))),
        ];
        // One opening question and two for each entry make 13. The empty one after each spoken
        // line belongs to the step in which the card is laid. The answer types have only six
        // entries, one for each pair: 2, 4, 1, 6, 3, 5.
        var part = new C11_L08_V8
        {
            isGlad = true,
            problems = [Ask("The sea is a big laboratory! What happens then?"), .. asked.SelectMany(a => new Question[] { Ask(a.Line), new() })],
            answerTypeList = [.. asked.Select(a => TypeOf(a.Answer))],
        };
        // A node can hang in only one place in the tree, so the asking step gets a copy of the
        // picture and the answering step the original. The twelve steps alternate, asking at even
        // and answering at odd indexes.
        Node[] steps = [.. asked.SelectMany(a => new[] { Step(a.Before.Copy(), null, null), Step(a.Before, a.Answer, a.After) })];
        // The first step is handed to the scene when it is made, so the loop below has to leave it
        // out.
        var scene = part.OnTheSea("🧪", steps[0], "pip");
        // Step k belongs to question k + 1, as question 0 is the opening. Index counts from 0
        // again after Skip, which is why 2 is added: steps[1] gets 2 and steps[11] gets 12, the
        // last of the 13 questions.
        foreach (var (i, step) in steps.Skip(1).Index()) scene.Add(step, i + 2);
        return scene;

        // Numbers start at 1, so "it flies" is 1 and "it sinks" is 2. A text that isn't in answers
        // gives -1 + 1 = 0 and no error, so a misspelled answer shows up only as a card that
        // doesn't fit.
        Item.ItemType TypeOf(string answer) => (Item.ItemType)(Array.IndexOf(answers, answer) + 1);

        // While it is asked, the answers lie there already.
        Node Step(Node before, string? answer, Node? after) => Later(Group(answer is null ? "question" : "answer", 0, 0, World.Width, World.Height,
        [
            Panel("picture", -30, 190, 560, 480, "#EAF7FF", before),
            after is null ? null! : Later("right", Panel("", -30, 190, 560, 480, "#EAF7FF", after)),
            Gap("place", 470, 150).At(560, 190).With(answer is null ? null : new Slot { acceptedItemType = TypeOf(answer) }),
            .. answers.Zip(InRows(6, 3, 420, 140, 270, -195), (text, at) =>
                Home(
                    DragCard(text, 390, 118, longest: 10).Add(new Item { itemType = TypeOf(text), isDraggable = answer is not null }).Node,
                    at.X, at.Y)),
        ]));

        // Gathers the pieces of one picture into a single node, with positions counted from the
        // middle of the panel, so that it can be copied and placed as a whole.
        static Node Seen(params IEnumerable<Node> with) => Group("seen", 0, 0, 0, 0, with);
        // The water is drawn last and half clear, so what sinks can be seen through it. Its
        // surface is at -95 + 135 = 40: the stone ends at -120, well below, while the duck stops
        // at 70 and is only partly under water.
        static Node Basin(params IEnumerable<Node> with) => Group("seen", 0, 0, 0, 0, [.. with, Flat("sea", 0, -95, 540, 270, "#5DB5F2B0", 30)]);
    }

    /// <summary>
    /// Ten sentences for eight cards: "bounce" and "result" are asked twice, so a card can't be
    /// thought of as used up after its first answer. The name at the end of each sentence must be
    /// one of the eight card names.
    /// </summary>
    public Node V9() => ClosingCards(Staging.Balloons, Grows.Rocket,
        [
            ("experiment", Experiment),
            ("result", Result),
            ("bounce", Bounce),
            ("burst", Burst),
            ("burn", "🕯️"),
            ("spill", Spill),
            ("stick together", Stick),
            ("egg", "🥚"),
        ],
        ("What happens if you drop a ball?", "bounce"),
        ("If you drop it, it breaks. You can cook it, too.", "egg"),
        ("\"Let's try it!\" says Owl, and puts on her goggles.", "experiment"),
        ("It's written in the book when we have finished.", "result"),
        ("One more breath, Bear … Bang!", "burst"),
        ("The light on the birthday cake is small and hot. What does it do?", "burn"),
        ("The cup was too full, and Fox ran.", "spill"),
        ("You need strong arms to pull these two apart.", "stick together"),
        ("It fell from the table and came back to my hand.", "bounce"),
        ("Three drawings and a tick: the egg can swim!", "result"))
        .Ends("fox", "What happens if I press this button?");
}
