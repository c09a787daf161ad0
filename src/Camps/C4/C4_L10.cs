/*
 * Builds a lesson on the seven days of the week, as a song, stories, a talk, a card game and a
 * train to fill. A day is an index from 0 for Monday to 6 for Sunday, and Words, days, names and
 * guests are tables in that order; Week joins the first two. The methods V1 to V5 and V8 make
 * nodes from these tables and share helpers such as Leaf, InColour and PageOf. Paint runs when the
 * module loads and registers the pictures that Words and several scenes ask for by name.
 */
namespace Kestova.Camps;

/// <summary>Pip has something nice to do every day, and on Sunday everybody wants to come to Grandma's.</summary>
public sealed partial class C4_L10 : Lesson
{
    public override (string Title, string Emoji) Cover => ("From Monday to Sunday", "📅");

    public override Place[] Places =>
    [
        Place.Meadow,
        Place.Room,
        Place.Classroom,
        Place.Street,
        Place.LivingRoom,
        Place.Hills,
        Place.Playground,
        Place.Hills,
    ];

    /// <summary>
    /// One name for each of V1 to V8, in that order: mei sings in V1, owl and fox are passed to
    /// AskOnPages in V6 and V7, and grandma ends V8. Places has eight entries as well.
    /// </summary>
    public override string[] Hosts => ["mei", "pip", "pip", "rabbit", "pip", "owl", "fox", "grandma"];

    /// <summary>
    /// Both are names of painted sprites. Paint registers Saturday's picture as "pip on " plus
    /// names[5], so this text and that name have to change together.
    /// </summary>
    const string Saturday = "pip on Saturday", PancakePan = "pancake in a pan";

    // Pip does it all herself.
    public override Word[] Words =>
    [
        new("Monday", "pip on Monday", "On Monday I paint."),
        new("Tuesday", "pip on Tuesday", "On Tuesday I sing."),
        new("Wednesday", "pip on Wednesday", "On Wednesday I play football."),
        new("Thursday", "pip on Thursday", "On Thursday I read a book."),
        new("Friday", "pip on Friday", "On Friday I swim."),
        new("Saturday", Saturday, "On Saturday I go to the playground."),
        new("Sunday", "pip on Sunday"),
    ];

    /// <summary>
    /// The first is word for word Monday's sentence in Words and Pip's answer in V4.
    /// </summary>
    public override Phrase[] Phrases => ["On Monday I paint.", "What day is it today?"];

    public override Phrase[] Tale => ["Pip has something nice to do every day.", "On Sunday she visits Grandma, and everybody wants to come, too."];

    (string Day, Sprite Picture, Place Place, string Line, Color Color)[] Week => [.. Words.Zip(days, (word, day) => (word.Text, word.Picture, day.Place, word.Sentence, day.Color))];

    /// <summary>
    /// Week zips this with Words by position, so a missing row would not fail there but cut the
    /// last day off. The table is static because InColour, Window and Paint need the colours
    /// without a lesson at hand.
    /// </summary>
    static readonly (Place Place, Color Color)[] days =
    [
        (Place.Classroom, "#FF7F7F"),
        (Place.Theatre, "#FF9F4A"),
        (Place.Park, "#F2B705"),
        (Place.Library, "#5CCB72"),
        (Place.Sea, "#4FA3FF"),
        (Place.Playground, "#7D74E8"),
        (Place.LivingRoom, "#E872B5"),
    ];

    /// <summary>
    /// The spelling must match Words. V2 looks a day up here by its text, and a name not found
    /// would give -1 and make days[-1] throw; Paint also makes the sprite names from it.
    /// </summary>
    static readonly string[] names = ["Monday", "Tuesday", "Wednesday", "Thursday", "Friday", "Saturday", "Sunday"];

    /// <summary>Whatever Pip does on a day, she wears its colour.</summary>
    static Node InColour(Node page, int day)
    {
        // The actors are changed in place and the same page is returned, so a caller may ignore
        // the result, as V5 does. It reaches only those already on the page, so call it after the
        // last Pip has been added. Only the shirt is set: blue hands from Dressed stay blue.
        foreach (var actor in page.AllBelow<Actor>().Where(a => a.Node.Name == "pip")) actor.Shirt = days[day].Color;
        return page;
    }

    /// <summary>
    /// She is named pip, so an InColour that runs later replaces the pink shirt with the day's
    /// colour, as in V2, V3 and V5. V6 doesn't call it, and there the pink stays.
    /// </summary>
    static Node Swimmer(float x, float size, float y) => Friend("pip", x, Pose.Swim, size, y).Dressed(shirt: "#FF8FBC", trousers: "#FFD23C");

    /// <summary>
    /// Everything but the margin of the text grows with width. At 350 the panel is 192.5 high and
    /// reaches up to 96.25; the coloured band is 52.5 high around 70 and ends at that same edge.
    /// The letters are then 59.5 high.
    /// </summary>
    Node Leaf(int day, float x, float y, float width) => Panel(Week[day].Day, x, y, width, width * .55f, Color.White,
        Flat("top", 0, width * .2f, width, width * .15f, Week[day].Color, width * .07f),
        Text(Week[day].Day, width * .17f, 0, -width * .05f, width - 20, weight: 800));

    // Whoever's day is sung holds it up.
    Node Lifts(string who, float x, int day, float at, float size = .88f)
    {
        // The friend is made first, because the height of stick and leaf depends on how tall this
        // one is.
        var friend = Friend(who, x, Pose.Cheer, size, -400);
        // The feet are at -400, so this is the top of the head.
        var top = friend.Height - 400;
        // The stick reaches from 250 below the head's top to 50 above it, and the leaf starts
        // about 2 above it, so the leaf covers the stick's end. The friend comes last and stands
        // in front of the stick. Only stick and leaf wait for the time at; the friend is there
        // from the start.
        return AsOne(AsOne(Plank(x, top - 100, 28, 300), Leaf(day, x, top + 118, 420)).Comes(at), friend);
    }

    /// <summary>
    /// The lines take the days in order: 0 and 1, 2 and 3, 4 and 5, then 6. In Days the second leaf
    /// comes at 1.4, just when the first picture leaves and the second appears. Friday and Saturday
    /// have their own view, because there the friends with the leaves jump as well.
    /// </summary>
    public Node V1() => Song("mei", "ring",
        ("Monday, Tuesday, come and play,", Days(new(Place.Garden), 0, "mei", 1, "fox")),
        ("Wednesday, Thursday, every day!", Days(new(Place.Park, Mood.Evening), 2, "zarir", 3, "mouse")),
        ("Friday, Saturday, jump with me,", View(Place.River, Mood.Day, 1.3f,
            Near("pond", 0, -330, 860),
            Lifts("panda", -620, 4, .2f, .85f).Bobs(0, 90, .6f).Bobs(0, 90, 1.6f),
            Friend("pip", 0, Pose.Jump, 1.35f, -330).Bobs(0, 110, .5f).Bobs(0, 110, 1.5f),
            Pic("💦", -300, -250, 230).Comes(1.1f),
            Pic("💦", 300, -250, 230).Comes(1.1f),
            Lifts("owl", 620, 5, 1.2f).Bobs(0, 90, 1.9f))),
        ("Sunday is for you and me!", View(Place.Garden, Mood.Evening, 1.3f,
            new Confetti(),
            Friend("pip", -640, Pose.Dance, 1.1f, -400),
            Friend("mei", -330, Pose.Dance, 1, -400),
            Lifts("grandma", 50, 6, .2f, .9f),
            Friend("fox", 430, Pose.Dance, 1, -400),
            Friend("bear", 740, Pose.Dance, 1, -400))));

    // She does one thing after the other.
    Node Days(Backdrop place, int one, string left, int two, string right) => View(place, 1.3f, one * 100 - 100, 60,
        Lifts(left, -640, one, .2f),
        Lifts(right, 640, two, 1.4f),
        Figure(Week[one].Picture, 0, -80, 700).Leaves(1.4f),
        Figure(Week[two].Picture, 0, -80, 700).Appears(1.4f));

    // The day's leaf hangs over her.
    public Node V2()
    {
        (Node Pip, Node With)[] days =
        [
            (Friend("pip", -250, Pose.Paint, 1.45f, -430), Visits("mouse", Pose.Clap)),
            (Friend("pip", -250, Pose.Sing, 1.45f, -430), Visits("rabbit", Pose.Dance, .72f)),
            (Friend("pip", -250, Pose.Kick, 1.45f, -430).FacingRight(), Visits("fox", Pose.Catch)),
            (Friend("pip", -250, Pose.Read, 1.45f, -430), Visits("owl", Pose.Read)),
            (Swimmer(-330, 1.5f, -400), Friend("panda", 1300, Pose.Row, .95f, -400).Moves(600, -400, .5f, 1.2f)),
            (AsOne(Near("sandpit", 480, -330, 900), Pic(Saturday, -350, -60, 840)), AsOne(Friend("bear", 600, Pose.SitOnTheGround, 1, -360), Pic("🪣", 250, -290, 190))),
            (Together("pip", Pose.Hug, "grandma", -330), Visits("fox", Pose.Cheer)),
        ];
        // Sunday has no sentence in Words, so its line is given here. Week builds a new array at
        // each read, so IndexOf finds d by comparing the fields of the tuple. The local days hides
        // the static table of colours, which is reached here through InColour and Leaf. A null
        // piece stands for the rabbit on the six other days.
        return Story([.. Week.Zip(days, (d, who) => (
            d.Day == "Sunday" ? "On Sunday I visit Grandma. And everybody comes, too!" : d.Line,
            InColour(PageOf(d.Place,
                who.Pip,
                who.With,
                d.Day == "Sunday" ? Friend("rabbit", 290, Pose.Cheer, .8f) : null,
                Leaf(Array.IndexOf(Week, d), 600, 390, 360)), Array.IndexOf(names, d.Day))))]);
    }

    // In the sea one is far from the beach.
    static Node PageOf(Place place, params IEnumerable<IPiece?> with) => place == Place.Sea ? View(place, 2, 0, -20, with) : Page(place, with);

    /// <summary>
    /// The guest starts far right at 1200 and sets off for 650 at .5; the pose follows at 2.4, so
    /// it has to leave time for the walk.
    /// </summary>
    static Node Visits(string who, Pose does, float size = .9f) => Friend(who, 1200, size: size).Walks(650, .5f).Does(does, 2.4f);

    /// <summary>
    /// Select hands InColour the position of a page as its day, so the pages must come from Monday
    /// on without a gap. Leaving one out would shift the colours after it, and an eighth page would
    /// run past the end of days.
    /// </summary>
    static Node[] InColours(params Node[] pages) => [.. pages.Select(InColour)];

    /// <summary>
    /// Three lists run side by side here, each from Monday to Sunday: the sentence with its
    /// question, the page of the day, and a page of what comes of it later. Pip's blue hands on
    /// both Monday pages outlast InColour, which touches only her shirt.
    /// </summary>
    public Node V3() => TellAndAsk(Words.Retold(
        ("On Monday my fingers are blue and red.", "It's Monday! What am I doing?"),
        ("On Tuesday all the birds listen to me.", "It's Tuesday! Where am I?"),
        ("On Wednesday my ball flies over the tree.", "It's Wednesday! What am I doing?"),
        ("On Thursday I'm as quiet as a mouse.", "It's Thursday! Where am I?"),
        ("On Friday I'm as wet as a fish.", "Where am I on Friday?"),
        ("On Saturday I'm first on the slide.", "Hooray, it's Saturday! Where am I?"),
        ("On Sunday Grandma and I make pancakes.", "It's Sunday! What am I doing?")),
    InColours(
        Page(Place.Classroom,
            Box(220, -80, 300, 440, 10, Color.White).Edged(14, "#C98E5C"),
            Pic(Dyed("🖐️", "#E8404F"), 190, 20, 180),
            Pic(Dyed("🖐️", "#4F7BFF"), 250, -180, 180),
            Friend("pip", -70, Pose.Cheer, .85f).Dressed(hands: "#4F7BFF")),
        Page(Place.Theatre,
            Friend("pip", 60, Pose.Sing, .85f),
            Friend("🐦", -170, Pose.Sit, .55f),
            Friend("red bird", 260, Pose.Sit, .55f),
            Friend("🦉", 350, Pose.Sit, .5f, -150)),
        Page(Place.Park,
            Pic("🌳", 210, -230, 380),
            Friend("pip", -110, Pose.Stand, .8f).Does(Pose.Cheer, .8f),

            // So high!
            AsOne(new[] { (10, -130, 16), (50, -50, 20), (100, 15, 24), (155, 60, 28) }.Select(puff => Oval(puff.Item1, puff.Item2, puff.Item3, puff.Item3, Color.White))).Appears(.8f),
            Pic("⚽", -60, -330, 120).Moves(230, 90, .1f, .8f)),
        Page(Place.Library,
            Friend("pip", -60, Pose.Read, .85f),
            Friend("mouse", 230, Pose.Hush, .85f)),
        PageOf(Place.Sea,
            // Panda stands on an island.
            Oval(-620, -285, 330, 100, "#F8E3B0", "#E0BC7A"),
            Swimmer(-30, .95f, -230),
            Friend("🐠", 130, Pose.Swim, .45f, -350)),
        Page(Place.Playground,
            Pic(Saturday, 0, -150, 560),
            Friend("bear", 310, Pose.Stand, .7f)),
        Page(Place.Kitchen,
            Friend("grandma", -110, Pose.Hold, .8f, holds: PancakePan),
            Friend("pip", 230, Pose.Hold, .8f, holds: "🥞"))),
    InColours(
        // What became of it in the evening.
        View(Place.Bathroom, Mood.Day, 1.3f, Friend("pip", 0, Pose.Wash, 1.45f, -400).Dressed(hands: "#4F7BFF"), Pic(Dyed("🖐️", "#E8404F"), -330, 150, 210), Pic(Dyed("🖐️", "#4F7BFF"), 350, 200, 210).Comes(.6f)),
        View(Place.Forest, Mood.Evening, 1.3f, Friend("pip", 0, Pose.Sing, 1.45f, -400), Friend("🐦", 0, Pose.Sing, .6f, 200), Friend("red bird", -310, Pose.Sing, .8f, -400), Friend("🦉", 330, Pose.Sing, .7f, -400)),
        View(Place.Park, Mood.Evening, 1.3f, Pic("🥅", 90, -150, 640), Friend("pip", -230, Pose.Kick, 1.2f, -400), Pic("⚽", -90, -330, 150).Moves(160, -130, .3f, .4f), Pic("🎉", 90, 250, 240).Comes(.8f)),
        View(Place.Bedroom, Mood.Night, 1.3f, Friend("pip", 0, Pose.Read, 1.45f, -400).Feels(Feeling.Happy), Friend("owl", 430, Pose.Sleep, 1, -400), Pic("💤", 480, 60, 190).Comes(.4f), Pic("🌙", -500, 300, 170)).Bare(),
        View(Place.Bathroom, Mood.Evening, 1.3f, Friend("pip", 0, Pose.Shoulders, 1.45f, -400).Feels(Feeling.Laughs).Wobbles(5, .3f, .1f).Wobbles(5, .8f, .1f),
            Pic("💦", -270, 60, 250), Pic("💦", 280, 130, 250), Pic("🐠", 20, 290, 170).Moves(420, -300, .7f, .8f)),
        View(Place.Playground, Mood.Evening, 1.3f, Pic(Saturday, 0, -70, 800), Friend("bear", -640, Pose.Run, 1, -400).Feels(Feeling.Worried).Moves(-400, -400, .3f, .8f)),
        View(Place.Kitchen, Mood.Evening, 1.3f, Friend("pip", -170, Pose.Hold, 1.35f, -400, PancakePan).Feels(Feeling.Surprised),
            Friend("grandma", 240, Pose.Stand, 1, -400).Feels(Feeling.Laughs), Pic("🥞", -50, 160, 220).Moves(120, 420, .3f, .5f).Moves(250, 260, .8f, .4f))));

    /// <summary>
    /// Guests makes five new friends at each call, so the three pages that show them don't share
    /// nodes. Where they bob, only the second and the fourth do, starting at .2 + 1 * .25 = .45 and
    /// .2 + 3 * .25 = .95.
    /// </summary>
    public Node V4()
    {
        // Each with a spoon.
        static IEnumerable<Node> Guests(Pose pose, float x, float step, float foot) =>
            new[] { "fox", "bear", "panda", "owl", "mouse" }.Zip(SideBySide(5, step), (who, at) => Friend(who, x + at, pose, .8f, foot, "🥄").Feels(Feeling.Yummy));

        // The first page opens the talk, and after it rabbit and Pip take turns through eight
        // lines, each with its own page. InColour isn't used here, so the swimming Pip gets
        // Friday's colour by hand from days[4].
        return TalkInPictures(
            Page(Place.LivingRoom,
            [
                .. Guests(Pose.Cheer, 0, 260, -290),
                Pic("🎂", 0, -230, 620),
                Friend("grandma", -760, Pose.Laugh, 1.1f, -450),
                Friend("pip", 760, Pose.Clap, 1.15f, -450),
            ]).Bare(),
            ("rabbit happy", "Pip, can you play with me on Monday?", Page(Place.Street,
                Friend("rabbit", -330, Pose.Hold, 1.3f, -440, "⚽"),
                Friend("pip", 400, Pose.Hold, 1.3f, -440, "🎨"))),
            ("pip happy", "No, I can't. On Monday I paint.", View(Place.Classroom, 1.2f, 0, 60,
                Friend("pip", -250, Pose.Paint, 1.5f, -500),
                Friend("rabbit", 620, Pose.Shrug, 1.1f, -440))),
            ("rabbit happy", "And what about Friday?", View(Place.Street, 1.4f, 200, 60,
                Friend("rabbit", -30, Pose.PointUp, 1.7f, -760),
                Pic("⚽", 420, -60, 300).Bobs(0, 160, .2f).Bobs(0, 160, .9f).Bobs(0, 160, 1.6f))),
            ("pip proud", "On Friday I swim.", PageOf(Place.Sea,
                Swimmer(0, 1.8f, -400).Dressed(shirt: days[4].Color),
                Friend("🐠", 650, Pose.Swim, .8f, -410))),
            ("rabbit sad", "You're busy every day!", Page(Place.Street, Mood.Rain,
                Friend("rabbit", -60, Pose.SitOnTheGround, 1.5f, -430).Feels(Feeling.Sad),
                Pic("⚽", 420, -310, 250))),
            ("pip happy", "No, I'm not! On Sunday we visit Grandma.", Page(Place.Street,
                Pic("🌈", -286, 150, 700),
                Pic("🌈", 286, 150, 700).Mirrored(),
                Together("pip", Pose.Hug, "rabbit", 0, 1.35f, -440))),
            ("rabbit happy", "Hooray! Everybody, we're going to Grandma's!", Page(Place.Street,
            [
                // One after the other.
                .. Guests(Pose.Cheer, 230, 290, -410).Select((guest, i) => i % 2 == 0 ? guest : guest.Bobs(0, 70, .2f + i * .25f, .3f)),
                Friend("rabbit", -660, Pose.Shout, 1.3f, -440),
            ])),
            ("pip worried", "Hello, Grandma? How big is your cake?", Page(Place.Street,
            [
                .. Guests(Pose.Hold, 230, 290, -410),
                Friend("pip", -640, Pose.Phone, 1.4f, -440),
            ])));
    }

    // In the morning she comes out of her door, and somebody waits there; later one sees what she does all day.
    Node Leaving(int day, Mood weather, params IEnumerable<IPiece?> with) => Page(Place.Street, weather,
    [
        Box(-560, 60, 800, 1120, 0, "#FFD9B0", "#F2B98A"),
        Near("open door", -480, -40, 860),
        // The cat watches her go.
        Kit.Window(-818, 90, 220, 300, Friend("🐈", 0, Pose.Sit, .6f, -170)),
        .. with,
        Leaf(day, 550, 330, 480),
    ]);

    /// <summary>
    /// Being named pip, she is found by InColour when V5 colours its pages. Her feet are at -430,
    /// level with most of those who meet her there.
    /// </summary>
    static Node Pip(Pose pose, float x = -90, float size = 1.35f, Sprite? wears = null) => Friend("pip", x, pose, size, -430, wears: wears);

    /// <summary>
    /// The mornings stand in the order of the week, so their position is their day. The later
    /// scenes are mixed, from Monday to Friday to Wednesday and so on, and therefore carry their
    /// day with them; don't use their position as one.
    /// </summary>
    public Node V5()
    {
        (string Line, Node Seen)[] mornings =
        [
            ("Monday! Where is my big brush?", Leaving(0, Mood.Day,
                // She hides it behind her back.
                Pic("🖌️", 500, -150, 560).Turned(-45).Wobbles(6, .4f),
                Friend("mouse", 500, Pose.Laugh, 1.2f, -430),
                Pip(Pose.Think, wears: "beret"))),
            ("Tuesday! I have a new song.", Leaving(1, Mood.Rain,
                Pip(Pose.Sing),
                Friend("🐸", 420, Pose.Sing, 1, -430))),
            ("Wednesday! Fox is waiting with the ball.", Leaving(2, Mood.Day,
                Pip(Pose.Run).FacingRight(),
                Friend("fox", 330, Pose.Wave, .95f, -430),
                Pic("⚽", 640, -320, 230).Bobs(0, 90, .3f).Bobs(0, 90, 1.1f))),
            ("Thursday! I must take this book back.", Leaving(3, Mood.Snow,
                Pip(Pose.Push, -90).FacingRight().AtIt().Wears(Clothes.Scarf | Clothes.Boots),
                Pic("📕", 370, -190, 500))),
            ("Friday! Here is my towel. Where is the sea?", Leaving(4, Mood.Day,
                Pip(Pose.Shrug, -60).PutsOn("🕶️"),
                Pic("towel", 260, -200, 420),
                Friend("duck", 620, Pose.Laugh, 1, -430))),
            // There it is, and nobody sits on it.
            ("Saturday! Nobody is on the slide yet.", Page(Place.Playground,
                Pic("🛝", 200, -60, 860),
                Friend("pip", -900, Pose.Run, 1.35f, -430).FacingRight().Moves(-420, -430, .1f),
                Leaf(5, 590, 330, 400))),
            ("Sunday! Wait, Grandma, I'm coming!", Leaving(6, Mood.Day,
                Pip(Pose.Run, -60).FacingRight(),
                Friend("grandma", 560, Pose.Beckon, .85f, -430),
                Pic("💐", 180, -290, 300))),
        ];
        (int Day, string Line, Node Seen)[] later =
        [
            (0, "Look, a blue sun! What day is it?", Page(Place.Classroom,
                Plank(-420, 40, 680, 660),
                Box(-420, 40, 620, 600, 10, Color.White),
                Pic("blue sun", -420, 40, 500),
                Pip(Pose.Cheer, 150),
                Then(Pic("🕶️", -420, 80, 300).Comes(.1f)))),
            (4, "Can you see me under the water?", Page(Place.UnderSea,
                Swimmer(-300, 1.7f, -200),
                Pic("🫧", -620, 250, 190),
                Then(Friend("🐙", 150, Pose.Wave, 1.1f, -380).Comes(.1f)))),
            (2, "The ball is in the net!", Page(Place.Park,
                Pic("🥅", -130, -60, 820),
                Pic("⚽", -60, -80, 230),
                Pip(Pose.Cheer, -700),
                Then(Friend("fox", -130, Pose.Fall, .85f, -330).Comes(.1f).Meant(), Pic("🥅", -130, -60, 820), Pic("⚽", 190, -330, 190)))),
            (6, "Grandma is giving me the first piece.", Page(Place.LivingRoom,
                Friend("grandma", -650, Pose.Hold, 1.2f, -430, "🍰"),
                Pic("🎂", -230, -200, 480),
                Pip(Pose.Clap, 180),
                Then(Friend("mouse", -230, Pose.Cheer, .9f, -20).Comes(.1f)))),
            (3, "The story is so good! One more page.", Page(Place.Library,
                Pip(Pose.Read, -480, 1.5f),
                Friend("owl", 60, Pose.Listen, 1.25f, -430).Feels(Feeling.Tired),
                Then(Pic("💤", 250, 230, 230).Comes(.1f)))),
            (5, "Who wants to go down with me?", Page(Place.Playground,
                Pic(Saturday, -400, 20, 980),
                Then(Friend("bear", 140, Pose.Cheer, 1, -430).Comes(.1f)))),
            (1, "One, two, three, and everybody sings with me!", Page(Place.Theatre,
                Pip(Pose.Sing, -300, 1.5f),
                Friend("🐦", -720, Pose.Sit, 1, -400),
                Friend("red bird", 120, Pose.Sit, 1, -400),
                Then(new Confetti(), Pic("🎶", -720, 250, 230).Comes(.1f), Pic("🎶", 120, 250, 230).Comes(.3f)))),
        ];
        // Counts on from i1, so Monday is i1 and Sunday is i1 + 6. The extra card takes i1 + 7, so
        // eight values in a row are used.
        static Item.ItemType Type(int day) => Item.ItemType.i1 + day;
        // One that nobody wants comes last, so that there is always a choice.
        (string Name, Item.ItemType Type)[] days = [.. later.Select(l => (Week[l.Day].Day, Type(l.Day))), ("Friday", Type(7))];
        // A card carries the type of its day, and a slot names the type it accepts; the text on
        // the card plays no part in that. The extra card's type belongs to none of the seven
        // slots. Wednesday, with 9 letters, is the longest name.
        Item[] cards = [.. days.Select(d => DragCard(d.Name, 440, 130, longest: 9).Add(new Item { itemType = d.Type }))];
        // The answers, the target pages and the first seven cards follow the order of later, so
        // the same position means the same question: at position 1 all three are Friday's,
        // Type(4). A page gets its panel with the day's colour but no name, only a gap whose slot
        // accepts that type.
        var part = new C4_L10_V5
        {
            introSectionCount = Week.Length - 1,
            isGlad = true,
            putsBack = true,
            cards = cards,
            answerTypeList = [.. later.Select(l => Type(l.Day))],
            itemTranforms = [.. cards.Select(c => Home(c.Node))],
            target_objs = [.. later.Select(l => Later(l.Seen.With(Panel($"place {Week[l.Day].Day}", 660, 260, 500, 280, Color.White,
                Flat("top", 0, 100, 500, 80, Week[l.Day].Color, 36),
                Gap("gap", 440, 140).At(0, -40).Add(new Slot { acceptedItemType = Type(l.Day) }).Node))))],
        };
        // The pages are already held by the tables and by part, so colouring them in place is
        // enough.
        foreach (var (i, morning) in mornings.Index()) InColour(morning.Seen, i);
        // Here the day comes from the row: the second scene is Friday's, and its position would
        // give it Tuesday's orange.
        foreach (var l in later) InColour(l.Seen, l.Day);
        // Seven morning lines and then seven later ones, in the order in which the scenes
        // themselves are listed.
        Tell(part, [.. mornings.Select(m => m.Line), .. later.Select(l => l.Line)]);
        // The exercise group holds the very nodes that part refers to, not copies, so what part
        // changes is what one sees. The cards come after the pages and so lie over them.
        return On(Place.LivingRoom, Scene(part,
        [
            .. mornings.Select(m => m.Seen),
            Later(Group("excercise", 0, 0, World.Width, World.Height, [.. part.target_objs, .. part.itemTranforms])),
        ]));

        // Joins what comes after the answer into one node named then, however many pieces it has.
        // Each of the seven later scenes has one such node.
        static Node Then(params IEnumerable<IPiece?> pieces) => Later("then", AsOne(pieces));
    }

    // The week is a long train, and it rolls on to the wagon that has no day yet. When it is full, three photos lack theirs.
    public Node V8()
    {
        // The fields of part are filled step by step below, and the same nodes then go into the
        // scene. Found builds what a gap shows once it has its day, the picture above and the name
        // on the sign.
        var part = new C4_L10_V8 { initIntroStr = "Let's fill the train!", dragMode = ITemDragDropMode.SlotItemShowAndReturn };
        // With its name Pip comes to the window.
        Node Found(int day) => Later("right", Group("", 0, 0, Wagon - 60, 150,
            Looks(day).At(0, AtWindow - Sign),
            Panel("day", 0, 0, Wagon - 60, 150, Week[day].Color, new PopUp(), Text(Week[day].Day, 104, 0, 0, Wagon - 76, color: Color.White, weight: 800))));
        // A gap lies at Sign, and what is inside counts from there. The picture is therefore
        // raised by AtWindow - Sign = 215 + 55 = 270 to land at the window's height. The names
        // count from 1: Monday's gap is "day 1" at x 0, Sunday's is "day 7" at 3840.
        Node[] wagons = [.. Week.Select((_, i) => Gap($"day {i + 1}", Wagon - 60, 150).At(i * Step, Sign).With(
            Text($"{i + 1}", 120, 0, 0, 180, weight: 800),
            Found(i)))];
        // Monday, Friday and Sunday by index. Their order decides the numbers: Friday is "picture
        // 2", although it is asked last.
        int[] photos = [0, 4, 6];
        // The three stand around the middle, at -640, 0 and 640. This local names hides the static
        // table of day names.
        Node[] names = [.. photos.Select((day, i) => Gap($"picture {i + 1}", Wagon - 60, 150).At((i - 1) * Step, Sign).With(Found(day)))];
        // Ten gaps for ten questions, and each gap is asked for once.
        PlacesFor(part, [.. wagons, .. names]);
        // The identifier is what stands before the comma in the questions below, so it has to be
        // the day's plain name.
        part.dragItems = [.. Week.Select(d => new Card { _identifier = d.Day })];
        // Same order as dragItems, Monday first, so that a card and its identifier share their
        // position.
        part.dragItemList = [.. Week.Select(d => DragCard(d.Day, 460, 124, longest: 9))];
        // Before the comma is the card, after it the gap's name as given above. The offers below
        // go with the questions by position, and each must contain the right day: the second has
        // Tuesday between Thursday and Saturday. Each offer also takes one day from each column,
        // or two cards would lie on the same spot.
        part.problems =
        [
            Ask("The week begins with this day. Put it on number one.", "Monday,day 1"),
            Ask("Which day comes after Monday?", "Tuesday,day 2"),
            Ask("The last day of the week is number seven. What is it?", "Sunday,day 7"),
            Ask("Which day comes before Sunday?", "Saturday,day 6"),
            Ask("And which day comes before Saturday?", "Friday,day 5"),
            Ask("Which day comes after Tuesday?", "Wednesday,day 3"),
            Ask("Which day comes after Wednesday?", "Thursday,day 4"),
            Ask("Pip is painting. What day is it?", "Monday,picture 1"),
            Ask("Pip is visiting me. What day is it?", "Sunday,picture 3"),
            Ask("And when does Pip swim?", "Friday,picture 2"),
        ];
        // Each day has its place on the left, in the middle or on the right, and three are there at a time.
        part.offers = ["Monday Friday Wednesday", "Thursday Tuesday Saturday", "Sunday Friday Wednesday", "Monday Friday Saturday", "Thursday Friday Wednesday",
            "Sunday Friday Wednesday", "Thursday Friday Saturday", "Monday Tuesday Saturday", "Sunday Friday Wednesday", "Thursday Friday Saturday"];
        // The gaps come after the wagons, so the signs lie on top of them.
        part.train = Group("train", 0, 0, 0, 0, [.. Train(), .. wagons]);
        // Three wagons in one dark colour, since the colour of a day would give its answer away.
        // Their windows show what is done on the day, while the long train starts with friends who
        // wait.
        part.photos = Later(Group("photos", 0, 0, 0, 0,
        [
            Box(0, Rail, 3000, 18, 9, "#8A93A6"),
            // In the evening lamps are lit, and nobody sees what colours they have.
            .. photos.SelectMany((day, i) => Wagons(i - 1, "#56639B").Append(Looks(day).At((i - 1) * Step, AtWindow))),
            .. names,
        ]));
        // There are ten landscapes, one for a question. The sixth and seventh are in the evening
        // and the last three at night, which are the three questions about photos. Cards go into
        // three columns by i % 3, at -500, 0 and 500, so Monday, Thursday and Sunday share the
        // left one. At the end the train comes in two rows, of 3 and 4 wagons, which together make
        // the week.
        return WithCounter(Scene(part,
        [
            new Backdrop(Place.Hills),
            // It comes through the whole country.
            WithEachQuestion(new[] { Place.Meadow, Place.Farm, Place.Beach, Place.Street, Place.Mountains, Place.Forest, Place.Snow, Place.Hills,
                Place.Hills, Place.Hills }.Select((place, i) => Landscape(new(place, i > 6 ? Mood.Night : i > 4 ? Mood.Evening : Mood.Day), 1.3f, i % 2 * 400 - 200, 90))),
            part.train,
            part.photos,
            Group("days", 0, 0, 0, 0, part.dragItemList.Select((card, i) => Home(card, (i % 3 - 1) * 500, -290))),
        ]), part,
            Page(Place.Hills,
                // All of it, for once: it comes round the hill.
                Oval(0, -130, 2800, 720, "#A9E284", "#6FC25E"),
                Rolls(0, 3, -446, 136),
                Rolls(3, 4, -1825, -234),
                Friend("grandma", 750, Pose.Hold, 1.1f, -430, "🎂")))
            .Ends("grandma", "Here comes the week! And here is the cake!");
    }

    /// <summary>
    /// A wagon's body reaches from -145 to 415. The sign, 150 high around -55, fills -130 to 20,
    /// and the window, 340 high around 215, fills 45 to 385, so 25 stay free between them. Moving
    /// one of these heights means checking the others.
    /// </summary>
    const float Wagon = 600, Rail = -190, Sign = -55, AtWindow = 215;

    /// <summary>
    /// A wagon and 40 of free space, from the middle of one wagon to the middle of the next. It is
    /// internal, so that classes beside this one can use the same distance.
    /// </summary>
    internal const float Step = 640;

    // What is done on a day, behind a window so large that faces are.
    Node Looks(int day) => Window(day, Pic(Week[day].Picture, 0, new[] { 0, -110, -10, -110, -20, -70, -70 }[day], new[] { 390, 580, 390, 580, 520, 480, 560 }[day]));

    /// <summary>
    /// The mask cuts off what is larger than the window. The pictures from Looks are 390 to 580 in
    /// size and the window is 340 high, so they are meant to be cut. What is inside counts from the
    /// window's middle.
    /// </summary>
    static Node Window(int day, Node inside) => Group("window", 0, 0, Wagon - 70, 340,
        new Mask { Radius = 40 },
        Box(0, 0, Wagon - 70, 340, 40, "#FFF7DC", days[day].Color.Lighter(.55f)),
        inside);

    /// <summary>
    /// The wagons keep their places in the whole week, so x has to make up for the days left out.
    /// At .56 a step is 358.4; the second row begins with day 3, and -1825 + 3 * 358.4 puts that
    /// wagon at about -750.
    /// </summary>
    Node Rolls(int first, int count, float x, float y)
    {
        // Real day indices: first 3 and count 4 give 3, 4, 5 and 6.
        int[] days = [.. Enumerable.Range(first, count)];
        // Train has already put a waiting friend in each window. Looks lays a window of the same
        // size over it, so it must come after.
        return Group("week", x, y, 0, 0,
        [
            .. Train(first, count),
            .. days.Select(i => Looks(i).At(i * Step, AtWindow)),
            .. days.Select(i => Text(Week[i].Day, 104, i * Step, Sign, Wagon - 60, color: Color.White, weight: 800)),
        ]).Sized(.56f);
    }

    // They wait for Pip, each on a day.
    static readonly string[] guests = ["mouse", "rabbit", "fox", "owl", "panda", "bear", "mei"];

    /// <summary>
    /// Puts a friend in the window so that the top of the head is at the same height for tall and
    /// small ones.
    /// </summary>
    static Node Waits(string who)
    {
        // Standing on 0 for now, because the height is known only once the friend is made.
        var guest = Friend(who, 0, Pose.Wave, 1.05f, 0);
        // The head ends at 140, which is 30 below the window's upper edge at 170. With a height of
        // 500 the feet would be at -360, far below the lower edge, and the mask hides them.
        return AsOne(guest).At(0, 140 - guest.Height);
    }

    /// <summary>
    /// The engine comes only with a part that starts on Monday, the helper only behind the full
    /// seven. Index stands before Skip, so a wagon keeps its real day for colour, friend and place;
    /// after Skip, Thursday would count as 0 and stand in Monday's place.
    /// </summary>
    IEnumerable<Node> Train(int first = 0, int count = 7) =>
    [
        Box(3 * Step, Rail, 7 * Step + 3000, 18, 9, "#8A93A6"),
        .. first > 0 ? [] : new[] { Pic("🚂", -Step + 10, Rail + 300, 620) },
        // Somebody has missed it, and helps.
        .. count < 7 ? [] : new[] { Friend("zarir", 6 * Step + 590, Pose.Push, 1, Rail).AtIt() },
        .. Week.Index().Skip(first).Take(count).SelectMany(day => Wagons(day.Index, day.Item.Color).Append(Window(day.Index, Waits(guests[day.Index])).At(day.Index * Step, AtWindow))),
    ];

    /// <summary>
    /// The coupling is 90 wide around the middle of the 40 between two wagons, so it reaches 25
    /// under each, and the body drawn after it hides the ends. The roof is 630 wide and leaves 10
    /// to the next one. An i of -1 is fine, as the photos use it for the wagon on the left.
    /// </summary>
    static Node[] Wagons(int i, Color color) =>
    [
        Box(i * Step - Step / 2, Rail + 90, 90, 22, 10, "#5C6A85"),
        Box(i * Step, 135, Wagon, 560, 50, color, color.Darker(.1f)),
        Box(i * Step, 420, Wagon + 30, 44, 22, color.Darker(.25f)),
        Oval(i * Step - 180, Rail + 44, 84, 84, "#3B4663"),
        Oval(i * Step + 180, Rail + 44, 84, 84, "#3B4663"),
    ];

    /// <summary>
    /// A module initializer runs before other code of the module, so the names are known before
    /// Words or a scene asks for them. Day's figures are made right away; only putting them
    /// together and colouring them waits inside the function handed to Sprite.Paint.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Each day has its colour, and she wears it.
        static void Day(int day, params Node[] pieces) => Sprite.Paint($"pip on {names[day]}", 512, () => InColour(Group("", 0, 0, 512, 512, pieces), day));
        // The picture is 512 wide and high and counts from its middle, so feet at -230 are 26
        // above the lower edge. The seven calls must cover 0 to 6, because Words names a picture
        // for each day.
        Day(0, Friend("pip", 60, Pose.Paint, .82f, -230));
        Day(1, Friend("pip", 0, Pose.Sing, .9f, -240));
        Day(2, Friend("pip", 40, Pose.Kick, .85f, -230));
        Day(3, Friend("pip", 0, Pose.Read, .9f, -240));
        // The water comes first, so that Pip swims in front of it. Her pink shirt becomes Friday's
        // blue in InColour.
        Day(4, Oval(0, -110, 480, 120, "#7CCBF7", "#4FA3E8"), Swimmer(0, .9f, -160));
        // This is the picture that the constant Saturday names.
        Day(5, Pic("🛝", 0, -50, 410), Friend("pip", -40, Pose.Sit, .54f, 0));
        Day(6, Together("pip", Pose.Hug, "grandma", 0, .8f, -240));
        // The pancake comes second and so lies in the pan. Here both pieces are made inside the
        // function, not before it.
        Sprite.Paint(PancakePan, 512, () => Group("", 0, 0, 512, 512, Pic("frying-pan", 0, 0, 512), Pic("pancake", -66, 70, 260)));
        // V5 shows this sun by its name in the first later scene, where Pip has painted it on
        // Monday.
        Coats.Dye("blue sun", "☀️", new(.3f, .6f, 2.2f), .15f);
    }
}
