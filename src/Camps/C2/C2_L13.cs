/*
 * Holds what the lesson is made of: its cover, places, hosts, words and phrases, the story V1 and
 * the pieces the other scenes share. The chair is kept in two halves, Back and Seat, so that
 * InHisChair can set Grandpa between them, and Snoring adds a feather to that. Paint registers the
 * pictures drawn in code under the constants above it, and from then on they are used by name like
 * any other sprite. V1 pairs spoken lines with scenes, each from a method of its own.
 */
namespace Kestova.Camps;

/// <summary>Mei's home is full of noise: everybody cooks, sings, dances and sweeps. And Grandpa? He sleeps in his chair.</summary>
public sealed partial class C2_L13 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Sleep well, Grandpa!", "🪑");

    /// <summary>
    /// Goes side by side with Hosts: index 6 is the street and jun, as in V7, and index 7 the
    /// living room and mei, as in V8.
    /// </summary>
    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Kitchen,
        Place.LivingRoom,
        Place.Garden,
        Place.LivingRoom,
        Place.Bedroom,
        Place.Street,
        Place.LivingRoom,
    ];

    public override string[] Hosts => ["mei", "mum", "jun", "grandma", "mei", "mum", "jun", "mei"];

    /// <summary>
    /// The last text of a word breaks off at the gap where the word belongs, so it mustn't give the
    /// word itself away.
    /// </summary>
    public override Word[] Words =>
    [
        new("chair", SoftChair, "It's my chair.", "<by=mei>Grandpa is tired. He's sitting in his …"),
        new("cook", Doing("mum", Pose.Cook), "I'm cooking in the kitchen.", "<by=mei>We want soup! Let's …"),
        new("read", Doing("grandma", Pose.Read), "I'm reading a book.", "<by=mei>It's a new book! Let's …"),
        new("sing", Doing("dad", Pose.Sing), "I'm singing a song.", "<by=mei>La, la, la! Let's …"),
        new("dance", Doing("👶🏻", Pose.Dance), "The baby is dancing with her friends.", "<by=mei>Move your feet, and turn round! Let's …"),
        new("sweep", Doing("jun", Pose.Sweep), "I'm sweeping the floor.", "<by=mei>The floor isn't clean. Let's …"),
    ];

    /// <summary>
    /// A phrase can be written as plain text, or as a pair when it brings its own emoji.
    /// </summary>
    public override Phrase[] Phrases => ["Mum cooks in the kitchen.", "I read a book.", ("Do you like songs?", "🎵")];

    /// <summary>Grandpa in his chair: awake, or further and further away.</summary>
    static Node InHisChair(float x, Pose pose = Pose.Sit, bool asleep = false, float lean = 0, Sprite? holds = null)
    {
        // He is made first because his sleep and his lean are set on him alone; the chair stays
        // upright. The ! counts on Friend giving him an Actor, and without one this line would
        // throw.
        var grandpa = Friend("grandpa", 0, pose, .92f, 25, holds);
        (grandpa.Get<Actor>()!.IsAsleep, grandpa.Angle) = (asleep, lean);
        // The order is the depth: the back behind him, the seat and arms in front. Swap them and
        // he sits behind or before his chair.
        return Group("chair and grandpa", x, Ground, 0, 0, Back(), grandpa, Seat());
    }

    /// <summary>
    /// Measured from the foot of the chair: the outer box goes from 0 up to 480. Seat uses the same
    /// zero, so the two must be moved and sized alike.
    /// </summary>
    static Node Back() => AsOne(
        Box(0, 240, 390, 480, 120, "#A274CF", "#7444A6"),
        Box(0, 250, 310, 400, 90, "#BC93E4", "#9462C4"));

    /// <summary>
    /// The arms mirror each other at 195 to either side and make the chair 480 wide, more than the
    /// back with its 390.
    /// </summary>
    static Node Seat() => AsOne(
        Box(0, 30, 350, 120, 44, "#BC93E4", "#8A58BC"),
        Box(-195, 95, 90, 270, 44, "#AE82DB", "#7444A6"),
        Box(195, 95, 90, 270, 44, "#AE82DB", "#7444A6"));

    /// <summary>He snores, and something light flies up each time.</summary>
    static Node Snoring(float x)
    {
        // It hangs at 590, over the top of the back at 480.
        var feather = Pic("white feather", 30, 590, 120);
        // A breath every 1.4, at .6, 2, 3.4 and so on; the feather flies for .6 and rests for .8.
        // The result of Bobs isn't kept, so the loop relies on it changing the feather itself.
        for (var at = .6f; at < 9; at += 1.4f) feather.Bobs(0, 120, at, .6f);
        // The feather joins the group of the chair, so At and Larger on the result take it along.
        return InHisChair(x, asleep: true, lean: -7).With(feather);
    }

    /// <summary>
    /// Paint registers under these names, and scenes ask by them. Use the constant and not the
    /// text, so that both stay the same.
    /// </summary>
    const string FromBehind = "chair from behind", Pair = "red shoes", SoftChair = "soft purple chair", AsleepInIt = "grandpa in his chair", HidesHim = "chair that hides grandpa";

    /// <summary>
    /// The runtime calls this by itself when the module is loaded, before other code in it runs, so
    /// the names are known in time. For that it must stay static, without parameters or result, and
    /// not private.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Shared by the next two pictures, which take copies so that no box has to belong to both.
        Node[] fromBehind =
        [
            Box(0, -70, 390, 480, 110, "#A274CF", "#7444A6"),
            Box(0, -70, 290, 380, 80, "#B58CDD", "#9462C4"),
            Box(-200, -165, 80, 270, 40, "#AE82DB", "#7444A6"),
            Box(200, -165, 80, 270, 40, "#AE82DB", "#7444A6"),
        ];
        // The head comes first, so the chair covers its lower part: the head reaches up to 305 and
        // the chair to 170.
        Sprite.Paint(FromBehind, 576, () => Group("", 0, 0, 700, 700,
        [
            Oval(0, 190, 230, 230, "#F7C8A8", "#EFB48F"),
            Oval(-104, 170, 50, 110, "#D8DCE6"),
            Oval(104, 170, 50, 110, "#D8DCE6"),
            .. fromBehind.Select(piece => piece.Copy()),
        ]));
        // The same boxes on the same canvas, just without the head, so one picture can take the
        // place of the other without a jump.
        Sprite.Paint(HidesHim, 576, () => Group("", 0, 0, 700, 700, fromBehind.Select(piece => piece.Copy())));
        // The chair reaches from -40 to 480, so its middle is at 220; moving it down by that much
        // centres it on the canvas.
        Sprite.Paint(SoftChair, 768, () => Group("", 0, 0, 540, 540, Back().At(0, -220), Seat().At(0, -220)));
        // Leans like the sleeper in Snoring but has no feather, which would otherwise show in his
        // shadow on the curtain in V7.
        Sprite.Paint(AsleepInIt, 768, () => Group("", 0, 0, 680, 680, Larger(InHisChair(0, asleep: true, lean: -7).At(0, -330), 1)));
        // The second shoe lies lower, to the right and over the first.
        Sprite.Paint(Pair, () =>
        [
            Pic("👠", -90, 60, 400),
            Pic("👠", 90, -60, 400),
        ]);
    }

    /// <summary>Dad sings in a bath full of foam, and some of it is on his head.</summary>
    static Node InTheBath(float x, float y, float size) => AsOne(
        Bath(x, y, size,
            Group("water", x, y + size * .32f, size, size * .7f, new Mask(), Friend("dad", 0, Pose.Sing, size / 1000, size * -.63f, wears: "☁️").Dressed(Role.Of("dad").Skin))),
        Pic("🫧", x - size * .2f, y, size * .18f).Moves(x - size * .3f, y + 400, .5f, 5),
        Pic("🫧", x + size * .2f, y, size * .14f).Moves(x + size * .32f, y + 430, 1.5f, 5));

    /// <summary>
    /// Three bobs, .8 apart: with .4 they start at .4, 1.2 and 2. Give ducks in one scene different
    /// times, or they bob in step.
    /// </summary>
    static Node Duck(float x, float y, float at) => Pic("rubber-duck", x, y, 190).Bobs(0, 50, at, .3f).Bobs(0, 50, at + .8f, .3f).Bobs(0, 50, at + 1.6f, .3f);

    /// <summary>
    /// Sets the zoom and doesn't multiply it, so a second call replaces the first. It changes the
    /// piece it is given and returns that same piece.
    /// </summary>
    static Node Larger(Node piece, float zoom)
    {
        piece.Zoom = zoom;
        return piece;
    }

    /// <summary>
    /// The Vector3 is only a handy triple: x, y and the width of a ball, which is nine tenths as
    /// high. Later balls cover earlier ones, and as one group the heap can come and go in one go.
    /// </summary>
    static Node Dust(float x, float y = -315) => Group("dust", x, y, 0, 0,
        new Vector3[] { new(-95, 5, 110), new(95, 0, 120), new(-40, 45, 130), new(45, 40, 120), new(0, 0, 140), new(10, 85, 90) }
            .Select(ball => Oval(ball.X, ball.Y, ball.Z, ball.Z * .9f, "#DCD3DE", "#A99DB5")));

    /// <summary>
    /// Each row ties the lines to the scene seen while they are spoken, so a line can be changed or
    /// moved without touching another scene.
    /// </summary>
    public Node V1() => Story(
        ([("mei", "Good morning! This is my home."), ("mei surprised", "Listen! It's loud!")], TheHouseHops()),
        ([("mei", "Mum is cooking in the kitchen."), ("mum", "Soup, soup, soup! Boom, boom, boom!")], MumDrums()),
        ([("mei", "Dad is singing in the bathroom."), ("dad", "La, la, la! I like songs!")], DadAndHisChoir()),
        ([("mei", "Jun is sweeping, and the baby is dancing."), ("jun surprised", "No, no! Don't dance here!")], ThroughTheDust()),
        ([("mei", "And Grandpa? Where is Grandpa?")], WhoseFeetAreThese()),
        ([("mei", "Shh! He's asleep in his chair."), ("mei", "Sleep well, Grandpa!")], EverybodyIsQuiet()));

    /// <summary>
    /// The hops at 2.8, 3.4 and 4 belong with the sound and the first note at 2.8 and with Mei's
    /// hands on her ears at 3.2. Shift one and shift them all.
    /// </summary>
    static Node TheHouseHops() => View(Place.Hills, 1.3f, 0, -60,
        Near("cottage", 330, 20, 1060).Bobs(0, 60, 2.8f, .2f).Bobs(0, 60, 3.4f, .2f).Bobs(0, 60, 4, .2f).Sounds("fx:bounce", 2.8f),
        Pic("🎵", 330, 250, 170).Comes(2.8f).Moves(130, 430, 2.9f, 2),
        Pic("🎶", 560, 220, 190).Comes(3.2f).Moves(800, 400, 3.3f, 2),
        Near("roses", 860, -330, 520),
        Friend("mei", -480, Pose.Wave, 1.5f, -610).Looks(6).Does(Pose.Ears, 3.2f));

    // All her pots are drums, and Mei wears the smallest.
    static Node MumDrums() => View(Place.Kitchen, 1.5f, -200, -60,
        Friend("mum", 150, Pose.Drum, 1.5f, -520),
        Plank(0, -440, 2000, 300),
        Pic("pot", -230, -200, 420).Floating().Wobbles(8, 2.4f).Wobbles(8, 3).Wobbles(8, 3.6f),
        Pic("pot", 180, -220, 520).Floating().Wobbles(5, 2.5f).Wobbles(5, 3.1f).Wobbles(5, 3.7f),
        Pic("frying-pan", 640, -230, 420).Floating().Wobbles(8, 2.6f).Wobbles(8, 3.2f).Wobbles(8, 3.8f),
        Friend("mei", -690, Pose.Ears, 1.2f, -480, wears: "pot").Looks(8)).Bare(Furnishing.Stove | Furnishing.Fridge);

    /// <summary>
    /// InTheBath sizes Dad by the bath: 1300 makes him 1.3 and puts him at 1300 * -.63 = -819
    /// within the water, whose mask hides the rest of him. The ducks come later and float in front.
    /// </summary>
    static Node DadAndHisChoir() => View(Place.Bathroom, 1.5f, -100, 60,
        InTheBath(200, -170, 1300),
        Duck(-230, 0, .4f),
        Duck(650, 0, .8f),
        Friend("mei", -700, Pose.Ears, 1.45f, -620).Feels(Feeling.Laughs)).Bare();

    // What he has swept together lies everywhere again.
    static Node ThroughTheDust() => View(Place.Bedroom, 1.6f, 300, 40,
        Friend("jun", -480, Pose.Sweep, 1.35f, -440).Does(Pose.Head, 2.8f),
        Dust(-30, -330).Leaves(2.7f),
        Friend("👶🏻", 560, Pose.Dance, 1.7f, -400).Moves(100, -400, 2.2f, .5f).Moves(480, -400, 3.4f, .5f),
        Pic("💨", 60, -250, 420).Comes(2.7f).Leaves(4),
        Dust(-250, -430).Comes(2.8f),
        Dust(180, -340).Comes(3),
        Dust(790, -330).Comes(3.2f),
        Dust(-480, 300).Sized(.8f).Comes(3.1f));

    // The slippers are his, the feet aren't.
    static Node WhoseFeetAreThese() => View(Place.LivingRoom, 1.5f, 470, 60,
        Friend("🐕", 380, Pose.Sit, 1.5f, -370),
        Group("curtain", 380, 110, 0, 0, SideBySide(6, 105).Select(x => Box(x, 0, 112, 860, 40, "#F08FA6", "#C4557A"))).Moves(1120, 110, 1.9f, .5f),
        Box(380, 520, 1300, 40, 20, "#B9713F"),
        Pic("slippers", 380, -345, 330),
        Friend("mei", -430, Pose.Point, 1.4f, -540).FacingRight().Does(Pose.Laugh, 2.4f)).Bare();

    // With each breath the picture on the wall shakes.
    static Node EverybodyIsQuiet() => View(Place.LivingRoom, Mood.Night, 1.5f, -300, 60,
        Framed("🌈", -160, 330, 230).Wobbles(9, .8f).Wobbles(9, 2.2f).Wobbles(9, 3.6f).Wobbles(9, 5),
        Friend("mum", -500, Pose.Hush, .95f, -260),
        Friend("dad", 820, Pose.Hush, 1, -270),
        Larger(Snoring(0).At(260, -400), 1.35f),
        Friend("👶🏻", 640, Pose.Mouth, 1.05f, -420),
        Friend("jun", -210, Pose.Hush, .9f, -400).FacingRight(),
        Friend("mei", -690, Pose.Hush, 1.5f, -640).FacingRight()).Bare();

    /// <summary>
    /// Each layer is smaller than the one before: 230 leaves 190 for the paper, a rim of 20, and
    /// 170 for the picture. One group holds them, so frame and picture shake together.
    /// </summary>
    static Node Framed(Sprite picture, float x, float y, float size) => Group("picture", x, y, size, size,
        Box(0, 0, size, size, 18, "#C98E5C"),
        Box(0, 0, size - 40, size - 40, 8, "#FFF6E6"),
        Pic(picture, 0, 0, size - 60));
}
