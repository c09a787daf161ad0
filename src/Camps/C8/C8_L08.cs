/*
 * Holds the lesson's cover, words and phrases, and builds six of its activities: a story, two
 * tapping games, reading pages, a song and a guessing game with a curtain. Each V method returns
 * its whole scene as a tree of nodes, and none calls another; they share the sprite names, the
 * Prince picture and small helpers such as Genie. Paint runs first, when the module loads, and
 * registers the drawn sprites. In the two tapping games the order matters: the part is made before
 * the buttons, because they are wired to its methods, and the scene then takes both.
 */
namespace Kestova.Camps;

/// <summary>Fox wishes for a sausage, for a bigger one and for a smaller one. What is left is right for a mouse, and she has three wishes, too.</summary>
public sealed partial class C8_L08 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Three wishes", "🌠");

    public override Place[] Places =>
    [
        Place.Kitchen,
        Place.Theatre,
        Place.Castle,
        Place.Library,
        Place.Night,
        Place.Castle,
        Place.Castle,
        Place.Theatre,
    ];

    public override string[] Hosts => ["fox", "🧞", "owl", "owl", "pip", "mei", "owl", "mouse"];

    public override Word[] Words =>
    [
        new("wish", Wish),
        new("prince", Prince),
        new("magic lamp", Lamp),
        new("genie", Spirit),
        new("turned into", TurnedInto),
    ];

    public override Phrase[] Phrases => ["The princess wished for a dragon.", "The frog turned into a prince."];

    public override Phrase[] Tale => ["A fairy gave Fox three wishes.", "He wished for a sausage, then for a bigger one, and then for a smaller one, please!"];

    /// <summary>
    /// These are sprite names, and a string turns into a Sprite by itself where one is wanted.
    /// Paint registers Star, Spirit, Wish and TurnedInto, while Lamp and Sausage are used here
    /// without being painted here.
    /// </summary>
    const string
        Lamp = "magic-lamp",
        Star = "falling star",
        Spirit = "genie of the lamp",
        Wish = "Mei makes a wish",
        TurnedInto = "frog and prince",
        Sausage = "sausage";

    static readonly Sprite Prince = Doing("🤴", Pose.Wave), Princess = Doing("👸", Pose.Wave);

    /// <summary>
    /// The runtime calls this once, before other code in the module is used, so the names are there
    /// when a lesson asks for them. For that it must stay static, without parameters or a result,
    /// and visible to the whole assembly.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Each tail is shorter and thinner than the one before: for i = 0, 1, 2 they sit at (-110,
        // 20), (-115, 98) and (-120, 176), with lengths of 420, 390 and 360. They get the same
        // angle, so they stay parallel.
        Sprite.Paint(Star, () =>
        [
            .. Enumerable.Range(0, 3).Select(i => Tilted(
                Pill("tail", -70 - i * 45 + (i - 1) * 40, 90 + i * 8 - (i - 1) * -70, 420 - i * 30, 44 - i * 6, "#FFE27AC0"),
                -40)),
            Pic("⭐", 90, -80, 380),
        ]);
        Sprite.Paint("man in the smoke", () => [Friend("👳🏻‍♂️", 0, Pose.Cheer, .74f, -290).Dressed("#8A63E8", "#5B3FB0").Feels(Feeling.Happy)]);
        // He comes out of the lamp as smoke, so he has no legs.
        Sprite.Paint(Spirit, () =>
        [
            Pic("man in the smoke", 0, 10, 600),
            Pic("☁️", 0, -165, 380).Lit("#8FD0FF"),
            Pic("☁️", 24, -215, 260).Lit("#A6DCFF"),
            Pic("☁️", -10, -250, 160).Lit("#BCE6FF"),
        ]);
        Sprite.Paint(Wish, () =>
        [
            Flat("night", 0, 0, 590, 590, "#24305E", 60),
            Friend("mei", -60, Pose.Stand, 1, -280).Feels(Feeling.Asleep),
            Pic(Star, 170, 170, 230),
        ]);
        Sprite.Paint(TurnedInto, () =>
        [
            Pic("🐸", -170, -100, 240),
            Pic("🤴", 150, 60, 320),
            Pic("✨", -60, 170, 190),
            Pic("soft-arrow", -40, -180, 150),
        ]);
    }

    /// <summary>
    /// Changes the node it's given and hands the same one back, so that it fits inside an
    /// expression.
    /// </summary>
    static Node Tilted(Node thing, float angle)
    {
        thing.Angle = angle;
        return thing;
    }

    /// <summary>
    /// Its three floats and its Node fit the Func that V7 keeps for each figure, so V7 can pass it
    /// by name. One more parameter would break that.
    /// </summary>
    static Node Genie(float x, float y, float size) => Pic(Spirit, x, y, size);

    // From the lamp's spout to whoever comes out of it.
    static Node Smoke(float x, float y, float toX, float toY) => AsOne(Enumerable.Range(0, 7).Select(i =>
    {
        // share runs from 0 at the spout to 1 at the far end, and size from 50 to 194. The 6f
        // matters, because dividing whole numbers would give 0 for the first six puffs.
        var (share, size) = (i / 6f, 50 + i * 24f);
        // The sine makes the trail sway, and it's 0 at the start, so the first puff sits right on
        // the spout. In V1, from (262, -140) to (180, -60), the middle puff lands at about (226,
        // -100).
        return Oval(x + (toX - x) * share + MathF.Sin(share * 6) * 34, y + (toY - y) * share, size * 1.3f, size, "#C9ECFF", "#8FD0FF");
    }));

    /// <summary>
    /// Each page is built afresh, so what carries over has to be repeated in numbers. The genie
    /// starts near the spout at size 200 and grows 2.8 times to 560, the size he has at his
    /// goodbye. The sausage is 1250 on both pages where it fills the street, and then only 100. On
    /// the mouse's page it moves to x = -230, because that's where her walk ends.
    /// </summary>
    public Node V1() => Story(
        ([("fox hungry", "It's dirty. Is there soup in it?")],
            Page(Place.Kitchen,
                Table(260, Ground, 760, 250),
                Friend("fox", -430, Pose.Point, 1.2f).FacingRight().Feels(Feeling.Hungry),
                Pic(Lamp, 260, 70, 560),
                // Soot.
                AsOne(new[] { (200, 20, 90), (310, 40, 60), (270, -30, 60) }.Select(at => Pill("soot", at.Item1, at.Item2, at.Item3, at.Item3 * .6f, "#4A3A2EB0"))))),
        ([("🧞", "I'm the genie of the magic lamp. You have three wishes!")],
            Page(Place.Kitchen,
                Pic(Lamp, 420, -200, 360),
                Smoke(262, -140, 180, -60).Comes(.3f),
                Genie(262, -120, 200).Moves(180, 160, .2f, .8f).Grows(2.8f, .2f, .8f),
                Friend("fox", -430, Pose.Stand, 1.2f).Feels(Feeling.Surprised))),
        ([("fox", "My first wish is a sausage!")],
            Page(Place.Kitchen,
                Friend("fox", -330, Pose.Mouth, 1.35f).FacingRight().Feels(Feeling.Yummy),
                Table(200, Ground - 60, 1100, 250),
                Oval(260, -135, 640, 90, "#FFFFFF", "#D8E4F2"),
                Pic(Sausage, 260, 700, 520).Moves(260, -20, .3f, .5f),
                Pic("💨", 330, 260, 230).Comes(.9f))),
        ([("bear surprised", "You can wish for a castle, Fox!")],
            Page(Place.Kitchen,
                Table(520, Ground, 560, 250),
                Pic(Sausage, 520, -50, 190),
                Friend("bear", -480, Pose.Head, 1.15f).Feels(Feeling.Surprised),
                Friend("fox", 230, Pose.Think, 1.05f),
                Thinks("🏰", -130, 340, 420).Comes(1))),
        ([("fox", "You're right. I wish for a bigger sausage!")],
            Page(Place.Kitchen,
                Friend("fox", -700, Pose.Cheer, 1.1f),
                Pic(Sausage, -80, -60, 330).Grows(2.9f, .8f, 2.2f),
                Pic("🍽️", 330, -200, 230).Moves(1200, -200, 1, .8f),
                Friend("bear", 560, Pose.Push, 1.1f).Feels(Feeling.Surprised).Walks(640, 1.4f))),
        ([("mei", "It's in our street! It's eating the bus stop!")],
            Page(Place.Street,
                Pic("🚏", -60, -130, 430).Turns(-24, 1.2f, .4f),
                Pic(Sausage, 1000, 60, 1250).Moves(560, 60, .2f, 1.2f),
                Friend("mei", -440, Pose.Run, 1.15f).Feels(Feeling.Scared).Walks(-660, .6f))),
        ([("fox scared", "Stop! My last wish: a smaller one, please!")],
            Page(Place.Street,
                Pic(Sausage, 330, 60, 1250),
                Friend("fox", -430, Pose.Hug, 1.2f).FacingRight().Feels(Feeling.Scared),
                Pic("✨", 0, 330, 260).Comes(1.2f),
                Pic("✨", 560, 360, 260).Comes(1.6f),
                Pic("✨", 330, -160, 260).Comes(2))),
        ([("🧞", "Three wishes. Goodbye!")],
            Page(Place.Street,
                Genie(-330, 60, 560).Wobbles(8, .3f).Moves(-330, 800, 2.6f, 1.2f),
                Pic(Sausage, 260, -290, 100),
                Friend("fox", 660, Pose.Wave, 1.15f).Feels(Feeling.Surprised))),
        ([("fox sad", "It's too small for a fox.")],
            Page(Place.Street, Friend("fox", 0, Pose.Cry, 1.35f), Pic(Sausage, -380, -290, 130), Pic("💧", -240, 60, 90).Moves(-360, -250, .8f, .7f))),
        ([("mouse happy", "But it's just right for a mouse!")],
            Page(Place.Street,
                Friend("fox", 380, Pose.Stand, 1.2f).Feels(Feeling.Friendly),
                Friend("mouse", -880, Pose.Cheer, 1.7f).Walks(-230),
                Pic(Sausage, 210, -130, 130).Moves(-230, 170, 2, .7f))),
        ([("mouse", "Now I have three wishes."), ("mouse happy", "Sausages for everybody!")],
            Page(Place.Street,
            [
                Friend("fox", 130, Pose.Cheer, 1.05f),
                Friend("bear", 450, Pose.Cheer),
                Friend("mei", 720, Pose.Cheer),
                Group("long table", 420, 800, 1020, 260,
                    Flat("board", 0, 0, 1020, 50, "#C98E5C", 20),
                    Flat("leg", -430, -65, 40, 100, "#A9704A", 10),
                    Flat("leg", 430, -65, 40, 100, "#A9704A", 10),
                    Pic(Sausage, -330, 70, 190),
                    Pic(Sausage, -110, 70, 190),
                    Pic(Sausage, 110, 70, 190),
                    Pic(Sausage, 330, 70, 190)).Moves(420, -235, 2.2f, .7f),
                Friend("mouse", -560, Pose.Hold, 1.9f, holds: Lamp),
            ])));

    /// <summary>
    /// The rows of asked set the order: problems, scenes and the choice of buttons follow it by
    /// position. A row holds the riddle, its answer, the replies to a right and a wrong tap, and
    /// the scene for afterwards. answers has an order of its own, so there the names must match,
    /// not the positions.
    /// </summary>
    public Node V2()
    {
        const float x = -300;
        (string Line, string Answer, string Right, string Wrong, Node After)[] asked =
        [
            ("The princess was nice to a frog. What did it turn into?", "prince", "Now he has a crown, and he still eats flies.", "He lives in a castle.",
                Page(Place.Castle, Friend("👸", x - 330, Pose.Shoulders, .88f).Feels(Feeling.Surprised), Friend("🤴", x + 260, Pose.Catch, .88f), Pic("🪰", x + 250, 330, 150))),
            ("A caterpillar slept for two weeks.", "butterfly", "It turned into a butterfly. No magic at all!", "Now it has wings.",
                Page(Place.Garden, Friend("blue butterfly", x, Pose.Fly, 1.4f, -230))),
            ("Tap, tap! Something wants to come out of an egg.", "chick", "It turned into a chick, and it's hungry already!", "It says cheep.",
                Page(Place.Farm, Friend("🐥", x, Pose.Cheer, 1.4f), Pic("✨", x + 330, 230, 240).Comes(.2f))),
            ("Three balls of snow, a carrot, and a spell.", "snowman", "They turned into a snowman with cold feet.", "Don't put him near the stove.",
                Page(Place.Snow, Pic("⛄", x, -20, 740))),
            ("I said the wrong word to a teapot. Now it has very big ears!", "elephant", "The teapot turned into an elephant. Tea, anyone?", "Look at its long nose.",
                Page(Place.LivingRoom, Pic("elephant sprays", x, -40, 740), Pic("🍵", x - 440, -200, 220).Comes(.3f))),
            ("Dad planted a small black seed.", "flower", "The seed turned into a flower. Water is magic, too.", "It smells nice.",
                Page(Place.Garden, Friend("dad", x - 330, Pose.Water, 1.05f), Pic("🌷", x + 260, -20, 700))),
        ];
        (string Name, Sprite Picture)[] answers = [("flower", "🌷"), ("chick", "🐤"), ("elephant", "🐘"), ("prince", PictureOf("prince")), ("snowman", "⛄"), ("butterfly", "blue butterfly")];
        // Made before the buttons, because each of them is wired to this object's OnButtonClick.
        var part = new C8_L08_V2_quiz { problems = [.. asked.Select(a => AskAndReply(a.Line, a.Answer, a.Right, a.Wrong))] };
        // Three are enough to choose from.
        Node[] buttons = [.. answers.Select(a => Panel(a.Name, 0, 0, 330, 276, Color.White,
            RightMark(330, 276),
            Pic(a.Picture, 0, 30, 205),
            Text(a.Name, 52, 0, -98, 310, weight: 800),
            WrongSign(150)).Calls(part.OnButtonClick))];
        // Six buttons share three places, which are 285 apart for panels 276 high, so 9 stays free
        // between them. WithOthers gets the answers in the order of asked, to keep step with the
        // problems.
        var few = new AFewAtATime { things = buttons, now = AFewAtATime.WithOthers(buttons, asked.Select(a => a.Answer)), places = [new(740, 255), new(740, -30), new(740, -315)] };
        // Each question has one node with two pictures: Magic's scene, and the outcome, held back
        // with Later. Magic takes its place by index out of six, so a seventh question would throw
        // without a seventh place. Its cloud colours start again after three: index 4 gives 4 % 3
        // = 1, the second colour.
        return On(Place.Theatre, Scene(part,
            new Node("images") { With = { asked.Select((a, i) => Later(new Node("magic") { With = { Magic(i), Later(a.After) } }.Fill())) } }.Fill(),
            Group("ButtonPanel", 0, 0, 0, 0, [AsOne(few), .. buttons])));

        // What it was is only told. He takes his cloud to another place each time.
        static Node Magic(int question) => Page(new[] { Place.Theatre, Place.Station, Place.Desert, Place.Library, Place.Market, Place.Night }[question],
            Genie(-600, 20, 640), Pic("☁️", 120, -70, 620).Lit(new Color[] { "#FFFFFF", "#FFC2DC", "#B9E3FF" }[question % 3]).Bobs(0, 30, .2f), Pic("✨", -60, 230, 230), Pic("✨", 330, 200, 200));
    }

    /// <summary>
    /// Positions in the three arrays matter beyond the buttons: where follows who, things[2] is
    /// treated as the star, and Wished goes by the index in wishes. Whoever reorders an array must
    /// change these too, while the answers are worked out anew by themselves.
    /// </summary>
    public Node V3()
    {
        (string Name, Sprite Picture)[]
            who = [("princess", Princess), ("prince", Prince), ("frog", "🐸"), ("fox", Doing("fox", Pose.Hold, Sausage))],
            things = [("magic lamp", PictureOf("magic lamp")), ("wand", "🪄"), ("star", Star), ("ring", "💍")],
            wishes = [("dragon", "🐉"), ("horse", "🐎"), ("cake", "🎂"), ("boat", "⛵")];
        // Turns the three names into their positions, joined by commas: fox, star and cake give
        // "3,2,2". A name that isn't in its array gives -1 and no error, so the spelling must
        // match exactly. Inside V3 this function hides the lesson's own Tale.
        ThreeTapProblem Tale(string line, string one, string two, string three) => new()
        {
            _text = line,
            _audio = Spoken(line),
            _answer = $"{Array.FindIndex(who, w => w.Name == one)},{Array.FindIndex(things, t => t.Name == two)},{Array.FindIndex(wishes, w => w.Name == three)}",
        };
        Place[] where = [Place.Castle, Place.Desert, Place.River, Place.Street];
        // One ending for each of the six problems, in the same order: the third, about the sea,
        // belongs to the prince's boat.
        string[] ends = ["It's bigger than Fox!", "It can dance, too!", "But where's the sea?", "It's hungry, too.", "Happy birthday, castle!", "Now his sausage is hot!"];
        var part = new C8_L08_V3
        {
            ends = ends,
            endClips = Spoken(ends),
            wrongAudio = Spoken("Who, what, which wish?"),
            talks =
            [
                Tale("The princess found a magic lamp and wished for a dragon.", "princess", "magic lamp", "dragon"),
                Tale("The frog had a ring and wished for a boat.", "frog", "ring", "boat"),
                Tale("The prince saw a star and wished for a horse.", "prince", "star", "horse"),
            ],
            problems =
            [
                Tale("Fox saw a star and wished for a cake.", "fox", "star", "cake"),
                Tale("The princess had a wand and wished for a horse.", "princess", "wand", "horse"),
                Tale("The prince found a magic lamp and wished for a boat.", "prince", "magic lamp", "boat"),
                Tale("The frog saw a star and wished for a dragon. Oh dear!", "frog", "star", "dragon"),
                Tale("The princess found a ring and wished for a cake.", "princess", "ring", "cake"),
                Tale("And Fox had a wand and wished for … a dragon?", "fox", "wand", "dragon"),
            ],
        };
        // Set after part exists, because Rows wires its panels to part, and before the scene is
        // put together, which reads currentPanel. The quiz gets rows of its own from a second
        // call.
        part.currentPanel = Rows("talks");
        return On(Place.Castle, Scene(part,
            Friend("owl", 290, Pose.Read, 1.35f),
            part.currentPanel,
            Later(Rows("quiz"))));

        // The horse dances, the dragon is hot, and the cake is larger than anybody.
        Node Wished(Sprite found) => Array.FindIndex(wishes, w => w.Picture == found) switch
        {
            0 => Friend("🐉", 210, Pose.Laugh, 1.15f),
            1 => Pic(found, 230, -20, 680).Rocks(12),
            2 => Pic(found, 340, 10, 780),
            _ => Pic(found, 190, -20, 680),
        };

        // Whoever is found stands where he lives, with what he found and, at last, what he wished for: so the tale comes together.
        Node Rows(string name)
        {
            var rows = Group(name, 0, 0, 0, 0, new OneRowAtATime());
            // The index in who picks the home, so the prince, at 1, gets the desert. FindIndex
            // stops at the first match, so no two pictures in who may be the same.
            Row("char", who, "#FFE3E6", found => AsOne(Landscape(new(where[Array.FindIndex(who, w => w.Picture == found)])), Pic(found, -640, -70, 620)));
            // The star hangs high at (-210, 150), and anything else lies low at (-270, -230). The
            // test looks at things[2], so the star has to stay third.
            Row("buttons", things, "#FFF1C9", found => found == things[2].Picture ? Pic(found, -210, 150, 260) : Pic(found, -270, -230, 300));
            // Wished goes by index: 0 is the laughing dragon, 1 the rocking horse, 2 the cake at
            // size 780. The boat falls to the last case, as would a wish added after it.
            Row("wish", wishes, "#DDF1FF", found => AsOne(Wished(found).Hops(.1f)));
            return rows;

            // Makes a panel to tap for each choice and, from told, the scene that belongs to it.
            // Though it's called a row, its panels stand one above the other: they share Column,
            // and only Height(i) differs.
            void Row(string name, (string Name, Sprite Picture)[] row, Color colour, Func<Sprite, Node> told)
            {
                // Built into an array at once, because the same nodes are used twice: added to
                // rows, and linked to the panels by index. A lazy query would make new ones each
                // time it's read.
                Node[] comes = [.. row.Select(r => Later(AsOne(new Springy(), told(r.Picture))))];
                foreach (var thing in comes) rows.Add(thing);
                // The link to the scene sits on the right mark, so the mark of choice i brings
                // comes[i], and the wrong sign has no such link.
                rows.Add(Group(name, 0, 0, 0, 0, row.Select((r, i) => Panel(r.Name, OneRowAtATime.Column, OneRowAtATime.Height(i), 300, 290, colour,
                    RightMark(300, 290).With(new ComesAlive { Does = comes[i], Stays = false }),
                    Pic(r.Picture, 0, 0, 240),
                    WrongSign(150)).Calls(part.OnTapped))));
            }
        }
    }

    // What Mouse reads happens.
    public Node V5()
    {
        const float x = -230;
        // Square brackets mark the word to find, and the next argument lists two wrong ones. The
        // five marked words are the five in Words, so a change there needs one here. The nodes
        // after Page show what comes of the sentence, such as the bear on the trampoline.
        return AskOnPages(Place.Night, "mouse",
            ToRead("Close your eyes, Mouse, and make a [wish]!", "frog, genie", "My wish is a secret. Well, it's a trampoline.",
                Page(Place.Garden, Friend("mouse", x - 420, Pose.Hush, 1.6f).Feels(Feeling.Asleep)),
                AsOne(new[] { -260f, -90, 90, 260 }.Select(at => Box(x + 170 + at, -310, 26, 170, 10, "#5B6E91"))),
                Oval(x + 170, -230, 700, 170, "#F0555A", "#C2303C"), Oval(x + 170, -222, 610, 124, "#3B4A7A", "#24305E"),
                Friend("bear", x + 170, Pose.Cheer, .8f, -60).Floating().Hops(.2f, high: 120)),
            ToRead("He has a crown, but no clean socks. Poor [prince]!", "genie, frog", "The prince washed his own socks.",
                Page(Place.Castle, Friend("🤴", x - 250, Pose.Shrug, .9f)),
                // On a line across the yard.
                Stroke("M -960 -400 Q 50 -260 960 -400", 10, Color.White), Pic("🧦", x + 280, 100, 460).Wobbles(8, .2f), Pic("🫧", x + 90, -180, 260).Comes(.3f), Pic("🫧", x + 430, -230, 200).Comes(.5f)),
            ToRead("<by=mouse>I'm rubbing it, and nothing happens! What's wrong with this [magic lamp]?", "genie, crown", "This magic lamp needs a battery.",
                Page(Place.Room, Mood.Night, Pic(Lamp, x, -60, 760), Friend("mouse", x - 540, Pose.Shrug, 1.2f)),
                Pic("🔋", 900, -190, 330).Moves(x + 560, -190, .1f, .7f), Pic("💡", x, 360, 260).Comes(.8f)),
            ToRead("Achoo! Who's in the lamp? Is it the [genie]?", "magic lamp, prince", "The genie had a cold.",
                Page(Place.Bedroom, Friend("mouse", x - 480, Pose.Ears, 1.5f).Feels(Feeling.Surprised), Pic(Lamp, x + 220, -200, 440).Trembles(.2f)),
                Genie(x + 130, 150, 640).Trembles(.2f), Pic("tissue", x + 330, 120, 230).Comes(.3f), Pic("💦", x - 60, 230, 170).Comes(.5f)),
            ToRead("One kiss, and he isn't green now! The frog has [turned into] a prince.", "eaten, found", "The frog turned into a prince. He still says croak.",
                new(Place.River), 1, Friend("🐾🐸", x - 250, Pose.Sit, 1.25f),
                Friend("🤴", x - 250, Pose.Jump, .84f), Says("Croak!", x + 180, 300, 380), Pic("✨", x - 530, 260, 260).Comes(.2f)));
    }

    /// <summary>
    /// Where one thing turns into another, the times do the work: the fish leaves and the bear
    /// comes at the same .7 and the same x, 170, with the sparkle already there at .3. Change one
    /// of them alone and the two no longer swap.
    /// </summary>
    public Node V6() => Song("mei",
        ("I had a wish, a tiny wish:",
            Page(Place.Castle, Friend("mei", -300, Pose.Hold, 1.3f, holds: Lamp), Pic(Star, -900, 460, 230).Moves(420, 240, .2f, 1.2f))),
        ("a big, green, singing, dancing fish!",
            Page(Place.Castle,
                Friend("mei", -560, Pose.Clap, 1.15f),
                Group("fish", 240, -60, 600, 600,
                    Friend(Fish, 0, Pose.Sing, 1.5f, -190),
                    Pic("🎶", -250, 230, 170)).Rocks(12))),
        ("The genie laughed, and it was there.",
            Page(Place.Castle,
                Pic("carpet", 360, -170, 560),
                Genie(360, 90, 520),
                Pic("smoke", -80, 30, 330).Comes(.5f),
                Friend(Fish, -80, Pose.Sing, 1.1f, -190).Comes(1),
                Friend("mei", -620, Pose.Jump, 1.1f))),
        ("It turned into a dancing bear.",
            Page(Place.Castle,
                Friend(Fish, 170, Pose.Sing, 1.1f, -190).Leaves(.7f),
                Friend("bear", 170, Pose.Dance, 1.25f).Comes(.7f),
                Pic("✨", -120, 250, 220).Comes(.3f),
                Friend("mei", -520, Pose.Dance, 1.15f))),
        ("The bear turned into a prince in bed.",
            Page(Place.Bedroom, Friend("🤴", 60, Pose.SleepInBed, 1.2f), Pic("✨", 470, 260, 230).Comes(.4f))),
        ("\"No more wishes! Good night!\" Mum said.",
            Page(
                new Backdrop(Place.Bedroom, Mood.Night),
                Friend("mei", 240, Pose.SleepInBed, 1.15f),
                Friend("mum", -520, Pose.Wave, 1.1f),
                Pic(Fish, 760, -420, 330).Moves(760, -250, .8f, .8f))));

    static readonly string Fish = Dyed("🐠", "#6FCF5A");

    // Whoever is named comes out from behind a curtain.
    public Node V7()
    {
        (string Name, Func<float, float, float, Node> Pictured)[] all =
        [
            ("prince", (x, y, size) => Pic(Prince, x, y, size)),
            ("genie", Genie),
            ("magic lamp", (x, y, size) => Pic(Lamp, x, y, size)),
            ("dragon", (x, y, size) => Pic("🐉", x, y, size)),
            ("unicorn", (x, y, size) => Pic("🦄", x, y, size)),
        ];
        // The same five as in all, in the same order, because Other wants a Sprite for a wrong
        // figure, while Pictured builds the node for the right one. A sixth figure must go into
        // both lists, and the 5s and places in Whose must follow.
        Sprite[] pictures = [Prince, Spirit, Lamp, "🐉", "🦄"];
        return AskOnPages(Place.Castle, "owl",
            Whose(0, "He's wearing a crown. Who's behind the curtain?", "Good evening, frogs!", Friend("🤴", -620, Pose.Bow, .95f), Pic("🐸", -330, -310, 180).Hops(high: 40), Pic("🐸", -850, -310, 180).Hops(.3f, high: 40)),
            Whose(1, "He has no feet. Who's behind the curtain?", "No feet, no shoes, no socks!", Genie(-620, 60, 720).Wobbles(6, .2f), Pic("🧦", -850, -270, 210), Pic("👞", -390, -290, 190)),
            Whose(2, "You rub it, and smoke comes out.", "It's the magic lamp. Is there soup in it, Fox?", Pic(Lamp, -620, -80, 620), Pic("smoke", -820, 210, 300).Comes(.2f), Pic("soup", -620, 250, 230).Comes(.6f)),
            Whose(3, "Help, it's breathing fire! No, it's only a small one.", "The dragon is as small as a cat.", Pic("🐉", -650, -190, 360).Hops(), Friend("🐈", -330, Pose.Sit, .9f)),
            Whose(4, "One horn, four legs. Who is it?", "The unicorn! And she has your sausage, Fox.", Friend("🦄", -640, Pose.Stand, .85f), Pic(Sausage, -350, -250, 220).Hops()));

        // Seven strips, 104 wide but only 86 apart, overlap by 18 and leave no gap. Together they
        // are 6 * 86 + 104 = 620 wide, and the rod of 690 sticks out by 35 on each side.
        static Node Curtain() => AsOne([.. SideBySide(7, 86).Select(x => Box(x, -50, 104, 740, 46, "#E5536A", "#A32B48")), Box(0, 325, 690, 36, 18, "#F2C14E", "#C98F2E")]).At(-610, 40);

        // Takes the right one and those 1 and 3 further on, counted round the five, so the three
        // always differ: for 4 they are 4, 0 and 2.
        QuestionPage Whose(int right, string line, string reply, params Node[] comes)
        {
            // Each time the right one stands elsewhere, and the curtain hides him.
            int[] three = [right, (right + 1) % 5, (right + 3) % 5], places = [1, 2, 0, 2, 1];
            // Kept in a variable, because Instead must be given the very node that the page shows.
            // A second call of Curtain would make another one that isn't on the page.
            var curtain = Curtain();
            return new(line, all[right].Name, Page(right % 2 == 0 ? Place.Castle : Place.Theatre, Mood.Night,
            [
                Oval(-610, -30, 600, 680, "#FFF3C4", "#F7DF96"), curtain,
                .. three.Select((one, i) =>
                {
                    var (name, pictured) = all[one];
                    // The remainder is taken before the multiplication, so x is -30, 355 or 740.
                    // For right = 1 the shift is 2: the right one, at i = 0, stands at 740, and
                    // the others at -30 and 355.
                    var x = -30 + (i + places[right]) % 3 * 385;
                    // Only the right one carries the scene and the Instead for the curtain; the
                    // other two get nothing but their picture.
                    return one == right
                        ? Spot(name, x, -100, 390, 480, pictured(x, -100, 430), [.. comes, AsOne(new Instead { of = curtain })])
                        : Other(name, pictures[one], x, -100, 430);
                }),
            ]).Stays(), reply);
        }
    }
}
