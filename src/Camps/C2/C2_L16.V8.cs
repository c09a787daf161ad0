/*
 * Builds ten questions on pages that share one set: a table edge, Fox behind it at the left, and
 * three things of which one is the answer. The local functions of V8 hang figures, dishes and
 * props on TableTop, so they line up when a page mixes them. Each page hands AskOnPages a
 * sentence, the word that answers it and a scene with a Spot of that same name, so word and Spot
 * must change together. AfterTheTrain then plays by seconds alone, with fox, engine and wagons
 * leaving at the same moment.
 */
namespace Kestova.Camps;

// Whatever Fox wants to eat goes away by toy train, until he jumps in after it.
public sealed partial class C2_L16
{
    /// <summary>
    /// Heights grow upwards from the middle of the page. Behind depends on this number too: its
    /// mask, 670 high around 205, ends at 205 - 335 = -130, and its content is shifted by -205 to
    /// keep page coordinates. Move the table, and 205 and 670 must follow.
    /// </summary>
    const float TableTop = -130;

    /// <summary>Somebody behind the table.</summary>
    static Node Behind(Node who) => Group("behind the table", 0, 205, 1920, 670, new Mask(), AsOne(who).At(0, -205));

    public Node V8()
    {
        static Node At(Place place, Mood hour, Color cloth, params IEnumerable<IPiece?> with) => View(place, hour, 1.4f, 0, 130, [TableEdge(TableTop, cloth), .. with]);
        static Node Fox(Pose pose, Feeling feels = Feeling.Hungry) => Behind(Friend("fox", -690, pose, 1.2f, -430).FacingRight().Feels(feels).Looks(8, 2));
        // The picture's middle sits .44 of its size above the table line, so its foot dips a
        // little below: size 430 gives a middle of 59.2 and a foot at -155.8. Only the Dish that
        // is the answer gets pieces in then.
        Node Dish(string name, float x, float size, params IEnumerable<IPiece?> then) => Spot(name, x, TableTop + size * .44f, size, size, Pic(PictureOf(name), x, TableTop + size * .44f, size), then);
        static Node Eater(string who, Pose pose, Sprite food) => Behind(Friend(who, 230, pose, 1.35f, -470, food).Feels(Feeling.Yummy));
        static Node Stands(Sprite thing, float x, float size) => Pic(thing, x, TableTop + size * .42f, size);
        // Held in a variable because the page shows this node and Instead must point to the very
        // same one.
        var grandma = Behind(Friend("grandma", 200, Pose.Head, 1.35f, -540).Feels(Feeling.Hungry));
        // Called twice for one page, since the still pair and the wobbling pair have to be
        // separate nodes.
        static Node Sticks() => Pic(Chopsticks, 320, 270, 330).Turned(10);
        // Everybody has something on the head.
        static Node Wears(string who, float x, string dish) => Spot(dish, x, 60, 330, 560, AsOne(Behind(Friend(who, x, Pose.Stand, 1, -430)), Pic(PictureOf(dish), x, dish == "bowl" ? 235 : 200, 230)));

        return Closing(AskOnPages(Place.Station, "grandma",
            new("Good morning! I have bread and milk for …", "breakfast", At(Place.Kitchen, Mood.Day, "#FFD98A", Fox(Pose.Beg), Dish("lunch", -270, 330),
                Dish("breakfast", 230, 430, Eater("mei", Pose.Drink, "glass of milk"), Stands("🍞", 10, 210)), Dish("dinner", 705, 310))),
            new("It's soft, and there's meat in it.", "dumpling", At(Place.Restaurant, Mood.Day, "#FFC4D0", Fox(Pose.Clap), Dish("chopsticks", -280, 330),
                // It doesn't want to be eaten.
                Dish("dumpling", 230, 430, Pic(Mouth, 230, 60, 430).Bobs(0, 130, .1f).Bobs(0, 90, .8f)), Dish("bowl", 705, 330))),
            new("It's blue, and my rice goes in it.", "bowl", At(Place.Garden, Mood.Day, "#BFE6FF", Fox(Pose.Think), Dish("dumpling", -280, 310),
                Dish("bowl", 230, 430, Friend("🐈", 230, Pose.Cheer, 1.1f, 20).Floating(), Stands(Bowl, 230, 450)), Dish("chopsticks", 705, 320))),
            new("I'm at school, and I'm hungry. It's time for …", "lunch", At(Place.SchoolYard, Mood.Day, "#CDEFB8", Fox(Pose.Eyes), Dish("dinner", -270, 320),
                Dish("lunch", 230, 430, Eater("jun", Pose.Eat, "🥪"), Stands("lunch-box", 10, 240)), Dish("breakfast", 705, 290))),
            new("Two thin friends hold my noodles.", "chopsticks", At(Place.Restaurant, Mood.Evening, "#FFD0A8", Fox(Pose.Beg), Dish("bowl", -280, 320),
                Dish("chopsticks", 230, 430, Stands("🍜", 230, 540).Wobbles(4, .2f).Wobbles(4, .9f), Pic("💛", 560, 260, 170).Comes(.3f)), Dish("dumpling", 705, 310))),
            new("Dad is home, and it's late. We're having fish for …", "dinner", At(Place.Garden, Mood.Evening, "#E2D0FF", Fox(Pose.Mouth), Dish("breakfast", -270, 320),
                // Who was quicker?
                Dish("dinner", 230, 430, Friend("🐈", 250, Pose.Eat, 1.6f, TableTop - 20, "🐟")), Dish("lunch", 705, 310))),
            new("Wake up, Fox! Your egg is ready. It's time for …", "breakfast", At(Place.Farm, Mood.Day, "#FFF1C9", Fox(Pose.Cheer), Dish("dinner", -270, 320),
                Dish("breakfast", 230, 430, Friend("🐥", 230, Pose.Cheer, .9f, 130).Floating(), Stands(Egg, 230, 400)), Dish("lunch", 705, 310))),
            new("<by=grandma>Where are my chopsticks? I can't eat!", "chopsticks", At(Place.Restaurant, Mood.Evening, "#F7A8B8", Fox(Pose.Point), grandma, Wears("bear", -270, "bowl"),
                Spot("chopsticks", 320, 280, 300, 300, Sticks(), new Instead { of = grandma }, Behind(Friend("grandma", 200, Pose.Laugh, 1.35f, -540)), Sticks().Wobbles(16, .1f).Wobbles(16, .8f)), Wears("panda", 740, "dumpling")).Stays()),
            new("Do you like dumplings? Take one!", "dumpling", At(Place.Kitchen, Mood.Evening, "#CDEFB8", Fox(Pose.Clap), Dish("bowl", -290, 310),
                Dish("dumpling", 230, 410, Eater("panda", Pose.Eat, TheDumpling), Stands(Mouth, 10, 210).Wobbles(9, .3f)), Dish("chopsticks", 705, 290))),
            new("The sun is high in the sky. It's time for …", "lunch", At(Place.Beach, Mood.Day, "#FFD98A", Fox(Pose.Cry, Feeling.Cries), Dish("breakfast", -270, 320),
                Dish("lunch", 230, 430, Pic("🌞", 230, 900, 520).Moves(230, 200, .1f, .5f), Stands("🍚", 230, 240)), Dish("dinner", 705, 310)))), Grows.Train)
            .Farewell(([("fox hungry", "Wait, dinner! I'm coming, too!")], AfterTheTrain()));
    }

    /// <summary>
    /// Fox reaches 300 at .2 + 1.6 = 1.8 seconds, eats from 1.9 and leaves at 2.4 with the train.
    /// He and the wagon at 300 both travel 2300 to the left in 3 seconds, so he stays in it. He is
    /// listed before the wagons, which therefore cover his lower part.
    /// </summary>
    static Node AfterTheTrain() => View(Place.Station, Mood.Evening, 1.3f, 0, 60,
        Friend("fox", 900, Pose.Run, .85f).Moves(300, -190, .2f, 1.6f).Does(Pose.Eat, 1.9f).Gets(TheDumpling, 1.9f).Moves(-2000, -190, 2.4f, 3),
        Pic("🚂", -640, -160, 400).Moves(-2900, -160, 2.4f, 3).Sounds("fx:roll", 2.4f),
        Wagon(-210, "🍚"),
        Wagon(300, TheDumpling));

    /// <summary>
    /// The food comes before the box, so the wagon's side covers its foot: the food ends at 150 -
    /// 95 = 55, and the box reaches up to 95.
    /// </summary>
    static Node Wagon(float x, Sprite food) => Group("wagon", x, -220, 0, 0,
        Pic(food, -100, 150, 190),
        Pic(food, 110, 150, 190),
        Box(0, 0, 460, 190, 26, "#F2647A", "#C8405A"),
        Oval(-130, -100, 100, 100, "#3B4A66"),
        Oval(130, -100, 100, 100, "#3B4A66")).Moves(x - 2300, -220, 2.4f, 3);
}
