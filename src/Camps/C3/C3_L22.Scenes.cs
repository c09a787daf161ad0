/*
 * Describes a lesson about setting the table: its cover, places, hosts, a few painted pictures and
 * the eight scenes V1 to V8. Paint runs when the module is loaded and registers pictures under
 * names that scenes later use as plain strings. V1, V5, V6 and V7 hand their texts to story,
 * dialogue, riddle and spelling builders, and V6 then changes the result. V2, V3, V4 and V8 create
 * a part, fill its lists and give it to Scene with the nodes. In these four, things, sentences,
 * slots and clicks are matched by index, so the order of the arrays carries meaning.
 */
using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Jun carries everything to the table, and nobody can sit down.</summary>
public sealed class C3_L22 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Set the table!", "🍽️");

    /// <summary>
    /// Eight entries in the order V1 to V8; V2, V3, V4 and V8 name the same place again in their
    /// call to On, so change both together.
    /// </summary>
    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Kitchen,
        Place.Restaurant,
        Place.Kitchen,
        Place.Garden,
        Place.Kitchen,
        Place.Classroom,
        Place.LivingRoom,
    ];

    /// <summary>
    /// Eight names in the same order as Places, so a scene put in or moved needs its entry moved in
    /// both lists.
    /// </summary>
    public override string[] Hosts => ["jun", "mei", "panda", "mum", "bear", "mouse", "rabbit", "jun"];

    /// <summary>
    /// The runtime calls this before other code of the module is used, so the names exist when the
    /// first scene asks for them. A module initializer must be static, without parameters or
    /// result, and reachable from the whole module. A name changed here must also be changed in the
    /// scenes, where the compiler can't find it: V4 uses the cake, V5 the pies, the table and the
    /// napkins.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The pieces lie in a group of 500 by 500 with its middle at 0, 0 and y going up, so they
        // should stay between -250 and 250. Left below counts otherwise, from the upper left
        // corner of 512 and downwards.
        static void Picture(string name, params Node[] pieces) => Sprite.Paint(name, 512, () => Group("", 0, 0, 500, 500, pieces));
        // What is left of a picture: these parts of it, from its upper left corner on.
        static void Left(string name,
            Sprite whole,
            params (float Left, float Top, float Right, float Bottom)[] parts) => Sprite.Paint(name, 512, canvas =>
        {
            // The whole picture is drawn once for each part, in the same rectangle, so the parts
            // fit together without a shift.
            foreach (var (left, top, right, bottom) in parts)
            {
                // A new clip is cut with the one before it, so without Save and Restore the second
                // part would be limited to the first, and parts that don't overlap would show
                // nothing.
                canvas.Save();
                canvas.ClipRect(new(left, top, right, bottom));
                // The rectangle leaves a margin of 6 on all sides of the 512.
                whole.Paint(canvas, new(6, 6, 506, 506));
                canvas.Restore();
            }
        });

        // The left half in full and the right half from 250 down: only the upper right quarter is
        // gone. In V5 the pie goes from whole to this, then to half, then to crumbs.
        Left("most of the pie", "🥧", (0, 0, 256, 512), (256, 250, 512, 512));
        Left("half the pie", "🥧", (0, 0, 256, 512));
        // The strip from 170 to 300 starts at 105 instead of 0, which cuts out the strawberry and
        // leaves the cake under it.
        Left("cake without its strawberry", "🍰", (0, 0, 170, 512), (170, 105, 300, 512), (300, 0, 512, 512));
        // The legs come first because the cloth must cover their tops: they reach up to -50 and
        // the cloth hangs down to -65. The white band lies over the cloth's upper edge.
        Picture("table for a pie",
            Scenic.Box(-190, -110, 36, 120, 12, "#C98E5C", "#9C6539"),
            Scenic.Box(190, -110, 36, 120, 12, "#C98E5C", "#9C6539"),
            Scenic.Box(0, 20, 490, 170, 24, "#FF8F9F", "#E0607A"),
            Scenic.Box(0, 110, 498, 44, 20, "#FFFFFF", "#F3DDE4"));
        // The napkin comes first, since the stains must lie on top of it.
        Node[] stained =
        [
            Pic("napkin", 0, 0, 420),
            Scenic.Oval(-60, 60, 130, 90, "#FFC93C", "#F5A623"),
            Scenic.Oval(70, -40, 120, 100, "#E5394D", "#C22238"),
            Scenic.Oval(-70, -90, 80, 60, "#FFC93C", "#F5A623"),
        ];
        Picture("napkin after a pie", stained);
        // Uses the stained napkin just painted, so both have the same stains. When V5 changes one
        // for the other, nothing but the cherry disappears.
        Picture("napkin with a cherry", Pic("napkin after a pie", 0, 0, 500), Pic("🍒", 70, 80, 210));
    }

    /// <summary>
    /// Lays the things in a row around x, 150 apart. Six go to -375, -225, -75, 75, 225 and 375;
    /// dividing by 2f matters, because whole numbers would shift an even count by 75. Six still fit
    /// on the table of 1000, while a seventh would stick out at both ends. Without things there is
    /// just the table.
    /// </summary>
    static IEnumerable<Node> Set(float x, params IReadOnlyList<Sprite> things) =>
        [Table(x, Ground, 1000, 250), .. things.Select((t, i) => Pic(t, x + (i - (things.Count - 1) / 2f) * 150, Ground + 305, 150))];

    /// <summary>
    /// An entry pairs its spoken lines with one page. The second page starts with an empty table,
    /// and its four plates come one after another at 2.6, 2.8, 3 and 3.2. The fourth and fifth
    /// pages lay the same six things in the same order, so the table doesn't change when the guests
    /// walk in.
    /// </summary>
    public Node V1() => Story(
        ([("mum", "Jun! Our guests are coming! Can you help me?"), ("jun", "Yes, I can! Let's set the table.")],
            Page(Place.Kitchen, Friend("mum", -520, Pose.Wave), Friend("jun", 1150).Walks(420, .8f).Does(Pose.Cheer, 3.4f), Big("⏰", -60, 270, 220))),
        ([("mum", "Can you bring the plates?"), ("jun", "Here you are!")],
            Page(Place.LivingRoom,
            [
                Friend("mum", -780, Pose.Point),
                Friend("jun", 1200, holds: "plate").Walks(760, .2f),
                .. Set(0),
                .. Enumerable.Range(0, 4).Select(i => Pic("plate", -330 + i * 220, Ground + 300, 150).Comes(2.6f + i * .2f)),
            ])),
        ([("mum", "And now the forks and the glasses. Quick, quick!"), ("jun", "I can run! Whoosh!")],
            Page(Place.LivingRoom,
            [
                Friend("jun", -1300, Pose.Run).Moves(1300, Ground, .2f, 1.6f).Moves(760, Ground, 3.4f, 1),
                Friend("mum", -780, Pose.Point),
                .. Set(0, "plate", "fork", "glass", "plate", "fork", "glass"),
            ])),
        ([("jun", "The soup is on the table, and the pie, and the ham."), ("mum", "Thank you, Jun! Everything is ready.")],
            Page(Place.LivingRoom,
            [
                Friend("mum", -780, Pose.Cheer),
                .. Set(0, "🍲", "plate", "🥧", "glass", "🍖", "napkin"),
                Friend("jun", 780, Pose.Stand).Does(Pose.Cheer, 3),
            ])),
        ([("bear", "Ding, dong! Good evening!"), ("rabbit", "What a beautiful table! Can we sit down?")],
            Page(Place.LivingRoom,
            [
                Friend("bear", -1300, Pose.Wave).Walks(-780),
                Friend("rabbit", 1250, Pose.Wave).Walks(780, .6f),
                .. Set(0, "🍲", "plate", "🥧", "glass", "🍖", "napkin"),
            ])),
        ([("mum", "Oh no! Jun! Where are the chairs?"), ("jun", "No problem! Today we are eating on the floor!")],
            Page(Place.LivingRoom,
                Friend("mum", -740, Pose.Head).Does(Pose.Cheer, 5),
                Friend("bear", -330, Pose.SitOnTheGround, .9f, -265).Feels(Feeling.Happy),
                Figure("🍲", 0, -270, 230),
                Figure("🥧", 230, -285, 170),
                Friend("rabbit", 450, Pose.SitOnTheGround, .9f, -265).Feels(Feeling.Yummy),
                Friend("jun", 790, Pose.SitOnTheGround, .9f, -265).Feels(Feeling.Proud),
                Big("💛", 60, 200, 220).Comes(5))));

    /// <summary>
    /// The order is shared with places in V2, and the position is also the number sent on a click.
    /// The table is first so that it lies below the things placed on it.
    /// </summary>
    static readonly (string Name, Sprite Picture, string Line)[] all =
    [
        ("table", "table", "This is our table. It has four legs."),
        ("plate", "plate", "The plate is white and blue."),
        ("fork", "fork", "I can eat with a fork."),
        ("glass", "glass", "My glass is empty."),
        ("napkin", "napkin", "Here is a pink napkin."),
        ("chopsticks", "🥢", "I can eat with chopsticks, too."),
        ("soup", "🍲", "The soup is hot. Careful!"),
        ("pie", "🥧", "Mum's pie is the best!"),
        ("ham", "🍖", "Mmm! The ham smells so good."),
        ("chair", "🪑", "And here is a chair. What do you like best?"),
    ];

    // Everything stands on one table, or beside it.
    public Node V2()
    {
        var part = new C3_L22_V2();
        // Sentence i belongs to item i, because both are taken from all in the same order.
        Tell(part, [.. all.Select(t => t.Line)]);
        (float X, float Y, float Size)[] places =
        [
            (130, -205, 90), (-250, 170, 215), (-330, -60, 215), (0, 175, 215), (-70, -70, 215),
            (190, -60, 215), (250, 165, 215), (500, 165, 215), (450, -60, 215), (795, -195, 280),
        ];
        // Zip stops at the shorter list, so a new thing without a place would be left out without
        // any error.
        part.itemsList = [.. all.Zip(places, (thing, at) =>
        {
            // The table gets no picture of its own here: the scene draws it from boxes, and this
            // item is just a clear area of 1120 by 90 over its front edge.
            var isTable = thing.Name == "table";
            var (width, height) = (isTable ? 1120 : at.Size, at.Size);
            // Its name never lies behind another thing.
            var isInFront = at.Y is < 0 and > -190;
            // Things in the front row, with y between -190 and 0, carry the name below, the others
            // above. The plate at y 170 with size 215 has it at 143.5 over its middle, the fork at
            // y -60 at -127.5. The chair at -195 just misses the range and has it above. The width
            // grows by 26 a letter, so "fork" gets 164.
            var word = Group("word",
                0, isTable ? -86 : isInFront ? -height / 2 - 20 : height / 2 + 36, 60 + thing.Name.Length * 26, 66,
                new Shape { Color = Color.White, Radius = 33, Shadow = 6 });
            word.Raised = true;
            // Added after the group is made, because the text takes its width from it.
            word.Add(Text(thing.Name, 46, 0, 2, word.Width, 66, weight: 800));
            // IndexOf compares whole rows by value and returns the first match; the names all
            // differ, so it finds the row itself.
            return Group(thing.Name,
                at.X, at.Y, width, height,
                new Shape { Color = Color.Clear },
                RightMark(width, height).With(word),
                isTable ? null : Pic(thing.Picture, 0, 0, at.Size)).Calls(part.ClickItem, Array.IndexOf(all, thing));
        })];
        // Legs, top and front edge are drawn before the items, so the things stand on the table
        // and the clear table area lies over its edge.
        return On(Place.Kitchen, Scene(part,
            [
                Scenic.Box(-360, -300, 46, 170, 14, "#B97F48", "#8A5A3C"),
                Scenic.Box(620, -300, 46, 170, 14, "#B97F48", "#8A5A3C"),
                Outline.Stretched("M8 0 L92 0 L100 100 L0 100 Z", 130, -50, 1120, 260, "#F3C08A"),
                Scenic.Box(130, -205, 1120, 60, 20, "#DDA066", "#B97F48"),
                .. part.itemsList,
                Host(),
            ]));
    }

    // What is eaten with a fork, and what with chopsticks?
    public Node V3()
    {
        (string Name, Sprite Picture)[] food =
        [
            ("cake", "🍰"),
            ("pie", "🥧"),
            ("ham", "🍖"),
            ("noodles", "🍜"),
            ("rice", "🍚"),
            ("dumplings", "🥟"),
            ("sushi", "🍣"),
        ];
        var part = new C3_L22_V3 { vecArrowLastPos = new(820, -60) };
        // The first six sentences show foods 0 to 5 in order. The seven questions after them ask
        // for 3, 2, 4, 0, 6, 1 and 5, and sushi, number 6, turns up only there. No index goes with
        // a sentence here, so moving one also changes which number it has.
        part.problems =
        [
            Ask("We eat cake with a fork."),
            Ask("We eat pie with a fork."),
            Ask("And we eat ham with a fork."),
            Ask("We eat noodles with chopsticks."),
            Ask("We eat rice with chopsticks."),
            Ask("And we eat dumplings with chopsticks."),
            Ask("Now you! Mmm, noodles! What do we need?"),
            Ask("I want to eat the ham."),
            Ask("Can we eat the rice now?"),
            Ask("Yum! Cake! What do we need?"),
            Ask("Oh! Here is some sushi. Can you eat it with chopsticks?"),
            Ask("The pie is hot. What do we need?"),
            Ask("And now the dumplings!"),
        ];
        // Relies on cake, pie and ham being the first three in food; a new food for the fork must
        // go before the noodles and the 3 must grow.
        string Tool(int i) => i < 3 ? "fork" : "🥢";
        // Four plates stand in the upper row and three in the lower one, moved by half a step of
        // 330 so that they sit between those above: food 4 is at x -165, food 0 at -330. The plate
        // lies outside "normal" and "right", so it is there for both, and "right" adds the tool to
        // the food.
        part.slotItems = [.. food.Select((f, i) => Group(f.Name,
            i < 4 ? -330 + i * 330 : -165 + (i - 4) * 330, i < 4 ? 300 : 40, 290, 250,
            new Shape { Color = Color.Clear },
            new InventorySlot { slotIdx = i },
            Pic("plate", 0, -10, 270), Named("normal", Pic(f.Picture, 0, 0, 165)), Later("right",
                Group("", 0, 0, 250, 250, new PopUp(), Pic(f.Picture, -30, -10, 175), Pic(Tool(i), 75, 30, 150))), Group("location", 40, 0, 0, 0)))];
        // The second argument tells the tools apart, 0 for the fork and 1 for the chopsticks, in
        // the same order as dragItems.
        Node[] homes = [DropQuiz.Lying("fork", 0, 0, -235, 210), DropQuiz.Lying("🥢", 1, 330, -235, 210)];
        // What is dragged is the first piece in each home, not the home, which goes into the scene
        // and keeps the starting place.
        part.dragItems = [.. homes.Select(h => h[0])];
        // The homes come after the slots, so a tool is drawn over the plate it is dragged to; sign
        // and finger come last, above everything.
        return On(Place.Restaurant,
            Scene(part,
                [
                    new DragDropPart(),
                    Outline.Stretched("M5 0 L95 0 L100 100 L0 100 Z", 165, 170, 1480, 570, "#D9935B"),
                    Scenic.Box(165, -135, 1480, 60, 18, "#B97F48", "#8A5A3C"),
                    .. part.slotItems,
                    .. homes,
                    Host(),
                    part.wrongSign = WrongSign(150),
                    part.cursorObj = Finger(),
                ]));
    }

    // Mum calls, and Jun runs between the shelf and the table. Then the child does it.
    public Node V4()
    {
        (string Name, Sprite Picture, string Thanks)[] things =
        [
            ("soup", "🍲", "Thank you! Careful, it's hot!"),
            ("cake", "🍰", "Thank you! No, you can't eat it now."),
            ("water", "jug", "Thank you! Put it on the table."),
            ("glass", "glass", "Thank you, Jun!"),
            ("plate", "plate", "Thank you! It's very clean."),
            ("fork", "fork", "Thank you! Good boy!"),
            ("napkin", "napkin", "Thank you! What a nice colour!"),
            ("chopsticks", "🥢", "Thank you! Grandpa needs them."),
            ("pie", "🥧", "Thank you! It smells so good!"),
            ("ham", "🍖", "Thank you! The table is ready!"),
        ];
        // Three lines for each of the ten things, 30 in all, matching what Tell receives below.
        var part = new C3_L22_V4 { intersectionNo = things.Length * 3 };
        // The question says "are" for the chopsticks and "is" for the rest, so another plural
        // thing needs its own case here.
        Tell(part,
        [
            .. things.SelectMany(t => new[]
            {
                ("mum", $"Can you bring the {t.Name}, please?"),
                ("jun", $"Yes, I can! Where {(t.Name == "chopsticks" ? "are" : "is")} the {t.Name}?"),
                ("mum", t.Thanks),
            }),
        ]);
        // Jun fetches at there and brings to here, so on the way back he goes left, and a negative
        // aside puts the thing in front of him. The same aside is added at both ends, which keeps
        // the distance steady. All ways move one node, "thing", so Way sets its height, turn and
        // picture anew, even when there is no turn; otherwise the tilt of the last thing would
        // remain.
        const float there = 330, here = -440;
        // He carries each thing in another way: how far before or behind him, how high, and how it turns on the way.
        Motion Way(string name, Sprite picture, float aside, float y, params (float Time, float Value)[] turns) => new()
        {
            Name = name,
            Length = 2,
            Tracks =
            [
                Track.Of("jun", Moves.X, (0, there), (1.7f, here)),
                Track.Of("thing", Moves.X, (0, there + aside), (1.7f, here + aside)),
                Track.Of("thing", Moves.Y, (0, y)),
                Track.Of("thing", Moves.Turn, turns.Length > 0 ? turns : [(0, 0)]),
                Track.Of("thing", Moves.Shown, (0, 1), (1.9f, 0)),
                new()
                {
                    Child = "thing",
                    Moves = Moves.Picture,
                    // Somebody has eaten the strawberry.
                    Keys = name == "Cake" ?
                    [
                        new() { Picture = picture },
                        new() { Time = .8f, Picture = "cake without its strawberry" },
                    ] : [new() { Picture = picture }],
                },
            ],
        };
        // Gives nine keys from 0 to 1.6, .2 apart, that change between from + by and from - by.
        // Swings(20, 180) goes 200, 160, 200 and so on, so the fork rocks upside down, and the
        // swinging ends just before Jun arrives at 1.7.
        static (float, float)[] Swings(float by, float from = 0) => [.. Enumerable.Range(0, 9).Select(i => (i * .2f, from + (i % 2 == 0 ? by : -by)))];
        // The names are keys for the animator, and "Cake" is also tested inside Way, so keep the
        // spelling. The plate turns from 0 to 900, two and a half times round, low at y -270, and
        // so seems to roll ahead of him.
        Motion[] ways =
        [
            Way("Soup", "🍲", -130, -40, Swings(4)),
            Way("Cake", "🍰", 150, 60),
            Way("Water", "jug", 0, 195, Swings(8)),
            Way("Glass", "glass", 0, -130),
            Way("Plate", "plate", -190, -270, (0, 0), (1.7f, 900)),
            Way("Fork", "fork", 40, 120, Swings(20, 180)),
            Way("Napkin", "napkin", 110, -110, Swings(10, -15)),
            Way("Chopstick", "🥢", -110, -60, Swings(25)),
            Way("Pie", "🥧", -120, 20),
            Way("Ham", "🍖", 120, -70, Swings(6, 40)),
        ];
        // The thing comes after Jun, so it is drawn in front of him. Its soup is just a first
        // picture, since each way sets its own at time 0. ZakGo doesn't touch the thing, which the
        // way before has already hidden at 1.9.
        var boy = Group("boy", 0, 0, 0, 0,
            Friend("jun", here, Pose.Wave, .86f),
            Later("thing", Pic("🍲", here, 85, 150)),
            part.zakAnimator = new Animator
            {
                First = "-",
                Motions = [new() { Name = "ZakGo", Length = 2, Tracks = [Track.Of("jun", Moves.X, (0, here), (1.7f, there))] }, .. ways],
            });
        // Both ends are 0, so a nod joins onto stillness or another nod; the .8 version has the
        // same leans at half the time.
        Motion Nod(string name, float seconds) => new()
        {
            Name = name,
            Length = seconds,
            Tracks = [Track.Of("mum", Moves.Turn, (0, 0), (seconds * .25f, -4), (seconds * .7f, 4), (seconds, 0))],
        };
        var mother = Group("mother", 0, 0, 0, 0,
            Friend("mum", -770, Pose.Point, .88f),
            part.motherAnimator = new Animator { First = "-", Motions = [Nod("MotherLong", 1.6f), Nod("MotherShort", .8f)] });
        // On two boards at the wall.
        part.itemsList = [.. things.Select((t, i) => Group(t.Name,
            -250 + i % 5 * 255, i < 5 ? 385 : 185, 180, 175, new Shape { Color = Color.Clear },
            RightMark(175, 170),
            Pic(t.Picture, 0, 0, 160)).Calls(part.ClickItem, i))];
        // The things fill the table from left to right in the order they are asked for, 108 apart:
        // thing 3 is at x 174. Odd ones stand 40 higher, which makes them the back row.
        part.itemsTableList = [.. things.Select((t, i) => Later(Pic(t.Picture, -150 + i * 108, i % 2 == 0 ? -105 : -65, 140, new Springy())))];
        // The odd back row is drawn before the even front row, so the things overlap properly, and
        // boy comes after both so that Jun passes in front of the table.
        return On(Place.Kitchen,
            Scene(part,
            [
                Scenic.Box(260, 270, 1340, 450, 24, "#F7DDB4", "#E8BE88"),
                Flat("board", 260, 290, 1320, 26, "#A9704A", 13),
                Flat("board", 260, 90, 1320, 26, "#A9704A", 13),
                .. part.itemsList,
                mother,
                Table(340, Ground, 1130, 200),
                .. part.itemsTableList.Where((_, i) => i % 2 == 1),
                .. part.itemsTableList.Where((_, i) => i % 2 == 0),
                boy,
                part.wrongSign = WrongSign(140),
            ]));
    }

    // While Rabbit runs to the house, the pie gets smaller.
    public Node V5() => Dialogue(
        ("bear hungry at 430 -240", "I'm hungry! Where is my fork?", "rabbit at -480, table for a pie at 430 -215 size 2.3, 🥧 at 430 0 size .9"),
        ("rabbit happy fork at -60", "Here you are.", "bear chews, 🥧 becomes most of the pie"),
        ("bear chews", "Thank you! And where is my plate?", "rabbit surprised stands at -600, 🥧 becomes half the pie"),
        ("rabbit tired plate at -60", "Here it is!", "bear shy"),
        ("bear chews pointup", "Thank you! And where is the pie?", "rabbit surprised stands, 🥧 becomes crumbs"),
        ("rabbit angry points", "The pie? Look at your napkin, Bear!", "bear surprised, 🥧 goes, napkin with a cherry at 430 15 size .9"),
        ("bear shy",
            "Oh! The pie is in my tummy. It was so good!",
            "rabbit laughs at -160, mouse yummy comes at 130 🍒, napkin with a cherry becomes napkin after a pie"));

    // Mouse has a riddle for everything on her table, and for the table.
    public Node V6()
    {
        // The riddles have the order of the five cards below, so a new riddle needs a card at the
        // same position.
        var scene = GuessIt(
        [
            new("table", "table", "Yes! Four legs, and it can't walk.", "It has four legs, but it can't walk. What is it?"),
            new("plate", "plate", "Yes, my cheese is on the plate.", "It's round, and the food is on it. What is it?"),
            new("glass", "glass", "Yes! Milk for me, please.", "You can drink from it. What is it?"),
            new("fork", "fork", "Yes! One, two, three, four!", "It has four long fingers, but it has no hand!"),
            new("napkin", "napkin", "Yes! Now my mouth is clean.", "Your mouth is red from the soup. What do you need?"),
        ]);
        // GuessIt has already made a part with plain cards, so this takes that part from the
        // finished scene and changes its cards.
        var part = scene.Get<GuessQuizPart>()!;
        // The old cards must leave the scene before the list is replaced, because afterwards the
        // list no longer leads to them and they would stay beside the new ones.
        foreach (var card in part.itemObjs) card.Destroy();
        // The plate, glass, fork and napkin stand along the table, which is a card too and comes
        // first so that it lies behind them. The napkin flies to -690 and from 1.2 to 1.8 back to
        // 660, -70, exactly where it started, so move both positions together.
        part.itemObjs =
        [
            Playing("table", 260, -255, 1240, 170,
                Table(260, Ground, 1240, 180),
                Table(260, Ground, 1240, 180).Bobs(0, 40, 0).Bobs(0, 40, .7f)),
            Playing("plate", "plate",
                -160, -60, 230,
                plate => plate,
                Pic("🧀", -160, -40, 140).Comes(.1f)),
            Playing("glass", 120, -60, 200, 230,
                Pic("glass", 120, -60, 230),
                Pic("🥛", 120, -60, 230)),
            Playing("fork", "fork",
                390, -60, 230,
                fork => fork.Wobbles(16, 0).Wobbles(16, .7f)),
            Playing("napkin", "napkin",
                660, -70, 220,
                napkin => napkin.Moves(-690, -90, 0, .6f).Moves(660, -70, 1.2f, .6f)),
        ];
        // Filling the list doesn't put the cards in the scene, so they are added here, in list
        // order, which is also their depth.
        foreach (var thing in part.itemObjs) scene.Add(thing);
        return scene.Bare();
    }

    public Node V7() => SpellAndTurn(
    [
        new("pie", "🥧", "The pie is hot. Mmm!", "Spell the word pie."), new("ham", "🍖", "Ham for Bear!", "Spell the word ham."),
    ]);

    /// <summary>
    /// Position in things decides the number on the table: plate is 0 and belongs on 1, cake is 9
    /// and belongs on 10.
    /// </summary>
    public Node V8()
    {
        (string Name, Sprite Picture)[] things =
        [
            ("plate", "plate"),
            ("fork", "fork"),
            ("glass", "glass"),
            ("napkin", "napkin"),
            ("chopsticks", "🥢"),
            ("pie", "🥧"),
            ("ham", "🍖"),
            ("soup", "🍲"),
            ("water", "jug"),
            ("cake", "🍰"),
        ];
        // Needs at least as many words as there are things; an eleventh thing would read past the
        // end and throw.
        string[] numbers = ["one", "two", "three", "four", "five", "six", "seven", "eight", "nine", "ten"];
        // The plate is asked for twice, first as the tutorial and then as a normal task. So there
        // are 11 problems, and from problem 1 on, problem k is about thing k - 1.
        var part = new C3_L22_V8
        {
            isTutorial = true,
            problems = [Ask("Look! The plate goes on number one."), .. things.Select((t, i) => Ask($"Put the {t.Name} on number {numbers[i]}."))],
        };
        // Two rows of five round places, 250 apart. The child reads i + 1, but slotIdx counts from
        // 0, like the number given to the piece that belongs there. "right" holds the picture for
        // the place once it is filled.
        part.slotsList = [.. things.Select((t, i) => Group($"place {i + 1}",
            -285 + i % 5 * 250, i < 5 ? 255 : 45, 190, 190,
            new Shape { Color = Color.White.Fade(.75f), Radius = 95 },
            new InventorySlot { slotIdx = i },
            Named("Number", Text($"{i + 1}", 110, 0, 6, 180, 180, Color.Orange, weight: 800)),
            Later("right", Pic(t.Picture, 0, 0, 180, new Springy()))))];
        // Mixes the pieces so that their order doesn't give the answer away. i * 3 % 10 gives 0,
        // 3, 6, 9, 2, 5, 8, 1, 4, 7, each place once, because 3 and 10 have no common factor. The
        // fork, number 1, lies at -420 + 3 * 141 = 3. With more than ten things, places would
        // repeat and pieces would lie on each other.
        Node[] homes = [.. things.Select((t, i) => DropQuiz.Lying(t.Picture, i, -420 + i * 3 % 10 * 141, -240, 148))];
        // Takes the movable piece out of each home, in the order of things; the pair set next,
        // piece 0 and place 0, is the plate and number one, as the first problem says.
        part.itemsList = [.. homes.Select(h => h[0])];
        (part.firstTutorialTrans, part.secondTutorialTrans) = (part.itemsList[0], part.slotsList[0]);
        // The pieces come after the cloth, the places and the host, so they stay visible wherever
        // they are dragged.
        var quiz = WithCounter(
            On(Place.LivingRoom, Scene(part,
                [
                    new DragDropPart(),
                    Scenic.Box(-380, -210, 60, 290, 14, "#C98E5C", "#8A5A3C"),
                    Scenic.Box(810, -210, 60, 290, 14, "#C98E5C", "#8A5A3C"),
                    Scenic.Box(215, -90, 1360, 60, 18, "#D9A066", "#A9704A"),
                    Panel("cloth", 215, 150, 1330, 460, "#F2647A"),
                    .. part.slotsList,
                    Host(),
                    .. homes,
                    part.wrongSign = WrongSign(140),
                    part.cursorObj = Finger(),
                ])).Bare(),
            part,
            Grows.House).Ends("bear", "Come in! Dinner is ready!");
        // The guests are in the house already, and the family comes.
        var house = quiz.Below<Growing>()!;
        // The house is found in the finished quiz, so this has to follow WithCounter, which was
        // given Grows.House.
        house.Friends = ["jun", "mum", "dad", "grandma", "grandpa"];
        house.Node.Add(Pic("🐻", 66, 228, 66).With(GrownPiece.End));
        house.Node.Add(Pic("🐰", 0, 360, 52).With(GrownPiece.End));
        return quiz;
    }
}
