/*
 * Describes a lesson about four animal musicians and builds five of its eight pieces, V1, V3, V4,
 * V6 and V8; the others belong to the same partial class. The properties at the top give the
 * lesson its words, places and hosts, and each V method returns a finished node tree when called.
 * Paint registers pictures under names first, so that words and cards can refer to them by a
 * string. Home draws the shared house, Robbers and Bursts draw the robbers' room for the story,
 * and V2 and V5 to V8 share the figures brought in from Musicians.
 */
using static Kestova.Camps.Musicians;
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>Four old animals want to be musicians. Their first concert is so loud that the audience runs away and leaves them its house and its cake.</summary>
public sealed partial class C8_L20 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The town musicians", "🫏");

    /// <summary>
    /// Eight places, one for each of V1 to V8. V3, V4, V5 and V8 name the same place again in their
    /// own calls, as Forest, Hills, Forest and Theatre, so a change here has to be made there too.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Farm,
        Place.Theatre,
        Place.Forest,
        Place.Hills,
        Place.Forest,
        Place.Night,
        Place.Farm,
        Place.Theatre,
    ];

    /// <summary>
    /// In the same order as the places, and just as many. V2 and V4 pass "panda" and "mei" once
    /// more themselves, and the opening pages of V3 are spoken by "jun", so the host is written in
    /// two places.
    /// </summary>
    public override string[] Hosts => ["mei", "panda", "jun", "mei", "owl", "mei", "mei", "zarir"];

    /// <summary>
    /// Three nouns and three past forms, each with its picture. Lived and Stood are names that
    /// Paint fills with a drawing, while Musician and Shouted are sprites made from a figure and a
    /// pose. The three verbs come back as the answers of V2 and as missing words in V5 and V8, so a
    /// verb changed here leaves those sentences behind.
    /// </summary>
    public override Word[] Words =>
    [
        new("cockerel", Rooster),
        new("robber", Robber),
        new("musician", Musician),
        new("lived", Lived),
        new("stood", Stood),
        new("shouted", Shouted),
    ];

    public override Phrase[] Phrases => ["They lived in the forest.", "The cat stood on the dog."];

    public override Phrase[] Tale => ["Four old animals wanted to be musicians.", "They stood on each other and sang at a window, and the robbers ran away for ever."];

    /// <summary>
    /// Names under which pictures are found. Paint draws the first three; Hut is not drawn there
    /// and is used with Pic alone. As constants they can be used in Paint without waiting for any
    /// field to be set.
    /// </summary>
    const string Lived = "four in a house", Stood = "cat on a dog", LongEared = "old donkey", Hut = "mountain-hut";

    /// <summary>
    /// These are fields because a call to Doing is no constant. They are set once and shared by
    /// whoever asks for the words.
    /// </summary>
    static readonly Sprite
        Musician = Doing("mei", Pose.PlayTheViolin),
        Shouted = Doing("zarir", Pose.Shout);

    /// <summary>
    /// The runtime calls this by itself before other code of the module is used, so the names are
    /// known before a lesson asks for them. For that the method must stay static, without
    /// parameters or a result, and be reachable from the whole module. Each picture is given as a
    /// function, so its nodes are built when that function is called and not here.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The roof is 1160 wide, so at .6 the house takes up 696.
        Sprite.Paint(Lived, () => [Home(0, -60, .6f)]);
        // The donkey's card in V3 shows this drawing, while dog and cat appear there under their
        // own names.
        Sprite.Paint(LongEared, () => [Animal(Donkey, 0, 1.25f, -330)]);
        // The cat's feet are at 4 and the dog's at -400, a difference of 404. V3 reckons 442 for
        // the height of a figure of size 1, which makes 530 for a dog of 1.2. So the cat stands on
        // the back and not above the ears. Whoever changes the dog's size has to move the cat as
        // well.
        Sprite.Paint(Stood, () => [Animal(Dog, -20, 1.2f, -400), Animal(Cat, 20, .88f, 4)]);
    }

    // A house without its front wall: in each of its rooms one of the four is at home.
    static Node Home(float x, float y, float size)
    {
        // The measures of one room. The boards reach from -132.5 to -88.5, so feet at -100 stand
        // on them. The sleeping donkey is 50 higher because of the bed, and the cockerel 40 higher
        // because of the sofa.
        const float wide = 470, high = 265, floor = -100;
        // Rooms 0 and 1 are above, 2 and 3 below, with even numbers at the left. Room 3 lies at (3
        // % 2 - .5) * 490 = 245 and 100 - 1 * 285 = -185; 3 / 2 is a whole-number division and
        // gives 1. The gaps of 20 make the rooms 960 by 550 together, which fits into the wall of
        // 1020 by 600. What is passed in comes after paper and boards and so lies in front of
        // them, and the mask cuts it off at the edge of the room.
        static Node Room(int number, Color paper, params IEnumerable<IPiece?> with) => Group("room", (number % 2 - .5f) * (wide + 20), 100 - number / 2 * (high + 20), wide, high,
        [
            new Mask { Radius = 12 },
            Flat("paper", 0, 0, wide, high, paper, 0),
            Flat("boards", 0, 22 - high / 2, wide, 44, "#D9A06B", 0),
            .. with,
        ]);
        // Everything inside has fixed measures, and Sized shrinks the finished house as a whole.
        // That way one drawing serves the small picture at .6 as well as the last verse of the
        // song at .96. In the bathroom the tub follows the dog in the list, so he sits behind its
        // rim.
        return Group("home", x, y, 0, 0,
            Cut("M -580 0 L 0 -300 L 580 0 Z", 20, "#C9574B", "#9E3F3A").At(0, 250),
            Plank(0, -44, 1020, 600),
            Room(0, "#8FA6E8", Pic("🛏️", 30, -20, 330), Animal(Donkey, 30, .45f, floor + 50, pose: Pose.Sleep), Pic("💤", -150, 70, 90)),
            Room(1, "#A8E0E6", Animal(Dog, -40, .5f, floor, pose: Pose.Cheer), Pic("🛁", 0, -50, 330)),
            Room(2, "#FFD98A", Animal(Cat, 90, .5f, floor, pose: Pose.Eat), Pic("🎂", -70, -55, 120), Pic("🪟", -150, 60, 100)),
            Room(3, "#F4B6C8", Furniture("sofa", 0, -70, .6f), Animal(Rooster, 0, .4f, floor + 40, pose: Pose.Sit))).Sized(size);
    }

    // The robbers' room. Nobody has washed up.
    static Node Robbers(params IEnumerable<IPiece?> with) => Page(Place.Room, Mood.Night,
    [
        Flat("window", -560, 210, 420, 400, "#7A4E33", 20),
        Flat("sky", -560, 210, 370, 350, "#24305E", 12),
        .. with,
    ]);

    // As one sees it from the table.
    static Node Bursts(string who, float size, float x, Node robber) => View(Place.Room, Mood.Night, 1.4f, x / -2, 60,
        Flat("window", x, 90, 900, 900, "#7A4E33", 20),
        Flat("sky", x, 90, 830, 830, "#24305E", 12),
        Pic("🌕", x - 260, 370, 190),
        Flat("sill", x, -350, 1000, 60, "#7A4E33", 14),
        AsOne(Animal(who, x, size, -300, x < 0, Pose.Jump)).Trembles(.2f),
        Pic("💥", x > 0 ? x - 470 : x + 470, 260, 280).Comes(.2f),
        robber);

    /// <summary>
    /// Tells the story on fifteen pages, each a list of spoken lines with its picture. Moves, Turns
    /// and the like take a start and a length last, and the steps of one piece mustn't run into
    /// each other: the swaying tower turns at .2 for .5, at .8 for .6 and so on, and ends upright
    /// at 0. Bursts needs the robber on the other side of the middle from x: for -380 he stands at
    /// 640, the animal looks to the right and the bang is at -380 + 470 = 90, between them.
    /// </summary>
    public Node V1() => Story(
        ([(Donkey, "I'm old. I want to be a musician in town!")],
            View(Place.Farm, Mood.Evening, 1.3f, -200, 40,
                Pic("sack", 640, -250, 330),
                Pic("sack", 420, 20, 280).Moves(400, -280, .5f, .5f).Turns(60, .5f, .5f),
                Plays(Donkey, "🎸", -60, 1.65f, -420))),
        ([(Dog, "I'm too slow for cats. Do you need a drummer?")],
            View(Place.Hills, Mood.Day, 1.3f,
                Animal("black cat", -100, .9f, -190, pose: Pose.Jump).Moves(-1200, -60, .3f, 1.4f),
                Animal(Donkey, -560, 1.15f, -400, true),
                Animal(Dog, 240, 1.65f, -390, pose: Pose.Hold),
                Pic("🪣", 240, -320, 300).Turned(180).Bobs(0, -24, .3f).Bobs(0, -24, 1).Bobs(0, -24, 1.7f))),
        ([(Cat, "I'm too slow for mice. I can sing all night!")],
            View(Place.Street, Mood.Evening, 1.2f, 0, 40,
                Pic("🌕", 250, 190, 560),
                Flat("wall", 330, -250, 1100, 380, "#BDB2C2", 24),
                Flat("top", 330, -56, 1140, 50, "#998EA5", 20),
                Animal(Cat, 260, 1.25f, -35, pose: Pose.Cheer),
                Pic("🎵", 560, 300, 170).Comes(.5f),
                Animal("🐁", 980, .7f, -30).Moves(560, -30, .3f, 1.6f),
                Animal(Donkey, -640, 1, -400, true),
                Animal(Dog, -290, 1, -400, true, Pose.Sit),
                Pic("👞", -1050, 300, 170).Moves(1100, 260, 2.4f, 1.3f).Turns(400, 2.4f, 1.3f))),
        ([(Rooster, "The farmer bought an alarm clock. I'm free!")],
            View(Place.Farm, Mood.Evening, 1.2f, 0, 40,
            [
                .. SideBySide(5, 440).Select(x => Pic("fence", x, -250, 450)),
                Animal(Rooster, 180, 1.45f, -110, pose: Pose.Cheer),
                Pic("⏰", -430, 40, 330).Wobbles(14, .2f, .1f).Wobbles(14, .7f, .1f).Wobbles(14, 1.2f, .1f),
            ])),
        ([(Donkey, "It's a long way to town. Look, a light!")],
            View(Place.Forest, Mood.Night, 1.2f,
                Pic("soft light", 620, 20, 900),
                Pic(Hut, 620, -60, 520),
                Animal(Donkey, -60, 1.35f, -400, true),
                Animal(Dog, -420, 1, -400, true),
                Animal(Cat, -690, .8f, -400, true),
                // His feet hurt.
                Animal(Rooster, -150, .5f, -165, true),
                Near("bush", -880, -470, 620))),
        ([(Dog, "Let's play for our supper.")],
            Page(Place.Forest, Mood.Night, Pic("🌕", 120, 50, 960), Pic(Hut, -700, 0, 330), Stand(40, 1.05f, y: -430, climbs: true))),
        ([(Rooster, "One, two … what comes after two?")],
            Page(Place.Forest, Mood.Night,
                Pic("🌕", 120, 50, 960),
                Pic(Hut, -700, 0, 330),
                Stand(40, 1.05f, y: -430).Turns(5, .2f, .5f).Turns(-5, .8f, .6f).Turns(4, 1.5f, .6f).Turns(-4, 2.2f, .6f).Turns(0, 2.9f, .4f))),
        // One after the other bursts in at the window.
        ([(Donkey, "Hee-haw!")], Bursts(Donkey, 1.4f, -380, Friend(Robber, 640, Pose.Eat, 1.05f, -420, "🍰").Feels(Feeling.Surprised))),
        ([(Dog, "Woof!")], Bursts(Dog, 1.9f, 330, Friend(Robberess, -560, Pose.Shoulders, 1.1f, -420).Feels(Feeling.Scared))),
        ([(Cat, "Meow!")], Bursts(Cat, 2, -330, Friend(Robber, 520, Pose.Ears, 1.1f, -420).Feels(Feeling.Scared))),
        ([(Rooster, "Cock-a-doodle-doo!")], Bursts(Rooster, 1.35f, 300, Friend(Robber, -400, Pose.Fall, 1.1f, -420).Feels(Feeling.Scared))),
        ([(Robber, "A monster with four voices!")],
            View(Place.Hills, Mood.Night, 1.2f,
                Pic("soft light", 720, 60, 700),
                Pic(Hut, 720, 20, 400),
                Pic("👞", 380, -330, 170),
                Friend(Robberess, 220, Pose.Run, 1).Walks(-560, .1f).Feels(Feeling.Scared),
                Friend(Robber, 460, Pose.Run, 1.35f, -430).Walks(-60, .1f).Feels(Feeling.Scared).Wears(Clothes.Barefoot))),
        ([(Cat, "Where's our audience?")],
            Robbers(
            [
                // A table is their stage.
                Table(130, Ground, 1250, 190, "#E5705A"),
                Plays(Dog, "🥁", -290, .9f, -140),
                Plays(Cat, "🎤", 120, 1.2f, -140),
                Plays(Rooster, "🎺", 540, .9f, -140),
                // One sees them from the last row.
                .. SideBySide(6, 320).Select(x => Pic("🪑", x, -290, 360)),
            ])),
        ([(Donkey, "What a day for a musician! They gave us their house.")],
            Robbers(
                Animal(Cat, -450, 1.25f, right: true, pose: Pose.Bow),
                Animal(Dog, 330, 1.2f, pose: Pose.Bow),
                Animal(Donkey, 730, 1.3f, pose: Pose.Cheer),
                // He has no table manners.
                Animal(Rooster, -30, .75f, -30, pose: Pose.Cheer),
                Pic("🎂", -20, -170, 380))),
        ([(Robber, "No more music, please!")],
            View(Place.Hills, Mood.Night, 1.2f,
                Pic("🌕", -560, 280, 260),
                Friend(Robber, -260, Pose.Ears, 1.35f, -420).Feels(Feeling.Worried),
                // Somebody has come along.
                Plays(Rooster, "🎺", 360, .95f, -400).Moves(360, -110, .5f, .4f),
                Pic("🎶", 680, 260, 220).Comes(1),
                Pic("sack", 360, -230, 440)))).Voiced();

    /// <summary>
    /// Lets the child build the tower. Four pages to look at come first, then five gaps: the four
    /// animals from the bottom up, and at last the robber at the window. Gap i shows a tower of i
    /// animals and asks for the next one, whose place is reckoned from the same numbers as the
    /// tower. The first gap asks its own question; after that the reply of the animal just placed
    /// leads on to the next, so the order of the replies is part of the riddle.
    /// </summary>
    public Node V3()
    {
        // Tower and gaps share these three numbers. If one of them were changed for the tower
        // alone, the animals would be dropped beside it.
        const float size = .84f, x = 60, foot = -205;
        (string Who, string Reply)[] four =
        [
            (Donkey, "Don't laugh, or we'll all fall! Who's next?"),
            (Dog, "Sorry about the mud! Who isn't afraid of me?"),
            (Cat, "Your back is warm! Now somebody light, please."),
            (Rooster, "I can see a cake, and a man with a mask!"),
        ];
        // Read by the same index as the four replies and the first four cards: 1 is the dog, with
        // dad's voice. All three lists have to keep the order donkey, dog, cat, cockerel, or a
        // card would bring somebody else's picture and words.
        string[] voices = ["grandpa", "dad", "mei", "jun"];
        (string Name, Sprite? Picture)[] cards =
        [
            ("donkey", LongEared),
            ("dog", Dog),
            ("cat", Cat),
            ("cockerel", PictureOf("cockerel")),
            ("robber", Doing(Robber, Pose.Head)),
            ("cook", Doing("👨🏻‍🍳", Pose.Head)),
            ("policeman", Doing("👮🏻", Pose.Head)),
            ("sheep", "🐑"),
            ("pig", "🐖"),
        ];

        // The hut stands on a knoll, so its window is high. One sees what they came for.
        Node House(float x = -620, float size = 1) => Group("house", x, 130, 0, 0,
            Oval(0, -480, 1000, 620, "#3F7A58", "#2F6248"),
            Pic(Hut, 0, 0, 760).Floating(),
            Flat("frame", -10, -66, 420, 290, "#5B3A28", 20),
            Group("inside", -10, -66, 380, 250, [new Mask { Radius = 12 }, Flat("light", 0, 0, 380, 250, "#FFE07A", 0), Pic("🎂", 100, -32, 150),
                Flat("table", 0, -112, 380, 30, "#B97B4B", 0)]).Meant()).Sized(size);
        // Hides the Spot that Who uses and takes its place as a vector. Places are measured on the
        // page, not in the house. The gap at the window shows this: the house is at (-480, 130)
        // with size .8 and its light at (-10, -66), which gives (-488, 77). The spot at (-530, 78)
        // is a little to the left of that, since the cake stands at the right. If the house moves,
        // that spot must move too.
        Node Spot(string name, Vector2 at, float across, Node who) => LookFirst.PlaceFor(name, at.X, at.Y, across, who);
        // A function, like House, because each gap gets its own nodes. The upper edge is at -330 +
        // 215 = -115, so the tower's feet at -205 stand well within the grass.
        Node Grass() => Flat("grass", 0, -330, 1960, 430, "#3F7A58", 0);

        // The cards are given once for all the gaps, and Answers and Others choose from them by
        // name. The two others of a gap never include its answer, and each of them needs a card.
        // The last four calls work on the finished whole, so they hold for looking and building
        // alike.
        return LookFirst.ThenBring(new Collider_Drag5(), Place.Forest,
            [
                ("jun", "Four friends and one high window! We need a tower.",
                    Page(Place.Forest, Mood.Night,
                        House(),
                        Pic("🌕", 560, 300, 300),
                        Animal(Donkey, 60, 1.25f),
                        Animal(Dog, 400, .95f, pose: Pose.Sit),
                        Animal(Cat, 640, .85f, pose: Pose.Wave),
                        Animal(Rooster, 840, .7f))),
                ("jun",
                    "The donkey is strong, so he stood at the bottom.",
                    View(Place.Forest, Mood.Night, 1.4f,
                        Pic("🌕", -430, 210, 480),
                        Animal(Donkey, -20, 1.75f, -420),
                        // A stone is nothing for him.
                        Pic("🪨", 180, 80, 400).Bobs(0, 60, .3f).Bobs(0, 60, 1),
                        Near("bush", 850, -440, 760))),
                ("jun", "The dog stood on his back, and then came the cat.",
                    View(Place.Forest, Mood.Night, 1.3f, House(-600, 1.12f), Stand(170, 1.3f, 3, -430).Turns(4, 1, .5f).Turns(-4, 1.7f, .5f).Turns(0, 2.4f, .4f))),
                ("jun", "I'm a light cockerel. Guess where I stood!",
                    Page(Place.Forest, Mood.Night, House(), Pic("🌕", 200, 100, 900), Animal(Rooster, 200, 1.6f, pose: Pose.Cheer), Pic("🪶", 470, 330, 120).Moves(560, -280, .4f, 3))),
            ],
            cards,
            [
                .. four.Select((a, i) =>
                {
                    // Where the feet of the next one go: the foot of the tower, raised by what Top
                    // gives for i animals. Stand gets the same x, size and foot, so the gap sits
                    // on the tower drawn beside it.
                    var at = new Vector2(x, foot) + Top(i, size);
                    // 442 is the height reckoned for a figure of size 1; where SizeOf gives 1,
                    // that makes 442 * .84 = 371. The spot is placed by its middle, half a height
                    // above the feet, and the animal in it starts half a height below that middle.
                    // Both halves cancel out, and the animal stands just where the tower ends. The
                    // moon climbs by 110 a gap, from -40 to 290. The first gap leaves the tower
                    // out, as nobody stands there yet.
                    var height = 442 * SizeOf(i) * size;
                    // The moon rises with the tower.
                    return new Lacking([Pic("🌕", 430, i * 110 - 40, 330), Grass(), House(-480, .8f), .. i == 0 ? Array.Empty<Node>() : [Stand(x, size, i, foot)]])
                    {
                        Asks = i == 0 ? ("jun", "Who stood at the bottom?") : ("", ""),
                        Answers =
                        [
                            new(cards[i].Name,
                                Spot(cards[i].Name, at + new Vector2(0, height / 2), height, Animal(a.Who, 0, SizeOf(i) * size, -height / 2)),
                                (voices[i], a.Reply)),
                        ],
                        Others = i switch { 0 => ["cat", "dog"], 1 => ["cat", "cockerel"], 2 => ["cockerel", "pig"], _ => ["sheep", "pig"] },
                    };
                }),
                new Lacking(Pic("🌕", 430, 330, 330), Grass(), House(-480, .8f), Stand(x, size, 4, foot))
                {
                    Answers =
                    [
                        new("robber",
                            Spot("window", new(-530, 78), 190, Group("man", 0, 0, 220, 200, new Mask(), Friend(Robber, 0, Pose.Shoulders, .45f, -200).Feels(Feeling.Scared)).Meant()),
                            ("zarir", "Mummy!")),
                    ],
                    Others = ["cook", "policeman"],
                },
            ]).Nearer(1.25f, new(30, -130)).Aside(760, 243, 290, 1.55f).In(Mood.Night).Voiced();
    }

    /// <summary>
    /// Grandpa tells in six steps how the four met, and then five questions ask who was meant. The
    /// quiz stands first in the call because it is an argument of the tale that leads to it. Flour,
    /// bridge, wall, gate and the owls' tree are all told before they are asked about, though in
    /// another order, so a fact changed in the tale has to be changed in its question too. The
    /// questions are made by the same Who as in V2, with the same rule: the answer must be one of
    /// the three names.
    /// </summary>
    public Node V4()
    {
        // Shared by the sitting animals of the questions and most figures of the tale. It has to
        // be a constant, because the static function Two below uses it, and a static local
        // function can't reach the variables around it.
        const float foot = -395;
        // The quiz part is the kind whose marks pulse when they are chosen, and that is all it
        // changes in ChangingCards.
        return SteppedTale.Then(new Intro_C8_L20_V4(), ChangingPlace.OnPages(new C8_L20_V4_quiz(), Place.Hills, "mei",
            Who("It's three in the afternoon. Who's shouting \"Good morning\"?", "cockerel", Place.Farm, Mood.Day, "<by=jun>Good morning! Is it evening? Good morning!",
                View(Place.Hills, Mood.Night, 1.5f, Pic("🌕", 60, 120, 900), Plays(Rooster, "🎺", 60, 1.65f, -430), Pic("⏰", -640, -220, 300).Turns(90, .5f, .3f)),
                ("dog", Animal(Dog, -560, 1.2f, foot, pose: Pose.Sit)), ("cockerel", Animal(Rooster, 20, 1.25f, foot, pose: Pose.Sit)),
                    ("cat", Animal(Cat, 580, 1.25f, foot, pose: Pose.Sit))),
            Who("Who carried flour for twenty years, and sneezed white?", "donkey", Place.Farm, Mood.Evening, "<by=grandpa>Hee-haw! In C, I think.",
                View(Place.Farm, Mood.Evening, 1.5f, Plays(Donkey, "🎸", 60, 1.7f, -460), Pic("🎵", 520, 240, 260).Comes(.3f)),
                ("donkey", Animal(Donkey, -560, 1.3f, foot, pose: Pose.Sit)), ("cat", Animal(Cat, 20, 1.25f, foot, pose: Pose.Sit)),
                    ("cockerel", Animal(Rooster, 580, 1.25f, foot, pose: Pose.Sit))),
            Who("They lived in a tree. But then came the music!", "owls", Place.Forest, Mood.Night, "<by=owl>Whoo … who can sleep here?",
                View(Place.Forest, Mood.Night, 1.5f, Friend("owl", -330, Pose.Ears, 1.4f, -470, wears: "nightcap").Feels(Feeling.Tired), Friend("owl", 300, Pose.Carry, 1.3f, -450, "🧳"),
                    Pic("🎶", 640, 300, 260).Comes(.3f)),
                ("frogs", Two("🐸", -580)), ("owls", Two("owl", 0)), ("hedgehogs", Two("🦔", 580))),
            Who("Who sat on a wall in the rain, with a long face?", "cat", Place.Street, Mood.Rain, "Meow! That's the sad verse.",
                View(Place.Street, Mood.Rain, 1.5f, Plays(Cat, "🎻", 60, 1.9f, -430), Pic("💧", 250, 120, 130).Moves(250, -300, .3f, 1)),
                ("cockerel", Animal(Rooster, -560, 1.25f, foot, pose: Pose.Sit)), ("dog", Animal(Dog, 0, 1.2f, foot, pose: Pose.Sit)),
                ("cat", Animal(Cat, 570, 1.25f, foot, pose: Pose.Sit))),
            Who("He sat at the bridge with a bone, and he was out of breath.", "dog", Place.River, Mood.Day, "<by=dad>Woof, woof, and a one, two, three!",
                View(Place.River, Mood.Evening, 1.5f, Plays(Dog, "🥁", 0, 1.9f, -430), Pic("🎶", 600, 220, 300).Comes(.3f)),
                ("dog", Animal(Dog, -500, 1.2f, foot, pose: Pose.Sit)), ("donkey", Animal(Donkey, 20, 1.3f, foot, pose: Pose.Sit)),
                    ("cockerel", Animal(Rooster, 570, 1.25f, foot, pose: Pose.Sit)))),
            ("grandpa", "I carried flour for twenty years. I sneezed white.",
                View(Place.Farm, Mood.Day, 1.2f,
                    Animal(Donkey, 260, 1.7f, foot, pose: Pose.Bow),
                    // Whoever was in the way is white now, too.
                    Animal("white cat", -560, 1, foot).Feels(Feeling.Surprised),
                    AsOne(new[] { (-60, -210, 330), (-330, -180, 470), (-620, -60, 420) }.Select(at => Pic("☁️", at.Item1, at.Item2, at.Item3))).Leaves(1.6f),
                    Pic("flour", 700, -260, 330), Pic("flour", 700, 0, 300))),
            ("grandpa", "At a bridge I met a dog. He was out of breath.",
                View(Place.River, Mood.Evening, 1.2f, Animal(Donkey, -400, 1.4f, foot, true), Animal(Dog, 330, 1.5f, foot, pose: Pose.Lie), Pic("🦴", -40, -370, 190))),
            ("grandpa", "On a wall sat a cat with a long face.",
                View(Place.Street, Mood.Rain, 1.2f,
                    Flat("wall", 360, -250, 960, 380, "#BDB2C2", 24),
                    Flat("top", 360, -56, 1000, 50, "#998EA5", 20),
                    Animal(Cat, 360, 1.6f, -35, pose: Pose.Lie).Feels(Feeling.Sad),
                    Animal(Donkey, -480, 1.35f, foot, true))),
            ("grandpa", "Somebody shouted from a gate. It was three in the afternoon!",
                View(Place.Farm, Mood.Day, 1.2f,
                    Pic("gate", 330, -190, 520),
                    Animal(Rooster, 330, 1.15f, -20, pose: Pose.Cheer),
                    PublicClock(-60, foot),
                    Animal(Donkey, -560, 1.3f, foot, true).Feels(Feeling.Surprised))),
            ("grandpa", "There were four of us, and nobody could play.",
                View(Place.Hills, Mood.Evening, 1.2f,
                    // All of them hold it the wrong way round.
                    Plays(Rooster, "🎻", -680, 1.15f, foot, 180),
                    Plays(Cat, "🥁", -250, 1.25f, foot, 170),
                    Plays(Dog, "🎺", 200, 1.25f, foot, 180),
                    Plays(Donkey, "🎸", 660, 1.35f, foot, 200))),
            ("grandpa", "So we practised in the forest. The owls moved house.",
                View(Place.Forest, Mood.Night, 1.2f,
                    Pic("🌕", -560, 240, 400),
                    Stand(-480, 1, y: foot),
                    Pic("🎶", -60, 280, 230),
                    Friend("owl", 160, Pose.Carry, 1.3f, foot, "🧳").Walks(350, .3f),
                    Friend("owl", 560, Pose.Carry, 1, foot, "🧳").Walks(760, .3f)))).Voiced();

        // Two figures count as one answer, so they are joined into one node. For x = -580 they
        // stand at -705 and -455. The second is a bit smaller, which tells the two apart.
        static Node Two(string who, float x) => AsOne(Friend(who, x - 125, Pose.Stand, .95f, foot), Friend(who, x + 125, Pose.Stand, .8f, foot));

        // The post is 540 high with its middle 270 above the foot, so it ends exactly there. The
        // clock is 260 across and sits at 600, so it reaches down to 470 and covers the top of the
        // post by 70. It shows three o'clock because both the tale and the first question say so.
        // The parameter foot hides the constant of the same name.
        static Node PublicClock(float x, float foot) => AsOne(Flat("post", x, foot + 270, 30, 540, "#5B6B8C", 10), Clock(3, 0, x, foot + 600, 260, true));
    }

    /// <summary>
    /// Six lines of a song, each with its picture, sung by mei and grandpa. They go through the
    /// story once more in the past: lived, stood, shouted, ran. In the second picture donkey and
    /// cat jump at .3, 1.1 and 1.9, and dog and cockerel .2 later, so that they hop in turns. The
    /// barn's animals are placed by hand over the picture of the barn, so they have to be moved
    /// along with it.
    /// </summary>
    public Node V6() => Song("mei,grandpa",
        ("We lived on a farm, and we worked all day.",
            View(Place.Hills, Mood.Evening, 1.2f,
                // Everybody is at home in the barn.
                Near("barn", -330, -105, 740),
                Animal(Rooster, -330, .6f, 205),
                Animal(Cat, -330, .38f, -70, pose: Pose.Sit),
                Animal(Dog, -330, .8f, -410, pose: Pose.Sit),
                Animal(Donkey, 400, 1.5f, -400),
                Pic("sack", 480, 60, 300))),
        ("Hee-haw! Meow! We ran away!",
            View(Place.Hills, Mood.Night, 1.2f,
                Pic("🌕", 200, 220, 560),
                Animal(Donkey, -380, 1.2f, -320, pose: Pose.Jump).Bobs(0, 60, .3f).Bobs(0, 60, 1.1f).Bobs(0, 60, 1.9f),
                Animal(Dog, 60, 1, -320, pose: Pose.Jump).Bobs(0, 70, .5f).Bobs(0, 70, 1.3f).Bobs(0, 70, 2.1f),
                Animal(Cat, 410, .9f, -320, pose: Pose.Jump).Bobs(0, 70, .3f).Bobs(0, 70, 1.1f).Bobs(0, 70, 1.9f),
                Animal(Rooster, 740, .85f, -300, pose: Pose.Jump).Bobs(0, 70, .5f).Bobs(0, 70, 1.3f).Bobs(0, 70, 2.1f))),
        ("We stood in a tower to see the light.",
            Page(Place.Forest, Mood.Night, Pic("soft light", -600, -40, 900), Pic(Hut, -600, -60, 600),
                Stand(160, 1.1f, y: -420).Turns(4, .3f, .6f).Turns(-4, 1.1f, .8f).Turns(3, 2, .8f).Turns(0, 2.9f, .5f))),
        ("We shouted a song in the middle of the night.",
            View(Place.Street, Mood.Night, 1.2f,
                Plays(Donkey, "🎸", -690, 1.15f, -400), Plays(Dog, "🥁", -330, 1.05f, -400), Plays(Cat, "🎤", 0, 1.05f, -400), Animal(Rooster, 300, .9f, -400, pose: Pose.Cheer),
                Friend("dad", 660, Pose.Ears, .92f, -400, wears: "nightcap").Feels(Feeling.Worried))),
        ("The robbers ran, and we said, \"Hooray!\"",
            View(Place.Hills, Mood.Night, 1.2f,
                Friend(Robber, 130, Pose.Run, 1.25f, -410).Walks(-480, .2f).Feels(Feeling.Scared).Wears(Clothes.Barefoot),
                Pic("👞", 560, -320, 170).Moves(-120, -320, .4f, 1.9f),
                Pic("👞", 780, -320, 170).Moves(90, -320, .4f, 1.9f),
                Animal(Cat, 390, .9f, -400, pose: Pose.Cheer),
                Animal(Rooster, 700, 1.1f, -400, pose: Pose.Cheer))),
        ("A house and a cake! We're here to stay!",
            View(Place.Forest, Mood.Night, 1.2f, Pic("soft light", 0, 0, 1700), Home(0, -40, .96f), Pic("🎶", -740, 240, 260).Comes(.3f),
                Pic("🎶", 740, 240, 260).Comes(.8f)))).Voiced();

    // The robbers' side of the story, from their last cake to their new neighbours.
    public Node V8()
    {
        // The ground of most views here. Figures that stand on something else, like the robber on
        // the boot at -70, call Friend themselves and give their own height.
        const float foot = -430;
        // Spares the ground and the usual size. Pages that show a robber before and after call it
        // twice with the same x or nearly so, so that he seems to change his pose and not his
        // place.
        static Node Thief(string who, float x, Pose pose, float size = 1.15f, Sprite? holds = null) => Friend(who, x, pose, size, foot, holds);
        // Within V8 this hides the table that everybody else uses, so that one has to be called
        // with Kit in front.
        static Node Table(float x, float width) => Kit.Table(x, foot, width, 230, "#E5705A");
        // Unlike the part of V5, this one adds no rule of its own to PicturedDrags, so no sentence
        // is bound to a certain half of the quiz.
        var part = new C8_L20_V8();
        // Ten sentences share six words: stood, lived, played and ate are each needed twice,
        // shouted and ran once. The word in brackets must be spelt as in the list. The page with
        // the confetti comes before the words and has no sentence, so it isn't one of the
        // questions. Then is used where something is simply added with the answer, like the
        // cockerel on the cat, and Until where a first picture has to make way, like the robber
        // who lets go of his cake and falls.
        var quiz = SentenceBoards.Closing(part, Place.Theatre,
            Page(Place.Theatre,
                new Confetti(), Plays(Donkey, "🎸", -640, 1.15f), Plays(Dog, "🥁", -230, 1.2f), Plays(Cat, "🎻", 150, 1.15f), Plays(Rooster, "🎺", 470, 1), Friend(Robber, 770, Pose.Clap, .95f)),
            ["stood", "lived", "shouted", "played", "ran", "ate"],
            (View(Place.Room, Mood.Night, 1.25f, Thief(Robber, -640, Pose.Eat, holds: "🍰"),
                Until(Thief(Robberess, 210, Pose.Eat, holds: "🍰"), Thief(Robberess, 230, Pose.Fall).Feels(Feeling.Scared), Animal(Donkey, -210, 1.15f, -200, pose: Pose.Cheer)),
                    Table(-210, 520), Pic("🎂", -210, -70, 270)),
                "Every night the robbers [ate] a cake.", "They ate it all. Then somebody came to supper."),
            (View(Place.Forest, Mood.Night, 1.25f, Pic("🌕", -60, 130, 800), Animal(Dog, -120, 1.5f, foot),
                Animal(Cat, -20, 1.05f, -70), Then(Animal(Rooster, 20, .75f, 210, pose: Pose.Cheer).Comes(.2f))),
                "Outside, a cat [stood] on a dog.", "And who stood on the cat? A cockerel!"),
            (View(Place.Hills, Mood.Night, 1.25f, Animal(Rooster, -260, 1.7f, foot, pose: Pose.Cheer), Pic("📢", 120, -40, 300),
                Until(Pic("⏰", 440, -240, 400), Pic("⏰", 440, -240, 400).Turns(90, .2f, .4f), Pic("💥", 440, 40, 260).Comes(.1f))),
                "\"Good morning!\" [shouted] the cockerel at midnight.", "He shouted so loudly that the clock stopped."),
            (View(Place.Hills, Mood.Night, 1.25f, Until(AsOne(Thief(Robber, 270, Pose.Run).Feels(Feeling.Scared), Thief(Robberess, -300, Pose.Run).Feels(Feeling.Scared)),
                    Thief(Robber, 270, Pose.Run).Walks(-40, 0).Feels(Feeling.Scared), Thief(Robberess, -300, Pose.Run).Walks(-520, 0).Feels(Feeling.Scared),
                    Animal("🐌", 450, .9f, foot).Feels(Feeling.Surprised).Comes(.4f))),
                "\"A monster!\" The robbers [ran] away.", "They ran past a snail. She was very surprised."),
            (View(Place.Garden, Mood.Rain, 1.25f, Until(Friend(Robber, -130, Pose.Wave, .95f, -70).Meant(), Friend(Robber, -130, Pose.Hold, .95f, -70, "☂️").Meant()), Pic("old-boot", 10, -100, 800),
                    Hollow(-50, -110, 220, Friend(Robberess, 0, Pose.Stand, .6f, -240)), Pic("📫", -560, -230, 330)),
                "Their new home was small. They [lived] in an old boot.", "It was the left one. The right one was wet."),
            (Page(Place.Theatre, Pic("scenery/small piano", -430, -190, 700), AsOne(Animal(Donkey, -10, 1.6f, -270).Turned(-26)).Bobs(0, 40, .2f).Bobs(0, 40, .9f),
                Then(Pic("🎵", -620, 260, 300).Comes(.1f), Friend("mouse", 480, Pose.Ears, 1.2f).Comes(.2f))),
                "One evening the donkey [played] the piano.", "Four big hooves, and one small note."),
            (Page(Place.Theatre, [.. new[] { "mei", "jun", "panda" }.Select((who, i) => AsOne(Pic("🪑", -700 + i * 310, -250, 330), Friend(who, -700 + i * 310, Pose.Sit, .95f, -310))),
                    Until(Friend(Robber, 330, Pose.Shoulders, 1.35f), Friend(Robber, 330, Pose.Clap, 1.35f).Feels(Feeling.Happy))]),
                "There was no chair for the robber, so he [stood].", "He stood there until the last song, and clapped."),
            (View(Place.Theatre, Mood.Day, 1.25f, Plays(Cat, "🎻", -250, 1.7f, foot),
                Until(Friend("mouse", 220, Pose.Listen, 1.4f, foot), Friend("mouse", 220, Pose.Cry, 1.4f, foot), Friend(Robber, 530, Pose.Cry, .95f, foot))),
                "The cat [played] the violin.", "It was so sad that even the robber cried."),
            (View(Place.Room, Mood.Evening, 1.25f, Until(AsOne(Animal(Dog, 120, 1.7f, foot, pose: Pose.Eat), Pic("🎼", -330, -300, 330)), Animal(Dog, 120, 1.7f, foot, pose: Pose.Cheer),
                Pic("🎵", -260, 150, 260).Comes(.1f), Pic("🎶", -560, 300, 260).Comes(.5f))),
                "The dog was hungry and [ate] the music.", "He ate it, and then he sang it."),
            (View(Place.Forest, Mood.Evening, 1.25f, Home(-220, -70, .9f), Then(Thief(Robber, 560, Pose.Sweep, .85f).Comes(.1f))),
                "This was their home for ever. They all [lived] here.", "The robbers lived there, too, and swept the floor."));
        return quiz;
    }
}
