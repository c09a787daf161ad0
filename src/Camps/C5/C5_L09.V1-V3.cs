/*
 * Stages the beach story, Mouse's postcards and a talk on a ship's deck, with a separate picture
 * for each spoken line. V1 takes its pictures from the named methods below it, V2 writes them in
 * place, and V3 does the same except for the wet bear and the picture it passes first. Small
 * helpers place waves and castles by the y of their foot, so that things of different size can
 * stand on one line. Within a view the order of pieces is their depth: in V3 the surf comes before
 * the rail, which hides its foot, and the friends come after both.
 */
namespace Kestova.Camps;

// A queen for five minutes, a bed that floats away, and a bear who waves back.
public sealed partial class C5_L09
{
    /// <summary>The beach at another hour.</summary>
    static Node At(Mood hour, float zoom, float y, params IEnumerable<IPiece?> with) => View(Place.Beach, hour, zoom, 0, y, with);

    /// <summary>A wave that runs up the shore.</summary>
    static Node Surf(float x, float size, float foot) => Pic(Wave, x, foot + size * .42f, size);

    /// <summary>Water that has run up the sand, with foam along its edge.</summary>
    static Node Water(float x, float y, float width, float height) => Group("surf", x, y, 0, 0, Oval(0, 0, width, height, "#8FE0EE", "#45B5DA"), Foam(0, -height * .4f, width));

    /// <summary>
    /// Seven clouds stand a seventh of the width apart but are at least .26 of it wide, so they
    /// overlap into one band. Odd ones are lifted a little and the sizes repeat in threes, which
    /// breaks up the row. For a width of 700 the step is 100, the lift 14 and the sizes 182, 203
    /// and 224.
    /// </summary>
    static Node Foam(float x, float y, float width) => Group("foam", x, y, 0, 0, SideBySide(7, width / 7).Select((at, i) => Pic("☁️", at, i % 2 * width * .02f, width * (.26f + i % 3 * .03f))));

    /// <summary>The ship's own deck once more. What is behind it is in the sea.</summary>
    static Node Rail() => Near("deck", 0, -340, 2304);

    /// <summary>
    /// Takes the y of the foot and works out the centre, .44 of the size higher: 260 on the default
    /// foot gives -400 + 114.4 = -285.6. A castle that grows afterwards needs a matching move, as
    /// in Digging.
    /// </summary>
    static Node Castle(float x, float size, float foot = -400) => Pic(Sandcastle, x, foot + size * .44f, size);

    /// <summary>Somebody stands on its highest tower.</summary>
    static Node Queen(float x, float size, float foot = -400, string who = "mouse", Pose pose = Pose.Cheer) =>
        AsOne(Castle(x, size, foot), Friend(who, x, pose, size / 650, foot + size * .7f, wears: "king's crown").Feels(Feeling.Proud).Meant());

    /// <summary>
    /// Keeps Pip's bathing clothes and their colour in one place, so that she looks the same from
    /// picture to picture. The size and the y of her feet are left to the caller, since each view
    /// has its own zoom.
    /// </summary>
    static Node Bather(float x, Pose pose, float size, float y, Sprite? holds = null) => Friend("pip", x, pose, size, y, holds).Wears(Clothes.Bathing).Dressed("#4FB8F5");

    static Node InSwimsuit(float x, float size, float y, Pose pose = Pose.Cheer) => Bather(x, pose, size, y).Feels(Feeling.Laughs);

    static Node Cream(float x, float y, float size, float at = .1f) => Pic("dab of cream", x, y, size).Comes(at);

    /// <summary>
    /// Each bracket groups two lines that belong together, and each line carries its own picture.
    /// The helpers run as the arguments are built, so all the pictures exist before Story is
    /// called. The crab gets its voice at the end, by the same emoji that marks its lines.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [("pip", "Hello, beach! I have my swimsuit.", HelloBeach()), ("fox", "Wait, Pip! First we need sun cream.", BigBottle())],
        [("fox", "Panda! You are white!", WhitePanda()), ("panda", "Of course. I'm a panda.", OfCourse())],
        [("pip", "Let's build a sandcastle!", Digging()), ("mouse", "A big one. I want to live in it!", WithHerBed())],
        [("mouse", "I'm the queen of the beach!", OnTheTower()), ("fox", "Mouse! A big wave is coming!", BehindHer())],
        [("pip", "Oh no! Where is our sandcastle?", Gone()), ("mouse", "Where is my bed?", FloatingBed())],
        [("fox", "Look! Pip has a shell. It's beautiful!", AShell()), ("pip", "Hello! Is anybody in there?", AtHerEar())],
        [("🦀", "Yes! This is my house.", AtHome()), ("🦀", "Close the door, please!", CloseTheDoor())])
        .Speaks("🦀", with: "grandpa");

    /// <summary>
    /// After the place come the zoom and then the x and y of the view, as At shows by passing 0 for
    /// x.
    /// </summary>
    static Node HelloBeach() => View(Place.Beach, 1.3f, 200, 20,
        Pic("🌞", 560, 330, 300),
        InSwimsuit(-160, 1.6f, -480));

    /// <summary>
    /// The bottle is listed last so that it stands in front of the fox who pushes it. He is on its
    /// right and Pip on its left, so it slides towards her.
    /// </summary>
    static Node BigBottle() => View(Place.Beach, 1.2f, -200, 20,
        Bather(-560, Pose.Run, 1.1f, -400).Feels(Feeling.Surprised),
        Friend("fox", 230, Pose.Push, 1.2f, -430).AtIt(),
        Pic(SunCream, -110, -130, 620));

    /// <summary>
    /// The bottle is in the panda's hands here, which explains the white face before he says a
    /// word. Creamed wraps the finished panda, so pose, size and feeling have to be set inside it.
    /// </summary>
    static Node WhitePanda() => View(Place.Beach, 1.4f, 0, 40,
        Friend("fox", -460, Pose.Laugh, 1.3f, -430).FacingRight(),
        Creamed(Friend("panda", 330, Pose.Hold, 1.35f, -430, SunCream).Feels(Feeling.Friendly)));

    static Node OfCourse() => View(Place.Beach, 1.9f, 200, 60,
        Creamed(Friend("panda", 0, Pose.Stand, 1.9f, -760).Feels(Feeling.Happy)));

    /// <summary>
    /// The two overlays have no place or size of their own; Behind fits them to the panda, who
    /// stays underneath. That lets the same cream serve a panda of size 1.35 and the close-up at
    /// 1.9.
    /// </summary>
    static Node Creamed(Node panda) => panda.Behind(Pic("creamy face", 0, 0, 0), 0, .98f).Behind(Pic("creamy ears", 0, 0, 0), 0, 1);

    /// <summary>
    /// Growth alone would push the castle's foot into the sand, so it rises over the same span. 260
    /// grown 2.3 times is 598, whose centre belongs at -400 + 263 = -137, and the move ends close
    /// by at -130. Change the growth and the target y together.
    /// </summary>
    static Node Digging() => View(Place.Beach, 1.4f, -100, 60,
        Bather(-430, Pose.Dig, 1.45f, -440),
        Castle(330, 260).Grows(2.3f, .3f, 2.5f).Moves(330, -130, .3f, 2.5f));

    // Everything that a queen needs.
    static Node WithHerBed() => View(Place.Beach, 1.2f, 100, 20,
        Castle(460, 800, -430),
        Pic("🛏️", -240, -250, 340),
        Friend("mouse", -590, Pose.Push, 1.15f, -400).AtIt().FacingRight().Feels(Feeling.Happy));

    /// <summary>
    /// Queen derives both the mouse's scale and her footing from the castle. For 980 on a foot of
    /// -880 she is 1.51 in scale and stands at -880 + 686 = -194, so the view is shifted down by
    /// 200 to frame her.
    /// </summary>
    static Node OnTheTower() => View(Place.Beach, 1.6f, 0, -200, Queen(0, 980, -880));

    /// <summary>
    /// Surf places the wave's centre at -400 + 378 = -22, and the move repeats that y, so the wave
    /// slides in without rising or sinking. It is listed before the queen to loom behind her. At
    /// size 520 she has a scale of .8 and stands at -36.
    /// </summary>
    static Node BehindHer() => View(Place.Beach, 1.1f, 0, 20,
        Surf(560, 900, -400).Moves(430, -22, .1f, 3),
        Queen(60, 520, pose: Pose.Dance),
        Friend("fox", -630, Pose.Shout, 1.15f, -400).FacingRight().Feels(Feeling.Scared));

    /// <summary>
    /// No castle is drawn here: two ovals make the heap, the smaller on top, and the flag and
    /// starfish follow so that they lie on it. The water comes last and covers the heap's right
    /// side, since it starts at x 450 and the heap runs on to 870.
    /// </summary>
    static Node Gone() => View(Place.Beach, 1.4f, -200, 40,
        Bather(0, Pose.Shrug, 1.5f, -460).Feels(Feeling.Surprised),
        // A wet heap is left of it.
        Oval(490, -350, 760, 190, "#E3BD84", "#B8894E"), Oval(470, -300, 420, 150, "#EBC78F", "#C99A5E"),
        Pic("🚩", 520, -150, 300).Turned(25), Pic("starfish", 250, -330, 130),
        Water(800, -420, 700, 120));

    /// <summary>
    /// The bed from WithHerBed rides above a pale oval. It rocks from .3 to .9 and again from 1.9
    /// to 2.5, with a still second between. The mouse keeps her crown, though the castle is gone.
    /// </summary>
    static Node FloatingBed() => View(Place.Beach, 1.6f, 0, 60,
        Oval(430, -75, 560, 60, "#FFFFFFA0"),
        Pic("🛏️", 430, 50, 400).Wobbles(7, .3f, .6f).Wobbles(7, 1.9f, .6f),
        Friend("mouse", -400, Pose.Cry, 1.35f, -430, wears: "king's crown").FacingRight().Feels(Feeling.Sad));

    /// <summary>
    /// The shell is passed as the thing Pip holds, so it follows her pose; the sparkle is a
    /// separate piece at fixed numbers and must be moved by hand if she is.
    /// </summary>
    static Node AShell() => View(Place.Beach, 1.3f, 200, 40,
        Friend("fox", -560, Pose.Point, 1.25f, -430).FacingRight().Feels(Feeling.Surprised),
        Bather(100, Pose.Hold, 1.3f, -430, "🐚").Feels(Feeling.Happy),
        Pic("✨", 330, 130, 230).Comes(.4f));

    /// <summary>
    /// The shell is its own large piece here, not something held, so it can tremble by itself. It
    /// does so at .6 and again at 2, a hint that somebody is inside before the crab appears.
    /// </summary>
    static Node AtHerEar() => View(Place.Beach, 1.9f, 0, 60,
        Bather(200, Pose.Listen, 1.8f, -640).Feels(Feeling.Surprised),
        Pic("🐚", -260, 40, 520).Floating().Trembles(.6f).Trembles(2));

    /// <summary>
    /// The crab steps out from the shell, from x 330 to 480 between .3 and .8. The y of -330 is
    /// repeated in the move, which keeps its feet level.
    /// </summary>
    static Node AtHome() => View(Place.Beach, 2, 200, 260,
        Pic("🐚", -190, 30, 900).Floating(),
        Friend("🦀", 330, Pose.Stand, 1.2f, -330).Moves(480, -330, .3f, .5f));

    /// <summary>
    /// The crab is about half its size in AtHome and is listed after the shell, so it shows in
    /// front of it, in its doorway.
    /// </summary>
    static Node CloseTheDoor() => View(Place.Beach, 1.9f, -200, 260,
        Pic("🐚", -100, 0, 760).Floating(),
        Friend("mouse", 400, Pose.OpenADoor, 1.15f, -400).Feels(Feeling.Laughs),
        Friend("🦀", 120, Pose.Wave, .55f, -390));

    // Mouse sends a postcard with each word.
    public Node V2() => PictureForEachLine.Story(
        [("mouse", "This is the beach. The sand is warm.", View(Place.Beach, 1.5f, 0, 60,
            Pic("⛱️", 330, -110, 820).Mirrored().Floating(), Friend("mouse", -160, Pose.SitOnTheGround, 1.6f, -430).Feels(Feeling.Content)))],
        [("mouse", "A wave! It comes, and it goes.", View(Place.Beach, 1.3f, 0, 20,
            Surf(900, 760, -400).Moves(330, -80, .1f, .9f).Moves(1100, -80, 1.7f, 1),
            Friend("mouse", -430, Pose.Run, 1.25f, -400).Feels(Feeling.Scared).Does(Pose.Cheer, 1.8f)))],
        [("mouse", "My new sandcastle is small. So am I.", View(Place.Beach, 1.8f, 100, 60,
            Friend("bear", 560, Pose.Kneel, 1.7f, -560).Feels(Feeling.Surprised).Looks(-8, -8), Castle(-90, 190, -330), Friend("mouse", -330, Pose.Cheer, .62f, -330, wears: "king's crown").Feels(Feeling.Proud)))],
        [("mouse", "Sun cream for my nose, please!", View(Place.Beach, 1.9f, 0, 60,
            Friend("mouse", 200, Pose.Nose, 1.9f, -520).Feels(Feeling.Happy), Pic(SunCream, -430, -60, 640)))],
        [("mouse", "Whose swimsuit is this? It's too big for me!", At(Mood.Evening, 1.4f, 20,
            Friend("🐘", -500, Pose.Cheer, 1.5f, -420), Friend("mouse", 410, Pose.Stand, 1.25f, -265).Feels(Feeling.Surprised), Pic(Swimsuit, 400, -130, 640).Wobbles(4, .4f).Wobbles(4, 1.6f)))]);

    // He says hello to every wave.
    public Node V3() => TalkInPictures(VeryFriendly(),
        ("rabbit", "Look, Bear! A wave!", View(Place.ShipDeck, Mood.Day, 1.2f, Surf(560, 420, -200), Rail(), Friend("rabbit", -330, Pose.Point, 1.35f, -440).FacingRight())),
        ("bear", "Hello! Hello!", View(Place.ShipDeck, 1.7f, -100, 60, Friend("bear", 0, Pose.Wave, 1.7f, -600).Feels(Feeling.Laughs))),
        ("rabbit", "Who is there, Bear?", View(Place.ShipDeck, 1.6f, 200, 60, Friend("rabbit", -60, Pose.Eyes, 1.5f, -600).Feels(Feeling.Surprised))),
        ("bear", "Nobody. You said wave, so I'm waving.", View(Place.ShipDeck, Mood.Day, 1.2f, Surf(560, 720, -200), Rail(), Friend("bear", -260, Pose.Wave, 1.35f, -440))),
        ("rabbit", "Not your hand! The wave in the sea!", View(Place.ShipDeck, Mood.Day, 1.2f, Surf(560, 900, -110), Rail(), Friend("rabbit", -560, Pose.Jump, 1.1f, -360).Feels(Feeling.Scared), Friend("bear", -60, Pose.Wave, 1.2f, -420).Looks(-6, 0))),
        ("bear", "Oh, good! It wants to say hello, too.", View(Place.ShipDeck, Mood.Day, 1.2f,
            Surf(860, 1250, -500).Moves(90, 150, .1f, 1.3f), Rail(), Friend("bear", -320, Pose.Cheer, .95f, -430).FacingRight().Feels(Feeling.Happy), Foam(420, -150, 1100).Comes(1.2f))),
        ("rabbit", "Now you are wet, Bear.", View(Place.ShipDeck, 1.4f, 0, 40, Friend("rabbit", -460, Pose.Hold, 1.2f, -430, "☂️").Feels(Feeling.Laughs), WetBear(300, 1.35f, -430))));

    /// <summary>
    /// Drop offsets are multiplied by the bear's size, so they stay around him at any scale: for
    /// 300, 1.35 and -430 the first lands at 300 - 256.5 = 43.5 and -430 + 445.5 = 15.5. The drops
    /// themselves stay 70 wide. Each bobs twice, one unit of time apart, and the differing starts
    /// keep them from moving together. The puddle comes first so that he stands on it.
    /// </summary>
    static Node WetBear(float x, float size, float y) => AsOne(
    [
        Oval(x, y + 5, 480 * size, 70, "#7FCBF2"),
        Friend("bear", x, Pose.Shrug, size, y, wears: "starfish").Feels(Feeling.Surprised),
        .. new[] { (-190, 330, .1f), (180, 290, .5f), (-150, 130, .9f), (200, 90, .3f) }.Select(drop => Pic("💧", x + drop.Item1 * size, y + drop.Item2 * size, 70).Bobs(0, -60, drop.Item3).Bobs(0, -60, drop.Item3 + 1)),
    ]);

    /// <summary>
    /// Passed to TalkInPictures ahead of the lines, so it belongs to no speaker. The bear wears the
    /// same starfish as in WetBear but without puddle or drops, and the fish flaps twice, at .2 and
    /// .8.
    /// </summary>
    static Node VeryFriendly() => View(Place.ShipDeck, Mood.Day, 1.2f, Friend("rabbit", -430, Pose.Laugh, 1.25f, -430), Friend("bear", 230, Pose.Cheer, 1.3f, -430, wears: "starfish").Feels(Feeling.Laughs), Pic("🐟", 640, -300, 200).Wobbles(20, .2f).Wobbles(20, .8f));
}
