/*
 * Plays the feast with which a grown thing takes the stage. ComeAlive runs Celebrate as steps of
 * the Part, and their order matters: Clear sinks the rest of the stage, Invite lets the guests
 * walk in, Finish adds missing pieces, and then a spoken line and the movement chosen by Live run
 * side by side. The pages of Epilogue follow, and last of all the given action is called. The
 * movements find their pieces by name, and many of their loops share the length that Lasts gives.
 */
using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Its feast, when the quiz is over.
public partial class Growing
{
    /// <summary>
    /// Also the least time the feast stays once its line has begun, so the movements have to fit
    /// in. The ship waits .7 and sails for 2.5, which makes just 3.2; the train needs three puffs
    /// of .25 and then 3, so 3.75 of its 4.2.
    /// </summary>
    float Lasts => What == Grows.Train ? 4.2f : 3.2f;

    /// <summary>Takes the whole stage, comes alive, and tells when that is over.</summary>
    public virtual void ComeAlive(Action then) => Part.Run(Celebrate(then));

    Steps Celebrate(Action then)
    {
        // Comes before Invite, since it sinks whatever else is shown on the stage, and guests
        // would go down as well.
        Clear();
        // The window is a child of this node, so Clear doesn't reach it.
        Node.Child("window")?.Hide();
        yield return .4f;
        Node.MoveTo(new Vector2(What == Grows.Train ? Node.Position.X : 0, Kit.Ground), .8f).Ease(Ease.InOut);
        if (What != Grows.Train) Node.ScaleTo(What == Grows.Rocket ? 1.12f : 1.28f, .8f).Ease(Ease.InOut);
        var guests = Invite();
        // Time for the guests to walk in, as Finish lets pieces fly from where they stand.
        yield return 1;
        // A child never sees a broken rocket.
        if (come < Whole) yield return Part.Run(Finish(guests));
        foreach (var guest in guests) guest.Pose = Pose.Cheer;
        // End is 11 and come stops at Whole, which is 10, so no right answer shows these pieces.
        foreach (var piece in PiecesOf(GrownPiece.End))
        {
            piece.Show();
            Grow(piece);
        }
        Part.Node.Add(Group("paper", 0, 0, 0, 0, new Confetti()));
        World.Play("fx:win");
        yield return .8f;
        var (who, line) = Says();
        Part.Tells(line, who);
        Part.Run(Live(guests));
        // Live isn't waited for, so this covers both it and the voice. After a line of 2 seconds
        // the rocket still gets its 3.2; one of 4 seconds makes it 4.5.
        yield return Math.Max(Lasts, Kit.Spoken(line, who).Length + .5f);
        foreach (var page in Epilogue) yield return Part.Run(Tell(page));
        then();
    }

    Steps Finish(Actor[] guests)
    {
        // Needs at least one guest. They take turns by the remainder: with come at 7 and two
        // guests, pieces 8, 9 and 10 are brought by the first, the second and the first again.
        Part.Tells("Let's finish it together!", guests[0].Who);
        for (var turn = 0; come < Whole; turn++)
        {
            Come(++come, guests[turn % guests.Length]);
            yield return .35f;
        }
        yield return Part.HeardOut(1);
    }

    /// <summary>
    /// Zip stops at the shorter list, so of three lines with two clips only two are told. The page
    /// must have an obj.
    /// </summary>
    protected Steps Tell(Data page)
    {
        page.obj!.Show();
        page.obj.ToFront();
        foreach (var (line, clip) in page.txt.Zip(page.sound))
        {
            yield return .4f;
            yield return Part.Tells(line, clip);
        }
        yield return 1;
    }

    // All else sinks, and the place is seen behind it, but not that of a photo.
    void Clear()
    {
        var stage = Part.Node;
        if (stage.AllBelow<Backdrop>(hidden: false).LastOrDefault(b => b.Node.Width >= World.Width && b.Node.Above<Mask>() is null) is { } place)
        {
            var own = stage.Need<Backdrop>();
            (own.IsCalm, own.Place, own.Mood) = (false, place.Place, What == Grows.Rocket ? Mood.Night : place.Mood);
            // Nothing sails on the ground of the sea.
            if (What == Grows.Ship && own.Place.IsUnderwater) own.Place = Place.Sea;
        }
        // Heights grow upwards, so taking 1300 away sinks them. They are hidden only after the
        // movement, or nobody would see it.
        foreach (var thing in stage.Children.Where(c => c != Node && c.Shown)) thing.MoveTo(thing.Position - new Vector2(0, 1300), .5f).Ease(Ease.In).Then(thing.Hide);
        // From here on, what is put in at Node.Index, like the sea, lies behind the ship, and what
        // is added without an index, like the landing stages, lies before it.
        Node.ToFront();
        if (What != Grows.Ship) return;
        stage.Add(Scenic.Stretched("scenery/sea", 0, -420, 1920, 260), Node.Index);
        // Whoever waves stands on a landing stage, on both sides, and the ship sails past behind them.
        foreach (var (x, width) in new[] { (-640f, 760f), (740, 640) })
        {
            // Posts first, so that the plank covers their tops. The planks reach from -1020 to
            // -260 and from 420 to 1060, which holds the places that Invite gives for the ship.
            foreach (var post in new[] { -.4f, 0, .4f }) stage.Add(Scenic.Box(x + post * width, Kit.Ground - 110, 34, 170, 10, "#A56B3D", "#6E4529"));
            stage.Add(Scenic.Plank(x, Kit.Ground - 24, width, 44));
        }
    }

    bool IsAboard => Pieces.Any(p => p.Name == "friend");

    // They come from both sides; whoever looks out of a window can't stand beside it as well.
    Actor[] Invite()
    {
        var who = Friends.Skip(IsAboard ? 1 : 0).Take(What == Grows.Train ? 2 : 4).ToArray();
        // Near places come first, as Zip uses only as many as there are guests: three beside a
        // cake stand at -370, 370 and -690.
        float[] places = What switch
        {
            Grows.Train => [370, 690],
            // Behind its sail nobody would be seen.
            Grows.Ship => [-440, 590, -690, 820],
            _ => [-370, 370, -690, 690],
        };
        return [.. who.Zip(places, (friend, x) =>
        {
            // Comes in from the side of its place. At the ship it goes to the very front, before
            // the landing stage; else it stands behind the grown thing.
            var actor = Part.Node.Add(Kit.Friend(friend, x < 0 ? -1250 : 1250, size: .9f), What == Grows.Ship ? int.MaxValue : Node.Index).Get<Actor>()!;
            // Who has led through the quiz in a crown keeps it on.
            if (Hosts.Select(h => h.Get<Actor>()!).FirstOrDefault(h => h.Who == friend) is { } host)
                (actor.Wears, actor.Clothes, actor.Shirt, actor.Trousers) = (host.Wears, host.Clothes, host.Shirt, host.Trousers);
            actor.WalkTo(x, 1).Then(() => actor.FacesRight = x < 0);
            return actor;
        })];
    }

    (string Who, string Line) Says()
    {
        if (LastLine != "") return (LastSpeaker, LastLine);
        // At the rocket and the cake the host is spoken to, so the second friend speaks, and there
        // must be two.
        var (host, guest) = (Friends[0], Friends[^1]);
        return What switch
        {
            Grows.Rocket => (Friends[1], $"Three, two, one! Bye-bye, {Named(host)}!"),
            Grows.Cake => (Friends[1], $"Happy birthday! Blow, {Named(host)}, blow!"),
            Grows.Sandcastle => (host, "Look! Somebody lives here."),
            Grows.Tree => (host, "The tree is awake. Listen!"),
            Grows.House => (host, "Come in! Welcome home."),
            Grows.Ship => (host, "The wind is good. Goodbye!"),
            Grows.Train => (host, "All aboard! Bye-bye!"),
            Grows.Robot => (host, "Look! The robot can dance!"),
            _ => (guest, "Hello! I'm cold, but I'm happy."),
        };
    }

    // Who comes only once has no name.
    static string Named(string friend) => char.IsLetter(friend[0]) ? char.ToUpperInvariant(friend[0]) + friend[1..] : "my friend";

    // What each of them does.

    Node this[string piece] => Node[piece];

    /// <summary>
    /// Only the snowman is left for the last case.
    /// </summary>
    Steps Live(Actor[] guests) => What switch
    {
        Grows.Rocket => Fly(),
        Grows.Cake => Blow(guests),
        Grows.Sandcastle => Dance(),
        Grows.Tree => Wake(),
        Grows.House => Welcome(),
        Grows.Ship => Sail(),
        Grows.Train => Leave(),
        Grows.Robot => Swing(),
        _ => Greet(),
    };

    // Everything but these pieces moves as one from now on.
    Node Joined(params string[] without)
    {
        // These pieces are no longer children of the node itself, so Pieces doesn't list them
        // afterwards. Callers fetch a piece before this, or leave it out, if it also moves on its
        // own.
        var all = Node.Add(Group("moving", 0, 0, 0, 0), 1);
        foreach (var piece in Pieces.Where(p => !without.Contains(p.Name))) all.Add(piece);
        return all;
    }

    Steps Fly()
    {
        Flicker(this["fire"], 10);
        var rocket = Joined("launch pad", "clouds");
        World.Play("fx:whoosh");
        // Trembles while it lifts by 130; the factor 1 - p calms it to an angle of 0. The flight
        // starts after that second, because both set the position.
        Count(0, 1, 1, p => (rocket.Position, rocket.Angle) = (new(0, 130 * p), 2 * MathF.Sin(p * 50) * (1 - p)));
        yield return 1;
        rocket.MoveTo(new Vector2(0, 1300), 1.6f).Ease(Ease.In);
    }

    /// <summary>
    /// The height swings between .92 and 1.08. With a whole number of times the last sine is 0, and
    /// the fire ends at its own size.
    /// </summary>
    void Flicker(Node fire, int times) => Count(0, 1, Lasts, p => fire.Scale = new(1, 1 + .08f * MathF.Sin(p * times * 2 * MathF.PI)));

    Steps Blow(Actor[] guests)
    {
        var flames = this["flames"].Children.Where(c => c.Name == "flame").ToArray();
        for (var i = 0; i < flames.Length; i++) Flicker(flames[i], 12 + i * 3);
        yield return 1;
        if (guests.Length > 0) guests[0].Pose = Pose.Mouth;
        foreach (var flame in flames)
        {
            yield return .45f;
            flame.FadeTo(0, .2f);
            World.Play("fx:pop");
        }
        if (guests.Length > 0) guests[0].Pose = Pose.Cheer;
    }

    Steps Dance()
    {
        var (king, flag) = (this["king"], this["flag"]);
        // Kept once, so that each frame counts from the same place and nothing drifts.
        var (at, pole) = (king.Position, flag.Position);
        var half = flag.Width / 2;
        Count(0, 1, Lasts, p =>
        {
            (king.Position, king.Angle) = (at + new Vector2(34 * MathF.Sin(p * 6 * MathF.PI), 22 * MathF.Abs(MathF.Sin(p * 12 * MathF.PI))), 8 * MathF.Sin(p * 12 * MathF.PI));
            // The flag stretches from its middle, so it is pushed by half of what it gains, and
            // the edge at the pole stays. A width of 100 at 1.06 gains 6 and moves by 3.
            var wide = 1 + .06f * MathF.Sin(p * 14 * MathF.PI);
            (flag.Scale, flag.Position) = (new(wide, 1), pole + new Vector2(half * (wide - 1), 0));
        });
        // Count runs by itself, but steps need a yield.
        yield return Wait.Frame;
    }

    Steps Wake()
    {
        foreach (var crown in Pieces.Where(p => p.Name.EndsWith("crown", StringComparison.Ordinal) || p.Name.StartsWith("blossoms", StringComparison.Ordinal)))
            Count(0, 1, Lasts, p => crown.Angle = 2 * MathF.Sin(p * 4 * MathF.PI));
        Circle(this["one butterfly"], -260, -60);
        Circle(this["another butterfly"], 260, 90);
        this["petals"].MoveTo(this["petals"].Position - new Vector2(0, 90), Lasts);
        for (var i = 0; i < 4; i++)
        {
            Springy.Spring(this["bird"], from: .85f);
            Springy.Spring(this["song"], from: .7f);
            yield return .7f;
        }
    }

    void Circle(Node thing, float wide, float high)
    {
        var at = thing.Position;
        // Goes out to wide and back while the height swings twice, which draws a lying eight. It
        // crosses itself at half of wide, a quarter and three quarters of the way through.
        Count(0, 1, Lasts, p => thing.Position = at + new Vector2(wide / 2 * (1 - MathF.Cos(p * 2 * MathF.PI)), high * MathF.Sin(p * 4 * MathF.PI)));
    }

    Steps Welcome()
    {
        var smoke = this["smoke"];
        smoke.MoveTo(smoke.Position + new Vector2(30, 60), Lasts);
        smoke.FadeTo(.3f, Lasts);
        for (var i = 0; i < 3; i++)
        {
            this["friend"].Shake(12, .8f);
            Springy.Spring(this["heart"], from: .7f);
            yield return .9f;
        }
    }

    Steps Sail()
    {
        var ship = Joined("water", "waves", "dolphin");
        // Sets only the angle, so it doesn't disturb the later MoveTo.
        Count(0, 1, Lasts, p => ship.Angle = 3 * MathF.Sin(p * 6 * MathF.PI));
        var dolphin = this["dolphin"];
        var at = dolphin.Position;
        Count(0, 1, Lasts, p => (dolphin.Position, dolphin.Angle) = (at + new Vector2(620 * p, 150 * MathF.Abs(MathF.Sin(p * 3 * MathF.PI))), 40 * MathF.Cos(p * 6 * MathF.PI)));
        yield return .7f;
        ship.MoveTo(new Vector2(1150, 0), 2.5f).Ease(Ease.In);
    }

    Steps Leave()
    {
        for (var i = 0; i < 3; i++)
        {
            // Puffs aren't pieces, so Joined leaves them behind when the train pulls away.
            var puff = Node.Add(Scenic.Oval(-72, 190, 60, 50, "#FFFFFFE5"));
            puff.MoveTo(new Vector2(40 + i * 30, 430), 1.6f);
            puff.ScaleTo(2, 1.6f);
            puff.FadeTo(0, 1.6f).Then(puff.Destroy);
            World.Play("fx:whoosh");
            yield return .25f;
        }
        Joined("rails").MoveTo(new Vector2(-2200, 0), 3).Ease(Ease.In);
    }

    Steps Swing()
    {
        // The song stays out, as it springs to its own beat.
        var robot = Joined("rug", "song");
        Count(0, 1, Lasts, p => (robot.Position, robot.Angle) = (new(60 * MathF.Sin(p * 4 * MathF.PI), 44 * MathF.Abs(MathF.Sin(p * 8 * MathF.PI))), 9 * MathF.Sin(p * 8 * MathF.PI)));
        for (var i = 0; i < 4; i++)
        {
            Springy.Spring(this["song"], from: .7f);
            yield return .7f;
        }
    }

    Steps Greet()
    {
        var hat = this["hat"];
        for (var i = 0; i < 2; i++)
        {
            // Waited for, because the way back is counted from where the hat is then.
            yield return hat.MoveTo(hat.Position + new Vector2(0, 40), .4f).Ease(Ease.InOut);
            yield return .3f;
            yield return hat.MoveTo(hat.Position - new Vector2(0, 40), .4f).Ease(Ease.InOut);
            yield return .3f;
        }
    }
}
