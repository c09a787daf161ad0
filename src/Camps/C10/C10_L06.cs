/*
 * Stages a magic-show lesson: its cover, places, hosts and words, a story in V1 and a hat-finding
 * game in V2. Paint registers the word pictures by name when the module loads, so the constants
 * that name them are shared by Words and the drawing code. V1 passes a list of spoken lines and
 * pages to Story, and builds the pages from Stage for the performers and House for the spectators.
 * V2 keeps speaker, line and page together in one table, from which it fills both the part's data
 * and the scene. Its hats report touches to that same part.
 */
namespace Kestova.Camps;

/// <summary>Fox is a magician whose assistant does all the work. In the end he disappears, and eats popcorn in the audience.</summary>
public sealed partial class C10_L06 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The magic show", "🎩");

    /// <summary>
    /// Nine entries, as many as in Hosts, so a change to one list needs the same change in the
    /// other. The first fits V1, which plays in the theatre with the fox, and the second V2, which
    /// opens at the circus with Zarir.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Theatre,
        Place.Circus,
        Place.Theatre,
        Place.Street,
        Place.Party,
        Place.Circus,
        Place.Theatre,
        Place.Circus,
        Place.Theatre,
    ];

    public override string[] Hosts => ["fox", "zarir", "zarir", "fox", "pip", "mouse", "mouse", "zarir", "fox"];

    /// <summary>
    /// The second argument is the picture of the word. Five of them are names that Paint registers,
    /// while the dove is a plain emoji and needs no painting.
    /// </summary>
    public override Word[] Words =>
    [
        new("magician", Magician),
        new("assistant", Assistant),
        new("audience", Audience),
        new("dove", Dove),
        new("appear", Appear),
        new("disappear", Disappear),
    ];

    public override Phrase[] Phrases => ["What will happen next?", "The scarf will turn into a dove.", "It won't disappear!"];

    public override Phrase[] Tale => ["Fox is a magician for one evening.", "His last trick makes the magician himself disappear."];

    const string Hat = "🎩", Wand = "🪄", Dove = "🕊️", Scarf = "silk-scarf";
    /// <summary>
    /// Each is the name under which Paint registers a picture and by which Words asks for it. Using
    /// the constant on both sides keeps the two from drifting apart.
    /// </summary>
    const string Magician = "magician", Assistant = "assistant", Audience = "audience", Appear = "appear", Disappear = "disappear";

    /// <summary>
    /// The runtime calls this by itself before other code of the module is used, so the names are
    /// known when a lesson asks for them. For that it has to stay static, without parameters or
    /// result, and reachable from the whole module.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Registers "red-hat", "blue-hat" and "green-hat" from one drawing. The loop variables are
        // new in each round, so each lambda keeps its own colour even if it runs after the loop.
        // Light and brim are derived from that colour, and a further hat needs only another pair
        // here.
        foreach (var (name, colour) in new[] { ("red", Color.Red), ("blue", Color.Blue), ("green", Color.Green) })
            Sprite.Paint($"{name}-hat", () =>
            [
                Flat("crown", 0, 40, 360, 430, colour, 40),
                Flat("light", -120, 60, 50, 330, colour.Lighter(.3f), 25),
                Flat("band", 0, -90, 364, 80, Color.White, 0),
                Pill("brim", 0, -180, 590, 100, colour.Darker(.2f)),
            ]);
        // Hat and wand are separate pictures at fixed spots, not worn or held by the fox, so
        // another pose or size for him means moving them by hand.
        Sprite.Paint(Magician, () => [Pic(Doing("fox", Pose.Point), 0, -50, 500), Pic(Hat, 20, 215, 210), Pic(Wand, -230, 100, 210)]);
        Sprite.Paint(Assistant, () => [Pic(Doing("mouse", Pose.Stand), -70, -30, 560), Pic(Hat, 180, -60, 260), Pic("⭐", 180, 130, 110)]);
        // Zip pairs each face with a spot and stops at the shorter side: a seventh animal would be
        // left out without a word unless InRows gives a seventh spot too.
        Sprite.Paint(Audience, () =>
        [
            .. new Sprite[] { "🐻", "🐼", "🐰", "🐱", "🐶", "head of a frog" }.Zip(InRows(6, 3, 195, 230, 0, 60), (who, at) => Pic(who, at.X, at.Y, 200)),
            Flat("seats", 0, -235, 590, 130, Color.Red, 40),
            Pic("👏🏻", 0, -190, 190),
        ]);
        Sprite.Paint(Appear, () =>
        [
            Pic("🌹", 0, 90, 400),
            Pic(Hat, 0, -170, 330).Turned(-180),
            Pic("✨", -190, 170, 180),
            Pic("✨", 190, 170, 180),
        ]);
        // Rose and upturned hat have the same places and sizes as in Appear, so the two pictures
        // read as a pair that differs in the pale rose and the smoke. Move them in both or in
        // neither.
        Sprite.Paint(Disappear, () => [Pale(Pic("🌹", 0, 90, 400)), Pic(Hat, 0, -170, 330).Turned(-180), Pic("💨", 170, 130, 280)]);
    }

    /// <summary>
    /// Changes the node it is given and hands the same one back, so that it fits inside a list of
    /// pieces. Pass it a freshly made node, or the fading shows wherever else that node is used.
    /// </summary>
    static Node Pale(Node thing)
    {
        thing.Opacity = .3f;
        return thing;
    }

    /// <summary>He's a magician as long as the hat stays on.</summary>
    static Node Conjurer(float x, Pose pose = Pose.Stand, float size = 1.2f, Sprite? holds = null) => Friend("fox", x, pose, size, Feet, holds, Hat);

    /// <summary>The same above a sentence.</summary>
    static Node Fox(float x, Pose pose, float size = 1.1f, Sprite? holds = null) => Friend("fox", x, pose, size, holds: holds, wears: Hat);

    /// <summary>It's evening: a cloth full of stars, a light on whoever does magic, and ears in the first row.</summary>
    static Node Stage(float zoom, params IEnumerable<IPiece?> with) => View(Place.Theatre, zoom, 0, 40,
    [
        Grounds.Stretched("boards", 0, -380, 1960, 340, "#DBA273"), Stretched("scenery/backcloth", 0, 180, 1960, 780), Box(0, -212, 1960, 30, 0, "#FFD15C", "#C98A2E"),
        Near("velvet", -860, 120, 950), Near("velvet", 860, 120, 950).Mirrored(), Near("pelmet", 0, 470, 1960), Spotlight(-300, 620), Spotlight(380, 620), .. with,
        .. new[] { ("rabbit", -870f), ("bear", 880) }.Select(who => Pic(Silhouette(Doing(who.Item1, Pose.Stand), "#2A1E4E"), who.Item2, -560, 620)),
    ]);

    /// <summary>The seats, seen from there.</summary>
    static Node House(float zoom, params IEnumerable<IPiece?> with) => View(Place.Theatre, Mood.Evening, zoom, 0, 40, [.. BackRows(), .. with]);

    /// <summary>Who sits in the first row, seen from the stage.</summary>
    static IEnumerable<Node> Seats(Pose pose, params IReadOnlyList<string> who) =>
    [
        .. who.Zip(SideBySide(who.Count, 380), (name, x) => Friend(name, x, pose, 1.05f, -500).Meant()),
        Box(0, -440, 1960, 190, 40, "#D93A48", "#9C2230"),
    ];

    /// <summary>
    /// Twelve pages in the order they are told. When the fox steps into the box, his Leaves(1.7f)
    /// matches the first interval of the smoke list, during which an empty group has its turn, so
    /// the first puff comes just as he goes; change both together. Four intervals stand for four
    /// turns. After that the hat lies alone on the stage, which is why the last page seats the fox
    /// in the audience with Friend and not with Conjurer, who wears it.
    /// </summary>
    public Node V1() => By(new C10_L06_V1(), () => Story(
        ([("fox proud", "Good evening, ladies and gentlemen! I'm the magician.")],
            Stage(1.1f, Friend("fox", 0, Pose.Bow, 1.4f, Feet).Does(Pose.Shoulders, 2).OnFace(Pic(Hat, 0, 0, 0), -.24f, .95f))),
        ([("mouse friendly", "And I'm his assistant. He's over here, everybody.")],
            Stage(1.3f, Friend("mouse", -400, Pose.Point, 1.8f, Feet), Friend("fox", 360, Pose.Stand, 1.4f, Feet).OnFace(Pic(Hat, 0, 0, 0), -.2f, .95f))),
        ([("fox proud", "The scarf will turn into a dove. One, two, three!")],
            Stage(1.1f,
                Friend("mouse", 520, Pose.Hold, 1.6f, Feet, Scarf),
                Conjurer(-280, Pose.Point, 1.4f, Wand),
                new AnimateObjectListC10_L06 { anim_interval = .25f, isOneplay = true }.Turns(
                    Pic("✨", 100, 130, 170),
                    Pic("✨", 220, 60, 190),
                    Pic("✨", 340, -20, 170)))),
        // Somebody misses it.
        ([("bear laughs", "It turned into socks!")],
            Stage(1.5f,
                Friend("bear", -580, Pose.Laugh, 1.3f, Feet),
                Conjurer(-20, Pose.Hold, 1.35f, "🧦").Feels(Feeling.Surprised),
                Friend("panda", 1200, Pose.Jump, 1.2f, Feet).Wears(Clothes.Barefoot).Feels(Feeling.Surprised).Moves(600, Feet, .4f, 1.2f))),
        ([("mouse", "Say the magic word first!")],
            Stage(1.7f, Conjurer(330, Pose.Listen, 1.4f), Friend("mouse", -200, Pose.Mouth, 1.9f, Feet))),
        ([("fox happy", "Please? Oh! A dove! And another one!")],
            Stage(1.2f,
                Conjurer(0, Pose.Cheer, 1.4f),
                // One on each paw, and one flies off with the scarf.
                Pic(Dove, -1100, 400, 300).Moves(-330, 330, .2f, .7f),
                Pic(Dove, 1100, 400, 300).Mirrored().Moves(330, 330, .6f, .7f),
                AsOne(Pic(Dove, 0, 0, 380), Pic(Scarf, 30, -170, 260)).At(-1200, -100).Moves(640, -40, .9f, 1.1f))),
        ([("pip happy", "What will happen next?")],
            House(1.6f, Seats(Pose.Clap, "bear", "pip", "panda", "rabbit"))),
        ([("fox", "My assistant will disappear in this box.")],
            Stage(1.1f,
                Conjurer(-540, Pose.Point, 1.35f),
                Pic("magic-box", 90, -50, 740),
                Friend("mouse", 650, Pose.Head, 1.7f, Feet).Feels(Feeling.Scared))),
        ([("mouse angry", "No, I won't disappear! It's dark in there.")],
            Stage(1.6f, Pic("magic-box", 480, 0, 880).Floating(), Friend("mouse", -330, Pose.Refuse, 2, Feet))),
        ([("fox", "It's easy, look! You just go in and …")],
            Stage(1.2f,
                Friend("mouse", -640, Pose.Shrug, 1.7f, Feet),
                Pic("magic-box", 260, -50, 780),
                Conjurer(-260, Pose.Run, 1.1f).FacingRight().Moves(300, -330, .4f, 1.1f).Leaves(1.7f),
                new DelayObjectListC10_L06 { anim_interval = [1.7f, .3f, .3f, .5f] }.Turns(
                    Group("nothing yet", 0, 0, 0, 0),
                    Pic("smoke", 300, 20, 360),
                    Pic("smoke", 300, 60, 560),
                    Pic("smoke", 300, 110, 760)))),
        ([("mouse surprised", "He's gone! That wasn't the plan!")],
            Stage(1.5f, Pic("magic-box", 500, 0, 880).Floating(), Friend("mouse", -330, Pose.Head, 1.9f, Feet), Pic(Hat, 60, -270, 330))),
        ([("fox", "Psst, Bear! Is this magician any good?")],
            House(1.8f,
                Friend("bear", -520, Pose.Stand, 1.35f, -520).Feels(Feeling.Surprised).Meant(),
                Friend("fox", 40, Pose.Eat, 1.4f, -500, "🍿").Meant(),
                Friend("panda", 600, Pose.Stand, 1.3f, -520).Meant(),
                Box(0, -450, 1960, 170, 40, "#D93A48", "#9C2230")))));

    // Under each hat is somebody else.
    public Node V2()
    {
        // Made before the table, because Hats hooks this part's click handlers to the nodes while
        // the pages are being built. The orders below carry the riddle: the dove is under red,
        // which moves from -180 to 260 in the dance. The egg is neither under red nor green, so it
        // is under blue, at -180 in the third order. The mouse is under green, at 700 in the last.
        var part = new C10_L06_V2();
        // What goes under a hat goes through smoke, and the hats never stand as before: who listens knows where it is.
        string[] first = ["red", "blue", "green"], danced = ["green", "red", "blue"], again = ["blue", "green", "red"], last = ["blue", "red", "green"];
        (string Who, string Line, Node Page)[] show =
        [
            ("zarir happy", "I've got three hats: a red one, a blue one and a green one.", View(Place.Circus, Mood.Day, 1.1f, Hats(""), Zarir(Pose.Cheer))),
            ("zarir", "My dove goes under the red hat. Good night, dove!",
                View(Place.Circus, Mood.Day, 1.4f, Hats(""), Pic(Dove, -480, 200, 330).Moves(260, 340, .2f, .8f).Leaves(1.3f), Smoke(1), Zarir(Pose.Point))),
            ("zarir", "The hats dance, and the music stops. Where will she appear?", View(Place.Circus, Mood.Day, 1.3f, Hats("red", danced), Zarir(Pose.Dance))),
            ("zarir surprised", "You've got a good memory! Now it's the egg's turn.",
                View(Place.Circus, Mood.Day, 1.6f, Stands(), On("green", danced), On("blue", danced), Pic(Dove, PlaceOf("red", danced), 0, 380).Moves(PlaceOf("red", danced), 330, .3f, 1), Zarir(Pose.Hold, "🥚"))),
            ("zarir", "The egg isn't under the red hat, and it isn't under the green one.", View(Place.Circus, Mood.Evening, 1.2f, Hats("", again), Smoke(.1f), Zarir(Pose.Refuse))),
            ("zarir shy", "I've forgotten where it is. Can you tap the right one?", View(Place.Circus, Mood.Evening, 1.5f, Hats("blue", again), Zarir(Pose.Head))),
            ("mouse happy", "I want to disappear, too!",
                Stage(1.3f, Stands(), On("red", again), Pic("🥚", PlaceOf("blue", again), -20, 320), On("green", again), Friend("mouse", -620, Pose.Cheer, 1.8f, Feet), Smoke(1.4f))),
            ("zarir worried", "Mouse? Mouse! Which hat are you under?", Stage(1.1f, Hats("", last), Zarir(Pose.Shout))),
            ("mouse", "My hat is the colour of grass.", Stage(1.4f, Hats("green", last), Zarir(Pose.Listen))),
            ("zarir happy", "Here she is, and she's wearing the egg!", Stage(1.7f, Friend("mouse", 330, Pose.Cheer, 2, Feet, wears: "🥚"), Zarir(Pose.Clap))),
        ];
        // Text, sound and page come from the same row, so a new row in the table is all that a new
        // step needs.
        part.data = [.. show.Select(s => new Data { obj = s.Page, txt = [s.Line], sound = [Spoken(s.Line, s.Who)] })];
        // The table is an array, so its pages are built once, and the scene gets the very nodes
        // that the data points to. As a lazy query it would build a second set here.
        return Scene(part, show.Select(s => s.Page));

        static Node Zarir(Pose pose, Sprite? holds = null) => Friend("zarir", -730, pose, 1.2f, Feet, holds);
        // The three places are -180, 260 and 700, the same as those of the stands. "green" in the
        // last order has index 2, which gives -180 + 880 = 700. A colour missing from the order
        // gives index -1 and lands at -620, beside the stands, without an error.
        static float PlaceOf(string colour, string[] order) => -180 + Array.IndexOf(order, colour) * 440;
        // Whatever is neither red nor blue comes out green, a misspelt colour too.
        static Sprite Coloured(string colour) => Dyed(Hat, colour switch { "red" => "#E5484D", "blue" => "#3D9BFF", _ => "#3FAE5A" });
        // A single hat that can't be touched, for pages where one of the three is lifted and its
        // stand shows what was under it. Height 10 and size 430 are repeated in Hats, so that hats
        // look alike whether touchable or not.
        static Node On(string colour, string[] order) => Pic(Coloured(colour), PlaceOf(colour, order), 10, 430);
        // A puff at each of the three stands, all at the same moment, so the smoke doesn't tell
        // which hat is meant.
        static Node Smoke(float after) => AsOne(SideBySide(3, 440).Select(x => Pic("smoke", 260 + x, -130, 380).Comes(after)));
        static Node Stands() => AsOne(SideBySide(3, 440).Select(x => AsOne(Box(260 + x, -290, 330, 220, 20, "#7A4FC0", "#54309A"), Pic("⭐", 260 + x, -290, 130), Box(260 + x, -180, 400, 44, 20, "#FFD15C", "#E0A02E"))));

        // Where one is to be found, all three can be touched.
        Node Hats(string right, string[]? order = null) => Group("hats", 0, 0, 0, 0, [Stands(), .. first.Select(colour =>
        {
            // With nothing to find on the page, the hats are mere pictures and a touch on them
            // reports nothing. Without an order of its own, a page shows them as they first stood.
            if (right == "") return On(colour, order ?? first);
            var hat = Findable(colour, Coloured(colour), PlaceOf(colour, order ?? first), 10, 430);
            hat.Name = $"the {colour} hat";
            // Wrong hats leave here, so only the right one gets the button below.
            if (right != colour) return hat.Calls(part.WrongClick);
            // The nested braces add the handler to the button's Clicked list and don't replace the
            // list.
            hat.Add(new Button { Clicked = { { part.CorrectClick } } });
            return hat;
        })]);
    }
}
