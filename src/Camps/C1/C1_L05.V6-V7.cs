/*
 * Builds two parts of a lesson around one ball game. V6 tells it as a story of six spoken lines
 * and six snow scenes, matched by their order. V7 lets the learner pass the ball on: a table of
 * five passes holds line, place and friends for each, and later queries turn it into pages and
 * click targets, with a shot at the goal as the last page. Both fill a part object and hand the
 * same nodes to Scene. Moves, Grows and Turns end with a start and a length, which must agree
 * between ball and friends. Heights count upwards, but downwards inside text paths, hence Drift's
 * minus signs.
 */
namespace Kestova.Camps;

// The match: on a playground in the snow, and then all around the village until the sun has set.
public sealed partial class C1_L05
{
    /// <summary>
    /// Flags joined with |, so one Wears call puts on both. The friends in V6's scenes wear it
    /// throughout; the duck's woolly hat is given separately, through the wears argument.
    /// </summary>
    const Clothes warm = Clothes.Scarf | Clothes.Gloves;

    /// <summary>
    /// The part is filled before Scene is called, because Scene takes the finished itemList. Only
    /// the first scene goes in as it is; the other five pass through Later.
    /// </summary>
    public Node V6()
    {
        var part = new C1_L05_V6();
        // Six lines for six scenes, in the same order: the second line asks for the cat, and the
        // second scene, DownTheSlide, has the cat. Whoever adds or moves a line must do the same
        // in itemList.
        Tell(part,
            ("pip surprised", "This is our ball."),
            ("pip", "Pass the ball to the cat!"),
            ("🐱", "Pass the ball to the dog!"),
            ("🐶", "Pass the ball to the rabbit!"),
            ("rabbit", "Pass the ball to the duck!"),
            ("duck", "Pass the ball to the frog!"));
        // Each who gets it does something else with it, while Fox only eats.
        part.itemList = [IntoTheSnow(), .. new[] { DownTheSlide(), HighUp(), ThroughTheTunnel(), OnAnEgg(), IntoTheMouth() }.Select(Later)];
        return On(Place.Playground, Scene(part, part.itemList)).Speaks("🐱", with: "mouse").Speaks("🐶", with: "panda");
    }

    /// <summary>
    /// Gives the six scenes the same place, weather and bluish light. The light is appended after
    /// the caller's pieces so that it lies over them; a piece added behind it would miss the tint.
    /// </summary>
    static Node Snowy(params IEnumerable<Node> with) => Page(Place.Playground, Mood.Snow, [.. with, Light("#5A9AF000", "#3A62B816")]).Bare();

    // Snow near the eye, from one edge of the picture to the other.
    static Node Drift(float left, float middle, float right) =>
        Plain(FormattableString.Invariant($"M -1000 620 V {-left} C -700 {-left - 60} -420 {-middle} 0 {-middle} S 700 {-right - 60} 1000 {-right} V 620 Z"), "#FFFFFF", "#C3D9F4");

    // One only sees whom it has nearly hit.
    static Node IntoTheSnow() => Snowy(
        Group("falls", 0, 900, 0, 0, Pic(TheBall, 330, -110, 960).Floating()),
        AnswersInPictures.Behind(
            Furniture("swing", -520, -190, 1.25f),
            Friend("fox", -520, Pose.Sit, .8f, -260, "🍌").Wears(warm).Round(.2f),
            Friend("pip", -190, Pose.Stand, 1.15f, -420).Wears(warm).Turned(12).Feels(Feeling.Surprised).Looks(8, -2)),
        Drift(-330, -400, -300));

    /// <summary>
    /// The times hang together: Pip kicks at .2, the ball flies from .3 to .9, then rolls from 1 to
    /// 1.7. Its single turn starts at .3 and lasts 1.4, so it also ends at 1.7. The cat sits down
    /// at 1 and slides from 1.1 to 1.8, just behind the ball.
    /// </summary>
    static Node DownTheSlide() => Snowy(
        Friend("pip", -800, Pose.Stand, .75f, -230).Wears(warm).AtIt().Does(Pose.Kick, .2f),
        Pic("scenery/slide", 300, 60, 1400).Mirrored(),
        Friend("🐱", 560, Pose.Cheer, .62f, 148).Wears(warm).Does(Pose.SitOnTheGround, 1).Moves(-120, -440, 1.1f, .7f).Grows(2.7f, 1.1f, .7f).Feels(Feeling.Laughs, 1),
        Drift(-420, -470, -330),
        Pic(TheBall, -700, -160, 110).Moves(495, 285, .3f, .6f).Moves(-620, -250, 1, .7f).Grows(3.4f, 1, .7f).Turns(-720, .3f, 1.4f).Sounds("fx:bounce", .3f));

    // The dog catches it with his head, high above the fir trees.
    static Node HighUp() => Snowy(
        Sky("#6FB4EE", "#E6F4FF"),
        Pic("☁️", -330, 330, 420),
        Pic("☁️", 560, 250, 520),
        Fir(-860, -260, 1000, -32),
        Fir(-440, -560, 760, -16),
        Fir(880, -240, 1060, 34),
        Fir(470, -600, 780, 15),
        Friend("🐶", 40, Pose.Jump, 1.25f, -1300).Wears(warm).Turned(-6).Moves(40, -500, .7f, .6f),
        Friend("🐱", -800, Pose.Throw, 1.15f, -640).Wears(warm).Turned(-20).AtIt().Does(Pose.Stand, 1).Looks(8, -8),
        Pic(TheBall, -560, -200, 200).Moves(-120, 420, .3f, .6f).Moves(70, 410, .9f, .35f).Turns(-360, .3f, .9f).Sounds("fx:pop", 1.3f));

    /// <summary>
    /// The sign of turn follows the side: HighUp gives minus to the firs on the left and plus to
    /// those on the right, and about twice as much to the outer pair (32 and 34) as to the inner
    /// one (16 and 15).
    /// </summary>
    static Node Fir(float x, float y, float size, float turn) => Pic("scenery/fir snow", x, y, size).Turned(turn);

    // The rabbit sends it on through a tunnel of ice, towards the eye.
    static Node ThroughTheTunnel() => Snowy(
        Friend("🐶", -170, Pose.Kick, .55f, -110).Wears(warm).AtIt(),
        Friend("rabbit", 700, Pose.Stand, 1.1f, -330).Wears(warm).Moves(110, -330, .5f, .6f).Does(Pose.Laugh, 1.4f),
        Pic("tunnel of ice", 0, 60, 2200),
        Pic(TheBall, -170, -130, 90).Moves(0, -170, .3f, .7f).Moves(-560, -170, 1.1f, .6f).Grows(5.5f, 1.1f, .6f).Turns(-720, .3f, 1.4f).Sounds("fx:bounce", 1.1f));

    // The duck sits on whatever is round.
    static Node OnAnEgg() => Snowy(
        Friend("rabbit", 800, Pose.Stand, .65f, -190).Wears(warm).AtIt().Does(Pose.Kick, .2f),
        Friend("fox", 440, Pose.Eat, 1.15f, -420, TheEgg).Wears(warm).Round(1.05f),
        Pic(TheBall, 640, -170, 110).Moves(-330, -300, .3f, .7f).Grows(5.2f, .3f, .7f).Turns(720, .3f, .7f).Sounds("fx:bounce", .3f),
        Friend("duck", -330, Pose.Jump, 1.2f, 60, wears: "woolly-hat").Wears(warm).Does(Pose.SitOnTheGround, 1).Moves(-330, -130, 1, .2f).Feels(Feeling.Proud, 1.2f),
        Drift(-300, -390, -430));

    // The frog coughs, and out it comes, against Fox.
    static Node IntoTheMouth() => Snowy(
        Friend("duck", -800, Pose.Stand, .65f, -190, wears: "woolly-hat").Wears(warm).AtIt().Does(Pose.Kick, .2f),
        Friend("fox", -300, Pose.Eat, 1.05f, -330, "🧀").Wears(warm).Round(1.1f).Does(Pose.Fall, 3.7f).Feels(Feeling.Surprised, 3.7f),
        Friend("🐸", 420, Pose.Stand, 2, -820).Wears(warm).Does(Pose.Mouth, 1.1f).Does(Pose.Stand, 1.5f).Feels(Feeling.Chews, 1.5f).Feels(Feeling.None, 2.7f).Does(Pose.Sneeze, 2.7f).Does(Pose.Laugh, 4),
        Drift(-420, -440, -400),
        Pic(TheBall, -640, -150, 110).Grows(1.7f, .4f, .7f).Moves(400, 0, .5f, .8f).Grows(.1f, 1.35f, .15f).Grows(1.9f, 3.3f, .15f).Moves(-230, 0, 3.3f, .4f).Moves(-460, 330, 3.7f, .5f)
            .Turns(-720, .5f, .8f).Sounds("fx:pop", 3.3f));

    // Wherever the ball goes, something else comes of the pass.
    public Node V7()
    {
        // The part has to exist before the nodes do, since the helpers below hand its ClickOther
        // to the friends they build.
        var part = new C1_L05_V7 { clipGoal = Spoken("Goal!", "fox") };
        // Three wait alike; whoever is named comes near, and gets it.
        Node Waits(string who, float x, float y = -260) => Friend(who, x, Pose.Stand, .75f, y);
        // Each friend gets the click for himself, not the group, which has no size of its own.
        // Those placed in Behind or Near, like the duck at the farm window, do not come through
        // here and so get no click.
        Node Others(params IEnumerable<Node> friends) => Group("others", 0, 0, 0, 0, friends.Select(friend => friend.Calls(part.ClickOther)));
        // The five helpers from here on build the large friend who has got the ball. Each looks
        // towards the middle: minus 8 on the right side, plus 8 on the left. The dog takes a ball
        // of his own at .5, the moment the flying one leaves, so those two times must stay equal.
        Node Dog(Pose pose) => Friend("🐶", 430, pose, 1.5f, -600).Feels(Feeling.Happy).Looks(-8, 4);
        // She starts low, at -790, and rises by 230 to -560 between .5 and .8. The ball comes down
        // to 80 at .55 and goes up to 310 by .8, also 230, so both stop together and it seems to
        // rest on her.
        Node Rabbit(Pose pose) => Friend("rabbit", -430, pose, 1.6f, -790).Looks(8, 2);
        // InAHole(120) repeats what her small, waiting self has in the river, so that she does not
        // climb out when she is found. The elephant's rise and the ball's second flight both end
        // at .8, and the splash comes at .9.
        Node Duck(Pose pose) => Friend("duck", 400, pose, 1.5f, -560).InAHole(120).Looks(-8, 2);
        // The ball never gets as far as him: it stops near the middle at .6, when the monkey has
        // come down to it. His surprise follows at .7 and his Pose.Head at 1.2.
        Node Frog(Pose pose) => Friend("🐸", -430, pose, 1.6f, -560).Looks(8, 2);
        // Round(1.1) is also given to the waiting Fox in the last pass, so he keeps his girth when
        // the large one takes over. He laughs at .5, when the ball arrives.
        Node Fox(Pose pose) => Friend("fox", 405, pose, 1.25f, -540).Round(1.1f).Looks(-8, 2);
        (string Line, Place Where, Node[] Behind, Node Passes, Node Others, Node Gets, Node[] Near)[] passes =
        [
            // Behind the fence he runs off with it.
            ("Pass the ball to the dog!", Place.Garden, [],
                Friend("🐱", -560, Pose.Stand, .75f, -240), Others(Waits("rabbit", -20), Waits("duck", 340)),
                Gets("🐶", 700, Waits("🐶", 700), Ball(-270, -210, 150),
                    Dog(Pose.Stand).Gets(TheBall, .5f).Feels(Feeling.Laughs, .5f).Moves(60, -600, .8f, 1.2f),
                    Ball(-270, -210, 150).Moves(400, -30, 0, .5f).Grows(1.6f, 0, .5f).Turns(720, 0, .5f).Leaves(.5f)),
                [Pic("scenery/white fence", -60, -370, 1240).Floating(), Pic("scenery/white fence", 1170, -370, 1240).Floating(), Pic("scenery/flowers", -790, -400, 420).Floating()]),
            // Nobody sees more of her than her ears, and there it stays.
            ("Now pass it to the rabbit!", Place.Farm, [AtTheWindow("duck", 700, 222)],
                Friend("🐶", 420, Pose.Stand, .8f, -300), Others(Waits("🐱", -780), Waits("🐸", -100)),
                Gets("rabbit", -440, Waits("rabbit", -440), Ball(230, -240, 150),
                    Rabbit(Pose.Stand).Feels(Feeling.Surprised).Moves(-430, -560, .5f, .3f).Feels(Feeling.Laughs, 1.2f),
                    Ball(230, -240, 150).Moves(-150, 420, 0, .35f).Moves(-430, 80, .35f, .2f).Moves(-430, 310, .55f, .25f).Grows(1.3f, 0, .5f)),
                [Pic("scenery/wheat", -60, -450, 2300), Grain()]),
            // Somebody large plays with them.
            ("Pass it to the duck!", Place.River, [Stretched("scenery/sea", 0, -330, 1960, 560), Pic("scenery/bridge", -600, -110, 860)],
                Friend("rabbit", -600, Pose.Stand, .75f, 10), Others(Waits("🐸", -150, -370).InAHole(120), Waits("🐶", 570, -370).InAHole(120)),
                Gets("duck", 210, Waits("duck", 210, -370).InAHole(120), Ball(-450, 40, 130),
                    Pic("elephant sprays", -60, -900, 640).Mirrored().Moves(-60, -130, .2f, .6f),
                    Pic("💦", 250, 230, 190).Turned(-90).Comes(.9f),
                    Duck(Pose.Stand).Feels(Feeling.Surprised).Feels(Feeling.Laughs, 1.2f),
                    Ball(-450, 40, 130).Moves(-100, 420, 0, .4f).Grows(1.7f, 0, .8f).Moves(400, 360, .4f, .4f)),
                [Pic("scenery/swell", 0, -480, 2300), Pic("scenery/reeds", 830, -260, 620)]),
            // Another one wants it, too.
            ("Pass the ball to the frog!", Place.Jungle, [],
                Friend("duck", 760, Pose.Stand, .85f, -270), Others(Waits("rabbit", -720, -230), Friend("fox", 180, Pose.Eat, .75f, -230, "🍌").Round(.9f)),
                Gets("🐸", -280, Waits("🐸", -280, -230), Ball(580, -220, 150),
                    Frog(Pose.Stand).Does(Pose.Head, 1.2f).Feels(Feeling.Surprised, .7f),
                    Pic("🐒", 40, 900, 560).Turned(180).Moves(40, 250, .1f, .5f),
                    Ball(580, -220, 150).Moves(20, 0, 0, .6f).Grows(1.8f, 0, .6f)),
                [Pic("scenery/bush", -560, -440, 800), Pic("scenery/bush", 820, -470, 620)]),
            // Nothing gets past him.
            ("And now to me! Pass it!", Place.Park, [.. new[] { 55, 755 }.Select(x => Pic("scenery/oak", x, 400, 1500))],
                Friend("🐸", -620, Pose.Stand, .75f, -240), Others(Waits("🐶", 30, -370), Waits("duck", 780, -370)),
                Gets("fox", 405, Waits("fox", 405, -370).Round(1.1f), Ball(-330, -230, 150),
                    Fox(Pose.Stand).Feels(Feeling.Laughs, .5f),
                    Ball(-330, -230, 150).Moves(330, -260, 0, .5f).Grows(1.8f, 0, .5f)),
                []),
        ];
        // The table is an array, so its nodes are built once and the queries below meet the same
        // ones again. A lazy query here would build new friends for each use, and the part would
        // hold others than the page shows.
        Tell(part, [.. passes.Select(p => p.Line)]);
        part.passers = [.. passes.Select(p => p.Passes.AtIt())];
        part.ball = Ball(250, -230, 130);
        // An empty group that only marks a place. It reaches 130 each way from 560, so to 690, and
        // stays clear of the right post, whose inner edge is at 714.
        part.finalGoalPos = Group("in the goal", 560, 50, 260, 260);
        // Friend's 0 does not decide where he stands: the pivot and position set next replace it.
        // The two belong together, so change one only with an eye on the other.
        var shoots = Friend("fox", 0, Pose.Kick, .75f).AtIt().Round(1).Feels(Feeling.Happy);
        (shoots.Pivot, shoots.Position) = (new(.5f, .36f), new(30, -135));
        // The index handed to ClickItem is the row of the pass, 0 to 4, the same as that of its
        // line. Fox comes last, at 5, and gets no ClickItem here.
        part.itemsList = [.. passes.Select((p, i) => p.Gets.Calls(part.ClickItem, i)), shoots];
        // Others and Gets are built side by side in a row and do not know each other, so the tie
        // between the found pieces and the waiting friends can only be made now. It relies on Spot
        // naming that child "found".
        foreach (var p in passes) p.Gets["found"].With(new Instead { of = p.Others });
        // Within a pass the order is the depth: scenery behind, friends waiting, passer, receiver,
        // scenery near the eye, and the light over them. The passer answers a click as the waiting
        // friends do, through ClickOther.
        part.pages =
        [
            .. passes.Select(p => Page(p.Where, Mood.Evening,
                [.. p.Behind.Select(Dusky), p.Others, p.Passes.Calls(part.ClickOther), p.Gets, .. p.Near.Select(Dusky), Light("#FFB06A14", "#6A1A8020")]).Bare()),
            // One looks out of the goal.
            Page(Place.Hills, Mood.Evening,
            [
                Friend("🐱", -590, Pose.Cheer, .75f, -240).Feels(Feeling.Happy).Looks(8, -2),
                .. Goal(),
                shoots,
                part.finalGoalPos,
                part.ball,
            ]).Bare(),
        ];
        return On(Place.SchoolYard, Scene(part, part.pages));

        // Used for the scenery in Behind and Near only; the friends who play keep their own
        // colours and so stand out.
        static Node Dusky(Node piece) => InLight("#FFD2C0", piece);

        // Every pass builds two balls with equal numbers, one for waiting and one for flying, such
        // as -270, -210, 150. If they differed, the ball would jump when one takes the place of
        // the other.
        static Node Ball(float x, float y, float size) => Pic(TheBall, x, y, size);

        // The small friend and the resting ball are shown first, the found pieces afterwards. Its
        // x must repeat that of the waiting friend, as 700 does for the dog, or the spot would lie
        // beside him.
        static Node Gets(string who, float x, Node waits, Node ball, params Node[] found) => Spot(who, x, -60, 340, 480, AsOne(waits, ball), found);
    }

    // Its frame, and the net that comes towards the eye on both sides and above.
    static IEnumerable<Node> Goal()
    {
        // Half the width and half the height of the frame, measured to the middle of its beams,
        // with the goal's centre at 0, 0.
        const float post = 740, bar = 400;
        Node Net(params Vector2[] points) => Cord("#FFFFFFB0", 6, points);
        foreach (var side in new[] { -post, post })
        {
            // Each cord runs away from the centre to 1.4 times its start, which makes the net come
            // forward: from 740, 400 to 1036, 560. Steps of 100 are exact in float, so the last
            // one at bar is drawn too, nine cords a side.
            for (var y = -bar; y <= bar; y += 100) yield return Net(new(side, y), new(side * 1.4f, y * 1.4f));
            foreach (var near in new[] { 1.08f, 1.17f, 1.27f }) yield return Net(new Vector2(side, -bar) * near, new Vector2(side, bar) * near);
        }
        foreach (var x in SideBySide(14, 106)) yield return Net(new(x, bar), new(x * 1.4f, bar * 1.4f));
        // Must use the same three factors as the sides, so that the cords meet in the corners:
        // 1.08 gives 799.2, 432 both here and there. The gaps widen towards the eye.
        foreach (var near in new[] { 1.08f, 1.17f, 1.27f }) yield return Net(new Vector2(-post, bar) * near, new Vector2(post, bar) * near);
        // The frame comes after the net and covers the ends of its cords. The extra 52 is one
        // beam's thickness: posts reach 426, exactly as high as the upper edge of the bar, and the
        // bar's ends reach 766, flush with the posts.
        foreach (var side in new[] { -post, post }) yield return Box(side, 0, 52, 2 * bar + 52, 26, "#FF6B81", "#E0405E");
        yield return Box(0, bar, 2 * post + 52, 52, 26, "#FF8497", "#E0405E");
    }
}
