/*
 * Describes the lesson with its cover, words and phrases, paints the pictures it needs, and builds
 * the story, the song, the shadows, the talk and the dressing-up game. Paint runs when the module
 * is loaded, so its pictures are known by name before a stage asks for them. The small builders,
 * such as Evening, Door, Small and the As… figures, make the pieces that V1 and V5 put together
 * page by page. V8 joins the costumes with a C7_L17_V8: it builds the places, lets
 * LookFirst.ThenDrag make the scene, and then changes that scene, so its steps must keep their
 * order.
 */
namespace Kestova.Camps;

/// <summary>Everybody has a costume, and nobody knows the very small ghost with the very big bag. Then it says "Cheep".</summary>
public sealed partial class C7_L17 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Trick or treat!", "🎃");

    /// <summary>
    /// Eight places, as many as there are hosts below and stages from V1 to V8. The stages name
    /// their own backdrops: V4, for one, asks for Place.Castle itself.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Street, Place.Farm, Place.LivingRoom, Place.Museum, Place.Street, Place.Night, Place.Castle, Place.Street,
    ];

    public override string[] Hosts => ["pip", "mouse", "grandma", "zarir", "rabbit", "owl", "fox", "snail"];

    /// <summary>
    /// The first string of each word is its key. V2, V4 and V6 name the words by it, and costumes
    /// looks up the pumpkin's picture with it, so a changed key must be changed there too.
    /// </summary>
    public override Word[] Words =>
    [
        new("pumpkin", Pumpkin),
        new("ghost", Ghost),
        new("witch", Witch),
        new("costume", Costume),
        new("cobweb", Cobweb),
        new("scary", Scary),
    ];

    public override Phrase[] Phrases => [("Would you like a sweet?", "🍬"), ("Yes, please.", "😋"), ("No, thank you.", "doing/mouse/Refuse")];

    /// <summary>
    /// Plain strings do here, since Phrase converts from them; the phrases above come with a
    /// picture.
    /// </summary>
    public override Phrase[] Tale => ["A very small ghost knocks at every door.", "Who is it?", "Then the ghost says \"Cheep!\""];

    /// <summary>
    /// Paint gives Witch, Scary, Sheet, PiratesHat and Mane their pictures under these very names,
    /// so painter and user stay in step through the constant. Ghost does two jobs: it is a picture,
    /// and in V1 and V7 also the name of a speaker, whose voice Speaks then borrows from somebody
    /// else.
    /// </summary>
    const string Pumpkin = "🎃", Ghost = "👻", Witch = "witch", Costume = "costume", Cobweb = "🕸️", Scary = "scary",
        Hat = "witchs-hat", Sheet = "white sheet", PiratesHat = "pirate's hat", Mane = "curly mane", Cat = "🐱";

    /// <summary>
    /// The runtime calls this once, before other code in the module is used. For that it must stay
    /// static, without parameters or result, and not be private.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Pictures made of nodes have their origin in the middle of the 600 square and count
        // upwards, so -300 puts the rabbit's feet on the lower edge.
        Sprite.Paint(Witch, 512, () => Group("", 0, 0, 600, 600, Friend("rabbit", 0, Pose.Hold, .92f, -300, "🧹", Hat)));
        // The smallest of all, and her shadow.
        Sprite.Paint(Scary, 512, () => Group("", 0, 0, 600, 600,
            Oval(0, 0, 600, 600, "#FFE08A", "#FFB84A"),
            Pic(Doing("mouse", Pose.Cheer), 70, 40, 640).Lit("#3A2450"),
            Oval(15, 130, 40, 52, "#FFF3B8"), Oval(115, 130, 40, 52, "#FFF3B8"),
            Friend("mouse", -170, Pose.Head, .7f, -290).Feels(Feeling.Scared)));
        // On a canvas the origin is the upper left corner and y grows downwards, unlike in the
        // scenes.
        Sprite.Paint(Sheet, 512, canvas =>
        {
            // The outline starts at the top, runs down the right side, comes back along a hem of
            // five waves and goes up on the left. Both halves mirror each other about x 256: 440
            // on the right answers to 72 on the left. Move one point and its partner has to
            // follow.
            const string folds = "M 256 20 Q 420 30 440 220 L 480 470 Q 440 500 400 462 Q 352 506 306 462 " +
                "Q 256 506 206 462 Q 160 506 112 462 Q 72 500 32 470 L 72 220 Q 92 30 256 20 Z";
            // The cloth goes first, because what is painted later covers it.
            Drawn.Fill(canvas, folds, "#FFFFFF", "#BBCBEA");
            Drawn.Line(canvas, "M 150 250 Q 140 350 120 430 M 362 250 Q 372 350 392 430 M 256 290 V 440", "#B4C4E4", 10);
            // Two eyes, each closed by two half arcs with radii 30 and 40, so 60 wide and 80 high.
            // Their middles, 200 and 312, lie evenly about 256.
            Drawn.Fill(canvas,
                "M 170 170 A 30 40 0 0 1 230 170 A 30 40 0 0 1 170 170 Z M 282 170 A 30 40 0 0 1 342 170 A 30 40 0 0 1 282 170 Z",
                "#3B4A66", "#24406B");
        });
        Sprite.Paint(PiratesHat, 512, canvas =>
        {
            // The felt comes before the gold edge and the skull, which would otherwise disappear
            // beneath it.
            Drawn.Fill(canvas,
                "M 20 370 Q 60 250 130 230 Q 170 90 256 84 Q 342 90 382 230 Q 452 250 492 370 Q 380 320 256 322 Q 132 320 20 370 Z",
                "#4A4F6B", "#23273D");
            // This follows the lower rim of the felt a few points further in, so that the thick
            // line stays on the hat.
            Drawn.Line(canvas, "M 30 366 Q 140 318 256 320 Q 372 318 482 366", "#FFC93C", 20);
            ((Sprite)"☠️").Paint(canvas, new(186, 130, 326, 270));
        });
        // V3 puts this on a face by the same name, written out there as a string, so rename both
        // together.
        Sprite.Paint("soup on a lip", 512, canvas => Drawn.Fill(canvas, "M 256 220 Q 160 130 20 260 Q 10 330 60 350 Q 170 300 256 300 Q 342 300 452 350 Q 502 330 492 260 Q 352 130 256 220 Z", "#FFB04A", "#F07A1E"));
        // Long strands all round a face, and two ears.
        Sprite.Paint(Mane, 512, canvas => Drawn.Without(canvas, Drawn.Circle(256, 262, 122), () =>
        {
            // The longest and darkest ring comes first, and the shorter, lighter ones are laid
            // over it. The longest reach, 246 around a middle at 262, ends at 508 and so just
            // stays inside the 512 of the canvas.
            foreach (var (reach, strands, light, dark) in new[] { (246f, 26, "#B9682A", "#8E4A18"), (212, 24, "#E39A3E", "#C0702C"), (178, 22, "#F6BE66", "#DE9038") })
                foreach (var i in Enumerable.Range(0, strands))
                {
                    // Each hangs a little to one side.
                    string At(float aside, float far) => Point(256 + far * MathF.Sin((i + aside) / strands * MathF.Tau), 262 - far * MathF.Cos((i + aside) / strands * MathF.Tau));
                    // Every second strand is a little shorter: 246 becomes about 229. The strand
                    // counts are even, so long and short still alternate where the ring closes.
                    var tip = reach * (i % 2 == 0 ? 1 : .93f);
                    // At turns a step around the ring and a distance into a point, clockwise from
                    // the top. A strand is 1.8 steps wide at its root, so neighbours overlap and
                    // leave no gaps, and its tip leans half a step aside. The roots start at 100,
                    // inside the circle of 122 that is kept free for the face, so their ends don't
                    // show.
                    Drawn.Fill(canvas, $"M {At(-.9f, 100)} Q {At(-.9f, tip * .8f)} {At(.5f, tip)} Q {At(1.1f, tip * .75f)} {At(.9f, 100)} Z", light, dark);
                }
            // The ears come after the strands to lie on top of them. 118 and 394 are equally far
            // from the middle, and both ears stay clear of the hole for the face.
            foreach (var x in new[] { 118, 394 })
            {
                Drawn.Fill(canvas, Drawn.Circle(x, 92, 56), "#F6BE66", "#DE9038");
                // The inner ear sits 6 lower than the outer one, which leaves a wider rim above.
                Drawn.Fill(canvas, Drawn.Circle(x, 98, 32), "#FFB3A0", "#E88A7A");
            }
        }));
    }

    // Under a big moon, among leaves; the pumpkins light up whoever is there.
    static Node Evening(Place place, params IEnumerable<IPiece?> with) => Page(place, Mood.Night,
    [
        Pic("🌕", -60, 385, 280),
        Oval(0, -360, 1900, 330, "#FFB84A50"),
        .. new[] { (-640, -420), (-250, -300), (150, -425), (470, -310), (700, -430) }.Select((leaf, i) => Pic("🍂", leaf.Item1, leaf.Item2, 90).Turned(i * 50)),
        Lit(-870, 190), Lit(880, 210),
        .. with.Select(piece => piece is Node someone ? someone.Shining() : piece),
    ]);

    /// <summary>A pumpkin with a candle in it.</summary>
    static Node Lit(float x, float size, float y = Ground) => AsOne(Oval(x, y + size * .5f, size * 2.4f, size * 2, "#FFB84A20"), Pic(Pumpkin, x, y + size * .45f, size));

    // Somebody in a costume, whose feet are the group's origin.
    static Node InPumpkin(float x, float size = 1, Pose pose = Pose.Stand) => Group("fox in pumpkin", x, Ground, 0, 0,
        Friend("fox", 0, pose, size, 0),
        Pic(Pumpkin, 0, 172 * size, 390 * size));

    /// <summary>
    /// The wings come first and so are behind the bear. Their width is wings * 1.9 * size: 722 by
    /// default, but only about 371 with 230 at size .85, which V1 uses where many friends stand
    /// together. The result is a group and not the bear, so the feeling is passed in and given to
    /// the bear here.
    /// </summary>
    static Node AsButterfly(float x, float size = 1, Pose pose = Pose.Dance, float wings = 380, Feeling feels = Feeling.None) => Group("bear as butterfly", x, Ground, 0, 0,
        Pic("🦋", 0, 300 * size, wings * 1.9f * size),
        Friend("bear", 0, pose, size, 0).Feels(feels));

    /// <summary>
    /// The mane lies over the mouse, and the face looks out through the hole that Paint leaves in
    /// it. Height and width of the mane grow with size, so it stays on the head: at 1.6 it sits 419
    /// above the feet.
    /// </summary>
    static Node AsLion(float x, float size = 1.3f, Pose pose = Pose.Cheer) => Group("mouse as lion", x, Ground, 0, 0,
        Friend("mouse", 0, pose, size, 0),
        Pic(Mane, 0, 262 * size, 430 * size));

    /// <summary>
    /// No group is needed here, as hat and broom are worn and held. What comes back is the rabbit
    /// herself, so a caller can add a feeling directly, as V1 does.
    /// </summary>
    static Node AsWitch(float x, float size = 1, Pose pose = Pose.Stand) => Friend("rabbit", x, pose, size, holds: "🧹", wears: Hat);

    // Yellow feet look out from under the sheet.
    static Node Small(float x, float y = -220, float size = 240) => Group("small ghost", x, y, size, size,
        Friend("pip", 0, Pose.Stand, size / 560, -size * .56f), Pic(Sheet, 0, size * .04f, size * 1.06f));

    /// <summary>Whoever is under the sheet stays there when it flies off.</summary>
    static Node[] Uncovered(string who, Pose pose, float x, float y, float size, float at, float toX, float toY, float turn = 0) =>
    [
        Friend(who, x, Pose.Stand, size / 600, y - size * .56f).Leaves(at),
        Friend(who, x, pose, 1.05f).Appears(at + .1f),
        Pic(Sheet, x, y + size * .04f, size * 1.06f).Floating().Moves(toX, toY, at, .7f).Turns(turn, at, .7f),
    ];

    // The front of a house: a lit window, steps, and pumpkins on both sides of the door.
    static Node[] Door(float x, Node who)
    {
        // The house reaches away from the middle of the page. For x 360 this is 1, and the wall
        // runs from 10 to 1310; for -480 it is -1, and the wall runs from -1430 to -130. Don't put
        // a door at 0: the sign would be 0 too, and the window would end up behind the door.
        var to = MathF.Sign(x);
        return
        [
            Box(x + to * 300, 110, 1300, 940, 0, "#B9688E", "#7A3F6B"),
            .. Enumerable.Range(0, 8).Select(i => Box(x + to * 300, 470 - i * 110, 1300, 8, 4, "#8E4B78")),
            Box(x - to * 345, 110, 40, 940, 10, "#E9C9DD", "#B98BAA"),
            Box(x + to * 290, 490, 1420, 120, 26, "#5D4A94", "#3E2F6B"), Box(x + to * 290, 428, 1380, 22, 10, "#F3DCEA", "#C79DBB"),
            Box(x + to * 430, 190, 260, 300, 16, "#F3DCEA", "#C79DBB"), Box(x + to * 430, 190, 216, 256, 8, "#FFE58A", "#FFB84A"), Box(x + to * 430, 190, 14, 256, 4, "#F3DCEA"),
            Box(x, 10, 470, 740, 30, "#F3DCEA", "#C79DBB"), Box(x, 0, 390, 700, 14, "#FFE08A", "#FFB65A"),
            Box(x, -350, 620, 50, 14, "#A99BC4", "#7D6E9E"), Box(x, -395, 740, 50, 14, "#97889F", "#6D5E86"),
            who,
            Lit(x - 300, 170, -330), Lit(x + 300, 170, -330),
        ];
    }

    /// <summary>
    /// Twelve pages, each with its spoken lines and its picture. When a sheet flies off, Uncovered
    /// times the change: on the tenth page the hidden figure leaves at 1.3, the one with the pose
    /// appears at 1.4, and the sheet is on its way for .7. Speaks at the end covers the ghost's
    /// lines on all pages, the last one included, where the cat is under the sheet.
    /// </summary>
    public Node V1() => Story(
        ([("rabbit", "I'm a witch! What are you, Bear?"), ("bear", "A butterfly!")],
            Evening(Place.Street,
                AsWitch(-430, 1.15f),
                AsButterfly(330, 1.05f),
                Pic(Pumpkin, 760, -260, 190))),
        ([("fox", "I'm a pumpkin. I can't see my feet."), ("mouse", "And I'm a lion! Am I scary?")],
            Evening(Place.Park,
                InPumpkin(-350, 1.15f),
                AsLion(380, 1.6f))),
        ([("panda", "Where is Pip?"), ("rabbit", "Perhaps she doesn't like scary things.")],
            Evening(Place.Garden,
                Friend("panda", -560, Pose.Think, wears: PiratesHat),
                AsWitch(520),
                Small(-1100).Moves(1100, -230, .5f, 6),
                Pic(Pumpkin, 830, -270, 170))),
        ([(Ghost, "Oooh!"), ("grandma", "Oh, how scary! Would you like a sweet?"), (Ghost, "Yes, please.")],
            Evening(Place.Street,
            [
                .. Door(360, Friend("grandma", 360, Pose.Hold, .88f, -325, "🍬").Meant().Feels(Feeling.Surprised)),
                Small(-80, -190, 330)
            ])),
        ([(Ghost, "Oooh!"), ("grandpa", "Would you like a sock?"), (Ghost, "No, thank you.")],
            Evening(Place.Garden,
            [
                .. Door(-330, Friend("grandpa", -330, Pose.Hold, .88f, -325, "🧦").Meant()),
                Small(260, -190, 330)
            ])),
        ([("fox", "Who is it?")],
            Evening(Place.Street,
                AsWitch(-760, .95f),
                InPumpkin(-430, 1, Pose.Think),
                Pic("sack", 520, -90, 560).Moves(420, -90, 0, 3),
                Small(60, -210, 230).Moves(-40, -210, 0, 3))),
        ([("zarir", "I know! It's Mouse!"), ("mouse", "I'm a lion, and I'm here!")],
            Evening(Place.Park,
                Friend("zarir", -520, Pose.Point, 1.1f, wears: "🎩"),
                Small(-60),
                AsLion(480, 1.6f, Pose.Shoulders))),
        ([("rabbit", "Then it's Snail!"), ("snail", "No, I'm here. This is my snail costume.")],
            Evening(Place.Garden,
                AsWitch(-560, 1.1f, Pose.Stand),
                Small(-120),
                Friend("snail", 430, Pose.Stand, 2.2f).Feels(Feeling.Proud))),
        ([("bear", "What does a ghost say?"), (Ghost, "Oooh! Oooh! … Cheep!")],
            Evening(Place.Park,
                AsButterfly(-380, 1.2f, Pose.Kneel),
                Small(260, -160, 380),
                Pic("🎵", 480, 60, 110).Comes(3.6f))),
        ([("fox", "Cheep?"), ("pip", "Trick or treat!")],
            Evening(Place.Street,
                [InPumpkin(-650),
                AsWitch(-290),
                Friend("panda", 560, Pose.Shoulders, wears: PiratesHat).Feels(Feeling.Surprised),
                .. Uncovered("pip", Pose.Cheer, 120, -160, 380, 1.3f, 120, 820)])),
        ([("pip", "There's a sweet for everybody.")],
            Evening(Place.Street,
                Friend("pip", -180, Pose.Point, 1.1f),
                Pic("sack", 160, -190, 360),
                Pic("🍬", 100, 30, 120),
                Pic("🍭", 210, 50, 140),
                InPumpkin(-480, .85f),
                AsLion(-800, .8f),
                AsButterfly(480, .85f, Pose.Clap, 230),
                AsWitch(780, .8f))),
        ([(Ghost, "Oooh!"), ("pip", "But … I'm here! Who is that?")],
            Evening(Place.Park,
                [AsWitch(-810, .9f).Feels(Feeling.Scared),
                AsButterfly(-510, .95f, Pose.Shoulders, 230, Feeling.Scared),
                Friend("pip", -190, Pose.Shoulders).Feels(Feeling.Scared),
                .. Uncovered(Cat, Pose.Wave, 430, -110, 480, 4.5f, 800, -240, -80)])))
        .Speaks(Ghost, with: "pip");

    /// <summary>
    /// Each line of the song has its own picture. On the stairs, every step's middle rises by 60
    /// while its height grows by 120, so they all stand on -395 and their tops climb by 120 towards
    /// the left. The ghost's moves follow each other without a pause: each starts when the one
    /// before it ends, at .8, 1.3 and 1.8.
    /// </summary>
    public Node V5() => Song("pip,rabbit", "owl",
        ("Would you like a sweet? Yes, please, yes, please!",
            Evening(Place.Street,
                Friend("grandma", -480, Pose.Hold, 1.1f, holds: "🍭"),
                Friend("pip", 130, Pose.Cheer, 1.2f),
                Friend("jun", 560, Pose.Hold, 1.05f, holds: "🍬"))),
        ("Would you like a pumpkin with a face of cheese?",
            Evening(Place.Park,
                Pic(Pumpkin, -180, -100, 520),
                Pic("🧀", -180, -130, 200),
                Pic("💨", 130, 60, 170),
                Friend("fox", 480, Pose.Nose, 1.15f).Feels(Feeling.Sour))),
        ("No, thank you, no, thank you, give it to the cat!",
            Evening(Place.Garden,
                Friend("pip", -620, Pose.Shoulders, 1.1f),
                Pic(Pumpkin, -500, -230, 250).Moves(120, -230, .4f, 2),
                Friend(Cat, 480, Pose.Nose, 1.15f).Feels(Feeling.Sour, 2))),
        ("The witch has a spider, and it sleeps on her hat!",
            Page(Place.Hills, Mood.Night,
                Friend("rabbit", -60, Pose.Dance, 1.15f, wears: Hat),
                Friend("🕷️", -30, Pose.Sleep, .5f, 330).Meant(),
                Pic("💤", 190, 350, 140),
                Pic("🌙", 620, 300, 230))),
        ("Costumes for rabbits, costumes for bears,",
            Evening(Place.Street,
                AsWitch(-430, 1.15f, Pose.Stand),
                AsButterfly(130, 1.05f),
                AsLion(640, 1.4f))),
        ("And one little ghost who is floating down the stairs!",
            Hall(1, 0, 0,
            [
                .. Enumerable.Range(0, 5).Select(i => Box(-640 + i * 210, -330 + (4 - i) * 60, 212, 130 + (4 - i) * 120, 8, "#B9A4DC", "#8672B4")),
                .. Enumerable.Range(0, 5).Select(i => Box(-640 + i * 210, -278 + (4 - i) * 120, 222, 34, 10, "#F0555A", "#C2303C")),
                Small(-600, 340, 230)
                    .Moves(-390, 200, .3f, .5f).Moves(-180, 90, .8f, .5f)
                    .Moves(30, -30, 1.3f, .5f).Moves(420, -220, 1.8f, .7f),
                Friend("rabbit", 740, Pose.Laugh)
            ])));

    /// <summary>
    /// The five pages after ToldOn belong to the five shadows by position and act out their lines,
    /// so a new shadow needs a page at the same place. The hat and the bat aren't among the
    /// lesson's words; they are made here with their own pictures.
    /// </summary>
    public Node V6() => Shadows(
    [
        Taught("pumpkin", "A round head without a neck."),
        Taught("ghost", "A bed sheet on its way to school."),
        new("witch's hat", Hat, "A black mountain with a belt.", ""),
        Taught("cobweb", "Lace, but sticky."),
        new("bat", "🦇", "An umbrella that can fly.", ""),
    ], besides: ["🕷️", "🕯️"]).ToldOn(
        Page(Place.Farm, Mood.Night, Pic(Pumpkin, -500, -130, 480).Moves(260, -130, .3f, 2.5f).Turns(-360, .3f, 2.5f), Friend("fox", 700, Pose.Refuse, 1).Feels(Feeling.Surprised)),
        Page(Place.SchoolYard, Pic("🎒", -340, -40, 330).Moves(60, -40, .3f, 3), Pic(Ghost, -200, 20, 560).Moves(200, 20, .3f, 3).Floating(), Friend("owl", 700, Pose.Wave, 1.05f)),
        Page(Place.Mountains, Pic(Hat, 0, 0, 880), Friend("mouse", -200, Pose.Climb, .7f, -100).Moves(-110, 110, .3f, 3).Floating().Meant()),
        Page(Place.Castle, Mood.Night, Pic(Cobweb, 200, 30, 820), Friend("fox", -200, Pose.Pull, 1.15f).AtIt().FacingRight()),
        Page(Place.Park, Mood.Rain, Friend("pip", 0, Pose.Cheer, 1.1f), Pic("🦇", 0, 330, 520).Bobs(0, 40, .3f).Bobs(0, 40, 1.1f)));

    /// <summary>
    /// The first picture opens the talk, then come ten lines, each with its speaker and its
    /// picture. The fox's mood is written into the speaker's name, as in "fox worried". Here the
    /// ghost borrows the panda's voice, not Pip's as in the story.
    /// </summary>
    public Node V7()
    {
        return TalkInPictures(
            Hall(1, 0, 0, Spook(-330, 60, 520, smiles: true), Friend("fox", 330, Pose.Laugh, 1), Table(0, -430, 1300, 300), Pic("🥪", 0, -30, 230)),
            (Ghost, "Would you like some soup, Fox?", Hall(1, 0, 0, Spook(-330, -60, 600), Friend("fox", 480, Pose.Beckon, 1.1f), Pic("🕯️", 60, -190, 260))),
            ("fox happy", "Yes, please.", Hall(1, 0, 0, Friend("fox", 0, Pose.Hold, 1.5f, -480, "🥄").Feels(Feeling.Hungry))),
            ("fox worried", "I can't see it.", Hall(1, 0, 0, Friend("fox", 0, Pose.Think, 1.2f, -330), Table(0, -430, 1300, 270), Pic("plain-bowl", 0, -95, 240))),
            (Ghost, "Of course not. It's ghost soup!", Hall(1, 0, 0, Spook(0, 60, 900, smiles: true), Pic("plain-bowl", 0, -270, 430))),
            ("fox", "Mmm … it's very … light.", Hall(1, 0, 0, Friend("fox", 0, Pose.Eat, 1.1f, -330, "🥄").Moves(0, -190, .3f, 1.5f).Meant(), Spook(-660, 60, 330))),
            (Ghost, "Would you like some more?", Hall(1, 0, 0, Spook(-430, 0, 620, smiles: true), AsOne(Enumerable.Range(0, 5).Select(i => Pic("plain-bowl", 430, -250 + i * 130, 330))).Wobbles(4, .3f))),
            ("fox tired", "No, thank you, I'm … empty.", Hall(1, 0, 0, Friend("fox", 0, Pose.Shoulders, 1.4f, -430).Feels(Feeling.Tired), Spook(680, 60, 360))),
            (Ghost, "My guests always go home early.", Hall(1, 0, 0, Spook(-300, -60, 640), Pic("💧", -380, 60, 90), Near("open door", 480, -20, 700))),
            ("fox happy", "Would you like half of this?", Hall(1, 0, 0, Friend("fox", 330, Pose.Hold, 1.2f, holds: "🥪"), Spook(-480, -60, 560))),
            (Ghost, "Oh! Food that you can see!", Hall(1, 0, 0, Spook(-60, 60, 900, smiles: true), Pic("🥪", -60, -130, 300).Wobbles(9, .3f), Friend("fox", 690, Pose.Eat, .9f, holds: "🥪"))))
            .Speaks(Ghost, with: "panda");
    }

    // Five friends stand in the street with five costumes. Then they want others.
    public Node V8()
    {
        // Places, friends and the spots where the costumes lie all count on this five. The shuffle
        // below does too: it needs a number that shares no divisor with its steps of 1 to 4, so
        // with four or six two costumes could land on one spot.
        const int atOnce = 5;
        // This order is the order of the slots: the fox is slot 1. The names must match Who in
        // costumes, or a friend would stand there without any looks.
        string[] friends = ["bear", "fox", "panda", "mouse", "rabbit"];
        // At first one sees from close by who has dressed up, and where that leads.
        Place[] there = [Place.Hills, Place.Castle, Place.Forest, Place.Meadow, Place.ShipDeck, Place.Desert, Place.Kitchen, Place.Space, Place.Castle, Place.Circus];
        // Zip stops at the shorter list, so a missing place would leave too few pages, and
        // near[c.Index] in Stands would throw. The pages are built into an array once, because the
        // node that a look leads to must be the very one added to the scene below. UntilAsked
        // hides a page as soon as the part can be clicked.
        Node[] near = [.. costumes.Zip(there, (c, place) => Later(AsOne(new UntilAsked(), Group("near", 0, 0, World.Width, World.Height, View(place, 1.4f, 0, 60, AsOne(c.Look()).Sized(1.6f).At(0, -350))))))];
        // A place holds the plain friend, the hidden looks under "right" and the sign for a
        // mistake. DroppedRightItem shows the look whose name is the index of the dropped costume.
        // Index() therefore comes before Where: the fox's looks are called 0 and 7, as in
        // costumes, and not 0 and 1.
        Node Stands(string who, int i)
        {
            // Kept in a variable, because each look's Instead has to point at this same figure.
            var plain = Friend(who, 0, Pose.Stand, SizeOf(who), 0);
            return Group(who, SideBySide(atOnce, 352).ElementAt(i), 90, 330, 500, new Shape { Color = Color.Clear },
                Group("", 0, -235, 0, 0, plain),
                Later("right", Group("", 0, -235, 0, 0, costumes.Index().Where(c => c.Item.Who == who)
                    .Select(c => Later(Named($"{c.Index}", AsOne([new Instead { of = plain }, new Follows { then = near[c.Index] }, new PopUp(), c.Item.Look()])))))),
                WrongSign(190));
        }
        // Built once into an array. The same nodes go to ThenDrag, to slotItemsList and into the
        // scene; a lazy query would make new friends each time it is read.
        Node[] places = [.. friends.Select(Stands)];
        // With needShowDraggedItem, ShowQuizItem brings back all the costumes before each
        // question. It has to, since both drop methods hide the dragged one, right or wrong.
        var part = new C7_L17_V8 { needShowDraggedItem = true, needHideRightItemInSlotInNextQuestion = true };
        var scene = LookFirst.ThenDrag(atOnce, part, Place.Street, [], [.. costumes.Select(c => (c.Costume, c.Picture))], [], places,
            [.. costumes.Select(c => Ask(c.Line, $"{c.Costume},{c.Who}", c.Hint).Reply(c.Reply))]);
        // They lie in another order with each question: steps of one to four places lead past all five.
        Node[] homes = [.. part.dragItemsList.Select(item => item.Parent!)];
        // The spots are read into an array before any home gets its mover, so the shuffle works
        // from where things lay at first.
        float[] row = [.. homes.Take(atOnce).Select(home => home.Position.X)];
        // For the first question the spots are (i + 3) % 5, so 3, 4, 0, 1, 2; for the second (2i +
        // 5) % 5, so 0, 2, 4, 1, 3. No two of five neighbours in the list share a spot. Costumes i
        // and i + 5 do, as they fall on the same remainder. Only x changes; each home keeps its
        // own height.
        foreach (var (i, home) in homes.Index())
            home.Add(new MovesWithQuestions { At = [.. costumes.Select((_, asked) => new Vector2(row[(i * (1 + asked % 4) + 2 * asked + 3) % atOnce], home.Position.Y))] });
        // The drop methods look up a place here by its slot number, so the order must be that of
        // friends.
        part.slotItemsList = places;
        // They stay when the other costumes come.
        foreach (var place in places) scene.Add(place, part.quizPanel!.Index);
        // Added last, these pages lie over the whole scene, so they must not catch the pointer.
        // They have to be below the quiz part: UntilAsked looks for it upwards, and without one it
        // would leave the page standing.
        foreach (var page in near) scene.Add(page).Touchable = false;
        // The closing picture has five small ghosts, each 20 larger than the last, at heights that
        // alternate between -130 and -90.
        return WithCounter(scene, part, Page(Place.Street, Mood.Night, SideBySide(5, 350).Select((x, i) => Small(x, -130 + i % 2 * 40, 330 + i * 20))))
            .Ends("pip", "Cheep? Which ghost am I?").In(Mood.Night);
    }
}
