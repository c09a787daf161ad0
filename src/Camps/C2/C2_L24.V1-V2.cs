/*
 * Draws a story of twelve pictures and a photo wall of six. Within a picture, later pieces lie
 * over earlier ones, so the order of the arguments is the depth. Places count y upwards, but the
 * path strings of Cut and Stroke count it downwards, which matters whenever a shape is moved or
 * mirrored. Printed gives a scene the white rim and red corners of an album page; scenes without
 * them happen around the album. The static methods make a new node at each call and keep no state.
 */
using static Kestova.Camps.OnTheGround;

namespace Kestova.Camps;

// Pip and Fox look at the album, and each photo fills a whole page of it. Then Mei takes new ones.
public sealed partial class C2_L24
{
    /// <summary>
    /// Six pairs of lines, each line with its speaker, its words and its own picture. The last five
    /// pictures lean on one another: the black photo is held beside the moon, the camera scene
    /// shows that a thumb made it, the thumb then hangs in a golden frame, and at the end it slides
    /// into the group photo too. Moving one of them means moving its line and checking its
    /// neighbours.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [("pip proud", "This is our photo album, Fox!", PipCarriesIt()), ("fox happy", "Oh, nice! Open it, Pip!", SeenFromTheAlbum())],
        [("pip", "I'm on the train. It's so cold!", OnTheTrain()), ("fox yummy", "And here is my soup. Yum!", BathInTheSoup())],
        [("pip surprised", "Who is this? Is it a clown?", AClownWithATail()), ("fox laughs", "No, it's me! And this is my favourite bird.", TheBirdOnHisHead())],
        [("pip", "I have a photo of Panda. He's playing the piano.", PandasConcert()), ("fox surprised", "Oh? This photo is all black!", AllBlack())],
        [("pip", "What is it? Is it the night sky?", HeldBesideTheMoon()), ("fox laughs", "No … I know! It's my thumb!", BeforeTheCamera())],
        [("pip laughs", "Ha, ha, ha! It's my favourite photo!", InAGoldenFrame()), ("fox happy", "Come here! A photo of all of us! One, two, three!", AllOfUs())]);

    /// <summary>
    /// The cream pages are as large as the cover and drawn first, moved by 8 and -10, so only a
    /// thin edge of them shows on the right and below. The dark strip at -270 is the spine.
    /// Everything is laid out for 640 by 490 and then scaled as a whole, so size 1 keeps those
    /// measures.
    /// </summary>
    static Node ClosedAlbum(float x, float y, float size) => Group("album", x, y, 0, 0,
        Box(8, -10, 640, 490, 30, "#FFF6E0", "#E5D6B4"),
        Box(0, 0, 640, 490, 34, "#E0506F", "#B93358").Shaded(10),
        Box(-270, 0, 26, 490, 0, "#B93358"),
        Photo("cat", 30, 5, 330).Turned(-4)).Sized(size);

    // It is as large as she is.
    static Node PipCarriesIt() => View(Place.LivingRoom, Mood.Evening, 1.3f, 200, 40,
        Furniture("sofa", 470, -250, 2.1f),
        Friend("fox", 520, Pose.Sit, 1.15f, -345).Feels(Feeling.Surprised).Looks(-8),
        AsOne(Friend("pip", -420, Pose.Hold, 1.55f, -480).Feels(Feeling.Effort), ClosedAlbum(-420, -230, 1)).Wobbles(3, .3f).Wobbles(3, 1.2f)).Bare();

    // They bend over it, and light falls on their faces.
    static Node SeenFromTheAlbum() => View(Place.LivingRoom, Mood.Evening, 2, -300, -200,
        Pic("soft light", 0, -200, 1900),
        Friend("fox", -390, Pose.Clap, 2.1f, -880).Feels(Feeling.Happy).Looks(4, 8),
        Friend("pip", 460, Pose.Hold, 2.2f, -800).Feels(Feeling.Proud).Looks(-4, 8),
        Cut("M -1000 0 Q -500 -90 0 0 Q 500 -90 1000 0 V 300 H -1000 Z", 20, "#E0506F", "#B93358").At(0, -330),
        Cut("M -940 20 Q -480 -60 0 30 Q 480 -60 940 20 V 300 H -940 Z", 12, "#FFF6E0", "#EBDDBD").At(0, -350)).Bare();

    // A white rim, and the album's red corners hold it.
    static Node Printed(Node photo) => photo.With(
        Box(0, 0, World.Width, World.Height, 0, Color.Clear).Edged(36, "#FFFDF6"),
        AsOne(from x in new[] { -1, 1 } from y in new[] { -1, 1 } select Cut($"M 0 0 H {-170 * x} L 0 {170 * y} Z", 10, "#E0506F", "#B93358").At(x * 966, y * 546)));

    /// <summary>
    /// Pip belongs to the train's group, so both wobble as one body, and his place counts from the
    /// group's: 225 beside -130 puts him at 95 in the scene. The snowdrift comes last and lies over
    /// the foot of the train.
    /// </summary>
    static Node OnTheTrain() => Printed(View(Place.Snow, 1.3f, 100, 40,
        Group("train", -130, 0, 0, 0, Pic("🚂", 0, 0, 860), Friend("pip", 225, Pose.Shoulders, .85f, 36).InAHole().Feels(Feeling.Scared).Trembles()).Wobbles(2, .3f).Wobbles(2, 1.1f),
        // He finds it warm.
        Friend("🐧", 640, Pose.Hold, 1.05f, -350, "🍦"),
        Pic("snowdrift", -200, -330, 1500)));

    /// <summary>
    /// The bowl is drawn after Fox and before Mouse, so it stands in front of the one and the other
    /// sits in it.
    /// </summary>
    static Node BathInTheSoup() => Printed(View(Place.Restaurant, Mood.Evening, 1.4f, 0, 0,
        Friend("fox", -60, Pose.Eat, 1.6f, -480, "🥄").Feels(Feeling.Yummy),
        Pic("soup", -20, -210, 820),
        Friend("mouse", 190, Pose.Cheer, .8f, -190).InAHole().Feels(Feeling.Happy)));

    /// <summary>
    /// The balloon has the seal's x, -560, and so floats right above him; a change to one needs the
    /// other.
    /// </summary>
    static Node AClownWithATail() => Printed(View(Place.Circus, 1.2f, 0, 60,
        AsAClown(Friend("fox", 190, Pose.Dance, 1.45f, -440)),
        Friend("🦭", -560, Pose.Cheer, 1.1f, -390),
        Pic("🎈", -560, 330, 220).Bobs(0, 60, .3f).Bobs(0, 60, 1.2f)));

    // It has a clown's nose, too.
    static Node TheBirdOnHisHead() => Printed(View(Place.Garden, 1.5f, -200, 60,
        Friend("fox", -60, Pose.Hold, 1.35f, -560, Clown).Feels(Feeling.Laughs).Looks(0, -8),
        Friend("🐦", -60, Pose.Sit, .6f, 215),
        Near("wildflowers", 720, -330, 760)));

    // Not everybody likes it.
    static Node PandasConcert() => Printed(View(Place.Theatre, 1.25f, 0, 40,
        Friend("panda", -230, Pose.PlayThePiano, 1.25f, -370).AtIt(),
        Pic("🎵", -600, 130, 160).Moves(-660, 330, .2f, 1.4f),
        Pic("🎶", 160, 200, 170).Moves(240, 370, .5f, 1.4f),
        Friend("rabbit", 620, Pose.Ears, 1.5f, -640).Feels(Feeling.Worried).Looks(-8)));

    /// <summary>
    /// Fox is added after Printed has closed the photo, so he stands in front of its rim, looking
    /// at it, and isn't part of the picture. The black box has the full size of the world and
    /// leaves nothing of the page to see.
    /// </summary>
    static Node AllBlack() => Printed(Page(Place.Paper, Box(0, 0, World.Width, World.Height, 0, "#15151F"))).With(
        Friend("fox", 420, Pose.Head, 1.5f, -640).Feels(Feeling.Surprised).Looks(-8, -6));

    /// <summary>
    /// The same "thumb" photo hangs in the golden frame later, which is how the two scenes are
    /// known to speak of one picture.
    /// </summary>
    static Node HeldBesideTheMoon() => View(Place.Hills, Mood.Night, 1.3f, 0, -80,
        Pic("🌝", 430, 200, 420),
        Friend("pip", -330, Pose.Hold, 1.75f, -620, Snapshot("thumb")).Looks(8, -4),
        Near("wildflowers", 800, -400, 640));

    // All that the camera sees of Panda.
    static Node BeforeTheCamera() => View(Place.Garden, 1.3f, 100, 40,
        Friend("panda", -440, Pose.Cheer, 1.1f, -370).Feels(Feeling.Happy),
        Thumb(1250, -500, 1.5f, -35).Moves(390, -20, .3f, .9f),
        AsOne(from x in new[] { -1, 1 } from y in new[] { -1, 1 } select Stroke($"M 0 {120 * y} V 0 H {-120 * x}", 14, Color.White).At(x * 860, y * 340 + 40)),
        Oval(-790, 310, 44, 44, Color.Red));

    /// <summary>
    /// The light shares the frame's centre, 130 and 130, and is drawn first, so it glows out from
    /// behind. Framed adds 70 to the photo's 500, and the 1300 of the light reaches well past that.
    /// </summary>
    static Node InAGoldenFrame() => View(Place.Museum, Mood.Evening, 1.3f, 0, 0,
        Pic("soft light", 130, 130, 1300),
        Framed("thumb", 130, 130, 500),
        Friend("pip", -480, Pose.SitOnTheGround, 1.5f, -370).Feels(Feeling.Laughs),
        Friend("fox", 680, Pose.Bow, 1.05f, -370).Feels(Feeling.Proud));

    // His thumb is in it again.
    static Node AllOfUs() => Printed(View(Place.Garden, Mood.Evening, 1.4f, 0, 40,
        Friend("bear", 60, Pose.Cheer, 1.35f, -520).Feels(Feeling.Happy),
        Friend("panda", 560, Pose.Wave, 1.25f, -560).Feels(Feeling.Laughs),
        Friend("pip", 290, Pose.Jump, 1.15f, -430).Feels(Feeling.Laughs),
        Friend("fox", -460, Pose.Cheer, 1.9f, -900).Feels(Feeling.Happy),
        Thumb(1300, 900, .8f, -145).Moves(900, 480, 1, .6f),
        Box(0, 0, World.Width, World.Height, 0, Color.White).Appears(3.6f).Leaves(3.75f).Sounds("fx:pop", 3.6f)));

    /// <summary>
    /// Seen in perspective, the near edge is 1120 wide and the far one 840. A stripe is 160 wide
    /// near and 120 far: for i = -3 it runs from -560 to -400 below and from -420 to -300 above,
    /// just along the towel's left edge. The steps of 2 in i leave white bands of the same width
    /// between the blue ones.
    /// </summary>
    static Node Towel(float x, float y) => AsOne(
        Cut("M -560 170 L -420 -170 H 420 L 560 170 Z", 0, "#FFFFFF", "#E6F1F8").At(x, y),
        AsOne(new[] { -3, -1, 1, 3 }.Select(i => Cut($"M {i * 160 - 80} 170 L {i * 120 - 60} -170 H {i * 120 + 60} L {i * 160 + 80} 170 Z", 0, "#5CC8F2", "#3AA5D8").At(x, y))));

    /// <summary>
    /// Lays things down on the ground by pressing the whole group together from top to bottom.
    /// </summary>
    static Node LiesFlat(float x, float y, params Node[] things)
    {
        var flat = Group("flat", x, y, 0, 0, things);
        // The places of the things shrink with them: a photo that comes to y 10 ends 7.2 above the
        // group's centre, and one that starts at 600 starts at 432. Widths and x stay as given.
        flat.Scale = new(1, .72f);
        return flat;
    }

    /// <summary>
    /// The words are taken in the order 1, 0, 2, 3, and the pictures below follow that order:
    /// album, cat, Mei, hat. Each "with" makes a changed copy, so Words itself keeps its sentences
    /// for others. The last two mirrors have no sentence of their own. The flying photos turn
    /// nearly a whole round and still land askew: -350 comes to the same as 10, and -375 to -15.
    /// </summary>
    public Node V2() => PhotoWall("panda", Place.Beach,
        [
            Words[1] with { Sentence = "<by=mei>The photos are in my album." },
            Words[0] with { Sentence = "<by=mei>I have a photo of my cat.", Question = "<by=mei>I have a photo of my cat. Where is it?" },
            Words[2] with { Sentence = "<by=mei>Look! This is me." },
            Words[3] with { Question = "<by=panda>Where is Panda's favourite hat?" },
        ],
        // The wind brings them.
        (FromNear(View(Place.Beach, 1.8f, 0, 400,
            Towel(60, -250),
            LiesFlat(60, -225,
                Pic(RedAlbum, 0, 0, 680),
                Pic(Snapshot("boat"), 840, 600, 230).Moves(159, 10, .1f, .9f).Turns(-350, .1f, .9f),
                Pic(Snapshot("panda"), 640, 720, 230).Moves(-159, 10, .1f, 1.1f).Turns(-375, .1f, 1.1f)))),
            "Mouse! The album isn't your bed.", View(Place.Beach, Mood.Evening, 1.3f, 0, 60,
                Pic(RedAlbum, 0, -130, 1050), Friend("mouse", 0, Pose.Sleep, 1.2f, -60).Meant(), Pic("💤", 330, 330, 230).Comes(.4f))),
        (FromNear(View(Place.LivingRoom, 1.4f, -100, 60, Pic(Snapshot("cat"), 60, -100, 540).Wobbles(4, .3f))),
            "Now the cat is taking a photo of me!", View(Place.Garden, Mood.Evening, 1.4f, -100, 60,
                Friend("🐈", -300, Pose.Hold, 1.7f, -430, "📷").FacingRight(), Friend("panda", 420, Pose.Cheer, 1.25f, -430).Feels(Feeling.Laughs))),
        (InTheMirror("mei"),
            "Boo! And this is me, Panda!", View(Place.Theatre, 1.4f, 0, 60,
                Oval(330, 0, 720, 860, "#D6F1FF", "#A9DCF5").Edged(36, "#FFC93C"), Friend("panda", 330, Pose.Wave, 1.05f, -300).Feels(Feeling.Laughs),
                Friend("mei", -460, Pose.Head, 1.3f, -430).FacingRight().Feels(Feeling.Surprised))),
        (FromNear(View(Place.Farm, Mood.Evening, 1.4f, 100, 60,
            Friend("panda", 40, Pose.Cheer, .8f, -330, wears: "👒").Feels(Feeling.Happy),
            Pic("💛", 290, 60, 130).Comes(.7f))),
            "Oh no! She's eating my hat!", View(Place.Farm, Mood.Evening, 1.4f, 100, 60,
                Friend("🐄", -160, Pose.Eat, 1.5f, -430, "👒"), Friend("panda", 560, Pose.Head, 1.05f, -430).Feels(Feeling.Surprised))),
        InTheMirror("panda"), InTheMirror("fox"));

    // She looks at herself, and so do two others.
    static Node InTheMirror(string who) => FromNear(View(Place.Theatre, 1.4f, 0, 60,
        Oval(60, -100, 450, 500, "#D6F1FF", "#A9DCF5").Edged(30, "#FFC93C"),
        Pic(Doing(who, Pose.Hold, "📷"), 60, -105, 400)));
}
