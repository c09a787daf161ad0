/*
 * Builds a quiz in which each of eleven lines asks for one dish to be given to one guest. The
 * meals table drives it: Dish and Guest are indexes into dishes and guests, and the same numbers
 * identify the items and slots of the C1_L10_V8 part. V8 makes all items and slots once, and for
 * each question There lists the three guests and three dishes that AFewAtATime is to show. After
 * the questions comes the page with the birthday cake.
 */
namespace Kestova.Camps;

// The long table stands somewhere else with every guest. Only Fox knows what is in the birthday cake.
public sealed partial class C1_L10
{
    public Node V8()
    {
        const float middle = 110;
        string[] guests = ["zarir", "🐌", "🦆", "fox", "rabbit", "bear", "mouse", "panda", "grandpa", "🐱"];
        Sprite[] dishes = [.. foods[..7], "🍞", "🥚", "glass of milk"];
        (int Dish, int Guest, string Line, Backdrop Where)[] meals =
        [
            (4, 5, "Look! The bear likes cake.", new(Place.Street)),
            (7, 2, "<by=🦆>Quack! I like bread.", new(Place.River)),
            (9, 9, "<by=🐱>Meow! Milk, please!", new(Place.Garden)),
            (4, 5, "Now you! Cake for the bear.", new(Place.Forest)),
            (2, 4, "Rabbit likes green cucumbers.", new(Place.Farm)),
            (0, 6, "Who likes cheese? The mouse!", new(Place.Park)),
            (3, 3, "Chicken for Fox! He's so hungry.", new(Place.CampSite, Mood.Evening)),
            (8, 8, "Grandpa likes eggs.", new(Place.Farm, Mood.Evening)),
            (5, 7, "A bowl of rice for Panda.", new(Place.Mountains, Mood.Evening)),
            (1, 1, "The snail likes red tomatoes.", new(Place.Garden, Mood.Night)),
            (6, 0, "Zarir likes noodles. Slurp!", new(Place.Street, Mood.Night)),
        ];
        // One entry for each meal, turning the row of guests and the row of dishes separately.
        // Only at question 7 are they equal, so elsewhere the right dish is not in the same
        // position as its guest.
        int[] guestsTurn = [0, 2, 1, 1, 0, 2, 0, 0, 1, 2, 1], dishesTurn = [1, 0, 0, 2, 1, 1, 2, 0, 2, 1, 0];
        // Beside whoever is asked for are those who come next, and at the end those who were there before.
        string There(int question, int first, Func<(int Dish, int Guest, string, Backdrop), int> what)
        {
            // Later meals come first, then earlier ones from the latest back. At question 10 that
            // gives guests 0, 1 and 7. Telling meals apart by guest serves the dishes too, because
            // each guest has a single dish, and so both rows show the same three meals.
            var now = meals[question..].Concat(meals[..question].Reverse()).DistinctBy(m => m.Guest).Take(3).Select(what).ToArray();
            // The one asked for is now[0], which a turn of 1 puts last: 0, 1, 7 becomes "1,7,0".
            return string.Join(',', now.Select((_, i) => now[(i + first) % 3]));
        }
        var part = new C1_L10_V8 { isTutorial = true };
        part.itemsList = [.. dishes.Select((dish, i) => DropQuiz.Lying(dish, i, 0, -235, 250)[0])];
        // Who gets the right thing eats it.
        part.slotsList = [.. guests.Select((guest, i) =>
        {
            Node Sits(Pose pose, Sprite? holds = null)
            {
                var who = Guest(guest, 0, 380, guest switch { "🐌" => 620, "mouse" or "rabbit" => 700, _ => 780 }, pose);
                who.Get<Actor>()!.Holds = holds;
                return who;
            }
            // First throws if a guest has no meal, so a new guest needs a line as well. The bear
            // has two, both with the same dish.
            var dish = dishes[meals.First(m => m.Guest == i).Dish];
            var waits = Sits(Pose.Stand).Feels(Feeling.Hungry);
            // The slot itself is at middle, so 110 is taken off here and in the filled group. The
            // guest is then at 380 in the scene both waiting and eating, and doesn't jump.
            waits.Position -= new Vector2(0, middle);
            return Group($"slot {i}", 0, middle, 540, 520, new Shape { Color = Color.Clear }, new InventorySlot { slotIdx = i },
                waits,
                Later(Group("filled", 0, -middle, 0, 0, new Instead { of = waits },
                    guest is "🐌" or "🦆" ? AsOne(Sits(Pose.Cheer), Pic(dish, -150, 0, 300)) : Sits(Pose.Eat, dish).Feels(Feeling.Yummy))));
        })];
        // The tutorial points at item 4 and slot 5, the cake and the bear, which has to match the
        // first meal.
        part.problems = [.. meals.Select(m => Ask(m.Line))];
        (part.firstTutorialTrans, part.secondTutorialTrans) = (part.itemsList[4], part.slotsList[5]);
        // The parents of the items are what is laid on the table and moved by AFewAtATime, so they
        // have to be the same nodes in both lists.
        var scene = Scene(part,
        [
            WithEachQuestion(meals.Select(m => Landscape(m.Where, 1.2f, 0, 60))),
            .. part.slotsList,
            LaidTable(0, -270, 2100, 260, "#FFC7D6"),
            Box(0, -500, 2000, 200, 0, "#F2A9BE"),
            .. part.itemsList.Select(item => item.Parent!),
            part.wrongSign = WrongSign(150), part.cursorObj = Finger(),
            new Node("turns")
            {
                With =
                {
                    new AFewAtATime { things = part.slotsList, now = [.. meals.Select((_, i) => There(i, guestsTurn[i], m => m.Guest))], from = -570, step = 570 },
                    new AFewAtATime { things = [.. part.itemsList.Select(item => item.Parent!)], now = [.. meals.Select((_, i) => There(i, dishesTurn[i], m => m.Dish))], from = -430, step = 430 },
                },
            },
        ]);
        // Grandma's surprise and Fox's leap out of the cake both start at 1.2.
        return On(Place.Street, WithCounter(scene, part, Page(Place.Party, Mood.Night,
                Friend("grandma", -600, Pose.Clap, 1.5f, -520).Feels(Feeling.Happy).Feels(Feeling.Surprised, 1.2f).FacingRight(),
                Friend("bear", 700, Pose.Clap, 1.4f, -520).Feels(Feeling.Laughs),
                // That is where he was.
                WithCream(Friend("fox", 60, Pose.Cheer, 1.2f, -790).Moves(60, -210, 1.2f, .3f).Feels(Feeling.Laughs).Round(.6f), 0),
                Pic("🎂", 60, -230, 800).Wobbles(5, .3f),
                new Confetti())))
            .Ends("bear", "Happy birthday, Grandma!");
    }
}
