/*
 * Builds clocks from a time written like "8:15", and from them a spelling game (V7) and a quiz
 * (V8). Time draws a pizza whose missing slices show the minutes, Dial draws a plain coloured
 * clock, and the fancier clocks put their own decoration around a Dial. Waits takes one of these
 * methods as a delegate, draws a clock for each possible answer and adds the picture that follows.
 * In V7 a GoesOnWithLetters component checks on each frame how many letters are placed, and shows
 * the picture with that number.
 */
using static Kestova.Camps.Hours;

namespace Kestova.Camps;

// Every clock loses what its long hand has walked over, and Bear eats those that are pizzas.
public sealed partial class C7_L02
{
    /// <summary>A pizza that tells the time, with all its numbers. The long hand has eaten what it has walked over.</summary>
    static Node Time(string time, float x, float y, float size)
    {
        // "8:15" becomes hour 8 and minute 15. The text needs a colon with a whole number on both
        // sides: int.Parse throws on anything else, and without a colon there is no second part to
        // read.
        var (hour, minute) = (int.Parse(time.Split(':')[0]), int.Parse(time.Split(':')[1]));
        // Whole division counts the quarters that are over, and the range drops as many from the
        // front: minute 0 keeps "0123", 15 keeps "123", 30 keeps "23" and 45 keeps "3". Minute 44
        // still counts as two quarters. Minutes from 0 to 59 keep the start of the range inside
        // the text.
        var quarters = "0123"[(minute / 15)..];
        // The parts lie on each other in this order, so the hands have to come last. Sine gives x
        // and cosine gives y, which puts the 12 on top and lets the numbers run clockwise: at size
        // 640 the 3 sits 304 to the right of the middle. Reverse brings the short hand, the
        // carrot, in front of the long one, and each hand gets its own scale to stay readable on a
        // crowded pizza.
        return AsOne(
        [
            Pizza(x, y, size, quarters, olives: false, isCut: true),
            // So the hands are the first thing one sees.
            Oval(x, y, size * .8f, size * .8f, "#FFF9E05C", "#FFF1C85C"),
            .. Enumerable.Range(1, 12).Select(hour => (hour, At: MathF.SinCos(hour * MathF.PI / 6))).Select(n =>
                Text($"{n.hour}", size * (n.hour % 3 == 0 ? .14f : .1f), x + n.At.Sin * size * .475f, y + n.At.Cos * size * .475f, size * .2f, color: n.hour % 3 == 0 ? Color.Ink : "#7A5030", weight: 800)),
            Group("hands", x, y, 0, 0, Hands(size * .7f, hour, minute).Reverse().Select(hand => { hand.Scale = hand.Name == "carrot" ? new(1.9f, .86f) : new(1.5f, 1.2f); return hand; })),
        ]);
    }

    /// <summary>
    /// Each plate is two ovals, lies 34 above the one before and is moved 14 to the side every
    /// second time, so that a pile shows its single plates. Ten plates end at -325 + 9 * 34 = -19.
    /// With 0 the group is empty.
    /// </summary>
    static Node Plates(int all) => AsOne(Enumerable.Range(0, all).Select(i => AsOne(
        Oval(-800 + i % 2 * 14, -325 + i * 34, 250, 58, "#FFFFFF", "#B9C8DC"), Oval(-800 + i % 2 * 14, -318 + i * 34, 170, 30, "#E9F0F8", "#D3DFEC"))));

    /// <summary>A clock for a wall, in any colour. What its long hand has walked over is coloured.</summary>
    static Node Dial(string time, float x, float y, float size, Color color)
    {
        // Takes the same form of time as the pizza does, and fails on the same texts.
        var (hour, minute) = (int.Parse(time.Split(':')[0]), int.Parse(time.Split(':')[1]));
        // The clock is built first and recoloured through its Shape afterwards, so this relies on
        // Clock putting a Shape on the very node it returns.
        var clock = Clock(hour, minute, x, y, size);
        (clock.Get<Shape>()!.Color, clock.Get<Shape>()!.Bottom) = (color.Lighter(.25f), color);
        // At a full hour the long hand has walked over nothing, so there is no slice to add.
        // "1:15" colours the part from minute 0 to 15 in a lighter tone of the same colour.
        return minute > 0 ? clock.Slice(0, minute, color.Lighter(.55f)) : clock;
    }

    /// <summary>
    /// The post reaches from the ground at -400 up to the middle of the clock: for y = 120 it is
    /// 520 high with its centre at -140. The dial comes second and hides the upper end.
    /// </summary>
    static Node OnAPost(string time, float x, float y, float size, Color color) => AsOne(Plank(x, (y - 400) / 2, 50, y + 400), Dial(time, x, y, size, color));

    /// <summary>
    /// The roof's path holds fractions, and Invariant keeps their decimal point in every culture; a
    /// comma would break the path. In the path y grows downwards, so the top of the roof is
    /// negative. The bird comes after its dark hole, and the dial after the box, or they would be
    /// covered.
    /// </summary>
    static Node Cuckoo(string time, float x, float y, float size) => AsOne(
        Cut(FormattableString.Invariant($"M {-size * .7f} 0 L 0 {-size * .6f} L {size * .7f} 0 Z"), 20, "#B4553C", "#8F3D2C").At(x, y + size * .34f),
        Box(x, y - size * .1f, size * 1.04f, size, 40, "#C98E5C", "#A9704A"),
        Oval(x, y + size * .6f, size * .36f, size * .36f, "#4A2F1E"), Pic("🐦", x, y + size * .62f, size * .4f).Bobs(0, 40, .3f),
        Dial(time, x, y - size * .1f, size * .94f, Color.Orange));

    /// <summary>Two bells and two feet.</summary>
    static Node Alarm(string time, float x, float y, float size) => AsOne(
        Pill("foot", x - size * .36f, y - size * .5f, size * .13f, size * .26f, "#C93A34").Turned(-35),
        Pill("foot", x + size * .36f, y - size * .5f, size * .13f, size * .26f, "#C93A34").Turned(35),
        Oval(x - size * .36f, y + size * .44f, size * .4f, size * .34f, "#FFD75A", "#F0A82E").Turned(35),
        Oval(x + size * .36f, y + size * .44f, size * .4f, size * .34f, "#FFD75A", "#F0A82E").Turned(-35),
        Dial(time, x, y, size, "#E5484D"));

    /// <summary>
    /// Twelve blobs of foam, one every 30 degrees, have their centres on the rim of the dial: at
    /// size 700 both are 315 from the middle. The dial comes last and hides the inner half of each
    /// blob.
    /// </summary>
    static Node Foamy(string time, float x, float y, float size) => AsOne(
        [.. Enumerable.Range(0, 12).Select(i => MathF.SinCos(i * MathF.PI / 6)).Select(at => Oval(x + at.Sin * size * .45f, y + at.Cos * size * .45f, size * .3f, size * .3f, "#FFFFFF", "#CFEAF8")), Dial(time, x, y, size * .9f, Color.Blue)]);

    /// <summary>
    /// The pages are a little narrower than the cover and moved slightly to the right, so more of
    /// the cover shows on the left, like a spine. The dial moves with the pages.
    /// </summary>
    static Node Book(string time, float x, float y, float size) => AsOne(
        Box(x, y, size * 1.1f, size * 1.1f, 30, "#7A5BD0", "#5B3FB0"), Box(x + size * .02f, y, size, size * 1.02f, 16, "#FFF9E8", "#F1E3C4"), Dial(time, x + size * .02f, y, size * .94f, Color.Purple));

    /// <summary>
    /// The inner box is the screen, size wide and size * .96 high. V8 lays a film over it with
    /// these measures, so the two change together.
    /// </summary>
    static Node Television(string time, float x, float y, float size) => AsOne(
        Pill("aerial", x - size * .14f, y + size * .6f, 14, size * .3f, "#6B7488").Turned(-30), Pill("aerial", x + size * .14f, y + size * .6f, 14, size * .3f, "#6B7488").Turned(30),
        Box(x, y, size * 1.12f, size * 1.06f, 60, "#9AA3B5", "#6B7488"), Box(x, y, size, size * .96f, 40, "#2B3550"), Dial(time, x, y, size * .9f, "#2FA6A0"));

    /// <summary>
    /// The picture is wider than the dial, so a rim of the ball stays visible: at size 520 they are
    /// about 603 and 385 wide.
    /// </summary>
    static Node Ball(string time, float x, float y, float size) => AsOne(Pic("⚽", x, y, size * 1.16f), Dial(time, x, y, size * .74f, "#E9EEF5"));

    static Node Plate(string time, float x, float y, float size) => AsOne(Pic("🍽️", x, y, size * 1.16f), Dial(time, x, y, size * .8f, "#8FBF4A"));

    static Node Sun(string time, float x, float y, float size) => AsOne(Pic("☀️", x, y, size * 1.2f), Dial(time, x, y, size * .74f, "#FFC21F"));

    static Node Blackboard(string time, float x, float y, float size) => AsOne(
        Box(x, y, size * 1.12f, size * 1.12f, 30, "#B97B45"), Box(x, y, size * 1.02f, size * 1.02f, 16, "#2F7D5B"), Dial(time, x, y, size * .94f, "#2F7D5B"));

    /// <summary>Three clocks in a row, and beside them somebody who waits for one.</summary>
    static QuestionPage Waits(int i, Place place, Mood hour, Func<string, float, float, float, Node> clock, string line, string time, string? reply, string[] times, Node who, params IEnumerable<IPiece?> found)
    {
        // Even pages have the waiting friend on the right, odd ones on the left, and the clocks
        // move 225 the other way to make room.
        var side = i % 2 == 0 ? 1 : -1;
        // They stand on the ground, and three have room to be larger.
        var (step, size, y) = times.Length == 3 ? (470, 400, -160) : (355, 310, -200);
        // Each time is paired with a place in the row and names its own spot, so the answer in
        // time must also be one of times. The spots are 5 narrower than the step, which keeps
        // neighbours apart. Zoom and camera depend only on i: page 0 has 1.3 and -80, page 1 has
        // 1.45 and 80.
        return new QuestionPage(line, time, View(place, hour, 1.3f + i % 3 * .15f, i % 2 * 160 - 80, 60,
            [who.At(side * 770, -400).Looks(side * -6, -4), .. times.Zip(SideBySide(times.Length, step), (at, x) => Spot(at, x - side * 225, y, step - 5, size * 1.35f, clock(at, x - side * 225, y, size), []))]), reply)
            .Then(View(place, hour, 1.5f, i % 2 * 160 - 80, 60, found));
    }

    /// <summary>
    /// The 0 is only a start, since Waits moves whoever it gets to the side.
    /// </summary>
    static Node Hungry(string who) => Friend(who, 0, Pose.Shoulders, 1.2f).Feels(Feeling.Hungry);

    /// <summary>
    /// The pictures in AndThere follow the order of the words, first hour, then clock. "sand/0" to
    /// "sand/3" are painted by Hourglass with more sand below each time, while the snail goes on by
    /// 100 from -650 to -350. For the clock the four dials show 8:00, 8:05, 8:10 and 8:15.
    /// </summary>
    public Node V7() => SpellThem(
        (Taught("hour", "An hour! All the sand is at the bottom.", "You can't hear its first letter!"), "bw"),
        (new("clock", "clock 8:15", "A clock! It says a quarter past eight.", "It has a face, but no nose."), "ae"))
        .AndThere(
            (WithLetters(new(Place.Park, Mood.Evening)), Spelled(60, WithEachLetter(4, i => AsOne(Pic($"sand/{i}", 0, 250, 500), Friend("snail", i * 100 - 650, i < 2 ? Pose.Stand : Pose.Cheer, 1.3f, 0).FacingRight()))),
                View(Place.Park, Mood.Evening, 1.4f, 0, 40, Pic(Hour, -60, -20, 700).Wobbles(6, .3f), Friend("snail", 560, Pose.Cheer, 1.6f))),
            (WithLetters(new(Place.Park)), Spelled(160, WithEachLetter(4, i => AsOne(Dial($"8:{i * 5:00}", 0, 260, 500, Color.Blue), Friend("zarir", -520, i switch { 0 => Pose.Nose, 1 => Pose.Eyes, 2 => Pose.Mouth, _ => Pose.Clap }, 1, 0)))),
                View(Place.Park, 1.4f, 0, 40, Time("8:15", 130, 90, 640), Friend("bear", -520, Pose.Beg, 1.1f).Feels(Feeling.Hungry))));

    /// <summary>
    /// The component goes on the same group as the pictures, because it finds them as the children
    /// of its own node and counts on their order.
    /// </summary>
    static Node WithEachLetter(int all, Func<int, Node> picture) => AsOne([new GoesOnWithLetters(), .. Enumerable.Range(0, all).Select(picture)]);

    public Node V8()
    {
        // The first argument of Waits counts the pages from 0 and makes the sides alternate, so a
        // page put in between means counting on. Each page names one clock method for its four
        // answers. On the television page the film is 640 by 614, just the screen of a television
        // of size 640, and it brings a small dial so that the time can still be read.
        var quiz = AskOnPages(Place.Market, "zarir",
            Waits(0, Place.Kitchen, Mood.Day, Time, "Bear's lunch is at twelve o'clock.", "12:00", null, ["8:15", "12:00", "9:30", "1:00"], Hungry("bear"),
                Time("12:00", -270, 10, 640), Friend("bear", 480, Pose.Eat, 1.3f, holds: "🍔").Feels(Feeling.Yummy)),
            Waits(1, Place.Bathroom, Mood.Night, Foamy, "Fox brushes his teeth at a quarter past seven.", "7:15", null, ["7:15", "7:45", "1:00", "8:15"], Friend("fox", 0, Pose.Stand, 1.2f).Feels(Feeling.Tired),
                Foamy("7:15", -260, 40, 700), Friend("fox", 480, Pose.BrushTeeth, 1.3f), Pic("🫧", 250, 330, 260).Comes(.4f)),
            Waits(2, Place.Library, Mood.Evening, Book, "Owl opens her book at a quarter to six.", "5:45", null, ["2:15", "4:30", "5:45", "6:15"], Friend("owl", 0, Pose.Think, 1.2f),
                Pic("🐛", -100, 370, 260).Bobs(0, 40, .4f), Book("5:45", -260, -20, 640), Friend("owl", 500, Pose.Read, 1.3f).Feels(Feeling.Surprised)),
            Waits(3, Place.LivingRoom, Mood.Day, Television, "Mouse's film begins at one o'clock.", "1:00", null, ["12:00", "1:00", "10:45", "12:15"], Friend("mouse", 0, Pose.Clap, 1.5f),
                Television("1:00", 280, 0, 640), AsOne(Box(280, 0, 640, 614, 40, "#FFD98A", "#F08A6A"), Pic("🧀", 240, -50, 470).Grows(1.1f, 1.2f, .8f), Dial("1:00", 490, 200, 190, "#2FA6A0")).Comes(1.2f), Friend("mouse", -440, Pose.Eat, 1.7f, holds: "🍿")),
            Waits(4, Place.Bedroom, Mood.Day, Alarm, "Panda's alarm clock rings at a quarter to eight.", "7:45", null, ["7:45", "7:15", "8:15", "8:45"], Friend("panda", 0, Pose.Shoulders, 1.2f).Feels(Feeling.Tired),
                Pic("🛏️", -400, -150, 860), Friend("panda", -380, Pose.Jump, 1, -110).Wears(Clothes.Pyjamas).Feels(Feeling.Scared).Bobs(0, 90, .1f).Bobs(0, 90, .8f).Meant(),
                Alarm("7:45", 440, -50, 560).Bobs(0, 70, .1f, .15f).Bobs(0, 70, .5f, .15f).Bobs(0, 70, .9f, .15f), Text("Rrring!", 120, 60, 300, 600, color: Color.Red, weight: 800).Turned(-8)),
            Waits(5, Place.Playground, Mood.Evening, Ball, "Half past four! I have football now.", "4:30", null, ["9:30", "5:45", "4:30", "4:15"], Friend("zarir", 0, Pose.Cheer, 1.2f),
                Pic("🥅", 330, 20, 1050), Ball("4:30", -200, -200, 520).Moves(530, 130, .1f, .5f), Friend("zarir", -560, Pose.Kick, 1.2f, holds: "empty hands")),
            Waits(6, Place.Forest, Mood.Day, Plate, "Owl is having a late lunch. It's a quarter past two.", "2:15", null, ["10:45", "2:15", "12:00", "1:45"], Hungry("owl"),
                Pic("🐌", -160, -20, 900), Dial("2:15", -10, 60, 500, "#8FBF4A"), Friend("owl", 600, Pose.Eat, 1.2f, holds: "🥪")),
            Waits(7, Place.Hills, Mood.Day, Sun, "Wake up, Teddy! It's a quarter to eleven.", "10:45", null, ["10:45", "1:00", "4:30", "11:15"], Friend("teddy", 0, Pose.Stand, 2.2f).Feels(Feeling.Asleep),
                Sun("10:45", 260, 60, 800), Friend("teddy", -440, Pose.Cheer, 2.4f)),
            Waits(8, Place.Classroom, Mood.Day, Blackboard, "Rabbit's lesson begins at half past nine.", "9:30", null, ["8:15", "7:15", "9:30", "9:15"], Friend("rabbit", 0, Pose.Think, 1.1f),
                Blackboard("9:30", -260, 40, 640), Friend("rabbit", 440, Pose.Point, 1.2f), Friend("pip", 780, Pose.SitOnTheGround, .9f)),
            Waits(9, Place.Restaurant, Mood.Evening, Time, "One more! Bear has dinner at a quarter past eight.", "8:15", null, ["5:45", "8:15", "2:15", "7:45"], Hungry("bear"),
                Time("8:15", -270, 10, 640), Friend("bear", 520, Pose.Eat, 1.9f, -700, holds: "🍕").Feels(Feeling.Yummy)));
        // Ten plates stand for the ten pages of the quiz, so their number follows the number of
        // pages.
        return WithCounter(quiz, View(Place.Restaurant, Mood.Night, 1.2f, 0, 40,
            Plates(10), Friend("bear", -180, Pose.SitOnTheGround, 1.5f).Feels(Feeling.Sick), Alarm("8:45", 400, -190, 330).Wobbles(14, .2f, .1f).Wobbles(14, .7f, .1f), Friend("owl", 760, Pose.Laugh, .95f)))
            .Ends("bear", "Rrring! Is it time for breakfast?");
    }
}

/// <summary>While a word is spelled, only one of these is there: the next one comes with each letter that has found its place.</summary>
public sealed class GoesOnWithLetters : Component
{
    protected override void OnFrame()
    {
        // Needs a SpellPart somewhere above and a node called "places" in it. A place counts once
        // a card lies below it and its name is longer than one character. Counting anew on each
        // frame also covers a card that is taken away again.
        var found = Node.Above<SpellPart>()!.Node["places"].Children.Count(place => place.Name.Length > 1 && place.Below<CardItem>() is not null);
        // With nothing placed, picture 0 is there; after two letters it is picture 2. Once the
        // count reaches the number of pictures, none is active.
        foreach (var (i, picture) in Node.Children.Index()) picture.Active = i == found;
    }
}
