/*
 * Builds a lesson on words for going up and down, told through the price of ice cream. Paint runs
 * when the assembly loads and registers drawn pictures under string names; the word and phrase
 * lists and the scenes then ask for them by those names. Small builders such as Stand,
 * Thermometer, Graph and Alive return nodes, and the three public methods assemble them: V1 is a
 * picture story, V2 alternates told pages with typed answers, V3 has the child drag things to
 * where they go. V2 and V3 keep several lists in step by position, so their order matters.
 */
using static Kestova.Camps.Views;

namespace Kestova.Camps;

/// <summary>Fox sells ice cream, and his price climbs with the sun. In the end everything melts, and everybody drinks it with a straw.</summary>
public sealed partial class C12_L03 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Up and down", "📈");

    public override Place[] Places =>
    [
        Place.Beach,
        Place.Classroom,
        Place.Park,
        Place.Kitchen,
        Place.Laboratory,
        Place.Station,
        Place.Street,
        Place.Desert,
        Place.Market,
    ];

    /// <summary>
    /// Has nine names, as many as Places has entries, so a place added there needs a name here. The
    /// first three places are the ones V1, V2 and V3 play in: beach, classroom and park.
    /// </summary>
    public override string[] Hosts => ["fox", "owl", "jun", "owl", "robot", "rabbit", "snail", "fox", "bear"];

    const string Degree = "🌡️";

    /// <summary>
    /// The second part of each word is a picture's name, not a text to show. Degree is an emoji;
    /// the other names are painted in Paint, so a new drawn word needs a painting there as well.
    /// </summary>
    public override Word[] Words =>
    [
        new("increase", Upwards),
        new("decrease", Downwards),
        new("rise", Rise),
        new("fall", Fall),
        new("degree", Degree),
        new("chart", Bars),
        new("debt", Debt),
    ];

    /// <summary>
    /// The last phrase spells its picture's name out. It is found because Paint joins "debt " with
    /// the amounts in Amounts, so "$20" has to stay in that array.
    /// </summary>
    public override Phrase[] Phrases => [("The temperature is rising.", Degree), ("The price has fallen.", Downwards), ("If you borrow more, your debt increases.", "debt $20")];

    public override Phrase[] Tale => ["Fox sells ice cream.", "The sun comes out, and his prices rise and rise.", "Then Bear opens a stand next to him."];

    /// <summary>
    /// These texts are keys: Paint registers a picture under each, and scenes ask for it through
    /// the same constant, so the wording can change here without breaking a use. Names written as
    /// literals, such as "thermometer 25" or "debt $2", have no such help and must be changed at
    /// both ends.
    /// </summary>
    const string Upwards = "line goes up", Downwards = "line goes down", Steady = "line stays", Wavy = "line goes up and down", Cheaper = "prices fall", Dearer = "prices rise", Rise = "balloon goes up", Fall = "leaf comes down", Debt = "I owe Owl", Empty = "empty purse", TwoTeeth = "smile with two teeth", TenTeeth = "smile with ten teeth", Six = "six degrees", Ninety = "six degrees upside down", Twelve = "twelve degrees", Fifteen = "fifteen degrees", Bars = "bars on a board", Bundle = "bundle of straws", Bowl = "bowl of soup", Coconut = "whole coconut", Bricks = "yellow bricks", NoseSnow = "snow on a nose";

    /// <summary>
    /// The runtime calls this once, before other code of the module touches its methods or static
    /// fields, so nobody has to call it. That is also why it must stay static, without parameters
    /// and without a result. The drawings are handed over as lambdas, which leaves the moment of
    /// building them to Sprite.Paint.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Rise, () => [Pic("🎈", -80, 20, 500), Pic("⬆️", 200, 60, 210)]);
        Sprite.Paint(Fall, () => [Pic("🍂", -80, -60, 440), Pic("⬇️", 200, 60, 210)]);
        // The y axis points up, so the line climbs from -170 to 170. After reaching the tip at
        // (170, 170) it goes left to (40, 170), back to the tip and down to (170, 40), which draws
        // the arrowhead without lifting the pen. The tip must therefore appear twice.
        Sprite.Paint(Upwards, 512, () => Graph(Color.Red, new(-180, -170), new(170, 170), new(40, 170), new(170, 170), new(170, 40)));
        Sprite.Paint(Steady, 512, () => Graph("#57C568", new(-200, 0), new(190, 0), new(100, 80), new(190, 0), new(100, -80)));
        Sprite.Paint(Wavy, 512, () => Graph(Color.Orange, new(-200, -120), new(-100, 120), new(0, -120), new(100, 120), new(200, -120)));
        // Mirrors the rising line: y changes its sign, and x stays. Colour and direction both
        // differ, so the two remain distinct at a small size.
        Sprite.Paint(Downwards, 512, () => Graph(Color.Blue, new(-180, 170), new(170, -170), new(40, -170), new(170, -170), new(170, -40)));
        // A box is placed by its middle, so the height of price times 48 goes with a middle of
        // price times 24 minus 230, and every bar stands on -230. A price of 9 gives height 432,
        // middle -14 and top 202; a price of 1 gives height 48 and top -182. If one factor
        // changes, the other must stay half or double of it.
        foreach (var (name, prices) in new (string, float[])[] { (Cheaper, [9, 5, 1]), (Dearer, [1, 5, 9]), ("prices stay", [5, 5, 5]), ("prices jump", [2, 9, 2]) })
            Sprite.Paint(name, 512, () => Group("", 0, 0, 600, 600, [Box(0, -240, 560, 24, 10, Color.Ink),
                .. prices.Zip(SideBySide(3, 170)).Select(bar => Box(bar.Second, bar.First * 24 - 230, 130, bar.First * 48, 14, "#FFC93C", "#E0932E"))]));
        Sprite.Paint(Debt, 512, () => Note("$10"));
        // Makes one picture per entry of Amounts, named for example "debt $2". The loop variable
        // is new in each round, so every lambda keeps its own amount even if it is called after
        // the loop has ended.
        foreach (var amount in Amounts) Sprite.Paint($"debt {amount}", 512, () => Note(amount));
        // Only one of them is upside down: it says 90, and the snowman stands on his head.
        Sprite.Paint(Six, 512, () => Forecast("⛄", "06"));
        // Turning the whole card by 180 degrees swaps the two digits and makes the 6 a 9, so "06"
        // reads "90". The leading zero is needed for that: a lone "6" would only read as 9.
        Sprite.Paint(Ninety, 512, () => Group("", 0, 0, 600, 600, Forecast("⛄", "06").Turned(180)));
        Sprite.Paint(Twelve, 512, () => Group("", 0, 0, 600, 600, Forecast("🌷", "12").Turned(90)));
        // The red stroke is moved down to -125 because Forecast sets its number at that height. If
        // the number moves there, the stroke has to follow.
        Sprite.Paint(Fifteen, 512, () => Group("", 0, 0, 600, 600, Forecast("🦆", "15"), Stroke("M -210 -60 L 210 60", 30, Color.Red).At(0, -125)));
        // Here the foot of the bars is -200: the middle is half the height minus 200. The height
        // of 380 gives a middle of -10 and a top of 180, which stays inside the white board, whose
        // edge is at 230.
        Sprite.Paint(Bars, 512, () => Group("", 0, 0, 600, 600,
        [
            Box(0, 0, 580, 540, 40, "#D9A06B", "#A9704A"), Box(0, 0, 500, 460, 20, "#FFFDF5", "#F3E6CF"),
            .. new (Color Color, float Height)[] { (Color.Blue, 130), (Color.Red, 250), ("#57C568", 380) }.Zip(SideBySide(3, 150)).Select(bar =>
                Box(bar.Second, bar.First.Height / 2 - 200, 116, bar.First.Height, 14, bar.First.Color, bar.First.Color.Darker(.15f))),
        ]));
        Sprite.Paint(TwoTeeth, () => Smile(2));
        // Smile halves the number, so this draws five teeth above and five below, and an odd
        // number would lose one. Teeth away from the middle follow the curve of the lips by the
        // square of x: at x = 100 an upper tooth sits 3 lower than the middle one, and its partner
        // below sits 12 higher and is drawn in to x = 72.
        Sprite.Paint(TenTeeth, () => Smile(10));
        Sprite.Paint(Empty, () => [Pic("👛", 0, -60, 460), Pic("🪰", 150, 190, 130)]);
        // V3 asks for this name as the thing to drag, so the number is part of the key. DegreesUp
        // turns 25 into -150 + 35 * 11 = 235, and the red column reaches from the bulb at -240 up
        // to there. The marks run from -10 to 40; the glass ends at 430, so from 43 degrees on the
        // column would stick out.
        Sprite.Paint("thermometer 25", 512, () => Group("", 0, 0, 600, 600, Thermometer(25, 0, 0, 600)));
        // Each straw is shifted by minus five times its own angle before it is turned, so place
        // and slant grow together: at 11 degrees the shift is -55. The yellow band comes last
        // because later pieces cover earlier ones, and it has to hide the crossing.
        Sprite.Paint(Bundle, 512, () => Group("", 0, 0, 600, 600, SideBySide(7, 11).Select((angle, i) => Box(-angle * 5, 40, 34, 500, 14, i % 2 == 0 ? Color.Red : Color.Blue).Turned(angle)).Append(Box(0, -90, 150, 60, 20, "#FFD24A", "#E0A21B"))));
        // The order makes the depth: first the spoon, then the soup over its lower end, then the
        // front of the bowl over both. Moving the spoon to the end would lay it in front of the
        // bowl.
        Sprite.Paint(Bowl, 512, () => Group("", 0, 0, 600, 600,
            Box(130, 130, 44, 330, 20, "#E4EAF2", "#8793AE").Turned(-28), Oval(0, 30, 520, 110, "#FFB35C", "#F0822E"), Oval(-110, 34, 70, 34, "#7FC45C"), Oval(40, 22, 80, 34, "#E5553F"),
            Cut("M -270 -30 Q 0 40 270 -30 Q 250 200 100 230 L -100 230 Q -250 200 -270 -30 Z", 14, "#6FB9F2", "#2B78C9")));
        Sprite.Paint(Coconut, 512, () => Group("", 0, 0, 600, 600, Oval(0, 0, 520, 560, "#A9744A", "#5E3A22"), Oval(-70, 90, 60, 70, "#3A2416"), Oval(70, 90, 60, 70, "#3A2416"), Oval(0, -10, 60, 70, "#3A2416")));
        Sprite.Paint(NoseSnow, 256, () => Group("", 0, 0, 600, 600, Oval(0, -40, 560, 300, "#FFFFFF", "#D5E6F8"), Oval(-60, 70, 320, 260, "#FFFFFF", "#F0F7FF")));
        // Fifteen rows of eight bricks, 40 apart in height and 86 apart in width. A brick measures
        // 81 by 35, which leaves a joint of 5 both ways. Odd rows move by 43, half a step, so that
        // joints do not stand above each other. The remainder by 7 scatters darker bricks without
        // chance: in row 0 they are numbers 0 and 7, in row 1 it is number 5.
        Sprite.Paint(Bricks, 1024, () => Group("", 0, 0, 600, 600,
        [
            Box(0, 0, 600, 600, 0, "#EDB87C"),
            .. Enumerable.Range(0, 15).SelectMany(row => SideBySide(8, 86).Select((x, i) => Box(x + row % 2 * 43 - 21, 280 - row * 40, 81, 35, 5, (row * 3 + i * 5) % 7 == 0 ? "#F7C48A" : "#FFDCA8", "#F8CB92"))),
        ]));
    }

    /// <summary>
    /// The brick picture is square, and with KeepAspect off it fills the given width and height, so
    /// bricks in a very long wall come out longer. Touchable is off because the wall is only
    /// scenery.
    /// </summary>
    static Node Wall(float x, float y, float width, float height) => Group("bricks", x, y, width, height, new Picture(Bricks) { KeepAspect = false, Touchable = false });

    /// <summary>So high above the middle of a thermometer on wood, which is 1000 high.</summary>
    static float DegreesUp(int degrees) => -150 + (degrees + 10) * 11;

    /// <summary>Glass on wood, on a post.</summary>
    static Node Thermometer(int degrees, float x, float y, float height) => Group("thermometer", x, y, 0, 0,
    [
        Box(0, -400, 60, 220, 10, "#D9A06B", "#A9704A"), Box(0, 70, 320, 840, 60, "#E0A25E", "#B9743A"), Box(0, 70, 270, 790, 44, "#FFF9E8", "#F6E6C4"),
        Box(-60, 100, 64, 660, 32, "#FFFFFF", "#D5E0EE"), Box(-60, (DegreesUp(degrees) - 240) / 2, 40, DegreesUp(degrees) + 240, 16, Color.Red), Oval(-60, -240, 130, 130, "#FF7C7F", "#D9404B"),
        .. Enumerable.Range(-1, 6).SelectMany(ten => new[] { Box(-8, DegreesUp(ten * 10), 34, 8, 3, Color.Ink), Text($"{ten * 10}", 76, 70, DegreesUp(ten * 10), 130, weight: 800) }),
    ]).Sized(height / 1000).Meant();

    /// <summary>One straight line on squared paper.</summary>
    static Node Graph(Color color, params Vector2[] line) => Group("", 0, 0, 600, 600,
    [
        Box(0, 0, 570, 570, 50, "#FFFDF5", "#EAE3F2"),
        .. SideBySide(4, 130).SelectMany(at => new[] { Box(at, 0, 8, 500, 4, "#CFC6DF"), Box(0, at, 500, 8, 4, "#CFC6DF") }),
        Cord(color, 46, line),
    ]);

    // Half of them are above, and the others below.
    static IEnumerable<Node> Smile(int teeth) =>
    [
        Cut("M -290 -150 Q 0 -110 290 -150 Q 270 200 0 230 Q -270 200 -290 -150 Z", 10, "#C23A58", "#8A2340"),
        Oval(0, -120, 230, 120, "#FF8FA8", "#F2708E"),
        .. SideBySide(teeth / 2, 88).SelectMany(x => new[]
        {
            Oval(x, 88 - x * x * .0003f, 74, 78, "#FFFFFF", "#EDF1F8"),
            Oval(x * .72f, -118 + x * x * .0012f, 56, 58, "#FFFFFF", "#EDF1F8"),
        }),
    ];

    /// <summary>
    /// Takes the number as text, not as an int, because "06" needs its zero when the card is turned
    /// over in Paint. The number's height of -125 is also used there for the stroke that crosses it
    /// out.
    /// </summary>
    static Node Forecast(Sprite picture, string degrees) => Group("", 0, 0, 600, 600,
        Flat("paper", 0, 0, 560, 590, "#FFFDF5", 30),
        Pic(picture, 0, 155, 260),
        Text(degrees, 310, 0, -125, 420, 320, color: Color.Blue, weight: 800));

    /// <summary>A price that is no longer true.</summary>
    static Node Was(string price, float x, float y, float height) => AsOne(PriceTag(price, x, y, height), Stroke("M -100 -50 L 100 50", 18, Color.Red).At(x, y).Sized(height / 200));

    /// <summary>Both prices on a counter.</summary>
    static Node Repriced(string old, string price) => AsOne(Was(old, -195, 0, 140), PriceTag(price, 140, 0, 170));

    /// <summary>
    /// Paint reads this while the module loads and makes a "debt ..." picture of each entry. V1
    /// lets Owl hold "debt $2" and Phrases shows "debt $20", so removing either amount leaves a
    /// name without a picture.
    /// </summary>
    static readonly string[] Amounts = ["$2", "$5", "$10", "$15", "$20"];

    /// <summary>
    /// Only the paper is turned by 4 degrees; the words, the owl and the amount stay level on it.
    /// To tilt the whole note, the turn has to go on the group.
    /// </summary>
    static Node Note(string amount) => Group("", 0, 0, 600, 600,
        Flat("paper", 0, 0, 520, 560, "#FFF3D6", 26).Turned(4),
        Text("I owe", 92, 0, 170, 460, weight: 800),
        Pic("🦉", 0, 30, 210),
        Text(amount, 160, 0, -165, 460, color: Color.Red, weight: 800));

    static readonly Color pink = "#FFB5D8";

    /// <summary>A stand for ice cream, with its seller behind the counter and a price on it.</summary>
    static Node Stand(float x, float size, Color color, Node? price, Node? seller, float y = Ground) => Group("stand", x, y + 300 * size, 0, 0,
    [
        .. new[] { -290, 290 }.Select(side => Plank(side, 70, 30, 740)),
        seller,
        .. new Color[] { pink, "#FFF3D6", "#A8E6C8", "#B98058" }.Zip(SideBySide(4, 135)).SelectMany(scoop => new[]
        {
            Oval(scoop.Second, -30, 130, 130, scoop.First.Lighter(.3f), scoop.First.Darker(.22f)),
            Oval(scoop.Second - 26, 4, 34, 24, "#FFFFFFB0"),
        }),
        .. SideBySide(8, 82).Select((side, i) => Box(side, -190, 84, 220, 4, i % 2 == 0 ? color : Color.White)),
        Plank(0, -70, 700, 46),
        price?.At(0, -190),
        .. Awning(0, 445, 700, 7, color),
    ]).Sized(size);

    /// <summary>
    /// Red belongs to Fox here and in the price chart of V1, so the stand is recognised even
    /// without him. The y is the ground: Stand lifts its group by 300 times the size, and its posts
    /// end at -300 inside, so they touch y at every size. V1 calls Stand directly where it needs
    /// two prices on the counter or none.
    /// </summary>
    static Node FoxsStand(float x, float size, string price, Node? seller = null, float y = Ground) =>
        Stand(x, size, Color.Red, PriceTag(price, 0, 0, 150), seller, y);

    /// <summary>
    /// The same stand in blue, which is also the colour of Bear's bars in the chart. The tag is
    /// made at 0, 0 because Stand itself moves the price to the middle of the counter front.
    /// </summary>
    static Node BearsStand(float x, float size, string price, Node? seller = null, float y = Ground) =>
        Stand(x, size, Color.Blue, PriceTag(price, 0, 0, 150), seller, y);

    /// <summary>
    /// The y counts inside the stand, whose foot is at -300, so by default the seller stands 75
    /// above the ground and grows or shrinks with the stand. The result has to be passed as Stand's
    /// seller: there it is placed after the posts and before the counter, which hides the legs.
    /// </summary>
    static Node Behind(string who, Pose pose, float y = -225) => Friend(who, 0, pose, .86f, y);

    /// <summary>The beach from so near, with light on whoever speaks at that place.</summary>
    static Node Beach(Mood hour, float zoom, float speaker, params IEnumerable<IPiece?> with) =>
        View(Place.Beach, hour, zoom, 0, 130 * (zoom - 1), [Later("speaking", AsOne(Enumerable.Range(0, 6).Select(i => Oval(speaker, Ground, 560 - i * 70, 110 - i * 14, "#FFF6C81C")))), .. with]);

    /// <summary>Who waits for ice cream turns to whoever is cheaper.</summary>
    static IEnumerable<Node> Customers(float x, float eyes) =>
        new[] { "panda", "jun", "rabbit" }.Zip(
            SideBySide(3, 290),
            (who, side) => Friend(who, x + side, Pose.Stand, .95f, -400).Looks(eyes).Feels(Feeling.Surprised));

    /// <summary>Ice cream with a face, which is so far above its middle.</summary>
    static Node Alive(Sprite ice, float x, float y, float size, float face, string mouth = "M -24 0 Q 0 30 24 0") => Group("ice cream", x, y, 0, 0,
        Pic(ice, 0, 0, 400).Floating(),
        Face(mouth).At(0, face)).Sized(size);

    /// <summary>
    /// The face is drawn around its own middle, and Alive moves it up to where a given ice cream
    /// has room for it. Eyes and cheeks are mirrored by the sign of side, but the white spark is 6
    /// to the left in both eyes, so the light seems to come from one direction.
    /// </summary>
    static Node Face(string mouth) => AsOne(
    [
        .. new[] { -42f, 42 }.SelectMany(side => new[]
        {
            Oval(side, 0, 34, 46, "#3A2A4A", "#20162C"), Oval(side - 6, 10, 13, 16, Color.White), Oval(side * 1.7f, -30, 36, 22, "#FF5C8A80"),
        }),
        Stroke(mouth, 9, Color.Ink).At(0, -28),
    ]);

    /// <summary>It runs away on two legs of its own.</summary>
    static Node Runner(Sprite ice, float x, float y, float size, float face, int number) => Group("runner", x, y, 0, 0,
        Stroke("M -30 0 L -70 70 L -130 62 M 30 0 L 66 56 L 52 118", 20, "#B9742B").At(0, -150),
        Pic("👟", -150, -205, 110).Turned(-40), Pic("👟", 66, -275, 110),
        Alive(ice, 0, 0, 1, face)).Sized(size).Bobs(0, 50, .2f * number, .4f).Bobs(0, 50, .8f + .2f * number, .4f).Bobs(0, 50, 1.4f + .2f * number, .4f);

    /// <summary>What the sun has made of ice cream.</summary>
    static Node Melted(float x, float y, float width, Color colour) => AsOne(
        Oval(x, y, width, width * .17f, colour.Lighter(.25f), colour.Darker(.14f)), Oval(x + width * .36f, y - width * .03f, width * .4f, width * .1f, colour.Lighter(.2f), colour.Darker(.14f)),
        Oval(x - width * .2f, y + width * .035f, width * .3f, width * .03f, "#FFFFFFA0"));

    /// <summary>An arrow down to what has fallen.</summary>
    static Node Falling(Vector2 from, Vector2 to)
    {
        // A step of 60 from the tip back towards the start, whatever the length of the arrow. The
        // two points must differ: the direction of a zero vector is not a number, and the barbs
        // would be lost.
        var back = Vector2.Normalize(from - to) * 60;
        // Adds to the step back an equally long one at a right angle, so a barb leaves the shaft
        // at 45 degrees; side picks left or right. For an arrow straight down to (0, 0), back is
        // (0, 60), and the barbs end at (-48, 48) and (48, 48).
        Vector2 Barb(int side) => to + new Vector2(back.X - side * back.Y, back.Y + side * back.X) * .8f;
        // The tip stands between the barbs so that the cord returns to it, and shaft and head
        // remain one line.
        return Cord("#FF9B2E", 26, from, to, Barb(1), to, Barb(-1)).Comes(.3f);
    }

    /// <summary>
    /// Each entry pairs the spoken lines with one page. Beach's third number is where the light
    /// falls, so it has to follow the speaker when he is moved. Mei's three thermometers share one
    /// spot, and one comes in the second another leaves, which makes the column rise. Owl's chart
    /// repeats the prices of the pages before it, so they change together. Its bars must alternate
    /// between high and low: the odd ones are tilted and sink into the sand. The $9 bar is 660
    /// high, stands on -360 and ends at 300, with its tag 50 above.
    /// </summary>
    public Node V1() => By(new C12_L03_V1(), () => Story(
        ([("fox happy", "Ice cream! Only one dollar!")],
            Beach(Mood.Rain, 1.25f, 160,
                FoxsStand(160, 1.12f, "$1", Behind("fox", Pose.Shout)),
                Friend("🦀", -580, Pose.Shelter, 1.2f, -420), Pic("☂️", -478, 0, 640))),
        ([("owl", "It's fifteen degrees, Fox. Who wants ice cream?")],
            Beach(Mood.Rain, 1, -520,
                FoxsStand(110, .85f, "$1", Behind("fox", Pose.Mouth).Feels(Feeling.Sad)),
                Friend("owl", -560, Pose.Shoulders, 1.35f, -410, wears: "woolly-hat").Wears(Clothes.Scarf | Clothes.Gloves),
                Thermometer(15, 640, -20, 860))),
        ([("mei happy", "Here comes the sun! The temperature is rising!")],
            Beach(Mood.Day, 1.5f, 420,
                Pic("☀️", -120, 60, 460).Moves(-120, 250, .2f, 2),
                Pic("scenery/long cloud", -230, 150, 860).Moves(-1300, 180, .2f, 3),
                Pic("scenery/long cloud", 80, 60, 800).Moves(1400, 90, .2f, 3),
                Thermometer(20, -660, -40, 780).Leaves(1),
                Thermometer(25, -660, -40, 780).Comes(1).Leaves(2),
                Thermometer(30, -660, -40, 780).Comes(2),
                Friend("mei", 480, Pose.PointUp, 1.35f, -410))),
        ([("fox proud", "The queue is growing, so my price is increasing. Two dollars!")],
            Beach(Mood.Day, 1, -560,
                Friend("🐢", 850, Pose.Stand, .5f, -300, "🪙"),
                Friend("pip", 690, Pose.Jump, .58f, -240),
                Friend("mouse", 545, Pose.PointUp, .68f, -262),
                Friend("rabbit", 370, Pose.Jump, .82f, -290),
                Friend("jun", 150, Pose.Stand, 1, -330).Looks(-8),
                FoxsStand(-560, 1.08f, "$2", Behind("fox", Pose.Cheer)),
                Friend("panda", -130, Pose.Hold, 1.25f, -420, holds: "👛"))),
        ([("panda worried", "Five dollars? A minute ago it was two!")],
            Beach(Mood.Day, 1.7f, -420,
                Stand(420, 1.2f, Color.Red, Repriced("$2", "$5"), Behind("fox", Pose.Eyes, -290).Feels(Feeling.Shy)),
                Friend("panda", -400, Pose.Point, 1.4f, -410).Feels(Feeling.Worried))),
        ([("fox proud", "The sun has risen, and my prices have risen, too!")],
            Beach(Mood.Day, 1, -480,
            [
                Pic("☀️", 760, 300, 340),
                Stand(-480, .62f, Color.Red, null, null, -410),
                Friend("fox", -480, Pose.Cheer, .76f, 54),
                Group("flying", 230, -60, 0, 0, [.. SideBySide(3, 130).Select((x, i) => Pic("🎈", x, i == 1 ? 205 : 170, 210)), PriceTag("$9", 0, 0, 230)])
                    .Moves(230, 240, .1f, 1.5f),
                .. new[] { "panda", "jun", "rabbit" }.Zip(SideBySide(3, 310), (who, x) => Friend(who, 350 + x, Pose.Head, .82f, -410).Feels(Feeling.Worried)),
            ])),
        ([("bear happy", "Then I'll sell ice cream, too. Three dollars!")],
            Beach(Mood.Day, 1.3f, -300,
                FoxsStand(720, .5f, "$9", Behind("fox", Pose.Mouth).Feels(Feeling.Surprised), -215),
                Group("pushed", -260, 0, 0, 0,
                    BearsStand(170, 1.05f, "$3"),
                    Friend("bear", -360, Pose.Push, 1.3f, -390).AtIt().FacingRight()).Moves(-190, 0, .2f, 2),
                Friend("panda", 800, Pose.Run, .6f, -260).Moves(720, -400, .3f, 2),
                Friend("jun", 640, Pose.Run, .55f, -230).Moves(480, -360, .3f, 2))),
        ([("fox scared", "Not nine dollars any more. One dollar!")],
            Beach(Mood.Day, 1.3f, -480,
            [
                Stand(-470, 1.12f, Color.Red,
                    Repriced("$9", "$1"),
                    Behind("fox", Pose.Shout).Feels(Feeling.Scared)),
                .. Customers(470, -8),
            ])),
        ([("bear effort", "Fifty cents!")],
            Beach(Mood.Day, 1.3f, 480, [BearsStand(470, 1.12f, "50¢", Behind("bear", Pose.Shout)), .. Customers(-470, 8)])),
        ([("owl", "Look at my chart. Both prices have fallen into the sand.")],
            Beach(Mood.Day, 1.5f, -620,
            [
                Friend("owl", -620, Pose.Point, 1.45f, -470),
                // Fox's prices are red, as his stand is, and Bear's are blue.
                .. new (string Price, float High, float X, Color Color)[] { ("$9", 660, -190, Color.Red), ("$1", 150, 90, Color.Red), ("$3", 330, 400, Color.Blue), ("50¢", 130, 680, Color.Blue) }
                    .SelectMany((bar, i) => new[]
                    {
                        Box(bar.X, bar.High / 2 - 360, 180, bar.High, 16, bar.Color, bar.Color.Darker(.15f)).Turned(i % 2 * 9),
                        PriceTag(bar.Price, bar.X, bar.High - 310, 110),
                        // The low ones sink.
                        AsOne(i % 2 == 0 ? [] : [Oval(bar.X, -335, 340, 130, "#FCE3B4", "#DDB06C"), Oval(bar.X - 90, -365, 200, 90, "#FCE7BE", "#E3B877")]),
                    }),
                Pic("🦊", -190, 140, 150), Pic("🐻", 400, -160, 150),
                .. new[] { (new Vector2(-70, 250), new Vector2(70, -40)), (new(510, -40), new(640, -130)) }.Select(fall => Falling(fall.Item1, fall.Item2)),
                Friend("🦀", 860, Pose.Dig, .55f, -420),
            ])),
        ([("fox sad", "And I still owe you two dollars for the ice, Owl. What a debt!")],
            Beach(Mood.Evening, 1.4f, -320,
                Friend("owl", 500, Pose.Hold, 1.55f, -430, holds: "debt $2"),
                Friend("fox", -380, Pose.SitOnTheGround, 1.7f, -420),
                Pic(Empty, 80, -190, 300))),
        ([("pip laughs", "Hurry up! Your ice cream is running away!")],
            Beach(Mood.Evening, 1, -560,
                Friend("pip", -790, Pose.Point, .95f, -380).FacingRight(),
                Friend("panda", -440, Pose.Run, 1.25f, -410).FacingRight().Feels(Feeling.Surprised), Pic("🥄", -640, 190, 320).Turned(-50),
                Friend("jun", -60, Pose.Run, 1.05f, -390).FacingRight().Feels(Feeling.Laughs),
                Runner("🍦", 300, -60, 1.15f, 50, 0),
                Runner("🍨", 600, -130, .9f, 20, 1),
                Runner("🍧", 840, -170, .7f, 70, 2))),
        ([("fox happy", "Ice cream soup!"), ("bear happy", "Ten cents a straw!")],
            Beach(Mood.Evening, 1.4f, -480,
                [
                    .. new[] { ("fox", -200f, -270f), ("pip", 220, -200), ("panda", 640, -270) }.Select(who => Friend(who.Item1, who.Item2, Pose.Stand, 1.05f, who.Item3).Feels(Feeling.Drinks)),
                    SoupPot(),
                    Cord(Color.Red, 20, new(-144, 93), new(-90, -110)), Cord(Color.Blue, 20, new(203, 129), new(190, -90)), Cord(Color.Red, 20, new(570, 124), new(540, -110)),
                    Friend("bear", -680, Pose.Hold, 1.3f, -410, Bundle), PriceTag("10¢", 220, -320, 190),
                    Friend("🦀", 350, Pose.Cheer, .5f, -215),
                ]))));

    /// <summary>All the ice cream of the beach takes a bath in one pot.</summary>
    static Node SoupPot() => AsOne(
        Oval(-430, -250, 200, 120, "#6A6A80", "#2E2E40"), Oval(870, -250, 200, 120, "#6A6A80", "#2E2E40"),
        Cut("M -640 0 L 640 0 Q 630 420 560 560 L -560 560 Q -630 420 -640 0 Z", 20, "#FF6F7D", "#C93A50").At(220, -110),
        Box(-270, -370, 70, 300, 34, "#FFFFFF50").Turned(-7), Box(-180, -400, 30, 220, 14, "#FFFFFF40").Turned(-5),
        Oval(220, -110, 1300, 330, "#FF97A2", "#E2506A"), Oval(220, -115, 1190, 260, "#FFC4E0", "#FF86BE"),
        Alive("🍧", 0, -80, .6f, 70), Oval(0, -165, 200, 80, "#FFA7D0", "#FF97C7"),
        Alive("🍦", 420, -40, .7f, 50), Oval(420, -165, 220, 80, "#FFA7D0", "#FF97C7"));

    /// <summary>
    /// The local functions build pages, and those that are both told and asked about take a
    /// parameter for the difference. told holds four sections and asked three questions; the loop
    /// below weaves them into seven steps, beginning and ending with a told one. Every Answer must
    /// equal the word in square brackets in its Sentence.
    /// </summary>
    public Node V2()
    {
        // Whoever stands on a pile of books rises with every new one.
        static IEnumerable<Node> Books(float x, int count, float at = 0) => Enumerable.Range(0, count).Select(i =>
            AsOne(Box(x + i % 3 * 14 - 14, -375 + i * 50, 400, 48, 14, Strong[i % 5], Strong[i % 5].Darker(.14f)), Box(x + i % 3 * 14 + 160, -375 + i * 50, 52, 34, 6, "#FFFDF5", "#E6DCC8")).Comes(i * at));
        // Seven books lie there from the start. The nine-book pile is built again with a delay,
        // and Skip(7) keeps only its top two, which still have the right height, colour and
        // moment: with 1.6 seconds they come at 0.7 and 0.8. Pip rises from -50 to 50, two books
        // of 50 each, and ends on the ninth, whose top is at 49. The numbers 7, 8 and 9 come at 0,
        // 0.8 and 1.6 and grow on the way.
        static Node Climbs(float seconds) => View(Place.Classroom, 1.25f, 0, 20,
        [
            .. new[] { 7, 8, 9 }.Select((books, i) => Text($"{books}", 150 + i * 75, -540 + i * (175 + i * 15), 170 + i * 10, 360, color: Color.White, weight: 800).Comes(i * seconds / 2)),
            Friend("mouse", 150, Pose.Hold, 1.3f, -400, "📕"),
            .. Books(620, 7),
            .. Books(620, 9, seconds / 16).Skip(7),
            Friend("pip", 620, Pose.Cheer, .72f, -50).Moves(620, 50, .2f, seconds),
        ]);
        // The bitten slice keeps the right edge and nearly the height of the box, and loses only
        // its left side. Both holes are right of the middle, so they suit either shape. In the
        // last page only the top slice of the middle pile is bitten, beside the mouse who stands
        // on the lower pile.
        static Node Slice(float x, float y, bool isBitten) => AsOne(
            isBitten ? Cut("M -50 -42 L 130 -42 L 130 42 L -70 42 Q -20 26 -46 4 Q 0 -14 -50 -42 Z", 10, "#FFE27A", "#F2B632").At(x, y) : Box(x, y, 260, 82, 12, "#FFE27A", "#F2B632"),
            Oval(x + 20, y + 8, 44, 34, "#E39F20"), Oval(x + 88, y - 14, 30, 24, "#E39F20"));
        // Pancakes and numbers share a beat of 0.9 seconds. Number 4, the top one, leaves at 0.9
        // and number 3 at 1.8; at the same moments 5 and then 4 give way to their crossed-out
        // forms, and the next number comes. A time of 99 stands for staying, since the page is
        // long over by then.
        static Node Eaten() => Page(Place.Restaurant,
        [
            Friend("fox", -500, Pose.Eat, 1.4f, -410, holds: "🥞"),
            Table(430, -300, 860, 260),
            .. Enumerable.Range(0, 5).Select(i => AsOne(Oval(330, -10 + i * 50, 460, 110, "#DB9A47", "#B9742B"), Oval(330, 6 + i * 50, 424, 82, "#FFDD9A", "#F2B860")).Leaves(i < 3 ? 99 : 1.8f - (i - 3) * .9f)),
            Flat("sign", 330, 400, 520, 170, "#FFFDF5", 40),
            .. new[] { 5, 4, 3 }.Select((left, i) => Text($"{left}", 130, 170 + i * 160, 400, 150, weight: 800).Comes(i * .9f).Leaves(i < 2 ? (i + 1) * .9f : 99)),
            .. new[] { 5, 4 }.Select((left, i) => Struck($"{left}", 130, 170 + i * 160, 400).Comes((i + 1) * .9f)),
            Friend("mouse", 790, Pose.Mouth, .8f, -40).Feels(Feeling.Hungry),
        ]);
        // Whoever is passed in is added last and so stands in front of the stall. The old price
        // stays where it is, while the new tag falls in two legs: the second begins at 0.7, just
        // when the first, begun at 0.2 and lasting 0.5, is done.
        static Node Autumn(params IEnumerable<IPiece?> with) => View(Place.Forest, Mood.Evening, 1.4f, 0, 60,
        [
            Pic("autumn tree", 680, 60, 900).Floating(),
            Pic("🍂", 260, 330, 200).Moves(240, -240, .2f, 3),
            Pic("🍁", 390, 200, 170).Moves(420, -320, .5f, 3),
            // From nine dollars down to three, as a leaf comes down.
            Pic("scenery/fruit stall", -60, -110, 620), Plank(-60, 200, 26, 160), Was("$9", -60, 270, 170), PriceTag("$3", -60, 200, 200).Moves(40, 60, .2f, .5f).Moves(-60, -240, .7f, .7f),
            .. with,
        ]);
        // The sun comes out of the sea.
        static Node Morning(float from) => Page(Place.Beach, Mood.Evening,
            Group("sky", 330, 264, 800, 600, new Mask(), Pic("☀️", 0, from - 300, 560).Moves(0, -90, .2f, 3)),
            Friend("jun", -640, Pose.Wave, 1.15f, -410),
            Pic("🎈", -230, from, 380).Moves(-230, 270, .2f, 3));
        (string Who, string Line, Node Page)[][] told =
        [
            [
                ("owl", "A chart is a picture of numbers.", View(Place.Classroom, 1.25f, 0, 20,
                [
                    .. new[] { 3, 6, 9 }.Select((count, i) => AsOne([.. Books(0, count, .15f), Oval(0, -300 + count * 50, 150, 150, "#FFE27A", "#F2B632"), Text($"{count}", 120, 0, -300 + count * 50, 140, weight: 800)]).At(-660 + i * 470, 0)),
                    Friend("owl", 790, Pose.Explain, 1.3f, -420),
                ])),
                ("pip", "When a number gets bigger, we say it increases.", Climbs(1.6f)),
            ],
            [
                ("fox", "When it gets smaller, we say it decreases.", Eaten()),
                ("rabbit", "Leaves fall, and so do prices.", Autumn(Friend("rabbit", -620, Pose.Cheer, 1.3f, -420))),
            ],
            [("jun", "A balloon rises, and so does the sun.", Morning(-160))],
            [("owl happy", "Now you can read every chart in the world.",
                View(Place.Classroom, 1.3f, 0, -40,
                [
                    .. new[] { 2, 4, 6 }.SelectMany((count, i) => Enumerable.Range(0, count).Select(row => Slice(80 + i * 300, -345 + row * 84, i == 1 && row == 3))),
                    Friend("mouse", 80, Pose.Stand, .75f, -225).FacingRight().Feels(Feeling.Chews),
                    Friend("owl", -440, Pose.Clap, 1.45f, -410),
                ]))],
        ];
        (string Line, string Sentence, string Answer, Node Seen)[] asked =
        [
            ("The number gets bigger. What does it do?", "The number [increases].", "increases", Climbs(1.4f)),
            ("What do leaves and prices do?", "Leaves and prices [fall].", "fall", Autumn(Friend("🦔", -620, Pose.Sit, 1.4f, -400))),
            ("It goes up without stairs. What does it do?", "The sun [rises].", "rises", Morning(60)),
        ];
        // The answers are in the order of asked, the same order in which the loop adds the typing
        // steps, so the first answer belongs to the first of them.
        var part = new C12_L03_V2_inputQuiz { answerList = [.. asked.Select(a => a.Answer)] };
        List<Node> sections = [];
        // After section i comes question i. The step order is therefore told 0, asked 0, told 1,
        // asked 1, told 2, asked 2, told 3, and each round adds to part.frames and to sections
        // alike, so that a frame and its picture have the same index.
        foreach (var (i, section) in told.Index())
        {
            // The old frames are spread into a new collection, so part.frames must not be null at
            // the start. Lines and clips come from the same section in the same order: the first
            // section has two of each, and two pages to match.
            part.frames =
            [
                .. part.frames,
                new() { contentList = [.. section.Select(s => s.Line)], clipList = [.. section.Select(s => Spoken(s.Line, s.Who))] },
            ];
            sections.Add(Group("told", 0, 0, World.Width, World.Height, section.Select(s => s.Page)));
            // There is one section more than there are questions. Without this the last round
            // would read asked[3] and fail with an index out of range.
            if (i >= asked.Length) continue;
            // This frame gets a clip but no contentList: the question is heard, and what can be
            // read is the sentence with its gap on the typing board.
            part.frames = [.. part.frames, new() { clipList = [Spoken(asked[i].Line)] }];
            sections.Add(Typing(asked[i].Sentence, asked[i].Answer, asked[i].Seen));
        }
        // Only the first section is there from the beginning; the others are wrapped in Later.
        // Their order is that of the frames, so nothing may be inserted into one list alone.
        return On(Place.Classroom, Scene(part, sections.Select((s, i) => i == 0 ? s : Later(s))));

        // Builds one question: the picture behind, the board with its gap, and the button for
        // sending. The sentence needs a gap in square brackets, because the first field is taken
        // without checking.
        static Node Typing(string sentence, string answer, Node seen)
        {
            var board = TypingBoards([sentence], out var fields, out var send);
            var field = fields[0][0];
            // The hint gives the first letter and a dash for every further one, parted by thin
            // spaces, so the child sees the length: "fall" becomes an f and three dashes. The
            // answer must have at least one letter, or taking the first one fails.
            field.Hint = answer[..1] + string.Concat(Enumerable.Repeat("\u2009-", answer.Length - 1));
            // The button is both a child of send and told about it through s_parent. It has to
            // exist before the next two lines, which give the field's changes and its submission
            // to it.
            var button = send.Add(new C_Btn_Sel_C12_L03_V2 { s_parent = send });
            field.Changed.Add(button.OnChangeInputValue);
            field.Submitted.Add(button.OnSubmitted);
            // Later pieces lie in front, so the picture comes first and the board and the button
            // stay visible over it.
            return Group("typing", 0, 0, World.Width, World.Height,
                [seen, .. board, send]);
        }
    }

    /// <summary>A bath in the middle, full up to its rim.</summary>
    static Node Tub(Node? who = null) => Bath(60, -150, 1100, who);

    /// <summary>
    /// The coconut question uses this before and after the fall. Since place and size are fixed
    /// here, the tree does not jump when one picture takes over from the other.
    /// </summary>
    static Node Palm() => Pic("🌴", -130, 60, 960);

    /// <summary>Half a coconut.</summary>
    static Node Helmet(float x, float y) => Cut("M -130 60 A 130 130 0 0 1 130 60 Z", 14, "#A9744A", "#5E3A22").At(x, y);

    /// <summary>
    /// Building asked does more than make pages: each entry calls Dragged, which also adds one card
    /// and two slots to the lists below. Six questions give six cards and twelve slots, in the
    /// order of the questions. An Answer is the card's name, a comma and the slot's name, so
    /// "coconut,down" must agree with both arguments given to Between.
    /// </summary>
    public Node V3()
    {
        List<Node> places = [], cards = [];
        // Puts one question together on land. waits is what is seen before the drop, goes what is
        // seen after it in the right slot; where names that slot. If where matches no slot name,
        // neither slot gets an outcome. Between fills this in with an upper and a lower slot and
        // packs its arrows together with waits, so that they give way along with it.
        Node Dragged(string name, Sprite picture, float size, string where, (string Name, float X, float Y, float Width, float Height)[] slots, Node land, Node waits, params IEnumerable<IPiece?> goes)
        {
            var thing = Loose(name, picture, size);
            cards.Add(thing);
            // The slots are clear shapes, so only their size counts. The outcome sits inside the
            // right slot but is moved by minus the slot's place, which lets goes use the
            // coordinates of the page: in the slot at (130, 315) the group is at (-130, -315). The
            // wrong slot holds nothing.
            Node[] two = [.. slots.Select(slot => Group(slot.Name, slot.X, slot.Y, slot.Width, slot.Height, new Shape { Color = Color.Clear },
                slot.Name == where ? Later(name, Group("", -slot.X, -slot.Y, 0, 0, [new Instead { of = waits }, .. goes])) : null))];
            places.AddRange(two);
            // The order is the depth: the waiting scene, the slots over it, and the loose thing on
            // top, where it can be grasped. Exactly the first two slots are placed on the page; a
            // third would reach places but not land.
            foreach (var piece in new[] { waits, two[0], two[1], Group("hanging", 60, 50, 0, 0, thing) }) land.Add(piece);
            return land;
        }
        // The thing waits between heaven and earth, and goes where the child drags it.
        Node Between(string name, Sprite picture, string where, Node land, Node waits, params IEnumerable<IPiece?> goes) =>
            Dragged(name, picture, name switch { "thermometer" => 660, "coconut" => 230, "rubber-duck" => 300, _ => 400 }, where, [("up", 130, 315, 1500, 440), ("down", 130, -240, 1500, 330)], land, AsOne(waits, Arrow(true), Arrow(false)), goes);
        // Two chevrons 54 apart, each drawn twice: 50 wide in brown and then 28 wide in yellow,
        // which leaves a brown rim of 11 on each side. up turns three things round together: the
        // shape, the step to the second chevron and the direction of the bobbing.
        static Node Arrow(bool up) => Group("arrow", 420, up ? 330 : -240, 0, 0, AsOne(new[] { 0, 54 }.SelectMany(y => new[] { (50, (Color)"#7A3B10"), (28, "#FFD24A") }.Select(line => Stroke(up ? "M -90 0 L 0 -50 L 90 0" : "M -90 0 L 0 50 L 90 0", line.Item1, line.Item2).At(0, up ? y : -y)))).Bobs(0, up ? 24 : -24, .4f, .8f));
        static Node Far(Place place, float zoom, Mood hour) => View(place, hour, zoom);
        (string First, string Second, string Answer, Node Page)[] asked =
        [
            ("The bath is full, and Dad is getting in.", "Which way will the duck go?", "rubber-duck,up", Between("rubber-duck", "rubber-duck", "up", Page(Place.Bathroom).Bare(), Tub(Friend("dad", -280, Pose.Walk, .85f, -90).FacingRight().Wears(Clothes.Bathing).InAHole()),
                Tub(Friend("dad", 60, Pose.Cheer, .95f, -242).Wears(Clothes.Bathing).InAHole()), Pic("rubber-duck", 60, 100, 230).Moves(60, 355, 0, .35f), AsOne(new[] { -560, 680 }.Select(x => Pic("💦", x, -60, 260))))),
            ("Crab is asleep under the palm tree.", "The coconut is loose! Which way will it go?", "coconut,down", Between("coconut", Coconut, "down", Far(Place.Beach, 1.4f, Mood.Day), AsOne(Palm(), Cord("#8A6A3A", 12, new(-90, 190), new(20, 200), new(60, 150)), Crab(60, Pose.Sleep, .85f)),
                Palm(), Crab(60, Pose.Stand, 1.3f).Feels(Feeling.Surprised), Helmet(60, 200).Moves(60, 78, 0, .2f), Pic("🥥", 480, -330, 240))),
            ("It's noon at the beach: twenty-five degrees.", "The sun is getting hotter. Which way will the temperature go?", "thermometer,up", Between("thermometer", "thermometer 25", "up", Far(Place.Beach, 1.4f, Mood.Day), AsOne(Crab(-480, Pose.Stand, 1.1f), Pic("☀️", -420, 300, 270)),
                Pic(Dyed("☀️", "#FF7A3C"), -420, 250, 560), Thermometer(25, 160, 0, 860).Leaves(.5f), Thermometer(35, 160, 0, 860).Comes(.5f), Changes(25, 35, 610).Comes(.5f), Crab(-480, Pose.Hold, 1.1f, -400, "🍦"))),
            ("The umbrella was nine dollars, and now it's three.", "The price has fallen!", "price tag,down", Between("price tag", "price $3", "down", Far(Place.Market, 1.3f, Mood.Rain), AsOne(Post(60), Friend("rabbit", -520, Pose.Shelter, 1.1f, -400), Was("$9", 60, 265, 160)),
                Post(60), Was("$9", 60, 265, 160), PriceTag("$3", 60, 40, 220).Moves(60, -160, .1f, .6f), Friend("🐸", -520, Pose.Shelter, 1.1f, -400), Friend("rabbit", 600, Pose.Hold, 1.1f, -400, "💵"))),
            ("<by=mei>Jun is running into the wind with his kite.", "Which way will it go?", "kite,up", Between("kite", "🪁", "up", Far(Place.Hills, 1.2f, Mood.Day), AsOne(Cord(Color.White, 8, new(-338, -50), new(-180, -40), new(20, 70)), Friend("jun", -560, Pose.Run, 1.15f, -400)),
                Friend("jun", -560, Pose.PointUp, 1.15f, -400), Cord(Color.White, 8, Enumerable.Range(0, 17).Select(i => i / 16f).Select(way => new Vector2(-398 + 640 * way, 135 + 175 * way - 300 * way * (1 - way)))), Pic("🪁", 260, 330, 360).Wobbles(5, .2f), Crab(420, Pose.Cheer, .6f, 60).Comes(.4f).Meant())),
            ("It's night. The temperature has fallen to five degrees!", "Who needs the scarf?", "scarf,mouse", Dragged("scarf", Dyed("🧣", "#E8323C"), 330, "mouse", [("mouse", -660, -120, 560, 640), ("penguin", 620, -120, 560, 640)], Far(Place.Beach, 1.3f, Mood.Night),
                AsOne(Post(190), Plank(120, 250, 200, 36), Cord("#6B4229", 14, new(60, 240), new(60, 150)), Friend("mouse", -660, Pose.Shoulders, 1.3f, -400).Feels(Feeling.Sad).Trembles(), Thermometer(5, -270, -50, 760), Friend("penguin", 720, Pose.Hold, 1.15f, -400, "🍦")),
                Friend("mouse", -660, Pose.Dance, 1.3f, -400).PutsOn("🧣"), Thermometer(5, -270, -50, 760), Friend("penguin", 620, Pose.Eat, 1.25f, -400, "🍦"), Crab(230, Pose.Cheer, .8f))),
        ];
        // Must come after asked, because cards is filled while asked is built and is copied here
        // at once; before that it would be empty. Problems, identifiers and cards follow one
        // order, and the identifier is the card's name, the same word that begins the answer.
        var part = new C12_L03_V3
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            bigProblems = [.. asked.Select(a => LinedDragScenes.Asked("jun", [a.First, a.Second], a.Answer))],
            dragItems = [.. cards.Select(card => new Card { _identifier = card.Name })],
            dragItemList = [.. cards],
        };
        // The slots lie in pairs: question n has those at 2n and 2n + 1, first "up" and then
        // "down", or "mouse" and then "penguin" for the scarf.
        PlacesFor(part, [.. places]);
        // Unlike V2, the first page is wrapped in Later too, and so is the panel around them. The
        // pages keep the order of bigProblems.
        return On(Place.Park, Scene(part, Later("QuizPanel", new Node { With = { asked.Select(a => Later(a.Page)) } }.Fill())));
    }
}
