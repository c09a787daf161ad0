/*
 * Builds a quiz of eight pages and the closing scene that follows it. V9 makes the pages, gives
 * them to a C9_L06_V9 part, and then adds a bathtub that fills as right answers come in. The
 * passengers and their seats come from crew by way of Aboard, which serves both the small bath
 * beside the quiz and the large one on the closing page. The other helpers make places to tap and
 * pictures in layers, where the order of the pieces decides what covers what.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// One more night of rain: eight friends are rescued, and each of them climbs into Bear's bathtub.
public sealed partial class C9_L06
{
    /// <summary>
    /// The index is the seat in the bath and also the turn in which a friend climbs in. Size evens
    /// out the pictures and is multiplied by the size of the whole crew. V9 counts to eight by
    /// itself and has eight numbers in comes, so a change of length must be made there too.
    /// </summary>
    static readonly (string Who, float Size)[] crew = [("fox", .34f), ("owl", .4f), ("bear", .34f), ("mouse", .6f), ("rabbit", .36f), ("panda", .32f), ("zarir", .34f), ("pip", .44f)];

    /// <summary>
    /// Two rows of four: i % 4 - 1.5 gives -1.5 to 1.5 seats from the middle, and the first four
    /// sit lower. Panda (i = 5) at size .9 gets x = -.5 * 130 * .9 = -58.5, y = 45 and scale .288.
    /// </summary>
    static Node Aboard(int i, float size) => Friend(crew[i].Who, (i % 4 - 1.5f) * 130 * size, Pose.Cheer, crew[i].Size * size, (i < 4 ? -60 : 50) * size);

    /// <summary>
    /// The friend stands between the hull and its front, so the front hides the legs. Both boat
    /// pictures need the same place and width, or the boat comes apart.
    /// </summary>
    static Node Afloat(string who, Pose pose, float x, float y, float size, Feeling feeling = Feeling.None) => AsOne(
        Pic("scenery/rowing boat", x, y, 620 * size).Floating(),
        Friend(who, x, pose, size, y - 90 * size).Feels(feeling),
        Pic("scenery/rowing boat front", x, y, 620 * size).Floating());

    // What is seen through a window of a room.
    static Node Window(string name, float x, Place place, Mood mood, Node waits, params Node[] found)
    {
        // Called twice, so that the window looks the same before and after. The mask is 60 smaller
        // than the frame each way, which leaves a border of 30 and cuts off wide pieces such as
        // the sea. The sill comes last, over the lower edge.
        Node Pane(params IEnumerable<Node> there) => AsOne(
            Box(x, 90, 500, 580, 26, "#FFFFFF", "#E6D9C4"),
            Group("window", x, 90, 440, 520, new Mask { Radius = 16 }, Landscape(new(place, mood), .6f), AsOne(there)),
            Box(x, -205, 540, 40, 16, "#FFFFFF", "#DCCDB4"));
        // The second pane is built from found alone, so whatever should stay in view must be given
        // again, as "flood" does with its sea and fish.
        return Spot(name, x, 90, 500, 580, Pane(waits), Pane(found));
    }

    /// <summary>
    /// For answers that change nothing when picked: it =&gt; it hands the picture back as it is.
    /// Cheese, bus, spoon and hat, all wrong, are made this way.
    /// </summary>
    static Node Choice(string name, Sprite picture, float x, float y = -230, float size = 300) => Spot(name, picture, x, y, size, it => it);

    /// <summary>
    /// Each question gets one try, since C9_L06_V9 goes on to the next page after a wrong tap too.
    /// Eight right ones at 125 points make 1000.
    /// </summary>
    public Node V9()
    {
        // A function, because the mouse is needed twice on one page: scared in the water, and as a
        // second node, happy, once the lifebelt is thrown.
        Node swimmer() => Friend("mouse", 520, Pose.Cheer, 1.5f, -330).Feels(Feeling.Scared);
        // These are kept in variables because each is placed on its page and also named by an
        // Instead, which must point to the very same node.
        Node drowning = swimmer(), waiting = Friend("rabbit", 540, Pose.Shout, .9f, 60).Feels(Feeling.Worried), alone = Friend("zarir", 480, Pose.Beg, 1.2f), clean = Friend("pip", 560, Pose.Toes, 1.25f);
        // The second text of each page is its right answer and must equal the name of one Spot,
        // Window or Choice on that page, so rename both together.
        var quiz = By(new C9_L06_V9(), () => AskOnPages(Place.River, "owl",
            new QuestionPage("There's a hole in the boat! Who is in trouble?", "trouble", Page(new Backdrop(Place.Forest, Mood.Rain),
                Water(-90),
                Spot("reader", -250, 0, 420, 500, Afloat("mei", Pose.Read, -250, -120, .85f)),
                Spot("trouble", 430, 0, 620, 640,
                    AsOne(Afloat("fox", Pose.Head, 430, -150, 1.15f, Feeling.Scared), Pic("💦", 640, 10, 260).Floating()),
                    Afloat("fox", Pose.Head, 430, -150, 1.15f, Feeling.Scared).Moves(0, -900, .1f, .7f),
                    AsOne(Friend("fox", 330, Pose.Sit, .85f, -130).Feels(Feeling.Shy), Pic("rubber-duck", 430, -150, 520).Floating()).Comes(.7f)))),
            new QuestionPage("Fish in the street! Which window shows a flood?", "flood", Page(Place.Bedroom,
                Window("snow", -330, Place.Street, Mood.Snow, Pic("⛄", 0, -60, 300)),
                Window("flood", 330, Place.Street, Mood.Rain,
                    AsOne(Flat("sea", 0, -190, 1960, 300, "#5CC4F0", 0), Pic("🐟", 60, -60, 150)),
                    Flat("sea", 0, -190, 1960, 300, "#5CC4F0", 0), Pic("🐟", 60, -60, 150).Grows(2.6f, .1f, .5f).Wobbles(7, .7f))).Bare(Furnishing.All | Furnishing.Window)),
            new QuestionPage("Too much breakfast! Who is stuck?", "stuck", Page(new Backdrop(Place.Forest),
                Spot("dancer", -260, -130, 320, 560, Friend("panda", -260, Pose.Dance, 1.1f)),
                Spot("stuck", 400, -60, 560, 720, Stuckbear(false), Stuckbear(true)))),
            new QuestionPage("Mouse can't swim! What do we throw?", "lifebelt", Page(Place.Sea,
                drowning,
                Water(-200),
                Choice("cheese", "🧀", -330, -190, 270),
                Spot("lifebelt", 30, -190, 330, 330, Pic(Lifebelt, 30, -190, 330),
                    new Instead { of = drowning },
                    swimmer().Feels(Feeling.Happy), Water(-200),
                    Pic(Lifebelt, 30, -190, 330).Moves(300, 330, .1f, .4f).Moves(520, -170, .5f, .4f)))),
            new QuestionPage("Rabbit is on the roof. Who comes to the rescue?", "rescue", Page(new Backdrop(Place.Street, Mood.Rain),
                Pic("🏠", 540, -150, 620), waiting, Water(-250),
                Choice("bus", "🚌", -330, -190, 340),
                Spot("rescue", 30, 270, 400, 330, Pic("🚁", 30, 270, 400),
                    new Instead { of = waiting },
                    AsOne(Pic("🚁", 0, 270, 400), Flat("rope", 0, 90, 12, 120, "#A9704A", 4), Friend("rabbit", 0, Pose.Cheer, .7f, -210).Feels(Feeling.Happy)).At(540, 130).Moves(100, 60, .5f, 1.1f)))),
            new QuestionPage("It's dark, and there's a storm. Who is safe and dry?", "safe", Page(new Backdrop(Place.CampSite, Mood.Night | Mood.Rain),
                Spot("wet", -270, -130, 360, 560, AsOne(Friend("dad", -270, Pose.Shrug, .95f).Feels(Feeling.Worried), Pic("🌧️", -270, 330, 330).Floating())),
                Spot("safe", 400, -100, 760, 600, AsOne(Pic("⛺", 400, -60, 900), Friend("panda", 400, Pose.Read, .75f, -330)),
                    Pic("⛺", 400, 0, 1150), Friend("panda", 400, Pose.SleepInBed, .62f, -330), Pic("💤", 560, 190, 200).Comes(.5f)))),
            new QuestionPage("Zarir is stuck in the mud. What can we pull with?", "rope", Page(Place.Hills,
                alone,
                Oval(480, -380, 760, 240, "#9A6A42", "#7A5438"),
                Choice("spoon", "🥄", -370),
                Spot("rope", "🪢", -20, -230, 330, it => it.Leaves(.1f),
                    new Instead { of = alone },
                    Stroke("M 0 0 Q 330 -50 660 30", 16, "#4B8FE0").At(-200, -130),
                    Friend("🐘", -300, Pose.Pull, 1),
                    Friend("zarir", 480, Pose.Fly, 1.2f).Moves(330, -210, .5f, .5f).Feels(Feeling.Surprised),
                    Oval(480, -380, 760, 240, "#9A6A42", "#7A5438")))),
            new QuestionPage("Two brothers who love mud. What are they?", "boots", Page(Place.Garden,
                clean,
                Oval(20, -375, 640, 190, "#9A6A42", "#7A5438"), AsOne(new[] { (-190f, -150f, 50f), (-230, -220, 36), (210, -140, 46), (250, -230, 34), (10, -30, 40) }.Select(at => Oval(at.Item1, at.Item2, at.Item3, at.Item3 * 1.2f, "#9A6A42", "#7A5438"))),
                Choice("hat", "🎩", -370),
                Spot("boots", "rubber-boots", 0, -230, 330, it => it.Leaves(.1f),
                    new Instead { of = clean },
                    Oval(330, -380, 860, 200, "#9A6A42", "#7A5438"),
                    AsOne(Friend("pip", 330, Pose.Jump, 1.25f, -300).Feels(Feeling.Laughs).Floating(), Pic("rubber-boots", 330, -215, 360).Floating()).Bobs(0, 60, .3f).Bobs(0, 60, 1),
                    Pic("💦", 40, -200, 260).Comes(.4f), Pic("💦", 620, -200, 260).Mirrored().Comes(.4f))))));
        // Eight right answers are worth as much as ten.
        int[] comes = [1, 2, 3, 5, 6, 7, 8, 10];
        // The back of the bath goes in before the crew, to lie behind them.
        quiz.Add(Pic(Bath, -685, -250, 540).Floating());
        // Reverse adds the upper row first, so the lower row covers it. The numbers in comes are
        // the points so far in hundreds, rounded down: the fourth right answer makes 500 points,
        // hence 5 for the mouse, and the eighth makes 1000, hence 10 for pip.
        quiz.Add(Group("crew", -685, -205, 0, 0, Enumerable.Range(0, 8).Reverse().Select(i => Named(crew[i].Who, Aboard(i, .9f)).With(answer: comes[i]))));
        // Added last, with the same place and width as the back, so that the crew sits in the bath
        // and not before it.
        quiz.Add(Pic($"{Bath} front", -685, -250, 540).Floating());
        // Get finds the part that By was given above. On the closing page the crew is twice as
        // large (1.8 against .9), the group glides from x = -700 to 80 at one height, and the
        // water comes last to cover the bottom of the bath.
        return WithCounter(quiz, quiz.Get<CardQuizPart>()!,
            Page(Place.River,
                new Confetti(),
                Group("ship", -700, -90, 0, 0,
                [
                    Pic(Bath, 0, -60, 1250).Floating(),
                    .. Enumerable.Range(0, 8).Reverse().Select(i => Aboard(i, 1.8f)),
                    Pic($"{Bath} front", 0, -60, 1250).Floating(),
                    Pic("tap", 510, 130, 230).Floating(),
                ]).Moves(80, -90, .1f, 3.2f),
                Water(-230))).Ends("bear", "All aboard! Fox, hands off the chain!");
    }

    // He has come down, and the tree is wide awake.
    static Node Stuckbear(bool isFree) => isFree
        ? AsOne(Pic("🌳", 400, 30, 900), Friend("bear", 400, Pose.Jump, 1.15f).Feels(Feeling.Happy))
        : Upstairs("bear", 400, 30, 900);
}
