/*
 * Builds a story and three rounds of practice with the words leave, arrive, hurry, on time and
 * miss the bus. V1 tells of Fox, who hurries to a school bus on a Sunday; V2 shows the words and
 * then asks for the right picture; V3 leaves a word out of a sentence and plays the scene on once
 * it is there; V4 asks who does what the word says. Asked and Card serve V2, and the static
 * drawing helpers keep nothing between calls. Names are plain strings that tie an answer to its
 * Spot and a Spot to its picture, so they must agree letter by letter.
 */
namespace Kestova.Camps;

// Fox hurries, and nobody else does. The bird on his head has all the time in the world.
public sealed partial class C7_L09
{
    /// <summary>
    /// Placed by its middle, a picture of 540 at -130 ends at -400, a little under Feet, so that it
    /// stands on the ground beside the friends. Only x is left to the caller, as size and height
    /// belong together.
    /// </summary>
    static Node Stop(float x) => Pic("🚏", x, -130, 540);

    // The other one is wherever the dog is.
    static readonly string Shoe = Dyed("👟", "#F4F5FC");

    /// <summary>
    /// Dresses Fox alike wherever he stands at Feet, so that the story and the dog's prank in V4
    /// fit together. What he holds and wears may be left out, and a call that needs only the last
    /// one names it, as the Sunday page does with wears. Where Fox is in pyjamas, lies on the bench
    /// or stands in a Card, Friend is called directly, and Clothes.OneShoe has to be added there by
    /// hand.
    /// </summary>
    static Node InOneShoe(float x, Pose pose = Pose.Stand, float size = 1.3f, Sprite? holds = null, Sprite? wears = null) => Friend("fox", x, pose, size, Feet, holds, wears).Wears(Clothes.OneShoe);

    /// <summary>Fox, who has stood there long enough for a nest.</summary>
    static Node Nesting(float x, Pose pose = Pose.Stand, float size = 1.3f, Sprite? holds = null) => InOneShoe(x, pose, size, holds, "🪹");

    /// <summary>
    /// The upper edge of the plank lies at -205 + 23 = -182, and things are set to sink in a
    /// little: in V1 the jam, 380 high at 0, and the strawberry, 170 high at -105, both end at
    /// -190. The foot reaches from there to -300 - 90 = -390, which is Feet.
    /// </summary>
    static Node Table(float x, float width) => AsOne(Box(x, -300, width * .86f, 180, 10, "#C08552", "#9A6A3E"), Plank(x, -205, width, 46));

    /// <summary>
    /// What Fox wears carries the story from page to page: pyjamas on the first two, one shoe from
    /// the third to the last, an empty nest on the four pages of waiting, and one with eggs when
    /// Snail names the day. A page that is moved or added must keep to that. On the last page the
    /// pieces of the bench count from the Group's own -220, so the nest at -230 lies at -450 on the
    /// stage, beside the sleeping Fox and no longer on his head.
    /// </summary>
    public Node V1() => Story(
        ([("fox", "Twenty past seven? Oh no! The bus leaves at half past seven!")],
            View(Place.Bedroom, 1.5f, 0, 60, Clock(7, 20, 130, 300, 330), Friend("fox", -420, Pose.WakeUp, 1.35f, Feet).Wears(Clothes.Pyjamas).Does(Pose.Head, 1.2f).Feels(Feeling.Scared, 1.2f),
                Pic("goldfish-bowl", 520, -130, 640), Pic("⏰", 430, -310, 190).Wobbles(14, .3f, .2f).Wobbles(14, 1, .2f))),
        ([("fox", "Hurry up, Fox!")],
            View(Place.Bedroom, 1.6f, 0, 60, Friend("fox", 0, Pose.Jump, 1.15f, Feet).Wears(Clothes.Pyjamas).Feels(Feeling.Surprised), Pic("👖", 0, 290, 420).Turned(180).Bobs(0, 60, .2f).Bobs(0, 60, 1.1f), Pic("👕", -620, -230, 360), Pic("🧦", 620, -260, 300))),
        ([("fox", "I can do two things at once!")],
            View(Place.Bathroom, 1.6f, 0, 60, InOneShoe(-60, Pose.BrushTeeth, 1.4f).Feels(Feeling.Proud), Pic("🪮", 30, 330, 260).Turned(60).Wobbles(12, .2f, .3f), Pic("🫧", 480, 130, 330), Pic("🫧", -560, 60, 260))),
        ([("fox", "Breakfast! Hurry, hurry!")],
            View(Place.Kitchen, 1.6f, 0, 60, InOneShoe(-360, Pose.Eat, 1.45f, "toast").FacingRight(), Table(480, 820), Pic("jam", 400, 0, 380).Wobbles(12, .6f).Wobbles(12, 1.3f), Pic("🍓", 740, -105, 170))),
        ([("fox", "Hurry up, Snail! You're late!"), ("snail", "Late for what?")],
            View(Place.Street, 1.5f, 0, 60, InOneShoe(-500, Pose.Shout).FacingRight(), Friend("snail", 420, size: 1.6f, y: Feet))),
        ([("fox", "Half past seven! I'm on time!")],
            View(Place.Street, 1.4f, 0, 60, Stop(-560), InOneShoe(20, Pose.Cheer, 1.35f).Feels(Feeling.Proud), Clock(7, 30, 600, 210, 460))),
        ([("fox", "The bus is late today.")],
            View(Place.Street, 1.6f, 0, 60, Stop(-600), Nesting(0).Feels(Feeling.Bored), Pic("🐦", 700, 330, 260).Moves(170, 330, .3f, 1.2f), Clock(8, 0, 640, 60, 400))),
        ([("bear", "Good morning, Fox! Are you coming to the beach?"), ("fox", "Bear! It's a school day!")],
            View(Place.Street, 1.5f, 0, 60, Nesting(-460).Feels(Feeling.Angry, 3), Friend("bear", 420, Pose.Carry, 1.35f, Feet, "🧺"))),
        ([("rabbit", "La, la, the sea!"), ("fox", "Why is nobody hurrying?")],
            View(Place.Street, 1.4f, 0, 60, Nesting(-620, Pose.Shrug, 1.15f).Feels(Feeling.Worried), Friend("rabbit", 0, Pose.Carry, 1.1f, Feet, "🛟"), Friend("panda", 600, Pose.Hold, 1.2f, Feet, "⛱️"))),
        ([("snail", "Fox … I'm here at last … Today is …")],
            View(Place.Street, 1.8f, 0, 60, Nesting(-480, Pose.Listen).FacingRight(), Friend("snail", 620, size: 1.7f, y: Feet).Moves(330, Feet, .2f, 3))),
        ([("snail", "… Sunday!"), ("fox", "Sunday?")],
            View(Place.Street, 1.6f, 0, 60, Box(640, 90, 760, 1000, 0, "#F2A25C", "#D9813C"), Box(640, -40, 520, 760, 20, "#8A5A3C", "#6B4328"), CalendarPage("Sunday", "4", 640, 130, 420),
                Friend("snail", 130, Pose.PointUp, 1.4f, Feet), InOneShoe(-480, size: 1.25f, wears: "🪺").Does(Pose.SitOnTheGround, 1.4f).Feels(Feeling.Surprised))),
        ([("panda", "Here is the beach bus! Hurry up, Fox!")],
            View(Place.Street, 1.3f, 0, 60, Pic("🚌", 720, 0, 840), Friend("panda", -780, Pose.Shout, 1.1f, Feet).FacingRight(),
                Group("bench", -220, 0, 0, 0, Box(0, -250, 620, 46, 12, "#C08552"), Box(-240, -320, 36, 140, 8, "#8A5A3C"), Box(240, -320, 36, 140, 8, "#8A5A3C"),
                    Friend("fox", 0, Pose.Sleep, 1.1f, -230).Wears(Clothes.OneShoe).Meant(), Pic("🪺", -230, 60, 190)))));

    /// <summary>A third of the stage, above the subtitle.</summary>
    static Node Third(float x, Backdrop place, params IEnumerable<IPiece?> with) => AsOne(Box(x, 97, 642, 910, 0, Color.White),
        Group("third", x, 97, 620, 886, new Mask(), Landscape(place, 1.35f, 0, 33), AsOne(with).At(0, -20)));

    // Grandpa looks out of the engine.
    static Node Train(float x, float y, float size) => AsOne(
        Carriage(x + size * .9f, y - size * .12f, size), Carriage(x + size * 1.78f, y - size * .12f, size),
        Pic("🚂", x, y, size).Floating(), Pic("👴🏻", x + size * .248f, y + size * .12f, size * .19f));

    /// <summary>
    /// Measured in shares of size, so it follows Train. With a size of 1000 the body is 820 wide,
    /// and Train sets its two carriages 1780 - 900 = 880 apart: that leaves 60 between the bodies
    /// and 20 between the roofs, which are 860 wide. Whoever widens the roof beyond .88 makes them
    /// overlap. Windows and wheels come after the body, or it would hide them.
    /// </summary>
    static Node Carriage(float x, float y, float size) => AsOne(
        Box(x, y, size * .82f, size * .46f, size * .06f, "#F25B66", "#C93A47"), Box(x, y + size * .24f, size * .86f, size * .07f, size * .03f, "#3B4A66"),
        AsOne(SideBySide(3, size * .25f).Select(at => Box(x + at, y + size * .05f, size * .19f, size * .18f, size * .03f, "#CFEFFF", "#9CCBF0"))),
        AsOne(SideBySide(2, size * .46f).Select(at => Oval(x + at, y - size * .25f, size * .17f, size * .17f, "#4A4E63", "#2B2E40"))));

    // The same meadow lies below all of them, and doesn't tell where the right one is.
    static QuestionPage Asked(string line, string answer, string reply, string[] ways, Node then)
    {
        // Four are a little smaller, and hang below the counter.
        var (size, y) = ways.Length == 3 ? (1, 97) : (.745f, 65);
        // Card is drawn around x 0 and height 97, then shrunk, and only then put in its place.
        // Shrinking also pulls its height towards zero, which y - 97 * size makes good: with four,
        // 97 * .745 is about 72, At gets 65 - 72 = -7, and the picture ends up at 65, just where
        // its Spot lies. With three, At gets 0. Four stand about 478 apart, at roughly -716, -239,
        // 239 and 716. A count other than three takes the smaller size.
        return new QuestionPage(line, answer, View(Place.Hills, 1.3f, 0, 60, ways.Zip(SideBySide(ways.Length, 641 * size), (name, x) => Spot(name, x, y, 620 * size, 840 * size, AsOne(Card(name, 0)).Sized(size).At(x, y - 97 * size)))), reply).Then(then);
    }

    /// <summary>A third of the stage, where somebody does what the word says.</summary>
    static Node Card(string name, float x) => name switch
    {
        "leave" => Third(x, new(Place.Station), Pic("🚂", -190, 80, 1000), Pic("👴🏻", 58, 200, 190), Friend("mei", -150, Pose.Wave, .9f, Feet)),
        "arrive" => Third(x, new(Place.Garden), Box(0, 90, 640, 1000, 0, "#FBE0BC", "#E9BE8E"), Box(80, -20, 420, 760, 20, "#8A5A3C"),
            Box(80, -30, 360, 710, 12, "#FFE58A", "#FFC95A"), Friend("grandma", 110, Pose.Cheer, 1.1f, Feet), Friend("mei", -190, Pose.Clap, .85f, Feet - 10)),
        "hurry" => Third(x, new(Place.Kitchen), Table(170, 330), Pic("🍲", 180, -60, 270), Pic("smoke", 180, 150, 220), Friend("mei", -100, Pose.Run, 1.1f, Feet).FacingRight()),
        "on time" => Third(x, new(Place.Street), Clock(8, 0, 110, 290, 280), Pic("🚌", 80, -20, 580), Friend("snail", -150, size: 1.1f, y: Feet)),
        "miss the bus" => Third(x, new(Place.Street), Pic("🚌", -120, 110, 420), Pic("💨", 150, 40, 190), Friend("rabbit", 90, Pose.Run, 1.2f, Feet).Feels(Feeling.Worried)),
        "get on the bus" => Third(x, new(Place.Street), Pic("🚌", 60, -10, 600), Friend("rabbit", -90, Pose.Wave, 1.2f, Feet)),
        "wait for the bus" => Third(x, new(Place.Street), Pic("🚏", -170, -40, 620), Friend("rabbit", 90, Pose.Phone, 1.2f, Feet)),
        "come early" => Third(x, new(Place.Street), Clock(7, 0, 110, 290, 280), Pic("💤", 60, 30, 200), Friend("snail", -90, Pose.Sleep, 1.1f, Feet)),
        "come late" => Third(x, new(Place.Street), Clock(9, 0, 110, 290, 280), Pic("🚌", 190, 20, 220), Pic("💨", 10, -30, 130), Friend("snail", -110, size: 1.1f, y: Feet).Feels(Feeling.Sad)),
        "bus stop" => Third(x, new(Place.Street), Pic("🚏", 0, -40, 720)),
        "alarm clock" => Third(x, new(Place.Bedroom), Pic("⏰", 0, -50, 600).Wobbles(8, .4f).Wobbles(8, 1.2f)),
        "suitcase" => Third(x, new(Place.LivingRoom), Pic("🧳", 0, -50, 680)),
        // The same words on the way to the beach, and others do them.
        "fly away" => Third(x, new(Place.Airport), Pic("✈️", 60, 240, 400).Bobs(30, 30, .3f), Friend("pip", -60, Pose.Wave, .85f, Feet)),
        "run in the rain" => Third(x, new(Place.Park, Mood.Rain), Friend("panda", 0, Pose.Run, 1.05f, Feet).Feels(Feeling.Worried)),
        "reach the sea" => Arrives(x, Place.Beach, Pic("⛵", 130, 170, 380)),
        "miss the ship" => Third(x, new(Place.Beach, Mood.Evening), Pic("🚢", -130, 200, 360), Friend("rabbit", 130, Pose.Head, 1, Feet).Feels(Feeling.Worried)),
        "come at twelve" => Lunch(x, 12, "panda"),
        "spread wings" => Third(x, new(Place.Beach), Pic("🐦", 60, 300, 270).Bobs(50, 60, .2f), Friend("fox", 0, Pose.Wave, .95f, Feet, wears: "🪹").Wears(Clothes.OneShoe)),
        // Nobody asks for these: others at the same place, or the same friend with something else.
        "house" => Third(x, new(Place.Street), Pic("🏠", 0, -60, 600)),
        "school" => Third(x, new(Place.Street), Pic("🏫", 0, -60, 600)),
        "cinema" => Third(x, new(Place.Street), Pic("cinema", 0, -60, 600)),
        "hold an umbrella" => Third(x, new(Place.Park, Mood.Rain), Friend("panda", 0, Pose.Shelter, 1.05f, Feet)),
        "dance in the rain" => Third(x, new(Place.Park, Mood.Rain), Friend("panda", 0, Pose.Dance, 1.05f, Feet)),
        "sit in the rain" => Third(x, new(Place.Park, Mood.Rain), Friend("panda", 0, Pose.SitOnTheGround, 1.05f, Feet)),
        "reach the mountains" => Arrives(x, Place.Mountains, Pic("⛰️", 110, 90, 480)),
        "reach the snow" => Arrives(x, Place.Snow, Pic("⛄", 150, 0, 420)),
        "reach the farm" => Arrives(x, Place.Farm, Pic("🚜", 130, 20, 430)),
        "come at one" => Lunch(x, 1, "fox"),
        "come at two" => Lunch(x, 2, "bear"),
        "come at three" => Lunch(x, 3, "pip"),
        "read" => Third(x, new(Place.Airport), Pic("✈️", 60, 240, 400), Friend("pip", -60, Pose.Read, .85f, Feet)),
        "eat" => Third(x, new(Place.Airport), Pic("✈️", 60, 240, 400), Friend("pip", -60, Pose.Eat, .85f, Feet, "🍌")),
        "sleep" => Third(x, new(Place.Airport), Pic("✈️", 60, 240, 400), Friend("pip", -60, Pose.Sleep, .85f, Feet)),
        "wait for the ship" => Third(x, new(Place.Beach, Mood.Evening), Pic("🚢", 40, 110, 560), Friend("rabbit", -60, Pose.Hold, 1, Feet, "🎟️")),
        "wave from the ship" => Third(x, new(Place.Beach, Mood.Evening), Friend("rabbit", -30, Pose.Wave, .75f, -60).Meant(), Pic("🚢", 0, -120, 600)),
        "row" => Third(x, new(Place.Beach, Mood.Evening), Pic("🚢", -130, 200, 360), Friend("rabbit", 30, Pose.Row, .85f, Feet)),
        "bird sleeps" => Third(x, new(Place.Beach), Friend("fox", 0, Pose.Wave, .95f, Feet, wears: "🪹").Wears(Clothes.OneShoe), Pic("🐦", 0, 270, 200), Pic("💤", 150, 350, 130)),
        "eggs" => Third(x, new(Place.Beach), Friend("fox", 0, Pose.Wave, .95f, Feet, wears: "🪺").Wears(Clothes.OneShoe)),
        "nest in his hands" => Third(x, new(Place.Beach), Friend("fox", 0, Pose.Hold, .95f, Feet, "🪹").Wears(Clothes.OneShoe)),
        "sunglasses" => Third(x, new(Place.LivingRoom), Pic("🕶️", 0, -50, 540)),
        "parasol" => Third(x, new(Place.LivingRoom), Pic("⛱️", 0, -50, 620)),
        "ball" => Third(x, new(Place.LivingRoom), Pic("🏐", 0, -90, 500)),
        _ => Third(x, new(Place.Beach), Friend("fox", 60, Pose.Run, 1.05f, Feet, name switch { "run with ice cream" => "🍦", "run with toast" => "toast", "run with a melon" => "🍉", _ => "🎒" }).Wears(Clothes.OneShoe)),
    };

    /// <summary>What Bear sees first when he gets there.</summary>
    static Node Arrives(float x, Place place, Node sees) => Third(x, new(place), sees, Friend("bear", -110, Pose.Cheer, .9f, Feet));

    /// <summary>
    /// The four lunches differ in the hour and in the friend, so either tells them apart. The
    /// friend is only .82 tall to leave room for the clock. That has none to spare: its upper edge
    /// is at 300 + 160 = 460, Third lowers it by 20 to 440, and the mask cuts at 886 / 2 = 443.
    /// </summary>
    static Node Lunch(float x, int hour, string who) => Third(x, new(Place.Restaurant), Clock(hour, 0, 0, 300, 320), Friend(who, 0, Pose.Hold, .82f, Feet, "🍜"));

    // Mei travels, and meets somebody who misses her bus.
    public Node V2() => AskOnPages(new LookThenTap(), Place.Station, "mei",
            Asked("Wave your hand! Grandpa's train is leaving.", "leave", "Bye-bye, Grandpa!", ["hurry", "leave", "on time"],
                View(Place.Mountains, 1.3f, 0, 60, Train(60, 30, 1000).Moves(-160, 30, .1f, 3), Friend("🐐", -800, Pose.Cheer, .7f))),
            Asked("We've arrived at Grandma's house! Which picture is it?", "arrive", "Here we are! And it smells of cake.", ["arrive", "miss the bus", "leave"],
                View(Place.Kitchen, 1.6f, 0, 60, Friend("mei", -480, Pose.Nose, 1.4f, Feet), Table(350, 900), Pic("🎂", 350, 60, 560))),
            Asked("You're hungry, and the soup is ready! What do you do?", "hurry", "Ouch! Too hot!", ["on time", "arrive", "hurry"],
                View(Place.Kitchen, 1.9f, 0, 60, Friend("mei", 0, Pose.Eat, 1.45f, Feet, "🍲").Feels(Feeling.Surprised), Pic("💨", 480, 130, 330).Comes(.2f), Pic("💨", -480, 130, 330).Mirrored().Comes(.2f))),
            Asked("The stop is empty, and the bus is at the corner.", "miss the bus", "The next one comes in an hour.", ["get on the bus", "miss the bus", "wait for the bus"],
                View(Place.Street, 1.7f, 0, 60, Stop(-560), Friend("rabbit", -60, Pose.SitOnTheGround, 1.5f, Feet).Feels(Feeling.Sad), Clock(9, 0, 560, 160, 460))),
            Asked("She isn't early, and she isn't late. She's …", "on time", "She left home on Sunday.", ["on time", "come early", "come late"],
                View(Place.SchoolYard, 1.3f, 0, 60, Friend("snail", -330, size: 2.1f, y: Feet).Feels(Feeling.Proud), Clock(8, 0, 500, 110, 560))))
            .LooksFirst(
                ([("mei", "The train to the mountains leaves at nine.")], View(Place.Station, 1.2f, 0, 60, Clock(9, 0, -250, 300, 360), Train(260, -30, 800).Moves(190, -30, .5f, 3), Friend("mei", -640, Pose.Wave, 1.2f, Feet))),
                ([("mei", "After two hours we arrive at Grandma's house.")], View(Place.Garden, 1.6f, 0, 60,
                    Box(460, 80, 1060, 960, 10, "#FFF0D2", "#F2D2A2"), Box(260, 20, 500, 840, 24, Color.White), Box(260, 10, 440, 800, 12, "#FFE58A", "#FFC95A"),
                    Box(740, 130, 330, 380, 20, Color.White), Box(740, 130, 280, 330, 10, "#BFE3FF", "#9CCBF0"), Pic("🪴", 740, 80, 230),
                    Friend("grandma", 260, Pose.Hold, 1.08f, Feet, "🍰"), Friend("mei", -300, Pose.Cheer, 1.1f, Feet), Pic("🧳", -680, -230, 330))),
                ([("mei", "I'm hurrying because the soup is hot, and I'm hungry.")],
                    View(Place.Kitchen, 1.6f, 0, 60, Friend("mei", -700, Pose.Run, 1.35f, Feet).FacingRight().Moves(-260, Feet, .2f, 1.4f), Table(420, 900), Pic("🍲", 420, 40, 600),
                        Pic("smoke", 420, 360, 300))),
                ([("mei", "The bus comes at eight, and Snail is there at eight. She's on time!")], View(Place.Street, 1.3f, 0, 60, Stop(-700), Clock(8, 0, -320, 300, 300), Friend("snail", -320, size: 1.1f, y: Feet), Pic("🚌", 1200, 0, 820).Moves(440, 0, .2f, 1.6f))),
                ([("mei", "Rabbit always talks too long, and then she misses the bus.")], View(Place.Street, 1.5f, 0, 60, Pic("🚌", -330, -10, 760).Moves(-520, -10, .3f, 3), Pic("💨", 20, -230, 260).Comes(.5f), Friend("rabbit", 420, Pose.Phone, 1.3f, Feet))));

    // Each of them needs its word, and then it happens.
    public Node V3()
    {
        // Half the size is added to Ground because a picture is placed by its middle: a rocket of
        // 460 has it 230 higher and one of 560 has it 280 higher, and both stand on the ground.
        // The emoji commonly flies aslant, hence the turn.
        static Node Rocket(float x, float size) => Pic("🚀", x, Ground + size * .5f, size).Turned(45);
        // Snail and her rocket are one Node, so a single Moves lifts both and she can't slip off.
        // That Node starts at 0, 0, so up is the way it rises and not a height on the stage:
        // Slow(60, 2) climbs 60 in two seconds, while the others are still on their way. Slow(0,
        // 0) is the same picture at rest, for the time before the answer.
        static Node Slow(float up, float seconds) => AsOne(Rocket(-180, 460), Friend("snail", -180, size: .7f, y: 40).Meant()).Moves(0, up, .1f, seconds);
        // The seat is 46 high around -250, so its upper edge is at -227, and Bear is laid at -230
        // to rest on it. The pieces in with are drawn last, in front of him, and count from the
        // stage and not from the bench: Pip's 370 goes with a bench at 300, and whoever moves the
        // one must move the other. Without any, the bench holds Bear alone.
        static Node Bench(float x, params IEnumerable<IPiece?> with) => AsOne(Plank(x, -250, 660, 46), Plank(x - 260, -310, 40, 110), Plank(x + 260, -310, 40, 110), Friend("bear", x, Pose.Sleep, 1.05f, -230).Meant(), AsOne(with));
        // The second text of a question is the missing word, and the third holds the wrong ones,
        // parted by a comma. The function at its end draws the scene twice: with done false while
        // the word is missing, and with done true afterwards. It returns a whole list each time
        // and changes nothing in the first, so what should still be there must stand in both, like
        // the clock at six beside Panda. Friends on the ground leave out their height here; only
        // those who sit on something name it.
        return MissingWords.Ask(new NamedHere(), Place.Hills,
            new("Three, two, one, zero! Bye-bye! Now it's time to …", "leave", "arrive, wait", "Time to leave! Snail's rocket is a little slower.", new(Place.Hills), done => done
                ? [Rocket(-660, 460).Moves(-660, 260, .1f, 4), Slow(60, 2), Rocket(440, 460).Moves(440, 260, .1f, 4), Pic("💨", -660, -220, 300), Pic("💨", 440, -220, 300)]
                : [Rocket(-660, 460), Slow(0, 0), Rocket(300, 460)]),
            new("Three days in the rocket, and here is the moon! At last they …", "arrive", "leave, wait", "They arrive, and Snail is there already!", new(Place.Space), done => done
                ? [Rocket(-660, 560), Friend("mouse", -340, Pose.Shrug, 1.1f).Feels(Feeling.Surprised), Friend("pip", 20, Pose.Head, 1.1f).Feels(Feeling.Surprised), Friend("snail", 500, size: 1.4f), Pic("🫖", 800, -240, 230)]
                : [AsOne(Pic("🚀", 0, 0, 620).Floating().Turned(45), Pic("🐭", 0, 135, 120)).At(-120, 60).Moves(-120, 0, .1f, 4)]),
            new("Smoke! The pan is too hot, and Dad is far away. He must …", "hurry", "wait, sleep", "Hurry, Dad! Oh. The pancake is on your head.", new(Place.Kitchen), done => done
                ? [Friend("dad", -120, Pose.Run, .95f).FacingRight().Feels(Feeling.Surprised).OnFace(Pic("pancake", 0, 0, 0), -.52f, 1.02f), Pic("💨", -600, -150, 340)]
                : [Friend("dad", -620, Pose.Nose, 1.05f).FacingRight(), Furniture("stove", 200), Pic("frying-pan", 200, 0, 330), Pic("smoke", 180, 210, 280).Bobs(0, 40, .3f)]),
            new("<by=mouse>The film begins at six, and Panda is there at six. He's …", "on time", "late, hungry", "<by=mouse>He's on time, and so is his popcorn.", new(Place.Street), done => done
                ? [Friend("panda", -300, Pose.SitOnTheGround, 1.3f).Feels(Feeling.Happy), Pic("🍿", 260, -40, 640), Clock(6, 0, 720, 180, 360)]
                : [Pic("cinema", 200, -40, 620), Friend("panda", -600, Pose.Cheer, 1.1f), Clock(6, 0, -220, 160, 360)]),
            new("Wake up, Bear! The bus is here. Don't …", "miss the bus", "hurry, wake up", "Oh no! He's missed it, and he's still asleep.", new(Place.Street), done => done
                ? [Pic("🚌", -520, 80, 700).Moves(-780, 80, .1f, 2), Pic("💨", -330, -130, 260), Bench(300, Friend("pip", 370, Pose.Sleep, .5f, 40).Meant()), Pic("💤", 0, 180, 220).Comes(.8f)]
                : [Pic("🚌", -520, 80, 700), Bench(80)]));
    }

    // Who is found goes on with what they do.
    public Node V4()
    {
        // The question speaks of toast and one shoe, so both must be seen before anybody taps. The
        // toast is fastened to the face and has no place of its own on the stage, so it comes
        // along when the found Fox is turned and runs to 260. His hands are empty, as the dog has
        // the other shoe.
        static Node Late(float x) => InOneShoe(x, Pose.Run, 1.2f).OnFace(Pic("toast", 0, 0, 0), .3f, .34f);
        // They look out of its windows.
        static Node Passenger(string who, float x, float size) => Group("window", x, 114, 200, 290, new Mask { Radius = 30 }, Friend(who, 0, Pose.Wave, size, -330).Meant());
        // The hour on the clock is the clue: school begins at eight, Fox comes at nine and Rabbit
        // at ten, so only Snail may have an 8 and the name "on time". Found pieces are given for
        // her alone. They are read twice below, so hand them over as a list or one by one, not as
        // a sequence that can be read only once.
        static Node Comes(string name, int hour, float x, Node who, params IEnumerable<IPiece?> found)
        {
            // Yard and clock are drawn by one method, with x and hour taken from the call, so that
            // they look the same before and after the answer and only the friend in front of them
            // changes.
            Node School(IPiece there) => Third(x, new(Place.SchoolYard), Clock(hour, 0, 110, 220, 300), there);
            // Found pieces replace the whole waiting picture, so they are wrapped in the yard
            // again; bare, they would stand there without yard and clock. Who has none passes an
            // empty list. The 620 by 840 at height 97 covers the picture that Third draws.
            return Spot(name, x, 97, 620, 840, School(who), found.Any() ? [School(AsOne(found))] : []);
        }
        // Nothing changes in these pictures when they are tapped, hence the empty list: what
        // happens next is told by the wide view in Then, where the same bus drives off with Mouse
        // and Panda while Rabbit stays behind. Panda sits in it at the same numbers in both, and
        // here bus and passenger are shrunk together to .53, so that she keeps to her window.
        static Node AtTheBus(string name, float x, params IEnumerable<IPiece?> there) => Spot(name, x, 97, 620, 840, Third(x, new(Place.Street), there), []);
        // The wrong Spots are named after what somebody does or who it is; the name only has to
        // differ from the answer. Before the tap a picture must give its clue without giving away
        // the end: Bear merely waves, and the cake appears when he is found, in the same scarf, so
        // that one knows him again. The question about the bus spells out QuestionPage because
        // Then is called on it, and a bare new has no type to call it on. The others get theirs
        // from the parameter.
        return AskOnPages(Place.Hills, "owl",
            new("Bye-bye, and thank you! Who is leaving the party?", "leave", View(Place.Party, 1.4f, 0, 60,
                Spot("eat", -600, Friend("panda", -600, Pose.Eat, 1.15f, Feet, "🍰")),
                Spot("dance", -80, Friend("rabbit", -80, Pose.Dance, 1.1f, Feet, wears: "paper-crown")),
                Spot("leave", 440, Friend("bear", 440, Pose.Wave, 1.15f, Feet).Wears(Clothes.Scarf),
                    Friend("bear", 440, Pose.Carry, 1.15f, Feet, "🎂", "🎩").Wears(Clothes.Scarf).FacingRight().Moves(560, Feet, .3f, 2))), "Stop! Bear is leaving with the cake!"),
            new("Toast in his mouth, and only one shoe on! Who is hurrying?", "hurry", View(Place.Park, 1.5f, 0, 60,
                Spot("dance", -640, Friend("bear", -640, Pose.Dance, 1.15f, Feet)),
                Spot("hurry", 0, Late(0), Late(0).FacingRight().Moves(260, Feet, .1f, 2), Friend("🐕", -330, Pose.Jump, 1, Feet).FacingRight().Moves(-180, Feet, .1f, 2), Pic(Shoe, -230, -170, 220).Moves(-80, -170, .1f, 2)),
                Spot("jump", 680, Friend("rabbit", 680, Pose.Jump, 1.1f, Feet))), "Hurry, Fox! The dog has your other shoe!"),
            new("Two days at sea, and here is land! Who is arriving?", "arrive", View(Place.Beach, 1.2f, 0, 60,
                Spot("dig", 660, Friend("pip", 660, Pose.Dig, 1.15f, Feet)),
                Spot("eat", 170, Friend("mouse", 170, Pose.Eat, 1.15f, Feet, "🍉")),
                Spot("arrive", -460, -60, 760, 640, Friend("bear", -460, Pose.Row, 1.15f, Feet),
                    Friend("bear", -520, Pose.Jump, 1.1f, Feet).Feels(Feeling.Surprised), Friend("🦀", -230, Pose.Cheer, .8f, Feet))), "Bear has arrived. Ouch! Hello, crab!"),
            new QuestionPage("The bus is leaving! Who has missed it?", "miss the bus", View(Place.Street, 1.3f, 0, 60,
                AtTheBus("mouse", -641, Pic("🚌", 70, 0, 580), Friend("mouse", -120, Pose.Walk, 1.3f, Feet).FacingRight()),
                AtTheBus("panda", 0, AsOne(Pic("🚌", -300, 60, 1100), Passenger("panda", 6, .75f)).Sized(.53f).At(130, -40)),
                AtTheBus("miss the bus", 641, Pic("🚌", -130, 110, 380), Pic("💨", 120, 40, 180), Friend("rabbit", 100, Pose.Comb, 1.1f, Feet))), "Rabbit has missed it, but her ears are beautiful.")
                .Then(View(Place.Street, 1.3f, 0, 60, AsOne(Pic("🚌", -300, 60, 1100), Passenger("mouse", -235, 1), Passenger("panda", 6, .75f)).Moves(-620, 0, .1f, 2.4f), Pic("💨", 0, -200, 300).Comes(.6f),
                    Friend("rabbit", 440, Pose.Comb, 1.3f, Feet).Feels(Feeling.Proud))),
            new("School begins at eight. Who is on time?", "on time", View(Place.SchoolYard, 1.7f, 0, 60,
                Comes("fox", 9, -641, Friend("fox", -100, Pose.Run, .75f, Feet)),
                Comes("on time", 8, 0, Friend("snail", -30, size: 1.3f, y: Feet), Friend("snail", -30, size: 1.3f, y: Feet).Feels(Feeling.Proud), Pic("⭐", 210, -120, 170).Comes(.3f)),
                Comes("rabbit", 10, 641, Friend("rabbit", -100, Pose.Phone, .8f, Feet))), "Snail is on time. She left on Sunday!"));
    }
}
