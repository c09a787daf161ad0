/*
 * Builds three musical activities and returns each as one Node: V6 and V8 ask which of three spots
 * fits a riddle, V7 takes yes or no. Each public method first makes its question pages with local
 * helpers, then hands them to AskOnPages or ChooseOnPages. The answers are plain words such as
 * "banjo", and the same word names the Spot, picks its drawing and stands as the page's answer, so
 * its spelling must agree in all these places. The helpers at the top draw the cats and the stage
 * for V8, and they share nothing but the fixed cats table.
 */
using static Kestova.Camps.CloseUps;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// All the cats of the street come to the concert, one with each answer.
public sealed partial class C7_L07
{
    /// <summary>
    /// The height for whoever stands on the stage that Concert draws. It belongs to the upper box
    /// there, at -150 and 84 high, so move both together or the friend floats or sinks.
    /// </summary>
    const float Boards = -115;

    /// <summary>
    /// Names that Friend understands. The helpers take them in turn by index modulo the length, so
    /// number 4 is "black cat" again and a row of three shows each kind once.
    /// </summary>
    static readonly string[] cats = ["🐈", "black cat", "white cat"];

    /// <summary>
    /// One cat of the audience. The number i only picks the kind and must not be negative, since a
    /// negative remainder would fall outside the table; the place comes from the caller.
    /// </summary>
    static Node Cat(int i, float x, bool comes = false)
    {
        // All cats of the audience share the height -355, well below Boards, so they sit in front
        // of the stage and not on it.
        var cat = Friend(cats[i % cats.Length], x, comes ? Pose.Cheer : Pose.Sit, .42f, -355);
        // Only a cat that is just coming hops; those already there keep still, so the eye finds
        // the new one.
        return comes ? cat.Bobs(0, 50, .1f) : cat;
    }

    /// <summary>
    /// Fills the row from the middle outwards, right and left in turn. The whole division i / 2
    /// gives both cats of a pair the same distance: 0 and 1 sit at 90 and -90, 2 and 3 at 270 and
    /// -270, 8 and 9 at 810 and -810. Neighbours are thus always 180 apart, and a larger audience
    /// never moves the cats already seated. With comes, only the last one cheers and hops.
    /// </summary>
    static Node Audience(int all, bool comes = false) => AsOne(Enumerable.Range(0, all).Select(i => Cat(i, (i % 2 == 0 ? 1 : -1) * (90 + i / 2 * 180), comes && i == all - 1)));

    /// <summary>
    /// The stage with its row of lamps in two colours by turns. The number i varies the view a
    /// little: the zoom goes 1.2, 1.3, 1.4 and starts again, and the next value switches between
    /// -60 and 60. What the caller passes comes last in the list, so it lies before the boards and
    /// lamps.
    /// </summary>
    static Node Concert(int i, Place place, params IEnumerable<IPiece?> with) => View(new(place, Mood.Evening), 1.2f + i % 3 * .1f, i % 2 * 120 - 60, 60,
    [
        Box(0, -260, 1640, 200, 16, "#A9543C", "#7A3626"),
        Box(0, -150, 1720, 84, 20, "#EDB27C", "#B9774A"),
        .. SideBySide(12, 142).Select((x, lamp) => Oval(x, -168, 34, 34, lamp % 2 == 0 ? "#FFF3B8" : "#FFD0E2", lamp % 2 == 0 ? "#FFD23F" : "#FF8FB8")),
        .. with,
    ]);

    /// <summary>
    /// A row of cats around x in one pose, joined to one Node so that it can stand as a single
    /// piece in a scene. The offsets from SideBySide are added to x, and step has to grow with size
    /// or the cats overlap.
    /// </summary>
    static Node Fans(float x, int all, Pose pose = Pose.Sit, float size = .8f, float step = 250) => AsOne(SideBySide(all, step).Select((at, i) => Friend(cats[i % cats.Length], x + at, pose, size)));

    // Everything stands on the wall where the cats sit at night. Some of them are early.
    static IEnumerable<Node> CatsWall(string[] three) =>
    [
        Box(0, -450, 2000, 260, 0, "#C98B6B", "#9A6248"), Box(0, -335, 2000, 50, 0, "#EDC09A", "#D29A74"),
        .. SideBySide(2, 610).Select((x, i) => Friend(cats[(three[0].Length + i) % cats.Length], x, Pose.Sit, .42f, -312)),
    ];

    // Each as large as a third of the stage.
    static Node Look(string what, float x) => what switch
    {
        "neighbours" => AsOne(Friend("grandma", x - 120, Pose.Stand, .95f), Friend("grandpa", x + 130, Pose.Stand, .95f)),
        "practise" => AsOne(Pic("music-stand", x - 160, -120, 420), Friend("mei", x + 90, Pose.Read, 1)),
        _ => Pic(what switch { "banjo" => Banjo, "maracas" => Maracas, "accordion" => Accordion, "violin" => "🎻", "trumpet" => "🎺", "piano" => "🎹", _ => "🥁" }, x, -60, 540).Floating(),
    };

    // In the evening one sees only their shadows on the curtains.
    public Node V6()
    {
        (string Line, string Answer, string Reply, string[] Three, Node Then)[] asked =
        [
            ("Who has a round moon on a long stick?", "banjo", "It's Fox with his banjo.", ["banjo", "accordion", "trumpet"],
                Close(Place.Hills, Mood.Night, Pic("🌕", 430, 200, 480).Floating(), Friend("fox", -200, Pose.PlayTheGuitar, 1.45f, holds: Banjo))),
            ("Who is shaking two eggs that want to dance?", "maracas", "Chick-a-chick! It's Mouse.", ["violin", "drum", "maracas"],
                Close(Place.Farm, Mood.Evening, Friend("mouse", 0, Pose.Carry, 1.5f, holds: Maracas).Wobbles(8, .1f).Wobbles(8, .8f), Friend("🐥", -600, Pose.Cheer, 1), Friend("🐥", 600, Pose.Cheer, 1))),
            ("Who opens and shuts a book that sings?", "accordion", "Panda and his accordion!", ["maracas", "accordion", "banjo"],
                Close(Place.Library, Mood.Evening, WithAccordion(-230, 1.4f).Wobbles(6, .1f).Wobbles(6, .8f), Friend("owl", 480, Pose.Ears, 1.15f))),
            ("Who is holding a little lady with a thin neck?", "violin", "Mei and her violin.", ["violin", "trumpet", "drum"],
                Close(Place.Garden, Mood.Night, Friend("mei", -200, Pose.PlayTheViolin, 1.45f), Friend("🐸", 500, Pose.Sing, 1))),
            ("Who is kissing a golden flower?", "trumpet", "Toot! Good evening, Rabbit.", ["banjo", "maracas", "trumpet"],
                Close(Place.Meadow, Mood.Evening, Friend("rabbit", 160, Pose.PlayTheTrumpet, 1.4f), Friend("🐝", -500, Pose.Cheer, 1, 60).Floating().Bobs(60, 60, .2f).Bobs(60, 60, 1))),
        ];
        // Who throws the shadow for an answer word. "drum" has no line of its own and falls to the
        // bear, as would any misspelt word, without an error. A new instrument needs a line here
        // and another in Behind.
        static Sprite Player(string what) => what switch
        {
            "banjo" => Doing("fox", Pose.PlayTheGuitar, Banjo),
            "maracas" => Doing("mouse", Pose.Cheer),
            "accordion" => Doing("panda", Pose.Stand),
            "violin" => Doing("mei", Pose.PlayTheViolin),
            "trumpet" => Doing("rabbit", Pose.PlayTheTrumpet),
            _ => Doing("bear", Pose.Drum),
        };
        // One lit window, built from back to front: brown frame, bright pane, the player's shadow,
        // then the instrument's. The order matters, for the pane would cover shadows placed before
        // it. Each instrument has its own shift and size to meet the player's hands or mouth, so a
        // changed pose in Player needs a new look here. A word unknown to the last switch adds no
        // instrument.
        static Node Behind(string what, float x) => AsOne(
            Box(x, 20, 560, 730, 22, "#8A5A3C", "#5E3A28"), Box(x, 20, 510, 680, 10, "#FFF0B8", "#FFC65C"), Dark(Player(what), x, -40, 540, .5f),
            // Before whoever plays them they are a little darker.
            what switch
            {
                "maracas" => Dark(Maracas, x, 225, 270), "accordion" => Dark(Accordion, x, -110, 400), "banjo" => Dark(Banjo, x + 20, -90, 420),
                "violin" => Dark("🎻", x + 60, -20, 340), "drum" => Dark("🥁", x, -160, 350), "trumpet" => Dark("🎺", x - 130, 50, 260), _ => null,
            });
        // Turns any picture into a shadow by colouring it black, at .5 for players and .9 for
        // instruments, so the instrument stands out against the body. It takes no touches itself,
        // which leaves them to the Spot around the window.
        static Node Dark(Sprite what, float x, float y, float size, float dark = .9f) => Group("shadow", x, y, size, size, new Picture(what) { Color = Color.Black.Fade(dark), Touchable = false });
        // Makes a page of each row. The five views go from -120 to 120 in steps of 60, so the
        // street seems to move on. Zip stops at the shorter side, so a fourth word in Three would
        // silently vanish, and the Answer must be one of the three. Windows 560 wide at steps of
        // 620 leave 60 between them. The closing scenes are already built with the table, before
        // any question is asked.
        return AskOnPages(Place.Street, "owl", [.. asked.Select((a, i) => new QuestionPage(a.Line, a.Answer, View(new(Place.Street, Mood.Night), 1.3f, i * 60 - 120, 60,
            a.Three.Zip(SideBySide(3, 620), (what, x) => Spot(what, x, 20, 560, 720, Behind(what, x), []))), a.Reply).Then(a.Then))]);
    }

    // Whatever the child says is right, and something happens.
    public Node V7()
    {
        // Joins the pieces and lowers them together by 130, so the heights in the pages below
        // count within this group. Change the shift here and not in single pieces, or friends and
        // things come apart.
        static Node At(Place place, float zoom, params IEnumerable<IPiece?> with) => View(new(place), zoom, 0, 60, AsOne(with).At(0, -130));
        // The common ground for friends and the kitchen table. The rabbit singing in the bath uses
        // -60 instead, to look out over the rim.
        const float y = -180;
        // Each page holds the question and its scene, then the reply and scenes for yes, then
        // those for no; swapped pairs would still compile. In the kitchen each cup jumps, returns
        // to its place at height 90 and jumps again. The starts are .1 apart, so the last cup, i =
        // 3, starts back at 1.0, takes .3 and lands at 1.3, just when all jump again. A fifth cup
        // would still be on its way.
        return Offer.ChooseOnPages(new C7_L07_V7(), Place.Room, "Yes!", "No!",
            new("Do you play the piano?",
                At(Place.LivingRoom, 1.3f, Friend("pip", -430, Pose.Ask, 1, y), Pic("🎹", 230, 30, 480).Floating()),
                "Wonderful! Even the goldfish dances.",
                [At(Place.LivingRoom, 1.3f, Friend("pip", -230, Pose.PlayThePiano, 1.1f, y), Pic("🐠", 400, 130, 330).Floating().Bobs(0, 90, .2f).Bobs(0, 90, 1.1f), Pic("🎶", 130, 360, 230).Floating())],
                "Then the cat can sleep on it.",
                [At(Place.LivingRoom, 1.5f, Pic("🎹", 0, -60, 560).Floating(), Pic("sleeping-cat", 0, 190, 430).Floating())]),
            new("Do you play the drum?",
                At(Place.Room, 1.2f, Friend("pip", -430, Pose.Point, 1, y).FacingRight(), Pic("🥁", 230, 20, 460).Floating()),
                "Boom! The cups jump off the table.",
                [At(Place.Kitchen, 1.3f, [Friend("pip", -330, Pose.Drum, 1.1f, y), Table(400, y, 700, 190), .. SideBySide(4, 165).Select((x, i) => Pic("☕", 400 + x, 90, 170).Floating().Moves(400 + x * 1.15f, 260 + i % 2 * 90, .2f + i * .1f, .3f).Moves(400 + x, 90, .7f + i * .1f, .3f).Moves(400 + x * 1.15f, 300 - i % 2 * 80, 1.3f, .3f).Turns(i % 2 * 50 - 25, 1.3f, .3f))])],
                "Your neighbours love you!",
                [At(Place.Street, 1.3f, Friend("grandma", -330, Pose.Cheer, 1, y), Friend("grandpa", 330, Pose.Hold, 1, y, "💐"), Pic("❤️", 0, 330, 230).Floating())]),
            new("Do you have a banjo at home?",
                At(Place.Room, 1.4f, Friend("fox", -380, Pose.Ask, 1, y), Pic(Banjo, 260, 90, 560).Floating()),
                "Plink! Bring it tomorrow.",
                [At(Place.Room, 1.4f, Friend("fox", 0, Pose.PlayTheGuitar, 1.15f, y, Banjo), Pic("🎶", 360, 330, 230).Floating())],
                "No problem. Take a frying pan!",
                [At(Place.Kitchen, 1.4f, Friend("fox", 0, Pose.PlayTheGuitar, 1.15f, y, "frying-pan"), Pic("🍳", 430, 60, 260).Floating())]),
            new("Do you sing in the bath?",
                At(Place.Bathroom, 1.2f, Friend("rabbit", -480, Pose.Ask, .9f, y), Pic("🛁", 200, 30, 640).Floating()),
                "La, la, splash!",
                [At(Place.Bathroom, 1.5f, Friend("rabbit", 30, Pose.Sing, .95f, -60).Meant(), Pic("🛁", 0, -10, 760).Floating(), Pic("💦", -430, 260, 230).Floating(), Pic("💦", 430, 260, 230).Floating())],
                "Then the duck must sing alone.",
                [At(Place.Bathroom, 1.5f, Pic("rubber-duck", 30, 230, 330).Floating().Bobs(0, 30, .3f), Pic("🛁", 0, -10, 760).Floating(), Pic("🎵", 330, 380, 190).Floating())]),
            new("Do you practise every day?",
                At(Place.Room, 1.3f, Pic("music-stand", -190, 0, 400).Floating(), Friend("mei", 130, Pose.Read, 1, y)),
                "Look, a star for you!",
                [At(Place.Room, 1.3f, Pic("music-stand", -330, 0, 400).Floating(), Friend("mei", -60, Pose.PlayTheViolin, 1, y), Pic("⭐", 480, 160, 400).Floating().Turns(360, .2f, 1))],
                "Five minutes are enough to begin.",
                [At(Place.Room, 1.3f, Pic("music-stand", -480, 0, 400).Floating(), Friend("mei", -200, Pose.PlayTheViolin, 1, y), Clock(12, 5, 430, 130, 520))]),
            new("Can you whistle?",
                At(Place.Garden, 1.3f, Friend("bear", -130, Pose.Sing, 1.15f, y), Pic("🎵", 330, 200, 330).Floating().Bobs(0, 60, .2f)),
                "Now three dogs are at the door!",
                [At(Place.Street, 1.3f, SideBySide(3, 430).Select((x, i) => Friend("🐕", x, Pose.Cheer, .95f, y).Bobs(0, 60, .2f + i * .2f)))],
                "Fffff … me neither!",
                [At(Place.Garden, 1.5f, Friend("bear", 130, Pose.Mouth, 1.15f, y), Pic("💨", -260, 190, 330).Floating().Moves(-480, 200, .3f, 1.4f))]));
    }

    /// <summary>
    /// Ten riddles, each with a wall and three things to choose from, followed by a scene in which
    /// the cats take over the instrument. The first four replies count one to four cats and their
    /// scenes show just as many, so these pages must keep their order.
    /// </summary>
    public Node V8()
    {
        // Builds a page from its words. The zoom depends on the length of the line: "Two sticks
        // make it speak." has 25 characters, 25 % 3 is 1, and so it is 1.35; new wording may
        // change it. CatsWall likewise picks its two cats by the length of the first word, so
        // three must not be empty. The wall goes before the spots in the list so that it stays
        // behind them.
        static QuestionPage Asked(Place place, string line, string answer, string reply, string[] three, Node then) => new QuestionPage(line, answer,
            View(new(place, Mood.Evening), 1.2f + line.Length % 3 * .15f, 0, 60, CatsWall(three).Concat(three.Zip(SideBySide(3, 610), (what, x) => Spot(what, x, -60, 560, 600, Look(what, x), [])))), reply).Then(then);
        // Look shows a drum for any word it doesn't know, so a misspelt one gives a wrong picture
        // and no error. The crying cats are made one by one instead of with Fans, because each
        // needs its own feeling; their i % 3 relies on the three names in cats.
        var quiz = AskOnPages(Place.Street, "mouse",
            Asked(Place.Park, "Two sticks make it speak.", "drum", "Boom! One cat is awake.", ["accordion", "drum", "trumpet"],
                Close(Place.Park, Mood.Evening, Friend("bear", -330, Pose.Drum, 1.35f), Friend("🐈", 440, Pose.Cheer, 1.3f).Feels(Feeling.Surprised))),
            Asked(Place.Street, "It's golden, and it plays when you blow.", "trumpet", "Toot! Two cats want to sing with her.", ["trumpet", "maracas", "piano"],
                Close(Place.Street, Mood.Night, Friend("rabbit", -400, Pose.PlayTheTrumpet, 1.35f), Fans(440, 2, Pose.Sing, 1.1f, 420))),
            Asked(Place.Garden, "They are full of seeds, and you shake them.", "maracas", "Help! Three cats want to play with me.", ["drum", "violin", "maracas"],
                Close(Place.Garden, Mood.Evening, Friend("mouse", -560, Pose.Carry, 1.2f, holds: Maracas).Feels(Feeling.Scared).Trembles(), Fans(300, 3, Pose.Cheer, 1, 340))),
            Asked(Place.Playground, "It has four strings and a bow.", "violin", "Four cats are crying. It's so beautiful!", ["piano", "violin", "drum"],
                Close(Place.Hills, Mood.Evening, Friend("mei", -520, Pose.PlayTheViolin, 1.3f), AsOne(SideBySide(4, 270).Select((at, i) => Friend(cats[i % 3], 320 + at, Pose.Sit, .85f).Feels(Feeling.Cries))))),
            Asked(Place.Market, "Panda hugs it, and it says honk.", "accordion", "Honk! There's a cat in it.", ["accordion", "banjo", "maracas"],
                Close(Place.Market, Mood.Evening, Friend("panda", -500, Pose.Head, 1.25f).Feels(Feeling.Surprised), Friend("🐈", 260, Pose.Cheer, 1, 110).Floating().Meant(), Pic(Accordion, 260, -110, 700).Floating())),
            Asked(Place.Street, "They sleep behind the next wall.", "neighbours", "Now they're awake, and they have milk for all the cats.", ["drum", "accordion", "neighbours"],
                Close(Place.Street, Mood.Night, Friend("grandma", -620, Pose.Hold, 1.15f, holds: "🥛").Wears(Clothes.Pyjamas), Friend("grandpa", -250, Pose.Hold, 1.15f, holds: "🥛").Wears(Clothes.Pyjamas), Fans(430, 3, Pose.Cheer, .8f, 270))),
            Asked(Place.Park, "It has black and white keys.", "piano", "And a black and a white cat.", ["trumpet", "piano", "violin"],
                Close(Place.Theatre, Mood.Day, Friend("black cat", -200, Pose.Sit, .95f, 75).Floating().Meant(), Friend("white cat", 200, Pose.Sit, .95f, 75).Floating().Meant(), Pic("🎹", 0, -140, 680))),
            Asked(Place.Farm, "It's as round as a frying pan, and it has strings!", "banjo", "And it's a soft bed, says the cat.", ["banjo", "trumpet", "accordion"],
                Close(Place.LivingRoom, Mood.Night, Pic(Banjo, -60, -40, 960).Floating(), Friend("🐈", -200, Pose.Sleep, 1.1f, -150).Floating().Meant(), Pic("💤", 60, 200, 230).Floating())),
            Asked(Place.SchoolYard, "Mei opens her music every day. What does she do?", "practise", "She practises, and the cats are asleep.", ["drum", "maracas", "practise"],
                Close(Place.Room, Mood.Evening, Pic("music-stand", -660, -60, 560), Friend("mei", -250, Pose.PlayTheViolin, 1.25f), Fans(440, 3, Pose.Sleep, .75f, 330))),
            Asked(Place.Meadow, "Everybody in the band wants it. Boom!", "drum", "Too late! The cats have got it.", ["piano", "drum", "neighbours"],
                Close(Place.Meadow, Mood.Evening, Pic("🥁", 0, -110, 680), Friend("🐈", 0, Pose.Cheer, .95f, 140).Floating().Meant().Bobs(0, 50, .2f).Bobs(0, 50, .9f), Friend("black cat", -560, Pose.Cheer, 1.1f), Friend("white cat", 560, Pose.Cheer, 1.1f))));
        // The ten cats match the ten questions above and the mouse's last words, so a question
        // more or less means changing all three. The mouse stands on Boards, and the audience
        // follows it in the list to sit in front.
        return WithCounter(quiz, Concert(0, Place.Street, Friend("mouse", 0, Pose.Stand, 1.2f, Boards, Maracas).Meant().Feels(Feeling.Scared), Audience(10)))
            .Ends("mouse", "Ten cats! I'll play very quietly now.");
    }
}
