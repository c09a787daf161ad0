using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// All the cats of the street come to the concert, one with each answer.
public sealed partial class C7_L07
{
    const float Boards = -115;

    static readonly string[] cats = ["🐈", "black cat", "white cat"];

    static Node Cat(int i, float x, bool comes = false)
    {
        var cat = Friend(cats[i % cats.Length], x, comes ? Pose.Cheer : Pose.Sit, .42f, -355);
        return comes ? cat.Bobs(0, 50, .1f) : cat;
    }

    static Node Audience(int all, bool comes = false) => AsOne(Enumerable.Range(0, all).Select(i => Cat(i, (i % 2 == 0 ? 1 : -1) * (90 + i / 2 * 180), comes && i == all - 1)));

    static Node Concert(int i, Place place, params IEnumerable<IPiece?> with) => View(new(place, Mood.Evening), 1.2f + i % 3 * .1f, i % 2 * 120 - 60, 60,
    [
        Box(0, -260, 1640, 200, 16, "#A9543C", "#7A3626"),
        Box(0, -150, 1720, 84, 20, "#EDB27C", "#B9774A"),
        .. SideBySide(12, 142).Select((x, lamp) => Oval(x, -168, 34, 34, lamp % 2 == 0 ? "#FFF3B8" : "#FFD0E2", lamp % 2 == 0 ? "#FFD23F" : "#FF8FB8")),
        .. with,
    ]);

    static Node Look(string what, float x) => what switch
    {
        "neighbours" => AsOne(Friend("grandma", x - 110, Pose.Stand, .78f, Boards).Meant(), Friend("grandpa", x + 120, Pose.Stand, .78f, Boards).Meant()),
        "practise" => AsOne(Pic("music-stand", x - 130, 50, 340).Floating(), Friend("mei", x + 70, Pose.Read, .78f, Boards).Meant()),
        "banjo" => Pic(Banjo, x, 70, 390).Floating(),
        "maracas" => Pic(Maracas, x, 50, 340).Floating(),
        "accordion" => Pic(Accordion, x, 40, 350).Floating(),
        "violin" => Pic("🎻", x, 70, 390).Floating(),
        "trumpet" => Pic("🎺", x, 30, 350).Floating(),
        "piano" => Pic("🎹", x, 20, 370).Floating(),
        _ => Pic("🥁", x, 30, 370).Floating(),
    };

    static IEnumerable<Node> Plays(string what, float x) =>
    [
        what switch
        {
            "neighbours" => AsOne(Friend("grandma", x - 110, Pose.Dance, .78f, Boards).Meant(), Friend("grandpa", x + 120, Pose.Hold, .78f, Boards, "frying-pan").Meant()),
            "practise" => AsOne(Pic("music-stand", x - 130, 50, 340).Floating(), Friend("mei", x + 70, Pose.PlayTheViolin, .78f, Boards).Meant()),
            "banjo" => Friend("fox", x, Pose.PlayTheGuitar, .85f, Boards, Banjo).Meant(),
            "maracas" => Friend("mouse", x, Pose.Carry, 1.15f, Boards, Maracas).Meant().Wobbles(8, .1f).Wobbles(8, .8f),
            "accordion" => Friend("panda", x, Pose.Carry, .85f, Boards, Accordion).Meant().Wobbles(6, .1f).Wobbles(6, .8f),
            "violin" => Friend("mei", x, Pose.PlayTheViolin, .85f, Boards).Meant(),
            "trumpet" => Friend("rabbit", x, Pose.Drink, .8f, Boards, "🎺").Meant(),
            "piano" => Friend("owl", x, Pose.PlayThePiano, .85f, Boards).Meant(),
            _ => Friend("bear", x, Pose.Drum, .85f, Boards).Meant(),
        },
        Pic("🎶", x + 130, 330, 170).Floating().Moves(x + 60, 430, .1f, 1),
        Pic("🎵", x - 150, 300, 130).Floating().Moves(x - 190, 400, .3f, 1),
    ];

    // In the evening one sees only their shadows on the curtains.
    public Node V6()
    {
        (string Line, string Answer, string Reply, string[] Three)[] asked =
        [
            ("Who has a round moon on a long stick?", "banjo", "It's Fox with his banjo.", ["banjo", "accordion", "trumpet"]),
            ("Who is shaking two eggs that want to dance?", "maracas", "Chick-a-chick! It's Mouse.", ["violin", "drum", "maracas"]),
            ("Who opens and shuts a book that sings?", "accordion", "Panda and his accordion!", ["maracas", "accordion", "banjo"]),
            ("Who is holding a little lady with a thin neck?", "violin", "Mei and her violin.", ["violin", "trumpet", "drum"]),
            ("Who is kissing a golden flower?", "trumpet", "Toot! Good evening, Rabbit.", ["banjo", "maracas", "trumpet"]),
        ];
        static Sprite Player(string what) => what switch
        {
            "banjo" => Doing("fox", Pose.PlayTheGuitar, Banjo),
            "maracas" => Doing("mouse", Pose.Cheer),
            "accordion" => Doing("panda", Pose.Stand),
            "violin" => Doing("mei", Pose.PlayTheViolin),
            "trumpet" => Doing("rabbit", Pose.PlayTheTrumpet),
            _ => Doing("bear", Pose.Drum),
        };
        static Node Behind(string what, float x, bool lit) => AsOne(
            Box(x, 20, 560, 730, 22, "#8A5A3C", "#5E3A28"),
            lit ? Box(x, 20, 510, 680, 10, "#BFE9FF", "#FFE9B8") : Box(x, 20, 510, 680, 10, "#FFF0B8", "#FFC65C"),
            lit ? Pic(Player(what), x, -40, 540).Floating().Wobbles(5, .1f).Wobbles(5, .8f) : Dark(Player(what), x, -40, 540),
            // These two are seen only beside whoever plays them.
            what is "maracas" ? lit ? Pic(Maracas, x, 230, 290).Floating().Wobbles(14, .1f).Wobbles(14, .7f) : Dark(Maracas, x, 230, 290) : null,
            what is "accordion" ? lit ? Pic(Accordion, x, -110, 390).Floating().Wobbles(8, .1f) : Dark(Accordion, x, -110, 390) : null);
        static Node Dark(Sprite what, float x, float y, float size) => Group("shadow", x, y, size, size, new Picture(what) { Color = "#2A1E45", Touchable = false });
        return AskOnPages(Place.Street, "owl", [.. asked.Select((a, i) => new QuestionPage(a.Line, a.Answer, View(new(Place.Street, Mood.Night), 1.3f, i * 60 - 120, 60,
            a.Three.Zip(SideBySide(3, 620), (what, x) => Spot(what, x, 20, 560, 720, Behind(what, x, false), what == a.Answer
                ? [Behind(what, x, true), Pic("🎶", x + 170, 330, 210).Floating().Moves(x + 200, 400, .1f, 1)] : []))), a.Reply))]);
    }

    // Whatever the child says is right, and something happens.
    public Node V7()
    {
        static Node At(Place place, float zoom, params IEnumerable<IPiece?> with) => View(new(place), zoom, 0, 90, with);
        const float y = -180;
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

    public Node V8()
    {
        (string Line, string Answer, Place Place, string[] Three)[] asked =
        [
            ("Two sticks make it speak.", "drum", Place.Park, ["accordion", "drum", "trumpet"]),
            ("It's golden, and it plays when you blow.", "trumpet", Place.Street, ["trumpet", "maracas", "piano"]),
            ("They are full of seeds, and you shake them.", "maracas", Place.Garden, ["drum", "violin", "maracas"]),
            ("It has four strings and a bow.", "violin", Place.Playground, ["piano", "violin", "drum"]),
            ("Panda hugs it, and it says honk.", "accordion", Place.Market, ["accordion", "banjo", "maracas"]),
            ("They sleep behind the next wall.", "neighbours", Place.Street, ["drum", "accordion", "neighbours"]),
            ("It has black and white keys.", "piano", Place.Park, ["trumpet", "piano", "violin"]),
            ("It's as round as a frying pan, and it has strings!", "banjo", Place.Farm, ["banjo", "trumpet", "accordion"]),
            ("Mei opens her music every day. What does she do?", "practise", Place.SchoolYard, ["drum", "maracas", "practise"]),
            ("Everybody in the band wants it. Boom!", "drum", Place.Meadow, ["piano", "drum", "neighbours"]),
        ];
        var quiz = AskOnPages(Place.Street, "mouse", [.. asked.Select((a, i) =>
        {
            var listens = Audience(i);
            return new QuestionPage(a.Line, a.Answer, Concert(i, a.Place,
            [
                .. a.Three.Zip(new float[] { -540, 0, 540 }, (what, x) => Spot(what, x, 110, 460, 460, Look(what, x), what == a.Answer ? [new Instead { of = listens }, .. Plays(what, x), Audience(i + 1, comes: true)] : [])),
                listens,
            ]));
        })]);
        return WithCounter(quiz, Concert(0, Place.Street, Friend("mouse", 0, Pose.Stand, 1.2f, Boards, Maracas).Meant().Feels(Feeling.Scared), Audience(10)))
            .Ends("mouse", "Ten cats! I'll play very quietly now.");
    }
}
