/*
 * Builds a game of six searches, the first three at the mirror and the last three at the window.
 * LooksFor takes the rooms, the things to find and the questions, and Answering adds what the
 * mouse says. V5 then lays over them the darkness, the near views from FoundInTheDressingRoom, and
 * last wrong and scratch. InTheRoom enlarges and moves just the room's picture, while the pieces
 * on it keep the page's own measures.
 */
namespace Kestova.Camps;

// Mouse sleeps in the theatre's dressing room, where everything turns up in a funny place. It grows dark, and in the end it is day.
public sealed partial class C2_L17
{
    // The room, larger and moved when it is seen from elsewhere.
    static Node InTheRoom(string room, float zoom, float x, float y, params IEnumerable<IPiece?> with) =>
        AsOne([Group("room", x, y, World.Width, World.Height, Stretched(room, 0, 0, World.Width, World.Height)).Sized(zoom), .. with]);

    // Only what is near this place is in the light.
    static Node DarkAround(float x, float y, float size) => Stretched(Dark, x, y, size, size * .75f);

    // A curtain so near that it is blurred.
    static Node Velvet(float x) => Stretched(Blurred("scenery/velvet"), x, 60, 560, 1500);

    /// <summary>
    /// The measures hang on size. At 2.2 the light is 924 wide and reaches from 400 down to -480,
    /// and the cord runs from 418 up to 1078, out of sight. Unlit, the cone is null and the rest
    /// stays. LampsTie has fixed heights that go with size 2.2, so change them together.
    /// </summary>
    static Node Lamp(float x, float size, bool isLit = true) => AsOne(
        isLit ? Stretched(Cone, x, 330 - 370 * size / 2.2f, 420 * size, 400 * size) : null,
        Box(x, 330 + 190 * size, 12, 300 * size, 6, "#3A1430"),
        Furniture("hanging lamp", x, 330, size, "#FFB04A"));

    // It is tied round the lamp's neck, and lies on its shade.
    static Node LampsTie(float x) => AsOne(Oval(x, 415, 84, 30, "#D8354A", "#A8203A"), InLight("#3A143070", Pic(Tie, x + 12, 203, 430)), Pic(Tie, x, 215, 430));

    static Node CatWithABow(float x, Pose pose, float size, float y) => Friend("🐈", x, pose, size, y).Wears(Bow, 0);

    /// <summary>
    /// It dims what is listed before it and leaves what comes after as it is, so its place in a
    /// list matters.
    /// </summary>
    static Node Twilight() => Box(0, 0, 1960, 1120, 0, "#1A1466A0");

    /// <summary>
    /// The label keeps its place on the box at any size: at 300 it is 102 large and 48 below the
    /// middle, at 1500 it is 510 and 240.
    /// </summary>
    static Node LabelledBox(float x, float y, float size, int dye, Sprite label) => AsOne(Dyed(HatBox, x, y, size, dye), Pic(label, x, y - size * .16f, size * .34f));

    public Node V5()
    {
        // Looks, views, both lists for WithEachQuestion and the questions go by position. The
        // third of each is the bow's: its look is at x 620, where the cat lies. A new question
        // needs an entry in all of them, and begins counts the same places, so 3 is the clown's.
        var part = new C2_L17_V5
        {
            // Three are found at the mirror, and three at the bed.
            begins = [0, 3],
            looks = [new(0, 0, 1), new(200, 150, 1.22f), new(620, 0, 1.25f), new(960, 0, 1.2f), new(-960, 0, 1.2f), new(-60, -260, 1.3f)],
            wrong = Later(Group("wrong", 0, 0, 0, 0, new AtTheFinger(), new HeadShake())),
            scratch = Group("torch", 740, -160, 0, 0, Pic("soft light", 0, 0, 620), Pic("🔦", 115, -115, 190)),
            views = [.. FoundInTheDressingRoom().Select(Later)],
        };
        // The torch is added last and lies over the things to be found, so it must not take the
        // touches meant for them.
        part.scratch.Touchable = false;
        // The lamp comes right after the room. For the cat it brings Twilight along, which
        // therefore dims the room but not the boxes or the mouse.
        static Node ByTheMirror(Node lamp, params IEnumerable<IPiece?> with) => InTheRoom(AtTheMirror, 1, 0, 0, [lamp, LabelledBox(505, -210, 300, 4, "👒"), LabelledBox(765, -210, 300, 2, "👑"), .. with]);
        // A function and not a variable, as are Hat and Fallen: the picture is handed over twice
        // below, and each place gets a node built for it.
        static Node Cat() => CatWithABow(620, Pose.Sleep, 1.3f, -110);
        // Place and foot are fixed here, so the clown and the mouse lie in the very same bed and
        // can take turns.
        static Node InBed(string who, float size) => Friend(who, 560, Pose.SleepInBed, size, -330);
        static Node Hat() => AsOne(Oval(-424, -20, 270, 26, "#3A143070"), Pic("🎩", -430, 100, 290));
        static Node Fallen() => Pic(FallenMask, -230, -240, 560);
        // The short names, such as "tie", bind a thing to its question and its answer, so they
        // must be spelled alike in all three lists.
        var scene = part.LooksFor(Place.Bedroom,
            [
                WithEachQuestion(
                    ByTheMirror(Lamp(200, 2.2f), Friend("owl", -30, Pose.Shrug, 1)),
                    ByTheMirror(Lamp(200, 2.2f), Friend("mouse", 345, Pose.Shrug, .7f)),
                    // The cat wants to sleep, so the lamp is off.
                    ByTheMirror(AsOne(Twilight(), Lamp(200, 2.2f, isLit: false)), Friend("mouse", 200, Pose.Hush, .8f)),
                    InTheRoom(AtTheWindow(Mood.Evening), 1, 0, 0),
                    InTheRoom(AtTheWindow(Mood.Evening), 1, 0, 0, InLight("#FF9A50", Stretched(Moonlight, -230, -255, 760, 250))),
                    InTheRoom(AtTheWindow(Mood.Night), 1, 0, 0, Stretched(Moonlight, -230, -255, 760, 250),
                        Stretched(Cone, -340, -268, 270, 490).Turned(91), WithGlasses(Friend("owl", -670, Pose.Hold, .8f, -430)).Looks(8, -8), Pic("🔦", -622, -272, 120).Mirrored().Turned(-52))),
            ],
            [
                // What was found is back in its place for the next question.
                Playing("glasses", -420, 100, 480, 460, TeddyAtTheMirror(true), TeddyAtTheMirror(false), WithGlasses(Friend("owl", -190, Pose.Read, 1.1f, -400))),
                Playing("tie", 200, 200, 260, 440, LampsTie(200)),
                Playing("bow", 620, 10, 420, 320, Cat(), Cat()),
                // Whose bed it is comes to light, too.
                Playing("clown", 460, -90, 420, 400, AsOne(InBed(TheClown, 1.15f), Friend("mouse", 90, Pose.Shrug, .9f).Feels(Feeling.Surprised)), InBed("mouse", 1.4f)),
                Playing("hat", -430, 105, 320, 320, Hat(), Pic("🐰", -430, 235, 200), Hat()),
                Spot("mask", -230, -250, 420, 230, Fallen(), Fallen()),
            ],
            ("Owl can't see! Teddy has the glasses.", "glasses"),
            ("It's long, and it's on the light. Find the tie.", "tie"),
            ("It's on the cat's head. Find the bow.", "bow"),
            ("Ha, ha, ha! Who is in my bed? A clown!", "clown"),
            ("It's tall, and it's by the window. Find the hat.", "hat"),
            ("Oh, it's dark! The mask is on the floor.", "mask"))
            .Answering("mouse",
                ("glasses", "Here are the glasses!"), ("tie", "Here is the tie!"), ("bow", "Here is the bow!"),
                ("clown", "Here is the clown!"), ("hat", "Here is the hat!"), ("mask", "Here is the mask!"));
        // Added after the things to be found, so that the dark covers them as well as the room.
        // The middle moves from (140, 60) to (-60, -20) with the fourth question, when the room
        // changes.
        scene.Add(WithEachQuestion(
            AsOne(DarkAround(140, 60, 3600), Velvet(1130)),
            AsOne(DarkAround(140, 60, 3600), Velvet(-640)),
            DarkAround(140, 60, 3600),
            AsOne(DarkAround(-60, -20, 3600), Velvet(-900)),
            DarkAround(-60, -20, 3600),
            DarkAround(-60, -20, 3600)));
        // The views come after this darkness, or it would cover them; those that need some bring
        // their own. They are the nodes that part holds, so part can reach what is in the scene,
        // and the same goes for wrong and scratch.
        foreach (var view in part.views) scene.Add(view);
        scene.Add(part.wrong);
        scene.Add(part.scratch);
        return scene;
    }

    /// <summary>
    /// With or without glasses the bear has the same place and size, so it does not jump when they
    /// are taken. Without them the null leaves their place empty.
    /// </summary>
    static Node TeddyAtTheMirror(bool hasGlasses) => AsOne(
        Pic("🧸", -420, 115, 430),
        hasGlasses ? Pic(Glasses, -420, 228, 215) : null);

    // Each is seen from near when it is found.
    static Node[] FoundInTheDressingRoom() =>
    [
        // Out of the mirror one sees who looks into it.
        InTheRoom(AtTheMirror, 1.5f, -420, 60,
            DarkAround(100, 60, 3400),
            WithGlasses(Friend("owl", 160, Pose.Read, 1.9f, -660)).Feels(Feeling.Happy),
            Pic("🧸", -520, -190, 500),
            Stretched(LitFrame, 0, 0, World.Width, World.Height)),
        // She swings on it.
        InTheRoom(AtTheMirror, 1.4f, 350, 60,
            Group("swing", 0, 560, 0, 0, AsOne(Lamp(0, 2.2f), LampsTie(0), Friend("mouse", 28, Pose.Head, .95f, -295).Feels(Feeling.Laughs)).At(0, -560)).Turned(-9).Turns(14, .1f, .9f).Turns(-14, 1, 1.2f).Turns(0, 2.2f, .8f),
            DarkAround(0, 60, 3000),
            Velvet(-880)),
        InTheRoom(AtTheMirror, 1.9f, -560, 150, Twilight(), LabelledBox(190, -800, 1500, 4, "👒"), CatWithABow(160, Pose.Sleep, 3, -400), Friend("mouse", -640, Pose.Hush, 1.2f, -380), DarkAround(-60, 100, 3400)),
        // In this bed nobody sleeps.
        InTheRoom(AtTheWindow(Mood.Evening), 1.35f, -330, 60,
            Pic("scenery/wooden bed", 0, -230, 1300),
            AsOne(SideBySide(7, 170).Select((x, i) => Pic(Feather, -190, -150, 90 + i % 3 * 30).Moves(x, 120 + i * 5 % 4 * 90, .2f, .9f).Turns(i * 67, .2f, .9f))),
            Friend(TheClown, -60, Pose.Jump, 1.05f, -270).Feels(Feeling.Laughs).Bobs(0, 70, .3f, .3f).Bobs(0, 70, 1.2f, .3f),
            Friend("mouse", 330, Pose.Cheer, .8f, -230).Bobs(0, 110, .6f, .3f).Bobs(0, 110, 1.5f, .3f),
            DarkAround(0, 60, 3300)),
        InTheRoom(AtTheWindow(Mood.Evening), 2.1f, 800, -190, Oval(-90, -180, 450, 44, "#3A143070"),
            Pic("🐰", -100, 130, 330).Moves(-100, 285, .2f, .5f), Pic("🎩", -100, 25, 500), Friend("mouse", 560, Pose.Clap, 1.5f, -500), DarkAround(-60, 100, 3600)),
        // Who looks out from behind the curtains?
        InTheRoom(AtTheWindow(Mood.Day), 1.5f, 470, 40,
            InLight("#FFE9A8", Stretched(Moonlight, 120, -290, 1000, 330)),
            Pic("🧸", -500, -130, 460), CatWithABow(560, Pose.Sit, 1.15f, -340),
            Pic("scenery/velvet", -790, 0, 1250), Pic("scenery/velvet", 850, 0, 1250).Mirrored(),
            PartyMasked(Friend("mouse", 40, Pose.Cheer, 1.9f, -540))),
    ];
}
