/*
 * Builds a lesson about a princess whose things the dragon catches: tables of words, phrases,
 * places and hosts, and scene methods that each put together and return a tree of nodes. Paint
 * registers drawn pictures under names when the module loads, and words and scenes ask for them by
 * those names, so both sides have to agree. V4 is a search in which questions find their spots by
 * name and the light changes with the question. V5 lays a tracing page over a throne hall.
 */
namespace Kestova.Camps;

/// <summary>Wind in the castle! The dragon catches what flies out of the window.</summary>
public sealed partial class C3_L08 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The princess and the dragon", "🐉");

    public override Place[] Places =>
    [
        Place.Castle,
        Place.Castle,
        Place.Circus,
        Place.Castle,
        Place.Castle,
        Place.Castle,
        Place.Castle,
        Place.Theatre,
    ];

    public override string[] Hosts => ["pip", "pip", "zarir", "mouse", "owl", "fox", "rabbit", "pip"];

    const string TheDragon = "🐉", Crown = "👑", Ring = "💍", Wand = "🪄";

    public override Word[] Words =>
    [
        new("princess", picture, "The princess lives in the castle."),
        new("dragon", TheDragon, "The dragon is green, and it can fly."),
        new("crown", Crown, "The crown is for her head."),
        new("ring", Ring, "The ring is for her finger."),
        new("wand", Wand, "One, two, three! The wand can do magic."),
        new("castle", "🏰"),
    ];

    public override Phrase[] Phrases => ["Where is my crown?", ("Here it is.", "crown"), ("I can catch it!", $"doing/mei/Catch/{Crown}")];

    public override Phrase[] Tale => ["Wind in the castle!", "The princess's things fly out of the window, and the dragon catches them for her."];

    /// <summary>
    /// picture and queen are names, not drawings: Paint registers a sprite under each, and Words
    /// and V5 look it up.
    /// </summary>
    const string girl = "👧🏻", picture = "princess of the castle", queen = "queen of the castle";

    /// <summary>
    /// With crowned false she wears nothing on her head. V4 needs this when the door opens, as by
    /// the toast the crown is on the dragon.
    /// </summary>
    static Node Princess(float x,
        Pose pose = Pose.Stand, float size = 1, Sprite? holds = null,
        bool crowned = true, float y = Ground) => Friend(girl, x, pose, size, y, holds, crowned ? Crown : null).Dressed("#9B7BE0");

    /// <summary>
    /// The runtime calls this before other code of the module is used, so the names exist when a
    /// scene asks for them. Don't rely on another module initializer having run first.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(picture, () => [Friend(girl, 0, Pose.Wave, 1.02f, -290, wears: Crown).Dressed("#9B7BE0")]);
        Sprite.Paint(queen, () => [Friend("mum", 0, Pose.Stand, .78f, -290, wears: Crown).Dressed("#E5484D")]);
        Sprite.Paint("pig with a crown", 512, () => Group("", 0, 0, 500, 500, Pic("🐖", 0, -60, 400), Pic(Crown, -105, 130, 170).Turned(8)));
        Sprite.Paint("red shoes", 512, () => Group("", 0, 0, 500, 500, Pic(Dyed("👟", "#E5305F"), 50, 70, 390), Pic(Dyed("👟", "#E5305F"), -50, -50, 390)));
        // The big oval ends at -10 - 150 = -160, while the two narrow ones reach down to -195 and
        // -245, so they hang from it as drips.
        Sprite.Paint("cream", 512, () => Group("", 0, 0, 500, 500,
            Scenic.Oval(0, -10, 400, 300, "#FFFFFF", "#FFF1DC"),
            Scenic.Oval(-130, -110, 110, 170, "#FFFFFF", "#FFF1DC"),
            Scenic.Oval(90, -150, 90, 190, "#FFFFFF", "#FFF1DC"),
            Pic("🍓", 120, 60, 100)));
    }

    // What the wind has left behind.
    public Node V4()
    {
        // Dragon and claws are both measured from this height: his y is 175 - 352 = -177, the
        // paws' is 181. Change it here and he keeps his grip.
        const float wall = 175;
        // All of him stands behind the castle, and his claws lie on its wall.
        static Node Dragon() => Friend(TheDragon, 37, Pose.Stand, 1.4f, wall - 352);
        // The paws are centred at -150 and 224, whose middle is 37, the dragon's own x. The nails
        // are added after the paw, so they lie on it. The dragon spot takes the claws twice, and
        // each call builds a new node.
        static Node Claws() => AsOne(new[] { -150, 224 }.Select(x => AsOne(
            Oval(x, wall + 6, 130, 84, "#4CC38A", "#2A9A68"),
            AsOne(new[] { -36, 0, 36 }.Select(nail => Oval(x + nail, wall - 22, 24, 34, "#FFFDF2", "#E9DDB8"))))));
        // She searches from noon until the moon is up.
        (Mood Hour, Color Light)[] hours = [(Mood.Day, "#FFFFFF"), (Mood.Day, "#FFFFFF"), (Mood.Evening, "#FFD3C4"), (Mood.Evening, "#FFC4C0"), (Mood.Night, moonlight), (Mood.Night, moonlight)];
        // hours has six entries for the six questions below: crown and ring by day, wand and key
        // in the evening, mouse and dragon at night. A new question needs its own hour, and bush,
        // hills and castle all follow the same list.
        Node Hedge() => WithEachQuestion(hours.Select(h => Pic("bush", -640, -190, 440).Lit(h.Light)));
        static Node Hole() => Cut("M -170 0 V -130 Q -170 -300 0 -300 Q 170 -300 170 -130 V 0 Z", 6, "#8A5638", "#4E2C1E").At(560, -275);
        // Two places need this same node: the list of spots, and the key spot, whose Instead
        // refers to it when the door opens. A second ring built there would not be the one in the
        // scene.
        var ring = Spot("ring", 60, -60, 210, 230,
            Pic(Ring, 60, -60, 230).Turned(180),
            Pic(Ring, 60, -60, 230).Turned(180).Wobbles(20, .1f, .15f).Wobbles(20, .7f, .15f), Pic("✨", 130, 20, 130).Comes(.4f)).Nearer();
        // He makes it warm.
        var toast = View(Place.Castle, Mood.Night, 1.7f, 0, 60,
            Friend(TheDragon, -330, Pose.Sit, 1.9f, -450, wears: Crown).FacingRight().Feels(Feeling.Laughs),
            Friend("mouse", 600, Pose.Hold, 1.3f, -420, "🧀").Feels(Feeling.Yummy)).Leaves(3);
        // The scenery is listed from back to front. The dragon must come before the castle, or his
        // whole body would cover the wall. Spots needn't follow the order of the questions, since
        // each question names its spot.
        var search = new CardQuizPart().LooksFor(Place.Castle,
            [
                WithEachQuestion(hours.Select(h => AsOne(Landscape(new(Place.Hills, h.Hour), 1.2f, 0, 60), Near("path", 0, -400, 900).Lit(h.Light)))),
                Dragon(),
                WithEachQuestion(hours.Select(h => Near("castle", 0, 260, 2200).Lit(h.Light))),
                Hole(),
            ],
            [
                // Behind the door waits whose things these are, and she sees who wears them.
                Spot("key", 10, -290, 270, 190,
                    Pic("🗝️", 10, -290, 256).Turned(40),
                    Near("open gate", 0, -55, 450).Appears(1),
                    new Instead { of = ring },
                    Princess(0, Pose.Hold, .62f, Ring, false, -270).Appears(1),
                    Pic("🗝️", 10, -290, 256).Moves(30, -70, .1f, .7f).Leaves(1)).Nearer(1.4f, 120),
                Spot("mouse", 560, -130, 320, 290,
                    Pic("🐭", 560, -140, 320),
                    Friend("mouse", 560, Pose.Eat, .8f, -330, "🧀").Feels(Feeling.Yummy)).Nearer(),
                Spot("dragon", 37, 330, 460, 330,
                    Claws(),
                    Claws(),
                    new ComesAlive { Does = toast }),
                Spot("wand", -630, -160, 330, 380,
                    AsOne(Pic(Wand, -640, -30, 270), Hedge()),
                    Pic(Wand, -640, -30, 270).Moves(-620, 110, 0, .5f),
                    Hedge(),
                    Pic("🌹", -720, -210, 120).Comes(.6f),
                    Pic("🌹", -540, -250, 120).Comes(.8f),
                    Pic("🌹", -640, -320, 110).Comes(1)).Nearer(1.5f, 60),
                ring,
                // The dragon gets it.
                Spot("crown", -418, 350, 260, 260,
                    Pic(Crown, -418, 350, 300).Turned(14),
                    Pic(Crown, -418, 350, 300).Turns(360, 0, .9f).Moves(37, 425, .9f, .8f).Grows(.6f, .9f, .8f)),
            ],
            ("I can see a crown! Can you?", "crown"),
            ("There's a ring on the door. Find it.", "ring"),
            ("What is that in the bush?", "wand"),
            ("The door is locked. Find the key.", "key"),
            ("<by=pip>Who is that? She wants some cheese!", "mouse"),
            ("He's very big! Who is looking over the wall?", "dragon"));
        // The dragon spot's ComesAlive refers to this same toast, so it is added here and not
        // built again. Add hands back what was added, so the toast's layer stops taking touches,
        // not the search.
        search.Add(Later(toast)).Touchable = false;
        return search;
    }

    // Whoever jumps out of the sheet sits on the throne.
    public Node V5() => Tracing(
        ("p", Taught("princess", "p, p, princess!")),
        ("P", new("pig", "pig with a crown", "p, p, pig!", "")),
        ("q", new("queen", queen, "q, q, queen!", ""))).Lying(AsOne(
            Hall("#8F88D8"),
            Near("castle window", -750, 130, 640).Lit("#A9B4FF"),
            Pic("soft light", 650, 90, 1100),
            // What is written steps out of a painting.
            Box(-75, 90, 1000, 880, 40, "#FFE48A", "#D9962E"),
            Framed(View(Place.Castle, Mood.Evening, 1.2f, 0, 60), -75, 90, 900, 780),
            Near("throne", 650, 85, 900),
            // Mouse wants to see who comes, and gets higher with each stroke.
            Group("climber", 650, -300, 0, 0, new ClimbsWithTheLetter(), Friend("mouse", 0, Pose.Cheer, .38f, 0))));
}
