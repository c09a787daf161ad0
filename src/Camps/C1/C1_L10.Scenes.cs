/*
 * Builds the lesson's eight exercises: two stories, naming, laying a table, moving food to and
 * fro, painting, a word duel and a quiz. V1 to V5 and V8 make a script part, give it its sentences
 * or problems, put the nodes it needs in its fields and build the scene around it, while V6 and V7
 * leave more of that to Table and Duel. The scripts find things by position, in clipList, in the
 * node arrays and among a scene's children. So the order of foods, names and the lists below must
 * agree with the scripts.
 */
namespace Kestova.Camps;

/// <summary>What's in the fridge? Cheese, tomatoes, cucumbers, chicken, cake, rice and noodles.</summary>
public sealed class C1_L10 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What's in the fridge?", "🧀");

    /// <summary>
    /// Goes by the order of V1 to V8: the sixth and the eighth are the Garden and the Park that V6
    /// and V8 name again.
    /// </summary>
    public override Place[] Places => [Place.Kitchen, Place.Kitchen, Place.Kitchen, Place.Kitchen, Place.Kitchen, Place.Garden, Place.LivingRoom, Place.Park];

    public override string[] Hosts => ["pip", "grandma"];

    /// <summary>
    /// Entry i belongs to names[i], and V2, V3 and V5 pair them by number alone. Slices count on
    /// the order, too: foods[..7] ends with the noodles, foods[..6] with the rice.
    /// </summary>
    static readonly Sprite[] foods = ["🧀", "🍅", "🥒", "🍗", "🍰", "🍚", "🍜", "🥚", "🥛", "🍎"];

    static readonly string[] names = ["cheese", "tomato", "cucumber", "chicken", "cake", "rice", "noodles", "egg", "milk", "apple"];

    static Node OpenFridge(float x, params IReadOnlyList<Sprite> food)
    {
        var fridge = Fridge(x, Ground, food);
        // The door is found by its name among the fridge's children and swings about its upright
        // axis only. With no food given, the fridge stands open and empty.
        fridge["door"].Rotation = new(0, 108, 0);
        return fridge;
    }

    // It is dark in the kitchen.
    static Node AtNight(params IEnumerable<IPiece?> with) => new Node("page") { With = { new Backdrop(Place.Kitchen, Mood.Night), with } }.Fill();

    /// <summary>
    /// Seven lines and seven pictures belong together by position, so a new line needs its picture
    /// at the same place in the scene.
    /// </summary>
    public Node V1()
    {
        var part = new C1_L10_V1();
        Tell(part,
            ("pip", "What is that noise? Who is in the kitchen?"),
            ("pip", "It's Fox! Fox, what are you doing?"),
            ("fox", "I'm hungry. What's in the fridge?"),
            ("fox", "Cheese! I like cheese. And a red tomato!"),
            ("fox", "Rice, noodles and chicken! Yum, yum!"),
            ("fox", "And cake! I like cake!"),
            ("pip", "Oh, Fox! The fridge is empty!"));
        // What Fox takes must leave the fridge: foods[2..] starts after the cheese and the tomato,
        // the next fridge has no rice, noodles or chicken, then the cake is in his hand, and at
        // last nothing is left.
        var scene = Scene(part, new Backdrop(Place.Kitchen, Mood.Night),
            AtNight(Fridge(560, Ground), Friend("pip", -520, holds: "🔦").Walks(-300, 2.5f), Big("❓", -120, 330, 180).Comes(3.4f)),
            AtNight(OpenFridge(560, foods[..9]), Friend("fox", 130, Pose.Stand, 1.05f).Does(Pose.Wave, 1.5f), Friend("pip", -560, holds: "🔦")),
            AtNight(OpenFridge(560, foods[..9]), Friend("fox", 130, Pose.Think, 1.05f), Says("Mmm!", 330, 390, 300).Comes(1)),
            AtNight(OpenFridge(560, foods[2..]), Friend("fox", 0, Pose.Cheer, 1.05f).Gets("🧀", .6f), Supper(), Big("🍅", -570, 25, 230).Comes(2.2f)),
            AtNight(OpenFridge(560, "🥒", "🍰", "🥚"), Friend("fox", 0, Pose.Cheer, 1.05f), Supper(), Big("🍚", -780, 15, 210).Comes(.3f), Big("🍜", -570, 15, 210).Comes(.8f), Big("🍗", -360, 10, 200).Comes(1.4f)),
            AtNight(OpenFridge(560, "🥒"), Friend("fox", 0, Pose.Hold, 1.05f, holds: "🍰"), Supper(), Pic("🍚", -780, 15, 210), Pic("🍜", -570, 15, 210), Pic("🍗", -360, 10, 200), Big("💛", -330, 260, 200).Comes(1.2f)),
            AtNight(OpenFridge(620), Friend("pip", -40, Pose.Think).Walks(260), Pic("📦", -620, -205, 330), Friend("fox", -620, Pose.Sit, 1.05f), Heap(-330, foods[..6])));
        // The first picture waits hidden on the left, because the part's Init shows it and moves
        // it to the middle of the world in one second. The backdrop isn't counted among the
        // scene's children, so it stays where it is.
        scene[0].LocalPosition = new(-1950, 0);
        scene[0].Hide();
        return scene;
    }

    // What Fox has taken stands there.
    static Node Supper() => Table(-570, Ground, 680, 250, "#FF9FB0");

    /// <summary>
    /// Three in a row, 120 apart: thing 0 is at (-120, -60), and thing 3 begins the second row at
    /// (-120, 60). A seventh would be at height 180, outside the group, which reaches only 150 from
    /// its middle.
    /// </summary>
    static Node Heap(float x, IReadOnlyList<Sprite> things) => Group("heap", x, -230, 400, 300, things.Select((thing, i) => Pic(thing, i % 3 * 120 - 120, i / 3 * 120 - 60, 150)));

    public Node V2()
    {
        var part = new C1_L10_V2();
        // The words in the order in which they are named, each with its place in the fridge.
        int[] places = [1, 3, 4, 5, 7, 8, 6, 2, 9, 0];
        // Cheese, chicken, cake, rice and milk take no plural, noodles is one already, and tomato
        // needs "es". Any other name gets an "s", so a new word that can't be counted must join
        // the first case.
        Tell(part, [.. names.Select(name => name switch { "cheese" or "chicken" or "cake" or "rice" or "noodles" or "milk" => $"I like {name}.", "tomato" => "I like tomatoes.", _ => $"I like {name}s." })]);
        Node[] shelf = new Node[10];
        for (var word = 0; word < 10; word++)
        {
            var (place, number) = (places[word], word);
            // Places 0 to 4 are the upper row and 5 to 9 the lower: cheese, word 0 at place 1,
            // comes to (-280, 200). The button passes on the number of the word, not of the place.
            var food = Group(names[word], -560 + place % 5 * 280, place < 5 ? 200 : -130, 250, 250, new Shape { Color = Color.Clear }, RightMark(250, 250), Pic(foods[word], 0, 0, 225)).Calls(part.itemClick, number);
            // Locked at first; the part's Free unlocks the buttons once all words have been told.
            food.Get<Button>()!.Interactable = false;
            // Filled by place and not by word, because the part looks up a picture with its own
            // copy of places. Both lists must stay equal and hold each number from 0 to 9 once, or
            // a shelf stays null.
            shelf[place] = food;
        }
        var inside = Group("inside", 0, 65, 1560, 800, [new Shape { Color = "#F3FAFF", Bottom = "#DCEBF8", Radius = 60, Border = 22, BorderColor = "#C3D8EE", Shadow = 14 }, .. shelf]);
        // The part counts on this order: child 0 is the closed fridge, which comes down from 1100
        // and is then hidden, and child 1 is the inside, shown after that.
        return Scene(part, new Backdrop(Place.Kitchen),
            Group("closed", 0, 1100, 1560, 800, new Shape { Color = "#F4F9FF", Bottom = "#CFE1F2", Radius = 60, Shadow = 14 }, Pill("handle", -680, 60, 36, 380, "#8FA9C7"), Big("🧲", 100, 200, 130), Big("🖼️", 300, 80, 260)),
            Later(inside));
    }

    public Node V3()
    {
        // The order in which the child is asked, as numbers in foods: cake first, then cheese, and
        // chicken last. The script uses each number as an index for pictures, plates and
        // sentences, so it must stay from 0 to 6.
        var part = new C1_L10_V3 { draggableItemIdxList = [4, 0, 6, 2, 5, 1, 3] };
        Tell(part, [.. names[..7].Select(name => $"Put the {name} on the table.")]);
        // Plate i is for food i. Odd plates stand 130 higher, so that neighbours 220 apart make a
        // zigzag.
        part.targetTransList = [.. Enumerable.Range(0, 7).Select(i => Group($"plate {i}", -660 + i * 220, i % 2 * 130 + 40, 200, 200, new Shape { Oval = true, Color = Color.White, Bottom = "#DDE8F4", Border = 10, BorderColor = "#BFD4EA", Touchable = false }))];
        // itemIdx must equal the position in this array, since CheckDroppedItem uses it to find
        // both the picture and its plate.
        part.dragTransList = [.. foods[..7].Select((food, i) => Group($"item {i}", -660 + i * 220, 0, 180, 180, new Shape { Color = Color.Clear }, Pic(food, 0, 0, 170), new DraggableItem { itemIdx = i }))];
        // One slot covers the whole cloth. The script checks only which food is dropped, not
        // where, and sends a right one to its own plate. It stays hidden until the demonstration
        // is over, so nothing can be dropped before.
        part.inventoryObj = Later(Group("places", 0, 110, 1700, 460, new Shape { Color = Color.Clear }, new InventorySlot()));
        // The groups without a size only shift what is in them: food at height 0 comes to -240, on
        // the tray. The sign and the hand are put into the part's fields while the scene is being
        // built.
        return Scene(part,
            new Backdrop(Place.Kitchen),
            Panel("cloth", 0, 110, 1700, 440, "#FF9FB0", Panel("inner", 0, 0, 1620, 370, "#FFD3DA")),
            Group("plates", 0, 0, 0, 0, part.targetTransList),
            part.inventoryObj,
            Panel("tray", 0, -245, 1640, 210, "#E0A878"),
            Group("food", 0, -240, 0, 0, part.dragTransList),
            part.wrongSign = WrongSign(150),
            part.arrowTrans = Later(Finger()));
    }

    public Node V4()
    {
        var part = new C1_L10_V4();
        Tell(part,
            ("grandma", "Good morning, Fox. What is on the floor?"),
            ("fox", "Oh! Good morning, Grandma. I like your cheese!"),
            ("grandma", "Put the milk in the fridge, please."),
            ("grandma", "Put the tomatoes back, too."),
            ("fox", "And the cake? Can I eat the cake?"),
            ("grandma", "Yes, but not alone! Cake for all of us!"));
        Node Morning(params IEnumerable<IPiece?> with) => Page(Place.Kitchen, with);
        // Six pictures for six lines, in the same order. The fridge fills up as the story goes on:
        // empty, then milk and egg, then two tomatoes as well, and closed when only the cake is
        // left outside.
        var scene = Scene(part, new Backdrop(Place.Kitchen),
            Morning(OpenFridge(700), Pic("📦", -60, -205, 330), Friend("fox", -60, Pose.Sit), Heap(260, foods[..6]), Friend("grandma", -560, Pose.Think)),
            Morning(OpenFridge(700), Friend("fox", 60, Pose.Stand).Gets("🧀", 1.6f), Friend("grandma", -560)),
            Morning(OpenFridge(700, "🥛", "🥚"), Friend("fox", -150, holds: "🥛").Walks(380, 1), Friend("grandma", -620, Pose.Point)),
            Morning(OpenFridge(700, "🥛", "🥚", "🍅", "🍅"), Friend("fox", 100, holds: "🍅").Walks(370, .6f), Friend("pip", -300, holds: "🍅").Walks(-20, .6f), Friend("grandma", -620, Pose.Point)),
            Morning(Fridge(700, Ground), Friend("fox", 60, holds: "🍰"), Friend("grandma", -560, Pose.Think)),
            Morning(Table(-90, Ground, 780, 250, "#FF9FB0"), Pic("🍰", -330, 10, 190), Pic("🍰", -90, 10, 190), Pic("🍰", 150, 10, 190), Friend("grandma", -720, Pose.Cheer), Friend("fox", 500, Pose.Cheer), Friend("pip", 805, Pose.Cheer)));
        // C1_L10_V4 takes its Init from C1_L10_V1, so this picture also starts hidden and aside,
        // but glides in from the right.
        scene[0].LocalPosition = new(1950, 0);
        scene[0].Hide();
        return scene;
    }

    public Node V5()
    {
        var part = new C1_L10_V5();
        // Twenty sentences: 0 to 9 go to the table and 10 to 19 back to the fridge. The script
        // takes the number modulo ten as the thing, so sentence 13 is about thing 3, the chicken,
        // and both halves need the order of foods.
        Tell(part, [.. names.Select(name => $"Put the {name} on the table."), .. names.Select(name => $"Put the {name} in the fridge.")]);
        // The height of a thing on its shelf, three to a shelf: 290, 110, -70, and -250 for the
        // apple alone.
        static float Shelved(int i) => 290 - i / 3 * 180;
        part.refrigeratorSlots = [.. foods.Select((_, i) => Group($"shelf place {i}", -735 + i % 3 * 165, Shelved(i), 150, 150))];
        // Two rows of five, 180 apart and centred on the table at 330: place 7 is at (330, -100).
        part.tableSlots = [.. foods.Select((_, i) => Group($"table place {i}", -30 + i % 5 * 180, 90 - i / 5 * 190, 150, 150, new Shape { Oval = true, Color = Color.White.Fade(.8f), Touchable = false }))];
        // The same sums as for refrigeratorSlots, so that each thing starts exactly on its own
        // place. Change both together.
        part.dragItems = [.. foods.Select((food, i) => Group($"item {i}", -735 + i % 3 * 165, Shelved(i), 150, 150, new Shape { Color = Color.Clear }, Pic(food, 0, 0, 145), new DraggableItem { itemIdx = i }))];
        // Each drop area has the middle and size of its panel, and the script has only one of the
        // two active at a time. The shelves fit under the food: the first is at 192 in the panel,
        // so at 212 in the scene, and food at 290 reaches down to 215.
        return Scene(part,
            new Backdrop(Place.Kitchen),
            Friend("grandma", 720, Pose.Point, .9f, -60),
            Panel("fridge", -570, 20, 590, 760, "#C3D8EE", Panel("inside", 0, 0, 540, 710, "#F3FAFF", Enumerable.Range(1, 3).Select(i => Pill("shelf", 0, 372 - i * 180, 520, 14, "#BCD6EC")))),
            Panel("table", 330, -10, 980, 430, "#FF9FB0", Panel("cloth", 0, 0, 920, 370, "#FFD3DA")),
            Group("places", 0, 0, 0, 0, part.refrigeratorSlots.Concat(part.tableSlots)),
            part.inventoryTableObj = Later(Group("on the table", 330, -10, 980, 430, new Shape { Color = Color.Clear }, new InventorySlot())),
            part.inventoryRefrigeratorObj = Later(Group("in the fridge", -570, 20, 590, 760, new Shape { Color = Color.Clear }, new InventorySlot())),
            part.dragItemsParent = Group("food", 0, 0, 0, 0, part.dragItems),
            part.wrongSign = WrongSign(150),
            part.arrowTrans = Later(Finger()));
    }

    /// <summary>
    /// The order must be that of Colours in C1_L10_V6, which holds only numbers: tomato, apple and
    /// strawberry, at 0, 4 and 6, share colour 0.
    /// </summary>
    public Node V6() => On(Place.Garden, new C1_L10_V6().Table(
        ("🍅", "Paint the tomato red."), ("🥒", "Paint the cucumber green."), ("🍇", "Paint the grapes purple."), ("🐟", "Paint the fish blue."), ("🍎", "Paint the apple red."),
        ("🧀", "Paint the cheese yellow."), ("🍓", "Paint the strawberry red."), ("🥕", "Paint the carrot orange."), ("🍆", "Paint the aubergine purple."), ("🍊", "Paint the orange orange.")));

    /// <summary>
    /// The first ten repeat names and foods by hand, so a change there must be made here as well.
    /// The last five appear in this duel only as extra words.
    /// </summary>
    public Node V7() => Duel(
    [
        new("cheese", "🧀", "", ""), new("tomato", "🍅", "", ""), new("cucumber", "🥒", "", ""), new("chicken", "🍗", "", ""), new("cake", "🍰", "", ""),
        new("rice", "🍚", "", ""), new("noodles", "🍜", "", ""), new("egg", "🥚", "", ""), new("milk", "🥛", "", ""), new("apple", "🍎", "", ""),
        new("bread", "🍞", "", ""), new("juice", "🧃", "", ""), new("banana", "🍌", "", ""), new("carrot", "🥕", "", ""), new("grapes", "🍇", "", ""),
    ], new C1_L10_V7(), 6);

    /// <summary>
    /// Dishes have their own order here, with bread at 7 and no apple, so their numbers aren't
    /// those of foods. The meals repeat Answers in C1_L10_V8, by which a drop is judged; if only
    /// one list changes, the question and its right answer no longer agree.
    /// </summary>
    public Node V8()
    {
        var part = new C1_L10_V8 { isTutorial = true };
        (string Name, Sprite Head)[] guests = [("Zarir", "🦝"), ("the snail", "🐌"), ("the duck", "🦆"), ("Fox", "🦊"), ("the rabbit", "🐰"), ("the bear", "🐻"), ("the mouse", "🐭"), ("the panda", "🐼"), ("Grandpa", "👴🏻"), ("the cat", "🐱")];
        (string Name, Sprite Picture)[] dishes = [("cheese", "🧀"), ("tomato", "🍅"), ("cucumber", "🥒"), ("chicken", "🍗"), ("cake", "🍰"), ("rice", "🍚"), ("noodles", "🍜"), ("bread", "🍞"), ("egg", "🥚"), ("milk", "🥛")];
        (int Dish, int Guest)[] meals = [(4, 5), (7, 2), (9, 9), (4, 5), (2, 4), (0, 6), (3, 3), (8, 8), (5, 7), (1, 1), (6, 0)];
        // Index 0 takes the picture out of its holder. The script sets its position to zero for
        // each new question, which brings it back to the holder's middle.
        part.itemsList = [.. dishes.Select((dish, i) => DropQuiz.Dragged(dish.Picture, i, -774 + i * 172, -235, 158)[0])];
        // "filled" must stay the second child, because the script shows and hides place[1]. Each
        // guest needs at least one meal, or First throws. The bear has two, both cake, so it
        // doesn't matter which is found.
        part.slotsList = [.. guests.Select((guest, i) => Group($"slot {i}", -680 + i % 5 * 340, i < 5 ? 285 : 30, 300, 230,
            new Shape { Color = Color.White.Fade(.9f), Radius = 50, Shadow = 10 },
            new InventorySlot { slotIdx = i },
            Pic(guest.Head, 0, 0, 190),
            Later(Group("filled", 0, 0, 300, 230, new PopUp(), Pic(dishes[meals.First(m => m.Guest == i).Dish].Picture, 85, -50, 130), Pic("💛", -100, 65, 70)))))];
        // Only the noodles, dish 6, take "are". Meal (4, 5) becomes "The cake is for the bear."
        part.problems = [.. meals.Select(m => Ask($"The {dishes[m.Dish].Name} {(m.Dish == 6 ? "are" : "is")} for {guests[m.Guest].Name}."))];
        (part.firstTutorialTrans, part.secondTutorialTrans) = (part.itemsList[4], part.slotsList[5]);
        // The holders go into the scene, not the pictures, which are already their children.
        var scene = Scene(part, [.. part.slotsList, .. part.itemsList.Select(item => item.Parent!), part.wrongSign = WrongSign(150), part.cursorObj = Finger()]);
        return On(Place.Park, WithCounter(scene, part));
    }
}
