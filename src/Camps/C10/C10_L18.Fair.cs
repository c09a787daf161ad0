/*
 * Builds four scenes of a funfair lesson as trees of nodes: a walk past the stalls with a quiz
 * after it, a match between Pip and Snail, Fox with six tickets, and the packing of the lorry. V3,
 * V5, V6 and V9 each return the root of one scene, made by giving question pages to AskOnPages and
 * handing that, as a lambda, to By with a part object. In V3, V5 and V9 the arrays of the part
 * hold the same nodes that hang in the scene. A node that has to give way after the right answer
 * is made once and named, because the page and the Instead must hold the same object. Scores,
 * ticket counts and loads are partly written out by hand, so spoken lines, replies and pictures
 * have to be changed together.
 */
using static Kestova.Camps.AskedCards;

namespace Kestova.Camps;

// At each stall something flies, falls or is eaten.
public sealed partial class C10_L18
{
    /// <summary>
    /// Two stages come back as one scene: four told pages about the stalls, then a quiz of six
    /// questions. The quiz is built first, because the part of the whole scene needs a reference to
    /// it.
    /// </summary>
    public Node V3()
    {
        // These nodes are named because each goes in twice: once into the picture of a question,
        // and once into an Instead that points at it. Calling Friend or Pic again for the Instead
        // would give it another node than the one on the page. The "12" is a node of its own,
        // apart from the "8" above it, so that a "14" at the same spot, 170 and -40, can take over
        // from it while the rest of the board stays.
        Node climbs = AsOne(Rails(Peak, -300), Drives(Peak, -560, -500, 5, Rider("rabbit", Pose.Mouth))), bearded = Friend("fox", -300, Pose.Stand, 1.3f).Behind(Pic(Fluff, 0, 0, 0), .4f, .8f), rolls = AsOne(Pic("🐘", -540, -20, 820).Mirrored(), Pic("🎱", -170, -270, 260)), mei = Friend("mei", -700, Pose.Hold, 1.2f, holds: "🥎"),
            dry = AsOne(Friend("bear", 230, Pose.Listen, .8f), Scenic.Cord("#F7E3B5", 12, new(-250, 190), new(-250, 425), new(230, 425), new(230, 390)), Pic("🪣", 230, 325, 180).Floating(), Scenic.Oval(230, 385, 117, 30, "#9BDDF8", "#57BFF5")),
            snail = Friend("snail", -600, size: 1.5f), teddy = Pic(Prize, 20, 0, 780), counted = Friend("rabbit", -600, Pose.Cheer, 1.15f), written = Text("12", 190, 170, -40, 300, color: Color.White, weight: 800);
        // Each entry gives the line, the right answer, three words, the picture, and then the
        // pieces that come after the right answer. The answer must be spelled exactly as in its
        // three words. Its place among them goes first, second, third, and then round again, so a
        // new question should not break that into a pattern that's easy to guess. Reply is set
        // using "with", which makes a changed copy of the record but keeps the same page node
        // inside it.
        QuestionPage[] asked =
        [
            Reads("It goes up slowly, and comes down fast. What is it?", "roller coaster", ["roller coaster", "bowling", "prize"],
                View(Place.Hills, 1.3f, Mood.Day, climbs),
                new Instead { of = climbs }, Rails(Swoop), Drives(Swoop, -560, -200, 1.2f, Rider("rabbit", Pose.Ears).Feels(Feeling.Shouts)).Sized(1.2f)) with { Reply = "Aaah! Hold on to your ears!" },
            Reads("It's pink and sweet, and now it's Fox's beard.", "candy floss", ["target", "candy floss", "points"],
                AtTheTent(Mood.Day, bearded),
                new Instead { of = bearded }, Friend("fox", -300, Pose.Laugh, 1.3f, wears: Dyed("nightcap", TrueRed)).Behind(Pic(Fluff, 0, 0, 0), .4f, .8f), Pic("🎁", 170, -220, 300), Pic("🎁", 385, -275, 190)) with { Reply = "Ho, ho, ho! Who wants a present?" },
            Reads("I've got a heavy ball. What am I going to play?", "bowling", ["funfair", "candy floss", "bowling"],
                View(Place.Beach, 1.3f, Mood.Day, Lane(200, 620), Pins(200, -110, 1), rolls),
                new Instead { of = rolls }, Lane(200, 620), Pic("🐘", -540, -20, 820).Mirrored().Moves(-500, -20, .1f, .6f), Pic("🎱", -170, -270, 260).Moves(-100, -270, .2f, 2).Turns(-90, .2f, 2),
                Group("pins", 230, -110, 0, 0, Standing(10, Scared)).Wobbles(4, .1f)) with { Reply = "They're shaking already." },
            Reads("What does Mei want to hit?", "target", ["target", "roller coaster", "prize"],
                View(Place.Meadow, 1.3f, Mood.Day, Scenic.Plank(20, 20, 40, 800), Scenic.Plank(0, 425, 560, 36), mei, Stands(-250, 0), Pic(Target, -250, 0, 430).Floating(), dry),
                new Instead { of = mei }, new Instead { of = dry }, Friend("mei", -700, Pose.Cheer, 1.2f), Pic("💥", -250, 0, 400).Floating(), Pic("🥎", -250, 0, 240).Floating(),
                Friend("bear", 230, Pose.Shrug, .8f).Feels(Feeling.Surprised), Pic("💧", 90, 20, 80).Floating(), Pic("💧", 375, 50, 80).Floating(), Pic("🪣", 230, 150, 230).Floating().Turned(180)) with { Reply = "Right in the middle! Sorry, Bear." },
            Reads("Rabbit has 12. Twelve what?", "points", ["bowling", "points", "funfair"],
                Page(Place.Market, counted, Stands(60, 60), Flat("board", 60, 60, 700, 430, "#2F7D5C", 30),
                    Pic("🐻", -110, 160, 190), Text("8", 190, 170, 160, 300, color: Color.White, weight: 800), Pic("🐰", -110, -40, 190), written),
                new Instead { of = counted }, Friend("rabbit", -600, Pose.Ears, 1.15f), new Instead { of = written }, Text("14", 190, 170, -40, 300, color: Color.Yellow, weight: 800).Comes(.2f)) with { Reply = "And two more for her ears!" },
            Reads("The winner gets this teddy. It's the …", "prize", ["points", "funfair", "prize"],
                Page(Place.Circus, snail, teddy),
                new Instead { of = snail }, new Instead { of = teddy }, Pic(Prize, -160, -70, 700), Friend("snail", -160, size: .85f, y: 180).Floating()) with { Reply = "Snail won it. Now Teddy has a hat!" },
        ];
        (string Line, Node Page)[] told =
        [
            ("There are three stalls.", Page(Place.Market, Booth(-620, Color.Red, Target, .98f, Seller("mei")), Booth(0, Color.Blue, "🦆", .98f, Seller("jun")), Booth(620, Color.Purple, Floss, .98f, Seller("panda")))),
            ("At the first one, you throw at a target.", Page(Place.Market, Booth(300, Color.Red, Target, 1.25f), Friend("mei", -520, Pose.Throw, 1.4f, holds: "empty hands").FacingRight(), Pic("🥎", -160, 220, 150).Floating().Moves(60, 240, .5f, 1.5f))),
            ("At the second one, you fish for ducks.", View(Place.Market, 1.3f, Mood.Day,
                AsOne(Scenic.Awning(0, 562, 1980, 15, Color.Blue)),
                Scenic.Oval(230, -285, 1560, 380, "#E8B98A", "#C98E5C"), Scenic.Oval(230, -275, 1480, 330, "#9BDDF8", "#57BFF5"),
                Pic("🦆", 360, -120, 330).Floating(), Pic("🦆", 700, -120, 330).Floating(), Ripple(360, -262), Ripple(700, -262), Friend("pip", -610, Pose.Fish, 1.45f, holds: "🦆").FacingRight(),
                Pic("🦆", -166, -70, 290).Floating(), Scenic.Stroke("M -26 0 A 26 26 0 1 1 26 0 A 26 26 0 1 1 -26 0", 14, "#FFC93C").At(-180, 72))),
            ("At the last one, Bear eats.", AtTheCounter(Mood.Day, Color.Purple, [Friend("bear", -330, Pose.Eat, 1.9f, -830, Floss).Floating()], Pic(Floss, 640, -10, 560).Floating(), AsOne(SideBySide(4, 90).Select((x, i) => Pic(BareStick, 270 + x, -180, 250).Floating().Turned(i * 14 - 20))))),
        ];
        // The pages are taken from the same array that AskOnPages gets below, in the same order.
        // Building the questions a second time for this would leave the part holding pages that
        // never stand in the scene.
        var quiz = new C10_L18_V31 { sprite = [.. asked.Select(a => a.Page)] };
        // The node is kept in a variable since it is needed twice: as the quiz field of the part,
        // and as the last child of the scene.
        var after = Later("quiz", By(quiz, () => AskOnPages(Place.Market, "jun", asked)));
        // Each told line becomes one Data with one page, one text and one sound. Text and sound
        // both come from t.Line, so changing a sentence changes what is read and what is spoken
        // together.
        var part = new C10_L18_V3
        {
            quiz = after,
            data = [.. told.Select(t => new Data { obj = Later(t.Page), txt = [t.Line], sound = [Spoken(t.Line)] })],
        };
        // The four told pages come first and the quiz last, five children in all. They are read
        // back from part.data and not made again, so the part and the scene share them.
        return On(Place.Market, Scene(part, [.. part.data.Select(d => d.obj), after]));
    }

    /// <summary>A counter below a striped roof. It stands on the ground, and further away where it is small.</summary>
    static Node Booth(float x, Color colour, Sprite? sells, float size = 1, Node? seller = null) => AsOne(
    [
        .. new[] { -245, 245 }.Select(side => Scenic.Box(side, 45, 36, 640, 6, "#C98E5C", "#A9704A")),
        seller,
        .. seller is null
            ? new[] { Scenic.Oval(0, -165, 600, 44, "#3A274055"), Scenic.Box(0, -60, 570, 220, 24, "#E8B98A", "#B97B4E"), Scenic.Box(0, 50, 610, 46, 20, "#F7D3A0", "#D9A56B") }
            : [Scenic.Box(0, -170, 590, 220, 40, colour.Lighter(.1f), colour.Darker(.2f)), Scenic.Box(0, -62, 620, 46, 20, "#F7D3A0", "#D9A56B")],
        sells is null ? null : Pic(sells, seller is null ? 0 : 145, seller is null ? 205 : 115, seller is null ? 320 : 310).Floating(),
        .. Scenic.Awning(0, 430, 640, 6, colour),
    ]).Sized(size).At(x, -370 + 165 * size + Math.Max(0, 1 - size) * 300);

    /// <summary>
    /// The place is in Booth's own measure, so the seller grows and moves with the stall. At -135
    /// there is room for the goods, which Booth puts at 145 as soon as there is a seller, and at 0
    /// when there is none. Booth lists the seller before the counter, so the counter stands in
    /// front of the legs.
    /// </summary>
    static Node Seller(string who) => Friend(who, -135, Pose.Stand, .92f, -270).Floating();

    /// <summary>
    /// A match of eight throws on ten pages: a greeting, Pip's four, a page between the players,
    /// and Snail's four. The board with the scores is one node beside the pages, not a part of each
    /// page, so it can go on filling up from throw to throw.
    /// </summary>
    public Node V5()
    {
        // The height of everything on the score board: its ground, the balls, the pills and the
        // numbers. It has to stay a constant, because PipsPoints is a static local function and
        // could not use an ordinary local variable.
        const float board = 440;
        // Where the three choices stand, from left to right, with the player to the left of them.
        // Names are paired with these by Zip, which stops at the shorter list, so a fourth name
        // would drop out without an error. Bowls also gives them to Alley, so lanes and pins stay
        // in line.
        float[] places = [-130, 300, 730];
        // The order is the order of the throws, and both players throw these four in turn. The
        // index is also the column on the board: the balls stand at 12, 182, 352 and 522.
        Sprite[] thrown = ["🥎", "🎱", "⭕", "🏀"];
        // The board comes with the first throw, and shows what else will be thrown.
        var scores = Group("scores", 0, 0, 0, 0, [Flat("board", 415, board, 960, 170, "#F6F1E2", 40), .. thrown.Select((ball, i) => Pic(ball, 12 + i * 170, board, 78).Lit("#FFFFFF66"))]);
        // Each player has four throws, and every one is written on the board.
        QuestionPage[] throws =
        [
            Hello("Here's Pip! Her arms are short, but her heart is big.",
                View(Place.Market, 1.6f, Mood.Day, Friend("pip", 0, Pose.Stand, 1.6f, -400), Pic("❤️", 0, -185, 310).Floating())),
            Pips("She aims at the red target.", "red target", "Hit! Five points!", Place.Castle, "🥎", Pose.Cheer, ["blue target", "red target", "yellow target"], (shield, x) => Knight(shield, x, Feeling.None),
                x => [Knight("red target", x, Feeling.Surprised).Wobbles(4, .6f), Pic("💥", x, -205, 400).Floating().Appears(.6f), Pic("🥎", -440, 0, 240).Floating().Moves(x, -205, .1f, .5f)]),
            Bowls("She rolls at the lane with three pins.", "Clack, clack, clack!"),
            Pips("The ring lands on something that quacks.", "🦆", "Now it has a necklace.", Place.Bathroom, "⭕", Pose.Laugh, ["🐳", Dyed("🐟", "#FF9B3D"), "🦆"], (who, x) => Pic(who, x, -10, 400).Floating(),
                x => [Pic("⭕", -440, 200, 190).Floating().Moves(x - 60, 210, .1f, .5f).Leaves(.6f), Round(x - 73, 10, 93, 32, Pic("🦆", x, -10, 400).Floating()).Appears(.6f)],
                Near("long bath", 300, -250, 1300), Near("long bath front", 300, -250, 1300)),
            Pips("It falls into something for your head.", "🎩", "Hey, says the rabbit in the hat!", Place.Theatre, "🏀", Pose.Mouth, ["📦", "🧺", "🎩"], (thing, x) => Pic(thing == "🎩" ? OpenHat : thing, x, -135, 490),
                x => [Pic(OpenHat, x, -135, 490), Friend("rabbit", x, Pose.Refuse, .72f, -165).Floating().Feels(Feeling.Angry), Pic("💫", x - 130, 200, 170).Floating().Appears(.5f), Pic("🏀", -440, 0, 240).Floating().Moves(x, 250, .1f, .4f).Moves(x - 215, -270, .5f, .4f), Pic(HatFront, x, -135, 490).Floating()]),
            Hello("Pip has fifteen points. Now it's Snail!", AtTheTent(Mood.Evening, PipsPoints(), Pic(Prize, 480, -30, 680), Friend("snail", -280, size: 1.9f))),
            Burrows("Her ball rolls down to somebody with long ears.", "Bonk! It only took an hour."),
            RunAway("Three pins see her ball, and run away.", "Three points for running!"),
            Hats("Her ring lands on somebody who cooks.", "Now his hat has a belt."),
            Mouths("Her last ball flies into the biggest mouth.", "Yum! Sixteen points. Snail wins!"),
        ];
        // What the eight throws are worth, in the order of the pages: the first four are Pip's,
        // the last four Snail's. They add up to 5 + 3 + 2 + 5 = 15 and 6 + 3 + 5 + 2 = 16. Those
        // sums are also said in the lines and replies, and the 15 is written out in PipsPoints, so
        // a change here has to be made there too.
        int[] worth = [5, 3, 2, 5, 6, 3, 5, 2];
        // The arrays don't run side by side: obj has ten pages, ValueGroup has eight values, and
        // the other two have four each, one for each kind of ball. Throw i belongs to column i %
        // 4, so Snail's first throw, i = 4, is written at 88 like Pip's first. A sum comes at i =
        // 3 and i = 7, from the four values that end there. The pill stands at 50, halfway between
        // the ball at 12 and the number at 88.
        var part = new C10_L18_V5
        {
            obj = [.. throws.Select(t => t.Page)],
            // What is thrown now is lit on the board, above what it was worth. The last throw brings the sum.
            BtnGroup = [.. thrown.Select((_, i) => Later(Pill("now", 50 + i * 170, board, 164, 150, "#FFE27A")))],
            StrikeGroup = [.. thrown.Select((ball, i) => Later(Pic(ball, 12 + i * 170, board, 78)))],
            ValueGroup = [.. worth.Select((points, i) => Later(AsOne(
                Text($"{points}", 90, 88 + i % 4 * 170, board, 110, color: Color.Ink, weight: 800),
                i % 4 == 3 ? Text($"= {worth[(i - 3)..(i + 1)].Sum()}", 120, 770, board, 260, color: Color.Red, weight: 800) : null)))],
        };
        // AskOnPages gets the same array that part.obj was made from, so the pages in the part are
        // the pages that are asked.
        var scene = By(part, () => AskOnPages(Place.Market, "zarir", throws));
        // The order matters, as later pieces lie in front: first the yellow pills, then the balls,
        // then the numbers. They go into the group and not straight into the scene, so an Instead
        // that points at the group covers them as well.
        foreach (var piece in part.BtnGroup.Concat(part.StrikeGroup).Concat(part.ValueGroup)) scores.Add(piece);
        // The board hangs in the scene once, after the pages, so it lies in front of them. The
        // Hello pages only refer to it and don't own it.
        scene.Add(scores);
        return scene;

        // Snail has them before her eyes.
        static Node PipsPoints() => AsOne(Flat("board", -335, board, 400, 170, "#F6F1E2", 40), Pic("🐥", -430, board, 130), Text("15", 120, -265, board, 200, color: Color.Ink, weight: 800));

        // A page on which somebody only tells something. It adds to the node it is given, so each
        // call needs a page of its own. The Instead points at the score board, which hangs in the
        // scene and not on this page; so scores must have been made before the first Hello is
        // called.
        QuestionPage Hello(string line, Node page)
        {
            page.Add(new Instead { of = scores });
            return new(line, "", page);
        }

        // Three are there, and something happens to one of them.
        QuestionPage Game(Backdrop where, string line, string answer, string reply, string[] three, Func<string, float, Node> look, Func<float, IEnumerable<IPiece?>> happens, Node? behind, Node? ready, Node? before)
        {
            // Each name gets its place and its look here, just once, and is then sorted by whether
            // it is the answer. For "red target", the second of three, the lookup has one thing at
            // 300 under true, and those at -130 and 730 under false.
            var things = three.Zip(places, (name, x) => (Name: name, X: x, Look: look(name, x))).ToLookup(thing => thing.Name == answer);
            // Single makes a wrong list fail at once: it throws if the answer is misspelled,
            // missing, or there twice.
            var right = things[true].Single();
            // The order is from back to front: scenery, player, the two wrong things, the right
            // one, and what stands before them all. The right one comes after its neighbours, so
            // what happens to it isn't hidden by them. What happens takes the place of its look,
            // which is why callers draw the thing again if it is to be seen afterwards.
            return new(line, answer, Page(where, [behind, ready, .. things[false].Select(thing => Spot(thing.Name, thing.X, -90, 410, 560, thing.Look)),
                Spot(answer, right.X, -90, 410, 560, right.Look, happens(right.X)), before]), reply);
        }

        // One throw of Pip's, for every game but bowling. She waits with the thing in her hands,
        // and afterwards stands at the same place in another pose with nothing in them, while
        // lands draws the thing in flight. Flights start at -440, near her hands. Times have to
        // fit: a ball that sets off at .1 and takes .5 arrives at .6, so the bang appears at .6.
        QuestionPage Pips(string line, string answer, string reply, Place place, Sprite flies, Pose then, string[] three, Func<string, float, Node> look, Func<float, IPiece[]> lands, Node? behind = null, Node? before = null)
        {
            // Made here and not inside the list, because the Instead in the next line and the page
            // in Game both need this very node.
            var ready = Friend("pip", -640, Pose.Hold, 1.35f, holds: flies);
            return Game(new(place), line, answer, reply, three, look, x => [new Instead { of = ready }, Friend("pip", -640, then, 1.35f), .. lands(x)], behind, ready, before);
        }

        // One throw of Snail's. Pip's fifteen points are always put behind, together with the
        // scenery if there is any. Unlike in Pips, nobody is taken away here: the caller hands in
        // who waits, and its happens has to name what should go. Hats gives no ready at all, as
        // Snail stands before the wall there.
        QuestionPage Snails(Place place, Mood hour, string line, string answer, string reply, Node? ready, string[] three, Func<string, float, Node> look, Func<float, IPiece[]> happens, Node? behind = null, Node? before = null) =>
            Game(new(place, hour), line, answer, reply, three, look, happens, AsOne(PipsPoints(), behind), ready, before);

        // They look over their shields.
        static Node Knight(string shield, float x, Feeling feels) => AsOne(
            Friend(shield switch { "blue target" => "bear", "red target" => "panda", _ => "fox" }, x, Pose.Stand, 1.05f).Feels(feels), Pic(shield, x, -205, 370).Floating());

        // Bowling doesn't go through Game, because its answers are numbers of pins and Pip changes
        // her place too, from -640 to -730, to give the ball a push.
        QuestionPage Bowls(string line, string reply)
        {
            var ready = Friend("pip", -640, Pose.Hold, 1.35f, holds: "🎱");
            // The more pins, the smaller they are, so that each rack fits into a spot of 420 by
            // 440: three at 1.12, six at .86, and ten, the last case, at .68. Three pins also
            // stand a little higher, at -105.
            static Node Rack(int count, float x) => Group("pins", x, count == 3 ? -105 : -130, 0, 0, Standing(count)).Sized(count switch { 3 => 1.12f, 6 => .86f, _ => .68f });
            // Zip puts six pins at -130, three at 300 and ten at 730. The test for 3 must agree
            // with the "3" given as the answer, since only that spot gets something to happen.
            // There the rack gives way to Fallen pins, and the ball rolls from -400 to the middle
            // of the rack. The answers of the others are their counts as text, "6" and "10".
            return new(line, "3", Page(Place.Room, [Alley(places), ready, .. new[] { 6, 3, 10 }.Zip(places, (count, x) => count == 3
                ? Spot("3", x, -120, 420, 440, Rack(3, x), new Instead { of = ready }, Friend("pip", -730, Pose.Push, 1.25f).AtIt().FacingRight().Feels(Feeling.Happy), Pic("🎱", -400, -300, 240).Floating().Moves(x, -30, 0, .5f), Fallen(3, x, -345, 1, most: 1))
                : Spot($"{count}", x, -120, 420, 440, Rack(count, x)))]).Bare(), reply);
        }

        // The ball rolls down a pipe to the holes. Its flight has two legs which must join: from
        // .1 it takes .4 to reach the end of the pipe at -430, -280, and the second leg starts at
        // .5. Rabbit is the first of the three, so x is -130 and the ball stops at -300, just by
        // the hole.
        QuestionPage Burrows(string line, string reply)
        {
            // The ball is both a part of ready and a node with a name. The Instead points at the
            // ball alone, so Snail stays on the tower while the ball is drawn again in flight.
            Node ball = Pic("🥎", -560, 110, 190).Floating(), ready = AsOne(Friend("snail", -770, size: 1.05f, y: 15).Floating(), ball);
            // The order makes the depth: earth, dark hole, the one who lives there, and then the
            // grass, which covers the lower edge.
            static Node Home(Sprite who, float x) => AsOne(
                Scenic.Oval(x, -165, 440, 470, "#C98F5E", "#7F5233"), Scenic.Oval(x, -160, 350, 370, "#3A2740", "#1E1426"), Pic(who, x, -150, 330).Floating(),
                Scenic.Oval(x, -375, 450, 110, "#8FCB5C", "#5E9E3E"));
            // Home is drawn once more for Rabbit, because what happens replaces the look of the
            // spot. The clock comes at .7, and the sleep only at .9, after the ball has arrived at
            // .8.
            return Snails(Place.Hills, Mood.Evening, line, "🐰", reply, ready, ["🐰", "🐭", "🐻"], (who, x) => Home(who, x),
                x => [new Instead { of = ball }, Home("🐰", x), Pic("💤", x + 150, 130, 170).Floating().Comes(.9f), Pic("⏰", x - 120, 110, 200).Floating().Comes(.7f), Pic("🥎", -560, 110, 190).Floating().Moves(-430, -280, .1f, .4f).Moves(x - 170, -290, .5f, .3f)],
                AsOne(Scenic.Plank(-900, -185, 36, 380), Scenic.Plank(-670, -185, 36, 380), Scenic.Plank(-785, -90, 230, 30), Scenic.Plank(-785, -200, 230, 30), Scenic.Plank(-780, 0, 300, 36),
                    Scenic.Stroke("M -650 -2 C -520 0 -570 300 -400 348", 72, "#2F7DD1", "#1F5FA8"), Scenic.Stroke("M -650 -10 C -520 -8 -570 288 -400 336", 44, "#A5DBFF", "#62B6F5")));
        }

        // Here the pins run before the ball gets there, so the ball is in ready and no Instead
        // points at it: it goes on rolling slowly, from -455 to -435.
        QuestionPage RunAway(string line, string reply)
        {
            // The three are awake and shaking from the start, and the others sleep, so the picture
            // gives a hint. Scared and Dozing are handed to Standing as functions that draw one
            // pin; the last case, for "1", calls Dozing itself.
            static Node Crowd(string count, float x) => count switch
            {
                "3" => Group("pins", x, -90, 0, 0, Standing(3, Scared)).Sized(1.15f).Wobbles(3, .1f),
                "6" => Group("pins", x, -120, 0, 0, Standing(6, Dozing)).Sized(.9f),
                _ => Dozing(x, -95, .88f),
            };
            // The three pins are drawn singly, as each needs legs of its own. Their bobbing starts
            // at 0, .15 and .3, so they don't run in step. The legs come before the pin in the
            // list, which hides where they begin.
            return Snails(Place.Street, Mood.Night, line, "3", reply, AsOne(Friend("snail", -740, size: 1.25f), Pic("🎱", -455, -230, 260).Moves(-435, -230, 0, 5)), ["1", "6", "3"], Crowd,
                x => [AsOne(SideBySide(3, 140).Select(side => side - 40).Select((side, i) => AsOne(
                    Scenic.Cord("#4A4560", 20, new(x + side - 25, -200), new(x + side - 70, -290), new(x + side - 110, -270)), Scenic.Cord("#4A4560", 20, new(x + side + 25, -200), new(x + side + 60, -300), new(x + side + 100, -300)),
                    Scared(x + side, -40, .66f)).Bobs(0, 50, .15f * i))), Pic("💨", x - 240, -290, 150).Floating()],
                Lamplight(300, -60, 1700));
        }

        // Snail isn't in ready but in the last layer, after the wall and the grass, because she
        // stands on the near side of the wall. The ring lies there too, so the Instead only has to
        // name the ring.
        QuestionPage Hats(string line, string reply)
        {
            // The owl is given a hat to wear, and the other two are drawn by their names alone.
            // All stand at -490, so that the wall, which comes later in the list, hides them from
            // below. The same function draws the cook again inside the ring.
            static Node Wearer(string who, float x) => who == "owl" ? Friend("owl", x, Pose.Stand, 1.22f, -490, wears: "🎓").Floating() : Friend(who, x, Pose.Stand, .92f, -490).Floating();
            // Named, because it lies in the front layer and is also what the Instead points at.
            var ring = Pic("⭕", -420, -250, 200);
            // They look over the castle's wall.
            return Snails(Place.Castle, Mood.Evening, line, "👨🏻‍🍳", reply, null, ["🤴", "👨🏻‍🍳", "owl"], Wearer,
                x => [new Instead { of = ring }, Round(x, 89, 161, 42, Wearer("👨🏻‍🍳", x))], null, AsOne(Wall(-190), Scenic.Box(0, -450, 2000, 260, 0, "#9BD66B", "#6FAE46"), AsOne(new[] { -300f, 70, 440, 810 }.Select((x, i) => Near(i % 2 == 0 ? "bush" : "wildflowers", x, -345, 250))), Friend("snail", -700, size: 1.4f, y: -375), ring));
        }

        // The last throw, so it ends with the cup and confetti. The ball leaves at .1 and takes
        // .5, and the bear's face starts to wobble at .6, when it arrives.
        QuestionPage Mouths(string line, string reply)
        {
            static Node Face(string name, float x)
            {
                // Only the two names the switch spells out get their own head and mouth. The last
                // case takes any other name, so a misspelled one would show the tiger.
                var (head, wide, high) = name switch { "small mouth" => ("🐭", 56f, 46f), "big mouth" => ("🐻", 260, 140), _ => ("🐯", 120, 80) };
                // The mouth is laid over the head, and its middle moves right by a quarter of its
                // width: for the big one that is x - 130 + 65, so x - 65. The ball in the answer
                // flies to x - 65 as well, so a change to the width or to this sum needs a change
                // there.
                return AsOne(
                    Pic(head, x, -20, 590).Floating(),
                    AsOne(Scenic.Oval(0, 0, wide + 26, high + 24, "#FFE3D0", "#E8A98F"), Scenic.Oval(0, 0, wide, high, "#8C2A40", "#4A1020"), Scenic.Oval(0, -high * .3f, wide * .6f, high * .34f, "#FF8FA3", "#E8637A")).At(x - 130 + wide * .25f, -195));
            }
            // Snail and the ball go away together here, so the answer has to draw Snail again at
            // the same place and size; otherwise she would be missing when she wins.
            var ready = AsOne(Friend("snail", -740, size: 1.4f, y: -290).Floating(), Pic("🏀", -465, -160, 200).Floating());
            return Snails(Place.Circus, Mood.Evening, line, "big mouth", reply, ready, ["small mouth", "big mouth", "middle mouth"], Face,
                x => [new Instead { of = ready }, Friend("snail", -740, size: 1.4f, y: -290).Floating(), Pic("🏆", -795, 110, 220).Floating().Comes(.7f), Face("big mouth", x).Wobbles(5, .6f), Pic("🏀", -465, 60, 165).Floating().Moves(x - 65, -200, .1f, .5f), new Confetti()],
                null, Counter);
        }
    }

    // Fox tries everything, and each ride eats a ticket.
    public Node V6()
    {
        // A function and not a shared node: each Wish needs a new Fox for its own page and its own
        // Instead.
        static Node Fox(Pose pose) => Friend("fox", -660, pose, 1.3f, -390);
        // A row of tickets from the left, 135 apart, starting at -400. With 0 it has no pictures
        // in it, which happens at the last ride.
        static Node Left(int tickets) => AsOne(Enumerable.Range(0, tickets).Select(i => Pic(Ticket, -400 + i * 135, 465, 118).Floating()));
        // A square spot. The wrong ride is made without anything that happens, and only the right
        // one gets pieces for it.
        static Node Ride(string name, float x, float y, float size, Node waits, params IEnumerable<IPiece?> with) => Spot(name, x, y, size, size, waits, with);
        // At the top of the wheel, far above the roofs: one window is lit.
        static Node Gondola(string who) => AsOne(
        [
            .. new[] { (Y: -95f, Size: 90f, Many: 22), (-165, 130, 16), (-265, 190, 11), (-400, 270, 8) }.SelectMany(row => SideBySide(row.Many, row.Size * .98f).Select((x, i) => Pic((i + row.Many) % 3 == 1 ? "🏡" : i % 5 == 3 ? "⛪" : "🏠", x, row.Y, row.Size).Floating())),
            .. new[] { -290f, 290 }.Select(x => Scenic.Box(x - 440, 180, 34, 560, 17, "#FFE27A", "#E0912A")),
            Friend(who, -440, Pose.Point, 1.2f, -235).FacingRight().Floating(),
            Scenic.Box(-440, -130, 660, 270, 110, "#B79BF2", "#6B4DA8"), Scenic.Box(-440, -10, 710, 60, 30, "#FFE27A", "#E0912A"),
            .. SideBySide(3, 190).Select(x => Pic("⭐", x - 440, -140, 130).Floating()),
            Scenic.Oval(470, 110, 700, 640, "#FFF6E2", "#E8C58F"), Scenic.Oval(470, 110, 640, 580, "#FFE9A8", "#FFC05C").Edged(26, "#B97B4E"),
            Near("wooden bed", 470, 20, 520), Pic("🧸", 480, 125, 260).Floating(),
            .. new[] { (150f, -265f, 60f), (70, -320, 36) }.Select(dot => Scenic.Oval(dot.Item1, dot.Item2, dot.Item3, dot.Item3, "#FFF6E2", "#F2D9A8")),
        ]);
        // Upside down in a loop.
        static Node Loop(string shouts, string cheers) => AsOne(
            Scenic.Oval(0, -110, 1240, 1060, "#FFFFFF00").Edged(56, "#7A5BB5"), Scenic.Oval(0, -110, 1220, 1040, "#FFFFFF00").Edged(30, Color.Red),
            Car(_ => 0, 0, Rider(shouts, Pose.Shout, -175), Rider(cheers, Pose.Cheer, 175)).Sized(1.05f).Turned(180).At(0, 385),
            AsOne(new[] { (-330f, -250f, 30f), (20, -310, -20), (310, -230, 55) }.Select(at => Pic(Ticket, at.Item1, at.Item2, 130).Floating().Turned(at.Item3).Bobs(0, -40, .1f))));
        // It takes its own x, so the picture can stand in its Ride at -40. The posts are at 235 on
        // either side, within a base of 560, and the horse comes after them in the list and so
        // stands before them.
        static Node Roundabout(float x) => AsOne(
        [
            Scenic.Oval(x, -335, 560, 110, "#FF8F98", "#C23B45"), Scenic.Oval(x, -322, 520, 80, "#FFE9C9", "#F2C795"),
            .. new[] { -235f, 235 }.Select(side => Scenic.Box(x + side, -90, 26, 470, 13, "#FFE27A", "#E0912A")),
            Pic("🎠", x, -110, 400).Floating(), .. Scenic.Awning(x, 190, 560, 7, Color.Purple), Scenic.Oval(x, 215, 90, 90, "#FFE27A", "#E0912A"),
        ]);
        // Each ride takes one ticket.
        static QuestionPage Wish(string line, Place place, Mood hour, int tickets, Pose pose, (string Name, float X, float Y, float Size, Node Waits) best, Node other, string reply, Node? set, params IPiece?[] then)
        {
            // The ticket that gets used is drawn apart from the row, at the place the row would
            // have given it: with six tickets the row has five, and the last one is at -400 + 5 *
            // 135 = 275. This way it can go alone, and the others stay in view.
            Node fox = Fox(pose), last = Pic(Ticket, -400 + (tickets - 1) * 135, 465, 118).Floating();
            // After the right answer Fox, the other ride and the ticket go, and then fills the
            // stage. What is in set stays, such as the houses, the lane or the lamplight, so a
            // picture in then has to suit it.
            return new(line, best.Name, View(place, 1.3f, hour, set, Left(tickets - 1), last, fox, other,
                Ride(best.Name, best.X, best.Y, best.Size, best.Waits, [new Instead { of = fox }, new Instead { of = other }, new Instead { of = last }, .. then])), reply);
        }
        // The part has no fields to fill, so the pages can be made right inside the lambda. The
        // ticket numbers are written by hand and must go down by one from Wish to Wish, 6 to 1.
        // The words depend on them too: the roller coaster starts with 4, and Fox then says that
        // he has three left.
        return By(new C10_L18_V6(), () => AskOnPages(Place.Meadow, "fox",
            new("I've got six tickets!", "", AtTheTent(Mood.Evening, Friend("fox", -230, Pose.Hold, 1.45f, -400, holds: "empty hands"), Pic(Fan, -230, -90, 450).Floating())),
            new("And I've got one tummy. Help me to choose!", "", View(Place.Market, 1.5f, Mood.Evening, Friend("fox", 0, Pose.Hold, 1.45f, -400, holds: "empty hands").Feels(Feeling.Hungry), Pic("🍿", -600, -70, 640), Pic(Floss, 610, -20, 740))),
            Wish("I want to see the whole town from above.", Place.Meadow, Mood.Evening, 6, Pose.PointUp, ("big wheel", 460, 40, 840, Pic("🎡", 460, 50, 900)), Ride("tent", -150, -170, 400, Pic("🎪", -160, -160, 420)), "I can see my window!", AsOne(SideBySide(6, 190).Select((x, i) => Pic(i % 2 == 0 ? "🏠" : "🏡", 470 + x, -190, 200).Floating())), Gondola("fox")),
            Wish("I want something sweet on a stick.", Place.Market, Mood.Evening, 5, Pose.Mouth, ("candy floss", -30, 0, 600, Booth(-30, Color.Purple, Floss, .98f)), Ride("popcorn", 605, 0, 600, Booth(605, Color.Red, "🍿", .98f)), "Now I'm a pink fox.", null, Pic(Dyed(Doing("fox", Pose.Eat, Floss).Name, "#FF8FC4"), 0, 0, 900)),
            Wish("I want to rush down a hill and scream!", Place.Meadow, Mood.Evening, 4, Pose.Cheer, ("roller coaster", 570, -50, 680, Pic(Coaster, 560, -50, 720)), Ride("roundabout", -40, -80, 560, Roundabout(-40)), "Again! … Oh. I've only got three tickets.", null, Loop("fox", "panda")),
            Wish("I want to roll a heavy ball.", Place.Room, Mood.Day, 3, Pose.Beg, ("bowling", 130, -70, 560, Pic(Bowling, 130, -80, 600)), Ride("target", 690, 20, 500, AsOne(Stands(690, 20), Pic(Target, 690, 20, 470).Floating())), "These shoes are much too big.", Alley([]),
                Alley([520], 1.5f), Friend("fox", -330, Pose.Shrug, 1.3f, -330).Floating().Feels(Feeling.Surprised), Pic("👟", -560, -270, 470), Pic("👟", -130, -270, 470), Fallen(5, 520, -330, .6f), Pic("🎱", 520, -60, 240).Floating()),
            Wish("I'd like somebody to say boo.", Place.Meadow, Mood.Night, 2, Pose.Listen, (Ghost, 600, -40, 680, Pic(Ghost, 600, -50, 700)), Ride("train", 0, -120, 500, Pic("🚂", -10, -130, 500)), "The ghost was more scared than me.", Lamplight(600, -60, 1300),
                Pic(ScaredGhost, 430, -30, 760).Floating().Wobbles(4, .1f), Friend("fox", -330, Pose.Laugh, 1.25f)),
            Wish("I want to make a lot of noise.", Place.Meadow, Mood.Night, 1, Pose.Clap, ("drums", 20, -130, 480, Pic("scenery/drum", 20, -150, 480)), Ride("book", 630, -160, 480, Pic("📖", 630, -170, 480)), "Boom! Goodnight, funfair!", Lamplight(20, -60, 1500),
                Pic("🎪", -620, 50, 600).Floating().Wobbles(6, .2f), Pic("🎡", 630, 160, 860).Floating().Wobbles(4, .2f), AsOne(new[] { 520f, 760, 1000 }.Select(wide => Scenic.Oval(0, -40, wide, wide * .8f, "#FFFFFF00").Edged(16, "#FFE27A99"))),
                Friend("fox", 0, Pose.Drum, 1.4f, -370).Floating(), Pic("scenery/drum", 0, -190, 560))));
    }

    /// <summary>What happens when one more thing goes on the lorry: it sinks, it needs a wheel, it needs friends who push.</summary>
    static Node[] Packed(string answer) => answer switch
    {
        Gate => [Lorry(Pic("🎡", -300, 430, 600).Floating(), Pic("🎪", 90, 335, 390).Floating()).Sized(1.2f).At(130, -300).Turned(11), Friend("pip", -770, Pose.Head, 1.25f).Feels(Feeling.Surprised)],
        "candy floss" => [Lorry(Pic("🎡", -300, 430, 600).Floating(), Pic("🎪", 80, 335, 390).Floating(), Pic(Floss, 80, 610, 230).Floating()).Sized(1.05f).At(-200, -370), Friend("bear", 250, Pose.SitOnTheGround, .8f, 30).Floating()],
        "target" => [Lorry(Pic("🎡", -300, 430, 600).Floating(), Pic("🎪", 80, 335, 390).Floating(), Pic(Floss, 80, 610, 230).Floating()).Sized(1.05f).At(300, -370), Pic(Target, -120, -270, 250).Floating(), Pic("💥", -120, -270, 480).Floating().Leaves(.6f), Friend("mei", -640, Pose.Cheer, 1.4f)],
        "bowling" => [Lorry(Pic("🎡", -110, 430, 620).Floating(), AsOne(SideBySide(5, 150).Select(x => Asleep(x - 85, 400, .58f, 5))), AsOne(SideBySide(5, 150).Select(x => Asleep(x - 150, 320, .62f, -6))), Scenic.Box(-120, 230, 800, 190, 70, "#8FC9FF", "#4A7FD1"), AsOne(SideBySide(5, 150).Select((x, i) => Pic("⭐", x - 120, 205 + i % 2 * 50, 70).Floating()))).Sized(1.08f).At(270, -370), Friend("owl", -650, Pose.Hush, 1.4f)],
        Prize => [Truck(Prize).Sized(2).At(-560, -370), Friend("mouse", -330, Pose.Shout, 1, -42).Floating()],
        "roller coaster" => [Lorry(Pic("🎡", -290, 430, 600).Floating(), Car(_ => 165, 30, Rider("panda", Pose.Cheer))).Sized(1.05f).At(300, -370), Friend("jun", -770, Pose.PointUp, 1.25f).Feels(Feeling.Surprised)],
        Points => [Lorry(Pic("🎡", -220, 430, 600).Floating(), Pic(TenPoints, 110, 270, 290).Floating()).Sized(1.05f).At(310, -370), Friend("bear", -540, Pose.Push, 1.25f).AtIt().FacingRight()],
        _ => [Lorry(Pic("🎡", -300, 430, 600).Floating(), Pic("🎪", 80, 335, 390).Floating(), Pic(Floss, 80, 610, 230).Floating(), Pic(Prize, 430, 490, 270).Floating()).Sized(1.05f).At(-320, -370).Moves(-290, -370, 0, 4), Scenic.Cord("#F7E3B5", 16, new(250, -250), new(560, -190)), Friend("snail", 680, size: 1.5f).FacingRight().Moves(710, -370, 0, 4)],
    };

    /// <summary>
    /// Two opening pages, eight things for the lorry, two questions to read, and a goodnight. The
    /// pairs below give each thing its name as an answer and the picture it is shown with; the two
    /// are often the same, but Choose compares only the name with the answer.
    /// </summary>
    public Node V9()
    {
        (string, Sprite) gate = (Gate, Gate), balloon = ("balloon", "🎈"), floss = ("candy floss", Floss), lemon = ("lemon", "🍋"), apple = ("apple", "🍏"), target = ("target", Target), points = (Points, Points), bowling = ("bowling", Bowling), 
            prize = (Prize, Prize), ticket = ("ticket", Ticket), coaster = ("roller coaster", Coaster), horse = ("wooden horse", "🎠"), lolly = ("lollipop", "🍭");
        // Whoever waits on a page is made here, before the questions, so that page and Instead can
        // share the node. Player and winner look alike but are two nodes, one for each page. The
        // "?" is apart from the board, so the "10" can take its place at 190, 60.
        Node missed = Friend("fox", -640, Pose.Stand, 1.35f).Feels(Feeling.Sad), astray = AsOne(Flight(new(-440, 40), new(-300, 160), new(-290, -230)), Pic("🥎", -285, -320, 150)), still = Gong(110), asks = Friend("mei", -600, Pose.Ask, 1.4f), hidden = Text("?", 270, 190, 60, 400, color: Color.White, weight: 800),
            thrower = Friend("mei", -690, Pose.Hold, 1.35f, holds: "🥎"), player = Friend("snail", -740, size: 1.6f), winner = Friend("snail", -740, size: 1.6f), stuck = Friend("bear", -690, Pose.Head, 1.3f).Feels(Feeling.Surprised).Behind(Pic(Fluff, 0, 0, 0), .16f, .34f), hit = Friend("rabbit", -740, Pose.Throw, 1.05f, holds: "empty hands").FacingRight();
        // The six photos make two rows of three: i % 3 gives the column at -520, 0 or 520, and the
        // whole-number division i / 3 gives the row at 230 or -190. So the fifth, i = 4, is at 0,
        // -190. The cords are nine separate nodes which look the same and lie in the same place,
        // each with ten dark bulbs. Their places must match the lamps in WithLamps.
        var part = new C10_L18_V9
        {
            // The day comes back in pictures.
            images = [.. new Sprite[] { Gate, Coaster, Bowling, Target, Prize, Floss }.Select((picture, i) => Later(Panel("photo", (i % 3 - 1) * 520, 230 - i / 3 * 420, 400, 370, Color.White, new PopUp(), Pic(picture, 0, 0, 320))))],
            // Each right answer lights a lamp on this cord.
            BtGroups = [.. Enumerable.Range(0, 9).Select(_ => Later(AsOne([Scenic.Cord("#5B4A8C", 8, SideBySide(23, 50).Select(x => new Vector2(x - 70, Hangs(x) + 34))), .. SideBySide(10, 108).Select(x => Scenic.Oval(x - 70, Hangs(x), 50, 58, "#D5D2E4", "#A5A1BF"))])))],
        };
        // The page holds the very photos of the part, so it has to be made after the part.
        var memory = Page(Place.Market, part.images);
        // From the inside out: the quiz is made, WithLamps hangs the cords and lamps in it, and
        // WithCounter takes it together with the part and the goodnight view. The order of the
        // questions is part of the story. Packed draws each load afresh, and after the first three
        // answers the load has grown from wheel and tent to candy floss and then the target, so
        // changing their order would make things come and go.
        return WithCounter(WithLamps(By(part, () => AskOnPages(Place.Market, "pip",
            new("What a day! Do you remember everything?", "", memory),
            new("Now it all goes on the lorry. Help us!", "", UnderTheWheel(Mood.Evening, Lorry(Friend("snail", -130, size: 1.1f, y: 160).Floating()).Sized(1.25f).At(200, -370), Friend("zarir", -740, Pose.Beckon, 1.35f))),
            Choose("It comes once a year with lights and music.", Gate, "Oh no! The big wheel is too heavy!", null, [balloon, gate, lolly]),
            Choose("Bear's nose is pink and sticky. What did he eat?", "candy floss", "Sit at the front, Bear! Much better.", stuck, [apple, floss, lemon]),
            Choose("Which one has rings and a red middle?", "target", "Pop! Now the target is a wheel.", thrower, [prize, ticket, target]),
            Choose("Ten pins and a heavy ball. What does Snail play?", "bowling", "Shh! The pins are still asleep.", player, [lolly, bowling, ticket]),
            Choose("It's soft and brown. What did Snail win?", Prize, "Teddy wants to drive. Help, says Mouse!", winner, [ticket, prize, lolly]),
            Choose("It climbs slowly, and then everybody screams.", "roller coaster", "Panda is still in it!", null, [horse, floss, coaster]),
            Choose("Which board shows the points?", Points, "Ten points for pushing, Bear!", null, [("calendar", "calendar"), points, ("clock", "clock 7:30")]),
            Choose("Rabbit threw three balls. Which one was a hit?", Hit, "Snail pulls it all. See you next year!", hit, [("over", "over"), (Hit, Hit), ("under", "under")]),
            Reads("Fox missed. What does he say?", "I'll try again.", ["I've won!", "I'll try again.", "What a hit!"],
                View(Place.Meadow, 1.3f, Mood.Night, Lamplight(-100, 0, 1700), missed, still, astray),
                new Instead { of = missed }, new Instead { of = astray }, new Instead { of = still }, Friend("fox", -640, Pose.Ears, 1.35f), Gong(110), Pic("🥎", 110, -10, 140).Floating().Bobs(-60, 0, .2f), Pic("🎶", -330, 200, 190).Floating()) with { Reply = "Bonnng! That was the dinner gong." },
            Reads("Has Mei won? What does she ask?", "How many points?", ["Who is hungry?", "Where is my hat?", "How many points?"],
                View(Place.Circus, 1.3f, Mood.Day, asks, Stands(60, 60), Flat("board", 60, 60, 700, 430, "#2F7D5C", 30), Pic("🥎", -120, 60, 230), hidden),
                new Instead { of = asks }, new Instead { of = hidden }, Friend("mei", -600, Pose.Cheer, 1.4f), Text("10", 270, 190, 60, 400, color: Color.Yellow, weight: 800).Comes(.2f)) with { Reply = "Ten out of ten!" }))), part,
            View(Place.Meadow, 1.5f, Mood.Night, Lamplight(-380, 0, 1500), Lorry(Pic("🎡", -300, 430, 600).Floating(), Car(_ => 165, 70, Rider("panda", Pose.Wave)).Sized(.6f), Pic("soft light", 700, 130, 500).Floating()).Sized(.8f).At(400, -250).Moves(440, -250, 0, 5),
                Friend("snail", -380, size: 2.1f), Scenic.Oval(-445, 0, 230, 230, "#FFE27A", "#FFC93C").Edged(16, "#7A4B2E"), Pic(Prize, -445, -8, 200).Floating()))
            .Ends("snail", "Goodnight, funfair! Teddy, this is my house.");

        // The frame and the cords come first, and the gong covers the cord ends. They end at 170,
        // while the edge of the gong, 130 from its middle, is at about 192, so no gap shows.
        static Node Gong(float x) => AsOne(
            Scenic.Plank(x - 300, -20, 44, 700), Scenic.Plank(x + 300, -20, 44, 700), Scenic.Plank(x, 320, 690, 50),
            Scenic.Cord("#5B4A8C", 12, new(x - 130, 310), new(x - 130, 170)), Scenic.Cord("#5B4A8C", 12, new(x + 130, 310), new(x + 130, 170)),
            Scenic.Oval(x, -10, 480, 480, "#FFD54A", "#E09A1F").Edged(22, "#C47F17"), Scenic.Oval(x, -10, 190, 190, "#FFE89A", "#F2B93A"));

        // Somebody asks for one of three things, or these fill the stage. Whatever was right goes on the lorry, and something happens to it.
        QuestionPage Choose(string line, string answer, string reply, Node? who, IReadOnlyList<(string Name, Sprite Look)> things)
        {
            // What can't stand on a counter stands on the lawn.
            var onLawn = answer is Gate or Hit or "roller coaster";
            // The height on which things stand, lower for the lawn than for the counter. The
            // middle of a thing is half its size above it: 225 - 275 = -50 beside somebody, 300 -
            // 275 = 25 on a counter without anybody, and 300 - 370 = -70 on the lawn.
            var foot = onLawn ? -370 : -275;
            // With somebody on the left, the three things move to the right and get smaller. The
            // step must stay larger than the size or the spots would overlap: 452 for 450 wide,
            // and 620 for 600 wide.
            var (middle, apart, size) = who is null ? (0, 620, 600) : (262, 452, 450);
            // The spot is the same square for each thing, and only the picture in it is placed by
            // its kind. Most stand with their middle at half their size; the ticket uses .27 and
            // the prize .4 to sit lower, and the balloon and the lollipop have a fixed size of
            // 420. The three throws differ in where the ball ends: on the target, past its upper
            // right, or below it on the left.
            Node Waits(Sprite look, float x) => look.Name switch
            {
                Gate => Pic(look, x, 5, 790),
                "balloon" or "🎈" or "🍭" => Pic(look, x, foot + 205, 420),
                Hit => Thrown(x, new(x - 10, 90), 130),
                "over" => Thrown(x, new(x + 80, 370), 480),
                "under" => Thrown(x, new(x - 130, -310), -60),
                "calendar" => Leaf("Monday", x, -90, 0).Sized(1.35f),
                Ticket => Pic(look, x, size * .27f + foot, size),
                Prize => Pic(look, x, size * .4f + foot, size),
                _ => Pic(look, x, size / 2 + foot, size),
            };
            // The same sorting as in Game, with the places moved over by middle. Three places are
            // made, so a fourth thing would be dropped.
            var there = things.Zip(SideBySide(3, apart), (thing, x) => (thing.Name, thing.Look, X: x + middle)).ToLookup(thing => thing.Name == answer);
            // This has to be an array. It is gone through twice, for the page and for the
            // Insteads, and a Select on its own would make new spots each time, so the Insteads
            // would point at nodes that aren't on the page.
            Node[] others = [.. there[false].Select(t => Spot(t.Name, t.X, size / 2 + foot, size, size, Waits(t.Look, t.X)))];
            // Throws unless exactly one of the three has the answer as its name, so a wrong pair
            // shows up as soon as the scene is built.
            var right = there[true].Single();
            var stall = onLawn ? null : Counter;
            // Meanwhile it grows dark.
            var isDark = answer is not (Gate or "candy floss" or "target");
            // All but the place and the lamplight makes room for the lorry: both wrong things,
            // whoever asked, and the stall. Who and stall may be null, and then their Instead has
            // nothing to point at. An answer without a case of its own in Packed gets the last
            // picture there, with Snail pulling everything, which is how Hit gets it; so a new
            // question needs a new case.
            return new(line, answer, View(Place.Meadow, 1.3f, isDark ? Mood.Night : Mood.Evening, [isDark ? Lamplight(150, 0, 1700) : null, who, stall, .. others, Spot(answer, right.X, size / 2 + foot, size, size, Waits(right.Look, right.X),
                [.. others.Append(who).Append(stall).Select(gone => new Instead { of = gone }), .. Packed(answer)])]), reply);
        }

        // A target, and where the ball went.
        static Node Thrown(float x, Vector2 to, float over) => AsOne(
            Stands(x + 20, 60), Pic(Target, x + 20, 60, 340).Floating(), Flight(new(x - 210, -60), new(x - 120, over + 60), to), Pic("🥎", to.X, to.Y, 120).Floating());

        // The curve of the cord, lowest in the middle: 440 at 0, and about 492 at 540 to either
        // side. Callers give it the x from before they move things 70 to the left, so the lowest
        // point is seen at -70. The cords and the lamps both use it, which keeps the lamps on the
        // cord.
        static float Hangs(float x) => 440 + x * x * .00018f;

        // Adds to the scene it is given and returns that same scene, so it can stand inside the
        // call to WithCounter. It reads part.BtGroups, so the part must be ready by then.
        Node WithLamps(Node scene)
        {
            // The cords go in before the lamps, so that a lit lamp lies in front of its dark bulb.
            foreach (var cord in part.BtGroups) scene.Add(cord);
            // The row is the same as in the cords, ten lamps 108 apart, and a lit lamp of 62 by 72
            // covers a dark bulb of 50 by 58. Five colours are used in turn, so lamp 5 looks like
            // lamp 0. Names count from 0 and answers from 1: "lamp 9" has answer 10, the last of
            // the ten questions. Another question would need another lamp here and another bulb on
            // the cords.
            foreach (var (i, x) in SideBySide(10, 108).Index()) scene.Add(Named($"lamp {i}", AsOne(Pic("soft light", x - 70, Hangs(x), 150).Floating(), Scenic.Oval(x - 70, Hangs(x), 62, 72, Scenic.Strong[i % 5]))).With(answer: i + 1));
            return scene;
        }
    }
}
