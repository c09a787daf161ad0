/*
 * Makes two stages. In V6 three friends get dressed one after the other: each has a room, a place
 * that takes the clothes, and a line before and after, while hooks, bench and clothes are one node
 * that all three share. In V7 five things are told and then asked by shadows on a tent. It takes
 * the test that TellAndTest makes, gives it other voices and shadows, and ties a scene from
 * ComesOut to each right thing. Dressed serves both stages.
 */
namespace Kestova.Camps;

// Friends get dressed at home, and at the fire in the evening shadows dance on the tent.
public sealed partial class C2_L01
{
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
        // One problem for each piece, nine in all. The answer joins the thing and the name of its
        // place, as in "scarf,pip", so the slots must keep the names in Who.
        part.problems = [.. friends.SelectMany(f => f.Clothes.Select(c => Ask($"Put on the {c}.", $"{c},{f.Who}")))];
        Node[] slots = [.. friends.Select(f => Group(f.Who, -500, 30, 640, 760, new Shape { Color = Color.Clear }))];
        PlacesFor(part, slots);
        // The loop over low things and hall both use places in this list, so a new thing belongs
        // at the end. Cap and scarf are in it twice, since two friends want each of them.
        string[] wardrobe = ["cap", "boots", "scarf", "shorts", "coat", "cap", "scarf", "shoes", "gloves"];
        var clothes = Loose(CardsToDrag(part, wardrobe.Select(name => Words.First(c => c.Text == name)).Pictured(), 310, _ => default));
        // Low things touch the hook, or the bench, all the same.
        foreach (var (i, up) in new[] { (0, 50), (5, 50), (1, -36), (7, -62) }) clothes.Children[i][0]["face"]["Image"].Position += new Vector2(0, up);
        // Five places in wardrobe for each friend: the first three hang, and the last two, boots
        // and shoes, stand on the bench. For Fox 8, 6, 5, 7, 1 are gloves, scarf, cap, shoes and
        // boots, and he needs the cap, the gloves and the shoes.
        int[][] hall = [[3, 2, 4, 7, 1], [8, 6, 5, 7, 1], [0, 3, 2, 1, 7]];
        // Somebody waits on the bench.
        Node[] pets = [Later(Friend("🐈", 720, Pose.Sit, .8f, -305)), Later(Friend("🐁", 720, Pose.Wave, 1.3f, -305)), Later(Friend("🐕", 720, Pose.Sit, .8f, -305))];
        // This node is not in part.objs, so it stays when one friend follows another. Only the
        // last group, with its Instead, takes its place.
        var things = AsOne([HooksAndBench(), .. pets, clothes]);
        part.objs =
        [
            .. friends.Select((f, i) => Group($"{f.Who} gets dressed", 0, 0, 0, 0,
                new HangsInTheHall { clothes = clothes, there = hall[i] }, new Brings { what = pets[i] }, Landscape(f.Room, 1.25f, 160, 40).Bare(), Comes(f.Who, -500, Pose.Stand, f.Size, Ground).Looks(6), slots[i])),
            Group("all", 0, 0, 0, 0,
            [
                new Instead { of = things },
                Landscape(new(Place.Garden, Mood.Snow | Mood.Night), 1.3f, 0, 60),
                Pic("snowman gasps", 690, -60, 560).Floating(),
                .. friends.Select((f, i) => Dressed(Comes(f.Who, -620 + i * 380, i == 1 ? Pose.Dance : Pose.Cheer, 1.05f, -300 - i % 2 * 60), f.Clothes)),
            ]),
        ];
        foreach (var friend in part.objs[1..]) friend.Hide();
        return Scene(part, [.. part.objs, things]);
    }

    // Panda's shorts are as green as his jumper.
    static Node Comes(string who, float x, Pose pose, float size, float y) => Friend(who, x, pose, size, y).PutsOn(who == "panda" ? ["👚"] : []);

    static Node HooksAndBench() => AsOne(
    [
        Plank(410, 365, 1040, 64),
        .. SideBySide(3, 340).Select(x => Oval(410 + x, 350, 46, 46, "#FFE08A", "#D9962F")),
        Plank(60, -400, 44, 150),
        Plank(760, -400, 44, 150),
        Plank(410, -330, 860, 50),
    ]);

    static Node Dressed(Node friend, string[] things)
    {
        foreach (var thing in things) PutOn(friend, thing);
        return friend;
    }

    /// <summary>
    /// The scenes in ToldOn stand in the order of the Taught entries, from the cap to the coat. The
    /// voices and Lookers are made for five things, too. Zip stops at the shortest list, so a sixth
    /// thing would get no looker and no new shadow.
    /// </summary>
    public Node V7()
    {
        var test = TellAndTest(
        [
            Taught("cap", "I have a blue cap.", "It's for my head. It's blue."),
            Taught("scarf", "My scarf is long.", "It goes round and round my neck."),
            Taught("gloves", "My gloves are wet.", "I have two. They are for my hands."),
            Taught("boots", "My boots are full of snow!", "I have two. They are for my feet."),
            Taught("coat", "My coat is warm.", "It has two long arms, and it's warm."),
        ]).ToldOn(FallsOnHisEars(), NeverEnds(), RainsFromGloves(), SomebodyWasInThem(), BlanketForThree()).On(() => Stretched(GlowingTent, 0, -110, 1640, 780)).In(Mood.Night | Mood.Snow).Bare();
        var part = test.Get<IntroTestPart>()!;
        var things = part.testPanel!;
        // Scarf and coat both fall into the last case. Whoever is named here speaks and throws the
        // shadow, so ComesOut has to let the same one out: for the coat that is Mouse together
        // with Fox and Pip.
        static string InTheTent(string wears) => wears switch { "cap" => "rabbit", "gloves" => "bear", "boots" => "panda", _ => "mouse" };
        part.clipList = [.. part.contentList.Zip(new[] { "fox", "pip", "fox", "pip", "pip" }, (line, who) => Spoken(line, who))];
        part.rightAudioList = [.. part.rightStringList.Zip(part.problems, (line, asked) => Spoken(line, InTheTent(asked._answer)))];
        foreach (var asked in part.problems) asked._questionAudio = Spoken(asked._questionText!, InTheTent(asked._answer));
        foreach (var (question, looker, asked) in test.Children.Where(page => page.Name == "question").Zip(Lookers(), part.problems))
        {
            question.Children[0].Destroy();
            // One sees who is in the tent, but not yet what he wears.
            question["shadow"].Children[^1].Destroy();
            // Added only after the last child is destroyed. The other way round, Children[^1]
            // would be this new shadow.
            question["shadow"].Add(ShadowOf(Doing(InTheTent(asked._answer), Pose.Stand), 470).At(0, -60));
            question.Add(looker);
            // The tent opens, and somebody comes out in it.
            var comes = Later(AsOne(Stretched(OpenTent, 195, 175, 1640, 780), ComesOut(asked._answer)));
            question.Add(comes);
            // The shadow is what waits, and the scene in the open tent is what the right thing
            // brings.
            things[asked._answer]["right"].With(new ComesAlive { Waits = question["shadow"], Does = comes }, new SeenAlone { IsTaken = true });
        }
        // What throws the shadows stands before it, three things at a time.
        things.Position += new Vector2(0, -90);
        Node[] all = [.. things.Children];
        // now begins with introSectionCount times "0" for the told part, and the entries for the
        // questions follow in the order of part.problems. With another count in front, the things
        // would stand before the wrong question.
        things.Add(new AFewAtATime { things = all, from = -330, step = 340, now = [.. Enumerable.Repeat("0", part.introSectionCount), .. AFewAtATime.WithOthers(all, part.problems.Select(asked => asked._answer))] });
        foreach (var thing in all)
        {
            Uncovered(thing);
            thing["face"]["Image"].Scale = new(1.75f);
        }
        return test;
    }

    static Node ComesOut(string wears)
    {
        // V7 puts the open tent at the same 195, so whoever comes out stands in its opening. Move
        // both together.
        const float x = 195;
        return wears switch
        {
            "cap" => Friend("rabbit", x, Pose.PointUp, 1.3f, NearFeet, wears: TheCap).Feels(Feeling.Proud),
            "scarf" => AsOne(Stroke("M 200 0 C 420 140 520 -190 700 0 S 860 240 1100 100", 80, "#FF4A5E", "#D9233F"), Friend("mouse", x, Pose.Cheer, 1.9f, NearFeet).Wears(Clothes.Scarf).Feels(Feeling.Happy)),
            "gloves" => AsOne([Dressed(Friend("bear", x, Pose.Cheer, 1.25f, NearFeet), ["gloves"]).Feels(Feeling.Surprised), .. new[] { -230, -150, 540, 620 }.Select((drop, i) => Pic("💧", drop, 60, 90).Moves(drop, -330, i * .2f, .6f))]),
            "boots" => AsOne([InBoots(Friend("panda", x, Pose.Stand, 1.35f, NearFeet)).Feels(Feeling.Surprised), .. new[] { -90, -40, 35, 85 }.Select(flake => Oval(x + flake, NearFeet + 225, 75, 65, "#FFFFFF", "#C9DBF2"))]),
            _ => InOneCoat().At(x, NearFeet + 60).Sized(.85f),
        };
    }

    const string GlowingTent = "glowing tent", OpenTent = "open tent";

    [ModuleInitializer]
    internal static void PaintTheTent()
    {
        Sprite.Paint(GlowingTent, 1024, PaintTent);
        Sprite.Paint(OpenTent, 1024, canvas =>
        {
            PaintTent(canvas);
            Drawn.Fill(canvas, "M 512 150 Q 400 620 270 1000 H 754 Q 624 620 512 150 Z", "#FFD23F", "#FFF2A0");
            // The inner edges of the flaps are the same curves as the edges of the light above, so
            // no gap shows. Change both paths together.
            Drawn.Fill(canvas, "M 512 150 Q 400 620 270 1000 L 190 985 Q 300 700 512 150 Z M 512 150 Q 624 620 754 1000 L 834 985 Q 724 700 512 150 Z", "#FFE9B0", "#F2A552");
        });
    }

    static void PaintTent(SKCanvas canvas)
    {
        using var cloth = SKPath.ParseSvgPathData("M 470 30 Q 512 0 554 30 Q 740 560 1010 980 Q 512 1020 14 980 Q 284 560 470 30 Z");
        // The second colour is reached at 310, half of 620. The lower corners are about 650 from
        // the middle, and there Clamp keeps the last colour. The casts are needed because C# does
        // not chain two conversions, from string to Color to SKColor, by itself.
        using var light = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(512, 560), 620, [(Color)"#FFF6C4", (Color)"#FFC765", (Color)"#D9652F"], [0, .5f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawPath(cloth, light);
        Drawn.Line(canvas, "M 512 20 Q 380 560 230 990 M 512 20 Q 644 560 794 990", "#D9652F50", 8);
    }

    // Somebody else comes to see each shadow.
    static Node[] Lookers() =>
    [
        Friend("🦔", -780, Pose.Cheer, 1.3f, -430),
        Friend("🦌", -780, Pose.Stand, 1.4f, -480),
        Friend("pip", -780, Pose.Eyes, 1.5f, -500).Feels(Feeling.Surprised),
        Friend("fox", -780, Pose.Laugh, 1.3f, -480),
        Friend("🐇", -780, Pose.Cheer, 1.4f, -430),
    ];

    /// <summary>
    /// The cap falls between .1 and .8, and at .8 the falling picture leaves and Fox wears one of
    /// his own. If one of these times changes alone, there are two caps for a moment, or none.
    /// </summary>
    static Node FallsOnHisEars() => View(Place.CampSite, Mood.Night | Mood.Snow, 1.8f, 300, 40,
        Friend("fox", 240, Pose.PointUp, 1.6f, -560).Looks(0, 8).Wears(TheCap, .8f).Feels(Feeling.Proud, 1),
        Pic(TheCap, 240, 640, 330).Moves(240, 380, .1f, .7f).Leaves(.8f),
        Friend("🦉", -620, Pose.Stand, 1.1f, -225),
        Pic("scenery/fence snow", -620, -260, 700).Floating());

    // It comes from behind the mountains.
    static Node NeverEnds() => View(Place.CampSite, Mood.Night | Mood.Snow, 1.2f, 0, 60,
        Pic("snowman gasps", 330, -110, 620).Floating(),
        Stroke("M 480 190 Q 330 240 190 190 S -200 250 -560 120 M 470 130 Q 330 180 200 130 M 450 180 Q 560 260 500 420", 70, "#FF4A5E", "#D9233F").At(0, -60),
        Stroke("M 470 440 V 480 M 500 440 V 490 M 530 440 V 480", 14, "#FF8B97").At(0, -60),
        Friend("pip", -560, Pose.Hold, 1.5f, -480).Wears(Clothes.Scarf).Feels(Feeling.Effort).Looks(8).Trembles(.3f));

    static Node RainsFromGloves() => View(Place.CampSite, Mood.Night | Mood.Snow, 2, -300, 0,
    [
        Cord("#E8C98F", 9, new(-1000, 330), new(0, 290), new(1000, 340)),
        Pic(Gloves, -150, 170, 360).Wobbles(5, .2f),
        Pic(Gloves, 190, 170, 360).Mirrored().Wobbles(-5, .4f),
        .. Enumerable.Range(0, 6).Select(i => Pic("💧", -190 + i * 83, -60, 80).Moves(-190 + i * 83, -250, i % 3 * .35f, .5f)),
        Pic("scenery/pond", 20, -300, 1000).Floating(),
        Friend("🦆", 20, Pose.Stand, .8f, -320).Feels(Feeling.Happy),
        Friend("fox", 760, Pose.Eyes, 1.5f, -620).Feels(Feeling.Surprised).Looks(-8, -2),
    ]);

    /// <summary>
    /// The snow falls into a heap of four rows with seven pieces each: i / 7 is a whole number and
    /// gives the row, i % 7 the place in it. Half the width shrinks from 180 to 140.4, 100.8 and
    /// 61.2. The terms with % only look like chance and give the same heap each time. Piece 10 is
    /// in row 1, place 3, and ends at x 400 + 0 + 10 - 20 = 390 and y -355 + 42 + 22 = -291.
    /// </summary>
    static Node SomebodyWasInThem() => View(Place.CampSite, Mood.Night | Mood.Snow, 1.6f, 300, 0,
    [
        Friend("pip", -260, Pose.PointUp, 1.5f, -480).Feels(Feeling.Surprised).Looks(8, 4),
        .. Enumerable.Range(0, 28).Select(i => Scenic.Oval(420 + i % 3 * 30, 60, 80 + i * 5 % 4 * 14, 70 + i * 3 % 4 * 12, "#FFFFFF", "#C9DBF2").Moves(400 + (i % 7 - 3) * 60 * (1 - i / 7 * .22f) + i * 37 % 40 - 20, -355 + i / 7 * 42 + i * 23 % 26, .1f + i * .04f, .4f)),
        // The other one is still full to the brim.
        Pic(Boots, 780, -235, 340), AsOne(new[] { -45, 0, 45 }.Select(x => Oval(712 + x, -84 + (x == 0 ? 22 : 0), 92, 76, "#FFFFFF", "#C9DBF2"))),
        Pic(Boots, 230, 170, 520).Turned(-120).Wobbles(6, .3f).Wobbles(6, 1.1f),
    ]);

    static Node BlanketForThree() => View(Place.CampSite, Mood.Night | Mood.Snow, 1.7f, -200,
        Friend("pip", -60, Pose.Stand, 1.5f, -370).Wears(Clothes.Coat).Feels(Feeling.Happy),
        Pic("🐱", 45, -30, 180).Wobbles(6, .5f).Wobbles(6, 1.4f),
        Friend("🐁", 560, Pose.Shoulders, 1.4f, -430).Trembles(.4f));
}
