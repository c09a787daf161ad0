/*
 * Gives a lesson of nine screens its title, places, hosts and words, and builds the first three:
 * V1 tells the story, V2 reads the finished newspaper aloud, and V3 lets its front page be put
 * together. Paint runs when the module is loaded and registers drawn sprites under the names kept
 * in constants, which the screens then hand to Pic. Small static helpers draw what comes back
 * again and again, such as the office, the cupboard and the ducklings, and V4 to V9 in the same
 * class use them too. They build new nodes at each call, so a scene can move or turn its own
 * without touching another.
 */
namespace Kestova.Camps;

/// <summary>The school newspaper has an hour left and no news at all. Then the cupboard says "Quack!"</summary>
public sealed partial class C12_L04 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The school newspaper", "📰");

    /// <summary>
    /// One place for each of V1 to V9, in that order: the fourth is the street, where V4 plays, and
    /// the fifth the school yard of V5. A screen that moves must take its entry here and in Hosts
    /// with it.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Classroom,
        Place.LivingRoom,
        Place.Classroom,
        Place.Street,
        Place.SchoolYard,
        Place.Street,
        Place.Library,
        Place.Classroom,
        Place.Garden,
    ];

    /// <summary>
    /// In the same order as Places. The fourth and fifth, rabbit and pip, are also the ones who ask
    /// the questions in V4 and V5.
    /// </summary>
    public override string[] Hosts => ["owl", "pip", "owl", "rabbit", "pip", "fox", "owl", "owl", "jun"];

    /// <summary>
    /// These names come back as plain strings in V3, V5, V8 and V9, where the compiler can't
    /// compare them. Whoever renames a word here must look for it there.
    /// </summary>
    public override Word[] Words =>
    [
        new("news", News),
        new("headline", Headline),
        new("interview", Interview),
        new("article", Article),
        new("editor", Editor),
        new("print", Print),
        new("deadline", Deadline),
    ];

    /// <summary>
    /// A phrase can be a plain string, or a pair that adds a picture. "moved" and "written" are
    /// taken up again as gaps in V9.
    /// </summary>
    public override Phrase[] Phrases => ["What's in the news?", ("A duck has moved into our school!", "🦆"), "Who has written this article?"];

    public override Phrase[] Tale => ["The paper must be ready in an hour, but there is no news.", "Then the reporters hear a \"quack\" in the cupboard."];

    /// <summary>
    /// The names in words are keys for the sprites that Paint draws, and each of those needs its
    /// entry there. The two emoji, for the news and the microphone, are not painted in this class.
    /// </summary>
    const string News = "🗞️",
        Headline = "shining headline",
        Article = "shining column",
        Interview = "rabbit asks duck",
        Editor = "owl with a pencil",
        Print = "printed page",
        Deadline = "red hour", DuckInBox = "duck in a cupboard", Mic = "🎤", FishSandwich = "sandwich with a fish", DuckPhoto = "photo of a duck";

    /// <summary>
    /// A module initializer runs before any other code of the module needs the names, so no screen
    /// can ask for a sprite too early. It must stay static, without parameters and at least
    /// internal. Only the recipes are handed over here, as lambdas.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Two huge words, and one long column.
        Sprite.Paint(Headline, () =>
        [
            Box(0, 0, 590, 470, 20, "#FFFDF5", "#E9E2CC"),
            Text("DUCK IN", 118, 0, 120, 560, weight: 800),
            Text("SCHOOL!", 118, 0, -10, 560, color: Color.Red, weight: 800),
            .. InRows(6, 3, 176, 46, 0, -150).Select(at => Box(at.X, at.Y, 160, 18, 8, "#C9C4B4")),
        ]);
        // The eight lines are written one by one, because the column is narrow. They stand 35
        // apart, from 48 down to -197, which leaves room for the paw prints at the foot of the
        // page.
        Sprite.Paint(Article, () =>
        [
            Box(0, 0, 270, 596, 16, "#FFFDF5", "#E9E2CC"),
            Text("The nest", 52, 0, 262, 250, color: Color.Red, weight: 800),
            Box(0, 150, 230, 150, 12, "#BFE6FF", "#9BDB72"), Pic("🦆", 0, 150, 140),
            .. new[] { "There was a", "noise. Who", "was it? A duck", "in a paper hat!", "She likes the", "cupboard, and", "she says \"quack\".", "More tomorrow." }.Select((line, i) => Text(line, 27, 0, 48 - i * 35, 260, weight: 700)),
            // She has read it, too.
            Pic("🐾", 60, -262, 70).Lit("#3D9BFF"), Pic("🐾", -40, -240, 70).Lit("#3D9BFF"),
        ]);
        // Both are photos on paper.
        Sprite.Paint(Interview, () => Printed(590, 500, Friend("rabbit", -140, Pose.Kneel, .72f, -205, holds: Mic).FacingRight(), Friend("🦆", 140, Pose.Stand, .66f, -205)));
        Sprite.Paint(DuckPhoto, () => Printed(560, 590, Friend("🦆", 10, Pose.Stand, 1, -240)));
        Sprite.Paint(Editor, () => [Friend("owl", 0, Pose.Write, 1, -290), Pic("✏️", 200, 190, 190)]);
        Sprite.Paint(Print, () => [Pic("🖨️", 0, -40, 540), Flat("page", 0, 200, 230, 190, "#FFFDF5", 10)]);
        // Four o'clock is the deadline in the whole story. V1, V5, V8 and V9 show clocks that run
        // up to it, so another hour here would contradict them.
        Sprite.Paint(Deadline, () => [Clock(4, 0, 0, 0, 560), Pic("❗", 190, 190, 190)]);
        // The eighteen scraps look scattered but are the same each time. Since 7 and 18 have no
        // common divisor, i * 7 % 18 gives each column once, from -170 to 170. The heights go
        // through four steps of 27, and the turn lies between -50 and 49. Scrap 1, for example, is
        // at -30, -198 and turned by 17.
        Sprite.Paint(DuckInBox, () =>
        [
            Flat("cupboard", 0, 0, 560, 590, "#B5754A", 30),
            Flat("inside", 0, 0, 480, 510, "#7A4A2E", 16),
            Pic("🦆", 0, -60, 400),
            Pic("paper-hat", -70, 150, 180),
            // Her nest is made of old pages.
            .. Enumerable.Range(0, 18).Select(i => Box(-170 + i * 7 % 18 * 20, -225 + i * 5 % 4 * 27, 132, 38, 10, "#FFFDF5", "#D3CBB3").Turned(i * 67 % 100 - 50)),
        ]);
        // The fish comes first, so the sandwich covers its middle and it looks out at the side.
        Sprite.Paint(FishSandwich, () => [Pic("🐟", 120, 30, 430).Turned(-30), Pic("🥪", -50, -60, 470)]);
    }

    /// <summary>
    /// A photo on white paper, with a border of 25 on each side: 590 by 500 leaves 540 by 450 for
    /// the picture. The sky is as large as the whole paper, and the mask cuts it to the photo.
    /// </summary>
    static IEnumerable<Node> Printed(float width, float height, params IEnumerable<IPiece?> seen) =>
    [
        Box(0, 0, width, height, 16, "#FFFFFF", "#E3E8EF"),
        Group("photo", 0, 0, width - 50, height - 50, [new Mask { Radius = 10 }, Box(0, 0, width, height, 0, "#BFE6FF", "#9BDB72"), .. seen]),
    ];

    /// <summary>
    /// The cap marks the editor, so Owl is drawn through this wherever she has it on. In V2 she has
    /// given it to the ducklings, and there Friend is called directly.
    /// </summary>
    static Node Cap(string who, float x, Pose pose, float size, float y = Ground, Sprite? holds = null) => Friend(who, x, pose, size, y, holds, "🧢");

    // Old papers are piled up on both sides, and pages hang on the wall. Every second picture looks towards the shelves.
    static Node Office(float zoom, params IEnumerable<IPiece?> with) => View(new((int)MathF.Round(zoom * 10) % 2 == 0 ? Place.Library : Place.Classroom) { Without = Furnishing.Blackboard }, zoom, 0, 60 * zoom - 60,
        [AsOne((int)MathF.Round(zoom * 10) % 2 == 0 ? [] : InRows(6, 6, 300, 0, 0, 330).Select((at, i) => AsOne(Box(at.X, at.Y - i % 2 * 40, 190, 240, 8, "#FFFDF5", "#E9E2CC").Turned(i * 37 % 11 - 5), Pic(i % 2 == 0 ? "🦆" : News, at.X, at.Y - i % 2 * 40, 120)))),
        Pile(-890, 9), Pile(900, 12), .. with]);

    /// <summary>
    /// The shift goes by the number of the paper, between -15 and 14, so a pile looks untidy but
    /// never changes. Papers are 32 high and 34 apart.
    /// </summary>
    static Node Pile(float x, int high) => AsOne(Enumerable.Range(0, high).Select(i => Box(x + i * 37 % 30 - 15, -400 + i * 34, 250, 32, 8, "#FFFDF5", "#D9D2BC")));

    /// <summary>
    /// One door picture serves for both sides, the right one mirrored. All measures depend on size,
    /// so the cupboard can be made larger without its doors coming apart.
    /// </summary>
    static Node Cupboard(float x, float y, float size) => AsOne(
        Box(x, y, size * .76f, size * 1.02f, 20, "#B5754A", "#8F5835"),
        Pic("scenery/cupboard door", x - size * .18f, y, size * .96f).Floating(),
        Pic("scenery/cupboard door", x + size * .18f, y, size * .96f).Mirrored().Floating());

    /// <summary>
    /// Those with an odd number stand 30 lower and keep still, the others cheer. With y at -430
    /// they are at -430 and -460 in turn.
    /// </summary>
    static IEnumerable<Node> SixDucklings(float x, float y, float step, float size) => SideBySide(6, step).Select((at, i) => Friend("🐥", x + at, i % 2 == 0 ? Pose.Cheer : Pose.Stand, size, y - i % 2 * 30));

    /// <summary>
    /// Each scene is a pair: who says what, and the picture for it. A speaker may have a mood after
    /// the name, and a scene may have two speakers, as when Fox asks the duck. The clocks must fit
    /// the words: three o'clock for "in one hour", 3:58 for "two minutes to four".
    /// </summary>
    public Node V1() => Story(
        ([("owl worried", "Our deadline is four o'clock. That's in one hour!")],
            Office(1.4f, Clock(3, 0, 400, 90, 700), Cap("owl", -430, Pose.Point, 1.7f, -560))),
        ([("pip worried", "What's in the news today? Nothing at all!")],
            Office(1.6f, Box(420, 40, 620, 820, 16, "#FFFFFF", "#E9EEF5"), AsOne(Box(0, 320, 8, 420, 4, "#8E9DB3"), Pic("🕷️", 0, 0, 380)).At(420, 0).Wobbles(9, .2f).Wobbles(9, 1.1f), Friend("pip", -380, Pose.Shoulders, 1.9f, -620))),
        ([("fox proud", "Who has written this article? I have! \"Today I had lunch.\"")],
            Office(1.5f, Friend("fox", -440, Pose.Point, 1.8f, -640), Box(400, 110, 600, 700, 20, "#FFFDF5", "#E9E2CC"), Text("Today I had lunch.", 120, 400, 150, 540, 600, weight: 800), Pic("🥪", 640, -230, 330))),
        ([("owl tired", "You have lunch every day, Fox. That isn't news.")],
            Office(1.3f, Cap("owl", -420, Pose.Head, 1.55f, -480), Friend("fox", 420, Pose.Eat, 1.6f, -480, holds: "🥪"))),
        ([("rabbit", "I'm doing an interview. Snail has nearly said \"hello\".")],
            Office(1.6f, Friend("rabbit", -380, Pose.Kneel, 1.6f, -430, holds: Mic).FacingRight(), Friend("snail", 380, Pose.Stand, 2, -400), Says("Heeee…", 620, 400, 440).Comes(1.2f))),
        ([("jun surprised", "Shh! Who said that?")],
            Office(1.2f, Cupboard(430, -10, 760), Friend("jun", -380, Pose.Listen, 1.7f, -540), Says("Quack!", 560, 400, 420).Comes(.5f))),
        ([("bear scared", "The cupboard can talk!")],
            Office(1.4f, Cupboard(620, -10, 820).Wobbles(2, .3f, .1f).Wobbles(2, 1, .1f), Friend("bear", -380, Pose.Shoulders, 1.55f, -480).Feels(Feeling.Scared).Trembles(), Friend("mouse", -100, Pose.Refuse, .9f, -460))),
        ([("mei surprised", "A duck! She's made a nest out of our paper.")],
            Office(1.5f, Pic(DuckInBox, 360, 30, 960), Friend("mei", -500, Pose.Mouth, 1.6f, -520).Feels(Feeling.Surprised))),
        ([("pip happy", "Here's our headline! \"A duck has moved into our school!\"")],
            Office(1.2f, Friend("pip", -560, Pose.Jump, 1.4f, -400), Newspaper("A duck has moved into our school!", "🦆", 300, 50, 720))),
        ([("fox", "Why here, Mrs Duck?"), ("🦆", "Quack.")],
            Office(1.7f, Friend("fox", -380, Pose.Kneel, 1.8f, -440, holds: Mic).FacingRight(), Friend("🦆", 400, Pose.Stand, 1.7f, -440))),
        ([("zarir effort", "It's printing! Two minutes to four!")],
            Office(1.4f, Clock(3, 58, 740, 280, 330), Box(200, 330, 330, 110, 10, "#FFFDF5").Moves(200, 420, .3f, 1).Moves(200, 330, 1.5f, .5f), Pic("🖨️", 200, -20, 860), Friend("zarir", -520, Pose.Push, 1.5f, -460).AtIt())),
        ([("mouse shouts", "Stop the printer! The news has changed!")],
            Office(1.3f,
            [
                Pic("🖨️", 300, 60, 760),
                Friend("mouse", -640, Pose.Shout, 1.4f, -400),
                .. Enumerable.Range(0, 6).Select(i => Friend("🐥", 300, Pose.Cheer, .75f, -60).Moves(-330 + i * 220, -390 + i % 2 * 40, .2f + i * .22f, .5f)),
            ])));

    /// <summary>
    /// Two pages of four sentences. They are read as one run of eight, so the order in the list is
    /// the order of reading.
    /// </summary>
    public Node V2()
    {
        // Each sentence shows what it tells while it is read.
        (string Line, Node Seen)[][] pages =
        [
            [
                ("Duck found in cupboard!", Office(1.2f, Pic(DuckInBox, 0, 20, 980))),
                ("She has moved in without a suitcase.", Office(1.4f, Friend("🦆", 0, Pose.Walk, 1.7f, -430), Pic("paper-hat", -90, 235, 250))),
                ("Yesterday six eggs hatched in our printer.", Office(1.3f, [Pic("🖨️", 0, 120, 780), .. SixDucklings(0, -400, 190, .7f)])),
                ("The editor has given them her warm cap.", Office(1.5f, [Friend("owl", -620, Pose.Explain, 1.35f, -430), .. SixDucklings(182, -190, 106, .76f), Pic("🧢", 330, -300, 1050).Turned(180)])),
            ],
            [
                ("Here's the interview with the mother.", Office(1.4f, Friend("fox", -300, Pose.Kneel, 1.6f, -420, holds: Mic).FacingRight(), Friend("🦆", 300, Pose.Stand, 1.5f, -420))),
                ("Our reporter asked, \"Do you like our school?\"", Office(1.7f, Friend("fox", 0, Pose.Kneel, 1.9f, -420, holds: Mic).FacingRight())),
                ("She answered, \"Quack\", and fell asleep.", Office(1.6f, Friend("🦆", 0, Pose.Sleep, 2.1f, -400), Pic("💤", 360, 260, 300))),
                ("We think that means \"yes\".", Office(1.3f, [Friend("🦆", 0, Pose.Cheer, 1.5f, -230), .. SixDucklings(0, -400, 210, .9f)])),
            ],
        ];
        var part = new C12_L04_V2();
        // Tell must come first, since it is given the real sentences to speak. Afterwards the
        // written ones are emptied but not removed, so that their number still fits the lines.
        Tell(part, [.. pages.SelectMany(page => page.Select(p => p.Line))]);
        // What is read stands on the page itself.
        part.contentList = [.. part.contentList.Select(_ => "")];
        return On(Place.LivingRoom, Scene(part, pages.Select((lines, p) =>
        {
            // The first line of a page is there from the beginning, so that a page is never blank;
            // the others start with nothing. Its picture is needed twice, and the early one is a
            // copy. Both are drawn as a headline, so nothing jumps when one takes the place of the
            // other.
            var screen = Group($"page {p + 1}", 0, 0, 0, 0, lines.Select((line, i) => Group("line", 0, 0, 0, 0,
                i > 0 ? null : Told(line.Line, line.Seen.Copy(), true),
                Later("right", Told(line.Line, line.Seen, i == 0)))));
            return p == 0 ? screen : Later(screen);
        })));

        // The strip for the text covers the lowest part of the screen, up to -350, and the picture
        // is moved up by 75 to make room. A headline is larger and dark red.
        static Node Told(string line, Node seen, bool isHeadline) => AsOne(
            AsOne(seen).At(0, 75),
            Box(0, -450, 1960, 200, 0, "#F4F1E6", "#E2DBC6"),
            Text(line, isHeadline ? 88 : 62, 0, -446, 1180, 180, color: isHeadline ? Color.Red.Darker(.2f) : Color.Ink, weight: 800));
    }

    /// <summary>
    /// Six pieces of a front page are asked for one after another, each with its place. The
    /// measures fill a sheet of 920 by 800 and leave narrow gaps: the article ends at -204 and the
    /// photo begins at -188. Whoever makes one piece wider must move its neighbour.
    /// </summary>
    public Node V3()
    {
        (string Name, Sprite Look, string Where, float X, float Y, float Width, float Height, string Line)[] pieces =
        [
            ("headline", "Duck!", "top", 0, 316, 860, 130, "The headline has the biggest letters. It goes at the very top."),
            ("photo", DuckPhoto, "middle", -43, 52, 290, 366, "Everybody wants to see the duck. Put the photo in the middle."),
            ("article", PictureOf("article"), "left", -312, 52, 216, 366, "\"Who has written this article?\" \"I have!\" It goes on the left."),
            ("interview", PictureOf("interview"), "right", 270, 52, 300, 366, "The interview has questions and quacks. It goes on the right."),
            ("weather", "☔", "box", -135, -254, 590, 210, "Rain again! The weather goes in the long box at the bottom."),
            ("name", "🦉", "corner", 300, -254, 240, 210, "I'm the editor. I sign in the last corner, before the duck eats it!"),
        ];
        // What has its place lives there.
        Node Look(int i) => pieces[i].Name switch
        {
            "headline" => Text("Duck in school!", 92, 0, 0, 840, weight: 800),
            "photo" => Cropped(276, Friend("🦆", 70, Pose.Stand, .62f, -160), Friend("🐥", 60, Pose.Cheer, .27f, -160)),
            "article" => Pic(pieces[i].Look, 0, 0, 330),
            "interview" => Cropped(286, Friend("rabbit", -70, Pose.Kneel, .5f, -155, holds: Mic).FacingRight(), Friend("🦆", 85, Pose.Stand, .34f, -155)),
            "weather" => AsOne(Pic("☔", -180, 0, 180), Text("Rain again!", 66, 80, 0, 380, weight: 800)),
            _ => AsOne(Pic("🦉", 0, 26, 140), Text("Owl", 54, 0, -72, 200, color: Color.Red, weight: 800)),
        };
        // The mask is smaller than the sky behind it, 346 against 360 high, so no empty edge
        // shows. Widths of more than 340 would need a larger sky.
        static Node Cropped(float width, params IEnumerable<IPiece?> seen) => Group("photo", 0, 0, width, 346, [new Mask { Radius = 16 }, Box(0, 0, 340, 360, 0, "#BFE6FF", "#9BDB72"), .. seen]);
        // An answer joins the piece and its place, as in "headline,top". The first part must be
        // the identifier of a card, the second the name of a slot. The headline's own look is only
        // a word, so its card shows the painted page instead.
        var part = new C12_L04_V3_drag
        {
            dragMode = ITemDragDropMode.ReturnDragDropTrans,
            problems = [.. pieces.Select(p => Ask(p.Line, $"{p.Name},{p.Where}"))],
            dragItems = [.. pieces.Select((p, i) => new Card { _identifier = p.Name, _sprite = i == 0 ? Headline : p.Look })],
            dragItemList = [.. pieces.Select((p, i) => DragCard(p.Name, 410, 410, i == 0 ? Headline : p.Look))],
        };
        // Each slot is an empty field, with the finished piece waiting in it under "right". That
        // one is drawn to the measure of the field, while the card in the hand is a square of 410.
        PlacesFor(part, [.. pieces.Select((p, i) => Group(p.Where, p.X, p.Y, p.Width, p.Height,
            new Shape { Color = "#E3DDCB", Radius = 24 },
            Later("right", Flat("", 0, 0, p.Width, p.Height, "#FFFDF5", 24).With(new PopUp(), Look(i)))))]);
        // All cards lie on the same spot, so only the first may be seen at the beginning.
        foreach (var card in part.dragItemList.Skip(1)) card.Hide();
        // PlacesFor has to run before this, because the sheet is made of the slots it leaves in
        // slotItemList.
        var paper = Panel("paper", 390, 15, 920, 800, "#F4F1E6", part.slotItemList).Sized(.95f);
        // The cards are put in backwards, so that the first one asked for lies on top of the pile.
        return On(Place.Classroom, Scene(part,
        [
            Friend("owl", -790, Pose.Point, 1.2f, -390),
            paper,
            Group("home", -365, 190, 430, 430,
            [
                new Shape { Color = Color.Ink.Fade(.07f), Radius = 44, Touchable = false },
                .. part.dragItemList.Reverse(),
            ]),
            Later("x", Friend("🦆", -380, Pose.Walk, .7f, -390)),
        ]));
    }
}
