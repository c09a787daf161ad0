/*
 * Builds two winter pages of a lesson as trees of nodes. In V6 a table of friends fills the part's
 * guides, endings, problems, drop slots and groups in the same order, while one wardrobe of cards
 * serves the three of them. V7 takes a told-and-tested page, then reaches into its finished
 * question pages to set a looker beside the shadow and move the things down onto the tent. That
 * tent is a picture painted at module load and found again by its name, so the painting has to
 * come before V7 asks for it.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Friends get dressed at home, and at the fire in the evening shadows dance on the tent.
public sealed partial class C2_L01
{
    /// <summary>
    /// The friends table is the one source of order here: guides, endings, slots and groups are
    /// made from it row by row, so position i means the same friend in each list. A new friend also
    /// needs his clothes in the wardrobe below.
    /// </summary>
    public Node V6()
    {
        (string Who, float Size, Backdrop Room, string Guide, string Glad, string[] Clothes)[] friends =
        [
            ("pip", 1.62f, new(Place.LivingRoom, Mood.Snow), "I want to go out. Can you help me?", "Now I'm warm! Thank you!", ["scarf", "coat", "boots"]),
            ("fox", 1.25f, new(Place.Kitchen, Mood.Snow | Mood.Evening), "It's my turn! I want to go out, too!", "I look good! Let's go!", ["cap", "gloves", "shoes"]),
            ("panda", 1.2f, new(Place.Bedroom, Mood.Snow | Mood.Night), "I want to run and jump!", "Oh, snow! And I have my shorts on!", ["shorts", "cap", "scarf"]),
        ];
        var part = new C2_L01_V6 { dragMode = ITemDragDropMode.SlotMultiItem };
        part.initData = [.. friends.Select(f => new C2_L01_V6_Guide_Data { str = f.Guide, clip = Spoken(f.Guide, f.Who) })];
        part.endData = [.. friends.Select(f => new C2_L01_V6_Guide_Data { str = f.Glad, clip = Spoken(f.Glad, f.Who) })];
        // Gives nine problems, three for each friend in turn. The second text is the thing, a
        // comma and the friend, as in "scarf,pip", so the last word must match the name of a slot
        // below.
        part.problems = [.. friends.SelectMany(f => f.Clothes.Select(c => Ask($"Put on the {c}.", $"{c},{f.Who}")))];
        Node[] slots = [.. friends.Select(f => Group(f.Who, -500, 30, 640, 760, new Shape { Color = Color.Clear }))];
        PlacesFor(part, slots);
        // One card for each of the nine problems. Cap and scarf stand here twice, since Fox and
        // Panda both need a cap, and Pip and Panda both need a scarf.
        string[] wardrobe = ["cap", "boots", "scarf", "shorts", "coat", "cap", "scarf", "shoes", "gloves"];
        // The 9 must keep up with the wardrobe, because the cards take their places by index.
        Vector2[] places = [.. InRows(9, 3, 265, 270, 450, 55)];
        var things = AsOne(
            Wardrobe(),
            Loose(CardsToDrag(part, wardrobe.Select(name => Words.First(c => c.Text == name)).Pictured(), 215, i => places[i])));
        // Three friend groups come first, in table order, and the group "all" is the fourth, at
        // index 3. In that last one x grows by 380 a friend, giving -620, -240 and 140, and Fox
        // stands 60 lower than the others.
        part.objs =
        [
            .. friends.Select((f, i) => Group($"{f.Who} gets dressed", 0, 0, 0, 0, Landscape(f.Room, 1.25f, 160, 40), Comes(f.Who, -500, Pose.Stand, f.Size, Ground).Looks(6), slots[i])),
            Group("all", 0, 0, 0, 0,
            [
                new Instead { of = things },
                Landscape(new(Place.Garden, Mood.Snow | Mood.Night), 1.3f, 0, 60),
                Pic("snowman gasps", 690, -60, 560).Floating(),
                .. friends.Select((f, i) => Dressed(Comes(f.Who, -620 + i * 380, i == 1 ? Pose.Dance : Pose.Cheer, 1.05f, -300 - i % 2 * 60), f.Clothes)),
            ]),
        ];
        // Leaves Pip's group showing and hides the other three, with the closing group among them.
        foreach (var friend in part.objs[1..]) friend.Hide();
        return Scene(part, [.. part.objs, things.With(new FullAgain())]);
    }

    // Panda's shorts are as green as his jumper.
    static Node Comes(string who, float x, Pose pose, float size, float y) => Friend(who, x, pose, size, y).PutsOn(who == "panda" ? ["👚"] : []);

    /// <summary>
    /// The shelves at 185 and -85 lie 270 apart and cut the box into three nearly equal rows for
    /// the cards. The cards in V6 are laid out round the same x of 450, so move both together.
    /// </summary>
    static Node Wardrobe() => AsOne(
        Plank(450, 50, 880, 900),
        Box(450, 50, 800, 820, 24, "#8A4F3A", "#6B3A2E"),
        Plank(450, 185, 810, 26),
        Plank(450, -85, 810, 26));

    /// <summary>
    /// Changes the friend it is given and hands the same node back, so that it can stand inside a
    /// list of children.
    /// </summary>
    static Node Dressed(Node friend, string[] things)
    {
        foreach (var thing in things) PutOn(friend, thing);
        return friend;
    }

    static Node Camp(float zoom, float x, float y, params IEnumerable<IPiece?> with) => View(new(Place.CampSite, Mood.Night | Mood.Snow), zoom, x, y, with);

    public Node V7()
    {
        // Five words and five stories go together by position: cap with FallsOnHisEars, scarf with
        // NeverEnds, and so on to coat with BlanketForThree. Lookers below keeps to five in that
        // order too.
        var test = TellAndTest(
        [
            Taught("cap", "I have a blue cap.", "It sits between my ears."),
            Taught("scarf", "My scarf is long.", "Is it a snake? No!"),
            Taught("gloves", "My gloves are wet.", "Is it a hand? It's so soft!"),
            Taught("boots", "My boots are full of snow!", "Stamp, stamp! Who goes there?"),
            Taught("coat", "My coat is warm.", "It has two arms and no head!"),
        ]).ToldOn(FallsOnHisEars(), NeverEnds(), RainsFromGloves(), SomebodyWasInThem(), BlanketForThree()).On(() => Stretched(GlowingTent, 0, -110, 1640, 780)).In(Mood.Night | Mood.Snow).Bare();
        // Zip pairs question pages and lookers by position and stops at the shorter list, so a
        // missing looker would leave the last page unchanged without an error. The loop alters the
        // children of the question pages, not the list of test that it walks.
        foreach (var (question, looker) in test.Children.Where(page => page.Name == "question").Zip(Lookers()))
        {
            question.Children[0].Destroy();
            (question["shadow"].Children[^1].Position, question["shadow"].Children[^1].Scale) = (new(0, -90), new(1.6f));
            question.Add(looker);
        }
        // What throws the shadows stands before it.
        var things = test.Get<IntroTestPart>()!.testPanel!;
        // The same 110 downwards as the tent, which is stretched round y -110 above.
        things.Position += new Vector2(0, -110);
        foreach (var thing in things.Children)
        {
            Uncovered(thing);
            thing["face"]["Image"].Scale = new(1.35f);
        }
        return test;
    }

    /// <summary>
    /// Joins the painter below to the Stretched call in V7.
    /// </summary>
    const string GlowingTent = "glowing tent";

    /// <summary>
    /// The runtime calls this once, before other code of the module is used, so the picture has its
    /// name by the time V7 wants it. Such a method must stay static, without parameters and without
    /// a result.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheTent() => Sprite.Paint(GlowingTent, 1024, canvas =>
    {
        // The outline mirrors about x 512, the middle of the 1024 canvas: 470 answers 554, and 14
        // answers 1010. Here y grows downwards, so the peak is at 30 and the hem near 1000.
        using var cloth = SKPath.ParseSvgPathData("M 470 30 Q 512 0 554 30 Q 740 560 1010 980 Q 512 1020 14 980 Q 284 560 470 30 Z");
        // The middle colour falls 310 from the centre, half of 620. The lower corners lie about
        // 651 away, beyond the radius, and Clamp keeps them in the last colour.
        using var light = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(512, 560), 620, [(Color)"#FFF6C4", (Color)"#FFC765", (Color)"#D9652F"], [0, .5f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawPath(cloth, light);
        Drawn.Line(canvas, "M 512 20 Q 380 560 230 990 M 512 20 Q 644 560 794 990", "#D9652F50", 8);
    });

    // Somebody else comes to see each shadow.
    static Node[] Lookers() =>
    [
        Friend("🦔", -780, Pose.Cheer, 1.3f, -430),
        Friend("pip", -780, Pose.Eyes, 1.5f, -500).Feels(Feeling.Surprised),
        Friend("🦌", -780, Pose.Stand, 1.4f, -480),
        Friend("fox", -780, Pose.Laugh, 1.3f, -480),
        Friend("🐇", -780, Pose.Cheer, 1.4f, -430),
    ];

    /// <summary>
    /// The loose cap starts at .1 and falls for .7, so it lands at .8. At that moment it leaves and
    /// Fox wears his own, and the three times must change together.
    /// </summary>
    static Node FallsOnHisEars() => Camp(1.8f, 300, 40,
        Friend("fox", 240, Pose.PointUp, 1.6f, -560).Looks(0, 8).Wears("🧢", .8f).Feels(Feeling.Proud, 1),
        Pic("🧢", 240, 640, 330).Floating().Moves(240, 380, .1f, .7f).Leaves(.8f),
        Friend("🦉", -620, Pose.Stand, 1.1f, -225),
        Pic("scenery/fence snow", -620, -260, 700).Floating());

    // It comes from behind the mountains.
    static Node NeverEnds() => Camp(1.2f, 0, 60,
        Pic("snowman gasps", 330, -110, 620).Floating(),
        Stroke("M 480 190 Q 330 240 190 190 S -200 250 -560 120 M 470 130 Q 330 180 200 130 M 450 180 Q 560 260 500 420", 70, "#FF4A5E", "#D9233F").At(0, -60),
        Stroke("M 470 440 V 480 M 500 440 V 490 M 530 440 V 480", 14, "#FF8B97").At(0, -60),
        Friend("pip", -560, Pose.Hold, 1.5f, -480).Wears(Clothes.Scarf).Feels(Feeling.Effort).Looks(8).Trembles(.3f));

    /// <summary>
    /// The drops begin at x -190 and stand 83 apart. With i % 3 they fall in pairs, the first with
    /// the fourth, starting at 0, .35 and .7.
    /// </summary>
    static Node RainsFromGloves() => Camp(2, -300, 0,
    [
        Cord("#E8C98F", 9, new(-1000, 330), new(0, 290), new(1000, 340)),
        Pic("🧤", -150, 170, 360).Floating().Wobbles(5, .2f),
        Pic("🧤", 190, 170, 360).Mirrored().Floating().Wobbles(-5, .4f),
        .. Enumerable.Range(0, 6).Select(i => Pic("💧", -190 + i * 83, -60, 80).Floating().Moves(-190 + i * 83, -250, i % 3 * .35f, .5f)),
        Pic("scenery/pond", 20, -300, 1000).Floating(),
        Friend("🦆", 20, Pose.Stand, .8f, -320).Feels(Feeling.Happy),
        Friend("fox", 760, Pose.Eyes, 1.5f, -620).Feels(Feeling.Surprised).Looks(-8, -2),
    ]);

    /// <summary>
    /// The snowballs land in nine different columns, because i * 5 % 9 runs through 0, 5, 1, 6, 2,
    /// 7, 3, 8, 4. That looks scattered yet comes out the same on each showing. The last one starts
    /// at 1.16 and lies still at 1.66.
    /// </summary>
    static Node SomebodyWasInThem() => Camp(1.6f, 300, 0,
    [
        Friend("pip", -260, Pose.PointUp, 1.5f, -480).Feels(Feeling.Surprised).Looks(8, 4),
        .. Enumerable.Range(0, 9).Select(i => Scenic.Oval(330 + i % 3 * 30, 20, 130, 110, "#FFFFFF", "#C9DBF2").Moves(170 + i * 5 % 9 * 50, -350 + i % 4 * 45, .2f + i * .12f, .5f)),
        Pic("👢", 230, 170, 520).Floating().Turned(-120).Wobbles(6, .3f).Wobbles(6, 1.1f),
    ]);

    /// <summary>
    /// The cat has Pip's x of -60, which puts it at the front of his coat, so move the two
    /// together.
    /// </summary>
    static Node BlanketForThree() => Camp(1.7f, -200, 60,
        Friend("pip", -60, Pose.Shoulders, 1.9f, -680).Wears(Clothes.Coat).Feels(Feeling.Happy),
        Pic("🐱", -60, -230, 250).Floating().Wobbles(6, .5f).Wobbles(6, 1.4f),
        Friend("🐁", 560, Pose.Shoulders, 1.4f, -430).Trembles(.4f));
}
