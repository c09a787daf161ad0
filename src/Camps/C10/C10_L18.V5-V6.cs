/*
 * Builds two quizzes in pictures. V5 makes twenty pages for four players, an introduction and four
 * throws each, and a scoreboard whose pieces C10_L18_V5 shows by the question's number. V6 leads
 * Fox through six wishes, each of which costs a ticket. A page with cards has what waits, the
 * things to choose from, and what the right one sets off, where an Instead names the waiting piece
 * that has to go. Pages, throws and points are tied together by position alone, so a page that is
 * added or moved shifts all that comes after it.
 */
using static Kestova.Camps.AskedCards;

namespace Kestova.Camps;

// At each stall something flies, falls or is eaten.
public sealed partial class C10_L18
{
    /// <summary>A counter below a striped roof. It stands on the ground, and further away where it is small.</summary>
    static Node Booth(float x, Color colour, Sprite? sells, float size = 1, Node? seller = null) => AsOne(
    [
        .. new[] { -245, 245 }.Select(side => Box(side, 45, 36, 640, 6, "#C98E5C", "#A9704A")),
        seller,
        .. seller is null
            ? new[] { Oval(0, -165, 600, 44, "#3A274055"), Box(0, -60, 570, 220, 24, "#E8B98A", "#B97B4E"), Box(0, 50, 610, 46, 20, "#F7D3A0", "#D9A56B") }
            : [Box(0, -170, 590, 220, 40, colour.Lighter(.1f), colour.Darker(.2f)), Box(0, -62, 620, 46, 20, "#F7D3A0", "#D9A56B")],
        sells is null ? null : Pic(sells, seller is null ? 0 : 145, seller is null ? 205 : 115, seller is null ? 320 : 310),
        .. Awning(0, 430, 640, 6, colour),
    ]).Sized(size).At(x, -370 + 165 * size + Math.Max(0, 1 - size) * 300);

    /// <summary>
    /// Prepares the board, then the pages, then the part that switches both, and joins them at the
    /// end. The local functions below the return each make one kind of page.
    /// </summary>
    public Node V5()
    {
        // The height of everything on the scoreboard. It is a constant so that PipsPoints, a
        // static function, can use it too.
        const float board = 440;
        // Where the three things to choose from stand, 430 apart, which leaves 20 between cards
        // that are 410 wide. Names are paired with these by Zip, which would silently drop a
        // fourth.
        float[] places = [-130, 300, 730];
        // In the order in which every player throws. The index is the Throw of C10_L18_V5, and it
        // also gives the column on the board, 170 apart.
        Sprite[] thrown = ["🥎", "🎱", "⭕", "🏀"];
        // The board comes with the first throw, and shows what else will be thrown.
        var scores = Group("scores", 0, 0, 0, 0, [Flat("board", 415, board, 960, 170, "#F6F1E2", 40), .. thrown.Select((ball, i) => Pic(ball, 12 + i * 170, board, 78).Lit("#FFFFFF66"))]);
        // Each player has four throws, and every one is written on the board.
        QuestionPage[] throws =
        [
            Hello("Here's Pip! Her arms are short, but her heart is big.",
                View(Place.Market, Mood.Day, 1.6f, Friend("pip", 0, Pose.Stand, 1.6f, -400), Pic("❤️", 0, -185, 310))),
            Throws("pip", "She aims at the red target.", "red target", "Hit! Five points!", Place.Castle, "🥎", Pose.Cheer, ["blue target", "red target", "yellow target"], (shield, x) => Knight(shield, x, Feeling.None),
                x => [Knight("red target", x, Feeling.Surprised).Wobbles(4, .6f), Pic("💥", x, -205, 400).Appears(.6f), Pic("🥎", -440, 0, 240).Moves(x, -205, .1f, .5f)]),
            Bowls("She rolls her ball at the three pins.", "Clack, clack, clack!"),
            Throws("pip", "The ring lands on something that quacks.", "🦆", "Now it has a necklace.", Place.Bathroom, "⭕", Pose.Laugh, ["🐳", Dyed("🐟", "#FF9B3D"), "🦆"], (who, x) => Pic(who, x, -10, 400),
                x => [Pic("⭕", -440, 200, 190).Moves(x - 60, 210, .1f, .5f).Leaves(.6f), Round(x - 73, 10, 93, 32, Pic("🦆", x, -10, 400).Floating()).Appears(.6f)],
                // Pip stands beside the bath, so she stays dressed.
                Near("long bath", 300, -250, 1300), AsOne(Near("long bath front", 300, -250, 1300))),
            Throws("pip", "It falls into something for your head.", "🎩", "Hey, says the rabbit in the hat!", Place.Theatre, "🏀", Pose.Mouth, ["📦", "🧺", "🎩"], (thing, x) => Pic(thing == "🎩" ? OpenHat : thing, x, -135, 490),
                x => [Pic(OpenHat, x, -135, 490), Friend("rabbit", x, Pose.Refuse, .72f, -165).Floating().Feels(Feeling.Angry), Pic("💫", x - 130, 200, 170).Appears(.5f), Pic("🏀", -440, 0, 240).Moves(x, 250, .1f, .4f).Moves(x - 215, -270, .5f, .4f), Pic(HatFront, x, -135, 490)]),
            Hello("Next is Bear. Please stand back!",
                View(Place.Street, Mood.Day, 1.5f, Friend("mouse", -640, Pose.Head, .8f, -200), Friend("mei", 620, Pose.Ears, .8f, -200), Friend("bear", 0, Pose.Hold, 1.5f, -420, "🎱"))),
            Throws("bear", "He wanted blue, but he hit green.", "green target", "Oops! Three points.", Place.Forest, "🥎", Pose.Shrug, ["blue target", "red target", "green target"], OnAPost,
                x => [OnAPost("green target", x).Wobbles(5, .9f), Pic("💥", x, 60, 380).Appears(.9f), Pic("🥎", -440, 0, 240).Moves(places[0], 60, .1f, .4f).Moves(x, 60, .5f, .4f)]),
            Throws("bear", "Boom! Only one pin is still standing.", "1", "It misses its friends. Bump! Four points.", Place.Room, "🎱", Pose.Cheer, ["4", "1", "3"], (standing, x) => StillStanding(int.Parse(standing), 4, x),
                x => [StillStanding(0, 3, x), OnePin(x, -95, .5f).Turns(80, .5f, .4f).Moves(x + 30, -190, .5f, .4f)], Alley(places)),
            Throws("bear", "The ring is hanging on an angry claw.", "🦀", "Snap! The crab wants to keep it.", Place.Beach, "⭕", Pose.Head, ["🦀", "🐢", "🐙"], (who, x) => Pic(who, x, -160, 400),
                x => [Pic("🦀", x, -160, 460).Wobbles(6, .7f), Pic("⭕", -440, 200, 190).Moves(x - 125, -45, .1f, .5f)]),
            Throws("bear", "Splash! It has fallen into the bucket.", "🪣", "Now Bear is wet, and he has thirteen points.", Place.Garden, "🏀", Pose.Eyes, ["🪴", "🧺", "🪣"], (thing, x) => Pic(thing, x, -160, 410),
                x => [Pic("🏀", -440, 0, 240).Moves(x, 90, .1f, .5f).Leaves(.7f), Pic("🪣", x, -160, 410), Pic("💦", x, 130, 400).Comes(.6f), Pic("💧", x - 200, 200, 150).Appears(.6f).Moves(-560, 250, .6f, .5f), Pic("💧", x - 160, 260, 150).Appears(.6f).Moves(-700, 180, .7f, .5f)]),
            Hello("Now comes Rabbit. She never stands still.",
                View(Place.Meadow, Mood.Day, 1.5f, Friend("rabbit", -560, Pose.Jump, 1.4f, -400).FacingRight().Moves(-280, -260, .2f, .25f).Moves(0, -400, .45f, .25f).Moves(280, -260, .7f, .25f).Moves(560, -400, .95f, .25f))),
            Throws("rabbit", "She hits the colour of a lemon.", "yellow target", "Two points, and a lemon!", Place.Farm, "🥎", Pose.Jump, ["yellow target", "green target", "red target"], OnABalloon,
                x => [OnABalloon("yellow target", x).Leaves(.6f), Pic("🥎", -440, 0, 240).Moves(x, -110, .1f, .5f).Leaves(.6f), Pic("🍋", x, -110, 480).Comes(.6f)]),
            Throws("rabbit", "Not one pin is standing!", "0", "Rabbit was quicker than her ball. Six points!", Place.Room, "🎱", Pose.Run, ["2", "6", "0"], (standing, x) => StillStanding(int.Parse(standing), 6, x),
                x => [StillStanding(0, 6, x), Pic("🎱", -440, -290, 240).Moves(-300, -290, .1f, 3)], Alley(places)),
            Throws("rabbit", "It's green, and it can jump like her.", "🐸", "Ribbit! Four points for both of them.", Place.River, "⭕", Pose.Clap, ["🐊", "🐸", "🐢"], (who, x) => Pic(who, x, -160, 400),
                x => [Pic("⭕", -440, 200, 190).Moves(x, 60, .1f, .4f).Leaves(.5f), Round(x, -230, 150, 44, Pic("🐸", x, -160, 400)).Appears(.5f).Bobs(0, 150, .6f)]),
            Throws("rabbit", "It smells of feet in there.", "🥾", "Phew! But she has fourteen points.", Place.Mountains, "🏀", Pose.Nose, ["👜", "🥾", "🧺"], (thing, x) => Pic(thing, x, -160, 410),
                x => [Pic("🏀", -440, 0, 240).Moves(x + 60, 120, .1f, .5f).Moves(x + 60, -60, .6f, .2f).Leaves(.8f), Friend("mouse", x + 60, Pose.Nose, .9f, -185).Comes(.8f), Pic("🥾", x, -160, 410)]),
            Hello("Pip has fifteen points. Now it's Snail's turn!", AtTheTent(Mood.Evening, PipsPoints(), Pic(Prize, 480, -30, 680), Friend("snail", -280, size: 1.9f))),
            Burrows("Her ball rolls down to somebody with long ears.", "Bonk! It only took an hour."),
            RunAway("Three pins see her ball and run away.", "Three points for running!"),
            Hats("Her ring lands on somebody who cooks.", "Now his hat has a belt."),
            Mouths("Her last ball flies into the biggest mouth.", "Yum! Sixteen points. Snail wins!"),
        ];
        // Four for each player, in the order of the pages without the introductions. The sums are
        // 15, 13, 14 and 16, and several of these points and sums are also spoken in the lines and
        // replies above, so a change here needs a change there.
        int[] worth = [5, 3, 2, 5, 3, 4, 1, 5, 2, 6, 4, 2, 6, 3, 5, 2];
        // C10_L18_V5 turns a question's number into an index here. Question 8 is Bear's ring: 8 /
        // 5 * 4 + 2 = 6, and worth[6] is 1. Every fourth value also brings its player's sum, such
        // as 3 + 4 + 1 + 5 = 13 for index 7.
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
        // AskOnPages gets the same pages in the same order as obj above, so that the question and
        // its picture belong together.
        var scene = By(part, () => AskOnPages(Place.Market, "zarir", throws));
        // The yellow pills go in first, then the balls, then the numbers; the other way round a
        // pill would cover both. As children of the board they also vanish with it during an
        // introduction.
        foreach (var piece in part.BtnGroup.Concat(part.StrikeGroup).Concat(part.ValueGroup)) scores.Add(piece);
        // Moves the whole board to the left, with all that was added to it; the places of its
        // pieces count from the group.
        scores.Position = new(-110, 0);
        // Added after the pages, so the board lies over them.
        scene.Add(scores);
        return scene;

        // Snail has them before her eyes.
        static Node PipsPoints() => AsOne(Flat("board", -335, board, 400, 170, "#F6F1E2", 40), Pic("🐥", -430, board, 130), Text("15", 120, -265, board, 200, color: Color.Ink, weight: 800));

        // A page without cards, for an introduction. C10_L18_V5 knows these only by their number,
        // so they have to be at 0, 5, 10 and 15.
        QuestionPage Hello(string line, Node page)
        {
            // The board belongs to the scene and not to the page, so the page itself has to take
            // it away while somebody is introduced.
            page.Add(new Instead { of = scores });
            return new(line, "", page);
        }

        // Three are there, and something happens to one of them.
        QuestionPage Game(Backdrop where, string line, string answer, string reply, string[] three, Func<string, float, Node> look, Func<float, IEnumerable<IPiece?>> happens, Node? behind, Node? ready, Node? before)
        {
            // Each thing gets its place and its look here, and is then sorted into right (true)
            // and wrong (false) by its name.
            var things = three.Zip(places, (name, x) => (Name: name, X: x, Look: look(name, x))).ToLookup(thing => thing.Name == answer);
            // Single throws if the answer is missing among the three or is there twice, so a
            // misspelt answer shows up as soon as the scene is built.
            var right = things[true].Single();
            // The right card comes after the wrong ones, so what happens on it can spread over its
            // neighbours; only what is given as before lies in front of it. The x of the right
            // card is passed on, so a ball finds it wherever it stands in the list.
            return new(line, answer, Page(where, [behind, ready, .. things[false].Select(thing => Spot(thing.Name, thing.X, -90, 410, 560, thing.Look)),
                Spot(answer, right.X, -90, 410, 560, right.Look, happens(right.X)), before]), reply);
        }

        // A Game for a thrower who stands on the left. The right card swaps the one who holds the
        // thing for the same friend in the pose of then, and lands gets the x at which to aim.
        QuestionPage Throws(string who, string line, string answer, string reply, Place place, Sprite flies, Pose then, string[] three, Func<string, float, Node> look, Func<float, IPiece[]> lands, Node? behind = null, Node? before = null)
        {
            // Used for both poses, so that the thrower doesn't grow or shrink when one replaces
            // the other.
            var size = who == "pip" ? 1.35f : 1.2f;
            // Kept in a variable, as the page shows it and the Instead below has to name the very
            // same node.
            var ready = Friend(who, -640, Pose.Hold, size, holds: flies);
            // The thrower comes back with empty hands, because what was held is now drawn by
            // lands, mostly from about x = -440, just beside the hand.
            return Game(new(place), line, answer, reply, three, look, x => [new Instead { of = ready }, Friend(who, -640, then, size), .. lands(x)], behind, ready, before);
        }

        // A Game for the last player, with Pip's points at the back of each page. It swaps nobody
        // by itself: whoever calls it must put an Instead into happens if something has to go.
        QuestionPage Snails(Place place, Mood hour, string line, string answer, string reply, Node? ready, string[] three, Func<string, float, Node> look, Func<float, IPiece[]> happens, Node? behind = null, Node? before = null) =>
            Game(new(place, hour), line, answer, reply, three, look, happens, AsOne(PipsPoints(), behind), ready, before);

        // Serves as the look of a card and again, wobbling, when it is hit. The target hangs at
        // 60, and Bear's ball flies to that height.
        static Node OnAPost(string target, float x) => AsOne(Stands(x, 60), Pic(target, x, 60, 390));

        // The cord runs from behind the target up to the balloon. Rabbit's ball and the lemon use
        // the target's height of -110, so they must move along with it.
        static Node OnABalloon(string target, float x) => AsOne(Cord("#4A4560", 9, new(x, 60), new(x, 190)), Pic("🎈", x, 235, 260), Pic(target, x, -110, 380));

        // Those that have fallen lie before the others.
        static Node StillStanding(int standing, int of, float x) => AsOne(
            AsOne(SideBySide(standing, 66 + 100f / of).Select(side => OnePin(x + side, -95, standing > 4 ? .38f : .5f))),
            standing == of ? null : Fallen(of - standing, x, -330, .42f, most: 3));

        // They look over their shields.
        static Node Knight(string shield, float x, Feeling feels) => AsOne(
            Friend(shield switch { "blue target" => "bear", "red target" => "panda", _ => "fox" }, x, Pose.Stand, 1.05f).Feels(feels), Pic(shield, x, -205, 370));

        // Doesn't go through Game, because its cards have another size and Pip pushes the ball
        // instead of throwing it.
        QuestionPage Bowls(string line, string reply)
        {
            // Named so that the right card can replace this Pip by the one who pushes.
            var ready = Friend("pip", -640, Pose.Hold, 1.35f, holds: "🎱");
            // The fewer pins, the larger they are drawn, so that three fill a card about as well
            // as ten. Three also stand a little higher.
            static Node Rack(int count, float x) => Group("pins", x, count == 3 ? -105 : -130, 0, 0, Standing(count)).Sized(count switch { 3 => 1.12f, 6 => .86f, _ => .68f });
            // The racks of 6, 3 and 10 take the three places in turn, so the right one is in the
            // middle, at x = 300. The ball reaches it after half a second; the name of its card
            // must equal the answer "3".
            return new(line, "3", Page(Place.Room, [Alley(places), ready, .. new[] { 6, 3, 10 }.Zip(places, (count, x) => count == 3
                ? Spot("3", x, -120, 420, 440, Rack(3, x), new Instead { of = ready }, Friend("pip", -730, Pose.Push, 1.25f).AtIt().FacingRight().Feels(Feeling.Happy), Pic("🎱", -400, -300, 240).Moves(x, -30, 0, .5f), Fallen(3, x, -345, 1, most: 1))
                : Spot($"{count}", x, -120, 420, 440, Rack(count, x)))]).Bare(), reply);
        }

        // Snail waits on a wooden stand beside a slide, and her ball goes down it to the burrows.
        QuestionPage Burrows(string line, string reply)
        {
            // The ball is a node of its own inside ready, so that it can be replaced while Snail
            // stays where she is.
            Node ball = Pic("🥎", -560, 110, 190), ready = AsOne(Friend("snail", -770, size: 1.05f, y: 15).Floating(), ball);
            // From back to front: earth, dark hole, the one who lives there, and grass over the
            // lower edge, so that the animal seems to sit inside.
            static Node Home(Sprite who, float x) => AsOne(
                Oval(x, -165, 440, 470, "#C98F5E", "#7F5233"), Oval(x, -160, 350, 370, "#3A2740", "#1E1426"), Pic(who, x, -150, 330),
                Oval(x, -375, 450, 110, "#8FCB5C", "#5E9E3E"));
            // The two moves join at .5 seconds: down the slide to (-430, -280), then along the
            // ground to the burrow, where the ball arrives at .8. The clock comes at .7 and the
            // sleeper's sign at .9. The end of the first move must fit the foot of the slide.
            return Snails(Place.Hills, Mood.Evening, line, "🐰", reply, ready, ["🐰", "🐭", "🐻"], (who, x) => Home(who, x),
                x => [new Instead { of = ball }, Home("🐰", x), Pic("💤", x + 150, 130, 170).Comes(.9f), Pic("⏰", x - 120, 110, 200).Comes(.7f), Pic("🥎", -560, 110, 190).Moves(-430, -280, .1f, .4f).Moves(x - 170, -290, .5f, .3f)],
                AsOne(Plank(-900, -185, 36, 380), Plank(-670, -185, 36, 380), Plank(-785, -90, 230, 30), Plank(-785, -200, 230, 30), Plank(-780, 0, 300, 36),
                    Stroke("M -650 -2 C -520 0 -570 300 -400 348", 72, "#2F7DD1", "#1F5FA8"), Stroke("M -650 -10 C -520 -8 -570 288 -400 336", 44, "#A5DBFF", "#62B6F5")));
        }

        // The ball hardly moves, 20 units in five seconds, so the pins have plenty of time to go.
        QuestionPage RunAway(string line, string reply)
        {
            // The names are also the counts. Three and six are racks of sleeping pins; anything
            // else, here "1", is a single large one.
            static Node Crowd(string count, float x) => count switch
            {
                "3" => Group("pins", x, -90, 0, 0, Standing(3, Dozing)).Sized(1.15f),
                "6" => Group("pins", x, -120, 0, 0, Standing(6, Dozing)).Sized(.9f),
                _ => Dozing(x, -95, .88f),
            };
            // For the right card, three pins are drawn anew, awake and with two bent legs each.
            // Every one starts to hop .15 seconds after the one before it. Snail and her ball need
            // no Instead, since they just stay.
            return Snails(Place.Street, Mood.Night, line, "3", reply, AsOne(Friend("snail", -740, size: 1.25f), Pic("🎱", -455, -230, 260).Moves(-435, -230, 0, 5)), ["1", "6", "3"], Crowd,
                x => [AsOne(SideBySide(3, 140).Select(side => side - 40).Select((side, i) => AsOne(
                    Cord("#4A4560", 20, new(x + side - 25, -200), new(x + side - 70, -290), new(x + side - 110, -270)), Cord("#4A4560", 20, new(x + side + 25, -200), new(x + side + 60, -300), new(x + side + 100, -300)),
                    Scared(x + side, -40, .66f)).Bobs(0, 50, .15f * i))), Pic("💨", x - 240, -290, 150)],
                Lamplight(300, -60, 1700));
        }

        // Here nothing is given as ready: Snail and the ring are in what lies before the cards,
        // because they are on this side of the wall.
        QuestionPage Hats(string line, string reply)
        {
            // The owl is a friend with a hat put on, and is drawn larger than the other two, whose
            // pictures are used as they are.
            static Node Wearer(string who, float x) => who == "owl" ? Friend("owl", x, Pose.Stand, 1.22f, -490, wears: "🎓") : Friend(who, x, Pose.Stand, .92f, -490);
            // Has a name because it lies on the grass first and is replaced when Round draws a
            // ring about the cook.
            var ring = Pic("⭕", -420, -250, 200);
            // They look over the castle's wall.
            return Snails(Place.Castle, Mood.Evening, line, "👨🏻‍🍳", reply, null, ["🤴", "👨🏻‍🍳", "owl"], Wearer,
                x => [new Instead { of = ring }, Round(x, 89, 161, 42, Wearer("👨🏻‍🍳", x))], null, AsOne(Wall(-190), Box(0, -450, 2000, 260, 0, "#9BD66B", "#6FAE46"), AsOne(new[] { -300f, 70, 440, 810 }.Select((x, i) => Near(i % 2 == 0 ? "bush" : "wildflowers", x, -345, 250))), Friend("snail", -700, size: 1.4f, y: -375), ring));
        }

        // The last page of the game, so the right card also brings the cup and confetti.
        QuestionPage Mouths(string line, string reply)
        {
            // Draws a head with a mouth of its own laid over it, so that the three differ in the
            // size of the mouth and not of the head.
            static Node Face(string name, float x)
            {
                // Gives the picture and the width and height of the mouth. The last case takes
                // every other name, here "middle mouth".
                var (head, wide, high) = name switch { "small mouth" => ("🐭", 56f, 46f), "big mouth" => ("🐻", 260, 140), _ => ("🐯", 120, 80) };
                // The lips are 26 wider and 24 higher than the mouth, and the tongue lies in its
                // lower half. The middle moves right by a quarter of the width: the big mouth, 260
                // wide, is at x - 65, which is where the ball is sent below.
                return AsOne(
                    Pic(head, x, -20, 590).Floating(),
                    AsOne(Oval(0, 0, wide + 26, high + 24, "#FFE3D0", "#E8A98F"), Oval(0, 0, wide, high, "#8C2A40", "#4A1020"), Oval(0, -high * .3f, wide * .6f, high * .34f, "#FF8FA3", "#E8637A")).At(x - 130 + wide * .25f, -195));
            }
            // Snail and the ball are one node here, so a single Instead takes both away.
            var ready = AsOne(Friend("snail", -740, size: 1.4f, y: -290).Floating(), Pic("🏀", -465, -160, 200));
            // Since ready goes as a whole, Snail is drawn again in the same place without the
            // ball. The ball is in the mouth at .6 seconds, when the face starts to wobble, and
            // the cup follows at .7.
            return Snails(Place.Circus, Mood.Evening, line, "big mouth", reply, ready, ["small mouth", "big mouth", "middle mouth"], Face,
                x => [new Instead { of = ready }, Friend("snail", -740, size: 1.4f, y: -290).Floating(), Pic("🏆", -795, 110, 220).Comes(.7f), Face("big mouth", x).Wobbles(5, .6f), Pic("🏀", -465, 60, 165).Moves(x - 65, -200, .1f, .5f), new Confetti()],
                null, Counter);
        }
    }

    // Fox tries everything, and each ride eats a ticket.
    public Node V6()
    {
        // One fixed place for every wish, so that only the pose changes from page to page.
        static Node Fox(Pose pose) => Friend("fox", -790, pose, .9f, -390);
        // Tickets lie in a row from x = -400, 135 apart. With 0 the row is empty, which the last
        // wish needs.
        static Node Left(int tickets) => AsOne(Enumerable.Range(0, tickets).Select(i => Pic(Ticket, -400 + i * 135, 465, 118)));
        // A square card: size is both its width and its height. Rides that are wrong leave out
        // with, as nothing happens on them.
        static Node Ride(string name, float x, float y, float size, Node waits, params IEnumerable<IPiece?> with) => Spot(name, x, y, size, size, waits, with);
        // At the top of the wheel, far above the roofs: one window is lit.
        static Node Gondola(string who) => AsOne(
        [
            .. new[] { (Y: -95f, Size: 90f, Many: 22), (-165, 130, 16), (-265, 190, 11), (-400, 270, 8) }.SelectMany(row => SideBySide(row.Many, row.Size * .98f).Select((x, i) => Pic((i + row.Many) % 3 == 1 ? "🏡" : i % 5 == 3 ? "⛪" : "🏠", x, row.Y, row.Size))),
            .. new[] { -290f, 290 }.Select(x => Box(x - 440, 180, 34, 560, 17, "#FFE27A", "#E0912A")),
            Friend(who, -440, Pose.Point, 1.2f, -235).FacingRight(),
            Box(-440, -130, 660, 270, 110, "#B79BF2", "#6B4DA8"), Box(-440, -10, 710, 60, 30, "#FFE27A", "#E0912A"),
            .. SideBySide(3, 190).Select(x => Pic("⭐", x - 440, -140, 130)),
            Oval(470, 110, 700, 640, "#FFF6E2", "#E8C58F"), Oval(470, 110, 640, 580, "#FFE9A8", "#FFC05C").Edged(26, "#B97B4E"),
            Near("wooden bed", 470, 20, 520), Pic("🧸", 480, 125, 260),
            .. new[] { (150f, -265f, 60f), (70, -320, 36) }.Select(dot => Oval(dot.Item1, dot.Item2, dot.Item3, dot.Item3, "#FFF6E2", "#F2D9A8")),
        ]);
        // Upside down in a loop.
        static Node Loop(string shouts, string cheers) => AsOne(
            Oval(0, -110, 1240, 1060, "#FFFFFF00").Edged(56, "#7A5BB5"), Oval(0, -110, 1220, 1040, "#FFFFFF00").Edged(30, Color.Red),
            Car(_ => 0, 0, Rider(shouts, Pose.Shout, -175), Rider(cheers, Pose.Cheer, 175)).Sized(1.05f).Turned(180).At(0, 385),
            AsOne(new[] { (-330f, -250f, 30f), (20, -310, -20), (310, -230, 55) }.Select(at => Pic(Ticket, at.Item1, at.Item2, 130).Turned(at.Item3).Bobs(0, -40, .1f))));
        // The posts are drawn before the horse and the roof after it, so the horse is in front of
        // the posts and the roof covers their tops.
        static Node Roundabout(float x) => AsOne(
        [
            Oval(x, -335, 560, 110, "#FF8F98", "#C23B45"), Oval(x, -322, 520, 80, "#FFE9C9", "#F2C795"),
            .. new[] { -235f, 235 }.Select(side => Box(x + side, -90, 26, 470, 13, "#FFE27A", "#E0912A")),
            Pic("🎠", x, -110, 400), .. Awning(x, 190, 560, 7, Color.Purple), Oval(x, 215, 90, 90, "#FFE27A", "#E0912A"),
        ]);
        // Each ride takes one ticket.
        static QuestionPage Wish(string line, Place place, Mood hour, int tickets, Pose pose, (string Name, float X, float Y, float Size, Node Waits) best, Node other, IReadOnlyList<Node> more, string reply, Node? set, params IPiece?[] then)
        {
            // The last ticket is drawn apart from the others so that it alone can be taken away.
            // With six, Left draws five up to x = 140 and this one continues the row at 275; with
            // one, it lies at -400 and Left draws none.
            Node fox = Fox(pose), last = Pic(Ticket, -400 + (tickets - 1) * 135, 465, 118);
            // The right ride removes Fox, the other ride and the last ticket, and then clears the
            // stage for its own picture. What is given as set and the tickets that are left stay.
            // The things in more are passed to Or as further choices that are not on the page.
            return new QuestionPage(line, best.Name, View(place, hour, 1.3f, set, Left(tickets - 1), last, fox, other,
                Ride(best.Name, best.X, best.Y, best.Size, best.Waits, [new Instead { of = fox }, new Instead { of = other }, new Instead { of = last }, .. then])), reply).Or(more);
        }
        // Two told pages come first, as C10_L18_V6 counts questions 0 and 1 as openings. The
        // wishes then count down from 6 tickets to 1, and the number must drop by one each time:
        // the reply after the fourth ticket from the end says that three are left.
        return By(new C10_L18_V6(), () => AskOnPages(Place.Meadow, "fox",
            new("I've got six tickets!", "", AtTheTent(Mood.Evening, Friend("fox", -230, Pose.Hold, 1.45f, -400, holds: "empty hands"), Pic(Fan, -230, -90, 450))),
            new("And I've got one tummy. Help me to choose!", "", View(Place.Market, Mood.Evening, 1.5f, Friend("fox", 0, Pose.Hold, 1.45f, -400, holds: "empty hands").Feels(Feeling.Hungry), Pic("🍿", -600, -70, 640), Pic(Floss, 610, -20, 740))),
            Wish("I want to see the whole town from above.", Place.Meadow, Mood.Evening, 6, Pose.PointUp, ("big wheel", 460, 40, 840, Pic("🎡", 460, 50, 900)), Ride("tent", -150, -170, 400, Pic("🎪", -160, -160, 420)), [Thing("horse", "🎠", 0), Thing("shop", "🏪", 0)], "I can see my window!", AsOne(SideBySide(6, 190).Select((x, i) => Pic(i % 2 == 0 ? "🏠" : "🏡", 470 + x, -190, 200))), Gondola("fox")),
            Wish("I want something sweet on a stick.", Place.Market, Mood.Evening, 5, Pose.Mouth, ("candy floss", -30, 0, 600, Booth(-30, Color.Purple, Floss, .98f)), Ride("popcorn", 605, 0, 600, Booth(605, Color.Red, "🍿", .98f)), [Ride("kebab", 0, 0, 600, Booth(0, Color.Blue, "🍢", .98f)), Ride("ice cream", 0, 0, 600, Booth(0, Color.Green, "🍦", .98f))], "Now I'm a pink fox.", null, Pic(Dyed(Doing("fox", Pose.Eat, Floss).Name, "#FF8FC4"), 0, 0, 900)),
            Wish("I want to rush down a hill and scream!", Place.Meadow, Mood.Evening, 4, Pose.Cheer, ("roller coaster", 570, -50, 680, Pic(Coaster, 560, -50, 720)), Ride("roundabout", -40, -80, 560, Roundabout(-40)), [Thing("tent", "🎪", 0), Thing("train", "🚂", 0)], "Again! … Oh. I've only got three tickets.", null, Loop("fox", "panda")),
            Wish("I want to roll a heavy ball.", Place.Room, Mood.Day, 3, Pose.Beg, ("bowling", 130, -70, 560, Pic(Bowling, 130, -80, 600)), Ride("target", 690, 20, 500, AsOne(Stands(690, 20), Pic(Target, 690, 20, 470))), [Thing("floss", Floss, 0), Thing("drum", "🥁", 0)], "These shoes are much too big.", Alley([]),
                Alley([520], 1.5f), Friend("fox", -330, Pose.Shrug, 1.3f, -330).Feels(Feeling.Surprised), Pic("👟", -560, -270, 470), Pic("👟", -130, -270, 470), Fallen(5, 520, -330, .6f), Pic("🎱", 520, -60, 240)),
            Wish("I'd like somebody to say boo.", Place.Meadow, Mood.Night, 2, Pose.Listen, (Ghost, 600, -40, 680, Pic(Ghost, 600, -50, 700)), Ride("train", 0, -120, 500, Pic("🚂", -10, -130, 500)), [Thing("horse", "🎠", 0), Thing("wheel", "🎡", 0)], "The ghost was more scared than me.", Lamplight(600, -60, 1300),
                Pic(ScaredGhost, 430, -30, 760).Wobbles(4, .1f), Friend("fox", -330, Pose.Laugh, 1.25f)),
            Wish("I want to make a lot of noise.", Place.Meadow, Mood.Night, 1, Pose.Clap, ("drums", 20, -130, 480, Pic("scenery/drum", 20, -150, 480)), Ride("book", 630, -160, 480, Pic("📖", 630, -170, 480)), [Thing("teddy", "🧸", 0), Thing("kite", "🪁", 0)], "Boom! Good night, funfair!", Lamplight(20, -60, 1500),
                Pic("🎪", -620, 50, 600).Floating().Wobbles(6, .2f), Pic("🎡", 630, 160, 860).Floating().Wobbles(4, .2f), AsOne(new[] { 520f, 760, 1000 }.Select(wide => Oval(0, -40, wide, wide * .8f, "#FFFFFF00").Edged(16, "#FFE27A99"))),
                Friend("fox", 0, Pose.Drum, 1.4f, -370), Pic("scenery/drum", 0, -190, 560))));
    }
}
