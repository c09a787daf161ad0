using System.Runtime.CompilerServices;
using SkiaSharp;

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

    // Where a donkey's two ears begin and end in the pictures of its deeds, in 256ths. They are thin and white there, as horns are.
    static readonly (string Deed, SKPoint[] Ears)[] heads =
    [
        ("stands", [new(80, 96), new(64, 46), new(116, 100), new(131, 52)]),
        ("sits", [new(100, 84), new(83, 36), new(140, 88), new(159, 40)]),
        ("lies", [new(70, 144), new(53, 96), new(106, 148), new(123, 101)]),
        ("sleeps", [new(74, 159), new(64, 111), new(110, 178), new(137, 134)]),
        ("jumps", [new(78, 54), new(65, 12), new(116, 68), new(135, 18)]),
        ("laughs", [new(100, 86), new(77, 46), new(146, 82), new(155, 31)]),
        ("bows", [new(74, 139), new(63, 88), new(112, 148), new(133, 102)]),
        ("gasps", [new(112, 84), new(94, 37), new(152, 88), new(174, 36)]),
    ];

    [ModuleInitializer]
    internal static void Paint()
    {
        foreach (var (deed, ears) in heads)
            Sprite.Paint($"long ears {deed}", 512, canvas =>
            {
                // They need more room than the donkey's own picture has.
                canvas.Translate(256, 256);
                canvas.Scale(2 / LongEars.Room);
                canvas.Translate(-128, -128);
                foreach (var (root, tip) in new[] { (ears[0], ears[1]), (ears[2], ears[3]) })
                {
                    canvas.Save();
                    canvas.Translate(root);
                    canvas.RotateRadians(MathF.Atan2(tip.X - root.X, root.Y - tip.Y) * .8f);
                    canvas.Scale(.16f, .165f);
                    Drawn.Fill(canvas, "M -44 30 C -104 -150 -78 -360 0 -440 C 78 -360 104 -150 44 30 Z", "#BDB9CC", "#8F8AA6");
                    Drawn.Fill(canvas, "M -20 -30 C -58 -150 -44 -310 0 -376 C 44 -310 58 -150 20 -30 Z", "#F6C3CF", "#DE97AC");
                    canvas.Restore();
                }
            });
        Sprite.Paint(Tower, () => [Stand(-50, .6f, y: -285)]);
    }

    /// <summary>An animal that looks to the left, unless it is turned round.</summary>
    public static Node Animal(string who, float x, float size = 1, float y = Ground, bool right = false, Pose pose = Pose.Stand)
    {
        // With such ears the donkey would fill every picture.
        var animal = Friend(who, x, pose, who == Donkey ? size * .72f : size, y);
        animal.Get<Actor>()!.FacesRight = right;
        return who == Donkey ? animal.With(Group("ears", 0, 0, 0, 0, new Picture("long ears stands"), new LongEars())) : animal;
    }

    /// <summary>An animal that sits there and has an instrument in its paws.</summary>
    public static Node Plays(string who, Sprite instrument, float x, float size = 1, float y = Ground, float turned = 0)
    {
        var animal = Animal(who, x, size, y, pose: Pose.Hold);
        return animal.With(Pic(instrument, 0, animal.Height * -.2f, animal.Height * .48f).Floating().Turned(turned));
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

/// <summary>The ears of a donkey, on its head whatever it does.</summary>
public sealed class LongEars : Component
{
    /// <summary>So much larger than the donkey's is their picture.</summary>
    public const float Room = 1.4f;

    string? deed;

    protected override void OnShown() => Follow();

    protected override void OnFrame() => Follow();

    void Follow()
    {
        var donkey = Node.Parent!;
        var actor = donkey.Get<Actor>()!;
        var now = actor.Pose switch
        {
            Pose.Sleep => "sleeps",
            Pose.Jump or Pose.Run or Pose.Dance => "jumps",
            _ when actor.Mien is Feeling.Surprised or Feeling.Scared or Feeling.Worried or Feeling.Sad or Feeling.Angry => "gasps",
            Pose.Cheer or Pose.Clap or Pose.Laugh => "laughs",
            Pose.Bow or Pose.Push or Pose.Pull or Pose.Eat => "bows",
            Pose.Lie or Pose.Fall => "lies",
            Pose.Sit or Pose.Think or Pose.Listen or Pose.Hold or Pose.Wave or Pose.Point => "sits",
            _ => actor.Mien is Feeling.Laughs ? "laughs" : "stands",
        };
        if (now == deed) return;
        deed = now;
        Node.Get<Picture>()!.Sprite = $"long ears {now}";
        // The picture of the whole donkey, whose feet stand above its lower edge.
        var size = donkey.Height * 1.48f;
        (Node.Size, Node.Position, Node.Scale) = (new(size * Room), new(0, size * .43f - donkey.Height / 2), new(actor.FacesRight ? -1 : 1, 1));
    }
}
