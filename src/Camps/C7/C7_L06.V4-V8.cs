/*
 * Builds V4 to V8 of the lesson: a quiz on photos, a song, a story about Owl's words, a torch
 * search in the dark and a riddle quiz with a growing scarf. Each returns a new Node tree and
 * leaves nothing in the class. V4 and V8 hang on plain names such as bake: one string names the
 * Spot to tap, is the page's answer and picks the picture in InItsPlace, Look or Done. Those three
 * switches end in a default arm, so a misspelt name shows another hobby and raises no error.
 */
namespace Kestova.Camps;

// Out of Zarir's hat comes a scarf that never ends, and every hobby is done at full size.
public sealed partial class C7_L06
{
    /// <summary>
    /// Corner points of the scarf, from the hat to its far end. Scarf draws one piece between
    /// neighbours, so eleven points allow ten pieces, and V8 uses all ten on its last page.
    /// Scarf(11) would read way[11] and throw, so a longer scarf needs more points here first.
    /// </summary>
    static readonly Vector2[] way =
        [new(-770, -150), new(-700, -40), new(-600, -130), new(-520, -260), new(-390, -320), new(-230, -295), new(-70, -325), new(90, -295), new(250, -325), new(420, -295), new(600, -325)];

    /// <summary>So many scarves are knotted together and run along the ground.</summary>
    static Node Scarf(int all) => Hat(-760, -210, 380,
    [
        .. Enumerable.Range(0, all).Select(i =>
        {
            var (from, to) = (way[i], way[i + 1]);
            // A box is placed by its middle, so the half-way point is needed besides the
            // direction. Piece 0 goes from (-770, -150) to (-700, -40): along is (70, 110) and
            // middle is (-735, -95).
            var (along, middle) = (to - from, (from + to) / 2);
            // Atan2 gives radians and Turned is handed degrees. Piece 0 is about 130 long, so its
            // box is about 156 long and turned by 57.5 degrees. The extra 26 reaches 13 past
            // either end, so neighbours overlap at the bends, where a knot covers the joint. The
            // colours start again when Strong runs out.
            return Box(middle.X, middle.Y, along.Length() + 26, 78, 34, Strong[i % Strong.Length].Lighter(.3f), Strong[i % Strong.Length]).Turned(MathF.Atan2(along.Y, along.X) * 180 / MathF.PI);
        }),
        .. way.Skip(1).Take(all).Select((at, i) => Oval(at.X, at.Y, 54, 60, Strong[i % Strong.Length].Lighter(.1f), Strong[i % Strong.Length].Darker(.1f))),
    ]);

    /// <summary>
    /// Draws the person who stands for a hobby among the choices in V8. A name without an arm of
    /// its own ends at Pip singing; sing itself is served that way. Things beside a person are
    /// offset from x, like the book at x - 190, so the whole group moves together; a new arm must
    /// do the same.
    /// </summary>
    static Node Look(string what, float x) => what switch
    {
        "hobby" => AsOne(Friend("jun", x, Pose.Hold, 1, holds: "⚽"), Pic("📖", x - 190, -290, 170), Pic("🎨", x + 190, -280, 180)),
        "take photos" => Friend("panda", x, Pose.Hold, .95f, holds: "📷"),
        "bake" => Friend("bear", x, Pose.Hold, .88f, holds: "dough", wears: "cooks-hat"),
        "collect shells" => AsOne(Friend("snail", x - 100, Pose.Stand, .85f), Crate(x + 95, -340, 235, 7)),
        "gardening" => AsOne(Friend("mouse", x + 60, Pose.Plant, 1.05f), Pic("🪴", x - 190, -250, 190)),
        "magic trick" => Friend("zarir", x, Pose.Hold, .95f, holds: "🎩"),
        "paint" => Friend("rabbit", x + 70, Pose.Paint, .78f),
        "read" => Friend("owl", x, Pose.Read, .95f),
        "swim" => Friend("fox", x, Pose.Hold, .95f, holds: "towel").PutsOn("🥽"),
        _ => Friend("pip", x, Pose.Sing, 1),
    };

    // Three photos hang there, each hobby in its own place. The right one fills the stage, and goes on.
    public Node V4()
    {
        static Node Photographed(string what, int asked, float x)
        {
            // The frame is 34 larger than the photo, 17 on each side. With centres 625 apart,
            // frames 604 wide leave 21 between neighbours; a width of 591 or more would make them
            // touch.
            const float y = 25, width = 570, height = 730;
            // The Spot is as large as the photo, without the white rim, and bears the hobby's
            // name, which has to be spelt like the page's answer.
            return Spot(what, x, y, width, height, AsOne(Box(x, y, width + 34, height + 34, 40, Color.White).Shaded(8), Photo(InItsPlace(what, asked), x, y, width, height)));
        }
        // Counts the questions while they are built. The arguments of AskOnPages are evaluated
        // from left to right and Asked counts up first, so the pages get 1 to 6 as written, and
        // InItsPlace chooses pictures by that number. Moving a question or putting one in between
        // renumbers those after it and changes their photos.
        var asked = 0;
        QuestionPage Asked(Place place, string line, string answer, string reply, Node then, params string[] three)
        {
            asked++;
            // The spread runs the Select at once, while asked still has this question's number; a
            // lazy sequence read after all pages were built would see 6 everywhere. Photos 0, 1
            // and 2 land at x = -625, 0 and 625.
            return new QuestionPage(line, answer, Page(new Backdrop(place) { IsCalm = true }, [.. three.Select((what, i) => Photographed(what, asked, (i - 1) * 625))]), reply).Then(then);
        }
        static ((string, string)[], Node) Told(string line, Place place, params Node[] with) => ([("snail", line)], View(place, 1.4f, 0, 40, with));
        // Six sentences are looked at first, then come six questions, and both take the hobbies in
        // the same order: photos, baking, shells, gardening, magic trick, hobby. Whoever adds one
        // to the questions has to add it to LooksFirst at the same place to keep them in step.
        return AskOnPages(new LookThenTap(), Place.Park, "snail",
            Asked(Place.Park, "<by=panda>Look at the bird! Shh … click! What am I doing?", "take photos", "Now the bird is taking a photo of Panda!",
                View(Place.Garden, 1.8f, 200, 100, Friend("panda", -360, Pose.Stand, 1.4f, -430).Feels(Feeling.Surprised),
                    // It looks at him from the side, and the bird's foot is on its button.
                    Flat("post", 500, -310, 50, 320, "#A9704A", 12), Box(290, -80, 120, 150, 20, "#5A6078", "#363B50"), Oval(230, -80, 50, 170, "#9FD8F5", "#5A8FB8"), Box(490, -80, 320, 250, 40, "#8A90A8", "#565C74"),
                    Box(430, 55, 90, 40, 14, "#FF6F7D", "#D9384F"), Friend("🐦", 500, Pose.Cheer, 1.2f, 45).Meant(), Pic("✨", 90, 110, 240).Comes(.3f)),
                "bake", "take photos", "gardening"),
            Asked(Place.LivingRoom, "The oven is hot, and the cake is going in.", "bake", "Now we wait and smell.",
                View(Place.Kitchen, 1.6f, -200, 60, Pic("oven", 60, -60, 720), Friend("bear", -580, Pose.Nose, 1.3f, -430).FacingRight().Feels(Feeling.Hungry),
                    Friend("rabbit", 660, Pose.Nose, 1.2f, -430).Feels(Feeling.Hungry), Pic("💨", 60, 370, 260).Comes(.3f)),
                "bake", "collect shells", "magic trick"),
            Asked(Place.Sea, "We walk on the beach and look down all the time.", "collect shells", "Plop! Number one hundred.",
                View(Place.Beach, Mood.Evening, 1.5f, 300, 60,
                [
                    .. SideBySide(5, 230).Select(x => Pic("🐚", x, -130, 290)),
                    Friend("snail", 0, Pose.Laugh, 1.8f, -170).Meant(),
                    .. SideBySide(6, 230).Select(x => Pic("🐚", x, -250, 290)),
                    Pic("🐚", 560, 330, 230).Moves(560, -150, .2f, .6f),
                ]),
                "gardening", "take photos", "collect shells"),
            Asked(Place.Farm, "It begins with seeds and ends with soup.", "gardening", "Carrot soup for everybody!",
                View(Place.Garden, Mood.Evening, 1.6f, -200, 60, Friend("rabbit", -600, Pose.Cheer, 1.15f, -420), Pic("🍲", 20, -130, 720),
                    Pic("🥕", -90, 170, 300).Turned(-30), Pic("🥕", 130, 180, 300).Turned(25), Friend("mouse", 640, Pose.Hold, 1.8f, -430, "🥄")),
                "magic trick", "gardening", "bake"),
            Asked(Place.Museum, "Nobody knows how he does it.", "magic trick", "Flowers! And why has the hat got feet?",
                View(Place.Theatre, 1.5f, 0, 60, Friend("zarir", -420, Pose.Hold, 1.45f, -430, "💐").Feels(Feeling.Surprised).Looks(8),
                    AsOne(Friend("rabbit", 0, Pose.Stand, 1.05f, -350), Hat(0, 90, 660)).At(420, 0).Moves(560, 0, .2f, 2).Wobbles(4, .2f).Wobbles(4, 1.2f)),
                "magic trick", "take photos", "gardening"),
            Asked(Place.SchoolYard, "Who has three hobbies?", "hobby", "You can have one, or three.",
                View(Place.Playground, 1.6f, 200, 60, Friend("jun", 0, Pose.Cheer, 1.5f, -430).Feels(Feeling.Laughs),
                    Pic("⚽", -480, 150, 330).Bobs(0, 120, .1f), Pic("📖", 0, 400, 250), Pic("🎨", 480, 150, 330).Bobs(0, 120, .5f)),
                "bake", "collect shells", "hobby"))
            .LooksFirst(
                Told("Stand still and smile!", Place.Garden, Friend("panda", -330, Pose.TakeAPhoto, 1.2f), Friend("rabbit", 400, Pose.Cheer, 1)),
                Told("When we bake, the whole house smells of apples.", Place.Kitchen, Pic("oven", 360, -80, 540), Friend("bear", -330, Pose.Hold, 1.15f, holds: "🥧"), Pic("🍎", 0, -265, 190), Pic("🍏", -30, -310, 170), Pic("💨", 330, 290, 260)),
                Told("We collect shells every summer, and the box gets heavy.", Place.Beach, Crate(-190, -400, 640, 9), Friend("rabbit", 330, Pose.Push, 1.1f, -400).AtIt().Feels(Feeling.Effort)),
                Told("Grandpa likes gardening, and he talks to his tomatoes.", Place.Garden, Friend("grandpa", -300, Pose.Whisper, 1.15f).FacingRight(), Pic("🍅", 200, -190, 300), Pic("🍅", 460, -190, 300)),
                Told("In his magic trick a card flies away.", Place.Theatre, Friend("zarir", -430, Pose.Cheer, 1.4f, -430), Pic("🃏", -100, 30, 330).Floating().Moves(500, 60, .2f, 1).Grows(2, .2f, 1).Turns(20, .2f, 1)),
                Told("You can have one hobby, or three.", Place.Park, Friend("fox", 0, Pose.Read, 1.1f), Pic("⚽", -430, -220, 270), Pic("🎨", 430, -200, 300)));
    }

    // The middle of it is seen on a photo.
    static Node InItsPlace(string what, int asked)
    {
        // The number tells uses of the same hobby apart: baking is seen in questions 1, 2, 4 and
        // 6, with four different pictures. The underscore arms serve questions 5 and 6, so bake in
        // question 6 gives Rabbit with a cupcake. The first match wins, and the compiler refuses a
        // numbered arm below the underscore arm of its hobby. The last arm takes hobby and any
        // name not listed.
        return (what, asked) switch
        {
            ("take photos", 1) => Close(Place.Garden, Friend("panda", -90, Pose.TakeAPhoto, 1.45f, -490), Pic("🐦", 260, 330, 250)),
            ("take photos", 3) => Close(Place.Park, Friend("mei", -130, Pose.TakeAPhoto, 1.3f, -480).FacingRight(), Friend("🐈", 240, Pose.Sit, 1.1f, -460)),
            ("take photos", _) => Close(Place.Farm, Friend("dad", -130, Pose.TakeAPhoto, 1.3f, -480).FacingRight(), Friend("🐄", 290, Pose.Stand, 1, -440)),
            ("bake", 1) => Close(Place.Kitchen, Pic("oven", 230, -160, 500), Friend("bear", -130, Pose.Hold, 1.3f, -490, "🎂", "cooks-hat")),
            ("bake", 2) => Close(Place.Kitchen, Pic("oven", 190, -190, 540), Friend("grandma", -190, Pose.Hold, 1.25f, -490, "dough")),
            ("bake", 4) => Close(Place.Kitchen, Friend("mum", 0, Pose.Hold, 1.15f, -490, "🥧", "cooks-hat")),
            ("bake", _) => Close(Place.Kitchen, Pic("oven", -200, -190, 500), Friend("rabbit", 150, Pose.Hold, 1.15f, -490, "🧁")),
            ("collect shells", 2) => Close(Place.Beach, Friend("snail", 0, Pose.Stand, 1.8f, -290), Crate(0, -500, 480, 7)),
            ("collect shells", 3) => Close(Place.Beach, Friend("jun", -60, Pose.Toes, 1.35f, -440), Pic("🐚", -290, -400, 210), Pic("🐚", 60, -430, 210), Pic("🐚", 310, -390, 210)),
            ("collect shells", _) => Close(Place.Beach, Friend("owl", -130, Pose.Hold, 1.3f, -480, "🐚"), Crate(240, -480, 330, 7)),
            ("gardening", 1) => Close(Place.Farm, Friend("mouse", 130, Pose.Water, 2, -470), Pic("🌱", -270, -370, 270)),
            ("gardening", 3) => Close(Place.Garden, Friend("grandpa", 130, Pose.Dig, 1.3f, -480)),
            ("gardening", 4) => Close(Place.Garden, Friend("mouse", 80, Pose.Plant, 1.9f, -440), Pic("🥕", -300, -400, 230)),
            ("gardening", _) => Close(Place.Farm, Pic("🌻", -270, -100, 700), Friend("pip", 200, Pose.Water, 1.5f, -470)),
            ("magic trick", 2) => Close(Place.Theatre, Friend("zarir", -190, Pose.Cheer, 1.25f, -470), Hat(210, -270, 440, Friend("rabbit", 210, Pose.Stand, .8f, -310).Meant())),
            ("magic trick", 4) => Close(Place.Theatre, Friend("fox", -150, Pose.Hold, 1.3f, -480, "🪄"), Hat(220, -270, 420, Pic("🕊️", 220, 50, 330))),
            ("magic trick", _) => Close(Place.Theatre, Friend("zarir", 0, Pose.Cheer, 1.3f, -480), Pic("🃏", -290, 300, 210).Turned(20), Pic("🃏", 0, 400, 200), Pic("🃏", 290, 300, 210).Turned(-20)),
            _ => Close(Place.Playground, Friend("jun", 0, Pose.Cheer, 1.25f, -440), Pic("⚽", -270, 210, 280), Pic("🖌️", 280, 210, 280), Pic("📖", 0, -340, 330)),
        };
    }

    /// <summary>
    /// The first five names stand in the order of the verses on their hobbies: Panda's photos,
    /// Zarir's magic, Bear's cakes, Snail's shells, Mouse's garden. Rabbit is left for the closing
    /// question. The cakes pile up by index: cake 3 is at x = 300 + 16 = 316 and y = -240 + 450 =
    /// 210, and comes at 1.05, so the tower grows from below. The shells are listed after the crate
    /// and so fly in front of it.
    /// </summary>
    public Node V5() => Song("panda,zarir,bear,snail,mouse,rabbit", "chacha",
        ("I like taking photos, click, click, click!",
            Page(Place.Garden,
                Friend("panda", -200, Pose.TakeAPhoto, 1.25f),
                Friend("rabbit", 480, Pose.Cheer, 1.2f),
                Pic("✨", -560, 210, 280).Comes(.8f).Leaves(1.3f).Comes(1.8f))),
        ("I like doing magic, what a trick!",
            Page(Place.Theatre,
                Friend("zarir", -200, Pose.Cheer, 1.2f),
                Hat(300, -200, 450, Pic("📷", 300, -150, 220).Moves(300, 150, .5f, .8f)),
                Friend("panda", 760, Pose.Shoulders, .95f).Feels(Feeling.Surprised))),
        ("I like baking cakes, as high as a door!",
            Page(Place.Kitchen,
            [
                Friend("bear", -420, Pose.PointUp, 1.15f).FacingRight(),
                .. Enumerable.Range(0, 5).Select(i => Pic("🎂", 300 + i % 2 * 16, -240 + i * 150, 230).Comes(i * .35f)),
            ])),
        ("I like my box of shells, there's room for more!",
            Page(Place.Beach,
            [
                Friend("snail", -460, size: 1.9f),
                Crate(560, -380, 560, 7),
                .. Enumerable.Range(0, 2).Select(i => Pic("🐚", 60 + i * 120, -270, 190).Moves(500 + i * 130, 130, .3f + i * .5f, .6f)),
            ])),
        ("My hobby is gardening, I sing to a tree!",
            Page(Place.Garden,
                Friend("mouse", -330, Pose.Sing, 1.9f),
                Pic("🌳", 360, 10, 680).Turns(4, .2f, .5f).Turns(-4, .8f, .6f).Turns(0, 1.5f, .5f),
                Pic("🎵", 640, 260, 130).Comes(1))),
        ("What's your hobby? Come and show me!",
            Page(Place.Party,
                Friend("panda", -700, Pose.Dance, .9f),
                Friend("bear", -400, Pose.Dance, .9f),
                Friend("rabbit", 0, Pose.Cheer, 1.15f, -400),
                Friend("zarir", 430, Pose.Dance, .95f),
                Friend("mouse", 730, Pose.Dance, 1.3f))));

    /// <summary>
    /// Four of the five scenes use the same Marmalade sprite, at sizes from 460 to 1000, so a
    /// change to its drawing shows in all four. In the sticky scene Running has to come after the
    /// book and Fox to lie over both. In the last one the book starts to tilt at .1 and the
    /// sandwich drops from y = 120 to -250 at .7; the other way round it would fall out of a book
    /// that hasn't moved.
    /// </summary>
    public Node V6() => Story(
        ([("fox", "Owl, what's your hobby?"), ("owl", "My hobby is words. I collect them.")],
            Page(Place.Library, Friend("fox", -420, Pose.Whisper, 1.2f).FacingRight(), Friend("owl", 380, Pose.Read, 1.25f))),
        ([("fox surprised", "Words? Where are they?"), ("owl proud", "Here. This is my favourite: marmalade!")],
            Page(Place.Library, Friend("fox", -620, Pose.Think, 1.15f), Pic(Marmalade, 20, 10, 700).Comes(2), Friend("owl", 620, Pose.Point, 1.2f))),
        ([("fox happy", "Mmm! What does it taste like?"), ("owl surprised", "You can't eat a word, Fox!")],
            View(Place.Library, 1.7f, 200, 40,
                Pic(Marmalade, 480, -60, 980),
                Friend("fox", -100, Pose.Nose, 1.5f, -440).FacingRight().Feels(Feeling.Hungry),
                Friend("owl", -680, Pose.Shoulders, 1.2f, -430))),
        ([("fox", "No? Then why is this page sticky?")],
            View(Place.Library, 1.7f, -200, 40,
                Pic(Marmalade, 300, 0, 1000),
                Friend("fox", -290, Pose.Eat, 1.45f, -440, "📄").FacingRight().Feels(Feeling.Yummy),
                // It runs down over the word, and onto his paw.
                Pic(Running, 300, 60, 830),
                Friend("owl", 780, Pose.Head, 1, -430).Feels(Feeling.Surprised))),
        ([("owl happy", "Oh! There's my sandwich!")],
            Page(Place.Library,
                Friend("fox", -620, Pose.Laugh, 1.15f),
                Pic(Marmalade, 0, 220, 460).Turns(-35, .1f, .5f),
                Pic(Sandwich, 0, 120, 400).Moves(0, -250, .7f, .8f),
                Friend("owl", 560, Pose.Clap, 1.2f))));

    // At night everybody has lost something, each of them in another corner of the camp. Whatever the torch finds brings somebody into the light.
    public Node V7()
    {
        // A thing in the dark, known by its name. The group found sits at (-x, -y), which undoes
        // the thing's own place: for the cupcake at (260, -180) that is (-260, 180), so whatever
        // is put in there can use stage coordinates. An unlisted name is drawn as the top hat, so
        // a new thing needs its arm in the switch.
        static Node Dark(string thing, float x, float y, float size) => Group(thing, x, y, size, size,
            new Shape { Color = Color.Clear },
            RightMark(size, size),
            Group("face", 0, 0, size, size, new InTheDark(), Pic(thing switch { "camera" => "📷", "cupcake" => "🧁", "shell" => "🐚", "potted plant" => "🪴", _ => "🎩" }, 0, 0, size)),
            Later(Group("found", -x, -y, 0, 0)),
            WrongSign(size * .6f));
        static Backdrop Night(Place place) => new(place, Mood.Night);
        // Glow goes first and so lies behind whoever is handed in. In all five corners aside has
        // the opposite sign to the shift of the dark page, for example 300 after -400.
        static Node InTheLight(Place place, float aside, params IEnumerable<IPiece?> who) => View(Night(place), 1.7f, aside, 80, [Glow(0, 0, 1900), .. who]);
        // Left of the middle the searcher is mirrored and the light goes right; otherwise it goes
        // left, so the beam crosses the stage where the things lie. Its start grows with the
        // figure to stay at the torch: Rabbit at -760 with size 1 gives (-710, -205), Fox at 720
        // with size 1.05 gives (667.5, -195.25).
        static Node Searches(string who, float x, float size) => AsOne(x < 0 ? Torch(who, x, size).Mirrored() : Torch(who, x, size), Torchlight(x + (x < 0 ? 50 : -50) * size, -400 + 195 * size, x < 0 ? 1450 : -1450));
        // The feet stand at -400, the number from which Searches measures the height of the beam.
        // If one changes without the other, the light leaves the hand.
        static Node Torch(string who, float x, float size) => Friend(who, x, Pose.Carry, size, -400, Lies("🔦")).Shining();
        // Each corner is a dark page with one searcher and three things, then a bright page
        // showing the find. The answer has to be spelt exactly like one of the three Dark names on
        // its page.
        QuestionPage[] corners =
        [
            new QuestionPage("Bear baked it. It's small and sweet.", "cupcake", View(Night(Place.CampSite), 1.5f, -400, 60,
                Pic("scenery/orange tent", 330, 0, 900), Searches("rabbit", -760, 1),
                Dark("shell", -220, -190, 400), Dark("cupcake", 260, -180, 430), Dark("camera", 710, -200, 400)), "Small, sweet and soon gone.")
                .Then(InTheLight(Place.CampSite, 300, Pic("campfire", 520, -170, 560), Friend("bear", -200, Pose.Eat, 1.6f, -470, "🧁").Shining())),
            new QuestionPage("Rabbit sleeps in it. Shh!", "top hat", View(Night(Place.Forest), 1.6f, 300, 60,
                Searches("fox", 720, 1.05f),
                Dark("top hat", 210, -170, 460), Dark("potted plant", -290, -180, 430), Dark("camera", -730, -200, 390)), "There you are, Rabbit!")
                .Then(InTheLight(Place.Forest, -200, Friend("zarir", -560, Pose.Hush, 1.3f, -430).FacingRight().Shining(),
                    Hat(280, -160, 680, Friend("rabbit", 280, Pose.Think, 1.1f, -290, wears: "nightcap").Meant().Feels(Feeling.Tired).Shining()))),
            new QuestionPage("Snail found it on the beach. The sea is in it.", "shell", View(Night(Place.River), 1.4f, -200, 60,
                Searches("jun", -720, 1.05f),
                Dark("cupcake", -230, -180, 420), Dark("top hat", 250, -180, 420), Dark("shell", 710, -180, 430)), "Listen, it's whispering.")
                .Then(InTheLight(Place.River, 200, Friend("snail", -360, Pose.Stand, 2.1f, -430).Feels(Feeling.Surprised).Shining(), Pic("🐚", 420, -100, 640), Pic("🌊", 660, -170, 300).Comes(.3f))),
            new QuestionPage("Panda calls it his third eye. Click!", "camera", View(Night(Place.Hills), 1.5f, 300, 60,
                Glowing("🌕", -360, 330, 230), Searches("bear", 720, 1),
                Dark("potted plant", -720, -180, 430), Dark("camera", -230, -200, 430), Dark("cupcake", 250, -180, 420)), "Click! A photo of the night.")
                .Then(InTheLight(Place.Hills, -300, Friend("panda", -330, Pose.TakeAPhoto, 1.6f, -470).FacingRight().Shining(), Glowing("🌝", 480, 130, 560), Pic("✨", 60, 240, 260).Comes(.3f))),
            new QuestionPage("<by=zarir>Mouse waters it every morning.", "potted plant", View(Night(Place.Garden), 1.5f, -300, 60,
                Searches("zarir", -720, 1.05f),
                Dark("camera", -200, -200, 420), Dark("shell", 270, -190, 420), Dark("potted plant", 720, -180, 440)), "It's growing in the dark!")
                .Then(InTheLight(Place.Garden, 300, Friend("mouse", -430, Pose.PointUp, 2, -430).FacingRight().Feels(Feeling.Surprised).Shining(), AsOne(Pic("🪴", 0, 200, 400)).At(330, -380).Grows(2.1f, .2f, 1.4f))),
        ];
        // The part keeps hold of two nodes that are also added to the page further down; both
        // steps must use the same ones. The torch picture is centred at (115, -115) and 190 wide,
        // so it begins 20 to the right of and 20 below the group's own point, which stays
        // uncovered.
        var part = new ScratchPart
        {
            wrong = Later(Group("wrong", 0, 0, 0, 0, new AtTheFinger(), new HeadShake())),
            scratch = Group("torch", 740, -160, 0, 0, Pic("🔦", 115, -115, 190)),
        };
        // The torch is added last and lies over the things; if it could be touched, it would catch
        // the taps meant for them.
        part.scratch.Touchable = false;
        var search = By(part, () => AskOnPages(Place.CampSite, "mouse", corners));
        // Added once the quiz is built, so the sign and then the torch lie above its pages.
        search.Add(part.wrong);
        search.Add(part.scratch);
        return search;
    }

    /// <summary>
    /// Ten riddles, with a scarf that grows by a piece a question: none on the first page, nine on
    /// the tenth, ten at the end. Each row of Ways has to hold its Answer and just four names, as
    /// Zip silently drops a fifth. The places are 375 apart and a Spot is 375 wide, so they touch
    /// without overlapping. Look draws around 0; at size .9 feet on Ground come to .9 of it, and
    /// the shift by .1 of Ground puts them back.
    /// </summary>
    public Node V8()
    {
        (string Line, string Answer, string[] Ways)[] asked =
        [
            ("Smile, please!", "take photos", ["read", "take photos", "gardening", "bake"]),
            ("Your coin is behind my ear!", "magic trick", ["magic trick", "read", "bake", "sing"]),
            ("We need a brush and a lot of blue.", "paint", ["sing", "collect shells", "paint", "bake"]),
            ("Take a spade and plant a rose.", "gardening", ["take photos", "gardening", "read", "collect shells"]),
            ("La, la, la! Again, and louder!", "sing", ["sing", "bake", "magic trick", "paint"]),
            ("Flour on the nose, a cake in the oven.", "bake", ["paint", "gardening", "bake", "read"]),
            ("<by=pip>One more page, and then I must sleep.", "read", ["sing", "read", "take photos", "paint"]),
            ("After the wave there are new ones in the sand.", "collect shells", ["collect shells", "sing", "paint", "gardening"]),
            ("Up and down in the water, like a frog.", "swim", ["magic trick", "gardening", "swim", "bake"]),
            ("Who has more than one hobby?", "hobby", ["hobby", "bake", "sing", "take photos"]),
        ];
        // The same meadow each time: only the line tells whose hobby it means.
        var quiz = AskOnPages(Place.Theatre, "zarir", [.. asked.Select((a, i) => new QuestionPage(a.Line, a.Answer, View(Place.Meadow, 1.3f, 0, 40,
            [Scarf(i), .. a.Ways.Zip(new float[] { -390, -15, 360, 735 }, (what, x) => Spot(what, x, -130, 375, 480, AsOne(Look(what, 0)).Sized(.9f).At(x, Ground * .1f)))])).Then(Done(a.Answer)))]);
        // Who hangs at its other end?
        return WithCounter(quiz, View(Place.Theatre, 1.2f, 0, 40, Scarf(10), Friend("rabbit", 640, Pose.Cheer, .95f, -330).Bobs(0, 40, .3f), Friend("zarir", -230, Pose.Shoulders, 1.15f).FacingRight().Feels(Feeling.Surprised)))
            .Ends("rabbit", "Surprise! I'm at the other end.");
    }

    // All that the line says is seen, and large.
    static Node Done(string what) => what switch
    {
        "take photos" => View(Place.Park, 1.5f, -300, 60, Friend("panda", -430, Pose.TakeAPhoto, 1.3f, -410).FacingRight(), Friend("rabbit", 400, Pose.Cheer, 1.15f, -410).Feels(Feeling.Laughs), Pic("✨", 0, 130, 260).Comes(.3f)),
        "magic trick" => View(Place.Theatre, Mood.Evening, 1.4f, 0, 60, Pic("🪙", -450, 250, 230).Comes(.2f), Friend("zarir", -260, Pose.Ears, 1.35f, -420).Feels(Feeling.Proud), Friend("mei", 500, Pose.Shoulders, 1.2f, -410).Feels(Feeling.Surprised)),
        "paint" => View(Place.Classroom, 1.6f, 0, 60, Pic("scenery/easel", -330, -40, 860), Box(-330, 110, 520, 400, 16, "#FFFDF5", "#F1E8D6"), Box(-330, 50, 480, 250, 12, "#6CC4FF", "#2C7BE0"), Pic("⛵", -330, 170, 190),
            Friend("rabbit", 300, Pose.Hold, 1.2f, -410, Dyed("🖌️", "#3D9BFF")), Oval(640, -370, 420, 90, "#5AB2FF", "#2C7BE0")),
        "gardening" => View(Place.Garden, 1.6f, 0, 60, Friend("mouse", 240, Pose.Dig, 1.9f, -410), Pic("🌹", -480, -190, 380)),
        "sing" => View(Place.SchoolYard, Mood.Evening, 1.5f, 0, 60, Friend("pip", -230, Pose.Sing, 1.8f, -410), Pic("🎶", 130, 250, 330).Bobs(0, 40, .2f), Friend("bear", 500, Pose.Ears, 1.1f, -410).Feels(Feeling.Surprised)),
        "bake" => View(Place.Kitchen, 1.6f, 0, 60, Pic("oven", 330, -90, 640), Friend("bear", -300, Pose.Clap, 1.35f, -420, wears: "cooks-hat").OnFace(Oval(0, 0, 70, 50, "#FFFFFF", "#EDF1F8"), .22f, .2f)),
        "read" => View(Place.Library, Mood.Evening, 1.5f, 0, 60, Friend("owl", -60, Pose.Read, 1.45f, -420, wears: "nightcap").Feels(Feeling.Tired), Pic("lamp", 420, -170, 460)),
        "collect shells" => View(Place.Beach, 1.5f, 0, 60, [Pic("🌊", 560, 0, 520).Moves(680, 0, .3f, 1.4f), .. SideBySide(3, 270).Select(x => Pic("🐚", x + 360, -290, 250)), Friend("snail", -330, Pose.Laugh, 1.9f, -400)]),
        "swim" => LikeAFrog(),
        _ => View(Place.Playground, 1.5f, 0, 60, Friend("jun", 0, Pose.Cheer, 1.2f, -410).Feels(Feeling.Laughs), Pic("⚽", -430, 80, 330).Bobs(0, 70, .1f), Pic("🎨", 430, 80, 330).Bobs(0, 70, .4f), Pic("📖", -430, -270, 300)),
    };

    // He gives one a lift.
    static Node LikeAFrog() => View(Place.Sea, 1.5f, 0, 60,
        Friend("fox", -60, Pose.Swim, 1.7f, -250).Meant().Bobs(0, 40, .1f), Pic("🐸", -330, 170, 300).Bobs(0, 40, .1f),
        Flat("wave", 0, -420, 1990, 420, "#4FB4E8", 0));
}
