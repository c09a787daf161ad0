/*
 * Builds the playable scenes of a lesson on shapes, one public method to a scene, and returns each
 * as a finished Node. V3, V5 and V8 ask for a shape or thing on question pages, V6 tells a story
 * in pictures, and V4 lets statements be judged true or false. On a question page the right answer
 * is tied to its picture by a plain string: the answer given to the page must be the name of a
 * Spot on it. A figure that changes after the right answer is kept in a local, because the same
 * node has to be both on the page and named by the piece that replaces it. Cut and Foot are shared
 * by the methods, while the other helpers are local to the scene that uses them.
 */
using static Kestova.Camps.YesNoPictures;

namespace Kestova.Camps;

// Shapes are everywhere, and each of them becomes something.
public sealed partial class C4_L18
{
    /// <summary>
    /// Height of the floor on which standing figures are set, so that they line up from scene to
    /// scene. Heights grow upward, which is why it is negative. Figures on something else, such as
    /// the rope at -180, carry their own number and don't follow a change made here.
    /// </summary>
    const float Foot = -430;

    /// <summary>
    /// Builds the picture name from the shape name: "oval" becomes "paper oval" and "boat" becomes
    /// "paper boat", while the ball has its own sign. Nothing checks the result, so a new shape
    /// name needs a picture called "paper" plus that name.
    /// </summary>
    static Sprite Cut(string shape) => shape == "ball" ? "🏀" : $"paper {shape}";

    // Not only paper has a shape.
    public Node V3()
    {
        // The ice cube is the fallback, and that is how "ice" gets its picture. A mistyped name
        // shows an ice cube too, instead of failing.
        static Sprite Look(string name) => name switch { "kite" => "🪁", "ruler" => "📏", "egg" => "🥚", "pizza" => "🍕", "ball" => "🏀", _ => "🧊" };
        // A wrong choice: its Spot gets a picture and no further pieces. Spot and picture share
        // centre and size, so the place to touch covers what is seen.
        static Node Other(string name, float x) => Spot(name, x, -260, 290, 290, Pic(Look(name), x, -260, 290));
        // The right choice. It puts an Instead for who in front of the pieces in then, so those
        // take over from the waiting figure. For this, who must be the very node that was placed
        // on the page, not a second one that looks the same.
        static Node Found(string name, float x, float y, float size, Node who, params IEnumerable<IPiece?> then) => Spot(name, x, y, size, size, Pic(Look(name), x, y, size), [new Instead { of = who }, .. then]);
        // They think of it.
        static Node Shape(string shape, float x, float y) =>
            AsOne(Scenic.Oval(x, y, 360, 300, "#FFFFFF"), Scenic.Oval(x - 190, y - 130, 70, 56, "#FFFFFF"), Scenic.Oval(x - 240, y - 190, 40, 32, "#FFFFFF"), Pic(Cut(shape), x, y, 220).Floating()).Appears(.5f).Sounds("fx:pop", .5f);

        // These are made ahead because each is needed twice on its page: once as a piece of the
        // View and once as the node to be replaced. Calling Friend again inside Found would name a
        // node that isn't on the page. The crooked line is held for the same reason, since the
        // straight one replaces it along with the owl.
        Node runs = Friend("fox", -560, Pose.Run, 1.15f, Foot).FacingRight(), draws = Friend("owl", -580, Pose.Shrug, 1.2f, Foot), hungry = Friend("panda", -600, Pose.Beg, 1.15f, Foot),
            bear = Friend("bear", -600, Pose.Beg, 1.15f, Foot), kicks = Friend("fox", -600, Pose.Stand, 1.15f, Foot), hot = Friend("🐪", -560, Pose.Lie, 1.15f, Foot),
            crooked = Scenic.Stroke("M 0 0 Q 90 -90 180 20 T 360 -30 T 560 30", 16, Color.White).At(-230, 190);
        // Centred on -60, where the egg and the pizza are placed. It is a function because two
        // pages need a table, and each call makes one for its own page.
        static Node Desk() => Table(-60, Foot, 460, 190, "#8FD3F5");
        // Each page gives the sentence, the answer and the picture, and the answer repeats the
        // name handed to Found. Pieces listed later lie over earlier ones: on the ruler page the
        // brown frame comes first, then the green board, then the crooked line. In another order
        // the board would hide what is drawn on it.
        return AskOnPages(Place.Park, "fox",
            new("Find a diamond! It can fly.", "kite", View(new(Place.Hills), 1.3f, 200, -40,
                runs, Found("kite", 30, 200, 460, runs,
                    Pic("🪁", 30, 260, 460).Floating().Wobbles(8, .2f).Wobbles(8, 1),
                    Friend("fox", -130, Pose.PointUp, .9f, Foot).FacingRight().Moves(-130, -330, .1f, .7f).Feels(Feeling.Surprised).Meant(), Shape("diamond", 420, 300)), Other("ball", 400), Other("ice", 750))),
            new("What do we need for a long line?", "ruler", View(new(Place.Classroom) { Without = Furnishing.Blackboard }, 1.2f, 0, 60,
                Scenic.Box(80, 200, 1180, 460, 24, "#B97B4B"), Scenic.Box(80, 200, 1120, 400, 14, "#2F7A5A"), crooked, draws,
                Found("ruler", 0, -260, 330, draws,
                    new Instead { of = crooked }, Scenic.Box(80, 170, 980, 18, 9, Color.White).Comes(.3f), Pic("📏", 0, -260, 330), Friend("owl", -580, Pose.Cheer, 1.2f, Foot)), Other("egg", 390), Other("pizza", 750))),
            new("Find an oval! We can eat it.", "egg", View(new(Place.Kitchen) { Without = Furnishing.Table }, 1.3f, -200, 40,
                hungry, Desk(), Found("egg", -60, -90, 354, hungry,
                    Friend("panda", -600, Pose.Jump, 1.15f, Foot).Feels(Feeling.Surprised), Pic("🐣", -60, -110, 330).Floating(), Shape("oval", -60, 230)), Other("ice", 400), Other("ball", 750))),
            new("Find a triangle! It has tomatoes on it.", "pizza", View(new(Place.Restaurant), 1.4f, 200, 40,
                bear, Desk(), Found("pizza", -60, -100, 320, bear,
                    Friend("bear", -560, Pose.Eat, 1.2f, Foot, "🍕").Feels(Feeling.Yummy), Shape("triangle", -60, 230)), Other("egg", 400), Other("ruler", 750))),
            new("It has no corners, and it isn't an oval. It's round!", "ball", View(new(Place.Playground), 1.3f, 100, 40,
                kicks, Found("ball", -60, -260, 330, kicks,
                    Friend("fox", -600, Pose.Kick, 1.15f, Foot).FacingRight(), Pic("🏀", -60, -260, 330).Moves(330, 330, .2f, .6f).Turns(-720, .2f, .6f)), Other("egg", 400), Other("ice", 750))),
            new("Find a cube! It's very cold.", "ice", View(new(Place.Desert), 1.3f, -100, 40,
                hot, Pic("🌞", -260, 380, 260).Floating(), Found("ice", 30, -240, 400, hot,
                    Pic("🧊", -430, -260, 430), Friend("🐪", -430, Pose.Sit, .95f, -110).Feels(Feeling.Happy).Meant(), Shape("cube", 60, 200)), Other("pizza", 430), Other("ball", 780))));
    }

    // The ice cube gets smaller from line to line.
    public Node V6()
    {
        // The room comes without its table, so a scene that needs one sets its own in the size it
        // wants. The height of the view stays at 40; zoom and sideways place vary. The pieces may
        // be listed singly or given as one collection, as the counting scenes do with their spread
        // lists.
        static Node Kitchen(float zoom, float x, params IEnumerable<IPiece?> there) => View(new(Place.Kitchen) { Without = Furnishing.Table }, zoom, x, 40, there);
        // For Jun standing on the floor. Where he is higher or lower, as on the ice at -390, the
        // scene calls Friend directly.
        static Node Jun(float x, Pose pose, float size = 1.25f) => Friend("jun", x, pose, size, Foot);
        static Node Mei(float x, Pose pose, float size = 1.25f) => Friend("mei", x, pose, size, Foot);
        // The number also sets the moment of its arrival: 1 comes at .2 and 8 at 1.6. The numbers
        // therefore appear in counting order, whatever their places are.
        static Node Count(int number, float x, float y) => Group("count", x, y, 96, 96, new Shape { Color = Color.Red, Oval = true }, Text($"{number}", 64, 0, 0, 96, color: Color.White, weight: 800)).Comes(number * .2f);
        // Lies at -410, just above the floor line of -430, and is flat at 90 high. Scenes choose
        // its middle and its width.
        static Node Pool(float x, float width) => Scenic.Oval(x, -410, width, 90, "#A8E0FF", "#7CCBF8");
        (float X, float Y)[] corners = [(0, .39f), (.38f, .2f), (0, .04f), (-.38f, .2f), (-.36f, -.24f), (0, -.42f), (.36f, -.24f), (.02f, -.12f)];
        // The first picture has no line; those after it pair a speaker and mood with a sentence
        // and a scene. The eight corners are fractions of the cube's size, measured from its
        // middle: (0, .39) on a cube of 860 at (130, 20) lands at (130, 355.4). Whoever resizes or
        // moves that cube must change the 860, 130 and 20 in the Select as well. The four corners
        // of the melting ice are plain distances instead, so (-250, 130) lands at (-120, 110).
        return TalkInPictures(
            Kitchen(1.4f, 0, Jun(-330, Pose.Eat), Mei(330, Pose.Eat), Pic("🍧", -330, 380, 200).Floating(), Pic("🍧", 330, 380, 200).Floating()),
            ("jun proud", "Look, Mei! I have a big cube!", Kitchen(1.3f, 0, Table(0, Foot, 640, 170, "#FFC2DA"), Pic("🧊", 0, -60, 430).Floating(), Jun(-560, Pose.Cheer), Mei(560, Pose.Mouth).Feels(Feeling.Surprised))),
            ("mei happy", "One, two, three … It has eight corners.", Kitchen(2, 200, [Pic("🧊", 130, 20, 860).Floating(), Mei(-660, Pose.Count, 1.1f), .. corners.Select((c, i) => Count(i + 1, 130 + c.X * 860, 20 + c.Y * 860))])),
            ("jun scared", "Brrr! Please count again.", Kitchen(1.7f, -200, Friend("jun", 0, Pose.Hold, 1.6f, -560, "🧊").Feels(Feeling.Scared).Trembles(.2f).Trembles(1.4f),
                Pic("💧", -260, -200, 150).Floating().Moves(-260, -400, .4f, .6f), Pic("❄️", 430, 300, 200).Floating())),
            ("mei surprised", "Now there are only four!",
                Kitchen(1.8f, 0, [Pool(130, 900), Pic("melting ice", 130, -40, 760).Floating(), Mei(-620, Pose.Point, 1.2f),
                    .. new[] { (-250f, 130f), (250, 130), (290, -300), (-290, -300) }.Select((c, i) => Count(i + 1, 130 + c.Item1, -20 + c.Item2))])),
            ("jun worried", "Where are my other corners?", Kitchen(1.3f, 200, Table(200, Foot, 700, 260, "#FFC2DA"), Pic("melting ice", 200, -50, 260).Floating(), Pool(200, 420), Jun(-330, Pose.Kneel, 1.3f).FacingRight())),
            ("mei laughs", "On the floor!", Kitchen(1.5f, -200, Pool(-160, 1000), Mei(480, Pose.Laugh, 1.35f), Jun(-200, Pose.Toes, 1.2f).Feels(Feeling.Surprised))),
            ("jun surprised", "Oh! Now it's an oval.", Kitchen(2, 0, Jun(-480, Pose.Point, 1.3f).FacingRight(), Pic("oval of ice", 330, 0, 760).Floating())),
            // He slides along on what is left.
            ("mei happy", "And you are drawing a long line!", Kitchen(1.2f, 100, Scenic.Box(-120, -400, 1500, 34, 17, "#7CCBF8"),
                Friend("jun", 330, Pose.Skate, 1.15f, -390).FacingRight().Feels(Feeling.Surprised), Mei(-640, Pose.Clap, 1.1f), Pic("💨", 30, -260, 260).Floating())));
    }

    // What is said is tried out.
    public Node V4()
    {
        var part = new C4_L18_V4();
        // These three sentences go with the three pictures in told by their order: triangle,
        // diamond, oval. Both Tell and YesOrNo get the same part.
        Tell(part,
            "A triangle has three corners. One, two, three!", "A diamond has four corners. Count them!",
            "And an oval? It has no corners at all.");
        // Keep this in the order of the sentences above. The pose of the owl depends on the
        // position too, as she waves at the second shape.
        Node[] told = [PaperBoat.Counted("triangle", 130, 60, 660, 2), PaperBoat.Counted("diamond", 130, 40, 660, .6f), Big("paper oval", 130, 40, 700).Turns(360, .5f, 1.6f)];
        // A function, because the last page shows the rope twice, in what is said and in what is
        // true, and each side needs its own nodes. The rope is 1120 wide around -150, so it runs
        // from -710 to 410 and just passes the middles of the posts at -700 and 400.
        static Node Rope() => AsOne(Scenic.Box(-700, -270, 50, 400, 16, "#F0524B"), Scenic.Box(400, -270, 50, 400, 16, "#F0524B"), Scenic.Box(-150, -190, 1120, 28, 14, "#2F7FD6"));
        // The view shifts with the shape told: 100, 0, then -100. Every statement holds its
        // picture, the sentence, whether it is true, and the reply. The six pages in OnPages
        // follow the six statements in the same order, so a statement that is added, moved or
        // dropped needs the same done to its page. In each Turning, the first group shows the
        // shape as asked about and the pieces after it show what becomes of it.
        return YesOrNo(part, told.Select((shape, i) => View(new(Place.Classroom) { Without = Furnishing.Blackboard }, 1.3f, 100 - i * 100, 40, Friend("owl", -600, i == 1 ? Pose.Wave : Pose.Point, 1.2f, Foot), shape)),
            ("paper triangle", "A triangle has three corners.", true, "One, two, three!"),
            ("paper oval", "An oval has two corners.", false, "An oval has no corners."),
            ("paper square", "A square has four corners.", true, "One, two, three, four!"),
            ("paper diamond", "This is a line.", false, "It's a diamond."),
            ("paper cube", "This cube looks like a box.", true, "It's a nice box for a present."),
            ("paper line", "This is an oval.", false, "It's a line."))
            .OnPages(
                Turning(Place.CampSite, 1.3f, 0, AsOne(Pic("paper triangle", -150, -60, 700), Friend("mouse", -690, Pose.Think, 1.2f, Foot)),
                    PaperBoat.Counted("triangle", -150, -60, 700, .1f), Scenic.Cut("M 0 0 L 90 260 H -90 Z", 12, "#2B7A48").At(-150, -80), Friend("mouse", -150, Pose.Wave, .62f, -330)),
                // It rolls, and whoever stands on it must run.
                Turning(Place.Hills, 1.3f, 200, AsOne(Pic("paper oval", -80, -100, 700), Friend("pip", -680, Pose.Point, 1.2f, Foot).FacingRight()),
                    Pic("paper oval", -150, -140, 640).Floating().Turns(720, .1f, 4), Friend("pip", -150, Pose.Run, .9f, 90).Floating().Meant()),
                Turning(Place.Street, 1.3f, 0, AsOne(Pic("paper square", -150, 0, 640), Friend("🐈", -700, Pose.Beg, 1.1f, Foot)),
                    PaperBoat.Counted("square", -150, 0, 640, .1f), Scenic.Box(-150, 0, 360, 360, 16, "#FFE9A8"), Friend("🐈", -150, Pose.Wave, .85f, -170).Floating().Meant()),
                Turning(Place.Beach, 1.3f, -200, AsOne(Pic("paper diamond", -80, 0, 660), Friend("fox", -600, Pose.Shrug, 1.15f, Foot)),
                    Pic("🪁", 20, 200, 560).Floating().Wobbles(8, .1f).Wobbles(8, 1), Friend("fox", -430, Pose.PointUp, 1, Foot).FacingRight()),
                Turning(Place.Party, 1.3f, 0, AsOne(Pic("paper cube", -90, -60, 640), Friend("panda", -640, Pose.Think, 1.15f, Foot)),
                    Pic("🎁", -150, -120, 580), Friend("panda", -640, Pose.Clap, 1, Foot), Pic("🎉", 180, 260, 230).Comes(.3f)),
                Turning(Place.Circus, 1.3f, 0, AsOne(Rope(), Friend("fox", -400, Pose.Think, 1, -180).Floating().Meant()),
                    Rope(), Friend("fox", -400, Pose.Walk, 1, -180, "☂️").FacingRight().Moves(60, -180, .2f, 2.5f).Meant()));
    }

    // Mouse has cut shapes out of paper. Whatever is found flies onto her sheet, and in the end somebody is there.
    public Node V5()
    {
        // Kept in one constant so that the written words and the spoken ones come from the same
        // text.
        const string line = "I'm making somebody out of paper. Help me!";
        // The middle of the sheet. The parts of the paper figure are placed from it, so the figure
        // and its sheet move together, while the mouse and the table have their own places. Each
        // part below is a function and not a node, because it is built afresh for its own page,
        // for later pages and for the dance at the end.
        const float easel = 480;
        (string Shape, string Line, string[] Others, Func<Node> There)[] pieces =
        [
            ("oval", "It's round and long, like an egg. It's the head!", ["cube", "line"], () => AsOne(Pic("paper oval", easel, 150, 380).Floating(), Pic("👀", easel, 180, 150).Floating())),
            ("triangle", "It has three corners. It's a hat!", ["diamond", "oval"], () => Pic("paper triangle", easel, 370, 270).Floating()),
            ("cube", "It looks like a box. Now there is a tummy, too.", ["line", "triangle"], () => Pic("paper cube", easel, -150, 400).Floating()),
            ("line", "It can be long or short, and I draw it with a pencil.", ["cube", "oval"], () => AsOne(Scenic.Box(easel - 230, -50, 220, 30, 15, "#2F7FD6").Turned(-35), Scenic.Box(easel + 230, -50, 220, 30, 15, "#2F7FD6").Turned(35))),
            ("corner", "Ouch! It's sharp. Let's use it for the nose.", ["oval", "cube"], () => Scenic.Cut("M -45 -40 L 45 0 L -45 40 Z", 10, "#FFB02E").At(easel + 10, 90)),
            ("diamond", "It has four corners, like a kite. Is it a button?", ["line", "triangle"], () => Pic("paper diamond", easel, -190, 170).Floating()),
        ];
        // Page i asks for pieces[i], so the order of the pieces is both the order of the questions
        // and the order in which the figure grows.
        return By(new C4_L18_V5 { initStr = line, initAudio = Spoken(line) }, () => AskOnPages(Place.LivingRoom, "mouse", [.. pieces.Select((piece, i) =>
        {
            // Held back until the right shape is found. It is kept in a local because the node on
            // the sheet and the one named in LetsShow must be the same.
            var comes = Later(piece.There());
            // The wood is laid down first and the paper over it. Both have the same middle, so 760
            // by 960 under 700 by 900 leaves a rim of 30 all round.
            var sheet = AsOne(Scenic.Box(easel, 20, 760, 960, 24, "#C98E5C", "#A9704A"), Scenic.Box(easel, 20, 700, 900, 12, "#FFFBEF"));
            // Shows the parts found on earlier pages, with the new one on top. Page 0 has nothing
            // but the waiting head; page 3 has head, hat and tummy, and the arms still to come.
            // The button must stay after the tummy in pieces, or it would be covered.
            var paper = AsOne([.. pieces.Take(i).Select(p => p.There()), comes]);
            var mouse = Friend("mouse", -480, i % 2 == 0 ? Pose.Think : Pose.Ask, 1.6f, -270);
            // The right shape is recognised below by comparing names, so it has to be in this row
            // exactly as piece.Shape spells it.
            string[] shapes = [.. Among(piece.Shape, i, piece.Others)];
            // The view slides by 60 from page to page, from 150 on the first to -150 on the sixth.
            return new QuestionPage(piece.Line, piece.Shape, View(new(Place.LivingRoom), 1.3f, 150 - i * 60, 40,
            [
                sheet, paper, mouse, Table(-500, Foot, 880, 210, "#FFC2DA"),
                .. shapes.Select((shape, n) =>
                {
                    // Three shapes stand at -790, -498 and -206. With spots 270 wide there are 22
                    // between them, and the last ends at -71, left of the sheet, which begins at
                    // 100.
                    var x = -790 + n * 292;
                    Node Waits() => Pic(Cut(shape), x, -75, 306).Floating();
                    // A wrong shape gets its picture and nothing else. The right one shows the
                    // waiting part with a sparkle. On the last page it also replaces the whole
                    // paper figure with a newly built one that hops three times to music; on
                    // earlier pages those three places are null, which the list of pieces allows.
                    return shape != piece.Shape ? Spot(shape, x, -90, 270, 270, Waits()) : Spot(shape, x, -90, 270, 270, Waits(),
                        new LetsShow { what = comes }, Pic("✨", x, -60, 230).Comes(.05f).Leaves(.8f),
                        // It comes alive.
                        i < pieces.Length - 1 ? null : new Instead { of = paper },
                        i < pieces.Length - 1 ? null : AsOne(pieces.Select(p => p.There())).Bobs(-50, 70, .3f).Bobs(60, 70, 1).Bobs(-50, 70, 1.7f),
                        i < pieces.Length - 1 ? null : Pic("🎶", easel - 440, 330, 230).Floating().Comes(.6f));
                }),
            ]));
        })]));
    }

    // At the beach something is missing everywhere.
    public Node V8()
    {
        const string line = "The bath is empty now. Let's play at the beach!";
        // Where the incomplete thing stands, on the left. The choices begin at 230, so the found
        // shape travels from right to left.
        const float x = -240;
        // Counts the calls of Asked, which hands it to Among and then raises it. The calls run in
        // the order they are written, so the ten questions get 0 to 9, and moving a question
        // changes its number.
        var turn = 0;
        // Builds one question in which something lacks a shape. The right shape goes to the point
        // to and ends at the given size; then holds whatever happens besides. The right name must
        // differ from those in others, or two spots would count as right.
        QuestionPage Asked(string asked, string right, string[] others, Backdrop place, float aside, Node lacks, Vector2 to, float size, params IReadOnlyList<IPiece?> then)
        {
            string[] shapes = [.. Among(right, turn++, others)];
            return new(asked, right, View(place, 1.3f, aside, 40,
            [
                lacks, .. shapes.Select((shape, n) =>
                {
                    // Gives 230, 520 and 810. The spots are 285 wide, so they stand side by side
                    // with 5 between them.
                    var at = 230 + n * 290;
                    Node Waits() => Pic(Cut(shape), at, -245, 308);
                    // A second picture of the right shape starts in the same place, moves to its
                    // goal and changes size on the way. Dividing by 308, the size drawn in Waits,
                    // makes it end at size: the roof grows by 460 / 308, about 1.49, and the first
                    // cube of the tower shrinks by 120 / 308, about .39. Both numbers 308 must
                    // change together.
                    return Spot(shape, at, -250, 285, 290, Waits(), shape == right ? [Waits().Moves(to.X, to.Y, .05f, .5f).Grows(size / 308, .05f, .5f), .. then] : []);
                }),
            ]));
        }

        // Apart from the house, these are named again in an Instead and so must be single nodes.
        // The house stays and just gets its roof. The fox called below is replaced without the
        // palm, although the two are grouped in one picture.
        Node house = AsOne(Scenic.Box(x, -260, 360, 330, 14, "#FFE3B8", "#E9BE7C"), Scenic.Box(x, -310, 130, 230, 12, "#8F5C33")),
            below = Friend("fox", x, Pose.PointUp, 1, Foot), pip = Friend("pip", x, Pose.PointUp, 1.15f, Foot), toe = Friend("bear", x, Pose.Toes, 1.15f, Foot).Feels(Feeling.Cries),
            captain = Friend("mouse", x, Pose.Point, 1.2f, Foot), bored = Friend("bear", x, Pose.SitOnTheGround, 1.2f, Foot).Feels(Feeling.Bored),
            plays = Friend("mouse", x, Pose.Beg, 1.3f, Foot), hen = Friend("🐔", x - 80, Pose.Stand, 1.15f, Foot);
        // The tower depends on its numbers: ten cubes rise by 62 from -385 to 173 and come between
        // .3 and .75, so the fox at height 232 arrives last, at .85. The found cube lands at the
        // foot of it. For the square, the point (x + 240, 240) is half of 480 away from the middle
        // both ways, which is its upper right corner.
        var quiz = By(new C4_L18_V8 { init_str = line, init_clip = Spoken(line) }, () => AskOnPages(Place.Beach, "bear",
            Asked("The roof of a little house looks like it.", "triangle", ["oval", "cube"], new(Place.Beach), 0, house, new(x, 60), 460, Friend("mouse", x, Pose.Wave, .6f, Foot).Comes(.6f)),
            Asked("An egg has this shape.", "oval", ["triangle", "line"], new(Place.Farm), 200, hen, new(x + 180, -300), 230, new Instead { of = hen }, Friend("🐔", x - 80, Pose.Jump, 1.15f, Foot), Pic("🐣", x + 180, -290, 300).Comes(.7f)),
            Asked("Ten of them make a tower. They look like boxes.", "cube", ["oval", "diamond"], new(Place.Island), -100, AsOne(Near("palm", x - 130, 80, 1050), below), new(x, -380), 120,
                [new Instead { of = below }, .. Enumerable.Range(0, 10).Select(i => Pic("paper cube", x + i % 2 * 8, -385 + i * 62, 116).Floating().Comes(.3f + i * .05f)),
                    Friend("fox", x, Pose.Hold, .42f, 232, "🥥").Feels(Feeling.Proud).Comes(.85f).Meant()]),
            Asked("Give it a tail, and it's a kite!", "diamond", ["cube", "triangle"], new(Place.Beach, Mood.Evening), 200, pip, new(x + 70, 260), 330,
                new Instead { of = pip }, Pic("🪁", x + 70, 250, 480).Floating().Appears(.55f).Wobbles(8, .7f).Wobbles(8, 1.4f), Friend("pip", x, Pose.PointUp, 1, Foot).Moves(x, -330, .6f, .6f).Meant()),
            Asked("My pencil goes for a walk. What does it make?", "line", ["triangle", "oval"], new(Place.Beach), -200, Pic("✏️", x, -200, 460), new(x, 100), 280,
                Scenic.Stroke("M 0 0 Q 130 -170 260 0 T 520 0 T 780 -30", 22, "#2F7FD6").At(-560, -330).Appears(.5f), Pic("🦀", -520, -280, 190).Moves(130, -280, .5f, 2)),
            Asked("Ouch! Bear's toe knows it. It's sharp!", "corner", ["oval", "ball"], new(Place.Beach), 100, toe, new(x + 330, -330), 200,
                new Instead { of = toe }, Friend("bear", x, Pose.SitOnTheGround, 1.2f, Foot).Feels(Feeling.Cries), Pic("🩹", x - 130, -370, 170).Comes(.5f), Pic("💥", x + 250, -130, 200).Comes(.3f)),
            Asked("It has a sail, and it can float.", "boat", ["cube", "diamond"], new(Place.Beach), 0, captain, new(x + 120, 130), 500,
                new Instead { of = captain }, Friend("mouse", x + 250, Pose.Wave, .5f, 30).Appears(.6f).Floating().Meant(), Pic("💦", x - 170, -30, 230).Comes(.6f)),
            Asked("Is it an oval? No, it's round, and it jumps.", "ball", ["oval", "corner"], new(Place.Beach, Mood.Evening), -100, bored, new(x, 330), 260,
                new Instead { of = bored }, Friend("bear", x, Pose.Catch, 1, Foot).Feels(Feeling.Happy)),
            Asked("An oval has none, and a square has four.", "corner", ["line", "ball"], new(Place.Beach), 200, Pic("paper square", x, 0, 480).Floating(), new(x + 240, 240), 60,
                PaperBoat.Counted("square", x, 0, 480, .2f)),
            Asked("It has six sides, and each side is a square.", "cube", ["diamond", "triangle"], new(Place.Beach, Mood.Evening), 0, plays, new(x + 260, -260), 280,
                new Instead { of = plays }, Friend("mouse", x - 60, Pose.Cheer, 1.3f, Foot), Pic("🎲", x + 260, -260, 330).Appears(.55f).Turns(720, .6f, .6f))));
        var scene = Closing(quiz, Grows.Sandcastle);
        // Found by its name in the scene that Closing returns. Its index is needed below to reach
        // the neighbour just before it, so nothing may be put between the two until that neighbour
        // is gone.
        var castle = scene["growing"];
        castle.Position = new(-740, -400);
        // It stands in the sand and needs no cloud.
        scene.Child(castle.Index - 1)?.Destroy();
        // The flag belongs to the joke: Bear asks to come in, and on the next picture he sits
        // where the castle was. The mound is listed before him so that he sits on top of it.
        return scene
            .Ends("bear", "What a nice castle! Can I come in?")
            .Farewell(([("bear shy", "Oops!")], Page(Place.Beach,
                Friend("fox", -680, Pose.Head),
                Friend("mouse", 620, Pose.Laugh, 1.2f),
                Scenic.Oval(0, -300, 760, 170, "#F6D48E", "#DDAE5C"),
                Friend("bear", 0, Pose.SitOnTheGround, 1.35f, -300),
                // All that is left of the castle.
                Pic("🚩", 290, -190, 190))));
    }
}
