/*
 * Builds five activities about the words loud, quiet, microphone, stage, concert and whistle, each
 * as one tree of nodes handed back to the caller. Two are missing-word quizzes whose scenes are
 * drawn by a function of a done flag, two are picture quizzes in which the answer is the name of a
 * spot on the page, and one is a told story. The four quizzes ask each of the six words once.
 * Small static helpers draw what recurs: curtains, a microphone, notes, singers, a trio, a window.
 * They keep no state and return new nodes at each call, so a scene may use them repeatedly.
 */
using static Kestova.Camps.Choices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Who is loud, who is quiet, and whom a whistle calls.
public sealed partial class C7_L18
{
    // A stage as wide as the picture, with its curtain open or shut.
    static Node OnStage(float zoom, params IEnumerable<IPiece?> there) => View(new(Place.Theatre), zoom, 0, (zoom - 1) * 120, there);

    /// <summary>
    /// Both halves come from one formula: side is -1 or 1 and mirrors the centre of the half, while
    /// x spreads the strips around it. Open gives two strips a side around 860, which leaves the
    /// middle free. Shut gives six a side around 480, twelve in all, which meet in the middle. A
    /// strip is 172 wide against a step of 165, so neighbours overlap by 7 and no slit shows
    /// between them. Keep the width above the step if either changes.
    /// </summary>
    static Node Curtains(bool open) => AsOne(new[] { -1, 1 }.SelectMany(side => SideBySide(open ? 2 : 6, 165).Select(x => Box(side * (open ? 860 : 480) + x, 90, 172, 960, 30, "#F25B66", "#B32C3A"))));

    /// <summary>
    /// The value high stretches the pole, the width of the foot and the head, while the pole stays
    /// 20 wide and the foot 26 thick. Heights are centres, so the pole sits at half its length
    /// above Ground. With high = 1.5 the pole is 390 long and centred 195 up, thus ending at 390.
    /// The head is 210 in size and centred 465 up, so it begins at 360 and covers the last 30 of
    /// the pole. The head comes last in the list, after the pole it covers.
    /// </summary>
    static Node Mic(float x, float high = 1) => AsOne(
        Flat("foot", x, Ground, 170 * high, 26, "#3B4A66", 12), Flat("pole", x, Ground + 130 * high, 20, 260 * high, "#5E7190", 8), Pic(Microphone, x, Ground + 310 * high, 140 * high).Floating());

    /// <summary>
    /// The point given is the centre of the first note, not of the pair, so the pair reaches
    /// further right than left. The second note is a full size to the right, .4 of a size higher
    /// and .8 as big, and it comes .3 later. Notes(-130, 190, 230) puts the first at -130, 190 and
    /// the second at 100, 282 with a size of 184. Leave room on the right when placing it near the
    /// edge.
    /// </summary>
    static Node Notes(float x, float y, float size) => AsOne(Pic("🎶", x, y, size).Floating().Comes(.1f), Pic("🎵", x + size, y + size * .4f, size * .8f).Floating().Comes(.4f));

    /// <summary>
    /// Each question gives the sentence, the right word, two wrong words in one string split by a
    /// comma, the reply, the backdrop and a function that draws the scene. That function makes both
    /// states: done is false while the gap is open and true once it is filled, so whatever must
    /// stay is written without a test. A null in the list stands for nothing to draw, as with the
    /// frog who sings only afterwards. In the last scene four birds start from one point, .15
    /// apart: at .1, .25, .4 and .55.
    /// </summary>
    public Node V2() => MissingWords.Ask(new NamedHere(), Place.Circus,
        new("The elephant has a trumpet. Cover your ears! He's …", "loud", "quiet, stage", "He's so loud that the tent flies away!", new(Place.Hills), done =>
        [
            Friend("🐘", -480, done ? Pose.Cheer : Pose.Stand, 1.5f), done ? Notes(-130, 190, 230) : Pic(Trumpet, -120, 30, 260).Floating(),
            done ? Pic("⛺", 330, -60, 420).Floating().Moves(420, 190, .1f, 1.5f) : Pic("⛺", 330, -140, 420), Friend("mouse", 130, Pose.Ears, .9f),
        ]),
        new("You can hear a feather fall. The cats are very …", "quiet", "loud, concert", "They're quiet. But the mouse can hear them!", new(Place.LivingRoom, Mood.Night), done =>
        [
            Friend("🐈", -660, Pose.Sit, 1), Friend("black cat", -360, Pose.Sit, 1), Pic("🪶", -60, 330, 190).Floating().Moves(20, -260, .2f, 2.4f),
            Friend("mouse", done ? 330 : 200, done ? Pose.Run : Pose.Eat, .95f, holds: done ? null : "🧀"),
        ]),
        new("Speak in here, and they can hear you there. It's a …", "microphone", "stage, whistle", "A microphone! And a frog is already singing.", new(Place.Park), done =>
        [
            Friend("bear", -560, done ? Pose.Ears : Pose.Point, 1.05f).FacingRight(), Mic(0, 1.4f),
            done ? AsOne(Friend("🐸", 250, Pose.Sing, 1), Notes(330, 330, 150)) : null,
        ]),
        new("Ten songs and one long clap. What is it?", "concert", "whistle, quiet", "A concert! The dog wants to sing all ten songs again.", new(Place.Theatre), done =>
        [
            Friend("mei", -640, Pose.PlayTheViolin, .95f), Friend("fox", -240, Pose.PlayTheGuitar, .95f), done ? Friend("🐕", 200, Pose.Sing, 1.1f) : Friend("bear", 200, Pose.Drum, .9f),
        ]),
        new("It's made of wood, and singers stand on it. Don't fall off the …", "stage", "microphone, loud", "The stage! Oops, Fox is in the drum.", new(Place.Park), done =>
        [
            // It stands in the park, with steps and a curtain.
            Box(-420, 120, 900, 700, 20, "#7B4FA3", "#4E2F78"), AsOne(new[] { -820f, -20 }.Select(x => Box(x, 120, 130, 740, 40, "#F25B66", "#B32C3A"))), Box(-420, 470, 960, 90, 30, "#FFD84F", "#E79B34"),
            Box(-420, -290, 1000, 180, 16, "#E3A566", "#B5743C"), Box(140, -320, 130, 120, 10, "#D3945A", "#A9683A"), Box(260, -350, 130, 60, 10, "#D3945A", "#A9683A"),
            done ? AsOne(Friend("fox", 330, Pose.Cheer, .9f, -240).Floating().Meant(), Pic("scenery/drum", 330, -190, 420).Floating()) : Friend("fox", -60, Pose.Dance, .9f, -205).Floating(),
            Friend("rabbit", -560, Pose.Dance, .9f, -205).Floating(),
        ]),
        new("Make your mouth as round as an O, and blow! Jun can …", "whistle", "quiet, stage", "He can whistle, and all the birds come.", new(Place.Meadow), done =>
        [
            Friend("jun", -460, Pose.Hold, 1.1f).Feels(Feeling.Sings), Notes(-180, 240, 130),
            done ? AsOne(new[] { (-640f, 230f), (60, 200), (260, 20), (330, 250) }.Select((at, i) => Pic("🐦", 900, 400, 190).Floating().Moves(at.Item1, at.Item2, .1f + i * .15f, .8f))) : null,
        ]));

    /// <summary>
    /// Six rounds are followed by six pages in After, which keep the same word order: microphone,
    /// stage, whistle, loud, quiet, concert. When a round is added or moved, change both lists
    /// alike. Every question page has two named targets, and the answer string must be spelled
    /// exactly like one of them, or no target fits the question. Further figures on a page, such as
    /// the baby in bed, are only scenery and carry no such name.
    /// </summary>
    public Node V3()
    {
        // Here the spots get an empty list of found pieces, because the result is a whole new
        // picture, given as the last argument of Asked. OnStage shifts its view by (zoom - 1) *
        // 120, which is 12 at a zoom of 1.1, 60 at 1.5 and nothing at 1. Movements on one piece
        // fit together by their times: the hat gets the same .2 and .8 for Moves and Turns, so
        // that it spins while it flies. The three bunches of flowers start at .1, .3 and .5 and
        // fall from 500 to -250.
        return AskOnPages(Place.Theatre, "zarir",
            Asked(OnStage(1.1f, Friend("mouse", -620, Pose.Sing, 1.2f), Spot("microphone", 0, -60, 400, 600, Mic(0, 1.7f), []), Thing("drum", Drum, 600, 500)),
                "Bear gives it to Mouse. What is it?", "microphone", "A microphone. Hold on to your hat!",
                OnStage(1.5f, Friend("mouse", -560, Pose.Hold, 1.45f, holds: Microphone).Feels(Feeling.Sings), Text("LA LA LAAA!", 170, 190, 330, 1000, color: Color.White, weight: 800), Friend("zarir", 480, Pose.Head, 1.05f).Feels(Feeling.Surprised), Pic("🎩", 480, 60, 230).Floating().Moves(800, 130, .2f, .8f).Turns(-200, .2f, .8f))),
            Asked(Page(Place.Theatre, Friend("rabbit", -700, Pose.Stand, 1), Spot("stage", -60, -20, 700, 660, AsOne(AsOne(SideBySide(6, 150).Select(x => Box(-60 + x, 140, 156, 830, 26, "#FF7078", "#B32C3A"))), Box(-60, -300, 960, 110, 14, "#E3A566", "#B5743C")), []), Thing("boat", "🛶", 620, 540)),
                "It's made of wood, and it waits behind the curtain.", "stage", "The stage! And who is dancing there? A cow.",
                OnStage(1.1f, Curtains(open: true), Friend("🐄", 0, Pose.Cheer, 1.9f).Bobs(0, 50, .2f).Bobs(0, 50, 1))),
            Asked(Page(Place.Park, Spot("whistle", -330, -60, 560, 640, Friend("grandpa", -330, Pose.Hold, 1.2f).Feels(Feeling.Sings), []), Spot("sleep", 420, -160, 640, 460, Friend("🐈", 420, Pose.Sleep, 1.6f), [])),
                "No drum, no flute, only lips and air! What does he do?", "whistle", "He whistles. The dog is coming, and a horse!",
                View(new(Place.Farm), 1.4f, 0, 60, Friend("🐎", -1000, Pose.Run, 1.25f).FacingRight().Walks(-560, .1f), Friend("🐕", -700, Pose.Run, 1.2f).FacingRight().Walks(-60, .1f), Friend("grandpa", 560, Pose.Hold, 1.15f).Feels(Feeling.Sings), Notes(330, 330, 130))),
            Asked(Page(Place.Street, Spot("loud", -260, -60, 820, 620, Pic("🚒", -260, -30, 800), []), Somebody("quiet", 600, Friend("snail", 600, size: 1.5f))),
                "Cars stop, babies cry: what is the siren like?", "loud", "So loud that Owl loses a feather.",
                View(new(Place.Street), 1.7f, 0, 60, Friend("owl", -430, Pose.Ears, 1.5f, -460).Feels(Feeling.Scared), Pic("white feather", -200, 130, 300).Floating().Moves(60, 330, .2f, 1), Pic("🚨", 520, -30, 620).Floating().Wobbles(8, .1f).Wobbles(8, .8f))),
            Asked(Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("👶🏻", -560, Pose.SleepInBed, 1), Spot("quiet", 60, -60, 460, 600, Friend("fox", 60, Pose.Hush, 1.15f), []), Spot("loud", 600, -60, 520, 600, Friend("bear", 600, Pose.Drum, 1.1f), [])).Bare(),
                "What are we like when the baby is asleep?", "quiet", "Quiet! Bear, please go outside.",
                View(new(Place.Garden, Mood.Night | Mood.Snow), 1.3f, 0, 60, Friend("bear", -60, Pose.Drum, 1.35f).Feels(Feeling.Sad), Pic("❄️", -560, 230, 230).Floating(), Pic("❄️", 560, 130, 190).Floating())),
            Asked(OnStage(1.2f, Spot("concert", -260, -60, 960, 600, Singers(-260), []), Somebody("quiet", 600, Friend("snail", 600, size: 1.4f).Feels(Feeling.Asleep))),
                "Singers sing, and hundreds of people listen.", "concert", "What a concert! Flowers for everybody.",
                OnStage(1.5f, Singers(0, 1.35f), AsOne(SideBySide(3, 520).Select((x, i) => Pic("💐", x + 230, 500, 260).Floating().Moves(x + 230, -250, .1f + i * .2f, .8f))))))
            .After(
                ([("", "It makes a small voice big.")], OnStage(1.4f, Friend("mouse", -260, Pose.Hold, 1.3f, holds: Microphone).Feels(Feeling.Sings), Notes(130, 130, 330))),
                ([("", "The dancers come onto the stage.")], OnStage(1, Curtains(open: true), Friend("rabbit", -900, Pose.Dance, 1.1f).Walks(-300, .1f), Friend("fox", 900, Pose.Dance, 1.1f).Walks(300, .1f))),
                ([("", "Jun can whistle like a bird.")], View(new(Place.Meadow), 1.5f, 0, 60, Friend("jun", -260, Pose.Hold, 1.4f, -480).Feels(Feeling.Sings), Notes(60, 200, 150), Pic("🐦", 800, 330, 260).Floating().Moves(460, 130, .2f, 1.2f))),
                ([("", "The fire engine is loud, and it must be.")], Page(Place.Street, Pic("🚒", 1200, -90, 760).Moves(230, -90, .1f, 1.4f), Friend("mouse", -560, Pose.Ears, 1.2f).Feels(Feeling.Scared))),
                ([("", "Be quiet, the baby is asleep.")], Page(Place.Bedroom, Friend("👶🏻", 300, Pose.SleepInBed, 1.4f), Friend("mouse", -480, Pose.Hush, 1.3f)).Bare()),
                ([("", "The concert begins at seven.")], OnStage(1.1f, Clock(7, 0, -560, 200, 460), Trio(300, Pose.PlayTheViolin, Pose.PlayTheGuitar, Pose.Drum))));
    }

    /// <summary>
    /// Zip pairs each name with one offset and stops at the shorter list, so a fourth singer also
    /// needs a 4 in SideBySide, or he is dropped silently. The size scales the step and the figures
    /// together and so keeps the gaps in proportion: at 1.35 the step is 405 and each figure about
    /// 1.28. The question about the concert uses the plain size inside its spot, and the picture
    /// after it the bigger one.
    /// </summary>
    static Node Singers(float x, float size = 1) => AsOne(new[] { "mouse", "🐕", "rabbit" }.Zip(SideBySide(3, 300 * size), (who, at) => Friend(who, x + at, Pose.Sing, .95f * size)));

    /// <summary>
    /// The poses go by position: Mei, then Fox, then Bear, from left to right. Only x can be
    /// chosen, and it is Fox's place, so Trio(200, …) puts Mei at -110 and Bear at 520. There is no
    /// size to pass: whoever needs a bigger trio scales the finished group, as the station scene
    /// does with Sized and At. A spot around the trio must be wide enough for both neighbours,
    /// which is why the concert spots are 940 or more.
    /// </summary>
    static Node Trio(float x, Pose mei, Pose fox, Pose bear) => AsOne(Friend("mei", x - 310, mei, .85f), Friend("fox", x, fox, .85f), Friend("bear", x + 320, bear, .8f));

    // Everybody in the park is loud or quiet in an own way.
    public Node V4()
    {
        // Each of these nodes is needed twice, once as a piece on its page and once in the Instead
        // of the right answer, which names the piece that has to give way. That is why they are
        // variables: both places must speak of the same node, not of two that merely look alike.
        // The figure that takes over is built anew inside the found list.
        Node cat = Friend("🐈", -420, Pose.Sleep, 1.4f), calls = Friend("grandpa", -600, Pose.Shrug, 1), picnic = Friend("panda", -560, Pose.Eat, 1.1f, holds: "🥪"), shut = Curtains(open: false), chairs = AsOne(new[] { -700f, -480 }.Select(x => Pic("🪑", x, -190, 330))), shy = Friend("🐸", -560, Pose.Stand, 1.2f);
        // Unlike in V3, the result plays on the question page itself. What follows the waiting
        // picture in a Spot is shown when it is found, and the wrong spot of each page has nothing
        // there. Only the right one holds an Instead. With "whistle", the shrugging Grandpa gives
        // way to one who sings, and four dogs run in from 1000 to -260, 40, 340 and 640. They
        // share start and duration, so the first has the longest way and runs fastest. With
        // "stage", a full theatre and open curtains take over from the shut ones, covering both
        // gaps.
        return AskOnPages(Place.Park, "owl",
            new("Tiptoe, tiptoe, not a word! She's very …", "quiet", Page(new Backdrop(Place.Park, Mood.Evening),
                cat,
                Spot("loud", 650, -40, 400, 620, Friend("bear", 650, Pose.Cheer, 1.05f).Feels(Feeling.Shouts)),
                Spot("quiet", 100, -60, 320, 560, Friend("mouse", 100, Pose.Hush, 1.2f), new Instead { of = cat }, Friend("🐈", -420, Pose.Sleep, 1.4f), Friend("mouse", 100, Pose.Hush, 1.2f).Moves(-360, -150, .1f, 1.2f).Floating().Meant())),
                "So quiet that the cat doesn't wake up."),
            new("The dog comes when Grandpa does this.", "whistle", Page(Place.Park,
                calls,
                Spot("drum", 620, -190, 360, 330, Pic(Drum, 620, -190, 360)),
                Spot("whistle", 60, -60, 360, 600, AsOne(Friend("jun", 60, Pose.Hold, 1.05f).Feels(Feeling.Sings), Pic("🎵", 260, 230, 130).Floating()), new Instead { of = calls }, Friend("grandpa", -600, Pose.Hold, 1).Feels(Feeling.Sings), Notes(-360, 260, 140), AsOne(Enumerable.Range(0, 4).Select(i => Friend("🐕", 1000, Pose.Run, .85f).Moves(-260 + i * 300, Ground, .1f, .8f))))),
                "He whistles. Which one is our dog?"),
            new("Boom! Crash! What is the thunder like?", "loud", Page(new Backdrop(Place.Park, Mood.Rain),
                picnic,
                Spot("quiet", 660, -190, 400, 360, Friend("snail", 660, size: 1.2f)),
                Spot("loud", 60, 200, 620, 460, Pic("🌩️", 60, 200, 640).Floating(), new Instead { of = picnic }, Pic("🌩️", 60, 200, 640).Floating().Wobbles(6, .1f).Wobbles(6, .8f), Pic("⚡", 60, -130, 330).Floating().Comes(.2f), Friend("panda", -560, Pose.Head, 1.1f).Feels(Feeling.Scared), Pic("🥪", -330, -290, 170))),
                "That was loud! Who wants a wet sandwich?"),
            new("The curtain opens. What do you see first?", "stage", Page(Place.Theatre,
                shut,
                Spot("sea", -430, 60, 700, 520, Gap(-430, Place.Sea)),
                Spot("stage", 430, 60, 700, 520, Gap(430, Place.Theatre),
                    new Instead { of = shut }, AsOne(Landscape(new(Place.Theatre)), Curtains(open: true), Friend("zarir", 0, Pose.Bow, 1.2f), Friend("🐁", 330, Pose.Cheer, .8f)))),
                "The stage. And who is dancing behind Zarir?"),
            new("Three friends want to play. Sit down and open your ears!", "concert", Page(Place.Park,
                chairs,
                Spot("bath", 840, -250, 230, 200, Pic("🛁", 840, -250, 230)),
                Spot("concert", 200, -80, 940, 560, Trio(200, Pose.PlayTheViolin, Pose.PlayTheGuitar, Pose.Drum), new Instead { of = chairs }, Trio(200, Pose.PlayTheViolin, Pose.PlayTheGuitar, Pose.Drum), Friend("🐄", -620, Pose.Cheer, 1.1f), Notes(60, 330, 170))),
                "What a nice concert! Even the cow is clapping."),
            new("It has a round head, and singers sing to it.", "microphone", Page(new Backdrop(Place.Park, Mood.Evening),
                shy,
                Spot("balloon", 660, 60, 330, 420, Pic("🎈", 660, 60, 420).Floating()),
                Spot("microphone", 90, -60, 330, 600, Mic(90, 1.6f), new Instead { of = shy }, Mic(90, 1.6f), Friend("🐸", -220, Pose.Sing, 1.2f), Notes(330, 200, 190), Friend("🐸", -560, Pose.Sing, .9f).Comes(.3f), Friend("🐸", -800, Pose.Sing, .7f).Comes(.5f))),
                "A microphone! Now the whole lake is singing."));
    }

    // The curtain is open a little way.
    static Node Gap(float x, Place behind) => AsOne(
        Group("gap", x, 60, 640, 780, [new Mask { Radius = 120 }, Landscape(new(behind), .75f, 0, 0)]),
        AsOne(new[] { -1, 1 }.Select(side => Box(x + side * 330, 60, 90, 860, 44, "#FF8A92", "#C4323F"))));

    /// <summary>
    /// Nothing is asked here: after an opening page come nine entries of speaker, words and
    /// picture, told in the order of the list. Panda and Zarir take turns, and Panda has the first
    /// and the last word. The speaker string may carry a mood after the name, as in "zarir angry",
    /// so keep it in step with the pose in the picture. For three of Zarir's lines AtHisWindow sets
    /// him in a masked room of 910 by 710. It lists the frame first and the sill last, so that he
    /// stands between them.
    /// </summary>
    public Node V6() => TalkInPictures(Page(new Backdrop(Place.Street, Mood.Night), Friend("panda", -330, Pose.Sleep, 1.1f), Friend("🦉", 430, Pose.Cheer, 1.1f), Notes(560, 260, 150)),
        ("panda sings", "La, laaa!", Page(new Backdrop(Place.Street, Mood.Night), Pic("🌙", 620, 330, 230), Friend("panda", -200, Pose.Sing, 1.25f), Notes(130, 230, 230))),
        ("zarir angry", "That's too loud! I want to sleep.", AtHisWindow(Friend("zarir", 0, Pose.Cheer, 1.1f, -430).Feels(Feeling.Shouts).Wears(Clothes.Pyjamas))),
        ("panda", "La, la.", View(new(Place.Street, Mood.Night), 1.5f, -100, 60, Friend("panda", 0, Pose.Hush, 1.4f, -480), Pic("🎵", 330, 160, 90).Floating())),
        ("zarir worried", "Now it's too quiet. I can't hear the words.", AtHisWindow(Friend("zarir", 0, Pose.Listen, 1.1f, -430).Wears(Clothes.Pyjamas))),
        ("panda", "Like this?", Page(new Backdrop(Place.Street, Mood.Night), Friend("panda", 260, Pose.PlayTheGuitar, 1.2f), Friend("🐈", -330, Pose.Sit, 1), Notes(460, 260, 150))),
        ("zarir happy", "Yes! Can you sing it again, please?", AtHisWindow(Friend("zarir", 0, Pose.Clap, 1.1f, -430).Wears(Clothes.Pyjamas))),
        ("panda surprised", "But you want to sleep!", View(new(Place.Street, Mood.Night), 1.4f, 150, 60, Friend("panda", 0, Pose.Shrug, 1.4f, -460).Feels(Feeling.Surprised))),
        ("zarir tired", "I do. It's a very good lullaby.", Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("zarir", 0, Pose.SleepInBed, 1.3f))),
        ("panda tired", "And who can sing for me?", Page(new Backdrop(Place.Street, Mood.Night), Friend("panda", -260, Pose.SitOnTheGround, 1.25f).Feels(Feeling.Tired), Pic("🌙", 430, 300, 260))));

    // One sees him from the street.
    static Node AtHisWindow(Node who) => View(new(Place.Street, Mood.Night), 1.6f, 0, 0,
        Box(0, 60, 1000, 800, 40, "#FFFFFF", "#D9C7B2"),
        Group("room", 0, 60, 910, 710, new Mask { Radius = 24 }, Flat("wall", 0, 0, 920, 720, "#FFE3A0", 0), who.Floating()),
        Box(0, -350, 1100, 60, 20, "#FFFFFF", "#DCCDB4"));

    /// <summary>
    /// The questions have the same shape and word order as in V2, and the wrong words again come
    /// from the same six. Where a piece only changes its mood, the test sits inside the call, and
    /// Feeling.None fills the state without one. Where it moves, each state has a piece of its own:
    /// the quiet train waits centred at -1480 with a width of 1700, so its front reaches -630. When
    /// done it starts at -1300 and moves to -60, which brings the front to 790, past both friends
    /// who didn't hear it.
    /// </summary>
    public Node V7() => MissingWords.Tap(Place.Station, "jun",
        new("The old train is coming. Cover your ears! It's …", "loud", "quiet, whistle", "As loud as a storm. And the cat likes it!", new(Place.Station), done =>
            [Pic("🚂", done ? -60 : -300, -60, 760), done ? Friend("🐈", 330, Pose.Dance, 1) : Friend("rabbit", 330, Pose.Ears, 1), Pic("smoke", -420, 330, 330).Floating()]),
        new("There is a new train behind them. They can't hear it. It's …", "quiet", "loud, stage", "It's quiet. Oh, there it is!", new(Place.Hills), done =>
            [Flat("rails", 0, -260, 1960, 22, "#7D879C", 0), done ? Pic("scenery/train", -1300, -80, 1700).Floating().Moves(-60, -80, .1f, .9f) : Pic("scenery/train", -1480, -80, 1700).Floating(), Friend("fox", -560, done ? Pose.Shrug : Pose.Listen, 1.2f).Feels(done ? Feeling.Surprised : Feeling.None), Friend("mei", 160, done ? Pose.Laugh : Pose.Eyes, 1.15f)]),
        new("\"Platform two, please!\" What is Owl holding?", "microphone", "concert, whistle", "A microphone. \"And who has my glasses, please?\"", new(Place.Station), done =>
            [Friend("owl", -360, Pose.Hold, 1.35f), Pic(Microphone, -345, -90, 360).Floating(), done ? AsOne(Friend("mouse", 160, Pose.Shrug, 1), Pic("round glasses", 160, 130, 260).Floating()) : Notes(60, 240, 190)]),
        new("They have a violin, a guitar and a drum. They're going to a …", "concert", "stage, microphone", "To a concert. But it begins on the platform!", new(Place.Station), done =>
            [Trio(0, Pose.PlayTheViolin, Pose.PlayTheGuitar, Pose.Drum).Sized(1.18f).At(-230, 62), done ? Notes(-60, 330, 260) : null]),
        new("Fox is dancing. Is this a platform or a …", "stage", "whistle, concert", "For Fox every platform is a stage.", new(Place.Station), done =>
            [Friend("fox", -280, Pose.Dance, 1.15f), done ? AsOne(Friend("🐔", 130, Pose.Dance, 1), Friend("🐔", -660, Pose.Dance, 1), Pic("💐", -60, 400, 190).Floating().Comes(.2f)) : Friend("pip", 260, Pose.Clap, 1)]),
        new("The guard takes a deep breath. All aboard! What does he do?", "whistle", "quiet, stage", "He whistles. And the train runs away without him!", new(Place.Station), done =>
            [Friend("👮🏻", -460, done ? Pose.Run : Pose.Hold, .95f).FacingRight().Feels(done ? Feeling.Surprised : Feeling.Sings), done ? Pic("🚂", 60, -100, 560).Moves(1400, -100, .3f, 1.6f) : Pic("🚂", 200, -100, 560)]));
}
