using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Everybody runs with a pan. Fox throws his pancake over the roof, and Bear has a new hat.</summary>
public sealed partial class C7_L16 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Pancake Day", "🥞");

    public override Place[] Places =>
    [
        Place.Kitchen, Place.Shop, Place.Kitchen, Place.Restaurant, Place.Kitchen, Place.Market, Place.Kitchen, Place.Meadow,
    ];

    public override string[] Hosts => ["mei", "jun", "mei", "bear", "mei", "owl", "dad", "owl"];

    public override Word[] Words =>
    [
        new("flour", Flour),
        new("pan", Pan),
        new("mix", Mix),
        new("pour", Pour),
        new("turn over", TurnOver),
    ];

    public override Phrase[] Phrases => ["First, mix the eggs and the flour.", "Then turn the pancake over."];

    public override Phrase[] Tale =>
    [
        "On Pancake Day some English towns have a race: people run with a pan.",
        "Fox throws his pancake too high, and Bear gets a new hat.",
    ];

    const string Flour = "flour", Pan = "frying-pan", Mix = "mix", Pour = "pour", TurnOver = "turn over",
        Pancake = "pancake", Cat = "🐱", Jug = "blue jug", Bowl = "plain-bowl", Dust = "flour on a face";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Mix, 512, () => Group("", 0, 0, 640, 640,
            Pic(Doing("mei", Pose.Stand), 0, 40, 640),
            Stirred(0, -90, 410)));
        Sprite.Paint(Dust, () => [.. new[] { (0, -20, 150, 110), (-170, -70, 150, 90), (180, -50, 140, 90), (-60, 190, 190, 90), (120, 170, 120, 70), (10, -190, 130, 70) }.Select(spot => Scenic.Oval(spot.Item1, spot.Item2, spot.Item3, spot.Item4, "#FFFFFFE8", "#EDF2FAE0"))]);
        Sprite.Paint(Jug, 512, () => Group("", 0, 0, 360, 360,
            Flat("jug", 0, 0, 220, 250, "#7FC8FF", 50),
            Flat("milk", 0, 20, 170, 170, Color.White, 36),
            Flat("lip", -110, 104, 90, 40, "#7FC8FF", 18),
            Flat("handle", 130, 0, 40, 150, "#3D9BFF", 20)));
        // From near: a hand, the jug, and milk that runs into a bowl.
        Sprite.Paint(Pour, 512, () => Group("", 0, 0, 640, 640,
            Scenic.Box(-70, -40, 44, 330, 18, "#FFFFFF", "#DCEBFA"), Pic(Jug, 90, 140, 380).Turned(38),
            Scenic.Box(280, 130, 150, 130, 40, "#F6C45A", "#E5A838"), Scenic.Oval(205, 130, 120, 130, "#FFDFC6", "#F3BC98"),
            Pic(Bowl, -70, -180, 350), Scenic.Oval(-70, -142, 250, 96, "#FFFFFF", "#E6F0FB")));
        Sprite.Paint(TurnOver, 512, () => Group("", 0, 0, 500, 500,
            Pic(Pan, 0, -130, 370),
            Pic("round arrow", -20, 100, 330),
            Pic(Pancake, -20, 90, 200).Turned(24)));
        Sprite.Paint("round arrow", 512, canvas =>
        {
            Drawn.Line(canvas, "M 70 330 A 200 200 0 1 1 440 330", "#3D9BFF", 50);
            Drawn.Fill(canvas, "M 360 300 L 510 300 L 430 430 Z", "#3D9BFF", "#3D9BFF");
        });
    }

    // One that flies up, turns and comes down again.
    static Node Flies(float x, float y, float size, float at = .3f, float high = 380) => Pic(Pancake, x, y, size)
        .Moves(x, high, at, .7f).Turns(360, at, 1.4f).Moves(x, y, at + .7f, .7f);

    static Node Runner(string who, float x, Pose pose = Pose.Run, float size = .9f) => Friend(who, x, pose, size, holds: Pan).FacingRight();

    // The flour has found every nose.
    static Node White(string who, float x, float size) => AsOne(
        Friend(who, x, Pose.Stand, size).Feels(Feeling.Surprised).OnFace(Pic(Dust, 0, 0, 0), .12f, .95f),
        Scenic.Oval(x, Ground - 6, size * 420, 70, "#FFFFFF", "#E3ECF6"), Scenic.Oval(x + 60, Ground + 16, size * 190, 60, "#FFFFFF", "#E9F0F8"));

    // Nobody knows him any more.
    static Node Snowman(Sprite who, float x, float size) => AsOne(
        Scenic.Oval(x, Ground - 6, size * .9f, 80, "#FFFFFF", "#E3ECF6"), Pic(Dyed(who.Name, "#F9FBFF"), x, Ground + size * .45f, size).Floating().Trembles(.2f),
        AsOne(new[] { (-.42f, .5f, .28f), (.46f, .7f, .34f), (-.3f, .95f, .22f), (.4f, .24f, .24f) }.Select((puff, i) => Scenic.Oval(x + puff.Item1 * size, Ground + puff.Item2 * size, puff.Item3 * size, puff.Item3 * size * .7f, "#FFFFFFB0", "#EEF3FAB0").Bobs(0, 30, i * .2f))));

    // On the cooker, over a flame.
    static Node Hot(float x, float y, float size) => AsOne(
        Scenic.Box(x - size * .12f, y - size * .05f, size * 1.12f, size * .54f, size * .07f, "#F4F7FB", "#C3CCDA"), Scenic.Oval(x - size * .14f, y - size * .02f, size * .86f, size * .46f, "#596273", "#39404F"),
        AsOne(Enumerable.Range(0, 9).Select(i => MathF.PI * (1.06f + i * .11f)).Select((turn, i) => Pic("🔥", x - size * .14f + MathF.Cos(turn) * size * .4f, y + size * .01f + MathF.Sin(turn) * size * .2f, size * .15f).Floating().Wobbles(8, i * .1f))),
        Flatly(Pan, x, y + size * .04f, size));

    static Node Flatly(Sprite what, float x, float y, float size)
    {
        var lies = Group("lies", x, y, 0, 0, Pic(what, 0, 0, size).Floating());
        lies.Scale = new(1, .62f);
        return lies;
    }

    public Node V1() => Story(
        ([("owl", "In England people run with a pan on Pancake Day."), ("fox", "I can run! I can eat!")],
            Page(Place.Kitchen,
                Panel("picture", 0, 90, 800, 466, Color.White, Photo(Page(Place.Street,
                    Friend("grandma", -330, Pose.Run, 1.15f, holds: Pan).FacingRight(), Pic("🥞", -130, 330, 260).Floating(), Friend("👨🏻‍🍳", 400, Pose.Run, 1.1f, holds: Pan).FacingRight()), 0, 0, 770)),
                Friend("owl", -640, Pose.Point, 1.1f),
                Friend("fox", 660, Pose.Jump, 1.1f))),
        ([("mei", "First, mix the eggs and the flour."), ("fox", "Faster, faster!")],
            Page(Place.Kitchen,
                Mixes(-260).Leaves(4),
                Friend("fox", 300, Pose.Shout).Leaves(4),
                Friend("bear", 690, Pose.Stand, .95f).Leaves(4),
                Friend("jun", -720, Pose.Hold, holds: Flour).Leaves(4),
                White("jun", -720, 1).Appears(4),
                White("mei", -260, .95f).Appears(4),
                White("fox", 260, 1).Appears(4),
                White("bear", 700, .95f).Appears(4),
                Pic("💨", 0, 200, 420).Comes(3.2f).Grows(2.4f, 3.2f, .7f).Leaves(4.4f))),
        ([("jun", "Now pour the milk in. Slowly!"), ("bear", "That's my shoe.")],
            View(new(Place.Kitchen), 1.3f, 0, 40,
                Friend("bear", -330, Pose.Stand, 1.2f).Feels(Feeling.Sad, 2),
                // The bowl would have been just beside his shoe.
                Pours(-10, 1.15f, isBeside: true).Meant(),
                Pic(Bowl, 10, -280, 250))),
        ([("mei", "Wait a minute … Then turn the pancake over.")],
            View(new(Place.Kitchen), 1.3f, 0, 40,
                Friend("mei", -330, Pose.PointUp, 1.3f, -400).FacingRight(),
                Board(150, 480), Pic(Pan, 150, -60, 420), Flies(115, -30, 250, 1.6f, 360),
                Friend("fox", 640, Pose.PointUp, 1.1f).Feels(Feeling.Surprised, 2))),
        ([("owl", "Everybody out into the street! Ready, steady, pan!")],
            Page(Place.Street,
                Flat("line", -430, -400, 24, 260, Color.White, 10),
                Friend("owl", 700, Pose.Shout, 1.05f),
                Runner("bear", -800, Pose.Hold, .8f),
                Runner("fox", -560, Pose.Hold, .85f),
                Runner("rabbit", -320, Pose.Hold),
                Runner("mei", -90, Pose.Hold),
                Runner("jun", 140, Pose.Hold),
                Runner("pip", 360, Pose.Hold))),
        ([("rabbit", "Up! And down! And up!")],
            Page(Place.Street,
                Runner("rabbit", -420, size: 1.2f).Moves(100, Ground, 0, 3.4f),
                Flies(-250, 40, 190, .1f, 390).Moves(-20, 390, 1.6f, .7f).Moves(210, 40, 2.3f, .7f),
                Runner("panda", -800).Moves(-500, Ground, 0, 3.4f))),
        ([("snail", "Mine is very warm. Good night!")],
            Page(Place.Street,
                Friend("snail", -20, Pose.Stand, 2.2f).Feels(Feeling.Asleep, 1.8f),
                Pic(Pancake, 30, -10, 420),
                Pic("💤", 330, 200, 230).Comes(1.8f),
                Pic("💨", 780, -260, 170))),
        ([("fox", "I can throw mine up to the sky!")],
            Page(Place.Street,
                Friend("fox", -380, Pose.Throw, 1.2f, holds: Pancake),
                Pic(Pancake, -140, 140, 220).Moves(460, 330, .8f, .8f).Moves(1150, 470, 1.6f, .8f).Turns(900, .8f, 1.6f),
                Friend("pip", 560, Pose.PointUp).Feels(Feeling.Surprised))),
        ([("fox", "Where is it? No pancake, no prize!")],
            Page(Place.Street,
                Scenic.Oval(-60, Ground, 520, 90, "#2B344870", "#2B344870").Comes(1.4f),
                Pic(Pancake, -60, 620, 260).Floating().Moves(-60, 440, 1.3f, .5f),
                Friend("fox", -560, Pose.Think, 1.15f).Feels(Feeling.Worried).Moves(-60, Ground, 1.4f, 1.2f).Looks(8, 0, at: 1).Looks(0, -8, at: 2.8f),
                Pic("📮", -790, -180, 330),
                Friend(Cat, 430, Pose.Stand, 1.05f).Feels(Feeling.Surprised),
                Runner("mei", 1150).Moves(740, Ground, .2f, 1.2f))),
        ([("bear", "Plop! Oh, a new hat! It's so warm!")],
            Page(Place.Street,
                Sign("FINISH", 430, Ground, Color.Orange),
                Friend("bear", -90, Pose.Hold, 1.1f, holds: "🍴").Feels(Feeling.Surprised, .9f),
                Pic(Pancake, -500, 520, 260).Moves(-90, 285, .2f, .8f).Turns(360, .2f, .8f))),
        ([("fox", "Come with me, Bear! Run!")],
            Page(Place.Street,
                Sign("FINISH", 640, Ground, Color.Orange),
                Friend("bear", -560, Pose.Run, 1.05f, wears: Pancake).FacingRight().Moves(180, Ground, .6f, 2.6f),
                Friend("fox", -240, Pose.Run, 1.05f, holds: Pan).FacingRight().Moves(500, Ground, .6f, 2.6f))),
        ([("owl", "First prize: lemon and sugar!"), ("bear", "Please don't eat my hat!")],
            Page(Place.Street,
                new Confetti(),
                Friend("owl", -760, Pose.Hold, holds: "🍋"),
                Friend("fox", -360, Pose.Hold, holds: "🍴").Feels(Feeling.Hungry),
                Friend("bear", 0, Pose.Shoulders, 1.05f, wears: Pancake).Feels(Feeling.Worried),
                Friend("rabbit", 360, Pose.Hold, holds: "🍴").Feels(Feeling.Hungry),
                Friend("pip", 640, Pose.Hold, holds: "🍴").Feels(Feeling.Hungry))));

    public Node V2() => NameThem([Place.Kitchen],
    [
        Taught("flour", "White and soft, and it makes you sneeze."),
        Taught("pan", "Hold it by its long arm."),
        Taught("mix", "Round and round goes the spoon."),
        Taught("pour", "Look at the cup, not out of the window!"),
        Taught("turn over", "Oops! The other side is on Bear."),
    ],
        AsOne(Pic(Flour, 0, 10, 250), Pic("💨", 60, 150, 190).Comes(.2f)),
        AsOne(Hot(0, -40, 290), Pic("smoke", -20, 90, 130).Floating().Comes(.3f)),
        AsOne(Friend("mei", 0, Pose.Stand, .5f, -130).Feels(Feeling.Laughs), Stirred(0, -40, 190), Pic("💦", 110, 90, 110).Floating().Comes(.4f)),
        AsOne(AsOne(Pours(0, .9f, isBeside: true)).Sized(.5f).At(0, 50), Pic("💦", -110, -70, 110).Floating().Comes(.4f)),
        AsOne(Friend("bear", 0, Pose.Hold, .48f, -112, Pan), Pic(Pancake, 0, -20, 150).Turns(360, .1f, .9f).Moves(0, 135, .1f, .9f)));

    /// <summary>A jug above a bowl. It leans over, and the milk runs.</summary>
    static Node Poured(float x, float y, float size) => Group("poured", x, y, 0, 0,
        Flat("milk", -size * .17f, -size * .06f, size * .07f, size * .46f, Color.White, 9).Comes(.5f),
        Pic(Jug, size * .16f, size * .26f, size * .7f).Turns(38, 0, .5f),
        Pic(Bowl, -size * .17f, -size * .3f, size * .52f));

    /// <summary>A hand leads a spoon round through the batter.</summary>
    static Node Stirred(float x, float y, float size)
    {
        var bowl = size * .8f;
        var spoon = Group("spoon", bowl * .2f, 0, 0, 0,
            Scenic.Box(0, bowl * .3f, bowl * .075f, bowl * .66f, bowl * .03f, "#E0A062", "#B97838"),
            Scenic.Oval(0, -bowl * .01f, bowl * .2f, bowl * .08f, "#FFF1C2", "#F6D88C"),
            Scenic.Box(0, bowl * .63f, bowl * .2f, bowl * .17f, bowl * .05f, "#FF9FC0", "#EE7CA4"), Scenic.Oval(0, bowl * .51f, bowl * .19f, bowl * .17f, "#FFDFC6", "#F3BC98")).Turned(-8);
        for (var round = 0; round < 4; round++)
            spoon.Moves(0, bowl * .06f, round * .8f, .2f).Moves(-bowl * .2f, 0, round * .8f + .2f, .2f).Moves(0, -bowl * .06f, round * .8f + .4f, .2f).Moves(bowl * .2f, 0, round * .8f + .6f, .2f);
        return Group("stirred", x, y, 0, 0, Pic(Bowl, 0, -size * .14f, bowl),
            Group("batter", 0, -size * .14f + bowl * .115f, 0, 0, Scenic.Oval(0, 0, bowl * .74f, bowl * .29f, "#FFEDB5", "#F3CF80"), Scenic.Oval(0, 0, bowl * .44f, bowl * .15f, "#FFF6D6"), Scenic.Oval(0, 0, bowl * .36f, bowl * .11f, "#FBE2A0"), spoon));
    }

    public Node V3() => TellAndAsk(
    [
        Taught("flour", "First, put the flour into a bowl.", "What does the bowl get first?"),
        Taught("mix", "Then mix it with two eggs and some milk.", "Eggs, milk, flour: they must become friends! What do you do?"),
        Taught("pan", "Next, put a little butter into the hot pan.", "Sss! Where does the butter dance?"),
        Taught("pour", "Now pour in one spoonful, thin and round.", "The bowl is full, the pan is empty. What comes next?"),
        Taught("turn over", "After two minutes turn the pancake over.", "One side is brown, and the other is still white."),
    ],
    [
        InTheKitchen(Behind("jun", Pose.Clap, -170),
            Flat("flour", 60, -90, 70, 190, Color.White, 26).Comes(.8f),
            Pic(Flour, 190, 20, 260).Turns(70, .2f, .6f),
            Pic(Bowl, 60, -200, 300)),
        InTheKitchen(Behind("mei", Pose.Laugh, 270),
            Pic("🥚", -150, 40, 120).Moves(-80, -100, .2f, .5f).Leaves(.8f),
            Pic("🥚", 230, 60, 120).Moves(20, -100, .7f, .5f).Leaves(1.3f),
            Stirred(-30, -130, 430)),
        InTheKitchen(Behind("bear", Pose.Clap, 320).Feels(Feeling.Hungry),
            Hot(90, -190, 520),
            Pic("🧈", 30, 250, 170).Moves(30, -140, .2f, .5f).Wobbles(14, .8f).Wobbles(14, 1.4f)),
        InTheKitchen(Behind("jun", Pose.Point, 320),
            Hot(90, -200, 520),
            Flatly(Pancake, 30, -165, 66).Comes(.7f).Grows(3.6f, .8f, 1),
            Flat("batter", 40, -60, 26, 170, "#FFE7A8", 13).Comes(.5f),
            Pic("🥄", 130, 60, 250).Turns(30, .1f, .4f)),
        InTheKitchen(Behind("fox", Pose.PointUp, 320).Feels(Feeling.Surprised),
            Hot(90, -220, 480),
            Pic("round arrow", 40, 0, 330).Comes(1.3f),
            Pic(Pancake, 40, -170, 200).Moves(40, -10, .4f, .7f).Turns(384, .4f, .9f))
    ],
    [
        // The pancake has its own ideas.
        InTheKitchen(Behind("jun", Pose.Sneeze, 300), Pic(Flour, -290, -90, 380).Wobbles(8, .3f), Pic(Bowl, 10, -170, 430), Pic("☁️", -60, 160, 460).Floating().Comes(.6f)),
        InTheKitchen(Behind("mei", Pose.Laugh, 290), Stirred(-90, -120, 560), Pic("💦", -320, 160, 230).Floating().Comes(.4f), Pic("💦", 330, 200, 230).Floating().Comes(.8f)),
        InTheKitchen(Behind("fox", Pose.Nose, 330).Feels(Feeling.Hungry), Hot(-80, -170, 680), Pic("🧈", -170, -100, 260).Moves(-60, -90, .2f, .4f).Moves(-190, -80, .6f, .4f).Grows(.4f, .3f, 1.6f)),
        InTheKitchen(Behind("rabbit", Pose.Cheer, 330), Hot(-80, -180, 680), Flat("batter", -150, 40, 40, 300, "#FFE7A8", 20), Pic("🥄", -10, 220, 380).Turned(30), Flatly(Pancake, -150, -130, 150).Grows(2.4f, .3f, 1.4f)),
        InTheKitchen(Behind("bear", Pose.Head, 330).Feels(Feeling.Surprised), Hot(-100, -190, 660), Pic(Pancake, -130, 90, 330).Turned(20).Turns(200, .2f, .6f).Moves(330, 200, .4f, .8f)),
    ]);

    // Whoever looks on stands behind the counter.
    static Node InTheKitchen(Node who, params IEnumerable<IPiece?> with) =>
        Page(Place.Kitchen, [who, Scenic.Box(60, -420, 1700, 300, 20, "#FFE9C4", "#E8BE85"), .. with]).Bare();

    static Node Behind(string who, Pose pose, float x = 290) => Friend(who, x, pose, .95f, -480);

    public Node V5() => Song("mei,jun", "picnic",
        ("Mix, mix, mix, with a spoon in your hand,",
            Page(Place.Kitchen,
                AsOne(Mixes(0)).Sized(1.4f).At(0, 130))),
        ("Pour, pour, pour, like a wave on the sand!",
            Page(Place.Kitchen,
                Friend("jun", -430, Pose.Cheer, 1.2f),
                Big(Pour, 260, 20, 660))),
        ("Wait, wait, wait, till it's brown as a bear,",
            Page(Place.Kitchen,
                Friend("bear", -250, Pose.Hold, 1.2f, holds: Pan).Looks(0, 8),
                Friend("mei", 400, Pose.Think, 1.15f),
                Pic("clock 7:30", 60, 330, 190))),
        ("Then turn it over, high in the air!",
            Page(Place.Kitchen,
                Friend("mei", -420, Pose.Hold, 1.15f, holds: Pan),
                Pic(Pancake, -380, 20, 250).Floating().Moves(-300, 350, .1f, .8f).Moves(-380, 20, 3, .7f).Turns(720, .1f, 3.4f),
                Pic(Pancake, 380, 20, 250).Floating().Moves(240, 300, .3f, .8f).Moves(380, 20, 3.2f, .7f).Turns(-720, .3f, 3.4f),
                Friend("jun", 420, Pose.Hold, 1.15f, holds: Pan))),
        ("One for the window, and one for the cat,",
            Page(Place.Kitchen,
                Pic(Pancake, -100, -200, 260).Moves(10, 200, .2f, .6f),
                Friend("jun", -560, Pose.Shoulders, 1.1f).Feels(Feeling.Surprised),
                Friend(Cat, 430, Pose.Stand, 1.1f).Feels(Feeling.Surprised),
                Pic(Pancake, 430, 600, 270).Moves(430, 260, 1.4f, .6f))),
        ("And one for the bear, for he needs a new hat!",
            Page(Place.Kitchen,
                Friend("bear", 0, Pose.Dance, 1.05f, wears: Pancake),
                Friend("mei", -560, Pose.Clap, 1.1f),
                Friend("jun", 560, Pose.Clap, 1.1f))));

    public Node V6() => SpellThem(
        (Taught("pan", "It's half of \"pancake\"!", "It's black and flat. Spell it!"), "et"),
        (Taught("mix", "The last letter is a kiss.", "Round goes the spoon. Spell it!"), "as"),
        (Taught("flour", "Careful! It sounds like the thing with petals.", "It's white, and we bake with it. Spell it!"), "ew")).AndThere(
        View(new(Place.Street), 1.3f, 0, 40, Runner("bear", -500, size: 1.1f).Moves(-330, Ground, 0, 3), Runner("rabbit", 200, size: 1.1f).Moves(400, Ground, 0, 3), Pic(Pancake, -40, 330, 260).Floating().Turns(360, .2f, 1.4f)),
        View(new(Place.Kitchen), 1.5f, 0, 60, AsOne(Mixes(0)).Sized(1.4f).At(0, 130)).Bare(Furnishing.Counter),
        View(new(Place.Kitchen), 1.3f, 100, 40, Snowman("🐕", -560, 480), Snowman("🐾🦊", 0, 620), Snowman("🐈", 560, 480)));
}
