/*
 * Builds the eight activities of a lesson, V1 to V8, each returned as one Node tree. The tables of
 * lines, pictures and answers stand next to the code that reads them, and one row yields the
 * question, the card and its target, so a change in a row reaches them together. V3, V4, V7 and V8
 * fill a part class (C4_L13_V3 and so on) and wrap it in a scene; the part then runs the questions
 * or the song. Answers are matched by plain strings, and row order is question order, so names and
 * order must stay in step with those classes.
 */
namespace Kestova.Camps;

/// <summary>Grandma is coming! The room and the garden are tidied, and under the leaves lies Panda, fast asleep.</summary>
public sealed class C4_L13 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Clean up!", "🧺");

    /// <summary>
    /// Eight entries, as many as there are V methods. The fourth, sixth and seventh name the same
    /// place that V4, V6 and V7 pass to On, so change both together.
    /// </summary>
    public override Place[] Places => [Place.LivingRoom, Place.Room, Place.Room, Place.Garden, Place.Bedroom, Place.Garden, Place.Meadow, Place.LivingRoom];

    /// <summary>
    /// Eight names in the same order as Places. The fourth, "mei", is also the singer that V4 gives
    /// to its SongSheet.
    /// </summary>
    public override string[] Hosts => ["pip", "fox", "pip", "mei", "mum", "mouse", "panda", "grandma"];

    /// <summary>
    /// Used twice: V2 takes the whole rows, V8 only text and picture. V8's answers repeat these
    /// texts letter for letter, so a word renamed here has to be renamed there too.
    /// </summary>
    static readonly Word[] words =
    [
        new("inside", "🏠", "It rains. Let's go inside!", "It's cold and wet. Where do we go?"),
        new("outside", "🌳", "The sun is shining. Let's go outside!", "The sun is shining, and we want to run. Where do we go?"),
        new("drawer", "🗄️", "Put the socks in the drawer.", "We can pull it out, and the socks sleep in it. What is it?"),
        new("leaves", "🍂", "There are a lot of leaves under the tree.", "They fall from the trees. What are they?"),
        new("wipe", "🧽", "I wipe the table. Now it's clean.", "There is milk on the table! What do I do?"),
    ];

    /// <summary>
    /// Each row pairs the spoken lines with one page, and the times within the page follow the
    /// talk. On the fifth page the leaves set off at 2.8 and need .6, Panda rises at 3 for .4, and
    /// the leaves vanish at 3.5, when both moves are over.
    /// </summary>
    public Node V1() => Story(
        ([("mum", "Grandma is coming at four o'clock!"), ("pip", "Oh no! Look at this room!")],
            Page(Place.LivingRoom, Friend("mum", -640, Pose.Wave), Friend("pip", 1100).Walks(500, .6f).Does(Pose.Think, 3.4f), Big("🧦", -260, -270, 150), Big("🧸", 0, -250, 190), Big("🍌", 230, -290, 130), Big("📕", 780, -280, 160))),
        ([("fox", "I put the socks in the drawer, and the teddy, and the banana!"), ("pip", "Not the banana, Fox!")],
            Page(Place.LivingRoom, Big("🗄️", 120, -120, 430), Friend("fox", -380, size: 1.1f, holds: "🧦").Gets("🧸", 1.8f).Gets("🍌", 3), Friend("pip", 660, Pose.Point))),
        ([("mouse", "And I wipe the table. Wheee!")],
            Page(Place.Kitchen, Table(0, Ground, 1150, 240), Friend("mouse", -430, Pose.Sit, 1.1f, -110).Moves(430, -110, 1, 1.2f), Big("✨", -300, 60, 150).Comes(1.6f), Big("✨", 60, 60, 150).Comes(2.1f))),
        ([("pip", "Inside it's clean. Let's go outside!"), ("fox", "So many leaves! I have a broom.")],
            Page(Place.Garden, [Friend("pip", -640, Pose.Point), Friend("fox", -300).Gets("🧹", 3.4f), .. Leaves(430)])),
        ([("fox", "One, two … The leaves are moving!"), ("panda", "Good morning. Is it spring?")],
            Page(Place.Garden, [Friend("fox", -560, holds: "🧹").Does(Pose.Cheer, 3), Friend("panda", 430, Pose.Sleep, y: -230).Moves(430, Ground, 3, .4f).Does(Pose.Wave, 3.1f), .. Leaves(430).Select((leaf, i) => leaf.Moves(-60 + i * 160, 330, 2.8f, .6f).Leaves(3.5f))])),
        ([("grandma", "What a clean house! And who is this?"), ("panda", "I'm Panda. I was in the leaves.")],
            Page(Place.Garden, new Confetti(), Friend("grandma", -1150).Walks(-430).Does(Pose.Wave, 2), Friend("panda", 200, Pose.Stand).Does(Pose.Cheer, 4), Big("🍂", 200, 230, 110), Friend("pip", 700, Pose.Cheer, .9f))));

    /// <summary>
    /// Seven leaves, 90 apart, centred on x and stepped over three heights: for x = 430 they run
    /// from 160 to 700, at -270, -200, -130 and then -270 again. They come as single nodes, so V1
    /// can send each one its own way by its index.
    /// </summary>
    static IEnumerable<Node> Leaves(float x) => Enumerable.Range(0, 7).Select(i => Big(i % 2 == 0 ? "🍂" : "🍁", x - 270 + i * 90, -270 + i % 3 * 70, 210));

    public Node V2() => TellAndAsk(words);

    // What lies about has its place inside or outside.
    public Node V3()
    {
        (string Thing, Sprite Picture, string Place, Sprite Looks, string Line)[] all =
        [
            ("socks", "🧦", "drawer", "🗄️", "Put the socks in the drawer."), ("teddy", "🧸", "bed", "🛏️", "Where does the teddy sleep?"), ("peel", "🍌", "bin", "🗑️", "Ugh! Put the old banana in the bin."),
            ("toy car", "🚗", "box", "📦", "The toy car goes into the box."), ("pencil", "✏️", "schoolbag", "🎒", "You need the pencil at school!"), ("shirt", "👕", "basket", "🧺", "Put the T-shirt in the washing basket."),
            ("leaves", "🍂", "cart", "🛒", "Put the leaves in the cart."), ("bike", "🚲", "house", "🏠", "It's going to rain! The bike goes to the house."), ("chair", "🪑", "tree", "🌳", "Put the chair under the tree. Grandma can sit there!"),
        ];
        // An answer reads "thing,place", such as "socks,drawer": first the card, then its target.
        // Rows 0 to 5 must be the indoor ones, because C4_L13_V3 leads outside after question 5,
        // counted from 0.
        var part = new C4_L13_V3
        {
            dragMode = ITemDragDropMode.SlotMultiItem, problems = [.. all.Select(a => Ask(a.Line, $"{a.Thing},{a.Place}"))],
            in_cleanup_str = "Now the room is clean!", goOutside_str = "Let's go outside!", outside_clean_str = "Now the garden is clean!",
        };
        (part.in_cleanup_clip, part.goOutside_clip, part.outside_clean_clip) = (Spoken(part.in_cleanup_str), Spoken(part.goOutside_str), Spoken(part.outside_clean_str));
        // Cards and their nodes come from the same rows in the same order, so index i means the
        // same thing in both lists.
        part.dragItems = [.. all.Select(a => new Card { _identifier = a.Thing, _sprite = a.Picture })];
        part.dragItemList = [.. all.Select(a => DragCard(a.Thing, 190, 190, a.Picture))];
        // Six indoor targets stand 300 apart from -750 to 750, the three outdoor ones at -520, 0
        // and 520. The two limits differ on purpose of the picture: the leaves, row 6, stand
        // outside but still lie on top of their cart, while only bike and chair, rows 7 and 8, are
        // drawn beside the middle of their target.
        PlacesFor(part, [.. all.Select((a, i) => Taker(a.Place, a.Looks, 260, Later(a.Thing, i > 6 ? Pic(a.Picture, 60, -70, 150) : Pic(a.Picture, 0, 80, 140))).At(i < 6 ? (i - 2.5f) * 300 : (i - 7) * 520, i >= 6 ? -20 : 60))]);
        // Cuts one half out of the targets and cards, so both lists must be filled before it is
        // called. Stepping by 5 mixes the cards: six of them land at -625, 625, 375, 125, -125,
        // -375, and three at -250, 250, 0. This needs a count that 5 does not divide; with five
        // cards all would lie on one spot.
        Node There(Range some, params Node[] around) => Group("there", 0, 0, World.Width, World.Height, [.. around, Group("places", 0, 0, 0, 0, part.slotItemList[some]),
            Group("things", 0, 0, 0, 0, part.dragItemList[some].Select((card, i) => Home(card, (i * 5 % part.dragItemList[some].Length - (part.dragItemList[some].Length - 1) / 2f) * 250, -260)))]);
        part.inside = There(..6, MousePlaces.EmptyRoom("#FFE9F1"));
        // Held back at first; C4_L13_V3 swaps it with the inside once the sixth thing is tidied
        // and the room has been called clean.
        part.outside = Later(There(6.., Page(Place.Garden)));
        // In the second picture the socks reach the drawer at 2 (start 1, length 1) and vanish
        // with the pop at 2.2. Shift one of these times and the others have to follow.
        return AfterStory(Scene(part, part.inside, part.outside),
            ("Everything is on the floor! Let's clean up.", Page(Place.Room, Friend("pip", -560, Pose.Think, 1.1f), Big("🧦", -150, -250, 190), Big("🚗", 130, -270, 190), Big("🧸", 420, -230, 230), Big("👕", 720, -250, 200))),
            ("Everything has its place. Look, the socks!", Page(Place.Room, Friend("pip", -560, Pose.Point, 1.1f), Big("🗄️", 320, -60, 470), Big("🧦", -150, -250, 190).Moves(320, 130, 1, 1).Leaves(2.2f).Sounds("fx:pop", 2.2f))));
    }

    // Everybody sweeps to the beat.
    public Node V4()
    {
        string[] lines = ["Sweep, sweep, sweep the floor,", "Wipe the table, wipe the door,", "Leaves outside and socks inside,", "Now there is no place to hide!"];
        var song = new SongSheet("mei", "stomp", lines, hasEcho: false);
        // The end of the music closes the last line and also sets the walkers' pace.
        var at = song.Music.Length;
        // A line shows from its own start until the next one starts, so two are never up together.
        // The last has no successor and stays until the music ends.
        var sung = song.Lines.Select((line, i) => Panel("line", 0, 360, 1150, 130, Color.White, Text(line.Text, 68, 0, 0, 1100, weight: 800))
            .Comes(line.At).Sounds(line.Voice, line.At).Leaves(i + 1 < lines.Length ? song.Lines[i + 1].At : at));
        // The part only plays the clip and then finishes, so everything seen is timed here from
        // the length of the song. Each child steps 280 to the right at the start, back after a
        // quarter, right again at half time, and cheers from four fifths on.
        return On(Place.Garden, Scene(new C4_L13_V4 { aClip = song.Music },
            [.. new[] { "pip", "mei", "fox" }.Select((who, i) => Friend(who, -700 + i * 560, holds: i == 1 ? "🧽" : "🧹").Walks(-420 + i * 560, 0).Walks(-700 + i * 560, at / 4).Walks(-420 + i * 560, at / 2).Does(Pose.Cheer, at * .8f)), .. SideBySide(4, 430).Select(x => Figure("🍂", x, -310, 150)), .. sung]));
    }

    public Node V5() => Dialogue(
        ("mum", "Fox, is your room clean?", "🧹"), ("fox", "Yes, it is! Look, there is nothing on the floor.", "✨"),
        ("mum", "Very good! And what is in this drawer?", "🗄️"), ("fox", "Please don't open it!", "🙈"),
        ("mum", "Oh! Socks, books, a ball …", "🧦"), ("fox", "And my sandwich! There it is!", "🥪"),
        ("mum", "How old is the sandwich?", "❓"), ("fox", "It's green now. Let's put it outside.", "🤢"));

    /// <summary>
    /// The second string of a question must be the name of one of the six figures. Each figure is
    /// asked for once, in another order than they stand.
    /// </summary>
    public Node V6() => On(Place.Garden, new CardQuizPart().Around([],
        [("broom", "🧹", -740, -130, 300), ("drawer", "🗄️", -440, -165, 290), ("sponge", "🧽", -160, -245, 190), ("basket", "🧺", 130, -190, 280), ("socks", "🧦", 430, -235, 210), ("leaves", "🍂", 740, -220, 260)],
        ("I want to sweep. What do I need?", "broom"), ("They sleep in the drawer. Where are they now?", "socks"), ("The trees don't want them. Find the leaves!", "leaves"),
        ("I want to wipe the table. Where is the sponge?", "sponge"), ("Who put the drawer outside? Find it!", "drawer"), ("The washing goes into it. Where is it?", "basket")));

    // The door was open, and some animals came inside.
    public Node V7()
    {
        (string Who, Sprite Picture, string Home, Sprite Looks, string Line, string Reply)[] guests =
        [
            ("bird", "🐦", "nest", "🪹", "Animals live outside! Who lives in this nest?", "The bird lives in the nest."), ("bee", "🐝", "flower", "🌻", "Who likes this flower?", "The bee sits on the flower."),
            ("spider", "🕷️", "web", "🕸️", "Whose home is this?", "The spider lives in its web."), ("fish", "🐠", "sea", "🌊", "Who can swim here?", "The fish lives in the water."), ("squirrel", "🐿️", "tree", "🌳", "Who has a soft tail and lives in this tree?", "The squirrel lives in the tree."),
        ];
        // The answer is "who,home", as in "bird,nest". C4_L13_V7 cuts it at the comma to get the
        // guest's name, so a name must not hold a comma itself.
        var part = new C4_L13_V7 { yes_right_str = "Yes, that's right.", yes_right_clip = Spoken("Yes, that's right."), problems = [.. guests.Select(g => Ask(g.Line, $"{g.Who},{g.Home}"))] };
        // After a right drop the part first says yes_right_str and then reads this reply from the
        // card, so text and clip are made from the same string.
        part.dragItems = [.. guests.Select(g => new Card { _identifier = g.Who, _sprite = g.Picture, _rightdescription = g.Reply, _rightaudio = Spoken(g.Reply) })];
        part.dragItemList = [.. guests.Select(g => DragCard(g.Who, 210, 210, g.Picture))];
        PlacesFor(part, [.. guests.Select((g, i) => Taker(g.Home, g.Looks, 430, Later("right", Pic(g.Picture, 0, 30, 200))).At(150, 90))]);
        // Steps of 3 around 5 mix the guests: they stand at -360, 450, -90, 720 and 180. A sixth
        // guest would land on the first one's spot, since 5 * 3 % 5 is 0 again.
        return On(Place.Meadow, Scene(part, Host(), Group("homes", 0, 0, 0, 0, part.slotItemList), Group("guests", 0, 0, 0, 0, part.dragItemList.Select((card, i) => Home(card, -360 + i * 3 % 5 * 270, -240)))));
    }

    public Node V8()
    {
        // One constant for the shown and the spoken line, so that they cannot drift apart.
        const string line = "Grandma is here! She wants to know everything.";
        // Five words and three extras make eight pictures for ten questions; "inside" and "leaves"
        // are asked for twice. Each answer has to equal one of the eight names.
        return Closing(FindSeveral(new C4_L13_V8 { initStr = line, initClip = Spoken(line) }, [.. words.Select(w => (w.Text, w.Picture)), ("socks", "🧦"), ("bin", "🗑️"), ("panda", "🐼")],
            ("It's raining! Where do we play?", "inside"), ("The sun is shining. Where do we play?", "outside"), ("What lies under the trees?", "leaves"), ("Where do we put the socks?", "drawer"), ("There is jam on the table! What do we do?", "wipe"),
            ("Where does the old banana go?", "bin"), ("Who was fast asleep in the garden?", "panda"), ("What goes into the drawer?", "socks"), ("Panda was under them. What are they?", "leaves"), ("Our beds and our toys are there. Is it inside or outside?", "inside")));
    }
}
