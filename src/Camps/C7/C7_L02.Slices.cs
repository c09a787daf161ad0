/*
 * Builds the scenes of lessons on telling the time, in which a time travels as text such as "8:15"
 * from the page down to the clock that draws it. Time and Dial parse that text; the other clocks,
 * from Cuckoo to Blackboard, put scenery round a Dial. Waits, and Asked inside V4, turn three such
 * pictures into a question with one right answer, and V2, V4 and V8 hand those pages to
 * AskOnPages. V7 spells words instead, with GoesOnWithLetters changing the picture as letters find
 * their places. Positions are centres, y grows upwards, and later pieces in a group lie over
 * earlier ones, so the order of arguments matters.
 */
using static Kestova.Camps.Hours;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Every clock loses what its long hand has walked over, and Bear eats those that are pizzas.
public sealed partial class C7_L02
{
    /// <summary>A pizza that tells the time, with all its numbers. The long hand has eaten what it has walked over.</summary>
    static Node Time(string time, float x, float y, float size)
    {
        // The text has to be hour, colon, minute. Without a colon the second index throws, and
        // anything that isn't a whole number makes int.Parse throw.
        var (hour, minute) = (int.Parse(time.Split(':')[0]), int.Parse(time.Split(':')[1]));
        // Whole quarters that have passed are cut from the front of the string, and what remains
        // names the slices still there: "6:00" keeps "0123", "8:15" keeps "123", "9:30" keeps "23"
        // and "7:45" only "3". The division rounds down, so 8:20 looks like 8:15 in its slices,
        // though the hands get the exact minute.
        var quarters = "0123"[(minute / 15)..];
        // Layers from back to front: pizza, pale middle, numbers, hands. Sine goes to x and cosine
        // to y, so the angle runs clockwise from the top: 3 has sine 1 and lands on the right, 12
        // has cosine 1 and lands on top. Inside that Select, hour is the number being placed, not
        // the hour of the time. Reverse turns round the order in which the hands overlap, and the
        // scale of each is set while the sequence is being read.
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
    /// Piles plates from the bottom up, each 34 higher than the last and every second one 14
    /// further right, so the pile looks uneven. Plates(3) has its big ovals at -325, -291 and -257.
    /// With 0 the group is empty. The pile stands near x -800, so scenes that use it need that edge
    /// free.
    /// </summary>
    static Node Plates(int all) => AsOne(Enumerable.Range(0, all).Select(i => AsOne(
        Oval(-800 + i % 2 * 14, -325 + i * 34, 250, 58, "#FFFFFF", "#B9C8DC"), Oval(-800 + i % 2 * 14, -318 + i * 34, 170, 30, "#E9F0F8", "#D3DFEC"))));

    /// <summary>A clock for a wall, in any colour. What its long hand has walked over is coloured.</summary>
    static Node Dial(string time, float x, float y, float size, Color color)
    {
        // Needs the same form of text as Time, but the minute isn't rounded to quarters here:
        // "8:05" colours five minutes.
        var (hour, minute) = (int.Parse(time.Split(':')[0]), int.Parse(time.Split(':')[1]));
        // The clock is recoloured before the slice is added, and it must contain a Shape, because
        // the result of Get is used without a check.
        var clock = Clock(hour, minute, x, y, size);
        (clock.Get<Shape>()!.Color, clock.Get<Shape>()!.Bottom) = (color.Lighter(.25f), color);
        // On the full hour the long hand has walked over nothing, so the clock goes back without a
        // slice. For "8:45" the slice runs from 0 to 45, paler than the face.
        return minute > 0 ? clock.Slice(0, minute, color.Lighter(.55f)) : clock;
    }

    /// <summary>
    /// The post reaches from -400 up to the middle of the dial: with y 100 its centre is -150 and
    /// its height 500. It comes first so that the dial covers its upper end. A y of -400 or less
    /// leaves no post to draw.
    /// </summary>
    static Node OnAPost(string time, float x, float y, float size, Color color) => AsOne(Plank(x, (y - 400) / 2, 50, y + 400), Dial(time, x, y, size, color));

    /// <summary>
    /// Takes just the text, x, y and size, which is the form Waits asks of a clock; Dial itself has
    /// a colour too and can't be passed there directly. The path is written with the invariant
    /// culture, since a decimal comma would spoil its numbers. Its tip has a negative y because y
    /// runs downwards inside a path. The house ends at y + .4 of the size, so the bird's hole at .6
    /// sits in the roof.
    /// </summary>
    static Node Cuckoo(string time, float x, float y, float size) => AsOne(
        Cut(FormattableString.Invariant($"M {-size * .7f} 0 L 0 {-size * .6f} L {size * .7f} 0 Z"), 20, "#B4553C", "#8F3D2C").At(x, y + size * .34f),
        Box(x, y - size * .1f, size * 1.04f, size, 40, "#C98E5C", "#A9704A"),
        Oval(x, y + size * .6f, size * .36f, size * .36f, "#4A2F1E"), Pic("🐦", x, y + size * .62f, size * .4f).Floating().Bobs(0, 40, .3f),
        Dial(time, x, y - size * .1f, size * .94f, Color.Orange));

    /// <summary>Two bells and two feet.</summary>
    static Node Alarm(string time, float x, float y, float size) => AsOne(
        Pill("foot", x - size * .36f, y - size * .5f, size * .13f, size * .26f, "#C93A34").Turned(-35),
        Pill("foot", x + size * .36f, y - size * .5f, size * .13f, size * .26f, "#C93A34").Turned(35),
        Oval(x - size * .36f, y + size * .44f, size * .4f, size * .34f, "#FFD75A", "#F0A82E").Turned(35),
        Oval(x + size * .36f, y + size * .44f, size * .4f, size * .34f, "#FFD75A", "#F0A82E").Turned(-35),
        Dial(time, x, y, size, "#E5484D"));

    /// <summary>
    /// Twelve bubbles, 30 degrees apart, have their centres on the rim of the dial: both lie .45 of
    /// the size from the middle. The dial comes last and hides their inner halves, so the foam
    /// sticks out to .6 of the size. Whoever changes the .9 must change the .45 with it.
    /// </summary>
    static Node Foamy(string time, float x, float y, float size) => AsOne(
        [.. Enumerable.Range(0, 12).Select(i => MathF.SinCos(i * MathF.PI / 6)).Select(at => Oval(x + at.Sin * size * .45f, y + at.Cos * size * .45f, size * .3f, size * .3f, "#FFFFFF", "#CFEAF8")), Dial(time, x, y, size * .9f, Color.Blue)]);

    /// <summary>
    /// Cover, then paper, then dial. Paper and dial share the same small shift to the right, which
    /// leaves more of the cover showing on the left, like a spine.
    /// </summary>
    static Node Book(string time, float x, float y, float size) => AsOne(
        Box(x, y, size * 1.1f, size * 1.1f, 30, "#7A5BD0", "#5B3FB0"), Box(x + size * .02f, y, size, size * 1.02f, 16, "#FFF9E8", "#F1E3C4"), Dial(time, x + size * .02f, y, size * .94f, Color.Purple));

    /// <summary>
    /// The aerials come before the boxes so that their lower ends vanish behind the set, whose top
    /// is at .53 of the size while the aerials begin at about .47.
    /// </summary>
    static Node Television(string time, float x, float y, float size) => AsOne(
        Pill("aerial", x - size * .14f, y + size * .6f, 14, size * .3f, "#6B7488").Turned(-30), Pill("aerial", x + size * .14f, y + size * .6f, 14, size * .3f, "#6B7488").Turned(30),
        Box(x, y, size * 1.12f, size * 1.06f, 60, "#9AA3B5", "#6B7488"), Box(x, y, size, size * .96f, 40, "#2B3550"), Dial(time, x, y, size * .9f, "#2FA6A0"));

    /// <summary>
    /// The dial is much smaller than the picture, .74 against 1.16 of the size, so that enough of
    /// the ball shows round it to be recognised.
    /// </summary>
    static Node Ball(string time, float x, float y, float size) => AsOne(Pic("⚽", x, y, size * 1.16f), Dial(time, x, y, size * .74f, "#E9EEF5"));

    /// <summary>
    /// The green of this dial is repeated in V8, where the page about Owl's lunch draws a bare Dial
    /// on a snail; change both together.
    /// </summary>
    static Node Plate(string time, float x, float y, float size) => AsOne(Pic("🍽️", x, y, size * 1.16f), Dial(time, x, y, size * .8f, "#8FBF4A"));

    /// <summary>
    /// Only the picture is marked as floating, not the dial in front of it.
    /// </summary>
    static Node Sun(string time, float x, float y, float size) => AsOne(Pic("☀️", x, y, size * 1.2f).Floating(), Dial(time, x, y, size * .74f, "#FFC21F"));

    /// <summary>
    /// Board and dial have the same green, so the clock seems to be drawn on the board. Changing
    /// one colour means changing the other.
    /// </summary>
    static Node Blackboard(string time, float x, float y, float size) => AsOne(
        Box(x, y, size * 1.12f, size * 1.12f, 30, "#B97B45"), Box(x, y, size * 1.02f, size * 1.02f, 16, "#2F7D5B"), Dial(time, x, y, size * .94f, "#2F7D5B"));

    /// <summary>Three clocks in a row, and beside them somebody who waits for one.</summary>
    static QuestionPage Waits(int i, Place place, Mood hour, Func<string, float, float, float, Node> clock, string line, string time, string? reply, string[] three, Node who, params IEnumerable<IPiece?> found)
    {
        // Even pages put the waiting friend on the right and the clocks further left, odd pages
        // the other way round. The friend is placed here with At, so callers can leave x at 0.
        var side = i % 2 == 0 ? 1 : -1;
        // The time is both the answer and the name of a Spot, so it has to be among the three,
        // spelled the same: "07:45" would draw the same clock as "7:45" but is another name. The
        // page number varies the view: page 4 gets 1.45 and -80, page 5 gets 1.6 and 80. The mood,
        // here called hour, and the place go into both views, so the answer appears in the same
        // surroundings as the question.
        return new QuestionPage(line, time, View(new(place, hour), 1.3f + i % 3 * .15f, i % 2 * 160 - 80, 60,
            [who.At(side * 735, -400).Looks(side * -6, -4), .. three.Zip(SideBySide(3, 475), (at, x) => Spot(at, x - side * 235, -120, 460, 500, clock(at, x - side * 235, -120, 390), []))]), reply)
            .Then(View(new(place, hour), 1.5f, i % 2 * 160 - 80, 60, found));
    }

    /// <summary>
    /// Four times are first told and then asked. The scenes in LooksFirst follow the order of the
    /// pages, 8:15, 7:45, 6:00 and 9:30, so a page that moves should take its scene along.
    /// </summary>
    public Node V2()
    {
        // Side mirrors owl, pizza and sign, but not the extra friend, who arrives with a finished
        // position. Pass a friend at 560 with side 1 and at -560 with side -1, or the friend ends
        // up near the owl.
        static Node Told(string time, string word, int side, Node with) => View(new(Place.Kitchen), 1.4f, 0, 40,
            Friend("owl", side * -700, Pose.Point, .95f), Time(time, side * -130, 110, 600), with, Sign(word, side * -130, -300, 80));
        // The pile of empty plates grows by one with each page, from Plates(1) to Plates(4), and
        // must be renumbered when pages are added or change places.
        return AskOnPages(new LookThenTap(), Place.Classroom, "owl",
            Waits(0, Place.Classroom, Mood.Day, Time, "It's a quarter past eight. Which pizza is it?", "8:15", "Yes! One slice is gone, and the hand is on the three.", ["6:00", "8:15", "7:45"], Hungry("bear"),
                Plates(1), Time("8:15", 350, 10, 640), Friend("bear", -330, Pose.Eat, 1.15f, holds: "🍕")),
            Waits(1, Place.Kitchen, Mood.Evening, Time, "It's a quarter to eight. Which pizza is it?", "7:45", "Right! One slice more, and it's eight.", ["7:45", "9:30", "8:15"], Hungry("bear"),
                Plates(2), Time("7:45", -260, 10, 640), Friend("bear", 480, Pose.Eat, 1.35f, holds: "🍕")),
            Waits(2, Place.LivingRoom, Mood.Day, Time, "It's six o'clock. Which pizza is it?", "6:00", "The whole pizza! And Bear is still hungry.", ["9:30", "7:45", "6:00"], Hungry("bear"),
                Plates(3), Friend("bear", -330, Pose.Beg, 1.2f).Feels(Feeling.Hungry), Time("6:00", 350, 10, 640)),
            Waits(3, Place.Room, Mood.Night, Time, "It's half past nine. Fox has eaten half the pizza!", "9:30", "Half past nine, and half is gone.", ["8:15", "9:30", "6:00"], Hungry("fox"),
                Plates(4), Time("9:30", 350, 10, 640), Friend("fox", -330, Pose.Eat, 1.15f, holds: "🍕")))
            .LooksFirst(
                ([("owl", "One slice is gone. It's a quarter past eight.")], Told("8:15", "quarter past", 1, Friend("bear", 560, Pose.Eat, 1.1f, holds: "🍕"))),
                ([("owl", "One slice is still there. It's a quarter to eight.")], Told("7:45", "quarter to", -1, Friend("bear", -560, Pose.Laugh, 1.1f))),
                ([("owl", "The pizza is whole again. It's six o'clock.")], Told("6:00", "o'clock", 1, Friend("bear", 560, Pose.Clap, 1.1f))),
                ([("owl", "Two slices are gone. It's half past nine.")], Told("9:30", "half past", -1, Friend("fox", -560, Pose.Eat, 1.1f, holds: "🍕"))));
    }

    /// <summary>
    /// The x of 0 doesn't matter, since Waits moves the friend to the edge of the page.
    /// </summary>
    static Node Hungry(string who) => Friend(who, 0, Pose.Shoulders, 1.2f).Feels(Feeling.Hungry);

    /// <summary>
    /// The names are those in the lists of three in V4. Everything unknown falls through to the
    /// 4:45 pizza, which is how "quarter to" gets its picture; a misspelled name therefore shows
    /// that pizza instead of failing. The height of -130 matches the Spot that Asked puts round the
    /// picture.
    /// </summary>
    static Node Look(string what, float x) => what switch
    {
        "alarm clock" => Pic("⏰", x, -130, 450),
        "minute" => Pic("⏱️", x, -130, 450),
        "hour" => Pic("⌛", x, -130, 470),
        "a quarter" => Pic(Quarter, x, -130, 430),
        "quarter past" => Time("8:15", x, -130, 400),
        _ => Time("4:45", x, -130, 400),
    };

    /// <summary>
    /// Works like V2, but with words as answers instead of times, so Look draws the choices and
    /// Asked takes the part of Waits.
    /// </summary>
    public Node V4()
    {
        // Whoever needs it stands beside three things.
        static QuestionPage Asked(Place place, Node who, string line, string answer, string reply, string[] three, Node then)
        {
            // The friend's own x decides the side: 730 gives 1 and -720 gives -1. It mustn't be 0,
            // because then nothing moves aside and the friend stands among the three things.
            var side = MathF.Sign(who.Position.X);
            // The answer must be one of the three names, letter for letter. Spot and Look get the
            // same x, so the picture stays in the middle of the area that is tapped.
            return new QuestionPage(line, answer, View(new(place), 1.4f, side * 100, 40,
                [who, .. three.Zip(SideBySide(3, 470), (what, x) => Spot(what, x - side * 230, -130, 450, 480, Look(what, x - side * 230), []))]), reply).Then(then);
        }

        // One framing for the pictures that follow an answer; the pieces keep the order in which
        // they are passed.
        static Node Close(Place place, params IEnumerable<IPiece?> with) => View(new(place), 1.5f, 0, 60, with);
        // The pictures after the answers carry the numbers of their sentences: three stopwatches,
        // coming at .1, .3 and .5, for three minutes, and a pizza of "123" because Mouse already
        // holds a slice. The scenes in LooksFirst are again in the order of the pages.
        return AskOnPages(new LookThenTap(), Place.LivingRoom, "mouse",
            Asked(Place.Bedroom, Friend("panda", -720, Pose.Ears, 1.1f).Feels(Feeling.Angry), "Rrring! What is that?", "alarm clock", "Bear is still asleep.", ["hour", "alarm clock", "a quarter"],
                Close(Place.Bedroom, Friend("bear", -60, Pose.SleepInBed, 1.4f), Pic("⏰", -480, 200, 380).Floating().Bobs(60, 90, 0).Bobs(60, 90, .6f).Sounds("fx:alarm", 0), Friend("panda", 690, Pose.Ears, 1))),
            Asked(Place.Kitchen, Friend("mouse", 730, Pose.Hold, 1.35f, holds: "🥚").Feels(Feeling.Hungry), "Three of these in hot water, and Mouse's egg is ready.", "minute", "Three minutes, and breakfast is ready!", ["minute", "a quarter", "hour"],
                Close(Place.Kitchen, Plank(340, 230, 900, 36), AsOne(SideBySide(3, 280).Select((x, i) => Pic("⏱️", 340 + x, 370, 250).Floating().Comes(.1f + i * .2f))),
                    Friend("mouse", -480, Pose.Clap, 1.6f).Feels(Feeling.Yummy), Table(340, -430, 900, 240), Pic("boiled-egg", 340, 0, 440).Floating().Wobbles(5, .8f))),
            Asked(Place.LivingRoom, Friend("snail", -730, Pose.Stand, 1.5f).Feels(Feeling.Bored), "Snail waits sixty minutes. What does she look at?", "hour", "Turn it, and the next hour begins.", ["a quarter", "minute", "hour"],
                Close(Place.LivingRoom, Pic("⌛", -200, 20, 800).Turns(180, .1f, 1), Friend("snail", 520, Pose.Shrug, 1.5f).Feels(Feeling.Tired))),
            Asked(Place.Party, Friend("owl", 730, Pose.Hold, 1.1f, holds: "🔪"), "Cut a pizza for four. What does each friend get?", "a quarter", "Mouse begins with hers.", ["a quarter", "alarm clock", "minute"],
                Close(Place.Party, Pizza(330, 20, 720, "123", olives: false, isCut: true), Friend("mouse", -430, Pose.Eat, 1.7f, holds: "🍕").Feels(Feeling.Yummy))),
            Asked(Place.Classroom, Friend("owl", -720, Pose.Think, 1.15f), "The long hand points to the right. What do you say?", "quarter past", "Cuckoo! It's a quarter past eight.", ["quarter to", "quarter past", "hour"],
                Close(Place.Classroom, Time("8:15", -280, 40, 740), Pic("🐦", -200, 60, 460).Floating().Moves(480, 130, .1f, .6f), Pic("🎵", 700, 330, 190).Floating().Comes(.6f))),
            Asked(Place.Room, Friend("owl", 730, Pose.Ask, 1.15f), "The long hand points to the left. And now?", "quarter to", "Cuckoo! It's a quarter to five.", ["minute", "quarter past", "quarter to"],
                Close(Place.Forest, Time("4:45", 280, 40, 740), Friend("owl", -480, Pose.Sing, 1.35f), Pic("🎵", -760, 330, 190).Floating().Comes(.3f))))
            .LooksFirst(
                ([("mouse", "Bear puts his alarm clock under three pillows.")], View(new(Place.Bedroom), 1.5f, 0, 40,
                    Pic("⏰", 230, -230, 300).Wobbles(8, .3f).Wobbles(8, 1.2f), Pic("pillow", 250, -60, 520).Floating().Wobbles(3, .4f),
                    Pic("pillow", 230, 70, 520).Floating().Wobbles(3, .6f), Pic("pillow", 260, 200, 520).Floating().Wobbles(3, .8f), Friend("bear", -430, Pose.Ears, 1.15f))),
                ([("mouse", "Sixty seconds make one minute.")], View(new(Place.Kitchen), 1.4f, 100, 40, Pic("⏱️", 230, -20, 640), Friend("mouse", -430, Pose.Clap, 1.15f))),
                ([("mouse", "Sixty minutes make one hour.")], View(new(Place.LivingRoom), 1.4f, -100, 40, Pic("⌛", 230, -20, 640).Turns(180, .5f, .9f), Friend("snail", -430, Pose.Stand, 1.3f))),
                ([("mouse", "Four friends, one pizza, and everybody has a quarter.")], View(new(Place.Party), 1.2f, 0, 40,
                    [.. new[] { "bear", "fox", "pip", "mei" }.Select((who, i) => Friend(who, -660 + i * 440, Pose.Eat, .95f, holds: "🍕").Feels(Feeling.Yummy))])),
                ([("mouse", "First the hour, then the long hand goes on to the three.")], View(new(Place.Classroom), 1.3f, 0, 40, Time("8:15", 200, 90, 680), Friend("owl", -560, Pose.Point, 1.1f))),
                ([("mouse", "The long hand is on the nine. The next hour is coming!")], View(new(Place.Classroom), 1.5f, 100, 40, Time("4:45", 200, 90, 680), Friend("owl", -560, Pose.PointUp, 1.1f))));
    }

    /// <summary>
    /// Each word has its entry in AndThere at the same position, with the pictures for the spelling
    /// and the view for the end. For "clock" the dial goes on five minutes per picture, 8:00, 8:05,
    /// 8:10 and 8:15, and so arrives at the time on the closing pizza. For "hour" the snail moves
    /// 100 to the right each time and cheers from the third picture on.
    /// </summary>
    public Node V7() => SpellThem(
        (Taught("hour", "An hour! All the sand is at the bottom.", "You can't hear its first letter!"), "bw"),
        (new("clock", "clock 8:15", "A clock! It says a quarter past eight.", "It has a face, but no nose."), "ae"))
        .AndThere(
            (WithLetters(new(Place.Park, Mood.Evening)), Spelled(60, WithEachLetter(4, i => AsOne(Pic($"sand/{i}", 0, 250, 500), Friend("snail", i * 100 - 650, i < 2 ? Pose.Stand : Pose.Cheer, 1.3f, 0).FacingRight()))),
                View(new(Place.Park, Mood.Evening), 1.4f, 0, 40, Pic("⌛", -60, -20, 700).Wobbles(6, .3f), Friend("snail", 560, Pose.Cheer, 1.6f))),
            (WithLetters(new(Place.Park)), Spelled(160, WithEachLetter(4, i => AsOne(Dial($"8:{i * 5:00}", 0, 260, 500, Color.Blue), Friend("zarir", -520, i switch { 0 => Pose.Nose, 1 => Pose.Eyes, 2 => Pose.Mouth, _ => Pose.Clap }, 1, 0)))),
                View(new(Place.Park), 1.4f, 0, 40, Time("8:15", 130, 90, 640), Friend("bear", -520, Pose.Beg, 1.1f).Feels(Feeling.Hungry))));

    /// <summary>
    /// Makes all the pictures at once, calling picture with 0 up to all - 1; afterwards they are
    /// only switched on and off. GoesOnWithLetters finds them by their position among the children,
    /// so another node put in front would shift them all.
    /// </summary>
    static Node WithEachLetter(int all, Func<int, Node> picture) => AsOne([new GoesOnWithLetters(), .. Enumerable.Range(0, all).Select(picture)]);

    /// <summary>
    /// The final quiz: ten pages without replies and without scenes to look at first. The times
    /// come in many kinds of clock, each passed to Waits as a method.
    /// </summary>
    public Node V8()
    {
        // The first argument of Waits counts from 0 to 9 and sets side and view, so it should be
        // renumbered when pages move. The picture after an answer draws its time separately from
        // the question, and both must be changed together.
        var quiz = AskOnPages(Place.Market, "zarir",
            Waits(0, Place.Kitchen, Mood.Day, Time, "Bear's lunch is at twelve o'clock.", "12:00", null, ["8:15", "12:00", "9:30"], Hungry("bear"),
                Time("12:00", -270, 10, 640), Friend("bear", 480, Pose.Eat, 1.3f, holds: "🍔").Feels(Feeling.Yummy)),
            Waits(1, Place.Bathroom, Mood.Night, Foamy, "Fox brushes his teeth at a quarter past seven.", "7:15", null, ["7:15", "7:45", "1:00"], Friend("fox", 0, Pose.Stand, 1.2f).Feels(Feeling.Tired),
                Foamy("7:15", -260, 40, 700), Friend("fox", 480, Pose.BrushTeeth, 1.3f), Pic("🫧", 250, 330, 260).Floating().Comes(.4f)),
            Waits(2, Place.Library, Mood.Evening, Book, "Owl opens her book at a quarter to six.", "5:45", null, ["2:15", "4:30", "5:45"], Friend("owl", 0, Pose.Think, 1.2f),
                Pic("🐛", -100, 370, 260).Floating().Bobs(0, 40, .4f), Book("5:45", -260, -20, 640), Friend("owl", 500, Pose.Read, 1.3f).Feels(Feeling.Surprised)),
            Waits(3, Place.LivingRoom, Mood.Day, Television, "Mouse's film begins at one o'clock.", "1:00", null, ["12:00", "1:00", "10:45"], Friend("mouse", 0, Pose.Clap, 1.5f),
                Television("1:00", 280, 0, 640), Friend("mouse", -440, Pose.Eat, 1.7f, holds: "🍿")),
            Waits(4, Place.Bedroom, Mood.Day, Alarm, "Panda's alarm clock rings at a quarter to eight.", "7:45", null, ["7:45", "7:15", "8:15"], Friend("panda", 0, Pose.Shoulders, 1.2f).Feels(Feeling.Tired),
                Pic("🛏️", -400, -150, 860), Friend("panda", -380, Pose.Jump, 1, -110).Wears(Clothes.Pyjamas).Feels(Feeling.Scared).Bobs(0, 90, .1f).Bobs(0, 90, .8f).Meant(),
                Alarm("7:45", 440, -50, 560).Bobs(0, 70, .1f, .15f).Bobs(0, 70, .5f, .15f).Bobs(0, 70, .9f, .15f), Text("Rrring!", 120, 60, 300, 600, color: Color.Red, weight: 800).Turned(-8)),
            Waits(5, Place.Playground, Mood.Evening, Ball, "Half past four! Zarir has football now.", "4:30", null, ["9:30", "5:45", "4:30"], Friend("zarir", 0, Pose.Cheer, 1.2f),
                Pic("🥅", 330, 20, 1050), Ball("4:30", -200, -200, 520).Moves(530, 130, .1f, .5f), Friend("zarir", -560, Pose.Kick, 1.2f, holds: "empty hands")),
            Waits(6, Place.Forest, Mood.Day, Plate, "Owl has a late lunch. It's a quarter past two.", "2:15", null, ["10:45", "2:15", "12:00"], Hungry("owl"),
                Pic("🐌", -160, -20, 900), Dial("2:15", -10, 60, 500, "#8FBF4A"), Friend("owl", 600, Pose.Eat, 1.2f, holds: "🥪")),
            Waits(7, Place.Hills, Mood.Day, Sun, "Wake up, Teddy! It's a quarter to eleven.", "10:45", null, ["10:45", "1:00", "4:30"], Friend("teddy", 0, Pose.Stand, 2.2f).Feels(Feeling.Asleep),
                Sun("10:45", 260, 60, 800), Friend("teddy", -440, Pose.Cheer, 2.4f)),
            Waits(8, Place.Classroom, Mood.Day, Blackboard, "Rabbit's lesson begins at half past nine.", "9:30", null, ["8:15", "7:15", "9:30"], Friend("rabbit", 0, Pose.Think, 1.1f),
                Blackboard("9:30", -260, 40, 640), Friend("rabbit", 440, Pose.Point, 1.2f), Friend("pip", 780, Pose.SitOnTheGround, .9f)),
            Waits(9, Place.Restaurant, Mood.Evening, Time, "One more! Bear has dinner at a quarter past eight.", "8:15", null, ["5:45", "8:15", "2:15"], Hungry("bear"),
                Time("8:15", -270, 10, 640), Friend("bear", 520, Pose.Eat, 1.9f, -700, holds: "🍕").Feels(Feeling.Yummy)));
        // The closing scene follows the last page in the same restaurant: dinner was at 8:15, and
        // the alarm clock now says 8:45. Ends is called on what WithCounter returns, not on the
        // quiz itself.
        return WithCounter(quiz, View(new(Place.Restaurant, Mood.Night), 1.2f, 0, 40,
            Plates(10), Friend("bear", -180, Pose.SitOnTheGround, 1.5f).Feels(Feeling.Sick), Alarm("8:45", 400, -190, 330).Wobbles(14, .2f, .1f).Wobbles(14, .7f, .1f), Friend("owl", 760, Pose.Laugh, .95f)))
            .Ends("bear", "Rrring! Is it time for breakfast?");
    }
}

/// <summary>While a word is spelled, only one of these is there: the next one comes with each letter that has found its place.</summary>
public sealed class GoesOnWithLetters : Component
{
    /// <summary>
    /// Nothing is remembered between calls: the count is taken afresh from the scene, so a letter
    /// that leaves its place brings the earlier picture back.
    /// </summary>
    protected override void OnFrame()
    {
        // Needs a SpellPart somewhere above and a node called "places" in it; without the
        // SpellPart this throws. A place counts once a CardItem is below it, and places whose name
        // is a single character are left out.
        var found = Node.Above<SpellPart>()!.Node["places"].Children.Count(place => place.Name.Length > 1 && place.Below<CardItem>() is not null);
        // With no letter found the first picture shows, with two found the third. Once the count
        // reaches the number of pictures, none of them is active.
        foreach (var (i, picture) in Node.Children.Index()) picture.Active = i == found;
    }
}
