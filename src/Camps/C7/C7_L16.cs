/*
 * Holds the Pancake Day lesson: its words and hosts, the pictures it paints for itself, and the
 * scenes from the story to the spelling. Paint registers the pictures under names before any scene
 * runs, and the scenes then ask for them by the same constants. Small helpers such as Stirred,
 * Fire, Flatly and Snowman build nodes from an x, a size and often Ground, and the scenes put
 * these together and give them moves with a start and a length. Where a scene method takes several
 * lists, they are matched by position, so an entry must be moved in all of them at once.
 */
namespace Kestova.Camps;

/// <summary>Everybody runs with a pan. Fox throws his pancake over the roof, and Bear has a new hat.</summary>
public sealed partial class C7_L16 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Pancake Day", "🥞");

    /// <summary>
    /// Eight entries, as many as there are hosts and V methods. The fourth, the restaurant with
    /// Bear, agrees with what V4 passes itself, and the eighth, the meadow, with V8. Keep the
    /// length and order in step with Hosts.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Kitchen, Place.Shop, Place.Kitchen, Place.Restaurant, Place.Kitchen, Place.Market, Place.Kitchen, Place.Meadow,
    ];

    /// <summary>
    /// These stand in the same order as Places: Dad is seventh, beside a kitchen, and V7 is his
    /// talk in the kitchen. V8 names "bear" for its quiz although the eighth host is "owl", so the
    /// two are set separately.
    /// </summary>
    public override string[] Hosts => ["mei", "jun", "mei", "bear", "mei", "owl", "dad", "owl"];

    /// <summary>
    /// The first text is the word itself, and Taught and Asked repeat it letter for letter, so a
    /// new spelling has to be carried into V2, V3, V4, V6 and V8, and into the cases of Look. The
    /// second is the name of its picture, which may differ: the word "pan" is shown by
    /// "frying-pan".
    /// </summary>
    public override Word[] Words =>
    [
        new("flour", Flour),
        new("pan", Pan),
        new("mix", Mix),
        new("pour", Pour),
        new("turn over", TurnOver),
    ];

    /// <summary>
    /// Mei says both in V1, the second one after "Wait a minute …". Whoever changes a sentence here
    /// should change it there too.
    /// </summary>
    public override Phrase[] Phrases => ["First, mix the eggs and the flour.", "Then turn the pancake over."];

    public override Phrase[] Tale =>
    [
        "On Pancake Day some English towns have a race: people run with a pan.",
        "Fox throws his pancake too high, and Bear gets a new hat.",
    ];

    /// <summary>
    /// These are names of pictures. Paint makes the ones for Mix, Pour, TurnOver, Jug, Dust,
    /// Ingredients, JugAndBowl and InThePan; Flour, Pan, Pancake, Bowl and Cat are used but not
    /// painted here. Flatly also compares with Pan to know when there is a handle to turn aside.
    /// </summary>
    const string Flour = "flour", Pan = "frying-pan", Mix = "mix", Pour = "pour", TurnOver = "turn over",
        Pancake = "pancake", Cat = "🐱", Jug = "blue jug", Bowl = "plain-bowl", Dust = "flour on a face",
        Ingredients = "flour, milk and eggs", JugAndBowl = "jug and bowl", InThePan = "pancake in its pan";

    /// <summary>
    /// The runtime calls this once, before other code of the module is used, so nobody has to call
    /// it and no scene can come too early. For that it must stay static, without parameters or
    /// result, and reachable within the assembly. The painters are lambdas, and that of TurnOver
    /// names "round arrow", which is registered further down, so they must not run before Paint has
    /// finished.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // At 410 the bowl is 328 across with its middle at -147.4, so its lower edge comes to
        // about -311, just inside a picture that ends at -320.
        Sprite.Paint(Mix, 512, () => Group("", 0, 0, 640, 640,
            Pic(Doing("mei", Pose.Stand), 0, 40, 640),
            Stirred(0, -90, 410)));
        // Each puff is x, y, width and height, measured from the middle of the face. Together they
        // spread about 250 to each side, and White lays the whole picture on a face through
        // OnFace.
        Sprite.Paint(Dust,
            () => [.. new[] { (0, -20, 150, 110), (-170, -70, 150, 90), (180, -50, 140, 90), (-60, 190, 190, 90), (120, 170, 120, 70), (10, -190, 130, 70) }.Select(spot => Scenic.Oval(spot.Item1,
                spot.Item2, spot.Item3, spot.Item4, "#FFFFFFE8", "#EDF2FAE0"))]);
        // The lip is on the left and the handle on the right, so the jug pours to the left. Pour
        // and Pours rely on this: they tip it by -38 and put the stream of milk left of its
        // middle. The milk is 170 wide in a body of 220, which leaves a blue rim of 25 on each
        // side.
        Sprite.Paint(Jug, 512, () => Group("", 0, 0, 360, 360,
            Flat("jug", 0, 0, 220, 250, "#7FC8FF", 50),
            Flat("milk", 0, 20, 170, 170, Color.White, 36),
            Flat("lip", -110, 104, 90, 40, "#7FC8FF", 18),
            Flat("handle", 130, 0, 40, 150, "#3D9BFF", 20)));
        // Jun holds the jug, and the milk runs into a bowl.
        Sprite.Paint(Pour, 512, () => Group("", 0, 0, 640, 640,
            Pic(Doing("jun", Pose.Point), 130, 30, 580), Scenic.Box(-190, -70, 40, 300, 18, "#FFFFFF", "#DCEBFA"), Pic(Jug, -80, 100, 310).Turned(-38),
            Pic(Bowl, -180, -200, 280), Scenic.Oval(-180, -170, 200, 74, "#FFFFFF", "#E6F0FB")));
        // The pancake is tilted by 24, as in Tosses, so that it looks caught halfway round.
        Sprite.Paint(TurnOver, 512, () => Group("", 0, 0, 500, 500,
            Pic(Pan, 0, -130, 370),
            Pic("round arrow", -20, 100, 330),
            Pic(Pancake, -20, 90, 200).Turned(24)));
        // What the cooks have before them when they begin.
        Sprite.Paint(Ingredients, 512, () => Group("", 0, 0, 600, 600, Pic(Flour, 30, 60, 400), Pic("🥛", -185, -110, 270), Pic("🥚", 160, -150, 180), Pic("🥚", 40, -170, 180)));
        // The bowl is on the right here, so the jug is mirrored to turn its lip that way.
        Sprite.Paint(JugAndBowl, 512, () => Group("", 0, 0, 600, 600, Pic(Jug, -140, -70, 380).Mirrored(), Pic(Bowl, 140, -90, 330)));
        // Fire stands on Ground, but a painted picture is measured from its own middle. Moving the
        // whole by -Ground - 230 takes Ground out again: the foot of the fire comes to -230 and
        // the pancake to 350 - 230 = 120, whatever Ground is.
        Sprite.Paint(InThePan, 512, () => Group("", 0, 0, 600, 600, AsOne(Fire(0, 560), Flatly(Pancake, 0, Ground + 350, 250)).At(-20, -Ground - 230)));
        // This one draws straight on the canvas, where y grows downwards, unlike in the scenes.
        Sprite.Paint("round arrow", 512, canvas =>
        {
            // The ends are 370 apart and the radius is 200, so two arcs would fit. The flags 1 1
            // choose the long one, clockwise over the top. It reaches up to about y 54, and with
            // half the line's width to 29, still inside the 512.
            Drawn.Line(canvas, "M 70 330 A 200 200 0 1 1 440 330", "#3D9BFF", 50);
            // The head covers the end of the arc at 440, 330 and points down to 430, 430, so that
            // the arrow goes on in the direction of the line. Its right corner at 510 only just
            // fits.
            Drawn.Fill(canvas, "M 360 300 L 510 300 L 430 430 Z", "#3D9BFF", "#3D9BFF");
        });
    }

    // One that flies up, turns and comes down again.
    static Node Flies(float x, float y, float size, float at = .3f, float high = 380) => Pic(Pancake, x, y, size)
        .Moves(x, high, at, .7f).Turns(360, at, 1.4f).Moves(x, y, at + .7f, .7f);

    // His pan is beside him, and whoever moves runs.
    static Node Runner(string who, float x, float size = .9f) => Friend(who, x, Pose.Hold, size, holds: Pan).FacingRight();

    /// <summary>The pancake turns above somebody's pan.</summary>
    static Node Tosses(string who, float x, float size = .9f) => AsOne(
        Friend(who, x - 110 * size, Pose.Hold, size, holds: Pan).FacingRight().Looks(0, 6), Pic(Pancake, x + 170 * size, Ground + 540 * size, 250 * size).Turned(24));

    // The flour has found every nose.
    static Node White(string who, float x, float size) => AsOne(
        Friend(who, x, Pose.Stand, size).Feels(Feeling.Surprised).OnFace(Pic(Dust, 0, 0, 0), .12f, .95f),
        Scenic.Oval(x, Ground - 6, size * 420, 70, "#FFFFFF", "#E3ECF6"), Scenic.Oval(x + 60, Ground + 16, size * 190, 60, "#FFFFFF", "#E9F0F8"));

    // Nobody knows him any more.
    static Node Snowman(Sprite who, float x, float size) => AsOne(
        Scenic.Oval(x, Ground - 6, size * .9f, 80, "#FFFFFF", "#E3ECF6"), Pic(Dyed(who.Name, "#F9FBFF"), x, Ground + size * .45f, size).Floating().Trembles(.2f),
        AsOne(new[] { (-.42f, .5f, .28f), (.46f, .7f, .34f), (-.3f, .95f, .22f), (.4f, .24f, .24f) }.Select((puff, i) => Scenic.Oval(x + puff.Item1 * size,
            Ground + puff.Item2 * size, puff.Item3 * size, puff.Item3 * size * .7f, "#FFFFFFB0", "#EEF3FAB0").Bobs(0, 30, i * .2f))));

    // A cooker as high as the hips of whoever cooks, and on it a pan with its handle aside.
    static Node Cooker(float x, float size) => AsOne(
        Pic("scenery/small stove", x, Ground + size * .38f, size), Scenic.Oval(x, Ground + size * .74f, size * .6f, size * .1f, "#FF8A3D", "#FF5A2E"), Flatly(Pan, x + size * .13f, Ground + size * .79f, size * .86f));

    // The same on a fire in the open.
    static Node Fire(float x, float size) => AsOne(
        Pic("campfire", x, Ground + size * .34f, size * .8f), Scenic.Box(x - size * .44f, Ground + size * .26f, 22, size * .56f, 10, "#6B7280", "#3F4654"), Scenic.Box(x + size * .44f, Ground + size * .26f, 22, size * .56f, 10, "#6B7280", "#3F4654"),
        Scenic.Box(x, Ground + size * .53f, size, 20, 10, "#7B8394", "#4A5160"), Flatly(Pan, x + size * .13f, Ground + size * .6f, size * .86f));

    /// <summary>
    /// Lays a picture down as if seen from the side, for pans on a fire and pancakes in them. The
    /// size stays the full width. What comes back is the outer group, so a Grows or Leaves added by
    /// the caller acts on the squashed whole.
    /// </summary>
    static Node Flatly(Sprite what, float x, float y, float size)
    {
        // The turn belongs to the picture inside and the squashing to the group around it. So the
        // pan is first turned in its own plane and then flattened, and the flattening stays
        // upright. The test goes by name, so only "frying-pan" is turned.
        var lies = Group("lies", x, y, 0, 0, Pic(what, 0, 0, size).Floating().Turned(what.Name == Pan ? 42 : 0));
        // A pancake of 250 keeps its width and becomes 137.5 high.
        lies.Scale = new(1, .55f);
        return lies;
    }

    /// <summary>
    /// Each page is its spoken lines and one picture, and times start again with the page. In the
    /// mixing scene the clean cooks leave at 4, when the white ones appear, and the cloud, there
    /// from 3.2 to 4.4, hides the change. Flies uses .7 up and .7 down, so Rabbit's, begun at .1,
    /// is down at 1.5 and its next moves may start at 1.6. Once the pancake has landed, Bear wears
    /// it on the pages that follow.
    /// </summary>
    public Node V1() => Story(
        ([("owl", "In England people run with a pan on Pancake Day.")],
            View(Place.Street, 1.25f, 0, 40,
                Friend("owl", -720, Pose.Point, 1.05f),
                Runner("grandma", -270, .95f).Moves(-180, Ground, 0, 4), Flies(60, 160, 210, .1f, 350),
                Runner("👨🏻‍🍳", 370, .85f).Moves(460, Ground, 0, 4), Flies(690, 160, 210, .5f, 350))),
        ([("fox", "I can run! I can eat!")],
            View(Place.Kitchen, 1.6f, 300, 100,
                Friend("fox", -60, Pose.Run, 1.35f).FacingRight(), Pic("🥞", 560, -180, 400), Friend("🐈", -660, Pose.Sit, 1.1f))),
        ([("mei", "First, mix the eggs and the flour."), ("fox", "Faster, faster!")],
            View(Place.Kitchen, 1.2f, 0, 40,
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
            View(Place.Kitchen, 1.45f, 200, 60,
                Friend("bear", -330, Pose.Stand, 1.2f).Feels(Feeling.Sad, 2),
                // The bowl would have been just beside his shoe.
                Pours(-10, 1.15f, isBeside: true).Meant(),
                Pic(Bowl, 10, -280, 250))),
        ([("mei", "Wait a minute … Then turn the pancake over.")],
            View(Place.Kitchen, Mood.Evening, 1.45f, -300, 60,
                Friend("mei", -400, Pose.Explain, 1.25f).FacingRight(),
                Cooker(160, 560), Flies(90, 95, 330, 1.2f, 400),
                Friend("fox", 690, Pose.PointUp, 1.15f).Feels(Feeling.Hungry))),
        ([("owl", "Everybody out into the street! Ready, steady, pan!")],
            View(Place.Street, Mood.Evening, 1.15f, 0, 40,
                Friend("rabbit", -560, Pose.PointUp, .95f, holds: Pan).FacingRight().Feels(Feeling.Happy),
                Friend("fox", -190, Pose.PointUp, .95f, holds: Pan).FacingRight().Feels(Feeling.Happy),
                Friend("panda", 190, Pose.PointUp, .95f, holds: Pan).FacingRight().Feels(Feeling.Happy),
                Friend("owl", 680, Pose.Shout, 1.15f))),
        ([("rabbit", "Up! And down! And up!")],
            View(Place.Street, Mood.Evening, 1.5f, 300, 60,
                Runner("panda", -740, 1).Moves(-560, Ground, 0, 3.4f),
                Runner("rabbit", -260, 1.3f).Moves(60, Ground, 0, 3.4f),
                Flies(80, 40, 270, .1f, 390).Moves(240, 390, 1.6f, .7f).Moves(400, 40, 2.3f, .7f))),
        ([("snail", "Mine is very warm. Good night!")],
            View(Place.Street, Mood.Evening, 1.7f, -400, 100,
                Friend("snail", -20, Pose.Stand, 2.2f).Feels(Feeling.Asleep, 1.8f),
                Pic(Pancake, 30, -10, 420),
                Pic("💤", 330, 200, 230).Comes(1.8f),
                Near("flower tub", 800, -400, 520))),
        ([("fox", "I can throw mine up to the sky!")],
            View(Place.Hills, Mood.Evening, 1.3f, 0, 60,
                Friend("fox", -420, Pose.PointUp, 1.1f, holds: Pan).FacingRight().Feels(Feeling.Proud),
                Pic(Pancake, -160, 340, 330).Moves(90, 410, .8f, .8f).Grows(.4f, .8f, .8f).Moves(1150, 560, 2.6f, .8f).Turns(900, .8f, 2.6f),
                Friend("pip", 560, Pose.PointUp, 1.1f).Feels(Feeling.Surprised))),
        ([("fox", "Where is it? No pancake, no prize!")],
            View(Place.Street, Mood.Evening, 1.3f, 100, 40,
                Friend("fox", -330, Pose.Think, 1.25f).Feels(Feeling.Worried).Looks(0, -8, at: 1),
                Pic("📮", -790, -150, 390),
                Friend("bear", 420, Pose.Stand, 1.05f),
                Pic(Pancake, 420, 700, 300).Moves(420, 395, .2f, 1.6f))),
        ([("bear", "Plop! Oh, a new hat! It's so warm!")],
            View(Place.Street, Mood.Evening, 1.8f, -300, 120,
                Friend("bear", 0, Pose.Shoulders, 1.4f, -520).Feels(Feeling.Surprised, .9f),
                Pic(Pancake, -500, 620, 400).Moves(0, 330, .2f, .8f).Turns(360, .2f, .8f))),
        ([("fox", "Come with me, Bear! Run!")],
            View(Place.Street, Mood.Night, 1.3f, 0, 40,
                Sign("FINISH", 700, Ground, Color.Orange),
                Friend("bear", -560, Pose.Run, 1.1f, wears: Pancake).FacingRight().Moves(-190, Ground, .4f, 2.6f),
                Friend("fox", -160, Pose.Run, 1.1f).FacingRight().Moves(270, Ground, .4f, 2.6f))),
        ([("owl", "First prize: lemon and sugar!"), ("bear", "Please don't eat my hat!")],
            View(Place.Street, Mood.Night, 1.2f, 0, 40,
                new Confetti(),
                Friend("owl", -740, Pose.Hold, holds: "🍋"), Pic("sugar-bowl", -520, -270, 170),
                Friend("fox", -310, Pose.Beg, 1.05f).Feels(Feeling.Hungry),
                Friend("bear", 60, Pose.Shoulders, 1.15f, wears: Pancake).Feels(Feeling.Worried),
                Friend("rabbit", 430, Pose.Beg, 1.05f).Feels(Feeling.Hungry),
                Friend("pip", 740, Pose.Beg).Feels(Feeling.Hungry))));

    /// <summary>
    /// Five places, five words and five small scenes, matched by position. The second text of each
    /// word is the one that asks, so it must not contain the word. For the same reason "with" swaps
    /// the picture in a copy: flour shows a windmill and pour shows jug and bowl still apart, so
    /// the answer isn't given away.
    /// </summary>
    public Node V2() => NameThem([new(Place.Farm), new(Place.CampSite, Mood.Evening), new(Place.Garden), new(Place.Kitchen, Mood.Evening), new(Place.CampSite, Mood.Night)],
    [
        // Nobody has begun until the word is there.
        Taught("flour", "White and soft, and it makes you sneeze.", "It comes from the mill, and we bake with it.") with { Picture = "scenery/windmill" },
        Taught("pan", "Hold it by its long arm.", "Put it on the fire, and put an egg in it.") with { Picture = "campfire" },
        Taught("mix", "Round and round goes the spoon.", "Eggs, milk and flour must become one. Now we …") with { Picture = Ingredients },
        Taught("pour", "Look at the bowl, not at Bear!", "The milk must go from the jug into the bowl. Now we …") with { Picture = JugAndBowl },
        Taught("turn over", "Oops! The other side is on Bear.", "One side of the pancake is brown. What comes next?") with { Picture = InThePan },
    ],
        AsOne(Friend("jun", -120, Pose.Sneeze, .5f, -120), Pic(Flour, 80, -10, 220)),
        AsOne(Fire(0, 250).At(0, 225), Friend("fox", -190, Pose.Nose, .5f, -120).Feels(Feeling.Hungry)),
        AsOne(Friend("mei", 0, Pose.Stand, .55f, -120).Feels(Feeling.Laughs), Stirred(0, -50, 230), Pic("💦", 130, 90, 110).Comes(.4f)),
        AsOne(Friend("bear", -140, Pose.Stand, .5f, -120).Feels(Feeling.Sad), AsOne(Pours(60, 1, isBeside: true)).Sized(.5f).At(0, 50), Pic(Bowl, 215, -80, 120)),
        AsOne(Friend("bear", 0, Pose.Hold, .44f, -120, Pan).Feels(Feeling.Surprised), Pic(Pancake, 0, -20, 140).Turns(360, .1f, .9f).Moves(0, 146, .1f, .9f)));

    /// <summary>A hand leads a spoon round through the batter.</summary>
    static Node Stirred(float x, float y, float size)
    {
        // All the measures below come from this one, so a single size makes the whole larger or
        // smaller. Mixes asks for 270 and gets a bowl of 216.
        var bowl = size * .8f;
        // The spoon starts at the right-hand end of its round, at .2 of the bowl, which is also
        // where each round in the loop ends. Handle, spoon, sleeve and hand are one group, so they
        // move together.
        var spoon = Group("spoon", bowl * .2f, 0, 0, 0,
            Scenic.Box(0, bowl * .3f, bowl * .075f, bowl * .66f, bowl * .03f, "#E0A062", "#B97838"),
            Scenic.Oval(0, -bowl * .01f, bowl * .2f, bowl * .08f, "#FFF1C2", "#F6D88C"),
            Scenic.Box(0, bowl * .63f, bowl * .2f, bowl * .17f, bowl * .05f, "#FF9FC0", "#EE7CA4"), Scenic.Oval(0, bowl * .51f, bowl * .19f, bowl * .17f, "#FFDFC6", "#F3BC98")).Turned(-8);
        // Each round takes .8, in four moves of .2 to the back, the left, the front and the right,
        // and the next begins just where and when the last one stops. After four rounds, at 3.2,
        // the spoon rests. Moves takes the place to go to, not a distance. For a bowl of 216 these
        // are 43.2 sideways and about 13 up and down, flat like the batter seen from the side.
        for (var round = 0; round < 4; round++)
            spoon.Moves(0, bowl * .06f, round * .8f, .2f).Moves(-bowl * .2f, 0, round * .8f + .2f, .2f).Moves(0, -bowl * .06f, round * .8f + .4f, .2f).Moves(bowl * .2f, 0, round * .8f + .6f, .2f);
        // The spoon is put inside the batter's group, so its 0, 0 is the middle of the batter and
        // its round stays within it. The batter is .115 of the bowl above the bowl's own middle,
        // near the rim.
        return Group("stirred", x, y, 0, 0, Pic(Bowl, 0, -size * .14f, bowl),
            Group("batter", 0, -size * .14f + bowl * .115f, 0, 0, Scenic.Oval(0, 0, bowl * .74f, bowl * .29f, "#FFEDB5", "#F3CF80"), Scenic.Oval(0, 0, bowl * .44f, bowl * .15f, "#FFF6D6"), Scenic.Oval(0, 0, bowl * .36f, bowl * .11f, "#FBE2A0"), spoon));
    }

    /// <summary>
    /// Three lists of five in the same order: the words, the scenes that tell, and the scenes that
    /// ask. Both sets of scenes go from day through evening to night. Food is placed by plain
    /// numbers that fit the fire beside it: Fire puts its pan at .6 of its size above Ground, so
    /// another size means moving the food. The pancake grows from 60 to 204, well inside a pan of
    /// about 413. The turn of 384 is one full turn and 24 more, so it stops tilted as in TurnOver.
    /// </summary>
    public Node V3() => TellAndAsk(
    [
        Taught("flour", "First, put the flour into a bowl.", "What goes into the bowl first?"),
        Taught("mix", "Then mix it with two eggs and some milk.", "Eggs, milk, flour: they must become friends! What do you do?"),
        Taught("pan", "Next, put a little butter into the hot pan.", "Sss! Where is the butter dancing?"),
        Taught("pour", "Now pour in one spoonful, thin and round.", "The bowl is full, the pan is empty. What comes next?"),
        Taught("turn over", "After two minutes turn the pancake over.", "One side is brown, and the other is still white."),
    ],
    [
        AtCamp(Mood.Day, Friend("jun", 230, Pose.Stand, .8f), Board(40, 620),
            Pic(Bowl, -60, -150, 250), Flat("flour", -70, -50, 60, 150, Color.White, 26).Comes(.8f), Pic(Flour, 20, 30, 210).Turns(70, .2f, .6f)),
        AtCamp(Mood.Evening, AsOne(Mixes(60))),
        AtCamp(Mood.Night, Friend("bear", -350, Pose.Clap, .75f).FacingRight().Feels(Feeling.Hungry), Fire(-20, 480),
            Pic("🧈", -20, 90, 150).Moves(-20, -25, .2f, .5f).Wobbles(14, .8f).Wobbles(14, 1.4f)),
        AtCamp(Mood.Night, Friend("mei", 350, Pose.Point, .85f), Fire(-20, 480),
            Flatly(Pancake, -20, -52, 60).Comes(.7f).Grows(3.4f, .8f, 1), Flat("batter", -20, 30, 24, 150, "#FFE7A8", 12).Comes(.5f), Pic("🥄", 80, 110, 210).Turns(30, .1f, .4f)),
        AtCamp(Mood.Night, Friend("fox", -350, Pose.PointUp, .72f).FacingRight().Feels(Feeling.Surprised), Fire(-20, 480),
            Pic("round arrow", -20, 70, 270).Comes(1.3f), Pic(Pancake, -20, -40, 190).Moves(-20, 60, .4f, .7f).Turns(384, .4f, .9f)),
    ],
    [
        // The pancake has its own ideas.
        AtCamp(Mood.Day, Friend("jun", -330, Pose.Sneeze, 1.15f), Pic(Flour, 60, -130, 430), Snowman("🐈", 600, 420)),
        AtCamp(Mood.Evening, Mixes(0, Feeling.Laughs).Sized(1.3f).At(0, 103), Pic("💦", 380, 100, 230).Comes(.4f), Friend("bear", -640, Pose.Eyes, 1.1f)),
        AtCamp(Mood.Night, Fire(0, 800), Friend("fox", -680, Pose.Nose, 1.1f).Feels(Feeling.Hungry), Pic("🧈", 90, 170, 230).Moves(-80, 170, .2f, .4f).Moves(10, 165, .6f, .4f)),
        AtCamp(Mood.Night, Fire(0, 700), Friend("rabbit", -660, Pose.Cheer, 1.1f), Flat("batter", 0, 230, 40, 260, "#FFE7A8", 20), Pic("🥄", 130, 380, 340).Turned(30), Flatly(Pancake, 0, 85, 150).Grows(3.2f, .3f, 1.4f)),
        AtCamp(Mood.Night, Fire(60, 620), Friend("bear", -600, Pose.Shoulders, 1.05f).Feels(Feeling.Surprised), Pic(Pancake, 60, 180, 300).Turns(360, .2f, 1).Moves(-600, 290, .4f, .8f)),
    ]);

    // The cooks have all day, and at night there is a fire.
    static Node AtCamp(Mood hour, params IEnumerable<IPiece?> with) => View(Place.CampSite, hour, 1.3f, 0, 60, with).Bare(Furnishing.Fire);

    /// <summary>
    /// Each of the five words is asked once. Things are shown by OnATable and actions by AtWork, so
    /// a wrong choice is at least of the same kind. With three things and Bear at -650 they are at
    /// -270, 70 and 410. The two ovals make the fried egg; they are near the cooker's x and not the
    /// middle of the pan's picture, which Cooker moves right by .13 of its size to make room for
    /// the handle.
    /// </summary>
    public Node V4() => AskOnPages(Place.Restaurant, "bear",
        Asked("It's black and flat, and it gets very hot.", "pan", "One egg for the pan, please!", OnATable(Place.Restaurant, Mood.Evening, Friend("bear", -650, Pose.Think, 1.1f), "flour", "pan", "milk"),
            Close(Place.Restaurant, Mood.Evening, Cooker(190, 700), Oval(190, 212, 270, 84, "#FFFFFF", "#E9EEF6"), Oval(200, 220, 100, 42, "#FFD23F", "#FF9F2E"), Friend("bear", -560, Pose.Clap, 1.3f).Feels(Feeling.Hungry))),
        Asked("Hold the jug over the bowl. What do you do now?", "pour", "Slowly! My shoe has had enough milk.", AtWork(Place.Kitchen, Mood.Day, "turn over", "pour", "mix"),
            Close(Place.Kitchen, Friend("bear", -480, Pose.Knees, 1.3f).Feels(Feeling.Sad), Pours(230, 1.3f, isBeside: true))),
        Asked("Smoke! One side of the pancake is black! What do you do now?", "turn over", "Hop! And the cat wants it, too.", AtWork(Place.CampSite, Mood.Night, "pour", "turn over", "mix"),
            Close(Place.CampSite, Mood.Night, Friend("fox", -480, Pose.Hold, 1.25f, holds: Pan).Feels(Feeling.Surprised), Pic(Pancake, 60, 240, 360).Turns(360, .1f, 1.2f), Friend("🐈", 480, Pose.Jump, 1.4f, -240).Meant())),
        Asked("Take a spoon and go round and round.", "mix", "Round and round! Her arm is tired.", AtWork(Place.Garden, Mood.Evening, "pour", "mix", "turn over"),
            Close(Place.Garden, Mood.Evening, Mixes(0, Feeling.Tired).Sized(1.45f).At(260, 155), Friend("bear", -560, Pose.Clap, 1.25f))),
        Asked("It looks like snow, but it isn't cold.", "flour", "Achoo! Who is this snowman?", OnATable(Place.Snow, Mood.Day, Friend("🐧", 660, Pose.Stand, 1.2f), "milk", "flour", "egg"),
            Close(Place.Snow, Snowman("🐧", -160, 700), Pic(Flour, 560, -170, 420).Turned(-60))));

    /// <summary>
    /// The lines rhyme in pairs, hand and sand, bear and air, cat and hat, so they can only be
    /// changed or moved two at a time. In the fourth picture Jun's pancake starts .2 after Mei's
    /// and turns the other way, and both come down only from 3 on. In the fifth the second pancake
    /// waits until 1, when the first has already reached the top at .8.
    /// </summary>
    public Node V5() => Song("mei,jun", "picnic",
        ("Mix, mix, mix, with a spoon in your hand,",
            View(Place.Garden, 1.4f, 200, 60,
                AsOne(Mixes(0)).Sized(1.4f).At(0, 130), Friend("🐔", -640, Pose.Stand, 1.1f), Near("sunflowers", 720, -330, 700))),
        ("Pour, pour, pour, like a wave on the sand!",
            View(Place.Beach, Mood.Evening, 1.4f, 0, 60,
                Pic(Dyed("🌊", "#FFFFFF"), -190, -90, 560).Floating(), Friend("fox", -640, Pose.Run, 1.05f).Feels(Feeling.Scared), Pours(400, 1.3f, isBeside: true))),
        ("Wait, wait, wait, till it's brown as a bear,",
            View(Place.CampSite, Mood.Night, 1.4f, 0, 60,
                Friend("bear", 480, Pose.SitOnTheGround, 1.35f).Looks(-8), Fire(-250, 640), Flatly(Pancake, -250, 50, 290)).Bare(Furnishing.Fire)),
        ("Then turn it over, high in the air!",
            View(Place.Hills, Mood.Night, 1.2f, 0, 40,
                Pic("🌕", 0, 270, 420),
                Runner("mei", -480, 1.1f), Pic(Pancake, -190, 60, 250).Moves(-70, 330, .1f, .8f).Moves(-190, 60, 3, .7f).Turns(720, .1f, 3.4f),
                Friend("jun", 480, Pose.Hold, 1.1f, holds: Pan), Pic(Pancake, 190, 60, 250).Moves(110, 180, .3f, .8f).Moves(190, 60, 3.2f, .7f).Turns(-720, .3f, 3.4f))),
        ("One for the window, and one for the cat,",
            View(Place.Kitchen, Mood.Night, 1.5f, 0, 60,
                Pic(Pancake, -500, -200, 230).Moves(-90, 400, .2f, .6f).Moves(-90, 290, 1, 2),
                Friend("jun", -560, Pose.Shoulders, 1.15f).Feels(Feeling.Surprised),
                Friend(Cat, 480, Pose.Stand, 1.2f).Feels(Feeling.Surprised),
                Pic(Pancake, 480, 600, 300).Moves(480, 300, 1, .6f))),
        ("And one for the bear, for he needs a new hat!",
            View(Place.Theatre, Mood.Evening, 1.2f, 0, 40,
                Friend("bear", 0, Pose.Dance, 1.12f, wears: Pancake),
                Friend("mei", -600, Pose.Clap, 1.05f),
                Friend("jun", 600, Pose.Clap, 1.05f))));

    /// <summary>
    /// The three pictures given to AndThere follow the order of the words: running with pans,
    /// mixing, and the white bee for flour. Neither letter of the short text beside a word occurs
    /// in that word, for example e and t beside "pan"; keep that in mind when a word changes. The
    /// asking text leaves the word out, since it is what has to be spelt.
    /// </summary>
    public Node V6() => SpellThem(
        (Taught("pan", "It's half of \"pancake\"!", "It's black and flat. Spell it!"), "et"),
        (Taught("mix", "The last letter is a kiss.", "Round goes the spoon. Spell it!"), "as"),
        (Taught("flour", "Flour, not flower! The bee is white.", "It's white, and we bake with it. Spell it!"), "ew")).AndThere(
        View(Place.Street, Mood.Evening, 1.3f, 0, 40, Runner("bear", -500, 1.1f).Moves(-380, Ground, 0, 3), Runner("rabbit", 250, 1.1f).Moves(370, Ground, 0, 3), Pic(Pancake, -60, 230, 260).Turns(360, .2f, 1.4f)),
        View(Place.Kitchen, 1.5f, 0, 60, AsOne(Mixes(0)).Sized(1.4f).At(0, 130)).Bare(Furnishing.Counter),
        View(Place.Garden, 1.4f, 100, 60, Pic("🌻", -560, -60, 560), Pic(Flour, 480, -90, 520), Friend(Dyed("🐝", "#F9FBFF"), 60, Pose.Fly, 1.1f, -60).Feels(Feeling.Surprised).Meant()));
}
