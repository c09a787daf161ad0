/*
 * Holds the data of the band lesson and builds its eight activities, V1 to V8. Three tables carry
 * it: words has what is taught, band says who plays what, and tunes gives the sound for a name.
 * They are joined by plain strings such as "guitar", so a renamed instrument has to be changed in
 * all three, and in the tables inside V3, V5 and V8. Plays turns a friend into a player, and Band
 * sets the five in a row; story, song and quiz are built from these.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Everybody plays as loud as they can, and the birds fly off.</summary>
public sealed class C2_L21 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Our little band", "🎸");

    /// <summary>
    /// Entry n - 1 is the place of Vn: V1, V3, V4, V5, V7 and V8 write the same place again in
    /// their own code, so change both.
    /// </summary>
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
    /// As many as there are places. The fourth, "jun", is also the one whom V4 passes to Song.
    /// </summary>
    public override string[] Hosts => ["owl", "mei", "owl", "jun", "rabbit", "bear", "snail", "fox"];

    /// <summary>
    /// The order counts: V2 lines its clips up with it, and V7 lists its new sentences and pages in
    /// it, without the piano. Each Text also has to be a key of tunes and a Name in band, or the
    /// lookups in V2 and V5 throw.
    /// </summary>
    static readonly Word[] words =
    [
        new("guitar", "🎸", "Fox plays the guitar.", "What does Fox play?"),
        new("piano", "🎹", "It's a piano. It's very heavy.", "It's heavy, and it's black and white. What is it?"),
        new("violin", "🎻", "Listen! It's a violin.", "Find the violin."),
        new("trumpet", "🎺", "I have a trumpet. Toot, toot!", "What says toot, toot?"),
        new("flute", "🪈", "A flute is long and thin.", "What is long and thin?"),
    ];

    /// <summary>
    /// The order here is the order on stage from left to right. V3 also refers to these entries by
    /// index, and V1 lands its last five birds on them by position, so a new order has to be
    /// followed there.
    /// </summary>
    static readonly (string Who, string Name, Sprite Picture)[] band =
    [
        ("fox", "guitar", "🎸"),
        ("panda", "piano", "🎹"),
        ("mei", "violin", "🎻"),
        ("zarir", "trumpet", "🎺"),
        ("mouse", "flute", "🪈"),
    ];

    /// <summary>
    /// The key is the name used in the lesson, not the instrument in the clip: "guitar" sounds on a
    /// ukulele and "trumpet" on a tuba. The first five keys are the words; drum, birds and owl are
    /// for the other things in V8. Asking for a name that isn't here throws.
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

    /// <summary>Everybody plays in earnest; trumpet and flute are at the mouth.</summary>
    static Node Plays(string who, float x, float size = .8f) => who switch
    {
        "fox" => Friend(who, x, Pose.PlayTheGuitar, size),
        "panda" => Friend(who, x, Pose.PlayThePiano, size),
        "mei" => Friend(who, x, Pose.PlayTheViolin, size),
        _ => Friend(who, x, Pose.Mouth, size).OnFace(Pic(band.First(b => b.Who == who).Picture, 0, 0, 100), .34f, .62f),
    };

    /// <summary>
    /// Mouse is drawn a quarter larger. Plays doesn't do this itself, so a caller who wants it
    /// multiplies, as Band does: .8 becomes 1 for Mouse.
    /// </summary>
    static float SizeOf(string who) => who == "mouse" ? 1.25f : 1;

    /// <summary>
    /// With the defaults the five stand from -725 to 615. From -735 in steps of 272 they end at
    /// 353, which leaves room for Owl at 720. The nodes are made anew whenever the result is read.
    /// </summary>
    static IEnumerable<Node> Band(float from = -725, float step = 335, float size = .8f) =>
        band.Select((b, i) => Plays(b.Who, from + i * step, size * SizeOf(b.Who)));

    /// <summary>
    /// Appears 120 below its goal, rises for 1 and leaves .4 later. Note(-180, 330, .6f) comes at
    /// height 210 at .6, reaches 330 at 1.6 and leaves at 2.
    /// </summary>
    static Node Note(float x, float y, float at) => Pic("🎵", x, y - 120, 120).Comes(at).Moves(x, y, at, 1).Leaves(at + 1.4f);

    /// <summary>
    /// Makes new nodes at each call, so each page of V1 has its own trees.
    /// </summary>
    static Node[] Trees() => [Pic("🌳", -800, 40, 640), Pic("🌳", 800, 60, 680)];

    // Owl, when it is too loud.
    static Node Feathers() => Group("feathers", 0, 0, 200, 200,
        Enumerable.Range(0, 7).Select(i => Cut("M -15 0 L 0 -100 L 15 0 Z", 6, "#8A5A3B", "#6B4329").At((i - 3) * 26, -MathF.Abs(i - 3) * 9)
            .Turned((3 - i) * 13)));

    /// <summary>
    /// Drops leaves from the two trees that Trees puts at -800 and 800; the index alone decides
    /// where and when.
    /// </summary>
    static Node FallingLeaf(int i)
    {
        // Even leaves belong to the left tree, odd ones to the right, up to 210 to either side.
        // For i = 2, 274 - 210 = 64 gives x = -736, and .6 + 2 * .25 gives the time 1.1.
        var (x, at) = ((i % 2 == 0 ? -800 : 800) + (i * 137 % 420 - 210), .6f + i % 7 * .25f);
        // Fall and turn end together: the fall starts .1 after the leaf appears and takes 1.3, the
        // turn starts at once and takes 1.4. For i = 2 the height is 260 - 106 = 154 at first and
        // -310 at the end.
        return Pic(i % 3 == 0 ? "🍁" : "🍂", x, 260 - i * 53 % 260, 110).Comes(at).Moves(x + 70, -310, at + .1f, 1.3f).Turns(240, at, 1.4f);
    }

    /// <summary>
    /// Each of the six entries joins one or two spoken lines to a single page, so the times on a
    /// page have to fit its lines. On the first, Zarir walks in from 1200 at 2 and arrives at 3.4,
    /// when his note appears; his tune follows at 5.6. On the third, four birds fly from the row at
    /// 330 up to 700, the outer ones to -1200 and 1200. On the last, the birds use the same -725
    /// and 335 as Band, with one height for each player.
    /// </summary>
    public Node V1() => Story(
        ([("fox happy", "I have a guitar! Let's play!"), ("zarir proud", "I have a trumpet! I play, too!")],
            Page(Place.Park,
            [
                .. Trees(),
                Plays("fox", -420, 1).Sounds(tunes["guitar"], .1f),
                Plays("zarir", 1200, 1).Moves(300, Ground, 2, 1.4f).Sounds(tunes["trumpet"], 5.6f),
                Pic("🐦", -700, 300, 130),
                Pic("🐦", 640, 340, 130),
                Note(-180, 330, .6f),
                Note(480, 330, 3.4f),
            ])),
        ([("panda happy", "Here is my piano. Boom, boom, boom!"), ("mouse", "And my flute! Toot, toot, toot!")],
            Page(Place.Park,
            [
                .. Trees(),
                Pic("🐦", -880, 340, 110),
                Pic("🐦", 860, 340, 110),
                .. Band(),
                Note(-430, 290, .6f),
                Note(520, 190, 3),
            ])),
        ([("owl angry", "Stop, stop! It's too loud! Look at the birds!")],
            Page(Place.Park,
            [
                .. Trees(),
                .. Band(-735, 272),
                .. Enumerable.Range(0, 12).Select(FallingLeaf),
                Friend("owl", 720, Pose.Ears).Trembles(.2f).OnFace(Feathers(), -.42f, .6f),
                .. Enumerable.Range(0, 4).Select(i => Pic("🐦", -700 + i * 330, 330, 130).Moves(-1200 + i * 800, 700, .8f + i * .2f, 1.4f)),
                Named("noise", AsOne()).Sounds("fx:drumroll", .1f),
            ])),
        ([("fox sad", "The birds don't like our song."), ("owl", "Play softly, and listen to your friends!")],
            Page(Place.Park,
            [
                .. Trees(),
                .. band.Select((b, i) => Friend(b.Who, -735 + i * 272, Pose.Hold, .8f * SizeOf(b.Who), holds: b.Picture).Feels(Feeling.Sad)
                .Feels(Feeling.Shy, 3)),
                Friend("owl", 720, Pose.PointUp),
                Pic("🍂", -560, -330, 110),
                Pic("🍁", 480, -340, 110),
            ])),
        ([("owl", "First the flute …"), ("owl happy", "Then the violin … and now everyone!")],
            Page(Place.Park,
            [
                .. Trees(),
                .. Band(-735, 272),
                Friend("owl", 720, Pose.PointUp).Does(Pose.Dance, 4),
                // They come back one by one, and sit down on what is played.
                Lands(-590, -60, 1),
                Lands(-400, -80, 2.2f),
                Lands(353, 100, 3.4f),
                Note(360, 130, .8f),
                Note(-240, 330, 2.6f),
                Note(-560, 360, 4),
                Note(90, 360, 4.8f),
            ])),
        ([("mouse happy", "Look! The birds are here again!"), ("🐦", "Tweet, tweet! We like your band!")],
            Page(Place.Park,
            [
                new Confetti(),
                .. Trees(),
                .. Band(),
                .. Enumerable.Range(0, 5).Select(i => Lands(-725 + i * 335, new[] { 225, 225, 180, 170, 90 }[i], .2f + i * .3f)),
            ])))
        .Speaks("🐦", with: "rabbit");

    /// <summary>
    /// The bird comes from the side it will sit on; x = 0 counts as right. Lands(353, 100, 3.4f)
    /// starts from 1200, arrives at 4.5 and bobs at 5 and 6. Bobs is given the landing point
    /// because the node itself was made at the edge.
    /// </summary>
    static Node Lands(float x, float y, float at) => Pic("🐦", x < 0 ? -1200 : 1200, 600, 120).Moves(x, y, at, 1.1f)
        .Bobs(new Vector2(x, y), 0, 26, at + 1.6f).Bobs(new Vector2(x, y), 0, 26, at + 2.6f);

    // The word is said by its instrument.
    public Node V2()
    {
        var scene = NameThem(words, tells: true);
        // Has to keep the order of words, since the clips are matched to them by position.
        scene.Get<GladDragPart>()!.replyClips = [.. words.Select(w => tunes[w.Text])];
        return scene;
    }

    /// <summary>
    /// First presents the five players on a page each, then asks for five pairs of friend and
    /// instrument. The texts, pages and answers are given to one part, and the two stages are
    /// joined to it in the last line.
    /// </summary>
    public Node V3()
    {
        // Five players give 4, one less than the pages made below: the first is there from the
        // start, and the others are wrapped in Later.
        var part = new C2_L21_V3 { introSectionCount = band.Length - 1 };
        // Makes "fox" into "Fox" for the sentences. An empty name would throw at who[0].
        static string Called(string who) => char.ToUpperInvariant(who[0]) + who[1..];
        string[] questions =
        [
            "Fox plays the guitar. Tap Fox, and tap the guitar.",
            "Mei plays the violin. Tap Mei and the violin.",
            "Who plays the trumpet? Tap the friend and the trumpet.",
            "Who plays the flute? Tap the friend and the flute.",
            "And the piano? Tap the friend and the piano.",
        ];
        // Answer i belongs to question i, which is not the order of band. Each pair has the friend
        // first and then the instrument, written just like the names that Player and Instrument
        // give their nodes.
        part.answerList = ["fox,guitar", "mei,violin", "zarir,trumpet", "mouse,flute", "panda,piano"];
        // Five sentences for the pages come first, in the order of band, and the five questions
        // after them.
        Tell(part, [.. band.Select(b => $"{Called(b.Who)} plays the {b.Name}."), .. questions]);
        part.introTrans = Group("sections", 0, 0, World.Width, World.Height, band.Select((b, i) =>
        {
            var page = Group("page", 0, 0, World.Width, World.Height,
                Plays(b.Who, 0, 1.25f * SizeOf(b.Who)),
                Sign(b.Name, 620, 230, 110).Comes(1.2f),
                Note(-420, 300, 1),
                Note(-560, 130, 2),
                Note(380, 380, 2.6f));
            return i == 0 ? page : Later(page);
        }));
        // Whoever is found goes on playing.
        Node Player(string who, int i)
        {
            // Both nodes stand on the same spot in the same size, so the friend seems to start
            // playing where it stood. The second is wrapped in Later, and ComesAlive gets both.
            var (waits, plays) = (Friend(who, 0, Pose.Wave, .68f * SizeOf(who), -188), Later(Plays(who, 0, .68f * SizeOf(who)).At(0, -188)));
            return Group(who, -700 + i * 350, 215, 300, 390,
                new Shape { Color = Color.Clear },
                RightMark(300, 390).With(new ComesAlive { Waits = waits, Does = plays }),
                waits,
                plays,
                WrongSign(170)).Calls(part.buttonCallBack);
        }

        Node Instrument(string name, Sprite picture, int i) => Panel(name, -700 + i * 350, -170, 290, 290, Color.White,
            RightMark(290, 290),
            Pic(picture, 0, 0, 240),
            WrongSign(170)).Calls(part.buttonCallBack);
        // Indexes into band, each used once: trumpet, guitar, flute, piano, violin. Above them
        // stand Fox, Panda, Mei, Zarir and Mouse, so no instrument is right under its own player,
        // and position doesn't give the answer away. Keep that when you change either row.
        int[] order = [3, 0, 4, 1, 2];
        // The band stands on a platform, and the instruments wait before it.
        part.excerciseTrans = Later(Group("exercise", 0, 0, World.Width, World.Height, Box(0, 8, 1820, 46, 16, "#D98F5A", "#A9704A"), Group("choices", 0, 0, World.Width, World.Height,
        [
            .. band.Select((b, i) => Player(b.Who, i)),
            .. order.Select((b, i) => Instrument(band[b].Name, band[b].Picture, i)),
        ])));
        return On(Place.Theatre, Scene(part, part.introTrans, part.excerciseTrans));
    }

    /// <summary>
    /// Each line of the song has its own page, and the pages follow what is sung: in the third,
    /// flute, piano and violin stand from left to right as they are named. The last one turns to
    /// night, and the band claps in the places that Band uses by default.
    /// </summary>
    public Node V4() => Song("jun", "parade",
        ("Play, guitar, play for me,",
            Page(new Backdrop(Place.CampSite, Mood.Evening),
                Plays("fox", -300, 1.2f),
                Friend("pip", 330, Pose.Dance, 1.1f),
                Figure("🎵", 700, 200, 230))),
        ("Toot, little trumpet, one, two, three!",
            Page(new Backdrop(Place.CampSite, Mood.Evening),
                Plays("zarir", -560, 1.1f),
                Figure("1️⃣", -60, 210, 250),
                Figure("2️⃣", 260, 210, 250),
                Figure("3️⃣", 580, 210, 250))),
        ("Flute and piano, violin,",
            Page(new Backdrop(Place.CampSite, Mood.Evening),
                Plays("mouse", -560, 1.5f),
                Plays("panda", 0, 1),
                Plays("mei", 560, 1.1f))),
        ("Clap your hands, and all join in!",
            Page(new Backdrop(Place.CampSite, Mood.Night),
            [
                new Confetti(),
                .. band.Select((b, i) => Friend(b.Who, -725 + i * 335, Pose.Clap, .8f * SizeOf(b.Who))),
            ])));

    // All over the clearing. Whoever plays what is touched is there at once.
    public Node V5()
    {
        // Middle and size of each picture, by the Text of its word; a word without an entry here
        // makes the lookup below throw.
        Dictionary<string, (float X, float Y, float Size)> places = new()
        {
            ["guitar"] = (-640, -110, 420),
            ["piano"] = (20, -190, 390),
            ["violin"] = (-270, 190, 340),
            ["trumpet"] = (360, 190, 370),
            ["flute"] = (690, -110, 380),
        };
        var scene = HearAndTap(words, Place.Forest).Living([.. words.Select(w =>
        {
            var (x, y, size) = places[w.Text];
            var who = band.First(b => b.Name == w.Text).Who;
            // The picture waits, and the player and a note belong to the touch. The player is set
            // lower by .55 of the size, as a friend is placed from the ground and a picture from
            // its middle: for the guitar -110 - 231 = -341.
            return Playing(w.Text, x, y, size * .85f, size * .9f, Pic(w.Picture, x, y, size),
                Plays(who, x, .72f * SizeOf(who)).At(x, y - size * .55f),
                Note(x + 130, y + 190, .1f));
        })]);
        // Violin and trumpet hang in these trees, at nearly the same x, so move them together.
        scene.Lying(Group("trees", 0, 0, 0, 0, Pic("🌳", -270, 90, 780), Pic("🌳", 370, 90, 800)));
        // Runs after Living has built the panels, because it looks up the "right" node inside each
        // by the word's Text.
        foreach (var word in words) scene["Panel"][word.Text]["right"].Add(new Tuneful { Tune = tunes[word.Text] });
        return scene;
    }

    /// <summary>
    /// Twelve white keys leave eleven gaps, and the black ones use the same step of 66 to fall
    /// between them. Gaps 2, 6 and 9 stay empty, which leaves eight black keys in the twos and
    /// threes of a real piano.
    /// </summary>
    static Node Piano() => Group("piano", -20, -200, 0, 0,
    [
        Box(-360, -80, 46, 170, 12, "#6E4630"),
        Box(360, -80, 46, 170, 12, "#6E4630"),
        Box(0, 20, 860, 130, 26, "#A9704A", "#7F5033"),
        .. SideBySide(12, 66).Select(x => Box(x, 62, 62, 74, 8, Color.White, "#E4E9F2")),
        .. SideBySide(11, 66).Where((_, i) => i % 7 is not 2 and not 6).Select(x => Box(x, 76, 34, 46, 6, Color.Ink)),
    ]);

    /// <summary>
    /// A talk in front of the piano, to which tunes are then added line by line. Inside this method
    /// Plays means the local function at its end, not the one that makes a player.
    /// </summary>
    public Node V6()
    {
        var talk = Dialogue(
            ("bear happy 🪈", "Snail, do you play the flute?"),
            ("snail sad", "No, I don't. I have no hands."),
            ("bear content drinks 🪈", "Do you play the piano?"),
            ("snail surprised at 250 -95", "It's too big for me! Oh!", "🎵 at 480 260 size .4, bear surprised"),
            ("bear surprised listens", "Listen! What a nice song!", "🎵 at 60 330 size .6, snail happy at 40 -95"),
            ("snail proud at -230 -95", "I play the piano with my foot!", "🎵 at -60 300 size .8, bear happy dances"))
            .Behind(Piano());
        // Every key that she crawls over sounds.
        Plays(2, "flute:E5 G5 A5 G5");
        // The number counts the lines from 0, so this is "It's too big for me! Oh!". A line put in
        // before it shifts the numbers of these calls.
        Plays(3, "piano:E5 - - G5");
        Plays(4, "piano:E5 D5 C5 D5 E5 E5 E5");
        Plays(5, "piano:C5 D5 E5 G5 E5 D5 C5");
        return talk;

        void Plays(int line, string tune) => talk.Children[line].Add(Group("tune", 0, 0, 0, 0).Sounds($"tune@{tune}", 1));
    }

    /// <summary>
    /// Tells four of the words again, each on its own page at the camp, and then tests them.
    /// </summary>
    public Node V7()
    {
        // Leaving out the piano keeps guitar, violin, trumpet and flute in that order; the four
        // pairs here and the four pages below have to follow it.
        var told = words.Where(w => w.Text != "piano").ToArray().Retold(
            ("This red guitar is Fox's.", "Fox plays it, and we all sing."),
            ("Mei puts the violin on her shoulder.", "It's small, and it has a long stick."),
            ("Good morning! The trumpet is loud!", "Wake up, Bear! Wake up, everybody!"),
            ("Blow, Mouse! It's a flute.", "I look like a pencil, and I can sing."));
        static Node Camp(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.CampSite, Mood.Evening), with);
        // The loop below needs the scene as OnATent leaves it. OfType passes over children that
        // have no "shadow", since Child's null is dropped, and the second child of each shadow
        // then wobbles and dips at four times, 1 apart.
        var scene = TellAndTest(told).ToldOn(
            Camp(Plays("fox", -260, 1.2f), Friend("pip", 330, Pose.Sing, 1.1f), Friend("rabbit", 680, Pose.Sing)),
            Camp(Plays("mei", 0, 1.3f), Note(-330, 330, 1.4f), Note(420, 330, 2)),
            Camp(Plays("zarir", -360, 1.2f), Friend("bear", 420, Pose.SleepInBed).Does(Pose.Ears, 1.6f).Feels(Feeling.Surprised, 1.6f)),
            Camp(Plays("mouse", 0, 1.9f), Note(-330, 330, 1.4f), Note(420, 330, 2))).OnATent();
        // The shadow plays, too.
        foreach (var shadow in scene.Children.Select(c => c.Child("shadow")).OfType<Node>())
            foreach (var at in new[] { .3f, 1.3f, 2.3f, 3.3f }) shadow.Children[1].Wobbles(11, at).Bobs(0, 14, at);
        return scene;
    }

    // What is found plays its tune, and in the end all play together.
    public Node V8()
    {
        static Node Thing(string name, Sprite picture, float x, float y, float size)
        {
            // The still picture waits; the second one, which wobbles twice, and the note belong to
            // the moment it is found. The name serves as answer in the quiz and as key in tunes,
            // so it has to be in both.
            var thing = Playing(name, x, y, size * .9f, size * .9f,
                Pic(picture, x, y, size),
                Pic(picture, x, y, size).Wobbles(12, .1f).Wobbles(12, .7f),
                Note(x + size * .4f, y + size * .6f, .1f));
            thing["right"].Add(new Tuneful { Tune = tunes[name] });
            return thing;
        }

        // Called twice below, because the waiting owl and the dancing one have to be separate
        // nodes.
        static Node Owl() => Friend("owl", 770, size: .85f);
        var owl = Playing("owl", 770, -170, 250, 340, Owl(), Owl().Does(Pose.Dance, .1f));
        owl["right"].Add(new Tuneful { Tune = tunes["owl"] });
        // Ten questions share eight things on one stage, so piano and flute are answers twice and
        // have to stay usable after they are found. Each answer has to be the name of a thing in
        // the list. The closing page moves Band to -780 in steps of 285, so that it ends at 360
        // and leaves Owl room at 760.
        return Closing(new CardQuizPart().LooksFor(Place.Theatre, [Box(-50, -12, 1290, 40, 20, "#A9704A", "#7F5033")],
            [
                Thing("guitar", "🎸", -520, 165, 330),
                Thing("piano", "🎹", -330, -185, 290),
                Thing("violin", "🎻", -190, 155, 300),
                Thing("trumpet", "🎺", 410, 150, 300),
                Thing("flute", "🪈", 450, -160, 300),
                Thing("drum", "🥁", 70, -160, 320),
                Thing("birds", "🐦", 110, 95, 190),
                owl,
            ],
            ("It's red, and Fox plays it.", "guitar"),
            ("I have a drum. Boom, boom! Can you see it?", "drum"),
            ("Snail plays it with her foot.", "piano"),
            ("Listen! It's a flute. Where is it?", "flute"),
            ("Toot, toot! Good morning, Bear!", "trumpet"),
            ("It's brown, and it's on Mei's shoulder.", "violin"),
            ("They fly away, and they come again.", "birds"),
            ("Who says: Play softly?", "owl"),
            ("Black, white, black, white! Plong!", "piano"),
            ("Little Mouse blows, and it sings.", "flute")))
            .Ends("owl", "A cake for our little band!")
            .Farewell(([("owl happy", "And now everyone! Play softly!")],
                Page(Place.Theatre, [new Confetti(), .. Band(-780, 285), Friend("owl", 760, Pose.Dance)])));
    }
}
