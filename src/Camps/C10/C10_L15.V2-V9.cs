/*
 * Builds the pictures, lines and questions of a lesson about riddles and jokes, one scene for each
 * public method, which returns it as a tree of nodes. The scenes reuse the words joke, giggle,
 * guess, give up, bite and clever, first to be recognised, then read, spelled and put into
 * sentences. Private helpers group simple shapes into things that several pictures need, such as
 * eyes, books or a hidden mouth. Pieces are listed from back to front, so moving one within a view
 * changes what covers what. No method here assigns a field of the class; the two orders that
 * matter beyond that are in V6, where fronts are added to finished stages, and at the end of V9.
 */
using static Kestova.Lessons.SentenceStages;

namespace Kestova.Camps;

// Riddles whose answers wake up, and friends who laugh, guess and give up.
public sealed partial class C10_L15
{
    /// <summary>Behind a hand, with eyes shut.</summary>
    static Node Giggling(string who, float x, float size, float y) => Friend(who, x, Pose.Mouth, size, y).Feels(Feeling.Content);

    /// <summary>
    /// Five books piled upwards, each 88 above the last and 86 high, which leaves a gap of 2. The
    /// sideways shift i * 37 % 50 makes the pile untidy in the same way on each call: 0, 37, 24, 11
    /// and 48 for the five colours. Cover and pages use the same shift, with the pages 24 further
    /// right, so they show at the right edge; change the shift in both boxes together. The given y
    /// is the middle of the lowest book, not the foot of the pile.
    /// </summary>
    static Node Books(float x, float y) => AsOne(new[] { "#6FB1FF", "#FF8A7A", "#7ED68A", "#FFC93C", "#B48CF2" }.Select((colour, i) =>
        AsOne(Box(x + i * 37 % 50, y + i * 88, 400, 86, 18, colour), Box(x + 24 + i * 37 % 50, y + i * 88, 364, 54, 8, "#FFFAEC", "#E9DCC0"))));

    /// <summary>Whatever has such eyes is somebody.</summary>
    static Node Looks(float x, float y, float size, int eyes = 2) => AsOne(SideBySide(eyes, size * 1.15f).Select(side => AsOne(
        Oval(x + side, y, size, size * 1.1f, Color.White, "#DDE6F2"), Oval(x + side, y - size * .06f, size * .5f, size * .58f, Color.Ink), Oval(x + side - size * .1f, y + size * .1f, size * .16f, size * .16f, Color.White))));

    /// <summary>The thread comes from somewhere, goes through the eye and hangs down before it.</summary>
    static Node Threaded(float x, float y, float size, string from) => AsOne(
        Stroke(from, 24, "#E5484D").At(x + size * .345f, y + size * .315f), Pic(Needle, x, y, size), Stroke("M 0 0 C 60 10 110 60 120 190", 24, "#E5484D").At(x + size * .345f, y + size * .315f));

    /// <summary>A crumb breaks off and falls.</summary>
    static Node Crumbling(float x, float size, float after) => Pic(Crumb, x, 230, size).Moves(x - 40, -60, after, .7f);

    /// <summary>
    /// A level bar between two x values, placed by its middle. The ends may come in either order
    /// because the width is taken without its sign: Arm(-420, 60, -20) gives a middle of -180 and a
    /// width of 480. The corner of 17 is half the thickness of 34, which makes the ends round.
    /// </summary>
    static Node Arm(float fromX, float toX, float y) => Box((fromX + toX) / 2, y, MathF.Abs(toX - fromX), 34, 17, "#7FB2FF", "#4C86E8");

    /// <summary>
    /// The six rows of pictures stand in the same order as the six words above them, so a new word
    /// needs its row in the same place. A row is a picture that shows the riddle, a line, and a
    /// picture that goes with the line. In the clock's row each move of the gloves starts when the
    /// one before ends: from .2 for .4, then from .6 for .4, then from 1. They come in only as far
    /// as -400 and 520, so they never meet, which is what "can't clap" has to show.
    /// </summary>
    public Node V2() => PhotoWall("pip", Place.LivingRoom,
        [
            new("clock", Clock, "A clock has hands but can't clap.", "It runs all day and stays on the wall."),
            new("comb", Comb, "A comb has teeth but can't bite.", "It goes through your hair every morning."),
            new("needle", Needle, "A needle has an eye but can't see.", "It's thin, and it pulls a long tail behind it."),
            new("bottle", Bottle, "A bottle has a neck but no head.", "It can wear a hat, but the hat keeps falling off."),
            new("table", Table, "A table has four legs but can't walk.", "It carries your breakfast and never eats."),
            new("river", "🏞️", "A river has a mouth but can't speak.", "It runs and runs, and it never leaves its bed."),
        ],
        (View(Place.LivingRoom, Mood.Day, 1.6f, Arm(-420, 60, -20), Arm(60, 540, -20), Pic(Clock, 60, 60, 760), Looks(60, 190, 120),
            Pic("🧤", -520, 0, 330).Moves(-400, 0, .2f, .4f).Moves(-520, 0, .6f, .4f).Moves(-400, 0, 1, .4f),
            Pic("🧤", 640, 0, 330).Mirrored().Moves(520, 0, .2f, .4f).Moves(640, 0, .6f, .4f).Moves(520, 0, 1, .4f)),
            "It has run all day, and now it's asleep. Psst!", View(Place.Bedroom, Mood.Night, 1.5f,
                AsOne(Pic(Clock, 0, 0, 760), AsOne(new[] { -70, 70 }.Select(x => Stroke("M -46 0 Q 0 40 46 0", 16, Color.Ink).At(x, 140)))).Turned(-14),
                Pic("💤", 480, 330, 260).Comes(.4f), Friend("mouse", -700, Pose.Hush, 1.1f, -430).FacingRight())),
        (View(Place.Kitchen, Mood.Day, 1.4f, Pic("🍎", -330, -130, 560), AsOne(Pic(Comb, 420, 60, 700).Floating(), Looks(420, 130, 110)).Moves(-190, -30, .2f, .3f).Moves(-90, -30, .5f, .3f).Moves(-190, -30, .9f, .3f)),
            "It has teeth, so somebody must brush them.", View(Place.Bathroom, Mood.Day, 1.5f,
                Pic(Comb, 100, 10, 780), Looks(100, 90, 120), Pic("🪥", -130, 200, 520).Moves(300, 200, .2f, .5f).Moves(-130, 200, .8f, .5f).Moves(300, 200, 1.4f, .5f), Pic("🫧", 600, 300, 230).Comes(.6f))),
        (View(Place.Bedroom, Mood.Day, 1.8f, Pic(Needle, 60, 0, 860), Looks(330, 300, 210, 1), Friend("mouse", -560, Pose.Carry, 1.3f, -430, "🧵").FacingRight()),
            "The needle is pulling its tail, and the cat is pulling, too.", View(Place.LivingRoom, Mood.Evening, 1.5f, Threaded(330, 60, 720, "M 0 0 C -260 -200 -420 300 -1010 330"), Friend("🐈", -460, Pose.Hold, 1.5f, -430, "🧶"))),
        // Somebody's hat and glasses wait for a head, fall, and try again.
        (View(Place.Beach, Mood.Day, 1.3f, Pic(Bottle, 0, -125, 600), Dropping("👒", 0, 420, 400, 190), Dropping("🕶️", 0, 262, 300, 60)),
            "Now it has a scarf. But it still has no head!", View(Place.Snow, Mood.Snow, 1.4f,
                Pic(Bottle, 0, -40, 860), Pic("🧣", 0, 600, 360).Moves(0, 150, .2f, .6f))),
        (View(Place.Garden, Mood.Day, 1.2f, Shod(), Pic("🥞", 0, 362, 260).Comes(.6f)),
            "It can't walk, but with music it can dance!", View(Place.Garden, Mood.Evening, 1.2f,
                Shod().At(0, 50).Bobs(-90, 60, .2f).Bobs(90, 60, .9f).Bobs(-90, 60, 1.6f),
                Pic("🎶", -560, 300, 260).Comes(.3f), Pic("🎵", 560, 300, 230).Comes(.6f))),
        (View(Place.Meadow, 1.5f, 0, 560, RiverMouth(), Friend("fox", -620, Pose.Listen, 1.2f, -250).FacingRight()),
            "It never leaves its bed, and now Bear sleeps there, too.", View(Place.River, Mood.Evening, 1.4f,
                // Stones are his pillow, and the waves are his blanket.
                Near("swell", 0, -180, 2100), Pic("🪨", -230, -90, 480), Pic("🪨", 230, -90, 480).Mirrored(), Friend("bear", 0, Pose.Shoulders, 1.5f, -560).Feels(Feeling.Asleep).Meant(),
                Near("swell", 0, -400, 2100).Bobs(24, 0, .2f).Bobs(24, 0, 1.2f), Pic("💤", 400, 330, 260).Comes(.3f))));

    /// <summary>
    /// Falls to the neck twice and ends there. It leaves y at 2.4, arrives at 2.7, is lifted from 3
    /// to 3.4 and falls again from 4.2 to 4.5, while x stays the same. The times are fixed, so the
    /// hat and the glasses on the bottle go down and up together; only their heights differ, 420 to
    /// 190 for the hat and 262 to 60 for the glasses. A changed duration must still end before the
    /// next start.
    /// </summary>
    static Node Dropping(string worn, float x, float y, float size, float neck) =>
        Pic(worn, x, y, size).Moves(x, neck, 2.4f, .3f).Moves(x, y, 3, .4f).Moves(x, neck, 4.2f, .3f);

    /// <summary>It comes from the hills and opens into the sea, and ships sail out of it.</summary>
    static Node RiverMouth() => AsOne(
        Box(0, -268, 1980, 44, 0, "#F7DFA0", "#E3BC74"), Flat("water", 0, -430, 1980, 290, "#3D9BE0", 0),
        Cut("M 330 -330 C 480 -250 -60 -230 -130 -90 C -170 0 -210 100 -300 290 H 300 C 210 100 190 0 170 -80 C 210 -170 560 -230 370 -330 Z", 0, "#9BDBFA", "#3D9BE0"),
        Looks(10, 90, 120),
        Scenic.Stroke("M -280 0 C -190 -160 -60 -160 0 -100 C 60 -160 190 -160 280 0 C 150 160 -150 160 -280 0 Z", 74, "#FF6F86", "#D92F55").At(0, -180),
        Pic("⛵", 0, -150, 170).Moves(150, -290, .4f, 1.4f).Grows(1.7f, .4f, 1.4f));

    /// <summary>
    /// The order gives the depth: the two small shoes come before the table and so stand behind it,
    /// at -235, and the two larger ones come after it, lower down at -370. Table, eyes and shoes
    /// are one group, so the bobbing in V2 moves them all together and no shoe is left behind. A
    /// shoe that is added must be placed by hand, since nothing here is worked out from the table's
    /// size.
    /// </summary>
    static Node Shod() => AsOne(Pic("👟", -203, -235, 170), Pic("👟", 203, -235, 170), Pic(Table, 0, 10, 1000), Looks(0, 190, 130), Pic("👟", -370, -370, 230), Pic("👟", 370, -370, 230));

    /// <summary>
    /// The opening view comes first, then rows of speaker, line and picture; the speaker's text may
    /// carry a mood after the name, as in "jun happy". The joke runs through all the rows: the
    /// question, the answer, Owl's doubt, and her late laugh at night, so a row can't be moved
    /// alone. In the hospital picture the crumbs start at .1, .5 and .9 and take .7 each, so the
    /// next one breaks off while the last is still falling. The duvet is listed after them and
    /// covers what reaches it.
    /// </summary>
    public Node V3() => TalkInPictures(
        View(Place.SchoolYard, Mood.Night, 1.2f, Friend("owl", 0, Pose.Laugh, 1.4f, -420), Friend("mouse", -460, Pose.Ears, 1.1f, -420), Friend("bear", 500, Pose.Ears, 1.25f, -420)),
        ("jun happy", "I've got a joke! Why did the biscuit go to the doctor?",
            View(Place.SchoolYard, Mood.Day, 1.5f, Friend("jun", -360, Pose.Explain, 1.5f, -480), Pic("🍪", 380, -110, 640), Looks(380, -60, 120), Pic("🩹", 500, 90, 210).Turned(20))),
        ("owl bored", "I give up. Tell me!",
            View(Place.SchoolYard, Mood.Day, 1.9f, Friend("owl", 60, Pose.Shoulders, 1.75f, -620).Feels(Feeling.Bored))),
        ("jun laughs", "Because Bear took a bite!",
            View(Place.Hospital, Mood.Day, 1.3f,
                Box(330, 40, 900, 700, 70, "#E0AE76", "#A9704A"), Pic("pillow", 330, 60, 860), AsOne(Pic(Biscuit, 330, 90, 560), Looks(330, 60, 100)).Trembles(),
                Crumbling(180, 190, .1f), Crumbling(90, 130, .5f), Crumbling(250, 110, .9f), Duvet(330, -270, 960, 360, Color.Blue), Friend("bear", -500, Pose.Hold, 1.5f, -430, "💐").Feels(Feeling.Shy))),
        ("bear laughs", "Ha, ha! It was only a little bite!",
            View(Place.SchoolYard, Mood.Day, 1.6f, Friend("bear", -60, Pose.Lie, 1.6f, -400).Feels(Feeling.Laughs), Friend("mouse", 680, Pose.Laugh, 1.2f, -420))),
        ("owl worried", "I don't understand jokes. Aren't I clever?",
            View(Place.Library, Mood.Evening, 1.4f, Friend("owl", -200, Pose.Read, 1.5f, -460).Feels(Feeling.Worried), Books(420, -400))),
        ("mouse", "You're very clever. Jokes live in the tummy, not in the head.",
            View(Place.Library, Mood.Evening, 1.9f, Friend("mouse", -330, Pose.Explain, 1.6f, -500).FacingRight(), Friend("owl", 360, Pose.Knees, 1.7f, -600))),
        ("owl laughs", "Bear … took a bite … hoo, hoo, HOO!",
            View(Place.Bedroom, Mood.Night, 1.2f, Friend("owl", -480, Pose.Laugh, 1.5f, -420), Friend("jun", 330, Pose.SleepInBed, 1.25f, -390).Feels(Feeling.Surprised))));

    // Each act has a place of its own.
    public Node V4() => AskOnPages(Place.Circus, "zarir",
        new QuestionPage("Bear can't stop laughing. What did he hear?", Joke,
            View(Place.Hospital, Mood.Day, 1.3f,
                Spot("song", -660, Friend("mei", -660, Pose.PlayTheViolin, 1.15f, -420)),
                Spot(Joke, 480, -20, 560, 820, AsOne(TheSickBiscuit(), Friend("jun", 380, Pose.Explain, 1.25f, -430)),
                    Pic("🪑", 330, -210, 540).Turned(82).Floating(), Friend("bear", 20, Pose.Fall, 1.35f, -400).Feels(Feeling.Laughs).Trembles(), TheSickBiscuit(), Friend("jun", 640, Pose.Laugh, 1.05f, -430))), "It was the one about the biscuit.").Or(Doing("pip", Pose.PlayTheTrumpet), Doing("owl", Pose.Sing)),
        new QuestionPage("Mouse is laughing softly behind her hand.", Giggle,
            View(Place.Theatre, Mood.Day, 1.2f,
                Spot("trumpet", 430, Friend("bear", 430, Pose.PlayTheTrumpet, 1.1f, -300)),
                Spot(Giggle, -380, -50, 640, 760, Giggling("mouse", -380, 1.8f, -430), Giggling("mouse", -380, 1.8f, -430).Trembles(), Pic("slippers", 100, -230, 330).Floating().Comes(.2f))), "A giggle is a laugh in slippers.").Or(Doing("mouse", Pose.Shout), Doing("mouse", Pose.Read)),
        new QuestionPage("You don't know the answer, but you say something.", "guess",
            View(Place.Party, Mood.Day, 1.3f,
                Spot("sleep", -680, Friend("🐕", -680, Pose.Sleep, 1.15f, -400)),
                Busy("panda", Pose.Read), Busy("panda", Pose.Eat),
                Spot("guess", 300, Friend("panda", 300, Pose.Think, 1.15f, -430),
                    Friend("panda", -90, Pose.Cheer, 1.35f, -430), Packed("🐘", 150).Sounds("fx:pop", .1f))), "Is it an elephant? It's always an elephant."),
        new QuestionPage("Fox has tried ten times, and here's his white flag.", GiveUp,
            View(Place.Room, Mood.Evening, 1.4f,
                Spot("clever", -620, Friend("owl", -620, Pose.Read, 1.2f, -430)),
                Busy("fox", Pose.Run), Busy("fox", Pose.Cheer),
                Spot(GiveUp, 320, -20, 620, 840, AsOne(Friend("fox", 260, Pose.Stand, 1.35f, -430).Feels(Feeling.Worried), Pic(Flag, 510, -20, 330).Floating()),
                    Friend("fox", 260, Pose.SitOnTheGround, 1.3f, -170).Floating().Feels(Feeling.Tired), Pic(Flag, 620, 130, 420).Wobbles(16, .1f).Wobbles(16, .8f), Pieces())), "Tell us, please!"),
        new QuestionPage("A piece of the apple is missing. What did Jun do?", Bite,
            View(Place.Garden, Mood.Day, 1.5f,
                Pic(Bite, -700, -160, 460),
                Busy("jun", Pose.Hold, "🍎"), Busy("jun", Pose.Throw, "🍎"),
                Spot(Bite, 120, Friend("jun", 120, Pose.Eat, 1.15f, -430, "🍎"),
                    Friend("jun", 120, Pose.Mouth, 1.35f, -430).Feels(Feeling.Surprised), Pic("🐛", -560, -110, 230).Floating().Comes(.1f)),
                Spot("juggle", 660, Friend("jun", 660, Pose.Juggle, 1.15f, -430))), "Crunch! Hey, somebody lives here!"),
        new QuestionPage("She knows a lot, and she thinks quickly.", Clever,
            View(Place.Laboratory, Mood.Evening, 1.2f,
                Spot(Clever, -560, -20, 560, 840, Friend("owl", -560, Pose.PointUp, 1.3f, -430).FacingRight(),
                    Sum("8 + 9 = 17"), Friend("owl", -560, Pose.Eat, 1.3f, -430, "🍰")),
                Busy("mei", Pose.Jump), Busy("pip", Pose.Dance),
                Spot(GiveUp, 600, Friend("fox", 600, Pose.Shrug, 1.15f, -430))), "And she still likes cake."));

    /// <summary>The same friend once more, as large, with something else to do.</summary>
    static Node Busy(string who, Pose does, string? holds = null) => Spot($"{who} {does}", 0, Friend(who, 0, does, 1.15f, -430, holds)).Anywhere();

    /// <summary>
    /// The small oval at the lower left leads from the speaker to the large one, and the biscuit
    /// shares the large oval's middle at 600, 300. The places are fixed for the joke page of V4,
    /// where the bubble is used before and after the answer. It therefore stays where it is while
    /// Jun moves from 380 to 640 and Bear falls off his chair.
    /// </summary>
    static Node TheSickBiscuit() => AsOne(Oval(600, 300, 340, 300, Color.White), Oval(500, 130, 60, 54, Color.White), Pic(Biscuit, 600, 300, 240));

    /// <summary>It's a little too large for its box.</summary>
    static Node Packed(Sprite who, float y) => AsOne(Pic(who, 500, y, 590).Floating(), Pic("🎁", 500, -190, 480));

    /// <summary>
    /// Nine puzzle pieces in two rows on the ground: four at about -245, then five at about -350,
    /// listed later so that they lie in front. Colour and turn come from the index, so the heap
    /// looks the same each time. The four colours go round, which gives pieces 0, 4 and 8 the first
    /// one, and a further point needs no further colour. The turns of 77 degrees simply run past a
    /// full circle: piece 5 gets 385, which looks like 25.
    /// </summary>
    static Node Pieces() => AsOne(new Vector2[] { new(0, -250), new(180, -230), new(350, -240), new(510, -260), new(-110, -350), new(70, -360), new(250, -350), new(430, -360), new(610, -350) }
        .Select((at, i) => Pic(Dyed("🧩", new[] { "#FF8A7A", "#FFC93C", "#6FB1FF", "#7ED68A" }[i % 4]), at.X, at.Y, 260).Turned(i * 77)));

    /// <summary>
    /// The frame and the board have the same middle, and the board is 50 smaller each way, which
    /// leaves a rim of 25 all round. The writing sits 40 to the right of that middle, away from
    /// Owl, who stands at -560 by the board's left edge in V4. It has a fixed size, so a much
    /// longer sum than "8 + 9 = 17" would need a smaller one.
    /// </summary>
    static Node Sum(string written) => AsOne(Box(-140, 170, 760, 430, 24, "#B9824F"), Box(-140, 170, 710, 380, 14, "#3F7A5C", "#2F5F48"), Text(written, 120, -100, 190, 640, 200, Color.White, weight: 800));

    // All of them wait, and go on as soon as their word is read.
    public Node V5()
    {
        // The same waits node goes into the view and into Instead, which has to point at the very
        // node on show; building the picture a second time for it would give a different node.
        // Because it is one node, callers wrap several friends in AsOne. The answer picture
        // replaces all of it, so whoever is to stay must be listed again in then. Note that the
        // caller gives zoom before hour, while View takes them the other way round.
        static QuestionPage Riddle(string word, string[] words, string line, string told, Place place, float zoom, Mood hour, Node waits, params IReadOnlyList<IPiece?> then) =>
            ToRead(word, words, line, told, View(place, hour, zoom, waits), [new Instead { of = waits }, .. then]);
        // Each list of words holds its riddle's own word, at no fixed position, and a changed list
        // must keep it. Where something stays in place, its numbers are written twice and must
        // agree: the animal in the theatre is at 130, -80 with size 700 both as a dark shadow and
        // in full colour, so it seems to step into the light. In the same way Bear's 60 is kept
        // when he goes from sitting by the fire to hanging from the rope.
        return AskOnPages(Place.Library, "mouse",
            Riddle(Bite, [Joke, Giggle, Bite, "guess"], "A dog does it to a bone.", "The bone doesn't mind.", Place.Garden, 1.4f, Mood.Day,
                AsOne(Friend("🐕", -420, Pose.Sit, 2, -400).FacingRight(), Pic("🦴", 210, -200, 460)),
                Friend("🐕", -290, Pose.Eat, 2.1f, -410, "🦴")),
            Riddle(Joke, [Joke, "riddle", "song", "letter"], "A story that makes you laugh!", "The shorter, the better.", Place.CampSite, 1.3f, Mood.Night,
                AsOne(Friend("jun", -560, Pose.Read, 1.35f, -430), Friend("bear", 80, Pose.Listen, 1.4f, -430)),
                Friend("jun", -560, Pose.Laugh, 1.35f, -430),
                // He has to hold on to something, if only with his feet.
                Stroke("M -1000 30 C -500 -50 300 50 1000 -20", 56, "#8A6A5C", "#54404A").At(0, 400), Friend("bear", 60, Pose.Laugh, 1.3f, 400).Turned(180).Floating().Wobbles(7, .1f).Wobbles(7, .9f)),
            // Nobody sees more than a shadow.
            Riddle("guess", [GiveUp, Giggle, Bite, "guess"], "Hm, let me think. Is it a camel?", "No, but that was a good one.", Place.Theatre, 1.2f, Mood.Day,
                AsOne(Friend("panda", -560, Pose.Think, 1.4f, -430), Pic("🦙", 130, -80, 700).Lit("#2B2440")),
                Friend("panda", -560, Pose.Cheer, 1.4f, -430), Pic("🦙", 130, -80, 700)),
            Riddle(Giggle, [GiveUp, Giggle, "guess", Bite], "Shh! Don't laugh out loud in the library. Do this!", "Hee, hee! Shh!", Place.Library, 1.5f, Mood.Day,
                AsOne(Shelf(false), Friend("owl", -560, Pose.Hush, 1.3f, -440), Friend("mouse", 100, Pose.Stand, 1.6f, -440)),
                Shelf(true), Friend("owl", -560, Pose.Laugh, 1.3f, -440), Giggling("mouse", 100, 1.6f, -440).Trembles()),
            Riddle(GiveUp, [GiveUp, Giggle, "guess", Bite], "I've got no more ideas!", "Then I'll tell you tomorrow.", Place.Mountains, 1.4f, Mood.Evening,
                AsOne(Friend("mouse", -620, Pose.Ask, 1.4f, -430).FacingRight(), Friend("fox", 20, Pose.Head, 1.5f, -430).Feels(Feeling.Worried)),
                Friend("mouse", -620, Pose.Cheer, 1.4f, -430), Friend("fox", -60, Pose.SitOnTheGround, 1.6f, -420).Feels(Feeling.Tired), Pic(Flag, 340, 0, 400).Wobbles(14, .2f)),
            Riddle(Clever, ["asleep", "hungry", Clever, "late"], "Ask Owl! She knows everything. What's she like?", "And she knows it!", Place.Museum, 1.3f, Mood.Day,
                AsOne(Friend("fox", -600, Pose.Shrug, 1.25f, -430), Friend("owl", 60, Pose.Read, 1.6f, -440)),
                Friend("fox", -600, Pose.Clap, 1.25f, -430), Friend("owl", 60, Pose.PointUp, 1.5f, -440)));
    }

    /// <summary>A giggle runs along it from book to book, and some fall down laughing.</summary>
    static Node Shelf(bool giggles) => AsOne(
    [
        Plank(-240, 270, 1440, 36),
        .. new[] { "#6FB1FF", "#FF8A7A", "#7ED68A", "#FFC93C", "#B48CF2", "#FF9EB8", "#5CC8C0", "#FF8A7A" }.Select((colour, i) =>
        {
            // Books are 118 wide and stand 134 apart, so there is a gap of 16, and the eight of
            // them run from -545 to 393. The heights vary between 170 and 218 by the index: 170,
            // 207, 194, 181 and so on. Both calls of Shelf get the same numbers, so the shelf that
            // waits and the one that giggles match book for book.
            var (x, high) = (-545 + i * 134, 170f + i * 37 % 50);
            // The group is placed by its middle, half its height above 288, so books of any height
            // stand on the same line. That line is the top of the plank: 270 plus half of 36. A
            // book 207 high gets its middle at 391.5 and its foot at 288 again. Inside the group
            // the places are counted from the middle, which is why the pale band uses -high / 2 +
            // 26 to stay 26 above the foot.
            var book = Group("book", x, 288 + high / 2, 0, 0,
                Box(0, 0, 118, high, 14, colour, ((Color)colour).Darker(.2f)), Box(0, -high / 2 + 26, 118, 14, 0, "#FFF3D0"),
                giggles ? AsOne(Stroke("M -40 0 Q -26 -24 -12 0 M 12 0 Q 26 -24 40 0", 9, Color.Ink), Cut("M -20 22 Q 0 34 20 22 Q 14 50 0 50 Q -14 50 -20 22 Z", 4, "#7A1F3D")) : Looks(0, 10, 42));
            // Each book starts .15 after its left neighbour, from .2 for the first to 1.25 for the
            // eighth. This delay is what makes the giggle travel along the shelf.
            var at = .2f + i * .15f;
            // The waiting shelf returns its books unmoved. On the giggling one, books 2 and 6
            // fall: they slide 40 to the right and turn by 90 degrees in the same half second, so
            // they land lying down. Their width of 118 is then their height, so a middle of -375
            // puts the lower side at -434, close to the friends' feet at -440. The others wobble
            // three times, .7 apart; the last book does so at 1.25, 1.95 and 2.65.
            return !giggles ? book : i % 4 == 2 ? book.Moves(x + 40, -375, at, .5f).Turns(90, at, .5f) : book.Wobbles(12, at).Wobbles(12, at + .7f).Wobbles(12, at + 1.4f);
        }),
    ]);

    // After the beach friends look over a hedge, a fence and the front row, so one sees their faces from near.
    const float Behind = -400;

    /// <summary>
    /// Three lists have to keep the same order: the words to spell, the scenes in AndThere, and the
    /// fronts given to Over. There is one front fewer, because the beach comes first and has none;
    /// hedge, fence and seats belong to the garden, the playground and the theatre. The fronts are
    /// centred near Behind, so they hide the friends' lower halves but not their faces. The fence
    /// has ten boards 196 apart, in turn 480 and 440 high, with three colours that go round.
    /// </summary>
    public Node V6() => Over(SpellThem(
        (new(Joke, Doing("bear", Pose.Laugh), "Joke! Bear has heard it already.", "It's short, and it's funny. Write it!"), "ai"),
        (new(Bite, Doing("fox", Pose.Eat, "🍎"), "Bite! Only one, please.", "Your teeth do it to an apple."), "ao"),
        (new("guess", Doing("panda", Pose.Think), "Guess! How many fingers?", "You do it when you don't know."), "ao"),
        (new(Giggle, Doing("mouse", Pose.Mouth), "Giggle! And now I can't stop.", "It's a small laugh behind a hand."), "ae"))
        .AndThere(
            (WithLetters(new(Place.Beach), Friend("jun", -560, Pose.Explain, 1.05f, BehindLetters), Pic(Biscuit, -80, 20, 380), Looks(-80, 0, 76)), Spelled(400, Friend("bear", 0, Pose.Laugh, 1.05f, 0)),
                View(Place.Beach, Mood.Day, 1.4f, Near("swell", 0, -170, 2100), Friend("jun", -480, Pose.Cheer, 1.5f, -600).Meant(), Friend("bear", 330, Pose.Laugh, 1.6f, -600).Meant(), InTears(330, 60, 1.3f),
                    Near("swell", 0, -400, 2100).Bobs(24, 0, .2f).Bobs(24, 0, 1.2f), Pic("🦆", -90, -200, 260).Bobs(0, 30, .3f).Bobs(0, 30, 1.2f))),
            (WithLetters(new(Place.Garden, Mood.Evening), Friend("🐊", -440, Pose.Sit, 1.5f, Behind).Meant()), Spelled(260, Friend("fox", 0, Pose.Eat, 1.15f, -200, "🍎").Meant()),
                View(Place.Garden, Mood.Evening, 1.7f, Friend("mouse", -480, Pose.Hold, 1.3f, -420, "🍎"), Friend("🐊", 330, Pose.Cheer, 1.5f, -390))),
            (WithLetters(new(Place.Playground), Friend("pip", -420, Pose.Eyes, 1.6f, Behind).Meant()), Spelled(260, Friend("panda", 0, Pose.Think, 1.15f, -200).Meant()),
                View(Place.Playground, Mood.Day, 1.2f, Friend("pip", -360, Pose.Eyes, 1.4f, -420), Friend("🐙", 380, Pose.Cheer, 1.5f, -330))),
            (WithLetters(new(Place.Theatre), Friend("owl", -420, Pose.Hush, 1.45f, Behind).Meant()), Spelled(260, Giggling("mouse", 0, 1.5f, -200).Meant()),
                View(Place.Theatre, Mood.Day, 1.6f, Friend("mouse", -360, Pose.Laugh, 1.8f, -460), Friend("owl", 400, Pose.Laugh, 1.5f, -460)))),
            AsOne(Near("bush", -640, -400, 900), Near("bush", 640, -400, 900), Near("bush", 0, -420, 900)),
            AsOne(SideBySide(10, 196).Select((x, i) => Box(x, -400, 186, 480 - i % 2 * 40, 60, i % 3 == 0 ? "#FF9F8A" : i % 3 == 1 ? "#FFD166" : "#7CC5F5"))),
            AsOne(SideBySide(5, 400).Select(x => Box(x, -410, 404, 480, 90, "#E2545C", "#8E2430"))));

    /// <summary>They jump out of laughing eyes to both sides.</summary>
    static Node InTears(float x, float y, float size) => AsOne(new[] { -1, 1 }.SelectMany(side => new[] { 0, 1, 2 }.Select(i =>
        Pic("💧", x + side * (130 + i * 70) * size, y + (40 - i * i * 34) * size, (60 + i * 16) * size).Turned(side * (60 - i * 30)).Comes(.2f + i * .15f))));

    /// <summary>
    /// Puts the fronts into the scene it is given and returns that same scene. Fronts are matched
    /// by position, starting with the second word. Zip stops at the shorter side, so a word without
    /// a front stays open and a front too many is dropped, both without an error.
    /// </summary>
    static Node Over(Node spelling, params IReadOnlyList<Node> fronts)
    {
        // Only children with a SpellPart count as stages, so other children of the scene don't
        // shift the matching. A front goes in right after "thing": it covers that node and what
        // lies before it, while whatever came later in the stage stays on top. Adding at the end
        // would cover those later nodes as well. The loop adds to the stages and not to spelling,
        // whose own children are being walked through at that moment.
        foreach (var (stage, front) in spelling.Children.Where(child => child.Get<SpellPart>() is not null).Skip(1).Zip(fronts)) stage.Add(front, stage["thing"].Index + 1);
        return spelling;
    }

    /// <summary>
    /// Swings to one side and the other and comes to rest upright. The angles are absolute, so the
    /// last turn goes to 0. Each turn starts when the one before ends: 0 + .5 = .5, then 1.1, 1.7
    /// and 2.3, and it is all over at 2.8. Whoever changes one duration must move the later starts,
    /// too.
    /// </summary>
    static Node Dancing(Sprite thing, float x, float y, float size) =>
        Pic(thing, x, y, size).Turns(12, 0, .5f).Turns(-12, .5f, .6f).Turns(12, 1.1f, .6f).Turns(-12, 1.7f, .6f).Turns(0, 2.3f, .5f);

    /// <summary>
    /// Ten sung lines, each with its picture. Lines one to four are the riddle of the jumper, five
    /// to eight that of the snowman, and the last two close the song. In the first line of each
    /// riddle the thing is lit almost black, and it appears in its own colours only when the answer
    /// is near; lighting it normally there would give the riddle away. The lines rhyme in pairs, so
    /// they are best changed in pairs.
    /// </summary>
    public Node V7() => Song("mouse",
        ("What has two arms but can't hug, can't hug?",
            View(Place.Theatre, Mood.Day, 1.2f, Friend("mouse", -440, Pose.Beg, 2, -430).FacingRight(), Pic("jumper", 330, -50, 720).Floating().Lit("#2B2440"))),
        ("Guess it, guess it, snug, snug, snug!",
            View(Place.Street, Mood.Evening, 1.4f, Friend("mouse", -600, Pose.Dance, 1.6f, -430), Together("fox", Pose.Hug, "bear", 200, 1.4f))),
        ("Head in, arms in, pull me down!",
            View(Place.Bedroom, Mood.Day, 1.5f, Friend("mouse", 0, Pose.Stand, 1.9f, -250).Meant(), Pic("jumper", 0, -140, 980).Floating().Moves(0, -200, .3f, .6f))),
        ("I'm the nicest jumper in town!",
            View(Place.Street, Mood.Day, 1.2f, AsOne(Pic("👟", -170, -330, 230), Pic("👟", 50, -330, 230), Pic("jumper", -60, 20, 760).Floating(), Looks(-60, 80, 110)).Wobbles(8, .1f).Wobbles(8, 1), Friend("fox", 620, Pose.Clap, 1.3f, -430))),
        ("What has a nose but can't smell, can't smell?",
            View(Place.Snow, Mood.Evening, 1.4f, Friend("mouse", -440, Pose.Hold, 1.9f, -430, "🧀").FacingRight(), Pic("⛄", 380, -30, 780).Lit("#2B2440"))),
        ("Guess it, guess it, ring the bell!",
            View(Place.Hills, Mood.Evening, 1.3f, Friend("fox", -330, Pose.Think, 1.4f, -430), Friend("mouse", 330, Pose.Hold, 1.8f, -430, "🔔"))),
        // Somebody likes carrots.
        ("All day long I stand in the snow!",
            View(Place.Snow, Mood.Snow, 1.2f, Pic("⛄", -280, -10, 840), Friend("rabbit", 420, Pose.Beg, 1.3f, -430).Feels(Feeling.Hungry))),
        ("I'm the snowman, and now you know!",
            View(Place.Snow, Mood.Night, 1.5f, Dancing("⛄", 0, -30, 760), Friend("mouse", -640, Pose.Cheer, 1.6f, -430), Friend("fox", 640, Pose.Cheer, 1.2f, -430))),
        ("Do you give up? No, no, no!",
            View(Place.Beach, Mood.Day, 1.4f, Pic(Flag, 560, 60, 460).Moves(1300, 400, .8f, 1), Friend("mouse", -480, Pose.Refuse, 1.9f, -430), Friend("fox", 140, Pose.Dance, 1.4f, -430))),
        ("One more riddle, and off we go!",
            View(Place.Park, Mood.Evening, 1.2f,
                Friend("mouse", -740, Pose.Dance, 1.4f, -430), Dancing("jumper", -380, -230, 380), Friend("fox", 0, Pose.Dance, 1.25f, -430), Dancing("⛄", 370, -230, 380), Friend("bear", 740, Pose.Dance, 1.2f, -430))));

    /// <summary>
    /// Nine riddles answered by choosing a picture, played with the script C10_L15_V8. After a
    /// right answer it shows the page's "right" part, praises, and brings the next page, or on the
    /// last one yields 2 first; it reports the answer only if Round is still the same. So the
    /// pictures after the first in a Spot must tell the ending by themselves. They are tuned by
    /// hand: the candle shrinks from 700 to 385 and its middle sinks by 160 in the same time, which
    /// keeps its foot at about -350.
    /// </summary>
    public Node V8() => By(new C10_L15_V8(), () => AskOnPages(Place.Room, "fox",
        new QuestionPage("I open in the rain, and I close in the sun.", "umbrella",
            View(Place.Street, Mood.Rain, 1.4f, Spot("duck", -560, Friend("🦆", -560, Pose.Stand, 1.3f, -400)),
                Spot("umbrella", 300, -130, 560, 600, Pic("🌂", 300, -130, 560),
                    Friend("mouse", 300, Pose.Shelter, 1.5f, -430).Feels(Feeling.Happy))),
            "Now only the duck is getting wet, and it likes that.").Or("🥾", "🌻"),
        new("What gets wet while it dries you?", "towel",
            View(Place.Beach, Mood.Day, 1.5f, Friend("🐘", 600, Pose.Sit, 1.5f, -390),
                Spot("towel", -320, -190, 420, 420, AsOne(Pic("towel", -320, -190, 420), Pic("💦", 600, 330, 260)), Friend("mouse", -320, Pose.Shrug, 1.7f, -420), WetTowel(-320, -85)),
                Kit.Other("hair dryer", "hair-dryer", 110, -200, 370), Kit.Other("soap", "🧼", -750, -210, 350)),
            "It was dry this morning."),
        new QuestionPage("I'm tall when I'm young and short when I'm old.", "candle",
            View(Place.Garden, Mood.Day, 1.2f,
                Spot("candle", -330, 0, 380, 700, Pic("🕯️", -330, 0, 700), Pic("🕯️", -330, 0, 700).Grows(.55f, .1f, 1.4f).Moves(-330, -160, .1f, 1.4f),
                    Friend("grandpa", 20, Pose.Clap, 1.1f, -400).Comes(.2f)),
                Kit.Other("tree", "🌳", 590, -30, 660)),
            "Happy birthday, by the way!").Or("🍄", "🪜"),
        new QuestionPage("You must break me before you can eat me.", "egg",
            View(Place.Kitchen, Mood.Day, 1.8f, Kit.Other("banana", "🍌", -480, -160, 480),
                Spot("egg", 330, -60, 520, 560, Pic("🥚", 330, -60, 560), Friend("🐥", 330, Pose.Cheer, 1.5f, -330), Pic("💥", 330, 330, 230).Comes(.05f).Leaves(.5f))),
            "Crack! Good morning!").Or("🥕", "🍞"),
        new QuestionPage("What goes up and down and never moves?", "stairs",
            View(Place.Museum, Mood.Day, 1.3f, Kit.Other("ball", "⚽", -560, -190, 380),
                Spot("stairs", 280, -40, 820, 720, Pic(Stairs, 280, -20, 840), Pic(Stairs, 280, -20, 840),
                    Friend("snail", -60, Pose.Cheer, .7f, -340).Moves(230, -130, .2f, .8f).Moves(560, 160, 1, .8f))),
            "<by=snail>I'm out of breath.").Or("🐸", "🚗"),
        new QuestionPage("What has teeth and no toothbrush?", "saw",
            View(Place.Forest, Mood.Day, 1.5f, Spot("saw", -300, -40, 900, 720, AsOne(Pic("🪵", -240, -230, 560), Pic("🪚", -320, 120, 560)),
                Pic("🪵", -240, -230, 560), Pic("🪚", -320, 60, 560).Moves(-200, 0, .1f, .3f).Moves(-380, -30, .4f, .3f).Moves(-200, -60, .7f, .3f), Friend("mouse", 130, Pose.Cheer, 1.1f, -430).Comes(.3f)),
                Spot("crocodile", 560, Friend("🐊", 560, Pose.Hold, 1.3f, -400, "🪥"))), "It never visits the dentist.").Or("🔨", "🪣"),
        new QuestionPage("What has a long tail and flies without wings?", "kite",
            View(Place.Hills, Mood.Evening, 1.7f, Spot("kite", 330, 60, 700, 760, Pic("🪁", 330, 60, 700), AsOne(Pic("🪁", 330, 60, 700), Friend("mouse", 215, Pose.SitOnTheGround, .95f, -30).Meant()).Moves(0, 130, .1f, 1.4f)),
                Spot("cat", -480, Friend("🐈", -480, Pose.Sit, 1.6f, -420))), "Hold on tight, Mouse!").Or("✈️", "🎈"),
        new QuestionPage("It does all that you do, and it never says a word.", "shadow",
            View(Place.Bedroom, Mood.Evening, 1.4f, Spot("parrot", -640, Friend("🦜", -640, Pose.Stand, 1.1f, -400)),
                Spot("shadow", 240, 20, 1120, 860, AsOne(Shadow(Pose.Dance), Friend("fox", -80, Pose.Dance, 1.25f, -430)),
                    Shadow(Pose.Wave).Wobbles(5, .2f).Wobbles(5, .9f), Friend("fox", -80, Pose.Stand, 1.25f, -430).Feels(Feeling.Scared))),
            "Hey! I didn't wave!").Or("🕰️", "🧸"),
        new QuestionPage("The more you take out, the bigger it gets.", "hole",
            View(Place.Garden, Mood.Evening, 1.3f, Kit.Other("cake", "🎂", -700, -180, 420),
                Spot("hole", 280, -120, 820, 640, Pic("🕳️", 280, -200, 820),
                    Pic("🕳️", 280, -160, 1000), Friend("rabbit", 280, Pose.Shrug, 1.25f, -290).InAHole(150).Feels(Feeling.Surprised), Pic("rim of a hole", 280, -160, 1000))),
            "Oops! That was big enough.").Or("📦", "🪣")));

    /// <summary>It hangs heavily from two hands and drips.</summary>
    static Node WetTowel(float x, float y) => Group("wet towel", x, y, 0, 0,
    [
        Oval(0, -366, 560, 76, "#8FD0F5", "#5DB4E8"),
        Cut("M -230 0 Q 0 70 230 0 L 214 262 Q 120 300 60 274 Q 0 310 -70 280 Q -140 300 -214 262 Z", 18, "#5DB4F0", "#2872B8"),
        Stroke("M -218 190 Q 0 240 218 190", 22, "#FFFFFFD0"), Stroke("M -222 140 Q 0 192 222 140", 12, "#FFFFFFB0"),
        .. new[] { -150f, -50, 60, 160 }.Select((at, i) => Pic("💧", at, -300 + i % 2 * 20, 70).Bobs(0, -50, .2f * i).Bobs(0, -50, .8f + .2f * i)),
    ]);

    /// <summary>
    /// Only the pose can be chosen; place and size are fixed, so the shadow stays on the same spot
    /// of the wall when its pose changes. V8 depends on this: at first fox and shadow both dance,
    /// then the fox stands still while the shadow waves.
    /// </summary>
    static Node Shadow(Pose does) => Pic(Silhouette(Doing("fox", does), "#3A2F5A"), 440, 10, 920).Lit(Color.White.Fade(.7f));

    /// <summary>
    /// Ten sentences, each with its word in square brackets, three wrong words in one string with
    /// commas between them, and a picture for before and after. The wrong words fit the grammar of
    /// the gap, so only the sense decides: "giggles" stands against "sleeps, reads, cries". The
    /// last four sentences are riddles. They all begin with the same closed box at 215, and what
    /// the word means takes its place there, so the picture doesn't help before the answer is
    /// found.
    /// </summary>
    public Node V9()
    {
        // Higher than the -430 that many full pictures use, because these stand above the words.
        // All friends on the ground share it, so one change moves them together. The books use
        // feet + 40, since Books takes the middle of the lowest one: -230 less half of 86 is -273,
        // about level with the feet.
        const float feet = -270;
        static Node Tongue() => AsOne(Box(290, 110, 130, 300, 64, "#FF8FA6", "#E8476B").Turned(14), Pic("👟", 215, -90, 680), Looks(50, -30, 100));
        static Node Potato() => AsOne(Pic("🥔", 215, 20, 640), Looks(130, 120, 110), Looks(330, 20, 80), Looks(180, -70, 70));
        // What the riddles mean jumps out of it.
        static Node Riddle() => AsOne(Pic("🎁", 215, -10, 600), Pic("❓", 215, -70, 230));
        // Sends every picture of this scene through AboveWords, so that all of them leave the same
        // room for the sentence. Only the place can be chosen. The two pictures of a sentence name
        // the same place, so the background holds still and just the friends change; a new pair
        // should keep to that.
        Node There(Place place, params IEnumerable<IPiece?> with) => AboveWords(new(place), with);
        var scene = new C10_L15_V9().OnPages(Place.Garden,
            ("Tell me that [joke] again! Ha, ha!", "number, name, price",
                There(Place.Garden, Friend("jun", -60, Pose.Explain, 1.1f, feet), Friend("bear", 480, Pose.Stand, 1.15f, feet)),
                There(Place.Garden, Friend("jun", -160, Pose.Laugh, 1.1f, feet), Friend("bear", 330, Pose.Laugh, 1.15f, feet), InTears(330, 190, .9f), Pic("🌻", 720, -60, 440).Grows(1.6f, .4f, 1.2f))),
            ("Don't open it! First [guess] what's in it.", "buy, forget, hide",
                There(Place.Party, Friend("panda", -60, Pose.Think, 1.1f, feet), Pic("🎁", 460, -50, 440)),
                There(Place.Party, Friend("panda", -100, Pose.Mouth, 1.1f, feet), Friend("🐘", 460, Pose.Cheer, 1.05f, feet))),
            ("He has sharp teeth, but he doesn't [bite].", "sleep, bark, listen",
                There(Place.Street, Friend("🐕", 215, Pose.Sit, 1.3f, feet)),
                There(Place.Street, Friend("🐕", 215, Pose.Cheer, 1.3f, feet), Friend("🐥", 215, Pose.Stand, .55f, 250), Pic("❤️", 560, 230, 190).Comes(.2f))),
            ("Hee, hee! Mouse always [giggles] in the back row.", "sleeps, reads, cries",
                There(Place.Theatre, Friend("owl", -100, Pose.Hush, 1.15f, feet), Friend("mouse", 420, Pose.Stand, 1.2f, feet)),
                There(Place.Theatre, Friend("owl", -100, Pose.Laugh, 1.15f, feet), Giggling("mouse", 420, 1.2f, feet))),
            ("Owl has read them all. She's [clever].", "lazy, rude, late",
                There(Place.Library, Friend("owl", -120, Pose.Read, 1.15f, feet), Books(390, feet + 40)),
                There(Place.Library, Friend("owl", -120, Pose.PointUp, 1.15f, feet), Books(390, feet + 40), Pic("💡", -120, 380, 190).Comes(.1f))),
            ("<by=fox>It's too hard. I [give up]!", "get up, grow up, wake up",
                There(Place.SchoolYard, Friend("fox", 60, Pose.Head, 1.15f, feet), Pic("🧩", 500, -60, 380)),
                There(Place.SchoolYard, Friend("fox", 60, Pose.SitOnTheGround, 1.25f, feet).Feels(Feeling.Tired), Pic(Flag, 460, 130, 400).Wobbles(14, .2f))),
            ("You can wear it, and it has a tongue. It's a [shoe].", "frog, dog, cat",
                There(Place.LivingRoom, Riddle()),
                There(Place.LivingRoom, Friend("mouse", 400, Pose.Cheer, 1.25f, -110).Floating().Meant(), Tongue())),
            ("It has many eyes, and you eat it. It's a [potato].", "spider, fish, owl",
                There(Place.Kitchen, Riddle()),
                There(Place.Kitchen, Potato(), Pic("🕶️", 215, 60, 520).Comes(.1f))),
            ("It has a back, and you read it. It's a [book].", "horse, chair, cat",
                There(Place.Bedroom, Riddle()),
                There(Place.Bedroom, Friend("bear", 215, Pose.Read, 1.3f, feet))),
            ("It has a neck, and you play it. It's a [guitar].", "giraffe, swan, bottle",
                There(Place.Garden, Riddle()),
                There(Place.Garden, Friend("rabbit", 215, Pose.PlayTheGuitar, 1.1f, feet), Pic("🎵", 560, 260, 170).Comes(.2f))));
        // Bear writes the answers on it.
        Closing(scene.ReadAlone(), Grows.Cake);
        // The node is looked up by its name at once, so this line has to stay after the Closing
        // call and can only work while something in the scene is called "growing". The change is
        // made on the node itself, which is why the result isn't kept.
        scene["growing"].At(-720, -400).Zoom = 1.15f;
        // Fox asks for the answers and Bear's line replies to him, so the two texts must be
        // changed together. The picture finishes the joke: Bear is eating the cake he wrote on,
        // and only "A clo…" is left, the start of the clock riddle. The writing is listed after
        // the cake and has the same x of 60; put before it, it would be hidden. What is returned
        // is the result of this chain, not the scene variable.
        return scene
            .Ends("fox", "I know a hundred and one riddles. But what were the answers?")
            .Farewell(([("bear laughs", "I wrote them all down! On the cake.")],
                View(Place.Garden, Mood.Evening, 1.4f, Friend("bear", -560, Pose.Eat, 1.35f, -430, "🍰"), Pic("🎂", 60, -60, 760), Text("A clo…", 110, 60, -190, 600, color: Color.Red, weight: 800), Friend("fox", 680, Pose.Head, 1.25f, -430))));
    }
}
