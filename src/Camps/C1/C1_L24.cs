/*
 * Describes the ABC lesson by its places, hosts, words and phrases, and builds some of its scenes.
 * V2 asks for missing words, with a picture that changes once the word is found. V3 shows the
 * alphabet song as a film and offers the same letters as buttons on a board, both made from the
 * one alphabet list. V6 tells a closing story in which each spoken line has its own page. Walker
 * draws the letters on legs for these scenes and for V7 and V8, while Singer serves only the song.
 */
namespace Kestova.Camps;

/// <summary>The ABC train: all letters go on a trip to the sea.</summary>
public sealed partial class C1_L24 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The ABC train", "🚂");

    public override Place[] Places =>
    [
        Place.Station,
        Place.Mountains,
        Place.Theatre,
        Place.River,
        Place.Sea,
        Place.Beach,
        Place.Beach,
        Place.Hills,
    ];

    /// <summary>
    /// Eight hosts stand beside eight Places. Adding or dropping an entry in only one of the lists
    /// would leave them unequal.
    /// </summary>
    public override string[] Hosts => ["fox", "mei", "mei", "fox", "mei", "fox", "mei", "fox"];

    /// <summary>
    /// These are sprite names, used again in V2 and V8. Singer puts together "walking letter " and
    /// a letter for itself, so the first name has to keep that pattern.
    /// </summary>
    const string WalkingLetter = "walking letter A", TheWagon = "wagon", Station = "station", Train = "🚂";

    /// <summary>
    /// V2 names its right and wrong answers with these same words, so a word renamed here has to be
    /// renamed there.
    /// </summary>
    public override Word[] Words =>
    [
        new("letter", WalkingLetter),
        new("wagon", TheWagon),
        new("station", Station),
        new("song", Doing("pip", Pose.Sing)),
        new("train", Train),
    ];

    public override Phrase[] Phrases => ["What letter is it?", "I like the ABC song.", ("Bye-bye!", "👋")];

    // One word for each letter, from the lessons before.
    static readonly (string Word, Sprite Picture)[] alphabet =
    [
        ("Apple", "🍎"),
        ("Ball", "⚽"),
        ("Cat", "🐱"),
        ("Dog", "🐶"),
        ("Egg", "🥚"),
        ("Fish", "🐟"),
        ("Grapes", "🍇"),
        ("Horse", "🐎"),
        ("Ice cream", "🍦"),
        ("Juice", "🧃"),
        ("Kite", "🪁"),
        ("Light", "💡"),
        ("Milk", "glass of milk"),
        ("Nose", "👃"),
        ("Orange", "🍊"),
        ("Pig", "🐷"),
        ("Queen", "👸🏻"),
        ("Robot", "🤖"),
        ("Sock", "one sock"),
        ("Train", Train),
        ("Umbrella", "☂️"),
        ("Van", "🚐"),
        ("Water", "🫗"),
        ("Fox", "🦊"),
        ("Yo-yo", "🪀"),
        ("Zebra", "🦓"),
    ];

    /// <summary>
    /// Six colours go round, so G, with i = 6, is painted like A. i must not be negative, because %
    /// keeps the sign and would give a negative index. Walker gets i as letter - 'A' and so expects
    /// capitals.
    /// </summary>
    static Color Paint(int i) => Balloons.Colours[i % 6];

    /// <summary>A letter on its two legs; y is its middle.</summary>
    static Node Walker(char letter, float x, float size = 250, float y = -190, bool asleep = false) => LetterFriends.Letter(
        $"{letter}", x,
        Paint(letter - 'A'),
        size / 260, y: y - size * .73f, asleep: asleep);

    // Each word is read, and wakes Z.
    public Node V2() => MissingWords.Tap(Place.Station, "fox",
        new("A, B, C! What is A?", "letter", "wagon, song", "A letter! And Z is a letter, too.", new(Place.Station), found =>
        [
            found ? AsOne(Walker('A', -420, 520, -170).Bobs(0, 70, .1f).Bobs(0, 70, .8f), WakesUp(170, -370, 440)) : AsOne(Walker('A', -130, 620, -130)),
        ]),
        new("A, B and C want to get in. Where?", "wagon", "letter, station", "All in the wagon! Oh, it's full of Z.", new(Place.Hills), found =>
        [
            Near("tracks", 0, -300, 2000),
            found ? AsOne(Walker('B', 70, 170, 270).Turned(-14), Walker('A', -337, 170, 85).Turned(10), Walker('C', 97, 170, 85).Turned(-10), Walker('Z', -120, 330, 138), Pic(TheWagon, -120, -227, 700)).Wobbles(2, .2f).Wobbles(2, .9f)
                : AsOne(Pic(TheWagon, 120, -110, 680), Walker('A', -790, 250), Walker('B', -540, 250), Walker('C', -290, 250)),
        ]),
        new("All the trains stop here. What is it?", "station", "train, song", "It's a station! Get up, Z!", new(Place.Hills, Mood.Evening), found =>
        [
            Near("tracks", 0, -330, 2000),
            Pic(Station, -60, -20, 800),
            found ? AsOne(Asleep(40, -150, 360), Friend("fox", -600, Pose.Shout, 1).FacingRight()) : Friend("fox", -640, Pose.Think, 1),
        ]),
        new("La, la, la! What is Pip singing?", "song", "letter, wagon", "The ABC song! A, B, C … and Z!", new(Place.Theatre), found =>
        [
            Friend("pip", found ? -560 : -130, Pose.Sing, 1.25f),
            Pic("🎵", found ? -330 : 160, 260, 190).Wobbles(12, .2f), Pic("🎶", found ? -760 : -430, 250, 190).Wobbles(12, .6f),
            found ? AsOne(Walker('A', -200, 300).Bobs(0, 60, .1f).Bobs(0, 60, .8f), Walker('B', 50, 300).Bobs(0, 60, .3f).Bobs(0, 60, 1), WakesUp(330, -350, 320)) : null,
        ]),
        new("Choo, choo! It pulls all the wagons.", "train", "station, letter", "The train! It's pulling Z, too.", new(Place.Mountains), found =>
        [
            Near("tracks", 0, -330, 2000),
            found ? AsOne(Pic(Train, -420, -80, 620), Pic(TheWagon, 200, -130, 480), WakesUp(200, 0, 240)).Moves(-60, 0, .1f, 1.2f) : AsOne(Pic("💨", -560, 200, 330), Pic(Train, -60, -40, 700)),
        ]));

    /// <summary>
    /// The code turns an index into a letter with 'A' + i, and takes sleepers, singers, things,
    /// buttons and sounds all by that index. alphabet therefore has to stay complete and in order:
    /// a swapped entry would give a letter the wrong word and picture.
    /// </summary>
    public Node V3()
    {
        // The film is filled from back to front: stages, wagon, sleepers, singers. The first stage
        // is an empty node, so the theatre behind it shows. Four stages match the four lines that
        // RowInFront makes of 26 letters.
        var film = new Node("film").Fill();
        // They begin in the theatre, which is the part's own place.
        Node[] stages = [film.Add(new Node("theatre")), .. new Backdrop[] { new(Place.Station, Mood.Evening), new(Place.Mountains, Mood.Snow), new(Place.Beach) }.Select(place => film.Add(Later(Landscape(place, 1.2f, 0, 60))))];
        // A wagon with a step rolls in for them.
        film.Add(AsOne(
            Box(-300, -130, 1230, 290, 24, "#D9A06B", "#A8703F"),
            Box(-300, 8, 1260, 34, 14, "#F0C28E", "#C98E5C"),
            AsOne(new[] { -780f, -560, -40, 180 }.Select(x => AsOne(Pill("wheel", x, -345, 110, 110, Color.Ink), Pill("hub", x, -345, 44, 44, "#D8DEE8")))),
            Box(-300, -290, 1320, 56, 16, "#F0C28E", "#B97F4E")).At(-1400, 0).Appears(.1f).Moves(0, 0, .2f, .6f));
        // Who isn't sung yet is asleep.
        Node[] sleepers = [.. alphabet.Select((_, i) => film.Add(Later(Group("asleep", 0, 0, 0, 0, Walker((char)('A' + i), 0, 207, -12, asleep: true)))))];
        // RowInFront reads Active from these and puts each sleeper in the same place, so a singer
        // takes over just where its sleeper stood.
        Node[] letters = [.. alphabet.Select((_, i) => film.Add(Singer(i, new Springy())))];
        // She does something else with each line.
        var tune = Melody.Named("schoolbell");
        // Aggregate hangs one Does after another on the same friend. The + 1 leaves the first line
        // to Cheer: with an introduction of 2 and phrases of 4, the poses would start at 6, 10, 14
        // and 18.
        film.Add(new[] { Pose.Dance, Pose.Clap, Pose.PointUp, Pose.Wave }.Index().Aggregate(Friend("mei", 690, Pose.Cheer, 1.05f), (mei, line) => mei.Does(line.Item, tune.Introduction + (line.Index + 1) * tune.PhraseLength)));
        film.Add(new Dancing { beat = tune.Beat });
        film.Add(new AlphabetFilm { letters = letters });
        // Gets the very array that AlphabetFilm has, so both work on the same nodes and RowInFront
        // sees which letters are active.
        film.Add(new RowInFront { letters = letters, sleepers = sleepers, stages = stages });
        // Who is touched comes to the front with its whole line, and shows its thing.
        Node[] things = [.. alphabet.Select(a => Later(Group("thing", 0, 0, 0, 0, new PopUp(), Pic(a.Picture, 0, 0, 360))))];
        // The name "Hi" is a contract: LineInFront looks for a child of that name to learn who is
        // touched. things has to exist first, since each button refers to the thing with its own
        // index.
        Node[] buttons = [.. alphabet.Select((_, i) => Singer(i, new Button()).With(Later("Hi", Group("", 0, 0, 0, 0, new Brings { what = things[i] }))))];
        // a_btns and a_audios run in step, so the first button belongs to "A! Apple!". The planks
        // at 246 and 76 lie 89 below the onlookers' rows at 335 and 165 in LineInFront, so a row
        // and its plank have to be moved together.
        var part = new TotalAlphabetPart
        {
            _vpImg = film,
            _introPanel = Later(new Node("board") { With = { new LineInFront { letters = buttons, things = things }, Spotlight(-210, 1500), Plank(0, 246, 1960, 24), Plank(0, 76, 1960, 24), buttons, things, Friend("mei", 745, Pose.Dance, .8f) } }.Fill()),
            a_btns = [.. buttons.Select(b => b.Get<Button>()!)],
            a_audios = Spoken(alphabet.Select((a, i) => $"{(char)('A' + i)}! {a.Word}!")),
        };
        // The part only refers to the film and the board. Scene gets both as nodes as well, which
        // puts them into the picture.
        return On(Place.Theatre, Scene(part, new StageFilm { picture = film, sound = AlphabetFilm.Music }, film, part._introPanel));
    }

    /// <summary>
    /// What the letter can do comes in from the caller: Springy in the film, Button on the board.
    /// The clear Shape gives the group a surface that isn't seen.
    /// </summary>
    static Node Singer(int i, IPiece does) => Group($"{(char)('A' + i)}", 0, 0, 180, 172,
        new Shape { Color = Color.Clear },
        does,
        Pic($"walking letter {(char)('A' + i)}", 0, 0, 235));

    /// <summary>
    /// Speaker, line and page stand in one tuple, so a line moved to another place takes its page
    /// along.
    /// </summary>
    public Node V6()
    {
        (string Who, string Line, Node Page)[] talk =
        [
            ("fox happy", "Look! S is for sea!", IntoTheSea()),
            ("mei happy", "And S is for sun!", UnderTheSun()),
            ("pip surprised", "F, f, fish! What letter is it?", AtPipsHook()),
            ("fox laughs", "It's an F! F is for fish and Fox!", FishOnHisHead()),
            ("mei happy", "Do you like the ABC song?", OutOfTheSand()),
            ("pip happy", "Yes, I do! Sing it with us!", RoundTheFire()),
            ("fox", "Bye-bye, sea! Bye-bye, letters!", ZIsLeft()),
        ];
        // The turns are made once, into a collection, so the flags set in the loop below stay on
        // the objects that the part holds. Two lines end with a question mark, the one about the
        // fish and the one about the song.
        var part = new TalkPart { talks = [.. talk.Select(said => Turn((said.Who, said.Line)))] };
        // A question leads on to its answer.
        foreach (var (turn, said) in part.talks.Zip(talk)) turn.keepPlaying = said.Line.EndsWith('?');
        // The pages come in the order of the talk, and the closing frame follows them, wrapped in
        // Later and found by its name.
        return Scene(part, [.. talk.Select(said => said.Page), Later("EndFrame", ZRuns())]);
    }

    /// <summary>
    /// The water is listed after the two who run, so that it lies over their legs. Before them it
    /// would be behind.
    /// </summary>
    static Node IntoTheSea() => View(Place.Beach, 1.3f, 0, 130,
        Friend("fox", -430, Pose.Run, 1.5f, -420).FacingRight().Feels(Feeling.Laughs),
        Walker('S', 430, 530, 20).Bobs(0, 60, .2f).Bobs(0, 60, 1),
        InTheWater(-230),
        Pic("💦", 20, -120, 330).Comes(.3f),
        Pic("💦", 800, -130, 300).Comes(.6f));

    // Her ice cream likes it, too.
    static Node UnderTheSun() => View(Place.Beach, 1.7f, 200, -60,
        Big("☀️", 640, 330, 400),
        AsOne(Walker('S', 0, 400, 0), Pic("🕶️", 0, 181, 330)).At(500, -130).Wobbles(6, .3f).Wobbles(6, 1.1f),
        Friend("mei", -260, Pose.Hold, 2.1f, -900, "🍦").Feels(Feeling.Happy).Behind(Pic("🕶️", 0, 0, 0), .09f, .9f),
        Pic("💧", -240, -300, 90).Moves(-240, -560, .8f, .8f));

    /// <summary>
    /// The mask reaches down to 290 - 500 / 2 = 40, so the second backdrop is seen only above that
    /// line and the open sea below it. Pip stands between the boat and its front, which makes him
    /// sit inside.
    /// </summary>
    static Node AtPipsHook() => Page(Place.OpenSea,
        Group("sky", 0, 290, World.Width, 500, new Mask(), Group("view", 0, 0, World.Width, World.Height, new Backdrop(Place.Sea))),
        Pic("scenery/rowing boat", -120, 110, 560),
        Friend("pip", -90, Pose.Fish, .8f, 40).Feels(Feeling.Surprised),
        Pic("scenery/rowing boat front", -120, 110, 560),
        Pic("🐟", 480, -140, 640).Bobs(-60, 20, .4f));

    /// <summary>
    /// Here too the water comes last, in front of the fox and the F.
    /// </summary>
    static Node FishOnHisHead() => View(Place.Beach, 1.5f, -200, 0,
        Friend("fox", -160, Pose.Cheer, 1.7f, -760).Feels(Feeling.Laughs),
        Pic("🐟", -150, 370, 330).Wobbles(10, .4f).Wobbles(10, 1.2f),
        Walker('F', 560, 520, -60),
        InTheWater(-240));

    /// <summary>
    /// A letter of 300 begins with its top at -510 + 219 = -291, under the mask's lower edge at
    /// -260, so nothing shows until it moves. The oval's middle lies on that edge and hides the
    /// cut. The three rise at .3, .7 and 1.1.
    /// </summary>
    static Node OutOfTheSand() => View(Place.Beach, Mood.Evening, 1.3f, 0, 40,
    [
        Friend("mei", -380, Pose.PlayTheGuitar, 1.5f, -460),
        .. new[] { ('A', 70f, -90f), ('B', 395, -160), ('C', 720, -90) }.Select((letter, i) => AsOne(
            Group("hole", letter.Item2, letter.Item3 + 95, 400, 520, new Mask(), Walker(letter.Item1, 0, 300, -510).Moves(0, -365, .3f + i * .4f, .5f)),
            Oval(letter.Item2, letter.Item3 - 165, 330, 80, "#F5CF96", "#D9A468"))),
    ]);

    /// <summary>
    /// A and C stand 310 to either side of the fire at 480 and sway in opposite directions. B comes
    /// before the fire in the list, and so stands behind it.
    /// </summary>
    static Node RoundTheFire() => View(Place.Beach, Mood.Night, 1.4f, 0, 60,
        Pic("soft light", 480, -160, 1100),
        Walker('C', 790, 330, -90).Wobbles(10, .2f).Wobbles(10, 1),
        Walker('B', 480, 330, 70).Wobbles(8, .4f).Wobbles(8, 1.2f),
        Walker('A', 170, 330, -90).Wobbles(-10, .2f).Wobbles(-10, 1),
        Pic("campfire", 480, -310, 290),
        Friend("pip", -360, Pose.Dance, 1.9f, -640).Feels(Feeling.Laughs));

    /// <summary>
    /// ZIsLeft and ZRuns share this, so the towel lies in the same place when one picture follows
    /// the other.
    /// </summary>
    static Node OnTheTowel() => AsOne(
        Box(520, -290, 800, 190, 30, "#FF8FA3", "#E0607C"),
        Box(520, -290, 800, 60, 0, "#FFFFFF", "#F3E3EA"));

    // It drives over the bay.
    static Node TrainOfTheEvening(float to) => AsOne(
    [
        .. SideBySide(9, 230).Select(x => Box(x, -150, 22, 110, 6, "#A8734A", "#7A4E30")),
        Plank(0, -98, 2000, 26),
        Group("away", 0, 30, 0, 0,
            LongTrain(0, 330, "ABC").At(0, 0),
            Friend("fox", 884, Pose.Wave, .4f, -60),
            Group("wagon", 884, -43, 0, 0, Wagon(Color.Yellow, 178, 99))).Moves(to, 30, .2f, 3),
    ]);

    /// <summary>
    /// The view has the same numbers as in ZRuns. Changing one alone would make the beach jump
    /// between the two.
    /// </summary>
    static Node ZIsLeft() => View(Place.Beach, Mood.Evening, 1.2f, 0, 0,
        TrainOfTheEvening(-700),
        OnTheTowel(),
        Sleeper(540, -255, 300),
        Pic("💤", 800, -50, 190).Comes(.6f));

    /// <summary>
    /// Z starts at 560, close to where he slept at 540. His run lasts from .2 to 1.6, so both
    /// wobbles, at .3 and .9, begin while he is on his way.
    /// </summary>
    static Node ZRuns() => View(Place.Beach, Mood.Evening, 1.2f, 0, 0,
        TrainOfTheEvening(-1200),
        OnTheTowel(),
        Walker('Z', 560, 360, -90).Moves(400, -330, .2f, 1.4f).Wobbles(10, .3f).Wobbles(10, .9f),
        Pic("💨", 760, -200, 260).Comes(.5f));
}
