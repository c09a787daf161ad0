/*
 * Draws the story of the shared breakfast in V1 and the tricks with the food in V2, with a picture
 * of its own for each spoken line. Most pictures go through AtTable, which lists whoever sits
 * behind, then the long table, then what stands on it, so that the cloth hides the sitters' lower
 * halves. Small helpers such as InClass and InKitchen fix the place and the cloth and pass the
 * rest on. Plate, Crumbs, Dish and Dumplings measure from Top, so the food stays on the table when
 * that height changes. Mouse turns up in both stories and gets rounder as the first one goes on.
 */
namespace Kestova.Camps;

// Wherever somebody has breakfast, Mouse is nearer than they think.
public sealed partial class C5_L03
{
    /// <summary>
    /// The caller must give the height, because it depends on her place in the picture. Among those
    /// behind, at -330, her feet are 90 below the table top of -240 and the cloth hides them. Among
    /// the things on the table she is drawn in front of it.
    /// </summary>
    static Node Mouse(float x, Pose pose, float size, float y, Feeling feels = Feeling.Hungry) => Friend("mouse", x, pose, size, y).Feels(feels);

    /// <summary>Who sits at a long table, and what stands on it.</summary>
    static Node AtTable(Backdrop where, Color cloth, float zoom, float x, IEnumerable<Node> behind, params IEnumerable<IPiece?> on) =>
        View(where, zoom, x, 60, [.. behind, Views.LongTable(Top, cloth), .. on]);

    /// <summary>
    /// The params list lets callers write the things on the table one after another. It is passed
    /// to AtTable as it is, and its type allows nulls.
    /// </summary>
    static Node InClass(float zoom, float x, IEnumerable<Node> behind, params IEnumerable<IPiece?> on) => AtTable(new(Place.Classroom), "#BFE3FF", zoom, x, behind, on);

    /// <summary>
    /// The third number moves the view sideways. In V1 it goes from -200, with Fox at -430, to 200,
    /// with Panda at 430, so each speaker has the picture to himself.
    /// </summary>
    static Node InTheYard(float zoom, float x, IEnumerable<Node> behind, params IEnumerable<IPiece?> on) => AtTable(new(Place.SchoolYard), "#FFE08A", zoom, x, behind, on);

    static Node InTheLibrary(float zoom, float x, IEnumerable<Node> behind, params IEnumerable<IPiece?> on) => AtTable(new(Place.Library), "#BFE8A8", zoom, x, behind, on);

    /// <summary>A plate with a blue rim.</summary>
    static Node Plate(float x, float width = 360) => AsOne(
        Oval(x, Top - 62, width * 1.06f, width * .31f, "#2B244038"),
        Oval(x, Top - 44, width, width * .3f, "#FFFFFF", "#B9C7DB"),
        Oval(x, Top - 40, width * .9f, width * .26f, "#6FA8EC", "#8CBDF5"),
        Oval(x, Top - 42, width * .83f, width * .23f, "#FFFFFF", "#EAF0F8"),
        Oval(x, Top - 46, width * .6f, width * .15f, "#D5DEEA", "#F3F6FB"));

    /// <summary>All that is left of a breakfast.</summary>
    static Node Crumbs(float x, float width = 360) => AsOne(Plate(x, width), AsOne(new[] { (-.2f, 4), (-.06f, -12), (.05f, 10), (.19f, -4) }.Select(c => Oval(x + c.Item1 * width, Top - 42 + c.Item2, width * .09f, width * .06f, "#E9A85A", "#B9702F"))));

    /// <summary>Something to eat that lies on its plate.</summary>
    static Node Dish(Sprite food, float x, float size)
    {
        // So much of its picture is empty below it.
        var empty = food.Name switch { "🥟" => .17f, "pancake" => .25f, Tower => .06f, Waffle => .16f, "porridge" => .14f, "🍜" => .12f, _ => .07f };
        // The empty strip below the food is taken off, so that the food itself, not its frame,
        // touches the plate at Top - 58 = -298. A waffle of 580 has .16 empty: its centre is at
        // -298 + 580 * .34, about -101, its frame ends at -391, and the waffle starts 93 higher,
        // at -298. A new picture needs its own share in the switch above, or it gets .07 and may
        // hover or sink.
        return AsOne(Plate(x, size), Oval(x, Top - 50, size * .5f, size * .1f, "#4A2A1450"), Pic(food, x, Top - 58 + size * (.5f - empty), size).Floating());
    }

    /// <summary>
    /// The two at the back come first in the list, so the three in front overlap them. Each is .4
    /// of the width, with .17 of that empty below, and .2 - .068 gives the .13 that sets the front
    /// row on the plate at about Top - 58, as in Dish. For a width of 520 the back row is 88
    /// higher.
    /// </summary>
    static Node Dumplings(float x, float width) => AsOne([Plate(x, width),
        .. new[] { (-.14f, .17f), (.14f, .17f), (-.27f, 0), (0, 0), (.27f, 0) }.Select(at => Pic("🥟", x + at.Item1 * width, Top - 58 + (at.Item2 + .13f) * width, width * .4f).Floating())]);

    /// <summary>
    /// Each bracket is one step of the story, with one or two lines. Mouse's Round goes from .4 to
    /// .8 to 1.7, so the steps can't change places without making her thinner again. Her four
    /// spoons make a fan: Math.Abs(i * 2 - 3) gives 3, 1, 1, 3, so the outer ones are at 94 and the
    /// inner ones at 118, each turned 20 further than the last. The bowl is listed after them and
    /// hides their lower ends.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [("mei", "Good morning! Today we're having breakfast at school.", InClass(1.3f, 0, [Friend("mei", -60, Pose.Cheer, 1.45f, -480), Mouse(640, Pose.Hold, 1.1f, -330)],
            Plate(-560), Plate(-60), Plate(430)))],
        [("fox", "I have pancakes.", InTheYard(1.5f, -200, [Friend("fox", -430, Pose.Hold, 1.45f, -500).Feels(Feeling.Proud), Friend("panda", 560, Pose.Mouth, 1.35f, -470).Feels(Feeling.Hungry).Looks(-8)],
            Dish(Tower, 60, 520), Mouse(-800, Pose.Stand, .7f, -260))),
            ("panda", "And I have dumplings.", InTheYard(1.5f, 200, [Friend("panda", 430, Pose.Hold, 1.45f, -500).Feels(Feeling.Proud), Friend("fox", -560, Pose.Mouth, 1.35f, -470).Feels(Feeling.Hungry).Looks(8)],
                Dumplings(-70, 520), Mouse(800, Pose.Eat, .7f, -260, Feeling.Chews)))],
        [("fox", "Mmm! What is that? Can I try one?",
            InTheYard(1.7f, 0, [Friend("fox", -430, Pose.Point, 1.6f, -560).FacingRight().Feels(Feeling.Hungry), Friend("panda", 640, Pose.Stand, 1.45f, -500).Feels(Feeling.Happy).Looks(-8)], Dumplings(170, 430))),
            ("panda", "Yes, of course. Can I try a pancake?",
                InTheYard(1.4f, 100, [Friend("fox", -480, Pose.Hold, 1.35f, -450, "🥟").Feels(Feeling.Happy), Friend("panda", 430, Pose.Point, 1.35f, -450).Feels(Feeling.Hungry)], Dish(Tower, -30, 400)))],
        [("fox", "Dumplings are great! I want more!", InTheYard(1.8f, -100, [Friend("fox", 60, Pose.Eat, 1.75f, -640, "🥟").Feels(Feeling.Yummy)], Dish("🥟", 640, 330), Dish("🥟", -620, 330))),
            ("panda", "Pancakes are great! I want more, too!",
                InTheYard(1.7f, 100, [Friend("panda", -60, Pose.Eat, 1.75f, -640, Pancake).Feels(Feeling.Yummy)], Crumbs(-620), Mouse(640, Pose.Eat, .8f, -300, Feeling.Chews).Round(.4f)))],
        [("bear", "And who wants to try my porridge?", InTheLibrary(1.5f, -200, [Friend("bear", -430, Pose.Explain, 1.55f, -560)], Dish(Porridge, 330, 700))),
            ("fox", "We do! Where are the spoons?",
                InTheLibrary(1.4f, 0, [Friend("fox", -500, Pose.Shrug, 1.45f, -480).Feels(Feeling.Surprised), Friend("panda", 480, Pose.Shrug, 1.45f, -480).Feels(Feeling.Surprised)], Dish(Porridge, 0, 430)))],
        [("mouse", "Here they are! I have them all.", InClass(1.8f, 200, [], AsOne(Enumerable.Range(0, 4).Select(i => Pic("🥄", 360 + i * 80, 130 - Math.Abs(i * 2 - 3) * 12, 380).Turned(-15 - i * 20))), Pic("plain-bowl", 480, -120, 480).Floating(),
            Friend("mouse", -200, Pose.Hold, 1.35f, -350, "🥄").Round(.8f).Feels(Feeling.Laughs)))],
        [("mei", "It's nine o'clock! Time for lessons.", View(Place.Classroom, 1.4f, 0, 60, Friend("mei", -430, Pose.PointUp, 1.5f, -460).FacingRight(), Clock(9, 0, 330, 100, 560))),
            ("mouse", "I can't get up. I'm too full!", View(Place.Classroom, 1.4f, -100, 60, Friend("fox", -690, Pose.Pull, 1.15f, -420).AtIt().FacingRight().Feels(Feeling.Effort),
                Mouse(30, Pose.SitOnTheGround, 1.6f, -420, Feeling.Content).Round(1.7f), Friend("panda", 640, Pose.Push, 1.15f, -420).AtIt().Feels(Feeling.Effort)))]);

    /// <summary>
    /// When nobody is behind, as on the page where the pancake comes down, the list is empty and
    /// the table is simply drawn first.
    /// </summary>
    static Node InKitchen(float zoom, float x, IEnumerable<Node> behind, params IEnumerable<IPiece?> on) => AtTable(new(Place.Kitchen), "#FFB5A3", zoom, x, behind, on);

    static Node AtGrandmas(float zoom, float x, IEnumerable<Node> behind, params IEnumerable<IPiece?> on) => AtTable(new(Place.LivingRoom), "#DCCBFA", zoom, x, behind, on);

    /// <summary>
    /// Jun's waffle lies on this table for one line. The next line calls View directly, because a
    /// kite needs hills and no table.
    /// </summary>
    static Node InTheGarden(float zoom, float x, IEnumerable<Node> behind, params IEnumerable<IPiece?> on) => AtTable(new(Place.Garden), "#FFE08A", zoom, x, behind, on);

    static Node InTheForest(float zoom, float x, IEnumerable<Node> behind, params IEnumerable<IPiece?> on) => AtTable(new(Place.Forest), "#FF9F8A", zoom, x, behind, on);

    /// <summary>
    /// Each bracket first shows somebody with a breakfast and then what becomes of it with Mouse
    /// about. The pancake leaves the first picture upwards, to 400, and enters the next from 600,
    /// so it reads as one throw. The kite's string is a path, and paths count downwards: from -430,
    /// 200 it ends at 340, -140, close to where the tail begins at 330, -150. Tail, waffle and
    /// Mouse are one group, so they swing together.
    /// </summary>
    public Node V2() => PictureForEachLine.Story(
        [("panda", "Fox is throwing his pancake up high.", InKitchen(1.4f, 0, [Friend("fox", -60, Pose.Cheer, 1.2f, -480).Looks(0, -8)], Pic(Pancake, -60, 60, 430).Moves(-60, 400, .2f, .7f))),
            ("panda", "It's coming down on Mouse's head!", InKitchen(1.7f, 200, [], Mouse(60, Pose.Shrug, 1.35f, -330, Feeling.Surprised), Pic(Pancake, 60, 600, 520).Moves(60, 285, .1f, .4f)))],
        [("panda", "Dad is waiting for his toast.", InKitchen(1.5f, -100, [Friend("dad", -400, Pose.Beg, 1.25f, -480).FacingRight().Feels(Feeling.Hungry)], Toaster(330, -150, 640, Pic(Toast, 330, 60, 400)))),
            ("panda", "Hop! Now Mouse has the toast.", InKitchen(1.4f, 100, [Friend("dad", -600, Pose.Mouth, 1.3f, -500).FacingRight().Feels(Feeling.Surprised)],
                Toaster(60, -220, 560), AsOne(Pic(Toast, 480, 40, 430), Friend("mouse", 480, Pose.Cheer, .7f, 60).Feels(Feeling.Laughs).Meant()).Moves(60, 40, .1f, .8f)))],
        [("panda", "Grandma has a croissant for breakfast.", AtGrandmas(1.6f, 200, [Friend("grandma", -300, Pose.Hold, 1.6f, -560).Feels(Feeling.Happy)], Dish(Croissant, 400, 520))),
            ("panda", "Oh! Now Mouse has it!", AtGrandmas(1.4f, 0, [Friend("grandma", -600, Pose.Shrug, 1.35f, -500).Feels(Feeling.Surprised)],
                Mouse(280, Pose.Eat, 1.35f, -330, Feeling.Chews).Gets(Croissant, .1f), Crumbs(700)))],
        [("panda", "Jun has a waffle for breakfast.", InTheGarden(1.6f, -100, [Friend("jun", 330, Pose.Hold, 1.65f, -580).Feels(Feeling.Happy)], Dish(Waffle, -380, 580))),
            ("panda", "Now it's a kite. Hold on, Mouse!", View(Place.Hills, 1.3f, 100, -60, Stroke("M 0 0 Q 380 420 770 340", 9, "#FFFFFF").At(-430, 200), Friend("jun", -620, Pose.PointUp, 1.25f, -440).FacingRight().Feels(Feeling.Laughs),
                AsOne(Stroke("M 0 0 Q 90 60 0 120 T 0 240", 14, "#F2705C").At(330, -150), Pic(Squares, 330, 170, 480).Turned(45), Friend("mouse", 330, Pose.Cheer, .8f, 20).Feels(Feeling.Laughs).Floating().Meant()).Turns(5, .2f, .7f).Turns(-5, 1, .7f)))],
        [("panda", "And Bear has porridge for breakfast.", InTheForest(1.5f, 100, [Friend("bear", -380, Pose.Eat, 1.5f, -520, Porridge).Feels(Feeling.Yummy)], Dish(Porridge, 400, 560))),
            ("panda", "One bowl? No, three! And one has legs.", InTheForest(1.3f, 0, [Friend("bear", -560, Pose.Explain, 1.4f, -500).Feels(Feeling.Surprised)], Dish(Porridge, -100, 380), Dish(Porridge, 280, 380),
                AsOne(Friend("mouse", 680, Pose.Walk, .95f, -350), Pic(Porridge, 680, 90, 400)).Bobs(0, 20, .3f, .3f)))]);
}
