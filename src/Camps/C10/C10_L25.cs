using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>The test of camp 10: somebody is eating the moon. Fox the detective looks for clues, and follows them up to it.</summary>
public sealed partial class C10_L25 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Camp 10 test", "🏆");

    public override string[] Hosts => ["fox"];

    const string Moon = "bitten moon";

    // It's made of cheese, as everybody knows.
    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint(Moon, () =>
    [
        Cut("M 120 -230 A 260 260 0 1 0 250 70 A 90 90 0 0 1 130 -20 A 110 110 0 0 1 120 -230 Z", 10, "#FFE58A", "#F5BE45"),
        .. new[] { (-120, 110, 110), (20, -130, 90), (-40, 10, 60), (-160, -60, 70), (110, -110, 56), (-20, 190, 60) }
            .Select(hole => Oval(hole.Item1, hole.Item2, hole.Item3, hole.Item3 * .9f, "#E0A030", "#F0B840")),
    ]);

    static Backdrop Night(Place place) => new(place, Mood.Night);

    public Node V0() => Test(
            Clues(),
            Plans(),
            OnGuard(),
            InFourSteps(),
            UpsideDown(),
            Planets(),
            Orchestra(),
            Riddles(),
            MoonShop(),
            OfOneKind())
        .Ends(
            ("mouse happy", "I didn't eat the moon! I only ate the holes.", Page(Place.Space,
                Sky(),
                Pic(Moon, 160, -60, 900),
                Friend("mouse", -330, Pose.Eat, 1.5f, -430, "🧀").Floating().Round(1).Feels(Feeling.Yummy))),
            ("fox surprised", "It's growing again! So who ate it? I give up!", Page(Night(Place.Hills),
                Pic("soft light", 330, 200, 900).Floating(),
                Pic("🌕", 330, 200, 330).Floating().Grows(1.5f, .2f, 1.4f),
                Friend("fox", -430, Pose.Shrug, 1.4f, -430))));

    static Node Sky() => Landscape(new(Place.Space), 1.9f, 0, -480);

    // The thief is never far away.
    static Node Tail(float x, float y) => Stroke("M 0 0 C 150 -10 30 -150 190 -170", 26, "#F7B3C8", "#E58BA8").At(x, y);

    /// <summary>A place whose ground is raised, so that there is room below for what is touched.</summary>
    static Node Raised(Backdrop place) => Landscape(place, 1.55f, 0, 290);

    /// <summary>Something that was found where it belongs, and what comes of it.</summary>
    static Node Thing(string name, Sprite picture, float x, float y, float size, Func<Node, Node>? does = null, params IEnumerable<IPiece?> with) =>
        Playing(name, x, y, size, size, Pic(picture, x, y, size).Floating(), [(does ?? (thing => thing.Wobbles(8, .1f).Wobbles(8, .8f)))(Pic(picture, x, y, size).Floating()), .. with]);

    // Under the window from which one sees the moon best.
    static Node Clues() => new TestOneTapPart2().LooksFor(Place.Street,
            [
                Landscape(Night(Place.Garden), 1.5f, 0, 60),
                // Fox's lamp shines on each clue.
                .. new[] { (-620, 170), (20, 180), (660, 130), (-600, -270), (40, -240), (680, -270) }.Select(clue => Pic("soft light", clue.Item1, clue.Item2, 760).Floating()),
                Pic("scenery/window", -620, 160, 560).Floating().Shining(),
                Stroke("M -330 -390 Q 20 -340 370 -390", 12, "#E9E2F5"),
                Tail(760, -330),
            ],
            [
                Playing("fingerprint", -620, 160, 440, 440, Pic("fingerprint", -620, 150, 300).Floating().Shining(),
                    Pic("fingerprint", -620, 150, 300).Floating().Shining(),
                    Pic("🔍", -560, 90, 560).Floating().Comes(.1f), Around()),
                // Who's that in it?
                Playing("cape", 20, 170, 440, 440, Pic("cape", 20, 170, 440).Floating().Shining(),
                    Group("flies", -330, -60, 0, 0, Pic("cape", -130, 90, 360).Turned(-70).Floating(), Friend("mouse", 0, Pose.Fly, 1.15f, -190).FacingRight().Floating()).Moves(120, -50, .1f, .9f).Bobs(new Vector2(120, -50), 0, 40, 1.1f)),
                Playing("wig", 660, 120, 440, 460, AsOne(Pic("🪨", 660, 20, 500).Shining(), Curls(660, 90)),
                    Pic("🪨", 660, 20, 500).Shining(),
                    Pic("👀", 660, 60, 190).Floating().Comes(.4f),
                    Curls(660, 90).Bobs(0, 150, .1f), Around()),
                Playing("footprint", -600, -260, 440, 260, AsOne(Oval(-600, -270, 470, 200, "#E8E4F6", "#B9B2D6"), Pic("👣", -600, -260, 270).Floating()),
                    Oval(-600, -270, 470, 200, "#E8E4F6", "#B9B2D6"), Pic("👣", -600, -260, 270).Floating(), Pic("💦", -400, -240, 220).Floating().Comes(.1f), Friend("mouse", -800, Pose.Hush, .8f, -350).Comes(.6f), Around()),
                Playing("hand saw", 30, -220, 480, 300, AsOne(Boards(), Pic("🪚", 30, -180, 340).Floating().Shining()),
                    Boards(),
                    Pic("🪚", 30, -180, 340).Floating().Bobs(-90, 0, .1f, .2f).Bobs(-90, 0, .6f, .2f), Around()),
                Thing("toolbox", "🧰", 680, -270, 270),
            ],
            ("Whose wet foot was here?", "footprint"),
            ("Look at the glass! Somebody touched it.", "fingerprint"),
            ("Somebody cut boards here. What did he use?", "hand saw"),
            ("It flies behind you when you run.", "cape"),
            ("This stone has hair today, but only until tonight.", "wig"))
        .Opens(
            ("fox surprised", "Look at the moon! Somebody has taken a bite!", Page(Night(Place.Hills),
                Pic("soft light", 330, 130, 900).Floating(),
                Pic(Moon, 330, 130, 560).Floating(),
                Friend("fox", -430, Pose.PointUp, 1.4f, -430))),
            ("fox proud", "This is a case for me. Let's look for clues!", Page(Night(Place.Street),
                Friend("fox", -60, Pose.Hold, 1.6f, -500, "🔍", "spy's hat"))));

    // What is found belongs to a picture as large as the garden: nothing is cut off.
    static Node Around() => Flat("garden", 0, 0, 1300, 760, Color.Clear);

    // Two boards, cut through, and what fell from them.
    static Node Boards() => AsOne(Oval(30, -345, 330, 50, "#F2D6A2"), Plank(-120, -310, 270, 56), Plank(190, -310, 270, 56), Plank(-140, -262, 230, 48));

    static Node Curls(float x, float y) => Pic("wig curly #C9744F", x, y, 620).Floating().Shining();

    // One photo is missing on the wall: who has no plans for tonight?
    static Node Plans()
    {
        const float width = 580, height = width * .5625f;
        (string Plan, string Who, string Line, Func<Pose, Node> Page)[] plans =
        [
            ("go hiking", "fox", "Boots, a map and a long way up! Who is going hiking?",
                pose => Page(Place.Mountains, Friend("bear", -160, pose is Pose.Stand ? Pose.Hold : Pose.Walk, 1.45f, -410, "🗺️"), Pic("🥾", -320, -370, 330),
                    Pic("🥾", 0, -370, 330), Pic("🎒", 560, -170, 480))),
            ("fly to the sea", "fox", "He's packing his snorkel and his passport.", pose => Page(Place.Airport, Friend("jun", -330, pose, 1.7f, -500), Pic("🤿", 250, 0, 520).Floating(), Pic("🧳", 640, -190, 560))),
            ("make dumplings", "panda", "The dough is ready, and the water is boiling.", pose => Page(Place.Kitchen, Friend("panda", -330, pose is Pose.Stand ? Pose.Hold : pose, 1.6f, -500, "🥟"), Pic("boiling-pot", 430, -130, 620))),
            ("have a sleepover", "fox", "She's bringing a pillow and a torch.", pose => Page(Night(Place.Bedroom), Friend("mei", -330, pose is Pose.Stand ? Pose.Hold : pose, 1.7f, -500, "🔦"), Pic("pillow", 450, -170, 700))),
            ("visit a cousin", "rabbit", "This is his photo. His mum is my aunt, and I'm on the train!",
                pose => Page(Place.Hills, Pic("🚆", 430, -60, 800), Friend("rabbit", -420, pose is Pose.Stand ? Pose.Wave : pose, 1.35f, -460),
                    Box(60, 150, 560, 600, 20, "#F2C14E", "#C98F2B"), Box(60, 150, 490, 530, 8, "#DDF4FF", "#BFE3FA"),
                    Friend("rabbit", 60, Pose.Stand, .82f, -100, wears: "👒").Dressed(shirt: "#FF8A5C").Floating().Meant())),
        ];
        return new TestOneTapPart().LooksFor(Place.Museum,
                [
                    Landscape(new(Place.Museum), 1.3f, 0, 60),
                    Box(0, 15, 1900, 800, 30, "#C98F5D", "#B37B4B"),
                    Box(620, -170, width + 24, height + 24, 16, "#FFF8E8", "#F0E2C4"),
                    Text("Mouse", 96, 620, -60, 500, weight: 800),
                    Text("?", 230, 620, -200, 300, color: Color.Red, weight: 800),
                    Tail(690, -300),
                ],
                [.. plans.Select((plan, i) =>
                {
                    var at = i * 2 % 5;
                    var (x, y) = ((at % 3 - 1) * 620, at < 3 ? 205 : -170);
                    Node Print(Pose pose) => AsOne(Box(x, y, width + 24, height + 24, 16, "#FFFFFF", "#DCE6F2"), Photo(plan.Page(pose), x, y, width));
                    return Playing(plan.Plan, x, y, width, height, Print(Pose.Stand), Print(Pose.Cheer), Pic("✅", x + 244, y - 118, 100).Floating().Comes(.2f), Around());
                })],
                [.. plans.Select(plan => (plan.Line, plan.Plan))])
            .AskedBy([.. plans.Select(plan => plan.Who)])
            .Opens(("fox happy", "What are they all going to do tonight? One of them has no plans!", Page(Place.Museum,
                Friend("fox", -330, Pose.Think, 1.5f, -470, wears: "spy's hat"),
                Pic("🗓️", 400, -60, 620))));
    }

    // Two words are missing in each sentence of Fox's plan. When it is whole, it happens.
    static Node OnGuard()
    {
        (string Sentence, Place Where, Node About, Node Then)[] asked =
        [
            ("Soon the moon [will] be a [banana].", Place.Hills, AsOne(Pic(Moon, 260, 190, 480).Floating(), Friend("🐒", -330, Pose.Point, 1, -30).Feels(Feeling.Hungry)), Page(Night(Place.Hills),
                Pic("🍌", 130, 170, 560).Floating().Comes(.2f),
                Friend("🐒", -560, Pose.Jump, 1.2f, -400).Feels(Feeling.Hungry))),
            ("Bear is on guard. He [won't] fall [asleep].", Place.CampSite, AsOne(Friend("bear", -60, Pose.Stand, .68f, -30).Feels(Feeling.Tired), Pic("🔦", 330, 60, 230)), Page(Night(Place.Garden),
                Friend("bear", -60, Pose.SitOnTheGround, 1.35f, -340).Feels(Feeling.Asleep),
                Pic("💤", 330, 250, 260).Comes(.3f))),
            ("Look! The thief [will] climb up this [ladder].", Place.Street, AsOne(Pic("🪜", 60, 200, 520).Floating(), Pic(Moon, 430, 260, 300).Floating(), Friend("fox", -430, Pose.Point, .72f, -30, wears: "spy's hat")), Page(Night(Place.Hills),
                Pic(Moon, 400, 130, 560).Floating(),
                Friend("mouse", 60, Pose.Climb, 1.2f, -330).FacingRight())),
            ("He [won't] see us behind this [bush].", Place.Forest, AsOne(Near("bush", 260, 110, 760), Friend("rabbit", -430, Pose.Hush, .78f, -30)), Page(Night(Place.Forest),
                Friend("fox", -260, Pose.Hush, 1.4f, -360).Floating(),
                Friend("rabbit", 200, Pose.Hush, 1.4f, -360).Floating(),
                Near("bush", -30, -330, 1150))),
            ("Stop him! Owl [will] blow the [trumpet].", Place.Castle, AsOne(Friend("owl", -230, Pose.Stand, .85f, -30), Pic("🎺", 260, 120, 380)), Page(Night(Place.Garden),
                Friend("owl", -330, Pose.PlayTheTrumpet, 1.4f, -430),
                Pic("🎶", 130, 200, 330).Comes(.2f),
                Friend("bear", 560, Pose.Jump, 1.2f, -430).Feels(Feeling.Surprised))),
        ];
        string[] first = ["will", "won't"], second = ["asleep", "banana", "bush", "ladder", "trumpet"];
        string[][] missing = [.. asked.Select(a => SentenceScenes.Missing(a.Sentence))];
        string[] whole = [.. asked.Select(a => SentenceScenes.Whole(a.Sentence))];
        var part = new C10_L25_V4
        {
            m_Answer = [.. missing.Select(words => string.Join(',', words))],
            contentList2 = whole,
            clipList2 = Spoken(whole),
        };
        Node Words(string[] words, float width) => Group("words", 0, 0, 0, 0, words.Zip(SideBySide(words.Length, width + 24),
            (word, x) => WordCard(word, width, 112, x, -334).Calls(part.OnCardClick)));
        part._buttonGroup = [Words(first, 560), Later(Words(second, 345))];
        part.CardList = [.. part._buttonGroup.SelectMany(group => group.Children)];
        var pages = asked.Zip(missing, (a, words) =>
        {
            // What goes before it is only heard.
            var sentence = Gapped(a.Sentence[(a.Sentence.IndexOfAny(['.', '!']) is var end && end < a.Sentence.Length - 1 ? end + 1 : 0)..], 62, 270, 1800).At(0, -212);
            Node[] gaps = [.. sentence.Children.Where(c => c.Name == "gap")];
            foreach (var (gap, word) in gaps.Zip(words))
                gap.With(
                    Later("rect",
                        Group("", 0, 0,
                            gap.Width + 14, gap.Height + 14,
                            new Shape { Color = Color.Clear, Radius = 34, Border = 10, BorderColor = Color.Orange, Touchable = false })),
                    Later("right", Text(word, 62, 0, 0, gap.Width, color: Color.Green.Darker(.3f), weight: 800)));
            (part._firstInput, part._secondInput) = ([.. part._firstInput, gaps[0]], [.. part._secondInput, gaps[1]]);
            return Group("question", 0, 0, World.Width, World.Height, Group("view", 0, 135, World.Width, 810, new Mask(), Landscape(Night(a.Where), 1.5f, 0, 85)),
                AsOne(a.About).Sized(1.3f).At(0, -113), Panel("paper", 0, -212, 1500, 112, "#FFFDF5"), sentence, Later("then", a.Then));
        }).ToArray();
        // The sentence stands on its paper: here it is heard with short silences.
        string[] heard = [.. asked.Zip(missing,
            (a, words) => words.Aggregate(a.Sentence,
                (text, word) => text.Replace($"[{word}]", "…", StringComparison.Ordinal)).Replace("….", "…", StringComparison.Ordinal))];
        return On(Place.Garden, Asked(part, heard, [Plank(0, -405, 1980, 290), .. part._buttonGroup, Own(part, pages)]))
            .Opens(("fox happy", "Tonight we'll catch the thief! This is my plan. Two words are missing.", Page(Night(Place.Garden),
                Friend("fox", -430, Pose.Explain, 1.4f, -430, wears: "spy's hat"),
                Friend("bear", 130, Pose.Stand, 1.3f, -430),
                Friend("rabbit", 600, Pose.Listen, 1.3f, -430))));
    }
}
