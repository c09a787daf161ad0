/*
 * Describes the lesson with its cover, places, hosts, words and phrases, and builds the scenes V4,
 * V7 and V8. Paint runs when the module is loaded and registers pictures by name, which Words and
 * V7 then ask for as plain strings. V4 takes the words by their position, and V8 is a quiz with a
 * counter. V7 has the most wiring: it gives a C5_L05_V7 its cards, words and questions, and a tap
 * goes from a card to ClickItem, which opens it and judges the second one. PairPlays watches the
 * same cards and the question number, and shows a picture for a pair that is found.
 */
namespace Kestova.Camps;

/// <summary>Fox falls into the pond, and is dry again for a minute.</summary>
public sealed partial class C5_L05 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Wet and dry", "🌧️");

    public override Place[] Places =>
    [
        Place.River,
        Place.Meadow,
        Place.Mountains,
        Place.Garden,
        Place.Desert,
        Place.Hills,
        Place.LivingRoom,
        Place.River,
    ];

    public override string[] Hosts => ["pip", "panda", "pip", "rabbit"];

    /// <summary>
    /// The order matters, because V4 picks by index: high, wet, dry, hard, soft, low. Its pages and
    /// pictures are matched to that by position, so an entry that moves here gets somebody else's
    /// picture there. The array is made anew at each reading, so a change to one that was read is
    /// lost.
    /// </summary>
    public override Word[] Words =>
    [
        new("wet", Wet, "Fox has a fish in his shoe. He's wet!", "There is water in his shoes. Is Fox wet or dry?"),
        new("dry", Dry, "No more drops! Fox is dry again.", "The sun is hot. Is Fox wet or dry now?"),
        new("hard", "🪨", "Don't bite the stone. It's hard!", "<by=🐊>Ouch, my tooth! I can't bite it. It's too hard!"),
        new("soft", "🪶", "The feather on Bear's nose is soft.", "Achoo! It's light, and it's very soft."),
        new("high", High, "The red bird is sitting on Giraffe's head. It's high up.", "It can see over the trees. Where is the red bird?"),
        new("low", Low, "The blue bird is walking under the cow. It's low down.", "It can see the cow's feet. Where is the blue bird?"),
    ];

    /// <summary>
    /// Pip and Panda say both sentences in V3; a new wording belongs in both places.
    /// </summary>
    public override Phrase[] Phrases => ["The stone is hard.", ("Is the feather hard, too?", "soft")];

    /// <summary>
    /// This is V1 in short, and it stops at the hello, so the splash remains a surprise.
    /// </summary>
    public override Phrase[] Tale => ["Fox falls into the pond.", "He sits in the sun until he is dry, and then Elephant comes and says hello."];

    /// <summary>
    /// Paint registers the first two and the last two, and Words shows them, so a constant keeps
    /// both sides on the same spelling. "red bird on a tree" is a whole scene, while the "red bird"
    /// in the pictures is the bird alone.
    /// </summary>
    const string Wet = "fox in the rain", Dry = "fox in the sun", Walnut = "walnut", High = "red bird on a tree", Low = "blue bird in the grass";

    /// <summary>
    /// The runtime calls this once, before other code of the module is used, so no scene can ask
    /// for a name too early. For that it has to stay static, without parameters and visible in the
    /// assembly. Nothing of a lesson exists yet, so it can use only static things.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The two colours come back in the window of V7 that says "Wet!", and those of the next
        // three pictures in "Dry!", "High!" and "Low!". Change them there as well, or word and
        // window no longer match. These drops are placed by hand and keep still, unlike those from
        // Drops.
        Views.Paint(Wet, "#8FA3BC", "#C9D6E6", () =>
        [
            Views.Ground("#6FA8C9"),
            Friend("fox", 0, Pose.Stand, .66f, -280).Feels(Feeling.Sad),
            Pic("🌧️", 0, 195, 250),
            Pic("💧", -150, -20, 90),
            Pic("💧", 150, -60, 90),
            Pic("💧", 190, 60, 70),
        ]);
        Views.Paint(Dry, "#5DB8F5", "#FFF0C4", () =>
        [
            Views.Ground("#FFD98A"),
            Pic("☀️", 0, 160, 260),
            Friend("fox", -10, Pose.Lie, .74f, -230),
        ]);
        // High and low share the tree and the colours, so only the bird and its place tell them
        // apart: 190 is up in the crown, -150 down by the grass.
        Views.Paint(High, "#7CC8F8", "#E4F5FF", () => [.. Tree(), Pic("red bird", 60, 190, 190)]);
        Views.Paint(Low, "#7CC8F8", "#E4F5FF", () => [.. Tree(), Pic("🐦", -170, -150, 190)]);

        // Light falls through the hearts in them.
        foreach (var (i, colour) in new Color[] { "#E8705F", "#3DA58F", "#5B8FD8", "#E9A63A" }.Index())
            Sprite.Paint($"shutters {i}", () => new[] { -1, 1 }.SelectMany(side => new[]
            {
                Box(side * 150, 0, 292, 540, 16, colour.Lighter(.15f), colour.Darker(.12f)),
                AsOne(Enumerable.Range(0, 4).Select(slat => Box(side * 150, -40 - slat * 60, 210, 26, 10, colour.Darker(.2f), colour))),
                Pic("💛", side * 150, 130, 150),
            }));

        // Each call makes new nodes, so the two paintings don't share a tree.
        static Node[] Tree() => [Views.Ground(Views.Grass, -150), Pic("🌳", 60, -70, 400)];
    }

    // "Is Fox wet or dry?" has both beside each other.
    public Node V4() => TellAndAsk([Words[4], .. Words[..4], Words[5]],
    [
        Page(Place.Zoo,
            Friend("🦒", 0, Pose.Stand, .8f).FacingRight(),
            Pic("red bird", 110, 142, 120).Meant()),
        Page(Place.River, Mood.Rain,
            Friend("fox", -130, Pose.Shrug, .85f).Wears(Clothes.Barefoot).Feels(Feeling.Sad),
            AsOne(Drops(-130, Ground, .75f)),
            Pic("🐠", 225, -90, 230).Turned(-75).Wobbles(10, .3f).Wobbles(10, .9f),
            Pic("👟", 250, -215, 380)),
        // Whoever is dry has a visitor.
        Page(Place.Meadow,
            Friend("🐘", -370, Pose.Stand, 1.1f).FacingRight(),
            Friend("fox", 110, Pose.SitOnTheGround, .85f).Feels(Feeling.Content),
            Pic("☀️", 350, 60, 200).Wobbles(8, .3f)),
        Page(Place.River,
            Friend("🐊", -40, Pose.Stand, 1.15f).FacingRight().Feels(Feeling.Cries, 1),
            Big("🪨", 260, -180, 260),
            Pic("💥", 150, -70, 170).Comes(.8f)),
        Page(Place.Forest, Mood.Evening,
            Friend("bear", 60, Pose.Sleep, .95f),
            Pic("🪶", -50, -110, 230).Wobbles(14, .3f).Wobbles(14, 1)),
        Page(Place.Farm, Mood.Evening,
            Friend("🐄", 80, Pose.Stand, 1),
            Friend("🐦", 80, Pose.Stand, .4f))
    ],
    [
        View(Place.Zoo, Mood.Evening, 1.3f, Pic("🌳", 290, -210, 380), Friend("🦒", -30, Pose.Cheer, 1.1f, -400), Pic("red bird", -5, 350, 200).Meant().Bobs(0, 40, .3f)),
        // It doesn't last.
        View(Place.Street, Mood.Rain, 1.3f, WetFox(0, 1.2f, -390, Pose.Cheer, Feeling.Laughs),
            Pic("💦", -290, 130, 270).Comes(.3f), Pic("💦", 300, 200, 270).Comes(.5f)),
        View(Place.Beach, Mood.Day, 1.3f, Friend("🐘", -610, Pose.Stand, 1.55f, -400).FacingRight(),
            Friend("fox", 0, Pose.Cheer, 1.2f, -400).Round(1).Feels(Feeling.Surprised), Pic("☀️", -290, 330, 300).Wobbles(10, .4f), Pic("towel", 300, -190, 330)),
        // The stone keeps the tooth.
        View(Place.Hills, Mood.Day, 1.3f, Friend("🐊", -190, Pose.Stand, 1.4f, -400).FacingRight().Feels(Feeling.Cries), Pic("🪨", 215, -205, 390), Pic("🦷", 205, 10, 190).Wobbles(10, .3f)),
        View(Place.Forest, Mood.Evening, 1.3f, Friend("bear", -60, Pose.Sneeze, 1.3f, -400).Feels(Feeling.Sneezes), Pic("🪶", 240, 60, 360).Moves(330, 330, .3f, .4f).Moves(560, 100, .8f, .8f)),
        View(Place.Farm, Mood.Day, 1.3f, Friend("🐄", 0, Pose.Stand, 1.8f, -400), Friend("🐦", 0, Pose.Cheer, .7f, -400)),
    ],
    [
        View(Place.Park, Mood.Rain, 1.3f, WetFox(0, 1.05f, -390), Friend("🐦", 0, Pose.Stand, .55f, 150).Floating().Meant()),
        View(Place.Hills, Mood.Day, 1.3f, Friend("🐈", 60, Pose.Sleep, 1.2f, -330), Pic("red bird", -180, -320, 220)),
    ]);

    // Behind eight windows are four pairs. Where one has been found, somebody makes music.
    public Node V7()
    {
        // One window, with whatever is to be seen in it. The wall is 420 by 370 and so larger than
        // the 400 by 350 of the group, which leaves no gap at the edge. The mask cuts off what
        // sticks out, such as the elephant, who is 440 big.
        static Node Room(Color wall, Color below, params IEnumerable<IPiece?> there) => Group("room", 0, 0, 400, 350, [new Mask { Radius = 20 }, Box(0, 0, 420, 370, 0, wall, below), .. there]);
        // The grass reaches from -205 to -95, and the window ends at -175, so a strip of 80 is
        // seen.
        static Node Outside(Color sky, Color horizon, params IEnumerable<IPiece?> there) => Room(sky, horizon, [Box(0, -150, 420, 110, 0, Views.Grass), .. there]);
        // At -250 his feet are 75 below the edge of the window, and the mask hides them: he looks
        // in from outside.
        static Node Fox(Feeling feels, float x) => Friend("fox", x, Pose.Stand, .67f, -250).Feels(feels);
        // The position here is the number of the card, and words and pairs count on it: 0 and 5
        // are wet and dry, 4 and 1 hard and soft, 2 and 7 high and low, 3 and 6 big and small.
        // Whoever swaps two rooms must swap the words and change the numbers in pairs.
        Node[] behind =
        [
            Outside("#8FA3BC", "#C9D6E6", Fox(Feeling.Sad, 0), Pic("🌧️", 130, 110, 130), AsOne(Drops(0, -190, .75f))),
            Room("#FFD9E6", "#F7B5CB", Pic("🪶", 0, 0, 330)),
            Outside("#7CC8F8", "#E4F5FF", Pic("🌳", 0, -50, 280), Pic("red bird", 0, 110, 120)),
            Room("#FFE7A8", "#FFC766", Pic("🐘", 0, -10, 440)),
            Room("#D9E4F5", "#AFC2E0", Pic("🪨", 0, -20, 330)),
            Outside("#5DB8F5", "#FFF0C4", Pic("🌞", 120, 90, 140), Fox(Feeling.Happy, -40)),
            Room("#FFE7A8", "#FFC766", Pic("🐁", 0, -105, 150)),
            Outside("#7CC8F8", "#E4F5FF", Pic("🌳", 70, -20, 300), Pic("🐦", -105, -100, 155)),
        ];
        // One word for each room, in the same order. ClickItem reads voices at any index that
        // words has, so the two must be equally long. As there are words, an open pair is also
        // looked at for 1.1 and not .5, which gives the voice time.
        string[] words = ["Wet!", "Soft!", "High!", "Big!", "Hard!", "Dry!", "Small!", "Low!"];
        // The part is made before its cards, because each card calls part.ClickItem. Both wrong
        // signs are needed, since ClickWrongItem uses them without a check. A cover and panels are
        // left out, which the part allows: it skips a null cover, and with no panel numbers
        // LastIndexOf gives -1.
        var part = new C5_L05_V7 { wrongSign_1 = WrongSign(150), wrongSign_2 = WrongSign(150), words = words, voices = Spoken(words) };
        // Four to a row: card 5 has 5 % 4 = 1, so x is -672 + 448 = -224, and y is -180. The names
        // "front" and "back" are what Flip looks for. Shutters repeat by column, and no pair has
        // the same colour twice, so they don't help in guessing: 0 and 5 have shutters 0 and 1.
        // The i given to ClickItem must be the card's place in itemsList, as that is where the
        // part looks it up.
        part.itemsList = [.. behind.Select((room, i) => Group($"card {i}", -672 + i % 4 * 448, i < 4 ? 215 : -180, 400, 350,
            new Shape { Color = Color.Clear },
            Later("front", Group("", 0, 0, 400, 350, new PopUp(), Stretched($"shutters {i % 4}", 0, 0, 420, 392))),
            Named("back", Group("", 0, 0, 400, 350, new PopUp(), room))).Calls(part.ClickItem, i))];
        (string Who, Pose Does, float Size)[] band = [("🐸", Pose.Drum, .68f), ("rabbit", Pose.Sing, .68f), ("panda", Pose.PlayTheTrumpet, .68f), ("pip", Pose.Clap, .9f), ("bear", Pose.PlayTheGuitar, .68f), ("mouse", Pose.PlayTheFlute, 1), ("owl", Pose.Sing, .75f), ("🐱", Pose.PlayTheViolin, .7f)];
        // A player gets the same room size and the position of its card, so it fills the window
        // exactly. Zip ends with the shorter list: with fewer musicians than cards, the last
        // windows would have nobody behind them, and no error would tell.
        Node[] players = [.. part.itemsList.Zip(band, (card, b) => Room("#FFF0B8", "#FFC36B", Friend(b.Who, 0, b.Does, b.Size, -260)).At(card.Position.X, card.Position.Y))];
        // A card stands in for its player as long as it is there. ClickRightItem hides both cards
        // of a pair, and that brings out their two musicians.
        foreach (var (card, player) in part.itemsList.Zip(players)) card.Add(new Instead { of = player });
        (string Line, int One, int Other, string Reply, Node Plays)[] pairs =
        [
            ("Find wet and dry.", 0, 5, "Yes! Fox is wet, and then he's dry.", AsOne(
                Half(-480, new(Place.Street, Mood.Rain), WetFox(0, 1.45f, Feet)),
                Half(480, new(Place.Meadow), Pic("🌞", 270, 330, 260), Friend("fox", 0, Pose.Cheer, 1.45f, Feet).Feels(Feeling.Happy)))),
            ("Find hard and soft.", 4, 1, "Yes! The stone is hard, and the feather is soft.", View(Place.Garden, Mood.Evening, 1.5f, 0, 60,
                Pic("🪨", -430, 700, 560).Moves(-430, -170, .2f, .4f), Pic("💥", -430, -330, 330).Comes(.6f).Leaves(1.2f),
                Friend("mouse", 430, Pose.Laugh, 1.5f, Feet), Pic("🪶", 330, 600, 420).Moves(560, 330, .2f, .7f).Moves(330, 230, .9f, .7f))),
            ("Find high and low.", 2, 7, "Yes! One bird is high, and one is low.", View(Place.Hills, Mood.Day, 1.4f, 0, -60,
                Near("oak", 200, -150, 1250), Pic("red bird", 200, 330, 340).Bobs(0, 40, .3f), Friend("🐦", -500, Pose.Cheer, 1.4f, Feet))),
            ("Find big and small.", 3, 6, "Yes! The elephant is big, and the mouse is small.", View(Place.Beach, Mood.Evening, 1.4f, 0, 60,
                Friend("🐘", 400, Pose.Cheer, 1.9f, Feet), Pic("jet of water", -210, 255, 820).Appears(.9f), Pic("☂️", -600, -140, 430).Floating(), Friend("🐁", -640, Pose.Sit, .6f, Feet))),
        ];
        // The answer is two card numbers as ClickItem puts them together, such as "4,1", with no
        // space. ClickItem tries both orders, so the pair may be opened from either side, and
        // IsAnswer splits the text at the comma.
        part.problems = [.. pairs.Select(p => Ask(p.Line, $"{p.One},{p.Other}", "Not quite. Open two other windows.").Reply(p.Reply))];
        // What comes later in the list lies further in front. The players are therefore before the
        // cards, and the wrong signs at the very end, where nothing covers them. Frames are nodes
        // of their own and remain when a card is hidden. Each reward picture is made once and used
        // twice, in the scene and in its PairPlays, which sits beside it and not inside, so that
        // it isn't switched off along with the picture.
        return Scene(part,
        [
            new Backdrop(Place.Hills, Mood.Evening),
            Box(0, 60, 1840, 920, 0, "#E9A99B", "#D98E92"),
            .. Awning(0, 530, 1860, 20, "#C9505A"),
            .. players,
            .. part.itemsList,
            .. part.itemsList.Select(card => Frame(card.Position.X, card.Position.Y)),
            Near("roses", -800, -440, 420), Near("roses", 800, -440, 420),
            .. pairs.Select(p => Later(AsOne(p.Plays.Appears(.5f)))).SelectMany((plays, i) => new[] { Plays(i, plays), plays }),
            part.wrongSign_1,
            part.wrongSign_2,
        ]);

        // Turns the two numbers of a pair into cards: question 1 watches cards 4 and 1. PairPlays
        // wants just these backs open and all others shut. That works after the first pair, too,
        // because InitCard shuts every card at a new question, even the hidden ones; if 0 and 5
        // stayed open, no later picture would show.
        Node Plays(int question, Node plays) => AsOne(new PairPlays { question = question, pair = [part.itemsList[pairs[question].One], part.itemsList[pairs[question].Other]], all = part.itemsList, plays = plays });
        // At 430 by 380 it stands out 15 on each side of a card. It lies in front of the card, so
        // it isn't touchable, or it could catch the taps. The sill sits on the lower edge, from
        // 199 to 173 below the middle.
        static Node Frame(float x, float y) => AsOne(
            Group("frame", x, y, 430, 380, new Shape { Color = Color.Clear, Border = 20, BorderColor = "#FFFFFF", Radius = 30, Touchable = false }),
            Box(x, y - 186, 450, 26, 10, "#FFFFFF", "#DCCDB4"));
        // Two of these make one picture. Placed at -480 and 480 and 950 wide, they leave a gap of
        // 10 in the middle, and the mask keeps each landscape on its own side. Positions inside
        // count from the middle of the half: the sun at 270 in the right one is at 750 in the
        // scene.
        static Node Half(float x, Backdrop place, params IEnumerable<IPiece?> there) => Group("half", x, 0, 950, 1080, [new Mask(), Landscape(place, 1.3f, 0, 60), .. there]);
    }

    public Node V8()
    {
        // Each is in one page and is also the "of" of an Instead there, so it has to be this very
        // object. Bath, fox and bubbles are one node, because the towel must clear them all away
        // at once.
        Node waits = Friend("pip", -660, Pose.Explain, 1.4f, Feet), bear = Friend("bear", -500, Pose.Think, 1.2f, Feet), walks = Friend("fox", -680, Pose.Stand, 1.35f, Feet).FacingRight(),
            small = Friend("mouse", -680, Pose.Stand, 1.4f, Feet), dusty = Friend("fox", -610, Pose.Wave, 1.3f, Feet), wet = AsOne(Bath(-600, -230, 640, Friend("fox", -600, Pose.Wave, 1.1f, -330)), Pic("🫧", -790, -10, 170), Pic("🫧", -420, 20, 150));
        // An answer is the key of a Thing or Spot, not its picture: "elephant", though "🐘" is
        // drawn. Where Or follows, the type is written out, since a bare new(...) can't have a
        // call after it. Later effects wait for the end of a move: the stone lands at .4 + .25 =
        // .65, when splash, sound and water ring start and the frog soon after. The kite arrives
        // at 1 + .9 = 1.9, as does Mouse, and only then does the string appear, as its ends are
        // fixed points. The rim of the hole is listed last, to cover whoever is inside.
        var quiz = AskOnPages(Place.River, "rabbit",
            new QuestionPage("Blow! It's light, and it dances.", "feather", View(Place.Meadow, Mood.Day, 1.6f, 200, 60, waits, Thing("stone", "🪨", -170, 430), Thing("hammer", "🔨", 290, 440),
                Thing("feather", "🪶", 730, 480, new Instead { of = waits }, Friend("pip", -660, Pose.Shout, 1.4f, Feet).FacingRight(), Pic("🪶", 730, -194, 480).Moves(560, 130, .1f, .5f).Moves(740, 200, .6f, .5f).Moves(600, 60, 1.1f, .5f)))).Or("🍎"),
            new QuestionPage("It's hard, and in the pond it goes plop.", "stone", View(Place.Park, Mood.Evening, 1.5f, 0, 100, HighGround.Pond(-560, -110, 760, 190), Thing("feather", "🪶", 150, 430), Thing("teddy", "🧸", 750, 400),
                Thing("stone", "🪨", 470, 420, Pic("🪨", 470, -221, 420).Moves(-60, 330, .1f, .3f).Moves(-610, -60, .4f, .25f), Pic("💦", -610, 110, 400).Comes(.65f).Leaves(1).Sounds("fx:splash", .65f), Oval(-610, -130, 430, 90, "#7FCBF2").Appears(.65f),
                    // It throws up who was in there.
                    Friend("🐸", -450, Pose.Jump, .8f, -130).Feels(Feeling.Laughs).Comes(.7f).Moves(-350, 20, .75f, .3f).Moves(-230, Feet, 1.05f, .3f)))).Or("🎈"),
            new("Who is singing high up in the tree?", "red bird", View(Place.Hills, Mood.Evening, 1.4f, -200, -60, Near("oak", 60, -160, 1250), Spot("blue bird", "🐦", -230, 10, 250), Spot("snail", "🐌", 350, 0, 250),
                Spot("red bird", "red bird", 60, 310, 250, b => b.Bobs(0, 50, .1f).Bobs(0, 50, .8f), Pic("🎶", 300, 330, 210).Comes(.2f))).Stays()),
            new QuestionPage("Bear wants to get wet today. What does he need?", "rain", View(Place.Garden, Mood.Day, 1.7f, 300, 60, bear, Spot("sun", "🌞", -30, 180, 400), Thing("towel", "towel", 740, 430),
                Spot("rain", "🌧️", 390, 180, 460, c => c.Moves(-490, 370, .1f, .6f), new Instead { of = bear }, Friend("bear", -500, Pose.Cheer, 1.1f, Feet).Feels(Feeling.Laughs), AsOne(Drops(-500, Feet, 1.2f))))).Or("🌵"),
            new QuestionPage("It's deep. Look out, Fox!", "hole", View(Place.Forest, Mood.Night, 1.5f, 0, 40, Pic("🌕", 130, 330, 260), walks, Thing("stone", "🪨", 470, 340), Thing("mushroom", "brown-mushroom", 810, 340),
                Spot("hole", -100, -250, 380, 300, Pic("🕳️", -100, -235, 400).Floating(), Pic("🕳️", -100, -120, 800).Floating(), new Instead { of = walks },
                    Friend("fox", -480, Pose.Cheer, 1.12f, -260).Feels(Feeling.Scared).Wobbles(14, .1f).Wobbles(14, .7f).Wobbles(14, 1.3f),
                    Friend("mouse", 0, Pose.Refuse, 1.2f, -320).InAHole(130).Feels(Feeling.Surprised).Comes(.4f), Pic("rim of a hole", -100, -120, 800)))).Or("🐌"),
            new QuestionPage("It likes dry places, and its arms are sharp!", "cactus", View(Place.Desert, Mood.Evening, 1.5f, 0, 40, Thing("stone", "🪨", -600, 430), Thing("camel", "🐪", 680, 520),
                Thing("cactus", "🌵", 40, 800, Pic("🌵", 40, -50, 800).Wobbles(5, .1f), Pic("🕶️", 40, 90, 330).Comes(.2f), Pic("🌺", 110, 320, 210).Comes(.5f)))).Or("🐍"),
            new("Who is looking for worms, low in the grass?", "blue bird", View(Place.Farm, Mood.Day, 1.4f, 200, 0, Near("oak", 620, -160, 1100), Spot("red bird", "red bird", 620, 250, 300), Thing("snail", "🐌", -640, 430),
                Spot("blue bird", 30, -260, 340, 340, Friend("🐦", 30, Pose.Stand, 1.1f, Feet), Friend("🐦", 30, Pose.Bow, 1.6f, Feet), Friend("🪱", -290, Pose.Cheer, .9f, Feet).Comes(.6f)))),
            new QuestionPage("Hold the string! It wants to fly high.", "kite", View(Place.Beach, Mood.Evening, 1.5f, 0, 60, small, Thing("teddy", "🧸", -190, 430), Thing("stone", "🪨", 290, 430),
                Thing("kite", "🪁", 740, 480, Pic("🪁", 740, -194, 480).Moves(-330, 130, .1f, .8f).Moves(-160, 300, 1, .9f), new Instead { of = small },
                    Friend("mouse", -680, Pose.PointUp, 1.3f, Feet).Moves(-560, -240, 1, .9f).Feels(Feeling.Surprised).Meant(), Cord(Color.White, 7, new(-354, 195), new(-250, 260)).Appears(1.9f)))).Or("⚽"),
            new QuestionPage("Whose nose can wash Fox?", "elephant", View(Place.Zoo, Mood.Day, 1.5f, 100, 40, dusty, Thing("snail", "🐌", -180, 350), Thing("mouse", "🐁", 830, 230),
                Thing("elephant", "🐘", 370, 740, Friend("🐘", 390, Pose.Cheer, 1.55f, Feet), Pic("jet of water", -147, 217, 850).Appears(.2f).Sounds("fx:splash", .2f),
                    new Instead { of = dusty }, Friend("fox", -610, Pose.Dance, 1.25f, Feet).Feels(Feeling.Laughs)))).Or("🐧"),
            new QuestionPage("Fox is wet. What can make him dry again?", "towel", View(Place.Bathroom, Mood.Night, 1.5f, 0, 40, wet, Thing("soap", "🧼", -130, 400), Thing("sponge", "🧽", 740, 400),
                Thing("towel", "towel", 310, 480, new Instead { of = wet }, Friend("fox", -590, Pose.Hold, 1.3f, Feet, "towel").Feels(Feeling.Laughs))).Bare()).Or("🪥"));
        // The end answers V1: Elephant stands as in HelloFromElephant, but the jet is 560 big and
        // not 950, and Fox has a shelter. That is why he can say he is still dry; with a longer
        // jet or another pose the line would be wrong. Sound and water both start at .5.
        return WithCounter(quiz, View(Place.Meadow, Mood.Evening, 1.4f, 0, 20, Friend("🐘", 480, Pose.Cheer, 1.75f, -430), Friend("fox", -500, Pose.Shelter, 1.05f, Feet).Feels(Feeling.Laughs).FacingRight(),
            Pic("jet of water", 66, 298, 560).Appears(.5f).Sounds("fx:splash", .5f)))
            .Ends("fox", "Hello, Elephant! Look, I'm still dry!");
    }
}
