/*
 * Builds the stages of a lesson on why animals do what they do. Drawings are registered by name
 * when the module loads, and the word list, the scenes and the questions then ask for them by
 * those same names, so a name is the link between them. The methods V1 to V7 each return the
 * finished node tree of one part: V1, V2 and V7 hand shots to a storyteller, V3 builds its scene
 * from a table, V4 and V6 ask on pages, and V5 gives riddles with shadows. The small static
 * helpers make figures that recur, and each call gives fresh nodes. The shown code keeps no
 * changing fields of its own, so the parts don't depend on the order in which they are built.
 */
using static Kestova.Camps.Swallows;

namespace Kestova.Camps;

/// <summary>Fox asks why dogs wag and cats purr. Then he does everything at once, and somebody calls the doctor.</summary>
public sealed partial class C11_L02 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Why do dogs wag their tails?", "🐕");

    /// <summary>
    /// Lines up by position with Hosts, nine entries in each, and the first seven fit V1 to V7.
    /// Index 3, for example, is the forest with the owl, and V4 asks in the forest with the owl
    /// speaking. An entry added or moved here needs the same change in Hosts.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Street,
        Place.Farm,
        Place.Farm,
        Place.Forest,
        Place.CampSite,
        Place.Forest,
        Place.LivingRoom,
        Place.Classroom,
        Place.Street,
    ];

    /// <summary>
    /// Same order and length as Places. Index 5 is the rabbit in the forest, which is just what V6
    /// passes to AskOnPages, and index 6 is the bear in the living room, where V7 begins. V4 and V6
    /// name place and host again themselves, so a change here doesn't reach them.
    /// </summary>
    public override string[] Hosts => ["fox", "jun", "mei", "owl", "panda", "rabbit", "bear", "owl", "pip"];

    /// <summary>
    /// Pairs the text of a word with the name of its picture. The texts come back as literal
    /// answers: V4 asks for enemy, spikes, protect and roll up, V6 for fly south, sleep all winter,
    /// purr, protect and wag, and V3 matches four of them. So a word that is reworded here must be
    /// reworded in those methods as well, and the compiler won't notice if it isn't.
    /// </summary>
    public override Word[] Words =>
    [
        new("wag", Wag),
        new("purr", Purr),
        new("spikes", Spikes),
        new("roll up", RollUp),
        new("fly south", FlySouth),
        new("sleep all winter", Sleeps),
        new("enemy", Enemy),
        new("protect", Protect),
    ];

    /// <summary>
    /// A bare string and a pair both convert to Phrase, so a sentence may stand with or without a
    /// picture. The first has none, the other two bring an emoji.
    /// </summary>
    public override Phrase[] Phrases => ["Why do cats purr?", ("Because they feel safe.", "🐈"), ("Its spikes protect the hedgehog.", "🦔")];

    /// <summary>
    /// The pair's second half is a word from Words here, not an emoji as in Phrases. It has to
    /// follow if "wag" is ever renamed.
    /// </summary>
    public override Phrase[] Tale => ["Fox tries to wag, purr and roll up, all at the same time.", ("The animal doctor says he is just curious.", "wag")];

    /// <summary>
    /// These are keys, not captions: Paint registers a drawing under a name, and Pic or Words asks
    /// for it by the same one. Using the constants keeps both ends equal. RollUp is the exception
    /// in Paint, which doesn't register it but uses it as an ingredient, as it does "cave" or
    /// "sleeping-cat".
    /// </summary>
    const string Wag = "dog wags", Purr = "cat on Grandma's knees", Spikes = "hedgehog's back", RollUp = "hedgehog-ball", FlySouth = "swallows over the sea";
    /// <summary>
    /// Sleeps and Protect serve as whole pictures within scenes too, Sleeps in V2, V3, V5 and V6,
    /// and Protect in V6. A change to either drawing therefore shows there as well as on the word.
    /// </summary>
    const string Sleeps = "bear in a cave", Enemy = "wolf behind a hedgehog", Protect = "hen with her chicks";

    /// <summary>
    /// The runtime calls this once, before other code in the module is used, so the names are known
    /// by the time a scene asks for them. It must stay static, without parameters and without a
    /// result, and reachable from the module. Don't lean on the work of another module initializer,
    /// because their order isn't promised. An exception that escapes from here would keep the whole
    /// module from starting.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Each drawing is passed as a lambda, so it is up to Sprite.Paint when and how often the
        // pieces are built. The path holds two arcs in one stroke: its second M lifts the pen and
        // starts again at 50, 20. At then moves both together to the dog's side.
        Sprite.Paint(Wag, () =>
        [
            Pic("🐕", -20, -10, 480),
            Stroke("M 0 0 Q 40 -50 20 -110 M 50 20 Q 110 -50 80 -140", 18, "#3D9BFF").At(190, 90),
        ]);
        // Here the purring is the same path as in Wave, only thicker, 18 for 14. The path is
        // written out again, so a new shape has to be entered here twice and in Wave once.
        Sprite.Paint(Purr, () =>
        [
            Pic("sleeping-cat", 0, -60, 480),
            Stroke("M -90 0 Q -60 -40 -30 0 Q 0 40 30 0 Q 60 -40 90 0", 18, "#FF8FB8").At(-60, 200),
            Stroke("M -90 0 Q -60 -40 -30 0 Q 0 40 30 0 Q 60 -40 90 0", 18, "#FF8FB8").At(110, 260),
        ]);
        // The ball is 900 wide on a card of 600. With its middle at 60 it reaches from -390 to
        // 510, while the card ends at -300 and 300, so it runs over both edges and the mask trims
        // it. That makes a close view of the spikes out of the picture of the whole ball.
        Sprite.Paint(Spikes, () => [new Mask { Radius = 70 }, Box(0, 0, 600, 600, 0, "#BFE8FF", "#9CDD74"), Pic(RollUp, 60, -130, 900)]);
        // Later pieces lie over earlier ones, and y grows upwards. The sky is 400 high around 100
        // and ends at -100, the sea is 220 high around -200 and begins at -90. The ten units they
        // share leave no gap at the horizon. Sun and swallows must come after both boxes, or the
        // sky would hide them.
        Sprite.Paint(FlySouth, () =>
        [
            new Mask { Radius = 70 },
            Box(0, 100, 600, 400, 0, "#8ED6FF", "#FFE9B0"),
            Box(0, -200, 600, 220, 0, "#4FB2F2", "#2F87CC"),
            Pic("☀️", 190, 170, 190),
            Pic(Swallow, -150, 130, 150),
            Pic(Swallow, 0, 10, 180),
            Pic(Swallow, -190, -60, 130),
        ]);
        // The bear sits inside the "opening" group, whose mask cuts off what would stick out over
        // the rock, while the text stands outside the group and isn't cut. V3 repeats cave and
        // opening by hand for its close view, a little more than three times as large: 1900 for
        // 600, and 800 for 250. Whoever moves the opening here must look there too.
        Sprite.Paint(Sleeps, () =>
        [
            Pic("cave", 0, 20, 600),
            // Its head looks out of the dark.
            Group("opening", 0, -60, 250, 280, new Mask { Radius = 100 }, Friend("🐻", 120, Pose.Sleep, .9f, -150)),
            Text("z z Z", 90, 130, 150, 260, color: Color.White, weight: 800),
        ]);
        // The order puts the hedgehog in front. The wolf covers x from -120 to 300 and the
        // hedgehog from -265 to 5, so they overlap, and swapped round the wolf would hide part of
        // it.
        Sprite.Paint(Enemy, () => [Pic("🐺", 90, 80, 420), Pic("🦔", -130, -170, 270)]);
        // SideBySide gives the x of three chicks, and Select turns each into a picture at the same
        // height. AsOne makes one piece of them, so they fit into the list beside the hen, and
        // they come after her to stand in front of her feathers.
        Sprite.Paint(Protect, () => [Pic("hen laughs", 0, 60, 640), AsOne(SideBySide(3, 150).Select(x => Pic("🐤", x, -190, 200)))]);
    }

    // A tail that says hello.
    static Node Wagging(float x, float y, float size) => Pic("🐕", x, y, size)
        .Turns(5, 0, .2f).Turns(-5, .25f, .2f).Turns(5, .5f, .2f).Turns(-5, .75f, .2f).Turns(5, 1, .2f).Turns(0, 1.3f, .2f);

    /// <summary>
    /// Three flat arcs, each 60 wide. A curve of this kind rises only half as far as its control
    /// point, so -40 gives a height of 20. The path is drawn around 0, which makes x and y the
    /// middle of the wave, from x - 90 to x + 90. V1, V3 and V5 set one on either side of the cat:
    /// at 40 and 560, for example, with the cat's picture at 290 in the line before.
    /// </summary>
    static Node Wave(float x, float y) => Stroke("M -90 0 Q -60 -40 -30 0 Q 0 40 30 0 Q 60 -40 90 0", 14, "#FF8FB8").At(x, y);

    /// <summary>
    /// The clothes are put on here, so the doctor looks the same in all three hospital lines of V1.
    /// Those lines pass 1.3 themselves, and a new default size wouldn't change them.
    /// </summary>
    static Node Doctor(float x, Pose pose, float size = 1.2f) => Friend("🐶", x, pose, size).Dressed(Color.White, "#5B6CB8");

    /// <summary>
    /// Changes the node it is given and returns that same node, not a copy. So it can be wrapped
    /// round a Friend in the middle of a list, as V3 does with the bear in autumn, but a node that
    /// is used elsewhere would grow fat there too.
    /// </summary>
    static Node Fat(Node who)
    {
        // Only the width grows, by half, and the height stays. The value is set, not multiplied,
        // so a Scale the node had before is lost, and calling it twice makes nobody fatter.
        who.Scale = new(1.5f, 1);
        return who;
    }

    /// <summary>
    /// Pieces given to a Shot beside its place, such as the armchair, stay for all its lines, while
    /// those in a line belong to that line alone. That is why Grandma is set again at 300 and -270
    /// for the second line: other numbers would make her jump. Movements take a start and a length:
    /// the ball turns by -720, two full rounds, from .1 for 3, and moves for the same time, so that
    /// it seems to roll. Wagging swings five times, .25 apart, and is straight again at 1.5.
    /// Speakers named by an emoji get a voice through Speaks.
    /// </summary>
    public Node V1() => new C11_L02_V1().Tells(
        new Shot(Place.Street)
        {
            Lines =
            [
                ("fox", "Why is that dog wagging his tail?",
                    [Friend("fox", -430, Pose.Point, 1.25f), Wagging(330, -130, 440), Friend("owl", 780, Pose.Stand, 1.05f)]),
                ("owl", "Because he's happy to see you.",
                [
                    Friend("fox", -330, Pose.Laugh, 1.25f),
                    Wagging(60, -60, 440),
                    Pic("💦", -130, 150, 150).Comes(1),
                    Friend("owl", 640, Pose.Point, 1.2f),
                ]),
            ],
        },
        new Shot(Place.LivingRoom, Pic("armchair", 300, -110, 680))
        {
            Lines =
            [
                ("fox", "And why do cats purr?",
                    [Friend("grandma", 300, Pose.Sit, 1.1f, -270), Pic("sleeping-cat", 290, -130, 270), Friend("fox", -430, Pose.Think, 1.25f)]),
                ("🐱", "Because we feel safe. Purr, purr!",
                [
                    Friend("grandma", 300, Pose.Sit, 1.1f, -270).Feels(Feeling.Content),
                    Friend("🐱", 250, Pose.SitOnTheGround, .72f, -210).Feels(Feeling.Content),
                    Wave(40, 150).Comes(.8f),
                    Wave(560, 200).Comes(1.2f),
                    Friend("fox", -430, Pose.Listen, 1.25f),
                ]),
            ],
        },
        new Shot(Place.Garden)
        {
            Lines =
            [
                ("fox scared", "Ouch!",
                    [
                        Pic(RollUp, 60, -240, 300),
                        Friend("fox", 60, Pose.SitOnTheGround, 1, -120).Moves(60, -60, .5f, .25f).Does(Pose.Jump, .5f).Feels(Feeling.Cries),
                    ]),
                ("🦔", "Sorry! I roll up when something big comes.",
                    [Friend("🦔", 280, Pose.Stand, 1.15f), Friend("fox", -330, Pose.Knees, 1.3f).Feels(Feeling.Surprised)]),
            ],
        },
        new Shot(Place.Garden)
        {
            Lines =
            [
                ("fox proud", "I can do all that. And at the same time!",
                    [
                        Friend("fox", -60, Pose.PointUp, 1.4f),
                        Pic("🐕", 400, -190, 370),
                        Pic("🐈", 640, -230, 280),
                        Pic("🦔", 850, -250, 230),
                        Friend("bear", -680, Pose.Think, 1.1f),
                    ]),
            ],
        },
        new Shot(Place.Hills)
        {
            Lines =
            [
                ("fox", "Wag, purr, roll up! Wag, purr, roll up!",
                    [
                        Friend("bear", -760, Pose.Shoulders, .95f).Feels(Feeling.Surprised),
                        Ball(-300, 40, 1.15f).Turns(-720, .1f, 3).Moves(330, -80, .1f, 3),
                    ]),
                ("bear worried", "Stop! You aren't a ball!",
                    [
                        Friend("bear", -420, Pose.Run, 1.2f),
                        // It takes a haystack to stop him.
                        Pic("scenery/bush", 420, -190, 760).Floating().Wobbles(4, .1f),
                        Ball(420, 60, 1.05f).Turned(170),
                    ]),
            ],
        },
        new Shot(Place.LivingRoom)
        {
            Lines =
            [
                ("rabbit", "Doctor! Fox is a dog, a cat and a hedgehog!",
                    [
                        Friend("rabbit", -120, Pose.Phone, 1.25f).Feels(Feeling.Worried),
                        Ball(480, -230, .95f),
                        Friend("bear", 820, Pose.Head, 1.05f),
                    ]),
            ],
        },
        new Shot(Place.Hospital)
        {
            Lines =
            [
                ("🐶",
                    "Hm. He wags, he purrs, and he's round.",
                    [Doctor(-330, Pose.Listen, 1.3f), Ball(190, -190, 1.05f), Friend("bear", 700, Pose.Think, 1.1f)]),
                ("bear worried", "Is it bad?",
                    [
                        Doctor(-330, Pose.Think, 1.3f),
                        Friend("fox", 120, Pose.Sit, 1.2f).Feels(Feeling.Shy),
                        Friend("bear", 620, Pose.Shoulders, 1.2f),
                    ]),
                ("🐶 laughs", "No, he's just curious. I like him!",
                [
                    Friend("fox", 120, Pose.Cheer, 1.25f),
                    Doctor(-330, Pose.Clap, 1.3f),
                    Friend("bear", 620, Pose.Laugh, 1.15f),
                ]),
            ],
        }).Speaks("🐱", with: "rabbit").Speaks("🦔", with: "mouse").Speaks("🐶", with: "mum");

    /// <summary>
    /// The index spreads the running chicks: they stop at 60, 220 and 380, under the hen, who keeps
    /// her place in the next shot. The swallows keep their formation, because the same offset is
    /// added to start and goal. The one at (-390, 230) flies from (30, 360) to (430, 400), and like
    /// the others it moves by 400 and 40. Fox's flight ends at 1.1 and his fall begins at 1.2, so
    /// the two movements don't fight over his position. Mood is set only where a shot needs its own
    /// weather or light.
    /// </summary>
    public Node V2() => new C11_L02_V2().Tells(
        new Shot(Place.Farm)
        {
            Lines =
            [
                ("jun", "Why is the hen opening her wings?",
                    [
                        Friend("jun", -530, Pose.Kneel, 1.3f),
                        Pic("hen laughs", 220, 0, 900),
                        .. new[] { -160f, 760, 900 }.Select((x, i) => Pic("🐤", x, -290, 190).Moves(60 + i * 160, -290, .4f, 1.4f)),
                    ]),
            ],
        },
        new Shot(Place.Farm)
        {
            Mood = Mood.Rain,
            Lines =
            [
                ("🐔", "I'm protecting my chicks from the rain.",
                [
                    Pic("hen laughs", 220, 0, 900),
                    .. new[] { 0f, 130, 260 }.Select(x => Pic("🐤", x, -290, 190)),
                    // A fourth one has come.
                    Friend("fox", 420, Pose.SitOnTheGround, .55f).Comes(1),
                    Friend("jun", -620, Pose.Laugh, 1.15f),
                ]),
            ],
        },
        new Shot(Place.Garden)
        {
            Lines = [("jun", "And why do roses have thorns?",
            [
                Pic("🌹", 190, -60, 560),
                Friend("jun", -230, Pose.Point, 1.35f).Feels(Feeling.Surprised),
                Pic("🩸", 0, 60, 60).Comes(.8f),
                Friend("grandma", 740, Pose.Stand, 1.1f),
            ])],
        },
        new Shot(Place.Garden)
        {
            Lines = [("grandma", "They protect the rose. Cows don't like them.",
            [
                Friend("grandma", -330, Pose.Water, 1.3f),
                Pic("🌹", 130, -110, 430),
                Friend("🐮", 640, Pose.Mouth, 1.25f).Feels(Feeling.Yucky),
            ])],
        },
        new Shot(Place.Hills)
        {
            Lines =
            [
                ("jun", "Where are all the swallows going?",
                    [
                        Friend("jun", -420, Pose.PointUp, 1.3f),
                        Friend("grandpa", -720, Pose.Stand, 1.15f),
                        .. new[] { (0, 0), (-190, 130), (-190, -130), (-390, 230), (-390, -250) }.Select(at => Pic(Swallow, 420 + at.Item1, 130 + at.Item2, 260).Moves(820 + at.Item1, 170 + at.Item2, .2f, 5)),
                    ]),
            ],
        },
        new Shot(Place.Beach)
        {
            Mood = Mood.Evening,
            Lines =
            [
                ("grandpa", "They're flying south, because there are no flies here in winter.",
                [
                    Flock(250, 290, 260, 300),
                    Friend("grandpa", -620, Pose.PointUp, 1.2f),
                    Friend("fox", 330, Pose.Fly, 1.1f).Moves(420, -180, .6f, .5f).Moves(470, Ground, 1.2f, .2f),
                ]),
            ],
        },
        new Shot(Place.Mountains)
        {
            Lines = [("jun", "Hello? Why isn't the bear coming out?",
            [
                Pic("cave", 330, -50, 820),
                Friend("jun", -150, Pose.Shout, 1.3f),
                Friend("grandpa", -620, Pose.Stand, 1.2f),
            ])],
        },
        new Shot(Place.Mountains)
        {
            Mood = Mood.Snow,
            Lines =
        [
            ("grandpa", "Because bears sleep all winter. Come back in April!",
                [Pic(Sleeps, 380, -20, 860), Friend("fox", 540, Pose.Sleep, .7f, -370).Comes(1), Friend("grandpa", -280, Pose.Mouth, 1.3f), Friend("jun", -680, Pose.Shoulders, 1.1f)]),
        ]
        }).Speaks("🐔", with: "mum");

    /// <summary>
    /// One table holds what is said and what is seen, so the two can't drift apart. Each animal
    /// needs exactly four lines: with three, the index below would fail, and a fifth would be told
    /// without a picture and push the numbers of the later animals out of step. Where and Mood hold
    /// for all four lines. A line that plays elsewhere puts a Landscape first, so that it covers
    /// the backdrop but not the figures, as the snow does behind the sleeping bear.
    /// </summary>
    public Node V3()
    {
        (Place Where, Mood Mood, (string Who, string Line, Node[] Shows)[] Lines)[] animals =
        [
            (Place.Farm, Mood.Day,
            [
                ("mei", "Ben is the farm dog. He's alone today.", [Pic("🐕", 260, -170, 400), Friend("mei", -430, Pose.Point, 1.25f)]),
                ("mei", "He can hear a bicycle far away.",
                    [
                        Pic("🐕", 260, -170, 400),
                        Stroke("M 0 0 Q 40 50 0 100 M 50 -30 Q 120 50 50 130", 16, "#FF8A3D").At(480, 30),
                        Friend("mei", -430, Pose.Listen, 1.25f),
                    ]),
                ("jun", "Hello, Ben!",
                    [Friend("jun", 1150, Pose.RideABike, 1.25f).Walks(330, .1f), Wagging(-120, -110, 440), Friend("mei", -620, Pose.Clap, 1.15f)]),
                ("mei", "Look, his tail is saying hello!",
                    [Wagging(120, -60, 480), Friend("jun", 560, Pose.Kneel, 1.3f), Friend("mei", -460, Pose.Laugh, 1.25f)]),
            ]),
            (Place.LivingRoom, Mood.Day,
            [
                ("mei", "The cat is out in the rain.",
                    [Landscape(new(Place.Garden, Mood.Rain), 1.5f, 0, 50), Pic("cat gasps", 130, -110, 620), Pic("💧", 330, 130, 110), Pic("💧", -70, 90, 90)]),
                ("🐱 sad", "Meow! My feet are cold!",
                    [Landscape(new(Place.Garden, Mood.Rain), 1.2f, 0, 20), Friend("🐱", 200, Pose.Knock, 1.3f).Feels(Feeling.Sad)]),
                ("grandma", "Come in, my little one.",
                    [
                        Friend("grandma", 60, Pose.OpenADoor, 1.3f),
                        Pic("🐈", 760, -250, 230).Moves(420, -260, .5f, 1.2f),
                        Friend("mei", -560, Pose.Clap, 1.15f),
                    ]),
                ("mei", "She's purring like an engine, because she feels safe.",
                    [
                        Pic("armchair", 260, -110, 680),
                        Friend("grandma", 260, Pose.Sit, 1.1f, -270).Feels(Feeling.Content),
                        Pic("sleeping-cat", 250, -110, 300),
                        Wave(20, 130),
                        Wave(540, 180),
                        Friend("mei", -430, Pose.Listen, 1.25f),
                    ]),
            ]),
            (Place.Forest, Mood.Evening,
            [
                ("jun", "A hedgehog is looking for worms.",
                    [
                        Pic("🦔", 480, -220, 330).Moves(180, -220, .3f, 3),
                        Pic("earth-worm #E88A8A", 60, -310, 110),
                        Friend("jun", -480, Pose.Kneel, 1.3f),
                    ]),
                ("jun",
                    "Its nose is soft. Its back is full of spikes.",
                    [Landscape(new(Place.Forest, Mood.Evening), 2, 0, 80), Pic("hedgehog stands", 230, -20, 960), Friend("jun", -640, Pose.Point, 1.15f)]),
                ("jun scared", "An enemy! Quick, roll up!",
                    [Pic(RollUp, 30, -210, 300), Friend("🐺", 900, Pose.Stand, 1.4f).Walks(430, .2f).Feels(Feeling.Angry), Friend("jun", -580, Pose.Cheer, 1.2f)]),
                ("jun",
                    "Five thousand spikes protect the hedgehog.",
                    [
                        Pic(RollUp, -30, -200, 330),
                        Friend("🐺", 420, Pose.Nose, 1.4f).Feels(Feeling.Cries),
                        Friend("jun", -560, Pose.Clap, 1.25f),
                    ]),
            ]),
            (Place.Hills, Mood.Day,
            [
                ("mei",
                    "Swallows catch flies in the air.",
                    [
                        Friend("mei", -480, Pose.PointUp, 1.25f),
                        Pic(Swallow, -60, 130, 480).Moves(210, 190, .3f, 1),
                        Pic("🪰", 470, 230, 110),
                        Pic("🪰", 700, 80, 100),
                    ]),
                ("mei",
                    "It's October, and the flies are gone.",
                    [
                        Friend("mei", -480, Pose.Shoulders, 1.25f),
                        Pic(Swallow, 200, 130, 280),
                        Pic("🍂", 560, 60, 170),
                        Pic("🍂", 760, -180, 200),
                        CalendarPage("October", "12", -40, -260, 240),
                    ]),
                ("mei", "So the swallows are flying south. Have a good journey!", [Landscape(new(Place.Beach, Mood.Evening), 1.2f, 0, 20), Flock(280, 240, 290, 330), Friend("mei", -480, Pose.Wave, 1.3f)]),
                ("mei",
                    "They fly ten thousand kilometres!",
                    [WorldMap(210, 60, 1130), Pic(Swallow, 260, 230, 150).Moves(230, -90, .4f, 3), Friend("mei", -700, Pose.Cheer, 1.1f)]),
            ]),
            (Place.Mountains, Mood.Day,
            [
                ("jun",
                    "The brown bear eats berries from morning till night.",
                    [
                        Pic("bush", 560, -130, 560),
                        Friend("🐻", 180, Pose.Eat, 1.3f, holds: "🫐"),
                        Pic("🌲", -560, -20, 720),
                        Friend("jun", -400, Pose.Mouth, 1.1f),
                    ]),
                ("jun", "He's twice as fat as in spring!",
                    [
                        Pic("bush", 760, -180, 430),
                        Fat(Friend("🐻", 250, Pose.Stand, 1.35f)),
                        Pic("🌲", -560, -20, 720),
                        Friend("jun", -330, Pose.Cheer, 1.1f).Feels(Feeling.Surprised),
                    ]),
                ("jun", "Now he'll sleep all winter.",
                    [
                        Landscape(new(Place.Mountains, Mood.Snow)),
                        Pic(Sleeps, 320, 0, 760),
                        Friend("jun", -430, Pose.Point, 1.25f, wears: "woolly-hat"),
                    ]),
                ("jun",
                    "His heart is beating slowly. Boom … … boom.",
                    [
                        Landscape(new(Place.Mountains, Mood.Snow), 1.5f, 0, 50),
                        // So near that one hears it.
                        Pic("cave", 200, 60, 1900),
                        Group("opening", 200, -190, 800, 890, new Mask { Radius = 300 }, Friend("🐻", 112, Pose.Sleep, 1.7f, -180)),
                        Pic("❤️", 290, -130, 170).Grows(1.4f, .8f, .3f).Grows(1, 1.2f, .3f).Grows(1.4f, 3, .3f).Grows(1, 3.4f, .3f),
                        Friend("jun", -620, Pose.Listen, 1.15f, wears: "woolly-hat"),
                    ]),
            ]),
        ];
        var part = new C11_L02_V3();
        Tell(part, [.. animals.SelectMany(a => a.Lines).Select(l => (l.Who, l.Line)), ("mei happy", "Five animals, five answers!")]);
        return On(Place.Farm, Scene(part,
        [
            .. animals.Select((a, i) => Later(new Node("animal")
            {
                With =
                {
                    new Backdrop(a.Where, a.Mood),
                    Shots.ByLine(4 * i, a.Lines[0].Shows, a.Lines[1].Shows),
                    Group("between", 0, 0, 0, 0),
                    Later(Shots.ByLine(4 * i + 2, a.Lines[2].Shows, a.Lines[3].Shows)),
                },
            }.Fill())),
            Later(By(new C11_L02_V3_7(), () => MatchThem(
            [
                Taught("wag", "a dog"),
                Taught("purr", "a cat"),
                Taught("roll up", "a hedgehog"),
                Taught("fly south", "swallows"),
            ], hidden: true))),
            Later(Group("together", 0, 0, World.Width, World.Height,
                Friend("🐻", 640, Pose.Wave, 1.3f),
                Friend("mei", -760, Pose.Cheer, 1.1f),
                Pic("🐕", -420, -160, 380),
                Pic("🐈", -60, -210, 300),
                Pic("🦔", 260, -250, 230),
                Pic(Swallow, 60, 230, 260))),
        ])).Speaks("🐱", with: "rabbit");
    }

    // Somebody tells about itself.
    static Node AboutMe(string name, Place place, params IEnumerable<IPiece?> with) => Page(place, [.. with, Panel("name", 560, 410, 90 + name.Length * 48, 130, Color.White, Text(name, 84, 0, 4, 600, 110, weight: 800))]);

    /// <summary>
    /// The eggs take places on the stage, not places within the nest: SideBySide gives offsets and
    /// x is added to each. V4 puts them 150 above the nest's own y each time, -40 for -190 and -80
    /// for -230. If a nest moves, its eggs must be moved by hand.
    /// </summary>
    static Node Eggs(float x, float y) => AsOne(SideBySide(3, 140).Select(at => Pic("🥚", x + at, y, 190)));

    /// <summary>
    /// First the owl tells four pages, then four questions ask about the same things. A question's
    /// second text must equal the name of one of its Spots, or no picture would be the right one. A
    /// Spot's first piece is what one chooses from, and those after it show what follows, so they
    /// repeat the figure at the same x to keep it from jumping: the wolf waves at 270 and then
    /// hurts his nose at 270. Or adds further choices, and none of them may bear the answer's name.
    /// </summary>
    public Node V4() => AskOnPages(new IntroTestPart(), Place.Forest,
        [
            (("owl", "The wolf is the hedgehog's enemy."), View(Place.Forest, Mood.Evening, 1.4f,
                Friend("🐺", 1100, Pose.Mouth, 1.45f, Feet).Walks(420, .1f).Feels(Feeling.Angry),
                Pic("🦔", -120, -240, 400),
                Friend("owl", -620, Pose.Point, 1.1f, Feet).Feels(Feeling.Worried))),
            (("owl", "These spikes are really hard hairs."), View(Place.Forest, Mood.Day, 2,
                Pic("hedgehog stands", 330, -60, 1050),
                Fox(-520, Pose.Comb, 1.4f, -500))),
            (("owl", "I protect my eggs with my feathers."), View(Place.Forest, Mood.Rain, 1.6f,
                Near("oak", -640, 120, 1200), Plank(20, -290, 1500, 70),
                Nest(200, -190, Friend("owl", 200, Pose.Fly, 1.1f, -230).Feels(Feeling.Proud), Eggs(200, -40)))),
            (("owl", "You can't bite it, because it can roll up."), View(Place.Forest, Mood.Day, 1.5f,
                Pic(RollUp, 30, -190, 480),
                Friend("🐺", 560, Pose.Nose, 1.35f, Feet).Feels(Feeling.Cries),
                Fox(-540, Pose.Think, 1.2f))),
        ],
        new QuestionPage("Who isn't the hedgehog's friend?", "enemy", View(Place.Forest, Mood.Evening, 1.3f,
            Pic("🦔", -620, -250, 380),
            Spot("panda", -200, -140, 340, 560, Friend("panda", -200, Pose.Wave, 1, Feet), Friend("panda", -200, Pose.Cheer, 1, Feet)),
            Spot("enemy", 270, -100, 340, 560, Friend("🐺", 270, Pose.Wave, 1, Feet),
                Friend("🐺", 270, Pose.Nose, 1.35f, Feet).Feels(Feeling.Cries)),
            Spot("bear", 730, -120, 340, 560, Friend("bear", 730, Pose.Wave, 1, Feet), Friend("bear", 730, Pose.Cheer, 1, Feet)))).Or(Spot("pip", 0, Friend("pip", 0, Pose.Wave, 1, Feet))),
        new QuestionPage("They look like needles, but they're hairs.", "spikes", View(Place.Desert, Mood.Day, 1.5f,
            Other("cactus", "🌵", -560, -120, 560),
            Spot("spikes", 70, -180, 620, 480, Pic("hedgehog stands", 70, -170, 640),
                // One doesn't sit down there.
                Pic("hedgehog stands", 70, -170, 640), Fox(110, Pose.SitOnTheGround, .6f, 40).Floating().Moves(110, 110, .4f, .2f).Does(Pose.Jump, .4f).Feels(Feeling.Cries)),
            Other("rose", "🌹", 680, -150, 480))).Or("🌲"),
        new QuestionPage("It's windy and wet. What must a mother bird protect?", "protect", View(Place.Forest, Mood.Rain, 1.6f,
            Other("frog", "🐸", -640, -270, 320),
            Spot("protect", 160, -90, 600, 560, Nest(160, -230, Eggs(160, -80)),
                Nest(160, -230, Friend("owl", 160, Pose.Fly, 1.1f, -260).Feels(Feeling.Proud), Eggs(160, -80)), Friend("fox", 640, Pose.Shelter, .9f, Feet).Comes(.5f)),
            Other("snail", "🐌", -280, -290, 260))).Or("☂️"),
        new QuestionPage("Who can roll up like a ball?", "roll up", View(Place.Hills, Mood.Day, 1.3f,
            Other("cow", "🐄", -640, -160, 480),
            Spot("roll up", 60, -230, 420, 360, Pic("🦔", 60, -220, 420),
                Pic(RollUp, 60, -220, 400).Turns(-720, .1f, 2).Moves(430, -230, .1f, 2), Ball(-330, -210, .85f).Turns(-720, .1f, 2).Moves(60, -210, .1f, 2)),
            Other("giraffe", "🦒", 790, -10, 720))).Or("🐕"));

    /// <summary>
    /// The six riddles and the six pages in ToldOn stand in the same order, dog to wolf, and must
    /// be changed together. The mark at the start of a riddle names who speaks it, and the swallow
    /// needs the bird emoji there, since its picture goes by a name. AboutMe also prints its name
    /// on a panel that grows with it, 90 and 48 more for each letter: 234 for "dog", 474 for
    /// "hedgehog". The two animals in besides have no riddle.
    /// </summary>
    public Node V5() => Shadows(
    [
        new("dog", "🐕", "<by=🐕>I wag when my friends come home.", ""),
        new("cat", "🐈", "<by=🐈>I purr on warm knees.", ""),
        new("hedgehog", "🦔", "<by=🦔>Nobody wants to hug me!", ""),
        new("swallow", Swallow, "<by=🐦>I spend the winter in Africa.", ""),
        new("bear", Doing("🐻", Pose.Wave), "<by=🐻>Good night. See you in spring!", ""),
        new("wolf", Doing("🐺", Pose.Nose), "<by=🐺>My nose still hurts.", ""),
    ], besides: ["🐎", "🐓"]).In(Mood.Evening).WithoutCards(
        // A rock beside the fire.
        Cut("M -930 60 L -900 -180 L -640 -310 L -180 -270 L 260 -330 L 720 -280 L 920 -120 L 940 60 Z", 30, "#E9DFD3", "#B9AA9C").At(0, 90)).ToldOn(
        AboutMe("dog", Place.Garden, Wagging(-120, -120, 480), Friend("jun", 1150, Pose.Run, 1.2f).Walks(420)),
        AboutMe("cat", Place.LivingRoom,
            Pic("armchair", 0, -110, 680),
            Friend("grandma", 0, Pose.Sit, 1.1f, -270).Feels(Feeling.Content),
            Pic("sleeping-cat", -10, -110, 300),
            Wave(-250, 130).Comes(.6f),
            Wave(260, 180).Comes(1.2f)),
        AboutMe("hedgehog", Place.Forest,
            Friend("bear", -520, Pose.Cheer, 1.15f).Does(Pose.Shoulders, 1).Walks(-700, 1.4f),
            Pic("🦔", 0, -170, 430),
            Friend("rabbit", 520, Pose.Cheer, 1.15f).Does(Pose.Shoulders, 1).Walks(700, 1.4f)),
        AboutMe("swallow", Place.Desert,
            Pic("🦒", 560, -50, 620),
            Pic("🐘", -560, -130, 480),
            Pic(Swallow, -700, 250, 380).Moves(0, 60, .1f, 1.4f)),
        AboutMe("bear", Place.Mountains, Landscape(new(Place.Mountains, Mood.Snow)), Pic(Sleeps, 0, -20, 780)),
        AboutMe("wolf", Place.Forest,
            Friend("🐺", 0, Pose.Nose, 1.2f).Feels(Feeling.Cries),
            Pic("🦔", 420, -250, 230).Moves(1150, -250, .4f, 3)));

    /// <summary>
    /// Answers are tied to Spots by name as in V4, but here each page also brings a sentence that
    /// explains the answer. Fox joins in after each right one, mostly a moment later, so that the
    /// answer is seen before the joke. Among the chicks a gap is left for him: they sit at -120, 0
    /// and 290, and he comes at 165. Nests that are made smaller are built around 0, 0 first, so
    /// that the scaling doesn't shift them, and only then put in their place with At.
    /// </summary>
    public Node V6() => AskOnPages(Place.Forest, "rabbit",
        new QuestionPage("Why aren't there any birds in this nest? Where are they?", "fly south", View(Place.Forest, Mood.Evening, 1.5f,
            Pic("autumn tree", -640, 60, 1000).Floating(), Stroke("M -220 60 Q 0 20 330 60", 44, "#A9704A", "#7A4B30").At(-420, 190), AsOne(Nest(0, 0)).Sized(.75f).At(-300, 270),
            Other("igloo", "igloo", 80, -240, 380),
            Spot("fly south", 600, -100, 560, 560, Pic("🏝️", 600, -130, 580),
                Pic("🏝️", 600, -130, 580), Flock(380, 300, 210, 350), Fox(230, Pose.Fly, .75f, 0).Moves(260, Feet, .8f, .3f).Does(Pose.SitOnTheGround, 1.1f))),
            "Swallows fly south in autumn. Foxes don't!").Or("⛺", "🏫"),
        new("He had a big supper in November. His next meal is in April.", "sleep all winter", View(Place.Mountains, Mood.Snow, 1.4f,
            Asleep("owl", "🦉", -580),
            Spot("sleep all winter", 60, -60, 740, 700, Pic(Sleeps, 60, -60, 780),
                Pic(Sleeps, 60, -60, 780), Friend("fox", 330, Pose.Sleep, .75f, -390).Comes(.3f), Pic("💤", 420, 330, 230).Comes(.6f)),
            Asleep("penguin", "🐧", 730)),
            "Shh! Now there are two of them."),
        new("She feels safe. Now she sounds like an engine.", "purr", View(Place.LivingRoom, Mood.Evening, 1.5f,
            Spot("dog", -600, -230, 440, 400, Friend("🐕", -600, Pose.Sit, 1.2f, Feet)),
            Spot("purr", 80, -50, 640, 740, OnGrandmasKnees(80),
                OnGrandmasKnees(80, Feeling.Surprised), Purrs(-280, 60), Friend("fox", 60, Pose.Sleep, .62f, -400).Comes(.7f)),
            Spot("hen", 700, -200, 400, 440, AsOne(Nest(0, 0, Pic("🐔", 0, 200, 420))).Sized(.64f).At(700, -270))),
            "Cats purr when they feel safe. And so does Fox!"),
        new("There are three chicks under an umbrella of feathers.", "protect", View(Place.Farm, Mood.Rain, 1.6f,
            Other("umbrella", "☂️", -600, -190, 440),
            Spot("protect", 60, -110, 640, 580, Pic(Protect, 60, -110, 660),
                Pic("hen laughs", 60, 10, 900), AsOne(new[] { -180f, -60, 230 }.Select(x => Pic("🐤", 60 + x, -310, 190))), Friend("fox", 165, Pose.SitOnTheGround, .5f, Feet).Comes(.4f)),
            Spot("duck", 690, -230, 460, 380, AsOne(Pic("🦆", 600, -210, 340), AsOne(SideBySide(3, 74).Select(at => Pic("🐤", 810 + at, -330, 110)))))),
            "Mum is the best umbrella. Who is the fourth chick?"),
        new QuestionPage("He's wagging his tail, because he can see his friend.", "wag", View(Place.Garden, Mood.Day, 1.4f,
            Spot("wag", 20, -160, 760, 520, AsOne(Tulips(300, 0), Pic("🐕", -40, -150, 560)),
                Tulips(300, 35), Wagging(-40, -150, 560), Fox(690, Pose.Dance, 1.1f).Comes(.3f))),
            "The flowers are in danger: Fox is wagging, too!").Or(AmongTulips("cat", "🐈"), AmongTulips("cow", "🐄")));

    /// <summary>
    /// A wrong choice for the question about the long sleep, so its name must not be the answer's.
    /// Sleeper and sign are joined by AsOne, because the first piece of a Spot has to hold the
    /// whole picture, and a separate sign would count as something that comes later. The sign hangs
    /// 130 to the right: for the owl at -580 it is at -450.
    /// </summary>
    static Node Asleep(string name, string who, float x) => Spot(name, x, -200, 360, 400, AsOne(Friend(who, x, Pose.Stand, 1, Feet).Feels(Feeling.Asleep), Pic("💤", x + 130, 60, 130)));

    /// <summary>
    /// Uses the same place, size and tulips as the "wag" Spot in V6, so the choices differ only in
    /// the animal among the flowers. If that Spot is moved, these numbers must follow. There is no
    /// second piece, because nothing happens after a wrong choice here.
    /// </summary>
    static Node AmongTulips(string name, Sprite picture) => Spot(name, 20, -160, 760, 520, AsOne(Tulips(300, 0), Pic(picture, -40, -150, 460)));

    /// <summary>
    /// Nobody here is named by an emoji, so no voices have to be given at the end, unlike in V1 and
    /// V2.
    /// </summary>
    public Node V7()
    {
        // Only the feeling can change, which keeps bed and bear in one place while the shots
        // change around them. The bear stands at 0 within the group, and the group's 130 places
        // him on the stage. Being static, the function can't catch anything from V7, and each of
        // its four calls builds a group of its own.
        static Node InBed(Feeling feeling) => Group("bed", 130, 0, 0, 0, Friend("bear", 0, Pose.SleepInBed, 1.5f).Feels(feeling));
        // The joke hangs on the clock: it stays at -210, 320 through three shots and goes from
        // 8:00 to 8:01 and 8:02, so the "winter" lasts two minutes. In the snow, bear and rabbit
        // set out together at .2, but he covers 440 and she only 60, so the distance between them
        // shrinks from 890 to 510.
        return new C11_L02_V7().Tells(
            new Shot(Place.LivingRoom, Later(Big("pillow", 460, -230, 340)))
            {
                // Clothes belong to the one Friend that is built here and don't carry over to the
                // next shot. The nightcap is therefore named again when the bear runs out into the
                // snow.
                Lines = [("bear", "I'm a bear. I'm going to sleep all winter!",
                [
                    Friend("bear", 60, Pose.Cheer, 1.15f, wears: "nightcap").Feels(Feeling.Proud),
                    Friend("fox", -580, Pose.Stand, 1.15f),
                ])],
            },
            new Shot(Place.LivingRoom)
            {
                Lines = [("fox", "Good night, Bear. See you in April.",
            [
                InBed(Feeling.Asleep),
                Clock(8, 0, -210, 320, 220),
                Friend("fox", -650, Pose.Wave, 1.25f),
            ])]
            },
            new Shot(Place.LivingRoom)
            {
                Lines = [("bear", "Is it April now?",
            [
                InBed(Feeling.Surprised),
                Clock(8, 1, -210, 320, 220),
                Friend("fox", -650, Pose.Stand, 1.25f).Feels(Feeling.Surprised),
            ])]
            },
            new Shot(Place.LivingRoom)
            {
                Lines = [("fox", "No. It's still Monday.",
            [
                InBed(Feeling.Angry),
                Clock(8, 2, -210, 320, 220),
                Friend("fox", -650, Pose.Head, 1.25f),
            ])]
            },
            new Shot(Place.LivingRoom)
            {
                Lines = [("rabbit", "Who wants some honey pie?",
            [
                InBed(Feeling.Surprised),
                Friend("rabbit", -950, Pose.Hold, 1.25f, holds: "🥧").Walks(-470, .1f),
            ])]
            },
            new Shot(Place.Forest)
            {
                Mood = Mood.Snow,
                Lines =
                [
                    ("bear", "Me! Spring is here!",
                    [
                        Friend("rabbit", 560, Pose.Run, 1.1f, holds: "🥧").Walks(620, .2f).Feels(Feeling.Surprised),
                        Friend("bear", -330, Pose.Run, 1.15f, wears: "nightcap").Walks(110, .2f).Feels(Feeling.Yummy),
                        Friend("fox", -720, Pose.Laugh, 1.1f),
                    ]),
                ],
            });
    }
}
