/*
 * Builds a lesson on painting: its cover, places, hosts, words and phrases, and four activities,
 * V3, V4, V7 and V8, that each return a finished tree of nodes. V3 and V4 string pictures
 * together, many of them from a small method of their own, while V7 and V8 describe their tasks as
 * rows of tuples and derive nodes, texts and answers from them. These are matched by position or
 * by node name, so a row has to be changed as a whole. Within a list of nodes the later ones are
 * drawn over the earlier ones, and much of the order rests on that.
 */
namespace Kestova.Camps;

/// <summary>Fox paints Pip, and his tail is the brush.</summary>
public sealed partial class C3_L11 : Lesson
{
    public override (string Title, string Emoji) Cover => ("I can paint!", "🎨");

    /// <summary>
    /// Index n - 1 belongs to activity Vn: index 2 is the garden of V3, index 3 the museum of V4,
    /// and 6 and 7 are the meadow of V7 and V8. The methods name their places again themselves, so
    /// an activity that moves has to be changed in both.
    /// </summary>
    public override Place[] Places => [Place.LivingRoom, Place.Classroom, Place.Garden, Place.Museum, Place.Hills, Place.Museum, Place.Meadow, Place.Meadow];

    /// <summary>
    /// Goes by the same index as the places: the panda at 2 leads the talk in V3, the fox at 6
    /// stands beside the picture in V7, and pip at 7 has the last word in V8.
    /// </summary>
    public override string[] Hosts => ["fox", "mei", "panda", "owl", "rabbit", "bear", "fox", "pip"];

    /// <summary>
    /// The second value is either an emoji or the name of a drawing. V4 and V8 ask PictureOf for
    /// "picture", and V8 also for "paper", so these spellings have to stay in step with theirs.
    /// </summary>
    public override Word[] Words =>
    [
        new("paint", "🖌️"),
        new("draw", "✍🏻"),
        new("cut", "✂️"),
        new("paper", "white paper"),
        new("picture", "cat in a frame"),
        new("artist", "artist at work"),
    ];

    /// <summary>
    /// A phrase is a pair of the sentence and its picture, which may be a path, a name or an emoji.
    /// The lines of the tale below get by with the sentence alone.
    /// </summary>
    public override Phrase[] Phrases => [("I can draw a cat.", "doing/mei/Draw"), ("Where is my brush?", "paint"), ("Can you cut the paper?", "✂️")];

    public override Phrase[] Tale => ["Fox paints Pip, but he paints with his tail.", "Now there is paint on the wall, on Pip and on Fox.", "What a picture!"];

    /// <summary>
    /// Panda and Mouse take turns, and each of the seven lines carries the picture that goes with
    /// it. The first four are set by day and the last three in the evening, so a line put in
    /// between needs the mood of its neighbours.
    /// </summary>
    public Node V3() => TalkInPictures(TheCatLikesItToo(),
        ("panda", "Mouse, can you draw a cat?", APencilForMouse()),
        ("mouse scared", "No, I can't! I'm scared of cats!", BehindTheEasel()),
        ("panda", "Can you draw cheese?", OnHisKnees()),
        ("mouse proud", "Yes, I can! Look!", FiveHoles()),
        ("panda happy", "It's beautiful! Can you cut it out?", BigScissors()),
        ("mouse hungry", "No, I can't. But I can eat it!", Crunch()),
        ("panda laughs", "Mouse! It's only paper!", ThroughTheHole()));

    static Node APencilForMouse() => View(Place.Garden, 1.4f, 200, 60,
        Friend("panda", -330, Pose.Hold, 1.6f, -520, "✏️").FacingRight().Looks(8, 4),
        Friend("mouse", 590, Pose.Eyes, 1, -370).Feels(Feeling.Surprised),
        Pic("tufts", 560, -370, 700));

    // Somebody on the fence hears it.
    static Node BehindTheEasel() => View(Place.Garden, 1.6f, -300, 40,
        Near("white fence", 500, -210, 1100),
        Friend("🐈", 560, Pose.Sit, 1.15f, -120).Feels(Feeling.Surprised).Looks(-8),
        Friend("mouse", -190, Pose.Eyes, 1.5f, -270).Feels(Feeling.Scared).Trembles(.3f).Trembles(1.6f),
        Legs(-330, -330),
        Sheet(-350, -170, 720, 470, Pic("in pencil/cat waves", 0, 0, 430)),
        Pic("tufts", -300, -400, 1300));

    /// <summary>
    /// The light is listed before the cheese to lie behind it, and comes a moment earlier, at .6
    /// against .7. Both stand at (430, 230), so they have to be moved together.
    /// </summary>
    static Node OnHisKnees() => View(Place.Garden, 1.9f, 200, -60,
        Friend("panda", -260, Pose.Beckon, 1.9f, -760).Looks(8, 2),
        Pic("soft light", 430, 230, 700).Comes(.6f),
        Pic("🧀", 430, 230, 400).Comes(.7f),
        Friend("mouse", 640, Pose.Cheer, 1.05f, -400).Feels(Feeling.Hungry).Looks(-4, 8));

    /// <summary>
    /// The cheese is placed from the middle of the sheet, not of the view: its 0, 0 ends up at
    /// (160, 100). The legs share the x of the sheet and come first, so that the sheet covers their
    /// upper ends.
    /// </summary>
    static Node FiveHoles() => View(Place.Garden, 1.3f, 0, 60,
        Legs(160, -300),
        Sheet(160, 100, 1060, 720, Pic("yellow cheese", 0, 0, 660)),
        Friend("mouse", -520, Pose.Hold, 1.5f, -420, "✏️").FacingRight().Feels(Feeling.Proud),
        Pic("tufts", -400, -420, 1200));

    static Node BigScissors() => View(Place.Garden, Mood.Evening, 1.8f, -200, 0,
        Friend("panda", 300, Pose.Hold, 1.7f, -620, "✂️").Feels(Feeling.Happy).Looks(-8, 4),
        Friend("mouse", -430, Pose.Shoulders, 1.05f, -400).Feels(Feeling.Shy).Looks(8, 8));

    /// <summary>
    /// The bites are pale ovals laid over the cheese, so they have to follow it in the list. They
    /// count from the middle of the sheet at (-60, 10): the one at (330, -10) is seen at (270, 0),
    /// on the side where Mouse stands. The crumbs wait until 1.2.
    /// </summary>
    static Node Crunch() => View(Place.Garden, Mood.Evening, 1.5f, 200, 40,
        Sheet(-60, 10, 1500, 860, [Pic("yellow cheese", 0, 0, 820), .. new Vector2[] { new(330, -10), new(300, -130), new(350, 110) }.Select(bite => Oval(bite.X, bite.Y, 170, 170, "#F6F7FC"))]),
        Pic("crumbs", 330, -330, 360).Comes(1.2f),
        Friend("mouse", 470, Pose.Eat, 1.7f, -520, "yellow cheese").Feels(Feeling.Yummy));

    /// <summary>
    /// Mouse comes before the paper and shares its x of 180, so the paper hangs in front and Mouse
    /// looks out through the hole. Listed the other way round, Mouse would cover the paper.
    /// </summary>
    static Node ThroughTheHole() => View(Place.Garden, Mood.Evening, 1.4f, -100, 40,
        Friend("mouse", 180, Pose.Shoulders, 1.55f, -480).Feels(Feeling.Chews),
        Pic("paper with a hole", 180, 40, 1180).Floating(),
        Friend("panda", -590, Pose.Laugh, 1.4f, -480));

    static Node TheCatLikesItToo() => View(Place.Garden, Mood.Evening, 1.6f, 200, 40,
        Friend("mouse", -170, Pose.Laugh, 1.3f, -430),
        Friend("🐈", 330, Pose.Hold, 1.5f, -390, "🧀"),
        Pic("tufts", 0, -420, 1800));

    /// <summary>
    /// Runs in two stages: four sentences are told, each with a scene, and then six claims are
    /// judged as true or false. The first four claims go back to the four sentences in the same
    /// order, and the last two ask about pencil and artist.
    /// </summary>
    public Node V4()
    {
        string[] told =
        [
            "Fox can draw a fish.",
            "Pip can cut the paper. Snip, snip!",
            "Bear can paint the house blue.",
            "Mouse can't hold the brush. It's too big!",
        ];
        // Text and voice come from the same array and so can't drift apart. The index list has one
        // entry for each sentence, so a fifth sentence needs a fifth entry here and a fifth scene
        // below.
        var part = new C3_L11_V4 { isTutorial = true, _contentIndexList = [0, 0, 0, 0], contentList = told, clipList = Spoken(told) };
        // The scenes stand in the order of the sentences. Only the first is there from the start;
        // the others are held back by Later, or all four would lie on top of each other.
        part._parent = new Node("scenes") { With = { FishInTheSand(), Later(PaperPips()), Later(BlueHouse()), Later(UnderTheBrush()) } }.Fill();
        // A claim holds its picture, its words, whether it is true, and a sentence that is right
        // in either case: "Pip can cut the tree." is false, and "Pip can cut the paper." puts it
        // right. OnPages takes one page for each claim in the same order, so a claim that moves
        // has to take its page along.
        var scene = YesOrNo(part, [part._parent],
            ("🐟", "Fox can draw a fish.", true, "Fox can draw a fish."),
            ("📄", "Pip can cut the tree.", false, "Pip can cut the paper."),
            ("🏠", "Bear's house is blue now.", true, "Bear's house is blue."),
            ("🖌️", "The brush is too small for Mouse.", false, "The brush is too big."),
            ("✏️", "You can cut with a pencil.", false, "You can draw with a pencil."),
            ("🎨", "An artist can paint.", true, "An artist can paint.")).OnPages(
            Hung(new(Place.Beach), [Fox(-300, Pose.Point, .95f, -330), Sheet(170, 0, 480, 400, Pic("in pencil/🐟", 0, 0, 380))],
                Pic("🐟", 170, 0, 300).Moves(400, 170, .2f, .5f).Turns(-40, .2f, .5f)),
            Hung(new(Place.Forest), [Pic("🌳", 190, 60, 700), Friend("pip", -330, Pose.Hold, .85f, -270, "✂️").FacingRight().Feels(Feeling.Worried)],
                Pic("cut from paper/🌳", -90, -60, 380).Comes(.2f)),
            Hung(new(Place.Meadow), [Pic("house #3F8BE0", 190, 0, 540), Friend("bear", -290, Pose.Hold, .95f, -340, "🖌️")],
                Splat(Color.Blue, -270, -90, 130).Comes(.3f), Splat(Color.Blue, -430, 130, 150).Comes(.5f)),
            Hung(new(Place.Garden), [Friend("mouse", 0, Pose.Cheer, .85f, -270).Feels(Feeling.Effort), Pic("🖌️", 0, 130, 760).Turned(-42)],
                Pic("💫", 0, 60, 230).Comes(.2f)),
            Hung(new(Place.Classroom), [Sheet(160, 10, 620, 440), Friend("panda", -330, Pose.Hold, .9f, -310, "✏️").FacingRight()],
                Pic("in pencil/cat waves", 160, 10, 410).Comes(.2f)),
            Hung(new(Place.LivingRoom), [Artist(120, Pose.Paint, .66f, -270).AtIt()],
                Pic(PictureOf("picture"), -380, -60, 330).Comes(.2f)));
        scene["Common"]["pictures"].At(-45, 65).Sized(1.4f);
        return On(Place.Museum, scene);
    }

    /// <summary>
    /// What is shown at once comes before the truth, so the truth appears on top: the living fish
    /// starts at (170, 0), exactly over the drawn one, and then jumps out. The pieces of the truth
    /// are held back as one node but keep their own delays, as the two blue splashes do with .3 and
    /// .5.
    /// </summary>
    static Node Hung(Backdrop place, Node[] shown, params Node[] truth) =>
        Golden(0, 0, 1120, 560, [Landscape(place, .75f, 0, 60), .. shown, Later("truth", AsOne(truth))]);

    // It comes to see who is there.
    static Node FishInTheSand() => View(Place.Beach, 1.5f, 0, 160,
        Pic("in pencil/🐟", 250, -170, 800),
        Friend("fox", -520, Pose.Sweep, 1.35f, -430, "✏️", "beret").FacingRight(),
        Pic("🐟", 620, 60, 300).Moves(520, 330, .3f, .7f),
        Pic("💦", 640, 40, 200).Comes(.3f));

    /// <summary>
    /// The paper figures come one after the other, each .3 later than the one before: at .2, .5, .8
    /// and 1.1.
    /// </summary>
    static Node PaperPips() => View(Place.Classroom, 1.4f, 200, 40,
    [
        .. SideBySide(4, 300).Select((x, i) => Pic("cut from paper/doing/pip/Cheer", 300 + x, 90, 440).Comes(.2f + i * .3f)),
        Friend("pip", -560, Pose.Hold, 1.6f, -460, "✂️").Feels(Feeling.Proud),
    ]).Bare();

    static Node BlueHouse() => View(Place.Meadow, 1.3f, -200, 60,
        Pic("house #3F8BE0", 170, 60, 900),
        Friend("bear", 640, Pose.Hold, 1.2f, -400, "🖌️").Feels(Feeling.Happy),
        Tin(Color.Blue, -560, -240, 380),
        Friend("🐈", -420, Pose.Eyes, 1, -390).Feels(Feeling.Surprised),
        Splat(Color.Blue, -250, -330, 200));

    /// <summary>
    /// The slant of -42 belongs to the brush and the wobble to the group around it, so the two
    /// don't get in each other's way. The wobbles at .4 and 1.5 go with the trembling of Mouse at
    /// .3 and 1.5.
    /// </summary>
    static Node UnderTheBrush() => View(Place.Garden, 1.5f, 200, 40,
        Friend("mouse", 40, Pose.Cheer, 1.2f, -370).Feels(Feeling.Effort).Trembles(.3f).Trembles(1.5f),
        AsOne(Pic("🖌️", 0, 0, 1150).Turned(-42)).At(60, 220).Wobbles(5, .4f).Wobbles(5, 1.5f),
        Pic("tufts", 0, -400, 1100));

    // The world is white like paper, and whatever gets its colour begins to live.
    public Node V7()
    {
        // Whoever only looks would paint them otherwise.
        string sun = Dyed("☀️", "#3D9BFF"), tree = Dyed("🌳", "#A05BEB"), car = Dyed("🚗", "#45B84C"), fish = Dyed("🐟", "#F0405A"), umbrella = Dyed("☂️", "#FFD83D");
        (string Name, Sprite Picture, string Colour, float X, float Y, float Size, Node Lives)[] things =
        [
            ("sun", sun, "blue", 40, 370, 260, Pic(sun, 0, 0, 260).Turns(90, 0, 3)),
            ("tree", tree, "purple", 610, 110, 560, AsOne(Pic(tree, 0, 0, 560), Pic("🐦", -120, 120, 130).Comes(.3f), Pic("🍎", 90, 60, 90).Comes(.5f), Pic("🍎", -30, 10, 90).Comes(.6f))),
            ("car", car, "green", 100, 10, 330, AsOne(Friend("🐧", 10, Pose.Wave, .45f, 25).Floating(), Pic(car, 0, 0, 330)).Bobs(0, 30, .2f).Bobs(0, 30, .7f)),
            ("fish", fish, "red", 400, -5, 230, AsOne(Pic("💦", 0, -50, 170).Comes(.2f), Pic(fish, 0, 0, 210).Bobs(0, 150, .1f, .4f))),
            ("umbrella", umbrella, "yellow", -245, 150, 330, AsOne(Pic(umbrella, 0, 0, 330).Wobbles(8, .2f).Wobbles(8, .8f))),
        ];
        // Orange belongs to none of the things, so one pot is left over and the last colour can't
        // be found just by counting.
        string[] paints = ["red", "orange", "yellow", "green", "blue", "purple"];
        // An answer is the colour and the name joined by a comma without a space, as in
        // "blue,sun". The name has to be the one its group gets in the canvas below.
        var part = new C3_L11_V7 { answerList = [.. things.Select(t => $"{t.Colour},{t.Name}")], brushTrans = Brush(paints) };
        // The spoken lines are made from the same rows in the same order as the answers, so the
        // line "Paint the sun blue!" and the answer "blue,sun" share index 0.
        Tell(part, [.. things.Select(t => $"Paint the {t.Name} {t.Colour}!")]);
        var pots = Pots(paints);
        foreach (var pot in pots)
        {
            var shape = pot.Get<Shape>()!;
            // The tin takes its colour from the shape, so it has to be made before the shape is
            // cleared in the next step. Index 0 puts it behind whatever else the pot holds.
            pot.Add(Tin(shape.Color, 0, 0, 235)).Index = 0;
            (shape.Color, shape.Border, shape.Lip, shape.Shadow) = (Color.Clear, 0, 0, 0);
        }
        // Each thing is a blank picture with its coloured, living version held back under the name
        // "right", which the rain below looks up again. The sign for a mistake grows with the
        // thing: for the tree it is 560 * .6 = 336.
        Node[] canvas = [.. things.Select(t => Group(t.Name,
            t.X, t.Y, t.Size, t.Size,
            new Picture(t.Picture) { IsBlank = true },
            Later("right", t.Lives),
            WrongSign(t.Size * .6f)).Calls(part.ClickItem))];
        // Both lists of pages have six entries, one for each of the five things and one for the
        // end. The white veil thins from page to page until its alpha is 00. The rain is on the
        // fifth page, index 4, where only the umbrella is still to be painted, and there sun and
        // fish lose their coloured version. As 7 and 24 have no common divisor, the 24 drops fall
        // in 24 different columns from -800 to 810: drop 1 at -310, drop 2 at 180. A sixth thing
        // needs a sixth step of white.
        return On(Place.Meadow, Scene(part,
        [
            Landscape(Place.Meadow, 1.25f, 100, 100),
            Pic("scenery/pond", 400, -65, 440),
            AsOne([new PagesOfLines(), .. new[] { "#FFFFFFD8", "#FFFFFFB0", "#FFFFFF80", "#FFFFFF50", "#FFFFFF28", "#FFFFFF00" }.Select(white => Box(0, 0, 1960, 1120, 0, white))]),
            Friend("fox", -740, Pose.Point, 1.05f, -420, wears: "beret"),
            Friend("mouse", -345, Pose.Hold, .75f, -110),
            .. canvas,
            // Before the last line it rains, and two more have no colour again.
            AsOne([new PagesOfLines(), .. things.Select((_, i) => i < things.Length - 1 ? AsOne() : AsOne(
            [
                .. things.Zip(canvas).Where(t => t.First.Name is "sun" or "fish").Select(t => AsOne(new Instead { of = t.Second["right"] })),
                .. Enumerable.Range(0, 24).Select(drop => Pic("💧", drop * 7 % 24 * 70 - 800, 700, 70).Moves(drop * 7 % 24 * 70 - 800, -700, drop % 6 * .25f, .7f)),
            ])), AsOne()]),
            .. pots.Select(pot => pot.Calls(part.ClickColor)),
            part.brushTrans,
        ]));
    }

    /// <summary>
    /// Door and wall both end at -240, as -150 - 90 and -95 - 145 show. TheDoorOpens lays an open
    /// door over this one, enlarged by 1.65 and moved by (90, 10): -40 * 1.65 + 90 = 24 across,
    /// -150 * 1.65 + 10 = -237.5 up, and 231 by 297 in size. Whoever moves the door here has to
    /// work out that box again.
    /// </summary>
    static Node Walls(Color colour, Color below) => AsOne(
        Box(-40, -95, 580, 290, 10, colour, below).Edged(7, pencilled),
        Box(-40, -150, 140, 180, 12, "#FFFFFF").Edged(7, pencilled),
        Box(-220, -80, 130, 130, 10, "#FFFFFF").Edged(7, pencilled),
        Box(140, -80, 130, 130, 10, "#FFFFFF").Edged(7, pencilled));

    /// <summary>
    /// The chimney comes first, so the roof hides its foot. The roof reaches from -360 to 280 and
    /// so stands out 30 on either side of the walls, and its lower edge at 48 just overlaps their
    /// top at 50.
    /// </summary>
    static Node Roof(Color colour, Color below) => AsOne(
        Box(150, 130, 70, 130, 8, colour.Darker(.2f)).Edged(7, pencilled),
        Cut("M -360 0 L -40 -130 L 280 0 Z", 8, colour, below).At(0, 48),
        Stroke("M -360 0 L -40 -130 L 280 0 Z", 7, pencilled).At(0, 48));

    /// <summary>
    /// Shared by walls and roof, so the white house and its coloured parts have the same outline
    /// and cover each other exactly.
    /// </summary>
    static readonly Color pencilled = "#6F6A8C";

    // Pip looks for a place for his house, and so far it is only drawn. Whatever is found paints a part of it, and somebody moves in.
    public Node V8()
    {
        // Parts that are behind come first.
        (string Line, string Answer, string Others, Backdrop Where, Node? Visitor, Vector2 To, Node Paints)[] asked =
        [
            ("She paints all day, and she loves it.", "artist", "", new(Place.Meadow), null, default,
                AsOne(Box(0, 0, 1140, 640, 0, "#8FD3FF", "#E8F6FF"), Pic("☀️", -370, 180, 190).Turns(90, 0, 3), Oval(0, -330, 1700, 330, "#8FDB6B", "#5DB84A"))),
            ("Where is my brush? My hand is already blue!", "brush", "pencil,paper", new(Place.Beach), AsOne(Friend("bear", 740, Pose.Refuse, .95f, -375), Splat(Color.Blue, 556, 2, 105)), new(-40, -60),
                Walls("#6FC3FF", "#4EA5EE")),
            ("It has soft hair, and it likes paint.", "brush", "scissors,picture", new(Place.Park, Mood.Evening), Friend("panda", -800, Pose.Think, .95f, -375), new(-40, 130),
                Roof("#FF7A6B", "#E8543F")),
            ("Snip, snip! Be careful with them.", "scissors", "brush,paper", new(Place.Forest), Friend("mouse", 740, Pose.Eyes, 1, -375), new(-40, -140),
                AsOne(Box(-40, -150, 140, 180, 12, "#5A3550", "#2E1F44"), Friend("🐁", -30, Pose.Wave, .72f, -236).Floating(), Box(-132, -150, 56, 190, 8, "#FFD257", "#F0AE2E"))),
            ("It's thin and white. Don't drop paint on it!", "paper", "brush,pencil", new(Place.Snow), Friend("🐧", -800, Pose.Wave, 1, -375), new(360, 130),
                AsOne(Cut("M 0 0 L 260 -95 L 75 35 Z", 0, "#FFFFFF", "#E3E9F6"), Cut("M 75 35 L 260 -95 L 110 75 Z", 0, "#D3DBEC", "#B4C0DA"), Pic("blue bird sits", 110, 70, 130)).At(240, 120)),
            ("I have a pencil. What can I draw on?", "paper", "scissors,brush", new(Place.Farm), Rabbit(740, Pose.Hold, .9f, -375, "✏️"), new(375, -130),
                Pic("cat laughs", 375, -130, 290)),
            ("It's long and thin. Write your name with it!", "pencil", "paper,picture", new(Place.Garden), Friend("owl", -800, Pose.Explain, .95f, -375), new(-40, 20),
                AsOne(Plank(-40, 0, 210, 84, "#FFE9A8"), Text("Pip", 76, -40, 0, 210, 84, weight: 800))),
            ("Who can make a picture of you?", "artist", "", new(Place.Hills, Mood.Evening), null, default,
                Pic("doing/pip/Cheer", -395, -100, 330)),
            ("Hang it on the wall!", "picture", "pencil,scissors", new(Place.Street), Fox(740, Pose.Point, .9f, -375), new(140, -80),
                Pic(PictureOf("picture"), 140, -80, 190)),
            ("There's a cat with a crown in it.", "picture", "paper,brush", new(Place.Castle, Mood.Night), Friend("🤴🏻", -800, Pose.Shrug, .9f, -375), new(-40, 200),
                Pic("👑", -40, 200, 130)),
        ];
        // The middle of the golden frame. The targets in the rows count from here, and the flying
        // tools need it added.
        Vector2 middle = new(-80, 130);
        // The right tool flies to the part it is going to paint and then leaves: the first brush
        // goes to (-80 - 40, 130 - 60) = (-120, 70). Names without an emoji of their own here get
        // their picture from PictureOf.
        Node Tool(string name, float x, Vector2 to) => Spot(name, name switch { "brush" => "🖌️", "pencil" => "✏️", "scissors" => "✂️", _ => PictureOf(name) }, x, -235, name == "picture" ? 345 : 305,
            thing => thing.Moves(middle.X + to.X, middle.Y + to.Y, 0, .5f).Leaves(.9f));
        // They stand beside the picture.
        static Node Woman(string name, string who, float x) => Spot(name, x, -150, 250, 450, Friend(who, x, Pose.Think, .53f, -375), Friend(who, x, Pose.Cheer, .53f, -375)).Stays();
        // The artist is looked for among three women beside the frame, and changes sides between
        // the two questions: 588 in the first, -600 later. The other answers are tools in a row at
        // -440, -90 and 260. The artist rows have no others and no target, because this branch
        // doesn't read them.
        Node[][] spots = [.. asked.Select((a, question) => a.Answer == "artist"
            ? [Woman("cook", "👩🏻‍🍳", question == 0 ? -600 : 588), Woman("doctor", "👩🏻‍⚕️", 832), Woman("artist", artist, question == 0 ? 588 : -600)]
            : Among(a.Answer, question, a.Others.Split(',')).Select((name, i) => Tool(name, -440 + i * 350, a.To)).ToArray())];
        // Ties each right choice to the part it paints. The node brought to life here is the very
        // one that is hung in the house further down, not a second drawing. First throws if no
        // choice bears the name of the answer.
        foreach (var (choices, a) in spots.Zip(asked)) choices.First(c => c.Name == a.Answer)["right"].Add(new ComesAlive { Does = Later(a.Paints) });
        Node[] all = [.. spots.SelectMany(choices => choices)];
        // Cards and their nodes come from the same flat list, so they agree by index, and a card
        // is known by the name of its node. The problems keep the order of the rows, which the
        // backdrops and choices follow too.
        var part = new C3_L03_V8
        {
            cards = [.. all.Select(c => new Card { _identifier = c.Name })],
            cardTransList = all,
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer))],
        };
        // In the house the sky and meadow of row 0 come first, then the white walls and roof, and
        // over them the parts of the other rows in their order; anywhere else the background would
        // cover the house. Pip stands across from the visitor, or at -845 if there is none. The
        // position tested is that of the visitor's outermost node, so for the bear it is the group
        // around him that counts and not his own 740.
        return WithCounter(On(Place.Meadow, Scene(part,
        [
            new Approach { Enough = 0 },
            WithEachQuestion(asked.Select(a => Landscape(a.Where, 1.2f, 0, 60))),
            Legs(middle.X, 20),
            Golden(middle.X, middle.Y, 990, 530, Group("house", 0, 0, 0, 0,
                [Box(0, 0, 1140, 640, 0, "#FFFFFF", "#F1F3FB"), asked[0].Paints, Walls("#FFFFFF", "#FFFFFF"), Roof("#FFFFFF", "#FFFFFF"), .. asked.Skip(1).Select(a => a.Paints)]).Sized(1.02f)),
            WithEachQuestion(asked.Zip(spots, (a, choices) => AsOne([a.Visitor, Pip(a.Visitor is null ? -845 : a.Visitor.Position.X < 0 ? 740 : -800, Pose.Clap, .95f, -385), .. choices]))),
        ])), part, TheDoorOpens()).Ends("pip", "Come in! Mind the wet paint!");
    }

    // It has found its place, and is as large as a house.
    static Node TheDoorOpens() => View(Place.Hills, Mood.Evening, 1.3f, 0, 60,
        new Confetti(),
        Group("house", 90, 10, 0, 0, Walls("#6FC3FF", "#4EA5EE"), Roof("#FF7A6B", "#E8543F"), Pic("👑", -40, 200, 130),
            Pic("cat laughs", 140, -85, 120), Pic("🐁", -220, -85, 110)).Sized(1.65f),
        Box(24, -238, 231, 297, 20, "#5A3550", "#2E1F44"),
        Friend("pip", 24, Pose.Beckon, .85f, -385).Feels(Feeling.Happy).OnFace(Splat(Color.Blue, 0, 0, 100), .28f, .3f),
        Fox(-690, Pose.Eyes, 1.15f, -410).Feels(Feeling.Surprised),
        Splat(Color.Yellow, -640, -130, 170),
        Artist(780, Pose.Clap, 1, -410));
}
