/*
 * Builds the first three scenes of the lesson: V1 tells a picture story, V2 presents four vehicles
 * and asks for them, and V3 has the letter t traced. Each method returns a finished node tree and
 * doesn't depend on the others having run. Much is matched by position: V2 lines up its pages and
 * voices with drivers, and V3 lines up its pictures with the traced letters. A change of order in
 * one list therefore has to be made in its partners too.
 */
namespace Kestova.Camps;

// A duck family has a picnic on the road.
public sealed partial class C3_L04
{
    /// <summary>
    /// Both pictures of the fox's bike in V1 are built from this list, ridden by the fox and later
    /// by the ducks, so it is recognised as the same bike.
    /// </summary>
    static readonly string[] parts = ["back wheel", "wheel", "seat", "bell", "basket"];

    /// <summary>
    /// Everything is placed around the group's own origin and scaled as a whole by Sized, so the
    /// blanket of 900 is 675 wide at .75 and 1215 at 1.35. There is one duck with four ducklings;
    /// V1 counts four and lets four swim, so a change in number must be made there as well.
    /// </summary>
    static Node Picnic(float x, float ground, float size) => Group("picnic", x, ground, 0, 0,
        Oval(0, 10, 900, 150, "#FF6F7D", "#D9405C"),
        Pic("🧺", 330, 90, 200),
        Friend("🦆", -60, Pose.Sit, .9f, 20).Floating(),
        Friend("🐥", -330, Pose.Cheer, .55f, 10).Floating(),
        Friend("🐥", 140, Pose.Eat, .55f, -20).Floating(),
        Friend("🐥", -190, Pose.Sit, .5f, -40).Floating(),
        Friend("🐥", 240, Pose.Cheer, .5f, 40).Floating(),
        Pic("🍉", 20, 0, 130)).Sized(size);

    /// <summary>
    /// Each inner list is one step of the story with one or two pictures, and each picture has a
    /// speaker, a line and a view. The speaker's name may carry a mood, as in "bear surprised".
    /// Inside a view the order matters: in the taxi the riders stand between the seats and the
    /// front, so that the front covers them. On the river each swimmer's mask ends at 105 - 300 =
    /// -195, while its feet are at 105 - 335 = -230, so the lowest 35 are cut off and the swell at
    /// -190 hides the edge.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [
            ("jun", "Taxi, taxi! To the zoo, please!", Road(new(Place.Street), 1.3f, 200, 120,
                Car(Taxi, 1300, -330, 760).Moves(330, -26, .3f, 1.6f).Sounds("fx:whoosh", .4f),
                Friend("jun", -470, Pose.Wave, 1.15f, -420),
                Pic("🧳", -760, -290, 230))),
            ("bear", "Beep, beep! Here we go!", View(Place.Street, 1.6f, -300, 60,
                WholeStage.Of("seats of the taxi"),
                Friend("bear", 230, Pose.Stand, .62f, -110).Floating().Feels(Feeling.Happy),
                Friend("jun", -210, Pose.Cheer, .6f, -110).Floating(),
                WholeStage.Of("front of the taxi"),
                Text("TAXI", 76, 0, 430, 300, 90, weight: 800))),
        ],
        [
            // His face is in the mirror.
            ("bear surprised", "Oh! Stop! Who is on the road?", View(Place.Hills, 1.3f, 0, 240,
                Tar(-150, 360),
                Picnic(230, -130, .75f),
                WholeStage.Of("in the taxi"),
                Group("mirror", 0, 345, 530, 160, new Mask { Radius = 40 }, Box(0, 0, 530, 160, 0, "#BFE3F6", "#8FB4E8"), Friend("bear", 0, Pose.Stand, .8f, -350).Feels(Feeling.Surprised)))),
            ("jun", "It's a duck family!", Road(new(Place.Hills), 1.5f, -200, 160,
                Picnic(60, -330, 1.35f))),
        ],
        [
            ("zarir", "Beep, beep! I'm in a truck, and I can't move.", Road(new(Place.Hills), 1.2f, 200, 120,
                Car("Zarir's truck", 480, -420, 1050),
                Says("Beep, beep!", -230, 330, 480).Comes(.6f),
                Picnic(-500, -370, .95f))),
            // Even a snail has to wait.
            ("panda", "I'm in a fire engine, and I can't move!", Road(new(Place.Mountains), 1.1f, 0, 160,
                Car("Bear's taxi", -190, -170, 430),
                Car("Zarir's truck", 130, -210, 500),
                Car("Panda's fire engine", 560, -360, 800),
                Picnic(-480, -380, 1),
                Friend("🐌", 150, Pose.Stand, .55f, -420).Feels(Feeling.Worried))),
        ],
        [
            ("fox", "Stop, stop! I can help! I can go there on my bike.", Road(new(Place.Mountains), 1.4f, 200, 160,
                Car("Bear's taxi", -560, -190, 620),
                Car("Zarir's truck", 640, -190, 760),
                Bike.Ridden("fox", 900, -110, 600, parts).Mirrored().Moves(20, -110, .2f, 2.2f))),
        ],
        [
            ("fox", "Come with me, little ducks! One, two, three, four.", View(Place.Hills, 1.4f, -200, 60,
                Friend("fox", -560, Pose.Run, .95f, -390).Mirrored(),
                Friend("🦆", -190, Pose.Walk, .85f, -380),
                Counted(1, "🐥", 90, .55f),
                Counted(2, "🐥", 320, .55f),
                Counted(3, "🐥", 550, .55f),
                Counted(4, "🐥", 780, .55f))),
            ("duck", "Quack, quack! Thank you!", View(Place.River, 1.23f, 0, 120,
                Stretched("scenery/sea", 0, -360, 1960, 460),
                AsOne(new[] { (-60f, "🦆", 1.2f), (290, "🐥", .6f), (470, "🐥", .6f), (650, "🐥", .6f), (830, "🐥", .6f) }.Select((d, i) => AsOne(
                    // Their feet are under water.
                    Group("swims", d.Item1, 105, 700, 600, new Mask(), Friend(d.Item2, 0, Pose.Cheer, d.Item3, -335)),
                    Pic("scenery/swell", d.Item1, -190, 460 * d.Item3)).Bobs(0, 20, .3f + i * .2f))),
                Friend("fox", -600, Pose.Wave, .9f, -440),
                Near("bush", -640, -400, 760),
                Pic("💛", -360, 290, 150).Comes(.8f))),
        ],
        [
            ("jun", "The road is clear! Thank you, Fox!", Road(new(Place.Hills), 1.3f, 200, 120,
                Friend("fox", 690, Pose.Wave, .6f, -170),
                Car("Bear's taxi", 160, -420, 1100).Moves(0, 20, .3f, 2),
                Pic("💨", 760, -260, 230))),
            // They have learned it quickly.
            ("fox surprised", "Bye-bye! Oh! Where is my bike?", Road(new(Place.Hills, Mood.Evening), 1.3f, -200, 120,
                Friend("fox", 480, Pose.Head, 1.25f, -540).Feels(Feeling.Surprised),
                Group("ride", -330, -60, 0, 0,
                    Friend("🦆", 40, Pose.Cheer, .55f, 30).Floating(),
                    Bike.Built(0, 0, 480, parts).Mirrored(),
                    Friend("🐥", -165, Pose.Cheer, .3f, 80).Floating(),
                    Friend("🐥", 150, Pose.Cheer, .3f, 60)).Moves(-560, -60, .3f, 4))),
        ]);

    /// <summary>
    /// The animal stands there from the start, and its number comes later, .35 after the one
    /// before: .55, .9, 1.25 and 1.6 for one to four. The number's height follows the size, so at
    /// .55 it is at -280 + 308 = 28, above the head of a duckling; a bigger animal gets it higher.
    /// </summary>
    static Node Counted(int number, string who, float x, float size) => AsOne(
        Friend(who, x, Pose.Stand, size, -380),
        Group("number", x, -280 + size * 560, 120, 120, new Shape { Color = Color.Yellow, Oval = true }, Text($"{number}", 90, 0, 0, 120, 120, weight: 800)).Comes(.2f + number * .35f));

    // Somebody drives each of them, and says its line.
    static readonly (string Who, Word Word)[] drivers =
    [
        ("jun", new("bike", Doing("jun", Pose.RideABike), "I can ride a bike.", "It has two wheels, and it's slow. What is it?")),
        ("zarir", new("motorbike", "Zarir's motorbike", "Brrrm! I can ride a motorbike.", "It has two wheels, and it's very fast. What is it?")),
        ("bear", new("truck", "Bear's truck", "The truck is big and long.", "It can carry your bed. What is it?")),
        ("panda", new("fire engine", "Panda's fire engine", "The fire engine has a long ladder.", "Fire! What do we need?")),
    ];

    /// <summary>
    /// The words come from drivers, and so do the voices, which are put in after the scene is
    /// built.
    /// </summary>
    public Node V2()
    {
        // The first two lists have a page for each driver, in the order of drivers: bike,
        // motorbike, truck, fire engine. The last list shows a taxi and a helicopter, which are
        // not among the words. In the second list, times belong together: the motorbike leaves at
        // 1.7 and its whoosh has the same 1.7, so move both.
        var scene = TellAndAsk([.. drivers.Select(d => d.Word)],
            [
                // He is overtaken.
                View(Place.Park, 1.4f, 0, 60,
                    Friend("jun", 110, Pose.RideABike, .78f, -370),
                    Friend("🐌", -140, Pose.Stand, .55f, -390)),
                View(Place.Desert, 1.4f, 100, 60,
                    Pic("💨", 330, -230, 200),
                    Pic("Zarir's motorbike", 60, -90, 540).Turned(-14)),
                View(Place.Mountains, Mood.Evening, 1.4f, 0, 60,
                    Pic("🛏️", -75, 205, 290),
                    Car("Bear's truck", -150, -400, 730),
                    Friend("🐌", 400, Pose.Stand, .5f, -400)),
                View(Place.Street, Mood.Night, 1.4f, -100, 60,
                    Near("linden", -170, -80, 520),
                    Pic("🪜", 0, 0, 260).Turned(34),
                    Friend("🐈", -100, Pose.Cheer, .36f, 60).Floating(),
                    Car("Panda's fire engine", 170, -370, 460))
            ],
            [
                // Each of them drives off, and leaves the stage to its dust.
                View(Place.Hills, Mood.Evening, 1.3f, Friend("jun", 0, Pose.RideABike, 1.15f, -400).Feels(Feeling.Effort, .3f), Friend("🐌", -1200, Pose.Stand, .8f, -400).Feels(Feeling.Laughs).Moves(-330, -400, .1f, .5f).Moves(330, -400, .7f, 1.8f)),
                View(Place.Street, Mood.Night, 1.3f, Pic("Zarir's motorbike", 0, -90, 820).Turned(14).Turns(-18, .3f, .4f).Moves(-1500, 160, 1.7f, .6f).Sounds("fx:whoosh", 1.7f), Pic("💨", 520, -240, 300).Comes(.5f)),
                View(Place.Farm, Mood.Day, 1.3f, Car("Bear's truck", 0, -400, 680), Pic("🛏️", 70, 800, 400).Moves(70, 190, .1f, .4f).Sounds("fx:bounce", .4f), Friend("🐘", 60, Pose.Sleep, .8f, 200).Comes(.7f), Pic("💤", 330, 380, 150).Comes(1.2f)),
                View(Place.Castle, Mood.Evening, 1.3f, Car("Panda's fire engine", 0, -400, 800), Pic("🔥", -390, 210, 330).Comes(.1f).Wobbles(6, .2f).Wobbles(6, .9f).Leaves(3.4f), Pic("jet of water", -170, 160, 480).Comes(.5f)),
            ],
            [
                View(Place.Street, Mood.Day, 1.3f, Car("Bear's taxi", 0, -400, 760)),
                View(Place.Mountains, Mood.Day, 1.3f, Pic("🚁", 0, 40, 740), Driver("🐵", -118, 25, 148)),
            ]);
        // The part exists only once TellAndAsk has built the scene, and the clips are changed
        // before the scene is handed over.
        var part = scene.Get<IntroTapPart>()!;
        for (var i = 0; i < drivers.Length; i++) part.clipList[i] = Spoken(drivers[i].Word.Sentence, drivers[i].Who);
        return scene;
    }

    /// <summary>
    /// Three letters are traced, a small t, a capital T and a small t again, with taxi, truck and
    /// train as their words. The reward node is made invisible and not removed, so code that looks
    /// it up still finds it.
    /// </summary>
    public Node V3()
    {
        // All the pictures are placed from this x, to the right of the middle, so one change moves
        // people, luggage and vehicles together.
        const float x = 670;
        var scene = Tracing(
            ("t", Taught("taxi", "t, t, taxi!")),
            ("T", Taught("truck", "t, t, truck!")),
            ("t", new("train", "🚂", "t, t, train!", "")));
        // Its pages show what comes.
        scene["reward"].Opacity = 0;
        // One pair for each traced letter, in the same order: first somebody in need, then the
        // same place with the vehicle of that word. Mei in the rain gets the taxi, tired Panda the
        // truck with a bed, and waiting Bear the train. The offsets of Driver fit a taxi of 620,
        // so a new size needs new offsets.
        return scene.In(
            // Who is wet, tired or late gets what is needed.
            (View(Place.Street, Mood.Rain, 1.4f, -200, Friend("mei", x, Pose.Wave, 1, -400).Feels(Feeling.Worried), Pic("💦", x, 260, 200)),
                View(Place.Street, Mood.Rain, 1.4f, -200, AsOne(Pic(Taxi, 0, 0, 620), Driver("bear", -52, 68, 90), Driver("mei", 89, 68, 90)).At(x - 20, -160))),
            (View(Place.Hills, Mood.Night, 1.4f, -200, Friend("panda", x - 20, Pose.SitOnTheGround, 1, -400).Feels(Feeling.Tired)),
                View(Place.Hills, Mood.Night, 1.4f, -200, Pic("🛏️", x + 50, 70, 400), Friend("panda", x + 80, Pose.SitOnTheGround, .55f, 70), Car("Bear's truck", x - 10, -400, 590))),
            (View(Place.Station, 1.4f, -200, Friend("bear", x, Pose.Think, 1, -400).Feels(Feeling.Bored), Pic("🧳", x + 200, -320, 200)),
                View(Place.Station, 1.4f, -200, Pic("🚂", x - 10, -140, 590), Driver("bear", x + 114, -40, 100))));
    }
}
