/*
 * Lays out four exercises in which the picture before an answer and the picture after it are
 * separate scenes: weeks of habits, the order of a morning, three festivals and three clocks.
 * HowOften and Morning fill their parts themselves, while Festivals and Evening pass their scenes
 * to WithATable, which does it for them. The part then leads the child from scene to scene,
 * showing what waits, checking what is brought and showing what comes of it. Scenes, wanted things
 * and the things on offer are matched by index, so a change to one list has to be carried into the
 * others.
 */
namespace Kestova.Camps;

// The dragon has eaten soap, and the fireworks come nearer.
public sealed partial class C7_L25
{
    // Above each picture a week has as many ticks as it is done. The right one fills the stage.
    static Node HowOften()
    {
        // Each place has its day's letter; the range i..(i + 1) cuts it out as a string, not a
        // char. (i * 3 + 2) % 7 runs through 2, 5, 1, 4, 0, 3, 6, so exactly `days` places are
        // ticked for 0 to 7. With 3 these are Monday, Wednesday and Friday.
        static Node Week(int days) => AsOne(
        [
            Box(0, 395, 1360, 280, 40, Color.White, "#EEF2F8"), Flat("top", 0, 488, 1360, 104, Color.Red, 30),
            .. SideBySide(7, 185).SelectMany((x, i) => new[] { Text("MTWTFSS"[i..(i + 1)], 96, x, 488, 150, 110, Color.White, weight: 800), (i * 3 + 2) % 7 < days ? Pic("✅", x, 346, 150) : Oval(x, 346, 128, 128, "#E4E9F2", "#CDD5E3") }),
        ]);
        (string Name, Func<Node> Waits, Func<Node> Then, int Days)[] habits =
        [
            ("brush teeth",
                () => Page(Place.Bathroom, Mood.Night, Friend("mei", 0, Pose.BrushTeeth, 1.08f, -470).Wears(Clothes.Pyjamas)),
                () => Close(Place.Bathroom, Mood.Night, Friend("mei", -430, Pose.BrushTeeth, 1.4f, Feet).Wears(Clothes.Pyjamas), Draco(BrushesTeeth, 400, 1.4f), Pic("✨", -10, 230, 230).Comes(.1f)), 7),
            ("play ball",
                () => Page(Place.Park, Friend("jun", -400, Pose.Throw, 1.08f, -470, "empty hands").FacingRight(), Pic("⚽", 60, 60, 230), Friend("🐕", 430, Pose.Jump, 1, -400)),
                () => Close(Place.Park, Friend("jun", -560, Pose.Cheer, 1.3f, Feet), Pic("⚽", -150, -270, 250).Moves(60, -270, .2f, .8f), Friend("🐕", 450, Pose.Bow, 1.7f, Feet)), 3),
            ("eat soap",
                () => Page(Place.Bathroom, Draco(EatsSoap, 0, 1.2f, -470)),
                () => Close(Place.Bathroom, Draco(HasSoap, -230, 1.5f), Pic("🫧", -690, -60, 480).Comes(.1f), Pic("🫧", 180, 150, 380).Comes(.4f), Friend("mei", 560, Pose.Refuse, 1.25f, Feet).Feels(Feeling.Sour)), 0),
            ("water the plants",
                () => Page(Place.Garden, Friend("grandma", -240, Pose.Water, .95f, -470), Pic("🌹", 330, -210, 400)),
                () => Page(Place.Garden, Friend("grandma", -560, Pose.Water, 1.12f, Feet, "🌹"), Pic("🌹", 250, -70, 660), Friend(Dragon, 660, Pose.Bow, 1, Feet), Pic("🌹", 470, -200, 400)), 3),
        ];
        // Makes one of a question's two pictures. With `always` the habit is shown with a full
        // week whatever its own number is, so that one scene can stand on both sides and only the
        // ticks tell them apart.
        Node Choice(int which, float x, bool isRight, bool always = false)
        {
            // The scenes come as functions, so each call builds new nodes. A wrong choice calls
            // `waits` twice, a right one calls `waits` and `then` once each.
            var (name, waits, then, days) = habits[which];
            // This has to come before Seen and the return, since both draw the week from `days`.
            if (always) days = 7;
            const float width = 890, height = 640;
            // The frame, at the choice's own x, holds the waiting scene and its week together, so
            // the ticks are there to be compared before the child chooses.
            Node Seen() => Framed(waits().With(Week(days)), x, 50, width, height);
            // Only the right spot bears the plain name that the question gives as its answer. The
            // ending on the other keeps the two names apart even when both show the same habit.
            // The right one has the scene `then` for its second picture, with the week at .46,
            // about 626 wide; a wrong one gets its first picture again.
            return Spot(isRight ? name : $"{name} every day", x, 50, width, height, Seen(), isRight ? Whole(then(), Week(days).Sized(.46f).At(470, 210)) : Seen());
        }
        (string Line, int Right, int Other)[] asked =
        [
            ("We always do this before bed.", 0, 3), ("We never do this! Ugh!", 2, 1),
            // The same happens there every day.
            ("Jun sometimes plays ball with the dog.", 1, 1), ("Grandma sometimes waters the roses.", 3, 3),
        ];
        // Where Other equals Right, `always` is true for the wrong picture. For "Jun sometimes
        // plays ball with the dog" both sides show the park, one with 7 ticks and one with 3, so
        // the child must listen for "sometimes". In the first two questions the habits differ, and
        // each keeps its own days. The right side changes with i: left, right, left, right.
        return new TestOneTapPart2().LooksOn([.. asked.Select((a, i) =>
                (a.Line, habits[a.Right].Name, Page(Place.Bathroom, Choice(a.Other, i % 2 == 0 ? 472 : -472, false, a.Other == a.Right), Choice(a.Right, i % 2 == 0 ? -472 : 472, true))))])
            .Opens(
                ("mei happy", "Let's wash your nose, dragon!", Close(Place.Bathroom,
                    Bath(330, -200, 1180, AsOne([Draco("dragon waves", 330, 1.4f, -260), .. new[] { (212, 116, 74f), (266, 122, 66), (238, 140, 62) }.Select(foam => Oval(foam.Item1, foam.Item2, foam.Item3, foam.Item3 * .8f, Color.White, "#DCEBFF"))])),
                    Friend("mei", -560, Pose.Hold, 1.4f, Feet, "🧽"),
                    Pic("🫧", 760, 270, 300))),
                ("mei", "Look at the week: always, sometimes or never?", Page(Place.Bathroom,
                [
                    Box(300, 20, 1270, 780, 50, "#FFF3CF", "#F5DFA6"),
                    .. new[] { ("always", 7), ("sometimes", 3), ("never", 0) }.Select((often, i) => AsOne(Week(often.Item2).At(0, -385), Text(often.Item1, 150, -1040, 0, 720, 220, weight: 800)).Sized(.56f).At(530, 265 - i * 245)),
                    Friend("mei", -690, Pose.Point, 1.35f, Feet),
                ])));
    }

    /// <summary>
    /// The cards are judged by type and the part counts them. The first mistake is forgiven, as
    /// wrongMaxCount stays at 2, and the third right card closes the exercise and brings `after`.
    /// </summary>
    static Node Morning()
    {
        (string Name, Sprite Picture)[] steps = [("get up", GetsUp), ("eat breakfast", EatsBreakfast), ("get dressed", GetsDressed)];
        // Gives the starting place of each card: getting up in the middle, breakfast on the right,
        // getting dressed on the left. Each index occurs once and none at its own position, so no
        // card begins below the gap it belongs to.
        int[] mixed = [1, 2, 0];
        // Cards and gaps are 400 wide and 560 from centre to centre, which leaves 160 between
        // neighbours. Their rows, at -215 and 210, are 25 apart, so a larger size would make them
        // touch.
        const float size = 400, step = 560;
        const string then = "I'm ready! But where's my soap?";
        // types[i] goes to card i, and the gap with the number i + 1 accepts it. `types` therefore
        // needs at least as many entries as there are steps.
        Item[] things = [.. steps.Select((s, i) => DragCard(s.Name, size, size, s.Picture).Add(new TestDragItem { itemType = types[i] }))];
        // The part holds the same card, home and `after` objects that are put on the stage below.
        // Building them a second time there would leave it moving and showing nodes that nobody
        // sees.
        var part = new C7_L25_L10
        {
            cards = things,
            answerTypeList = [.. things.Select(t => t.itemType)],
            itemTranforms = [.. things.Select((t, i) => Home(t.Node, SideBySide(3, step).ElementAt(mixed[i]), -215))],
            contentList2 = [then],
            clipList2 = [Spoken(then, "fox")],
            after = Later(Close(Place.Street,
                Dressed(-500, Pose.Explain, 1.15f, Feet),
                Draco(HasSoap, 330, 1.5f),
                Pic("🫧", -100, 160, 380).Comes(.3f), Pic("🫧", 780, 200, 360).Comes(.6f))),
        };
        // The list of lines is empty because the fox has already asked in the opening, where
        // "after breakfast" settles the order of the last two steps. His frames use `mixed` as the
        // homes do, so getting dressed, getting up and breakfast stand there from left to right,
        // just as the cards will.
        return Asked(part, [],
            [
                Landscape(Place.Bedroom, 1.15f, 0, 40),
                .. things.Select((t, i) => Gap($"{i + 1}", size, size, y: 210).At(SideBySide(3, step).ElementAt(i), 210)
                    .With(Text($"{i + 1}", 170, 0, 0, size, size, Color.SoftInk.Fade(.4f), weight: 800), new Slot { acceptedItemType = t.itemType })),
                .. part.itemTranforms,
                part.after,
            ])
            .Opens(
                ("🐉 worried", "Hic! Where is my fire? I have only bubbles!", Page(Place.Garden,
                    Friend(Dragon, 400, Pose.Laugh, 1.6f, Feet).Feels(Feeling.Worried),
                    Friend("bear", -640, Pose.Hold, 1.2f, Feet, "sausage").Feels(Feeling.Hungry),
                    Pic("🪵", -170, -270, 420),
                    Pic("🫧", 60, 60, 330).Comes(.2f),
                    Pic("🫧", -190, 180, 360).Comes(.6f))),
                ("fox tired", "I always get dressed after breakfast. What comes first?", Page(Place.Bedroom,
                    mixed.Select(i => Framed(Page(Place.Bedroom, Pic(steps[i].Picture, 0, 0, 1000)), mixed[i] * 620 - 620, 20, 590, 700)))));
    }

    /// <summary>Scenes, one after the other, and a table. What lies on it is brought into the scene, and then one sees what comes of it.</summary>
    /// <param name="right">The number of the thing that each scene wants.</param>
    /// <param name="now">Which things lie there with each scene, from left to right.</param>
    /// <param name="takes">Where a scene takes it.</param>
    /// <param name="width">How wide the things are, where that isn't their size.</param>
    static Node WithATable(TestInSteps part, IReadOnlyList<(string Name, Node Waits, Node Then, string Line, string Reply)> scenes, IReadOnlyList<Sprite> things, IReadOnlyList<int> right, AFewAtATime now, float y, float size, Node table, (float X, float Y, float Width, float Height) takes, float? width = null)
    {
        (part.dragMode, part.trueMaxCount, part.answerMaxCount) = (ITemDragDropMode.SlotItemShow, 1, scenes.Count);
        // Couples each scene with its thing by letters, things from a and slots from x. A 5 for
        // the second scene becomes "f,y", a 7 for the third "h,z". `right` needs one entry for
        // each scene, in the same order.
        part.problems = [.. right.Select((thing, i) => new Question { _answer = $"{(char)('a' + thing)},{(char)('x' + i)}" })];
        // Nine things take the letters a to i. Up to 23 would stay clear of x, where the slots
        // begin.
        part.dragItems = [.. things.Select((t, i) => new Card { _identifier = $"{(char)('a' + i)}", _sprite = t })];
        part.dragItemList = [.. things.Select((t, i) => Loose($"{(char)('a' + i)}", t, size, width))];
        part.slotItems = [.. scenes.Select((_, i) => new Card { _identifier = $"{(char)('x' + i)}" })];
        // The same area serves each scene, but as a separate node, since each is placed in a scene
        // of its own.
        part.slotItemList = [.. scenes.Select(s => Group(s.Name, takes.X, takes.Y, takes.Width, takes.Height, new Shape { Color = Color.Clear }))];
        (part.contentList2, part.clipList2) = ([.. scenes.Select(s => s.Reply)], Spoken(scenes.Select(s => s.Reply)));
        // These lie ready from the start, and Solved picks one by sectionNo. It speaks the reply
        // from contentList2 at the same index while the picture is up.
        part.after = [.. scenes.Select(s => Later(s.Then))];
        // Waiting scene and slot become one node, so a slot can't be left behind when
        // DisplayContent goes on to the next scene. slotItemList must be complete by now, as Zip
        // stops at the shorter list.
        part.transforms = [.. scenes.Zip(part.slotItemList, (scene, place) => Later(Whole(scene.Waits, place)))];
        // All the things are wrapped here, also those that only a later scene offers; `now` lists
        // by index which ones belong to which scene.
        now.things = [.. part.dragItemList.Select(thing => Lies(thing, 0, y))];
        // The scenes' own lines ask for the things, one for each step, while the replies are kept
        // in the part.
        return Asked(part, [.. scenes.Select(s => s.Line)], [.. part.transforms, table, AsOne(now), .. now.things, .. part.after]);
    }

    /// <summary>
    /// The waiting scenes show only people in the street, so the spoken line has to tell the child
    /// which festival is meant. The place, the moon and the pans are seen with the answer.
    /// </summary>
    static Node Festivals()
    {
        // They stand behind the table.
        const float feet = -360;
        // The moon and the pans come with the answer.
        static Node Waits(params string[] three) => Page(Place.Street, Mood.Evening, three.Zip(SideBySide(3, 560), (who, x) => Friend(who, x, Pose.Stand, 1.15f, feet)));
        static Node Hangs(float x) => AsOne(Box(x, 480, 8, 160, 4, "#8A5A3C"), Pic("🏮", x, 290, 300));
        // Index % 3 tells what a thing is: 0 pancakes, 1 the envelope, 2 the mooncake. So 1, 5 and
        // 6 are the envelope, the mooncake and the pancakes. Each scene has three things of its
        // own: 0 to 2, 3 to 5, 6 to 8. "5,3,4" puts the mooncake on the left, "7,8,6" the pancakes
        // on the right. The plates are drawn separately with the same step of 560, so a new step
        // must be changed in both places.
        return WithATable(new C7_L25_V11(),
            [
                ("Chinese New Year",
                    Waits("grandma", "mei", "jun"),
                    Close(Place.LivingRoom, Mood.Evening | Mood.Snow,
                        Hangs(260), Friend("grandma", -660, Pose.Explain, 1.15f, Feet).Feels(Feeling.Happy), Friend("mei", -170, Pose.Hold, 1.35f, Feet, C7_L14.Given).Feels(Feeling.Happy), Draco(HoldsEnvelope, 510, 1.3f)),
                    "I give it to the children. It's red, with money in it.", "With both hands: thank you, Grandma!"),
                ("the Moon Festival",
                    Waits("mei", Dragon, "jun"),
                    Close(Place.Garden, Mood.Night,
                        Glowing("🌕", 0, 250, 460), Friend("mei", -430, Pose.Hold, 1.4f, Feet, UpperHalf).Feels(Feeling.Happy), Draco(EatsMooncake, 450, 1.5f)),
                    "The moon is full. Let's share a mooncake!", "<by=mei>Half for me, half for the dragon."),
                ("Pancake Day",
                    Waits("fox", "bear", "mei"),
                    Close(Place.Street,
                        Friend("fox", -600, Pose.Hold, 1.28f, Feet, "frying-pan").Feels(Feeling.Surprised), Friend(Dragon, 270, Pose.Stand, 1.6f, Feet).Feels(Feeling.Surprised).FacingRight(), Pic(SoftPancake, 285, 700, 400).Moves(285, 250, .1f, .7f)),
                    "It's Pancake Day. Run and turn it over!", "Careful! Now it's a hat for the dragon."),
            ],
            // The same three lie there each time, in another order.
            [.. Enumerable.Range(0, 3).SelectMany(_ => new Sprite[] { "🥞", "🧧", "🥮" })], [1, 5, 6], new() { now = ["0,1,2", "5,3,4", "7,8,6"], from = -560, step = 560 }, -235, 330,
            AsOne([TableEdge(-235, "#FFE3A6"), .. SideBySide(3, 560).Select(x => Oval(x, -372, 430, 96, Color.White, "#D5DEEA"))]), (0, 215, 1800, 550))
            // Whoever has the present feast asks for it.
            .AskedBy("grandma", "mei", "bear")
            .Opens(("grandma happy", "No fire? Don't be sad! Let's have three festivals.", Close(Place.Street, Mood.Evening,
                Hangs(-60), Hangs(830),
                Friend("grandma", -540, Pose.Count, 1.15f, Feet),
                Draco(Sad, 360, 1.7f))));
    }

    // Each place has clocks of its own, and the right one goes on with the scene.
    static Node Evening()
    {
        // Fox is in the film, too.
        static Node Film(float x, float y, float width) => Framed(Page(Place.ShipDeck, Friend("fox", -200, Pose.Point, 1.5f, -450, wears: "pirate hat"), Pic("🦜", 480, 60, 420)), x, y, width);
        // The picture is 660 in size and the room only 430 by 440, so the mask is what keeps it
        // inside the window. `who` is part of the picture's name, so there must be a picture of
        // that person covering his ears.
        static Node Window(float x, string who) => Group("window", x, 130, 470, 480,
            new Shape { Color = "#FFE9B8", Radius = 24, Border = 20, BorderColor = Color.White },
            Group("room", 0, 0, 430, 440, new Mask { Radius = 16 }, Pic($"{who} covers his ears", 0, -38, 660)));
        // The size alone would make the clocks overlap at a step of 385. That is why the call also
        // passes a width of 380, which leaves 5 between them.
        const float size = 660;
        // The scenes want clocks 2, 3 and 7: the cuckoo clock at 4:10, the cinema clock at 7:45
        // and the tower clock at 9:20. Each scene offers three times on one kind of clock, so its
        // look gives nothing away. The clocks stand at -10, 375 and 760, and the first begins at
        // -200, just right of the slot's edge at -210. AsOne() is an empty node, as there is no
        // table here. The last answer shows the tower clock by the same name as thing 7, so both
        // must keep the same time.
        return WithATable(new C7_L25_V12(),
            [
                ("violin",
                    Page(Place.LivingRoom, Box(0, 175, 2000, 730, 0, "#BFD9EC", "#A6C6DE"), Box(0, -200, 2000, 44, 0, Color.White, "#DCE6F2"), Pic("🎵", -250, 330, 170).Comes(.2f), Pic(Violinist, -600, -10, 860)).Bare(),
                    Page(Place.Street, Box(0, 150, 2000, 900, 0, "#F2B79A", "#E39C80"), Window(-700, "grandpa"), Window(225, "jun"), Box(725, 10, 400, 660, 30, Color.White, "#DCE6F2"), Flat("door", 725, -5, 340, 630, "#4A9265", 20), Oval(845, -20, 44, 44, "#FFD23F"), Box(725, -325, 440, 50, 10, "#B98A72", "#8F6653"), Pic(Violinist, -240, -95, 700)),
                    "Mei plays the violin. She starts at ten past four.", "The neighbours are covering their ears!"),
                ("film",
                    Page(Place.Theatre, Draco(HoldsPopcorn, -625, 1.25f)),
                    Page(Place.Theatre, Film(-390, 130, 1000), Draco(EatsPopcorn, 430, 1.5f)),
                    "The film starts at seven forty-five.", "The dragon is eating all the popcorn."),
                ("fireworks",
                    // They wait for the dragon's fire.
                    Page(Place.Hills, Mood.Night, Friend("mei", -640, Pose.PointUp, 1.4f, Feet)),
                    Page(Place.Hills, Mood.Night, Pic("tower clock 9:20", 715, 10, 860), Friend("mei", -680, Pose.Count, 1.4f, Feet), Friend(Dragon, 90, Pose.Bow, 1.5f, Feet), Flat("stick", -330, -290, 20, 240, "#B9804E", 6), Pic("🧨", -330, -60, 340).Turned(45), Pic("🫧", -150, 270, 330).Comes(.1f)),
                    "Fireworks, and then to bed! It's twenty past nine.", "Hic! Three, two, one …"),
            ],
            [.. new[] { "cuckoo clock 7:45", "cuckoo clock 9:20", "cuckoo clock 4:10", "cinema clock 7:45", "cinema clock 5:50", "cinema clock 9:20", "tower clock 1:20", "tower clock 9:20", "tower clock 5:50" }.Select(clock => (Sprite)clock)], [2, 3, 7],
            new() { now = ["0,1,2", "5,3,4", "7,6,8"], from = -10, step = 385 }, -70, size, AsOne(), (-560, 0, 700, 900), 380)
            .Opens(("🐉 worried", "Hic! Only bubbles! What time do the fireworks start?", Close(Place.Hills, Mood.Evening,
                Friend(Dragon, 250, Pose.Laugh, 1.65f, -440).FacingRight(),
                Pic("🫧", 520, 270, 400).Comes(.2f),
                Friend("mei", -500, Pose.Explain, 1.5f, -440))));
    }
}
