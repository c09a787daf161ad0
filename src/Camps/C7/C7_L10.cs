/*
 * Holds the lesson's lists and six of its exercises, each method returning a tree of nodes ready
 * to show. V1 tells the story of the packing, V2 lets the child pack, V5 sings, V6 spells, V7
 * tells what happens at night and V8 asks for the words again. They share the sprite names below
 * and props such as Packed, OpenBag, InBag and Tents. V2 is the most tightly bound: one table of
 * things feeds its buttons, answers, spoken lines and the pictures that drop into the bag, and
 * C7_L10_V2 runs it by number.
 */
namespace Kestova.Camps;

/// <summary>Bear packs his sofa, his bath and his piano for one night in the forest. What makes his rucksack so heavy sneezes.</summary>
public sealed partial class C7_L10 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Let's go camping!", "⛺");

    /// <summary>
    /// Eight places for eight hosts. Forest stands here three times, so an entry is told apart by
    /// its position and not by its value.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Room,
        Place.Forest,
        Place.Mountains,
        Place.Shop,
        Place.Forest,
        Place.Meadow,
        Place.CampSite,
        Place.Forest,
    ];

    /// <summary>
    /// Order counts: the fourth, fifth and eighth names are the ones V4, V5 and V8 pass on
    /// themselves, panda, bear and owl.
    /// </summary>
    public override string[] Hosts => ["bear", "owl", "fox", "panda", "bear", "mei", "mouse", "owl"];

    /// <summary>
    /// The exercises name these words in plain text as answers, so the spelling here, with the
    /// space in "sleeping bag", has to agree with V3, V4, V6 and V8.
    /// </summary>
    public override Word[] Words =>
    [
        new("torch", Torch),
        new("rope", Rope),
        new("compass", Compass),
        new("rucksack", Rucksack),
        new("camp", Camp),
        new("sleeping bag", Bag),
    ];

    /// <summary>
    /// Owl and Bear say these two lines word for word in V1, and V5 sings the question; a new
    /// wording belongs in all of them.
    /// </summary>
    public override Phrase[] Phrases => ["Do we need a torch?", ("Yes, we do. It's dark at night.", "🌙")];

    public override Phrase[] Tale => ["Bear packs for one night in the forest: a sofa, a bath and a piano.", "Owl helps him to choose again."];

    /// <summary>
    /// Some values are emoji used directly as pictures; Bag, Camp and Way are names under which
    /// Paint registers a drawing. Bag shows Bear inside it, while "sleeping-bag" is the empty one,
    /// so the two can't stand in for each other. Way is no word of the lesson, but V2, V4 and V8
    /// use it as the map.
    /// </summary>
    const string Torch = "🔦", Bag = "bear in his sleeping bag", Compass = "🧭", Rope = "🪢", Rucksack = "🎒", Camp = "three tents and a fire", Way = "map of the forest";

    // All that he wants to take looks out of it.
    static Node Packed(float x, float size, params IReadOnlyList<Sprite> load) => load.Count == 0
        ? Pic(Rucksack, x, Ground + size * .46f, size)
        : OpenBag(x, size, load.Select((thing, i) => Pic(thing, load.Count == 1 ? 0 : i % 2 == 0 ? -80 : 90, load.Count == 1 ? 430 : 480, 300)));

    /// <summary>
    /// Twelve scenes, each with its spoken lines and one picture. Packed without a load gives a
    /// closed rucksack, and that is why Fox can't be seen at the camp until he jumps out, though
    /// his face looked out of it on the mountain. Where somebody pushes, both must move alike: Bear
    /// goes from 620 to 480 and the piano from 270 to 130, each by 140 with the same timing, so his
    /// hands stay on it.
    /// </summary>
    public Node V1() => Story(
        ([("bear", "One night in the forest! I'm ready.")],
            View(Place.Room, 1.3f, 100, 40,
                Pic("🛋️", 360, 30, 820),
                // So much for such a small bag.
                Pic("🛁", 350, 60, 380).Turns(5, .4f, .5f).Turns(-5, 1.2f, .5f).Turns(0, 2, .5f),
                Friend("bear", -440, Pose.Cheer, 1.3f, -400),
                Pic(Rucksack, -60, -290, 230))),
        ([("owl", "Do we need a sofa, Bear?"), ("bear", "Yes! Where do you sit in a forest?")],
            Page(Place.Room,
                Friend("owl", -650, Pose.Think, 1.15f).Does(Pose.Point, 4.6f).Feels(Feeling.Surprised),
                Thinks("place Forest", -180, 230, 520),
                Pic("🛋️", 420, -70, 860),
                Friend("bear", 420, Pose.Sit, .95f, Ground + 60))),
        ([("bear", "But we need a bath."), ("owl", "There's a lake. It's bigger than your bath.")],
            Page(Place.Room,
                Thinks("place River", -330, 300, 440),
                Pic("🛁", 700, -190, 430),
                Friend("bear", 340, Pose.Pull, 1.1f).AtIt().FacingRight(),
                Friend("owl", -700, Pose.Point, 1.1f))),
        ([("bear", "And the piano …"), ("owl", "No! Choose again.")],
            Page(Place.Room,
                Friend("bear", 620, Pose.Push, 1.15f).AtIt().Moves(480, Ground, .2f, 2),
                Pic("🎹", 270, -150, 390).Moves(130, -150, .2f, 2),
                Friend("owl", -480, Pose.Shout, 1.2f).FacingRight())),
        ([("owl", "Do we need a torch?"), ("bear", "Yes, we do. It's dark at night.")],
            Page(Place.Room, Mood.Night,
                Lights("owl", -600, 1.25f, 1050),
                Friend("bear", 440, Pose.Stand, 1.25f).Does(Pose.Cheer, 1.8f).Shining())),
        ([("bear", "And a sleeping bag! Good night!"), ("owl", "Not yet, Bear.")],
            Page(Place.Room, Mood.Night,
                InBag("bear", 250, 1.2f),
                Pic("💤", 640, 230, 170).Comes(1.6f),
                Friend("owl", -620, Pose.Shoulders, 1.2f))),
        ([("bear", "This biscuit is very hard."), ("owl", "That's a compass. It shows us the way.")],
            View(Place.Room, Mood.Night, 1.4f, 120, 60,
                Friend("bear", -420, Pose.Eat, 1.5f, -520, Compass).Feels(Feeling.Surprised),
                Friend("owl", 560, Pose.Laugh, 1.35f, -480),
                Thinks("🍪", 190, 310, 400).Leaves(2.4f))),
        ([("owl", "A rope, a pan … Now close your rucksack.")],
            Page(Place.Room, Mood.Night,
                Packed(250, 520, Rope, "frying-pan").Turns(6, .5f, .5f).Turns(-6, 1.3f, .5f).Turns(4, 2.1f, .5f),
                Friend("bear", -180, Pose.Push, 1.05f).AtIt().FacingRight(),
                Friend("owl", -690, Pose.Point, 1.1f))),
        ([("bear", "Why is my rucksack so heavy?")],
            Page(Place.Mountains,
                Friend("owl", -620, Pose.Run, 1),
                Friend("bear", -180, Pose.Pull, 1.1f).AtIt(),
                Packed(330, 560, "🦊"))),
        ([("owl", "Here's our camp. What a quiet place!")],
            Page(Place.CampSite, Mood.Night,
                Friend("owl", -480, Pose.Cheer, 1.15f),
                Friend("bear", -60, Pose.SitOnTheGround, 1.1f).Feels(Feeling.Tired),
                Packed(500, 460))),
        ([("fox", "Achoo!"), ("bear", "Owl! My rucksack is ill!")],
            Page(Place.CampSite, Mood.Night,
                Packed(330, 560).Turns(12, .3f, .2f).Turns(-8, .6f, .2f).Turns(0, .9f, .2f),
                Pic("💨", 20, 40, 190).Comes(.4f),
                Friend("bear", -420, Pose.Head, 1.15f).Feels(Feeling.Scared))),
        ([("fox", "Surprise! We need a camp, too!")],
            Page(Place.CampSite, Mood.Night,
                // All three are out of it, and the fire lights them up.
                Friend("bear", -770, Pose.SitOnTheGround, .95f).Feels(Feeling.Surprised).Shining(),
                Friend("owl", -490, Pose.Head, .9f).Feels(Feeling.Surprised).Shining(),
                Friend("panda", 40, Pose.Cheer, 1.05f).Moves(-170, Ground, .1f, .6f).Shining(),
                OpenBag(190, 420, Friend("fox", 0, Pose.Cheer, .95f, 220).InAHole().Floating().Shining().Meant()).Shining(),
                Friend("mouse", 380, Pose.Cheer, 1.2f).Moves(530, Ground, .1f, .6f).Shining(),
                Pic("campfire", 800, -270, 320))));

    // What is needed goes into the rucksack.
    public Node V2()
    {
        // These are positions in problems and in itemsList below, counted from 0; TellQuestion
        // shows a thing when its number equals the present question. Put a new question in front
        // and all three must move. In the table each row fills either Right or Wrong, and that
        // column has to agree with the names given to Numbers.
        const int night = 4, rain = 6, way = 8;
        (string Name, Sprite Picture, int On, float X, float Y, float Size, string Right, string Wrong)[] things =
        [
            ("torch", Lies(Torch), night, 450, -250, 260, "Click! Hello, little moth.", ""),
            ("alarm clock", "⏰", night, 440, -70, 270, "", "The birds will wake us."),
            ("tent", "⛺", night, 60, 10, 440, "Our house for one night.", ""),
            ("sleeping bag", Lies("sleeping-bag"), night, 80, -200, 380, "Mmm, like a warm sausage.", ""),
            ("book", "📖", night, 760, -190, 330, "", "Panda's eyes are too tired."),
            ("boots", "rubber-boots", rain, 60, -190, 340, "", "Her feet are dry already."),
            ("umbrella", "☂️", rain, 400, -120, 400, "A roof with a handle.", ""),
            ("raincoat", "raincoat", rain, 770, -150, 400, "Now the rain can't touch her.", ""),
            ("rope", Lies(Rope), way, 20, -200, 330, "", "A rope can't show us the way."),
            ("compass", Compass, way, 760, -170, 360, "The needle always points north.", ""),
            ("map", Way, way, 360, -130, 420, "We are here. Or here. Or there!", ""),
        ];
        // One hidden picture per thing, in the table's order. When a button's "right" child
        // appears, its Follows shows the picture, which drops from 640 to 180 into the bag, and
        // BagGrows swells the bag. BagGrows enlarges its node's parent, so these must be put
        // straight into OpenBag. All seven right things together make 1.07 to the seventh power,
        // about 1.6 times the first size.
        Node[] packed = [.. things.Select(thing => Later(AsOne(new BagGrows(), Pic(thing.Picture, 0, 640, 230).Moves(0, 180, 0, .5f), thing.Name == "torch" ? Moth() : null)))];
        // Made before the buttons, because their clicks are bound to this very object.
        var part = new C7_L10_V2();
        // Wet and dry Mouse share page 6, and the umbrella's button brings the change. The
        // raincoat changes nothing here, as the dry picture already holds an umbrella.
        Node wet = Friend("mouse", -760, Pose.Shoulders, 1.05f).Feels(Feeling.Sad);
        var dry = Later(AsOne(new Instead { of = wet }, Friend("mouse", -760, Pose.PointUp, 1.05f).Feels(Feeling.Happy), Pic("☂️", -612, 195, 400)));
        // The same pair for Panda on page 4. She sits there tired until the sleeping bag is found,
        // whichever of the three things comes first.
        Node tired = Friend("panda", -715, Pose.SitOnTheGround, 1).Feels(Feeling.Tired);
        // The bag is tilted by 45 degrees, and the face is placed by hand at its upper end; move
        // one and the other must follow.
        var asleep = Later(AsOne(new Instead { of = tired }, Pic("sleeping-bag", -740, -110, 560).Turned(45), Pic("🐼", -740, 80, 260)));
        // Somebody has been in Bear's rucksack all the time.
        Node ears = Pic("🦊", 0, 330, 230), fox = Later(Friend("fox", 0, Pose.Shrug, .7f, 230).InAHole().Floating());
        // Third stage of Fox in the bag: his face at first, then Fox himself when page 7 opens,
        // then Fox with the map once it is found on page 8. This one replaces the second stage, so
        // page 7 has to come first.
        var reads = Later(AsOne(new Instead { of = fox }, Friend("fox", 0, Pose.Hold, .7f, 300, Way).InAHole().Feels(Feeling.Happy)));
        // They wait in a basket until there is a rope.
        Node wetSocks = AsOne(Pic("🧦", 510, 10, 210).Turned(12), Pic("🧦", 650, 10, 210).Turned(-12), Pic("🧺", 580, -90, 330), Pic("💧", 360, -120, 70), Pic("💧", 790, -130, 70));
        // Stroke paths count downwards, as in SVG, while places count upwards: the 90 in the
        // middle makes the line sag. It starts at x 260 and is 620 long, so it ends at 880, on the
        // second post. Posts centred at -60 and 570 high reach up to 225, a little above the line
        // at 200.
        var hungUp = Later(AsOne(Box(260, -60, 36, 570, 14, "#A9704A", "#7F4E30"), Box(880, -60, 36, 570, 14, "#A9704A", "#7F4E30"), Stroke("M 0 0 Q 310 90 620 0", 18, "#3D8BE8").At(260, 200), Pic("🧦", 440, 10, 290).Wobbles(6, .3f), Pic("🧦", 700, 10, 290).Wobbles(6, .6f)));
        // One number per button, in the buttons' order. Yes and No get 0, and as question 0
        // doesn't have several answers, that number never brings them up among the things.
        part.askedOn = [0, 0, .. things.Select(thing => thing.On)];
        // A button's position here is its number everywhere: in ClickItem, askedOn, the spoken
        // lines and the answers. Yes is 0, No is 1, and thing i is i + 2, so the torch is 2 and
        // the map 12. When a thing is found its own Picture is switched off, but the "right" child
        // stays visible with its sparkles. The second Follows in it changes the scene for
        // umbrella, sleeping bag and map, and has nothing to show for the others.
        part.btnsList =
        [
            AnswerButton("Yes", 190, -300, 380, 130, Color.Green, "👍").Calls(part.ClickItem, 0),
            AnswerButton("No", 640, -300, 380, 130, Color.Orange, "👎").Calls(part.ClickItem, 1),
            .. things.Select((thing, i) => Group(thing.Name, thing.X, thing.Y, thing.Size, thing.Size,
                new Picture(thing.Picture),
                Later(Group("right", 0, 0, thing.Size, thing.Size, new Sparkling(), new Follows { then = packed[i] },
                    AsOne(new Follows { then = thing.Name switch { "umbrella" => dry, "sleeping bag" => asleep, "map" => reads, _ => null } }))),
                WrongSign(170)).Calls(part.ClickItem, i + 2)),
        ];
        // Hangs the socks up when Yes turns out right. Yes is the answer to the rope question
        // alone, so this can't happen on another page; a second question answered with "0" would
        // set it off as well.
        part.btnsList[0]["right"].Add(AsOne(new Follows { before = wetSocks, then = hungUp }));
        (part.rightAnswerContents, part.wrongAnswerContents) = (["", "", .. things.Select(t => t.Right)], ["", "", .. things.Select(t => t.Wrong)]);
        (part.rightAnswerClips, part.wrongAnswerClips) = ([.. part.rightAnswerContents.Select(Said)], [.. part.wrongAnswerContents.Select(Said)]);
        // An answer is a button number, or several with commas between them. Entries 0, 3, 5 and 7
        // have none and just carry the story to the next question. With one answer, Reply is what
        // is said after the right click. With several, it is repeated while something is still to
        // be found: after the first and second of three, not after the third. Without it,
        // ClickRightItem would move on after the first find.
        part.problems =
        [
            Ask("We're sleeping in the forest tonight. But Bear can't carry everything!"),
            Ask("Do we need the piano?", "1", "Then you can carry it!").Reply("No, we don't. The frogs sing for us."),
            Ask("Do we need a rope?", "0", "And where can we hang our wet socks?").Reply("Yes, we do. Wet socks must hang somewhere."),
            "panda".Asks("The sun is going down. I'm so tired!", ""),
            Ask("We need a small house, a soft bed and some light.", Numbers("torch", "sleeping bag", "tent")).Reply("Good! And what else?"),
            "mouse".Asks("Plop! A drop! Plop, plop!", ""),
            Ask("Only her feet are dry! Find two things for Mouse.", Numbers("umbrella", "raincoat")).Reply("I'm still wet! What else?", "mouse"),
            "fox".Asks("I know the way! It's left. Or right. Or back?", ""),
            Ask("Find two things that show us the way.", Numbers("compass", "map")).Reply("Good. One more thing!"),
        ];
        // One page for each entry of problems, in the same order, since TellQuestion shows the
        // page with the question's number. Nodes that change, such as wet and dry, lie on the page
        // together. Page 7 itself carries the Follows that turns the ears into Fox, so it works as
        // soon as the page is shown.
        part.itemsList =
        [
            Page(Place.Hills, Friend("owl", -740, Pose.Point, 1.1f), Friend("bear", 360, Pose.Carry, 1.25f, holds: "🛋️").Feels(Feeling.Effort)),
            SentenceStages.AboveWords(new(Place.Hills), Friend("owl", -740, Pose.Think), Friend("bear", 30, Pose.Pull, 1.1f).AtIt().Feels(Feeling.Effort), Pic("🎹", 620, -80, 540)),
            SentenceStages.AboveWords(new(Place.Garden), Friend("owl", -740, Pose.Think), Friend("bear", 0, Pose.Hold, 1.1f, holds: Rope), wetSocks, hungUp),
            Page(Place.Forest, Mood.Evening, Friend("panda", 330, Pose.SitOnTheGround, 1.4f).Feels(Feeling.Tired), Pic("🌞", -640, 300, 300).Moves(-640, 40, .2f, 3)),
            Page(Place.Forest, Mood.Night, tired, asleep),
            Page(Place.Meadow, Mood.Rain, Friend("mouse", 300, Pose.Head, 1.7f).Feels(Feeling.Worried), Pic("💧", 560, 300, 110), Pic("💧", 60, 340, 110)),
            Page(Place.Meadow, Mood.Rain, wet, dry),
            Page(new Backdrop(Place.Mountains), new Follows { then = fox, before = ears }, Friend("bear", -685, Pose.Stand, .95f).Feels(Feeling.Surprised), Signpost(430, Ground, "right?", "left?", "back?")),
            Page(new Backdrop(Place.Mountains), Friend("bear", -710, Pose.Think, 1)),
        ];
        // Leaves the first page visible, so that the pages don't lie over each other before the
        // first question is told.
        foreach (var page in part.itemsList.Skip(1)) page.Hide();
        // Pages at the back, then the bag, then the buttons. The bag lies outside the pages, so it
        // and what has been packed remain when the page changes.
        return On(Place.Forest, Scene(part, [.. part.itemsList, OpenBag(-340, 350, [ears, fox, reads, .. packed]), .. part.btnsList]));

        // Turns names into button numbers, the first two being Yes and No: torch, sleeping bag and
        // tent give "2,5,4". The order doesn't matter to the check. A name that isn't in the table
        // gives 2 - 1 = 1, which is No, without any error, so spell it exactly as there.
        string Numbers(params string[] names) => string.Join(',', names.Select(name => 2 + Array.FindIndex(things, t => t.Name == name)));

        // Light comes out of the bag, and somebody likes it.
        static Node Moth() => AsOne(Torchlight(-350, 680, 700, 90), Friend(Dyed("🦋", "#D8C3A0"), 0, Pose.Fly, .8f, 560)).Leaves(3);

        // An empty line gets no clip but keeps its place as null, so that clips and buttons go on
        // counting alike.
        static Clip? Said(string line) => line == "" ? null : Spoken(line);
    }

    /// <summary>
    /// Six sung lines in three rhyming pairs, each with its picture, so lines and pictures can't be
    /// reordered singly. The sofa sticks at -60, midway between trees at -440 and 320, and the
    /// trees come after it in the list to stand in front. Rope, compass and tent hop at .2, .7 and
    /// 1.2 in the order in which they are sung.
    /// </summary>
    public Node V5() => Song("bear", "stomp",
        ("Do we need a torch? Yes, we do!",
            Page(Place.Forest, Mood.Night,
                Lights("bear", -620, 1.25f, 1100),
                Friend("owl", 480, Pose.Cheer, 1.25f).Shining())),
        ("It's dark at night, and the owls say hoo!",
            Page(Place.Forest, Mood.Night,
                Pic("🌳", -660, 20, 900), Pic("🌳", 660, 20, 900),
                Friend("🦉", -640, Pose.Cheer, .85f, -120).Floating().Meant(), Friend("🦉", 640, Pose.Cheer, .85f, -120).Floating().Meant(),
                Pic("🌙", 0, 330, 190),
                Friend("bear", 0, Pose.Listen, 1.1f))),
        ("Do we need a sofa? No, we don't!",
            Page(Place.Forest,
                Pic("🛋️", 120, -120, 620),
                Friend("owl", -420, Pose.Pull, 1.2f).AtIt().FacingRight(),
                Friend("bear", 590, Pose.Pull, 1).AtIt())),
        ("I say yes, but the sofa won't!",
            Page(Place.Forest,
                Pic("🛋️", -60, -60, 560).Turns(6, 0, .1f),
                Pic("🌳", -440, -10, 760),
                Pic("🌳", 320, -10, 760),
                Friend("bear", 690, Pose.Push, 1).AtIt())),
        ("Rope and compass, tent and tea,",
            Page(Place.Forest,
                Friend("bear", -680, Pose.Clap, 1.1f),
                Pic(Lies(Rope), -330, -130, 380).Bobs(0, 60, .2f),
                Pic(Compass, -10, -160, 330).Bobs(0, 60, .7f),
                Pic("⛺", 350, -110, 470).Bobs(0, 60, 1.2f),
                Friend("owl", 740, Pose.Hold, 1.1f, holds: "🍵"))),
        ("Camp is where my friends will be!",
            Page(Place.CampSite, Mood.Night,
                Friend("fox", -660, Pose.Dance),
                Friend("owl", -350, Pose.Dance),
                Pic("campfire", 0, -170, 400),
                Friend("bear", 360, Pose.Dance),
                Friend("panda", 700, Pose.Dance))));

    /// <summary>
    /// The two pages in AndThere follow the order of the two words: skipping for rope, tents for
    /// camp. Mei and her rope are one node, so they jump together. The rope's ends are 360 above
    /// the ground, about where her hands are, and its lowest point is 60 below it, so that it
    /// passes under her feet.
    /// </summary>
    public Node V6() => SpellThem(
        (Taught("rope", "One, two, three! I can skip with it.", "It's long, and it's blue. Write it!"), "ab"),
        (Taught("camp", "Our camp! The biggest tent is for Bear.", "We're sleeping there tonight. Write it!"), "el"))
        .AndThere(
            Page(Place.Playground, AsOne(
                    Friend("mei", -60, Pose.Shrug, 1.2f).Feels(Feeling.Happy),
                    Stroke("M -266 -360 C -480 24 -168 72 0 60 C 168 72 480 24 266 -360", 18, "#3D8BE8").At(-60, Ground)).Bobs(0, 90, .1f, .35f).Bobs(0, 90, .9f, .35f),
                Friend("🐸", 640, Pose.Jump, 1)),
            Page(Place.Forest, Mood.Evening, Tents(0), Friend("bear", -760, Pose.Cheer, 1), Friend("owl", 780, Pose.Cheer, 1)));

    /// <summary>
    /// Fox and Bear in each other's arms, for the moment when the shadow on the tent grows.
    /// </summary>
    static Node Shivering()
    {
        // The feeling is set on each friend separately, while size, place and trembling go to a
        // node around both, so the hug holds. The turns go 3, -3, 3 and back to 0, which leaves
        // them upright at the end.
        var both = Together("fox", Pose.Hug, "bear", -640);
        foreach (var friend in both.Children) friend.Feels(Feeling.Scared);
        return AsOne(both).Sized(1.25f).At(130, 50).Turns(3, .2f, .1f).Turns(-3, .4f, .1f).Turns(3, .6f, .1f).Turns(0, .8f, .1f);
    }

    /// <summary>
    /// Four scenes inside the tent, one at its door and one outside. The listing order makes the
    /// fifth work: mouse, then door, then Bear and Fox, so the door hides what is outside except in
    /// its gap. The gap's middle is at 640 of 1024 near the ground, which on a page of 1920 is (640
    /// - 512) × 1.875 = 240, close to the mouse at 280. In the last scene the light runs from the
    /// torch at the right to the tent at the left, with the mouse between them.
    /// </summary>
    public Node V7() => Story(
        ([("fox", "Bear! There's a monster outside!")],
            InTheTent(Monster(470, 50, 780), Friend("fox", -90, Pose.Point, 1.15f, -300).FacingRight().Feels(Feeling.Scared), InBag("bear", -480, .8f))),
        ([("bear", "It has a spoon! It wants to eat us!"), ("fox", "Do we need a stick?")],
            InTheTent(
                Monster(480, 60, 920),
                Friend("bear", -710, Pose.Head, 1.5f, -560).Feels(Feeling.Scared),
                Friend("fox", -230, Pose.Hold, 1.35f, -560, "stick").Feels(Feeling.Scared))),
        ([("bear", "No, we need Owl!")],
            InTheTent(
                Friend("fox", -740, Pose.Shout, 1, -290).FacingRight(), Friend("bear", -410, Pose.Shout, 1.1f, -290).FacingRight(),
                InBag("owl", 480, 1.15f), Pic("💤", 780, 260, 170))),
        ([("mouse", "Do you need your marshmallows?")],
            InTheTent(Monster(400, 60, 660).Grows(1.4f, .3f, 2), Shivering())),
        ([("fox", "Mouse! It's only you!")],
            Page(Place.CampSite, Mood.Night,
                Friend("mouse", 280, Pose.Hold, 1, holds: "🥄").Shining(), Pic("marshmallow", 480, -290, 150).Shining(),
                Stretched("door of the tent", 0, 0, 1920, 1080).Shining(),
                Friend("bear", -760, Pose.Stand, 1.4f, -560).Feels(Feeling.Surprised),
                Friend("fox", -420, Pose.Point, 1.3f, -560).FacingRight().Feels(Feeling.Surprised))),
        ([("mouse", "I'm small, but look at my shadow!")],
            Page(Place.CampSite, Mood.Night,
                Stretched("tent in the light", -340, 70, 1200, 900).Shining(),
                Monster(-360, 20, 800),
                Torchlight(660, -240, -940),
                Friend("mouse", 330, Pose.Hold, .9f, holds: "🥄").Feels(Feeling.Proud).Shining(),
                Pic(Lies(Torch), 760, -250, 280))));

    // What Bear has packed comes out again.
    public Node V8()
    {
        // What stands on each page before the answer, kept in variables so that Instead can name
        // the same node. Boat and wash gather several figures into one node, so one Instead takes
        // them all away; that is why Jun is drawn anew beside the washing line. Panda, in alone,
        // is the one who stays.
        Node hard = Friend("bear", -600, Pose.Eat, 1.1f, holds: "🍞"), dark = Pic("👀", -520, 190, 230), river = Friend("owl", -640, Pose.Think, 1.1f), heavy = Friend("bear", -560, Pose.Stand, 1.05f).Feels(Feeling.Surprised), boat = AsOne(Boat("boat", 480, 21), Friend("jun", -770, Pose.Think, 1)),
            cold = Friend("fox", -600, Pose.Shoulders, 1.1f).Trembles(), wet = Friend("rabbit", -620, Pose.Head, 1.1f), alone = Friend("panda", -660, Pose.Think, 1), wash = AsOne(Friend("jun", -690, Pose.Hold, holds: "🧦"), Friend("mei", -360, Pose.Hold, holds: "🧦")), north = Friend("🐧", -600, Pose.Shrug, 1.3f);
        // Ten pages; rope and compass come twice, with different clues. Or adds two choices, which
        // must not repeat a thing already on the page. In the last page's trail, steps 5, 6 and 7
        // are left out: at -720 + 130 × i they would be at -70, 60 and 190, under the sleeping
        // bag, which is 400 wide around 60. A step appears every .15, so the eighth comes at 1.2,
        // about when the penguin arrives.
        var quiz = AskOnPages(Place.Forest, "owl",
            new QuestionPage("Bear thinks it's a biscuit.", "compass", Page(Place.Room,
                hard, Thing("rope", 60, 360),
                Thing("compass", 580, 420, new Instead { of = hard }, Friend("bear", -600, Pose.Eat, 1.1f, holds: Compass).Feels(Feeling.Surprised), Pic("💥", -260, 130, 230).Comes(.2f))),
                "Ouch! That's a compass.").Or("torch", "🗺️"),
            new QuestionPage("Something is moving in the dark. Quick, some light!", "torch", Page(Place.Forest, Mood.Night,
                dark, Thing("torch", 200, 430, new Instead { of = dark }, Lights("fox", 300, 1.1f).Mirrored(), Friend("🐰", -560, Pose.Cheer, 1.15f).Shining(), Pic("🥕", -300, -230, 250).Shining()),
                Thing("map", Way, 690, 360)),
                "It's only Rabbit and her carrot.").Or("rope", "sleeping bag"),
            new QuestionPage("Blue is the water, green is the land.", "map", Page(Place.River,
                river, Thing("map", Way, 60, 480, new Instead { of = river }, Pic(Way, 60, 40, 760), Friend("owl", -700, Pose.Point, .95f).FacingRight(), Friend("🐜", 160, Pose.Cheer, .4f, 60).Floating().Comes(.4f).Meant()),
                Thing("rucksack", 690, 380)),
                "And the little black thing is an ant!").Or("torch", "rope"),
            new QuestionPage("Bear carried it on his back. Now it's sneezing!", "rucksack", Page(Place.CampSite, Mood.Night,
                heavy, Thing("rucksack", 60, 480, new Instead { of = heavy }, Friend("bear", -560, Pose.Head, 1.05f).Feels(Feeling.Scared), Packed(60, 520, "🦊"), Pic("💨", -230, 190, 260).Comes(.2f)),
                Thing("sleeping bag", "sleeping-bag", 650, 420)),
                "Achoo! The rucksack. Fox is in it.").Or("compass", "rope"),
            new QuestionPage("Tie the boat to a tree.", "rope", AtTheRiver(
                boat, Pic("🌳", 700, 60, 900),
                Thing("torch", 0, 280),
                Thing("rope", 350, 400, new Instead { of = boat }, Boat("boat", 600, 60), Stroke("M -330 0 Q 60 130 600 56 M 596 40 H 680 M 596 72 H 680", 22, "#3D8BE8").At(60, -100))),
                "A rope! Now the boat can't run away.").Or("compass", "rucksack"),
            new QuestionPage("It has a zip, and it's warm from nose to toes.", "sleeping bag", Page(Place.CampSite, Mood.Snow,
                cold, Thing("compass", 690, 340),
                Thing("sleeping bag", "sleeping-bag", 160, 480, new Instead { of = cold }, InBag("fox", -160, 1.2f))),
                "In a sleeping bag Fox is a warm sausage.").Or("🧣", "☕"),
            new QuestionPage("A small house made of cloth.", "tent", Page(Place.Meadow, Mood.Rain,
                wet, Thing("tent", "⛺", 130, 560, new Instead { of = wet }, Pic("⛺", 130, -60, 700), Friend("rabbit", -560, Pose.Shrug, 1.1f), Friend("snail", 130, size: .7f).Comes(.3f)),
                Thing("map", Way, 720, 320)),
                "The tent is full. Snail was faster!").Or("☂️", "raincoat"),
            new QuestionPage("All our tents together, and a fire in the middle.", "camp", Page(Place.Forest, Mood.Night,
                alone, Thing("torch", -330, 280),
                Spot("camp", 400, -60, 560, 560, Pic(Camp, 400, -60, 560), Tents(400), Friend("bear", 730, Pose.Stand, .9f).Round(.8f), Pic("🎵", 130, 330, 170), Pic("🎵", 660, 360, 170))),
                "Our camp! Who has eaten the marshmallows?").Or("rope", "rucksack"),
            new QuestionPage("Hang your wet socks on it!", "rope", Page(Place.Hills,
                wash, Thing("rope", 130, 420, new Instead { of = wash }, Friend("jun", -700, Pose.Shrug, 1).Feels(Feeling.Surprised), Box(-420, -20, 40, 660, 14, "#A9704A", "#7F4E30"), Box(560, -20, 40, 660, 14, "#A9704A", "#7F4E30"), Stroke("M -420 -240 Q 70 -160 560 -240", 20, "#3D8BE8"),
                    Pic("🧦", -230, 60, 300).Wobbles(6, .2f), Pic("🐍", 70, 165, 340).Wobbles(8, .4f), Pic("🧦", 370, 60, 300).Wobbles(6, .6f)),
                Thing("rucksack", 790, 280)),
                "A rope. And that isn't a sock, that's a snake!").Or("compass", "torch"),
            new QuestionPage("Walk north! But where is north?", "compass", Page(Place.Snow,
                north, Thing("sleeping bag", "sleeping-bag", 60, 400),
                Thing("compass", 600, 420, new Instead { of = north },
                    // That was the way it went.
                    AsOne(new[] { 0, 1, 2, 3, 4, 8 }.Select(i => Stroke("M 0 40 V -40 M 0 40 L -32 -20 M 0 40 L 32 -20", 12, "#8FA9CC").At(-720 + i * 130, i % 2 == 0 ? -330 : -230).Turned(i % 2 == 0 ? 45 : 135).Comes(i * .15f))),
                    Friend("🐧", -600, Pose.Hold, 1.3f, holds: Compass).Moves(430, Ground, .1f, 1.2f))),
                "The compass knows. Left, right, left!").Or("torch", "rope"));
        // The closing picture, with the joke from V1: the piano Owl refused has come along. It is
        // 560 wide around 500 and is drawn over Fox at 380 and Panda at 620, so their feet are
        // what remains to be seen. All three are one node and bob together; moved singly, the
        // carriers would slip out from behind it.
        return WithCounter(quiz, Page(Place.Forest, Mood.Night,
                Tents(-230, .9f), Friend("bear", -740, Pose.Cheer, 1.1f).Feels(Feeling.Surprised),
                // Whose feet are those?
                AsOne(Friend("fox", 380, Pose.Walk, .8f).Meant(), Friend("panda", 620, Pose.Walk, .8f).Meant(), Pic("🎹", 500, 20, 560).Floating()).Bobs(0, 40, .4f).Bobs(0, 40, 1.2f).Bobs(0, 40, 2)))
            .Ends("bear", "Look! My piano can walk!");
    }
}
