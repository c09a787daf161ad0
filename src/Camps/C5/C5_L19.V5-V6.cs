/*
 * Builds two games of the lesson about finding the way. In V5 one taps a board on a signpost, or
 * the thing Fox wants to do; in V6 one reads a word in the question and picks the board that bears
 * it. Signpost and Reads turn the right word of a page into things to touch, and Arrives makes the
 * scene with the car that follows a right choice in V5. Both games hand their pages in order to
 * AskOnPages. The right word is written more than once for each page, and the copies must agree.
 */
namespace Kestova.Camps;

// "This is the zoo!" says Pip at the end of every road.
public sealed partial class C5_L19
{
    /// <summary>Where they arrive: the car, and what is wrong there.</summary>
    static Node[] Arrives(Place place, Mood mood, bool back, params IEnumerable<IPiece?> with) => Arrives(back ? 330 : -330, place, mood, back, with);

    /// <summary>
    /// The landscape comes first, so the car and the extras lie over it. Only a party gets a hole
    /// in the wall, 60 to the left of the car; other places put null into the list, so AsOne must
    /// go on accepting null. The overload without x starts a car that looks left at 330 and one
    /// that looks right at -330, which leaves road in front of it.
    /// </summary>
    static Node[] Arrives(float x, Place place, Mood mood, bool back, params IEnumerable<IPiece?> with) =>
        [Landscape(new(place, mood), 1.4f, 0, 50), AsOne([place == Place.Party ? HoleInTheWall(x - 60) : null, Car(x, -430, 1.25f, back, "fox", "pip"), .. with])];

    /// <summary>A signpost: each board points to a place and shows it.</summary>
    /// <param name="at">1 if it stands on the right, and -1 on the left.</param>
    static Node Signpost(string right, int at, Place place, Mood mood, Sprite bird, Sprite ahead, Sprite left, Sprite onTheRight, Node[] arrives)
    {
        // The boards hang from this x. With at = 1 it is 350, so the left board is centred on 220
        // and the right one on 480.
        var post = 350f * at;
        (string Way, Sprite Arrow, Sprite Goal, float X, float Y)[] boards =
            [("straight ahead", StraightAhead, ahead, post, 300), ("left", Left, left, post - 130, 100), ("right", Right, onTheRight, post + 130, -100), ("turn round", TurnRound, "🏠", post, -300)];
        static Node Board(string way, Sprite arrow, Sprite goal, float x, float y)
        {
            // Mirrors the board: for left the tip is at -330 and the blunt end at 250, with the
            // arrow towards the tip and the goal behind it. Straight ahead and turn round get a
            // plain box and count as 1.
            var side = way == "left" ? -1 : 1;
            return AsOne(
                way is "left" or "right" ? Cut($"M {side * 330} 0 L {side * 230} 92 H {side * -250} V -92 H {side * 230} Z", 18, "#F3C98F", "#D99C5E") : Box(0, 0, 500, 184, 40, "#F3C98F", "#D99C5E"),
                Pic(arrow, side * 130, 0, 158), Pic(goal, side * -110, 0, 172)).At(x, y);
        }
        // The car stands on the other side and faces the post: at = 1 puts it at -430 looking
        // right, at = -1 at 430 looking left. False sorts before true, so the right board comes
        // last and its arrival lies over the others. With right = "left" the order is straight
        // ahead, right, turn round, left.
        return View(place, mood, 1.4f, 0, 50,
        [
            Street(), Box(post, -60, 50, 900, 14, "#B97B4B", "#8F5A36"), Pic(bird, post, 465, 170),
            Car(-430 * at, -430, 1.4f, at < 0, "fox", "pip"),
            .. boards.OrderBy(board => board.Way == right).Select(board =>
            {
                // Each call builds a new board, because a wrong one is needed twice: as the
                // picture to touch and again in the list its spot gets.
                Node Both() => Board(board.Way, board.Arrow, board.Goal, board.X, board.Y);
                return Spot(board.Way, board.X, board.Y, 540, 184, Both(), board.Way == right ? arrives : [Both()]);
            }),
        ]);
    }

    /// <summary>
    /// Four pages use a signpost, and the second offers three things Fox could do. The answer of a
    /// signpost page is also the first argument of Signpost, spelled as in boards.
    /// </summary>
    public Node V5() => TapAndSee(Then.Vanishes, () => AskOnPages(Place.Street, "fox",
        new("Fox can smell bread! Where do we turn?", "right",
            Signpost("right", 1, Place.Farm, Mood.Day, "🐦", "🎪", "🏫", "🥖", Arrives(Place.Market, Mood.Day, false, Friend("👨🏻‍🍳", 520, Pose.Hold, 1.02f, -430, "🥖"))), "Right! And that's right."),
        new("<by=fox>I'm holding the wheel. What do I want to do?", "drive",
            new Node("page")
            {
                With =
            {
                Landscape(Place.Hills, 1.4f, 0, 50),
                new[] { ("swim", -650f, Pose.Swim, -130f), ("sleep", 620, Pose.SleepInBed, -130), ("drive", 0, Pose.Drive, -60) }.Select(does =>
                {
                    // Each has its own ground, wherever it comes to lie.
                    Node Fox() => AsOne(
                        does.Item1 switch
                        {
                            "swim" => Oval(does.Item2, -250, 600, 260, "#7CCBF7", "#3FA2E6"),
                            "drive" => Oval(does.Item2, -300, 600, 170, Asphalt),
                            _ => Oval(does.Item2, -300, 600, 170, "#F7A8B8", "#E5849B"),
                        },
                        Pic(Doing("fox", does.Item3), does.Item2, does.Item4, 740).Floating());
                    // Only driving leads to a new scene. Swimming and sleeping get a second Fox()
                    // of their own instead.
                    return Spot(does.Item1, does.Item2, -60, 580, 700, Fox(), does.Item1 == "drive" ? Arrives(Place.Hills, Mood.Day, false, Pic("💨", -800, -230, 260)) : [Fox()]);
                }),
            }
            }.Fill(), "Drive! The wind is in my ears."),
        new("Pip can see the party balloons. No bends, no corners!", "straight ahead", Signpost("straight ahead", -1, Place.Mountains, Mood.Evening, "🦉", "🎈", "🏰", "🏫",
            Arrives(Place.Party, Mood.Day, false, Pic("🎂", 560, -170, 520), Friend("panda", 130, Pose.Mouth, 1.1f, -430).Feels(Feeling.Surprised))), "Straight ahead, like a train! Is this the zoo?"),
        new("Quack! Duck is waiting at his pond. Where do we turn?", "left",
            Signpost("left", 1, Place.Forest, Mood.Day, "🐿️", "🏰", "🦆", "🎡", Arrives(Place.River, Mood.Day, true, Flat("water", 0, -420, 1960, 300, "#5CC4F0", 0), Pic("🦆", -480, -120, 460))), "Left! Splash!"),
        new("<by=fox>Oops! My lunch is at home. It's behind us.", "turn round", Signpost("turn round", -1, Place.Snow, Mood.Evening, "🐧", "🦁", "⛄", "🏰",
            Arrives(Place.Kitchen, Mood.Day, true, Friend("mum", -500, Pose.Hold, 1.35f, -430, "🍜").FacingRight().Feels(Feeling.Surprised))), "Turn round! My noodles are waiting.")));

    // The right word lets the car drive there.
    public Node V6()
    {
        // Fills the given page and returns that same node. The wrong words are split at a comma
        // and a blank, and the right one is sorted in among them, so its place gives nothing away:
        // "left" with "right, round" becomes left, right, round.
        static Node Reads(string right, string others, Node page, Node waits, params IEnumerable<IPiece?> happens)
        {
            // Instead is given this very instance, so the node on the page and the one in of must
            // stay the same object.
            page.Add(waits);
            foreach (var board in Boards(right, [.. others.Split(", ").Append(right).Order()], [AsOne([new Instead { of = waits }, .. happens])])) page.Add(board);
            return page;
        }
        // Car places its node at floor - Kit.Ground * size, but Moves takes the node's own
        // position. So the moves below repeat -210 and .95; change them together, or the car would
        // drift up or down as it drives.
        static Node Side(float x, bool back) => Car(x, -210, .95f, back, "fox", "pip");
        Node Behind(float x = -150) => AsOne(Torchlight(0, 0, 620).Turned(90).At(x, 0), FromBehind(x, -330, 1.05f));
        // On each page the word in brackets, the answer and the first argument of Reads are the
        // same word; change all three together.
        return AskOnPages(Place.Street, "pip",
            new("Where's the bus stop? Turn [left]!", "left", Reads("left", "right, round", Ahead(Place.Street, Mood.Night, "lr", Glowing("🚏", -680, 180, 470), Friend("duck", 130, Pose.Wave, .8f, -20)),
                Behind(), Side(0, true).Moves(-330, -210 - Kit.Ground * .95f, .1f, 1.2f)), "The bus stop is on the left."),
            new("No corners, no traffic lights! Go [straight ahead]!", "straight ahead", Reads("straight ahead", "left, right", Ahead(Place.Hills, Mood.Night, "a", Glowing("🌕", 60, 370, 250), Pic("🌲", -700, 190, 480), Pic("🌲", 330, 190, 480)),
                Behind(0), Oval(0, 60, 1100, 300, "#7CCBF7", "#3FA2E6"), Pic("🦆", -240, 200, 330).Wobbles(8, .3f), FromBehind(0, -150, .8f)), "There's a pond straight ahead. Stop!"),
            new("Mmm, what smells so good? Turn [right]!", "right",
                Reads("right", "left, round", Ahead(Place.Market, Mood.Night, "lr", Glow(350, 130, 1100), Friend("👨🏻‍🍳", 350, Pose.Hold, .68f, -30, "🥖"), Pic("🏫", -700, 200, 460)),
                    Behind(-200), Side(-420, false).Moves(0, -210 - Kit.Ground * .95f, .1f, 1.2f)), "Turn right, and you can smell the bread."),
            new("Stop! We've forgotten somebody. Please [turn round]!", "turn round",
                Reads("turn round", "drive on, go faster", View(Place.Farm, Mood.Evening, 1.4f, 0, 50, Street()), AsOne(Friend("🐄", -780, Pose.Wave, .5f, -290).Feels(Feeling.Sad), Car(130, -430, 1.15f, false, "fox", "pip")),
                    Car(230, -430, 1.1f, true, "fox", "pip"), Friend("🐄", -430, Pose.Cheer, 1.1f, -430), Pic("❤️", -130, 330, 200).Comes(.3f)), "Turn round! Who is behind you?"),
            new("Grandpa has the wheel in his hands. He wants to [drive].", "drive", Reads("drive", "walk, sleep", View(Place.Hills, Mood.Day, 1.4f, 0, 50, Street()), Car(-200, -430, 1.4f, false, "grandpa"),
                Car(-480, -430, 1.1f, false, "grandpa"), Friend("snail", 160, Pose.Cheer, 1.1f, -430).Moves(260, -430, .2f, 2), Pic("💨", -80, -330, 230)), "Grandpa is driving slowly. Snail is faster."));
    }
}
