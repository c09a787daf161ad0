/*
 * Builds one lesson as data and scenes: cover, places, hosts, words, phrases and a short tale come
 * first, and V1 to V8 each build and return the node of one part. Paint has by then registered the
 * drawings made here, and the scenes use their names like any other picture. Robot and the robots
 * table give the four robots size, hat and color by number, 0 being the largest, and several
 * scenes lean on that order. Most parts hand their sentences and pages to shared builders. V4 is
 * put together by hand from C8_L22_V4, which tells sixteen pages, and C8_L22_V4_quiz, which takes
 * over when they are told.
 */
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>An inventor builds a robot who washes up. The robot builds one who does it, and so does that one. In the end she washes up for four.</summary>
public sealed class C8_L22 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The inventor and her robot", "🤖");

    /// <summary>
    /// Eight entries, as many as there are methods V1 to V8, and as many as Hosts has. The two
    /// lists are read side by side by position: index 4, for example, holds the market here and
    /// "grandpa" there, and V5 plays at the market and lets him speak. A part that is put in or
    /// taken out has to change both lists at the same index.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Laboratory,
        Place.Laboratory,
        Place.Kitchen,
        Place.Room,
        Place.Market,
        Place.Bedroom,
        Place.Laboratory,
        Place.Museum,
    ];

    public override string[] Hosts => ["mei", "mei", "fox", "mum", "grandpa", "pip", "mei", "jun"];

    /// <summary>
    /// Words, V1, V2, V4, V5, V6 and V7 draw from these names, so a picture is exchanged here and
    /// not scene by scene. None of the three is drawn in Paint, unlike Idea or Pot below.
    /// </summary>
    const string FunnyMachine = "funny-machine", Battery = "🔋", Magnet = "🧲";

    /// <summary>
    /// The six words come back as gaps or labels: V6 asks for five of them ("built", "idea",
    /// "magnet", "battery", "inventor"), and V5 asks for all six. V4 also calls PictureOf with
    /// "magnet" and "battery", spelled as they are here. Whoever replaces a word should look
    /// through those parts, since they repeat it as plain text.
    /// </summary>
    public override Word[] Words =>
    [
        new("inventor", Inventor),
        new("machine", FunnyMachine),
        new("battery", Battery),
        new("magnet", Magnet),
        new("idea", Idea),
        new("built", "🔨"),
    ];

    /// <summary>
    /// Both questions are sentence cards in V2, and the second is also said by the inventor in V1.
    /// They are written out again there, so a changed wording has to be carried over by hand.
    /// </summary>
    public override Phrase[] Phrases => ["What did you build?", "When did it start to dance?"];

    public override Phrase[] Tale => ["An inventor built a robot for her kitchen.", "It cooked, it cleaned, and then it built a smaller robot and went to bed."];

    /// <summary>
    /// From Idea on, these are the keys under which Paint registers its drawings, nine in all. A
    /// scene that passes such a name to Pic, or to a friend's hands, gets the drawing. Inventor is
    /// different: it is an emoji and needs no drawing. V1 also puts a mood behind it to name the
    /// speaker, as in $"{Inventor} tired", so it has to stay a string that can be built into a
    /// longer one.
    /// </summary>
    const string
        Inventor = "👩🏻‍🔬",
        Idea = "lamp in a thought",
        Pot = "pot hat",
        Cup = "cup hat",
        Egg = "egg cup hat",
        Thimble = "thimble hat",
        Spring = "coil spring",
        Tin = "locked tin of biscuits",
        Hats = "three hats in the glue",
        Thumb = "thick red thumb";

    /// <summary>
    /// Sorted from the largest to the smallest, and the index is the number that Robot takes. The
    /// order carries meaning: in V1 number 0 builds number 1, and V4 counts down with 3 - set so
    /// that the robot grows from table to table. Size is a factor, not a height: number 3 at size
    /// 2.7 comes to .38 * 2.7 = 1.026, about as large as a friend of size 1.
    /// </summary>
    static readonly (float Size, Sprite Hat, Color Paint)[] robots = [(1.15f, Pot, "#FFA36B"), (.8f, Cup, "#6FB9F7"), (.56f, Egg, "#FFD45C"), (.38f, Thimble, "#7FDDB4")];

    /// <summary>
    /// The runtime calls this by itself, before other code of the module is run, so the drawings
    /// are known when a scene first asks for them. For that it must stay static, without parameters
    /// or result, and not private. In each drawing the later pieces lie over the earlier ones, and
    /// y grows upwards. The rims therefore have the lowest y: the pot's is at -170, below its
    /// middle at -40. Where V1 wants the pot the right way up, it turns it by 180.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // They are worn upside down.
        Sprite.Paint(Pot, 512, () => Group("", 0, 0, 512, 512,
        [
            .. new[] { -1, 1 }.Select(side => Group("handle", side * 190, -90, 130, 110, new Shape { Color = Color.Clear, Radius = 50, Border = 32, BorderColor = "#5A3A2E" })),
            Flat("pot", 0, -40, 350, 270, "#E8874A", 70),
            Flat("rim", 0, -170, 390, 44, "#B95F2B", 22),
            Flat("light", -110, -20, 34, 150, "#FFFFFFA0", 17),
        ]));
        // The handle is listed first so that the cup hides its inner side. It reaches from x 85 to
        // 255, and the cup from -185 to 125, so 40 of it disappear behind the cup and no gap shows
        // between them. The heart has to come after the cup, or it would be covered.
        Sprite.Paint(Cup, 512, () => Group("", 0, 0, 512, 512,
            Group("handle", 170, -50, 170, 180, new Shape { Color = Color.Clear, Radius = 80, Border = 36, BorderColor = "#3D8FD6" }),
            Flat("cup", -30, -50, 310, 270, "#7CC4F5", 90),
            Pic("❤️", -30, -40, 130),
            Flat("rim", -30, -180, 340, 34, "#3D8FD6", 17)));
        // Its foot is on top, because the egg cup stands on its opening. The stem reaches from y 5
        // to 115 and so runs into the cup, which ends at 20, and into the foot, which begins at
        // 90. A shorter stem would leave a gap.
        Sprite.Paint(Egg, 512, () => Group("", 0, 0, 512, 512,
            Flat("foot", 0, 110, 190, 40, "#FFC93C", 20),
            Flat("stem", 0, 60, 60, 110, "#FFC93C", 10),
            Flat("cup", 0, -80, 330, 200, "#FFD86B", 80)));
        // The dots come last because they lie on the body, which would cover them otherwise. The
        // rim at y -190 closes the body at its lower edge of -200, so the two have to be moved
        // together.
        Sprite.Paint(Thimble, 512, () => Group("", 0, 0, 512, 512,
        [
            Flat("thimble", 0, -60, 300, 280, "#9BD8C4", 90),
            Flat("rim", 0, -190, 330, 40, "#5FB79D", 20),
            .. InRows(9, 3, 80, 70, 0, -40).Select(at => Pill("dot", at.X, at.Y, 26, 26, "#5FB79D")),
        ]));
        // The values of SideBySide are used as heights here, while the scenes below use them as x.
        // The rings are 110 high but only 68 apart, so neighbours overlap by 42 and look like one
        // coil. Even and odd turns differ in color, or the overlapping rings would melt into one
        // shape.
        Sprite.Paint(Spring, 512, () => Group("", 0, 0, 512, 512,
            SideBySide(6, 68).Select((y, i) => Group("turn", 0,
                y, 300, 110,
                new Shape { Color = Color.Clear, Radius = 55, Border = 26, BorderColor = i % 2 == 0 ? "#8FA0BC" : "#B9C5D9" }))));
        // The biscuits are listed before the tin, so it covers their lower part. The left one
        // reaches from about y -15 to 235 and the lid ends at 95, so what is seen of it looks out
        // above the lid. The lock comes last and lies on the front.
        Sprite.Paint(Tin, 512, () => Group("", 0, 0, 512, 512,
            Pic("🍪", -70, 110, 250), Pic("🍪", 90, 130, 250),
            Flat("tin", 0, -80, 440, 290, "#5FA8E8", 40), Flat("lid", 0, 70, 470, 50, "#3F7FC0", 20), Pic("🔒", 0, -60, 220)));
        // This one and the next hand over a list of pieces, not one group of 512 by 512. The bulb
        // has to follow the cloud to be seen in it, and sits a little right and up from the
        // middle, where the cloud leaves room.
        Sprite.Paint(Idea, () => [Pic("💭", 0, 0, 600), Pic("💡", 40, 70, 270)]);
        // Two red ovals over the thumb of an ordinary hand make it swollen, and the small light
        // one on top makes it shine. V4 puts it into the inventor's hand on the page of the
        // hammer.
        Sprite.Paint(Thumb, () => [Pic("👍🏻", 0, -30, 540), Oval(-40, 170, 210, 260, "#FF6B6B", "#D93A4A"), Oval(-70, 230, 60, 80, "#FFB3B3")]);
        // The glue is listed first, so the hats stand in it and not behind it. V4 shows this as
        // the picture that pops up when "glue" has found its place.
        Sprite.Paint(Hats, 512, () => Group("", 0, 0, 512, 512,
            Pill("glue", 0, -200, 500, 110, "#FFF6DC"), Pic("🎩", -130, -90, 260), Pic("👒", 140, -110, 260), Pic("🎩", 10, 100, 260).Turned(14)));
    }

    /// <summary>
    /// Makes a friend of the kind "robot" and takes size, hat and color from the table, so a robot
    /// looks the same in all parts. The number must be 0 to 3; anything else throws when the table
    /// is read. The size is multiplied with the robot's own: Robot(3, 0, Pose.Wave, 1.3f) gives .38
    /// * 1.3 = .494. With the default of 1 the four stand beside each other in their true
    /// proportions, and without a y they stand on the ground.
    /// </summary>
    static Node Robot(int number, float x, Pose pose = Pose.Stand, float size = 1, float y = Ground, Sprite? holds = null) =>
        Friend("robot", x, pose, robots[number].Size * size, y, holds, robots[number].Hat).Dressed(robots[number].Paint, robots[number].Paint);

    // Over the edge of the bath.
    static Node Foam() => AsOne(SideBySide(6, 150).Select((x, i) => Oval(60 + x, -160 + i % 2 * 24, 190, 120, "#FFFFFF", "#DDEBFA")));

    /// <summary>
    /// V5 and V8 share this tub. Foam spreads its ovals around the same x of 60, so a tub that is
    /// moved here needs its foam moved, too. The one who bathes brings a place of their own: the
    /// friend has to be put at an x and y that fall inside the tub.
    /// </summary>
    static Node InTheBath(Node who) => Bath(60, -270, 1150, who);

    /// <summary>
    /// Stacks bowls upwards, 56 apart, with each second one 14 further right so that the pile looks
    /// shaky. Plates(-560, 9) starts at y -290 and ends at -290 + 8 * 56 = 158. The bowls are made
    /// while the result is gone through, so it should be spread into one page only: going through
    /// it twice makes new nodes.
    /// </summary>
    static IEnumerable<Node> Plates(float x, int count) => Enumerable.Range(0, count).Select(i => Pic("plain-bowl", x + i % 2 * 14, -290 + i * 56, 190));

    /// <summary>
    /// Each of the eleven entries pairs what is said with the page seen meanwhile. The speaker is a
    /// name with an optional mood behind it, such as "robot tired". The late times follow the
    /// sentence: at "Soup ready, floor ready. Cha-cha-cha!" the robot cooks, sweeps from 1.6 and
    /// dances from 3, so a new wording may need new times. On the second page battery, magnet and
    /// pot start far up, at y 700 and 800, and drop onto the table one after the other, at .2, .6
    /// and 1.
    /// </summary>
    public Node V1() => Story(
        ([($"{Inventor} tired", "I have no time to invent!")],
            Page(Place.Kitchen, [.. Plates(-560, 9), .. Plates(560, 11), Friend(Inventor, 40, Pose.Wash, 1.15f), Pic("💡", 60, 380, 170).Comes(2)])),
        ([($"{Inventor} happy", "An idea! I need a battery, a magnet and an old pot.")],
            Page(Place.Laboratory,
                Friend(Inventor, 0, Pose.Cheer, 1.4f, -560),
                Flat("table", 0, -420, 1960, 260, "#E8B06A", 0),
                Pic(Battery, -620, 700, 380).Moves(-620, -130, .2f, .4f),
                Pic(Magnet, 620, 700, 380).Floating().Moves(620, -130, .6f, .4f),
                Pic(Pot, 0, 800, 480).Turned(180).Moves(0, -210, 1, .4f))),
        ([($"{Inventor} proud", "I built a robot!")],
            Page(Place.Laboratory, Robot(0, 260, Pose.Stand).Does(Pose.Wave, 1.2f), Friend(Inventor, -360, Pose.Hold, 1.1f, holds: "🔨"))),
        ([("robot", "Soup ready, floor ready. Cha-cha-cha!")],
            Page(Place.Kitchen,
                Robot(0, 0, Pose.Cook).Does(Pose.Sweep, 1.6f).Does(Pose.Dance, 3),
                Table(-560, Ground, 380, 190), Pic("soup", -560, -90, 250),
                Pic("✨", 520, -300, 220).Comes(2.2f))),
        ([($"{Inventor} happy", "When did it start to dance? I love this machine!")],
            Page(Place.LivingRoom,
                Pic("🛋️", -420, -170, 680),
                Friend(Inventor, -420, Pose.Sit, .95f, -325),
                Robot(0, 420, Pose.Dance),
                Pic("📻", 90, -290, 260),
                Pic("🎶", 760, 260, 230))),
        ([("robot tired", "Work, work, work. I have an idea.")],
            Page(Place.Kitchen, [.. Plates(-480, 8), Robot(0, 60, Pose.Think), Pic("💡", 90, 420, 130).Comes(1.6f)])),
        ([("robot proud", "I built one, too!")],
            Page(Place.Laboratory, Robot(0, -300, Pose.Hold, holds: "🔨"), Robot(1, 330, Pose.Wave))),
        ([("robot tired", "I have an idea, too.")],
            Page(Place.Kitchen, Robot(1, -330, Pose.Cook, 1.3f), Pic("💡", -300, 270, 110).Comes(1), Robot(0, 430, Pose.SleepInBed, .9f), Pic("💤", 360, 230, 170))),
        ([("fox", "Big robot, small robot, smaller robot, and what's that?")],
            Page(Place.Bedroom,
                Friend("fox", -720, Pose.Point, 1.1f).FacingRight(),
                Robot(0, -260),
                Robot(1, 170),
                Robot(2, 500),
                Robot(3, 760).Comes(3))),
        ([("robot", "Excuse me. I'm too small for the soup spoon.")],
            Page(Place.LivingRoom,
                Friend(Inventor, -260, Pose.Stand, 2.1f, -900).Feels(Feeling.Surprised).Looks(8, -6),
                Robot(3, 400, Pose.Wave, 1.6f, -390),
                Pic("🥄", 720, -120, 520))),
        ([($"{Inventor} laughs", "So many robots, and who washes up?")],
            Page(Place.Kitchen,
            [
                .. Plates(-780, 11),
                Friend(Inventor, -470, Pose.Wash, 1.15f),
                .. Plates(30, 9),
                Robot(0, 310, size: .8f).Feels(Feeling.Asleep),
                Robot(1, 560, size: .8f).Feels(Feeling.Asleep),
                Robot(2, 730, size: .8f).Feels(Feeling.Asleep),
                Robot(3, 860, size: .8f).Feels(Feeling.Asleep),
                Pic("💤", 440, 290, 170),
            ])));

    // Mei asks, and the inventor answers: each sentence is heard as soon as it lies in its bubble.
    public Node V2()
    {
        // Mei keeps one place at the left edge of all five scenes and looks to the right, where
        // the others are. Size and height are the same as for the inventor below, so they stand in
        // one row.
        static Node Mei(Pose pose = Pose.Ask) => Friend("mei", -760, pose, 1.05f, -400).FacingRight();
        static Node Her(float x, Pose pose, Sprite? holds = null) => Friend(Inventor, x, pose, 1.05f, -400, holds);
        // At .9 the largest robot comes to 1.15 * .9 = 1.035, nearly Mei's 1.05. The scenes call
        // it twice inside Until, at the same x: first the pose before the answer, then the one
        // after it. If the x differed, the robot would jump.
        static Node Bot(float x, Pose pose, Sprite? holds = null) => Robot(0, x, pose, .9f, -400, holds);
        (string Before, Node Page, string Asks, string Says, string Other, string Then)[] pairs =
        [
            ("Somebody is new here!", View(Place.Laboratory, Mood.Day, 1.2f, Mei(), Her(-300, Pose.Hold, "🔨"), Until(Bot(230, Pose.Stand), Bot(230, Pose.Cook))),
                "What did you build?", "I built a robot.", "In the bath.", "A cook with a lid!"),
            ("I love its dancing!", View(Place.LivingRoom, Mood.Evening, 1.2f, Mei(), Pic("📻", -360, -250, 360), Until(Bot(160, Pose.Stand), Bot(160, Pose.Dance), Pic("🎶", -330, 60, 260).Comes(.2f))),
                "When did it start to dance?", "When the radio sang.", "I built a robot.", "It knows all the songs!"),
            ("Look, our forks are running away!", View(Place.Restaurant, Mood.Evening, 1.2f,
                    [Mei(Pose.Head), .. SideBySide(3, 190).Select((x, i) => Pic("🍴", -260 + x, -240 + i % 2 * 210, 270).Turned(-70).Bobs(60, 0, .2f + i * .2f)), Bot(290, Pose.Run).FacingRight(), Pic(Magnet, 110, -130, 260).Turned(90), Then(Pic("❤️", 330, 200, 190).Comes(.1f))]),
                "Why are the forks following it?", "It has a magnet.", "In the bath.", "It only wants to be loved."),
            ("It isn't moving any more.", View(Place.Bedroom, Mood.Night, 1.2f, Mei(), Until(Bot(-80, Pose.Sleep), Bot(-80, Pose.Cheer), Pic("⚡", -330, 60, 230).Comes(.2f)), Until(Pic("🪫", 350, -240, 330), Pic(Battery, 350, -240, 330))),
                "Why did it stop?", "The battery was flat.", "When the radio sang.", "It was only hungry for power."),
            ("A robot is a great idea!", View(Place.Bathroom, Mood.Day, 1.2f, Mei(), Bath(30, -290, 960, Friend("👩🏻", 30, Pose.Think, .92f, -440).Wears(Clothes.Bathing)), Then(Pic("💡", 260, 170, 230).Comes(.1f))).Bare(Furnishing.Bath),
                "Where did you have the idea?", "In the bath.", "It has a magnet.", "Under the foam!"),
        ];
        // The cards are all questions and answers of the five pairs, ten in all, in the order
        // question, answer. The wrong choices must be spelled like one of these cards; that holds
        // now, as each Other is the answer of another pair. LookFirst gets one page that is seen
        // before the first scene.
        var scene = LookFirst.ThenBring(new Collider_Drag_C8_L22_V2(), Place.Laboratory,
            [
                ("mei", "I ask, and she answers. But who says what?",
                    View(Place.Laboratory, Mood.Day, 1.2f, Friend("mei", -420, Pose.Think, 1.4f, -400), Friend(Inventor, 420, Pose.Wave, 1.3f, -400), Robot(3, 0, Pose.Wave, 1.3f, -400))),
            ],
            LackingSentences.Words(pairs.SelectMany(p => new[] { p.Asks, p.Says })),
            [
                .. pairs.Select((p, i) =>
                {
                    // With the answer one sees it.
                    var picture = AsOne(p.Page);
                    // Made once and kept, because the same node goes to two places: to the scene
                    // as its second argument, and to the inventor's bubble as what is shown when
                    // it is full. It starts hidden, like whatever is wrapped in Later. It also
                    // points at the picture above, which must be the very node the scene shows and
                    // not a second copy.
                    var tells = Later(AsOne(new TellsOn { pictures = picture }));
                    // Mind the two meanings of Asks: the property takes the opening remark
                    // p.Before, while p.Asks is the question and the first of the two things to be
                    // put in. After the answer has been put in, the inventor has two lines, the
                    // answer itself and then a remark. The wrong question is that of pair 3, the
                    // robot that stopped. Pair 3 can't use its own, which would be right, and
                    // takes that of pair 0, "What did you build?".
                    return new Lacking(picture, tells)
                    {
                        Asks = ("mei", p.Before),
                        Answers = [new(p.Asks, Bubble("👧🏻", -280, "#FF8FB8"), ("mei", p.Asks)), new(p.Says, Bubble(Inventor, 400, "#58BFFF", tells), (Inventor, p.Says), (Inventor, p.Then))],
                        // Another answer, and another question.
                        Others = [p.Other, pairs[i == 3 ? 0 : 3].Asks],
                    };
                }),
            ]).Aside(735, 243, 188).Bare();
        // All sentences are written alike.
        foreach (var card in scene.AllBelow<Item_C8_L22_V2>().Select(item => item.Node))
        {
            // The cards exist only once the scene is built, so this has to come after ThenBring.
            // Card and parent get the same size in one go; if just one were changed, the card
            // would no longer fill what holds it. A card without a parent would throw here, for
            // the exclamation mark merely quiets the compiler.
            card.Parent!.Size = card.Size = new(420, 174);
            // One fixed size for short and long sentences, so that the length of the lettering
            // gives no hint. It relies on the card having a "face" with a "text" in it that
            // carries a label.
            card["face"]["text"].Get<Label>()!.FontSize = 46;
        }
        return scene;

        // Whose it is waits in it.
        static Node Bubble(Sprite who, float x, Color edge, Node? full = null)
        {
            // Kept in a variable because one node has two roles: it is a child of the bubble, and
            // Occupied has to know it as the picture for the empty state.
            var face = Pic(who, 0, 12, 170);
            // Only x differs between the two bubbles, and their places leave little room: at -280
            // and 400 with a width of 640 they reach from -600 to 40 and from 80 to 720, which is
            // a gap of 40. Mei's bubble has no node for the full state, so full stays null there;
            // the inventor's gets the one that brings the picture to life.
            return Group("bubble", x, 435, 640, 166, new Shape { Color = Color.White, Radius = 44, Border = 8, BorderColor = edge }, new Occupied { Empty = face, Full = full }, face);
        }
    }

    // Fox finds what his robot has done with everything, and then sees what has come of it.
    public Node V3()
    {
        // The robot of the whole part is number 0, and its size comes to 1.15 * 1.15, about 1.32,
        // so it is almost as large as Fox at 1.4. Scenes that need it higher, smaller or in bed
        // call Robot directly.
        static Node R(float x, Pose pose, Sprite? holds = null) => Robot(0, x, pose, 1.15f, -395, holds);
        static Node Fox(float x, Pose pose, Sprite? holds = null) => Friend("fox", x, pose, 1.4f, -420, holds);
        // Everything is placed around the toaster's own middle, and the group is scaled at the
        // end, so parts and distances grow together; V3 uses it at 1 and at 1.5. The toast comes
        // first in the list: its lower edge at about 145 is hidden behind the box, which ends at
        // 180, and so it seems to sit in the slot.
        static Node Toaster(float x, float y, float size) => Group("toaster", x, y, 0, 0, Pic("toast", 0, 310, 330).Hops(.3f), Scenic.Box(0, 0, 520, 360, 70, "#E4EBF5", "#9FB0C8"), Scenic.Box(0, 166, 380, 26, 13, "#4A5675"), Pill("lever", 220, 40, 60, 90, "#E5484D")).Sized(size);
        // Three layers in a fixed order: the glass, the paint, and the frame over both. The mask
        // cuts the paint at the glass, which is needed because the strokes are wider than their
        // places: the first lies at -150 with a width of 380 and would reach to -340, while the
        // glass ends at -280. The strokes are 90 apart and 112 high, so no glass shows between
        // them. Positions in paint count from the middle of the window.
        static Node Window(float x, float y, params IEnumerable<IPiece?> paint) => AsOne(Scenic.Box(x, y, 560, 600, 10, "#9AD8FF", "#D8F3FF"), Group("paint", x, y, 560, 600, [new Mask(), .. paint]), Near("window", x, y, 700));
        // Dyed once and then held by the robot on both pages of "drew", so the pen keeps its
        // color. The static helpers around it can't see this local; Ring therefore names its red
        // itself.
        Sprite Red = Dyed("🖍️", "#F04A4A");
        // A radius of half the size makes a circle of the square: 460 gives 230. The inside is
        // clear, so the sheet, or Fox in the living room, stays visible. The border is 26 at any
        // size, so the line looks as if the same pen had drawn it.
        static Node Ring(float x, float y, float size) => Group("circle", x, y, size, size, new Shape { Color = Color.Clear, Radius = size / 2, Border = 26, BorderColor = Color.Red });
        // Plates are 84 high and 62 apart, so each overlaps the one below by 22 and none floats.
        // Foot is the middle of the lowest plate. Tower(0, -560, 10) puts its last one at -560 + 9
        // * 62 = -2 with its upper edge at 40, and the mouse stands at y 20 on it: another number
        // of plates needs another y for the mouse.
        static IEnumerable<Node> Tower(float x, float foot, int plates) => Enumerable.Range(0, plates).Select(i => Oval(x + i % 2 * 30, foot + i * 62, 380, 84, "#FFFFFF", "#B9C9E4"));
        // Grandpa is placed inside the group, so he is moved and scaled with the sofa; at 1.25 in
        // the mountains he still sits where he sat in the garden.
        static Node Sofa(float x, float y, float size) => Group("ride", x, y, 0, 0, Pic("🛋️", 0, 0, 560), Friend("grandpa", 0, Pose.SitOnTheGround, .62f, -80, "📕").Meant()).Sized(size);
        (string Did, string Others, string Asks, string Told, Place Where, Node Does, Node Then)[] day =
        [
            ("cooked", "phoned, danced, drew", "What did it do with the soup?", "It [cooked] soup without water.", Place.Kitchen,
                R(80, Pose.Cook),
                View(Place.Kitchen, Mood.Evening, 1.3f, Fox(-430, Pose.Shoulders), Pic("🥕", 180, 60, 330), Pic("🌽", 490, 60, 330), Pic("🥔", 340, 60, 300), Pic("plain-bowl", 330, -180, 720))),
            ("cleaned", "sang, built, slept", "What did it do with the cat?", "It [cleaned] the cat.", Place.LivingRoom,
                AsOne(R(-260, Pose.Hold, "🧽"), Pic("🐈", 330, -130, 560), Pic("🫧", 380, 170, 300)),
                View(Place.Bathroom, Mood.Day, 1.3f, Bath(160, -270, 1150, Friend("🐈", 160, Pose.Sit, 1.5f, -270).Feels(Feeling.Angry)), R(-700, Pose.Hold, "🧽"), Pic("🫧", 560, 260, 330)).Bare(Furnishing.Bath)),
            ("painted", "phoned, fell, cooked", "What did it do with the window?", "It [painted] the window. All of the glass!", Place.LivingRoom,
                // Half of its panes are done.
                AsOne(Window(-380, 80, Enumerable.Range(0, 6).Select(i => Pill("stroke", -150 + i * 37 % 60, 270 - i * 90, 380 - i * 31 % 90, 112, i % 2 == 0 ? "#FF8A3D" : "#FF7A2A").Turned(i % 2 * 8 - 4))), R(300, Pose.Hold, "🖌️")),
                // No light comes in any more.
                View(Place.LivingRoom, Mood.Night, 1.3f, Window(330, 100, Flat("all", 0, 0, 560, 600, "#FF8A3D", 0)), Fox(-380, Pose.Hold, "🔦"))),
            ("danced", "cooked, slept, drew", "What did it do with the fridge?", "It [danced] with the fridge.", Place.Kitchen,
                AsOne(R(-300, Pose.Dance), Pic("scenery/fridge", 330, -60, 700), Pic("🎶", 30, 330, 230)),
                View(Place.Park, Mood.Evening, 1.3f, R(-330, Pose.Dance), Pic("scenery/fridge", 230, -70, 700).Wobbles(9, .1f).Wobbles(9, .7f), Pic("🥛", 590, -290, 230).Wobbles(12, .2f), Pic("🧀", 790, -320, 200).Wobbles(12, .5f), Pic("🎶", -40, 360, 260))),
            ("built", "phoned, sang, slept", "What did it do with the plates?", "It [built] a tower of plates.", Place.Restaurant,
                AsOne([R(-360, Pose.PointUp), .. Tower(280, -400, 9)]),
                // Above the roofs.
                View(Place.Hills, Mood.Evening, 1.5f, 0, -140, [.. Tower(0, -560, 10), Friend("mouse", 10, Pose.Cheer, 1, 20).Meant(), Pic("🐦", -480, 120, 280), Pic("🎈", 560, 160, 330)])),
            ("washed", "danced, phoned, sang", "What did it do with my homework?", "It [washed] my homework.", Place.Bathroom,
                AsOne(R(160, Pose.Wash), Pic("📄", -150, 190, 330).Turned(12),
                    // The letters run away.
                    AsOne(new[] { ("a", -300, -130), ("7", -190, -230), ("B", -80, -150), ("3", -360, -270) }.Select((run, i) =>
                        Text(run.Item1, 110, run.Item2, 60, 120, color: "#3D5AA8", weight: 800).Meant().Moves(run.Item2, run.Item3, .1f + i * .2f, 1).Turns(30 - i * 20, .1f, 1)))),
                View(Place.Garden, Mood.Day, 1.3f, Cord("#8A5A3C", 12, new(-960, 330), new(0, 280), new(960, 330)), Panel("sheet", -60, 90, 330, 420, Color.White), Panel("sheet", 330, 90, 330, 420, Color.White), Fox(-560, Pose.Head), R(730, Pose.Wave))),
            ("carried", "cooked, drew, slept", "What did it do with the sofa?", "It [carried] the sofa, with Grandpa on it.", Place.Garden,
                AsOne(Sofa(0, 130, 1), Robot(0, 0, Pose.Cheer, .7f, -440)),
                View(Place.Mountains, Mood.Evening, 1.2f, Sofa(60, 150, 1.25f), Robot(0, 60, Pose.Cheer, .8f, -440), Friend("🐐", -620, Pose.Stand, 1.2f, -400).Feels(Feeling.Surprised))),
            ("phoned", "danced, slept, cooked", "What did it do with the toaster?", "It [phoned] the toaster.", Place.Kitchen,
                AsOne(R(-260, Pose.Phone), Toaster(330, -250, 1)),
                View(Place.Kitchen, Mood.Night, 1.6f, Toaster(-60, -190, 1.5f), Pic("📞", 420, 60, 430).Wobbles(14, .1f), Pic("❤️", -620, 200, 260).Comes(.3f))),
            ("drew", "fell, carried, slept", "What did it do with the red pen?", "It [drew] a perfect circle.", Place.Classroom,
                AsOne(Panel("sheet", -300, 40, 680, 640, Color.White, Ring(0, 0, 460)), R(300, Pose.Hold, Red).Feels(Feeling.Proud)),
                // Over everything that was in its way.
                View(Place.LivingRoom, Mood.Day, 1.3f, Friend("fox", -60, Pose.Shrug, 1.5f, -440).Feels(Feeling.Surprised), Ring(-60, 20, 780), R(660, Pose.Hold, Red))),
            ("sang", "cleaned, built, fell", "What did it do on the stage?", "It [sang] in beeps.", Place.Theatre,
                AsOne(R(0, Pose.Sing), Pic("🎶", 400, 220, 300)),
                View(Place.Theatre, Mood.Day, 1.3f, Robot(0, 0, Pose.Sing, 1, -260), Friend("fox", -560, Pose.Ears, 1.6f, -600), Friend("bear", 570, Pose.Ears, 1.6f, -600))),
            ("fell", "cooked, washed, sang", "What did it do on the stairs?", "It [fell] down all the stairs.", Place.Castle,
                AsOne(Pic("stairs", -350, 0, 860), R(330, Pose.Fall)),
                View(Place.Castle, Mood.Evening, 1.3f, Pic("stairs", -420, 60, 960), R(330, Pose.Sit).Feels(Feeling.Worried), Pic("💫", 340, 330, 330), Pic("🔩", 40, -330, 170), Pic("🔩", 640, -330, 170))),
            ("slept", "painted, carried, fell", "And what did it do at night?", "It [slept] next to the plug.", Place.Bedroom,
                AsOne(Robot(0, -140, Pose.Sleep, 1.2f, -360), Pic("🔌", 350, -160, 260)),
                View(Place.Bedroom, Mood.Night, 1.3f, Robot(0, -60, Pose.SleepInBed, 1.3f, -420), Pic("🔌", 640, -240, 330), Pic("💤", 60, 330, 300))),
        ];
        // Turns each entry of day into a sentence with one gap. The word in brackets in Told has
        // to be the same as Did, since the cards are made from Did, and the three wrong words have
        // to be among the twelve as well. What is heard comes from the same Told, so text and
        // voice stay together. Does is the page with the gap, Then the page that follows the
        // answer. All play by day but "slept", which is picked out by its word: rename it, and its
        // night is gone.
        return LookFirst.ThenBring(new Collider_Drag8(), Place.Kitchen,
            [("fox", "My robot was busy all day.", View(Place.Kitchen, Mood.Day, 1.2f, Friend("fox", -380, Pose.Hold, 1.4f, -400, "📕"), Robot(0, 360, Pose.Sweep, 1.2f, -400)))],
            LackingSentences.Words(day.Select(d => d.Did)),
            [
                .. day.Select(d => LackingSentences.Of(Page(d.Where, d.Did == "slept" ? Mood.Night : Mood.Day, d.Does), d.Told, d.Others, ("fox", SentenceScenes.Whole(d.Told))).Then(d.Then) with { Asks = ("fox", d.Asks) }),
            ]);
    }

    /// <summary>
    /// The sixteen things feed everything here: a told page and a line for each, then a card and a
    /// place in the quiz. Their number is tied to others: four tables of four, and problemCount,
    /// which is 16 in C8_L22_V4_quiz. With fewer right places than that the quiz would never count
    /// down to 0, and with more it would end early. Names have to differ, as a place is right when
    /// it is called like the card. On the ruler's page the marks are 38.6 apart and the figures 5 *
    /// 38.6 = 193, so both change together.
    /// </summary>
    public Node V4()
    {
        // Leaves out y and so stands on the ground, unlike the helper of the same name in V2. The
        // name before the last argument is needed, because without it the picture would be taken
        // for the y.
        static Node Her(float x, Pose pose, Sprite? holds = null) => Friend(Inventor, x, pose, 1.2f, holds: holds);
        // Each of them does, or wants, something of its own.
        (string Name, Sprite Picture, Sprite Comes, string Line, Node Page)[] things =
        [
            ("hammer", "🔨", "👍🏻", "My hammer loves my thumb. Ouch!",
                Page(Place.Laboratory, Table(260, Ground, 900, 170, "#E8B06A"), Friend(Inventor, -380, Pose.Hold, 1.45f, Ground - 60, Thumb).Feels(Feeling.Cries).Meant(), Pic("🔨", 420, -20, 480).Turned(-60), Pic("💥", -130, 60, 200).Comes(.3f))),
            ("saw", "🪚", "🎵", "The saw sings when it works.",
                Page(Place.Garden, Scenic.Box(260, -200, 860, 150, 60, "#C08552", "#8F5C38"), Pic("🪚", 240, 60, 620).Wobbles(9, .2f), Friend(Inventor, -520, Pose.Sing, 1.2f), Pic("🎵", 640, 330, 230))),
            ("screwdriver", "🪛", "🌀", "My screwdriver turns and turns and never gets dizzy.",
                Page(Place.Laboratory, Her(-420, Pose.Hold, "🪛"), Robot(0, 300, Pose.Head, 1.15f).Turns(14, .2f, .4f).Turns(-14, .8f, .4f).Turns(14, 1.4f, .4f), Pic("💫", 320, 430, 300).Wobbles(20, .2f))),
            ("magnet", PictureOf("magnet"), "🥄", "A magnet loves iron, but not wood.",
                Page(Place.Kitchen, Pic(PictureOf("magnet"), 620, -20, 700), Robot(0, 260, Pose.Fall, 1, -190).Feels(Feeling.Scared).Floating().Meant(), Her(-520, Pose.Shout))),
            ("battery", PictureOf("battery"), "⚡", "There's a little lightning in this battery.",
                Page(Place.Laboratory, Her(-420, Pose.Hold, PictureOf("battery")), Robot(0, 330, Pose.Dance, 1.1f), Pic("⚡", 90, 190, 260).Wobbles(14, .2f), Pic("⚡", 640, 260, 230).Wobbles(14, .5f))),
            ("lamp", "💡", "💭", "The lamp is my idea machine.",
                Page(Place.Bedroom, Mood.Night, Her(-330, Pose.Think), Pic("💡", 330, 60, 760), Robot(3, 330, Pose.Dance, 1.2f, -40).Floating().Meant())),
            ("wheel", "🛞", "📦", "Without a wheel it's only a box.",
                Page(Place.Street, Pic("📦", 60, -110, 560), Robot(1, 60, Pose.Sit, .8f, 20).Feels(Feeling.Sad).Meant(), Pic("🛞", 420, -190, 330).Moves(760, -190, .2f, 2).Turns(-300, .2f, 2), Her(-560, Pose.Shrug))),
            ("spring", Spring, "🍵", "This spring jumped into my tea.",
                Page(Place.LivingRoom, Pic(Spring, 230, 400, 460).Moves(230, 130, .2f, .4f), Pic("🍵", 230, -150, 640), Pic("💦", -60, 200, 300).Comes(.5f), Pic("💦", 540, 200, 300).Mirrored().Comes(.5f), Her(-500, Pose.Shoulders).Feels(Feeling.Surprised))),
            ("key", "🔑", Tin, "This key locks my biscuit tin.",
                Page(Place.Kitchen, Mood.Night, Pic(Tin, 200, -60, 720), Robot(3, 680, Pose.Hold, 1.6f, holds: "🪛"), Her(-480, Pose.Hold, "🔑"))),
            ("glue", "🧴", Hats, "Don't touch! The glue has three of my hats.",
                Page(Place.Laboratory, Pic("🧴", 260, 0, 780), Pic("🎩", 130, -60, 300), Pic("👒", 400, 60, 300), Pic("🎩", 330, -250, 300).Turned(20), Her(-440, Pose.Head).Feels(Feeling.Worried))),
            ("scissors", "✂️", "🦆", "The scissors open and close, like a duck's beak.",
                Page(Place.River, Her(-480, Pose.Hold), Pic("✂️", -180, -30, 480).Turned(90).Wobbles(12, .2f), Panel("paper", 130, -30, 230, 330, Color.White), Friend("🦆", 530, Pose.Laugh, 1.5f).Feels(Feeling.Surprised))),
            ("ruler", "📏", "📐", "My ruler is thirty centimetres long. Always!",
                Page(Place.Classroom, Her(-640, Pose.Explain), Robot(2, 260, Pose.Lie, 2, -160).Floating().Meant(),
                    // He is as long as twenty-five centimetres.
                    Scenic.Box(230, -250, 1240, 170, 14, "#FFD766", "#EDB23C"), AsOne(Enumerable.Range(0, 31).Select(i => Scenic.Box(-350 + i * 38.6f, i % 5 == 0 ? -194 : -182, 6, i % 5 == 0 ? 54 : 30, 2, "#5A4520"))),
                    AsOne(Enumerable.Range(0, 7).Select(i => Text($"{i * 5}", 62, -350 + i * 193, -272, 120, weight: 800))))),
            ("paint", "🎨", Dyed(FunnyMachine, "#FFC93C"), "Yellow paint is the best. Look at my machine!",
                Page(Place.Garden, Pic(Dyed(FunnyMachine, "#FFC93C"), 300, -30, 740), Her(-460, Pose.Hold, "🖌️"))),
            ("rope", "🪢", "❓", "One end of the rope is here. Where's the other?",
                Page(Place.Laboratory, Robot(0, 220, Pose.Shrug, 1.15f), Pic("🪢", 220, -120, 640).Floating(), Her(-480, Pose.Think))),
            ("clock", "⏰", "🍜", "The clock rings when I forget lunch.",
                Page(Place.Kitchen, Pic("⏰", 300, 20, 780).Trembles(), Her(-420, Pose.Eat, "🍜"))),
            ("teddy", "🧸", "👑", "Teddy's the boss here. He wants a word under each thing!",
                Page(Place.Castle, Pic("throne", 300, -20, 860), Pic("🧸", 300, -50, 480), Pic("👑", 300, 220, 230), Her(-520, Pose.Bow).FacingRight(), Robot(1, -160, Pose.Bow).FacingRight())),
        ];
        // Width of one column, from which the rest is taken away so that neighbours don't touch: a
        // card is 276 wide, a place 280, its label 270 and the text on it 250. Four columns make
        // 1160, and the table is 1180. A wider step needs a wider table.
        const float step = 290;
        // The same four x serve the tools and the cards below them. It is stored as an array
        // because the cards reach into it in another order.
        float[] row = [.. SideBySide(4, step)];
        // The four lists run side by side in the order of things, and the tables later cut them
        // into fours by position, so none may be sorted alone. The cards in slotItems stay empty:
        // whether a drop is right is judged by C8_L22_V4_slot, which compares the card with the
        // name of the group, here t.Name. The child called "right" is hidden at first;
        // ClickedRight looks for it by that name, shows it, and takes a visible one as a sign that
        // the place is done.
        var quiz = new C8_L22_V4_quiz
        {
            dragItems = [.. things.Select(t => new Card { _identifier = t.Name, _wrongaudio = Spoken("It doesn't fit there.") })],
            dragItemList = [.. things.Select(t => DragCard(t.Name, step - 14, 110, longest: 10))],
            slotItems = [.. things.Select(_ => new Card())],
            slotItemList =
            [
                .. things.Select((t, i) => Group(t.Name, row[i % 4], 70, step - 10, 420,
                    new Shape { Color = Color.Clear },
                    Group("back", 0, 0, 0, 0),
                    Group("face", 0, 0, 0, 0),
                    Pic(t.Picture, 0, 0, 280),
                    Later("right", AsOne(Pic(t.Comes, 80, 200, 170, new PopUp()), Panel("", 0, -196, step - 20, 92, Color.Yellow, new PopUp(), Text(t.Name, 56, 0, 0, step - 40, weight: 800)))))),
            ],
        };
        // Each table stands somewhere else, and with its four tools the robots build the next larger one.
        Backdrop[] places = [new(Place.Laboratory), new(Place.Garden, Mood.Evening), new(Place.Street), new(Place.Kitchen, Mood.Night)];
        // Each table takes its own four places and cards. A card's home is shifted by 1 + set % 3
        // columns, which gives 1, 2, 3 and 1 for the four sets. On the second table card 0 lies in
        // column 2 and card 3 in column (3 + 2) % 4 = 1. Without the % 3 the fourth shift would be
        // 4, which is none at all, and each word would lie below its own tool. The robot's factor
        // shrinks while its number falls: .38 * 1.4 = .532 at the first table, 1.15 * .8 = .92 at
        // the last.
        var part = new C8_L22_V4
        {
            nextquiz = Later(Scene(quiz,
                Group("sets", 0, 0, World.Width, World.Height, [new SetsInTurn { Places = quiz.slotItemList }, .. places.Select((place, set) => Page(place,
                [
                    Friend(Inventor, -810, Pose.Shoulders, .92f),
                    Robot(3 - set, 780, Pose.Wave, 1.4f - set * .2f),
                    Table(0, Ground, 1180, 260, "#E8B06A"),
                    .. quiz.slotItemList.Skip(set * 4).Take(4),
                    // Nobody finds a word below its own tool.
                    .. quiz.dragItemList.Skip(set * 4).Take(4).Select((card, i) => Home(card, row[(i + 1 + set % 3) % 4], -250)),
                ]))]))),
        };
        // Line i belongs to cell i of "grid", so both are made from things in the same order;
        // Lacks compares just the numbers, not the order. The names "grid" and "bg" are what
        // Section looks for. The quiz goes in as part.nextquiz, the same node that the part shows
        // when it hides the grid. It must lie beside the grid and not in it, or it would be
        // hidden, too.
        Tell(part, [.. things.Select(t => (Inventor, t.Line))]);
        // Each has a page of its own.
        return On(Place.Laboratory, Scene(part,
            Group("grid", 0, 0, 0, 0, things.Select((t, i) => Group(t.Name, 0, 0, 0, 0,
                Told("bg", i, Group("", 0, 0, World.Width, World.Height, t.Page))))),
            part.nextquiz)).Bare();

        // The first one is there from the beginning.
        static Node Told(string name, int number, Node page) => number == 0 ? Named(name, page) : Later(name, page);
    }

    // Everybody has a question about Grandpa's machine, and whatever it is comes out of it.
    public Node V5()
    {
        // The middle is raised by a little more than half the size, so the machine stands on the
        // ground whatever its size: 680 puts it 360 above. It shakes three times, half a second
        // apart, while the answer comes out.
        static Node Machine(float x, float size = 680) => Pic(FunnyMachine, x, Ground + size * .53f, size).Wobbles(7, .1f).Wobbles(7, .6f).Wobbles(7, 1.1f);
        // Its horn is its nose.
        static Node Nosy(float x) => AsOne(Pic(FunnyMachine, x, 0, 740), Pic(Magnet, x - 390, 10, 300).Turned(90), Pic("🥄", x - 540, -20, 330).Turned(-40));
        static Node Asking(string who, float x) => Friend(who, x, Pose.Point, 1.2f, -400);
        // Same size and height as Asking, so the two stand in one row while the question is put.
        // The pages after the answer place him with Friend directly, since he sits in the tub or
        // stands on the ground there.
        static Node Grandpa(float x, Pose pose, Sprite? holds = null) => Friend("grandpa", x, pose, 1.2f, -400, holds);
        // Twelve words for six talks, in the order in which they are needed: one for the gap in
        // the question and one for the gap in the answer. The wrong words of the talks are taken
        // from this list as well, so a changed word may have to be changed in up to three places.
        string[] words = ["machine", "soup", "battery", "toast", "magnet", "spoons", "idea", "bath", "built", "yesterday", "inventor", "cleaner"];
        (string Before, string Who, string Asks, string Others, string Answers, Node Page, Node Then)[] talks =
        [
            ("Mei is pointing at something. Ask away, Mei!", "mei", "What can this [machine] do?", "cleaner, idea", "It can make [soup] and sing.",
                View(Place.Market, Mood.Day, 1.2f, Asking("mei", -700).FacingRight(), Pic(FunnyMachine, 20, -20, 760)),
                Page(Place.Market, Machine(-480), Pic("soup", 280, -110, 900).Comes(.2f), Pic("🎶", -120, 330, 300).Comes(.4f), Pic("🎶", 640, 350, 260).Comes(.6f))),
            ("Fox is waiting, and he's bored.", "fox", "It's so slow. Is the [battery] flat?", "bath, inventor", "No, it's making [toast].",
                View(Place.Kitchen, Mood.Evening, 1.2f, Pic(FunnyMachine, -60, -20, 720), Pic("🪫", -100, -40, 330), Friend("fox", 640, Pose.Shoulders, 1.3f, -400).Feels(Feeling.Bored)),
                Page(Place.Kitchen, Machine(-430), AsOne(Enumerable.Range(0, 5).Select(i => Pic("toast", -300, 100, 330).Turned(i * 40 - 80).Moves(-120 + i * 175, 330 - i % 2 * 190, .1f + i * .15f, .6f))), Friend("fox", 560, Pose.Catch, 1.15f, holds: "toast").Feels(Feeling.Surprised))),
            ("Jun has seen something on its nose.", "jun", "Why is there a [magnet] on its nose?", "toast, yesterday", "It looks for lost [spoons].",
                View(Place.Restaurant, Mood.Day, 1.2f, Nosy(130), Friend("jun", -790, Pose.Ask, 1, -400).FacingRight()),
                Page(Place.Restaurant, Machine(200, 760), Pic(Magnet, -210, 10, 330).Turned(90), AsOne(Enumerable.Range(0, 5).Select(i => Pic("🥄", -1200, 300 - i * 130, 480).Floating().Turned(i * 14 - 70).Moves(-430 - i % 2 * 60, 230 - i * 100, .1f + i * .12f, .5f))), Friend("jun", 760, Pose.Shoulders, 1))),
            ("Rabbit is laughing at me!", "rabbit", "That's a crazy [idea]!", "soup, built", "Thank you. I had it in the [bath].",
                View(Place.Street, Mood.Evening, 1.2f, Grandpa(-260, Pose.PointUp), Pic(Idea, 130, 240, 430), Friend("rabbit", 640, Pose.Laugh, 1.2f, -400)),
                Page(Place.Bathroom, InTheBath(Friend("grandpa", 60, Pose.PointUp, 1.05f, -330)), Foam(), Pic("💡", 430, 300, 330).Comes(.3f)).Bare(Furnishing.Bath)),
            ("Panda wants to know who made it.", "panda", "Who [built] it?", "spoons, magnet", "I did, and it was finished [yesterday].",
                View(Place.Laboratory, Mood.Day, 1.2f, Asking("panda", -790).FacingRight(), Pic(FunnyMachine, -330, -110, 560), Grandpa(50, Pose.Hold, "🔨").FacingRight()),
                Page(Place.Laboratory, new Confetti(), Friend("grandpa", -560, Pose.Hold, 1.15f, holds: "🔨").Feels(Feeling.Proud), Machine(60, 760), Pic("🎂", 640, -200, 430).Comes(.4f))),
            ("And Pip has something nice to say.", "pip", "Then you're a great [inventor]!", "battery, machine", "Yes, and a very bad [cleaner].",
                View(Place.LivingRoom, Mood.Evening, 1.2f, Grandpa(-130, Pose.Hold, "🪛").Wears(Clothes.Coat).Feels(Feeling.Proud), Pic("💡", 190, 250, 210), Friend("pip", 560, Pose.Clap, 1.3f, -400)),
                Page(Place.LivingRoom, Machine(-60, 740), Pic("🧹", 430, 60, 620).Floating().Turns(360, .1f, 1),
                    AsOne(new[] { (-700f, -250f, 380f), (-420, -300, 300), (330, -290, 340), (760, -260, 380) }.Select(at => Pic("💨", at.Item1, at.Item2, at.Item3).Comes(.2f))), Pic("🧦", -560, 250, 260).Bobs(0, 60, .4f), Pic("👕", 720, 330, 260).Bobs(0, 60, .7f))),
        ];
        // Question and answer are joined by " / " into one text with two gaps, and the two voices
        // follow in the same order, first the one who asks and then Grandpa. The property Asks
        // gets his remark t.Before, not the question t.Asks. The brackets around the with are
        // needed: Then has to be called on the copy that already has the remark.
        return LookFirst.ThenBring(new Collider_Drag_C8_L22_V5(), Place.Market,
            [
                ("grandpa", "Come and ask me! Nearly everything works.", Page(Place.Market,
                    Friend("grandpa", -300, Pose.Wave, 1.15f).FacingRight(),
                    Pic(FunnyMachine, 420, -60, 620).Turns(5, .6f, .2f).Turns(-5, 1, .2f).Turns(0, 1.4f, .2f))),
            ],
            LackingSentences.Words(words),
            [
                .. talks.Select(t => (LackingSentences.Of(t.Page, $"{t.Asks} / {t.Answers}", t.Others, (t.Who, SentenceScenes.Whole(t.Asks)), ("grandpa", SentenceScenes.Whole(t.Answers))) with { Asks = ("grandpa", t.Before) }).Then(t.Then)),
            ]);
    }

    public Node V6()
    {
        // A matchbox is a large bed for somebody who has a thimble for a head.
        static Node Box(params IEnumerable<IPiece?> with) => Page(Place.Bedroom, Mood.Evening, with);
        // At 2.7 the smallest robot is as large as a friend, for the pages on which it has the
        // matchbox to itself. Beside the others it gets at most 1.7, which is .646, and so it
        // stays smaller than number 1 with its .8.
        static Node Me(float x, Pose pose = Pose.Stand, Sprite? holds = null) => Robot(3, x, pose, 2.7f, holds: holds);
        // The diary opens with a page that has no gap, followed by the request to drag. Five
        // entries then have one word in brackets, two wrong words, the page with the gap and the
        // page that shows the outcome. The last one has neither gap nor second page and closes the
        // tale. The mark at the start of a text makes the robot its speaker, so each new entry
        // needs it as well.
        return GapTales.Of(new C8_L22_V6(), Place.Bedroom,
            ("<by=robot>Dear diary, today I was born.", Box(Me(-160, Pose.Write), Pic("✨", 420, 120, 260))),
            "My pen is too heavy. Drag the words, please!",
            new("<by=robot>My mum is a cup, and my grandma is a pot. They [built] me.",
                "slept, sang",
                Box(Robot(0, -420), Robot(1, 20), Robot(3, 400, Pose.Wave, 1.5f)),
                Page(Place.Laboratory, Robot(0, -420, Pose.Hold, holds: "🔨"), Robot(1, 60, Pose.Hold, holds: "🪛"), Robot(3, 480, Pose.Dance, 1.7f), Pic("✨", 560, 230, 230))),
            new("<by=robot>The big ones were asleep, so I needed a good [idea].", "built, danced",
                Box(
                    Robot(0, -600).Feels(Feeling.Asleep),
                    Robot(1, -260).Feels(Feeling.Asleep),
                    Robot(3, 330, Pose.Think, 1.6f),
                    Pic("💡", 350, 160, 160).Comes(2)),
                Box(Robot(0, -560, Pose.Ears).Feels(Feeling.Surprised), Robot(1, -160, Pose.Ears).Feels(Feeling.Surprised), Pic("⏰", 230, -130, 460).Trembles(), Robot(3, 620, Pose.Laugh, 1.7f))),
            new("<by=robot>I can't lift a spoon, but I have a [magnet].", "saw, key",
                Box(
                    Table(0, Ground, 1560, 230, "#E8B06A"),
                    Pic("🥄", 330, -10, 900).Turned(45).Moves(200, -10, .8f, 1.6f),
                    Robot(3, -480, Pose.Hold, 1, Ground + 225, Magnet).Meant()),
                // It is stronger than the spoons.
                Page(Place.Kitchen, Robot(3, -560, Pose.Hold, 1.5f, holds: Magnet).Feels(Feeling.Scared), Robot(0, 1000, Pose.Fall, 1.15f).Moves(60, Ground, .2f, .9f), Pic("🍴", 640, -120, 560).Floating().Moves(480, -120, .2f, .9f))),
            new("<by=robot>My [battery] is as big as a grain of rice.",
                "hat, cup",
                Box(
                    // The inventor needs her glass to see them.
                    Friend(Inventor, 560, Pose.Hold, 1.15f, holds: "🔍"), Table(40, Ground, 760, 190, "#E8B06A"), Robot(3, -600, Pose.Point, 1.7f).FacingRight(),
                    Pic(Battery, -50, -90, 150), Pill("grain", 130, -102, 48, 120, "#FFFDF2").Edged(5, "#C9BC98")),
                Page(Place.Bedroom, Mood.Night, Me(0, Pose.Dance), Pic("⚡", -460, 120, 330).Wobbles(12, .2f), Pic("⚡", 460, 160, 330).Wobbles(12, .5f))),
            new("<by=robot>The [inventor] gave me a bed, and it's a matchbox.", "cook, teacher",
                Box(
                    Friend(Inventor, -480, Pose.Point, 1.05f).FacingRight(),
                    Flat("box", 330, -250, 620, 190, "#3D9BFF", 20),
                    Flat("drawer", 330, -180, 560, 90, "#FFE9C2", 12),
                    Robot(3, 330, Pose.Wave, 1.3f, -180)),
                Page(Place.Bedroom, Mood.Night, Flat("box", 0, -230, 1300, 260, "#3D9BFF", 20), Flat("drawer", 0, -120, 1200, 110, "#FFE9C2", 12),
                    Robot(3, -100, Pose.Sleep, 2.2f, -130).Meant(), Pic("🧸", 430, 20, 250), Pic("💤", 130, 270, 230))),
            new("<by=robot>Now I want a robot, too. But where do I get a smaller hat?",
                "",
                Box(Me(-260, Pose.Think), Pic("🐞", 360, -230, 240), Pic("tape-measure", 640, -230, 230))));
    }

    /// <summary>
    /// Six sung lines, each with its own scene. Some pictures depend on the words: the clock is set
    /// to 3 and 30 for "half past three". The bell turns to 16, then to -16 and at last back to 0,
    /// so it ends upright. In the last scene the robots stand 440, 330 and 240 apart, closer and
    /// closer because they get smaller; with equal steps the small ones would seem lost.
    /// </summary>
    public Node V7() => Song("robot,mei",
        ("I had an idea at half past three.",
            View(Place.Bedroom, Mood.Night, 1.3f, Robot(0, 60, Pose.Think, 1.3f, -440), Pic("💡", -260, 260, 230).Comes(1), Clock(3, 30, -620, 120, 380))),
        ("I built a machine for you and me.",
            View(Place.Laboratory, Mood.Day, 1.3f, Robot(0, -400, Pose.Hold, 1.2f, -420, "🔨"), Pic(FunnyMachine, 380, -30, 760))),
        ("A battery here, a magnet there,",
            View(Place.Garden, Mood.Day, 1.3f,
                Pic(Battery, -560, -80, 600),
                Pic(Magnet, 560, -80, 600),
                Pic("🥄", 1000, 300, 220).Moves(560, 270, 1, .8f),
                Robot(1, 0, Pose.Sing, 1.5f, -400))),
        ("and a little bell in its silver hair.",
            View(Place.Theatre, Mood.Day, 1.3f,
                Robot(2, 0, Pose.Dance, 2, -420),
                Pic("🔔", 0, 330, 210).Comes(.6f).Turns(16, 1.2f, .2f).Turns(-16, 1.6f, .2f).Turns(0, 2, .2f))),
        ("When did it dance? When the radio sang!",
            View(Place.LivingRoom, Mood.Evening, 1.2f,
                Pic("📻", -700, -210, 400),
                Robot(0, -220, Pose.Dance, 1.1f, -400),
                Robot(1, 260, Pose.Dance, 1.1f, -400),
                Robot(2, 580, Pose.Dance, 1.1f, -400),
                Robot(3, 810, Pose.Dance, 1.1f, -400))),
        ("Good night, dear robot! Clink, clank, clang!",
            View(Place.Laboratory, Mood.Night, 1.2f,
                Robot(0, -460, size: 1.1f, y: -400).Feels(Feeling.Asleep),
                Robot(1, -20, size: 1.1f, y: -400).Feels(Feeling.Asleep),
                Robot(2, 310, size: 1.1f, y: -400).Feels(Feeling.Asleep),
                Robot(3, 550, size: 1.1f, y: -400).Feels(Feeling.Asleep),
                Pic("🔌", 780, -260, 230),
                Pic("💤", -190, 330, 230))));

    // Jun tells what the robots did, and it is seen again.
    public Node V8()
    {
        // Number 0 keeps its own 1.15 here. The smaller robots of this part are enlarged to nearly
        // the same where they play the main role: number 2 at 1.9 gives 1.064, number 1 at 1.35
        // gives 1.08, and number 3 at 2.7 gives 1.026. All of them share the y of -385.
        static Node Bot(float x, Pose pose, Sprite? holds = null) => Robot(0, x, pose, 1, -385, holds);
        static Node Sir(string who, float x, Pose pose, Sprite? holds = null) => Friend(who, x, pose, 1.25f, -385, holds);
        // First comes the page for the end, then the six choices, then ten boards of page,
        // sentence and remark. What stands in brackets has to be spelled like a choice, also when
        // it has several words, as in "had an idea". Four of the choices are right twice, and
        // "cleaned" and "danced" once. In Until the first piece is the state before the answer and
        // the others replace it; what is in Then is added. At the tower the bricks slide away at
        // 1.5, just when the cat appears, so these two times belong together.
        return SentenceBoards.Closing(new C8_L22_V8(), Place.Museum,
            // At last somebody else washes up.
            Page(Place.Kitchen, [new Confetti(), Robot(0, -560, Pose.Wash), Robot(1, -110, Pose.Hold, 1.1f, holds: "🧽"), Robot(2, 160, Pose.Hold, 1.2f, holds: "plain-bowl"), .. Plates(370, 8), Robot(3, 380, Pose.Dance, 1, 200).Floating().Meant(), Friend(Inventor, 690, Pose.Dance, 1.1f)]),
            ["built", "cooked", "cleaned", "danced", "had an idea", "slept"],
            (Page(Place.Laboratory, Sir(Inventor, -330, Pose.Hold, "🔨"), Until(AsOne(Pic(Pot, 330, -160, 330), Pic("🔩", 560, -290, 190)), Bot(330, Pose.Wave))),
                "She needed a cook, so she [built] a robot.", "She built it on a rainy Sunday."),
            (Page(Place.Kitchen, Robot(2, -260, Pose.Cook, 1.9f, -385), Table(400, -385, 560, 200), Then(SideBySide(3, 180).Select((x, i) => Pic("soup", 400 + x, -110, 200).Comes(i * .2f)).ToArray())),
                "It was noon, and it smelled good. The robot [cooked].", "It cooked soup for forty. There were three of us."),
            (Page(Place.Bathroom, InTheBath(Friend("fox", -100, Pose.Think, 1.1f, -400)), Pic("💭", 420, 250, 560), Pic("⛵", 380, 290, 240), Pic("scenery/fridge", 520, 290, 180), Then(Pic("💡", 280, 340, 250).Comes(.1f))).Bare(Furnishing.Bath),
                "\"A boat with a fridge!\" Fox [had an idea].", "He had an idea, and then a cold."),
            (Page(Place.LivingRoom, Robot(3, 0, Pose.Sweep, 2.7f, -385), Then(Pic("✨", -385, -230, 260).Comes(.1f), Robot(1, 420, Pose.Fall, 1.1f, -330).Feels(Feeling.Surprised).Moves(330, -330, .1f, .5f))),
                "Now the floor is a mirror. It [cleaned] all morning.", "It cleaned until the carpet was gone."),
            (Page(Place.Kitchen, Until(Robot(1, 60, Pose.Stand, 1.35f, -385), Robot(1, 60, Pose.Dance, 1.35f, -385)), Pic("📻", -480, -240, 330), Pic("🎶", -380, 130, 230)),
                "The music began, and it [danced] on one leg.", "It danced, and now our milk is butter."),
            (Page(Place.Bedroom, Mood.Night, Until(Bot(0, Pose.Stand), Bot(0, Pose.Sleep), Pic("💤", 300, 200, 230)), Pic("🪫", 470, -300, 240)),
                "Its battery was low, so it [slept] on the floor.", "It slept and dreamed of soup."),
            (Page(Place.Room, [Scenic.Box(310, 500, 10, 120, 4, "#4A5675"), Cut("M -60 -50 L 60 -50 L 150 50 L -150 50 Z", 10, "#FFC93C", "#F2A24B").At(310, 410), Sir("jun", -360, Pose.PointUp), .. Enumerable.Range(0, 5).Select(i => Until(Pic("🧱", 300 + i % 2 * 20, -330 + i * 140, 250), Pic("🧱", 300 + i % 2 * 20, -330 + i * 140, 250).Wobbles(6, .1f).Moves(100 + i * 160, -310, 1.5f, .4f))), Then(Friend("🐈", 170, Pose.Sit, .8f, -190).Meant().Comes(1.5f))]),
                "The tower touched the lamp. I [built] it alone.", "I built it. The cat finished it."),
            (Page(Place.Kitchen, Then(Friend("👩🏻‍🚒", -690, Pose.Cheer, .95f, -370), Friend("👨🏻‍🚒", 570, Pose.Point, .95f, -370)), Sir("dad", -80, Pose.Cook), Pic("💨", 190, 190, 280), Then(Pic("💦", 190, 60, 330).Comes(.2f))),
                "He [cooked] dinner, and two firefighters came.", "He cooked for them, too."),
            (Page(Place.Meadow, Mood.Rain, Until(Friend("bear", 0, Pose.Lie, 1.3f, -385), Friend("bear", 0, Pose.Sleep, 1.3f, -385), Pic("💤", 420, 100, 240))),
                "The rain fell on his nose, and he [slept] on.", "He slept like a bear in winter."),
            (Page(Place.Restaurant, Until(Sir(Inventor, 0, Pose.Think), Sir(Inventor, 0, Pose.Cheer), Pic("💡", 330, 330, 230).Comes(.1f)), Table(-500, -385, 420, 190), Pic("soup", -500, -80, 300), Table(470, -385, 380, 190), Pic("🎩", 470, -60, 290)),
                "\"A hat for soup!\" Suddenly she [had an idea].", "She had an idea, but no towel."));
    }
}
