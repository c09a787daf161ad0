/*
 * Builds the activities of a lesson on riddles and jokes, each public method returning a tree of
 * picture nodes for one of them. Small helpers fix a backdrop, a drawn part or a tappable area,
 * and the activities combine them with texts and hand the result to a shared layout such as
 * PhotoWall or AskOnPages. Coordinates run to both sides of zero with y growing upwards, so a
 * friend's last number, often near -420, is the floor under its feet. Pieces listed later lie over
 * earlier ones, which makes their order part of the picture. The same few words return from
 * activity to activity, so a changed word or answer usually touches several of them.
 */
using static Kestova.Lessons.Scenic;
using static Kestova.Lessons.SentenceStages;

namespace Kestova.Camps;

// Riddles whose answers wake up, and friends who laugh, guess and give up.
public sealed partial class C10_L15
{
    /// <summary>
    /// Fixes the living room and daylight so that callers choose only the zoom and the pieces. The
    /// same room in another light has to go through View directly, as the evening picture with the
    /// cat does.
    /// </summary>
    static Node Home(float zoom, params IEnumerable<IPiece?> with) => View(Place.LivingRoom, zoom, Mood.Day, with);

    /// <summary>Somebody who isn't meant.</summary>
    static Node Other(string name, float x, params IEnumerable<IPiece?> who) => Spot(name, x, -60, 480, 660, AsOne(who));

    /// <summary>
    /// A plain wrong choice for a question page: the identity lambda hands the picture back as it
    /// is, so the spot adds no change of its own. Its name must differ from the page's answer, as
    /// "doll" does beside "clock".
    /// </summary>
    static Node Thing(string name, Sprite picture, float x, float y, float size) => Spot(name, picture, x, y, size, it => it);

    /// <summary>Whatever has such eyes is somebody.</summary>
    static Node Looks(float x, float y, float size, int eyes = 2) => AsOne(SideBySide(eyes, size * 1.15f).Select(side => AsOne(
        Oval(x + side, y, size, size * 1.1f, Color.White, "#DDE6F2"), Oval(x + side, y - size * .06f, size * .5f, size * .58f, Color.Ink), Oval(x + side - size * .1f, y + size * .1f, size * .16f, size * .16f, Color.White))));

    /// <summary>
    /// Takes the two ends in either order, because the centre is their midpoint and the width is
    /// the absolute difference. Arm(-420, 60, -20) gives centre -180 and width 480, and Arm(60,
    /// 540, -20) gives centre 300 and the same width, so the two arms meet at x = 60, right behind
    /// a clock drawn there. Equal ends would leave a box of zero width.
    /// </summary>
    static Node Arm(float fromX, float toX, float y) => Scenic.Box((fromX + toX) / 2, y, MathF.Abs(toX - fromX), 34, 17, "#7FB2FF", "#4C86E8");

    /// <summary>
    /// The six cards and the six scene tuples stand in the same order, and the tuples carry no
    /// name, so add, remove or move both together. Each tuple holds a picture of the riddle, a
    /// second joke and a picture for that joke. The gloves start 580 from the clock's centre at x =
    /// 60 and stop 460 from it, on both sides, so they swing but never meet. Their timings chain:
    /// .2 + .4 = .6, then .6 + .4 = 1. Eyes sit in one AsOne with a moving thing so that they
    /// travel with it: the comb at 420, moved by -190, ends at 230.
    /// </summary>
    public Node V2() => PhotoWall("pip", Place.LivingRoom,
        [
            new("clock", Clock, "A clock has hands but can't clap.", "It runs all day and stays on the wall."),
            new("comb", Comb, "A comb has teeth but can't bite.", "It goes through the forest on your head."),
            new("needle", Needle, "A needle has an eye but can't see.", "It's thin, and it pulls a long tail behind it."),
            new("bottle", Bottle, "A bottle has a neck but no head.", "It wears a lid and no scarf."),
            new("table", Table, "A table has four legs but can't walk.", "It carries your breakfast and never eats."),
            new("river", "🏞️", "A river has a mouth but can't speak.", "It runs and runs, and it never leaves its bed."),
        ],
        (Home(1.6f, Arm(-420, 60, -20), Arm(60, 540, -20), Pic(Clock, 60, 60, 760).Floating(), Looks(60, 190, 120),
            Pic("🧤", -520, 0, 330).Floating().Moves(-400, 0, .2f, .4f).Moves(-520, 0, .6f, .4f).Moves(-400, 0, 1, .4f),
            Pic("🧤", 640, 0, 330).Mirrored().Floating().Moves(520, 0, .2f, .4f).Moves(640, 0, .6f, .4f).Moves(520, 0, 1, .4f)),
            "It has run all day, and now it's asleep. Psst!", View(Place.Bedroom, 1.5f, Mood.Night,
                AsOne(Pic(Clock, 0, 0, 760).Floating(), AsOne(new[] { -70, 70 }.Select(x => Stroke("M -46 0 Q 0 40 46 0", 16, Color.Ink).At(x, 140)))).Turned(-14),
                Pic("💤", 480, 330, 260).Floating().Comes(.4f), Friend("mouse", -700, Pose.Hush, 1.1f, -430).FacingRight())),
        (View(Place.Kitchen, 1.4f, Mood.Day, Pic("🍎", -330, -130, 560), AsOne(Pic(Comb, 420, 60, 700).Floating(), Looks(420, 130, 110)).Moves(-190, -30, .2f, .3f).Moves(-90, -30, .5f, .3f).Moves(-190, -30, .9f, .3f)),
            "It has teeth, so somebody must brush them.", View(Place.Bathroom, 1.5f, Mood.Day,
                Pic(Comb, 100, -60, 860).Floating(), Looks(100, 30, 130), Pic("🪥", -130, 200, 520).Floating().Moves(300, 200, .2f, .5f).Moves(-130, 200, .8f, .5f).Moves(300, 200, 1.4f, .5f), Pic("🫧", 600, 300, 230).Floating().Comes(.6f))),
        (View(Place.Bedroom, 1.8f, Mood.Day, Pic(Needle, 60, 0, 860).Floating(), Looks(330, 300, 210, 1), Friend("mouse", -500, Pose.Carry, 1.3f, -430, "🧵").Walks(-720, 1.2f)),
            "The needle pulls its tail, and the cat pulls, too.", View(Place.LivingRoom, 1.5f, Mood.Evening, Scenic.Stroke("M 0 0 Q 260 -160 560 60", 16, "#F2647A").At(-260, -60),
                Pic(Needle, 460, 60, 620).Floating(), Friend("🐈", -460, Pose.Hold, 1.5f, -430, "🧶"))),
        (View(Place.Beach, 1.3f, Mood.Day, Pic(Bottle, -60, -40, 820), Pic("👒", -60, 460, 430).Floating().Moves(-60, 330, .2f, .4f).Moves(480, -260, .8f, .6f).Turns(-30, .8f, .6f)),
            "Now it has a scarf. But it still has no head!", View(Place.Snow, 1.4f, Mood.Snow,
                Pic(Bottle, 0, -40, 860), Pic("🧣", 0, 600, 360).Floating().Moves(0, 150, .2f, .6f))),
        (View(Place.Garden, 1.2f, Mood.Day, Pic(Table, 0, -60, 1000), Looks(0, 130, 130), Pic("👟", -217, -300, 190).Comes(.9f), Pic("👟", 217, -300, 190).Comes(1.2f), Pic("👟", -390, -350, 230).Comes(.3f), Pic("👟", 390, -350, 230).Comes(.6f)),
            "It can't walk, but with music it can dance!", View(Place.Garden, 1.2f, Mood.Evening,
                AsOne(Pic(Table, 0, -60, 900), Looks(0, 110, 120), Pic("👟", -350, -330, 200), Pic("👟", 350, -330, 200)).Bobs(-90, 60, .2f).Bobs(90, 60, .9f).Bobs(-90, 60, 1.6f),
                Pic("🎶", -560, 300, 260).Floating().Comes(.3f), Pic("🎵", 560, 300, 230).Floating().Comes(.6f))),
        (View(Place.Hills, 1.3f, Mood.Day, Cut("M -60 -260 Q 420 -60 -160 60 Q -560 180 -700 420 L 700 420 Q 460 160 260 60 Q 620 -80 60 -260 Z", 30, "#7CCBFF", "#3F9FE2").At(160, -130), Flat("water", 0, -480, 1960, 330, "#4FB2F2", 0), Pic("⛵", 620, -250, 260).Floating(), Friend("fox", -560, Pose.Listen, 1.35f, -400).FacingRight()),
            "It never leaves its bed, and now Bear sleeps there, too.", View(Place.River, 1.4f, Mood.Evening,
                Flat("water", 0, -400, 1980, 560, "#4FB2F2", 0), AsOne(Friend("bear", 0, Pose.Lie, 1.3f, -230).Floating().Meant().Feels(Feeling.Asleep), Pic("💤", 330, 160, 230).Floating()).At(-200, 0).Moves(130, 0, .2f, 2.4f))));

    /// <summary>
    /// Tells one joke in seven turns, and the order carries it: question, giving up, answer,
    /// laughter, Owl's worry, comfort, and Owl getting it at last. The first string of a turn names
    /// the speaker and may add a mood after a space; "mouse" alone has none. The speaker also
    /// appears in the picture of that turn, so changing one means changing the other. The opening
    /// picture already shows Owl laughing at night while the others cover their ears, which the
    /// last turn explains.
    /// </summary>
    public Node V3() => TalkInPictures(
        View(Place.SchoolYard, 1.2f, Mood.Night, Friend("owl", 0, Pose.Laugh, 1.4f, -420), Friend("mouse", -460, Pose.Ears, 1.1f, -420), Friend("bear", 500, Pose.Ears, 1.25f, -420)),
        ("jun happy", "I've got a joke! Why did the biscuit go to the doctor?",
            View(Place.SchoolYard, 1.5f, Mood.Day, Friend("jun", -360, Pose.Explain, 1.5f, -480), Pic("🍪", 380, 60, 560).Floating(), Pic("🩹", 420, 160, 230).Turned(20).Floating())),
        ("owl bored", "I give up. Tell me!",
            View(Place.SchoolYard, 1.9f, Mood.Day, Friend("owl", 60, Pose.Shoulders, 1.75f, -620).Feels(Feeling.Bored))),
        ("jun laughs", "It felt crumby!",
            View(Place.SchoolYard, 1.3f, Mood.Day, Friend("jun", -420, Pose.Laugh, 1.45f, -440), Pic("🛏️", 380, -150, 760), Pic("🍪", 280, 40, 230).Floating().Trembles(), Pic("🩹", 290, 60, 110).Turned(20).Floating(), Pic(Crumb, 560, 0, 210).Floating())),
        ("bear laughs", "Crumby! Ha, ha! Like crumbs!",
            View(Place.SchoolYard, 1.6f, Mood.Day, Friend("bear", -60, Pose.Lie, 1.6f, -400).Feels(Feeling.Laughs), Friend("mouse", 680, Pose.Laugh, 1.2f, -420))),
        ("owl worried", "I don't understand jokes. Am I not clever?",
            View(Place.Library, 1.4f, Mood.Evening, Friend("owl", -200, Pose.Read, 1.5f, -460).Feels(Feeling.Worried), Pic("📚", 420, -120, 560))),
        ("mouse", "You're very clever. Jokes live in the tummy, not in the head.",
            View(Place.Library, 1.9f, Mood.Evening, Friend("mouse", -330, Pose.Explain, 1.6f, -500).FacingRight(), Friend("owl", 360, Pose.Knees, 1.7f, -600))),
        ("owl laughs", "Crumb … crumby … hoo … hoo, hoo, HOO!",
            View(Place.Street, 1.3f, Mood.Night, Pic("🌙", -660, 280, 230).Floating(), Friend("owl", -120, Pose.Laugh, 1.5f, -420), Friend("jun", 560, Pose.SleepInBed, 1, -330).Feels(Feeling.Surprised))));

    // Each act fills the ring.
    public Node V4()
    {
        // Keeps place and daylight the same for all six acts, so only the zoom and the performers
        // vary. Being static, it can't capture anything from the method, and everything an act
        // needs must come in as an argument.
        static Node Show(float zoom, params IEnumerable<IPiece?> with) => View(Place.Circus, zoom, Mood.Day, with);
        // Each entry gives the question, the answer, the picture and a closing remark. The answer
        // must equal the name of one Spot in its picture, or no spot would match; the Other beside
        // it carries a different name. In a Spot the first piece is the picture at rest, so two
        // things there need AsOne to count as one, and the pieces after it form the second
        // picture. Whatever should stay must be listed again, as Owl's books are. Bite is both an
        // answer and the name of a picture, so a new value for it changes both.
        return AskOnPages(Place.Circus, "zarir",
            new("Bear can't stop laughing. What did he hear?", Joke,
                Show(1.3f,
                    Other("song", -480, Friend("mei", -480, Pose.PlayTheViolin, 1.25f, -420)),
                    Spot(Joke, 330, -60, 640, 700, AsOne(Friend("jun", 640, Pose.Explain, 1.1f, -420), Friend("bear", 230, Pose.Laugh, 1.35f, -420)),
                        Friend("jun", 640, Pose.Laugh, 1.1f, -420), Friend("bear", 180, Pose.Lie, 1.2f, -400).Feels(Feeling.Laughs), Pic("🍪", 420, 260, 250).Floating().Comes(.2f))), "It was the one about the biscuit."),
            new("Mouse laughs softly behind her hand.", Giggle,
                Show(1.7f,
                    Spot(Giggle, -330, -60, 560, 660, Friend("mouse", -330, Pose.Mouth, 1.6f, -460), Friend("mouse", -330, Pose.Laugh, 1.6f, -460), Pic("slippers", -20, -290, 260).Comes(.2f)),
                    Other("trumpet", 460, Friend("bear", 460, Pose.PlayTheTrumpet, 1.3f, -440))), "A giggle is a laugh in slippers."),
            new("You don't know it, but you say something.", "guess",
                Show(1.2f,
                    Spot("guess", 330, -60, 760, 700, AsOne(Friend("panda", 120, Pose.Think, 1.2f, -420), Pic("🎁", 580, -140, 480)),
                        Friend("panda", 20, Pose.Mouth, 1.2f, -420).Feels(Feeling.Surprised), Friend("🐘", 560, Pose.Cheer, 1.2f, -400).Comes(.1f).Sounds("fx:pop", .1f)),
                    Other("sleep", -560, Friend("🐕", -560, Pose.Sleep, 1.1f, -400))), "Is it an elephant? It's always an elephant."),
            new("Fox has tried ten times, and here's his white flag.", GiveUp,
                Show(1.5f,
                    Other("clever", -480, Friend("owl", -480, Pose.Read, 1.25f, -430)),
                    Spot(GiveUp, 380, -60, 640, 700, AsOne(Friend("fox", 300, Pose.Shoulders, 1.35f, -440), Pic(Flag, 700, 60, 400)),
                        Friend("fox", 300, Pose.SitOnTheGround, 1.45f, -420), Pic(Flag, 700, 60, 460).Wobbles(16, .1f).Wobbles(16, .8f))), "Tell us, please!"),
            new("Something is missing from the apple. What did Jun do?", Bite,
                Show(1.8f,
                    Spot(Bite, -240, -40, 760, 740, AsOne(Friend("jun", -480, Pose.Stand, 1.3f, -440), Pic(Bite, 60, -130, 480)), Friend("jun", -480, Pose.Eat, 1.3f, -440, "🍎"), Pic("⭐", -130, 330, 190).Floating().Comes(.2f)),
                    Other("juggle", 600, Friend("rabbit", 600, Pose.Throw, 1.15f, -430))), "Crunch!"),
            new("She knows a lot, and she thinks quickly.", Clever,
                Show(1.1f,
                    Spot(Clever, -420, -40, 700, 740, AsOne(Friend("owl", -520, Pose.Read, 1.3f, -410), Pic("📚", -190, -190, 360)), Friend("owl", -520, Pose.Eat, 1.3f, -410, "🍰"), Pic("📚", -190, -190, 360), Pic("💡", -520, 380, 200).Floating().Comes(.2f)),
                    Other(GiveUp, 420, Friend("fox", 420, Pose.Shrug, 1.25f, -410))), "And she still likes cake."));
    }

    /// <summary>
    /// Practises the six words by reading instead of by looking. Every word occurs three times
    /// across the lists, once as the answer and twice as a wrong choice: Joke, for example, is
    /// right on the second page and wrong on the first and fifth. Swapping a single word upsets
    /// that balance, so check the other lists as well.
    /// </summary>
    public Node V5()
    {
        // Takes the hour as well as the zoom, unlike the helper for the circus, because the pages
        // for "guess" and GiveUp play in the evening and the other four by day.
        static Node Library(float zoom, Mood hour, params IEnumerable<IPiece?> with) => View(Place.Library, zoom, hour, with);
        // The first argument is the right word and must also stand in the list of three, where its
        // position runs 2, 3, 1, 2, 3, 1 so that it can't be found by habit. The clue never
        // contains the word itself. The pieces after the Library picture are the reward, and each
        // has a Comes to bring it in; where there are two, they use .1 and .4, so the friend
        // arrives before the flag or the bulb. The picture keeps a gap for them, such as the one
        // between Mouse at -790 and the bone at 60, where the dog lands at -360.
        return AskOnPages(Place.Library, "mouse",
            ToRead(Bite, [Joke, Bite, "guess"], "A dog does it to a bone.", "The bone doesn't mind.",
                Library(1.3f, Mood.Day, Friend("mouse", -790, Pose.Think, 1, -420), Pic("🦴", 60, -200, 480)), Friend("🐕", -360, Pose.Eat, 1.6f, -400).FacingRight().Comes(.1f)),
            ToRead(Joke, [Clever, GiveUp, Joke], "A story that makes you laugh!", "The shorter, the better.",
                Library(1.6f, Mood.Day, Friend("jun", -620, Pose.Read, 1.25f, -430)), Friend("bear", -60, Pose.Laugh, 1.45f, -450).Comes(.1f)),
            ToRead("guess", ["guess", Giggle, Bite], "Hm, let me think. Is it a camel?", "No, but that was a good one.",
                Library(1.2f, Mood.Evening, Friend("panda", -640, Pose.Think, 1.3f, -410), Pic("🎁", -60, -120, 560)), Friend("🐒", -60, Pose.Cheer, .9f, 130).Comes(.1f)),
            ToRead(Giggle, [GiveUp, Giggle, Clever], "Shh! In the library you may only do this.", "Hee, hee! Shh!",
                Library(1.8f, Mood.Day, Friend("owl", -600, Pose.Hush, 1.3f, -440)), Friend("mouse", 0, Pose.Mouth, 1.5f, -440).Feels(Feeling.Laughs).Comes(.1f)),
            ToRead(GiveUp, [Joke, "guess", GiveUp], "I've no more ideas!", "Then I'll tell you tomorrow.",
                Library(1.4f, Mood.Evening, Pic("🧩", -560, -140, 480), Friend("mouse", 330, Pose.Shrug, .9f, -430)), Friend("fox", -60, Pose.SitOnTheGround, 1.45f, -420).Feels(Feeling.Tired).Comes(.1f), Pic(Flag, 330, 130, 330).Floating().Comes(.4f)),
            ToRead(Clever, [Clever, Bite, Giggle], "Ask Owl! What is she?", "She knows it, too.",
                Library(1.5f, Mood.Day, Pic("📚", -600, -120, 560), Friend("fox", 360, Pose.Shrug, .85f, -430)), Friend("owl", -60, Pose.PointUp, 1.45f, -440).Comes(.1f), Pic("💡", -60, 430, 200).Floating().Comes(.4f)));
    }

    /// <summary>
    /// Each word has a picture, a line that opens with the word, and a clue that leaves it out,
    /// since a clue with the word in it would show its spelling. The two letters beside a word are
    /// vowels, and neither is that word's first vowel: "ai" goes with the o of joke, "ao" with the
    /// i of bite. Check this when a word changes. The four beach pictures follow the order of the
    /// words, from Jun's joke to Mouse's giggle, so reorder both lists together.
    /// </summary>
    public Node V6() => SpellThem(
        (new(Joke, Doing("bear", Pose.Laugh), "Joke! Bear has heard it already.", "It's short, and it's funny. Write it!"), "ai"),
        (new(Bite, Doing("fox", Pose.Eat, "🍎"), "Bite! Only one, please.", "Your teeth do it to an apple."), "ao"),
        (new("guess", Doing("panda", Pose.Think), "Guess! How many fingers?", "You do it when you don't know."), "ao"),
        (new(Giggle, Doing("mouse", Pose.Mouth), "Giggle! And now I can't stop.", "It's a small laugh behind a hand."), "ae"))
        .AndThere(
            View(Place.Beach, 1.4f, Mood.Day, Friend("jun", -420, Pose.Explain, 1.3f, -420), Friend("bear", 330, Pose.Lie, 1.35f, -400).Feels(Feeling.Laughs)),
            View(Place.Beach, 1.7f, Mood.Evening, Friend("mouse", -480, Pose.Hold, 1.3f, -420, "🍎"), Friend("🐊", 330, Pose.Cheer, 1.5f, -390)),
            View(Place.Beach, 1.2f, Mood.Day, Friend("pip", -360, Pose.Eyes, 1.4f, -420), Friend("🐙", 380, Pose.Cheer, 1.5f, -330)),
            View(Place.Beach, 1.9f, Mood.Night, Friend("mouse", -330, Pose.Mouth, 1.6f, -460).Feels(Feeling.Laughs), Friend("🦀", 420, Pose.Cheer, 1.6f, -380)));

    /// <summary>
    /// The pages are wrapped in a lambda, so they aren't built until By calls it, while the
    /// C10_L15_V8 object is created at once. The answers are literals such as "clock" and must
    /// equal the name of a Spot, while constants such as Clock only supply the picture. Friends
    /// outside a Spot, like the elephant on the beach, are scenery and can't be an answer. The
    /// candle shrinks and sinks with the same timings: 700 × .35 = 245, so with its centre at -220
    /// its foot is near -342, almost where it began at -350, and it seems to burn down on the spot.
    /// </summary>
    public Node V8() => By(new C10_L15_V8(), () => AskOnPages(Place.Room, "fox",
        new("What has hands and a face but no smile?", "clock",
            Home(1.3f, Thing("doll", "🪆", -480, -160, 480),
                Spot("clock", 330, 60, 620, 620, Pic(Clock, 330, 60, 640).Floating(), Pic(Clock, 330, 60, 640).Floating().Wobbles(10, .1f).Wobbles(10, .7f),
                    Pic("🐦", 330, 440, 210).Floating().Comes(.2f))),
            "Tick, tock, riddle one!"),
        new("What gets wet while it dries you?", "towel",
            View(Place.Beach, 1.5f, Mood.Day, Friend("🐘", 0, Pose.Sit, 1.1f, -340),
                Spot("towel", -560, -100, 480, 480, Pic("towel", -560, -100, 500), Friend("mouse", -560, Pose.Cheer, 1.3f, -400), Pic("towel", -420, -130, 380).Comes(.1f),
                    Pic("💦", -600, 330, 260).Floating().Comes(.2f)),
                Thing("sun", "☀️", 620, 200, 380)),
            "It was dry this morning."),
        new("I'm tall when I'm young and short when I'm old.", "candle",
            View(Place.Party, 1.2f, Mood.Evening,
                Spot("candle", -330, 0, 380, 700, Pic("🕯️", -330, 0, 700), Pic("🕯️", -330, 0, 700).Grows(.35f, .1f, 1.4f).Moves(-330, -220, .1f, 1.4f),
                    Friend("grandpa", 20, Pose.Clap, 1.1f, -400).Comes(.2f)),
                Thing("tree", "🌳", 520, -30, 660)),
            "Happy birthday, by the way!"),
        new("You must break me before you can eat me.", "egg",
            View(Place.Kitchen, 1.8f, Mood.Day, Thing("banana", "🍌", -480, -100, 480),
                Spot("egg", 330, -60, 520, 560, Pic("🥚", 330, -60, 560), Friend("🐥", 330, Pose.Cheer, 1.5f, -330), Pic("💥", 330, 330, 230).Floating().Comes(.05f).Leaves(.5f))),
            "Crack! Good morning!"),
        new("What goes up and down and never moves?", "stairs",
            View(Place.Museum, 1.3f, Mood.Day, Thing("ball", "⚽", -560, -190, 380),
                Spot("stairs", 280, -40, 820, 720, Pic(Stairs, 280, -20, 840), Pic(Stairs, 280, -20, 840),
                    Friend("snail", -60, Pose.Cheer, .7f, -340).Moves(230, -130, .2f, .8f).Moves(560, 160, 1, .8f))),
            "I'm out of breath."),
        new("What has teeth and no toothbrush?", "comb",
            View(Place.Bedroom, 1.5f, Mood.Day, Spot("comb", -360, 0, 560, 620, Pic(Comb, -360, 0, 620), Friend("mouse", -360, Pose.Comb, 1.6f, -440)), Other("crocodile", 480, Friend("🐊", 480, Pose.Hold, 1.3f, -400, "🪥"))), "It never visits the dentist."),
        new("What has one eye and a very long tail?", "needle",
            Home(1.7f, Other("cat", -480, Friend("🐈", -480, Pose.Sit, 1.4f, -420)), Spot("needle", 360, 0, 620, 700, AsOne(Stroke("M 0 0 C 160 -160 -300 -120 -560 260", 12, "#E5484D").At(480, -20), Pic(Needle, 360, 20, 620).Floating()),
                Stroke("M 0 0 C 160 -160 -300 -120 -560 260", 12, "#E5484D").At(480, -20), Pic(Needle, 360, 20, 620).Floating().Bobs(0, 80, .1f), Friend("grandma", 740, Pose.Clap, 1.1f, -400).Comes(.3f))), "Grandma knew that one."),
        new("What has a neck but no head?", "bottle",
            View(Place.Hills, 1.2f, Mood.Day, Other("giraffe", 560, Friend("🦒", 560, Pose.Drink, 1.5f, -400)),
                Spot("bottle", -330, -40, 380, 740, Pic(Bottle, -330, -40, 760), Pic(Bottle, -330, -40, 760).Turned(20), Pic("💦", 60, 260, 300).Floating().Comes(.2f))),
            "Glug, glug!"),
        new("What has legs but never goes for a walk?", "table",
            View(Place.Garden, 1.4f, Mood.Evening, Other("dog", -600, Friend("🐕", -600, Pose.Walk, 1.2f, -400)),
                Spot("table", 280, -90, 1000, 560, Pic(Table, 280, -100, 960), Pic(Table, 280, -100, 960), Pic("🍝", 280, 210, 330).Comes(.2f))),
            "It's waiting for dinner.")));

    /// <summary>
    /// Ten sentences with a gap, each with a picture for before and one for after. The scene is
    /// kept in a variable because a piece inside it has to be adjusted before the ending is added
    /// and the scene returned.
    /// </summary>
    public Node V9()
    {
        // One floor for the friends in both pictures of a page, so that nobody jumps up or down
        // when the second replaces the first. It is higher than the floor near -420 used
        // elsewhere, which leaves room for the words below. The chick is the exception: its 250
        // puts it on the dog's head.
        const float feet = -270;
        // Takes no zoom and no mood, so the two pictures of a page share their framing. Pass the
        // same place to both, as all ten pages do, or the backdrop would change along with the
        // friends.
        Node There(Place place, params IEnumerable<IPiece?> with) => AboveWords(new(place), with);
        // The brackets mark the missing word, one gap to a sentence, and the next string holds two
        // wrong words. These are split by a comma and not by a space, because "get up, grow up" is
        // two choices and not four. The wrong words fit the grammar of the gap, so only the
        // meaning decides: "giggles" stands against "cooks" and "swims", all with their s. Keep
        // the form the same when replacing one.
        var scene = new C10_L15_V9().OnPages(Place.Garden,
            ("Tell me that [joke] again! Ha, ha!", "bone, comb",
                There(Place.Garden, Friend("jun", -60, Pose.Explain, 1.1f, feet), Friend("bear", 480, Pose.Stand, 1.15f, feet)),
                There(Place.Garden, Friend("jun", -160, Pose.Laugh, 1.1f, feet), Friend("bear", 430, Pose.Lie, 1.1f, feet).Feels(Feeling.Laughs))),
            ("Don't open it! First [guess] what's in it.", "bite, clap",
                There(Place.Party, Friend("panda", -60, Pose.Think, 1.1f, feet), Pic("🎁", 460, -50, 440)),
                There(Place.Party, Friend("panda", -100, Pose.Mouth, 1.1f, feet), Friend("🐘", 460, Pose.Cheer, 1.05f, feet))),
            ("He has sharp teeth, but he doesn't [bite].", "read, sing",
                There(Place.Street, Friend("🐕", 215, Pose.Sit, 1.3f, feet)),
                There(Place.Street, Friend("🐕", 215, Pose.Cheer, 1.3f, feet), Friend("🐥", 215, Pose.Stand, .55f, 250), Pic("❤️", 560, 230, 190).Floating().Comes(.2f))),
            ("Shh! Mouse [giggles] in the back row.", "cooks, swims",
                There(Place.Theatre, Friend("owl", -100, Pose.Hush, 1.15f, feet), Friend("mouse", 420, Pose.Stand, 1.2f, feet)),
                There(Place.Theatre, Friend("owl", -100, Pose.Laugh, 1.15f, feet), Friend("mouse", 420, Pose.Mouth, 1.2f, feet).Feels(Feeling.Laughs))),
            ("Owl has read them all. She's [clever].", "hungry, wet",
                There(Place.Library, Friend("owl", 0, Pose.Read, 1.15f, feet), Pic("📚", 460, -50, 440)),
                There(Place.Library, Friend("owl", 0, Pose.PointUp, 1.15f, feet), Pic("📚", 460, -50, 440), Pic("💡", 0, 380, 190).Floating().Comes(.1f))),
            ("It's too hard. I [give up]!", "get up, grow up",
                There(Place.SchoolYard, Friend("fox", 60, Pose.Head, 1.15f, feet), Pic("🧩", 500, -60, 380)),
                There(Place.SchoolYard, Friend("fox", 60, Pose.SitOnTheGround, 1.25f, feet).Feels(Feeling.Tired), Pic(Flag, 460, 130, 400).Floating().Wobbles(14, .2f))),
            ("It has hands, but it can't [clap].", "tick, ring",
                There(Place.LivingRoom, Pic(Clock, 215, 60, 560).Floating()),
                There(Place.LivingRoom, Pic(Clock, 215, 60, 560).Floating().Wobbles(10, .1f), Friend("bear", -240, Pose.Clap, .95f, feet), Friend("fox", 680, Pose.Clap, .95f, feet))),
            ("Ring, ring! Panda doesn't like his [clock].", "clown, rabbit",
                There(Place.Bedroom, Friend("panda", 130, Pose.SleepInBed, 1, feet), Pic(Clock, 400, 300, 290).Floating()),
                There(Place.Bedroom, Friend("panda", -60, Pose.Ears, 1.2f, feet), Pic(Clock, 400, 130, 400).Floating().Trembles())),
            ("Its teeth go through my hair. It's a [comb].", "shark, spoon",
                There(Place.Bedroom, Friend("mei", 0, Pose.Think, 1.1f, feet), Pic(Comb, 480, 0, 420).Floating()),
                There(Place.Bedroom, Friend("mei", 215, Pose.Comb, 1.2f, feet))),
            ("The thread goes through the eye of the [needle].", "fox, storm",
                There(Place.Room, Pic(Needle, 215, 60, 560).Floating()),
                There(Place.Room, Pic(Needle, 215, 60, 560).Floating(), Stroke("M -700 200 Q -300 -300 0 0 Q 260 240 560 -60", 14, "#E5484D").At(330, 230).Comes(.1f))));
        // Works on the scene itself, as its result isn't used here. It has to stay ahead of the
        // next line, which looks up "growing" in the same scene.
        Closing(scene, Grows.House);
        // Puts the growing thing at the lower left, where it stays clear of the pages: their
        // pieces are placed at x = -240 or further right. A new page that uses the far left would
        // run into it.
        scene["growing"].At(-720, -400).Zoom = 1.15f;
        // Fox's question leads straight into Bear's farewell, so the two lines belong together.
        // The last picture is made with View and not with There, which is why its friends stand at
        // -430 and not at feet. The text comes after the cake in the list so that it lies on top
        // of it, and it breaks off at "A clo…" because Bear is eating the slice with the rest of
        // the answers.
        return scene
            .Ends("fox", "I know a hundred and one riddles. But what were the answers?")
            .Farewell(([("bear laughs", "I wrote them down! … On the cake.")],
                View(Place.Garden, 1.4f, Mood.Evening, Friend("bear", -560, Pose.Eat, 1.35f, -430, "🍰"), Pic("🎂", 60, -60, 760), Text("A clo…", 110, 60, -190, 600, color: Color.Red, weight: 800), Friend("fox", 680, Pose.Head, 1.25f, -430))));
    }
}
