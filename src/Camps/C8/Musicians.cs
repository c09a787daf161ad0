namespace Kestova.Camps;

/// <summary>The donkey, the dog, the cat and the rooster, who stand on each other. They and the robber borrow their voices.</summary>
static class Musicians
{
    public const string Donkey = "🫏", Cat = "🐈", Rooster = "🐓", Robber = "🦹🏻‍♂️", Robberess = "🦹🏻‍♀️", Tower = "musicians tower";

    // Beside the cat the usual one would look like her brother.
    public static readonly string Dog = Dyed("🐕", "#A8785C");

    // How large each is, how high its back, and where its middle.
    static readonly (string Who, float Size, float Back, float X)[] order =
    [
        (Donkey, 1.3f, 236, 0),
        (Dog, .74f, 150, 100),
        (Cat, .66f, 116, 116),
        (Rooster, .6f, 0, 154),
    ];

    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint(Tower, () => [Stand(-50, .6f, y: -285)]);

    /// <summary>An animal that looks to the left, unless it is turned round.</summary>
    public static Node Animal(string who, float x, float size = 1, float y = Ground, bool right = false, Pose pose = Pose.Stand)
    {
        // With such ears the donkey would fill every picture.
        var animal = Friend(who, x, pose, who == Donkey ? size * .72f : size, y);
        animal.Get<Actor>()!.FacesRight = right;
        return animal;
    }

    /// <summary>An animal that sits there and has an instrument in its paws.</summary>
    public static Node Plays(string who, Sprite instrument, float x, float size = 1, float y = Ground, float turned = 0)
    {
        var animal = Animal(who, x, size, y, pose: Pose.Hold);
        return animal.With(Pic(instrument, 0, animal.Height * -.2f, animal.Height * .48f).Turned(turned));
    }

    /// <summary>So many of them stand on each other.</summary>
    /// <param name="climbs">They get up there one after the other, before our eyes.</param>
    public static Node Stand(float x, float size = .85f, int count = 4, float y = Ground, bool climbs = false)
    {
        var tower = Group("tower", x, y, 0, 0, order.Take(count).Select((a, i) =>
        {
            var height = order.Take(i).Sum(below => below.Back);
            return climbs && i > 0
                ? Animal(a.Who, 420 + i * 260, a.Size, 0).Moves(a.X, height, i * .8f - .5f, .7f)
                : Animal(a.Who, a.X, a.Size, height, pose: i == 3 ? Pose.Cheer : Pose.Stand);
        }));
        tower.Scale = new(size);
        return tower;
    }

    /// <summary>Where the next one stands on a tower of so many.</summary>
    public static Vector2 Top(int count, float size) => size * new Vector2(order[count].X, order.Take(count).Sum(a => a.Back));

    public static float SizeOf(int number) => order[number].Size;

    public static Node Voiced(this Node scene) => scene
        .Speaks(Donkey, with: "grandpa")
        .Speaks(Dog, with: "dad")
        .Speaks(Cat, with: "mei")
        .Speaks(Rooster, with: "jun")
        .Speaks(Robber, with: "zarir");
}
