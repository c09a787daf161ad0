using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>The donkey, the dog, the cat and the rooster, who stand on each other. They and the robber borrow their voices.</summary>
static class Musicians
{
    public const string Donkey = "🫏", Dog = "brown-dog", Cat = "🐈", Rooster = "🐓", Robber = "🦹🏻‍♂️", Tower = "musicians tower";

    // How large each is, how high its back, and where its middle.
    static readonly (string Who, float Size, float Back, float X)[] order =
    [
        (Donkey, 1.3f, 236, 0),
        (Dog, .74f, 150, 100),
        (Cat, .66f, 116, 116),
        (Rooster, .6f, 0, 154),
    ];

    const string LongEars = "long soft ears";

    [ModuleInitializer]
    internal static void Paint()
    {
        // Wide and warm, so that nobody takes them for horns.
        Sprite.Paint(LongEars, 512, canvas =>
        {
            foreach (var (x, turn) in new[] { (85f, -11f), (212, 21) })
            {
                canvas.Save();
                canvas.Translate(x, 368);
                canvas.RotateDegrees(turn);
                canvas.Scale(.46f, .46f);
                Drawn.Fill(canvas, "M -44 0 C -104 -150 -78 -360 0 -440 C 78 -360 104 -150 44 0 Z", "#BDB9CC", "#8F8AA6");
                Drawn.Fill(canvas, "M -20 -30 C -58 -150 -44 -310 0 -376 C 44 -310 58 -150 20 -30 Z", "#F6C3CF", "#DE97AC");
                canvas.Restore();
            }
        });
        Sprite.Paint(Tower, () => [Stand(-50, .6f, y: -285)]);
        // Beside the cat the usual one would look like her brother.
        Sprite.Paint(Dog, 512, canvas =>
        {
            canvas.SaveLayer();
            ((Sprite)"🐕").Paint(canvas, new(0, 0, 512, 512));
            using var brown = new SKPaint { Color = (Color)"#A8785C", BlendMode = SKBlendMode.Modulate };
            canvas.DrawRect(0, 0, 512, 512, brown);
            canvas.Restore();
        });
    }

    /// <summary>An animal that looks to the left, unless it is turned round.</summary>
    public static Node Animal(string who, float x, float size = 1, float y = Ground, bool right = false)
    {
        // With such ears the donkey would fill every picture.
        var animal = Friend(who, x, size: who == Donkey ? size * .72f : size, y: y);
        animal.Get<Actor>()!.FacesRight = right;
        if (who != Donkey) return animal;
        var ears = Pic(LongEars, 0, 0, 0);
        ears.Scale = new(right ? -1 : 1, 1);
        return animal.OnFace(ears, -.56f, 1.8f);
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
                : Animal(a.Who, a.X, a.Size, height);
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
