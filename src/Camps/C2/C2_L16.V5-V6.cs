/*
 * Holds two games: in V5 food is dragged to its written name, and in V6 the player says how much
 * he or she likes a dish. V5 builds six guests with their mats and name places, and
 * ThreeGuestsAtATime then lets three at a time sit near, with their three dishes on the trolley.
 * Guests, mats and places are kept in the order of the seats, dishes in the order of the
 * questions, and turns leads from one to the other. V6 takes a finished scene from YourAnswer,
 * swaps its pictures for its own and stacks the buttons at the right.
 */
namespace Kestova.Camps;

// Food finds its names on a long table, and its friends and enemies all around the house.
public sealed partial class C2_L16
{
    // Each of them waits behind a name, and eats what it says.
    public Node V5()
    {
        (string Name, Sprite Picture, string Who)[] food =
            [("dumpling", PictureOf("dumpling"), "fox"), ("rice", "🍚", "mei"), ("egg", Egg, "pip"), ("soup", "soup", "bear"), ("bowl", PictureOf("bowl"), "mouse"), ("chopsticks", PictureOf("chopsticks"), "jun")];
        // Both lists hold indices into food, and each must name all six once. asked is the order
        // of the questions: egg, dumpling, chopsticks, rice, bowl, soup. seats says whose food
        // belongs to which seat.
        int[] asked = [2, 0, 5, 1, 4, 3], seats = [4, 2, 0, 5, 3, 1];
        Color[] mats = ["#FFD98A", "#BFE6FF", "#FFC4D0", "#CDEFB8", "#E2D0FF", "#FFD0A8"];
        // Chopsticks are the one plural among the names and need "do".
        static string Put(string name) => $"Where {(name == "chopsticks" ? "do" : "does")} the {Marked(name)} go?";
        // The table hides what is below the chest.
        static Node Guest(string who, float x, float y, Pose pose, Feeling feels, Sprite? holds = null) => Group("guest", x, y, 380, 500, new Mask(), Friend(who, 1, pose, .95f / Role.Of(who).Size, -370, holds).Feels(feels));
        // Each answer is the same word twice, first the card and then the place, because a place
        // is named after its food.
        var part = new C2_L16_V5
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            problems = [.. asked.Select(i => Ask(Put(food[i].Name), $"{food[i].Name},{food[i].Name}"))],
        };
        float[] row = [.. SideBySide(6, 314)];
        // SetOut draws guests at 225 and 1.27 times their size, so their cut lower end lies at 225
        // - 250 * 1.27 = -92.5, right by this edge. Change one and the other has to follow.
        const float edge = -95;
        Node[] guests = [.. seats.Select((f, i) => Guest(food[f].Who, row[i], 250, i % 2 == 0 ? Pose.Clap : Pose.Stand, Feeling.Hungry))];
        // Child 0 is the written name and child 1 the slot, and both PlacesFor and SetOut rely on
        // that order. The eating guest in "right1" lies 320 above the slot: -70 + 320 = 250,
        // exactly where the hungry one is whom it replaces. Enlarged by SetOut it still fits, as
        // -180 + 320 * 1.27 = 226.4 is close to 225.
        Node[] places = [.. seats.Select((f, i) => Group($"place of {food[f].Name}", row[i], -70, 300, 130,
            Text(food[f].Name, 56, 0, 0, 290, 120, weight: 800),
            Group(food[f].Name, 0, 0, 300, 130,
                new Shape { Color = Color.Clear },
                Later("right1", AsOne(new Instead { of = guests[i] }, Guest(food[f].Who, 0, 320, Pose.Eat, Feeling.Yummy, food[f].Picture), Pic(food[f].Picture, 0, 10, 150, new PopUp()))))))];
        PlacesFor(part, [.. places.Select(p => p[1])]);
        Node[] under = [.. mats.Select(color => Panel("mat", 0, 0, 300, 120, color))];
        // Turns the order of questions into seats: the egg, food 2, stands second in seats and
        // gives 1. The whole list is 1, 2, 3, 5, 0, 4. A food missing from seats would give -1,
        // and SetOut would fail on it.
        int[] turns = [.. asked.Select(f => Array.IndexOf(seats, f))];
        // Guests come before the table so that it covers them, and the mats and names after it so
        // that they lie on top.
        return Scene(part,
        [
            Landscape(new(Place.Restaurant, Mood.Night), 1.4f, 0, 160),
            .. guests,
            Box(0, edge - 330, 2000, 500, 0, "#D95A6E", "#C04A60"),
            TableEdge(edge, "#F2647A"),
            .. under,
            .. places,
            // A trolley brings the food.
            Box(-770, 10, 330, 800, 40, "#8A5A44", "#6B4234"),
            .. ThreeGuestsAtATime.Shelves.Select(y => Plank(-770, y - 125, 350, 30)),
            CardsToDrag(part, food.Select(f => (f.Name, f.Picture)).ToArray(), 225, i => new(row[i], -250)),
            new Node("turns") { With = { new ThreeGuestsAtATime { guests = guests, mats = under, places = places, turns = turns, dishes = [.. asked.Select(f => part.dragItemList[f])] } } },
        ]);
    }

    public Node V6()
    {
        var scene = YourAnswer(("Yes, I do!", "loves it"), ("A little.", "a little of it"), ("No, I don't.", "not for Fox"),
            ("Do you like dumplings?", TheDumpling, "Me, too! Grandma makes the best.", "Take a small one.", "Good! Then I can have two."),
            ("Do you like eggs for breakfast?", Egg, "Eggs make you strong!", "Then have half an egg.", "Have some bread and milk."),
            ("Do you like soup for lunch?", "soup", "Here is your bowl.", "Here is a small bowl.", "That's all right. Have some rice!"),
            ("Do you like fish for dinner?", "🐟", "The cat likes fish, too!", "Give the rest to the cat.", "The cat says thank you!"));
        var part = scene.Get<ThreeAnswerSelectionPart>()!;
        // This has to happen before q_objs gets its new pages, since the old ones are found
        // through it. ToArray is needed because destroying a child changes the list being read.
        foreach (var old in scene.Children.Where(c => part.q_objs.Contains(c) || c.Get<Actor>() is not null).ToArray()) old.Destroy();
        // The same order as the questions above: dumplings, eggs, soup, fish.
        part.q_objs = [UnderDumplings(), StrongEgg(), BathInSoup(), FishForTheCat()];
        // Added at index 0, each page lies behind the answer buttons already there.
        foreach (var page in part.q_objs) scene.Add(Later(page), 0);
        // Turns the row of buttons into a column at x 775. A larger x becomes a lower y: 420 gives
        // 20 - 268.8 = -248.8.
        foreach (var (button, x) in new[] { part.btn_1!, part.btn_2!, part.btn_3! }.Zip(SideBySide(3, 420))) (button.Node.Position, button.Node.Zoom, button.Node.Children[0].Zoom) = (new(775, 20 - x * .64f), .78f, 1.2f);
        return scene;
    }

    // All stands beside the answers.
    static Node Above(Backdrop place, float x, params IEnumerable<IPiece?> with) => View(place, 1.4f, x, 100, Group("there", -180, -60, 0, 0, with).Sized(.98f));

    /// <summary>
    /// Ten dumplings lie behind Fox and seven before him, so he is stuck in the heap. Seven make
    /// two full rows, 4 and 3.
    /// </summary>
    static Node UnderDumplings() => Above(new(Place.Garden, Mood.Evening), -200,
        Friend("mei", 590, Pose.Hold, 1.1f, -260, TheDumpling).Looks(-8),
        AsOne([.. HeapOfDumplings(10)]).Sized(1.5f).At(-150, -160),
        Friend("fox", -150, Pose.Cheer, .95f, -90).Feels(Feeling.Yummy),
        AsOne([.. HeapOfDumplings(7)]).Sized(1.5f).At(-150, -200));

    // She could lift it, too.
    static Node StrongEgg() => Above(new(Place.Farm), 300,
        Friend("🐔", -560, Pose.Stand, 1.1f, -160).Feels(Feeling.Surprised).Looks(8, 8),
        Friend("mouse", 60, Pose.Cheer, 1.1f, -240).Feels(Feeling.Proud),
        Pic(Egg, 60, 350, 350),
        Friend("mei", 570, Pose.Clap, 1.1f, -240).Feels(Feeling.Surprised).Looks(-8, 8));

    /// <summary>
    /// The mask ends at 220 - 280 = -60, about the middle of the soup at -50, and cuts the bear off
    /// there as if the rest of him were under it.
    /// </summary>
    static Node BathInSoup() => Above(new(Place.Snow), 0,
        Pic("soup", 0, -50, 900).Floating(),
        Group("above the soup", 0, 220, 900, 560, new Mask(), Friend("bear", 0, Pose.Cheer, 1, -490).Feels(Feeling.Content)),
        Friend("mei", 610, Pose.Wave, 1, -200).Wears(Clothes.Scarf).Looks(-8, 3),
        Pic("snowdrift", -500, -200, 1100));

    static Node FishForTheCat() => Above(new(Place.River, Mood.Night), 0,
        Pic("🌕", -60, 330, 280),
        Friend("mei", 620, Pose.Point, 1, -180).Looks(-8),
        Plank(-40, -215, 1800, 80),
        Friend("🐈", -440, Pose.Stand, 1.45f, -180).Feels(Feeling.Hungry).Looks(8, 2),
        Plate(130, -120, 680),
        Pic("🐟", 130, -25, 470).Bobs(0, 50, .5f, .5f).Bobs(0, 50, 1.8f, .5f));
}

/// <summary>Three guests sit near. When one has got his food, somebody else comes after him.</summary>
public sealed class ThreeGuestsAtATime : OnEachQuestion<C2_L16_V5>
{
    /// <summary>
    /// A guest keeps chair i % 3 as long as he sits near, so the one who comes next takes just the
    /// chair that has become free.
    /// </summary>
    static readonly float[] chairs = [180, -300, 660];

    /// <summary>
    /// Public because V5 draws its planks from the same heights, 125 below each dish.
    /// </summary>
    public static readonly float[] Shelves = [275, 10, -255];

    public Node[] guests = [], mats = [], places = [], dishes = [];

    /// <summary>Whose turn it is, one after the other.</summary>
    public int[] turns = [];

    protected override void SetOut(C2_L16_V5 quiz, int asked)
    {
        for (var i = 0; i < turns.Length; i++)
        {
            // Near are the asked turn and the two after it, going round at the end: for question 4
            // of 6 these are 4, 5 and 0. Adding the length keeps the remainder from going
            // negative. Their chairs, 1, 2 and 0, differ only because the number of turns is a
            // multiple of three.
            var (turn, isNear) = (turns[i], (i - asked + turns.Length) % turns.Length < 3);
            // Guests, mats and places are looked up by seat, so all three take turn and not i.
            // Those who aren't near wait at 3000, far outside the picture.
            foreach (var (node, y) in new[] { (guests[turn], 225f), (mats[turn], -180), (places[turn], -180) })
                (node.Position, node.Scale) = (new(isNear ? chairs[i % 3] : 3000, y), new(1.27f, 1.27f));
            places[turn].Active = isNear;
            // Dishes are in the order of questions and take i itself. The shelf runs 2, 1, 0 for i
            // = 0, 1, 2 and then repeats, so three near dishes never share one.
            var home = dishes[i].Parent!;
            (home.Active, home.Position) = (isNear, new(-770, Shelves[(i + 1) * 2 % 3]));
            if (!isNear) continue;
            // There is more of what has been served, and who has eaten is hungry again.
            dishes[i].Show();
            // The slot is child 1 and bears the name of its food, from which the label, child 0,
            // gets its text back.
            var place = places[turn][1];
            place["right1"].Hide();
            places[turn][0].Get<Label>()!.Text = place.Name;
        }
    }
}
