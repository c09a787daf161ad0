/*
 * Builds the scenes of a lesson in which Fox carries a cake to Panda's party and sleeps through
 * his stop. The lists at the top give the words and phrases, and the methods V1, V2 and V4 to V8
 * turn them into a story, pictures for the words, a talk and several question games, each returned
 * as a finished tree of nodes. They don't call one another; what they share is constants such as
 * BusStop and small static helpers that place a seat, a cake, a floe or a whale. V5 and V8 also
 * fill a part object with answers and lines, and there pictures and lines are matched by position,
 * so a list and its partner have to be changed together.
 */
using static Kestova.Camps.Houses;
using static Kestova.Camps.RedBus;
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>Fox brings a cake to Panda's party, and sleeps in the bus until the party comes to him.</summary>
public sealed partial class C6_L02 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The number five bus", "🚌");

    /// <summary>
    /// Eight entries, as many as in Hosts. The fifth, the bus, is the place V5 draws, and the
    /// sixth, the street, is the one V6 hands to its pages, so weigh a change of order against
    /// those methods.
    /// </summary>
    public override Place[] Places => [Place.Street, Place.Park, Place.Hills, Place.Street, Place.Bus, Place.Street, Place.Playground, Place.Street];

    /// <summary>
    /// The sixth name, mei, is also the one V6 passes along with its place, written out there a
    /// second time. Change both if she is replaced.
    /// </summary>
    public override string[] Hosts => ["fox", "pip", "bear", "rabbit", "jun", "mei", "panda", "pip"];

    /// <summary>
    /// BusStop is the picture key for the sign and also the picture of the first word and of a card
    /// in V8, so a change here reaches the word, the scenes and the card at once. Last is a picture
    /// key that happens to read the same as its word; only the constant stands for the picture.
    /// </summary>
    const string BusStop = "🚏", Last = "last", Shop = "corner shop", Hospital = "light hospital";

    /// <summary>
    /// The order matters: V2 gives its pages and its views in this same order, matched by position.
    /// The third string of a word also has to fit its page there, as "Five friends" does with the
    /// five names in the queue. V8 repeats four of these words in its answers and cards, all but
    /// "then".
    /// </summary>
    public override Word[] Words =>
    [
        new("bus stop", BusStop, "Five friends are standing at the bus stop.", "Where do we wait for the number five?"),
        new("get on", "get on", "The door is open. Penguin is getting on!", "The door is open, and we want a ride. What do we do?"),
        new("get off", "get off", "Penguin is getting off at the park.", "This is our street! What do we do now?"),
        new("then", "then", "First one duck, then the other duck.", "First one duck jumps, and after that the other one."),
        new("last", Last, "Wait for the little one! It's the last one.", "Who comes after all the others?"),
    ];

    /// <summary>
    /// A phrase can be given as a bare string or as a string with a picture, and both kinds stand
    /// here side by side. The first one comes back word for word in the driver's line in V1, where
    /// the bank and the tree appear in that order.
    /// </summary>
    public override Phrase[] Phrases => [("First the bank, then the park.", "🏦"), "We get off at the station."];

    /// <summary>
    /// Like the phrases, a line may come alone or with a second string. The one given here, "get
    /// off", is spelled as in Words.
    /// </summary>
    public override Phrase[] Tale => ["Fox gets on, sits down and falls asleep.", ("He sees the whole town three times.", "get off")];

    // Inside the bus, where somebody sits beside a large window. What is seen in it stays behind.
    static Node Inside(Mood hour, IReadOnlyList<IPiece?> passes, params IEnumerable<IPiece?> there) => View(Place.Bus, hour, 1.2f,
        [Panel("frame", 400, 160, 960, 560, "#FFF8EA"), Photo(Street(passes, hour), 400, 160, 900), .. there]);

    /// <summary>
    /// The seat goes in before Fox, so he is drawn in front of it. The size changes only Fox; the
    /// seat stays at 700 and his height at -390, which is why V1 can make him smaller without
    /// moving the bench. He is asleep unless told otherwise, and only the scene where he still says
    /// that it's easy passes Happy.
    /// </summary>
    static Node Seated(float x, float size = 1.35f, Feeling feels = Feeling.Asleep) => AsOne(Pic("scenery/bus seat", x + 20, -120, 700), Friend("fox", x, Pose.Sit, size, -390).Feels(feels));

    /// <summary>
    /// V1 puts this after Seated and with the same x, so that the cake lies in front of Fox and
    /// goes along when he is placed elsewhere. The height isn't worked out from the size: a cake of
    /// 230 is given -160 by hand, one of 190 gets -200.
    /// </summary>
    static Node Cake(float x, float y = -190, float size = 190) => Pic("🎂", x, y, size);

    /// <summary>
    /// The table's 130 is added again to find its top, so change both numbers together. The cake is
    /// then lifted by .42 of its size: at 300, as in the party scene, it is placed at Ground + 130
    /// + 126. With a full half it would stand a little higher, so a bigger cake still seems to rest
    /// on the table.
    /// </summary>
    static Node CakeOnTable(float x, float size = 190) => AsOne(Table(x, Ground, 230, 130), Cake(x, Ground + 130 + size * .42f, size));

    // The whole town goes by while Fox sleeps, and so do the evening and the night.
    public Node V1() => Story(
        ([("fox", "Panda's party is at the station! Where is the bus stop?")],
            View(Place.Street, Mood.Day, 1.3f, Friend("fox", -700, Pose.Carry, 1.45f, -420, "🎂").Walks(-250), Friend("pip", 430, Pose.Wave, 1.35f, -400), Near("bush", 890, -420, 520))),
        ([("pip", "Here it is! And here comes the number five.")],
            View(Place.Street, Mood.Day, 1.3f,
                Bus(-1900, 1.2f, null, null, Passenger(Driver)).Moves(-760, Ground + 330, .1f, 1.3f),
                Pic(BusStop, 640, -50, 640),
                Friend("fox", 20, Pose.Carry, .95f, -420, "🎂"),
                Friend("pip", 255, Pose.PointUp, .95f, -430).FacingRight())),
        ([(Driver, "First the bank, then the park. After that, the station!")],
            View(Place.Bus, Mood.Day, 1.2f,
                Flat("way", 0, 170, 640, 26, "#F0525A", 12),
                AsOne(new Sprite[] { Bank, "🌳", "station" }.Select((place, i) => Pill("stop", i * 320 - 330, 170, 270, 270, Color.White, Pic(place, 0, 0, 210)).Comes(.3f + i * .6f))),
                Friend(Driver, -700, Pose.PointUp, 1.2f, -400, wears: "peaked-cap").FacingRight(),
                Friend("fox", 690, Pose.Carry, 1.2f, -400, "🎂"))),
        ([("fox", "I get off at the station. That's easy!")],
            Inside(Mood.Day, [House(Bank, 500, 900).Moves(-1500, 80, .6f, 4)], Seated(-450, feels: Feeling.Happy), Cake(-450, -160, 230))),
        ([("fox", "Zzz … Zzz …")],
            Inside(Mood.Day,
                [House("station", 160, 860).Moves(-1500, 60, 1.8f, 4), Friend("panda", 660, Pose.Jump, 1.2f, holds: "🎈").Moves(-1100, Ground, 1.8f, 4)],
                Seated(-450),
                Cake(-450, -160, 230))),
        ([(Driver, "The zoo! Last stop!")],
            Inside(Mood.Rain, [Pic("zoo", -260, 60, 900)],
                Seated(-700, 1.2f),
                Cake(-700, -190, 200),
                Friend("🐧", 560, size: 1.5f, y: -400).Moves(-130, -400, .3f, 1.2f),
                Friend(Driver, 650, Pose.Shout, 1.2f, -410, wears: "peaked-cap"))),
        ([("panda", "Fox! Get off! Get off!")],
            View(Place.Street, Mood.Rain, 1.2f,
                Bus(-350, 1.35f, null, Passenger("🐧"), Passenger("fox").Asleep()).Moves(160, Ground + 370, .2f, 4),
                Friend("panda", -660, Pose.Jump, 1.3f, -430, "🎈").Feels(Feeling.Worried).FacingRight())),
        ([(Driver, "The last stop again! Who's getting off?")],
            Inside(Mood.Evening, [Pic("zoo", -260, 60, 900)],
                Seated(-720, 1.15f),
                Cake(-720, -200, 190),
                Friend("🐧", -400, size: 1.15f, y: -400),
                Friend("🦁", 700, Pose.Wave, 1.1f, -400).Moves(-90, -400, .1f, 1),
                Friend("🦩", 900, size: 1.25f, y: -400).Moves(290, -400, .1f, 1),
                Friend(Driver, 700, Pose.Laugh, 1.15f, -400, wears: "peaked-cap"))),
        ([("panda", "Stop! My cake is on that bus!")],
            View(Place.Street, Mood.Evening, 1.2f,
                // Only its back is still to be seen.
                Bus(900, 1.45f, Passenger("fox").Asleep(), Passenger("🎂"), Passenger("🦁")).Moves(1060, Ground + 400, .2f, 4),
                Friend("bear", -900, Pose.Run, 1.1f, -400, "🎈").FacingRight().Moves(-690, -400, .2f, 4),
                Friend("pip", -560, Pose.Run, 1.1f, -430).FacingRight().Moves(-380, -430, .2f, 4),
                Friend("panda", -230, Pose.Run, 1.15f, -400).FacingRight().Moves(-40, -400, .2f, 4))),
        ([("bear", "He isn't getting off? Then let's all get on!")],
            View(Place.Street, Mood.Night, 1.3f,
                Bus(-420, 1.35f, null, Passenger("fox").Asleep(), Passenger("🐧")),
                Friend("panda", 123, Pose.Wave, .95f, -215),
                Friend("pip", 470, Pose.Jump, 1, -420),
                Friend("bear", 960, Pose.Carry, 1, -430, "🎁").Moves(760, -430, .3f, 1))),
        ([("bear", "Happy birthday, dear Panda!")],
            View(Place.Bus, Mood.Night, 1.2f,
                new Confetti(),
                AsOne(SideBySide(3, 620).Select(x => Near("fairy lights", x, 400, 640))),
                Pic("scenery/bus seat", -730, -120, 640),
                Friend("fox", -750, Pose.Sit, 1.15f, -390, wears: "paper-hat").Asleep(),
                Friend("bear", 130, Pose.Sing, 1.2f, -390),
                Friend("panda", -400, Pose.Cheer, 1.2f, -400),
                CakeOnTable(-135, 300),
                Friend("pip", 460, Pose.Dance, 1.15f, -400),
                Friend("🦩", 770, size: 1.35f, y: -390))),
        ([("fox", "Good morning! Is this the station?")],
            View(Place.Bus, Mood.Day, 1.35f,
                Friend("panda", 720, Pose.Laugh, 1.3f, -430),
                Friend("fox", -420, Pose.WakeUp, 1.5f, -440),
                Friend("🐧", 230, size: 1.9f, y: -430),
                Pill("cream", 6, 26, 96, 40, Color.White),
                Pill("cream", 30, 50, 56, 36, Color.White),
                Pic("crumbs", -110, -320, 260))))
        .Speaks(Driver, with: "zarir");

    /// <summary>
    /// The first list has five pages and the second five views, both in the order of Words: bus
    /// stop, get on, get off, then, last. A new word therefore needs an entry at the same position
    /// in each. The third list has just two views, with ducks but neither a bus nor its stop. In
    /// the first page the friends stand at 130 - i * 112, so bear is at 130, next to the sign at
    /// 300, and mouse at the far end at -318, all looking towards the sign.
    /// </summary>
    public Node V2() => TellAndAsk(Words,
    [
        Page(Place.Street,
        [
            Pic(BusStop, 300, -90, 500),
            .. new[] { "bear", "fox", "panda", "rabbit", "mouse" }.Select((who, i) => Friend(who, 130 - i * 112, Pose.Stand, .7f).FacingRight()),
        ]),
        Page(Place.Street, Bus(-190, .95f, null, null, Passenger(Driver)), Friend("🐧", 640, size: .74f).Moves(400, Ground, .2f, .7f).Moves(195, -250, .9f, .5f)),
        Page(Place.Park, Bus(-420, .95f, null, null, Passenger(Driver)), Friend("🐧", -35, Pose.Jump, .74f, -250).Moves(290, Ground, .8f, .8f)),
        Page(Place.Park, Friend("🦆", 250, size: .85f).FacingRight(), Friend("🦆", -90, size: .85f).FacingRight(), Number(1, 250), Number(2, -90)),
        Page(Place.Park, Friend("🦆", 290, size: .75f).FacingRight(), Friend("🦆", 50, size: .75f).FacingRight(), Friend("🐥", -190, Pose.Cheer, .5f).FacingRight(), Pic("💦", -130, -60, 110))
    ],
    [
        // A day with the five.
        View(Place.Street, Mood.Night, 1.3f, Box(-474, -200, 44, 460, 10, "#8E9AB5", "#66728E"), Pic(BusStop, -268, 200, 600), Friend("🦆", -380, Pose.Stand, 1.1f, -400).FacingRight().Asleep(), Friend("🦆", -70, Pose.Stand, 1.1f, -400).FacingRight().Asleep(), Pic("🐌", -560, -370, 210).Moves(400, -370, .2f, 2.2f)),
        View(Place.Street, Mood.Evening, 1.3f, Bus(-560, 1.45f, null, null, Passenger(Driver, feeling: Feeling.Surprised)).Turned(-5),
            Friend("🐘", 170, Pose.Stand, 1.9f, -300).Feels(Feeling.Effort).Trembles(.4f).Trembles(1.4f), Friend("fox", 650, Pose.Push, 1.15f, -420).AtIt().Feels(Feeling.Effort)),
        // His own house has a fish on it.
        View(Place.Street, Mood.Snow, 1.3f, House("🏠", 560, 860, -430), Pic("🐟", 560, 130, 190), Bus(-700, 1.2f, Passenger("fox").Asleep(), null, Passenger(Driver)),
            Friend("🐧", -220, Pose.Jump, 1.2f, -200).Moves(180, -410, .3f, .6f).Does(Pose.Cheer, 1)),
        View(Place.River, Mood.Day, 1.3f, Friend("🦆", 170, Pose.Stand, 1.1f, -400).FacingRight().Moves(330, 120, .3f, .4f).Moves(560, -250, .7f, .4f), Pic("💦", 560, 60, 0), Friend("🦆", -200, Pose.Stand, 1.2f, -400).FacingRight().Moves(130, -400, 1, .8f)),
        View(Place.River, Mood.Evening, 1.3f, AsOne(new[] { 700f, 440, 180 }.Select(x => Friend("🦆", x, Pose.Stand, 1.05f, -400).FacingRight())), Friend("🐥", -300, Pose.Wave, 1.1f, -400).FacingRight().Moves(-200, -400, .3f, 1.2f), Pic("💦", -400, 20, 190)),
    ],
    [
        // Here ducks wait, too, but for no bus.
        View(Place.Station, Mood.Day, 1.3f, Friend("🦆", -190, Pose.Stand, 1.1f, -400).FacingRight(), Friend("🦆", 190, Pose.Stand, 1.1f, -400).FacingRight()),
        View(Place.Hills, Mood.Day, 1.3f, Pic("bench", 0, -190, 760), Friend("🦆", -160, Pose.Stand, .95f, -190).FacingRight().Floating(), Friend("🦆", 170, Pose.Stand, .95f, -190).FacingRight().Floating()),
    ]);

    /// <summary>
    /// The number sets its own delay, so that counting is seen as well as read: 1 appears after .2
    /// and 2 after .8. V2 and V7 use only these two. A 0 would give a delay of -.4, so count from
    /// 1.
    /// </summary>
    static Node Number(int number, float x, float y = 110) => Pill("number", x, y, 120, 120, "#FFC93C", new PopUp(), Text($"{number}", 92, 0, 0, 120, weight: 800)).Comes(number * .6f - .4f);

    /// <summary>
    /// The four entries of way become four strips side by side, centred at -720, -240, 240 and 720;
    /// 468 wide at steps of 480, they leave gaps of 12. They appear at .1, .5, .9 and 1.3, so the
    /// days follow one another. Sunday must stay first and Wednesday last, since Snail says she
    /// starts on Sunday and Rabbit answers that it's Wednesday. The last strip has the street by
    /// day, just like the scenes around it.
    /// </summary>
    public Node V4()
    {
        (string Day, Place Place, Mood Weather)[] way = [("Sunday", Place.Mountains, Mood.Day), ("Monday", Place.River, Mood.Rain), ("Tuesday", Place.Farm, Mood.Evening), ("Wednesday", Place.Street, Mood.Day)];
        // The opening view has no speaker or line; after it, each entry gives a speaker with a
        // mood, the line and its view. The driver's entry is put together from the Driver
        // constant, and the Speaks call at the end refers to the same constant, so the two stay in
        // step if it changes.
        return TalkInPictures(
            InTheDoor(Mood.Night),
            ("rabbit surprised", "Snail! You're first at the bus stop!",
                View(Place.Street, Mood.Day, 1.3f, Pic(BusStop, 640, -20, 700), Friend("rabbit", -440, Pose.Jump, 1.15f, -420).Feels(Feeling.Surprised), Snail(120, 1.8f))),
            ("snail proud", "It's a long way for me. I start on Sunday.",
                Page(Place.Street,
                    way.Select((on, i) => Group("day", i * 480 - 720, 0, 468, 1100, new Mask(), Landscape(new(on.Place, on.Weather), 1.2f, 0, 40),
                        Snail(-90, .95f, -330).FacingRight().Moves(i * 20 - 40, -330, .2f, 4),
                        Pill(on.Day, 0, 290, 430, 120, Color.White, Text(on.Day, 76, 0, 0, 410, weight: 800))).Comes(.1f + i * .4f)))),
            ("rabbit surprised", "But it's Wednesday today!", View(Place.Street, Mood.Day, 1.7f, Friend("rabbit", -450, Pose.Head, 1.6f, -560).Feels(Feeling.Surprised), Snail(330, 2.3f, -440).Feels(Feeling.Proud))),
            ("snail happy", "Yes. I'm early!", View(Place.Street, Mood.Day, 1.2f, Bus(-1900, 1.2f, null, null, Passenger(Driver)).Moves(-440, Ground + 348, .2f, 1.6f), Snail(500, 1.4f).Feels(Feeling.Happy), Friend("rabbit", 830, Pose.Cheer, 1, -400))),
            ("rabbit happy", "Quick, get on! Here is a seat for you.", View(Place.Street, Mood.Day, 1.2f, Bus(-440, 1.2f, null, Passenger("rabbit", Pose.Wave), Passenger(Driver)), Snail(500, 1.4f))),
            ("snail effort", "First my head … then my shell …",
                View(Place.Street, Mood.Evening, 1.6f, Bus(-900, 1.9f, null, null, Passenger(Driver)), Snail(330, 1.9f, -430).Feels(Feeling.Effort).Moves(150, -300, .3f, 3).Turned(-14))),
            (Driver + " tired", "Is the last one in?", InTheDoor(Mood.Night)),
            ("snail happy", "Yes, thank you! And I get off at the next stop.",
                View(Place.Bus, Mood.Night, 1.3f, Pic("scenery/bus seat", 20, -130, 700), Snail(0, 1.5f, -170).Feels(Feeling.Happy),
                    Friend("rabbit", -600, Pose.Fall, 1.3f, -420), Friend(Driver, 600, Pose.Head, 1.3f, -420, wears: "peaked-cap").Feels(Feeling.Surprised))))
            .Speaks(Driver, with: "zarir");

        // The default of -410 puts Snail on the street. Calls that stand her on something else
        // pass their own height, such as -170 for the bus seat and -330 inside the strips of days.
        static Node Snail(float x, float size, float y = -410) => Friend("snail", x, size: size, y: y);
        // Used twice with the same hour, for the opening and for the driver's question whether the
        // last one is in, so the talk returns to the very picture it began with. Snail is at -215
        // here, 195 above her usual height, which lifts her from the street into the door.
        static Node InTheDoor(Mood hour) => View(Place.Street, hour, 1.2f, Bus(-440, 1.35f, null, Passenger("rabbit", feeling: Feeling.Tired), Passenger(Driver, feeling: Feeling.Tired)), Snail(120, 1.15f, -215).Feels(Feeling.Effort));
    }

    /// <summary>
    /// The index of a passenger ties everything together: passengers[i], homes[i], Seat(i) and the
    /// digit i in rows all mean the same one, so a new passenger needs a place in each, in order
    /// and in the switch below. The steps also depend on one another: part has to exist before the
    /// seats take its callback, and the seats have to be built before the homes are gathered into
    /// one node.
    /// </summary>
    public Node V5()
    {
        (string Name, string Who, string Told, string Asked)[] passengers =
        [
            ("Penguin", "🐧", "Penguin gets off at the cold sea.", "Ding! Brr, there is ice on the water!"),
            ("King", "🤴🏻", "The king gets off at the castle.", "Ding! High towers and a big gate. Who lives here?"),
            ("Cow", "🐮", "Cow gets off at the farm.", "Ding! Grass, hens and a barn. Whose stop is it?"),
            ("Monkey", "🐵", "Monkey gets off at the banana shop.", "Ding! Yellow and sweet, in every window!"),
            ("Captain", "👨🏻‍✈️", "The captain gets off at his ship.", "Ding! A big anchor and a white sail."),
        ];
        // All of them get the height -430. The captain stands on a plank, so his two calls add At
        // with the same x and -390, which is 40 higher. Penguin isn't made here, as his floe needs
        // -290.
        static Node Who(string who, float x, Pose pose, float size = 1.2f, Sprite? holds = null) => Friend(who, x, pose, size, -430, holds);
        (Node Told, Node Found)[] homes =
        [
            (Close(Place.Snow, Waves(), Floe(0, 1100), Floe(-840, 300), Floe(860, 340), Friend("🐧", -60, Pose.Wave, 1.5f, -290)),
                Close(Place.Snow, Mood.Evening, 200, Waves(), Floe(-60, 900), Floe(800, 400), Friend("🐧", -60, Pose.Cheer, 1.5f, -290), Pic("🐟", 420, 250, 230))),
            (Close(Place.Castle, Who("🤴🏻", -430, Pose.Wave, 1.12f)), Close(Place.Castle, Mood.Night, Friend("🤴🏻", 0, Pose.SleepInBed, 1.5f, -430))),
            (Close(Place.Farm, Mood.Day, -200, Pic("barn", 400, 0, 860), Who("🐮", -330, Pose.Wave)), Close(Place.Farm, Mood.Evening, Who("🐮", 0, Pose.Head, 1.25f), Friend("🐔", 0, Pose.Sit, .7f, 250), Pic("🐣", 560, -300, 260))),
            (
                Close(Place.Market, Who("🐵", -330, Pose.Jump, 1.2f), Table(400, -430, 900, 270, "#FFE9B8"),
                    AsOne(SideBySide(3, 270).Select(x => Pic("🍌", 400 + x, -40, 300))), AsOne(Awning(400, 330, 920, 8, "#FFC93C")),
                    Plank(-30, -20, 30, 640), Plank(830, -20, 30, 640)),
                Close(Place.Market, Mood.Evening, 200, Who("🐵", -100, Pose.Eat, 1.35f, "🍌"), Pic("banana-skin", 430, -330, 330))),
            (
                Close(Place.Beach, Mood.Day, -200, Pic("⛵", 330, 60, 860), Flat("wave", 0, -420, 1960, 380, "#3FA3E8", 0), Plank(-560, -440, 820, 110),
                    Who("👨🏻‍✈️", -480, Pose.Wave, 1.15f).At(-480, -390)),
                Close(Place.Beach, Mood.Evening, 200, Pic("⛵", 200, 60, 900).Wobbles(3, .2f).Wobbles(3, 1.2f), Flat("wave", 0, -420, 1960, 380, "#3FA3E8", 0),
                    Plank(-560, -440, 820, 110), Pic("⚓", -270, -280, 250), Who("👨🏻‍✈️", -560, Pose.Cheer, 1.15f).At(-560, -390))),
        ];
        // Questions come as Cow, Penguin, Monkey, King, Captain. Both the answers and the asked
        // lines are read through this list, so they can't drift apart. Captain has to stay last:
        // he is the one for whom the switch below gives an empty node, since nobody needs to take
        // his seat after the final question.
        int[] order = [2, 0, 3, 1, 4];
        // The bell is told last, and then it's the child's turn.
        var part = new C6_L02_V5
        {
            introSectionCount = passengers.Length,
            rightAudio = "fx:right",
            answerList = [.. order.Select(i => passengers[i].Name)],
        };
        // Eleven lines: five told in the order of passengers, the bell at index 5, then five asked
        // in the order above at 6 to 10. The rows below must have as many entries, seven times
        // "01234" and four others, so that the first question still finds everybody in the old
        // seats and the next four don't.
        Tell(part, [.. passengers.Select(p => p.Told), "Ding-dong! Tell them when it's their stop.", .. order.Select(i => passengers[i].Asked)]);
        // Seats 0 to 4 lie at -260, 15, 290, 565 and 840. The step of 275 leaves 5 between groups
        // that are 270 wide. The benches, the groups and their later moves all use this, so they
        // shift together.
        static float Seat(int i) => i * 275 - 260;
        // At each stop they change seats.
        string[] rows = [.. Enumerable.Repeat("01234", passengers.Length + 2), "34201", "30142", "41302", "20314"];
        // For each row the passenger looks up his own digit: at the second question, "34201" has
        // Penguin's 0 at index 3, so he moves to 565. Over the five questions the right answer
        // sits once in each seat. A row must hold every digit once; a missing one gives -1 and a
        // place at -535, outside the row of seats. The lambda also replaces homes[i] with its
        // Later versions, and ToArray makes that happen here and once only, so LooksInside and the
        // node gathered below hold the same pictures.
        var seats = passengers.Select((p, i) => Group(p.Name, Seat(i), 0, 270, 700,
            new Shape { Color = Color.Clear }, new MovesWithQuestions { At = [.. rows.Select(row => new Vector2(Seat(row.IndexOf((char)('0' + i))), 0))] },
            Named("mask", Friend(p.Who, 0, Pose.Sit, p.Who == "🐧" ? 1.05f : .82f, -300)),
            // Somebody else gets on and stays.
            Later("selected", p.Name switch { "Cow" => Friend("👨🏻‍🌾", 0, Pose.Sit, .82f, -300), "Penguin" => Friend("👩🏻‍⚕️", 0, Pose.Sit, .82f, -300), "Monkey" => Friend("👨🏻‍🍳", 0, Pose.Sit, .82f, -300), "King" => Friend("👷🏻", 0, Pose.Sit, .82f, -300), _ => AsOne() }),
            Later(RightMark(270, 700).With(new LooksInside { told = homes[i].Told = Later(homes[i].Told), found = homes[i].Found = Later(homes[i].Found) })),
            WrongSign(200)).Calls(part.buttonCallBack)).ToArray();
        // The first line told is about Penguin, who is seat 0, so his mark and his home are there
        // from the start while the others wait. The child is found by name; if none were called
        // "right", this would throw.
        seats[0].Child("right")!.Show();
        // The first six children follow the first six lines: the seats at 0 to 4 and the bell at
        // 5, with its own child called "right" as the seats have. Add nothing before or between
        // them. This has to be set before the scene below, which takes the group from part. Fox
        // stays outside it: he can be touched and has a wrong sign, but his name isn't among the
        // answers.
        part._parent = Group("seats", 0, 0, World.Width, World.Height,
        [
            .. seats,
            Group("bell", -330, 400, 130, 130, Later("right", Big("🔔", 0, 0, 230))),
        ]);
        // Read only now, because building the seats has put new nodes into homes. Gathered any
        // earlier, this would show the bare pictures, and those that LooksInside holds would be
        // missing from the scene.
        var seen = AsOne(homes.SelectMany(home => new[] { home.Told, home.Found }));
        // The homes come last in the scene and so lie over the seats. If they took touches, a
        // picture could catch the one meant for a passenger below.
        seen.Touchable = false;
        // He sleeps on.
        return On(Place.Bus, Scene(part,
            AsOne(passengers.Select((_, i) => Pic("scenery/bus seat", Seat(i) + 10, -130, 430))),
            part._parent,
            Group("Fox", -690, -60, 360, 760, new Shape { Color = Color.Clear }, Friend("fox", 0, Pose.Sit, 1.7f, -640).FacingRight().Asleep().Meant(), Pic("🎂", 10, -190, 280), WrongSign(200)).Calls(part.buttonCallBack),
            Ear(part), seen));
    }

    /// <summary>
    /// Five pages, one for each of the lesson's words. The answer stands in square brackets inside
    /// the sentence, and the wrong choices follow in one string with commas between them. Take care
    /// that the bracketed words aren't repeated among the wrong ones.
    /// </summary>
    public Node V6()
    {
        // The first node after the number is the picture of the problem, and those after it show
        // how it turns out: Pip runs to the camel, then he rides it. Only one node fits in the
        // first place, so several figures are joined with AsOne. Pictures have to agree with the
        // sentence; "Four biscuits are gone" needs exactly four eaters, at -830, -605, -380 and
        // -155, with Mouse apart from them at 260.
        return AskOnPages(Place.Street, "mei",
            ToRead("The camel is waiting for Pip. Quick, [get on]!", "get off, sit down", "Hold on, Pip! Camels have no brakes.", new(Place.Desert), 1.3f,
                AsOne(Friend("🐪", -480, Pose.Stand, 1.45f, Feet), Friend("pip", 260, Pose.Run, 1.25f, Feet).Feels(Feeling.Worried)),
                Friend("pip", -160, Pose.RideAHorse, 1.5f, Feet, "🐪").Feels(Feeling.Surprised).Moves(-260, Feet, .1f, 1.2f), Pic("💨", 330, -300, 260).Mirrored().Comes(.4f)),
            ToRead("Four biscuits are gone. Mouse gets the [last] one.", "first, second", "The last biscuit is for you.", new(Place.Park, Mood.Evening), 1.4f,
                AsOne([.. new[] { "bear", "pip", "fox", "panda" }.Select((who, i) => Friend(who, i * 225 - 830, Pose.Eat, .85f, -320, "crumbs")),
                    Friend("mouse", 260, Pose.Hold, 1.5f, -420, "plate").Feels(Feeling.Hungry), Pic("🍪", 260, -190, 190)]),
                Friend("mouse", -560, Pose.Beckon, 1.5f, Feet).FacingRight(), Pic("🍪", 90, -60, 620).Floating().Comes(.1f)),
            ToRead("Elephant is tired. Bear has to [get off].", "get on, sit down", "And now it's Elephant's turn!", new(Place.Zoo), 1.3f,
                AsOne(Friend("bear", -200, Pose.RideAHorse, 1.5f, Feet, "🐘"), Pic("💦", 330, 40, 200).Comes(.4f)),
                Friend("bear", -230, Pose.Crawl, 1.5f, Feet).FacingRight().Feels(Feeling.Effort).Trembles(.3f).Trembles(1.2f), Friend("🐘", -400, Pose.Sit, 1.45f, -100).Floating().Meant().Feels(Feeling.Happy)),
            ToRead("Bear wants to go by bus. He has to wait at the [bus stop].", "school, bank", "We wait here, and Frog is waiting, too.", new(Place.Street), 1.5f,
                Friend("bear", -230, Pose.Think, 1.45f, Feet),
                Pic(BusStop, 200, -70, 640), Friend("🐸", -160, Pose.Cheer, .9f, Feet), Friend("bear", -590, Pose.Hold, 1.25f, Feet, "☂️")),
            ToRead("Let's dance! First left, and [then] right.", "never, always", "First left, then right, like our feet.", new(Place.Theatre), 1.3f,
                Friend("rabbit", -230, Pose.Think, 1.3f, Feet), Friend("rabbit", -230, Pose.Dance, 1.35f, Feet).Feels(Feeling.Laughs), Pic("⬅️", -600, 250, 210).Comes(.2f), Pic("➡️", 140, 250, 210).Comes(.9f)));
    }

    // Penguin goes home by bus, and Fox sleeps wherever he is.
    public Node V7() => MissingWords.Ask(new NamedHere(), Place.Street,
        new("There is a blue sign in the snow. What is this place?", "bus stop", "station, shop", "We wait here. It's snowing on the cake!", new(Place.Street, Mood.Snow), found =>
        [
            Pic(BusStop, -640, -20, 680), Friend("🐧", 360, found ? Pose.Jump : Pose.Stand, found ? 1.3f : 1.5f),
            Friend("fox", -120, Pose.Carry, 1.15f, holds: "🎂").Feels(found ? Feeling.Asleep : Feeling.Worried),
            found ? Pic("snowdrift", -120, -420, 900).Moves(-120, -250, .2f, 1) : null,
        ]),
        new("Here comes whale number five! What do we do?", "get on", "go home, get off", "Hop! This bus can swim.", new(Place.Beach, Mood.Evening), found =>
        [
            found ? OnTheWhale(-60, "fox", "🐧") : OnTheWhale(60), Waves(),
            found ? null : AsOne(Plank(-640, -330, 700, 90), Friend("fox", -800, Pose.Carry, 1, -285, "🎂").Asleep(), Friend("🐧", -470, Pose.Wave, 1.1f, -285).FacingRight()),
        ]),
        new("This is Penguin's house! Now he has to …", "get off", "get on, sit down", "Goodbye, Fox! Sleep well.", new(Place.Snow), found =>
        [
            found ? OnTheWhale(-380, "fox") : OnTheWhale(-380, "fox", "🐧"), Waves(),
            Floe(370, 760), Pic("igloo", 440, -115, 440).Floating(),
            found ? Friend("🐧", -230, Pose.Jump, 1, 0).Floating().Moves(130, -280, .1f, .6f).Does(Pose.Wave, .8f) : null,
        ]),
        new("First Fox has breakfast, … he sleeps.", "then", "because, or", "First breakfast, then a little sleep!", new(Place.Bedroom), found => found
            ? [Friend("fox", 0, Pose.SleepInBed, 1.5f)]
            : [Friend("fox", -640, Pose.Eat, 1.25f, holds: "🥐"), Number(1, -260), Pic("scenery/wooden bed", 240, -140, 760), Number(2, 240, 60)]),
        new("The penguins are quick, but Fox is asleep. He's the … one!", "last", "first, second", "Whoosh! Now he's first, and still asleep.", new(Place.Snow), found =>
        [
            .. new[] { 350f, 130, -90 }.Select(x => Friend("🐧", found ? x - 420 : x, Pose.Walk, 1.05f).FacingRight()),
            found ? Friend("fox", -600, Pose.SleepInBed, .9f).Moves(430, Ground, .1f, .9f) : Friend("fox", -560, Pose.SleepInBed, .9f),
            found ? Pic("💨", 90, -350, 150).Mirrored().Comes(.9f) : null,
        ]));

    /// <summary>
    /// Height and thickness are fixed, and whoever stands on the ice is placed by hand to suit
    /// them, at -290 in V5 and -280 in V7. Move the floe and those figures have to move, too. It
    /// goes into a scene after the waves, or the water would cover it.
    /// </summary>
    static Node Floe(float x, float width) => Box(x, -330, width, 130, 60, "#F4FBFF", "#BFE3F7");

    /// <summary>
    /// The place in the list decides what is wet: V7 puts the whale before the waves, so they hide
    /// its lower part, and the floes after them, so they lie on top.
    /// </summary>
    static Node Waves() => Flat("wave", 0, -420, 2300, 380, "#3FA3E8", 0);

    // Whoever rides sits behind the round back.
    static Node OnTheWhale(float x, params string[] riders) => AsOne(
    [
        .. riders.Select((who, i) => Friend(who, x - 250 + i * 250, Pose.Cheer, who == "fox" ? .95f : 1.1f, -160).Floating().Feels(who == "fox" ? Feeling.Asleep : Feeling.Happy)),
        Pic("🐳", x, -110, 900),
        Pill("five", x + 60, -130, 170, 170, "#3D9BFF", Text("5", 130, 0, 0, 150, color: Color.White, weight: 800)),
    ]);

    /// <summary>
    /// An answer names two cards with a comma between, first a friend and then a word, spelled
    /// exactly as on the cards below, without a space. No pair comes twice among the ten, though
    /// Fox alone has three rides. The line is the clue and the reply tells what is then seen, so
    /// neither can be changed without a look at the page.
    /// </summary>
    public Node V8()
    {
        (string Answer, Node Page, string Line, string Reply)[] rides =
        [
            ("Fox,get on", Ride(new(Place.Hills), GetsOn("fox", "🎂").Leaves(2.6f), AtWindow(1, Passenger("fox").Asleep()).Comes(2.6f), Pic("💤", -390, 330, 190).Comes(2.8f)),
                "The door is open! He has a ticket, an orange tail and a cake.", "Fox is getting on. He's sleepy already!"),
            ("Penguin,get off", Ride(new(Place.Sea, Mood.Evening), GetsOff("🐧", "🐟")),
                "He eats fish every day, and the sea is his stop.", "Penguin is getting off at the sea."),
            ("Snail,last",
                Row(Place.Park, Mood.Day, Friend("fox", 350, Pose.Run, 1.15f, -400), Friend("bear", -50, Pose.Run, 1.15f, -400), Friend("snail", -620, size: 1.6f, y: -400), Then(Pic("🎵", -420, 230, 230).Comes(.2f))),
                "Three friends are running. Who comes after all the others?", "Snail is last, and she's singing."),
            ("Bear,bus stop",
                View(Place.Street, Mood.Rain, 1.2f, Pic(BusStop, -620, -90, 560), Friend("fox", -270, Pose.PointUp, .85f, -410, "☂️"), Friend("🐧", 90, Pose.Dance, 1, -410).Feels(Feeling.Happy), Pic("💦", 90, 90, 170),
                    Until(Friend("bear", 440, Pose.Stand, .9f, -410).Feels(Feeling.Sad), Friend("bear", 440, Pose.PointUp, .85f, -410, "☂️").Feels(Feeling.Happy))),
                "Who is wet and sad? Where is he waiting?", "Bear is waiting at the bus stop."),
            ("Bear,get on", Ride(new(Place.Park), GetsOn("bear"), Says("Eek!", -60, 420, 240)),
                "He's as heavy as a piano, and he wants to ride with us.", "Oof! Bear is getting on, and the bus goes \"Eek!\""),
            ("Fox,bus stop",
                View(Place.Street, Mood.Evening, 1.2f,
                    Then(Bus(-1700, 1.1f, Passenger("panda", Pose.Wave), null, Passenger(Driver)).Moves(1800, Ground + 350, 0, 5)), Pic(BusStop, -620, -90, 560),
                    Friend("bear", -270, Pose.Read, .9f, -410), Friend("fox", 100, Pose.SitOnTheGround, 1.1f, -410).Asleep(), Friend("snail", 460, y: -410)),
                "Who is asleep, and where?", "Fox is asleep here. There goes his bus!"),
            ("Snail,get off", Ride(new(Place.Farm, Mood.Evening), GetsOff("snail"), Pic("⏰", -190, 330, 210).Wobbles(14, .2f).Wobbles(14, .8f)),
                "Who has a house on her back? She has to say goodbye to us now.", "Snail is getting off. The driver is waiting for her."),
            ("Penguin,last",
                Row(Place.Street, Mood.Day, Pic(BusStop, 430, -90, 560), Friend("snail", 130, size: 1.35f, y: -400), Friend("fox", -240, Pose.Stand, 1.2f, -400), Friend("🐧", -560, size: 1.4f, y: -400), Then(Pic("🐟", -820, -90, 250).Comes(.1f))),
                "Who is behind Fox? Nobody comes after him.", "Penguin has stopped for fish. Now he's last."),
            ("Penguin,get on",
                Ride(new(Place.Zoo), GetsOn("🐧", "🐟").Leaves(2.6f), AtWindow(1, Passenger("🐧")).Comes(2.6f), Pic("🎟️", 440, -60, 150).Moves(-250, Ground + 360, .1f, 1), Pic("🎟️", 540, -60, 150).Moves(-130, Ground + 360, .4f, 1)),
                "He has a beak and two tickets, and he's looking for a seat.", "Penguin is getting on. One ticket is for his fish."),
            ("Fox,get off", Ride(new(Place.Station, Mood.Night), GetsOff("fox"), Friend("panda", -600, Pose.Cheer, .95f, holds: "🎈")),
                "This is the station! Wake up, and don't forget the cake!", "Hooray! This time Fox is getting off at the station."),
        ];
        // The problems here and the pages below are both made from rides in the same order, so
        // question and picture share an index and a new ride needs no second entry. Ask takes the
        // line first and the answer after it, unlike the tuple. A card's first string is what
        // answers refer to, and the second is only its picture.
        var part = new C6_L02_V8 { rightClip = "fx:right", problems = [.. rides.Select(r => Ask(r.Line, r.Answer, r.Reply))] };
        // First come the cards with the friends, then those with what they do.
        return WithCounter(
            PairsBesidePages.Of(part,
                [("Fox", "🦊"), ("Penguin", "🐧"), ("Snail", "🐌"), ("Bear", "🐻"), ("bus stop", BusStop), ("get on", "somebody gets on"), ("get off", "somebody gets off"), ("last", Last)],
                [.. rides.Select(r => r.Page)]),
            part,
            View(Place.Station, Mood.Night, 1.2f,
                new Confetti(), AsOne(SideBySide(3, 620).Select(x => Near("fairy lights", x, 390, 640))),
                Friend("panda", -620, Pose.Cheer, 1.3f, -420, "🎈"), Friend("fox", -160, Pose.Carry, 1.3f, -420, "🎂").Feels(Feeling.Proud),
                Friend("🐧", 240, size: 1.4f, y: -420), Friend("snail", 980, size: 1.4f, y: -420).Moves(700, -420, .2f, 3)))
            .Ends("fox", "I'm not asleep! And here is your cake.");

        // The door is open. Who comes, and which way, is said.
        static Node Ride(Backdrop place, Node who, params Node[] then)
        {
            // Fox sleeps on in it, unless that's the seat of whoever gets on.
            var bus = Bus(Door, 1.2f, null, who.Name == "fox" || then.Any(piece => piece.AllBelow<Mask>().Any()) ? null : Passenger("fox").Asleep(), Passenger(Driver));
            // The friend and the extra pieces go inside Then, so at first there is only the bus
            // with its open door, and the picture doesn't give the answer away. If a piece is
            // called "bubble", as for Bear's heavy step, Until swaps the still bus for one that
            // tips to -4 and back to 0. That second bus seats Fox by itself, which suits a ride
            // where somebody else gets on.
            return View(place, 1.2f, 0, 40, [.. Road(place.Mood), then.Any(piece => piece.Name == "bubble") ? Until(bus, Bus(Door, 1.2f, null, Passenger("fox").Asleep(), Passenger(Driver)).Turns(-4, 2, .3f).Turns(0, 3, .5f)) : bus, Then([who, .. then])]);
        }
        // Window 1, the one both calls use, lies at -330 - 546 + 342 = -534. The factor 1.2 is the
        // size Ride gives its bus, so the two belong together. The mask keeps the passenger within
        // the pane, and Ride also searches for it: when it finds one, it leaves the middle seat
        // empty, so Fox isn't drawn there beneath the newcomer.
        static Node AtWindow(int i, Node who) => Group("window", Door - 546 + i * 342, Ground + 450, 307, 259, new Mask { Radius = 40 }, AsOne(who).Sized(1.2f));
        // The moves join without a pause: from .6 for 1.2 to the door at 400, then at 1.8 for .6
        // up to 152, -186. That ends at 2.4, so callers who want the friend to appear at the
        // window let him leave at 2.6 and bring the window in at the same moment. Slow this down
        // and both of those times must grow.
        static Node GetsOn(string who, Sprite? holds = null) =>
            Turned(Friend(who, 540, size: Size(who), holds: holds), false).Moves(400, Ground, .6f, 1.2f).Moves(152, -186, 1.8f, .6f).With(InHere.At(300, 60));
        // Begins at 152, -186, just where GetsOn ends, so both use the same spot in the door; it
        // goes with Door and the bus size of 1.2. The jump pose starts at .7, a little before the
        // move at .8, and the landing at 1.4 brings back the standing pose for the walk to 390.
        static Node GetsOff(string who, Sprite? holds = null) =>
            Turned(Friend(who, 152, size: Size(who), y: -186, holds: holds), true).Does(Pose.Jump, .7f).Moves(330, Ground, .8f, .6f).Does(Pose.Stand, 1.4f).Moves(390, Ground, 1.4f, 1.2f).With(OutHere.At(190, 150));
        // Dividing by the role's own size evens out big and small friends so that they fit one
        // door: a role of size 2 gets .39, one of .5 gets 1.56. Snail has a fixed .7 and isn't
        // looked up.
        static float Size(string who) => who == "snail" ? .7f : .78f / Role.Of(who).Size;

        // Changes the node it is given and hands the same one back, so it can stand inside a chain
        // of calls or a list. Unlike FacingRight it can also turn somebody to the left, which
        // GetsOn needs, as its friends start at the right of the door.
        static Node Turned(Node who, bool toTheRight)
        {
            // Row sends all its pieces through here, and some are no friends, such as the picture
            // of the bus stop. Without an Actor a node passes unchanged instead of failing.
            if (who.Get<Actor>() is { } actor) actor.FacesRight = toTheRight;
            return who;
        }

        // They all look to the right, so the last one is at the left.
        static Node Row(Place place, Mood hour, params Node[] friends) => View(place, hour, 1.2f, friends.Select(friend => Turned(friend, true)));
    }

    // So far to the left the bus stands that there is room before its door.
    const float Door = -330;
}
