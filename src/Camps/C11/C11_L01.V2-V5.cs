/*
 * Builds four scenes that teach the names of laboratory things and what they are for: riddles
 * about parcels, questions on pages, a talk in pictures and a laboratory where Owl asks for tools.
 * V2 and V5 set up their part step by step: problems and cards, then the card nodes, then
 * PanelTrans around those nodes, and last the scene, whose pictures stand in the order of the
 * problems. V3 and V4 hand their lines and pictures to AsksOnPages and TalkInPictures instead. The
 * English word itself ties cards, answers and spots together, so it must be spelled alike wherever
 * it is used.
 */
namespace Kestova.Camps;

// What each thing of the box is for.
public sealed partial class C11_L01
{
    /// <summary>Clear water is in it, if anything.</summary>
    static readonly string Empty = Dyed(TestTube, "#BFE8FF");

    /// <summary>What lives in a drop of water, and dances there.</summary>
    static Node InOneDrop() => Through(Place.UnderSea, Mood.Day, 1.4f,
        Pic("🦠", -230, 260, 250).Wobbles(20, .1f), Pic("🦠", 270, 330, 190).Wobbles(20, .3f), Pic("🦠", 330, -130, 230).Wobbles(20, .2f),
        Friend("🦐", 0, Pose.Cheer, 1.5f, -190));

    /// <summary>Brown paper with a ribbon round it. What is inside looks out at the top, so far to the side.</summary>
    static Node Wrapped(float x, float foot, Vector2 size, Node inside, float aside) => AsOne(
        AsOne(inside).At(x + aside, foot + size.Y),
        Box(x, foot + size.Y / 2, size.X, size.Y, 24, "#E0B27C", "#B98550"),
        Box(x, foot + size.Y / 2, 34, size.Y, 4, "#F2545E", "#C9323F"),
        Box(x, foot + size.Y / 2, size.X, 34, 4, "#F2545E", "#C9323F"),
        Pic("🎀", x, foot + size.Y / 2, 170));

    /// <summary>
    /// One row of parcels feeds the riddle, the card, the parcel in the opening picture and the
    /// riddle's own page, so a new word starts with a new row. Waits puts Fox beside the parcel at
    /// x 450, but two parcels are too wide for that and carry him on top. The telescope's top edge
    /// is its foot at -120 plus its height of 200, which is the y of 80 where Fox jumps; change the
    /// height and he has to move too.
    /// </summary>
    public Node V2()
    {
        // Things look out of their parcels at first, and later only the shapes tell something. Fox can't leave any of them alone.
        static Node Waits(Pose pose, Feeling feeling = Feeling.None) => Fox(450, pose, 1, -120, feeling);
        (string Riddle, string Word, Vector2 Size, Func<Node> Inside, float Aside, Node Used, Node Waits)[] parcels =
        [
            ("You look into it from above, and one drop is a whole sea.", "microscope", new(380, 260), () => Pic(Microscope, 0, 40, 420), 0, InOneDrop(), Waits(Pose.Listen)),
            ("You hold it in your hand, and a stamp looks big.", "magnifying glass", new(330, 280), () => Pic(MagnifyingGlass, 0, 40, 340), 0,
                View(Place.Library, Mood.Evening, 1.5f, Fox(-480, Pose.Point, 1.6f, -420), Lens(260, 150, 560, Stamp("🦋", 0, 0, 400)).Mirrored()), Waits(Pose.Kneel, Feeling.Surprised)),
            ("What's this long one for? It brings the moon nearer.", "telescope", new(700, 200), () => Pic("🔭", 0, 50, 440), -170,
                Through(Place.Night, Mood.Night, 1, Pic("🌝", 0, 120, 760).Wobbles(6, .3f)), AsOne(Fox(130, Pose.Jump, .75f, 80), Friend("pip", 560, Pose.Cheer, .8f, -120))),
            ("It's as thin as a finger, and it holds ten drops.", "test tube", new(180, 280), () => Pic(Empty, 0, 0, 460).Turned(42), 0,
                View(Place.Kitchen, Mood.Evening, 1.5f, Friend("mouse", 0, Pose.Hold, 2.1f, -300, holds: TestTube)), Waits(Pose.Beg)),
            ("They sit on your face when something splashes.", "goggles", new(560, 200), () => Pic(TheGoggles, 0, 0, 360), -110,
                View(Place.Beach, Mood.Day, 1.3f, WithGoggles(Fox(330, Pose.Cheer, 1.4f, -330)), WithGoggles(Friend("pip", -330, Pose.Cheer, 1.4f, -330)), Pic("💦", 0, 330, 330)),
                AsOne(Fox(60, Pose.SitOnTheGround, .85f, 45, Feeling.Content), Friend("pip", 480, Pose.Point, .8f, -120))),
            ("The last parcel is a photo of a room. Owl works there.", "laboratory", new(480, 120), () => Pic(Laboratory, 0, 110, 400), 0,
                View(Place.Laboratory, Mood.Evening, 1.3f, InWhite(Friend("owl", -330, Pose.Cheer, 1.55f)), Pic("foaming-glass", 330, 0, 680)), Waits(Pose.Shrug, Feeling.Shy)),
        ];
        const string opening = "I packed my things too well. What is in which parcel?";
        // The opening is asked without a word, and introContentCount counts it. The riddles follow
        // in the order of parcels, but the cards are sorted by word, so a card's index says
        // nothing about its riddle: the two meet through _identifier and the word given to Ask.
        // Goggles are plural and go without an article, as in "Yes, goggles!" beside "Yes, the
        // telescope!".
        var part = new C11_L01_V2
        {
            introContentCount = 1,
            problems = [Ask(opening), .. parcels.Select(p => Ask(p.Riddle, p.Word))],
            cards = [.. parcels.Select(p => new Card
            {
                _identifier = p.Word,
                _rightaudio = Spoken($"Yes, {(p.Word == "goggles" ? "" : "the ")}{p.Word}!"),
            }).OrderBy(c => c._identifier)],
        };
        // Reads part.cards, so it has to come after the initializer. The x repeats after three
        // cards: goggles (0) and microscope (3) both get -620. This fits atOnce: 3 below, so the
        // two numbers must change together. Cards 590 wide at steps of 620 leave a gap of 30.
        part.cardTransList = [.. part.cards.Select((c, i) => WordCard(c._identifier, 590, 140, (i % 3 - 1) * 620, -285))];
        part.PanelTrans = Later(Group("words", 0, 0, 0, 0, [FewAtOnce.Of(part.cardTransList, atOnce: 3), .. part.cardTransList]));
        // PanelTrans must be set by now, because each answer hands it to Instead. Zip stops at the
        // shorter list: a seventh parcel without a seventh position would have its riddle and page
        // but be missing from the opening picture. In that picture all measures shrink by .72, so
        // the telescope's 700 by 200 becomes 504 by 144. On the pages the parcel is wrapped round
        // an empty node, so nothing looks out, and the tag's y of half the height minus 120 is
        // where the ribbons cross.
        return On(Place.LivingRoom, Scene(part,
        [
            Group("told", 0, 0, 0, 0,
            [
                Landscape(new(Place.LivingRoom, Mood.Evening), 1.3f, 0, 40),
                Friend("pip", 790, Pose.Think, 1.1f),
                Table(170, -400, 1080, 320),
                .. parcels.Zip([new Vector2(-380, -420), new(640, -430), new(-100, -90), new(330, -90), new(130, -420), new(560, -90)], (p, at) => Wrapped(at.X, at.Y, p.Size * .72f, p.Inside().Sized(.72f), p.Aside * .72f)),
                Friend("grandpa", -680, Pose.Head, 1.45f),
            ]),
            .. parcels.Select((p, i) => Later(Parcel(Wrapped(60, -120, p.Size, AsOne(), 0), Tag(60, p.Size.Y / 2 - 120), p.Waits,
                AsOne(new Instead { of = part.PanelTrans }, Stage(p.Used), Panel("word", 640, -290, 560, 110, Color.White, Text(p.Word, 68, 0, 0, 530, 100, weight: 800))), i))),
            part.PanelTrans,
        ]));

        // When its riddle is told, the parcel has a place for its word.
        static Node Tag(float x, float y) => AsOne(Box(x, y, 190, 110, 30, "#FFE08A").Edged(6, Color.Yellow), Text("?", 90, x, y, 150, weight: 800), Group("empty", x, y, 0, 0, SideBySide(6, 80).Select(spark => Later(Pic("✨", spark, 0, 90)))));

        // The tag is kept apart from the parcel under the name "problem", so it repeats the same
        // Sized and At; change one without the other and it slips off the ribbon. The number only
        // varies the room: 0 to 2 are evening and 3 to 5 night, the zoom alternates between 1.3
        // and 1.6, and x runs through -200, 0 and 200. Parcel 4, for example, gets night, 1.3 and
        // 0.
        static Node Parcel(Node wrapped, Node tag, Node waits, Node used, int number) => Group("parcel", 0, 0, World.Width, World.Height,
        [
            Landscape(new(Place.LivingRoom, number < 3 ? Mood.Evening : Mood.Night), 1.3f + number % 2 * .3f, number % 3 * 200 - 200, 60),
            Pic("soft light", 100, 100, 1300),
            Friend("grandpa", -740, Pose.Ask, 1.4f, -430),
            Box(0, -395, 1980, 350, 30, "#D9A06B", "#B98552"),
            AsOne(wrapped, waits).Sized(1.2f).At(60, -76),
            Named("problem", tag.Sized(1.2f).At(60, -76)),
            // What was in it takes everybody to where it is used.
            Later("answer", used),
        ]);
    }

    /// <summary>
    /// Owl's five reasons come first, and the questions then take up the same five words in the
    /// same order. In each question the answer has to equal the name of its Spot, while the Other
    /// things and the word in Or are wrong choices, and Then holds the picture for the solved
    /// question. Some details hang on the text or on each other: Mouse's "six drops" are the 6 in
    /// SideBySide, and the dog's goggles are a picture of their own, to be moved with him. The sea
    /// animals are scattered by remainders, so they come out the same each time: number 3 is an
    /// octopus of size .51, moved by 21 and -61.
    /// </summary>
    public Node V3() => new C11_L01_V3().AsksOnPages(
        [
            ("owl", "Why do we need a telescope? Because the stars are far away.",
                Page(Place.Hills, Mood.Night, Pic("soft light", 430, 260, 900), Stargazer("owl", -520), Pic("⭐", 430, 260, 430).Wobbles(8, .3f), Pic("⭐", 60, 420, 130), Pic("⭐", 800, 60, 110))),
            ("owl", "Why do we need goggles? Because soap hurts our eyes.",
                View(Place.Bathroom, Mood.Day, 1.5f, WithGoggles(Friend("owl", -360, Pose.Wash, 1.8f, -560)), Friend("🐕", 430, Pose.Cheer, 1.6f), Pic("🫧", 130, 330, 330), Pic("🫧", 760, 230, 280))),
            ("owl", "Why do we need a test tube? Because a cup is too big.",
                View(Place.Laboratory, Mood.Evening, 1.4f, Friend("mouse", 330, Pose.Cheer, 1.3f, -110).Feels(Feeling.Surprised), Pic("☕", 380, -130, 620), Friend("owl", -430, Pose.Hold, 1.6f, -440, holds: TestTube))),
            ("owl", "Why do we need a microscope? Because some animals are tiny.", InOneDrop()),
            ("owl", "Why do we need a magnifying glass? Because ants have small faces.",
                View(Place.Garden, Mood.Evening, 1.8f, Friend("owl", -560, Pose.Kneel, 1.7f), Lens(260, 40, 700, Friend("🐜", 60, Pose.Cheer, 2.1f, -370)).Mirrored())),
        ],
        new QuestionPage("Saturn has rings. What shows them to Pip?", "telescope",
            View(Place.Library, Mood.Evening, 1.2f, Friend("pip", -600, Pose.Think, 1.45f),
                Spot("telescope", -60, -130, 440, 500, Pic("🔭", -60, -150, 520)), Other("goggles", TheGoggles, 390, -240, 340), Other("magnifying glass", MagnifyingGlass, 760, -220, 350)),
            "Yes! Saturn is very, very far away.").Or("microscope").Then(Through(Place.Night, Mood.Night, 1, Pic("🪐", 0, 90, 850).Turns(8, .2f, 1))),
        new QuestionPage("The soap is flying into Fox's eyes. What does he need?", "goggles",
            View(Place.Bathroom, Mood.Day, 1.4f, Fox(-600, Pose.Wash, 1.45f, -420, Feeling.Worried), Friend("🐕", -170, Pose.Sit, 1.2f), Pic("🫧", -330, 350, 260),
                Spot("goggles", 250, -230, 350, 330, Pic(TheGoggles, 250, -230, 360)), Other("gloves", "🧤", 560, -220, 320), Other("hat", "👒", 820, -250, 290)),
            "Right. Now the dog wants goggles, too!").Or("🥼").Then(View(Place.Bathroom, Mood.Day, 1.7f, WithGoggles(Fox(-400, Pose.Wash, 1.8f, -620)),
                Friend("🐕", 360, Pose.Sit, 1.8f, -440), Pic(Goggles, 315, 40, 440), Pic("🫧", 0, 330, 330), Pic("🫧", 800, 130, 260))),
        new QuestionPage("Mouse has six drops of rain. Where does she keep them?", "test tube",
            View(Place.Garden, Mood.Rain, 1.3f, [Friend("mouse", -480, Pose.Beg, 1.8f, -420), .. SideBySide(6, 90).Select((x, i) => Pic("💧", x - 480, 380 + i % 2 * 50, 90)),
                Spot("test tube", 60, -130, 330, 480, Pic(Empty, 60, -150, 460)), Other("telescope", "🔭", 440, -170, 400), Other("magnifying glass", MagnifyingGlass, 790, -220, 340)]),
            "Yes, a test tube. Now nobody will drink them.").Or("goggles").Then(View(Place.Garden, Mood.Rain, 1.8f, Friend("mouse", -330, Pose.Hold, 2.4f, -620, holds: Dyed(TestTube, "#4FB2F2")), Friend("🐸", 460, Pose.Beg, 1.7f, -460))),
        new QuestionPage("Does anybody live in this drop of water? What will show us?", "microscope",
            View(Place.Laboratory, Mood.Night, 1.4f, Pic("soft light", -200, 100, 1000), Friend("owl", -600, Pose.Think, 1.6f, -440), Pic("💧", -270, 260, 190),
                Spot("microscope", 20, -130, 440, 480, Pic(Microscope, 20, -140, 500)), Other("goggles", TheGoggles, 440, -240, 330), Other("telescope", "🔭", 780, -200, 360)),
            "Oh yes! A lot of tiny animals.").Or("test tube").Then(Through(Place.UnderSea, Mood.Day, 1.7f,
                [.. InRows(15, 5, 270, 270, 0, 70).Select((at, i) => Friend(new[] { "🦑", "🦐", "🪼", "🐙" }[i % 4], at.X + i * 37 % 90, i % 2 == 0 ? Pose.Cheer : Pose.Wave,
                    .45f + i * 7 % 5 * .06f, at.Y - 120 + i * 53 % 100))])),
        new QuestionPage("Snail would like to see an ant's face. What does she need?", "magnifying glass",
            View(Place.Garden, Mood.Evening, 1.7f, Friend("snail", -735, size: 1.8f, y: -400),
                Spot("magnifying glass", 160, -200, 360, 400, Pic(MagnifyingGlass, 160, -210, 400)), Other("test tube", TestTube, 500, -200, 340), Other("telescope", "🔭", 810, -190, 330)),
            "Right! A magnifying glass fits into any bag.").Or("goggles").Then(View(Place.Garden, Mood.Evening, 2.2f, Friend("snail", -520, size: 2.6f, y: -440).Feels(Feeling.Surprised), Lens(330, 60, 700, Friend("🐜", 60, Pose.Wave, 2.1f, -370)))));

    /// <summary>
    /// The joke needs the lines in this order: the caterpillar describes Fox himself, Fox blames a
    /// tiger, and the jumper in the fifth line is what Owl's last one answers. Whoever speaks is
    /// also in the picture of that line. Evening turns to night at the fifth line, and each night
    /// picture has a Lantern. The first picture belongs to no line, and Speaks covers the
    /// caterpillar's lines in the whole talk.
    /// </summary>
    public Node V4() => TalkInPictures(
        View(Place.Garden, Mood.Night, 1.3f, Lantern(330, 330), Friend("🐛", 30, Pose.Cheer, 1.7f), Fox(700, Pose.Run, 1.3f).FacingRight(), Friend("owl", -560, Pose.Laugh, 1.5f)),
        ("owl", "Look closely, Fox. Who lives here?",
            View(Place.Garden, Mood.Evening, 1.4f, Fox(-600, Pose.Stand, 1.45f), Friend("🐛", 40, Pose.Stand, 1.1f, -250), Near("bush", 20, -220, 700), Friend("owl", 610, Pose.Kneel, 1.6f))),
        ("fox", "Good evening! I'm curious. Who ate the cake?",
            View(Place.Garden, Mood.Evening, 2, Friend("🐛", 480, Pose.Stand, 1.9f), Fox(-400, Pose.Ask, 2.2f, -900))),
        ("🐛", "Somebody orange, with a long tail.",
            View(Place.Garden, Mood.Evening, 2.4f, Fox(640, Pose.Write, 1.4f, -420), Friend("🐛", -260, Pose.Cheer, 2.6f, -460))),
        ("fox", "Orange? With a long tail? Was he beautiful?",
            View(Place.Garden, Mood.Evening, 1.6f, Friend("🐛", -560, Pose.Stand, 1.3f), Fox(260, Pose.Shoulders, 2, -760, Feeling.Proud))),
        ("🐛", "He had a blue jumper. Look closely!",
            View(Place.Garden, Mood.Night, 1.8f, Lantern(60, 330), Friend("🐛", 430, Pose.Wave, 2), Fox(-420, Pose.Think, 1.7f, -440))),
        ("fox", "I know him! It was the tiger!",
            View(Place.Garden, Mood.Night, 1.3f, Lantern(-660, 260), Fox(-60, Pose.PointUp, 2.1f, -760, Feeling.Happy), Friend("🐅", 620, Pose.Sit, 1.3f).Feels(Feeling.Surprised).Comes(.6f))),
        ("owl", "Oh, Fox! Tigers don't wear jumpers.",
            View(Place.Garden, Mood.Night, 1.7f, Lantern(130, 330), Friend("owl", -330, Pose.Head, 2, -680), Friend("🐛", 480, Pose.Cheer, 1.7f)))).Speaks("🐛", with: "mouse");

    /// <summary>
    /// A wish may need several things, written as one string with commas and no spaces. Tray splits
    /// it at the commas, so a space after one would become part of the name, and that name would no
    /// longer match its case in On.
    /// </summary>
    public Node V5()
    {
        (string Name, Sprite Picture)[] things =
        [
            ("microscope", PictureOf("microscope")),
            ("gloves", "🧤"),
            ("telescope", "🔭"),
            ("white coat", "🥼"),
            ("test tube", PictureOf("test tube")),
            ("goggles", PictureOf("goggles")),
            ("magnifying glass", PictureOf("magnifying glass")),
        ];
        (string Line, string Answer)[] wishes =
        [
            ("Two of them make an ant look big. Which two?", "magnifying glass,microscope"),
            ("<by=owl>What should I put on? I need three things.", "goggles,gloves,white coat"),
            ("Tonight we'll look at the moon. What do we need?", "telescope"),
            ("It's made of glass, and you can pour a liquid into it.", "test tube"),
            ("<by=owl>My hands and my eyes must be safe. Find two.", "gloves,goggles"),
        ];
        // Cards and card nodes both come from things, so the same index means the same thing in
        // both lists. The x runs from -290 to 810 in five steps of 275 and then starts again:
        // goggles (5) lie where the microscope (0) is, and the magnifying glass (6) where the
        // gloves (1) are. That fits atOnce: 5 below.
        var part = new C11_L01_V5
        {
            introContentCount = 1,
            problems = [Ask("<by=owl>Welcome to my laboratory! Take what you need."), .. wishes.Select(w => Ask(w.Line, w.Answer))],
            cards = [.. things.Select(t => new Card { _identifier = t.Name })],
            cardTransList = [.. things.Select((thing, i) => Findable(thing.Name, thing.Picture, -290 + i % 5 * 275, -220, 270))],
        };
        part.PanelTrans = Later(Group("tools", 0, 0, 0, 0, [FewAtOnce.Of(part.cardTransList, atOnce: 5), .. part.cardTransList]));
        // Owl's welcome has the first picture, as it is the first problem, and the trays follow in
        // the order of the wishes. Each wish is paired with a backdrop by position, and a wish
        // without one would get no tray, since Zip stops at the shorter list.
        return On(Place.Laboratory, Scene(part,
        [
            View(Place.Laboratory, Mood.Evening, 1.4f, InWhite(Friend("owl", -330, Pose.OpenADoor, 1.7f, -440)), Fox(470, Pose.Cheer, 1.45f)),
            .. wishes.Zip([new Backdrop(Place.Garden), new(Place.Laboratory, Mood.Evening), new(Place.Library, Mood.Evening), new(Place.Laboratory, Mood.Night), new(Place.Bathroom)], (w, there) => Later(Tray(w.Answer.Split(','), there))),
            part.PanelTrans,
        ]));

        // Owl has it on, or sees with it.
        static Node Tray(string[] wanted, Backdrop there)
        {
            // Kept in a variable because the answers dress or replace this very node. The list
            // pattern matches only when the telescope is the single thing wanted; both wishes with
            // gloves get Cheer, and the other two get Promise.
            var owl = Friend("owl", -620, wanted is ["telescope"] ? Pose.PointUp : wanted.Contains("gloves") ? Pose.Cheer : Pose.Promise, 1.6f, -430);
            // Answers are numbered by their place in the wish, not by the order of things: for
            // "gloves,goggles" the gloves are answer0 and the goggles answer1.
            return Group("tray", 0, 0, World.Width, World.Height, [View(there, 1.4f, 0, 60), owl, .. wanted.Select((name, i) => Later($"answer{i}", On(name, owl)))]);

            // Clothes go onto the owl who is there, so several can be added one after another. The
            // magnifying glass and the test tube put a new owl in her place, with the same
            // position and size so that she doesn't jump; two such things in one wish would give
            // two owls on one spot. The microscope leaves her alone and adds a ring at the side,
            // so it goes with the magnifying glass in either order. Any name without a case of its
            // own ends up as the test tube.
            static Node On(string name, Node owl) => name switch
            {
                "goggles" or "gloves" or "white coat" => AsOne(new PutOn { who = owl, thing = name }),
                "telescope" => Stage(Through(Place.Night, Mood.Night, 1, Pic("🌕", 0, 230, 640), Friend("🦇", 0, Pose.Cheer, .9f, 130))),
                "magnifying glass" => AsOne(new Instead { of = owl }, Friend("owl", -620, Pose.Hold, 1.6f, -430, holds: BigAnt)),
                // Never had it a better view.
                "microscope" => Ring(490, 230, 480, Friend("🐜", 40, Pose.Cheer, 1.9f, -320)),
                _ => AsOne(new Instead { of = owl }, Friend("owl", -620, Pose.Hold, 1.6f, -430, holds: TestTube), Pic("💧", -400, 480, 110).Moves(-400, 390, .2f, .5f)),
            };
        }
    }
}
