/*
 * Builds a picture story about a band that plays too loud, and a quiz in which right answers put
 * birds on wires as notes. V1 gives each spoken line a view of its own, made by one of the small
 * methods after it. V8 asks ten questions; Wires, Singer and melody place one bird for each, and
 * BirdSong then lets the same ten birds sing. The number of questions, the entries of melody and
 * the notes in BirdSong therefore have to stay equal. Tool and Found set the instruments on the
 * ground line Foot, and the sounds come from tunes.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Who plays too loud plays alone; and birds on wires are notes.
public sealed partial class C2_L21
{
    /// <summary>
    /// Each line is a speaker with an optional mood, the text, and the view shown with it; a pair
    /// of brackets holds the lines that belong together. The last speaker is a picture and not a
    /// friend, so Speaks names the rabbit for it.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [("fox happy", "I have a guitar! Let's play!", ABirdListens()), ("zarir proud", "I have a trumpet! I can play, too!", IntoFoxsEars())],
        [("panda happy", "Here is my piano. Boom, boom, boom!", ThePianoJumps()), ("mouse", "And my flute! Toot, toot, toot!", OnPandasHead())],
        [("owl angry", "Stop, stop! It's too loud! Look at the birds!", LeavesFall())],
        [("fox sad", "The birds don't like our song.", NobodyIsThere()), ("owl", "Play softly, and listen to your friends!", OwlWhispers())],
        [("owl", "First the flute …", OneBirdComesBack()), ("owl happy", "Then the violin … and now everyone!", OwlLeads())],
        [("mouse happy", "Look! The birds are here again!", FullOfBirds()), ("🐦", "Tweet, tweet! We like your band!", BirdsOnABranch())])
        .Speaks("🐦", with: "rabbit");

    /// <summary>
    /// In the path y grows downwards, while nodes count upwards: the bough ends at -110 in the
    /// path, which is height 110, and the bird sits on it at 105. Move the two together.
    /// </summary>
    static Node ABirdListens() => View(new(Place.Park), 1.5f, 200, 40,
        Plays("fox", -120, 1.5f, -480).Sounds(tunes["guitar"], .1f),
        Near("bough", 640, 330, 1100),
        Stroke("M 1000 -150 C 800 -120 640 -85 330 -110", 40, "#8A6A5C", "#5E4438"),
        Bird("🐦", 530, 105, .8f),
        Note(260, 300, .8f, 190));

    /// <summary>
    /// Zarir at -460 faces right towards Fox at 500, and the wind comes between them at .4. The
    /// bird sets off at .5, up and to the right.
    /// </summary>
    static Node IntoFoxsEars() => View(new(Place.Park), 1.5f, -200, 40,
        Friend("fox", 500, Pose.Ears, 1.4f, -560).Feels(Feeling.Surprised).Turned(-13),
        Plays("zarir", -460, 1.7f, -700).FacingRight().Sounds(tunes["trumpet"], 1.8f),
        Pic("💨", 40, 60, 330).Mirrored().Floating().Comes(.4f),
        Friend("🐦", 720, Pose.Fly, .5f, 330).Floating().Moves(1200, 500, .5f, 1.2f));

    // With every boom all of them jump.
    static Node ThePianoJumps()
    {
        // The three times are the same for whoever is passed in, so Fox, Zarir and Panda go up
        // together; high sets how far, 190 for the two friends and 60 for Panda at the piano. The
        // two bangs below come at .7 and 1.5, with the first and second jump, so change these
        // times in both places.
        static Node Jumps(Node who, float high) => who.Bobs(0, high, .7f, .2f).Bobs(0, high, 1.5f, .2f).Bobs(0, high, 2.2f, .2f);
        return View(new(Place.Park), 1.4f, 0, 40,
            Jumps(Friend("fox", -680, Pose.Fall, .9f, -260), 190),
            Jumps(Friend("zarir", 690, Pose.Jump, .9f, -260).Feels(Feeling.Surprised), 190),
            Jumps(Plays("panda", 0, 1.6f, -480), 60),
            Pic("💥", -400, -330, 190).Floating().Comes(.7f),
            Pic("💥", 400, -330, 190).Floating().Comes(1.5f));
    }

    /// <summary>
    /// Panda is large and set far down, at -1000, so that the head is where Mouse plays at -40. A
    /// new size or height for Panda needs a new height for Mouse.
    /// </summary>
    static Node OnPandasHead() => View(new(Place.Park), 1.7f, -200, 0,
        Friend("panda", 0, Pose.Ears, 1.7f, -1000).Looks(0, 9).Feels(Feeling.Surprised),
        Plays("mouse", 0, .95f, -40).Floating(),
        Note(-420, 330, .3f, 210),
        Note(430, 330, .9f, 210),
        Note(-520, 60, 1.4f, 170));

    // Owl, when it is too loud.
    static Node Feathers() => Group("feathers", 0, 0, 200, 200,
        Enumerable.Range(0, 7).Select(i => Cut("M -15 0 L 0 -100 L 15 0 Z", 6, "#8A5A3B", "#6B4329").At((i - 3) * 26, -MathF.Abs(i - 3) * 9)
            .Turned((3 - i) * 13)));

    /// <summary>
    /// Works out a leaf from its index alone, without chance, so the same i gives the same fall
    /// each time.
    /// </summary>
    static Node FallingLeaf(int i)
    {
        // The remainders scatter the leaves: x lies from -900 to 899, and the start time from .1
        // to 1.3. For i = 3, 993 % 1800 - 900 gives x = 93, and .1 + 3 * .2 gives .7.
        var (x, at) = (i * 331 % 1800 - 900, .1f + i % 7 * .2f);
        // For i = 3 the leaf starts at height 470 - 159 = 311 and ends at -250 - 51 = -301, 70
        // further right. Each third leaf, from i = 0 on, is a maple leaf.
        return Pic(i % 3 == 0 ? "🍁" : "🍂", x, 470 - i * 53 % 200, 150).Floating().Moves(x + 70, -250 - i * 67 % 150, at, 1.7f).Turns(240, at, 1.8f);
    }

    // Out of the tree, head over heels. Birds that fly by themselves laugh.
    static Node Falls(string kind, float x, float y, float at, float turn) =>
        AsOne(Friend(kind, 0, Pose.Stand, .8f, -150).Feels(Feeling.Scared).Floating()).At(400, 330).Moves(x, y, at, 1.6f).Turns(turn, at, 1.6f);

    /// <summary>
    /// The crown comes first so that leaves and birds are drawn over it. The three birds start from
    /// the same point in it, (400, 330), at .1, .3 and .5, and end in different places. The node
    /// "noise" is empty and is there to carry the drumroll.
    /// </summary>
    static Node LeavesFall() => View(new(Place.Park), 1.6f, 200, 0,
    [
        Near("crown", 560, 260, 1500),
        .. Enumerable.Range(0, 13).Select(FallingLeaf),
        Falls("🐦", -500, 270, .1f, 60),
        Falls("red bird", -200, 330, .3f, -35),
        Falls("🐦", 40, 70, .5f, 160),
        Friend("owl", 420, Pose.Ears, 1.7f, -760).OnFace(Feathers(), -.42f, .6f).Trembles(.2f).Trembles(1.6f),
        Plays("zarir", -760, .75f, -330),
        Plays("fox", -510, .75f, -390),
        Plays("mouse", -240, .9f, -360),
        Named("noise", AsOne()).Sounds("fx:drumroll", .1f),
    ]);

    /// <summary>
    /// One path holds three strokes, each begun by its own M: the bough and two twigs. The empty
    /// nest at height 320 rests on the bough, which runs near -250 in the path, that is, at about
    /// 250.
    /// </summary>
    static Node NobodyIsThere() => View(new(Place.Park, Mood.Evening), 1.5f, -200, 40,
        Stroke("M 900 -330 C 600 -300 420 -230 60 -250 M 520 -270 Q 330 -400 200 -420 M 700 -300 Q 560 -180 430 -150", 44, "#8A6A5C", "#5E4438"),
        Pic("🪹", 260, 320, 260).Floating(),
        Friend("fox", -260, Pose.SitOnTheGround, 1.5f, -400).Feels(Feeling.Sad).Looks(8, 9),
        Pic("🎸", 330, -200, 430).Turned(60),
        Pic("🍂", 690, -340, 160),
        Pic("🍁", -720, -350, 170),
        Pic("🍂", -560, -260, 120));

    static Node OwlWhispers() => View(new(Place.Park, Mood.Evening), 1.8f, 260, -20,
        Friend("owl", 300, Pose.Hush, 2, -900),
        Friend("mouse", -640, Pose.Listen, 1.2f, -560).FacingRight(),
        Friend("fox", -330, Pose.Listen, 1.25f, -760).FacingRight().Looks(8, 6));

    /// <summary>
    /// The flute begins at .8 and the bird ends its flight at 1 (.1 + .9), so it comes in while the
    /// tune plays.
    /// </summary>
    static Node OneBirdComesBack() => View(new(Place.Park, Mood.Evening), 1.9f, -320, -40,
        Plays("mouse", 120, 2.1f, -640).Sounds(tunes["flute"], .8f),
        Friend("🐦", -1100, Pose.Fly, .8f, 90).FacingRight().Floating().Moves(-430, 20, .1f, .9f),
        Note(520, 300, .5f, 170));

    /// <summary>
    /// Of the three who play here Mei alone has a tune, so the violin is heard by itself. Owl
    /// starts to dance at 2.
    /// </summary>
    static Node OwlLeads() => View(new(Place.Park, Mood.Evening), 1.3f, 0, 50,
        Plays("panda", 250, .85f, -230),
        Plays("fox", 690, .85f, -260),
        Plays("mei", -60, 1.25f, -470).Sounds(tunes["violin"], .6f),
        Friend("owl", -600, Pose.PointUp, 1.35f, -520, "🥢").FacingRight().Does(Pose.Dance, 2),
        Bird("🐦", 330, 250, .5f, Pose.Fly),
        Bird("red bird", 640, 270, .5f, Pose.Fly),
        Note(-260, 330, .6f, 150));

    static Node FullOfBirds() => View(new(Place.Park, Mood.Evening), 1.8f, 200, -20,
        Friend("mouse", 0, Pose.Hold, 2.1f, -720, "🪈").Feels(Feeling.Laughs),
        Bird("🐦", -190, 125, .6f),
        Bird("red bird", 200, 125, .6f),
        Bird("🐦", 560, -330, .9f),
        Bird("red bird", -600, -330, .9f).FacingRight());

    /// <summary>
    /// The bough is drawn around height 0 and then lifted by 290; the birds at 270 and 290 depend
    /// on that number.
    /// </summary>
    static Node BirdsOnABranch() => View(new(Place.Park, Mood.Night), 1.4f, 0, -60,
        Pic("🌕", 640, 300, 280).Floating(),
        Plays("panda", 0, 1, -330),
        Plays("fox", -700, 1.05f, -400),
        Plays("mei", -360, 1.05f, -430),
        Plays("zarir", 720, 1.05f, -400),
        Plays("mouse", 370, 1.15f, -430),
        Stroke("M -1000 30 Q 0 -50 1000 40", 40, "#8A6A5C", "#5E4438").At(0, 290),
        Bird("🐦", -420, 290, .6f, Pose.Cheer),
        Bird("red bird", 0, 270, .6f, Pose.Wave),
        Bird("🐦", 420, 290, .6f, Pose.Cheer));

    // Each right answer is a bird on the wires; and ten birds are a song.
    static readonly (float X, float Y)[] melody = [.. new[] { 0, 2, 4, 3, 1, 2, 4, 3, 2, 0 }.Select((line, i) => (-545 + i * 106f, 210 + line * 46f))];

    /// <summary>
    /// Five wires, 46 apart like the lines in melody. Their ends are at 222 and the middle point at
    /// 206 for the lowest one; melody puts its birds at 210, between the two, so that they sit on
    /// the wire. Change the spacing in both.
    /// </summary>
    static Node Wires(float from, float to) => AsOne(Enumerable.Range(0, 5).Select(line => Cord("#3A3346", 6, new(from, 222 + line * 46), new((from + to) / 2, 206 + line * 46), new(to, 222 + line * 46))));

    /// <summary>
    /// melody[i] gives the place: for i = 2 the line is 4, so x = -545 + 212 = -333 and y = 210 +
    /// 184 = 394. An index outside 0 to 9 throws. Birds 1, 4 and 7 are red.
    /// </summary>
    static Node Singer(int i, float size = .3f) => Friend(i % 3 == 1 ? "red bird" : "🐦", melody[i].X, Pose.Sit, size, melody[i].Y).Floating();

    /// <summary>
    /// The ground line for V8: friends stand on it, and Tool and Found add a share of the size to
    /// reach the middle of a picture.
    /// </summary>
    const float Foot = -430;

    /// <summary>
    /// A thing to choose that is not the answer; it hands its picture back unchanged. At size 380
    /// the middle is at -430 + 171 = -259. The drum is not one of the lesson's words, so its
    /// picture is written here.
    /// </summary>
    static Node Tool(string name, float x, float size = 380) => Spot(name, name == "drum" ? "🥁" : PictureOf(name), x, Foot + size * .45f, size, thing => thing);

    /// <summary>What is played when it was found.</summary>
    static Node Found(string name, float x, float size, params IEnumerable<IPiece?> plays) =>
        Spot(name, x, Foot + size * .5f, size, size, Pic(name == "drum" ? "🥁" : PictureOf(name), x, Foot + size * .45f, size),
            [.. plays, Named("tune", AsOne()).Sounds(tunes[name], .1f), Note(x + 330, 130, .3f, 190), Note(x - 330, 90, .8f, 160)]);

    /// <summary>
    /// Puts together ten pages, then the wires and ten birds over them, and last the counter with
    /// BirdSong as its closing scene.
    /// </summary>
    public Node V8()
    {
        // The day passes with the question number: 0 to 3 are day, 4 to 6 evening, 7 to 9 night.
        // The number is passed by hand, so renumber the pages when one is moved.
        static Node Hour(int question, Place place, float zoom, float x, params IEnumerable<IPiece?> with) => View(new(place, question < 4 ? Mood.Day : question < 7 ? Mood.Evening : Mood.Night), zoom, x, 60, with).Bare();
        static Node Waits(string who, float x, Pose pose = Pose.Shrug, float size = 1) => Friend(who, x, pose, size, Foot);
        // These friends are kept in variables because each is used twice on its page: as the one
        // who waits, and in Instead, which has to name that same node. A second call would make
        // another node, which is not in the picture.
        Node fox = Waits("fox", -620), snail = Waits("snail", -620, Pose.Stand, .8f), bear = Friend("bear", -560, Pose.SleepInBed, .9f, -400),
            mei = Waits("mei", -620), mouse = Waits("mouse", -640, size: 1.2f), zebra = Friend("🦓", -640, Pose.Stand, 1.1f, Foot);

        // Each entry is a question, the name of the answer and its page. The answer has to be the
        // name of a Tool, Found or Spot on that page. Piano and flute are asked twice, which works
        // because each page has its own things.
        var quiz = AskOnPages(Place.Park, "owl",
            new("It's red, and Fox plays it.", "guitar", Hour(0, Place.Meadow, 1.3f, 0, fox, Tool("trumpet", 690),
                Found("guitar", 60, 520, new Instead { of = fox }, Plays("fox", -60, 1.15f, Foot), Friend("🐔", -560, Pose.Dance, 1, Foot), Friend("🐔", 400, Pose.Dance, .8f, Foot)))),
            new("I have a drum. Boom, boom! Can you see it?", "drum", Hour(1, Place.Park, 1.5f, 200, Tool("violin", -640),
                Found("drum", 60, 480, Friend("rabbit", 60, Pose.Drum, 1.05f, Foot), Friend("snail", -330, Pose.Eyes, .7f, Foot).Bobs(0, 230, .2f, .2f).Bobs(0, 230, 1, .2f).Bobs(0, 230, 1.8f, .2f)), Tool("flute", 680))),
            new("Snail plays it with her foot.", "piano", Hour(2, Place.Garden, 1.3f, 0, snail, Tool("guitar", 700),
                Found("piano", 100, 600, new Instead { of = snail }, Pic(Piano, 100, -160, 600), Friend("snail", 100, Pose.Dance, .95f, -145).Floating().Bobs(130, 0, .3f).Bobs(-130, 0, 1)))),
            // There is something in the basket.
            new("Listen! It's a flute. Where is it?", "flute", Hour(3, Place.Desert, 1.4f, 0, Tool("drum", 700),
                Found("flute", 60, 480, Friend("🐍", -560, Pose.Cheer, .85f, -230).Floating().Wobbles(8, .3f, .4f).Wobbles(8, 1.6f, .4f), Plays("mouse", 60, 1.3f, Foot)), Pic("🧺", -560, -270, 430))),
            new("Toot, toot! Good morning, Bear!", "trumpet", Hour(4, Place.Garden, 1.5f, 0, bear, Tool("violin", 720),
                Found("trumpet", 180, 460, new Instead { of = bear }, Friend("bear", -560, Pose.Jump, .95f, -400).Feels(Feeling.Surprised).Bobs(0, 120, .2f), Plays("zarir", 180, 1.05f, Foot)))),
            new("It's brown, and it's on Mei's shoulder.", "violin", Hour(5, Place.Street, 1.3f, 0, mei, Tool("guitar", 700),
                Found("violin", 60, 480, new Instead { of = mei }, Plays("mei", 60, 1.2f, Foot), Friend("🐈", -430, Pose.Sing, .9f, Foot)))),
            new("They fly away, and they come back.", "birds", Hour(6, Place.Park, 1.4f, -200, Tool("drum", -660, 360),
                Spot("birds", 30, -190, 800, 460, AsOne(SideBySide(3, 260).Select((x, i) => Friend(i == 1 ? "red bird" : "🐦", x + 30, Pose.Stand, .95f, -400))),
                    SideBySide(3, 260).Select((x, i) => Friend(i == 1 ? "red bird"
                        : "🐦", x + 30, Pose.Fly, .95f, -400).Floating().Moves(x + 130, 330, .1f + i * .2f, .7f).Moves(x + 30, -400, 1 + i * .2f, .7f).Sounds(tunes["birds"], .1f + i * .2f))), Tool("trumpet", 720, 360))),
            new("Who says: Play softly?", "owl", Hour(7, Place.Park, 1.3f, 0, Spot("rabbit", -620, -130, 400, 600, Friend("rabbit", -620, Pose.Drum, .95f, Foot)),
                Spot("owl", 60, -100, 460, 660, Friend("owl", 60, Pose.Stand, 1.3f, Foot), Friend("owl", 60, Pose.Hush, 1.4f, Foot).Sounds(tunes["owl"], .1f)), Spot("zarir", 690, -130, 400, 600, Plays("zarir", 690, .95f, Foot)))),
            // It is what it stands on.
            new("Black, white, black, white! Plong!", "piano", Hour(8, Place.Street, 1.6f, 100, zebra, Tool("violin", 720),
                Found("piano", 100, 600, new Instead { of = zebra }, Pic(Piano, 100, -160, 600), Friend("🦓", 100, Pose.Dance, .75f, -145).Floating().Bobs(90, 0, .3f).Bobs(-90, 0, 1)))),
            new("Little Mouse blows, and it sings.", "flute", Hour(9, Place.Park, 1.4f, 0, mouse, Tool("guitar", 700),
                Found("flute", 60, 480, new Instead { of = mouse }, Plays("mouse", 60, 1.4f, Foot), Friend("🐌", -480, Pose.Dance, 1, Foot), Friend("🐦", 420, Pose.Cheer, .8f, Foot)))));
        // Wires and birds are added to the quiz and not to a page. The loop gives bird i the
        // answer number i + 1, so the first right answer belongs to melody[0].
        quiz.Add(Wires(-1000, 1000));
        // Whoever is right gets a bird.
        for (var i = 0; i < 10; i++) quiz.Add(Group($"bird {i}", 0, 0, 0, 0, new PopUp(), Singer(i)).With(answer: i + 1));
        return WithCounter(quiz, BirdSong()).Ends("owl", "Look! The birds are our song. Play it!");
    }

    // One after the other sings its note.
    static Node BirdSong()
    {
        string[] notes = ["C5", "E5", "G5", "F5", "D5", "E5", "G5", "F5", "E5", "C5"];
        // The birds are larger here (.42 for .3), so their x is spread by 1.45 and shifted by 90,
        // while y stays on the wire. Bob and sound share one time: bird 3 sings at 1 + 3 * .33 =
        // 1.99, the last at 3.97.
        return View(new(Place.Park, Mood.Night), 1.4f, 0, 40,
        [
            new Confetti(),
            Wires(-1000, 1000),
            .. Enumerable.Range(0, 10).Select(i => Singer(i, .42f).At(melody[i].X * 1.45f + 90, melody[i].Y).Bobs(0, 70, 1 + i * .33f, .16f).Sounds($"tune@glockenspiel:{notes[i]}:0.3", 1 + i * .33f)),
            Plays("panda", 60, .8f, -330),
            Plays("fox", -470, 1, -400),
            Plays("mei", 460, 1, -400),
            Plays("zarir", 780, .85f, -340),
            Friend("owl", -790, Pose.PointUp, 1, -400, "🥢").FacingRight(),
            Plays("mouse", -150, .9f, -420),
        ]);
    }
}
