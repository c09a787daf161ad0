/*
 * Draws the first four parts of the lesson in close pictures, mostly one for each spoken line. V1
 * tells the story through a method for each picture, V2 explains the games, V3 shows the words,
 * and V4 is a talk in a tent. Small builders are shared by the pictures: Rainy and InTheTent give
 * the place, Near and ChessTable the table, and Cup, Pawn and the two finishes the things. Within
 * a picture the order is the depth, so the table comes after those who sit behind it and before
 * what stands on it.
 */
namespace Kestova.Camps;

// With each game that she wins Mouse's cup is larger.
public sealed partial class C5_L18
{
    // It rains till late, and they play all over the house.
    static Node Rainy(float zoom, float x, float y, params IEnumerable<IPiece?> with) => Rainy(Place.LivingRoom, Mood.Evening, zoom, x, y, with);

    /// <summary>
    /// The hour and the rain are joined with |, so the room keeps its evening or night light and it
    /// rains as well. The shorter Rainy comes through here too, with the living room in the
    /// evening.
    /// </summary>
    static Node Rainy(Place room, Mood hour, float zoom, float x, float y, params IEnumerable<IPiece?> with) => View(room, hour | Mood.Rain, zoom, x, y, with);

    /// <summary>A white chess piece, for black ones there are. It stands on y.</summary>
    static Node Pawn(float x, float y, float size) => AsOne(
        Cut("M -40 0 Q -46 90 -88 150 L 88 150 Q 46 90 40 0 Z", 12, "#FFF6E2", "#DCC9A4").At(0, 195),
        Box(0, 27, 220, 54, 20, "#FFF6E2", "#DCC9A4"), Box(0, 190, 120, 34, 16, "#FFF6E2", "#DCC9A4"), Oval(0, 262, 138, 138, "#FFFBEF", "#E3D2B0")).At(x, y).Sized(size);

    /// <summary>
    /// The middle is .46 of the size above the foot, so cups of different sizes stand on one line.
    /// On the chess table, a cup of 260 with its foot at -240 has its middle at -240 + 119.6 =
    /// -120.4.
    /// </summary>
    static Node Cup(float x, float size, float foot = Feet) => Pic("🏆", x, foot + size * .46f, size);

    /// <summary>A table from so near that one could play along.</summary>
    static Node Near(float top) => AsOne(Box(0, top - 300, 1960, 620, 0, "#C98A55", "#9A6238"), Box(0, top, 1980, 36, 16, "#E0A871", "#C98A55"));

    /// <summary>
    /// Six scenes of two lines, and each line brings its own picture. So the times in a picture
    /// start afresh with its line and needn't wait for the line before. All twelve pictures are
    /// made as soon as V1 is called, because they are handed over as arguments.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [("fox", "Rain, rain, rain! What can we do all day?", AtTheWindow()), ("mei", "I know! Let's play games!", AllTheGames())],
        [("fox", "Let's play chess, Mouse. It's your turn.", AsTallAsAPawn()), ("mouse", "Hop, hop, hop. I win!", HopHop())],
        [("bear", "Now let's play cards. I have two good ones!", TwoGoodOnes()), ("mouse", "And I have five. I win again!", BehindHerCards())],
        [("panda", "I'm throwing the dice. Oh no, it's a one!", OnlyOne()), ("mouse", "It's my turn. Six! And six again!", TwoSixes())],
        [("fox", "Wait! What is that on the dice?", SheTurnsIt()), ("bear", "It's a very small paw!", ThroughTheGlass())],
        [("mouse", "I'm sorry. I just love winning!", AllHerCups()), ("fox", "It's your turn, Mouse. Your turn to make tea!", TeaForAll())]);

    // His nose is on the glass.
    static Node AtTheWindow() => View(Place.Garden, Mood.Rain, 1.4f, 0, 0,
    [
        Flat("wall", 0, 0, 2000, 1200, "#D98F78", 0), Box(0, 30, 1400, 980, 40, "#FFF8EE", "#E6D8C8"),
        Group("room", 0, 40, 1290, 860, new Mask { Radius = 20 }, Box(0, 0, 1290, 860, 0, "#FFE9B0", "#F3B46A"), Friend("fox", 0, Pose.Think, 2.3f, -960).Feels(Feeling.Bored)),
        Box(0, 40, 1290, 860, 20, "#BFE3FF40", "#8FC4F040"),
        .. new[] { -440f, 440 }.Select(x => Box(x, 40, 34, 860, 0, "#FFF8EE")),
        .. Enumerable.Range(0, 24).Select(i => Pic("💧", -860 + i % 8 * 245, 420 - i / 8 * 300 - i * 3 % 4 * 50, 80).Bobs(0, -90, i * 5 % 7 * .2f, .8f).Bobs(0, -90, 2 + i * 5 % 7 * .2f, .8f)),
    ]);

    /// <summary>
    /// The dice is there at once, the cards come at .2 and the chess at .5. Mei is last in the
    /// list, so the games stay behind her.
    /// </summary>
    static Node AllTheGames() => Rainy(1.3f, 200, 40,
        Dice("six", -560, -220, 330).Turned(-10), Pic(Cards, 420, -190, 420).Comes(.2f), Pic(Chess, 760, -230, 330).Comes(.5f),
        Friend("mei", -80, Pose.Cheer, 1.45f, -440).Feels(Feeling.Laughs));

    // The pieces are as tall as she is.
    static Node AsTallAsAPawn() => Rainy(Place.Library, Mood.Evening, 1.8f, 0, 60,
        Friend("fox", -480, Pose.Point, 1.6f, -700).FacingRight(), Near(-250), ChessTable(),
        Pawn(60, -250, 1.15f), Friend("mouse", 410, Pose.Think, 1.4f, -250), Pic("♟️", 760, -60, 400));

    // The chessboard, from so near that it is the whole table.
    static Node ChessTable() => AsOne(Squares(12, 170, 100, -310));

    /// <summary>
    /// Three rows, each one lower than the last by high. Adding the row to the index shifts the
    /// colours by one, so light is always above dark: the first square of row 0 is light (0 + 0),
    /// and the one under it is dark (0 + 1). For the chess table the rows lie at -310, -410 and
    /// -510, and the upper edge is at -260, just under the table edge that Near(-250) draws.
    /// </summary>
    static IEnumerable<Node> Squares(int across, float wide, float high, float y) => from row in Enumerable.Range(0, 3)
                                                                                     from square in SideBySide(across, wide).Index()
                                                                                     select Box(square.Item, y - row * high, wide, high, 0, (square.Index + row) % 2 == 0 ? "#FFF3DC" : "#5B4650");

    /// <summary>
    /// Mouse starts in the air at 60 and is down at -250, the height of the table, at .1 + .6 = .7.
    /// Only then, at .8, does she cheer. The white piece has been knocked over from the start: it
    /// is turned by 76 and lies a little higher than it stood, at -190 and not at -250.
    /// </summary>
    static Node HopHop() => Rainy(Place.Library, Mood.Evening, 1.9f, 0, 60,
        Friend("fox", -600, Pose.Head, 1.5f, -680).Feels(Feeling.Surprised), Near(-250), ChessTable(),
        Pawn(-60, -190, 1.15f).Turned(76), Cup(700, 260, -240).Comes(.5f),
        Friend("mouse", 200, Pose.Jump, 1.4f, 60).Moves(330, -250, .1f, .6f).Does(Pose.Cheer, .8f).Feels(Feeling.Proud));

    /// <summary>
    /// Bear is so large and his feet are so low, at -620, that the cards in his hands fill the
    /// picture. He needs no table here.
    /// </summary>
    static Node TwoGoodOnes() => Rainy(Place.Kitchen, Mood.Evening, 1.8f, -200, 60, Friend("bear", 0, Pose.Hold, 1.7f, -620, "two cards").Feels(Feeling.Proud));

    /// <summary>
    /// The five cards make a fan around the middle one, i = 2. Their heights are 100, 145, 190, 145
    /// and 100, and their turns 26, 13, 0, -13 and -26, so the outer ones are lower and lean
    /// outwards. The fan is moved by -60 because Mouse stands there, and with another number of
    /// cards both 2s have to change.
    /// </summary>
    static Node BehindHerCards() => Rainy(Place.Kitchen, Mood.Evening, 1.9f, 200, 60,
        Near(-280), AsOne(SideBySide(5, 190).Select((x, i) => Pic("playing card", x - 60, 190 - Math.Abs(i - 2) * 45, 460).Turned((2 - i) * 13))),
        Friend("mouse", -60, Pose.Cheer, 1.3f, -290).Feels(Feeling.Laughs), Cup(640, 430, -270));

    /// <summary>
    /// The dice flies in from the right and lands at .1 + .8 = .9. The turn ends then too, and the
    /// bounce is heard at the same moment, so these times have to be changed together.
    /// </summary>
    static Node OnlyOne() => Rainy(Place.Bedroom, Mood.Night, 1.5f, 0, 60,
        Friend("panda", -430, Pose.Head, 1.45f, -480).Feels(Feeling.Worried), Dice("one", 900, 300, 420).Moves(330, -190, .1f, .8f).Turns(-360, .1f, .8f).Sounds("fx:bounce", .9f));

    /// <summary>
    /// The pictures follow the words: one six is there at the start, the second comes with the
    /// "again" at .6, and the cup only at 1, when both can be seen.
    /// </summary>
    static Node TwoSixes() => Rainy(Place.Bedroom, Mood.Night, 1.4f, -200, 40,
        Dice("six", -560, -190, 400), Dice("six", 280, -190, 400).Comes(.6f), Friend("mouse", -140, Pose.Dance, 1.25f, Feet).Feels(Feeling.Proud), Cup(780, 430).Comes(1));

    // One, two, three … and round it goes.
    static Node SheTurnsIt() => Rainy(Place.Bedroom, Mood.Night, 1.7f, 100, 60,
        Friend("fox", -620, Pose.Point, 1.5f, -560).FacingRight().Feels(Feeling.Surprised), Near(-290),
        Dice("six", 40, -40, 470).Turned(-14).Turns(8, .3f, .5f), Friend("mouse", 430, Pose.Push, 1.1f, -290).AtIt().Feels(Feeling.Effort));

    // Bear looks at it through his big glass, and whoever turned the dice hasn't let go yet.
    static Node ThroughTheGlass() => Rainy(Place.Bedroom, Mood.Night, 1.7f, -100, 60,
        Near(-290),
        Dice("six", -330, 10, 740), Friend("mouse", 560, Pose.Push, 1.9f, -430).AtIt().Feels(Feeling.Shy),
        AsOne(
            Stroke("M -390 390 L -700 640", 170, "#E9868A"), Stroke("M -210 210 L -340 340", 70, "#F2B84B"), Oval(-370, -360, 190, 180, "#8A5A48"),
            Group("", 0, 0, 600, 600, new Mask { Radius = 300 }, Box(0, 0, 600, 600, 0, "#FFFFFF", "#DDE9F5"), Oval(-190, 170, 230, 230, "#4B3F72"), HugePaw()),
            Group("", 0, 0, 620, 620, new Shape { Color = "#DDF3FF20", Radius = 310, Border = 40, BorderColor = "#F2B84B" })).At(-60, -80));

    /// <summary>
    /// It is drawn around 0, 0 to fit the round glass of radius 300 in ThroughTheGlass. The arm
    /// starts at 330, outside the glass, so the mask cuts it off at the rim and no end of it shows.
    /// Each toe has its pink pad 42 further left, and the palm comes last and covers where the toes
    /// and the arm begin. The f in the first pair makes all the pairs float.
    /// </summary>
    static Node HugePaw() => AsOne(
        Stroke("M 330 -40 L 120 0", 230, "#B4A9C6"),
        AsOne(new[] { (-70f, 130f), (-130, 45), (-130, -50), (-70, -135) }.Select(toe => AsOne(Oval(toe.Item1, toe.Item2, 190, 106, "#C9BFD8", "#AFA3C2"), Oval(toe.Item1 - 42, toe.Item2, 66, 56, "#FFA9BC", "#F088A2")))),
        Oval(70, 0, 290, 320, "#C9BFD8", "#AFA3C2"), Oval(60, 0, 160, 190, "#FFA9BC", "#F088A2"));

    /// <summary>
    /// The cups of 260, 430 and 600 grow from left to right, and yet they stand on one line,
    /// because Cup lifts each by its own size: 119.6, 197.8 and 276 above Feet.
    /// </summary>
    static Node AllHerCups() => Rainy(Place.LivingRoom, Mood.Night, 1.4f, 0, 40, Cup(-480, 260), Cup(430, 430), Cup(760, 600), Friend("mouse", 0, Pose.Promise, 1.5f, Feet).Feels(Feeling.Shy));

    // The tea is in the cups that she has won.
    static Node TeaForAll() => Rainy(Place.LivingRoom, Mood.Night, 1.2f, 100, 20,
        Friend("fox", -700, Pose.Clap, 1.25f, Feet), Friend("bear", -290, Pose.Clap, 1.15f, Feet), Friend("mouse", 150, Pose.Hold, 1.6f, Feet, "🫖").Feels(Feeling.Happy),
        Cup(480, 330), Cup(760, 330), AsOne(new[] { 480f, 760 }.Select(x => Stroke("M 0 60 C -40 20 40 -20 0 -60 S 20 -120 0 -130", 16, "#FFFFFFC0").At(x, -20).Bobs(0, 40, .2f, 1).Bobs(0, 40, 2.2f, 1))));

    // Robot explains games, and nobody keeps to the rules.
    public Node V2() => PictureForEachLine.Story(
        [
            ("robot", "This is a dice. We throw it.", View(Place.Park, Mood.Evening, 1.3f, Friend("mei", -430, Pose.Throw, 1.45f, -430, TheDice).FacingRight(), Friend("robot", 430, Pose.Point, 1.35f, -430))),
            ("robot", "Now it's your turn!", View(Place.Park, Mood.Evening, 1.6f, Friend("robot", 480, Pose.Fall, 1.35f, -430).Feels(Feeling.Surprised), Dice("three", -270, 20, 640).Turned(-9))),
        ],
        [
            ("robot", "We hold the cards in our hands.", View(Place.Zoo, 1.4f, 0, 40, Friend("fox", -380, Pose.Hold, 1.45f, -430, Cards).FacingRight(),
                Friend("octopus", 380, Pose.Cheer, 1.6f, Feet), AsOne(new[] { 90f, 670 }.Select(x => Pic(Cards, x, -150, 240))))),
            ("fox", "Don't look at my cards!", View(Place.Zoo, 1.5f, 200, 0, Pic("🦒", 330, 60, 1060), Friend("fox", -160, Pose.Hold, 1.4f, -460, Cards).Feels(Feeling.Angry))),
        ],
        [("robot", "This is chess. It's black and white.",
            View(Place.Library, Mood.Night, 1.5f, Pic(Chess, -430, -110, 680), Friend("panda", 200, Pose.Wave, 1.45f, -430), Friend("robot", 730, Pose.Shrug, 1.15f, -430).Feels(Feeling.Surprised)))],
        [("robot", "Are you first? Then you win!", View(Place.Meadow, Mood.Evening, 1.2f,
            Finish(430), Friend("snail", 430, size: 1.6f, y: -420).Feels(Feeling.Proud), Friend("rabbit", -560, Pose.Run, 1.35f, -420).FacingRight().Feels(Feeling.Surprised)))],
        [
            ("robot", "Are you last? Then you lose.",
                View(Place.Meadow, Mood.Night, 1.6f, Pic("🌕", 330, 330, 190), Kit.Near("oak", -560, 130, 1300),
                    SmallFinish(560), Friend("snail", 560, size: .95f, y: Feet).Feels(Feeling.Proud),
                    Friend("rabbit", -60, Pose.SitOnTheGround, 1.5f, -430).Feels(Feeling.Asleep), Pic("💤", 210, 230, 220))),
            ("rabbit", "Let's play again!", View(Place.Meadow, Mood.Day, 1.5f, Friend("rabbit", -330, Pose.Cheer, 1.4f, -430), Friend("snail", 300, size: 1.9f, y: Feet), Cup(750, 400))),
        ]);

    /// <summary>
    /// The posts are 540 apart, which is just ten squares of 54. The squares count from 0 to 19: i
    /// % 10 is the column and i / 10 the row, so their middles go from x - 243 to x + 243, in rows
    /// at 270 and 216. Adding the row to i shifts the colours in the second row: 0 is dark, and 10,
    /// right under it, is white, since 10 + 1 is odd.
    /// </summary>
    static Node Finish(float x) => AsOne(
        Box(x - 270, -70, 26, 700, 10, "#E5533F"), Box(x + 270, -70, 26, 700, 10, "#E5533F"),
        AsOne(Enumerable.Range(0, 20).Select(i => Box(x - 243 + i % 10 * 54, 270 - i / 10 * 54, 54, 54, 0, (i + i / 10) % 2 == 0 ? "#2E3555" : "#FFFFFF"))));

    /// <summary>
    /// It is built at 0, made smaller and only then moved, because with x in Finish the place would
    /// shrink too. The posts end at -420, and made smaller they end at about -328. The -83 brings
    /// them down again to about -411, so the finish doesn't hang in the air.
    /// </summary>
    static Node SmallFinish(float x) => AsOne(Finish(0)).Sized(.78f).At(x, -83);

    /// <summary>
    /// Both lists of five have the same order: dice, cards, win, lose, chess. They go with Words by
    /// position, so a word that is moved or added needs its picture moved or added in both. The two
    /// pictures in besides stand outside this order.
    /// </summary>
    public Node V3() => TellAndAsk(Words,
    [
        // Mouse is after it, and only her legs look out.
        Rainy(1.3f, 0, 40, Pic(TheDice, -150, -290, 270), Friend("mouse", 180, Pose.Run, 1.1f, -400).Meant(), Box(-300, -320, 36, 150, 10, "#A9683F"), Box(345, -320, 36, 150, 10, "#A9683F"), Furniture("sofa", 20, -235, 1.5f)).Bare(),
        Page(Place.Library, Mood.Night, Friend("fox", 60, Pose.Hold, .9f, holds: Cards).Feels(Feeling.Angry)),
        View(Place.Playground, Mood.Day, 1.4f, SmallFinish(120), Friend("mouse", -290, Pose.Run, .85f, Feet).FacingRight().Feels(Feeling.Surprised), Friend("rabbit", 120, Pose.Cheer, .78f, Feet).Feels(Feeling.Proud)),
        // Even the snail is faster.
        View(Place.Meadow, Mood.Evening, 1.3f, SmallFinish(140), Friend("snail", 140, size: .95f, y: Feet).FacingRight().Feels(Feeling.Proud), Friend("panda", -290, Pose.Run, .9f, Feet).FacingRight().Feels(Feeling.Laughs)),
        Page(Place.Party, Pic(Chess, 60, -210, 420), Friend("🐎", -190, Pose.Jump, .6f, -300).FacingRight().Moves(60, -40, .2f, .5f).Moves(290, -300, .9f, .5f).Meant())
    ],
    [
        // After the game.
        View(Place.Garden, Mood.Day, 1.3f, Pic(TheDice, 0, -80, 560).Turns(-360, .3f, 1.3f).Bobs(0, 200, .3f, .5f), Friend("mouse", -330, Pose.Run, 1, -400).Feels(Feeling.Scared).Moves(-800, -400, .3f, 1.2f)),
        View(Place.Bedroom, Mood.Night, 1.3f, Friend("fox", 0, Pose.Hold, 1.2f, -400, Cards).Feels(Feeling.Proud), Friend("owl", 640, Pose.Stand, 1, -400).Moves(370, -400, .3f, .8f).Looks(-8)).Bare(),
        View(Place.Party, Mood.Evening, 1.3f, Friend("rabbit", -170, Pose.Cheer, 1.25f, -420).Feels(Feeling.Proud).Bobs(0, 60, .3f).Bobs(0, 60, 1), Pic("🏆", 230, -200, 440), Pic("🎉", 640, 30, 300).Comes(.5f)),
        View(Place.Hills, Mood.Night, 1.6f, SmallFinish(-230), Friend("snail", -250, size: .95f, y: Feet).Feels(Feeling.Proud), Cup(-640, 330), Friend("panda", 200, Pose.Run, 1.1f, -430).Feels(Feeling.Effort)),
        View(Place.Castle, Mood.Evening, 1.3f, Pic(Chess, -190, -150, 600), Friend("🤴", 260, Pose.Cheer, .85f, -420).Bobs(0, 60, .3f).Bobs(0, 60, 1)),
    ],
    // They are faster than a snail.
    besides:
    [
        View(Place.Mountains, Mood.Evening, 1.3f, Friend("fox", 110, Pose.Run, 1.2f, -420).FacingRight().Feels(Feeling.Happy), Friend("snail", -290, size: .9f, y: Feet).FacingRight()),
        View(Place.Park, Mood.Day, 1.3f, Friend("jun", 110, Pose.RideABike, 1.15f, -420).FacingRight().Feels(Feeling.Laughs), Friend("snail", -300, size: .9f, y: Feet).FacingRight()),
    ]);

    // They play by the light of a lantern.
    static Node InTheTent(float zoom, float x, float y, params IEnumerable<IPiece?> with) => View(Place.CampSite, Mood.Night, zoom, x, y, with);

    /// <summary>
    /// The first picture has no line of its own and already shows how it ends, with the heart on
    /// Robot. After it each line brings its picture, all in the tent. The count has to stay right
    /// across the last two lines: Robot holds up ten hearts, and the one that Panda gives him makes
    /// eleven.
    /// </summary>
    public Node V4() => TalkInPictures(Eleven(),
        ("panda", "Let's play cards, Robot!", InTheTent(1.4f, 0, 40, Friend("panda", -400, Pose.Hold, 1.4f, -450, Cards).FacingRight(), Friend("robot", 430, Pose.Clap, 1.35f, -430))),
        ("robot", "Good idea. It's your turn, Panda.", InTheTent(1.7f, 200, 60, Friend("robot", 0, Pose.Point, 1.7f, -560))),
        ("panda", "Do you have a heart?", InTheTent(1.8f, -200, 60, Friend("panda", 0, Pose.Ask, 1.7f, -640), Thinks("playing card", 560, 250))),
        ("robot", "No, I don't. I have a battery.", InTheTent(1.9f, 100, 60, Friend("robot", 0, Pose.Shrug, 1.9f, -680), Pic("battery door", 20, -200, 330).Comes(.4f))),
        ("panda", "A heart on your cards, Robot!", InTheTent(1.6f, 0, 60, Friend("panda", -430, Pose.Laugh, 1.4f, -480), Friend("robot", 430, Pose.Hold, 1.4f, -460, "playing card").Feels(Feeling.Surprised))),
        ("robot", "Oh! I have ten hearts. Do I win?", InTheTent(1.7f, 200, 60, Pic("ten hearts", 0, 60, 1050), Friend("robot", 0, Pose.Cheer, 1.35f, -480).Feels(Feeling.Surprised))),
        ("panda", "I lose, but now you have eleven!",
            InTheTent(1.5f, -100, 60, Friend("panda", -420, Pose.Hold, 1.45f, -500, "❤️").FacingRight().Feels(Feeling.Happy), Friend("robot", 420, Pose.Beg, 1.4f, -460).Feels(Feeling.Happy))));

    /// <summary>
    /// The heart comes after Robot in the list and almost at the same x, 340 and 330, so it is seen
    /// on him and not hidden behind him. The second heart, between the two, only appears at .4.
    /// </summary>
    static Node Eleven() => InTheTent(1.3f, 0, 40, Friend("robot", 330, Pose.Dance, 1.3f, Feet), Pic("❤️", 340, -130, 170), Friend("panda", -330, Pose.Dance, 1.25f, Feet), Pic("❤️", 0, 300, 200).Comes(.4f));
}
