/*
 * Builds three games: V6 asks who plays behind a lit sheet, V7 asks yes-or-no questions with a
 * funny outcome for both answers, and V8 asks riddles whose answers stand about at night, many of
 * them beside a cat. V6 and V8 turn rows of data into question pages, with a picture of the
 * choices first and a close-up after the answer. V8 ends in a concert, for which Boarded makes the
 * stage and Audience the cats. The list `cats` is shared by the helpers here and by the song in
 * V5, which picks from it by position.
 */
namespace Kestova.Camps;

// All the cats of the street come to the concert, one with each answer.
public sealed partial class C7_L07
{
    /// <summary>
    /// Height of the feet on the stage. The planks in Boarded are centred at -150 and 84 high, so
    /// their upper edge is at -108, and feet at -115 stand just inside it. Move the planks and this
    /// number has to follow.
    /// </summary>
    const float Boards = -115;

    /// <summary>
    /// The order counts. V5 takes `cats[1 + i % 2]` to get the black and the white one, and other
    /// places use `i % 3` with a fixed 3, so a shorter list would run out of range there.
    /// </summary>
    static readonly string[] cats = ["🐈", "black cat", "white cat"];

    /// <summary>
    /// Seats are filled from the middle outwards, right and left in turn: cat 0 sits at 90, cat 1
    /// at -90, cat 2 at 270, cat 3 at -270. `i / 2` is a whole-number division, which is what gives
    /// both cats of a pair the same distance. With ten cats the last pair sits at 810 and -810.
    /// </summary>
    static Node Audience(int all) => AsOne(Enumerable.Range(0, all).Select(i => Friend(cats[i % cats.Length], (i % 2 == 0 ? 1 : -1) * (90 + i / 2 * 180), Pose.Sit, .58f, -365)));

    /// <summary>
    /// Gives loose pieces from back to front: the front board, the planks, and then thirteen lamps
    /// in two colours by turns. A caller can spread them into a view or bind them with AsOne. New
    /// nodes are made at each call, so V8 can put up the stage twice without sharing nodes between
    /// its pages.
    /// </summary>
    static IEnumerable<Node> Boarded() =>
    [
        Box(0, -260, 1840, 200, 16, "#A9543C", "#7A3626"),
        Box(0, -150, 1900, 84, 20, "#EDB27C", "#B9774A"),
        .. SideBySide(13, 146).Select((x, lamp) => Oval(x, -168, 34, 34, lamp % 2 == 0 ? "#FFF3B8" : "#FFD0E2", lamp % 2 == 0 ? "#FFD23F" : "#FF8FB8")),
    ];

    /// <summary>
    /// `x` moves the whole row, and `step` is the distance from cat to cat. The kinds repeat after
    /// the end of `cats`, so a row of three shows one of each and a row of two has no white cat.
    /// </summary>
    static Node Fans(float x, int all, Pose pose = Pose.Sit, float size = .8f, float step = 250) => AsOne(SideBySide(all, step).Select((at, i) => Friend(cats[i % cats.Length], x + at, pose, size)));

    // At night a lamp stands behind the washing, and one sees only their shadows.
    public Node V6()
    {
        (string Line, string Answer, string Reply, Place Place, Mood Hour, string[] Three, Clip Sound, Node[] Then)[] asked =
        [
            ("Chick-a-chick! Who is shaking the maracas?", "maracas", "It's Mouse, and the chicks are dancing.", Place.Farm, Mood.Evening, ["violin", "trumpet", "maracas"], "fx:knock",
                [Friend("mouse", 0, Pose.Carry, 1.5f, holds: Maracas).Wobbles(8, .1f).Wobbles(8, .8f), Friend("🐥", -600, Pose.Cheer, 1), Friend("🐥", 600, Pose.Cheer, 1)]),
            ("Toot, toot! Who is playing the trumpet?", "trumpet", "Good evening, Rabbit. Good evening, Bee!", Place.Meadow, Mood.Evening, ["trumpet", "banjo", "drum"], "tune@tuba:C5:0.2 E5:0.2 G5:0.2 C6:0.6",
                [Friend("rabbit", 160, Pose.PlayTheTrumpet, 1.4f), Friend("🐝", -500, Pose.Cheer, 1, 60).Bobs(60, 60, .2f).Bobs(60, 60, 1)]),
            ("La, la! Who is playing the violin?", "violin", "It's Mei, and the frog knows the song.", Place.Garden, Mood.Night, ["maracas", "violin", "accordion"], "tune@pad:E5:0.4 G5:0.4 C6:0.8",
                [Friend("mei", -200, Pose.PlayTheViolin, 1.45f), Friend("🐸", 500, Pose.Sing, 1)]),
            ("Honk! It opens and shuts like a book. Who has it?", "accordion", "Panda has it, and I can't read.", Place.Street, Mood.Night, ["accordion", "trumpet", "banjo"], "tune@accordion:C4+E4:0.4 F4+A4:0.6",
                [WithAccordion(-230, 1.4f).Wobbles(6, .1f).Wobbles(6, .8f), Friend("owl", 480, Pose.Ears, 1.15f)]),
            ("Plink, plonk! It's as round as the moon. Who has it?", "banjo", "It's Fox with his banjo.", Place.Hills, Mood.Night, ["violin", "maracas", "banjo"], "tune@ukulele:C5:0.2 E5:0.2 G5:0.2 E5:0.2 C5:0.5",
                [Pic("🌕", 430, 200, 480), Friend("fox", -200, Pose.PlayTheGuitar, 1.45f, holds: Banjo)]),
        ];
        // What they play is nearer to the sheet than they are.
        static Node Behind(string what, float x)
        {
            // `at` and `y` say where the thing hangs, with `at` counted from the player's own `x`:
            // on a sheet at -620 the banjo is drawn at -600. The last arm serves "drum", but it
            // also takes whatever name is not listed, so a misspelt choice shows Bear with his
            // drum and raises no error.
            var (player, thing, at, y, size) = what switch
            {
                "banjo" => (Doing("fox", Pose.PlayTheGuitar, Banjo), Banjo, 20, -110, 430),
                "maracas" => (Doing("mouse", Pose.Stand), Maracas, 0, -130, 330),
                "accordion" => (Doing("panda", Pose.Stand), Accordion, 0, -130, 400),
                "violin" => (Doing("mei", Pose.PlayTheViolin), "🎻", 60, -40, 340),
                "trumpet" => (Doing("rabbit", Pose.PlayTheTrumpet), "🎺", -130, 30, 270),
                _ => (Doing("bear", Pose.Drum), (Sprite)TheDrum, 0, -180, 350),
            };
            // The order makes the layers: the sheet, its two pegs, the player, and the thing last.
            // The player's colour is partly see-through and the thing's is not, so the instrument
            // stays the darkest shape and can be made out where the two overlap.
            return AsOne(
                Cut("M -275 -370 Q 0 -340 275 -370 L 285 350 Q 200 372 140 352 T 0 352 T -140 352 T -285 350 Z", 0, "#FFF6D2", "#FFC965").At(x, 20),
                AsOne(SideBySide(2, 500).Select(at => Box(x + at, 385, 22, 70, 8, "#C98E5C"))),
                Named("shadow", Pic(player, x, -50, 540).Lit("#7A4A2C99")), Named("shadow", Pic(thing, x + at, y, size).Lit("#5A2E1E")));
        }
        // Makes one page from each row of `asked`. The word in Answer must also be one of the
        // Three, since those words name the spots. Zip stops at the shorter side, so a fourth word
        // would be dropped in silence. The cord comes before the sheets and so lies behind them,
        // and the close-up keeps the place and hour of its question.
        return AskOnPages(Place.Street, "owl", [.. asked.Select((a, i) => new QuestionPage(a.Line, a.Answer, View(a.Place, a.Hour, 1.3f,
            [
                Cord("#8A5A3C", 10, new(-1000, 430), new(-610, 395), new(0, 385), new(610, 395), new(1000, 430)).Sounds(a.Sound, 2.6f),
                .. a.Three.Zip(SideBySide(3, 620), (what, x) => Spot(what, x, 20, 560, 720, Behind(what, x), [])),
            ]), a.Reply).Then(Close(a.Place, a.Hour, a.Then)))]);
    }

    // Whatever the child says is right, and something happens.
    public Node V7()
    {
        // Lets the pieces down by 130 together, while the place behind them stays. So heights
        // written in the pages below are not the final ones: a friend at -180 ends at -310.
        static Node At(Place place, float zoom, params IEnumerable<IPiece?> with) => View(place, zoom, 0, 60, AsOne(with).At(0, -130));
        // Common floor for the pages below, before At lowers it. Some larger figures take `y - 30`
        // or `y - 60`, which puts their feet lower and makes them look nearer.
        const float y = -180;
        // A page holds its question and picture, then the words and pictures for "Yes!", then
        // those for "No!". Neither is marked as wrong, so both need an ending. On the drum page
        // the cups jump by turns: cup 0 goes to 260 and cup 1 to 350, both spread by 15 percent
        // sideways, then they land at 90 and jump once more, tipped by -25 or 25. Each cup starts
        // a tenth later than the one before it.
        return Offer.ChooseOnPages(new C7_L07_V7(), Place.Room, "Yes!", "No!",
            new("Do you play the piano?",
                At(Place.LivingRoom, 1.3f, Friend("pip", -430, Pose.Ask, 1.2f, y), Pic(Piano, 190, 70, 620)),
                "Wonderful! Even the goldfish is dancing.",
                [At(Place.LivingRoom, 1.3f, Friend("pip", -230, Pose.PlayThePiano, 1.1f, y), Pic("🐠", 400, 130, 330).Bobs(0, 90, .2f).Bobs(0, 90, 1.1f), Pic("🎶", 130, 360, 230))],
                "Then the cat can sleep on it.",
                [At(Place.LivingRoom, 1.5f, Pic(Piano, 0, 10, 700), Pic("sleeping-cat", 0, 215, 480))]),
            new("Do you play the drum?",
                At(Place.Street, 1.3f, Friend("pip", -430, Pose.Point, 1.2f, y).FacingRight(), Pic(TheDrum, 210, 80, 540)),
                "Boom! The cups are jumping off the table.",
                [At(Place.Kitchen, 1.3f,
                    [Friend("pip", -330, Pose.Drum, 1.1f, y), Table(400, y, 700, 190),
                        .. SideBySide(4, 165).Select((x, i) => Pic("☕", 400 + x, 90, 170).Moves(400 + x * 1.15f, 260 + i % 2 * 90, .2f + i * .1f, .3f).Moves(400 + x, 90, .7f + i * .1f, .3f).Moves(400 + x * 1.15f, 300 - i % 2 * 80, 1.3f, .3f).Turns(i % 2 * 50 - 25, 1.3f, .3f))])],
                "Your neighbours love you!",
                [At(Place.Street, 1.3f, Friend("grandma", -330, Pose.Cheer, 1, y), Friend("grandpa", 330, Pose.Hold, 1, y, "💐"), Pic("❤️", 0, 330, 230))]),
            new("Do you have a banjo at home?",
                At(Place.Room, 1.4f, Friend("fox", -380, Pose.Ask, 1, y), Pic(Banjo, 260, 90, 560).Floating()),
                "Plink! Bring it tomorrow.",
                [At(Place.Room, 1.4f, Friend("fox", 0, Pose.PlayTheGuitar, 1.15f, y, Banjo), Pic("🎶", 360, 330, 230))],
                "No problem. Take a frying pan!",
                [At(Place.Kitchen, 1.4f, Friend("fox", 0, Pose.PlayTheGuitar, 1.15f, y, "frying-pan"), Table(560, y, 420, 190), Pic("🍳", 560, 90, 240))]),
            new("Do you sing in the bath?",
                At(Place.Bathroom, 1.2f, Friend("rabbit", -480, Pose.Ask, .9f, y), Pic("🛁", 200, 30, 640).Floating()),
                "La, la, splash!",
                [At(Place.Bathroom, 1.5f, Friend("rabbit", 30, Pose.Sing, .95f, -60).Meant(), Pic("🛁", 0, -10, 760).Floating(), Pic("💦", -430, 260, 230), Pic("💦", 430, 260, 230))],
                "Then the duck must sing alone.",
                [At(Place.Bathroom, 1.5f, Pic("rubber-duck", 30, 230, 330).Bobs(0, 30, .3f), Pic("🛁", 0, -10, 760), Pic("🎵", 330, 380, 190))]),
            new("Do you practise every day?",
                At(Place.Classroom, 1.3f, Pic("music-stand", -330, 60, 540).Floating(), Friend("mei", 80, Pose.PlayTheViolin, 1.4f, y - 30)),
                "Look, a star for you!",
                [At(Place.Classroom, 1.3f, Pic("music-stand", -560, 60, 540).Floating(), Friend("mei", -150, Pose.PlayTheViolin, 1.4f, y - 30), Pic("⭐", 480, 160, 400).Turns(360, .2f, 1))],
                "Five minutes a day is a good start.",
                [At(Place.Classroom, 1.3f, Pic("music-stand", -480, 0, 400), Friend("mei", -200, Pose.PlayTheViolin, 1, y), Clock(12, 5, 430, 130, 520))]),
            new("Can you whistle?",
                At(Place.Garden, 1.3f, Friend("bear", -130, Pose.Stand, 1.45f, y - 60).Feels(Feeling.Drinks)),
                "Now three dogs are at the door!",
                [At(Place.Garden, 1.3f, [Near("open cottage", 0, 130, 1100), .. SideBySide(3, 430).Select((x, i) => Friend("🐕", x, Pose.Cheer, .95f, y - 80).Bobs(0, 60, .2f + i * .2f))])],
                "<by=bear>Fffff … me neither!",
                [At(Place.Garden, 1.5f, Friend("bear", 130, Pose.Stand, 1.45f, y - 60).Feels(Feeling.Drinks), Pic("💨", -260, 190, 330).Moves(-480, 200, .3f, 1.4f))]));
    }

    // What is asked for stands about at night, and a cat minds each thing.
    static Node Look(string what, int i, float x, float y) => what switch
    {
        "neighbours" => AsOne(Friend("grandma", x - 110, Pose.Stand, .85f, y), Friend("grandpa", x + 110, Pose.Stand, .85f, y)),
        "practise" => AsOne(Pic("music-stand", x - 150, y + 190, 400), Friend("mei", x + 70, Pose.PlayTheViolin, 1, y)),
        "fox and rabbit" => AsOne(Friend("fox", x - 110, Pose.Stand, .85f, y), Friend("rabbit", x + 110, Pose.Stand, .85f, y)),
        "bear and panda" => AsOne(Friend("bear", x - 110, Pose.Stand, .8f, y), Friend("panda", x + 110, Pose.Stand, .8f, y)),
        "pip and mouse" => AsOne(Friend("pip", x - 110, Pose.Stand, .95f, y), Friend("mouse", x + 110, Pose.Stand, 1, y)),
        "sleep" => Friend("mei", x + 10, Pose.SleepInBed, .72f, y),
        "eat" => Friend("mei", x, Pose.Eat, 1, y, "🍕"),
        "read" => Friend("mei", x, Pose.Read, 1, y),
        _ => AsOne(Friend(cats[i % cats.Length], x - 125, Pose.Sit, 1.05f, y),
            Pic(what switch { "banjo" => Banjo, "maracas" => Maracas, "accordion" => Accordion, "violin" => "🎻", "trumpet" => "🎺", "piano" => Piano, _ => TheDrum }, x + 115, y + 165, 350).Floating()),
    };

    // Cats know the best places.
    public Node V8()
    {
        // Shared by the choices and by what they stand on. Bench, armchair, rug and windows use
        // the same `step` as the spots, so there is one under or behind each choice. Both are
        // constants, which is why the static local functions below may use them.
        const float step = 460, small = .86f;
        // `y` is the height on which the four things stand, and `under` is drawn before them. It
        // may be null, as on the farm page, where they stand on the bare ground. `answer` must be
        // one of the words in `four`.
        static QuestionPage Asked(Backdrop place, float y, Node? under, string line, string answer, string reply, string[] four, Node then)
        {
            // Taken once and kept, because zoom, sideways shift and the choice of cats must come
            // from the same number. A turn of 4 gives a zoom of 1.35 and a shift of -150; a turn
            // of 5 gives 1.5 and 150.
            var turn = NextQuestion();
            // Look draws at 0, 0, and the result is made smaller first and moved afterwards, so
            // the shrinking does not pull the feet off `y`. A spot is 440 wide and the step is
            // 460, which leaves 20 between neighbours. Adding `turn` to `i` lets other cats come
            // first on the next page. Look shows a cat with the drum for a name it does not know.
            return new QuestionPage(line, answer,
                View(place, 1.2f + turn % 3 * .15f, turn % 2 * 300 - 150, 50,
                [
                    under,
                    .. four.Zip(SideBySide(4, step)).Select((spot, i) => Spot(spot.First, spot.Second, y + 170, 440, 400, AsOne(Look(spot.First, i + turn, 0, 0)).Sized(small).At(spot.Second, y), [])),
                ]), reply).Then(then);
        }
        // Four copies of one piece of furniture, shrunk like the things on it: a bench of 620
        // becomes about 533. The step is not shrunk, so they stay in line with the spots. Within
        // V8 this name hides the On with which V3 ends.
        static Node On(Sprite thing, float size, float y) => AsOne(SideBySide(4, step).Select(x => Pic(thing, x, y, size * small)));
        // Tiles, and the moon is near.
        static Node Roof() => AsOne([Pic("🌕", 560, 250, 420), Box(0, -420, 2000, 440, 0, "#8F3F3A"), .. Enumerable.Range(0, 3).Reverse().SelectMany(row => SideBySide(15, 140).Select(x => Box(x + row % 2 * 70, -260 - row * 95, 134, 170, 60, "#E27B5C", "#B5503F")))]);
        // The wall comes first, then nine dark lines across it, and the windows last, so no line
        // runs over a window. They are 410 wide at a step of 460, with 50 of wall between them.
        static Node Wall() => AsOne([Box(0, 0, 1980, 1100, 0, "#7C6BB0", "#4E4482"), .. SideBySide(9, 122).Select(y => Box(0, y, 1980, 8, 0, "#4E4482")), .. SideBySide(4, step).Select(x => Window(x, 30, 410, 620))]);
        // As long as the street.
        static Node Low(Color stone) => AsOne([Box(0, -360, 2000, 300, 0, stone.Darker(.25f)), .. Enumerable.Range(0, 2).SelectMany(row => SideBySide(9, 240).Select(x => Box(x + row * 120, -330 - row * 105, 228, 94, 16, stone, stone.Darker(.12f)))), Box(0, -230, 2000, 70, 14, stone.Lighter(.3f), stone)]);
        // The height given to Asked follows the upper edge of what lies under the things. The
        // roof's top row is centred at -260 and 170 high, so it ends at -175, and the things stand
        // at -190. The low wall ends at -195, and there they stand at -215. Change the height of
        // one of these and the number in its question must change too. There are ten questions,
        // which the ending counts on.
        var quiz = AskOnPages(Place.Street, "mouse",
            Asked(new(Place.Park, Mood.Evening), -250, On("scenery/bench", 620, -280), "Two sticks make it speak.", "drum", "Boom! One cat is awake.", ["accordion", "drum", "trumpet", "violin"],
                Close(Place.Park, Mood.Evening, Friend("bear", -330, Pose.Drum, 1.35f), Friend("🐈", 440, Pose.Cheer, 1.3f).Feels(Feeling.Surprised))),
            Asked(new(Place.Street, Mood.Night), -215, Low("#8E86B8"), "It's golden, and it plays when you blow.", "trumpet", "Toot! Two cats want to sing with her.", ["trumpet", "maracas", "piano", "banjo"],
                Close(Place.Street, Mood.Night, Friend("rabbit", -400, Pose.PlayTheTrumpet, 1.35f), Fans(440, 2, Pose.Sing, 1.1f, 420))),
            Asked(new(Place.Garden, Mood.Evening), -340, Near("sunflowers", 760, -150, 900), "They're full of seeds, and you shake them.", "maracas", "Help! Three cats want to play with me.", ["drum", "violin", "maracas", "piano"],
                Close(Place.Garden, Mood.Evening, Friend("mouse", -560, Pose.Carry, 1.2f, holds: Maracas).Feels(Feeling.Scared).Trembles(), Fans(300, 3, Pose.Cheer, 1, 340))),
            Asked(new(Place.Hills, Mood.Night), -190, Roof(), "It has four strings and a bow.", "violin", "Four cats are crying. It's so beautiful!", ["piano", "violin", "drum", "banjo"],
                Close(Place.Hills, Mood.Evening, Friend("mei", -520, Pose.PlayTheViolin, 1.3f), AsOne(SideBySide(4, 270).Select((at, i) => AsOne(Friend(cats[i % 3], 320 + at, Pose.Sit, .85f).Feels(Feeling.Cries), Pic("💧", 270 + at, -60, 70).Moves(250 + at, -210, .2f, .9f), Pic("💧", 370 + at, -60, 70).Moves(390 + at, -210, .5f, .9f)))))),
            Asked(new(Place.Market, Mood.Evening), -215, Low("#D9976A"), "Panda hugs it, and it says honk.", "accordion", "Honk! There's a cat in it.", ["accordion", "banjo", "maracas", "trumpet"],
                Close(Place.Market, Mood.Evening, Friend("panda", -500, Pose.Head, 1.25f).Feels(Feeling.Surprised), Friend("🐈", 260, Pose.Cheer, 1, 110).Floating().Meant(), Pic(Accordion, 260, -110, 700).Floating())),
            Asked(new(Place.Street, Mood.Night), -270, Wall(), "They live next door, on the other side of the wall.", "neighbours", "Now they're awake, and they have milk for all the cats.", ["fox and rabbit", "bear and panda", "neighbours", "pip and mouse"],
                Close(Place.Street, Mood.Night, Friend("grandma", -620, Pose.Clap, 1.15f).Wears(Clothes.Pyjamas), Friend("grandpa", -250, Pose.Clap, 1.15f).Wears(Clothes.Pyjamas), Fans(430, 3, Pose.Cheer, .8f, 270), AsOne(SideBySide(3, 270).Select(x => AsOne(Pic("plain-bowl", 430 + x, -330, 190), Oval(430 + x, -288, 128, 36, "#FFFFFF", "#EEF3FA")))))),
            Asked(new(Place.LivingRoom, Mood.Evening), -250, On("armchair", 600, -175), "It has black and white keys.", "piano", "And a black and a white cat.", ["trumpet", "piano", "violin", "drum"],
                Close(Place.Theatre, Mood.Day, Pic(Piano, 0, 10, 900), Friend("black cat", -200, Pose.Sit, 1, 10).Floating().Meant(), Friend("white cat", 200, Pose.Sit, 1, 10).Floating().Meant())),
            Asked(new(Place.Farm, Mood.Evening), -340, null, "It's as round as a frying pan, and it has strings!", "banjo", "And it's a soft bed, says the cat.", ["banjo", "trumpet", "accordion", "maracas"],
                Close(Place.LivingRoom, Mood.Night, Pic(Banjo, -60, -40, 960).Floating(), Friend("🐈", -200, Pose.Sleep, 1.1f, -150).Floating().Meant(), Pic("💤", 60, 200, 230))),
            Asked(new(Place.Room, Mood.Evening), -350, On("scenery/rug", 600, -350), "Mei plays the same song every day. What is she doing?", "practise", "She's practising, and the cats are asleep.", ["eat", "sleep", "practise", "read"],
                Close(Place.Room, Mood.Evening, Pic("music-stand", -660, -60, 560), Friend("mei", -250, Pose.PlayTheViolin, 1.25f), Fans(440, 3, Pose.Sleep, .75f, 330))),
            Asked(new(Place.Street, Mood.Evening), Boards, AsOne(Boarded()), "Everybody in the band wants it. Boom!", "drum", "Too late! The cats have got it.", ["piano", "drum", "neighbours", "banjo"],
                Close(Place.Meadow, Mood.Evening, Pic(TheDrum, 0, -75, 760), Friend("🐈", 0, Pose.Cheer, 1, 20).Floating().Meant().Bobs(0, 50, .2f).Bobs(0, 50, .9f), Friend("black cat", -560, Pose.Cheer, 1.1f), Friend("white cat", 560, Pose.Cheer, 1.1f))));
        // Ten cats sit here for the ten questions above, and Mouse says "Ten cats!" as well. If a
        // question is added or taken away, the number given to Audience and the spoken line must
        // both change. The stage is spread in first, so Mouse stands in front of it, and the cats
        // come last, nearest to the viewer.
        return WithCounter(quiz, View(Place.Street, Mood.Evening, 1.2f, -60, 60, [.. Boarded(), Friend("mouse", 0, Pose.Stand, 1.2f, Boards, Maracas).Meant().Feels(Feeling.Scared), Audience(10)]))
            .Ends("mouse", "Ten cats! I'll play very quietly now.");
    }
}
