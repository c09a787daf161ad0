/*
 * Builds three activities, each as one tree of nodes: animals that present their cards, a game of
 * finding the right animal, and sentences to put together. V6 and V8 write their content as tables
 * of lines and pictures, then fill a part object with texts and clips drawn from those tables and
 * pass it to Scene along with the pictures. V9 gives its part and its sentences to SentenceGrids
 * instead. Lines, clips and pictures are mostly tied by position, so an entry moved in one list
 * has to move in its partner too. The small helpers keep sizes and backdrops alike across the
 * scenes.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Five animals tell what their cards say, and each line is seen.
public sealed partial class C9_L04
{
    // As long as two buses, which no other picture of a whale is.
    static Node Whale(float x, float y, float length) => Scenic.Stretched("🐋", x, y, length, length * .6f).Floating();

    /// <summary>
    /// The upward shift grows with the zoom and stops at 60: zoom 1 gives 0, 1.1 gives 50, and from
    /// 1.12 on it stays 60. A scene that isn't enlarged is therefore not shifted. Nothing limits it
    /// from below, so a zoom under 1 would give a negative shift.
    /// </summary>
    static Node Closer(Place place, float zoom, IEnumerable<IPiece?> with) => View(new(place), zoom, 0, Math.Min(60, (zoom - 1) * 500), with);

    /// <summary>
    /// The params sequence lets callers list loose pieces, which go on to Closer as one sequence.
    /// The four backdrop helpers after it work the same way.
    /// </summary>
    static Node Ocean(float zoom, params IEnumerable<IPiece?> with) => Closer(Place.OpenSea, zoom, with);

    // Ships and buses stop here.
    static Node Quay() => AsOne(Flat("sea", 0, -240, 1960, 340, "#5CC4F0", 0), Box(0, -430, 1960, 260, 0, "#D5D9E4", "#A9B0C4"));

    static Node Hills(float zoom, params IEnumerable<IPiece?> with) => Closer(Place.Hills, zoom, with);

    /// <summary>
    /// The backdrop is Place.Desert, whatever the method's name says. Gina's and Whoosh's pages
    /// both use it, so a change here shows on both cards.
    /// </summary>
    static Node Savanna(float zoom, params IEnumerable<IPiece?> with) => Closer(Place.Desert, zoom, with);

    /// <summary>
    /// Serves Percy's four pages only. His cover calls View with Place.Snow itself and a shift of
    /// 40, so it doesn't follow changes made here.
    /// </summary>
    static Node Ice(float zoom, params IEnumerable<IPiece?> with) => Closer(Place.Snow, zoom, with);

    static Node Beds(float zoom, params IEnumerable<IPiece?> with) => Closer(Place.Garden, zoom, with);

    // A stick that stands upright.
    static Node MetreStick(float x, float foot, float tall) => AsOne(
    [
        Flat("tape", x, foot + tall / 2, 110, tall, "#FFD54A", 10),
        .. Enumerable.Range(1, 9).Select(i => Flat("mark", x - 45, foot + i * tall / 10, 20, 6, Color.Ink, 0)),
        Text("100", 40, x + 10, foot + tall - 26, 90, weight: 800), Text("50", 40, x + 10, foot + tall / 2, 80, weight: 800),
    ]);

    /// <summary>
    /// The feet stand at -420. The speed page in V6 moves the snail to (-270, -420), repeating that
    /// height so that it creeps level; change both together.
    /// </summary>
    static Node Snails(Pose pose, float x = 0, float size = 1.6f) => Friend("snail", x, pose, size, -420);

    /// <summary>
    /// Each card holds a voice, a photo, a name, a cover and four told lines, each with its sign
    /// and page. Who and Photo differ only for the snail, whose voice goes by name and whose photo
    /// is an emoji. Sizes carry the facts: two buses of 560 at -290 and 290 span 1140 beneath a
    /// whale of 1250. The ruler starts at -315 with 105 to the centimetre, so its mark 6 falls at
    /// 315 and the snail at 0 sits midway. Shrimp i sets off at .8 + .3i and leaves at 1.4 + .3i,
    /// just before its .7 move ends, so it vanishes at the mouth.
    /// </summary>
    public Node V6()
    {
        (string Who, Sprite Photo, string Name, Node Cover, (string Line, string Sign, Node Page)[] Told)[] cards =
        [
            ("🐋", "🐋", "Blue", View(new(Place.Beach), 1.3f, 0, 40, Card("🐋", "Blue", 0, 30, 560).Turned(4), Pic("💦", -420, 200, 330).Floating(), Pic("🐚", 430, -280, 200)),
            [
                ("I'm Blue, and I live in the ocean.", "ocean", Ocean(1.2f, Whale(60, 20, 1500), Pic("🐢", -720, -250, 260).Floating())),
                ("I'm twenty-five metres long.", "25 m", View(new(Place.Sea), 1, 0, 0, Whale(0, 210, 1250), Quay(), Pic("🚌", -290, -170, 560), Pic("🚌", 290, -170, 560))),
                ("I eat tiny red krill.", "krill", Ocean(1.5f, Pic("whale faces us talking", 0, 30, 1150).Floating(), AsOne(InRows(12, 6, 110, 110, -560, -250).Select((at, i) => Pic("🦐", at.X, at.Y, 110).Floating().Moves(10, -70, .8f + i * .3f, .7f).Leaves(1.4f + i * .3f))))),
                ("My secret? I sing, and friends hear me far away.", "I sing!", Ocean(1.2f, Whale(-330, -60, 1000), Pic("🎵", 300, 130, 330).Floating().Moves(450, 230, .3f, 1.5f), Whale(700, -60, 330))),
            ]),
            ("🦒", "🦒", "Gina", View(new(Place.Hills), 1.2f, 0, 40, Pic("scenery/linden", 0, 60, 1150).Floating(), Card("🦒", "Gina", 0, 170, 440).Turned(-4), Friend("jun", -560, Pose.PointUp, .7f, -400)),
            [
                ("I'm Gina, from Africa.", "Gina", Savanna(1.4f, Pic("giraffe laughs", 0, -260, 1500).Floating(), Pic("🦓", 620, -170, 480))),
                ("I'm five metres tall.", "5 m", View(new(Place.Street), 1, 0, 0, Pic("🦒", -60, 65, 930), Pole(320, -370, 174, 5), Friend("jun", -560, Pose.PointUp, .35f, -370))),
                ("I like leaves from the treetops.", "leaves", Hills(1.2f, Pic("scenery/linden", -330, 60, 1100).Floating(), Pic("giraffe laughs", 330, 0, 1000), Pic("🍃", 40, 300, 230).Floating().Comes(.4f))),
                ("My secret is my dark blue tongue!", "tongue",
                    Hills(2, Pic("giraffe laughs", 230, -260, 2100).Floating(), Friend("mei", -600, Pose.Point, 1.2f, -400).Feels(Feeling.Surprised),
                        Box(340, -165, 66, 170, 33, "#3F4E9A", "#2B3670"))),
            ]),
            ("🐆", "🐆", "Whoosh", View(new(Place.Desert), 1.3f, 0, 40, Pic("💨", 560, -60, 560).Floating(), Card("🐆", "Whoosh", -40, 30, 560).Turned(12)),
            [
                ("They call me Whoosh.", "Whoosh", Savanna(1.3f, Pic("🐆", 1500, -80, 860).Moves(60, -80, .3f, .4f), Pic("💨", 740, -130, 420).Floating().Comes(.8f))),
                ("I'm more than one metre long.", "1 m", Savanna(1.6f,
                    Pic("🐆", 0, 60, 820), Friend("snail", 90, Pose.Cheer, .25f, 125).Floating(),
                    Flat("tape", -125, -335, 500, 76, "#FFD54A", 12), Text("1 m", 60, -125, -335, 300, weight: 800))),
                ("I reach a hundred kilometres an hour.", "100 km/h",
                    View(new(Place.Street), 1.1f, 0, 20, Pic("🚗", 600, -190, 520).Moves(460, -190, .1f, 2), Friend("🐆", 1400, Pose.Run, 1.4f).Moves(-420, Kit.Ground, .3f, .6f),
                        Pic("💨", 60, -150, 330).Floating().Comes(.8f))),
                ("My secret? I can't roar. Meow!", "Meow!", Savanna(1.5f, Pic("🐆", 260, -20, 900), Pic("🐈", -480, -220, 420).Bobs(0, 60, .3f))),
            ]),
            ("🐧", "🐧", "Percy", View(new(Place.Snow), 1.3f, 0, 40, Pic("igloo", 0, -40, 1000), Card("🐧", "Percy", 0, 0, 470).Turned(-5)),
            [
                ("Good day, I'm Percy.", "Percy", Ice(1.7f, Friend("🐧", 0, Pose.Wave, 1.8f, -440), Pic("🎩", 0, 470, 330).Floating().Moves(0, 330, .2f, .4f))),
                ("I'm one metre tall.", "1 m", Ice(1.3f, Friend("🐧", -260, Pose.Stand, 1.5f, -400), Pole(90, -400, 606, 1), Friend("jun", 480, Pose.Stand, 1.22f, -400))),
                ("Fish for breakfast, fish for lunch!", "fish",
                    Ice(1.4f, Friend("🐧", 330, Pose.Cheer, 1.3f, -430),
                        AsOne(InRows(6, 3, 130, 130, -420, 60).Select((at, i) => Pic(Dyed("🐟", "#FF9F45"), at.X, at.Y, 230).Floating().Turned(70 + i * 9).Comes(i * .12f))),
                        Pic("🪣", -420, -200, 520))),
                ("My secret: I slide on my tummy.", "I slide!", Ice(1.2f, Slides(560).At(1500, -130).Moves(-200, -130, .2f, 1.2f))),
            ]),
            ("snail", "🐌", "Snail", View(new(Place.Garden), 1.5f, 0, 60, Card("🐌", "Snail", 70, 170, 380).Turned(-6), Friend("snail", 0, Pose.Stand, 1.3f, -420)),
            [
                ("I carry my home on my back.", "my house", Beds(1.3f, Snails(Pose.Stand, -160), Pic("📮", 560, -200, 380))),
                ("I'm six centimetres long.", "6 cm", Beds(2, Ruler(-315, -230, 105, 0, 8), Pic("🐌", 0, 100, 768).Floating())),
                ("My speed is a few metres an hour.", "4 m/h", Beds(1.3f, Snails(Pose.Stand, -330, 1.3f).Moves(-270, -420, .1f, 3), Pic("🐢", 900, -200, 480).Moves(260, -200, .1f, 2.4f))),
                ("My secret? I have thousands of teeth!", "teeth", Beds(2, Snails(Pose.Cheer, -130, 1.7f), Friend("dad", -680, Pose.Hold, 1.05f, -430, "🪥").Feels(Feeling.Surprised),
                    // Rows and rows of them.
                    Pic("🔍", 510, -50, 760).Floating(), Oval(420, 31, 400, 330, "#A93A55", "#6E1C30"),
                    AsOne(new[] { 5, 8, 9, 8, 5 }.SelectMany((teeth, row) => SideBySide(teeth, 38).Select(x => Oval(420 + x, 143 - row * 56, 30, 42, "#FFFFFF", "#E8E2D2")))))),
            ]),
        ];
        // Five cards of four lines give contentList 20 entries, in card order, while clipList has
        // 5: each clip joins one card's four lines and is spoken in its owner's voice. The 4 is
        // written by hand and the lists follow the table, so a card with more or fewer lines would
        // no longer agree with it.
        var part = new C9_L04_V6
        {
            lines = 4,
            contentList = [.. cards.SelectMany(c => c.Told.Select(t => t.Line))],
            clipList = [.. cards.Select(c => Spoken(string.Join(' ', c.Told.Select(t => t.Line)), c.Who))],
        };
        // One group for each card, then the room where all five cards hang. Within a group the
        // cover is appended after the pages, so the pages keep places 0 to 3, the same as their
        // lines. The cover isn't wrapped in Later as they are. In the room, Zip stops at the
        // shorter list: a sixth card would be left out unless the 5 in SideBySide grows too. The
        // tilt is x / 200, so a card at 365 leans by about 1.8.
        return Scene(part, Group("Main", 0, 0, World.Width, World.Height,
        [
            .. cards.Select(c => Later(Group("card", 0, 0, World.Width, World.Height, c.Told.Select(t =>
                Later(t.Page.With(Panel("fact", 690, 440, 460, 140, "#FFFBEA", new PopUp(), Text(t.Sign, 84, 0, 0, 430, 120, weight: 800))))).Append(Below(c.Cover))))),
            Later(View(Place.Room, 1.5f, Mood.Evening, [Plank(0, -380, 2000, 460), .. cards.Zip(SideBySide(5, 365), (c, x) => Card(c.Photo, c.Name, x, 70, 335).Turned(x / 200))])),
        ]));
    }

    // The card is seen before its owner speaks.
    static Node Below(Node cover)
    {
        // Marks the node it was given and returns that one. V6 builds new covers on each call, so
        // the mark doesn't carry over to another scene.
        cover.Lowered = true;
        return cover;
    }

    // With its tummy on the snow, and a track behind it.
    static Node Slides(float size) => AsOne(
        Flat("track", size * 2.2f, size * -.36f, size * 4, size * .07f, "#B9D2EE", 16),
        Pic("🐧", 0, 0, size).Floating().Turned(58),
        Oval(size * .05f, size * -.32f, size * 1.05f, size * .22f, "#F7FBFF", "#E3EEFA"));

    /// <summary>
    /// Builds the game in order: animals, pages, part, then the wiring of the spots, which needs
    /// both the animals' positions and the part's callback. The beach is the lasting background,
    /// and the question pages lie in a Later group over it.
    /// </summary>
    public Node V8()
    {
        // Kept in a variable because page six uses this very node twice: as a piece of the room
        // and as what Instead refers to. The mouse's car has a shoe of the same place and size, so
        // the swap doesn't jump. A second Pic call in either place would break that link.
        Node shoe = Pic("👟", 560, -230, 520);
        (string Name, string Voice, string Right, string Wrong)[] animals =
        [
            ("blue whale", "🐋", "Yes! I'm as long as two buses.", "No, I'm busy. I'm breathing."),
            ("giraffe", "🦒", "Right! Good morning, Jun!", "Not me. I have a leaf in my mouth."),
            ("cheetah", "🐆", "Correct, and now I'm gone!", "No. Catch somebody else!"),
            ("penguin", "🐧", "Yes! Wheee!", "No, no. I'm only here for the fish."),
            ("snail", "🐌", "Yes … it … is.", "Wait, I'm thinking. No!"),
            ("mouse", "🐁", "Here I am. My new car!", "Me? No, I'm always in a hurry."),
        ];
        // Each page has a question, the answer's name and a view with two spots. Names must match
        // the animals table exactly. Only the answer's spot has pieces after its first picture,
        // and these redraw the animal in action, so whatever should still be seen has to be
        // repeated, as Quay() is for the whale. The buses stop at -40 and 540, spanning -320 to
        // 820 beneath a whale of 1150 centred on 240. Pace is told by numbers too: the cheetah
        // covers 1020 in 1, the snail 50 in 3.
        QuestionPage[] pages =
        [
            new("How long is this animal? Twenty-five metres!", "blue whale", View(new(Place.Sea), 1, 0, 0,
                Spot("blue whale", 240, 100, 1100, 560, AsOne(Whale(240, 50, 1250), Quay()),
                    Whale(240, 230, 1150).Wobbles(3, .3f), Quay(), Pic("💦", 60, 470, 330).Floating().Comes(.3f),
                    Pic("🚌", -1500, -180, 560).Moves(-40, -180, .1f, .8f), Pic("🚌", -2080, -180, 560).Moves(540, -180, .1f, .8f)),
                Spot("snail", -700, -260, 300, 260, Pic("🐌", -700, -260, 290)))),
            new("Who can say good morning to Jun upstairs?", "giraffe", View(new(Place.Street), 1.1f, 0, 20,
                Box(-440, 60, 560, 1000, 20, "#F6C9A0", "#E5A87C"), Box(-440, -210, 200, 330, 20, "#8C5A3C", "#6F4630"), Box(-440, 190, 330, 360, 20, "#BFE6FF", "#7FC1EE").Edged(16, Color.White), Friend("jun", -440, Pose.Wave, .62f, 20), Box(-440, 0, 380, 40, 14, "#FFFFFF", "#DCCDB4"),
                Spot("penguin", 660, -190, 400, 420, Pic("🐧", 660, -190, 430)),
                Spot("giraffe", 130, 10, 460, 900, Pic("giraffe stands", 130, 10, 980),
                    Pic("giraffe laughs", 130, 10, 980), Pic("💛", -130, 400, 190).Floating().Comes(.3f)))),
            new("Who has four legs and overtakes a bus?", "cheetah", View(new(Place.Street, Mood.Evening), 1.2f, 0, 20,
                Pic("🚌", -160, 0, 800),
                // At the bus stop.
                Spot("penguin", 780, -220, 300, 310, AsOne(Pic("🐧", 800, -220, 310), Pic("🧳", 670, -310, 140))),
                Spot("cheetah", 420, -230, 400, 340, Friend("🐆", 420, Pose.Run, .9f),
                    Friend("🐆", 420, Pose.Run, .9f).Moves(-600, Kit.Ground, .1f, 1), Pic("💨", 430, -230, 330).Floating().Comes(.3f), Pic("💨", 0, -250, 260).Floating().Comes(.6f)))),
            new("Who is one metre tall and slides on his tummy?", "penguin", View(new(Place.Snow), 1.2f, 0, 20,
                Spot("giraffe", -430, 60, 460, 960, AsOne(Pic("giraffe stands", -430, 80, 1150), Pic("huge leaf", -785, 62, 190).Floating())),
                Spot("penguin", 160, -190, 400, 440, Pic("🐧", 160, -180, 440),
                    Slides(440).At(1300, -170).Moves(330, -170, .1f, .9f)))),
            new("Who needs an hour for a few metres?", "snail", View(new(Place.Garden), 2, 0, 60,
                // So near that the flowers are trees.
                Pic("🌷", -30, 60, 900), Pic("🍓", 840, -230, 330),
                Spot("mouse", -480, -190, 460, 460, Pic("🐁", -480, -190, 470)),
                Spot("snail", 420, -210, 440, 420, Pic("🐌", 420, -210, 440),
                    Pic("🐌", 420, -210, 440).Moves(370, -210, .1f, 3), Clock(10, 0, 700, 260, 260).Comes(.1f), Pic("💤", 330, 230, 200).Comes(.6f)))),
            new("Who fits into your shoe?", "mouse", View(new(Place.Bedroom), 1.5f, 0, 60,
                shoe,
                // Only his head has come in.
                Spot("giraffe", -460, 20, 760, 1000, AsOne(Pic("giraffe laughs", -460, -460, 2000).Floating().Meant(), Pic("huge leaf", -300, -290, 330).Floating().Turned(-12))),
                Spot("mouse", 150, -270, 270, 270, Pic("🐁", 150, -280, 260),
                    new Instead { of = shoe },
                    AsOne(Friend("mouse", 600, Pose.Cheer, .55f, -200).Floating(), Pic("👟", 560, -230, 520)).Moves(-260, 0, .4f, 2)))),
        ];
        // Questions follow the order of pages, replies the order of animals. An animal has one
        // pair of replies for the whole game, so the penguin refuses with the same words on pages
        // two and three. Questions are spoken without a named voice, replies in the animal's own.
        var part = new C9_L04_V8
        {
            contentGroupList = [.. pages.Select(page => new C9_L04_V8_ContentGroup { Content = page.Line, ContentClip = Spoken(page.Line), rightAnswer = page.Answer })],
            rightWrongGroupList =
            [
                .. animals.Select(a => new C9_L04_V8_RightWrongGroup
                {
                    rightString = a.Right,
                    rightClip = Spoken(a.Right, a.Voice),
                    wrongString = a.Wrong,
                    wrongClip = Spoken(a.Wrong, a.Voice),
                }),
            ],
        };
        // This reaches the game only if page.Spots holds the same objects that stand in page.Page,
        // and it must run after part is made.
        foreach (var spot in pages.SelectMany(page => page.Spots))
        {
            // The number is the animal's position in the table, the same as in
            // rightWrongGroupList: "penguin" gives 3, "mouse" 5. A misspelt name gives -1, which
            // fits no entry.
            spot.Add(new CharacterNum { characterNum = Array.FindIndex(animals, a => a.Name == spot.Name) });
            // Placed relative to the spot and by its height: the whale's 560 puts the sparkle at
            // 224, the mouse's 270 on the last page at 108.
            spot.Add(Later("clicked", Pic("✨", 0, spot.Height * .4f, 200)));
            // Right and wrong spots get the same callback, so the wiring itself doesn't tell which
            // is the answer; that is in rightAnswer.
            spot.Calls(part.buttonCallBack);
        }
        // When all is answered they meet on the beach.
        return On(Place.Beach, Scene(part,
            Pic("giraffe laughs", -640, 20, 860), Pic("🐆", -230, -170, 480), Pic("🐧", 200, -180, 400), Friend("mouse", 480, Pose.Cheer, .7f), Pic("🐌", 760, -230, 330),
            Later("Question", AsOne([new TurnsWithSections(), .. pages.Select(page => Later(page.Page))]).Fill())));
    }

    /// <summary>
    /// Eight questions and eight sentences go together by position. The slashes cut a sentence into
    /// its pieces, and each sentence brings two pictures: in the first something strides into
    /// place, and the second shows how it turns out.
    /// </summary>
    public Node V9()
    {
        // Keep this list in the order of the sentences below: the second question asks for the
        // giraffe's height, and the second sentence gives it.
        var part = new C9_L04_V9
        {
            rightClip1 = "fx:splash",
            rightClip2 = "tune:F2 F2",
            asked =
            [
                "What does Jun want to know?",
                "How tall is a giraffe?",
                "How many centimetres are in a metre?",
                "How far away is your school, Jun?",
                "What does Owl ask Snail?",
                "Why is Snail smiling?",
                "How big is this ant?",
                "What does Mei say to Percy?",
            ],
        };
        // The giraffe's pole rises from 900 below to exactly where the second picture has it. On
        // the metre page ten rulers share one origin at -600 and cover 0 to 100, at 120 to the
        // centimetre. Ladybird i sits at -540 + 120i, the middle of its centimetre, so the last is
        // at 11340. The move of -11100 brings her to 240 and the ruler's end from 11400 to 300,
        // short of the strawberry at 640. Rulers and ladybirds are one group so that they slide
        // together, while the sign stays put.
        return SentenceGrids.OnPages(part, Place.Garden, Grows.House,
            ("How long/is/a whale?",
                Sentences.BesideWords(new(Place.Sea), AsOne(Friend("jun", -130, Pose.Hold, .3f, 122, "tape-measure").Floating(), Whale(-60, -40, 1200)).At(0, -260).StridesTo(0, 0), Flat("water", 0, -460, 2800, 400, "#2F9BE8E8", 0)),
                Sentences.BesideWords(new(Place.Sea), Friend("jun", -30, Pose.Cheer, .18f, 262).Floating().Feels(Feeling.Surprised), Whale(40, 40, 1500).Wobbles(2, .2f), Flat("water", 0, -460, 2800, 400, "#2F9BE8E8", 0),
                    Flat("tape", 20, -325, 1360, 110, "#FFD54A", 10), Text("25 m", 90, 20, -325, 400, weight: 800))),
            ("A giraffe/is about/five metres/tall.",
                Sentences.BesideWords(new(Place.Zoo), Pic("🦒", 160, 100, 1000), Friend("mei", -330, Pose.PointUp, .4f, -365), Pole(620, -365, 186, 5).At(0, -900).StridesTo(0, 0)),
                Sentences.BesideWords(new(Place.Zoo), Pic("🦒", 160, 100, 1000), Friend("mei", 260, Pose.Cheer, .4f, 30).Floating(), Pole(620, -365, 186, 5))),
            ("One metre/has/a hundred/centimetres.",
                Sentences.BesideWords(new(Place.Garden), Friend("bear", 260, Pose.Shrug, 1.35f, -340),
                    // It's half as tall as Bear.
                    AsOne(Friend("mei", -330, Pose.Walk, .8f, -340).FacingRight(), MetreStick(-90, -340, 376)).At(-250, 0).StridesTo(0, 0)),
                // One for each centimetre, on a long table. At its end waits a strawberry.
                View(new(Place.Garden), 1.6f, 0, 60,
                    Plank(0, -300, 2000, 540),
                    Pic("🍓", 640, 160, 420).Floating(),
                    AsOne(
                    [
                        .. Enumerable.Range(0, 10).Select(i => Ruler(-600, 80, 120, i * 10, i * 10 + 10)),
                        .. Enumerable.Range(0, 100).Select(i => Ladybird(-540 + i * 120, 80, 112)),
                    ]).Moves(-11100, 0, .1f, 1.1f),
                    Panel("sign", -200, 310, 760, 140, Color.Blue, Text("1 m = 100 cm", 90, 0, 0, 740, 120, Color.White, weight: 800)))),
            ("My school/is/one kilometre/away.",
                Sentences.BesideWords(new(Place.Street), Sign("1 km", 420, -400, width: 560), Friend("jun", -620, Pose.Run, 1.3f, -400).FacingRight().StridesTo(-40, -400)),
                Sentences.BesideWords(new(Place.Hills), Pic("🏫", 640, 40, 260), Sign("1 km", 200, -380, width: 400), Friend("snail", 200, Pose.Wave, .6f, 32).Floating(), Friend("jun", -560, Pose.RideABike, 1.3f, -380).FacingRight().Moves(-360, -380, .1f, 1.2f))),
            ("What is/your/top speed?",
                Sentences.BesideWords(new(Place.Park, Mood.Evening), Friend("owl", -400, Pose.Bow, 1.3f, -380), Pic("🐌", 620, -250, 330).StridesTo(160, -250)),
                Sentences.BesideWords(new(Place.Park, Mood.Evening), Friend("owl", -440, Pose.Shrug, 1.3f, -380).Feels(Feeling.Surprised), Pic("🐌", 1200, -250, 330).Moves(60, -250, .1f, .3f), Pic("💨", 480, -240, 430).Floating().Comes(.3f))),
            ("Snail/has/a secret.",
                Sentences.BesideWords(new(Place.Garden, Mood.Evening), Friend("fox", -560, Pose.Walk, 1.2f, -380).FacingRight().StridesTo(-300, -380), Pic("🐌", 260, -80, 700)),
                // The strawberry is in her house.
                Sentences.BesideWords(new(Place.Garden, Mood.Evening), Friend("fox", -520, Pose.Hold, 1.25f, -380, "🔍"), Pic("🍓", 330, 110, 330).Floating().Moves(330, 240, .1f, .4f), Pic("🐌", 220, -80, 700))),
            ("This ant/is/tiny.",
                Sentences.BesideWords(new(Place.Meadow), Friend("bear", -300, Pose.Lie, 1.4f, -380), AsOne(Pic("🔍", 400, 0, 720), Pic("🐜", 320, 70, 230)).StridesTo(-100, 60)),
                Sentences.BesideWords(new(Place.Meadow), Friend("bear", -300, Pose.Laugh, 1.4f, -380), Pic("🐜", -230, 420, 130).Floating().Bobs(0, 60, .2f), Pic("🔍", 420, -240, 330))),
            ("Please/show me/your/animal card.",
                Sentences.BesideWords(new(Place.Snow, Mood.Evening), Pic("🐧", -560, -20, 760).StridesTo(-60, -20), Friend("mei", 520, Pose.Beg, 1.05f, -380)),
                Sentences.BesideWords(new(Place.Snow, Mood.Evening), Pic("🐧", -260, -20, 760), Card("🐧", "Percy", 200, 20, 480), Friend("mei", 660, Pose.Clap, 1.05f, -380))));
    }
}
