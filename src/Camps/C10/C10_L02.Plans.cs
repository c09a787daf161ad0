/*
 * Builds picture stages about weekend plans, as trees of nodes. V3, V7 and V8 pose questions
 * answered by picking a named spot on a page, V4 has things brought to Bear for eight plans in
 * turn, and V6 offers words for sentences. The V methods lay their scenes out as data and pass
 * them to a runner such as AskOnPages, whose node they return. Names tie the data together: the
 * answer given with a question must equal the name of a Spot on its page. The methods store
 * nothing in the class and don't use each other's results, so they can be called in any order.
 */
using static Kestova.Camps.AskedCards;

namespace Kestova.Camps;

// Bear had no plan. Now he comes along with everybody else's.
public sealed partial class C10_L02
{
    /// <summary>
    /// V8 uses this for friends who are not the answer: the Spot gets a look but no pieces after
    /// it, so there is no extra scene to go with picking it. The friend who is the answer calls
    /// Spot directly and adds the scene that gives them away. On the first page Fox and Panda come
    /// from here, while Bear's own Spot adds a sofa with a proud Bear sitting on it. The one string
    /// is both the spot's name and the friend drawn in it, so it has to be a name Friend can draw.
    /// </summary>
    static Node Stands(string who, float x) => Spot(who, x, -60, 400, 600, Friend(who, x, Pose.Stand, 1.1f));

    /// <summary>
    /// Size comes before y, so Bears(170, Pose.Climb, .65f, -280) is a small bear at height -280,
    /// and leaving y out puts him on Ground. Clothes such as a cap can't be passed through here;
    /// the cousin page, which needs wears, calls Friend with "bear" itself.
    /// </summary>
    static Node Bears(float x, Pose pose, float size = 1, float y = Ground, Sprite? holds = null) => Friend("bear", x, pose, size, y, holds);

    /// <summary>
    /// Asks seven questions. Two of them, tomorrow and next week, share a row of eight day squares,
    /// so the local functions for the squares and the hop work from a day number instead of fixed
    /// places. The literal spot positions on those two pages must agree with that arithmetic.
    /// </summary>
    public Node V3()
    {
        // The index is the number of days from today, which is why Friday stands at both ends: 0
        // is today and 7 is the same weekday a week later. Square n is centred at -812 + n * 232,
        // so Saturday (1) lies at -580 and the last Friday (7) at 812. Those are the x values
        // typed into the "tomorrow" and "next week" spots; change the step or the start and they
        // must change too. The colours repeat after five squares, so square 7 takes Pastels[2].
        string[] days = ["Fri", "Sat", "Sun", "Mon", "Tue", "Wed", "Thu", "Fri"];
        // A week to hop on, as children draw it on the pavement.
        Node Day(int day, Color? color = null) => Scenic.Box(-812 + day * 232, -230, 220, 260, 26, color ?? Scenic.Pastels[day % 5], (color ?? Scenic.Pastels[day % 5]).Darker(.08f))
            .With(Text(days[day], 78, 0, 0, 210, weight: 800));
        // Here days is the number of hops and hides the array of the same name. The trip starts at
        // .2 and takes .5 plus .2 for each day, so a longer way takes longer, and the cheer comes
        // .2 after landing. One day ends at -580 after .2 + .7 = .9 and cheers at 1.1; seven days
        // end at 812 after .2 + 1.9 = 2.1 and cheer at 2.3. Changing one of the two times without
        // the other breaks that gap.
        Node Jumps(int days, string who) => Friend(who, -812, Pose.Jump, .85f, -190).Moves(-812 + days * 232, -190, .2f, .5f + days * .2f).Does(Pose.Cheer, .9f + days * .2f);
        // These are kept in variables because each is used twice: once as a piece on the page and
        // once as the of in an Instead, which has to point at that very node and not at a
        // lookalike. Bear and Rabbit wait at -812, on today's square and at the same size as in
        // Jumps, so the hopping figure sets off from where the waiting one stood. The cat is a
        // Spot itself, so on the cousin page it is also a choice.
        Node bear = Friend("bear", -812, Pose.Stand, .85f, -190), rabbit = Friend("rabbit", -812, Pose.Stand, .85f, -190), cat = Spot("cat", 780, -200, 340, 380, Friend("🐱", 780, Pose.Stand, .95f));
        // A question holds its text, the name of the right spot, the page and a closing remark. In
        // a Spot the sixth argument is its look, and the pieces after it belong to the answer's
        // scene; what should still be seen there is listed again, as the mountain, the tent and
        // the barbecue are. On both week pages the plain row leaves out squares 1 and 7, because
        // those two are drawn by their own spots. The right one is then given a second time in
        // yellow, together with the hopping friend.
        return By(new C10_L02_V3(), () => AskOnPages(Place.Meadow, "bear",
            new("Boots, a map and an apple. What's Jun going to do?", "go hiking", Page(Place.Hills,
                Friend("jun", -640, Pose.Walk, 1.15f, holds: "🎒").AtIt(), Pic("🥾", -840, -300, 200), Pic("🗺️", -440, -290, 200), Pic("🍎", -320, -320, 130),
                Spot("beach", -80, -190, 340, 300, Pic("🏖️", -80, -190, 360)),
                Spot("go hiking", 430, 0, 900, 700, Pic("⛰️", 430, -90, 780).Floating(),
                    Pic("⛰️", 430, -90, 780).Floating(),
                    Pic("🚩", 580, 310, 190).Comes(.1f),
                    Friend("jun", 440, Pose.Cheer, .5f, 200).Meant(),
                    Bears(170, Pose.Climb, .65f, -280).Feels(Feeling.Effort).Meant())),
                "I'm going to go hiking, too!"),
            new("A pillow, a torch and a teddy. What is it going to be?", "sleepover", Page(new Backdrop(Place.CampSite, Mood.Evening),
                AsOne(Friend("panda", -640, Pose.Cheer, .95f), Pic("pillow", -640, 335, 350).Floating(), Pic("🧸", -850, -270, 230), Pic("🔦", -450, -310, 170)),
                Spot("football", -220, -240, 300, 300, Pic("⚽", -220, -240, 290)),
                Spot("sleepover", 380, -60, 900, 700, Near("blue tent", 380, -30, 900),
                    Near("blue tent", 380, -30, 900),
                    Bears(380, Pose.SitOnTheGround, 1.2f, -350),
                    Friend("mouse", 800, Pose.Shrug, 1.3f))),
                "There's room for one bear!"),
            new("I can smell sausages in the garden. What is it?", "barbecue", Page(Place.Garden,
                Spot("cake", -560, -200, 420, 330, Pic("🎂", -560, -180, 400)),
                Spot("cushion", -60, -240, 300, 280, Pic("cushion", -60, -240, 330)),
                Spot("barbecue", 480, -110, 560, 520, Pic("barbecue", 480, -110, 600),
                    Friend("fox", 790, Pose.Cheer, 1.05f),
                    Pic("barbecue", 480, -110, 600),
                    Bears(130, Pose.Eat, 1.1f, holds: "sausage").Feels(Feeling.Yummy))),
                "I'm going to eat just one. Or ten."),
            new("His mum is Mei's aunt. Who is he?", "cousin", Page(Place.Station,
                Friend("mei", -640, Pose.Point, 1.1f),
                Spot("grandpa", -180, -60, 380, 600, Friend("grandpa", -180, Pose.Stand, 1)),
                Spot("cousin", 300, -60, 380, 600, Cousins(300, Pose.Stand, 1.1f),
                    Cousins(300, Pose.Jump, 1.1f),
                    // He has no cousin, but he has a cap.
                    new Instead { of = cat },
                    Friend("bear", 760, Pose.Point, 1, wears: "red-cap")),
                cat),
                "Can I be your cousin, too?"),
            new("Today is Friday. When is Saturday?", "tomorrow", Page(Place.Street,
                AsOne(Enumerable.Range(0, 8).Where(i => i is not (1 or 7)).Select(i => Day(i))),
                Spot("next week", 812, -230, 230, 270, Day(7)),
                Spot("tomorrow", -580, -230, 230, 270, Day(1), Day(1, "#FFE27A"), new Instead { of = bear }, Jumps(1, "bear")),
                bear),
                "One hop, and it's tomorrow!"),
            new("Rabbit is back in seven days. When is that?", "next week", Page(new Backdrop(Place.Street, Mood.Evening),
                AsOne(Enumerable.Range(0, 8).Where(i => i is not (1 or 7)).Select(i => Day(i))),
                Spot("tomorrow", -580, -230, 230, 270, Day(1)),
                Spot("next week", 812, -230, 230, 270, Day(7), Day(7, "#FFE27A"), new Instead { of = rabbit }, Jumps(7, "rabbit")),
                rabbit),
                "Seven hops! See you next week!"),
            new("First I write it, then I do it. What is it?", "plan", Page(Place.LivingRoom,
                Bears(-600, Pose.Write, 1.1f),
                Spot("cake", -60, -230, 330, 330, Pic("🎂", -60, -230, 330)),
                Spot("plan", 480, 40, 560, 700, Pic(Plan, 480, 40, 700).Floating(),
                    Flat("long paper", 480, -300, 560, 900, "#FFFDF5", 20).Moves(480, -520, .2f, .8f),
                    Pic(Plan, 480, 40, 700).Floating(),
                    Friend("mouse", 860, Pose.Head, 1.1f))),
                "It's a long plan. I'm in all of yours!")));
    }

    // Hour by hour Bear's weekend fills the stage. He lacks one thing at a time.
    public Node V4()
    {
        // How far the scenes of the plans are raised on the stage. The plans are written in
        // unraised coordinates and go through Lifted later, so anything that must land on a fixed
        // stage height has to take this off first. The shadow does so: 100 - 190 = -90 inside the
        // group, and -90 + 190 = 100 on the stage, the same height that PlaceFor is given.
        const float up = 190;
        (string Name, Sprite Picture, string Plan, string Said, Backdrop At, Node Waits, Node Does)[] plans =
        [
            ("pancakes", "pancake", "On Saturday morning I'm going to make pancakes.", "One for you, nine for me.", new(Place.Kitchen),
                Bears(-360, Pose.Cook, 1), AsOne([Bears(-360, Pose.Eat, 1, holds: "pancake"), Table(330, Ground, 560, 150), .. Enumerable.Range(0, 9).Select(i => Pic("pancake", 330 + i % 2 * 14, -110 + i * 34, 320).Floating())])),
            ("football", "⚽", "After that we're going to play football.", "I'm going to be the goal.", new(Place.Park),
                AsOne(Bears(-360, Pose.Cheer, 1), Friend("fox", 760, Pose.Shrug, .95f)), AsOne(Bears(-360, Pose.Catch, .82f, holds: "⚽"), Friend("fox", 400, Pose.Kick, .95f))),
            ("barbecue", PictureOf("barbecue"), "In the afternoon there's a barbecue.", "Bring your own sausage!", new(Place.Garden),
                Bears(-360, Pose.Hold, 1, holds: "sausage"), AsOne(Bears(-360, Pose.Eat, 1, holds: "sausage"), Pic("barbecue", 160, -130, 480), Friend("fox", 620, Pose.Beg, .95f).Feels(Feeling.Hungry))),
            ("sleepover", "sleeping-bag", "At night we're going to have a sleepover.", "Please don't wake the owl.", new(Place.LivingRoom, Mood.Night),
                Bears(-360, Pose.Mouth, 1).Feels(Feeling.Tired), AsOne(Bears(-100, Pose.SleepInBed, 1), Friend("owl", 640, Pose.Hush, 1))),
            ("hiking", "🥾", "On Sunday we're going to go hiking.", "Up the hill and down again.", new(Place.Mountains),
                Bears(-360, Pose.Toes, 1).Wears(Clothes.Barefoot), AsOne(Bears(-200, Pose.Walk, 1, holds: "🎒").Wears(Clothes.Boots), Friend("snail", 420, size: 1.1f))),
            ("picnic", "🧺", "We're going to eat at the top.", "The basket was the heavy part.", new(Place.Hills),
                Bears(-360, Pose.Beg, 1).Feels(Feeling.Hungry), AsOne(Bears(-360, Pose.SitOnTheGround, 1.05f), Pic("🧺", 160, -170, 400), Friend("mouse", 560, Pose.Eat, 1.3f, holds: "🥪"))),
            ("Leo", Cousin, "Then Mei's cousin is coming to tea.", "Leo loves cake, too.", new(Place.LivingRoom, Mood.Evening),
                AsOne(Friend("mei", -640, Pose.Cheer, 1), Bears(-260, Pose.Hold, .95f, holds: "🍰")), AsOne(Friend("mei", -640, Pose.Clap, 1), Bears(-260, Pose.Head, .95f).Feels(Feeling.Surprised), Friend(Leo, 330, Pose.Eat, 1, holds: "🍰", wears: "red-cap"))),
            ("bath", "🛁", "In the evening I'm going to sit in the bath.", "Monday can come. I'm clean!", new(Place.Bathroom, Mood.Night),
                Bears(-360, Pose.Shoulders, 1).Feels(Feeling.Tired), AsOne(Friend("bear", 0, Pose.Cheer, 1, -220).Wears(Clothes.Bathing), Pic("🛁", 0, -180, 700), Pic("🫧", 430, 160, 260).Floating())),
        ];
        // Takes three opening pages, then the eight things that can be brought, then one Lacking
        // for each plan. The with makes a copy of the tuple whose Waits includes the shadow, and
        // leaves the plans array as it was. That one new Waits node goes both into the View and to
        // PlaceFor, so it must not be built twice. The order of the plans carries meaning: the
        // first four are labelled Saturday in orange and the last four Sunday in red, so a plan
        // put in early pushes the sleepover over to Sunday.
        return LookFirst.ThenBring(new introDrag9Answerpart(), Place.LivingRoom,
            [
                ("bear sad", "My weekend is empty!", Page(Place.LivingRoom, Furniture("sofa", 0, -260, 2.2f), Friend("bear", 0, Pose.Sit, 1.2f, -330).Feels(Feeling.Sad)).Bare()),
                ("bear", "Listen, and bring me what I need for my plans.", Page(Place.LivingRoom, Friend("bear", -380, Pose.Point, 1.25f), Pic(Plan, 360, 30, 760).Floating())),
                ("bear happy", "Are you ready? Here's the first one!", Page(Place.Kitchen, Friend("bear", -200, Pose.Cheer, 1.4f), Pic("pancake", 420, -160, 420))),
            ],
            [.. plans.Select(p => (p.Name, (Sprite?)p.Picture))],
            // The shadow of what he lacks waits beside him.
            [.. plans.Select(p => p with { Waits = AsOne(p.Waits, ShadowOf(p.Picture, 360).At(330, 100 - up)) }).Select((p, i) => new Lacking(
                View(p.At, 1.4f, 0, 200, Lifted(p.Waits)).Bare(Furnishing.Bath),
                Flat("day", 720, 470, 400, 92, i < 4 ? Color.Orange : Color.Red, 40).With(Text(i < 4 ? "Saturday" : "Sunday", 60, 0, 0, 380, color: Color.White, weight: 800)))
            {
                // The name in Answers has to match an entry in the list of things above, and it
                // does because both come from p.Name. Others picks the plans two and five places
                // further on, wrapping round at eight: plan 0 gets barbecue and picnic, plan 7
                // gets football (9 % 8 = 1) and hiking (12 % 8 = 4). Neither step is a multiple of
                // eight, so a plan never gets itself, and the two always differ. The 8 is the
                // number of plans; with fewer of them the index could run off the end.
                Asks = ("bear", p.Plan),
                Answers = [new(p.Name, LookFirst.PlaceFor(p.Name, 330, 100, 330, p.Waits, Lifted(p.Does)), ("bear", p.Said))],
                Others = [plans[(i + 2) % 8].Name, plans[(i + 5) % 8].Name],
            })]).Loose();

        // Moves a whole scene up by putting it in a group, so its pieces keep their places
        // relative to one another. Both Waits and Does must pass through here, or Bear would jump
        // in height when one scene gives way to the other. A static local function can't capture
        // variables of its method, and can read up only because that is a constant.
        static Node Lifted(Node there) => Group("there", 0, up, 0, 0, there);
    }

    /// <summary>
    /// Nine sentences, each with a wanted word and two scenes: one that goes with the question and
    /// one that shows what comes of it. The text and audio for a right answer are set on the part
    /// before its pages are built.
    /// </summary>
    public Node V6()
    {
        // This text belongs to the whole part and not to one sentence, so it has to make sense
        // after any of the nine.
        var part = new C10_L02_V6 { m_rightAnswer = "There's one more picture. Bear is holding something!" };
        // Made from the field just set, so what is heard can't drift from what is written. It has
        // to come after the text is assigned and before OnPages is called on the part.
        part.m_rightAudio = Spoken(part.m_rightAnswer);
        // Square brackets mark the wanted word, and the next string lists the other choices.
        // Commas separate those, since a choice can be two words, as "next week" is. Where the gap
        // opens the sentence, the others are capitalised like [Tomorrow], so that the capital
        // doesn't give the answer away. Moves that follow one another are timed end to end: the
        // sausage flies from .1 for .4, and its second move starts at .5.
        return part.OnPages(Place.Park,
            ("Fox turns the sausages at the [barbecue].", "sleepover, cousin",
                SentenceStages.AboveWords(new(Place.Garden), Pic("barbecue", 0, -130, 480), Pic("sausage", 0, 80, 230).Floating(), Friend("fox", 430, Pose.Point, 1.15f), Bears(-450, Pose.Stand, 1.1f)),
                SentenceStages.AboveWords(new(Place.Garden), Pic("barbecue", 0, -130, 480), Friend("fox", 430, Pose.Cheer, 1.15f),
                    Bears(-450, Pose.Head, 1.1f).Feels(Feeling.Surprised), Pic("sausage", 0, 80, 230).Floating().Moves(-200, 330, .1f, .4f).Moves(-440, 265, .5f, .4f))),
            ("Leo is Mei's [cousin].", "plan, barbecue",
                SentenceStages.AboveWords(new(Place.Beach), Cousins(330, Pose.Wave, 1.15f), Friend("mei", -330, Pose.Cheer, 1.2f)),
                SentenceStages.AboveWords(new(Place.Beach), Together("mei", Pose.Hug, Leo, 60, 1.2f), Pic("💛", 60, 330, 170).Comes(.4f))),
            ("Bring your pillow to the [sleepover]!", "barbecue, cousin",
                SentenceStages.AboveWords(new(Place.Bedroom, Mood.Night), Friend("panda", -380, Pose.Carry, 1.15f, holds: Pillow), Friend("mouse", 330, Pose.Cheer, 1.4f)),
                SentenceStages.AboveWords(new(Place.Bedroom, Mood.Night), Friend("panda", -380, Pose.Throw, 1.15f), Friend("mouse", 330, Pose.Fall, 1.4f).Feels(Feeling.Laughs),
                    Pic("pillow", -200, 130, 300).Floating().Moves(180, 40, .1f, .5f), Pic("white feather", 100, 300, 130).Comes(.6f), Pic("white feather", 560, 200, 130).Turned(50).Comes(.7f))),
            ("Put on your boots. We're going [hiking].", "next week, tomorrow",
                SentenceStages.AboveWords(new(Place.LivingRoom), Friend("jun", -330, Pose.Walk, 1.15f, holds: "🎒").AtIt(), Bears(330, Pose.Toes, 1.1f).Wears(Clothes.Boots)),
                SentenceStages.AboveWords(new(Place.Mountains), Friend("jun", -60, Pose.PointUp, 1.15f), Bears(420, Pose.Fall, 1.1f).Feels(Feeling.Tired).Wears(Clothes.Boots))),
            ("Today is Monday. [Tomorrow] is Tuesday.", "Next week, Sleepover",
                SentenceStages.AboveWords(new(Place.Classroom), Friend("owl", -560, Pose.Point, 1.15f), Sheet("Monday", -80, Color.Red), Sheet("Tuesday", 460, Color.Blue)),
                SentenceStages.AboveWords(new(Place.Classroom), Friend("owl", -560, Pose.Throw, 1.15f), Sheet("Monday", -80, Color.Red).Moves(-900, 700, .1f, .8f).Turns(140, .1f, .8f).Meant(), Sheet("Tuesday", 460, Color.Blue).Grows(1.2f, .5f, .4f))),
            ("No, not this week. Come [next week]!", "tomorrow, hiking",
                SentenceStages.AboveWords(new(Place.Street), Friend("rabbit", 330, Pose.Refuse, 1.15f), Friend("fox", -330, Pose.Hold, 1.1f, holds: "🍴").Feels(Feeling.Hungry)),
                SentenceStages.AboveWords(new(Place.Street, Mood.Night), Friend("rabbit", -480, Pose.Point, 1.15f).FacingRight(), Pic(NextWeek, 20, 90, 480).Floating(), Friend("fox", 580, Pose.SitOnTheGround, 1.1f).Feels(Feeling.Asleep))),
            ("What are you [going] to do on Sunday?", "visit, stay",
                SentenceStages.AboveWords(new(Place.Park), Friend("pip", -380, Pose.Ask, 1.25f), Friend("panda", 330, Pose.Think, 1.15f)),
                SentenceStages.AboveWords(new(Place.Park), Friend("pip", -380, Pose.Laugh, 1.25f), Friend("panda", 330, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Asleep), Pic("💤", 560, 200, 190).Comes(.4f))),
            ("We aren't going to [stay] at home.", "cousin, tomorrow",
                SentenceStages.AboveWords(new(Place.LivingRoom), Friend("jun", -330, Pose.Point, 1.15f), Friend("mei", 330, Pose.Jump, 1.15f)),
                SentenceStages.AboveWords(new(Place.Meadow), Friend("jun", -500, Pose.Run, 1.15f).Walks(-60, .1f), Friend("mei", 0, Pose.Run, 1.15f).Walks(500, .1f), Pic("☀️", -330, 330, 230).Floating())),
            ("At last Bear has a [plan].", "cousin, sleepover",
                SentenceStages.AboveWords(new(Place.LivingRoom), Bears(-380, Pose.Point, 1.15f).Feels(Feeling.Proud), Flat("back of a paper", 330, 60, 460, 600, "#FFFDF5", 26)),
                // Nobody else needs so little paper for a week.
                SentenceStages.AboveWords(new(Place.LivingRoom), Bears(-380, Pose.Cheer, 1.15f), Flat("paper", 330, 60, 460, 600, "#FFFDF5", 26).With(Furniture("sofa", 0, 90, .55f), Furniture("sofa", 0, -80, .55f), Furniture("sofa", 0, -250, .55f)))));

        // A calendar leaf whose parts sit relative to its centre, so they travel and turn with it.
        // The coloured band is 90 high and centred at 175, which puts its upper edge at 175 + 45 =
        // 220, level with the top of the 440 high leaf. On the Tomorrow page Monday flies off and
        // turns from .1 for .8, while Tuesday grows from .5 for .4, so all three end together at
        // .9.
        static Node Sheet(string day, float x, Color color) => Scenic.Box(x, 80, 440, 440, 30, "#FFFDF5", "#F4EBD5")
            .With(Flat("top", 0, 175, 440, 90, color, 30), Text(day, 88, 0, -40, 410, weight: 800));
    }

    // Everybody is packed, nearly. What is still missing, the snail has carried there since last week.
    public Node V7()
    {
        // Each of these stands on its page and is also named by an Instead in the right thing's
        // scene, so both places must use the same variable. The grill is a separate node because
        // Dad's page exchanges two things at once: Dad himself, and the barbecue with the dark
        // oval on it, for which a barbecue without the oval and a fire are given. They all stand
        // on the left, clear of the case.
        Node jun = Friend("jun", -480, Pose.Toes, 1.15f).Wears(Clothes.Barefoot), mei = Friend("mei", -500, Pose.Shrug, 1.15f), panda = Friend("panda", -480, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Tired),
            dad = Friend("dad", -620, Pose.Think, 1.05f), grill = AsOne(Pic("barbecue", -240, -150, 420), Scenic.Oval(-240, -100, 330, 120, "#3B3850", "#23212F")), pip = Friend("pip", -480, Pose.Head, 1.25f).Feels(Feeling.Worried), rabbit = Friend("rabbit", -560, Pose.Point, 1.1f);
        // On a page only the thing that answers the question gets extra pieces, and its name must
        // equal the answer string. The things aren't tied to the case by code: the default case is
        // centred at 410 with things at 60, 420 and 760 or so, while Panda's moves to 455 and
        // Dad's to 490 with their things moved along. Shift one and the other has to follow. Wrong
        // is set per question, so its words can fit what is needed there.
        return AskOnPages(new C10_L02_V7(), Place.Hills, "snail",
            new("Jun is going to walk up a mountain.", "boots", Page(Place.Mountains,
                jun,
                Blanket(),
                Thing("boots", "🥾", 60, new Instead { of = jun }, Friend("jun", -480, Pose.Walk, 1.15f).Wears(Clothes.Boots).Walks(-250, .3f)),
                Thing("guitar", "🎸", 420),
                Thing("pillow", "pillow", 760)),
                "Now his toes are happy, too.") { Wrong = "He can't walk on that!" },
            new("Mei is going to visit her cousin by train.", "train ticket", Page(Place.Station,
                mei,
                Blanket(),
                Thing("ball", "⚽", 60),
                Thing("train ticket", "🎫", 420, new Instead { of = mei }, Friend("mei", -500, Pose.Hold, 1.15f, holds: "🎫").Feels(Feeling.Happy), Pic("🚆", 1300, -60, 700).Moves(560, -60, .1f, 1.2f)),
                Thing("broom", "🧹", 760)),
                "Platform two, please!") { Wrong = "The driver doesn't want that." },
            new("Panda is going to sleep at Mouse's house.", "pillow", Page(new Backdrop(Place.Bedroom, Mood.Night),
                panda,
                Blanket(455),
                Thing("pan", "🍳", 130),
                Thing("drum", "🥁", 460),
                Thing("pillow", "pillow", 780, new Instead { of = panda }, Pic("pillow", -330, -290, 420).Floating(), Friend("panda", -480, Pose.Sleep, 1.2f), Pic("💤", -150, 60, 190).Comes(.4f))),
                "Shh! I'm going to sleep, too.") { Wrong = "He can't put his head on it." },
            new("Dad is going to cook for everybody.", "sausages", Page(Place.Garden,
                dad,
                grill,
                Blanket(490),
                Thing("sausages", "sausage", 180, new Instead { of = dad }, new Instead { of = grill }, Friend("dad", -620, Pose.Cheer, 1.05f), Pic("barbecue", -240, -150, 420), Pic("🔥", -240, 50, 210).Comes(.2f), Friend("fox", 180, Pose.Beg, 1).Feels(Feeling.Hungry)),
                Thing("teddy", "🧸", 500),
                Thing("clock", "⏰", 800)),
                "Fifty, please. Fox is coming.") { Wrong = "Please don't cook that!" },
            new("It's going to rain all day.", "umbrella", Page(new Backdrop(Place.Street, Mood.Rain),
                pip,
                Blanket(),
                Thing("cake", "🎂", 60),
                Thing("book", "📕", 420),
                Thing("umbrella", "☂️", 760, new Instead { of = pip }, Friend("pip", -480, Pose.PointUp, 1.1f).Feels(Feeling.Happy), Pic("☂️", -350, 260, 480).Floating())),
                "I don't need one. I've got a house.") { Wrong = "You'll get wet with that." },
            new("Rabbit is going to jump into the lake.", "swimsuit", Page(Place.River,
                rabbit,
                Blanket(),
                Thing("coat", "🧥", 60),
                Thing("swimsuit", "🩱", 420, new Instead { of = rabbit }, Scenic.Oval(-560, -330, 1000, 330, "#7CCBFA", "#3D9BE6"), Friend("rabbit", -600, Pose.Swim, 1.1f, -360), Pic("💦", -300, 60, 280).Comes(.1f).Sounds("fx:splash", .1f)),
                Thing("guitar", "🎸", 780)),
                "Splash! Now I'm wet, too.") { Wrong = "Nobody swims in that." });

        // The snail has spread it out for them.
        // An open case: what may go with them stands before its lid.
        static Node Blanket(float x = 410) => AsOne(
            Scenic.Box(x, -190, 1080, 400, 60, "#C4824C", "#9C6135"), Scenic.Box(x, -190, 1020, 340, 44, "#FBE3B8", "#EBC98F"),
            Scenic.Box(x, -378, 1110, 86, 30, "#D9935A", "#A96A3C"),
            Scenic.Box(x - 420, -378, 44, 86, 8, "#FFD768", "#D9A12E"), Scenic.Box(x + 420, -378, 44, 86, 8, "#FFD768", "#D9A12E"));

        // With no found pieces this is a plain choice. With some, the snail is added last, at the
        // thing's own x, so he turns up only for the right one: the boots pass an Instead and a
        // walking Jun, and the spot gets those two and the snail, while the guitar beside them
        // gets nothing. Place, size and look are the same in both branches and should stay so, or
        // the right thing could be told apart before it is picked.
        static Node Thing(string name, Sprite look, float x, params IReadOnlyList<IPiece?> found) => found.Count == 0 ? Spot(name, x, -205, 345, 345, Pic(look, x, -205, 360))
            : Spot(name, x, -205, 345, 345, Pic(look, x, -205, 360), [.. found, Friend("snail", x, size: .8f)]);
    }

    // Whoever it was does it once more. Something lies beside them that gives them away.
    public Node V8() => AskOnPages(new C10_L02_V8(), Place.LivingRoom, "mouse",
        new("Who had no plan for Saturday?", "bear", Page(Place.Park,
            Stands("fox", -560),
            Stands("panda", 0),
            Spot("bear", 560, -60, 420, 620, Friend("bear", 560, Pose.Stand, 1.1f),
                Furniture("sofa", 540, -240, 1.3f), Friend("bear", 540, Pose.Sit, 1.05f, -320).Feels(Feeling.Proud))),
            "And then he had the best one.") { Wrong = "This friend had a plan." },
        new("Who showed us a photo of a boy?", "mei", Page(Place.Station,
            Pic("📷", -90, -235, 330),
            Spot("mei", -480, -60, 420, 600, Friend("mei", -480, Pose.Stand, 1.15f),
                Friend("mei", -480, Pose.Point, 1.15f),
                Panel("photo", 20, 180, 560, 360, Color.White, Photo(Page(Place.Beach, Cousins(0, Pose.Wave, 1.75f, -620)), 0, 0, 520)).Turned(5)),
            Stands("owl", 300),
            Stands("jun", 720)),
            "That was her cousin Leo.") { Wrong = "No photo here! Try again." },
        new("Who climbed up the cushions?", "jun", Page(Place.LivingRoom,
            Pic("cushion", 370, -240, 330),
            Stands("panda", -600),
            Spot("jun", 60, -60, 420, 600, Friend("jun", 60, Pose.Stand, 1.1f),
                AsOne(InRows(6, 3, 230, 180, 60, -240).Select(at => Pic("cushion", at.X, at.Y, 290))),
                Friend("jun", 60, Pose.Cheer, .9f, -80)),
            Stands("mei", 680)),
            "The sofa was his mountain.") { Wrong = "This friend stayed on the floor." },
        new("Who cooked with a torch?", "fox", Page(new Backdrop(Place.LivingRoom, Mood.Evening),
            Spot("fox", -330, -60, 420, 620, Friend("fox", -330, Pose.Stand, 1.1f),
                Friend("fox", -400, Pose.Point, 1.1f),
                Pill("glow", 60, 80, 480, 260, "#FF503C55"),
                Pic("barbecue", 60, -130, 460),
                Pic("sausage", 60, 70, 200).Floating(),
                Pic("🔦", 60, -300, 190).Turned(45)),
            Stands("rabbit", 430),
            Stands("pip", 810)),
            "The sausages were cold but red.") { Wrong = "Look for somebody hungry." },
        new("Who carried a pillow through the park?", "panda", Page(Place.Park,
            Stands("bear", -640),
            Stands("mei", -160),
            Pic("white feather", 140, -230, 300),
            Spot("panda", 420, -60, 420, 620, Friend("panda", 420, Pose.Stand, 1.1f),
                Friend("panda", 420, Pose.Sleep, 1.3f), Pic("💤", 680, 60, 220).Comes(.4f))),
            "He's always a little sleepy.") { Wrong = "No pillow here!" },
        new("Who told stories in the tent?", "owl", Page(new Backdrop(Place.CampSite, Mood.Night),
            Stands("jun", -640),
            Spot("owl", 100, -60, 700, 620, AsOne(Near("blue tent", 100, -60, 760), Friend("owl", 100, Pose.Stand, 1.05f)),
                Near("blue tent", 100, -60, 760), Friend("owl", 100, Pose.Read, 1.15f), Friend("bear", -330, Pose.SitOnTheGround, .95f).Feels(Feeling.Scared)),
            Stands("fox", 740)),
            "And Bear didn't sleep at all.") { Wrong = "This one was asleep." });
}
