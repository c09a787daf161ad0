/*
 * Builds six tasks of the test, from switching things on and off to singing, with one static
 * method for each that returns a finished Node. OnAndOff, Pack, Tidy and Songs create a script
 * part and fill its arrays before Asked or Brings gets it, while Hungry and Feelings describe
 * their scenes directly. Position i in the arrays made for a part stands for question i, so cards,
 * answers and lines must keep one order. Instead and ComesAlive refer to nodes themselves, so the
 * node in the scene and the one referred to must be the same object.
 */
namespace Kestova.Camps;

// It gets dark: the second half of Teddy's day.
public sealed partial class C1_L25
{
    // It is dark until the lamp is on, but the torch has found Teddy by then.
    static Node OnAndOff()
    {
        // C1_L25_V8 leaves every answered thing in its new state, so each thing comes as two whole
        // looks, On and Off. IsOn is the state it starts in, and its question asks for the other
        // one.
        var part = new C1_L25_V8 { isRelated = true, correctDelay = 1.6f };
        (string Line, string Name, bool IsOn, float X, float Y, float Size, Node On, Node Off)[] things =
        [
            ("Turn on the light.", "light", false, 0, 300, 260,
                AsOne(Cord("#FFFFFF", 8, new(0, 560), new(0, 380)), Oval(0, 300, 520, 520, "#FFF3B080"), Pic("💡", 0, 300, 260).Turned(180)),
                AsOne(C1_L08.Darkness("#0B1030C0"), Cord("#8A8FB8", 8, new(0, 560), new(0, 380)), C1_L08.TurnedOff("💡", 260).At(0, 300).Turned(180))),
            ("Turn on the torch.", "torch", false, -400, -240, 290,
                AsOne(
                    C1_L08.GlowAt(0, -40, 1100),
                    Pic(Teddy, 0, -60, 430).Floating().Wobbles(8, .2f),
                    C1_L08.TurnedOn("🔦", 290).At(-400, -240).Mirrored()),
                AsOne(C1_L08.Eyes(0, 20, .5f), C1_L08.TurnedOff("torch without rays", 290).At(-400, -240).Mirrored())),
            ("Turn off the TV.", "TV", true, -620, 90, 430,
                AsOne(C1_L08.TurnedOn("📺", 430).At(-620, 90), Screen(-635, 92, 196, 156, "#FFF08A", "#FF8FB0"), Pic("🐱", -635, 85, 120).Wobbles(12, .2f).Wobbles(12, .9f)),
                AsOne(C1_L08.TurnedOff("📺", 430).At(-620, 90), Screen(-635, 92, 196, 156, "#14172A", "#05060D"))),
            ("Turn on the radio.", "radio", false, 620, 100, 360, C1_L08.TurnedOn("📻", 360, "🎵").At(620, 100), C1_L08.TurnedOff("📻", 360).At(620, 100)),
            ("Turn off the computer.", "computer", true, 410, -215, 360,
                AsOne(C1_L08.TurnedOn("💻", 360).At(410, -215), Screen(412, -165, 236, 150, "#B9FFD9", "#4FC3FF"), Pic("🚀", 412, -165, 110).Wobbles(12, .2f).Wobbles(12, .9f)),
                AsOne(C1_L08.TurnedOff("💻", 360).At(410, -215), Screen(412, -165, 236, 150, "#14172A", "#05060D"))),
        ];
        // Child 0 of a thing is its Off look and child 1 its On look, however it starts; only the
        // Later wrapper changes sides. ShowImage picks by these numbers.
        part._relatedParent = Group("things", 0, 0, 0, 0, things.Select(t => Group(t.Name, 0, 0, 0, 0, t.IsOn ? [Later(t.Off), t.On] : [t.Off, Later(t.On)])));
        // The darkness lies behind all the others, but the lamp is asked for last.
        var asked = things.Index().OrderBy(t => t.Item.Name == "light").ToArray();
        // The first number is the place in things, not in asked, because it picks a child of
        // _relatedParent. The TV is number 2 and starts on, so it gets "2,0"; the light is asked
        // for last but is still number 0 and gets "0,1".
        part.m_Answer = [.. asked.Select(t => $"{t.Index},{(t.Item.IsOn ? 0 : 1)}")];
        // Here i follows the order of asking, so card i answers question i. The cards are bare
        // touch areas; the pictures under them belong to _relatedParent.
        part.CardList = [.. asked.Select((t, i) => Marked($"touch {t.Item.Name}", t.Item.X, t.Item.Y, t.Item.Size, t.Item.Size).Calls(part.OnCardClick, i))];
        return Asked(part, [.. asked.Select(t => t.Item.Line)],
            [
                Landscape(Place.LivingRoom, 1.3f, 0, 190),
                Furniture("cabinet", -620, -90, .95f),
                Furniture("cabinet", 620, -90, .95f),
                part._relatedParent,
                .. part.CardList,
            ])
            .Opens(("pip scared", "It's dark! Where are you, Teddy?", Page(Place.LivingRoom, Mood.Night,
                C1_L08.Darkness("#0B1030E6"),
                C1_L08.Eyes(-330, 40, 1.8f),
                C1_L08.Eyes(430, -150, .9f))));
    }

    /// <summary>
    /// The On and Off looks of one thing call this with the same place and size and differ only in
    /// their colours, so a screen that is moved must be moved in both.
    /// </summary>
    static Node Screen(float x, float y, float width, float height, Color top, Color bottom) => Box(x, y, width, height, 18, top, bottom);

    /// <summary>
    /// The clear shape gives the area its extent without covering what lies below. The wrong sign
    /// follows the shorter side to fit flat areas: 380 by 112 gives 67.2.
    /// </summary>
    static Node Marked(string name, float x, float y, float width, float height) => Group(name, x, y, width, height,
        new Shape { Color = Color.Clear },
        Later(Group("right", 0, 0, width, height, new Sparkling())),
        WrongSign(Math.Min(width, height) * .6f));

    // Four friends wait behind the table, and each likes something else.
    static Node Hungry()
    {
        // The upper edge of the table. The cloth is 380 high with its middle at table - 190, so it
        // reaches from -640 up to -260, and the food is placed from this edge upwards.
        const float table = -260;
        // Waits and Eats share the foot height -430. Called with the same x and size, they let a
        // friend change from hungry to eating without a jump.
        static Node Waits(string who, float x, float size) => Friend(who, x, Pose.Stand, size, -430).Feels(Feeling.Hungry);
        static Node Eats(string who, float x, float size, Sprite food, Pose pose = Pose.Eat) => Friend(who, x, pose, size, -430, food).Feels(Feeling.Yummy);
        // These very nodes go into the scenery and into Food, where Instead refers to them. A
        // second call of Waits would make another friend whom Instead doesn't know.
        var (pip, mouse, bear) = (Waits("pip", -790, 1.35f), Waits("mouse", -310, 1.35f), Waits("bear", 170, 1.08f));
        // The stripes are 145 wide and 290 apart, so pink and white take equal room. The last box
        // covers the edge where the cloth begins.
        Node[] top = [Box(0, table - 190, 2000, 380, 0, "#FFFFFF", "#F3C6CE"), .. SideBySide(7, 290).Select(x => Box(x, table - 190, 145, 380, 0, "#FFB9C6", "#F29BAD")), Box(0, table - 10, 2000, 40, 12, "#FF8FA0", "#E8728F")];
        // An eater comes after the scenery and would stand in front of the table, so a table is
        // laid over him again. It has to be a copy, since the first one keeps its place in the
        // scenery.
        Node Behind(Node who) => AsOne([who, .. top.Select(t => t.Copy())]);
        // Questions find their spots by name, so the two lists may differ in order, but the names
        // must agree. The egg leaves at .6, just when the chick and the pop come.
        return new TestOneTapPart2().LooksFor(Place.Kitchen, [Landscape(Place.Kitchen, 1.15f, 0, 60), pip, mouse, bear, .. top],
                [
                    Food("milk", "glass of milk", -590, pip, Eats("pip", -790, 1.35f, "glass of milk", Pose.Drink)),
                    Food("cheese", "🧀", -100, mouse, Eats("mouse", -310, 1.35f, "🧀")),
                    Food("cake", "🍰", 390, bear, Eats("bear", 170, 1.08f, "🍰")),
                    // Nobody eats this one.
                    Spot("egg", 740, table + 145, 280, 300, Pic("🥚", 740, table + 140, 300),
                        Pic("🥚", 740, table + 140, 300).Wobbles(12, .1f, .12f).Leaves(.6f),
                        Pic("🐣", 740, table + 160, 360).Comes(.6f).Sounds("fx:pop", .6f)),
                ],
                ("Where is the cake?", "cake"),
                ("It's white. You drink it.", "milk"),
                ("Where is the egg?", "egg"),
                ("It's yellow. You eat it.", "cheese"))
            .Opens(("bear hungry", "I'm hungry! Are you?", View(Place.Kitchen, 1.3f, 0, 60,
                Fridge(420, -360, "glass of milk", "🧀", "🍰").Sized(1.1f),
                Friend("bear", -270, Pose.Stand, 1.5f, -560))));

        // There is more of it.
        Node Food(string name, Sprite picture, float x, Node waits, Node eats) =>
            Spot(name, x, table + 140, 280, 300, Pic(picture, x, table + 140, 290), new Instead { of = waits }, Behind(eats), Pic(picture, x, table + 140, 290).Appears(2));
    }

    static Node Feelings()
    {
        static Node Jun() => Friend("jun", -330, Pose.Cry, 1.35f, -400);
        static Node Bear() => Friend("bear", -230, Pose.Stand, 1.3f, -420).Feels(Feeling.Tired);
        // Both are kept because each is used twice: on the page, and as the node that Instead
        // replaces there.
        var (jun, bear) = (Jun(), Bear());
        // The flag is the right answer, and the line after it says that answer in full. "Is he
        // happy?" comes twice, true for the fox and false for Jun, so a question's text doesn't
        // identify it.
        return TestYesNo(
                ("Is it morning?", false, "No, it's night.", Page(Place.Hills, Mood.Night,
                    Pic("🌝", -560, 230, 380),
                    Friend("owl", 120, Pose.UseATelescope, 1.3f, -380),
                    LeadsTo(Pic("⭐", 300, 330, 200).Moves(-300, -60, .1f, 1)))),
                ("Is he happy?", true, "Yes, he is happy.", Page(Place.Party,
                    Friend("fox", -190, Pose.Dance, 1.35f, -420),
                    Pic(Teddy, -650, -190, 380),
                    LeadsTo(Pic("🎶", 230, 260, 260).Comes(.1f), Pic("💃", 330, -160, 430).Comes(.3f)))),
                ("Is he tired?", true, "Yes, he is tired.", Page(Place.Bedroom, Mood.Evening,
                    bear,
                    Pic("pillow", 200, -250, 330),
                    LeadsTo(new Instead { of = bear }, Friend("bear", -180, Pose.SleepInBed, 1.3f, -360)))),
                ("Is he happy?", false, "No, he is sad.", Page(Place.Park,
                    jun,
                    Pic("🍦", 60, -290, 260).Turned(160),
                    LeadsTo(new Instead { of = jun },
                        Friend("jun", -330, Pose.Hold, 1.35f, -400, "🍦").Feels(Feeling.Happy),
                        Friend("mei", 330, Pose.Wave, 1.3f, -400)))),
                ("Do we say good night now?", false, "No, we say good morning.", Page(Place.Hills,
                    Pic("🌞", 230, -200, 520).Moves(230, 190, .2f, 1.2f),
                    Near("wildflowers", 420, -430, 900),
                    Friend("mei", -480, Pose.WakeUp, 1.35f, -400),
                    LeadsTo(Friend("🐓", 120, Pose.Cheer, 1.3f, -400).Comes(.1f)))))
            .Opens(("mei happy", "Look at my friends, Teddy! Yes or no?", Page(Place.Party,
                Friend("mei", 0, Pose.Hold, 1.6f, -520, Teddy))));
    }

    // On the way to school the bag gets fatter with each thing, and somebody has hidden in it.
    static Node Pack()
    {
        var part = new C1_L25_V11 { isRelated = true };
        (string Name, Sprite Picture)[] things = [("pencil", "✏️"), ("book", "📕"), ("ruler", "📏"), ("apple", "🍎"), ("umbrella", "☂️")];
        // Five things need six bags: bag i holds the first i things, and the last one, for the
        // end, has Teddy as well. The bag is drawn after its contents so that they stick out
        // behind it, and it grows from 400 to 450. Thing n is set by its number: the pencil at x
        // -150 turned by -28, the umbrella at 150 turned by 28.
        part._relatedParent = Group("bags", 0, 0, 0, 0, Enumerable.Range(0, things.Length + 1).Select(i => Later(AsOne(
            i < things.Length ? null : Pic(Teddy, 0, 215, 270),
            AsOne(things.Take(i).Select((t, n) => Pic(t.Picture, n * 75 - 150, 165 + n % 2 * 30, 200).Turned(n * 14 - 28))),
            Pic("🎒", 0, 5 + i * 5, 400 + i * 10, new Springy())))));
        // There are five places for the five things, and the wide gap between -560 and 400 stays
        // free for the bag. The five backdrops likewise go with the five questions.
        return part.Brings(Place.Bedroom,
                [
                    WithEachQuestion(
                        At(new(Place.Bedroom), Pose.Point, Pose.Cheer),
                        At(new(Place.LivingRoom), Pose.Read, Pose.Listen),
                        At(new(Place.Library), Pose.Think, Pose.Wave),
                        At(new(Place.Kitchen), Pose.Beckon, Pose.Drink),
                        At(new(Place.Street, Mood.Rain), Pose.Shrug, Pose.Head)),
                    part._relatedParent.At(0, -60).Sized(1.25f),
                ],
                230, new[] { -800, -560, 400, 610, 820 }.Select(x => new Vector2(x, -245)),
                [.. things.Select(t => new Bring($"Put the {t.Name} in the bag.", t.Name, t.Picture, (0, 0, 600, 620)))])
            .Opens(("mei surprised", "My school bag is empty! Can you help me?", Page(Place.Bedroom,
                Friend("mei", -360, Pose.Hold, 1.4f, -430, "🎒"),
                Pic(Teddy, 420, -170, 460))));

        // Mei and Pip keep their places at both sides on each backdrop, so only the room and their
        // poses change, and the bag has the middle to itself.
        static Node At(Backdrop where, Pose mei, Pose pip) => AsOne(Landscape(where, 1.5f, 0, 265), Friend("mei", -640, mei, 1, -150), Friend("pip", 640, pip, 1, -150));
    }

    // Each toy sleeps somewhere else. Two of the places are seen at a time.
    static Node Tidy()
    {
        var part = new C1_L25_V12 { isRelated = true, correctDelay = 1.8f };
        (string Name, Node Looks, float X, float Y, float Inside)[] places =
        [
            ("bed", Pic("scenery/wooden bed", -400, 120, 1000), -400, 120, 0),
            ("basket", Pic("🧺", 540, 120, 580), 540, 120, 130),
            ("box", Pic("open-box", -450, 110, 640), -450, 110, 70),
            ("bag", Pic("🎒", 480, 90, 540), 480, 90, 210),
        ];
        // One empty group for each place, made first because two sides need it: Toy fills it and
        // names it in ComesAlive, and Two puts it into the room.
        Node[] asleep = [.. places.Select(p => Later(AsOne()))];
        // The type ties a toy to its question and its place: type t belongs to places[t - 1], so
        // the ball with 2 goes into the basket.
        TestDragItem Toy(string name, Sprite picture, int type)
        {
            var look = Pic(picture, 0, 0, 310);
            // Types beyond the last question's are never asked for.
            var sleeps = type <= places.Length ? asleep[type - 1] : null;
            // InBed brings its own bed at the same spot and width as the empty one, and so covers
            // it. Move one and the other must follow.
            if (type == 1) sleeps!.With(InBed(-400, 120, 1000));
            else if (sleeps is not null)
            {
                // The place is drawn once more in front of the toy, which then looks out of it;
                // the box gets no copy. The ball sits at 120 + 130 = 250.
                var (_, bed, x, y, inside) = places[type - 1];
                // It sits in there. One sees into the box from above.
                sleeps.With(Pic(picture, x, y + inside, 350).Wobbles(7, .1f), type == 3 ? null : bed.Copy(), Pic("💤", x + 190, y + 260, 180).Comes(.4f));
            }
            // ComesAlive sits in the hidden group but refers to nodes outside it: the toy's look
            // here and the sleeper in the room. For a toy that is never asked for, the sleeper is
            // null.
            return Group(name, 0, 0, 270, 270,
                new Shape { Color = Color.Clear },
                look,
                Later(Group("right", 0, 0, 270, 270, new Sparkling(), new ComesAlive { Waits = look, Does = sleeps })),
                WrongSign(150)).Add(new TestDragItem { itemType = (Item.ItemType)type });
        }
        // The two lists are pairs by index, and one of each pair shows at a time. A closed slot
        // accepts type 5, one more than there are answer types, so no toy may have that number; 9
        // and 10 keep clear of it.
        part.DragObjList1 = [Toy("teddy", Teddy, 1), Toy("car", "🚗", 3), Toy("kite", "🪁", 9)];
        part.DragObjList2 = [Toy("ball", "⚽", 2), Toy("doll", "🪆", 4), Toy("puzzle", "🧩", 10)];
        part.cards = [.. part.DragObjList1, .. part.DragObjList2];
        // A 1 shows the toy of the first list, a 0 its partner. "0,1,0" for the third question
        // shows ball, car and puzzle. The asked toy must be among those shown, and Lacks wants a
        // fifth entry for the end.
        part._ActiveDragList = ["1,1,1", "0,1,1", "0,1,0", "1,0,0", "0,0,1"];
        // ShowObject opens a slot for type index + 1, so these must rise by one from question to
        // question.
        part.answerTypeList = [Item.ItemType.i1, Item.ItemType.i2, Item.ItemType.i3, Item.ItemType.i4];
        // Slot i opens with question i. There is no entry for the end, where ShowObject returns
        // before it touches the slots.
        part._ActiveSlotList = ["1,0,0,0", "0,1,0,0", "0,0,1,0", "0,0,0,1"];
        Node[] takers = [.. places.Select(p => Group(p.Name, p.X, 130, 640, 540, new Shape { Color = Color.Clear }, new Slot()))];
        part.SlotObjList = [.. takers.Select(t => t.Get<Slot>()!)];
        // Partners lie on the same spot, so the second list has to be hidden from the start.
        foreach (var later in part.DragObjList2) later.Node.Hide();
        part._relatedParent = Group("toys", 0, -265, 0, 0, part.DragObjList1.Zip(part.DragObjList2).SelectMany((pair, i) => new[] { pair.First.Node, pair.Second.Node }.Select(toy => toy.At(-420 + i * 420, 0))));
        // Takes two neighbours from places, asleep and takers, which must therefore have the same
        // order. The sleepers come after the empty places to cover them, and the clear takers come
        // last.
        Node Two(int first, Backdrop room, float x) => Later(AsOne([Landscape(room, 1.8f, x, 425), .. SideBySide(2, 1000).Select(at => Near("fairy lights", at, 390, 900)), .. places[first..(first + 2)].Select(p => p.Looks), .. asleep[first..(first + 2)], .. takers[first..(first + 2)]]));
        // With Each = 2 the first room serves questions one and two, the second room three and
        // four. The toys stand outside the rooms and so outlast the change.
        return Asked(part, ["Put Teddy to bed.", "Put the ball in the basket.", "Put the car in the box.", "Put the doll in the bag."],
                AsOne(new TurnsWithQuestions { Each = 2 }, Two(0, new(Place.Bedroom, Mood.Evening), 0), Two(2, new(Place.Bedroom, Mood.Night), 500)),
                part._relatedParent)
            .Opens(("mum happy", "It's late. Time to tidy up!", Page(Place.Bedroom, Mood.Evening,
                Friend("mum", -430, Pose.Explain, 1.4f, -430),
                Pic("🪆", 90, -250, 230),
                Pic("🚗", 370, -170, 260),
                Pic("⚽", 280, -320, 190),
                Pic(Teddy, 630, -200, 420).Turned(-14))));
    }

    // They sing until they fall asleep themselves. Teddy doesn't.
    static Node Songs()
    {
        // With is a function because its picture is needed several times in one card, and each use
        // wants a node of its own.
        var part = new C1_L25_V13();
        (string Name, string Line, string Words, string Tune, string Who, Pose Pose, float X, Func<Node?> With)[] songs =
        [
            ("morning", "Where is the good morning song?", "Good morning, good morning! How are you?", "farewell", "fox", Pose.WakeUp, 190, () => Pic("🌞", 410, 260, 260)),
            ("wash", "Find the washing song.", "This is the way we wash our hands.", "raindrops", "mei", Pose.Wash, -690, () => Pic("🫧", -490, 130, 200)),
            ("nod", "Nod your head! Where is that song?", "Nod your head. Yes, yes!", "heartbeat", "bear", Pose.Head, -260, () => null),
            ("letters", "Where is the ABC song?", "A, B, C, D, E, F, G!", "schoolbell", "pip", Pose.Clap, 700, Letters),
        ];
        // Sing takes the song and the card with the same number, so this list and CardList both
        // follow songs. The length of a song also stretches the pause after a wrong answer.
        part._songList = [.. songs.Select(s => Melody.Named(s.Tune).Line("mei", 'a', s.Words))];
        // The waiting look has one version for each question; in the last, all four singers sleep.
        // The notes are kept at -870 or further right: Mei's would otherwise be at -690 - 250 =
        // -940.
        part.CardList = [.. songs.Select((s, i) => Playing(s.Name, s.X, -80, 440, 640,
            // For the last song somebody has to wake up.
            WithEachQuestion(songs.Select((_, asked) => asked == songs.Length - 1
                ? AsOne(Friend(s.Who, s.X, Pose.SitOnTheGround, 1, -400).Feels(Feeling.Asleep), Pic("💤", s.X + 190, 50, 130), s.With())
                : AsOne(Friend(s.Who, s.X, s.Pose, 1, -400), s.With()))),
            C1_L08.GlowAt(s.X, 0, 1100),
            Friend(s.Who, s.X, s.Pose, 1.12f, -405).Feels(Feeling.Sings).Bobs(0, 40, .1f).Bobs(0, 40, .9f),
            s.With()?.Wobbles(9, .1f).Wobbles(9, .9f),
            Pic("🎶", Math.Max(-870, s.X - 250), 180, 140).Comes(.2f)).Calls(part.OnCardClick, i))];
        return Asked(part, [.. songs.Select(s => s.Line)], [Landscape(new(Place.Theatre, Mood.Evening), 1.2f, 0, 50), .. part.CardList, Pic(Teddy, 490, -315, 210)])
            .Opens(("mei happy", "And now let's sing for Teddy!", Page(Place.Party, Mood.Evening,
                Friend("mei", -560, Pose.Sing, 1.15f),
                Friend("pip", -190, Pose.Sing, 1.1f),
                Friend("fox", 190, Pose.PlayTheGuitar, 1.1f),
                Friend("panda", 600, Pose.Drum, 1.05f),
                Pic(Teddy, 0, -300, 300).Wobbles(8, .2f).Wobbles(8, 1))));

        // Places the letters at x 550, 710 and 870, above Pip, who sings this song at 700.
        static Node Letters() => AsOne("ABC".Zip(SideBySide(3, 160), (letter, x) => Panel($"{letter}", 710 + x, 320, 150, 150, letter == 'B' ? "#FFD76A" : letter == 'A' ? "#FF8A8A" : "#7FC4FF",
            Text($"{letter}", 120, 0, 5, 150, 150, Color.White, weight: 800))));
    }
}
