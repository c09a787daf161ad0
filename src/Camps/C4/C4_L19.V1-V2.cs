/*
 * Builds the nodes of two scenes: V1 tells a story in pairs of spoken lines, and V2 is a game in
 * which dolls are opened one after another. V1 hands each line with its picture to
 * PictureForEachLine.Story, and the static methods after it draw one such picture each. V2 takes
 * answers, questions and items from a single table of dolls. Its part, a C4_L19_V2, steps through
 * the items by index, so all three have to keep the table's order.
 */
namespace Kestova.Camps;

// The doll is taller than Mei, and in the last one there is something for a mouse.
public sealed partial class C4_L19
{
    public Node V1() => PictureForEachLine.Story(
        [("grandma", "Look, Mei! This is my big doll.", TallerThanMei()), ("mei", "She is so pretty! What is in it?", SheListens())],
        [("grandma", "Let's open it!", TheTopComesOff()), ("mei", "Oh! There is a small doll in the big doll!", InTheBigDoll())],
        [("mei", "And there is another one! And another one!", OutOfEachOther()), ("grandma", "How many dolls are there? Let's count!", OneToFour())],
        [("mei", "This one is tiny! I can't open it.", TinyDoll()), ("mouse", "I can! I have tiny fingers.", TinyFingers())],
        [("mouse", "There is a sweet in it!", ASweet()), ("mei", "Oh, it's tiny! It's as small as an ant.", ThroughTheGlass())],
        [("mei", "You can have it, Mouse.", ForMouse()), ("mouse", "Thank you! To you it's tiny. To me it's very, very big!", VeryVeryBig())]);

    static Node TallerThanMei() => View(Place.LivingRoom, 1.15f, 60,
        Friend("grandma", -600, Pose.Point, 1.45f, -480).FacingRight(),
        Dolls.Doll(60, 60, 1050),
        Friend("mei", 680, Pose.PointUp, 1, -440).Feels(Feeling.Surprised).Looks(-6, -8));

    static Node SheListens() => View(Place.LivingRoom, 1.6f, -260,
        Dolls.Doll(330, 30, 1120).Trembles(.4f).Trembles(2),
        Friend("mei", -300, Pose.Listen, 1.7f, -580).FacingRight().Feels(Feeling.Happy),
        Pic("❓", 30, 400, 170).Comes(1.6f));

    static Node TheTopComesOff() => View(Place.LivingRoom, 1.3f, 120,
        Friend("grandma", -480, Pose.Pull, 1.35f, -420).AtIt().FacingRight().Feels(Feeling.Effort),
        Dolls.Doll(60, -60, 900).Opens(.9f),
        Friend("mei", 800, Pose.Clap, 1.1f, -440),
        Pic("✨", 60, 130, 330).Comes(1.1f));

    // One looks over the rim of the large one.
    static Node InTheBigDoll() => View(Place.LivingRoom, 1.8f, 200, 120,
        Friend("mei", 640, Pose.Mouth, 1.5f, -560).Feels(Feeling.Surprised),
        Pic("doll hollow", -120, 40, 1650).Floating(),
        Dolls.Doll(-120, -60, 820).Moves(-120, 90, .2f, .6f),
        Pic("doll bottom", -120, 40, 1650),
        Friend("mouse", -760, Pose.Cheer, .7f, -400).FacingRight());

    static Node OutOfEachOther()
    {
        (float X, float Size)[] dolls = [(-220, 620), (200, 420), (490, 280)];
        // Every doll hops in two moves, and the second begins as the first ends: .1 + .25 = .35.
        // The last one (i = 2) starts at 1.1, turns at 1.35 and lands at 1.6. The landing height
        // grows with the size, -127 for 620 and -277 for 280, so that big and small ones share a
        // floor at -400.
        return View(Place.LivingRoom, 1.2f, 100,
            Pic("doll hollow", -660, -230, 760).Floating(),
            Pic("doll bottom", -660, -230, 760),
            AsOne(dolls.Select((d, i) => Dolls.Doll(-660, -100, d.Size).Moves(d.X - 180, 330, .1f + i * .5f, .25f).Moves(d.X, -400 + d.Size * .44f, .35f + i * .5f, .25f).Sounds("fx:pop", .1f + i * .5f))),
            Friend("mei", 790, Pose.Jump, 1.15f, -420).Feels(Feeling.Happy));
    }

    static Node OneToFour()
    {
        (float X, float Size)[] dolls = [(-560, 700), (-80, 480), (240, 320), (440, 190)];
        // The middle of a doll lies .44 of its size above -370, and its number 80 above its top,
        // at -290 + .88 of the size: 326 for the 700 doll, -123 for the 190 one. Numbers and their
        // pops come together at .4, .9, 1.4 and 1.9.
        return View(Place.LivingRoom, 1.2f, -60,
            AsOne(dolls.SelectMany((d, i) => new[]
            {
                Dolls.Doll(d.X, -370 + d.Size * .44f, d.Size),
                Group("number", d.X + 20, -290 + d.Size * .88f, 0, 0, Oval(0, 0, 130, 130, "#FFD65C", "#F2A53A"), Text($"{i + 1}", 100, 0, 4, 130, weight: 800)).Comes(.4f + i * .5f).Sounds("fx:pop", .4f + i * .5f),
            })),
            Friend("mei", 780, Pose.Count, 1.25f, -440).Feels(Feeling.Happy));
    }

    static Node TinyDoll() => View(Place.LivingRoom, 1.9f, -260,
        Friend("mei", -120, Pose.Think, 2, -700).Feels(Feeling.Effort).Looks(8, 8),
        NearTable(-190, "#8FD3F5"),
        Dolls.Doll(430, -120, 150).Trembles(.4f).Trembles(2));

    static Node TinyFingers() => View(Place.LivingRoom, 2.6f, -260, 60,
        Friend("mei", -470, Pose.Stand, 2.6f, -800).Feels(Feeling.Surprised).Looks(8, 8),
        NearTable(-230, "#8FD3F5"),
        Dolls.Doll(560, -60, 560),
        Friend("mouse", 190, Pose.Pull, .95f, -290).AtIt().FacingRight().Feels(Feeling.Effort));

    /// <summary>
    /// What is listed later is drawn over what came before. Mouse and sweet stand between the
    /// hollow and the bottom, so they seem to be inside; both halves need the same place and size
    /// or the doll falls apart.
    /// </summary>
    static Node ASweet() => View(Place.LivingRoom, 2.6f, -260, 60,
        Pic("doll top", 690, -200, 760).Turned(-100).Floating(),
        NearTable(-330, "#8FD3F5"),
        Pic("doll hollow", -60, -130, 1100).Floating(),
        Friend("mouse", -60, Pose.Cheer, 1.15f, -290).Feels(Feeling.Laughs),
        Pic("🍬", -60, 330, 430).Comes(.3f).Wobbles(8, .8f),
        Pic("doll bottom", -60, -130, 1100));

    static Node ThroughTheGlass() => View(Place.LivingRoom, 1.8f, -160,
        Friend("mei", -520, Pose.Point, 1.7f, -620).FacingRight().Feels(Feeling.Surprised),
        Glass(330, 100, 800, Box(0, -320, 900, 360, 0, "#FFD9A6", "#E8B27A"), Pic("🍬", -150, -60, 300), Pic("ant laughs", 150, -40, 480).Wobbles(6, .5f)));

    static Node ForMouse() => View(Place.LivingRoom, 1.5f, 100,
        Friend("mei", 330, Pose.Plant, 1.7f, -330, "🍬").Feels(Feeling.Happy),
        Friend("mouse", -360, Pose.Beg, .6f, -350).FacingRight().Feels(Feeling.Happy));

    // From where she sits, dolls are as high as houses.
    static Node VeryVeryBig() => View(Place.LivingRoom, 3, 300, 260,
        Dolls.Doll(-650, 40, 1000), Dolls.Doll(700, -20, 820),
        new Confetti(),
        Pic("🍬", 30, -170, 1000),
        Friend("mouse", 20, Pose.Cheer, 1.05f, 20).Feels(Feeling.Laughs));

    // Of two dolls on the table one is big and one is small. Whoever likes small houses moves into those that were opened.
    public Node V2()
    {
        (string Name, float Size, float X, string Line)[] dolls =
        [
            ("big doll", 760, 130, "Which toy can we open? Tap the big doll!"),
            ("small doll", 440, 430, "There is a small doll in it! Open that one, too."),
            ("smaller doll", 320, -30, "And another one! Can you open the small doll?"),
            ("tiny doll", 200, 250, "This doll is tiny! Can you open it?"), ("sweet", 150, 190, "No more dolls! But what is this tiny thing? Tap it!"),
        ];
        // The names of the table are the answers in order, and below, its lines follow the three
        // lines of the introduction in that same order.
        var part = new C4_L19_V2 { introSectionCount = 2, answerList = [.. dolls.Select(d => d.Name)], rightAudio = "fx:right" };
        Tell(part,
        [
            "Look at my toys! The giraffe is tall.",
            "The snake is long.",
            "And this doll is big. Listen! What is in it?",
            .. dolls.Select(d => d.Line),
        ]);
        const float table = -200;
        Node Toy(string name, Sprite picture, float x, float y, float size) => Findable(name, picture, x, y, size).Calls(part.buttonCallBack);
        // A half of each doll that was opened, and who lives in it now.
        Node Houses(int opened) => AsOne(new (float X, float Size, Sprite Who)[] { (765, 360, "cat laughs"), (545, 250, "🐥"), (395, 180, "🐁"), (285, 125, "🐞") }.Take(opened).Select(h => AsOne(
            Pic("doll hollow", h.X, table + h.Size * .34f, h.Size),
            Pic(h.Who, h.X, table + h.Size * .42f, h.Size * .55f),
            Pic("doll bottom", h.X, table + h.Size * .34f, h.Size))));
        Node Item(int i)
        {
            var (name, size, x, _) = dolls[i];
            // Things stand on the table by their size, but never with their middle less than 90
            // above it: 760 gives 334 and y = 134, while the sweet's 150 would give only 66 and is
            // lifted to 90, so y = -110.
            var y = table + Math.Max(size * .44f, 90);
            // With five rows, i + 2 < 5 holds for the first three dolls, which have a smaller doll
            // inside. The fourth has the sweet in it, because the row after it is the sweet
            // itself, which has no lid to lift.
            Node[] look = name == "sweet" ?
            [
                Pic("🍬", 0, 0, 130),
                Later("right", Group("", 0, 0, 300, 300, new Sparkling(), new PopUp(), Friend("mouse", -150, Pose.Cheer, .55f, -90).Feels(Feeling.Laughs))),
            ]
                :
                [
                    Dolls.Doll(0, 0, size, Within(size, i + 2 < dolls.Length ? Dolls.Doll(0, 0, size * .6f) : Pic("🍬", 0, 0, 90))),
                    Later("right", Group("", 0, 0, size, size, new Sparkling(), new Lid())),
                ];
            // Houses reckons from the middle of the scene, so the item's own place is taken off
            // again. Only one item shows at a time, and therefore each brings along the houses of
            // all before it: none for i = 0, four for the sweet.
            var houses = Group("houses", -x, -y, 0, 0, Houses(i));
            houses.Touchable = false;
            var doll = Group(name, x, y, size, size, [new Shape { Color = Color.Clear }, houses, .. look, WrongSign(size * .6f)]);
            // Only the first item shows from the start. CorrectAnswer raises s_idx and shows the
            // child with that index, so the second right tap brings i = 2.
            return i == 0 ? doll : Later(doll);
        }
        var snake = Toy("snake", "long snake", -130, -290, 800);
        // A flat strip is enough for her. With a height like her width she would also take taps
        // meant for the toys above and below.
        snake.Size = new(800, 150);
        // The part finds its panel as the child of "sections" that follows the last section, so
        // "dolls" has to stay right behind the three pages. The third page puts the big doll at
        // the same place and size as Item(0), and it doesn't jump when the game begins.
        return Scene(part,
            Landscape(Place.Room, 1.5f, 100, 60),
            Friend("mei", -800, Pose.Point, 1.25f, -480).FacingRight(),
            Toy("giraffe", "🦒", -380, 130, 700),
            NearTable(table + 10, "#FFB3C7"),
            snake,
            AsOne([new TurnsWithPractice(), .. new (string What, float Size, float X, float Y)[] { ("🪆", 200, 700, 88), ("🪆", 640, 90, 280), ("🪆", 600, 260, 264), ("🪆", 560, 0, 246), ("⚽", 230, -90, 115) }
                .Select(other => Later(AsOne(Toy("something else", other.What, other.X, table + other.Y, other.Size))))]),
            Group("sections", 0, 0, World.Width, World.Height,
                Group("page", 0, 0, 0, 0, Figure("✨", -270, 400, 220).Comes(.6f)),
                Later(Group("page", 0, 0, 0, 0, Figure("✨", -130, -220, 220).Comes(.6f))),
                Later(Group("page", 0, 0, 0, 0, Dolls.Doll(dolls[0].X, table + dolls[0].Size * .44f, dolls[0].Size).Trembles(1.2f).Sounds("fx:roll", 1.4f))),
                Later(Group("dolls", 0, 0, World.Width, World.Height, dolls.Select((_, i) => Item(i))))));
    }
}
