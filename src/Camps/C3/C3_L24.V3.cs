namespace Kestova.Camps;

// All four wait behind the table, and change places with each line. What isn't for them they wear.
public sealed partial class C3_L24
{
    public Node V3()
    {
        var part = new C3_L24_V3();
        (string Who, Sprite Food)[] friends = [("🐱", "🐟"), ("🐶", "🦴"), ("🐵", "🍌"), ("rabbit", "🥕")];
        const int lap = 5;
        int[] lines = [.. Enumerable.Range(0, 2 * lap)];
        Tell(part,
            "Dog is hungry. Give him the bone.",
            "Meow! Cat wants the fish.",
            "Give Rabbit the carrot.",
            "And the banana is for Monkey.",
            "Who wants to lick the ice cream? Rabbit! Give it to her.",
            "Dog doesn't want a carrot! Give it to Monkey.",
            "Dog likes ice cream, too. Give it to him.",
            "Give Cat the banana.",
            "The fish is for Dog. Woof?",
            "And Rabbit gets the bone! That's funny!");
        Node[] guests = [.. friends.Select(f => Friend(f.Who, 0, Pose.Stand, 1, 0).Feels(Feeling.Hungry).Floating())];
        // Counted from the middle of a friend, in whose hands it lies or on whose head.
        Node Meal(int who, Sprite food, float up, Feeling first, Feeling then) => Later(Group("meal", 0, 0, 300, 400,
            new MakesAFace { Who = guests[who], First = first, Then = then }, Pic(food, 0, up, 230, new Springy())));
        part.slotItems = [.. friends.Select((f, i) => Group($"for {f.Who}", 0, 280, 300, 560,
            new Shape { Color = Color.Clear },
            new InventorySlot { slotIdx = i },
            Meal(i, f.Food, -90, Feeling.Chews, Feeling.Happy),
            Meal(i, "🍌", 300, Feeling.Surprised, Feeling.Laughs),
            WrongSign(200)))];
        // The first ice cream is Rabbit's, the second Dog's.
        part.lickItems = [.. new[] { 3, 1 }.Select(i => Later(Group("lick", 0, 280, 300, 400,
            new MakesAFace { Who = guests[i], First = Feeling.Yummy, Then = Feeling.Yummy }, Pic("🍦", 0, -60, 250, new Springy()))))];

        Node Seat(int who)
        {
            Vector2? At(int line) => new(SideBySide(4, 430).ElementAt((who + line * 3 + line / 4) % 4), -260);
            return Group($"seat of {friends[who].Who}", 0, 0, 0, 0,
                new MovesWithQuestions { At = [.. lines.Select(At)], Sizes = [.. lines.Select(_ => who == 3 ? .95f : 1.1f)] },
                guests[who], part.slotItems[who], who == 3 ? part.lickItems[0] : who == 1 ? part.lickItems[1] : null);
        }

        // In which line of the first and of the second lap it is eaten. Until then it lies there, and there is more and more room.
        (Sprite Thing, int First, int Then)[] food = [("🍦", 4, 6), ("🐟", 1, 8), ("🥕", 2, 5), ("🍌", 3, 7), ("🦴", 0, 9), ("🍎", 3, 0), ("🧀", 4, 0)];
        Node Dish(int item)
        {
            // What nobody wants comes when little else is left.
            bool IsThere(int dish, int line) => food[dish].Then == 0 ? line % lap >= food[dish].First : line <= (line < lap ? food[dish].First : food[dish].Then);
            Vector2? At(int line)
            {
                int[] there = [.. Enumerable.Range(0, food.Length).Where(dish => IsThere(dish, line))];
                return IsThere(item, line) ? new((Array.IndexOf(there, item) - (there.Length - 1) / 2f) * 330, -250) : null;
            }
            return DropQuiz.Lying(food[item].Thing, item, 0, -250, 270).With(new MovesWithQuestions { At = [.. lines.Select(At)], Sizes = [.. lines.Select(line => line % lap < 2 ? 1 : 1.15f)] });
        }

        return On(Place.Garden, Scene(part,
        [
            new DragDropPart(),
            WithEachQuestion(lines.Select(line => AsOne(Landscape(new(Place.Park, line < 3 ? Mood.Day : line < lap ? Mood.Evening : Mood.Night), 1.5f, line * 190 % 740 - 370, 230),
                line < lap ? null : Near("fairy lights", 0, 440, 1900)))),
            .. friends.Select((_, who) => Seat(who)),
            Oval(0, -295, 1900, 260, "#FFFDF8", "#F2B8C6"),
            .. food.Select((_, item) => Dish(item)),
        ]));
    }
}
