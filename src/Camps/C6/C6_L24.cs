/*
 * Builds the pages of one lesson about phoning: its word and phrase tables, two stories, a page
 * that teaches the words, and five games. Each public V method returns a finished tree of nodes.
 * V4 to V8 also make a part object, fill its public fields from a local table and hand it to Scene
 * together with the nodes it steers. Those tables and arrays belong together by index or by name,
 * so an entry added to one usually needs its partner in the others. The module initializers
 * register drawing functions under sprite names, and Pic asks for these names later. Private
 * helpers for beds, noodles and split stages serve several of the methods.
 */
using static Kestova.Camps.Calls;
using static Kestova.Camps.Houses;
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>Pip wants to phone Grandma, but there is jam on the number. Whoever answers comes to the party.</summary>
public sealed class C6_L24 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Hello? Who's speaking?", "📞");

    public override Place[] Places =>
        [Place.LivingRoom, Place.Forest, Place.Bedroom, Place.Classroom, Place.Playground, Place.Kitchen, Place.Street, Place.LivingRoom];

    public override string[] Hosts => ["pip", "fox", "mei", "rabbit", "jun", "dad", "owl", "grandma"];

    /// <summary>
    /// The four names come back as plain strings in V3, V4 and V6, through Taught, PictureOf and
    /// the card names. A word renamed here has to be renamed there, too.
    /// </summary>
    public override Word[] Words =>
    [
        new("message", Message),
        new("speak", Speak),
        new("video call", VideoCall),
        new("hang up", HangUp),
    ];

    public override Phrase[] Phrases => ["Hello? This is Mei.", "Can I speak to Fox, please?"];

    public override Phrase[] Tale => ["Pip wants to call Grandma.", "She calls the fire station, the zoo and a noodle restaurant, and all are very friendly."];

    /// <summary>
    /// Each constant is a picture, a friend's name and a speaker's name at once. V1 writes Parrot,
    /// Keeper and Cook beside their lines and gives them a voice with Speaks, which works because
    /// both places use the same string.
    /// </summary>
    const string Parrot = "🦜", Keeper = "👩🏻‍🌾", Cook = "👨🏻‍🍳", Firefighter = "👩🏻‍🚒";

    /// <summary>
    /// Pip is small, so the scale is 1.4 throughout V1. The default x of -680 is for pages on which
    /// somebody else has the other side; where Pip shares a room with a table, the caller gives an
    /// x nearer to the middle.
    /// </summary>
    static Node Pip(Pose pose, Feeling feels = Feeling.None, Sprite? holds = null, float x = -680) =>
        Friend("pip", x, pose, 1.4f, holds: holds).Feels(feels);

    // Where jam is, nobody can read.
    static Node Note(float x, float y, float size, int jam) => Panel("note", x, y, size, size * .5f, "#FFFBF0", "3508".Select((digit, i) => i < 4 - jam
        ? Text($"{digit}", size * .3f, (i - 1.5f) * size * .21f, 0, size * .2f, weight: 800)
        : Jam((i - 1.5f) * size * .21f, i % 2 * 14 - 12, size / 560)));

    /// <summary>
    /// The size is a factor and not a width. Note passes its own size / 560, so a note 760 wide
    /// gets stains of 760 / 560 * 200, about 271.
    /// </summary>
    static Node Jam(float x, float y, float size) => Pic("jam stain", x, y, size * 200);

    /// <summary>
    /// The runtime calls a module initializer before other code of the module runs, so both names
    /// are known before a Pic can ask for them. The compiler wants such a method static, without
    /// parameters and reachable in the whole module, which is why it is internal and not private.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintJam()
    {
        // Flat, with a piece of its fruit.
        Sprite.Paint("jam stain", 256, canvas =>
        {
            // The points lie within the 256 units of the canvas. ParseSvgPathData gives null for
            // text it can't read, so a slip in this string shows up when DrawPath is called. Path
            // and paint hold native memory, and using frees both when the drawing is done.
            using var stain = SKPath.ParseSvgPathData("M 30 120 C 0 60 70 10 122 36 C 176 0 256 44 232 104 C 268 156 214 220 172 206 C 130 246 70 236 64 198 C 10 204 0 150 30 120 Z");
            using var jam = new SKPaint { IsAntialias = true, Color = (Color)"#F0567A" };
            canvas.DrawPath(stain, jam);
            // Comes after DrawPath, because what is drawn later lies on top. Before it, the fruit
            // would vanish under the flat stain.
            Drawn.Put(canvas, "🍓", 66, 62, 124);
        });
        Sprite.Paint("jam footprint", 128, canvas =>
        {
            // Each spot is a stroke just 4 long, so its width makes the shape: one of 44 below and
            // four of 20 in a curve above. The 44f makes the width a float for all five tuples,
            // while x and y stay ints. So no decimal comma can get into the path text, whatever
            // the culture is.
            foreach (var (x, y, width) in new[] { (64, 84, 44f), (30, 46, 20), (54, 28, 20), (80, 28, 20), (102, 46, 20) }) Drawn.Line(canvas, $"M {x} {y} l 0 4", "#F0567A", width);
        });
    }

    // She comes down the pole, and still has a hand on it.
    static Node FireStation() => Page(Place.Street,
        Flat("wall", 0, 80, 1960, 960, "#F6C9A0", 0),
        Pic("🚒", -330, -110, 620),
        Flat("pole", 40, 60, 34, 1100, "#FFD34D", 16),
        Friend(Firefighter, 40, Pose.Climb, 1.05f, 200).Moves(40, Ground, .1f, .7f).Moves(240, Ground, .8f, .3f).Does(Pose.Phone, 1.1f));

    // It comes out of its bowl, goes round the cook and leaves the picture.
    static Node OneLongNoodle(Node cook)
    {
        // The noodle is laid out from where the cook stands, so he can be moved freely: with him
        // at -300 the bowl is at 240. Its pieces meet because their ends agree. Round(1) begins at
        // turn 1, where the cosine is -1, at (x - 170, y + 200), and there the bow from the bowl
        // arrives. Round(3) ends at turn 4, at (x + 170, y + 50), and there the piece that leaves
        // the picture begins. Whoever changes 170, 250 or 50 in Round must change these ends as
        // well.
        var (x, y, bowl) = (cook.Position.X, cook.Position.Y, cook.Position.X + 540);
        return AsOne(
            Round(1), Round(3), cook, Round(2), Noodle(new(x + 170, y + 50), new(-1500, y + 40), -45),
            Table(bowl, y, 390, 190), Noodle(Bow(bowl, y + 330, x - 170, y + 200, 60)), Pic("plain-bowl", bowl, y + 290, 330));

        // Every other half of a turn is before him.
        Node Round(int half) => Noodle(Enumerable.Range(0, 31).Select(i => half + i / 30f).Select(turn =>
            new Vector2(x + 170 * MathF.Cos(turn * MathF.PI), y + 250 - 50 * turn - 34 * MathF.Sin(turn * MathF.PI))));
    }

    /// <summary>
    /// The order of the pieces makes the bed: head end and pillow lie behind the friend, duvet and
    /// foot end before him. The friend handed in becomes a piece of the bed, so callers set pose
    /// and feelings first and place the result as a whole.
    /// </summary>
    static Node InBed(Node friend)
    {
        // Just the x comes from the friend, and the heights of the bed are fixed. So the caller
        // has to choose a y at which the head looks out above the duvet. The calls here use -450
        // to -500, depending on the size of the friend.
        var x = friend.Position.X;
        return AsOne(
            Box(x, 0, 540, 620, 70, "#C98E5C", "#A9704A"), Box(x, 70, 440, 300, 90, Color.White, "#DCE3F5"), friend,
            Duvet(x, -330, 560, 400, Color.Blue), Box(x, -500, 600, 100, 30, "#C98E5C", "#A9704A"));
    }

    /// <summary>
    /// The last number given to Note is how many digits are still under jam, and it falls from 3 to
    /// 2 to 1 as the story goes on: first 3 can be read, then 3 5, then 3 5 0. After the last page
    /// Speaks lends voices to the three speakers whose names are pictures. The firefighter's line
    /// needs no such loan, because it is given to "mum" directly.
    /// </summary>
    public Node V1() => Story(
        ([("pip", "Today is Grandma's birthday! What's her number?")],
            Page(Place.LivingRoom,
                Pip(Pose.Hold, Feeling.Surprised, "📱", -480),
                Table(330, Ground, 860, 215),
                Note(330, 60, 760, 3),
                // Somebody has had breakfast on it.
                AsOne(Enumerable.Range(0, 8).Select(i => Pic("jam footprint", 40 + i * 86, -76 - i % 2 * 30 - Math.Max(0, i - 5) * 40, 64).Turned(80))),
                Friend("mouse", 800, Pose.Hold, .95f, holds: "jam").Feels(Feeling.Yummy))),
        ([("pip", "Hello? This is Pip. Can I speak to Grandma, please?")],
            Page(Place.LivingRoom, Pip(Pose.Phone, Feeling.Happy, null, -330), Table(460, Ground, 860, 200), Pic("🎂", 300, 40, 390), Pic("🎁", 680, -20, 260))),
        ([("mum", "This is the fire station! But happy birthday to her!")],
            Between(Pip(Pose.Phone, Feeling.Surprised), FireStation())),
        ([("pip", "Oh, sorry! That's the wrong number.")],
            Page(Place.LivingRoom, Pip(Pose.Phone, Feeling.Shy, null, -420), Table(330, Ground, 860, 215), Note(330, 60, 760, 2))),
        ([("pip", "Hello, Grandma?"), (Parrot, "Hello, Grandma! Hello, Grandma!")],
            Between(Pip(Pose.Phone, Feeling.Happy), Page(Place.Zoo, Friend(Parrot, 0, Pose.Hold, 1.8f, holds: "📱")))),
        ([(Keeper, "This is the zoo, and that's the parrot."), (Keeper, "Does your grandma like parrots?")],
            Between(
                Pip(Pose.Head, Feeling.Shy),
                Page(Place.Zoo, Friend(Keeper, -260, Pose.Phone, 1.05f), Pic(Parrot, 330, -130, 520)))),
        ([("pip", "Grandma, is that you?"), (Cook, "No, this is One Long Noodle. For how many people?")],
            Between(Pip(Pose.Phone, Feeling.Worried), Page(Place.Restaurant, OneLongNoodle(Friend(Cook, -300, Pose.Phone, .98f))))),
        ([("pip", "I only want one grandma!")],
            Page(Place.LivingRoom, Pip(Pose.SitOnTheGround, Feeling.Sad, null, -420), Table(330, Ground, 860, 215), Note(330, 60, 760, 1))),
        ([("grandma", "A video call, Pip! Can you see me?")],
            Page(Place.LivingRoom, Pip(Pose.Stand, Feeling.Surprised, null, -640), Tablet(230, -10, 1060, Pic("👂🏻", 0, 0, 760)))),
        ([("pip", "Turn round, Grandma! Happy birthday!")],
            Page(Place.LivingRoom,
                Pip(Pose.Laugh, Feeling.Happy, null, -640),
                Tablet(230, -10, 1060, Pic("👂🏻", 0, 0, 760).Leaves(1.4f), Friend("grandma", 0, Pose.Wave, 1.15f, -520).Appears(1.4f)),
                new Confetti())),
        ([("grandma", "I must hang up, Pip. There's somebody at my door!")],
            // She does it at once.
            Page(Place.LivingRoom, Mood.Evening,
                Flat("frame", 470, 130, 540, 660, Color.White, 24),
                Flat("door", 470, 115, 460, 620, "#C08552", 12),
                Group("pane", 470, 210, 360, 370, new Mask { Radius = 24 }, new Shape { Color = "#8FB8F2", Bottom = "#FFD9A0", Touchable = false },
                    Friend(Keeper, 110, Pose.Stand, .66f, -330).Meant(), Friend(Firefighter, -70, Pose.Stand, .72f, -330).Meant()),
                Flat("panel", 470, -100, 360, 130, "#AD7443", 16),
                Pill("knob", 285, -20, 46, 46, "#FFC93C"),
                Friend("grandma", -330, Pose.Hold, 1.25f, holds: PipCalls).Feels(Feeling.Surprised).Gets(DarkTablet, 2.6f),
                Cord("#8A5A3C", 12, new(840, 560), new(840, 350)),
                Pic("🔔", 840, 290, 170).Turns(14, .3f, .2f).Turns(-14, .7f, .2f).Turns(0, 1.1f, .2f)).Bare()),
        ([("grandma", "Happy birthday to me, and welcome, everybody!")],
            Page(Place.Party,
            [
                Friend(Firefighter, -640, Pose.Sing, .85f),
                Friend(Keeper, -330, Pose.Clap, .85f),
                Pic(Parrot, -330, 290, 180),
                Friend("grandma", 20, Pose.Hold, 1, holds: "🎂").Feels(Feeling.Happy),
                Friend(Cook, 430, Pose.Hold, .85f, holds: "🍜"),
                Friend("pip", 750, Pose.Cheer),
                new Confetti(),
            ])))
        .Speaks(Parrot, with: "pip").Speaks(Keeper, with: "mei").Speaks(Cook, with: "dad");

    // Back to back they come nearer and nearer.
    public Node V2()
    {
        // Nobody sees who stands behind it.
        static Node Trunk(float x, float tree, params IEnumerable<IPiece?> with) => Page(Place.Forest, [Pic("🌳", x, tree * .28f, tree), .. with]);
        // The flag says which way the friend looks. At x = 330 with true and at x = -330 with
        // false the two look away from the trunk, back to back. With the flags the other way round
        // they face it, as they do while each of them still thinks to be alone.
        static Node Back(string who, float x, bool right, float size = 1.05f) => Friend(who, x, Pose.Phone, size).Facing(right);
        // A short branch, 190 wide and a little higher at its right end. It is placed about 100
        // below the bird's middle, so that the bird seems to sit on it, and has to move together
        // with the bird.
        static Node Twig(float x, float y) => Cord("#8A5A3C", 30, new(x - 90, y - 4), new(x + 100, y + 8));
        // Trunk puts the tree .28 of its size above the middle. The last page can't use it, since
        // tree, bird and friends are enlarged together by AsOne, so it repeats the sum by hand:
        // 2300 * .28 = 644. If the factor in Trunk changes, this number must follow, or the tree
        // jumps between the last two pages.
        return Story(
            ([("fox", "Hello? Can I speak to Bear, please?")],
                View(Place.Street, Mood.Day, 1.3f, House("🏠", 480, 900, -400), Friend("fox", -300, Pose.Phone, 1.35f, -430))),
            ([("bear", "This is Bear. Who's speaking?")],
                View(Place.Forest, Mood.Day, 1.3f, Friend("bear", 60, Pose.Phone, 1.35f, -430), Pic("🍯", -460, -250, 400), Pic("🐝", -760, 160, 170).Moves(-440, 60, .3f, 1.5f))),
            ([("fox", "It's me, Fox. Where are you?")],
                View(Place.Hills, Mood.Day, 1.3f, Pic("🌲", 640, 20, 900), Friend("fox", -660, Pose.Phone, 1.35f, -430).FacingRight().Walks(-60, .2f))),
            ([("bear", "In the forest. I can see a big tree. And you?")], Trunk(-480, 2900, Back("bear", 330, false, 1.3f).Looks(-6, -8))),
            ([("fox", "Me, too! Mine has a bird in it.")], Trunk(480, 2900, Twig(480, 222), Pic("🐦‍⬛", 480, 330, 230), Back("fox", -330, true, 1.3f).Looks(6, -8))),
            // Whose tail is that?
            ([("bear", "Mine, too! Is your bird black?")],
                Page(Place.Forest,
                    Friend("fox", -190, size: 1.1f), Pic("🌳", -150, 1130, 4600), Twig(-150, 222), Pic("🐦‍⬛", -150, 330, 230), Back("bear", 460, false, 1.3f).Looks(-6, -8))),
            ([("fox", "Wait, Bear. There's a bear behind me!")],
                Trunk(0, 2300, Twig(0, 240), Pic("🐦‍⬛", 0, 330, 190), Back("bear", 330, true).Looks(14, 0), Back("fox", -330, false).Looks(-14, 0).Feels(Feeling.Scared))),
            ([("bear", "Don't move, Fox. There's a fox behind ME!")],
                Page(Place.Forest, AsOne(
                    Pic("🌳", 0, 644, 2300), Twig(0, 190),
                    Pic("🐦‍⬛", 0, 280, 190).Turns(20, .5f, .4f).Turns(-20, 1.1f, .4f),
                    Back("fox", -300, false).Looks(-14, 0).Feels(Feeling.Scared),
                    Back("bear", 300, true).Looks(14, 0).Feels(Feeling.Scared)).Sized(1.5f).At(0, -150))));
    }

    /// <summary>
    /// Three lists of four that belong together by position: the word with its two sentences, the
    /// picture for the first sentence and the picture for the second. The second sentence is a
    /// riddle, so it must not contain the word itself. An entry moved in one list has to move in
    /// all three.
    /// </summary>
    public Node V3() => TellAndAsk(
    [
        Taught("message", "I'm not at home. Please leave a message!", "Beep! Nobody is there. What do you leave?"),
        Taught("speak", "Speak slowly, please. Snail is writing it down.", "You need a mouth here, and an ear there."),
        Taught("video call", "<by=pip>On a video call I can see your pyjamas.", "<by=pip>Grandma is far away, but I can see her new hat."),
        Taught("hang up", "Say goodbye first, and then hang up.", "The call is over. What do you do?"),
    ],
    [
        Page(Place.LivingRoom, Table(60, Ground, 420, 170), Pic("☎️", 60, -70, 340).Turns(8, .2f, .2f).Turns(-8, .5f, .2f).Turns(0, .8f, .2f), Friend("🐈", -230, Pose.Listen, .9f).FacingRight(), Pic(Message, 330, 60, 220).Comes(.9f)),
        Page(Place.Garden,
            Friend("fox", -180, Pose.Shout, 1.05f).FacingRight(), Says("He… llo…", 160, 90, 300),
            // So far she has one letter.
            Friend("snail", 350, size: .75f), Panel("paper", 150, -270, 130, 170, "#FFFBF0", Stroke("M -28 -46 V 46 M 28 -46 V 46 M -28 0 H 28", 12, "#3B4A6B")),
            Pic("✏️", 200, -270, 100).Wobbles(7, .3f).Wobbles(7, 1)),
        Page(Place.Bedroom, Table(230, Ground, 640, 160), Tablet(230, 35, 700, Friend("grandpa", 0, Pose.Wave, .62f, -325, wears: "nightcap").Wears(Clothes.Pyjamas)), Friend("pip", -330, Pose.Laugh, 1.1f)),
        Page(Place.Kitchen,
            Table(240, Ground, 380, 170), Friend("panda", -100, Pose.Point, .95f).FacingRight().Feels(Feeling.Happy), HungUp(240, -70, 330, 1), Says("Bye!", 270, 140, 260)),
    ],
    [
        // Nobody is quite where the line ends.
        View(Place.Bedroom, Mood.Night, 1.3f, Pic("☎️", -30, -180, 520).Wobbles(8, .3f), Pic(Message, 0, 230, 420).Bobs(0, 60, .5f), Friend("mouse", 640, Pose.Run, 1, -400).Moves(370, -400, .4f, .8f)).Bare(),
        Halves(
            View(Place.LivingRoom, Mood.Day, 1.6f, Friend("fox", 130, Pose.Phone, 2.2f, -800).Feels(Feeling.Shouts).Meant()),
            View(Place.Garden, Mood.Evening, 1.6f, Pic("👂🏻", -60, 20, 900), Pic("📞", -250, -80, 560).Trembles())),
        View(Place.Bathroom, Mood.Evening, 1.3f,
            Tablet(-60, -80, 1080, Friend("grandma", 0, Pose.Stand, 1.2f, -670), Pic("👒", 0, 130, 530)),
            Friend("pip", 760, Pose.Wave, 1.2f, -430).Moves(690, -430, .2f, .5f)),
        View(Place.Kitchen, Mood.Day, 1.3f,
            Table(0, -430, 1000, 200), HungUp(0, -60, 560, .8f, Hand), Says("Click!", 560, 60, 430).Comes(1.3f), Friend("🐈", -640, Pose.Listen, 1.3f, -430)),
    ]);

    // Whoever calls is seen beside the board, and what comes of it on the whole stage.
    sealed record Call(string Name, Sprite? Picture, string Line = "", string Reply = "", Node? Caller = null, Node? Seen = null, string? Voice = null);

    /// <summary>
    /// Two boards are played one after the other. The first part has quizend false, so its
    /// FinishPart hides "grid2" and shows "grid3", on which the second part waits. That one has
    /// quizend true and ends the game through its base class. The local functions at the end build
    /// both boards from the two tables.
    /// </summary>
    public Node V4()
    {
        // The name is what ties things together: it becomes the card's identifier, the node's name
        // and the answer of the question. "ring" and "wrong number" are not among the lesson's
        // Words, so their pictures are given directly. Each of the six has a line and a caller, so
        // all six are asked.
        Call[] calls =
        [
            new("ring", Ring, "Somebody is calling you. What does your phone do?", "It's ringing in the fridge. Who put it there?",
                Caller(Place.Kitchen, Mood.Day, Friend("rabbit", -730, Pose.Think, 1.05f)),
                Page(Place.Kitchen, Ringing(), Friend("rabbit", 620, Pose.Refuse, 1.2f, -430).Feels(Feeling.Surprised))),
            new("wrong number", WrongNumber, "\"No, this isn't Fox. This is the bank!\"", "Sorry! Have a nice day, bank.",
                Caller(Place.LivingRoom, Mood.Day, Friend("bear", -710, Pose.Phone, 1.1f).Feels(Feeling.Surprised)),
                Between(Friend("bear", -640, Pose.Phone, 1.15f).Feels(Feeling.Shy), Street([House(Bank, 260, 760), Friend("👨🏻‍💼", -330, Pose.Phone, 1.1f).Feels(Feeling.Friendly)])), "bear"),
            new("video call", VideoCall, "Dad is holding up the baby, and Grandpa is smiling on the screen.", "What a wet video call! The baby is kissing the tablet.",
                Caller(Place.Bedroom, Mood.Day, Friend("dad", -725, Pose.Hold, .92f, holds: Doing("👶🏻", Pose.Wave)).Feels(Feeling.Happy)),
                Page(Place.LivingRoom,
                    Friend("grandpa", -640, Pose.Refuse, 1.1f, -430).Feels(Feeling.Surprised),
                    Tablet(260, 60, 1240,
                        Friend("👶🏻", 0, Pose.Stand, 3, -925).Feels(Feeling.Content), Pic(Kiss, -72, -225, 190).Grows(1.3f, .1f, .4f),
                        AsOne(new Vector2[] { new(-270, -70), new(250, -40), new(170, -170) }.Select((at, i) =>
                            Pic("💧", at.X, at.Y, 130).Moves(at.X, at.Y - 90, .5f + i * .3f, 1.5f)))))),
            new("hang up", PictureOf("hang up"), "You say \"Good night!\" and \"Bye!\" What comes next?", "Click. It's quiet now.",
                Caller(Place.LivingRoom, Mood.Night, Friend("rabbit", -710, Pose.Phone, 1.15f).Feels(Feeling.Tired)),
                Page(Place.Bedroom, Mood.Night, Friend("rabbit", -200, Pose.SleepInBed, 1.3f, -380), Table(640, -400, 360, 240), HungUp(640, -30, 340, .2f))),
            new("message", PictureOf("message"), "It says \"Call me! Love, Mum.\"", "Quick, call your mum!",
                Caller(Place.SchoolYard, Mood.Day, Friend("jun", -900, Pose.Point, 1.1f).FacingRight(),
                    Panel("phone", -566, 10, 330, 600, "#2E3445", Box(0, 0, 290, 540, 30, "#D6F0FF", "#9CCBF6"), Pic(Role.Of("mum").Head, 0, 110, 250), Box(0, -130, 262, 170, 34, Color.White), Text("Call me!", 58, 0, -100, 270, 80, weight: 800), Pic("❤️", 0, -172, 64))),
                // That's why.
                Page(Place.Kitchen, Table(0, -430, 620, 260), Friend("mum", 0, Pose.Phone, 1, -180).Meant().Feels(Feeling.Scared), Friend("mouse", 560, Pose.Wave, 1.2f, -430))),
            new("speak", PictureOf("speak"), "Don't nod! Grandma can only hear you. What must you do?", "Say \"Yes!\" Now she can hear you.",
                Caller(Place.Park, Mood.Evening, Friend("pip", -730, Pose.Phone, 1.4f)),
                Page(Place.Bathroom, Friend("grandma", 0, Pose.Phone, 1.15f, -330).Feels(Feeling.Happy), Pic("🛁", 0, -190, 760), Pic("rubber-duck", 560, -330, 200)).Bare()),
        ];
        // On this board the name is the sentence to be read on the card. The last entry has a name
        // and a picture and nothing else: Board asks no question for it and gives it no reply, and
        // Answering makes no page. It is there as a wrong choice. Because it stands last, leaving
        // it out doesn't shift the callers against the questions.
        Call[] said =
        [
            new("Can I speak to Jun?", Role.Of("jun").Head, "Your friend's mum is answering, but you want to play with him.", "Jun! It's for you!",
                Caller(Place.Playground, Mood.Day, Friend("pip", -730, Pose.Phone, 1.4f), Pic("⚽", -560, -290, 150)),
                Halves(
                    OnThePhone("pip", Place.Playground, with: [Pic("⚽", 330, -330, 220)]),
                    Page(Place.Kitchen, Friend("mum", -230, Pose.Shout, 1.1f, -430), Friend("jun", 700, Pose.Run, 1.1f, -430).Moves(250, -430, .2f, .9f))), "mum"),
            new("Hello? This is Mei.", "☎️", "Fox is answering the phone. Say who you are!", "Hello, Mei! How are you?",
                Caller(Place.Garden, Mood.Day, Friend("mei", -730, Pose.Phone, 1.2f)),
                Halves(
                    OnThePhone("mei", Place.Garden),
                    Page(Place.Forest, Pic("branch", 0, 400, 1000), UpsideDown(Friend("fox", 0, Pose.Phone, 1.35f, 400)))), "fox"),
            new("Oops! Wrong number!", WrongNumber, "\"Meow?\" You want the doctor, and this is a cat.", "Meow! That's all right.",
                Caller(Place.Kitchen, Mood.Evening, Friend("panda", -710, Pose.Phone, 1.1f).Feels(Feeling.Sick)),
                Halves(OnThePhone("panda", Place.Kitchen, Mood.Evening, Feeling.Surprised), Page(Place.Room, Friend("🐈", 0, Pose.Hold, 2, -460, "📞"))), "pip"),
            new("Who's speaking?", "❓", "You don't know this voice.", "It's me, Zarir. I have a cold.",
                Caller(Place.Bedroom, Mood.Night, InBed(Friend("rabbit", -730, Pose.Phone, 1.1f, -450).Feels(Feeling.Surprised))),
                // It comes through the phone.
                Halves(
                    Page(Place.Bedroom, Mood.Night, InBed(Friend("rabbit", 0, Pose.Phone, 1.25f, -470).Feels(Feeling.Scared)), Pic("💨", 330, 60, 300).Comes(.8f)),
                    Page(Place.LivingRoom, Mood.Night, Friend("zarir", 130, Pose.Sneeze, 1.2f, -430), Table(-310, -430, 250, 230), Pic("📱", -310, -100, 220).Trembles())), "zarir"),
            new("See you! Bye!", "👋🏻"),
        ];
        // The flag has to be set before Board is called, for Board reads it to decide whether the
        // cards carry a picture or a sentence.
        var (first, second) = (new C6_L24_V4(), new C6_L24_V4 { quizend = true });
        var boards = Group("boards",
            0, 0, 0, 0,
            Board(first, "grid2", calls), Later(Scene(second, Board(second, "board", said))));
        // The second board is wrapped in a scene of its own, so the name given to Board is not the
        // name of this node. FinishPart and Lacks look for "grid3" among the direct children of
        // boards, and index 1 is the scene just built. Without this line the first part would
        // report a lack.
        boards[1].Name = "grid3";
        // The part takes the first child of myparent as the holder of both boards, so boards needs
        // this group around it. Handing over boards itself would make the part search one level
        // too deep.
        first.myparent = Group("phone", 0, 0, 0, 0, boards);
        // The pages of the answers come after the boards and so lie over them. Answering must be
        // run here, after both calls of Board, because it reads the cardTransList that Board
        // fills.
        return On(Place.Classroom, Scene(first, [first.myparent, .. Answering(first, calls), .. Answering(second, said)]));

        // Cold, and far from everybody who could answer.
        static Node Ringing()
        {
            // The shelves get three ordinary things from Fridge, and the rest is added to its
            // child "inside". So everything grows with the fridge when it is enlarged at the end.
            // What lies near the telephone trembles with it, while egg and cherries on the other
            // shelf lie still.
            var fridge = Fridge(-200, -450, "🧀", "🥛", "🍰").Opened();
            fridge["inside"].Add(AsOne(
                Pic("🥕", -120, -60, 90).Trembles(), Pic("🍎", 125, -66, 84).Trembles(), Pic("🥚", -60, -270, 100), Pic("🍒", 60, -270, 100),
                Pic("☎️", 0, -20, 250).Trembles(), Stroke("M -138 -10 Q -158 -50 -138 -90 M 138 -10 Q 158 -50 138 -90", 12, "#FF8A3D"),
                Pic("❄️", -84, 52, 60), Pic("❄️", 80, -76, 50)));
            return fridge.Sized(1.32f);
        }

        // The friends are enlarged by 1.15 and moved by (270, 50) as one group, so an x such as
        // -730 in the tables is not yet the place on the stage. Tune one caller in the table, and
        // all of them here. The page is made calm and turned into a photo, since it is the
        // background of a question.
        static Node Caller(Place place, Mood hour, params IEnumerable<IPiece?> with) => Photo(Page(place, hour, AsOne(with).Sized(1.15f).At(270, 50)).Calm(), 0, 0, World.Width);

        // Does two things for each card with a page: it hangs the page on the card's mark, and it
        // returns the page for the scene. As an iterator it does neither until somebody runs
        // through it, which the spread in the return above does once. Running through it twice
        // would give each card two pages.
        static IEnumerable<Node> Answering(C6_L24_V4 part, Call[] cards)
        {
            // Card and page are matched by position. That holds because Board makes one card for
            // each entry, in the same order. Zip stops at the shorter list, so a part whose Board
            // was not called yet would quietly get no pages.
            foreach (var (card, seen) in part.cardTransList.Zip(cards.Select(c => c.Seen)))
            {
                if (seen is null) continue;
                // The page starts hidden and goes by itself after 3.4 seconds. It has to, because
                // this kind of part keeps the marks on the cards that are found, so the mark
                // doesn't take the page away with it.
                var page = Later(AsOne(Photo(seen, 0, 0, World.Width).Leaves(3.4f)));
                // It covers the whole stage, and without this it would catch the taps meant for
                // the cards below.
                page.Touchable = false;
                // The part knows nothing of the page. It shows the card's "right" mark, and this
                // component on the mark brings the page to life.
                card["right"].Add(new ComesAlive { Does = page });
                yield return page;
            }
        }

        // Besides returning the board it fills cards, cardTransList and problems of the part, so
        // it must be called once for each part and before anything reads these lists. The three
        // are made from the same table: cards and cardTransList have one entry for each card, in
        // the same order, and problems leaves out what is never asked.
        static Node Board(C6_L24_V4 part, string name, Call[] cards)
        {
            const float width = 350, height = 480;
            // One flag decides two things: the second board, which ends the quiz, is also the one
            // whose cards are read.
            var isRead = part.quizend;
            // A card that is read gets no sprite here, since its picture is added by hand further
            // down. An empty reply gives no audio at all, so that nobody is asked to speak an
            // empty line.
            part.cards =
            [
                .. cards.Select(c => new Card
                {
                    _identifier = c.Name,
                    _sprite = isRead ? null : c.Picture,
                    _rightdescription = c.Reply,
                    _rightaudio = c.Reply == "" ? null : Spoken(c.Reply, c.Voice),
                }),
            ];
            part.cardTransList = [.. cards.Select((c, i) =>
            {
                // Three columns at 0, 372 and 744, to the right of the middle, so that the caller
                // stays visible at the left. The fourth card gets 0 again and starts in the place
                // of the first. That's why the cards go through FewAtOnce with 3 and don't all lie
                // there together.
                var x = 372 + (i % 3 - 1) * 372;
                var card = CardNode(c.Name, width, height, x, 35);
                if (isRead)
                {
                    // The sentence goes into the lower half of the card, with its middle at -130,
                    // to leave room for the picture that is added at 85. Text and picture share
                    // the card, so both numbers should be changed together.
                    var text = card["face"]["text"];
                    (text.Get<Label>()!.FontSize, text.Position, text.Size) = (56, new(0, -130), new(-40, 200 - height));
                    // Every entry of the second table must have a picture, as the ! promises. The
                    // null of _sprite above doesn't matter here, since the picture is taken from
                    // the table.
                    card["face"].Add(Pic(c.Picture!, 0, 85, 260));
                }
                // Nobody has answered yet.
                return card.With(Pill("bg", width / 2 - 20, height / 2 - 16, 66, 66, "#F0525A", Text("1", 44, 0, 0, 60, 60, Color.White, weight: 800)));
            })];
            // Entries without a line are left out, so the number of a question can differ from the
            // number of a card. The answer is therefore given by name. The callers are filtered in
            // the same way below, and an entry with a line but no caller would shift every later
            // caller to the wrong question.
            part.problems = [.. cards.Where(c => c.Line != "").Select(c => Ask(c.Line, c.Name))];
            // The callers come first and stand behind the cards. For the board that is read, each
            // string belongs to one question and names the two cards that may lie beside the right
            // one, counted from 0. The first question has card 0 as its answer and gets "2,4". So
            // when the table of sentences is reordered, these numbers must be worked out again.
            return Group(name,
                0, 0, 0, 0,
                [
                    WithEachQuestion(cards.Select(c => c.Caller).OfType<Node>()),
                    // Nothing lies there that one could say, too.
                    FewAtOnce.Of(part.cardTransList, null, 3, isRead ? ["2,4", "0,3", "0,1", "0,4"] : []), .. part.cardTransList,
                ]);
        }
    }

    // Each of them at home, with a phone.
    static Node Halves(Node one, Node other)
    {
        // The page is drawn at full width, and the mask cuts it to half of that. What is seen is
        // the middle of the page, from -480 to 480 in its own measure, so whoever should be seen
        // must stand there.
        static Node Half(Node page, float x) => Group("half", x, 0, World.Width / 2, World.Height, new Mask(), Photo(page, 0, 0, World.Width));
        // Two halves, each World.Width / 2 wide, with their middles at -480 and 480, meet at 0 on
        // a stage 1920 wide. The white line comes last and covers the seam.
        return Page(Place.Room, Half(one, -480), Half(other, 480), Flat("line", 0, 0, 24, World.Height, Color.White, 0));
    }

    /// <summary>
    /// Things in "with" are put before the friend in the list and so lie behind. The scale evens
    /// out the sizes, with Pip at 1.7 and Dad at 1.2. Used inside Halves, x must stay small: the
    /// calls here go from 0 to -205, which leaves room for a thing at the right.
    /// </summary>
    static Node OnThePhone(string who, Place place, Mood mood = Mood.Day, Feeling feels = Feeling.Happy, float x = 0, params IEnumerable<IPiece?> with) =>
        View(place, mood, 1.3f, [.. with, Friend(who, x, Pose.Phone, who switch { "pip" => 1.7f, "dad" => 1.2f, _ => 1.35f }, -430).Feels(feels)]);

    // Where each of them is while the others listen.
    static Node Talking(string who) => who switch
    {
        "zarir" => OnThePhone(who, Place.Theatre, x: -100, with: [Pic("❓", 300, 200, 260)]),
        "grandma" => OnThePhone(who, Place.LivingRoom, x: -190, with: [Note(250, 240, 400, 0)]),
        "dad" => OnThePhone(who, Place.Kitchen),
        "rabbit" => OnThePhone(who, Place.Zoo, feels: Feeling.Surprised, with: [Friend("🦁", 245, Pose.Wave, 1, -380)], x: -205),
        "owl" => Page(Place.Forest, Mood.Night, Pic("branch", 0, 400, 1000), UpsideDown(Friend(who, 0, Pose.Phone, 1.4f, 400))),
        "bear" => OnThePhone(who, Place.Garden),
        "mum" => View(Place.Bathroom, Mood.Day, 1.3f, Friend(who, -230, Pose.Shout, 1.05f, -430).FacingRight(), Friend("fox", 230, Pose.Cheer, .85f, -330).Meant(), Pic("🛁", 230, -210, 480)).Bare(),
        "mei" => OnThePhone(who, Place.LivingRoom, feels: Feeling.Worried),
        "jun" => Page(Place.Hospital, InBed(Friend(who, 0, Pose.Phone, 1.4f, -500).Feels(Feeling.Happy).OnFace(Pic("🩹", 0, 0, 0), -.25f, .45f))),
        "grandpa" => View(Place.LivingRoom, Mood.Day, 1.3f, Friend(who, 0, Pose.Phone, 1.3f, -430, wears: "👒").Feels(Feeling.Happy)),
        // He is a present himself.
        "panda" => View(Place.Party, Mood.Day, 1.3f, Friend(who, 0, Pose.Phone, 1.25f, -300).Feels(Feeling.Proud), Pic("🎁", 0, -250, 520)),
        _ => Page(Place.Bedroom, Mood.Night, InBed(Friend(who, 0, Pose.Phone, who is "fox" ? 1.25f : 1.6f, -480).Feels(Feeling.Tired))),
    };

    // In the evening one looks into their rooms. Two who talk have the same light.
    static Node AtTheWindow(string who)
    {
        // Four colours serve seven pairs, so rose, mint and sky each light two of them. The same
        // light is a hint for a pair and not yet a proof.
        const string rose = "#FFB3C7", mint = "#A8E6C1", gold = "#FFDF8A", sky = "#A9D6FF";
        // Light and picture are chosen by the name that stands behind "talking" in the sprite's
        // name. Fox has no line of his own and gets the moon from the last one. So would a new
        // friend, or a name with a typing mistake, and no error would tell. For a new pair, give
        // both friends the same light.
        var (light, beside) = who switch
        {
            "zarir" => (rose, Pic("❓", 112, 20, 170)),
            "grandma" => (rose, Note(118, -40, 176, 0)),
            "dad" => (mint, Pic("🗺️", 112, 10, 190)),
            "rabbit" => (mint, Pic("🦁", 112, -50, 210)),
            "owl" => (sky, Pic("👤", 116, 0, 170)),
            "pip" => (sky, Pic("👋🏻", 120, 10, 150)),
            "bear" => (gold, AsOne(Oval(112, 20, 190, 190, Color.White), Pic(Role.Of("fox").Head, 112, 20, 150))),
            "mum" => (gold, AsOne(Pic(Role.Of("fox").Head, 100, 10, 150), Pic("🛁", 112, -90, 200))),
            "mei" => (rose, Pic("💐", 112, -10, 190)),
            "jun" => (rose, Pic("👍🏻", 112, 0, 170)),
            "grandpa" => (mint, Pic("❤️", 112, 10, 160)),
            "panda" => (mint, Pic("🎁", 112, -50, 200)),
            "mouse" => (sky, Pic("👋🏻", 120, 10, 150)),
            _ => (sky, Pic("🌙", 112, 20, 160)),
        };
        // The friend stands left of the middle to leave the right side to the picture. Grandpa
        // wears the same hat as in Talking, so that he is known again when his page is shown.
        return Window(light, Close(who, -78, Pose.Phone, who == "grandpa" ? "👒" : null), beside);
    }

    /// <summary>
    /// Mask and white shape come first, and whatever is handed in is drawn over them and cut off at
    /// the round corners. So friends can be larger than the window and show just their upper half.
    /// </summary>
    static Node Window(Color light, params Node[] there) => Group("", 0, 0, 422, 348, [new Mask { Radius = 28 }, new Shape { Color = Color.White, Bottom = light }, .. there]);

    static Node Close(string who, float x, Pose pose, string? hat = null)
    {
        // The second number is how high the face is above the feet at size 1. The friend is
        // lowered by that height times the size, so that each face comes to the same level, -26.
        // For the mouse that is 1.25 * 292 = 365, which puts the feet at -391; for most others it
        // is .9 * 370 = 333 and -359. A new size needs no new height, but a friend of other build
        // needs both.
        var (size, head) = who switch { "mouse" => (1.25f, 292), "pip" => (1.1f, 365), "dad" or "mum" => (.84f, 430), _ => (.9f, 370) };
        return Friend(who, x, pose, size, -26 - size * head, wears: hat);
    }

    // Cards lie still, so a picture will do: "talking bear".
    [ModuleInitializer]
    internal static void PaintTalks() => Sprite.Paint("talking", 512, who => who == "" ? null : AtTheWindow(who));

    /// <summary>
    /// Works like "talking": what follows "waving" in the sprite's name is the friend, and without
    /// a name there is no picture. V5 asks for "waving fox" and so on, for the windows that are
    /// left open when a pair is found. Nothing lies beside the friend here, so x is 0.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintNeighbours() => Sprite.Paint("waving", 768, who => who == "" ? null : Window("#FFCF7A", Close(who, 0, Pose.Wave)));

    /// <summary>
    /// Drawn once as one large picture, because a wall of 26 * 13 = 338 separate nodes would be
    /// much to lay out for a background that never moves.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintBricks() => Sprite.Paint("wall of bricks", 1024, canvas =>
    {
        // This is the mortar. It fills the canvas before the bricks are drawn, and shows where
        // they leave gaps.
        canvas.Clear((Color)"#E9B79A");
        // Rows are 40 apart and bricks 84, so 26 rows reach 1040 and 13 bricks reach past 1024
        // even in the rows that are shifted to the left. With one brick less, those rows would end
        // at 960 and leave a bare strip.
        for (var row = 0; row < 26; row++)
            for (var brick = 0; brick < 13; brick++)
            {
                // Along a row the number grows by 7, and 7 % 3 is 1, so the colours take turns: 0,
                // 1, 2, 0. From row to row it grows by 5, which shifts the start by 2. So no brick
                // has the colour of its neighbour in the row. Each paint is freed at the end of
                // its turn.
                using var clay = new SKPaint { IsAntialias = true, Color = (Color)(new[] { "#D98468", "#D07A60", "#DE8E70" }[(row * 5 + brick * 7) % 3]) };
                // Every second row starts half a brick further left, at -42. A brick of 78 by 34
                // in a field of 84 by 40 leaves 6 for the mortar.
                canvas.DrawRoundRect(brick * 84 - row % 2 * 42, row * 40 + 3, 78, 34, 7, 7, clay);
            }
    });

    /// <summary>
    /// The part counts on the shape of this table. The game ends with the pair after the sixth, so
    /// there must be more than six pairs. The first eight cards, which are the first four pairs,
    /// are laid out at the start, and the others follow when those are found. The two cards of pair
    /// n are cards 2n and 2n + 1, and the part divides by two to find the page on which they talk.
    /// </summary>
    public Node V5()
    {
        (string Say, string Answer, string One, string Other)[] pairs =
        [
            ("What's your number?", "3 5 0 8.", "zarir", "grandma"),
            ("Where are you?", "At the zoo.", "dad", "rabbit"),
            ("Who's speaking?", "It's me, Pip.", "owl", "pip"),
            ("Can I speak to Fox?", "One moment, please.", "bear", "mum"),
            ("How are you?", "Fine, thank you.", "mei", "jun"),
            ("Thank you!", "You're welcome.", "grandpa", "panda"),
            ("Goodbye!", "See you tomorrow!", "mouse", "fox"),
        ];
        // Behind blue shutters somebody asks, and behind yellow ones somebody answers.
        (string Text, string Who, bool IsAnswer)[] cards = [.. pairs.SelectMany(p => new[] { (p.Say, p.One, false), (p.Answer, p.Other, true) })];
        // Used for the cards and for the open windows alike, so that a window fits exactly where
        // its card was.
        const float width = 446, height = 372;
        // Places 0 to 7 are for the first round, in rows of four, and 8 to 13 for the second, in
        // rows of three with wider gaps. The rounds use the same part of the wall, one after the
        // other.
        Vector2[] places = [.. InRows(8, 4, width + 18, height + 18, 0, 28), .. InRows(6, 3, width + 60, height + 18, 0, 28)];
        // Card i lies at places[order[i]]. The first pair, cards 0 and 1, gets places 0 and 6, so
        // the two don't lie side by side. The first eight numbers must be a mix of 0 to 7 and the
        // last six a mix of 8 to 13. Otherwise a card of the second round would lie in the layout
        // of the first, perhaps on top of another card.
        int[] order = [0, 6, 3, 5, 2, 4, 7, 1, 8, 12, 10, 11, 13, 9];
        // A pair is given by the texts of its cards, and these are also the identifiers. So no
        // text may occur twice among the fourteen. The list of cards and the list of nodes are
        // made from the same array and must keep the same order.
        var part = new C6_L24_V5
        {
            textCardList = [.. cards.Select(c => new Card { _identifier = c.Text, _audio = Spoken(c.Text, c.Who) })],
            cardMachtings = [.. pairs.Select(p => new MatchPair { match1 = p.Say, match2 = p.Answer })],
            cardTextItems = [.. cards.Select((c, i) => Group($"card {i + 1}", places[order[i]].X, places[order[i]].Y, width, height,
                Group("back",
                    0, 0, width, height,
                    [
                        new Shape { Color = Color.White, Radius = 24, Shadow = 10 },
                        .. new[] { -1, 1 }.SelectMany(side => Shutter(side * 104, c.IsAnswer ? "#FFC93C" : "#4FA3FF")),
                        Pic(c.IsAnswer ? "👂🏻" : "📞", 0, 0, 200),
                    ]),
                Later(Group("face", 0, 0, width, height, new Shape { Color = Color.White, Radius = 24, Shadow = 10 }, Pic($"talking {c.Who}", 0, 0, 459))),
                WrongSign(150)))],
        };
        // Each pair that is found talks. The last two aren't far from each other.
        part.talks =
        [
            .. pairs.SkipLast(1).Select(p => Halves(Talking(p.One), Talking(p.Other))),
            Page(Place.Bedroom, Mood.Night, InBed(Friend("mouse", -310, Pose.Phone, 1.8f, -500)), InBed(Friend("fox", 310, Pose.Phone, 1.25f, -470).Feels(Feeling.Tired))).Bare(),
        ];
        // Each page becomes a hidden photo across the whole stage. Hidden is important: the part
        // ignores every tap on a card while one of the talks is active, so a page that was visible
        // from the start would stop the game before it began.
        part.talks = [.. part.talks.Select(page => Later(Photo(page, 0, 0, World.Width)))];
        // Whoever has spoken looks out of the open window.
        part.spoken = [.. cards.Select((c, i) => Later(Group("open", places[order[i]].X, places[order[i]].Y, width, height,
            new Shape { Color = Color.White, Radius = 24, Touchable = false }, Pic($"waving {c.Who}", 0, 0, 459))))];
        // The order is the depth. The open windows lie under the cards and the talks over
        // everything. The part finds the window of a card by the card's index, so spoken must have
        // the same order as cardTextItems.
        return On(Place.Street, Scene(part, [Pic("wall of bricks", 0, 0, World.Width), .. SideBySide(5, 420).Select(x => Near("bush", x, -560, 480)), .. part.spoken, .. part.cardTextItems, .. part.talks]));

        // One wing of 200 at -104 or 104 leaves a gap of 8 in the middle. The helper that sets
        // things side by side is used here for heights, to spread the six slats evenly from bottom
        // to top.
        static IEnumerable<Node> Shutter(float x, Color color) =>
            [Box(x, 0, 200, height - 26, 12, color, color.Darker(.08f)), .. SideBySide(6, 50).Select(y => Box(x, y, 166, 14, 7, color.Darker(.16f)))];
    }

    /// <summary>
    /// Cards and messages belong together by position: the word missing in message i is card i.
    /// Both tables must have the same length and order. The part's class adds nothing of its own
    /// and takes all its behaviour from its base class.
    /// </summary>
    public Node V6()
    {
        (string Name, Sprite Picture)[] cards =
        [
            ("video call", PictureOf("video call")),
            ("speak", PictureOf("speak")),
            ("hang up", PictureOf("hang up")),
            ("message", PictureOf("message")),
            ("wrong number", WrongNumber),
            ("ring", Ring),
        ];
        (string Line, string Reply, string Who, Node Seen)[] messages =
        [
            ("\"Look at my new hat!\" says Zarir. But how can I see it?",
                "It's a very tall hat. We can only see the middle.", "dad",
                View(Place.Theatre, Mood.Day, 1.2f, Until(
                    Friend("zarir", -170, Pose.Point, 1.4f, -430, wears: "🎩"),
                    Tablet(-170, 40, 1320, Pic("🎩", 0, -60, 1500))))),
            ("\"Mmpf, mmpf!\" Panda's mouth is full. What can't he do now?",
                "Swallow, and speak!", "dad",
                View(Place.Restaurant, 1.3f, 330, 40, Table(-700, -430, 420, 220), Until(
                    AsOne(Pic("☎️", -700, -60, 340).Trembles(), Friend("panda", -160, Pose.Eat, 1.35f, -430, "🍰")),
                    AtThePhone(Friend("panda", -160, size: 1.35f, y: -430), -700, -60, 340), Says("Hello!", 370, 250, 430)))),
            ("\"Bye! Bye! … Bye!\" Snail can't stop. What must she do?",
                "Hang up, Snail! That's one hour of goodbyes.", "dad",
                View(Place.Garden, Mood.Day, 1.3f, Friend("snail", -500, size: 2.9f, y: -430), Until(
                    AsOne(Pic(OffTheHook, 370, -190, 460), Pic("📞", -60, -110, 330).Floating().Wobbles(8, .3f).Wobbles(8, 1), Curly(230, -300, 40, -230)),
                    HungUp(370, -190, 460, .2f, Hand), Says("Click!", 250, 330, 430).Comes(.7f)))),
            ("Owl is calling at midnight, and I'm asleep. What can she leave?",
                "\"Good night! It's a lovely morning.\"", "owl",
                Between(Friend("dad", -610, Pose.SleepInBed, .62f, -400), View(Place.Forest, Mood.Night, 1.3f, Friend("owl", -350, Pose.Phone, 1.35f, -430), Pic("🌕", -30, 400, 150)), Mood.Night,
                    Then(Pic(Message, -610, 200, 330).Comes(.1f)))),
            ("\"Is this the zoo?\" asks a lion. What do I say?",
                "No, sir. But I can roar, too.", "dad",
                Between(
                    Until(Friend("dad", -640, Pose.Phone, 1.15f, -430).Feels(Feeling.Surprised), Friend("dad", -640, Pose.Shout, 1.25f, -430).FacingRight()),
                    View(Place.Station, Mood.Day, 1.3f, Pic("🧳", 80, -280, 280), Until(Friend("🦁", -350, Pose.Phone, 1.2f, -430), Friend("🦁", -350, Pose.Ears, 1.2f, -430).Feels(Feeling.Scared))))),
            ("Mum is calling me. What does my phone do in my pocket?",
                "\"Dad! You're late, and the soup isn't!\"", "mum",
                Between(
                    Until(
                        AsOne(
                            Friend("dad", -640, Pose.Ears, 1.15f, -430).Feels(Feeling.Surprised), Pic("📱", -600, -62, 170).Trembles(),
                            Box(-600, -155, 180, 120, 30, "#4FAF92", "#3C9478").Edged(5, "#D8F3E8")),
                        Friend("dad", -640, Pose.Run, 1.15f, -430).FacingRight()),
                    View(Place.Kitchen, Mood.Day, 1.3f, Friend("mum", -340, Pose.Phone, 1.1f, -430), Table(40, -430, 380, 200), Pic("soup", 40, -90, 320)))),
        ];
        // The number in this sentence is also the length of both tables and the count of the
        // messages that pop up around Dad. A seventh message means changes in all of them.
        const string first = "My phone goes \"Beep!\" I have six messages.";
        var part = new C6_L24_V6 { dragMode = ITemDragDropMode.SlotMultiItem, sentence = Ask(first) };
        // An answer names the word and then the place it goes to, such as "ring,answer". The
        // second half has to match the name of the group "answer" below.
        part.problems = [.. messages.Select((m, i) => Ask(m.Line, $"{cards[i].Name},answer"))];
        // The reply of a message is stored with the card that answers it, so more cards than
        // messages would end in an index out of range.
        part.dragItems =
        [
            .. cards.Select((c, i) => new Card
            {
                _identifier = c.Name,
                _sprite = c.Picture,
                _rightdescription = messages[i].Reply,
                _rightaudio = Spoken(messages[i].Reply, messages[i].Who),
            }),
        ];
        // Has the same order as cards. The mixed order on the stage is made later by the array
        // order, without touching this list.
        part.dragItemList = [.. cards.Select(c => DragCard(c.Name, 362, 254, c.Picture))];
        // One hidden picture for each message, in the order of the questions. The same nodes are
        // then put into the group "pictures", so the part can show them while TellsOn reaches them
        // through the group.
        part.img = [.. messages.Select(m => Later(m.Seen))];
        var pictures = Group("pictures", 0, 0, World.Width, World.Height, part.img);
        // Whoever is seen thinks of the word that is missing.
        var answer = Group("answer",
            410, 210, 300, 300,
            [
                new Shape { Color = Color.Clear },
                .. cards.Select(c => Later(c.Name,
                    AsOne(
                        new TellsOn { pictures = pictures },
                        Oval(0, 0, 300, 300, Color.White),
                        Pic(c.Picture, 0, 26, 190, new Springy()),
                        Named("word", Text(c.Name, 46, 0, -96, 280, 66, weight: 800))))),
            ]);
        PlacesFor(part, answer);
        // The same node has several jobs. It holds the place for the card, it is the part's text
        // panel, and LeavesTheFilm watches it. When one of its words is active, the cards stay for
        // .8 seconds more and then fade within a quarter of a second, so the picture can be seen.
        part.textPanel = answer;
        // Changes the order in which the cards are laid out: "speak" comes first and "video call"
        // second, so the first card is not the answer to the first message. It must name each card
        // once.
        int[] order = [1, 0, 2, 3, 4, 5];
        // The heights are 262, -6 and -274, and then the same again for the next three cards. Two
        // cards share each place, which works since FewAtOnce is told to have three out at a time.
        // It gets cards and homes in the same order, so the two lists must be built alike.
        Node[] homes = [.. order.Select((card, i) => Home(part.dragItemList[card], 752, 262 - i % 3 * 268))];
        // The messages come one by one, a quarter of a second apart: the first after .2 seconds
        // and the sixth after .2 + 5 * .25 = 1.45.
        var beeps = AsOne(Friend("dad", -500, Pose.Hold, 1.2f, -430, "📱").Feels(Feeling.Surprised), AsOne(InRows(6, 3, 330, 330, 330, 110).Select((at, i) => Pic(Message, at.X, at.Y, 290).Comes(.2f + i * .25f))));
        // The first message is seen after the first line.
        part.parentobj = Group("messages",
            0, 0, 0, 0,
            Group("panel",
                0, 0, 0, 0,
                Group("image", 0, 0, 0, 0, Later(AsOne(new Instead { of = beeps }))),
                Group("card",
                    0, 0, 0, 0,
                    Later(Group("cards", 0, 0, 0, 0, [
                        new LeavesTheFilm { answer = answer },
                        Oval(238, 10, 40, 36, Color.White), Oval(278, 60, 70, 62, Color.White), Oval(410, 210, 300, 300, Color.White), Pic("❓", 410, 210, 170),
                        answer, FewAtOnce.Of([.. order.Select(card => part.dragItemList[card])], homes, 3), .. homes])))));
        // The panel with the cards lies over the pictures, and these over Dad and his messages.
        return On(Place.Kitchen, Scene(part, beeps, pictures, part.parentobj));
    }

    /// <summary>
    /// Keys are the digits to dial, and the line must say the same digits aloud. Grandma's 3508 is
    /// also the number on the note of V1 and in the first pair of V5, so it has to be changed in
    /// all these places or in none. Seen is the picture beside the phone while dialling, and Then
    /// is the page that follows the last right key.
    /// </summary>
    public Node V7()
    {
        (string Keys, string Line, string Reply, string Who, Node Seen, Node Then)[] calls =
        [
            ("119",
                "There's smoke! Call 119!", "We're coming! Go outside!", "mum",
                Street([House("🏠", 0, 760), Pic("smoke", 130, 330, 330), Pic("🔥", -60, 60, 240), Pic("🔥", 150, 20, 190)]),
                Street([
                    House("🏠", -520, 900), Pic("🔥", -590, 60, 260).Leaves(1.2f), Pic("smoke", -380, 420, 300), Pic("🚒", 1300, -110, 760).Moves(620, -110, 0, .5f),
                    Friend("pip", -520, Pose.Run, .8f, -400).Feels(Feeling.Scared).Moves(-740, -430, .2f, .8f),
                    Friend(Firefighter, 170, Pose.Point, 1.1f, -430), Jet().Appears(.6f)])),
            ("3508",
                "Grandma's number is 3 5 0 8.", "Hello, darling! Are you hungry?", "grandma",
                Page(Place.LivingRoom, Table(0, -420, 1240, 190), Friend("grandma", 0, Pose.Hold, 1.25f, -440, "🥧")),
                View(Place.LivingRoom, Mood.Day, 1.3f,
                    Friend("grandma", 0, Pose.Phone, 1.2f, -330), Table(0, -430, 1800, 200),
                    AsOne(new[] { "🥧", "🍪", "🍰", "🥟", "🍩", "🍮" }.Select((cake, i) => Pic(cake, -770 + i * 308, -100, 290).Comes(.1f + i * .15f))))),
            ("6060",
                "The dentist's number is 6 0 6 0. Crocodile has sixty teeth!", "Squeak! Open wide, please!", "mouse",
                Page(Place.Hospital, Friend("mouse", -420, Pose.Hold, 1.9f, -420, "🪥"), Friend(Teeth.Crocodile, 280, Pose.Mouth, 1.25f, -430)),
                View(Place.Hospital, Mood.Day, 1.3f, Teeth.Jaws(0, -25, 1.4f), Friend("mouse", 60, Pose.Sweep, 1.6f, -300, "🪥").Meant())),
            ("77777",
                "One Long Noodle: 7 7 7 7 7!", "For one person, or for one street?", "dad",
                Page(Place.Restaurant, OneLongNoodle(Friend(Cook, -230, Pose.Explain, .98f, -420))),
                OneStreet()),
            ("24913",
                "Fox's number is 2 4 9 1 3. Can you remember that?", "This is Fox. I'm asleep. Beep!", "fox",
                Page(Place.Bedroom, Mood.Night, Friend("fox", 0, Pose.SleepInBed, 1.15f, -360)),
                View(Place.Bedroom, Mood.Night, 1.3f, Friend("fox", -200, Pose.SleepInBed, 1.5f, -430), Table(640, -430, 360, 240), Pic("☎️", 640, -50, 340).Turns(12, .1f, .2f).Turns(-12, .4f, .2f).Turns(0, .7f, .2f), Says("Beep!", 560, 300, 420)).Bare()),
        ];
        // The phone stands at the right, and its child "display" is the label to which the part
        // adds each right key.
        var phone = Phone(610, 30);
        var part = new C6_L24_V7 { output = phone["display"].Get<Label>() };
        // One handler serves all the keys. It reads the key from the child "text" and shakes the
        // child "wrong", so each key needs both.
        foreach (var key in KeysOf(phone)) key.Calls(part.OnKeyButtonClick);
        // Whoever answers has the stage.
        Node[] answers = [.. calls.Select(c => Later(c.Then))];
        // Uses the pages from the array answers and doesn't make them anew. The array was filled
        // once, so the page that is played from here is the very node that is put into the scene
        // below. With a lazy query each use would build pages of its own.
        part.picture = [.. calls.Select((c, i) => Later(Beside(c.Seen, answers[i])))];
        // The part splits the answer at its commas and compares one key at a time, so "119" is
        // stored as "1,1,9". Digits that repeat are no problem, because the part counts its
        // position and doesn't search for the key. The extra line is what is heard when the number
        // is complete.
        part.problems =
        [
            .. calls.Select(c => new Question
            {
                _questionText = c.Line,
                _questionAudio = Spoken(c.Line),
                _answer = string.Join(',', c.Keys.ToCharArray()),
                _extraQuestion = c.Reply,
                _extraAudio = Spoken(c.Reply, c.Who),
            }),
        ];
        // The answers come last and cover the phone, too.
        return On(Place.Street,
            Scene(part, [.. part.picture, phone, .. answers]));

        // All stand to the left of the phone.
        static Node Beside(Node page, Node answers)
        {
            // Everything but the backdrop and things 1500 or wider moves into this group, and so
            // 290 to the left. Wide things stay, since they would leave a gap at the right.
            // ToArray is needed because Add takes a thing out of the page whose children are being
            // read. "then" is added to the page itself, where the part looks for it.
            var there = Group("there", -290, 0, 0, 0);
            foreach (var thing in page.Children.Where(c => c.Below<Backdrop>() is null && c.Width < 1500).ToArray()) there.Add(thing);
            return page.With(there, Later("then", AsOne(new ComesAlive { Does = answers, Stays = false })));
        }

        // From the fire engine through her hands to the fire.
        static Node Jet() => AsOne(
            Cord("#E0A100", 26, Bow(-200, -40, 560, -300, -90)), Cord("#5BB8F5", 44, Bow(-250, -10, -590, 60, 150)), Cord("#D6F0FF", 16, Bow(-250, -10, -590, 60, 150)),
            Cord("#C0392B", 42, new(-170, -60), new(-250, -10)), Pic("💦", -600, 60, 300));

        // There is only one noodle, and it goes through all of them.
        static Node OneStreet()
        {
            (string Who, float X, Vector2 Mouth)[] guests = [("fox", -720, new(-640, -20)), ("mei", -240, new(-202, -74)), ("bear", 240, new(151, 36)), ("panda", 720, new(641, -12))];
            // Four mouths and a point beyond each edge of the stage make six points, and so five
            // pieces of noodle, each starting where the last one ended. The mouths are measured by
            // hand for this size and these places. Whoever moves a guest must move the mouth as
            // well.
            Vector2[] way = [new(-1100, -60), .. guests.Select(g => g.Mouth), new(1100, -60)];
            return Street([
                .. guests.Select(g => Friend(g.Who, g.X, Pose.Hold, 1.15f, -430, "plain-bowl").Feels(Feeling.Surprised)),
                .. way.Zip(way.Skip(1), (from, to) => Noodle(from, to, -150))]);
        }
    }

    // Hangs or rises between two points.
    static IEnumerable<Vector2> Bow(float x, float y, float toX, float toY, float up) => Enumerable.Range(0, 31)
        .Select(i => i / 30f).Select(share => new Vector2(float.Lerp(x, toX, share), float.Lerp(y, toY, share) + up * MathF.Sin(share * MathF.PI)));

    /// <summary>
    /// With a negative up the noodle hangs. From (-1100, -60) to (-640, -20) with -150 its middle
    /// is at (-870, -190): halfway between the ends, and 150 lower. The ends stay where they are,
    /// because the sine is 0 there.
    /// </summary>
    static Node Noodle(Vector2 from, Vector2 to, float up) => Noodle(Bow(from.X, from.Y, to.X, to.Y, up));

    /// <summary>
    /// A darker cord of 34 under a lighter one of 24 gives a rim of 5 on both sides. The points are
    /// used twice, so way must be a sequence that can be run through again, as the queries here
    /// can.
    /// </summary>
    static Node Noodle(IEnumerable<Vector2> way) => AsOne(Cord("#E0A83C", 34, way), Cord("#FFE08A", 24, way));

    /// <summary>
    /// The English name joins everything: it names the photo, is the answer of the question and
    /// finds the caller's page. So it must be spelled alike in people, calls and callers. The order
    /// of the three tables is free. The first column is the figure and, except for the penguin,
    /// also the voice.
    /// </summary>
    public Node V8()
    {
        (string Who, string Name)[] people =
        [
            ("fox", "Fox"),
            ("bear", "Bear"),
            ("panda", "Panda"),
            ("mouse", "Mouse"),
            ("owl", "Owl"),
            ("snail", "Snail"),
            ("zarir", "Zarir"),
            ("grandma", "Grandma"),
            ("grandpa", "Grandpa"),
            ("🐧", "Penguin"),
        ];
        var part = new C6_L24_V8();
        (string Line, string Name)[] calls =
        [
            ("Hello! Can I speak to my glasses, please?", "Grandpa"),
            ("I'm … calling … from … my … shell.", "Snail"),
            ("Pick a card, any card! Oh, you can't see them.", "Zarir"),
            ("Squeak! This is a message about cheese.", "Mouse"),
            ("Whoo-hoo! Are you awake? It's midnight!", "Owl"),
            ("Darling, I have peaches for you, and mangoes, too!", "Grandma"),
            ("Brr, it's nice here! The ice is fresh, and so is the fish.", "Penguin"),
            ("My taxi is stuck in a traffic jam. Again!", "Fox"),
            ("Do you have honey? Then I'm on my way!", "Bear"),
            ("I can't speak now. My mouth is full of noodle. One noodle!", "Panda"),
        ];
        // Everybody has a voice, and that is half the answer.
        part.problems =
        [
            .. calls.Select(c => new Question
            {
                _questionText = c.Line,
                _questionAudio = Spoken(c.Line, people.First(p => p.Name == c.Name).Who is var who && who == "🐧" ? "jun" : who),
                _answer = c.Name,
            }),
        ];
        // Size of one photo. Ten of them in rows of five fill 5 * 268 = 1340 of the tablet's 1400.
        const float width = 248, height = 318;
        // Whoever it is fills the tablet for a moment.
        (string Name, Node Page)[] callers =
        [
            ("Grandpa", View(Place.LivingRoom, Mood.Day, 1.3f, Friend("grandpa", 60, Pose.Phone, 1.35f, -440).Feels(Feeling.Worried).OnFace(Pic("round glasses", 0, 0, 0), -.29f, .66f))),
            ("Snail", View(Place.Garden, Mood.Day, 1.3f, Pic(OffTheHook, 640, -230, 360), Pic(SnailAtHome, 60, -80, 740), Curly(530, -330, -50, -290))),
            ("Zarir", View(Place.Theatre, Mood.Day, 1.3f,
                Friend("zarir", 480, Pose.Phone, 1.35f, -440), Table(-120, -440, 780, 220),
                AsOne(SideBySide(3, 240).Select((x, i) => Pic("🃏", x - 120, -75, 310).Turns(360, .3f + i * .3f, .4f))))),
            ("Mouse", View(Place.Kitchen, Mood.Day, 1.3f, Friend("mouse", -120, Pose.Phone, 2.1f, -440), Table(560, -440, 680, 200), Pic("🧀", 560, -20, 500))),
            ("Owl", View(Place.Forest, Mood.Night, 1.3f, Pic("🌕", 470, 200, 480), Cord("#8A5A3C", 46, new(-110, -66), new(300, -50), new(1000, 10)),
                Friend("owl", 60, Pose.Phone, 1, -46).Meant(), Friend("bear", 400, Pose.SleepInBed, .74f, -420).Feels(Feeling.Surprised, 1))),
            ("Grandma", View(Place.Market, Mood.Day, 1.3f,
                Table(640, -330, 560, 330),
                AsOne(new Vector2[] { new(500, 80), new(640, 80), new(780, 80), new(570, 190), new(710, 190), new(640, 300) }.Select(at => Pic("🥭", at.X, at.Y, 170))),
                Friend("grandma", -130, Pose.Phone, 1.35f, -440),
                AsOne(SideBySide(3, 120).Select(x => Pic("🍑", x + 290, -170, 170))), Pic("🧺", 290, -290, 400))),
            ("Penguin", View(Place.Snow, Mood.Day, 1.3f,
                Friend("🐧", 160, Pose.Hold, 1.7f, -400, "📞").FacingRight(), Pic(OffTheHook, 760, -250, 300), Curly(680, -330, 262, -50),
                Oval(-270, -330, 420, 130, "#FFFFFF", "#BFE0F5"), Oval(-270, -334, 360, 96, "#3F8FD0", "#1F5C9E"),
                Group("hole", -270, -160, 360, 340, new Mask(), Pic("🐟", 0, -230, 380).Turned(-70).Moves(0, -60, .2f, .5f)))),
            ("Fox", Street([
                Pic("🛻", -700, -250, 760), Pic("🚌", 990, -150, 700), Pic("🚕", 150, -130, 1000),
                Group("window", 350, 45, 600, 420, new Mask(), Friend("fox", 0, Pose.Phone, .75f, -390).Meant())])),
            ("Bear", View(Place.Garden, Mood.Day, 1.3f, Friend("bear", 60, Pose.Phone, 1.2f, -440).Feels(Feeling.Hungry).OnFace(Pic("🍯", 0, 0, 0).Turned(180), -.5f, .85f))),
            ("Panda", View(Place.Restaurant, Mood.Day, 1.3f,
                Friend("panda", 60, Pose.Phone, 1.45f, -440).Feels(Feeling.Surprised), Noodle(new(-24, 90), new(20, -180), 0), Table(30, -440, 900, 170), Pic("plain-bowl", 30, -170, 380))),
        ];
        // Made before the scene, because each photo needs the page of its own caller. A name that
        // occurs twice makes ToDictionary throw, and a person without a page makes the lookup
        // below throw, so a gap in the tables is noticed as soon as the game is built.
        var screens = callers.ToDictionary(c => c.Name, c => Later(Photo(c.Page, 0, 0, World.Width)));
        // The part looks for "tablet", "people" and "point" by name among its children, and it
        // accepts a tap as a choice just when the photo's parent is "people". So no other group
        // may come between them. A caller's page hangs on the photo's right mark and goes with it,
        // after 1.5 seconds in a quiz. "point" comes last to be seen above all, and can't be
        // touched, so it doesn't catch the next tap.
        var quiz = WithCounter(
            On(Place.LivingRoom,
                Scene(part,
                    Later(Panel("tablet", 240, 25, 1400, 740, "#2E3445", Flat("glass", 0, 0, 1350, 690, "#CDEBFF", 40))),
                    Later("people",
                        Group("",
                            240, 25, 0, 0,
                            InRows(10, 5, width + 20, height + 18).Select((at, i) => Panel(
                                people[i].Name, at.X, at.Y, width, height, Color.White,
                                RightMark(width, height).With(new ComesAlive { Does = screens[people[i].Name], Stays = false }),
                                Pic(Role.Of(people[i].Who).Head, 0, 34, people[i].Name == "Penguin" ? 275 : 210),
                                Text(people[i].Name, 50, 0, -120, width - 20, weight: 800),
                                WrongSign(170)).Calls(part.OnPhotoClick)))),
                    Group("scenery", 0, 0, 0, 0, screens.Values),
                    Later("point",
                        Group("",
                            0, 0, 110, 110,
                            new Shape { Color = "#FFFFFF90", Radius = 55, Border = 8, BorderColor = Color.Yellow, Touchable = false })))),
            part, Grows.Cake);
        // Whoever has called comes, too.
        quiz.Below<Growing>()!.Friends = ["grandma", "snail", "zarir", "🐧", "owl"];
        // The guests are listed from the back row at -270 to the front row at -400, so that those
        // in front cover those behind. They all hold their phones at first and cheer together
        // after 1.4 seconds, when Grandma has asked them to hang up.
        return quiz.Farewell(([("grandma happy", "Hang up, everybody! There's cake for all of you.")],
            Page(Place.LivingRoom,
            [
                .. new (string Who, float X, float Y)[] { ("fox", -790, -270), ("bear", -470, -270), ("panda", 440, -270), ("grandpa", 780, -270), ("mouse", -640, -400), ("owl", 620, -400) }
                    .Select(guest => Friend(guest.Who, guest.X, Pose.Phone, .9f, guest.Y).Does(Pose.Cheer, 1.4f)),
                Friend("grandma", -130, Pose.Beckon, 1.05f), Grown(Grows.Cake, "grandma", 150, Ground), new Confetti(),
            ])));
    }
}
