/*
 * Builds two exercises around a mountain hut as trees of nodes. V4 has WrittenSheets.Of make
 * sheets from five sentences, lets Dashed add a dashed hint and loose letter buttons to them, and
 * puts pages from the hut's book before them. V5 takes the tree from Packing, where Gets states
 * for each friend which two things are missing, in which order they are due and what each of them
 * sets off, and then only enlarges and moves the cards. The drawing helpers build fresh nodes on
 * each call. Things is the table both sides share: its names tie the things to the goals made in
 * Gets.
 */
namespace Kestova.Camps;

// The hut has a book for everybody, and in the morning they all go down.
public sealed partial class C12_L22
{
    /// <summary>
    /// Each sheet has a sentence with its word in brackets, a picture that leads from one state to
    /// the next, and a closing line. Dashed has to work on what WrittenSheets.Of returns, because
    /// it looks there for "sheets" and for the quiz component; After is called on its result. The
    /// pages in After come before the sheets, and the last one hands over to them. That page spells
    /// "signpost" by itself, letter by letter, so it does not follow when the word in the sheet is
    /// changed.
    /// </summary>
    public Node V4() => Dashed(WrittenSheets.Of(new C12_L22_V4_inputQuiz(), new C_Btn_Sel_C12_L22_V4(), Place.LivingRoom, hints: true,
        // It is in the snow up to its window.
        ("", ["Suddenly we saw the light of the [hut]."], Views.Led(View(Place.Snow, Mood.Night, 1.6f, 0, 150),
            [Pic(Lamplight, 330, 0, 900).Shining(), Pic(Hut, 330, 0, 760).Floating(), Drift(330, -270, 1300, 420), Friend("mei", -520, Pose.Point, 1.15f, -300).FacingRight()],
            Pic(Lamplight, 300, 60, 1300).Shining(), Rescuer(300, Pose.Head, .75f).At(300, -290), Pic(Hut, 300, 300, 460), Drift(300, -390, 900, 300), Friend("mei", -520, Pose.Cheer, 1.15f, -300)), "The dog lifted it out of the snow."),
        ("", ["Bear shouted, and the [echo] answered."], Views.Led(View(Place.Garden, 1.5f, 0, 150),
            [Well(), Friend("bear", -480, Pose.Shout, 1.15f, -300).FacingRight(), Text("Soup!", 130, -30, 260, 360, weight: 800, color: Echoed), Text("… soup …", 80, 380, -170, 380, color: Color.White, weight: 800)],
            Well(), Pic("🪣", 380, 40, 250).Comes(.1f), Pic("soup", 380, 140, 230).Comes(.2f), Friend("bear", -330, Pose.Cheer, 1.15f, -300).Feels(Feeling.Yummy)), "And up came the soup!"),
        ("", ["Mei sang [while] Jun was climbing."], Views.Led(View(Place.Hills, 1.6f, 0, 150, Rock(480, 20, 1200, 1000)),
            [Friend("mei", 460, Pose.Sing, .85f, -30), Friend("jun", 40, Pose.Climb, .95f, -290)],
            Friend("mei", 600, Pose.Sing, .85f, -30), Friend("jun", 300, Pose.PlayTheGuitar, .85f, -40), Friend("owl", -480, Pose.Dance, 1.1f, -300), Pic("🎶", -120, 300, 260).Comes(.2f)), "He was at the top before the song was over."),
        ("", ["The wind turned the [signpost] round."], Views.Led(View(Place.Hills, 1.5f, 0, 150), [Pic(Turned, 0, -20, 860), Pic("blowing-cloud", -640, 200, 480)],
            Post(0, -20, 860).Wobbles(9, .1f).Wobbles(6, .5f), Pic("blowing-cloud", -640, 220, 600).Wobbles(6, .2f), Friend("fox", 640, Pose.Head, 1, -300).Feels(Feeling.Surprised), Pic("🍃", -200, 260, 190).Moves(760, 360, .1f, 1.5f)), "Thank you, wind!"),
        // Across the river, from stone to stone.
        ("", ["The wet stones were very [slippery]."], Views.Led(View(Place.River, Mood.Rain, 1.6f, 0, 120),
            [.. Stones(), Friend("fox", -480, Pose.Dance, 1, -165).Feels(Feeling.Scared), Friend("panda", 100, Pose.Toes, 1.05f, -140).Feels(Feeling.Effort), Friend("mouse", 680, Pose.Cheer, 1.1f, -140)],
            [Swimmer("fox", -190, "🐟"), Swimmer("panda", 390, "🐸"), .. Stones(), Friend("mouse", 700, Pose.Laugh, 1, -140)]), "The frog had never had a better seat.")))
        .After(
            ([("owl", "Everybody who reaches this hut writes one line.")],
                Cabin(Friend("owl", -250, Pose.PointUp, 1.5f, -390), HutBook(), Pic("🖊️", 700, 0, 230).Comes(2))),
            ([("grandpa", "\"I was looking for mushrooms when I found this hut.\"")],
                // With his head.
                FrontDoor(Mood.Evening, 620, Near("door", 330, 20, 860), Friend("grandpa", -150, Pose.Bow, 1.4f, -400).FacingRight(), Pic("💫", 230, 350, 240).Comes(.3f), Pic("🧺", -650, -270, 340), Pic("brown-mushroom", 190, -350, 170), Pic("brown-mushroom", -650, -140, 190))),
            ([("zarir", "\"We followed the signpost, and it followed the wind.\"")],
                View(Place.Hills, Mood.Day, 1.5f, Friend("zarir", -560, Pose.Shoulders, 1.4f, -400), Pic(Turned, 0, -20, 800).Wobbles(9, .3f).Wobbles(9, .9f), Pic("blowing-cloud", 690, 200, 560).Mirrored().Wobbles(5, .2f))),
            ([("rabbit", "\"The stones were so slippery that I arrived sitting down.\"")],
                Wooden(OpenDoor(-560, Box(0, 0, 254, 694, 0, "#26306B", "#4B5FA8"), Pic("🌧️", 0, 170, 230), Box(0, -270, 254, 170, 0, "#5B6F8F"), AsOne(new[] { (-50f, -190f, 110f), (60, -240, 140), (-20, -310, 190) }.Select(stone => Oval(stone.Item1, stone.Item2, stone.Item3, stone.Item3 * .45f, "#C3CDDC", "#8391A8")))),
                    Stroke("M -570 345 Q -300 350 40 410", 56, "#9AD2F2D0", "#CBEBFFD0"), Friend("rabbit", 60, Pose.SitOnTheGround, 1.5f, -400).Feels(Feeling.Surprised).Moves(160, -400, .1f, 1.5f), Rescuer(660, Pose.Hold, 1.3f, "towel").At(660, -390))),
            ([("pip worried", "Now it's our turn. The rain has mixed up the letters!")],
                Cabin(
                    Friend("pip", -260, Pose.Write, 1.4f),
                    HutBook(), Pic("💧", 410, 400, 110).Moves(410, 260, .1f, .6f),
                    AsOne("signpost".Select((letter, i) => Text($"{letter}", 88, 240 + i * 48, 190 - i * 17 - i % 2 * 46, 110, color: "#3D86F0", weight: 800).Turned((i * 37 + 20) % 70 - 35))))));

    /// <summary>
    /// The seven stones of the wall lie in two rows: i % 4 is the column and i / 4 the row. Stones
    /// 0 to 3 start at x 220 and lie 108 apart, and stones 4 to 6 start 50 further right and 100
    /// lower, so that the joints are offset. The posts at 190 and 570 have the roof and the cord at
    /// 380, midway between them.
    /// </summary>
    static Node Well() => AsOne(
        Box(190, 60, 36, 560, 12, "#B97B4B", "#8A5A3C"), Box(570, 60, 36, 560, 12, "#B97B4B", "#8A5A3C"), Cut("M -270 60 L 0 -90 L 270 60 Z", 24, "#E5674D", "#C24A35").At(380, 340),
        Cord("#8A5A3C", 12, new(380, 300), new(380, -60)), Oval(380, -70, 440, 100, "#2B3358"), Box(380, -190, 450, 230, 40, "#B7C1D1", "#8793AB"),
        AsOne(Enumerable.Range(0, 7).Select(i => Box(220 + i % 4 * 108 + i / 4 * 50, -130 - i / 4 * 100, 90, 62, 20, "#A3AFC3"))));

    /// <summary>
    /// The centres are 580 apart and each stone is 480 wide, which leaves gaps of 100 around x -190
    /// and 390. V4 sets its swimmers at just these two places and its friends close to the three
    /// centres, so moving a stone means moving them too. Each call makes new rocks, one set for
    /// each of the two pictures.
    /// </summary>
    static Node[] Stones() => [.. new[] { -480f, 100, 680 }.Select(x => Rock(x, -110, 480, 330))];

    // In the water between two stones, with a guest.
    static Node Swimmer(string who, float x, Sprite guest) => AsOne(
        Friend(who, x, Pose.SitOnTheGround, 1, -300).Feels(Feeling.Surprised).Floating(), Pic(guest, x, 220, 190).Wobbles(12, .2f), Stretched("puddle", x, -250, 460, 190));

    // Each letter that is missing has its dash, and lies below.
    static Node Dashed(Node written)
    {
        // Sheets and words are paired by position alone. SelectMany flattens the words of all
        // sheets into one run, so this holds only while each sheet has exactly one word: a second
        // word in a sheet would shift all later pairs, and Zip would silently drop what is left
        // over.
        foreach (var (sheet, word) in written["sheets"].Children.Zip(written.Get<C12_L22_V4_inputQuiz>()!.sheets.SelectMany(sheet => sheet.words)))
        {
            // Long words come in pairs of letters.
            string[] parts = [.. word.Chunk(word.Length > 4 ? 2 : 1).Select(part => new string(part))];
            // The first part stays readable and each letter after it becomes a thin space and a
            // dash: "hut" gives h and two dashes, "signpost" gives si and six. The count is in
            // letters, not in parts, so the length of the word can be seen. An empty word would
            // have no parts[0] and fail here.
            sheet.Below<InputField>()!.Hint = parts[0] + string.Concat(Enumerable.Repeat("\u2009-", word.Length - parts[0].Length));
            // The sort key mixes the parts the same way each time, without chance. Four parts get
            // the keys 3, 10, 6 and 2, so "signpost" lies there as st, si, po, gn. Index() comes
            // before the sort, so part.Index is still the place in the word, while i is the place
            // on the table. Multiplied by the length of the first part it gives the first letter:
            // the e of "while" is part 2, starts at 4 and has one letter. The buttons are 206 wide
            // and 230 apart, centred on x -115.
            var letters = AsOne(parts.Index().OrderBy(part => (part.Index * 7 + 3) % 11).Select((part, i) =>
                TextButton("letters", part.Item, (i - (parts.Length - 1) / 2f) * 230 - 115, -470, 206, 122, "#3D86F0").With(new WashedLetters { starts = part.Index * parts[0].Length, letters = part.Item.Length })));
            // Instead must hold the very node that is added to the sheet below, which is why the
            // letters are built once and kept in a variable. First throws if a sheet has no piece
            // named "then".
            sheet.Tree().First(piece => piece.Name == "then").Add(new Instead { of = letters });
            sheet.Add(letters);
        }
        // This is the node that came in, changed in place, so the call can stand around
        // WrittenSheets.Of in V4.
        return written;
    }

    // It lies on its table, for everybody to write in.
    static Node HutBook() => AsOne(Box(190, -240, 44, 220, 12, "#8A5A3C"), Box(630, -240, 44, 220, 12, "#8A5A3C"), Plank(410, -120, 640, 70), Pic("📖", 410, 100, 480));

    /// <summary>
    /// A first argument of type Mood picks the other overload; without one it is night in the
    /// window.
    /// </summary>
    static Node Cabin(params IEnumerable<IPiece?> with) => Cabin(Mood.Night, with);

    // The mountain is seen through the window.
    static Node Cabin(Mood hour, params IEnumerable<IPiece?> with)
    {
        // Only Night gives the dark sky and the moon; any other hour gets the blue sky and the
        // sun. The room does not change with it, since Wooden fixes its own mood to Evening.
        var isNight = hour == Mood.Night;
        // The frame is 400 by 340 and the window 350 by 290 around the same centre, which leaves
        // 25 of wood on each side. The mask is needed because the mountain, 330 in size and 60
        // below the middle, reaches past the lower edge. What the caller passes comes last, in
        // front of wall and window.
        return Wooden([
            Box(-730, 200, 400, 340, 20, "#7E5130"),
            Group("window", -730, 200, 350, 290, new Mask { Radius = 12 }, isNight ? Box(0, 0, 350, 290, 0, "#26306B", "#4B5FA8") : Box(0, 0, 350, 290, 0, "#7CC4F5", "#D6EFFF"), Pic("🏔️", 0, -60, 330), Pic(isNight ? "🌙" : "☀️", 100, 90, 80)),
            .. with,
        ]);
    }

    // All of wood, with a lantern in the corner.
    static Node Wooden(params IEnumerable<IPiece?> with) => Page(Place.LivingRoom, Mood.Evening,
    [
        Box(0, 130, 1980, 840, 0, "#C48A55", "#A56C3D"), AsOne(Enumerable.Range(0, 6).Select(i => Box(0, 480 - i * 130, 1980, 10, 4, "#8A5833"))),
        Box(0, -420, 1980, 270, 0, "#9A6338", "#774826"), AsOne(Enumerable.Range(0, 3).Select(i => Box(0, -330 - i * 80, 1980, 8, 4, "#65391C"))),
        Pic("soft light", 700, 60, 900), Pic("🏮", 720, 400, 190),
        .. with,
    ]);

    /// <summary>
    /// Twelve things for six friends: each is wanted by exactly one of them, and the wrong choice
    /// offered in each Gets belongs to another friend. The names are repeated there as plain
    /// strings, so a thing has to be renamed in both places.
    /// </summary>
    static readonly (string Name, Sprite? Look)[] Things =
    [
        ("boots", Boots), ("flask", Flask), ("map", HillMap), ("compass", "🧭"), ("small sandwich", Snack), ("big sandwich", Tower),
        ("torch", "🔦"), ("whistle", "whistle"), ("cushion", "cushion"), ("rope", "🪢"), ("brush", DogsBrush), ("bone", "🦴"),
    ];

    /// <summary>
    /// Changes the cards in the tree that Packing returns, in place, and hands the same tree on.
    /// </summary>
    public Node V5()
    {
        // OfType drops pages that have no "cards", and because Index comes after it, such pages do
        // not use up a number. Even numbers go left and odd ones right, which fits only the order
        // in Packing: the fox stands at 560, so his cards lie at -400, and pip stands at -600, so
        // his lie at 400. A friend who is added, moved or swapped there must keep up this
        // alternation.
        var packing = Packing();
        // They lie large beside whoever needs them.
        foreach (var (i, cards) in packing.Children.Select(page => page.Child("cards")).OfType<Node>().Index()) cards.Sized(1.45f).At(i % 2 == 0 ? -400 : 400, 175);
        return packing;
    }

    /// <summary>
    /// Two pages open the story, then come the table of things and one Gets for each friend. The
    /// spoken line tells the order in words, and the two things after it must stand in that same
    /// order. The dog's lines are given to "dad" inside Gets, and the closing Speaks names the same
    /// pair, so the two belong together.
    /// </summary>
    static Node Packing() => LookFirst.ThenBring(new introDrag2Answerpart(), Place.Bedroom,
        [
            ("owl happy", "The sun is shining. We're going down!", FrontDoor(Mood.Day, -120, Near("door", -760, 20, 860), Pic("☀️", 650, 330, 300).Shining(), Friend("owl", -460, Pose.Cheer, 1.2f, -400), Friend("mei", -80, Pose.Walk, 1, -400).FacingRight(), Friend("bear", 240, Pose.Laugh, 1, -400),
                Friend("panda", 590, Pose.Lie, .85f, -380).Feels(Feeling.Laughs).Moves(630, -385, .1f, 2))),
            ("mei", "Everybody gets two things, in the right order.", Cabin(Mood.Day, Friend("mei", -290, Pose.Count, 1.5f, -400), Pic("🎒", 110, -210, 380), Pic(Boots, 390, -270, 250), Pic(Flask, 600, -220, 370), Pic("🧭", 810, -290, 220))),
        ],
        Things,
        Gets("fox", View(Place.River, Mood.Rain, 1.6f, Rock(560, -330, 620, 330), Friend("fox", 560, Pose.Shrug, 1.35f, -350).Feels(Feeling.Scared)),
            "My feet are wet! And then I'd like some tea.", ("boots", new(560, -300)), ("flask", new(200, 130)), "bone", Pic(Boots, 560, 370, 330).Turned(180), "And two more for my ears!",
            View(Place.River, Mood.Rain, 1.6f, Rock(0, -310, 900, 400), Friend("fox", 0, Pose.Hold, 1.25f, -330, Flask).Feels(Feeling.Proud), Booted(0, -250, 142, 310), Booted(-25, 385, 140, 250).Turned(180), Friend("mouse", -620, Pose.Clap, 1.3f, -400), Friend("panda", 620, Pose.Clap, 1.2f, -400))),
        Gets("pip", Heights(Mood.Day, 0, Rock(0, -330, 3200), Friend("pip", -600, Pose.Shrug, 1.45f, -400)),
            "Which path goes down? And then, where's north?", ("map", new(-230, 320)), ("compass", new(-230, 60)), "cushion", Big(HillMap, -230, 320, 330), "The compass leads, and the map is a good hat.",
            Heights(Mood.Day, -300, Rock(0, -330, 3200), Friend("pip", 260, Pose.Hold, 1.4f, -400, "🧭").Behind(Pic(MapHat, 0, 0, 0), -.56f, 1.1f), Friend("mouse", -300, Pose.Walk, 1.2f, -400).FacingRight(), Friend("bear", -690, Pose.Walk, 1.05f, -400).FacingRight())),
        Gets("bear", View(Place.River, Mood.Day, 1.6f, Rock(-770, 110, 620, 900), Rock(40, 110, 560, 900), Friend("mouse", -797, Pose.Shrug, .65f, 95), Friend("bear", 600, Pose.Shrug, 1.35f, -400).Feels(Feeling.Hungry)),
            "First the small one for me, then the big one as a bridge!", ("small sandwich", new(240, 260)), ("big sandwich", new(-420, 110)), "torch", Pic("crumbs", 240, 240, 300), "It was a good bridge. It was lunch, too.",
            View(Place.River, Mood.Day, 1.6f, Rock(-760, -130, 800, 700), Rock(700, -130, 900, 700), Stretched("🥪", -60, -110, 1050, 330), Friend("mouse", -640, Pose.Mouth, 1.2f, -160).Feels(Feeling.Surprised), Friend("bear", 570, Pose.Eat, 1.05f, -160, "🥪"))),
        Gets("mouse", View(Place.Forest, Mood.Night, 1.8f, Pic("👀", 240, 330, 150).Shining(), Pic("👀", 640, 250, 190).Shining(), Friend("mouse", -600, Pose.Shrug, 1.6f, -400).Feels(Feeling.Scared)),
            "It's dark here! And nobody can hear me.", ("torch", new(-230, 320)), ("whistle", new(-230, 60)), "rope", AsOne(Pic("soft light", -230, 320, 700), Big("🔦", -230, 320, 270)), "Peep! Are you all awake?",
            // All hats jump.
            View(Place.Forest, Mood.Night, 1.8f, Friend("mouse", -620, Pose.Hold, 1.7f, -410, "whistle").Wobbles(4, .1f), AsOne(new[] { ("jun", -120f), ("bear", 290), ("panda", 700) }.Select((friend, i) => AsOne(
                Friend(friend.Item1, friend.Item2, Pose.SitOnTheGround, 1.1f, -400).Feels(Feeling.Surprised), Pic("woolly-hat", friend.Item2, 180, 230).Turned(i * 25 - 25).Moves(friend.Item2, 330 - i % 2 * 60, .1f, .5f)))))),
        Gets("panda", Heights(Mood.Day, 200, Rock(560, -330, 1000), Friend("panda", 580, Pose.Shrug, 1.35f, -400)),
            "I want to fly down on something soft. And what will hold me?", ("cushion", new(580, -300)), ("rope", new(210, 200)), "boots", Big("cushion", 580, -310, 380), "Look, I'm a bird!",
            // Over a wheel and down.
            Heights(Mood.Day, -200, Rock(680, 20, 900, 1500), Box(250, 250, 44, 560, 12, "#B97B4B", "#8A5A3C"), Plank(0, 480, 760, 50),
                Friend("bear", 600, Pose.Hold, .9f, -10, "empty hands").Feels(Feeling.Effort), Cord("#3D86F0", 20, new(600, 165), new(-200, 455)),
                Group("flight", -240, 440, 0, 0, Cord("#3D86F0", 20, new(0, 0), new(-300, -700)), Cord("#3D86F0", 20, new(0, 0), new(300, -700)), Stretched("cushion", 0, -710, 680, 190),
                    Friend("panda", 0, Pose.SitOnTheGround, 1.1f, -700).Feels(Feeling.Laughs), Oval(0, 0, 110, 110, "#8A5A3C"), Oval(0, 0, 50, 50, "#F0CFA0")).Wobbles(5, .1f, .8f), Friend("🐦", -760, Pose.Fly, .9f, 60).Floating())),
        Gets(Dog, FrontDoor(Mood.Day, -330, Rescuer(-600, Pose.Shrug, 1.35f).At(-600, -400)),
            "Woof! First my fur, and then my teeth!", ("brush", new(-230, 320)), ("bone", new(-230, 60)), "map", Big(DogsBrush, -230, 320, 270), "Woof, woof! That means: too much!",
            // She has brushed him until he is round.
            FrontDoor(Mood.Day, -330, Friend(Dog, 300, Pose.Hold, 1.5f, -400, "🦴").Dressed(shirt: "#D9A77C", trousers: "#B9825A").Round(1), Friend("mei", -480, Pose.Laugh, 1.35f, -400), Pic(DogsBrush, -190, -200, 330)))).Speaks(Dog, with: "dad");

    // One for each foot, or for each ear.
    static Node Booted(float x, float y, float aside, float size) => Group("boots", x, y, 0, 0,
        Pic(OneBoot, -aside, 0, size).Mirrored(), Pic(OneBoot, aside, 0, size));

    // Each thing comes to where it is needed, and then they set off.
    static Lacking Gets(string who, Node place, string line, (string Name, Vector2 At) first, (string Name, Vector2 At) second, string other, Node joke, string reply, Node then)
    {
        // The two answers do different work. The first brings only its joke into the place and has
        // no reply; the second puts the closing scene in the stead of the whole place and carries
        // the reply. For that, Instead needs the same place node that is passed to the
        // constructor.
        return new(place)
        {
            Asks = (who == Dog ? "dad" : who, line),
            Others = [other],
            Answers =
            [
                new(first.Name, Missing(first, 1, joke)),
                new(second.Name, Missing(second, 2, AsOne(new Instead { of = place }, then)), (who == Dog ? "dad" : who, reply)),
            ],
        };

        // Its number waits there.
        static Node Missing((string Name, Vector2 At) thing, int number, Node comes)
        {
            // The white disc is 32 smaller than the orange one, which leaves a ring 16 wide around
            // the number.
            var empty = AsOne(Oval(0, 0, 250, 250, "#FFB23D"), Oval(0, 0, 218, 218, Color.White), Text($"{number}", 150, 0, 4, 200, weight: 800));
            // The goal sits at the place of the thing, but the pictures in comes are written in
            // page coordinates, so the group moves them back by the same amount. The fox's boots
            // have their goal at (560, -300) and their joke at (560, 370): the group shifts by
            // (-560, 300), and the boots end at (560, 370) again. The numbered disc goes both to
            // the goal and to Instead, so that it gives way when the thing arrives.
            return LookFirst.Goal(thing.Name, thing.At.X, thing.At.Y, 260, 260, empty, Group("", -thing.At.X, -thing.At.Y, 0, 0, new Instead { of = empty }, comes));
        }
    }
}
