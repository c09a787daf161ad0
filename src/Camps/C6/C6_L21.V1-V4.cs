/*
 * Builds the pictures and questions for four post-office scenes, V1 to V4, along with small
 * helpers that draw a letter, Pip, Bear, Snail, London and a swarm of bees. V1 is a story told
 * page by page. V2 fills a drag exercise from one table and puts a short tale before it. V3 and V4
 * give PagesWithQuestions a few story pages, a closing picture and questions that look back at the
 * story. The methods keep nothing between calls: each builds new nodes and returns the one that
 * holds them.
 */
using static Kestova.Camps.CloseUps;
using static Kestova.Camps.Post;

namespace Kestova.Camps;

// A kiss travels to London, honey to the forest, and a queue to Snail's house.
public sealed partial class C6_L21
{
    static Node Letter(float x, float y, float size, params IEnumerable<IPiece?> on) => Panel("letter", x, y, size, size * .7f, "#FFFBF0",
    [
        Pic("lines to Auntie", -size * .12f, size * .05f, size * .62f),
        .. on,
    ]);

    /// <summary>
    /// The usual size and ground height are the defaults. A page that shows Pip larger also has to
    /// lower y, or the head leaves the picture: 1.8 goes with -640 and 2.2 with -860.
    /// </summary>
    static Node Pip(float x, Pose pose, float size = 1.2f, float y = -430, Sprite? holds = null) => Friend("pip", x, pose, size, y, holds);

    /// <summary>
    /// Bear's default ground is -440, ten lower than Pip's, and his close-ups go lower in the same
    /// way: 1.75 with -620.
    /// </summary>
    static Node Bear(float x, Pose pose, float size = 1.15f, float y = -440, Sprite? holds = null) => Friend("bear", x, pose, size, y, holds);

    /// <summary>
    /// No pose can be given here. Size and height are passed by name because the pose between them
    /// and x is left to Friend's default.
    /// </summary>
    static Node Snail(float x, float size = 1.2f, float y = -430) => Friend("snail", x, size: size, y: y);

    /// <summary>
    /// The clock tower comes first in the list, so what a page adds stands in front of it. It is at
    /// 760, at the right edge, and pages should keep their own things to the left.
    /// </summary>
    static Node London(float zoom, float x, params IEnumerable<IPiece?> with) => View(Place.Street, zoom, x, 40, [Pic("clock-tower", 760, 60, 960).Floating(), .. with]);

    /// <summary>
    /// Each page pairs its spoken lines, as speaker and text, with one picture, and the pages
    /// follow the letter from Pip's table to Auntie. What arrives on one page simply lies there on
    /// the next: the leaf has Comes on the first and none on the second. Keep this when pages are
    /// moved. Wing and letter are one group, so the three Moves carry both. The postman, the clerk
    /// and Auntie are given their voices in the Speaks calls at the end, so a new speaker of this
    /// kind needs one, too.
    /// </summary>
    public Node V1() => By(new C06_L21_V1(), () => Story(
        ([("pip", "Dear Auntie, this leaf is from our tree.")], View(Place.Bedroom, 1.7f, 200, 40,
            Pip(-530, Pose.Hold, 1.4f, -350, "✏️").Feels(Feeling.Happy), NearTable(-150, "#FFB3C7"), Letter(260, 40, 900, Pic("🍃", 260, 60, 290).Comes(.8f)))),
        ([("pip", "And this is a kiss!")], View(Place.Bedroom, 2.2f, -260, 40,
            NearTable(-190, "#FFB3C7"), Letter(330, 0, 960, Pic("🍃", 280, 60, 290), Pic("💋", 130, -190, 250).Comes(.9f)), Pip(-470, Pose.Bow, 1.8f, -640).FacingRight())),
        ([("pip", "Fly to London, little letter!")], View(Place.Street, 1.5f, 0, 40,
            Pic(Postbox, 360, -90, 760).Floating(), Pip(-420, Pose.Jump, 1.35f), AsOne(Pic("🪽", 70, 60, 150), Pic("✉️", 0, 0, 210)).Moves(-300, 250, 0, .1f).Moves(60, 400, .3f, .8f).Moves(330, 130, 1.4f, .6f))),
        ([(Postman, "Sorry, Pip. It has no stamp.")], View(Place.Garden, 1.7f, 200, 40,
            ThePostman(-610, Pose.Shrug, 1).At(-610, -430), Pic(Post.Envelope, 180, -110, 900), Pic("❓", 455, 5, 170).Comes(.5f), Pip(760, Pose.Mouth, 1).Feels(Feeling.Sad))),
        ([("pip", "There!"), (Postman, "But that's Fox with a crown!")], View(Place.Garden, 1.5f, -200, 40,
            Pip(-620, Pose.Hold, 1.2f, holds: "🖍️").Feels(Feeling.Proud), Pic("fox with a crown", -40, -40, 760), ThePostman(610, Pose.Laugh, 1).At(610, -430))),
        ([("pip", "What a long queue!")], Office(1.3f, 100,
            Snail(-790, .9f), Friend(Penguin, -560, size: 1.05f, y: -430), Friend("rabbit", -290, Pose.Think, 1, -430).Feels(Feeling.Bored), Bear(20, Pose.Stand, 1.05f), Pip(470, Pose.Head, 1.55f, -560).Feels(Feeling.Surprised))),
        ([("pip", "Can I have a stamp, please?"), ("pip", "How much is it to London?")], Office(1.9f, -300,
            Pip(-230, Pose.Jump, 1.45f, -560).Bobs(0, 190, .3f, .4f).Bobs(0, 190, 1.5f, .4f).Bobs(0, 190, 2.7f, .4f).Bobs(0, 190, 3.9f, .4f), Desk(-1000, -130), OnScales(null, "0 g", 430, -120))),
        ([(Clerk, "One letter, one leaf, one kiss … two dollars, please.")], Office(1.8f, 300,
            TheClerk(-470, Pose.Count, 1.25f, -560), Desk(-1000, -190), OnScales(Post.Envelope, "20 g", 330, -180, 560))),
        ([("pip", "Mmmh!")], Office(2.6f, -200, Pip(0, Pose.Shrug, 2.2f, -860).Feels(Feeling.Surprised).OnFace(Pic(Post.Stamp, 0, 0, 0), .22f, .42f), Pic("💦", 460, 200, 200))),
        ([(Clerk, "One, two, three!")], Office(1.6f, 200,
            AsOne(Pic(Post.Envelope, 0, 0, 760), Pic(Post.Stamp, 235, 100, 170).Comes(1.2f)).At(440, -190).Turned(-8), TheClerk(-520, Pose.Push, 1.15f).AtIt().FacingRight(), Pip(-110, Pose.Bow, 1.25f).FacingRight())),
        ([("pip", "I have one, too!")], Office(2.2f, 0, Pip(0, Pose.Point, 2, -760).Feels(Feeling.Proud).OnFace(Pic("postmark", 0, 0, 0), -.28f, .36f))),
        ([(Aunt, "A leaf, a picture … and a kiss from my Pip!")], London(1.3f, 0,
            Pic(Hen, -560, -90, 760).Floating(), Letter(10, -210, 440, Pic("🍃", 130, 30, 140), Pic("💋", -45, -88, 105)), ThePostman(400, Pose.Shrug, 1).At(400, -430).Feels(Feeling.Shy).OnFace(Pic("💋", 0, 0, 0), .2f, .2f))))
        .Speaks(Postman, with: "dad").Speaks(Clerk, with: "mum").Speaks(Aunt, with: "grandma"));

    /// <summary>
    /// The bees start in a row at 430, 170 apart, and fly off one after another, .15 later each.
    /// They land 140 apart at three heights, since i % 3 * 110 is 0, 110 or 220. Bees(-290, 5) ends
    /// at x -450, -310, -170, -30 and 110 and at y 130, 240, 350, 130 and 240. A count of 0 gives
    /// an empty group, and a negative one makes Enumerable.Range throw.
    /// </summary>
    static Node Bees(float x, int count) =>
        AsOne(Enumerable.Range(0, count).Select(i => Pic("🐝", x + i * 170, 430, 150).Moves(x + i * 140 - 160, 130 + i % 3 * 110, .2f + i * .15f, 1.4f)));

    // Things lie on the floor, and their places on the counter are empty.
    public Node V2()
    {
        (string Card, Sprite Picture, string Place, Sprite Looks, string Reply, Node Page)[] things =
        [
            ("letter", "📄", "envelope", "✉️", "The envelope is full. Close the door!",
                Office(1.6f, 200, Letter(-60, 190, 700), Pic(Post.Envelope, -60, -130, 960), Friend(Postman, 640, Pose.Push, 1, -430, wears: "peaked-cap").Dressed("#3DA66B", "#2F4B80").AtIt())),
            ("stamp", PictureOf("stamp"), "parcel", "📦", "<by=snail>Can I have a stamp, please? Lick, press, done!",
                Office(1.5f, -200, Pic("📦", -260, -60, 780), Pic(Post.Stamp, -260, 0, 260).Comes(.2f), Snail(480, 1.7f).Feels(Feeling.Surprised), Pic(Post.Stamp, 620, -130, 220).Comes(.7f))),
            ("box", "📦", "scales", "scales 0 kg", "Oof! The scales say ten kilos.",
                Office(1.7f, 0, OnScales("📦", "10 kg", -60, -430, 760), Friend("mouse", -60, Pose.Wave, .5f, 260), ThePostman(640, Pose.Mouth, 1).At(640, -430))),
            ("postcard", PictureOf("postcard"), "postcard stand", "🗂️", "This postcard shows London at night.",
                Office(1.5f, 0, Box(-140, 30, 1190, 790, 16, Color.White, "#F1ECDD"), Photo(View(Place.Street, Mood.Night, 1.4f, 200, 40, Pic("clock-tower", 480, 0, 1000), Pic("🚌", -260, -140, 640), Pic("🌙", -300, 330, 230)), -140, 70, 1110),
                    Text("Hello from London!", 74, -140, -302, 1100, weight: 800), Friend("mouse", 710, Pose.Mouth, 1.3f, -430).Feels(Feeling.Happy))),
            ("coin", "🪙", "till", "till $2", "Clink! Thank you.",
                Office(1.8f, -200, Pic("till $2", -100, -60, 860), Friend("mouse", 560, Pose.Bow, 1.2f, -430), Pic("🪙", -100, 600, 260).Moves(-100, 130, .1f, .5f).Leaves(.7f), Pic("✨", -100, 330, 260).Comes(.7f))),
            ("pen", "🖊️", "string", "🧵", "Now it can't run away.",
                Office(1.5f, 200, Desk(-2500, -60), Pic("🧵", -700, 90, 330), Cord("#3F6FD0", 16, new(-640, 10), new(-200, -130), new(190, -60)), AsOne(
                    Stroke("M 250 130 L 190 330", 26, "#2E3A5C"), Stroke("M 330 130 L 430 300", 26, "#2E3A5C"), Pic("👟", 160, -350, 230), Pic("👟", 450, -310, 230).Turned(-30), Pic("🖊️", 320, 90, 620),
                    Pic("💦", 640, 300, 190)).Wobbles(4, .1f).Wobbles(4, .6f).Wobbles(4, 1.1f))),
        ];
        // There is one question per row, and its answer joins card and place, as in "coin,till".
        // The lists of cards and places below use the same two names from the same row.
        var part = new C6_L21_V2
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            problems = [.. things.Select(t => new Question { _answer = $"{t.Card},{t.Place}" })],
        };
        // The list follows the rows of things, and so does dragItemList, so index 5 is the pen in
        // both.
        part.dragItems = [.. things.Select(t => new Card { _identifier = t.Card, _sprite = t.Picture })];
        part.dragItemList = [.. things.Select(t => DragCard(t.Card, 270, 250, t.Picture))];
        // Here the place is the identifier and brings the reply, so what is heard depends on where
        // a card goes.
        part.slotItems = [.. things.Select(t => new Card { _identifier = t.Place, _rightdescription = t.Reply, _rightaudio = Spoken(t.Reply) })];
        // Both numbers set where a place stands: its middle is .45 * 500 = 225 above the counter
        // at -370, which makes -145, or -205 for the envelope and the scales.
        const float size = 500, counter = -370;
        part.slotItemList =
        [
            .. things.Select((t, i) =>
            {
                // A stamp comes onto the parcel, and all others in from above.
                var up = t.Card == "stamp" ? 0 : size * .5f;
                // The thing waits under its card's name, the same string as in dragItems. It sits
                // 250 above the middle of its place, or right on it for the stamp.
                var came = Later(t.Card, Pic(t.Picture, 0, up, 240, new Springy()));
                // The envelope has its stamp already.
                var looks = t.Card == "letter" ? AsOne(Pic(t.Looks, 0, 0, size), Pic(Post.Stamp, 150, 40, 110)) : Pic(t.Looks, 0, 0, size);
                // Flat things have room below them in their pictures.
                var foot = counter + size * .45f - (t.Card is "letter" or "box" ? 60 : 0);
                // The order of the children decides what covers what. For most things the place
                // comes after the thing and hides its foot, while the stamp comes after the
                // parcel. The child named "right" is last: for the box it is a picture of the
                // scales at 10 kg, with the same spot and size as the one at 0 kg, so it covers
                // that one exactly. The other places get an empty group under that name.
                return Group(t.Place, i % 3 * 500 - 690, foot, 480, 1000, [new Shape { Color = Color.Clear }, .. up > 0 ? new[] { came, looks } : [looks, came], Later("right", t.Card == "box" ? Pic("scales 10 kg", 0, 0, size) : AsOne())]);
            }),
        ];
        // Three at a time, and none lies beside its place.
        int[] order = [1, 2, 0, 5, 3, 4];
        // A home belongs to the card that order names, not to the card at i: i = 3 is the pen at
        // 250, i = 4 the postcard at -30 and i = 5 the coin at -310. The first three numbers must
        // stay a mix of 0 to 2 and the last three a mix of 3 to 5, since the sets cut both lists
        // after the third.
        Node[] homes = [.. order.Select((card, i) => Home(part.dragItemList[card], 770, 250 - i % 3 * 280))];
        // The scene has the office at the back, then the two sets of three places and three homes,
        // then the pages that SeenThen pairs with the places by position. It waits in Later until
        // the tale before it is over.
        var exercise = Later(Scene(part,
        [
            Office(1.6f, 0, ThePostman(-440, Pose.Explain, 1.1f).At(-450, -425), Desk(-1000, counter)),
            Group("sets", 0, 0, 0, 0, [new SetsInTurn { Places = part.slotItemList }, .. Enumerable.Range(0, 2).Select(set => Group("set", 0, 0, 0, 0, [.. part.slotItemList.Skip(set * 3).Take(3), .. homes.Skip(set * 3).Take(3)]))]),
            SeenThen(part.slotItemList, things.Select(t => t.Page)),
        ]));
        var tale = new C6_L21_V2_main { isQuiz = true };
        // The tale's three lines match the three pages below one by one, and the exercise comes as
        // the fourth.
        Tell(tale, "The post office opens at nine.", "Today everything is on the floor.", "Help the postman! Where does each thing go?");
        // The things on the floor take their x from a list of six, chosen by index, so the list
        // has to be as long as things. The nearest ones lie at -330 and 330, which keeps the
        // postman in the middle free.
        return Scene(tale,
            View(Place.Street, 1.4f, 200, 40, Pic("post-office", -60, 0, 960).Floating(), Clock(9, 0, -720, 190, 300), ThePostman(680, Pose.Wave, 1).At(680, -430)),
            Office(1.8f, -200,
            [
                ThePostman(0, Pose.Head, 1).At(0, -430).Feels(Feeling.Surprised),
                .. things.Select((t, i) => Pic(t.Picture, new[] { -760, -520, -330, 330, 540, 780 }[i], -240 - i % 2 * 50, 260).Floating().Turns(i * 40 - 90, 0, .1f)),
            ]),
            View(Place.Street, 1.5f, -200, 40, Pic("post-office", -680, 0, 800).Floating(), Snail(-200, 1.1f), Bear(110, Pose.Beckon, 1.05f), Friend("rabbit", 430, Pose.Jump, 1, -430), Friend("fox", 740, Pose.Jump, 1, -430)),
            exercise);
    }

    /// <summary>
    /// Four story pages show why the parcel drips, and the questions then go on from there: the
    /// honey Bear tastes on the third page is what comes out of the parcel in the first question.
    /// </summary>
    public Node V3()
    {
        // The parcel has a name because Gone must take away the very node that the page shows. The
        // open box then springs up almost on the same spot, at -580, 10 instead of -560, 20.
        Node parcel = Pic("📦", -560, 20, 640).Floating().Wobbles(4, .3f);
        // Bear and his bees also go with the right answer. The new Bear sits at 230, the x of the
        // lid among the choices.
        Node scared = Bear(-740, Pose.Head, 1.1f).Feels(Feeling.Scared), bees = Bees(-290, 5);
        // The answer must be spelled as one of the choices, and the x, y and size at the end
        // belong to the choices in the same order. The address is written at 0, -130 because the
        // box it belongs on is the second choice, at 0, -100; move one and the other has to
        // follow. The question about the bee has no choices, so its answer is the word to be
        // typed. The swarm on the first answer comes from a new call to Bees, because these bees
        // are a node of their own.
        return PagesWithQuestions.Of(new C6_L21_V3(),
    [
        ("bear", "This is for my brother. How much is it to the forest?", Office(1.4f, 200,
            Bear(-330, Pose.Carry, 1.4f, -460, "📦").FacingRight(), TheClerk(560, Pose.Stand, 1, -330), Desk(260, -150), Pic("💧", -130, -250, 130).Moves(-130, -420, .4f, .5f))),
        (Clerk, "It's dripping! Is the jar closed?", Office(2, -300,
            TheClerk(-560, Pose.Head, 1.2f, -560).Feels(Feeling.Worried), Desk(-1000, -130), OnScales("📦", "4 kg", 230, -120, 440), Honey(230, -130))),
        ("bear", "Nearly. First I must taste the honey, and then I can send it.", Office(1.9f, 300, Bear(-160, Pose.Eat, 1.75f, -620, "🍯").Feels(Feeling.Yummy), Bees(260, 4))),
        (Clerk, "Quick! Write his address!", Office(1.5f, -200,
            Bear(-430, Pose.Write, 1.25f), TheClerk(480, Pose.Head, 1.05f, -330).Feels(Feeling.Scared), Desk(160, -170), Bees(-160, 4))),
    ],
        Office(1.4f, 0, Bear(-330, Pose.Cheer, 1.25f), TheClerk(330, Pose.Clap), Pic("📦", 0, -240, 380).Floating(), new Confetti()),
        new("What's in the parcel?",
            Office(1.8f, 200, Desk(-1000, -230), parcel),
            [("butter", "🧈"), ("honey", "🍯"), ("juice", "🧃")],
            "honey", "Yes, and now it's on the floor, too.", "No, it comes from the bees!",
            [Gone(parcel), Pic("open-box", -580, 10, 620, new Springy()), Honey(-370, -150), Oval(-560, -470, 900, 120, "#F5A623", "#E08E12"), Bees(-640, 4)],
            [(0, -90, 350), (370, -60, 400), (750, -90, 350)]),
        new("Who is sitting on the parcel? Type the word!",
            Office(1.8f, 0, Desk(-1000, -330), Pic("📦", 0, -120, 530).Floating(), Pic("🐝", 0, 215, 370)),
            [], "bee", "A bee! She wants to go, too.", "B, E, E: it's a bee!",
            [Pic(Post.Stamp, 70, 190, 130).Comes(.1f)]),
        new("Where does the address go?",
            Office(1.5f, -200),
            [("on Bear", Doing("bear", Pose.Hold, "🖍️")), ("on the box", "📦"), ("in the jar", "🍯")],
            "on the box", "Good. Then the postman can read it.", "The postman only sees the outside.",
            [Panel("address", 0, -130, 400, 150, Color.White, new Springy(), Text("Forest 7", 80, 0, 0, 380, weight: 800))],
            [(-620, -90, 700), (0, -100, 680), (640, -160, 540)]),
        new("Nearly closed isn't closed! What closes the jar?",
            Office(1.5f, 200, scared, Pic("🍯", -260, -110, 660).Floating(), bees),
            [("lid", "jar lid"), ("spoon", "🥄"), ("stamp", PictureOf("stamp"))],
            "lid", "Turn, turn, turn! The bees are going home.", "Hurry! It needs a lid.",
            // He stands where it lay.
            [Gone(scared), Gone(bees), Box(-260, 92, 486, 108, 34, "#F2647A", "#D14560").Turns(6, .1f, .3f).Turns(0, .5f, .3f), Bear(230, Pose.SitOnTheGround, 1.35f).Feels(Feeling.Proud)],
            [(230, -270, 380), (500, -250, 300), (775, -245, 290)]))
        .Speaks(Clerk, with: "mum");
    }

    // Everybody stands behind somebody, and nobody knows why.
    public Node V4()
    {
        // These four functions keep the standing animals short to write, with the pose and ground
        // that most of the queue uses. Panda is a little smaller, at .95, so that he fits between
        // the others.
        static Node Owl(float x, Pose pose = Pose.Stand, float size = 1, float y = -430) => Friend("owl", x, pose, size, y);
        static Node Rabbit(float x, Pose pose = Pose.Stand, float size = 1, float y = -430) => Friend("rabbit", x, pose, size, y);
        static Node Panda(float x, Pose pose = Pose.Stand, float size = .95f, float y = -430) => Friend("panda", x, pose, size, y);
        // Fox has no y, so he stays on the ground at -430 whatever his size.
        static Node Fox(float x, Pose pose = Pose.Stand, float size = 1) => Friend("fox", x, pose, size, -430);
        // Who and what is asked for stands in the street itself.
        static PageQuestion Question(string line, string answer, string reply, Node seen, (string Name, Sprite Picture, float X, float Y, float Size)[] among, params Node[] then) =>
            new(line, seen, [.. among.Select(a => (a.Name, (Sprite?)a.Picture))], answer, reply, "", then, [.. among.Select(a => (a.X, a.Y, a.Size))]);
        // The first page sets the order of the queue from left to right: Snail at -790, Owl,
        // Rabbit, Panda, and Fox, who runs in to 480. The questions "Who is first?" and "Who is
        // last?" rest on it, and two others ask about what Panda and Rabbit say on the next pages,
        // so a change to the story can make an answer wrong. Question takes name, picture, place
        // and size of a choice as one entry and splits them into two lists, so the choices and
        // their places can't differ in number or order.
        return PagesWithQuestions.Of(new C6_L21_V4(),
        [
            ("fox", "What is this queue for?", View(Place.Street, Mood.Day, 1.3f, Snail(0, .9f).At(-790, -430), Owl(-520), Rabbit(-240), Panda(60), Fox(1000, Pose.Run, 1.25f).Moves(480, -430, .1f, 1))),
            ("panda", "I don't know. But it's long, so it's good!", View(Place.Street, 1.9f, 300, 40, Panda(-130, Pose.Shrug, 1.75f, -620).Feels(Feeling.Happy), Fox(620, Pose.Think, 1.1f))),
            ("rabbit", "I think they have free cake.", View(Place.Street, 1.7f, -300, 40, Rabbit(-330, Pose.Think, 1.6f, -520).Feels(Feeling.Hungry), Pic("💭", 400, 190, 760), Pic("🍰", 400, 200, 400).Comes(.5f))),
            ("owl", "I'm here for the music.", View(Place.Street, Mood.Evening, 1.9f, 200, 40, Owl(-60, Pose.Dance, 1.6f, -500), Pic("🎶", -560, 260, 300).Comes(.4f), Pic("🎵", 460, 300, 260).Comes(.8f))),
            ("snail", "Why are you all behind me? I'm only going home!", View(Place.Street, Mood.Day, 1.6f, Snail(-460, 2.3f, -440).Feels(Feeling.Surprised), Owl(130, Pose.Mouth, .85f), Rabbit(360, Pose.Mouth, .85f), Panda(590, Pose.Mouth, .8f), Fox(820, Pose.Mouth, .85f))),
        ],
            // She sleeps, and the queue waits.
            View(Place.Meadow, Mood.Night, 1.3f, 200, 40, Snail(-770, 1.1f).Feels(Feeling.Asleep), Pic("💤", -620, 130, 190),
                Owl(-420, Pose.SitOnTheGround).Feels(Feeling.Asleep), Rabbit(-70, Pose.SitOnTheGround).Feels(Feeling.Asleep), Panda(280, Pose.SitOnTheGround).Feels(Feeling.Asleep), Fox(660, Pose.Shrug).Feels(Feeling.Tired)),
            Question("Who is last in the queue?", "Fox", "Yes, and he doesn't know why!",
                View(Place.Street, 1.4f, 200, Snail(0, 1.1f).At(-780, -430)),
                [("Owl", Doing("owl", Pose.Stand), -480, -150, 560), ("Rabbit", Doing("rabbit", Pose.Stand), -170, -90, 680), ("Fox", Doing("fox", Pose.Stand), 160, -90, 680)],
                Pic("❓", 200, 330, 200, new Springy()), Bear(1100, Pose.Run, 1.1f).Moves(740, -440, .1f, .7f)),
            Question("Who said, \"It's long, so it's good\"?", "Panda", "And tomorrow it's even longer!",
                View(Place.Street, 1.8f, -300, 40),
                [("Rabbit", Doing("rabbit", Pose.Shrug), -580, -40, 780), ("Panda", Doing("panda", Pose.Cheer), 0, -90, 680), ("Owl", Doing("owl", Pose.Think), 580, -90, 680)],
                Says("So good!", 0, 400, 420)),
            Question("What does Rabbit want?", "cake", "Free cake, with carrots.",
                View(Place.Street, 1.9f, 300, 40, Rabbit(-620, Pose.Beg, 1.2f).Feels(Feeling.Hungry)),
                [("ice cream", "🍦", -130, -190, 400), ("cake", "🍰", 290, -190, 400), ("apple", "🍎", 710, -190, 380)],
                Pic("🥕", 220, 60, 200, new Springy()), Pic("🥕", 360, 60, 200, new Springy())),
            Question("Who is first?", "Snail", "And nobody can walk past her.",
                View(Place.Street, 1.4f, -200, Fox(710, size: 1.05f)),
                [("Snail", "🐌", -640, -190, 480), ("Owl", Doing("owl", Pose.Stand), -170, -150, 560), ("Panda", Doing("panda", Pose.Stand), 290, -150, 560)],
                Pic("🥇", -640, 190, 240, new Springy())),
            Question("Where is Snail's home? Touch it!", "on her back", "It's on her back. She's at home!",
                View(Place.Meadow, Mood.Evening, 1.5f, 200, 40),
                [("school", "🏫", -640, 20, 560), ("on her back", "🐌", 20, -110, 700), ("castle", "🏰", 660, 20, 560)],
                Near("door", 135, -40, 290).Comes(.1f), Pic("❤️", 20, 380, 200, new Springy())),
            // Nobody asks the last one.
            Question("", "", "", View(Place.Meadow, Mood.Night, 1.6f, 0, 40, Snail(-100, 2).Feels(Feeling.Asleep), Pic("💤", 420, 200, 260)), []));
    }
}
