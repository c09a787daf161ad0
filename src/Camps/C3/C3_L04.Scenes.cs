/*
 * Holds the whole lesson about traffic: its data, the helpers that draw road and ducks, and the
 * eight activities V1 to V8, which each return a finished node. Paint registers four pictures of
 * vehicles with somebody in them, and the activities ask for these by name, as do the words in
 * drivers. It runs as a module initializer, so the names are known before other code of the module
 * can use them. Several activities match lists by order or by name, and such lists have to be
 * changed together.
 */
using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Nobody can go on: a duck family sits on the road.</summary>
public sealed class C3_L04 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Beep, beep!", "🚕");

    /// <summary>
    /// Eight places and eight hosts, as many as there are activities.
    /// </summary>
    public override Place[] Places => [Place.Street, Place.Street, Place.Park, Place.Street, Place.Street, Place.Bus, Place.Street, Place.Street];

    public override string[] Hosts => ["fox", "panda", "owl", "jun", "mouse", "bear", "pip", "jun"];

    // Wherever they go, the little ones come after.
    static Node Ducks(float x, float y = -285) => Group("ducks",
        x, y, 0, 0,
        Figure("🦆", 0, 25, 240),
        Figure("🐥", 190, -30, 130),
        Figure("🐥", 320, -30, 130),
        Figure("🐥", 450, -30, 130));

    /// <summary>
    /// The stripes are children of the panel, so their height of 0 is its middle, and they move
    /// along when y changes.
    /// </summary>
    static Node Grey(float y = -300) => Panel("road", 0,
        y, 2100, 250, "#7C8597",
        SideBySide(7, 300).Select(x => Pill("line", x, 0, 150, 18, Color.White)));

    /// <summary>
    /// The same five parts go into each bike of V1, ridden by Fox, standing alone and ridden by the
    /// mouse. So it can be seen that it is Fox's bike that rides away in the end.
    /// </summary>
    static readonly string[] parts = ["back wheel", "wheel", "seat", "bell", "basket"];

    /// <summary>
    /// The road comes first in the list, so everything else is drawn on top of it.
    /// </summary>
    static Node Road(params IEnumerable<IPiece?> with) => Page(Place.Hills, [Grey(), .. with]);

    /// <summary>
    /// Six pages, each with one or two spoken lines and a road scene whose times tell the joke. On
    /// the last one the fire engine leaves from .4 to 2.8 and the truck from .9 to 3.5, Fox begins
    /// to think at 3.4, and only at 4 does the mouse ride by. Vehicles that enter start at 1300 or
    /// more, outside the picture, and those that leave go to -1400.
    /// </summary>
    public Node V1() => Story(
        ([("jun", "Taxi, taxi! To the zoo, please!"), ("bear", "Beep, beep! Here we go!")],
            Road(Friend("jun", -420, Pose.Wave, y: -165), Figure("🚕", 1300, -160, 470).Moves(230, -160, .4f, 2).Sounds("fx:whoosh", .4f))),
        ([("bear", "Oh! Stop! Who is on the road?"), ("jun", "It's a duck family!")],
            Road(Ducks(-560), Figure("🚕", 1300, -165, 430).Moves(480, -165, .3f, 1.2f), Big("❗", 360, 200, 200).Comes(1.6f))),
        ([("zarir", "Beep, beep! I'm in a truck, and I can't go."), ("panda", "I'm in a fire engine, and I can't go!")],
            Road(
                Ducks(-815),
                Figure("🚕", -105, -200, 330),
                Figure("🚚", 1300, -190, 380).Moves(280, -190, .2f, 1.6f),
                Figure("🚒", 1600, -190, 380).Moves(700, -190, 1.4f, 2),
                Says("Beep, beep!", 280, 210, 480).Comes(2))),
        ([("fox", "Stop, stop! I can help. I can ride my bike to them.")],
            Road(Ducks(-800), Bike.Ridden("fox", 1400, -110, 600, parts).Mirrored().Moves(230, -110, .2f, 2.2f))),
        ([("fox", "Come with me, little ducks! One, two, three, four."), ("duck", "Quack, quack! Thank you!")],
            Road(
                Bike.Built(650, -150, 480, parts).Mirrored(),
                Friend("fox", -100, Pose.Wave).Moves(-620, Ground + 130, 1, 4),
                Ducks(160).Moves(-330, -70, 1, 4))),
        ([("jun", "The road is free! Thank you, Fox!"), ("fox surprised", "Bye-bye! Oh! Where is my bike?")],
            Road(
                Figure("🚒", -250, -190, 330).Moves(-1400, -190, .4f, 2.4f),
                Figure("🚚", 180, -190, 330).Moves(-1400, -190, .9f, 2.6f),
                Friend("fox", 420, Pose.Wave).Does(Pose.Think, 3.4f),
                Bike.Ridden("mouse", 1400, -110, 600, parts).Mirrored().Moves(-1400, -110, 4, 3))));

    // Somebody sits in everything, and says its line.
    static readonly (string Who, Word Word)[] drivers =
    [
        ("jun", new("bike", Doing("jun", Pose.RideABike), "I can ride a bike.", "It has two wheels, and it's slow. What is it?")),
        ("zarir", new("motorbike", "Zarir's motorbike", "Brrrm! I can ride a motorbike.", "It has two wheels, and it's very fast. What is it?")),
        ("bear", new("truck", "Bear's truck", "The truck is big and long.", "It can carry your bed. What is it?")),
        ("panda", new("fire engine", "Panda's fire engine", "The fire engine has a long ladder.", "Fire! What do we need?")),
    ];

    /// <summary>
    /// Shows the four vehicles as photos and then asks for them, with each sentence spoken by its
    /// driver.
    /// </summary>
    public Node V2()
    {
        // The words keep the order of drivers, and the loop below counts on that.
        var scene = TellAndAsk([.. drivers.Select(d => d.Word)], Telling.Photos);
        // A scene without this part would fail in the loop, at the first use of part.
        var part = scene.Get<IntroTapPart>()!;
        // Puts a clip in the driver's voice in place i: 0 is Jun with the bike, 3 Panda with the
        // fire engine. The list must already hold a place for each driver, since this sets entries
        // and adds none.
        for (var i = 0; i < drivers.Length; i++) part.clipList[i] = Spoken(drivers[i].Word.Sentence, drivers[i].Who);
        // The sound is the same for each picture, so the argument is ignored.
        return scene.MovingBy(-2200, 0, _ => "fx:whoosh");
    }

    /// <summary>
    /// Small, capital and small letter again, each with another word, as the sound is the same in
    /// all three.
    /// </summary>
    public Node V3() => Tracing(
        ("t", new("taxi", "🚕", "t, t, taxi!", "")),
        ("T", new("truck", "🚚", "t, t, truck!", "")),
        ("t", new("train", "🚂", "t, t, train!", "")));

    /// <summary>
    /// Each line has directions for the speaker, the words, and directions for the others. They
    /// build on each other: the motorbike is placed at Jun's second question, tilts at Fox's answer
    /// and goes with the line after it, so lines can't be swapped freely. Likewise "our bus" stands
    /// at 190, drives off to -1400 and is seen again at -600. That name has to be the one
    /// registered in Paint.
    /// </summary>
    public Node V4() => Dialogue(
        ("jun think at -560", "Fox, can you ride a bike?", "fox rideabike at 560"),
        ("fox happy rideabike at -60", "Yes, I can! I'm very fast.", "jun surprised"),
        ("jun points", "Can you ride a motorbike?", "🏍️ at 230 -215 size 1.25, fox stands at 660"),
        ("fox falls shy at 690", "No, I can't. I'm too small.", "🏍️ turns -8, jun laughs"),
        ("jun bored left", "Where is the bus?", "🏍️ goes, our bus at 190 -170 size 1.7, fox stands left"),
        ("fox surprised points left", "It's on the road. Look! There it goes.", "our bus at -1400 -170, jun surprised left"),
        ("jun shouts left", "Oh no! It was our bus!", "fox think"),
        ("fox happy rideabike left at 60", "Sit on my bike, Jun. Beep, beep!", "jun happy sits left at 310 up 60 size .85, our bus at -600 -170"));

    /// <summary>
    /// The name goes into the answer as well: "taxi" gives "Here is the taxi!", so it has to read
    /// well after "the".
    /// </summary>
    static Word Dark(string name, Sprite picture, string question) => new(name, picture, $"Here is the {name}!", question);

    /// <summary>
    /// Words and places are listed in different orders and belong together by name. The order of
    /// the words can change freely, but a renamed word needs its new name in Placed too.
    /// </summary>
    public Node V5() => SearchWithTorch(
    [
        Dark("taxi", "🚕", "It's dark! Where is the yellow taxi?"),
        Dark("bike", "🚲", "I want to ride home. Find my bike."),
        Dark("truck", "🚚", "Find the big truck."),
        Dark("fire engine", "🚒", "Where is the red fire engine?"), Dark("motorbike", "🏍️", "Brrrm! Find the motorbike."),
    ], Place.Street)
        .Placed(
            ("truck", -640, -80, 420),
            ("taxi", 30, -90, 370),
            ("fire engine", 650, -70, 440),
            ("bike", -250, -235, 300),
            ("motorbike", 360, -230, 300));

    /// <summary>
    /// Sentence and question stay empty, as this game works on the written words alone.
    /// </summary>
    public Node V6() => By(
        new C3_L04_V6(),
        () => TapTheLetter([new("bus", "🚌", "", ""), new("van", "🚐", "", ""), new("car", "🚗", "", "")], wholeWord: true));

    /// <summary>
    /// Five shadows, and for each a small scene that acts out its sentence. The scenes follow the
    /// order of the words, from taxi to fire engine, and carry the word again for their sign. In
    /// the last one the engine arrives at 1.2, when the water comes; the water reaches the fire at
    /// 1.8, the fire goes out at 1.9, and the water is gone at 2.4. The boxes at the end draw a
    /// garage with a door for each of the five.
    /// </summary>
    public Node V7() => Shadows(
    [
        new("taxi", "🚕", "Where is the taxi? It's on the road!", ""),
        new("truck", "🚚", "The truck brings a new bed.", ""),
        new("motorbike", "🏍️", "The motorbike is red and loud.", ""),
        new("bike", "🚲", "I can ride my bike to school.", ""),
        new("fire engine", "🚒", "Here comes the fire engine!", ""),
    ]).ToldOn(
        InTheStreet("taxi",
            Friend("pip", -560, Pose.Wave).Does(Pose.Jump, 1.6f),
            Pic("🚕", 1300, -160, 480).Moves(60, -160, .3f, 1.3f).Sounds("fx:whoosh", .3f)),
        InTheStreet("truck",
            Pic("🚚", 1300, -110, 620).Moves(330, -110, .2f, 1),
            Pic("🛏️", 420, -80, 300).Comes(1.3f).Moves(-180, 60, 1.3f, .4f).Moves(-330, -200, 1.7f, .3f),
            Friend("panda", -690, Pose.Cheer).Feels(Feeling.Happy)),
        InTheStreet("motorbike",
            Friend("owl", -600, Pose.Ears).Feels(Feeling.Worried),
            Pic("Zarir's motorbike", 1300, -130, 560).Moves(130, -130, .2f, .9f).Turns(14, 1.1f, .3f).Turns(0, 1.6f, .3f),
            Says("Brrrm!", 560, 170, 400).Comes(1.1f)),
        InTheStreet("bike",
            Pic("🏫", -560, 0, 620),
            Friend("jun", 900, Pose.RideABike).Moves(20, Ground, .2f, 2.2f)),
        InTheStreet("fire engine",
            Friend("mouse", -680, Pose.Cheer, .9f).Feels(Feeling.Surprised),
            Pic("🌭", -400, -190, 170),
            Pic("🔥", -400, -210, 300).Leaves(1.9f),
            Pic("🚒", 1300, -90, 620).Moves(350, -90, .2f, 1),
            Pic("💦", 30, 40, 220).Comes(1.2f).Moves(-360, -100, 1.3f, .5f).Leaves(2.4f)))
    .In(Mood.Evening).WithoutCards([
        // In the evening everything comes home to its garage.
        Scenic.Box(0, -120, 1920, 400, 0, "#9AA2B5", "#8891A6"),
        Scenic.Box(0, 235, 1800, 420, 20, "#F7D9B8", "#E3B98F"),
        Scenic.Box(0, 440, 1880, 64, 28, "#E8685A", "#C94F44"),
        .. SideBySide(5, 335).Select(x => Scenic.Box(x, 218, 316, 372, 24, "#FFF0B8", "#FFD978").Edged(10, "#B97C48")),
    ]);

    /// <summary>
    /// The sign is listed last, so nothing in the scene can cover the word.
    /// </summary>
    static Node InTheStreet(string word,
        params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Street, Mood.Evening), [.. with, Sign(word, 0, 385, 80)]);

    // A whole town is on its way. In whatever is found there is somebody.
    public Node V8()
    {
        // The right end is fixed at 1020, past the edge, and from sets the left one. With -480 the
        // box is 1500 wide around 270, with 90 it is 930 wide around 555.
        static Node Way(float y, float height, Color color, float from = -480) => Scenic.Box((from + 1020) / 2, y, 1020 - from, height, 30, color);
        // Ten things, then ten lines that each ask for two by name, so each thing is wanted twice,
        // and the bikes once more in the tutorial. The names are split at the comma, so they need
        // the spelling used in Playing. The function given to Playing gets the picture and
        // animates it, or ignores it and draws one with somebody inside at about the same place.
        // Whatever moves comes back to where it began, ready to be asked for again.
        return Closing(WithTutorial(new C3_L04_V8().LooksFor(Place.Hills,
            [
                Scenic.Oval(760, 120, 640, 130, "#8ED8FF", "#4BA6EA"),
                Way(5, 22, "#A9744A"),
                Way(5, 60, "#7C8597", from: 90),
                Way(-150, 120, "#7C8597"),
                Way(-320, 90, "#E9CFA0"),
                Host(),
            ],
            [
                Playing("plane", "✈️",
                    -260, 330, 230,
                    plane => plane.Moves(-60, 400, 0, .5f).Turns(-30, 0, .5f).Moves(-260, 330, .7f, .7f).Turns(0, .7f, .5f),
                    Pic("☁️", -330, 230, 150).Comes(0)),
                Playing("helicopter", "🚁",
                    230, 290, 230,
                    helicopter => helicopter.Moves(230, 380, 0, .4f).Moves(230, 290, 1.2f, .5f),
                    Pic("🐒", 250, 170, 150).Comes(.4f)),
                Playing("boat", "⛵",
                    780, 210, 230,
                    boat => boat.Turns(14, 0, .3f).Turns(-14, .3f, .5f).Turns(0, .8f, .3f),
                    Pic("💨", 930, 250, 130).Moves(890, 250, 0, .8f)),
                Playing("train", "🚂",
                    -240, 110, 230,
                    train => train.Moves(-330, 110, 0, .6f).Moves(-240, 110, 1, .6f),
                    Pic("☁️", -170, 250, 130).Comes(0).Moves(-60, 330, .1f, 1.5f)),
                Playing("bus", "🚌",
                    330, 95, 240,
                    _ => Pic("our bus", 330, 95, 240).Moves(230, 95, 0, .6f).Moves(330, 95, 1, .6f)),
                Playing("taxi", "🚕",
                    -270, -85, 230,
                    taxi => taxi.Bobs(0, 40, 0).Bobs(0, 40, .7f),
                    Pic("🎶", -350, 30, 120).Comes(.1f)),
                Playing("truck", "🚚",
                    110, -75, 260,
                    _ => Pic("Bear's truck", 110, -75, 260).Moves(20, -75, 0, .6f).Moves(110, -75, 1, .6f),
                    Pic("🛏️", 160, 50, 150).Comes(0).Moves(70, 50, 0, .6f).Moves(160, 50, 1, .6f)),
                Playing("fire engine", "🚒",
                    560, -75, 270,
                    _ => Pic("Panda's fire engine", 560, -75, 270),
                    Pic("💦", 420, 60, 180).Comes(.1f).Moves(360, 110, .1f, .6f)),
                Playing("bike", "🚲",
                    -60, -265, 210,
                    _ => Pic(Doing("jun", Pose.RideABike), -60, -225, 290).Moves(-160, -225, 0, .7f).Moves(-60, -225, 1, .7f)),
                Playing("motorbike", "🏍️",
                    360, -260, 220,
                    _ => Pic("Zarir's motorbike", 360, -225, 290).Turns(24, 0, .3f).Turns(0, .9f, .3f)),
            ],
            ("I need a taxi, and a truck for my bed.", "taxi,truck"),
            ("Look up! Which two are in the sky?", "plane,helicopter"),
            ("Tickets, please! Find the bus and the train.", "bus,train"),
            ("Find the fast motorbike and the long ladder.", "motorbike,fire engine"),
            ("Find the bike. And what does the wind push?", "bike,boat"),
            ("It's raining! Find the bus and a taxi.", "taxi,bus"),
            ("The truck is big. The motorbike is loud.", "truck,motorbike"),
            ("Fire on the mountain! Who can help?", "fire engine,helicopter"),
            ("I'm on my bike. Mum is on the train.", "train,bike"),
            ("The boat has a sail. The plane has wings.", "boat,plane")),
            "Find two things with two wheels.", "bike,motorbike"), Grows.House).Ends("mum", "Welcome home, Jun!");
    }

    /// <summary>
    /// The attribute demands a static method without parameters or result, which the module can
    /// reach, so it can't be made private. The names given here are looked up as plain text: a
    /// changed one has to be changed in drivers, V4, V7 and V8 as well.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Each drawing is 500 wide, which leaves a small rim in its 512. The passenger is listed
        // after the bus and so appears in front of it, at the window.
        Sprite.Paint("our bus", 512, () => Group("", 0, 0, 500, 500, Pic("🚌", 0, 0, 490), Pic("🐭", 150, 45, 96)));
        // Here the order is turned round: Zarir comes first, so that the motorbike covers his
        // legs.
        Sprite.Paint("Zarir's motorbike", 512, () => Group("", 0, 0, 500, 500, Pic(Doing("zarir", Pose.Sit), 30, 70, 350), Pic("🏍️", 0, -85, 480)));
        Sprite.Paint("Bear's truck", 512, () => Group("", 0, 0, 500, 500, Pic("🚚", 0, 0, 490), Pic("🐻", -150, 25, 120)));
        Sprite.Paint("Panda's fire engine", 512, () => Group("", 0, 0, 500, 500, Pic("🚒", 0, 0, 490), Pic("🐼", -150, 25, 110)));
    }
}
