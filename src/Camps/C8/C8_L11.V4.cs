/*
 * Builds a picture story of twenty named pages and eight questions, each of which is answered by
 * finding the right page. V4() puts the story together and hands it to AskedPages.Of with the
 * script C8_L11_V4; the small static helpers only make pictures for its pages and keep no state.
 * V8() in the same class draws with Ball, GlassMan, Kitchen and Sheet too, so a new size or colour
 * in one of these changes pictures in both quizzes.
 */
namespace Kestova.Camps;

// What the ball did that day, page by page.
public sealed partial class C8_L11
{
    /// <summary>
    /// Ball is a picture for Pic, but GlassMan goes to Friend in the place where other calls have a
    /// name such as "fox". Both are shared, so that the ball and the man look the same on all the
    /// pages of V4() and V8() that use them.
    /// </summary>
    const string Ball = "⚽", GlassMan = "👷🏻";

    /// <summary>
    /// Zip pairs each name with the x at the same index, so SideBySide has to get the number of
    /// names. Mouse and pip get size 1.2 and the others 1. The page "hands" sends five names, and
    /// five friends with two hands each make the ten hands of its line and its reply; with another
    /// number of names those words would be wrong. V8() has its own list of the same five.
    /// </summary>
    static Node[] WithHands(params string[] friends) =>
        [.. SideBySide(friends.Length, 330).Zip(friends).Select(f => Friend(f.Second, f.First, Pose.Cheer, f.Second is "mouse" or "pip" ? 1.2f : 1).Feels(Feeling.Effort))];


    // On the other foot there is only a red sock.
    static Node InOneBoot(float x) => Friend("grandpa", x, Pose.Shrug, 1.3f, -400).Feels(Feeling.Surprised).Dressed(otherShoe: "#F0353F");

    // A new pane, which shines.
    static Node Sheet(float x, float y, float width, float height) => AsOne(
        Box(x, y, width, height, 14, "#7CCBFA90", "#B9E8FF60").Edged(10, "#2E6EB3"),
        Cord(Color.White, 16, new(x - width * .32f, y - height * .2f), new(x - width * .26f, y + height * .25f)),
        Cord(Color.White, 10, new(x - width * .25f, y - height * .2f), new(x - width * .19f, y + height * .25f)));

    /// <summary>
    /// For a kitchen with nobody behind the table: the empty AsOne() fills that place, and all the
    /// pieces come after the table edge. The soup pages use it, with bowl, ball and splash as plain
    /// arguments.
    /// </summary>
    static Node Kitchen(params IEnumerable<IPiece?> with) => Kitchen(AsOne(), with);

    /// <summary>
    /// The order of the list matters: behind comes before the table edge, and the other pieces
    /// after it. Callers choose this form by putting the rest in brackets, as the cake page does
    /// with Grandma first and then [cake, ball]. Without the brackets the call would go to the
    /// other Kitchen, and Grandma would be listed after the edge, together with the cake.
    /// </summary>
    static Node Kitchen(Node behind, IEnumerable<IPiece?> with) => View(Place.Kitchen, 1.4f, 0, 100, [behind, TableEdge(-220, "#8FD3F5"), .. with]);

    /// <summary>
    /// Hole has no size of its own here, so it is scaled by size / 380: a pane of 380 gets it at 1,
    /// the pane of 620 on the page "window" at about 1.63. The whole pane has a shine instead,
    /// measured in parts of size: with size 100 it runs from 30 left of the middle to 5 left and 30
    /// higher.
    /// </summary>
    static Node Pane(float x, float y, float size, bool isBroken) => AsOne(
        Window(x, y, size, size, Box(0, 0, size, size, 0, "#8ED6FF", "#CDEFFF")),
        isBroken ? Hole(x, y).Sized(size / 380) : Cord(Color.White, 16, new(x - size * .3f, y), new(x - size * .05f, y + size * .3f)));

    /// <summary>
    /// A page is a name, a line, a view and a second view or null. Questions point to a page by its
    /// name, so rename both together. The eight replies carry no name and stand in the order of the
    /// questions: the fourth of each is about the banana skin. Times on a page belong together: the
    /// ball moves into the soup with .2 and .6, and the splash comes at their sum, .8; at the cake
    /// .3 and .5 give .8 again. Sixteen feet are two for each of players, so that line needs eight
    /// of them.
    /// </summary>
    public Node V4() => AskedPages.Of(new C8_L11_V4(), Place.LivingRoom,
        ("That day twenty things happened. I wrote them all down.", View(Place.LivingRoom, 1.3f, 0, 60, Friend("owl", 0, Pose.Write, 1.5f, -420))),
        [
            ("ball", "Jun kicked the ball.", View(Place.Garden, 1.4f, 200, 60, Kicks("jun", -330, 1.5f), Pic(Ball, 60, -260, 220).Moves(620, 260, .5f, 1)), null),
            ("apple", "An apple fell on Fox.",
                View(Place.Garden, 1.5f, -200, 60, Pic("🌳", 0, 240, 1150).Floating(), Friend("fox", 0, Pose.Head, 1.2f, -420).Feels(Feeling.Surprised),
                    Pic("🍎", 20, 480, 170).Moves(20, 170, .4f, .4f).Moves(330, -330, .9f, .6f)),
                null),
            ("bird", "The bird flew away.", View(Place.Garden, 1.5f, 300, -100, Near("bough", 560, 330, 900), Pic("🪺", 460, 190, 360), Pic("🐦", 250, 230, 330).Moves(-480, 130, .3f, 1.4f)), null),
            ("window", "The window broke.", View(Place.LivingRoom, 1.4f, 0, 60, Pane(160, 90, 620, true), Pic(Ball, 160, 90, 260).Floating().Grows(1.5f, .2f, .8f).Moves(-420, -200, .2f, .8f)).Bare(Furnishing.Window), null),
            ("soup", "The ball jumped into the soup.",
                Kitchen(Pic("🍜", 60, -90, 620), Pic(Ball, -640, 400, 220).Moves(60, 90, .2f, .6f), Pic("💦", 60, 330, 430).Comes(.8f)),
                Kitchen(Pic("🍜", 60, -90, 620), Pic(Ball, 60, 130, 260).Bobs(0, 200, .2f, .5f), Pic("💦", 60, 330, 430).Comes(.2f))),
            ("noodles", "Grandpa wore the noodles.", View(Place.LivingRoom, 1.6f, 0, 80, Noodly(0, Pose.Shrug, 1.5f, -660).Feels(Feeling.Surprised)),
                View(Place.Bathroom, 1.3f, 0, 60, Friend("grandpa", -100, Pose.Wash, 1.3f, -430), Pic("🫧", 130, 330, 260).Comes(.2f), Pic("🫧", -330, 300, 200).Comes(.5f)).Bare(Furnishing.Basin)),
            ("cat", "The cat hid in a boot.",
                View(Place.LivingRoom, 1.6f, 200, 60, Pic("🐱", -100, 190, 430), Pic("old-boot", 30, -220, 600)),
                View(Place.LivingRoom, 1.2f, 0, 40, InOneBoot(-230), AsOne(Pic("🐱", 170, 130, 310), Pic("old-boot", 240, -170, 430)).Bobs(0, 60, .1f, .25f).Bobs(0, 60, .7f, .25f).Moves(430, 0, .1f, 1.6f))),
            ("tulip", "One tulip had sixteen feet.",
                View(Place.Garden, 1.3f, 200, 60,
                    Group("feet", 0, -270, 1700, 200, [new Mask(), .. SideBySide(players.Length, 150).Zip(players).Select(f => Friend(f.Second, f.First, Pose.Stand, 1.25f, -85).Meant())]),
                    Near("bush", 0, 100, 1350), Pic("🌷", 0, 190, 740).Wobbles(5, .6f).Wobbles(5, 1.4f), Pic("👀", -430, 60, 170).Comes(1), Pic("👀", 420, 60, 170).Comes(1.4f)),
                View(Place.Garden, 1.2f, 0, 40, [.. SideBySide(players.Length, 225).Zip(players).Select(f => Friend(f.Second, f.First - 90, Pose.Run, .76f, -400).Walks(f.First - 10)), Pic("🌷", 0, -260, 280).Moves(-500, -260, .2f, 1)])),
            ("bell", "The bell rang by itself.", View(Place.SchoolYard, 1.4f, 0, 60, Pic(Rang, 0, 130, 720).Wobbles(16, .1f).Wobbles(16, .9f), Pic(Ball, 230, -20, 200).Moves(760, -300, .2f, .8f)), null),
            ("phone", "Mum phoned for new glass.",
                View(Place.LivingRoom, 1.5f, 0, 60, Friend("mum", -260, Pose.Phone, 1.5f, -560), Pane(460, 90, 420, true)),
                View(Place.Street, 1.1f, 0, 20, [Flat("front", 0, 160, 1720, 980, "#FFE0B0", 0), Flat("foot", 0, -330, 1760, 70, "#C9A27A", 0), .. SideBySide(3, 540).Select(x => Pane(x, 110, 360, true).Trembles(.2f)), Friend("mum", -270, Pose.Phone, .95f, -420)])),
            ("cake", "The second ball landed in the cake.",
                Kitchen(Pic("🎂", 60, -30, 600), Pic(Ball, -640, 420, 220).Moves(60, 190, .3f, .5f), Pic("💥", 60, 300, 330).Comes(.8f).Leaves(1.5f)),
                Kitchen(Friend("grandma", -190, Pose.Hold, 1.2f, -470, "🔪").Feels(Feeling.Surprised), [Pic("🍰", 190, -90, 430), Pic(Ball, 170, -20, 200).Comes(.3f)])),
            ("hat", "Grandma lost her hat.", View(Place.Garden, 1.4f, 0, 60, Friend("grandma", -200, Pose.Head, 1.4f, -480).Feels(Feeling.Surprised), Pic("👒", -120, 330, 330).Moves(560, 300, .2f, 1.2f).Turns(200, .2f, 1.2f)), null),
            ("dog", "The dog found it.", View(Place.Garden, 1.5f, -200, 60, Friend("🐕", 0, Pose.Cheer, 1.6f, -420, wears: "👒")), null),
            ("bike", "A man came by bike.", View(Place.Street, 1.3f, 0, 60, Friend(GlassMan, -190, Pose.RideABike, 1.02f, -420).FacingRight().Walks(190)), null),
            ("glass", "He carried the new glass on his head.", View(Place.Street, 1.2f, 150, 60, Friend(GlassMan, 0, Pose.Head, .82f, -400), Sheet(0, 235, 820, 400).Wobbles(4, .3f).Wobbles(4, 1)), null),
            ("bee", "A bee sat on his nose.",
                View(Place.Garden, 1.9f, 0, 80, Friend(GlassMan, 0, Pose.Shoulders, 1.65f, -780).Feels(Feeling.Surprised).OnFace(Pic("🐝", 0, 0, 0), .1f, .34f)),
                View(Place.Garden, 1.6f, 0, 80, Friend(GlassMan, -200, Pose.Sneeze, 1.45f, -620), Pic("🐝", 130, 60, 260).Moves(640, 330, .4f, .8f))),
            ("banana", "And there was a banana skin!",
                View(Place.Garden, 1.5f, 0, 60, Friend(GlassMan, -400, Pose.Head, .82f, -400).FacingRight(), Sheet(-400, 235, 620, 400), Pic("banana-skin", 430, -230, 460)),
                View(Place.Garden, 1.5f, 0, 60, Friend(GlassMan, 0, Pose.Fall, 1.1f, -400).Feels(Feeling.Surprised).Meant(), Sheet(560, 220, 520, 400).Turned(24))),
            ("hands", "Ten hands caught the glass.",
                Page(Place.Garden, [.. WithHands("bear", "fox", "jun", "zarir", "panda"), Sheet(0, 60, 1640, 560).Meant()]),
                null),
            ("tea", "Everybody drank tea.", Page(Place.Garden, Friend("grandpa", -580, Pose.Drink, 1, holds: "☕"), Friend("fox", 0, Pose.Drink, 1, holds: "☕"), Friend("grandma", 580, Pose.Drink, 1, holds: "☕")), null),
            ("moon", "And the moon saw it all.", View(Place.Garden, Mood.Night, 1.3f, 0, 60, Pic("🌕", 0, 160, 640), Pic("👀", 0, 200, 330).Comes(.5f)), null),
        ],
        ("Splash! Where did the ball land first?", "soup", "It was hot."),
        ("She heard the crash, and now somebody has only one boot.", "cat", "She says meow."),
        ("Eight friends hid behind it, and it was very thin.", "tulip", "It grows in the garden."),
        ("The man was careful, but he didn't look down.", "banana", "It's yellow, and it lies on the grass."),
        ("It tickled the man. \"Not now, please!\"", "bee", "It makes honey."),
        ("Thank you, friends! The new glass didn't break.", "hands", "You have two of them."),
        ("Grandma cut it, and there was a ball in it.", "cake", "It was sweet."),
        ("\"One window, please. No, three!\"", "phone", "Ring, ring!"))
        .RightReplies("It jumped into the soup, and out again.", "The cat likes the boot, and she isn't coming out.", "Eight friends ran away, and so did the tulip.", "It was a banana skin. Look out, the glass!",
            "Achoo! Goodbye, bee!", "Ten hands caught it. Well done!", "There was a ball in the cake. Who wants this piece?", "Mum phoned the glass shop, and they were very happy.");
}
