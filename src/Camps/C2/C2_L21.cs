/*
 * Gives a lesson about musical instruments its cover, places, words and phrases, and builds the
 * scenes V2, V4 and V8. Two tables feed the scenes: band says who plays what and with which
 * picture, and tunes gives the sound that belongs to a name. Plays turns a player into a friend
 * with an instrument, and V2, V4, V8 and BirdSong call it. Words, band and the backdrops in V2 are
 * matched by position, so their first five entries must keep one order. V8 ties a bird on the
 * wires to each of its ten answers and hands over BirdSong as the closing scene.
 */
namespace Kestova.Camps;

/// <summary>Everybody plays as loud as they can, and the birds fly off.</summary>
public sealed partial class C2_L21 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Our little band", "🎸");

    public override Place[] Places =>
    [
        Place.Park,
        Place.Meadow,
        Place.Theatre,
        Place.CampSite,
        Place.Forest,
        Place.LivingRoom,
        Place.CampSite,
        Place.Theatre,
    ];

    /// <summary>
    /// Eight names for the eight Places, in the same order. The fourth is jun, whom V4 also names
    /// for its song, so a change here may need one there.
    /// </summary>
    public override string[] Hosts => ["owl", "mei", "owl", "jun", "rabbit", "bear", "snail", "fox"];

    /// <summary>
    /// Words and band both take their pictures from these constants, so a word and its player
    /// cannot drift apart.
    /// </summary>
    const string Guitar = "🎸", Violin = "🎻", Trumpet = "🎺", Flute = "🪈";

    /// <summary>
    /// The first five follow the order of band, because V2 reads Words[i] for band[i]. The word
    /// play stands last, beyond the reach of that index, and has only a picture. Each read of the
    /// property builds a new array, so changing an element of the result does not change the
    /// lesson.
    /// </summary>
    public override Word[] Words =>
    [
        new("guitar", Guitar, "Fox plays the guitar.", "What does Fox play?"),
        new("piano", Piano, "It's a piano. It's very heavy.", "It has black and white keys. What is it?"),
        new("violin", Violin, "Listen! It's a violin.", "<by=mei>I play it on my shoulder. What is it?"),
        new("trumpet", Trumpet, "<by=zarir>I have a trumpet. Toot, toot!", "What goes toot, toot?"),
        new("flute", Flute, "A flute is long and thin.", "What is long and thin?"),
        new("play", "doing/fox/PlayTheGuitar"),
    ];

    public override Phrase[] Phrases => [("I have a drum.", "🥁"), "Do you play the piano?", "Listen! It's a flute."];

    // The one that Panda plays.
    const string Piano = "Panda's piano";

    /// <summary>
    /// The runtime calls this once when the module loads, before other code in it is used, so the
    /// picture has its name before a scene asks for Piano. It must stay static, without parameters
    /// and without a result.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint(Piano, 512, () => Group("", 0, 0, 500, 500, Pic("scenery/small piano", 0, -85, 490)));

    /// <summary>
    /// Row i belongs to Words[i] and to places[i] in V2. Plays looks a row up by Who and V2 by
    /// Name, both with First, so each must be unique here and a name without a row throws.
    /// </summary>
    static readonly (string Who, string Name, Sprite Picture)[] band =
    [
        ("fox", "guitar", Guitar),
        ("panda", "piano", Piano),
        ("mei", "violin", Violin),
        ("zarir", "trumpet", Trumpet),
        ("mouse", "flute", Flute),
    ];

    /// <summary>
    /// The keys are the texts of the words, and V2 reads them that way. A missing key throws when
    /// the scene is built. The entries birds and owl are for the two pages of V8 where a sound
    /// comes from an animal.
    /// </summary>
    static readonly Dictionary<string, Clip> tunes = new()
    {
        ["guitar"] = "tune@ukulele:C4 E4 G4 C5 G4+C5:0.6",
        ["piano"] = "tune@piano:C4 E4 G4 E4 C4+E4+G4:0.6",
        ["violin"] = "tune@accordion:A5 B5 C6 E6:0.6",
        ["trumpet"] = "tune@tuba:C5 C5 C5 G5:0.6",
        ["flute"] = "tune@flute:E6 G6 F6 D6 C6:0.6",
        ["drum"] = "fx:drumroll",
        ["birds"] = "tune@glockenspiel:E6:0.1 G6:0.1 E6:0.1 - E6:0.1 G6:0.1 E6:0.1",
        ["owl"] = "tune@flute:G4:0.4 G4:0.2 G4:0.7",
    };

    /// <summary>
    /// Mouse is drawn larger so that she holds her own beside the others: in V2 she gets 1.15 ×
    /// 1.25 = 1.4375, everybody else 1.15.
    /// </summary>
    static float SizeOf(string who) => who == "mouse" ? 1.25f : 1;

    /// <summary>Everybody plays in earnest; trumpet and flute are at the mouth.</summary>
    static Node Plays(string who, float x, float size = .8f, float y = Ground) => who switch
    {
        "fox" => Friend(who, x, Pose.PlayTheGuitar, size, y),
        "panda" => Friend(who, x, Pose.PlayThePiano, size, y),
        "mei" => Friend(who, x, Pose.PlayTheViolin, size, y),
        _ => Friend(who, x, Pose.Mouth, size, y).OnFace(Pic(band.First(b => b.Who == who).Picture, 0, 0, 100), .34f, .62f),
    };

    /// <summary>
    /// The note starts 120 below its goal and rises to it. With at = 0.5 it appears at 0.5, has
    /// arrived at 1.5 and leaves at 2.1, so it rests for 0.6 at the top.
    /// </summary>
    static Node Note(float x, float y, float at, float size = 120) => Pic("🎵", x, y - 120, size).Comes(at).Moves(x, y, at, 1).Leaves(at + 1.6f);

    /// <summary>It sits somewhere and bobs to the music.</summary>
    static Node Bird(string kind, float x, float y, float size, Pose pose = Pose.Sit) => Friend(kind, x, pose, size, y).Floating().Bobs(0, 26, .5f).Bobs(0, 26, 1.3f).Bobs(0, 26, 2.1f);

    // Who has got the name of its instrument plays it, on a stump of its own.
    public Node V2()
    {
        // One backdrop for each row of band, in the same order. A sixth player would need a sixth
        // backdrop here, a word at the same position, and another number in place of the 5 in the
        // remainders below.
        Backdrop[] places = [new(Place.Forest, Mood.Evening), Place.Theatre, new(Place.LivingRoom, Mood.Evening), Place.Circus, new(Place.Meadow, Mood.Evening)];
        // Each player becomes one question. The lambda passed to MissingWord draws both states of
        // the scene: the player when the word is found, the instruments before that.
        var scene = MissingWords.Ask(new NamedHere(), Place.Forest, [.. band.Select((b, i) =>
        {
            // Three of them wait there, so only the question tells which one is meant.
            string[] others = [band[(i + 1) % 5].Name, band[(i + 2) % 5].Name];
            // The two wrong names are the next two in band, going round at the end: for the
            // trumpet, i = 3, they are flute and guitar. Before the word is found, three pictures
            // stand at x = -560, -140 and 280. Afterwards the player stands there, and with Mouse
            // a snake as well; for the others that entry is null, which the list allows.
            return new MissingWord(Words[i].Question, b.Name, string.Join(", ", others), Words[i].Sentence, places[i], found => found
                ? [Plays(b.Who, -150, 1.15f * SizeOf(b.Who)), b.Who == "mouse" ? Pic("long snake", 195, -105, 437).Turned(90).Wobbles(12, .3f).Wobbles(12, 1.1f) : null]
                : Among(b.Name, i + 1, others[0], others[1]).Select(IPiece? (name, at) => Pic(band.First(other => other.Name == name).Picture, -560 + at * 420, -130, 430)));
        })]);
        // The slots exist only after Ask has built the scene, so their sounds are set here. Zip
        // pairs slot and word by position and stops at the shorter list. With five slots it ends
        // before play, which has no entry in tunes and would throw.
        foreach (var (place, word) in scene.Get<CardDragPart>()!.slotItems.Zip(Words)) place._rightaudio = tunes[word.Text];
        return scene;
    }

    /// <summary>
    /// Each line of the song comes with its own view, in singing order. In the last one the log is
    /// listed before the three friends on it, and the light before the campfire, because later
    /// pieces are drawn over earlier ones.
    /// </summary>
    public Node V4() => Song("jun", "parade",
        ("Play, guitar, play for me,",
            View(Place.CampSite, Mood.Evening, 1.5f, 200, 40,
                Plays("fox", -260, 1.5f, -500),
                Friend("pip", 420, Pose.Dance, 1.2f, -420),
                Pic("🎶", 740, 260, 230))),
        ("Toot, little trumpet, one, two, three!",
            View(Place.CampSite, Mood.Evening, 1.7f, -260, -20,
                Plays("zarir", -560, 1.6f, -680).FacingRight(),
                Figure("1️⃣", -120, 60, 190),
                Figure("2️⃣", 190, 180, 270),
                Figure("3️⃣", 610, 120, 400))),
        ("Flute and piano, violin,",
            View(Place.CampSite, Mood.Evening, 1.4f, 0, 40,
                Plays("mei", 600, 1.45f, -560),
                Plays("panda", -60, 1.1f, -380),
                Plays("mouse", -620, 1.6f, -520))),
        ("Clap your hands, and all join in!",
            View(Place.CampSite, Mood.Night, 1.5f, 0, 0,
                Log(0, -215, 1000),
                Friend("panda", -330, Pose.Clap, .85f, -170),
                Friend("pip", 0, Pose.Dance, .8f, -165).Bobs(0, 80, .5f).Bobs(0, 80, 1.5f),
                Friend("mei", 330, Pose.Clap, .9f, -170),
                Pic("soft light", 0, -270, 700),
                Pic("campfire", 0, -262, 300),
                Friend("fox", -690, Pose.Clap, 1.3f, -520).FacingRight(),
                Friend("mouse", 700, Pose.Clap, 1.5f, -500),
                new Confetti())));

    /// <summary>
    /// The pale oval is the sawn end. Its centre lies 30 inside the left edge and it is 84 wide, so
    /// it sticks out by 12: for x = 0 and wide = 1000 it reaches from -512 to -428, while the trunk
    /// begins at -500.
    /// </summary>
    static Node Log(float x, float y, float wide) => AsOne(
        Box(x, y, wide, 120, 60, "#A9744A", "#6E4630"),
        Oval(x - wide / 2 + 30, y, 84, 118, "#F3D6A6", "#D6A468"));

    /// <summary>
    /// Five cords, 46 apart, with their ends at heights 222 to 406. The middle point of each is 16
    /// lower than its ends, which makes the wire sag.
    /// </summary>
    static Node Wires(float from, float to) => AsOne(Enumerable.Range(0, 5).Select(line => Cord("#3A3346", 6, new(from, 222 + line * 46), new((from + to) / 2, 206 + line * 46), new(to, 222 + line * 46))));

    /// <summary>
    /// Birds 1, 4 and 7 of the ten are red. The place comes from entry i of melody, so i must be a
    /// valid index there; V8 and BirdSong both use 0 to 9.
    /// </summary>
    static Node Singer(int i, float size = .3f) => Friend(i % 3 == 1 ? "red bird" : "🐦", melody[i].X, Pose.Sit, size, melody[i].Y).Floating();

    public Node V8()
    {
        // The number is the page's position from zero, written by hand on each page: 0 to 3 are
        // day, 4 to 6 evening, 7 to 9 night. When pages change places, the numbers must be changed
        // too, or the time of day jumps back and forth.
        static Node Hour(int question, Place place, float zoom, float x, params IEnumerable<IPiece?> with) => View(new(place, question < 4 ? Mood.Day : question < 7 ? Mood.Evening : Mood.Night), zoom, x, 60, with).Bare();
        static Node Waits(string who, float x, Pose pose = Pose.Shrug, float size = 1) => Friend(who, x, pose, size, NearFeet);
        // The middle one hangs 190 lower than its neighbours, so the three fill the height of the
        // 400 high spot around them.
        static Node Three(Sprite what, float x) => AsOne(SideBySide(3, 130).Select((at, i) => Pic(what, x + at, i == 1 ? -230 : -40, 210)));
        // These four are kept in variables because a page needs the same node twice: once as a
        // piece of the scene and once as the of in Instead. A second call of Waits would make
        // another node, and Instead would point at one that is not on the page.
        Node hen = Waits("🐔", -620, Pose.Stand), rabbit = Waits("rabbit", -620, Pose.Stand),
            cat = Waits("🐈", -620, Pose.Stand), snail = Waits("🐌", -640, Pose.Stand);

        // The second argument of a page is its answer and must be spelled like the name of the
        // Found or Spot in its scene. Each page offers two wrong names beside it: both stand in
        // the scene, or one does and the other is given with Or. Piano and flute are each the
        // answer twice, so an answer does not identify a page.
        var quiz = AskOnPages(Place.Park, "owl",
            new QuestionPage("<by=owl>It's red, and Fox plays it.", "guitar", Hour(0, Place.Meadow, 1.3f, 0, hen, Tool("trumpet", 690),
                Found("guitar", 60, 520, new Instead { of = hen }, Plays("fox", -60, 1.15f, NearFeet), Friend("🐔", -560, Pose.Dance, 1, NearFeet), Friend("🐔", 400, Pose.Dance, .8f, NearFeet)))).Or("violin"),
            new("<by=rabbit>I have a drum. Boom, boom! Can you see it?", "drum", Hour(1, Place.Park, 1.5f, 200, Tool("violin", -640),
                Found("drum", 60, 480, Friend("rabbit", 60, Pose.Drum, 1.05f, NearFeet), Friend("snail", -330, Pose.Eyes, .7f, NearFeet).Bobs(0, 230, .2f, .2f).Bobs(0, 230, 1, .2f).Bobs(0, 230, 1.8f, .2f)), Tool("flute", 680))),
            new QuestionPage("Snail plays it with her foot.", "piano", Hour(2, Place.Garden, 1.3f, 0, rabbit, Tool("guitar", 700),
                Found("piano", 100, 600, new Instead { of = rabbit }, Pic(Piano, 100, -160, 600), Friend("snail", 100, Pose.Dance, .95f, -145).Floating().Bobs(130, 0, .3f).Bobs(-130, 0, 1)))).Or("trumpet"),
            // There is something in the basket.
            new QuestionPage("Listen! It's a flute. Where is it?", "flute", Hour(3, Place.Desert, 1.4f, 0, Tool("drum", 700),
                Found("flute", 60, 480, Friend("🐍", -560, Pose.Cheer, .85f, -230).Wobbles(8, .3f, .4f).Wobbles(8, 1.6f, .4f), Plays("mouse", 60, 1.3f, NearFeet)), Pic("🧺", -560, -270, 430))).Or("violin"),
            new QuestionPage("Toot, toot! Good morning, Bear!", "trumpet", Hour(4, Place.Garden, 1.5f, 0, Tool("violin", 720),
                Found("trumpet", 180, 460, Friend("bear", -560, Pose.Jump, .95f, -400).Feels(Feeling.Surprised).Bobs(0, 120, .2f), Plays("zarir", 180, 1.05f, NearFeet)))).Or("guitar"),
            new QuestionPage("It's brown, and Mei plays it on her shoulder.", "violin", Hour(5, Place.Street, 1.3f, 0, cat, Tool("guitar", 700),
                Found("violin", 60, 480, new Instead { of = cat }, Plays("mei", 60, 1.2f, NearFeet), Friend("🐈", -430, Pose.Sing, .9f, NearFeet)))).Or("trumpet"),
            new("Tweet, tweet! They fly away, and they come back.", "birds", Hour(6, Place.Park, 1.4f, -200, Spot("butterflies", -640, -130, 420, 400, Three("🦋", -640)),
                Spot("birds", 30, -130, 420, 400, AsOne(SideBySide(3, 140).Select((x, i) => Friend(i == 1 ? "red bird" : "🐦", x + 30, Pose.Stand, .55f, i == 1 ? -400 : -250))),
                    SideBySide(3, 260).Select((x, i) => Friend(i == 1 ? "red bird"
                        : "🐦", x + 30, Pose.Fly, .95f, -400).Moves(x + 130, 330, .1f + i * .2f, .7f).Moves(x + 30, -400, 1 + i * .2f, .7f).Sounds(tunes["birds"], .1f + i * .2f))), Spot("bees", 700, -130, 420, 400, Three("🐝", 700)))),
            new("Shh! Play softly! Who says that?", "owl", Hour(7, Place.Park, 1.3f, 0, Spot("rabbit", -620, -130, 400, 600, Friend("rabbit", -620, Pose.Stand, .95f, NearFeet)),
                Spot("owl", 60, -130, 400, 600, Friend("owl", 60, Pose.Stand, 1, NearFeet), Friend("owl", 60, Pose.Hush, 1.4f, NearFeet).Sounds(tunes["owl"], .1f)), Spot("zarir", 690, -130, 400, 600, Friend("zarir", 690, Pose.Stand, .95f, NearFeet)))),
            // It is what it stands on.
            new QuestionPage("Black, white, black, white! Plink, plonk!", "piano", Hour(8, Place.Street, 1.6f, 100, Tool("violin", 720),
                Found("piano", 100, 600, Pic(Piano, 100, -160, 600), Friend("🦓", 100, Pose.Dance, .75f, -145).Floating().Bobs(90, 0, .3f).Bobs(-90, 0, 1)))).Or("flute"),
            new QuestionPage("Little Mouse blows, and it sings.", "flute", Hour(9, Place.Park, 1.4f, 0, snail, Tool("guitar", 700),
                Found("flute", 60, 480, new Instead { of = snail }, Plays("mouse", 60, 1.4f, NearFeet), Friend("🐌", -480, Pose.Dance, 1, NearFeet), Friend("🐦", 420, Pose.Cheer, .8f, NearFeet)))).Or("violin"));
        // The wires go in before the birds, so that the birds are drawn in front of them.
        quiz.Add(Wires(-1000, 1000));
        // Whoever is right gets a bird.
        for (var i = 0; i < 10; i++) quiz.Add(Group($"bird {i}", 0, 0, 0, 0, new PopUp(), Singer(i)).With(answer: i + 1));
        // BirdSong is called here, so the closing scene is already built when the quiz starts.
        return WithCounter(quiz, BirdSong()).Ends("owl", "Look! The birds are our song. Play it!");
    }

    // One after the other sings its note.
    static Node BirdSong()
    {
        // One note for each bird, by index. Bird i sings and bobs at 1 + i × 0.33, the first at 1
        // and the last at 3.97; a note is 0.3 long and so ends before the next begins.
        string[] notes = ["C5", "E5", "G5", "F5", "D5", "E5", "G5", "F5", "E5", "C5"];
        // The wires are the same as in the quiz, so the birds keep their heights and only their x
        // is stretched: a bird at 200 goes to 200 × 1.45 + 90 = 380. That makes room for the
        // larger size of 0.42.
        return View(Place.Park, Mood.Night, 1.4f, 0, 40,
        [
            new Confetti(),
            Wires(-1000, 1000),
            .. Enumerable.Range(0, 10).Select(i => Singer(i, .42f).At(melody[i].X * 1.45f + 90, melody[i].Y).Bobs(0, 70, 1 + i * .33f, .16f).Sounds($"tune@glockenspiel:{notes[i]}:0.3", 1 + i * .33f)),
            Plays("panda", 60, .8f, -330),
            Plays("fox", -470, 1, -400),
            Plays("mei", 460, 1, -400),
            Plays("zarir", 780, .85f, -340),
            Friend("owl", -790, Pose.PointUp, 1, -400, "stick").FacingRight(),
            Plays("mouse", -150, .9f, -420),
        ]);
    }
}
