/*
 * Three picture scenes about shopping: a story, a walk through the shop turned page by page, and a
 * talk between Rabbit and Bear. V1, V2 and V3 each build a tree of nodes and return it; the timing
 * given to the pieces counts only when the tree is played. Small helpers for the persons, the
 * kitchen, the shop, the counter and the trolley fill in the usual sizes and heights, so that the
 * pages write down only what differs. The other scenes of the class use most of them, too, so a
 * changed default moves people in those scenes as well. Pieces given later lie over earlier ones,
 * which makes the order of arguments part of the picture.
 */
using static Kestova.Camps.CloseUps;

namespace Kestova.Camps;

// Dad buys everything with a B, and Rabbit reads Bear's list.
public sealed partial class C6_L08
{
    /// <summary>
    /// Size and height are the other way round than a reader may expect: size comes first, then y.
    /// Calls that only put something in his hand name the argument holds and keep both defaults.
    /// </summary>
    static Node Dad(float x, Pose pose, float size = 1.05f, float y = -430, Sprite? holds = null) => Friend("dad", x, pose, size, y, holds);

    /// <summary>
    /// Her height is fixed at -430, so she can't be moved up behind a table as Dad can; a call for
    /// that needs Friend itself.
    /// </summary>
    static Node Mum(float x, Pose pose, float size = 1.05f) => Friend("mum", x, pose, size, -430);

    static Node Pip(float x, Pose pose, float size = 1.2f, float y = -430, Sprite? holds = null) => Friend("pip", x, pose, size, y, holds);

    /// <summary>
    /// The type of the first argument picks the overload: a number means day, a Mood gives the
    /// hour. The pieces are handed on as one sequence, not packed a second time.
    /// </summary>
    static Node AtHome(float zoom, float x, params IEnumerable<IPiece?> with) => AtHome(Mood.Day, zoom, x, with);

    /// <summary>
    /// The 40 is the same for kitchen and shop, so pages that follow each other keep one height and
    /// differ only in zoom and x.
    /// </summary>
    static Node AtHome(Mood hour, float zoom, float x, params IEnumerable<IPiece?> with) => View(Place.Kitchen, hour, zoom, x, 40, with);

    static Node Shop(float zoom, float x, params IEnumerable<IPiece?> with) => Shop(Mood.Day, zoom, x, with);

    static Node Shop(Mood hour, float zoom, float x, params IEnumerable<IPiece?> with) => View(Place.Shop, hour, zoom, x, 40, with);

    // What is sold stands on it.
    static Node Counter(float x, float top, float width) => AsOne(Box(x, top - 190, width - 60, 330, 12, "#FFE3B8", "#E8B878"), Plank(x, top, width, 60, "#C98E5C"));

    /// <summary>
    /// The lights are made anew at each call. A node has one parent, so a party page must not
    /// borrow the node of another one.
    /// </summary>
    static Node FairyLights() => AsOne(SideBySide(3, 620).Select(x => Near("fairy lights", x, 400, 640)));

    // A trolley that stands there, and what lies in it.
    static Node Trolley(float x, float size, params Sprite[] things) => Group("trolley", x, -430 + size * .46f, size, size,
        [
            .. things.Select((thing, i) => Pic(thing, size * ((i % 3 - 1) * .2f - .03f), size * (i / 3 * .2f - .1f), size * .33f)).Reverse(),
            Pic(TheTrolley, 0, 0, size).Floating(),
        ]);

    /// <summary>
    /// Eight things, to which V1 adds the duck as the ninth. Trolley puts three in a row by i % 3
    /// and i / 3, so nine fill three rows: at size 700 they lie at x -161, -21 and 119, and at y
    /// -70, 70 and 210. A tenth would begin a fourth row at 350.
    /// </summary>
    static readonly Sprite[] full = ["🍌", Groceries.HoneyJar, "🎈", Groceries.Tomatoes, "🐟", "🥖", "🥁", "🪣"];

    /// <summary>
    /// Each entry joins the lines, as pairs of speaker and text, with the one picture that stands
    /// behind them; an entry with two lines keeps its picture for both. The runaway trolley uses
    /// Page with its own Landscape instead of View, because the street has to be inside the group
    /// that is turned by -12; so the ride moves along the slope. The twelve bags stand in three
    /// rows of four, each row 130 higher and 50 further right: bag 5 is at 180, -160. They come
    /// after Dad and cover his feet.
    /// </summary>
    public Node V1() => Story(
        ([("mum", "Here is the shopping list. Don't lose it!")], AtHome(1.5f, 200,
            Mum(-560, Pose.Wave, 1), Dad(330, Pose.Walk, 1).FacingRight().Moves(660, -430, .1f, 2), Pic("🧸", -110, -240, 430).Floating(), Pic(List, 200, -60, 260).Moves(-60, -310, .2f, .9f).Turns(30, .2f, .9f))),
        ([("dad", "Oh no! Where is the list?")], Shop(1.6f, -200,
            Dad(-60, Pose.Knees, 1.3f, -450).AtIt().Feels(Feeling.Worried), Pic("🪮", -160, -160, 240).Moves(-560, -330, .1f, .5f),
            Pic("🔑", 60, -160, 230).Moves(360, -340, .4f, .5f), Friend("🐾🐸", 100, Pose.Jump, .9f, -250).Comes(.8f).Moves(690, -430, .8f, .6f))),
        ([("dad", "It begins with B. Bananas? Balloons?")], Shop(1.5f, 300,
            Dad(-430, Pose.Hold, 1.25f, holds: "🍌").Feels(Feeling.Worried), Trolley(560, 720), Pic("🎈", 20, 500, 560).Moves(20, 130, .7f, .8f))),
        ([("bear", "We need a jar of honey!"), ("dad", "Yes! Honey!")], Shop(1.7f, -300, Friend("bear", -330, Pose.Hold, 1.5f, -470, Groceries.HoneyJar).Feels(Feeling.Happy), Dad(430, Pose.Cheer, 1.05f))),
        ([("fox", "And a tin of fish, and a bottle of lemonade!")], Shop(Mood.Rain, 1.5f, 100,
            Friend("fox", -560, Pose.Cheer, 1.35f, -440), Counter(360, -230, 1160), Pic(Groceries.Fish, 70, -32, 520).Wobbles(7, .4f), Pic(Groceries.Lemonade, 560, 60, 540).Wobbles(7, 1.5f))),
        ([("dad", "It's yellow. A rubber duck?")], Shop(Mood.Rain, 1.8f, 0, Pic("rubber-duck", 260, -30, 900).Floating(), Dad(-560, Pose.Mouth, 1.05f))),
        ([(Assistant, "Anything else?"), ("dad", "A little butter, maybe.")], Shop(Mood.Evening, 1.4f, -200,
            Friend(Assistant, -700, Pose.Head, .95f, -430).Feels(Feeling.Worried), Till("$99", -330, -210, 400), Trolley(200, 700, [.. full, "rubber-duck"]), Dad(730, Pose.Shrug, 1).Feels(Feeling.Shy))),
        // The whole street goes down.
        ([("dad", "Help! I can't stop!")], Page(Place.Street, AsOne(
            Landscape(new(Place.Street, Mood.Evening), 1.6f, 100, 60),
            Group("ride", -760, -70, 0, 0, Dad(-60, Pose.Cheer, 1.05f, -150).Feels(Feeling.Scared), Trolley(0, 760), Pic(Groceries.HoneyJar, 90, 60, 260)).Moves(60, -70, .1f, 1.6f),
            Pic("🎈", -560, 360, 280).Comes(.6f), Pic("🍌", -330, 60, 240).Comes(1), Pic("💨", -480, -330, 300).Comes(1.2f)).Turned(-12))),
        ([("mum", "What a lot of bags!")], AtHome(Mood.Evening, 1.4f, 0,
            [Near("open door", 200, 10, 960), Dad(200, Pose.Mouth, .9f, -150).Floating(),
                .. Enumerable.Range(0, 12).Select(i => Pic("🛍️", -60 + i % 4 * 190 + i / 4 * 50, -290 + i / 4 * 130, 330)),
                Mum(-600, Pose.Head, 1).Feels(Feeling.Surprised)])),
        ([("dad", "There! Have we got everything?")], AtHome(Mood.Night, 1.9f, -200, Dad(0, Pose.Cheer, 1.4f, -640).Feels(Feeling.Proud), NearTable(-250, "#FFE08A"), Pic("rubber-duck", -600, -90, 520).Floating(), Pic("🥁", 620, -110, 480).Floating())),
        ([("mum", "Let's see. The list says … butter!")], AtHome(Mood.Night, 1.6f, 300,
            Pic("🧸", 0, -60, 860).Floating(), Panel("list", 0, -60, 520, 500, "#FFFBF0", Text("butter", 130, 0, 140, 480, weight: 800), Pic(Butter, 0, -70, 300)), Mum(-680, Pose.Point, .95f).FacingRight(), Dad(690, Pose.Hold, .95f, holds: Butter).Feels(Feeling.Proud), Pic("🛍️", 440, -310, 240))),
        ([("dad", "Then let's have a party!")], AtHome(Mood.Night, 1.3f, 0, new Confetti(), FairyLights(),
            Dad(0, Pose.Dance, 1.05f), Mum(-460, Pose.Laugh, .95f), Friend("bear", 460, Pose.Eat, 1.05f, -430, Groceries.HoneyJar), Friend("fox", 790, Pose.Dance, 1, -430),
            Pic("🧸", -800, -260, 380), Pic("🎈", -760, 260, 260), Pic("🎈", 760, 330, 260))));

    /// <summary>
    /// A page is its lines and its picture, and the order here is the order of turning. On the
    /// first page the trolley rolls to y -136 because Trolley puts one of size 640 at -430 + 640 *
    /// .46 = -135.6; with another size that number must change too, or it leaves the floor. The
    /// stack has six rows, from six tins at -350 to one tin at 400, and (row + i) % 2 changes the
    /// kind from tin to tin.
    /// </summary>
    public Node V2()
    {
        // The standing stack and the rolling tins both take this sprite, so that the same tins
        // fall down that stood there a page before.
        Sprite beans = Groceries.Beans;
        (string[] Lines, Node Page)[] pages =
        [
            (["Good morning! We need a trolley first.", "This one is going left. That one is singing."],
                Shop(1.5f, 200, Pip(-770, Pose.Think), Trolley(-160, 640).Moves(-330, -136, 2.6f, 1), Trolley(500, 640), Pic("🎵", 380, 300, 210).Comes(3.6f), Pic("🎶", 660, 360, 230).Comes(4))),
            (["Here are the bottles.", "Water, juice, milk. Don't run! They like to dance."],
                Shop(1.7f, -200, [
                    Counter(330, -250, 1300),
                    .. new (Sprite Bottle, float X)[] { (Groceries.Water, -140), (Groceries.Juice, 110), (Groceries.Juice, 360), (Groceries.Milk, 610) }.Select((b, i) => Dancing(Pic(b.Bottle, b.X, 0, 480), .8f + i * .1f, i % 2 * 24 - 12)),
                    AsOne(Pip(-770, Pose.Push, 1.2f).AtIt().FacingRight(), Trolley(-400, 460)).At(-200, 0).Moves(0, 0, .1f, .7f), Pic("💥", -230, -230, 210).Comes(.8f),
                ])),
            (["Look, tins up to the ceiling!", "Please don't take one from the bottom."],
                Shop(Mood.Rain, 1.4f, 0,
                    [
                        .. Enumerable.Range(0, 6).SelectMany(row => SideBySide(6 - row, 158).Select((at, i) => Pic((row + i) % 2 == 0 ? Groceries.Tomatoes : beans, 130 + at,
                            -350 + row * 150, 180))),
                        Friend("fox", -620, Pose.Point, 1.2f, -430).FacingRight()])),
            (["Too late!", "Tomatoes to the left, beans to the right."],
                Shop(Mood.Rain, 1.5f, 200,
                    [Friend("fox", 0, Pose.SitOnTheGround, 1.3f, -440).Feels(Feeling.Scared),
                        .. Enumerable.Range(0, 10).Select(i => Rolling(i % 2 == 0 ? Groceries.Tomatoes : beans, i % 2 == 0 ? -1 : 1, 330 + i / 2 * 130, .1f + i * .1f))])),
            (["Here are the jars. Jam, honey …", "And who lives in the last one? Mouse!"],
                Shop(Mood.Evening, 1.9f, -300, Counter(0, -330, 2000), Pic("jam", -600, -20, 660).Floating(), Pic(Groceries.HoneyJar, -60, -20, 660), Pic(Jar, 540, 20, 780).Floating(),
                    // Her nose is flat on the glass.
                    Group("behind the glass", 540, -40, 500, 540, new Mask { Radius = 90 }, Friend("mouse", 0, Pose.Cheer, 1.35f, -480).Looks(-8).Does(Pose.Laugh, 3), Box(-205, 40, 26, 330, 13, "#FFFFFFB0")))),
            (["Here's the butter. It's cold here!", "The butter likes that, and so does Penguin."],
                Shop(Mood.Evening, 1.6f, 300, Friend("🐧", 60, Pose.Wave, 1.2f, -130).Floating(), Box(60, -260, 1240, 380, 40, "#BFE6FB", "#8CCBEF"),
                    AsOne(new[] { -360, 60, 480 }.Select(x => Pic(Butter, x, -130, 360))), Pic("❄️", -460, 330, 210), Pic("❄️", 560, 360, 210),
                    Pip(-780, Pose.Shoulders, 1))),
            (["Now we have to pay!", "Have we got everything on our list? Yes, and one penguin."],
                Shop(Mood.Night, 1.4f, 0, Friend(Assistant, -700, Pose.Wave, .95f, -430), Till("$25", -340, -190, 460),
                    Trolley(220, 760, Groceries.Tomatoes, Butter, Groceries.Water, "jam", Groceries.Milk), Friend("🐧", 250, Pose.Cheer, .65f, 130),
                    Pip(760, Pose.Hold, 1.1f, holds: List))),
        ];
        // The text and the sound come from the same lines, which keeps them in step. s_obj is the
        // very node that goes into the scene below: ShowContent shows it and Leave hides it. Since
        // updateDisplay stays false here, a page that runs its lines waits .1 and shows its
        // picture first.
        var part = new C6_L08_V2 { data = [.. pages.Select((p, i) => new C6_L08_V2data { txt = p.Lines, sound = Spoken(p.Lines), s_obj = p.Page })] };
        // pages is an array and not a lazy query, so this second walk over it gives the same nodes
        // that the steps hold, not new ones.
        return On(Place.Shop, Scene(part, pages.Select(p => p.Page)));

        // Four turns to alternating sides begin half a second apart and take .3 each, so the
        // bottle stands still for .2 in between. The caller gives -12 or 12 by turns, and
        // neighbours lean against each other. The first starts at .8, just when Pip's trolley,
        // which moves from .1 for .7, has arrived.
        static Node Dancing(Node bottle, float at, float tilt) => bottle.Turns(-tilt, at, .3f).Turns(tilt, at + .5f, .3f).Turns(-tilt, at + 1, .3f).Turns(tilt, at + 1.5f, .3f);

        // side is -1 for left and 1 for right; it decides the start, the goal and the sign of the
        // turn together. Moving and turning share start and length, or the tin would slide. The
        // last of ten, i = 9, goes right: far is 330 + 4 * 130 = 850, and it starts at 1.0.
        static Node Rolling(Sprite tin, int side, float far, float at) => Pic(tin, side * 30, 330, 230).Moves(side * far, -320, at, .7f).Turns(side * 360, at, .7f);
    }

    // It reaches from Bear's hand to Rabbit's feet.
    public Node V3()
    {
        static Node Rabbit(float x, Pose pose, float size = 1.2f, float y = -430) => Friend("rabbit", x, pose, size, y);
        static Node Bear(float x, Pose pose, float size = 1.2f, float y = -440, Sprite? holds = null) => Friend("bear", x, pose, size, y, holds);
        // The same #FFFBF0 colours the long ribbon that is Bear's list, so both read as one kind
        // of paper. Change them together.
        static Node Paper(float x, float y, float width, float height, params IEnumerable<IPiece?> on) => Panel("list", x, y, width, height, "#FFFBF0", on);
        // The first view has no line; after it come speaker, line and picture. A second word after
        // the speaker's name goes with the feeling in the picture, as in "bear proud". The seven
        // jars on the ribbon take their heights from a list set by hand to follow its curve, so an
        // eighth jar without an eighth height would throw. On the honey list, jars and words stand
        // in two arrays that must keep the same heights, 300 down to -300.
        return TalkInPictures(
            View(Place.Bathroom, Mood.Night, 1.4f, 0, 40, Bear(-260, Pose.Wash, 1.25f), Pic("🫧", -500, 200, 260), Pic("🐝", 160, 300, 190), Rabbit(560, Pose.Laugh)),
            ("rabbit", "My list is short. Carrots, carrots, carrots.", View(Place.Street, 1.7f, 200, 40, Rabbit(-480, Pose.Wave, 1.35f, -460), Paper(230, 30, 760, 760, AsOne(new[] { 230, 0, -230 }.Select(y => Pic("🥕", 0, y, 260)))))),
            ("bear proud", "My list is long!",
                View(Place.Street, 1.4f, -200,
                    [Bear(-660, Pose.Hold, 1.25f).Feels(Feeling.Proud), Stroke("M -600 170 Q -330 320 60 260 T 760 290", 170, "#FFFBF0", "#EFE3C4"),
                        .. Enumerable.Range(0, 7).Select(i => Pic(Groceries.HoneyJar, -400 + i * 170, new[] { -240, -268, -266, -252, -236, -226, -226 }[i], 140)),
                        Rabbit(690, Pose.Mouth, 1.05f, -250).Feels(Feeling.Surprised)])),
            ("rabbit", "Honey, honey, honey … and soap?",
                View(Place.Street, 2, 300, 40,
                    Paper(0, 20, 1300, 860,
                        [.. new (Sprite Thing, float Y)[] { (Groceries.HoneyJar, 300), (Groceries.HoneyJar, 100), (Groceries.HoneyJar, -100), ("🧼", -300) }.Select(t => Pic(t.Thing, -330, t.Y, 190)),
                            .. new[] { ("honey", 300), ("honey", 100), ("honey", -100), ("soap?", -300) }.Select(t => Text(t.Item1, 130, 150, t.Item2, 620, weight: 800))]))),
            ("bear shy", "The soap is for Mum. She writes it on every list.",
                View(Place.Bathroom, 1.6f, 0, 40, Friend("bear", -130, Pose.Hold, 1.4f, -440, "🧼").Dressed("#F2A7C3", "#8C7FD6").Feels(Feeling.Shy),
                    Pic("🫧", 330, 60, 300), Pic("🫧", 560, 290, 220))),
            ("rabbit", "And do you buy it?", View(Place.Street, Mood.Evening, 2.2f, 200, 40, Rabbit(0, Pose.Ask, 1.8f, -700))),
            ("bear shy", "No. I buy a jar of honey with that money.", View(Place.Street, Mood.Evening, 1.8f, -300, 40, Bear(0, Pose.Hold, 1.7f, -600, Groceries.HoneyJar).Feels(Feeling.Shy))),
            ("rabbit", "Bear, please buy some soap.",
                View(Place.Street, Mood.Evening, 1.6f, 100, Bear(360, Pose.Stand, 1.3f).Feels(Feeling.Surprised),
                    AsOne(Enumerable.Range(0, 4).Select(i => Pic("🪰", 160 + i * 130, 370 + i % 2 * 70, 130).Bobs(0, 30, i * .2f))), Rabbit(-430, Pose.Nose, 1.35f))),
            ("bear surprised", "Oh! … Honey soap!",
                Shop(Mood.Evening, 1.8f, 0, Bear(-460, Pose.Cheer, 1.3f), Counter(360, -250, 1160), Pic(Dyed("🧼", "#F5B324"), 100, -30, 460).Floating(),
                    Pic(Groceries.HoneyJar, 600, 0, 460), Pic("🐝", 760, 360, 230).Moves(170, 230, .2f, 1))));
    }
}
