/*
 * Builds a picture story of twelve spoken lines, two to a page. V1 holds the story as a table of
 * voice, text and picture, and the methods below it draw the pictures; Thought and Runway are
 * smaller pieces that go into them. From that one table V1 makes the pages and the text lists of
 * the part, so a row's place in the table is its index in the lists, too. Nothing is kept between
 * calls: calling a picture method again builds new nodes.
 */
namespace Kestova.Camps;

// Fox looks for his passport everywhere but under himself, and flies without his suitcase.
public sealed partial class C3_L21
{
    /// <summary>
    /// Row order is story order. Pip's "Stand up, please!" is row 7, so it is the second picture on
    /// page 3, counting from 0. The text stands in pieces because Paced takes them one by one,
    /// while the other lists join them with a space, so a piece needs no space at its end.
    /// </summary>
    public Node V1()
    {
        (string Voice, string[] Lines, Node Picture)[] told =
        [
            ("fox", ["We are at the airport!", "We want to fly to the sea."], HeIsDressedForTheSea()),
            (Pilot, ["Good morning!", "Where is your passport?"], ThePilotAsks()),
            ("fox", ["My passport? Is it under my shoes?", "No!"], UnderHisShoe()),
            ("fox", ["Is it in my hat?", "No!"], InHisHat()),
            ("fox", ["Here is my duck, and my guitar,", "and my teddy!"], EverythingFlies()),
            (Pilot, ["Ha, ha, ha!", "Do you have your bed in there, too?"], HisBedIsThere()),
            ("fox", ["It isn't here! I can't fly.", "I'm so sad."], HeSitsOnIt()),
            ("pip", ["Fox!", "Stand up, please!"], PipSeesIt()),
            ("fox", ["My passport!", "I was sitting on it!"], ThereItIs()),
            (Pilot, ["Come on!", "The plane is ready for take-off!"], TheyRun()),
            ("pip", ["Look, Fox! I can see the sea!", "We can land here."], AboveTheSea()),
            ("fox", ["Oh no!", "Where is my suitcase?"], ItHasStayed()),
        ];
        // Chunk keeps the order, and an odd number of rows would leave one picture on the last
        // page. The spread into an array builds the pages once; a bare query would make other page
        // nodes at each reading, and the part and the Scene would not hold the same ones. Both
        // pictures of a page have the same middle and the full World size, so they lie on one
        // another, not side by side.
        Node[] pages = [.. told.Chunk(2).Select(two => new Node("page")
        {
            With = { two.Select(t => Group("line", 0, 0, World.Width, World.Height, Later("right", t.Picture))) },
        }.Fill())];
        // The three text lists run in step, index for index. Spoken gets the same joined string as
        // contentList, so what is heard matches what is read; change the joining in one and change
        // it in the other. The 2 repeats the size given to Chunk above and must change with it.
        var part = new C3_L21_V1
        {
            contentList = [.. told.Select(t => string.Join(' ', t.Lines))],
            clipList = [.. told.Select(t => Spoken(string.Join(' ', t.Lines), t.Voice))],
            phrases = [.. told.Select((t, i) => Paced(i, t.Lines))],
            panelList = pages,
            itemsCountPerPanel = 2,
        };
        return Scene(part, pages);
    }

    /// <summary>What somebody thinks of: bubbles lead up to it from the lower left, or from the right.</summary>
    static Node Thought(float x, float y, float size, bool fromRight, params IEnumerable<IPiece?> of)
    {
        // The sign moves just the two small bubbles, since the cloud is the same on both sides.
        // With size 400 and fromRight false they lie at -248, -220 and -188, -160 from the middle
        // of the cloud, so the thinker belongs at its lower left.
        var side = fromRight ? 1 : -1;
        // x and y are the middle of the cloud, and what is thought of counts from there: a picture
        // at 0, 0 sits in its centre. It comes last because later pieces cover earlier ones, and
        // the white ovals would hide it.
        return Group("thought", x, y, 0, 0,
            Oval(side * size * .62f, -size * .55f, size * .13f, size * .11f, Color.White),
            Oval(side * size * .47f, -size * .4f, size * .22f, size * .19f, Color.White),
            Oval(-size * .3f, 0, size * .6f, size * .6f, Color.White),
            Oval(size * .3f, 0, size * .6f, size * .6f, Color.White),
            Oval(0, 0, size, size * .8f, Color.White),
            AsOne(of));
    }

    /// <summary>
    /// Pip stands on the suitcase, not on the floor: her 115 goes with the suitcase's middle at
    /// -130 and its size of 600. Move or resize the suitcase and she has to follow.
    /// </summary>
    static Node HeIsDressedForTheSea() => View(Place.Airport, 1.25f, 0, 30,
        Pic(Suitcase, 330, -130, 600),
        Friend("pip", 330, Pose.Cheer, .72f, 115),
        Friend("fox", -330, Pose.Pull, 1.45f, -430).AtIt().FacingRight().Feels(Feeling.Happy).Behind(Pic("🤿", 0, 0, 0), 0, .8f),
        Pic("🦆", -740, -330, 250));

    /// <summary>
    /// The thought has its bubbles on the left because the pilot, who thinks it, stands there at
    /// -240. They end up at 82, 70 and 142, 130, on the way from her to the cloud.
    /// </summary>
    static Node ThePilotAsks() => View(Place.Airport, 1.7f, 260, 0,
        Friend(Pilot, -240, Pose.Ask, 1.45f, -690).FacingRight().Feels(Feeling.Friendly).Looks(7, -3),
        Thought(330, 290, 400, false, Pic(Passport, 0, 0, 260)).Comes(1.1f),
        Friend("fox", 640, Pose.Shrug, 1, -540).Feels(Feeling.Surprised).Looks(-8, 6).Behind(Pic("🤿", 0, 0, 0), -.5f, .7f));

    // Who lives there says hello.
    static Node UnderHisShoe() => View(Place.Airport, 1.7f, -300, -40,
        Friend("🐁", 200, Pose.Wave, 1.35f, -400).Comes(.4f),
        Friend("fox", -260, Pose.Kick, 1.5f, -440).AtIt().FacingRight().Feels(Feeling.Surprised).Looks(6, -8));

    /// <summary>
    /// The empty hat leaves at the same second as the hat with the duck comes, so they pass for one
    /// hat. Change both times together.
    /// </summary>
    static Node InHisHat() => View(Place.Airport, 1.8f, 200, -40,
        Friend("fox", 0, Pose.Carry, 1.5f, -470).AtIt().Feels(Feeling.Surprised).Looks(0, -8),
        Pic("🎩", 0, -235, 360).Turned(180).Leaves(1),
        Pic("duck in a hat", 0, -110, 560).Comes(1));

    // The pilot gets one of them on her cap.
    static Node EverythingFlies() => View(Place.Airport, 1.35f, 100, 20,
        Friend(Pilot, 560, Pose.Mouth, 1.05f, -400).Feels(Feeling.Surprised).Looks(-6, 6),
        Friend("fox", -420, Pose.Throw, 1.35f, -330).FacingRight().AtIt().Feels(Feeling.Effort),
        Pic("🦆", -330, -180, 250).Moves(150, 380, .2f, .5f).Moves(560, 330, .7f, .35f),
        Pic("🎸", -330, -180, 400).Moves(-60, 330, 1.1f, .5f).Turns(300, 1.1f, .8f).Moves(130, -230, 1.6f, .4f),
        Pic("🧸", -330, -180, 300).Moves(140, 330, 2.4f, .5f).Moves(350, -120, 2.9f, .35f),
        Pic(openSuitcase, -330, -230, 600).Trembles(.2f).Trembles(1.1f).Trembles(2.4f));

    /// <summary>
    /// The bed is listed before the suitcase and starts small behind it, so it seems to come out of
    /// it. Moving, growing and turning share the start 1.3 and the length .5, which makes them one
    /// movement; the suitcase begins to wobble just before, at 1.2.
    /// </summary>
    static Node HisBedIsThere() => View(Place.Airport, 1.5f, -200, 0,
        Friend(Pilot, 540, Pose.Laugh, 1.25f, -500).Looks(-8),
        Friend("fox", -650, Pose.Push, 1.1f, -340).AtIt().FacingRight().Feels(Feeling.Shy),
        Pic("🛏️", -200, -220, 330).Moves(-170, 120, 1.3f, .5f).Grows(1.9f, 1.3f, .5f).Turns(14, 1.3f, .5f),
        Pic(openSuitcase, -230, -240, 560).Wobbles(5, 1.2f));

    // We see it, and he doesn't.
    static Node HeSitsOnIt() => View(Place.Airport, 1.5f, 0, -60,
        Pic(Passport, 245, -310, 340).Turned(70),
        Friend("fox", -20, Pose.SitOnTheGround, 1.6f, -430).Feels(Feeling.Cries),
        Pic("🧸", -560, -280, 330),
        Pic("🧦", -330, -400, 170),
        Friend("🦆", 650, Pose.Stand, .95f, -390).Feels(Feeling.Worried));

    /// <summary>
    /// The passport is listed before the fox, so he covers the part that is under him. It has the
    /// same turn of 70 as on the page before, to be known again, and both friends look towards it
    /// from their own side.
    /// </summary>
    static Node PipSeesIt() => View(Place.Airport, 2, -300, -160,
        Pic(Passport, -50, -310, 360).Turned(70).Wobbles(8, .6f).Wobbles(8, 1.6f),
        Friend("fox", -360, Pose.SitOnTheGround, 1.7f, -440).Feels(Feeling.Sad).Looks(8, 3),
        Friend("pip", 520, Pose.Point, 1.65f, -470).Feels(Feeling.Surprised).Looks(-7, -6));

    static Node ThereItIs() => View(Place.Airport, 1.5f, 250, 20,
        Friend("fox", -400, Pose.Jump, 1.15f, -430).FacingRight().Feels(Feeling.Happy).Bobs(0, 60, .2f).Bobs(0, 60, 1),
        Pic("passport of 🦊", 340, 20, 800).Turned(8),
        Pic("💫", 700, 340, 170).Comes(.8f),
        Friend("🐁", 660, Pose.Laugh, .7f, -400));

    // What they leave behind stands nearest to us.
    static Node TheyRun() => View(Place.Hills, Mood.Evening, 1.2f, 0, 90,
        Runway(Mood.Evening),
        Pic("open plane", 330, 10, 1150),
        Friend(Pilot, 660, Pose.Beckon, .95f, -330),
        Friend("pip", -380, Pose.Run, .75f, -270).FacingRight().Moves(60, -250, 0, 2.6f),
        Friend("fox", -560, Pose.Run, .85f, -300).FacingRight().Feels(Feeling.Happy).Moves(-230, -290, 0, 2.6f),
        Pic(Suitcase, -790, -270, 430),
        Friend("🦆", -790, Pose.Wave, .6f, -80).Floating().Feels(Feeling.Surprised, 1.2f));

    /// <summary>
    /// The people count from the middle of the plane, so moving the group takes them along. The
    /// cockpit seat depends on the plane's size: 456 to the left at 1500 is .304 of it, and V3 has
    /// 486 at 1600, the same share. The first flight ends at 1.6 and the next starts at 2.4, so the
    /// plane hangs still for .8 between them.
    /// </summary>
    static Node AboveTheSea() => View(Place.Sea, 1.3f, 0, -130,
        Stretched("scenery/island", -420, -260, 1200, 300),
        Near("palm", -640, -60, 420),
        // Everybody sits in it.
        Group("flight", 900, 190, 0, 0,
            Pic("open plane", 0, 0, 1500),
            AtAWindow("pip", -100, 35, 200),
            AtAWindow("fox", 130, 35, 200),
            InTheCockpit(-456, 29, Pose.Wave).Sized(1.37f)).Turned(4).Moves(200, 90, 0, 1.6f).Moves(80, 40, 2.4f, 2),
        Near("cloud", 700, -380, 700),
        Near("small cloud", -750, 400, 420));

    // It has a good time without him.
    static Node ItHasStayed() => AsOne(
        View(Place.Beach, 1.5f, 100, 0,
            Friend("fox", -60, Pose.Head, 1.55f, -560).Feels(Feeling.Scared),
            Friend("pip", 620, Pose.Mouth, 1.2f, -430).Feels(Feeling.Surprised).Looks(-8)),
        View(Place.Airport, Mood.Night, 1.35f, 0, 20,
            Pic(Suitcase, 0, -140, 640),
            Friend("🦆", 0, Pose.Cheer, .95f, 110).Floating().Bobs(0, 50, .3f),
            Pic("🎸", -480, -210, 430).Turned(-12).Wobbles(9, .2f, .3f).Wobbles(9, 1.4f, .3f),
            Pic("🧸", 470, -240, 380).Wobbles(8, .4f, .3f).Wobbles(8, 1.6f, .3f),
            Pic("🎶", -230, 330, 190).Bobs(0, 40, .2f)).Appears(1.5f));

    /// <summary>Where planes start, before a landscape.</summary>
    static Node Runway(Mood hour = Mood.Day) => AsOne(
        Box(0, -370, 1960, 330, 0, hour == Mood.Night ? "#5A6286" : "#98A1B5", hour == Mood.Night ? "#3D4468" : "#727C92"),
        AsOne(SideBySide(7, 300).Select(x => Box(x, -300, 150, 14, 7, Color.White))));
}
