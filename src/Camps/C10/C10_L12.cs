/*
 * Holds a lesson about jobs and plans: its cover, places, hosts, words and sentences, the pictures
 * it paints for itself, and the scenes V1, V2, V3, V7 and V8. Paint runs when the module loads and
 * registers drawings under names, and the words and scenes later ask for them by the same names.
 * The scenes are built from nested nodes, and V1, V7 and V8 also hand theirs to a script object.
 * Several lists belong together only by position, so an entry that moves in one has to move in its
 * partner too.
 */
using static Kestova.Camps.AskedCards;

namespace Kestova.Camps;

/// <summary>Everybody knows already what to be. Only Jun doesn't, and tries one job after the other.</summary>
public sealed partial class C10_L12 : Lesson
{
    public override (string Title, string Emoji) Cover => ("When I grow up", "🧑‍🚀");

    /// <summary>
    /// Nine places, one for each of V1 to V9 by position: Hills is the backdrop of V1, Circus, the
    /// seventh, is where V7 plays, and Station, the eighth, is used by V8. Street stands twice
    /// because two scenes play there, so the list can't be thinned out.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Hills,
        Place.SchoolYard,
        Place.Kitchen,
        Place.Street,
        Place.Museum,
        Place.Theatre,
        Place.Circus,
        Place.Station,
        Place.Street,
    ];

    /// <summary>
    /// Runs in step with Places: the third, "grandma", leads the talk in V3, and the eighth,
    /// "mouse", asks in V8.
    /// </summary>
    public override string[] Hosts => ["fox", "rabbit", "grandma", "pip", "dad", "zarir", "zarir", "mouse", "jun"];

    /// <summary>
    /// Each entry has the word, its picture, a sentence that uses it and a riddle that doesn't name
    /// it. The order counts, because V2 lists its pages and photos in the same one. The pictures of
    /// the last three are drawings that Paint registers.
    /// </summary>
    public override Word[] Words =>
    [
        new("astronaut", Astronaut, "An astronaut floats and eats soup from a bag.", "Where I work, there's no up and no down."),
        new("programmer", Programmer, "A programmer tells computers what to do.", "I write for robots, not for people."),
        new("judge", Judge, "A judge listens first and speaks last.", "Two people say \"He did it!\" Who decides?"),
        new("chef", Chef, "A chef tastes everything with a long spoon.", "My hat is tall and white, and I love hot pots."),
        new("dancer", Dancer, "A dancer tells a story with her feet.", "I turn, I jump, and I never say a word."),
        new("famous", Famous, "Everybody knows a famous singer.", "People take my photo in the street. What am I?"),
        new("travel", Travel, "I travel with one bag and two ears.", "A plane today, a ship tomorrow. What do I do?"),
        new("grow up", GrowUp, "When kittens grow up, they're cats.", "First a baby, then a schoolboy, then a dad! What do we all do?"),
    ];

    /// <summary>
    /// Strings and a pair can stand in one array because Phrase converts from both. V9 asks for
    /// "because" and "yet" out of these sentences.
    /// </summary>
    public override Phrase[] Phrases => ["What are you going to be?", "I'm going to be a chef because I love cooking.", ("I don't know yet.", "doing/bear/Shrug")];

    /// <summary>
    /// The seven friends are counted from the dreams of V1, where Jun's is the eighth and empty.
    /// Another dreamer there would make this number wrong.
    /// </summary>
    public override Phrase[] Tale => ["Seven friends talk about their dreams.", "Snail is going to be an astronaut: she always has her house with her."];

    /// <summary>
    /// The emoji show people directly. GrowUp, Famous, Travel, Gavel and Glass are only names,
    /// which mean something because Paint registers a drawing under each, so their text may change
    /// as long as all users go through the constant.
    /// </summary>
    const string Astronaut = "🧑🏻‍🚀", Programmer = "🧑🏻‍💻", Judge = "🧑🏻‍⚖️", Chef = "🧑🏻‍🍳", Dancer = "💃🏻",
        Pilot = "🧑🏻‍✈️", Teacher = "🧑🏻‍🏫", Farmer = "🧑🏻‍🌾",
        GrowUp = "small, bigger, tall", Famous = "Pip among cameras", Travel = "plane round the world",
        Gavel = "judge's hammer", Glass = "glass helmet";

    /// <summary>
    /// The runtime calls this once, before other code of the module is used, so the names are known
    /// by the time a scene asks for them. For that it must stay static, without parameters and
    /// without a result.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // All three stand on the same ground, -280, and only the size grows, .42, .68 and 1, so
        // they look like one boy at three ages.
        Sprite.Paint(GrowUp, () =>
        [
            Friend("jun", -205, Pose.Stand, .42f, -280),
            Friend("jun", -50, Pose.Stand, .68f, -280),
            Friend("jun", 165, Pose.Cheer, 1, -280),
        ]);
        // Six cameras in mirrored pairs, such as -225 and 225 at height 190, leave the middle free
        // for Pip. The first point names Vector2, which gives the array its type and lets the
        // others be written as new.
        Sprite.Paint(Famous, () =>
        [
            Friend("pip", 0, Pose.Wave, .9f, -250),
            .. new[]
            {
                new Vector2(-225, 190),
                new(-245, -10),
                new(-215, -210),
                new(225, 190),
                new(245, -10),
                new(215, -210),
            }.Select(at => Pic("📸", at.X, at.Y, 150)),
        ]);
        Sprite.Paint(Travel, () => [Pic("🌏", 0, -40, 470), Pic("✈️", 150, 190, 270), Pic("🧳", -210, -200, 170)]);
        // The hammer's parts are placed around the middle of their group and turned together by
        // -24. The handle, 400 wide around 110, starts at -90, while the head reaches to -35, so
        // the two overlap and no gap shows. The gold bands are 20 wider than the head and stick
        // out 10 on each side.
        Sprite.Paint(Gavel, () =>
        [
            Box(-40, -235, 400, 90, 36, "#A9643A", "#7A4326"),
            Group("hammer", 30, 40, 0, 0,
                Box(110, 0, 400, 50, 24, "#C98A55", "#94572B"),
                Box(-120, 0, 170, 330, 34, "#B9774A", "#8A5330"),
                Box(-120, 120, 190, 40, 14, "#FFD35C", "#D9A02F"),
                Box(-120, -120, 190, 40, 14, "#FFD35C", "#D9A02F")).Turned(-24),
        ]);
        // The cloud comes first and the bread last, so that the bread covers the roots of the
        // wings. V3 asks for this picture by the same literal name.
        Sprite.Paint("flying-bread", () => [.. Thought(), Pic("🪽", 135, 110, 210), Pic("🪽", -135, 110, 210).Mirrored(), Pic("🍞", 0, 40, 250)]);

        Sprite.Paint(Glass, 512, canvas =>
        {
            // An arc that ends where it starts draws nothing, so this one stops .1 further on and
            // Z closes it. Radius 230 from a top at 26 puts the middle at 256, and the rim, 34
            // wide, reaches out to 247 and stays inside the 512 canvas.
            const string round = "M 256 26 A 230 230 0 1 0 256.1 26 Z";
            // The fill goes first, or it would tint the white rim and the gleam.
            Drawn.Fill(canvas, round, "#E6F6FF20", "#9CCBF230");
            Drawn.Line(canvas, round, "#FFFFFF", 34);
            Drawn.Line(canvas, "M 100 190 Q 130 110 200 86", "#FFFFFFD0", 22);
        });

        // Whoever thinks it stands to the right of it.
        static Node[] Thought() =>
        [
            Pill("puff", -130, 30, 320, 280, Color.White),
            Pill("puff", 130, 30, 320, 280, Color.White),
            Pill("puff", 0, 70, 380, 380, Color.White),
            Pill("puff", 190, -165, 70, 56, Color.White),
            Pill("puff", 255, -220, 44, 36, Color.White),
        ];
    }

    // Everybody is in the middle of a dream already, and the view flies from one to the next. Jun has none.
    public Node V1()
    {
        (Frame Dream, Node Speaks)[] dreams =
        [
            (Dream(0, 1, Place.Restaurant, Mood.Evening, [("fox proud", "I'm going to be a chef because I love cooking."), ("pip laughs", "And eating!")],
                Friend("pip", 520, Pose.Eat, 1.5f, -400, "🥄")),
                Friend("fox", -230, Pose.Cook, 1.3f, -400, wears: "cooks-hat")),
            (Dream(-200, 1.2f, Place.Laboratory, Mood.Night, [("mei", "I'm going to be a programmer. My robot can nearly dance.")],
                Friend("robot", 220, Pose.Dance, 1.2f, -400).Bobs(0, 80, .2f).Bobs(0, 80, 1.1f).Does(Pose.Fall, 2.6f),
                Pic("🎶", 540, 230, 220)),
                Friend("mei", -450, Pose.Type, 1.3f, -400)),
            (Dream(0, 1.1f, Place.Theatre, Mood.Evening, [("bear happy", "I'm going to be a dancer!"), ("mouse worried", "Then I'm going to be far away.")],
                Spotlight(200),
                Friend("mouse", -420, Pose.Run, 1.7f, -420).Moves(-610, -420, .6f, 1.6f)),
                Friend("bear", 200, Pose.Dance, 1.08f, -400).Wears("🎀", 0).Bobs(0, 50, .4f).Bobs(0, 50, 1.2f).Bobs(0, 50, 2)),
            (Dream(0, 1.1f, Place.Library, Mood.Day, [("owl", "I'm going to be a judge because I listen to both sides.")],
                Friend("fox", -560, Pose.Shout, 1.15f, -420), Friend("zarir", 610, Pose.Shout, 1.15f, -420)),
                AsOne(Friend("owl", 20, Pose.PointUp, 1.25f, -400, Gavel).Wearing("curly #F4F1EA"), Desk(20), Pic("🥧", 20, -130, 190))),
            (Dream(60, 1.1f, Place.Street, Mood.Night, [("pip proud", "I'm going to be famous!"), ("jun", "What for?"), ("pip shy", "I don't know yet.")],
                Spotlight(0), Oval(0, -400, 900, 130, "#E5484D", "#B8323A"),
                Friend("mouse", -420, Pose.TakeAPhoto, 1.5f, -430), Friend("jun", 560, Pose.Think, 1.25f, -430)),
                Friend("pip", 0, Pose.Wave, 1.5f, -400).Wears("👑", 0)),
            (new([("panda happy", "I'm going to travel round the world. In my bed!")], 0, 1, Sky(Mood.Evening)),
                Group("bed", -160, -60, 0, 0,
                    Pic("🪽", -330, 230, 460).Mirrored(), Pic("🪽", 330, 230, 460),
                    Friend("panda", 0, Pose.SleepInBed, 1.3f, -250).Feels(Feeling.Happy).Meant()).Moves(60, 10, .2f, 2.6f)),
            (Dream(120, 1.1f, Place.Space, Mood.Day, [("snail happy", "I'm going to be an astronaut. I've always got my house with me!")],
                Pic("🌏", -560, 130, 380), Pic("🚩", 600, -200, 380)),
                Friend("snail", 130, size: 1.9f, y: -400)),
            (new([("snail friendly", "And you, Jun? What are you going to be when you grow up?"), ("jun shy", "I don't know yet.")], 0, 1.15f,
                View(Place.Hills, Mood.Evening, 1.3f, Friend("snail", -480, size: 1.7f, y: -410), Near("wildflowers", 860, -440, 420))),
                Friend("jun", 330, Pose.Shrug, 1.3f, -420)),
        ];
        // Frame and speaker sit in one tuple per dream, so both lists come from the same order and
        // can't drift apart. Here only the frames are taken out.
        var scene = MovingTales.Of(new C10_L12_V1(), new Backdrop(Place.Hills), [], [.. dreams.Select(d => d.Dream)]);
        scene["BG"].Add(Named("speaker1", dreams[0].Speaks));
        // The slice leaves out the first and the last: of eight dreams it takes numbers 1 to 6. A
        // new dream put between them joins by itself, but the first and last places have nodes of
        // their own.
        scene["BG"].Add(Later("speaker", AsOne(dreams[1..^1].Select(d => d.Speaks))));
        // The last dream has to be Jun's, since its figure is the one that gets the name "me".
        scene["BG"].Add(Later("me", dreams[^1].Speaks));
        return scene;
    }

    /// <summary>A place with clouds at its edges.</summary>
    static Frame Dream(float x, float zoom, Place place, Mood hour, (string, string)[] lines, params IReadOnlyList<IPiece?> with) => new(lines, x, zoom,
        View(place, hour, 1.25f, [.. with, Near("cloud", -900, 470, 700), Near("cloud", 880, 480, 760), Near("cloud", -930, -470, 620), Near("cloud", 930, -480, 660)]));

    /// <summary>High above the hills, among clouds.</summary>
    static Node Sky(Mood hour, Node? flies = null) => View(Place.Hills, hour, 1.9f, 0, -480, flies, Near("cloud", -760, -360, 700), Near("cloud", 780, 300, 560), Near("cloud", 640, -470, 820));

    /// <summary>
    /// Puts the glass helmet in front of whoever is given. The picture is made with zeros, so the
    /// only measure here is the 1.35 handed to Behind.
    /// </summary>
    static Node InSpace(Node who) => who.Behind(Pic(Glass, 0, 0, 0), 0, 1.35f);

    /// <summary>
    /// The eight pages and the eight photos after them follow the order of Words; the last list
    /// adds two scenes with Rabbit. Counted from 0 through both lists of photos, the numbers at the
    /// end name the neighbours: "travel" gets 8 and 9, Rabbit cooking and Rabbit asleep. No word
    /// has its own photo as a neighbour, so a changed order means new numbers. Moves can follow one
    /// another: the astronaut's first starts at .1 and takes .9, and the second starts at 1.
    /// </summary>
    public Node V2() => TellAndAsk(Words,
    [
        Page(Place.Space,
            Friend(Astronaut, 20, Pose.Drink, .6f, -280, holds: "🧃").Turned(-16).Moves(80, -210, .1f, .9f).Moves(30, -250, 1, .8f),
            Big("🍅", 330, 40, 120).Moves(345, 90, .1f, 1.8f),
            Big("🥕", -190, 20, 130).Moves(-170, 80, .1f, 1.8f)),
        Page(Place.Room, Mood.Night,
            Friend(Programmer, 190, Pose.Type, .74f),
            Friend("robot", -130, Pose.Stand, .7f).Does(Pose.Bow, 1)),
        Page(Place.Library, Mood.Evening,
            Friend("fox", -170, Pose.Shout, .56f),
            Friend("zarir", 310, Pose.Shout, .56f),
            Friend(Judge, 70, Pose.Ears, .72f).Does(Pose.PointUp, 1.6f)),
        Page(Place.Kitchen,
            Big("boiling-pot", 230, -200, 320),
            Friend(Chef, -70, Pose.Eat, .64f, holds: "🥄")),
        Page(Place.Theatre,
            Big("🎶", -130, 20, 190),
            Big(Dancer, 130, -110, 480).Bobs(0, 60, .2f).Bobs(0, 60, 1)),
        Page(Place.Street, Mood.Night,
            Spotlight(70, foot: -300),
            Friend("pip", 70, Pose.Sing, 1, -300).Wears("🎀", 0),
            Friend("mouse", -200, Pose.TakeAPhoto, .62f, -330),
            Friend("jun", 350, Pose.TakeAPhoto, .6f, -330),
            Pic("✨", -190, 40, 170).Comes(.4f), Pic("✨", 320, 50, 170).Comes(.9f)),
        Page(Place.Airport, Mood.Evening,
            Big("✈️", 290, -10, 230).Moves(340, 40, .1f, 1.8f),
            Friend("rabbit", -420, Pose.Carry, .68f, holds: "🧳").Walks(50, .1f)),
        Page(Place.Garden,
            Big("🐈", -130, -235, 190),
            Big("🐈", 170, -110, 430).Comes(1.1f))
    ],
    [
        // They can't stop working.
        View(Place.LivingRoom, Mood.Night, 1.3f, Friend(Astronaut, 0, Pose.SleepInBed, 1, -400), Pic("🪐", 280, 300, 260).Bobs(0, 60, .4f)).Bare(),
        View(Place.Beach, Mood.Day, 1.3f, Friend(Programmer, -60, Pose.Type, 1.05f, -400), Friend("robot", 640, Pose.Hold, 1, -400, "🍦").Moves(380, -400, .3f, .8f)),
        View(Place.Playground, Mood.Day, 1.3f, Friend(Judge, 0, Pose.PointUp, 1.1f, -400), Friend("🐈", -640, Pose.Cheer, .9f, -400).Moves(-330, -400, .3f, .7f), Friend("🐕", 640, Pose.Cheer, .9f, -400).Moves(350, -400, .3f, .7f)),
        View(Place.Restaurant, Mood.Evening, 1.3f, Friend(Chef, -60, Pose.Cook, 1.05f, -400), Pic("🦞", 290, 60, 230).Moves(800, -330, .4f, .9f)),
        View(Place.Street, Mood.Rain, 1.3f, Pic(Dancer, 0, -20, 780).Bobs(0, 70, .2f).Bobs(0, 70, .9f), Pic("💦", -290, -300, 260).Comes(.5f), Pic("💦", 300, -300, 260).Comes(1.1f)),
        View(Place.Street, Mood.Evening, 1.3f, Friend("pip", 0, Pose.Wave, 1.4f, -400).Wears("🎀", 0).OnFace(Pic("🕶️", 0, 0, 0), .02f, .8f), Friend("mouse", -640, Pose.TakeAPhoto, 1, -400).Moves(-350, -400, .2f, .6f), Friend("jun", 700, Pose.TakeAPhoto, 1, -400).Moves(380, -400, .4f, .6f)),
        View(Place.Desert, Mood.Evening, 1.3f, Friend("rabbit", 0, Pose.RideAHorse, .9f, -400, "🐪"), Pic("🧳", -300, -280, 280).Moves(-200, -280, .4f, 1.4f)),
        View(Place.Bedroom, Mood.Day, 1.3f, Friend("jun", 0, Pose.Shrug, 1.4f, -400).Dressed(trousers: "#FFD9C0").Wears(Clothes.Shorts).Feels(Feeling.Surprised).Grows(1.12f, .3f, 1)).Bare(),
    ],
    [
        View(Place.Kitchen, Mood.Day, 1.3f, Friend("rabbit", 0, Pose.Cook, 1.1f, -400)).Bare(Furnishing.Stove),
        View(Place.Bedroom, Mood.Night, 1.3f, Friend("rabbit", 0, Pose.SleepInBed, 1, -400)).Bare(),
    ])
    // People lie beside people, and deeds beside deeds.
    .PhotosBeside(("programmer", "2,3"), ("dancer", "2,5"), ("grow up", "4,6"), ("judge", "1,3"), ("famous", "0,2"), ("astronaut", "3,5"), ("chef", "2,8"), ("travel", "8,9"));

    /// <summary>
    /// Seven lines, with Grandma first and last and Jun between, each bringing the picture of what
    /// is said. The first word of a speaker's text is who talks, and a mood may follow it. The bow
    /// in confetti is handed over before the lines, though by its content it follows the drumming.
    /// </summary>
    public Node V3() => TalkInPictures(
        View(Place.Theatre, Mood.Evening, 1.3f, 0, 60, new Confetti(), Friend("grandma", -200, Pose.Bow, 1.25f, -420).Wears("🎀", 0), Friend("jun", 420, Pose.Clap, 1.2f, -420), Pic("💐", -640, -220, 380)),
        ("grandma friendly", "Jun, what are you going to be?",
            View(Place.Kitchen, Mood.Evening, 1.2f, 0, 60, Friend("grandma", -420, Pose.Cook, 1.2f, -400), Friend("jun", 470, Pose.Listen, 1.25f, -400))),
        ("jun", "I don't know yet. Perhaps a pilot, or a baker.",
            View(Place.Kitchen, Mood.Evening, 1.6f, -250, 60, Friend("jun", -420, Pose.Eat, 1.4f, -430, holds: "🥐"), Pill("puff", -90, 130, 90, 70, Color.White), Pill("thought", 370, 200, 900, 520, Color.White), Pic("✈️", 150, 210, 380), Pic("🍞", 580, 180, 340))),
        ("grandma laughs", "You could bake on the plane!",
            Sky(Mood.Evening, Plane("jun", "cooks-hat", 1.15f, Pic("🍞", 0, 0, 130), Pic("🥐", 0, 0, 130)).At(40, 20).Bobs(0, 50, .2f, .7f).Bobs(0, 50, 1.7f, .7f))),
        ("jun happy", "Flying bread! And you, Grandma? What are you going to be?",
            View(Place.Street, Mood.Evening, 1.3f, 0, 60, Pic("flying-bread", 180, 190, 620).Bobs(0, 60, .2f, .7f), Friend("jun", -520, Pose.PointUp, 1.25f, -420), Friend("grandma", 620, Pose.Eyes, 1.1f, -420))),
        ("grandma surprised", "Me? I'm seventy-two!",
            View(Place.LivingRoom, Mood.Night, 1.5f, 200, 60, Friend("grandma", -330, Pose.Shrug, 1.4f, -430), Pic("🎂", 380, -110, 620), Text("72", 190, 380, -235, 400, color: Color.Red, weight: 800))),
        ("jun", "So you've still got time.",
            View(Place.LivingRoom, Mood.Night, 1.8f, -200, 60, Together("jun", Pose.Hug, "grandma", 0, 1.45f, -440), Pic("❤️", 0, 400, 170).Comes(.4f))),
        ("grandma happy", "Then I'm going to be a drummer.",
            View(Place.Theatre, Mood.Night, 1.2f, 0, 60, Spotlight(-260), Friend("grandma", -260, Pose.Drum, 1.3f, -400), Friend("jun", 480, Pose.Dance, 1.2f, -420), Pic("🎶", 120, 330, 260), Pic("💥", -690, 160, 260).Comes(.4f))));

    /// <summary>
    /// The five words for people, with the pictures they have in the lesson. V7 counts on their
    /// order, since its numbers 0 to 4 mean these.
    /// </summary>
    static readonly (string Name, Sprite Picture)[] jobs =
    [
        ("astronaut", PictureOf("astronaut")),
        ("programmer", PictureOf("programmer")),
        ("judge", PictureOf("judge")),
        ("chef", PictureOf("chef")),
        ("dancer", PictureOf("dancer")),
    ];

    /// <summary>
    /// Four acts of one, two, two and three steps make eight questions, and each of the eight
    /// artists is called exactly once.
    /// </summary>
    public Node V7()
    {
        // Who comes next is said, too.
        (string Line, string Card)[][] show =
        [
            [("Here comes somebody with hot soup!", "chef")],
            [("First a rocket, then a carrot!", "astronaut"), ("And then a carrot!", "farmer")],
            [("First somebody dances. Then somebody looks at her toe!", "dancer"), ("Ouch! Who can look at her toe?", "doctor")],
            [("First a plane, then a computer, then a hammer!", "pilot"), ("Then a computer, then a hammer!", "programmer"), ("And then a hammer!", "judge")],
        ];
        (string Name, Sprite Picture)[] cards = [.. jobs, ("pilot", Pilot), ("doctor", "🧑🏻‍⚕️"), ("farmer", Farmer)];
        // SelectMany lays the acts end to end as one list of questions. The last step of an act
        // gets "1": in the third act "dancer" goes without and "doctor" has it, while the single
        // step of the first act has it at once. Steps are compared by value, so two equal ones in
        // an act would both be marked.
        var part = new C10_L12_V7
        {
            firstSound = Spoken("A famous show needs famous people. Call them onto the stage!"),
            hitCrowd = "fx:win",
            problems = [.. show.SelectMany(act => act.Select(step => new Question
            {
                _questionAudio = Spoken(step.Line),
                _answer = step.Card,
                _questionText = step == act[^1] ? "1" : "",
            }))],
        };
        // Cards and artists are both made from the same array, so a place in one is the same
        // person in the other.
        part.cards = [.. cards.Select(c => new Card { _identifier = c.Name })];
        // This must be filled before the scene below is put together, which reads it twice.
        part.cardTransList = [.. cards.Select(c => Artist(c.Name, c.Picture.Name))];
        // The show goes on tour, and its ring comes along.
        (Place At, Mood Hour)[] tour = [(Place.Restaurant, Mood.Evening), (Place.Farm, Mood.Night), (Place.Theatre, Mood.Evening), (Place.Circus, Mood.Night)];
        // Each step gets a page in its act's town, so the eight pages keep pace with the eight
        // questions. Zip stops at the shorter list: a fifth act without a fifth town would have
        // questions but no pages. The numbers in now are places in cards, and each group must hold
        // the one who is called: "7,1,0" is farmer, programmer and astronaut, for the two steps
        // that want astronaut and farmer. From -220 in steps of 430 they stand at -220, 210 and
        // 640.
        return On(Place.Circus, Scene(part,
        [
            WithEachQuestion(tour.Zip(show, (town, act) => act.Select(step =>
                Page(town.At, town.Hour, Ring(), Spotlight(215, foot: -330), Plank(0, -462, 1640, 100), Text(step.Line, 50, 0, -462, 1560, weight: 700)))).SelectMany(pages => pages)).Fill(),
            // Three of them at a time, so near that one sees what they are.
            AsOne(new AFewAtATime { things = part.cardTransList, now = ["4,3,0", "7,1,0", "7,1,0", "6,2,4", "6,2,4", "2,5,1", "2,5,1", "2,5,1"], from = -220, step = 430 }),
            Friend("zarir", -740, Pose.Point, 1.1f, -350, wears: "🎩"),
            .. part.cardTransList,
            Later(Named("cheer", AsOne(new Confetti()))),
        ]));

        // They stand in the ring with what their work needs. Who is called comes forward, and it flies over the ring.
        static Node Artist(string name, string who)
        {
            // Chef is the case without a name, so a new or misspelt artist would turn up with a
            // pot of soup and no error.
            var (waits, holds, acts, flies, sound) = name switch
            {
                "astronaut" => (Pose.Hold, "🚀", Pose.Jump, "🚀", "fx:whoosh"),
                "farmer" => (Pose.Hold, "🥕", Pose.Dig, "🥕", "fx:pop"),
                "dancer" => (Pose.Dance, null, Pose.Dance, "🎶", "fx:music"),
                "doctor" => (Pose.Stand, null, Pose.Kneel, "🩹", "fx:tap"),
                "pilot" => (Pose.Hold, "✈️", Pose.Wave, "✈️", "fx:whoosh"),
                "programmer" => (Pose.Type, null, Pose.Type, "🤖", "fx:ding"),
                "judge" => (Pose.PointUp, Gavel, Pose.PointUp, Gavel, "fx:knock"),
                _ => (Pose.Hold, "🍲", Pose.Cook, "🍲", "fx:bounce"),
            };
            // Within this function the name Artist means this inner one, so the calls below don't
            // go round in a circle. The dancer is a whole picture, and pose and thing have no
            // effect on her. That hangs on the sprite's name being the same text as Dancer.
            Node Artist(Pose pose, string? holds = null) => who == Dancer ? Pic(Dancer, 0, 20, 640) : Friend(who, 0, pose, .88f, -310, holds);
            // Coming forward means growing a little and sinking. A friend's height is -310 and a
            // picture's is 20, so each needs its own goal: -360 is 50 lower, and -50 is 70 lower.
            return Playing(name, 0, 20, 430, 640, Artist(waits, holds),
                Artist(acts, name == "judge" ? Gavel : null).Grows(1.1f, .05f, .5f).Moves(0, who == Dancer ? -50 : -360, .05f, .5f),
                Pic(flies, 190, 120, 260).Moves(-190, 340, .1f, .9f).Sounds(sound, .1f));
        }
    }

    // Mouse wants to see the world, and travels in other people's suitcases.
    public Node V8()
    {
        // Six suitcases, each with a clue, its owner, Mouse's reply and the scene she lands in.
        // Afterwards the pages are taken out of the first child that has TurnsWithQuestions;
        // without such a child, First throws. ToArray copies the list before the loop, because
        // adding nodes elsewhere may change the one being read.
        var scene = By(new C10_L12_V8(), () => AskOnPages(Place.Station, "mouse",
            Lost(Mood.Night, "A map of the moon! Whose suitcase is this?", "astronaut", "This isn't cheese! It's only the moon!", ["chef", "astronaut", "farmer"],
                Page(Place.Space, Pic("🌏", -640, 200, 330), Friend(Astronaut, -200, Pose.Jump, 1.05f, -400), Friend("mouse", 470, Pose.Cry, 1.75f, -420))),
            Lost(Mood.Evening, "Coffee and a keyboard! Who works at night?", "programmer", "I drank his coffee. Now I can't sleep!", ["programmer", "farmer", "judge"],
                View(Place.LivingRoom, Mood.Night, 1.3f, Friend(Programmer, -300, Pose.Type, 1.2f, -420), Friend("mouse", 470, Pose.Jump, 1.75f, -400, "☕").Feels(Feeling.Surprised).Bobs(0, 60, .2f, .3f).Bobs(0, 60, .8f, .3f))),
            Lost(Mood.Day, "These shoes never walk. They need music!", "dancer", "Look at me! I can dance, too.", ["judge", "chef", "dancer"],
                View(Place.Theatre, Mood.Evening, 1.2f, Spotlight(-300), Spotlight(330), Friend(Dancer, -300, Pose.Dance, 1.8f, -420), Friend("mouse", 330, Pose.Dance, 1.75f, -420).Wears("🎀", 0))),
            Lost(Mood.Evening, "I can smell dinner in this suitcase.", "chef", "I'm not in the soup! I'm only washing my feet.", ["chef", "astronaut", "programmer"],
                View(Place.Restaurant, Mood.Evening, 1.3f, Friend(Chef, -360, Pose.Head, 1.15f, -420).Feels(Feeling.Surprised), Near("open pot", 340, -190, 660), Friend("mouse", 340, Pose.Wave, 1.5f, -200).Meant(), Near("open pot front", 340, -190, 660))),
            Lost(Mood.Rain, "A little wooden hammer! Who wants silence?", "judge", "I didn't eat the cheese! Well, not all of it.", ["dancer", "judge", "farmer"],
                View(Place.Library, Mood.Evening, 1.25f, Friend(Judge, -360, Pose.PointUp, 1.2f, -420, Gavel), Desk(-360), Friend("mouse", 360, Pose.Shrug, 1.75f, -420), Pic("🧀", 720, -310, 260))),
            Lost(Mood.Evening, "Eggs! Who gets up with the hens?", "farmer", "At five? I'm going home!", ["pilot", "doctor", "farmer"],
                View(Place.Farm, Mood.Night, 1.3f, Friend(Farmer, -260, Pose.Dig, 1.15f, -420), Friend("mouse", 480, Pose.Walk, 1.7f, -420, "🧳").FacingRight().Moves(620, -420, .2f, 2)))));
        // The pictures come first, and the script turns them.
        foreach (var (i, page) in scene.Children.First(child => child.Get<TurnsWithQuestions>() is not null).Children.ToArray().Index()) scene.Add(page, i);
        // As i counts along with the pages, they keep their order among the scene's children.
        return scene;

        // Three owners stand at 90, 440 and 790, and at 320 wide they leave gaps of 30. Zip would
        // drop a fourth name without a word, and the answer has to be one of the three. Owner is
        // called twice for each spot, so its two pictures are separate nodes. The suitcase comes
        // after Mouse in the list and hides her from -240 up to its top edge at -50.
        static QuestionPage Lost(Mood hour, string line, string answer, string reply, IReadOnlyList<string> three, Node there) => new QuestionPage(line, answer, View(Place.Station, hour, 1.3f,
        [
            // Only she sees what is in it.
            Friend("mouse", -500, Pose.Wave, 1.5f, -240).Meant(), Lid(-500),
            .. three.Zip([90f, 440, 790], (name, x) => Spot(name, x, -60, 320, 680, Owner(name, x), Owner(name, x))),
        ]), reply).Then(there);

        // Everything hangs on x, so the suitcase can stand anywhere. Two sides times two heights
        // give the four corners; .96 pulls them in to about 274, where they still end inside the
        // half width of 310.
        static Node Lid(float x) => AsOne(
            Box(x, -225, 620, 350, 50, "#9A6240", "#6E3F26"), AsOne(new[] { -190, 190 }.Select(side => Box(x + side, -225, 50, 350, 6, "#C98A55", "#94572B"))),
            Box(x, -45, 190, 26, 13, "#5B3420"), AsOne(new[] { -285, 285 }.SelectMany(side => new[] { -75, -375 }.Select(y => Oval(x + side * .96f, y + 2, 60, 56, "#FFD35C", "#D9A02F")))));

        // The programmer is the case for the rest, so an unknown name would look like one.
        static Node Owner(string name, float x) => name switch
        {
            "pilot" => Friend(Pilot, x, Pose.Think, .9f, -420),
            "doctor" => Friend("🧑🏻‍⚕️", x, Pose.Stand, .9f, -420),
            "farmer" => Friend(Farmer, x, Pose.Stand, .85f, -420),
            "judge" => Friend(Judge, x, Pose.Think, .92f, -420),
            "astronaut" => Friend(Astronaut, x, Pose.Stand, .8f, -420),
            "chef" => Friend(Chef, x, Pose.Think, .85f, -420),
            "dancer" => Friend(Dancer, x, Pose.Stand, 1.3f, -420),
            _ => Friend(Programmer, x, Pose.Think, .92f, -420),
        };
    }
}
