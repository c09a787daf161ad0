/*
 * Sets up a duel over fifteen foods, with a spoken line and a prize picture for each. V7 passes
 * the foods and a C1_L10_V7 part to Duel, gives the lines to the same part, and plays the result
 * on the pages from Prizes. Foods, lines and pages are three separate lists in the same order, so
 * a change to one has to be made at the same position in the others. Zarir and Pip only shorten
 * the calls for the two who appear on most pages.
 */
namespace Kestova.Camps;

// What comes of it when two are hungry.
public sealed partial class C1_L10
{
    /// <summary>
    /// The name under which PaintMilk registers the picture and by which the milk card finds it. A
    /// module initializer runs before other code of the module, so the picture is known before V7
    /// can ask for it. The blue glass is 590 and the plain one 500, which leaves a blue rim around
    /// the white.
    /// </summary>
    const string Milk = "milk in a blue glass";

    // On white nobody would see the other one.
    [ModuleInitializer]
    internal static void PaintMilk() => Sprite.Paint(Milk, () => [Pic(Dyed("glass of milk", "#3D8BE0"), 0, 0, 590), Pic("glass of milk", 0, 22, 500)]);

    public Node V7()
    {
        var part = new C1_L10_V7();
        // The first seven go through Taught by name alone; the others bring their own picture.
        var duel = Duel(
        [
            Taught("cheese"), Taught("tomato"), Taught("cucumber"), Taught("chicken"), Taught("cake"),
            Taught("rice"), Taught("noodles"), new("egg", "🥚", "", ""), new("milk", Milk, "", ""), new("bread", "🍞", "", ""),
            new("juice", "🧃", "", ""), new("apple", "🍎", "", ""), new("banana", "🍌", "", ""), new("carrot", "🥕", "", ""), new("grapes", "🍇", "", ""),
        ], part);
        // Position decides which food a line belongs to. The line for bread speaks of the duck,
        // because the tenth page shows the duck eating it.
        Tell(part,
            "Cheese! The cheese is yellow.", "Tomato! The tomato is red.", "Cucumber! The cucumber is green.", "Chicken! I like chicken.",
            "Cake! I like cake.", "Rice! I like rice.", "Noodles! I like noodles.", "Egg! I like eggs.",
            "Milk! I drink milk.", "Bread! Duck is eating my bread!", "Juice! I drink juice.", "Apple! The apple is red.", "Banana! The banana is yellow.",
            "Carrot! The carrot is orange.", "Grapes! The grapes are purple.");
        return duel.PlayedOn(Prizes());
    }

    /// <summary>
    /// Zarir can hold something, Pip can't: where Pip drinks juice the page calls Friend itself,
    /// with Pip's usual 1.4 and -430.
    /// </summary>
    static Node Zarir(float x, Pose pose, float size = 1.3f, float y = -430, Sprite? holds = null) => Friend("zarir", x, pose, size, y, holds);

    static Node Pip(float x, Pose pose, float size = 1.4f, float y = -430) => Friend("pip", x, pose, size, y);

    /// <summary>
    /// The times within a page are tied to each other. The tomato's .2 and .4 add up to .6, when
    /// the splash sounds, and it ends at -440, close to Zarir at -420. The egg leaves at .6, the
    /// moment the chick comes. Move one and the other has to follow.
    /// </summary>
    static IEnumerable<Node> Prizes() =>
    [
        // Something lives in it.
        Page(Place.Kitchen, Mood.Night,
            Zarir(-620, Pose.Stand).Feels(Feeling.Surprised), Pip(660, Pose.Stand).Feels(Feeling.Surprised),
            Friend("mouse", 130, Pose.Wave, 1, 80).Feels(Feeling.Laughs).Comes(.5f), Pic(Cheese, 40, -110, 780)),
        Page(Place.Garden,
            Zarir(-420, Pose.Stand, 1.7f, -640).Feels(Feeling.Surprised), Pip(560, Pose.Laugh).Feels(Feeling.Laughs),
            Pic(Tomato, 400, 60, 300).Moves(-440, 170, .2f, .4f).Sounds("fx:splash", .6f)),
        // A sword fight.
        Page(Place.Castle, Mood.Evening,
            Zarir(-480, Pose.Stand, 1.5f).Feels(Feeling.Angry), Pip(480, Pose.Stand, 1.6f).Feels(Feeling.Effort),
            Pic(Cucumber, -130, 60, 500).Turned(-10).Wobbles(14, .3f), Pic(Cucumber, 140, 60, 500).Mirrored().Turned(10).Wobbles(14, .5f), Pic("💥", 10, 200, 220).Comes(.7f)),
        Page(Place.CampSite, Mood.Night,
            Pic("soft light", 30, -60, 1300),
            Zarir(-480, Pose.Beg).Feels(Feeling.Hungry), Friend("fox", 480, Pose.Eat, 1.6f, -560, Chicken).Feels(Feeling.Yummy)),
        Page(Place.Party,
            WithCream(Zarir(-300, Pose.Cheer, 1.6f, -500).Feels(Feeling.Laughs), 0), WithCream(Pip(330, Pose.Cheer, 1.7f, -500).Feels(Feeling.Laughs), 0),
            Pic("🎂", 20, -290, 560).Floating()),
        // It looks like snow.
        Page(Place.Mountains, Mood.Snow,
            Zarir(-560, Pose.Cheer).Feels(Feeling.Laughs), Pic(Rice, 60, -130, 760), Pip(640, Pose.Shelter).Feels(Feeling.Laughs)),
        // Each has one end.
        Page(Place.Street, Mood.Night,
            Zarir(-420, Pose.Stand, 1.7f, -640).Feels(Feeling.Surprised), Pip(430, Pose.Stand, 1.8f, -640).Feels(Feeling.Shy),
            Stroke("M -230 -20 Q 10 -130 250 0", 22, "#F7CF6B", "#E3AE3F"), Pic(Noodles, 10, -220, 380), Pic("💛", 10, 300, 240).Comes(.6f)),
        Page(Place.Farm,
            Zarir(-560, Pose.Stand).Feels(Feeling.Surprised), Pip(600, Pose.Cheer),
            Pic("🥚", 30, -90, 680).Leaves(.6f), Pic("🐣", 30, -90, 720).Comes(.6f)),
        // Whose is it?
        Page(Place.Farm, Friend("🐄", 300, Pose.Stand, 1.4f).Feels(Feeling.Surprised), Zarir(-420, Pose.Drink, holds: "glass of milk").Feels(Feeling.Yummy)),
        Page(Place.River, Pip(-560, Pose.Stand).Feels(Feeling.Surprised), Friend("duck", 240, Pose.Eat, 1.5f, -430, "🍞").Feels(Feeling.Yummy)),
        Page(Place.Beach, Pic("🧃", 0, -70, 760), Zarir(-560, Pose.Drink, holds: "🧃").Feels(Feeling.Yummy), Friend("pip", 580, Pose.Drink, 1.4f, -430, "🧃").Feels(Feeling.Yummy)),
        Page(Place.Garden, Pic("🍎", 40, -90, 760), Friend("🐛", 60, Pose.Wave, .9f, 200).Comes(.5f), Zarir(-640, Pose.Stand).Feels(Feeling.Surprised)),
        Page(Place.Street, Zarir(-200, Pose.Fall, 1.5f), Pic("🍌", 330, -250, 420).Moves(560, -250, .1f, .8f)),
        // The snowman's nose?
        Page(Place.Snow, Pic("⛄", 330, -40, 860), Friend("rabbit", -380, Pose.Eat, 1.4f, -430, "🥕").Feels(Feeling.Yummy)),
        Page(Place.Circus, Zarir(-330, Pose.Juggle, holds: "🍇"), Pic("🍇", 420, -60, 640)),
    ];
}
