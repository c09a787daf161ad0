using static Kestova.Lessons.HappensWithWords;
using static Kestova.Camps.Houses;
using static Kestova.Camps.RedBus;

namespace Kestova.Camps;

/// <summary>Fox brings a cake to Panda's party, and sleeps in the bus until the party comes to him.</summary>
public sealed partial class C6_L02 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The number five bus", "🚌");

    public override Place[] Places => [Place.Street, Place.Park, Place.Hills, Place.Street, Place.Bus, Place.Street, Place.Playground, Place.Street];

    public override string[] Hosts => ["fox", "pip", "bear", "rabbit", "jun", "mei", "panda", "pip"];

    public override Word[] Words =>
    [
        new("bus stop", "🚏", "Five friends stand at the bus stop.", "Where do we wait for the number five?"),
        new("get on", "get on", "The door opens. Penguin gets on!", "The door is open, and we want a ride. What do we do?"),
        new("get off", "get off", "Penguin gets off at the park.", "This is our street! What do we do now?"),
        new("then", "then", "First one duck, then the other duck.", "First breakfast … and what little word comes next?"),
        new("last", "last", "Wait for the little one! It's the last one.", "Who comes after all the others?"),
    ];

    public override Phrase[] Phrases => [("First the bank, then the park.", "🏦"), "We get off at the station."];

    public override Phrase[] Tale => ["Fox gets on, sits down and falls asleep.",  ("He sees the whole town three times.", "get off")];

    // Out of a window of the bus something is seen that stays behind.
    static Node Outside(params IEnumerable<IPiece?> passes) => Group("window", 380, 170, 800, 460,
        Panel("frame", 0, 0, 820, 480, "#F2B765"),
        Photo(Street(passes), 0, 0, 770));

    static Node Sleeping(float x, float size = 1.1f) => Friend("fox", x, Pose.Sit, size).Asleep();

    static Node Cake(float x, float y = -190, float size = 190) => Pic("🎂", x, y, size);

    static Node CakeOnTable(float x, float size = 190) => AsOne(Table(x, Ground, 230, 130), Cake(x, Ground + 130 + size * .42f, size));

    static Node Guide(Sprite place, float x) => Pill("stop", x, 300, 260, 260, Color.White, Pic(place, 0, 0, 190));

    public Node V1() => Story(
        ([("fox", "Panda's party is at the station! Where is the bus stop?")],
            Page(Place.Street, Friend("fox", -1150, Pose.Carry, 1.1f, holds: "🎂").Walks(-180), Friend("pip", 480, Pose.Wave, 1.1f))),
        ([("pip", "Here it is! And here comes the number five.")],
            Page(Place.Street,
                Bus(-1500, 1.05f, null, Passenger("rabbit"), Passenger("jun")).Moves(420, Ground + 304, .1f, 1.4f),
                Pic("🚏", -690, -110, 460),
                Friend("fox", -380, Pose.Carry, .9f, holds: "🎂"),
                Friend("pip", -130, Pose.PointUp, .9f))),
        ([(Driver, "First the bank, then the park. After that, the station!")],
            Page(Place.Bus,
                Guide(Bank, -280).Comes(.4f),
                Guide("🌳", 0).Comes(.9f),
                Guide("station", 280).Comes(1.4f),
                Friend(Driver, -610, Pose.PointUp, wears: "peaked-cap"),
                Friend("fox", 480, Pose.Carry, holds: "🎂"))),
        ([("fox", "I get off at the station. That's easy!")],
            Page(Place.Bus, Outside(House(Bank, 300, 700).Moves(-1500, -16, .6f, 4)), Friend("fox", -350, Pose.Sit, 1.2f), Cake(-350, -95))),
        ([("fox", "Zzz … Zzz …")],
            Page(Place.Bus,
                Outside(
                    House("station", 100, 760).Moves(-1500, 12, 1.6f, 4),
                    Friend("panda", 520, Pose.Jump, 1.2f, holds: "🎈").Moves(-1100, Ground, 1.6f, 4)),
                Sleeping(-350, 1.2f),
                Cake(-350, -95))),
        ([(Driver, "The zoo! Last stop!")],
            Page(Place.Bus,
                Outside(Pic("zoo", 0, 30, 800)),
                Sleeping(-520),
                CakeOnTable(-250),
                Friend(Driver, 800, Pose.Shout, .9f, wears: "peaked-cap"),
                Friend("🐧", 330, size: 1.1f).Moves(10, Ground, .6f, 1.6f))),
        ([("panda", "Fox! Get off! Get off!")],
            Page(Place.Street,
                House("station", -700, 700),
                Bus(-500, .85f, Passenger("fox").Asleep(), Passenger("🐧"), null).Moves(430, Ground + 246, .2f, 3),
                Friend("panda", -720, Pose.Jump, 1.1f, holds: "🎈").Feels(Feeling.Worried))),
        ([(Driver, "The last stop again! Who's getting off?")],
            Page(Place.Bus,
                Outside(Pic("zoo", 0, 30, 800)),
                Sleeping(-680, 1),
                CakeOnTable(-470),
                Friend("🐧", -270, size: .9f),
                Friend("🦁", 1200, Pose.Wave, .85f).Moves(40, Ground, .1f, 1.2f),
                Friend("🦩", 1300, size: .95f).Moves(390, Ground, .1f, 1.2f),
                Friend(Driver, 760, Pose.Laugh, .9f, wears: "peaked-cap"))),
        ([("panda", "Stop! My cake is on that bus!")],
            Page(Place.Street,
                // Only its back is still to be seen.
                Bus(800, 1.35f, Passenger("fox").Asleep(), Passenger("🐧"), Passenger("🦁")).Moves(1060, Ground + 391, .2f, 4),
                Friend("bear", -860, Pose.Run, .85f, holds: "🎈").Moves(-700, Ground, .2f, 4),
                Friend("pip", -600, Pose.Run, .85f, holds: "🎈").Moves(-430, Ground, .2f, 4),
                Friend("panda", -330, Pose.Run, .85f).Moves(-130, Ground, .2f, 4))),
        ([("bear", "He isn't getting off? Then let's all get on!")],
            Page(Place.Street,
                Bus(-480, 1.4f, null, Passenger("fox").Asleep(), Passenger("🐧")),
                Friend("panda", 83, Pose.Wave, .8f, -215),
                Friend("pip", 430, Pose.Jump, .85f),
                Friend("bear", 860, Pose.Carry, .9f, holds: "🎁").Walks(730, .3f))),
        ([("bear", "Happy birthday, dear Panda!")],
            Page(Place.Bus,
                new Confetti(),
                Friend("🦁", -760, Pose.Dance, .85f, wears: "paper-hat"),
                Friend("panda", -430, Pose.Cheer),
                CakeOnTable(-170, 230),
                Friend("bear", 120, Pose.Sing),
                Friend("pip", 430, Pose.Dance),
                Friend("🦩", 720, size: 1.1f))),
        ([("fox", "Good morning! Is this the station?")],
            Page(Place.Bus,
                Friend("fox", -330, Pose.WakeUp, 1.2f),
                Pic("crumbs", 60, -270, 230),
                Friend("🐧", 330, size: 1.4f),
                Pill("cream", 316, 4, 66, 26, Color.White),
                Pill("cream", 336, 22, 40, 26, Color.White),
                Friend("panda", 740, Pose.Laugh))))
        .Speaks(Driver, with: "zarir");

    public Node V2() => TellAndAsk(Words,
    [
        Page(Place.Street,
        [
            Pic("🚏", 290, -130, 420),
            .. new[] { "bear", "fox", "panda", "rabbit", "mouse" }.Select((who, i) => Friend(who, 140 - i * 95, Pose.Stand, .58f).FacingRight()),
        ]),
        Page(Place.Street, Bus(-190, .95f, null, null, Passenger(Driver)), Friend("🐧", 640, size: .74f).Moves(400, Ground, .2f, .7f).Moves(195, -250, .9f, .5f)),
        Page(Place.Park, Bus(-420, .95f, null, null, Passenger(Driver)), Friend("🐧", -35, Pose.Jump, .74f, -250).Moves(290, Ground, .8f, .8f)),
        Page(Place.Park, Friend("🦆", 250, size: .85f).FacingRight(), Friend("🦆", -90, size: .85f).FacingRight(), Pic("➡️", 80, 90, 150).Floating()),
        Page(Place.Park, Friend("🦆", 290, size: .75f).FacingRight(), Friend("🦆", 50, size: .75f).FacingRight(), Friend("🐥", -190, Pose.Cheer, .5f).FacingRight(), Pic("💦", -130, -60, 110).Floating())
    ],
    [
        // A day with the five.
        View(Place.Street, 1.3f, Mood.Night, Pic("🚏", 230, -80, 640), Friend("panda", -120, Pose.Sleep, 1.1f, -310), Pic("🐌", -330, -320, 190).Moves(330, -340, .2f, 2.2f)),
        View(Place.Street, 1.3f, Mood.Evening, Bus(-190, 1.2f, null, null, Passenger(Driver)), Friend("🐘", 400, Pose.Push, 1, -400).Moves(250, -330, .4f, .8f)),
        View(Place.Beach, 1.3f, Mood.Day, Bus(-420, 1.2f, null, null, Passenger(Driver)), Friend("🐧", 0, Pose.Jump, 1, -200).Floating().Moves(300, -390, .3f, .6f).Does(Pose.Cheer, 1)),
        View(Place.River, 1.3f, Mood.Day, Friend("🦆", 190, Pose.Stand, 1.2f, -400).FacingRight().Moves(230, -60, .3f, .4f).Moves(700, -400, .7f, .4f), Friend("🦆", -190, Pose.Stand, 1.2f, -400).FacingRight().Moves(130, -400, 1, .8f)),
        View(Place.River, 1.3f, Mood.Evening, AsOne(new[] { 640f, 340, 40 }.Select(x => Friend("🦆", x, Pose.Stand, 1.1f, -400).FacingRight())), Friend("🐥", -700, Pose.Run, 1, -400).Feels(Feeling.Worried).FacingRight().Moves(-260, -400, .3f, 1.2f)),
    ]);

    public Node V4()
    {
        return TalkInPictures(
            Night(IsIn(), Feeling.Happy),
            ("rabbit surprised", "Snail! You are the first at the bus stop!", AtTheStop(Pose.Jump, Feeling.Surprised)),
            ("snail proud", "It's a long way for me. I start on Sunday.", Page(Place.Hills, [.. Road(), Snail(-300).Feels(Feeling.Effort).Moves(120, Ground, .2f, 5), .. new[] { "Sunday", "Monday", "Tuesday", "Wednesday" }.Select((day, i) => Panel(day, -420 + i * 390, 250, 360, 300, Color.White, Pic("☀️", 0, 45, 170), Text(day, 60, 0, -95, 340, weight: 800)).Comes(.2f + i * .4f))])),
            ("rabbit surprised", "But today it's Wednesday!", AtTheStop(Pose.Head, Feeling.Surprised)),
            ("snail happy", "Yes. I'm early!",
                Page(Place.Street, Bus(-1800, 1.15f, null, null, Passenger(Driver)).Moves(-380, Ground + 333, .2f, 1.6f), Snail(500).Feels(Feeling.Happy), Friend("rabbit", 830, Pose.Cheer))),
            ("rabbit happy", "Quick, get on! Here is a seat for you.", Page(Place.Street, Five(Passenger("rabbit", Pose.Wave), Passenger(Driver)), Snail(500))),
            ("snail effort", "First my head … then my shell …",
                Page(new Backdrop(Place.Street, Mood.Evening),
                    Five(Passenger("rabbit"), Passenger(Driver)),
                    Snail(480).Feels(Feeling.Effort).Moves(250, -232, .3f, 4))),
            (Driver + " tired", "Is the last one in?", Night(Snail(200, -232).Feels(Feeling.Effort), Feeling.Tired)),
            ("snail happy", "Yes, thank you! And I get off at the next stop.", Night(IsIn(), Feeling.Surprised)))
            .Speaks(Driver, with: "zarir");

        static Node Five(Node rabbit, Node driver) => Bus(-380, 1.15f, null, rabbit, driver);
        static Node IsIn() => Group("doorway", 82, Ground + 339, 269, 425, new Mask(), Friend("snail", 0, size: .9f, y: -205).Feels(Feeling.Happy));
        static Node Snail(float x, float y = Ground) => Friend("snail", x, size: 1.25f, y: y);
        static Node AtTheStop(Pose pose, Feeling feels) =>
            Page(Place.Street, Pic("🚏", 560, -90, 520), Friend("rabbit", -480, pose, 1.15f).Feels(feels), Snail(120).Feels(Feeling.Proud));
        static Node Night(Node snail, Feeling others) =>
            Page(new Backdrop(Place.Street, Mood.Night), Five(Passenger("rabbit", feeling: others), Passenger(Driver, feeling: others)), snail);
    }

    public Node V5()
    {
        (string Name, string Who, string Told, string Asked)[] passengers =
        [
            ("Penguin", "🐧", "Penguin gets off at the cold sea.", "Ding! Brr, there is ice on the water!"),
            ("King", "🤴🏻", "The king gets off at the castle.", "Ding! A high tower and a red flag."),
            ("Cow", "🐮", "Cow gets off at the farm.", "Ding! Grass, hens and a barn. Whose stop is it?"),
            ("Monkey", "🐵", "Monkey gets off at the banana shop.", "Ding! Yellow and sweet, in every window!"),
            ("Captain", "👨🏻‍✈️", "The captain gets off at his ship.", "Ding! A big anchor and a white sail."),
        ];
        // One sees each of them at home, first when it is told, and then when the bell has rung for them.
        static Node At(Place place, Mood hour, float x, params IEnumerable<IPiece?> with) => View(new(place, hour), 1.4f, x, 40, with);
        static Node Who(string who, float x, Pose pose, float size = 1.2f, Sprite? holds = null) => Friend(who, x, pose, size, -430, holds);
        (Node Told, Node Found)[] homes =
        [
            (At(Place.Sea, Mood.Day, 0, Pic("🧊", 400, -170, 620), Pic("🧊", -640, -240, 430), Who("🐧", -130, Pose.Wave, 1.7f)), At(Place.Sea, Mood.Evening, 200, Pic("🧊", 0, -230, 700), Friend("🐧", 0, Pose.Cheer, 1.4f, 30).Floating(), Pic("🐟", 420, 300, 230).Floating())),
            (At(Place.Hills, Mood.Day, 200, Pic("🏰", 260, 20, 1000), Who("🤴🏻", -480, Pose.Wave)), At(Place.Hills, Mood.Evening, 0, Pic("🏰", 430, 90, 1000), Friend("🤴🏻", -330, Pose.SleepInBed, 1.15f, -450))),
            (At(Place.Farm, Mood.Day, -200, Pic("barn", 400, 0, 860), Who("🐮", -330, Pose.Wave)), At(Place.Farm, Mood.Evening, 0, Who("🐮", 0, Pose.Head, 1.25f), Friend("🐔", 0, Pose.Sit, .7f, 250).Floating(), Pic("🐣", 560, -300, 260))),
            (At(Place.Market, Mood.Day, 0, Who("🐵", -330, Pose.Jump, 1.2f), Table(400, -430, 900, 270, "#FFE9B8"), AsOne(SideBySide(3, 270).Select(x => Pic("🍌", 400 + x, -40, 300).Floating())), AsOne(Scenic.Awning(400, 330, 920, 8, "#FFC93C")), Scenic.Plank(-30, -20, 30, 640), Scenic.Plank(830, -20, 30, 640)), At(Place.Market, Mood.Evening, 200, Who("🐵", -100, Pose.Eat, 1.35f, "🍌"), Pic("banana-skin", 430, -330, 330))),
            (At(Place.Beach, Mood.Day, -200, Pic("⛵", 330, 60, 860).Floating(), Flat("wave", 0, -420, 1960, 380, "#3FA3E8", 0), Scenic.Plank(-560, -440, 820, 110), Who("👨🏻‍✈️", -480, Pose.Wave, 1.15f).At(-480, -390)), At(Place.Beach, Mood.Evening, 200, Pic("⛵", 200, 60, 900).Floating().Wobbles(3, .2f).Wobbles(3, 1.2f), Flat("wave", 0, -420, 1960, 380, "#3FA3E8", 0), Scenic.Plank(-560, -440, 820, 110), Pic("⚓", -270, -280, 250).Floating(), Who("👨🏻‍✈️", -560, Pose.Cheer, 1.15f).At(-560, -390))),
        ];
        int[] order = [2, 0, 3, 1, 4];
        // The bell is told last, and then it's the child's turn.
        var part = new C6_L02_V5
        {
            introSectionCount = passengers.Length,
            rightAudio = "fx:right",
            answerList = [.. order.Select(i => passengers[i].Name)],
        };
        Tell(part, [.. passengers.Select(p => p.Told), "Ding-dong! Tell them when it's their stop.", .. order.Select(i => passengers[i].Asked)]);
        var seats = passengers.Select((p, i) =>
        {
            var size = p.Who == "🐧" ? 1.05f : .82f;
            return Group(p.Name, (i - 2) * 365, 27, 350, 740,
                new Shape { Color = Color.Clear },
                Named("mask", Friend(p.Who, 0, Pose.Sit, size, -327)),
                // The seat is free.
                Later("selected", AsOne()),
                Later(RightMark(350, 740).With(new LooksInside { told = homes[i].Told = Later(homes[i].Told), found = homes[i].Found = Later(homes[i].Found) })),
                WrongSign(200)).Calls(part.buttonCallBack);
        }).ToArray();
        seats[0].Child("right")!.Show();
        part._parent = Group("seats", 0, 0, World.Width, World.Height,
        [
            .. seats,
            Group("bell", 0, 400, 130, 130, Later("right", Big("🔔", 0, 0, 190))),
        ]);
        var seen = AsOne(homes.SelectMany(home => new[] { home.Told, home.Found }));
        seen.Touchable = false;
        // In the end he is alone.
        return On(Place.Bus, Scene(part, Friend("fox", 0, Pose.Sit, 1, -320).Asleep().Meant(), Pic("🎂", 0, -110, 170).Floating(), part._parent, Ear(part), seen));
    }

    public Node V6()
    {
        const float foot = -400;
        static Backdrop Street(Mood hour = Mood.Day) => new(Place.Street, hour);
        return AskOnPages(Place.Street, "mei",
            ToRead("The door is open, and it's raining on Pip. Quick, [get on]!", "get off, last", "One foot up, and we're in!", Street(Mood.Rain), 1.2f,
                AsOne(Bus(-330, .9f, null, null, Passenger(Driver)), Friend("pip", 370, Pose.Run, 1, foot)),
                Bus(-330, .9f, null, Passenger("pip", Pose.Wave), Passenger(Driver))),
            ToRead("Four biscuits have gone. Mouse gets the [last] one.", "then, bus stop", "The last biscuit is for you.", new(Place.Park), 1.4f,
                Friend("mouse", -230, Pose.Hold, 1.7f, foot, "plate").Feels(Feeling.Hungry), Friend("mouse", -560, Pose.Beckon, 1.5f, foot).FacingRight(), Pic("🍪", 90, -60, 620).Floating().Comes(.1f)),
            ToRead("I can see the elephants! Here's the zoo. We have to [get off].", "get on, then", "We get off at the zoo, one foot after the other.", new(Place.Zoo), 1.3f,
                Bus(-330, .9f, null, Passenger("fox"), Passenger(Driver)),
                Bus(-400, .9f, null, null, Passenger(Driver)), Friend("fox", 330, Pose.Walk, 1.05f, foot).FacingRight()),
            ToRead("Bear wants to ride in a bus. Where does he wait? At the [bus stop]!", "last, get off", "Here we wait, in sun and rain.", Street(), 1.5f,
                Friend("bear", -230, Pose.Think, 1.3f, foot), Pic("🚏", 150, -60, 760), Friend("bear", -400, Pose.Hold, 1.25f, foot, "☂️")),
            ToRead("How do you dance? First left, and [then] right.", "bus stop, get on", "First left, then right, like our feet.", new(Place.Playground), 1.3f,
                Friend("rabbit", -230, Pose.Think, 1.3f, foot), Friend("rabbit", -230, Pose.Dance, 1.35f, foot).Feels(Feeling.Laughs), Pic("⬅️", -600, 250, 210).Floating().Comes(.2f), Pic("➡️", 140, 250, 210).Floating().Comes(.9f)));
    }

    // Fox sleeps through all of them.
    public Node V7() => MissingWords.Ask(new NamedHere(), Place.Street,
        new("Where do we wait for the number five?", "bus stop", "get on, get off", "Five friends, and one is asleep.", new(Place.Street), found => found
            ? [Pic("🚏", -660, -60, 520), .. new[] { "bear", "panda", "rabbit", "pip" }.Select((who, i) => Friend(who, -430 + i * 185, Pose.Wave, .75f)), Friend("fox", 370, Pose.SitOnTheGround, .8f).Asleep()]
            : [Friend("fox", -330, Pose.Carry, 1.05f, holds: "🎂"), Pic("❓", 160, 200, 330).Floating()]),
        new("The door is open, and we want a ride. What do we do?", "get on", "then, get off", "Hop! Penguin sits beside Fox.", new(Place.Street, Mood.Evening), found => found
            ? [Bus(-60, 1, Passenger("fox").Asleep(), Passenger("🐧"), Passenger(Driver))]
            : [Bus(-380, .9f, Passenger("fox").Asleep(), null, Passenger(Driver)), Friend("🐧", 380, Pose.Wave, 1)]),
        new("This is our street! What do we do now?", "get off", "then, last", "Goodbye, Fox! Sleep well.", new(Place.Street), found => found
            ? [Bus(-380, .9f, Passenger("fox").Asleep(), null, Passenger(Driver)), Friend("🐧", 380, Pose.Cheer, 1)]
            : [Bus(-60, 1, Passenger("fox").Asleep(), Passenger("🐧", Pose.Wave), Passenger(Driver))]),
        new("First breakfast … and what little word comes next?", "then", "last, bus stop", "First breakfast, then a little sleep!", new(Place.Kitchen), found => found
            ? [Friend("fox", -160, Pose.SleepInBed, 1.1f), Pic("💤", 330, 260, 230).Floating()]
            : [Friend("fox", -330, Pose.Eat, 1.05f, holds: "🥐"), Pic("➡️", 60, 80, 230).Floating(), Pic("❓", 380, 80, 260).Floating()]),
        new("Who comes after all the others?", "last", "then, get on", "Wait for Fox! He's still asleep.", new(Place.River), found => found
            ? [.. new[] { 430f, 160, -110 }.Select(x => Pic("🦆", x, -190, 290)), Friend("fox", -560, Pose.Crawl, .95f).Asleep().FacingRight()]
            : [.. new[] { 480f, 210, -60 }.Select(x => Pic("🦆", x, -190, 290)), Pic("🐥", -330, -240, 200), Pic("💦", -330, -60, 130).Floating()]));

    public Node V8()
    {
        (string Answer, Node Page, string Line, string Reply)[] rides =
        [
            ("Fox,get on", Ride(Place.Hills, Until(GetsOn("fox", "🎂"), AtWindow(0, Passenger("fox").Asleep())), Pic("💤", -640, 290, 190).Floating().Comes(.3f)), "The door opens. Who is it, and what is he doing?", "Fox gets on, and falls asleep at once."),
            ("Penguin,get off", Ride(Place.Sea, GetsOff("🐧"), Pic("🐟", 860, -200, 240).Floating().Bobs(0, 260, .2f).Bobs(0, 180, 1)), "Somebody jumps down the steps!", "Penguin gets off at the sea."),
            ("Snail,last",
                Row(Friend("fox", 450, Pose.Run, 1.1f), Friend("bear", 50, Pose.Run, 1.1f), Friend("snail", -500, size: 1.4f), Then(Pic("🎵", -330, 200, 210).Floating().Comes(.2f))),
                "Three friends run, and one is slow.", "Snail is the last one, and she sings."),
            ("Bear,bus stop",
                Waiting(Mood.Rain, Until(Friend("bear", 150, Pose.Stand, 1.3f).Feels(Feeling.Sad), Friend("bear", 150, Pose.Hold, 1.3f, holds: "☂️").Feels(Feeling.Happy), Friend("mouse", 430, Pose.Cheer, .9f))),
                "Somebody big is waiting in the rain. Where?", "Bear is waiting at the bus stop."),
            ("Bear,get on",
                Ride(Place.Park, GetsOn("bear"), Says("Eek!", 760, 30, 300).Floating()),
                "The bus goes down a little on one side!", "Oof! Bear gets on, and the bus says \"Eek!\""),
            ("Fox,bus stop", Waiting(Mood.Evening, Friend("fox", 60, Pose.SitOnTheGround, 1.3f).Asleep(), Then(Bus(-1700, .8f, Passenger("panda", Pose.Wave), null, Passenger(Driver)).Moves(1800, Ground + 232, 0, 3))),
                "Who is asleep, and where?", "Fox is asleep here. There goes his bus!"),
            ("Snail,get off", Ride(Place.Farm, GetsOff("snail"), Pic("⏰", 560, 190, 210).Floating().Wobbles(14, .2f).Wobbles(14, .8f)), "Plop! A little shell on the road.", "Snail gets off. The driver waits for her."),
            ("Penguin,last",
                Row(Pic("🚏", 820, -60, 560), Friend("snail", 470, size: 1.2f), Friend("fox", 130, Pose.Stand, 1.1f), Friend("🐧", -230, size: 1.3f), Then(Pic("🐟", -520, -60, 260).Floating().Comes(.1f))),
                "Look at the end of the queue!", "Penguin stops for fish. Now he is last."),
            ("Penguin,get on", Ride(Place.Zoo, Until(GetsOn("🐧"), AtWindow(1, Passenger("🐧"))), Pic("🎟️", 600, 160, 200).Floating().Comes(.1f), Pic("🎟️", 800, 160, 200).Floating().Comes(.4f)), "Yellow beak, two tickets!", "Penguin gets on. One ticket is for his fish."),
            ("Fox,get off", Ride(Place.Station, GetsOff("fox"), Friend("panda", 880, Pose.Cheer, .9f, holds: "🎈")), "Here is our station! Who is standing up?", "Hooray! This time Fox gets off at the station."),
        ];
        var part = new C6_L02_V8 { rightClip = "fx:right", problems = [.. rides.Select(r => Ask(r.Line, r.Answer, r.Reply))] };
        // Who it is lies on the left, and what they do on the right.
        return WithCounter(
            PairsBelowPages.Of(part, Place.Street,
                [("Fox", "🦊"), ("Penguin", "🐧"), ("Snail", "🐌"), ("Bear", "🐻"), .. new[] { "bus stop", "get on", "get off", "last" }.Select(word => (word, (Sprite?)PictureOf(word)))],
                [.. rides.Select(r => r.Page)]),
            part,
            Page(Place.Station,
                new Confetti(),
                Friend("panda", -560, Pose.Cheer, 1.1f, holds: "🎈"), Friend("fox", -160, Pose.Carry, 1.1f, holds: "🎂").Feels(Feeling.Proud),
                Friend("🐧", 220, size: 1.1f), Friend("snail", 560, size: 1.1f).Moves(500, Ground, .2f, 3)));

        static Node Ride(Place place, Node who, params Node[] then) => Page(place, [
            new PlaysAgain(),
            .. Road(),
            Nearer(then[0].Name == "bubble" ? Number5(who).Turns(-4, 2, .3f).Turns(0, 3, .5f) : Number5(who), who, Then(then)),
        ]);
        static Node Nearer(params IEnumerable<Node> there) => AsOne(there).Sized(1.24f).At(0, 83);
        // In with the green arrow, out with the orange one, as on the cards.
        static Node Arrow(Color color, float angle) => AsOne(Scenic.Box(25, 0, 180, 44, 22, color), Scenic.Stroke("M -20 -70 L -90 0 L -20 70", 44, color)).Turned(angle);
        // Fox sleeps on in it, unless he is the one who gets on or off.
        static Node Number5(Node who) => Bus(-180, 1.05f, who.Name == "fox" || who.Child("fox") is not null ? null : Passenger("fox").Asleep(), null, Passenger(Driver));
        static Node AtWindow(int i, Node who) => Group("window", -658 + i * 299, Ground + 394, 268, 226, new Mask { Radius = 36 }, who);
        static Node GetsOn(string who, Sprite? holds = null) =>
            Turned(Friend(who, 860, size: Size(who), holds: holds), false).Moves(430, Ground, .6f, 1.2f).Moves(250, -250, 1.8f, .6f).With(Arrow("#3DB65C", 0).At(330, -60));
        static Node GetsOff(string who) =>
            Turned(Friend(who, 250, size: Size(who), y: -250), true).Does(Pose.Jump, .7f).Moves(430, Ground, .8f, .6f).Does(Pose.Stand, 1.4f).Moves(640, Ground, 1.4f, 1.2f).With(Arrow("#FF8A3D", 145).At(310, 60));
        static float Size(string who) => who == "snail" ? .62f : .82f / Role.Of(who).Size;

        static Node Turned(Node who, bool toTheRight)
        {
            if (who.Get<Actor>() is { } actor) actor.FacesRight = toTheRight;
            return who;
        }

        // They all look to the right, so the last one is at the left.
        static Node Row(params Node[] friends) => Street([Nearer(friends.Select(friend => Turned(friend, true)))]);
        static Node Waiting(Mood mood, params Node[] who) => Street([Nearer([Pic("🚏", -350, -60, 560), .. who])], mood);
    }
}

/// <summary>What happens on a page happens again and again.</summary>
public sealed class PlaysAgain : Component
{
    const float Every = 5;

    protected override void OnShown() => Run(Play());

    Steps Play()
    {
        while (true)
        {
            yield return Every;
            foreach (var thing in Node.AllBelow<Acts>().Select(acts => acts.Node).Where(thing => thing.Active && thing.Above<Consequence>() is null).ToArray())
            {
                thing.Hide();
                thing.Show();
            }
        }
    }
}

/// <summary>Its children pass by, one after the other, and each stays for a moment.</summary>
public sealed class PassesBy : Component
{
    /// <summary>From so far they come.</summary>
    public float far;

    protected override void OnShown() => Run(Pass());

    Steps Pass()
    {
        while (true)
        {
            foreach (var stop in Node.Children)
            {
                Node.Children.ShowOnly(-1);
                stop.Position = new(far, 0);
                stop.Show();
                yield return stop.MoveTo(new Vector2(0, 0), .7f);
                yield return 1.6f;
                yield return stop.MoveTo(new Vector2(-far, 0), .7f);
            }
            yield return .8f;
        }
    }
}
