/*
 * Makes two night activities: in V4 food is dragged from a cupboard into a pot, and in V7 a queue
 * is served by number and letter. Each keeps its content in one table, food or queue, and derives
 * questions, pictures and figures from it, so they stay in the same order. In both, the part is
 * made first and then filled in steps, as later steps read lists that earlier ones have set.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The soup is cooked at night, and served to a long line.
public sealed partial class C2_L14
{
    public Node V4()
    {
        (string Name, Sprite Picture, string Line)[] food =
        [
            ("potato", PictureOf("potato"), "First, a potato."),
            ("onion", PictureOf("onion"), "Now an onion."),
            ("corn", PictureOf("corn"), "It's your turn! Put the corn into the pot."),
            ("herb", PictureOf("herb"), "Now a green herb."),
            ("carrot", "🥕", "I like carrots. A carrot, please!"),
            ("tomato", "🍅", "And a red tomato."),
            ("salt", "🧂", "A little salt, and the soup is ready!"),
        ];
        // The pot gets a picture under each food's name. The bear is added below through
        // pot["salt"], so that name must stay in the table.
        var pot = Pot(430, 80, 720, [.. food.Select(f => (f.Name, f.Picture))]);
        // There is one question more than there are foods, since the first has no answer and only
        // shows the pot.
        var part = new C2_L14_V4
        {
            isTutorial = true, dragMode = ITemDragDropMode.SlotMultiItem, cookTrans = pot, cursorObj = Finger(),
            problems = [Ask("Let's make soup! Here is the pot."), .. food.Select(f => Ask(f.Line, $"{f.Name},pot"))],
        };
        PlacesFor(part, pot);
        // Indexes into food by place on the shelves: corn, potato, tomato, then herb, salt, onion,
        // and the carrot alone below.
        int[] order = [2, 0, 5, 3, 6, 1, 4];
        // Three to a shelf by whole division: i = 4 gives column 1 and row 1, so -565, 0. The
        // seventh would fall at the left of the last shelf, and its own case puts it in the
        // middle.
        var table = CardsToDrag(part, [.. order.Select(i => (food[i].Name, food[i].Picture))], 222, i => i == 6 ? new(-565, -235) : new(-800 + i % 3 * 235, 235 - i / 3 * 235));
        foreach (var card in part.dragItemList) card.Add(Later("right", Pic("✅", 70, -70, 80)));
        // Pairs the first two foods' cards with the pot. The cards must exist by now; Array.Find
        // would give null for a name that no card has.
        part.items = [.. food[..2].Select(f => new C2_L14_V4_Item { fObj = Array.Find(part.dragItemList, c => c.Name == f.Name), sObj = pot })];
        (part.firstObj, part.secondObj) = (part.items[0].fObj, pot);
        // Who smells the soup when it's ready?
        pot["salt"].Add(Friend("bear", 600, size: .9f, y: -480).Feels(Feeling.Hungry).Walks(190));
        // Pip has eight feelings, one for each question. He cries at the fourth, the corn's, when
        // the onion has just gone in.
        return Scene(part,
            Landscape(new(Place.CampSite, Mood.Night), 1.3f, 100, 60),
            Pic("soft light", 430, -100, 1500).Floating(),
            Pic("campfire", 430, -270, 560).Floating().Wobbles(4, .3f),
            Panel("cupboard", -565, 5, 760, 750, "#C98E5C",
                Panel("inside", 0, 0, 706, 696, "#9A6844"),
                Box(0, 112, 706, 22, 0, "#C98E5C"),
                Box(0, -123, 706, 22, 0, "#C98E5C")),
            // Somebody small waits on the other side of the fire.
            Friend("mouse", 175, Pose.Clap, .5f, -440).Feels(Feeling.Hungry),
            pot,
            // Pip tries the soup each time.
            WithEachQuestion(new[] { Feeling.Happy, Feeling.Happy, Feeling.Yummy, Feeling.Cries, Feeling.Yummy, Feeling.Surprised, Feeling.Happy, Feeling.Yummy }
                .Select(taste => Friend("pip", -30, Pose.Eat, .95f, -440, "🥄").Feels(taste))),
            table,
            part.cursorObj);
    }

    public Node V7()
    {
        (string Who, int Number, char Letter)[] queue =
            [("mouse", 12, 'B'), ("bear", 5, 'K'), ("owl", 20, 'A'), ("panda", 8, 'S'), ("rabbit", 15, 'F'), ("grandpa", 11, 'M')];
        const float height = 132;
        // The guests stand at -200, 40, 280, 520 and 760, and the full ones take the same places
        // from the right: the mouse, first served, ends at 760. The last guest waits at 1250 and
        // has no full figure.
        var part = new C2_L14_V7
        {
            cards = [.. Enumerable.Range(0, 46).Select(_ => new Card())],
            hereyouare = Spoken("Here you are.", "fox"),
            thanks = [.. queue.Select(q => Spoken("Thank you!", q.Who))],
            rightClip = "fx:right",
            problems = [.. queue.Select(q => q.Who.Asks($"Number {Numbers.Word(q.Number)}, letter {q.Letter}.", $"{q.Number},{q.Letter}"))],
            people = Group("people", 0, 0, 0, 0, queue.Select((q, i) =>
                Friend(q.Who, i == 5 ? 1250 : -200 + i * 240, i == 0 ? Pose.Wave : Pose.Stand, .95f / Role.Of(q.Who).Size, -150))),
            ticket = Group("ticket", -440, 80, 0, 0),
            // Where the queue has been they stay, and are full.
            full = [.. queue.SkipLast(1).Select((q, i) => Later(Friend(q.Who, 760 - i * 240, Pose.Hold, .92f / Role.Of(q.Who).Size, -150, "plain-bowl").Round(.9f).Feels(Feeling.Yummy)))],
        };
        part.cardTransList = [.. part.cards.Select((_, i) =>
        {
            // The first 20 of the 46 cards are numbers in two rows of 10, the other 26 are letters
            // in two rows of 13.
            var isNumber = i < 20;
            var (row, column) = isNumber ? Math.DivRem(i, 10) : Math.DivRem(i - 20, 13);
            var step = isNumber ? 186 : 143;
            // Taking off 4.5 or 6 centres a row on x 0. Card 19 is in row 1, column 9, at x 837,
            // and card 45 in row 1, column 12, at x 858. Both sets use the heights -150 and -298.
            return Group($"card {i}", (column - (isNumber ? 4.5f : 6)) * step, -150 - row * 148, step - 14, height,
                new Shape { Color = isNumber ? Color.White : "#FFF1C9", Radius = 36, Shadow = 8 },
                RightMark(step - 14, height),
                Group("face", 0, 0, step - 14, height, Text("", 96, 0, 0, step - 14, height, weight: 800)),
                WrongSign(110));
        })];
        // The counter comes after the guests and the big soup, so it covers their lower parts, and
        // the cards lie over it.
        return Scene(part,
        [
            Landscape(new(Place.Street, Mood.Night | Mood.Snow), 1.5f, 0, 300),
            Near("fairy lights", 200, 430, 1500),
            Friend("fox", -740, Pose.Hold, 1.02f, -160, holds: "soup"),
            part.people,
            .. part.full,
            Pic("soup", -440, 0, 300).Floating(),
            Panel("counter", 0, -310, 1940, 520, "#C98E5C", Panel("top", 0, 245, 1940, 40, "#E3B07C")),
            part.ticket,
            .. part.cardTransList,
        ]);
    }
}
