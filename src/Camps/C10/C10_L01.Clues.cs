/*
 * Builds three picture quizzes about one detective story: sentences with a word to find, clues to
 * match with their owners, and a museum where something in the picture is the answer. V4 and V6
 * hand question pages to AskOnPages, each with its line, its answer, its picture and what is seen
 * afterwards. V5 fills a C10_L01_V5 part instead, which reaches into the scene by child index and
 * by name, so the order of the nodes there belongs to its logic. Small helpers draw a pot, a
 * portrait or a tray of cakes, and build their nodes anew with each call, so that two pictures can
 * both have them.
 */
using static Kestova.Camps.Lights;

namespace Kestova.Camps;

// The detective reads his notebook, lines up six suspects, and looks round a museum. All clues lead to his own nose.
public sealed partial class C10_L01
{
    /// <summary>
    /// Lays the crumbs on a face and gives back a figure that can still be changed, as V6 does when
    /// it calls Feels on the result. V6 needs it for Fox in two of its closing pictures, with the
    /// same offsets .2 and .24. The swan in V4 has other ones, .26 and .4, so she gets her crumbs
    /// without it.
    /// </summary>
    static Node Crumbed(Node fox) => fox.OnFace(Pic("few-crumbs", 0, 0, 0), .2f, .24f);

    // Two cases, and one sees nearer what happened with each sentence.
    public Node V4()
    {
        // Both halves come from one outline: the second is mirrored and turned the other way, 26
        // against -22. They stand at -90 and 270, which is 180 to either side of the oval's middle
        // at 90, so whoever moves the oval must move them too. The first question calls this
        // twice, and the wobble put on the second pot leaves the first one still.
        static Node Pot() => AsOne(Scenic.Oval(90, -330, 640, 130, "#7A5138", "#5B3A28"), Shard(-90).Turned(-22), Shard(270).Mirrored().Turned(26), Pic("🌷", 100, -130, 460).Turned(64));
        // The sofa comes first in the list and whoever is on it follows, so that they are seen in
        // front of it. Both pictures of the cat's question use the same place and size, so the
        // sofa stays where it is while the cat wakes up.
        static Node Sofa(params IEnumerable<Node> on) => AsOne([Furniture("sofa", 0, -190, 2.5f), .. on]);
        // The trail goes to the right and away from the viewer: from i = 0 to 3 the paws lie at x
        // -520, -390, -260 and -130, climb from y -330 to -225, and shrink from 270 to 165. More
        // than four would soon go wrong, as the size loses 35 with each step and reaches zero
        // before the ninth.
        static Node Prints() => AsOne(Enumerable.Range(0, 4).Select(i => Pic("🐾", -520 + i * 130, -330 + i * 35, 270 - i * 35).Turned(30).Floating()));
        // Three questions for each case, in the same order: what happened, what was left there,
        // who it was. The word in brackets is the answer, and the list after the line holds the
        // wrong ones. One of those is the answer to the matching question of the other case, as
        // "missing" stands beside [broken] and "broken" beside [missing]; the other one, hot,
        // socks or cow, is never right. So a new answer in one case has to be changed in the other
        // case's list as well.
        return AskOnPages(Place.LivingRoom, "fox",
            ToRead("What happened? The flowerpot is [broken].", "missing, hot", "It was one pot. Now it's six pieces.", new(Place.LivingRoom, Mood.Night), 1.7f,
                AsOne(Pot(), Detective("fox", -600, Pose.Think, 1.5f)),
                Pot().Wobbles(4, .1f), Detective("fox", -600, Pose.Count, 1.5f).Feels(Feeling.Surprised)),
            ToRead("Black [footprints] go to the sofa.", "feathers, socks", "Four small feet were here.", new(Place.LivingRoom, Mood.Night), 1.3f,
                AsOne(Furniture("sofa", 220, -130, 1.5f), Prints(), Detective("pip", -740, Pose.Crawl, 1.2f).FacingRight()),
                Furniture("sofa", 220, -130, 1.5f), Friend("🐈", 190, Pose.Sleep, 1.3f, -160).Floating(), Prints(), Detective("pip", -740, Pose.Mouth, 1.3f).Feels(Feeling.Surprised)),
            ToRead("Who is it? It was the [cat]!", "cow, swan", "She has a tulip on her head!", new(Place.LivingRoom, Mood.Night), 2,
                Sofa(Friend("🐈", -60, Pose.Sleep, 2.3f, -250).Floating()),
                Sofa(Friend("🐈", -20, Pose.Laugh, 1.6f, -280).Floating(), Pic("🌷", -20, 310, 300).Turned(20).Floating())),
            ToRead("And what happened here? The cake is [missing].", "broken, hot", "Only the plate is still here.", new(Place.Garden, Mood.Evening), 1.5f,
                AsOne(Friend("bear", -560, Pose.Shrug, 1.6f, -620), TableEdge(-210, "#FF9F9F"), Bare()),
                Friend("bear", -560, Pose.Cry, 1.6f, -620), TableEdge(-210, "#FF9F9F"), Bare(), Friend("🐜", 130, Pose.Cheer, .8f, -170).Floating()),
            ToRead("I can see white [feathers].", "footprints, socks", "They're soft, and they're a good clue.", new(Place.Garden, Mood.Evening), 1.8f,
                AsOne(Detective("fox", -560, Pose.Hold, 1.5f, Glass), Pic("white feather", 20, -130, 520), Pic("white feather", 330, -230, 400).Turned(-60)),
                Detective("fox", -480, Pose.Sneeze, 1.5f), Pic("white feather", 60, 60, 520).Floating().Bobs(60, 120, .1f), Pic("white feather", 360, 200, 400).Floating().Turned(-60).Bobs(40, 90, .3f)),
            ToRead("There are crumbs on her neck! It was the [swan]!", "cat, cow", "She says sorry. Honk!", new(Place.River, Mood.Evening), 1.6f,
                AsOne(Detective("fox", -680, Pose.Point, 1.3f), Friend("🦢", 60, Pose.Stand, 1.9f).OnFace(Pic("few-crumbs", 0, 0, 0), .26f, .4f)),
                Detective("fox", -680, Pose.Laugh, 1.3f), Friend("🦢", 60, Pose.Bow, 1.9f)));

        // A piece of the pot.
        static Node Shard(float x) => AsOne(
            Scenic.Cut("M -120 -90 L 40 -90 L 6 -40 L 44 6 L 0 60 L 30 110 L -70 110 Z", 14, "#F08A55", "#B9552F"),
            Scenic.Cut("M -140 -130 L 60 -130 L 36 -80 L -140 -80 Z", 14, "#FFA06B", "#D9703F")).Sized(1.25f).At(x, -240);

        // Called twice by the fourth question, so that the plate looks the same under the
        // shrugging bear and the crying one. The inside is a child of the plate and is placed from
        // the plate's middle, while the two heaps of crumbs have places on the page: if the plate
        // moves, they must be moved by hand. It may stand after the return, because a local
        // function can be called from anywhere in its method.
        static Node Bare() => AsOne(Pill("plate", 130, -215, 680, 130, Color.White, Pill("inside", 0, 6, 550, 84, "#C9DAF2")), Crumbs(20, -180, 260), Crumbs(270, -190, 190));
    }

    // Six clues lie under the lamp. For each of them three suspects stand at the wall that shows how tall they are, and then one sees what happened.
    public Node V5()
    {
        // Both poses of a suspect share these two numbers, so nobody jumps or grows when the hands
        // go up. What a suspect leaves on the ground is measured from the floor too: splashes and
        // leaves lie at floor + 40 = -360, puddles and the hole at floor + 10 = -390. The pictures
        // of what happened have heights of their own and don't follow a change here.
        const float floor = -400, size = 1.25f;
        (Sprite Clue, string Found, string Name, string Who, string Says, Node Gives, Node Happened)[] cases =
        [
            ("🪶", "This feather was in the pond.", "duck", "duck", "Quack! I lost it in my bath.", Pic("💦", 130, floor + 40, 170),
                View(new(Place.River, Mood.Evening), 1.5f, 300, 60, Pic("scenery/long bath", 0, -150, 1250).Floating(), Friend("duck", 60, Pose.Cheer, 1.7f, -330), Pic("scenery/long bath front", 0, -150, 1250).Floating(), Pic("🪶", -420, 220, 260).Floating().Moves(-560, 60, .2f, 2), Pic("🫧", 560, 260, 330).Floating())),
            ("🌰", "Somebody dropped a nut from a tree.", "squirrel", "🐿️", "That's my breakfast!", Pic("🍂", 150, floor + 40, 170),
                View(new(Place.Forest, Mood.Evening), 1.6f, -300, 60, Friend("🐿️", 0, Pose.Hold, 2.2f, -330, holds: "🌰").Feels(Feeling.Yummy), Herd("🌰", 17, 0, -480, 1900, 330, 160))),
            ("🦴", "Somebody dug a hole for this bone.", "dog", "🐶", "Woof! That was a secret hole.", Scenic.Oval(120, floor + 10, 230, 70, "#8A5A3C", "#6B4632"),
                View(new(Place.Garden, Mood.Night), 1.5f, 300, 60, Moon(-480, 290, 300), Friend("🐶", 130, Pose.Dig, 1.9f, -480), Pic("🦴", -560, -220, 420), Pic("🦴", 700, -250, 300))),
            ("🍌", "It's half eaten.", "monkey", "🐵", "I heard music, and I had to dance.", Pic("🎵", 170, 190, 170).Floating(),
                View(new(Place.Party, Mood.Night), 1.4f, 0, 60, Beam(-480, 60, 900, 1200, 14).Lit("#FF9FD0"), Beam(480, 60, 900, 1200, -14).Lit("#9FE0FF"), Friend("🐵", 0, Pose.Dance, 2.1f, -560), Pic("🎶", -560, 160, 330).Floating(), Pic("🎵", 560, 240, 260).Floating(), Pic("🍌", 620, -250, 300))),
            ("🧶", "It rolled all over the house.", "cat", "🐱", "I didn't do it. It ran away!", Scenic.Stroke("M 60 -150 C 190 -130 190 -60 110 -60 S 40 -10 130 -8 S 200 -30 240 -14", 12, "#3D8BFF").At(0, floor),
                View(new(Place.LivingRoom, Mood.Evening), 1.6f, -300, 100, Friend("🐱", -330, Pose.Shrug, 1.9f, -620), Scenic.Stroke("M -260 60 C -60 -60 -100 220 -330 150 S -520 330 -240 300 S 40 420 400 300", 18, "#3D8BFF"), Pic("🧶", 480, -110, 640).Turns(-60, .1f, 2))),
            ("🍯", "The pot is empty, and the spoon is clean.", "bear", "bear", "I always wash up.", Scenic.Oval(130, floor + 10, 250, 60, "#FFC93C", "#E89A1E"),
                View(new(Place.Kitchen, Mood.Evening), 1.6f, 300, 100, Friend("bear", 0, Pose.Hold, 2, -700, holds: "🍯").Feels(Feeling.Proud), TableEdge(-300, "#8FD3F5"), AsOne(InRows(13, 7, 250, 90, 0, -270).Select((at, i) => Pic("🫧", at.X, at.Y, 280 + i % 3 * 60).Floating())), Pic("🥄", 640, -30, 420).Turned(30).Floating())),
        ];
        // Cards "0" to "5" are the clues and "6" to "11" their owners, both in the order of the
        // cases, and the answer to problem i is the card i + 6. After clue "2", the bone, IsRight
        // looks into problems[2] and finds "8", the dog. The 6 must agree with First in the part:
        // with a seventh case, "6" would be the name of a clue and of the duck at once.
        var part = new C10_L01_V5
        {
            problems = [.. cases.Select((_, i) => Ask("", $"{i + 6}"))],
            cards =
            [
                .. cases.Select((c, i) => new Card { _identifier = $"{i}", _sprite = c.Clue, _description = c.Found, _audio = Spoken(c.Found) }),
                .. cases.Select((c, i) => new Card
                {
                    _identifier = $"{i + 6}",
                    _description = $"It was the {c.Name}!",
                    _audio = Spoken($"It was the {c.Name}!"),
                    _rightdescription = c.Says,
                    _rightaudio = Spoken(c.Says, c.Who),
                }),
            ],
        };
        // The cards are 440 by 300 and their places 480 by 330 apart, which leaves 40 between
        // columns and 30 between rows. These places hold while more than three clues are left;
        // then Choose sets the rest side by side and larger. The names end in 's, so that a clue
        // isn't called the same as its owner.
        Node[] clues = [.. cases.Zip(InRows(6, 3, 480, 330, 0, -45), (c, at) => CardNode(c.Name + "'s", 440, 300, at.X, at.Y).With(Later("mask", AsOne())))];
        // The x of 0 doesn't last: Choose puts the three suspects it picks at -225, 225 and 675
        // and hides the others, but it keeps the y given here. It picks by index, the clue's own
        // case with the first and the third after it, so the order of the cases decides who stands
        // together. For the bone, case 2, these are dog, bear and monkey from left to right. What
        // a suspect gives is copied for the second pose, since one node can't hang in two
        // pictures.
        Node[] owners = [.. cases.Select(c => Playing(c.Name, 0, -60, 420, 700,
            AsOne(Friend(c.Who, 0, Pose.Stand, size, floor).Feels(Feeling.Worried), c.Gives),
            // Hands up!
            Friend(c.Who, 0, Pose.Cheer, size, floor).Feels(Feeling.Surprised), c.Gives.Copy()))];
        // The nodes stand in the same order as part.cards, six clues and then six owners, so that
        // each index means the same in both lists. Reorder one and the other must follow.
        part.cardTransList = [.. clues, .. owners];
        // The clues must be the first children, but the wall lies behind them.
        var wall = AsOne(
        [
            Scenic.Box(0, 130, 2000, 900, 0, "#53618F", "#7C8BB8"),
            .. Enumerable.Range(0, 6).Select(i => Flat("mark", 0, -170 + i * 115, 2000, 8, "#9DABD6", 0)),
            Scenic.Box(0, -440, 2000, 260, 0, "#6B5878", "#4A3B5C"),
            .. SideBySide(3, 450).Select(x => Beam(225 + x, 60, 560, 1160)),
        ]);
        // The wall has to come after the twelve pictures, because the part finds these as
        // Node[clue * 2] and Node[clue * 2 + 1], for clue 3 as children 6 and 7. Put first, it
        // would shift them all by one. Lowering it takes it behind them without touching that
        // order.
        wall.Lowered = true;
        // Each case gives two hidden children: the even one, the clue under the glass, is shown
        // while its owner is looked for, and the odd one after the right choice. In "btn" the part
        // reads clues, owners and hint as children 0, 1 and 2, and Lacks complains about any other
        // count. The mask must stay last among the owners, as Choose skips the last child when it
        // places suspects; while it is active, a click on an owner does nothing.
        return On(Place.Street, Scene(part,
        [
            .. cases.SelectMany(c => new[]
            {
                // Under the detective's glass.
                Later(AsOne(Pic(Glass, -640, -30, 760).Floating(), Pic(c.Clue, -705, 55, 360).Floating())),
                Later(c.Happened),
            }),
            wall,
            Group("btn", 0, 0, 0, 0,
                Group("clues", 0, 0, 0, 0, clues),
                Group("owners", 0, 0, 0, 0, [.. owners, Named("mask", AsOne())]),
                Named("hint", Says("Whose is it?", 0, 395, 620))),
        ]));
    }

    /// <summary>Fox with a mooncake, in a frame. His mouth is the piece that lacks.</summary>
    static Node Puzzle(float x, float y, bool solved) => AsOne(
        Scenic.Box(x, y, 760, 760, 24, "#C98E5C", "#A9704A"),
        Scenic.Box(x, y, 690, 690, 8, "#BFE6FF", "#8CC8F0"),
        Pic(Doing("fox", Pose.Hold, Cake), x, y, 660).Floating(),
        Flat("cut", x, y, 8, 690, "#FFFFFF90", 0),
        Flat("cut", x, y, 690, 8, "#FFFFFF90", 0),
        solved ? null : Flat("gap", x + 172, y - 172, 340, 340, "#5B4636", 0));

    // Somebody was in the museum last night, where the oldest mooncake lies under glass.
    public Node V6() => AskOnPages(Place.Museum, "pip",
        new QuestionPage("Who looks for clues all day?", "detective", View(new(Place.Museum, Mood.Night), 1.6f, 0, 130,
            Beam(-610, 60, 700, 1200), Beam(0, 60, 700, 1200), Beam(610, 60, 700, 1200),
            Portrait("cook", -610, Friend("👨🏻‍🍳", 0, Pose.Hold, 1.15f, -420, "🍳")),
            Portrait("dancer", 0, Friend("rabbit", 0, Pose.Dance, 1.1f, -400)),
            Portrait("detective", 610, Detective("fox", 30, Pose.Stand, 1.25f).At(30, -480))), "But he never looks at his own nose!")
            .Then(View(new(Place.Museum, Mood.Night), 2.1f, -500, 200,
                Beam(0, 60, 1600, 1240),
                Crumbed(Detective("fox", -60, Pose.Hold, 2.3f, Glass).At(-60, -980)).Feels(Feeling.Proud),
                Friend("🐜", 900, Pose.Stand, 1.1f, -380).Moves(560, -380, .2f, 1.4f))),
        new QuestionPage("A wet foot made this on the floor.", "footprint", View(new(Place.Museum, Mood.Night), 1.9f, 500, 260,
            Friend("pip", -640, Pose.Point, 1.6f, -520),
            Spot("feather", -150, -210, 360, 360, Pic("white feather", -150, -210, 380)),
            Spot("footprint", 480, -170, 760, 460, Scenic.Stretched(Wet, 480, -195, 700, 330))), "Bear! The museum has no bath!")
            .Then(View(new(Place.Museum, Mood.Night), 1.5f, -300, 120,
                Beam(60, 60, 1500, 1240),
                Friend("bear", 60, Pose.Shrug, 1.7f, -270).Wears(Clothes.Bathing).Feels(Feeling.Shy),
                Pic("🏺", 60, -260, 900).Floating(),
                Pic("🫧", -430, 200, 330).Floating(), Pic("🫧", 560, 260, 260).Floating(), Scenic.Oval(60, -500, 1500, 140, "#BFE6FFB0", "#7FC0ECB0"))),
        new QuestionPage("Somebody's thumb made this on the glass.", "fingerprint", View(new(Place.Museum, Mood.Night), 1.6f, 300, 130,
            Beam(200, 60, 1300, 1240),
            Oldest(),
            Spot("crumb", -640, -250, 420, 330, Crumbs(-640, -250, 420).Shining()),
            Spot("fingerprint", 390, 130, 380, 440, Pic("thumbprint", 390, 130, 400).Floating())), "It smells of mooncake. Mmm!")
            .Then(View(new(Place.Museum, Mood.Night), 1.8f, 300, 160,
                Friend("fox", 460, Pose.Cheer, 2.1f, -860, wears: Cap).Feels(Feeling.Yummy),
                Oldest())),
        new QuestionPage("A biscuit always leaves this behind.", "crumb", View(new(Place.Museum, Mood.Evening), 1.8f, -700, 200,
            Friend("🐜", -700, Pose.Stand, 1.3f, -420).Feels(Feeling.Hungry),
            Shown("ribbon", -210, Pic("🎀", -210, -10, 370)),
            Shown("feather", 240, Pic("white feather", 240, 10, 400)),
            Shown("crumb", 690, Crumbs(690, -20, 440))), "Stop, ant! That's our clue!")
            .Then(View(new(Place.Museum, Mood.Evening), 2.1f, -900, 300,
                Friend("🐜", -250, Pose.Stand, 2.1f, -440).Moves(-330, -440, .2f, 2),
                Crumbs(-30, 110, 420).Moves(-110, 110, .2f, 2),
                Detective("pip", 640, Pose.Run, 1.6f).At(640, -520))),
        new QuestionPage("Four plates of mooncakes. Where is a cake missing?", "missing", View(new(Place.Museum, Mood.Evening), 1.4f, 0, 100,
            Tray(-700, 4), Tray(234, 4), Tray(700, 4),
            Spot("missing", -234, -60, 430, 640, Tray(-234, 3))), "Fox! Now two are missing!")
            .Then(View(new(Place.Museum, Mood.Evening), 1.9f, 400, 160,
                Tray(-234, 2).Sized(1.5f).At(-60, 60),
                Crumbed(Detective("fox", 420, Pose.Hold, 2, Cake).At(420, -800)).Feels(Feeling.Surprised))),
        new QuestionPage("It's soft and white. Which clue did the swan leave?", "clue", View(new(Place.Museum, Mood.Night), 1.7f, 260, 180,
            Friend("🦢", -660, Pose.Stand, 1.5f, -440).Feels(Feeling.Shy),
            Shown("bone", -210, Pic("🦴", -210, -10, 370)),
            Shown("clue", 240, Pic("white feather", 240, 10, 400)),
            Shown("hat", 690, Pic("🎩", 690, -10, 370))), "A good detective never tickles a swan.")
            .Then(View(new(Place.Museum, Mood.Night), 1.5f, 260, 120,
                Beam(200, 60, 1500, 1240),
                Friend("🦢", 280, Pose.Cheer, 2.2f, -520),
                Detective("fox", -560, Pose.Hold, 1.6f, "white feather").At(-560, -540).Feels(Feeling.Laughs))),
        new QuestionPage("Mei has the last piece. What can she solve?", "solve", View(new(Place.Museum, Mood.Evening), 1.5f, 300, 100,
            Friend("mei", -660, Pose.Hold, 1.5f, -500, holds: "🧩"),
            Spot("vase", -180, -160, 380, 520, Pic("🏺", -180, -160, 500)),
            Spot("solve", 480, 70, 800, 800, Puzzle(480, 70, false))), "She solved it! And who is that? Fox!")
            .Then(View(new(Place.Museum, Mood.Evening), 1.7f, 500, 130,
                Puzzle(330, 60, true).Sized(1.25f).At(-80, -15),
                Friend("mei", -560, Pose.Cheer, 1.7f, -620))));

    /// <summary>On a plinth, and in the light.</summary>
    static Node Shown(string name, float x, Node thing) => Spot(name, x, -60, 420, 600, AsOne(
        Beam(x, 60, 560, 1160), Scenic.Box(x, -340, 360, 330, 16, "#A8476A", "#6B2A4A"), Scenic.Box(x, -185, 410, 50, 14, "#F6C65B", "#C98A24"), thing.Floating()));

    /// <summary>
    /// The sitter is placed from the middle of the canvas and not of the page, so the callers give
    /// an x near 0 even for the portrait at 610. The canvas is 710 high and ends 355 below its
    /// middle, while the sitters stand at -400 or lower: the mask cuts off their feet, as in a
    /// painted portrait. The name is what the page's answer, "detective", has to match.
    /// </summary>
    static Node Portrait(string who, float x, Node sitter) => Spot(who, x, 40, 540, 800, AsOne(
        Scenic.Box(x, 40, 540, 800, 30, "#F6C65B", "#C98A24"),
        Group("canvas", x, 40, 450, 710, new Mask { Radius = 12 }, new Shape { Color = "#8E5B86", Bottom = "#4F3160", Touchable = false }, sitter)));

    /// <summary>The oldest mooncake in the world, behind its glass.</summary>
    static Node Oldest() => AsOne(
        Scenic.Box(260, -430, 900, 330, 24, "#8E3B56", "#5F2340"),
        Pic(Cake, 20, -120, 360).Floating(),
        Flat("glass", 260, 80, 860, 760, "#DDF3FF48", 30).Edged(16, "#FFFFFFD0"),
        Scenic.Cut("M -300 60 L -120 -300 L -40 -300 L -240 110 Z", 2, "#FFFFFF60").At(260, 60));

    // So many mooncakes on a plinth.
    static Node Tray(float x, int cakes) => AsOne(
    [
        Scenic.Box(x, -290, 350, 330, 16, "#F2F5FA", "#C9D3E3"),
        Pill("plate", x, -110, 430, 90, "#9FC4EE"),
        .. new Vector2[] { new(-95, -30), new(95, -30), new(-95, 100), new(95, 100) }.Take(cakes).Select(at => Pic(Cake, x + at.X, at.Y, 195).Floating()),
    ]);
}
