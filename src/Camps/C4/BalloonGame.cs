/*
 * Builds the stage of a balloon-popping game and wires it to the NumberGame that runs it. Play
 * makes the friend, the ball, the drop and the balloon, stores them in the part's fields and puts
 * the same nodes into the scene, so the part can steer what is on show. The buttons call the
 * part's own methods. OneOfThem chooses the cargo of a balloon when it starts, while PoppedPile
 * reads the part's count in every frame.
 */
namespace Kestova.Camps;

/// <summary>The sky, the friend and the balloons of a <see cref="NumberGame"/>.</summary>
static class BalloonGame
{
    /// <param name="cargo">What hangs on the balloons, one thing on each.</param>
    /// <param name="ball">What is thrown at them.</param>
    /// <param name="whose">Who stands beside all that has come down.</param>
    public static Node Play<TEnemy, TBullet>(NumberGame part, Place place, string who, Sprite[] cargo, Sprite ball, Node? whose) where TEnemy : NumberEnemy, new() where TBullet : NumberBullet, new()
    {
        // The hitbox is smaller than the picture, 70 against 90, so the ball's rim can overlap a
        // balloon before the boxes meet.
        part.bullet = Later(Group("ball", 0, 0, 90, 90, new TBullet { mass = 36 }, new Falling { GravityScale = 0 }, new Hitbox { Size = new(70, 70) }, Pic(ball, 0, 0, 90)));
        part.player = Named("player", Friend(who, 0, Pose.Cheer, .68f, y: -345));
        part.player.Add(new Hitbox { Size = new(110, 220) });
        // Being a child of the friend, the hands move along with it. Their height is taken from
        // the finished player, so this comes after it.
        part.player.Add(part.pbulletparent = Group("hands", 0, part.player.Height * .42f, 0, 0));

        // The drop has to exist before the balloon, which takes it both as a field and as a child.
        var drop = Later(Group("drop", 0, 0, 70, 70, new TBullet { mass = 190 }, new Falling { GravityScale = 0 }, new Hitbox { Size = new(40, 50) }, Pic("💧", 0, 0, 70)));
        var below = Group("below", 0, -150, 0, 0);
        part.enemy = Later(Group("balloon", 0, 265, 280, 350,
            new TEnemy { bullet = drop, ebulletparent = below }, new Hitbox { Size = new(240, 290) },
            Group("sky", 0, 0, 0, 0, new Springy(), Group("cargo", 0, -195, 0, 0, [new OneOfThem(), .. cargo.Select(thing => Pic(thing, 0, 0, 140))]), Balloons.Full(Color.Red, 0, 0, 280, "0")), below, drop));

        part.healthObjs = [.. Enumerable.Range(0, 3).Select(i => Pic("☂️", -540 + i * 105, 462, 92))];
        var score = Text("0", 64, 0, 0, 216, 84, Color.Yellow, weight: 800);
        part.scoreval = score.Get<Label>();
        // The finger may also tap the friend.
        part.player.Need<Button>().Clicked.Add(part.fireBullet);
        var (left, right) = (RoundButton("left", "back", -834, -429, 150, Color.Blue), RoundButton("right", "next", 834, -429, 150, Color.Blue));
        left.Get<Button>()!.Pressed.Add(part.OnLeftBtnDown);
        left.Get<Button>()!.Released.Add(part.OnLeftBtnUp);
        right.Get<Button>()!.Pressed.Add(part.OnRightBtnDown);
        right.Get<Button>()!.Released.Add(part.OnRightBtnUp);
        part.controls = Group("controls", 0, 0, 0, 0, left, right, PicButton("throw", ball, 672, -429, 150, part.fireBullet));

        part.aimValtxt = new Label("", 62) { Color = Color.White, Weight = 800, Touchable = false };
        var aim = Later(new Node("aim") { Position = new(138, 462), Size = new(800, 92), Touchable = false, With = { new Shape { Color = Color.Ink.Fade(.8f), Radius = 46 }, part.aimValtxt } });
        part.gameOver = Later(Panel("game over", 0, 60, 820, 560, Color.White, new Springy(), Pic("💦", 0, 110, 260),
            Text("Try again!", 92, 0, -70, 760, weight: 800), RoundButton("again", "refresh", 0, -235, 180, Color.Green, part.Retry)));
        part.Congrat = Later(Panel("hooray", 0, 60, 820, 560, Color.White, new Springy(), new Confetti(), Pic("🏆", 0, 60, 330), Text("Hooray!", 100, 0, -180, 760, color: Color.Orange, weight: 800)));
        // Nine places for what has come down: five at y -285 from x 190 to 590, then four at y
        // -190 from x 240 to 540, half a step aside. A shorter cargo repeats, but it must hold at
        // least one picture, as i % 0 throws.
        var landed = Group("landed", 0, 0, 0, 0, [new PoppedPile(), .. Enumerable.Range(0, 9).Select(i => Later(Pic(cargo[i % cargo.Length], 190 + i % 5 * 100 + i / 5 * 50, -285 + i / 5 * 95, 130)))]);
        return Scene(part, Landscape(new(place), 1.5f, 0, 70), Pic("☁️", 0, 300, 420), whose, landed, part.bullet, part.enemy, part.player,
            Group("lives", 0, 0, 0, 0, part.healthObjs), Pill("score", 673, 462, 236, 92, Color.Ink, score), aim, part.controls, part.gameOver, part.Congrat);
    }
}

/// <summary>Shows any one of its children.</summary>
public sealed class OneOfThem : Component
{
    protected override void OnStart() => Node.Children.ShowOnly(World.Random.Next(Node.Children.Count));
}

/// <summary>Shows as many of its children as balloons were popped.</summary>
public sealed class PoppedPile : Component
{
    protected override void OnFrame()
    {
        if (Node.Above<NumberGame>() is not { } game) return;
        // With aimidx at 2, children 0 and 1 show; at 0 none do, and once it reaches the number of
        // children all do.
        foreach (var (i, thing) in Node.Children.Index()) thing.Active = i < game.aimidx;
    }
}
