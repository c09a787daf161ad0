/*
 * Builds the node trees for six small parts: a talk in pictures (V5), two sets of tool questions
 * (V4, V6), a dialogue (V7), spelling (V8) and a typing quiz (V9). The private helpers draw
 * benches, boards and tools and hand back fresh nodes, which the public methods lay out on pages.
 * Depth comes from order: a later piece is drawn in front of an earlier one. V7 and V9 also create
 * a script and fill it from the same arrays as the pictures, so the two must agree in order and
 * count, and the script finds its nodes by name or position.
 */
using static Kestova.Camps.SleepyDragon;

namespace Kestova.Camps;

// They measure, saw and hammer, and in the end everything has the size of a mouse.
public sealed partial class C10_L10
{
    /// <summary>
    /// The board is centred on y -250 and 80 high, so its top edge is at -210. V5 lays Bear and
    /// Mouse on exactly that height, and Metre hangs its rulers down from it; if the board moves,
    /// those numbers must move, too. Each call makes a new board, because a node can stand on one
    /// page only.
    /// </summary>
    static Node LongBoard() => AsOne(
        Flat("leg", -640, -320, 50, 140, "#A9704A", 10),
        Flat("leg", 640, -320, 50, 140, "#A9704A", 10),
        Plank(0, -250, 1720, 80, "#D9A56E"));

    /// <summary>Two friends carry it by its ends, and it bends under whoever is on it.</summary>
    static Node Carried(string left, string right, float apart, float size, params IEnumerable<IPiece?> onIt)
    {
        // Half the thickness: the edges are drawn this far above and below the line through the
        // hands, which makes a board 60 thick.
        const float thick = 30;
        // The heights at which the two ends are held. They differ when a tall and a small friend
        // carry together, and then the board slopes.
        var (from, to) = (Hands(left), Hands(right));
        // The lowest point, 50 under the mean of both hands. Bear and Jun at size 1.2 hold it
        // 248.4 and 206.4 above Ground, so the middle hangs at 177.4 above Ground.
        var middle = (from + to) / 2 - 50;
        // The outline runs along the upper edge from left to right and back along the lower one,
        // and Z closes it. Heights are negated because y grows downwards in the path but upwards
        // on the page. The friends come after the board and so stand before it. Whoever is on it
        // sits in a group whose zero is the upper edge in the middle, so y 0 means standing on the
        // wood.
        return AsOne(
            Cut($"{Along(-apart, -from - thick, apart, -to - thick, -middle - thick, "M")} {Along(apart, thick - to, -apart, thick - from, thick - middle, "L")} Z", 6, "#C98A4B"),
            Friend(left, -apart, Pose.Carry, size, holds: BoardEnd).FacingRight(),
            Friend(right, apart, Pose.Carry, size, holds: BoardEnd),
            Group("on it", 0, middle + thick, 0, 0, onIt));

        // Jun and Mei are smaller, so their hands are lower. The name is compared as a whole: pass
        // it bare, since "jun happy" would get the height of the tall ones.
        float Hands(string who) => Ground + (who is "jun" or "mei" ? 172 : 207) * size;
        // One edge as two curves that meet at x 0. S mirrors the last control point of C, which is
        // level with the low point, so the middle bends without a kink; that holds only while x
        // and toX are equally far from 0. The invariant format keeps a decimal point in numbers
        // like 206.4, where a decimal comma would spoil the path.
        static string Along(float x, float y, float toX, float toY, float low, string begin) =>
            FormattableString.Invariant($"{begin} {x} {y} C {x / 2} {y} {x / 2} {low} 0 {low} S {toX / 2} {toY} {toX} {toY}");
    }

    // On the long board.
    static Node Metre(int i) => AsOne(
        Flat("ruler", -650 + i * 412, -165, 400, 90, i % 2 == 0 ? "#8ADBC0" : "#FFD35C", 10),
        Text("1 m", 70, -650 + i * 412, -165, 300, weight: 800));

    /// <summary>Where somebody lay.</summary>
    static Node Chalk(Node who)
    {
        // This fades the very node that was passed in, so give it a friend made for this purpose
        // and not one that is shown elsewhere.
        who.Opacity = .35f;
        return AsOne(who);
    }

    /// <summary>
    /// The opening page comes first, and then each entry has the speaker with a mood, the line and
    /// its page. The joke depends on lengths: the board is 1720 wide, and three rulers of 400, set
    /// 412 apart from -650 on, end at 374. The rest, up to 860, is where Mouse runs to and lies
    /// down at 660. Whoever changes the board or the rulers must see that one mouse still fills the
    /// gap.
    /// </summary>
    public Node V5() => TalkInPictures(
        // Mouse sleeps on.
        Page(Place.Farm, Mood.Evening,
            Carried("bear", "jun", 560, 1.2f, Friend("mouse", 0, Pose.Sleep, 1.2f, 0).Meant()),
            Pic("💤", 250, 230, 200)),
        ("bear worried", "Jun, how long is this board?",
            Page(Place.Farm, Friend("bear", -420, Pose.Shrug, 1.15f), Friend("jun", 420, Pose.Think, 1.1f), LongBoard())),
        ("jun proud", "It's two Bears and one Mouse long.",
            Page(Place.Farm, Friend("jun", -360, Pose.Count, 1.25f, -285).Meant(), LongBoard(), Friend("bear", -520, Pose.Lie, .95f, -210).FacingRight(), Chalk(Friend("bear", 90, Pose.Lie, .95f, -210).FacingRight()).Comes(.7f),
                Friend("mouse", 620, Pose.Lie, 1, -210).FacingRight().Comes(1.3f))),
        ("bear surprised", "No, with a ruler, please!",
            View(Place.Farm, 1.4f, 0, 60, Friend("bear", -240, Pose.Beg, 1.5f, -450), Friend("jun", 420, Pose.Hold, 1.3f, -430, holds: "📏"))),
        ("jun worried", "It's … hm … the ruler is too short.",
            Page(Place.River, LongBoard(), Metre(0), Friend("jun", -330, Pose.Head, 1.1f, -420), Friend("bear", 560, Pose.Stand, 1.05f, -430).Feels(Feeling.Bored))),
        ("mouse happy", "I can help! I'll be the last piece.",
            Page(Place.River, Friend("bear", -480, Pose.Clap, 1.2f, -330), Friend("jun", 20, Pose.Head, 1.2f, -330), LongBoard(),
                Metre(0), Metre(1), Metre(2),
                Friend("mouse", 900, Pose.Run, 1.1f, -210).Moves(660, -210, .1f, .5f).Does(Pose.Lie, .7f))),
        ("bear", "Exactly three metres and one mouse. Don't move, Mouse!",
            // Bear's note.
            View(Place.CampSite, 1.3f, 0, 60,
                Friend("bear", -560, Pose.Write, 1.3f, -430).FacingRight(),
                Box(360, 60, 1000, 640, 30, "#FFFDF5").Edged(14, "#C98E5C"),
                AsOne(SideBySide(3, 290).Select(x => AsOne(Flat("ruler", 360 + x, 210, 270, 130, x == 0 ? "#FFD35C" : "#8ADBC0", 16), Text("1 m", 90, 360 + x, 210, 260, weight: 800)))),
                Text("+", 200, 100, -70, 200, weight: 800),
                Friend("mouse", 430, Pose.Lie, 1.15f, -190).Meant())),
        ("mouse tired", "No problem …",
            View(Place.CampSite, 1.7f, 0, 60, Plank(0, -260, 1900, 120, "#D9A56E"), Friend("mouse", 0, Pose.Sleep, 2, -200), Pic("💤", 560, 230, 260).Comes(.4f))));

    /// <summary>Bear's building site, where every tool does something that he hasn't planned.</summary>
    public Node V4() => MissingWords.Ask(new NamedHere(), Place.Garden,
        new("Zzzt! Mouse, sit somewhere else! What's that in Bear's hand?", "hand saw", "toolbox, nail", "It has teeth like a shark and eats wood.", new(Place.Garden), sawn =>
        [
            Friend("bear", -620, Pose.Hold, 1.15f, holds: Saw),
            .. sawn ? new IPiece[] { Plank(-240, -300, 400, 80, "#D9A56E").Turned(18), Plank(260, -300, 400, 80, "#D9A56E").Turned(-18), Friend("mouse", 20, Pose.Fall, 1.3f, -330).Feels(Feeling.Surprised) }
                : [Plank(20, -160, 900, 80, "#D9A56E"), Plank(-330, -270, 60, 170), Plank(370, -270, 60, 170), Pic(Nail, 410, -20, 230).Turned(45), Friend("mouse", 100, Pose.Sit, 1.2f, -155).Meant()],
        ]),
        new("I can't carry it. What is it?", "toolbox", "board, nail", "No wonder! The snail lives in it.", new(Place.Farm), open =>
            [Friend("jun", -420, open ? Pose.Head : Pose.Pull, 1.15f), open ? OpenToolbox(160, Friend("snail", 160, size: 1.2f, y: -200).Meant()) : Pic(Toolbox, 160, -130, 560)]),
        new("Bear wants to hit it. What's in the wood?", "nail", "screwdriver, board", "Ouch! That was his thumb.", new(Place.Theatre), hit =>
            [Plank(200, -290, 760, 110, "#D9A56E"), Pic(Nail, 240, -30, 430).Turned(45), Friend("bear", -330, hit ? Pose.Cry : Pose.Hold, 1.15f, holds: hit ? null : "🔨"), hit ? Pic("💥", -90, 60, 300).Comes(.1f) : null, hit ? Pic(Lies("🔨"), 420, -195, 300) : null]),
        new("It's long, flat and made of wood. What's Mouse standing on?", "board", "hand saw, toolbox", "Bear jumped on, and Mouse can fly!", new(Place.Meadow), jumped =>
        [
            Pic("🪨", 0, -190, 260), Plank(0, -85, 1060, 70, "#D9A56E").Turned(jumped ? 12 : -12),
            jumped ? Friend("bear", -380, Pose.Cheer, .95f, -150).Meant() : Friend("bear", -640, Pose.Run, 1.1f),
            jumped ? Friend("mouse", 400, Pose.Fly, 1.1f, 50).Meant().Comes(.1f) : Friend("mouse", 380, Pose.Stand, 1.2f, -130).Meant(),
        ]),
        new("Panda is turning it, and the screw is going in. What is it?", "screwdriver", "hand saw, measure", "Round and round, and Panda is turning, too!", new(Place.Room), turned =>
            [Plank(20, -290, 980, 110, "#D9A56E"), Screw(220, turned ? -215 : -182), Pic(Screwdriver, 220, turned ? 30 : 64, 400).Turned(135),
                Friend("panda", -46, turned ? Pose.Dance : Pose.Point, .95f, -235).FacingRight().Meant(), turned ? Pic("💫", -280, 230, 240).Comes(.1f) : null]),
        new("How long is the snake? What must Mei do?", "measure", "sew, deliver", "Lie still, please! Oh, the snake likes Mei too much.", new(Place.Jungle), hugs =>
        [
            Friend("mei", hugs ? -300 : -420, hugs ? Pose.Laugh : Pose.Hold, 1.25f, holds: hugs ? null : "📏"),
            hugs ? Friend("🐍", -70, Pose.Cheer, 1.8f, -400).Meant() : Friend("🐍", 110, Pose.Stand, 1.7f),
        ]));

    // Its lid stands up behind whoever looks out.
    static Node OpenToolbox(float x, Node inside) => AsOne(
        Box(x, 10, 540, 300, 40, "#C92F3C", "#94202B"), inside,
        Box(x, -245, 560, 270, 40, "#F0475A", "#C92F3C"), Box(x, -150, 560, 30, 10, "#E4EAF4", "#9AA8BD"),
        AsOne(new[] { -160, 160 }.Select(side => Box(x + side, -165, 70, 90, 14, "#E4EAF4", "#9AA8BD"))));

    /// <summary>
    /// Here y is a point just under the head, not the centre: the head reaches from y + 8 to y + 72
    /// and the shaft goes down to y - 145. To drive the screw in, callers draw it again with a
    /// smaller y, as V4 does from -182 to -215. In V6 the wood is drawn after the driven screw and
    /// hides its shaft.
    /// </summary>
    static Node Screw(float x, float y) => AsOne(
    [
        Box(x, y - 60, 60, 170, 14, "#D5DCE8", "#8793AE"),
        .. Enumerable.Range(0, 4).Select(i => Box(x, y - 10 - i * 36, 96, 18, 9, "#F4F8FF", "#8793AE").Turned(5)),
        Box(x, y + 40, 190, 64, 30, "#F4F8FF", "#9AA8BD"),
    ]);

    /// <summary>
    /// A tool that can be chosen, at the height of the board in ToolBoard. Its x must be the
    /// board's x or 295 to either side, where the hooks are: for a board at 470 that is 175, 470
    /// and 765. At 290 wide, neighbours don't overlap. In V6 only the right tool gets pieces in
    /// found, which are the picture after the answer.
    /// </summary>
    static Node Tool(string name, Sprite look, float x, params IReadOnlyList<IPiece?> found) => Spot(name, x, -75, 290, 330, Pic(look, x, -85, 340), found);

    // The tools hang on a board, so that each can be seen well.
    static Node ToolBoard(float x) => AsOne(
        Plank(x - 360, -270, 50, 280), Plank(x + 360, -270, 50, 280),
        Box(x, -75, 920, 380, 24, "#FFF3DC", "#E7BD8C").Edged(16, "#C98E5C"),
        AsOne(SideBySide(3, 295).Select(at => Pill("hook", x + at, 85, 26, 26, "#8A5A3C"))));

    /// <summary>
    /// Two legs and a top whose upper edge is at y -300. Its middle is x 395, the same as that of
    /// the three things V6 puts on it with Lying.
    /// </summary>
    static Node Bench() => AsOne(Plank(0, -400, 60, 180), Plank(790, -400, 60, 180), Box(395, -335, 1060, 70, 12, "#E7BD8C", "#C98E5C"));

    /// <summary>
    /// Like Tool, but for things on the bench. The picture reaches down to -325, a little below the
    /// upper edge of the bench, so that it seems to stand on the wood and not to float.
    /// </summary>
    static Node Lying(string name, Sprite look, float x, params IReadOnlyList<IPiece?> found) => Spot(name, x, -150, 350, 350, Pic(look, x, -150, 350), found);

    // Each tool does what it is for, and Bear is in its way.
    public Node V6()
    {
        // These pictures have names because each is used twice: it stands on its page, and an
        // Instead in the right answer points at it to have it replaced. It must be the same node
        // in both places; a second, equal drawing would leave the first one standing. What has to
        // vanish together is one group, as the branch with its leaves and Bear. The saw cut in the
        // wood is 32 wide at the upper edge and narrows to 8.
        Node onBranch = AsOne(Pill("branch", -600, -125, 720, 64, "#8A5A3C"), Pic("🌿", -230, -90, 200), Friend("bear", -430, Pose.Sit, .9f, -90).Meant()), flag = AsOne(Castle(600, .72f, 130), Friend("bear", 160, Pose.Shrug, 1.05f), Pic(Flag, 420, -310, 260).Turned(80)),
            // Half of it is painted, and it's half sawn through.
            screw = AsOne(Plank(-560, -290, 620, 110, "#D9A56E"), Box(-770, -290, 200, 110, 10, "#E5484D", "#C9333B"), Cut("M -16 -60 L 16 -60 L 4 20 L -4 20 Z", 2, "#6B4632").At(-380, -295), Screw(-560, -150), Friend("mouse", -560, Pose.Stand, 1, -100).Meant()), bear = Friend("bear", -600, Pose.Stand, 1.05f).Feels(Feeling.Tired), fox = Friend("fox", 330, Pose.Think, 1.15f),
            waiting = AsOne(Friend("jun", -740, Pose.Shrug, 1), Friend("mei", -430, Pose.Think, 1));
        // The small crown belongs to Bear's picture, but the right answer is Fox. Named here, it
        // can be taken from Bear when Fox is chosen, and Mouse then appears with a crown.
        var tiny = Pic(Crown, 600, 250, 110);
        return AskOnPages(Place.Garden, "mouse",
            new("Bear wants to cut this branch.", "hand saw", Page(Place.Forest,
                Pic("scenery/oak", -880, 120, 1300).Floating(), onBranch,
                ToolBoard(470),
                Tool("screwdriver", Screwdriver, 175),
                Tool("hand saw", Saw, 470, new Instead { of = onBranch }, Pill("branch", -500, -340, 620, 64, "#8A5A3C"),
                    Friend("bear", -480, Pose.SitOnTheGround, 1).Feels(Feeling.Surprised), Pic(Saw, -150, -260, 260), Pic("🍃", -560, 400, 130).Moves(-400, 230, .2f, 2)),
                Tool("ruler", "📏", 765)),
                "Don't sit on it, Bear! Too late …"),
            new("The flag keeps falling down. What does Bear need?", "nail", Page(Place.Theatre,
                flag,
                ToolBoard(-480),
                Tool("ruler", "📏", -775),
                Tool("brush", "🖌️", -480),
                Tool("nail", Nail, -185, new Instead { of = flag }, Castle(600, .72f, 130), Pic(Flag, 745, 297, 260).Mirrored(), Friend("bear", 160, Pose.Hold, 1.15f, -410, "🔨").FacingRight().Feels(Feeling.Proud))),
                "One nail, and nobody hit his thumb!"),
            new("The screw must go in. What do I need?", "screwdriver", Page(Place.Room,
                screw,
                ToolBoard(470),
                Tool("hand saw", Saw, 175),
                Tool("screwdriver", Screwdriver, 470, new Instead { of = screw }, Screw(-560, -225), Plank(-560, -290, 620, 110, "#D9A56E"), Friend("mouse", -560, Pose.Dance, 1, -180).Meant().Feels(Feeling.Laughs), Pic("💫", -560, 330, 200).Comes(.2f)),
                Tool("brush", "🖌️", 765)),
                "Whee! Round and round I go!"),
            new("Bear is tired. He wants to sit on the box with the tools.", "toolbox", Page(Place.Farm,
                bear,
                Bench(),
                Lying("box", "📦", 50),
                Lying("apples", "basket-of-apples", 395),
                Lying("toolbox", Toolbox, 740, new Instead { of = bear }, Pic(Toolbox, -560, -230, 330), Friend("bear", -560, Pose.Jump, .78f, -40).Feels(Feeling.Surprised).Meant(), Pic(Saw, -560, -90, 210).Turned(90), Pic("💥", -330, -60, 210).Comes(.1f))),
                "A toolbox isn't a chair, Bear!"),
            new("Two friends can carry it, one at each end.", "board", Page(Place.River, Mood.Evening,
                waiting,
                Spot("hammer", -90, -230, 300, 300, Pic("🔨", -90, -230, 280)),
                Spot("board", 330, -300, 460, 240, Plank(330, -330, 440, 80, "#D9A56E"), new Instead { of = waiting },
                    Carried("jun", "mei", 440, 1.15f, Friend("mouse", 0, Pose.Dance, 1, 0).Meant())),
                Spot("nail", 760, -220, 280, 300, Pic(Nail, 760, -220, 270))),
                "And one friend is dancing on it."),
            new("Will Fox fit through the door? What must we do first?", "measure", Page(Place.Theatre,
                Castle(610, .82f, 330),
                fox,
                ToolBoard(-480),
                Tool("paint", "🖌️", -775),
                Tool("measure", "tape-measure", -480, new Instead { of = fox }, Flat("ruler", 80, 20, 170, 730, "#8ADBC0", 10),
                    AsOne(new[] { 50, 100 }.SelectMany(cm => new[] { Flat("mark", 140, -345 + cm * 6.2f, 50, 10, "#24406B", 4), Text($"{cm}", 60, 50, -345 + cm * 6.2f, 110, weight: 800) })),
                    Friend("fox", 330, Pose.Stand, 1.15f).Feels(Feeling.Proud), Friend("bear", 690, Pose.Kneel, 1.15f, -400)),
                Tool("hammer", "🔨", -185)),
                "One metre ten, with his ears."),
            new("Whose crown isn't too big or too small? It fits exactly.", "exactly", Page(Place.Castle,
                Spot("too big", -560, -40, 420, 640, AsOne(Friend("panda", -560, Pose.Shrug, 1), Pic(Crown, -560, 120, 470))),
                Spot("exactly", 20, -40, 420, 640, Friend("fox", 20, Pose.Promise, 1, wears: Crown), Friend("fox", 20, Pose.Dance, 1.05f, wears: Crown), new Instead { of = tiny }, Friend("mouse", 320, Pose.Cheer, .75f, wears: Crown)),
                Spot("too small", 600, -40, 420, 640, AsOne(Friend("bear", 600, Pose.Think, 1), tiny))),
                "And Bear's crown? That one is mine!"));
    }

    /// <summary>
    /// Each entry of the list holds a question, its answer, the thing wanted and two pages, and the
    /// script's texts as well as the pictures are made from it. So a new entry needs no change
    /// further down.
    /// </summary>
    public Node V7()
    {
        // Before the answer, and after it.
        (string Asks, string Who, string Says, Sprite Thing, Node Now, Node Then)[] list =
        [
            ("The castle needs a flag.", "mei happy", "I've got it, and it's striped!", Flag,
                Page(Place.Castle, Castle(130, .95f, 330), Friend("owl", -560, Pose.Think, 1.3f), Friend("mouse", 130, Pose.Shrug, .62f)),
                // It was Bear's jumper.
                Page(Place.Castle, Castle(-300, .72f, 330), Pic(Flag, -445, 297, 260), Friend("mei", -260, Pose.Cheer, .8f, 47).Meant(), Friend("bear", 340, Pose.Shoulders, 1.25f).Wears(Clothes.Bathing).Feels(Feeling.Surprised))),
            ("Who's got the nails?", "jun", "Here they are. I counted ninety-nine.", Nail,
                View(Place.Garden, 1.3f, 0, 60, Friend("owl", -480, Pose.Ask, 1.5f, -430), Friend("jun", 240, Pose.Carry, 1.5f, -430, Toolbox)),
                View(Place.Garden, 1.3f, 0, 60,
                [
                    Friend("jun", 330, Pose.Count, 1.4f, -400), Friend("owl", -330, Pose.Head, 1.4f, -400),
                    .. InRows(33, 11, 84, 50, -330, -330).Select((at, i) => Pic(Nail, at.X + i / 11 * 26, at.Y, 210).Turned(i * 47 % 160)),
                ])),
            ("Where's nail number one hundred?", "bear shy", "I'm sitting on it.", Nail,
                Page(Place.Playground, Friend("owl", -520, Pose.Hold, 1.15f, holds: "🔍"), Friend("bear", 160, Pose.SitOnTheGround, 1.35f)),
                Page(Place.Playground, Pic(Nail, 160, -250, 230).Turned(225), Pic("💥", 160, -130, 300), Friend("bear", 160, Pose.Jump, 1.05f, -110).Feels(Feeling.Surprised).Meant(), Friend("owl", -520, Pose.Laugh, 1.15f))),
            ("Is the door high enough?", "fox proud", "For me and for my crown!", "🚪",
                Page(Place.Theatre, Castle(160, 1.15f, 480), Friend("owl", 160, Pose.Hold, .8f, holds: "📏"), Friend("fox", -620, Pose.Think, 1.05f, wears: Crown)),
                Page(Place.Theatre, Mood.Evening, Castle(0, 1.45f, 480), Friend("fox", 0, Pose.Stand, 1.12f, wears: Crown).Feels(Feeling.Proud))),
            ("How long is the dragon's bed?", "mouse happy", "Too short! His feet are outside.", "🛏️",
                Page(Place.Bedroom, Bed(false), Friend("owl", -700, Pose.Think, 1.1f), Friend("mouse", 150, Pose.Hold, .85f, 20, "📏").Meant()),
                Page(Place.Bedroom, Mood.Night, Bed(true), Friend("mouse", 700, Pose.Laugh, 1.1f))),
            ("And who's holding up the wall?", "panda", "I am. Please bring a screwdriver. Quickly!", Plank,
                Page(Place.Meadow, Wall(300), Friend("owl", -560, Pose.Ask, 1.2f), Friend("mouse", -160, Pose.Head, 1.1f)),
                Page(Place.Meadow, Wall(300), Friend("panda", -160, Pose.Push, 1.25f).FacingRight().AtIt(), Friend("snail", -680, size: 1.4f).FacingRight(), Pic(Lies(Screwdriver), -770, 10, 240))),
        ];
        // In each pair the owl's question is first and the answer second. The script waits for the
        // second sound to show the mark and move the mouth, so the two must not change places, in
        // txt or in sound.
        var part = new C10_L10_V7
        {
            data = [.. list.Select(l => new Data { txt = [l.Asks, l.Says], sound = [Spoken(l.Asks, "owl"), Spoken(l.Says, l.Who)] })],
        };
        // The blocks follow the order of the data, because the script takes the child with the
        // present index as the picture for the line. Only the first one is there from the
        // beginning.
        return Scene(part, list.Select((l, i) =>
        {
            // The script looks for "bg" in the block and for "right" directly in it, so both names
            // must stay. The mark begins hidden and is shown when the answer is heard. It lies at
            // 840, 190, over the lower right corner of the list, whose middle is at 790, 270.
            var then = Named("bg", l.Then.With(OnList(l.Thing), Later("right", Group("", 840, 190, 130, 130, Pic("✅", 0, 0, 130), new PopUp()))));
            // The question page is below and the hidden answer page above it, so the answer covers
            // the question as soon as it is shown. That's why both pages carry a list of their
            // own.
            var block = new Node("block") { With = { l.Now.With(OnList(l.Thing)), Later(then) } }.Fill();
            return i == 0 ? block : Later(block);
        }));

        // The thing fills 200 of the 260, which leaves a margin of 30 on each side. It's called
        // twice for each entry, as both pages need their own node.
        static Node OnList(Sprite thing) => Panel("list", 790, 270, 260, 260, "#FFFDF5", Pic(thing, 0, 0, 200));

        // Four boards of 118, set 120 apart, with centres at -180, -60, 60 and 180. They are
        // turned as one group, so that the whole wall leans and not each board by itself.
        static Node Wall(float x) => Group("wall", x + 130, 0, 0, 0, [.. SideBySide(4, 120).Select((at, i) => Box(at, 0, 118, 720, 8, i % 2 == 0 ? "#E7BD8C" : "#D9A56E", "#B97C48"))]).Turned(7);

        // The order puts the dragon between the bed and the blanket. The feet come before the
        // blanket, too, but lie further to the right, at 500 and 455, so they stick out at the
        // end. Without them the place is null, and the question page doesn't give away the answer.
        static Node Bed(bool feet) => AsOne(
            Near("wooden bed", 30, -190, 920), Friend("🐉", 10, Pose.Sleep, 1.4f, -215).Meant(),
            feet ? AsOne(Foot(500, -75), Foot(455, -105)) : null,
            Near("blanket", 140, -145, 540));

        // Here x and y are the middle of the sole. The leg behind it goes to the left and a little
        // down, towards the bed. The outer toes, 36 to each side, are 14.4 lower than the middle
        // one, which makes an arc.
        static Node Foot(float x, float y) => AsOne(
            Box(x - 90, y - 40, 200, 70, 35, "#4CC77A", "#2B9C58"), Oval(x, y, 100, 160, "#5DD68A", "#2B9C58"),
            AsOne(SideBySide(3, 36).Select(at => Oval(x + at, y + 74 - MathF.Abs(at) * .4f, 30, 42, "#FFE08A", "#F0A93C"))));
    }

    /// <summary>
    /// The two groups of pages are in the order of the words: the forest for "saw" and the living
    /// room for "nail". Each has the page behind the letters, the picture for the spelled word and
    /// the page that follows it. In the last one the times belong together: the nail goes in and
    /// the bang comes at .4, and the sound and the cat's jump follow at .5, so move them together.
    /// </summary>
    public Node V8() => SpellThem(
        (new("saw", Saw, "Saw! Zzzt, zzzt.", "It has teeth, and it eats wood."), "eo"),
        (Taught("nail", "Nail! Bang, bang.", "It's made of iron, and it holds a picture on the wall."), "eo")).AndThere(
            (WithLetters(Place.Forest, Friend("panda", -520, Pose.Shoulders, 1.1f, BehindLetters), Friend("owl", 720, Pose.Ears, 1.1f, BehindLetters)), Spelled(120, Plank(-190, 150, 340, 110, "#D9A56E").Turned(8), Plank(190, 150, 340, 110, "#D9A56E").Turned(-8)),
            // Somebody lived in it.
            View(Place.Forest, 1.4f, 0, 60, Friend("🐿️", 330, Pose.Wave, 1.7f, -330).Meant(),
                Plank(90, -330, 420, 170, "#C98E5C").Turned(8), Plank(590, -330, 420, 170, "#C98E5C").Turned(-8),
                Friend("panda", -420, Pose.Hold, 1.5f, -430, Saw).FacingRight().Feels(Feeling.Surprised))),
            (WithLetters(Place.LivingRoom, Friend("jun", -520, Pose.Hold, 1.1f, BehindLetters, "🔨"), Friend("🐱", 690, Pose.Stand, .85f, BehindLetters)), Spelled(120, Pic("🖼️", 0, 190, 420)),
            View(Place.LivingRoom, 1.4f, 0, 60, Plank(250, -330, 1000, 110, "#D9A56E"), Pic(Nail, 60, -90, 400).Turned(45).Moves(60, -130, .4f, .2f),
                Friend("🐱", 540, Pose.Jump, 1.1f, -275).Meant().Moves(540, -160, .5f, .3f), Friend("jun", -460, Pose.Hold, 1.4f, -430, "🔨").FacingRight(),
                Pic("💥", 60, 190, 230).Comes(.4f).Sounds("fx:bounce", .5f))));

    /// <summary>
    /// Three stories come first, line by line with a page each, and then ten questions about them.
    /// What is spoken and what is shown both come from this one array, so line and page can't get
    /// out of step. The stories are also where the child learns the answers: if Jun no longer
    /// brings the nails here, the question about the nails must change, too.
    /// </summary>
    public Node V9()
    {
        (string Line, Node Page)[][] stories =
        [
            [
                ("Bear is cutting the boards.", View(Place.CampSite, 1.3f, 0, 60,
                    Plank(-80, -330, 70, 190), Plank(640, -330, 70, 190),
                    Plank(20, -190, 520, 90, "#D9A56E").Turned(8), Plank(560, -190, 520, 90, "#D9A56E").Turned(-8),
                    Friend("mouse", 690, Pose.Ears, 1.1f, -150).Meant(),
                    Friend("bear", -480, Pose.Hold, 1.5f, -430, Saw).FacingRight())),
                ("Jun is bringing the nails.", View(Place.Street, 1.3f, 0, 60,
                [
                    Friend("jun", 330, Pose.Hold, 1.5f, -430, Nail).FacingRight(),
                    .. Enumerable.Range(0, 4).Select(i => Pic(Nail, -60 - i * 120, -330 - i % 2 * 50, 150).Turned(i * 47)),
                    Friend("duck", -640, Pose.Walk, 1.2f, -400).FacingRight(),
                ])),
                ("Mei is measuring everything twice.", View(Place.Hills, 1.3f, 0, 60,
                    Tall(-100), Tall(560),
                    Friend("🦒", 230, Pose.Stand, 1.7f, -400),
                    Friend("mei", -480, Pose.Hold, 1.4f, -430, "tape-measure").FacingRight())),
            ],
            [
                ("Fox is painting the door red, and his tail, too.", Page(Place.Theatre,
                    Boards(420, 20, 960, 740),
                    Flat("frame", 330, -60, 440, 580, "#8A5A3C", 24), Flat("door", 330, -65, 390, 560, "#E5484D", 20), Pill("handle", 470, -90, 44, 44, "#FFC93C"),
                    Friend("fox", -250, Pose.Hold, 1.4f, -400, "🖌️").FacingRight(),
                    RedTip(-565, -7, 1.42f), Oval(-600, -400, 190, 40, "#E5484D"))),
                ("Mouse is painting the smallest window.", Page(Place.Theatre, Mood.Evening,
                    Boards(0, 60, 1920, 1080),
                    Window(-660, 60, 460), Window(-250, 20, 300), Window(50, 10, 170),
                    Friend("mouse", 470, Pose.Hold, 1.7f, -430, "🖌️"))),
                ("Panda is holding the wall.", View(Place.Meadow, 1.3f, 0, 60,
                    Group("wall", 500, -10, 560, 760, [new Shape { Color = "#D9A56E", Radius = 12 }, new Surface { Material = Material.Timber }, .. SideBySide(4, 112).Select(x => Flat("gap", x, 0, 8, 760, "#B9803A", 0))]).Turned(7),
                    Friend("panda", -40, Pose.Push, 1.5f, -400).FacingRight().AtIt(),
                    Friend("🐌", -650, Pose.Stand, 1, -390).FacingRight())),
            ],
            [
                ("Pip is singing, so the work is going faster.", View(Place.River, Mood.Evening, 1.3f, 0, 60,
                    Friend("pip", -420, Pose.Sing, 1.6f, -430),
                    Plank(430, -370, 760, 90, "#D9A56E"), Pic(Nail, 640, -190, 270).Turned(45),
                    Friend("bear", 250, Pose.Dance, 1.2f, -325).Meant())),
                ("Snail is carrying one screw. She's going to arrive on Friday.", Page(Place.Hills, Mood.Evening,
                    Castle(-700, .22f, 200).At(-700, -130),
                    Friend("snail", 300, size: 2.2f, y: -400), Pic("🔩", 350, 150, 230))),
            ],
        ];
        // The board gives back its field and its send button, which the script and the scene need
        // separately. From here on, problems, sites, castle and work have ten entries each and
        // belong together by index; a new question needs one more in all four.
        var board = TypingBoard(out var field, out var send, 420, 8);
        var part = new C10_L10_V9
        {
            tmpIFWho = field,
            intros = [.. stories.Select(s => new C10_L10_V9_Intro { texts = [.. s.Select(l => l.Line)], clips = Spoken(s.Select(l => l.Line)) })],
            problems =
            [
                Ask("Who's got a ruler?", "Mei"),
                Ask("Whose tail is red now?", "Fox"),
                Ask("Who's got the hand saw?", "Bear"),
                Ask("Who's got a piece of the wall?", "Panda"),
                Ask("Who's bringing the nails?", "Jun"),
                Ask("Who's making music for the builders?", "Pip"),
                Ask("Who's painting the smallest window?", "Mouse"),
                Ask("We're still waiting for a screw. Who's got it?", "Snail"),
                Ask("Who's measuring everything twice?", "Mei"),
                Ask("Who's making long boards short?", "Bear"),
            ],
        };
        // Under this name the script finds the button and, in it, the "wrong" sign that it shows
        // for two seconds after a wrong name.
        send.Name = "Button";
        // The script compares the typed text with the answer exactly, capitals included, and does
        // nothing when the field is empty.
        send.Get<Button>()!.Clicked.Add(part.OnSumit);
        // Submitting from the field counts like the button. Should both come for one answer, the
        // second does nothing, because the script has already set canClick to false.
        field.Submitted.Add(part.OnSumit);
        // One row of three friends for each question, made after part because ThreeOf reads its
        // problems. The array keeps the nodes, since the work pictures must point at these same
        // rows later. Each row is wrapped twice: the outer node goes with its question, and the
        // inner one, rows[i][0], is what the work picture replaces. The places leave the middle
        // free for the castle, roughly from -540 to 235.
        Node[] rows = [.. part.problems.Select((p, i) => AsOne(AsOne(ThreeOf(i).Zip([-675f, 370, 765], Builder))))];
        // They begin outside, and carry it to the stage in the end.
        Backdrop[] sites =
        [
            new(Place.Farm), new(Place.Farm), new(Place.Meadow), new(Place.Meadow), new(Place.CampSite), new(Place.CampSite),
            new(Place.River, Mood.Evening), new(Place.River, Mood.Evening), new(Place.Theatre), new(Place.Theatre),
        ];
        // Answer by answer their castle grows behind them.
        Node[] castle =
        [
            Built(Flat("wall", -160, 240, 320, 480, "#D9A56E", 14), Flat("gap", -160, 240, 8, 480, "#B9803A", 0)),
            Built(Flat("wall", 160, 240, 320, 480, "#D9A56E", 14), Flat("gap", 160, 240, 8, 480, "#B9803A", 0), Flat("gap", 0, 240, 8, 480, "#B9803A", 0)),
            Built(Flat("left tower", -340, 310, 190, 620, "#C98E5C", 14)),
            Built(Flat("right tower", 340, 310, 190, 620, "#C98E5C", 14)),
            Built([.. SideBySide(4, 150).Select(at => Flat("top", at, 505, 80, 80, "#D9A56E", 10))]),
            Built([.. new[] { -400f, -280, 280, 400 }.Select(at => Flat("top", at, 640, 70, 90, "#C98E5C", 10))]),
            Built(Flat("door", 0, 90, 130, 180, "#5A3B22", 60)),
            Built([.. new[] { -220f, 220 }.Select(at => Box(at, 330, 120, 130, 14, "#8FD4FF", "#BDE8FF").Edged(14, "#8A5A3C"))]),
            Built(Pic(Flag, 20, 330, 250)),
            Built(Friend("mouse", 0, Pose.Wave, .3f, 0)),
        ];
        // Whoever was meant has the stage and works, and is gone before the next one is called.
        (string Who, string Says, Node Does)[] work =
        [
            ("mei", "Stand still, Mouse!",
                AsOne(Friend("mei", -480, Pose.Hold, 1.15f, holds: "tape-measure").FacingRight(), Tall(340, .8f, 0).Comes(.3f), Friend("mouse", 560, Pose.Head, 1.1f))),
            ("fox surprised", "Oh no! Now the sheep is red, too!",
                AsOne(Friend("fox", -560, Pose.Hold, 1.05f, holds: "🖌️").FacingRight(), RedTip(-782, -44, 1.05f), Friend(Dyed("🐑", "#F0787E"), 380, Pose.Jump, 1.2f))),
            ("bear happy", "Zzzt! Two pieces out of one.",
                AsOne(Plank(220, -320, 420, 80, "#D9A56E").Turned(9), Plank(630, -320, 420, 80, "#D9A56E").Turned(-9), Friend("bear", -560, Pose.Hold, 1.1f, holds: Saw).FacingRight(), Friend("mouse", 430, Pose.Jump, 1, -290))),
            ("panda", "It's heavy! Quickly, Snail!",
                AsOne(Friend("panda", -640, Pose.Push, 1.05f).FacingRight().AtIt(), Friend("snail", 470, size: 1.3f))),
            ("jun shy", "Oops! The box was open.",
                AsOne([Friend("jun", -560, Pose.Cheer, 1.1f), Pic(Toolbox, 30, -215, 330), .. Enumerable.Range(0, 9).Select(i => Pic(Nail, 250 + i * 60, 340, 200).Turned(i * 47).Moves(250 + i * 60, -290 + i % 3 * 40, i * .1f, .5f))])),
            ("pip happy", "La, la, la! Dance, Bear!",
                AsOne(Friend("pip", -580, Pose.Sing, 1.2f), Friend("bear", 330, Pose.Dance, 1.1f), Friend("snail", 730, size: 1.1f))),
            ("mouse proud", "Look! My own little window!",
                AsOne(Friend("mouse", 330, Pose.Hold, 1.25f, holds: "🖌️"), Window(70, -120, 130).Comes(.3f))),
            ("snail tired", "It isn't Friday yet.",
                AsOne(Friend("snail", 430, size: 1.9f), Pic("🔩", 470, 130, 200), Pic("💤", 130, 230, 200).Comes(.8f))),
            ("mei proud", "The same again! Now I'm sure.",
                AsOne(Tall(-600, .8f, 0), Tall(250, .8f, 0).Comes(.6f), Friend("mei", 520, Pose.Shrug, 1.15f))),
            ("pip happy", "Short boards make good stairs!",
                AsOne(Friend("bear", -620, Pose.Hold, 1.1f, holds: Saw).FacingRight(), AsOne(Enumerable.Range(0, 5).Select(i => Plank(430, -320 + i * 56, 300 - i * 40, 54, "#D9A56E"))), Friend("pip", 430, Pose.Cheer, .85f, -68))),
        ];
        (part._workTexts, part._workClips) = ([.. work.Select(w => w.Says)], [.. work.Select(w => Spoken(w.Says, w.Who))]);
        // The script relies on the names "Quiz Panel", "stories" and "work". The panel starts
        // hidden and is shown when the stories are over. In "work" the child number is the
        // question number, so nothing else may be put among them; the script shows one after a
        // right answer and hides them before the next question. Each story begins with its first
        // page visible, and the script then shows line after line.
        var quiz = On(Place.Theatre, Scene(part,
            Later(Named("Quiz Panel", AsOne(
                WithEachQuestion([.. sites.Select(site => Group("site", 0, 0, World.Width, World.Height, Page(site).Calm()))]),
                AsOne(castle.Select((piece, i) => Named($"piece {i}", piece).With(i + 1))),
                WithEachQuestion(rows),
                Named("work", AsOne(work.Select((w, i) => Later(AsOne(new Instead { of = rows[i][0] }, w.Does.Meant()))))),
                board))),
            Group("stories", 0, 0,
                World.Width, World.Height,
                stories.Select((s, i) => Group("scenery", 0, 0, World.Width, World.Height, s.Select((l, line) => line == 0 ? l.Page : Later(l.Page)))))));
        // The script looks for it beside the board.
        board.Parent!.Add(send);
        // The closing page has a complete castle of its own, as the one that grew piece by piece
        // belongs to the quiz panel.
        return WithCounter(quiz, part, Page(Place.Theatre, Mood.Evening,
                Castle(160, 1.05f, 200),
                Friend("mouse", 160, Pose.Wave, .5f).Meant(),
                Friend("bear", -620, Pose.Head, 1.05f).Feels(Feeling.Surprised),
                Friend("fox", -260, Pose.Kneel, 1, wears: Crown).FacingRight()))
            .Ends("mouse", "Come in! Oh … who measured this door?");

        // The pieces share one set of coordinates, with 0 on the ground in the middle of the
        // castle, and this one place and scale put them on the page. So they fit together though
        // each is a node by itself: a wall of 480 becomes 345.6 high and stands on y -225. A piece
        // with a scale of its own would no longer meet its neighbours.
        static Node Built(params IEnumerable<IPiece> of) => Group("built", -175, -225, 0, 0, of).Sized(.72f);

        // The pose and the thing for each friend in the rows. Names are written with a capital, as
        // in ThreeOf. Snail falls through to the last case and stands with nothing; Builder gives
        // her the screw.
        static (Pose, string?) Works(string name) => name switch
        {
            "Fox" or "Mouse" => (Pose.Hold, "🖌️"),
            "Mei" => (Pose.Hold, "📏"),
            "Jun" => (Pose.Hold, Nail),
            "Panda" => (Pose.Carry, Plank),
            "Bear" => (Pose.Hold, Saw),
            "Pip" => (Pose.Hold, "🎸"),
            _ => (Pose.Stand, null),
        };

        // Of the fox's tail.
        static Node RedTip(float x, float y, float size) => Cut("M -6 -100 C 30 -70 60 -10 44 84 L 20 62 L 2 88 L -18 60 L -40 78 C -60 0 -50 -60 -6 -100 Z", 16, "#F0585E", "#C9333B").Sized(size).At(x, y);

        // Nine marks, 95 apart, go from -380 to 380, so 40 are left at each end of the 840. They
        // end at the right edge, as on a real ruler. The size scales the marks as well: at .8 the
        // ruler is 672 high.
        static Node Tall(float x, float size = 1, float y = 0) => Group("tall ruler", x, y, 130, 840,
        [
            Flat("ruler", 0, 0, 130, 840, "#8ADBC0", 14),
            .. Enumerable.Range(0, 9).Select(i => Flat("mark", 30, -380 + i * 95, 70, 10, "#24406B", 4)),
        ]).Sized(size);

        // The frame and the round corners grow with the window, at 8 parts in 100: 36.8 for a
        // window of 460 and 10.4 for one of 130. So a tiny window isn't all frame.
        static Node Window(float x, float y, float size) => Box(x, y, size, size, size * .08f, "#8FD4FF", "#BDE8FF").Edged(size * .08f, "#C98E5C");

        // Whoever has just helped isn't among them, and each time others are.
        IEnumerable<string> ThreeOf(int question)
        {
            // The spelling must be that of the answers in problems, or the right name wouldn't be
            // taken out below and could appear twice. The order matters, too, since the others are
            // picked by position.
            string[] all = ["Fox", "Snail", "Mei", "Panda", "Mouse", "Bear", "Pip", "Jun"];
            // The right one is put in by itself and not picked, so it's there whatever the sums
            // below give.
            var right = part.problems[question]._answer;
            // Before the first question nobody has helped, so only the right name goes and seven
            // are left. Later the one before goes, too, and six are left, as no two neighbouring
            // questions have the same answer. Except keeps the order of the list.
            var others = all.Except([right, question == 0 ? "" : part.problems[question - 1]._answer]).ToArray();
            // The two positions are 3 apart, so with six or seven names they never meet; with only
            // three left they would. For question 1, Fox is right and Mei is out: positions 2 and
            // 5 of Snail, Panda, Mouse, Bear, Pip, Jun give Mouse and Jun. Sorting makes it Fox,
            // Jun, Mouse, so the place in the row doesn't tell who is right, and the row is the
            // same each time.
            return new[] { right, others[question * 2 % others.Length], others[(question * 2 + 3) % others.Length] }.Order(StringComparer.Ordinal);
        }

        // They stand on both sides of it, with their names.
        static Node Builder(string name, float x)
        {
            // Works knows the names with their capital, so ask it before the name is made lower
            // case for the picture.
            var (pose, holds) = Works(name);
            // The three small ones are drawn larger, so that they aren't lost beside the others.
            // At y -250 they stand on the upper edge of the name board, which is 80 high around
            // -290.
            var friend = Friend(name.ToLowerInvariant(), x, pose, name is "Snail" or "Mouse" or "Pip" ? 1.12f : .97f, -250, holds: holds);
            // This changes the friend itself, so nothing need be kept. The red tip below is placed
            // for a tail on the left; without the turn it would hang in the air.
            if (name == "Fox") friend.FacingRight();
            // The board and the name come last and so stay readable in front of the friend. The
            // text is the very name that the script compares, so the child can copy it letter by
            // letter. The tip's distance of 211 goes with the fox's size of .97, and a larger fox
            // needs a larger one.
            return Named(name, AsOne(
                friend,
                name == "Fox" ? RedTip(x - 211, 0, 1) : name == "Snail" ? Pic("🔩", x + 25, 35, 130) : null,
                Plank(x, -290, 270, 80, "#F3D9B1"),
                Text(name, 66, x, -290, 260, weight: 800)));
        }
    }
}
