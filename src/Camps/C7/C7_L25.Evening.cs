/*
 * Builds four exercises about a dragon that has lost its fire: matching a habit to its week,
 * putting morning steps in order, bringing festival things into a scene, and finding the clock for
 * an evening's event. Each method lays out its pictures as nodes and gives them to a part object,
 * which later runs the exercise with them. Festivals and Evening share WithATable, which turns
 * plain lists into the cards, slots and answers of a TestInSteps. Pictures and answers are tied
 * together by list position and by name, so lists that run side by side must be changed together.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The dragon has eaten soap, and the fireworks come nearer.
public sealed partial class C7_L25
{
    // Above each picture a week has as many ticks as it is done. The right one fills the stage.
    static Node HowOften()
    {
        // Ticks exactly `days` of the seven places, for 0 to 7. As 3 and 7 share no factor, (i * 3
        // + 2) % 7 takes each value from 0 to 6 once: 2, 5, 1, 4, 0, 3, 6. With 3 days the values
        // below 3 fall on places 0, 2 and 4, so the ticks are spread over the week; 7 ticks them
        // all and 0 none.
        static Node Week(int days) => AsOne(
        [
            Box(0, 385, 1360, 260, 40, Color.White, "#EEF2F8"), Flat("top", 0, 478, 1360, 76, Color.Red, 30),
            .. SideBySide(7, 185).SelectMany((x, i) => new[] { Oval(x, 478, 34, 34, Color.White), (i * 3 + 2) % 7 < days ? Pic("✅", x, 346, 150).Floating() : Oval(x, 346, 128, 128, "#E4E9F2", "#CDD5E3") }),
        ]);
        (string Name, Func<Node> Page, int Days)[] habits =
        [
            ("brush teeth", () => Page(new Backdrop(Place.Bathroom, Mood.Night), Friend("mei", 0, Pose.BrushTeeth, 1.08f, -470).Wears(Clothes.Pyjamas), LeadsTo(Pic("✨", 330, 0, 260).Comes(.1f), Friend(Dragon, 480, Pose.Wave, .8f, -440))), 7),
            ("play ball", PlayBall, 3),
            ("eat soap", () => Page(Place.Bathroom, Friend(Dragon, 0, Pose.Hold, 1.1f, -440, "🧼"), LeadsTo(Pic("🫧", -500, 60, 420).Comes(.1f), Pic("🫧", 540, -80, 330).Comes(.4f))), 0),
            ("water the plants", () => Page(Place.Garden, Friend("grandma", -240, Pose.Water, .95f, -470), Pic("🌹", 330, -210, 400), LeadsTo(Pic("🌹", 570, -240, 340).Comes(.1f), Pic("🌹", 130, -290, 260).Comes(.4f))), 3),
        ];
        static Node PlayBall()
        {
            // Ball and dog are one node with a name, because the page and the Instead below must
            // both refer to this same object, not to two that look alike.
            var flies = AsOne(Pic("⚽", 60, 60, 230).Floating(), Friend("🐕", 430, Pose.Jump, 1, -400));
            // The dog with the ball stands at the same x of 430 as the jumping one, so it is seen
            // where the other was.
            return Page(Place.Park, Friend("jun", -400, Pose.Throw, 1.08f, -470, "empty hands").FacingRight(), flies, LeadsTo(new Instead { of = flies }, Friend("🐕", 430, Pose.Hold, 1.2f, -440, "⚽")));
        }
        // Makes one of the two pictures for a question. `which` is an index into habits, and the
        // spot bears that habit's name, the same string that the question gives as its answer. The
        // two choices on a page must therefore be different habits.
        Node Choice(int which, float x, bool isRight)
        {
            // `page` is still a function here. Each call builds a new scene, which is needed
            // because either kind of choice shows its habit twice.
            var (name, page, days) = habits[which];
            // With centres at -472 and 472, a width of 890 ends 27 short of the middle on each
            // side, so the two frames stay 54 apart.
            const float width = 890, height = 640;
            Node Seen() => page().With(Week(days));
            // The spot gets two pictures. For the right habit the second is a frame of 2400 by
            // 1350 around the middle, with the week shrunk to .38, about 517 wide, so that the
            // scene has room beside it. For a wrong habit the second is built like the first and
            // lies in the same place, so there is nothing new to see.
            return Spot(name, x, 50, width, height, Framed(Seen(), x, 50, width, height), Framed(isRight ? page().With(Week(days).Sized(.38f).At(410, 60)) : Seen(), isRight ? 0 : x, isRight ? 130 : 50, isRight ? 2400 : width, isRight ? 1350 : height, leadsOn: isRight));
        }
        (string Line, int Right, int Other)[] asked =
        [
            ("We always do this before bed.", 0, 3), ("We never do this! Ugh!", 2, 1), ("Jun sometimes plays ball with the dog.", 1, 0), ("Grandma sometimes waters the roses.", 3, 2),
        ];
        // The right picture is on the left when i is even and on the right when it is odd, so the
        // four questions go left, right, left, right. The first sets brushing teeth with 7 ticks
        // against watering the plants with 3. The second opening page explains the words with the
        // same Week, at 7, 3 and 0 ticks, so the child meets the very signs that the questions
        // use.
        return new TestOneTapPart2().LooksOn([.. asked.Select((a, i) =>
                (a.Line, habits[a.Right].Name, Page(Place.Bathroom, Choice(a.Other, i % 2 == 0 ? 472 : -472, false), Choice(a.Right, i % 2 == 0 ? -472 : 472, true))))])
            .Opens(
                ("mei happy", "Let's wash your nose, dragon!", Page(Place.Bathroom,
                    Friend("mei", -430, Pose.Hold, 1.4f, -430, "🧽"),
                    Friend(Dragon, 330, Pose.Sit, 1.5f, -430),
                    Pic("🧼", 760, -330, 260).Floating())),
                ("mei", "Look at the week: always, sometimes or never?", Page(Place.Bathroom,
                [
                    Box(330, 160, 1160, 580, 50, "#FFF3CF", "#F5DFA6"),
                    .. new[] { ("always", 7), ("sometimes", 3), ("never", 0) }.Select((often, i) => AsOne(Week(often.Item2).At(0, -385), Text(often.Item1, 125, -980, 0, 600, 180, weight: 800)).Sized(.54f).At(510, 340 - i * 180)),
                    Friend("mei", -640, Pose.Point, 1.3f, -430),
                    Friend(Dragon, 640, Pose.Stand, .55f, -440),
                ])));
    }

    /// <summary>
    /// Three cards go into three numbered gaps. C7_L25_L10 counts the right ones in sectionNo; at
    /// the third it closes, shows `after` and speaks its line. That count is answerMaxCount, which
    /// is 3 by default, so a fourth step would need it set here as well.
    /// </summary>
    static Node Morning()
    {
        (string Name, Sprite Picture)[] steps = [("get up", GetsUp), ("get dressed", GetsDressed), ("leave the house", Leaves)];
        // Card i starts at place mixed[i], so from left to right lie cards 2, 0 and 1, and none is
        // under its own gap. It must hold each index once, or two cards would share a place.
        int[] mixed = [1, 2, 0];
        const float size = 400, step = 560;
        // Written and spoken from one string, so the two can't differ. It is the only line because
        // C7_L25_L10 asks for index 0 once all the cards are in.
        const string then = "I'm ready! But who ate my soap?";
        // Card i carries types[i], and gap i further down accepts that same type: the order of
        // `steps` is the solution.
        Item[] things = [.. steps.Select((s, i) => DragCard(s.Name, size, size, s.Picture).Add(new TestDragItem { itemType = types[i] }))];
        // Cards, types and homes all follow the order of `steps`. Only the x of a home goes
        // through `mixed`, so the stage can be mixed differently without touching the answers.
        var part = new C7_L25_L10
        {
            cards = things,
            answerTypeList = [.. things.Select(t => t.itemType)],
            itemTranforms = [.. things.Select((t, i) => Home(t.Node, SideBySide(3, step).ElementAt(mixed[i]), -215))],
            contentList2 = [then],
            clipList2 = [Spoken(then, "fox")],
            after = Later(Page(Place.Street,
                Dressed(-330, Pose.Wave, 1.2f, -430),
                Friend(Dragon, 430, Pose.Laugh, 1.2f, -430).Feels(Feeling.Worried),
                Pic("🫧", 60, 200, 330).Comes(.3f), Pic("🫧", 760, 260, 300).Comes(.6f))),
        };
        // No lines are passed, as C7_L25_V5 gives none from LineOf; the fox asks the question in
        // the opening. His three frames stand at mixed[i] * 620 - 620, which puts pictures 2, 0
        // and 1 at -620, 0 and 620, the same order in which the cards lie.
        return Asked(part, [],
            [
                Landscape(new(Place.Bedroom), 1.15f, 0, 40),
                .. things.Select((t, i) => Gap($"{i + 1}", size, size, y: 210).At(SideBySide(3, step).ElementAt(i), 210)
                    .With(Text($"{i + 1}", 170, 0, 0, size, size, Color.SoftInk.Fade(.4f), weight: 800), new Slot { acceptedItemType = t.itemType })),
                .. part.itemTranforms,
                part.after,
            ])
            .Opens(
                ("🐉 worried", "Hic! Where is my fire? I have only bubbles!", Page(Place.Bathroom,
                    Friend(Dragon, 0, Pose.Laugh, 1.6f, -430).Feels(Feeling.Worried),
                    Pic("🫧", -560, 130, 430).Comes(.2f),
                    Pic("🫧", 560, 200, 360).Comes(.6f),
                    Pic("🫧", -400, -260, 260).Comes(1))),
                ("fox tired", "What comes first in the morning?", Page(Place.Bedroom,
                    mixed.Select(i => Framed(Page(Place.Bedroom, Pic(steps[i].Picture, 0, 0, 1000)), mixed[i] * 620 - 620, 20, 590, 700)))));
    }

    /// <summary>Scenes, one after the other, and a table. What lies on it is brought into the scene, and then one sees what comes of it.</summary>
    /// <param name="right">The number of the thing that each scene wants.</param>
    /// <param name="now">Which things lie there with each scene, from left to right.</param>
    /// <param name="takes">Where a scene takes it.</param>
    static Node WithATable(TestInSteps part, IReadOnlyList<(string Name, Node Waits, Node Then, string Line, string Reply)> scenes, IReadOnlyList<Sprite> things, IReadOnlyList<int> right, AFewAtATime now, float y, float size, Node table, (float X, float Y, float Width, float Height) takes)
    {
        (part.dragMode, part.trueMaxCount, part.answerMaxCount) = (ITemDragDropMode.SlotItemShow, 1, scenes.Count);
        // One answer for each scene, as thing and slot: things are lettered from a, slots from x.
        // A 1 for the first scene gives "b,x", a 2 for the second "c,y". The slot letters reach z
        // with the third scene.
        part.problems = [.. right.Select((thing, i) => new Question { _answer = $"{(char)('a' + thing)},{(char)('x' + i)}" })];
        // The identifier must be the name that the loose node gets in the next list; both come
        // from the place in `things`.
        part.dragItems = [.. things.Select((t, i) => new Card { _identifier = $"{(char)('a' + i)}", _sprite = t })];
        part.dragItemList = [.. things.Select((t, i) => Loose($"{(char)('a' + i)}", t, size))];
        part.slotItems = [.. scenes.Select((_, i) => new Card { _identifier = $"{(char)('x' + i)}" })];
        // The slot is clear, so the scene itself seems to take the thing. The list has to be
        // filled before `transforms`, which puts each slot into its scene.
        part.slotItemList = [.. scenes.Select(s => Group(s.Name, takes.X, takes.Y, takes.Width, takes.Height, new Shape { Color = Color.Clear }))];
        (part.contentList2, part.clipList2) = ([.. scenes.Select(s => s.Reply)], Spoken(scenes.Select(s => s.Reply)));
        // Solved shows the one for the present step and hides them all before the next scene.
        // After the last step it stays.
        part.after = [.. scenes.Select(s => Later(s.Then))];
        // The slot goes inside its waiting scene, so the ShowOnly in DisplayContent brings out and
        // puts away both at once.
        part.transforms = [.. scenes.Zip(part.slotItemList, (scene, place) => Later(Whole(scene.Waits, place)))];
        // The strings in `now` count in this list: "2,3,4" means the third, fourth and fifth of
        // `things`. It needs dragItemList, so it comes after it.
        now.things = [.. part.dragItemList.Select(thing => Lies(thing, 0, y))];
        return Asked(part, [.. scenes.Select(s => s.Line)], [.. part.transforms, table, AsOne(now), .. now.things, .. part.after]);
    }

    /// <summary>
    /// Each festival is drawn twice, as it waits for its thing and as it looks with it. The second
    /// picture covers the whole stage, so its people may stand lower than `feet`.
    /// </summary>
    static Node Festivals()
    {
        // They stand behind the table.
        const float feet = -390;
        // The string reaches from 560 down to 400 and the lantern's picture up to 440, so they
        // overlap by 40 and no gap shows between them.
        static Node Hangs(float x) => AsOne(Box(x, 480, 8, 160, 4, "#8A5A3C"), Pic("🏮", x, 290, 300).Floating());
        // The scenes want things 1, 2 and 0: the envelope, the mooncake and the pancake. Each
        // string in `now` must contain the index its scene wants, or the scene can't be solved. In
        // "0,1,2" the right one lies in the middle, in "2,3,4" on the left, in "3,0,4" in the
        // middle again.
        return WithATable(new C7_L25_V11(),
            [
                ("Chinese New Year",
                    Page(new Backdrop(Place.LivingRoom, Mood.Evening | Mood.Snow),
                        Hangs(840), Friend("grandma", -560, Pose.Explain, 1.15f, feet), Friend("mei", 0, Pose.Beg, 1.15f, feet), Friend("jun", 480, Pose.Beg, 1.15f, feet)),
                    Page(new Backdrop(Place.LivingRoom, Mood.Evening | Mood.Snow),
                        Hangs(330), Friend("grandma", -600, Pose.Explain, 1.25f, -430).Feels(Feeling.Happy), Friend("mei", -60, Pose.Hold, 1.2f, -430, C7_L14.Given).Feels(Feeling.Happy), Friend(Dragon, 560, Pose.Hold, 1.2f, -430, "🧧")),
                    "Grandma gives it to the children. It's red, with money in it.", "With both hands: thank you, Grandma!"),
                ("the Moon Festival",
                    Page(new Backdrop(Place.Garden, Mood.Night),
                        Glowing("🌕", 0, 230, 460), Friend("mei", -520, Pose.PointUp, 1.15f, feet), Friend(Dragon, 520, Pose.Sit, 1.15f, -280)),
                    Page(new Backdrop(Place.Garden, Mood.Night),
                        Glowing("🌕", 0, 330, 360), Friend("mei", -430, Pose.Hold, 1.4f, -450, "empty hands").Feels(Feeling.Happy), Pic(LeftHalf, -400, -190, 330).Floating(), Friend(Dragon, 400, Pose.Hold, 1.4f, -450, "empty hands"), Pic(RightHalf, 340, -190, 330).Floating()),
                    "The moon is full. Let's share a mooncake!", "Half for me, half for the dragon."),
                ("Pancake Day",
                    Page(Place.Street,
                        Friend("fox", -620, Pose.Hold, 1.1f, -350, "frying-pan"), Friend("bear", 20, Pose.Hold, 1.1f, -350, "frying-pan").FacingRight(), Friend(Dragon, 690, Pose.Sit, .95f, -240)),
                    Page(Place.Street,
                        Friend("fox", -640, Pose.Hold, 1.25f, -430, "frying-pan").Feels(Feeling.Surprised), Friend(Dragon, 200, Pose.Stand, 1.5f, -430).Feels(Feeling.Surprised), Pic("pancake", 225, 700, 210).Floating().Moves(225, -50, .1f, .7f)),
                    "It's Pancake Day. Run and turn it over!", "Careful! Now it's on the dragon's nose."),
            ],
            ["pancake", "🧧", "🥮", "🎃", "🎄"], [1, 2, 0], new() { now = ["0,1,2", "2,3,4", "3,0,4"], from = -560, step = 560 }, -240, 280,
            AsOne(Box(0, -325, 1980, 470, 26, "#FFF3CF", "#F5DFA6"), Box(0, -106, 1980, 30, 0, "#E5565C")), (0, 215, 1800, 550))
            // Whoever has the present feast asks for it.
            .AskedBy("grandma", "mei", "bear")
            .Opens(("grandma happy", "No fire? Don't be sad! Let's have three festivals.", Page(new Backdrop(Place.Street, Mood.Evening),
                Friend("grandma", -430, Pose.Beckon, 1.2f, -430),
                Friend(Dragon, 330, Pose.Stand, 1.5f, -430).Feels(Feeling.Worried))));
    }

    // The clocks stand on a table beside whoever waits, and the right one hangs in its scene.
    static Node Evening()
    {
        // Fox is in the film, too.
        static Node Film(float x, float y, float width) => Framed(Page(Place.ShipDeck, Friend("fox", -200, Pose.Point, 1.5f, -450, wears: "pirate hat"), Pic("🦜", 480, 60, 420).Floating()), x, y, width);
        // The room is 40 smaller each way than the window, which leaves the border of 20 free all
        // round. Its mask cuts off whatever of the neighbour would stick out over the frame.
        static Node Window(float x, string who) => Group("window", x, 230, 330, 380,
            new Shape { Color = "#FFE9B8", Radius = 24, Border = 20, BorderColor = Color.White },
            Group("room", 0, 0, 290, 340, new Mask { Radius = 16 }, Friend(who, 0, Pose.Ears, .85f, who == "owl" ? -320 : -380).Meant()),
            AsOne(new[] { -225, 225 }.Select(side => Flat("shutter", side, 0, 90, 390, "#5FAE7A", 14))));
        // The scenes want clocks 2, 0 and 1: 4:10, 7:45 and 9:20, the times in their lines. They
        // lie right, middle and left in turn. The clocks stand at 20, 380 and 740, while the slot
        // ends at -170, so the nearest clock, 345 wide, begins just beside it. C7_L25_V12 takes
        // the written line away once it is spoken, if the scene is still unsolved. A new time must
        // be changed in the line, the clock and any Dial.
        return WithATable(new C7_L25_V12(),
            [
                ("violin",
                    Page(Place.LivingRoom, Friend("mei", -560, Pose.PlayTheViolin, 1.4f, -450), Friend(Dragon, 400, Pose.Fly, .6f, 190)),
                    Page(Place.Street, Box(0, 150, 2000, 900, 0, "#F2B79A", "#E39C80"), Flat("step", 0, -285, 2000, 50, "#B98A72", 0), Window(-640, "bear"), Window(0, "owl"), Box(620, 60, 500, 700, 30, Color.White, "#DCE6F2"), Flat("door", 620, 45, 430, 660, "#4A9265", 20), Oval(780, 20, 44, 44, "#FFD23F"), Friend("mei", -320, Pose.PlayTheViolin, 1.02f, -430)),
                    "Mei plays the violin. She starts at ten past four.", "The neighbours cover their ears!"),
                ("film",
                    Page(Place.Theatre, Film(400, 325, 640), Friend(Dragon, -540, Pose.Hold, 1.4f, -450, "🍿")),
                    Page(Place.Theatre, Film(-230, 140, 980), Friend(Dragon, 260, Pose.Eat, 1.25f, -370), Pic("🍿", -130, -230, 320), Dial("7:45", 660, 220, 460)),
                    "The film starts at seven forty-five.", "The dragon eats all the popcorn."),
                ("fireworks",
                    // They wait for the dragon's fire.
                    Page(new Backdrop(Place.Hills, Mood.Night), Friend("mei", -560, Pose.PointUp, 1.4f, -450), Friend(Dragon, 400, Pose.Fly, .6f, 190)),
                    Page(new Backdrop(Place.Hills, Mood.Night), Friend("mei", -640, Pose.Count, 1.4f, -450), Friend(Dragon, 160, Pose.Stand, 1.3f, -450), Flat("stick", -230, -330, 16, 240, "#B9804E", 6), Pic("🧨", -230, -150, 240).Turned(45).Floating(), Dial("9:20", 700, 240, 420), Pic("🫧", -130, 250, 300).Comes(.1f)),
                    "Fireworks, and then to bed! It's twenty past nine.", "Hic! Three, two, one …"),
            ],
            ["plain clock 7:45", "plain clock 9:20", "plain clock 4:10", "plain clock 5:50", "plain clock 1:20"], [2, 0, 1], new() { now = ["0,1,2", "3,0,1", "1,4,3"], from = 20, step = 360 }, -25, 345, Table(380, -430, 1080, 230), (-560, 0, 780, 900))
            .Opens(("🐉 worried", "Hic! Only bubbles! What time do the fireworks start?", Page(new Backdrop(Place.Hills, Mood.Evening),
                Friend(Dragon, 230, Pose.Laugh, 1.5f, -430),
                Pic("🫧", 640, 230, 360).Comes(.2f),
                Friend("mei", -500, Pose.Explain, 1.4f, -430))));
    }
}
