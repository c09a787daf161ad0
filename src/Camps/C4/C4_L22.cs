/*
 * Holds what the views of the lesson share, such as its words and hosts, and builds two views that
 * use a brick house front. The bricks are registered under a name when the module loads, and Front
 * stretches that picture behind two floors with lamps and plants; V2 draws its house with it as
 * well. V7 turns one table of visits into questions, doors and large pictures, looked up by door
 * number. V8 puts its pages together from small local functions for the things to touch, then
 * closes with a party.
 */
namespace Kestova.Camps;

/// <summary>Rabbit has a new home and forgets which door is hers. She knocks at them all and meets her neighbours.</summary>
public sealed partial class C4_L22 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Knock, knock!", "🚪");

    public override Place[] Places =>
    [
        Place.Street,
        Place.Paper,
        Place.Paper,
        Place.Street,
        Place.LivingRoom,
        Place.Garden,
        Place.Paper,
        Place.Street,
    ];

    /// <summary>
    /// Eight hosts stand beside eight places. The fourth is the snail, whom V4 also names for its
    /// photo wall.
    /// </summary>
    public override string[] Hosts => ["rabbit", "rabbit", "rabbit", "snail", "rabbit", "rabbit", "rabbit", "bear"];

    /// <summary>
    /// The picture of the lift with its doors open, used for the word itself and wherever somebody
    /// rides. The closed one is a different picture, "lift".
    /// </summary>
    const string OpenLift = "open lift";

    /// <summary>
    /// V4 picks these by index, 3, 0, 1, 4, 2, to get upstairs, knock, neighbour, downstairs, lift,
    /// and lists its pictures in that order. A word put in anywhere but at the end would shift
    /// them, and sentences and pictures would no longer match.
    /// </summary>
    public override Word[] Words =>
    [
        new("knock", "knock", "<by=rabbit>I'm knocking at the door. Knock, knock!"),
        new("neighbour", "neighbour", "<by=rabbit>My neighbour lives next door."),
        new("lift", OpenLift, "The lift goes up and down."),
        new("upstairs", "upstairs", "Rabbit is upstairs."),
        new("downstairs", "downstairs", "Now Rabbit is downstairs."),
    ];

    public override Phrase[] Phrases => ["Who lives upstairs?", "Knock four times."];

    public override Phrase[] Tale => ["Rabbit has a new home and forgets which door is hers.", "She knocks at them all and meets her neighbours."];

    /// <summary>
    /// PaintTheFront registers the picture under this name and Front asks for it, so both must use
    /// the constant.
    /// </summary>
    const string Bricks = "warm brick front";

    /// <summary>
    /// The runtime calls a module initializer before other code of the module runs, so the bricks
    /// are registered before a view can ask for them. It has to stay static, without parameters and
    /// returning void.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheFront() => Sprite.Paint(Bricks, 1024, canvas =>
    {
        // The ground comes first and covers the whole canvas; what the bricks leave free shows as
        // mortar, 10 wide and 9 high.
        Drawn.Fill(canvas, "M 0 0 H 1024 V 1024 H 0 Z", "#FFE3C4", "#F7CFA6");
        string[] bricks = ["#F3A683", "#EE9873", "#F5B08F", "#E98F6C"];
        // Odd rows are shifted by 59, half of the 118 step. So i starts at -1: in row 1 that brick
        // runs from -54 to 54 and fills the left edge. The + 5 and + 6 keep the colour index from
        // going below zero, as -1 % 4 is -1 in C#. The two indexes differ by 2 * row - 1, which is
        // odd, so a brick never gets the same colour twice.
        for (var row = 0; row < 22; row++)
            for (var i = -1; i < 9; i++)
                Drawn.Fill(canvas, $"M {i * 118 + row % 2 * 59 + 5} {row * 47 + 4} h 108 v 38 h -108 Z", bricks[(i + row * 3 + 5) % 4], bricks[(i + row + 6) % 4]);
    });

    /// <summary>The front of a house with two floors, on which doors stand; a lamp is between every two of them.</summary>
    static Node Front(float x, float width, float upper, float lower, params float[] between) => AsOne(
        Stretched(Bricks, x, 60, width, 1100),
        AsOne(new[] { upper, lower }.Select(floor => AsOne(Plank(x, floor, width, 40), AsOne(between.Select(at => AsOne(
            Pic("soft light", at, floor + 300, 330), Pic("🏮", at, floor + 330, 110), Pic("🪴", at, floor + 85, 150))))))));

    // Behind one of the doors is her own home.
    public Node V7()
    {
        (int Knocks, int Door, Func<int, Node> Who, string Voice, string Line, string Reply)[] asked =
        [
            (3, 5, _ => AsOne(Scenic.Box(0, -10, 250, 390, 0, "#DDF6F2", "#A9DDE0"), Friend("bear", 0, Pose.Ears, .6f, -170).Wears(Clothes.Bathing).Floating(), Near("long bath", 0, -135, 290), Pic("🫧", 90, 110, 110)),
                "bear", "Where is my home? Knock three times on door five.", "I'm in the bath! Splash!"),
            (2, 3, _ => Friend("robot", 0, Pose.Dance, .68f, -195), "robot", "That's not my home. Knock twice on door three.", "Beep! Come in and dance!"),
            (4, 7, _ => AsOne(Friend("owl", 0, Pose.Think, .72f, -195, wears: "nightcap").Feels(Feeling.Tired), Pic("💤", 100, 150, 90)), "owl", "Now knock four times on door seven.", "Shh! I'm sleeping."),
            (1, 4, _ => AsOne(Pic("elephant faces us", 0, -20, 430).Floating()), "grandpa", "Knock once on door four.", "Hello! My flat is too small."),
            (2, 2, _ => Friend("🐒", 0, Pose.Hold, .85f, -195, "🍌"), "jun", "Knock twice on door two.", "Do you want a banana?"),
            (5, 8, _ => Friend("zarir", 0, Pose.Cheer, .68f, -195, wears: "👻"), "zarir", "Knock five times on door eight.", "Boo! It's only me, Zarir!"),
            (4, 6, _ => AsOne(
                    Scenic.Box(0, -10, 260, 400, 0, "#F2FAFF", "#A9DBFA"), Pic("🥛", -75, 138, 90), Pic("🧀", 10, 128, 80), Pic("🥚", 85, 124, 60), Scenic.Box(0, 84, 250, 12, 4, "#FFFFFF", "#C6DDEE"),
                    Friend("🐧", 0, Pose.Stand, .55f, -195), Pic("❄️", -95, -30, 60), Pic("❄️", 95, 30, 60)),
                "mouse", "Knock four times on door six.", "Brr! I live in the fridge."),
            (3, 1, _ => AsOne(Friend("rabbit", -58, Pose.Cheer, .5f, -195), Pic("🎂", 68, -130, 130), Friend("mouse", 68, Pose.Cheer, .3f, -75).Floating()), "rabbit", "One more door! Knock three times on door one.", "This is my home! And here is a cake for us all."),
        ];
        // Door colours, by door number minus one: door 5 is number[4], purple.
        string[] number = ["red", "orange", "green", "blue", "purple", "yellow", "pink", "white"];
        // Questions and data come from the same rows in the same order. Row 0 asks for three
        // knocks on door five and carries Knocks 3 and Door 5; the sentence and the two numbers
        // are typed separately, so change them together.
        var part = new C4_L22_V7
        {
            questions = [.. asked.Select(a => new Question
            {
                _questionText = a.Line,
                _questionAudio = Spoken(a.Line),
                _extraQuestion = a.Reply,
                _extraAudio = Spoken(a.Reply, a.Voice),
            })],
            data = [.. asked.Select(a => new C4_L22_V7_Data { count_num = a.Knocks, answer_num = a.Door })],
            openSprite = "open door",
            cursorTexture = "🤚🏻",
            cursorTexture_1 = "✊🏻",
            hotSpot = new(75, 30),
            f_1 = "flag up",
            knock_clip = "fx:knock",
            right_clip = "fx:right",
        };
        // Whoever opens fills the stage for a moment.
        var near = Enumerable.Range(0, 8).Select(i => Later(Group("near", 0, 0, World.Width, World.Height,
            Front(0, 1960, 700, -470, -640, 640),
            AsOne(Pic("open door", 0, 0, 415), asked.First(a => a.Door == i + 1).Who(0)).Sized(2.3f).At(0, 20))).Leaves(2.6f)).ToArray();
        // These pictures are as large as the stage and come after the doors in the scene, so they
        // must not take the touches meant for the doors. ToArray matters here: without it, each
        // pass would build new nodes, and these would not be the ones shown.
        foreach (var picture in near) picture.Touchable = false;
        Node Entrance(int i)
        {
            // Looked up by door, not by turn: door 1 is the last row. Each door from 1 to 8 needs
            // a row, or First throws. Who is a function because the small doorway and the large
            // picture each need a node of their own.
            var who = asked.First(a => a.Door == i + 1).Who;
            // Builds a new picture on each call, since the door is needed twice: at the start, and
            // again when it shuts.
            Node Closed() => Pic($"{number[i]} door", 0, 0, 415);
            Node Number() => Pill("", 0, 110, 110, 110, Color.White, Text($"{i + 1}", 76, 0, 0, 104, 110, weight: 800));
            // Doors 1 to 4 are downstairs, 5 to 8 upstairs, in columns at -440, -40, 360 and 760.
            // Door 7 has i = 6, so it stands at 360, 280. Three things happen at 2.6 seconds: the
            // guest leaves, the closed door appears, and the large picture goes. Keep those times
            // equal.
            return Group($"{i + 1}", -440 + i % 4 * 400, i < 4 ? -150 : 280, 320, 420,
                new Shape { Color = Color.Clear },
                Named("img", Closed()),
                Named("txt", Number()),
                // The door shuts again after each visit, so that nobody sees which ones are left.
                Later("inside", AsOne(new PopUp(), new Brings { what = near[i] }, AsOne(who(0)).Leaves(2.6f), AsOne(Closed(), Number()).Appears(2.6f))),
                Later("count",
                    AsOne(
                        new PopUp(),
                        Pill("drop", -105, 130, 160, 160,
                            Color.Yellow,
                            Text("1", 100, 0, 0, 130, 140, weight: 800)))), WrongSign(180)).Calls(part.onClickBtn);
        }

        var flag = Pic("flag down", -760, -30, 640);
        // The part gets the picture of the very flag that is put on the stage, so a change to it
        // is seen there.
        part.flag = flag.Get<Picture>();
        return On(Place.Street, Scene(part,
        [
            Front(165, 1640, 62, -368, -240, 160, 560),
            flag,
            .. Enumerable.Range(0, 8).Select(Entrance),
            .. near,
        ]));
    }

    // Everybody comes to the party, and in the end it is one too many.
    public Node V8()
    {
        const string line = "Welcome to my party, neighbours! Who knows the answer?";
        // A clear area to touch, as wide as 760, with nothing to see in it. Without further pieces
        // it is simply the wrong floor.
        static Node Room(string name, float y, params IEnumerable<IPiece?> then) => Spot(name, 0, y, 760, 400, Flat("room", 0, y, 760, 400, Color.Clear, 0), then);
        static Node Knocks(float x) => Spot("knock", x, -110, 480, 600, AsOne(Pic("white door", x + 90, -90, 640).Floating(), Friend("mouse", x - 130, Pose.Knock, 1, NearFeet).AtIt().FacingRight()));
        static Node Lift(float x) => Spot("lift", x, -110, 460, 600, Pic("lift", x, -110, 600).Floating());
        // Three neighbours as large as each other: one knocks, one sings, and one rides up.
        static Node AtADoor(string colour, Pose pose, float x) => AsOne(Pic($"{colour} door", x + 70, -175, 500).Floating(), Friend("mouse", x - 90, pose, .85f, NearFeet).AtIt().FacingRight());
        // The singing mouse is as large as the knocking one and has the same frame, 400 by 540, so
        // only pose and door colour tell them apart.
        static Node Sings(float x) => Spot("song", x, -170, 400, 540, AtADoor("blue", Pose.Sing, x));
        static Node Rides(float x) => Spot("ride", x, -170, 400, 540, AsOne(Pic(OpenLift, x, -175, 500).Floating(), Friend("mouse", x, Pose.Wave, .8f, -400)));
        static Node SmallLift(float x) => Spot("lift", x, -180, 280, 370, Pic("lift", x, -180, 370).Floating()).Stays();
        static Node Stands(string who, float x, float size = 1) => Spot(who, x, -160, 300, 460, Friend(who, x, Pose.Stand, size, NearFeet));
        // The same frame as Stands, but with an egg in the hand. On the last page all who can be
        // chosen hold one, so only the moustache decides.
        static Node HasAnEgg(string who, float x, float size = 1) => Spot(who, x, -160, 300, 460, Friend(who, x, Pose.Hold, size, NearFeet, "🥚"));
        static Node Snail(float x) => Spot("snail", x, -240, 380, 380, Friend("snail", x, Pose.Stand, 1.05f, NearFeet));
        // Both are made before the pages because Instead has to name the same node that stands in
        // the picture. They are in no Spot, so they can't be chosen.
        Node broken = Friend("fox", -690, Pose.Think, 1.15f, NearFeet).FacingRight(), bear = Friend("bear", -660, Pose.Think, 1.1f, NearFeet).FacingRight();
        // The answer of each page must equal the name of one Spot on it, which is why Grandpa's is
        // called "neighbour" and not "grandpa". On the last page i / 2 is a whole-number division:
        // the chicks stand at -560, -340, 340 and 560, two on each side, and the middle stays free
        // for him.
        var quiz = By(new C4_L22_V8 { initStr = line, initClip = Spoken(line) }, () => AskOnPages(Place.Street, "rabbit",
            new QuestionPage("Fox's hand says: open the door, please!", "knock", Hall(Peach, 1.2f, broken, Rides(250), Sings(-190),
                Spot("knock", 700, -170, 400, 540, AtADoor("red", Pose.Knock, 700), new Instead { of = broken },
                    Pic("open red door", 660, -60, 700).Floating(), Friend("rabbit", 670, Pose.Cheer, .85f, -360), Friend("fox", 180, Pose.Clap, 1.15f, NearFeet)))),
            new QuestionPage("It's a little room, and it goes up and down.", "lift", Hall(Blue, 1.4f, Snail(-640),
                Spot("lift", 0, -190, 400, 500, Pic("lift", 0, -190, 500).Floating(), Pic(OpenLift, 0, -40, 800).Floating(), Friend("🐘", 0, Pose.Wave, .95f, -390)), Knocks(640))).Or("🛁"),
            new QuestionPage("He has white hair, and he lives next door. Who is he?", "neighbour", View(Place.Garden, 1.3f, 0, 50, Front(0, 1960, 700, -372, -380, 380), Stands("jun", -680),
                Spot("neighbour", 0, -160, 300, 460, Friend("grandpa", 0, Pose.Stand, 1, NearFeet),
                    Pic("open blue door", 0, -30, 800).Floating(), Friend("grandpa", 10, Pose.Hold, .95f, -390, "🎂")), Stands("dad", 680, .8f))).Or([Stands("zarir", 0)]),
            new QuestionPage("I'm wet up to my ears. Where am I?", "bath", View(Place.Room, 1.3f, 0, 50,
                Spot("bath", 0, -180, 820, 460, Near("long bath", 0, -200, 860), Friend("bear", 0, Pose.Ears, 1.15f, -330).Wears(Clothes.Bathing), Near("long bath", 0, -200, 860), Pic("🫧", 480, 130, 260).Comes(.2f)),
                Thing("bed", "🛏️", -700, 360), Knocks(740)).Bare()).Or([Lift(0)]),
            new("Rabbit is in the room with the bed. Where is she?", "upstairs", Floors(new(Place.Bedroom), new(Place.LivingRoom),
                Room("upstairs", 310, Friend("rabbit", 0, Pose.PointUp, .7f, Above)), Room("downstairs", -160), SmallLift(780))),
            new("Rabbit can smell the flowers, and there is a room above her.", "downstairs", Floors(new(Place.Room), new(Place.Kitchen), Table(520, -430, 360, 170), Pic("💐", 470, -170, 250),
                Room("upstairs", 310), Room("downstairs", -160, Friend("rabbit", 260, Pose.Nose, .7f, -400).FacingRight(), Friend("🐘", -260, Pose.Cheer, 1.2f, Above)), SmallLift(-780))),
            new QuestionPage("Who needs a whole day for ten stairs?", "snail", Hall(Yellow, 1.5f, Spot("rabbit", -620, -150, 400, 600, Friend("rabbit", -620, Pose.Stand, 1.1f, NearFeet)),
                Spot("snail", 0, -200, 480, 480, Friend("snail", 0, Pose.Stand, 1.35f, NearFeet)),
                Spot("elephant", 640, -160, 520, 560, Friend("🐘", 640, Pose.Stand, 1.2f, NearFeet))))
                .Then(Hall(Yellow, 1.7f, Stairs(), Friend("snail", -150, Pose.Cheer, .95f, Step).FacingRight(), Friend("rabbit", -640, Pose.Clap, 1.3f, NearFeet).FacingRight())).Or([Stands("mouse", 0)]),
            new QuestionPage("You can eat it. It shows Rabbit her door.", "carrot", Hall(Peach, 1.3f, bear, Thing("flower", "🌷", -160, 420),
                Spot("carrot", 330, -190, 460, 460, Pic("🥕", 330, -190, 460), new Instead { of = bear }, Door("yellow", 300, 960), Pic("🥕", 300, 230, 260), Friend("rabbit", -330, Pose.Cheer, 1.2f, NearFeet)), Snail(790))).Or("☂️"),
            new QuestionPage("<by=fox>Once, twice, three times! Ouch, my hand!", "knock", View(new Backdrop(Place.Street, Mood.Night | Mood.Snow), 1.3f, 0, 50, Rides(-620), Sings(-60),
                Spot("knock", 560, -170, 400, 540, AtADoor("red", Pose.Knock, 560), Front(560, 900, 700, -372), Pic("red door", 560, -60, 740).Floating(),
                    Friend("fox", 190, Pose.Knock, 1.2f, NearFeet).AtIt().FacingRight().Dressed(hands: "#F0505A").Feels(Feeling.Surprised),
                    AsOne(Enumerable.Range(1, 3).Select(i => Oval(480, -20, 62 * i, 62 * i, "#FFFFFF00").Edged(10, "#FFC73F").Comes(i * .3f)))))),
            new QuestionPage("He has a white moustache, and he's bringing us eggs for our cake.", "neighbour", View(new Backdrop(Place.Farm, Mood.Evening), 1.3f, 0, 50, HasAnEgg("dad", -640, .8f),
                Spot("neighbour", 0, -160, 300, 460, Friend("grandpa", 0, Pose.Hold, 1, NearFeet, "🥚"),
                    Friend("grandpa", 0, Pose.Shrug, 1.35f, NearFeet), AsOne(Enumerable.Range(0, 4).Select(i => Friend("🐥", -560 + i * 220 + i / 2 * 460, Pose.Cheer, .75f, NearFeet).Comes(.1f + i * .1f)))), HasAnEgg("jun", 660))).Or([HasAnEgg("zarir", 0)])));
        // The closing picture has to fit the closing sentence: the cake is on the upper floor, and
        // Fox, Bear and Grandpa dance on the lower one.
        return WithCounter(quiz, Floors(new(Place.Bedroom), new(Place.LivingRoom),
                Friend("rabbit", -480, Pose.Dance, .7f, Above), Pic("🎂", -160, 200, 300), Friend("🐘", 330, Pose.Dance, 1, Above), Lamp(20),
                Friend("fox", -640, Pose.Dance, .7f, -400), Friend("bear", -260, Pose.Dance, .7f, -400), Friend("grandpa", 260, Pose.Dance, .72f, -400), Friend("snail", 640, Pose.Cheer, .9f, -400)))
            .Ends("rabbit", "Come in! There's cake upstairs, and we're dancing downstairs.");
    }
}
