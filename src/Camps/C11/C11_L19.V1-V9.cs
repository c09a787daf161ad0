/*
 * Builds nine activities about a foaming volcano and the words of its recipe: a story, a talk in
 * pictures, question rounds, a drag exercise, gap sentences, spelling, a memory game and a closing
 * quiz. Each public method takes nothing and returns a finished node tree; the methods don't call
 * each other, so none needs another to have run. They combine small static drawing helpers with
 * the shared builders, and some adjust the finished tree or its part before returning it.
 * Positions are plain x and y, with y growing upwards. In the animation calls the last two numbers
 * are a start and a length, so effects are chained by adding those up by hand.
 */
using static Kestova.Camps.Foaming;
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

// Thirty spoonfuls make a lot of foam, and it turns up wherever somebody cooks.
public sealed partial class C11_L19
{
    /// <summary>It grows until there is no room for anything else.</summary>
    static Node Rises(float x, float y, float size, float at = .2f) => Froth(x, y, size * .3f).Comes(at).Grows(3.3f, at, .8f);

    /// <summary>
    /// The froth is made at 0, 0 because OnFace gives it its place, with .46 and .62 fitting the
    /// mouth side of the face. The beard therefore stays on the friend whatever x, pose and size
    /// are passed, and only the size of the froth, 300, is fixed here.
    /// </summary>
    static Node WithBeard(string who, float x, Pose does, float size = 1.3f) => Friend(who, x, does, size, Feet).OnFace(Froth(0, 0, 300), .46f, .62f);

    /// <summary>
    /// Everything follows from the one size, so the egg keeps its shape. For 200, the white is 200
    /// by 60, and the yolk is 90 by 40 and lies 6 higher. The white comes first, since later nodes
    /// lie over earlier ones and it would otherwise hide the yolk.
    /// </summary>
    static Node Yolk(float x, float y, float size) => AsOne(Oval(x, y, size, size * .3f, "#FFFDF4", "#F3EBD8"), Oval(x, y + size * .03f, size * .45f, size * .2f, "#FFC93C", "#F59A23"));

    /// <summary>
    /// Each page pairs its spoken lines with a view. On the third page spoon i appears at i * .5,
    /// travels for .4 and leaves on arrival, so spoon 2 is seen from 1.0 to 1.4 and spoon 3 starts
    /// at 1.5; change one of these figures and the others must follow. The ninth page has the
    /// picture Erupt as its speaker, and Speaks at the end ties that same name to the bear, so the
    /// two must stay equal.
    /// </summary>
    public Node V1() => Story(
        ([("jun happy", "We're going to make a volcano!")],
            View(Place.Kitchen, Mood.Day, 1.3f, Friend("jun", -360, Pose.Dig, 1.35f, Feet), Mountain(160, 1.05f), Friend("fox", 690, Pose.Clap, 1.2f, Feet))),
        ([("mei", "\"Add three spoonfuls of baking soda.\"")],
            View(Place.Kitchen, Mood.Day, 1.5f, Friend("mei", -580, Pose.Hold, 1.25f, Feet, Instructions), Mountain(-60, 1.05f), Friend("jun", 360, Pose.Hold, 1.3f, Feet, Spoonful), Pic(Soda, 760, -230, 300))),
        ([("fox", "One, two, three … That doesn't look like much. Four, five …")],
            View(Place.Kitchen, Mood.Day, 1.7f,
            [
                Mountain(280, 1.15f), Friend("fox", -400, Pose.Hold, 1.4f, Feet, Spoonful).Feels(Feeling.Effort),
                .. Enumerable.Range(0, 6).Select(i => Pic(Spoonful, -200, 100, 260).Appears(i * .5f).Moves(280, 200, i * .5f, .4f).Leaves(i * .5f + .4f)),
            ])),
        ([("mei", "\"Add some soap and stir.\"")],
            View(Place.Kitchen, Mood.Day, 1.2f, Friend("mei", -640, Pose.Hold, 1.2f, Feet, Instructions), Mountain(-60, 1),
                Pic("🥄", -60, 90, 260).Turned(135).Wobbles(14, .2f).Wobbles(14, .9f), Friend("jun", 310, Pose.Hold, 1.2f, Feet, "🧴"),
                Friend("fox", 700, Pose.Hush, 1, Feet, Spoonful))),
        ([("fox proud", "… twenty-nine, thirty! Now it's a real mountain.")],
            View(Place.Kitchen, Mood.Day, 1.5f, Mountain(230, 1), Froth(230, 10, 420), Froth(230, 160, 300), Friend("fox", -420, Pose.Cheer, 1.4f, Feet), Pic(Soda, 720, -230, 300).Turned(80))),
        ([("mei", "\"Now pour in the vinegar slowly.\"")],
            View(Place.Kitchen, Mood.Day, 1.3f, Friend("mei", -500, Pose.Hold, 1.35f, Feet, Instructions), Pic(Vinegar, 60, -60, 680), Friend("snail", 560, Pose.Stand, 1.6f, Feet))),
        ([("pip worried", "What will happen next?")],
            View(Place.Kitchen, Mood.Day, 1.8f, Mountain(-300, 1.35f), Friend("pip", 560, Pose.Eyes, 1.5f, Feet, wears: "builders-helmet"))),
        ([("fox happy", "Slowly? I'm always fast!")],
            View(Place.Kitchen, Mood.Day, 1.2f, Mountain(340, 1), Box(338, 110, 40, 170, 17, "#F8E58A"),
                Pic(Opened, 228, 240, 400).Turned(-112), Friend("fox", -125, Pose.PointUp, 1.35f, Feet), Friend("mei", 800, Pose.Head, 1.1f, Feet).Feels(Feeling.Scared))),
        ([(Erupt, "Glug … glug … whoosh!")],
            View(Place.Kitchen, Mood.Day, 1.4f, Friend("jun", -640, Pose.Run, 1.15f, Feet).Walks(-1250, 1.6f), Friend("fox", 640, Pose.Head, 1.2f, Feet).Feels(Feeling.Surprised), Mountain(0, 1.05f),
                Rises(0, 200, 800, .3f), Froth(-330, 330, 160).Moves(-800, 420, .5f, .8f), Froth(330, 330, 160).Moves(700, 460, .6f, .8f))),
        ([("mum surprised", "What's …")],
            View(Place.Kitchen, Mood.Day, 1.2f, Friend("mum", 160, Pose.SitOnTheGround, 1.1f, -290).Floating().Moves(460, -230, .3f, 2.5f), Froth(-700, -330, 900).Moves(-400, -380, .2f, 1.6f),
                Froth(300, -420, 1000).Moves(600, -400, .2f, 2.4f), Friend("fox", -560, Pose.Stand, 1.1f, -150).Feels(Feeling.Scared))),
        ([("fox shy", "I read the instructions! … Well, nearly all of them.")],
            View(Place.Kitchen, Mood.Evening, 1.6f, Friend("fox", 0, Pose.Shrug, 1.4f, -440).OnFace(Froth(0, 0, 300), -.42f, .9f), Froth(-640, -340, 800), Froth(640, -340, 800), Froth(0, -520, 600))),
        ([("mum", "Good. Then read this: \"How to clean a kitchen.\"")],
            View(Place.Kitchen, Mood.Evening, 1.4f,
            [
                Friend("mum", -480, Pose.Hold, 1.4f, Feet, "📖"), Friend("fox", 620, Pose.Hold, 1.4f, Feet, Sponge).Feels(Feeling.Surprised), Pic("🪣", 60, -210, 400), Pic("🫧", 60, 60, 260).Comes(.8f),
                .. new[] { -170, 270 }.Select((x, i) => Pic(Sponge, x, 620, 250).Moves(x, -330, .2f + i * .3f, .4f)),
            ]))).Speaks(Erupt, with: "bear");

    /// <summary>
    /// Three questions, one for each of vinegar, baking soda and foam, with the other two words as
    /// the wrong choices. The four pages given to LooksFirst tell what the questions ask for, so a
    /// changed question needs a look at them as well. On the page with the gas, bubble i starts at
    /// .5 + i * .18 and drifts to i * 97 % 900 - 250: bubble 10 starts at 2.3 and ends at x -180,
    /// which scatters them without chance, the same way each time.
    /// </summary>
    public Node V2()
    {
        // These nodes are made ahead because each is used twice: it stands in the view of its
        // question, and it is what Instead.of points to in the answer. A second call of Friend
        // with the same arguments would make another node, which isn't in the view, and the
        // replaced figure would stay beside the new one.
        Node hungry = Friend("bear", -560, Pose.Think, 1.2f, Feet), flat = Friend("grandma", -600, Pose.Think, 1.15f, Feet), waits = Friend("mouse", -560, Pose.Think, 1.1f, Feet);
        // The second argument of each QuestionPage is its answer, and it must equal the name of a
        // Spot in that page's view. In a Spot, the first picture is what can be found there, and
        // the nodes after it are the reaction. Reactions draw the figure again in a new pose, near
        // where the one named by Instead stood.
        return AskOnPages(new LookThenTap(), Place.Laboratory, "owl",
            new QuestionPage("It's sour, and it's good on salad.", "vinegar", View(Place.Restaurant, Mood.Day, 1.4f, hungry,
                Spot("vinegar", 230, -150, 320, 500, Pic(Vinegar, 230, -150, 500), new Instead { of = hungry }, Friend("bear", -560, Pose.Hold, 1.3f, Feet, Opened).Feels(Feeling.Sour), Pic("🥗", 0, -230, 380))), "Yes. Bear is pulling a face.").Or("baking soda", "foam"),
            new QuestionPage("It's white, and it lifts Grandma's cake.", "baking soda", View(Place.Kitchen, Mood.Day, 1.3f, flat,
                Spot("baking soda", 230, -150, 500, 500, Pic(Soda, 230, -150, 540), Pic(Soda, 330, -150, 480),
                    Pic("🍰", -190, -250, 260).Floating().Grows(2, .2f, 1).Moves(-120, -150, .2f, 1), new Instead { of = flat }, Friend("grandma", -640, Pose.Cheer, 1.15f, Feet))), "It lifts cakes, and volcanoes, too.").Or("foam", "vinegar"),
            new QuestionPage("It's white and light, and it runs away over the edge.", "foam", View(Place.Laboratory, Mood.Day, 1.6f, waits,
                Spot("foam", 100, -60, 560, 660, Pic(Foam, 100, -60, 680), Pic(Foam, 100, -60, 680), Rises(-260, -230, 500), Rises(500, -260, 560, .4f), new Instead { of = waits }, Friend("mouse", -260, Pose.Cheer, 1, -60).Floating())), "Catch the foam with a spoon, Mouse!").Or("vinegar", "baking soda"))
        .LooksFirst(
            ([("owl sour", "Vinegar is sour. We put a little on salad.")], View(Place.Restaurant, Mood.Day, 1.3f, Friend("owl", -460, Pose.Nose, 1.35f, Feet).Feels(Feeling.Sour), Pic(Vinegar, 80, -60, 660), Pic("🥗", 560, -190, 460))),
            ([("grandma", "Baking soda makes my cake rise. It's so soft!")],
                View(Place.Kitchen, Mood.Day, 1.5f, Friend("grandma", -480, Pose.Point, 1.3f, Feet).FacingRight(), Pic(Soda, 60, -200, 400),
                    Pic("🍰", 540, -260, 230).Floating().Grows(2.4f, .5f, 2).Moves(540, -80, .5f, 2))),
            ([("owl", "When they meet, they make gas. Thousands of bubbles!")], View(Place.Laboratory, Mood.Day, 1.4f,
            [
                Friend("owl", -560, Pose.Cheer, 1.25f, Feet), Pic("plain-bowl", 180, -190, 640), Pic(Soda, -100, 230, 330).Turned(-60), Pic(Opened, 500, 250, 400).Turned(110),
                .. Enumerable.Range(0, 12).Select(i => Pic("🫧", 60 + i % 4 * 80, -60, 170).Comes(.5f + i * .18f).Moves(i * 97 % 900 - 250, 420, .5f + i * .18f, 1.6f)),
            ])),
            ([("jun surprised", "It's coming over the edge! That's foam.")], View(Place.Laboratory, Mood.Day, 1.8f, Friend("jun", -520, Pose.Point, 1.4f, Feet).FacingRight(), Pic(Foam, 260, -40, 800), Rises(640, -330, 400, .5f), Rises(-80, -350, 330, .8f))));
    }

    /// <summary>
    /// The first view belongs to the whole talk, and each line after it brings its speaker, its
    /// text and its own view. What is in the bowl is a separate Oval with the same x as the bowl
    /// and about 100 higher: bowl at 230, -180 and milk at 230, -78. Move or resize one and the
    /// other must follow. The Oval comes after the bowl and the Yolk after the Oval, or they would
    /// be hidden.
    /// </summary>
    public Node V3() => TalkInPictures(
        View(Place.Kitchen, Mood.Day, 1.4f, Froth(0, -260, 900), Friend("bear", -200, Pose.Cheer, 1.15f, -150).Floating(), Friend("panda", 250, Pose.Laugh, 1.15f, -150).Floating(), Froth(-560, -420, 600), Froth(560, -420, 600)),
        ("bear", "\"Add one egg.\" Where? To what?", View(Place.Kitchen, Mood.Day, 1.3f, Friend("bear", -330, Pose.Hold, 1.45f, Feet, "🥚").Feels(Feeling.Surprised), Pic(Recipe, 390, 0, 660))),
        ("panda", "To the flour. Read the instructions from the top!", View(Place.Kitchen, Mood.Day, 1.6f, Friend("panda", -460, Pose.Point, 1.4f, Feet).FacingRight(), Pic("flour", 130, -120, 560), Pic("plain-bowl", 620, -220, 430))),
        ("bear", "\"Wash your hands.\" Oh.", View(Place.Bathroom, Mood.Day, 1.4f, Friend("bear", 0, Pose.Wash, 1.45f, Feet).Feels(Feeling.Shy), Pic("🫧", 420, 200, 330))),
        ("panda", "Here you are. And now add the milk, and stir.", View(Place.Kitchen, Mood.Day, 1.5f, Friend("panda", -480, Pose.Hold, 1.35f, Feet, "🥛"), Pic("plain-bowl", 230, -180, 640), Oval(230, -78, 470, 120, "#FFFDF6", "#EFE4CE"), Yolk(150, -78, 200), Pic("🥄", 330, 100, 400).Turned(135).Wobbles(14, .3f).Wobbles(14, 1))),
        ("bear", "And what happens next?", View(Place.Kitchen, Mood.Day, 1.2f, Friend("bear", -420, Pose.Push, 1.35f, Feet).AtIt().FacingRight(), Pic("plain-bowl", 130, -180, 640), Oval(130, -78, 470, 120, "#FBE3A4", "#EDBE62"), Pic("🥄", 200, 110, 400).Turned(135).Wobbles(14, .2f).Wobbles(14, .9f),
            Friend("panda", 680, Pose.Laugh, 1.25f, Feet).OnFace(Oval(0, 0, 0, 0, "#FBD98A"), -.25f, .2f))),
        ("panda happy", "Next we wait. That's the hardest part.", View(Place.Kitchen, Mood.Day, 1.7f, Pic("oven", 260, -90, 680), Friend("panda", -430, Pose.SitOnTheGround, 1.35f, Feet))),
        ("bear", "Is it ready? … And now?", View(Place.Kitchen, Mood.Day, 2, Friend("bear", -450, Pose.Crawl, 1.45f, Feet).FacingRight(), Pic("oven", 430, -60, 760), Rises(430, 330, 260, .8f))));

    // Owl and Fox have a balloon, so they can look into the crater.
    /// <summary>A plant with three tomatoes on it.</summary>
    static Node Bush(float x) => AsOne(Pic("🌿", x, -190, 400).Floating(), Pic("🍅", x - 90, -150, 120), Pic("🍅", x + 80, -90, 130), Pic("🍅", x + 10, -230, 110));

    /// <summary>
    /// The steps table feeds the texts, clips, cards and slots, and a step's index ties them
    /// together. A new step needs more than a new row: Lies and the poses in Sheet hold four
    /// entries each, so index 4 would throw, and the switch in Filled would give it the eruption,
    /// which belongs to index 3. Reordering the rows also needs care, since that switch goes by
    /// index and not by name.
    /// </summary>
    public Node V4()
    {
        (string Name, Sprite Picture, Sprite Falls, int Amount, string Line)[] steps =
        [
            ("baking soda", Spoonful, Spoonful, 3, "Three spoonfuls of baking soda! Add them one by one."),
            ("soap", Soap, "💧", 2, "Now two drops of soap, please."),
            ("red colour", Colouring, "🩸", 4, "It must look like fire! Add four drops of red."),
            ("vinegar", Vinegar, Vinegar, 1, "Pour in one cup of vinegar, slowly, and it will erupt!"),
        ];
        // Used twice, as the first shown text and as the input of Spoken, so that what is read and
        // what is heard can't drift apart. The same holds for end.
        const string opening = "We're outside, and we're counting! Fox, sit on your hands.";
        const string end = "Whoosh! This time it's the garden that needs a wash.";
        // The x of the volcano picture and of the slots laid over it. The eruption sits inside a
        // slot but must fill the whole scene, so its group is placed at -bottle: 190 - 190 = 0.
        // Write a bare number in one of these places and the others no longer line up.
        const float bottle = 190;
        // contentList and clipList run in parallel, with the opening at index 0 and step i at i +
        // 1, so they have five entries. answerTypeList has no entry for the opening: its four
        // entries start with step 0. Keep this shift of one in mind when changing a list.
        var part = new C11_L19_V4
        {
            isGlad = true,
            contentList = [opening, .. steps.Select(s => s.Line)],
            clipList = [Spoken(opening, "mei"), .. steps.Select(s => Spoken(s.Line, "mei"))],
            answerTypeList = [.. steps.Select((_, i) => TypeOf(i))],
            end = end,
            endClip = Spoken(end, "mei"),
        };
        // The planks carry two rows of cards. A card is 290 high and its middle is at 190, so its
        // lower edge is at 45, just above the plank at 25, which is 36 thick and ends at 43; the
        // lower row fits the same way with -140 and -305. The plank's x, -635, is midway between
        // the columns at -790 and -480. The node is kept in a variable because the eruption names
        // it in Instead.of, and it must be assigned before Filled runs.
        var cards = AsOne([.. new[] { 25, -305 }.Select(y => Plank(-635, y, 680, 36)), .. steps.Select((step, i) => Larger(Home(
            DragCard(step.Name, 290, 290, step.Picture).Add(new C11_L19_V4_Item { itemType = TypeOf(i), amount = step.Amount }).Node,
            Lies(i).X, Lies(i).Y).AsThing()))]);
        // The opening is the one group here that isn't wrapped in Later. After it come one sheet
        // for each step and then the exercise. On the sheets Fox goes from x 830 and size 1.1 at
        // step 0 to x 740 and size 1.34 at step 3. In the exercise the order is volcano, slots,
        // cards, so that the cards lie on top of the slots they are dragged to.
        return On(Place.Garden, Scene(part,
        [
            Group("opening", 0, 0, 0, 0,
                Friend("mei", -420, Pose.Hold, 1.25f, holds: Instructions),
                Mountain(130, .85f),
                Friend("fox", 640, Pose.SitOnTheGround, 1.2f), Froth(690, -360, 200)),
            .. steps.Select((_, now) => Later(Sheet(now))),
            Later("excercise", AsOne(
            [
                Pic("open volcano", bottle, 40, 1000).Floating(),
                .. steps.Select(Filled),
                cards,
            ])),
        ]));

        // Enlarges just the picture on a card; the card keeps its 290 by 290, which the planks are
        // measured for. It changes the node it is given and returns that same node, so that it can
        // be used inside an expression.
        static Node Larger(Node home)
        {
            // Relies on how Home and DragCard build their nodes: the card is the first child of
            // the home, and below it are "face" and then "Image". If one of them is renamed or
            // moved, this path no longer leads to the picture.
            home[0]["face"]["Image"].Zoom = 1.55f;
            return home;
        }

        // Steps count from 0 and the item types used here from 1, so step 0 gives 1 and step 3
        // gives 4, and no step gets the value 0. The answer list, the cards and the slots all go
        // through this method, which is what makes a card fit its slot.
        static Item.ItemType TypeOf(int step) => (Item.ItemType)(step + 1);

        // Not in the order in which they are needed.
        static Vector2 Lies(int step) => new[] { new Vector2(-480, -140), new(-790, 190), new(-480, 190), new(-790, -140) }[step];

        // Fox comes nearer each time.
        static Node Sheet(int now) => Group("sheet", 0, 0, 0, 0,
            Friend("fox", 830 - now * 30, new[] { Pose.SitOnTheGround, Pose.Eyes, Pose.Toes, Pose.Cheer }[now], 1.1f + now * .08f, Feet));

        // Each spoonful and each drop is seen falling in, and counted.
        Node Filled((string Name, Sprite Picture, Sprite Falls, int Amount, string Line) step, int i)
        {
            // Accepts the type that card i carries, since both come from TypeOf with the same
            // index.
            var slot = new C11_L19_V4_Slot { acceptedItemType = TypeOf(i) };
            // One entry for each unit of the step's amount, the same number that the card carries.
            // The falling picture lands and leaves at .42, and what it adds comes at .4, so there
            // is no empty moment between them. Soda heaps up in layers 350, 260 and 170 wide; the
            // red stands 90, 160, 230 and 300 high. At 300, Red draws each side in by 90, so a
            // foot of 448 has a top of 268. Vinegar has a single entry, the eruption, with no
            // falling picture and no number.
            slot.m_TranList = [.. Enumerable.Range(0, step.Amount).Select(n => Later(Group("drop", 0, 0, 0, 0,
            [
                .. i switch
                {
                    0 => [Oval(0, -190 + n * 45, 350 - n * 90, 100, Color.White, "#DDE6F0").Comes(.4f)],
                    1 => [Pic("🫧", n * 150 - 75, n * 40 - 50, 230).Comes(.4f)],
                    2 => [Red(90 + n * 70).Comes(.4f)],
                    _ => (Node[])[Group("whole", -bottle, 0, 0, 0, new Instead { of = cards }, Eruption())],
                },
                .. i == 3 ? [] : (Node[])
                [
                    Pic(step.Falls, 0, 440, 230).Moves(0, 60, .02f, .4f).Leaves(.42f),
                    Text($"{n + 1}", 230, 280, 300, 300, color: Color.Orange, weight: 800).Comes(.1f).Leaves(1.2f),
                ],
            ])))];
            // The nodes in m_TranList are also added as children here, because the list alone
            // doesn't put them into the scene. They are the same nodes in both places, so what the
            // slot does with its list is seen. WrongSign comes last and so lies over the drops.
            return Group(step.Name, bottle, 0, 760, 800, [new Shape { Color = Color.Clear }, slot, .. slot.m_TranList, WrongSign(200)]);
        }

        // The higher it stands, the narrower the glass is.
        static Node Red(int high) => Cut($"M -224 0 H 224 L {224 - high * 3 / 10} {-high} H {high * 3 / 10 - 224} Z", 14, "#FF8A5C", "#E8402C").At(0, -236);

        // The foam reaches the clouds, and then it runs over the fence and over Fox.
        static Node Eruption() => View(Place.Garden, Mood.Day, 1.4f,
            Mountain(-120, 1.4f).Wobbles(4, .1f), Spreads(-120, 330, 760, .1f), Spreads(-260, 60, 260, .5f), Spreads(10, -30, 300, .7f), Friend("mei", -740, Pose.Cheer, 1.2f, Feet),
            Spreads(-520, -330, 380, .5f), Spreads(700, -130, 560, .8f), Friend("fox", 560, Pose.Shrug, 1.25f, Feet).OnFace(RedFroth(0, 0, 300), -.42f, .9f), Spreads(330, -400, 460, 1), Spreads(800, -420, 460, 1.2f));

        // The red counterpart of Rises, with the same figures: it starts at .3 of the size and
        // grows by 3.3, which ends at .99 of it. A size of 760 starts as 228 and ends at about
        // 752, so callers can give the size they want to see at the end. The last one in the
        // eruption starts at 1.2 and is full at 2.
        static Node Spreads(float x, float y, float size, float at) => RedFroth(x, y, size * .3f).Comes(at).Grows(3.3f, at, .8f);
    }

    /// <summary>
    /// Five pages tell about volcanoes and four questions follow. Once the scene is built, each
    /// question gets a button that leads back to the page with its answer. Those links are plain
    /// index numbers, so adding, removing or moving a page or a question means changing the
    /// explained array too.
    /// </summary>
    public Node V5()
    {
        // The basket comes after the passenger on purpose: it reaches from -264 to -160 and covers
        // the feet at -250, so that the friend stands in it. All of it is one group around 0, 0,
        // which lets the first page shrink it to .55 and move it as a whole.
        static Node Balloon(float x, float y, string who = "owl") => Group("balloon", x, y, 0, 0,
            Pic("hot-air-balloon", 0, 40, 720), Friend(who, 0, Pose.Point, .5f, -250).Floating(), Box(0, -212, 170, 104, 20, "#E8A94F", "#C98535").Edged(6, "#A9704A")).Bobs(0, 30, .2f, 1.2f);
        // Spreads 70 flakes without chance, so they fall the same way each time. The fraction of i
        // * .618 jumps about evenly between 0 and 1: for x 0 and width 1900, the first three
        // flakes start at -950, about 224 and about -502. Sizes take turns at 14, 21 and 28, and
        // the falls last from 3 to 6, so that the flakes don't move as one sheet.
        static Node Ashes(float x, float width) => AsOne(Enumerable.Range(0, 70).Select(i => (X: x + (i * .618f % 1 - .5f) * width, Size: 14 + i % 3 * 7, I: i))
            .Select(f => Oval(f.X, 500 - f.I * 13, f.Size, f.Size, "#8C8F9C").Moves(f.X - 40, -430 + f.I % 5 * 20, .2f, 3 + f.I % 4)));
        // A strip of ground with a wavy upper edge, 400 deep and 2000 wide. The strips are used at
        // 130, -60 and -230, closer together than they are deep, so each covers the lower part of
        // the one before. They must be listed from the top down; the other way round, the highest
        // would hide the rest down to -270.
        static Node Layer(float y, Color top, Color foot) => Cut("M -1000 10 Q -700 -40 -380 0 T 240 0 T 1000 -10 V 400 H -1000 Z", 12, top, foot).At(0, y);
        // Kept in a variable because it is needed again after the scene is built, for its
        // testPanel and for the NopePlay calls of the buttons.
        var part = new C11_L19_V5 { isRepeat = true };
        // Stands in the view of the ash question and is named by its Instead, so both must use
        // this one node.
        var grey = Friend("owl", -600, Pose.Point, 1.1f, Feet);
        // Page one is layered from back to front: landscape, strips of ground, stones, the cone,
        // the glowing channel, and last the rising stones and the balloon. A question's answer
        // must match a Spot in its view, as with "lava" or "plants". The nodes made with Other are
        // wrong things to tap in the picture, while Or adds wrong choices that aren't in it; the
        // plants question has two of the first kind and so needs just one of the second.
        var scene = part.AsksOnPages(
            [
                ("owl", "Deep in the Earth it's so hot that stones melt.", Page(Place.Island,
                [
                    // One looks into the ground below the mountain.
                    Landscape(Place.Island, 1, 0, 260), Layer(130, "#C99A7A", "#A06C52"), Layer(-60, "#8F6A6E", "#68484F"), Layer(-230, "#5B4453", "#2E2433"),
                    .. new[] { (-820, 40, 130), (-380, 60, 100), (560, 30, 150), (840, -110, 120), (-700, -150, 160), (-260, -120, 110) }.Select(stone => Pic("🪨", stone.Item1, stone.Item2, stone.Item3)),
                    Cut("M -260 0 Q -130 -60 -70 -270 H 70 Q 130 -60 260 0 Z", 20, "#7D6A78", "#4C3F4F").At(200, 150),
                    Cut("M -40 -330 H 40 Q 50 -60 60 200 Q 120 250 330 270 Q 480 320 420 420 Q 200 500 -60 480 Q -420 480 -440 370 Q -400 270 -170 260 Q -70 240 -60 180 Q -50 -60 -40 -330 Z", 20, "#FFC23E", "#F2442E").At(200, 90),
                    Pic("🪨", -20, -250, 190).Grows(.5f, .6f, 2), Pic("🪨", 420, -280, 210).Grows(.4f, 1, 2), AsOne(Balloon(0, 0)).Sized(.55f).At(-480, 290),
                ])),
                ("owl surprised", "The hot stone comes up. The volcano erupts!", View(Place.Island, Mood.Day, 1.2f,
                    Pic(Erupt, 260, -40, 920), Pic("🪨", 260, 330, 160).Moves(-160, 480, .4f, .9f), Pic("🪨", 300, 330, 130).Moves(800, 420, .7f, .9f), Balloon(-560, 160))),
                ("owl", "This red river is called lava.", View(Place.Island, Mood.Evening, 1.5f, Pic(Lava, 260, -40, 1000), Balloon(-560, 120))),
                ("owl sneezes", "Ash is a grey powder. It falls like snow.", View(Place.Island, Mood.Evening, 1.2f, Oval(0, -440, 2300, 330, "#B9BCC8", "#8C8F9C"), Pic(Erupt, 560, -120, 620), Ashes(0, 1900), Balloon(-330, 120))),
                ("owl happy", "Later the ground is very good for plants.", View(Place.Island, Mood.Day, 1.4f,
                    [Friend("owl", -560, Pose.Cheer, 1.25f, Feet), Oval(240, -360, 1300, 200, "#8B8E9C", "#6C6F7E"), Pic("🌱", -180, -270, 230).Comes(.4f), Bush(130).Comes(.8f),
                        AsOne(Pic("🌿", 420, -190, 330), Pic("🌺", 430, -40, 240)).Comes(1.2f), Pic("🌴", 740, -60, 620).Comes(1.6f)])),
            ],
            new QuestionPage("It's red and slow, and it used to be stone.", "lava", View(Place.Island, Mood.Evening, 1.4f,
                Other("snail", "🐌", -560, -230, 380),
                Spot("lava", 160, -40, 640, 800, Pic(Lava, 160, -40, 860), Pic(Lava, 160, -40, 860), Friend("fox", 620, Pose.Toes, 1, Feet).Feels(Feeling.Scared).Comes(.1f),
                    Pic("🔥", 330, -300, 260).Comes(.3f))), "Don't put your feet in it, Fox!").Or(Ash, "🦀"),
            new QuestionPage("It's grey, it falls from the sky, and it isn't snow.", "ash", View(Place.Island, Mood.Day, 1.2f, grey,
                Other("snowman", "⛄", 690, -170, 440), Spot("ash", 60, -120, 560, 520, Pic(Ash, 60, -120, 580), Ashes(-100, 1200), new Instead { of = grey }, Friend("owl", -600, Pose.Sneeze, 1.1f, Feet).Dressed(shirt: "#8C8F9C"))), "I need a bath.").Or(Lava, "🐘"),
            new QuestionPage("What will happen next? Something green will grow!", "plants", View(Place.Island, Mood.Day, 1.7f, Oval(60, -380, 1000, 150, "#A5A8B5", "#7F8290"),
                Other("frog", "🐸", -620, -230, 360),
                Spot("plants", 60, -190, 480, 420, Pic("🌱", 60, -190, 430), Pic("🌴", 60, 20, 800), Pic("🌺", -300, -260, 300).Comes(.3f), Pic("🍅", 420, -270, 280).Comes(.5f)),
                Other("ball", Dyed("⚽", "#57C568"), 740, -230, 330)), "Tomatoes love it there.").Or(Lava),
            new QuestionPage("The mountain is rumbling, and it's opening! What's it doing?", "erupt", View(Place.Island, Mood.Night, 1.2f, Balloon(-600, 130, "fox"),
                Spot("erupt", 200, -130, 520, 520, Pic(Erupt, 200, -130, 560), Pic(Erupt, 200, 0, 900), Pic("🪨", 200, 330, 150).Moves(-230, 440, .2f, .8f),
                    Pic("🪨", 200, 330, 130).Moves(680, 430, .4f, .8f)),
                Pic("🌙", 600, 330, 230)), "Luckily we're in a balloon.").Or(Sleeping, Ash));
        // Each question can be explained by the page that has told its answer.
        int[] explained = [2, 3, 4, 1];
        // Done after AsksOnPages has run on the part. The exclamation mark only quiets the
        // compiler: without a testPanel this line would throw.
        part.testPanel!.Lowered = true;
        // Pages are counted from 0, so the first question, lava, goes with page 2, and the last,
        // erupt, with page 1. With 8 added, the four buttons call NopePlay with 10, 11, 12 and 9.
        // Questions are found by the start of their node name and taken in scene order. Zip stops
        // at the shorter side, so a fifth question without an entry in explained would get no
        // button, and nothing would report it.
        foreach (var (question, section) in scene.Children.Where(c => c.Name.StartsWith("question", StringComparison.Ordinal)).Zip(explained))
            question.Add(PicButton("explain", "💡", 858, 290, 130).Calls(part.NopePlay, 8 + section));
        return scene;
    }

    /// <summary>
    /// Builds six sentences with a gap each, then changes two things in the finished scene: the
    /// pictures of the introduction are swapped for neutral ones, and the labels in the empty gaps
    /// are made clear. The swap goes by position, so both lists of six must keep the same order of
    /// words.
    /// </summary>
    public Node V6()
    {
        // The word in square brackets is the gap. In Until, the first node is what is seen while
        // the gap is open, and the nodes after it take its place once the word is in. Things that
        // must go together therefore have to be joined with AsOne as that first node, as with the
        // bear and the bee. What stays throughout, such as the honey pot, is left outside Until.
        var scene = FillTheGaps(
            ("Oh no! My cookbook has lost its words.", View(Place.Restaurant, Mood.Day, 1.3f, Friend("panda", -330, Pose.Read, 1.4f, -380), Pic("🍽️", 380, -150, 480))),
            "Bring them back, and I can cook!",
            ("A [spoonful] of honey, please!", View(Place.Forest, Mood.Day, 1.3f, Pic("🍯", 360, -110, 580), Until(AsOne(Friend("bear", -360, Pose.Eat, 1.4f, Feet, "🥄"), Friend("🐝", 360, Pose.Stand, .8f, 190)),
                Friend("bear", -360, Pose.Beg, 1.4f, Feet).Feels(Feeling.Surprised), Friend("🐝", 330, Pose.Stand, 1, 170), Pic("🥄", 160, 230, 300).Wobbles(14, .2f)))),
            ("The [baking soda] is next to the flour.", View(Place.Kitchen, Mood.Day, 1.6f, Pic(Soda, -360, -100, 600), Pic("flour", 300, -90, 620), Until(Friend("mouse", 720, Pose.Point, 1, Feet), Friend("mouse", 720, Pose.Sneeze, 1, Feet), Rises(-330, 130, 460)))),
            ("<by=mouse>This [vinegar] makes my eyes water.", View(Place.Laboratory, Mood.Evening, 1.4f, Pic(Vinegar, 330, -40, 740), Until(Friend("mouse", -330, Pose.Cry, 1.7f, Feet), Friend("mouse", -330, Pose.Cheer, 1.7f, Feet).PutsOn("🥽")))),
            ("Please [stir] until it's smooth.", View(Place.Kitchen, Mood.Day, 1.2f, Friend("grandma", -480, Pose.Point, 1.3f, Feet).FacingRight(), Pic("plain-bowl", 160, -180, 680), Oval(160, -72, 500, 126, "#FBE3A4", "#EDBE62"),
                // There are lumps in it, until the spoon goes round.
                Until(AsOne(AsOne(new[] { (-10, -80, 70), (120, -50, 60), (250, -90, 80), (330, -60, 50) }.Select(lump => Oval(lump.Item1, lump.Item2, lump.Item3, lump.Item3 * .6f, "#FFF6DC", "#E3B860"))), Pic("🥄", 540, 110, 400).Turned(135)),
                    Pic("🥄", 260, 130, 430).Turned(135).Moves(160, 90, .1f, .3f).Moves(60, 130, .4f, .3f).Moves(160, 170, .7f, .3f).Moves(260, 130, 1, .3f).Moves(160, 90, 1.3f, .3f).Moves(60, 130, 1.6f, .3f).Moves(160, 170, 1.9f, .3f)))),
            ("Fox has a beard of [foam].",
                View(Place.Bathroom, Mood.Day, 1.5f, WithBeard("fox", -60, Pose.Shrug, 1.5f),
                    Until(WithBeard("mouse", 560, Pose.Laugh, 1.1f), WithBeard("mouse", 560, Pose.Cheer, 1.1f), Rises(620, -330, 520), Rises(-700, -330, 620, .5f)))),
            ("The [instructions] are upside down!", View(Place.Library, Mood.Day, 1.3f, Until(AsOne(Friend("jun", -420, Pose.Think, 1.35f, Feet), Pic(Instructions, 300, 10, 780).Turned(180)),
                Friend("jun", -420, Pose.Cheer, 1.35f, Feet), Pic(Instructions, 300, 10, 780).Turned(180).Turns(0, 1.9f, .7f)))));
        // Others need the same words, so nobody knows yet what each of the gaps is going to do.
        var told = scene.Get<GapQuizPart>()!.introPanel!;
        // The views follow the order of the gaps: spoonful, baking soda, vinegar, stir, foam,
        // instructions. Each shows the same thing with other people or in another place.
        foreach (var (i, page) in new[]
        {
            View(Place.Restaurant, Mood.Evening, 1.5f, Friend("pip", -330, Pose.Hold, 1.6f, Feet, "🥄"), Pic("🍯", 260, -170, 480), Friend("mouse", 680, Pose.Clap, 1.3f, Feet)),
            View(Place.Shop, Mood.Day, 1.4f, Friend("grandma", -560, Pose.Point, 1.3f, Feet).FacingRight(), Pic(Soda, 60, -140, 520), Pic("flour", 580, -100, 600)),
            View(Place.Restaurant, Mood.Day, 1.6f, Friend("mouse", 330, Pose.Cry, 1.7f, Feet), Pic(Opened, -330, -40, 740), Pic("🥗", -40, -290, 230)),
            View(Place.Kitchen, Mood.Evening, 1.4f, Friend("panda", -400, Pose.Push, 1.35f, Feet).AtIt().FacingRight(), Pic("plain-bowl", 200, -180, 680), Oval(200, -72, 500, 126, "#FBE3A4", "#EDBE62"), Pic("🥄", 270, 130, 430).Turned(135).Wobbles(14, .2f).Wobbles(14, .9f)),
            View(Place.Garden, Mood.Day, 1.5f, WithBeard("fox", 0, Pose.Cheer, 1.5f), Pic("🪣", -560, -210, 400), Froth(-560, 10, 330), Pic("🫧", 520, 160, 330)),
            View(Place.Laboratory, Mood.Day, 1.3f, Friend("owl", 480, Pose.Shoulders, 1.4f, Feet).Feels(Feeling.Surprised), Pic(Instructions, -260, 20, 740).Turned(180)),
        }.Index())
        {
            // Child 0 of the panel is left alone, so picture i belongs at i + 1: the first
            // replaces child 1 and the sixth child 6. The old child has to go first, so that the
            // new one can take its index.
            told[i + 1].Destroy();
            // Put in at the index that has just become free. Each round removes one child and adds
            // one, so the positions still to come don't shift.
            told.Add(Later(page), i + 1);
        }
        // An empty gap says enough.
        foreach (var gap in scene.AllBelow<InventorySlot>()) gap.Node.Child("text")?.Get<Label>()?.Color = Color.Clear;
        return scene;
    }

    /// <summary>A bowl, a pot or a tub from so near that letters have room on its front. Whoever cooks stands behind it.</summary>
    static Node Vessel(Color front, Color rim, Color inside) => AsOne(
        Box(0, -330, 1640, 560, 200, front, front.Darker(.25f)), Oval(0, -90, 1720, 190, rim, rim.Darker(.15f)), Oval(0, -84, 1610, 130, inside, inside.Darker(.12f)),
        Box(-785, -310, 26, 280, 13, Color.White.Fade(.45f)));

    /// <summary>
    /// Three words, each with two letters that don't occur in it, and then, in the same order,
    /// three scenes for each: before, while spelling, and after. In the first scenes the cooks are
    /// listed before the Vessel, so that it hides them from below its rim, and what floats in it
    /// comes after. In the kitchen, the egg falls from .2 for .5 and leaves at .7, just when the
    /// yolk comes.
    /// </summary>
    public Node V7() => SpellThem(
        (Taught("add", "Add! Plop goes the egg.", "One more egg! What do you do with it?"), "eo"),
        (Taught("stir", "Stir! The soup is dizzy.", "Round and round goes the spoon."), "ae"),
        (Taught("foam", "Foam! My nose is gone.", "It's white, and it tickles."), "nu")).AndThere(
        (View(Place.Kitchen, Mood.Day, 1.5f, Friend("fox", -520, Pose.Beg, 1.25f, -300), Friend("panda", 600, Pose.Clap, 1.2f, -300), Vessel("#F4F7FF", "#5B8DEF", "#DCE5FA"), Yolk(-330, -84, 300)), Spelled(60, Pic("🥚", 0, 330, 280).Bobs(0, -40, .2f)),
            View(Place.Kitchen, Mood.Day, 1.6f, Pic("plain-bowl", 130, -170, 800), Yolk(130, -40, 460).Comes(.7f), Pic("🥚", 130, 420, 260).Moves(130, 0, .2f, .5f).Leaves(.7f),
                Friend("fox", -560, Pose.Clap, 1.25f, Feet), Pic("💦", 560, 100, 300).Mirrored().Comes(.7f))),
        (View(Place.Restaurant, Mood.Evening, 1.4f, Friend("grandma", -430, Pose.Point, 1.25f, -300).FacingRight(), Friend("jun", 600, Pose.Hush, 1.2f, -300), Vessel("#E5484D", "#F27B7F", "#FF9F45"), Pic("🥕", -420, -80, 130), Pic("🥦", 380, -80, 130), Pic("🥕", 560, -90, 110)),
            Spelled(60, Pic("🥄", 0, 270, 480).Turned(135).Wobbles(16, .2f).Wobbles(16, 1)),
            View(Place.Restaurant, Mood.Evening, 1.5f, Pic("soup", 130, -130, 860).Turns(20, .2f, .6f).Turns(-20, .9f, .6f), Pic("💫", 130, 330, 330), Friend("grandma", -560, Pose.Laugh, 1.2f, Feet))),
        (View(Place.Bathroom, Mood.Day, 1.4f, Friend("mouse", -600, Pose.Clap, 1.3f, -260), Vessel("#BFE3F7", "#FFFFFF", "#8FD3F4")).Bare(Furnishing.Bath),
            Spelled(100, Froth(0, 210, 480), Friend("fox", 0, Pose.Eyes, .68f, 120).Floating(), Froth(0, 160, 430)),
            View(Place.Bathroom, Mood.Day, 1.4f, Froth(560, -330, 700), Froth(-560, -330, 700), WithBeard("fox", 0, Pose.Eyes, 1.5f))));

    /// <summary>
    /// A memory game with five pairs. It lets Memory build the scene, then restyles the grid and
    /// the cards, and adds one large picture for each pair. The order of pairs matters, because the
    /// names and the pictures given to FoundTogether are matched by position.
    /// </summary>
    public Node V8()
    {
        (string Word, string Says)[] pairs = [("vinegar", "Sour!"), ("stir", "Round and round!"), ("erupt", "Whoosh!"), ("spoonful", "Three, not thirty!"), ("foam", "It tickles!")];
        // Made here and handed to Memory, because its cardImageItems are needed below. They are
        // read only after Memory has returned.
        var part = new C11_19_V8();
        // The word alone decides the picture, through PictureOf, so a new pair needs a word that
        // PictureOf knows.
        var scene = Memory([.. pairs.Select(p => new Word(p.Word, PictureOf(p.Word), p.Says, ""))], part: part);
        // Ten cards in five columns make two rows, and the cells take 1750 by 680. Another number
        // of pairs needs other columns or a smaller cell.
        var grid = scene["cards"].Get<Grid>()!;
        (grid.Columns, grid.Cell) = (5, new(350, 340));
        scene["cards"].LocalPosition = new(0, 25);
        // Changes the cards in place. The usual content of the back is removed first, so that the
        // froth is the only thing on it.
        foreach (var card in part.cardImageItems)
        {
            // Fox was here before. A sponge wipes them clean.
            card["back"].DestroyChildren();
            card["back"].Add(Froth(0, 0, 290));
            card["face"]["text"].Get<Label>()!.FontSize = 56;
            // Added last and so lies over the face. It wipes from -110 to 120 between .1 and .6
            // and leaves at .65, just after it has stopped; a longer wipe needs a later Leaves.
            card["face"].Add(Pic(Sponge, -110, 0, 210).Moves(120, 30, .1f, .5f).Leaves(.65f));
        }
        // Holds the component and, as its children, the five pictures in the order of pairs:
        // vinegar, stir, erupt, spoonful, foam. Names and pictures are separate lists, so a pair
        // that is moved or added above has to be moved or added here as well, or a find would show
        // the wrong scene. Each picture is wrapped in Later, so none covers the cards at the
        // start.
        scene.Add(new Node("together")
        {
            With = { new FoundTogether { cards = part.cardImageItems, names = [.. pairs.Select(p => p.Word)] },
            // Nobody turns cards that he can't see.
            new[]
            {
                View(Place.Kitchen, Mood.Day, 1.4f, Pic(Soda, -420, -150, 480), Pic(Opened, 270, 280, 520).Turned(110), Rises(-60, -280, 700), Friend("fox", 700, Pose.Clap, 1.15f, Feet)),
                View(Place.Restaurant, Mood.Evening, 1.5f, Friend("grandma", -300, Pose.Cook, 1.3f, Feet), Friend("fox", 600, Pose.Head, 1.15f, Feet), Pic("💫", 600, 340, 260)),
                View(Place.LivingRoom, Mood.Evening, 1.3f, Friend("jun", -620, Pose.Cheer, 1.3f, Feet), Mountain(0, 1.1f), RedFroth(0, 230, 150).Comes(.2f).Grows(3, .2f, .9f), Friend("mouse", 640, Pose.Ears, 1.6f, Feet)),
                View(Place.Kitchen, Mood.Evening, 1.4f, Friend("fox", -430, Pose.Hold, 1.4f, Feet, Spoonful), Rises(330, -250, 900)),
                View(Place.Bathroom, Mood.Day, 1.4f, WithBeard("mum", -330, Pose.Laugh, 1.3f), WithBeard("fox", 330, Pose.Shrug, 1.3f), Rises(-760, -330, 560), Rises(760, -330, 560, .5f)),
            }.Select(page => Later(Cover("page", Color.White, page))) }
        }.Fill());
        return scene;
    }

    /// <summary>
    /// The closing quiz: two pages and then ten questions, set inside an outer quiz that carries
    /// the counter and the ending. The questions use eight different words, the number Fox names on
    /// the first page; instructions and vinegar are asked twice, with other clues and pictures.
    /// </summary>
    public Node V9()
    {
        // Most questions need Fox on the ground at the same size, once waiting and once reacting.
        // With one helper the two differ just in pose and place, so that he doesn't seem to change
        // size when one replaces the other.
        static Node Fox(float x, Pose does, float size = 1.15f) => Friend("fox", x, does, size, Feet);
        // One node for each question, in the order of the questions. Nine of them are also named
        // by an Instead, which must get the very node that stands in the view. The last, pours, is
        // only placed in its view and stays there after the answer.
        Node takes = Fox(-560, Pose.Hush), starts = Fox(-560, Pose.Run).FacingRight(), lemon = Fox(-560, Pose.Think),
            flat = Fox(-560, Pose.Hold), reads = Fox(-560, Pose.Read), soup = Pic("soup", -480, -200, 480),
            mum = Friend("mum", -480, Pose.Stand, 1.2f, Feet), rumbles = Fox(-600, Pose.Ears), lost = Fox(-560, Pose.Shrug), pours = Fox(-560, Pose.PointUp);
        // The sponges on the first page make a pile of 3, 2 and 1, each row 130 higher. In the
        // question about eggs, the egg moves over the bowl from .1 to .6, drops until .9 and
        // leaves just as the second yolk comes, so these times must be changed together. In the
        // soup question the wrong thing to tap is a Friend in a pose and not a plain picture, so
        // it is built as a Spot, with an empty AsOne as its reaction.
        var segment = new C11_L19_V9 { isRepeat = true }.AsksOnPages(
            [
                ("fox proud", "It's clean! I've learnt eight words and used thirty sponges.", Page(Place.Kitchen,
                [
                    Friend("fox", -360, Pose.Hold, 1.5f, Feet, Sponge), Pic("🪣", 130, -210, 400), Pic("💦", 130, 60, 230),
                    .. Enumerable.Range(0, 3).SelectMany(row => SideBySide(3 - row, 220).Select(x => Pic(Sponge, 610 + x, -330 + row * 130, 240))),
                    Pic("✨", 60, 250, 260).Comes(.8f),
                ])),
                ("mei", "Then you may build a rocket. Read first!", View(Place.Kitchen, Mood.Day, 1.4f, Friend("mei", -480, Pose.Hold, 1.3f, Feet, "📘"), Pic("🚀", 100, 0, 600).Floating(), Fox(660, Pose.Cheer, 1.2f))),
            ],
            new QuestionPage("I took thirty of them. Three would have been enough!", "spoonful", View(Place.Kitchen, Mood.Day, 1.3f, takes,
                Spot("spoonful", 60, -110, 520, 520, Pic(Spoonful, 60, -110, 560), Rises(60, -130, 800), new Instead { of = takes }, Friend("fox", 60, Pose.Cheer, .8f, 60).Floating()), Other("instructions", Instructions, 700, -170, 420))).Or("vinegar", "foam"),
            new QuestionPage("Read them before you begin, not after.", "instructions", View(Place.Library, Mood.Day, 1.4f, starts,
                Other("foam", Foam, 690, -170, 420), Spot("instructions", 130, -20, 500, 680, Pic(Instructions, 130, -20, 700), new Instead { of = starts }, Fox(-520, Pose.Read), Pic(Instructions, 130, -20, 700).Wobbles(5, .1f)))).Or("vinegar", "spoonful"),
            new QuestionPage("Its brother is lemon juice: both are sour.", "vinegar", View(Place.Restaurant, Mood.Day, 1.3f, lemon,
                Spot("vinegar", 130, -150, 320, 500, Pic(Vinegar, 130, -150, 500), Pic(Vinegar, 130, -50, 700), new Instead { of = lemon }, Fox(-560, Pose.Mouth).Feels(Feeling.Sour)), Other("erupt", Erupt, 680, -120, 520))).Or("baking soda", "🍯"),
            new QuestionPage("It's a powder in a yellow box.", "baking soda", View(Place.Kitchen, Mood.Day, 1.6f, flat,
                Spot("baking soda", 60, -140, 540, 540, Pic(Soda, 60, -140, 580), Pic(Soda, 60, -140, 580), Rises(60, 220, 500), new Instead { of = flat }, Fox(-560, Pose.Sneeze)), Other("flour", "🧂", 720, -200, 380))).Or("vinegar", "instructions"),
            new QuestionPage("The recipe says two eggs, but only one is in the bowl. What now?", "add", View(Place.Kitchen, Mood.Evening, 1.4f, reads,
                Other("eat", "🍳", 720, -220, 380),
                Spot("add", 100, -60, 560, 580, Pic(Add, 100, -60, 600), new Instead { of = reads }, Pic("🥚", 100, 200, 230).Moves(-480, 200, .1f, .5f).Moves(-480, -180, .6f, .3f).Leaves(.9f),
                    Pic("plain-bowl", -500, -250, 400), Yolk(-560, -184, 150), Yolk(-430, -184, 150).Comes(.9f), Fox(200, Pose.Clap)))).Or("stir", "erupt"),
            new QuestionPage("Take a long spoon and make the soup dance.", "stir", View(Place.Restaurant, Mood.Evening, 1.2f, soup,
                Spot("stir", 130, -60, 620, 680, Pic(Stir, 130, -60, 640), Friend("grandma", 180, Pose.Cook, 1.25f, Feet).AtIt(), new Instead { of = soup },
                    Pic("soup", -480, -200, 480).Turns(25, .1f, .4f).Turns(-25, .6f, .4f).Turns(0, 1.1f, .3f), Pic("🎵", -480, 200, 230).Comes(.2f)),
                Spot("sleep", 720, -240, 400, 280, Friend("🐈", 720, Pose.Sleep, 1.1f, Feet), AsOne()))).Or("add", "foam"),
            new QuestionPage("It carried Mum out into the garden.", "foam", View(Place.Garden, Mood.Day, 1.3f, mum,
                Spot("foam", 130, -80, 500, 620, Pic(Foam, 130, -80, 640), new Instead { of = mum }, Froth(-200, -300, 900),
                    Friend("mum", -200, Pose.SitOnTheGround, .85f, -60).Moves(100, -80, .2f, 2).Feels(Feeling.Laughs), Froth(-40, -400, 620)),
                Other("bus", "🚌", 690, -190, 420))).Or("vinegar", "spoonful"),
            new QuestionPage("The mountain is rumbling! What will it do next?", "erupt", View(Place.Island, Mood.Evening, 1.2f, rumbles,
                Spot("erupt", 160, -40, 640, 740, Pic(Erupt, 160, -60, 700), Pic(Erupt, 160, -20, 860), new Instead { of = rumbles }, Fox(-600, Pose.Cheer), Rises(-600, 330, 260, .3f)), Other("add", Add, 760, -190, 380))).Or(Sleeping, "stir"),
            new QuestionPage("Step one, step two, step three: where does it say that?", "instructions", View(Place.Classroom, Mood.Day, 1.5f, lost,
                Other("map", "🗺️", 700, -210, 400), Spot("instructions", 100, -20, 500, 680, Pic(Instructions, 100, -20, 700), Pic(Instructions, 100, -20, 700).Turns(360, .1f, .8f), new Instead { of = lost }, Fox(-560, Pose.Count)))).Or("vinegar", "spoonful"),
            new QuestionPage("It's sour, and I mustn't pour it in too fast!", "vinegar", View(Place.Kitchen, Mood.Day, 1.2f, pours, Mountain(-140, .7f),
                Spot("vinegar", 260, -170, 300, 460, Pic(Vinegar, 260, -170, 460), Pic(Opened, -140, 330, 330).Turned(180), Rises(-140, -60, 520, .6f)), Other("soap", Soap, 700, -230, 360))).Or("instructions", "erupt"));
        // The outer part, with the questions as its only segment. It needs a variable because the
        // scene and the counter must be given the same quiz.
        var quiz = new DragNextIntroTapQuizPart();
        // The view passed here is separate from the ten question views, and Ends adds the closing
        // line, spoken by Fox, to what WithCounter returns.
        return WithCounter(On(Place.Kitchen, Scene(quiz, segment)), quiz,
            View(Place.Kitchen, Mood.Day, 1.3f, Froth(0, -420, 900), Pic("🚀", 0, 100, 700).Turned(-45).Bobs(0, 100, .3f), Friend("mei", -640, Pose.Head, 1.2f, Feet).Feels(Feeling.Surprised),
                Fox(620, Pose.Read, 1.15f)))
            .Ends("fox", "Page one: \"Close the door.\" Mei! The door!");
    }
}
