/*
 * Builds three scenes of the lesson as trees of nodes: a letter to trace, a shopping list told
 * page by page, and a quiz in which a ladybird climbs. V3 keeps its rows, lines and pages in one
 * table, so a position in it ties the three together, and C3_L18_V3 finds the row to tick by that
 * position. V8 draws its scenery from the number of answers given: local functions give the
 * climber's place and the pieces, and tags of 0, 4 and 7 mark where the scenery changes.
 * AboveTheClouds is the view handed over with V8's quiz for its close.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What brings a letter, a shopping list that fills a basket, and a beanstalk that reaches the clouds.
public sealed partial class C3_L18
{
    /// <summary>
    /// Three words to trace stand beside three pairs of pictures in the same order: van with the
    /// fox, vet with the dog, vegetable with the caterpillar. The first picture of a pair sets the
    /// problem, the second shows it solved, so a new word needs a pair at the same position.
    /// </summary>
    public Node V2()
    {
        // The street goes in first, so the pieces given lie in front of it. Both pictures of a
        // pair pass through here with one framing, so the street stays put when the second follows
        // the first.
        static Node Street(params IEnumerable<IPiece?> with) => AsOne([Landscape(new(Place.Street), 1.5f, -300, 230), .. with]);
        // The caterpillar comes last and lies before the table. Both pictures share farm and
        // table, so only the caterpillar changes.
        static Node Hungry(Node caterpillar) => AsOne(Landscape(new(Place.Farm), 1.5f, -300, 60), Pic("scenery/laid table", 660, -250, 560), caterpillar);
        return Tracing(
            ("v", new("van", "🚐", "v, v, van!", "")),
            ("v", new("vet", "vet", "v, v, vet!", "")),
            ("V", Taught("vegetable", "v, v, vegetable!"))).In(
                // He has waited for it, and rides on its roof.
                (Street(Friend("fox", 660, Pose.Think, .9f, -390), Pic("🧳", 860, -310, 190)), Street(Friend("fox", 640, Pose.Cheer, .55f, 190).Floating())),
                (Street(Friend("🐕", 660, Pose.Lie, 1.3f, -380).Feels(Feeling.Sick), Pic("🩹", 610, -190, 120).Floating()), Street(Pic("💗", 650, 420, 170).Floating().Comes(.8f), Near("roses", 660, -330, 560))),
                (Hungry(Friend("🐛", 660, Pose.Stand, 1, -190).Feels(Feeling.Hungry)), Hungry(Friend("🐛", 660, Pose.Cheer, .55f, 290).Floating().Feels(Feeling.Yummy))));
    }

    /// <summary>
    /// Only the place is fixed; zoom and shift belong to the page, such as 1.4 at -200, 40 for the
    /// cabbage. The soup page doesn't come through here, but through Evening, with the same place.
    /// </summary>
    static Node Market(float zoom, float x, float y, params IEnumerable<IPiece?> with) => View(new(Place.Market), zoom, x, y, with);

    // Each thing on Pip's list gets a tick, and is in her basket in the end.
    public Node V3()
    {
        (string Name, Sprite Picture, string Line, Node Page)[] list =
        [
            ("cabbage", PictureOf("cabbage"), "We need a cabbage. Here it is! Tick!", Market(1.4f, -200, 40,
                Friend("pip", -260, Pose.Cheer, .9f, -400).Feels(Feeling.Effort),
                Pic(Giant, -260, 250, 560).Floating().Wobbles(6, .4f, .4f).Wobbles(6, 1.5f, .4f))),
            ("peas", PictureOf("peas"), "Where are the peas? They are in the box.", Market(1.7f, 200, 40,
                Friend("pip", -560, Pose.Eyes, 1.5f, -500).Looks(8, 4),
                Pic("🫛", -70, 30, 300).Turned(-20).Floating(),
                Pic("🫛", 170, 40, 300).Turned(20).Floating(),
                Friend("🐁", 50, Pose.Wave, .8f, 40).Floating(),
                Pic("📦", 50, -180, 520))),
            // It's right before her nose.
            ("pepper", PictureOf("pepper"), "I can see a green pepper.", Market(1.6f, 300, 40,
                Friend("pip", -480, Pose.UseATelescope, 1.5f, -480).FacingRight(),
                Pic("🫑", 240, -60, 620))),
            ("carrots", "🥕", "Now the carrots. Crunch, crunch!", Market(1.6f, 0, 40,
                Friend("rabbit", 200, Pose.Eat, 1.5f, -420, "🥕").Feels(Feeling.Chews),
                Friend("pip", -560, Pose.Head, 1.2f, -420).Feels(Feeling.Surprised).Looks(8, 0),
                AsOne(SideBySide(5, 170).Select((x, i) => Pic("🥕", x - 40, -310, 220).Turned(i * 37 % 60 - 30))))),
            // One of them has feet.
            ("mushrooms", PictureOf("mushroom"), "The mushrooms are on the table.", Market(1.6f, -300, 40,
                Near("laid table", -80, -330, 1300),
                Pic(PictureOf("mushroom"), -400, -80, 360),
                Friend("🐁", -75, Pose.Stand, 1.5f, -230).Floating().Behind(Pic(PictureOf("mushroom"), 0, 0, 0), -.5f, 1),
                Pic(PictureOf("mushroom"), 240, -80, 360))),
            // Only her eyes are seen.
            ("soup", "🍲", "We have all our vegetables. Now we can make soup!", Evening(Place.Market, 1.6f, 0, 40,
                Pic("🧺", -170, -190, 900),
                Pic("🥦", -400, 40, 300).Floating(),
                Pic("🫑", 70, 30, 300).Floating(),
                Friend("pip", -170, Pose.Stand, 1.2f, -330).Floating(),
                Pic(Giant, -400, -80, 330).Floating(),
                Pic("🥕", 60, -90, 280).Floating(),
                Pic(PictureOf("mushroom"), -250, -110, 210).Floating(),
                Pic("🫛", -90, -120, 230).Floating(),
                // Its rim is before them, and its handle behind.
                AsOne(new CutAway { Form = "M -960 -600 H 960 V 130 H -960 Z" }, Pic("🧺", -170, -190, 900)))),
        ];
        // Made first, because the lines, the rows and the scene are all hung on this one object.
        var part = new C3_L18_V3();
        Tell(part, [.. list.Select(l => ("pip", l.Line))]);
        // Rows stand 128 apart and are 124 high, which leaves a gap of 4; six of them run from 320
        // down to -320, centred on the panel. The tick must be called "right", since C3_L18_V3
        // looks it up by that name, and under another name it would find no tick to show.
        part.itemsList = [.. list.Select((l, i) => Group(l.Name,
            0, 320 - i * 128, 240, 124,
            Pic(l.Picture, -40, 0, 124),
            Later("right", Pic("✅", 66, 0, 104, new Springy()))))];
        // The panel comes after the pages, so the list lies over them. It is handed itemsList
        // here, so the rows must be set by now; before that the field holds an empty array.
        return On(Place.Market, Scene(part,
            new Node("market") { With = { new PagesOfLines(), list.Select(l => l.Page) } }.Fill(),
            Panel("list", 800, 52, 270, 800, "#FFFBF0", part.itemsList)));
    }

    // With each answer Ladybird climbs up a beanstalk. What grows in the garden grows on its leaves, too, and on the clouds.
    public Node V8()
    {
        // Gives the climber's place after so many answers. Up to 3 it rises by 130 a time from
        // -300 and sways a little: 0 gives (-430, -300), 2 gives about (-417, -40). From 4 on it
        // keeps to x -430 and takes three heights in turn: 4, 5 and 6 give -190, 30 and 250, and 7
        // starts at -190 again, just as the scenery changes.
        static Vector2 Top(int answers) => answers < 4 ? new(-430 + 26 * MathF.Sin(answers * 1.3f), -300 + answers * 130) : new(-430, -190 + (answers - 1) % 3 * 220);
        // Joins the climber's last place to the new one, so i must be at least 1. Leaves change
        // sides: an odd i puts its leaf 66 to the left, an even one 66 to the right. The name
        // holds the number, so the three lengths stay apart from each other.
        static Node Grown(int i) => Group($"stalk {i}", 0, 0, 0, 0,
            Cord("#4F9A3E", 34, Top(i - 1), Top(i)),
            Pic("🍃", Top(i).X + (i % 2 == 0 ? 66 : -66), Top(i).Y - 20, 130).Turned(i % 2 == 0 ? 0 : 100).Floating());
        // Higher up it is there already, and thick.
        static Node Stalk() => Named("whole stalk", AsOne(
            Stroke("M 0 0 C 70 200 -70 400 0 600 S 70 1000 0 1200", 58, "#6DBB50", "#3F8A3A").At(-430, 600),
            AsOne(SideBySide(4, 250).Select((y, i) => Pic("🍃", -430 + (i % 2 * 2 - 1) * 84, y, 170).Turned(i % 2 == 0 ? 100 : 0).Floating()))));
        // The stem leaves the stalk at x -430, 110 below the leaf, and bends halfway across: a
        // leaf at x 480 has its bend at 25. The path is written with the invariant culture,
        // because a decimal comma, as in 266,6 for a width of 430, would be read as two numbers.
        // The pale vein is drawn last and ends at .56 of the width, inside the tips at .62.
        static Node Leaf(float x, float y, float wide) => AsOne(
            Cord("#4F9A3E", 24, new(-430, y - 110), new((x - 430) / 2, y - 60), new(x, y)),
            Cut(FormattableString.Invariant($"M {-wide * .62f} 0 Q {-wide * .1f} {-wide * .36f} {wide * .62f} 0 Q {-wide * .1f} {wide * .44f} {-wide * .62f} 0 Z"), 8, "#9BDD6A", "#4F9A3E").At(x, y),
            Cord("#D9F5B4", 8, new(x - wide * .56f, y), new(x + wide * .56f, y)));
        // One name with three looks: a hill from the start, a leaf from 4 answers, a cloud from 7.
        // These numbers must stay the same as those of the landscapes below, or a hill would hang
        // in the sky. The cloud is 1.35 times as wide, so 520 becomes 702.
        static IEnumerable<Node> Ground(string under, float x, float y, float wide) =>
        [
            Named(under, Hill(x, y, wide)).With(answer: 0), Named(under, Leaf(x, y, wide)).With(answer: 4), Named(under, Near("cloud", x, y - 20, wide * 1.35f)).With(answer: 7),
        ];
        // Kept in a variable, because the quiz is built from it and WithCounter takes it as well.
        var part = new C3_L03_V8();
        // First the scenery, then the things to find, then the questions, whose second word must
        // be the name of a thing. Ten questions need eleven places for the climber, 0 to 10, so a
        // new question means a longer range there. In the animations the numbers after a position
        // are start and length: the first pea comes at .2, flies up for .4 and falls from .6.
        return WithCounter(part.LooksFor(Place.Farm,
            [
                Landscape(new(Place.Farm), 1.3f, 0, 60).With(answer: 0),
                Landscape(new(Place.Hills), 1.9f, 0, -380).With(answer: 4),
                Landscape(new(Place.Hills, Mood.Evening), 2.3f, 0, -680).With(answer: 7),
                Named("foot", Hill(-430, -310, 300)).With(answer: 0), Named("foot", Stalk()).With(answer: 4),
                .. Enumerable.Range(1, 3).Select(i => Grown(i).With(answer: i)),
                .. Ground("below cabbage", -110, -170, 520), .. Ground("below pepper", 480, -160, 430), .. Ground("below peas", 70, -360, 420),
                .. Ground("below mushroom", 440, -350, 330), .. Ground("below worm", 790, -340, 330),
                Named("below rabbit", Leaf(-730, -350, 330)).With(answer: 4), Named("below rabbit", Near("cloud", -730, -370, 520)).With(answer: 7),
                .. Enumerable.Range(0, 11).Select(i => Named("climber", Pic("🐞", Top(i).X, Top(i).Y + 50, 130).Floating()).With(answer: i)),
                Host(Pose.Hold, "watering-can"),
            ],
            [
                Playing("cabbage", PictureOf("cabbage"),
                    -110, 10, 480,
                    cabbage => cabbage.Bobs(0, 40, 0).Moves(-110, 120, .6f, .4f)).Nearer(1.3f),
                Playing("pepper", PictureOf("pepper"),
                    480, 10, 380,
                    pepper => pepper.Moves(480, 150, 0, .4f).Turns(360, 0, .6f).Moves(480, 10, .9f, .4f)).Nearer(1.3f),
                Playing("peas", PictureOf("peas"),
                    70, -255, 310,
                    peas => peas.Wobbles(14, 0),
                    Pic("🟢", 70, -235, 90).Comes(.2f).Moves(-30, -60, .2f, .4f).Moves(-100, -300, .6f, .3f),
                    Pic("🟢", 70, -235, 90).Comes(.3f).Moves(120, 0, .3f, .4f).Moves(130, -320, .7f, .3f),
                    Pic("🟢", 70, -235, 90).Comes(.4f).Moves(250, -60, .4f, .4f).Moves(330, -300, .8f, .3f)),
                Playing("mushroom", PictureOf("mushroom"),
                    440, -230, 280,
                    mushroom => mushroom.Bobs(0, 70, 0).Bobs(0, 70, .7f)),
                Playing("worm", "🪱",
                    780, -215, 330,
                    worm => worm.Moves(780, -80, 0, .4f).Moves(780, -330, .5f, .3f).Leaves(.8f),
                    Pic("🕳️", 800, -330, 190).Comes(.5f)),
            ],
            ("It has big green leaves all round.", "cabbage"),
            ("Open it! Little green balls jump out.", "peas"),
            ("Who can dig without hands?", "worm"),
            ("It's small and brown, and it grows under trees.", "mushroom"),
            ("p, p! It's much bigger than a pea.", "pepper"),
            ("It's pink, and it has no legs.", "worm"),
            ("Where are the peas?", "peas"),
            ("Pull, pull! I can't pull it out.", "cabbage"),
            ("Find the pepper. It's green today.", "pepper"),
            ("It has a hat, and it has no head.", "mushroom")), part, AboveTheClouds()).Ends("🪱", "Hello! I live here now.");
    }

    /// <summary>
    /// What is listed later lies in front. The stalk ends at y -100, behind the cabbage, whose
    /// lower edge is at -230, so its end doesn't show. The worm follows the round window and so
    /// looks out of it, and the last big cloud covers the cabbage's foot.
    /// </summary>
    static Node AboveTheClouds() => View(new(Place.Hills, Mood.Evening), 1.9f, 0, -460,
        Pic("soft light", 60, 100, 1500).Floating(),
        Cord("#4F9A3E", 60, new(-60, -600), new(30, -420), new(-20, -250), new(60, -100)),
        Near("cloud", -330, -230, 1000),
        Near("cloud", 420, -250, 1000).Mirrored(),
        Pic(Giant, 60, 90, 640).Floating(),
        Oval(110, 120, 220, 240, "#FFF0A8", "#FFC94F").Edged(18, "#B97F48"),
        Friend("🪱", 115, Pose.Wave, .7f, 20).Floating().Feels(Feeling.Happy),
        Near("cloud", 60, -330, 1100),
        Friend("🐦", -640, Pose.Cheer, .8f, -40).Floating(),
        Friend("🐞", 620, Pose.Wave, .9f, -130).Floating().Feels(Feeling.Happy));
}
