/*
 * Builds three picture quizzes about one detective story: a notebook whose words stir the picture,
 * clues to match with their owners, and a museum where something in the picture is the answer. V4
 * and V5 each write their cases as a table, derive problems, cards and card nodes from it, and
 * hand these to a part that later finds its pictures by child index and by name. The order of the
 * rows and of the scene's children must therefore stay in step with that part. V6 needs no such
 * table: it gives AskOnPages a list of pages, each with a picture and, through Then, what is seen
 * afterwards.
 */
using static Kestova.Camps.Lights;

namespace Kestova.Camps;

// The detective reads his notebook, lines up six suspects, and looks round a museum. All clues lead to his own nose.
public sealed partial class C10_L01
{
    /// <summary>
    /// Gives back the figure with crumbs on its face, so that a call such as Feels can follow. V6
    /// uses it for Fox twice, and the shared offsets keep the crumbs in the same spot of his face
    /// at both sizes, 2.3 and 2.
    /// </summary>
    static Node Crumbed(Node fox) => fox.OnFace(Pic("few-crumbs", 0, 0, 0), .2f, .24f);

    // Fox asks about two cases. Then his notebook lies before him, and each word that he writes stirs something in the picture.
    public Node V4()
    {
        // The swan's height, the same when she stands and when she bows, so that she bows on the
        // spot. It is not the Feet that V5 measures from. In the table below, Waits is seen from
        // the start and Does takes its place once the word is found. Row i of both cases shares a
        // line of the notebook and a group of cards, so both need their three rows in the same
        // order.
        const float feet = -350;
        (Node Picture, (string Line, string Said, Node Waits, Node Does)[] Clues)[] cases =
        [
            (View(Place.LivingRoom, Mood.Night, 1.5f, 300, 60, Beam(-330, 60, 1500, 1200), Furniture("sofa", -360, -90, 1.75f), Detective("fox", 600, Pose.Think, 1.5f)),
                [
                    ("The pot is [broken].", "It was one pot. Now it's in two pieces.", Pot(), Pot().Wobbles(6, .1f).Wobbles(6, .8f)),
                    ("Black [footprints]!", "Somebody with four small feet was here.", Prints(0), Prints(60)),
                    ("It was the [cat]!", "She has a tulip on her head!", Friend("🐈", -380, Pose.Sleep, 1.7f, -90).Floating(), AsOne(Friend("🐈", -380, Pose.Laugh, 1.35f, -110).Floating(), Pic("🌷", -380, 380, 260).Turned(20))),
                ]),
            (View(Place.Garden, Mood.Evening, 1.5f, -200, 60, Detective("fox", 600, Pose.Count, 1.5f)),
                [
                    ("The cake is [missing].", "Only the plate is still here.", Served(Pose.Shrug), Served(Pose.Cry)),
                    ("White [feathers]!", "They're soft, and they're a good clue.", Feathers(0), Feathers(160)),
                    ("It was the [swan]!", "She's saying sorry. Honk!", Friend("🦢", -100, Pose.Stand, 1.7f, feet).OnFace(Pic("few-crumbs", 0, 0, 0), .26f, .4f), Friend("🦢", -100, Pose.Bow, 1.7f, feet)),
                ]),
        ];
        // The third word fits into neither picture.
        string[] wrong = ["hot", "socks", "cow"];
        // Each group of cards serves both pictures: it holds the right word for either and one
        // that is never right. Turning group i by i places moves the right card about. Group 0
        // stays missing, hot, broken; group 1 becomes socks, footprints, feathers; group 2 becomes
        // cat, swan, cow. So the first picture's answers lie third, second and first.
        string[][] words = [.. wrong.Select((third, i) => (string[])[Word(1, i), third, Word(0, i)]).Select((three, i) => (string[])[.. three[i..], .. three[..i]])];
        // Flattened picture by picture, so that question number = picture * 3 + row, which the
        // part undoes with / and %. Question 4 is picture 1, row 1: the feathers.
        var clues = cases.SelectMany(c => c.Clues).ToArray();
        // A word that belongs to no clue, such as "hot", makes FirstOrDefault return a tuple whose
        // Said is null, and its card gets no reply. The six right words must differ from each
        // other, or two cards would tell the first one's reply. The cards and their nodes both
        // follow the order of words. The spoken question has to say the same as the text that the
        // part shows with it.
        var part = new C10_L01_V4
        {
            happened = Spoken("What happened? Do you know?"),
            problems = [.. clues.Select(c => Ask("", SentenceScenes.Found(c.Line)))],
            cards = [.. words.SelectMany(w => w).Select(word => clues.FirstOrDefault(c => SentenceScenes.Found(c.Line) == word).Said is { } said
                ? new Card { _identifier = word, _description = word, _rightdescription = said, _rightaudio = Spoken(said) }
                : new Card { _identifier = word, _description = word })],
            cardTransList = [.. words.SelectMany(three => three.Select(WordCard))],
        };
        // Joins each clue's two nodes to its picture and to its card. Reverse yields the rows
        // backwards but leaves the array as it is, so the lines of the notebook below still find
        // row 0 first.
        foreach (var (picture, seen) in cases)
            // What lies on the ground lies before who did it.
            foreach (var (line, _, waits, does) in seen.Reverse())
            {
                // Not hidden, so all three traces of a case can be seen before anybody asks about
                // them.
                picture.Add(waits);
                // Comes straight after the node it replaces, so it lies at the same depth among
                // the other things, and stays hidden until its word is found.
                picture.Add(Later(does));
                // The card is found by its name, which is its word, and First throws if no card
                // has it. The piece hangs on the child "right", which ClickedRight shows for as
                // long as the reply is told.
                part.cardTransList.First(card => card.Name == SentenceScenes.Found(line))["right"].Add(new ComesAlive { Waits = waits, Does = does });
            }
        // The part takes its first child for the pictures, so that group has to stay in front.
        // "txt" and "btn" must have exactly three children each, or Lacks complains; the paper is
        // a Shape and no node, so it doesn't count. The lines lie at 345, 229 and 113, and each
        // holds one sentence for each picture. Group i takes three nodes from i * 3 on, so group 1
        // has the nodes 3 to 5.
        return On(Place.LivingRoom, Scene(part,
            Group("pictures", 0, 0, 0, 0, cases.Select((c, i) => i == 0 ? c.Picture : Later(c.Picture))),
            Group("txt", 605, 0, 740, 1120, [new Shape { Color = "#FFFDF5", Radius = 40, Border = 16, BorderColor = "#C98E5C", Shadow = 14, Touchable = false }, .. wrong.Select((_, i) => Group("line", 0, 345 - i * 116, 0, 0, cases.Select((c, picture) => Line(c.Clues[i].Line, picture))))]),
            Group("btn", 0, 0, 0, 0, words.Select((_, i) => Group("cards", 0, 0, 0, 0, part.cardTransList[(i * 3)..(i * 3 + 3)])))));

        // The word in brackets, where picture 0 is the living room and 1 the garden: Word(1, 2) is
        // "swan". It reads cases, so it can't be called before that table is filled.
        string Word(int picture, int clue) => SentenceScenes.Found(cases[picture].Clues[clue].Line);

        // Here i counts from 0 to 2 within one group, as Select passes it, and not through all
        // nine cards. The groups therefore lie on the same three places, which works because the
        // part shows one group at a time.
        static Node WordCard(string word, int i)
        {
            // The cards come at y -30, -172 and -314: with a height of 124, that leaves 18 between
            // them. They share the x of the notebook, 605, and are 180 narrower than its page.
            var card = CardNode(word, 560, 124, 605, -30 - i * 142);
            // CardNode is given no size for the letters, so it is set afterwards. This counts on a
            // "text" with a Label under the card's "face", and fails at once without it.
            card["face"]["text"].Get<Label>()!.FontSize = 70;
            return card;
        }

        // One sentence of the notebook, with room for the word. ClickedRight reaches it as line,
        // then picture, then "gap", so the sentences of a line must stand in the order of the
        // pictures.
        static Node Line(string sentence, int picture)
        {
            // At (0, 0) the sentence sits in the middle of its "line" group, so that group alone
            // decides how high it is on the page.
            var line = Gapped(sentence, 56, 290, 660).At(0, 0);
            // Empty until the right card is clicked; then ClickedRight looks for "text" in the gap
            // and writes the word there. Nothing clears it for the next question, so the page
            // fills line by line.
            line["gap"].Add(Text("", 52, 0, 0, 280, color: Color.Green.Darker(.3f), weight: 800));
            // Only the first picture's sentences can be seen at the start. The part changes all
            // three lines together when a new picture begins.
            return picture == 0 ? line : Later(line);
        }

        // The whole pot is made smaller and then moved, so the numbers inside are not places in
        // the picture: the oval at (90, -330) ends up at 90 * .7 - 50 = 13 and -330 * .7 - 90 =
        // -321.
        static Node Pot() => AsOne(Oval(90, -330, 640, 130, "#7A5138", "#5B3A28"), Shard(-90).Turned(-22), Shard(270).Mirrored().Turned(26)).Sized(.7f).At(-50, -90);

        // A piece of the pot.
        static Node Shard(float x) => AsOne(
            Cut("M -120 -90 L 40 -90 L 6 -40 L 44 6 L 0 60 L 30 110 L -70 110 Z", 14, "#F08A55", "#B9552F"),
            Cut("M -140 -130 L 60 -130 L 36 -80 L -140 -80 Z", 14, "#FFA06B", "#D9703F")).Sized(1.25f).At(x, -240);

        // With 0 the paws stay on the ground, with 60 they hop, from the same places, so the
        // change from one to the other isn't seen. They go left, from x -250 to -730, and shrink
        // from 200 to 140. The last number of Bobs grows by .3 with each paw, so they don't hop
        // all at once.
        static Node Prints(float jumps) => AsOne(Enumerable.Range(0, 4).Select(i => Pic("🐾", -250 - i * 160, -350 + i * 30, 200 - i * 20).Turned(60).Bobs(0, jumps, .1f + i * .3f)));

        // Only the pose differs between the two calls, so table, plate and crumbs seem to stay
        // while the bear begins to cry. He comes first in the list, and thus stands behind the
        // table.
        static Node Served(Pose pose) => AsOne(Friend("bear", -700, pose, 1.35f, -340), Table(-700, -450, 560, 260, "#FF9F9F"), Pill("plate", -700, -170, 440, 96, Color.White, Pill("inside", 0, 4, 350, 60, "#C9DAF2")), Crumbs(-760, -150, 190), Crumbs(-630, -155, 150));

        // The height is 0 while they wait and 160 once the word is found. The first numbers, 30
        // and -40, are the same in both and send the two feathers to opposite sides.
        static Node Feathers(float flies) => AsOne(Pic("white feather", -390, -310, 330).Bobs(30, flies, .1f), Pic("white feather", 110, -330, 300).Turned(-60).Bobs(-40, flies, .4f));
    }

    // Six clues lie under the lamp, and none of them is what its owner likes best. For each of them three suspects stand at the wall that shows how tall they are, and then one sees what happened.
    public Node V5()
    {
        // Shared by both poses, so that a suspect doesn't grow with the hands up. The height comes
        // from Feet, and what lies on the ground is measured from it as well.
        const float size = 1.25f;
        (Sprite Clue, string Found, string Name, string Who, string Says, Node Gives, Node Happened)[] cases =
        [
            ("🦴", "Somebody washed this bone in a pond.", "duck", "duck", "Quack! It was my boat.", Pic("💦", 130, Feet + 40, 170),
                View(Place.River, Mood.Evening, 1.5f, 300, 60, Friend("duck", -160, Pose.Cheer, 1.7f, -690), Flat("water", 0, -420, 2600, 300, "#4FB1EC", 0), Near("swell", -160, -290, 1300), Pic("🦴", 360, -230, 420).Floating().Moves(560, -230, .2f, 2))),
            ("🍌", "Somebody dug a hole for this banana.", "dog", "🐶", "Woof! That was a secret hole.", Oval(120, Feet + 10, 230, 70, "#8A5A3C", "#6B4632"),
                View(Place.Garden, Mood.Night, 1.5f, 300, 60, Moon(-480, 290, 300), Friend("🐶", 130, Pose.Dig, 1.9f, -480), Pic("🍌", -560, -220, 420), Pic("🍌", 700, -250, 300))),
            ("🌰", "Somebody dropped this nut and went on dancing.", "monkey", "🐵", "I heard music, and I had to dance.", Pic("🎵", 170, 190, 170),
                View(Place.Party, Mood.Night, 1.4f, 0, 60, Beam(-480, 60, 900, 1200, 14).Lit("#FF9FD0"), Beam(480, 60, 900, 1200, -14).Lit("#9FE0FF"), Friend("🐵", 0, Pose.Dance, 2.1f, -560), Pic("🎶", -560, 160, 330), Pic("🎵", 560, 240, 260), Pic("🌰", 620, -250, 300))),
            ("🍯", "Somebody with a big tail took this honey up a tree.", "squirrel", "🐿️", "That's my breakfast!", Pic("🍂", 150, Feet + 40, 170),
                View(Place.Forest, Mood.Evening, 1.6f, -300, 60, Pic("soft light", 0, 100, 1300), Stroke("M -1000 20 Q -200 -30 1000 -60", 110, "#8A5A3C", "#5B3A28").At(0, -260), Friend("🐿️", 0, Pose.Hold, 1.7f, -200, holds: "🍯").Feels(Feeling.Yummy).Floating(),
                    AsOne(new[] { -700, -450, 430, 690 }.Select((x, i) => Pic("🍯", x, -90 + Math.Max(0, x) / 16, 250).Floating())))),
            ("🧶", "Somebody had honey on their hands. This wool is sticky!", "bear", "bear", "I'm washing it. Look, it's nearly clean!", Oval(130, Feet + 10, 250, 60, "#FFC93C", "#E89A1E"),
                View(Place.Kitchen, Mood.Evening, 1.6f, 300, 100, Friend("bear", 0, Pose.Hold, 1.9f, -560, holds: "🧶"), TableEdge(-300, "#8FD3F5"), AsOne(InRows(13, 7, 250, 90, 0, -350).Select((at, i) => Pic("🫧", at.X, at.Y, 280 + i % 3 * 60))))),
            ("🪶", "Somebody tied this feather to some wool.", "cat", "🐱", "I didn't do it. It flew away!", Stroke("M 60 -150 C 190 -130 190 -60 110 -60 S 40 -10 130 -8 S 200 -30 240 -14", 12, "#3D8BFF").At(0, Feet),
                View(Place.LivingRoom, Mood.Evening, 1.6f, -300, 100, Friend("🐱", -330, Pose.Shrug, 1.9f, -620), Stroke("M -260 60 C -60 -60 -100 220 -330 150 S -520 330 -240 300 S 40 420 400 300", 18, "#3D8BFF"), Pic("🪶", 480, 200, 480).Wobbles(14, .1f).Wobbles(14, .9f))),
        ];
        // The answer to clue i is the card i + 6, so the wool, "4", belongs to the bear, "10".
        // That 6 is the part's First: the number of cases can't change without it. The owner's
        // reply is spoken in the voice of Who, while Name is the word in the sentence, as with "🐶"
        // and "dog".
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
        // The part hides a solved clue by its index, so card i must stay child i of its group.
        // Once three are left, Choose sets them 600 apart at a scale of 1.3: each is then 572
        // wide, and 28 stays free between them.
        Node[] clues = [.. cases.Zip(InRows(6, 3, 480, 330, 0, -45), (c, at) => CardNode(c.Name + "'s", 440, 300, at.X, at.Y).With(Later("mask", AsOne())))];
        // Choose shows three of these for each clue, the owner and the ones 1 and 3 rows further
        // on, going round after the sixth. For the bone, row 0, they are duck, squirrel and dog
        // from left to right. It sets their x anew and keeps the y of -60. Gives goes into the
        // first pose and a copy into the second, as a node has one place in the scene.
        Node[] owners = [.. cases.Select(c => Playing(c.Name, 0, -60, 420, 700,
            AsOne(Friend(c.Who, 0, Pose.Stand, size, Feet).Feels(Feeling.Worried), c.Gives),
            // Hands up!
            Friend(c.Who, 0, Pose.Cheer, size, Feet).Feels(Feeling.Surprised), c.Gives.Copy()))];
        // Clues before owners, as in part.cards, so that an index means the same card in both.
        part.cardTransList = [.. clues, .. owners];
        // The clues must be the first children, but the wall lies behind them.
        var wall = AsOne(
        [
            Scenic.Box(0, 130, 2000, 900, 0, "#53618F", "#7C8BB8"),
            .. Enumerable.Range(0, 6).Select(i => Flat("mark", 0, -170 + i * 115, 2000, 8, "#9DABD6", 0)),
            Scenic.Box(0, -440, 2000, 260, 0, "#6B5878", "#4A3B5C"),
            .. SideBySide(3, 450).Select(x => Beam(225 + x, 60, 560, 1160)),
        ]);
        // Seen behind everything although it is child 12. Its three beams fall at x -225, 225 and
        // 675, just where Choose puts the suspects, so the two must be changed together.
        wall.Lowered = true;
        // Two hidden children for each case, so clue 4 has the children 8 and 9: the wool under
        // the glass, and the bear who washes it. A new node must not come before them. "btn" has
        // clues, owners and hint in the order in which the part counts them. The mask closes the
        // owners' group and is left out when suspects are placed; it is active while no clue is
        // chosen, and clicks on owners are ignored then.
        return On(Place.Street, Scene(part,
        [
            .. cases.SelectMany(c => new[]
            {
                // Under the detective's glass.
                Later(AsOne(Pic(Glass, -640, -30, 760).Floating(), Pic(c.Clue, -705, 55, 360))),
                Later(c.Happened),
            }),
            wall,
            Group("btn", 0, 0, 0, 0,
                Group("clues", 0, 0, 0, 0, clues),
                Group("owners", 0, 0, 0, 0, [.. owners, Named("mask", AsOne())]),
                Named("hint", Says("Who was it?", 0, 395, 620))),
        ]));
    }

    /// <summary>Fox with a mooncake, in a frame. His mouth is the piece that lacks.</summary>
    static Node Puzzle(float x, float y, bool solved) => AsOne(
        Scenic.Box(x, y, 760, 760, 24, "#C98E5C", "#A9704A"),
        Scenic.Box(x, y, 690, 690, 8, "#BFE6FF", "#8CC8F0"),
        Pic(Doing("fox", Pose.Hold, Cake), x, y, 660),
        Flat("cut", x, y, 8, 690, "#FFFFFF90", 0),
        Flat("cut", x, y, 690, 8, "#FFFFFF90", 0),
        solved ? null : Flat("gap", x + 172, y - 172, 340, 340, "#5B4636", 0));

    // Somebody was in the museum last night, where the oldest mooncake lies under glass.
    public Node V6() => AskOnPages(Place.Museum, "pip",
        new QuestionPage("Who looks for clues all day?", "detective", View(Place.Museum, Mood.Night, 1.6f, 0, 130,
            Beam(-610, 60, 700, 1200), Beam(0, 60, 700, 1200), Beam(610, 60, 700, 1200),
            Portrait("cook", -610, Friend("bear", 0, Pose.Hold, 1.15f, -440, "🍳", "cooks-hat")),
            Portrait("detective", 0, Detective("fox", 30, Pose.Stand, 1.25f, -480)),
            Portrait("firefighter", 610, Friend("panda", 0, Pose.Hold, 1.15f, -440, "🪣", "fire-helmet"))), "But he never looks at his own nose!")
            .Then(View(Place.Museum, Mood.Night, 2.1f, -500, 200,
                Beam(0, 60, 1600, 1240),
                Crumbed(Detective("fox", -60, Pose.Hold, 2.3f, -980, Glass)).Feels(Feeling.Proud),
                Friend("🐜", 900, Pose.Stand, 1.1f, -380).Moves(560, -380, .2f, 1.4f))),
        new QuestionPage("A wet foot made this on the floor.", "footprint", View(Place.Museum, Mood.Night, 1.9f, 500, 260,
            Friend("pip", -640, Pose.Point, 1.6f, -520),
            Spot("feather", -150, -210, 360, 360, Pic("white feather", -150, -210, 380)),
            Spot("footprint", 480, -170, 760, 460, Stretched(Wet, 480, -195, 700, 330))), "Bear! The museum has no bath!").Or("🎀", "thumbprint")
            .Then(View(Place.Museum, Mood.Night, 1.5f, -300, 120,
                Beam(60, 60, 1500, 1240),
                Friend("bear", 60, Pose.Shrug, 1.7f, -270).Wears(Clothes.Bathing).Feels(Feeling.Shy),
                Pic("🏺", 60, -260, 900),
                Pic("🫧", -430, 200, 330), Pic("🫧", 560, 260, 260), Oval(60, -500, 1500, 140, "#BFE6FFB0", "#7FC0ECB0"))),
        new QuestionPage("Somebody's thumb made this on the glass.", "fingerprint", View(Place.Museum, Mood.Night, 1.6f, 300, 130,
            Beam(200, 60, 1300, 1240),
            Oldest(0, 1740, isThere: false),
            Spot("crumb", -640, -250, 420, 330, Crumbs(-640, -250, 420).Shining()),
            // With as much room at its sides as the others fill.
            Spot("fingerprint", 390, 130, 380, 440, AsOne(Flat("room", 390, 130, 440, 400, Color.Clear), Pic("thumbprint", 390, 130, 400)))), "It smells of mooncake. Mmm!").Or(Wet, "white feather")
            .Then(View(Place.Museum, Mood.Night, 1.8f, 300, 160,
                Friend("fox", 460, Pose.Cheer, 2.1f, -860, wears: Cap).Feels(Feeling.Yummy),
                Oldest())),
        new QuestionPage("A biscuit always leaves this behind.", "crumb", View(Place.Museum, Mood.Evening, 1.8f, -700, 200,
            Detective("pip", -700, Pose.Think, 1.5f, -460),
            Shown("ribbon", -210, Pic("🎀", -210, -10, 370)),
            Shown("feather", 240, Pic("white feather", 240, 10, 400)),
            Shown("crumb", 690, Crumbs(690, -20, 440))), "Stop, ant! That's our clue!")
            .Then(View(Place.Museum, Mood.Evening, 2.1f, -900, 300,
                Friend("🐜", -250, Pose.Stand, 2.1f, -440).Moves(-330, -440, .2f, 2),
                Crumbs(-30, 110, 420).Moves(-110, 110, .2f, 2),
                Detective("pip", 640, Pose.Run, 1.6f, -520))),
        new QuestionPage("Each plate had four mooncakes. Which plate is missing one?", "missing", View(Place.Museum, Mood.Evening, 1.4f, 0, 100,
            Spot("all four", -700, -60, 430, 640, Tray(-700, 4)), Spot("missing", -234, -60, 430, 640, Tray(-234, 3)),
            Spot("two", 234, -60, 430, 640, Tray(234, 2)), Spot("one", 700, -60, 430, 640, Tray(700, 1))), "Fox! Now two are missing!")
            .Then(View(Place.Museum, Mood.Evening, 1.9f, 400, 160,
                Tray(-234, 2).Sized(1.5f).At(-60, 60),
                Crumbed(Detective("fox", 420, Pose.Hold, 2, -800, Cake)).Feels(Feeling.Surprised))),
        new QuestionPage("It's soft and white. Which clue did the swan leave?", "clue", View(Place.Museum, Mood.Night, 1.7f, 260, 180,
            Detective("fox", -660, Pose.Think, 1.4f, -480),
            Shown("bone", -210, Pic("🦴", -210, -10, 370)),
            Shown("clue", 240, Pic("white feather", 240, 10, 400)),
            Shown("hat", 690, Pic("🎩", 690, -10, 370))), "A good detective never tickles a swan.")
            .Then(View(Place.Museum, Mood.Night, 1.5f, 260, 120,
                Beam(200, 60, 1500, 1240),
                Friend("🦢", 280, Pose.Cheer, 2.2f, -520),
                Detective("fox", -560, Pose.Hold, 1.6f, -540, "white feather").Feels(Feeling.Laughs))),
        new QuestionPage("One piece is missing. What can Mei solve?", "solve", View(Place.Museum, Mood.Evening, 1.5f, 300, 100,
            Friend("mei", -660, Pose.Think, 1.5f, -500),
            Spot("vase", -180, -160, 380, 520, Pic("🏺", -180, -160, 500)),
            Spot("solve", 480, 70, 800, 800, Puzzle(480, 70, false))), "She solved it! And who is that? Fox!").Or("broken-plate", "🍕")
            .Then(View(Place.Museum, Mood.Evening, 1.7f, 500, 130,
                Puzzle(330, 60, true).Sized(1.25f).At(-80, -15),
                Friend("mei", -560, Pose.Cheer, 1.7f, -620))));

    /// <summary>On a plinth, and in the light.</summary>
    static Node Shown(string name, float x, Node thing) => Spot(name, x, -60, 420, 600, AsOne(
        Beam(x, 60, 560, 1160), Scenic.Box(x, -340, 360, 330, 16, "#A8476A", "#6B2A4A"), Scenic.Box(x, -185, 410, 50, 14, "#F6C65B", "#C98A24"), thing));

    /// <summary>
    /// The frame is as large as the spot that can be chosen, and the canvas leaves 45 free on each
    /// side of it. Sitters are placed from the canvas's middle, so their x stays near 0 wherever
    /// the portrait hangs. They stand at -440 or lower, below the canvas's edge at -355, and the
    /// mask cuts them off there.
    /// </summary>
    static Node Portrait(string who, float x, Node sitter) => Spot(who, x, 40, 540, 800, AsOne(
        Scenic.Box(x, 40, 540, 800, 30, "#F6C65B", "#C98A24"),
        Group("canvas", x, 40, 450, 710, new Mask { Radius = 12 }, new Shape { Color = "#8E5B86", Bottom = "#4F3160", Touchable = false }, sitter)));

    /// <summary>The oldest mooncake in the world, behind its glass.</summary>
    static Node Oldest(float x = 260, float width = 860, bool isThere = true) => AsOne(
        Scenic.Box(x, -430, width + 40, 330, 24, "#8E3B56", "#5F2340"),
        isThere ? Pic(Cake, 20, -120, 360) : null,
        Flat("glass", x, 80, width, 760, "#DDF3FF48", 30).Edged(16, "#FFFFFFD0"),
        Cut("M -300 60 L -120 -300 L -40 -300 L -240 110 Z", 2, "#FFFFFF60").At(x, 60));

    // So many mooncakes on a plinth.
    static Node Tray(float x, int cakes) => AsOne(
    [
        Scenic.Box(x, -290, 350, 330, 16, "#F2F5FA", "#C9D3E3"),
        Pill("plate", x, -110, 430, 90, "#9FC4EE"),
        .. new Vector2[] { new(-95, -30), new(95, -30), new(-95, 100), new(95, 100) }.Take(cakes).Select(at => Pic(Cake, x + at.X, at.Y, 195)),
    ]);
}
