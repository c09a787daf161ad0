/*
 * Builds the pages of one lesson as trees of nodes: two quizzes, a tale in steps, sentence boards,
 * a song, and a game in which things are handed up to a balloon. Each public method returns a
 * finished page, made from a table of lines and pictures that local functions turn into nodes.
 * Pieces are drawn in the order in which they are listed, so much of what hides or covers
 * something else depends on that order. The quiz, drag and song parts do the asking and judging.
 * UsesBoth adds to the game a check on each frame, and ends a question when both things have been
 * given.
 */
namespace Kestova.Camps;

// What the weather does to whoever is out in it.
public sealed partial class C8_L19
{
    // Three skies are side by side, and the right one opens over the whole stage.
    public Node V2()
    {
        // The last arm takes "snow" and also each name that isn't listed, so a misspelt weather
        // shows snow instead of failing. Each call builds new nodes, which lets one weather be a
        // choice in several questions.
        static Node Sky(string weather) => weather switch
        {
            "foggy" => View(Place.Street, Mood.Rain, 1.2f, 0, 40,
                // It hugs the lamp, and somebody is in there, too.
                [Veil("#71809AB0"), Glow(110, 300, 900), LampPost(110, 900), Friend("fox", -150, Pose.Cheer, 1, -430, wears: "🎩"),
                    Pic(FogHimself, 0, -120, 760).Wobbles(3, .4f).Wobbles(3, 1.6f), Pic(Cloud, -20, -380, 760).Lit("#A9B7CB")]),
            "lightning" => View(Place.Hills, Mood.Night, 1.3f, 0, 60, Pic("🌳", 130, -250, 330), Pic(Flash, -20, 90, 860).Wobbles(5, .2f).Wobbles(5, 1)),
            "thunder" => View(Place.Farm, Mood.Rain, 1.3f, 260, 60, Pic(Thunder, 0, 60, 660).Wobbles(7, .2f).Wobbles(7, .9f).Wobbles(7, 1.6f)),
            "tornado" => View(Place.Hills, Mood.Evening, 1.3f, -200, 60, Pic(Tornado, 0, 20, 820).Wobbles(8, .2f).Wobbles(8, 1).Wobbles(8, 1.8f)),
            "wind" => View(Place.Beach, 1.3f, 200, 60, Near("palm", 150, -90, 760).Turned(-24), Pic(Wind, -60, 210, 520), Pic("🪁", -170, -130, 230).Turned(30)),
            // Whoever is white is hard to find there.
            _ => View(Place.Snow, Mood.Snow, 1.3f, 0, 60, Pic(Dyed(Goat, "#F4F8FD"), 60, -30, 640), Oval(-40, -420, 900, 620, "#FFFFFF", "#CFE0F2"), Pic("❄️", -200, 330, 120), Pic("❄️", 190, 410, 90)),
        };
        // A window 630 wide onto a landscape as large as the stage. The mask cuts off the sides,
        // so what tells the weather must stand near the middle of its view.
        static Node Strip(string weather, float x) => Group(weather, x, 0, 630, World.Height, new Mask(), Group("view", 0, 0, World.Width, World.Height, Sky(weather)));
        // The right weather is put at the zero-based place "at" among the two others, so "at" goes
        // from 0 to 2. "then" is the picture for after the right answer.
        static QuestionPage Asks(string line, int at, string right, string others, string reply, Node then)
        {
            // The separator is a comma with a space. Without the space both names would stay one,
            // and the sky would fall to the last arm above.
            List<string> names = [.. others.Split(", ")];
            // With at = 1, "foggy" and "lightning, wind" the order becomes lightning, foggy, wind.
            names.Insert(at, right);
            // The middles are -645, 0 and 645. Strips of 630 leave gaps of 15 and reach from -960
            // to 960. Spot and strip get the same x, since pieces are placed on the page and not
            // within their spot, so both must change together.
            return new QuestionPage(line, right, Page(Place.Paper, names.Select((name, i) => Spot(name, i * 645 - 645, 0, 630, World.Height, Strip(name, i * 645 - 645)))), reply) { Wrong = "Look at the sky again!" }.Then(then);
        }
        // Over the six questions each weather is right once and wrong twice, and each of the three
        // places is right twice. Whoever changes a question should keep this balance, or the
        // answer can be guessed from its place.
        return By(new C8_L19_V2_Quiz(), () => AskOnPages(Place.Hills, "fox",
            Asks("I couldn't see. I shook hands with a tree!", 1, "foggy", "lightning, wind", "It was foggy, and the tree was polite.",
                View(Place.Forest, 1.3f, 0, 60, [Pic("🌳", 260, -60, 740).Wobbles(6, .3f).Wobbles(6, .9f), Pic("🎩", 260, 300, 260), .. Fog(2200, 800).Take(2).Select(Faint), Friend("fox", -190, Pose.ShakeHands, 1.4f, -430).FacingRight()])),
            Asks("One flash, and the night was day!", 0, "lightning", "tornado, foggy", "Lightning! The cockerel said good morning.",
                View(Place.Farm, Mood.Night, 1.3f, 200, 60, Flat("day", 0, 0, 1960, 1120, "#FFF6CFD0", 0).Leaves(1.2f), Pic(Flash, 40, 200, 600),
                    Pic("🐓", -430, -90, 680).Bobs(0, 50, .2f).Bobs(0, 50, .9f), Friend("fox", 480, Pose.WakeUp, 1.3f, -430))),
            Asks("Boom, boom! The sky played the drums.", 2, "thunder", "snow, wind", "Thunder! And all the frogs danced.",
                View(Place.River, Mood.Rain, 1.3f, 0, 60, [Pic(Thunder, 0, 240, 580).Wobbles(9, .1f).Wobbles(9, .7f).Wobbles(9, 1.3f), .. SideBySide(3, 560).Select((x, i) => Friend("🐸", x, Pose.Dance, i == 1 ? .7f : 1.15f, -430))])),
            Asks("It turned and turned, and I turned, too!", 1, "tornado", "thunder, lightning", "A tornado is a wind that dances in a circle.",
                View(Place.Farm, Mood.Evening, 1.3f, -200, 60, Pic(Tornado, -260, 30, 960).Wobbles(8, .1f).Wobbles(8, .8f).Wobbles(8, 1.5f),
                    Friend("fox", 240, Pose.Fly, .95f, -90).Turns(360, .1f, 1.8f).Meant(), Friend("🐄", 680, Pose.Stand, .9f, -420))),
            Asks("Our sandwiches flew away. Who blew so hard?", 0, "wind", "foggy, snow", "The wind blew them to the neighbours!",
                View(Place.Garden, 1.3f, 0, 60, Pic(Wind, -620, 150, 620).Grows(1.1f, 0, .4f), Pic("🥪", -300, 190, 210).Moves(345, 300, .2f, 1.5f),
                    Friend("rabbit", 100, Pose.Eat, 1.3f, -430, "🥪"), Friend("panda", 580, Pose.Eat, 1.3f, -430, "🥪"))),
            Asks("It was cold. The goat was white, and so was everything else.", 2, "snow", "tornado, thunder", "It snowed on her birthday.",
                View(Place.Mountains, Mood.Snow, 1.3f, 0, 60, Pic(Dyed(Goat, "#F4F8FD"), -180, 0, 860).Floating(), Oval(-230, -450, 1500, 500, "#FFFFFF", "#CFE0F2"),
                    Oval(520, -480, 1300, 420, "#FFFFFF", "#D8E6F5"), Pic("🎂", 440, -170, 420).Floating().Comes(.4f)))));
    }

    /// <summary>
    /// A sheet of fog over whatever is listed before it, while later pieces stay clear: the lantern
    /// comes after it and shines through. The calls that pass a paler fog change just the last two
    /// digits, the opacity, so 70 lets more through than B8.
    /// </summary>
    static Node Veil(string color = "#E9EEF4B8") => Flat("fog", 0, 100, 4000, 2400, color, 0);

    // Three who may have done it look down on what they did.
    public Node V3()
    {
        // "at" is the zero-based place of the right face. "side" must be 1 or -1 and says where
        // Owl stands: 1 puts her at -740 on the left, -1 at 740 on the right. "seen" is what one
        // finds at first, and "then" is what takes its place after the right answer.
        QuestionPage Who(int at, int side, string line, string right, string others, Backdrop place, Node seen, string reply, string wrong, params IEnumerable<IPiece?> then)
        {
            // The faces keep clear of Owl: they are at -350, 140 and 630 when she is on the left,
            // and at -610, -120 and 370 when she is on the right.
            float X(int i) => (side > 0 ? -350 : -610) + i * 490;
            // Makes a new picture at each call. The right face needs two, one to tap and one that
            // grows in the answer.
            Node Face(string name, int i) => Pic(faces[name], X(i), 240, 460);
            // Here too the names are parted by a comma with a space, and each must be a key of
            // faces.
            List<string> names = [.. others.Split(", ")];
            // With at = 2, "blew" and "lightning, foggy" the order becomes lightning, foggy, blew.
            names.Insert(at, right);
            // Owl stands now on the one side and now on the other.
            Node There(params IEnumerable<IPiece?> pieces) => Group("there", side > 0 ? 0 : -260, 0, 0, 0, pieces);
            // The wrapped group must replace the bare node before the spots are made, because
            // Instead has to point at the very node that stands on the page. "then" goes into an
            // equal group, so both pictures shift alike: what is given at 100 lands at 100 for
            // side 1 and at -160 for side -1.
            seen = There(seen);
            // Just the right spot brings an answer: "then" in place of "seen", and its own face
            // once more, larger and wobbling. For "landed" that face is left out, as the balloon
            // itself comes down in "then". The query is lazy and makes new nodes each time it is
            // run, so it must be run once only.
            var spots = names.Select((name, i) => Spot(name, X(i), 240, 460, 460, Face(name, i),
                name == right ? [new Instead { of = seen }, There(then), name == "landed" ? null : Face(name, i).Grows(1.2f, .1f, .3f).Wobbles(9, .5f).Wobbles(9, 1)] : []));
            // False sorts before true, so the right spot comes last and its answer is drawn over
            // the other two. The view is shifted by 130, 0 or -130 for at = 0, 1 or 2.
            return new(line, right, View(place, 1.3f, 130 - at * 130, 40,
                [Friend("owl", side * -740, side > 0 ? Pose.Shrug : Pose.Think, 1.15f, -430), seen, .. spots.OrderBy(spot => spot.Name == right)]), reply)
            { Wrong = wrong };
        }
        // Makes a new tomato for each call, so squashing one leaves other pictures of it round.
        static Node Flattened(float x)
        {
            var tomato = Pic("🍅", x, -300, 210);
            // The width stays and the height is halved.
            tomato.Scale = new(1, .5f);
            return tomato;
        }
        // Washing is hung with the same numbers in "seen" and in "then", so that it starts to fly
        // from where it hung. Change one and it jumps when the answer comes.
        static Node Lost(string what, float x, float y) => Pic(what, x, y, 200);
        (string Sock, float X, float Y)[] socks = [("🧦", -330, -120), ("🧦", 470, -60), ("👒", 560, -280), ("🧦", -260, -330)];
        // Owl changes sides with every question, and the right face is twice at each place. In the
        // last question each sock moves to where the next one was, and the fourth to the first
        // place, since (3 + 1) % 4 is 0. That 4 is the number of socks and must change with the
        // list.
        return QuizzesOnPages.AskOnPages(new C8_L19_V3(), Place.Sea, "owl",
            Who(0, 1, "The lighthouse is gone! Who hid it?", "foggy", "thunder, blew", new(Place.Sea, Mood.Evening),
                Pic("🪨", 100, -320, 300),
                "It was foggy! Only a ship found it: toot!", "No. We want somebody quiet and grey.",
                Pic("lighthouse", 100, -160, 500), Pic("🚢", 1200, -200, 460).Moves(560, -200, 0, 1.4f)),
            Who(2, -1, "All our clothes are in the tree! Who did that?", "blew", "lightning, foggy", new(Place.Meadow),
                AsOne(Pic("🌳", 100, -170, 520), Lost("🧣", -10, -60), Lost("👗", 150, 0), Lost("👖", 210, -130)),
                "The wind! It blew them up there.", "No. Who can blow?",
                Pic("🌳", 100, -170, 520).Wobbles(7, .1f).Wobbles(7, .7f), Lost("🧣", -10, -60).Moves(-500, -330, .2f, 1.2f), Lost("👗", 150, 0).Moves(-260, -360, .4f, 1.2f), Lost("👖", 210, -130).Moves(1000, 190, .3f, 1)),
            Who(1, 1, "One flash, and the dog was curly! Who was that?", "lightning", "foggy, blew", new(Place.Hills, Mood.Night),
                Pic("🐩", 100, -180, 460),
                "Lightning! And she likes her new hair.", "No, it was very bright.",
                Pic("🐩", 100, -180, 460).Bobs(0, 60, .2f).Bobs(0, 60, .9f), Pic("🪞", 500, -210, 400).Comes(.5f)),
            Who(0, -1, "Boom! The puppy hid in the basket. Who was so loud?", "thunder", "foggy, lightning", new(Place.Garden, Mood.Rain),
                AsOne(Pic("🐶", 100, -130, 250), Pic("🧺", 100, -260, 360)),
                "It was thunder. It's all right, little one!", "No, he can't make a noise.",
                Pic("🐶", 100, -130, 250).Bobs(0, 90, .5f), Pic("🧺", 100, -260, 360), Pic("🧸", 900, -270, 280).Moves(400, -270, .4f, .8f)),
            Who(1, 1, "Dad's tomatoes are flat! Something round landed on them.", "landed", "plane, helicopter", new(Place.Garden),
                AsOne(new[] { -130f, 100, 330 }.Select(x => AsOne(Pill("juice", x, -350, 215, 44, "#E2413A"), Flattened(x)))),
                "We landed on them. Sorry, Dad!", "No. It was big and round, and it had a basket.",
                Pic(Balloon, 100, 500, 760).Moves(100, -10, 0, .9f), Friend("dad", 600, Pose.Head, 1, -410).Feels(Feeling.Surprised)),
            Who(2, -1, "The socks are dancing with the cow! Who turned them round?", "tornado", "thunder, lightning", new(Place.Farm, Mood.Evening),
                AsOne([Friend("🐄", 100, Pose.Stand, .75f, -400), .. socks.Select(s => Pic(s.Sock, s.X, s.Y, 170))]),
                "A little tornado! And the cow wants more.", "No. It goes round and round.",
                [Friend("🐄", 100, Pose.Cheer, .75f, -400).Turns(360, .2f, 1.4f), .. socks.Select((s, i) => Pic(s.Sock, s.X, s.Y, 170).Moves(socks[(i + 1) % 4].X, socks[(i + 1) % 4].Y, .1f, 1.2f).Turns(360, .1f, 1.2f))]));
    }

    /// <summary>
    /// Each entry holds who speaks, the line and its picture, and they follow the days from Monday
    /// to Sunday, so their order is part of the tale. Moods can be joined, as on Thursday, which
    /// has night and rain. On Saturday the four friends stand at -690, -230, 230 and 690, and by
    /// turns hold their cones and eat.
    /// </summary>
    public Node V4() => SteppedTale.Then(new Intro_C8_L19_V4(), AboutTheWeek(),
        ("owl",
            "On Monday it was sunny. The ice cream man sang.",
            View(Place.Park, 1.3f, 0, 60, [.. IceCreamMan(-450), Pic("🎶", -130, 330, 200), Friend("owl", 160, Pose.Cheer, 1.1f, -430), Friend("pip", 440, Pose.Stand, 1.1f, -430), Friend("bear", 740, Pose.Clap, 1.1f, -430)])),
        ("owl",
            "On Tuesday it was foggy. I bought ice cream from a lamp post.",
            View(Place.Street, Mood.Evening, 1.4f, 0, 80, [LampPost(400, 940), Friend("owl", -260, Pose.Point, 1.4f, -430), .. Fog(2000, 900).Take(2).Select(Faint), Pic("coin 25", 60, -60, 170).Moves(400, 190, .6f, 1.4f)])),
        ("owl",
            "On Wednesday it rained, and the cones were full of water.",
            View(Place.River, Mood.Rain, 1.4f, 0, 80, Friend("owl", -460, Pose.Head, 1.35f, -430).Feels(Feeling.Surprised), Pic(Pool, 330, -90, 760), Pic("🦆", 330, 230, 330).Bobs(0, 40, .4f).Bobs(0, 40, 1.4f))),
        ("owl",
            "On Thursday there was thunder. The ice cream man hid in a shop.",
            View(Place.Street, Mood.Night | Mood.Rain, 1.3f, -200, 60,
                Pic(Thunder, -60, 230, 560).Wobbles(8, .3f).Wobbles(8, 1), Friend("owl", -600, Pose.Ears, 1.3f, -430), Pic("shop-door-closed", 480, -60, 800), Pic("cooks-hat", 480, 330, 260).Wobbles(9, .4f).Wobbles(9, .9f).Wobbles(9, 1.4f))),
        ("owl",
            "On Friday the wind blew his umbrella to the next town.",
            OverTown(Pic(Wind, -640, 130, 620), UnderHisUmbrella().Moves(430, 40, .3f, 2.6f))),
        ("owl",
            "On Saturday it snowed. So everybody made their own!",
            View(Place.Park, Mood.Snow, 1.3f, 0, 60, [Oval(80, -390, 900, 330, "#FFFFFF", "#CFE0F2"), .. new[] { "owl", "fox", "pip", "bear" }.Select((who, i) => Friend(who, -690 + i * 460, i % 2 == 0 ? Pose.Hold : Pose.Eat, 1.15f, -430, "🍦"))])),
        ("owl",
            "On Sunday the sun came back, and so did he.",
            View(Place.Beach, 1.3f, 200, 60, [Pic("🌞", 620, 260, 420).Turns(60, 0, 3), .. IceCreamMan(120), Friend("owl", -600, Pose.Cheer, 1.25f, -430)])));

    // One sees what the weather did, and the right word tells how it went on.
    public Node V5()
    {
        // One size and one floor for whoever stands, so that a friend doesn't grow or sink between
        // the first picture and the second. Those who sit in a boat, fly or are of another size
        // are made with Friend directly.
        static Node She(string who, float x, Pose pose, Sprite? holds = null) => Friend(who, x, pose, 1.15f, -430, holds);
        // All start at the left edge, each lower, later and with a shorter way than the one
        // before. Leaf 0 goes at once from (-900, 330) to (700, 420), and leaf 3 goes .45 later
        // from (-900, -60) to (70, -30).
        static Node Leaves(int i) => Pic("🍃", -900, 330 - i * 130, 150).Moves(700 - i * 210, 420 - i * 150, i * .15f, 1.6f);
        // Each entry has the picture before the answer, the one after it, the sentence and the
        // reply. The word in square brackets is the answer and must be one of the five in the
        // list. Foggy, windy and snowy are asked twice, sunny and rainy once. The white ovals come
        // after Rabbit because they have to cover her up to the ears.
        return SentenceBoards.OnPages(new C8_L19_V5(), Place.Island, ["foggy", "windy", "sunny", "rainy", "snowy"],
            (Page(Place.Sea, She("owl", -160, Pose.Sing), Veil(), Pill("glow", 360, -60, 560, 560, "#FFC96B80"), Pic("🏮", 360, -60, 330)),
                Page(Place.Sea, Pic("🚢", 900, -20, 760).Moves(360, -20, 0, 1.8f), Veil("#E9EEF470"), She("owl", -420, Pose.Wave)),
                "She sang loudly, so nobody stepped on her. It was [foggy].", "It was foggy in the north, and Owl was the horn."),
            (Page(Place.Sea, Mood.Evening, [She("fox", -200, Pose.Run), Pic("🧣", 400, 200, 330).Turned(24), .. Enumerable.Range(0, 4).Select(Leaves)]),
                Page(Place.Desert, Friend("🐪", 330, Pose.Stand, 1.3f, -430), Friend("🐵", -300, Pose.Dance, 1.2f, -430).PutsOn("🧣")),
                "His scarf got to Africa before he did. It was [windy].", "It was windy at sea. Write to us, scarf!"),
            (Page(Place.Hills, Mood.Snow, She("rabbit", 0, Pose.Stand), Oval(0, -330, 1600, 860, "#FFFFFF", "#C3D8EE"), Pic("🛷", 470, -60, 330).Turned(-18), Oval(620, -330, 900, 520, "#FFFFFF", "#CFE0F2"), Oval(-620, -400, 900, 480, "#FFFFFF", "#CFE0F2")),
                Page(Place.Hills, Mood.Snow, She("rabbit", -60, Pose.Cheer), Pill("snow", -60, -470, 900, 330, Color.White), She("panda", 560, Pose.Dig)),
                "Only her ears were above it. It was [snowy].", "It was snowy, and Rabbit was hard to find."),
            (Page(Place.Beach, Pic("👒", 420, -190, 330), She("bear", -120, Pose.Nose).Feels(Feeling.Spicy)),
                Page(Place.Beach, Pic("🏖️", 420, -80, 700), She("bear", -200, Pose.Hold, "🧴").Feels(Feeling.Happy)),
                "He forgot his hat, and now he's pink. It was [sunny].", "It was sunny. Next time, sun cream!"),
            (Page(Place.Street, Mood.Rain, Flat("water", 0, -330, 4000, 330, "#5CB8EA", 0), Friend("mouse", -60, Pose.Row, 1.4f, -330)),
                Page(Place.SchoolYard, Mood.Rain, Flat("water", 0, -330, 4000, 330, "#5CB8EA", 0), Friend("mouse", -800, Pose.Row, 1.4f, -330).Moves(-260, -330, 0, 2), Pic("🦆", 330, -150, 300), Pic("🎒", 620, -160, 260)),
                "The street was a river, and she rowed to school. It was [rainy].", "It was rainy, and Mouse was the captain."),
            (Page(Place.Meadow, Mood.Evening, [Friend("mei", -160, Pose.Fly, .85f, -230).Meant(), Pic("🪁", 330, 160, 330), .. Enumerable.Range(0, 4).Select(Leaves)]),
                Page(Place.Street, Pic("clock-tower", 0, -230, 700), Friend("mei", 0, Pose.Cheer, .6f, 95).Feels(Feeling.Surprised).Meant(), Pic("🪁", 330, 300, 300)),
                "The kite took her for a walk. It was [windy].", "It was so windy that Mei went up in the air."),
            (Page(Place.Park, Mood.Snow, She("panda", -260, Pose.Cheer), Pic("⛄", 330, -80, 640)),
                Page(Place.Park, Mood.Snow, Pic("⛄", 330, -80, 640), She("rabbit", -160, Pose.Eat, "🥕"), She("panda", -620, Pose.Head).Feels(Feeling.Surprised)),
                "He built a friend with a carrot nose. It was [snowy].", "It was snowy until Rabbit ate the nose."),
            (Page(Place.Street, She("grandpa", -260, Pose.Shrug), Friend("🐕", 300, Pose.Cheer, 1.2f, -430), Veil("#E9EEF4A0")),
                Page(Place.LivingRoom, She("grandpa", -420, Pose.Drink, "☕"), Table(260, -430, 560, 230), Pic("🫖", 420, -110, 220), Friend("🐕", 160, Pose.Sit, .85f, -200).Meant()),
                "He came home with somebody else's dog. It was [foggy].", "It was foggy. The dog stayed for tea."));
    }

    /// <summary>
    /// The sky covers the hills of the page, then come five clouds, by turns at -330 and -250, then
    /// the pieces of "with", and the balloon last. So a landscape in "with" lies over the clouds,
    /// and fog in it never hides the singers. "guest" may be null, and is the goat in the line
    /// about thunder.
    /// </summary>
    static Node InTheClouds(float lean, Pose pose, Node? guest, params IEnumerable<IPiece?> with) => Page(Place.Hills,
    [
        Flat("sky", 0, 0, 1960, 1120, "#BDE8FF", 0),
        .. SideBySide(5, 460).Select((x, i) => Pic(Cloud, x, -330 + i % 2 * 80, 560)),
        .. with,
        InTheBasket("balloon", lean, pose, guest).At(0, -50),
    ]);

    /// <summary>
    /// Six lines, each with its own picture: four in the air and two in the garden. The hats start
    /// near the basket and blow away to the right, on the side away from the wind's face.
    /// </summary>
    public Node V6() => Song("mei,fox",
        ("It was foggy and grey, and we lost our way.", InTheClouds(0, Pose.Sing, null, [Flat("fog", 0, 0, 1960, 1120, "#9FABB9D8", 0), .. Fog(2200, 900).Select(Faint), Pic(FogHimself, -600, 60, 620), Pic(FogHimself, 640, -80, 500)])),
        ("The wind blew us over the hills and the bay.",
            InTheClouds(14,
                Pose.Cheer, null,
                Landscape(Place.Sea, 1.5f, 0, -200), Oval(-760, -500, 1300, 560, "#93D873", "#6DBB52"), Oval(760, -540, 1100, 460, "#A5E086", "#7CC765"),
                Pic(Wind, -700, 200, 480),
                Pic("👒", 560, 200, 170).Moves(860, 330, .3f, 2),
                Pic("🎩", 480, 0, 170).Moves(840, 60, .3f, 2))),
        ("Lightning, lightning, one, two, three!",
            InTheClouds(0, Pose.PointUp, null, Landscape(new(Place.Forest, Mood.Night), 1.5f, 0, -200), Pic(Flash, -660, 100, 560).Comes(.3f), Pic(Flash, 660, 140, 560).Comes(1))),
        ("Thunder, thunder, wait for me!",
            InTheClouds(0,
                Pose.Sing,
                Pic(Goat, 330, -60, 330).Turns(12, .4f, .3f).Turns(-12, .9f, .4f).Turns(12, 1.5f, .4f),
                Landscape(new(Place.Mountains, Mood.Rain), 1.5f, 0, -200),
                Pic(Thunder, -620, 100, 620).Wobbles(9, .4f).Wobbles(9, 1.2f))),
        ("And then we landed, as soft as a sock.",
            Page(Place.Garden,
                Pic(Balloon, -460, 130, 860),
                Friend("mei", 0, Pose.Jump, 1.1f),
                Friend("fox", 330, Pose.SitOnTheGround, 1.05f),
                Friend("bear", 680, Pose.SitOnTheGround, .95f),
                Pic("🧦", 160, -340, 230))),
        ("Hello, our garden! Hello, our clock!",
            Page(Place.Garden,
                Flat("post", -640, -180, 36, 470, "#8A5A3C", 12), Clock(10, 10, -640, 200, 330),
                Friend("mei", -200, Pose.Wave, 1.1f),
                Friend("fox", 160, Pose.Wave, 1.05f),
                Friend("bear", 540, Pose.Wave, 1))));

    // On the way back Bear is alone in the basket, and sees what stands down there. Whatever he gets he uses at once.
    public Node V7()
    {
        // The bear of the pictures that follow an answer, standing at NearFeet. Whoever is beside
        // him gets the same floor or nearly so. The size is last because few need another, such as
        // 1.15 for the ice cream.
        static Node Bear(float x, Pose pose, Sprite? holds = null, float size = 1.35f) => Friend("bear", x, pose, size, NearFeet, holds);
        (string Line, (Place Place, Mood Hour) Sky, (string Name, Sprite Picture)[] Things, string Others, string Thanks, Node[] Then)[] asked =
        [
            ("Snow is coming! Something for my hands, something for my neck.", (Place.Snow, Mood.Snow), [("gloves", "🧤"), ("scarf", "🧣")], "boots,hat",
                "Now I'm warm. Catch!", [Bear(-330, Pose.Cheer).PutsOn("🧣", "🧤"), Pic("⛄", 420, -60, 760)]),
            ("Rain is coming! My head and my feet must stay dry.", (Place.Street, Mood.Rain), [("umbrella", "☂️"), ("boots", "👢")], "gloves,scarf",
                "Splash! My feet are dry.", [Oval(-100, -400, 900, 130, "#8CCBF0", "#5AA6DA"), Friend("bear", -100, Pose.Shelter, 1.1f, NearFeet + 30).PutsOn("👢").Bobs(0, 60, .2f).Bobs(0, 60, .9f), Pic("💦", 250, -260, 300), Friend("🦆", 600, Pose.Cheer, 1.1f, NearFeet)]),
            ("It's so sunny! Something for my head, something for my eyes.", (Place.Beach, Mood.Day), [("hat", "👒"), ("sunglasses", "🕶️")], "gloves,boots",
                "Now the sun can't find me!", [Pic("🌞", 540, 170, 640).Wobbles(9, .3f).Wobbles(9, 1), Bear(-260, Pose.Hush).PutsOn("👒", "🕶️")]),
            ("It's getting dark! Two lights, please.", (Place.Forest, Mood.Night), [("torch", "🔦"), ("lantern", "🏮")], "compass,alarm clock",
                "Oh! Sorry, Owl.", [Glow(480, 40, 1200), Bear(-420, Pose.Hold, "🏮").Feels(Feeling.Surprised), Friend("🦉", 480, Pose.Cheer, 1.9f, NearFeet + 30).Feels(Feeling.Angry)]),
            ("I can hear thunder! I need two soft friends to hug.", (Place.Farm, Mood.Rain), [("sheep", "🐑"), ("teddy", "🧸")], "hedgehog,crab",
                "Now I'm not afraid.", [Pic(Thunder, -620, 230, 460), Friend("🐑", 520, Pose.Sit, 1.7f, NearFeet), Bear(-40, Pose.Hold, "🧸").Feels(Feeling.Content)]),
            ("Here comes the wind! One flies in it, and one sails.", (Place.Sea, Mood.Day), [("kite", "🪁"), ("boat", "⛵")], "train,bus",
                "Faster, kite, faster!", [AsOne(Friend("bear", 270, Pose.Cheer, .95f, -330).Meant(), Pic("⛵", -60, -50, 900)).Moves(120, 0, 0, 1.6f), Pic("🪁", 640, 300, 330).Moves(760, 330, 0, 1.6f), Flat("wave", 0, -440, 1990, 330, "#3D9BFF", 0)]),
            ("Phew, it's hot! Two very cold things.", (Place.Desert, Mood.Day), [("ice cream", "🍦"), ("ice cube", "🧊")], "hat,sunglasses",
                "Ahh! That's better.", [Bear(-160, Pose.Eat, "🍦", 1.15f).Feels(Feeling.Yummy), Pic("🧊", -160, 360, 260).Wobbles(6, .3f), Friend("🐪", 520, Pose.Stand, 1.6f, NearFeet)]),
            ("We're lost! Which two know the way?", (Place.Jungle, Mood.Day), [("map", "🗺️"), ("compass", "🧭")], "torch,lantern",
                "Oh! The map is upside down.", [Bear(-440, Pose.Head).Feels(Feeling.Surprised), Pic("🗺️", 330, 20, 860).Turned(180), Friend("🦜", 330, Pose.Cheer, .8f, 260)]),
            ("I'm hungry up here. Two things to eat!", (Place.Hills, Mood.Evening), [("sandwich", "🥪"), ("apple", "🍎")], "trumpet,drum",
                "Yum! An apple sandwich.", [Bear(-430, Pose.Knees).Feels(Feeling.Yummy), Pic("🍎", 370, 500, 430).Moves(370, 130, .1f, .4f), Pic("🥪", 390, -120, 760)]),
            ("When do we land? Two things that tick.", (Place.River, Mood.Day), [("alarm clock", "⏰"), ("watch", "⌚")], "map,compass",
                "Ring, ring! It's time to land.", [Bear(-420, Pose.Ears).Feels(Feeling.Surprised), Pic("⌚", 790, -230, 280), Pic("⏰", 280, -80, 640).Wobbles(9, .1f).Wobbles(9, .6f).Wobbles(9, 1.1f).Wobbles(9, 1.6f)]),
            ("Grandma can't hear us. Two loud things!", (Place.Meadow, Mood.Day), [("trumpet", "🎺"), ("drum", "🥁")], "kite,teddy",
                "Grandma! It's me!", [Bear(-480, Pose.PlayTheTrumpet), Pic("🥁", 20, -260, 300).Wobbles(6, .2f).Wobbles(6, .9f), Friend("grandma", 500, Pose.Ears, 1.35f, NearFeet).Feels(Feeling.Surprised)]),
            ("Two presents for Grandma: one to eat, and one to smell.", (Place.Garden, Mood.Day), [("flowers", "💐"), ("cake", "🎂")], "boots,umbrella",
                "Sorry, I tried the cake first.", [Bear(-330, Pose.Hold, "🍰").Feels(Feeling.Shy), Friend("grandma", 430, Pose.Hold, 1.3f, NearFeet, "💐").Feels(Feeling.Laughs)]),
        ];
        // The weather comes with what he needs for it, and nobody sees it before.
        Place[] below = [Place.Hills, Place.River, Place.Meadow, Place.Farm];
        // The item, its clear shape, its picture and the layout all use this one number. The
        // places are 450 apart, so 60 stays free between neighbours.
        const float size = 390;
        // Now on this side, now on that, and now in the middle.
        static float X(int question) => question % 3 * 430 - 430;
        // The answer to a question is the names of its things joined by a comma without a space,
        // as in "gloves,scarf". They must be the very names that the item nodes get below, and so
        // must those in Others. Each question must have exactly two things, because later steps
        // count on pairs.
        var part = new C8_L19_V7
        {
            problems = [.. asked.Select(a => Ask(a.Line, string.Join(',', a.Things.Select(t => t.Name))))],
        };
        // What he gets first waits in his basket for the other thing.
        Node[] packed = [.. asked.SelectMany(a => a.Things).Select((thing, i) => Later(Pic(thing.Picture, X(i / 2) + (i % 2 == 0 ? -150 : 150), 245, 200)))];
        // Nobody asks for the last ones.
        (string Name, Sprite Picture)[] things = [.. asked.SelectMany(a => a.Things), ("hedgehog", "🦔"), ("crab", "🦀"), ("train", "🚂"), ("bus", "🚌")];
        // Items and packed pictures are made from the same list in the same order, so item i wakes
        // packed[i] when its "right" shows. Twelve questions give 24 of them. The four extra
        // things come after these, find i past the end and get null, so anything new that nobody
        // asks for belongs at the end.
        part.itemObjs = [.. things.Select((thing, i) => Group(thing.Name, 0, 0, size, size,
            new Shape { Color = Color.Clear },
            Named("img", Pic(thing.Picture, 0, 0, size)),
            Later("right", AsOne(i < packed.Length ? new ComesAlive { Does = packed[i] } : null)),
            WrongSign(220)))];
        // One hidden picture for each question. The land below goes round the four places, so
        // question 4 is over the hills again. The items aren't children of these pictures: all
        // pictures lay out the one shared set. Their heights alternate between -200 and -170, and
        // the next question begins with the other height. The ropes hang 210 to each side of the
        // basket's middle, which X gives here and for the basket below.
        part.pictures = [.. asked.Select((a, i) => Later(View(below[i % 4], 1.3f, 0, 60,
            new SixAtOnce { Things = part.itemObjs, Others = a.Others, Size = size, Places = [.. SideBySide(4, 450).Select((x, at) => new Vector2(x, (at + i) % 2 * 30 - 200))] },
            AsOne(new[] { -210, 210 }.Select(x => Flat("rope", X(i) + x, 500, 14, 800, "#8A5A3C", 4))),
            Friend("bear", X(i), Pose.Point, .72f, 55).Meant())))];
        // Pictures come first, then the items, then what goes with each question, so that the
        // basket and the closing picture are drawn over the items.
        return On(Place.Hills, Scene(part,
            [.. part.pictures, .. part.itemObjs, WithEachQuestion(asked.Select((a, i) =>
            {
                // Question 3 takes packed[6..8], the torch and the lantern. A question with one
                // thing or three would shift all the pairs after it.
                Node[] both = packed[(i * 2)..(i * 2 + 2)];
                // Kept in a variable because UsesBoth has to show the same node that is placed in
                // the group below. It starts hidden, and UsesBoth takes that as the sign that the
                // question is still open.
                var then = Later(View(a.Sky.Place, a.Sky.Hour, 1.5f, 0, 80, a.Then));
                // The two things come before the wicker, so the basket's rim covers their lower
                // part, and the closing picture comes last and covers them all. The written line
                // and the spoken one are both made from Thanks and can't drift apart.
                return AsOne([new UsesBoth { both = both, then = then, line = a.Thanks, said = Spoken(a.Thanks, "bear") }, .. both, Pic(Wicker, X(i), 112, 540), then]);
            }))]));
    }
}

/// <summary>As soon as both things are there, one sees what they are good for.</summary>
public sealed class UsesBoth : Component
{
    /// <summary>
    /// The packed things to wait for, hidden at first. If this stayed empty, All would be true and
    /// the closing picture would come on the first frame.
    /// </summary>
    public Node[] both = [];
    /// <summary>
    /// Must be set before the first frame, because OnFrame reads it without a check. Its Active
    /// also serves as the mark that the question is done.
    /// </summary>
    public Node? then;
    public string line = "";
    public Clip? said;

    /// <summary>
    /// The part has one rightAudio for all its questions, so each question puts its own clip there
    /// when it shows. The component must stand somewhere below a FindsAll, or this fails.
    /// </summary>
    protected override void OnShown() => Node.Above<FindsAll>()!.rightAudio = said;

    protected override void OnFrame()
    {
        // With one thing given, nothing happens yet. Once the closing picture is up, the first
        // test stops the frames that follow, so the answer is judged a single time.
        if (then!.Active || !both.All(thing => thing.Active)) return;
        then.Show();
        // Comes after Show, so the question is already marked as done if judging leads to another
        // frame.
        GameManager.instance.Asking.Judge(true);
        // Written after judging, so Bear's thanks are the last text set in this step.
        GameManager.instance.ShowDescText(line);
    }
}
