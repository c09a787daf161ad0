/*
 * Asks ten riddles about breakfast, each with dishes to choose from, and ends with a cake. A page
 * is built by Asked, with a table and perhaps a guest, or by Picnic, with a rug. Served puts the
 * dishes on it as spots with a name, and the page's answer must be one of those names. Only the
 * right dish is given pictures for when it is found, and there Mouse or a guest does something
 * with it. V8 makes the guests first, because the picture and the spot that replaces a guest must
 * speak of the same node.
 */
namespace Kestova.Camps;

// Everybody dreams of breakfast. When it comes, Mouse comes with it.
public sealed partial class C5_L03
{
    /// <summary>
    /// The height of the table top, with up as positive. Tables, plates, food and guests are set
    /// from it, but many friends and flying things have fixed heights, so a new value means looking
    /// through the scenes as well. A picnic has no table: its rug reaches from -480 to -220, so a
    /// plate at Top - 44 = -284 still lies on it.
    /// </summary>
    const float Top = -240;

    /// <summary>
    /// The spot is a square around the food: with a size of 380 its centre is at -240 + 152 = -88.
    /// Without found pictures the same dish is shown again, so nothing changes. With them the dish
    /// is not added, so the caller must put in a plate or a dish if one is to stay. The list is
    /// looked at here and then handed on, so it must bear being read more than once.
    /// </summary>
    static Node Served(string name, Sprite look, float x, float size = 380, params IEnumerable<IPiece?> found) =>
        Spot(name, x, Top + size * .4f, size, size, Dish(look, x, size), found.Any() ? found : [Dish(look, x, size)]);

    /// <summary>
    /// The guest may be null, as on both pages at a table where toast is the answer. Here he comes
    /// after the table in the list, the other way round from AtTable, so it is InAHole in Guest
    /// that has to make him look seated behind it.
    /// </summary>
    static Node Asked(Backdrop where, Color cloth, Node? guest, params IEnumerable<IPiece?> on) => View(where, 1.5f, 0, 60, [Views.LongTable(Top, cloth), guest, .. on]);

    /// <summary>Breakfast on a rug in the grass, or in the sand.</summary>
    static Node Picnic(Backdrop where, Color cloth, params IEnumerable<IPiece?> on) => View(where, 1.5f, 0, 60,
    [
        Cut("M -900 150 L -760 -110 L 760 -110 L 900 150 Z", 22, cloth.Lighter(.3f), cloth).At(0, -330),
        Cut("M -845 90 L -815 40 L 815 40 L 845 90 Z", 0, "#FFFFFFA0").At(0, -330),
        .. on,
    ]);

    /// <summary>Noughts and crosses with berries: three strawberries lie in a line.</summary>
    static Node Game(float x, float y, float step) => AsOne(new[] { (0, 0, "🍓"), (1, 0, "🫐"), (-1, 1, "🍓"), (1, 1, "🫐"), (1, -1, "🍓") }.Select((b, i) => Pic(b.Item3, x + b.Item1 * step, y + b.Item2 * step, step * .78f).Comes(.1f + i * .2f)));

    /// <summary>Sits behind the table.</summary>
    static Node Guest(string who, float x, Pose pose, Feeling feels, Sprite? holds = null)
    {
        // His base is 27 above the table top, and the hole cuts him off there.
        var guest = Friend(who, x, pose, 1.42f, Top + 27, holds).Feels(feels).InAHole(140).Meant();
        // Guests on the left turn round to face the food: Fox at -600 does, and Owl at 640 stays
        // as drawn.
        return x < 0 ? guest.FacingRight() : guest;
    }

    public Node V8()
    {
        const string red = "#FF9F8A", blue = "#BFE3FF", yellow = "#FFE08A", green = "#BFE8A8", violet = "#DCCBFA";
        // Each guest is used on one page, and there twice: once in the picture and once in
        // Instead, which names the very node that the new pose replaces. A second call to Guest
        // would make another node, and Instead would point at one that is not in the picture.
        Node fox = Guest("fox", -600, Pose.Beg, Feeling.Hungry), bear = Guest("bear", -600, Pose.Beg, Feeling.Hungry),
            owl = Guest("owl", 640, Pose.Beg, Feeling.Hungry), panda = Guest("panda", 640, Pose.Beg, Feeling.Hungry),
            jun = Guest("jun", -600, Pose.Count, Feeling.Hungry);
        // A page holds the riddle, the answer, the picture with three dishes, the reply, and in Or
        // a fourth dish at 0. Name and look are separate, so a pancake may be a single one or a
        // tower and still count as "pancake". In the game on the waffle the berries come .2 apart,
        // and the strawberry that completes the line from upper left to lower right comes last, at
        // .9.
        var quiz = AskOnPages(Place.Classroom, "mouse",
            new QuestionPage("Fox throws it up and catches it in his pan.", "pancake", Asked(new(Place.Kitchen), red, fox, Served("croissant", Croissant, -120), Served("waffle", Waffle, 750, 340),
                Served("pancake", Pancake, 320, 430, new Instead { of = fox }, Guest("fox", -600, Pose.Shrug, Feeling.Surprised), Plate(320, 430),
                    Pic(Pancake, -600, 700, 480).Moves(-600, 370, .1f, .4f))), "Flip! Now it's Fox's hat.").Or(Served("noodles", "🍜", 0)),
            new QuestionPage("It looks like the moon.", "croissant", Picnic(new(Place.Night), violet, Served("toast", Toast, -560, 430), Served("noodles", "🍜", 620, 430),
                Served("croissant", Croissant, 20, 480, Plate(20, 480), AsOne(Friend("owl", 20, Pose.Fly, .9f, -110).Meant(), Pic(Croissant, 20, -60, 280).Turned(-38)).Moves(0, 70, .1f, 1.2f))), "Owl is flying away with the moon!").Or(Served("waffle", Waffle, 0)),
            new QuestionPage("It looks like a window, but we eat it.", "waffle", Picnic(new(Place.Garden), yellow, Served("dumpling", "🥟", -680, 400), Served("pancake", Tower, -230, 400),
                Served("waffle", Waffle, 560, 500, Friend("mouse", 190, Pose.Cheer, .9f, -350).Feels(Feeling.Laughs), Pic(Squares, 600, 0, 620).Floating(), Game(600, 0, 178))), "Three strawberries! I win.").Or(Served("croissant", Croissant, 0)),
            new QuestionPage("It's white and soft, and Mouse can swim in it.", "porridge", Picnic(new(Place.Beach), blue, Served("croissant", Croissant, 60, 430), Served("toast", Toast, 640, 430),
                Served("porridge", Porridge, -560, 480, Friend("mouse", -560, Pose.Cheer, .95f, -90).Wears(Clothes.Bathing).Feels(Feeling.Laughs),
                    Pic(Porridge, -560, -110, 620).Floating(), Pic("💦", -200, 200, 260).Comes(.2f))), "Splash! I'm swimming in it.").Or(Served("waffle", Waffle, 0)),
            new QuestionPage("It's hot, brown bread, and it goes crunch.", "toast", Asked(new(Place.Kitchen), green, null, Served("noodles", "🍜", -600, 430), Served("croissant", Croissant, 620, 430),
                Served("toast", Toast, 20, 460, Dish(MouseBite, -60, 620), Friend("mouse", 280, Pose.Eat, .85f, -350, Toast).Feels(Feeling.Yummy).Comes(.4f))), "Crunch! Who was that?").Or(Served("porridge", Porridge, 0)),
            new QuestionPage("They're long and thin, and Owl has them in a bowl.", "noodles", Asked(new(Place.Restaurant), red, owl, Served("porridge", Porridge, -680), Served("waffle", Waffle, 200),
                Served("noodles", "🍜", -240, 430, new Instead { of = owl }, Guest("owl", 640, Pose.Mouth, Feeling.Yummy), Dish("🍜", -240, 430),
                    Stroke("M 0 0 Q 420 -160 800 -40", 22, "#FFE9A8", "#F2C45A").At(-200, 20), Friend("mouse", 170, Pose.Sit, .7f, 40).Feels(Feeling.Laughs).Meant())), "Slurp! Who has the other end?").Or(Served("dumpling", "🥟", 0)),
            new QuestionPage("Panda made it. There is meat inside.", "dumpling", Asked(new(Place.Kitchen, Mood.Evening), yellow, panda, Served("pancake", Tower, -680), Served("toast", Toast, 200),
                Served("dumpling", "🥟", -240, 430, new Instead { of = panda }, Guest("panda", 640, Pose.Mouth, Feeling.Surprised),
                    Dish("🥟", -240, 480), Friend("mouse", -240, Pose.Cheer, .85f, -40).Feels(Feeling.Laughs).Meant())), "Oh! There's a mouse on it.").Or(Served("waffle", Waffle, 0)),
            new QuestionPage("Blow on it first, and then take your spoon.", "porridge", Asked(new(Place.Forest), violet, bear, Served("dumpling", "🥟", -100), Served("croissant", Croissant, 730),
                Served("porridge", Porridge, 340, 460, new Instead { of = bear }, Guest("bear", -600, Pose.Eat, Feeling.Yummy, Porridge),
                    Dish(Porridge, 340, 460), Friend("mouse", 340, Pose.Hold, .6f, 30, "🍒").Feels(Feeling.Laughs).Meant())), "Yum! And the berry is for me.").Or(Served("toast", Toast, 0)),
            new QuestionPage("Count the little squares before you bite!", "waffle", Asked(new(Place.Hills), blue, jun, Served("noodles", "🍜", -130), Served("pancake", Pancake, 760),
                Served("waffle", Waffle, 320, 480, new Instead { of = jun }, Guest("jun", -600, Pose.Shrug, Feeling.Surprised),
                    Crumbs(230), Friend("mouse", 480, Pose.SitOnTheGround, 1.1f, -330).Round(.7f).Feels(Feeling.Content))), "One, two … Where is it?").Or(Served("croissant", Croissant, 0)),
            new QuestionPage("Pop! Up it jumps. Now put some butter on it.", "toast", Asked(new(Place.LivingRoom), green, null, Served("porridge", Porridge, -640, 430), Served("dumpling", "🥟", -130, 430),
                Served("toast", Toast, 620, 460, Crumbs(340), Friend("mouse", 660, Pose.Eat, 1.35f, -350, Bitten).Round(1).Feels(Feeling.Yummy))), "Crunch! It's my toast now.").Or(Served("noodles", "🍜", 0)));
        // The counter goes round the finished quiz, and the farewell is hung on the result, so
        // Ends has to stay the outermost call.
        return WithCounter(quiz, View(Place.Party, 1.4f, 0, 60,
                Friend("mum", -600, Pose.Shrug, 1.3f, -430).Feels(Feeling.Surprised), Pic("🎂", 60, -130, 640), Friend("mouse", 640, Pose.Cheer, 1.3f, -430).Round(1).Feels(Feeling.Laughs)))
            .Ends("mum", "Cake for breakfast? Only today!");
    }
}
