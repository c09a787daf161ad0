/*
 * Describes a lesson about the body, with its words, phrases, places and hosts, paints the
 * pictures it needs, and builds most of its scenes. Paint runs when the module loads, so scenes
 * can ask for a talking organ or a posed skeleton just by a name made of a prefix and a word. Each
 * V method returns the finished tree of one scene: a story, riddles, a puzzle, a song, a matching
 * game, missing letters and a last quiz. Within them, tables of tuples keep speaker, line and
 * picture together, and several lists are joined only by their position.
 */
namespace Kestova.Camps;

/// <summary>There's a skeleton in the room, and Jun looks for it under the bed and in the wardrobe. It laughs with his teeth.</summary>
public sealed partial class C11_L12 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Inside my body", "🫀");

    /// <summary>
    /// The order is that of the scenes V1 to V9: the fourth place is the Laboratory, which V4 hands
    /// to On, and the seventh is the Circus of V7. Move a place only together with its scene.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.Park,
        Place.Hospital,
        Place.Laboratory,
        Place.Restaurant,
        Place.Theatre,
        Place.Circus,
        Place.Sea,
        Place.Snow,
    ];

    /// <summary>
    /// As many hosts as places, matched by position: the fifth is the fox, who speaks first in V5
    /// in the Restaurant.
    /// </summary>
    public override string[] Hosts => ["jun", Doctor, Doctor, "owl", "fox", "jun", "owl", "fox", "mei"];

    /// <summary>
    /// Plain strings, because they serve in two ways: as a picture by themselves, and as the last
    /// part of a name such as "talking 🧠". A changed emoji therefore changes both pictures at once.
    /// </summary>
    const string Brain = "🧠", Heart = "🫀", Lungs = "🫁", Muscle = "💪🏻", Blood = "🩸";

    /// <summary>
    /// The same words come back as answers and spot names in V2 and V9, as arguments of PictureOf
    /// in V3 and V7, and as words to spell in V8. Rename one there as well. The picture "skeleton"
    /// is not the constant Skeleton, which starts the names of the posed ones.
    /// </summary>
    public override Word[] Words =>
    [
        new("brain", Brain),
        new("heart", Heart),
        new("lungs", Lungs),
        new("muscle", Muscle),
        new("blood", Blood),
        new("skin", Skin),
        new("tongue", Tongue),
        new("skeleton", "skeleton"),
    ];

    /// <summary>
    /// The first two are spoken word for word by the doctor at the start of V2, and Mei says the
    /// third in V1. Change them in both places.
    /// </summary>
    public override Phrase[] Phrases => ["What does the heart do?", "It moves the blood round your body.", ("Without bones you can't stand up.", "🦴")];

    public override Phrase[] Tale => ["Jun finds out that there is a skeleton in his room.", ("It's his own, and it has always helped him.", "heart")];

    /// <summary>
    /// Talking and Skeleton are only beginnings of names: a space and the thing or the pose must
    /// follow. Tongue, Skin and Licks are whole names, painted below. Doctor is the name of a
    /// friend, and a mood may follow it, as in V3.
    /// </summary>
    const string Doctor = "👩🏻‍⚕️", Talking = "talking", Skeleton = "dancing skeleton", Tongue = "open-mouth", Skin = "goose-bumps", Licks = "licking-tongue";

    /// <summary>
    /// The attribute makes this run before other code of the module, so the names are known when
    /// the first scene is built; it has to stay static, without parameters and without a result.
    /// For "talking 🦴" the painter gets "🦴", and for nothing it gives null. In paths y grows
    /// downwards, but for Oval it grows upwards: the right arm ends at 60 - 70 = -10 in its path,
    /// and its hand sits at -60 + 70 = 10. Change both, or the hand comes off.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Whatever speaks here has a face, a thin one on a bone, and stands on its feet. Only a sock can't.
        Sprite.Paint(Talking, 600, what => what == "" ? null : Group("", 0, 0, 600, 600,
        [
            .. what == "🧦" ? [] : new[] { -1, 1 }.SelectMany(side => new[]
            {
                Stroke($"M 0 0 Q {Point(side * 190, -20)} {Point(side * 250, 60 - side * 70)}", 26, "#6B5687"), Oval(side * 250, -60 + side * 70, 66, 66, Color.White, "#D9DCF0"),
                Stroke($"M {Point(side * 52, 60)} L {Point(side * 62, 250)}", 28, "#6B5687"), Oval(side * 74, -264, 118, 62, "#FF6B5E", "#C93A3F"),
            }),
            Pic(what, 0, 50, 480).Turned(what == "🦴" ? 45 : 0),
            Group("face", 0, 0, 0, 0,
                Oval(-62, 0, 96, 112, Color.White),
                Oval(62, 0, 96, 112, Color.White),
                Oval(-52, -10, 44, 56, Color.Ink),
                Oval(72, -10, 44, 56, Color.Ink),
                Stroke("M -50 110 Q 0 160 50 110", 16, Color.Ink)).At(0, 84).Sized(what == "🦴" ? .53f : .86f),
        ]));
        // The pose is the word after the prefix, so "dancing skeleton waves" arrives here as
        // "waves". A word without a case gives null, so a new pose needs its line here before
        // Bones can ask for it. With two vectors both arms do the same; "waves", "combs" and
        // "dances" give the right arm its own elbow and hand.
        Sprite.Paint(Skeleton, 600, pose => pose switch
        {
            "stands" => Dancer(new(130, -40), new(150, -120)),
            "shoulders" => Dancer(new(165, -30), new(100, 58)),
            "waves" => Dancer(new(130, -40), new(150, -120), new(165, 20), new(215, 130)),
            "jumps" => Dancer(new(150, 20), new(235, 50), knee: new(110, -165), foot: new(90, -250)),
            "climbs" => Dancer(new(160, 50), new(175, 175), knee: new(110, -150), foot: new(70, -215)),
            "combs" => Dancer(new(130, -40), new(150, -120), new(190, 60), new(150, 210)),
            "dances" => Dancer(new(150, -20), new(220, -70), new(160, 50), new(215, 170), new(90, -180), new(130, -270)),
            "cheers" => Dancer(new(160, 50), new(215, 180)),
            _ => null,
        });
        // Drawn from back to front: lips, the dark of the mouth, teeth, tongue. The lips end at 60
        // - 200 = -140 and the tongue at -90 - 190 = -280, so it hangs out by 140.
        Sprite.Paint(Tongue, () =>
        [
            Oval(0, 60, 580, 400, "#F2848E", "#D9606E"), Oval(0, 60, 480, 300, "#7A2A3C", "#5A1B2C"),
            Box(0, 165, 330, 70, 30, Color.White, "#E9EEF5"),
            Oval(0, -90, 300, 380, "#FF8FA6", "#EE6480"), Stroke("M 0 0 L 0 210", 14, "#D9506E").At(0, 30),
        ]);
        // A tongue without a mouth, for the puzzle in V3, where the patient's big mouth is already
        // drawn and a second one would lie inside it.
        Sprite.Paint(Licks, () => [Box(0, 0, 380, 560, 190, "#FF8FA6", "#EE6480"), Stroke("M 0 0 L 0 300", 18, "#D9506E").At(0, 190)]);
        // A bare arm in the rain: all drops roll off it.
        Sprite.Paint(Skin, () =>
        [
            Stroke("M -270 230 L 40 -20", 190, "#FFD3BC", "#F3B496"),
            Pic("🤚🏻", 130, 110, 350).Turned(48),
            .. new[] { (-210, 50, 30), (-90, 150, 20), (20, 235, 10), (-40, -190, 200), (90, -130, 190), (210, -60, 200) }.Select(at => Pic("💧", at.Item1, at.Item2, 110).Turned(at.Item3)),
        ]);
        // The glass is 60 smaller than the frame both ways, which leaves a rim of 30 all round.
        // Keep that difference if you change the size.
        Sprite.Paint("dark mirror", () =>
        [
            Flat("frame", 0, 0, 400, 590, "#C98E5C", 190),
            Flat("glass", 0, 0, 340, 530, "#CFEAF7", 170),
        ]);
    }

    /// <param name="elbow">Where the arms are bent, and where their hands are; the right arm may do something else.</param>
    static Node Dancer(Vector2 elbow, Vector2 hand, Vector2? otherElbow = null, Vector2? otherHand = null, Vector2? knee = null, Vector2? foot = null)
    {
        // Without a knee or foot the skeleton stands on nearly straight legs. The left leg is
        // always the mirror image of the right one, so a pose can't lift just one.
        Vector2 bent = knee ?? new(48, -200), down = foot ?? new(52, -275);
        // Each limb is a chain of joints, y upwards. Multiplying by (-1, 1) mirrors a point to the
        // left side: the hand (150, -120) becomes (-150, -120). Chains of three are arms and legs,
        // chains of two are spine, ribs and hips, and the drawing below tells them apart by that
        // length. The ribs get shorter by 6 at each end: 66, 60 and 54 from the middle.
        Vector2[][] limbs =
        [
            [new(-60, 22), elbow * new Vector2(-1, 1), hand * new Vector2(-1, 1)],
            [new(60, 22), otherElbow ?? elbow, otherHand ?? hand],
            [new(-34, -125), bent * new Vector2(-1, 1), down * new Vector2(-1, 1)],
            [new(34, -125), bent, down],
            [new(0, 60), new(0, -125)],
            .. SideBySide(3, 42).Select((y, i) => new Vector2[] { new(-66 + i * 6, y - 20), new(66 - i * 6, y - 20) }),
            [new(-44, -125), new(44, -125)],
        ];
        // If each bone were drawn whole, its edge would cut across its neighbours at the joints.
        // The edge is 42 wide and the white 32, so 5 show on each side; at the joints 54 and 46
        // leave 4. Stroke wants y downwards, hence the -at.Y, while Cord takes the points as they
        // are. The skull comes after the limbs, because it has to cover the upper end of the
        // spine: it reaches down to 172 - 118 = 54, and the spine starts at 60.
        return Group("", 0, 0, 600, 600,
        [
            // First the edges of all bones, then what is white.
            .. limbs.Select(limb => Cord("#A9B0DE", 42, limb)),
            .. limbs.SelectMany(limb => limb.Select(joint => Oval(joint.X, joint.Y, 54, 54, "#A9B0DE"))),
            .. limbs.Select(limb => limb.Length < 3 ? Cord("#EEF0FB", 32, limb) : Stroke($"M {string.Join(" L ", limb.Select(at => Point(at.X, -at.Y)))}", 32, "#F7F8FF", "#D5DAF3")),
            .. limbs.SelectMany(limb => limb.Select(joint => Oval(joint.X, joint.Y, 46, 46, Color.White, "#CDD3EE"))),
            Oval(0, 172, 262, 236, "#A9B0DE"),
            Oval(0, 176, 248, 222, Color.White, "#C9CFEC"), Oval(-52, 240, 90, 46, "#FFFFFFC0").Turned(24),
            .. SideBySide(2, 100).SelectMany(x => new[]
            {
                Oval(x, 176, 66, 78, "#3A3160"),
                Oval(x - 10, 194, 22, 24, Color.White),
                Oval(x * 1.75f, 132, 40, 26, "#FFB3C7"),
            }),
            Oval(0, 138, 18, 16, "#3A3160"),
            Stroke("M -44 0 Q 0 34 44 0", 11, "#3A3160").At(0, 104),
        ]);
    }

    /// <summary>
    /// The mirror comes first, so that what it shows lies on the glass. Those nodes count from the
    /// middle of the mirror, not of the page: Bones(0, …) stands in its centre wherever x puts it.
    /// </summary>
    static Node Mirror(float x, params Node[] shows) => Group("mirror", x, 10, 0, 0, [Pic("dark mirror", 0, 0, 1060), .. shows]);

    // The skeleton does whatever Jun does.
    static Node Bones(float x, string does, float size = 700, float y = Ground) => Pic($"{Skeleton} {does}", x, y + size * .48f, size);

    /// <summary>
    /// Twelve pages, each with its spoken lines and its picture; a mood may follow the speaker's
    /// name. Within a page later nodes cover earlier ones, so in the third the shadow under the bed
    /// comes first and the fly last. The skeleton itself is kept back until the mirror on the
    /// eighth page, and there it must take Jun's pose, Shoulders with "shoulders" and Wave with
    /// "waves", or it is no mirror image. In the fifth, bone i starts 900 above its place and i *
    /// .05 late.
    /// </summary>
    public Node V1() => Story(
        ([("mei", "Jun! There's a skeleton in this room!")],
            Page(Place.Bedroom, Mood.Evening, Friend("jun", 560, Pose.Listen, .95f, -240), Friend("mei", -200, Pose.Read, 1.8f, -440))),
        ([("jun scared", "What? Where?")],
            Page(Place.Bedroom, Mood.Evening, Pic("🛏️", 180, -320, 980), Friend("jun", 180, Pose.Jump, 1.1f, -290).Feels(Feeling.Scared), Friend("mei", -700, Pose.Read, 1.1f))),
        ([("jun", "There's only Teddy here. And a very old sandwich.")],
            Page(Place.Bedroom, Mood.Evening,
                Flat("shadow", 0, -200, 1980, 760, "#2A1E3AD0", 0),
                Flat("bed", 0, 420, 2000, 320, "#5B9BE8", 0),
                Flat("board", 0, 230, 2000, 110, "#C98E5C", 0),
                Oval(430, -200, 1150, 560, "#FFE59A50"),
                Friend("jun", -560, Pose.Crawl, 1.6f, -440),
                Pic("🔦", -270, -230, 220).Turned(-60),
                Pic("🧸", 190, -170, 430),
                Pic("🥪", 650, -260, 330),
                Pic("🪰", 760, -60, 110).Moves(600, -20, .3f, 1.5f))),
        ([("jun worried", "Only my coat! Is it behind the curtain?")],
            Page(Place.Bedroom, Mood.Evening,
                Flat("wardrobe", 290, 0, 860, 900, "#A9704A", 30),
                Flat("inside", 290, 0, 750, 800, "#5B3B28", 20),
                Pic("🧥", 290, 20, 660),
                Friend("jun", -440, Pose.OpenADoor, 1.5f, -400))),
        ([("mei", "It has more than two hundred bones.")],
            Page(Place.Bedroom, Mood.Evening, [
                Box(0, 0, 1980, 1120, 0, "#26305CD8", "#3D4A80D8"),
                .. Spread.About(270, 40, 1500, 980, 44).Select((at, i) => Pic("🦴", at.X, at.Y + 900, 170).Turned(i * 47).Moves(at.X, at.Y, i * .05f, .5f)),
                Friend("mei", -480, Pose.Read, 1.75f, -440),
            ])),
        ([("jun scared", "Does it bite?")],
            Page(Place.Bedroom, Mood.Evening, Friend("mei", -760, Pose.Laugh, 1), Bed(180, -440, 1.2f, Color.Blue, Friend("jun", 0, Pose.Mouth, 1.5f).Feels(Feeling.Scared)))),
        ([("mei laughs", "Yes, but only apples. It has your teeth!")],
            Page(Place.Bedroom, Mood.Evening, Friend("mei", -600, Pose.Point, 1.05f, -260), Friend("jun", 230, Pose.Eat, 1.8f, -540, holds: "🍎"))),
        ([("jun surprised", "My teeth? … Is it in me?")],
            Page(Place.Bedroom, Mood.Evening, Friend("jun", -420, Pose.Shoulders, 1.5f, -420).FacingRight(), Mirror(400, Bones(0, "shoulders", 640, -370).Comes(1.2f)))),
        ([("jun happy", "It's waving back!")],
            Page(Place.Bedroom, Mood.Evening, Friend("jun", -420, Pose.Wave, 1.5f, -420).FacingRight(), Mirror(400, Bones(0, "waves", 640, -370).Wobbles(7, .3f).Wobbles(7, 1.1f)))),
        ([("mei", "Without bones you can't stand up. You'd be like this!")],
            Page(Place.Bedroom, Mood.Evening, Friend("mei", -440, Pose.Point, 1.6f, -430), Pic($"{Talking} 🧦", 330, 300, 600).Moves(400, -270, .8f, .6f).Turns(100, .8f, .6f))),
        ([("jun content", "Thank you, skeleton. You've always helped me.")],
            Page(Place.Bedroom, Mood.Evening, Bones(-330, "cheers", 880, -400), Friend("jun", 170, Pose.Shoulders, 1.55f, -430), Pic("💛", 620, 200, 260).Comes(.8f))),
        ([("jun laughs", "Mei? There's one in your bed, too!")],
            Page(Place.Bedroom, Mood.Evening,
                Bed(-540, -300, .8f, Color.Orange, Friend("jun", 0, Pose.Point, 1).Feels(Feeling.Laughs)),
                Bed(280, -440, 1.2f, Color.Blue, Friend("mei", 0, Pose.Mouth, 1.5f).Feels(Feeling.Scared)))));

    // He fills the whole picture, and there is nothing in him yet.
    static Node Patient(Feeling feeling) =>
        InTrunks(Friend("dad", 440, Pose.Stand, 1.35f, -430), "#F6C7A1").Feels(feeling);

    /// <summary>
    /// Clothes and shoes get the colour of the skin, so he looks bare and only the shorts put on
    /// afterwards are seen. The colour has to match the friend's own skin, which is why it is
    /// passed in.
    /// </summary>
    static Node InTrunks(Node who, Color skin) => who.Dressed(skin, skin, shoes: skin).Wears(Clothes.Shorts);

    // The drops run down his skin.
    static Node Wet(float x, Pose pose, float size) => AsOne(
        InTrunks(Friend("jun", x, pose, size, Feet), "#FFD9C0").Feels(Feeling.Laughs),
        Pic("💧", x - 75, -70, 70), Pic("💧", x + 15, -130, 80), Pic("💧", x + 85, -50, 60));

    /// <summary>
    /// Four riddles, with four pictures before them that explain the same organs. LooksFirst is
    /// written last but, as its name and LookThenTap say, its pictures come before the questions.
    /// </summary>
    public Node V2()
    {
        // These nodes stand in the views below, and sings and weak are also named by an Instead,
        // which must point to the very node on the stage; a second one built alike would not do.
        // AsOne joins the bear and his piano, because an Instead takes only one node.
        Node sings = Bones(-710, "stands", 620, Feet), sleeps = Friend("jun", 715, Pose.SleepInBed, .75f, Feet), wet = Bones(-710, "shoulders", 620, Feet), weak = AsOne(Friend("bear", -430, Pose.Beg, 1.15f, Feet), Pic("🎹", -760, -220, 350));
        // The second argument is the right answer, and the Spot in the view must have the same
        // name. A Spot first gets its place, its size and the picture that waits, then what
        // appears once it is found. The sentence after the view belongs to the right answer, and
        // Or adds the wrong ones, made with Alive so that a face gives nothing away. The raindrops
        // end twice as far from the middle as they begin: one that starts 100 aside lands 200
        // aside, so they run off him.
        return AskOnPages(new LookThenTap(), Place.Park, Doctor,
            new QuestionPage("Hold your breath! What wants to work again?", "lungs", View(Place.Theatre, Mood.Day, 1.2f, sings,
                Spot("lungs", 60, -40, 520, 640, Talks(Lungs, 60, -40, 600), new Instead { of = sings },
                    Talks(Lungs, 60, -40, 640).Grows(1.15f, .1f, .6f).Grows(1, .9f, .5f), Bones(-600, "cheers", 640, Feet), Pic("🎵", -300, 300, 200).Comes(.3f))), "Without air you can't sing! And the skeleton sings very badly.").Or(Alive(Muscle), Alive(Tongue), Alive(Brain)),
            new QuestionPage("It's as big as your hand when you close it. It never sleeps.", "heart", View(Place.Bedroom, Mood.Night, 1.5f, sleeps,
                Spot("heart", 0, -20, 480, 560, Talks(Heart, 0, -20, 520), Beats(Talks(Heart, 0, -20, 540)), Bones(-420, "dances", 560, Feet).Bobs(0, 60, .2f).Comes(.1f))), "It moves your blood, day and night.").Or(Alive(Muscle), Alive(Tongue), Alive(Blood)),
            new QuestionPage("It fits you perfectly, and you never take it off.", "skin", View(Place.Park, Mood.Rain, 1.4f, wet,
                Other("raincoat", "raincoat", -190, -150, 460),
                Spot("skin", 330, -60, 520, 600, Talks(Skin, 330, -60, 580), Wet(330, Pose.Dance, 1.35f),
                    AsOne(SideBySide(4, 130).Select((x, i) => Pic("💧", 330 + x, 440, 90).Moves(330 + x * 2, -300, i * .2f, .8f))))), "It keeps the rain out. The skeleton would like one, too!").Or(Alive(Heart)),
            new QuestionPage("Bear wants to lift a piano. What does he need?", "muscle", View(Place.Street, Mood.Day, 1.3f, weak,
                Spot("muscle", 300, -60, 480, 560, Talks(Muscle, 300, -60, 540), new Instead { of = weak }, Friend("bear", 200, Pose.Head, 1.1f, Feet), Pic("🎹", 200, 340, 360), Bones(-560, "cheers", 600, Feet), Pic("🍰", 700, -230, 320).Comes(.5f))), "Every muscle needs a good breakfast.").Or(Alive(Lungs), Alive(Tongue), Alive("🦷")))
        .LooksFirst(
            ([(Doctor, "What does the heart do?"), (Doctor, "It moves the blood round your body.")],
                View(Place.Park, Mood.Day, 1.3f, Friend(Doctor, -620, Pose.Listen, 1.1f, Feet), Friend("jun", 0, Pose.Run, 1.45f, Feet), Beats(Seen(Heart, 0, 0, 190).At(-10, 0)), Bones(620, "jumps", 620, Feet).Bobs(0, 60, .3f))),
            ([(Doctor, "What do the lungs do?"), (Doctor, "They breathe air. In … and out.")],
                View(Place.Hills, Mood.Day, 1.5f, Friend(Doctor, 680, Pose.Shoulders, 1.1f, Feet), Friend("fox", -60, Pose.Shout, 1.5f, Feet),
                    Seen(Lungs, -60, -30, 230).Grows(1.15f, .3f, 1).Grows(1, 1.6f, 1), Pic("🍃", -400, 200, 170).Moves(-900, 330, 1.6f, 1.2f))),
            ([(Doctor, "A muscle pulls, and the arm goes up.")],
                View(Place.Playground, Mood.Day, 1.4f, Friend(Doctor, -660, Pose.PointUp, 1.05f, Feet), Friend("bear", 0, Pose.PointUp, 1.4f, Feet),
                    Friend("mouse", 260, Pose.Cheer, .5f, 270).Floating(), Seen(Muscle, -265, 110, 210), Bones(640, "waves", 560, Feet))),
            ([(Doctor, "Your skin keeps the rain out, and you in!")],
                View(Place.Park, Mood.Rain, 1.6f, Friend(Doctor, -620, Pose.Shelter, 1.1f, Feet), Wet(60, Pose.Cheer, 1.45f),
                    AsOne(SideBySide(5, 130).Select((x, i) => Pic("💧", 60 + x, 500, 90).Moves(60 + x * 2, -300, .2f + i * .2f, .9f))),
                    Bones(660, "shoulders", 560, Feet))));
    }

    /// <summary>
    /// First a tale in five pages, then a puzzle in which the organs are put back into the patient.
    /// The order of things rules the whole puzzle: the type of a card, the place that takes it and
    /// its question are all counted from there.
    /// </summary>
    public Node V3()
    {
        (string Who, string Line, Node Page)[] tale =
        [
            ($"{Doctor} surprised", "Oh no! Somebody has mixed everything up.",
                Page(Place.Hospital,
                    Friend(Doctor, -480, Pose.Head, 1.5f, -420),
                    Pic("open-suitcase", 360, -140, 860),
                    Pic(Brain, 120, 100, 330).Bobs(0, 130, .2f),
                    Pic("🦷", 380, 160, 230).Bobs(0, 180, .4f),
                    Pic(Tongue, 630, 90, 290).Bobs(0, 110, .3f),
                    Pic(Lungs, 360, -170, 300))),
            ("fox", "What does this potato do?", View(Place.Hospital, Mood.Day, 1.6f, Friend("fox", -60, Pose.Hold, 1.6f, -440, holds: Heart).Feels(Feeling.Surprised), Bones(600, "shoulders", 640, Feet))),
            ($"{Doctor} scared", "Careful! It moves the blood round his body!",
                Page(Place.Hospital,
                    Friend("fox", -620, Pose.Cheer, 1.1f, -270),
                    Friend(Doctor, 380, Pose.Cheer, 1.5f, -430).Feels(Feeling.Scared),
                    Pic(Heart, -420, 200, 290).Moves(-190, 420, .3f, .8f).Moves(-20, 230, 1.1f, .5f))),
            ("rabbit",
                "The head is at the top. I know that one.",
                Page(Place.Hospital, Friend("bear", 560, Pose.Head, 1.05f, -250), Friend("rabbit", -200, Pose.Hold, 1.5f, -430, holds: "🗺️"))),
            (Doctor,
                "Then let's put him together again.",
                Page(Place.Hospital, Friend(Doctor, -420, Pose.Point, 1.3f, -380), Patient(Feeling.Asleep))),
        ];
        (string Name, Sprite Picture, string Ask, float X, float Y, float Size)[] things =
        [
            ("brain", PictureOf("brain"), "Where do the ideas come from?", 440, 335, 230),
            ("heart", PictureOf("heart"), "What goes boom in the middle?", 480, -45, 130),
            ("lungs", PictureOf("lungs"), "Two balloons, please!", 440, -60, 270),
            ("tongue", Licks, "He wants to lick an ice cream.", 790, 95, 210),
            ("muscle", PictureOf("muscle"), "And lift it!", 590, 10, 150),
            ("tooth", "🦷", "And bite!", 790, 255, 130),
        ];
        // Types count from 1, so thing i has type i + 1, and the empty problem in front puts its
        // question at the same number: the lungs are type 3 and problems[3] asks for them. The
        // potato and the boot come after the six things and get 7 and 8, which are not in
        // answerTypeList and which no Slot accepts. Put new things before them, and never reorder
        // cards alone.
        var part = new C11_L12_V3_2
        {
            isGlad = true,
            isFinish = true,
            resultText = "Thank you! Where are my trousers?",
            answerTypeList = [.. things.Select((_, i) => (Item.ItemType)(i + 1))],
            problems = [new(), .. things.Select(t => Ask(t.Ask))],
            // Two things belong nowhere.
            cards = [.. things.Select(t => (t.Name, t.Picture)).Concat([("potato", "🥔"), ("boot", "old-boot")]).Select((t, i) => new Node(t.Name)
            {
                Size = new(200, 200),
                With =
                {
                    new Shape { Color = Color.Clear },
                    new Node("face") { With = { new Picture(t.Picture) { Touchable = false } } }.Fill(),
                    WrongSign(110),
                },
            }.Add(new Item { itemType = (Item.ItemType)(i + 1) }))],
        };
        // Can't go into the initializer above, since it reads resultText from the finished object.
        part.resultAudio = Spoken(part.resultText, "dad");
        // Eight homes in the suitcase, three, two and three in a row, for six things and two that
        // belong nowhere. Card i gets home i: the lungs lie at (-25, 215), the boot at (0, -140).
        part.itemTranforms = [.. new Vector2[] { new(-355, 215), new(-190, 215), new(-25, 215), new(-275, 50), new(-105, 50), new(-380, -140), new(-190, -140), new(0, -140) }.Select(at => Group("home", at.X, at.Y, 170, 165))];
        // Zip stops at the shorter list, so a ninth card without a home would never get onto the
        // screen.
        foreach (var (home, card) in part.itemTranforms.Zip(part.cards)) home.Add(card.Node);
        // The lungs lie behind the heart.
        Node[] places = [.. things.Select((t, i) => Group($"place of {t.Name}", t.X, t.Y, t.Size, t.Size,
            new Shape { Color = "#FFFFFF28", Radius = t.Size / 2, Border = 5, BorderColor = "#FFFFFF90", Touchable = false },
            new Slot { acceptedItemType = (Item.ItemType)(i + 1) })).OrderBy(p => p.Name == "place of heart" ? 1 : 0)];
        // His mouth, from close by.
        var mouth = AsOne(Cut("M 0 0 L 230 -130 L 230 130 Z", 6, "#FFFFFF70").At(480, 140), Oval(790, 170, 330, 370, "#7A2A3C", "#5A1B2C").Edged(30, "#F2848E"));
        // The places get their types before they are sorted, so sorting changes only what lies on
        // top: the heart's place is inside that of the lungs and must come last to be reached. The
        // homes follow the places, so a card is drawn above them. At the end the mouth and all
        // places give way to the patient with his eyes open; each Instead needs the same node that
        // is shown here.
        var puzzle = Later(Scene(part,
            Group("before", 0, 0, 0, 0),
            Patient(Feeling.Asleep),
            Friend(Doctor, -770, Pose.Point, 1.05f, -380),
            Pic("open-suitcase", -180, -50, 860),
            Later(Group("excercise", 0, 0, World.Width, World.Height,
            [
                mouth,
                .. places,
                .. part.itemTranforms,
                Later("end", AsOne([new Instead { of = mouth }, .. places.Select(place => new Instead { of = place }), Patient(Feeling.Surprised)])),
            ]))));
        // The puzzle has to exist already, because the tale is told which node comes next.
        var look = new IntroPartNext { NextObject = puzzle };
        // Lines and pages are both taken from tale, so line i goes with page i without further
        // care.
        Tell(look, [.. tale.Select(t => (t.Who, t.Line))]);
        return On(Place.Hospital, Scene(new C11_L12_V3(), Scene(look, tale.Select(t => t.Page)), puzzle));
    }

    /// <summary>
    /// A song of eight lines, each with its picture. Where the words say that the skeleton does the
    /// same as Jun, as in jumping, climbing and combing, the word for Bones must fit his Pose.
    /// </summary>
    public Node V6()
    {
        // Fixes the mood, so that the whole song plays at night, and takes the pieces one after
        // another without an array around them.
        static Node At(Place place, params IEnumerable<IPiece?> with) => Page(place, Mood.Night, with);
        return Song("jun",
            ("Head and shoulders, arms and toes,",
                At(Place.Theatre, Bones(390, "shoulders", 820, -420).Wobbles(5, .3f).Wobbles(5, 1.1f), Friend("jun", -380, Pose.Shoulders, 1.5f, -420))),
            ("who is it that comes and goes?",
                At(Place.LivingRoom, Bones(330, "waves", 700, -330).Moves(720, 10, .4f, 2), Pic("🚪", 780, 20, 900), Friend("jun", -260, Pose.Think, 1.8f, -480))),
            ("When I jump, it jumps with me,",
                At(Place.Playground, Bones(390, "jumps", 760, -330).Bobs(0, 130, .2f).Bobs(0, 130, 1.1f), Friend("jun", -380, Pose.Jump, 1.4f, -400))),
            ("and it climbs up every tree.",
                At(Place.Garden, Pic("scenery/oak", 60, 90, 1250), Bones(170, "climbs", 580, -260).Bobs(0, 60, .4f, .6f), Friend("jun", -270, Pose.Climb, 1.2f, -330))),
            ("Knock, knock, knock, I know you're there,",
                At(Place.LivingRoom, Bones(620, "waves", 700, -380).Wobbles(6, .4f), Friend("jun", -240, Pose.Knock, 1.6f, -430).FacingRight())),
            ("underneath my skin and hair!",
                At(Place.Bathroom, Friend("jun", -420, Pose.Comb, 1.5f, -420).FacingRight(), Mirror(400, Bones(0, "combs", 640, -370)))),
            ("Dance, my bones, and take a bow:",
                At(Place.Theatre,
                    Bones(-640, "dances", 560, -230).Wobbles(9, .2f).Wobbles(9, 1),
                    Bones(640, "dances", 560, -230).Wobbles(9, .4f).Wobbles(9, 1.2f),
                    Friend("jun", 0, Pose.Bow, 1.6f, -400))),
            ("I'm not scared of you, not now!",
                At(Place.Theatre, Friend("mei", -740, Pose.Clap, 1, -260), Bones(390, "cheers", 860, -430).Bobs(0, 50, .3f), Friend("jun", -220, Pose.Cheer, 1.6f, -430).Feels(Feeling.Laughs))));
    }

    /// <summary>
    /// Six things have to be matched with what they do. Everything below is made from pairs and
    /// acts by position, so the third act, with its balloon, has to be the one of the lungs.
    /// </summary>
    public Node V7()
    {
        (string Thing, Sprite Picture, string Work, string Whole)[] pairs =
        [
            ("brain", PictureOf("brain"), "thinks", "The brain thinks."),
            ("heart", PictureOf("heart"), "beats", "The heart beats."),
            ("lungs", PictureOf("lungs"), "breathe", "The lungs breathe."),
            ("muscle", PictureOf("muscle"), "pulls", "The muscle pulls."),
            ("tongue", PictureOf("tongue"), "tastes", "The tongue tastes."),
            ("skin", PictureOf("skin"), "feels", "The skin feels."),
        ];
        // Sorted by letters, so that the drums don't simply repeat the order of the things:
        // "thinks" goes from 0 to 5, while "pulls" and "tastes" keep 3 and 4. From here on a
        // word's index is not that of its pair, and it has to be looked up with Array.IndexOf.
        string[] works = [.. pairs.Select(p => p.Work).Order()];
        // One text for both the writing and the voice, so they can't differ.
        const string opening = "Does the tongue think? Does the brain taste? Help me!";
        // They stand in the ring, and each has an act of its own.
        (Vector2 At, Func<Node, Node> Does, Node[] With)[] acts =
        [
            (new(-790, 70), brain => brain.Grows(1.2f, .2f, .4f), [Pic("💡", -790, 320, 190).Comes(.4f)]),
            (new(-474, 70), heart => heart.Grows(1.25f, .1f, .2f).Grows(1, .4f, .2f).Grows(1.25f, .7f, .2f).Grows(1, 1, .2f), [Pic("🎵", -474, 320, 190).Comes(.1f)]),
            (new(-158, 70), lungs => lungs.Grows(1.25f, .1f, .7f).Grows(1, 1, .5f), [Pic("🎈", -30, 330, 190).Comes(.8f).Grows(1.5f, 1.2f, .8f)]),
            (new(158, 70), muscle => muscle.Turns(-14, .2f, .4f).Turns(0, .8f, .4f), [Pic("🐘", 330, -80, 260).Moves(158, 300, .2f, .6f)]),
            (new(474, 70), tongue => tongue.Wobbles(12, .3f).Wobbles(12, .9f), [Pic("🍦", 600, 200, 230).Comes(.1f)]),
            (new(790, 70), skin => skin.Wobbles(8, .5f).Wobbles(8, 1).Wobbles(8, 1.5f), [Pic("🪶", 640, 300, 190).Moves(770, 170, .1f, .5f)]),
        ];
        // Only the frame to touch and its marks; the face stays empty. The picture is drawn
        // separately in waiting, so it can be exchanged for the act while the frame and its marks
        // remain.
        Node[] things = [.. pairs.Zip(acts, (p, act) => Group(p.Thing, act.At.X, act.At.Y, 300, 310,
            new Shape { Color = Color.Clear }, Group("face", 0, 0, 0, 0), RightMark(270, 280), WrongSign(190)))];
        // Drums 296 wide at steps of 312 leave 16 between them, and six fill almost the whole
        // width. With a seventh pair both numbers must shrink.
        Node[] words = [.. works.Zip(SideBySide(6, 312), (w, x) => Drum(w, x, -300))];
        Node[] waiting = [.. pairs.Zip(acts, (p, act) => Pic($"{Talking} {p.Picture.Name}", act.At.X, act.At.Y + 25, 330))];
        // The act begins with the same picture at the same spot as in waiting, so the change isn't
        // seen as a jump. The drum in the row disappears, and one with the same word appears
        // beneath its thing: "thinks" leaves the far right and turns up under the brain on the far
        // left.
        Node[] acting = [.. pairs.Zip(acts, (p, act) => Later(AsOne([act.Does(Pic($"{Talking} {p.Picture.Name}", act.At.X, act.At.Y + 25, 330)), .. act.With,
            // Its word goes up to it.
            new Instead { of = words[Array.IndexOf(works, p.Work)] }, Drum(p.Work, act.At.X, -160)])))];
        // imageCardList and cardImageItems must run in step: six things, then six words, so index
        // 6 is "beats" in both. The pairs are found by identifier instead. Only the cards of the
        // things carry the whole sentence and its voice.
        var part = new C11_L12_V7
        {
            contentList = [opening],
            clipList = [Spoken(opening, "owl worried")],
            imageCardList =
            [
                .. pairs.Select(p => new Card
                {
                    _identifier = p.Thing,
                    _sprite = p.Picture,
                    _rightdescription = p.Whole,
                    _rightaudio = Spoken(p.Whole),
                }),
                .. works.Select(w => new Card { _identifier = w }),
            ],
            cardMachtings = [.. pairs.Select(p => new MatchPair { match1 = p.Thing, match2 = p.Work })],
            cardImageItems = [.. things, .. words],
        };
        // From back to front: platforms, stools, pictures, then the frames and words, which must
        // lie on top to be touched. Each BothFound watches the marks of a thing and of its word,
        // the latter looked up in works, and exchanges waiting for acting when both are there. The
        // colours start again when Strong has no more.
        part.cardpane = Later(Group("ring", 0, 0, World.Width, World.Height,
        [
            .. acts.Select((act, i) => Box(act.At.X, act.At.Y - 330, 280, 400, 26, Strong[i % Strong.Length].Lighter(.15f), Strong[i % Strong.Length].Darker(.15f))),
            .. acts.Select(act => Oval(act.At.X, act.At.Y - 130, 300, 70, "#FFE7A0", "#F2B640")),
            .. waiting,
            .. acting,
            .. part.cardImageItems,
            .. pairs.Select((p, i) => AsOne(new BothFound
            {
                marks = [things[i]["right"], words[Array.IndexOf(works, p.Work)]["right"]], before = waiting[i], after = acting[i],
            })),
        ]));
        // The owl has fallen, and the six fly out of one point at (0, 300). They turn by a
        // thirtieth of their way to the side, so -770 gives about -26 and 790 about 26. The type
        // arguments are written out because a list of bare new(…) doesn't tell the compiler that
        // it means Vector2.
        return On(Place.Circus, Scene(part,
            Page(Place.Circus,
            [
                Friend("owl", -60, Pose.Fall, 1.5f, -260, wears: "🎩").Feels(Feeling.Worried),
                .. pairs.Zip<(string, Sprite Picture, string, string), Vector2, Node>(
                    [new(-770, -180), new(-540, 210), new(-330, -260), new(330, -270), new(560, 200), new(790, -170)],
                    (p, to) => Pic($"{Talking} {p.Picture.Name}", 0, 300, 330).Moves(to.X, to.Y, .1f, .9f).Turns(to.X / 30, .1f, .9f)),
            ]),
            part.cardpane));

        // A word card painted as a drum. It counts on WordCard having a Shape; without one the
        // next step would fail on null.
        static Node Drum(string word, float x, float y)
        {
            var drum = WordCard(word, 296, 124, x, y);
            var shape = drum.Get<Shape>()!;
            (shape.Color, shape.Bottom, shape.Border, shape.BorderColor) = ("#FFF3D0", "#FFDD8C", 10, "#E5484D");
            return drum;
        }
    }

    /// <summary>
    /// The letters of four words are missing. Sails builds the usual scene, and the rest of the
    /// method rebuilds it: larger ships, new clues, two extra letters for each word, and a crew.
    /// </summary>
    public Node V8()
    {
        var part = new C11_L12_V8();
        // Comes first, because the steps below reach into what it has built: part.StatePane,
        // part.problems and the children of the scene. Each word has five letters, and four of
        // them are gaps; the numbers further down count on that.
        var scene = part.Sails("🦴", ("fox", "The skeleton went swimming and lost some letters!"),
            ("____n", "brain", Brain, "The brain is at the wheel again!"),
            ("h____", "heart", Heart, "The heart is beating the drum."),
            ("____s", "lungs", Lungs, "The lungs are blowing into the sail!"),
            ("b____", "blood", Blood, "The blood is running round the ship."));
        // A large ship far from the beach: whoever has all letters comes aboard, and the skeleton swims beside it.
        foreach (var ship in part.StatePane) ship.Sized(1.4f).At(ship.Position.X, 90);
        // Put in at 0, so it lies behind what the first child already holds. Within it the water
        // comes first, and the two posts and the deck stand in front of it.
        scene.Children[0].Add(AsOne(Water(0), Plank(40, -440, 44, 160), Plank(460, -440, 44, 160), Plank(250, -365, 560, 56)), 0);
        (string Clue, string Others)[] more = [("It thinks, even at night.", "el"), ("It goes boom, boom.", "do"), ("They breathe in and out.", "am"), ("It's red, and it brings food to your toes.", "pu")];
        // The children of the second child are taken as the words, in the order given to Sails, so
        // word i gets row i of more.
        foreach (var (i, word) in scene.Children[1].Children.Index())
        {
            // There are five problems for each word after the first entry, so the clues go to 1,
            // 6, 11 and 16. A word with another number of gaps would upset this.
            part.problems[i * 5 + 1] = Ask(more[i].Clue);
            // Two letters are of no use.
            foreach (var letter in more[i].Others) word.Add(Home(DragCard($"{letter}", 165, 165).Add(new Item { itemType = Item.ItemType.i9 }).Node));
            // Runs after the two extra letters are in, so that four needed and two useless ones
            // share one row of six. They are sorted by name, whatever order they were added in.
            // Cards of 165 at steps of 180 leave 15 between them.
            foreach (var (home, x) in word.Children.Where(c => c.Name.StartsWith("home", StringComparison.Ordinal)).OrderBy(home => home.Name).Zip(SideBySide(6, 180))) home.At(x, -215);
            // The word has its own offset, and the water inside would move with it. Taking that
            // offset away again puts the water in the middle of the screen, and position 0 keeps
            // it behind the letters.
            word.Add(Water(-word.Position.X), 0);
        }
        // Goes in just before the last child, which so stays on top. The strip of water closes the
        // group and hides what is low: it reaches from -565 to -375, while the skeleton's middle
        // is at -520 + 360 * .48, about -347. So its legs are under water, and its head with the
        // goggles looks out.
        scene.Add(Group("crew", 0, 0, 0, 0,
            Aboard(0, Brain, -850),
            Aboard(1, Heart, -715),
            Aboard(2, Lungs, -575),
            Aboard(3, Blood, -435),
            Bones(-480, "waves", 360, -520),
            Pic("🥽", -480, -255, 130),
            Flat("water", 0, -470, 1980, 190, "#5CC0EE")), scene.Children.Count - 1);
        // One picture for each word, in the order given to Sails, and each shows what that word's
        // sentence says. In the last the blood runs in two steps, and the second starts at .9,
        // just when the first has ended.
        return scene.OnceWhole(
            View(Place.ShipDeck, Mood.Day, 1.3f, Bones(590, "shoulders", 640, Feet), Talks(Brain, -60, 60, 760), Wheel(-60, -150, 520).Turns(200, .1f, 1.6f)),
            View(Place.ShipDeck, Mood.Evening, 1.6f, Bones(-560, "dances", 700, Feet).Bobs(0, 60, .3f).Bobs(0, 60, 1), Pic("🥁", 260, -190, 560), Talks(Heart, 260, 220, 460).Bobs(0, -110, .1f, .5f).Bobs(0, -110, .7f, .5f).Bobs(0, -110, 1.3f, .5f)),
            View(Place.Sea, Mood.Day, 1.2f, Pic("sinking ship 0 🦴", 230, 60, 800).Moves(620, 60, .4f, 2), Pic("💨", -170, 120, 330).Comes(.3f), Talks(Lungs, -560, 20, 640).Grows(1.15f, 0, .4f).Grows(.8f, .4f, .8f)),
            View(Place.ShipDeck, Mood.Evening, 1.3f, Talks(Brain, -560, -60, 380), Box(0, 100, 110, 1000, 20, "#B97B4B", "#8A5A3C"), Talks(Heart, 560, -60, 380), Stroke("M -420 0 Q 0 150 420 0", 24, "#E5484D90").At(0, -250),
                Talks(Blood, -420, -150, 380).Moves(0, -230, .1f, .8f).Moves(420, -150, .9f, .8f)));

        // Four bars through the middle, turned by 0, 45, 90 and 135, look like eight spokes. They
        // are as long as the whole size and the rim is only .74 of it, so at 520 about 68 stick
        // out on each side as handles.
        static Node Wheel(float x, float y, float size) => Group("wheel", x, y, size, size,
        [
            .. Enumerable.Range(0, 4).Select(i => Flat("spoke", 0, 0, size, size * .08f, "#8A5530", size * .04f).Turned(i * 45)),
            Group("rim", 0, 0, size * .74f, size * .74f, new Shape { Color = Color.Clear, Oval = true, Border = size * .09f, BorderColor = "#A96B3C" }),
            Oval(0, 0, size * .2f, size * .2f, "#F2C14E"),
        ]);

        static Node Water(float x) => Flat("water", x, -290, 1980, 520, "#5CC0EE");

        // With four gaps to a word, word * 4 + 3 is its last one: 3, 7, 11 and 15. So each sailor
        // waits for the last gap of its own word.
        static Node Aboard(int word, string who, float x) => Pic($"{Talking} {who}", x, 190, 200).With(new Answered { answer = word * 4 + 3 });
    }

    // He plays every one of them at night, when nobody is afraid any more.
    public Node V9()
    {
        // The second argument is x and not the size: Plays("cheers", 560) keeps 660 and stands on
        // the right.
        static Node Plays(string does, float x = -560, float size = 660) => Bones(x, does, size, Feet);
        // Kept in variables because each stands in a view, and some are named again by an Instead
        // that takes them away. The bed and Jun are one node, so they leave together.
        Node runs = Plays("jumps", -680), breathes = Plays("stands", 710), hides = AsOne(Pic("🛏️", -500, -40, 760), Friend("jun", -600, Pose.Crawl, .9f, Feet).FacingRight()),
            ill = Plays("stands", 710), thinks = Plays("stands", -710), cold = Plays("shoulders", 710),
            sock = Talks("🧦", -540, -250, 430).Turned(80), dreams = Friend("jun", -680, Pose.SleepInBed, .8f, Feet);
        // Ten riddles, with "skeleton" and "brain" asked twice. As in V2, the answer and the name
        // of the Spot must be the same word. The wrong answers have faces too, except for the
        // first skeleton, where they are things Jun found while he was looking for it in V1. Where
        // a thing travels in steps, each starts when the last one ends: the blood leaves at .1,
        // turns at .6 and at 1, and arrives at 1.4.
        var quiz = AskOnPages(Place.Snow, "jun",
            new QuestionPage("It goes boom, boom. If you run, it goes boomboomboom.", "heart", View(Place.Playground, Mood.Night, 1.2f, runs,
                Spot("heart", 60, -40, 460, 520, Talks(Heart, 60, -40, 500), new Instead { of = runs }, Plays("dances").Bobs(0, 80, .1f).Bobs(0, 80, .8f), Beats(Seen(Heart, 0, 0, 190).At(-545, -60)))), "Boom, boom! It's dancing in him.").Or(Alive(Brain), Alive(Lungs), Alive(Tongue)),
            new QuestionPage("They get big when you breathe in.", "lungs", View(Place.Hills, Mood.Evening, 1.4f, breathes,
                Spot("lungs", -420, -40, 520, 560, Talks(Lungs, -420, -40, 560), new Instead { of = breathes }, Plays("cheers", 560),
                    Seen(Lungs, 575, -70, 230).Grows(1.3f, .2f, .8f).Grows(1, 1.1f, .6f), Pic("💨", 200, 130, 300).Mirrored().Comes(.9f))), "In … and out. What a wind!").Or(Alive(Muscle), Alive(Tongue), Alive(Brain)),
            new QuestionPage("Jun looked for it under the bed, but it holds him up.", "skeleton", View(Place.Bedroom, Mood.Night, 1.5f, hides,
                Spot("skeleton", 60, -60, 420, 720, Plays("waves", 60, 720), Plays("dances", 60, 720).Bobs(0, 50, .2f), new Instead { of = hides }, Friend("jun", -500, Pose.Dance, 1.2f, Feet))), "Good evening, skeleton!").Or("🧸", "🧥", "🥪"),
            new QuestionPage("You show it to the doctor and say \"aah\".", "tongue", View(Place.Hospital, Mood.Day, 1.3f, Friend(Doctor, -600, Pose.Point, 1.15f, Feet),
                Spot("tongue", 40, -40, 480, 560, Talks(Tongue, 40, -40, 540), Pic(Tongue, 40, 20, 680).Wobbles(6, .1f), Pic("🍦", 440, 100, 300).Moves(230, -60, .3f, .4f)),
                Other("ear", Alive("👂🏻"), 740, -200, 360)), "Aaah! Is there any ice cream?").Or(Alive(Heart), Alive(Muscle)),
            new QuestionPage("It's red, and it travels round and round.", "blood", View(Place.Street, Mood.Evening, 1.2f, ill,
                Spot("blood", -480, -60, 420, 560, Talks(Blood, -480, -60, 520), Talks(Blood, -480, -60, 300).Moves(480, 230, .1f, .5f).Moves(880, 60, .6f, .4f).Moves(725, -200, 1, .4f))), "Post for the toes!").Or(Alive(Tongue), Alive(Brain), Alive(Muscle)),
            new QuestionPage("Two and two? Wait, it's thinking.", "brain", View(Place.Classroom, Mood.Day, 1.4f, thinks,
                Spot("brain", 60, -30, 480, 520, Talks(Brain, 60, -30, 540), Talks(Brain, 60, -30, 540).Moves(-710, 160, .1f, .6f).Grows(.2f, .1f, .6f),
                    Text("4!", 300, 130, 60, 500, 400, Color.White, weight: 800).Comes(.7f))), "Four! Now the skeleton can think, too.").Or(Alive(Heart), Alive(Lungs), Alive(Muscle)),
            new QuestionPage("Bear is bending his arm. What gets hard?", "muscle", View(Place.Circus, Mood.Day, 1.2f, Friend("bear", -660, Pose.Cheer, 1.25f, Feet),
                Spot("muscle", 480, -60, 460, 540, Talks(Muscle, 480, -60, 520), Seen(Muscle, -380, -110, 230), Plays("cheers", 480, 640), Talks(Muscle, 280, 140, 190),
                    Talks(Muscle, 690, 140, 190).Mirrored())), "His muscle! And now the skeleton has two.").Or(Alive(Tongue), Alive(Blood), Alive(Lungs)),
            new QuestionPage("It's all around you, and it keeps the snow out.", "skin", View(Place.Snow, Mood.Night, 1.5f, cold,
                Spot("skin", 60, -40, 500, 560, Talks(Skin, 60, -40, 560), new Instead { of = cold }, Talks(Skin, 60, -40, 560).Trembles(.1f), Plays("shoulders", 560),
                    Pic("🧣", 565, -50, 230).Comes(.3f))), "Your skin is cold. The skeleton hasn't got any!").Or(Alive(Heart), Alive(Blood), Alive(Tongue)),
            new QuestionPage("Without it you'd be a sock on the floor.", "skeleton", View(Place.LivingRoom, Mood.Evening, 1.3f, sock,
                Spot("skeleton", 460, -60, 440, 720, Plays("stands", 460, 500), Plays("waves", 460, 720), new Instead { of = sock }, Talks("🧦", -540, -160, 600).Bobs(0, 60, .2f))), "Stand up, sock! That's better.").Or(Alive(Brain), Alive("🦷"), Alive(Blood)),
            new QuestionPage("Even when you sleep, it works: it makes your dreams.", "brain", View(Place.Bedroom, Mood.Night, 1.7f, dreams,
                Spot("brain", 130, -20, 480, 520, Talks(Brain, 130, -20, 540), Pic("💭", 130, 100, 900), Plays("dances", 130, 420).At(130, 170).Bobs(0, 40, .2f))), "I'm dreaming of a dancing friend.").Or(Alive(Tongue), Alive(Muscle), Alive(Heart)));
        // The view is what the quiz leads up to: all dance together, and the sock is upright here,
        // not turned by 80 as in its riddle.
        return WithCounter(quiz, View(Place.Snow, Mood.Night, 1.2f,
                Bones(-640, "dances", 620, Feet).Bobs(0, 60, .2f).Bobs(0, 60, 1), Friend("jun", -220, Pose.Dance, 1.15f, Feet), Talks("🧦", 260, -190, 560).Bobs(0, 70, .2f).Bobs(0, 70, 1), Bones(770, "cheers", 620, Feet).Bobs(0, 60, .6f)))
            .Ends("panda", "No bones at all! How do I do it?");
    }
}
