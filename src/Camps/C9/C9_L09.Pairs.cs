/*
 * Builds three scenes about comparing, each from a table whose rows hold the sentences and
 * pictures of one question. A table is unfolded into lists for the scene's script and into
 * pictures, so a row's position is what joins them, and reordering one list alone would pair words
 * with foreign pictures. Small components then follow the script frame by frame: one watches the
 * text in the gap and lets the waiting picture go on, and one hangs up three of the letters. Two
 * more colour a balloon by its button's number and light candles by a hidden number.
 */
using static Kestova.Camps.Answering;
using static Kestova.Lessons.Pages;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Two stand on one ground, and one sees at once who is taller, faster or older. Snail gets a lift wherever she can.
public sealed partial class C9_L09
{
    // Feet stand just above the words, and to the right there is room for those one can choose.
    static Node Above(Backdrop place, float feet, params IEnumerable<IPiece?> with) => View(place, 1.5f, 0, feet + 330, Group("there", -175, feet - Ground * 1.1f, 0, 0, with).Sized(1.1f));

    // The picture waits for its word, and then goes on.
    static Node AboveWords(Backdrop place, Node[] waits, params Node[] then) => Above(place, -365, HappensWithWords.Until(AsOne(waits), then));

    /// <summary>
    /// The place is one in the whole picture, not on the carrier, so whoever moves a carrier has to
    /// move its rider too. Inside one AsOne, like the hare and Snail, they travel together.
    /// </summary>
    static Node Rider(float x, float y, float size = .3f) => Friend("snail", x, Pose.Cheer, size, y).Meant();

    /// <summary>
    /// The script closes the part at its tenth sentence, so the row without a word has to stay
    /// tenth and last. Its empty Word is the mark: it gets no words to tap and its halves are left
    /// blank. One more sentence before it needs a higher Closing in the script as well.
    /// </summary>
    public Node V3()
    {
        (string Heard, string Before, string Word, string Other, string After, Node Page)[] told =
        [
            ("Dad is two metres tall, and Mum isn't.", "Dad is", "taller", "wetter", "than Mum.", AboveWords(new(Place.Room),
                [Friend("dad", -330, Pose.Stand, 1.3f), Friend("mum", 330, Pose.Think, .9f)],
                Friend("dad", -330, Pose.Laugh, 1.3f), Scenic.Box(330, Ground + 24, 360, 50, 10, "#E5344B", "#B3263A"), Friend("mum", 330, Pose.Stand, .9f, Ground + 44).Feels(Feeling.Proud).Meant())),
            ("The bus does fifty, and the bike does ten.", "The bus is", "faster", "slower", "than the bike.", AboveWords(new(Place.Street),
                [Pic("🚌", 400, -90, 640).Moves(-330, -90, 0, 1.4f), Pic("🚲", 620, -190, 330).Moves(520, -190, 0, 1.4f)],
                Pic("🚌", -330, -90, 640).Moves(-1500, -90, .6f, 1.2f), Pic("💨", 60, -190, 300).Floating(), Pic("🚲", 520, -190, 330).Wobbles(8, .1f))),
            ("Frog needs a minute, and Snail needs a day.", "Snail is", "slower", "faster", "than Frog.", AboveWords(new(Place.River),
                [Friend("🐸", -330, Pose.Run, 1), Friend("snail", 430, Pose.Stand, 1.3f)],
                Friend("🐸", -300, Pose.Sleep, .9f), Friend("snail", 430, Pose.Stand, 1.3f).Moves(390, Ground, 0, 2))),
            ("Bear carries three boxes, and Fox carries one.", "Bear is", "stronger", "weaker", "than Fox.", AboveWords(new(Place.Street),
                [Friend("bear", -360, Pose.Cheer, .72f), .. Boxes(), Friend("fox", 400, Pose.Carry, .8f, holds: "📦").Feels(Feeling.Effort)],
                [Friend("bear", -360, Pose.Cheer, .72f).Feels(Feeling.Proud), .. Boxes(), Friend("fox", 400, Pose.SitOnTheGround, .8f).Feels(Feeling.Tired), Pic("📦", 90, -240, 200)])),
            ("Grandma is seventy, and Mum is forty.", "Grandma is", "older", "younger", "than Mum.", AboveWords(new(Place.LivingRoom),
                [Friend("grandma", -330, Pose.Wave, 1.15f), Friend("mum", 330, Pose.Wave, 1.15f)],
                Friend("grandma", -330, Pose.Dance, 1.15f), Friend("mum", 330, Pose.SitOnTheGround, 1.15f).Feels(Feeling.Tired))),
            ("The lamb is one, and the sheep is six.", "The lamb is", "younger", "older", "than the sheep.", AboveWords(new(Place.Farm),
                [Friend("🐑", -430, Pose.Stand, .6f), Friend("🐑", 260, Pose.Stand, 1.4f)],
                Friend("🐑", -430, Pose.Jump, .6f), Friend("🐑", 260, Pose.Sleep, 1.4f))),
            ("The bird flies over the roof.", "It's", "higher", "lower", "than the house.", AboveWords(new(Place.Hills),
                [Pic("🏠", 0, -110, 500), Pic("🕊️", 0, 330, 300).Floating().Bobs(0, 30, .3f)],
                Pic("🏠", 0, -110, 500), Pic("🕊️", 0, 330, 300).Floating().Moves(480, 370, .2f, 1.2f), Friend("snail", -480, Pose.Cheer, .9f))),
            ("Panda jumped into the puddle, and Fox didn't.", "Panda is", "wetter", "drier", "than Fox.", AboveWords(new(Place.Park),
                [Pic("puddle", -130, -305, 660).Floating(), Friend("panda", -170, Pose.Stand, 1.1f), Pic("💦", -440, 60, 260).Floating(), Friend("fox", 430, Pose.Laugh, 1.1f)],
                Pic("puddle", -130, -305, 660).Floating(), Friend("panda", -170, Pose.Dance, 1.1f), Pic("💦", 190, 60, 260).Floating(), Friend("fox", 430, Pose.Stand, 1.1f).Feels(Feeling.Surprised))),
            ("Duck hatched in March, and Pip hatched in May.", "Duck is", "older", "younger", "than Pip.", AboveWords(new(Place.Garden),
                [Friend("🦆", -330, Pose.Stand, 1.3f).OnFace(Pic("👓", 0, 0, 0), .02f, .7f), Pic("🦯", -90, -160, 420), Friend("pip", 400, Pose.Hold, .7f, holds: "🍼")],
                Friend("🦆", -330, Pose.Cheer, 1.3f).OnFace(Pic("👓", 0, 0, 0), .02f, .7f), Pic("🦯", -60, 160, 420).Floating().Turned(60), Friend("pip", 400, Pose.Drink, .7f, holds: "🍼"))),
            // Of Rabbit one sees only a streak.
            ("", "And you are getting", "", "", "faster and faster!", View(new(Place.Street, Mood.Evening), 1.7f, 0, -35, Pic("💨", 640, -150, 380).Floating(),
                AsOne(Enumerable.Range(0, 7).Select(i => Streak(i)).Reverse()).Moves(-260, 0, 0, 2), Friend("snail", 640, Pose.Cheer, .9f, -365))),
        ];
        const float line = -462;
        // The halves are 500 wide around -450 and 450, so they end at -200 and begin at 200, and
        // the plate of 380 fits between them. All begin empty: ShowNextCard writes the halves, and
        // a right tap fills the gap.
        Node before = Named("before", Text("", 68, -450, line, 500, weight: 800)), gap = Text("", 72, 0, 0, 370, color: Color.Green.Darker(.3f), weight: 800), after = Named("after", Text("", 68, 450, line, 500, weight: 800));
        // Two words for each picture; only one of them is true.
        Node[][] words = [.. told.Index().Where(t => t.Item.Word != "").Select(t => (t.Index % 2 == 0 ? new[] { t.Item.Other, t.Item.Word } : [t.Item.Word, t.Item.Other])
            .Select((word, i) => ItemNode(word, 400, 150, 740, 90 - i * 180)).ToArray())];
        // The clip gives the clue first and then the sentence with its gap: "Dad is two metres
        // tall, and Mum isn't. Dad is … than Mum." The last row is spoken whole, and its texts are
        // blank because the scene shows that sentence as one wide text, which filled halves would
        // cover.
        var part = new C9_L09_V3
        {
            sentences =
            [
                .. told.Select(t => new QuestionIsTwoPart
                {
                    _questionText1 = t.Word == "" ? "" : t.Before,
                    _questionText2 = t.Word == "" ? "" : t.After,
                    _answer = t.Word,
                    _questionAudio = Spoken(t.Word == "" ? $"{t.Before} {t.After}" : $"{t.Heard} {t.Before} … {t.After}"),
                }),
            ],
            itemObjs = [.. words.SelectMany(pair => pair)],
            putText = gap.Get<Label>(),
            extraText1 = before.Get<Label>(),
            extraText2 = after.Get<Label>(),
        };
        // A tap reports the name of its node. The script compares that with _answer and writes it
        // into the gap, so it must be the word itself. The true word is the lower one in rows 0,
        // 2, 4 and so on, and the upper one in the others.
        part.items = [.. part.itemObjs.Select(word => new TapItem { _identifier = word.Name })];
        foreach (var item in part.itemObjs) item["text"].Get<Label>()!.FontSize = 80;
        // Each list for WithEachQuestion needs ten entries. There are only nine plates and nine
        // pairs of words, so an empty AsOne() and the closing sentence fill the tenth place. A
        // plate lies exactly where "Image" is and marks the gap while ShowNextCard hides that. The
        // script looks up "text" and "Image" with ?., so under another name the gap would simply
        // no longer hide, without an error.
        return On(Place.Classroom, Scene(part,
            WithEachQuestion(told.Select(t => t.Page)).With(new FillsWithItsWord { gap = part.putText }),
            Box(0, -465, 2000, 160, 0, "#FFF6E0", "#F6E3BC"),
            WithEachQuestion([.. words.Select(_ => Box(0, line, 380, 108, 28, "#FFEFC0", "#F9DF98")), AsOne()]),
            before,
            after,
            Group("text", 0, line, 0, 0, Group("Image", 0, 0, 380, 108, new Shape { Color = "#FFE9A8", Radius = 28, Border = 6, BorderColor = Color.Yellow }, gap)),
            WithEachQuestion([.. words.Select(pair => Group("words", 0, 0, 0, 0, pair)), Text($"{told[^1].Before} {told[^1].After}", 76, 0, line, 1700, weight: 800)])));

        // The front rabbit is 0, and its copies follow 95 apart to the right, as the group runs to
        // the left. V3 reverses the list, so the solid one comes last, after the faint ones.
        static Node Streak(int behind)
        {
            var rabbit = Friend("rabbit", -60 + behind * 95, Pose.Run, 1.35f, -365);
            // The first copy gets .43, and each further one .07 less, down to .08 for the sixth.
            // An eighth would fall below zero.
            rabbit.Opacity = behind == 0 ? 1 : .5f - behind * .07f;
            return rabbit;
        }

        // Called for the waiting picture and again for the one after it, so each has its own boxes
        // at the same heights, 170, 268 and 366, and the stack doesn't jump between them.
        static Node[] Boxes() => [.. Enumerable.Range(0, 3).Select(i => Pic("📦", -360, 170 + i * 98, 150).Floating())];
    }

    /// <summary>
    /// A name such as "ant" ties everything together: it is the answer to a question, the key into
    /// says, the choice in Looks and the name given to a spot. A new animal needs its place in all
    /// of them.
    /// </summary>
    public Node V5()
    {
        const float a = -560, b = 40, c = 640;
        string[] story = Lines("Big animals are strong. | But look at this ant! | She carries a leaf that's bigger than she is.");
        var part = new C9_L09_V5 { intStr = story, initAudio = Spoken(string.Join(' ', story)) };
        // The last arm takes any other name, so a misspelt one would show an eagle here, while the
        // lookup in says would throw.
        static Node Looks(string who, float x) => who switch
        {
            "ant" => AsOne(Friend("🐜", x, Pose.Stand, .9f), Pic("huge leaf", x, 130, 620).Floating()),
            "elephant" => Friend("🐘", x, Pose.Stand, 1.75f),
            "hare" => Friend("🐇", x, Pose.Stand, .95f),
            "tortoise" => Friend("🐢", x, Pose.Stand, 1),
            _ => Friend("🦅", x, Pose.Fly, .85f, -60).Floating(),
        };
        // Both replies are kept for each animal, since it can be right on one page and wrong on
        // another: the hare is the answer on the third page, and a wrong choice on the first,
        // second and fifth.
        var says = new Dictionary<string, (string Right, string Wrong, string Voice)>
        {
            ["ant"] = ("Yes! For her size she's stronger than Bear.", "Put me down! I'm working.", "pip"),
            ["elephant"] = ("Right. He can lift a tree.", "No, but I heard you. I have big ears.", "bear"),
            ["hare"] = ("Yes, and she's gone already.", "No time, sorry!", "rabbit"),
            ["tortoise"] = ("Right. He's older than your grandpa.", "Ask me again in ten years.", "grandpa"),
            ["eagle"] = ("Yes, she can see the whole forest.", "No. Look lower! I'm up here.", "owl"),
        };
        (string Line, string Answer, Backdrop Place, string[] Three, Func<float, IEnumerable<Node>> Does)[] asked =
        [
            ("Who is tiny, but carries a leaf like a roof?", "ant", new(Place.Garden), ["hare", "ant", "elephant"],
                x => [AsOne(Friend("🐜", x, Pose.Stand, .9f), Pic("huge leaf", x, 130, 620).Floating(), Friend("snail", x + 20, Pose.Cheer, .5f, 195).Meant()).Bobs(0, 50, .1f),
                    // His is too heavy for him.
                    Friend("bear", x - 310, Pose.SitOnTheGround, .72f).Feels(Feeling.Tired), Pic("huge leaf", x - 320, 28, 400).Floating().Turned(10)]),
            ("Who is stronger than a tractor and loves peanuts?", "elephant", new(Place.Farm), ["elephant", "tortoise", "hare"], x => [Friend("🐘", x, Pose.Cheer, 1.4f), Pic("🌳", x - 10, 385, 300).Floating().Wobbles(6, .3f)]),
            ("Who is faster than the dog and has longer ears?", "hare", new(Place.Hills), ["hare", "tortoise", "elephant"], x =>
            [
                // The dog finds only her dust.
                Friend("🐇", x, Pose.Run, .95f).Moves(-1300, Ground, .1f, .4f), Pic("💨", x - 200, -200, 420).Floating().Mirrored().Comes(.3f), Friend("🐕", x + 1700, Pose.Run, 1).Moves(x + 130, Ground, .4f, .9f).Does(Pose.Lie, 1.5f),
            ]),
            ("Who was here before Grandpa was born?", "tortoise", new(Place.Park), ["eagle", "tortoise", "ant"], x => [Friend("🐢", x, Pose.Cheer, 1.1f), Pic("🎂", x, 190, 330).Floating().Comes(.1f)]),
            ("Who flies higher than the kites?", "eagle", new(Place.Mountains), ["hare", "elephant", "eagle"], x => [Friend("🦅", x, Pose.Fly, .9f, 0).Floating(), Pic("🪁", x + 60, -190, 300).Floating().Comes(.1f)]),
        ];
        // Zip lays a row's names over these from left to right: on the first page the hare at
        // -560, the ant at 40, the elephant at 640. It stops at the shorter list, so a fourth name
        // would be dropped silently.
        float[] at = [a, b, c];
        part.problems = [.. asked.Select(q => Ask(q.Line, q.Answer))];
        // The right ones come first: the same animal stands on several pages.
        var animals = asked.SelectMany(q => q.Three.Zip(at, (who, x) => (Page: q, Who: who, Spot: Spot(who, x, -90, 480, 560, Looks(who, x), who == q.Answer ? q.Does(x) : []))))
            .OrderByDescending(one => one.Who == one.Page.Answer).ToArray();
        // Fifteen cards for five pages. A descending sort by a bool puts true first and keeps the
        // order among equals, so the five right animals lead in the order of the questions, and
        // the ten others follow.
        part.Standing([.. animals.Select(one => (Card(one.Who, "", says[one.Who].Right, says[one.Who].Wrong, says[one.Who].Voice), one.Spot))]);
        // The script finds this light by its name and shows it during a reply, so each spot needs
        // one. It goes in at position 0, before what the spot already holds.
        foreach (var (_, _, spot) in animals) spot.Add(Later("signal", Group("", 0, -265, 0, 0, Pic("soft light", 0, 0, 420).Floating())), 0);
        var told = View(new(Place.Forest), 1.6f, 0, 60, Friend("🐘", 330, Pose.Cheer, 1.6f), Pic("🪵", 300, 330, 330).Floating(), AsOne(Friend("🐜", -480, Pose.Stand, 1), Pic("huge leaf", -480, 180, 820).Floating()));
        // It comes after the question pages in the scene and lies over them, so it must not take
        // their touches.
        told.Touchable = false;
        // Each page takes back its own three spots, and sorting by X turns the order of the cards
        // into left to right again. The story's picture leaves after 1 + the clip's length,
        // because EndTutorial waits one second before it tells the story; if that wait changes,
        // this number has to follow.
        return On(Place.Forest, Scene(part,
            WithEachQuestion(asked.Select((q, i) => View(q.Place, 1.2f + i % 2 * .2f, 0, 30, animals.Where(one => one.Page == q).OrderBy(one => one.Spot.Position.X).Select(one => one.Spot)))),
            // Nobody is asked yet.
            told.Leaves(1 + part.initAudio.Length)));
    }

    /// <summary>
    /// The pieces are joined with no space added, so the spaces belong to them: "The hare is " +
    /// "f" + "aster than the dog." Without the one at the end, the words would run together.
    /// </summary>
    public Node V9()
    {
        (string Before, string Letter, string After, Node Page)[] asked =
        [
            ("The elephant is bi", "g", "ger than the mouse.", Lift(new(Place.Zoo),
                [Friend("🐘", -300, Pose.Stand, 1.5f), Friend("🐁", 400, Pose.Stand, .7f)],
                Friend("🐘", -300, Pose.Stand, 1.5f), Friend("🐁", 400, Pose.Cheer, .7f), Rider(-250, 110, .45f))),
            ("The hare is ", "f", "aster than the dog.", Lift(new(Place.Meadow),
                [Friend("🐇", -330, Pose.Run, 1.2f), Friend("🐕", 430, Pose.Run, 1.1f)],
                AsOne(Friend("🐇", -330, Pose.Run, 1.2f), Rider(-270, 75, .4f)).Moves(-40, 0, .2f, 2), Friend("🐕", 430, Pose.Sleep, 1.1f))),
            ("The snail is slow", "e", "r than the frog.", Lift(new(Place.Garden),
                [Friend("snail", -330, Pose.Stand, 1.4f), Friend("🐸", 330, Pose.Stand, .95f)],
                Friend("snail", -330, Pose.Stand, 1.4f).Moves(-310, Ground, 0, 3), Friend("🐸", 330, Pose.Run, .95f).FacingRight().Moves(390, Ground, .1f, 1.6f), Pic("💨", 60, -220, 260).Floating().Comes(.2f))),
            ("The giraffe is t", "a", "ller than the horse.", Lift(new(Place.Zoo, Mood.Evening),
                [Pic("giraffe stands", -260, 70, 880), Friend("🐎", 400, Pose.Stand, .7f)],
                Pic("giraffe stands", -260, 70, 880), Friend("🐎", 400, Pose.Cheer, .7f), Rider(-160, -60, .45f))),
            ("Grandpa is o", "l", "der than Jun.", Lift(new(Place.Park),
                [Friend("grandpa", -300, Pose.Wave, .9f), Friend("jun", 330, Pose.Wave, .65f)],
                Friend("grandpa", -300, Pose.Stand, .9f).Feels(Feeling.Surprised), Friend("jun", 330, Pose.Laugh, .65f), Rider(-300, 185, .4f))),
            ("The chick is ", "y", "ounger than the hen.", Lift(new(Place.Farm),
                [Friend("🐥", -330, Pose.Stand, .7f), Friend("🐔", 300, Pose.Stand, 1.4f)],
                Friend("🐥", -130, Pose.Cheer, .7f), Friend("🐔", 300, Pose.Sit, 1.4f), Rider(300, 205, .4f))),
            ("Bear is st", "r", "onger than Fox.", Lift(new(Place.Forest),
                [Friend("bear", -330, Pose.Carry, .9f, holds: "🪨"), Friend("fox", 360, Pose.Carry, .9f, holds: "🪶").Feels(Feeling.Effort)],
                Friend("bear", -330, Pose.Carry, .9f, holds: "🪨").Feels(Feeling.Proud), Friend("fox", 360, Pose.SitOnTheGround, .9f).Feels(Feeling.Tired), Rider(-330, 205, .4f))),
            ("The kite is h", "i", "gher than the tree.", Lift(new(Place.Hills),
                [Pic("🌳", -300, -70, 600), Pic("🪁", 160, 210, 330).Floating().Wobbles(10, .4f), Friend("pip", 430, Pose.PointUp, 1)],
                Pic("🌳", -300, -70, 600), AsOne(Pic("🪁", 160, 210, 330).Floating(), Rider(150, 160, .4f)).Wobbles(6, .4f), Friend("pip", 430, Pose.Jump, 1))),
            ("The fish is l", "o", "wer than the boat.", Lift(new(Place.Sea),
                [Pic("⛵", 0, 200, 520).Floating(), Flat("sea", 0, -230, 2500, 460, "#5DB5F2", 0), Pic("🐠", -160, -160, 330).Floating().Bobs(60, 0, .4f, .8f)],
                AsOne(Pic("⛵", 0, 200, 520).Floating(), Rider(-110, 85, .45f)).Wobbles(4, .4f), Flat("sea", 0, -230, 2500, 460, "#5DB5F2", 0), Pic("🐠", -160, -160, 330).Floating().Moves(420, -160, 0, 2))),
            ("The ice is col", "d", "er than the water.", Lift(new(Place.Snow),
                [Pic("🧊", -330, -110, 480), Pic("🥛", 330, -130, 430)],
                Pic("🧊", -330, -110, 480), Pic("🥛", 330, -130, 430), Friend("snail", -330, Pose.Stand, .7f, 90).Feels(Feeling.Surprised).Meant())),
        ];
        var wrong = WrongSign(80);
        // Five rows of two make ten letters, and the ten answers use each of them once.
        // ThreeLetters looks up the answer in btn_letter; one that isn't there would give -1 and
        // throw. A question's whole picture is in m_leftImg, and m_rightImg gets an empty node for
        // each, because the script demands as many there and switches both together.
        var part = new C9_L09_V9
        {
            question = [.. asked.Select(a => new QuestionIsTwoPart { _questionText1 = a.Before, _questionText2 = a.After, _answer = a.Letter })],
            row = 5,
            column = 2,
            btn_letter = ["a", "d", "e", "f", "g", "i", "l", "o", "r", "y"],
            m_leftImg = Group("pictures", 0, 0, World.Width, World.Height, asked.Select(a => Later(a.Page))),
            m_rightImg = Group("nothing more", 0, 0, 0, 0, asked.Select(_ => Later(AsOne()))),
            btn_Box = new Node("letters") { AnchorMin = new(.86f, .2f), AnchorMax = new(1, .8f), Size = Vector2.Zero },
            s_parent = Group("keys", 0, 0, World.Width, World.Height),
            letter_Btn = Group("letter", 0, 0, 0, 0,
                new Shape { Color = "#F3CD97", Radius = 26, Shadow = 10 },
                new Surface { Kind = -1 },
                Later(new Node("click_img") { With = { new Shape { Color = Color.Clear, Radius = 32, Border = 10, BorderColor = Color.Yellow, Touchable = false } } }.Fill()),
                new Node("BT_text") { With = { new Label("", 130) { Weight = 800, Touchable = false } } }.Fill(-6),
                wrong,
                new C_Btn_Sel { x_Obj = wrong }),
            m_text = Group("sentence", -78, 465, 0, 0,
                Group("Image", 0, 0, 68, 84,
                    new Shape { Color = "#FFE9A8", Radius = 18, Border = 5, BorderColor = Color.Yellow },
                    Named("Letter", Text("", 60, 0, 0, 68, color: Color.Green.Darker(.3f), weight: 800))),
                Half("ExtraTxt _1"),
                Half("ExtraTxt _2")),
        };
        var scene = WithCounter(On(Place.Playground, Scene(part,
            part.m_leftImg,
            part.m_rightImg,
            Box(-78, 465, 1080, 110, 34, "#FFF6E0", "#F6E3BC"),
            part.m_text,
            new FillsWithItsWord { gap = part.m_text["Image"]["Letter"].Get<Label>() },
            part.btn_Box,
            Box(828, -80, 40, 800, 16, "#C98E5C", "#8A5A3C"),
            part.s_parent,
            new ThreeLetters { part = part },
            Models(part.letter_Btn))), part);
        // It grows in the corner.
        foreach (var tree in scene.AllBelow<Growing>()) (tree.Node.Position, tree.Node.Zoom) = (new(-865, -370), .36f);
        return scene;

        // With every right letter somebody gives Snail a lift.
        static Node Lift(Backdrop place, Node[] waits, params Node[] then) => Above(place, -345, HappensWithWords.Until(AsOne(waits), then).At(75, 0));

        // The script finds the halves by name, and the space before the underscore belongs to it.
        // The x of 0 is only a start, as JoinUp measures each text and moves it for every
        // question.
        static Node Half(string name) => Named(name, Text("", 56, 0, 0, 1000, weight: 800));
    }
}

/// <summary>A picture below this goes on as soon as there is a word in the gap.</summary>
public sealed class FillsWithItsWord : Component
{
    public Label? gap;

    protected override void OnFrame()
    {
        // Asks whether the parent is shown, not the node itself: that one is switched off while
        // there is no word, and would never come on again. Pictures below a hidden parent are left
        // alone. Trim makes the " " of an open gap in C9_L09_V9 count as empty. ToArray ends the
        // search before Active is changed.
        foreach (var then in Node.AllBelow<Consequence>().Where(then => then.Node.Parent!.Shown).ToArray()) then.Node.Active = gap!.Text.Trim() != "";
    }
}

/// <summary>Of all letters three hang on the signpost: the right one and two others, in another order each time.</summary>
public sealed class ThreeLetters : Component
{
    public C9_L09_V9? part;

    (int, Node[]?) shown;

    protected override void OnFrame()
    {
        var (asked, keys) = (part!.l_idx, part.btn_sel);
        // There is nothing to hang before Init_Screen has made the buttons, nor after the last
        // question. Arrays are compared by reference, so new buttons after a Refresh are laid out
        // even when the question is still the same.
        if (keys.Length == 0 || asked >= part.question.Length || shown == (asked, keys)) return;
        shown = (asked, keys);
        var right = Array.IndexOf(part.btn_letter, part.question[asked]._answer);
        // For "g", index 4 of ten, this gives 4, 7 and 11 % 10 = 1, so "g", "o" and "d". With ten
        // keys the three always differ; with four, the steps 3 and 7 would meet on one key.
        int[] now = [right, (right + 3) % keys.Length, (right + 7) % keys.Length];
        foreach (var key in keys) key.Hide();
        foreach (var (i, letter) in now.Index())
        {
            // At question 0 the right letter has its top at .8 and the others at .6 and .4; at
            // question 1 it is at .6, and they are at .4 and .8. Each is .175 high in a step of
            // .2, which leaves .025 free.
            var (key, top) = (keys[letter], .8f - (i + asked) % now.Length * .2f);
            (key.AnchorMin, key.AnchorMax) = (new(.875f, top - .175f), new(.988f, top));
            key.Show();
        }
    }
}

/// <summary>On a balloon with a number: it has a colour of its own.</summary>
public sealed class BalloonColour : Component
{
    /// <summary>
    /// The number belongs to the button above and must be set before this starts. The colours come
    /// round again after Strong.Length numbers.
    /// </summary>
    protected override void OnStart() => Node.Get<Picture>()!.Sprite = Kit.Dyed("🟢", Strong[Node.Above<C_Btn_Sel>()!.idx % Strong.Length]);
}

/// <summary>The candles on a cake tell the hidden number: its hundreds are tall, and its tens are small.</summary>
public sealed class CandlesTellTheAge : Component
{
    public C9_L09_V8? part;
    public Node[] tens = [], ones = [];

    /// <summary>
    /// An answer of 347 lights three of tens and four of ones, and the 7 is not told. While the
    /// answer is 0 no candle is lit.
    /// </summary>
    protected override void OnFrame()
    {
        Light(tens, part!.answer / 100);
        Light(ones, part.answer / 10 % 10);
    }

    static void Light(Node[] candles, int count)
    {
        foreach (var (i, candle) in candles.Index())
        {
            candle.Active = i < count;
            // The lit candles are centred, 62 apart: three stand at -62, 0 and 62, two at -31 and
            // 31. In a longer row the height rises outwards, from -62 in the middle to about -59.4
            // at 62. A row of one keeps its own height.
            var x = (i - (count - 1) / 2f) * 62;
            // They stand round the edge.
            candle.Position = new(x, candles.Length == 1 ? candle.Position.Y : x * x / 1500 - 62);
        }
    }
}
