/*
 * Builds scenes V2 to V8 of the lesson, in which school things are looked at, asked for and used.
 * Each method composes pictures with View, Friend and Pic and hands them to a builder, in V2 and
 * V4 together with a script. Names such as "pencil case" tie it all together: an answer has to
 * equal the name of a spot or card, and Look turns such a name into a picture. In V2 and V4
 * telling comes before asking, and the order of the entries decides which picture belongs to which
 * line.
 */
namespace Kestova.Camps;

// What school things are good for.
public sealed partial class C4_L01
{
    /// <summary>
    /// Three names get their picture here; any other goes to PictureOf. Laid, Standing, Thing and
    /// the packed bag use this method, so a change shows in V2, V4 and V8 alike.
    /// </summary>
    static Sprite Look(string name) => name switch { "ruler" => "ruler with numbers", "schoolbag" => "🎒", "scissors" => "✂️", _ => PictureOf(name) };

    /// <summary>
    /// Even numbers give the plain pencil and odd ones the dyed one, so a row counted from 0
    /// alternates. V6 passes 1 just to get a dyed pencil beside a plain one.
    /// </summary>
    static Sprite Pencil(int i) => i % 2 == 0 ? "✏️" : Dyed("✏️", "#5BB6F5");

    // Long things lie where others stand.
    static Sprite Laid(string name) => name is "paintbrush" ? Lies(Look(name)) : Look(name);

    // Each thing is told on a page of its own. Then all lie on the desk, and what is tapped is used at once.
    public Node V2()
    {
        (string Name, string Told, string Asked, Node Page, Node Used)[] things =
        [
            ("notebook", "This is my notebook. I write in it.", "I want to write a story. Tap the notebook!",
                View(Place.Room, 1.5f, 200, 40, Friend("fox", -540, Pose.Hold, 1.35f, NearFeet, "✏️"), Pic(TheNotebook, 240, -40, 640).Leaves(1.7f),
                    AsOne(Pic("clean notebook", 240, -20, 860), Text("Fox", 150, 50, -20, 330, 200, "#4C3378"), Pic("🦊", 430, -20, 240)).Comes(1.7f)),
                View(Place.Night, 1.3f, 0, 40, Friend("fox", -600, Pose.Write, 1.25f, NearFeet), Pic("clean notebook", 230, -130, 860),
                    Pic("👽", 60, -130, 260).Bobs(0, 50, .5f).Bobs(0, 50, 1.4f), Pic("🚀", 400, -130, 330).Moves(560, 270, .4f, 1))),
            ("pencil case", "<by=mouse>This is my pencil case. It's blue.", "Where are all my pencils?",
                View(Place.Room, 1.7f, -200, 40, Pic(PencilCase, 160, -60, 820), Friend("mouse", -560, Pose.Cheer, 1.3f, NearFeet)),
                View(Place.Theatre, 1.3f, 0, 40, [.. Enumerable.Range(0, 5).Select(i => Pic(Pencil(i), -400 + i * 200, 120, 290).Bobs(0, 130, .1f + i * .15f).Bobs(0, 130, 1.2f + i * .15f)), Pic("open pencil case", 0, -130, 700)])),
            ("glue", "This is my glue. Oh, it's sticky!", "I need something sticky. Where is the glue?",
                View(Place.Garden, 1.4f, 0, 40,
                [
                    Friend("fox", -330, Pose.Shrug, 1.45f, NearFeet).Feels(Feeling.Surprised), Pic(Glue, 370, -90, 660),
                    .. new[] { (-520f, 110f), (-90, 130), (-310, -110), (-300, 420), (-400, -230) }.Select((at, i) => Pic("🪶", at.Item1, at.Item2, 230).Turned(i * 70).Comes(.2f + i * .2f)),
                ]),
                View(Place.Room, 1.6f, 100, 40, Friend("mouse", 200, Pose.Explain, 1.75f, NearFeet).Feels(Feeling.Proud).OnFace(Pic("false-beard", 0, 0, 0), .3f, .7f), Friend("fox", -480, Pose.Laugh, 1.25f, NearFeet))),
            ("paintbrush", "This is my paintbrush.", "I want to paint the sun. What do I need?",
                View(Place.Garden, 1.4f, 200, 40, Friend("fox", -380, Pose.Paint, 1.3f, NearFeet), Table(540, NearFeet, 780, 230), Pic(Lies(Paintbrush), 550, 130, 660)),
                View(Place.Hills, 1.3f, 0, 40, Pic("🌞", 330, 140, 700), Pic("🕶️", 330, 170, 430).Comes(1), Friend("fox", -430, Pose.Paint, 1.35f, NearFeet))),
            ("ruler", "And this is my ruler. It's long.", "How tall am I? Tap the ruler!",
                View(Place.Room, 1.6f, 0, 40, Friend("fox", 400, Pose.Stand, 1.5f, NearFeet), Table(-330, NearFeet, 900, 230), Pic("ruler with numbers", -330, 205, 820)),
                View(Place.Bedroom, 1.4f, 0, 40, Pic("ruler that measures", 0, 20, 900).Turned(90), Friend("fox", -380, Pose.Stand, 1.4f, NearFeet).Feels(Feeling.Proud), Friend("mouse", 340, Pose.Cheer, .8f, NearFeet))),
        ];
        // The questions follow answerList, not the order of telling: the ruler is told last and
        // asked for first. introSectionCount is 4 for five things, the index of the last page
        // told. answerList has to be set before Tell, whose lines are built from it.
        var part = new C4_L01_V2
        {
            clickguide = "Now it's your turn. Listen and tap!",
            clickAudio = Spoken("Now it's your turn. Listen and tap!", "fox"),
            introSectionCount = things.Length - 1,
            isButtonGroup = true,
            answerList = ["ruler", "notebook", "glue", "pencil case", "paintbrush"],
            rightAudio = "fx:right",
        };
        // Gives ten lines: the five told ones in the order of the table, then the five questions
        // in the order of answerList. The sixth is "How tall am I?", since the ruler leads that
        // list. First throws for a name that is missing in the table.
        Tell(part, [.. things.Select(t => t.Told), .. part.answerList.Select(name => things.First(t => t.Name == name).Asked)]);
        // Cards keep the order of the table, because SeenThen gets the Used pictures in that same
        // order: card 0 is the notebook and goes with the fox who writes at night. Sorting one
        // without the other would show the wrong use.
        Node[] cards = [.. things.Select((t, i) =>
        {
            // Three lie on the desk at x -210, 250 and 710, the other two on the plank at x -20
            // and 480. The formulas are made for five things; a sixth would land at x 980.
            var (x, y) = i < 3 ? (-210 + i * 460, -115) : (-20 + (i - 3) * 500, 315);
            return Tappable(t.Name, Laid(t.Name), x, y, 310, part.buttonCallBack, RightMark(310, 310), WrongSign(190)).Sized(1.22f);
        })];
        return On(Place.Room, Scene(part,
        [
            .. things.Select((t, i) =>
            {
                // "right" is the name by which the mark of a thing is shown. Here a whole page
                // bears it, so telling a thing turns to its page instead of ticking it. Under
                // another name the page would not be found.
                t.Page.Name = "right";
                // The first page is there from the beginning; the others wait for their lines.
                return Group("page", 0, 0, World.Width, World.Height, i == 0 ? t.Page : Later(t.Page));
            }),
            Later(Group("desk", 0, 0, World.Width, World.Height,
            [
                View(new(Place.Room) { Without = Furnishing.All }, 1.4f, 0, 40, Friend("fox", -740, Pose.Ask, 1.1f, NearFeet), Plank(230, 110, 1100, 34), Table(250, NearFeet, 1400, 130)),
                .. cards,
                SeenThen(cards, things.Select(t => t.Used)),
            ])),
        ]));
    }

    // Not every pencil case has pencils in it.
    public Node V3()
    {
        static Node Rabbit(float x, Pose pose, float size = 1.25f, Sprite? holds = null) => Friend("rabbit", x, pose, size, NearFeet, holds);
        static Node Bear(float x, Pose pose, float size = 1.25f, Sprite? holds = null) => Friend("bear", x, pose, size, NearFeet, holds);
        // The first view has no line; the eight after it have one each. A word after the speaker's
        // name, as in "bear proud", gives the mood of the line. Two lines in a row share a place:
        // school yard, classroom, library and then the playground, where the first view is set as
        // well.
        return TalkInPictures(
            View(Place.Playground, Mood.Evening, 1.4f, 0, 40, Rabbit(-360, Pose.Eat, holds: "🍪"), Bear(360, Pose.Eat, holds: "🍪").Feels(Feeling.Yummy)),
            ("rabbit", "Hello, Bear! Is this your pencil case?", View(Place.SchoolYard, Mood.Day, 1.2f, Rabbit(-560, Pose.Point), Pic("fat pencil case", -20, -230, 440), Bear(540, Pose.Stand))),
            ("bear proud", "Yes, it is. Open it!", View(Place.SchoolYard, 1.7f, -300, 40, Bear(-360, Pose.Explain, 1.4f), Pic("fat pencil case", 400, -160, 660).Wobbles(6, .5f).Wobbles(6, 1.2f))),
            ("rabbit surprised", "There are no pencils in it!", View(Place.Classroom, 1.8f, 200, 40, Rabbit(-520, Pose.Mouth, 1.3f), Pic("open pencil case", 260, -90, 900).Floating())),
            ("bear happy", "No. But there are ten biscuits!", View(Place.Classroom, Mood.Day, 1.4f, Pic("ten biscuits", 230, -60, 860), Bear(-520, Pose.Cheer))),
            ("rabbit worried", "You can't write with a biscuit!", View(Place.Library, 1.9f, -200, 40, Pic("notebook with crumbs", 240, -60, 900).Floating(), Pic("🍪", 60, 60, 300).Moves(330, 40, .4f, 1.2f), Rabbit(-560, Pose.Shrug, 1.2f))),
            ("bear yummy", "Mmm! Your notebook tastes good.", View(Place.Library, 1.5f, 300, 40, Bear(-200, Pose.Eat, 1.5f, "bitten notebook").Feels(Feeling.Yummy), Rabbit(560, Pose.Head, 1.1f).Feels(Feeling.Surprised))),
            ("rabbit happy", "This pencil is for you, Bear.", View(Place.Playground, 1.3f, -100, 40, Rabbit(-360, Pose.Hold, 1.35f, "✏️"), Bear(380, Pose.Clap, 1.3f))),
            // He draws them first.
            ("bear yummy", "Thank you! Now I can make more biscuits!", View(Place.Playground, Mood.Evening, 1.8f, 0, 40, Pic("notebook with biscuits", 240, -60, 900).Floating(), Bear(-560, Pose.Hold, 1.2f, "✏️").Feels(Feeling.Yummy))));
    }

    // Owl's workshop: she touches two things at a time, which tickles them. Then somebody uses each of them in a way of his own.
    public Node V4()
    {
        // The level on which the things stand. Does builds its pictures around y 0, and they are
        // moved here afterwards. The planks have numbers of their own, -440 and -318, and must
        // move along if this changes.
        const float table = -300;
        // On the table, to be placed there.
        static Node Who(string who, float x, Pose pose, float size = .62f, float y = 0, Sprite? holds = null) => Friend(who, x, pose, size / MathF.Sqrt(Role.Of(who).Size), y, holds).Floating();
        // Draws what becomes of a thing once it is touched. Notebook, glue, pencil case and
        // scissors are answers twice in the child's turn, so they have a second picture for
        // isAgain; that arm comes before the plain one, since the first match wins. The last arm
        // draws the sticker, so a new name shows as a sticker until it gets an arm. The wrong
        // thing on a page is drawn by this too.
        static Node Does(string name, bool isAgain) => name switch
        {
            "notebook" when isAgain => AsOne([Pic("clean notebook", 0, 110, 270).Floating(), .. Enumerable.Range(-1, 3).Select(i => Pic("🦋", 0, 130, 130).Moves(i * 120, 395 - i * i * 60, .1f, .7f))]),
            "notebook" => AsOne(Who("panda", 0, Pose.WakeUp, .8f), Pic("clean notebook", 0, 110, 270).Floating()),
            "glue" when isAgain => AsOne(Pic(Glue, -90, 135, 270).Floating(), Who("rabbit", 80, Pose.Cheer).OnFace(Pic("⭐", 0, 0, 0), .1f, .42f)),
            "glue" => AsOne(Pic(Glue, -110, 135, 270).Floating(), Who("bear", 50, Pose.Pull).AtIt().Feels(Feeling.Scared)),
            "pencil case" when isAgain => AsOne(Who("🐍", 0, Pose.Cheer, .7f, 90), Pic("open pencil case", 0, 110, 300).Floating()),
            "pencil case" => AsOne(Who("rabbit", 0, Pose.Eat, .7f, 40, "🍪"), Pic("open pencil case", 0, 110, 300).Floating()),
            "paintbrush" => AsOne(Who("mouse", -30, Pose.Hold, .75f, 0, Paintbrush), Pic("❤️", 110, 355, 150).Comes(.3f)),
            "schoolbag" => AsOne(Who("fox", 0, Pose.Cheer, .75f, 20), Pic("🎒", 0, 120, 250).Wobbles(8, .1f)),
            "scissors" when isAgain => AsOne(Pic("✂️", -70, 115, 240).Floating().Wobbles(16, .1f).Wobbles(16, .6f), Pic("⭐", 70, 270, 230).Comes(.4f)),
            "scissors" => AsOne(Who("zarir", 50, Pose.Stand, .68f).Feels(Feeling.Proud), Pic("✂️", -90, 115, 220).Floating().Wobbles(16, .1f).Wobbles(16, .6f), Pic("⭐", -90, 335, 150).Comes(.5f)),
            // He can stand on its edge.
            "ruler" => AsOne(Who("🐸", 0, Pose.Cheer, .6f, 84).Bobs(0, 50, .1f).Bobs(0, 50, .9f), Pic("ruler with numbers", 0, 172, 340).Floating()),
            _ => AsOne(Who("pip", 0, Pose.Cheer, .85f), Pic(Sticker, 0, 100, 220).Floating().Wobbles(8, .1f)),
        };
        // Makes a new node at each call, which the told pages need: a spot takes one that stands
        // still and one that wobbles. The ruler has to be turned by 90 degrees to stand upright,
        // and is larger than the others.
        static Node Standing(string name, float x) => name is "ruler" ? Pic("ruler that measures", x, table + 285, 580).Turned(90) : Pic(Look(name), x, table + 255, 540).Floating();
        (string Line, string Answer, string Other, Backdrop Place, Pose Owl)[] asked =
        [
            ("Look! I'm touching the glue and the ruler.", "glue,ruler", "", new(Place.Shop), Pose.Skate),
            ("Now I'm touching the notebook and the sticker.", "notebook,sticker", "", new(Place.Library), Pose.Skate),
            ("And now the paintbrush and the schoolbag.", "paintbrush,schoolbag", "", new(Place.Classroom) { Without = Furnishing.Blackboard }, Pose.Skate),
            ("Your turn! Touch the pencil case and the glue.", "pencil case,glue", "schoolbag", new(Place.Room), Pose.Beckon),
            ("Touch the scissors and the ruler.", "scissors,ruler", "sticker", new(Place.Shop, Mood.Evening), Pose.Ask),
            ("I want to paint in my notebook. Touch two things!", "paintbrush,notebook", "glue", new(Place.Garden), Pose.Think),
            ("Touch the schoolbag and the pencil case.", "schoolbag,pencil case", "ruler", new(Place.SchoolYard), Pose.Point),
            ("You need two things to make a paper star: scissors and glue!", "scissors,glue", "paintbrush", new(Place.Night), Pose.PointUp),
            ("Touch the sticker and the notebook.", "sticker,notebook", "pencil case", new(Place.Library, Mood.Evening), Pose.Wave),
        ];
        var part = new C4_L01_V4();
        // Pages 0 to 2 are told, 3 to 5 are the child's first turn, and 6 to 8 use the second
        // pictures of Does.
        QuestionPage[] pages = [.. asked.Select((a, i) =>
        {
            // Has to agree with the three pages taken for part.data below, as the script tells as
            // many questions as that holds.
            var isTold = i < 3;
            // A told page has only the two things of its answer, as Other is empty there. An asked
            // page gets a third, wrong one: the schoolbag beside pencil case and glue at i = 3.
            // Split keeps spaces, so the answers have none after the comma.
            string[] all = [.. a.Answer.Split(','), .. isTold ? [] : new[] { a.Other }];
            return new QuestionPage(a.Line, a.Answer, View(a.Place, 1.3f, 150 - i % 3 * 150, 40,
            [
                .. all.Select((name, n) =>
                {
                    // What she touches stands at her hands. Later the two lie somewhere else each time.
                    float x = isTold ? n * 860 - 430 : (n * (i % 2 == 0 ? 2 : 1) + i) % 3 * 480 - 230;
                    // Told things stand at x -430 and 430. Asked ones share -230, 250 and 730: at
                    // i = 3 in that order, at i = 4 as 250, -230 and 730. The factor of n is 1 or
                    // 2, so modulo 3 no two of them get the same place. At overwrites the
                    // position, which takes the picture from Does to its spot.
                    return isTold
                        ? Spot(name, x, table + 260, 540, 560, Standing(name, x), Standing(name, x).Wobbles(7, .1f).Wobbles(7, .8f))
                        : Spot(name, x, table + 220, 450, 460, Pic(Laid(name), x, table + (name is "ruler" or "paintbrush" ? 215 : 190), 440).Floating(), Does(name, i > 5).Sized(1.35f).At(x, table));
                }),
                Friend("owl", isTold ? 0 : -700, a.Owl, isTold ? 1.55f : 1.3f, isTold ? -600 : -520).AtIt(),
                Plank(0, -440, 1740, 230, "#D9A56F"), Plank(0, -318, 1840, 40),
            ]));
        })];
        var scene = By(part, () => AskOnPages(Place.Shop, "owl", pages));
        // Zip stops after three pairs, so each meets its own page. The names look up the spots
        // there, and PContent shows their child "right" in turn, on the first page the glue and
        // then the ruler. These must be the very nodes that AskOnPages got, or nothing would light
        // up on the stage.
        part.data = [.. pages.Take(3).Select(page => page.Answer.Split(',')).Zip(pages, (pair, page) => new C4_L01_V4_Data { firstObj = page.Page[pair[0]], secondObj = page.Page[pair[1]] })];
        return scene;
    }

    // Nobody uses them as one should. All the things that one can read are there, and the line tells which is meant.
    public Node V5()
    {
        // Each entry ends with a function that draws its picture twice: with found false as the
        // riddle, with true as the solution. The wrong words lie about in the riddle too, so
        // changing them means changing the picture. The bathroom comes without its bath because
        // one with Mouse in it is drawn here. Its five pencils fan out: the first flies to x -570,
        // y 210, the middle one straight up to y 330.
        return MissingWords.Ask(new NamedHere(), Place.Classroom,
            new("It's raining! What is on Owl's head?", "notebook", "glue, sticker", "<by=owl>It's my notebook. Now I'm writing about the rain.", new(Place.Street, Mood.Rain), found => found
                ? [Pic("clean notebook", 100, -60, 760).Floating(), Pic("🌧️", -60, -60, 240).Comes(.3f), Pic("☂️", 260, -60, 220).Comes(.7f), Friend("owl", -600, Pose.Hold, 1.15f, Feet, "✏️").Feels(Feeling.Proud)]
                : [Friend("owl", -110, Pose.Head, 1.05f, Feet), Pic(TheNotebook, -110, 245, 400).Turned(90), Pic(Glue, -560, -250, 330), Pic(Sticker, 330, -260, 290)]),
            new("I have a boat! What am I sitting in?", "pencil case", "notebook, paintbrush", "It's my pencil case! Out you go, pencils!", new(Place.Bathroom) { Without = Furnishing.Bath }, found =>
            [
                Bath(-110, -230, 1300,
                    found ? AsOne(Enumerable.Range(0, 5).Select(i => Pic(Pencil(i), -110 + (i - 2) * 100, 100, 230).Moves(-110 + (i - 2) * 230, 330 - Math.Abs(i - 2) * 60, .1f + i * .08f, .5f))) : null,
                    found ? null : AsOne(Pic(TheNotebook, -520, 0, 300), Pic(Paintbrush, 290, 20, 330)).Bobs(0, 20, .5f).Bobs(0, 20, 1.5f),
                    Friend("mouse", -110, found ? Pose.Cheer : Pose.Wave, 1, -60).Floating(),
                    Pic("open pencil case", -110, -90, 480).Bobs(0, 30, .3f).Bobs(0, 30, 1.3f)),
            ]),
            new("Bear can't get off his chair! What's in the bottle?", "glue", "sticker, pencil case", "It's glue! Now the chair is coming with him.", new(Place.Kitchen), found =>
            [
                // It goes where he goes.
                .. found ? new[] { Pic("🪑", -430, -100, 500).Floating().Turned(35), Friend("bear", -180, Pose.Run, 1.2f, Feet).AtIt().FacingRight().Feels(Feeling.Scared) }
                    : [Pic("🪑", -400, -220, 480), Friend("bear", -400, Pose.Sit, 1, -330).Feels(Feeling.Worried), Pic(PencilCase, -20, -250, 370), Pic(Sticker, -770, -255, 320)],
                found ? Pic(Glue, 250, -130, 540) : Pic(Glue, 350, -215, 400),
            ]),
            new("I'm flying! But this isn't a broom. What am I flying on?", "paintbrush", "glue, notebook", "It's my paintbrush! I can paint the sky.", new(Place.Night), found =>
            [
                Pic("🌕", -110, 80, 760),
                found ? Stroke("M 0 0 Q 180 -120 360 0 T 720 0", 60, Color.Red).At(-900, -130).Appears(.1f) : null,
                Friend("mouse", -110, found ? Pose.Cheer : Pose.Fly, 1.1f, found ? -110 : -210).Floating().Meant(), Pic(Lies(Paintbrush), -110, 170, 760),
                .. found ? [] : new[] { Pic(Glue, -640, -270, 300), Pic(TheNotebook, 380, -270, 300) },
            ]),
            new("What is that on Owl's nose? It's smiling.", "sticker", "paintbrush, pencil case", "It's a sticker! Now everybody wants one.", new(Place.SchoolYard), found => found
                ? [.. new[] { ("owl", -560f), ("pip", -110), ("fox", 330) }.Select(who => Friend(who.Item1, who.Item2, Pose.Cheer, 1.15f, Feet).OnFace(Pic(Sticker, 0, 0, 0), .13f, .32f))]
                : [Friend("owl", -110, Pose.Shrug, 1.7f, Feet - 60).Feels(Feeling.Surprised).OnFace(Pic(Sticker, 0, 0, 0), .13f, .32f), Pic(PencilCase, -680, -250, 330), Pic(Paintbrush, 370, -230, 330)]));
    }

    // The answer is read, and at once it is needed.
    public Node V6()
    {
        // The word in brackets is the answer, and the wrong words follow the line. After the zoom
        // comes one node for the time before the answer, which is why several pieces are joined by
        // AsOne, and then the pieces for the time after it. Fox keeps x -260 on both sides of the
        // first page, so the sticker at that x lands on the jumper.
        return AskOnPages(Place.Classroom, "owl",
            ToRead("Here's a gold star for Fox's jumper. It's a [sticker]!", "glue, notebook", "A gold sticker for Fox!", new(Place.SchoolYard), 1.3f, Friend("fox", -260, Pose.Ask, 1.35f, NearFeet),
                Friend("fox", -260, Pose.Cheer, 1.35f, NearFeet).Feels(Feeling.Proud), Pic(Sticker, -260, -150, 190)),
            ToRead("Mouse wants to paint the sky. Where's her [paintbrush]?", "pencil case, sticker", "A rainbow! Well done, Mouse.", new(Place.Garden), 1.3f, AsOne(Friend("mouse", -420, Pose.Shrug, 1.7f, NearFeet), Pic("🎨", 110, -230, 400)),
                Friend("mouse", -300, Pose.Paint, 1.7f, NearFeet), Pic("🌈", 130, 330, 400).Comes(.3f)),
            ToRead("Not on your bread, Fox! That isn't honey. Put down the [glue]!", "paintbrush, pencil case", "Mmmf! Now the bread is sticking to Fox.", new(Place.Restaurant), 1.3f, AsOne(Friend("fox", -620, Pose.Hold, 1.2f, NearFeet, "🍞").Feels(Feeling.Hungry), Pic(PencilCase, -250, -280, 300), Pic(Glue, 50, -240, 320), Pic(Paintbrush, 340, -260, 290)),
                Friend("fox", -420, Pose.Shrug, 1.4f, NearFeet).Feels(Feeling.Surprised).OnFace(Pic("🍞", 0, 0, 0), .27f, .5f), Pic(Glue, 120, -120, 560)),
            ToRead("There are no pencils here! Look in the [pencil case]!", "notebook, glue", "There you are, pencils!", new(Place.Classroom) { Without = Furnishing.Blackboard },
                1.3f, AsOne(Friend("rabbit", -480, Pose.Head, 1.2f, NearFeet).Feels(Feeling.Worried), Table(40, NearFeet, 660, 200), Pic("📄", 40, -60, 340)),
                Friend("rabbit", -600, Pose.Clap, 1.1f, NearFeet), Pic("✏️", -120, 260, 230).Bobs(0, 120, .2f), Pic(Pencil(1), 130, 260, 230).Bobs(0, 120, .4f), Pic(PencilCase, 0, -100, 620)),
            ToRead("Pip wants to draw a cat and a sunflower. She needs her [notebook].", "sticker, glue", "A cat and a sunflower! What a good day.", new(Place.Bedroom, Mood.Evening), 1.3f, Friend("pip", -260, Pose.Hold, 1.4f, NearFeet, "✏️"),
                Friend("pip", -560, Pose.Write, 1.2f, NearFeet), Pic("clean notebook", 60, 0, 680).Floating(), Pic("🐱", -70, 10, 190).Comes(.4f), Pic("🌻", 190, 10, 190).Comes(.8f)));
    }

    /// <summary>
    /// Riddles go by position: the third belongs to the glue, so words and riddles need the same
    /// order, while Told names its word. Times depend on each other: in the kitchen each flying
    /// pencil leaves when its flight ends, the first at .2 + .4 = .6, and ten more appear from .8
    /// on, .06 apart. The fat pencil case is last in that list, so it covers their lower ends.
    /// </summary>
    public Node V7() => Shadows(Words.Saying(
        ("notebook", "<by=pip>My notebook is empty. Let's fill it!"),
        ("pencil case", "The pencil case is fat. It's eating ten pencils!"),
        ("glue", "The glue bottle is wearing an orange hat."),
        ("paintbrush", "A paintbrush has soft hair, like me."),
        ("sticker", "This sticker shines like the sun.")), besides: ["✂️", "ruler that measures"], riddles:
        [
            "I write in it. Which shadow is it?",
            "My pencils are in it. Where does it go?",
            "It's sticky, and it has a pointed hat. Where is its shadow?",
            "It's long and thin, with soft hair. Find its shadow!",
            "It has five points. That's easy!",
        ])
        .ToldOn(
            Told("notebook", Place.Garden, Friend("pip", 620, Pose.Hold, 1.2f, -430, "✏️"),
                Big("clean notebook", -160, -90, 720), Pic("🐱", -310, -110, 220).Comes(3), Pic("🌻", -10, -110, 220).Comes(3.8f)),
            Told("pencil case", Place.Kitchen, Friend("pip", 640, Pose.Head, 1.2f, -430).Feels(Feeling.Surprised),
                [
                    .. Enumerable.Range(0, 4).Select(i => Pic("✏️", -560 + i * 250, 250, 150).Moves(-100, -60, .2f + i * .35f, .4f).Leaves(.6f + i * .35f)),
                    .. Enumerable.Range(0, 10).Select(i => Pic(Pencil(i), -316 + i * 48, 60 + i % 2 * 40, 230).Turned(45).Comes(.8f + i * .06f)),
                    Big("fat pencil case", -100, -150, 480).Grows(1.25f, .8f, .9f),
                ]),
            Told("glue", Place.Bathroom, Friend("pip", 560, Pose.Bow, 1.2f, -430), Big(Glue, -150, -90, 620).Turns(16, .8f, .5f).Turns(0, 1.8f, .5f)),
            Told("paintbrush", Place.LivingRoom, Friend("fox", 480, Pose.Comb, 1.3f, -430), Big(Paintbrush, -60, -80, 640).Turned(180).Wobbles(8, .5f).Wobbles(8, 1.5f)),
            Told("sticker", Place.Hills, Friend("pip", 690, Pose.Eyes, 1.2f, -430), Pic("🌞", 190, 130, 560).Comes(.8f), Big(Sticker, -380, -110, 520)))
        // The lamp throws a round light onto the wall.
        .In(Mood.Night).Bare().WithoutCards(Oval(0, 235, 2300, 640, "#FFF0B840"), Oval(0, 235, 2050, 520, "#FFF8DC", "#FFE9AE"));

    // Everything is again where Fox found it on the first day of school.
    public Node V8()
    {
        // A thing that is only there to be mistaken for the answer: it has a name to be tapped by,
        // but no pictures for afterwards. Its y is fixed at -260, so the page with a table uses
        // Spot directly.
        static Node Thing(string name, float x, float size = 290) => Spot(name, x, -260, size, size, Pic(Look(name), x, -260, size));
        // The answer of a page. What stands in waits is seen until the tap, and then takes its
        // place, so a thing that should stay has to be listed again, as the pencil case in the
        // snow is.
        static Node Found(string name, float x, float y, float width, float height, Node waits, params IEnumerable<IPiece?> then) => Spot(name, x, y, width, height, waits, then);
        // Each of these five is needed twice: as a figure on its page and as the one that Instead
        // names. A second Friend with the same values would be another node, and the first would
        // go on standing beside the new one.
        Node stuck = Friend("fox", -330, Pose.Shoulders, 1.2f, NearFeet).Feels(Feeling.Scared), sits = Friend("pip", -330, Pose.Beckon, 1.2f, NearFeet),
            torn = Friend("rabbit", -520, Pose.Think, 1, NearFeet), writer = Friend("owl", -330, Pose.Explain, 1.2f, NearFeet), plain = Friend("fox", -330, Pose.Explain, 1.2f, NearFeet);
        // Ten questions, each with four things to choose from; where the stage shows fewer, Or
        // adds the rest. The first page has notebook, glue and sticker, so Or brings the scissors;
        // the sixth shows two and gets two more. The seventh and ninth show four already. The
        // sixth asks for the schoolbag, and Unpacked relies on that.
        var quiz = AskOnPages(Place.SchoolYard, "pip",
            new QuestionPage("I write in it, and Panda likes to sleep on it!", "notebook", View(Place.LivingRoom, 1.3f, 0, 40,
                Found("notebook", -60, -240, 330, 360, Pic(TheNotebook, -60, -240, 330),
                    Friend("panda", -420, Pose.Head, 1.15f, NearFeet).Feels(Feeling.Surprised), Pic("clean notebook", 130, -130, 620), Pic("🐾", 130, -130, 260).Comes(.3f)),
                Thing("glue", 560), Thing("sticker", 830, 260))).Or("✂️"),
            new QuestionPage("<by=fox>Help, my fingers are sticky! What's on them?", "glue", View(new(Place.Bathroom) { Without = Furnishing.Bath }, 1.4f, 200, 40,
                stuck, Found("glue", 190, -240, 330, 360, Pic(Glue, 190, -240, 330),
                    new Instead { of = stuck }, Friend("fox", 110, Pose.Cheer, 1.1f, -330).Meant(), Pic(Glue, -75, 60, 270), Pic("🛁", 150, -160, 620).Floating(), Pic("rubber-duck", 110, 365, 200).Comes(.3f)),
                Thing("ruler", 590, 270), Thing("scissors", 840, 260))).Or("paintbrush"),
            new QuestionPage("<by=pip>Brrr! My pencils are very cold.", "pencil case", View(Place.Snow, 1.3f, -200, 40,
                Thing("notebook", -340), Found("pencil case", 130, -150, 560, 500, Pic(PencilCase, 130, -160, 560).Trembles(.4f).Trembles(1.6f),
                    Pic(PencilCase, 130, -160, 560), Pic("scarf round a neck", 130, -180, 500).Comes(.1f), Pic("❤️", 430, 160, 190).Comes(.4f)), Thing("scissors", 660))).Or("glue"),
            new QuestionPage("<by=fox>It's yellow, and it's smiling. Put it on my jumper!", "sticker", View(Place.SchoolYard, 1.5f, 0, 40,
                plain, Found("sticker", 110, -260, 300, 300, Pic(Sticker, 110, -260, 300),
                    new Instead { of = plain }, Friend("fox", 0, Pose.Cheer, 1.5f, -520).Feels(Feeling.Surprised), Pic(Sticker, 0, -130, 260).Grows(1.6f, .1f, .4f)),
                Thing("paintbrush", 470), Thing("ruler", 830, 260))).Or("notebook"),
            new QuestionPage("Mouse sweeps the floor with it, but it isn't a broom!", "paintbrush", View(Place.Kitchen, 1.4f, 200, 40,
                Found("paintbrush", 100, -230, 340, 360, Pic(Paintbrush, 100, -230, 340),
                    Friend("mouse", -60, Pose.Sweep, 1.8f, NearFeet, Paintbrush), Box(-330, -400, 520, 36, 18, Color.Red).Comes(.1f)),
                Thing("scissors", 470), Thing("glue", 810))).Or("ruler with numbers"),
            new QuestionPage("<by=pip>It carries all my books. Come on, it's time for school!", "schoolbag", View(new(Place.Bedroom) { Without = Furnishing.Bed }, 1.3f, -100, 40,
                sits, Found("schoolbag", 200, -240, 340, 360, Pic("🎒", 200, -240, 340),
                    new Instead { of = sits }, Bed(200, NearFeet, .95f, "#FFC2DA"), Pic("🎒", 200, 50, 380).Moves(-90, -150, .1f, .7f), Friend("pip", -440, Pose.Run, 1.2f, NearFeet)),
                Thing("notebook", 780))).Or("glue", "✂️"),
            new QuestionPage("All my pencils sleep in it. Wake them up!", "pencil case", View(new(Place.Kitchen) { Without = Furnishing.Table }, 1.3f, 0, 40,
                Table(160, NearFeet, 1380, 180, "#8FD3F5"), Pic("🥛", -430, -80, 330), Spot("notebook", -190, -90, 280, 280, Pic(TheNotebook, -190, -90, 280)),
                Found("pencil case", 90, -80, 380, 380, Pic(PencilCase, 90, -80, 370),
                    AsOne(Enumerable.Range(0, 4).Select(i => Pic(Pencil(i), 90 + (i - 1.5f) * 90, 60, 180).Moves(90 + (i - 1.5f) * 230, 330, .1f + i * .1f, .5f))), Pic(PencilCase, 90, -80, 370)),
                Spot("sticker", 420, -90, 280, 280, Pic(Sticker, 420, -90, 280)), Spot("scissors", 720, -90, 290, 290, Pic("✂️", 720, -90, 290)))),
            new QuestionPage("<by=owl>I write my stories in it. There's a dragon inside!", "notebook", View(Place.Library, 1.4f, 100, 40,
                writer, Thing("glue", 110), Found("notebook", 460, -190, 400, 440, Pic(TheNotebook, 460, -210, 420),
                    new Instead { of = writer }, Friend("owl", -330, Pose.Cheer, 1.2f, NearFeet), Pic("clean notebook", 430, -210, 520), Text("Owl", 84, 305, -220, 220, weight: 800),
                    Friend("🐉", 430, Pose.Cheer, .62f, -80).Comes(.2f).Meant(), Pic("🏰", 740, 160, 260).Comes(.5f)), Thing("ruler", 830, 260))).Or("pencil case"),
            new("It has soft hair, and it leaves a red line.", "paintbrush", View(Place.Room, 1.3f, -200, 40,
                Thing("scissors", -330), Found("paintbrush", 100, -200, 380, 420, Pic(Paintbrush, 100, -210, 420),
                    Stroke("M 0 0 Q 200 -160 420 0 T 860 -30 T 1240 20", 40, Color.Red).At(-540, 60).Appears(.3f), Pic(Paintbrush, -420, 120, 420).Moves(700, 190, .1f, 1)),
                    Thing("pencil case", 540), Thing("ruler", 840, 270))),
            new QuestionPage("A white drop here, a white drop there. Now it sticks!", "glue", View(new(Place.Classroom) { Without = Furnishing.Blackboard }, 1.3f, 100, 40,
                torn, Found("glue", 230, -230, 330, 380, Pic(Glue, 230, -240, 380),
                    new Instead { of = torn }, Friend("rabbit", -520, Pose.Cheer, 1, NearFeet), Pic("📄", -200, 60, 480).Comes(.1f), Pic("✨", 20, 260, 200).Comes(.4f), Pic(Glue, 230, -240, 380)),
                    Thing("notebook", 560), Thing("sticker", 840, 260))).Or("✂️"));
        // Her schoolbag fills. When it is asked for, only what was in it lies there.
        const int Unpacked = 5;
        // One thing for each question, in the order of the answers. The sixth answer is the bag
        // itself, so a teddy bear takes its turn, and answers that come back later are replaced by
        // other things. Moving a page means moving its thing here.
        Sprite[] packed = [Look("notebook"), Look("glue"), Look("pencil case"), Look("sticker"), Look("paintbrush"), "🧸", "✏️", "🐲", "🎨", "📄"];
        // Draws the bag after count answers. Earlier things are small and in rows of five, the
        // newest is larger and higher: for 3 and size 350, notebook and glue measure 147 and the
        // pencil case 196 at y 217. At 0 only the bag is left, since Take(-1) gives nothing. At 11
        // all ten are small and none is on top. The bag comes last and covers their lower ends,
        // except at 5, when it is the answer.
        Node Bag(int count, float size) => AsOne(
        [
            .. packed.Take(count - 1).Select((thing, i) => Pic(thing, (i % 5 - 2) * size * .17f, size * (.34f + i / 5 * .18f), size * .42f).Turned(i * 47 % 60 - 30)),
            // What came last is on top.
            .. packed.Take(count).Skip(count - 1).Select(thing => Pic(thing, 0, size * .62f, size * .56f)),
            count == Unpacked ? null : Pic("🎒", 0, 0, size).Floating(),
        ]);
        // Ten questions have eleven states, from 0 to 10 answers, so there are eleven bags, each
        // given its number by With. At 5 the things lie at y -500 instead of -280, as no bag holds
        // them up.
        foreach (var i in Enumerable.Range(0, 11)) quiz.Add(Named("bag", Bag(i, 350).At(-780, i == Unpacked ? -500 : -280)).With(i));
        // The closing picture asks for 11, one more than there are things, so that all ten lie
        // evenly in the bag. The small bags are already in the quiz when WithCounter takes it
        // over.
        return WithCounter(quiz, View(Place.Classroom, 1.3f, 0, 40,
            Bag(11, 620).At(0, -130).Trembles(.3f).Trembles(1.2f), new Confetti(),
            Friend("pip", -430, Pose.Cheer, 1.2f, NearFeet), Friend("fox", 480, Pose.Laugh, 1.15f, NearFeet), Friend("panda", -790, Pose.Clap, 1, NearFeet), Friend("rabbit", 820, Pose.Clap, 1, NearFeet)))
            .Ends("pip", "Ding, dong! Come in, everybody!");
    }
}
