/*
 * Holds the data of a lesson on six words and builds its scenes, one Node per method. The words
 * array is the source: V3 makes letters and sentences from it, V5 adds a riddle and a picture, and
 * V7 retells it on six pages. V4 and V8 search a landscape instead, where a question finds its
 * spot by the word's text. Paint runs when the module loads and names the pictures that V5 later
 * asks for, so both must spell those names alike. Lists that belong together are matched by
 * position, not by key.
 */
using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>U to Z: Zebra drives her van through the rain. There is one umbrella, and there are six friends.</summary>
public sealed partial class C1_L23 : Lesson
{
    public override (string Title, string Emoji) Cover => ("U, V, W, X, Y, Z", "🦓");

    /// <summary>
    /// Eight entries, as many as there are Hosts and scenes V1 to V8; change the two lists
    /// together.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Street,
        Place.Hills,
        Place.Classroom,
        Place.Street,
        Place.LivingRoom,
        Place.Playground,
        Place.Park,
        Place.River,
    ];

    public override string[] Hosts => ["fox", "fox", "pip", "fox", "fox", "pip", "fox", "pip"];

    /// <summary>
    /// One constant for the picture, the friend and the speaker, because all of them are looked up
    /// by this string.
    /// </summary>
    const string zebra = "🦓";

    /// <summary>
    /// The order counts: riddles and the retold sentences of V7 are matched to it by position. Text
    /// is a key as well: LetterOf tests for "fox", V5 builds picture names from it, and the
    /// questions of V4 and V8 repeat it by hand, so a renamed word must be renamed there too.
    /// </summary>
    static readonly Word[] words =
    [
        new("umbrella", "☂️", "U, u! It sits on the umbrella.", "It's raining! What do we need?"),
        new("van", "🚐", "V, v! It rides on the van.", "Beep, beep! Who is on the street?"),
        new("water", "🫗", "W, w! It has a bath.", "I'm thirsty! What can I drink?"),
        new("fox", Doing("fox", Pose.Wave), "X! Hear the X in fox!", "Who has a wet, orange tail?"),
        new("yo-yo", "🪀", "Y, y! Up and down it goes!", "What goes up and down?"),
        new("zebra", zebra, "Z, z! It counts black and white.", "Who is black and white?"),
    ];

    /// <summary>
    /// Puts the rain into the backdrop itself, so a scene built on it needs no rain of its own.
    /// </summary>
    static Backdrop Wet(Place place) => new(place, Mood.Rain);

    // Its front is at the left. Zebra leans out there, and whoever rides along looks out of the windows.
    static Node Van(float x, float size, params string[] riders) => Group("van", x, Wheels(size), size, size,
    [
        Pic("🚐", 0, 0, size),
        .. riders.Select((who, i) => Pic(
            Role.Of(who).Head,
            SideBySide(riders.Length, size * .15f).ElementAt(i) - size * .005f,
            size * .03f, size * .16f)),
        riders.Length > 0 ? null! : Group("driver", -size * .2f, size * .12f, size * .3f, size * .26f,
            new Mask { Radius = 24 },
            Pic(zebra, size * .16f, -size * .19f, size * .64f)),
    ]);

    // So high it stands on the road.
    static float Wheels(float size) => size * .4f - 335;

    /// <summary>
    /// The order shows in V8, which takes the first five and so leaves out the panda. There the
    /// third head is the middle one: the x values run from -60 - 2 * 86 = -232 to -60 + 2 * 86 =
    /// 112.
    /// </summary>
    static readonly string[] friends = ["pip", "fox", "bear", "rabbit", "mouse", "panda"];

    /// <summary>
    /// Fox is taught for its last letter, the others for their first: "yo-yo" gives "Y". The
    /// invariant culture keeps the capital the same on every device. An empty Text would throw at
    /// the range.
    /// </summary>
    static string LetterOf(Word word) => word.Text == "fox" ? "X" : word.Text[..1].ToUpperInvariant();

    /// <summary>
    /// Works on copies made by "with", so the sentences in words stay as they are for the other
    /// scenes. "van" becomes "V is for van."; fox needs its own sentence because X doesn't begin
    /// the word.
    /// </summary>
    public Node V3() => Tracing([.. words.Select(w => (
        LetterOf(w),
        w with { Sentence = w.Text == "fox" ? "X is in fox and in box." : $"{LetterOf(w)} is for {w.Text}." }))]);

    // It still rains. In the end there is an umbrella for everybody.
    public Node V4()
    {
        // Kept in a variable because the same node is used twice: it stands in the park, and the
        // umbrella's Instead refers to it. A second Friend("pip") would be another node. The
        // cheering pip has the same x and size, so he appears where the worried one stood.
        var wet = Friend("pip", -560, Pose.Think, .8f).Feels(Feeling.Worried);
        // Each question names its spot by the second string, which must equal the spot's first
        // argument; the order of the questions is free, and V8 even asks for some spots twice. The
        // times inside a spot hang together. The van leaves from .2 for 1.1, so it is gone at 1.3,
        // when it jumps to the right side in .01 and drives in at 1.4. The wilted flower leaves at
        // .9, the moment the sunflower comes. Shift one of them and the others must shift too.
        return new CardQuizPart().LooksFor(Place.Park,
            [wet, Flat("stump", -290, -220, 150, 220, "#A8784E", 26)],
            [
                // It comes down behind all of them.
                Spot("umbrella", -800, -160, 270, 330, Pic("☂️", -800, -160, 300),
                    new Instead { of = wet },
                    Pic("☂️", -800, -160, 300).Moves(60, 215, .1f, .9f).Grows(4.6f, .1f, .9f).Sounds("fx:whoosh", .1f),
                    Friend("pip", -560, Pose.Cheer, .8f).Feels(Feeling.Happy)),
                Spot("zebra", 760, -120, 330, 390, Pic(zebra, 760, -130, 400),
                    Pic(zebra, 760, -130, 400).Bobs(0, 110, .1f).Bobs(0, 110, .8f), Pic("💦", 760, -290, 330).Comes(.7f).Leaves(1.6f)),
                // Out at the left, and in again at the right.
                Spot("van", 500, 80, 330, 240, Pic("🚐", 500, 70, 330),
                    Pic("🚐", 500, 70, 330).Moves(-1200, 70, .2f, 1.1f).Moves(1200, 70, 1.3f, .01f).Moves(500, 70, 1.4f, .7f)
                        .Sounds("tune@tuba:F4:0.14 F4:0.25", .1f)),
                Spot("fox", 190, -120, 310, 440, Friend("fox", 190, Pose.Wave, .85f),
                    Friend("fox", 190, Pose.Ears, .85f).Turns(-9, .1f, .12f).Turns(9, .25f, .2f).Turns(-9, .5f, .2f).Turns(9, .75f, .2f).Turns(0, 1, .2f),
                    Pic("💦", 390, -60, 170).Comes(.2f).Leaves(1.5f),
                    Pic("💦", 0, -60, 170).Turned(180).Comes(.4f).Leaves(1.5f)),
                // What was thirsty is a sunflower.
                Spot("water", -270, -5, 240, 230, AsOne(Pic("🥀", -120, -240, 200), Pic("🫗", -270, -10, 240)),
                    Pic("🥀", -120, -240, 200).Leaves(.9f),
                    Pic("🫗", -270, -10, 240).Wobbles(8, .1f),
                    Pic("💧", -170, -60, 90).Moves(-120, -200, .2f, .6f).Leaves(.8f),
                    Pic("🌻", -110, -170, 330).Comes(.9f).Sounds("fx:pop", .9f)),
                Spot("yo-yo", 480, -240, 200, 200, Pic("🪀", 480, -240, 200),
                    Pic("🪀", 480, -240, 200).Bobs(0, 260, .1f, .35f).Bobs(0, 260, .8f, .35f).Bobs(0, 260, 1.5f, .35f)),
            ],
            ("Beep, beep! Who is on the street?", "van"),
            ("The flower is thirsty! What can it drink?", "water"),
            ("Who has a wet, orange tail?", "fox"),
            ("What goes up and down?", "yo-yo"),
            ("Who is black and white?", "zebra"),
            ("It's raining! What do we need?", "umbrella")).In(Mood.Rain);
    }

    // What the riddles tell.
    [ModuleInitializer]
    internal static void Paint()
    {
        // Paint is a module initializer, so it runs before V5 can ask for a picture, and it has to
        // stay static, without parameters and without a result. The pieces come as a function, so
        // they are built when the painter calls for them and not while the module loads. The mask
        // is as large as the shape, 500 by 500, and cuts off what reaches beyond it.
        static void Scene(string name, Func<IEnumerable<IPiece?>> pieces) => Sprite.Paint($"riddle of {name}", 512, () => Group("", 0, 0, 500, 500,
        [
            new Shape { Color = "#CFEBFF", Bottom = "#BFE8A9", Radius = 50 },
            new Mask { Radius = 50 },
            .. pieces(),
        ]));
        Scene("umbrella", () => [Pic("🌧️", -150, 180, 170), Pic("☂️", 60, 90, 340), Friend("fox", -20, Pose.Cheer, .7f, -240).Feels(Feeling.Happy)]);
        // Van would set itself on the road at 470 * .4 - 335 = -147; At overrides that and brings
        // it near the middle of the picture.
        Scene("van", () => [Van(0, 470).At(0, -20)]);
        Scene("water", () => [Pic("🫗", 120, 20, 260), Friend("fox", -110, Pose.Mouth, .8f, -240)]);
        // The head follows the mirror in the list, so it lies on the glass and looks like a
        // reflection.
        Scene("fox", () => [Pic("🪞", 110, 10, 400), Pic(Role.Of("fox").Head, 110, 20, 190), Friend("fox", -140, Pose.Wave, .7f, -240)]);
        // The string reaches down to 60 - 85 = -25 and the yo-yo's square up to -80 + 95 = 15. The
        // overlap hides the string's end, as the yo-yo is drawn later.
        Scene("yo-yo", () => [Friend("jun", -90, Pose.Point, .9f, -240), Flat("string", 110, 60, 6, 170, Color.SoftInk, 3), Pic("🪀", 110, -80, 190)]);
        Scene("zebra", () => [Pic(zebra, 60, -10, 440), Pic("📖", -130, -150, 190)]);
    }

    /// <summary>
    /// In the order of words: V5 zips the two, and a line in the wrong place would ask for the
    /// wrong word without any error.
    /// </summary>
    static readonly string[] riddles =
    [
        "It's raining on my nose! Which word?",
        "Zebra drives it. Read its name.",
        "I drink it. Where is its name?",
        "That's me! Which word is it?",
        "Down, up, down! What is this?",
        "She's black and white. Read!",
    ];

    /// <summary>
    /// Zip stops at the shorter list, so a word without a riddle would drop out of the scene. The
    /// picture name, such as "riddle of van", has to match what Paint registers letter by letter.
    /// </summary>
    public Node V5() => ChooseTheWord([.. words.Zip(riddles, (word, line) => word with { Picture = $"riddle of {word.Text}", Question = line })]);

    /// <summary>
    /// Box isn't one of the lesson's words, so the three are made here, with sentence and question
    /// left empty. Two of them end in X, as the sentence in V3 says.
    /// </summary>
    public Node V6() => TapTheLetter([new("van", "🚐", "", ""), new("fox", "🦊", "", ""), new("box", "📦", "", "")], wholeWord: true);

    // The sun is back, and so are the shadows.
    public Node V7()
    {
        // Makes a page as large as the world, so the coordinates below count from the middle of
        // the screen.
        static Node After(params IEnumerable<IPiece?> with) => Group("page", 0, 0, World.Width, World.Height, with);
        // Sentences and pages both follow the order of words; a new word needs one of each at the
        // same place. Changes that belong together share a time: on the first page the open
        // umbrella leaves, the closed one comes and the bear takes hold, all at 1.9.
        return Shadows(words.Retold(
            "The sun is here! Close the umbrella.",
            "Zebra washes her van.",
            "The water goes back to the river.",
            "Fox has an X and a dry tail.",
            "Now Jun can play with his yo-yo.",
            "Zebra sleeps in the sun. Z, z, z!")).ToldOn(
            After(
                Big("☀️", 420, 330, 270).Comes(.3f),
                Figure("☂️", 60, 130, 440).Leaves(1.9f),
                Pic("🌂", 130, -120, 330).Comes(1.9f),
                Friend("bear", -220, Pose.Cheer).Does(Pose.Hold, 1.9f)),
            After(
                Pic("🚐", 330, -60, 760),
                Pic(zebra, -420, -130, 460).Turns(6, .6f, .4f).Turns(-4, 1.2f, .4f).Turns(6, 1.8f, .4f).Turns(0, 2.4f, .4f),
                Big("🧽", -110, 40, 170).Moves(120, 120, .6f, .8f).Moves(-60, -60, 1.5f, .8f),
                Big("🫧", 180, 30, 260).Comes(1),
                Big("🫧", 480, -60, 300).Comes(1.8f)),
            After(
                Friend("pip", -480, Pose.Point),
                Pic("puddle", 180, -290, 620).Grows(.3f, .8f, 2).Moves(700, -250, .8f, 2),
                Big("💧", 40, -120, 170).Moves(640, -180, .9f, 1.6f).Leaves(2.6f),
                Big("💧", 300, -60, 210).Moves(760, -160, .6f, 1.6f).Leaves(2.3f)),
            After(
                Friend("fox", -120, Pose.Dance, 1.3f),
                Pic("walking letter X", 430, -170, 400).Comes(.5f)),
            After(
                Friend("jun", -200, Pose.Hold, 1.2f),
                Pic("🪀", 150, -40, 260).Moves(150, -240, .3f, .5f).Moves(150, 0, .9f, .5f).Moves(150, -240, 1.5f, .5f).Moves(150, 0, 2.1f, .5f),
                Friend("pip", 560, Pose.Clap)),
            After(
                Big("☀️", 480, 330, 250),
                Pic(zebra, 60, -110, 560).Turns(7, .8f, 1.2f).Turns(3, 2.2f, 1.2f),
                Big("💤", -250, 190, 230).Comes(1.4f))).WithoutCards(LongVan());
    }

    // The shadows fall on its side.
    static Node LongVan() => Group("long van", 0, 245, 0, 0,
    [
        Panel("body", 0, 0, 1860, 370, Color.White),
        Flat("stripe", 0, -120, 1860, 44, "#9B7BE0", 0),
        .. SideBySide(2, 1260).Select(x => Pill("wheel", x, -185, 150, 150, "#5B2E6B")),
        .. SideBySide(2, 1260).Select(x => Pill("hub", x, -185, 66, 66, "#D9C9F2")),
    ]);

    // The rain is over, and has left a lake.
    public Node V8() => Closing(new CardQuizPart().LooksFor(Place.Hills,
        [
            Host(),
            Pic("🌳", 720, 130, 560),
            Scenic.Oval(250, -255, 700, 190, "#8FD8FF", "#4FA9EC"),
        ],
        [
            Playing("van", 330, -10, 340, 240, Pic("🚐", 330, -20, 340),
                Pic("🚐", 330, -20, 340).Bobs(-250, 0, .1f, .7f).Sounds("tune@tuba:F4:0.14 F4:0.25", .1f)),
            Playing("umbrella", -60, 95, 290, 390,
                AsOne(Pic("☂️", -60, 130, 290), Pic("🐌", -60, -60, 160)),
                [
                Pic("☂️", -60, 130, 290).Grows(1.5f, .1f, .3f).Moves(-60, 200, .1f, .3f),
                .. friends[..5].Select((who, i) => Pic(Role.Of(who).Head, -60 + (i - 2) * 86, 60, 115).Comes(.3f + i * .12f)),
                Pic("🐌", -60, -60, 160),
            ]),
            Playing("yo-yo", 590, 40, 180, 200, Hanging(0), Hanging(1)),
            Playing("zebra", 780, -170, 310, 330,
                Pic(zebra, 780, -170, 340),
                Pic(zebra, 780, -170, 340).Bobs(0, 120, .1f).Bobs(0, 120, .8f)),
            Playing("fox", -350, -130, 260, 400, Friend("fox", -350, Pose.Wave, .75f),
                Friend("fox", -350, Pose.Dance, .75f), Pic("walking letter X", -350, 240, 190).Comes(.1f)),
            Playing("water", 250, -255, 640, 170, Pic("🪷", 60, -240, 110),
                Pic("🪷", 60, -240, 110), Pic("⛵", 500, -195, 190).Moves(90, -195, .1f, 1.6f)),
        ],
        ("I see a van. Do you?", "van"),
        ("z, z, z! Who likes the rain?", "zebra"),
        ("There are six of us under it.", "umbrella"),
        ("It goes up. It goes down.", "yo-yo"),
        ("w, w, w! Boats swim on it.", "water"),
        ("Who has an X in his name?", "fox"),
        ("u, u, u! The snail has it.", "umbrella"),
        ("Black, white, black, white! Who is it?", "zebra"),
        ("v, v, v! Beep, beep!", "van"),
        ("y, y, y! It has a string.", "yo-yo")), Grows.House);

    // From a branch, on its string.
    static Node Hanging(int runs)
    {
        // Built anew for each call, since V8 needs two nodes, one at rest and one that plays. Both
        // start at the same place, so nothing jumps when they change. Zero means rest, and any
        // other number gives the same three swings, begun .7 apart.
        var yoyo = Pic("🪀", 590, 40, 170);
        return runs == 0 ? yoyo : yoyo.Bobs(0, 190, .1f, .35f).Bobs(0, 190, .8f, .35f).Bobs(0, 190, 1.5f, .35f);
    }
}
