/*
 * Defines one lesson about saving and spending money: its cover, places, hosts, words and phrases,
 * the pictures it needs, and its opening story. When the module loads, Paint registers the notes,
 * coins and props under the string constants, and Words and V1 then ask for them by those same
 * names. V1 sets out the story page by page, and small static helpers build the scenery and props
 * that recur in it. The class keeps no fields of its own beyond constants, so the picture names
 * are what holds the pieces together.
 */
namespace Kestova.Camps;

/// <summary>Two red envelopes for New Year: Pip's money sleeps in a pig, and Fox's makes music until it rains.</summary>
public sealed partial class C12_L09 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Save or spend?", "🧧");

    /// <summary>
    /// The expression body builds a new array at each read, so changing an element of a returned
    /// array alters nothing here. Street stands in it twice, first and last, so a place doesn't
    /// identify one position.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Street,
        Place.Market,
        Place.Airport,
        Place.Shop,
        Place.Library,
        Place.Station,
        Place.Bedroom,
        Place.Kitchen,
        Place.Street,
    ];

    /// <summary>
    /// Each of the six goods takes two UTF-16 chars, so Length is 12. Code that walks this string
    /// must go by runes or text elements, or it cuts a picture in half.
    /// </summary>
    public override string ShopGoods => "🧸🍭👟🎮📚🪁";

    /// <summary>
    /// Nine names, as many as Places has entries. They are the lower-case keys that Friend takes in
    /// V1.
    /// </summary>
    public override string[] Hosts => ["pip", "grandma", "owl", "dad", "owl", "fox", "pip", "mum", "fox"];

    /// <summary>
    /// The second value names a picture, either as an emoji or as one of the constants below. Yuan,
    /// Pound, Euro and Exchange have their pictures from Paint.
    /// </summary>
    public override Word[] Words =>
    [
        new("pocket money", "👛"),
        new("save up", Pig),
        new("spend", "🛍️"),
        new("yuan", Yuan),
        new("pound", Pound),
        new("euro", Euro),
        new("exchange", Exchange),
    ];

    public override Phrase[] Phrases => ["How much have you saved?", "I've saved two hundred yuan.", "I haven't spent it yet."];

    public override Phrase[] Tale => ["Fox spends all his New Year money in one day.", "Pip has saved hers, and buys what they both need now: an umbrella."];

    /// <summary>
    /// These strings are the keys of the pictures, so two that are equal would share one picture.
    /// Paint registers each of them except Pig, Slippers and Colosseum; those three must keep the
    /// spelling under which their pictures are known.
    /// </summary>
    const string Purse = "purse with coins",
        Hundred = "hundred yuan",
        Yuan = "yuan note",
        Pound = "pound note",
        Euro = "euro note",
        Dollar = "dollar note",
        Exchange = "two notes change places",
        Coin = "yuan-coin",
        Pence = "pound-coin",
        Cents = "euro-coin",
        Pig = "piggy-bank",
        Slippers = "slippers",
        Bun = "honey bun",
        Sock = "sock full of coins",
        FlatBall = "flat ball",
        Bitten = "cake with a bite gone",
        Tomatoes = "box of tomatoes",
        Seed = "tomato seed",
        Pot = "pot of earth",
        Both = "two hundred yuan",
        // The one that the lesson about the Olympics visits.
        Colosseum = "round ruins";

    /// <summary>
    /// The runtime calls a module initializer by itself, before other code of the module is used,
    /// so the names are registered in time. It must stay static, without parameters or result, and
    /// at least internal. Pictures used inside others come first here, such as Coin before Purse
    /// and Sock.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The only note with a number in its corner; for the others the parameter stays empty.
        Paper(Hundred, "¥", "#F2647A", "great-wall", "100");
        // Two notes of one hundred make the two hundred yuan of the story. The second is drawn
        // over the first, and the different turns, -9 and 6, keep both visible.
        Sprite.Paint(Both, () => [Pic(Hundred, 55, 90, 470).Turned(-9), Pic(Hundred, -45, -70, 470).Turned(6)]);
        Paper(Yuan, "¥", "#F2647A", "great-wall");
        Paper(Pound, "£", "#9B6BD6", "clock-tower");
        Paper(Euro, "€", "#3D9BFF", Colosseum);
        Paper(Dollar, "$", "#57C568", "🗽");
        Metal(Coin, "¥");
        Metal(Pence, "£");
        Metal(Cents, "€");
        // The purse is last in the list and covers the lower part of the coins, so they seem to
        // stick out of it.
        Sprite.Paint(Purse, () => [.. InRows(5, 3, 150, 90, 0, 150).Select(at => Pic(Coin, at.X, at.Y, 170)), Pic("👛", 0, -70, 480)]);
        Changes(Exchange, Yuan, Pound);
        // Positions count y upwards, but the path strings count it downwards, as SVG does. The
        // honey's edge at -165 is therefore its top, and the drips that reach towards 170 hang
        // down over the bun.
        Sprite.Paint(Bun, () =>
        [
            Oval(0, -40, 500, 370, "#F6BE74", "#C9772F"),
            Cut(
                "M -215 -10 Q -190 -165 0 -165 Q 190 -165 215 -10 Q 200 50 170 0 Q 150 -30 130 20 Q 115 130 90 40 Q 70 -10 30 20 Q 0 60 -30 10 Q -60 -20 -80 60 Q -100 170 -125 50 Q -150 -30 -175 10 Q -205 40 -215 -10 Z",
                0,
                "#FFD84D",
                "#F2A21E"),
            Oval(-70, 95, 130, 40, "#FFF3B8"),
        ]);
        // The coins are drawn first and the sock hides their lower part. The cuff ends at 185 + 37
        // = 222, while the first coin reaches 235 + 65 = 300, so it peeps out by about 78.
        Sprite.Paint(Sock, () =>
        [
            Pic(Coin, -50, 235, 130),
            Pic(Coin, 40, 245, 130),
            Cut("M -95 -190 L 95 -190 Q 190 -40 130 40 Q 280 60 255 180 Q 220 270 50 260 Q -150 260 -170 80 Q -180 -60 -95 -190 Z", 0, "#FF8F7A", "#E8695C"),
            Box(0, 185, 230, 74, 30, Color.White, "#DCE6F2"),
            .. InRows(4, 2, 130, 120, -10, -60).Select(at => Oval(at.X, at.Y, 96, 96, "#FFB8A8", "#FF8F7A")),
        ]);
        Sprite.Paint(Bitten, 512, canvas => Drawn.Bitten(canvas, "🎂", (440, 190, 62), (480, 260, 62), (400, 260, 62), (470, 130, 62)));
        // Only the ball goes through Sagging; the plaster is added afterwards and keeps its round
        // shape.
        Sprite.Paint(FlatBall, () => [Sagging(Pic("⚽", 0, -130, 560)), Pic("🩹", 70, -70, 190)]);
        // The crate comes after the tomatoes and hides their lower rows. The thin second box lies
        // on the same centre and divides the front into two boards.
        Sprite.Paint(Tomatoes, () =>
        [
            .. InRows(7, 4, 130, 90, 0, 70).Select(at => Pic("🍅", at.X, at.Y, 170)),
            Box(0, -130, 580, 230, 20, "#E3AE70", "#B97B4B"),
            Box(0, -130, 580, 12, 6, "#A0653A"),
        ]);

        Sprite.Paint(Seed, () => [Cut("M 0 -250 Q 210 -20 150 130 Q 90 240 0 240 Q -90 240 -150 130 Q -210 -20 0 -250 Z", 0, "#FFDF8E", "#C98A3A"), Oval(-50, -50, 50, 130, "#FFF6DC")]);
        // The earth reaches up to 170 + 65 = 235 and the rim only to 110 + 60 = 170, so a strip of
        // earth shows above it. The path's -110 is the same height as the rim's 110, because paths
        // count downwards.
        Sprite.Paint(Pot, () => [Oval(0, 170, 480, 130, "#7A4E33", "#5B3722"), Cut("M -230 -110 L 230 -110 L 165 270 L -165 270 Z", 0, "#E8845A", "#B9552F"), Box(0, 110, 540, 120, 30, "#F2986E", "#CF6A40")]);

        // The three coins differ only in their sign. The inner disc leaves a rim of (560 - 450) /
        // 2 = 55 all round.
        static void Metal(string name, string sign) => Sprite.Paint(name, () =>
        [
            Oval(0, 0, 560, 560, "#FFD25E", "#E39A1E"),
            Oval(0, 0, 450, 450, "#FFE796", "#FFC845"),
            Text(sign, 330, 0, 0, 400, 400, "#A86412", weight: 800),
        ]);

        // The right arrow points down to the second note and the left one up to the first, which
        // makes a circle. The left arrow is the right one with the sign of each coordinate
        // changed, so change both together.
        static void Changes(string name, Sprite from, Sprite to) => Sprite.Paint(name, () =>
        [
            Pic(from, -110, 130, 360),
            Pic(to, 110, -130, 360),
            Stroke("M 150 -190 Q 260 -120 220 -10", 26, Color.Orange),
            Cut("M 190 -20 L 260 -20 L 222 40 Z", 10, Color.Orange),
            Stroke("M -150 190 Q -260 120 -220 10", 26, Color.Orange),
            Cut("M -190 20 L -260 20 L -222 -40 Z", 10, Color.Orange),
        ]);

        // Alters the node it is given and returns that same node, so that it fits into a list.
        // Hand it a freshly made one.
        static Node Sagging(Node ball)
        {
            // Assigning replaces an earlier scale. A ball of 560 becomes about 571 wide and 314
            // high.
            ball.Scale = new(1.02f, .56f);
            return ball;
        }

        // Each note shows what one sees there.
        static void Paper(string name, string sign, Color color, Sprite sight, string number = "") => Sprite.Paint(name, () =>
        [
            Flat("note", 0, 0, 596, 430, color, 36),
            Flat("inner", 0, 0, 548, 382, color.Lighter(.55f), 24),
            Pic(sight, 110, -10, 350),
            Oval(-165, 20, 200, 200, Color.White),
            Text(sign, 190, -165, 20, 200, 210, color.Darker(.25f), weight: 800),
            Text(number, 70, -185, -140, 150, color: color.Darker(.35f), weight: 800),
        ]);
    }

    // The street at New Year, under lanterns and rockets.
    static Node NewYear(float zoom, float x, params IEnumerable<IPiece?> with) => View(Place.Street, Mood.Night, zoom, x, 60 * zoom - 60,
        [Firework(-330 + x * .3f, 330, 420, "#FF7A9C"), Firework(360 + x * .3f, 250, 520, "#7FD8FF", .8f), .. Feasts.Lanterns(x * .2f), .. with]);

    /// <summary>
    /// The height grows with the zoom: zoom 1 gives 0 and zoom 1.5 gives 30, the value that V1
    /// writes out for Fox's walk in the street. Zoom comes before the hour here, the other way
    /// round than in the View call.
    /// </summary>
    static Node At(Place place, float zoom, Mood hour, params IEnumerable<IPiece?> with) => View(place, hour, zoom, 0, 60 * zoom - 60, with);

    static Node Umbrella(float x, float y, float size) => Pic(Dyed("☂️", "#FF5A4E"), x, y, size);

    /// <summary>
    /// Paths start at 0 0, and the caller puts that point at the trumpet with At. In the first rain
    /// scene the end 420 360 lands at 130 + 420 = 550 and 30 - 360 = -330, which is in the puddle
    /// at 600, -330.
    /// </summary>
    static Node Water(string path) => Stroke(path, 34, "#8FE0FF", "#3FA9F5");

    /// <summary>
    /// Both ovals carry the position themselves. The smaller, lighter one lies on top and 4 higher.
    /// </summary>
    static Node Puddle(float x, float y) => AsOne(Oval(x, y, 520, 110, "#8FE0FF", "#3FA9F5"), Oval(x, y + 4, 380, 70, "#C4F1FF", "#6CC4FA"));

    // Money that sleeps: a pig in a bed.
    static Node SleepingPig(float x, float y, float size) => AsOne(
        Box(x, y - size * .36f, size * 1.5f, size * .2f, 20, "#B9774A", "#8A4F33"), Pic("pillow", x + size * .42f, y - size * .1f, size * .5f), Pic(Pig, x, y, size),
        Duvet(x - size * .16f, y - size * .2f, size * .9f, size * .42f, Color.Blue), Pic("nightcap", x + size * .3f, y + size * .36f, size * .36f), Pic("💤", x + size * .62f, y + size * .56f, size * .34f).Wobbles(8, .5f));

    /// <summary>
    /// Twelve pages, each a list of spoken lines with its picture; a speaker's key is a name and,
    /// if wanted, a feeling. Later pages rest on earlier ones: the trumpet Fox buys on page four
    /// annoys Pip on page six, fills with rain on page eight and waters a duck at the end. From
    /// page eight on each scene adds Mood.Rain to the night, so a page put in there needs it too.
    /// </summary>
    public Node V1() => Story(
        ([("grandma happy", "Happy New Year! Here's a red envelope for each of you.")],
            NewYear(1.2f, 0, Friend("grandma", -520, Pose.Clap, 1.4f, -470), Friend("pip", 130, Pose.Hold, 1.35f, -420, "🧧"), Friend("fox", 640, Pose.Hold, 1.3f, -420, "🧧"))),
        ([("pip happy", "Two hundred yuan! I'll save up for something useful.")],
            NewYear(1.8f, -500, Friend("pip", -200, Pose.Hold, 2, -580, Both), Pic("🧧", 540, -240, 400).Turned(12))),
        ([("fox happy", "Two hundred yuan! I'll spend it before lunch!")],
            View(Place.Street, Mood.Day, 1.5f, -480, 30, Friend("fox", -500, Pose.Hold, 1.6f, -480, Both).FacingRight().Walks(160, .3f))),
        ([("fox proud", "A hat for my hat! A trumpet! A bag for all my bags!")],
            At(Place.Shop, 1.6f, Mood.Evening,
                Friend("fox", 0, Pose.Hold, 1.35f, -500, "🎺", "🎩"), Pic("👒", 0, 430, 260),
                Pic("🛍️", -420, -200, 420), Pic("🛍️", 430, -200, 420), Pic("🛍️", -760, -260, 480), Pic("🛍️", 780, -260, 480))),
        ([("pip", "I haven't spent anything yet.")],
            At(Place.Bedroom, 1.5f, Mood.Night, Friend("pip", -480, Pose.Hold, 1.6f, -480, Coin), Pic(Pig, 330, -80, 760), Pic(Coin, 300, 460, 160).Moves(300, 260, .4f, .8f).Leaves(1.2f))),
        ([("fox happy", "Pip, your money just sleeps. Mine makes music!")],
            At(Place.Bedroom, 1.8f, Mood.Night, Friend("fox", -520, Pose.Hold, 1.5f, -480, "🎺", "🎩"), Pic("🎵", -130, 330, 220).Bobs(0, 50, .3f), SleepingPig(330, -120, 640))),
        ([("mouse worried", "Look at that cloud! It has a beard of rain!")],
            At(Place.Street, 1.2f, Mood.Evening,
                AsOne(
                    [
                        Cut("M -420 0 Q -470 200 -350 430 Q -270 290 -210 480 Q -120 320 -30 540 Q 60 330 150 490 Q 230 300 330 430 Q 460 200 420 0 Z", 0, "#D6F1FF", "#55B2F2").At(0, -60),
                        Near("cloud", 0, 0, 1150),
                        .. new[] { -110, 110 }.Select(x => AsOne(Oval(x, 10, 76, 96, "#33405E"), Oval(x - 10, 30, 26, 30, Color.White))),
                        Stroke("M -60 86 Q 0 46 60 86", 17, "#33405E"),
                    ]).At(600, 240).Moves(330, 240, .3f, 2),
                Friend("mouse", -560, Pose.PointUp, 2, -480).Looks(8, 8))),
        ([("fox sad", "My hat's hat is wet, and my trumpet is full!")],
            View(Place.Street, Mood.Night | Mood.Rain, 1.6f, -300,
                Friend("fox", -200, Pose.Hold, 1.4f, -480, "🎺", "🎩").FacingRight(), Pic("👒", -190, 470, 260), Water("M 0 0 Q 210 -190 420 360").At(130, 30), Puddle(600, -330), Pic("🦆", 600, -230, 260).Bobs(0, 20, .4f, .5f))),
        ([("fox worried", "I need an umbrella, but I've spent everything.")],
            View(Place.Street, Mood.Night | Mood.Rain, 2, 400, Friend("fox", -420, Pose.Shrug, 1.7f, -560), Pic("👛", 360, -130, 700), Pic("🦋", 360, 130, 200).Moves(640, 400, .5f, 1.8f))),
        ([("pip friendly", "How much have you saved, Fox?")],
            View(Place.Street, Mood.Night | Mood.Rain, 1.5f, Umbrella(-190, 190, 960).Floating().Comes(.3f), Friend("pip", -380, Pose.PointUp, 1.35f, -470), Friend("fox", 480, Pose.Shoulders, 1.45f, -470).Feels(Feeling.Shy))),
        ([("fox happy", "Nothing! But I have you, and you have an umbrella.")],
            View(Place.Street, Mood.Night | Mood.Rain, 1.9f, -500, Umbrella(0, 210, 1100).Floating(), Together("fox", Pose.Hug, "pip", 0, 1.45f, -480))),
        ([("pip laughs", "And your trumpet is useful, too.")],
            View(Place.Street, Mood.Night | Mood.Rain, 1.3f, 300,
                Umbrella(-420, 210, 900), Friend("pip", -600, Pose.Laugh, 1.25f, -450), Friend("fox", -180, Pose.Hold, 1.3f, -450, "🎺").FacingRight(),
                Water("M 0 0 Q 300 -190 470 210").At(190, -30),
                Puddle(720, -330), Pic("🦆", 720, -220, 300).Bobs(0, 26, .4f, .5f))));
}
