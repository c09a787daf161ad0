/*
 * Builds four exercises: a story in twelve pictures, a quiz with a tale after it, sentences with
 * gaps, and a walk on which things are tapped. Small helpers draw what comes back on several
 * pages, such as the station with its clock, the signposts and the bench. Where something can be
 * chosen, a Spot gets its usual look first and then the pieces for when it is found. V7 depends
 * most on its order of steps: the snails are made before the pages that refer to them, and the
 * cards are collected from the finished pages.
 */
using static Kestova.Camps.CloseUps;
using static Kestova.Camps.Houses;

namespace Kestova.Camps;

// Mouse looks for a station that stands behind her, and Snail crawls home.
public sealed partial class C6_L12
{
    /// <summary>
    /// A figure and its speaker go by the same string: in V4 Driver says a line and is drawn with
    /// the same value. In V6 the officer's lines have her emoji written out after by=, so a change
    /// to Officer has to be made there too, down to the skin tone.
    /// </summary>
    const string Officer = "👮🏻‍♀️", Driver = "👨🏻‍✈️";

    /// <summary>
    /// The hour is fixed at 3: the minutes are 0 on the earlier pages and 5 where Mouse says it's
    /// five past three. The dial is placed in parts of the house, so a station of 860 at -430 has
    /// its clock at about -430 + 632 = 202, with a size of about 267.
    /// </summary>
    static Node Station(float x, float size, float y, int minutes) => AsOne(House("station", x, size, y).Floating(), Clock(3, minutes, x, y + size * .735f, size * .31f));

    static Node Town(float zoom, float x, params IEnumerable<IPiece?> with) => Town(Mood.Day, zoom, x, with);

    /// <summary>
    /// The last value of the view is fixed at 40 here. A page that needs another one, like Bear's
    /// with -330, calls View itself.
    /// </summary>
    static Node Town(Mood hour, float zoom, float x, params IEnumerable<IPiece?> with) => View(Place.Street, hour, zoom, x, 40, with);

    // An arrow on its pole.
    static Node Signpost(string arrow, float x, float y, float size) => AsOne(Box(x, (y - 430) / 2, size * .1f, y + 430, 8, "#D8DEE8", "#8E9AAF"), Pic(arrow, x, y, size));

    // It stands behind her all the time.
    public Node V4() => By(new C6_L12_V4(), () => Story(
        ([("mouse", "Excuse me, where is the station? My train goes at three!")], MainStreet.Crossing(Mood.Day,
            MainStreet.Corner(-1, MainStreet.Cakes), MainStreet.Corner(1, MainStreet.Cottage),
            Mouse(-480, Pose.Hold, 1.35f, -440, "🧳").Feels(Feeling.Worried), Friend("fox", 560, Pose.Eat, 1.2f, -440, "🍦"))),
        ([("fox", "Easy! Go straight ahead and turn left.")], Town(2, -200,
            Signpost("⬅️", -560, 130, 400).Comes(.8f),
            Friend("fox", 260, Pose.Point, 1.8f, -690, "🍦"))),
        ([("panda", "No, no! It's on the right, next to the noodles.")], Town(1.5f, 300,
            Friend("panda", -460, Pose.Point, 1.4f, -480).FacingRight(),
            Mouse(-20, Pose.Think, .85f),
            Signpost("➡️", 330, 280, 300).Comes(.5f), Table(560, -430, 640, 260, "#FFB3C7"), Pic("🍜", 560, 20, 440))),
        ([("bear", "I think it's up there.")], View(Place.Street, 1.9f, 0, -330,
            Friend("bear", -340, Pose.PointUp, 1.7f, -700),
            AsOne(Pic("blue bird flies", 360, -60, 360), Pic("peaked-cap", 345, 90, 180)).Moves(230, 260, .1f, 3))),
        ([("mouse", "Thank you! Thank you! Thank you!")], Town(1.3f, 100,
            Signpost("⬅️", -720, 200, 260), Signpost("⬆️", 0, 330, 260), Signpost("➡️", 720, 200, 260),
            Mouse(0, Pose.Run, 1.3f, -440).Moves(-560, -440, 0, .8f).Moves(560, -440, 1, 1.1f).Moves(0, -440, 2.3f, .8f).Does(Pose.Jump, 3), Pic("💨", -60, -330, 260))),
        ([("owl", "It's not far. I sleep on its roof.")], Town(1.6f, -200,
            Station(0, 860, -430, 0), Friend("owl", 290, Pose.Sit, .62f, 150).Meant().Feels(Feeling.Asleep), Pic("💤", 500, 430, 200), Pic("🐦", -280, 240, 200))),
        ([("mouse", "I'm lost! Everybody is pointing to a different place.")], Town(Mood.Rain, 1.6f, 0,
            Friend("fox", -540, Pose.Point, 1.05f, -420).FacingRight().Mirrored(), Friend("bear", 290, Pose.PointUp, 1, -420), Friend("panda", 610, Pose.Point, 1, -420).FacingRight(),
            Mouse(0, Pose.SitOnTheGround, 1.5f, -450).Feels(Feeling.Cries))),
        ([("snail", "Mouse … turn …"), ("mouse", "Turn left? Turn right?")], MainStreet.Crossing(Mood.Rain,
            MainStreet.Corner(-1, MainStreet.PostOffice), MainStreet.Corner(1, MainStreet.Bank),
            Friend("snail", -700, size: 1.5f, y: -440).Moves(-560, -440, .2f, 3),
            Mouse(160, Pose.Shrug, 1.4f, -440).Looks(-8, 0, at: 2).Looks(8, 0, at: 3.4f).Feels(Feeling.Worried))),
        ([("snail", "… round!")], Town(2, 300,
            Pic("🌈", -200, 190, 900), Station(370, 1060, -430, 0),
            Friend("snail", -740, size: 1.3f, y: -440),
            Mouse(-330, Pose.Mouth, 1.4f, -440).FacingRight().Looks(-8, 8).Feels(Feeling.Surprised))),
        ([("mouse", "It's opposite my nose! But it's five past three.")], Town(1.5f, -300,
            Station(-300, 1080, -430, 5), Mouse(560, Pose.Head, 1.5f, -440).Feels(Feeling.Sad))),
        ([(Driver, "Excuse me! I'm lost. Is this the station?")], Town(1.5f, 100,
            AsOne(Pic("🚂", -1300, -60, 860).Floating(), Group("window", -1085, 45, 190, 190, new Mask { Radius = 24 }, new Shape { Color = "#BFE6FF" }, Friend(Driver, 0, Pose.Stand, .62f, -310))).Moves(1020, 0, .1f, 1.6f),
            Mouse(560, Pose.Mouth, 1.3f, -440).Feels(Feeling.Surprised))),
        ([("mouse", "Yes, it is. Go straight ahead and stop!")], View(Place.Station, Mood.Evening, 1.3f, 0, 40,
            new Confetti(), Pic("🚂", -500, -90, 760).Floating().Moves(-60, -90, .3f, 2),
            Mouse(620, Pose.Refuse, 1.4f, -440).Feels(Feeling.Proud), Friend("snail", -760, size: 1, y: -430)))));

    /// <summary>
    /// The bench is built around 0, 0 with a seat 1060 wide, then scaled and moved as one: .38
    /// makes it about 403 wide, which suits its spot of 400 in V5. The x and y in the lambdas are
    /// places of legs and planks and hide the parameters, which count again in At.
    /// </summary>
    static Node Bench(float x, float y, float size) => AsOne([.. new[] { -430, 430 }.Select(x => Box(x, -70, 44, 350, 10, "#6B4A5E", "#4A3348")), .. new[] { 100, 20 }.Select(y => Plank(0, y, 1000, 62)), Plank(0, -110, 1060, 70)]).Sized(size).At(x, y);

    /// <summary>
    /// Half the size as the mask's radius makes a circle of the square lens, 380 for a lens of 760.
    /// The rim is 50 larger and so shows 25 all around. What is seen goes into the lens group, so
    /// its places count from the middle of the lens, not of the page.
    /// </summary>
    static Node Telescope(float x, float y, float size, params IEnumerable<IPiece?> seen) => AsOne(
        Oval(x, y, size + 50, size + 50, "#6B4A34", "#4A3122"), Group("lens", x, y, size, size, [new Mask { Radius = size / 2 }, Landscape(Place.Mountains, .7f), .. seen]));

    /// <summary>
    /// The five answers of the quiz, lost, far, near, crossing and opposite, come back in the five
    /// sentences told after it, one in each. To change a word, change its answer, its spot and its
    /// sentence together.
    /// </summary>
    public Node V5()
    {
        // Height and size are fixed, so the duckling who waits and the one who bobs once found are
        // in the same place when both get 60.
        static Node Duckling(float x) => Pic("🐥", x, -250, 330);
        // The flag is placed in parts of the cottage's size, so it keeps its place on a small
        // house and on a large one: for 190 at 250, 95 it stands at about 307, 213 and is 95
        // large.
        static Node Cottage(float x, float y, float size) => AsOne(Near("cottage", x, y, size), Pic("🚩", x + size * .3f, y + size * .62f, size * .5f));
        // The stripes go down from -70 to -310 and grow from 300 to 460 in width, as nearer ones
        // look larger. They stay inside the road of their page, which reaches from -40 to -340.
        static Node Stripes() => AsOne(Enumerable.Range(0, 5).Select(i => Flat("stripe", 0, -70 - i * 60, 300 + i * 40, 30 + i * 2, Color.White, 4)));
        // Across the narrow road, so near that one sees what is for dinner.
        static Node Kitchen(Node? cook = null) => AsOne(
            Cut("M 20 -330 L 420 -560 L 820 -330 Z", 20, "#D9574C", "#B8433A"), Box(420, 55, 700, 560, 16, "#FBE3B8", "#EFC88E"), Box(420, 100, 460, 390, 16, "#FFF3C4", "#FFDF8A").Edged(18, "#FFFFFF"),
            Pic("🍳", 530, 200, 130), cook, Box(420, -165, 700, 120, 0, "#EFC88E"), Plank(420, -105, 540, 36));
        // dry is needed twice, in the page and in Gone inside the spot near, where another Pip
        // jumps from the same place, -240 and -420. A new node in Gone wouldn't be the Pip who
        // stands in the page. alone is itself the usual look of its spot and isn't passed to Gone.
        Node alone = Duckling(60), dry = Friend("pip", -240, Pose.Stand, 1.1f, -420);
        // The usual look of a spot is often given a second time, as with the cottage, so that it
        // is also among the found pieces, with the new ones after it. Movements in two parts are
        // timed to follow each other: the train's first part starts at .1 and takes .7, so the
        // second starts at .8.
        return SteppedTale.Then(new Intro_C6_L11(), Named("quiz", AskOnPages(Place.Park, "pip",
            new("Quack! Where is my mum?", "lost", View(Place.Park, Mood.Evening, 1.3f, 0, 40,
                Spot("cat", -520, -170, 420, 420, Pic("🐈", -520, -190, 440)),
                Spot("lost", 60, -240, 340, 340, alone, Duckling(60).Bobs(0, 60, .9f).Bobs(0, 60, 1.4f), Pic("🦆", 1200, -170, 470).Floating().Moves(400, -170, .1f, .9f), Pic("❤️", 230, 160, 170).Comes(1.1f)),
                Spot("snail", 700, -260, 300, 280, Friend("snail", 700, size: .8f, y: -400))), "You aren't lost now!"),
            new("Even a train needs all day to get there.", "far", View(Place.Mountains, 1.1f, 0, 0,
                // A long way winds up to the house, and short ones lead to the others.
                Cut("M -210 560 Q -40 300 210 200 Q 420 110 244 -20 L 256 -20 Q 480 110 270 225 Q 90 330 130 560 Z", 8, "#F6E6C4", "#E5CB98"), Stroke("M -60 420 Q -330 360 -560 360", 60, "#F1DDB4"), Stroke("M 60 420 Q 300 380 520 380", 60, "#F1DDB4"),
                Friend("pip", -760, Pose.Wave, 1.5f, -560).FacingRight(),
                Spot("bench", -350, -190, 400, 320, Bench(-350, -180, .38f)),
                Spot("far", 250, 150, 320, 320, Cottage(250, 95, 190), Cottage(250, 95, 190),
                    Pic("🚂", -60, -330, 430).Moves(130, -190, .1f, .7f).Grows(.75f, .1f, .7f).Moves(330, -105, .8f, .5f).Grows(.4f, .8f, .5f),
                    Pic("💨", 180, -60, 170).Comes(1)),
                Spot("pond", 600, -230, 480, 300, Pic("pond", 600, -230, 520))), "It's far away."),
            new("One jump, and you're there.", "near", View(Place.Mountains, Mood.Evening, 1.2f, 100, 20,
                Spot("far", -640, 150, 280, 280, Cottage(-640, 100, 130)),
                Spot("tree", 60, 190, 300, 320, Near("linden", 60, 180, 320)),
                dry,
                Spot("near", 360, -200, 680, 380, Pic("pond", 360, -220, 720), Gone(dry), Pic("pond", 360, -220, 720),
                    Friend("pip", -240, Pose.Jump, 1.1f, -420).Moves(360, -270, .1f, .6f).Does(Pose.Cheer, .8f), Pic("💦", 130, -130, 260).Comes(.7f),
                    Pic("💦", 590, -130, 260).Mirrored().Comes(.7f))), "Splash! It's very near."),
            new("Cars on the left, cars on the right! Where do we walk?", "crossing", View(Place.Hills, 1.2f, 0, 30,
                Flat("pavement", 0, -190, 2000, 380, "#E3E9F1", 0), Flat("road", 0, -190, 2000, 300, "#8D97AB", 0), Spot("taxi", -560, -90, 440, 340, Pic("🚕", -560, -90, 440)), Pic("🚗", 600, -90, 420),
                Spot("crossing", 0, -190, 520, 320, Stripes(), Stripes(), Friend("grandma", -90, Pose.Walk, 1, -440).Moves(-90, -110, .1f, 2).Grows(.7f, .1f, 2), Friend("jun", 120, Pose.Walk, .9f, -440).Moves(90, -110, .1f, 2).Grows(.7f, .1f, 2)),
                Spot("tree", -330, 200, 340, 380, Near("linden", -330, 190, 400))), "At the crossing!"),
            new("<by=panda>I open my window and look into his kitchen.", "opposite", View(Place.Hills, Mood.Evening, 1.1f, 0, 0,
                Spot("far", -60, 130, 440, 440, Cottage(-60, 60, 300)),
                Flat("road", 300, -290, 1500, 150, "#8D97AB", 0),
                Spot("opposite", 420, 60, 800, 800, Kitchen(), Kitchen(Friend("bear", 420, Pose.Hold, .72f, -150, "🍲").Feels(Feeling.Happy).Floating())),
                Friend("panda", -560, Pose.PointUp, 1.4f, -560).FacingRight(),
                // Panda's own window: its frame, the wall around it, and the sill.
                AsOne([
                    .. new[] { -1, 1 }.SelectMany(side => new[] { Box(side * 930, 0, 140, 1100, 0, "#F2B6A0", "#E29C86"), Box(side * 845, 0, 50, 1100, 0, "#FFFFFF", "#E6D9C4") }),
                    Box(0, 505, 2000, 90, 0, "#F2B6A0", "#E9A892"), Box(0, 445, 1740, 44, 0, "#FFFFFF", "#E6D9C4"), Box(0, -450, 2000, 190, 0, "#FFFFFF", "#E6D9C4"),
                ]), Spot("tulip", 740, -170, 340, 340, Pic("🌷", 740, -170, 340))), "They live opposite."))),
        ("grandma", "Hold my hand at the crossing.", View(Place.Hills, 1.2f, 0, 30,
            Ahead(), Pic("🚘", -110, -50, 260), Pic("🚖", 130, -60, 270), Zebra(0, -230, -420),
            Friend("grandma", -500, Pose.Walk, 1, -400).FacingRight().Moves(90, -400, .1f, 3), Friend("jun", -720, Pose.Walk, .85f, -400).FacingRight().Moves(-130, -400, .1f, 3))),
        ("pip", "Bear lives opposite Panda. They wave every night.", View(Place.Hills, Mood.Night, 1.2f, 0, 30,
            Ahead(), House("🏠", -600, 680, -380), House("🏡", 600, 680, -380),
            Friend("bear", -300, Pose.Wave, .85f, -430).FacingRight(), Friend("panda", 300, Pose.Wave, .85f, -430))),
        ("pip", "The bench is near the pond. My feet are wet!", View(Place.Hills, Mood.Evening, 1.4f, 100, 40,
            Bench(0, 0, 1),
            Oval(0, -510, 2300, 480, "#6FC0F7", "#3D93DE"), Oval(60, -305, 400, 80, "#FFFFFF90"),
            Friend("pip", 60, Pose.Sit, 1.4f, -350).Feels(Feeling.Surprised), Oval(60, -315, 340, 60, "#5AAEE8C0"),
            Pic("💧", -210, -230, 110), Pic("💧", 330, -230, 110), Pic("🦆", 680, -290, 360).Floating())),
        ("mei", "Grandma lives far away, over the mountains.", View(Place.Mountains, 1.4f, -100, 0,
            Friend("mei", -560, Pose.UseATelescope, 1.3f, -450).FacingRight(),
            Telescope(350, 60, 760, Near("cottage", 130, -60, 420), Friend("grandma", -150, Pose.Wave, .85f, -330)))),
        ("owl", "The little duck is lost. It's following a cat.", View(Place.Park, Mood.Evening, 1.3f, 0, 40,
            Pic("🐈", -100, -190, 560).Moves(480, -190, .3f, 4), Pic("🐥", -560, -290, 260).Moves(10, -290, .3f, 4))));
    }

    /// <summary>
    /// A word in square brackets is the one to be filled in. The five lists in Among belong to the
    /// five sentences by position, and each starts with the bracketed word: lost, crossing, left,
    /// far, opposite. A new sentence therefore needs a list at the same place, with its word
    /// spelled the same. Until is given a figure as it is before and after, like Mouse, who worries
    /// in the rain and then cheers; Then is given just the figures that set off.
    /// </summary>
    public Node V6() => FillTheGaps(new C6_L12_V6_New(),
            ("A police officer is helping the friends.",
                Page(new Backdrop(Place.Street), Friend(Officer, -100, Pose.Stand, 1).OnFace(Pic("whistle", 0, 0, 0), .34f, .3f), Friend("mouse", 420, Pose.Stand, 1.4f), Friend("pip", 720, Pose.Wave))),
            "Her whistle has blown some words away! Put them back.",
            ("<by=👮🏻‍♀️>You're [lost]? I can help you.",
                Page(Place.Street, Mood.Rain,
                    Named("Arm", Friend(Officer, -260, Pose.Stand, 1)),
                    Later("Arm1", Friend(Officer, -260, Pose.PointUp, .95f)),
                    HappensWithWords.Until(Friend("mouse", 400, Pose.Hold, 1.6f, holds: "map upside down").Feels(Feeling.Worried), Friend("mouse", 400, Pose.Cheer, 1.6f), Pic("☂️", 400, 330, 460).Comes(.2f)))),
            ("Go straight ahead and turn right at the [crossing].",
                MainStreet.Crossing(Mood.Day, MainStreet.Corner(-1, MainStreet.PostOffice), MainStreet.Corner(1, MainStreet.Cinema), Zebra(0, -110, -205),
                    Friend(Officer, -430, Pose.Point, 1, -430).FacingRight(),
                    HappensWithWords.Then(Friend("mouse", -150, Pose.Walk, 1, -300).FacingRight().Moves(330, -300, .1f, 2),
                        Friend("snail", -330, size: .7f, y: -300).FacingRight().Moves(60, -300, .1f, 2)))),
            ("<by=👮🏻‍♀️>Sorry, my arm is tired! Turn [left].",
                Page(Place.Street, Mood.Evening, Signpost("⬅️", -440, 130, 360),
                    HappensWithWords.Until(Friend(Officer, 160, Pose.Shoulders, 1).Feels(Feeling.Tired), Friend(Officer, 160, Pose.Laugh, 1),
                        Friend("mouse", -100, Pose.Run, 1.2f).Moves(-690, Ground, .1f, 1.1f)))),
            ("The bank isn't [far], only ten steps.",
                Page(Place.Street, Mood.Snow,
                    [House(Bank, 520, 760), Friend(Officer, -430, Pose.Point, .95f).FacingRight(), HappensWithWords.Until(Friend("fox", -130, Pose.Run, .9f).Walks(220, .4f), Friend("fox", 120, Pose.Juggle, 1, holds: "🪙"))])),
            ("The bank is [opposite] the cake shop.",
                MainStreet.Crossing(Mood.Night, MainStreet.Corner(-1, MainStreet.Bank, Mood.Night), MainStreet.Corner(1, MainStreet.Cakes, Mood.Night),
                    HappensWithWords.Until(Friend(Officer, 0, Pose.Cheer, 1, -430), Friend(Officer, 0, Pose.Eat, 1, -430, "🍰"),
                        Friend("mouse", -420, Pose.Eat, 1.2f, -430, "🍰").FacingRight())))).WithEmptyGaps()
        .Among(("lost", "far", "opposite"), ("crossing", "station", "bank"), ("left", "right", "opposite"), ("far", "near", "lost"), ("opposite", "behind", "under"));

    // On each page of her way home Snail passes two things.
    public Node V7()
    {
        // The picture is given twice, first as it usually stands there and then with two wobbles,
        // at .1 and .6, for when it is found. Whatever is in with comes after that second picture.
        static Node Thing(string name, Sprite look, float x, float y, float size, params IEnumerable<IPiece?> with) => Spot(name, x, y, size, size * .9f,
            Pic(look, x, y, size).Floating(), [Pic(look, x, y, size).Floating().Wobbles(6, .1f).Wobbles(6, .6f), .. with]);
        // Heights in these strokes count downwards, so 386 here is -386 for the other pieces. The
        // narrow light stroke ends at -560, close to the -580 where a snail stops, and looks like
        // the trail behind her. The two pages with a road leading away use View and Ahead instead.
        static Node Way(Backdrop where, float x, params IEnumerable<IPiece?> with) => View(where, 1.3f, x, 40, [Stroke("M -1000 360 Q -300 330 200 365 T 1000 350", 120, "#F3E3C2"), Stroke("M -1000 392 Q -800 380 -560 386", 22, "#FFFFFFD0"), .. with]);
        // One snail for each of the six pages, and each a node of its own, since the lambda runs
        // six times. They must exist before way, because from the second page on a right spot
        // passes its page's snail to Gone, and the last line adds snails[i] to page i. A page put
        // in between shifts these indexes, which are written by hand.
        Node[] snails = [.. Enumerable.Range(0, 6).Select(_ => Friend("snail", -900, size: 1.1f, y: -405).Moves(-580, -405, .2f, 5))];
        (string Line, string Answer, Node Page)[] way =
        [
            ("Tap everything on my way! First I crawl past a tree and a bench.", "tree,bench", Way(new(Place.Forest), 200,
                Thing("tree", "🌳", -350, 0, 440, Pic("🍎", -350, 30, 130).Moves(-290, -290, .4f, .4f)),
                Spot("bench", 60, -130, 420, 400, Bench(60, -140, .4f), Bench(60, -140, .4f), Friend("owl", 60, Pose.Sit, .75f, -308, "📖")),
                Thing("barn", "barn", 430, 0, 400), Thing("fountain", "⛲", 790, -20, 340))),
            ("A bridge takes me over the river, and I'm dry.", "river,bridge", Way(new(Place.Hills), -200,
                Thing("clock", "clock-tower", -690, 90, 640),
                Spot("river", -130, -190, 640, 190, Flat("water", 0, -190, 2400, 200, "#5FB4F5", 0), Flat("water", 0, -190, 2400, 200, "#5FB4F5", 0), Pic("🐟", -260, -190, 190).Bobs(0, 150, .2f)),
                Thing("bridge", "scenery/stone bridge", 520, -100, 760, Gone(snails[1]), Friend("snail", 520, size: 1.2f, y: 90)))),
            ("At the crossing I look left, right, and left again. A clock strikes six.", "crossing,clock", View(Place.Hills, Mood.Evening, 1.2f, 0, 30,
                Ahead(-60), Box(470, -60, 44, 420, 8, "#6B4A5E", "#4A3348"), Spot("bench", -690, -60, 480, 400, Bench(-690, -60, .46f)),
                Spot("crossing", -60, -280, 620, 220, Zebra(-60, -190, -380), Zebra(-60, -190, -380), Gone(snails[2]), Friend("snail", -330, size: 1.15f, y: -380).Moves(100, -380, .1f, 3)),
                Thing("clock", "clock 6:00", 470, 180, 380, Pic("🔔", 470, 440, 160).Wobbles(25, .2f, .2f).Wobbles(25, .8f, .2f)), Thing("shop", MainStreet.Front(MainStreet.Bakery), 740, -140, 430))),
            ("Opposite the shop there is a fountain. I'm thirsty!", "shop,fountain", View(Place.Hills, Mood.Evening, 1.2f, 0, 30,
                Ahead(-120), Thing("shop", MainStreet.Front(MainStreet.Bakery), -600, 40, 600, Pic("🥬", -600, -130, 190).Comes(.3f)),
                Thing("fountain", "⛲", 270, -80, 380, Pic("💦", 270, 150, 200).Comes(.2f), Gone(snails[3]), Friend("snail", 480, size: 1, y: -400).Mirrored()),
                Thing("tree", "🌳", 560, 40, 420), Thing("barn", "barn", 810, 0, 300))),
            ("I turn right at the barn, and a duck carries me over the pond.", "barn,pond", Way(new(Place.Hills, Mood.Evening), -100,
                Thing("gate", "gate", -700, 60, 440),
                Thing("barn", "barn", -250, 60, 460, Friend("🐄", -250, Pose.Wave, .6f, -210)),
                Thing("fountain", "⛲", 150, 10, 400),
                Spot("pond", 620, -170, 600, 330, Pic("pond", 620, -170, 620), Pic("pond", 620, -170, 620), Gone(snails[4]), AsOne(Friend("snail", 440, size: .8f, y: 50), Pic("🦆", 440, -60, 400)).Moves(260, 0, .1f, 2.5f)))),
            ("I go through the gate, and there is my little house.", "gate,house", Way(new(Place.Garden, Mood.Night), 200,
                Thing("gate", "gate", -340, -60, 420), Thing("barn", "barn", 50, -20, 400),
                Thing("house", "🏠", 430, -10, 440, Pic("❤️", 430, 300, 170).Comes(.2f), Gone(snails[5]), Friend("snail", 430, size: 1.1f, y: -390).Feels(Feeling.Happy)), Thing("fountain", "⛲", 790, -40, 340))),
        ];
        // One clip for each page, in the order of way: the fish belongs to the river, the cold
        // water to the fountain. A new page needs its clip at the same place.
        Clip[] told =
        [
            Spoken("Hello, Owl! What are you reading?"), Spoken("Hello, fish! I'm up here."), Spoken("No cars! Now I can go."),
            Spoken("Mmm! Cold water and green salad."), Spoken("Thank you, Duck! That was fast."), Spoken("I'm home! Good night."),
        ];
        var part = new C6_L12_V7 { rightClip = told[0], rightClips = told };
        // Keeps the direct children of a page that have a child named right, which leaves out
        // scenery such as the path. Wrong choices like the barn on the first page are therefore in
        // the list as well, but a spot inside another group would be passed over.
        part.cardTransList = [.. way.SelectMany(w => w.Page.Children.Where(piece => piece.Child("right") is not null))];
        // Made from the list above, so that both have the same order and length. Names repeat
        // where a thing stands on several pages: the barn is on four of them and gets four cards.
        part.cards = [.. part.cardTransList.Select(spot => new Card { _identifier = spot.Name })];
        // An answer is two names with a comma and no space between them, and both must be spots on
        // that page. With "tree,bench" the barn and the fountain are the wrong choices.
        part.problems = [.. way.Select(w => Ask(w.Line, w.Answer))];
        // The snails join their pages here, by the same index that Gone uses above. The first page
        // is put in directly, so it is there from the start, while the other five are wrapped in
        // Later.
        return Scene(part, Group("main", 0, 0, World.Width, World.Height, way.Select((w, i) => i == 0 ? w.Page.With(snails[i]) : Later(w.Page.With(snails[i])))));
    }
}
