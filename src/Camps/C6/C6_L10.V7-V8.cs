/*
 * Builds the last two games: V7 with its yes and no, and V8 with two families to be served. V7
 * keeps its offers in one list and draws from it the replies, the pictures for either answer and
 * the units of its part. V8 does the same with two lists of orders, from which come the questions,
 * the places on the table and the plates that stay. Both rely on position, so entry i of one list
 * belongs to entry i of those made from it.
 */
namespace Kestova.Camps;

// Nobody has any money, but everybody can wash up.
public sealed partial class C6_L10
{
    // Both answers are good, and each has a picture of its own.
    public Node V7()
    {
        const float plate = -20;
        // The table is low, so that one sees more of them.
        static Node Lower(params IEnumerable<IPiece?> pieces)
        {
            // Offer and answer are both drawn through this, 88 lower and 1.14 times as large. An
            // answer left out of it would let the figures shrink and hop when it takes the offer's
            // place. The landscape stays outside and doesn't change.
            var near = AsOne(pieces).At(0, -88);
            near.Zoom = 1.14f;
            return near;
        }
        static Node Dish(Sprite dish, float x, float size = 430) => Pic(dish, x, plate + 50, size).Floating();
        static Node Who(string who, float x, Pose pose, float size = 1.3f, Sprite? holds = null) => Friend(who, x, pose, size, Feet, holds);
        (Place Where, string Asks, string Line, Sprite Dish, string Yes, IPiece?[] Then, string No, IPiece?[] Else)[] offers =
        [
            (Place.Restaurant, "fox", "Would you like some soup?", Soup, "Here you are. Blow first, it's hot!", [Who("pip", -330, Pose.Shout, 1.5f).FacingRight(), Pic("💨", 0, 130, 230), Dish(Soup, 330)],
                "All right. Then Fox has two bowls.", [Who("fox", 0, Pose.Cheer).Feels(Feeling.Yummy), Dish(Soup, -480), Dish(Soup, 480)]),
            (Place.Kitchen, "pip", "Would you like some fried rice?", FriedRice, "Good! I'm looking for the peas.", [Who("pip", -330, Pose.Hold, 1.5f, "🔍").FacingRight(), Dish(FriedRice, 330, 560)],
                "No problem. The peas can sleep.", [Pic("🛏️", 0, 90, 760), Pic("🫛", -20, 190, 330), Pic("💤", 330, 360, 210)]),
            (Place.Street, "panda", "Would you like some noodles, too?", Noodles, "Hold tight! Here comes a long one.",
                [Who("jun", -480, Pose.Pull, 1.35f).AtIt().FacingRight(), Noodle((1000, 300), (760, 100), (560, 360), (340, 100), (130, 300), (-60, 60), (-330, 20))],
                "Panda says, \"Thank you! More for me!\"", [Who("panda", 0, Pose.Eat, holds: Noodles).Feels(Feeling.Yummy), Dish(Noodles, -480), Dish(Noodles, 480)]),
            (Place.River, Kitten, "Would you like some fish?", Fish, "Good for you! Cat is sitting down beside you.", [Who(Kitten, -300, Pose.Beg).FacingRight().Feels(Feeling.Hungry), Dish(Fish, 330, 500)],
                "Then it can swim home.", [Pic(Fish, -430, 100, 480).Moves(430, 160, .2f, 2.5f), Pic("💦", -640, 30, 230).Comes(.2f)]),
            (Place.Garden, "grandma", "Would you like a little more tea?", Drinks.Tea, "Here you are. Careful, it's full!", [Dish(Drinks.Tea, 0, 620), Pic("💦", 400, 130, 230).Comes(.2f)],
                "Then the flower can have it.", [Who("grandma", 330, Pose.Water, 1.2f), Pic("🌷", -330, 110, 360).Floating().Grows(1.4f, .5f, 1)]),
            (Place.Party, "bear", "Would you like some dessert?", Dessert, "Hooray! Two spoons or one?", [Dish(Dessert, 0, 600), Pic("🥄", -430, 100, 400), Pic("🥄", 430, 100, 400)],
                "No? Really? Bear is falling off his chair!", [Pic("🪑", -430, 30, 430), Friend("bear", 200, Pose.Fall, .95f, -130)]),
        ];
        // Replies, clips and units share one index: number 0 is the soup in each. The part has to
        // exist before the buttons, because their clicks call its methods.
        var part = new C6_L10_V7
        {
            yesString = [.. offers.Select(o => o.Yes)],
            yesClip = Spoken(offers.Select(o => o.Yes)),
            noString = [.. offers.Select(o => o.No)],
            noClip = Spoken(offers.Select(o => o.No)),
            contentUnits = [.. offers.Select((o, i) =>
            {
                // Yes and no each hold an Instead that names this one node, so friend and dish
                // must be joined here to give way together. Pip has 1.5, the size he has in the
                // answers.
                var offered = AsOne(Who(o.Asks, -430, Pose.Explain, o.Asks is "pip" ? 1.5f : 1.3f).FacingRight(), Dish(o.Dish, 330, 520));
                return new ContentUnit
                {
                    sentenceList = [o.Line], clipList = [Spoken(o.Line, o.Asks == Kitten ? null : o.Asks)],
                    showTrans = [Later(Group(o.Line, 0, 0, World.Width, World.Height, Landscape(new(o.Where), 1.4f, i % 3 * 200 - 200, 60), Lower(offered),
                        Later("yes", Lower([new Instead { of = offered }, .. o.Then])),
                        Later("no", Lower([new Instead { of = offered }, .. o.Else]))))],
                };
            })],
        };
        part.yesButton = TextButton("yes", "Yes, please.", -330, -348, 560, 112, Color.Green, part.OnYesBtnClicked).With(Later("clicked", RightMark(560, 112)));
        part.noButton = TextButton("no", "No, thank you.", 330, -348, 560, 112, Color.Orange, part.OnNoBtnClicked).With(Later("clicked", RightMark(560, 112)));
        // The pages are the same nodes that the units hold in showTrans. The buttons reach from
        // -292 down to -404, inside the cloth that begins at -270, so they come after it in the
        // list.
        return On(Place.Party, Scene(part, [.. part.contentUnits.Select(u => u.showTrans[0]), Cloth(-270), part.yesButton, part.noButton]));
    }

    /// <summary>
    /// The number of guests is the highest seat in a list plus one: 3 bears at -600, -30 and 540,
    /// and 4 rabbits at -660, -220, 220 and 660. So somebody must order from the last seat, and
    /// Family must get just as many figures, or plates and guests stand apart.
    /// </summary>
    public Node V8()
    {
        (string Name, Sprite Picture)[] dishes =
        [
            ("soup", Soup), ("noodles", Noodles), ("fried rice", FriedRice), ("dumplings", Dumplings), ("fish", Fish), ("dessert", Dessert), ("tea", Drinks.Tea), ("bill", Bill),
        ];
        Sprite PictureOf(string name) => dishes.First(d => d.Name == name).Picture;
        const float top = -20, feet = -260;
        // Three bears have more room than four rabbits.
        static float SeatAt(int seat, int guests) => guests == 3 ? seat * 570 - 600 : seat * 440 - 660;
        // Who gets it, counted from the left.
        (string Line, string Dish, int Seat)[] first =
        [
            ("What does Little Bear want?", "soup", 0), ("His mum's plate is still empty.", "fish", 1), ("Now his dad. First the food!", "noodles", 2),
            ("And what does he want to drink?", "tea", 2), ("One for all of them, with three spoons!", "dessert", 1),
        ];
        (string Line, string Dish, int Seat)[] second =
        [
            ("Rabbit is looking for peas. Bring her food!", "fried rice", 0), ("Her little sister wants one bamboo box.", "dumplings", 1),
            ("Grandma Rabbit can't eat so late. She only wants a drink.", "tea", 2), ("The baby has no teeth, only a spoon.", "soup", 3),
            ("They want to go home. What do they need first?", "bill", 1),
        ];
        var part = new C6_L10_V8_CardDrag { dragMode = ITemDragDropMode.ReturnDragDropTrans };
        // Three sentences without an answer open each round, and five orders follow. Those three
        // are counted on again in marks, where three empty nodes come first so that order i of the
        // bears is piece i + 3, like its question. The slot is part of the answer, so soup can be
        // right at both tables.
        part.problems =
        [
            Ask("Good evening! A family of bears is here."), Ask("Little Bear wants soup, and his mum wants fish."),
            Ask("For his dad, noodles and tea. And one dessert for everybody!"), .. first.Select(q => Ask(q.Line, $"{q.Dish},table")),
            Ask("Now Rabbit's family is sitting down."), Ask("Rabbit says, \"Fried rice for me, dumplings for my sister.\""),
            Ask("\"Tea for Grandma, and soup for the baby. Then the bill, please.\""), .. second.Select(q => Ask(q.Line, $"{q.Dish},next table")),
        ];
        part.dragItems = [.. dishes.Select(d => new Card { _identifier = d.Name, _sprite = d.Picture })];
        part.dragItemList = [.. dishes.Select(d => DragCard(d.Name, 270, 214, d.Picture))];
        // A second dish stands beside the first one.
        static float PlaceOf((string Line, string Dish, int Seat)[] all, int i) => SeatAt(all[i].Seat, all.Max(q => q.Seat) + 1) + all[..i].Count(before => before.Seat == all[i].Seat) * 200;
        // Hides the class's Served inside V8. A dish stands at its seat, plus 200 for each earlier
        // order from that seat: the father's noodles are at 540 and his tea at 740, and the
        // dessert moves from -30 to 170.
        Node Served((string Line, string Dish, int Seat)[] all, int i) => Pic(PictureOf(all[i].Dish), PlaceOf(all, i), top, 230, new Springy());
        // All that was served stays there.
        Node Plates((string Line, string Dish, int Seat)[] all, int before) => AsOne(
            AsOne(Enumerable.Range(0, all.Max(q => q.Seat) + 1).Select(seat => Oval(SeatAt(seat, all.Max(q => q.Seat) + 1), top - 78, 270, 64, Color.White, "#D5DFEC"))),
            AsOne([new GrowsWithScore(), .. Enumerable.Range(0, before).Select(_ => AsOne()), .. all.Select((q, i) => Later(AsOne(Pic(PictureOf(q.Dish), PlaceOf(all, i), top, 230))))]));
        // The first table knows its dishes by the question.
        Node[] marks =
        [
            Later("right", AsOne([new TurnsWithQuestions(), .. Enumerable.Range(0, 3).Select(_ => AsOne()), .. first.Select((_, i) => Served(first, i))])),
            Later("right", AsOne(second.Select((_, i) => Later(Served(second, i))))),
        ];
        part.slotItems = [new() { _identifier = "table" }, new() { _identifier = "next table" }];
        part.slotItemList = [.. marks.Select((mark, i) => Group(part.slotItems[i]._identifier, 0, 100, 1860, 620, new Shape { Color = Color.Clear }, Group("served", 0, -100, 0, 0)))];
        // Slot, group and mark belong together by index. The groups sit at height 100, so -100
        // brings a served dish back to the height used in Plates; without it the dish would be 100
        // above the one that stays.
        foreach (var (table, mark) in part.slotItemList.Zip(marks)) table.Add(mark.At(0, -100));

        // Figures less than 480 high stand at -150 and not at -260, so that more of them shows
        // above the cloth, whose edge is at top - 90 = -110.
        Node Family(string name, Mood hour, Node table, Node plates, params Node[] who) => Group(name, 0, 0, World.Width, World.Height,
            [Landscape(new(Place.Restaurant, hour), 1.4f, 0, 60), .. who.Select((w, i) => w.At(SeatAt(i, who.Length), w.Height < 480 ? -150 : feet)), Cloth(top - 90), table, plates]);
        // Ten pieces for five and five orders, so more orders need more pieces. Piece i starts at
        // -960 + 192 * i and ends where the next begins, both at height -140, so the noodle grows
        // without a step. The rabbits' Plates count on in the same way: five empty nodes stand for
        // the bears' five points.
        var noodle = Group("noodle", 0, 0, 0, 0,
        [
            new GrowsWithScore(),
            .. Enumerable.Range(0, 10).Select(i => -960 + i * 192).Select(x => Later(Noodle((x, -140), (x + 64, -128), (x + 96, -140), (x + 128, -152), (x + 192, -140)))),
        ]);
        // Eight cards share four places: number 4 lies where number 0 does, at -495. They are
        // dealt out by FewAtOnce.
        Node[] homes = [.. part.dragItemList.Select((card, i) => Home(card, i % 4 * 330 - 495, -280))];
        return WithCounter(On(Place.Restaurant, Scene(part,
            Family("content", Mood.Day, part.slotItemList[0],
                Plates(first, 0),
                Friend("🐻", 0, Pose.Stand, .86f).Dressed("#FF8A3D").Feels(Feeling.Hungry), Friend("🐻", 0, Pose.Stand, 1.12f).Dressed("#FF8FB8", "#8C7FD6"), Friend("🐻", 0, Pose.Stand, 1.25f).Dressed("#3DAE8B")),
            Later(Family("content1", Mood.Evening, part.slotItemList[1],
                Plates(second, first.Length),
                Friend("rabbit", 0, Pose.Stand, .98f), Friend("🐰", 0, Pose.Stand, .82f).Dressed("#FFC93C"), Friend("🐰", 0, Pose.Stand, .98f).Dressed("#9B7BE0").PutsOn("round glasses"), Friend("🐰", 0, Pose.Stand, .6f).Dressed("#8FD3FF"))),
            noodle,
            AsOne(homes), FewAtOnce.Of(part.dragItemList, homes))), part,
            View(Place.Restaurant, Mood.Night, 1.4f, 0, 60, Friend("panda", -600, Pose.Eat, 1.3f, -430, "🥢").FacingRight(), Friend("bear", 600, Pose.Eat, 1.3f, -430, "🥢"),
                Noodle((-500, 40), (-330, 330), (-100, 100), (0, -60), (100, 100), (330, 330), (500, 40)), Pic("❤️", 0, 330, 230).Comes(.5f)))
            .Ends("panda", "Bear! Is that you again?");
    }
}
