using System.Runtime.CompilerServices;
using static Kestova.Camps.AskedCards;

namespace Kestova.Camps;

/// <summary>Fox knows a hundred riddles and has forgotten all the answers. They live in the house, and Owl laughs at midnight.</summary>
public sealed class C10_L15 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What am I?", "😂");

    public override Place[] Places =>
    [
        Place.Park,
        Place.LivingRoom,
        Place.SchoolYard,
        Place.Circus,
        Place.Library,
        Place.Beach,
        Place.Theatre,
        Place.Room,
        Place.Garden,
    ];

    public override string[] Hosts => ["fox", "pip", "jun", "zarir", "mouse", "pip", "mouse", "fox", "bear"];

    public override Word[] Words =>
    [
        new("joke", Joke),
        new("guess", Guess),
        new("bite", Bite),
        new("clever", Clever),
        new("giggle", Giggle),
        new("give up", GiveUp),
    ];

    public override Phrase[] Phrases => ["What has hands but can't clap?", "A clock!", "I give up. Tell me!"];

    public override Phrase[] Tale => ["Fox knows a hundred riddles and has forgotten all the answers.", "Pip finds them in the house."];

    const string Joke = "joke",
    Bite = "bite",
    Clever = "clever",
    Giggle = "giggle",
    GiveUp = "give up",
    Bottle = "green bottle",
    Table = "wooden table",
    Stairs = "stairs",
        Clock = "🕐", Comb = "🪮", Needle = "🪡", Guess = "🤔", Crumb = "few-crumbs", Flag = "🏳️";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Joke, () =>
        [
            Pic(Doing("bear", Pose.Lie), 0, -110, 760),
            Pic("🤣", 0, 165, 290),
        ]);
        Sprite.Paint(Bite, () =>
        [
            Pic("🍎", 0, 0, 580),
            Pill("bite", 235, 60, 150, 150, Color.White),
            Pill("bite", 205, -40, 140, 140, Color.White),
            Pill("bite", 240, -120, 140, 130, Color.White),
        ]);
        Sprite.Paint(Clever, () =>
        [
            Pic("📚", 0, -170, 330),
            Pic("🦉", 0, 100, 380),
            Pic("👓", 0, 130, 250),
        ]);
        Sprite.Paint(Giggle, () => [Pic(Doing("mouse", Pose.Mouth), -50, -30, 720), Pic("🤭", 190, 180, 230)]);
        Sprite.Paint(GiveUp, () => [Pic(Doing("fox", Pose.Shoulders), -70, -30, 680), Pic(Flag, 180, 150, 330)]);
        Sprite.Paint(Bottle, () =>
        [
            Flat("neck", 0, 170, 110, 240, "#3E9E55", 26),
            Flat("lid", 0, 275, 130, 50, "#8A5A3C", 14),
            Flat("body", 0, -90, 250, 400, "#57C568", 80),
            Flat("shine", -70, -70, 36, 280, "#A9E8B2", 18),
            Flat("label", 0, -110, 250, 150, "#FFF6E0", 6),
        ]);
        Sprite.Paint(Table, () =>
        [
            Flat("leg", -230, -90, 56, 340, "#A9704A", 14),
            Flat("leg", 230, -90, 56, 340, "#A9704A", 14),
            Flat("leg", -130, -40, 44, 260, "#8F5C3B", 12),
            Flat("leg", 130, -40, 44, 260, "#8F5C3B", 12),
            Flat("top", 0, 110, 590, 90, "#D9A06B", 34),
        ]);
        Sprite.Paint("midnight", 64, () => Flat("dark", 0, 0, 600, 600, "#1B2A6460", 0));
        Sprite.Paint(Crumb, () =>
        [
            Pill("crumb", -130, -120, 230, 170, "#C9853F"),
            Pill("crumb", 140, -60, 170, 140, "#D99A55"),
            Pill("crumb", 0, 120, 120, 100, "#B8742F"),
        ]);
    }

    static Node House(params IEnumerable<IPiece?> with) => Page(Place.LivingRoom, with);

    public Node V1() => Story(
        ([("fox proud", "I know a hundred riddles. I'm so clever!")],
            Page(Place.Park,
                Friend("fox", -60, Pose.Cheer, 1.35f),
                Friend("bear", 560, Pose.Hold, 1.05f, holds: "🎂"),
                Pic("❔", -560, 200, 230),
                Pic("❔", -380, 330, 170))),
        ([("fox", "What has hands but can't clap?")],
            Page(Place.Park,
                Friend("fox", -420, Pose.PointUp, 1.3f),
                Pic("🙌", 60, 250, 270).Turns(10, .4f, .5f).Turns(-10, .9f, .5f),
                Friend("bear", 480, Pose.Hold, 1.2f, holds: "🎂").Feels(Feeling.Surprised))),
        ([("bear proud", "I do, when I'm carrying two cakes!")],
            Page(Place.Park, Friend("bear", 160, Pose.Carry, 1.4f, holds: "🎂"), Pic("🎂", 150, 260, 230), Friend("fox", -500, Pose.Head, 1.15f))),
        ([("bear tired", "Is it wrong? Then I give up. Tell me!")],
            Page(Place.Park,
                Friend("bear", 180, Pose.SitOnTheGround, 1.35f),
                Pic(Flag, 500, 60, 330).Turns(14, .3f, .5f).Turns(-8, .8f, .5f),
                Friend("fox", -480, Pose.Think, 1.2f))),
        ([("fox worried", "The answer is … it's … oh. I forgot it.")],
            Page(Place.Park, Friend("fox", -60, Pose.Think, 1.6f), Pic("💭", 420, 250, 430), Friend("bear", 720, Pose.Stand, .95f))),
        ([("fox cries", "I forgot all hundred answers!")],
            Page(Place.Park,
                Friend("fox", 0, Pose.Cry, 1.45f),
                Pill("wet", 0, -370, 760, 90, "#9FD4F5"),
                Friend("pip", -780, Pose.Run, 1.1f).Walks(-440, .4f))),
        ([("pip friendly", "Don't cry! Things like that live in a house.")],
            Page(Place.Park, Together("pip", Pose.Hug, "fox", -180, 1.25f), Pic("🏠", 560, -30, 560))),
        ([("pip happy", "Tick, tock! Two hands, and they never clap. A clock!")],
            House(Clock(10, 10, 330, 180, 430), Friend("pip", -340, Pose.Listen, 1.3f).FacingRight(), Friend("fox", 780, Pose.Cheer, .95f))),
        ([("fox happy", "Yes! And what has teeth but can't bite?"), ("mouse", "Ouch! My comb!")],
            House(Friend("fox", -460, Pose.Jump, 1.2f), Friend("mouse", 320, Pose.Comb, 2))),
        ([("mei", "And my needle has an eye, but it can't see.")],
            House(Friend("mei", -380, Pose.Hold, 1.3f, holds: "🧵"), Pic(Needle, 330, 60, 560), Pic("👁️", 460, 230, 130).Comes(.8f))),
        ([("pip laughs", "Don't giggle, guess! What has a hundred riddles and no answers?")],
            House(
                Friend("pip", -60, Pose.PointUp, 1.35f),
                Friend("mouse", -560, Pose.Mouth, 1.4f),
                Friend("mei", 460, Pose.Mouth, 1.1f),
                Friend("bear", 790, Pose.Think, .95f))),
        ([("bear laughs", "That's easy. A fox!")],
            House(Friend("bear", -420, Pose.Point, 1.3f), Friend("fox", 180, Pose.Laugh, 1.45f), Friend("mouse", 660, Pose.Laugh, 1.4f))));

    public Node V2() => TellAndAsk(
    [
        new("clock", Clock, "A clock has hands but can't clap.", "It runs all day and stays on the wall."),
        new("comb", Comb, "A comb has teeth but can't bite.", "It goes through the forest on your head."),
        new("needle", Needle, "A needle has an eye but can't see.", "It's thin, and it pulls a long tail behind it."),
        new("bottle", Bottle, "A bottle has a neck but no head.", "It wears a lid and no scarf."),
        new("table", Table, "A table has four legs but can't walk.", "It carries your breakfast and never eats."),
        new("river", "🏞️", "A river has a mouth but can't speak.", "It runs and runs, and it never leaves its bed."),
    ], Telling.Photos).ToldOn(
        House(
            Pic(Clock, 70, -100, 380),
            Pic("🧤", -190, -140, 170).Moves(-130, -140, .2f, .4f).Moves(-190, -140, .6f, .4f).Moves(-130, -140, 1, .4f),
            Pic("🧤", 330, -140, 170).Moves(270, -140, .2f, .4f).Moves(330, -140, .6f, .4f).Moves(270, -140, 1, .4f)),
        House(
            Pic("🍎", -90, -190, 260),
            Pic(Comb, 240, -60, 330).Moves(130, -60, .2f, .3f).Moves(220, -60, .5f, .3f).Moves(130, -60, .9f, .3f).Moves(200, -60, 1.2f, .3f)),
        House(
            Pic(Needle, 40, -100, 440),
            Pic("👓", 190, 420, 210).Moves(190, 60, .3f, 1)),
        House(
            Pic(Bottle, 60, -130, 420),
            Pic("👒", 60, 400, 210).Moves(60, 110, .2f, .5f).Moves(290, -270, .8f, .6f).Turns(-40, .8f, .6f)),
        House(
            Pic(Table, 60, -110, 520),
            Pic("👟", -140, -320, 120).Comes(.3f),
            Pic("👟", 260, -320, 120).Comes(.6f)),
        Page(Place.Hills,
            Big("🏞️", 130, -100, 430),
            Friend("fox", -150, Pose.Listen, .75f)));

    public Node V3() => Dialogue(
        ("jun happy", "I've got a joke! Why did the biscuit go to the doctor?", "🍪 at 0 200, bear at 480, mouse at 760, owl at -160"),
        ("owl bored", "I give up. Tell me!"),
        ("jun laughs", "It felt crumby!", "🍪 becomes few-crumbs, bear surprised"),
        ("bear laughs", "Crumby! Ha, ha! Like crumbs!", "bear falls, mouse laugh"),
        ("owl worried", "I don't understand jokes. Am I not clever?", "bear sitontheground"),
        ("mouse whispers", "You're very clever. Jokes live in the tummy, not in the head.", "mouse at 60, 🍪 goes"),
        ("owl laughs", "Crumb … crumby … hoo … hoo, hoo, HOO!", "midnight at 0 0 size 9, 🌙 at 0 300, jun sleep, mouse ears, bear ears"));

    static readonly (string Name, Sprite Picture)[] words =
    [
        (Joke, Joke),
        ("guess", PictureOf("guess")),
        (Bite, Bite),
        (Clever, Clever),
        (Giggle, Giggle),
        (GiveUp, GiveUp),
    ];

    // Six acts in the ring, and each goes on when it is found.
    public Node V4() => new CardQuizPart().Finds(Place.Circus,
        [
            Ring(),
            Host(),
            .. new[] { -300f, 215, 730 }.Select(x => Scenic.Box(x, -15, 300, 130, 26, "#5B8DEF", "#3D6BD0")),
        ],
        [
            Spot(Clever, -300, 190, 290, 300,
                AsOne(Friend("owl", -320, Pose.Read, .62f, 45), Pic("📚", -190, 100, 130)),
                Friend("owl", -320, Pose.Eat, .62f, 45, holds: "🍰"),
                Pic("📚", -190, 100, 130),
                Pic("👓", -320, 250, 110)),
            Spot("guess", 215, 190, 330, 300,
                AsOne(Friend("panda", 150, Pose.Think, .52f, 45), Pic("🎁", 310, 115, 160)),
                Friend("panda", 130, Pose.Fall, .52f, 45),
                Pic("🐘", 320, 200, 120).Grows(2.3f, .1f, .4f).Sounds("fx:pop", .1f)),
            Spot(GiveUp, 730, 190, 300, 300,
                AsOne(Friend("fox", 690, Pose.Shoulders, .56f, 45), Pic(Flag, 820, 200, 170)),
                Friend("fox", 690, Pose.SitOnTheGround, .56f, 45),
                Pic(Flag, 820, 220, 210).Wobbles(18, .1f).Wobbles(18, .8f)),
            Spot(Joke, -240, -190, 360, 330, Friend("bear", -240, Pose.Laugh, .66f, -330),
                Friend("bear", -240, Pose.Lie, .66f, -320).Feels(Feeling.Laughs).Moves(-140, -320, .2f, .6f).Moves(-240, -320, .9f, .6f),
                Pic("🍪", -60, -130, 130).Comes(.2f)),
            Spot(Giggle, 215, -190, 280, 330, Friend("mouse", 215, Pose.Mouth, .95f, -330),
                Friend("mouse", 215, Pose.Laugh, .95f, -330),
                Pic("slippers", 330, -310, 130).Comes(.2f)),
            Spot(Bite, 650, -190, 330, 330,
                AsOne(
                    Friend("jun", 600, Pose.Stand, .68f, -330),
                    Pic("🍎", 755, -210, 170),
                    Pill("bite", 825, -195, 56, 70, "#FBD695")),
                Friend("jun", 640, Pose.Eat, .72f, -330, holds: "🍎")),
        ],
        ("Bear can't stop laughing. What did he hear?", Joke, "It was the one about the biscuit."),
        ("Mouse laughs softly behind her hand.", Giggle, "A giggle is a laugh in slippers."),
        ("You don't know it, but you say something.", "guess", "Is it an elephant? It's always an elephant."),
        ("Fox has tried ten times, and here's his white flag.", GiveUp, "Tell us, please!"),
        ("Something is missing from the apple. What did Jun do?", Bite, "Crunch!"),
        ("She knows a lot, and she thinks quickly.", Clever, "And she still likes cake."));

    // Whoever does what the child can read comes into the library.
    public Node V5() => ReadTheCard(
    [
        (new(Bite, Bite, "The bone doesn't mind.", ""), Group("", -440, -210, 260, 260, Pic("🐕", 0, 0, 250), Pic("🦴", -90, -50, 110))),
        (new(Joke, Joke, "The shorter, the better.", ""), Friend("bear", -150, Pose.Laugh, .68f)),
        (Taught("guess", "No, but that was a good one."), Friend("jun", 110, Pose.Think, .74f)),
        (new(Giggle, Giggle, "Hee, hee! Shh!", ""), Friend("mouse", 340, Pose.Mouth, 1)),
        (new(GiveUp, GiveUp, "Then I'll tell you tomorrow.", ""), Friend("fox", 580, Pose.Hold, .74f, holds: Flag)),
        (new(Clever, Clever, "She knows it, too.", ""), Friend("owl", 820, Pose.Read, .8f)),
    ]).Asks(
        ("A dog does it to a bone.", Bite),
        ("A story that makes you laugh!", Joke),
        ("Hm, let me think. Is it a camel?", "guess"),
        ("Shh! In the library you may only do this.", Giggle),
        ("I've no more ideas!", GiveUp),
        ("Ask Owl! What is she?", Clever));

    public Node V6() => SpellThem(
        (new(Joke, Joke, "Joke! Bear has heard it already.", "It's short, and it's funny. Write it!"), "ai"),
        (new(Bite, Bite, "Bite! Only one, please.", "Your teeth do it to an apple."), "ao"),
        (Taught("guess", "Guess! How many fingers?", "You do it when you don't know."), "ao"),
        (new(Giggle, Giggle, "Giggle! And now I can't stop.", "It's a small laugh behind a hand."), "ae"));

    static Node Stage(params IEnumerable<IPiece?> with) => Page(Place.Theatre, with);

    static Node Dancing(Sprite thing, float x, float y, float size) =>
        Pic(thing, x, y, size).Turns(12, 0, .5f).Turns(-12, .5f, .6f).Turns(12, 1.1f, .6f).Turns(-12, 1.7f, .6f).Turns(0, 2.3f, .5f);

    public Node V7() => Song("mouse",
        ("What has two hands but can't clap, can't clap?", Stage(Friend("mouse", -440, Pose.Clap, 1.8f), Pic("🧤", 330, 40, 520))),
        ("Guess it, guess it, tap, tap, tap!",
            Stage(Friend("mouse", -440, Pose.Dance, 1.8f), Friend("fox", 120, Pose.Think, 1.2f), Friend("bear", 580, Pose.Think, 1.15f))),
        ("Tick, tock, tick, tock, that's not hard!", Stage(Dancing(Clock, 0, 40, 620), Friend("mouse", -620, Pose.Dance, 1.6f))),
        ("I'm the clock, and I stand guard!", Stage(Dancing(Clock, -260, 40, 520), Friend("jun", 380, Pose.Dance, 1.2f))),
        ("What has ten teeth but can't bite, can't bite?", Stage(Friend("mouse", -440, Pose.PointUp, 1.8f), Pic("🦷", 330, 40, 480))),
        ("Guess it by day and guess it by night!",
            Stage(Pic("☀️", -600, 260, 260), Pic("🌙", 600, 260, 240), Friend("fox", -180, Pose.Dance, 1.2f), Friend("mouse", 300, Pose.Dance, 1.8f))),
        ("Up and down through your hair I go!", Stage(Friend("mouse", -300, Pose.Comb, 2), Dancing(Comb, 420, 60, 430))),
        ("I'm the comb, and now you know!",
            Stage(Dancing(Comb, 0, 40, 560), Friend("mouse", -620, Pose.Cheer, 1.6f), Friend("fox", 620, Pose.Cheer, 1.1f))),
        ("Do you give up? No, no, no!",
            Stage(
                Pic(Flag, 420, 60, 460).Moves(1300, 400, .8f, 1),
                Friend("mouse", -440, Pose.Shoulders, 1.8f),
                Friend("fox", 60, Pose.Dance, 1.1f))),
        ("One more riddle, and off we go!",
            Stage(
                Friend("mouse", -620, Pose.Dance, 1.6f),
                Dancing(Clock, -240, 0, 330),
                Friend("fox", 120, Pose.Dance, 1.1f),
                Dancing(Comb, 440, 0, 290),
                Friend("bear", 760, Pose.Dance, 1))));

    public Node V8()
    {
        (string Name, Sprite Picture)[] things =
        [
            ("clock", Clock),
            ("towel", "towel"),
            ("candle", "🕯️"),
            ("egg", "🥚"),
            ("stairs", Stairs),
            ("comb", Comb),
            ("needle", Needle),
            ("bottle", Bottle),
            ("table", Table),
        ];
        // On the shelf is whatever was guessed.
        var part = new C10_L15_V8
        {
            obj = [.. things.Select((_, found) => Group("shelf", -725, 200, 0, 0,
            [
                Flat("back", 0, 0, 380, 420, "#E3B27F", 20),
                .. Enumerable.Range(0, 3).Select(row => Flat("board", 0, 58 - row * 132, 380, 18, "#8A5A3C", 6)),
                .. things.Take(found).Zip(InRows(9, 3, 118, 132), (t, at) => Pic(t.Picture, at.X, at.Y - 12, 108)),
            ]))],
        };
        for (var i = 1; i < part.obj.Length; i++) part.obj[i].Hide();
        // All answers are in this room.
        return part.Finds(Place.Room,
            [
                .. part.obj,
                Friend("fox", -735, Pose.Think, .56f),
                Scenic.Box(680, 215, 420, 26, 10, "#C98E5C", "#A9704A"),
                Pill("hook", 190, 415, 40, 40, "#A9704A"),
            ],
            [
                Spot("clock", -250, 290, 270, 270, Pic(Clock, -250, 290, 260), Pic(Clock, -250, 290, 260).Wobbles(14, .1f).Wobbles(14, .8f)),
                Spot("towel", 190, 290, 240, 270, Pic("towel", 190, 290, 250),
                    Pic("towel", 190, 290, 250).Wobbles(8, .1f),
                    Pic("💧", 130, 170, 80).Moves(130, -330, .2f, .8f).Leaves(1.1f),
                    Pic("💧", 240, 170, 80).Moves(240, -330, .6f, .8f).Leaves(1.5f)),
                Spot("comb", 570, 310, 190, 190, Pic(Comb, 570, 310, 180),
                    Friend("mouse", 570, Pose.Comb, .55f, 228)),
                Spot("needle", 790, 310, 200, 200, Pic(Needle, 790, 310, 190),
                    Scenic.Stroke("M 0 0 C 60 -90 -60 -160 20 -250 C 70 -330 -40 -390 0 -460", 9, "#E5484D").At(850, 40).Comes(.3f),
                    Pic(Needle, 790, 310, 190).Moves(790, 400, .1f, .5f).Moves(790, 310, .6f, .5f)),
                Spot("table", 40, -215, 720, 220, Pic(Table, 40, -210, 700),
                    Pic(Table, 40, -210, 700),
                    Pic("🍽️", 160, -65, 170).Comes(.2f)),
                Spot("candle", -230, 10, 150, 210,
                    Pic("🕯️", -230, 10, 200),
                    Pic("🕯️", -230, 10, 200).Moves(-230, -40, .2f, 1.5f).Grows(.5f, .2f, 1.5f)),
                Spot("egg", 10, -20, 170, 170, Pic("🥚", 10, -20, 150), Pic("🐣", 10, -10, 180).Bobs(0, 70, .2f)),
                Spot("bottle", 290, 30, 150, 250,
                    Pic(Bottle, 290, 30, 240),
                    Pic(Bottle, 290, 30, 240).Bobs(0, 40, .1f),
                    Pic("🥛", 400, -20, 120).Comes(.5f)),
                Spot("stairs", 730, -160, 400, 370, Pic(Stairs, 730, -160, 400),
                    Pic(Stairs, 730, -160, 400),
                    Pic("🐌", 600, -270, 130).Moves(690, -170, .2f, .6f).Moves(770, -80, .8f, .6f).Moves(850, 40, 1.4f, .6f)),
            ],
            ("What has hands and a face but no smile?", "clock", "Tick, tock, riddle one!"),
            ("What gets wet while it dries you?", "towel", "It was dry this morning."),
            ("I'm tall when I'm young and short when I'm old.", "candle", "Happy birthday, by the way!"),
            ("You must break me before you can eat me.", "egg", "Crack! Good morning!"),
            ("What goes up and down and never moves?", "stairs", "I'm out of breath."),
            ("What has teeth and no toothbrush?", "comb", "It never visits the dentist."),
            ("What has one eye and a very long tail?", "needle", "Grandma knew that one."),
            ("What has a neck and wants a drink?", "bottle", "Glug, glug!"),
            ("What has legs but never goes for a walk?", "table", "It's waiting for dinner."))
            .Bare();
    }

    static Node Lawn(params IEnumerable<IPiece?> with) => Page(Place.Garden, with);

    public Node V9() => C10_L14.ReadAlone(new C10_L15_V9(), Place.Garden, Grows.House,
        ("Tell me that [joke] again! I can't stop laughing.", Lawn(Friend("bear", -200, Pose.Laugh, 1.7f), Pic("🤣", 520, 120, 420))),
        ("Don't open it! First [guess] what's in it.", Lawn(Friend("jun", -300, Pose.Think, 1.6f), Pic("🎁", 420, -120, 560))),
        ("He's a good dog. He doesn't [bite].", Lawn(Pic("🐕", -60, -80, 760), Pic("❤️", 560, 240, 260))),
        ("Mouse [giggles] in the back row.", Page(Place.Classroom, Friend("mouse", -60, Pose.Mouth, 2.2f), Pic("🤭", 560, 220, 300))),
        ("Owl has read them all. She's [clever].", Page(Place.Library, Friend("owl", -260, Pose.Read, 1.6f), Pic("📚", 440, -110, 620))),
        ("It's too hard. I [give up]!", Lawn(Friend("fox", -280, Pose.Shoulders, 1.6f), Pic(Flag, 440, 40, 600))),
        ("It has hands but can't [clap].", House(Pic(Clock, -340, 0, 640), Pic("👏", 460, 0, 460))),
        ("It has a face and no nose: a [clock].", House(Pic(Clock, 0, 0, 940))),
        ("Its teeth go through my hair: a [comb].", House(Friend("mouse", -340, Pose.Comb, 2.1f), Pic(Comb, 480, 0, 540))),
        ("The thread goes through the eye of the [needle].", House(Pic(Needle, 0, 0, 900))));
}
