/*
 * Gives drawn pictures to the names in the constants, so that other code can show goods by name.
 * Paint is a module initializer: the runtime calls it once, before other code of the module is
 * used. It hands Sprite.Paint a name, a size and a function that builds the picture from pieces,
 * the later ones in front. Tin and Bottle hold the shapes that goods share; fish, honey and eggs
 * have their own.
 */
namespace Kestova.Camps;

/// <summary>Tins and bottles: each has its own label, and what is in it.</summary>
static class Groceries
{
    public const string Tomatoes = "tin of tomatoes", Beans = "tin of beans", Fish = "tin of fish";
    public const string Water = "bottle of water", Juice = "bottle of juice", Milk = "bottle of milk", Lemonade = "bottle of lemonade", Eggs = "box of eggs", HoneyJar = "glass of honey";

    [ModuleInitializer]
    internal static void Paint()
    {
        // The ovals at -216 and 200 round off the ends of a body that reaches from -225 to 205.
        // The label is 336 wide on a body of 330, so it juts out by 3 on both sides and no metal
        // shows beside it.
        static void Tin(string name, Color label, Sprite inside) => Sprite.Paint(name, 512, () => Group("", 0, 0, 500, 500,
            Box(0, -10, 330, 430, 40, "#E8EDF4", "#AEB9CB"), Oval(0, -216, 330, 60, "#AEB9CB"), Oval(0, 200, 330, 80, "#F6F9FD", "#CFD7E4"), Oval(0, 200, 270, 54, "#C3CDDC", "#E1E7F0"),
            Box(0, -20, 336, 320, 6, label, label.Darker(.12f)), Oval(0, -20, 230, 230, "#FFFDF5"), Pic(inside, 0, -20, 190)));
        // Neck and body overlap: the neck starts at 95 and the body ends at 105, so no gap opens
        // between them.
        static void Bottle(string name, Color full, Color cap, Sprite inside) => Sprite.Paint(name, 512, () => Group("", 0, 0, 500, 500,
            Box(0, 160, 84, 130, 20, full, full.Darker(.06f)), Box(0, 226, 104, 50, 14, cap, cap.Darker(.15f)), Box(0, -70, 224, 350, 60, full, full.Darker(.12f)),
            Box(0, -80, 228, 190, 6, "#FFFDF5", "#F1E8D6"), Pic(inside, 0, -80, 160), Box(-76, 40, 22, 70, 11, "#FFFFFFA0")));
        Tin(Tomatoes, "#E5484D", "🍅");
        Tin(Beans, "#4FA862", "🫘");
        Sprite.Paint(Fish, 512, () => Group("", 0, 0, 500, 500,
            Box(0, -60, 480, 210, 80, "#C3CDDC", "#94A1B8"), Box(0, 0, 480, 230, 100, "#EDF1F7", "#C3CDDC"), Box(0, 0, 420, 180, 80, "#5FB4F5", "#3F8FD6"), Pic("🐟", -30, 0, 210), Oval(170, 20, 70, 44, "#F6F9FD", "#AEB9CB")));
        Sprite.Paint(HoneyJar, 512, () => Group("", 0, 0, 500, 500,
            Box(0, -35, 390, 410, 90, "#E6F4FC", "#BFDCEC"), Box(0, -55, 350, 350, 76, "#FFC93C", "#F09A1A"), Box(0, 186, 330, 90, 26, "#E5484D", "#B93238"),
            Box(0, -70, 260, 210, 30, "#FFFDF5", "#F1E8D6"), Pic("🐝", 0, -70, 180), Box(-140, 20, 24, 150, 12, "#FFFFFFA0")));
        Bottle(Water, "#A9DDFB", "#3F7FD6", "💧");
        Bottle(Juice, "#FFB347", "#4FA862", "🍊");
        Bottle(Milk, "#FFFFFF", "#5FB4F5", "🐄");
        Bottle(Lemonade, "#FFE873", "#E5484D", "🍋");
        // The front of the box comes last, so that it hides the feet of the lower eggs.
        Sprite.Paint(Eggs, 512, () => Group("", 0, 0, 500, 500,
            [Box(0, -20, 480, 160, 30, "#A58C68", "#8C744F"), .. InRows(6, 3, 145, 105, 0, 30).Select(at => Pic("🥚", at.X, at.Y, 200)), Box(0, -130, 490, 150, 40, "#D8C09A", "#B59A70")]));
    }
}
