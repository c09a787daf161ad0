/*
 * Makes six activities about telling the time in tens of minutes, from V2 to V7: clock choices on
 * pages, missing words, a story, a song, a page set with rides on the long hand, and a forest full
 * of bird clocks. Each public method returns a whole activity and shares no changing state with
 * the others. They draw on common helpers: Alive sets a dial into an object, Rider finds the place
 * of the long hand's number, and Face turns a text such as "4:40" into a dial. Times are written
 * as on a digital clock, so "ten to twelve" is hour 11, minute 50. Sentences, names and dial times
 * are separate values that nothing compares, so they have to be changed together.
 */
namespace Kestova.Camps;

// Clocks that live where they are needed, and a mouse who rides on their long hands.
public sealed partial class C7_L04
{
    /// <summary>A sunflower, an alarm clock, a clock on a post or one between fork and spoon: its face is half as wide as this.</summary>
    static Node Alive(string what, int hour, int minute, float x, float y, float size) => what switch
    {
        "flower" => AsOne(Pic("🌻", x, y - size * .13f, size * 1.2f).Floating(), Dial(hour, minute, x, y + size * .03f, size * .56f, "#8A5430")),
        "alarm" => AsOne(Pic("⏰", x, y, size).Floating(), Dial(hour, minute, x, y - size * .06f, size * .66f, "#E5484D")),
        "post" => AsOne(Box(x, y - size * .7f, size * .08f, size, 10, "#4E6E8E", "#2F4A66"), Pic("soft light", x, y, size * 1.2f), Dial(hour, minute, x, y, size * .66f, "#2FA39A")),
        _ => AsOne(Pic("🍽️", x, y, size * 1.04f), Dial(hour, minute, x, y, size * .66f, "#57B96A")),
    };

    /// <summary>Mouse sits on the number to which the long hand points.</summary>
    static Node Rider(int minute, float x, float y, float size, Pose pose = Pose.Wave)
    {
        // A minute is six degrees, or pi / 30, counted clockwise from the twelve. That's why the
        // sine goes sideways and the cosine upwards, the other way round from the usual circle.
        // Minute 10 is 60 degrees: .87 to the side and .5 up.
        var (side, up) = MathF.SinCos(minute * MathF.PI / 30);
        // The distance of .58 of the size is more than the dial's radius of .5, so Mouse sits at
        // the rim and doesn't hide the number. With size 900 and minute 10 he is 452 to the right
        // and, after the fifth of the size is taken off, 81 up. V6 reads this position for his
        // ride, so a change here moves that as well.
        return Friend("mouse", x + side * size * .58f, pose, size * .0009f, y + up * size * .58f - size * .2f).Floating().Meant();
    }

    /// <summary>
    /// The page that tells the answer again, used by V2. Mind the names: hour is the mood of the
    /// picture, and at is the hour on the clock. Rider gets 600 and not 900 because the dial is
    /// smaller than the object around it: for a post it's .66 of 900, or 594. Both need the same
    /// middle, or Mouse would miss his number. The guests come before the sign, so they can't cover
    /// the words.
    /// </summary>
    static Node Told(Place place, Mood hour, string what, string words, int at, int minute, params IEnumerable<IPiece?> who) =>
        Close(place, hour, [Alive(what, at, minute, 330, 110, 900), Rider(minute, 330, 110, 600), .. who, Sign(words, 330, -310, 100)]);

    /// <summary>
    /// One question of V2 with its clocks side by side. The answer has to be the name of one of the
    /// clocks, letter for letter, because the names become the spots. Zip pairs each clock with an
    /// x and drops whatever has no partner: a fourth clock without a fourth x would be missing
    /// without any error. An alarm clock is drawn 65 lower than the others. The picture given as
    /// then, and the page under After in the same place, should show the time of the right clock:
    /// 4:40 for "twenty to".
    /// </summary>
    static QuestionPage Three(string line, string answer, string reply, Backdrop place, string what, float[] at, (string Name, int Hour, int Minute)[] clocks, Node then, params IEnumerable<IPiece?> who) =>
        new QuestionPage(line, answer, View(place, 1.45f, 0, 60, [.. clocks.Zip(at, (c, x) => Spot(c.Name, x, 0, 470, 560, Alive(what, c.Hour, c.Minute, x, what is "alarm" ? -90 : -25, 600))), .. who]), reply).Then(then);

    // Bear comes with his spoon each time. When it's lunchtime at last, he sleeps.
    public Node V2() => AskOnPages(Place.Garden, "panda",
            Three("The bee comes at ten past three.", "ten past", "Honey! But it isn't lunchtime, Bear.", new(Place.Garden), "flower", [-380, 130, 640], [("ten past", 3, 10), ("ten to", 2, 50), ("twenty past", 3, 20)],
                Close(Place.Garden, Alive("flower", 3, 10, -330, 130, 1000), Pic("🐝", 150, 380, 280).Wobbles(8, .2f), Hungry(480, 1.6f, -480)),
                Pic("🐝", -770, 130, 280).Bobs(0, 60, .2f)),
            Three("Jun's bus leaves at twenty to five.", "twenty to", "<by=jun>Twenty to five. Wait for me, bus!", new(Place.Street, Mood.Evening), "post", [-720, -260, 200], [("twenty past", 5, 20), ("twenty to", 4, 40), ("ten to", 4, 50)],
                Close(Place.Street, Mood.Evening, Alive("post", 4, 40, 60, 210, 680), Pic("🚌", -480, -60, 900).Moves(-560, -60, .1f, 1.2f), Friend("jun", 860, Pose.Run, 1.5f, -420).Walks(560, .1f).Feels(Feeling.Worried)),
                Friend("jun", 750, Pose.Think, 1.25f, -420)),
            Three("The cockerel crows at twenty past nine.", "twenty past", "Cock-a-doodle-doo! Everybody's up at last.", new(Place.Farm), "alarm", [-310, 190, 690], [("twenty past", 9, 20), ("twenty to", 8, 40), ("ten past", 9, 10)],
                Close(Place.Farm, Alive("alarm", 9, 20, -360, -110, 740).Wobbles(5, .1f), Friend("🐓", -360, Pose.Cheer, .72f, 150).Meant(), Friend("bear", 450, Pose.Ears, 1.6f, -480).Feels(Feeling.Tired).Wears(Clothes.Pyjamas)),
                Friend("🐓", -750, Pose.Sleep, 1.1f, -400)),
            Three("Lunchtime is at ten to twelve.", "ten to", "Lunchtime! Bear? Wake up, Bear!", new(Place.Restaurant), "lunch", [-250, 220, 690], [("ten past", 12, 10), ("ten to", 11, 50), ("twenty to", 11, 40)],
                Close(Place.Restaurant, Alive("lunch", 11, 50, -480, 170, 760), Friend("bear", 290, Pose.Stand, 1.7f, -760).Feels(Feeling.Asleep), TableEdge(-290, "#FFFFFF"), Pic(Pot, -220, -215, 430), Pic("💤", 660, 300, 260)),
                Hungry(-800, .95f, -380)))
            .After(
                ([("", "The long hand is on the two. It's ten past three.")], Told(Place.Garden, Mood.Day, "flower", "ten past", 3, 10, Pic("🐝", -560, 130, 560).Bobs(0, 70, .2f))),
                ([("", "The long hand is on the eight. It's twenty to five.")], Told(Place.Street, Mood.Evening, "post", "twenty to", 4, 40, Friend("jun", -540, Pose.Run, 1.55f, -420).FacingRight())),
                ([("", "The long hand is on the four. It's twenty past nine.")], Told(Place.Farm, Mood.Day, "alarm", "twenty past", 9, 20, Friend("🐓", -540, Pose.Cheer, 1.5f, -420))),
                ([("", "The long hand is on the ten. It's ten to twelve.")], Told(Place.Restaurant, Mood.Evening, "lunch", "ten to", 11, 50, Hungry(-560, 1.5f, -440))));

    /// <summary>
    /// Each question has one function for both of its pictures, and done tells which one is wanted.
    /// What differs between them is what the child sees as the result: the ball leaves Jun's hands
    /// and turns up in Bear's mouth. A null stands for nobody, so Owl is only in the last picture
    /// once it's solved. At bedtime the two pictures have nothing in common, and the solved one
    /// lays a bathroom over the living room.
    /// </summary>
    public Node V3() => MissingWords.Ask(new NamedHere(), Place.Playground,
        new("A ball, an apple, and no lesson for ten minutes. It's …", "break", "bedtime, lunchtime", "It's break. Bear, that isn't an apple!", new(Place.SchoolYard), done =>
        [
            Friend("jun", -580, done ? Pose.Head : Pose.Hold, 1.2f, holds: done ? null : "⚽"),
            Friend("bear", 130, done ? Pose.Eat : Pose.Hold, 1.25f, holds: done ? "⚽" : "🍎"),
        ]),
        new("Wash your hands and sit down. The rice is ready. It's …", "lunchtime", "bedtime, break", "It's lunchtime! Bear has brought his own spoon.", new(Place.Classroom), done =>
        [
            done ? Hungry(-480, 1.5f, -600).FacingRight() : Friend("owl", -480, Pose.Explain, 1.5f, -560),
            Friend("mei", 270, done ? Pose.Eat : Pose.Shoulders, 1.4f, -560, done ? "🍚" : null), AsOne(TableEdge(-250, "#F4A968")).Sized(1.1f),
        ]),
        new("Brush your teeth and find Teddy. It's …", "bedtime", "lunchtime, breakfast time", "It's bedtime. Teddy has washed behind his ears!", new(Place.LivingRoom, Mood.Evening), done => done
            ? [Landscape(new(Place.Bathroom, Mood.Evening), 1.4f, 0, 60), Friend("jun", -500, Pose.BrushTeeth, 1.25f).Wears(Clothes.Pyjamas), Pic("🧸", 130, -60, 620), Pic("🫧", -130, 230, 300).Comes(.1f), Pic("🫧", 380, 230, 270).Comes(.4f)]
            : [Friend("jun", -200, Pose.Think, 1.35f)]),
        new("The last lesson ends at three. That's when we …", "finish", "begin, read", "We finish! And who is first? The teacher!", new(Place.SchoolYard, Mood.Evening), done =>
        [
            Friend("jun", done ? -760 : -500, done ? Pose.Run : Pose.Stand, 1.1f).FacingRight(), Friend("pip", done ? -350 : 60, done ? Pose.Run : Pose.Think, 1.1f).FacingRight(),
            done ? Friend("owl", 0, Pose.Run, 1.4f).FacingRight().Walks(250, .1f) : null,
        ]));

    /// <summary>
    /// Everything is drawn around 0, 0, so a caller can move or shrink the bed as one piece, as V6
    /// does for the bedroom. The duvet has to come last, since it lies over Teddy.
    /// </summary>
    static Node TeddyInBed() => AsOne(Pic("scenery/wooden bed", 0, 0, 1150).Floating(), Pic("🧸", -200, 110, 460).Turned(70), Duvet(170, 20, 620, 280, Color.Blue, Side.Left));

    /// <summary>It stands on the floor, and Jun can reach its hands. Minutes count on from the hour that it shows first.</summary>
    static Node TallClock(float x, int hour, int minute, int by = 0, float at = 0, float seconds = 1.4f)
    {
        // SetTime puts the hands at the first time, and the turns below then lead away from it.
        // With by = 0 they lead to the very same time, so the clock simply stands.
        var clock = Dial(hour, 0, x, 170, 560, "#B9733F").SetTime(hour, minute);
        // The hour hand moves 30 degrees an hour and half a degree a minute, and clockwise is
        // negative. From 8:40 with by = -90 the sum is 240 - 25 = 215 degrees, which is where the
        // hand stands at 7:10. Minutes below 0 or above 59 need no carrying over into the hour.
        clock["hour"].Turns(-(hour * 30 + (minute + by) / 2f), at, seconds);
        // The angle isn't cut down to one turn, because the whole turns are what one should see.
        // From 8:40 with by = -90 the hand goes from -240 to 300: 540 degrees backwards, or one
        // and a half rounds for an hour and a half. Reduced to a single turn, it would still end
        // on the two, but the rounds would be lost.
        clock["minute"].Turns(-(minute + by) * 6, at, seconds);
        return AsOne(Box(x, -60, 640, 1120, 120, "#C98E5C", "#8F5A35"), Box(x, -330, 380, 330, 30, "#5B3620", "#3E2414"),
            Box(x, -250, 18, 190, 8, "#FFD76A"), Oval(x, -345, 130, 130, "#FFE08A", "#E0A02E"), clock);
    }

    /// <summary>
    /// Keeps Jun's height and his pyjamas the same on the story's pages beside the tall clock. On
    /// the last page he lies in bed and is drawn without this helper.
    /// </summary>
    static Node Jun(float x, Pose pose, Feeling feels, float size = 1.5f) => Friend("jun", x, pose, size, -480).Wears(Clothes.Pyjamas).Feels(feels);

    /// <summary>
    /// Each page has to begin with the time at which the one before it ended. 8:40 less 90 minutes
    /// is 7:10, less 80 more is 5:50, which stands still for a page, and 180 minutes forward make
    /// it 8:50, as on the dial in the bedroom. Whoever changes one by must also change the next
    /// page's start and the time that is spoken.
    /// </summary>
    public Node V4() => Story(
        ([("mum", "Jun, it's twenty to nine. Bedtime!")],
            View(Place.LivingRoom, Mood.Night, 1.5f, TallClock(-60, 8, 40), Friend("mum", -650, Pose.Point, 1.45f, -480), Jun(600, Pose.Refuse, Feeling.Surprised))),
        ([("jun happy", "Is it? My clock says ten past seven.")],
            View(Place.LivingRoom, Mood.Night, 1.5f, 300, TallClock(-330, 8, 40, -90, .2f), Jun(330, Pose.Point, Feeling.Happy, 1.6f))),
        ([("mum surprised", "Really? And now?"), ("jun happy", "Now it's ten to six!")],
            View(Place.LivingRoom, Mood.Night, 1.5f, -300, TallClock(330, 7, 10, -80, .3f), Jun(-330, Pose.Point, Feeling.Proud, 1.6f))),
        ([("mum happy", "Wonderful! Then you have time for your homework.")],
            View(Place.LivingRoom, Mood.Night, 1.5f, [
                TallClock(-620, 5, 50), Friend("mum", -50, Pose.Explain, 1.4f, -480),
                .. Enumerable.Range(0, 7).Select(i => Pic("📚", 360 + i % 2 * 18, -330 + i * 125, 260).Comes(.3f + i * .2f)), Jun(700, Pose.Shoulders, Feeling.Surprised, 1.2f),
            ])),
        ([("jun worried", "Wait, Mum! The clock is wrong.")],
            View(Place.LivingRoom, Mood.Night, 1.5f, TallClock(60, 5, 50, 180, .2f, 2.4f), Jun(-470, Pose.Point, Feeling.Worried), Friend("mum", 670, Pose.Laugh, 1.45f, -480))),
        ([("jun tired", "It's bedtime! Good night!")],
            View(Place.Bedroom, Mood.Night, 1.4f, 0, 60, Friend("jun", -160, Pose.SleepInBed, 1.75f, -420), Dial(8, 50, 620, 250, 400, "#B9733F"), Pic("📚", 620, -230, 400)).Bare(Furnishing.Bed)));

    /// <summary>
    /// Each line of the song has its own picture, and the clock in it must show what is sung: 8:10,
    /// 10:10, 3:10 and 8:50. The lunch line names no time; its dial shows 11:50, which is lunchtime
    /// in V2 as well. The table edge comes after the friends, so that they sit behind it, and the
    /// bowl comes after the edge, so that it stands on top.
    /// </summary>
    public Node V5() => Song("jun", "schoolbell",
        ("School starts at ten past eight, and Fox is nearly late!",
            Close(Place.SchoolYard, Alive("post", 8, 10, -460, 140, 960), Pic("🎒", 800, 190, 300).Turns(40, .2f, 1.2f), Friend("fox", 700, Pose.Run, 1.6f, -400).Walks(330, .1f).Feels(Feeling.Worried))),
        ("At ten past ten it's break, and Bear has cherry cake!",
            Close(Place.Park, Alive("post", 10, 10, 470, 140, 960), Friend("bear", -360, Pose.Eat, 1.7f, -480, "🍰"), Near("wildflowers", 860, -400, 700))),
        ("At lunchtime we have rice, it's hot and very nice!",
            Close(Place.Restaurant, Dial(11, 50, -580, 215, 450, "#57B96A"), Friend("owl", 60, Pose.Eat, 1.5f, -600, "🍚"), Friend("jun", 610, Pose.Eat, 1.5f, -600, "🍚"), TableEdge(-280, "#FFFFFF"), Pic("🍚", -460, -190, 330))),
        ("At ten past three we're free, we run home for our tea!",
            Close(Place.Street, Mood.Evening, [Alive("post", 3, 10, -600, 170, 820), .. new[] { "pip", "mei", "fox" }.Zip(new[] { -130f, 270, 670 }, (who, x) => Friend(who, x, Pose.Run, 1.25f, -400))])),
        ("At bedtime, ten to nine, the stars begin to shine!",
            Close(Place.Hills, Mood.Night, Pic("soft light", -430, 130, 1500), Alive("post", 8, 50, -430, 130, 960),
                Friend("jun", 330, Pose.WakeUp, 1.45f, -430).Wears(Clothes.Pyjamas).Feels(Feeling.Tired), Pic("🧸", 740, -230, 400), Pic("⭐", 90, 400, 150).Comes(.4f),
                Pic("⭐", 700, 330, 190).Comes(.8f))));

    // What each hour needs stands there, and on the last two clocks Mouse waits for a ride.
    public Node V6()
    {
        // The three things are moved 315 to the right to leave the left side to whoever is asking.
        // The answer must equal one of their names, capitals included, as with "Teddy". The
        // larger, lower place depends on the name "soup" and not on the picture, so renaming it
        // would shrink the pot from 500 to 390. Zip takes three things at most.
        static QuestionPage Needed(string line, string answer, string reply, Backdrop place, Node who, Node then, params IEnumerable<(string Name, Sprite Picture)> things) =>
            new QuestionPage(line, answer, View(place, 1.4f, 0, 60, [who, .. things.Zip(SideBySide(3, 430), (t, x) => Spot(t.Name, t.Picture, x + 315, t.Name is "soup" ? -180 : -150, t.Name is "soup" ? 500 : 390))]), reply).Then(then);
        // The long hand waits at the twelve, and some numbers are made of cheese.
        static QuestionPage Ride(string line, int right, string reply, Place place, int hour, int minute, float x, Color rim)
        {
            // Both dials, the cheese and the mouse are placed from this size and this middle. The
            // 350 in At is the ring of numbers at size 900 and doesn't follow by itself when the
            // size changes.
            const float size = 900, y = 60;
            // The numbers for ten past, twenty past, twenty to and ten to. A ride can only ask for
            // one of these, because no other number gets a spot to tap. At places them by 30
            // degrees each: on the dial at x = 260 the two lies at about 563, 235.
            int[] cheese = [2, 4, 8, 10];
            (float X, float Y) At(int number) => (x + MathF.Sin(number * MathF.PI / 6) * 350, y + MathF.Cos(number * MathF.PI / 6) * 350);
            // Two equal dials are needed: the first loses some of its numbers and belongs to the
            // question, the second keeps them all and moves after the answer. Both start at the
            // full hour in the same place, so the second seems to be the first one coming to life.
            var (waits, turns) = (Dial(hour, 0, x, y, size, rim), Dial(hour, 0, x, y, size, rim));
            // The dial's own number goes where a piece of cheese with the same number will lie, or
            // it would be there twice. Pieces without a label are passed over before their text is
            // read. A label that isn't a whole number would make int.Parse throw.
            foreach (var number in waits.Children.Where(piece => piece.Get<Label>() is { } label && cheese.Contains(int.Parse(label.Text)))) number.Hide();
            // The short hand moves on as well, because at ten past six it's a little beyond the
            // six: 180 + 5 = 185 degrees, from 180 at the start.
            turns["hour"].Turns(-(hour * 30 + minute / 2f), .2f, 1);
            // From the twelve to the asked minute: 60 degrees for minute 10, 240 for minute 40.
            // The start at .2 and the length of 1 are the same as in Mouse's move below, and they
            // have to stay equal for him to keep up with the hand.
            turns["minute"].Turns(-minute * 6, .2f, 1);
            // These two riders are never shown; they only lend their positions. For the dial at x
            // = 260 Mouse sets out from 260, 402 above the twelve and arrives at 712, 141 beside
            // the two.
            var (from, to) = (Rider(0, x, y, size).Position, Rider(minute, x, y, size).Position);
            // The spots are named after their numbers, so right has to be one of the cheese
            // numbers. Mouse thinks on the side where the dial isn't: at -600 when x is above
            // zero, otherwise at 600. The cheese comes after the dial and so lies on top of it.
            return new QuestionPage(line, $"{right}", Close(place, Mood.Evening, [waits, Friend("mouse", x > 0 ? -600 : 600, Pose.Think, 1.7f, -420),
                .. cheese.Select(number => Spot($"{number}", At(number).X, At(number).Y, 210, 210, AsOne(Oval(At(number).X, At(number).Y, 200, 200, "#FFD65A", "#F2A93B"), Text($"{number}", 120, At(number).X, At(number).Y, 200, weight: 800))))]), reply)
                .Then(Close(place, Mood.Evening, turns, Friend("mouse", from.X, Pose.Cheer, .9f, from.Y).Floating().Moves(to.X, to.Y, .2f, 1).Meant()));
        }
        // Four things to find, then two rides. The six pages under After follow the same order and
        // have to be moved along with their questions. In a ride the number and the minute are
        // given separately and must agree, five minutes to a number: 2 with 10, 8 with 40. In the
        // last two pages Dial and Rider share one middle for the same reason.
        return AskOnPages(Place.Playground, "bear",
            Needed("It's break! What do Mei and Jun want to kick?", "ball", "Goal! With a spoon!", new(Place.SchoolYard), AsOne(Friend("mei", -800, Pose.Clap, .85f, -380), Friend("jun", -545, Pose.Cheer, .85f, -400)),
                Close(Place.SchoolYard, Hungry(480, 1.6f, -460), Pic("🥅", -560, -60, 760), Pic("⚽", 170, -100, 300).Moves(-640, -90, .1f, .6f).Turns(300, .1f, .6f), Friend("jun", -130, Pose.Head, 1.2f, -420)),
                ("kite", "🪁"), ("ball", "⚽"), ("skate", "🛼")),
            Needed("It's lunchtime! Which food must be hot?", "soup", "One bowl for you, one pot for me.", new(Place.Restaurant), Friend("mouse", -640, Pose.Think, 1.5f, -400),
                Close(Place.Restaurant, Hungry(130, 1.6f, -560), TableEdge(-290, "#FFFFFF"), Pic(Pot, -370, -130, 620), Friend("mouse", 690, Pose.Eat, 1.1f, -310, "🥣").Meant()),
                ("soup", Pot), ("ice cream", "🍦"), ("apple", "🍎")),
            Needed("It's bedtime! Where's Jun's bear?", "Teddy", "Teddy, that's Jun's bed!", new(Place.Bedroom, Mood.Evening), Friend("jun", -600, Pose.Think, 1.25f, -400),
                View(Place.Bedroom, Mood.Night, 1.4f, 0, 60, TeddyInBed().At(-230, -170), Pic("💤", -300, 300, 240), Friend("jun", 640, Pose.Shrug, 1.35f, -420).Wears(Clothes.Pyjamas)).Bare(Furnishing.Bed),
                ("duck", "rubber-duck"), ("robot", "🤖"), ("Teddy", "🧸")),
            Needed("It's time to finish! What's ringing?", "bell", "Ding-dong! Goodbye, school!", new(Place.SchoolYard, Mood.Evening), Friend("owl", -600, Pose.Stand, 1.35f, -400),
                Close(Place.Street, Mood.Evening,
                    [Bell(0, 210, 560),
                        .. new[] { "jun", "owl", "mei", "fox" }.Zip(new[] { -720f, -310, 310, 710 }, (who, x) => Friend(who, x, Pose.Jump, 1.1f, -400).Bobs(0, 70, .2f, .4f))]),
                ("trumpet", "🎺"), ("bell", "🔔"), ("drum", "🥁")),
            Ride("Ten past six! Where must the long hand go?", 2, "To the two! Mouse is having a ride.", Place.Library, 6, 10, 260, "#8C6BD1"),
            Ride("Twenty to three! Where must it go now?", 8, "To the eight! Hold on, Mouse.", Place.Classroom, 2, 40, -260, "#E5565C"))
            .After(
                ([("", "The bell is ringing. It's break!")],
                    Close(Place.Playground, Pic("swing", 0, 60, 980), Friend("jun", 0, Pose.Sit, 1.2f, -230),
                        Friend("mei", -640, Pose.Jump, 1.35f, -420).Bobs(0, 80, .2f, .4f), Friend("owl", 700, Pose.Hold, 1.25f, -420, "🔔"))),
                ([("", "The soup is hot. It's lunchtime!")], Close(Place.Restaurant, Friend("mei", -480, Pose.Eat, 1.45f, -600, "🍚"), Hungry(420, 1.55f, -620).FacingRight(), TableEdge(-280, "#FFFFFF"), Pic(Pot, -60, -215, 360))),
                ([("", "The moon is up. It's bedtime.")], View(Place.Bedroom, Mood.Night, 1.4f, 0, 60, Friend("jun", -230, Pose.SleepInBed, 1.65f, -420), Pic("🌙", 620, 290, 330), Pic("🧸", 640, -190, 460)).Bare(Furnishing.Bed)),
                ([("", "Close your books! Lessons finish at three.")],
                    Close(Place.Classroom, Mood.Evening, Friend("owl", -520, Pose.Cheer, 1.5f, -600), Friend("jun", 130, Pose.Cheer, 1.35f, -600),
                        Friend("pip", 620, Pose.Cheer, 1.4f, -600), TableEdge(-290, "#F4A968"), Pic("📚", -160, -170, 300), Pic("📚", 380, -170, 300))),
                ([("", "Ten past: the long hand is on the two.")], Close(Place.Library, Dial(6, 10, 60, 60, 920, "#8C6BD1"), Rider(10, 60, 60, 900))),
                ([("", "Twenty to: the long hand is on the eight.")], Close(Place.Classroom, Mood.Evening, Dial(2, 40, 60, 60, 920, "#E5565C"), Rider(40, 60, 60, 900))));
    }

    public Node V7()
    {
        // One hint serves all five questions. The time texts in the list below are more than
        // labels: each one is the name of a spot, the answer to a question and what Face reads its
        // hour and minute from, so it needs the form "4:40".
        const string wrong = "Look at the long hand.";
        (string Time, Sprite Bird, Color Wall)[] clocks =
        [
            ("8:10", "🐓", "#F28B82"), ("6:20", "🦉", "#FBC15E"), ("4:40", "🐧", "#8FD18A"), ("1:50", "🦆", "#7DB8F0"),
            ("5:50", "🦜", "#C79BE8"), ("3:10", "🐥", "#F28B82"), ("7:40", "🦩", "#8FD18A"), ("11:50", "🐦", "#FBC15E"),
        ];
        // Bear wants to sleep on, but a bird comes out of each clock that is found, and sings on the bough from then on.
        (Pose Pose, Feeling Feels)[] bear = [(Pose.SitOnTheGround, Feeling.Asleep), (Pose.Stand, Feeling.Tired), (Pose.Ears, Feeling.Worried), (Pose.Refuse, Feeling.Angry), (Pose.Beg, Feeling.Sad)];
        // One entry for each of the five questions, as in the list of bears above: it gets light
        // while he gives up his sleep. A sixth question needs a sixth entry in both.
        Mood[] hours = [Mood.Evening, Mood.Evening, Mood.Evening, Mood.Day, Mood.Day];
        // One bird for each clock, in the order of clocks. The same nodes go into the scenery and
        // to ThreeAwake, so don't build them a second time for one of the two: it would then hold
        // birds that aren't on the bough.
        Node[] singers = [.. clocks.Zip(SideBySide(clocks.Length, 185), (clock, x) => Later(Pic(clock.Bird, x + 190, 425, 190).Bobs(0, 24, .2f, .4f)))];
        // Two more hang there that nobody asks for: the last one isn't left alone.
        Node[] houses = [.. clocks.Concat([("5:15", "🐦", "#7DB8F0"), ("2:45", "🐥", "#F28B82")]).Select(clock => Spot(clock.Time, 0, 0, 400, 400, AsOne(House(clock.Wall), Face(clock.Time, 340)),
            House(clock.Wall), Oval(0, 0, 320, 320, "#7A4A2E", "#4A2B1B"), Pic(clock.Bird, 0, 20, 400).Floating().Comes(.1f).Wobbles(12, .4f)))];
        // The order of the questions is part of the puzzle. Two clocks say ten past, 8:10 and
        // 3:10, so the last question has a single answer left only because 8:10 was found in the
        // first. The five ask for 1, 2, 3, 1 and 1 clocks, which makes all eight birds and fits
        // the counts in the replies: three after the second question, six after the third. Several
        // answers are joined by commas without spaces.
        var scene = LookFirst.ThenTap(new C7_L04_V7(), Place.Forest, [],
            [
                WithEachQuestion(hours.Select(hour => Landscape(new(Place.Forest, hour), 1.3f, 0, 60))),
                Stroke("M -1000 -352 Q 0 -318 1000 -352", 34, "#A9714B", "#7A4A2E"), Near("bough", -900, 400, 500), .. singers,
                WithEachQuestion(bear.Select(now => Friend("bear", 270, now.Pose, 1.05f, -430).Wears(Clothes.Pyjamas).Feels(now.Feels))),
                AsOne(new ThreeAwake { Singers = singers }),
            ],
            houses,
            Ask("The cockerel gets up at ten past eight.", "8:10", wrong).Reply("Cock-a-doodle-doo! Bear is still asleep."),
            Ask("Two clocks say twenty to. Find them both!", "4:40,7:40", wrong).Reply("Now three birds are singing. Poor Bear!"),
            Ask("Three clocks say ten to. Find them all!", "1:50,5:50,11:50", wrong).Reply("Six birds! Bear can't sleep."),
            Ask("Which one has the long hand on the four?", "6:20", wrong).Reply("Right! The four means twenty minutes."),
            Ask("One more bird! Its clock says ten past.", "3:10", wrong).Reply("Bear is awake, and he's singing, too!"));
        // The last picture, with all the birds around Bear. Even places go left and odd ones
        // right, the first two of every four stand at 560 and the others at 830, and the first
        // four are in the upper row. The sixth bird has i = 5: right, 560, lower row. There are
        // just eight such places, and a ninth bird would cover the fifth.
        var choir = Later(Photo(Close(Place.Forest,
            [
                Stroke("M -1000 -20 Q -700 10 -430 -40", 40, "#A9714B", "#7A4A2E"), Stroke("M 1000 -20 Q 700 10 430 -40", 40, "#A9714B", "#7A4A2E"),
                .. clocks.Select((clock, i) => Pic(clock.Bird, (i % 2 * 2 - 1) * (i % 4 < 2 ? 560 : 830), i < 4 ? 170 : -250, 310).Bobs(0, 40, .1f * i, .4f)),
                Friend("bear", 0, Pose.Sing, 1.5f, -460).Wears(Clothes.Pyjamas),
            ]), 0, 0, World.Width));
        // The picture is as wide as the world and lies over the clocks, so it mustn't take the
        // taps that are meant for them.
        choir.Touchable = false;
        // Place 5 is the clock "3:10", the only answer to the last question, which is why the
        // choir hangs on that one. If the clocks are put in another order or another question
        // comes last, this number has to change too.
        houses[5]["right"].Add(new ComesAlive { Does = choir });
        // Added after everything else, so that it covers the forest when it comes.
        scene.Add(choir);
        return scene;

        // Drawn around 0, 0 like Face, so that the two fit together in a spot. Each spot uses it
        // twice: with its face on, and opened, where a dark hole of 320 and the bird take the
        // place of the face of 340.
        static Node House(Color wall) => AsOne(Box(0, 300, 12, 260, 4, "#8A5A3C"), Box(0, -8, 372, 362, 60, wall.Lighter(.25f), wall),
            Cut("M -196 -135 L 0 -226 L 196 -135 Z", 22, "#B9733F", "#8A4F2A"), Box(0, -200, 300, 34, 17, "#B9733F", "#8A4F2A"));
    }

    /// <summary>The clock that says "4:40".</summary>
    static Node Face(string time, float size, Color? rim = null) => Dial(int.Parse(time.Split(':')[0]), int.Parse(time.Split(':')[1]), 0, 0, size, rim);
}
