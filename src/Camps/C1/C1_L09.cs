namespace Kestova.Camps;

/// <summary>So early in the morning: face, hair, teeth, brush, comb and clothes.</summary>
public sealed partial class C1_L09 : Lesson
{
    public override (string Title, string Emoji) Cover => ("So early in the morning", "🪥");

    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.Bathroom,
        Place.Bathroom,
        Place.Bathroom,
        Place.Farm,
        Place.Hills,
        Place.LivingRoom,
        Place.Bedroom,
    ];

    public override string[] Hosts => ["pip", "fox"];

    public override Word[] Words =>
    [
        new("face", "😊"),
        new("hair", "👩🏻‍🦱"),
        new("teeth", "🦷"),
        new("brush", "🪥"),
        new("comb", "🪮"),
        new("clothes", "👚"),
    ];

    public override Phrase[] Phrases => ["This is the way we wash our face.", "Brush your teeth.", "Comb your hair."];

    const int Tufts = 7;

    /// <summary>His hair stands up in all directions.</summary>
    static Node Wild(Node fox, Func<Node, int, Node>? change = null, int tufts = Tufts)
    {
        var hair = Group("hair", 0, 0, 0, 0);
        fox.OnFace(hair, 0, 1);
        for (var i = 0; i < tufts; i++)
        {
            var (turn, head) = ((i - (tufts - 1) / 2f) * 21 + (i % 2 == 0 ? 5 : -5), hair.Width);
            var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
            var (wide, tall) = (head * .17f, head * (i % 2 == 0 ? .42f : .32f));
            var tuft = Group($"tuft {i + 1}",
                sin * head * .42f, cos * head * .42f, wide, tall,
                new Shape { Oval = true, Color = i % 2 == 0 ? "#F9A24B" : "#F58A2E", Bottom = "#F07C22", Touchable = false }).Turned(-turn);
            hair.Add(change?.Invoke(tuft, i) ?? tuft);
        }
        return fox;
    }

    static Node WithMud(Node fox, Func<Node, int, Node>? change = null)
    {
        foreach (var (x, y, size, i) in new[] { (-.2f, .1f, .17f, 0), (.23f, -.06f, .14f, 1), (.08f, -.22f, .12f, 2) })
        {
            var spot = Group($"mud {i + 1}", 0, 0, 0, 0, new Shape { Oval = true, Color = "#7A5233", Touchable = false });
            fox.OnFace(spot, y, size);
            spot.Position += new Vector2(x * spot.Width / size, 0);
            change?.Invoke(spot, i);
        }
        return fox;
    }

    /// <summary>A wide grin, with so many yellow teeth among five.</summary>
    static Node Grin(Node fox, int yellow, Color shade, Func<Node, int, Node>? change = null)
    {
        var mouth = Group("grin", 0, 0, 0, 0, new Shape { Color = "#8C2F3A", Radius = 60, Touchable = false });
        fox.OnFace(mouth, .25f, .46f);
        var wide = mouth.Width;
        mouth.Size = new(wide, wide * .42f);
        for (var i = 0; i < 5; i++)
        {
            var x = (i - 2) * wide * .175f;
            mouth.Add(Flat("tooth", x, wide * .03f, wide * .16f, wide * .24f, Color.White, wide * .04f));
            // The middle ones first.
            var number = new[] { 3, 1, 0, 2, 4 }[i];
            if (number >= yellow) continue;
            var dirt = Flat("yellow tooth", x, wide * .03f, wide * .16f, wide * .24f, shade, wide * .04f);
            mouth.Add(change?.Invoke(dirt, number) ?? dirt);
        }
        return mouth;
    }

    /// <summary>Somebody lies in it, under a blanket.</summary>
    internal static Node Bed(string who, float x, Color blanket)
    {
        // Heads lie on the pillow, whatever the size.
        var sleeper = Friend(who, 170 - 210 * Role.Of(who).Size, Pose.Sleep, .95f, -10);
        sleeper.Get<Actor>()!.FacesRight = true;
        return Group("bed", x, -180, 900, 420,
            Flat("head", 412, 40, 60, 400, "#C98E5C", 28),
            Flat("mattress", 0, -70, 800, 130, Color.White, 44),
            Flat("pillow", 300, 24, 200, 110, "#DCEBFF", 50),
            sleeper,
            // Whatever hangs out is behind it.
            Flat("side", 0, -142, 800, 84, "#C98E5C", 24),
            Flat("foot", -412, -30, 60, 270, "#B97B4B", 28),
            Duvet(-130, 0, 560, 270, blanket, Side.Right));
    }

    /// <summary>Somebody sleeps in it: the face is seen, and the blanket covers the rest.</summary>
    internal static Node Sleeper(string who, float x, Color blanket)
    {
        var bed = Bed(who, x, blanket);
        bed[who].Position = new(230 - 210 * Role.Of(who).Size, -70);
        (bed["blanket"].Position, bed["blanket"].Size) = (new(-170, 46), new(510, 350));
        return bed;
    }

    public Node V1()
    {
        var part = new C1_L09_V1();
        var scene = Scene(part,
            Page(Place.Bedroom, Sleeper("fox", 480, Color.Blue), Big("⏰", -560, -190, 300), Big("💤", 640, 190, 190)),
            Page(Place.Bedroom,
                UnderHisBlanket(),
                Friend("pip", -1150, Pose.Hold, holds: "⏰").Walks(-190),
                Pic("🎵", -80, 180, 110).Comes(1.6f),
                Pic("🎶", 30, 260, 120).Comes(2)),
            // A chick takes it for a nest.
            Bathroom(Mood.Day, 1.6f, -300, 60,
                Wild(Friend("fox", 230, Pose.Stand, 1.9f, -950)).Feels(Feeling.Surprised),
                Friend("🐥", 230, Pose.Sit, .4f, 212).Floating().Comes(1.4f),
                Friend("pip", -520, Pose.Laugh, 1.2f, -400)),
            Page(Place.Bathroom,
                Wild(Friend("fox", 330, Pose.Wash, 1.4f, -430).AtIt()),
                Friend("pip", -330, Pose.Wash, 1.4f, -430).AtIt(),
                Big("🫧", 0, 260, 170).Comes(.8f).Moves(-60, 420, 1, 4),
                Big("🫧", 640, 200, 220).Comes(1.3f).Moves(680, 400, 1.5f, 4)),
            Page(Place.Bathroom,
                WithBeard(Wild(Friend("fox", 330, Pose.BrushTeeth, 1.25f).AtIt())),
                Friend("pip", -330, Pose.BrushTeeth, 1.15f).AtIt()),
            Page(Place.Bathroom,
                // It lies flat until she turns round.
                Wild(Friend("fox", 240, Pose.Stand, 1.15f), (tuft, _) => tuft.Leaves(1.4f).Comes(3.2f)).Looks(0, -8, .6f).Feels(Feeling.Laughs, 3.4f),
                Panel("stool", -110, -270, 260, 150, "#B57A42"),
                Friend("pip", -110, Pose.Point, 1.05f, Ground + 150, holds: "🪮").Feels(Feeling.Effort).Feels(Feeling.Proud, 1.8f).Feels(Feeling.Surprised, 3.4f),
                Pic("🪮", 130, 330, 150).Moves(350, 330, .2f, .5f).Moves(130, 330, .7f, .5f).Leaves(1.4f)),
            Page(Place.Bedroom,
                Wild(Friend("fox", 260, Pose.Cheer, 1.25f, wears: "👖").Feels(Feeling.Proud), tufts: 0),
                Friend("pip", -420, Pose.Hold, 1.1f, holds: "👕").Does(Pose.Laugh, 1.6f)),
            Page(Place.Garden,
                Scenic.Oval(200, -330, 760, 170, "#9A6A45", "#6B432A"),
                Friend("fox", -1150, Pose.Run, 1.1f).AtIt().Moves(-200, Ground, 0, 1.6f).Does(Pose.Cheer, 1.6f).Moves(0, 20, 1.6f, .35f).Moves(200, Ground, 1.95f, .35f).Feels(Feeling.Laughs, 2.3f),
                Group("mud", 200, 0, 0, 0,
                    Enumerable.Range(0, 9).Select(i => Scenic.Oval(0, -300, 70, 70, "#9A6A45", "#6B432A").Moves((i - 4) * 85, 60 - MathF.Abs(i - 4) * 50, 2.3f, .35f).Moves((i - 4) * 120, -330, 2.65f, .5f))),
                Friend("pip", 760, Pose.Laugh).AtIt()));
        part.itemsList = [.. scene.Children];
        Tell(part,
            ("pip", "Good morning, Fox! Wake up!"),
            ("fox", "Good morning, Pip. Oh no, my hair!"),
            ("pip", "This is the way we wash our face."),
            ("pip", "Now brush your teeth. Up and down!"),
            ("pip", "Comb your hair. Comb, comb, comb!"),
            ("pip", "Put on your clothes, Fox!"),
            ("fox", "Clean face, clean teeth! Let's play!"));
        return scene;

        // He pulls it over his head, and now his feet look out.
        static Node UnderHisBlanket()
        {
            var bed = Sleeper("fox", 480, Color.Blue);
            bed["blanket"].Moves(75, 70, 2.2f, .4f);
            return bed;
        }
        static Node WithBeard(Node fox)
        {
            foreach (var (x, y, size, at) in new[]
            {
                (0f, .36f, .3f, 1.2f),
                (-.14f, .3f, .24f, 1.6f),
                (.14f, .3f, .24f, 1.9f),
                (-.07f, .47f, .24f, 2.3f),
                (.08f, .48f, .22f, 2.6f),
                (0f, .6f, .16f, 3f),
            })
            {
                var foam = Group("foam", 0, 0, 0, 0, new Shape { Oval = true, Color = Color.White, Touchable = false });
                fox.OnFace(foam, y, size);
                foam.Position += new Vector2(x * foam.Width / size, 0);
                foam.Comes(at);
            }
            return fox;
        }
    }

    public Node V2() => By(new C1_L09_V2(), () => TapTheCard(
    [
        new("toothbrush", "🪥", "I brush my teeth.", "What do you brush your teeth with?"),
        Taught("comb", "I comb my hair.", "What do you comb your hair with?"),
        new("soap", "🧼", "I wash my face.", "What do you wash your face with?"),
        new("cup", "coffee-mug #4FA3FF", "I drink milk.", "What do you drink milk from?"),
        new("fork", "fork and chopsticks", "I eat noodles.", "What do you eat noodles with?"),
    ], at: Staging.Bubbles));

    public Node V7() => Duel(
    [
        Taught("comb"), new("soap", "🧼", "", ""), new("toothbrush", "🪥", "", ""), new("cup", "coffee-mug #4FA3FF", "", ""), new("mirror", "🪞", "", ""),
        new("T-shirt", "👕", "", ""), new("socks", "🧦", "", ""), new("trousers", "👖", "", ""), new("dress", "👗", "", ""), new("hand", "✋", "", ""),
        new("nose", "Jun's nose", "", ""), new("hair", "Jun's hair", "", ""), new("tooth", "🦷", "", ""), new("fork", "fork and chopsticks", "", ""), new("milk", "🥛", "", ""),
    ], new C1_L09_V7(), 6);
}
