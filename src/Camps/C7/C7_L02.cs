/*
 * Tells the time with a pizza in a lesson of eight parts, of which V1 to V6 are built here. V1 and
 * V6 are stories, V2 and V4 show something first and then ask about it, V3 looks for missing words
 * and V5 is a song. The pizza and dial methods draw a clock for whatever time they are given, and
 * the parts only set them beside the friends. Before any of this runs, a module initializer
 * registers the painted hourglass, which the pictures then find by name.
 */
using static Kestova.Camps.Hours;

namespace Kestova.Camps;

/// <summary>Owl makes a clock out of a pizza. First a quarter of an hour is gone, then the short hand, and then only Bear's tummy knows the time.</summary>
public sealed partial class C7_L02 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A quarter past eight", "🍕");

    /// <summary>
    /// One place for each part, in the order V1 to V8: the second is the classroom that V2 also
    /// names, the last the market of V8. Moving a part means moving its entry here and in Hosts.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Kitchen,
        Place.Classroom,
        Place.Bedroom,
        Place.LivingRoom,
        Place.Kitchen,
        Place.Bedroom,
        Place.Park,
        Place.Market,
    ];

    /// <summary>
    /// Runs in step with Places, so the fourth host, the mouse, belongs to V4 in the living room.
    /// </summary>
    public override string[] Hosts => ["owl", "owl", "panda", "mouse", "owl", "bear", "fox", "zarir"];

    /// <summary>
    /// These are names of pictures. The one for Hour is the same "⌛" that PaintTheHour registers,
    /// so a different sign here would no longer show the painted glass.
    /// </summary>
    const string Minute = "⏱️", Hour = "⌛", AlarmClock = "⏰";

    /// <summary>
    /// The texts come back as literals in V3, V4, Look and V7, and a changed word has to be changed
    /// there too. V3 asks for each of the four once.
    /// </summary>
    public override Word[] Words =>
    [
        new("a quarter", Quarter),
        new("minute", Minute),
        new("hour", Hour),
        new("alarm clock", AlarmClock),
    ];

    /// <summary>
    /// A Phrase can be made from a text with its picture or from a text alone, and both forms stand
    /// here.
    /// </summary>
    public override Phrase[] Phrases => [("What time is it?", AlarmClock), "It's a quarter past eight."];

    public override Phrase[] Tale => ["Owl explains the clock with a pizza.", "Then Bear eats a quarter, and nobody knows what time it is."];

    // The hour is over when all the sand lies below. Before that a third of it falls at a time.
    [System.Runtime.CompilerServices.ModuleInitializer]
    internal static void PaintTheHour()
    {
        // The runtime calls a module initializer once, before other code of the module is used, so
        // both names are known before a page asks for them. This one is the finished hour, with
        // all the sand below.
        Sprite.Paint("⌛", 512, canvas => Hourglass(canvas, 3));
        // What follows "sand" in the name arrives in about: for "sand/2" the first entry is "2".
        // It must be a whole number, or int.Parse throws.
        Sprite.Paint("sand", 512, (canvas, about) => Hourglass(canvas, int.Parse(about[0])));
    }

    /// <summary>
    /// below runs from 0, with all the sand on top, to 3, with all of it at the bottom. The shapes
    /// are laid out for a canvas of 512, with the neck at 256, 256.
    /// </summary>
    static void Hourglass(SkiaSharp.SKCanvas canvas, int below)
    {
        // Both halves meet at y = 256, where the glass is 60 wide. The same outline serves to
        // fill, to clip and to draw the edge, so these three always fit each other.
        const string glass = "M 130 70 H 382 Q 390 190 286 256 Q 390 322 382 442 H 130 Q 122 322 226 256 Q 122 190 130 70 Z";
        Drawn.Fill(canvas, glass, "#E6F6FF", "#C4E6FA");
        // Everything in here is cut off at the glass. That is why the sand below may be drawn as
        // plain shapes that reach past its sides.
        Drawn.Within(canvas, glass, () =>
        {
            // The surface sinks by 42 for each third, from y = 100 over 142 to 184, while the
            // lower edge stays at the neck. At 3 the upper half is empty.
            if (below < 3) Sand($"M 110 {100 + below * 42} H 402 V 256 H 110 Z");
            // Sand runs only while there is some both above and below, so neither the untouched
            // nor the finished glass has a stream.
            if (below is 1 or 2) Drawn.Line(canvas, "M 256 250 V 420", "#F2B53E", 12);
            // The heap grows faster in the middle than at the sides. With 1 its top is at y = 403
            // and its sides at 434; with 3 they are at 329 and 402. Smaller numbers are higher up.
            // These are all whole numbers, so no decimal comma can get into the path.
            if (below > 0) Sand($"M 110 450 V {450 - below * 16} Q 170 {440 - below * 20} 256 {440 - below * 37} Q 342 {440 - below * 20} 402 {450 - below * 16} V 450 Z");
        });
        // The edge comes after the sand, which would otherwise cover the inner half of the line.
        Drawn.Line(canvas, glass, "#8CBBD9", 10);
        // The two wooden boards are 46 thick and come last: they reach over the flat ends of the
        // glass at y = 70 and 442 and hide them.
        Drawn.Line(canvas, "M 110 56 H 402 M 110 456 H 402", "#A9704A", 46);

        void Sand(string outline) => Drawn.Fill(canvas, outline, "#FFCF5C", "#E8A02E");
    }

    // The lesson begins in the morning, and its last slice is eaten at night.
    static Node Kitchen(float zoom, Mood hour, params IEnumerable<Node> with) => View(Place.Kitchen, hour, zoom, with);

    /// <summary>
    /// The pizza loses something from page to page: first a quarter, then the short hand, then the
    /// olives with the numbers and the long hand, and at last everything. Each page builds its own
    /// pizza, so what is gone has to be left out again on the pages after it. Where something
    /// vanishes in the middle of a page, two pizzas stand in the same spot, and one leaves in the
    /// second in which the other comes. Their place, size and second must be equal, or the pizza
    /// jumps. The light goes from day over evening to night.
    /// </summary>
    public Node V1() => Story(
        ([("owl", "Today I'm teaching you to tell the time."), ("bear hungry", "With a pizza? I love school!")],
            Kitchen(1.4f, Mood.Day, Friend("owl", -650, Pose.PointUp, 1.35f, -400), Pizza(0, 10, 700), Friend("bear", 690, Pose.Clap, 1.25f, -400))),
        ([("owl happy", "The carrot is the short hand. The cucumber is the long one.")],
            Kitchen(2, Mood.Day,
                Friend("owl", -560, Pose.Point, 2, -720).FacingRight(),
                Pizza(320, 30, 800, hour: 8).Leaves(2),
                Pizza(320, 30, 800, hour: 8, minute: 0).Appears(2))),
        ([("owl", "Now I'm cutting it into four. Each slice is a quarter.")],
            Kitchen(1.6f, Mood.Day,
                Friend("bear", -650, Pose.Clap, 1.25f, -400).Feels(Feeling.Hungry),
                Pizza(-10, 10, 700, hour: 8, minute: 0).Leaves(1.4f),
                Pizza(-10, 10, 700, hour: 8, minute: 0, isCut: true).Comes(1.4f),
                Friend("owl", 660, Pose.Hold, 1.35f, -400, "🔪"))),
        ([("pip", "The long hand has gone past one slice."), ("owl proud", "Very good! It's a quarter past eight.")],
            Kitchen(1.8f, Mood.Day, Walking(-370, 20, 760, 8, 0, 15), Friend("pip", 450, Pose.Point, 1.6f, -400), Friend("owl", 840, Pose.Clap, .9f, -380))),
        ([("bear", "A quarter … with cheese …")],
            // His nose is nearly in it.
            View(Place.Kitchen, 2, 300, 100,
                Pizza(-290, 80, 800, hour: 8, minute: 15, isCut: true),
                Friend("bear", 520, Pose.Hold, 2.1f, -900).Feels(Feeling.Hungry).Looks(-8))),
        ([("owl", "What time is it now, Pip?"), ("pip worried", "I don't know. Fifteen minutes are gone!")],
            Kitchen(1.5f, Mood.Evening,
                Friend("pip", -580, Pose.Think, 1.7f, -400),
                Pizza(120, 10, 700, "123", hour: 8, minute: 15, isCut: true),
                Friend("owl", 780, Pose.Stand, 1.15f, -400).Feels(Feeling.Surprised))),
        ([("owl angry", "Who ate a quarter of an hour?"), ("bear chews", "Mmm … not me!")],
            // The cheese tells.
            View(Place.Kitchen, Mood.Evening, 1.7f, -200, 80,
            [
                Friend("owl", -700, Pose.Point, 1.3f, -450).Feels(Feeling.Angry),
                Pizza(-130, 0, 700, "123", hour: 8, minute: 15, isCut: true),
                Friend("bear", 590, Pose.Shoulders, 1.9f, -640).Feels(Feeling.Chews),
                Pill("cheese", 258, 56, 440, 20, "#FFD75A").Turned(-23),
            ])),
        ([("fox", "Lunch? I'm on time!")],
            Kitchen(1.4f, Mood.Evening,
                Friend("owl", -740, Pose.Head, 1.1f, -400).Feels(Feeling.Surprised),
                Pizza(-130, 10, 700, "123", hour: 8, minute: 15, isCut: true).Leaves(1.5f),
                Pizza(-130, 10, 700, "123", minute: 15, isCut: true).Appears(1.5f),
                Friend("fox", 1250, Pose.Run, 1.5f, -400).Walks(620).Gets("🥕", 1.5f).Does(Pose.Eat, 1.6f))),
        ([("mouse", "And I like the olives. Goodbye, twelve!")],
            Kitchen(1.9f, Mood.Evening,
                Pizza(330, 30, 800, "123", hour: -1, minute: 15, isCut: true).Leaves(1.8f),
                Pizza(330, 30, 800, "123", olives: false, isCut: true).Appears(1.8f),
                Friend("mouse", -420, Pose.Hold, 2.2f, -410, "🫒"))),
        ([("owl sad", "Now nobody knows the time."), ("bear shy", "I do. My tummy is my alarm clock.")],
            Kitchen(1.5f, Mood.Night, Friend("owl", -560, Pose.SitOnTheGround, 1.5f, -390), Pizza(40, -30, 620, "", olives: false), Friend("bear", 610, Pose.Shoulders, 1.4f, -400))),
        ([("bear", "Rrring!"), ("bear happy", "You see? It's time for pizza number two!")],
            Kitchen(1.7f, Mood.Night,
                Friend("owl", -760, Pose.Jump, 1, -380).Feels(Feeling.Surprised),
                Friend("fox", -370, Pose.Jump, 1, -380).Feels(Feeling.Surprised),
                Friend("bear", 120, Pose.Stand, 1.5f, -410),
                Pic(AlarmClock, 110, -60, 220).Turns(12, .1f, .15f).Turns(-12, .3f, .15f).Turns(12, .5f, .15f).Turns(0, .7f, .15f),
                Pizza(660, 10, 500).Comes(2.2f))));

    /// <summary>Its hours stand on the rim as long as there are olives to count by.</summary>
    static Node Pizza(float x, float y, float size, string quarters = "0123", bool olives = true, int hour = -1, int minute = -1, bool isCut = false)
    {
        // The class name is needed, because the method here hides the imported one of the same
        // name. hour and minute aren't passed on; the hands are added below.
        var pizza = Hours.Pizza(x, y, size, quarters, olives, isCut: isCut);
        // The numbers are children of the pizza, so they are placed from its middle and move along
        // with it. At size 800 they stand 424 away, just outside the rim at 400. Without olives
        // the loop ends before its first round.
        for (var i = 1; olives && i <= 12; i++)
            pizza.Add(Text($"{i}", size * .085f, size * .53f * MathF.Sin(i * MathF.PI / 6), size * .53f * MathF.Cos(i * MathF.PI / 6), size * .2f, color: Color.Ink, weight: 800));
        // The hands come after the numbers and are therefore the last children, which Walking
        // relies on. An hour or minute of -1 stands for a hand that is gone, as on the page where
        // Fox eats the carrot.
        foreach (var hand in Hands(size, hour, minute)) pizza.Add(hand);
        return pizza;
    }

    // The long hand goes on while it is told.
    static Node Walking(float x, float y, float size, int hour, int from, int to)
    {
        var clock = Pizza(x, y, size, hour: hour, minute: from, isCut: true);
        // The last child has to be the long hand, so minute must be given, and nothing may be
        // added to the pizza after its hands. A minute is 6 degrees, and clockwise is negative: 15
        // turns it to -90, and 60 sends it all the way round. The angle counts from the twelve and
        // not from where the hand starts. The short hand stays where it is.
        clock.Children[^1].Turns(-to * 6, 1, 2);
        return clock;
    }

    /// <summary>
    /// Four times are shown first and then asked for. Time takes the eaten slices from the minutes,
    /// so the friends' lines have to agree with it: 8:15 lacks one slice, 9:30 lacks two, and 7:45
    /// has only one left.
    /// </summary>
    public Node V2()
    {
        // side is 1 or -1 and mirrors the picture: the owl stands at 700 on one side, and pizza
        // and sign move 130 towards it. The other friend isn't mirrored here, so the caller has to
        // place it on the free side, at 560 or -560.
        static Node Told(string time, string word, int side, Node with) => View(Place.Kitchen, 1.4f, 0, 40,
            Friend("owl", side * -700, Pose.Point, .95f), Time(time, side * -130, 110, 600), with, Sign(word, side * -130, -300, 80));
        // The pictures in LooksFirst are in the same order as the questions: 8:15, 7:45, 6:00,
        // 9:30. Whoever moves a question moves its picture too. The plates count the questions,
        // from one to four.
        return AskOnPages(new LookThenTap(), Place.Classroom, "owl",
            Waits(0, Place.Classroom, Mood.Day, Time, "It's a quarter past eight. Which pizza is it?", "8:15", "Yes! One slice is gone, and the hand is on the three.", ["6:00", "8:15", "7:45"], Hungry("bear"),
                Plates(1), Time("8:15", 350, 10, 640), Friend("bear", -330, Pose.Eat, 1.15f, holds: "🍕")),
            Waits(1, Place.Kitchen, Mood.Evening, Time, "It's a quarter to eight. Which pizza is it?", "7:45", "Right! One more slice, and it's eight.", ["7:45", "9:30", "8:15"], Hungry("bear"),
                Plates(2), Time("7:45", -260, 10, 640), Friend("bear", 480, Pose.Catch, 1.2f, holds: "🍕").Feels(Feeling.Happy)),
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

    // Panda wants to get up in time, and Bear has tidied the alarm clock away.
    public Node V3() => MissingWords.Ask(new NamedHere(), Place.Bedroom,
        new("It shouts at you in the morning. Rrring! It's an …", "alarm clock", "hour, owl", "Bear has put it to bed!", new(Place.Bedroom) { Without = Furnishing.Bed }, done => done
            ? [Box(150, -40, 700, 620, 70, "#C98E5C", "#A9704A"), Pic("pillow", 150, 130, 640), Pic(AlarmClock, 150, 110, 400).Wobbles(10, .1f, .1f).Wobbles(10, .6f, .1f),
                Duvet(150, -195, 740, 370, Color.Blue), Friend("bear", -450, Pose.Hush, 1.05f), Friend("panda", -780, Pose.Ears, .95f)]
            : [Friend("panda", -260, Pose.Stand, 1.2f)]),
        new("You can clap sixty times before it's over. It's one …", "minute", "hour, day", "Fifty-nine, sixty! Mouse's hands are hot.", new(Place.Playground), done => done
            ? [Friend("mouse", -330, Pose.Cheer, 1.5f), Pic("💨", -30, 190, 260), Pic(Minute, 330, -150, 400).Wobbles(8, .1f)]
            : [Friend("mouse", -260, Pose.Clap, 1.8f)]),
        new("The long hand goes all the way round. That's one …", "hour", "minute, day", "One hour, and Snail is at the garden gate!", new(Place.Garden), done => done
            ? [Pic(Hour, -600, -110, 480).Wobbles(6, .1f), Pic("gate", 420, -80, 760), Friend("snail", -60, Pose.Cheer, 1.6f).FacingRight()]
            : [Walking(60, 60, 620, 8, 0, 60), Friend("snail", -600, Pose.Run, 1.4f).FacingRight()]),
        new("One pizza for four friends. Everybody gets …", "a quarter", "a half, a minute", "Four friends, four quarters! And Bear is taking the plate, too.", new(Place.Kitchen), done => done
            ? [Friend("mouse", -700, Pose.Eat, 1.25f, holds: "🍕"), Friend("fox", -340, Pose.Eat, 1, holds: "🍕"), Friend("pip", 20, Pose.Eat, 1.1f, holds: "🍕"),
                Friend("bear", 420, Pose.Hold, 1.15f, holds: Quarter).Feels(Feeling.Yummy)]
            : [Friend("bear", -540, Pose.Clap, 1.1f).Feels(Feeling.Hungry), Pizza(150, 50, 540, isCut: true)]));

    /// <summary>
    /// Draws the thing that an answer in V4 names. "quarter to" has no case of its own and falls to
    /// the last line, and so would a misspelled name: it shows a quarter to five and doesn't fail.
    /// </summary>
    static Node Look(string what, float x) => what switch
    {
        "alarm clock" => Pic(AlarmClock, x, -130, 450),
        "minute" => Pic(Minute, x, -130, 450),
        "hour" => Pic(Hour, x, -130, 470),
        "a quarter" => Pic(Quarter, x, -130, 430),
        "half a pizza" => Pic(HalfPizza, x, -130, 430),
        "a whole pizza" => Pic(WholePizza, x, -130, 430),
        "quarter past" => Time("8:15", x, -130, 400),
        "half past" => Time("9:30", x, -130, 400),
        _ => Time("4:45", x, -130, 400),
    };

    /// <summary>
    /// Six questions, four about words and two about where the long hand points. The same texts
    /// serve as names of the spots, as answers and as keys for Look, so they have to be spelled
    /// alike in all three.
    /// </summary>
    public Node V4()
    {
        // Whoever needs it stands beside three things.
        static QuestionPage Asked(Place place, Node who, string line, string answer, string reply, string[] three, Node then)
        {
            // The side comes from where the friend already stands: -720 gives -1, and the three
            // things move 230 to the right. The friend must not stand at 0, since then nothing
            // would move out of the way.
            var side = MathF.Sign(who.Position.X);
            // Names and places are paired one by one, so three has to hold three names, with the
            // answer among them. With a step of 470 and a width of 450, a gap of 20 is left
            // between two spots.
            return new QuestionPage(line, answer, View(place, 1.4f, side * 100, 40,
                [who, .. three.Zip(SideBySide(3, 470), (what, x) => Spot(what, x - side * 230, -130, 450, 480, Look(what, x - side * 230), []))]), reply).Then(then);
        }

        // LooksFirst has one picture for each question, in the same order, from the alarm clock to
        // a quarter to five. The last two already show the clocks that Look draws for the right
        // answers, 8:15 and 4:45.
        return AskOnPages(new LookThenTap(), Place.LivingRoom, "mouse",
            Asked(Place.Bedroom, Friend("panda", -720, Pose.Shrug, 1.1f), "What wakes you up in the morning?", "alarm clock", "Bear is still asleep.", ["hour", "alarm clock", "a quarter"],
                View(Place.Bedroom, Mood.Day, 1.5f, Friend("bear", -60, Pose.SleepInBed, 1.4f), Pic(AlarmClock, -480, 200, 380).Bobs(60, 90, 0).Bobs(60, 90, .6f).Sounds("fx:alarm", 0), Friend("panda", 690, Pose.Ears, 1))),
            Asked(Place.Kitchen, Friend("mouse", 730, Pose.Hold, 1.35f, holds: "🥚").Feels(Feeling.Hungry), "I wait for three of these, and my egg is ready.", "minute", "Three minutes, and breakfast is ready!", ["minute", "a quarter", "hour"],
                View(Place.Kitchen, Mood.Day, 1.5f, Plank(340, 230, 900, 36), AsOne(SideBySide(3, 280).Select((x, i) => Pic(Minute, 340 + x, 370, 250).Comes(.1f + i * .2f))),
                    Friend("mouse", -480, Pose.Clap, 1.6f).Feels(Feeling.Yummy), Table(340, -430, 900, 240), Pic("boiled-egg", 340, 0, 440).Floating().Wobbles(5, .8f))),
            Asked(Place.LivingRoom, Friend("snail", -730, Pose.Stand, 1.5f).Feels(Feeling.Bored), "Snail must wait for sixty minutes. How long is that?", "hour", "Turn it, and the next hour begins.", ["a quarter", "minute", "hour"],
                View(Place.LivingRoom, Mood.Day, 1.5f, Pic(Hour, -200, 20, 800).Turns(180, .1f, 1), Friend("snail", 520, Pose.Shrug, 1.5f).Feels(Feeling.Tired))),
            Asked(Place.Party, Friend("owl", 730, Pose.Think, 1.1f), "Cut a pizza for four. What does each friend get?", "a quarter", "I'm starting with mine.", ["a quarter", "half a pizza", "a whole pizza"],
                View(Place.Party, Mood.Day, 1.5f, Pizza(330, 20, 720, "123", olives: false, isCut: true), Friend("mouse", -430, Pose.Eat, 1.7f, holds: "🍕").Feels(Feeling.Yummy))),
            Asked(Place.Classroom, Friend("owl", -720, Pose.Think, 1.15f), "The long hand points to the right. Which clock is it?", "quarter past", "Cuckoo! It's a quarter past eight.", ["quarter to", "quarter past", "half past"],
                View(Place.Classroom, Mood.Day, 1.5f, Time("8:15", -280, 40, 740), Pic("🐦", -200, 60, 460).Moves(480, -190, .1f, .6f), Pic("🎵", 700, 130, 190).Comes(.6f))),
            Asked(Place.Room, Friend("owl", 730, Pose.Ask, 1.15f), "Now it points to the left. Which clock is it?", "quarter to", "Cuckoo! It's a quarter to five.", ["half past", "quarter past", "quarter to"],
                View(Place.Forest, Mood.Day, 1.5f, Time("4:45", 280, 40, 740), Friend("owl", -480, Pose.Sing, 1.35f), Pic("🎵", -760, 330, 190).Comes(.3f))))
            .LooksFirst(
                ([("mouse", "Bear puts his alarm clock under three pillows.")], View(Place.Bedroom, 1.5f, 0, 40,
                    Pic(AlarmClock, 230, -230, 300).Wobbles(8, .3f).Wobbles(8, 1.2f), Pic("pillow", 250, -60, 520).Wobbles(3, .4f),
                    Pic("pillow", 230, 70, 520).Wobbles(3, .6f), Pic("pillow", 260, 200, 520).Wobbles(3, .8f), Friend("bear", -430, Pose.Ears, 1.15f))),
                ([("mouse", "Sixty seconds make one minute.")], View(Place.Kitchen, 1.4f, 100, 40, Pic(Minute, 230, -20, 640), Friend("mouse", -430, Pose.Clap, 1.15f))),
                ([("mouse", "Sixty minutes make one hour.")], View(Place.LivingRoom, 1.4f, -100, 40, Pic(Hour, 230, -20, 640).Turns(180, .5f, .9f), Friend("snail", -430, Pose.Stand, 1.3f))),
                ([("mouse", "Four friends, one pizza, and everybody has a quarter.")], View(Place.Party, 1.2f, 0, 40,
                    [.. new[] { "bear", "fox", "pip", "mei" }.Select((who, i) => Friend(who, -660 + i * 440, Pose.Eat, .95f, holds: "🍕").Feels(Feeling.Yummy))])),
                ([("mouse", "First the hour, then the long hand goes on to the three.")], View(Place.Classroom, 1.3f, 0, 40, Time("8:15", 200, 90, 680), Friend("owl", -560, Pose.Point, 1.1f))),
                ([("mouse", "The long hand is on the nine. The next hour is coming!")], View(Place.Classroom, 1.5f, 100, 40, Time("4:45", 200, 90, 680), Friend("owl", -560, Pose.PointUp, 1.1f))));
    }

    /// <summary>
    /// Each line of the song has its own page, and the clock on it shows the time that is sung. For
    /// "a quarter to" the text needs the hour that is still running: a quarter to three is "2:45",
    /// and a quarter to four is "3:45". Where a bird sits in a tree or somebody sits at a table,
    /// the thing in front comes later in the list.
    /// </summary>
    public Node V5() => Song("owl", "ticktock",
        ("Tick-tock, tick-tock, look at the clock!",
            Kit.Page(Place.Kitchen,
                Cuckoo("12:00", 400, 20, 470),
                Friend("owl", -360, Pose.Dance, 1.3f).Turns(10, 0, .5f).Turns(-10, .5f, .5f).Turns(10, 1, .5f).Turns(-10, 1.5f, .5f).Turns(0, 2, .5f))),
        ("A quarter past one: my soup is all gone!",
            Kit.Page(Place.Kitchen,
                Dial("1:15", 560, 190, 430, Color.Orange),
                Friend("owl", -420, Pose.Shoulders, 1.3f, -330).Feels(Feeling.Sad),
                Friend("mouse", 60, Pose.Laugh, 1.3f, -330).Feels(Feeling.Yummy),
                Table(-180, -430, 1100, 280),
                Pic("plain-bowl", -180, -90, 320))),
        ("A quarter past two: I've lost my shoe!",
            Kit.Page(Place.Bedroom,
                Dial("2:15", 480, 170, 460, "#E8457A"),
                Friend("owl", -330, Pose.Crawl, 1.25f).Wears(Clothes.Pyjamas).Feels(Feeling.Worried),
                Pic("👟", -130, 178, 230).Floating().Turns(14, .4f, .5f).Turns(-14, 1, .5f))),
        ("A quarter to three: a bird in my tree!",
            Kit.Page(Place.Forest,
                OnAPost("2:45", -130, 120, 440, "#3FAE55"),
                Friend("owl", -620, Pose.PointUp, 1.15f),
                Pic("🌳", 500, 60, 1000),
                Pic("branch", 480, 110, 420),
                Pic("🐦", 490, 270, 320).Bobs(0, 40, .4f))),
        ("A quarter to four: it's out of the door!",
            Kit.Page(Place.Hills,
                OnAPost("3:45", 640, 110, 440, Color.Purple),
                Friend("owl", -660, Pose.Head, 1.1f).Feels(Feeling.Surprised),
                Near("open cottage", 40, 0, 880),
                Pic("🐦", 40, -200, 230).Moves(-270, -60, .2f, 1).Grows(1.4f, .2f))),
        ("What time is it now? Moo, says the cow!",
            Kit.Page(
                new Backdrop(Place.Farm, Mood.Night),
                Friend("🐮", 250, Pose.Wave, 1.3f),
                Pic("⌚", 80, 110, 130),
                Friend("owl", -420, Pose.Laugh, 1.2f))));

    /// <summary>
    /// The times belong together: Panda wants to get up at 6:45, and Bear shouts at 2:15, which
    /// leaves four and a half hours for the joke at the end. On the third page the sleeping Panda
    /// leaves in the same second, 1.6, in which the jumping one appears at the same x, so it looks
    /// like one Panda who wakes up.
    /// </summary>
    public Node V6() => Story(
        ([("panda", "Bear, wake me at a quarter to seven, please."), ("bear proud", "Easy! I have an alarm clock, too.")],
            Night(Friend("panda", -620, Pose.Point, 1.2f), Alarm("6:45", 0, 10, 460), Friend("bear", 620, Pose.Laugh, 1.15f))),
        ([("panda tired", "Good night."), ("bear", "Sweet dreams, Panda.")],
            Night(Friend("panda", -330, Pose.SleepInBed, 1.3f), Friend("bear", 560, Pose.Whisper, 1.15f))),
        ([("bear", "Panda! What time is it?"), ("panda scared", "Is it a quarter to seven?")],
            Night(
                Friend("panda", -330, Pose.SleepInBed, 1.3f).Leaves(1.6f),
                Friend("panda", -330, Pose.Jump, 1.02f).Appears(1.6f),
                Friend("bear", 560, Pose.Shout, 1.15f))),
        ([("bear", "No, it's only a quarter past two."), ("panda angry", "Then why are you shouting?")],
            Night(Friend("panda", -480, Pose.Shoulders, 1.2f), Dial("2:15", 60, 210, 440, Color.Purple), Friend("bear", 620, Pose.Point, 1.1f))),
        ([("bear happy", "You can sleep for four more hours. Isn't that nice?")],
            Night(
                Friend("panda", -330, Pose.SleepInBed, 1.3f),
                Pic("pillow", -90, 300, 300).Moves(-90, -60, 1.6f, .5f),
                Friend("bear", 560, Pose.Clap, 1.15f))));

    /// <summary>
    /// All pages of V6 come through here, which keeps the dark bedroom the same from one to the
    /// next.
    /// </summary>
    static Node Night(params IEnumerable<Node> with) => Kit.Page(new Backdrop(Place.Bedroom, Mood.Night), with);
}
