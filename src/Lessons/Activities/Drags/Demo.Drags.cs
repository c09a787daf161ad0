/*
 * Builds drag scenes that differ mainly in the dragMode given to a GladDragPart, which decides
 * what becomes of a card after a right drop. Most methods hand DragThem the part, the cards, the
 * places and the questions, and some also pass their own nodes to drag. A question is a sentence
 * with an answer of the form "card,place", so the names given to cards and places have to match
 * those in the answers. Thing and Loose make the cards and the card-less things.
 */
using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

// Things to drag. What becomes of a card differs from part to part.
public sealed partial class Demo
{
    /// <summary>
    /// The identifier is the first half of an answer, so it must be spelled exactly as there.
    /// </summary>
    static Card Thing(string name, Sprite picture) => new() { _identifier = name, _sprite = picture };

    /// <summary>
    /// Static, so each call of feed uses these same cards. Their order needn't follow the
    /// questions: the bone is last here but answers the second one.
    /// </summary>
    static readonly Card[] foods = [Thing("carrot", "🥕"), Thing("banana", "🍌"), Thing("fish", "🐟"), Thing("bone", "🦴")];

    /// <summary>The card fills its gap.</summary>
    public Node letters() => WithDragTutorial(Spell(new("cat", "🐱", "", ""), "m"), "Cat begins with C. Look!", "c,first");

    public Node labels() => NameThem(words);

    /// <summary>The card vanishes: it is eaten.</summary>
    public Node feed() => On(Place.Meadow, DragThem(new GladDragPart { dragMode = ITemDragDropMode.DropDisable }, foods,
        [Taker("cat", "🐱", 300), Taker("rabbit", "🐰", 300), Taker("dog", "🐶", 300), Taker("monkey", "🐵", 300)],
        ("The rabbit is hungry. Give it the carrot.", "carrot,rabbit"),
        ("What does the dog like? Give it the bone.", "bone,dog"),
        ("The monkey loves bananas. Feed the monkey.", "banana,monkey"),
        ("Meow! The cat wants the fish.", "fish,cat")));

    /// <summary>The place shows what it got.</summary>
    public Node basket()
    {
        // The ball belongs to no question; it is there as a wrong choice.
        Card[] fruit = [Thing("apple", "🍎"), Thing("grapes", "🍇"), Thing("strawberry", "🍓"), Thing("ball", "⚽")];
        // Each child bears its card's name, so the basket can show the one that was dropped. They
        // stand 105 apart from x = -105 on. The query is lazy and makes new nodes on each pass, so
        // it should be spread only once.
        var inside = fruit.Select((card, i) => Later(card._identifier, Pic(card._sprite, (i - 1) * 105, 75, 150)));
        // All questions share one place, so what was dropped earlier has to be able to stay
        // visible beside the new fruit.
        return On(Place.Hills, DragThem(new GladDragPart { dragMode = ITemDragDropMode.SlotMultiItem }, fruit,
            [Group("basket", 0, 0, 480, 380, [new Shape { Color = Color.Clear }, .. inside, Pic("🧺", 0, -30, 370)])],
            ("Let's fill the basket. Put the apple into it.", "apple,basket"),
            ("Now put the grapes into the basket.", "grapes,basket"),
            ("The strawberry is sweet. Put it into the basket, too.", "strawberry,basket")));
    }

    /// <summary>A thing to drag without a card.</summary>
    static Node Loose(string name, Sprite picture) => Taker(name, picture, 210, WrongSign(130));

    /// <summary>The place holds one card at a time.</summary>
    public Node plate() => On(Place.Room, DragThem(new GladDragPart { dragMode = ITemDragDropMode.SizeRemainOneShow },
        [Thing("pizza", "🍕"), Thing("salad", "🥗"), Thing("bread", "🍞"), Thing("cookie", "🍪")],
        [Loose("pizza", "🍕"), Loose("salad", "🥗"), Loose("bread", "🍞"), Loose("cookie", "🍪")],
        [Taker("girl", "👧", 330), Group("plate", 0, 0, 380, 380, new Shape { Oval = true, Border = 26, BorderColor = Color.Blue.Lighter(), Shadow = 12 }, Group("gap", 0, 0, 300, 300, new Shape { Color = Color.Clear }))],
        ("I am hungry. I want some pizza, please.", "pizza,plate"),
        ("Yummy! Now I want some salad.", "salad,plate"),
        ("And now a biscuit, please!", "cookie,plate")));

    /// <summary>The place shows a mark for the first card and another one for the second.</summary>
    public Node nests()
    {
        // There is one hidden egg for each drop: "right" at x = -45 for the first and "right1" at
        // x = 55 for the second. A third egg for the same nest would need another mark.
        static Node Nest(string name, Sprite bird) => Taker(name, "🪹", 380, Pic(bird, -190, 90, 190),
            Later("right", Pic("🥚", -45, 45, 120)), Later("right1", Pic("🥚", 55, 45, 120)));

        // Four eggs for four questions, two for each nest. Thing is called once and its result
        // repeated, so the cards all have the same name and any egg fits the answer "egg,hen".
        return On(Place.Meadow, DragThem(new GladDragPart { dragMode = ITemDragDropMode.SlotItemShow }, [.. Enumerable.Repeat(Thing("egg", "🥚"), 4)], [Nest("hen", "🐔"), Nest("duck", "🦆")],
            ("Put one egg into the hen's nest.", "egg,hen"),
            ("One more egg for the hen, please.", "egg,hen"),
            ("Now put one egg into the duck's nest.", "egg,duck"),
            ("One and one is two. Give the duck one more egg.", "egg,duck")));
    }

    /// <summary>There is always one more card.</summary>
    public Node piggy() => On(Place.Room, DragThem(new GladDragPart { dragMode = ITemDragDropMode.Enable }, [Thing("coin", "🪙")], [Loose("coin", "🪙")], [Taker("piggy bank", "🐷", 380)],
        ("Put one coin into the piggy bank.", "coin,piggy bank"),
        ("Now put in a second coin.", "coin,piggy bank"),
        ("One more! How many coins are there now?", "coin,piggy bank")));

    /// <summary>The card goes home with a tick.</summary>
    public Node robot()
    {
        // Kept in a variable because the ticks can be added only when DragThem has made the cards.
        var scene = DragThem(new GladDragPart { dragMode = ITemDragDropMode.ReturntoOriginalPos },
            [Thing("star", "⭐"), Thing("balloon", "🎈"), Thing("car", "🚗"), Thing("teddy bear", "🧸")], [Taker("robot", "🤖", 380)],
            ("Hello! I am a robot. Please show me a star.", "star,robot"),
            ("What is a teddy bear? Please show me one.", "teddy bear,robot"),
            ("Thank you! Now show me a balloon.", "balloon,robot"));
        // Each tick takes the size of its own card. The part is looked up on the scene's own node,
        // so the scene must be the one DragThem returned.
        foreach (var card in scene.Get<CardDragPart>()!.dragItemList) card.Add(RightMark(card.Width, card.Height));
        return scene;
    }

    /// <summary>Cards with types: told, shown and then dragged by the child.</summary>
    public Node shadows() => Shadows([
        new("star", "⭐", "The star is yellow.", ""), new("apple", "🍎", "The apple is red.", ""),
        new("frog", "🐸", "The frog is green.", ""), new("whale", "🐳", "The whale is blue.", "")]);
}
