using System.Runtime.CompilerServices;
using static Kestova.Camps.AskedCards;

namespace Kestova.Camps;

/// <summary>Pip and Fox fly past eight planets in a cardboard box, and are back in time for pancakes.</summary>
public sealed class C10_L13 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Eight planets", "🪐");

    public override Place[] Places =>
    [
        Place.Space,
        Place.Space,
        Place.Laboratory,
        Place.Playground,
        Place.Space,
        Place.Space,
        Place.Airport,
        Place.Space,
        Place.Night,
    ];

    public override string[] Hosts => ["pip", "owl", "owl", "owl", "pip", "pip", "pip", "owl", "owl"];

    public override Word[] Words =>
    [
        new("planet", "🌍"),
        new("Mercury", "Mercury"),
        new("Venus", "Venus"),
        new("Mars", "Mars"),
        new("Jupiter", "Jupiter"),
        new("Saturn", "Saturn"),
        new("Neptune", "Neptune"),
        new("spaceship", "🚀"),
    ];

    public override Phrase[] Phrases => ["Which planet is the biggest?", "Saturn has beautiful rings.", "One day people will fly to Mars."];

    public override Phrase[] Tale => ["Pip and Fox fly past all the planets in a cardboard rocket.", "On Neptune they are called home for dinner."];

    const string Mercury = "Mercury",
    Venus = "Venus",
    Earth = "Earth",
    Mars = "Mars",
    Jupiter = "Jupiter",
    Saturn = "Saturn",
    Uranus = "Uranus",
    Neptune = "Neptune",
        Ring = "ring to wear", Window = "round window";

    static readonly string[] planets = [Mercury, Venus, Earth, Mars, Jupiter, Saturn, Uranus, Neptune];

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Mercury, 512, () => Ball(580, "#D3D7DF", "#8E96A6",
            Pill("hole", -110, 90, 150, 130, "#9AA2B1"),
            Pill("hole", 120, 130, 90, 80, "#9AA2B1"),
            Pill("hole", 60, -70, 190, 170, "#8A92A2"),
            Pill("hole", -150, -130, 110, 100, "#8A92A2"),
            Pill("hole", 170, -190, 70, 60, "#7F8798")));
        Sprite.Paint(Venus, 512, () => Ball(580, "#FFE08A", "#D08A2C",
            Pill("cloud", -60, 150, 480, 70, "#FFFBE8"),
            Pill("cloud", 120, 60, 420, 60, "#F7D98E"),
            Pill("cloud", -110, -30, 460, 80, "#FFFBE8"),
            Pill("cloud", 90, -130, 440, 60, "#FBE3A4"),
            Pill("cloud", -60, -210, 300, 50, "#FFF6D6")));
        Sprite.Paint(Earth, () => [Pic("🌍", 0, 0, 600)]);
        Sprite.Paint(Mars, 512, () => Ball(580, "#FF8B5E", "#C63E2B",
            Pill("ice", 0, 275, 240, 90, "#FFF1E8"),
            Pill("desert", -90, 60, 300, 110, "#E0603F"),
            Pill("desert", 130, -60, 260, 90, "#D9553A"),
            Pill("desert", -60, -170, 240, 70, "#B93826")));
        Sprite.Paint(Jupiter, 512, () => Ball(590, "#FFDDB0", "#E39A5C",
            Flat("stripe", 0, 190, 620, 56, "#FFF3E0", 28),
            Flat("stripe", 0, 110, 620, 60, "#D9813F", 28),
            Flat("stripe", 0, 20, 620, 70, "#FFF3E0", 28),
            Flat("stripe", 0, -80, 620, 84, "#CF7436", 28),
            Flat("stripe", 0, -190, 620, 60, "#FFF3E0", 28),
            Pill("storm", 120, -82, 170, 110, "#E8452F", Pill("eye", 0, 0, 90, 50, "#FF7A5C"))));
        Sprite.Paint(Saturn, () => [Pic("🪐", 0, 0, 600)]);
        Sprite.Paint(Uranus, () =>
        [
            Thin("M50 2 A13 48 0 0 1 50 98"),
            Ball(410, "#BFF1FB", "#58B2D0", Pill("mist", -40, 60, 300, 50, "#EFFDFF"), Pill("mist", 60, -70, 260, 40, "#BDEAF4")),
            Thin("M50 2 A13 48 0 0 0 50 98"),
        ]);
        Sprite.Paint(Neptune, 512, () => Ball(580, "#4F7DFF", "#1D3FA8",
            Pill("wisp", -80, 130, 260, 34, "#DCE8FF"),
            Pill("wisp", 90, 90, 180, 24, "#A9C4FF"),
            Pill("storm", 80, -60, 170, 100, "#17338C"),
            Pill("wisp", -110, -120, 220, 28, "#DCE8FF")));
        Sprite.Paint("planet", () =>
        [
            new Shape { Color = "#26346B", Radius = 90 },
            Orbit(540),
            Orbit(350),
            Pic("☀️", 0, 0, 210),
            Pic(Mars, -150, 90, 90),
            Pic(Earth, 230, 140, 130),
            Pic(Neptune, -130, -235, 120),
        ]);
        Sprite.Paint("fridge", () => [Text("FRIDGE", 124, 0, 0, 600, color: "#8A5A3C", weight: 800)]);
        Sprite.Paint(Ring, () => [Group("ring", 0, -120, 600, 190, new Shape { Oval = true, Color = Color.Clear, Border = 46, BorderColor = "#F3C88A" })]);
        Sprite.Paint(Window, 1024, () => Group("", 0, 0, 600, 600,
            Group("frame", 0, 0, 600, 600, new Shape { Oval = true, Color = Color.Clear, Border = 50, BorderColor = "#C98E5C" })));

        static Node Thin(string path) => new Node("ring") { With = { new Form(path, "#A9D3EC") { Open = true, Edge = 4, Touchable = false } } }.Fill();
        static Node Orbit(float size) => Group("orbit", 0, 0,
            size, size, new Shape { Oval = true, Color = Color.Clear, Border = 8, BorderColor = "#8FA5E8" });
    }

    static Node Ball(float size, Color light, Color dark, params IEnumerable<Node> on) => Group("", 0, 0, 600, 600, Group("ball", 0, 0, size, size,
    [
        new Shape { Oval = true, Color = light, Bottom = dark },
        new Mask { Radius = size / 2 },
        .. on,
        Group("shine", -size * .22f, size * .27f, size * .3f, size * .16f, new Shape { Oval = true, Color = Color.White.Fade(.5f) }).Turned(35),
    ]));

    /// <summary>The box from the kitchen, with whoever looks out of it.</summary>
    static Node[] Ship(float x, params IEnumerable<Node> crew) =>
    [
        .. crew,
        Group("box", x, -250, 660, 250,
            Flat("side", 0, 0, 660, 250, "#D9A06B", 26),
            Flat("edge", 0, 112, 690, 40, "#B97B4B", 16),
            Pic("🔥", -250, -30, 130).Turned(-90),
            Pic("fridge", 20, -30, 360),
            Pic("⭐", 250, -30, 110)),
    ];

    static Node Pip(float x, Pose pose = Pose.Cheer) => Friend("pip", x, pose, .95f, -300);
    static Node Fox(float x, Pose pose = Pose.Stand) => Friend("fox", x, pose, .95f, -300);

    // From the sun to the edge, as they are seen in the sky.
    static readonly (string Name, float X, float Y, float Size)[] sky =
    [
        (Mercury, -650, -130, 70),
        (Venus, -520, 190, 105),
        (Earth, -370, -180, 115),
        (Mars, -190, 210, 90),
        (Jupiter, 50, -70, 270),
        (Saturn, 380, 200, 240),
        (Uranus, 600, -180, 165),
        (Neptune, 820, 130, 150),
    ];

    static IEnumerable<Node> Sky => sky.Select(p => Pic(p.Name, p.X, p.Y, p.Size)).Prepend(Pic("☀️", -900, 0, 420));

    /// <summary>So close that the planet fills a good part of the stage, to the right of its middle.</summary>
    static NextState Towards(string planet, float size = 560)
    {
        var (_, x, y, small) = sky.First(p => p.Name == planet);
        var zoom = Math.Max(1, size / small);
        return ViewOf(x - 330 / zoom, y - 90 / zoom, zoom);
    }

    public Node V1() => ToldStories.InOnePicture(new C10_L13_V1(), Place.Space, [.. Sky],
        ([("pip happy", "Our spaceship is ready! Get in, Fox!")], ViewOf(0, 0, 1),
            [Page(Place.Garden, [Pic("🪜", 620, -150, 400), .. Ship(100, Pip(-20)), Fox(-560, Pose.Think)])]),
        ([("fox worried", "It says \"fridge\" on the box.")], ViewOf(0, 0, 1),
            [Page(Place.Garden, [.. Ship(260, Pip(180, Pose.Wave)), Friend("fox", -330, Pose.Point, 1.3f)])]),
        ([("pip", "Three, two, one! Look, Mercury! It's the smallest planet.")],
            Towards(Mercury, 420),
            Ship(-450, Pip(-600, Pose.Point), Fox(-330, Pose.Cheer))),
        ([("fox tired", "Phew! Venus is hotter than Grandpa's soup!")],
            Towards(Venus),
            [.. Ship(-450, Pip(-600, Pose.Drink), Fox(-330, Pose.Head)), Pic("💦", -190, 120, 110)]),
        ([("pip", "Bye-bye, Earth! I can see Mum's washing line.")], Towards(Earth), Ship(-450, Pip(-600, Pose.Wave), Fox(-330, Pose.Wave))),
        ([("fox", "Mars is red. One day people will fly to Mars.")],
            Towards(Mars),
            Ship(-450, Pip(-600), Fox(-330, Pose.UseATelescope).FacingRight())),
        ([("pip surprised", "Which planet is the biggest? This one! Jupiter!")],
            Towards(Jupiter, 900),
            Ship(-450, Pip(-600, Pose.Head), Fox(-330, Pose.Cheer))),
        ([("fox happy", "Saturn has beautiful rings. Whee!")], Towards(Saturn, 820),
            [Friend("fox", -330, Pose.Skate, .9f, -60).Moves(700, -20, .4f, 2.6f), .. Ship(-500, Pip(-500, Pose.Clap))]),
        ([("pip", "Uranus is lying on its side. Don't wake it!")],
            Towards(Uranus),
            [.. Ship(-450, Pip(-600, Pose.Mouth), Fox(-330, Pose.Mouth)), Pic("💤", 640, 330, 150)]),
        ([("fox worried", "That's Neptune, the last planet. It's so far from home!")],
            Towards(Neptune),
            Ship(-450, Pip(-600, Pose.Think), Fox(-330, Pose.Shoulders))),
        ([("mum", "Pip! Fox! Dinner!")], Towards(Neptune, 300),
            [Page(Place.Garden,
            [
                Friend("mum", 560, Pose.Shout, 1.25f),
                .. Ship(-380, Pip(-520, Pose.Ears).Feels(Feeling.Surprised), Fox(-250, Pose.Ears).Feels(Feeling.Hungry)),
            ])]),
        ([("pip happy", "Wait for us, Neptune. There are pancakes!")], ViewOf(0, 0, 1),
            [Page(Place.Garden,
            [
                Flat("line", -560, 330, 8, 420, Color.White, 4),
                Pic(Neptune, -560, 60, 300).Turns(8, .3f, .8f).Turns(-8, 1.1f, .8f),
                .. Ship(-80),
                Friend("pip", 330, Pose.Jump, 1.1f).Walks(620, .8f),
                Friend("fox", 620, Pose.Run, 1.1f).Walks(1100, .4f),
                Pic("🥞", 820, -240, 260),
            ])]));

    public Node V2()
    {
        (string[] Lines, NextState View)[] stops =
        [
            (["Look through my telescope!", "Tonight the whole family is at home."], ViewOf(0, 0, 1)),
            (["Mercury is always in a hurry.", "It runs round the sun in eighty-eight days."], Towards(Mercury, 420)),
            (["Thick clouds hide Venus.", "It's the hottest planet of all."], Towards(Venus)),
            (["On Mars there's a very high mountain.", "It's more than twice as high as ours."], Towards(Mars)),
            (["Jupiter's red spot is a storm.", "It's wider than the whole Earth!"], Towards(Jupiter, 900)),
            (["Saturn's rings are ice and stones.", "May I borrow one?"], Towards(Saturn, 820)),
            (["Uranus rolls along like a ball.", "It was the first one found with a telescope."], Towards(Uranus)),
            (["Neptune has the fastest winds.", "Hold on to your hat!"], Towards(Neptune)),
        ];
        var part = new C10_L13_V2
        {
            count = [.. stops.Select(s => s.Lines.Length)],
            state = [.. stops.Select(s => s.View)],
            contentList = [.. stops.SelectMany(s => s.Lines)],
            clipList = [.. stops.Select(s => Spoken(string.Join(' ', s.Lines)))],
        };
        part.time = [.. stops.SelectMany((s, i) => s.Lines.Select(line => part.clipList[i]!.Length * line.Length / s.Lines.Sum(l => l.Length)))];
        Node[] seen =
        [
            Group("family", 0, 0, 0, 0),
            Pic("💨", -60, 60, 220).Moves(900, 60, .5f, 2),
            Pic("🌡️", 760, 40, 260),
            Pic("⛰️", 320, 330, 230),
            Pic(Earth, 760, 300, 150),
            Pic("❄️", -90, 220, 130).Turns(180, 0, 5),
            Pic("⚽", -160, -250, 130).Moves(620, -250, .3f, 3).Turns(-720, .3f, 3),
            Pic("👒", -200, 60, 180).Moves(1100, 260, 1.5f, 2).Turns(300, 1.5f, 2),
        ];
        return Scene(part,
        [
            new Node("BG") { With = { new Backdrop(Place.Space), Sky } }.Fill(),
            Group("sections", 0, 0, World.Width, World.Height, seen.Select((thing, i) =>
            {
                var section = Group("section", 0, 0, World.Width, World.Height, thing);
                return i == 0 ? section : Later(section);
            })),
            Named("tiff", Friend("owl", -640, Pose.UseATelescope, 1.15f).FacingRight()),
            Later("tiff0", Friend("owl", -640, Pose.UseATelescope, 1.15f, wears: Ring).FacingRight()),
            .. part.state.Select(view => view.target),
        ]);
    }

    public Node V3()
    {
        string[] opening = ["I'll tell you something about the planets.", "Some of it is true, and some of it is cheese."];
        var part = new C10_L13_V3 { isTutorial = true, count = 2, contentList = opening, clipList = [Spoken(string.Join(' ', opening))] };
        part.time = [.. opening.Select(line => part.clipList[0]!.Length * line.Length / opening.Sum(l => l.Length))];
        return YesNoScenes.Of(part, Place.Laboratory,
            [Group("opening", 0, 0, 0, 0,
                Friend("owl", -520, Pose.Point, 1.2f),
                Pic("🔭", 20, -170, 420),
                Pic(Saturn, 560, 160, 430),
                Pic("🧀", 620, -220, 300))],
            ("Saturn's rings are made of cheese.", false, "Cheese? Only Fox's sandwich is!", "Right. They're ice and stones.",
                Page(Place.Space, Pic(Saturn, -180, 40, 900), Pic("🧀", 640, -150, 430))),
            ("Mars is the red planet.", true, "Its red dust is everywhere.", "Look again. It's as red as a tomato.",
                Page(Place.Space, Pic(Mars, -200, 0, 820), Pic("🍅", 620, -170, 330))),
            ("Mercury is bigger than Jupiter.", false, "Mercury? It's the baby of the family!", "Right. Jupiter is the giant.",
                Page(Place.Space, Pic(Mercury, -640, 0, 230), Pic(Jupiter, 260, 0, 1000))),
            ("We live on a planet.", true, "It's called Earth, and it has pancakes.", "But you're standing on one!",
                Page(Place.Space, Pic(Earth, 0, -640, 1300), Friend("mei", -220, Pose.Wave, 1, -70).Meant(), Friend("jun", 220, Pose.Jump, 1, -70).Meant())),
            ("Neptune is close to the sun.", false, "Brr! Nobody is further away.", "Right. It only gets a little light.",
                Page(Place.Space, Pic("☀️", -820, 400, 240), Pic(Neptune, 380, -40, 760), Pic("🧣", 380, -360, 360))),
            ("A spaceship needs wheels to fly.", false, "Wheels? There's no road up there!", "Right. It needs a lot of fire.",
                Page(Place.Space, Pic("cardboard-rocket", 60, 130, 720), Pic("🔥", 60, -300, 300).Turned(-180), Pic("🛞", -640, -240, 300))));
    }

    static Node Round(params IEnumerable<Node> who) => Page(Place.Playground,
        who.Append(Friend("grandpa", 660, Pose.Hold, 1.1f, holds: "💡")).Prepend(Pic("✨", 660, 270, 240)));

    public Node V4() => new C10_L13_V4().Tells(
        ("owl", "You're the planets! Walk round the sun, please.",
            Round(
                Friend("owl", -640, Pose.Clap, 1.1f),
                Friend("pip", -280, Pose.Run, .9f).Walks(-60, .5f),
                Friend("panda", 80, Pose.Stand, .95f).Walks(300, .7f))),
        ("mouse", "I'm Mercury. I'm small, and I'm the fastest!",
            Round(
                Friend("mouse", -900, Pose.Run, 1.5f).Moves(420, Ground, .2f, 1).Moves(-700, Ground, 1.4f, 1).Moves(200, Ground, 2.6f, 1),
                Pic(Mercury, -640, 260, 230))),
        ("panda tired", "I'm Venus. It's hot in four coats.",
            Round(
                Friend("panda", -160, Pose.Shoulders, 1.4f).Dressed(front: "🧥"),
                Pic("🧥", -560, -240, 260),
                Pic("💦", 130, 230, 150),
                Pic(Venus, -640, 260, 260))),
        ("mei happy", "I'm the Earth, and Jun is my moon. He never stops!",
            Round(
                Friend("jun", -640, Pose.Run, .95f).Moves(330, Ground, .2f, 1.3f).Moves(-640, Ground, 1.6f, 1.3f),
                Friend("mei", -140, Pose.Shoulders, 1.2f),
                Pic("🌙", -640, 290, 170),
                Pic(Earth, -420, 270, 250))),
        ("fox proud", "I'm Mars. I didn't need a costume.", Round(Friend("fox", -180, Pose.Cheer, 1.45f), Pic(Mars, -640, 230, 290))),
        ("bear effort", "I'm Jupiter. I need more room!",
            Round(Friend("bear", -220, Pose.Push, 1.35f).AtIt().FacingRight(), Friend("rabbit", 300, Pose.Fall, .9f), Pic(Jupiter, -640, 240, 330))),
        ("zarir happy", "I'm Saturn. I've got beautiful rings!",
            Round(Friend("zarir", -160, Pose.Dance, 1.35f), Group("hoop", -160, -80, 640, 170,
                new Shape { Oval = true, Color = Color.Clear, Border = 26, BorderColor = Color.Yellow }).Turns(14,
                .2f,
                .6f).Turns(-14,
                .8f,
                .6f).Turns(8,
                1.4f,
                .6f),
                Pic(Saturn, -660, 250, 330))),
        ("rabbit content", "I'm Uranus. I like it down here.", Round(Friend("rabbit", -120, Pose.Lie, 1.5f), Pic(Uranus, -640, 230, 320))),
        ("snail happy",
            "I'm Neptune. See you in a hundred and sixty-five years!",
            Round(Friend("snail", -560, size: 2).Moves(-460, Ground, .3f, 5), Pic(Neptune, 190, 240, 290))));

    public Node V5()
    {
        (string Name, Sprite Picture, string Line)[] things =
        [
            ("moon", "🌙", "The moon belongs to the Earth."),
            (Mars, Mars, "The red one!"),
            ("ball", "⚽", "That's Jun's ball. How did it get up here?"),
            (Neptune, Neptune, "As blue as the deep sea."),
            (Mercury, Mercury, "Small and grey, like a mouse."),
            ("comet", "☄️", "That's a dirty snowball with a tail."),
            (Saturn, Saturn, "It's dressed for a party."),
            ("orange", "🍊", "That's my snack, says Fox."),
            (Jupiter, Jupiter, "You can't miss it."),
            ("sun", "☀️", "That's a star. It's the boss here."),
            (Uranus, Uranus, "Shh, it's lying down."),
            ("button", "🔘", "That fell off my coat."),
            ("star", "⭐", "A star makes its own light."),
            (Earth, Earth, "Hello, home!"),
            ("biscuit", "🍪", "Crunch! No planet tastes like that."),
            (Venus, Venus, "Yellow clouds, and nobody can look in."),
        ];
        const string task = "Eight of these are planets. Where are they?";
        var part = new C10_L13_V5 { problems = [Ask(task, "planet")] };
        part.cards = [.. things.Select(t => planets.Contains(t.Name)
            ? new Card { _identifier = "planet", _rightdescription = t.Line, _rightaudio = Spoken(t.Line) }
            : new Card { _identifier = t.Name, _wrongdescription = t.Line, _wrongaudio = Spoken(t.Line) })];
        part.cardTransList = [.. things.Zip(
            InRows(16, 6, 236, 218, 215, 5),
            (t, at) => Findable(t.Name, t.Picture, at.X, at.Y, t.Name == Jupiter ? 205 : t.Name == Mercury ? 140 : 178))];
        // Each planet that is found gets a flag.
        foreach (var planet in part.cardTransList.Where(c => planets.Contains(c.Name)))
        {
            var flag = Later(Pic("🚩", 25, planet.Height / 2 + 20, 110).Wobbles(15, .1f));
            planet.Add(flag);
            planet["right"].Add(new ComesAlive { Does = flag });
        }
        return On(Place.Space, Scene(part,
        [
            Host(),
            Group("picture", 130, 400, 0, 0,
                SideBySide(8, 92).Select(x => Pill("place", x, 0, 80, 80, Color.White.Fade(.75f), Later("filled", Pic("⭐", 0, 0, 82))))),
            .. part.cardTransList,
        ]));
    }

    public Node V6()
    {
        static Node Outside(params IEnumerable<Node> seen) => Page(Place.Space, seen);
        (string Line, string Answer, string Reply, Node Page)[] asked =
        [
            ("A robot car is driving down there.", Mars, "One day people will drive there, too.",
                Page(Place.Desert,
                    Flat("red", 0, 0, 1920, 1080, "#E0552F70", 0),
                    Pic("🤖", -120, -120, 420),
                    Pic("🛞", -230, -330, 180),
                    Pic("🛞", 0, -330, 180))),
            ("All the other planets would fit into this one!", Jupiter, "Breathe in, everybody!",
                Outside([
                    Pill("giant", 0, 0, 1240, 1000, "#E39A5C"),
                    .. planets.Where(p => p != Jupiter).Zip(InRows(7, 4, 260, 300), (p, at) => Pic(p, at.X, at.Y, 230)),
                ])),
            ("Which planet wears rings that we can see so well?", Saturn, "The best dancer in the sky!",
                Outside(InRows(24, 8, 210, 230).Select((at, i) => Pic(i % 2 == 0 ? "🧊" : "🪨", at.X, at.Y + i % 3 * 40, 150)))),
            ("It's next to the Earth, and an egg would burn here.", Venus, "No picnic today.",
                Outside(
                    Flat("fog", 0, 0, 1920, 1080, "#F2C766", 0),
                    Pic("🍳", 0, -60, 620),
                    Pic("smoke", 0, 330, 430),
                    Pic("🔥", -460, -260, 330),
                    Pic("🔥", 460, -260, 330))),
            ("The sun looks huge from here.", Mercury, "Sunglasses, please!",
                Outside(
                    Pic("☀️", 0, 160, 1050),
                    Flat("ground", 0, -480, 1920, 420, "#8E96A6", 0),
                    Pill("hole", -420, -390, 420, 120, "#6F7788"),
                    Pill("hole", 380, -440, 520, 120, "#6F7788"))),
            ("Somebody pushed it over, and it stayed there.", Uranus, "Good morning, sleepy!",
                Outside(Pill("pale", 0, 0, 900, 900, "#A9E2F0"), Pic("😴", 0, 0, 460).Turned(-90), Pic("💤", 560, 330, 260))),
        ];
        var part = new C10_L13_V6();
        part.Knows([.. planets.Select(p => (p, (Sprite?)p))], [.. asked.Select(a => (a.Line, a.Answer, a.Reply, ""))]);
        const string opening = "Fasten your seat belts! I'll ask, and you'll look out of the window.";
        part.problems = [Ask(opening), .. part.problems];
        part.obj = [.. asked.Select(a => a.Page).Prepend(Outside(Pic("cardboard-rocket", 0, 0, 900))).Select((page, i) =>
        {
            var view = Group("window", 215, 140, 980, 500,
                Flat("frame", 0, 0, 980, 500, "#C98E5C", 200),
                Group("glass", 0, 0, 920, 440, new Mask { Radius = 180 }, Photo(page, 0, 0, 930)));
            return i == 0 ? view : Later(view);
        })];
        part.cardTransList = [.. planets.Zip(SideBySide(8, 178), (p, x) => CardNode(p, 166, 190, 215 + x, -255))];
        // The planet that was meant comes to the window, and somebody is there already.
        foreach (var (i, (_, answer, _, _)) in asked.Index())
        {
            var glass = part.obj[i + 1]["glass"];
            var near = Later(Photo(Outside(
                Pic(answer, 0, -430, 950).Turns(answer == Uranus ? 90 : 8, 0, 3),
                answer switch
                {
                    Mars => Pic("🚗", -260, -20, 240).Moves(200, 0, .1f, 2.5f),
                    Jupiter => Friend("bear", 0, Pose.Cheer, .75f, -70),
                    Saturn => Friend("rabbit", 0, Pose.Dance, .85f, -190),
                    Venus => Friend("fox", 0, Pose.Head, .8f, -70),
                    Mercury => Friend("mouse", 0, Pose.Wave, 1.2f, -70).OnFace(Pic("🕶️", 0, 0, 0), .02f, .8f),
                    _ => Friend("panda", 0, Pose.WakeUp, .75f, -160),
                }), 0, 0, 930));
            var far = glass.Children[0];
            glass.Add(near);
            part.Changes(answer, new() { Waits = far, Does = near });
        }
        return On(Place.Space,
            Scene(part, [.. Cabin(), Host(), .. part.obj, Group("cards", 0, 0, 0, 0, part.cardTransList)]));
    }

    /// <summary>Inside the box: cardboard, sticky tape, and buttons that somebody has painted.</summary>
    static Node[] Cabin() =>
    [
        Flat("wall", 0, 0, 1920, 1080, "#E8BE8C", 0),
        .. SideBySide(12, 170).Select(x => Flat("fold", x, 60, 8, 960, "#DDAE78", 0)),
        Flat("floor", 0, -470, 1920, 230, "#C98E5C", 0),
        Pic("🥞", -480, 210, 200).Turned(-6),
        Flat("tape", -480, 305, 150, 50, "#FFF6DFD0", 6).Turned(8),
        Flat("desk", 845, 130, 190, 430, "#5B6B8C", 30),
        .. new Color[] { Color.Red, Color.Yellow, Color.Green }.Select((colour, i) => Pill("button", 845, 270 - i * 110, 84, 84, colour)),
        Pic("lever", 845, -30, 130),
    ];

    static Node Bubble() => Group("bubble", 0, 0, 0, 0, new Shape { Oval = true, Color = "#DDF4FF18", Border = 10, BorderColor = Color.White });

    public Node V7() => By(new C10_L13_V7(), () => Story(
        ([("pip happy", "It's the year 2090. The spaceship to Mars is leaving!")],
            Page(Place.Airport, Pic("🚀", 480, 40, 620).Moves(620, 700, 2, 1.6f), Friend("pip", -760, Pose.Run, 1.2f, holds: "🧳").Walks(-60, .2f))),
        ([("pip bored", "The trip takes seven months. I've read all my books twice.")],
            Page(Place.Space,
                Pic(Mars, 640, 260, 260),
                Friend("pip", -60, Pose.SitOnTheGround, 1.3f, -300),
                Pic("📚", -480, -230, 330),
                Pic("📚", 380, -230, 330),
                Pic("📚", 380, -10, 300))),
        ([("pip happy", "I can jump over a house here! Well, over a small one.")],
            Page(Place.Desert,
                Flat("dust", 0, 0, 1920, 1080, "#E0552F50", 0),
                Pic("🛖", 60, -210, 330),
                Friend("pip", -560, Pose.Jump, 1.1f).OnFace(Bubble(), 0, 1.3f).Moves(40, 20, .5f, .8f).Moves(600, Ground, 1.3f, .8f))),
        ([("mouse friendly", "Welcome to my hotel! Please wipe your red feet.")],
            Page(Place.Cave,
                Pic("🚪", 330, -80, 560),
                Friend("mouse", 30, Pose.Bow, 1.6f),
                Friend("pip", -560, Pose.Wave, 1.1f).Dressed(shoes: Color.Red),
                Pic("boot-prints #E0552F", -290, -295, 140))),
        ([("pip", "We grow tomatoes. Are they red, or is it the dust?")],
            Page(Place.Garden,
                Flat("dust", 0, 0, 1920, 1080, "#E0552F38", 0),
                Pic("🪴", -40, -190, 380),
                Pic("🍅", -110, 10, 130),
                Pic("🍅", 40, 60, 130),
                Friend("pip", -480, Pose.Hold, 1.25f, holds: "🍅"),
                Friend("mouse", 480, Pose.Water, 1.6f))),
        ([("pip content", "That little star is the Earth. Goodnight, Mum!")],
            Page(
                new Backdrop(Place.Desert, Mood.Night),
                Pic(Earth, 430, 330, 90),
                Pic("✨", 500, 380, 80),
                Friend("pip", -160, Pose.PointUp, 1.35f).FacingRight()))));

    public Node V8()
    {
        (string Name, string First, string Second, string Asked)[] said =
        [
            (Mercury, "Number one is Mercury, right beside the sun.", "Mercury says: Quick, quick!", "Who is number one, always in a hurry?"),
            (Venus, "Two is Venus, under her blanket.", "Venus says: Who turned the heating up?", "Number two is too warm. What's her name?"),
            (Earth, "Three is the Earth, with me on it.", "The Earth says: Who wants rain?", "Number three waters the flowers."),
            (Mars, "Four is Mars. Please don't touch, it's dusty.", "Mars says: Visit me!", "Number four is waiting for visitors."),
            (Jupiter, "Five is Jupiter, and he had a big breakfast.", "Jupiter says: Is there any more cake?", "Who is number five, the hungry one?"),
            (Saturn, "Six is Saturn, with a wide hat.", "Saturn says: Do you like my dress?", "Number six has a new dress."),
            (Uranus, "Seven is Uranus. He fell over.", "Uranus says: Five more minutes!", "Who is number seven? He's still in bed."),
            (Neptune,
                "Eight is Neptune, and he can't find the light.", "Neptune says: Shut the door! It's windy!",
                "Number eight wants the door shut."),
        ];
        int[] order = [4, 1, 7, 0, 5, 2, 6, 3];
        var part = new C10_L13_V8
        {
            problems =
            [
                Ask("Here are eight planets with numbers. Listen to their names!"),
                .. said.Select(s => Ask(s.First)),
                Ask("Once more! This time each one says something."),
                .. said.Select(s => Ask(s.Second)),
                .. order.Select(i => Ask(said[i].Asked, said[i].Name)),
                Ask("All eight names are up. You can be our pilot!"),
            ],
            cards = [.. planets.Order(StringComparer.Ordinal).Select(p => new Card { _identifier = p })],
            cardTransList = SentenceScenes.Cards([.. planets.Order(StringComparer.Ordinal)], -235),
        };
        float[] sizes = [120, 160, 165, 140, 220, 235, 205, 185];
        Vector2[] places = [.. InRows(8, 4, 350, 275, 215, 175)];
        return On(Place.Space, Scene(part,
        [
            .. planets.Select((p, i) => Group($"planet {i + 1}", places[i].X, places[i].Y, 300, 250,
                Group("InputField", 0, 0, 300, 250,
                    Later("img", Pill("", 0, 0, 260, 260, "#FFE27A", new PopUp())),
                    Later("answer", Pill("", 0, -136, 230, 58, Color.White, new PopUp(), Text(p, 44, 0, 0, 220, weight: 800)))),
                Pic(p, 0, 0, sizes[i]),
                Pill("number", -118, 78, 76, 76, Color.Orange, Text($"{i + 1}", 54, 0, 0, 70, color: Color.White, weight: 800)))),
            Host(),
            .. part.cardTransList,
        ]));
    }

    // All go round the sun, each on its way.
    public Node V9()
    {
        static Node Way(float width)
        {
            var (x, high) = (width * .17f, width * .29f);
            return Scenic.Stroke(
                $"M {Scenic.Point(x, -high)} A {Scenic.Point(width / 2, width * .31f)} 0 0 1 {Scenic.Point(x, high)}",
                5, "#FFFFFF40").At(-330, 110);
        }

        static Node Round(string planet, float x, float y, float size, params IEnumerable<Node> found) =>
            Spot(planet, x, y, size, size, Pic(planet, x, y, size),
            [
                Pic(planet, x, y, size).Turns(planet == Uranus ? 360 : 14, .1f, 1.5f),
                .. found,
            ]);
        var part = new C10_L13_V9();
        return WithCounter(part.Finds(Place.Night,
            [
                .. new[] { 520f, 800, 1060, 1330, 1700, 2060, 2330, 2620 }.Select(Way),
                Host(),
            ],
            [
                Playing("sun", -330, 110, 290, 290, Pic("☀️", -330, 110, 290),
                    Scenic.Oval(-330, 110, 390, 390, "#FFE27A80"), Pic("☀️", -330, 110, 310).Turns(60, 0, 3)),
                Round(Mercury, -115, -5, 120, Pic("🐭", -115, 95, 110).Comes(.2f), Pic("❤️", -30, 110, 70).Comes(.6f)),
                Round(Venus, 40, 200, 150, Pic("🍕", 40, 310, 130).Comes(.2f)),
                Round(Earth, 130, -90, 170, Pic("🍦", 130, 40, 130).Comes(.2f)),
                Round(Mars, 310, 130, 150, Pic("🧹", 350, 250, 150).Comes(.2f)),
                Round(Jupiter, 430, -170, 260, Pic("🌪️", 430, -150, 120).Comes(.2f)),
                Round(Saturn, 600, 240, 260, Pic("🐧", 560, 330, 120).Moves(690, 330, .2f, 1.6f)),
                Round(Uranus, 730, -80, 190, Pic("💤", 820, 40, 120).Comes(.5f)),
                Round(Neptune, 860, 190, 180, Pic("🧣", 860, 130, 170).Comes(.2f)),
            ],
            ("It isn't a planet, and it's the biggest of all nine.", "sun", ""),
            ("Which planet is the smallest?", Mercury, "Mouse sends her love."),
            ("Which planet is the biggest?", Jupiter, "Even its storm is a giant."),
            ("You're sitting on it now!", Earth, "Best planet for ice cream."),
            ("It has beautiful rings of ice.", Saturn, "Don't skate without a helmet!"),
            ("One day people will live in its red desert.", Mars, "Bring a broom!"),
            ("It has yellow clouds, and it's hotter than an oven.", Venus, "The pizza is ready in a second."),
            ("It rolls on its side, pale and cold.", Uranus, "Goodnight!"),
            ("It's the last stop. Everybody out!", Neptune, "Brr! Where's my scarf?"),
            ("It's so bright! Without it, all the others are dark.", "sun", "")), part, Grows.Rocket);
    }
}
