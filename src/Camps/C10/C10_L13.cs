/*
 * Holds what the lesson tells about itself, such as cover, places, hosts, words and phrases, and
 * builds two of its activities: V3, a round of true or false, and V4, a play in which friends walk
 * round the sun as planets. Paint runs by itself when the program is loaded and gives the sprite
 * "planet" its picture. `planets` and OnMars are shared with the later activities, so a change to
 * them shows there too.
 */
namespace Kestova.Camps;

/// <summary>Pip and Fox fly past eight planets in a cardboard box, and are back in time for pancakes.</summary>
public sealed partial class C10_L13 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Eight planets", "🪐");

    /// <summary>
    /// Nine entries, one for each activity in running order: the third and fourth are the
    /// laboratory of V3 and the playground of V4. `Hosts` is read the same way and must stay just
    /// as long.
    /// </summary>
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

    const string Spaceship = "🚀";

    public override Word[] Words =>
    [
        new("planet", "🌍"),
        new("Mercury", Mercury),
        new("Venus", Venus),
        new("Mars", Mars),
        new("Jupiter", Jupiter),
        new("Saturn", Saturn),
        new("Neptune", Neptune),
        new("spaceship", Spaceship),
    ];

    /// <summary>
    /// Phrases come in two forms: a pair is a question with its answer, a plain string stands
    /// alone.
    /// </summary>
    public override Phrase[] Phrases => [("Which planet is the biggest?", "Jupiter"), "Saturn has beautiful rings.", "One day people will fly to Mars."];

    public override Phrase[] Tale => ["Pip and Fox fly past all the planets in a cardboard rocket.", "On Neptune they are called home for dinner."];

    /// <summary>
    /// From the sun outwards, and the order counts. V8 takes the index plus one as a planet's
    /// number, while its spoken lines have the numbers written out, so moving a name here would
    /// make the two disagree. The sun isn't in it, because it is no planet.
    /// </summary>
    static readonly string[] planets = [Mercury, Venus, Earth, Mars, Jupiter, Saturn, Uranus, Neptune];

    /// <summary>
    /// The runtime calls this once, before other code of the module is used, so nobody has to call
    /// it. For that it must stay static, without parameters or result, and not be private.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The planets sit on their orbits, half the orbit's size away from the middle. Mars at
        // -150, 90 is about 175 out, half of 350; Earth at 230, 140 and Neptune at -130, -235 are
        // about 269 out, close to half of 540. Whoever moves one should check this distance.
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

        static Node Orbit(float size) => Group("orbit", 0, 0,
            size, size, new Shape { Oval = true, Color = Color.Clear, Border = 8, BorderColor = "#8FA5E8" });
    }

    /// <summary>
    /// The opening comes first, two lines spoken as one clip, then six statements to judge. What an
    /// answer sets off stands inside `LeadsTo`, after the things that are there from the start.
    /// </summary>
    public Node V3()
    {
        string[] opening = ["I'll tell you something about the planets.", "Some of it is true, and some of it is cheese."];
        // `count` is the number of opening lines and has to grow with them. The clip must be set
        // here already, because the times below are taken from its length.
        var part = new C10_L13_V3 { isTutorial = true, count = 2, contentList = opening, clipList = [Spoken(string.Join(' ', opening))] };
        // Shares the one clip out among the lines by their letters. They have 42 and 45
        // characters, so a clip of length 87 would give 42 and 45. The space between them isn't
        // counted, and the times add up to the whole clip. There must be a clip, or this throws.
        part.time = [.. opening.Select(line => part.clipList[0]!.Length * line.Length / opening.Sum(l => l.Length))];
        // Mouse, tomato, small Mercury and the box are named because each is used twice, in the
        // picture and in the `Instead` that takes it away. Neptune stays where it is while the hat
        // comes down on it.
        Node mouse = Friend("mouse", 220, Pose.Hold, 1.15f, -240, "🧀").Meant(), tomato = In("🍅", 180, -180, 330), small = In(Mercury, -660, -60, 270), bare = In(Neptune, 0, 20, 760),
            ready = Box(-200, -235, Pip(Pose.Think), Fox(Pose.Point)).Sized(1.1f);
        // After the truth of a statement come two replies, first the one to yes and then the one
        // to no. They don't go by right and wrong: for a false statement the praise is the second,
        // for a true one the first. Swapping them would praise the wrong answer.
        return YesOrNo(part, Place.Laboratory,
            [Group("opening", 0, 0, 0, 0,
                Friend("owl", -520, Pose.Point, 1.2f),
                Pic("🔭", 20, -170, 420),
                Flat("thread", 560, 420, 8, 300, Color.White, 4),
                Pic(Saturn, 560, 160, 430),
                Pic("🧀", 620, -220, 300))],
            // She bites into it.
            ("Saturn's rings are made of cheese.", false, "Cheese? Only Fox's sandwich is!", "Right. They're ice and stones.",
                Sight(Saturn, In(Saturn, -260, 60, 900), mouse, LeadsTo(new Instead { of = mouse }, Friend("mouse", 200, Pose.Mouth, 1.15f, -240).Feels(Feeling.Cries).Meant(), In("🦷", 370, 200, 190).Wobbles(14, .2f),
                    AsOne(new[] { (-605f, -92f), (-440, -97), (-260, -55), (-87, 18) }.Select((at, i) => In(i % 2 == 0 ? "🧊" : "🪨", at.Item1, at.Item2, 130).Wobbles(9, .1f + i * .2f)))))),
            ("Mercury is bigger than Jupiter.", false, "Mercury? It's the baby of the family!", "Right. Jupiter is the giant.",
                Sight(Jupiter, In(Jupiter, -60, 20, 840), small, LeadsTo(new Instead { of = small }, In(Mercury, -660, -60, 270).Moves(-60, 290, .1f, .7f)))),
            ("Mars is the red planet.", true, "Its red dust is everywhere.", "Look again. It's as red as a tomato.",
                Sight(Mars, In(Mars, -300, 60, 780), tomato, LeadsTo(new Instead { of = tomato }, In("🧹", 180, 30, 560).Wobbles(12, .1f).Wobbles(12, .7f), In("💨", 330, -260, 260)))),
            ("Neptune is close to the sun.", false, "Brr! Nobody is further away.", "Right. It only gets a little light.",
                Sight(Neptune, bare, LeadsTo(In("woolly-hat", 0, 640, 520).Moves(0, 340, .1f, .5f), In("❄️", -420, 130, 210).Wobbles(9, .2f)))),
            ("We live on a planet.", true, "It's called Earth, and it has pancakes.", "But you're standing on one!",
                Sight(Earth, In("🌍", -160, -640, 1300), Friend("mei", -400, Pose.Wave, 1, -110).Meant(), Friend("jun", 20, Pose.Cheer, 1, -110).Meant(), LeadsTo(In("🥞", -190, 560, 250).Moves(-190, 300, .1f, .5f)))),
            ("A spaceship needs wheels to fly.", false, "Wheels? There's no road up there!", "Right. It needs a lot of fire.",
                // The wheels stay on the grass.
                View(Place.Garden, Mood.Day, 1.4f, ready, Pic("🛞", 270, -310, 230), Pic("🛞", 520, -330, 230),
                    LeadsTo(new Instead { of = ready }, Ship(-200, -190, Pip(Pose.Cheer), Fox(Pose.Cheer)).Moves(-60, -30, .1f, .9f)))));
    }

    // A ring of chalk goes round the sun.
    static Node Round(params IEnumerable<Node> who) => Page(Place.Playground,
    [
        Oval(0, -330, 1860, 250, Color.Clear).Edged(16, "#FFFFFFD0"),
        Pic("☀️", 640, 20, 760).Turns(30, .2f, 4),
        Friend("grandpa", 640, Pose.Cheer, 1.05f).Feels(Feeling.Proud),
        .. who,
    ]);

    /// <summary>
    /// The owl opens, then the planets introduce themselves in the order of `planets`, each with a
    /// ball on a stick to show who is who. Round gives all nine pages the same chalk ring, sun and
    /// grandpa. The mouse's three runs start at .2, 1.4 and 2.6 and last 1 each, so one ends before
    /// the next begins.
    /// </summary>
    public Node V4() => new C10_L13_V4().Tells(
        ("owl", "You're the planets! Walk round the sun, please.",
            Round(
                Friend("owl", -640, Pose.Clap, 1.1f),
                Friend("pip", -280, Pose.Run, .9f).Walks(-60, .5f),
                Friend("panda", 80, Pose.Stand, .95f).Walks(300, .7f))),
        ("mouse", "I'm Mercury. I'm small, and I'm the fastest!",
            Round(
                Friend("mouse", -900, Pose.Run, 1.5f).Moves(420, Ground, .2f, 1).Moves(-700, Ground, 1.4f, 1).Moves(200, Ground, 2.6f, 1),
                OnAStick(Mercury, -640, 260, 230))),
        ("panda tired", "I'm Venus. It's hot in this coat!",
            Round(
                Friend("panda", -160, Pose.Shoulders, 1.25f).PutsOn("🧥"),
                Pic("💦", 130, 230, 150),
                OnAStick(Venus, -640, 260, 260))),
        ("mei happy", "I'm the Earth, and Jun is my moon. He never stops!",
            Round(
                Friend("mei", -120, Pose.Shoulders, 1.3f),
                Friend("jun", -700, Pose.Run, .85f, -390).Moves(330, -390, .2f, 5),
                OnAStick("🌙", -640, 290, 170),
                OnAStick(Earth, -420, 270, 250))),
        ("fox proud", "I'm Mars. I didn't need a costume.", Round(Friend("fox", -180, Pose.Cheer, 1.3f), OnAStick(Mars, -640, 230, 290))),
        ("bear effort", "I'm Jupiter. I need more room!",
            Round(Friend("bear", -330, Pose.Push, 1.35f).AtIt().FacingRight(), Friend("rabbit", 190, Pose.Fall, .9f), OnAStick(Jupiter, -640, 240, 330))),
        ("zarir happy", "I'm Saturn. I've got beautiful rings!",
            Round(Friend("zarir", -160, Pose.Dance, 1.35f), Group("hoop", -160, -80, 640, 170,
                new Shape { Oval = true, Color = Color.Clear, Border = 26, BorderColor = Color.Yellow }).Turns(14,
                .2f,
                .6f).Turns(-14,
                .8f,
                .6f).Turns(8,
                1.4f,
                .6f),
                OnAStick(Saturn, -660, 250, 330))),
        ("rabbit content", "I'm Uranus. I like it down here.", Round(Friend("rabbit", -120, Pose.Lie, 1.5f), OnAStick(Uranus, -640, 230, 320))),
        ("snail happy",
            "I'm Neptune. See you in a hundred and sixty-five years!",
            Round(Friend("snail", -560, size: 2).Moves(-460, Ground, .3f, 5), OnAStick(Neptune, 190, 240, 290))));

    /// <summary>So that one sees who is who.</summary>
    static Node OnAStick(string ball, float x, float y, float size) => AsOne(Flat("stick", x, (y + Ground) / 2, 20, y - Ground, "#F6E7CB", 8), Pic(ball, x, y, size));

    // Red ground, red hills and a dusty sky; at night there are stars.
    static Node OnMars(Mood hour, params IEnumerable<IPiece?> with)
    {
        var dark = hour == Mood.Night ? .45f : 0;
        // `edge` begins with the height at the left side and must end at x = 980, where the shape
        // goes down and closes. In these paths y counts downwards, unlike the places of nodes, so
        // 560 is the bottom and the hill starting at 190 lies lower than the one at 60. The second
        // colour is .12 darker, .57 in all at night.
        Node Land(string edge, Color color) => Cut($"M -980 {edge} L 980 560 L -980 560 Z", 10, color.Darker(dark), color.Darker(dark + .12f));
        // By night the null leaves out the dusty box, and the sky behind it shows. The craters are
        // flat ovals, a fifth as high as wide: 230 gives 46. `with` comes last, so that people and
        // things stand in front of the land.
        return Sky(
        [
            hour == Mood.Night ? null : Scenic.Box(0, 0, 1980, 1120, 0, "#E9A583", "#FFE3C4"),
            Land("60 Q -760 -60 -560 70 Q -330 -150 -90 40 Q 190 -90 420 50 Q 700 -170 980 40", "#E58B66"),
            Land("190 Q -600 90 -200 190 Q 260 100 980 200", "#D66A45"),
            .. new[] { (-760f, -250f, 230f), (330, -240, 300), (800, -330, 200), (-330, -480, 300) }.Select(hole => Oval(hole.Item1, hole.Item2, hole.Item3, hole.Item3 * .2f, ((Color)"#A8452A").Darker(dark), ((Color)"#E07B55").Darker(dark))),
            .. with,
        ]);
    }
}
