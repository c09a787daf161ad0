/*
 * Builds a game in which a dish from Grandma's shelf is given to the guest who is asked for. The
 * table of meals drives it all: each row gives a dish, a guest, a line and a place, and its
 * position is the number of the question. For every question There writes down which three guests
 * and which three dishes are out. AFewAtATime gets the strings for the guests, and OnHerShelf
 * reads those for the dishes and lays them out when the question changes.
 */
namespace Kestova.Camps;

// Grandma's shelf stands somewhere else with every guest.
public sealed partial class C1_L10
{
    public Node V8()
    {
        const float foot = -400, middle = -90;
        string[] guests = ["zarir", "🐌", "🦆", "fox", "rabbit", "bear", "mouse", "panda", "grandpa", "🐱"];
        (string Name, Sprite Picture)[] dishes =
        [
            ("cheese", PictureOf("cheese")), ("tomato", PictureOf("tomato")), ("cucumber", PictureOf("cucumber")), ("chicken", PictureOf("chicken")), ("cake", PictureOf("cake")),
            ("rice", PictureOf("rice")), ("noodles", PictureOf("noodles")), ("bread", "🍞"), ("egg", "🥚"), ("milk", "🥛"),
        ];
        (int Dish, int Guest, string Line, Backdrop Where)[] meals =
        [
            (4, 5, "Look! The bear likes cake.", new(Place.Street)),
            (7, 2, "Quack! I like bread.", new(Place.River)),
            (9, 9, "Meow! Milk, please!", new(Place.Garden)),
            (4, 5, "Now you! Cake for the bear.", new(Place.Forest)),
            (2, 4, "Rabbit likes green cucumbers.", new(Place.Farm)),
            (0, 6, "Who likes cheese? The mouse!", new(Place.Park)),
            (3, 3, "Chicken for Fox! He's so hungry.", new(Place.CampSite, Mood.Evening)),
            (8, 8, "Grandpa likes eggs.", new(Place.Farm, Mood.Evening)),
            (5, 7, "A bowl of rice for Panda.", new(Place.Mountains, Mood.Evening)),
            (1, 1, "The snail likes red tomatoes.", new(Place.Garden, Mood.Night)),
            (6, 0, "Zarir likes noodles. Slurp!", new(Place.Street, Mood.Night)),
        ];
        // Beside whoever is asked for are those who come next, and at the end those who were there before.
        string There(int question, int first, Func<(int Dish, int Guest, string, Backdrop), int> what)
        {
            // Whoever is asked for always comes first here. For question 1 the guests are 2, 9 and
            // 5; for the last one they are 0, then 1 and 7 from the meals before. Guests are kept
            // distinct because the bear is asked for twice, and there must be at least three of
            // them for the next line.
            var now = meals[question..].Concat(meals[..question].Reverse()).DistinctBy(m => m.Guest).Take(3).Select(what).ToArray();
            // Turns the three round, so the right one isn't always in the same place. Question 1
            // starts at 1 and gives "9,5,2", with guest 2 last. Dishes start one further on, so
            // the right dish never has the same position as its guest.
            return string.Join(',', now.Select((_, i) => now[(i + first) % 3]));
        }
        var part = new C1_L10_V8 { isTutorial = true };
        part.itemsList = [.. dishes.Select((dish, i) => DropQuiz.Lying(dish.Picture, i, 0, 0, 225)[0])];
        // Who gets the right thing eats it.
        part.slotsList = [.. guests.Select((guest, i) =>
        {
            var size = guest switch { "🐌" => 1.15f, "mouse" => 1.25f, "🦆" or "🐱" => 1.1f, _ => 1.05f };
            // Takes the first meal of the guest, so every guest needs one. The bear has two, both
            // with cake, and one picture is enough.
            var dish = dishes[meals.First(m => m.Guest == i).Dish].Picture;
            var waits = Friend(guest, 0, Pose.Stand, size, foot).Feels(Feeling.Hungry);
            // The slot is centred at -90, and what is inside counts from there: feet at -310 stand
            // at -400 in the scene. The filled group is moved up by 90 to undo this, so its friend
            // can use foot directly. The snail doesn't hold its dish but cheers beside it.
            return Group($"slot {i}", 0, middle, 390, 600, new Shape { Color = Color.Clear }, new InventorySlot { slotIdx = i },
                waits.At(0, foot - middle),
                Later(Group("filled", 0, -middle, 0, 0, new Instead { of = waits },
                    guest == "🐌" ? AsOne(Friend(guest, 0, Pose.Cheer, size, foot), Pic(dish, -170, -40, 230).Floating()) : Friend(guest, 0, Pose.Eat, size, foot, dish).Feels(Feeling.Yummy))));
        })];
        // Item 4 and slot 5, set next for the tutorial, are the cake and the bear of the first
        // meal. If another meal goes first, both have to change with it.
        part.problems = [.. meals.Select(m => Ask(m.Line))];
        (part.firstTutorialTrans, part.secondTutorialTrans) = (part.itemsList[4], part.slotsList[5]);
        var scene = Scene(part,
        [
            WithEachQuestion(meals.Select(m => Landscape(m.Where, 1.2f, 0, 60))),
            .. part.slotsList,
            Friend("grandma", -825, Pose.Point, 1, -430).FacingRight(),
            Scenic.Box(-465, -20, 280, 790, 26, "#F6DDB4", "#E3BE8A"),
            .. OnHerShelf.Heights.Select(y => Scenic.Plank(-465, y - 118, 310, 30)),
            .. part.itemsList.Select(item => item.Parent!),
            part.wrongSign = WrongSign(150), part.cursorObj = Finger(),
            new Node("turns")
            {
                With =
                {
                    new AFewAtATime { things = part.slotsList, now = [.. meals.Select((_, i) => There(i, i, m => m.Guest))], from = -90, step = 415 },
                    new OnHerShelf { things = [.. part.itemsList.Select(item => item.Parent!)], now = [.. meals.Select((_, i) => There(i, i + 1, m => m.Dish))] },
                },
            },
        ]);
        return On(Place.Street, WithCounter(scene, part, View(new(Place.Garden, Mood.Night), 1.3f, 0, 40,
                Pic("soft light", 0, 0, 1500).Floating(),
                Friend("bear", -620, Pose.Clap, 1.15f, -400).FacingRight(),
                Friend("grandma", -190, Pose.Cheer, 1.15f, -400).Feels(Feeling.Happy),
                Pic("🎂", 230, -170, 520),
                Friend("fox", 690, Pose.Beg, 1.15f, -400).Feels(Feeling.Hungry))))
            .Ends("bear", "Happy birthday, Grandma!");
    }
}

/// <summary>Three dishes at a time lie there, one above the other: "5,2,9" for the first question …</summary>
public sealed class OnHerShelf : Component
{
    /// <summary>
    /// From top to bottom, one for each dish in a string. V8 also hangs its planks by these
    /// heights, so shelf and dishes move together.
    /// </summary>
    public static readonly float[] Heights = [270, 32, -206];

    public Node[] things = [];
    public string[] now = [];

    /// <summary>
    /// No question has the number -1, so the first frame always lays out the dishes.
    /// </summary>
    int shown = -1;

    protected override void OnFrame()
    {
        // The number is kept within the list, so after the last question its dishes stay where
        // they are. Nothing is done while the question is the same. The node has to be somewhere
        // below a QuizPart, and now must not be empty.
        if (Math.Clamp(Node.Above<QuizPart>()!.questionNum, 0, now.Length - 1) is var question && question == shown) return;
        shown = question;
        int[] there = [.. now[question].Split(',').Select(int.Parse)];
        // Dishes that aren't named are switched off, so those of the question before disappear.
        foreach (var (i, thing) in things.Index()) thing.Active = there.Contains(i);
        // The position in the string picks the height: "7,9,4" puts dish 7 on top and dish 4, the
        // cake, at -206.
        foreach (var (place, i) in there.Index()) things[i].Position = new(-465, Heights[place]);
    }
}
