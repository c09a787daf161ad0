/*
 * Builds the closing part, ten questions with Grandma as host while a cake grows. A row of the
 * table holds the line, the name of the right answer, the page, the spots to choose from and
 * further pictures. AskOnPages makes the questions from the rows, and Closing wraps them and
 * returns the scene. Only then can the scene be changed: the growing cake is moved and gets one
 * more piece, the sandwich from Fox's drawer, which Grandma's last line asks about.
 */
namespace Kestova.Camps;

// Grandma goes through the house and the garden, and with each right answer her cake grows.
public sealed partial class C4_L13
{
    /// <summary>
    /// Shows somebody through an open door. The group has the same middle and size as the doorway,
    /// and its mask cuts off what sticks out. Inside the group 0 is the middle of the door, so x is
    /// given only once. The feet at -310 are 10 above the lower edge, which is at -320.
    /// </summary>
    static Node AtTheDoor(string who, float x, Sprite holds) =>
        AsOne(Doorway(x, -60, 300, 640, Mood.Day), Group("outside", x, -60, 300, 640, new Mask(), Friend(who, 0, Pose.Hold, .8f, -310, holds)));

    /// <summary>
    /// The answer in a row must be the name of one of its spots. After its numbers a spot takes the
    /// picture to choose, then the pieces that follow a right answer; where that picture needs two
    /// drawings, as the mouse on its sponge, AsOne ties them. Wrong choices may be half right: at
    /// the first question Fox is outside but has a ball, and Bear has a cake but is inside. An
    /// empty last list means that the row adds no further pictures.
    /// </summary>
    public Node V8()
    {
        // Shown and spoken from one constant, so that text and voice can't differ.
        const string line = "I'm here! Now tell me everything.";
        // These two stand on a page and are later replaced, so they are held in variables: Instead
        // must be given the very node that was put into the View. What comes for them has the same
        // x, -350, so Pip throws and Jun claps on the spot where they stood.
        Node pip = Friend("pip", -350, Pose.Hold, 1.2f, -460, "🍌"), jun = Friend("jun", -350, Pose.Think, 1.2f, -440);
        (string Line, string Answer, Node Where, Node[] Spots, Sprite[] Others)[] asked =
        [
            ("Who is outside with a cake?", "outside", View(Place.LivingRoom, 1.3f, 100, 20),
            [
                Spot("outside", 430, -40, 350, 700, AtTheDoor("grandma", 430, "🎂"), Friend("grandma", 430, Pose.Hold, 1.2f, -440, "🎂").Feels(Feeling.Happy), Pic("💛", 640, 300, 170).Comes(.3f)),
                Spot("fox", 80, -40, 350, 700, AtTheDoor("fox", 80, "⚽")),
                Spot("bear", -270, -40, 350, 700, Friend("bear", -270, Pose.Hold, .85f, -390, "🎂")),
                Spot("pip", 780, -40, 350, 700, Friend("pip", 780, Pose.Hold, .85f, -390, "⚽")),
            ], []),
            ("Pull it open! The socks are in it.", "drawer", View(Place.Bedroom, 1.4f, 100, 20),
            [
                Spot("drawer", 330, -20, 640, 700, Pic("shut chest", 330, -20, 760),
                    Pic(Chest, 330, -20, 760),
                    Pic("🧦", 210, 50, 220).Moves(70, 330, .3f, .4f).Turns(60, .3f, 1),
                    Pic("🧦", 450, 50, 220).Moves(760, 290, .5f, .4f).Turns(-60, .5f, 1),
                    Pic("🐁", 330, 70, 250).Comes(.4f),
                    Pic(DrawerFront, 330, -20, 760)),
                Other("bin", "🗑️", -230, -200, 400),
                Other("basket", "🧺", 810, -220, 370),
            ], ["🪑"]),
            ("Honey everywhere! Who is wiping the table?", "wipe", View(Place.Kitchen, 1.4f, 0, 160, Table(260, -400, 1220, 250, "#8FD3F5"), Pic(Honey, 330, -130, 330).Floating()),
            [
                Spot("wipe", 0, 10, 330, 400,
                    AsOne(Stretched("🧽", 0, -110, 330, 150), Friend("mouse", 0, Pose.Stand, .85f, -70)),
                    Group("slides", -40, -120, 0, 0, Stretched("🧽", 0, 20, 330, 150), Friend("mouse", 0, Pose.Cheer, .85f, 60).Feels(Feeling.Laughs)).Moves(330, -120, .1f, .7f),
                    Pic("✨", 60, -60, 210).Comes(.7f), Pic("🫧", 130, 200, 190).Comes(.5f)),
                Spot("eat", -330, -60, 260, 420, Friend("bear", -370, Pose.Eat, 1, -420, "🍯"), Friend("bear", -370, Pose.Eat, 1, -420, "🍯")),
                Spot("sleep", 680, 0, 330, 330, Friend("🐈", 680, Pose.Sleep, .9f, -140), Friend("🐈", 680, Pose.Sleep, .9f, -140)),
            ], []),
            ("They are red and yellow, and they come from the tree.", "leaves", Page(Place.Garden, Pic("autumn tree", 160, 200, 1000).Floating(), Friend("fox", -370, Pose.Stand, 1.05f, -400)),
            [
                Spot("leaves", 480, -260, 400, 340, Heap(480, -240, 440),
                    Heap(480, -330, 640),
                    Friend("grandma", 480, Pose.Cheer, 1.1f, -360).Feels(Feeling.Laughs),
                    Heap(480, -420, 760),
                    AsOne(Enumerable.Range(0, 9).Select(i => Pic(i % 2 == 0 ? Leaves : "🍁", 480, -150, 150).Moves(90 + i * 100, 200 + i * 83 % 240, .05f, .6f).Turns(i * 60, .05f, 1)))),
                Other("pumpkin", "🎃", -230, -270, 230),
            ], ["🍄", "🌻"]),
            ("Goodbye, old banana! Where does it go?", "bin", View(Place.Kitchen, 1.4f, 0, 60, pip),
            [
                Spot("bin", 230, -150, 400, 420, Pic("🗑️", 230, -150, 430),
                    new Instead { of = pip },
                    Friend("pip", -350, Pose.Throw, 1.2f, -460).FacingRight().Does(Pose.Wave, 1),
                    Pic("banana-skin", -350, 0, 250).Moves(-80, 330, .1f, .3f).Moves(230, 130, .4f, .3f).Turns(-300, .1f, .6f),
                    Pic("🗑️", 230, -110, 540).Wobbles(8, .7f),
                    Pic("🪰", 330, 260, 120).Comes(.8f).Moves(430, 330, .9f, .6f), Pic("🪰", 120, 290, 110).Comes(.8f).Moves(60, 390, .9f, .6f)),
                Other("schoolbag", "🎒", 740, -190, 340),
            ], ["drawer", "🧺"]),
            ("Where can the kite fly? Outside, but not near the cars!", "outside", View(Place.LivingRoom, 1.3f, 0, 20, jun),
            [
                Spot("outside", 440, -130, 700, 460, Pic("photo of the Garden", 440, -130, 640),
                    new Instead { of = jun },
                    Friend("jun", -350, Pose.Clap, 1.2f, -440),
                    Doorway(440, 40, 640, 860, Mood.Day, Friend("grandma", -90, Pose.Run, .8f, -390).FacingRight().Feels(Feeling.Laughs), Pic("🪁", 120, 230, 330).Wobbles(10, .2f).Wobbles(10, 1))),
            ], ["photo of the Kitchen", "photo of the Street"]),
            ("He's black and white, and he's sleeping in the leaves.", "panda", Page(Place.Garden, Mood.Evening),
            [
                Spot("panda", "panda in the leaves", 470, -180, 440,
                    Friend("grandma", 820, Pose.Clap, 1.05f, -430), Friend("panda", 400, Pose.Cheer, 1.25f, -330).Feels(Feeling.Happy), Heap(470, -330, 900), Pic("💛", 620, 300, 180).Comes(.4f)),
            ], ["fox in the leaves", "bear in the leaves", "rabbit in the leaves"]),
            ("You put them on before your shoes.", "socks", View(Place.Room, 1.4f, 0, 40, Pic("👟", 140, -270, 330).Mirrored(), Pic("👟", 470, -270, 330).Mirrored(), Cord("#FFFFFF", 10, new(-1000, 400), new(330, 350), new(1000, 400))).Bare(),
            [
                Spot("socks", 330, 170, 480, 420, Pic("🧦", 330, 150, 460),
                    Pic("🧦", 330, 150, 460).Floating().Moves(310, -90, .2f, .5f).Sounds("fx:bounce", .7f).Wobbles(12, .9f).Wobbles(12, 1.5f),
                    Pic("🎵", 640, 160, 190).Comes(.8f), Pic("🎶", 20, 170, 190).Comes(1)),
                Other("hat", "🧢", -380, 210, 320),
                Other("gloves", "🧤", -20, 200, 320),
                Other("scarf", "🧣", 720, 190, 320),
            ], []),
            ("Swish, swish! Fox sweeps with it.", "broom", Page(Place.Garden, Mood.Night, Friend("fox", -200, Pose.Shrug, 1.1f, -410)),
            [
                Spot("broom", 350, -120, 360, 500, Pic("🧹", 350, -120, 560),
                    Pic("🌕", 350, 130, 600),
                    Group("flies", 350, -120, 0, 0, Friend("grandma", 0, Pose.RideAHorse, .85f, -90, "🧹").Feels(Feeling.Laughs)).Moves(350, -20, .1f, .7f).Wobbles(5, .9f)),
                Other("sponge", "🧽", 780, -240, 260),
            ], ["🪣", "🧺"]),
            ("It's raining! Let's eat the cake inside, in the kitchen.", "inside", View(Place.LivingRoom, Mood.Rain, 1.15f, -60, 0),
            [
                Other("garden", "photo of the Garden", -110, 190, 510).Stays(),
                Other("street", "photo of the Street", 450, -165, 510).Stays(),
                Other("bathroom", "photo of the Bathroom", 450, 190, 510).Stays(),
                Spot("inside", -110, -165, 510, 340,
                    Pic("photo of the Kitchen", -110, -165, 510), Landscape(new(Place.Kitchen) { Without = Furnishing.Table }, 1.15f, -60, 0),
                    Friend("grandma", -190, Pose.Drink, 1.05f, -330, "☕"), Friend("pip", 330, Pose.Drink, 1, -330, "☕"),
                    Table(60, -420, 700, 230, "#FF9DB5"), Pic("🫖", 60, -90, 230), Pic("💛", 80, 290, 170).Comes(.4f)).Stays(),
            ], []),
        ];

        // The nodes in asked are made once, before this line; the function given to By only turns
        // them into question pages. With adds the spots to the page, and Or the further pictures.
        // Spots come later than the page's own pieces and so lie over them.
        var scene = Closing(By(new C4_L13_V8 { initStr = line, initClip = Spoken(line) },
            () => AskOnPages(Place.LivingRoom, "grandma", [.. asked.Select(a => new QuestionPage(a.Line, a.Answer, a.Where.With(a.Spots)).Or(a.Others))])), Grows.Cake);
        // The piece is looked up by its name when this runs, so the compiler won't notice if that
        // name changes elsewhere.
        scene["growing"].Sized(1.2f).Position = new(-750, -400);
        // The sandwich carries GrownPiece.End as its answer, which ties it to the end of the
        // growing. Its picture is painted in Paint() under this very name. Without it the last
        // line would ask about something that nobody sees.
        scene["growing"].Add(Pic("walking sandwich", 205, 60, 130).With(answer: GrownPiece.End));
        return scene.Ends("grandma", "What a clean house! … And whose sandwich is that?");
    }
}
