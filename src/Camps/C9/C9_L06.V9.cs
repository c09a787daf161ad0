/*
 * Builds a quiz of eight painted question pages, then a closing page on which eight friends sail
 * by in Bear's bathtub. V9 puts the pages together from the small helpers above it and from others
 * of the class, such as Winched, Belted and Doorway. Nodes listed later are painted over earlier
 * ones, so the order of a list decides who sits in a boat and who stands before it. The crew table
 * is shared: Aboard reads it by index, both for the small tub that stands beside the questions and
 * for the large one at the end.
 */
namespace Kestova.Camps;

// One more night of rain: eight friends are rescued, and each of them climbs into Bear's bathtub.
public sealed partial class C9_L06
{
    /// <summary>
    /// The index is the seat: 0 to 3 make the low row in Aboard, 4 to 7 the high one. V9 also
    /// matches its answer numbers to the first seven seats by index, so moving a name here changes
    /// the number that friend gets. Pip, at index 7, is left out of the small tub and sits in the
    /// large one.
    /// </summary>
    static readonly (string Who, float Size)[] crew = [("fox", .34f), ("owl", .4f), ("bear", .34f), ("mouse", .6f), ("rabbit", .36f), ("panda", .32f), ("zarir", .34f), ("pip", .44f)];

    /// <summary>
    /// Four seats to a row, spread evenly about the middle: seat 5 has i % 4 = 1, so at size 1.8 it
    /// lies at x = -0.5 * 130 * 1.8 = -117 and y = 50 * 1.8 = 90. Seat 0 lies at -351 and -108.
    /// </summary>
    static Node Aboard(int i, float size) => Friend(crew[i].Who, (i % 4 - 1.5f) * 130 * size, Pose.Cheer, crew[i].Size * size, (i < 4 ? -60 : 50) * size);

    /// <summary>
    /// The friend comes between the boat and its front board, so the board hides the legs. All
    /// measures grow with size: at .85 the boat is 527 wide and the friend stands 76.5 below its
    /// middle.
    /// </summary>
    static Node Afloat(string who, Pose pose, float x, float y, float size, Feeling feeling = Feeling.None) => AsOne(
        Pic("scenery/rowing boat", x, y, 620 * size).Floating(),
        Friend(who, x, pose, size, y - 90 * size).Feels(feeling),
        Pic("scenery/rowing boat front", x, y, 620 * size).Floating());

    // What is seen through a window of a room.
    static Node Pane(float x, Backdrop outside, params IEnumerable<Node> there) => Window(x, 90, 440, 520, [Landscape(outside, .6f), .. there]);

    /// <summary>
    /// The same window is built twice, first with what waits and then with what is found. With
    /// nothing in found, as for the snow and the rain, the second window shows the bare street.
    /// </summary>
    static Node Seen(string name, float x, Place place, Mood mood, Node waits, params Node[] found) =>
        Spot(name, x, 90, 500, 580, Pane(x, new(place, mood), waits), Pane(x, new(place, mood), found));

    static Node Choice(string name, Sprite picture, float x, float y = -230, float size = 300) => Spot(name, picture, x, y, size);

    /// <summary>
    /// The friend's coordinates count from the doorway and shrink with it: a y of -420 ends at -420
    /// * .8 - 70 = -406 on the page. That is why the friends in doors are given an x of 0.
    /// </summary>
    static Node Door(float x, Node who) => Doorway(x, who).Sized(.8f).At(x, -70);

    /// <summary>
    /// A question's second text has to be the name of a Spot on its own page, since that name is
    /// the answer. Seen and Choice make such Spots as well.
    /// </summary>
    public Node V9()
    {
        // These three are kept in variables because a page shows them and the Instead inside its
        // right Spot points at them. It has to be the very same node, so a second call of Friend
        // wouldn't do.
        Node waiting = Friend("rabbit", 540, Pose.Shout, .66f, -10).Feels(Feeling.Worried),
            swims = Friend("mouse", 680, Pose.Cheer, 1.3f, -480).Feels(Feeling.Scared),
            sunk = AsOne(Oval(690, -370, 460, 170, "#9A6A42", "#7A5438"), Friend("zarir", 690, Pose.Cheer, 1.1f, -370).InAHole(140).Feels(Feeling.Worried));
        var quiz = By(new C9_L06_V9(), () => AskOnPages(Place.River, "owl",
            new QuestionPage("Somebody has pulled the cork out of his boat! Who is in trouble?", "trouble", Page(Place.Forest, Mood.Rain,
                Water(-90),
                Spot("reader", -250, 0, 420, 500, Afloat("mei", Pose.Read, -250, -120, .85f)),
                Spot("trouble", 430, 0, 420, 500,
                    AsOne(Afloat("fox", Pose.Stand, 430, -120, .85f), Pic("cork", 540, -20, 120)),
                    Wreck(730, -190),
                    Near("swell", 700, -340, 700),
                    Friend("fox", 280, Pose.Cheer, .85f, -170).InAHole(130).Feels(Feeling.Happy), Pic("rubber-duck", 370, -160, 600).Floating()))).Or(Spot("singer", 0, 0, 420, 500, Afloat("pip", Pose.Sing, 0, -120, .85f))),
            new QuestionPage("Fish in the street! Which window shows a flood?", "flood", Page(Place.Bedroom,
                Flat("wall", 0, 172, 1960, 735, "#F7BBD3", 0),
                Seen("snow", -330, Place.Street, Mood.Snow, Pic("⛄", 0, -60, 300)),
                Seen("flood", 170, Place.Street, Mood.Rain,
                    AsOne(Flat("sea", 0, -190, 1960, 300, "#5CC4F0", 0), Pic("🐟", 0, -60, 150)),
                    Flat("sea", 0, -190, 1960, 300, "#5CC4F0", 0), Pic("🐟", 0, -60, 150).Grows(2.6f, .1f, .5f).Wobbles(7, .7f)),
                Seen("rain", 670, Place.Street, Mood.Rain, Pic("☂️", 0, -90, 260))).Bare(Furnishing.All | Furnishing.Window)),
            new QuestionPage("Too much breakfast! Who is stuck?", "stuck", Page(Place.Garden,
                Front(),
                Spot("asleep", -245, -70, 440, 660, Door(-245, Friend("panda", 0, Pose.SitOnTheGround, .95f, -420).Round(1).Feels(Feeling.Asleep))),
                Spot("worried", 205, -70, 440, 660, Door(205, Friend("rabbit", 0, Pose.Shoulders, .85f, -400).Round(1).Feels(Feeling.Worried))),
                Spot("stuck", 655, -70, 440, 660,
                    Door(655, Friend("bear", 0, Pose.Cheer, 1.2f, -400).Round(1).Feels(Feeling.Worried)),
                    // The door comes along.
                    Friend("bear", 430, Pose.Jump, 1.1f, -360).Round(1).Feels(Feeling.Happy), Pic("🚪", 800, -130, 560).Floating().Turned(40)))),
            new QuestionPage("Mouse can't swim! What do we throw?", "lifebelt", Page(Place.Sea,
                Water(-200),
                swims, Near("swell", 680, -410, 700),
                Choice("compass", "🧭", -350, -170), Choice("torch", "🔦", 290, -170),
                Spot("lifebelt", -30, -170, 310, 310, Pic(Lifebelt, -30, -170, 310),
                    new Instead { of = swims },
                    Friend("mouse", 520, Pose.Cheer, 1.6f, -480).Feels(Feeling.Scared).Leaves(.8f), Belted("mouse", 520, -230, 1.6f).Comes(.8f), Near("swell", 520, -410, 1100),
                    Pic(Lifebelt, -30, -170, 310).Moves(300, 330, .1f, .4f).Moves(520, -200, .5f, .3f).Leaves(.8f)),
                Near("swell", -120, -430, 900))),
            new QuestionPage("Rabbit is on the roof. What can stop in the air and rescue her?", "rescue", Page(Place.Street, Mood.Rain,
                Pic("🏠", 540, -190, 540), waiting, Choice("plane", "✈️", 215, 250, 260), Choice("rowing boat", "scenery/rowing boat", -330, -170, 330), Choice("sailing boat", "⛵", 60, -110, 330), Water(-230),
                Spot("rescue", -130, 250, 400, 330, Pic("🚁", -130, 250, 400),
                    new Instead { of = waiting },
                    Winched("rabbit", 540, 30, .75f).Moves(230, 60, .5f, 1.1f)))),
            new QuestionPage("It's dark, and there's a storm. Who is safe and dry?", "safe", Page(Place.CampSite, Mood.Night | Mood.Rain,
                Spot("wet", -270, -130, 360, 560, AsOne(Friend("dad", -270, Pose.Shrug, .66f).Feels(Feeling.Worried), Pic("🌧️", -270, 230, 290))),
                Spot("safe", 440, -100, 760, 600, Tent(440, -70, Friend("panda", 0, Pose.Read, .85f, -290)), Tent(440, -70, Friend("panda", -20, Pose.SleepInBed, .72f, -290))))).Or(Spot("wet, too", 0, -130, 360, 560, AsOne(Friend("zarir", 0, Pose.Shoulders, .9f).Feels(Feeling.Worried), Pic("🌧️", 0, 230, 290)))),
            new QuestionPage("Zarir is stuck in the mud. What can we pull him out with?", "rope", Page(Place.Hills,
                sunk, Choice("torch", "🔦", -330),
                Spot("rope", "🪢", 0, -230, 330, it => it.Leaves(.1f),
                    new Instead { of = sunk }, Oval(650, -360, 600, 230, "#9A6A42", "#7A5438"),
                    // He comes out at the third pull.
                    Friend("🐘", -200, Pose.Pull, 1.1f).AtIt(),
                    Rope(new(-15, -78), new(290, -215)), Friend("zarir", 560, Pose.Push, 1.3f, -340).AtIt().InAHole(140).Feels(Feeling.Effort)))).Or(Choice("compass", "🧭", 0)),
            new QuestionPage("Two brothers who love mud. What are they?", "boots", Page(Place.Garden,
                Choice("gloves", "🧤", -250, -170),
                Spot("boots", "rubber-boots", 80, -230, 330, it => it.Leaves(.1f),
                    Oval(330, -380, 860, 200, "#9A6A42", "#7A5438"),
                    AsOne(Friend("pip", 330, Pose.Jump, 1.25f, -300).Feels(Feeling.Laughs), Pic("rubber-boots", 350, -190, 430).Floating()).Bobs(0, 60, .3f).Bobs(0, 60, 1),
                    Pic("💦", 40, -200, 260).Comes(.4f), Pic("💦", 620, -200, 260).Mirrored().Comes(.4f)))).Or(Choice("socks", "🧦", 0))));
        // Eight right answers are worth as much as ten. Whoever is saved comes aboard with the next one, when the scene is over.
        int[] comes = [2, 3, 5, 6, 7, 8, 10];
        // The flood has left it a puddle.
        quiz.Add(Oval(-740, -335, 560, 120, "#8FD9F7", "#5CB8E8"));
        // The bath, the crew and the bath's front are added in this order, and the first and last
        // share place and width, so the friends look as if they sat inside.
        quiz.Add(Pic(Bath, -740, -255, 480));
        // Reversed, so that the high row (seats 6 to 4) is painted first and the low row comes
        // before it. The numbers in comes belong to seats 0 to 6, so it needs an entry for every
        // index of this range.
        quiz.Add(Group("crew", -740, -215, 0, 0, Enumerable.Range(0, 7).Reverse().Select(i => Named(crew[i].Who, Aboard(i, .8f)).With(answer: comes[i]))));
        quiz.Add(Pic($"{Bath} front", -740, -255, 480));
        // The last page takes all eight seats at size 1.8, more than twice the .8 of the small
        // tub. Chain and plug are listed after the bath's front, so they hang outside it, and
        // Water comes last and covers the ship's lower edge while it moves from -700 to 80.
        return WithCounter(quiz, quiz.Get<CardQuizPart>()!,
            Page(Place.River,
                new Confetti(),
                Group("ship", -700, -90, 0, 0,
                [
                    Pic(Bath, 0, -60, 1250),
                    .. Enumerable.Range(0, 8).Reverse().Select(i => Aboard(i, 1.8f)),
                    Pic($"{Bath} front", 0, -60, 1250),
                    Pic("tap", 510, 130, 230), Chain(new(-310, 30), new(-60, -60), 40, 34), Plug(-60, -65, 1.3f),
                ]).Moves(80, -90, .1f, 3.2f),
                Water(-230))).Ends("bear", "All aboard! Fox, hands off the chain!");
    }
}
