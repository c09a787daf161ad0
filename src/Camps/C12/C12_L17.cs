/*
 * Holds the lesson's words, phrases and places, and builds its pages as trees of nodes. Paint
 * registers drawings under the constant names below when the module loads, and the pages then ask
 * for them by these names. V1 to V9 don't call one another: each returns a complete tree and
 * shares just the constants, the small drawing methods and a few static pictures. The pages with
 * questions first make a part object that knows the answers, then hand it to Scene together with
 * the nodes it works on. There names and positions tie the two together, so both must change at
 * once.
 */
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>Everybody wins something at the garden Olympics, and Snail wins the longest race in history.</summary>
public sealed partial class C12_L17 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The Olympic Games", "🏅");

    /// <summary>
    /// Nine places beside nine Hosts, as many as there are pages from V1 to V9. Keep both arrays at
    /// the same length when a page is added or taken away.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Garden,
        Place.Park,
        Place.Street,
        Place.Theatre,
        Place.SchoolYard,
        Place.Playground,
        Place.Beach,
        Place.Garden,
        Place.Park,
    ];

    public override string[] Hosts => ["owl", "owl", "mei", "bear", "owl", "mei", "pip", "jun", "mouse"];

    /// <summary>
    /// Plain picture names, and constants so that they fit wherever a string is wanted: Medal is
    /// drawn by Pic and also held by a friend, and Skate is even worn by Fox at the end of V5's
    /// story.
    /// </summary>
    const string Medal = "🥇", Skate = "⛸️";

    /// <summary>
    /// The first string is the key by which other code finds the word: Taught in V3 and PictureOf
    /// in heap give just that text. If a word is renamed here, it must be renamed there, and in the
    /// answers of V4 that use it.
    /// </summary>
    public override Word[] Words =>
    [
        new("Olympics", Olympics),
        new("medal", Medal),
        new("archery", Archery),
        new("arrow", Arrow),
        new("soccer", Soccer),
        new("skate", Skate),
        new("athlete", Athlete),
        new("take part", TakePart),
    ];

    public override Phrase[] Phrases => ["Who do you think will win?", "She has won three medals.", ("They take place every four years.", "Olympics")];

    public override Phrase[] Tale => ["The garden games have only one rule: everybody must win something.", "Snail gets gold for the longest race."];

    /// <summary>
    /// Target, SmallFrog and Medals are registered in Paint and drawn by these names later. Inside
    /// V9 a local function is called Medals too and hides this constant, so there Medals means the
    /// function.
    /// </summary>
    const string Target = "rings of a target", BittenMedal = "medal with tooth marks", ChocolateMedal = "medal of chocolate", SmallFrog = "small frog", Medals = "three medals";

    /// <summary>
    /// Names of the word pictures; Paint draws the five that show friends or the stadium. The arrow
    /// lies aslant in its own picture, which is why a level flight to the right needs Turned(-45),
    /// as in Flies. Other angles in the pages are counted from that slant.
    /// </summary>
    const string Olympics = "stadium with a flame",
        Archery = "panda with a bow",
        Arrow = "soft-arrow",
        Athlete = "mei with a number",
        TakePart = "snail lifts a hand",
        Soccer = "jun kicks a ball";

    /// <summary>
    /// Differs from Skate by its first letter alone: this one is Rabbit skating, the other is the
    /// skate itself. V3 shows this one with the word, while Words and the cards of V5 use the
    /// other.
    /// </summary>
    static readonly Sprite skate = Doing("rabbit", Pose.Skate);

    /// <summary>
    /// The runtime calls this before other code of the module is used, so the names are known when
    /// the first page asks for them. It must stay static, without parameters and without a result,
    /// or it won't compile. Sprite.Paint gets lambdas, so the nodes are described here and built
    /// when a lambda is called.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Nobody has hit it yet.
        Sprite.Paint(Target, () => [.. new[] { (580, "#E5484D"), (470, "#FFFFFF"), (360, "#E5484D"), (250, "#FFFFFF"), (140, "#FFD65C") }.Select(ring => Oval(0, 0, ring.Item1, ring.Item1, ring.Item2))]);
        // The stadium is made for a whole page, so it is scaled to .6 and lifted by 30. What still
        // reaches beyond 600 by 560 is cut off by the mask with its round corners.
        Sprite.Paint(Olympics, () => [Group("view", 0, 0, 600, 560, new Mask { Radius = 90 }, Stadium(1, Mood.Day, World("panda", "mei", "rabbit", "zarir")).Sized(.6f).At(0, 30))]);
        // The target comes before the archer, so Panda lies on top where they meet.
        Sprite.Paint(Archery, () =>
        [
            Aim(175, 60, 260), Archer("panda", -150, .9f, -290),
        ]);
        Sprite.Paint(Athlete, () =>
        [
            Runner("mei", 0, 1.05f, -280),
        ]);
        // Snail has no hand, so one hangs over her. She is 270 high around -170 and ends at -35;
        // the hand is 170 high around 60 and begins at -25, which leaves a gap of 10. If she
        // grows, the hand must go up.
        Sprite.Paint(TakePart, () =>
        [
            Friend("rabbit", -190, Pose.Stand, .7f, -280),
            Pic("🐌", 40, -170, 270),
            Pic("✋", 60, 60, 170),
            Friend("fox", 220, Pose.Stand, .7f, -280),
        ]);
        Sprite.Paint(SmallFrog, () => [Pic("🐸", 0, -110, 370)]);
        // One medal above and two below. The lower ones are 280 apart and 340 wide, so they
        // overlap by 60, and being drawn later they also cover the foot of the upper one.
        Sprite.Paint(Medals, () => [.. new[] { (0, 120), (-140, -125), (140, -125) }.Select(at => Pic(Medal, at.Item1, at.Item2, 340))]);
        Sprite.Paint(Soccer, () => [Friend("jun", -90, Pose.Kick, 1.05f, -280), Pic("⚽", 200, -150, 170)]);
    }

    /// <summary>Friends from everywhere, and the flame between them.</summary>
    static Node World(params string[] who) => AsOne([Flame(0, 60, .7f), .. who.Zip(SideBySide(who.Length, 1440f / who.Length), (one, x) => Friend(one, x, Pose.Cheer, 1, -420))]);

    /// <summary>
    /// The sheet is .78 as high as it is wide. Runner asks for 118 times the friend's scale, so at
    /// 1.5 it is 177 wide and about 138 high. Runner also lifts it by 175 times the scale, times
    /// the role's own size divided by .9: a role of size .9 gets exactly 175 at scale 1, and a
    /// taller one carries the number higher.
    /// </summary>
    static Node Seven(float x, float y, float size) => Panel("number", x, y, size, size * .78f, Color.White, Text("7", size * .67f, 0, 0, size, weight: 800));

    /// <summary>Runs with number seven on the chest.</summary>
    static Node Runner(string who, float x, float size, float y = Ground) => AsOne(Friend(who, x, Pose.Run, size, y), Seven(x, y + 175 * size * Role.Of(who).Size / .9f, 118 * size));

    /// <summary>
    /// Each entry pairs spoken lines with the one scene they are spoken in; the last has two
    /// speakers and still one scene. The entries build on each other, so they can't change places
    /// freely: Panda's arrow sticks in the honey pot in the fourth and is still there in the fifth,
    /// and Pip misses Snail before Jun finds her. AsOne around a Select turns a row of pictures
    /// into one node, so that it can stand among single ones.
    /// </summary>
    public Node V1() => Story(
        ([("owl happy", "Welcome to the garden Olympics! They take place every four years.")],
            Stadium(1, Mood.Day, Flame(330, 0, 1.2f), Friend("owl", -420, Pose.Point, 1.45f, -440).FacingRight())),
        ([("pip", "There's only one rule: everybody must win something.")],
            // They hang on the tree like apples.
            View(Place.Garden, Mood.Day, 1.6f, Pic("🌳", 330, 70, 1080), Friend("pip", -430, Pose.Point, 1.5f, -430).FacingRight(),
                AsOne(new[] { (80, 190), (330, 330), (580, 190), (200, 20), (460, 20) }.Select(m => Pic(Medal, m.Item1, m.Item2, 230).Wobbles(6, .2f))))),
        ([("rabbit happy", "I'm skating! Look at me!")],
            View(Place.Garden, 1.7f, 0, 60,
                Oval(0, -330, 1700, 330, "#D9F1FF", "#A5D8F2"), Pic("🧼", -640, -250, 330),
                Friend("rabbit", -330, Pose.Skate, 1.35f, -370).Moves(260, -370, .2f, 2),
                AsOne(new[] { (-380, 60, 190), (640, 130, 260), (760, -160, 170) }.Select(b => Pic("🫧", b.Item1, b.Item2, b.Item3).Bobs(0, 30, .3f))))),
        ([("panda", "Archery! Where did my arrow go?")],
            View(Place.Forest, Mood.Day, 1.3f, HasShot("panda", -480, 1.4f, -440),
                Friend("bear", 430, Pose.Hold, 1.5f, -470, "🍯").Feels(Feeling.Surprised), Pic(Arrow, 195, -140, 330).Turned(-45))),
        ([("bear", "Have I won?")],
            View(Place.Forest, Mood.Day, 1.9f, Friend("bear", -160, Pose.Hold, 1.75f, -600, Medal), Pic("🍯", 640, -190, 480), Pic(Arrow, 425, -110, 380).Turned(-45))),
        ([("jun shouts", "Soccer!")],
            View(Place.Park, Mood.Evening, 1.4f,
                Pic("🥅", 470, -60, 820), Pic("🐸", 470, -190, 400),
                Kicks("jun", -520, 1.4f, -420, 470, 80))),
        ([("mouse shouts", "Hooray! I'm louder than the whole crowd!")],
            Stadium(1.7f, Mood.Evening, Friend("bear", -600, Pose.Ears, 1.3f, -430), Friend("panda", 600, Pose.Ears, 1.3f, -430),
                Friend("mouse", 0, Pose.Cheer, 1.75f, -430), Pic("🚩", -305, 170, 330).Mirrored().Wobbles(10, .2f), Pic("🚩", 318, 170, 330).Wobbles(10, .4f))),
        ([("owl proud", "Everybody has won a medal. The frog has won three medals!")],
            View(Place.River, Mood.Evening, 1.3f, Friend("owl", -740, Pose.Point, 1.15f, -440).FacingRight(), AsOne(Friend("rabbit", 0, Pose.Hold, 1.1f, -440, Medal)).At(-300, 0), Friend("panda", 790, Pose.Hold, 1.1f, -440, Medal), Pic("podium", 260, -170, 640),
                Pic("🐸", 260, 170, 400), AsOne(new[] { (130, 60), (260, 10), (390, 60) }.Select(m => Pic(Medal, m.Item1, m.Item2, 190))))),
        ([("pip worried", "Wait! Where's Snail? Didn't she take part?")],
            View(Place.Garden, Mood.Night, 1.5f, Friend("pip", -300, Pose.Head, 1.7f, -440), Friend("rabbit", 420, Pose.Hold, 1.2f, -440, "🏮").Feels(Feeling.Worried))),
        ([("jun surprised", "She's still running the first race!")],
            Track(Mood.Night, Friend("jun", -560, Pose.UseATelescope, 1.45f, -430).FacingRight(), Lanterns(-180, 280, 720), Snail(620, -170, 290))),
        ([("🐌 happy", "Have I missed much?")],
            Stadium(1.8f, Mood.Evening, Box(-640, 0, 40, 900, 16, "#FFFFFF", "#CBD6F2"), Snail(130, -40, 860), Box(640, 0, 40, 900, 16, "#FFFFFF", "#CBD6F2"), Box(0, -150, 1280, 60, 12, "#F0506A", "#C22F4B"))),
        ([("owl", "Gold, for the longest race in history!"), ("🐌 happy", "Thank you. When are the next games? I should leave now.")],
            Stadium(1.4f, Mood.Day, Friend("owl", -520, Pose.Clap, 1.35f, -440), Champion(200, -90, 800), Pic("🎒", 740, -230, 360), new Confetti())));

    /// <summary>
    /// Three lists of six, matched by position: the word with its sentence and question, the
    /// picture for the sentence, and the picture for the answer. A word added to one needs its
    /// entry in all three. Archery is third in each: first Cat aims, then Flies(-800, 0, 400, 10)
    /// sends an arrow whose centre stops at 10 - 112 = -102, so that its point arrives at 10, close
    /// to the middle of the target at 0. Taught names a word without a picture; Olympics and skate
    /// bring their own.
    /// </summary>
    public Node V3() => TellAndAsk(
    [
        new("Olympics",
            Olympics, "The Olympics take place every four years, and everybody comes.",
            "People from all over the world meet at this flame. Where are they?"),
        Taught("medal", "<by=mei>My cousin has won three medals. She rings when she walks.", "It's gold, and she has won it. What is it?"),
        Taught("archery", "Cat has a bow and an arrow. Her sport is archery.", "The arrow hits the middle. Which sport is it?"),
        Taught("soccer", "Grandma is kicking the ball into the goal. She's playing soccer.", "You kick the ball into a goal. What are you playing?"),
        new("skate", skate, "You skate forwards, and your scarf comes later.", "The lake is frozen. What does Pip love to do?"),
        Taught("athlete", "This athlete trains every day, even on her birthday.", "She's running, and she has number seven. Who is she?"),
    ],
    [
        Stadium(1, Mood.Day, World("🦁", "🐨").Sized(.8f).At(40, -50)),
        Page(Place.Street,
            Friend("👧🏼", 60, Pose.Walk, .95f),
            Pic(Medal, -10, -130, 130).Wobbles(12, .2f),
            Pic(Medal, 65, -160, 130).Wobbles(12, .4f),
            Pic(Medal, 140, -130, 130).Wobbles(12, .6f),
            Pic("🎵", 280, 60, 130).Comes(.6f)),
        Page(Place.Garden,
            Archer("🐱", -250, .9f),
            Aim(230, 30, 400)),
        Page(Place.Park,
            Pic("🥅", 160, -180, 340),
            Kicks("grandma", -230, .85f, Ground, 160, -180, 170)),
        Page(Place.Snow,
            Friend("pip", -260, Pose.Skate, 1.05f).Moves(130, Ground, .1f, 1.2f),
            Pic("🧣", -420, -90, 150).Moves(-110, -90, .4f, 1.3f)),
        Page(Place.Playground,
            Runner("👧🏼", -40, .95f),
            Pic("🎂", 270, -220, 230))
    ],
    [
        // After the race.
        Stadium(1.2f, Mood.Evening, Flame(0, 60, .7f), Friend("🐯", -660, Pose.Cheer, 1, -420), Friend("🐷", -225, Pose.Cheer, 1, -420), Friend("pip", 225, Pose.Cheer, 1, -420), Friend("🐵", 660, Pose.Cheer, 1, -420), new Confetti()),
        View(Place.Bedroom, Mood.Night, 1.3f, Friend("👧🏼", 0, Pose.Hold, 1.4f, -400, Medal).Wears(Clothes.Pyjamas).Feels(Feeling.Proud)),
        View(Place.Garden, Mood.Day, 1.3f, Aim(0, 0, 680), Flies(-800, 0, 400, 10), Pic("🍎", 0, 400, 190).Bobs(0, 60, .6f)),
        View(Place.Park, Mood.Evening, 1.6f, Pic("🥅", 215, -210, 400), Kicks("grandma", -200, 1.05f, -400, 215, -220, 210)),
        View(Place.River, Mood.Snow, 1.3f, Oval(0, -400, 1300, 240, "#D8F5FF", "#8FD3F5"), Friend("pip", -60, Pose.Skate, 1.35f, -390), Friend("🐧", 700, Pose.Lie, 1, -310).Moves(330, -400, .3f, 1)),
        View(Place.Beach, Mood.Evening, 1.3f, Runner("👧🏼", 0, 1.25f, -400), Pic("🐌", 640, -320, 210).Moves(330, -320, .2f, 1.8f)),
    ]);

    /// <summary>
    /// The order is part of V5's working, because place and company go by index. The place on the
    /// shelf is the index modulo 4, so bow (0) and skates (4) share one, as do ball and cup, ice
    /// and arrow, medal and goal. Two that share a place must not be shown together, and moving an
    /// entry also changes what the index pairs in V5 mean.
    /// </summary>
    static readonly (string Name, Sprite Picture)[] heap =
    [
        ("bow", "🏹"),
        ("ball", "⚽"),
        ("ice", "🧊"),
        ("medal", PictureOf("medal")),
        ("skates", Skate),
        ("cup", "🏆"),
        ("arrow", PictureOf("arrow")),
        ("goal", "🥅"),
    ];

    /// <summary>
    /// Asks for something that can be found on a page. A right choice changes that page: Instead
    /// takes one piece away, and the pieces that follow it in the same Spot come in its place.
    /// </summary>
    public Node V4()
    {
        // These are kept in variables because each is used twice: once as a piece of its page, and
        // once as the of in an Instead. It has to be the same node both times, or the old piece
        // would stay beside the new one. Cheetah and Kangaroo wear 2 and 3, which leaves 1 for
        // Snail. The four rows of flags are shifted by 40 and 25 each, from x -60 to 60 and from y
        // -250 to -175, so that every colour can be seen.
        Node tiger = Friend("🐯", -740, Pose.Think, 1.15f, -400), pip = Friend("pip", -560, Pose.Beg, 1.5f, -400),
            teams = AsOne(Friend("🐶", -610, Pose.Jump, 1.05f, -400), Friend("🐱", 610, Pose.Jump, 1.05f, -400)),
            start = AsOne(Pic("🐆", -730, -170, 480), Number("2", -713, -153, 100), Pic("🦘", -330, -120, 540), Number("3", -339, -93, 92)),
            flags = AsOne([.. new Color[] { "#F25C6E", "#3E9BE8", "#F5B83D", "#57B85C" }.Select((c, i) => Herd(Dyed("🚩", c), 12, -60 + i * 40, -250 + i * 25, 1900, 170)), Friend("owl", -700, Pose.Cheer, 1.2f, -400)]);
        // The second argument of a page is the answer and must be the name of one Spot on it;
        // Spots with other names, such as cheers or sleeper, are wrong choices. The last string is
        // said after the right one. AsOne stands at 0, 0, so Moves on a group is a shift and not a
        // place: Snail is drawn at 190 and Moves(-40, 0) brings her to 150, with her number still
        // on her shell.
        return AskOnPages(Place.Theatre, "owl",
            new QuestionPage("It's thin, and it flies to the middle of the circle.", "arrow", View(Place.Garden, Mood.Day, 1.5f,
                tiger,
                Other("frisbee", "🥏", -70, -250, 290), Other("ski", "🎿", 240, -250, 290),
                Spot("arrow", -380, -250, 320, 330, Pic(Arrow, -380, -250, 325), Aim(560, 40, 620), new Instead { of = tiger }, Friend("🐯", -660, Pose.Cheer, 1.2f, -400), Flies(-500, 40, 440, 560))), "The arrow! It has hit the middle."),
            new QuestionPage("It's gold, it's round, and it's too heavy for Pip.", "medal", View(Place.Playground, Mood.Day, 1.5f,
                pip, Table(330, -410, 900, 270, "#E0566B"),
                Other("biscuit", "🍪", 620, 0, 300),
                Spot("medal", 160, 60, 420, 440, Pic(Medal, 160, 60, 440), new Instead { of = pip }, Friend("pip", -520, Pose.Lie, 1.4f, -400), Pic(Medal, -470, -150, 520))), "What a big medal! Where's Pip?").Or(Arrow, "⚽"),
            new QuestionPage("Only their feet may touch the ball. What are they playing?", "soccer", View(Place.Park, Mood.Day, 1.3f,
                teams,
                Other("tennis", "🎾", 300, -265, 270), Other("basketball", "🏀", -300, -265, 270),
                Spot("soccer", 0, -240, 338, 338, Pic("⚽", 0, -240, 338), Pic("🥅", -730, 40, 560), Pic("🥅", 730, 40, 560), new Instead { of = teams },
                    Friend("🐱", 730, Pose.SitOnTheGround, 1.15f, -400).Feels(Feeling.Asleep), Kicks("🐶", -420, 1.3f, -400, 730, 170))), "Soccer! Goal! Wake up, Cat."),
            new QuestionPage("Cheetah and Kangaroo are ready. Who else is taking part?", "take part", Track(Mood.Evening,
                start,
                Spot("cheers", 730, -170, 320, 400, Friend("bear", 730, Pose.Hold, .75f, -370, "🚩"), AsOne()),
                Spot("waves", 400, -170, 320, 400, Friend("owl", 400, Pose.Hold, .75f, -370, "🚩")),
                Spot("take part", 50, -230, 320, 320, AsOne(Pic("🐌", 50, -240, 340), Number("1", 100, -206, 96)), new Instead { of = start },
                    AsOne(Pic("🐌", 190, -210, 400), Number("1", 250, -170, 110)).Moves(-40, 0, .2f, 3), Pic("💨", -700, -180, 480), Pic("💨", -240, -180, 480))), "Snail is taking part! Where are the others?"),
            new QuestionPage("Athletes from two hundred countries are meeting here.", "Olympics", View(Place.Hills, Mood.Evening, 1.3f,
                flags,
                Other("fountain", "⛲", -360, -210, 380), Other("circus", "🎪", 370, -210, 380), Other("tent", "⛺", 750, -210, 380),
                Spot("Olympics", 0, -200, 380, 410, Flame(0, -195, .57f), new Instead { of = flags }, Stadium(1, Mood.Day, World("🦁", "🐨", "🐯", "🐵")))), "The Olympics! Everybody is here."),
            new QuestionPage("He's trained for four years, and now his lace is undone!", "athlete", Track(Mood.Day,
                Spot("sleeper", -520, -100, 480, 600, Friend("bear", -520, Pose.SitOnTheGround, 1.05f, -400).Feels(Feeling.Asleep), AsOne()),
                Spot("athlete", 330, -60, 560, 700, AsOne(Friend("🐷", 330, Pose.Stand, 1.35f, -400).Feels(Feeling.Surprised), Lace(385, -372)),
                    AsOne(Runner("🐷", 330, 1.4f, -400), Lace(480, -330)).Moves(160, 0, .1f, 1.5f))), "Run, athlete! Your lace is running, too.").Or(Doing("fox", Pose.Run), Doing("rabbit", Pose.Jump)));
    }

    // One end still hangs in the shoe.
    static Node Lace(float x, float y) => AsOne(Stroke("M 0 0 C 30 60 90 50 110 10 S 170 -30 200 0", 16, "#FFD23F", "#E0A21F").At(x, y), Stroke("M 0 0 C -10 50 -60 60 -70 20", 16, "#FFD23F", "#E0A21F").At(x, y));

    /// <summary>
    /// Asks for two things at a time, which are taken from a shelf. An answer is two names from
    /// heap with a comma between them, and a friend who waits for them uses them when both are
    /// there. Wants builds the page of one question, and its number is the index in asked, so the
    /// four calls below must follow that order.
    /// </summary>
    public Node V5()
    {
        (string Written, string Answer, string Told)[] asked =
        [
            ("two things for Panda's sport", "bow,arrow", "Without an arrow a bow is only a bad guitar."),
            ("two things for Jun's team", "ball,goal", "One is round, and one is always in the wrong place."),
            ("two things for skating", "skates,ice", "First the ice, then the skates, please!"),
            ("two things for the winner", "medal,cup", "The medal is as big as Mouse, and the cup is her hat."),
        ];
        // The four places on the shelf. The cards are 340 high, so those above end at 175 - 170 =
        // 5 and those below at -195 - 170 = -365, while the planks that Wants draws have their
        // tops at 6 and -367. If a height or a card's size changes, the planks must move too, or
        // the things will float.
        const float left = 130, right = 610, above = 175, below = -195;
        (float X, float Y)[] lying = [(left, above), (right, above), (left, below), (right, below)];
        // cards and cardTransList both come from heap in its order, so index i means the same
        // thing in both. The part must be complete before Wants is called, because Wants looks
        // through cardTransList for the cards named in the answer and gives those very nodes to
        // Instead.
        var part = new C12_L17_V5
        {
            rightClip = "fx:right",
            problems = [.. asked.Select(a => Ask(a.Told, a.Answer))],
            cards = [.. heap.Select(h => new Card { _identifier = h.Name, _sprite = h.Picture })],
            cardTransList = [.. heap.Select((h, i) => Findable(h.Name, h.Picture, lying[i % 4].X, lying[i % 4].Y, 340))],
        };
        // Who waits for two things takes them from the shelf.
        Node Wants(int i, Backdrop place, Node waits, params Node[] has) => Later(AsOne(
            Landscape(place, 1.3f, 0, 60),
            Until(waits, [.. part.cardTransList.Where(card => asked[i].Answer.Names(card.Name)).Select(card => AsOne(new Instead { of = card })), .. has]),
            Box(-140, -90, 40, 700, 12, "#B97B45", "#8D5A2E"), Box(880, -90, 40, 700, 12, "#B97B45", "#8D5A2E"), Plank(370, -12, 1060, 36), Plank(370, -385, 1060, 36),
            Panel("written", 250, 450, 1100, 130, "#FFF6E0", Text(asked[i].Written, 78, 0, 0, 1060, weight: 800))));
        // The cards are listed after the question pages, so they lie on the shelf and not behind
        // it. The index pairs for FewAtOnce fit the places: with bow (0) and arrow (6), the pair
        // 1,7 adds ball and goal, and modulo 4 that makes 0, 2, 1 and 3, so nothing lies on
        // anything else. The other three pairs fit their questions in the same way. The scenes
        // given to After tell how the heap came about.
        return On(Place.SchoolYard, Scene(part,
        [
            Named("Questions", new Node { With =
            {
                Wants(0, new(Place.Garden), Friend("panda", -560, Pose.Beg, 1.3f, -400),
                    Friend("panda", -560, Pose.PlayTheGuitar, 1.3f, -400, "🏹").Feels(Feeling.Laughs), Pic(Arrow, -800, 260, 260).Turned(-70), Pic("🎵", -330, 330, 170).Comes(.5f)),
                Wants(1, new(Place.Park), Friend("jun", -560, Pose.Beg, 1.25f, -400),
                    Friend("jun", -560, Pose.Kick, 1.25f, -400).Feels(Feeling.Surprised), Pic("🥅", -560, 230, 460).Turned(8).Wobbles(4, .3f), Pic("⚽", -280, -290, 200).Bobs(0, 160, .3f)),
                Wants(2, new(Place.Snow), Friend("penguin", -560, Pose.Beg, 1.25f, -400),
                    Oval(-560, -400, 820, 130, "#C9EBFF", "#8CCBF0"), Friend("penguin", -640, Pose.Skate, 1.25f, -400).Moves(-480, -400, .2f, 1.5f)),
                Wants(3, new(Place.Theatre), AsOne(Pic("podium", -560, -220, 640), Friend("mouse", -560, Pose.Beg, 1.1f, -110)),
                    Pic("podium", -560, -220, 640), Friend("mouse", -560, Pose.Cheer, 1.1f, -110), Pic(Medal, -560, 50, 330), Pic("🏆", -560, 365, 200).Turned(180), AsOne(new Confetti())),
            } }.Fill()),
            FewAtOnce.Of(part.cardTransList, null, 4, "1,7", "2,4", "3,5", "0,6"),
            .. part.cardTransList,
        ])).After(
            ([("owl surprised", "The sports box has fallen over.")],
                Page(Place.SchoolYard,
                    Friend("owl", -600, Pose.Head, 1.3f), SportsBox.At(560, -70).Turned(-12),
                    Pic("🏹", 700, 40, 420).Turned(-12), Pic(Skate, 470, 90, 260).Turned(-30),
                    AsOne(new[] { ("🏀", 560, -150, 280), ("⚽", 290, -220, 270), ("🏐", 780, -220, 260), ("⚽", 20, -290, 230), ("🏈", -230, -320, 190) }.Select(b => Pic(b.Item1, b.Item2, b.Item3, b.Item4).Bobs(0, 70, .1f))))),
            ([("owl worried", "Bows, balls and skates: all in one heap!")],
                View(Place.SchoolYard, Mood.Day, 1.6f,
                    Friend("owl", 740, Pose.Shrug, 1.2f, -430),
                    Pic("🏹", -160, 200, 620).Turned(-35),
                    AsOne(new[] { ("🏀", -370, 0, 340), ("🏐", 130, 20, 340), ("⚽", -130, -30, 380), (Skate, -600, -230, 420), ("🏐", -280, -240, 360), ("⚽", 40, -240, 360), (Skate, 340, -220, 420) }.Select(b => Pic(b.Item1, b.Item2, b.Item3, b.Item4).Floating())),
                    Pic("🏹", 300, -60, 480).Turned(60))),
            ([("owl", "And Fox is somewhere under it.")],
                Page(Place.SchoolYard,
                    Friend("owl", -600, Pose.Head, 1.3f),
                    // Only two ears and a tail look out of the mountain.
                    SportsBox.At(560, -60).Turned(-7),
                    Pic("🏹", 730, 60, 420).Turned(25), Pic("🏹", 800, 0, 420).Turned(50), Tail.Mirrored().At(280, -90), Group("ears", 450, 55, 460, 150, new Mask(), Friend("fox", 0, Pose.Stand, 1.15f, -615).Meant()),
                    AsOne(new[] { ("🏀", 640, -150, 290), ("⚽", 200, -210, 290), ("🏐", 800, -210, 270), ("🏈", 20, -310, 180), ("⚽", 440, -170, 420), (Skate, 650, -270, 310), (Skate, -90, -330, 240) }.Select(b => Pic(b.Item1, b.Item2, b.Item3, b.Item4))))),
            ([("fox shy", "I only wanted to tidy up."), ("fox laughs", "Then it tidied me.")],
                Page(Place.SchoolYard, Friend("fox", 0, Pose.SitOnTheGround, 1.4f, wears: Skate), Pic("⚽", -460, -270, 200), Pic("🏹", 460, -220, 280))));
    }

    /// <summary>
    /// A property that builds a new box each time it is read. Two scenes of V5's story place and
    /// turn it differently, and with one shared node they would disturb each other.
    /// </summary>
    static Node SportsBox => AsOne(Box(0, 0, 700, 620, 30, "#6B4426", "#4A2D18"), Plank(0, 300, 760, 60), Plank(-330, 0, 60, 620), Plank(330, 0, 60, 620));

    /// <summary>
    /// Gives prizes to winners: an answer names first who gets something and then what, as in
    /// Mei,gold. The first three cards are the friends and the last three the prizes, and the code
    /// below cuts the array at 3. A fourth friend would therefore need both slices, the places and
    /// the counts in FewAtOnce changed.
    /// </summary>
    public Node V6()
    {
        (string Name, Sprite Picture)[] cards =
        [
            ("Mei", Doing("mei", Pose.Run)),
            ("Bear", Doing("bear", Pose.Cheer)),
            ("Frog", SmallFrog),
            ("gold", Medal),
            ("three medals", Medals),
            ("a sandwich", "🥪"),
        ];
        (string Line, string Answer, string Told, Node Seen)[] asked =
        [
            ("<by=jun>She ran faster than the wind. Give her one gold medal!", "Mei,gold", "<by=jun>Mei has won gold!",
                Track(Mood.Day, Friend("mei", 0, Pose.Cheer, 1.75f, -520), Pic(Medal, 0, -80, 270), new Confetti())),
            ("She jumped three times. Give her a medal for each jump!", "Frog,three medals", "She has won three medals, and now she can't jump.",
                Pond(Friend("bear", -520, Pose.Pull, 1.3f, -420).AtIt(), ThreeMedals(280, -70, 700))),
            ("He's strong, and he's hungry. Give him his lunch!", "Bear,a sandwich", "Bear has lifted a sandwich.",
                View(Place.Theatre, Mood.Day, 1.2f, Friend("bear", 0, Pose.Cheer, 1.1f, -440).Feels(Feeling.Effort), Pic("🥪", 0, 315, 370).Bobs(0, 20, .2f))),
        ];
        // The names on these cards are the words used in the answers, capitals and the article in
        // a sandwich included. The nodes for them are made below and put in afterwards.
        var part = new C12_L17_V6
        {
            rightClip = "fx:right",
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer).Reply(a.Told))],
            cards = [.. cards.Select(c => new Card { _identifier = c.Name, _sprite = c.Picture })],
        };
        // Who has won stands where it happened, and what there is to win lies on the table.
        Node[] who = [.. cards[..3].Select((c, i) => Group(c.Name, -760 + i * 290, -160, 290, 520, new Shape { Color = Color.Clear }, RightMark(290, 520), Pic(c.Picture, 0, 0, 520), WrongSign(300)))], what = [.. cards[3..].Select((c, i) => Findable(c.Name, c.Picture, 200 + i * 295, 0, 290))];
        // Friends first and then prizes, which is the order of part.cards, so the same index means
        // the same card in both. The friends stand at -760, -470 and -180, and the prizes lie at
        // 200, 495 and 790, with the table's middle under the second one.
        part.cardTransList = [.. who, .. what];
        // The three grounds follow the questions: the track for Mei, the pond for Frog and the
        // theatre for Bear, and the answer pictures show the same places. Friends and prizes have
        // a FewAtOnce each, with 3 at once, so neither kind can push out the other. The answers
        // stand last and so cover the cards and the table.
        return On(Place.Garden, Scene(part,
        [
            WithEachQuestion(Track(Mood.Day), Pond(), View(Place.Theatre, Mood.Day, 1.2f)),
            Table(495, -410, 900, 270, "#E0566B"),
            FewAtOnce.Of(who, atOnce: 3),
            FewAtOnce.Of(what, atOnce: 3),
            .. part.cardTransList,
            Named("answers", new Node { With = { asked.Select(a => Later(a.Seen)) } }.Fill()),
        ])).After(new C12_L17_V6_Intro(),
            ([("mei proud", "I ran faster than the wind. It was in front of me only once.")],
                Track(Mood.Day, Pic("🌬️", -60, 130, 480).Moves(-420, 130, .2f, 2.2f), Friend("mei", -640, Pose.Run, 1.6f, -460).Moves(330, -460, .2f, 2.2f))),
            ([("bear chews", "I lifted a hundred kilos, and then my lunch.")],
                View(Place.Theatre, Mood.Day, 1.2f, Lifter(-160), Pic("🥪", 620, -210, 420))),
            ([("🐸 proud", "Croak.")],
                Pond(ThreeMedals(0, 0, 900))));
    }

    /// <summary>Bear lifts a hundred kilos.</summary>
    static Node Lifter(float x) => AsOne(
        Box(x, 195, 1000, 26, 12, "#C9D2E6", "#7C88A6"), Friend("bear", x, Pose.Cheer, 1.3f, -440).Feels(Feeling.Effort),
        AsOne(new[] { -1, 1 }.Select(side => AsOne(Box(x + side * 470, 195, 120, 340, 40, "#5B6FA8", "#34427A"), Text("50", 80, x + side * 470, 195, 160, color: Color.White, weight: 800)))));

    /// <summary>
    /// The medals go by fractions of the frog's size, so they fit a small frog and a big one. At 0,
    /// 0 with size 900 they are 324 wide, at x -243, 0 and 243; the outer ones hang at y -243 and
    /// the middle one at -306, as on a round belly.
    /// </summary>
    static Node ThreeMedals(float x, float y, float size) => AsOne(
        [Pic("🐸", x, y, size), .. new[] { -1, 0, 1 }.Select(i => Pic(Medal, x + i * size * .27f, y - size * (i == 0 ? .34f : .27f), size * .36f))]);

    /// <summary>
    /// Tells about a sack race through questions that share one set of buttons. Answers are
    /// numbers: 0 is Rabbit, 1 is Fox, 2 is yes, 3 is no and 4 is perhaps, and they must agree with
    /// the numbers given to Button below. The first five questions need just 0 and 1, and the last
    /// three need 2, 3 and 4.
    /// </summary>
    public Node V7()
    {
        // Said after a wrong choice, the same for all questions; the reply to a right one stands
        // with its question.
        const string wrong = "No! Listen again.";
        // From the farm the race leads down to the sea, and Fox sleeps until the stars are out.
        static Node Late(Mood hour, params IEnumerable<IPiece?> with) => View(Place.Beach, hour, 1.3f, with);
        // A pale oval with an edge. Jun's thought is made of three: two small ones that grow on
        // their way up from his head, and a big one with room for the picture.
        static Node Bubble(float x, float y, float width, float height) => Oval(x, y, width, height, Color.White, "#EEF5FF").Edged(10, "#A9C6EC");
        // The sack's height is worked out from its size so that its foot stays on the ground: the
        // centre lies 280 times the size above -400. At size 1 that is -120, and at .75 it is
        // -190. The friend's own place is counted from the sack, so x 0 is its middle and the
        // friend moves with it.
        static Node Sacked(string who, float x, float size, Pose does = Pose.Cheer) => InSack(x, 280 * size - 400, size, Friend(who, 0, does, 1.15f, -210));
        // Stands on the ground by the same sum as Sacked. The sleep sign is outside the sack and
        // isn't scaled: it hangs 290 to the right at height 270 for a small sack and a big one, so
        // look at it when the size changes.
        static Node Snores(float x, float size = 1) => AsOne(InSack(x, 280 * size - 400, size, Friend("fox", 0, Pose.Stand, 1.15f, -210).Feels(Feeling.Asleep)), Pic("💤", x + 290, 270, 200).Wobbles(6, .3f));
        (string Line, int Answer, string Right, Node Seen)[] asked =
        [
            ("Who does Jun think will win?", 0, "Rabbit! She jumps all day.",
                View(Place.Farm, Mood.Day, 1.3f,Friend("jun", -680, Pose.Think, 1.25f, -400), Bubble(-470, 250, 60, 50), Bubble(-390, 290, 90, 75), Bubble(20, 190, 700, 560), Until(Pic("❓", 20, 190, 330), Friend("rabbit", 20, Pose.Jump, .75f, 0)))),
            ("Whose name did Mouse whisper?", 1, "Fox! Can you hear him snoring?",
                View(Place.Farm, Mood.Day, 1.3f,Until(AsOne(Friend("mouse", -460, Pose.Whisper, 1.7f, -400), Friend("pip", 120, Pose.Listen, 1.35f, -400)), Friend("mouse", -640, Pose.Ears, 1.5f, -400), Snores(60, 1.1f)))),
            ("Ready, steady, go! Who hasn't heard it?", 1, "Fox! Rabbit is hopping, and he's dreaming.",
                Track(Mood.Day, Until(AsOne(Sacked("rabbit", -600, 1, Pose.Stand), Snores(0, .9f)), Snores(-620, .8f), Pic("💨", -230, -120, 300), Sacked("rabbit", 130, 1).Moves(0, 50, .1f, .5f)))),
            ("One sack is rolling. Who's still standing?", 0, "Rabbit! And Fox is crossing the line in his sleep.",
                View(Place.Mountains, Mood.Day, 1.2f, Flat("post", 340, -110, 30, 620, Color.White, 8), Pic("🏁", 340, 250, 220), Until(
                    AsOne(Tail.At(-470, -160), InSack(-600, -150, 1).Turned(-80), Sacked("rabbit", 60, .75f, Pose.Stand)),
                    Sacked("rabbit", -620, .75f, Pose.Head), InSack(-500, -200, .72f, Friend("fox", 0, Pose.Stand, 1.15f, -210).Feels(Feeling.Asleep).Floating()).Turned(-80).Moves(40, -200, .1f, 1.2f), Pic("💤", 130, 140, 190).Comes(1.2f)))),
            ("And who jumped too far?", 0, "Splash! Rabbit didn't stop at the finish.",
                View(Place.Sea, Mood.Day, 1.3f, Until(
                    AsOne(Friend("rabbit", 60, Pose.Stand, 1.5f, -960).Meant(), Pic("💦", 300, 0, 200)),
                    Friend("rabbit", 60, Pose.Cheer, 1.5f, -560).Feels(Feeling.Laughs), Pic("💦", -270, 230, 270).Comes(.1f), Pic("💦", 240, 180, 270).Comes(.3f)), Flat("water", 0, -440, 2000, 420, "#4FB4EA", 0),
                    Oval(-760, -420, 960, 360, "#F6DDA0", "#E3BE78"), Snores(-640, .75f))),
            ("Has Fox won?", 2, "",
                Late(Mood.Evening, Flat("ribbon", -60, -60, 1900, 50, Color.Red, 10), Until(Snores(-120, 1.1f), Snores(-120, 1.1f), Pic(Medal, -120, -60, 260).Comes(.1f), AsOne(new Confetti())))),
            ("Does he know it?", 3, "",
                Late(Mood.Night, Snores(-10, 1.1f), Pic(Medal, -10, -60, 260), Until(Friend("owl", -640, Pose.Clap, 1.25f, -400), Friend("owl", -640, Pose.PlayTheTrumpet, 1.25f, -400, "🎺"), Pic("🎶", -240, 330, 260).Comes(.2f)))),
            ("What a big sack! Is Fox in it?", 4, "",
                View(Place.Farm, Mood.Day, 1.3f,Until(AsOne(Friend("rabbit", -600, Pose.Think, 1.25f, -400), Pic(ClosedSack, 60, -80, 660).Wobbles(5, .3f), Pic("❓", 60, 330, 210)),
                    Friend("rabbit", -760, Pose.Laugh, 1.1f, -400), InSack(0, -90, 1.1f, Pic("🐌", 20, 130, 600).Floating()).Bobs(0, 120, .3f)))),
        ];
        // The answer's number is turned into text because it is compared with names: answer 1
        // becomes the string 1, and that is what the Fox button is called below.
        var part = new C12_L17_V7 { commonAnswer = true, problems = [.. asked.Select(a => AskAndReply(a.Line, $"{a.Answer}", a.Right, wrong))] };
        // Made before the buttons, because each of them keeps a reference to it, and the same node
        // goes into the scene. All the question pictures are wrapped in Later, the first one too,
        // and so is the panel, since the talk before the race comes first.
        var pictures = Later("QuizPanel", new Node { With = { asked.Select(a => Later(a.Seen)) } }.Fill());
        // Not static like the helpers above, because it uses part and pictures; both must exist
        // before the first button is made.
        Node Button(int number, string word, float y, Color color, Sprite picture, float height = 160)
        {
            // A click goes to the part, which knows the questions. The part itself gets no list of
            // buttons here, so without this call a button would have no link to it.
            var button = AnswerButton(word, 670, y, 530, height, color, picture).Calls(part.OnButtonClick);
            // Puts the number in place of the name the button came with. The word on it can then
            // change freely, but the number can't, because the problems name their answers by it.
            button.Name = $"{number}";
            // Ties the button's sign for a right answer to the question pictures, so that the
            // Until in the current one can turn to what comes next. It has to be the same pictures
            // node that stands in the scene.
            button["right"].Add(new TellsOn { pictures = pictures });
            return button;
        }

        // First the talk in which Pip asks the others, then the question pictures, and the buttons
        // over them. Rabbit and Fox stand ready in the panel, while yes, no and perhaps wait
        // together in a group wrapped in Later, because the first five questions don't need them.
        // The two sets use the same column at x 670 and would overlap if both were shown.
        return On(Place.Beach, Scene(part,
        [
            .. part.Tells(
                ("pip happy", "Who do you think will win the sack race?", View(Place.Farm, Mood.Day, 1.3f,Friend("pip", -360, Pose.Hold, 1.35f, -400, "🎤"), Friend("jun", 160, Pose.Think, 1.2f, -400), InSack(620, -230, .6f))),
                ("jun", "Rabbit, because she jumps all day.", View(Place.Farm, Mood.Day, 1.3f,Friend("jun", -500, Pose.Point, 1.2f, -400).FacingRight(), Sacked("rabbit", 260, 1.1f).Bobs(0, 60, .1f).Bobs(0, 60, .9f))),
                ("pip", "And what do you think?", View(Place.Farm, Mood.Day, 1.3f,Friend("pip", -260, Pose.Hold, 1.35f, -400, "🎤").FacingRight(), Friend("mouse", 320, Pose.Think, 1.6f, -400))),
                ("mouse shy", "Fox. He's already in the sack, asleep.", View(Place.Farm, Mood.Day, 1.3f,Friend("mouse", -460, Pose.Whisper, 1.5f, -400), Snores(330)))),
            pictures,
            Later("ButtonPanel", new Node { With =
            {
                Button(0, "Rabbit", 140, "#9B6BD6", "🐰", 190),
                Button(1, "Fox", -110, Color.Orange, "🦊", 190),
                Later(Group("others", 0, 0, 0, 0, Button(2, "yes", 240, Color.Green, "👍"), Button(3, "no", 10, Color.Red, "👎"), Button(4, "perhaps", -220, Color.Blue, "🤷"))),
            } }.Fill()),
        ]));
    }

    /// <summary>
    /// Builds a crossword from two descriptions that must agree: grid says which letter stands in
    /// which box, and words says where each word begins and which way it runs. From the grid come
    /// the boxes, the letter cards and one problem per box; from the words come the numbered
    /// buttons and the pictures. The words aren't checked against the letters of the grid, so
    /// compare both by hand after a change.
    /// </summary>
    public Node V8()
    {
        // left and top are the middle of the box in column 0 and row 0, and step leaves 4 between
        // boxes. Rows go down, so y gets smaller: column 4, row 1 lies at 120 + 344 = 464 and 297
        // - 86 = 211. The fifth of the nine columns is thus at 464, the middle of the paper drawn
        // under them.
        const float size = 82, step = size + 4, left = 120, top = 297;
        // A dot means no box. Columns and rows count from 0, and words that cross share a box: the
        // s at column 4, row 1 begins both skate and stadium. Capitals matter, because the O of
        // Olympics becomes a letter of its own.
        string[] grid =
        [
            "........m",
            "s...skate",
            "o...t.r.d",
            "c.b.a.r.a",
            "crowd.o.l",
            "e.w.i.w..",
            "r...u....",
            ".Olympics",
        ];
        (string Word, string Clue, int Column, int Row, bool Down, Node Seen)[] words =
        [
            ("skate", "What can Dad do on the ice?", 4, 1, false, View(Place.Snow, Mood.Day, 1.5f,
                Oval(-560, Feet, 860, 170, "#D9F1FF", "#8FD3F5"), Until(Friend("dad", -560, Pose.Skate, 1.1f, Feet),
                Friend("dad", -740, Pose.SitOnTheGround, 1.2f, Feet).Feels(Feeling.Laughs).Moves(-520, Feet, .1f, 1), Pic("💫", -520, 330, 230).Comes(.9f)))),
            ("bow", "Panda's arrow can't fly by itself. What's missing?", 2, 3, true, View(Place.Forest, Mood.Day, 1.3f, Until(
                AsOne(Friend("panda", -680, Pose.Shrug, 1.2f, Feet), Pic(Arrow, -330, 0, 380).Turned(20)), Archer("panda", -680, 1.2f, Feet), Snail(-300, -290, 280)))),
            ("Olympics", "They take place every four years. What are they?", 1, 7, false, Stadium(1, Mood.Day, Flame(-660, -20, 1), Until(
                Pic("🥚", -330, -250, 300).Wobbles(6, .2f), Friend("pip", -340, Pose.Cheer, 1.25f, Feet)))),
            ("crowd", "So many friends in one place! What do we call that?", 0, 4, false, View(Place.Playground, Mood.Evening, 1.3f, Until(
                Crowd(Pose.Stand), Crowd(Pose.Cheer), Pic("🐭", -550, 440, 170).Comes(.3f)))),
            ("arrow", "It has feathers, but it isn't a bird. What is it?", 6, 1, true, View(Place.Party, Mood.Day, 1.3f, Until(
                AsOne(Pic("🎂", -550, -90, 660), Pic(Arrow, -400, 180, 420).Turned(180)),
                Pic("🍰", -750, -130, 400), Pic("🍰", -350, -130, 400), Pic(Arrow, -550, 0, 440).Turned(135)))),
            ("medal", "Duck has won it, and Bird wants it, too! What is it?", 8, 0, true, View(Place.River, Mood.Day, 1.3f, Until(
                AsOne(AsOne(Friend("duck", 0, Pose.Hold, 1.3f, Feet, Medal).Feels(Feeling.Proud)).At(-670, 0), Pic("🐦‍⬛", -320, 250, 300)),
                Friend("duck", -670, Pose.Head, 1.3f, Feet).Feels(Feeling.Surprised), AsOne(Pic("🐦‍⬛", -320, 290, 300), Pic(Medal, -320, 110, 210)).Bobs(0, 60, .2f)))),
            ("stadium", "It has grass in the middle, and seats all round. What is it?", 4, 1, true, Stadium(1.3f, Mood.Evening, Until(
                Friend("owl", -560, Pose.Think, 1.3f, Feet), Pic("🐄", -560, -130, 620).Wobbles(3, .2f), Friend("owl", -560, Pose.Head, .7f, 90).Feels(Feeling.Surprised).Meant()))),
            ("soccer", "Grandma is kicking the ball. What's she playing?", 0, 1, true, View(Place.Park, Mood.Day, 1.4f, Until(
                AsOne(Friend("grandma", -740, Pose.Kick, 1.1f, Feet, "empty hands"), Pic("⚽", -420, -60, 220)),
                // A frog keeps the goal, with its mouth.
                Kicks("grandma", -740, 1.1f, Feet, -340, -150, 200), Pic("🐸", -320, -230, 330).Bobs(0, 50, .8f)))),
        ];
        (int Column, int Row, char Letter)[] cells =
            [.. grid.Index().SelectMany(row => row.Item.Index().Where(c => c.Item != '.').Select(c => (c.Index, row.Index, c.Item)))];
        // One box per letter, in the order of cells, which the problems rely on. Its name is
        // column, space, row, such as 4 1, and words and problems find it by that. The light and
        // the letter are both inside from the start but wrapped in Later; the light comes first,
        // so it lies under the letter.
        Node[] slots = [.. cells.Select(c => Group($"{c.Column} {c.Row}", left + c.Column * step, top - c.Row * step, size, size,
            new Shape { Color = Color.White, Radius = 16, Border = 5, BorderColor = "#8FA5C9" },
            Later("light", Flat("", 0, 0, size, size, "#FFE27A", 16)),
            Later("right", Text($"{c.Letter}", 78, 0, 2, size, color: Color.Ink, weight: 800))))];
        // One card for each different letter: 37 boxes need just 18 cards. Order goes by character
        // code, so the capital O comes before the small letters.
        char[] letters = [.. cells.Select(c => c.Letter).Distinct().Order()];
        // A letter's card exists once but belongs in several boxes, so the mode has to let it
        // return after a drop. A problem's answer is the letter and the name of its box, for
        // example s,4 1. Zip pairs cells with slots by index, which works because the slots were
        // made from the cells in that order.
        var part = new C12_L17_V8
        {
            dragMode = ITemDragDropMode.ReturnDragDropTrans,
            slotItemList = slots,
            slotItems = [.. slots.Select(s => new Card { _identifier = s.Name })],
            dragItemList = [.. letters.Select(l => DragCard($"{l}", 106, 106))],
            dragItems = [.. letters.Select(l => new Card { _identifier = $"{l}" })],
            problems = [.. cells.Zip(slots, (c, s) => Ask("", $"{c.Letter},{s.Name}"))],
        };
        // Button i belongs to word i and shows i + 1, and the pictures below use the same index.
        // It stands .82 of a step, about 70, before the first box: to the left of a word that goes
        // across, and above one that goes down. That is why skate and stadium can begin in the
        // same box and still have separate buttons.
        Node[] buttons = [.. words.Select((word, i) =>
        {
            // Collects the word's boxes by name, in reading order: bow starts at column 2, row 3
            // and goes down, so it gets 2 3, 2 4 and 2 5. These are the nodes of slots and not
            // copies, so crossing words hold the same box. First throws if the grid has no box
            // where the word needs one.
            var choose = new V8_Button
            {
                number = i,
                clue = word.Clue,
                sound = Spoken(word.Clue),
                cells = [.. Enumerable.Range(0, word.Word.Length)
                    .Select(n => word.Down ? $"{word.Column} {word.Row + n}" : $"{word.Column + n} {word.Row}")
                    .Select(name => slots.First(s => s.Name == name))],
            };
            // Before the word's first box.
            return Panel(word.Word, left + (word.Down ? word.Column : word.Column - .82f) * step, top - (word.Down ? word.Row - .82f : word.Row) * step, 72, 72, "#FFD65C", choose, Text($"{i + 1}", 56, 0, 0, 72, weight: 800), RightMark(72, 72)).Calls(part.buttonCallBack);
        })];
        // The scene gets these homes and not the bare cards. An array is needed, because the same
        // homes are also given to each picture's WordOfCrossword.
        Node[] homes = [.. part.dragItemList.Select(card => Home(card, -88, 60))];
        // Later pieces lie on top: the pictures at the bottom, then the paper, the boxes, the
        // buttons, and the letter cards last, so that a card isn't hidden by the box it is dragged
        // to.
        return On(Place.Garden, Scene(part,
        [
            Named("pictures", AsOne(words.Select((w, i) =>
            {
                // Joins a picture to its word's button and to the button of the next word.
                // ElementAtOrDefault is needed for the last of the eight, where i + 1 is 8 and
                // plain indexing would throw; that word simply has no next one.
                var picture = AsOne(w.Seen, new WordOfCrossword { button = buttons[i], next = buttons.ElementAtOrDefault(i + 1), letters = homes });
                // The first picture is there at the start, and the others wait for their word.
                return i == 0 ? picture : Later(picture);
            }))),
            // The crossword lies on the picture.
            Box(464, 15, 870, 760, 40, "#FFF9EAF7", "#FCEBCBF7").Edged(14, "#C98E5C"),
            .. slots,
            .. buttons,
            .. homes,
        ]));

        // Three rows of them, on steps.
        static Node Crowd(Pose does) => AsOne(Enumerable.Range(0, 3).Select(row => AsOne([Box(-590, -110 - row * 200, 760, 220, 16, Strong[row].Lighter(.3f), Strong[row]), .. new[] { "🐱", "bear", "🐯", "mei", "panda", "🐵", "jun", "fox", "🦁", "rabbit", "🐷", "pip" }
            .Skip(row * 4).Take(4).Select((who, i) => Friend(who, -870 + i * 185, does, .5f, -row * 200).Floating().Meant())])));
    }

    /// <summary>
    /// Fills gaps in ten sentences. The square brackets mark the words that are left out and are
    /// the right answer, and the array beside them holds three wrong ones. So a sentence needs
    /// exactly that pair of brackets, and its answer must not stand among the wrong words too. In
    /// the pictures, Until takes first what is seen before the answer and then what comes after it.
    /// </summary>
    public Node V9()
    {
        // Silver, gold and bronze, with the gold 60 lower than the others and a little bigger.
        // They are closer together than they are wide, so the gold covers part of the silver, and
        // the bronze part of the gold.
        static Node Medals(float x, float y) => AsOne(Pic("🥈", x - 120, y + 60, 230), Pic(Medal, x, y, 250), Pic("🥉", x + 120, y + 60, 230));
        // A function and not a variable, because the picture is needed twice, standing and moving,
        // and each needs nodes of its own. Animals and numbers are in one group at 0, 0, so
        // Moves(-90, 0) shifts them together and the numbers stay on the shells.
        static Node Shelled() => AsOne(Pic("🐌", -420, -80, 660), Number("1", -315, -10), Pic("🐢", 280, -120, 600), Number("2", 330, -60));
        // The mask makes the arrow stick in the soup. It is 420 high around 150, so it ends at
        // -60; the arrow's picture is 480 high around 90 and would reach down to -150. What lies
        // below -60 is cut off and seems to be under the soup.
        static Node Stuck() => Group("stuck", 190, 150, 600, 420, new Mask(), Pic(Arrow, 0, -60, 480).Turned(215));
        // The more skaters, the closer they stand: 500 apart for two and 450 for three. They are
        // all moved 190 to the left. When the third one comes, the first two change their places
        // as well, which fits because the group is built anew.
        static Node Skaters(params string[] who) => AsOne(who.Zip(SideBySide(who.Length, 600 - 50 * who.Length), (one, x) => Friend(one, x - 190, Pose.Skate, 1.05f)));
        // The scene given right after the place belongs to the end and not to the first sentence.
        // The sentences follow it, and their order is the order in which they are written here.
        var quiz = new CCC().Closes(Place.Park,
            // She leaves for the next ones tonight.
            Track(Mood.Evening, Friend("owl", 620, Pose.Wave, 1.3f, -400), Champion(-160, -60, 860), Pic("🎒", 40, 330, 330).Turned(-8)),
            // Four years are long for a chick.
            ("The [Olympics] take place every four years.", ["archery", "athletes", "medals"],
                Stadium(1, Mood.Day, Flame(-520, 40, 1.1f), Until(Pic("🥚", 130, -190, 420).Wobbles(6, .2f), Friend("pip", 130, Pose.Cheer, 1.7f, -400)))),
            ("Who do you think will [win]?", ["medal", "arrow", "ice"],
                Track(Mood.Day, Until(AsOne(Friend("🐺", -480, Pose.Run, 1.3f), Friend("🦁", 120, Pose.Run, 1.3f)),
                    Friend("🐺", -560, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Surprised), Friend("🦁", 430, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Surprised), Snail(-60, -110, 600), Pic("🏆", -80, 300, 230).Comes(.3f)))),
            ("She has won [three] medals, one of each colour.", ["two", "six", "no"],
                Page(Place.Restaurant, Until(AsOne(Friend("mei", -160, Pose.Stand, 1.5f).Feels(Feeling.Proud), Medals(-160, -110)),
                    AsOne(Friend("mei", -160, Pose.Cheer, 1.5f), Medals(-160, -110)).Bobs(0, 60, .1f).Bobs(0, 60, .8f), Pic("🎵", 200, 260, 230).Comes(.2f), Pic("🎶", -560, 260, 260).Comes(.5f)))),
            ("Everybody may [take part], even with a shell.", ["medal", "soccer", "skates"],
                Page(Place.Garden, Until(Shelled(), Shelled().Moves(-90, 0, .1f, 2), Pic("💨", 690, -190, 260).Comes(.1f)))),
            ("In [archery] you need a bow and a quiet hand.", ["soccer", "skating", "swimming"],
                Page(Place.Forest, Until(AsOne(Archer("🐵", -560, 1.4f).Trembles(), Pic("🎈", 200, 60, 430)),
                    HasShot("🐵", -560, 1.4f), Flies(-260, 40, 420, 200), Pic("💥", 200, 60, 430).Comes(.5f), AsOne(new Confetti())))),
            ("The [arrow] flew past the target and into the soup.", ["medal", "athlete", "skate"],
                View(Place.Kitchen, Mood.Day, 1.5f, AsOne(Until(AsOne(Friend("grandpa", -500, Pose.Head, 1.3f).Feels(Feeling.Surprised), Pic("soup", 180, -130, 700), Stuck(), Pic("💦", 330, 20, 200)),
                    // It has speared a tomato.
                    Friend("grandpa", -500, Pose.Eat, 1.3f, holds: "🥄").Feels(Feeling.Yummy), Pic("soup", 180, -130, 700), Stuck(), Pic("🍅", 245, 190, 150)), Pic(Target, 480, 250, 230)))),
            ("We [skate] on the lake when the ice is thick.", ["kick", "dive", "shoot"],
                Page(Place.Snow, Oval(-100, -360, 1700, 190, "#CBEBFF", "#9AD2F2"), Until(Skaters("bear", "panda"), Skaters("bear", "panda", "🐷").Moves(60, 0, .1f, 1.6f)))),
            ("An [athlete] needs sleep, breakfast and good shoes.", ["arrow", "ice cream", "archery"],
                Page(Place.Bedroom, Until(AsOne(Friend("🐨", -260, Pose.Eat, 1.4f, holds: "🥣"), Pic("👟", 330, -270, 360)), Runner("🐨", -60, 1.5f)))),
            // Eight arms are good for a goalkeeper.
            ("In America football is called [soccer].", ["sock", "supper", "skating"],
                Page(Place.Beach, Pic("🥅", 330, -70, 640), Pic("🐙", 330, -150, 440), Until(AsOne(Friend("grandma", -500, Pose.Stand, 1.25f), Pic("⚽", -150, -220, 330)), Kicks("grandma", -500, 1.25f, Ground, 330, 90, 330)))),
            ("She bit into her gold [medal] and smiled.", ["model", "middle", "meadow"],
                Page(Place.Theatre, Until(Friend("mei", -160, Pose.Hold, 1.5f, holds: BittenMedal).Feels(Feeling.Chews), Friend("mei", -160, Pose.Hold, 1.5f, holds: ChocolateMedal).Feels(Feeling.Laughs)))));
        // Owl's last words go with the closing scene above, where the packed bag lies on the
        // champion's shell; change them together.
        return quiz.Ends("owl", "Snail has packed her bag: \"See you in four years!\"");
    }
}
