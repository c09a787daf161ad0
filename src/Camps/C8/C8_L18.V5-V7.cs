/*
 * Builds the picture quiz about the baby's first year and the scenes V5, V6 and V7. TheYear gives
 * no scene of its own; V4 passes its node to SteppedTale.Then. V5 and V7 start from a local table
 * called asked, and Select turns that one table into both the lists of the logic object and the
 * nodes on the stage. The two sides agree only by position and by name, so change a question in
 * its table row and not in the results. V6 needs no table and hands its sentences and pages
 * straight to GapTales.Of.
 */
namespace Kestova.Camps;

// Jun's first year: who was there, what he could do, and what he couldn't.
public sealed partial class C8_L18
{
    /// <summary>
    /// Passes its arguments on to Choices.Standing unchanged and adds only the default size of 400.
    /// TheYear uses it for wrong answers, which is why found stays empty there.
    /// </summary>
    static Node Ready(string name, Sprite picture, float x, float size = 400, params IEnumerable<IPiece?> found) => Choices.Standing(name, picture, x, size, found);

    /// <summary>
    /// The questions rest on what V4 has told before. Dad's hat in April makes dad the answer to
    /// the first one, and the tears after the three steps in December make mum the answer to the
    /// fourth. If a month changes there, check the answers here.
    /// </summary>
    static Node TheYear()
    {
        // Fixes the zoom at 1.2 for most pages. The tooth and the cake need a closer look, so
        // those pages call View themselves with 1.6 and 1.4.
        static Node Room(Place place, params IEnumerable<IPiece?> with) => View(place, 1.2f, 0, 40, with).Bare();
        // Each of these figures is kept in a variable because it is used twice: as a piece of its
        // page, and as the of of an Instead inside the right Spot. Both must be the same node. A
        // second call to Jun with equal numbers would make another node, and the Instead would
        // point at one that isn't on the page.
        Node crawls = Jun(-595, Pose.Crawl, .66f, Feet), begs = Jun(-360, Pose.Beg, 1.6f, -420), waits = Jun(-60, Pose.SitOnTheGround, 1.5f, Feet), sits = Jun(-680, Pose.SitOnTheGround, .9f, Feet);
        // The second argument of a page is the right answer and must be spelled like the name of
        // one of its Spots. Each page offers three choices: where the picture holds only two, Or
        // adds the third, as with grandma on the first page. Times within a Spot fit together: the
        // tooth starts moving at .1 and takes .8, so the sparkle comes at .9, just as it arrives.
        return ChangingPlace.OnPages(new C8_L18_V4_quiz(), Place.LivingRoom, "mum",
            new QuestionPage("Who could make the baby laugh?", "dad", Room(Place.LivingRoom, waits,
                Spot("grandpa", -620, Friend("grandpa", -620, Pose.Stand, 1.05f, Feet).Feels(Feeling.Asleep)),
                Spot("dad", 600, Friend("dad", 600, Pose.Stand, 1.05f, Feet), new Instead { of = waits }, Jun(-60, Pose.SitOnTheGround, 1.5f, Feet).Feels(Feeling.Laughs), Friend("dad", 600, Pose.Dance, 1.05f, Feet, wears: "rubber-duck"), Pic("🎵", 260, 330, 200).Comes(.3f))), "Quack! He can do it again.").Or(Spot("grandma", 0, Friend("grandma", 0, Pose.Stand, 1.05f, Feet))),
            new("Something small and white was new in April.", "tooth", View(Place.LivingRoom, 1.6f, 0, 60, Jun(-130, Pose.Laugh, 1.9f, -560), TableEdge(-230, "#8FD3F5"),
                Spot("banana", "🍌", -640, -110, 340), Spot("ball", "⚽", 330, -130, 300),
                Spot("tooth", 700, -130, 300, 300, Pic("🦷", 700, -190, 120), Pic("🦷", 700, -190, 120).Moves(-80, -92, .1f, .8f).Grows(.5f, .1f, .8f), Pic("✨", 90, 0, 190).Comes(.9f))), "It bites. Ask Dad."),
            new("He pulled at it, and up he went!", "sofa", Room(Place.LivingRoom, sits,
                Ready("ball", "⚽", -430, 300),
                Spot("sofa", 80, -110, 720, 560, Furniture("sofa", 80, -210, 1.9f), new Instead { of = sits }, Furniture("sofa", 80, -210, 1.9f),
                    Jun(-70, Pose.Stand, 1, Feet), Friend("🐈", 260, Pose.Stand, 1.3f, Feet)),
                Ready("teddy", "🧸", 700, 360)), "He was as tall as the cat!"),
            new QuestionPage("He took three steps. And who cried?", "mum", Room(Place.Garden, Jun(-860, Pose.Walk, 1.2f, Feet).Walks(-760),
                Spot("mum", 330, Friend("mum", 330, Pose.Beckon, 1.1f, Feet), Oval(330, Feet, 620, 90, "#A9DEFF", "#6FBEF0"), Friend("mum", 330, Pose.Cry, 1.1f, Feet)),
                Spot("dog", 760, Friend("🐕", 760, Pose.Sit, .9f, Feet))), "They were happy tears.").Or(Spot("grandpa", 0, Friend("grandpa", 0, Pose.Beckon, 1.1f, Feet))),
            new QuestionPage("He could crawl, and he could open doors. Where are my clothes?", "wardrobe", Room(Place.Bedroom, crawls,
                Spot("wardrobe", 60, 20, 520, 820, Wardrobe(60, true), new Instead { of = crawls }, Wardrobe(60, false), Pic("👗", -260, -260, 260).Comes(.1f),
                    Pic("👕", 330, -290, 250).Comes(.3f), Pic("👖", 60, -230, 300).Comes(.4f), Jun(60, Pose.SitOnTheGround, 1.25f, -330).Feels(Feeling.Laughs).Comes(.5f)),
                Ready("bed", "🛏️", 650, 480)), "He tidied up!").Or("🛁"),
            new QuestionPage("His first birthday! What couldn't he wait to eat?", "cake", View(Place.Party, 1.4f, 0, 60, begs, TableEdge(-200, "#FFC58A"),
                Spot("cake", 130, -70, 350, 350, Pic(FirstCake, 130, -60, 350), new Instead { of = begs }, Oval(130, -205, 620, 80, "#FFFFFF", "#C9D3E4"), Jun(130, Pose.SitOnTheGround, 1.5f, -200).Feels(Feeling.Yummy).OnFace(Pic("🍰", 0, 0, 0), -.27f, .5f)),
                Spot("carrot", "🥕", 620, -80, 330)), "Mmm! What's a spoon?").Or("🍌"));
    }

    /// <summary>
    /// The inside is drawn in both states, and the doors are added only when isShut is true. They
    /// sit 124 to each side of x and are 240 wide, so they reach from 4 to 244 on either side: a
    /// gap of 8 in the middle, and just within the inside, which is 490 wide. TheYear draws it shut
    /// and then open at the same x of 60, so that it seems to stay where it is.
    /// </summary>
    static Node Wardrobe(float x, bool isShut) => AsOne(
    [
        Box(x, 0, 560, 800, 30, "#C98E5C", "#A9704A"),
        Box(x, 10, 490, 710, 14, "#7A5133"),
        .. isShut ? new[] { -1, 1 }.SelectMany(side => new[] { Box(x + side * 124, 10, 240, 706, 14, "#E3B27E", "#C48C5C"), Oval(x + side * 36, 10, 34, 34, "#FFD35C", "#C98F2E") }) : [],
    ]);

    public Node V5()
    {
        // One height for the feet of babies and guests, so that they stand on the same ground
        // whatever their size.
        const float lawn = -90;
        // The size is fixed at 1.3. The babies in the kitchen and in the bed need another size, so
        // those rows call Friend directly. Unlike Jun, this sets no voice, because the child here
        // is nobody in particular.
        static Node Child(Color shirt, Pose pose, float x = 0, Sprite? wears = null) => Friend(Baby, x, pose, 1.3f, lawn, wears: wears).Dressed(shirt);
        (string Line, Place Where, Node[] Seen, string One, string Two, string Three, Node[] Does)[] asked =
        [
            ("Could you cry loudly?", Place.LivingRoom, [Child("#FF8FB8", Pose.SitOnTheGround).Feels(Feeling.Cries), Pic("💦", -300, 330, 260), Pic("💦", 300, 330, 260).Mirrored(), Friend("🐕", 640, Pose.Run, .9f, lawn)],
                "I believe you. My ears are still ringing!", "A quiet baby! Lucky Mum.", "Ask your neighbours!",
                [AsOne(Friend("🐔", 380, Pose.Laugh, .9f, lawn), Pic("🎶", 560, 400, 200)), Friend("mum", 560, Pose.Hush, .78f, lawn), Friend("grandma", 560, Pose.Ears, .85f, lawn)]),
            ("Could you crawl before you walked?", Place.Garden, [Child("#FFB84A", Pose.Crawl, -460).Moves(-160, lawn, .3f, 2), Friend("snail", 600, Pose.Cheer, 1.1f, lawn)],
                "Then you know every carpet.", "Straight up! Like a little tree.", "Look at your old trousers.",
                [Friend("🐕", 330, Pose.Lie, .9f, lawn), Pic("🌳", 330, 210, 560), Pic("👖", 330, 130, 430)]),
            ("Could you swim at two?", Place.River, [Child("#FFB84A", Pose.SitOnTheGround), Pic("🦆", 480, 20, 300), Pic("🛟", -480, 10, 360)],
                "You're half a fish!", "Me neither. I had a duck.", "Were you ever wet? There you are.",
                [Pic("🐟", 0, 420, 260).Bobs(0, 90, .1f), Pic("🦆", 0, 440, 230), Pic("💦", 0, 430, 330)]),
            ("Could you say a word on your first birthday?", Place.Party, [Child("#58BFFF", Pose.Shout, -260), Pic(FirstCake, 330, 90, 430)],
                "Was it \"cake\"?", "You kept the good ones for later.", "Somebody wrote it down, I'm sure.",
                [Says("Cake!", -60, 440, 360), Says("…", -60, 440, 300), Friend("owl", 640, Pose.Write, .8f, lawn)]),
            ("Who made you laugh?", Place.Kitchen, [Friend(Baby, -260, Pose.Laugh, 1, lawn, wears: Noodles).Dressed("#FFB84A"), Friend("grandpa", 300, Pose.Shrug, .74f, lawn, wears: Noodles)],
                "They still can, I hope.", "Two people, one joke. Lovely!", "And it never laughed first.",
                [Friend("dad", 640, Pose.Dance, .72f, lawn, wears: Noodles), Friend("bear", 640, Pose.Dance, .8f, lawn, wears: Noodles), AsOne(Pic("🧸", 640, 40, 300), Pic(Noodles, 640, 250, 200))]),
            ("Who slept next to your bed?", Place.Bedroom, [Friend(Baby, 0, Pose.SleepInBed, 1.25f, lawn).Dressed("#FFB84A"), Pic("🌙", -560, 330, 230)],
                "They heard every sneeze.", "What did you whisper about?", "A good, quiet friend.",
                [Friend("dad", 620, Pose.Sleep, .8f, lawn), Friend("fox", 620, Pose.Sleep, .85f, lawn), AsOne(Pic("🧸", 620, 50, 330), Pic("💤", 700, 300, 230))]),
            ("Who helped you with your first steps?", Place.LivingRoom, [Child("#58BFFF", Pose.Walk, -200), Pic("🧦", -620, -30, 230)],
                "What strong hands!", "You fell together, didn't you?", "Did it have wheels?",
                [Friend("mum", 330, Pose.Beckon, .85f, lawn), Friend("bear", 330, Pose.Fall, .85f, lawn), Pic("🛒", 330, 100, 430).Moves(430, 100, .2f, 1)]),
            ("Who do you help now?", Place.Garden, [Friend("mei", -260, Pose.Hold, 1, lawn, "watering-can"), Pic("🌱", -560, 0, 230)],
                "Now it's your turn. Great!", "That's what friends are for.", "It's happy to have you.",
                [Friend("grandpa", 330, Pose.SitOnTheGround, .85f, lawn).Feels(Feeling.Happy), Friend("snail", 330, Pose.Cheer, 1, lawn), AsOne(Pic("🧸", 330, 80, 400), Pic("💛", 470, 330, 160))]),
        ];
        // Problems keep the order of the table, and so do the pages in QuizPanel below. Text and
        // speech come from the same strings, so a changed line changes both. This object must
        // exist before Buttons is called, because each button is bound to its OnButtonClick.
        var part = new C8_L18_V5
        {
            bigProblems =
            [
                .. asked.Select(a => new BigQuestion
                {
                    _questionText = [a.Line],
                    _questionAudio = [Spoken(a.Line)],
                    _replayText = [a.One, a.Two, a.Three],
                    _replayAudio = Spoken([a.One, a.Two, a.Three]),
                }),
            ],
        };
        // The answers lie beside them.
        static Node Large(params Node[] seen) => AsOne(seen).Sized(1.05f).At(-280, -225);
        // Makes one column of buttons named "1", "2", "3" from top to bottom. With i running from
        // 0 to 2, (1 - i) * 250 gives the heights 250, 0 and -250, and a button height of 230
        // leaves 20 between them. The column stands at x 740, and Large moves the pictures 280 to
        // the left to make room for it.
        Node Buttons(params (string Text, Sprite Picture)[] answers) => Group("buttons", 740, 0, 0, 0, answers.Select((a, i) =>
            Panel($"{i + 1}", 0, (1 - i) * 250, 400, 230, Pastels[i],
                Pic(a.Picture, 0, 36, 140),
                Text(a.Text, 52, 0, -76, 380, 70, weight: 800)).Calls(part.OnButtonClick)));
        // The pictures from Does are named "1" to "3" like the buttons, so a button's name also
        // finds its picture. Of the two sets of buttons, the first suits the four rows that begin
        // with "Could" and the second the four that begin with "Who". Keep the rows grouped by
        // kind, so that one change of buttons is enough.
        return On(Place.Park, Scene(part,
            Later(Group("QuizPanel", 0, 0, World.Width, World.Height, asked.Select(a => Later(View(a.Where, 1.4f, 0, 60, Large(a.Seen)).Bare().With([.. a.Does.Select((does, i) => Later($"{i + 1}", Large(does)))]))))),
            Later(Group("ButtonPanel", 0, 0, 0, 0,
                Buttons(("yes", "👍"), ("no", "👎"), ("I don't know", Doing("jun", Pose.Think))),
                Later(Buttons(("my family", Doing("mum", Pose.Hug, with: "dad")), ("a friend", Doing("bear", Pose.Wave)), ("a toy", "🧸")))))));
    }

    /// <summary>
    /// In each sentence the square brackets mark the gap and hold the right word; the next string
    /// lists the wrong ones. For "I [couldn't] fly" those are could and was. Then come the page
    /// with the gap still open and the page that shows how it went on. The five gaps use each of
    /// the lesson's five Words once, so a new word there needs a sentence here. The last entry has
    /// no gap, and therefore an empty list and a single page.
    /// </summary>
    public Node V6() => GapTales.Of(new C8_L18_V6(), Place.Garden,
        ("This is the story of a nappy. Don't laugh!", Page(Place.Garden, Line(), Pic(Nappy, 0, 110, 430).Turns(8, .4f, .6f).Turns(-8, 1.2f, .8f))),
        "Tell my story, too. Drag the words!",
        new("I was a clean white [nappy], and I had a dream.",
            "dress, hat",
            Page(Place.Garden, Line(), Pic(Nappy, -300, 110, 430), Thinks("✈️", 160, 230, 420)),
            Page(Place.Mountains, Pic("☁️", -520, -260, 800), Pic("☁️", 420, -330, 800), Pic(Nappy, -60, 90, 720).Wobbles(8, .2f), Pic("🥽", -60, 190, 330), Pic("🐦", -680, 260, 230))),
        new("I [couldn't] fly, so I waited for the wind.",
            "could, was",
            Page(Place.Garden, Line(), Pic(Nappy, 0, 110, 430), Pic("🐌", 600, -290, 200)),
            Page(Place.Garden, Mood.Night, Line(), Pic(Nappy, -60, 110, 560), Friend("owl", 330, Pose.Sleep, .7f, 240).Floating().Meant(), Pic("🌙", -560, 380, 170), Pic("🐌", -640, -290, 230))),
        new("Then it came, and I [could]! Over the house!",
            "couldn't, were",
            Page(Place.Street,
                Pic("blowing-cloud", -620, 200, 480),
                Pic(Nappy, -330, 40, 560).Moves(260, 200, .2f, 2.4f).Turns(200, .2f, 2.4f),
                Pic("🐦", 700, 160, 200)),
            Page(Place.Hills, Pic("🏠", -420, -230, 760), Pic(Nappy, 60, 200, 640).Turned(-16).Moves(240, 260, .1f, 1.5f), Pic("💨", -420, 300, 330), Friend("🐈", -420, Pose.Sit, .7f, 60).Feels(Feeling.Surprised).Meant())),
        new("A baby saw me and began to [cry]. \"Mine!\"",
            "clap, climb",
            Page(Place.Park, Jun(-160, Pose.SitOnTheGround, 2).Feels(Feeling.Cries), Pic(Nappy, 380, 200, 430).Moves(560, 260, .3f, 2.5f)),
            Page(Place.Park, Jun(-300, Pose.SitOnTheGround, 2.2f, -430).Feels(Feeling.Cries), Friend("🐕", 330, Pose.Laugh, 1.3f, wears: Nappy))),
        new("He had to [crawl] all the way to the pond.",
            "climb, swim",
            Page(Place.River,
                Jun(-600, Pose.Crawl, 1.5f).Walks(60, .3f),
                Pic(Noodles, -420, -180, 150).Moves(220, -180, .3f, 2),
                Pic(Nappy, 620, -200, 300)),
            Page(Place.River, Jun(-160, Pose.SitOnTheGround, 1.9f, -330, wears: "🦆").Feels(Feeling.Laughs), Flat("water", 0, -400, 2400, 330, "#5CC4F0C0", 0), Pic(Nappy, 420, -230, 420).Floating().Moves(520, -230, .2f, 1.5f))),
        new("Now a duck lives in me. She says I'm just right.",
            "",
            Page(Place.River,
                Pic(Nappy, 0, -220, 620),
                Pic("🦆", 0, 30, 480),
                Pic("🥚", -470, -330, 130),
                Pic("🥚", 440, -340, 130),
                Pic("🥚", 580, -320, 130))));

    // Five pages, and on each lies all that he needs, and something else.
    public Node V7()
    {
        const float foot = -200;
        // x is 0 here and in Sitting because the figure goes into the group made by Item, and the
        // group decides where it stands.
        static Node Small(Pose pose, Sprite? holds = null, Sprite? wears = null) => Jun(0, pose, 1.1f, foot, holds, wears);
        // Makes a new node with each call, so the row for crying can use it once as the look and
        // again inside what is found.
        static Node Sitting(Feeling feeling, Sprite? wears = null) => Jun(0, Pose.SitOnTheGround, 1.35f, foot, wears: wears).Feels(feeling);
        (string Line, Node Page, (string Name, Node Look, Node Found)[] Things, (string Name, Node Look)[] Others)[] asked =
        [
            ("You couldn't walk yet. Find four things that you could do.", View(Place.LivingRoom, 1.3f, 0, 60),
                [("cry", Sitting(Feeling.Cries), AsOne(Sitting(Feeling.Cries), Pic("💦", 0, 190, 170))), ("crawl", Small(Pose.Crawl), Small(Pose.Crawl).Walks(50)),
                    ("sleep", Small(Pose.Sleep), AsOne(Small(Pose.Sleep), Pic("💤", 60, 120, 130))), ("laugh", Sitting(Feeling.Laughs), Sitting(Feeling.Laughs, Noodles))],
                [("walk", Small(Pose.Walk))]),
            ("You had no teeth. Find three things that you could eat or drink.", View(Place.Kitchen, 1.3f, 0, 60),
                [("milk", Pic("🥛", 0, 0, 390), Small(Pose.Drink, "🥛")), ("porridge", Pic("porridge", 0, 0, 390), Small(Pose.Cheer, wears: "porridge")), ("banana", Pic("🍌", 0, 0, 390), Small(Pose.Eat, "🍌"))],
                [("nuts", Pic("🥜", 0, 0, 390)), ("carrot", Pic("🥕", 0, 0, 390))]),
            ("What did you wear on your head, your feet and your bottom?", View(Place.Bedroom, 1.3f, 0, 60).Bare(),
                [("nappy", Pic(Nappy, 0, 0, 390), Small(Pose.Dance, wears: Nappy)),
                    ("socks", Pic("🧦", 0, 0, 390), AsOne(Small(Pose.Ears), Pic("🧦", -70, 170, 130), Pic("🧦", 70, 170, 130))),
                    ("woolly hat", Pic("woolly-hat", 0, 0, 390), Small(Pose.Cheer, wears: "woolly-hat"))],
                [("gloves", Pic("🧤", 0, 0, 390)), ("scarf", Pic("🧣", 0, 0, 390))]),
            ("What was in your bed? One has ears, and one goes in your mouth.", View(Place.Bedroom, Mood.Night, 1.3f, 0, 60).Bare(),
                [("teddy", Pic("🧸", 0, 0, 390), Small(Pose.Hold, "🧸")), ("dummy", Pic("dummy", 0, 0, 390), Small(Pose.Sleep))],
                [("ball", Pic("⚽", 0, 0, 390)), ("book", Pic("📕", 0, 0, 390)), ("pillow", Pic("pillow", 0, 0, 390))]),
            ("And what couldn't you do? Find four!", View(Place.Park, 1.3f, 0, 60),
                [("drive a car", Small(Pose.Drive), Friend("dad", 0, Pose.Drive, .55f, foot)), ("ski", Small(Pose.Ski), Friend("dad", 0, Pose.Ski, .55f, foot)),
                    ("play the violin", Small(Pose.PlayTheViolin), Friend("mum", 0, Pose.PlayTheViolin, .6f, foot)),
                    ("write a letter", Small(Pose.Write), Friend("mum", 0, Pose.Write, .6f, foot))],
                [("shout", Small(Pose.Shout))]),
        ];
        // Five things stand in a row at -750, -375, 0, 375 and 750. Each is 350 wide, which leaves
        // 25 between neighbours.
        const float step = 375, size = 350, left = -2 * step;
        // The names of the right things become the answer, joined by commas:
        // "cry,crawl,sleep,laugh" for the first page. A name must therefore have no comma in it.
        // itemObjs is one flat list, page after page, with the right things of a page before its
        // others. Only the first picture is there from the start.
        var part = new C8_L18_V7
        {
            rightAudio = Spoken("Well remembered!"),
            problems = [.. asked.Select(a => Ask(a.Line, string.Join(',', a.Things.Select(t => t.Name))))],
            pictures = [.. asked.Select((a, i) => i == 0 ? a.Page : Later(a.Page))],
            itemObjs = [.. asked.SelectMany(a => a.Things.Select(t => Item(t.Name, t.Look, t.Found)).Concat(a.Others.Select(o => Item(o.Name, o.Look, AsOne()))))],
        };
        // Five at a time, and what is right never stands at the same places.
        string[] now = [.. asked.Select((a, q) => string.Join(',', Enumerable.Range(q * 5, 5).OrderBy(i => (i * 3 + q) % 5)))];
        // now holds one string of places in itemObjs for each page. It counts on exactly five
        // things per page, right and wrong together, since page q takes the numbers from q * 5.
        // The sort key (i * 3 + q) % 5 gives each of the five a different value, so there are no
        // ties. Page 0 becomes "0,2,4,1,3", with the wrong one, walk, in the middle; page 1
        // becomes "8,5,7,9,6", with nuts first and carrot fourth.
        return On(Place.Market, Scene(part, [.. part.pictures, new AFewAtATime { things = part.itemObjs, now = now, from = left, step = step }, .. part.itemObjs]));

        // Right and wrong things get the same children, "img", "right" and the wrong sign, so code
        // that looks them up by name needs no special case. For the wrong ones found is just an
        // empty node. The group's name is what the answer string is made of, so both must come
        // from the same Name.
        static Node Item(string name, Node look, Node found) => Group(name, 0, -110, size, 430,
            new Shape { Color = Color.Clear },
            Named("img", AsOne(look)),
            Later("right", AsOne(new PopUp(), found, Pic("⭐", 120, 190, 110))),
            WrongSign(200));
    }
}
