/*
 * Draws simple machines at work and builds four pages of the lesson from them: V2 asks for words
 * to read, V3 tells a talk in pictures, V4 and V5 ask the child to find the right thing in a
 * scene. The small static methods return a fresh Node on each call, so a machine can be drawn
 * still before the answer and moving after it. Heights count upwards, with the ground at about
 * -400, and a positive turn lifts the right end. Pieces named later lie in front. Numbers in
 * neighbouring calls depend on each other: a rope hangs at the rim of its wheel, and a rider
 * stands at the height of his board.
 */
namespace Kestova.Camps;

// Each machine at work, with somebody's hands on it.
public sealed partial class C11_L18
{
    /// <summary>
    /// x and y are the middle, and it turns about that middle, so both ends shift when the angle
    /// changes. Board(-330, -260, 800, 20) reaches 376 to each side and 137 up and down: from about
    /// (-706, -397) on the ground to (46, -123) at the step.
    /// </summary>
    static Node Board(float x, float y, float length, float turned) => Box(x, y, length, 52, 12, "#E3AC74", "#B27441").Turned(turned);

    /// <summary>A step of stone, as high as a friend.</summary>
    static Node Stone(float x, float y, float width, float height) => AsOne(
        Box(x, y, width, height, 16, "#9AA5BD", "#69748E"),
        AsOne(InRows(6, 3, width / 3 - 4, height / 2 - 18, x, y - 8).Select((at, i) => Box(at.X, at.Y, width / 3 - 16, height / 2 - 30, 16, i % 2 == 0 ? "#C3CBDB" : "#B3BDD1", "#8F9AB3"))),
        Box(x, y + height / 2, width + 30, 36, 14, "#DCE2EE", "#AEB8CC"));

    /// <summary>Wide enough for wheels: from the ground up to the edge of a step.</summary>
    static Node Ramp(float left, float foot, float right, float top) => AsOne(
        Cut($"M {left} {-foot} L {right} {-top} V {-foot} Z", 14, "#C98A52", "#9A5F35"),
        Box((left + right) / 2, (foot + top) / 2 + 8, MathF.Sqrt((right - left) * (right - left) + (top - foot) * (top - foot)) + 40, 40, 14, "#F3C890", "#DDA066").Turned(MathF.Atan2(top - foot, right - left) * 180 / MathF.PI));

    /// <summary>
    /// Only for ropes that hang straight. The ends may come in either order, since the middle is
    /// their mean and the length is taken without its sign: Rope(-40, 300, 40) is 260 long round
    /// 170. A slanting rope is a Cord, as in Hauls.
    /// </summary>
    static Node Rope(float x, float from, float to) => Box(x, (from + to) / 2, 14, Math.Abs(from - to), 6, "#E5C99A", "#C9A26A");

    /// <summary>A wheel under a beam that reaches to the tree, the wall or the mast that holds it. On a floor it has a post of its own.</summary>
    static Node Wheel(float x, float y, float size, float heldAt, float? floor = null) => AsOne(
        floor is { } foot ? Flat("post", heldAt, (y + size * .72f + foot) / 2, size * .2f, y + size * .72f - foot, "#A9704A", 12) : null,
        Flat("beam", (x - size * MathF.Sign(heldAt - x) + heldAt) / 2, y + size * .72f, Math.Abs(heldAt - x) + size, size * .24f, "#A9704A", 16),
        Flat("hook", x, y + size * .55f, size * .12f, size * .3f, "#7C8DA8", 6),
        Oval(x, y, size, size, "#F2605B", "#B93C40"),
        Oval(x, y, size * .66f, size * .66f, "#FFB36B", "#E5853A"),
        Oval(x, y, size * .2f, size * .2f, "#FFE9A8"));

    /// <summary>Somebody holds the rope that goes over a wheel with this edge.</summary>
    static Node Hauls(string who, float x, float size, float edge, float top)
    {
        // The friend stands on the ground at -400 and looks right, so the wheel has to be on the
        // right. Edge is the left rim of that wheel, its x less half its size: Wheel(-160, 300,
        // 240, …) goes with an edge of -280, and Wheel(0, 300, 190, …) with -95.
        var friend = Friend(who, x, Pose.Hold, size, -400).FacingRight().Feels(Feeling.Effort);
        // The point where the rope is gripped, a third of the way up from the feet. It is taken
        // from friend.Height and not from fixed numbers, so it fits small and big friends alike.
        // The -400 must stay the same as the one that the friend stands on.
        var paws = new Vector2(x + friend.Height * .02f, -400 + friend.Height * .33f);
        // The rope runs from the rim to the paws and hangs on below them, down to 11 hundredths of
        // the friend's height above the ground. The friend comes first, then the rope, then two
        // paws drawn once more, one 34 below the other. In another order the rope would lie over
        // the paws and nobody would seem to hold it.
        return AsOne(friend, Cord("#E5C99A", 18, new(edge, top), paws, paws + new Vector2(16, -friend.Height * .22f)),
            AsOne(new[] { 0, 34 }.Select(down => Oval(paws.X + down * .2f, paws.Y - down + 12, friend.Height * .085f, friend.Height * .07f, Paws(who), Paws(who).Darker(.12f)))));
    }

    /// <summary>
    /// The paws that Hauls draws over the rope have to match the picture of the friend. A name that
    /// isn't listed gets brown without any error, which is how the bear gets his, so a new friend
    /// with other fur needs an entry here.
    /// </summary>
    static Color Paws(string who) => who switch { "rabbit" => "#F6F2FF", "mouse" => "#B9AEE0", "fox" => "#8A4A2C", _ => "#7A4A30" };

    /// <summary>
    /// x and y are the middle of the pair, and size is that of the large gear. The small one has
    /// .67 of it and turns the other way, 180 degrees against 120, so both rims run equally fast.
    /// The centres are about .76 of size apart, less than the two half widths of .835 together, and
    /// so the teeth reach into each other. With turns at 0 both stand still, which gives the
    /// picture before the answer.
    /// </summary>
    static Node Gears(float x, float y, float size, float turns) => AsOne(
        Pic(LargeGear, x - size * .3f, y + size * .12f, size).Turns(-120 * turns, .1f, 3),
        // Its teeth stand in the gaps of the other one.
        Pic(SmallGear, x + size * .41f, y - size * .14f, size * .67f).Turned(4).Turns(4 + 180 * turns, .1f, 3));

    /// <summary>What is inside a watch.</summary>
    static Node OpenWatch(float x, float y, float size, float turns) => AsOne(
        Oval(x, y + size * .53f, size * .16f, size * .16f, Color.Clear).Edged(size * .035f, "#E0A21B"),
        Oval(x, y, size, size, "#FFF3D6", "#F5D99A").Edged(size * .05f, "#E0A21B"), Gears(x, y, size * .58f, turns));

    /// <summary>Somebody on wheels.</summary>
    static Node OnWheels(string who, float x, float y, float size) => AsOne(Pic("🦽", x, y, 560 * size).Floating(), Friend(who, x - 30 * size, Pose.Sit, size, y - 250 * size));

    /// <summary>A board on a red foot, and who is on it, as high as it is there.</summary>
    static Node Seesaw(float turned, Func<Func<float, float>, Node>? left, Func<Func<float, float>, Node>? right)
    {
        // low is the height of the middle of the board, and the tip of the red foot is there too:
        // its centre lies 110 lower, and it is 110 high from there. The board reaches arm + 90 =
        // 570 to each side, so riders at 440 or 470 still have wood under them.
        const float arm = 480, low = -230;
        // The rise for each step to the right. 13 degrees give about .23, with the right side up,
        // and -12 give about -.21, with the left side up.
        var slope = MathF.Tan(turned * MathF.PI / 180);
        // How high a rider's feet are at x. For -12 degrees the bear at -190 gets -216 + 40 =
        // -176, and the mouse at 470 gets -216 - 100 = -316. The 14 is less than half the
        // thickness of the board, so the feet sink in a little behind it. For those who sit,
        // callers take off some more, because their feet hang lower than the board.
        float At(float x) => low + 14 + x * slope;
        // Riders are passed as functions because their height is known only here, once the slope
        // is worked out. A null leaves that side empty. The board comes last and covers the feet.
        // The whole is drawn round x = 0, and callers move and shrink it as one with At and Sized,
        // so the riders' x values are those of the seesaw and not of the page.
        return AsOne(
            Cut("M 0 -110 L 130 110 L -130 110 Z", 14, "#F2605B", "#B93C40").At(0, low - 110),
            left?.Invoke(At), right?.Invoke(At),
            Flat("board", 0, low, arm * 2 + 180, 50, "#E0A25E", 20).Turned(turned));
    }

    /// <summary>
    /// Seven pages, one for each word of the lesson. The wrong words on a page are taken from the
    /// same seven, and the right one has to be among the four, at a place that changes from page to
    /// page.
    /// </summary>
    public Node V2()
    {
        // Somebody has a problem, and the machine that is read solves it.
        static QuestionPage Solves(string word, string[] words, string asked, string line, Node page, Node waits, params IReadOnlyList<IPiece?> then)
        {
            // This changes the page that the caller passed in. What the View already holds, such
            // as the stone step or the cake, stays for both pictures and lies behind; only what is
            // in waits gives way later.
            page.Add(waits);
            // Instead has to point to the very node that was added above; an equal one drawn again
            // would not be on the page. It stands ahead of the new pieces, so the problem goes as
            // they come.
            return ToRead(word, words, asked, line, page, [new Instead { of = waits }, .. then]);
        }
        // The slab lies at -330 + 150 = -180. The snail's way ends at that height, and the
        // strawberry, 190 high round -90, rests on it. Whoever changes the step has to move both
        // of them and the board.
        static Node Step() => Stone(180, -330, 420, 300);
        // Since waits goes as a whole, things that should remain are drawn again after it, such as
        // the axle behind the gears or the snail by her cart. On the pulley page the right rim is
        // at -160 + 120 = -40, where the rope, the bucket and the mouse are. Mouse and bucket both
        // rise by 190 in the same time, so she stays in it. Moves takes the place to arrive at,
        // not a distance. A line that begins with <by=pip> is spoken by somebody other than the
        // mouse.
        return AskOnPages(Place.Laboratory, "mouse",
            Solves("ramp", ["gear", "ramp", "push", "handle"], "Snail wants the strawberry. What can she climb up?", "The ramp is Snail's favourite road.",
                View(Place.Laboratory, Mood.Day, 1.3f, Step()), AsOne(Friend("snail", -330, Pose.Stand, 1.6f, -400).FacingRight().Feels(Feeling.Sad), Pic("🍓", 190, -90, 190)),
                Board(-330, -260, 800, 20).Comes(.1f), Friend("snail", -640, Pose.Cheer, 1.3f, -330).Moves(160, -180, .3f, 2)),
            Solves("push", ["load", "lever", "push", "gear"], "Everybody wants to be first at the cake. What mustn't they do?", "Don't push! There's cake for everyone.",
                View(Place.Party, Mood.Day, 1.4f, Pic("🎂", 200, -170, 480)), AsOne(Friend("mouse", -110, Pose.Beg, 1, -400), Friend("fox", -400, Pose.Beg, 1.15f, -400), Friend("bear", -720, Pose.Beg, 1.25f, -400)),
                Friend("mouse", -90, Pose.Beg, .95f, -400).FacingRight(), Friend("fox", -430, Pose.Push, 1, -400).AtIt().FacingRight(), Friend("bear", -750, Pose.Push, 1.1f, -400).AtIt().FacingRight()),
            Solves("gear", ["pulley", "gear", "handle", "ramp"], "It has teeth, but it can't turn alone. What is it?", "One gear turns the next.",
                View(Place.Laboratory, Mood.Day, 1.7f), AsOne(Axle(-130, 40), Pic(LargeGear, -316, 114, 620), Friend("mouse", 130, Pose.Shrug, 1.1f, -400)),
                Axle(-130, 40), Gears(-130, 40, 620, 1), Friend("mouse", 50, Pose.Run, .85f, 40).AtIt().Meant()),
            Solves("pulley", ["pulley", "ramp", "load", "gear"], "I want to go up to the cheese. A wheel and a rope! What's that?", "The pulley squeaks like a mouse.",
                View(Place.Laboratory, Mood.Evening, 1.2f), AsOne(Pic("🪣", -40, -250, 330), Friend("bear", -560, Pose.Think, 1.3f, -400), Friend("mouse", -40, Pose.PointUp, .9f, -190).Feels(Feeling.Sad), Rope(-40, 640, 490), Pic("🧀", -40, 430, 170)),
                Wheel(-160, 300, 240, -1000), Rope(-40, 300, 40),
                Hauls("bear", -620, 1.15f, -280, 300), Friend("mouse", -40, Pose.Cheer, .7f, -190).Moves(-40, 0, .3f, 1.2f), Pic("🪣", -40, -230, 300).Moves(-40, -40, .3f, 1.2f)),
            Solves("handle", ["lever", "handle", "gear", "load"], "Pip holds her suitcase by it. What's this part called?", "<by=pip>The handle of my suitcase is broken.",
                View(Place.Airport, Mood.Day, 1.4f), AsOne(Friend("pip", -330, Pose.Stand, 1.6f, -420).AtIt(), Pic("🧳", -172, -265, 310)),
                Pic("🧳", 60, -170, 520), Friend("pip", -420, Pose.Mouth, 1.5f, -420).Feels(Feeling.Surprised), Box(-200, 130, 190, 40, 20, "#33405E").Turned(24).Moves(-170, -390, .2f, .6f)),
            Solves("lever", ["push", "load", "lever", "gear"], "Bear is too heavy to push. What helps me to lift him?", "Give me a lever, and I'll lift Bear!",
                View(Place.Playground, Mood.Day, 1.3f),
                AsOne(Friend("bear", -20, Pose.SitOnTheGround, 1.4f, -400), Friend("mouse", -500, Pose.Push, 1, -400).AtIt().FacingRight().Feels(Feeling.Effort),
                    Cut("M 0 -60 L 70 60 L -70 60 Z", 12, "#F2605B", "#B93C40").At(-850, -340), Box(-690, -385, 470, 40, 12, "#E0A25E", "#B97B4B")),
                Seesaw(-12, at => Friend("bear", -170, Pose.Sit, 1, at(-170) - 115).Feels(Feeling.Surprised), at => Friend("mouse", 470, Pose.Cheer, .8f, at(470))).At(-130, -60).Sized(.85f)),
            Solves("load", ["ramp", "load", "pulley", "handle"], "The cart is empty. What does it need?", "That's a big load for a small cart.",
                View(Place.Hills, Mood.Evening, 1.2f), AsOne(Friend("snail", -640, Pose.Stand, 1.4f, -390), Pic("wooden-cart", 60, -190, 680)),
                Friend("snail", -640, Pose.Stand, 1.4f, -390).Feels(Feeling.Surprised), Pic(Load, 60, -60, 720)));
    }

    // What gears turn on.
    static Node Axle(float x, float y) => AsOne(Flat("stand", x - 186, y - 240, 50, 500, "#A9704A", 12), Flat("stand", x + 192, y - 290, 40, 350, "#A9704A", 12));

    /// <summary>
    /// The tilt tells the story and is set anew in each picture: 13 while the bear sits far out, 0
    /// while he walks inwards, -12 once he is up. He walks on a level board because there at(x) is
    /// -216 everywhere, so one height fits from -440 to -190. The close-ups have a plain Board with
    /// nearly the same tilt, 13 and -14, and have to change along with the seesaw beside them. In
    /// the picture after the ride the left side is null, since the bear has got off.
    /// </summary>
    public Node V3() => TalkInPictures(
        View(Place.Playground, Mood.Day, 1.2f, Friend("bear", 0, Pose.Wave, 1.4f, -420), Friend("mouse", 430, Pose.Laugh, 1.1f, -420)),
        ("bear surprised", "Why aren't I going up?",
            View(Place.Playground, Mood.Day, 1.2f, Seesaw(13, at => Friend("bear", -440, Pose.Sit, 1.15f, at(-440) - 132), at => Friend("mouse", 440, Pose.Sit, .95f, at(440) - 109)))),
        ("mouse laughs", "Because you're heavier than I am!",
            View(Place.Playground, 2, -300, -260, Board(-560, -330, 1300, 13), Friend("mouse", 0, Pose.Sit, 1.6f, -370))),
        ("mouse", "Move to the middle, Bear. Nearer … nearer …",
            View(Place.Playground, Mood.Day, 1.5f, Seesaw(0, at => Friend("bear", -440, Pose.Sit, 1.15f, at(-440) - 132).Walks(-190, .4f), at => Friend("mouse", 440, Pose.Beckon, .95f, at(440))))),
        ("bear surprised", "I'm going up! How does this work?",
            View(Place.Playground, Mood.Day, 1.1f, Seesaw(-12, at => Friend("bear", -190, Pose.Cheer, 1.1f, at(-190)), at => Friend("mouse", 470, Pose.Sit, .95f, at(470) - 109)))),
        ("mouse proud", "It's a lever. A long arm makes me strong.",
            View(Place.Playground, 1.7f, 300, Friend("mouse", 380, Pose.Cheer, 1.6f, -420), Board(-360, -160, 1100, -14), Thinks("💪", 740, 250, 380))),
        ("bear happy", "That was fun.",
            View(Place.Playground, 1.3f, 60, Seesaw(13, null, at => Friend("mouse", 440, Pose.Fly, .9f, at(440)).Feels(Feeling.Surprised).Moves(330, 110, .3f, .5f)), Friend("bear", -760, Pose.Wave, 1.2f, -420))),
        ("bear shy", "Sorry!",
            View(Place.Playground, Mood.Day, 1.6f, Together("bear", Pose.Hug, "mouse", 0, 1.5f, -460), Pic("⭐", 330, 260, 170), Pic("⭐", -330, 300, 130))));

    /// <summary>
    /// Four questions, and then After shows four pages with a sentence each, in the same order:
    /// ramp, gear, handle, lever. Whoever moves or drops a question should do the same with its
    /// page there.
    /// </summary>
    public Node V4()
    {
        // The second text of a question has to be the name of a Spot or Other in its view; the
        // rest are wrong choices. A Spot takes its place and size, its first picture, and then
        // what comes when it is found. An empty AsOne() marks a part of something already drawn,
        // like the roof of the well. Ramp(-480, -400, 280, -150) rises 250 over 760, so its board
        // is 840 long at 18 degrees and ends at the edge of the stone. Mei's second move starts at
        // 1.2, just when the first ends.
        return AskOnPages(Place.Street, "dad",
            new("The wheels roll up, and nobody needs the steps.", "ramp",
                View(Place.Street, Mood.Day, 1.4f, Pic("scenery/shop front", 600, 140, 640), Stone(600, -290, 640, 250),
                    Spot("stairs", 700, -270, 330, 330, Pic("stairs", 700, -270, 330)), Other("ladder", "🪜", 400, -240, 300),
                    Spot("ramp", -200, -130, 900, 560, Ramp(-480, -400, 280, -150),
                        Ramp(-480, -400, 280, -150), OnWheels("mei", -700, -150, .85f).Moves(700, 160, .2f, 1).Moves(1090, 250, 1.2f, .5f))), "Good for wheelchairs, prams and Snail."),
            new QuestionPage("It has teeth, but it never bites.", "gear",
                View(Place.LivingRoom, Mood.Day, 1.3f,
                    Spot("crocodile", -520, -140, 560, 480, Friend("🐊", -520, Pose.Stand, 1.3f, -380)),
                    Spot("gear", 380, 60, 720, 720, OpenWatch(380, 20, 720, 0), OpenWatch(380, 20, 720, 1), Friend("mouse", 380, Pose.Run, .5f, 300))), "It works in Grandpa's watch, day and night.").Or("pulley", "🦈"),
            new("Grandma turns it at the well, and up comes the bucket.", "handle",
                View(Place.Garden, Mood.Day, 1.6f,
                    Friend("grandma", -640, Pose.Think, 1.2f, -420).FacingRight(),
                    Group("well", 130, 0, 600, 600, WellWith(AsOne())).Sized(1.1f),
                    Spot("bucket", 130, -50, 250, 260, Pic("🪣", 130, -50, 230)), Spot("roof", 130, 230, 440, 200, AsOne()),
                    Spot("handle", -190, 10, 300, 380, Crank(-170, 105, 0), Crank(-170, 105, -360), Pic("💦", 130, 60, 260).Comes(1))), "Cups and doors have one, too."),
            new QuestionPage("Panda wants to open the paint. Which of these can be a lever?", "lever",
                View(Place.Kitchen, Mood.Day, 1.8f, Friend("panda", -700, Pose.Think, 1.2f, -400), Tin(-280, -400, .8f), Flat("lid", -280, -88, 352, 36, "#7C8DA8", 16),
                    Other("lever", "🥄", 100, -210, 330), Other("sponge", "🧽", 430, -210, 330), Other("towel", "towel", 750, -210, 330)), "Panda is blue all over.")
                .Then(View(Place.Kitchen, Mood.Day, 1.8f, Tin(260, -400, 1), Flat("lid", 270, -30, 420, 44, "#7C8DA8", 20).Moves(560, 330, .1f, .5f).Turns(-24, .1f, .5f), Pic("🥄", -110, -20, 520).Turned(-96).Floating(),
                    Pic("💦", 260, 150, 420).Comes(.1f), Friend("panda", -600, Pose.Mouth, 1.45f, -460).Dressed(shirt: "#3D9BFF").Feels(Feeling.Surprised), Pic("💧", -430, 330, 170).Comes(.3f))))
            .After(
                ([("dad", "A ramp makes it easier to get in.")],
                    View(Place.Street, Mood.Day, 1.3f, Pic("scenery/shop front", 680, 150, 700), Stone(720, -270, 540, 290), Ramp(-360, -410, 450, -110), OnWheels("mei", -620, -130, .95f).Moves(700, 150, .3f, 2))),
                ([("grandpa", "A small gear turns a big one. Tick, tock!")],
                    View(Place.LivingRoom, Mood.Day, 1.7f, Friend("grandpa", -480, Pose.Hold, 1.5f, -480, "🔧"), OpenWatch(360, 20, 760, 1))),
                ([("grandma effort", "If you turn the handle, the bucket comes up.")],
                    View(Place.Garden, Mood.Day, 1.4f, Group("well", 250, -20, 600, 600, WellWith(Pic("🪣", 0, -120, 200).Moves(0, -20, .3f, 1.6f))).Sized(1.2f), Cranks())),
                ([("panda surprised", "A spoon can be a lever.")],
                    View(Place.Kitchen, Mood.Day, 2, Friend("panda", -480, Pose.Push, 1.5f, -520).AtIt().FacingRight(),
                        Pic("🥄", 10, -40, 560).Turned(-112).Floating().Turns(-100, .6f, .4f), Tin(420, -430, 1.05f),
                        Flat("lid", 420, -46, 470, 44, "#7C8DA8", 20).Turns(12, .6f, .4f).Moves(430, 0, .6f, .4f))));
    }

    // Blue paint.
    static Node Tin(float x, float foot, float size) => AsOne(Box(0, 175, 420, 350, 26, "#E6EBF4", "#AEB8CC"), Box(0, 165, 420, 170, 0, "#4FA8FF", "#2F7FE0")).Sized(size).At(x, foot);

    // Both her hands are on it.
    static Node Cranks() => AsOne(Friend("grandma", -470, Pose.Push, 1.35f, -430).AtIt().FacingRight(), Crank(-80, 94, -20));

    // What Grandma turns the rope with: it sits on the end of the axle.
    static Node Crank(float x, float y, float turns) => AsOne(Box(x + 60, y, 140, 34, 12, "#7C8DA8", "#56657F"),
        Group("crank", x, y, 0, 0, Box(0, -75, 36, 180, 14, "#7C8DA8", "#56657F"), Box(-50, -160, 150, 50, 24, "#F2605B", "#C9383A"), Oval(0, 0, 60, 60, "#E0A21B", "#B97B1B")).Turns(turns, .1f, 1.4f));

    /// <summary>
    /// Five more questions, built like those in V4. Between them the two methods ask for all seven
    /// words of V2. The helpers at the end are static, so they can't use the variables below and
    /// get all they need as arguments.
    /// </summary>
    public Node V5()
    {
        // The order is the order behind the car, from left to right: they stand at -770 + i * 220,
        // so at -770, -550, -330 and -110. A fifth would be at 110, inside the car, whose left end
        // is at about 20. They move together with the car as one group and so keep their distance.
        string[] four = ["rabbit", "panda", "fox", "mei"];
        // Both are kept in variables because each is needed twice: once in the view, and once for
        // Instead, which has to name the same node. The mouse changes from the left of the cup to
        // the side with the handle, and the barrel makes room for the three that roll.
        Node thirsty = Friend("mouse", -640, Pose.Think, 1.3f, -420), barrel = Pic("🛢️", -780, -220, 380);
        // Pages followed by Or or Then spell out QuestionPage, because a bare new(…) has no type
        // to go by when a method is called on it. On the flag page the mast at -60 is what holds
        // the wheel: its beam runs from there to 190. The rims are at -95, where the mouse hauls,
        // and at 95, where the flag's rope hangs.
        return AskOnPages(Place.Beach, "bear",
            new QuestionPage("Twenty bricks, a sofa and a fridge! Which is my load?", "load",
                View(Place.Beach, Mood.Day, 1.3f,
                    Spot("boxes", 640, -40, 560, 700, Piled(640, "washing-machine", "🛏️", "📦")),
                    Spot("load", -80, -40, 640, 700, Heavy(0), Heavy(-160), Friend("bear", -460, Pose.Pull, 1.25f, -400).AtIt())), "What a load! I'm pulling it now.").Or(Spot("tent", 0, -40, 560, 700, Piled(0, "⛺", "🚲", "🎈"))),
            new("The flag goes up when you pull down. What's at the top?", "pulley",
                View(Place.Beach, Mood.Evening, 1.6f,
                    Spot("gull", 560, 200, 380, 380, Pic("seagull", 560, 200, 330)), Other("kite", "🪁", -560, 180, 360), Pic("scenery/palm", 620, -170, 620),
                    Flat("mast", -60, -60, 40, 800, "#A9704A", 16),
                    Spot("pulley", -20, 330, 420, 300, AsOne(Wheel(0, 300, 190, -60), Pic("🚩", 190, -200, 330)), Wheel(0, 300, 190, -60),
                        Pic("🚩", 190, -200, 330).Moves(190, 100, .1f, 1.3f), Rope(95, 300, 100),
                        Hauls("mouse", -460, 1.25f, -95, 300))), "The pulley says good morning to the flag."),
            new QuestionPage("The car won't start. What can four friends do?", "push",
                View(Place.Beach, Mood.Day, 1.2f,
                    WithACar("read", -720, Friend("owl", -820, Pose.Read, .75f, Feet)), WithACar("push", -270, Friend("bear", -400, Pose.Push, .75f, Feet).AtIt().FacingRight()),
                    WithACar("sing", 180, Friend("pip", 80, Pose.Sing, .75f, Feet)), WithACar("dance", 630, Friend("fox", 530, Pose.Dance, .7f, Feet))), "One, two, three … vroom!")
                .Then(View(Place.Beach, Mood.Day, 1.2f, AsOne([Pic("scenery/car", 330, -190, 620).Floating().Trembles(1.4f),
                    .. four.Select((who, i) => Friend(who, -770 + i * 220, Pose.Push, .85f, -370).AtIt().FacingRight().Feels(Feeling.Effort))]).Moves(150, 0, .2f, 1.4f), Pic("💨", 110, -310, 170).Comes(1.6f))),
            new("Your cup is hot. Where do you hold it?", "handle",
                View(Place.Beach, Mood.Day, 2, Flat("table", 0, -450, 1900, 260, "#C98E5C", 20), thirsty, Pic("tea", 60, 20, 880).Floating(),
                    Spot("cup", -60, -40, 560, 460, AsOne()), Spot("saucer", 60, -330, 800, 110, AsOne()),
                    Spot("handle", 370, 20, 280, 360, AsOne(), new Instead { of = thirsty }, Friend("mouse", 640, Pose.Point, 1.3f, -420).Feels(Feeling.Happy))), "Right. The handle stays cool."),
            new QuestionPage("How do the barrels get onto the ship? They roll!", "ramp",
                View(Place.Beach, Mood.Day, 1.1f, barrel, Pic("sailing-ship", 560, 150, 900), Oval(760, -215, 1080, 170, "#6FD0F2", "#3FA6DC"), Oval(700, -190, 700, 40, "#BFEBFA"),
                    Spot("ladder", "🪜", 130, -190, 330, it => it.Wobbles(12, .1f)),
                    Spot("ramp", -330, -190, 330, 400, Pic(PlankTool, -330, -190, 380), [new Instead { of = barrel }, Board(-130, -100, 960, 22), .. Rolling()])), "Up they go!").Or("⚓", "🪢"));

        // Each choice has a car of its own, and the name is the answer. The places are 450 apart
        // and 440 wide, so they don't overlap. The friend isn't shifted by x: callers give the
        // place on the page, about 100 to 130 left of x, which leaves the car on the right free.
        static Node WithACar(string name, float x, Node who) => Spot(name, x, -190, 440, 460, AsOne(Pic("scenery/car", x + 110, -315, 270).Floating(), who));

        // The arguments go from the bottom up, but the drawing goes from the top down, so that
        // each thing stands in front of the lower edge of the one above it, and the cart in front
        // of them all. Heights are fixed; only x moves the pile.
        static Node Piled(float x, Sprite low, Sprite middle, Sprite top) => AsOne(Pic(top, x, 370, 240), Pic(middle, x, 210, 330), Pic(low, x, 30, 330), Pic("wooden-cart", x, -220, 550));

        // x is where the slide ends, not where the load stands: it is drawn round -80 either way.
        // Heavy(0) therefore stays put as the first picture, and Heavy(-160) starts from the same
        // place and goes 160 to the left, towards the bear.
        static Node Heavy(float x) => AsOne(Pic(Load, -80, -130, 560), Furniture("sofa", -80, 95, .8f).Turned(-5), Pic("scenery/fridge", -70, 270, 330).Turned(-9)).Moves(x, 0, .1f, 1.2f);
        // Each barrel starts .3 after the one before, and each leg begins as the last one ends.
        // The first gets to the foot of the board by .4, to its top by 1.3 and onto the ship by
        // 1.6; the third is there at 2.2. It turns only while it climbs. They come to rest at 500,
        // 590 and 680, so all three can be seen.
        static IEnumerable<Node> Rolling() => SideBySide(3, 170).Select((x, i) => Pic("🛢️", x - 640, -290, 190).Moves(-560, -230, .1f + i * .3f, .3f).Moves(240, 130, .4f + i * .3f, .9f).Turns(500, .4f + i * .3f, .9f).Moves(500 + i * 90, 160, 1.3f + i * .3f, .3f));
    }
}
