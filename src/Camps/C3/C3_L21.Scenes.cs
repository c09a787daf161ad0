/*
 * Builds eight scenes about a trip by plane, V1 to V8, and paints the pictures they name. A scene
 * method usually starts from a table of things and lines and makes the nodes from it. V1, V2, V3,
 * V7 and V8 also fill a script part such as C3_L21_V2, which later walks through those nodes and
 * shows or hides them. The link between table, nodes and part is mostly position: row i gives line
 * i, node i and slot i, so rows are moved with care. Much is built hidden with Later and waits
 * until the part, or another node, shows it. PaintTravels has to run before a scene asks for its
 * pictures by name.
 */
using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Fox unpacks his whole suitcase, and sits on his passport.</summary>
public sealed class C3_L21 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Ready for take-off!", "🛫");

    public override Place[] Places =>
    [
        Place.Airport,
        Place.Bedroom,
        Place.Airport,
        Place.Airport,
        Place.Beach,
        Place.Hills,
        Place.Playground,
        Place.Airport,
    ];

    /// <summary>
    /// Eight names, as many as there are entries in Places and methods V1 to V8. A scene that is
    /// put in or taken out shifts both lists, so they are changed together.
    /// </summary>
    public override string[] Hosts => ["fox", "pip", "panda", "snail", "bear", "mei", "robot", "fox"];

    /// <summary>
    /// One picture made of several joined code points, so the string is longer than one character
    /// and must not be cut. It serves as a sprite and, in V1, as the name of a voice, and both need
    /// exactly the same text.
    /// </summary>
    const string Pilot = "👩🏻‍✈️";

    /// <summary>
    /// The runtime calls this when the assembly's module is loaded, before other code in it is
    /// used, so nobody has to call it. The attribute demands a static method without parameters or
    /// result that is not private, hence internal.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTravels()
    {
        // Paths on the canvas count y downward from the top, while the nodes in the scenes count y
        // upward from the middle. The mast goes from 84 to 34 and so points up.
        Sprite.Paint("airport", 512, canvas =>
        {
            // Later strokes cover earlier ones: walls, then glass, then the bars on the glass. The
            // ground line comes last because, 26 thick around 452, it reaches from 439 to 465 and
            // hides the lower edges of house and tower at 440.
            Drawn.Fill(canvas, "M 20 440 V 300 Q 150 230 330 262 V 440 Z", "#F4F9FF", "#BCD2E8");
            Drawn.Fill(canvas, "M 44 420 V 322 Q 160 268 306 290 V 420 Z", "#8AD4F8", "#3F9FE8");
            Drawn.Line(canvas, "M 110 296 V 424 M 176 280 V 424 M 242 278 V 424", "#F4F9FF", 12);
            Drawn.Fill(canvas, "M 380 440 L 392 190 H 448 L 460 440 Z", "#E9EEF6", "#A9B8CC");
            Drawn.Fill(canvas, "M 352 110 H 488 L 464 200 H 376 Z", "#58A8FF", "#2F7FD6");
            Drawn.Fill(canvas, "M 364 84 H 476 L 490 114 H 350 Z", "#F2826F", "#E0685A");
            Drawn.Line(canvas, "M 420 84 V 34", "#3A4160", 10);
            Drawn.Line(canvas, "M 10 452 H 502", "#7C879B", 26);
        });
        // Makes one named picture out of several nodes. The pieces are placed around the middle of
        // a 500 by 500 group, so they have to stay within 250 on each side: a shoe at 80 with size
        // 330 ends at 80 + 165 = 245.
        static void Picture(string name, params Node[] pieces) => Sprite.Paint(name, 512, () => Group("", 0, 0, 500, 500, pieces));
        Picture("two shoes", Pic("👟", 80, 85, 330), Pic("👟", -80, -85, 330));
        // Panda stands behind it.
        Picture("desk with a stamp",
            Scenic.Box(0, -40, 440, 400, 24, "#58A8FF", "#2F7FD6"),
            Scenic.Box(0, 160, 490, 56, 20, "#FFE0A8", "#D9A66B"),
            Pic("✈️", 0, -40, 220));
        Picture("snail's front door", Scenic.Box(0, 0, 250, 400, 110, "#8A5A3C", "#6B4026"), Scenic.Box(0, 0, 200, 350, 90, "#FFE98A", "#FFC24A"));
        // The last two digits of the longer colours are their opacity, CC or 204 of 255, so
        // whatever the stamp is put on shows through a little. The darker rim is (490 - 420) / 2 =
        // 35 wide.
        Picture("blue stamp",
            Scenic.Oval(0, 0, 490, 490, "#2F7FD6CC"),
            Scenic.Oval(0, 0, 420, 420, "#BFE0FFCC"),
            Pic("✈️", 0, 0, 330));
    }

    /// <summary>
    /// The first text of each word is the key by which V6 gives it another sentence. V6 also pairs
    /// these words with its pictures by position, so a new order here needs the same order there.
    /// </summary>
    static readonly Word[] words =
    [
        new("airport", "airport", "We are at the airport.", "Where do the planes wait for us?"),
        new("passport", "passport", "Here is my passport.", "Where is my passport?"),
        new("suitcase", "🧳", "My suitcase is full.", "All my things are in it. What is it?"),
        new("pilot", Pilot, "I can fly a plane.", "Who can fly a plane?"),
        new("wing", "🪽", "A wing has many feathers.", "A bird has two of them. What is it?"),
    ];

    // On each page two things are told about.
    public Node V1()
    {
        (string Voice, string[] Lines)[] told =
        [
            ("fox", ["We are at the airport!", "We want to fly to the sea."]), (Pilot, ["Good morning!", "Where is your passport?"]),
            ("fox", ["My passport? Is it under my shoes?", "No!"]), ("fox", ["Is it in my hat?", "No!"]),
            ("fox", ["Here is my duck, and my guitar,", "and my teddy!"]), (Pilot, ["Ha, ha, ha!", "Do you have your bed in there, too?"]),
            ("fox", ["It isn't here! I can't fly.", "I'm so sad."]), ("pip", ["Fox!", "Stand up, please!"]),
            ("fox", ["My passport!", "I was on it!"]), (Pilot, ["Come on!", "The plane is ready for take-off!"]),
            ("pip", ["Look, Fox! I can see the sea!", "We can land here."]), ("fox", ["Oh no!", "Where is my suitcase?"]),
        ];
        // A thing on a page: its picture is child 0 and its light comes after it. C3_L21_V1 finds
        // the light under the name "right", and the step for the lost suitcase below takes the
        // picture as child 0, so this order matters.
        static Node Thing(Sprite picture, float x, float y, float size) => Group("thing",
            x, y, size, size,
            Pic(picture, 0, 0, size),
            RightMark(size, size));
        Node[] pages =
        [
            Page(Place.Airport,
                Thing("🛫", 800, 330, 200),
                Thing("passport", 130, 20, 190),
                Friend("pip", -1300, Pose.Wave).Walks(-700),
                Friend("fox", -1150, holds: "🧳").Walks(-330),
                Friend(Pilot, 560, Pose.Wave)),
            Page(Place.Airport,
                Thing("👟", 70, -250, 180),
                Thing("🎩", 310, -245, 180),
                Friend("fox", -640, Pose.Kneel).Feels(Feeling.Worried),
                Figure("🧳", -360, -230, 260),
                Figure("👕", -150, -265, 160),
                Figure("🧦", 510, -275, 140),
                Friend(Pilot, 800, Pose.Think)),
            Page(Place.Airport,
                Thing("🧸", 370, -250, 210),
                Thing("🧳", -390, -260, 240),
                Friend("fox", -700, Pose.Throw, holds: "👕").Feels(Feeling.Effort),
                // Everything flies out of it.
                Figure("🦆", -390, -230, 190).Moves(-260, 260, .4f, .4f).Moves(-130, -260, .8f, .4f),
                Figure("🎸", -390, -230, 260).Moves(-140, 330, 1.2f, .4f).Moves(110, -230, 1.6f, .4f),
                Figure("🍌", -390, -230, 110).Moves(100, 380, 2, .4f).Moves(545, -300, 2.4f, .5f),
                Friend(Pilot, 760, Pose.Laugh)),
            Page(Place.Airport,
                Thing("🧳", -10, -230, 250),
                Thing("passport", 130, -150, 140),
                Friend("fox", -10, Pose.Sit, 1, -330).Feels(Feeling.Sad),
                Friend("pip", -620, Pose.Point).Feels(Feeling.Surprised),
                Friend(Pilot, 620, Pose.Think),
                Figure("👟", -330, -320, 120),
                Figure("🦆", 330, -310, 140)),
            Page(Place.Airport,
                Thing("passport", 120, 60, 220),
                Thing("🛫", 800, 330, 200),
                Friend("fox", -220, Pose.Jump),
                Friend("pip", -660, Pose.Laugh),
                Friend(Pilot, 560, Pose.Point)),
            Page(Place.Beach,
                Thing("✈️", -330, 260, 380),
                Thing("🧳", -560, -210, 240),
                Friend("fox", 520, Pose.Head).Feels(Feeling.Surprised),
                Friend("pip", 120, Pose.PointUp),
                Pic("☁️", -700, 370, 230)),
        ];
        // It is found when it is missed.
        var lost = pages[^1][1];
        lost["right"].Add(lost[0]);
        // The three lists run side by side, one entry for each line told. Text and clip are made
        // from the same joined string so that they can't drift apart, while the phrases keep the
        // pieces of a line separate. itemsCountPerPanel must stay the number of things that open
        // each page.
        var part = new C3_L21_V1
        {
            contentList = [.. told.Select(t => string.Join(' ', t.Lines))],
            clipList = [.. told.Select(t => Spoken(string.Join(' ', t.Lines), t.Voice))],
            phrases = [.. told.Select((t, i) => Paced(i, t.Lines))],
            panelList = pages, itemsCountPerPanel = 2,
        };
        return Scene(part, pages);
    }

    // An open suitcase, with a shadow for each thing.
    public Node V2()
    {
        (string Name, Sprite Picture, string Told, string Asked)[] things =
        [
            ("T-shirt", "👕", "This is my green T-shirt.", "Let's pack! First the T-shirt."),
            ("shoes", "two shoes", "These are my shoes for the beach.", "Now the shoes. Where is their place?"),
            ("camera", "📷", "With my camera I can take pictures.", "The camera goes in, too."),
            ("teddy", "🧸", "Teddy wants to fly with me!", "Good night, Teddy! Put him in the suitcase."),
            ("passport", "passport", "And here is my passport. I need it!", "The passport comes last. Put it in the suitcase!"),
        ];
        // The border between telling and packing: sections 0 to 4 tell about the five things, and
        // the packing lines follow from 5 on.
        var part = new C3_L21_V2 { intersectionNo = things.Length };
        // All told lines go before all asked ones, ten in a row, to agree with the border above.
        // Mixing them thing by thing would put packing lines into the telling.
        Tell(part, [.. things.Select(t => t.Told), .. things.Select(t => t.Asked)]);
        // What is told about jumps up from the bed.
        part.introItemsList = [.. things.Select((t, i) =>
        {
            // The things lie in a zigzag, because at steps of 245 pictures of size 265 would
            // overlap in one row. Even ones lie at y -40 and odd ones at -160: thing 1 is at (-25,
            // -160), thing 4 at (710, -40). The hidden "right" is what C3_L21_V2 gives as the
            // section's node; it takes the place of the lying picture and jumps twice, each move
            // ending before the next starts (.1 + .35 = .45, and the next is at .5).
            var (x, y) = (-270 + i * 245, -40 - i % 2 * 120);
            var lies = Pic(t.Picture, x, y, 265);
            return Group(t.Name, 0, 0, 0, 0, lies, Later(Group("right",
                0, 0, 0, 0,
                new Instead { of = lies },
                Scenic.Oval(x, y - 90, 190, 40, "#2F5F9E55"),
                Pic(t.Picture, x, y, 285).Moves(x, y + 190, .1f, .35f).Moves(x, y, .5f, .3f).Moves(x, y + 70, .9f, .25f).Moves(x, y, 1.2f, .25f))));
        })];
        // The bed is laid from back to front, so the things come last and lie on the blanket. The
        // same nodes are in introItemsList, where the script picks them by section number.
        part.introPanel = new Node("told")
        {
            With =
            {
                Scenic.Box(220, -90, 1380, 430, 50, "#FFFFFF", "#DDE6F5"),
                Scenic.Box(-395, -70, 130, 330, 50, "#FFFFFF", "#F0E6FF"),
                Scenic.Box(310, -110, 1220, 430, 50, "#8FC6FF", "#5A9DE8"),
                Scenic.Box(220, -345, 1420, 90, 30, "#C98E5C", "#9C6539"),
                part.introItemsList,
            },
        }.Fill();
        // Hidden until C3_L21_V2.Fill shows the one with the number of the filled slot. That works
        // because things, slots and this list share one order.
        part.packedList = [.. things.Select(t => Later(Pic(t.Picture, 0, 0, 180, new Springy())))];
        (float X, float Y)[] corners = [(-410, 85), (-170, 85), (-290, -90), (180, 0), (405, 0)];
        // The corners are measured from the middle of the suitcase at (195, 200), three in the
        // left half and two in the right. They just fit: a place 175 high reaches up to 85 + 87.5
        // = 172.5 and down to -90 - 87.5 = -177.5, and a half ends at 185. In each place the
        // shadow comes before the packed picture, which then covers it.
        Node open = Group("open suitcase", 0, 0, 0, 0,
        [
            Panel("suitcase", 195, 200, 1180, 430, "#C0563F",
                Flat("left", -290, 0, 540, 370, "#FFE7BE", 30),
                Flat("right half", 290, 0, 540, 370, "#FFE7BE", 30),
                Flat("hinge", 0, 0, 30, 430, "#8F3F2E", 0)),
            .. things.Select((t, i) => Group($"place of {t.Name}",
                195 + corners[i].X, 200 + corners[i].Y, 190, 175,
                new Shape { Color = Color.Clear },
                new InventorySlot { slotIdx = i },
                ShadowOf(t.Picture, 165),
                part.packedList[i])),
        ]);
        // It's so full that somebody has to sit on it.
        var host = Host();
        // Stays hidden until the last thing is packed, then stands in for both the open suitcase
        // and the host. Pip starts at 60, drops to -75 between .9 and 1.1 seconds and changes to
        // sitting at 1, so the pose turns during the fall.
        var closed = Later(Group("full suitcase", 0, 0, 0, 0,
            new Instead { of = open },
            new Instead { of = host },
            Panel("suitcase", 195, -130, 900, 330, "#C0563F",
                Flat("edge", 0, 0, 900, 24, "#8F3F2E", 0),
                Flat("lock", -240, 0, 90, 70, "#FFD34E", 14),
                Flat("lock", 240, 0, 90, 70, "#FFD34E", 14)),
            Pic("👕", 560, -140, 150).Turned(-40),
            Friend("pip", 195, Pose.Jump, 1, 60).Does(Pose.Sit, 1).Feels(Feeling.Effort).Moves(195, -75, .9f, .2f)));
        // The passport is packed last, so showing its packed picture is the sign to close the
        // suitcase. If another row became the last one, ^1 would follow it, but its line should
        // then say that it comes last.
        part.packedList[^1].Add(new ComesAlive { Does = closed });
        // The things wait in another order than they are asked for. (i * 2 + 3) % 5 gives the
        // spots 3, 0, 2, 4, 1, each used once because 2 and 5 share no factor; the T-shirt lies at
        // -290 + 3 * 245 = 445. With another number of things the 5 must change, and the 2 perhaps
        // too.
        part.quizPanel = Later(new Node("packing")
        {
            With = { open, things.Select((t, i) => DropQuiz.Lying(t.Picture, i, -290 + (i * 2 + 3) % 5 * 245, -225, 210)), closed },
        }.Fill());
        // The host passed here must be the very node that the full suitcase replaces, which is why
        // it was made earlier and isn't made anew. The wrong sign is put into the scene and handed
        // to the part in one step.
        return On(Place.Bedroom, Scene(part, new DragDropPart(), part.introPanel, part.quizPanel, host, part.wrongSign = WrongSign(150)));
    }

    /// <summary>
    /// The cards are first told about one by one and then asked for in another order, while the
    /// view behind them moves from the airport to the beach.
    /// </summary>
    public Node V3()
    {
        (string Name, Sprite Picture, string Told, string What)[] things =
        [
            ("pilot", Pilot, "I'm the pilot. I can fly a plane!", "This is the pilot."),
            ("ticket", "🎫", "You need a ticket.", "This is a ticket."),
            ("passport", "passport", "And you need your passport.", "This is a passport."),
            ("wing", "🪽", "A bird has wings, and a plane has wings, too.", "This is a wing."),
            ("suitcase", "🧳", "Your suitcase comes with you.", "This is a suitcase."),
        ];
        (string Line, string Answer, string Reply)[] asked =
        [
            ("Who can fly a plane?", "pilot", "Yes! The pilot can fly a plane."),
            ("A bird can fly with it. What is it?", "wing", "Yes! Up, up, up with two wings!"),
            ("My shoes and my T-shirt are in it. What is it?", "suitcase", "Yes! It's my suitcase, and it's heavy."),
            ("My picture is in it, and my name. What is it?", "passport", "Yes! That's me in my passport."),
            ("It begins with T. What is it?", "ticket", "Yes! T is for ticket."),
        ];
        // Three borders for four views: the script counts how many of them are not above the
        // question number. Questions 0 to 2 show the airport, 3 and 4 the hills, 5 to 7 the
        // mountains, 8 and 9 the beach.
        var part = new C3_L21_V3 { intersectionNo = things.Length, panelIdxList = [3, 5, 8] };
        // An answer means two things here. In the told part it is the card's number as text, which
        // ShowQuestion parses to light that card; in the asked part it is the name of a card. The
        // told ones must come first and be as many as intersectionNo.
        part.problems = [.. things.Select((t, i) => Ask(t.Told, $"{i}")), .. asked.Select(a =>
        {
            // The reply travels in the extra fields, from which ClickedRight reads it for the
            // praise. After a wrong tap the card first says what it is, then "No, look again."
            // follows, and the question is asked again.
            var question = Ask(a.Line, a.Answer, "No, look again.");
            (question._extraQuestion, question._extraAudio) = (a.Reply, Spoken(a.Reply));
            return question;
        })];
        // The names must be spelled as in the answers above, or a question would have no right
        // card. The description is also what a wrongly tapped card says about itself.
        part.cards = [.. things.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture, _description = t.What, _audio = Spoken(t.What) })];
        // In the order of things, since the script lights a card by its index. Cards 270 wide at
        // steps of 290 leave a gap of 20, and the last one stands at -425 + 4 * 290 = 735.
        part.cardTransList = [.. things.Select((t, i) => CardNode(t.Name, 270, 290, -425 + i * 290, -120))];
        // The journey goes on behind the cards, and above the clouds.
        static IEnumerable<Node> Clouds() => SideBySide(8, 290).Select(x => Pic("☁️", x, -375, 430));
        // In the order of the journey, one more than there are borders in panelIdxList. The first
        // view is visible from the start and the others are hidden until ShowOnly picks them.
        // Clouds() makes new nodes on each call, so two views don't share theirs.
        part.panelList =
        [
            Page(Place.Airport),
            Later(Page(Place.Hills,
            [
                Pic("☁️", -500, 350, 260).Moves(900, 350, 0, 14),
                Pic("🐦", 1100, 260, 170).Moves(300, 300, 1, 3),
                .. Clouds(),
            ])),
            Later(Page(Place.Mountains,
            [
                Pic("☁️", -700, 240, 280).Moves(800, 240, 0, 14),
                Pic("☁️", 100, 390, 240).Moves(1300, 390, 0, 14),
                .. Clouds(),
            ])),
            Later(Page(Place.Beach, Pic("☀️", 650, 350, 230), Pic("⛵", -200, 190, 200).Moves(300, 190, 0, 9))),
        ];
        // Everything looks out of a plane's windows.
        return On(Place.Airport, Scene(part,
            [
                .. part.panelList,
                Outline.Stretched("M0 100 L48 0 L100 0 L100 100 Z", 850, 180, 260, 260, "#58A8FF"),
                Friend("panda", -640, Pose.Cheer, .8f, -190),
                Outline.Stretched("M0 60 Q4 30 24 26 L100 26 L100 78 L24 78 Q4 78 0 60 Z", 150, -103, 1900, 846, "#F1F6FD"),
                Scenic.Box(320, -312, 1500, 26, 13, "#58A8FF"),
                Scenic.Oval(-815, -185, 34, 330, "#F2826F", "#E0685A").Turns(-36000, 0, 600),
                Scenic.Oval(-810, -185, 70, 70, "#FFC93C", "#F5A623"),
                .. part.cardTransList,
            ]));
    }

    // A snail has everything with him, but one must know where.
    public Node V4() => Dialogue(
        ("panda happy wears peaked-cap at 480",
            "Hello, Snail! Where is your passport?", "desk with a stamp at 470 -240 size 1.15, snail at -300 size 1.45"),
        ("snail friendly", "It's in my suitcase.", "panda surprised"),
        ("panda surprised kneels at 170", "And where is your suitcase?", "snail friendly"),
        ("snail friendly", "It's in my house.", "panda surprised stands at 480"),
        ("panda worried head", "Oh no! And where is your house?"),
        ("snail proud left", "Here, on my back! I always have it with me.",
            "panda surprised, snail's front door at -225 -215 size .42, lamp at -600 -255 size .5, " +
            "🧸 at -20 -270 size .45, 🧳 at 150 -250 size .5, passport at 30 -70 size .4"),
        ("panda laughs", "Ha, ha! Have a nice trip, Snail!",
            "snail's front door goes, lamp goes, 🧸 goes, 🧳 goes, passport goes, snail happy right, blue stamp at -375 -170 size 1"));

    /// <summary>
    /// Every answer has to be a name from the table of things. The ball is asked for by no question
    /// and is there to be a wrong choice.
    /// </summary>
    public Node V5()
    {
        var part = new CardQuizPart();
        (string Name, Sprite Picture, float X, float Y, float Size)[] things =
            [
                ("plane", "✈️", 100, 300, 300),
                ("pilot", Pilot, -190, -190, 300),
                ("suitcase", "🧳", 140, -240, 220),
                ("ball", "⚽", 330, -270, 140),
                ("passport", "passport", 330, 50, 180),
                ("bird", "🐦", -260, 280, 170),
                ("ticket", "🎫", 560, 140, 190),
            ];
        // The scene is kept in a variable so that the sand can be added afterwards and lie over
        // the pilot. She reaches down to -190 - 150 = -340 and the sand up to -325 + 45 = -280, so
        // her lowest 60 are covered.
        var scene = On(Place.Beach, part.Around([Host(Pose.Think)], things,
            ("We can land here! Look up. Where is the plane?", "plane"),
            ("Oh! My suitcase is in the sand. Where is it?", "suitcase"),
            ("It has wings, but it isn't a plane. Who is it?", "bird"),
            ("The pilot has a holiday, too. Find her!", "pilot"),
            ("Where is my passport? The wind has it!", "passport"), ("Oh no! My ticket can fly! Can you see it?", "ticket")));
        // She lets the warm sand cover her legs.
        scene.Add(Flat("sand", -190, -325, 330, 90, "#F2CE92", 45));
        return scene;
    }

    public Node V6()
    {
        // Gives each word a new sentence, found by the word's key, and leaves the table shared by
        // the lesson as it is.
        Word[] said = words.Saying(
            ("airport", "The airport is never asleep."),
            ("passport", "My name is in my passport."),
            ("suitcase", "My suitcase has four little wheels."),
            ("pilot", "The pilot sits in front."),
            ("wing", "The bird opens its wing."));
        // One node for each word, in the same order, because Zip pairs them by position and would
        // silently drop what is left over. In the plane, pilot and rabbit come before the body, so
        // that it hides their lower halves and they seem to sit inside.
        Node[] come =
        [
            Pic("airport", -330, -110, 330),
            Friend("fox", 640, Pose.Hold, .72f, -325, holds: "passport"),
            Pic("🧳", 840, -250, 190).Moves(420, -250, .4f, 1.4f).Moves(840, -250, 2, 1.4f),
            Group("plane", 60, -230, 480, 300,
                Friend(Pilot, -110, Pose.Wave, .5f, -50),
                Friend("rabbit", 30, Pose.Cheer, .5f, -50),
                Outline.Stretched(Tail, 185, 75, 110, 110, "#2F7FD6"),
                Outline.Stretched(Fuselage, 0, -20, 480, 180, "#58A8FF"),
                Outline.Stretched(Wing, 20, -60, 190, 100, "#2F7FD6")),
            Friend("owl", 385, Pose.Fly, .5f, -215),
        ];
        return ReadTheCard([.. said.Zip(come)],
            Scenic.Box(0, -440, 2000, 230, 0, "#8E98AC", "#6D778C"),
            Group("stripes", 0, 0, 0, 0, SideBySide(8, 260).Select(x => Scenic.Box(x, -350, 130, 12, 6, Color.White))));
    }

    // The parts of a plane.
    const string Fuselage = "M0 56 Q6 30 34 28 L90 30 Q100 32 100 44 Q98 62 84 68 L34 78 Q6 78 0 56 Z",
        Tail = "M0 100 L34 0 L74 0 L100 100 Z",
        Wing = "M0 0 L38 0 L100 100 L58 100 Z";

    // Seen from the side, and the last one from above.
    public Node V7()
    {
        // The outlines are drawn in a box of 100 by 100, with y downward, and stretched to the
        // width and height in the table. The order of rows is the order of building: three rows
        // make one plane, body first. Rows 7 and 8 are the two equal wings which C3_L21_V7 lets
        // change places, so moving them means changing its list too.
        const string body = Fuselage, tail = Tail, wing = Wing,
            above = "M50 0 Q66 8 68 34 L64 92 L86 100 L14 100 L36 92 L32 34 Q34 8 50 0 Z",
            flat = "M8 10 L92 10 Q100 50 92 90 L8 90 Q0 50 8 10 Z";
        (string Line, string Path, float X, float Y, float Width, float Height)[] parts =
        [
            ("Let's build a plane! Here is its body.", body, 0, 0, 640, 250),
            ("Now the tail. It's small.", tail, 255, 125, 150, 150),
            ("And now the wing!", wing, 10, -95, 270, 170),
            ("One more plane! First the body.", body, 0, 0, 640, 250),
            ("It can't fly without a wing.", wing, 10, -95, 270, 170),
            ("And it needs a wheel to land.", "", -190, -130, 120, 120),
            ("Look at this plane from above! Here is its body.", above, 0, 0, 260, 460),
            ("It has two wings. Put one on!", flat, -165, 20, 270, 120),
            ("And the other wing!", flat, 165, 20, 270, 120),
        ];
        // One colour for each plane, found by i / 3, so a fourth plane would need a fourth colour.
        Color[] colours = ["#F2826F", "#58A8FF", "#57C568"];
        var part = new C3_L21_V7 { itemsCountPerPanel = 3, problems = [.. parts.Select(p => Ask(p.Line))] };
        // Draws part i around its own middle. The same drawing serves as the pale shape on the
        // plane, as the part once it is fixed and as the smaller one that is dragged, so the three
        // can't differ in form.
        Node Look(int i, Color colour, float scale)
        {
            var (_, path, _, _, width, height) = parts[i];
            if (path == "") return Pic("🛞", 0, 0, width * scale);
            var look = Outline.Stretched(path, 0, 0, width * scale, height * scale, colour);
            // Compares the outline itself, so both planes seen from the side get windows and the
            // one seen from above gets none. Size, distance and offset all grow with the scale,
            // which keeps the windows inside a small body as well.
            if (path == body)
                foreach (var x in SideBySide(5, 78 * scale)) look.Add(Pill("window",
                    x + 20 * scale, 12 * scale, 36 * scale, 36 * scale,
                    Color.White.Fade(.8f)));
            return look;
        }
        // A place shows a pale shape until Fill turns on its "right", the part in full colour. The
        // script also asks whether "right" is active, to keep a second wing off a filled place.
        // Bodies have the plain colour and other parts a darker one: part 4 gets colours[1],
        // darkened by a tenth.
        part.slotItems = [.. parts.Select((p, i) => Group($"place {i}",
            p.X, p.Y, p.Width, p.Height, new Shape { Color = Color.Clear }, new InventorySlot { slotIdx = i },
            Look(i, Color.White.Fade(.35f), 1),
            Later("right", Group("", 0, 0, p.Width, p.Height, new PopUp(), Look(i, i % 3 == 0 ? colours[i / 3] : colours[i / 3].Darker(.1f), 1)))))];
        // Cuts the parts into threes but keeps their numbers from the whole table, by which places
        // and questions are found. The 3 must agree with itemsCountPerPanel: after part 2 the next
        // number is 3, which divides evenly, so the script sends plane 0 off and shows sheet 1.
        part.panelList = [.. parts.Index().Chunk(3).Select((panel, p) =>
        {
            // A body lies below what is put on it.
            var sheet = Group($"plane {p + 1}", 0, 0, World.Width, World.Height,
                Group("plane", 160, 160, 700, 480, panel.Select(i => part.slotItems[i.Index])),
                Group("parts", 160, -235, 1100, 230, panel.Select((i, at) =>
                {
                    // Mixes the three homes and shifts them from sheet to sheet, so that the body
                    // isn't in the same spot each time. On sheet 0 the parts lie middle, left,
                    // right; on sheet 1 right, middle, left; on sheet 2 left, right, middle.
                    var (x, size) = ((at * 2 + 1 + p) % 3 * 330 - 330, 230f);
                    // Shrinks a part until its longer side is 190 and fits its home of 230, but
                    // enlarges none. The body gets 190 / 640, about .3, and becomes 190 by 74; the
                    // wheel with 120 keeps its size.
                    var scale = Math.Min(1, 190 / Math.Max(i.Item.Width, i.Item.Height));
                    // The home is a parent that takes no touches and stays when its part has been
                    // hidden after a right drop. The dragged part carries the number from the
                    // whole table and not its position in the row.
                    return Group($"home of part {i.Index}", x, 0, size, size, new Shape
                    {
                        Color = Color.White.Fade(.55f),
                        Radius = 50,
                        Touchable = false,
                    },
                        Group($"part {i.Index}",
                            0, 0, size, size, new Shape { Radius = 50, Shadow = 8 }, new DraggableItem { itemIdx = i.Index },
                            Look(i.Index, colours[p], scale)));
                })));
            return p == 0 ? sheet : Later(sheet);
        })];
        return On(Place.Playground,
            Scene(part, [new DragDropPart(), .. part.panelList, Host(), Friend("pip", 780, Pose.Cheer, .9f), part.wrongSign = WrongSign(160)]));
    }

    // The plane is open at its side, and everything for the trip stands round it. Fox's suitcase stays here again.
    public Node V8()
    {
        var part = new C3_L21_V8 { wrongSign = WrongSign(180) };
        // Makes a new wing on each call, because two are needed in the same spot: one at rest and
        // one that wobbles once it is found.
        static Node Flap() => Outline.Stretched(Wing, 650, -125, 360, 190, "#3F8BE0");
        (string Line, Node Answer)[] asked =
        [
            ("Open it! There is your face.", Playing("passport", "passport",
                -330, -240, 210,
                passport => passport.Grows(1.3f, 0, .3f),
                Pic("🦊", -330, -225, 130).Comes(.3f))),
            ("Who sits in front and flies us home?", Playing("pilot", Pilot,
                100, 60, 190,
                pilot => pilot.Wobbles(10, 0).Wobbles(10, .8f),
                Pic("🎶", 60, 230, 120).Comes(.2f))),
            ("It's so full! I can't close it.", Playing("suitcase", "🧳",
                170, -250, 220,
                suitcase => suitcase.Wobbles(12, 0).Wobbles(12, .7f),
                Pic("👕", 170, -150, 110).Comes(.1f).Moves(60, -80, .1f, .5f),
                Pic("🧦", 170, -150, 100).Comes(.3f).Moves(300, -90, .3f, .5f))),
            ("A bird has two of them, and our plane, too.", Playing("wing",
                650, -125, 360, 170,
                Flap(),
                Flap().Wobbles(12, 0).Wobbles(12, .8f), Pic("🐦", 650, -80, 150).Comes(.1f))),
            ("All the planes sleep here at night.", Playing("airport", "airport",
                -270, 60, 350,
                airport => airport,
                Pic("💤", -190, 260, 170).Comes(.1f))),
            ("t, t! Buy it, and you can fly.", Playing("ticket", "🎫",
                -90, -265, 200,
                ticket => ticket.Moves(-60, -60, 0, .5f).Turns(360, 0, .9f).Moves(-90, -265, .8f, .5f))),
            ("Sit down here, please!", Playing("seat", "💺",
                330, 60, 190,
                seat => seat,
                Friend("mouse", 320, Pose.Sit, .45f, 50).Comes(.1f))),
            ("I look out, and the houses are so small.", Playing("window", "🪟",
                560, 70, 190,
                window => window.Grows(1.2f, 0, .3f),
                Pic("🏘️", 560, 50, 90).Comes(.3f))),
            ("It's white and soft. We fly through it.", Playing("cloud", "☁️",
                130, 350, 290,
                cloud => cloud,
                Pic("✈️", 420, 330, 170).Comes(0).Moves(-200, 380, .1f, 1.4f))),
            ("Beep, beep! It takes us to the plane.", Playing("bus", "🚌",
                800, -275, 240,
                bus => bus.Moves(470, -275, 0, .7f).Moves(800, -275, 1.1f, .6f))),
        ];
        // Questions and things come from the same rows, so thing i answers question i, as
        // C3_L21_V8 expects.
        part.problems = [.. asked.Select(a => Ask(a.Line))];
        // Each thing hands its own row number to ClickItem when it is tapped. Changing the order
        // of just one of these two lists would make right taps count as wrong.
        part.itemsList = [.. asked.Select((a, i) => a.Answer.Calls(part.ClickItem, i))];
        // From back to front: the ground and its stripes, the plane, its two open rooms, then the
        // things that stand in and around it. The wrong sign comes last so that nothing covers it.
        var quiz = On(Place.Hills, WithCounter(Scene(part,
            [
                Scenic.Box(0, -330, 1960, 150, 0, "#8A93A6"),
                .. SideBySide(8, 260).Select(x => Scenic.Box(x, -362, 130, 12, 6, Color.White)),
                Outline.Stretched(Tail, 850, 240, 190, 230, "#58A8FF"),
                Outline.Stretched(Fuselage, 450, 55, 1040, 420, "#F4F8FF"),
                Scenic.Box(90, 75, 200, 190, 60, "#BFE6FF"),
                Scenic.Box(450, 65, 430, 210, 40, "#FFE9C9"),
                Host(),
                .. part.itemsList,
                part.wrongSign,
            ]), part, Grows.Rocket)).Ends("fox", "Three, two, one! Oh no! My suitcase!");
        // Added to the scene itself and not to the picture that grows with the answers, so it
        // stays on the ground. It is hidden until the ending wakes it.
        var suitcase = quiz.Add(Later(Pic("🧳", 120, -240, 210)));
        // Links the ending to the suitcase: when the piece for the end is shown, its ComesAlive
        // shows the suitcase too. This has to come after the quiz is wrapped with its counter,
        // since Below looks for the Growing inside it and the result is used without a check for
        // null.
        quiz.Below<Growing>()!.Node.Add(Later(Group("stays here", 0, 0, 0, 0,
            new GrownPiece { Answer = GrownPiece.End }, new ComesAlive { Does = suitcase })));
        return quiz;
    }
}
