/*
 * Holds the frame of a lesson about a band: its cover, places, hosts, words and phrases, and the
 * drawings and helpers that its scenes share. Paint registers home-made pictures under the names
 * kept in constants, and from then on scenes ask for them by name like for other pictures. V1
 * tells the story as pages of spoken lines, V2 asks for a missing word, V4 lets the child find a
 * word behind a window, and V5 is a song. The word list also feeds V4, which looks up its
 * questions there, so words and quiz must be changed together.
 */
namespace Kestova.Camps;

/// <summary>Everybody in the band wants the only drum. When they all have it, the neighbours come, and they bring pans.</summary>
public sealed partial class C7_L07 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Who plays the drum?", "🥁");

    /// <summary>
    /// The order counts: the first five are where V1 to V5 play, and the seventh is where V7 does.
    /// Street stands here twice because V4 and V5 both play there, so it must not be removed as a
    /// double.
    /// </summary>
    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Theatre,
        Place.Park,
        Place.Street,
        Place.Street,
        Place.Museum,
        Place.Room,
        Place.Party,
    ];

    public override string[] Hosts => ["zarir", "mei", "owl", "bear", "rabbit", "panda", "pip", "mouse"];

    /// <summary>
    /// V4 finds a word here by its exact text and asks its Question. If a word is renamed here and
    /// not there, the search throws as soon as V4 is built. The pictures of the last two words are
    /// home-made and exist through Paint.
    /// </summary>
    public override Word[] Words =>
    [
        new("banjo", Banjo, Question: "Plink, plonk! You hold it like a guitar."),
        new("maracas", Maracas, Question: "Chick-a-chick! There's one for each hand."),
        new("accordion", Accordion, Question: "It sings when you pull it, and it sings when you push it."),
        new("practise", Practise, Question: "Mei wants to play without mistakes. What must she do?"),
        new("neighbours", Neighbours, Question: "Who knocks when somebody drums at midnight?"),
    ];

    public override Phrase[] Phrases => ["Do you play the banjo?", "She practises the violin every day."];

    public override Phrase[] Tale => ["The friends start a band, but all of them want the drum.", "So they play it together, and a window breaks."];

    /// <summary>
    /// Two kinds of names are mixed here. The emoji are pictures already, while the drum, the
    /// drumsticks, the piano, "Mei practises" and "the neighbours" are names under which Paint
    /// registers a drawing. Such a name works as a key, so use the constant and don't write its
    /// text a second time.
    /// </summary>
    const string Banjo = "🪕", Maracas = "🪇", Accordion = "🪗", Practise = "Mei practises", Neighbours = "the neighbours", TheDrum = "the drum that everybody wants", Sticks = "drumsticks", Piano = "owl's piano";

    /// <summary>
    /// The runtime calls this once, before other code of the module is used, so nobody has to call
    /// it and the names are known before a scene asks for them. For that it must stay static,
    /// without parameters or result, and not private. The drawings are handed over as functions.
    /// The two sticks over the drum mirror each other, at -170 and 170 with turns of 48 and -48.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // As they are when somebody plays them.
        Sprite.Paint(TheDrum, 400, () => Group("", 0, 0, 620, 620,
            Pic("scenery/drum", 0, -86, 520),
            Stick(-170, 148, 48), Stick(170, 148, -48)));
        Sprite.Paint(Piano, 400, () => Group("", 0, 0, 620, 620, Pic("scenery/small piano", 0, -130, 610)));
        // Stick has its round end below, so a half turn brings it to the top. 194 and 166 are 14
        // to either side of 180, which tilts the two sticks in opposite ways.
        Sprite.Paint(Sticks, 256, () => Group("", 0, 0, 310, 310, Stick(-50, 0, 194), Stick(50, 0, 166)));
        // The stand is on the left and Mei on the right, both inside the 620 square. She has her
        // own height of -300 here, since the ground of a scene means nothing inside a small
        // picture.
        Sprite.Paint(Practise, 512, () => Group("", 0, 0, 620, 620,
            Pic("music-stand", -190, -70, 430),
            Friend("mei", 110, Pose.PlayTheViolin, 1.15f, -300)));
        // The windows come after wall and roof so that they lie on top. They are 250 wide at -150
        // and 150, which leaves 50 of wall between them. Neighbour fits the person to the window's
        // height: 400 gives a size of 400 / 430, about .93, and feet at -312, below the sill, so
        // that one sees somebody leaning out.
        Sprite.Paint(Neighbours, 512, () => Group("", 0, 0, 620, 620,
            Flat("wall", 0, 0, 610, 560, "#F0A878", 50),
            Flat("roof", 0, 265, 620, 70, "#C8553D", 30),
            Neighbour("grandma", -150, 0, 250, 400),
            Neighbour("grandpa", 150, 0, 250, 400)));
    }

    // Its round end is below, as on a drum.
    static Node Stick(float x, float y, float turn) => AsOne(Flat("stick", 0, 20, 34, 270, "#E8B77E", 17), Oval(0, -120, 56, 70, "#F6CF9C", "#D79B5C")).At(x, y).Turned(turn);

    // Somebody leans out.
    static Node Neighbour(string who, float x, float y, float width, float height) =>
        Window(x, y, width, height, Friend(who, 0, Pose.Wave, height / 430, -height * .78f));

    /// <summary>
    /// The middle is lifted by a little less than half the size, so a drum of another size still
    /// stands on the ground: 400 is lifted by 184 and 520 by about 239.
    /// </summary>
    static Node Drum(float x, float size) => Pic(TheDrum, x, Ground + size * .46f, size);

    static Node WithAccordion(float x, float size = 1.05f) => Friend("panda", x, Pose.Carry, size, holds: Accordion);

    /// <summary>
    /// The sticks are a single picture in the hand. `y` starts as Ground, which suits a plain Page;
    /// the near views made with Home give their own, such as -420, and Mouse gets -130 to stand on
    /// the drum.
    /// </summary>
    static Node WithSticks(string who, float x, float size = 1, float y = Ground) => Friend(who, x, Pose.Cheer, size, y, Sticks);

    /// <summary>
    /// Fixes the place, so the story's pages differ in zoom, hour and pieces. V4 has a local
    /// function of the same name that draws a window, and within V4 that one is meant.
    /// </summary>
    static Node Home(float zoom, Mood hour, params IEnumerable<IPiece?> with) => View(Place.LivingRoom, hour, zoom, with);

    /// <summary>
    /// An entry pairs the spoken lines with their picture, and times inside the picture are set to
    /// fit those lines. Things that happen together carry the same number: at 2.2 Zarir with the
    /// banjo leaves, Zarir without it appears, and Fox gets it and plays. Change one of these and
    /// the banjo is seen twice or not at all. When the window breaks, the stick starts at .05, hole
    /// and glass come at .2, and the four pieces of glass turn by 120, 190, 260 and 330 as they
    /// fall.
    /// </summary>
    public Node V1() => Story(
        ([("zarir", "We're a band! Who's playing what?")],
            Page(Place.LivingRoom,
                Friend("zarir", -800, Pose.Shout, .85f),
                Friend("fox", -280, Pose.Pull, 1).AtIt().FacingRight(),
                Friend("bear", 360, Pose.Pull, 1).AtIt(),
                Friend("panda", 820, Pose.Ears, .75f),
                Drum(40, 400),
                Friend("mouse", 40, Pose.Cheer, .6f, -170).Meant())),
        ([("fox", "I want the drum!"), ("bear", "No, I want the drum!")],
            Home(1.5f, Mood.Day,
                Friend("fox", -470, Pose.Point, 1.5f, -440).FacingRight().Feels(Feeling.Angry, 1.6f),
                Friend("bear", 470, Pose.Stand, 1.5f, -440).Does(Pose.Point, 1.6f).Feels(Feeling.Angry, 1.6f),
                Pic(TheDrum, 0, -170, 560))),
        ([("zarir", "Do you play the banjo, Fox?"), ("fox", "Yes. But a drum is louder!")],
            Home(1.7f, Mood.Day,
                Friend("zarir", -430, Pose.Hold, 1.6f, -560, Banjo).Leaves(2.2f),
                Friend("zarir", -430, Pose.Clap, 1.6f, -560).Appears(2.2f),
                Friend("fox", 400, Pose.Stand, 1.6f, -560).Does(Pose.PlayTheGuitar, 2.2f).Gets(Banjo, 2.2f))),
        // So near that one sees it bite.
        ([("panda", "Help! The accordion is biting me!")],
            Home(2, Mood.Day,
                Friend("panda", -130, Pose.Carry, 2.1f, -760, Accordion).Feels(Feeling.Scared).Turns(6, .4f, .3f).Turns(-6, 1, .3f).Turns(0, 1.6f, .3f),
                Says("Honk!", 620, 130, 440).Comes(.8f))),
        // And so low that they are as high as trees.
        ([("mouse", "The maracas are bigger than me. Can I have the drum?")],
            Home(2, Mood.Day,
                Pic(Maracas, 230, 60, 960).Wobbles(5, 1).Wobbles(5, 2.2f),
                Friend("mouse", -130, Pose.Push, 1.2f, -410).AtIt().FacingRight().Feels(Feeling.Effort))),
        ([("mei", "I practise every day.")],
            View(Place.Bedroom, Mood.Evening, 1.3f,
                Pic("music-stand", -560, -90, 620),
                Friend("mei", -130, Pose.PlayTheViolin, 1.5f, -420),
                Pic("🎵", -230, 250, 150).Moves(-620, 360, .2f, 3),
                Friend("bear", 520, Pose.Listen, 1.2f, -420)).Bare(Furnishing.Bed)),
        ([("rabbit", "She practises the violin every day. We never practise."), ("fox", "You don't practise a drum. You hit it!")],
            Home(1.8f, Mood.Evening,
                Together("rabbit", Pose.Whisper, "fox", -100, 1.7f, -640).Leaves(3.9f),
                Friend("rabbit", -480, Pose.Ears, 1.3f, -420).Appears(3.9f),
                Friend("fox", 60, Pose.Jump, 1.3f, -420).Appears(3.9f),
                Pic(TheDrum, 600, -170, 500).Appears(3.9f))),
        ([("zarir", "All right! Let's all play the drum. One, two, three!")],
            Home(1.2f, Mood.Evening,
                WithSticks("bear", -690, 1.1f, -420),
                WithSticks("panda", -370, 1.1f, -420),
                WithSticks("fox", 400, 1.1f, -420),
                WithSticks("rabbit", 720, 1.1f, -420),
                Pic(TheDrum, 20, -150, 540),
                WithSticks("mouse", 20, 1, -130).Meant())),
        ([("bear", "Oh! Was that us?")],
            Home(1.6f, Mood.Evening,
            [
                Box(328, 160, 580, 460, 0, "#E4F5FF", "#B7DDF5"),
                // The evening looks in through the hole, and a drumstick flies out.
                AsOne([.. new[] { 20, 75, 130, 160 }.Select(turn => Flat("crack", 0, 0, 480, 7, "#7FB2D0", 3).Turned(turn)),
                    Cut("M 0 -170 L 40 -60 L 150 -110 L 80 0 L 170 90 L 50 70 L 10 180 L -50 70 L -160 120 L -85 10 L -160 -80 L -50 -60 Z", 3, "#6B5AA8", "#F08A6B")]).At(330, 190).Comes(.2f),
                Near("window", 330, 150, 800),
                Stick(-100, -60, 20).Moves(330, 190, .05f, .35f).Turns(420, .05f, .35f),
                .. new[] { (40, -330), (230, -400), (430, -350), (640, -390) }.Select((at, i) =>
                    Flat("glass", 330 + i * 30, 110, 80, 100, "#D8F2FF", 8)
                        .Comes(.2f)
                        .Moves(at.Item1, at.Item2, .2f, .7f)
                        .Turns(120 + i * 70, .2f, .7f)),
                Friend("bear", -400, Pose.Hold, 1.5f, -430, Sticks).Feels(Feeling.Shy),
            ])),
        ([("grandma", "Who's making this noise?")],
            Page(Place.LivingRoom,
                Box(-600, 40, 640, 800, 20, "#B97B4B", "#8A5A3C"), Box(-600, 20, 560, 740, 8, "#8FD6FF", "#DDF5FF"), Pic("🌳", -760, -60, 330), Box(-600, -290, 560, 120, 6, "#8ADB70", "#57B55A"),
                Friend("grandma", -480, Pose.Shout, .95f).Feels(Feeling.Angry),
                Friend("grandpa", -720, Pose.Stand, .95f),
                Friend("fox", 420, Pose.Stand, 1.1f, -230).InAHole().Feels(Feeling.Scared).Moves(420, -330, 1.4f, .5f),
                Drum(420, 520),
                Friend("bear", 790, Pose.Point).Feels(Feeling.Shy))),
        ([("grandpa", "We're the neighbours. Do you need a pan and two spoons?")],
            Page(Place.Street,
                Friend("👮🏻", 330, Pose.Hold, .95f, holds: "🔔"),
                Friend("👩🏻‍🍳", 720, Pose.Hold, .95f, holds: "🍲"),
                Friend("grandpa", -620, Pose.Hold, 1.1f, holds: "frying-pan"),
                Friend("grandma", -130, Pose.Hold, 1.1f, holds: "🥄"))),
        ([("zarir", "The whole street is a band!"), ("mouse", "Achoo!")],
            Page(Place.Street,
                new Confetti(),
                Friend("zarir", -620, Pose.PlayTheGuitar, holds: Banjo),
                Friend("grandpa", -330, holds: "frying-pan"),
                WithAccordion(0),
                Friend("bear", 330, Pose.Drum),
                Friend("mouse", 700, Pose.Dance, 1.6f, holds: Maracas).Does(Pose.Sneeze, 2.2f),
                Pic("💥", 560, 320, 330).Comes(3))));

    // Bear wants a drum, so he drums on whatever the others have.
    public Node V2()
    {
        // It comes at .1 and shakes from .3, so that the shaking is seen after it is there.
        static Node Boom(float x, float y) => Pic("💥", x, y, 230).Comes(.1f).Wobbles(12, .3f);
        // The line tells which of them it means.
        static Node Three(params Sprite[] lying) => AsOne(lying.Select((thing, i) => Pic(thing, -240 + i * 300, -170, 300).Floating()));
        // A page gives one function for two pictures: with `done` false it shows the riddle, with
        // `done` true what Bear has made of the answer. A null in the list stands for nothing to
        // draw. On the first three pages the things lying there are the answer and the two wrong
        // words, so a change to the words needs a change to Three as well. It lays them at -240,
        // 60 and 360. The last two answers are no things that can lie about, and their scenes show
        // people instead.
        return MissingWords.Ask(new NamedHere(), Place.Theatre,
            new("It's round, and it has five strings. It's a …", "banjo", "drum, trumpet", "Bear! A banjo isn't a drum.", new(Place.LivingRoom), done =>
            [
                Friend("fox", -620, done ? Pose.Ears : Pose.Clap, 1),
                done ? Pic(Banjo, -60, 20, 760).Floating() : Three(TheDrum, Banjo, "🎺"),
                done ? AsOne(WithSticks("bear", 370, .95f), Boom(90, -60)) : null,
            ]),
            new("They come in pairs, and you shake them. They are …", "maracas", "drums, trumpets", "Nice drumsticks, Bear. But Mouse needs them!", new(Place.Street), done =>
            [
                Friend("mouse", done ? -520 : -560, done ? Pose.Shoulders : Pose.Think, 1.3f).FacingRight(),
                done ? AsOne(Friend("bear", 130, Pose.Drum, 1.05f), Pic(Maracas, 130, -60, 320).Bobs(0, -50, .1f, .4f), Boom(420, 60)) : Three("🎺", TheDrum, Maracas),
            ]),
            new("It has keys, and it's full of air. It's the …", "accordion", "banjo, violin", "Honk! Who's sitting on it?", new(Place.Park), done =>
            [
                Friend("panda", -540, done ? Pose.Head : Pose.Think, 1.05f).FacingRight(),
                done ? Pic(Accordion, 130, -210, 480).Floating() : Three(Accordion, "🎻", Banjo),
                done ? AsOne(Friend("bear", 130, Pose.Sit, .95f, -250).Meant().Feels(Feeling.Shy), Pic("🎶", 480, 200, 230).Comes(.2f)) : null,
            ]),
            new("Two wrong notes! To play it well, I must …", "practise", "shout, dance", "Lovely! But who put a drum in this song?", new(Place.Classroom), done =>
            [
                Pic("music-stand", -520, -90, 520).Floating(),
                Friend("mei", -130, done ? Pose.PlayTheViolin : Pose.Hold, 1.15f, holds: done ? null : "🎻"),
                done ? AsOne(Friend("bear", 360, Pose.Drum, .95f), Boom(220, 250)) : null,
            ]),
            new("Boom! They live next door and can't sleep. They are our …", "neighbours", "teachers, doctors", "Oh no. They want to drum, too!", new(Place.Street, Mood.Night), done => done
                ? [Friend("grandma", -540, Pose.Hold, 1.05f, holds: "🥄", wears: "nightcap"), Friend("grandpa", -190, Pose.Hold, 1.05f, holds: "frying-pan", wears: "nightcap"), Friend("bear", 300, Pose.Drum, 1.05f), Boom(40, 330)]
                : [Box(-530, 130, 1800, 1070, 0, "#8E78B8", "#6A5A9C"), .. SideBySide(8, 122).Select(y => Box(-530, y + 130, 1800, 8, 0, "#5E4F90")),
                    Window(-480, 60, 430, 560, Friend("grandma", 0, Pose.Ears, .78f, -280, wears: "nightcap").Feels(Feeling.Tired)),
                    Window(0, 60, 430, 560, Friend("grandpa", 0, Pose.Ears, .78f, -280, wears: "nightcap").Feels(Feeling.Tired)), Friend("bear", 420, Pose.Drum, .8f)]));
    }

    // The neighbours' house, from near: behind each window somebody waits with an instrument, and plays it when the child has found it.
    public Node V4()
    {
        // They lean out.
        static Node In(string who, Pose pose, Sprite? holds = null, float x = 0, float size = .95f) => Friend(who, x, pose, size * 1.3f, -300 - size * 150, holds);
        // In ties height to size, so a bigger figure stands lower and its head stays in the
        // window: .95 puts the feet at -442.5, and 1.25 puts them at -487.5. Couples use .66 and
        // stand 125 to either side. The last arm is meant for "neighbours", but it takes unknown
        // words too, so a misspelt one shows grandma and grandpa and gives no error.
        static Node Home(string what, float x) => Window(x, 30, 500, 600, what switch
        {
            "banjo" => In("fox", Pose.Hold, Banjo),
            "sleep" => AsOne(Friend("mei", 0, Pose.Stand, 1.25f, -440, wears: "nightcap").Wears(Clothes.Pyjamas).Feels(Feeling.Asleep).Turned(8), Pic("💤", 150, 210, 150)),
            "eat" => In("mei", Pose.Eat, "🍕"),
            // One note is wrong, and falls down.
            "practise" => AsOne(In("mei", Pose.PlayTheViolin, x: 40), Pic(Dyed("🎵", "#E8404F"), -170, 200, 150).Moves(-190, -230, .6f, 1.2f).Turns(150, .6f, 1.2f)),
            "accordion" => In("panda", Pose.Carry, Accordion),
            "maracas" => In("mouse", Pose.Carry, Maracas, size: 1.25f),
            "doctors" => AsOne(In("👩🏻‍⚕️", Pose.Stand, x: -125, size: .66f), In("👨🏻‍⚕️", Pose.Stand, null, 125, .66f)),
            "farmers" => AsOne(In("👩🏻‍🌾", Pose.Stand, x: -125, size: .66f), In("👨🏻‍🌾", Pose.Stand, null, 125, .66f)),
            _ => AsOne(In("grandma", Pose.Stand, x: -125, size: .66f).Feels(Feeling.Tired), In("grandpa", Pose.Stand, null, 125, .66f).Feels(Feeling.Tired)),
        });
        (string Word, string Reply, Color Wall, string[] Three, Node Then)[] floors =
        [
            ("banjo", "Yes! Fox has a banjo with five strings.", "#F4B98C", ["accordion", "banjo", "maracas"],
                Close(Place.LivingRoom, Mood.Day, Friend("fox", -230, Pose.PlayTheGuitar, 1.4f, holds: Banjo), Friend("🕷️", 480, Pose.Cheer, 1.2f))),
            ("maracas", "Two maracas, two hands, and off we dance!", "#A9D6F2", ["maracas", "neighbours", "banjo"],
                Close(Place.Street, Mood.Day, Friend("mouse", -500, Pose.Carry, 1.4f, holds: Maracas).Wobbles(8, .1f).Wobbles(8, .8f), Friend("grandma", 40, Pose.Dance, 1.2f), Friend("👮🏻", 540, Pose.Dance, 1.05f))),
            ("accordion", "Panda wears it like a schoolbag, but in front.", "#F2A98F", ["neighbours", "maracas", "accordion"],
                Close(Place.SchoolYard, Mood.Day, WithAccordion(-330, 1.35f), Friend("jun", 330, Pose.Shrug, 1.2f), Pic("🎒", 330, -120, 330))),
            ("practise", "Again, please, from the beginning!", "#C98FB8", ["sleep", "eat", "practise"],
                Close(Place.Room, Mood.Day, Friend("mei", -430, Pose.PlayTheViolin, 1.35f).Feels(Feeling.Tired), Pic("music-stand", -30, -60, 560), Friend("owl", 480, Pose.PointUp, 1.25f))),
            ("neighbours", "They live next door and hear every song.", "#6F66B8", ["doctors", "neighbours", "farmers"],
                Close(Place.Bedroom, Mood.Night, Friend("grandpa", -300, Pose.SleepInBed, 1.15f).Feels(Feeling.Surprised), Friend("grandma", 430, Pose.Ears, 1.2f).Feels(Feeling.Tired), Pic("🎶", 720, 330, 260).Bobs(0, 50, .2f))),
        ];
        // The day passes with the floors: 0 and 1 are by day, 2 and 3 in the evening, 4 at night,
        // and the glow on the wall starts with floor 2. The layers run from wall and lines over
        // the glow to the windows, with branches and bushes in front. A spot is 530 by 630 around
        // a window of 500 by 600, so a tap just beside the frame still counts. The floor's Word
        // must be among its Three.
        return AskOnPages(Place.Street, "bear", [.. floors.Select((floor, i) => new QuestionPage(Words.First(w => w.Text == floor.Word).Question, floor.Word, Page(Place.Street, i < 2 ? Mood.Day : i < 4 ? Mood.Evening : Mood.Night,
        [
            Box(0, 0, 1980, 1100, 0, floor.Wall.Lighter(.2f), floor.Wall),
            .. SideBySide(9, 122).Select(y => Box(0, y, 1980, 8, 0, floor.Wall.Darker(.08f))),
            i < 2 ? null : Glow(0, 30),
            .. floor.Three.Zip(SideBySide(3, 610), (what, x) => Spot(what, x, 30, 530, 630, Home(what, x), [])),
            Near(i % 2 == 0 ? "cherry bough" : "bough", 560, 480, 900),
            Near("roses", -850, -400, 620),
            Near("bush", 860, -400, 620),
        ]), floor.Reply).Then(floor.Then))]);
    }

    // The band goes through the street on a cart.
    static Node OnTheCart(Mood hour, params IEnumerable<Node> with) => Page(Place.Street, hour,
    [
        .. with,
        Flat("cart", 0, Ground + 60, 1500, 80, "#C98E5C", 20),
        .. SideBySide(4, 420).Select(x => Pic("🛞", x, Ground + 20, 150)),
    ]);

    /// <summary>
    /// The cart is centred at Ground + 60 and 80 high, so its upper edge is at Ground + 100. Feet
    /// at Ground + 90 are 10 below that, and OnTheCart draws the cart after the riders, so its
    /// board covers them and they seem to stand inside.
    /// </summary>
    static Node Riding(string who, float x, Pose pose = Pose.Dance, float size = 1, Sprite? holds = null) =>
        Friend(who, x, pose, size, Ground + 90, holds);

    /// <summary>
    /// The first text names one singer for each of the six lines, by position, so a new line needs
    /// a new name there. In the second picture the house is listed before Fox, which puts it behind
    /// him and the cart. At the end the cats sit in two rows with the middle left free for Mei. The
    /// back row takes the black and the white cat by turns; the front row is larger, lower and
    /// drawn later, and goes through the three kinds.
    /// </summary>
    public Node V5() => Song("fox,fox,rabbit,rabbit,fox,rabbit", "parade",
        ("Do you play the banjo? Yes, I do!",
            OnTheCart(Mood.Day, Riding("rabbit", -480, Pose.Point), Riding("fox", 0, Pose.PlayTheGuitar, 1.15f, Banjo), Riding("bear", 480, Pose.Drum))),
        ("I play it for the neighbours, I play it for you!",
            OnTheCart(Mood.Day,
                Box(0, 150, 2200, 900, 0, "#F4B98C", "#E08F62"), AsOne(Enumerable.Range(0, 8).Select(i => Box(0, 520 - i * 100, 2200, 8, 4, "#D9865A"))),
                Neighbour("grandma", -740, 140, 290, 400),
                Neighbour("👮🏻", -390, 140, 290, 400),
                Neighbour("👩🏻‍🍳", 390, 140, 290, 400),
                Neighbour("grandpa", 740, 140, 290, 400),
                Riding("fox", 0, Pose.PlayTheGuitar, 1.1f, Banjo))),
        ("Do you play the trumpet? Toot, toot, toot!",
            OnTheCart(Mood.Evening,
                Riding("fox", -480, Pose.Ears),
                Riding("rabbit", 0, Pose.Drink, 1.2f, "🎺"),
                Pic("🐦", -90, 150, 150).Comes(1.6f).Moves(-420, 330, 1.6f, 1.6f),
                Riding("panda", 480, Pose.Carry, 1, Accordion))),
        ("I play it in the kitchen, I play it in my boot!",
            Page(Place.Kitchen,
                Friend("rabbit", -60, Pose.Drink, .9f, -90, "🎺").Meant(),
                Pic("👢", 20, -150, 620),
                Friend("mum", 620, Pose.Head).Feels(Feeling.Surprised))),
        ("She practises the violin every day,",
            View(Place.Garden, Mood.Evening, 1.4f,
                Pic("music-stand", -560, -110, 600),
                Friend("mei", -130, Pose.PlayTheViolin, 1.5f, -420),
                Friend("🐈", 520, Pose.Sit, 1.5f, -420).Feels(Feeling.Happy))),
        ("And all the cats from our street come and stay!",
            View(Place.Street, Mood.Night, 1.3f,
            [
                Glow(0, 0),
                Friend("mei", 0, Pose.PlayTheViolin, 1.3f, -330),
                .. new[] { -600, -310, 310, 600 }.Select((x, i) => Friend(cats[1 + i % 2], x, Pose.Sit, .9f, -230).Feels(Feeling.Happy)),
                .. new[] { -760, -440, 440, 760 }.Select((x, i) => Friend(cats[i % 3], x, Pose.Sit, 1.1f, -430).Feels(Feeling.Sings)),
            ])));
}
