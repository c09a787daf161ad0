/*
 * Builds scenes V4 to V9 so that each right answer sets something going in the picture itself.
 * Most are lists of QuestionPage: a line, the name of the answer, a page with named Spots, and a
 * reply. A Spot takes the picture seen while the question stands and then the pieces that follow
 * once it is found, and its name must equal the answer. An Instead among those pieces removes a
 * node that stands elsewhere on the page, so such nodes are kept in variables. V5 fills gaps in
 * sentences, and V7 spells words on a board, with a large page for each.
 */
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

// Each hero is seen where help is needed, and at home.
public sealed partial class C10_L16
{
    // The thief comes through town, and somebody is always in his way.
    public Node V4()
    {
        // A Spot takes one picture before the answer, and whatever follows counts as found. That
        // is why Zarir and his sack are wrapped in AsOne: left loose, the sack would come only
        // after the tap. The found pieces replace the first picture, so anything that should
        // remain is given again, as with the lifted house. On the first page Super Bear stands at
        // 670 until he is found, then flies to -230, 60, starting at .1 and taking one second. Or
        // adds wrong choices beside those in the page.
        Node house = Pic("🏠", -560, -90, 560), sky = AsOne(Oval(0, 150, 760, 760, "#FFF3C4", "#FFE08A").Floating(), Oval(-60, 330, 110, 100, "#F3DC9A"));
        return AskOnPages(Place.Street, "mei",
            new QuestionPage("Pip can't come down. Who's a superhero?", Hero, Page(Place.Street, Mood.Night,
                house, Friend("pip", -560, Pose.Beg, .9f, 130),
                Spot(Villain, 130, AsOne(Zarir(70, Pose.Hush, 1.1f), Pic("sack", 290, -240, 250))),
                Spot(Hero, 670, Super("bear", 670, Pose.Stand, 1.15f), Super("bear", 670, Pose.Fly, 1, -190).Moves(-230, 60, .1f, 1).Sounds("fx:whoosh", .1f))),
                "<by=bear>Don't worry, I'll help you!").Or(Doing("panda", Pose.Sleep), Doing("mouse", Pose.Eat)),
            new QuestionPage("He's laughing on the roof, and his cape is dark. Who's the villain?", Villain, Page(Place.Castle, Mood.Night,
                sky, Box(0, -470, 2000, 260, 0, "#C9605A", "#8E3B45"), AsOne(SideBySide(13, 156).Select(x => Box(x, -360, 146, 130, 60, "#E0776C", "#A84A50"))),
                Spot(Hero, -520, Super("owl", -520, Pose.Listen, 1.2f, -310)),
                Spot(Villain, 360, AsOne(Pic("dark cape", 360, -40, 560), Zarir(360, Pose.Laugh, 1.25f, -310)),
                    Pic("dark cape", 360, -90, 520), Zarir(360, Pose.Kneel, 1.25f, -310), Pic("🐈", 860, -200, 330).Moves(640, -170, .2f, .6f), Pic("❤️", 620, 130, 200).Comes(.8f))),
                "But he's nice to his cat.").Or(Doing("mei", Pose.Sing), "🐈"),
            new QuestionPage("A cape is walking alone! Who's invisible?", Invisible, Page(Place.Park, Mood.Rain,
                Spot("panda", -560, Friend("panda", -560, Pose.Shelter, 1.02f)),
                Flat("lamp", 640, -60, 40, 640, "#4A5578", 10), Pill("light", 640, 290, 170, 170, "#FFE27A"),
                Spot(Invisible, 120, Walking(120), Walking(120).Moves(330, 0, .1f, .9f), Pic("💥", 590, 60, 360).Appears(1))),
                "Bonk! He can't see the lamp.").Or(Cape, Doing("fox", Pose.Run)),
            new("A shark! Who's in danger?", Danger, View(Place.Beach, Mood.Evening, 1.5f,
                Flat("water", 0, -330, 2000, 560, "#3D9BE0", 0), Pic("🌴", -640, 60, 620), Oval(-520, -260, 760, 200, "#FFE2A6", "#E9BC74"),
                Spot("pip", -420, Friend("pip", -380, Pose.SitOnTheGround, 1.2f, -250)),
                Spot("owl", -90, 200, 300, 300, Friend("owl", -90, Pose.Fly, .65f, 75)),
                Spot(Danger, 230, -60, 440, 660, AsOne(Friend("panda", 230, Pose.Wave, 1.15f, -420), Pic("🛟", 230, -150, 430)),
                    Friend("panda", 230, Pose.Head, 1.15f, -420).Feels(Feeling.Surprised), Pic("🛟", 230, -150, 430), Friend("🦈", 660, Pose.Laugh, 1.2f, -420), Pic("rubber-duck", 660, 195, 230)),
                Near("swell", -500, -370, 1150), Near("swell", 500, -350, 1150)),
                "Surprise! It only wants to play."),
            new QuestionPage("Whose superpower is being strong?", Power, Page(Place.Garden,
                Spot("flying", -620, Super("pip", -620, Pose.Fly, 1.1f, -200)), Spot("running", -160, Super("rabbit", -160, Pose.Run, 1)),
                Spot(Power, 400, Lifts("🏠", 400, .78f, 430), Lifts("🏠", 400, .78f, 430), Friend("grandpa", 760, Pose.Shout, .8f), Pic("👋", 640, 330, 200).Comes(.5f))),
                "Stop! Grandpa lives in there.").Or(Invisible),
            new QuestionPage("Tiptoe, tiptoe. Who wants to steal the sun's yellow?", Steal, Page(Place.Meadow, Mood.Evening,
                Spot(Steal, -560, Zarir(-560, Pose.Hush, 1.2f),
                    Zarir(-560, Pose.Shrug, 1.2f), Pic("sack", -270, -190, 340), Pic("🌞", -270, -30, 300).Moves(60, 290, .3f, 1.2f).Grows(1.4f, .3f, 1.2f)),
                Spot("grandma", 500, Masked("grandma", 500, Pose.Wave, 1.15f)), Spot("jun", 0, Masked("jun", 0, Pose.Kick, 1.15f)).Anywhere()),
                "Let it go! The sun needs it.").Or("🐄"),
            new QuestionPage("They're shaking hands on it. Who's making a promise?", Promise, Page(Place.Playground,
                Spot("secret", -500, Together("fox", Pose.Whisper, "rabbit", -500, .95f)),
                Spot(Promise, 440, Together("mei", Pose.ShakeHands, "zarir", 440, 1.1f), Together("mei", Pose.Hug, "zarir", 440, 1.1f), Pic("💛", 440, 400, 200).Comes(.2f))),
                "No more stealing. A promise is a promise!").Or(Doing("owl", Pose.Read)));

        // Nobody is between the umbrella and the boots.
        static Node Walking(float x) => AsOne(Pic("☂️", x + 40, 230, 430), Pic(Cape, x, -60, 420), Pic("🥾", x - 80, -310, 160), Pic("🥾", x + 80, -310, 160));
    }

    /// <summary>
    /// Each tale has a sentence with its missing word in square brackets, and three wrong words in
    /// one string. These are of the same kind as the right word, so the sentence stays grammatical:
    /// "steal" stands against "count, paint, read". None of them may also be true of the picture.
    /// </summary>
    public Node V5()
    {
        // Text and clips come from one array and so have the same length and order, as C10_L16_V5
        // needs when it reads them out before the first tale.
        string[] openings = ["My phone never stops! Everybody needs us.", "I always say: Don't worry, I'll help you!"];
        var part = new C10_L16_V5 { openings = openings, openingClips = Spoken(openings, "bear") };
        // Each row holds what has happened, the sentence with the gap, the wrong words, the reply
        // and the page. Until holds a picture and what takes its place, and Then holds what is
        // added, so the page can change with the answer. Grandpa's socks are boxes at -545 and
        // -415, 65 to each side of his x of -480, so they must be moved whenever he is. The three
        // pegs on the line hold nothing, which is the clue.
        return part.TellsAmong(Place.LivingRoom,
            ("A cat can't come down!", "The cat is in [danger]!", "bed, love, water",
                "I'll bring a ladder and some fish.",
                Page(Place.Street, Pic("🏠", 200, -130, 760), Pic("🐈", 200, 280, 280),
                    Until(Super("bear", -560, Pose.Phone, 1.15f), Super("bear", -560, Pose.Hold, 1.15f, holds: "🐟"), Pic("🪜", -130, -40, 620).Comes(.2f)))),
            ("Grandpa's socks are gone!", "Did somebody [steal] his socks?", "count, paint, read", "They're on your feet, Grandpa!",
                Page(Place.Meadow,
                [
                    Oval(0, -500, 2800, 390, "#A4E07C", "#7CC653"),
                    Flat("line", 160, 190, 1200, 12, Color.White, 6),
                    Friend("grandpa", -480, Pose.Head, 1.3f).Feels(Feeling.Surprised).Dressed(shoes: "#FF5FA2"),
                    .. new[] { -545, -415 }.SelectMany(x => new[] { Box(x, -232, 84, 104, 22, "#FF8FC0", "#F0559A"), Box(x, -205, 88, 20, 8, Color.White), Box(x, -245, 88, 20, 8, Color.White) }),
                    .. new[] { 60f, 290, 520 }.Select(x => Box(x, 185, 34, 110, 12, "#F2A0BE", "#D9708F"))])),
            ("A sandwich is flying!",
                "The [invisible] fox is eating it.", "sleepy, frozen, purple",
                "Leave a bite for the baker!",
                Page(Place.Shop, Until(Pic("🥪", 60, 80, 560), Pic("🥪", 60, 80, 560).Grows(.45f, .2f, 1.6f)), Pic("💨", -380, 40, 280), Pic("🥾", -30, -330, 190), Pic("🥾", 170, -330, 190))),
            ("The bus waits for Snail every day!", "Being slow is her [superpower].", "promise, villain, danger",
                "And the driver can read the newspaper.",
                Page(Place.Street, Pic("🚌", 360, -60, 780), Friend("snail", -560, size: 1.3f), Then(Pic("📰", 130, 50, 190).Comes(.2f)))),
            ("Somebody is cleaning our bus!", "Once he was a [villain]. Now he's a friend.", "promise, superpower, danger", "He even cleans the wheels.",
                Page(Place.Street,
                    Pic("🚌", 260, -40, 820),
                    Friend("zarir", -420, Pose.Hold, 1.3f, holds: "🧽"),
                    Pic("🫧", -60, 60, 300),
                    Pic("🪣", -700, -260, 260),
                    Then(Pic("🫧", 70, -230, 230).Comes(.2f), Pic("✨", 480, -230, 230).Comes(.6f)))),
            ("<by=zarir>I'll never take a colour again.", "That's a [promise]!", "villain, superpower, danger", "I'll write it on my paw.", Page(Place.Park, Pic(Promise, 0, 0, 960), Then(Super("bear", -720, Pose.Hold, .95f, holds: "✏️")))));
    }

    // Three heroes hear what has happened.
    public Node V6()
    {
        // A hero who cannot help has no found pieces. The areas are 310 wide and the heroes stand
        // at 110, 440 and 770, so 20 is left between neighbours.
        static Node Stands(string who, float x) => Spot(who, x, -60, 310, 620, Super(who, x, Pose.Stand, 1));
        // The one who can help looks just like the others until tapped, since both functions draw
        // the same standing hero in the same area. Each page needs one Helps, under the name given
        // as the answer.
        static Node Helps(string who, float x, params IEnumerable<IPiece?> helps) => Spot(who, x, -60, 310, 620, Super(who, x, Pose.Stand, 1), helps);
        // The page and the Instead must mean the same object, so these are made once and named
        // twice. AsOne lets a single Instead remove bus and hat, or clock, thought bubble and
        // pizza, together. The cake has no Instead and stays.
        Node bus = AsOne(Pic("🚌", -440, -60, 700), Stretched("🎩", -250, -368, 330, 110)), late = AsOne(Pic("⏰", -760, -250, 260), Oval(-730, 200, 380, 320, Color.White), Oval(-570, 60, 56, 50, Color.White), Pic("🍕", -730, 200, 240)), kite = Pic("🪁", -480, 210, 300),
            leaves = AsOne(Pic("🐈", -400, -230, 240), Pic("🍂", -560, -210, 480)), room = Pic("🎂", -560, -180, 360);
        // The right hero changes place from page to page, so position gives nothing away. The
        // times within an answer build on each other: Super Rabbit starts at .1 and runs for .6,
        // and the pizza appears at .7, when she has arrived.
        return By(new C10_L16_V6(), () => AskOnPages(Place.Street, "mei",
            new("A bus is standing on Grandpa's hat.", "bear", Page(Place.Street,
                bus, Friend("grandpa", -820, Pose.Head, .85f, -400),
                Helps("bear", 110, new Instead { of = bus }, Lifts("🚌", -330, .72f, 560), Stretched("🎩", -590, -330, 260, 110)), Stands("owl", 440), Stands("rabbit", 770)),
                "Super Bear can lift it over his head."),
            new("The pizza will be cold in ten seconds!", "rabbit", Page(Place.Restaurant,
                late, Friend("pip", -400, Pose.Beg, 1.2f),
                Stands("fox", 110), Stands("owl", 440), Helps("rabbit", 770, new Instead { of = late }, Super("rabbit", 640, Pose.Run, 1).Moves(-1300, 0, .1f, .6f), Pic("🍕", -130, -60, 380).Comes(.7f), Pic("💨", 330, -200, 260).Comes(.3f))),
                "Super Rabbit is already there!"),
            new("A kite is stuck in the clouds. Who can fly up and get it?", "pip", Page(Place.Hills,
                Friend("jun", -760, Pose.PointUp, 1.05f), kite, Pic("☁️", -440, 300, 520),
                Stands("bear", 110), Stands("fox", 440), Helps("pip", 770, new Instead { of = kite }, Super("pip", -120, Pose.Fly, 1, 60), Pic("🪁", -420, -120, 330).Comes(.3f))),
                "Up, up and away, Super Pip!"),
            new("Who can hear a kitten under the leaves?", "owl", Page(Place.Forest, Mood.Evening,
                leaves,
                Helps("owl", 110, new Instead { of = leaves }, Super("owl", 160, Pose.Listen, 1), Pic("🍂", -760, -270, 260), Pic("🐈", -440, -200, 400).Moves(-200, -200, .3f, .8f)), Stands("pip", 440), Stands("fox", 770)),
                "Silence! Super Owl can hear it."),
            new("It's a surprise party. Who can hide in an empty room?", "fox", Page(Place.Room,
                room,
                Stands("bear", 110), Stands("owl", 440), Helps("fox", 770, Pic(Invisible, 640, -100, 620), Pic("🎉", -190, 150, 300).Comes(.5f))),
                "Nobody will see Super Fox.")));
    }

    /// <summary>
    /// The board is built first and then altered: some of its pieces are hidden, and heroes and
    /// pages are added to the finished scene.
    /// </summary>
    public Node V7()
    {
        // Its OnFrame compares the number of letters found with the length of the current word.
        // For "cape" that is 4, and only then is pages[0] shown; at other times the index is -1.
        // So pages needs one entry for each word, in the order of the words.
        var part = new C10_L16_V7();
        var scene = TapOnBoard(part, Rainbow, 3, 4, ["h", "e", "r", "o", "c", "a", "p", "m", "s", "k", "t", "l"],
            (["c", "a", "p", "e"], Cape, "Cape! Red is back."),
            (["m", "a", "s", "k"], Mask, "Mask! Take it off, Zarir. Blue is back."),
            (["h", "e", "r", "o"], Landing, "Hero! That's you. Green is back."),
            (["s", "t", "e", "a", "l"], Steal, "Steal! Never again. Yellow is back, too."));
        // The rainbow comes home over the real sea, and two heroes wait for it on the beach.
        part.m_ship!["sky"].Hide();
        // The ship is there only after TapOnBoard has run, so these changes cannot move above that
        // call.
        part.m_ship["images"].Scale = new(1.5f);
        // The scene comes with its host, the bear, under this name. He is hidden because Super
        // Bear is added on the beach, and he would otherwise be there twice.
        scene["bear"].Hide();
        scene.Add(Super("bear", -690, Pose.Cheer, .62f, -480));
        scene.Add(Super("pip", -400, Pose.Cheer, .75f, -490));
        // With each word one colour more is in the sky.
        part.pages =
        [
            Sky(1, Mood.Evening, Super("bear", -160, Pose.Cheer, 1.3f, -400), Friend("fox", 640, Pose.PointUp, 1.1f, -400)),
            Sky(2, Mood.Day, Friend("zarir", 160, Pose.Hold, 1.4f, -400, Mask).Feels(Feeling.Shy), Super("pip", -520, Pose.Point, 1.3f, -400)),
            Sky(3, Mood.Day, Super("pip", 0, Pose.Cheer, 1.6f, -400), Friend("mouse", -620, Pose.Clap, 1.1f, -400), Friend("rabbit", 620, Pose.Clap, 1.1f, -400)),
            Sky(4, Mood.Day, Friend("zarir", 0, Pose.Wave, 1.35f, -400).Feels(Feeling.Happy), Super("bear", -560, Pose.Clap, 1.1f, -400), Super("pip", 560, Pose.Clap, 1.25f, -400)),
        ];
        // The pages are added last and so lie in front of the board. They are as large as the
        // stage, so they must not be touchable, or they could take the taps meant for the letters.
        foreach (var page in part.pages) scene.Add(Later(page)).Touchable = false;
        return scene;

        // Take(colours) keeps the first bands, in the order in which the replies return them: red,
        // blue, green, yellow. Each oval is 110 smaller than the last, 55 on each side, which is
        // the width of its edge, so the bands touch. Their centre at -280 is the lower border of
        // the group, 560 high, and the mask cuts off the half below it, leaving an arch. In new
        // Mask() the name is read as a type, so it does not clash with the constant Mask.
        static Node Sky(int colours, Mood hour, params IEnumerable<IPiece?> there) => View(Place.Beach, hour, 1.4f,
        [
            Group("bow", 0, 250, 1800, 560, [new Mask(), .. new Color[] { "#F2605A", "#4A8DF0", "#4CC070", "#FFD24A" }.Take(colours).Select((colour, i) => Oval(0, -280, 1700 - i * 110, 1060 - i * 110, Color.Clear).Edged(55, colour))]),
            .. there,
        ]);
    }

    // What heroes do with their superpowers at home.
    public Node V8()
    {
        // These stand in the rescue pages further down. All but the mouse are also named there by
        // an Instead, which needs the very node that was put on the page; drawing the hero a
        // second time would leave the first one standing.
        Node bear = Super("bear", -620, Pose.Think, 1.1f), rabbit = Super("rabbit", -370, Pose.Stand, 1.1f), mouse = Super("mouse", -620, Pose.Eyes, 1.5f),
            snail = Friend("snail", -620, size: 1.1f), pip = Super("pip", -620, Pose.PointUp, 1.4f), panda = Friend("panda", -740, Pose.Mouth, 1.1f).Feels(Feeling.Tired), baby = Friend("👶🏻", -380, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Tired);
        (string Who, string Can, string AtHome, Sprite Power, Node Page, Node Home)[] heroes =
        [
            ("bear", "I can lift a house.", "He cleans under the sofa, and under the house.", "💪", Page(Place.Meadow, Lifts("🏠", 0, .8f, 450), Friend("mouse", 560, Pose.Cheer, 1.3f)),
                Page(Place.LivingRoom, Lifts("🛋️", -200, .85f, 520), Pic("🧦", 160, -290, 190), Pic("🧹", 480, -130, 430)).Bare(Furnishing.Sofa)),
            ("rabbit", "I can run faster than the wind.", "She's back with the bread before you say \"bread\".", "💨", Page(Place.Street, Pic("💨", -560, -180, 360), Friend("rabbit", -260, Pose.Run, 1.25f, holds: "🍞").FacingRight().Walks(260, .2f)),
                Page(Place.Kitchen, Friend("mum", -480, Pose.Head, 1.1f).Feels(Feeling.Surprised), Friend("rabbit", 200, Pose.Hold, 1.25f, holds: "🍞"), Pic("💨", 600, -180, 380))),
            ("fox", "I can be invisible.", "Nobody finds him at bath time.", Invisible, Page(Place.Bathroom, Pic(Invisible, -200, -40, 720), Friend("mum", 520, Pose.Think, 1.1f)),
                Page(Place.Bathroom, Friend("mum", -560, Pose.Hold, 1.1f, holds: "towel"), Pic("🥾", 0, -40, 190).Turned(180), Pic("🥾", 150, -40, 190).Turned(180), Pic("🛁", 100, -130, 560), Friend("dad", 640, Pose.Eyes, 1.05f))),
            ("mouse", "I can see through walls and doors.", "She knows what's in every present.", "👀", Page(Place.Party, Super("mouse", -460, Pose.Eyes, 1.5f), Pic("🎁", 260, -60, 660), Pill("seen", 260, -110, 420, 340, "#FFF3CF"), Pic("🧸", 260, -110, 310)),
                Page(Place.LivingRoom, Mood.Evening,
                    [Super("mouse", -680, Pose.Point, 1.5f),
                        .. new Sprite[] { "🧦", "⚽", "🍰" }.SelectMany((inside, i) => new[] { Pic("🎁", -170 + i * 440, -110, 430), Pill("seen", -170 + i * 440, -145, 270, 220, "#FFF3CF"), Pic(inside, -170 + i * 440, -145, 190) })])),
            ("owl", "I can hear a butterfly.", "She hears the fridge door at night.", "👂", Page(Place.Kitchen, Mood.Night, Super("owl", -360, Pose.Listen, 1.25f), Pic("🦋", 200, 200, 260).Moves(560, 300, .2f, 2), Friend("mouse", 520, Pose.Hush, 1.1f)),
                Page(Place.Kitchen, Mood.Night, Opened(Fridge(330, -400, "🧀", "🥛", "🍎", "🥕", "🍰", "🍇")), Friend("bear", -40, Pose.Hush, 1.05f), Super("owl", -640, Pose.Listen, 1.25f))),
            ("snail", "I can walk on the ceiling.", "She dusts the lamps.", "🙃", Page(Place.Bedroom, Box(0, 480, 1960, 170, 0, "#E8B98A", "#C98E5C"), Group("hangs", -160, 210, 0, 0, Friend("snail", 0, size: 1.1f, y: -190)).Turned(180).Moves(120, 210, .2f, 2)),
                Page(Place.Library, Box(0, 480, 1960, 170, 0, "#E8B98A", "#C98E5C"), Flat("cable", 300, 260, 14, 300, "#5A4A3A", 0), Pic("💡", 300, 10, 360).Turned(180),
                    Group("hangs", -160, 210, 0, 0, Friend("snail", 0, size: 1.2f, y: -190)).Turned(180), Pic("🪶", 120, 120, 260).Wobbles(20, .2f, 2))),
            ("pip", "I can fly without a plane.", "She picks the apples at the top.", "🪽", Page(Place.Garden, Pic("🌳", 360, 20, 940), Pic("🍎", 360, 300, 200), Super("pip", -60, Pose.Fly, 1.1f, -40)),
                Page(Place.Farm, Pic("🌳", 200, 40, 900), Pic("🍎", 100, 330, 190), Super("pip", -160, Pose.Fly, 1.1f, 60), Friend("panda", -680, Pose.Hold, 1.15f, holds: "🧺"), Pic("🍎", -500, 60, 170).Moves(-680, -90, .2f, .6f))),
            ("panda", "I can sleep through a storm.", "His alarm clock gave up.", "💤", Page(Place.Bedroom, Mood.Rain, Friend("panda", -160, Pose.SleepInBed, 1.3f), Pic("⚡", -560, 280, 300), Pic("⏰", 640, -200, 330).Wobbles(16, .2f).Wobbles(16, .8f)),
                Page(Place.Bedroom, Friend("panda", 260, Pose.SleepInBed, 1.4f), Pic("⏰", -480, -200, 430).Turned(90), Pic("💫", -480, 90, 230)).Bare(Furnishing.Bed)),
        ];
        // Hiding the door shows the food inside. The fridge is returned so that the call fits into
        // a list of pieces.
        static Node Opened(Node fridge)
        {
            fridge["door"].Hide();
            return fridge;
        }

        // The foot stays at -400 whatever the height, because the box is centred at high / 2 -
        // 400. With high at 530 the centre is -135 and the top 130; with 260 the top is -140. The
        // friend is placed 160 below the top and drawn first, so wall and battlements hide the
        // legs.
        static Node Tower(float x, float high, string who, Pose pose) => AsOne(
            Friend(who, x, pose, .8f, high - 560), Box(x, high / 2 - 400, 300, high, 16, "#D9C7B4", "#A58F80"), AsOne(SideBySide(3, 120).Select(side => Box(x + side, high - 390, 84, 70, 10, "#D9C7B4", "#B7A292"))),
            Box(x, high / 2 - 400, 90, 140, 45, "#5B4A5E", "#3E3246"));

        // Each box rests on -370: one 640 high has its centre at -50, one 260 high at -240. Found
        // pieces replace the first picture, so the box is given again in front of them, and the
        // hole and the cat are then drawn on it. Without found pieces the list stays empty and the
        // box is just a wrong choice.
        static Node Parcel(string name, float x, float width, float height, params IReadOnlyList<IPiece?> found) =>
            Spot(name, x, height / 2 - 370, width, height, Stretched("📦", x, height / 2 - 370, width, height), found.Count == 0 ? [] : [Stretched("📦", x, height / 2 - 370, width, height), .. found]);
        // Vehicle and animal form one picture, so both are seen before the answer. The animal is
        // the clue: the line speaks of a kitten, and only the car has a cat under it.
        static Node Under(string name, Sprite what, Sprite who, params IReadOnlyList<IPiece?> found) => Spot(name, 0, -160, 500, 500, AsOne(Pic(what, 0, -110, 500), Pic(who, 60, -310, 210)), found);

        // A line that is told and not asked: it brings no spots and no reply. Without a page it
        // gets an empty group, as the farewell does.
        static QuestionPage Told(string line, Node? page = null) => new(line, "", page ?? AsOne());
        // Six heroes stand 282 apart, from -830 to 580. The fox is shown by the picture for
        // Invisible and the snail sits in front without a cape, which makes the eight that the
        // lines speak of.
        static Node Team(Place place, Pose pose) => Page(place,
        [
            .. new[] { "bear", "rabbit", "mouse", "owl", "pip", "panda" }.Select((who, i) => Super(who, i * 282 - 830, pose, who is "mouse" or "pip" ? 1.1f : .95f)),
            Pic(Invisible, 850, -160, 330), Friend("snail", -60, size: .8f, y: -400),
        ]);
        // Kept in a variable because its problems are changed again after the scene has been
        // built.
        var part = new C10_L16_V8();
        // The pages run: greeting at 0, what the heroes can do at 1 to 8, a bridge at 9, their
        // homes at 10 to 17, eight rescues at 18 to 25 and the farewell at 26. The rescues keep
        // the order of heroes. Where Or follows, the type has to be written out as new
        // QuestionPage, since a bare new(...) takes its type from the list and nothing can be
        // called on it.
        var scene = By(part, () => AskOnPages(Place.LivingRoom, "mei",
        [
            Told("Here are eight superheroes. What can they do?", Team(Place.Park, Pose.Cheer)),
            .. heroes.Select(hero => Told(hero.Can, hero.Page)),
            Told("Once more! See how they use their superpowers at home.", Team(Place.LivingRoom, Pose.Wave)),
            .. heroes.Select(hero => Told(hero.AtHome, hero.Home)),
            // And now everybody needs them at once.
            new QuestionPage("Help! A kitten is under the car. What must Super Bear lift?", "car", Page(Place.Street, Mood.Evening, bear,
                Under("car", "🚗", "🐈", new Instead { of = bear }, Lifts("🚗", -480, .82f, 480), Pic("🐈", 300, -310, 250), Pic("❤️", 330, -40, 200).Comes(.3f)), Under("bus", "🚌", "🐕")),
                "Meow! That means thank you.").Or(Under("lorry", "🚚", "🐇")),
            new QuestionPage("Dad has forgotten his suitcase! What must Super Rabbit bring?", "suitcase", Page(Place.Station, Friend("dad", -790, Pose.Shout, 1), rabbit,
                Thing("umbrella", "☂️", 100, 400), Spot("suitcase", "🧳", 600, -170, 420, new Instead { of = rabbit }, Super("rabbit", -330, Pose.Run, 1.1f), Pic("🧳", -560, -230, 280), Pic("💨", 40, -240, 300).Comes(.1f))),
                "She was faster than the train.").Or("🎒", "🎩"),
            new QuestionPage("Shh! The dragon has our ball. What will Super Fox take?", "ball", View(Place.Cave, Mood.Night, 1.3f,
                Friend("🐉", 150, Pose.Sleep, 1.6f, -230),
                Spot("ball", "⚽", -420, -260, 300, Pic("⚽", -420, -80, 300).Bobs(0, 40, .3f), Pic("🥾", -500, -330, 150), Pic("🥾", -350, -330, 150)), Spot("crown", "👑", 650, -270, 300)),
                "Invisible! You can only see his boots.").Or("🎩"),
            new("The kitten is in a box. Super Mouse can see it in the tall one!", "tall", Page(Place.Shop, mouse,
                Parcel("wide", -190, 520, 300), Parcel("tall", 270, 330, 640, Pill("hole", 270, -90, 250, 330, "#FFF3CF"), Pic("🐈", 270, -90, 230)), Parcel("small", 680, 260, 260)).Stays(),
                "Come out! It's time for dinner."),
            new("Squeak! Super Owl can hear somebody in the snow. Who is it?", "mouse", View(Place.Snow, Mood.Night, 1.4f, Super("owl", -620, Pose.Listen, 1.2f, -400),
                Spot("bear", -130, -120, 340, 480, Friend("bear", -130, Pose.Stand, 1.1f, -570)), Spot("snail", 250, -120, 340, 480, Friend("snail", 250, size: 1.3f, y: -480)),
                Spot("mouse", 620, -120, 340, 480, Friend("mouse", 620, Pose.Beg, 1.5f, -450), Friend("mouse", 620, Pose.Hold, 1.4f, -400, "☕")),
                Pic("snowdrift", 0, -390, 900), Pic("snowdrift", 650, -410, 900)).Stays(),
                "Here's some hot tea, Mouse!"),
            new("The balloon is stuck up there. Where must Super Snail walk?", "ceiling", Page(Place.Party,
                Spot("ceiling", 0, 450, 1900, 180, Box(0, 460, 1960, 170, 0, "#E8B98A", "#C98E5C"), Box(0, 460, 1960, 170, 0, "#E8B98A", "#C98E5C"),
                    new Instead { of = snail }, Group("hangs", -400, 200, 0, 0, Friend("snail", 0, size: .9f, y: -170)).Turned(180).Moves(0, 200, .2f, 2)),
                Pic("🎈", 330, 190, 380), snail, Friend("👶🏻", -180, Pose.SitOnTheGround, 1.2f), Other("chair", "🪑", 800, -170, 320), Spot("carpet", 330, -290, 620, 220, AsOne(Oval(330, -320, 760, 150, "#E5484D", "#B8323A"), Oval(330, -314, 620, 108, "#FFD98A", "#F2B95A"))).Stays()),
                "Don't worry! She'll be there tomorrow."),
            new("Help! I'm on the highest tower! Where must Super Pip fly?", "high", Page(Place.Hills, Mood.Evening, pip,
                Spot("high", 0, 0, 360, 900, Tower(0, 530, "rabbit", Pose.Stand), Tower(0, 530, "rabbit", Pose.Cheer), new Instead { of = pip }, Super("pip", -350, Pose.Fly, 1.1f, -90)),
                Spot("middle", 375, -90, 360, 700, Tower(375, 390, "owl", Pose.Stand)),
                Spot("low", 750, -180, 360, 520, Tower(750, 260, "mouse", Pose.Read))),
                "She doesn't need a ladder."),
            new QuestionPage("Baby and Super Panda are so tired! What do they need?", "bed", Page(Place.Bedroom, Mood.Night | Mood.Rain, panda, baby,
                Spot("drum", "🥁", 190, -210, 330),
                Spot("bed", "🛏️", 620, -150, 520, new Instead { of = panda }, new Instead { of = baby }, Friend("panda", 420, Pose.SleepInBed, 1.25f),
                    Friend("👶🏻", -260, Pose.SleepInBed, .9f), Pic("💤", 300, 260, 260).Comes(.3f))).Bare(Furnishing.Bed),
                "They fall asleep, and so does everybody else.").Or("⏰", "🪑"),
            Told("Eight heroes, eight superpowers! What's yours?"),
        ]));
        foreach (var (i, hero) in heroes.Index())
        {
            // Problem 0 is the greeting, so hero i speaks in problem i + 1: the bear, at 0, in
            // problem 1. These lines say "I", so the hero's own voice replaces the one set for the
            // page. Another page before them would shift the offset.
            part.problems[i + 1]._questionAudio = Spoken(hero.Can, hero.Who);
            // Four columns, at -630, -210, 210 and 630; the fifth hero starts again at the left.
            var x = (i % 4 - 1.5f) * 420;
            // The whole-number division i / 4 picks the row for the answer: heroes 1 to 4 get a y
            // of 190 and heroes 5 to 8 get -210. With a fraction the row would slope.
            scene.Add(Group($"hero {i + 1}", 0, 0, 0, 0, Group("InputField", 0, 0, 0, 0,
                Later("img", Pic(hero.Power, x, 0, 250)),
                Later("answer", Group("", x, 190 - i / 4 * 400, 0, 0, Pill("", 0, 0, 330, 330, Color.White, new PopUp(), Pic(hero.Power, 0, 0, 250)))))), i);
        }
        return scene;
    }

    // All of it is still grey. With each answer one place more gets its colours back.
    public Node V9()
    {
        // Within V9 this function hides the colour constant of the same name. It builds a question
        // whose page lies under a grey veil until the right thing is tapped. Pages that pass null
        // for other already hold a fourth thing; the rest have three spots and get their fourth
        // choice here.
        static QuestionPage Grey(string line, string answer, string reply, Sprite? other, Node page)
        {
            // The order differs from this function's own: page comes before reply here, so that
            // the page can stand last in the long calls below.
            var question = new QuestionPage(line, answer, page, reply);
            // The result is dropped, so this relies on Or adding the choice to question itself.
            if (other is not null) question.Or(other);
            // Added last, the veil covers everything already on the page. Add hands back the new
            // node, which is kept so that the answer can name it.
            var fog = page.Add(NoColours());
            // The veil's removal is added to the found pieces of the right spot, so a wrong tap
            // leaves the page grey. First throws if no spot bears the answer's name, which shows a
            // misspelling as soon as the scene is built. The sign with the word appears at the top
            // along with the colours.
            question.Spots.First(spot => spot.Name == answer)["found"].Add(AsOne(new Instead { of = fog }, Sign(answer, 0, 440, 80)));
            return question;
        }

        // The stool comes first, so the friend sits in front of it. The page about the invisible
        // fox draws the same stool at the same height and size, so the chair does not jump when he
        // is found sitting there.
        static Node Seat(string who, float x) => AsOne(Pic("scenery/stool", x, -235, 290), Friend(who, x, Pose.Sit, 1.1f));

        // Made outside the page because the found pieces name him in an Instead: the worried Jun
        // goes and the one who eats takes his place at the same x.
        Node jun = Friend("jun", -700, Pose.Hold, 1.15f, holds: "🍦").Feels(Feeling.Worried);
        var part = new CardQuizPart();
        // By and WithCounter get the same part, so the counter follows these ten questions. They
        // ask for the seven taught words and for mask, rainbow and cape, each once. The closing
        // page is built without Grey and so has no veil, which leaves the street in full colour at
        // the end.
        return WithCounter(By(part, () => AskOnPages(Place.Hills, "pip",
            Grey("It's round his eyes, and nobody knows who he is.", "mask", "Hello, Zarir!", null, View(Place.Street, Mood.Night, 1.4f,
                Spot("hat", -720, Friend("bear", -720, Pose.Stand, 1.05f, -420, wears: "🎩")),
                Spot("crown", -240, Friend("mei", -240, Pose.Stand, 1.1f, -420, wears: "👑")),
                Spot("mask", 240, Zarir(240, Pose.Stand, 1.2f, -420), Friend("zarir", 240, Pose.Hold, 1.2f, -420, Mask).Feels(Feeling.Shy)),
                Spot("ribbon", 720, Friend("mouse", 720, Pose.Stand, 1.35f, -420, wears: "🎀")))),
            Grey("All the colours together, after the rain!", "rainbow", "It's a slide, too. Whee!", "🪁", Page(Place.Hills,
                Spot("umbrella", -640, -50, 400, 600, Friend("mouse", -640, Pose.Shelter, 1.3f)),
                Spot("rainbow", 0, -60, 760, 500, Pic(Rainbow, 0, -70, 860), Pic(Rainbow, 0, -70, 860), Friend("pip", 0, Pose.Sit, .6f, 80).Meant()),
                Spot("duck", 640, -180, 420, 420, AsOne(Oval(640, -335, 520, 110, "#CBEBFA", "#8FCBEA"), Friend("🦆", 640, Pose.Stand, 1.1f))))),
            Grey("The ice is thin! Who's in danger?", Danger, "Super Bear was faster than the ice.", null, Page(Place.Snow,
                Spot("mouse", -620, AsOne(Pic("⛄", -760, -150, 400), Friend("mouse", -500, Pose.Clap, 1.2f))),
                Oval(0, -325, 700, 180, "#EAF7FF", "#A9D6EE"), Stroke("M -260 0 L -150 20 L -90 -20 L 0 15 L 80 -25 L 150 20 L 270 -10 M -90 -20 L -130 -60 M 80 -25 L 130 50", 9, "#3F7FA5").At(0, -335),
                Spot(Danger, 0, Friend("rabbit", 0, Pose.Wave, .95f, -320), Pic(Cape, 110, -180, 380), Together("bear", Pose.Hug, "rabbit", 0, .95f)),
                Other("penguin", "🐧", 330, -250, 260),
                Spot("panda", 700, Friend("panda", 700, Pose.Drink, 1.15f))).Stays()),
            Grey("<by=jun>My ice cream! Somebody with wings wants to steal it.", Steal, "It only wanted one bite. Sorry!", "🐌", Page(Place.Beach,
                jun,
                Spot(Steal, -250, -200, 380, 330, Pic("seagull", -250, -195, 330),
                    new Instead { of = jun }, Friend("jun", -700, Pose.Eat, 1.15f, holds: "🍦"), Pic("seagull", -330, -190, 330)),
                Spot("crab", 150, -200, 380, 330, Friend("🦀", 150, Pose.Stand, .95f)),
                Spot("turtle", 680, -200, 400, 330, Friend("🐢", 690, Pose.Stand, .95f)))),
            Grey("Ha, ha, ha! Who's playing the villain?", Villain, "And who is he really? Our friend!", Doing("owl", Pose.Sing), Page(Place.Theatre,
                Spot("princess", -580, Friend("mei", -580, Pose.Hold, 1.15f, holds: "🌹", wears: "king's crown")),
                Spot("dragon", 0, Friend("🐉", 0, Pose.Stand, 1.1f)),
                Spot(Villain, 580, AsOne(Pic("dark cape", 580, -80, 500), Zarir(580, Pose.Laugh, 1.15f)), Pic("dark cape", 580, -80, 500), Friend("zarir", 580, Pose.Hold, 1.15f, holds: "💐")))),
            Grey("\"Don't worry, I'll help you!\" Who says that?", Hero, "And he's got time for tea, too.", "🐉", Page(Place.Kitchen,
                Spot("thief", -580, AsOne(Pic("dark cape", -580, -80, 500), Zarir(-580, Pose.Stand, 1.15f))),
                Spot(Hero, 0, Super("bear", 0, Pose.Stand, 1.15f), Super("bear", 0, Pose.Hold, 1.15f, holds: "🫖")),
                Spot("princess", 580, Friend("mei", 580, Pose.Stand, 1.15f, wears: "king's crown")))),
            Grey("We say it, and then we must do it.", Promise, "Big promise, big hug!", Doing("fox", Pose.Sleep), Page(Place.Park,
                Spot("juggler", -640, Friend("jun", -640, Pose.Juggle, 1.1f)),
                Spot(Promise, 0, -50, 620, 620, Together("mei", Pose.ShakeHands, "zarir", 0, 1.05f), Together("mei", Pose.Hug, "zarir", 0, 1.05f)),
                Spot("reader", 640, Friend("owl", 640, Pose.Read, 1.15f)))),
            Grey("Heroes wear it, and the wind loves it.", "cape", "Flap, flap! Now the ship can fly.", null, Page(Place.ShipDeck,
                Spot("crown", "👑", -720, -200, 350), Spot("mask", Mask, -330, -200, 370), Other("boot", "🥾", 60, -190, 340),
                Spot("cape", 600, -180, 400, 400, Pic(Cape, 600, -180, 380), Flat("pole", 340, -60, 30, 640, "#B98552", 10), Flat("pole", 860, -60, 30, 640, "#B98552", 10), Flat("rope", 600, 196, 520, 12, "#E8D3A2", 6), Pic(Cape, 600, -10, 500).Floating().Wobbles(9, .1f).Wobbles(-9, .6f), Friend("pip", 600, Pose.Fly, 1.1f, -250)))),
            Grey("\"My chair is empty, but I'm sitting on it!\" Who's invisible?", Invisible, "Boo! It's Fox.", "🐈", Page(Place.Classroom,
                Spot("rabbit", -580, Seat("rabbit", -580)),
                Spot(Invisible, 0, AsOne(Pic("scenery/stool", 0, -235, 290), Pic(Cape, 0, 60, 380), Pic("📖", 0, 40, 250), Pic("🥾", -75, -310, 150), Pic("🥾", 75, -310, 150)), Pic(Cape, 0, -60, 430), Seat("fox", 0)),
                Spot("panda", 580, Seat("panda", 580)))),
            Grey("Who has the best superpower? She says: \"Please!\"", Power, "And you've got it, too.", Doing("owl", Pose.Juggle), Page(Place.Garden,
                Spot("bear", -580, Lifts("🏠", -580, .75f, 400)),
                Spot("rabbit", 0, Super("rabbit", 0, Pose.Run, 1.05f)),
                Spot(Power, 580, Friend("mei", 580, Pose.Hold, 1.2f, holds: "🌼"), Friend("mei", 580, Pose.Beg, 1.2f).Feels(Feeling.Happy), Pic("❤️", 330, 230, 230).Comes(.2f)))))), part,
            Page(Place.Street,
                Pic(Rainbow, 0, 190, 1000),
                Super("bear", -620, Pose.Cheer, 1.1f), Friend("mei", -200, Pose.Hug, 1.15f), Friend("zarir", 220, Pose.Cheer, 1.15f), Super("pip", 660, Pose.Jump, 1.3f)))
            .Ends("mei", "One little please, and all our colours are back!");
    }
}
