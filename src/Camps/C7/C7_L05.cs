/*
 * Sets up the lesson on how often things are done: its words, places and hosts, its own drawings,
 * two stories, a song and two rounds of questions. Paint runs when the module loads and gives
 * drawings to names such as DeadPlant and ToyDog, which the pages later use like any other
 * picture. Full, Heap, Lead, Spots, Restless and Fence build props afresh on each call, so a page
 * can move or hide its own without touching another's. V1, V5 and V6 pair spoken or sung lines
 * with pages, V7 fills gaps in sentences, and V8 asks ten questions and ends with the cupboard
 * bursting open.
 */
using static Kestova.Camps.Choices;
using static Kestova.Camps.Habits;

namespace Kestova.Camps;

/// <summary>Fox's room is clean, but his cupboard groans. Owl opens it, and Mouse finds the door again.</summary>
public sealed partial class C7_L05 : Lesson
{
    public override (string Title, string Emoji) Cover => ("How often?", "🧹");

    /// <summary>
    /// There are eight places for the methods V1 to V8, and just as many Hosts. From the third on,
    /// the order follows the methods: the seventh is the farm, where V7 asks with Pip, and the
    /// eighth is the kitchen, where V8 asks with Owl. Put in or move a place, and Hosts has to
    /// change in the same spot. The array is built anew on each read, so keep it if you loop over
    /// it.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.Street,
        Place.Garden,
        Place.LivingRoom,
        Place.Park,
        Place.Bedroom,
        Place.Farm,
        Place.Kitchen,
    ];

    /// <summary>
    /// Read side by side with Places: "zarir" and the garden are both third, as in V3, and "mei"
    /// and the park are both fifth, as in V5.
    /// </summary>
    public override string[] Hosts => ["fox", "grandma", "zarir", "mum", "mei", "fox", "pip", "owl"];

    /// <summary>
    /// The spelling matters beyond this list. "often" and "once a week" are cases in DaysOf, and
    /// "tidy up", "water the plants" and "walk the dog" are names of answers in V3 and V4, so a new
    /// wording has to be carried there as well. TidyUp and WalkTheDog are names that Paint has
    /// given a drawing, while WaterThePlants is a ready Sprite.
    /// </summary>
    public override Word[] Words =>
    [
        new("often", Often),
        new("sometimes", Sometimes),
        new("once a week", Once),
        new("twice a week", Twice),
        new("tidy up", TidyUp),
        new("water the plants", WaterThePlants),
        new("walk the dog", WalkTheDog),
    ];

    /// <summary>
    /// A Phrase is made from a plain string or from a pair of a sentence and one of the Words. Here
    /// the word also stands in the sentence, letter for letter.
    /// </summary>
    public override Phrase[] Phrases => ["How often do you tidy up?", ("I tidy up once a week.", "once a week")];

    /// <summary>
    /// In this pair the word is "tidy up", which the second sentence doesn't contain; it is said in
    /// the first. So the second half of a pair can't be counted on to be found in its own sentence.
    /// </summary>
    public override Phrase[] Tale => ["\"I often tidy up,\" says Fox.", ("Then Owl opens his cupboard, and everything falls on her head.", "tidy up")];

    /// <summary>
    /// Five of these names get their drawing in Paint: WalkTheDog, ToyDog, DeadPlant, DirtyPlate
    /// and TidyUp. Paint and the pages use the same constant, so the text can change without
    /// parting a name from its drawing. Dog is only the name of a speaker in V5; the dog in the
    /// pictures is "🐕".
    /// </summary>
    const string Can = "scenery/watering can", Dog = "🐶", WalkTheDog = "jun walks the dog", ToyDog = "dog on wheels", DeadPlant = "plant without water", DirtyPlate = "plate after dinner", TidyUp = "toys go into their box";

    /// <summary>
    /// A property, so Doing is called when the picture is wanted and not while the class is being
    /// set up.
    /// </summary>
    static Sprite WaterThePlants => Doing("mouse", Pose.Water);

    /// <summary>
    /// The runtime calls this once by itself, before other code of the module is used, so the names
    /// have their drawings before any page asks for them. For that it must stay static, without
    /// parameters or result, and at least internal; private wouldn't compile. Don't lean on another
    /// module initializer having run first. The drawings are handed over as functions, so this
    /// method itself calls neither Pic nor Friend.
    /// </summary>
    [System.Runtime.CompilerServices.ModuleInitializer]
    internal static void Paint()
    {
        // Inside a Group the middle is 0, 0 and up is plus, so a picture of 512 reaches from -256
        // to 256. The dog, 230 wide at -130, -130, goes down to -245 and just fits. The lead is
        // turned by 28 to climb from the dog to Jun's hand.
        Sprite.Paint(WalkTheDog,
            512,
            () => Group("", 0, 0, 512, 512,
                Friend("jun", 120, Pose.Point, .82f, -235),
                Flat("lead", 10, -60, 170, 11, "#E5484D", 5).Turns(28, 0, 0),
                Pic("🐕", -130, -130, 230)));
        // The box comes last so that it covers the lower part of the toys. It is 260 high around
        // -130, so its top is at 0, while the ball reaches from -70 to 50: the upper 50 look out,
        // and the toys seem to drop in.
        Sprite.Paint(TidyUp,
            512,
            () => Group("", 0, 0, 512, 512,
                Friend("mei", -110, Pose.Hold, .85f, -235, "🧸"),
                Pic("⚽", 90, -10, 120),
                Pic("🎺", 190, 0, 130),
                Pic("open-box", 130, -130, 260)));
        // The dog's picture ends at 40 - 200 = -160, and the board lies from -167 to -133 and
        // comes later, so it covers the paws and the dog stands on it. The wheels come last, in
        // front of the board, and end at -235, still inside the picture.
        Sprite.Paint(ToyDog,
            512,
            () => Group("", 0, 0, 512, 512,
                Pic("🐕", 0, 40, 400),
                Flat("board", 0, -150, 400, 34, "#C98E5C", 14),
                Pill("wheel", -140, -190, 90, 90, Color.Red),
                Pill("wheel", 140, -190, 90, 90, Color.Red)));
        // The name is the emoji itself, the same one that V8 writes for its dumplings. This
        // drawing gets the canvas and not a Group, so here 0, 0 is the top left corner and y grows
        // downwards.
        Sprite.Paint("🥟", 512, canvas =>
        {
            // Goes from the left corner over the top at 116 to the right corner and back
            // underneath at 420. The corners at 26 and 486 are equally far from the middle, 256,
            // so a change on one side needs its mirror on the other.
            Drawn.Fill(canvas, "M 26 330 Q 60 130 256 116 Q 452 130 486 330 Q 420 420 256 420 Q 92 420 26 330 Z", "#FFE9B8", "#E0A95C");
            // Six folds that follow the round top: the further from the middle, the lower they
            // start. At x = 224 the distance is 32, so the fold runs from 170 to 258; at x = 96 it
            // is 160, so it runs from 213 to 290. These are whole-number divisions, which drop the
            // rest, so no decimals get into the path, where some cultures would write them with a
            // comma.
            foreach (var x in new[] { 96, 160, 224, 288, 352, 416 }) Drawn.Line(canvas, $"M {x} {160 + Math.Abs(x - 256) / 3} Q {x + 26} {206 + Math.Abs(x - 256) / 3} {x + 4} {250 + Math.Abs(x - 256) / 4}", "#B97F3B", 13);
            // Two wisps of steam; the second is the first moved 130 to the right. They stay
            // between 22 and 86, above the dough, which begins at 116.
            Drawn.Line(canvas, "M 190 86 Q 170 54 194 22 M 320 86 Q 300 54 324 22", "#C9D5E4", 15);
        });
        // Built from the bottom up: the plate, 490 wide to leave a small margin in 512, then its
        // flat middle, then the stains on top. The last stain is about 175 from the centre and the
        // middle has a radius of 170, so it sits on the edge of the rim.
        Sprite.Paint(DirtyPlate, 512, () => Group("", 0, 0, 512, 512,
            Oval(0, 0, 490, 490, "#FFFFFF", "#C9D6E6"), Oval(0, 0, 340, 340, "#EEF3FA", "#DCE6F2"),
            Oval(-60, 50, 170, 120, "#C0392B"), Oval(70, -40, 130, 90, "#8A5A3C"), Oval(-40, -90, 90, 60, "#C0392B"), Oval(150, 90, 50, 40, "#8A5A3C")));
        // The three steps go from back to front, stalk, pot and rim, and each covers the end of
        // the one before. In another order the cut end of the stalk would show.
        Sprite.Paint(DeadPlant, 512, canvas =>
        {
            // One path with three strokes: the bent stalk, then two bare twigs that start near it
            // at 220 and 160. The stalk begins at 340, which the rim will cover, as it reaches
            // from 300 to 346.
            Drawn.Line(canvas, "M 256 340 Q 250 200 290 60 M 262 220 L 190 150 M 270 160 L 350 110", "#8A5A3C", 20);
            // Narrower at the bottom, 168 to 344, than at the top, 140 to 372, so it reads as a
            // flower pot.
            Drawn.Fill(canvas, "M 140 320 H 372 L 344 490 H 168 Z", "#E98A55", "#C96A3A");
            // Stands out 20 on both sides of the pot and hides its upper edge at 320.
            Drawn.Fill(canvas, "M 120 300 H 392 V 346 H 120 Z", "#F29C68", "#DB7C48");
        });
    }

    // Everything that Fox owns, behind a door that nearly holds.
    static Node Full(float x, float wide = 1, bool isOpen = false, bool isEmpty = false)
    {
        // The type is written out so that each emoji becomes a Sprite. These are the things to be
        // seen once the door is out of the way; the heap on the floor has its own list, with a few
        // others in it.
        Sprite[] all = ["🧦", "🥁", "🍕", "👕", "🧸", "⚽", "🛼", "🎺", "📚"];
        // With isEmpty the shelves are bare, for the scene in V1 where everything already lies on
        // the floor. It doesn't open the door, so that scene asks for isOpen as well.
        var cupboard = Cupboard(x, Ground, isEmpty ? [] : all);
        // Only the width changes, so the cupboard keeps its height and its feet stay on the
        // ground. Pages that want the whole thing bigger wrap it in AsOne and size the wrapper,
        // which leaves this scale as it is.
        cupboard.Scale = new(wide, 1);
        // Looks the door up by its name, so Cupboard has to keep a part called "door". Only this
        // cupboard loses it, as each call makes a new one; V8 counts on that when it puts a closed
        // one over an open one.
        if (isOpen) cupboard["door"].Hide();
        return cupboard;
    }

    // From close by: it's a finger wide open, and something looks out already.
    static Node Bulging() => AsOne(Pic("👕", 60, 150, 330).Turned(-30), Pic("🧸", 100, -120, 330).Floating(), Pic("🧦", 90, -360, 260).Turned(-40), AsOne(Full(0)).Sized(1.55f).At(520, 0));

    /// <summary>
    /// Twelve things in three rows, five, four and three, from the floor upwards. The order is also
    /// the order of drawing, so the upper rows lie over the lower ones; add a thing to the row it
    /// belongs to. X is counted from the middle of the heap, but Y is a height on the page, which
    /// Heap measures from Ground.
    /// </summary>
    static readonly (Sprite What, float X, float Y, float Size)[] heap =
    [
        ("🧦", -330, -250, 210),
        ("👕", -190, -270, 270),
        ("🥁", 0, -270, 250),
        ("🧸", 190, -250, 240),
        ("📚", 340, -270, 220),
        ("🍕", -250, -110, 200),
        ("⚽", -60, -130, 190),
        ("👖", 110, -110, 240),
        ("🎺", 270, -110, 210),
        ("🧢", -140, 0, 180),
        ("🛼", 30, 0, 190),
        ("🪁", 190, 20, 200),
    ];

    /// <summary>
    /// Heights grow from Ground and not from the middle, so a bigger heap still lies on the floor;
    /// with size 1 and up 0, each Y comes out as it is in the list. For Heap(240, .8f, 210) in V8,
    /// the teddy is at 240 + 190 * .8 = 392, is 192 big, and is 210 higher than on the floor. The
    /// nodes are made while the result is read, so reading it twice makes two sets.
    /// </summary>
    static IEnumerable<Node> Heap(float x, float size = 1, float up = 0) => heap.Select(h => Pic(h.What, x + h.X * size, Ground + up + (h.Y - Ground) * size, h.Size * size));

    /// <summary>
    /// Each scene is its lines and its page, and what comes later on a page lies in front. So the
    /// sock that gives Fox away is listed before the cupboard, and slides out from behind it. When
    /// Fox throws, thing i sets off at .3 + i * .8, turns down at .8 + i * .8, just as its first
    /// move ends, and is gone .1 after it lands. Fox and the toy dog both move 140 to the left at
    /// the same time, so the dog seems to be pulled. The shaking cupboard ends with a turn to 0, or
    /// it would stay crooked.
    /// </summary>
    public Node V1() => Story(
        ([("owl", "Good morning, Fox! Can I see your new room?"), ("fox", "One minute!")],
            Page(Place.Bedroom,
            [
                Full(620, isOpen: true),
                Friend("fox", -20, Pose.Throw, 1.15f).FacingRight().Feels(Feeling.Worried),
                .. new Sprite[] { "🧦", "🥁", "🍕", "👕" }.Select((thing, i) => Pic(thing, -400 + i * 70, -250, 170)
                    .Moves(240, 260 - i * 40, .3f + i * .8f, .5f).Moves(620, 0, .8f + i * .8f, .4f).Leaves(1.3f + i * .8f)),
                Near("open door", -640, -20, 860),
                Friend("owl", -660, Pose.Wave, .95f),
            ])),
        ([("fox effort", "In … you … go!")],
            Close(Place.Bedroom, Bulging(), Friend("fox", -230, Pose.Push, 1.75f, -560).FacingRight().AtIt())),
        ([("owl surprised", "What a clean room! How often do you tidy up?")],
            Page(Place.Bedroom,
                Full(700),
                Friend("owl", -420, Pose.Shoulders, 1.2f),
                Friend("fox", 200, Pose.Bow, 1.15f),
                Pic("✨", -700, 200, 170).Comes(.4f),
                Pic("✨", -60, 330, 150).Comes(.9f),
                Pic("✨", 430, 260, 130).Comes(1.4f))),
        ([("fox proud", "I often tidy up.")],
            Page(Place.Bedroom,
                Pic("🧦", 560, -120, 200).Moves(500, -120, 1, 1),
                Full(690),
                Friend("fox", 60, Pose.Cheer, 1.25f),
                Friend("owl", -560, Pose.Clap, 1.1f))),
        ([("owl", "And how often do you water the plants?"), ("fox", "Twice a week!")],
            Page(Place.Bedroom,
            [
                Friend("owl", -620, Pose.Point, 1.1f),
                Table(-180, Ground, 330, 190),
                Pic(DeadPlant, -180, -30, 290),
                Friend("fox", 260, Pose.Hold, 1.2f, holds: Can),
                .. Enumerable.Range(0, 5).Select(i => Pic("💧", 60 - i * 40, 100, 60).Comes(2.6f + i * .2f).Moves(-150 - i * 15, -10, 2.6f + i * .2f, .6f)),
            ])),
        ([("owl", "Do you walk the dog, too?"), ("fox", "I sometimes walk the dog.")],
            Page(Place.Bedroom,
                Friend("owl", -640, Pose.Think, 1.1f),
                Pic(ToyDog, 620, -165, 460).Moves(480, -165, 2, 2),
                Friend("fox", 150, Pose.Pull, 1.2f).AtIt().FacingRight().Moves(10, Ground, 2, 2))),
        ([("owl", "What's that noise?")],
            Close(Place.Bedroom, Mood.Evening,
                AsOne(Full(0)).Sized(1.55f).At(520, 0).Turns(2, .3f, .1f).Turns(-2, .5f, .1f).Turns(2, .7f, .1f).Turns(-2, 1.3f, .1f).Turns(2, 1.5f, .1f).Turns(0, 1.7f, .1f),
                Friend("owl", -480, Pose.Listen, 1.7f, -520).FacingRight())),
        ([("fox scared", "It's nothing! Please don't open it!"), ("owl", "Why not?")],
            Page(Place.Bedroom, Mood.Evening, Full(420, 1.5f), Friend("fox", 400, Pose.Refuse, 1.3f), Friend("owl", -440, Pose.Point, 1.3f).FacingRight())),
        ([("owl angry", "Fox! How often do you really tidy up?")],
            Page(Place.Bedroom,
            [
                Full(760, 1.1f, isOpen: true, isEmpty: true),
                Friend("owl", 60, Pose.Stand, .9f, -70).Floating(),
                Pic("frying-pan", 75, 415, 300).Turned(205),
                .. Heap(60, 1.15f),
                Friend("fox", -640, Pose.Shoulders, 1.1f).Feels(Feeling.Scared),
            ])),
        ([("fox shy", "Once a year. On my birthday.")],
            Page(Place.Bedroom, [.. Heap(430), Friend("fox", -250, Pose.Shoulders, 1.35f), Pic("🎂", -640, -230, 260).Comes(1.4f)])),
        ([("mouse", "At last! I can see the door!"), ("mouse happy", "Is it still Monday?")],
            Page(Place.Bedroom,
            [
                .. Heap(330),
                Friend("mouse", 200, Pose.Crawl, 1.2f).Moves(-230, Ground, .2f, 1.8f).Does(Pose.Hold, 2.1f).Gets("🔦", 2.1f),
                Pic("sleeping-bag", 120, -270, 260),
                Friend("owl", -700, Pose.Shoulders).Feels(Feeling.Surprised),
            ])),
        ([("fox", "Help me, please. From now on I want to tidy up twice a week!")],
            Page(Place.Bedroom,
                Full(720, isOpen: true),
                Friend("fox", -520, Pose.Sweep, 1.1f),
                Friend("owl", -60, Pose.Carry, 1.1f, holds: "📚").FacingRight(),
                Friend("mouse", 360, Pose.Carry, 1.1f, holds: "🧦").FacingRight())));

    // It is red, and it pulls.
    static Node Lead(float from, float to, float y) => Flat("lead", (from + to) / 2, y, Math.Abs(to - from), 13, "#E5484D", 6);

    /// <summary>
    /// Three jumps of .25, at .1, .7 and 1.3, so the dog is back on the ground between them. V4 and
    /// V7 show him like this until "walk the dog" is found.
    /// </summary>
    static Node Restless(float x) => Friend("🐕", x, Pose.Jump, 1.3f).AtIt().Bobs(0, 70, .1f, .25f).Bobs(0, 70, .7f, .25f).Bobs(0, 70, 1.3f, .25f);

    /// <summary>
    /// Lead takes its two ends and works out the middle and the length: from 130 to 470 it is 340
    /// long around 300. It can only lie flat, so the first scene draws a sagging one with Stroke.
    /// In the last scene, drop i ends at 350 - i * i % 7 * 95, which gives 350, 255, -30, 160, 160,
    /// -30, 255: they look scattered, yet fall the same way each time. Mei's mud comes at .8, when
    /// the drops have landed. Dog is no Friend with a name, so Speaks ties its "Woof!" to "bear".
    /// </summary>
    public Node V5() => Story(
        ([("mei surprised", "Jun! How often do you walk the dog?"), ("jun scared", "Twice a week! Heeelp!")],
            Page(Place.Park, Mood.Rain,
                Friend("mei", -680, Pose.Stand, 1.05f),
                Pic("puddle", 380, -330, 460),
                Stroke("M 0 0 Q 260 40 560 -110", 13, "#E5484D").At(-310, -130),
                Pic("🐕", -270, -190, 400),
                Friend("jun", 360, Pose.Run, 1.15f),
                Pic("💦", 560, -260, 220),
                Pic("💦", 250, -290, 180))),
        ([("mei", "I don't think so. The dog is walking you!")],
            Page(Place.Park, Mood.Rain,
                Friend("mei", -560, Pose.Laugh, 1.15f),
                Lead(130, 470, -120),
                Pic("🐕", 60, -190, 430),
                Friend("jun", 580, Pose.Crawl, 1.15f).Feels(Feeling.Tired))),
        ([("jun tired", "Stop! I'm tired. Sit!")],
            Page(Place.Park, Mood.Rain,
                Friend("jun", 200, Pose.Lie, 1.25f).Feels(Feeling.Surprised),
                Pic("🐕", 190, 300, 430).Moves(150, -60, 1.6f, .4f),
                Friend("mei", -620, Pose.Shoulders, 1.1f))),
        ([("mei", "And how often do you wash him?"), ("jun", "Once a week. But today I need a wash, too!")],
            Page(Place.Park, Mood.Rain, [
                Friend("mei", -560, Pose.Think, 1.15f),
                Friend("jun", 100, Pose.Shoulders, 1.15f),
                .. Spots(100),
                Pic("🐕", 590, -170, 420),
                .. Spots(600, y: -165),
            ])),
        ([(Dog, "Woof!"), ("mei surprised", "Now I'm dirty, too!")],
            Page(Place.Park, Mood.Rain, [
                Friend("mei", -480, Pose.Shoulders, 1.2f),
                Friend("🐕", 170, Pose.Dance, 1.5f).Feels(Feeling.Laughs).Turns(24, .1f, .15f).Turns(-24, .3f, .2f).Turns(24, .5f, .2f).Turns(-20, .8f, .2f),
                .. Spots(-480, .8f),
                // From his coat right into her face.
                .. Enumerable.Range(0, 7).Select(i => Pic("💧", 100, 0, 110 + i % 3 * 30).Turned(60).Moves(-70 - i * 58, 350 - i * i % 7 * 95, .2f + i * .06f, .6f)),
                .. Enumerable.Range(0, 3).Select(i => Pic("💧", 250, 0, 150).Turned(-50).Moves(430 + i * 60, 350 - i * 130, .2f + i * .06f, .6f)),
                Friend("jun", 720, Pose.Laugh),
            ]))).Speaks(Dog, with: "bear");

    /// <summary>
    /// Five spots around x and y. Below 0 the upright distances are halved, to suit a low body: at
    /// y = -165 the third spot is at -165 - 55 = -220, while at y = 0 it is at -110. The sideways
    /// distances stay as they are. With at above 0 the spots come at that time; at 0 they are there
    /// from the start. The first row is written with f, which makes the whole array float, so the
    /// later rows can do without.
    /// </summary>
    static IEnumerable<Node> Spots(float x, float at = 0, float y = 0) => new[]
    {
        (-70f, 60f, 60f),
        (50, -20, 80),
        (-30, -110, 66),
        (80, 90, 48),
        (10, 150, 40),
    }
        .Select(s => Pill("mud",
            x + s.Item1,
            y + s.Item2 * (y < 0 ? .5f : 1),
            s.Item3, s.Item3 * .8f, "#7A5236")).Select(spot => at > 0 ? spot.Comes(at) : spot);

    /// <summary>
    /// Eight lines of song, each with a page of its own. In the first, toy i starts at i * .5,
    /// flies up for .4, drops for .4 and leaves at .9 + i * .5, so the last is gone at 2.4. In the
    /// fifth, the dry plant leaves and the green one comes at the same place and the same moment,
    /// 1.6; change both times together, or there will be two plants or none for a while. The lake
    /// comes before Fox, so that he jumps in front of it.
    /// </summary>
    public Node V6() => Song("fox", "stomp",
        ("I often tidy up my room,",
            Page(Place.Bedroom,
            [
                Pic("open-box", 480, -190, 430),
                Friend("fox", -420, Pose.Throw, 1.15f).FacingRight(),
                .. new Sprite[] { "🧦", "🧸", "⚽", "🎺" }.Select((thing, i) => Pic(thing, -230, 120, 150)
                .Moves(120, 380, i * .5f, .4f).Moves(480, -60, .4f + i * .5f, .4f).Leaves(.9f + i * .5f)),
            ])),
        ("With Bear, a bucket and a broom!",
            Page(Place.Bedroom,
                Pic("🪣", -700, -230, 240),
                Friend("bear", 330, Pose.Sweep, 1.2f),
                Friend("fox", -200, Pose.Fall, 1.05f).Moves(-560, Ground, .6f, 1.4f))),
        ("I sometimes walk the dog at night,",
            Page(
                new Backdrop(Place.Park, Mood.Night),
                Friend("fox", 430, Pose.Hold, 1.15f, holds: "🔦"),
                Lead(-60, 320, -150),
                Friend("🐕", -200, Pose.Stand, 1.1f).Trembles(),
                Pic("🌳", -700, 60, 860),
                Friend("🦉", -700, Pose.Stand, .8f, 60).Floating().Meant())),
        ("He pulls me left, he pulls me right!",
            Page(
                new Backdrop(Place.Street, Mood.Evening),
                Flat("post", 0, -60, 44, 580, "#5E7FB3", 20),
                Pill("light", 0, 290, 260, 260, "#FFF3B0A0"),
                Pill("lamp", 0, 290, 150, 150, "#FFE58A"),
                Lead(-330, 330, -80),
                Pic("🐕", -440, -190, 400),
                Friend("fox", 440, Pose.Fall, 1.15f))),
        ("The plants get water once a week,",
            Page(Place.Garden,
                Pic(DeadPlant, -480, -160, 360).Leaves(1.6f),
                Pic("🪴", -480, -160, 400).Comes(1.6f),
                Friend("fox", 400, Pose.Water, 1.15f),
                Pic("💦", -60, -170, 260).Comes(.5f))),
        ("And then my boots begin to squeak!",
            Page(Place.Garden,
                Pill("lake", 0, -330, 1500, 230, "#7CCBF8"),
                Friend("fox", 0, Pose.Jump, 1.25f, -300).PutsOn("rubber-boots"),
                Pic("🦆", -520, -270, 230),
                Pic("💦", 330, -220, 230))),
        ("And twice a week we play a tune",
            Page(Place.LivingRoom,
                Friend("fox", -420, Pose.Drum, 1.1f),
                Friend("bear", 130, Pose.Hold, 1.05f, holds: "frying-pan"),
                Friend("mouse", 600, Pose.Hold, 1.2f, holds: "🥄"))),
        ("And sing together to the moon!",
            Page(
                new Backdrop(Place.Hills, Mood.Night),
                Pic("🌝", -225, 370, 240),
                Friend("fox", -480, Pose.Sing, 1.1f),
                Friend("bear", 30, Pose.Sing, 1.05f, -360),
                Friend("mouse", 420, Pose.Sing, 1.15f),
                Pic("🐕", 740, -190, 330))));

    /// <summary>
    /// Works like V4, with the right words, then the wrong ones with commas, and a function that
    /// draws the scene for both values of done. Here the whole result of the function is the
    /// choice, so both sides may be bare brackets. No week is shown, but the sentences keep to the
    /// days of DaysOf: five nights are "often", Mondays and Thursdays are "twice a week", Sundays
    /// are "once a week". The fence comes after the cow, so she looks over it. At the end the dog
    /// gives way to a sheep, and Lead runs from Jun to her.
    /// </summary>
    public Node V7() => MissingWords.Tap(Place.Farm, "pip",
        new("The cockerel crows on five nights a week. How often is that?", "often", "never, once a week", "Often! Now he has a sock in his mouth.", new(Place.Farm, Mood.Night), done =>
            done ? [Friend("🐓", -300, Pose.Sit, 1.6f), Pic("🧦", -60, 60, 260)] : [Friend("🐓", -480, Pose.Cheer, 1.5f), Pic("🎵", -130, 230, 190), Friend("👨🏻‍🌾", 160, Pose.Ears, .88f).Wears(Clothes.Pyjamas)]),
        new("The cow looks over the fence today, but not every day.", "sometimes", "always, never", "Sometimes. Now she's reading the newspaper.", new(Place.Farm, Mood.Evening), done =>
            [done ? Friend("🐄", -200, Pose.Hold, 1.4f, holds: "📰") : Friend("🐄", -200, Pose.Sit, 1.4f), AsOne(Fence()).At(0, -75)]),
        new("The farmer washes his tractor on Sundays. How often is that?", "once a week", "twice a week, never", "Once a week. And who is driving?", new(Place.Farm), done =>
            done ? [Pic("🚜", -200, -40, 820), Friend("🐖", -110, Pose.Cheer, .7f, 70).Meant()]
                : [Pic("🚜", -480, -90, 680), Friend("👨🏻‍🌾", 160, Pose.Hold, .88f, holds: "🧽"), Pic("🫧", -250, 130, 290)]),
        new("The vet comes on Mondays and Thursdays. How often is that?", "twice a week", "never, once a week", "Twice a week. Today the goat is the doctor.", new(Place.Farm, Mood.Rain), done =>
            done ? [Friend("👩🏻‍⚕️", -620, Pose.Mouth, 1), Friend("🐐", 0, Pose.Sit, 1.5f).OnFace(Pic("🩺", 0, 0, 0), .8f, .6f)]
                : [Friend("👩🏻‍⚕️", -520, Pose.Hold, 1, holds: "🩺"), Friend("🐐", 80, Pose.Stand, 1.4f)]),
        new("Hay, boots and buckets everywhere! What must the pigs do?", "tidy up", "walk the dog, water the plants", "They must tidy up. What a clean farm!", new(Place.Farm, Mood.Evening), done =>
            [Friend("🐖", -500, done ? Pose.Hold : Pose.Sit, 1.25f, holds: done ? "🧹" : null), Friend("🐖", 60, done ? Pose.Cheer : Pose.Sleep, 1.1f),
                done ? null : AsOne(Pic("🌾", -800, -200, 300), Pic("rubber-boots", -250, -250, 230), Pic("🪣", 400, -210, 300), Pic("rubber-boots", 180, -290, 200), Pic("🌾", -740, -290, 240))]),
        new("The dog can't sit still. What must Jun do?", "walk the dog", "tidy up, water the plants", "Walk the dog! But this is a sheep.", new(Place.Farm), done =>
            [Friend("jun", -600, done ? Pose.Shrug : Pose.Wave, 1.05f), done ? Lead(-480, -60, -170) : Pic(DeadPlant, -240, -130, 420), done ? Friend("🐑", 100, Pose.Stand, 1.3f) : Restless(200)]));

    /// <summary>
    /// The rail comes first and the posts stand in front of it. Fourteen posts 150 apart take 13 *
    /// 150 = 1950 from the first to the last, about the rail's 1960, so change the number and the
    /// distance together. It is all one node, so V7 can lower the whole fence by 75.
    /// </summary>
    static Node Fence() => AsOne([Box(0, -170, 1960, 46, 8, "#FFFFFF", "#E3E9F2"), .. SideBySide(14, 150).Select(at => Box(at, -210, 52, 270, 14, "#FFFFFF", "#E3E9F2"))]);

    // One Saturday, and ten jobs.
    public Node V8()
    {
        // The scenes that vanish when the right answer is found. Each has a variable because the
        // same object is used twice in its question: once on the page, and once in the Instead
        // that takes its place. Building it again in the Instead would name a node that isn't on
        // the page.
        Node toys = AsOne(Friend("fox", -620, Pose.Shoulders, 1.2f).Feels(Feeling.Worried), Pic("⚽", -850, -300, 170), Pic("🧸", -390, -290, 210)),
            plates = Friend("dad", -600, Pose.Hold, .95f, holds: DirtyPlate).Feels(Feeling.Worried),
            leaves = AsOne(Friend("mum", -640, Pose.Shrug, .95f), Pic("🍂", -840, -310, 190), Pic("🍂", -420, -310, 190)),
            brown = AsOne(Friend("🐒", -700, Pose.Sit, 1.2f).Feels(Feeling.Sad), Pic(DeadPlant, -400, -190, 360)),
            teddy = AsOne([Friend("teddy", -640, Pose.Stand, 1.6f), .. Spots(-640, y: -200)]), waits = Friend("🐕", -500, Pose.Sit, 1.4f);
        // Ten questions, and the answer of each is the name of a Spot, Standing or Sign on its
        // page. The snowman's page isn't made with HowOften, since a week of "never" would be
        // seven empty flags; its signs stand at the same -650 and 650. Its bathroom goes without a
        // bath, because the bath is in the snowman's thoughts and then in the next picture. The
        // dumplings jump to heights of 240, 350, 350 and 240, an arc, and the pot is listed after
        // them, so they come up from behind its rim. Each clean plate lies 24 above the last.
        var quiz = AskOnPages(Place.Kitchen, "owl",
            new QuestionPage("<by=fox>Help! Where do all my toys go?", "box", View(Place.Bedroom, 1.35f, 0, 50,
                toys,
                Standing("box", "open-box", 240, 480, new Instead { of = toys }, Friend("fox", -420, Pose.Cheer, 1.2f).FacingRight(), Pic("👟", -420, 410, 230).Comes(.2f), AsOne(Heap(240, .8f, 210)), Pic("open-box", 240, -124, 480)),
                Standing("can", Can, 730, 380)),
                "<by=fox>Into the box! And my shoe was on my head.").Or("🧹", "🧽"),
            HowOften(-1, "How often does the cockerel crow?", "often", "always", "Often. At the weekend he sleeps, too.", new(Place.Farm, Mood.Evening), "🐓",
                Friend("🐓", 0, Pose.Cheer, 1.1f),
                Close(Place.Farm, Mood.Night, Friend("🐓", 0, Pose.Sleep, 1.9f), Pic("💤", 430, 250, 330).Comes(.2f))).Or(Sign("never", 0), Sign("once a week", 0)),
            new QuestionPage("Who needs a lead in the park?", "dog", Page(Place.Park, Mood.Evening,
                Spot("dog", -60, -150, 400, 330, Friend("🐕", -60, Pose.Sit, 1.1f), Friend("🐕", -60, Pose.Run, 1.1f).FacingRight().Walks(130, .1f), Pic("⚽", 290, -260, 170).Moves(420, -260, .1f, 1)),
                Spot("snail", -640, -200, 420, 330, Friend("snail", -640, size: 1.15f)),
                Spot("cat", 640, -200, 400, 300, Friend("🐈", 640, Pose.Sit, 1.1f))),
                "The dog! And the ball is running away.").Or("🐢"),
            new QuestionPage("The plates are dirty. What does Dad need?", "sponge", Page(Place.Kitchen,
                plates,
                Standing("broom", "🧹", 660, 440),
                Standing("sponge", "🧽", 180, 400, new Instead { of = plates }, Friend("dad", -480, Pose.Wash, .95f).OnFace(Pic(Foam, 0, 0, 0), .2f, .86f), Pic("🫧", 60, 190, 330).Comes(.2f), Pic("🫧", 360, 30, 260).Comes(.5f),
                    Table(130, Ground, 400, 150), AsOne(Enumerable.Range(0, 6).Select(i => Oval(130 + i % 2 * 8, Ground + 172 + i * 24, 270, 66, "#FFFFFF", "#C3D2E6"))))),
                "The plates are clean. And Dad has a beard!").Or(Can, "open-box"),
            new QuestionPage("How often does a snowman have a hot bath?", "never", View(new(Place.Bathroom) { Without = Furnishing.Bath }, 1.35f, 0, 50,
                Pic("⛄", 0, -80, 560), Thinks("🛁", 400, 250, 400), Sign("never", -650), Sign("often", 650)),
                "Never! Where is he now?").Then(View(new(Place.Bathroom) { Without = Furnishing.Bath }, 1.5f, 0, 60,
                    Pic("🎩", 60, 210, 380).Bobs(0, 30, .2f), Pic("🥕", -270, 150, 260).Bobs(0, 30, .5f), Pic("🛁", 0, -110, 1000), Friend("owl", 720, Pose.Shrug, 1.1f, -430).Feels(Feeling.Surprised))).Or(Sign("always", 0), Sign("once a week", 0)),
            HowOften(1, "How often does Grandma make dumplings?", "once a week", "twice a week", "Once a week, and they can jump!", new(Place.Kitchen), "🥟",
                Friend("grandma", 0, Pose.Hold, .76f, holds: "🥟"),
                Close(Place.Kitchen, Friend("grandma", 480, Pose.Catch, 1.05f, holds: "🥟").Feels(Feeling.Surprised),
                    AsOne(Enumerable.Range(0, 4).Select(i => Pic("🥟", -480, -60, 230).Moves(-620 + i * 210, 180 + (i is 1 or 2 ? 170 : 60), .1f + i * .2f, .4f).Wobbles(14, 1))), Pic("boiling-pot", -480, -150, 520))).Or(Sign("never", 0), Sign("always", 0)),
            new QuestionPage("Leaves in the kitchen! What does Mum need?", "broom", Page(Place.Kitchen,
                leaves,
                Standing("broom", "🧹", 180, 460, new Instead { of = leaves }, Friend("mum", -560, Pose.Sweep, .95f), Pic("autumn tree", 160, 60, 820).Comes(.3f)),
                Standing("sponge", "🧽", 680, 340)),
                "Out, tree! You live in the garden.").Or(Can, "frying-pan"),
            new QuestionPage("Monkey's plant is thirsty. What does he need?", "can", View(Place.Classroom, 1.35f, 0, 50,
                brown,
                Standing("box", "open-box", -690, 400),
                Standing("can", Can, 660, 480, new Instead { of = brown }, Friend("mei", 500, Pose.Water, 1.1f),
                    Pic("🪴", -60, -90, 520).Grows(1.1f, .2f, .6f), Friend("🐒", -60, Pose.Cheer, .6f, 165).Floating().Comes(.6f).Meant())),
                "Green again! And Monkey can climb.").Or("🧹", "🧽"),
            new QuestionPage("Teddy is dirty! Where does he go once a week?", "bath", View(Place.Room, 1.35f, 0, 50,
                teddy,
                Spot("bath", 200, -110, 560, 520, Pic("🛁", 200, -130, 560), new Instead { of = teddy }, Pic("🧸", 170, 110, 380), Pic("🛁", 200, -110, 640), Pic("🫧", 420, 230, 260).Comes(.3f), Pic("🫧", -90, 190, 230).Comes(.5f),
                    Friend("jun", -480, Pose.Hold, 1.1f, holds: "towel")),
                Standing("box", "open-box", 770, 340)),
                "Into the bath! Teddy smells of flowers now.").Or("armchair", "🛏️"),
            new QuestionPage("The dog wants to go out. Who has his lead?", "Jun", Page(Place.Street,
                waits,
                Spot("Jun", 130, -60, 400, 580, AsOne(Friend("jun", 130, Pose.Wave, 1.1f), Stroke("M 0 0 Q -60 -190 -170 -150", 16, "#E5484D").At(20, -90)),
                    new Instead { of = waits }, AsOne(Friend("🐕", -330, Pose.Run, 1.3f), Lead(-180, 190, -150), Friend("jun", 330, Pose.Run, 1.1f).Feels(Feeling.Laughs)).Moves(-160, 0, .1f, 1.5f)),
                Spot("mum", 640, -40, 380, 620, Friend("mum", 640, Pose.Sweep, .95f))),
                "Jun has it. Run, Jun!").Or(Spot("grandma", 0, Friend("grandma", 0, Pose.Read)), Spot("owl", 0, Friend("owl", 0, Pose.Wave))));
        // Fox has put everything into his cupboard again, and it doesn't stay there.
        Sprite[] done = ["👟", "🪣", "⚽", "🍽️", "🎩", "🥟", "🍂", "🪴", "🧸", "🦴"];
        // Two cupboards of the same place and width, the open one behind. The closed one swells
        // until .7, shrinks until 1 and leaves at 1.3, just when the first thing comes, so the
        // door seems to burst. Thing i starts .05 after the one before and lands at 200 + i % 5 *
        // 165, -265 + i / 5 * 180, in two rows of five: i = 7 goes to 530, -85. There is one thing
        // for each of the ten questions, and an eleventh would begin a third row. The bed is left
        // out of this room, where the things fall.
        return WithCounter(quiz, View(new(Place.Bedroom, Mood.Evening) { Without = Furnishing.Bed }, 1.35f, 0, 50,
                Full(560, 1.3f, isOpen: true), Full(560, 1.3f).Grows(1.08f, .3f, .4f).Grows(1, .7f, .3f).Leaves(1.3f),
                Friend("owl", -680, Pose.Laugh, 1.1f), Friend("fox", -200, Pose.Head, 1.15f).Feels(Feeling.Surprised),
                AsOne(done.Select((thing, i) => Pic(thing, 560, 60, 270).Comes(1.3f + i * .05f).Moves(200 + i % 5 * 165, -265 + i / 5 * 180, 1.3f + i * .05f, .4f)))))
            .Ends("owl", "All ten jobs are done! Fox, what's that noise?");
    }
}
