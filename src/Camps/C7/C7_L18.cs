using System.Runtime.CompilerServices;
using static Kestova.Camps.Alive;
using static Kestova.Lessons.Stands;

namespace Kestova.Camps;

/// <summary>Mouse is too quiet for the big stage. Bear brings her a microphone, and the hats fly into the lamps.</summary>
public sealed class C7_L18 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Loud and quiet", "🎤");

    public override Place[] Places =>
    [
        Place.Theatre, Place.Circus, Place.Park, Place.Park, Place.Hills, Place.Street, Place.Station, Place.Theatre,
    ];

    public override string[] Hosts => ["zarir", "mouse", "zarir", "owl", "fox", "panda", "jun", "bear"];

    public override Word[] Words =>
    [
        new("loud", Loud),
        new("quiet", Quiet),
        new("microphone", Microphone),
        new("concert", Concert),
        new("stage", Stage),
        new("whistle", Whistle),
    ];

    public override Phrase[] Phrases => ["The trumpet is too loud.", ("Can you sing it again, please?", "microphone")];

    public override Phrase[] Tale => ["At the concert nobody can hear Mouse.", "Bear gives her the microphone, and now she is louder than the drum."];

    const string Loud = "loud", Quiet = "quiet", Microphone = "🎤", Concert = "concert", Stage = "stage", Whistle = "whistles",
        Trumpet = "🎺", Drum = "🥁", Fly = "🪰", Dog = "🐶";

    static readonly Sprite[] heads = ["🐷", "🐱", "head of a frog", "🐮", "🐵", "🐨", "🐯", "🐶", "🐹", "🦁"];

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Loud, 512, () => Group("", 0, 0, 500, 500,
            Pic("🦁", 70, -60, 360),
            Pic("📢", -130, 20, 250),
            Flat("noise", -200, 200, 90, 24, "#F2647A", 12).Turned(-50),
            Flat("noise", -120, 220, 90, 24, "#FFC93C", 12).Turned(-80),
            Flat("noise", -215, 110, 70, 24, "#3D9BFF", 12).Turned(-15)));
        Sprite.Paint(Quiet, 512, () => Group("", 0, 0, 640, 640,
            Pic(Doing("mouse", Pose.Mouth), 0, 0, 640),
            Pic("🪶", 210, -190, 150)));
        Sprite.Paint(Stage, 512, () => Group("", 0, 0, 500, 500,
            Flat("dark", 0, 40, 460, 340, "#5B2338", 20),
            Flat("light", 0, 30, 180, 330, ((Color)"#FFE9A8").Fade(.4f), 80),
            Flat("boards", 0, -150, 490, 110, "#D99A5B", 16),
            Flat("edge", 0, -205, 490, 46, "#A9683A", 16),
            Curtain(-185),
            Curtain(185),
            Flat("top", 0, 200, 490, 90, "#E5484D", 40)));
        Sprite.Paint(Concert, 512, () => Group("", 0, 0, 700, 700,
            Flat("hall", 0, 0, 690, 690, "#6B3F5E", 80),
            Pic(Doing("mei", Pose.PlayTheViolin), -200, 110, 340),
            Pic(Doing("fox", Pose.PlayTheGuitar), 0, 110, 340),
            Pic(Doing("bear", Pose.Drum), 210, 110, 360),
            Flat("boards", 0, -90, 690, 60, "#D99A5B", 10),
            Group("heads", 0, -230, 0, 0, SideBySide(5, 132).Select(Back))));
        Sprite.Paint(Whistle, 512, () => Group("", 0, 0, 500, 500,
            Pic("👦🏻", 60, -30, 400),
            Pill("lips", 60, -118, 74, 66, "#E88C7D"),
            Pill("mouth", 60, -118, 40, 36, "#5B2338"),
            Pic("🎵", -120, 40, 130),
            Pic("🎶", -180, 180, 130)));
    }

    static Node Curtain(float x) => Flat("curtain", x, 30, 120, 400, "#E5484D", 30);

    static Node Back(float x) => Pill("head", x, 0, 112, 120, "#3B2A45");

    /// <summary>What somebody on the stage sees: seats full of heads, from the left to the right.</summary>
    static Node[] Seats(float blows = 0) => [.. Enumerable.Range(0, 10).SelectMany(i => new[]
    {
        Flat("seat", -810 + i * 180, -370, 164, 170, "#C93A47", 40),
        Pic(heads[i], -810 + i * 180, -290, 150).Turns(-blows, 1, .4f),
    })];

    static Node Hall(params IEnumerable<IPiece?> with) => Page(Place.Theatre, with);

    // It hangs from the ceiling and swings about its cord's end.
    static Node Lamp(float x) => Group("lamp", x, 545, 0, 0,
        Flat("cord", 0, -50, 10, 110, "#3B4A66", 0),
        Pill("bulb", 0, -180, 80, 80, "#FFF3B8"),
        Flat("shade", 0, -135, 200, 92, "#FFC93C", 44));

    static Node Hat(Sprite hat,
        float x, float y, float toX, float toY, float at = 1) => Pic(hat, x, y, 130).Moves(toX, toY, at, .8f).Turns(-300, at, .8f);

    public Node V1() => Story(
        ([("zarir", "Welcome to our concert!")],
            Hall([Friend("zarir", 0, Pose.Bow, .95f, -190), .. Seats(), Friend("grandma", 820, Pose.Hold, .8f, holds: "💐")])),
        ([("rabbit", "Tooot!"), ("owl", "The trumpet is too loud!")],
            Hall(
                Friend("rabbit", -480, Pose.Hold, 1.15f, holds: Trumpet),
                Friend("owl", 380, Pose.Ears, 1.1f).Feels(Feeling.Scared),
                Pic("white feather", 560, 60, 120).Moves(800, 330, 1, 1.2f),
                Pic("white feather", 600, -100, 120).Moves(860, 60, 1.2f, 1.2f),
                Hat("🎩", 380, 230, 860, 430),
                Pic("💨", -130, 0, 330).Moves(200, 0, .6f, 1),
                Pic("🎶", -240, 200, 170))),
        ([("zarir", "And now Mouse, with her new song!")],
            Hall(
                Friend("zarir", -700, Pose.Point, 1.1f),
                Pill("spot", 230, -330, 520, 90, ((Color)"#FFF3B8").Fade(.7f)),
                Friend("mouse", 230, Pose.Stand, .7f).Feels(Feeling.Shy))),
        ([("fox", "Is she singing?")],
            Hall(
                Friend("bear", -740, Pose.Listen, .95f),
                Friend("fox", -300, Pose.Listen, 1.1f),
                Friend("mouse", 360, Pose.Stand, 1.1f).Feels(Feeling.Sings),
                Pic("🎵", 260, 10, 60).Moves(200, -320, 1, 1.4f))),
        ([("grandma", "I can't hear you, dear. Can you sing it again, please?")],
            Hall(
                Friend("grandma", -480, Pose.Listen, 1.15f),
                Pic("💐", -760, -240, 220),
                Friend("mouse", 420, Pose.Stand, 1.3f).Feels(Feeling.Shy))),
        ([("bear", "Quiet, everybody!")],
            Hall(
                Friend("bear", -500, Pose.Shout, 1.1f),
                Friend("fox", 300, Pose.Eat, 1.1f, holds: "crisps").Does(Pose.Shoulders, 2.4f).Feels(Feeling.Shy, 2.4f),
                Pic("💥", 130, 60, 170).Comes(1.8f).Leaves(2.6f),
                Friend("owl", 700, Pose.Mouth))),
        ([(Fly, "Bzzz!")],
            Hall(
                Friend("mouse", -480, Pose.Stand, 1.4f).Feels(Feeling.Sings),
                Pic("🎵", -620, 150, 70),
                Big(Fly, 60, 150, 260).Moves(-60, 330, .2f, .8f).Moves(60, 0, 1, .8f).Moves(-100, 200, 1.8f, .8f),
                Friend("panda", 330, Pose.Clap, .95f),
                Friend("pip", 720, Pose.Clap))),
        ([("mouse", "I'm too quiet for this stage."), ("bear", "Wait! I have a microphone!")],
            Hall(
                Friend("mouse", -420, Pose.SitOnTheGround, 1.5f).Feels(Feeling.Sad),
                Friend("bear", 1150, Pose.Hold, 1.1f, holds: Microphone).Walks(330, 1.6f))),
        ([("mouse", "Hello?")],
            Hall(
            [
                Friend("mouse", -640, Pose.Hold, 1.3f, holds: Microphone).Feels(Feeling.Surprised, 1),
                Panel("shout", 130, 200, 1080, 330, Color.White, Text("HELLO!", 270, 0, 0, 1040, weight: 800)).Comes(.8f),
                .. Seats(35).Skip(6),
                Hat("🎩", 0, -190, 560, 420),
                Hat("👒", 360, -190, 800, 330),
                Hat("🧢", 720, -190, 880, 150)
            ])),
        ([("mouse", "La, la, laaa!")],
            Hall(
                Friend("mouse", -260, Pose.Hold, 1.7f, holds: Microphone).Feels(Feeling.Sings),
                Lamp(60).Turns(30, .3f, .5f).Turns(-30, .8f, .8f).Turns(20, 1.6f, .7f),
                Lamp(640).Turns(-30, .3f, .5f).Turns(30, .8f, .8f).Turns(-20, 1.6f, .7f),
                Pic("🎶", 60, 110, 230),
                Pic("🎵", -620, 230, 190),
                Pic(Drum, 330, -250, 230).Moves(1150, -250, .6f, 2).Turns(-500, .6f, 2))),
        ([("fox", "Now she's louder than the drum!")],
            Hall(
                Friend("fox", -240, Pose.Ears, 1.15f, -480).Feels(Feeling.Surprised),
                Flat("seat", -240, -310, 460, 330, "#C93A47", 60),
                Pic("🎶", 330, 200, 330),
                Pic(Drum, 560, -230, 270).Turns(-40, .5f, 1))),
        ([("mouse", "Can you hear me now?"), ("owl", "Can you sing it again, please? Without the microphone!")],
            Hall(
                Friend("mouse", -640, Pose.Hold, 1.4f, holds: Microphone).Feels(Feeling.Shy),
                Friend("fox", -200, Pose.SitOnTheGround).Feels(Feeling.Tired),
                Friend("owl", 180, Pose.Shoulders).Feels(Feeling.Tired),
                Friend("grandma", 580, Pose.Shoulders, .95f).Feels(Feeling.Tired),
                Lamp(0),
                Pic("🎩", 90, 400, 140).Turned(-30),
                Lamp(540),
                Pic("👒", 630, 400, 150).Turned(30))))
        .Speaks(Fly, with: "snail");

    public Node V2() => NameThem(
    [
        Taught("loud", "Even the elephant covers his ears."),
        Taught("quiet", "You can hear a feather fall."),
        Taught("microphone", "Speak in here, and they can hear you there."),
        Taught("concert", "Ten songs and one long clap."),
        Taught("stage", "Don't fall off it!"),
        Taught("whistle", "Make your mouth as round as an O."),
    ], tells: true, housed: false).OnceNamed(Podiums(6),
        AsOne(Pic("🐘", -20, 10, 230).Wobbles(8, .2f).Wobbles(8, .9f), Pic("📢", 90, 110, 110)),
        AsOne(Up("mouse", Pose.Mouth, size: .62f), Pic("🪶", 90, 250, 100).Moves(100, -60, .1f, 1.8f)),
        AsOne(Pic(Microphone, 40, 30, 190), Pic("🐸", -60, -20, 150).Bobs(0, 40, .2f), Pic("🎵", -40, 130, 90).Comes(.3f)),
        AsOne(Pic(Concert, 0, 10, 230), Pic("👏", 80, 140, 110).Comes(.4f).Wobbles(14, .6f)),
        AsOne(Boards(0, 0, 230), Friend("mouse", -10, Pose.Dance, .3f, -76)),
        AsOne(Pic(Whistle, 0, 0, 240).Wobbles(5, .2f), Pic("🐦", 400, 260, 110).Moves(90, 130, .2f, .8f)));

    // The photos show who is loud and who is quiet.
    public Node V3() => TellAndAsk(
    [
        Taught("microphone", "It makes a small voice big.", "Bear gives it to Mouse. What is it?"),
        Taught("stage", "The dancers come onto the stage.", "It's made of wood, and it waits behind the curtain."),
        Taught("whistle", "Jun can whistle like a bird.", "No drum, no flute, only lips and air! What does he do?"),
        Taught("loud", "The fire engine is loud, and it must be.", "Cars stop, babies cry: what is the siren like?"),
        Taught("quiet", "Be quiet, the baby is asleep.", "What are we like when the baby is asleep?"),
        Taught("concert", "The concert begins at seven.", "Singers sing, and hundreds of people listen."),
    ], Telling.Photos).ToldOn(
        Page(Place.Theatre,
            Friend("mouse", -90, Pose.Hold, 1.05f, holds: Microphone).Feels(Feeling.Sings),
            Pic("🎵", 40, -120, 90).Moves(130, -40, .3f, 1).Grows(1.8f, .3f, 1),
            Pic("🎶", 60, -160, 120).Moves(260, -170, .6f, 1.2f).Grows(2.2f, .6f, 1.2f)),
        Page(Place.Hills,
            Boards(65, -110, 620),
            Friend("rabbit", 900, Pose.Dance, .46f, -285).Moves(165, -285, .1f, 1.6f),
            Friend("fox", -900, Pose.Dance, .46f, -285).Moves(-35, -285, .1f, 1.6f)),
        Page(Place.Park,
            Pic(Whistle, -60, -130, 430),
            Pic("🐦", 700, 130, 200).Moves(255, -90, .2f, 1.5f)),
        Page(Place.Street,
            Big("🚒", 1000, -150, 470).Moves(140, -150, .1f, 1.5f),
            Pic("🚨", 60, 70, 120).Comes(1.6f),
            Friend("mouse", -150, Pose.Ears, .9f).Feels(Feeling.Scared)),
        Page(Place.Bedroom,
            Pic("pillow", 170, -200, 360),
            Big("👶", 170, -120, 250),
            Pic("💤", 300, 50, 120).Comes(.8f),
            Friend("mouse", -110, Pose.Mouth, .95f).FacingRight()).Bare(),
        Page(Place.Theatre,
            Friend("mei", -140, Pose.PlayTheViolin, .68f),
            Friend("bear", 60, Pose.Drum, .68f),
            Clock(7, 0, 280, 20, 260),
            Group("heads", 65, -330, 0, 0, SideBySide(5, 140).Select(Back))));

    // A wooden stage whose curtains are open.
    static Node Boards(float x, float y, float size) => Pic(Stage, x, y, size);

    // Everybody in the park is loud or quiet in an own way.
    public Node V4() => new CardQuizPart().LooksFor(Place.Park,
        [Host()],
        [
            Spot("loud", 0, 270, 360, 290,
                Pic("🌩️", 0, 290, 330),
                Pic("🌩️", 0, 290, 330).Wobbles(8, 0).Wobbles(8, .8f).Sounds("fx:drumroll", 0),
                Pic("⚡", 110, 90, 200).Comes(.1f).Leaves(.6f),
                Pic("⚡", -110, 90, 200).Comes(.7f).Leaves(1.3f)),
            Spot("stage", 480, 130, 430, 400,
                AsOne(Boards(480, 130, 440), Folds(400), Folds(560)),
                Boards(480, 130, 440),
                Friend("zarir", 480, Pose.Bow, .46f, -5).Meant(),
                Folds(400).Moves(-90, 0, 0, .6f).Leaves(.6f),
                Folds(560).Moves(90, 0, 0, .6f).Leaves(.6f)),
            Spot("whistle", -440, -170, 220, 400,
                Friend("grandpa", -440, Pose.Stand, .78f),
                Friend("grandpa", -440, Pose.Stand, .78f).Feels(Feeling.Sings),
                Pic("🎶", -330, 20, 130).Comes(0),
                Pic("🐕", -1150, -270, 230).Moves(-590, -270, .2f, 1)),
            Spot("quiet", -120, -210, 330, 280,
                AsOne(Pic("sleeping-cat", -70, -270, 240), Friend("mouse", -230, Pose.Mouth, .62f)),
                Friend("mouse", -230, Pose.Mouth, .62f).Moves(110, Ground, .1f, 2),
                Pic("sleeping-cat", -70, -270, 240),
                Pic("💤", 30, -140, 110)),
            Spot("microphone", 230, -190, 190, 350,
                Stand(230),
                Stand(230), Pic("🐸", 330, -550, 170).Moves(330, -230, 0, .4f), Pic("🎵", 330, -80, 120).Comes(.5f).Wobbles(15, .8f)),
            Spot("concert", 690, -200, 460, 320,
                Band(Pose.Stand),
                Band(Pose.PlayTheViolin), Pic("🎶", 560, 30, 140).Comes(.1f), Pic("🎵", 820, 30, 110).Comes(.4f)),
        ],
        ("Tiptoe, tiptoe, not a word! Mouse is very …", "quiet"),
        ("The dog comes when Grandpa does this.", "whistle"),
        ("Boom! Crash! What is the thunder like?", "loud"),
        ("The curtain opens. What do you see first?", "stage"),
        ("Three friends want to play. Sit down and open your ears!", "concert"),
        ("It has a round head, and singers sing to it.", "microphone"))
        .Answering("owl",
            ("quiet", "Quiet as snow. The cat sleeps on."),
            ("whistle", "Grandpa can whistle, and here is the dog!"),
            ("loud", "That was loud! My feathers stand up."),
            ("stage", "Zarir is on the stage, and he bows."),
            ("concert", "What a nice concert! My wings are red."),
            ("microphone", "A frog at the microphone! Croak!"));

    // One half of a closed curtain.
    static Node Folds(float x) => Group("folds", 0, 0, 0, 0,
        SideBySide(3, 54).Select(fold => Scenic.Box(x + fold, 150, 58, 300, 16, "#FF7078", "#C4323F")));

    static Node Stand(float x) => AsOne(
        Flat("foot", x, Ground, 130, 22, "#3B4A66", 11),
        Flat("pole", x, Ground + 105, 16, 210, "#5E7190", 8),
        Pic(Microphone, x, -90, 170));

    static Node Band(Pose plays) => AsOne(
        Flat("boards", 690, Ground, 470, 60, "#D99A5B", 14),
        Friend("mei", 530, plays, .5f, Ground + 28),
        Friend("fox", 690, plays == Pose.Stand ? plays : Pose.PlayTheGuitar, .5f, Ground + 28),
        Friend("bear", 850, plays == Pose.Stand ? plays : Pose.Drum, .5f, Ground + 28));

    public Node V5() => Song("fox,mouse", "stadium",
        ("Loud, loud, loud goes the lion in the sun!",
            Page(Place.Hills,
                Friend("🦁", -60, Pose.Shout, 1.3f),
                Big("☀️", 290, 380, 230),
                Friend("fox", -620, Pose.Shout),
                Friend("bear", 580, Pose.Shout, .95f))),
        ("Quiet, quiet, quiet go the mice, every one.",
            Page(new Backdrop(Place.Hills, Mood.Evening),
                SideBySide(5, 330).Select((x, i) => Friend("mouse", x, Pose.Mouth, 1.2f - i % 2 * .3f).FacingRight()))),
        ("Loud is the trumpet, the drum and the train!",
            Page(Place.Station,
                Pic("🚂", 1150, -150, 520).Moves(480, -150, .2f, 2.5f),
                Friend("rabbit", -620, Pose.Hold, 1.1f, holds: Trumpet),
                Friend("panda", -200, Pose.Drum, 1.05f))),
        ("Quiet is the snow, and quiet is the rain.",
            Page(new Backdrop(Place.Hills, Mood.Snow),
                Friend("mouse", -330, Pose.Cheer, 1.5f),
                Friend("snail", 330, Pose.Stand, 1.8f),
                Pic("☂️", 330, 60, 330))),
        ("Whistle it, whistle it, give me a sign!",
            Page(Place.Park,
                Friend("jun", -480, Pose.Stand, 1.2f).Feels(Feeling.Sings),
                Pic("🎶", -160, 180, 190),
                Friend(Dog, 1150, Pose.Run, 1.15f).Walks(300, .8f))),
        ("Can you sing it again, please? This time it's fine!",
            Page(Place.Park,
                Friend(Dog, 0, Pose.Sing, 1.25f),
                Friend("jun", -580, Pose.Clap, 1.1f),
                Friend("mouse", 560, Pose.Clap, 1.4f))));

    public Node V6() => Dialogue(
            ("panda sings", "La, laaa!", "🌙 at -40 330 size .5, zarir up 60"),
            ("zarir angry shouts", "That's too loud! I want to sleep.", "panda shoulders"),
            ("panda whisper", "La, la."),
            ("zarir worried listens", "Now it's too quiet. I can't hear the words."),
            ("panda sings", "Like this?"),
            ("zarir happy claps", "Yes! Can you sing it again, please?"),
            ("panda surprised shoulders", "But you want to sleep!"),
            ("zarir tired sleepinbed down 60", "I do. It's a very good lullaby."),
            ("panda tired", "And who can sing for me?", "🎶 at -60 80 size .6, 🎵 at 160 230 size .45"))
        .In(Mood.Night);

    public Node V7() => ReadTheCard(
    [
        (Taught("loud", "The old train is as loud as a storm."),
            Group("loud", -390, -200, 270, 260, Pic("🚂", 0, -20, 260), Pic("💨", 60, 110, 130))),
        (Taught("quiet", "The new train is as quiet as a cat."),
            Group("quiet", -120, -210, 250, 230, Pic("🚄", 0, -10, 240), Pic("🐈", -20, 90, 110))),
        (Taught("microphone", "\"Platform two, please!\""),
            Group("microphone", 125, -190, 200, 290, Friend("owl", 0, Pose.Hold, .55f, -145, Microphone))),
        (Taught("concert", "We're going to a concert by train."),
            Group("concert", 350, -210, 240, 230, Pic("🎻", -70, 80, 110), Pic("🥁", 60, 80, 110), Pic("🚃", 0, -20, 230))),
        (Taught("stage", "Is this a platform or a stage?"),
            Group("stage", 590, -200, 230, 280, Flat("boards", 0, -125, 230, 40, "#D99A5B", 12), Friend("fox", 0, Pose.Dance, .5f, -105))),
        (Taught("whistle", "The guard takes a deep breath."),
            Group("whistle", 820, -190, 210, 290, Friend("👮🏻", 0, Pose.Stand, .55f, -145).Feels(Feeling.Sings), Pic("🎶", 70, 120, 100))),
    ]);

    // Three boxes above, and below them all who wait for their turn.
    public Node V8() => Closing(new CardQuizPart().LooksFor(Place.Theatre,
        [Host()],
        [
            Seated("loud", -250,
                x => Pic("🦁", x, 200, 220),
                x => AsOne(Pic("🦁", x, 200, 220).Grows(1.3f, 0, .3f).Wobbles(10, .3f), Pic("📢", x + 110, 190, 150).Comes(0))),
            Seated("audience", 190,
                x => Heads(x, 0),
                x => AsOne(Heads(x, 45), Pic("👏", x, 320, 140).Comes(.1f).Wobbles(12, .3f).Wobbles(12, .9f))),
            Seated("whistle", 630,
                x => Pic(Whistle, x, 195, 270),
                x => AsOne(Pic(Whistle, x, 195, 270).Wobbles(6, .1f), Pic("🐦", x + 700, 330, 150).Moves(x + 130, 300, .1f, .8f))),
            Plays("trumpet", -370, 230,
                Friend("rabbit", -370, Pose.Hold, .7f, holds: Trumpet),
                AsOne(
                    Friend("rabbit", -370, Pose.Hold, .7f, holds: Trumpet).Feels(Feeling.Effort).Bobs(0, 40, .1f),
                    Pic("💨", -260, -120, 170).Moves(-60, -60, 0, .9f).Leaves(1),
                    Pic("white feather", -720, 0, 120).Moves(-560, 300, .2f, 1.2f))),
            Plays("drum", -165, 210,
                Pic(Drum, -165, -250, 210),
                Pic(Drum, -165, -250, 210).Moves(1150, -250, .1f, 1.6f).Turns(-900, .1f, 1.6f).Sounds("fx:drumroll", 0)),
            Plays("microphone", 25, 190,
                Stand(25),
                AsOne(Stand(25), Friend("mouse", 115, Pose.Sing, .6f).Feels(Feeling.Sings).Comes(0), Pic("🎵", 150, 60, 120).Comes(.3f))),
            Plays("quiet", 230, 190,
                Friend("mouse", 230, Pose.Mouth, .8f),
                AsOne(Friend("mouse", 230, Pose.Mouth, .8f).Bobs(50, 0, .1f, .8f), Pic("🪶", 300, 330, 110).Moves(320, -250, 0, 1.8f))),
            Plays("stage", 455, 260,
                Boards(455, -210, 270),
                AsOne(Boards(455, -210, 270), Friend("fox", 455, Pose.Dance, .32f, -300).Comes(0))),
            Plays("concert", 760, 320,
                Trio(Pose.Stand, Pose.Stand, Pose.Stand),
                AsOne(Trio(Pose.PlayTheViolin, Pose.PlayTheGuitar, Pose.Drum), Pic("💐", 760, 400, 130).Moves(760, -40, .1f, .8f))),
        ],
        ("It's golden, and Owl loses her feathers.", "trumpet"),
        ("Shh! She has a finger on her lips. What is she like?", "quiet"),
        ("It's made of wood, and it has a red curtain.", "stage"),
        ("They sit in their red seats and clap.", "audience"),
        ("It makes Mouse louder than the drum.", "microphone"),
        ("Your lips can do it, and a blackbird does it better.", "whistle"),
        ("It rolls away when Mouse sings.", "drum"),
        ("Cover your ears! He's roaring. What is he like?", "loud"),
        ("Three friends play, and they get flowers: what is it?", "concert"),
        ("You can hear a feather fall. It's very …", "quiet")), Grows.Tree)
        .Ends("bear", "Quiet, everybody! The bird is singing.");

    static Node Plays(string name, float x, float width, Node waits, Node found) => Playing(name, x, -200, width, 330, waits, found);

    /// <summary>Somebody in a box of the theatre, behind its golden rail.</summary>
    static Node Seated(string name, float x, Func<float, Node> waits, Func<float, Node> found)
    {
        Node Box(Node who) => AsOne(
            Scenic.Box(x, 195, 390, 300, 130, "#7A2740", "#4A1730"),
            who,
            Scenic.Box(x, 85, 420, 100, 26, "#E5484D", "#B5303F"),
            Scenic.Box(x, 132, 436, 24, 12, "#FFD66B", "#E8A93A"));
        return Playing(name, x, 195, 400, 320, Box(waits(x)), Box(found(x)));
    }

    static Node Heads(float x, float jump) =>
        AsOne(heads[..3].Select((head, i) => Pic(head, x - 115 + i * 115, 190, 125).Bobs(0, jump, .1f + i * .1f).Bobs(0, jump, .8f + i * .1f)));

    static Node Trio(Pose mei, Pose fox, Pose bear) => AsOne(
        Flat("boards", 760, Ground, 330, 50, "#D99A5B", 14),
        Friend("mei", 650, mei, .45f, Ground + 24),
        Friend("bear", 865, bear, .45f, Ground + 24),
        Friend("fox", 755, fox, .45f, Ground + 24));
}
