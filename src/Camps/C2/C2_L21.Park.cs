using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Who plays too loud plays alone; and birds on wires are notes.
public sealed partial class C2_L21
{
    public Node V1() => PictureForEachLine.Story(
        [("fox happy", "I have a guitar! Let's play!", ABirdListens()), ("zarir proud", "I have a trumpet! I can play, too!", IntoFoxsEars())],
        [("panda happy", "Here is my piano. Boom, boom, boom!", ThePianoJumps()), ("mouse", "And my flute! Toot, toot, toot!", OnPandasHead())],
        [("owl angry", "Stop, stop! It's too loud! Look at the birds!", LeavesFall())],
        [("fox sad", "The birds don't like our song.", NobodyIsThere()), ("owl", "Play softly, and listen to your friends!", OwlWhispers())],
        [("owl", "First the flute …", OneBirdComesBack()), ("owl happy", "Then the violin … and now everyone!", OwlLeads())],
        [("mouse happy", "Look! The birds are here again!", FullOfBirds()), ("🐦", "Tweet, tweet! We like your band!", BirdsOnABranch())])
        .Speaks("🐦", with: "rabbit");

    static Node ABirdListens() => View(new(Place.Park), 1.5f, 200, 40,
        Plays("fox", -120, 1.5f, -480).Sounds(tunes["guitar"], .1f),
        Near("bough", 640, 330, 1100),
        Stroke("M 1000 -150 C 800 -120 640 -85 330 -110", 40, "#8A6A5C", "#5E4438"),
        Bird("🐦", 530, 105, .8f),
        Note(260, 300, .8f, 190));

    static Node IntoFoxsEars() => View(new(Place.Park), 1.5f, -200, 40,
        Friend("fox", 500, Pose.Ears, 1.4f, -560).Feels(Feeling.Surprised).Turned(-13),
        Plays("zarir", -460, 1.7f, -700).FacingRight().Sounds(tunes["trumpet"], 1.8f),
        Pic("💨", 40, 60, 330).Mirrored().Floating().Comes(.4f),
        Friend("🐦", 720, Pose.Fly, .5f, 330).Floating().Moves(1200, 500, .5f, 1.2f));

    // With every boom all of them jump.
    static Node ThePianoJumps()
    {
        static Node Jumps(Node who, float high) => who.Bobs(0, high, .7f, .2f).Bobs(0, high, 1.5f, .2f).Bobs(0, high, 2.2f, .2f);
        return View(new(Place.Park), 1.4f, 0, 40,
            Jumps(Friend("fox", -680, Pose.Fall, .9f, -260), 190),
            Jumps(Friend("zarir", 690, Pose.Jump, .9f, -260).Feels(Feeling.Surprised), 190),
            Jumps(Plays("panda", 0, 1.6f, -480), 60),
            Pic("💥", -400, -330, 190).Floating().Comes(.7f),
            Pic("💥", 400, -330, 190).Floating().Comes(1.5f));
    }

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

    static Node FallingLeaf(int i)
    {
        var (x, at) = (i * 331 % 1800 - 900, .1f + i % 7 * .2f);
        return Pic(i % 3 == 0 ? "🍁" : "🍂", x, 470 - i * 53 % 200, 150).Floating().Moves(x + 70, -250 - i * 67 % 150, at, 1.7f).Turns(240, at, 1.8f);
    }

    // Out of the tree, head over heels. Birds that fly by themselves laugh.
    static Node Falls(string kind, float x, float y, float at, float turn) =>
        AsOne(Friend(kind, 0, Pose.Stand, .8f, -150).Feels(Feeling.Scared).Floating()).At(400, 330).Moves(x, y, at, 1.6f).Turns(turn, at, 1.6f);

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

    static Node OneBirdComesBack() => View(new(Place.Park, Mood.Evening), 1.9f, -320, -40,
        Plays("mouse", 120, 2.1f, -640).Sounds(tunes["flute"], .8f),
        Friend("🐦", -1100, Pose.Fly, .8f, 90).FacingRight().Floating().Moves(-430, 20, .1f, .9f),
        Note(520, 300, .5f, 170));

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

    static Node BirdsOnABranch() => View(new(Place.Park, Mood.Night), 1.4f, 0, -60,
        Pic("🌕", 640, 300, 280).Floating(),
        Plays("fox", -560, .5f, -330),
        Plays("mei", -330, .5f, -350),
        Plays("panda", -60, .45f, -320),
        Plays("zarir", 220, .5f, -350),
        Plays("mouse", 440, .6f, -330),
        Stroke("M -1000 30 Q 0 -50 1000 40", 50, "#8A6A5C", "#5E4438").At(0, 20),
        Bird("🐦", -420, 10, 1.15f, Pose.Cheer),
        Bird("red bird", 0, 40, 1.15f, Pose.Wave),
        Bird("🐦", 420, 20, 1.15f, Pose.Cheer));

    // Each right answer is a bird on the wires; and ten birds are a song.
    static readonly (float X, float Y)[] melody = [.. new[] { 0, 2, 4, 3, 1, 2, 4, 3, 2, 0 }.Select((line, i) => (-545 + i * 106f, 210 + line * 46f))];

    static Node Wires(float from, float to) => AsOne(Enumerable.Range(0, 5).Select(line => Cord("#3A3346", 6, new(from, 222 + line * 46), new((from + to) / 2, 206 + line * 46), new(to, 222 + line * 46))));

    static Node Singer(int i, float size = .3f) => Friend(i % 3 == 1 ? "red bird" : "🐦", melody[i].X, Pose.Sit, size, melody[i].Y).Floating();

    public Node V8()
    {
        static Node Hour(Mood mood) => Landscape(new(Place.Meadow, mood), 1.3f, 100, 50);
        Node Thing(string name, Sprite picture, float x, float y, float size, Node player)
        {
            var thing = Playing(name, x, y, size * .9f, size * .9f, Pic(picture, x, y, size), player, Note(x + size * .4f, y + size * .6f, .1f, 150)).Nearer();
            thing["right"].Add(new Tuneful { Tune = tunes[name] });
            return thing;
        }

        var owl = Playing("owl", 810, -170, 250, 420, Friend("owl", 810, Pose.Stand, .85f, -380), Friend("owl", 810, Pose.Hush, .85f, -380)).Nearer();
        owl["right"].Add(new Tuneful { Tune = tunes["owl"] });
        // Whoever sits on the wires is meant as well.
        var birds = Playing("birds", -60, 310, 1180, 260, AsOne(),
            Friend("🐦", -800, Pose.Fly, .4f, 330).FacingRight().Floating().Moves(900, 330, .1f, 1.6f),
            Friend("red bird", -900, Pose.Fly, .4f, 180).FacingRight().Floating().Moves(800, 180, .1f, 1.6f));
        birds["right"].Add(new Tuneful { Tune = tunes["birds"] });
        var part = new CardQuizPart();
        return WithCounter(part.LooksFor(Place.Park,
            [
                WithEachQuestion(Enumerable.Range(0, 10).Select(i => Hour(i < 4 ? Mood.Day : i < 7 ? Mood.Evening : Mood.Night))),
                Near("street lamp", -640, 20, 800),
                Near("street lamp", 560, 20, 800),
                Wires(-640, 560),
                .. Enumerable.Range(0, 10).Select(i => Group($"bird {i}", 0, 0, 0, 0, new PopUp(), Singer(i)).With(answer: i + 1)),
                Near("bench", -660, -240, 480),
            ],
            [
                birds,
                Thing("guitar", PictureOf("guitar"), -765, -150, 310, Plays("fox", -765, .85f, -370)),
                Thing("violin", PictureOf("violin"), -560, -120, 260, Plays("mei", -560, .85f, -370)),
                Thing("piano", PictureOf("piano"), -265, -130, 340, AsOne(Pic(Piano, -265, -130, 340), Friend("snail", -265, Pose.Dance, .75f, -185).Floating().Bobs(70, 0, .3f).Bobs(-70, 0, 1))),
                Thing("drum", "🥁", 20, -250, 290, Friend("rabbit", 20, Pose.Drum, .75f, -370)),
                Thing("trumpet", PictureOf("trumpet"), 290, -150, 300, Plays("zarir", 310, .85f, -370)),
                Thing("flute", PictureOf("flute"), 550, -230, 270, Plays("mouse", 550, 1, -370)),
                owl,
            ],
            ("It's red, and Fox plays it.", "guitar"),
            ("I have a drum. Boom, boom! Can you see it?", "drum"),
            ("Snail plays it with her foot.", "piano"),
            ("Listen! It's a flute. Where is it?", "flute"),
            ("Toot, toot! Good morning, Bear!", "trumpet"),
            ("It's brown, and it's on Mei's shoulder.", "violin"),
            ("They fly away, and they come back.", "birds"),
            ("Who says: Play softly?", "owl"),
            ("Black, white, black, white! Plong!", "piano"),
            ("Little Mouse blows, and it sings.", "flute")), part, BirdSong()).Ends("owl", "Look! The birds are our song. Play it!");
    }

    // One after the other sings its note.
    static Node BirdSong()
    {
        string[] notes = ["C5", "E5", "G5", "F5", "D5", "E5", "G5", "F5", "E5", "C5"];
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
