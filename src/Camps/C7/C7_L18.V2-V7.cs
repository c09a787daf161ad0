/*
 * Builds six of the lesson's picture exercises, V2 to V7, together with the small drawings they
 * share. Each public method hands its sentences, answer words and scenes to a ready-made activity
 * (a gap to fill, questions on pages, a song, a conversation) and returns the finished Node. V3
 * and V4 form their questions with Asked, and V8 also draws on Mic, Notes, Busy, Trio and Two, so
 * a new size or position in one of these shows in several exercises. None of the V methods calls
 * another, and what passes between a method and its helpers goes through arguments and returned
 * nodes.
 */
using static Kestova.Camps.Choices;

namespace Kestova.Camps;

// Who is loud, who is quiet, and whom a whistle calls.
public sealed partial class C7_L18
{
    /// <summary>
    /// Lengths follow high, while the pole's width of 20 and the foot's thickness of 26 stay fixed.
    /// The pole's middle lies 130 * high above Ground, half of its length of 260 * high, so its
    /// lower end stays on the foot at any height. With high at 1.5 the foot is 255 wide, the pole
    /// is 390 long with its middle 195 up, and the head is 210 large at 465 up, just over the
    /// pole's end at 390. Change 130 and 260 together, or the stand leaves the floor.
    /// </summary>
    static Node Mic(float x, float high = 1) => AsOne(
        Flat("foot", x, Ground, 170 * high, 26, "#3B4A66", 12), Flat("pole", x, Ground + 130 * high, 20, 260 * high, "#5E7190", 8), Pic(Microphone, x, Ground + 310 * high, 140 * high).Turned(45));

    /// <summary>The front edge of a stage as wide as the picture, with its lamps.</summary>
    static Node Footlights() => AsOne([Box(0, -430, 2400, 260, 0, "#D99A5B", "#8A5230"), .. SideBySide(11, 215).Select(x => AsOne(Pic("soft light", x, -270, 260), Oval(x, -310, 84, 84, "#FFFBE0", "#FFD84F")))]);

    /// <summary>
    /// The point given is that of the first note, not the middle of the pair: the second note goes
    /// one whole size to the right and .4 of a size higher, at .8 of the size. Notes(-60, 190, 230)
    /// therefore puts the second at 170 and 282, 184 large, so leave room on the right and above.
    /// The delays of .1 and .4 bring them in one after the other.
    /// </summary>
    static Node Notes(float x, float y, float size) => AsOne(Pic("🎶", x, y, size).Comes(.1f), Pic("🎵", x + size, y + size * .4f, size * .8f).Comes(.4f));

    /// <summary>
    /// Each sentence carries a gap, its answer, the wrong words in one comma-separated string, the
    /// reply and a function that draws the scene for done false (before the answer) or true (after
    /// it). Wrong words fit the gap's grammar, so after "a …" they start with a consonant too, and
    /// the picture has to decide. A null in a list stands for something absent in that state. List
    /// order is depth: the dancing rabbit comes before Footlights and is behind the lamps, but once
    /// she is in the drum she comes after them and is in front.
    /// </summary>
    public Node V2() => MissingWords.Ask(new NamedHere(), Place.Circus,
        new("The elephant has a trumpet. Cover your ears! He's …", "loud", "quiet, late", "He's so loud that the tent is flying away!", new(Place.Hills, Mood.Evening), done =>
        [
            Friend("🐘", -480, Pose.Hold, 1.7f, holds: Trumpet), done ? Notes(-60, 190, 230) : null,
            done ? Pic("⛺", 330, -60, 420).Floating().Moves(420, 190, .1f, 1.5f) : Pic("⛺", 330, -140, 420), Friend("mouse", 130, done ? Pose.Ears : Pose.Stand, .9f),
        ]),
        new("You can hear a feather fall. The cats are very …", "quiet", "loud, hungry", "They're quiet. But the mouse can hear them!", new(Place.LivingRoom, Mood.Night), done =>
        [
            Friend("🐈", -660, Pose.Sit, 1.35f), Friend("black cat", -250, Pose.Sit, 1.35f), Pic("🪶", 50, 330, 190).Moves(50, -260, .2f, 2.4f),
            Friend("mouse", done ? 360 : 300, done ? Pose.Run : Pose.Eat, .95f, holds: done ? null : "🧀"),
        ]),
        new("Speak into it, and the whole beach can hear you! It's a …", "microphone", "stage, whistle", "A microphone! Even the whale is listening.", new(Place.Beach, Mood.Evening), done =>
        [
            done ? AsOne(Friend("🐳", 330, Pose.Cheer, 1.5f, -160), Pic("💦", 330, -130, 420)).Comes(.1f) : null, Friend("bear", done ? -560 : -240, done ? Pose.Sing : Pose.Explain, 1.25f).FacingRight(), done ? Mic(-160, 1.5f) : null,
        ]),
        new("Three friends are playing, and the park is full of music. It's a …", "concert", "whistle, lesson", "A concert! The dog wants to sing, too.", new(Place.Park, Mood.Evening), done =>
        [
            Friend("mei", -640, Pose.PlayTheViolin, 1.05f), Friend("fox", -220, Pose.PlayTheGuitar, 1.05f), done ? Friend("🐕", 230, Pose.Sing, 1.3f) : Friend("bear", 220, Pose.Drum, 1),
        ]),
        new("Rabbit is dancing behind the lamps. Don't fall off the …", "stage", "roof, chair", "The stage! Oops, she's in the drum.", new(Place.Theatre, Mood.Night), done =>
        [
            Spotlight(-230), done ? null : Friend("rabbit", -230, Pose.Dance, .98f, -245), Footlights(),
            done ? AsOne(Friend("rabbit", 200, Pose.Cheer, 1.1f, -190).Meant(), Pic("scenery/drum", 200, -190, 470).Floating()) : null,
        ]),
        new("Pheep! Stop the game! Jun can …", "whistle", "catch, jump", "He can whistle. Now all the dogs have the ball!", new(Place.SchoolYard), done => done
            ? [Whistles("jun", -520, 1.3f), Friend("🐕", 0, Pose.Run, 1.1f).Comes(.1f), Friend("🐕", 330, Pose.Hold, 1.1f, holds: "⚽").Comes(.3f)]
            : [Friend("jun", -520, Pose.PointUp, 1.3f), Friend("panda", 120, Pose.Kick, 1.05f)]));

    // It's nearly seven, and nothing is ready for the concert.
    public Node V3() => AskOnPages(Place.Theatre, "zarir",
        Asked(View(Place.Meadow, Mood.Evening, 1.2f, 0, 60, Spot("stage", -150, 60, 1200, 860, Pic(Stage, -150, -10, 1060), []), Standing("tent", "⛺", 730, 400)),
            "Where can everybody see the dancers?", "stage", "On the stage! But the cow is too heavy for it.",
            View(Place.Meadow, Mood.Evening, 1.4f, 0, 60, Pic(Stage, 0, -40, 960).Turns(9, .4f, .3f), Friend("🐄", 0, Pose.Cheer, 1.08f, -240).Floating().Bobs(0, 60, .1f, .4f).Bobs(0, 60, 1, .4f))).Or("🏠"),
        Asked(Show(1.2f, -560, Friend("mouse", -560, Pose.Sing, 1.3f, -420), Spot("microphone", 60, -60, 440, 700, Mic(60, 1.9f), []), Standing("drum", "🥁", 600, 430)),
            "Mouse is too quiet. What makes her voice big?", "microphone", "The microphone. Hold on to your hat!",
            Show(1.6f, -430, Friend("mouse", -480, Pose.Hold, 1.7f, -500, Microphone).Feels(Feeling.Sings), Pic("🎶", -60, 330, 260), Friend("zarir", 430, Pose.Head, 1.4f, -460).Feels(Feeling.Surprised), Hat("🎩", 430, 330, 830, 300, .3f, 280))).Or("🎻"),
        Asked(View(Place.Beach, 1.3f, 0, 60, Spot("whistle", -360, -60, 560, 760, Whistles("grandpa", -360, 1.5f, -470), []), Spot("eat", 430, -60, 560, 760, Friend("panda", 430, Pose.Eat, 1.4f, -470, "🍦"), [])),
            "The dog isn't here! Who can whistle for him?", "whistle", "Grandpa can whistle. Oh! Which one is our dog?",
            View(Place.Beach, 1.3f, 0, 60, Whistles("grandpa", -640, 1.4f, -470), AsOne(Enumerable.Range(0, 3).Select(i => Friend("🐕", 800 + i * 300, Pose.Run, 1.3f, -420).Walks(-130 + i * 420, .1f + i * .2f))))).Or(Busy("rabbit", Pose.PlayTheTrumpet, -470)),
        Asked(View(Place.Street, Mood.Evening, 1.2f, 0, 60, Friend("bear", -740, Pose.SitOnTheGround, 1.2f, -400).Feels(Feeling.Asleep), Spot("loud", -60, -30, 760, 700, Pic("🚒", -60, -30, 820), []), Standing("bicycle", "🚲", 650, 460)),
            "Bear is asleep! What is loud enough to wake him?", "loud", "So loud that he's up in the tree!",
            View(Place.Street, Mood.Evening, 1.2f, 0, 60, Pic("🌳", 500, 20, 980), Friend("bear", 500, Pose.Head, .85f, -60).Feels(Feeling.Scared).Floating().Meant(), Pic("🚒", -330, -30, 860).Wobbles(5, .1f).Wobbles(5, .8f))).Or("🛴"),
        Asked(View(Place.Bedroom, Mood.Night, 1.2f, 0, 60, Friend("👶🏻", -520, Pose.SleepInBed, 1.2f, -400), Spot("quiet", 160, -60, 420, 700, Friend("fox", 160, Pose.Hush, 1.35f, -430), []), Spot("loud", 650, -60, 500, 700, Friend("bear", 650, Pose.Drum, 1.25f, -430), [])).Bare(),
            "The baby is asleep. Who is quiet and awake?", "quiet", "Fox is quiet. Bear can play for the penguins.",
            View(Place.Snow, Mood.Night | Mood.Snow, 1.3f, 0, 60, Friend("bear", -330, Pose.Drum, 1.5f, -460), Friend("🐧", 260, Pose.Cheer, 1.2f, -420), Friend("🐧", 640, Pose.Cheer, 1, -420))).Or("sleeping-cat"),
        Asked(Show(1.2f, 0, Pair("concert", -600, Friend("mei", -740, Pose.PlayTheViolin, 1), Friend("fox", -460, Pose.PlayTheGuitar, .95f)),
                Pair("read", 0, Friend("owl", -140, Pose.Read, 1), Friend("panda", 140, Pose.Read, .95f)), Pair("dance", 600, Friend("rabbit", 460, Pose.Dance, .95f), Friend("pip", 740, Pose.Dance, 1))),
            "It's seven o'clock, and they're playing our song! What is it?", "concert", "What a concert! Whose cake is that?",
            Show(1.6f, 0, Friend("fox", 0, Pose.PlayTheGuitar, 1.45f, -470).Feels(Feeling.Surprised).OnFace(Pic("🍰", 0, 0, 0), -.42f, .55f), Pic("💐", -620, 500, 330).Moves(-620, -230, .1f, .8f), Pic("💐", 620, 500, 330).Moves(620, -230, .4f, .8f))))
        .After(
            ([("", "The concert begins at seven.")], Show(1.1f, 300, Clock(7, 0, -560, 130, 620), Trio(330, Pose.PlayTheViolin, Pose.PlayTheGuitar, Pose.Drum))),
            ([("", "The dancers are coming onto the stage.")], Show(1.2f, 0, Friend("rabbit", -1100, Pose.Dance, 1.4f, -430).Walks(-330, .1f), Friend("fox", 1100, Pose.Dance, 1.4f, -430).Walks(330, .1f))),
            ([("", "The microphone makes a small voice big.")], Show(1.6f, -200, Friend("mouse", -260, Pose.Hold, 1.8f, -500, Microphone).Feels(Feeling.Sings), Notes(200, 160, 330))),
            ([("", "Jun can whistle, and the bird comes.")], View(Place.Meadow, 1.5f, 0, 60, Whistles("jun", -300, 1.8f, -640), Pic("🐦", 900, 430, 400).Moves(480, 100, .2f, 1.2f))),
            ([("", "The fire engine is loud, and it must be.")], View(Place.Street, Mood.Evening, 1.2f, 0, 60, Pic("🚒", 1300, -10, 960).Moves(330, -10, .1f, 1.4f), Friend("mouse", -600, Pose.Ears, 1.5f, -430).Feels(Feeling.Scared))),
            ([("", "Be quiet, the baby is asleep.")], View(Place.Bedroom, Mood.Night, 1.3f, 0, 60, Friend("👶🏻", 300, Pose.SleepInBed, 1.8f, -400), Friend("mouse", -600, Pose.Hush, 1.5f, -440)).Bare()));

    /// <summary>
    /// Unlike Two, which takes places counted from its own middle and shrinks the friends, this
    /// takes the friends where they already stand in the picture, so x has to agree with them: the
    /// concert at -600 has its players at -740 and -460. The three pairs in V3 are 600 apart and
    /// each spot is 570 wide, which leaves 30 between neighbours; a wider spot would overlap the
    /// next one. The name is what the question's answer is matched with, so "concert" here and the
    /// answer "concert" must stay the same word.
    /// </summary>
    static Node Pair(string name, float x, Node one, Node other) => Spot(name, x, -70, 570, 620, AsOne(one, other), []);

    /// <summary>One more to choose from, as large as the others.</summary>
    static Node Busy(string who, Pose pose, float y = Ground) => Spot(who, 0, Friend(who, 0, pose, who is "mouse" or "pip" ? 1.35f : 1.2f, y));

    /// <summary>
    /// The arguments named after the friends are their poses, in order from left to right.
    /// Trio(330, …) puts them at 20, 330 and 650; the last gap is 320 instead of 310, and the bear
    /// is drawn at .8 beside .85 for the others. Ground level is left to Friend's default, so a
    /// caller who wants the group larger or elsewhere changes the whole of it, as V8 does with
    /// Sized and At after the call.
    /// </summary>
    static Node Trio(float x, Pose mei, Pose fox, Pose bear) => AsOne(Friend("mei", x - 310, mei, .85f), Friend("fox", x, fox, .85f), Friend("bear", x + 320, bear, .8f));

    // Bear only wants to sleep, and becomes a star.
    public Node V4() => AskOnPages(Place.Bedroom, "owl",
        Asked(View(Place.Bedroom, Mood.Night, 1.2f, 0, 60, WithPillow(-640), Spot("loud", 0, -60, 520, 740, Friend("rabbit", 0, Pose.Hold, 1.35f, -430, Trumpet), []), Spot("quiet", 600, -60, 420, 740, Friend("mouse", 600, Pose.Hold, 1.35f, -430, "🏆"), [])).Bare(),
            "Bear wants to sleep. What's too loud? It's golden.", "loud", "The trumpet is too loud. Bear is leaving with his pillow.",
            View(Place.Street, Mood.Night | Mood.Rain, 1.3f, 0, 60, Friend("bear", -560, Pose.Carry, 1.6f, -480, "pillow").FacingRight().Feels(Feeling.Tired).Walks(0, .1f))).Or(Busy("panda", Pose.Drum, -430)),
        Asked(View(Place.Forest, Mood.Night, 1.2f, 0, 60, WithPillow(-640), Spot("quiet", 30, -160, 440, 420, Friend("🦔", 30, Pose.Hush, .8f), []), Spot("sleep", 560, -160, 640, 520, Friend("🐘", 560, Pose.Sleep, 1.5f), [])),
            "A quiet place, please! Who is quiet, but not asleep?", "quiet", "The hedgehog is quiet. But Bear isn't!",
            View(Place.Forest, Mood.Night, 1.5f, 0, 60, Friend("bear", -330, Pose.SitOnTheGround, 1.8f, -430).Feels(Feeling.Asleep), Snores(360, 330), Friend("🦔", 560, Pose.Ears, 1.2f).Feels(Feeling.Surprised))).Or(Busy("rabbit", Pose.Sing), Busy("panda", Pose.Drum)),
        Asked(View(Place.SchoolYard, 1.2f, 0, 60, Friend("bear", -640, Pose.SitOnTheGround, 1.4f).Feels(Feeling.Asleep), Spot("whistle", 20, -60, 460, 740, Whistles("fox", 20, 1.35f, -430), []), Spot("eat", 600, -60, 440, 740, Friend("panda", 600, Pose.Eat, 1.3f, -430, "🍦"), [])),
            "Pheep! Poor Bear! Who can whistle like that?", "whistle", "Fox can whistle. The ball is on Bear's nose!",
            View(Place.SchoolYard, 1.6f, 0, 60, Friend("bear", 0, Pose.Shrug, 1.9f, -760).Feels(Feeling.Surprised).OnFace(Pic("⚽", 0, 0, 0), .17f, .3f), Friend("fox", 720, Pose.Run, 1.1f, -400))).Or(Busy("rabbit", Pose.PlayTheTrumpet, -430)),
        Asked(View(Place.Park, Mood.Evening, 1.2f, 0, 60, Spot("stage", -40, 40, 1040, 780, Pic(Stage, -20, 10, 980), []), WithPillow(-730), Standing("boat", "⛵", 730, 440)),
            "He wants to lie down behind the red curtain.", "stage", "On the stage! And now the lamps are coming on.",
            Show(1.1f, 0, Friend("bear", 0, Pose.SleepInBed, 1.7f, -400))).Or("🚗"),
        Asked(Show(1.2f, -480, Friend("bear", -480, Pose.SleepInBed, 1, -400), Spot("microphone", 190, -60, 400, 700, Mic(190, 1.8f), []), Standing("drum", "🥁", 640, 430)),
            "What makes Bear as loud as a lion?", "microphone", "The microphone! The hats are flying again.",
            Stalls(Seated("owl", -600, Pose.Ears, Feeling.Scared), Seated("grandma", 0, Pose.Ears, Feeling.Scared), Seated("pip", 600, Pose.Ears, Feeling.Scared), Hat("🎩", -600, 130, -790, 230, .2f, 260), Hat("👒", 600, 130, 800, 260, .3f, 260), Snores(0, 390))).Or("🎻"),
        Asked(Show(1.2f, -780, Friend("bear", -770, Pose.SitOnTheGround, 1).Feels(Feeling.Asleep).Wears(Clothes.Pyjamas),
                Two("concert", -310, Friend("panda", -105, Pose.Drum, .8f), Friend("mei", 125, Pose.PlayTheViolin, .85f)),
                Two("match", 180, Friend("fox", -115, Pose.Run, .8f).FacingRight(), Friend("jun", 115, Pose.Kick, .85f)),
                Two("dance", 670, Friend("rabbit", -115, Pose.Dance, .8f), Friend("pip", 115, Pose.Dance, .85f))),
            "Bear is snoring to the music. Where is the concert?", "concert", "Here's the concert. Wake up, Bear! You're a star!",
            Show(1.6f, 0, Friend("bear", 0, Pose.Head, 1.7f, -540).Feels(Feeling.Surprised).Wears(Clothes.Pyjamas), Pic("💐", -600, 500, 380).Moves(-600, -200, .1f, .8f), Pic("💐", 600, 500, 380).Moves(600, -200, .3f, .8f), new Confetti())));

    /// <summary>Two friends who do something together.</summary>
    static Node Two(string name, float x, Node one, Node other) => Spot(name, x, -150, 400, 400, AsOne(one, other).Sized(.84f).At(x, Ground * .16f), []);

    /// <summary>
    /// This is the hero of V4, not a choice: he is a bare Friend without a Spot around him, and the
    /// things to choose from are named beside him. The three questions that use him keep him to the
    /// left of their spots. In the park he goes out to -730, because the stage's spot is 1040 wide
    /// around -40 and reaches to -560. His foot level of -430 suits the views drawn at a scale of
    /// 1.2, so check it before using him in a view with another scale.
    /// </summary>
    static Node WithPillow(float x) => Friend("bear", x, Pose.Hold, 1.3f, -430, "pillow").Feels(Feeling.Tired);

    /// <summary>
    /// Only the place varies, so that the snoring looks the same wherever it is heard. In the
    /// forest it hangs at 360 and 330, up and to the right of the sleeping bear at -330. In the
    /// reply about the microphone the bear isn't in the picture at all: the audience covers its
    /// ears, the hats fly, and this word alone tells that he is still asleep. Without it that joke
    /// has no cause on the page.
    /// </summary>
    static Node Snores(float x, float y) => Text("CHRRR!", 230, x, y, 1100, color: "#FFE27A", weight: 800).Trembles(.1f);

    /// <summary>
    /// The six lines rhyme two by two (sun and one, train and rain, sign and fine), so they move or
    /// change in pairs, each with its own view. The fourth view shows two kinds of weather at once.
    /// A masked group 960 wide around -480 covers the left half, from -960 to 0, with a snowy
    /// forest over the rainy one. Inside the group, zero lies at -480, so At(480, 0) brings the
    /// snowy landscape back to the middle. Both landscapes need the same 1.3, 0 and 60, or the
    /// trees won't meet at the seam.
    /// </summary>
    public Node V5() => Song("fox,mouse", "stadium",
        ("Loud, loud, loud goes the lion in the sun!",
            View(Place.Hills, 1.5f, 0, 60, Pic("☀️", 620, 330, 330), Friend("🦁", -60, Pose.Cheer, 1.7f, -560).Feels(Feeling.Shouts), Near("wildflowers", -760, -380, 760))),
        ("Quiet, quiet, quiet go the mice, every one.",
            View(Place.LivingRoom, Mood.Night, 1.3f, 0, 60, Friend("🐈", 430, Pose.Sleep, 1.9f, -420), AsOne(SideBySide(3, 265).Select((x, i) => Friend("mouse", x - 530, Pose.Hush, .95f, -430).Bobs(0, 50, .2f + i * .3f))))),
        ("Loud is the trumpet, the drum and the train!",
            View(Place.Station, Mood.Evening, 1.3f, 0, 60,
                Pic("🚂", 1350, -30, 800).Moves(560, -30, .2f, 2), Friend("rabbit", -620, Pose.Hold, 1.4f, -460, Trumpet), Friend("panda", -60, Pose.Drum, 1.25f, -440))),
        ("Quiet is the snow, and quiet is the rain.",
            View(Place.Forest, Mood.Rain, 1.3f, 0, 60,
                Group("snow", -480, 0, 960, 1080, new Mask(), AsOne(Landscape(new(Place.Forest, Mood.Snow), 1.3f, 0, 60)).At(480, 0)),
                Friend("snail", -60, Pose.Stand, 1.7f, -430).Feels(Feeling.Content), Pic("☂️", 110, 250, 620), Near("fir snow", -800, 60, 1000))),
        ("Whistle it, whistle it, give me a sign!",
            View(Place.Beach, 1.3f, 0, 60, Whistles("jun", -460, 1.6f, -520), Friend("🐕", 1250, Pose.Run, 1.6f, -420).Walks(430, .3f))),
        ("Can you sing it again, please? This time it's fine!",
            View(Place.Beach, Mood.Evening, 1.5f, 0, 60, Friend("🐕", 60, Pose.Sing, 2, -440), Friend("jun", -640, Pose.Clap, 1.3f, -480), Friend("mouse", 680, Pose.Clap, 1.3f, -430))));

    /// <summary>
    /// The first page has no words and sets the scene; after it the two speak in turn, nine lines
    /// from panda to panda. A speaker's string is a name, with a mood after it where the line needs
    /// one. Zarir's angry, worried and happy lines go through AtHisWindow, where he is placed from
    /// the middle of the room's opening, so x 0 means 200 in the picture. The wall's 22 bricks are
    /// scattered by remainders, not by chance: brick 5 has 1865 % 1810 = 55 and 1255 % 1010 = 245,
    /// so it lies at -845 and 255 on each of these pages.
    /// </summary>
    public Node V6() => TalkInPictures(Page(Place.Street, Mood.Night, Friend("panda", -330, Pose.Sleep, 1.1f), Friend("🦉", 430, Pose.Cheer, 1.1f), Notes(560, 260, 150)),
        ("panda sings", "La, laaa!", Page(Place.Street, Mood.Night, Pic("🌙", 620, 330, 230), Friend("panda", -200, Pose.Sing, 1.25f), Notes(130, 230, 230))),
        ("zarir angry", "That's too loud! I want to sleep.", AtHisWindow(Friend("zarir", 0, Pose.Cheer, 1.5f, -560).Feels(Feeling.Shouts).Wears(Clothes.Pyjamas))),
        ("panda", "La, la.", View(Place.Street, Mood.Night, 1.5f, -100, 60, Friend("panda", 0, Pose.Hush, 1.4f, -480), Pic("🎵", 330, 160, 90))),
        ("zarir worried", "Now it's too quiet. I can't hear the words.", AtHisWindow(Friend("zarir", 0, Pose.Listen, 1.5f, -560).Wears(Clothes.Pyjamas))),
        ("panda", "Like this?", Page(Place.Street, Mood.Night, Friend("panda", 260, Pose.PlayTheGuitar, 1.2f), Friend("🐈", -330, Pose.Sit, 1), Notes(460, 260, 150))),
        ("zarir happy", "Yes! Can you sing it again, please?", AtHisWindow(Friend("zarir", 0, Pose.Clap, 1.5f, -560).Wears(Clothes.Pyjamas))),
        ("panda surprised", "But you want to sleep!", View(Place.Street, Mood.Night, 1.4f, 150, 60, Friend("panda", 0, Pose.Shrug, 1.4f, -460).Feels(Feeling.Surprised))),
        ("zarir tired", "I do. It's a very good lullaby.", Page(Place.Bedroom, Mood.Night, Friend("zarir", 0, Pose.SleepInBed, 1.3f))),
        ("panda tired", "And who can sing for me?", Page(Place.Street, Mood.Night, Friend("panda", -260, Pose.SitOnTheGround, 1.25f).Feels(Feeling.Tired), Pic("🌙", 430, 300, 260))));

    // One sees him from the street, and who sings down there.
    static Node AtHisWindow(Node who) => View(Place.Street, Mood.Night, 1.6f, 0, 0,
        Box(0, 0, 2000, 1140, 0, "#8C6FA8", "#5E4780"),
        AsOne(Enumerable.Range(0, 22).Select(i => Box(-900 + i * 373 % 1810, 500 - i * 251 % 1010, 120, 46, 12, "#A184BC80"))),
        Box(200, 60, 1000, 800, 40, "#FFFFFF", "#D9C7B2"),
        Group("room", 200, 60, 910, 710, new Mask { Radius = 24 }, Landscape(new(Place.Bedroom) { Without = Furnishing.Bed }, .9f, 0, 60), who),
        Box(200, -350, 1100, 60, 20, "#FFFFFF", "#DCCDB4"),
        Friend("panda", -640, Pose.Sing, 1.1f, -740).Floating());

    /// <summary>
    /// The sentences are built as in V2, with done choosing the scene before or after the answer.
    /// In the last one Track and LastWagon must agree. The rails meet at 400 and 30, and a point t
    /// of the way towards us lies 840 * t to the left and 560 * t lower. The departed wagon at 370
    /// and 10 is 30 left and 20 lower, which is t of about .036 on both counts; the near one at 60
    /// and -190 has t of about .4. Move the track, and both wagon places must move with it.
    /// </summary>
    public Node V7() => MissingWords.Tap(Place.Station, "jun",
        new("The old train is coming, and the whole forest is awake. It's …", "loud", "quiet, late", "As loud as a storm. And the cat likes it!", new(Place.Forest, Mood.Night), done =>
            [Flat("rails", 0, -262, 2400, 26, "#7D879C", 0), Pic("🚂", 140, 58, 800).Trembles(.1f), Pic("smoke", -90, 450, 330), done ? Friend("🐈", -560, Pose.Dance, 1.1f) : Friend("rabbit", -580, Pose.Stand, .95f)]),
        new("There is a new train behind them. They can't hear it. It's …", "quiet", "loud, broken", "It's quiet. Oh, there it is!", new(Place.Hills), done =>
            [Flat("rails", 0, -260, 1960, 22, "#7D879C", 0), done ? Pic("scenery/train", -1300, -80, 1700).Moves(-60, -80, .1f, .9f) : Pic("scenery/train", -1480, -80, 1700), Friend("fox", -560, done ? Pose.Shrug : Pose.Listen, 1.2f).Feels(done ? Feeling.Surprised : Feeling.None), Friend("mei", 160, done ? Pose.Laugh : Pose.Eyes, 1.15f)]),
        new("\"Platform two, please!\" Nobody can hear Owl. She needs a …", "microphone", "cup, stage", "A microphone. \"And who has my glasses, please?\"", new(Place.Station, Mood.Evening), done =>
            [Friend("owl", done ? -560 : -300, Pose.Explain, 1.3f).FacingRight(), done ? AsOne(Mic(-160, 1.5f), Friend("mouse", 160, Pose.Shrug, 1).PutsOn("round glasses")) : null]),
        new("They have a guitar, a trumpet and a drum. They're going to a …", "concert", "farm, zoo", "To a concert. But it's starting on the train!", new(Place.Hills, Mood.Evening), done =>
            [
                Box(-170, 10, 1480, 640, 70, "#E5484D", "#A32B38"), AsOne(SideBySide(4, 380).Select(x => Oval(x - 170, -310, 130, 130, "#5E7190", "#2B2350"))),
                AtTheWindow(-640, Friend("panda", 0, Pose.PlayTheGuitar, .82f, -270)), AtTheWindow(-170, Friend("pip", 0, Pose.PlayTheTrumpet, 1, -270)), AtTheWindow(300, Friend("mouse", 0, Pose.Drum, 1.15f, -260)),
                done ? Notes(640, 160, 190) : null,
            ]),
        new("Fox is dancing on the platform. For him it's a …", "stage", "bed, microphone", "A stage! Now the hens want to dance on it, too.", new(Place.Station, Mood.Evening), done =>
            [Friend("fox", -280, Pose.Dance, 1.15f), done ? AsOne(Friend("🐔", 130, Pose.Dance, 1), Friend("🐔", -660, Pose.Dance, 1), Pic("💐", -60, 400, 190).Comes(.2f)) : Friend("pip", 260, Pose.Clap, 1)]),
        new("One long note, and off goes the train! The guard can …", "whistle", "wave, jump", "He can whistle. But the train is leaving without him!", new(Place.Hills, Mood.Snow), done =>
            [Track(), LastWagon(done ? 370 : 60, done ? 10 : -190, done ? .8f : 2.4f), done ? Friend("👮🏻", -300, Pose.Run, .98f).FacingRight().Feels(Feeling.Chews).OnFace(Pic(AtLips, 0, 0, 0), .3f, .95f) : Friend("👮🏻", -520, Pose.PointUp, .98f)]));

    /// <summary>
    /// Whoever looks out is placed from the window's own middle, so callers pass 0 for x and the
    /// group carries them to the right place. Feet at -260 or -270 lie below the lower edge, which
    /// is 220 under the middle, so the mask cuts the legs off and the passenger seems to stand
    /// inside. The light fills the whole opening and must come before who, or it would cover them.
    /// The three windows in V7 are 470 apart and 420 wide, which leaves 50 of red wall between
    /// them.
    /// </summary>
    static Node AtTheWindow(float x, Node who) => Group("window", x, 50, 420, 440, new Mask { Radius = 60 }, Flat("light", 0, 0, 420, 440, "#FFE9B8", 0), who);

    // It runs from near on the left to the hills.
    static Node Track() => AsOne([
        Cut("M -10 0 L 10 0 L -560 560 L -1120 560 Z", 0, "#C3CBDC", "#8E98B0"),
        .. new[] { .06f, .13f, .22f, .34f, .49f, .68f, .9f }.Select(t => Pill("sleeper", -840 * t, -560 * t, 30 + 580 * t, 6 + 40 * t, "#8A5A3C")),
        Cut("M -7 0 L -4 0 L -1000 560 L -1040 560 Z", 0, "#4A5670"), Cut("M 4 0 L 7 0 L -640 560 L -680 560 Z", 0, "#4A5670")]).At(400, 30);

    /// <summary>
    /// The wagon is drawn around its own zero, with the wheels at 12 and the red body from 20 up to
    /// 210, so foot is the height at which it stands on the track. Sized comes before At so that it
    /// grows from that zero and the given place isn't scaled too. At 2.4 the body is 432 wide, and
    /// at .8 it is 144: a third of the size, which together with the higher foot makes the train
    /// look far away.
    /// </summary>
    static Node LastWagon(float x, float foot, float size) => AsOne(
        Pill("wheels", 0, 12, 130, 30, "#3B4A66"), Box(0, 115, 180, 190, 36, "#E5484D", "#A32B38"), Box(0, 140, 120, 90, 18, "#FFF3C4", "#FFD88A"),
        Oval(-58, 50, 28, 28, "#FFFBE0", "#FFC93C"), Oval(58, 50, 28, 28, "#FFFBE0", "#FFC93C")).Sized(size).At(x, foot);
}
