/*
 * Builds three quizzes about finding the way, each a row of questions with a line to ask, the
 * right word, a page and a closing line. V5 shows signposts, V6 word boards, and V8 friends who
 * hold arrows, mixed with things to find. In V5 and V8 the choices are Spots, and the right one
 * holds the scene that follows, often made by Arrives. The right word goes to the question and
 * again to the helper or Spot that builds the answer, and the two must be equal.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// "This is the zoo!" says Pip at the end of every road.
public sealed partial class C5_L19
{
    /// <summary>Where they arrive: the car, and what is wrong there.</summary>
    static Node[] Arrives(Place place, Mood mood, bool back, params IEnumerable<IPiece?> with) => Arrives(back ? 330 : -330, place, mood, back, with);

    /// <summary>
    /// For a party the hole comes before the car in the list and so lies behind it: a car that
    /// doesn't head back stands at -330, its hole at -390. The result is two nodes, the landscape
    /// and one group with everything else.
    /// </summary>
    static Node[] Arrives(float x, Place place, Mood mood, bool back, params IEnumerable<IPiece?> with) =>
        [Landscape(new(place, mood), 1.4f, 0, 50), AsOne([place == Place.Party ? HoleInTheWall(x - 60) : null, Car(x, -430, 1.25f, back, "fox", "pip"), .. with])];

    /// <summary>A signpost: each board points to a place and shows it.</summary>
    /// <param name="at">1 if it stands on the right, and -1 on the left.</param>
    static Node Signpost(string right, int at, Place place, Mood mood, Sprite bird, Sprite ahead, Sprite left, Sprite onTheRight, Node[] arrives)
    {
        // With at as 1 the post stands at 350, the boards at 350, 220, 480 and 350, and the car at
        // -430. With -1 the post and the car change sides, and the car is turned to face the post.
        // The boards are 200 apart and 184 high, which leaves 16 between them.
        var post = 350f * at;
        (string Way, Sprite Arrow, Sprite Goal, float X, float Y)[] boards =
            [("straight ahead", "⬆️", ahead, post, 300), ("left", "⬅️", left, post - 130, 100), ("right", "➡️", onTheRight, post + 130, -100), ("turn round", "↩️", "🏠", post, -300)];
        static Node Board(string way, Sprite arrow, Sprite goal, float x, float y)
        {
            // Only the left board is mirrored: with -1 its tip goes to x -330 and its flat end to
            // 250, and arrow and goal change places. The two boards without a tip keep 1.
            var side = way == "left" ? -1 : 1;
            return AsOne(
                way is "left" or "right" ? Cut($"M {side * 330} 0 L {side * 230} 92 H {side * -250} V -92 H {side * 230} Z", 18, "#F3C98F", "#D99C5E") : Box(0, 0, 500, 184, 40, "#F3C98F", "#D99C5E"),
                Pic(arrow, side * 130, 0, 158).Floating(), Pic(goal, side * -110, 0, 172).Floating()).At(x, y);
        }
        // false sorts before true and OrderBy keeps ties in order, so the right board comes last
        // and the scene it holds lies over the others. For left the order is straight ahead,
        // right, turn round, left.
        return View(place, mood, 1.4f, 0, 50,
        [
            Street(), Box(post, -60, 50, 900, 14, "#B97B4B", "#8F5A36"), Pic(bird, post, 465, 170).Floating(),
            Car(-430 * at, -430, 1.4f, at < 0, "fox", "pip"),
            .. boards.OrderBy(board => board.Way == right).Select(board =>
            {
                // A function and not a variable, because a wrong board needs two separate nodes:
                // one to show and one as what is found.
                Node Both() => Board(board.Way, board.Arrow, board.Goal, board.X, board.Y);
                return Spot(board.Way, board.X, board.Y, 540, 184, Both(), board.Way == right ? arrives : [Both()]);
            }),
        ]);
    }

    /// <summary>
    /// Signpost takes its goals in the order ahead, left, right, and the one for the right word
    /// must fit the clue: Fox smells bread, so the bread is the third. The goal of turn round is
    /// fixed as the house, which suits the lunch at home.
    /// </summary>
    public Node V5() => AskOnPages(Place.Street, "fox",
        new("Fox smells bread! Where do we turn?", "right",
            Signpost("right", 1, Place.Farm, Mood.Day, "🐦", "🎪", "🏫", "🥖", Arrives(Place.Market, Mood.Day, false, Friend("👨🏻‍🍳", 520, Pose.Hold, 1.2f, -430, "🥖"))), "Right! And that's right."),
        new("I hold the wheel. What do I do?", "drive",
            new Node("page") { With =
            {
                Landscape(new(Place.Hills), 1.4f, 0, 50),
                Oval(-650, -250, 800, 380, "#7CCBF7", "#3FA2E6"),
                Cut("M -230 560 L -60 60 L 100 60 L 270 560 Z", 4, Asphalt),
                new[] { ("swim", -650f, Pose.Swim, -130f), ("sleep", 620, Pose.SleepInBed, -130), ("drive", 0, Pose.Drive, -60) }.Select(does =>
                {
                    // The tuples hold name, x, pose and y. As drive is the last of them, its scene
                    // comes after the other two without the sorting that Signpost needs.
                    Node Fox() => Pic(Doing("fox", does.Item3), does.Item2, does.Item4, 740).Floating();
                    return Spot(does.Item1, does.Item2, -60, 580, 700, Fox(), does.Item1 == "drive" ? Arrives(Place.Hills, Mood.Day, false, Pic("💨", -800, -230, 260).Floating()) : [Fox()]);
                }),
            } }.Fill(), "I drive, and the wind is in my ears."),
        new("Pip can see the balloons of the party. No bends, no corners!", "straight ahead", Signpost("straight ahead", -1, Place.Mountains, Mood.Evening, "🦉", "🎈", "🏰", "🏫",
            Arrives(Place.Party, Mood.Day, false, Pic("🎂", 560, -170, 520), Friend("panda", 130, Pose.Mouth, 1.1f, -430).Feels(Feeling.Surprised))), "Straight ahead, like a train! Is this the zoo?"),
        new("Quack! Duck is waiting at her pond. Where do we turn?", "left",
            Signpost("left", 1, Place.Forest, Mood.Day, "🐿️", "🏰", "🦆", "🎡", Arrives(Place.River, Mood.Day, true, Flat("water", 0, -420, 1960, 300, "#5CC4F0", 0), Pic("🦆", -480, -120, 460))), "Left! Splash!"),
        new("Oops! My lunch is at home. It's behind us.", "turn round", Signpost("turn round", -1, Place.Snow, Mood.Evening, "🐧", "🦁", "⛄", "🏰",
            Arrives(Place.Kitchen, Mood.Day, true, Friend("mum", -500, Pose.Hold, 1.35f, -430, "🍜").FacingRight().Feels(Feeling.Surprised))), "Turn round! My noodles are waiting."));

    // The right word lets the car drive there.
    public Node V6()
    {
        // The words are sorted, so their order gives nothing away: left with "right, drive" makes
        // drive, left, right. others must be parted by exactly a comma and a space, and must not
        // hold the right word, which is appended here.
        static Node Reads(string right, string others, Node page, Node waits, params IEnumerable<IPiece?> happens)
        {
            // page is changed in place and handed back, so each question needs a new one. waits is
            // the same object on the page and in Instead; a copy would leave Instead with a node
            // that isn't on the page.
            page.Add(waits);
            foreach (var board in Boards(right, [.. others.Split(", ").Append(right).Order()], [AsOne([new Instead { of = waits }, .. happens])])) page.Add(board);
            return page;
        }
        // The moves of this car repeat its height and size in -210 - Kit.Ground * .95f, so change
        // them together.
        static Node Side(float x, bool back) => Car(x, -210, .95f, back, "fox", "pip");
        // The light is made at the origin, turned by a quarter and only then put at x, so it
        // shares the car's x wherever the car stands.
        Node Behind(float x = -150) => AsOne(Torchlight(0, 0, 620).Turned(90).At(x, 0), FromBehind(x, -330, 1.05f));
        // The word in brackets, the right word after it and the first argument of Reads are the
        // same in each question, so change all three together.
        return AskOnPages(Place.Street, "pip",
            new("Where's the bus stop? Turn [left]!", "left", Reads("left", "right, drive", Ahead(Place.Street, Mood.Night, "lr", Glowing("🚏", -680, 180, 470), Friend("duck", 130, Pose.Wave, .8f, -20)),
                Behind(), Side(0, true).Moves(-330, -210 - Kit.Ground * .95f, .1f, 1.2f)), "The bus stop is on the left."),
            new("No corner, no traffic lights! Go [straight ahead]!", "straight ahead", Reads("straight ahead", "left, turn round", Ahead(Place.Hills, Mood.Night, "a", Glowing("🌕", 60, 370, 250), Pic("🌲", -700, 190, 480), Pic("🌲", 330, 190, 480)),
                Behind(0), Oval(0, 60, 1100, 300, "#7CCBF7", "#3FA2E6"), Pic("🦆", -240, 200, 330).Wobbles(8, .3f), FromBehind(0, -150, .8f)), "Straight ahead is a pond. Stop!"),
            new("Mmm, what smells so good? Turn [right]!", "right",
                Reads("right", "left, straight ahead", Ahead(Place.Market, Mood.Night, "lr", Glow(350, 130, 1100), Friend("👨🏻‍🍳", 350, Pose.Hold, .8f, -30, "🥖"), Pic("🌳", -700, 200, 460)),
                    Behind(-200), Side(-420, false).Moves(0, -210 - Kit.Ground * .95f, .1f, 1.2f)), "Turn right, and you can smell the bread."),
            new("Stop! We've forgotten somebody. Please [turn round]!", "turn round",
                Reads("turn round", "right, drive", View(Place.Farm, Mood.Evening, 1.4f, 0, 50, Street()), AsOne(Friend("🐄", -780, Pose.Wave, .5f, -290).Feels(Feeling.Sad), Car(130, -430, 1.15f, false, "fox", "pip")),
                    Car(230, -430, 1.1f, true, "fox", "pip"), Friend("🐄", -430, Pose.Cheer, 1.1f, -430), Pic("❤️", -130, 330, 200).Floating().Comes(.3f)), "Turn round! Who is behind you?"),
            new("Everybody is in the car. Now Grandpa can [drive].", "drive", Reads("drive", "left, turn round", View(Place.Hills, Mood.Day, 1.4f, 0, 50, Street()), Car(-200, -430, 1.4f, false, "grandpa"),
                Car(-480, -430, 1.1f, false, "grandpa"), Friend("snail", 160, Pose.Cheer, 1.1f, -430).Moves(260, -430, .2f, 2), Pic("💨", -80, -330, 230).Floating()), "Grandpa drives slowly. Snail is faster."));
    }

    /// <summary>Whoever waits at a road holds the arrow that leads there. The right one takes the car along.</summary>
    static Node Signs(string right, Place place, Mood mood, Node[] arrives, params (string Way, string Who)[] waiting)
    {
        // Makes the letters that Ahead reads: straight ahead becomes a, turn round nothing, and
        // left and right their first letter, so left, straight ahead, right give lar. At the river
        // no letter is added whoever waits, and only the short near road is left.
        var (roads, near) = (string.Concat(waiting.Select(w => place == Place.River ? "" : w.Way[0] switch { 's' => "a", 't' => "", var side => $"{side}" })), waiting.Length == 2);
        return Ahead(place, mood, roads, [FromBehind(near ? 0 : -60, -330, 1.05f), .. waiting.OrderBy(w => w.Way == right).Select(w =>
        {
            // Whoever waits straight ahead stands higher and smaller, as if far down the road, and
            // turn round is low down, to the right of the car.
            var (x, feet, size) = w.Way switch { "left" => (-690f, -70f, .95f), "right" => (690, -70, .95f), "turn round" => (470, -400, .95f), _ => (0, 60, .78f) };
            // Only x is kept from above: with two waiting, left becomes (-690, -330, 1.3f), large
            // and on a level with the car.
            if (near) (feet, size) = (-330, 1.3f);
            Node Both() => AsOne(place == Place.River ? Oval(x, feet, 420, 110, "#7FD068", "#4FA346") : null, Friend(w.Who, x, Pose.Stand, size, feet),
                Pic(w.Way switch { "left" => "⬅️", "right" => "➡️", "turn round" => "↩️", _ => "⬆️" }, x, feet + 150 * size, 285 * size).Floating());
            // The area grows with the figure: for left among three it is 342 by 446.5 round y
            // 148.5, so it begins at -74.75, just below the feet at -70.
            return Spot(w.Way, x, feet + 230 * size, 360 * size, 470 * size, Both(), w.Way == right ? arrives : [Both()]);
        })]);
    }

    public Node V8()
    {
        static Node Thing(string name, Sprite look, float x, float size = 430, params IEnumerable<IPiece?> found) => found.Any()
            ? Spot(name, x, -60, size, size, Pic(look, x, -60, size).Floating(), found) : Spot(name, look, x, -60, size, thing => thing.Floating());
        // Some scenes depend on their times: red leaves and green appears at 1.3, and the car
        // starts only at 1.5. In the map question the found Pip turns her map to 0 from the 180
        // that PipReads gives it.
        var quiz = AskOnPages(Place.Street, "pip",
            new("Turn left. Which arrow is it?", "left", Signs("left", Place.Circus, Mood.Day, Arrives(Place.Circus, Mood.Day, true, Friend("🦁", -480, Pose.Cheer, 1.3f, -430)), ("left", "🦁"), ("straight ahead", "🤡"), ("right", "🐵")), "Left! But this is the circus."),
            new("Go straight ahead. Which arrow is it?", "straight ahead", Signs("straight ahead", Place.Farm, Mood.Day, Arrives(Place.Farm, Mood.Day, false, Friend("🐔", -330, Pose.Sit, .6f, 90).Meant(), Friend("🐄", 560, Pose.Stand, 1.2f, -430)), ("left", "🐷"), ("straight ahead", "🐮"), ("right", "rabbit")), "Straight ahead! Moo, this is a farm."),
            new("The zoo is on the right. Turn …", "right", Signs("right", Place.Zoo, Mood.Day, Arrives(Place.Zoo, Mood.Day, false, Friend("🐘", 480, Pose.Water, 1.35f, -430), Pic("💦", -130, 330, 330).Floating()), ("left", "🐵"), ("straight ahead", "🐯"), ("right", "panda")), "Right! Splash! Hello, Elephant!"),
            new("The road ends in the river. What now?", "turn round", Signs("turn round", Place.River, Mood.Day, Arrives(Place.River, Mood.Day, true, Flat("water", 0, -470, 1960, 200, "#5CC4F0", 0), Friend("🐸", -560, Pose.Cheer, 1.1f, -400)), ("left", "🐸"), ("straight ahead", "duck"), ("turn round", "owl")), "Turn round! The river is wet."),
            new("It has four wheels, and Fox loves it.", "car", View(Place.Street, Mood.Day, 1.4f, 0, 50, Street(), Thing("boat", "⛵", -700), Thing("bike", "🚲", 700),
                Spot("car", 0, -110, 760, 560, AsOne(Car(0, -360, 1.2f, false), Glow(410, -170, 300).Comes(.5f).Leaves(1).Comes(1.4f)), Landscape(new(Place.Street), 1.4f, 0, 50), Street(), Car(100, -430, 1.3f, false),
                    Friend("fox", -430, Pose.Hug, 1.3f, -430).FacingRight().Feels(Feeling.Happy), Pic("❤️", -60, 330, 230).Floating())), "Fox loves his little car."),
            new("No, Fox, not left! The other way!", "right", Signs("right", Place.Street, Mood.Evening, Arrives(Place.Party, Mood.Day, false, Pic("🎂", 530, -150, 560), Friend("panda", 100, Pose.Cheer, 1.1f, -430)), ("left", "bear"), ("right", "panda")), "Right! Hello, Panda! Hello, cake!"),
            new("Pip, don't hold it upside down!", "map", View(Place.Park, Mood.Day, 1.5f, 0, 50, Thing("ball", "⚽", -620, 400), Thing("balloon", "🎈", 700, 400),
                Spot("map", 60, -140, 620, 560, PipReads(60, 1.45f, Feeling.Shy), PipReads(60, 1.45f, Feeling.Happy, map => map.Turns(0, .1f, .8f)))), "Oh! Now I can read it."),
            new("It's red. Wait until it's green!", "traffic light", View(Place.Street, Mood.Day, 1.4f, 0, 50, Street(), Thing("house", "🏡", -600), Thing("tree", "🌳", 640),
                Spot("traffic light", 0, 30, 400, 700, Pic("traffic light red", 0, 30, 620).Floating(), Landscape(new(Place.Street), 1.4f, 0, 50), Street(),
                    Pic("traffic light red", -600, 60, 760).Floating().Leaves(1.3f), Pic("traffic light green", -600, 60, 760).Floating().Appears(1.3f),
                    Car(-60, -430, 1, false, "fox", "pip").Moves(260, -430 - Kit.Ground, 1.5f, 1.2f))), "It's green. Off we go!"),
            new("No, Fox, not right! The other way!", "left", Signs("left", Place.Snow, Mood.Snow, Arrives(Place.Snow, Mood.Snow, true, Pic("⛄", -500, -80, 640)), ("left", "🐧"), ("right", "owl")), "Left! Brrr! It's cold here."),
            new("Mum is waving at the door. Where are we?", "house", View(Place.Garden, Mood.Evening, 1.4f, 0, 50, Thing("school", "🏫", -620, 460), Thing("circus", "🎪", 640, 460),
                Spot("house", 0, 0, 620, 760, AsOne(Pic("🏠", 0, 60, 720), Friend("mum", 30, Pose.Wave, .7f, -400)), Landscape(new(Place.Garden, Mood.Evening), 1.4f, 0, 50),
                    Pic("🏠", 460, 60, 820), Car(-480, -430, 1, false, "fox", "pip"), Friend("mum", 130, Pose.Laugh, 1.2f, -430))), "We're at home again!"));
        // The night scene has no right word and isn't a question, so it goes to WithCounter beside
        // the finished quiz, and Ends adds mum's last line.
        return WithCounter(quiz, View(Place.Garden, Mood.Night, 1.5f, 0, 50, Pic("🏠", 600, 100, 860), Friend("mum", 130, Pose.Beckon, 1.3f, -430), Car(-480, -430, 1.05f, false, "fox", "pip"), Pic("💤", -700, 330, 200).Floating()))
            .Ends("mum", "You drove all day. Come in!");
    }
}
