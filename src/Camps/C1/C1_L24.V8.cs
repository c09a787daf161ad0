/*
 * Asks which picture goes with a clue, and lets the right one act together with its letter. V8
 * hands its pages to AskOnPages, then WithCounter and Ends add the closing night at the station.
 * The other methods are pieces for such pages: friends who hold something or laugh, animals cut
 * off at the water line, and Z asleep, dozing on his legs or waking up. In WakesUp the sleeper
 * turns and rises from .1 to .5, and at .5 he leaves as the walking Z appears. V2 uses Asleep and
 * WakesUp too, and V7 uses Asleep.
 */
using static Kestova.Camps.AnswersInPictures;

namespace Kestova.Camps;

// What is found plays with its letter. Z sleeps standing up beside them, until his own word comes.
public sealed partial class C1_L24
{
    /// <summary>
    /// This name ties the painting to its use: PaintTheSheet paints under it, and the song page
    /// asks for its Sprite by it.
    /// </summary>
    const string SongSheet = "song sheet";

    /// <summary>
    /// The runtime calls this once when the module is loaded, so the sheet is painted before V8 can
    /// ask for it. Such a method has to be static, without parameters, and at least internal.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheSheet() => Sprite.Paint(SongSheet, 256, canvas =>
    {
        Drawn.Fill(canvas, "M 36 12 H 220 V 244 H 36 Z", "#FFFFFF", "#E6ECF6");
        // The paper runs from 12 to 244, so its middle is 128, where the notes go. The two lines
        // lie 84 above and below that.
        foreach (var y in new[] { 44, 212 }) Drawn.Line(canvas, $"M 58 {y} H 198", "#7FA3D8", 8);
        Drawn.PutAround(canvas, "🎶", 128, 128, 150);
    });

    /// <summary>
    /// The null makes Brings choose the standing pose instead of the holding one.
    /// </summary>
    static Node Somebody(string name, string who, float x, params IEnumerable<IPiece?> does) =>
        Brings(name, who, x, null, does);

    /// <summary>
    /// With an empty does the friend laughs, and does so with empty hands, because thing goes only
    /// to the waiting picture.
    /// </summary>
    static Node Brings(string name, string who, float x, Sprite? thing, params IEnumerable<IPiece?> does) =>
        Spot(name, x, -130, 380, 560, Friend(who, x, thing is null ? Pose.Stand : Pose.Hold, 1, Feet, thing), does.Any() ? does : [Friend(who, x, Pose.Laugh, 1, Feet)]);

    /// <summary>
    /// Both nodes have to be built around 0, since InWater carries them to x. A friend built at 90
    /// for x 90 would end up at 180.
    /// </summary>
    static Node Swims(string name, float x, Node waits, Node plays)
    {
        return Spot(name, x, -160, 400, 440, InWater(waits), InWater(plays));

        // The mask ends at -80 - 400 / 2 = -280, so legs below that are cut off, and the swell at
        // -270 covers the cut. Waiting and playing each get their own water.
        Node InWater(Node who) => AsOne(Group("above the water", x, -80, 520, 400, new Mask(), who), Pic("scenery/swell", x, -270, 560));
    }

    /// <summary>The middle of him.</summary>
    static Node Asleep(float x, float y, float size = 300) =>
        AsOne(Sleeper(x, y, size), Pic("nightcap", x - size * .62f, y + size * .06f, size * .55f).Turned(90), Pic("💤", x + size * .6f, y + size * .7f, size * .5f));

    // He gets up for every right answer.
    static Node WakesUp(float x, float foot, float size) => AsOne(
        Sleeper(x, foot + size * .55f, size).Turns(0, .1f, .4f).Moves(x, foot + size * .73f, .1f, .4f).Leaves(.5f),
        Group("awake", x, foot + size * .73f, size, size, Walker('Z', 0, size, 0)).Appears(.5f).Wobbles(8, .8f));

    /// <summary>
    /// Walker's middle is .73 of the size above the foot, so the top is at about 1.46, where the
    /// nightcap sits. With foot -22 and size 180 that is about 241.
    /// </summary>
    static Node Dozes(float x, float foot, float size) => AsOne(
        Walker('Z', x, size, foot + size * .73f, asleep: true),
        Pic("nightcap", x + size * .04f, foot + size * 1.46f, size * .66f),
        Pic("💤", x + size * .7f, foot + size * 1.6f, size * .5f));

    public Node V8()
    {
        // The waiting and the waving queen take the same name, so she stays the same person when
        // she is touched.
        const string queen = "👸🏻";
        // As blue as the sea it would hardly be seen.
        var orange = Dyed("🐟", "#FF9B3D");
        // foot is the ground line, as in Dozes, so a letter and Z with the same foot stand on one
        // floor whatever their sizes.
        static Node Plays(char letter, float x, float foot, float size) => Walker(letter, x, size, foot + size * .73f).Wobbles(8, .2f).Wobbles(8, 1);
        // The pieces are laid out around 0 and carried to x as one. A Moves that follows names a
        // place on the page: the van stands at 500, and Moves(420, 0) takes it 80 to the left. The
        // wagon page does without this helper, so its move to -30 starts from 0.
        static Node There(float x, params IEnumerable<IPiece?> does) => AsOne(does).At(x, 0);
        // On every page the second string is the name of one of the choices, so the two have to be
        // renamed together. In a Thing, what follows the sprite and its numbers is the play for
        // that choice.
        var quiz = AskOnPages(Place.Hills, "mei",
            new("It's the first letter. It's an A!", "A", View(Place.Station, 1.4f, 0, 40,
                Thing("S", "walking letter S", -660, 430),
                Thing("M", "walking letter M", -100, 430),
                Thing("A", WalkingLetter, 540, 460, Walker('A', 540, 600, -190).Bobs(0, 90, .2f).Bobs(0, 90, 1), Pic("🎉", 130, 330, 260).Comes(.2f)))),
            new("The train pulls it.", "wagon", View(Place.Mountains, 1.3f, 0, 40,
                Thing("car", "🚗", -700, 430),
                Thing("wagon", TheWagon, 60, 500, AsOne(Plays('W', 90, -22, 210), Dozes(310, -22, 180), Pic(TheWagon, 200, -175, 500), Pic(Train, -230, -170, 440)).Moves(-30, 0, .2f, 1.4f)),
                Thing("house", "🏠", 700, 480))),
            new("The train stops here. Where are we?", "station", View(Place.Hills, Mood.Evening, 1.2f, 0, 40,
                Thing("station", Station, -420, 800, There(-420, Pic(Station, 0, -34, 800), Plays('S', 240, 181, 190), Dozes(-190, 181, 160))),
                Thing("school", "🏫", 240, 520),
                Thing("house", "🏠", 740, 500))),
            new("Who has a song for us?", "song", View(Place.Theatre, 1.3f, 0, 40,
                Brings("ball", "fox", -640, "⚽"),
                Brings("book", "🐷", -130, "📕"),
                Brings("song", "mei", 480, SongSheet, Friend("mei", 480, Pose.Sing, 1.1f, Feet), Pic("🎵", 230, 260, 170).Comes(.2f), Pic("🎶", 730, 300, 170).Comes(.5f), Plays('S', 810, Feet, 230), Dozes(180, Feet, 190)))),
            new("A! It's red, and I eat it.", "apple", View(Place.Garden, 1.4f, 0, 40,
                Thing("apple", "🍎", -560, 430, There(-560, Plays('A', 0, Feet, 330), Pic("🍎", 0, 280, 330).Moves(0, 370, .2f, .3f).Moves(0, 280, .5f, .3f), Dozes(330, Feet, 220))),
                Thing("banana", "🍌", 80),
                Thing("carrot", "🥕", 680))),
            new("F! It lives in the sea.", "fish", View(Place.Sea, 1.5f, 0, 100,
                InTheWater(-180),
                Thing("fish", orange, -560, 460, There(-560, Plays('F', 0, -330, 360), Pic("scenery/swell", 0, -300, 620), Pic(orange, 0, 320, 420).Wobbles(12, .2f).Wobbles(12, 1), Pic("💦", 300, 200, 230))),
                Swims("duck", 90, Pic("duck sits", 0, -40, 470), Pic("duck laughs", 0, -40, 470)),
                Swims("dog", 690, Friend("🐕", 0, Pose.Sit, 1, -290), Friend("🐕", 0, Pose.Cheer, 1, -290)))),
            new("K! It flies over the beach.", "kite", View(Place.Beach, 1.3f, 0, 40,
                Thing("ball", "⚽", -660),
                Thing("umbrella", "⛱️", -100, 560),
                Thing("kite", "🪁", 600, 460, There(520, Cord(Color.White, 8, new(-190, 190), new(-60, -60)), Pic("🪁", -230, 290, 380), Walker('K', 0, 300, -200)).Moves(520, 70, .1f, 1).Wobbles(5, .2f, .5f), Dozes(800, Feet, 200)))),
            new("Q! She has a crown.", "queen", View(Place.Park, 1.3f, 0, 40,
                Spot("queen", -560, -130, 420, 560, Friend(queen, -560, Pose.Stand, .88f, Feet), Friend(queen, -560, Pose.Wave, .95f, Feet), Plays('Q', -210, Feet, 270), Pic("👑", -210, 110, 180), Dozes(30, Feet, 180)),
                Spot("king", 350, -130, 380, 560, Friend("🤴🏻", 350, Pose.Stand, .88f, Feet), Friend("🤴🏻", 350, Pose.Laugh, .88f, Feet)),
                Somebody("mei", "mei", 720))),
            new("V! It has wheels. Beep, beep!", "van", View(Place.Street, 1.3f, 0, 40,
                Thing("train", Train, -690, 430),
                Thing("bike", "🚲", -200, 430),
                Thing("van", "🚐", 500, 600, There(500, Plays('V', -60, -46, 230), Dozes(170, -46, 190), Pic("🚐", 0, -130, 600)).Moves(420, 0, .1f, 1.4f)))),
            new("Z! She's black and white.", "zebra", View(Place.Meadow, 1.3f, 0, 40,
                Somebody("horse", "🐎", -640),
                Somebody("zebra", "🦓", 20, Friend("🦓", -130, Pose.Jump, 1.1f, Feet), Walker('Z', 400, 320, -190).Bobs(0, 110, .2f).Bobs(0, 110, 1), Pic("☀️", 330, 330, 230).Comes(.3f)),
                Somebody("goat", "🐐", 760))));
        // Now he is awake, and nobody else.
        return WithCounter(quiz, View(Place.Station, Mood.Night, 1.4f, 0, 40,
                AsOne(Walker('B', 0, 290, 0)).At(-700, -250).Turned(90),
                AsOne(Walker('A', 0, 290, 0)).At(-300, -250).Turned(-90),
                AsOne(Walker('C', 0, 290, 0)).At(715, -250).Turned(90),
                Walker('Z', 300, 450, -60).Wobbles(8, .3f).Wobbles(8, 1.1f),
                Pic("🎶", 560, 290, 230).Comes(.4f)))
            .Ends("mouse", "Good morning! Who wants to sing?");
    }
}
