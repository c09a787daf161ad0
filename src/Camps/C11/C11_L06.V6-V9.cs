/*
 * Builds four activities of the snowman lesson as trees of pictures: a spelling game, a song, a
 * sentence builder and a reading quiz. V6 to V9 each return one Node and keep nothing between
 * calls. They draw him with the class's own figures, from Snowman and Puddle to Cloud and Flake,
 * and Here puts in place those that are drawn around their own centre. V8 and V9 need the same
 * node object both on a page and in the settings of the game, so there the pictures have to exist
 * before the page that holds them is put together.
 */
namespace Kestova.Camps;

// Whatever he is just now, he keeps his hat on.
public sealed partial class C11_L06
{
    /// <summary>
    /// Drop, Cloud, Flake and Hat(0, 0, …) are drawn around their own centre, and this group gives
    /// them their place in a View. Bobs, Moves, Turns or Comes called on the result carry the whole
    /// figure along, hat included.
    /// </summary>
    static Node Here(Node hero, float x, float y) => Group("hero", x, y, 0, 0, hero);

    /// <summary>
    /// The three views follow the order of the three words: melt, steam, heat. The letters beside a
    /// word, such as "ao" for melt, do not occur in it; keep it so when a word changes. The four
    /// brown boxes share their top edge, as -190 + 60 and -216 + 86 are both -130. The odd ones end
    /// 52 lower, at -302 instead of -250, and so look like dripping chocolate.
    /// </summary>
    public Node V6() => SpellThem(
        (Taught("melt", "<by=zarir>Melt! And so will my chocolate!", "The sun is out! What do snowmen do in the sun?"), "ao"),
        (Taught("steam", "Steam! Hello, little cloud.", "It's water, but it flies."), "i"),
        (Taught("heat", "<by=mei>Heat! My fingers are awake again.", "Warm your hands by the fire. What do you feel?"), "os")).AndThere(
        View(Place.Snow, Mood.Day, 1.5f, Pic("☀️", 560, 300, 330), Puddle(60, -380, 960), Snowman(60, -380, 1.6f, .5f, -1),
            Friend("zarir", -600, Pose.Hold, 1.2f, Feet, "🍫").Feels(Feeling.Surprised),
            AsOne(SideBySide(4, 62).Select((x, i) => Box(-600 + x, -190 - i % 2 * 26, 44, 120 + i % 2 * 52, 22, "#8A5636", "#5E3820")))),
        View(Place.Kitchen, Mood.Day, 1.6f, Pic(Steam, -330, -60, 700), Here(Cloud(1.7f), 360, 40).Bobs(0, 40, .3f)),
        View(Place.CampSite, Mood.Night, 1.4f, Pic("campfire", 0, -130, 620), Friend("fox", -500, Pose.Clap, 1.25f, Feet), Friend("mei", 460, Pose.Clap, 1.2f, Feet), Snowman(810, Feet, .9f, .7f, -1)));

    /// <summary>
    /// Through eight lines he turns from snowman to puddle, drop, vapour, cloud and flake, and back
    /// again.
    /// </summary>
    public Node V7()
    {
        // Pose and floor are fixed for the dancers. A size is given where one should be smaller,
        // like pip at .95 and the second fox at 1.
        static Node Dances(string who, float x, float size = 1.2f) => Friend(who, x, Pose.Dance, size, Feet);
        // A line and its view share one tuple, so they can be moved together. In the sixth view
        // the woolly hat flies to x 200, the cloud's own x, and to y 370, near the top of its
        // black hat: the brim is at 90 + 128 * 1.3, about 256, and the crown rises 151 more. If
        // the cloud moves, this target must follow.
        return Song("mei",
            ("Snowman, snowman, white and round,", View(Place.Snow, Mood.Day, 1.3f, Snowman(0, Feet, 1.5f), Friend("mei", -540, Pose.Sing, 1.25f, Feet), Dances("fox", 560))),
            ("now you're water on the ground.",
                View(Place.Snow, Mood.Day, 1.6f, Pic("☀️", 0, 330, 420), Puddle(0, -340, 980), Here(Hat(0, 0, 1.9f), 0, -300),
                    Friend("mei", -680, Pose.Sing, 1.15f, Feet), Friend("bear", 700, Pose.Shoulders, 1.15f, Feet).Feels(Feeling.Sad))),
            ("Little drop, the sun is hot:", View(Place.River, Mood.Day, 1.4f, Pic("☀️", 560, 300, 420), Here(Drop(2.1f), -60, -100), Friend("mei", -640, Pose.Sing, 1.15f, Feet))),
            ("you were here, and now you're not!", View(Place.River, Mood.Evening, 1.2f, Vapour(60, -330, 1.8f), Friend("mei", -560, Pose.Eyes, 1.2f, Feet), Friend("pip", 640, Pose.Think, 1.1f, Feet))),
            ("Little cloud up in the blue,", View(Place.Hills, Mood.Day, 1.1f, Here(Cloud(1.4f), 80, 170), Friend("mei", -700, Pose.PointUp, .9f, Feet))),
            ("take my woolly hat with you!", View(Place.Hills, Mood.Evening, 1.4f, Here(Cloud(1.3f), 200, 90), Pic("woolly-hat", -560, -60, 270).Moves(200, 370, .2f, 1.2f), Friend("mei", -640, Pose.PointUp, 1.2f, Feet))),
            ("Snow is falling, soft and new.", View(Place.Snow, Mood.Night | Mood.Snow, 1.2f, Here(Flake(2), 60, 0).Turns(20, .2f, 1).Turns(-20, 1.3f, 1), Friend("mei", -660, Pose.Beckon, 1.1f, Feet))),
            ("Snowman, we've been missing you!", View(Place.Snow, Mood.Snow, 1.5f, Snowman(0, Feet, 1.55f), Friend("mei", -440, Pose.Cheer, 1.2f, Feet), Dances("bear", 450), Dances("pip", 790, .95f), Dances("fox", -800, 1))));
    }

    /// <summary>
    /// The owl talks on two pages, then three sentences are put together from word cards. A
    /// sentence holds its pieces, parted by bars, and two pictures: the one seen at first and the
    /// one for "then". It needs exactly four pieces, because the grey slots and the yellow markers
    /// are laid out for four.
    /// </summary>
    public Node V8()
    {
        // The picture ends where the sentence begins.
        var book = new SentenceBook(-70);
        (string Sentence, Node Seen, Node Then)[] sentences =
        [
            ("If it gets|warm,|the snowman|melts.",
                View(Place.Snow, Mood.Day, 1.2f, Pic("☀️", 600, 260, 430), Snowman(0, Feet, 1.5f, 1, -1), Friend("mei", -600, Pose.PointUp, 1.2f, Feet)),
                View(Place.Snow, Mood.Day, 1.2f, Pic("☀️", 600, 260, 430), Puddle(0, -390, 1000), Snowman(0, -390, 1.5f, .2f), Friend("mei", -660, Pose.Head, 1.2f, Feet))),
            ("If it gets|cold,|the water|freezes.",
                View(Place.River, Mood.Snow, 1.2f, Pic("blowing-cloud", 620, 270, 400).Mirrored(), Puddle(60, -330, 1300), Here(Drop(1.7f), 60, -100), Friend("fox", -680, Pose.Shoulders, 1.15f, Feet)),
                View(Place.River, Mood.Snow, 1.2f, Oval(60, -330, 1300, 230, "#F4FBFF", "#BFE1F5"), Here(Flake(1.6f), 480, 130), Friend("fox", -60, Pose.Skate, 1.25f, -350))),
            ("If it gets|warm,|the ice|melts.",
                View(Place.Beach, Mood.Day, 1.2f, Pic("☀️", 620, 260, 400), Pic("🧊", 40, -120, 620), Friend("🐧", 40, Pose.Stand, .9f, 130)),
                View(Place.Beach, Mood.Day, 1.2f, Pic("☀️", 620, 260, 400), Puddle(40, -340, 1100), Friend("🐧", 40, Pose.Cheer, 1.25f, -350), Here(Drop(1.3f), -520, -130))),
        ];
        (string Who, string Line, Node Page)[] told =
        [
            ("owl", "The wind came, and my sentences are in pieces!", View(Place.Classroom, Mood.Day, 1.3f,
                [
                    Friend("owl", -480, Pose.Cheer, 1.35f, Feet).Feels(Feeling.Surprised), Pic("blowing-cloud", 640, 250, 460).Mirrored(),
                    .. new[] { "gets", "If", "warm,", "melts.", "it" }.Select((w, i) => Word(w, 60 + i * 170, 430, 270).Turned(i * 23 - 40).Moves(-60 + i * 190, -240 + i % 2 * 170, .1f + i * .15f, 1.4f)),
                ])),
            ("owl", "They all begin like this: \"If it gets …\" Look at the picture!", View(Place.Classroom, Mood.Day, 1.5f,
                [
                    Friend("owl", -520, Pose.Point, 1.35f, Feet), Snowman(340, Feet, 1),
                    .. new[] { "If", "it", "gets" }.Select((w, i) => Word(w, 40 + i * 320, 270, 290)),
                ])),
        ];
        // A piece between the bars must stand here letter for letter, with its comma or full stop,
        // or no card carries it. The twelve pieces need eight cards, since "If it gets" comes
        // three times and "warm," and "melts." twice.
        string[] words = ["If it gets", "warm,", "cold,", "the snowman", "the water", "the ice", "melts.", "freezes."];
        // answer and problems keep the order of sentences, as do the pages in the Scene below. "If
        // it gets|warm,|the snowman|melts." is split into four strings for answer, and goes to Ask
        // as a plain sentence with spaces for the bars. descriptionCount is 2, the talking pages
        // that come before the sentences.
        var part = new C11_L06_V8
        {
            descriptionCount = told.Length,
            answer = [.. sentences.Select(s => new StringArray { _subText = s.Sentence.Split('|') })],
            problems = [.. sentences.Select(s => Ask(s.Sentence.Replace('|', ' ')))],
        };
        // Speaker and line go to the part here and the page goes to the Scene, both in the order
        // of told, so line and page match by position.
        Tell(part, [.. told.Select(t => (t.Who, t.Line))]);
        const float width = 410, height = 100;
        // Steps of 426 and 108 leave gaps of 16 and 8 between the cards. The green "right" box is
        // held back by Later and comes before the text, so it does not cover the word when it
        // shows.
        part.tran_panel = Later(Group("words", 0, 0, 0, 0, Group("cards", 0, 0, 0, 0,
            InRows(words.Length, 4, width + 16, height + 8, 0, -250).Select((at, i) => Group(words[i], at.X, at.Y, width, height,
            new Shape { Color = Color.White, Radius = 36, Shadow = 8 },
            Later("right", Box(0, 0, width, height, 36, "#C9F2B8", "#9CDD74")),
            Text(words[i], 58, 0, 0, width - 12, height, Color.Black, weight: 800),
            WrongSign(height)).Calls(part.onBtnClick)))));
        // The markers have the place and size of the grey slots on the sentence pages:
        // SideBySide(4, 130), y -112, 110 by 36. Change both together, or a marker lies beside its
        // slot. The names count from 1 to 4.
        part.m_maskTap = [.. SideBySide(4, 130).Select((x, i) => Later(Group($"next {i + 1}", x, -112, 110, 36, Box(0, 0, 110, 36, 18, Color.Yellow, "#FFB92E"))))];
        // The last picture stays.
        var last = AsOne(sentences[^1].Then.Copy());
        (last.Lowered, last.Touchable) = (true, false);
        // The talking pages come first, then the sentences; all but the first page start behind
        // Later. tran_panel and m_maskTap must be set by now, because this list reads them at
        // once. last is a copy, as the picture it comes from already sits in the page of the last
        // sentence.
        return On(Place.Classroom, Scene(part,
        [
            .. told.Select((t, i) => i == 0 ? t.Page : Later(t.Page)),
            .. sentences.Select(s => Later(Group("sentence", 0, 0, World.Width, World.Height,
                [
                    book.Picture(s.Seen),
                    .. SideBySide(4, 130).Select(x => Box(x, -112, 110, 36, 18, "#D8E3F0")),
                    Later("then", s.Then),
                ]))),
            part.tran_panel,
            .. part.m_maskTap,
            last,
        ]));

        // Everything follows from the width: 270 gives a paper 135 high with letters of about 92.
        static Node Word(string word, float x, float y, float width) =>
            Flat(word, x, y, width, width * .5f, Color.White, 36).With(Text(word, width * .34f, 0, 0, width - 10, width * .45f, weight: 800));
    }

    /// <summary>
    /// Ten questions. The first word of each is the answer and must be among the four choices after
    /// it. Melt, freeze and steam are asked twice, with different clues.
    /// </summary>
    public Node V9()
    {
        // Apart from soup, these pictures are named twice: in a View and as the "of" of an
        // Instead, which must point to the very object that is on the page. AsOne lets several
        // pieces leave together, so the duck goes with the lake.
        Node cone = Friend("fox", -200, Pose.Hold, 1.45f, Feet, "🍦"), lake = AsOne(Puddle(-130, -330, 1100), Pic("🦆", -130, -210, 330)), kettle = Pic(Steam, -200, -90, 700),
            socks = AsOne(Box(-620, -60, 34, 740, 12, "#B97B4B", "#8A5A3C"), Box(330, -60, 34, 740, 12, "#B97B4B", "#8A5A3C"), Cord("#8A5A3C", 12, new(-620, 300), new(330, 300)), Pic("🧦", -200, 110, 430), Pic("💧", -270, -130, 130)),
            soup = AsOne(Table(-200, -420, 900, 170), Pic("soup", -200, -60, 560)), man = Snowman(-150, Feet, 1.45f), skates = AsOne(Puddle(-130, -330, 1100), Friend("bear", -560, Pose.Beg, 1.15f, Feet)),
            pot = Pic("pot", -200, -130, 640), river = AsOne(Puddle(-100, -390, 900), Here(Hat(0, 0, 1.7f), -130, -330));
        // What follows the View belongs to the right answer. With an Instead the old picture makes
        // room for its successor: the lake, 1100 by 187 as a Puddle, gives way to ice of 1100 by
        // 200 at the same point. Solid and liquid have no Instead and add to their picture. For
        // "above zero" man goes, but the thermometer stays, being a node of its own in the View.
        var quiz = AskOnPages(Place.Snow, "panda",
            ToRead("melt", ["freeze", "melt", "sing", "boil"], "What does ice cream do if Fox talks too long?", "Drip, drip! Eat first, Fox, and then talk.",
                View(Place.Beach, Mood.Day, 1.3f, cone), new Instead { of = cone }, Friend("fox", -330, Pose.Head, 1.35f, Feet).Feels(Feeling.Surprised),
                Oval(180, -330, 820, 190, "#FFB3D1", "#F07FAE"), Cut("M -90 0 L 90 0 L 0 -260 Z", 20, "#F0BE7A", "#CF8F48").At(400, -90).Turned(130),
                Here(Hat(0, 0, 1.7f), 90, -290).Comes(.3f)),
            ToRead("freeze", ["melt", "heat", "freeze", "boil"], "A winter night! What will the water do?", "Brr! Now the duck has a mirror.",
                View(Place.Snow, Mood.Night, 1.2f, lake), new Instead { of = lake }, Oval(-130, -330, 1100, 200, "#F4FBFF", "#BFE1F5"), Friend("🦆", -130, Pose.Cheer, 1, -350), Here(Flake(1.2f), -560, 130).Comes(.2f)),
            ToRead("steam", ["steam", "ice", "drop", "snow"], "The kettle is singing. What's in the air?", "That's me! I'm light and warm.",
                View(Place.Kitchen, Mood.Day, 1.6f, kettle), new Instead { of = kettle }, Pic(Steam, -420, -130, 560), Vapour(-100, -30, .7f), Here(Cloud(1.3f), 130, 130).Bobs(0, 40, .3f)),
            ToRead("solid", ["liquid", "warm", "solid", "dry"], "An ice cube is water, too. But it isn't liquid. What is it?", "Knock, knock! Yes, it's solid.",
                View(Place.Kitchen, Mood.Evening, 1.9f, Pic("🧊", -130, -120, 640)), Friend("mouse", -620, Pose.Point, 1.2f, Feet).FacingRight(), Here(Hat(0, 0, 1.3f), -130, 170).Comes(.3f)),
            ToRead("liquid", ["solid", "liquid", "frozen", "dry"], "You can pour rain, milk and soup. What are they?", "Splash! I'm swimming in the soup.",
                View(Place.Restaurant, Mood.Day, 1.7f, soup), Here(Drop(1.2f), -200, 200).Moves(-200, 90, .2f, .4f), Pic("💦", -560, 130, 260).Comes(.6f)),
            ToRead("heat", ["heat", "snow", "ice", "drop"], "It comes from the sun, and it dries our socks.", "Ah! Warm toes for everybody but me.",
                View(Place.Garden, Mood.Day, 1.4f, socks), new Instead { of = socks }, Pic("☀️", 180, 360, 330), Friend("jun", -330, Pose.Dance, 1.25f, Feet), Snowman(130, Feet, .9f, .4f, -1)),
            ToRead("above zero", ["below zero", "above zero", "at zero", "ten below"], "The thermometer shows plus five. Where is the red line?", "Plus five! I'm getting thin.",
                View(Place.Hills, Mood.Day, 1.3f, man, Pic(AboveZero, 330, -20, 700)), new Instead { of = man }, Puddle(-150, -390, 820), Snowman(-150, -390, 1.45f, .4f, -1)),
            ToRead("melt", ["melt", "freeze", "boil", "heat"], "Where has he gone? Into the river! What did he do?", "Here I am, Mei! I'm a drop now.",
                View(Place.River, Mood.Day, 1.5f, river, Friend("mei", -680, Pose.Eyes, 1.15f, Feet)), new Instead { of = river }, Here(Drop(1.9f), -60, -90)),
            ToRead("freeze", ["steam", "freeze", "melt", "boil"], "We want to skate tomorrow. What must the lake do tonight?", "One, two, three, wheee!",
                View(Place.Snow, Mood.Evening, 1.4f, skates), new Instead { of = skates }, Oval(-130, -330, 1100, 200, "#F4FBFF", "#BFE1F5"), Friend("bear", -330, Pose.Skate, 1.2f, -340), Friend("pip", 150, Pose.Skate, 1, -340)),
            ToRead("steam", ["snow", "ice", "steam", "juice"], "If you boil water, what do you get?", "Up I go! See you next winter.",
                View(Place.Kitchen, Mood.Evening, 1.3f, pot, Friend("grandma", 260, Pose.Stand, 1.2f, Feet)), new Instead { of = pot }, Pic("boiling-pot", -260, -130, 620), Here(Cloud(1.1f), -260, 130).Moves(-260, 230, .2f, 1.5f)));
        // He has no nose here, Jun holds the carrot and the closing line speaks of it. These three
        // belong together.
        return WithCounter(quiz, View(Place.Snow, Mood.Snow, 1.4f,
                Snowman(0, Feet, 1.5f, nose: false), Friend("mei", -440, Pose.Cheer, 1.2f, Feet), Friend("jun", 450, Pose.Hold, 1.2f, Feet, "🥕"), Friend("fox", 800, Pose.Clap, 1, Feet)))
            .Ends("panda", "I've missed you all! And my carrot.");
    }
}
